// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.944, 0.445, 0.01, -0.035, -0.065, -0.062, 0.699, -0.065, 0.073, 0.192, -0.046, 0.091, 0.424, -0.125,
    0.091, 0.083, -0.179, 0.426, 0.351, -0.258, -0.465, -0.187, -0.15, 0.154, -0.065, 0.204, -0.02, 0.082,
    0.322, 0.227, -0.207, 0.26, 0.048, 0.166, -0.189, 0.206, 0.251, 0.852, 0.207, -0.132, 0.012, 0.322,
    -0.236, 0.347, 0.043, -0.189,
  ],
  [
    0.353, 0.11, 0.655, -0.12, -0.25, -0.196, 0.411, 0.105, -0.077, 0.897, -0.087, 0.104, -0.171, 0.761,
    -0.075, -0.137, -0.279, 1.281, 0.236, -0.407, -0.372, -0.476, -0.208, 0.469, -0.227, -0.479, 0.679, 0.104,
    0.328, 0.035, 0.064, -0.025, 0.533, 0.336, -0.296, -0.365, -0.225, 0.384, 0.718, -0.029, -0.367, 0.596,
    -0.213, -1.74, -1.448, 0.179,
  ],
  [
    0.687, -0.029, -0.08, 0.532, 0.026, -0.113, -0.035, 0.385, 0.092, -0.099, 0.335, -0.096, -0.227, 0.07,
    0.398, -0.018, -0.08, -0.112, -0.229, 0.264, 0.004, -0.072, 0.102, -0.044, 0.327, 0.064, -0.117, 0.099,
    -0.055, -0.05, -0.036, 0.353, -0.031, 0.31, 0.11, 0.095, 0.743, 0.012, -0.122, 0.701, -0.045, -0.311,
    -0.797, 0.28, -0.227, -0.429,
  ],
  [
    -0.266, -0.06, -0.131, -0.031, 0.601, -0.028, -0.033, 0.122, 0.013, 0.112, 0.093, 0.21, -0.313, 0.064,
    -0.178, 0.511, -0.279, 0.029, -0.247, 0.176, 0.237, 0.08, 0.146, -0.372, 0.083, 0.481, -0.249, -0.564,
    0.27, 0.107, 0.615, 0.251, 0.044, 0.319, 0.309, -0.038, 0.815, 0.095, -0.163, 0.001, 0.34, -0.019, 0.013,
    -2.159, 0.514, -0.138,
  ],
  [
    -1.225, -0.083, 0.134, -0.037, 0.002, 0.138, -0.156, -0.054, 0.057, -0.05, -0.047, 0.027, 0.013, 0.048,
    0.014, -0.049, 0.454, -0.224, 0.115, -0.028, -0.022, 0.281, 0.073, 0.151, -0.14, -0.213, 0.073, 0.108,
    -0.251, -0.009, 0.15, -0.039, 0.098, -0.385, 0.049, 0.072, -0.728, -0.129, 0.299, -0.005, 0.004, 0.365,
    0.456, -0.179, -0.237, 0.241,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05211,
  lines: `a:!	+.3H~
a:#	BB.K~
a:$	aHD2U
a:%	N@S2V
a:.	L?HNg
a::	7:PLj
a:;	I9TKU
a:?	~:,C9
a:a	@BU8b
a:aa	FLHMc
a:aan	;ILXR
a:ab	i3N4@
a:abbuchen	@JJKb
a:abgebucht	@_ILE
a:about	?D]FT
a:abzug	lKBE3
a:accept	bLGDB
a:acces	cM<EK
a:ach	2@LMr
a:acros	>M@Hg
a:action	S>=WR
a:add	aJRDB
a:added	MF7B^
a:addres	EHbAC
a:adjustment	BFHJa
a:adult	DNBIb
a:af	^a:AB
a:affect	;MEMb
a:afresh	FNeG:
a:after	OCjG<
a:afterward	<=b6O
a:again	C?H,f
a:against	TI8XM
a:agency	hIWA9
a:agent	EJaEI
a:agre	M>SGR
a:agreement	FFY=V
a:ahead	+_I<a
a:al	5KABs
a:all	8:D>o
a:alle	7F.cK
a:allergi	BOGe:
a:allow	JF,=p
a:along	LJ<Ad
a:already	3C(5|
a:als	:KCGl
a:also	aMCV:
a:altri	@I;Bf
a:alway	hLE?9
a:am	&@VS^
a:amazon	CLKMb
a:amende	CJIGa
a:among	HO<Lc
a:amount	_98=O
a:an	V=USB
a:annual	8B;^Q
a:another	4>sN7
a:answer	@M>Bg
a:any	P?WKM
a:anyone	dNB@?
a:anyth	A>Q?b
a:app	RB]N@
a:appear	EJ?Ga
a:appli	>L?=k
a:application	LJUe8
a:apply	*EnEB
a:appointment	>NIZ[
a:approv	6B2?q
a:april	@MBMc
a:are	C<[^H
a:aren't	=M>Af
a:arrear	TbMJ?
a:as	V;HQP
a:ash	KON>d
a:asked	:Cc>P
a:assessment	?MYIT
a:at	;?PW[
a:atm	BHGIf
a:attend	YOD8W
a:au	RBP2W
a:auction	aM<Y1
a:auf	N6F-_
a:auntie	9BBaL
a:aus	3<TMV
a:authority	DKeI;
a:auto	=KPJX
a:automatic	AOKMa
a:avoid	MCbY:
a:award	COFLb
a:away	=HPJa
a:b	S?C;V
a:baby	BG?Aa
a:back	G=JTU
a:badge	UF;CZ
a:bag	SGW;O
a:balance	=3L?m
a:band	[J=4U
a:bank	SK>+[
a:base	=K>Jk
a:batch	;B9;n
a:battery	FLdE?
a:bear	;K5>k
a:because	=UaJQ
a:become	7M]BP
a:been	:=B=q
a:beer	CLGLa
a:before	P?Z4M
a:beforehand	[NWM@
a:began	aJELC
a:begin	GBb^9
a:beginn	8AFKg
a:beglichen	AMBDd
a:behind	ANb@C
a:bei	a8GFG
a:being	d@^;4
a:beitrag	:HIKh
a:belastung	HIKJa
a:below	eNA?@
a:berlin	DJFBa
a:beschlossen	JN@Ma
a:betalen	CN>Gh
a:betrag	RFDa@
a:between	KI6Oc
a:beyond	FNcE:
a:bezahlt	ANAGb
a:bij	8F8[a
a:bill	99SYY
a:birthday	@LY>V
a:bis	S?B4[
a:black	>EAZT
a:bleibt	LMEIa
a:bles	^^9A=
a:blue	aK?:J
a:board	9JB?l
a:bond	9N]>O
a:bonu	8M8Kl
a:book	S?S]=
a:borrow	FM9Ka
a:both	AHab6
a:box	+^^RO
a:branch	MKR@W
a:bras	GKIBa
a:break	EI@@c
a:breakdown	DNjJ6
a:bridge	@ICKd
a:bring	L9LBZ
a:broken	FM@VS
a:burst	DKCLb
a:bus	DJDFa
a:buse	FM@Ic
a:busines	eJBB?
a:but	JG.6r
a:buy	AGX:O
a:buyer	9MEAh
a:by	<JC:o
a:c	%=B'w
a:ca	BLFLc
a:cake	aMJCC
a:call	H?;3h
a:came	-L=@v
a:can't	XEWa5
a:cancel	_FBZ@
a:cancell	(<H6r
a:cannot	BKcEA
a:capital	CJHJa
a:captain's	aNLIA
a:card	bIU)C
a:care	6M]BO
a:caretaker	DN=Jg
a:carri	8JXa@
a:carry	7IaRF
a:cash	K9+-g
a:ce	@G=Bi
a:centre	:HC?d
a:chang	?F_5X
a:change	V=:HW
a:channel	DJaLA
a:chapel	FOKKa
a:charg	:da9G
a:charge	a0a,E
a:charity	6M?hA
a:chat	<OKBg
a:check	SC?JY
a:cheer	7?@=m
a:chequ	^C?[:
a:chf	?LDHf
a:chp	AJFGe
a:christma	NGC7d
a:chèque	cG=<A
a:ci	<^EFU
a:city	6JEIm
a:claim	1BpH=
a:clas	8H=XU
a:clause	aM:F^
a:clean	[N;HW
a:clear	RI<@W
a:client	aMX;?
a:clinic	>L4:m
a:clos	7A>Yh
a:close	[L20c
a:clubhouse	<MJ]H
a:coach	BA3UX
a:code	6DSYU
a:collect	T^O;H
a:collection	SE9TQ
a:colour	;F_<V
a:com	GNCLd
a:combo	HLEJa
a:come	P:VaB
a:coming	bIUj*
a:commission	=JAKb
a:communication	aMIH?
a:community	<FE@b
a:company	>KBOd
a:complete	=M?RW
a:completion	DNaO@
a:compte	Id?;A
a:condition	EOCHd
a:confirm	bMDEC
a:consult	AJCHc
a:contact	7K5?r
a:content	cKBHF
a:continue	?M_ME
a:contract	7Hl<;
a:corner	HM>Ja
a:cost	WGE3U
a:could	7I:<q
a:count	QJ5]G
a:counter	aLXG=
a:county	7IS?b
a:course	=K_c8
a:court	UE2TN
a:courtroom	>NEDh
a:cover	RCX3K
a:coverage	@NgD>
a:cr	59IGt
a:credit	(:[Gg
a:cross	=L@Ef
a:crown	CLAJe
a:cuenta	]@A:J
a:current	5K4Ks
a:currently	LN;Mf
a:customer	=KBBe
a:cut	bK3FL
a:cylinder	YL=AX
a:d	?F8=n
a:da	?MaLU
a:daily	6M?_c
a:damit	;M?Rc
a:danach	LHa5M
a:dann	dC>>@
a:dark	@KPHW
a:das	hAN;;
a:dass	^JYC=
a:days	@;KR^
a:de	2H1]e
a:dead	=GiK<
a:deadline	GJ@>a
a:debit	0h/4S
a:debt	aNI^5
a:december	<G>Gf
a:del	aGK6J
a:delay	=J;Ij
a:delet	6K^JZ
a:deliver	VKU[;
a:delivery	YH;9Z
a:dem	]C53R
a:den	T9WMD
a:dental	?NaIB
a:dep	FKIGa
a:deposit	>DK<g
a:depot	GNGKc
a:der	X%-Ka
a:derrama	EMILa
a:design	AJGDb
a:desk	JFb9J
a:destroy	?LLg4
a:detail	IJE;^
a:deuxième	CNLHa
a:did	7L5?t
a:die	3?H9k
a:direct	,k5@G
a:discharg	BLMKb
a:disconnection	aNMK@
a:disregard	6NFJj
a:document	CL:[U
a:does	IJd<M
a:dog	HKDHa
a:don't	W?JSK
a:done	=DSTT
a:door	=E;6q
a:down	GGd>C
a:dr	d9/CH
a:drink	AH>=f
a:driv	MKa5M
a:drive	GGa7N
a:driver	fK=@?
a:droit	<GC@h
a:drop	EK>;e
a:dropp	ZL=HL
a:dry	2EB:j
a:du	QKP<V
a:dublin	HNFFd
a:due	]B41U
a:dues	RD?<W
a:dwarka	GKJKa
a:día	aLaC>
a:e	5:#Pu
a:each	lQDG;
a:early	5GPaQ
a:easter	XN<:V
a:een	-=KVW
a:effect	FM?Ld
a:eft	aMKM?
a:ein	XcD8E
a:eine	5EJ[R
a:einen	:LUD_
a:eingeht	hHA>8
a:eingezogen	U^:A@
a:el	PA"E^
a:electric	FOIIa
a:electricity	CKFKb
a:electronic	:I<aL
a:else	[IRU;
a:emergency	=B;Gm
a:emi	EKKKa
a:employee	FJCGf
a:empty	AMjBF
a:en	T2RQI
a:enclos	7FQPV
a:end	?Hb:H
a:endet	7J7Dr
a:ending	>8QIa
a:endorsement	GNFNb
a:ends	0FRLU
a:enjoy	?I>Ae
a:enough	QWE>Q
a:enter	hM=C>
a:entfällt	9AEaN
a:entre	ALC?b
a:entri	:GUFS
a:entry	:J=Bj
a:envelope	YI^[0
a:equal	YECa7
a:er	=IS7^
a:erhalten	8HWCT
a:error	6L9Cn
a:es	<GXBT
a:est	,C,6{
a:estimat	KL<Hc
a:et	Z?Y"L
a:eur	P@4ZO
a:euro	dG>AA
a:even	>DEiC
a:ever	MG17e
a:every	>hD=H
a:everybody	-KWHf
a:everyone	?JDHd
a:everyth	AH6Ee
a:exam	_MWB@
a:example	"@86~
a:exception	qM@^)
a:execution	FNIMa
a:exercis	IPFNa
a:exit	9DaHQ
a:expect	[FG@R
a:expir	;Im;:
a:expiration	BLGKc
a:expiry	:LEJf
a:extend	>MgG=
a:extension	=NZj1
a:extra	ZH;7W
a:f	/<DGj
a:fail	bDSJ:
a:fall	QGa=C
a:family	SBY[?
a:fancy	7IaAL
a:fare	jK3BC
a:faute	WMH]=
a:fee	BVE@_
a:fees	)DO7i
a:female	>@=?f
a:fetch	:NRBa
a:fifty	>K:Il
a:file	nAK,B
a:final	:Ec:K
a:find	aG?9L
a:fine	nH5?=
a:finish	3J5Cx
a:fire	BG<;i
a:first	:ZOD]
a:fish	?J?Z^
a:fitt	8NEGg
a:five	5MPFd
a:floor	FE>XT
a:fly	NI]Z@
a:fob	8MeHE
a:follow	SBM/X
a:food	RBFaB
a:for	GDA?g
a:force	DO<Ee
a:forfeit	VMc;7
a:form	1FJ_N
a:forward	7F?Ao
a:found	XIN?M
a:four	/GR<^
a:free	":8O~
a:fresh	@McE@
a:fri	ZKa:<
a:friend	3JP]L
a:full	KZQc>
a:fully	@LEI_
a:further	]>[7N
a:fällig	g<UX-
a:g	8G5<l
a:gal	FKFHf
a:gap	XN>ZQ
a:garanti	aLF>D
a:gas	N<=@b
a:gate	JCN7a
a:gave	IOEOa
a:gb	;BQ<X
a:gebühr	GMDFa
a:general	BMCFd
a:geschlossen	GM=Ff
a:get	8A>Bq
a:gets	:LWA_
a:getyourguide	DJFBa
a:gift	3H>>p
a:giro	bIKL?
a:give	;CaDa
a:given	0H^UQ
a:glas	IH5<b
a:go	?XEXX
a:goes	V>Lf8
a:going	aESAB
a:gold	@LZBN
a:gone	3FSbG
a:good	@GZFO
a:got	JG6YX
a:grab	ZMG;S
a:gracia	QD:=Y
a:grade	=H=aZ
a:green	>F_<T
a:ground	>NFX^
a:guarantee	=LJF]
a:gültigkeit	HIaI=
a:h	-9CZZ
a:ha	5J3<q
a:haben	5D->v
a:had	?CD^R
a:half	XC.OU
a:hall	E@6[Q
a:hand	aHF:P
a:happen	RG:6a
a:has	J>9Ai
a:hasta	=J7?j
a:hate	YL]J8
a:have	g;GS<
a:having	WK:@^
a:hcp	HLEJa
a:he	<JGUZ
a:hear	AJa<M
a:heard	EMEOb
a:held	9MIJg
a:help	cNAJ@
a:hence	?KLH]
a:her	aIET?
a:here	FHK2a
a:het	?GXZB
a:high	DMJHa
a:him	9K?Kk
a:hire	5HP@_
a:his	aJ6<[
a:history	ENKMa
a:hold	?G-[_
a:hope	KG3>g
a:hospital	6L>dF
a:hotel	]LF?I
a:hour	2EYaJ
a:house	9JP=a
a:how	aG6QF
a:hrs	RB)7h
a:html	LLJAc
a:hut	JMGa?
a:höhe	6GKJm
a:i	aEDOG
a:i'll	cH16R
a:i'm	fFO5B
a:i've	ON;Ja
a:ich	VI?PN
a:id	=JW>V
a:if	a>NU?
a:ignore	^K:FL
a:ihnen	BMCJa
a:ihr	A=QDa
a:ihrem	MZ<PJ
a:il	T@FWH
a:im	UU5YD
a:importe	a9FEL
a:inc	EMFMf
a:includ	-G];Y
a:include	ENIAb
a:income	:HMB_
a:increase	jNML7
a:instead	X;4MT
a:insur	@KoF2
a:insurance	P8R:T
a:interest	VC_6F
a:internet	CMNOa
a:into	TLl58
a:invitation	<MFEf
a:invoice	XJ>CR
a:is	=DP?e
a:isn't	,Hb7_
a:issue	dO=P<
a:ist	5?<Pk
a:it	9<aXN
a:it'll	BM?W]
a:its	^GW1G
a:j	@JEHe
a:jan	;J?En
a:january	>MC:l
a:je	Z@O1K
a:joan	:MJFe
a:job	@NY=Z
a:join	9H7>n
a:just	-EO:]
a:k	PG:@_
a:keep	S<RCN
a:key	=DQJT
a:kg	BJFFc
a:kinderen	AK<UZ
a:kindly	GJFBa
a:kitchen	GJ=Bg
a:km	9A>Q^
a:knee	CMFHb
a:knock	=O]EO
a:konto	PR5;Y
a:kontostand	<FAEb
a:kwh	4ALCc
a:können	XG?8T
a:kündigen	UM_>=
a:kündigung	@F[^7
a:l	=FR?^
a:l'amende	cA:3W
a:la	ZP=Y@
a:land	7H@Em
a:landlord	dFVE:
a:lange	:Mi;;
a:laps	<J>Ih
a:las	UFO4O
a:last	Y</@e
a:lastschrift	2nAF5
a:late	a<2LM
a:later	]E]V9
a:lawn	[N@KX
a:le	Q[5>Q
a:lease	=E^@I
a:leav	SDE8W
a:leave	]BP8M
a:left	%BcPO
a:less	/KZBe
a:lesson	8I?Gk
a:letter	RFO3V
a:letting	AJLNb
a:levy	?JDLe
a:library	gI?;F
a:licence	UIW@F
a:licens	7748n
a:life	9B=?m
a:light	7a>BX
a:like	5BYO]
a:lindqvist	CKhF9
a:line	OL]6P
a:link	-HO@l
a:lisbon	FNEEd
a:list	ZD["H
a:litr	GMJEb
a:little	^M?BL
a:live	TI6;Z
a:loan	@KDJg
a:lock	XGe;:
a:lodge	8CU=]
a:long	SLU:K
a:longer	DCm8<
a:look	@JU3Z
a:lose	PKb>9
a:lost	CGp,6
a:lot	5J=Jh
a:lovely	DL<Gd
a:ltd	>ALHf
a:lunch	?JE?h
a:m	)@KUa
a:made	XC76X
a:mail	@OG;j
a:main	HNEGc
a:maine	UMC<P
a:maintenance	>KZJK
a:make	fTTV.
a:maken	dKGA:
a:male	>>7>i
a:man	[L?;Y
a:manage	aCBIE
a:manor	?MLDd
a:mar	;IBGj
a:marri	=A:?h
a:mate	W>OCM
a:material	WK@GP
a:matter	jL8@>
a:maturity	>MO]P
a:may	T@;Ba
a:mean	_L?CI
a:meer	AGa?J
a:mehr	=KIFc
a:member	REP:Q
a:mend	=I]GH
a:menu	FM@Ha
a:meridian	^L_J8
a:met	BHT:^
a:mile	;EW=[
a:min	XBE@T
a:mind	;CVWP
a:minorée	@MLMa
a:minut	?KL7g
a:mit	>-LKf
a:mon	MEZ'P
a:monat	[J@HJ
a:monday	LL@Aa
a:month	VUZI=
a:more	LAV5T
a:morn	JE8;_
a:mortgage	TBbA>
a:move	%FZ1X
a:moved	WMK6X
a:mr	0CQ1g
a:mrs	JHZ?M
a:ms	9@<9j
a:mum	^LA<J
a:must	OBdB?
a:my	VD72a
a:möglich	?K7aM
a:n	a>&;T
a:naar	8I=g?
a:name	7Kf/U
a:named	NFQ9V
a:nd	=G@bH
a:ne	SM_I9
a:need	82TaS
a:neft	EKKKa
a:neighbour	JOJFa
a:new	H@V0[
a:next	?AZbF
a:nicht	-CZWR
a:niet	.Ba/V
a:night	0ER8c
a:nil	"F:=~
a:nine	?KWVO
a:no	B*RM]
a:nobody	SN8Fh
a:noch	eJ@L?
a:non	>F>>i
a:none	AAZ;P
a:noon	"AIXd
a:northbound	?KFKe
a:not	S6U:Q
a:noth	-4WFg
a:notice	dHaT4
a:now	WA<.Y
a:number	[BV/J
a:o	ZE6;[
a:o'clock	TA98X
a:oder	gG<5D
a:of	U;VQK
a:off	J4O;[
a:offert	HLEHa
a:office	^;K:T
a:officer	;NHHh
a:ohne	dDU=;
a:old	*@_8T
a:om	PF[6J
a:on	iCD@E
a:once	LJW<V
a:one	>8LN]
a:ones	<J?Y]
a:online	YFC.[
a:only	M>D_I
a:ons	:I=_Q
a:ontvangen	:H@Dh
a:onward	VHDaB
a:op	G;a&[
a:open	i8:,N
a:option	5INBk
a:or	aEXa&
a:ordinary	@J]LI
a:original	;KLQW
a:ort	EGGHb
a:other	bHSO8
a:otherwise	aBWZ0
a:ou	aJFAF
a:our	GA]'S
a:out	VA8fF
a:outside	aH9WB
a:outstand	6E<Gi
a:over	FA?Tb
a:overdraft	EKCKc
a:overleaf	PL@;_
a:owner	1Fa>Q
a:p	BB*^X
a:pack	:H>Fh
a:page	P>69a
a:paid	;:"B~
a:paint	=LB^R
a:paper	mF75G
a:par	6aR6[
a:parent	4J@dJ
a:park	HI8_K
a:part	&IOfG
a:pas	aGBDI
a:passport	NC?5d
a:paws	V<KNO
a:pay	r;"FE
a:payable	OGdBC
a:payer	_[:3P
a:paying	=NDSa
a:payment	Y-GaI
a:penalti	VMD];
a:penalty	YI9=R
a:penny	bMDJG
a:pension	;L=]a
a:per	;i:.X
a:permission	<Ns?.
a:permitt	CFI<b
a:pet	aANJ@
a:ph	HNILa
a:phone	M?iH9
a:photo	>JbFD
a:pick	;Lg=C
a:pin	EKAJc
a:pipe	DK@Le
a:plac	SKY@L
a:place	_J7MO
a:plan	R;bL=
a:plann	=JDaK
a:play	NMdBB
a:plaza	WG9=W
a:please	f<D]7
a:pls	k;C[+
a:plus	i6O8;
a:pm	3A7Yd
a:point	9KYDY
a:policy	9JhR<
a:por	_D<<I
a:port	>I9@n
a:pound	:NHHh
a:pp	AJNId
a:pr	BLD8m
a:prei	AJK;a
a:premium	??K=f
a:present	S@=>a
a:pric	?L4Ak
a:price	)Ba9Y
a:principal	FKCLa
a:print	;GY7X
a:pro	ILEDa
a:proceeding	fOCD=
a:promise	<MCKf
a:property	VCaCC
a:provid	/GU8c
a:pub	BOICd
a:public	eL>DB
a:pump	=J7Ek
a:pupil	VN=AX
a:purchase	0[AAa
a:pursuant	EMbL?
a:qualify	ZL<@Z
a:que	K@TQO
a:questrade	CLJMc
a:quoi	WMH]=
a:r	PdV/=
a:rabi	KMFb@
a:rahul	LLJAc
a:rail	FIKOb
a:rain	EK>;e
a:rate	UEaE>
a:rather	YH[5I
a:rd	=HDGh
a:reach	6K[6]
a:read	BIAQc
a:ready	bMDDB
a:reapply	CLo@0
a:reason	DLBLc
a:receipt	KD2aL
a:receiv	2??Cu
a:receive	>JbEC
a:reception	HJI@a
a:recharge	^HdJ3
a:record	DKACi
a:red	8A99n
a:reduc	EM@Ha
a:refund	9CLBb
a:register	9Ea]F
a:rehearsal	@KBDf
a:reken	PZ=AM
a:releas	^I9EQ
a:release	WC=DX
a:remain	f<T<:
a:remov	DN^>J
a:renew	#Cs5:
a:renewal	?KoE5
a:rent	P9c^4
a:reopen	8OLFl
a:repaid	AMJKa
a:repair	=KO@Z
a:replac	>JYCS
a:report	9G_:R
a:request	BL;Hh
a:requir	:?<bL
a:requirement	CNEJb
a:resident	HOAMa
a:rest	aF6d1
a:result	aBR3E
a:return	>ALEe
a:revis	AMCLb
a:ring	OF;+k
a:rise	YM=DY
a:rm	GNH:j
a:road	FHK:a
a:room	8B7Z]
a:root	LJJ>f
a:rover	?GX;Z
a:rs	aH,?R
a:run	?I<h<
a:s	FES@W
a:safe	FM>Ja
a:safely	HL@I_
a:said	1I85|
a:salary	8D@Hn
a:sale	UH?:a
a:same	NC@<^
a:saturday	<L:aU
a:save	;I8:k
a:says	WI9>b
a:schautag	DLCHa
a:school	JGSj5
a:schriftlich	?JOa;
a:schrijven	5a<AO
a:se	8^DGP
a:season	;L;Fj
a:seat	WB@YI
a:seattle	@DFHa
a:second	PCB=X
a:security	GNfa5
a:seen	CK>Ra
a:sein	]J^?;
a:seine	HIaI=
a:seite	GLHMa
a:selbst	CI@_R
a:sell	XN_I:
a:sender	FK>VW
a:sense	HPNa?
a:sent	BG6V_
a:sera	^Vc-/
a:serv	;J_a:
a:service	8CbFJ
a:settl	5G=;j
a:settle	aID?M
a:seven	7JEFh
a:sgd	^I;DG
a:shall	aHFT<
a:shar	]MEa;
a:sharma	LLJAc
a:sharp	IN?>j
a:she	cE[2=
a:sho	HJFGc
a:shop	UGeZ/
a:short	7K9^a
a:should	@HNFa
a:show	9D;6r
a:shown	QJ>>a
a:shut	7G_;J
a:side	ZL<DP
a:sie	QCm/:
a:signature	C?2c[
a:silver	9JYDO
a:singapore	DMBDb
a:single	>>;@f
a:sister	8D4@p
a:sit	iJED;
a:site	<KZDN
a:six	@IP]Q
a:size	FMCFd
a:skonto	iNJK6
a:slot	XK?EW
a:small	PJ?IZ
a:smt	LO?Mc
a:so	H?@YZ
a:sofa	?L;YT
a:sold	]L7a;
a:somebody	XNGZ9
a:someone	LK;^H
a:somme	OZC<L
a:sonst	HKX@S
a:soon	4GB>f
a:sooner	7KG<j
a:sorry	TI:@X
a:sort	[KS8G
a:space	=MGaX
a:speed	MN<Le
a:sport	HOae8
a:spring	3I7>q
a:st	7IA=p
a:staff	;I;@g
a:stamp	LF8R]
a:stand	d?a36
a:standard	<I_CL
a:start	f<K+J
a:stat	>La[C
a:state	7NEFk
a:statement	?H<Bl
a:station	TLU=Q
a:statt	=GCAh
a:statu	:@R6a
a:still	CEcFJ
a:stock	>J@;i
a:stopp	7<Ca]
a:storage	WGZ?D
a:store	YI=JN
a:storniert	=IHHd
a:straight	QNI=_
a:straße	DFCDa
a:street	:J2:y
a:student	>J?Ee
a:su	6J1_W
a:subject	>L7Cp
a:subscription	AMbKC
a:suit	kJ9<:
a:sum	n@-=;
a:summer	EK8ZY
a:sun	?MABm
a:sunday	?HAAi
a:suo	?IL@a
a:supply	VL7Fd
a:support	AKEHb
a:sur	Ad?;J
a:surgery	BLA@d
a:surveyor	IJ=He
a:suspend	gMAG9
a:suspendu	]LF:J
a:system	bNACC
a:t	7A.9v
a:ta	XK?NM
a:tablet	9GHHa
a:take	D>SSR
a:taken	C/CTh
a:taking	hD?CA
a:talk	HNeJ=
a:tank	EN<h;
a:tax	@BJLb
a:taxpayer	GMDHa
a:te	VA/PO
a:tea	R@::]
a:team	9JFFd
a:ten	LE8XV
a:tenant	JK@Ha
a:terminat	FM@Nc
a:terminate	ANDNc
a:text	=KUFV
a:th	Y:E>S
a:than	OGaT<
a:thank	I<=4g
a:that	S@iM6
a:that's	aA4MK
a:the	b=JGM
a:their	[JV9D
a:them	?GDPb
a:then	WEkC.
a:there'll	=MUEW
a:there's	@F8]Z
a:thereafter	S_aI8
a:therm	EIEJc
a:they'll	>L^9O
a:they're	5LSC_
a:think	=NbHN
a:third	BM@Jf
a:this	K6L#a
a:those	qN=I/
a:three	5?F8m
a:through	;D":~
a:throw	@KEBe
a:thru	FLIEc
a:thursday	IKA5i
a:ticket	QAE2_
a:tijd	?Je@?
a:till	"FFfR
a:time	S:U>P
a:timer	>IDGb
a:title	ZLGc;
a:to	QACOa
a:today	5I=Ep
a:together	@eDBK
a:toll	EKBGb
a:top	]:T8G
a:tot	@I7An
a:total	V>H9U
a:tout	9F:S_
a:town	CIG9f
a:train	<EC>d
a:tran	_KaI;
a:transfer	8GHGo
a:travel	=N2dO
a:trust	<J;Eh
a:tue	GMLFa
a:tuition	ENGJd
a:turn	3A?Bo
a:tussen	<HA^K
a:tv	CL>Jb
a:twelve	:JE@i
a:two	":@Xd
a:u	I?S&a
a:uhr	I='Mb
a:um	:HD>k
a:un	@[]<?
a:una	?MI=g
a:und	a>E0Q
a:under	OFU9Q
a:une	HM>Ie
a:unit	K@Z8O
a:unles	W3~/"
a:uns	J<K@^
a:unten	^NNM@
a:until	TD"Js
a:up	W@?IX
a:update	9IXG_
a:upi	6?^CO
a:upon	[K_F<
a:upstair	BNK?g
a:us	P9T"]
a:use	SF1Wa
a:used	<D_8U
a:using	RJ5e@
a:usted	0JX@a
a:usual	Q=V<P
a:utc	;GOAa
a:uur	1F;[S
a:uw	WY/9K
a:vaccine	FKDHd
a:valable	JM4Fk
a:valid	=JPGX
a:value	DM7Mh
a:van	]aQ/>
a:variable	;KgK:
a:vehicle	^CL>Q
a:verifi	IMBJa
a:verlängert	CKO?X
a:very	]E?=V
a:via	QG;Ba
a:vier	GN>VY
a:visa	(Y/>i
a:visit	<KQaF
a:void	5K<En
a:vollständig	CMABe
a:von	QS,N[
a:voor	5a5AW
a:vor	=JFCj
a:vos	OH;3a
a:vote	jOG?9
a:votre	bN6OB
a:vous	^?TR:
a:w	=L^CO
a:wage	_O@?_
a:wait	cIZ3<
a:waiv	<MMHd
a:walk	<KW^K
a:want	TF8M[
a:war	6ZHK^
a:warden	CNdH>
a:warm	HLCc@
a:was	?DD6m
a:wasn't	?NFId
a:water	7E9<u
a:way	UK9B^
a:we	I6L]P
a:we'd	TJM:P
a:we're	[D5<T
a:we've	BFI?d
a:weather	8BJ:f
a:web	EO?Ic
a:wednesday	=M;4q
a:week	:XC+d
a:weekend	HNDAa
a:weekly	6HUEZ
a:wegen	BJBBa
a:weiter	>KGKc
a:welcome	GC.Am
a:well	FJ8<k
a:werden	7J>aa
a:were	;K4?u
a:what	1EaCW
a:whatever	:Jab1
a:when	Y;a2E
a:where	@OK]P
a:whether	HL+eN
a:whichever	1EQ2d
a:while	AL?Ci
a:white	<JG]V
a:who	kJ7P;
a:whole	fK@C@
a:why	=N8Ud
a:wieder	]@>DJ
a:wij	0a@CU
a:will	UKbM;
a:window	nM9=?
a:winner	AMFFa
a:wiped	8MY9V
a:wir	J?O6a
a:wird	5B+Tl
a:wish	;JKGa
a:with	5JG^]
a:withdrawal	1CEFp
a:within	;H8Dm
a:without	@A]TK
a:won't	G3c@J
a:word	SOI@_
a:wordt	<Kk;6
a:work	.UMMa
a:worth	>MCBn
a:would	kEQ0=
a:writ	GNBEa
a:write	*EP5n
a:written	GOW^?
a:wurde	CL>Ke
a:x	:@BFl
a:y	QD%M[
a:year	4:aDS
a:year's	aM[D?
a:yet	pHXH+
a:you	;?bNU
a:you'll	7CpW;
a:you're	I>JJW
a:you've	[?L7M
a:zahlen	AKEEb
a:zapato	AOHb?
a:zero	RG8D[
a:zijn	X>M];
a:zu	S@-6a
a:zum	=HF8d
a:zurück	0K<fJ
a:{x}	HB"D~
a:£	ObC3Q
a:à	GJ*Ce
a:été	9G>Gl
a:über	?KLHa
a:überwiesen	?IGLa
a:€	pR;59
a:₹	DCaHC
a:⏎	_;N.N
aa:! !	5B=Rb
aa:# #	"C<Px
aa:# $	;;;?r
aa:# %	Z?Q6L
aa:# .	X;5eK
aa:# :	"?T_^
aa:# a	I9^LK
aa:# am	'@ZUX
aa:# and	ND5Ma
aa:# at	6L=[U
aa:# b	6H7Et
aa:# by	Y_7a2
aa:# c	;EOE[
aa:# consult	CNKOa
aa:# cr	59IGt
aa:# day	>KaHC
aa:# days	I<P?a
aa:# de	DLDKb
aa:# direct	EaKL@
aa:# done	-IMMs
aa:# dr	TDE9X
aa:# e	>FFKh
aa:# each	c?_A5
aa:# en	<HA^K
aa:# eur	YE64W
aa:# euro	dI@B@
aa:# f	7APNZ
aa:# for	aC3d9
aa:# from	YH7BT
aa:# gal	FKFHf
aa:# gb	;BQ<X
aa:# h	"9"ba
aa:# hour	>KPJ[
aa:# hrs	EB)9o
aa:# in	j@4Z6
aa:# is	RE>@X
aa:# k	SJ@CX
aa:# kg	BJFFc
aa:# km	=EFUV
aa:# kwh	=G2Eo
aa:# l	DKDKb
aa:# litr	GMJEb
aa:# m	AHD>k
aa:# mile	AIW=U
aa:# month	YD:@T
aa:# n	LH:Ea
aa:# nd	=GAZP
aa:# new	aNFKC
aa:# no	GOLg:
aa:# o'clock	ZH@<M
aa:# of	S>99Z
aa:# off	@NCDf
aa:# on	V<EIR
aa:# open	o>@A5
aa:# or	;MG[Y
aa:# p	9F4]T
aa:# paid	"=GF~
aa:# per	NBa7H
aa:# ph	HNILa
aa:# please	DOJFb
aa:# plus	dJ?L>
aa:# pm	3@9Yb
aa:# pp	AJNId
aa:# pr	BLE9l
aa:# r	ECHKd
aa:# receiv	4DJLn
aa:# return	FLKGa
aa:# seat	IMFbA
aa:# service	>KZIK
aa:# sho	HJFGc
aa:# slip	KNHHa
aa:# th	aJJDF
aa:# the	EOILa
aa:# then	Y<8bC
aa:# therm	EIEJc
aa:# till	,I2dU
aa:# to	7A#No
aa:# toward	aLHIA
aa:# u	CLHJa
aa:# uhr	K=)N^
aa:# utc	;GOAa
aa:# uur	4G=2t
aa:# was	CMKLa
aa:# will	bE1a=
aa:# with	4I5aS
aa:# x	CIDDa
aa:# year	AHb;E
aa:# you	4KSJ]
aa:# {x}	I:7Ca
aa:# £	5DAGs
aa:# €	vQ5"4
aa:# ⏎	aT+6S
aa:$ #	ZK57Z
aa:% #	5HBJl
aa:% .	?N@Mh
aa:% of	HO>Je
aa:% skonto	iNJK6
aa:. #	P@HGW
aa:. after	]NkF/
aa:. ask	8JN>^
aa:. bles	L_=EK
aa:. come	?M[HM
aa:. don't	:MBBf
aa:. if	CMP;a
aa:. ignore	kMJK4
aa:. it	>Ma@P
aa:. no	Q9G<]
aa:. pay	aN=FC
aa:. please	=Lf:O
aa:. renew	FMbI=
aa:. sum	_H@FD
aa:. thank	aD>IP
aa:. this	fG?I=
aa:. we	>L?Dg
aa:. you	H@A+h
aa:. your	J?L<Y
aa:. £	/JBLp
aa:: #	C>MRZ
aa:: $	dBK:?
aa:: a	>HVBS
aa:: cancell	<H<Bh
aa:: it	HOHIa
aa:: no	XI>8S
aa:: none	BGdH;
aa:: pass	BH?Dd
aa:: {x}	kH9]6
aa:: £	<Aa;R
aa:; after	GMT]7
aa:; from	IKM?X
aa:; if	EMY9[
aa:; it's	EO:aW
aa:; no	4J9Bl
aa:; otherwise	aN[93
aa:; pay	aN<LK
aa:; please	[MQ?I
aa:; the	XHS;K
aa:; we	:L4[h
aa:; we'll	7IR9f
aa:; you	?GZ6[
aa:; you're	9M?Gk
aa:; your	JH?@a
aa:? #	:NJLh
aa:a #	PD26c
aa:a .	SIP9T
aa:a cheque	PK9IZ
aa:a collection	hK?E:
aa:a day	aMO_/
aa:a free	:J>Gg
aa:a las	WGP7L
aa:a m	=HYIQ
aa:a month	g9d=0
aa:a new	DBq58
aa:a penalty	bOJH@
aa:a period	JN9Og
aa:a week	3D:@u
aa:a été	=MFMc
aa:ab #	:L?Bq
aa:ab .	j8bA0
aa:acces to	fNAH>
aa:account .	DIaY@
aa:account :	8>;>n
aa:account ending	;DMOh
aa:account goes	cOIAA
aa:account is	8aCDU
aa:ach deposit	8ILNj
aa:added no	9I?Ge
aa:af .	fD>CI
aa:after #	KE:>a
aa:after due	jNMI7
aa:after that	HGaY9
aa:after the	bK^F5
aa:after which	LJ[7N
aa:after you	=H;Hi
aa:after {x}	aK@JK
aa:again .	.E6;s
aa:agre .	O>;IZ
aa:ahead .	;CZE_
aa:ahead of	>OMNb
aa:al {x}	5KABs
aa:all #	BOaLB
aa:all day	EN;Fh
aa:all paid	@I8Fh
aa:allow .	GL@Fa
aa:already paid	aNIHE
aa:alway .	hLE?9
aa:am #	TH4;a
aa:am $	ILi@;
aa:am .	2G-nA
aa:am at	IO?Lg
aa:am policy	JNcJ?
aa:am to	EL?2t
aa:am {x}	4K3Fw
aa:amazon pay	ELMMa
aa:amount due	aOOO?
aa:an .	7JaAW
aa:an end	AMbLA
aa:and #	TE<ZL
aa:and a	0DOWU
aa:and all	=OKKc
aa:and are	<LVE^
aa:and between	JMGLa
aa:and bring	XK]K<
aa:and come	?N@Le
aa:and continue	JN9Og
aa:and cost	DNENb
aa:and end	JN:Of
aa:and ending	GN@Ne
aa:and ends	KO>Ne
aa:and from	?NqN0
aa:and get	1I69t
aa:and have	IM?[O
aa:and i'll	aK2;O
aa:and if	TKB;Z
aa:and is	WJ2<^
aa:and it's	BM:Fh
aa:and ms	LOK?d
aa:and must	?NVCU
aa:and no	UGmF1
aa:and not	]M^A1
aa:and noth	XJaE9
aa:and open	@NGNc
aa:and our	4K9Io
aa:and pay	KI@8_
aa:and reopen	COMGc
aa:and save	AJ?=d
aa:and so	dK_F4
aa:and that	?NIJc
aa:and the	aCV%G
aa:and then	1D^^E
aa:and there	=N9Ii
aa:and there'll	=MUEW
aa:and there's	NM;aD
aa:and we'll	L=)Od
aa:and we've	:J;Gl
aa:and will	:G]<Q
aa:and you	>B_*[
aa:and you'll	:KZ_E
aa:and you're	BNS>a
aa:and your	I:RBX
aa:and {x}	UH@<c
aa:and £	eLBL@
aa:another year	DL]X>
aa:any branch	aO[C=
aa:apply .	ENFLb
aa:apply for	ENkL5
aa:are coming	BOAdB
aa:are given	9O^Z@
aa:are not	6M3Fq
aa:are on	BNA?e
aa:are still	@NIGa
aa:are to	HN@Ba
aa:as a	DO8Lk
aa:as it	BOaHB
aa:as its	aLcI6
aa:as usual	_C>DJ
aa:as you	<@%R{
aa:as your	EN>Gc
aa:at #	%?R_W
aa:at all	6MCCh
aa:at any	]Ma<B
aa:at noon	4H8a[
aa:at the	U@RRE
aa:at £	@NFKf
aa:au {x}	AG,Ax
aa:auf das	aIB>F
aa:auf dem	aH=?F
aa:auf ihr	3ECJk
aa:auf ihrem	3KFHk
aa:aus .	4=UNS
aa:avoid a	SI=GU
aa:away .	>IVOX
aa:away with	JN@Hd
aa:b a	JMILa
aa:back .	2K7_e
aa:back in	@LMV^
aa:back into	GObHC
aa:back on	cF:6I
aa:back the	:NaJN
aa:back to	XHD_;
aa:balance #	1HCLr
aa:balance $	.>DKp
aa:balance carri	@MLMb
aa:balance £	@LMOb
aa:bank holiday	aNYN?
aa:bank statement	BKBIe
aa:bank transfer	BKJEc
aa:base $	DM@Le
aa:be $	<ICMh
aa:be asked	LMdFE
aa:be charg	/gV<B
aa:be clos	ANBf;
aa:be cover	:MML[
aa:be credit	@OKaM
aa:be empty	HOaN?
aa:be made	;KQBa
aa:be offer	BNaQ@
aa:be out	?M<Eh
aa:be paid	>JBZ[
aa:be releas	MO@M]
aa:be sent	ZN@EV
aa:be sold	^M9b3
aa:be stopp	9L<dN
aa:be taken	L2QP_
aa:be £	8JGMj
aa:because of	5J6Er
aa:because the	]Gh;0
aa:because you	8HVHb
aa:because your	9aUKP
aa:been cancell	>HIGc
aa:been waiv	?NMHb
aa:before .	WM8Ja
aa:before that	?MIF[
aa:before the	LM@SU
aa:before then	ULb=;
aa:before you	OJ_a1
aa:before {x}	UN;Da
aa:begin .	LN;a?
aa:begin at	GOaIB
aa:beginn balance	9BGLf
aa:beglichen .	AMBDd
aa:bei der	]JFS>
aa:bei uns	U@Q5P
aa:berlin de	DJFBa
aa:beschlossen .	JN@Ma
aa:between #	TD6XP
aa:bij ons	:I=_Q
aa:bill .	=N;Ra
aa:bis {x}	=?H6j
aa:bles you	L_=EK
aa:board #	>KGDf
aa:book .	VF?@T
aa:borrow .	LNE>[
aa:both days	@Kb^7
aa:bring it	VN?@U
aa:bring the	^M=S@
aa:brought forward	BIIIa
aa:burst pipe	EKDLa
aa:busines check	CMNOa
aa:but your	=L@Gg
aa:by #	EOEDc
aa:by a	:L?YY
aa:by and	JMCLe
aa:by bank	@NLGc
aa:by direct	6f>KD
aa:by itself	?ORLU
aa:by phone	PJ<J_
aa:by the	&HL<r
aa:by then	rJRB(
aa:by visa	AGLOa
aa:by your	=NDKf
aa:by {x}	EEO&f
aa:c #	=MGFf
aa:c .	=J6An
aa:came in	;ONNe
aa:can be	4JXYP
aa:can you	/LDaZ
aa:can't come	?L6Pg
aa:cancell .	?NEJd
aa:cannot be	JO^I?
aa:car will	aOaI<
aa:card detail	@LRE]
aa:card on	DNaOD
aa:card will	DaUEA
aa:carri forward	@MLMb
aa:carry on	=LVaC
aa:cash #	5AC9l
aa:cash .	BKMNa
aa:cash to	UJ<DO
aa:chang .	NI;>]
aa:chang the	BMdL>
aa:charg .	7]^=D
aa:charge .	dEKD=
aa:check #	=KKJd
aa:check $	CMNOa
aa:check out	BOKNc
aa:check the	?LECh
aa:chf #	?LDHf
aa:city tax	@LFKb
aa:clos .	NJZb1
aa:clos balance	>LKNc
aa:code #	>LCaU
aa:code s	DMuM)
aa:colour :	;F_<V
aa:combo vaccine	HLEJa
aa:come and	;Lb6H
aa:come first	:JUWN
aa:come off	bGKI=
aa:come out	>NJ_J
aa:come to	0IdFO
aa:community centre	>HGF_
aa:consult servic	CNKOa
aa:contact us	KODNa
aa:content will	dOKL=
aa:continue for	JN9Og
aa:could not	>NIJd
aa:cover by	;NIL_
aa:cover for	DNbJ?
aa:credit #	>CGHf
aa:cut off	JNAMa
aa:d #	DK=Jf
aa:das unten	^NNM@
aa:date .	RJ8AZ
aa:date :	FM@Ke
aa:date due	7ONNj
aa:date subject	LNAOa
aa:date {x}	[GcA<
aa:day .	WED5W
aa:day and	cNJM>
aa:day before	FO5Gk
aa:day for	5FQ?_
aa:day of	?NTHY
aa:days .	YL@CN
aa:days before	XI;BQ
aa:de #	2V;TX
aa:de la	^K==J
aa:de quoi	WMH]=
aa:de visa	EIDHa
aa:dem konto	aKCFD
aa:deposit $	8ILNj
aa:desk for	YN[?@
aa:did not	HO>Ie
aa:direct debit	1m<B<
aa:do not	OK3YQ
aa:do noth	<K7<j
aa:do the	?KB[R
aa:does not	9NfMP
aa:don't make	gKA]1
aa:done .	^NP<D
aa:door #	HJLDa
aa:dr .	BLEDe
aa:due :	7ONNj
aa:due date	YI??P
aa:e #	ILFIc
aa:e m	>FFKh
aa:each month	a[KO8
aa:easter .	ZN?=S
aa:effective date	GM>Li
aa:ein .	Wa5=F
aa:eingegangen .	7LDJh
aa:eingeht .	hHA>8
aa:eingezogen .	U^:A@
aa:el {x}	dF4@H
aa:en #	X>=aD
aa:enclos .	@H[FK
aa:end of	JLk:3
aa:end on	IN3Nl
aa:ending balance	9IKOg
aa:ending {x}	FM3Mn
aa:ends .	4JN?Z
aa:ends on	IN=Mg
aa:erhalten sie	=LaJJ
aa:et le	XMK=Q
aa:eur #	1EGcI
aa:eur .	YN@JN
aa:even if	TO=_:
aa:exist .	;OMNe
aa:expir on	IOdN>
aa:expir {x}	LL@Jd
aa:expiration date	FM6Mk
aa:expiry date	CO?Nc
aa:expiry {x}	DOBOd
aa:f #	CK<An
aa:fail .	aI<GK
aa:fail which	aJ]N*
aa:fall away	3L^GR
aa:faute de	WMH]=
aa:fee #	8ILNi
aa:fee :	?H[HI
aa:fee for	9KEJi
aa:final day	5GZ?T
aa:find us	JODJa
aa:first month	9L>Gl
aa:first of	eKNO;
aa:first three	@M@Ae
aa:for #	>LFf@
aa:for $	m@1J7
aa:for .	9MEXb
aa:for a	9FZ=]
aa:for another	:HU<T
aa:for christma	PJ;Ac
aa:for delivery	>LCEd
aa:for free	CL@@c
aa:for good	;MHEa
aa:for next	dLWc.
aa:for one	^K7KP
aa:for sale	9LPCa
aa:for the	X9I(V
aa:for two	:M>Ei
aa:for you	DG_Z1
aa:for your	R^33X
aa:for {x}	IOKaB
aa:forward #	9FHGj
aa:four week	BMLMa
aa:free .	0I4_Z
aa:from #	%=)c[
aa:from $	>M>Ie
aa:from the	H?e=G
aa:from then	EKX?O
aa:from your	5EPIa
aa:from {x}	AMdLD
aa:from £	ELBLf
aa:full .	;K;Ln
aa:fällig .	sA]:"
aa:gal #	HLLJa
aa:geschlossen .	GM=Ff
aa:get a	7KB<m
aa:get the	6L8>n
aa:get your	@K=aN
aa:get £	EMIIa
aa:getyourguide ticket	DJFBa
aa:give it	5LZ[W
aa:give you	8IP7g
aa:go ahead	9a<>T
aa:go on	<KOSU
aa:go up	FN;Lg
aa:goes back	WHJ[>
aa:goes from	7K:Hm
aa:goes to	eJ-_-
aa:goes up	:NJMh
aa:gone .	;J;gM
aa:gracia .	QD:=Y
aa:gültigkeit .	HIaI=
aa:h #	'C5"~
aa:h .	<D:cF
aa:h à	JNLCc
aa:haben wir	?I:Gi
aa:hall .	:KC;r
aa:has been	(<J5x
aa:has come	<OPEa
aa:has to	cM]B4
aa:have a	XMF@V
aa:have been	RI0QX
aa:have not	]N[I:
aa:have paid	[N;HL
aa:have the	6K@bU
aa:have to	VI@e;
aa:have your	cK5NA
aa:hcp combo	HLEJa
aa:holiday .	UI<GU
aa:home .	bH;X;
aa:home loan	EKKKa
aa:hope to	;LGBd
aa:hour $	CNKOa
aa:house is	>NOGX
aa:höhe von	6GKJm
aa:if paid	bMHG?
aa:if that	aNBEC
aa:if the	OL7>]
aa:if you	YFLh1
aa:if you're	VI8IW
aa:if your	JNR^@
aa:ignore the	:OKNh
aa:ihr konto	3ECJk
aa:ihrem konto	Ta?CE
aa:importe :	a9FEL
aa:in .	MGX[<
aa:in a	]J8OK
aa:in by	SL<ZK
aa:in credit	:KBEi
aa:in der	.E6Lm
aa:in full	?DXBV
aa:in höhe	6GKJm
aa:in maine	UMC<P
aa:in on	;OONe
aa:in the	)>NYa
aa:in your	dG+4R
aa:inc .	DLFLg
aa:instead .	;JD9g
aa:instead of	jGKK7
aa:insurance #	a>VF=
aa:insurance payment	@DKKb
aa:interest party	9I?Ge
aa:internet transfer	CMNOa
aa:is #	bMEKA
aa:is cancell	@OGKc
aa:is coming	>N[a=
aa:is enclos	@K<Jj
aa:is for	TH?AY
aa:is gone	8I_UC
aa:is good	JO>Gc
aa:is in	6HY?^
aa:is left	;MZa7
aa:is lost	:Lk@6
aa:is no	:L9Bm
aa:is not	UL;>X
aa:is noth	DN@Mb
aa:is now	GK;Cd
aa:is off	BO^?O
aa:is on	2H8?q
aa:is paid	?LEHd
aa:is the	aHRB<
aa:is void	<NGGe
aa:is your	jH=>H
aa:is £	aI@KD
aa:issu on	MOgO:
aa:ist nicht	<GT^H
aa:it !	fLLI<
aa:it .	T9+Jg
aa:it and	BO;_Q
aa:it as	=NCHd
aa:it back	/LQWd
aa:it for	7LTGd
aa:it goes	=I;nC
aa:it in	6M=Wa
aa:it is	<Jl<<
aa:it on	XO@HU
aa:it or	BNcJ>
aa:it to	[LBZ>
aa:it up	7MYET
aa:it was	<MUER
aa:its last	^LXK<
aa:join fee	>KKFa
aa:keep borrow	LNE>[
aa:keep it	HL1X_
aa:keep the	TMUa8
aa:keep your	LKP>T
aa:konto .	5DBEp
aa:konto ab	f@HM;
aa:kwh #	?IFLe
aa:l #	KLGEa
aa:la somme	LZE>N
aa:las #	4IT6T
aa:last .	]K?FP
aa:last day	WHU>G
aa:last one	XKA<Y
aa:late .	CNHMa
aa:late fee	BCDIb
aa:later .	]L>FL
aa:latest .	]F,<T
aa:le {x}	HI16l
aa:let us	ROB?Y
aa:life insurance	@DKKb
aa:like to	=NaJA
aa:live in	UMC<P
aa:loan emi	EKKKa
aa:lock .	^JZB:
aa:lock in	EOHNa
aa:longer appli	=NGFe
aa:longer be	?MiK8
aa:longer exist	;OMNe
aa:look at	UMF:Z
aa:lost .	;Ki;9
aa:m #	BJF?j
aa:m .	0AXST
aa:maine you'll	UMC<P
aa:make sure	ZWKG?
aa:marri licens	ACABb
aa:matter goes	dNGE<
aa:may be	gJa=-
aa:midnight .	YLaK<
aa:mon #	;L<:q
aa:money in	2J@aY
aa:month .	SJ?M_
aa:month after	WGdK6
aa:month are	ANCCd
aa:month to	>Ni7;
aa:morn .	=NI?j
aa:must be	8Ha7P
aa:must have	ZM_V1
aa:möglich .	?K7aM
aa:n #	iJ3G?
aa:n page	'CAE{
aa:need .	7?6Wk
aa:need do	<K7<j
aa:need not	WOJ>S
aa:need to	I:gUB
aa:net #	<LLNc
aa:net pay	2JJMo
aa:new one	8G^@H
aa:new year	JOBMa
aa:niet meer	AGa?J
aa:no change	8H:Bi
aa:no charge	CNGJb
aa:no exception	fOMJ;
aa:no extension	=NZj1
aa:no further	A?a?W
aa:no longer	"Do7F
aa:no more	^G]L>
aa:no need	^<=WD
aa:noon .	-IYQS
aa:normal .	@N@Fe
aa:not .	6NFAh
aa:not a	hMTB1
aa:not be	&@4bk
aa:not need	6N?Ck
aa:not take	ZNG<V
aa:not the	lJWE0
aa:noth .	/I5?s
aa:noth to	3JAiC
aa:now .	4K:Lq
aa:now clos	?OKNb
aa:number .	WL9A[
aa:number of	>O?Jk
aa:of #	_<F6I
aa:of $	]J97M
aa:of it	PO=Kb
aa:of the	UE7[K
aa:of this	<ICJf
aa:of unit	COAKf
aa:of your	5H^5U
aa:of {x}	iG3IC
aa:of £	;NCFm
aa:off .	*@_?f
aa:off your	@MX]?
aa:offer to	ZMZP7
aa:ohne abzug	aKDF>
aa:on .	3E=_X
aa:on a	9OXMa
aa:on date	MOgO:
aa:on file	=OeJ?
aa:on for	>G]OP
aa:on it	BMKGc
aa:on our	;L>Ki
aa:on the	[47"^
aa:on this	;LCDg
aa:on top	gMHL:
aa:on us	9I9=l
aa:on you	bMWL7
aa:on your	*C=Up
aa:on {x}	[@"KY
aa:one .	=K0Kk
aa:one year	aJ1JW
aa:ontvangen .	:H@Dh
aa:op .	>H^9N
aa:op uw	:HFId
aa:op {x}	JN;Kg
aa:open .	EG=?e
aa:open again	9M>Hf
aa:option that	IPFNa
aa:or ask	kNIA6
aa:or at	UN^J<
aa:or by	;LIXZ
aa:or no	jNG@7
aa:or ring	aNFGJ
aa:or the	LYSb8
aa:or we	PK5k'
aa:or you'll	:L[_9
aa:or {x}	8LG<s
aa:order the	JNI_<
aa:otherwise we'll	SJaG@
aa:our client	eOZ>5
aa:our new	BM=Ne
aa:our standard	KN8Nl
aa:out of	@MHAd
aa:over .	@M^_4
aa:over te	dKGA:
aa:over to	6NDIg
aa:p .	?MDXQ
aa:p m	>K<dC
aa:page #	R=68]
aa:paid for	ML7@^
aa:paid in	:HGJj
aa:paid on	?OLM_
aa:paid thank	8NNOi
aa:paid up	_N@KD
aa:paid {x}	9NPNg
aa:paid £	@LIMc
aa:part of	9N?_N
aa:party added	9I?Ge
aa:pass .	LOcL<
aa:pass to	;NWJU
aa:passport office	@GPEZ
aa:pay #	:E=Gk
aa:pay for	:M=aK
aa:pay in	aM@?E
aa:pay noth	?NBDd
aa:pay now	_I;GD
aa:pay purchase	ELMMa
aa:pay the	sI455
aa:pay your	=MHJc
aa:pay £	]M@KG
aa:payable by	cOLM>
aa:payable {x}	=NNMd
aa:payment #	0GHIt
aa:payment .	]C>^>
aa:payment credit	@DKKb
aa:penalty .	eNHL;
aa:per lastschrift	4nCF2
aa:period of	JN9Og
aa:permitt .	?JA@e
aa:please .	aC)UF
aa:please pay	iMHH7
aa:plus £	@MLNb
aa:pm #	<GGTW
aa:pm .	KI2bF
aa:pm and	FN]8H
aa:pm at	aON_=
aa:pm no	?OLaB
aa:pm or	AOM?f
aa:pm rm	GNH:j
aa:pm upstair	DNM?e
aa:premium rule	LNAOa
aa:price is	<K_NH
aa:purchase upi	DKLMb
aa:pursuant to	EMbM?
aa:questrade inc	EMKNa
aa:r #	Nf-9C
aa:rate .	WLaL7
aa:reach you	<NDIe
aa:receiv thank	6MNOk
aa:reken .	9HFGe
aa:renew .	@KqH/
aa:renew or	COeO<
aa:rent :	5LkJ9
aa:reopen on	COMGc
aa:replac by	KODLa
aa:report {x}	JIJDa
aa:republic day	JNFLa
aa:result :	<G@Ie
aa:return to	GH:1f
aa:ring us	eOMH<
aa:room #	:I:aX
aa:rs #	;K9Jj
aa:rs .	hMDB=
aa:runn .	]M>HS
aa:runs to	MOCLa
aa:s $	RG=FU
aa:sale .	VK?FS
aa:seat #	CLEbC
aa:see you	=L7>k
aa:sein .	]J^?;
aa:seine gültigkeit	HIaI=
aa:seite #	GLHMa
aa:send it	4OHEm
aa:send the	^Ka=6
aa:send you	6N?Bg
aa:servic #	CNKOa
aa:service code	>KZIK
aa:settl .	<MGKe
aa:sgd #	AIHIe
aa:shall be	ON>]C
aa:shall have	RN>[J
aa:sho #	JKHHa
aa:should be	9M@>h
aa:sign .	CMO?Z
aa:single licens	>>;@f
aa:six month	=M]_D
aa:small busines	CMNOa
aa:so come	9K>Gh
aa:so does	_LZI?
aa:so don't	_IA@F
aa:so ignore	=NANi
aa:so it's	7LAHi
aa:so no	;N;bO
aa:so please	aBf20
aa:so that	]K.c1
aa:so the	.F7Zn
aa:so there's	6J@Jo
aa:so we	IOEBd
aa:so you	RME@Z
aa:so you're	>NEHf
aa:sort it	TMS@M
aa:stand .	]LA<J
aa:start {x}	hBDL<
aa:statement .	;LIMe
aa:statement will	>LBKe
aa:statt .	BHFBd
aa:stay until	EOCKc
aa:stop .	ENhD8
aa:stop using	?OI^L
aa:storniert .	?IHIa
aa:subject to	>L7Cp
aa:suit me	fNKL:
aa:sum :	gJ?F:
aa:sun #	BMAFi
aa:t #	CF?Cf
aa:take it	KN7aS
aa:take place	ZNG<V
aa:take the	@OYIU
aa:taken .	;FGKh
aa:tax #	0F@Ft
aa:te maken	dKGA:
aa:tell us	>LSZP
aa:term ends	FM[2e
aa:thank .	5MELm
aa:thank you	H<F<a
aa:that can	IPFNa
aa:that day	IJ<D^
aa:that is	4LWAe
aa:that the	BL]Y@
aa:that there	cJXJ9
aa:that we	LN9f;
aa:that you	?KgIB
aa:that's when	BF:YZ
aa:the #	nH7C5
aa:the $	kK9I8
aa:the addres	KO?Me
aa:the advance	bLLI@
aa:the amount	dNVN9
aa:the app	BHc?@
aa:the balance	[IY@8
aa:the bill	aOJZ>
aa:the book	cL@<F
aa:the card	XLiL2
aa:the clas	<OE^K
aa:the club	5L6]d
aa:the clubhouse	?NL_D
aa:the content	hOJK:
aa:the cost	WL@:T
aa:the day	aJ07Y
aa:the desk	2IeDI
aa:the door	ZL3BW
aa:the end	JLj;4
aa:the fee	ZL<IL
aa:the first	hY2_4
aa:the follow	JKaCH
aa:the full	MMaHA
aa:the gate	1M]DO
aa:the hall	FMHCb
aa:the house	@LJ>a
aa:the last	aDB5S
aa:the law	:N;Ik
aa:the letter	@KJJb
aa:the library	bI@>K
aa:the list	RL76a
aa:the lock	OMeF9
aa:the matter	mMDB2
aa:the money	GKQcG
aa:the morn	COK@e
aa:the new	AGFJa
aa:the next	9IZVN
aa:the old	;GWDQ
aa:the paper	cM8:S
aa:the phone	=KhP4
aa:the premium	KN=Ne
aa:the pump	AM?Ic
aa:the register	;NdJG
aa:the rest	aJ:Z8
aa:the sender	QMHa;
aa:the slip	cMGD?
aa:the sum	aLBL@
aa:the third	BMDLc
aa:the tin	aNKH@
aa:the two	?OR]I
aa:the very	gNLK9
aa:the wait	aL_A8
aa:the weekly	7HVFY
aa:the whole	fK@C@
aa:the {x}	PN=K^
aa:then .	rEH14
aa:then be	DO8Li
aa:then it	IMZ[;
aa:then on	PHR?P
aa:then the	-Gh;F
aa:then you	_LaH2
aa:there is	RW9SX
aa:there will	9M[GP
aa:there'll be	=MUEW
aa:there's noth	9KEcI
aa:thereafter .	Z_PO7
aa:therm #	EIEJc
aa:this time	HJ;Ba
aa:three month	?M;@i
aa:through the	bOIGA
aa:through {x}	1G,E~
aa:throw in	@KEBe
aa:thru {x}	FLIEc
aa:ticket berlin	DJFBa
aa:till #	5I2dK
aa:till noon	9OHCk
aa:till {x}	6NZKW
aa:time .	XH5QT
aa:time :	9G74w
aa:to #	=D'Cu
aa:to a	dFE@J
aa:to an	VL_B?
aa:to answer	FNBGa
aa:to avoid	LDbY;
aa:to be	aC@QH
aa:to come	fHML:
aa:to do	T>4UR
aa:to go	KMcD:
aa:to have	QJa<M
aa:to hold	3NGbP
aa:to keep	aIm7&
aa:to month	?Nj88
aa:to noon	@ND>g
aa:to other	hJ=W5
aa:to our	=LF?h
aa:to pay	jC-X>
aa:to return	DNFDa
aa:to say	>NDXV
aa:to school	AK@g9
aa:to see	<NACg
aa:to send	]N@@M
aa:to sender	ENA:a
aa:to somebody	ROC]?
aa:to stay	WMWS?
aa:to stop	XNW?B
aa:to the	^CZW2
aa:to thursday	DMG@h
aa:to you	SJ/-i
aa:to your	+G?@y
aa:to {x}	'F%A~
aa:to £	:NILj
aa:today .	;IFIg
aa:together with	3fIKM
aa:total #	cD4?V
aa:transfer #	>MNNc
aa:transfer to	?MMHd
aa:treat as	gME_2
aa:turn up	?NEIa
aa:tussen #	<HA^K
aa:twelve month	JN<Lf
aa:two year	;MWCY
aa:u #	BKDCg
aa:uhr .	AMBHj
aa:um #	=JDBn
aa:under the	?MT?[
aa:unit #	]CB=K
aa:unit option	IPFNa
aa:unles the	eJLK9
aa:unles you	(?}A)
aa:unpaid .	>NGLe
aa:unten genannte	^NNM@
aa:until then	=JEJa
aa:until {x}	2H"Wq
aa:up #	IKGb?
aa:up .	AIS@X
aa:up by	AN>Ki
aa:up for	JO=Me
aa:up on	DODJa
aa:up to	?KKDa
aa:upi #	<HDHo
aa:upi amazon	ELMMa
aa:upstair at	CNKEc
aa:us .	NG;7f
aa:use the	PI;]T
aa:using it	?OI^L
aa:using the	^K@a8
aa:usual .	aD@HG
aa:uur .	:H@9m
aa:vaccine #	FKDHd
aa:valid until	KN9Nh
aa:van uw	Y_FJ>
aa:very latest	gNLK9
aa:visa b	FJDIa
aa:visa card	?A=Mk
aa:von #	RE<6Y
aa:von ihrem	baEI4
aa:von selbst	CI@_R
aa:vor .	BKICe
aa:wait list	XNaE8
aa:want .	KL;E[
aa:want a	;NMbU
aa:warm up	JLFd=
aa:was the	<NMMe
aa:was £	9JJNl
aa:water bill	@ONOa
aa:we are	RL]Y8
aa:we can	@L[KO
aa:we can't	BKZf,
aa:we give	FN;][
aa:we have	+<3_l
aa:we hope	5H9An
aa:we know	KOK^@
aa:we need	fLQB:
aa:we shall	^KS6J
aa:we won't	<LRNY
aa:we'd hate	]MQL=
aa:we'll add	AMGDe
aa:we'll forget	aNNK@
aa:we'll give	6J97p
aa:we'll have	dN>O9
aa:we'll leave	eN@U8
aa:we'll post	gKa?6
aa:we'll put	WJaB9
aa:we'll send	WN@>V
aa:we'll take	6Cca8
aa:weather allow	GL@Fa
aa:weather permitt	;F;?i
aa:week .	7HNEg
aa:well done	BNEMc
aa:werden .	>J>aS
aa:when she	<M[KI
aa:when the	cEK3G
aa:when we	QH;[L
aa:when you	VLG?R
aa:when your	ELgM:
aa:which is	_N]G:
aa:which mean	6NAEj
aa:which the	_M]:1
aa:which we	NLA@[
aa:will come	SK5F_
aa:will go	GbHMC
aa:will need	?NrA.
aa:will no	BJlI4
aa:will not	D6TVQ
aa:will stop	BM[?P
aa:will then	=LfJ@
aa:will write	7M8:k
aa:wird die	?KGGd
aa:with a	8c@UO
aa:with all	9I[ES
aa:with dr	@J;TZ
aa:with it	ZJaC?
aa:with no	GN9Jj
aa:with thank	;LJLh
aa:with the	7HLaO
aa:with this	3D4Bp
aa:with us	IHF6_
aa:with your	PFfDF
aa:withdrawal #	?HFJg
aa:without a	GHE;a
aa:without any	JN@aA
aa:won't be	D7]<a
aa:work .	RKD>[
aa:work days	8H9Aj
aa:worth £	DNGDf
aa:would be	gK<@?
aa:would suit	jNGE5
aa:write to	7M8:k
aa:year #	6KXaA
aa:year .	4GB>l
aa:year start	cCCOD
aa:year {x}	JM<Ne
aa:you !	CLEJc
aa:you #	BMIBc
aa:you $	>LMOd
aa:you .	j8CE@
aa:you a	FM<?c
aa:you are	GI_b:
aa:you asked	8F<Ln
aa:you can't	HNiK8
aa:you do	OM7Da
aa:you don't	:Gd>S
aa:you for	W]N6C
aa:you get	;N<Kh
aa:you keep	bNWD<
aa:you live	UMC<P
aa:you may	4L^CN
aa:you must	KMlB1
aa:you need	GJS@W
aa:you on	8MeHD
aa:you paid	JL8C^
aa:you pay	XE+AY
aa:you should	JNdN<
aa:you the	3G69r
aa:you to	]Jf:2
aa:you use	KO>Mb
aa:you want	OMN[:
aa:you were	?M7Gn
aa:you will	3Hq>8
aa:you would	0JX?W
aa:you £	.CHFt
aa:you'd like	9LX]<
aa:you'd rather	aLC:N
aa:you'll be	4Ja^;
aa:you'll get	GMHKa
aa:you'll need	?NU@S
aa:you'll owe	(OGFx
aa:your #	8M[Aa
aa:your .	WH2:P
aa:your account	#ZE4k
aa:your bank	'99B{
aa:your bill	<MZKS
aa:your card	]_#2N
aa:your current	AN@Nf
aa:your deposit	VN=Ga
aa:your first	1a.8j
aa:your is	;N?Ii
aa:your last	AK@Hd
aa:your licence	YM_F9
aa:your money	=LaUG
aa:your monthly	9JDLj
aa:your name	<N^<U
aa:your new	BN2Do
aa:your next	;K6Ya
aa:your number	@McC?
aa:your old	5H]@Q
aa:your own	>MPFX
aa:your phone	SHG>U
aa:your plan	[J:IN
aa:your seat	?OULR
aa:your to	8MaJM
aa:zero .	VH9EW
aa:zurück .	0K<fJ
aa:{x} $	7HJIl
aa:{x} .	cC"I[
aa:{x} as	GOe??
aa:{x} at	aN?IK
aa:{x} both	GN7Mk
aa:{x} for	8NJaP
aa:{x} if	rNGA1
aa:{x} is	ANJOa
aa:{x} page	7ONNj
aa:{x} renter	GL,Js
aa:{x} total	AL"J~
aa:{x} unles	JN:Of
aa:{x} you	MOhN9
aa:{x} {x}	hGDC=
aa:{x} ⏎	-HBEt
aa:£ #	Rc77O
aa:à #	BC90r
aa:überwiesen .	@IGLa
aa:€ #	[R)1M
aa:€ .	NZZ@?
aa:€ zu	:JINf
aa:₹ #	DCaHC
aa:⏎ #	bRT(9
aa:⏎ $	d[7<4
aa:⏎ amount	fHHI=
aa:⏎ net	0KMOo
aa:⏎ no	@?S@^
aa:⏎ paid	JIF<Z
aa:⏎ pay	dLIH=
aa:⏎ result	<G@Ie
aa:⏎ storage	WGZ?E
aa:⏎ total	HF6Hh
aa:⏎ £	fGKI;
b0:!	5AS:a
b0:#	JF78j
b0:.	RHH3Z
b0:;	?E[J^
b0:a	8F;7q
b0:ab	3C+>w
b0:about	=AJ&n
b0:accident	>C8Bi
b0:account	C50Aj
b0:added	7FCDd
b0:admission	FKGFa
b0:admitt	@F;Fg
b0:after	LAa,L
b0:again	UDB7Z
b0:agm	7EAAj
b0:am	MJN<V
b0:and	BE"C~
b0:angegeben	CEGGa
b0:appointment	BIA5k
b0:approv	6CAEh
b0:around	,=E+u
b0:arriv	;GA>i
b0:arrive	@G8@m
b0:as	>NkD5
b0:assessment	FMJMa
b0:at	4A88v
b0:au	I<G.a
b0:automatically	LNAOa
b0:autumn	EGKLb
b0:award	5B2:p
b0:b	1EG8e
b0:back	,=-Bs
b0:balance	(8@C|
b0:bank	44;:r
b0:be	HBU?R
b0:before	76^bK
b0:began	;E@Ee
b0:begin	-@'.~
b0:beginn	Q84;a
b0:betaaldatum	X=?DL
b0:between	:JEDv
b0:beyond	8LhB>
b0:bhd	IJGGa
b0:bill	ZI?IL
b0:birth	FKDKh
b0:bis	B-W^H
b0:book	]I0;S
b0:born	9A8;s
b0:bought	4>0>v
b0:busines	dNGG?
b0:by	a:Ek;
b0:call	VG<@X
b0:card	*DDJv
b0:cash	<IKMd
b0:ceas	EFcC=
b0:charg	D.:Bf
b0:charge	9]8DX
b0:check	1=6?s
b0:clas	WFC=T
b0:clean	>JHBa
b0:clear	3B>=l
b0:clos	N4NEU
b0:collect	<@F;k
b0:collection	^W@A:
b0:come	3IS>e
b0:coming	0G@?j
b0:commenc	BD.Cm
b0:commencement	IKBIb
b0:complet	GG8Ff
b0:completion	YF=@N
b0:concert	=KE<h
b0:confidential	>?:;g
b0:contract	GLjI6
b0:corporation	BECDa
b0:cr	?JOOc
b0:credit	9F>Ck
b0:crouch	HKEGa
b0:dal	JNFLa
b0:date	P;?/g
b0:dated	I?76l
b0:day	O)G1a
b0:days	nLIJ3
b0:deadline	a41QK
b0:debit	Jq93'
b0:del	M9CPW
b0:deliver	?GB9p
b0:delivery	9G:<k
b0:dem	MDT<R
b0:den	P*)-d
b0:deposit	4LBNp
b0:dienstag	aG@T>
b0:discharg	AKBFg
b0:dnia	7>]9O
b0:do	JBY/J
b0:dob	>A5=r
b0:done	U<+6]
b0:dtap	CLHJa
b0:du	";*2~
b0:due	V%"r?
b0:día	C?XFW
b0:e	4=a]6
b0:effective	(>":~
b0:einddatum	@FkA5
b0:el	G8S5[
b0:electricity	>G]HG
b0:em	:EYBR
b0:end	.9N7b
b0:ended	7F1Fs
b0:ending	S-X4N
b0:ends	*4dAH
b0:eur	=MLMc
b0:even	@JF=h
b0:exp	36e4D
b0:expect	]:4AL
b0:expir	-.^+T
b0:expire	H;j25
b0:expiry	1<h<>
b0:fernfest	>><g:
b0:fine	oI?I/
b0:finish	1?a0J
b0:first	H>5Cb
b0:fitt	AJ;Fh
b0:for	HY"?h
b0:freiburg	EIAFa
b0:fri	a9(a9
b0:friday	I<MYL
b0:frist	aBBDF
b0:from	"@%(~
b0:full	9MKKf
b0:fällig	WJ<]?
b0:generat	BKC?g
b0:given	5A34u
b0:gone	8IUDY
b0:grant	8B&<{
b0:hall	<LJ?j
b0:has	?MlH3
b0:hear	YLC[?
b0:held	DLJGa
b0:here	2MI@o
b0:home	BE98h
b0:i	CJCGd
b0:il	E/RKW
b0:in	]F-0U
b0:inspect	AH?De
b0:inspection	AE7ZQ
b0:install	@G=Ch
b0:instalment	[)?BP
b0:invoice	CCDAd
b0:is	JK66i
b0:issu	.?&<~
b0:it	fE5;C
b0:jan	>J>Gg
b0:jusqu'au	N"VOL
b0:l	DKGEg
b0:laps	CGm=3
b0:latest	hF@=@
b0:le	G?LC]
b0:leav	8HHDi
b0:leave	BIKEc
b0:left	KN:Ck
b0:lesson	FFD;c
b0:lift	BMFLa
b0:limit	BEBEa
b0:lodg	8FD=k
b0:m	:=a:C
b0:made	6F@3u
b0:mail	1?//{
b0:make	NER@Q
b0:mar	5@>>k
b0:me	3I@?o
b0:med	>GTCS
b0:meet	JB<&i
b0:midnight	YG>9U
b0:mon	HB6m4
b0:monday	P@EZN
b0:month	@LMEZ
b0:name	>B85j
b0:notice	@G,Cw
b0:o	FMIKb
b0:of	6IE-z
b0:off	M>N/Z
b0:on	IMM5f
b0:once	EOgC8
b0:one	GD@Aa
b0:op	HCQ%Z
b0:open	,BC&|
b0:or	%B'Ww
b0:order	;DEEe
b0:out	O.R(U
b0:over	;>G9e
b0:owe	@NHNa
b0:paid	18+Fx
b0:part	]77?K
b0:party	6LE?l
b0:pass	8A*7v
b0:past	TFaC<
b0:pay	ZB=EK
b0:payable	_3/5K
b0:payment	NQ.;U
b0:per	2?4Cv
b0:period	JF"F~
b0:plac	BCFDa
b0:place	EKCCa
b0:pm	?IaFP
b0:post	:JHEg
b0:prepar	>H>@k
b0:print	4B5=q
b0:publish	GHEFa
b0:purchas	@I:Ch
b0:purchase	AL@Ne
b0:q	EKB?f
b0:rate	aC?JC
b0:rd	aECDA
b0:read	5=V-a
b0:ready	@IHBc
b0:receipt	DIH9k
b0:receiv	"2;9~
b0:record	FJ=Bg
b0:reg	DKFEi
b0:register	6?6,q
b0:registration	7F=Jm
b0:reopen	FE<Ea
b0:repayment	o9A?1
b0:report	HICCa
b0:request	EGE8g
b0:return	<G4VY
b0:rev	EE@Ad
b0:review	<E>7p
b0:rond	VB@AU
b0:run	]I=@J
b0:runs	9a>II
b0:sat	K8"eI
b0:saturday	a:7XE
b0:say	jHC87
b0:says	3Ce=C
b0:scadenza	EKaJ@
b0:schedul	4b@GK
b0:school	DL@;g
b0:seit	9D<@k
b0:servic	CC5@i
b0:service	5ALYK
b0:settl	9LKNi
b0:ship	:K=Gi
b0:sign	;F:7n
b0:since	*C"1~
b0:so	hFA=G
b0:sonntag	BKBDb
b0:spätesten	JGY8X
b0:start	:<"G~
b0:statement	<<>:q
b0:submitt	EIE;g
b0:sun	9@1_O
b0:sunday	i:-II
b0:taken	BD>@e
b0:terminat	?Bm:7
b0:test	BE(:t
b0:that's	nDG31
b0:the	[=@LL
b0:this	(?0.}
b0:through	"9e5Q
b0:thru	06b6M
b0:thu	?HIaE
b0:thur	FA42h
b0:thursday	b=7VB
b0:till	V7Z3K
b0:time	JB20p
b0:to	">z0Q
b0:today	PJ8Ga
b0:tot	,5J%c
b0:travel	>JZHP
b0:trip	BF8Bf
b0:tue	9E:fG
b0:tues	_D8]B
b0:tuesday	GD3bK
b0:uiterlijk	^5GM?
b0:und	NL;L]
b0:until	?7jKH
b0:up	G?_4Q
b0:upto	]Aa99
b0:us	MG<:^
b0:ut	?A>Ab
b0:utrecht	AF=Ad
b0:valid	BH3Ao
b0:validity	=ES@R
b0:van	.B+1~
b0:visa	:XEMX
b0:visit	2B86q
b0:vom	<C"@~
b0:voor	J?8e;
b0:vóór	@/Yf5
b0:was	9NGGk
b0:wed	P>3g=
b0:wednesday	YA=WK
b0:weds	RG>aA
b0:when	0?YAf
b0:year	TEbC?
b0:you	O:(1^
b0:your	MG7=_
b0:zahlungsziel	d>CE=
b0:zaterdag	@HD=g
b0:zeitraum	CKKJd
b0:{x}	_4e39
b0:€	xABL*
b1:$	fJGC=
b1:.	<9eY>
b1::	7:XWO
b1:;	<NFIh
b1:a	%=3Qm
b1:aais	FJ>@h
b1:ab	ZG7GQ
b1:abc	BH'Gu
b1:accept	OEDcC
b1:account	Sa>"T
b1:active	:G^;J
b1:added	;GDHf
b1:addres	?K7U^
b1:admitt	IMGJa
b1:advance	dLIH>
b1:af	BFaEC
b1:after	HKbAA
b1:again	OP)UW
b1:agent	WJG^@
b1:agm	UG;4X
b1:agre	DOaLC
b1:agreement	7EQ:a
b1:ahead	bJFCG
b1:all	7]>?Z
b1:allow	<M9Dk
b1:also	bCX:7
b1:am	9BYTR
b1:amount	a?>?K
b1:and	J:RGU
b1:annual	?JF<j
b1:ante	V:LVF
b1:anyth	=NVGa
b1:appeal	7F?Hb
b1:appear	7MADm
b1:appli	AAaQG
b1:application	;I=UX
b1:apply	:J<8l
b1:appointment	BK=Mj
b1:aprè	?JfC:
b1:are	XIMT?
b1:arrear	LDD@[
b1:arriv	KE3>f
b1:arrive	KA7Ja
b1:as	'E>E~
b1:assessment	RF8LY
b1:at	D?%'x
b1:attend	HNGBc
b1:auction	:L?Ai
b1:australia	@NPE]
b1:auszahlung	7GHJj
b1:automatically	WE9JU
b1:autopay	<cHK@
b1:available	0CJ=d
b1:avant	H2L]I
b1:away	D2M9a
b1:b	-@^(Q
b1:back	O=PUH
b1:balance	T;3;[
b1:bank	T]-CI
b1:bay	GMDc@
b1:bedrag	hC?4@
b1:been	@OLHa
b1:before	NF4SV
b1:befristet	=EU5T
b1:began	?I5An
b1:begin	-F)@~
b1:beginnt	CG9Dg
b1:below	aMHP;
b1:bescheid	=IFFb
b1:betaal	cFAB@
b1:betal	@JEGa
b1:betalen	aC@>E
b1:betrag	ZXGF?
b1:bill	KCB9c
b1:birth	GKCEc
b1:bis	Y:SSA
b1:bitte	-I6p6
b1:bizdate	GJFIb
b1:board	7JC_O
b1:boiler	@I5Ch
b1:book	<>J:k
b1:born	CKAFl
b1:both	VI@<]
b1:bought	?J9Lk
b1:break	8LAaJ
b1:bridge	CI9Gg
b1:build	>ICGb
b1:busines	aDQ@F
b1:buy	>K=?f
b1:by	]=NKD
b1:c	7H0;y
b1:caduca	+>b<J
b1:call	4HP2j
b1:camp	<I@?i
b1:can	^NBZ?
b1:canada	OHb?9
b1:cancel	CIYT8
b1:cancell	FM=Hi
b1:cancellation	CH<Bf
b1:card	QJB;Z
b1:cargo	H[@=Q
b1:case	^M]E;
b1:cease	<B[GK
b1:centre	>LAZS
b1:ceremony	=J?9l
b1:certificate	<BI6a
b1:chang	SHR>L
b1:change	<GTWL
b1:charg	Je.@L
b1:charge	P;H=Z
b1:check	d@F9H
b1:christma	PF:<]
b1:claim	6[4aJ
b1:clas	BH_>E
b1:class	>H<@l
b1:clear	oF51D
b1:client	YE<?L
b1:clinic	9FZUN
b1:clos	5;_DR
b1:close	CDYh6
b1:club	YC;7S
b1:code	@L7Dk
b1:collect	>h3.P
b1:collection	^I@IJ
b1:come	[8#DX
b1:coming	WE:BR
b1:commenc	AK1Lo
b1:commence	CJ/It
b1:complaint	?HA?f
b1:complet	7Je<L
b1:complete	<MP@_
b1:compte	OY?6L
b1:concert	TK??V
b1:conclud	7Ej@;
b1:confirm	AOIk6
b1:constaté	>LHIf
b1:continu	<KR?Y
b1:contract	:LD<f
b1:contribution	?NBEb
b1:copy	@NCNX
b1:corporate	DHDEa
b1:correct	;JEDd
b1:council	BJ@Ga
b1:counter	FL8_M
b1:coupon	AF6Gg
b1:course	@KZEO
b1:cover	A:[<S
b1:coverage	;CEEd
b1:credit	JD45l
b1:cross	@LIId
b1:cuenta	VbA@5
b1:current	CMmF4
b1:d	:AcAB
b1:d'expiration	IMdM<
b1:d'ici	eI:Z3
b1:dagteken	@GADf
b1:daily	FK:;g
b1:dan	<GWY:
b1:data	IMAJd
b1:date	WJG?V
b1:dated	AAO<a
b1:datum	=F:@o
b1:days	H=H8_
b1:dd	<H:@q
b1:de	SA,4l
b1:deadline	GFAe;
b1:deal	<IZBM
b1:debit	VN1RO
b1:decision	;F@XV
b1:declaration	?J0Xj
b1:delinquent	gA6H>
b1:deliver	DJ;UV
b1:delivery	6H>>p
b1:department	?NA^N
b1:deposit	ED?@f
b1:depot	ENB<d
b1:der	2<c@J
b1:desk	TK>NQ
b1:detail	4Iae7
b1:dies	MCg;;
b1:diesmal	?XDJN
b1:direct	?bGBB
b1:disappear	5?a[?
b1:discharg	bI8=Q
b1:discharge	ENEGd
b1:do	YAb38
b1:dob	FICDg
b1:does	cHB@M
b1:done	8@RXV
b1:door	TI6E]
b1:dose	7HDVV
b1:down	#AJ6i
b1:draw	6K?Cs
b1:drop	QH9c?
b1:dt	eJE@<
b1:du	JYd@3
b1:due	fKDP7
b1:e	aa5@@
b1:early	:J?Kj
b1:ee	FKIIa
b1:effect	1B_;O
b1:effective	aG4DN
b1:einlösbar	=Fb=I
b1:el	_;N?C
b1:electric	aKG@L
b1:emisión	BKFCb
b1:empiezan	EKAAb
b1:empty	NK:>]
b1:en	O>QAU
b1:end	6@k6A
b1:ended	4EI9f
b1:endet	3:X5S
b1:ends	#<]+T
b1:energy	dB38F
b1:enrol	=NBSZ
b1:entre	DMJ=e
b1:entro	^@O_'
b1:entry	5HW@R
b1:envelope	dLGS:
b1:er	GBADa
b1:erfolgt	<KEGd
b1:erlischt	CFhE7
b1:es	_E3AJ
b1:estimat	HKBDd
b1:et	MI?b@
b1:even	_L@V?
b1:exam	1E=iG
b1:examination	6K3bX
b1:example	AGlH5
b1:exchange	FMJGa
b1:exercis	DNAGc
b1:exigible	eB:G?
b1:exp	7>f=?
b1:expect	lI?B:
b1:expir	=<i1@
b1:expiration	>Ds;/
b1:expire	(8X]E
b1:expiry	1;g4B
b1:extraction	FLEKb
b1:f	WG8BY
b1:fall	e;(8I
b1:far	@NgF9
b1:fecha	_?<?J
b1:fee	W@6/Z
b1:fees	eD7BC
b1:file	1^EB[
b1:filed	<J4eI
b1:fill	/E<>r
b1:fin	5=Z6P
b1:final	W:a:?
b1:findet	GIIFa
b1:finish	"9l0K
b1:first	KZ"%[
b1:fitt	L?48b
b1:fixed	.EH9e
b1:flat	<LWCT
b1:fly	GIT8U
b1:flying	VH<?S
b1:follow	CE34e
b1:food	<MCDe
b1:for	L3OMQ
b1:force	9G[9O
b1:form	GC0[T
b1:fortnight	VG?QO
b1:forward	CIKGf
b1:free	W>,P]
b1:frist	aKAGA
b1:from	G;".r
b1:full	aB5CP
b1:fund	CG]5Y
b1:fällig	Q0L^=
b1:gate	>MLEc
b1:gave	ANGKd
b1:geb	FKAGe
b1:geboren	CG=Fi
b1:geldig	>BNBZ
b1:gilt	:HY9T
b1:given	aJ8;S
b1:go	b?04T
b1:gone	8FP?]
b1:good	<<^)S
b1:goodbye	6G]BN
b1:got	[N>a;
b1:grace	eGEH5
b1:grant	?IVGR
b1:gst	IMJCe
b1:guarante	8Bd=C
b1:guarantee	JLcJ=
b1:gültig	5AP0_
b1:h	ZJ6:S
b1:had	EM<Y]
b1:half	VF>;Q
b1:hall	AJ>6l
b1:hand	R@>OW
b1:happen	a_CC8
b1:has	(K.Z_
b1:hasta	R8MRK
b1:have	tFA-9
b1:held	^I3?O
b1:here	mGB2@
b1:het	>K:YV
b1:him	MJE=Z
b1:hire	:KSFV
b1:hold	BF^3O
b1:home	WG1VN
b1:honour	[IS>B
b1:hour	GLS>V
b1:house	;M?=g
b1:hrs	?HSaC
b1:ihnen	=KCGe
b1:in	Q="Ua
b1:increase	;LJMe
b1:inspection	EK0dG
b1:instalment	JZ6CW
b1:insurance	9>==j
b1:interest	SA6DV
b1:inv	DMGLb
b1:invoice	"G<E~
b1:is	QI:PW
b1:iss	HN?Ne
b1:issu	>G@@p
b1:issue	)ENCe
b1:ist	a<51V
b1:january	4JP@g
b1:join	<IABj
b1:journey	BJ]@L
b1:judgment	BMJMa
b1:junta	?IAEf
b1:just	OM1B_
b1:keys	?Ke@H
b1:kitchen	=L:Ua
b1:know	/KIn8
b1:konto	g<8@=
b1:ksh	lE@J6
b1:kündigung	KK;Je
b1:lady	UL:DT
b1:laps	/=Z9T
b1:lapse	=GWEO
b1:last	LC<#d
b1:late	AD=Ah
b1:later	O@SSH
b1:latest	QJ?aC
b1:le	cB:V@
b1:lease	2>SRR
b1:leav	0I:<v
b1:leave	2CP<i
b1:left	LHd==
b1:lesson	ZIZ:C
b1:letter	.E6Rj
b1:library	HNKa@
b1:lieu	>H<1n
b1:lift	;NEHh
b1:like	INbF@
b1:live	BI<Gh
b1:loan	IB39g
b1:lock	4APb7
b1:lodg	NI;aJ
b1:lost	?IcFE
b1:lyon	FHBEa
b1:läuft	9@Z<K
b1:m	1>[BP
b1:made	<C3Zb
b1:mail	2G1Kr
b1:make	DMCEe
b1:match	8N?Kl
b1:matur	9JeFA
b1:maturity	0EbAG
b1:mckinnon	BECDa
b1:me	LEF@a
b1:mean	;MI[X
b1:meet	XC?)V
b1:member	?De8D
b1:met	=L?aG
b1:meter	;BSPS
b1:midnight	KCc9E
b1:minimum	.NNMq
b1:minut	AKDHd
b1:miss	DKD@h
b1:moira	>@L>[
b1:monday	]I:<a
b1:money	aCA/L
b1:month	D3A5o
b1:more	5IaPW
b1:mortgage	=KaEK
b1:move	TFY1J
b1:moved	8J:[a
b1:must	aM7?G
b1:möglich	>HXQP
b1:nacimiento	EKEBc
b1:name	/?QOb
b1:nd	EV>DW
b1:need	I:bN9
b1:new	=HYFY
b1:next	]K3TE
b1:nicht	ZDP=K
b1:night	7I<<q
b1:no	BK=Ei
b1:noch	0DFO[
b1:noon	MCU]?
b1:not	]D.3f
b1:noth	7MCKk
b1:notic	@IF@d
b1:notice	(C[QS
b1:now	NG==]
b1:nur	FN=Dc
b1:nämlich	[M]K;
b1:née	FICFa
b1:o	FM;Fg
b1:och	>GTCS
b1:of	SG33c
b1:off	U:dB>
b1:offence	BNFNc
b1:offer	GI8<h
b1:office	PC7]N
b1:officer	EMRb9
b1:on	X;3pB
b1:one	EW??_
b1:online	VC5aC
b1:only	2C[5X
b1:op	5@*dL
b1:open	QB-Ja
b1:opt	ILJHa
b1:order	@MN7a
b1:out	>7f9O
b1:outstand	kJ>@7
b1:over	0*b*V
b1:page	[LEb4
b1:pago	<G@Ch
b1:paid	c;S2C
b1:paiement	aJDIA
b1:paper	@I:9j
b1:parent	XKC<X
b1:parish	KNKBa
b1:part	YG8BO
b1:parte	=LEId
b1:partir	ALABg
b1:party	WD=9W
b1:pass	JN?Nc
b1:passport	BI6Wa
b1:pate	HJA>d
b1:pay	_V9,M
b1:payable	k?4:>
b1:paying	cKB>D
b1:payment	jB0+H
b1:pays	aKB@I
b1:penalty	XMH=Q
b1:pension	8[CIS
b1:period	1?C?p
b1:periodo	GMJLa
b1:phone	>K>:o
b1:pick	EGGIb
b1:place	.IH7k
b1:plan	X]eP+
b1:plann	Db9@O
b1:play	5EU9Y
b1:please	VFb@&
b1:point	EL@UY
b1:policy	3=9=q
b1:pool	>DU>W
b1:post	SD/2^
b1:postmark	LCA?Z
b1:pour	[?6ZA
b1:premis	>L]GH
b1:premium	7M8Hq
b1:prepar	CKDGc
b1:present	S?@FY
b1:pric	CMGGa
b1:price	+aL?[
b1:print	WE.1^
b1:produc	CMINa
b1:property	]=6?U
b1:prélevé	8jDJ8
b1:prélèvement	V9>DU
b1:public	BNGHb
b1:purchase	:F;Kk
b1:quarter	S@:<a
b1:quarterly	;B]FX
b1:r	4;R?c
b1:ran	GM;Ie
b1:rate	KCg9@
b1:rd	H>BEa
b1:read	1C/b^
b1:ready	N?37c
b1:receipt	7H7Pb
b1:receiv	TC6UO
b1:rechnungsdatum	@DCCc
b1:record	8E:?p
b1:redeem	CAL6_
b1:refresh	AKf>:
b1:refund	<HDJg
b1:register	5C/ba
b1:registration	@EL?]
b1:releas	PG=EW
b1:reminder	>IG@g
b1:remit	eIDB;
b1:ren	GL,Js
b1:renew	?9Y,Z
b1:renewal	,@a5P
b1:rent	X3Z:M
b1:reopen	?M@Bk
b1:repair	@KeG?
b1:replac	AMaBD
b1:reply	:G;Jc
b1:report	:J9?q
b1:request	LN@_E
b1:requir	M:g2?
b1:resolv	=NHLe
b1:respond	@I>?c
b1:rest	NHO2W
b1:restart	7JE?m
b1:retir	DK?Gd
b1:return	3@3aZ
b1:review	2C:Ya
b1:ring	BMD;f
b1:road	9HQ:b
b1:roof	>LDAe
b1:room	5H8Wg
b1:round	VJB<U
b1:run	RJ8F]
b1:runs	"5N*e
b1:s	8H>Xj
b1:sail	YH=AS
b1:salary	PY:GO
b1:sale	5F5Dq
b1:same	MOJ_9
b1:saving	?B<Dj
b1:say	aOWB;
b1:says	?L?>d
b1:scadenza	Z<P>G
b1:scan	<F7P_
b1:schedul	]P54J
b1:school	6N9dK
b1:sdn	IJGGa
b1:season	5CTZN
b1:seawell	BEBFa
b1:second	iKGB8
b1:secretary	MMDd8
b1:security	DMEEd
b1:see	.C=;p
b1:seen	=KACh
b1:seit	HM?Ic
b1:send	MJ35a
b1:sent	8HB?l
b1:servic	9J7Vc
b1:service	;BKRW
b1:será	:IS@V
b1:session	L96aK
b1:set	WD<=S
b1:settl	yI:8*
b1:settle	ZIB?L
b1:settlement	aGCJC
b1:sgd	CKKKa
b1:shift	?HT=X
b1:ship	A?@Ed
b1:shoe	=AD^P
b1:shop	CEW?W
b1:shout	ALCe:
b1:show	AMCKg
b1:shut	D<ISZ
b1:side	?LCId
b1:sie	>;<Mh
b1:sign	QA)]Q
b1:since	LMDJa
b1:slot	;I>Kc
b1:so	T;=]H
b1:soit	iH=99
b1:sold	<I==h
b1:somit	MGeA?
b1:souscrit	ELBHa
b1:spent	U@j;/
b1:spätesten	[>POB
b1:st	=ACFe
b1:staat	7HHGh
b1:stand	PC@8[
b1:start	=B"G}
b1:stay	3Fk7=
b1:stop	.8n'D
b1:street	DI:>k
b1:sunday	:MGaL
b1:supper	9D>=j
b1:support	CHAGa
b1:surcharge	bKDH?
b1:surgery	XJE?S
b1:suspend	?I8Ch
b1:switch	EMEGd
b1:t	BE@Cc
b1:take	bA::L
b1:tank	@G>XV
b1:tard	Q?MQN
b1:tax	LBT:Q
b1:tb	DLHLa
b1:teacher	BM:]N
b1:tenancy	BDH@^
b1:tenant	:Ia;S
b1:term	@@^0R
b1:termin	Z@:=P
b1:termina	NAT8P
b1:terminat	5Bc>H
b1:terminate	?DkB9
b1:test	0B>][
b1:thank	AONOa
b1:that	F:KSW
b1:the	O=@"g
b1:them	:DT^I
b1:there	9DJ0i
b1:this	fZ)J;
b1:three	aALLA
b1:through	4>d3P
b1:thursday	BLFBb
b1:ticket	=EeS;
b1:till	NK>aM
b1:time	aT>ID
b1:timetable	HK?Eb
b1:to	K7C?c
b1:took	>G<9h
b1:town	MKC>a
b1:train	;HX@S
b1:transfer	G@1@j
b1:transport	@H?Fi
b1:travel	aFO7N
b1:treasurer	kNA=6
b1:trip	<J6>o
b1:two	PKA@Y
b1:u	5JYEc
b1:uiterlijk	aF<]5
b1:uiterste	W>?DN
b1:unit	=Ia=T
b1:unpaid	^D3?K
b1:up	G/YMN
b1:updat	@IOF[
b1:upi	ANFGd
b1:us	W<:[K
b1:usd	dLLK?
b1:use	,AN?c
b1:used	5Ej8B
b1:v	4B;6q
b1:vacat	8Jf:D
b1:vaccination	<D5V^
b1:valable	9BO7]
b1:valid	:9a+Q
b1:validity	AFaAA
b1:validité	=Hg<=
b1:value	5F=aT
b1:vence	LFo;/
b1:vencimiento	a@Z<9
b1:verliert	HIaI=
b1:verloopt	<BY<N
b1:vers	<D>VZ
b1:versammlung	HNL?b
b1:versé	=DBCd
b1:vertrag	=FgG<
b1:vertragsende	@FQ@S
b1:vest	IPFNa
b1:visa	U?GFS
b1:visit	UA:UP
b1:void	3@k;?
b1:voraussichtlich	9JGKh
b1:voucher	GLALb
b1:válida	:BiB8
b1:wage	Z<5;R
b1:wait	]L8WF
b1:want	]G.PJ
b1:war	WG@EQ
b1:ward	<GAAf
b1:warranty	@HiD8
b1:was	0G7<z
b1:watch	?KO>X
b1:water	?N>Ic
b1:way	=G>Bi
b1:we	?D=6i
b1:we're	5GA9h
b1:wedd	?J>ZQ
b1:week	F;,Dl
b1:when	b_A;6
b1:which	TK5_L
b1:will	RAQ8Q
b1:window	XG39Y
b1:winter	?JCIb
b1:wiped	:G^CK
b1:wir	N269a
b1:wird	PTO4L
b1:with	R=.VU
b1:without	dJCD>
b1:wordt	aA9@O
b1:work	1BKSa
b1:writ	6LaV1
b1:written	ZI:GP
b1:wrote	AMIMa
b1:wurde	>F;Gh
b1:y	>J=@k
b1:year	A:>0t
b1:yes	=L<7l
b1:you	b>+=a
b1:your	^BZ.F
b1:yourself	jKD<=
b1:zahlbar	M>08^
b1:zahlung	lH<A7
b1:zeit	JODOa
b1:zeitraum	CL>Lg
b1:zone	ENIIc
b1:{x}	9AX8d
b1:£	^i5B.
b1:échéance	V<Z<F
b1:überweisung	iI?>5
b1:€	VY9@K
b2:#	O>LKX
b2:$	D^*7]
b2:%	?G^EM
b2:.	N@L:Y
b2::	77]YN
b2:;	K?/T[
b2:a	N;VIP
b2:ab	<JUGW
b2:abc	FLmL3
b2:abonará	=KGGc
b2:abrechnungszeitraum	HM@Gb
b2:accept	[J<ZB
b2:account	STM:J
b2:admission	AMF?d
b2:admit	9E5Fp
b2:after	eF,6G
b2:again	:OHcB
b2:against	ZJbB9
b2:agre	3AP;e
b2:agreement	=IeC?
b2:all	gGO8D
b2:allow	aM4ES
b2:am	7EQ^V
b2:amount	^9D7K
b2:and	XSn55
b2:angebot	@H8Ae
b2:annual	.D:[X
b2:any	9?OcP
b2:are	T;FGW
b2:arrival	FKA=g
b2:arrive	CMCGc
b2:as	MAQ>T
b2:asked	LI;9]
b2:at	T>PFQ
b2:aura	DLI>d
b2:auto	O]XI?
b2:avise	<LBe=
b2:award	bJfA,
b2:b	a=B?P
b2:back	>MES]
b2:balance	WX9>L
b2:bank	Rc4Y=
b2:bar	9IFHh
b2:be	?JRKZ
b2:becom	[K@MW
b2:bedrag	DD>=c
b2:been	XD5)b
b2:before	X?:;Z
b2:begin	aNJMA
b2:bei	RA1<W
b2:being	aJ_H3
b2:betrag	ST;<P
b2:between	>K=Ds
b2:bill	3D;C{
b2:bite	fJIL<
b2:bitte	jF7N3
b2:blood	BJCd?
b2:boiler	S@LLP
b2:bond	]NZD?
b2:booking	END<f
b2:bought	@MAKd
b2:box	_>@DJ
b2:brandt	FLFMb
b2:brought	<IG^M
b2:buchen	dFHM=
b2:by	OQU)W
b2:c	BLfH<
b2:calendar	cJ=DC
b2:call	EF._T
b2:came	RH<=[
b2:can	=F3cR
b2:car	CKbCB
b2:card	P-ZLH
b2:care	PHaCE
b2:carri	;JU9T
b2:case	8K:Xc
b2:cash	BKF@c
b2:certificate	EJaAE
b2:change	FMCPa
b2:charg	YV9HL
b2:charge	b?KW?
b2:check	-Yj1E
b2:christma	7LEEj
b2:claim	<DF:j
b2:clas	7H_XA
b2:clear	oI;87
b2:clinic	EK<;k
b2:clos	BDA.n
b2:close	fNEA?
b2:code	UJW>G
b2:collect	bX9L9
b2:collection	>DaIX
b2:columbu	BECDa
b2:come	B=L)f
b2:commenc	AMeN?
b2:committee	aJH>F
b2:company	aNKLD
b2:complet	HOCNb
b2:contract	:GZ?M
b2:counter	n?B@:
b2:course	<K=Bm
b2:court	EI>VV
b2:cover	2DX8P
b2:coverage	EH?Fc
b2:current	@?GGd
b2:cut	aK=EH
b2:cycle	BIDLd
b2:data	@DI?a
b2:date	T@MIN
b2:day	R:HOR
b2:days	hAN9:
b2:debit	dO7@M
b2:deduction	bJFIB
b2:del	QF+^H
b2:delivery	EIY=Q
b2:den	@aa=9
b2:depart	FOCLc
b2:deposit	a@NZ8
b2:des	ZH4<T
b2:desk	FNT?X
b2:die	P>/Nd
b2:direct	#F8Ro
b2:discharge	IJ>@e
b2:discount	5L]AQ
b2:dit	cKLM=
b2:do	RA1WS
b2:document	FK@De
b2:door	:I6Co
b2:dose	@G>YU
b2:down	5MCR^
b2:draw	AL>Cf
b2:drop	6DMX]
b2:du	Q@[;H
b2:due	Z9%d@
b2:dues	=aIHB
b2:e	<5QN[
b2:each	18BHp
b2:easter	DMHDa
b2:ee	GJIEa
b2:eerste	=LJKe
b2:effective	=IaGI
b2:electricity	8E<ac
b2:end	U<Y5F
b2:endet	ZFZ?@
b2:enter	@MCCf
b2:es	3FOYS
b2:est	KG_;I
b2:estimat	>KS^E
b2:eur	aLGBD
b2:euro	BD:Ae
b2:even	>LA:g
b2:every	=H7cS
b2:exam	FLGBf
b2:exhibit	HI?K_
b2:expect	5KR@a
b2:expir	6HmE5
b2:expiration	:EqD1
b2:expiry	;E^BF
b2:f	6GUHV
b2:fall	ZFL9M
b2:farm	DII@a
b2:fecha	;HE@e
b2:fee	VE<;T
b2:fell	8MA>h
b2:final	b6/7N
b2:finish	?M?@c
b2:first	OG<JU
b2:five	?NJLe
b2:fixed	aKeG2
b2:flat	;KZ;Q
b2:force	;KX>N
b2:form	oMIa(
b2:free	+AY,Y
b2:fri	AMI?j
b2:from	V?W^@
b2:full	SM][5
b2:fund	gHI@7
b2:für	=IDDc
b2:get	XDJ3T
b2:gets	d=<AH
b2:give	oI?6=
b2:given	FMO9a
b2:go	U:W(O
b2:goes	M>Y0Q
b2:good	TGa;@
b2:got	OJB=^
b2:had	FaC;O
b2:half	GD8ZT
b2:hall	<E7aR
b2:hand	NJ>YP
b2:has	aOaF8
b2:hauptuntersuchung	;Hc4I
b2:have	8EXUX
b2:haven't	KJRa8
b2:hear	AKA?d
b2:her	RBH3X
b2:het	aC72M
b2:him	>L>bE
b2:hire	3FJKZ
b2:his	YA0OS
b2:hold	^F.aL
b2:home	AJF9g
b2:hotel	HID?a
b2:hour	?L>=i
b2:house	_K:IF
b2:hygienist	?H<ZO
b2:i	Ta&BJ
b2:i'm	:KEDg
b2:if	a=/a9
b2:ihnen	EGBGa
b2:ihr	CK5Dk
b2:ihre	cCGN=
b2:ihrer	HJ@Fa
b2:in	J<WML
b2:information	EI?Lc
b2:inspection	DJL>]
b2:insurance	;H?Fh
b2:interest	2F<Is
b2:international	IJGGa
b2:into	5K<Er
b2:invoice	T?46V
b2:is	NPVT@
b2:isn't	bJP4E
b2:issu	JN.Ko
b2:issue	4H,Ez
b2:ist	JF^X<
b2:it	XNO?K
b2:it's	LDh2>
b2:its	I=RHS
b2:jour	VJ>CZ
b2:jury	MOCLa
b2:k	GMFIa
b2:keep	aL?<Y
b2:kindly	GKHa9
b2:know	DL[X=
b2:kündigung	9KWDT
b2:la	]@C.O
b2:land	?MDHc
b2:landlord	aK;=L
b2:last	H8^&Q
b2:late	:D@Fk
b2:lease	WA:=c
b2:leav	HA_]@
b2:leave	T=O6Z
b2:left	7G1Fr
b2:lesson	NH?>W
b2:licens	9KaPE
b2:like	kIE@9
b2:link	_KMZ4
b2:list	BL7_]
b2:llu	aD>CC
b2:loan	6HWGW
b2:loopt	=CU@S
b2:lot	CMAMd
b2:läuft	JIaIA
b2:machine	BFI<a
b2:made	>MCAj
b2:mail	;Ifc-
b2:make	XMB5_
b2:me	oJ7N+
b2:medical	EM;XY
b2:membership	9H^CJ
b2:menu	EL<Eg
b2:meter	FK;>l
b2:mile	<IaFE
b2:minimum	dKfK,
b2:miss	/G<Za
b2:mon	EK>aR
b2:money	nK?58
b2:monthly	i:97=
b2:mot	<Ja;T
b2:move	<JD4i
b2:moved	8KSYN
b2:mr	T?0WV
b2:mrs	5F=Sa
b2:my	^H8RM
b2:n	?I?Fc
b2:name	YJWa4
b2:need	NK5YU
b2:net	bLI@B
b2:neuer	EJHHa
b2:new	"ba(M
b2:next	YM]_*
b2:nicht	>L^>R
b2:night	=LZ^=
b2:no	F@NLZ
b2:noch	>Lc9G
b2:nominat	;JJLf
b2:normally	@NCBb
b2:not	A:UC[
b2:notice	3Ha6i
b2:now	_FPR>
b2:number	_KC2P
b2:of	7JKGf
b2:offer	?H3>o
b2:office	EH9^U
b2:old	QGJ<[
b2:on	SD4UW
b2:one	_?PAE
b2:online	YNBV<
b2:only	3HYWL
b2:op	;IDCj
b2:open	:EMKa
b2:openstaande	SIF?U
b2:ord	HMJKa
b2:order	2aJNM
b2:original	@KAAe
b2:other	:LEBg
b2:out	]=S-G
b2:owe	TE>BW
b2:own	?J@ZS
b2:package	TE_H;
b2:paga	fJ@=;
b2:page	,IDRn
b2:paid	^AR3H
b2:par	NC<@]
b2:parent	?HY=[
b2:park	6GCQd
b2:part	NJ;J^
b2:pass	CIjI5
b2:passport	?HXTL
b2:past	]J;ET
b2:pay	_:81T
b2:payable	?LKLa
b2:payer	RF5<V
b2:payment	F_26a
b2:pension	RF6Ca
b2:period	FER?W
b2:periodo	EN@Lh
b2:photo	>JB7e
b2:piano	[G:>O
b2:pick	<F8aS
b2:place	9JaFL
b2:plan	5>GRa
b2:please	XEP*Z
b2:pls	bNJE>
b2:plus	S?QOK
b2:pm	>ME[O
b2:point	HJAHc
b2:policy	6AT7V
b2:poll	CLA=f
b2:post	XK?<S
b2:premium	ZL^K=
b2:prend	>DZ>K
b2:present	FJiI7
b2:previou	GNBLb
b2:pric	FI5Cl
b2:price	D<IB]
b2:print	=JBYV
b2:property	CLBIa
b2:protect	>NgG<
b2:próxima	<EY=S
b2:put	bNJJ@
b2:quarter	=NHOe
b2:quote	EL7Hi
b2:r	R6.6a
b2:rabi	>EMaG
b2:ran	BK:Jf
b2:rata	bLFG?
b2:read	HNDEf
b2:real	dGIH?
b2:receipt	<LER[
b2:receiv	3JKHo
b2:rechnungsbetrag	IFF@^
b2:record	=L<El
b2:register	_BYD>
b2:registration	^IcG4
b2:reiseversicherung	?EW@O
b2:relevé	@GHCb
b2:remain	GFi?>
b2:ren	DKfJ<
b2:renew	=JZAO
b2:renewal	@HQ;e
b2:rent	_B8RI
b2:reply	@NHcA
b2:report	FK<VS
b2:request	;MAf=
b2:return	8HWYK
b2:ring	TL;i2
b2:road	QJT9N
b2:roof	@MW?^
b2:room	PG?>[
b2:rota	;H?7i
b2:rs	dJA<A
b2:run	+AaUL
b2:runs	U;^8C
b2:régler	bD:;H
b2:s	0Az6)
b2:salary	>LKHa
b2:sale	DJ3Cn
b2:saw	EL>Hd
b2:say	6J:fT
b2:says	VCG=S
b2:school	_F89U
b2:se	1;U3[
b2:season	3HK:e
b2:second	HB<2e
b2:see	WI8@T
b2:send	]E.DT
b2:sent	BL;ZX
b2:sera	8a75[
b2:seront	:KEAg
b2:service	BBU)_
b2:set	J=EIa
b2:settle	jL>A8
b2:settlement	iMJH8
b2:shar	;L>aR
b2:shed	9M=Va
b2:should	RD33]
b2:show	@MBFi
b2:shut	5J^@H
b2:sie	TF?aD
b2:sign	.G0Jp
b2:sind	^M>@O
b2:so	aK>9O
b2:solde	?JEHc
b2:sort	fNG@>
b2:spend	7FZMS
b2:st	cDW^3
b2:stand	EKW=U
b2:start	K=aa;
b2:statement	6JDGu
b2:stay	8GA>g
b2:still	mD4=<
b2:stop	AIbDB
b2:storage	IK<Jf
b2:store	ZLbA8
b2:street	4G:aV
b2:student	9J>Ei
b2:su	UW7CL
b2:subscription	@IgJ:
b2:such	VK=FT
b2:summer	DL6g?
b2:switch	=HSJT
b2:tagen	WJ>EQ
b2:take	g:':T
b2:taken	M^5DP
b2:tax	NAU8M
b2:te	]E@<K
b2:tell	/HSj'
b2:tenancy	IM:Lh
b2:tenant	@LW@V
b2:term	:CGVa
b2:test	6Ea=W
b2:text	FNB<f
b2:than	VL8Z=
b2:that	OERd9
b2:their	KH7YV
b2:them	PLS;R
b2:they	;Ja>I
b2:this	V7CSP
b2:through	^K?JH
b2:thursday	6KB>l
b2:ticket	DO@Kd
b2:till	TBW;J
b2:to	L@@TY
b2:top	9aZBJ
b2:total	2F<Bu
b2:transaction	>L@Cd
b2:travel	?L>Gd
b2:trial	=HHJ^
b2:trip	AK.Es
b2:truste	<NJDj
b2:turn	8L7<l
b2:two	6GaLL
b2:u	Z>NTC
b2:under	9IUAU
b2:unit	<I9YZ
b2:uns	?Jh>7
b2:until	/GZ;P
b2:up	UAN*U
b2:us	8DQCg
b2:use	0Fr/@
b2:used	?MNL[
b2:uw	9B-Xf
b2:valid	7C^XB
b2:validity	:Bi8;
b2:valuation	;G;XU
b2:van	7HeDD
b2:virement	@GGJa
b2:votre	CW24]
b2:voucher	MNbM=
b2:vous	XD:Z5
b2:válida	<HEBa
b2:want	TG?QM
b2:was	AD8Fp
b2:we	G?O@]
b2:we'll	Z:M3O
b2:week	^=WU:
b2:went	@E=Gj
b2:were	OF9:a
b2:when	YMI?T
b2:which	]E+]H
b2:who	6I:Qf
b2:wind	;FZAN
b2:wir	>ZAGS
b2:wird	1C:Cq
b2:with	?<RAd
b2:without	_G>TM
b2:won't	=MNJa
b2:work	@ITCX
b2:would	SIA;Y
b2:written	>OaHK
b2:year	ACa=N
b2:yearly	>J?Hj
b2:you	R=GPS
b2:you're	9G9Th
b2:you've	>La[@
b2:your	SH>?_
b2:zahlung	6LCHh
b2:ziehen	a8JHF
b2:zone	?MCKh
b2:{x}	HaHEM
b2:£	Y:21W
b2:ª	=LEId
b2:à	A>PZM
b2:été	<;7@p
b2:€	O8'0d
b:!	S_I;G
b:#	aENBP
b:$	fW,2H
b:%	U@Q2T
b:?	4L:]_
b:a	MJGbH
b:aa	;DS?_
b:aais	FJ>@h
b:ab	K;>5f
b:abara	ENFIa
b:abbonamento	>GW:R
b:abbuchung	k;?C6
b:abc	=F[EK
b:able	MK[6L
b:ablesung	EHAFd
b:aboard	GM@d@
b:abonar	bJ:=C
b:abonnement	DVQ<O
b:about	0?8b^
b:above	UEa2A
b:abrechnung	CIIGb
b:abrechnungszeitraum	BI9Bm
b:abroad	VC=YS
b:accept	S=Xa9
b:acces	5Dp66
b:accident	8AAAi
b:accommodation	>AXIX
b:accord	EJRb@
b:account	cN8?K
b:accreditation	?LDH_
b:acct	>^BIP
b:ach	:KKNh
b:acquitter	iMCJ7
b:acros	fLBJ:
b:actie	>D'=s
b:action	7a;DT
b:active	:Fa;H
b:activity	;H8Dm
b:actual	FJGIg
b:add	WH5RQ
b:added	4>6;s
b:additional	]I?FL
b:addres	<CLKa
b:adeyemi	SG=HU
b:admission	PF;9d
b:admit	1@c6J
b:admitt	IB9>h
b:adopt	CMGGb
b:adult	GJ_=R
b:advance	]=2=N
b:af	BFaEC
b:after	S>b1G
b:again	KK"T_
b:against	WH^=C
b:age	?H=@g
b:agent	ED>Qa
b:agm	I@3-g
b:ago	YOaE:
b:agre	TTU1L
b:agree	JOG_?
b:agreement	3Fv:D
b:ahead	eA0EI
b:aid	,@ZbK
b:airline	@KA<e
b:airport	?L8Aj
b:al	^<AUF
b:alarm	<J?Xa
b:all	YTJ:O
b:alla	6?a7D
b:alle	:H[>O
b:allen	>aCFI
b:allotment	SH]?E
b:allow	OAY4H
b:allowance	8JCJi
b:along	RFB7Z
b:already	<I9Lo
b:als	_DM@G
b:also	M?Md?
b:ambulance	PH>D]
b:amende	iLEG7
b:amount	j@2-G
b:ams	GNDGe
b:amy	;K=Cj
b:an	B;KaP
b:and	RCWc=
b:angebot	@H7Af
b:angegeben	CEGGa
b:anna	FMFKb
b:anneli	9E<Bq
b:announc	DK8Kk
b:annual	W:Lb:
b:annuity	=LSD[
b:anos	=BgD<
b:another	Y?aP8
b:answer	2D3>r
b:ante	R9LaD
b:antiviru	>Ha@J
b:antrag	FN@YS
b:anträge	=L@bA
b:any	H<0eX
b:anyone	GJ:fF
b:anyth	eDHV6
b:app	SM:aF
b:appeal	96/oC
b:appear	KJ5XV
b:appli	N@PJT
b:applicable	LN<Lg
b:applicant	6K=Ak
b:applicant's	=MHMd
b:application	ID%Kh
b:apply	EF.Ta
b:appointment	-=JYX
b:appreciate	]MD:X
b:approv	E>D;e
b:approval	<Je;C
b:apr	YD=AO
b:aprè	?JfC:
b:apt	>OAKj
b:are	b=PMA
b:around	9>@(u
b:arr	JNDIc
b:arrangement	eIT>=
b:arrear	C320l
b:arriv	K@'5p
b:arrival	9D0[Z
b:arrive	K:L9a
b:as	NHa;K
b:ash	?K>8k
b:aside	WLL5O
b:ask	b>Aj(
b:asked	O@C*^
b:asking	GJ9;b
b:asks	XJU?E
b:assembly	@H>Mc
b:assess	5L?Gn
b:assessment	LD&YW
b:assistant	LO?Nb
b:assurance	;Hc?B
b:at	[>CTM
b:attend	3H)aX
b:attestation	DJFHa
b:attorney	INdM<
b:au	T8N@Q
b:auction	5K?@n
b:audition	@KABe
b:auditor's	KL>Ma
b:auf	-?YOR
b:aunt	]N;IP
b:ausgeführt	AG>Fa
b:ausgleich	dJE;D
b:australia	@NPE]
b:auszahlung	(?49y
b:author	ILE<d
b:authoris	?LaIF
b:authority	YL_N:
b:auto	K^g73
b:automatic	/i1BJ
b:automatically	OO1H^
b:autopay	(mIC?
b:autumn	@CW@R
b:available	K?K:a
b:avant	M3J]F
b:ave	aJ[E?
b:avez	TD3TM
b:avis	DGA?a
b:avise	<LBe=
b:avoid	ZJ87V
b:avon	DJA?c
b:award	E9G,d
b:away	K3Q?W
b:b	F4aPJ
b:baby	??/Gl
b:back	1;DjV
b:badge	4Cg=G
b:bag	?LV[M
b:bags	EN?Hf
b:bail	8C^:L
b:bakery's	9JEGf
b:balance	eHO-A
b:ballot	-H3hL
b:banco	eLFJ;
b:bank	NX'NS
b:bank's	<G^EH
b:bar	^E99L
b:barcode	7M;Dn
b:barrier	@IVAP
b:based	KN@Ka
b:bay	<FF_R
b:beach	?NVFT
b:bean	;H8]U
b:bear	_H=IF
b:because	XFa??
b:become	@I^YG
b:bedrag	a:5,M
b:bedroom	BNCLd
b:been	SC:SY
b:bees	LKCh9
b:before	[;KY@
b:befristet	=EU5T
b:began	2A+<z
b:begin	:?>.s
b:beginn	EbF;O
b:beginner	AE>:h
b:begleichen	eJC>=
b:behandlung	?LAKj
b:bei	RaC0N
b:beim	TCG?T
b:being	U;S*Q
b:beitrag	AS<G_
b:beitragsrechnung	FLDFc
b:bell	YK>8N
b:below	JG;[P
b:bench	UG=@W
b:benefit	G<_7P
b:bereit	AHDGb
b:berth	iEJA;
b:bescheid	WF4SO
b:beschreibung	:B?<h
b:best	=G?=g
b:beste	=KWIV
b:bestellen	ENEEa
b:bestätigen	9EOWT
b:betaal	cFAB@
b:betaald	=HCJd
b:betaaldatum	W:;AO
b:betaalt	cC55D
b:betal	=G>Ce
b:betalen	ZA=<N
b:betrag	aa/.I
b:between	CI5Kl
b:beyond	1K_7O
b:bezahlt	9HELh
b:bezwaar	DJ=c>
b:bhd	IJGGa
b:bicycle	8HGYX
b:bien	WH9>Y
b:bike	:>XaE
b:bill	c?.6a
b:bin	=Ca5Y
b:binnen	hK;7>
b:bins	8J<Gn
b:bird	4E5@q
b:birth	AI;Br
b:birthday	EF77m
b:bis	K1[]@
b:biscuit's	AFHCa
b:bit	_:cB7
b:bitte	d>"p"
b:bitten	YC8a0
b:bizdate	GJFIb
b:block	)BaVO
b:blood	4?1^X
b:blue	?AVVP
b:board	<=+fU
b:boiler	<:M;c
b:bond	M:M@Z
b:bonu	<EOWR
b:book	S=AE]
b:booking	<M<UV
b:bookkeeper	fIFM;
b:booster	:H:fE
b:borehole	UL]@C
b:born	8D4<}
b:borrow	aJUH?
b:both	nE:J=
b:bottl	AL?Qa
b:bought	I<>3f
b:bowl	LH=A[
b:box	<.VJa
b:boxe	7E:^S
b:branch	@B/Zb
b:brandt	VJ@EW
b:break	EBPo.
b:breakdown	EMaKB
b:breakfast	TI8SP
b:bremen	AHAFc
b:bridge	9BI>a
b:bring	m:"@H
b:british	9GNaR
b:broadband	CXI7_
b:brought	PG<ZR
b:brown	GMU@X
b:buchen	q<DL/
b:budget	>K?Ih
b:build	Q?V6O
b:builder	OK.>i
b:built	BK9Ei
b:burial	AMdL>
b:burn	HKFHb
b:burst	BNDFd
b:bus	K5H<a
b:busines	ZCJ?O
b:buy	3D,@u
b:buyer	VC3bK
b:by	_;Bd?
b:ca	aLUH>
b:cad	CLKNc
b:caduca	+>b<J
b:café	UG?AV
b:cake	KG68d
b:calendar	iH8=@
b:california	DLAAi
b:call	W9WMF
b:calle	6I[?O
b:came	JE07m
b:camp	3@7j@
b:can	T97WW
b:can't	2;kUC
b:canada	JDY6Q
b:canal	?KMaA
b:cancel	1ELi8
b:cancell	?IPRZ
b:cancellation	CH;Ag
b:cannot	UKa;@
b:cantine	KJ>Ba
b:car	99_HQ
b:card	GS[?N
b:cargará	WW=DF
b:cargo	Kb=8E
b:carnet	?LaY8
b:carol	CKHCa
b:carpet	BM?Ra
b:carri	==CV^
b:carry	PHa:B
b:cars	:I4dI
b:carte	-?^JO
b:case	JB=Ja
b:cash	m=7"G
b:cashback	8K<Ml
b:cashier	aG87Y
b:castle	AJZ>N
b:catch	CNFMb
b:ce	?YW[6
b:ceas	9Bt<.
b:cease	-=v70
b:cell	GKDHb
b:cemetery	EHC>a
b:cent	>MIEg
b:centrale	@La7F
b:centre	FI5X^
b:ceremony	;F;aQ
b:certifi	WObJ:
b:certificate	"<vK?
b:certify	9IOAa
b:cessera	@JiA6
b:cette	aCO6D
b:chair	MH9XO
b:chance	gMH@<
b:chang	8>>dX
b:change	"@FuB
b:channel	[F5IV
b:charg	Hl"4T
b:charge	ce9C<
b:charity	=G;Gi
b:check	AKR5^
b:chemistry	HNFDd
b:chequ	S]@?G
b:cheque	aR(CK
b:ches	:FHAa
b:chez	BH4@l
b:child	bC8?M
b:childcare	EMbEB
b:chimney	9LDBi
b:chk	GKGDd
b:choic	>E:i;
b:choir	QA[8L
b:choose	)DNp6
b:chosen	bI9KO
b:christma	Q[)0V
b:church	WK>AM
b:cinco	:Gc>B
b:cineplay	=AUK^
b:cita	=K4Dm
b:citizen	VJ>]B
b:city	EF9Cf
b:civil	DOIKa
b:claim	3O"b_
b:claimant	GJF>^
b:clas	@8VCW
b:class	^F3<V
b:clean	HCM;a
b:clear	r<=??
b:clearance	5DF?d
b:clerk	VI?._
b:client	YA26P
b:clinic	0A@aU
b:clock	EG:]R
b:clos	R7KEX
b:close	N9[d8
b:cloth	DOJIa
b:cloud	<Ce=B
b:club	D7XGW
b:clubhouse	TK=CW
b:co	T:JUL
b:coach	YD0/Z
b:code	7@NP[
b:colin	GH=;f
b:collect	Qh"Z=
b:collection	]]62E
b:college	SFa>C
b:columbu	BECDa
b:com	LBU9T
b:come	TMW?K
b:coming	B@=3h
b:commenc	0A>@l
b:commence	9H>?o
b:commencement	;G3Dr
b:comment	7F*u?
b:commission	>CCAc
b:commissioner	NF=aF
b:committee	SE:XL
b:community	@ND_H
b:company	FD05p
b:compensation	8NDIh
b:competition	ALEIa
b:complaint	GF9=f
b:complet	1CV7b
b:complete	RH;_F
b:completion	XC2<X
b:compte	OX2SK
b:compteur	AGBCa
b:comunidad	XLB@P
b:con	SBR.P
b:concert	8>3"y
b:conclud	4Bo;7
b:conferr	=D::h
b:confidential	>@9<j
b:confidentiality	JLFLa
b:confirm	AC#g]
b:connection	>KIDe
b:consular	aIKY6
b:consultation	JG3=e
b:consumer	?N@^U
b:contact	CKVa@
b:content	2FTAa
b:continu	<KR?Y
b:continue	QKg@5
b:contract	.=l:J
b:contractor	8I32p
b:contractor's	@MVDN
b:contrat	PCM<W
b:contrato	6Fv>)
b:contravention	ENJKa
b:contribute	?MC_I
b:contribution	eC.2R
b:control	;LWIQ
b:contrôle	=EY9V
b:convict	GMCFe
b:cook	BG?^K
b:copi	PH<g>
b:copper	^IVa5
b:copy	4BLYX
b:corn	AMHGd
b:corner	UDM9R
b:corolla	@GQGX
b:corporate	CHCEb
b:correction	,I;m>
b:cost	VQ)PR
b:cotisation	II?G_
b:cough	cNVJ9
b:could	mB"BF
b:council	1>P,n
b:count	a>/KT
b:counter	e:=a9
b:country	ANaDD
b:county	XG@=Z
b:coupon	PC";t
b:coupée	KLCGa
b:courier	6J;?n
b:cours	>LIDf
b:course	+B<Yf
b:court	J9OPR
b:cover	6:o.G
b:coverage	8<fJB
b:cr	?JNNd
b:crack	QLdD:
b:crat	=M<_I
b:creat	CACAa
b:credit	..G?v
b:cros	@NYFO
b:cross	>KFFh
b:crouch	GJBFd
b:crown	5H[_>
b:cs	BLDIh
b:cuenta	Wa83?
b:cuota	eI49C
b:current	B>e<I
b:customer	M?[AI
b:cut	e:"LP
b:cutt	8ONLh
b:cycle	:E9Gi
b:d	E=_8J
b:d'expiration	=EUAO
b:d'ici	eI:Z3
b:da	j7F->
b:dacosta	FN9aL
b:dagteken	>E;@l
b:daily	AI99k
b:dal	9AU@U
b:damage	8FH^V
b:dan	5CQc4
b:dance	?C@Ba
b:dann	=J>aI
b:das	BPK4_
b:dass	LI=^H
b:dat	ZGRR>
b:data	7@O7_
b:date	T@J?a
b:dated	HC9;p
b:datum	8D5=w
b:daughter	PC7?b
b:day	L:KZN
b:days	gMQ7;
b:dc	cNNH?
b:dd	Z<8?a
b:de	W:VFH
b:dead	8Kd;E
b:deadline	^0*^=
b:deal	4:Y5Y
b:dear	7?YD[
b:debe	oI<44
b:debit	Z}%>%
b:debt	gK6>C
b:dec	BK@Bi
b:deceas	7I>Di
b:december	MK<HZ
b:decide	CK89g
b:decision	,B5Km
b:declan	VLK:X
b:declaration	6HNbK
b:deduct	Ye;E8
b:deduction	_=04N
b:deed	2E?Hj
b:defence	9I5Q_
b:defendant	6H>9o
b:degree	<E4[_
b:dein	?L@Cc
b:del	I*IWQ
b:delinquent	h>3?A
b:deliver	/>0Xb
b:deliveri	>MCGd
b:delivery	1<F,u
b:dem	P>J8X
b:demand	_D<>K
b:demande	=J62p
b:denpasar	IMF9f
b:dental	HF=Bm
b:dep	DCHLc
b:depart	@M>Cn
b:department	8C5Qd
b:departure	;F8<k
b:deposit	e;88O
b:depot	BM>VY
b:des	C9RRS
b:description	:EEKh
b:desk	aGVEA
b:detail	@>KaO
b:deux	XKaB:
b:development	>KYET
b:devez	lM?E2
b:devic	;FPBY
b:device	;=_OJ
b:devolución	-C5aU
b:di	WA_3@
b:diary	@N8]^
b:did	,J4Aw
b:didn't	;L;@j
b:died	DMFGa
b:dienstag	aG@T>
b:dient	dKB:C
b:dies	LBkG6
b:diesem	:ZKMZ
b:diesmal	9_CII
b:difference	K]A>N
b:digital	EKADe
b:dinner	>?:YZ
b:direct	"b+Ff
b:directly	CNEJc
b:disappear	3<dY?
b:disc	GLfF;
b:discharg	^E29^
b:discharge	XD1KU
b:disclosure	GLFJa
b:disconnect	?HUJR
b:disconnection	jNGI7
b:discount	Z@E4R
b:dishwasher	?J@@g
b:disposez	Z?@[>
b:disregard	-MH@t
b:district	7J;3p
b:dit	SB@9W
b:dividend	&HB@{
b:diwali	;K?fB
b:dnia	7>]9O
b:do	a3[Z,
b:dob	:@.:~
b:doc	<MHMj
b:document	6C@aW
b:does	bHH@I
b:doesn't	dN@d0
b:dollar	aD*+U
b:domain	>IX>P
b:don't	#E_Hi
b:donation	?E@7k
b:done	G6JJa
b:door	@?K+e
b:dos	jNF?7
b:dose	':3aW
b:double	.?)^]
b:down	L>JCW
b:download	?M^]2
b:dr	=@5-s
b:draft	V?1PP
b:draw	L?EQY
b:drawn	f><G@
b:drink	:LP?a
b:driv	2GT_J
b:drive	7AaIJ
b:driver	BJ:aa
b:drop	U5?bD
b:dt	aB@:K
b:dtap	CLHJa
b:du	2DMQb
b:due	a7<h9
b:dues	Va21L
b:duty	]FB=N
b:décembre	@K?]M
b:déposer	WL?ZF
b:día	A<a>L
b:dû	aKHMA
b:e	RM[J@
b:each	Va)XG
b:earlier	>JXVO
b:earliest	4H5Ya
b:early	#C8Dy
b:earn	2HD<k
b:east	WKG@S
b:easter	*HRaW
b:eat	@J=9i
b:edition	AEDDg
b:ee	AFC@j
b:eerste	<KIJf
b:effect	<>a.P
b:effective	EA;>h
b:effectué	<H<@i
b:eft	KE?9a
b:eight	NH9;c
b:ein	UVYW.
b:einddatum	;?q</
b:eine	WD[:C
b:einen	MO@Na
b:einer	aIX:7
b:einlösbar	=Fa=L
b:einspruch	EKBe8
b:el	R5MCS
b:election	4HN:b
b:electric	TIJ?X
b:electrical	DLU=V
b:electricity	.>aPP
b:eleven	?KPGW
b:elle	9WM=U
b:elternabend	<F@YR
b:em	:EYBR
b:email	8HT_H
b:embassy	SKC9[
b:emergency	?KRG^
b:emisión	>FA@e
b:empiezan	EKAAb
b:employer	#E69}
b:employment	=EPBZ
b:empti	YI>HL
b:en	DLGgE
b:enclos	BK-^Q
b:end	F8g3A
b:ende	O?a<A
b:ended	>AK5f
b:endet	F1cNA
b:ending	IIf7C
b:ends	,5n3G
b:energy	b>>5J
b:engag	?LVGR
b:engineer	/D?Ub
b:enjoy	/Gb6_
b:enrol	LK<RV
b:enter	4HMYY
b:entitl	5KUCa
b:entre	9H;UZ
b:entri	oKN64
b:entro	f?L^#
b:entry	W@aI>
b:envelop	PL>;a
b:envelope	rJ<A2
b:er	O?MWL
b:erfolgt	:KCEf
b:erhalten	5><<m
b:erlischt	CFhE7
b:error	[NGa<
b:es	F<_MH
b:essensgeld	DaHED
b:est	R:KIT
b:establish	AK;Jf
b:estate	HH=>^
b:estimat	4BAZZ
b:estimate	6H2<q
b:et	5==jM
b:eur	i>-)F
b:euro	Oa)1W
b:eve	VME@P
b:even	Z=KCP
b:evening	?NHaE
b:every	W==LT
b:everybody	ZI>?S
b:everyone	KG78e
b:everyth	UI67d
b:ex	5F:?p
b:exam	C@.fJ
b:examin	?IJE_
b:examination	EE.eL
b:example	4Aq<5
b:exces	]G7DN
b:exchang	=G7Ch
b:exchange	8H2>s
b:exclusive	?NN>Z
b:execut	BIABe
b:executor	QL?BW
b:exemption	:FgK?
b:exercis	9J8Bq
b:exhibit	?F9?j
b:exhibition	=H-?q
b:exigible	i@:F;
b:exit	4FAZ^
b:exp	)/k-A
b:expect	N65"h
b:expens	<JKLe
b:expir	33q)C
b:expiration	.;y2/
b:expire	7/mT5
b:expiry	"6~/(
b:export	CLBKa
b:extend	QD[6H
b:extension	[N>LU
b:extinguisher	FNfI;
b:extra	7ASXa
b:extraction	FLEKb
b:eye	>H1dU
b:f	U@T6K
b:faciliti	@MJ;b
b:factory	9Jc@F
b:factura	5K@aI
b:facturación	AMDGe
b:facture	GA,7h
b:factuur	EJBKc
b:factuurdatum	=@?Bc
b:fahrzeug	>HT9Z
b:fail	1I:Cv
b:fair	NF4XZ
b:faire	bIW:5
b:fait	>E66j
b:faktura	>I>Aj
b:fall	e9T,@
b:family	NAQ6W
b:fancy	^N;TP
b:far	9Jc?P
b:fare	FGZ2T
b:fargo	@CHKc
b:farm	@DBNa
b:farmer	TF=AR
b:faro	JN?Ee
b:fast	8I9[]
b:father	ALJMa
b:favour	YLW:P
b:favourite	?GIA^
b:fax	<JHCg
b:february	dHT9<
b:fecha	UH0SR
b:fed	ELILa
b:fee	pH+,I
b:feed	bK?HA
b:fees	}<C%-
b:fell	<EJ:h
b:fence	8G;:j
b:fermée	GDDJa
b:fernfest	>><g:
b:ferry	TK8:a
b:festival	NK<Fd
b:fetch	?EVbF
b:few	?KPD]
b:fibre	YA:BW
b:field	:L]=N
b:fifty	HNeN?
b:figur	?HHV[
b:figure	U]<DH
b:file	4RFfT
b:filed	6HMaL
b:filing	HD3i7
b:fill	MB3aJ
b:film	8J@@j
b:fin	D4TYL
b:final	dKICC
b:finance	ME=De
b:financial	<JMM^
b:finanzreport	DKDLe
b:find	CHX<]
b:findet	BHFBd
b:fine	j>''E
b:fingerprint	6M=eK
b:finish	36m"N
b:fire	;Fe6G
b:firm	NEC<Y
b:first	_T.8S
b:fiscal	DLAId
b:fish	RIgM:
b:fit	TIZ:H
b:fitnes	?KGD]
b:fitt	J;-/k
b:fitter	PK8Bc
b:fix	bGj5,
b:fixed	??k1A
b:flat	<?WRS
b:flight	5G.4}
b:floor	9G2Jp
b:flower	@L;aV
b:flu	;L5cS
b:fly	2CU[P
b:flyer	AK?Dd
b:flying	YF9<T
b:follow	V@%NV
b:food	7GEMh
b:force	/C^.P
b:forderung	=KKNd
b:forget	/JR5j
b:form	7A-qI
b:fortnight	Wa3GD
b:forward	DF9bI
b:found	aC1<Q
b:four	N<S@U
b:fr	>I@cB
b:frai	DF:[U
b:fram	6C^>K
b:frame	FKhI8
b:free	1>RIa
b:freeze	OJ@L^
b:freiburg	EIAEa
b:fresh	?GZ@U
b:fri	Z9'_<
b:friday	L9MTO
b:friend	8Hi6F
b:frist	f=Q:8
b:from	VI>;a
b:front	bID:R
b:fuel	IGK8Z
b:full	d/Z6C
b:fully	6L[DP
b:function	DMVa?
b:fund	X6Y&M
b:funeral	BB;:g
b:further	N>:RZ
b:fällig	W,Eb7
b:fälligkeit	V?>BS
b:fälligkeiten	fDHI>
b:fünf	BKaDC
b:g	G@X8T
b:gala	LLA@a
b:game	5HBBl
b:gaps	?NCFd
b:garage	LCM3X
b:garanti	<E[FM
b:garantie	.>~.%
b:garantía	4Lp91
b:garden	29F,k
b:gas	6BMKa
b:gate	LB^'L
b:gave	<A^1X
b:gaz	DOIMa
b:gb	;Dm;7
b:gbp	>NCFe
b:geb	FK@Ge
b:geboren	>B9@l
b:gebühr	=MIJf
b:geld	h>2@A
b:geldig	9>Y:S
b:generat	?JA=j
b:get	a?FLM
b:gets	t4O13
b:gett	:BI[Q
b:gibt	=K7Ra
b:gift	<[%*i
b:gilt	PAY1M
b:girl	@I@=h
b:give	[;UN@
b:given	U=K"^
b:giving	;HV:W
b:glas	DJa?B
b:go	YPF<Q
b:goes	L3G"d
b:going	N;P:V
b:gold	;JM@a
b:gone	'Aa3V
b:good	D<cEJ
b:goodbye	2F[@R
b:got	F7PTW
b:gp	FMCCb
b:graag	fD9]3
b:grace	vC=8&
b:grant	/8b,Z
b:gras	KM=B[
b:grateful	kMG?8
b:gravel	QI?BU
b:great	?LADf
b:green	8I^WE
b:gros	AJEIc
b:ground	Y]2<I
b:group	;IJ:a
b:gst	9I@<u
b:guarante	)@u/3
b:guarantee	.?x90
b:guest	6HC>n
b:guilt	aNHGB
b:guitar	NM>I^
b:guthaben	/EAHp
b:gutschrift	9D>>i
b:gym	7^]D=
b:générale	AH<:h
b:gültig	0@Z.U
b:haben	EET9[
b:had	&V'H{
b:half	s<(FA
b:hall	E<LMa
b:hamburg	EL@Cd
b:hammer	;JELg
b:hamper	1a>C^
b:hand	P9BNV
b:happen	j];A1
b:harbour	X7P8R
b:harbourmaster	TKG@T
b:hard	;M>Di
b:harold	AIDGa
b:harvest	7>=8m
b:hasn't	kM91M
b:hasta	Q5UQF
b:hauptuntersuchung	5Fi,C
b:have	S=RaD
b:haven't	IBgH>
b:having	UJ@a?
b:he	XD.HU
b:he'll	HI[4S
b:he's	hI>S9
b:head	NGD7_
b:health	+[CgJ
b:hear	A>5dW
b:heard	8JY@S
b:heat	XCI7R
b:heater	?^CGS
b:hebben	CJGEa
b:hector	<LHLf
b:hedge	7C3Qf
b:heeft	ACL;[
b:held	U?"Ga
b:hello	+HaAU
b:help	cEE8G
b:her	K;5Ai
b:here	]BJ?L
b:hereby	HK^@J
b:hereof	XM;GZ
b:heritage	:HY<]
b:het	W28NR
b:hexavalent	>GF>h
b:hey	@JV[G
b:hi	J6OQR
b:hiermit	UG6[L
b:hill	=IA@g
b:him	CA9U]
b:hire	a6W.F
b:his	I>KWR
b:history	7A>?m
b:hiya	6EL;b
b:hm	aK>CK
b:hold	O:bV=
b:holder's	EFeB:
b:holiday	[K*,[
b:holli	DN?Nd
b:home	=?@Li
b:honour	QG]8D
b:hope	QL95]
b:hospice	KB>^K
b:hospital	aDa0>
b:host	KIE;a
b:hot	>AV?S
b:hotel	a8*RP
b:hour	4E5Pr
b:house	T?]<G
b:how	?KPYN
b:hrs	:FX_D
b:hurry	WB<:_
b:hut	VLW:I
b:huurcontract	@HfB=
b:hygienist	?H<ZO
b:höhe	UG@@T
b:i	NP;7a
b:i'd	{J8L(
b:i'll	MA/0b
b:i'm	%F24~
b:i've	SK3<]
b:ich	fC1IB
b:id	8IEaS
b:ie	?C<>j
b:if	S@Ee@
b:ignore	"G77~
b:ihn	XWa::
b:ihnen	<:/8q
b:ihr	"4sB@
b:ihre	R(eI=
b:ihrer	AGZ@R
b:ii	HL;Ce
b:il	F/VHU
b:ill	8MHX]
b:im	VJ>CT
b:immer	UW>AH
b:important	LOcF>
b:importe	N_:2R
b:impos	>H@@g
b:in	T=GXP
b:inc	DICCe
b:inception	UE8Aa
b:includ	O9LPQ
b:increase	4H<Io
b:indemnity	KLcK;
b:individual	EKGMa
b:inform	;MLVX
b:information	QXX@A
b:ingresaremo	3MICm
b:inscription	?IGBb
b:inside	ALY@O
b:inspect	5C5?r
b:inspection	(7ZLX
b:install	<E4Aq
b:installment	T76HV
b:instalment	jI'2C
b:instead	;J.aa
b:insur	:@V4W
b:insurance	":s0I
b:insurer	1FN4o
b:intend	5NTGe
b:interest	S8G4[
b:internet	>HEAh
b:interview	:G.aU
b:into	?:<Kl
b:introductory	3EkC=
b:inv	7HBFl
b:invit	?J:WX
b:invitation	AK7Ui
b:invoic	XL>?R
b:invoice	Q=+3d
b:ip	CMLNa
b:is	ZJU:L
b:isn't	bBRB@
b:issu	#@C1{
b:issue	>@T2a
b:ist	T4RWD
b:it	bBYL<
b:it'll	4aMRP
b:it's	W=dV2
b:item	4@7kF
b:its	4OX8a
b:itself	U[?HK
b:jab	=ID[X
b:jahr	VX]=7
b:jahresbeitrag	Oj;=1
b:january	J<DNZ
b:je	E8ZUG
b:jo	CBO:a
b:joan	OG@ZK
b:job	9JUAZ
b:john	FMFLc
b:join	:@(.y
b:jonna	aK[E@
b:joseph	;L?T]
b:jour	[C;:X
b:journey	>H]UE
b:judg	CLCDf
b:judge	WJ<<T
b:judgment	9KGIi
b:jullie	=FTVL
b:jun	aGDEF
b:junta	?IAEf
b:juror	>KB@h
b:jury	>EN9b
b:k	IA[7N
b:kan	:E8fA
b:kann	EKBd9
b:karim	XK=JY
b:karte	BI7Fh
b:kaution	]G;>L
b:kayak	:IUFX
b:keep	h:XC;
b:keeper	VL?JY
b:kept	SG8SV
b:kerb	@Ja]6
b:kes	bE<DC
b:kettle	?K8aM
b:key	SDaI;
b:keys	?CkM@
b:kick	YC?>U
b:kindly	g>La*
b:kitchen	>EI_N
b:kl	VG9BU
b:klasse	>F5ZU
b:km	BMHLb
b:knock	aH6DL
b:know	0D^f7
b:known	?MaKI
b:kommt	:=89m
b:komt	]H9WA
b:konto	c:4>C
b:kosten	bNHB?
b:krijgt	9F:Ag
b:ksh	aC52L
b:kundennummer	DI@Ib
b:kw	=INMe
b:kwh	9EaHN
b:kx	@KLHa
b:können	8JcW3
b:kündigung	1Ef:H
b:l'échéance	ZJ@IN
b:la	R>T6T
b:laat	<J?g>
b:labour	5Bc3K
b:lady	YL9CP
b:lake	AM?Ag
b:lamb	ZK7>V
b:lamp	9E9Xa
b:land	QC*Jb
b:landlord	Q;.0g
b:lane	MBA5f
b:lantern	CK?Cc
b:laps	38n,A
b:lapse	8Bf>>
b:laptop	dIQG;
b:las	/F-[a
b:last	GJa;K
b:lastschrift	;[DER
b:late	^8?"U
b:later	a8NV;
b:latest	nA6O9
b:launch	>H6Dm
b:law	WLL?O
b:lawyer's	GK;@d
b:lbs	EICCa
b:le	E=NC]
b:leaflet	FL9Ig
b:league	>KCDd
b:leak	7IUD_
b:learn	=N:aH
b:lease	<LfIB
b:leav	J3ANa
b:leave	CXUc;
b:lectur	?KIKb
b:ledger	_J@EG
b:leed	@L=Fg
b:left	G>_;M
b:leistungsdatum	=FBHh
b:lent	?L?Gc
b:leo	>LIGd
b:les	YB+DW
b:less	TK9VN
b:lesson	K9F]N
b:let	H?^h.
b:let's	kHA77
b:lets	:LlA8
b:lettre	>Lh;;
b:letzte	bD?CE
b:letzter	a<H;=
b:level	@Ia?O
b:levy	g?2>E
b:lhr	DJ=m3
b:library	2@JV_
b:licence	-=w%@
b:licens	4IaMF
b:lieu	<F8S[
b:life	NLaa4
b:lift	S?6/b
b:light	_@;JS
b:ligne	W=5UP
b:like	qCJ['
b:likely	BMHLc
b:limit	J=K8]
b:limite	k@O?3
b:line	-=Z<W
b:lis	DJ=m3
b:list	*=?^a
b:listen	AO;cB
b:litr	:NE5l
b:little	:EV4d
b:live	K@O8Y
b:llu	aD>CC
b:load	HAF4d
b:loan	d@>RF
b:lock	"9Zb?
b:locker	.DaQQ
b:lodg	B6GaS
b:lodge	YI3[N
b:log	>NBWY
b:logg	9I7Hk
b:longer	MDbI@
b:look	;96^c
b:loopt	5=Z0Q
b:lorry	KFS=V
b:los	@I;>i
b:loss	9IIBh
b:lost	TAO>P
b:lot	gF9=A
b:love	ZK=ZC
b:lovely	JOJf;
b:low	?LNA]
b:lower	ALcAC
b:loyalty	AD5;m
b:loyer	ZU<BH
b:ltd	DG;Fl
b:lucky	8J>Dj
b:lump	YJ;IP
b:luna	CNgK9
b:lunch	:F@Dh
b:lyon	FHBEa
b:läuft	3<h7>
b:límite	eBAB>
b:m	<6f)F
b:maak	aJ@W;
b:machine	<FIK]
b:made	@A:Sh
b:mahnung	DK?Id
b:mail	::PTa
b:main	>N?Ae
b:maintenance	Z<8BR
b:mairie	_C@BM
b:maison	=K?>e
b:make	h<?GD
b:maken	IH>aQ
b:man	WG>:R
b:management	aE;VH
b:manager	=DVAV
b:mandate	4?@We
b:manufacturer's	HK?Ic
b:mar	S?:>X
b:margaret	UGd9>
b:marina	<ISCT
b:marine	AMCHf
b:mark	BGA=g
b:market	SHZ@G
b:marri	>C:9i
b:mars	ZD;?R
b:mart	BL?>h
b:match	=H85p
b:maternity	;KPJa
b:math	:IQ?a
b:matrícula	hF>.F
b:mattres	:J:=h
b:matur	MBa;J
b:maturity	=8l3=
b:max	CKEIc
b:may	D=P_K
b:mckinnon	BECDa
b:me	a>"NO
b:meal	[JL[=
b:mean	cU_V%
b:med	>GTCS
b:medical	4CMmC
b:meet	J<)Pa
b:member	]RN9H
b:membership	"=k1F
b:mend	ALT?Y
b:menu	5?1Sl
b:merci	[E5e0
b:met	D<KSW
b:meter	5A>Kl
b:mi	K>41a
b:mick	IMI@_
b:mid	JNBHa
b:midnight	R@^2H
b:miete	bW;D7
b:might	bK@:M
b:mile	8?aBK
b:milk	4FBFm
b:mill	RCH<Z
b:mine	?MEaD
b:mini	AIDMf
b:minimum	NDnC:
b:minorée	gMII:
b:minut	4C6Y_
b:minute	:K=S]
b:mir	_J?Y7
b:mise	>I>?j
b:miss	l>5I@
b:mit	+WaXA
b:mm	GMAHd
b:mo	@LAKi
b:mobile	K=S8Y
b:module	=J=cD
b:moet	[F9Z9
b:moira	>@L>[
b:mois	<J[a@
b:mon	N?+l@
b:monday	U>4UY
b:money	{:1"?
b:montant	3nDD;
b:month	T]a<<
b:month's	V;6>e
b:monthly	cNR0;
b:more	3C]I]
b:mortgage	O8N,U
b:most	BM>_N
b:mot	-?q-H
b:motion	?JBaK
b:motor	-GXES
b:motorway	6]OHN
b:move	7<BaU
b:moved	'@9Zk
b:mr	M<+Y^
b:mrs	J=5Ed
b:much	8JV[O
b:mulhearne	=E:Fm
b:multa	YJ><R
b:mum	AHCHd
b:mumbai	JMJGa
b:museum	7GIIa
b:muss	[D^9?
b:must	]<YS8
b:mv	JN@Lb
b:my	P=FPS
b:möchten	MLT[7
b:möglich	>HXQP
b:n	KAU;U
b:n'est	aHVE6
b:na	<FaAE
b:nach	XA]T9
b:nacimiento	EKEBc
b:naissance	IMGJa
b:name	66FkN
b:named	dMG;@
b:namely	bMJHB
b:national	@LIEa
b:natural	DNiA8
b:nct	DNbG?
b:nd	G[:HU
b:ne	'Ca7]
b:near	EM<Ce
b:nearly	;KbJH
b:need	a9Lb.
b:needn't	6K>Bj
b:neft	BKJKa
b:neighbour	9L<@m
b:neighbour's	DK1Do
b:net	_>9<H
b:nets	VH7?S
b:netto	bJCI>
b:neue	THWP:
b:neuer	EJHHa
b:new	8SENa
b:nicht	W<W?J
b:niet	4Ka<Y
b:night	P?=NZ
b:nine	FD8Bd
b:no	B:CIj
b:noch	E@ZAM
b:nog	RHT<O
b:nominat	:IIKh
b:nomination	4H;dF
b:non	PG<?a
b:noon	UAPa<
b:normal	PDV7[
b:normally	6K8;n
b:northbound	?JHHg
b:nos	>J:>k
b:not	M9SMN
b:nota	FL<Ed
b:note	I?<+i
b:noth	>>E(k
b:notic	?Hb;N
b:notice	4=TO]
b:notre	ZI_D9
b:nous	Y&WVB
b:nov	CIDJe
b:november	CNGId
b:now	Y=NBL
b:nr	7EYFU
b:number	W<F^G
b:nur	7=T-a
b:nurse	7JIJ_
b:ny	fGNL;
b:nächste	9=T^?
b:nämlich	[M]K;
b:née	FICFa
b:o	FCL9[
b:oa	EMJKa
b:objection	+J6x1
b:oblig	FNC?_
b:obra	>M^BH
b:occupy	ENdJ=
b:och	>GTCS
b:ochoa	[K5GV
b:oder	]JDX<
b:oduya	ELW^=
b:oe	DMHJa
b:offence	2H8As
b:offer	%@"M~
b:offert	YC5:X
b:office	S>3cO
b:officer	3JL_U
b:offre	8E;Bj
b:ohne	aFV9@
b:oil	KD>XR
b:old	+;M6i
b:olmo	@MTFR
b:oluwaseun	FE=Bd
b:once	[F[N9
b:one	dFS>C
b:one's	4F>=p
b:online	T:<d@
b:only	?<[OP
b:oom	EKCDa
b:op	A@OCX
b:open	;>;Xb
b:openstaande	SIF?U
b:operation	NJ=QX
b:opt	:F7h?
b:optician	EMbFB
b:or	a@FFL
b:orchard	>LHBe
b:ord	HMJKa
b:order	FO=5g
b:ordinary	6H7;s
b:organ	GI??d
b:original	7I9Tf
b:originally	9LKJf
b:orlando	IOYa7
b:other	Y@UJD
b:otherwise	a_^8*
b:ou	PMAa7
b:our	K?";~
b:ours	;HPB[
b:out	6ObHP
b:outage	EK5Am
b:outside	4KV5W
b:outstand	fE5Q>
b:outward	BJE:j
b:overdraft	6EcFP
b:overdue	SK;4d
b:overpaid	SM=KZ
b:overpayment	Ha@<N
b:overtime	4J@a[
b:owe	c:(/Q
b:owed	]>12M
b:owes	3K;?n
b:own	8G@Va
b:owner	b>)NL
b:p	@ATaJ
b:package	PBf?8
b:paga	aE<^.
b:pagar	pLB>/
b:pagará	YJ;=P
b:page	Q<BaM
b:pago	[:48O
b:paid	U<J._
b:paiement	hGAD:
b:paint	YH28^
b:painter	>G98l
b:pair	AK@Cj
b:pan	FMAJb
b:panel	AN;Dk
b:panto	IG;8f
b:paper	0AcUP
b:par	H<2U_
b:parade	AJ=Ce
b:paragraph	@NF]I
b:parcel	@E/Pi
b:parent	O=P"a
b:parish	bJR7A
b:park	L=EbJ
b:parkeervergunn	GHdD;
b:part	l.9"G
b:parti	KIQ>W
b:partir	Ja>@R
b:party	6A4Wf
b:parvenir	bIR7;
b:pas	JBZ1Q
b:pass	+2v'A
b:passenger	ANIGc
b:passport	"=GkT
b:password	?CT?S
b:past	[Be65
b:pate	HJA>d
b:patient	R@F2[
b:pawn	bM@DC
b:pay	|A("K
b:payable	l5"(O
b:payer	cCJ6D
b:payez	e985G
b:paying	f>.BG
b:payment	i[""P
b:paynow	dE@5D
b:payout	2IBHm
b:payroll	7@=On
b:pays	N9.2d
b:peak	=ICFk
b:penalty	cD86I
b:pencill	=NC2p
b:people	4CRVX
b:per	[VJ3G
b:periode	CK6Hq
b:periodo	OE-7e
b:permanent	JN?Hd
b:permission	6HWPT
b:permit	/A}H*
b:permitt	>MQDa
b:person	HF=aT
b:personal	?F@@f
b:personalauswei	IK_F@
b:pesa	XME@P
b:pfizer	BBD?e
b:phil	>OMa>
b:phone	PB?UV
b:photo	BA9aR
b:photograph	3K:mB
b:piano	TEH:S
b:pick	5a@Ya
b:piece	BLGLa
b:pink	bMGY:
b:pitch	TIkC2
b:pizza	@H@Gd
b:plac	=>1Z_
b:place	I>aEI
b:plakette	=Mk?3
b:plan	GGtP6
b:plann	=[/8a
b:plant	=H99i
b:plate	4F_>Q
b:play	JEU7S
b:plazo	N>7aL
b:please	a=Ib+
b:pledge	l?9B8
b:pls	bH@M;
b:plumber	FGB>b
b:plus	T=UFH
b:po	<BPA[
b:point	(;/Qn
b:police	?OTa<
b:policy	&@oGC
b:poll	;E68o
b:pool	0AO4b
b:por	aAFYD
b:port	AGK:^
b:portal	8F6fJ
b:portion	hI9=S
b:porto	]E6?N
b:portrait	@JB=f
b:pos	BLCHh
b:position	=JWGT
b:possession	4CfAC
b:possible	gN@D=
b:post	F?:W]
b:postal	@LbV>
b:poster	>JZ]B
b:postmark	b>81P
b:pot	SEA<a
b:potato	TKF=W
b:pound	aJ?9H
b:pour	=7Y^I
b:pouvez	<K^V<
b:power	J@b0G
b:practical	EKS@V
b:practice	SAY;K
b:practis	GKdE?
b:pre	/CRbK
b:premier	aJKGC
b:premis	/Eo9=
b:premium	o4H5@
b:prend	=C]>I
b:prepaid	L?PVQ
b:prepar	4E7<t
b:prepayment	_K=EP
b:prescription	>CW<S
b:present	FSt67
b:presentation	DNJd>
b:president	;J@Bk
b:pressure	AJ?Cd
b:previou	4B(?}
b:pric	1E;1p
b:price	EH<"n
b:primary	BNBFe
b:primer	9LDDg
b:principal	WM5XJ
b:print	L<@:a
b:printemp	AK@[N
b:prior	^L>IK
b:private	GJ@Ca
b:prize	.G46u
b:pro	cA:CO
b:probation	EN:Gj
b:process	1C5?x
b:prochain	D95_L
b:produc	BLGLd
b:product	/Fg<@
b:professional	KLcK;
b:project	RC=B]
b:promis	PA2.a
b:promise	=Lo=1
b:promo	<J8Ik
b:promoción	5I4Cn
b:promotion	?G.Dq
b:promptly	<NZWI
b:proof	5H1n;
b:property	[;,9]
b:protea	;aIKC
b:protect	3Gk7>
b:protection	GFp>1
b:provid	hMHG<
b:prélevé	4oCG1
b:prélevée	;dFGB
b:prélèvement	kS6?8
b:prévu	G>7WW
b:próxima	8CO9^
b:public	2[9@a
b:publish	;@<;n
b:publisher	>J@Be
b:puede	RG:j/
b:pump	J@ZPJ
b:pune	KOFKa
b:purchas	NCF?a
b:purchase	<=V>a
b:purchaser	gJ>D<
b:put	Z1'^J
b:période	@JUJQ
b:póliza	5BN:_
b:q	YH;;Y
b:qty	=KDJf
b:quarter	U;:2[
b:quarterly	A@ZCV
b:quay	8I>Bf
b:que	b=GJB
b:questionnaire	<J:n2
b:qui	:J]BV
b:quid	eJ=5E
b:quiz	;HDEg
b:quot	9N?Hi
b:quotation	7F4<r
b:quote	7I4Do
b:r	Y;,?[
b:rabi	4AQbE
b:race	UD52_
b:raffle	8K;cZ
b:railcard	EHeF@
b:rain	9J:>l
b:rais	+A=Yn
b:ramp	FNFMa
b:ran	=I0Dp
b:rata	PG9@X
b:rate	V7Z-K
b:rather	NJ[S4
b:rating	]L<IK
b:ravi	PMC9X
b:rawcliffe	XJA@V
b:ray	AHW@U
b:raymond	ZG7BQ
b:rd	ST48R
b:re	HA3Na
b:reach	R9LRJ
b:read	4<9[f
b:reader	CHc;A
b:ready	4Q#Ue
b:real	_C=X?
b:rebate	AE4:j
b:recall	?I9>i
b:receipt	R@+N]
b:receiv	G5,Fm
b:receive	E@M/d
b:reception	]MI@Q
b:rechnung	UH;DV
b:rechnungsbetrag	NFE@Z
b:rechnungsdatum	4BABm
b:recibido	5EAEh
b:recibirá	;NFDh
b:recibo	X236Z
b:reckon	IKL=a
b:reconfirm	@Nb<K
b:record	E@LK[
b:recovery	ZM=@P
b:red	?Naa6
b:redeem	ABQ2^
b:reduc	VIaC@
b:reducción	dICD=
b:ref	5DSBa
b:reference	MG@US
b:refill	@KN>]
b:refresh	<Gl:2
b:refresher	9GV<X
b:refund	#<(0~
b:refundable	;POOe
b:refus	[Hg>2
b:reg	=HA=u
b:regatta	NH@@]
b:register	>4=cX
b:registration	]8W0G
b:registry	PK;VO
b:rego	D@b5K
b:rehearsal	MF;OY
b:reimburse	RI2Aa
b:reimbursement	7L?@j
b:reiseversicherung	?EW@O
b:releas	@B-9l
b:release	HI;@a
b:relevé	7=;5n
b:remain	[aU,B
b:remainder	jKK=8
b:remind	RLcD8
b:reminder	+G4Tl
b:remit	iA*)M
b:remitt	XD?=P
b:remov	?CQH[
b:ren	>HWEO
b:rendez	QL><Z
b:rendre	OB5h1
b:renew	JLc8F
b:renewal	25g%Q
b:renouvellement	@L=YQ
b:rent	aJ74R
b:rental	FXaM?
b:reopen	=D4=j
b:repair	)DA4m
b:repay	_H8;M
b:repayment	y3*34
b:replac	4EO9k
b:replace	WDP6S
b:replacement	[E/9W
b:reply	%@%Z^
b:report	?>@X^
b:request	V7"eL
b:requir	R7m&<
b:reserv	;MKTX
b:reserve	<M@=i
b:residence	AI]>K
b:resident	5ES5a
b:respect	?O[MK
b:respond	@I>?c
b:rest	jBE&C
b:restart	7JE?m
b:result	3AE2p
b:resume	EKDBa
b:retail	FLFKa
b:retest	>MXi1
b:retir	AI<Aj
b:retirement	@HEJb
b:return	+9)q[
b:rev	AC=Ah
b:revenue	VG<;U
b:review	"7#Yx
b:reward	GIDJa
b:reçu	3?B=p
b:reçue	9JY>U
b:ridgefield	=LeK<
b:riding	PJ??W
b:rijbewij	FHjA0
b:ring	OF.bF
b:rise	I<?Jc
b:river	8JYYK
b:road	=?NLY
b:roll	>HB[P
b:roman	ALHEd
b:rond	VB@AU
b:roof	9?LLa
b:roofer	[J?@Q
b:room	R>UVF
b:roscommon	KOHFa
b:rosslare	KNGDd
b:rota	6G:V_
b:round	Q?,Ee
b:route	GK5Ik
b:row	]IR=D
b:rs	[K.EQ
b:rsvp	5A5hE
b:rt	BHBGg
b:rue	dNIM=
b:run	L1UJL
b:runn	;JQGa
b:runs	CJ_+O
b:règlement	lC5?=
b:régler	oA/2;
b:réglez	BKIDa
b:régulariser	cMDH>
b:résilié	;E=Eg
b:s	S5aa6
b:sa	>KSH]
b:sacco	kF>E6
b:safe	U=Y;H
b:safety	=Ih>?
b:said	fH7NA
b:sail	=>a8N
b:salari	CMDNa
b:salary	<S+@h
b:saldo	ZD6=S
b:sale	3A":~
b:salt	<L<[[
b:same	RJ2N[
b:sampl	EI><f
b:sample	@G<Z^
b:sans	bBE[;
b:santé	BL5aa
b:sat	@8<dL
b:saturday	[:>YH
b:save	7GBGk
b:saved	7aCGW
b:saver	7IfB?
b:saving	?ZA6]
b:saw	9K=Gm
b:say	U[C[8
b:saying	;NGIg
b:says	[7PY=
b:scadenza	U8b2=
b:scaffold	2E@9l
b:scan	0C+We
b:schedul	W]-0I
b:schedule	4F?fS
b:scheme	3BL6j
b:school	;9TE_
b:school's	VL=BW
b:scout	PGN>V
b:scrap	UK<CQ
b:screen	<FPXU
b:scrutineer	:M<j6
b:sdn	IJGGa
b:seal	1@WFV
b:search	:H9=k
b:season	D:[JQ
b:seat	kF4Z9
b:seawell	BEBFa
b:second	}9%":
b:secondaire	HLaL@
b:secretary	QCGa<
b:security	KJJ?]
b:see	c9H"O
b:seed	GA?4e
b:seen	IF9:j
b:seguro	KFO3Z
b:seit	5C3=t
b:self	aM=AW
b:sell	9DM7g
b:seller	@E<:i
b:semester	PK<[L
b:send	E8=iK
b:senior	XBV9J
b:sent	4>)Yn
b:sera	"h%%b
b:seri	DLFIa
b:seront	MHC;a
b:serv	+C@Rl
b:servic	0?NJ^
b:service	C2VEZ
b:será	7IR?X
b:session	L9F[J
b:set	_52,[
b:settl	S@2&c
b:settle	~@%"*
b:settlement	kA6<;
b:seven	]GK?K
b:sewer	MJ9?Z
b:sg	LP@Mc
b:shall	DPY3W
b:shar	:D/We
b:share	T@M4S
b:she	*JOOc
b:shed	.KfGS
b:sheet	8H9hO
b:shelf	5I6eO
b:shelv	ANKLa
b:shift	OFR;V
b:ship	^;2<L
b:shoe	;@D^S
b:shop	N7R)]
b:shopp	SL?=Z
b:short	:MXE[
b:should	H=@UX
b:shout	8J<cL
b:show	OC9Hc
b:shown	@>9>n
b:showroom	HO;Lc
b:shut	T<LFR
b:si	S5;dB
b:sich	,HY_A
b:sick	=MaOY
b:side	2H68u
b:sie	P9KbA
b:sig	AKDGc
b:sign	@;=dU
b:signature	,;IGc
b:signé	>LBaN
b:sim	?LLKY
b:simply	LO>Md
b:sin	aD;:I
b:since	"B8C~
b:sind	_I6VF
b:sing	>KA@g
b:singapore	4G9aH
b:sit	[L79_
b:site	FGh9@
b:sits	RJA6^
b:six	G;>^R
b:skip	A@W9_
b:skonto	cMEL>
b:slip	LGWn%
b:slot	-F4Ze
b:small	6H:Es
b:snow	ON?Ca
b:so	gDTE8
b:social	5G@Fi
b:sofa	QF=Ca
b:sofern	OLV?Q
b:soit	rD1R+
b:solar	=I8Gj
b:sold	+C+0~
b:solde	?JEHc
b:solicitor	/D88s
b:some	>JA<g
b:someone	?NAIe
b:someth	3M[NQ
b:somit	MGeA?
b:somme	XZ75I
b:son	8Eg9L
b:sonntag	@IABd
b:sorry	TD6;W
b:sort	VJ;8[
b:sous	YLYI?
b:souscrit	ELBHa
b:south	_I@>K
b:space	GNhH9
b:spare	7G98n
b:special	7I3?u
b:specimen	>>=?d
b:speed	JJ7Ea
b:spend	'>dHU
b:spent	Q@f59
b:sponsor	<G9[^
b:sport	HF?;c
b:spot	VLa>I
b:spread	e=@JH
b:spring	R>;4a
b:spätesten	S:ZDJ
b:squar	MJE@a
b:square	RIE=T
b:sr	YM<LS
b:staat	4F8:r
b:staff	9=@Mh
b:stair	BNEaC
b:stairlift	?JVEQ
b:stairwell	8FMAa
b:stall	0IP?]
b:stamp	Z?]6=
b:stand	N9NMR
b:start	?9;Jk
b:state	IC[>O
b:statement	3A,J~
b:station	/H<Yc
b:statu	:Fh@G
b:stay	G9Y+W
b:step	YI9]<
b:sticker	<@c8J
b:still	a<=IK
b:stitch	7E;:n
b:stock	;G3Eh
b:stood	?M@^T
b:stop	I6iO5
b:stopp	/E[I[
b:storage	6@fY>
b:store	?H[aF
b:storey	LN@La
b:street	%?IRd
b:strike	3C0B{
b:string	;GZJK
b:stub	_KMS9
b:student	:8a*Z
b:studio	UD^4C
b:study	HNeF<
b:su	EGlBA
b:submission	=I9k6
b:submit	:J<eL
b:submitt	CE3cN
b:subs	YB[>E
b:subscription	HYu2/
b:such	VK=FT
b:suite	9J@Ik
b:sum	nY8%:
b:summary	8A7Gp
b:summer	G>3ca
b:summon	9M;a[
b:sun	9@1_O
b:sunday	^9#RQ
b:supper	4B6Pm
b:suppli	GMcG?
b:supplier	GI<7c
b:supply	8K58v
b:support	=De;G
b:sur	FVEf;
b:surcharge	aE9=G
b:sure	lKB69
b:surgery	QH73c
b:survey	@J?cO
b:suspend	8IIBe
b:swap	MC4[P
b:sweep	:LGAj
b:swim	ELS>V
b:swimm	<IL>_
b:switch	"<_RT
b:syndicate	KAH@Z
b:séjour	AE[@N
b:tab	iKAC;
b:table	DD6XX
b:tablet	9EYa>
b:tag	/]c?A
b:tagen	WJ>EQ
b:take	c[5?J
b:taken	O]6:Y
b:taking	Y>8[E
b:talk	,FM;i
b:tank	X@_P9
b:tanvi	=I[EN
b:tap	SHG@X
b:tard	U?MPK
b:tariff	6Be9G
b:tarjeta	S@k@0
b:tarn	:I@aK
b:tast	5E?>m
b:tate	LNIEa
b:tax	T=S:T
b:taxi	MEY9R
b:tb	=I[GV
b:te	Z<0,[
b:tea	FH;XV
b:teacher	6IMWW
b:technician	=F;@i
b:technique	ALa>B
b:tee	DL>Jd
b:telephone	H@:=a
b:tell	"EXs9
b:temporary	2H_;N
b:ten	B=X0a
b:tenancy	7=e8H
b:tenant	6:C[^
b:tenant's	<Ha=T
b:tenth	iJ9@;
b:term	N=a8L
b:terme	GJjE6
b:termin	Z<2/T
b:termina	NAT8P
b:terminat	-;v25
b:terminate	5BkS:
b:termine	=CY>P
b:terrace	:I=WU
b:test	"<JOh
b:tetanu	EGS>[
b:text	8KWVN
b:than	W@HXF
b:thank	==2;r
b:that's	i>]C*
b:theatre	7FO?a
b:their	K?+YY
b:them	J<XQG
b:then	N0'aa
b:there	;?ODg
b:there's	DH06m
b:therefore	^BI?J
b:these	[<a>@
b:they	A<eIC
b:they'll	7INk3
b:they're	bHR[6
b:thing	?IQe?
b:think	:L4p;
b:third	oB,R6
b:thirty	XH^>>
b:those	aBQBB
b:three	h:K,E
b:through	J8j3E
b:throw	@NCGe
b:thru	26a4O
b:thu	;EA[T
b:thur	JA3/f
b:thursday	];HQF
b:tick	aN@Y;
b:ticket	/<YOT
b:tiene	SFT<L
b:til	:J_AQ
b:tile	?NZ<R
b:till	N7a=M
b:time	gG9FE
b:timesheet	?FA^O
b:timetable	9E2<q
b:tin	XMKX?
b:tine	KMGIa
b:title	=H:=s
b:titre	=GT<V
b:to	K=WXO
b:tod	DN>Mf
b:today	XBT3P
b:together	RR^9C
b:told	BH1Kl
b:toll	:[NWO
b:tomorrow	QG=;]
b:too	PC;aI
b:took	,Ca7^
b:top	MaG1K
b:tot	>1OIY
b:total	X397W
b:tour	3H4;t
b:tourist	ML^I>
b:tournoi	7F;?k
b:toward	6JVcI
b:town	ND5Ga
b:toy	WK>WH
b:tractor	aG:MG
b:trade	BE^7K
b:train	8C]-X
b:tram	<JPGX
b:tran	9D6An
b:tranche	fF7H>
b:transaction	JC8=c
b:transfer	^9J*P
b:transferr	EG>Dd
b:travaux	DMDFc
b:travel	6:aEO
b:travell	BH<=h
b:treasurer	a>M0M
b:treat	0IC<j
b:treatment	5EO^L
b:tree	;E?ZX
b:trial	O:W5N
b:tried	?LKMd
b:trip	9?ZFU
b:trout	NK9?d
b:truck	8G8Bh
b:trust	LI_;I
b:truste	WLB?R
b:try	g:89C
b:tt	7;i98
b:tu	FGr;0
b:tue	9E9bK
b:tues	dD7a?
b:tuesday	I;>aO
b:tuition	ZJB<Q
b:tuned	6JHKk
b:tuo	>GW:R
b:turn	WAX/L
b:tv	:K8Dn
b:twelfth	S^YB6
b:twelve	=HbDH
b:twenty	OKa=L
b:twice	9MKLh
b:type	5>7?r
b:typed	ELFAb
b:u	b4=FL
b:uhr	CO;_I
b:uiterlijk	b2AU6
b:uiterste	U:<AQ
b:um	XBXM0
b:und	T>Q7O
b:under	V9Z*J
b:une	?MAZR
b:unfit	NOANa
b:unihakka	IJGGa
b:unit	D=aJH
b:university	5D]AO
b:unles	wac*"
b:unpaid	g7*4H
b:uns	8D[f.
b:unser	DIX<U
b:until	?7hKK
b:unus	;J?^a
b:updat	5ATB]
b:update	LA/WX
b:upi	JKBAc
b:upload	0K2w>
b:upto	a?d72
b:ur	E=k8D
b:us	Q=Ic@
b:usage	DK=Dc
b:usd	VFR=O
b:use	>7iEI
b:used	">e+Z
b:user	GL=Cg
b:using	4Jb;R
b:usted	gCB8H
b:usual	_@>CI
b:usually	BMF?b
b:ut	?A>Ab
b:utrecht	AF=Ad
b:uw	'(mPE
b:v	E@BXX
b:va	9FKZN
b:vacacion	8K;9h
b:vacat	8Jf:D
b:vacate	<NdN9
b:vaccination	0?Xh@
b:vaccine	=JEIg
b:valable	6@[4S
b:vale	@GAWT
b:valentine's	DKDAa
b:valid	*:d6R
b:validity	07oD5
b:validité	=Hg<=
b:valuation	5D5^X
b:value	<>FZ[
b:van	C7QKZ
b:van's	>M[HM
b:vehicle	8@hJ@
b:vence	WDl:-
b:vencimiento	^=a:5
b:vente	BLBEe
b:verification	JNGJa
b:verliert	HIaI=
b:verloopt	8@^9J
b:verlängert	=L^=R
b:vers	<D>VZ
b:versement	Y@=8Q
b:verser	fNBH;
b:versé	6C?Bj
b:vertrag	8@X?P
b:vertragsende	:A^=E
b:very	KA;g7
b:verzoeken	bLIE>
b:vest	EODMb
b:vi	>G8=n
b:vier	SJaG@
b:view	5HB>l
b:vigor	=DJ<^
b:village	4F]RH
b:virement	0>:?r
b:visa	LHM2X
b:visit	5;JBk
b:void	6>gME
b:vom	7DA>v
b:von	SPO0Q
b:voor	R2AaB
b:vor	TE5?Z
b:voraussichtlich	6H^DP
b:vos	OE4aG
b:vote	"G;nS
b:voting	9G7Cm
b:votre	5Mi<G
b:voucher	0C;Nn
b:vous	D.UWM
b:voyage	=KUHW
b:válida	2=a8M
b:vóór	@/Yf5
b:w	K:HdB
b:wage	U10RT
b:wait	QE<Ha
b:waiv	RMG_:
b:walk	0Ja<K
b:wallet	]BF>R
b:want	f<HW0
b:war	WG?DR
b:ward	8E7>n
b:warehouse	DNGGc
b:warranty	(;v)9
b:was	%B2B~
b:wash	=FP:b
b:washington	=LeK<
b:waste	B;J>d
b:watch	8CI7d
b:water	STV0I
b:wattle	EK;Af
b:way	<Z3Qa
b:we	aM0=Y
b:we'll	Qm"EO
b:we've	;@QWV
b:website	PMdE8
b:wed	U>0h8
b:wedd	MB<Ja
b:wednesday	Q@:UR
b:weds	RG>aA
b:weekend	0E.7{
b:weight	@IDCd
b:welcome	=J1[a
b:well	8aT8S
b:wenn	hFV8/
b:went	2@/@x
b:wer	RE8XN
b:were	<F<4u
b:what	Vg%^8
b:when	zM1=<
b:whereof	CMFGc
b:which	URG_?
b:while	7MQCa
b:whitlock	?K?Jg
b:whole	UIS8O
b:whose	pK@@0
b:wie	HTN3S
b:wij	c<)XB
b:will	;ZQ2^
b:wind	:EX?P
b:window	K>L/]
b:windscreen	SJi>6
b:winter	S=>4[
b:wiped	8G]CL
b:wird	A]D/X
b:wish	ZNcQ-
b:withdraw	JE<bC
b:withdrawal	iD<I<
b:withdrawn	H>VAS
b:withhold	KMV9W
b:within	M>.Pa
b:without	^:,aK
b:witnes	@KBEg
b:woche	cL?=A
b:wochen	dF]80
b:wohnung	;IVES
b:won	>MBGi
b:won't	?=R(_
b:wordt	U;*7b
b:work	*:a,e
b:worker	;JRDY
b:workshop	>I?@f
b:world	CLD@e
b:worm	BF=YS
b:would	^@3LJ
b:wren	JH;Ac
b:writ	.JYa6
b:write	(JPl>
b:written	E??V^
b:wrong	3L8lL
b:wrote	6J:Bn
b:wurde	;E9Bl
b:wurden	@LEBf
b:x	3DY:]
b:xx	RVF>O
b:y	D=OUT
b:yard	GL7Hi
b:year	MHi@?
b:year's	A;PTT
b:yearly	X=T5L
b:yellow	?KZ]A
b:yes	:K9Gh
b:yet	<NTRP
b:yo	=AM=_
b:york	fGNL;
b:you	H?fJM
b:you'll	.;V(p
b:you're	N<Yb9
b:you've	UX<]E
b:your	=DyHD
b:yourself	[G<^9
b:yr	GPbR=
b:z	CKDGc
b:za	;G:aI
b:zahlbar	j8&)F
b:zahlen	gE93I
b:zahlung	cA/8M
b:zahlungsziel	g>AB:
b:zaterdag	@HD=g
b:zeitraum	PF5Ed
b:zero	aK^G7
b:ziehen	Qh=?4
b:zinsen	:NHDh
b:zone	;Da5X
b:zu	jC18B
b:zum	J?KXP
b:zur	8B5Wd
b:zusätzliche	CMLNa
b:zwei	lFH:3
b:{x}	NB]@R
b:£	ga-.G
b:ª	VH?BR
b:à	dAUW.
b:è	<JT9V
b:échéance	W5N7P
b:été	;;7>q
b:über	3DFCj
b:überweisen	Q@2)g
b:überweisung	aB5.S
b:€	fJ+*T
b:₹	AJEIg
bb:# #	9?P?m
bb:# $	N;AE[
bb:# %	PBS3U
bb:# .	4:_VK
bb:# :	N;l=A
bb:# a	YYV0B
bb:# abc	=F[EK
bb:# actual	ILKLa
bb:# al	5L=bC
bb:# am	8=g]?
bb:# and	c?8OJ
bb:# are	XLcB7
bb:# as	TM?KX
bb:# at	VFS>K
bb:# b	";aOL
bb:# back	BF:*i
bb:# becom	aNLLA
bb:# before	aA%XF
bb:# bill	1IYIU
bb:# bought	=KCMg
bb:# by	zJ"77
bb:# cad	CLKNc
bb:# can	RMeG4
bb:# card	:DUJW
bb:# cash	>JKMe
bb:# charg	+3BJx
bb:# check	9KHLh
bb:# clos	eOJM=
bb:# come	UX8IJ
bb:# cr	?JOOc
bb:# credit	5HEKm
bb:# date	;H7Er
bb:# dated	;MJMi
bb:# days	];RL?
bb:# de	?K@Le
bb:# debit	8[INQ
bb:# delinquent	dJIM=
bb:# deposit	OOM@X
bb:# direct	bGOO?
bb:# dob	DK:Lj
bb:# dollar	hH11J
bb:# done	aJKKA
bb:# drop	9K?Bk
bb:# due	T70YM
bb:# e	M=Ga>
bb:# each	L>D@Y
bb:# ends	@MmI6
bb:# eur	]B47M
bb:# euro	Ja,1Z
bb:# exp	@EAIc
bb:# expir	6EcHD
bb:# fall	_EXI;
bb:# fecha	=JA@j
bb:# first	;LDMh
bb:# fitt	FM@J^
bb:# for	aMD/N
bb:# from	VkG<9
bb:# gb	@KaCE
bb:# goes	P;3Fa
bb:# h	ZGP4K
bb:# has	[K65Q
bb:# have	:NQGX
bb:# hrs	:FX_D
bb:# i	4JDHl
bb:# if	_H<5O
bb:# in	IF2ZX
bb:# interest	9MIOh
bb:# is	~R?5(
bb:# issu	6LVF_
bb:# issue	<OJOf
bb:# km	CNIMa
bb:# ksh	gE<J<
bb:# kwh	CKBKc
bb:# l	MG7B_
bb:# last	FG8Ia
bb:# leav	cIaI3
bb:# left	PI:I]
bb:# mile	>M[JK
bb:# month	<1u79
bb:# more	>LaIT
bb:# must	VG2.W
bb:# nd	A^B=V
bb:# need	eLJH=
bb:# next	V<eD:
bb:# no	aJ<:L
bb:# not	BNDKa
bb:# notice	BNILc
bb:# now	dKGO;
bb:# o	EOHLb
bb:# of	RUQ-L
bb:# off	YI3DV
bb:# on	]p=M6
bb:# order	=KAJk
bb:# out	h9;J?
bb:# p	DHa9L
bb:# paid	3A3Ht
bb:# payable	IB>?]
bb:# payment	k@KJ9
bb:# per	aCTF@
bb:# please	gKMI9
bb:# pos	DNEJd
bb:# post	>NCHj
bb:# pound	gMG@<
bb:# previou	BONMa
bb:# r	9JRHX
bb:# reach	9DXB_
bb:# receiv	%FHH}
bb:# reg	GMJKa
bb:# rent	7MHLj
bb:# return	ILFKa
bb:# room	<JFKh
bb:# s	OD.YT
bb:# sat	QEA=W
bb:# should	@I@ZZ
bb:# so	I_S4I
bb:# st	OU8[H
bb:# stand	PN7Ia
bb:# start	<M]IK
bb:# still	NJ>JY
bb:# tagen	WJ>EQ
bb:# taken	3BLLp
bb:# th	MZ%6a
bb:# that	)JFFw
bb:# the	OG=[L
bb:# this	5G=Ho
bb:# through	_H14K
bb:# till	;H:Gk
bb:# to	s5"F@
bb:# total	@KMKa
bb:# toward	9NMaH
bb:# until	DI4@i
bb:# up	lN?B6
bb:# usd	dLLK?
bb:# valid	GM;Kf
bb:# vom	EJBJe
bb:# want	cLOL?
bb:# was	G?6Eb
bb:# week	LDMf>
bb:# went	<K>Mg
bb:# were	0LLKp
bb:# which	MA8<a
bb:# will	NX@;R
bb:# with	QBM@T
bb:# within	:L<>j
bb:# wordt	nIFL1
bb:# x	;JYGS
bb:# y	HMHKa
bb:# year	"Cc=L
bb:# your	8KeJC
bb:# yr	<9iC9
bb:# {x}	6=kAL
bb:# £	a(>GJ
bb:# ª	VH?BR
bb:# €	gB+%O
bb:$ #	gR52F
bb:% #	:LCLk
bb:% $	8LaNI
bb:% fixed	?NXMK
bb:% for	BNAJc
bb:% from	GO=Ng
bb:% off	RI3Da
bb:. #	Q=aBE
bb:. bis	:M6aO
bb:. by	SMB^:
bb:. date	CL>Hf
bb:. on	VNb?;
bb:. £	]@CEK
bb:. €	bNLLA
bb:: #	JD[>R
bb:: $	U2<DP
bb:: clos	:JcDB
bb:: date	9LWIR
bb:: del	XJ@;P
bb:: friday	6LB<o
bb:: from	4IgA@
bb:: in	XLbE9
bb:: invoice	4MJHm
bb:: it	=MmG3
bb:: last	0BEGo
bb:: mr	FMEFe
bb:: mrs	ELGAb
bb:: must	JK]U7
bb:: next	Q@TQH
bb:: no	0J95v
bb:: on	@LGKe
bb:: our	>NDDe
bb:: pay	WH=BL
bb:: saturday	7H:ZS
bb:: the	JZF(X
bb:: thursday	CNEBe
bb:: to	BKZ]>
bb:: town	<LJBg
bb:: tuesday	bMFE@
bb:: we	CYB<Z
bb:: you	dBW-<
bb:: your	i7aL)
bb:: {x}	M?r:7
bb:: £	XW2;J
bb:: €	VF>EP
bb:; pay	eOJM<
bb:; the	V?a5E
bb:; we	VJ=@R
bb:; your	CMFCa
bb:? #	?MHEc
bb:a #	ID[2N
bb:a $	W?GLN
bb:a c	a=?DE
bb:a card	fOI9O
bb:a check	cI73M
bb:a cheque	kG>1A
bb:a copy	BNVd6
bb:a credit	GOFLa
bb:a ee	KMIFa
bb:a free	JM:Ei
bb:a friend	?Ma>K
bb:a head	bLAGG
bb:a little	7KU=c
bb:a m	:L[>O
bb:a member	RL_?C
bb:a month	M_XI<
bb:a new	FBO5[
bb:a partir	ALABg
bb:a payment	n?DC4
bb:a photo	@O=g:
bb:a review	;NC^O
bb:a table	CNIe=
bb:a ticket	ALO<a
bb:a week	fEFE>
bb:a year	BMaID
bb:a été	<;7@p
bb:aais :	FJ>@h
bb:ab #	>K6Ij
bb:ab dem	9K;Hk
bb:ab {x}	ZH>JN
bb:abc #	=F[EK
bb:able to	NLa6J
bb:abonará ante	=KGGc
bb:about the	3LD]Q
bb:about to	COaJA
bb:abrechnungszeitraum :	IN@Ig
bb:abrechnungszeitraum {x}	JNBIa
bb:abzug bis	aJDFA
bb:accept by	8MdU7
bb:accept until	^M?^8
bb:acces to	GNhE9
bb:account #	G?HKa
bb:account :	4G;Fx
bb:account and	BaAJH
bb:account balance	CMLOa
bb:account before	RLV;T
bb:account by	S5R#X
bb:account ending	H=KLa
bb:account for	L?;A_
bb:account no	ANa@?
bb:account number	lLGJ5
bb:account of	=LKNd
bb:account on	Y])>H
bb:account to	^G:BM
bb:account up	aNBFP
bb:account was	>CKNe
bb:account will	@GWb4
bb:account with	a=AJK
bb:ach deposit	;MNOe
bb:actual read	HLHIa
bb:add it	eNGI<
bb:added on	=JJOd
bb:added to	HE>Ha
bb:admitt :	GLDIc
bb:af op	BFaEC
bb:after #	>O<Dk
bb:after your	;HHFa
bb:again from	CLH<g
bb:again on	[T-%S
bb:agm :	?MLFb
bb:agm on	ZLB?P
bb:agreement come	GNjJ6
bb:agreement dated	FKAJi
bb:agreement for	DMcJ>
bb:agreement is	DK?Im
bb:agreement made	KNE@f
bb:agreement sign	>I8Ck
bb:agreement you	4LYFV
bb:ahead which	ONB]>
bb:aid course	CMFLa
bb:all on	@CFHb
bb:allow until	<M>Eh
bb:along with	WIH<Q
bb:also bis	eMD@=
bb:am on	DASaB
bb:am to	ALaBJ
bb:amount :	@LKNb
bb:amount due	^DD<H
bb:amount will	?MMKb
bb:an end	6Fa;M
bb:an extra	_M?W@
bb:and #	6I7Eq
bb:and a	3K2Om
bb:and all	>OaHK
bb:and come	[LaC?
bb:and confidential	DF?@b
bb:and content	FLBJb
bb:and coverage	LOcF>
bb:and end	HNhK8
bb:and ending	?MiM9
bb:and ends	EMdM?
bb:and file	CNJ>b
bb:and from	?MOFX
bb:and i	^K<GG
bb:and is	pCF[+
bb:and it	PJD;]
bb:and it's	QOaF=
bb:and labour	?L[EJ
bb:and let	8NLiB
bb:and must	EM>Aa
bb:and no	lNBB6
bb:and now	7Mh?T
bb:and on	jKLF2
bb:and open	HNJIa
bb:and pay	fH43F
bb:and payable	hJML:
bb:and post	>OEcA
bb:and reopen	DNCGe
bb:and return	@MEVP
bb:and runs	KOfK:
bb:and send	1K6u0
bb:and should	QM9;d
bb:and tell	HOAcA
bb:and the	V;aa1
bb:and time	GNHIb
bb:and two	:J<Rb
bb:and we'll	[A<a6
bb:and will	%CQ<o
bb:and work	KOaL@
bb:and you	XLT=H
bb:and your	EZ>XV
bb:and £	iJJM8
bb:annual meet	9KF4s
bb:another #	@MYBX
bb:ante del	Q9LaE
bb:any branch	XL?UH
bb:any day	RK<7^
bb:any time	YF8RM
bb:anyth not	VMW;H
bb:appeal by	>KGPX
bb:appear on	6LFEl
bb:appli from	EG6Jl
bb:appli until	:Hh@@
bb:apply by	ALBAb
bb:apply from	KNGHb
bb:apply to	CNADc
bb:apr #	=G?Df
bb:aprè le	?JfC:
bb:apt #	KOCMa
bb:are #	aMCEG
bb:are due	NC4[M
bb:are in	AIL9_
bb:are made	?ONGb
bb:are off	DOJDb
bb:are on	/IQ_I
bb:are open	>M=^H
bb:are over	YN[K>
bb:are paid	aO^<3
bb:are those	PN@I[
bb:are to	<L?[a
bb:are up	OLoE/
bb:arrear by	hMJC6
bb:arriv by	PJ>HV
bb:arriv on	5J=Ir
bb:arrive by	RA(MW
bb:arrive à	;Ed@B
bb:as a	FItY&
bb:as at	5H0Dw
bb:as far	@NgF9
bb:as from	6BaIJ
bb:as of	0H8H~
bb:as on	CM<Kh
bb:as you	2Ma@S
bb:ask for	XF<b:
bb:ask us	FOK_?
bb:asked for	V@25V
bb:asked you	7OMMh
bb:at #	YApU+
bb:at :	GMHCf
bb:at any	WJ6a>
bb:at close	8K^IL
bb:at it	<KDYZ
bb:at least	@HXLV
bb:at mine	?MEaD
bb:at noon	^GI3K
bb:at number	>OQEV
bb:at our	2M[NW
bb:at the	eKBY:
bb:at your	F@ED^
bb:au plus	U?MPK
bb:auction on	ANDDf
bb:auf den	9CfC=
bb:automatic top	;a8IP
bb:automatically deduct	TUNO>
bb:automatically on	YE9KS
bb:autopay schedul	7gFI=
bb:available from	HK/Fs
bb:available through	YKaL7
bb:available until	=LLE]
bb:avant le	F2L]J
bb:avez jusqu'au	ZE=W6
bb:avise ante	<LBe=
bb:away from	8?CHj
bb:b #	MIEi8
bb:b .	;IbCD
bb:b :	bME<H
bb:b exp	ELlI3
bb:baby is	8IC3n
bb:back :	9HFX[
bb:back at	6KZa@
bb:back by	CD+ZW
bb:back for	NMa=C
bb:back in	WLJa>
bb:back on	]9IFI
bb:back the	?K2kB
bb:back to	<G>bR
bb:back up	:MJEg
bb:back with	;MA[R
bb:balanc payment	aHMM?
bb:balance #	Y9>?V
bb:balance as	=KHOk
bb:balance at	4MEKo
bb:balance by	]9GFN
bb:balance due	fJG?;
bb:balance is	SaHM<
bb:balance on	#@?H~
bb:balance transfer	?NmN4
bb:balance was	@ONOa
bb:balance £	]<LMJ
bb:bank account	4YZ:S
bb:bank by	IC@L[
bb:bank holiday	_@@AH
bb:bank it	nLKC2
bb:bank on	c^4?2
bb:bank transfer	AE;>f
bb:bank will	s>8H3
bb:bank within	7KLaW
bb:based on	KN@Ka
bb:be able	NLa6J
bb:be added	IA<Cb
bb:be asked	eCDE?
bb:be at	EGS8[
bb:be automatically	TUNO>
bb:be back	LJ/Ma
bb:be bill	m><N5
bb:be by	cKG?C
bb:be cancell	ALkL5
bb:be charg	Vt"?0
bb:be claim	=aMVB
bb:be clear	pL??0
bb:be clos	5FGDc
bb:be collect	-U:6d
bb:be credit	P:9Ce
bb:be debit	]V<HA
bb:be draft	@MKNb
bb:be drawn	d@AK@
bb:be exercis	DMBGc
bb:be finish	;H??h
bb:be for	IM<Nc
bb:be given	iNF?:
bb:be grateful	fMIF=
bb:be hand	=F<aY
bb:be held	;IF]N
bb:be here	dLCAB
bb:be honour	_LLC>
bb:be in	[?P"W
bb:be includ	6@BLp
bb:be left	YM;HS
bb:be lodg	XD.f2
bb:be made	UF9LQ
bb:be mail	7K=<o
bb:be off	5FV:a
bb:be on	>77lK
bb:be out	2B[0X
bb:be paid	g?"2S
bb:be post	BL>Eh
bb:be postmark	aNHH@
bb:be present	Y?@LT
bb:be produc	CLHNb
bb:be put	M=W]C
bb:be ready	@D<aN
bb:be receiv	gJ5M;
bb:be refund	;NFKf
bb:be releas	?JFLf
bb:be renew	7IcBJ
bb:be replac	AMaBC
bb:be return	;K@aP
bb:be seen	RLB@_
bb:be sent	CE<aV
bb:be settl	gL95C
bb:be shut	=K9Jl
bb:be sold	DNEDa
bb:be spent	3Ih?A
bb:be submitt	GL:h8
bb:be taken	Mg6IJ
bb:be there	LFF<]
bb:be transferr	EG?Dc
bb:be used	-?h3J
bb:be with	GB#Nc
bb:bedrag staat	<JJKd
bb:bedrag uiterlijk	aKHD>
bb:bedrag vóór	gKF;8
bb:been due	@O;Gk
bb:been on	FM8Bl
bb:been paid	TNC^;
bb:been receiv	lOLC3
bb:before #	bNGY9
bb:before christma	;JCDg
bb:before i	gLGG8
bb:before it	;L?@k
bb:before the	rE,"?
bb:before then	eNJD<
bb:before we	[L;QI
bb:before you	zH-/2
bb:befristet bis	=EU5T
bb:began on	>H9Al
bb:begin :	IK?Ja
bb:begin on	0HKBl
bb:beginn balance	>LNOe
bb:behandlung vom	HOENa
bb:beitrag #	=JHNc
bb:below by	_MFV9
bb:best before	>HI>^
bb:bestellen sie	ENEEa
bb:bestätigen wir	KL@Jc
bb:betalen vóór	aC@>E
bb:betrag bis	aCA<I
bb:betrag wird	2aGJM
bb:between #	CL@Ge
bb:between {x}	AL?Fn
bb:bill around	EKDLa
bb:bill by	aM>AL
bb:bill cycle	AIELc
bb:bill date	?EPCb
bb:bill dt	BMKMb
bb:bill due	:NHEh
bb:bill for	BNFLc
bb:bill is	4J?Jk
bb:bill period	6IAJn
bb:bill to	u@:F/
bb:birth :	HLCJb
bb:birth date	EJBGe
bb:bis :	bFO+F
bb:bis spätesten	JGY8X
bb:bis zum	O=K[H
bb:bite #	fJIL<
bb:bitte bis	TD-k,
bb:bitte zahlen	gJE:A
bb:bitte überweisen	hJF=;
bb:bitten um	NH;_7
bb:bizdate :	GJFIb
bb:blood cell	GKDHb
bb:blood test	DM@c;
bb:book #	CL:En
bb:book :	?K:<m
bb:book a	EO<;j
bb:book before	+K81|
bb:book by	'Gc?]
bb:book day	DMEAc
bb:book for	ND1XX
bb:book in	AN=k=
bb:book on	pJ685
bb:book open	HNIFb
bb:book with	>O^:Y
bb:book your	DN?aG
bb:born on	ENFLc
bb:bought on	DKCOc
bb:box #	3@Q:_
bb:box is	=NiJ8
bb:branch by	WNIW<
bb:bring it	:KC]V
bb:bring this	MJ::g
bb:brought forward	EJLGc
bb:buchen den	cEMO>
bb:buchen wir	dFHM=
bb:bus pass	ALaJB
bb:buse on	MLBIa
bb:busines on	aDQ@F
bb:but only	9Lc[;
bb:by #	SCYj%
bb:by :	oF-GB
bb:by bank	@H>Ae
bb:by card	=;:@n
bb:by close	aJ8AI
bb:by direct	-cH:P
bb:by friday	SKR[;
bb:by half	dOKF<
bb:by monday	PNh64
bb:by our	aMCEC
bb:by paying	pKB>/
bb:by phone	lOK<4
bb:by post	@MCTU
bb:by sat	jOK?8
bb:by saturday	dOFL;
bb:by sunday	fOLI<
bb:by telephone	K@>>a
bb:by that	>PLaK
bb:by the	_8S6I
bb:by thursday	HN_H?
bb:by us	4FM8g
bb:by wednesday	_MUJ;
bb:by you	~H2/)
bb:by your	:MDKj
bb:by {x}	<E-Jm
bb:c #	XDS7J
bb:cad account	CLKNc
bb:caduca el	+>b<J
bb:call for	aIa:>
bb:call on	SK>ZK
bb:call us	7NYj/
bb:came in	YKA@P
bb:came on	BNHJa
bb:can ask	AOEe9
bb:can be	=9WKX
bb:can do	2G6Rc
bb:can get	FMDHa
bb:can give	WOK@T
bb:can go	BOaGO
bb:can have	<N9@k
bb:can hold	dK89N
bb:can keep	>ML<[
bb:can only	5NVYL
bb:can u	eNKC:
bb:can vote	>NHBf
bb:can you	YLaU+
bb:can't be	:Hq:0
bb:canada by	=Jd??
bb:cancel by	CIYT8
bb:cancell on	KM@Ld
bb:cancell with	LKaM?
bb:cannot pay	aOMI@
bb:car park	LMBCb
bb:card #	^C1I[
bb:card :	5FiC>
bb:card again	a?;FG
bb:card and	DOIFb
bb:card by	J5"Jb
bb:card ending	UZVH<
bb:card expir	@FYDL
bb:card for	9ZPJR
bb:card from	=CTHV
bb:card in	=MJK^
bb:card is	CMeCG
bb:card on	eJ*?L
bb:card payment	PaAD>
bb:card runs	GMbN@
bb:card says	=DaEI
bb:card until	=FZ>L
bb:card valid	IJnG3
bb:card will	ZcIN4
bb:card you	7JQ^L
bb:care of	[I?@N
bb:cargará en	WW=DF
bb:cargo :	H[@=Q
bb:carri on	UKO5Q
bb:carte de	>HS;V
bb:cash on	:MILf
bb:cash or	gKDE:
bb:cashier :	FMB@h
bb:ceas on	HNgN:
bb:ceas to	FLkH6
bb:cease on	<B[GK
bb:cease to	7Hw<*
bb:certificate is	CKd=?
bb:certificate laps	JMfG9
bb:certificate valid	IMhI6
bb:certificate will	ALA=e
bb:cette somme	XE=>P
bb:chang on	YKaI<
bb:chang to	=K7?j
bb:change due	EL?b<
bb:change on	?LE;i
bb:change your	<N]a6
bb:charg due	jJNM7
bb:charg for	9GDIg
bb:charg from	BDFMg
bb:charg on	Oi6H<
bb:charg to	Kc-HH
bb:charge $	;_LMF
bb:charge for	9G=Fl
bb:charge of	;B9?m
bb:charge on	CLFNa
bb:charge the	]a?I9
bb:charge up	=O^Z7
bb:charge {x}	?MANh
bb:check #	XaIN:
bb:check $	<HINg
bb:check at	cNJB?
bb:check by	oM>A0
bb:check date	>G?Jj
bb:check for	9J;=n
bb:check in	KJ;@k
bb:check on	jM9H;
bb:check out	6CXAR
bb:check up	:H:]W
bb:check will	:IBGi
bb:chk #	GKGDd
bb:choir is	;HS@[
bb:choose a	?M:]O
bb:christma :	<LDCf
bb:christma do	5LHFk
bb:claim for	?LNYK
bb:claim of	?IHJe
bb:claim on	@aKNG
bb:claim process	KI?Ia
bb:clas #	7Jl@7
bb:clas teacher	BM<^K
bb:class start	FLAFg
bb:clear by	wH504
bb:clear fund	cOCJ?
bb:clear it	UODX?
bb:clear on	7JBDn
bb:clear the	XMF^4
bb:clerk by	bNJ7V
bb:clos :	<J=>s
bb:clos for	LF61k
bb:clos from	DNBIf
bb:clos its	hK:A;
bb:clos on	89dIK
bb:clos to	[K/8d
bb:close of	ZEY6D
bb:close on	9EYh9
bb:coach leav	:MEFg
bb:code #	CN@aA
bb:collect #	_9E?H
bb:collect :	?BE>m
bb:collect from	F=<@g
bb:collect it	@<BaS
bb:collect on	Dl@?<
bb:collect the	fKHY5
bb:collect this	9gKD:
bb:collect your	4<AZ_
bb:collect £	I^@ML
bb:collection plann	DDKJc
bb:columbu mckinnon	BECDa
bb:come and	8JTO[
bb:come back	TKR>M
bb:come by	bJ<-a
bb:come down	XK9HT
bb:come for	NJ:H[
bb:come home	aLB>G
bb:come in	[KB?N
bb:come off	U;l68
bb:come on	"A+Yb
bb:come out	YU9=K
bb:come to	;AaSH
bb:coming up	dKaG6
bb:commenc on	:JKKa
bb:commenc {x}	FMiN8
bb:commence on	;J?Ij
bb:complet by	:Mc=M
bb:compte le	PZB:G
bb:concert is	=LIHc
bb:conclud on	7Ej@;
bb:confidentiality agreement	JLFLa
bb:confirm by	AO=aM
bb:confirm that	>LBDh
bb:confirm your	7L:Kg
bb:constaté le	>LHIf
bb:content will	ANMNa
bb:contract clos	EMbFC
bb:contract end	@JaM@
bb:contract for	HMbN@
bb:contract is	AMjF8
bb:contract runs	KN9Gh
bb:contract with	6GLA]
bb:contrôle technique	ALa>B
bb:copy by	@NCNX
bb:correct at	@MFFa
bb:cough up	dNIL<
bb:could be	gMA?;
bb:could i	dNMH<
bb:could you	gK?8G
bb:county on	>NGEe
bb:coupon expir	CJ>Jb
bb:course is	IM>Hc
bb:court at	]N@BK
bb:court fee	CHG8b
bb:court on	6K1_U
bb:cover :	=IUEP
bb:cover begin	LK@K[
bb:cover effective	GN=Of
bb:cover from	@ICGb
bb:cover on	O=^GH
bb:cover start	KM7Jj
bb:cover stop	ENhK8
bb:cover to	>LlA6
bb:cover will	JMbK>
bb:cover you	<MCCa
bb:coverage begin	LM?K^
bb:coverage information	LOcF>
bb:credit $	R@GOa
bb:credit card	TH8HW
bb:credit on	9HDKk
bb:credit to	T?3:^
bb:crown court	EN<YP
bb:cs #	BLFIi
bb:cuenta el	UX?DH
bb:current account	G>HL^
bb:current charg	cNON=
bb:current licence	JNeN;
bb:current month	?JDMj
bb:current until	INdH<
bb:cut off	hF;@@
bb:d #	8?a;G
bb:d o	CK0Hk
bb:d'ici au	eM?E<
bb:dagteken :	@GADf
bb:daily until	FK:;g
bb:das geld	WE6FS
bb:das guthaben	@JJLa
bb:data :	IMAJd
bb:date and	EMEHf
bb:date by	iO?F9
bb:date de	>H9@o
bb:date description	<EFKe
bb:date due	zB,U"
bb:date filed	DLDGc
bb:date for	zDW?%
bb:date is	/EN=e
bb:date issu	FMAMh
bb:date limite	mB6E5
bb:date mail	AL?Hf
bb:date of	2DRLb
bb:date on	=G]DG
bb:date prepar	HNAKb
bb:date s	5H]DI
bb:date term	?L<Mh
bb:date time	BMJKe
bb:date transaction	@KKLa
bb:date without	cMIL=
bb:date {x}	dHaK2
bb:dated :	9C:?t
bb:dated as	IMBKc
bb:datum :	CG<Ak
bb:day :	"DO*k
bb:day after	Ka1DS
bb:day at	@M=9m
bb:day before	iK88D
bb:day for	d=Je+
bb:day from	HNEDc
bb:day in	>OEFe
bb:day is	KBc7C
bb:day of	08_0S
bb:day on	<N>aT
bb:day to	eLD]5
bb:day up	YN?BU
bb:day with	9JN5b
bb:day work	IM>Kc
bb:day you	<NUFU
bb:days :	kC@E9
bb:days ahead	aI@@L
bb:days and	7K^SK
bb:days before	Dc6AQ
bb:days by	<JMKe
bb:days from	LK?M[
bb:days of	UGM1S
bb:days so	NM9A[
bb:dc #	cNNH?
bb:dd :	V=AA_
bb:de #	Z8W4C
bb:de $	kI=I9
bb:de cargo	UW>9J
bb:de emisión	>FA@e
bb:de facturación	AMDGe
bb:de la	IEa3M
bb:de nacimiento	EKEBc
bb:de naissance	IMGJa
bb:de nous	KJVY8
bb:de pago	eF=A?
bb:de paiement	aJDIA
bb:de validité	=Hg<=
bb:deadline :	QGE^>
bb:deal on	;K>Lg
bb:deal with	HO?Gd
bb:dear sir	DL=Jd
bb:debit :	6QKIa
bb:debit balance	@DKKb
bb:debit card	X<aL=
bb:debit from	a9KMG
bb:debit of	a;IHK
bb:debit on	aP7;C
bb:debit order	VcBH7
bb:debit so	d<HHF
bb:deduct from	^dBL.
bb:deduction date	dLGJ?
bb:del #	MK9a@
bb:del {x}	KG4_K
bb:delinquent after	gA6H>
bb:delinquent if	gLHG8
bb:deliver by	@LDRX
bb:deliver on	DLBf?
bb:delivery on	DK=Gg
bb:depart date	GOCMb
bb:deposit back	=OJDd
bb:deposit date	:MFNh
bb:deposit of	UK>=R
bb:deposit on	:KFMi
bb:deposit paid	ANOPa
bb:deposit receiv	<LNMf
bb:der betrag	Y^;<@
bb:der rechnungsbetrag	<HGDe
bb:detail about	LOcF>
bb:detail bill	LOENa
bb:detail by	:NZa9
bb:dies on	MCg;;
bb:diesmal am	?XDJN
bb:direct debit	"e7K[
bb:direct deposit	:FLKh
bb:direct pay	bGOO?
bb:disappear on	5?a[?
bb:discharg :	ELBCe
bb:discharg by	gL@B7
bb:discharge :	ENEGd
bb:discharge date	7J?Dk
bb:disregard the	;NLJh
bb:do it	;L:aX
bb:do not	=N=Y]
bb:do on	dL>@?
bb:do so	_JZR)
bb:do the	9LYRQ
bb:dob :	BH;Cn
bb:doc no	<MHMj
bb:done :	aM8DS
bb:done by	HL1aU
bb:done on	5Ei@@
bb:door #	<KDIe
bb:door by	aOB>N
bb:door is	AM7Kj
bb:door on	DJ?Le
bb:dose #	;LE]J
bb:down as	FNaL@
bb:down for	bK5FJ
bb:down on	1DaDP
bb:draft on	@MKNb
bb:draw is	8MHEk
bb:drop in	@NK7k
bb:drop it	OM<ZN
bb:drop off	LGa;L
bb:dt .	eJEA;
bb:du #	:JAIi
bb:du {x}	LES?R
bb:due #	jKJK6
bb:due :	ZVKg(
bb:due after	fKBJ>
bb:due around	BL?8f
bb:due at	bK<9K
bb:due back	3G<l<
bb:due before	;Hi&S
bb:due by	D^a8S
bb:due date	|2"=5
bb:due dt	^DB;H
bb:due for	8BWFW
bb:due in	=C9Oc
bb:due no	EM_:U
bb:due on	Y3"UV
bb:due the	kNJE5
bb:due to	">T5x
bb:e #	DICId
bb:e .	U_L??
bb:e f	ZI9DT
bb:e mail	4EVVV
bb:each month	9^9FV
bb:each to	^LF=J
bb:early bird	=KBGd
bb:early on	:K@Li
bb:ee ee	FIGCd
bb:effect from	;FYDQ
bb:effect on	9H_FK
bb:effective :	FL=Hl
bb:effective date	]G"HV
bb:effective from	HL:Mf
bb:effective {x}	JLvJ'
bb:einlösbar bis	=Fb=H
bb:el día	G?YFR
bb:el importe	Oa=9K
bb:electoral roll	HLD@e
bb:electric meter	LOENa
bb:emisión :	BKFCb
bb:empiezan el	EKAAb
bb:employment :	FMCJd
bb:en la	EH7[P
bb:en ligne	[?AWD
bb:en met	QAVW@
bb:en su	[V;CD
bb:en vigor	=DJ<^
bb:end :	9IJCZ
bb:end date	+Br?3
bb:end of	i>_71
bb:end on	CDa?K
bb:ended on	9F.>t
bb:endet am	3:X5S
bb:endet mit	AG[^5
bb:endet somit	@KiI6
bb:ending at	DNfM;
bb:ending balance	?KIOf
bb:ending on	DMaNB
bb:ends :	BGP:T
bb:ends at	;J[;L
bb:ends on	">a0P
bb:ends when	@IPFX
bb:ends with	ANkK7
bb:entitl to	?N>Me
bb:entre le	;I@VW
bb:entro il	^@O_'
bb:envelope by	_LGT?
bb:erfolgt bis	?NFHa
bb:erlischt am	CFhE7
bb:est valable	GLdE;
bb:estimat delivery	FI=?c
bb:et le	RJ?WK
bb:eur #	aOJHB
bb:even is	BNIHa
bb:even with	DLZ<P
bb:every day	ENELa
bb:exam :	HMDf<
bb:exam is	5IC9k
bb:examination :	IOEHb
bb:example is	JNgH6
bb:example was	MO@L_
bb:exchange rate	>J4Ek
bb:exigible le	dB;GA
bb:exp .	<AOAW
bb:expect it	FMB<_
bb:expect to	.I45w
bb:expens claim	?KMMb
bb:expir #	7H^FF
bb:expir :	WA_7=
bb:expir at	8M_MH
bb:expir end	HNcN=
bb:expir on	">g5I
bb:expiration #	JOaNA
bb:expiration :	AGm=5
bb:expiration date	4Ae>@
bb:expire le	AIN;V
bb:expire on	,;XaA
bb:expiry :	7BH5^
bb:expiry date	6?{>)
bb:expiry of	CLpK0
bb:extraction on	FLEKb
bb:facturación :	AMDGe
bb:factuur #	EKCLb
bb:faire parvenir	cJEA@
bb:fait à	?G88h
bb:fall away	3LaLQ
bb:fall due	tGL5+
bb:fall on	bA-@J
bb:fall to	aOLM@
bb:far as	@NgF9
bb:fare #	TK=LW
bb:february and	<N_HJ
bb:fecha :	:IADl
bb:fecha de	AN9XV
bb:fecha límite	iDFF6
bb:fee due	3I@<j
bb:fee for	>MBCg
bb:fee from	ULF?U
bb:fee letter	>NLNa
bb:fee must	eNGA;
bb:fee period	;MDMj
bb:fees on	aG=HI
bb:fell due	@H:<h
bb:file #	AJEIa
bb:file :	<GHH^
bb:file form	UMC<P
bb:filed :	DLDGc
bb:fill in	AOHf;
bb:fill on	7KKOi
bb:fin le	5=Z6P
bb:final balance	a_GD7
bb:final bill	<MJHb
bb:final date	iKBJ8
bb:final day	C@Y:Q
bb:final instalment	OE<Ha
bb:finanzreport nr	DKDLe
bb:findet am	BHFBd
bb:fine of	gMEC:
bb:finish :	aESFC
bb:finish by	:D'5w
bb:finish on	A=o=8
bb:finish up	<MTET
bb:first aid	?JHFb
bb:first collection	KeJM5
bb:first day	HA+Qa
bb:first instalment	eEON;
bb:first lesson	:FC_V
bb:first match	;KG9i
bb:first of	aY?G=
bb:first on	Hb>GK
bb:first one	fHGA@
bb:first payment	R-<BW
bb:first register	?EEFc
bb:first repayment	^?HDF
bb:first time	NX;HS
bb:first £	O>CNa
bb:fiscal year	INBMa
bb:fixed for	DNAFh
bb:fixed term	EKdH>
bb:fixed until	8KRFS
bb:flat #	=KJDa
bb:flat on	9MFMh
bb:flower rota	FOKc<
bb:flu clinic	HPLg9
bb:fly home	@O8aN
bb:fly on	;L8Ck
bb:follow by	6J>9k
bb:for #	>:ZRS
bb:for $	=LDIj
bb:for :	.HVh;
bb:for all	:a[I?
bb:for an	9NDWb
bb:for another	7LZ?T
bb:for anyone	;KB@k
bb:for beginner	JLC>f
bb:for by	DMB<b
bb:for collection	;BZCa
bb:for delivery	8L=>h
bb:for detail	LOcF>
bb:for fees	dOKL=
bb:for four	ALDBb
bb:for free	?KfX4
bb:for good	dED@C
bb:for his	XNG<U
bb:for it	hZ*)C
bb:for more	BNCEa
bb:for new	?F.Fr
bb:for one	;JOHX
bb:for our	:L_@V
bb:for payment	n<;=8
bb:for period	INFLa
bb:for renewal	6E]:L
bb:for service	?L@Hf
bb:for stay	?L9Gh
bb:for that	aM=DE
bb:for the	VW7:Z
bb:for this	U9H^E
bb:for three	DNcJ@
bb:for two	5IbCL
bb:for until	ANZ4T
bb:for which	ZLZF?
bb:for year	?J;Li
bb:for you	@A_n6
bb:for your	U6]FE
bb:for {x}	aD/QP
bb:for £	I@<:a
bb:force until	DKT@R
bb:force up	<LSBT
bb:forget about	4MIAh
bb:form #	RKB9U
bb:form back	?OMk5
bb:form by	NJ<UL
bb:form of	>JHHg
bb:form to	<MG[M
bb:forward #	FJLIc
bb:four week	PG6XR
bb:frame to	HLfL9
bb:free cancellation	EM=Gd
bb:free delivery	IK7Kj
bb:free entry	5GV9S
bb:free for	BM:?j
bb:free on	EKIGa
bb:free trial	CFaJE
bb:free until	aE6UM
bb:fri {x}	JMIDb
bb:from #	"B"ai
bb:from :	>K6Jr
bb:from last	?NM]E
bb:from monday	9KBFk
bb:from sunday	:KFEh
bb:from the	/TDa]
bb:from us	PGO2V
bb:from you	~:7U"
bb:from your	v]03(
bb:from {x}	CBlL;
bb:fuel payment	5MFFk
bb:full amount	gMFH;
bb:full by	eLBC@
bb:full payment	iJCL8
bb:fund by	WL97V
bb:further to	=J>Eg
bb:fällig :	3FaX7
bb:fällig am	Z8"_@
bb:fällig zum	HGD?]
bb:für den	=YFER
bb:für die	.FSSU
bb:für sie	=JDDb
bb:g #	=HWFQ
bb:garden waste	;;<>m
bb:gas used	HN9Nf
bb:gate on	>M>Ej
bb:gave on	GODHd
bb:gave you	YJ[C?
bb:gave your	=N]HN
bb:geb .	FK@Ge
bb:geboren am	EI?Gg
bb:geldig tot	>BU?Q
bb:get it	UK.OV
bb:get the	^KY;@
bb:get to	UOGU<
bb:get your	HK=bD
bb:get £	mNJA5
bb:gibt es	?L:<h
bb:gift card	8D:Cn
bb:gilt bis	8GT9Y
bb:give it	OO;YW
bb:give you	hJL6D
bb:given :	EN>Bg
bb:given to	cMIB?
bb:given until	aOFMB
bb:go back	/H67v
bb:go by	WNJ?U
bb:go into	GCKNa
bb:go off	gB;L=
bb:go on	[?I:M
bb:go out	JaO8O
bb:go to	TC3RT
bb:go up	79@Go
bb:goes back	9L@Bi
bb:goes from	TK=KZ
bb:goes on	.IU;[
bb:goes out	a8,GL
bb:goes up	2J?Hn
bb:going to	S>SCP
bb:gone on	@KUCT
bb:good after	;KhG?
bb:good for	5JeCG
bb:good on	cEM@@
bb:good through	7D[AK
bb:good till	@NKG[
bb:good to	8JK>a
bb:good until	*GS6Y
bb:good up	<K^DI
bb:goodbye on	6G]BN
bb:got it	aNF?F
bb:got your	/@@Bq
bb:grace period	eHH@3
bb:grant on	JJ=Lf
bb:grant to	aM_L9
bb:grant up	@NXJM
bb:grateful for	bMKE?
bb:grateful to	dOKF@
bb:green on	>NWBU
bb:ground rent	eHAI@
bb:guarantee on	>FnG3
bb:gültig ab	EK4Hl
bb:gültig bis	6DZ0R
bb:h #	[K>AP
bb:had been	HO:Lg
bb:had the	4HDIm
bb:had your	SE8=^
bb:half $	qHMJ1
bb:half price	/G6Ao
bb:half term	IK69c
bb:half was	=OOLc
bb:half year	aI9DE
bb:hall for	9NICg
bb:hall on	<M@XV
bb:hand by	VLWZ9
bb:hand in	EK^b6
bb:hand it	GK@:e
bb:hand on	aK><M
bb:hand out	RG8>_
bb:hand over	VD7=a
bb:hand the	aJ[M/
bb:has been	[E9SP
bb:has not	MNB@[
bb:has promis	6NGCh
bb:has until	(K.Z_
bb:hasta el	;:QVQ
bb:have been	=IMCa
bb:have effect	GMfH:
bb:have it	EF?Jc
bb:have left	9Mk88
bb:have not	VM[=?
bb:have paid	8K=Jl
bb:have the	6@JDh
bb:have this	iOG==
bb:have to	VFGa?
bb:have until	uJ@15
bb:have you	;OVEP
bb:have your	eEaV#
bb:haven't had	YI>9^
bb:health form	BMHf5
bb:hear from	RG/aJ
bb:hear on	ILE>a
bb:heard from	<OaCE
bb:heat in	@K<Ce
bb:held at	7IBDn
bb:held on	9LFEn
bb:held till	ANHNa
bb:held until	dL5CE
bb:here by	tK:5/
bb:het bedrag	dA<4D
bb:het openstaande	SIF?U
bb:hiermit bestätigen	KL@Jc
bb:him by	=GCQa
bb:hire :	WM:FQ
bb:hire date	>KaKD
bb:hire of	?MgC<
bb:hire £	lJKK4
bb:history :	IKBGb
bb:hold for	>LfD=
bb:hold good	9M8Aj
bb:hold it	aK;OL
bb:hold on	BIX9W
bb:hold until	3IW4Y
bb:hold with	FMeH;
bb:holder's signature	EFeB:
bb:holiday year	HN@Nb
bb:home on	_J2[A
bb:hope to	XM?7T
bb:house on	ANaDG
bb:höhe von	aHDIC
bb:i do	fMFE:
bb:i e	VaUA2
bb:i have	hLI?A
bb:i will	VF6GS
bb:i'd like	aNES>
bb:id no	KNDLa
bb:if it	YK(GT
bb:if it's	dNFI=
bb:if paid	_D:=G
bb:if the	YLUS?
bb:if we	XF^],
bb:if you	2CD;t
bb:if you'd	TLDa6
bb:if your	8NAHc
bb:if £	WK9<U
bb:ignore the	0LEDo
bb:ihr personalauswei	IK_F@
bb:ihr vertrag	FI@Eb
bb:ihre kündigung	;K]BN
bb:ihre reiseversicherung	BJhF5
bb:ihre zahlung	YG:@Q
bb:in #	eKa@6
bb:in :	AMGDe
bb:in a	^L=6V
bb:in advance	hI?E=
bb:in and	YNCY;
bb:in any	3K>Il
bb:in at	OK>cB
bb:in before	[MG[9
bb:in book	JOEKa
bb:in by	qE"[-
bb:in der	ANCGb
bb:in for	WJ;+^
bb:in force	0C^-P
bb:in from	EOFg:
bb:in full	SD0<a
bb:in my	BMaT9
bb:in office	IOD=g
bb:in on	T?*+a
bb:in one	iI>D;
bb:in order	DJc>?
bb:in our	iJ<;B
bb:in store	COLCa
bb:in the	SB7fJ
bb:in this	=M>Ge
bb:in three	3NENo
bb:in use	GN<Be
bb:in writ	.J]b)
bb:in your	"7ZVh
bb:in £	?LMOd
bb:inc .	EIDDc
bb:includ in	S?>GV
bb:information as	EI?Lc
bb:information on	VZEI>
bb:information section	LOcF>
bb:inspection :	KNCJb
bb:inspection due	AKbM6
bb:inspection on	IN?Ce
bb:inspection sticker	MMgN8
bb:install on	NO@Na
bb:installment $	hIFL:
bb:instalment #	_7C@F
bb:instalment :	U=MOQ
bb:instalment of	aBAHC
bb:instalment on	6^>JW
bb:instalment will	1[EE[
bb:instead of	EK3Di
bb:insurance :	@LgD<
bb:insurance for	MObN>
bb:insurance you	BLgJ<
bb:insurer must	6N:;m
bb:interest certificate	JN6Ki
bb:interest free	?JmI4
bb:interest from	eKJL<
bb:interest on	4GRKd
bb:interest paid	<L>Mk
bb:interest rate	6HSLX
bb:interest was	=LJMf
bb:international sdn	IJGGa
bb:into a	aMNH>
bb:into the	VJ5EU
bb:into your	&3BA~
bb:inv #	8LFKl
bb:invoice #	4FD=s
bb:invoice :	TM?MX
bb:invoice date	IB8Da
bb:invoice number	aNIN@
bb:is #	VL<AP
bb:is accept	=Ng9>
bb:is asked	uK@G)
bb:is at	<MFaG
bb:is available	aOaK4
bb:is back	DOKGb
bb:is being	6IC?g
bb:is book	,E@Mh
bb:is by	RH+d=
bb:is clear	kL@C7
bb:is clos	'E/.z
bb:is coming	BIV>[
bb:is dated	6KdIH
bb:is done	<IaCG
bb:is effective	8IAFi
bb:is expect	FG?L_
bb:is expir	ANeN=
bb:is fixed	FOGJa
bb:is free	;C:?m
bb:is from	>MZJN
bb:is going	>MNL[
bb:is good	5Gf:@
bb:is grant	;LeI>
bb:is guarante	@MeC;
bb:is held	fJ8?B
bb:is in	ADK)c
bb:is left	eLVG3
bb:is made	VI;G[
bb:is need	TD)[U
bb:is no	?KOFW
bb:is not	4@L@e
bb:is now	_H3[H
bb:is on	0U"Xj
bb:is only	=JX9P
bb:is op	7F6bZ
bb:is open	VL>[H
bb:is over	"Z^4P
bb:is owed	gIFG:
bb:is paid	iIZA1
bb:is payable	bA4>J
bb:is plann	[E@FQ
bb:is receiv	GI>J^
bb:is register	KOeG<
bb:is requir	=CSB^
bb:is shut	:N5@l
bb:is spent	^FWF6
bb:is still	RL@HV
bb:is terminat	GNcL>
bb:is the	=LaIQ
bb:is to	uE7-6
bb:is under	?LaCE
bb:is until	YOf@4
bb:is up	1:t/;
bb:is valid	.IR=X
bb:is want	eLDI?
bb:is with	SMM9X
bb:is your	CEo5>
bb:isn't here	aOGCC
bb:isn't with	IM>WU
bb:issu :	CJ>Em
bb:issu by	;FV;U
bb:issu on	FK+Js
bb:issue :	=KKHa
bb:issue date	+GCGp
bb:issue of	=JUEQ
bb:ist am	_>'3U
bb:ist bis	ALY]9
bb:ist fällig	aL^9:
bb:it :	_N[H7
bb:it again	8_EAS
bb:it arriv	fNDI9
bb:it at	YN^:A
bb:it by	T71RW
bb:it can	6Mn9>
bb:it come	DNcGA
bb:it could	gMA?;
bb:it ends	CKkJ4
bb:it expir	INcI>
bb:it finish	HL6Kj
bb:it from	U;/3_
bb:it has	ZOa;8
bb:it in	]FUH>
bb:it into	>KIT[
bb:it is	cA^O2
bb:it isn't	PN8SR
bb:it must	aN7AL
bb:it no	^M8Q?
bb:it off	cIXW)
bb:it open	>NUDY
bb:it out	QK8XQ
bb:it reach	lOF8;
bb:it replac	BLCHb
bb:it runs	:LhI;
bb:it should	PL=;a
bb:it so	eOHN6
bb:it stop	0JaHQ
bb:it to	N<GaI
bb:it until	NH?iA
bb:it up	kHG?:
bb:it was	7ML@i
bb:it we'll	eCEJ=
bb:it will	*<N9d
bb:it'll be	"a4Xa
bb:it's gone	>ILC^
bb:it's good	?N;Jg
bb:its close	@IK?Z
bb:its door	9L>Im
bb:its end	DMfK>
bb:its final	;M>Kh
bb:its natural	FOeF<
bb:its term	BNeN<
bb:its way	BKHMc
bb:join :	KLHMa
bb:join fee	AOGHa
bb:judg on	GMGEb
bb:junta del	CMFJb
bb:jury service	@LZHJ
bb:just after	PM@FR
bb:k #	KO>Nc
bb:kaution von	dMEK=
bb:keep it	SJa[.
bb:keep the	^JZ;E
bb:keep your	rK5;.
bb:kept until	4K<X^
bb:keys on	LKeA8
bb:kindly pay	jMKG8
bb:kindly remit	aNEDB
bb:kl #	CN@Hg
bb:know by	*JWi6
bb:ksh #	cD:7F
bb:kundennummer #	DI@Ib
bb:kwh on	CKBKc
bb:können sie	8JcW3
bb:kündigung vom	KK;Je
bb:l #	HM?Li
bb:la calle	ANeI=
bb:la comunidad	XLB@P
bb:la cuenta	ZMF>M
bb:la devolución	3KA9o
bb:la junta	CMFJb
bb:la période	DNHNa
bb:lady day	UL:DT
bb:land in	BOLNa
bb:laps if	PK[@I
bb:laps on	.>Y:U
bb:lapse on	=GWEO
bb:las clas	DJ8Ch
bb:last #	GL?B]
bb:last date	tEPC*
bb:last day	U7bN<
bb:last done	@J>Cj
bb:last instalment	1BAGr
bb:last look	GNBKa
bb:last on	[=ALJ
bb:last pay	;LJMe
bb:last payment	(;>Jx
bb:last premium	^L:IF
bb:last servic	EG;Hb
bb:last service	<JHHa
bb:last test	GK9Ii
bb:last until	-Fk9>
bb:last updat	BH;Kd
bb:last used	EM9Kf
bb:last year	^LB[<
bb:late fee	7IEGl
bb:late on	SJ?@X
bb:later than	Y@KWB
bb:latest by	UMBa2
bb:lbs #	HMHLa
bb:le {x}	RI_Y;
bb:lease expir	MOcO=
bb:lease is	2aKEL
bb:lease on	AI@]U
bb:lease term	;IHKa
bb:least #	4M^=b
bb:leav on	5KBJk
bb:leav the	*G_=Z
bb:leav us	5J7:o
bb:leav your	~:4A*
bb:leave begin	ILDLa
bb:leave canada	OHb?9
bb:leave it	oJ@=3
bb:leave to	<KaCR
bb:leave your	Tc?E=
bb:left the	:Mf;A
bb:left your	4F>Nn
bb:lesson on	bKCHC
bb:let me	>M=i:
bb:let the	SL=c>
bb:let us	YJbD.
bb:let you	2Ja1Z
bb:lets you	HOhM8
bb:letter of	5K?Hs
bb:letzte frist	dEAF=
bb:level #	CJ;?o
bb:library card	NNeM<
bb:licence for	7HNGX
bb:licence is	JNcM=
bb:licence to	@MmF3
bb:lieu le	=G;TX
bb:like to	aNFX@
bb:limite de	]GVB?
bb:line rental	<HTET
bb:list for	;J9YW
bb:live until	DNBIa
bb:loan was	DM>Kf
bb:lock in	=N]@N
bb:lodg at	ZJZ67
bb:lodg by	IM?h1
bb:lodg with	IH;Ra
bb:long as	bNFB=
bb:longer be	=KTDQ
bb:look again	@IJaN
bb:look at	)F6^j
bb:look for	RJB<Z
bb:look forward	KNFaD
bb:look out	KD<8a
bb:loopt af	BFaEC
bb:loopt tot	?FX7N
bb:lot #	:I@Jl
bb:lovely you're	JOJf;
bb:lump :	?OFOb
bb:lyon le	FHBEa
bb:läuft am	:@W=O
bb:m .	HCa:F
bb:made by	GKHbF
bb:made on	NCN<W
bb:mail by	7J:Oe
bb:mail date	JOEGb
bb:mail it	aL?NG
bb:make a	SM@@a
bb:make payment	bLJF@
bb:make sure	aNKH?
bb:make your	HL<XX
bb:manufacturer's guarantee	MN?Lb
bb:match on	8N?Kl
bb:maternity pay	;KCKg
bb:matur on	5H]@L
bb:maturity date	+BbBG
bb:may we	bNKDA
bb:mckinnon corporation	BECDa
bb:me before	bNF:E
bb:me by	nJMG3
bb:me have	IOJa:
bb:me know	?M@aJ
bb:me on	=LG?g
bb:me your	SL@b6
bb:meet :	>MI7l
bb:meet itself	EMHKa
bb:meet on	bJF?D
bb:membership expir	JMcL;
bb:merci de	KMDe9
bb:met by	OJ<@a
bb:meter detail	LOENa
bb:meter read	<FC8r
bb:mid term	JNBHa
bb:midnight of	JOfL:
bb:midnight on	OD]?G
bb:minimum term	;JpK1
bb:minut of	<IBCj
bb:mise en	>I>?j
bb:mit dem	?K^HJ
bb:mit der	:aD_E
bb:moet uiterlijk	[F9Z9
bb:monday {x}	?OKEg
bb:money by	cH23K
bb:money in	mMG<4
bb:money is	bL@BE
bb:money on	cI??@
bb:money should	8NZ<Z
bb:month :	1HUJa
bb:month and	@LnI2
bb:month commenc	7GVJT
bb:month end	bH3CP
bb:month ending	@F]IG
bb:month of	BN@Ic
bb:month so	8NaFO
bb:month start	gLDI9
bb:month this	LNAOa
bb:month to	:K;Hj
bb:month until	8<O>c
bb:month will	:BHOh
bb:morn of	WJB@O
bb:mot runs	IMjK5
bb:move in	YK@9S
bb:move out	>HS5X
bb:move to	UK;1b
bb:moved in	FOCHd
bb:moved out	CMX?T
bb:moved to	@G<_P
bb:muss bis	aMVI;
bb:must arrive	OM>g3
bb:must be	^?^V/
bb:must come	TNO^8
bb:must decide	=L@;f
bb:must end	<J=Dd
bb:must get	mMH=3
bb:must go	>K:Va
bb:must have	SKfL%
bb:must leave	=Jd??
bb:must not	@LQIT
bb:must reach	RH/ZG
bb:must receive	hNIE:
bb:must refund	YMA>M
bb:must tell	DOeCG
bb:my account	VKa:4
bb:n #	7GI@_
bb:nacimiento :	GKECa
bb:name :	;J=>p
bb:name for	JOEa=
bb:name on	_OB_:
bb:national insurance	CNCLc
bb:nd half	pHMH0
bb:nd installment	>KMNc
bb:nd payment	HbNN<
bb:need before	AIV2X
bb:need by	H?^[%
bb:need it	hNG=<
bb:need not	)L<Ew
bb:need the	iMaG.
bb:net pay	>NLOc
bb:new amount	8HJNk
bb:new card	>E<@i
bb:new deal	BMbI?
bb:new lease	EF;Kf
bb:new one	RH?C^
bb:new policy	NNfN:
bb:new price	K_a=4
bb:new rate	BF;Lj
bb:new tariff	EI<If
bb:new year	FN0aJ
bb:next :	a=-a@
bb:next bill	H@S<W
bb:next check	,?g1U
bb:next clean	>JHBa
bb:next draw	INHEa
bb:next due	4I8aX
bb:next inspection	3AaPD
bb:next meet	,D=ZV
bb:next meter	AKI@h
bb:next on	[[AI:
bb:next payment	W2<<R
bb:next read	JN@Be
bb:next schedul	>BACj
bb:next service	7@YWD
bb:next statement	=<GBk
bb:next test	:Fp-7
bb:next £	bEJJA
bb:nicht bis	]Ea:4
bb:night :	YJA[?
bb:night of	<L;Ak
bb:no .	6FH?l
bb:no :	FMDGe
bb:no good	@LZZD
bb:no join	AOGHa
bb:no later	XAMX>
bb:no lesson	=OIId
bb:no longer	;HhB>
bb:no payment	4B<Gk
bb:noch bis	*CQHW
bb:nominat account	;JJLg
bb:nomination for	;J?i6
bb:noon on	aCT]3
bb:not after	jIFH7
bb:not be	3Ce4T
bb:not been	aLADI
bb:not have	GN>Ac
bb:not paid	~L7A"
bb:not taken	?Ma>E
bb:noth is	2H4>p
bb:noth to	2LGJo
bb:noth until	BNHMa
bb:notic that	LNdH<
bb:notice :	9AObJ
bb:notice date	?K6Hr
bb:notice on	>NbDE
bb:notice to	8N^:[
bb:now on	@MIMa
bb:nr .	<G^HL
bb:number #	ZGV;F
bb:number :	'H6?{
bb:number and	8M9aa
bb:number on	KLF:a
bb:nur noch	=JX=R
bb:ny #	fGNL;
bb:née le	FICFa
bb:o #	@M>Hi
bb:o b	DK1Hk
bb:och med	>GTCS
bb:of #	[a=6H
bb:of $	W3SAL
bb:of account	@G?Hd
bb:of any	HOBaA
bb:of assessment	ELDKe
bb:of birth	FKAHl
bb:of busines	TEQ>O
bb:of charge	>GKaO
bb:of contract	GLjI6
bb:of cover	>KTGR
bb:of date	ELjL6
bb:of discharge	BMFKa
bb:of each	5f7FM
bb:of employment	GMDKb
bb:of examination	FNDGe
bb:of expiry	8CyB*
bb:of grace	mF>C1
bb:of hire	GNCKb
bb:of issue	VF?EU
bb:of it	TLUX:
bb:of loss	GMELa
bb:of membership	8HH;a
bb:of notice	MOBLb
bb:of one	>NDOg
bb:of our	7K8_V
bb:of registration	?M:Mk
bb:of rs	ZI@DL
bb:of service	=KPCV
bb:of ten	BJILc
bb:of term	_N[L:
bb:of the	;;YUT
bb:of these	WAaM;
bb:of this	KEW<P
bb:of travel	=KaHH
bb:of use	JOaKA
bb:of vest	IPFNa
bb:of which	>JgJ:
bb:of work	DL4Lo
bb:of your	^WPU7
bb:of {x}	UIR?N
bb:of £	GO6@a
bb:of €	AIADd
bb:off a	@M<If
bb:off by	PM@YK
bb:off for	aL;DK
bb:off from	>K4Hn
bb:off in	>L^?L
bb:off on	K;j-A
bb:off the	4@fWB
bb:off to	LM:9^
bb:off your	jaFD.
bb:offer ends	LM:Jc
bb:offer of	IN;Jf
bb:offer valid	LN?Ka
bb:office :	WKC=W
bb:office by	EJYj2
bb:office clos	[J;0T
bb:office is	aL39^
bb:office not	aO@X8
bb:office of	:G?:i
bb:office on	.LFBt
bb:office until	]LZ/C
bb:officer by	FNHb;
bb:ohne abzug	dICE=
bb:old one	JM;Me
bb:old passport	LN@Ma
bb:on #	:MEFk
bb:on :	0<M"k
bb:on account	c<FLB
bb:on all	EK;Ch
bb:on anyth	aM=BD
bb:on as	aN5CW
bb:on friday	fKS6>
bb:on from	?MBKj
bb:on it	ZM]2D
bb:on its	CKJNa
bb:on loan	=KCaG
bb:on monday	UG,RT
bb:on new	?J<Fh
bb:on order	FMJAb
bb:on our	RIW9I
bb:on sale	=I:Bj
bb:on sat	KJ:bE
bb:on saturday	JCEl;
bb:on sunday	aE@^>
bb:on the	U-YVC
bb:on their	WJ?>Q
bb:on this	3I]>U
bb:on thur	=NHFi
bb:on thursday	IF/kA
bb:on till	6LX6T
bb:on to	3JUWL
bb:on tuesday	PF4XQ
bb:on until	4LKA_
bb:on wednesday	HH4o=
bb:on your	6VpO;
bb:on {x}	Y79VW
bb:once more	COQd8
bb:one and	ALIEb
bb:one by	UM?GX
bb:one go	fI=A?
bb:one in	<M^AM
bb:one on	Pa?GJ
bb:one year	<KUES
bb:online before	cLFW7
bb:online by	]F;QF
bb:online from	BMI=j
bb:only if	QO[a5
bb:only until	:Id>G
bb:only up	=NO?W
bb:op on	@NDIg
bb:op zaterdag	@HD=g
bb:open :	UL?HZ
bb:open again	FNKEc
bb:open balance	1HHHs
bb:open date	CMHGf
bb:open for	.IK9m
bb:open from	PJ2]L
bb:open hour	MOHBb
bb:open late	7NGFj
bb:open on	+I7(~
bb:open the	AKkH4
bb:open to	dMAA@
bb:open until	aI7ZC
bb:open {x}	=MCbF
bb:openstaande bedrag	SIF?U
bb:or about	:J?=p
bb:or after	3G3Fv
bb:or before	f@PP5
bb:or by	_LA6O
bb:or just	PM@FR
bb:or on	WN^J;
bb:or this	CNJ>b
bb:or transfer	iIF@:
bb:ord #	HMJKa
bb:order :	9GZKY
bb:order before	8I:>m
bb:order by	8FJJd
bb:order date	3a@JF
bb:order for	HNJ<b
bb:order of	@NJIe
bb:order plac	>FBS[
bb:order until	CIa>G
bb:order your	@LCCd
bb:other driver's	UM><Z
bb:other half	fNLC:
bb:other party	;MEaP
bb:our #	<OcLB
bb:our account	kKCG7
bb:our client	dJ?E?
bb:our engineer	HONaB
bb:our invoice	aNLM?
bb:our new	JNCLa
bb:our office	=LaKS
bb:our reminder	ANJHa
bb:our showroom	HO;Lc
bb:our warehouse	GOIKa
bb:our £	[B@MK
bb:out :	BHn=4
bb:out at	/KSGf
bb:out by	%WXRY
bb:out for	N@54a
bb:out in	>M:^[
bb:out of	NYCm:
bb:out on	U9U2N
bb:out to	7JT>a
bb:out {x}	WL5IX
bb:outside your	@LW<Q
bb:over #	6M]?W
bb:over at	;J]DQ
bb:over on	*,[6Y
bb:over the	OHD?^
bb:over to	ZMB=P
bb:owe the	^K@CH
bb:owes you	3K;?n
bb:p #	4GAaQ
bb:p a	ZM:LQ
bb:paga hasta	dK@A>
bb:page #	L>0KY
bb:pago :	YG=@O
bb:paid $	9LMOg
bb:paid :	CLIMc
bb:paid at	mNDB6
bb:paid back	aNDFF
bb:paid before	mLI?6
bb:paid by	Z>"2Y
bb:paid for	MHd@B
bb:paid on	SA*@a
bb:paid out	1K4Hs
bb:paid the	1KAJj
bb:paid to	3ET=]
bb:paid until	gLTG/
bb:paid up	VLu>%
bb:paid with	/J=Iw
bb:paid within	rMDB/
bb:paid you	NJ:>[
bb:paid £	=LCNf
bb:paid €	?NMNc
bb:paint :	_K?AN
bb:para el	/K=As
bb:parent even	7I<.w
bb:parish hall	EMIAe
bb:park permit	HMaJB
bb:part #	EJ:Ee
bb:part and	;LQGY
bb:part £	dKMO<
bb:parte il	=LEId
bb:partir del	ALABg
bb:party on	_F@DJ
bb:pass is	DLjI6
bb:passport expir	FJ>:e
bb:past due	dKBJ@
bb:patient :	AJDIe
bb:pay #	^IQ>E
bb:pay $	kJLM7
bb:pay and	lLID8
bb:pay at	mMJ>5
bb:pay before	ZB56P
bb:pay by	~A9)*
bb:pay date	*A>Lx
bb:pay for	YKb;=
bb:pay in	bLFG@
bb:pay increase	;LJMe
bb:pay it	U:C5a
bb:pay no	hNKH9
bb:pay noth	7MCKk
bb:pay of	@bFMI
bb:pay on	aZJ?A
bb:pay online	tKB:-
bb:pay out	/FDJq
bb:pay period	0G4Lz
bb:pay the	e@4/H
bb:pay until	5L]G]
bb:pay up	hNAL6
bb:pay within	eNNK;
bb:pay without	cLFG<
bb:pay you	"GCA~
bb:pay your	_=99L
bb:pay £	nDEI5
bb:payable by	]B98M
bb:payable on	aC5@H
bb:payable to	"G78~
bb:payable with	DDACb
bb:payer pour	dJGI;
bb:paying the	^G<9H
bb:payment #	S6DDS
bb:payment $	5lNO:
bb:payment :	b[?@;
bb:payment and	LOcF>
bb:payment by	tD@72
bb:payment date	/;FLs
bb:payment due	J)7(c
bb:payment is	7_-;k
bb:payment must	fIC2K
bb:payment of	3T75l
bb:payment on	CY:ET
bb:payment plan	Z@4BN
bb:payment receiv	(BLMz
bb:payment to	9JA:k
bb:payment £	aWIN@
bb:pays by	aKB@I
bb:pays the	3KADl
bb:penalty by	eNLD;
bb:pencill in	BOJ;g
bb:pension on	8[CIR
bb:per person	ENLKa
bb:period :	;FN?a
bb:period beginn	FI<Ig
bb:period cover	@MKLZ
bb:period end	;M?Nf
bb:period ending	D9JD]
bb:period from	IMeL>
bb:period is	DKfL=
bb:period of	aF_E;
bb:period {x}	2G^HN
bb:periode :	IM<Kh
bb:periodo :	=L>Bs
bb:periodo de	AMDGe
bb:permanent resident	LN@La
bb:permit for	GKeG=
bb:phone by	SNG>[
bb:phone call	GOFGb
bb:phone line	?LH@^
bb:phone on	ENGJb
bb:photo of	=N;k7
bb:photograph at	>NEi:
bb:piano lesson	]J;>L
bb:pick up	;_'^U
bb:plac on	=NE;j
bb:place at	FLBGa
bb:place on	2H>Er
bb:plan :	@^aDF
bb:plan by	]M;]<
bb:plan end	EIhJ8
bb:plan ends	KKhI8
bb:plan for	FJfa3
bb:plan is	8LbLG
bb:plan of	aNFOB
bb:plann for	Dc4(T
bb:please by	GLdB1
bb:please collect	BNHa@
bb:please do	cM?F=
bb:please let	TNCV8
bb:please pay	~FF;%
bb:please remit	kKFB<
bb:please send	aG>MC
bb:please sign	?MFWP
bb:please tell	?NFfA
bb:please transfer	eNC??
bb:plot #	DFQ?Y
bb:pls pay	gNMM;
bb:plus tard	U?MPK
bb:po box	=BQAZ
bb:policy effective	AL0Kt
bb:policy expir	OOcL>
bb:policy inception	AF:Bg
bb:policy number	NO9Ji
bb:policy period	@EpB6
bb:poll day	BJD>c
bb:pop round	?NG[L
bb:pos :	DNEJd
bb:post by	RK<:X
bb:post dated	lNMM4
bb:post it	<OFg=
bb:post on	DK@Eh
bb:post the	WOG7]
bb:post to	AMDDf
bb:postmark by	gMGD:
bb:pour le	Y?5a9
bb:premis on	8Kf>C
bb:premium of	hKAJ8
bb:prend fin	>DZ>K
bb:prepaid card	>HFGd
bb:prepar :	FLEHa
bb:present cover	HNeO<
bb:previou balance	=FONe
bb:pric valid	MM;Md
bb:price for	EKAKa
bb:price good	FM;Me
bb:price held	;LCLd
bb:price is	_]EB>
bb:price until	5ISD]
bb:print :	ILA<g
bb:print date	:LEFh
bb:print on	bKEF@
bb:print time	HMLEa
bb:prior read	cNON=
bb:prior to	ENGLa
bb:pro is	@JVLP
bb:prochain relevé	;@B<h
bb:produc on	CLHNb
bb:promis for	^H@?K
bb:promis to	7N@Bj
bb:promoción válida	CK>Gc
bb:proof of	9K:l6
bb:protect you	ENeI<
bb:protection is	@OYLN
bb:provid the	bNKN>
bb:prélevé le	8jDJ8
bb:prélèvement le	O<?GZ
bb:prélèvement à	XaDI:
bb:public on	BNGHb
bb:purchase date	:F;Kk
bb:put it	[NE?Q
bb:période du	BL:Mm
bb:quarter to	ZF>?Q
bb:r #	cI&0L
bb:rabi #	>J4aF
bb:ran out	CK;Jf
bb:rata entro	bLFG?
bb:rate #	dGJJ?
bb:rate of	;KSJX
bb:rate on	9FiH;
bb:rate shown	>L:Ig
bb:re :	;L?>m
bb:reach the	PIIb=
bb:reach us	dE.W8
bb:reach you	&I-3~
bb:reach your	.9ECu
bb:read by	AOAg=
bb:read date	DMFMb
bb:read on	:HBBm
bb:read period	NO>Mc
bb:read your	ILAGd
bb:ready by	?H7;i
bb:ready for	=BHcH
bb:ready from	IMFMa
bb:ready on	aKKHD
bb:receipt #	EJIAc
bb:receipt :	FKFAd
bb:receipt date	GNILa
bb:receiv $	<LOOd
bb:receiv :	ANKJe
bb:receiv by	eI3d%
bb:receiv from	<NLLf
bb:receiv on	:KGLl
bb:receiv thank	aNOO?
bb:receiv £	?JOOc
bb:receive it	cNFBB
bb:receive the	@KFKd
bb:rechnungsdatum :	@DCCc
bb:record date	5KAHm
bb:record up	KN@Ka
bb:redeem by	9I8=k
bb:ref :	<I:Ep
bb:refer to	IOCMa
bb:reflect in	dOLI<
bb:refund to	6KBJl
bb:register by	>NAm4
bb:register on	HL>Cf
bb:register through	LOeH<
bb:registration as	GMeL;
bb:registration expir	?MWLM
bb:releas on	HG>G]
bb:relevé de	=DA>d
bb:remain in	INbL?
bb:remit by	eIDB;
bb:ren #	>HWEO
bb:rendez vous	9LG?g
bb:renew automatically	BJ8Mk
bb:renew before	>JKE^
bb:renew by	4Hk0D
bb:renew on	[C<Da
bb:renew so	<JRKV
bb:renew your	<KNCa
bb:renewal date	=IiG9
bb:renewal notice	MK0Jn
bb:renewal on	5Fa<M
bb:rent $	aLNN@
bb:rent for	9KEEh
bb:rent is	Pa;BK
bb:rent to	cNWD9
bb:reopen on	@MBCh
bb:repay your	aNCEC
bb:replac the	@J:Fg
bb:reply by	:G;Jc
bb:reply to	3I:?h
bb:report :	DMZV@
bb:report date	IOGJa
bb:report on	<K>Al
bb:report period	NO@Mb
bb:report to	?H:aU
bb:request on	LOH=i
bb:requir by	UEe71
bb:requir to	:KX5]
bb:resident park	BMY=R
bb:resolv on	=NHLe
bb:rest by	ZNK@M
bb:rest on	1JWDX
bb:retir on	DK?Hd
bb:return :	9F>PZ
bb:return by	ELCf<
bb:return for	;L8X_
bb:return is	<OGZP
bb:return on	@KC_E
bb:return or	CNJ>b
bb:return submitt	IMJDa
bb:return the	=MHZN
bb:return to	1K9hL
bb:review your	FJ=Id
bb:ridgefield washington	=LeK<
bb:right to	8JFaN
bb:rijbewij is	HIgD3
bb:ring us	8N@k6
bb:road clos	DM;Ff
bb:road is	@MHD]
bb:road tax	LKi;9
bb:roll :	@JBaJ
bb:roof on	:LF=j
bb:room #	9LBGh
bb:room from	CO@<j
bb:round on	LH=TT
bb:row f	aK@@L
bb:royalty statement	?LFEe
bb:rs #	S9>1[
bb:rs .	nE:Y0
bb:rt #	BHBGg
bb:run of	7LIKi
bb:run out	ZIh>,
bb:runs from	:HBGh
bb:runs on	]J4FU
bb:runs out	H<y=,
bb:runs to	,@P1[
bb:runs until	5DC2d
bb:runs up	?NFGa
bb:régler avant	aF;<I
bb:s $	eG7F@
bb:s :	8IZEM
bb:safe deposit	:LcCE
bb:safety certificate	LOcL<
bb:sail on	:K?Bi
bb:salary on	PY:GN
bb:sale of	GM?Mb
bb:salt road	CNIEd
bb:same day	JOU_9
bb:sans règlement	gIEJ8
bb:sat {x}	DM>>j
bb:saved card	7aFIU
bb:saving account	UW=HI
bb:saving on	@IFFf
bb:saw you	HO?Kc
bb:say so	:KCi?
bb:scadenza :	Z<P>G
bb:scaffold goes	BN@Kc
bb:schedul for	MU>?U
bb:schedul read	@FDHf
bb:school by	=O=gB
bb:school clos	DNCEb
bb:school office	eOFM5
bb:scrutineer by	CODaA
bb:sdn bhd	IJGGa
bb:se cargará	WW=DF
bb:season on	6KM?]
bb:season open	;K@@i
bb:seawell limit	BEBFa
bb:second on	cMLM=
bb:second payment	jIMM5
bb:secretary by	NOFa:
bb:section #	IL>Lb
bb:section for	LOcF>
bb:see it	LL?D]
bb:see you	=GE3j
bb:seen on	CMHKa
bb:seit dem	EL>He
bb:send a	KL[[4
bb:send back	?NCg9
bb:send by	KJ47a
bb:send in	aNAY@
bb:send me	SL@b6
bb:send the	^MA]5
bb:send this	MJJ@Z
bb:send us	TI<b+
bb:send you	6MJKi
bb:send your	8F>>k
bb:sent by	:LIFf
bb:sent out	LMCKa
bb:sent to	XJ?TK
bb:sera fermée	GDDJa
bb:sera prélevé	@hEH5
bb:sera versé	?GGLa
bb:serv by	GN@=h
bb:server #	CMLNa
bb:service :	:IT:T
bb:service charge	SC6Hb
bb:service date	*Da=I
bb:service due	6EfN=
bb:service from	GN:Mj
bb:service period	GL9Li
bb:service will	HL8Lg
bb:será el	7IR?X
bb:session #	A>:f>
bb:set for	aHDEC
bb:set up	]=6;Z
bb:settl at	cM=@E
bb:settl before	gMHD9
bb:settl by	mL>?5
bb:settle by	_H=<H
bb:settle up	gN?B=
bb:settle your	gLDH9
bb:settlement date	eFDL<
bb:shall be	;VP6_
bb:shall commence	BKBMd
bb:share of	FMC?^
bb:sheet #	5IGHm
bb:shop by	XIdC,
bb:shop for	bNABB
bb:shop until	:NDCc
bb:should arrive	NE<9]
bb:should come	[N>CY
bb:should have	6M?:n
bb:should reach	2J9^a
bb:should see	;MFKf
bb:should show	FOHKa
bb:should the	_L^?1
bb:show on	TK?HV
bb:shown are	=L9Hh
bb:shut at	aNF@B
bb:shut for	[M>IO
bb:shut from	GNGKb
bb:shut on	N>[WD
bb:shut to	EN@Fe
bb:si no	5M:ZX
bb:si paga	aMJGC
bb:sich bitte	<MGaC
bb:sie #	eMFA=
bb:sie am	VD/8]
bb:sie bis	3DF_U
bb:sie den	eD8X2
bb:sie ihre	4M>]Y
bb:sie sich	?L?aF
bb:sie sind	DN@Cb
bb:sie spätesten	fJHG9
bb:sign :	LM=Fe
bb:sign and	=MCbC
bb:sign before	@L>VX
bb:sign by	9L<[X
bb:sign for	@KV=X
bb:sign on	SK5C[
bb:sign the	DOLb?
bb:sign up	4K54u
bb:since {x}	GMbLA
bb:six month	5B7gE
bb:slip back	BOEb=
bb:slot on	DMFBc
bb:small busines	BLKLd
bb:so before	^LBS:
bb:so by	DI1aN
bb:so is	LNO_6
bb:so it	mM@77
bb:so look	3LGAl
bb:so on	:MaEI
bb:so that	SM=[D
bb:so the	RFM6R
bb:so we	TN^Q:
bb:so you	SJQ?P
bb:so your	/FRAf
bb:son terme	ILaJ=
bb:sort it	kMF>9
bb:souscrit le	ELBHa
bb:spare part	:JCCe
bb:spend it	3EbJN
bb:spent on	^FWF6
bb:spring term	HNAMa
bb:spätesten am	W?QPF
bb:st dose	@DDaG
bb:st installment	aNOO?
bb:staat uiterlijk	>LJIb
bb:stand expir	INaM@
bb:stand order	OM>VQ
bb:start :	BL5As
bb:start again	TB@:U
bb:start date	1F@=l
bb:start from	>N[JL
bb:start of	FK3Hl
bb:start on	EDG4d
bb:start with	dIFH>
bb:start your	ENGGe
bb:start {x}	ILtD-
bb:state pension	FHFKa
bb:statement clos	DLDIc
bb:statement date	6JFHv
bb:statement ending	EG8Gm
bb:statement for	AL;Kg
bb:statement period	LM8Lg
bb:statement to	HM=Ec
bb:statement will	@KGLe
bb:statement {x}	CMGKa
bb:stay date	MPaOA
bb:stay on	YM8Da
bb:stay up	DN7Gj
bb:still be	7KPRP
bb:still unpaid	iKEF7
bb:stop on	B8h-B
bb:stop open	BMfG:
bb:stop work	8Gg??
bb:street on	FJCDf
bb:strike on	IN@Ic
bb:student account	@MFLa
bb:su contrato	<HhC8
bb:su cuenta	UX?DH
bb:su póliza	;HQ@a
bb:su tarjeta	UAeC3
bb:suite à	9J@Ik
bb:sum must	bOMH?
bb:sum not	bNFD?
bb:summer term	LOI?a
bb:summon to	ANFGd
bb:sur votre	IX4TL
bb:switch off	=HSJT
bb:switch to	=H>XW
bb:t m	CE@Db
bb:table for	=KCaH
bb:take effect	<KTKT
bb:take it	WF>_;
bb:take place	*F7={
bb:take the	MA;<c
bb:take this	U6[CH
bb:take until	=N<=i
bb:take your	5Ga?G
bb:taken away	@DEGc
bb:taken by	,<]WT
bb:taken from	CCEMa
bb:taken off	[^HN<
bb:taken on	aS15H
bb:taken out	?a@NJ
bb:tard le	T?MQK
bb:tariff finish	MN=Od
bb:tarjeta de	ELaH@
bb:tast is	9LG@h
bb:tax #	/I=Ew
bb:tax amount	CNKOa
bb:tax expir	LNcO=
bb:tax for	>LWJM
bb:tax invoice	?LDHe
bb:tax of	dJ7JA
bb:tax on	OL_<G
bb:tax return	:M?XX
bb:tax year	4H)Iy
bb:tb #	DLILd
bb:te betalen	aGDCD
bb:tell me	9MVc=
bb:tell the	7LZIa
bb:tell us	.HXm"
bb:ten year	?OaLD
bb:tenancy began	HICGa
bb:tenancy is	@NlK5
bb:tenancy start	EM<Ji
bb:term :	I?SZG
bb:term and	ENdK=
bb:term are	dNIM>
bb:term begin	DNGJd
bb:term ends	BIJ>]
bb:term is	=L[IK
bb:term of	:LDFa
bb:term on	8KkK8
bb:term {x}	JO?Ka
bb:termin :	8IADf
bb:termina el	REY>E
bb:termina il	@J<Cc
bb:terminat on	7Ba?J
bb:terminate on	?DkB9
bb:test :	AM7ZZ
bb:test due	<F]Y.
bb:test from	EN=Ef
bb:test on	@J79p
bb:th ave	KN3Ml
bb:th of	6aHJK
bb:th st	>NHOf
bb:than #	<L:Va
bb:than the	cOKC?
bb:thank for	3HECm
bb:thank you	WC=CS
bb:that come	GOlN5
bb:that fell	;NE?f
bb:that is	W?H^A
bb:that it	dNEQ9
bb:that make	;GR;[
bb:that mean	UC=Z;
bb:that take	_J??H
bb:that the	=I@?j
bb:that was	SAC@U
bb:that you	aF_;>
bb:that your	>Ka?J
bb:that £	gNKJ<
bb:the #	XQA*P
bb:the $	EKC?e
bb:the above	GOaLA
bb:the account	j>>C>
bb:the agm	QJ;8Z
bb:the agreement	1K[HX
bb:the airline	BME@a
bb:the amount	aOMMC
bb:the annual	:MGaM
bb:the arrear	cNJC>
bb:the assessment	bOIIA
bb:the baby	SIB=T
bb:the ballot	;M@=j
bb:the bank	X8.OP
bb:the blood	FNFc?
bb:the board	1J=^[
bb:the boiler	6J2Co
bb:the book	aGTb0
bb:the box	:ND][
bb:the car	PHa>A
bb:the card	"dMLU
bb:the cash	?J9;k
bb:the claim	DNHd;
bb:the clerk	TNG4_
bb:the clock	KH@_G
bb:the close	[NU@G
bb:the clubhouse	TK=CW
bb:the collection	DDKJc
bb:the committee	OG?ZK
bb:the company	FHX@X
bb:the concert	OI</_
bb:the consultation	TL>HU
bb:the corn	DMKHa
bb:the council	ACT7^
bb:the counter	FGBbK
bb:the courier	=LFFe
bb:the court	bB-BM
bb:the cover	@K^FG
bb:the date	cG::H
bb:the day	oa%M4
bb:the deadline	WM@<U
bb:the deposit	^MY=A
bb:the desk	NJU7X
bb:the difference	M^B?J
bb:the draw	>MEEj
bb:the driver	WNG]:
bb:the election	DN9Fh
bb:the embassy	>NG>i
bb:the enclos	>NBUQ
bb:the end	aHd>5
bb:the fee	[G;<X
bb:the final	/_UFP
bb:the first	[ZDL@
bb:the flat	4IZ1V
bb:the flood	DI:Gh
bb:the follow	>LHaO
bb:the form	bK<9W
bb:the free	>Cd=F
bb:the full	aKE8N
bb:the garage	[IU<G
bb:the gate	2Ja7[
bb:the green	@NIAh
bb:the half	0NIMh
bb:the hall	1J<:q
bb:the harbourmaster	TKG@T
bb:the hear	TI6LU
bb:the heat	bN:HD
bb:the hedge	9L6X_
bb:the holiday	YJ@:O
bb:the hospice	LDABc
bb:the house	VI5?S
bb:the hut	aN>DO
bb:the instalment	aDABF
bb:the insurer	8LaC[
bb:the issue	>JVEP
bb:the judge	aLEEC
bb:the keys	LKeA8
bb:the kitchen	LNC_@
bb:the landlord	TK>DZ
bb:the last	LVi'?
bb:the late	6KGFi
bb:the latest	nIA77
bb:the lease	9JSaJ
bb:the library	TLU7R
bb:the lift	7KEDg
bb:the link	?MEW[
bb:the lock	9MJaK
bb:the lot	YMI@M
bb:the mail	0Ka3X
bb:the money	vCI'5
bb:the month	lCB6C
bb:the morn	VJB@P
bb:the museum	EMIJa
bb:the new	.]UIN
bb:the next	NC'.l
bb:the night	6JV8a
bb:the notice	TN@UM
bb:the offer	@L=Ff
bb:the office	PG1]H
bb:the old	GBU>T
bb:the one	%aR7g
bb:the online	XNCZ6
bb:the open	aL69Z
bb:the original	>NGaS
bb:the other	_BHX>
bb:the panto	LG<>b
bb:the parish	fLVA7
bb:the parti	MIT@S
bb:the pay	:cELB
bb:the payment	DAC;c
bb:the penalty	bLEDD
bb:the plan	6Ea;M
bb:the pool	9Ha:J
bb:the portal	FL<bD
bb:the post	5L@Qe
bb:the practice	hEGA;
bb:the premis	8Mh<A
bb:the present	?MdL=
bb:the price	;MJMa
bb:the public	;L<Bl
bb:the publisher	>KBBd
bb:the rate	aN:>S
bb:the register	^N[A9
bb:the rent	HM?aQ
bb:the rest	aG:3K
bb:the result	DNICb
bb:the revenue	LM@=]
bb:the right	<MaCK
bb:the roman	ALHEd
bb:the roof	;NFaC
bb:the room	cJ_<6
bb:the sale	ANCLe
bb:the same	dLB1J
bb:the scheme	5JaFU
bb:the scrutineer	<M>i7
bb:the season	+IL9d
bb:the second	rIEB.
bb:the secretary	RMY[4
bb:the shar	OL<aE
bb:the shed	7LWUW
bb:the shelf	5I6eO
bb:the shop	PL1R_
bb:the sign	@NKYP
bb:the slip	8NCbM
bb:the snow	=N@Ji
bb:the statement	ANaKH
bb:the sum	kDCB9
bb:the summer	LNN@[
bb:the swimm	DMaFF
bb:the tenancy	6MeKE
bb:the tenth	kK=F4
bb:the term	VIcA;
bb:the test	BNHFb
bb:the third	YL@_<
bb:the three	^K<IH
bb:the time	VKfV4
bb:the treasurer	SK::Y
bb:the trout	NK9?d
bb:the two	;G:?j
bb:the van	QJO<Q
bb:the wedd	VK<6U
bb:the week	YIC4O
bb:the whole	aMZE=
bb:the will	YG6GO
bb:the winter	AL@Jb
bb:the work	CKE:d
bb:the year	LCE7a
bb:the £	P>=3X
bb:the €	JJJ;]
bb:them in	aODV;
bb:them to	UIA?Z
bb:there are	@OIJd
bb:there by	BN39h
bb:there is	5LLJg
bb:they'll be	;K>e>
bb:thirty days	ZI_C8
bb:this amount	HIG=^
bb:this bill	QK7Eb
bb:this by	la>M'
bb:this card	BHD?a
bb:this certificate	KOeL;
bb:this date	=NC@h
bb:this estimate	;J:Ai
bb:this flyer	AK?Dd
bb:this form	<MBAg
bb:this from	[8HML
bb:this invoice	@N@Md
bb:this is	aJ<AJ
bb:this isn't	ULE@Q
bb:this letter	MK^J>
bb:this month	FA8Eb
bb:this must	gNAE<
bb:this notice	FL:Ej
bb:this office	=N=aV
bb:this one	aLh;2
bb:this period	7GJKk
bb:this policy	DLdGB
bb:this price	,H6As
bb:this section	HL>Lb
bb:this sum	eL=AB
bb:this to	KF??a
bb:this up	eLA:D
bb:this will	8]UJH
bb:this year	eJ9HG
bb:this year's	[M?Ea
bb:those of	VI<GU
bb:three days	OL=>a
bb:three lump	?OFOb
bb:three year	DNhJ;
bb:through :	2Gi=A
bb:through on	RD1HY
bb:through the	]K]<A
bb:through to	>MWFN
bb:ticket #	:LTFY
bb:ticket is	>LEEa
bb:ticket to	[M_?<
bb:till #	7HaAM
bb:till och	>GTCS
bb:time :	6KA@s
bb:time and	>MRGY
bb:time between	@NKAd
bb:time limit	jIEI7
bb:time on	bVX66
bb:time to	aJ?_3
bb:time until	>ML_A
bb:time up	bMJM5
bb:title date	GMGLa
bb:title title	FMFLa
bb:to #	DEM"e
bb:to :	NHc8@
bb:to a	/D[5T
bb:to an	;HS@U
bb:to any	SL:XE
bb:to appear	ANADh
bb:to arrive	lMB3<
bb:to be	u:H[&
bb:to change	>OHe=
bb:to clear	kOG9?
bb:to come	aGR:I
bb:to date	pM[>,
bb:to do	BN^K@
bb:to drive	VMaI7
bb:to finish	6K):s
bb:to follow	HNC>[
bb:to give	RKO6Y
bb:to have	cJ_H5
bb:to hold	aOI>J
bb:to its	0F^8M
bb:to keep	YHZR=
bb:to leave	6=b<Q
bb:to look	?L;dI
bb:to make	HJ>Da
bb:to me	uMAM-
bb:to midnight	ZNfI4
bb:to mr	YL:h1
bb:to our	@L>Fl
bb:to pay	X>"']
bb:to reach	dI/W5
bb:to remain	LLdC=
bb:to renew	?N/Nd
bb:to repair	EN:Hd
bb:to run	AMd>@
bb:to say	^NWG<
bb:to see	lL<B:
bb:to send	JG:6g
bb:to start	=OEAe
bb:to stay	QMl?.
bb:to stop	aH>8V
bb:to take	@NCAf
bb:to the	a:<c;
bb:to this	9N8k=
bb:to those	eNDU6
bb:to us	jF<[5
bb:to visa	AEEMb
bb:to work	NPeM;
bb:to you	"@N6~
bb:to your	)Q-A~
bb:to £	>FJGd
bb:today and	ZL^M;
bb:took out	JNfL:
bb:top it	eNAE>
bb:top up	C_T5J
bb:tot en	QAVW@
bb:town hall	SLH?S
bb:trade in	;OECi
bb:train #	PM7Cc
bb:train on	LK9Ee
bb:transaction date	9MLNh
bb:transfer it	[NB@L
bb:transfer on	GGCIa
bb:transfer the	WMH>O
bb:transfer this	AFJMb
bb:transferr to	@NCMb
bb:travel insurance	=LMFY
bb:treasurer by	kNA=6
bb:trial of	BJqL,
bb:trip date	<JbED
bb:try again	SFH?U
bb:try your	hE?H8
bb:tuesday {x}	?OB^O
bb:turn #	<LbFB
bb:turn into	aMOI<
bb:twelve #	IM<Nc
bb:twelve month	JNdM<
bb:two days	Gc7?J
bb:two part	ALBMc
bb:two week	HLE;a
bb:two year	:KuD.
bb:u het	IJ@9_
bb:u krijgt	:F;Bf
bb:uiterlijk op	aF<]5
bb:uiterste betaaldatum	gAAC;
bb:um ausgleich	dJE;D
bb:under guarantee	JN_M@
bb:under the	V@88Y
bb:under your	FKfN:
bb:unfit for	NOANa
bb:unihakka international	IJGGa
bb:unit #	3HR[S
bb:unles you	?Ko47
bb:unpaid after	NG7DZ
bb:unpaid on	kJBH5
bb:until #	0MO;c
bb:until :	8F]2I
bb:until after	EL/@i
bb:until the	[KH6Q
bb:until {x}	FN;aP
bb:up :	cK>?E
bb:up at	4MT=a
bb:up before	UN;Ba
bb:up by	gAH5L
bb:up for	@LRIV
bb:up from	BNBKe
bb:up front	aMHIB
bb:up is	=I>^O
bb:up on	/*q%H
bb:up till	=LUCU
bb:up to	K<ZPF
bb:up until	BH-ba
bb:up with	d?62K
bb:update your	MH<>]
bb:us a	<N<m3
bb:us before	VH"jA
bb:us by	[BUY+
bb:us have	kK:K/
bb:us in	IN8Q]
bb:us is	9K]<O
bb:us know	8MgE@
bb:us no	RO?ZG
bb:us of	HOBaA
bb:us on	H;E"e
bb:us the	[L4YA
bb:us to	]L<a,
bb:us until	2J:Of
bb:us what	FO@dA
bb:us will	CL_>H
bb:us your	>K=dM
bb:usd due	dLLK?
bb:use by	1C<Em
bb:use code	9K8^O
bb:use it	/Eg3S
bb:use them	CMg;8
bb:use until	CNF@]
bb:used by	:Lg>@
bb:used for	5E]DO
bb:used until	ELlC4
bb:used up	:La>P
bb:using the	FObD?
bb:uw betal	CI?Eb
bb:uw parkeervergunn	GHdD;
bb:uw rijbewij	HIgD3
bb:v #	>JQTQ
bb:valable jusqu'au	;DM9]
bb:valid :	JK]@F
bb:valid after	CKaJF
bb:valid for	9GVEU
bb:valid from	EF>Gf
bb:valid only	>NQAU
bb:valid through	CKhM;
bb:valid thru	C=ZBJ
bb:valid to	?Eb9B
bb:valid until	6BQ)Z
bb:valid up	DNoF1
bb:valid upto	@JaIH
bb:validity :	HJaBC
bb:validité :	=Hg<=
bb:value date	XI>?R
bb:value of	DICHe
bb:van de	:I7_L
bb:van {x}	_HR2H
bb:van €	HA9;_
bb:vence el	XEbB3
bb:vencimiento :	d@[<7
bb:verliert am	HIaI=
bb:verloopt op	<BY<N
bb:vers le	<D>VZ
bb:versé le	=DBCd
bb:vertrag läuft	LMANa
bb:vertragsende :	@FQ@S
bb:verzoeken u	bLIE>
bb:vest :	IPFNa
bb:visit :	AL6Cn
bb:visit of	dG??B
bb:visit on	CLDDd
bb:void after	4@h<B
bb:von #	SK4<Y
bb:voor de	;JX^@
bb:voraussichtlich am	;IEJi
bb:vote by	<OCe=
bb:votre abonnement	8X[?J
bb:votre carte	AEe9E
bb:votre compte	JY;VH
bb:votre contrat	>I_DF
bb:vous avez	VE9UD
bb:vous disposez	Z?@[>
bb:vous est	:J@@f
bb:vous le	QKa=A
bb:vous seront	>LIGc
bb:válida del	DMFHc
bb:válida hasta	9DW<R
bb:w e	ZI9DT
bb:wage on	^>7<L
bb:want by	[G1PK
bb:want it	cKB]1
bb:want the	ZNXN7
bb:ward #	BGCEb
bb:warranty ends	HKeK8
bb:warranty on	<GP=]
bb:was cancell	NN8Ni
bb:was clear	BNMOa
bb:was due	GH:/g
bb:was grant	LNaLB
bb:was install	NO@Na
bb:was last	KM<Of
bb:was on	9L>Lp
bb:was paid	-KDKr
bb:was payable	8NLNi
bb:was taken	?ECJk
bb:was to	?O<Jk
bb:was work	HOCLa
bb:was written	MO>Mc
bb:wash machine	CJ^>X
bb:washington #	=LeK<
bb:water from	@NMLX
bb:water on	KNDKa
bb:way and	DNIMa
bb:we are	QJ;>[
bb:we can	[I.PR
bb:we confirm	ENCLa
bb:we don't	@LWaB
bb:we expect	fKKF=
bb:we get	aN@@L
bb:we got	4EEEl
bb:we had	1_>FY
bb:we haven't	YI^7@
bb:we hold	[K?TN
bb:we hope	]NJ=I
bb:we inspect	FOHMa
bb:we keep	fNWC3
bb:we last	JMCGa
bb:we must	cMR;?
bb:we need	^K;b*
bb:we receiv	2IKJp
bb:we receive	bNMN?
bb:we renew	BLBJc
bb:we shall	d^O79
bb:we start	RM=AZ
bb:we want	EM>Ba
bb:we will	TMX4I
bb:we won't	7KHNj
bb:we wrote	>K>Le
bb:we'd be	bNKG@
bb:we'll charge	1mDI6
bb:we'll collect	ScJ@4
bb:we'll have	g@44K
bb:we'll keep	YJRa0
bb:we'll look	U>A8W
bb:we'll pay	-<JEt
bb:we'll send	6B66r
bb:we'll take	VW>JE
bb:we'll transfer	8KLIh
bb:we'll try	b<>=G
bb:we're clos	=JY=T
bb:we're open	DPKKa
bb:wedd of	9K=>i
bb:wedd on	BJ>aM
bb:week #	CI5X[
bb:week :	WLIa>
bb:week ahead	bH;V;
bb:week and	TNaH<
bb:week before	jI=;;
bb:week commenc	CIHGa
bb:week ending	<D<Jj
bb:week from	CNLLc
bb:week of	-I:8{
bb:weekend :	EN=Le
bb:well fargo	@CHKc
bb:went through	9KDNg
bb:went to	JNEJa
bb:what you	^J9ZB
bb:when :	a^5Q@
bb:when it	ZJ]N<
bb:when the	bJY:9
bb:when we	eHIM=
bb:when you	m@(5H
bb:which by	BM@c@
bb:which is	^EN5H
bb:which make	aNJJC
bb:which should	eNK?=
bb:which was	HOBKa
bb:which we	OWQ@O
bb:which will	5]4bH
bb:which you	MJa[;
bb:wie immer	UW>AH
bb:will arrive	7I>Em
bb:will be	#YO9n
bb:will bring	<IA=f
bb:will call	5ITYN
bb:will cease	;BaBG
bb:will close	4GI@d
bb:will collect	QbLE=
bb:will come	D<F:g
bb:will commence	DNFJa
bb:will do	^MYA;
bb:will expire	0<LcF
bb:will go	_a3D>
bb:will have	-HV2d
bb:will leave	(hDJG
bb:will no	<I_CG
bb:will not	4D@Am
bb:will pay	-=^Eb
bb:will reach	6G:Io
bb:will renew	_G7MK
bb:will send	3HFEn
bb:will show	>LGMg
bb:will stop	@IiH9
bb:will take	h?JL;
bb:will terminate	IKeI<
bb:will therefore	;FQI[
bb:will work	LM?Kb
bb:wind up	;FZAN
bb:window clos	aJ@>F
bb:wiped on	:G^CK
bb:wir am	S79>X
bb:wir bitten	cIFC>
bb:wir buchen	iCKN7
bb:wir ihnen	9LGKh
bb:wir überweisen	6JILi
bb:wird am	RLR8L
bb:wird bis	=LCFd
bb:wird ihnen	?KLKa
bb:with a	UM>TL
bb:with code	DMAGa
bb:with effect	;FYDQ
bb:with fine	iL@E6
bb:with me	lOH>8
bb:with our	CM;Gf
bb:with thank	;LJMg
bb:with the	OXQZ?
bb:with this	:I=dW
bb:with us	G?a.V
bb:with you	"CQ)w
bb:with your	<SP]R
bb:withdrawal date	gIBM:
bb:withdrawn on	VKbJ=
bb:within #	dE2b3
bb:within the	]IG4N
bb:without a	?G6[U
bb:without fine	iNEH8
bb:without hot	HL9Ge
bb:without it	PM??X
bb:without surcharge	aKEG@
bb:won't be	,G4>x
bb:wordt op	_H<CJ
bb:work :	<JNBZ
bb:work at	?NWGQ
bb:work day	=CfHB
bb:work days	:J;9l
bb:work in	7L?<j
bb:work on	?GS>U
bb:work out	CL9Kk
bb:work until	HMFaL
bb:world book	DMEAc
bb:would have	0I6@t
bb:would like	eOH?@
bb:would you	ZNBa9
bb:writ by	6LdN6
bb:write to	4MWe=
bb:written off	<MFIe
bb:written on	BJBKf
bb:wrote on	>LHMc
bb:wurde am	@J<Kh
bb:x #	>I;Ah
bb:xx #	HZM@Q
bb:y last	HMHKa
bb:year #	CC.6w
bb:year and	9Lx@)
bb:year before	>L=Hg
bb:year clos	ALjH4
bb:year ended	;H9Hk
bb:year ending	&?JCa
bb:year ends	JJ6Lk
bb:year from	'K%K~
bb:year guarantee	BNiK9
bb:year on	7IWGZ
bb:year start	<N[ML
bb:year to	JEF:a
bb:year {x}	?J'I{
bb:year's cover	MO?Na
bb:yes by	>M=S]
bb:york ny	eGNL<
bb:you #	4G8;r
bb:you :	aC57K
bb:you a	[KN@G
bb:you and	UM5_D
bb:you are	8Ec%R
bb:you as	UMhG3
bb:you asked	<NOG^
bb:you at	,Ji7S
bb:you back	/LCAm
bb:you book	2KMPa
bb:you bought	6JWCV
bb:you by	7?@Aq
bb:you can	>>?kQ
bb:you can't	;L@bS
bb:you cannot	XN^E;
bb:you collect	hNLF;
bb:you come	;MVDa
bb:you could	^L@?N
bb:you do	bJ96I
bb:you fly	NL0]S
bb:you for	@B@=i
bb:you gave	<MYHS
bb:you get	XMaA?
bb:you had	:MCEj
bb:you hand	OL==X
bb:you have	UBp>4
bb:you haven't	3K_SG
bb:you hold	'G{7.
bb:you in	>L7aS
bb:you is	:KVFQ
bb:you join	DLBFb
bb:you last	AH7Fk
bb:you left	JNCIa
bb:you let	QMNZ>
bb:you may	'HSXQ
bb:you moved	AM;Ei
bb:you must	GGmY"
bb:you needn't	6K>Bj
bb:you no	:OY>Z
bb:you on	P@"Fd
bb:you order	RJ3:a
bb:you owe	cC57J
bb:you paid	"IG@w
bb:you pay	vFIO&
bb:you pick	fJDK=
bb:you say	<aBJK
bb:you sent	AOJGb
bb:you settl	/LBJq
bb:you settle	gLFI8
bb:you should	.J[3e
bb:you sign	.JaPM
bb:you sort	bOIG@
bb:you stay	?MY=T
bb:you tell	5LcS=
bb:you the	"G76~
bb:you through	8L[BM
bb:you told	IN<Fg
bb:you took	JNfL:
bb:you transfer	dNIH<
bb:you travel	dNN=7
bb:you until	eGM]6
bb:you up	YM^96
bb:you used	AO=Hf
bb:you were	JJ0?h
bb:you will	TAN9S
bb:you with	HM@E]
bb:you work	BN>Lc
bb:you £	?ECKc
bb:you'd like	SNI]?
bb:you'll be	=L7Yd
bb:you'll have	)HN3s
bb:you'll see	[H;@J
bb:you're in	JOJf;
bb:you've been	KMBGb
bb:you've got	YLBZ=
bb:your #	bDY5A
bb:your account	XC2+]
bb:your addres	:J]MQ
bb:your agreement	INaM>
bb:your application	IK=>c
bb:your appointment	AJ4Es
bb:your balance	+DdMN
bb:your bank	H^@?R
bb:your benefit	]A<@O
bb:your bill	VI>HU
bb:your blue	KMaN@
bb:your boiler	P>HHW
bb:your by	bLDAB
bb:your car	<FF=a
bb:your card	bO<"Q
bb:your case	RG7:^
bb:your check	]I;?M
bb:your cheque	i]>;4
bb:your child's	1FWPX
bb:your claim	<D>@p
bb:your clos	=L^JK
bb:your complaint	>H??h
bb:your contract	<Ik@?
bb:your course	MO?Jb
bb:your cover	=LXIL
bb:your delivery	GOeOA
bb:your deposit	OM>B^
bb:your domain	AKJFa
bb:your door	3HN5_
bb:your driv	NO_O@
bb:your electricity	@K<^X
bb:your employer	;IIFe
bb:your favourite	?GIA^
bb:your fees	ZK?LJ
bb:your final	P>^@A
bb:your firm	VJ;BT
bb:your first	+CEWe
bb:your flat	4JE@e
bb:your flight	IM@Ka
bb:your form	:LAaP
bb:your free	aFK];
bb:your gym	EKdG<
bb:your health	CN=aJ
bb:your holiday	LC@HY
bb:your home	NJeH;
bb:your hotel	IHBEa
bb:your house	?NEYX
bb:your invoice	8LLOh
bb:your is	ELbLG
bb:your kitchen	@JC;a
bb:your landlord	?NFKb
bb:your last	3CC@h
bb:your late	YJK>N
bb:your lawyer's	GK;@d
bb:your lease	8CUCS
bb:your letter	IMCMc
bb:your library	KNfM9
bb:your long	IM<Nd
bb:your membership	?ICGa
bb:your money	XO[K9
bb:your name	=Lgd/
bb:your new	1Z"Xg
bb:your next	aG)VO
bb:your nominat	:IIKh
bb:your number	RH9YS
bb:your old	JGR:T
bb:your on	SG:=Z
bb:your own	CLV_>
bb:your parcel	8K:>j
bb:your part	kMB?6
bb:your passport	8HUe;
bb:your password	?CT?S
bb:your pay	2gDFN
bb:your payment	i1-7I
bb:your phone	@M[GS
bb:your place	aN?<M
bb:your plan	;LZEM
bb:your policy	7GWCN
bb:your post	BMdH>
bb:your premium	gMDK8
bb:your prepaid	_J[I:
bb:your present	EKnI2
bb:your previou	IO4Ll
bb:your record	LO?Kb
bb:your registration	BLbJB
bb:your rent	d;J>C
bb:your replacement	AMB?c
bb:your request	DM<YX
bb:your resident	GNaHC
bb:your return	=L?0p
bb:your road	=I<>h
bb:your salary	/X:Ga
bb:your saved	7aFIU
bb:your saving	,W>Bf
bb:your scan	GNHCd
bb:your season	DMeH>
bb:your seat	aMFa1
bb:your share	fJ==A
bb:your shop	[K[B;
bb:your spring	IJ8>b
bb:your start	@L<[^
bb:your state	FHFKa
bb:your statement	dM=J@
bb:your storage	FMcJ>
bb:your street	BK6Ak
bb:your tab	GMFKc
bb:your tax	PK1cD
bb:your tenancy	BFCBa
bb:your ticket	KM^=G
bb:your till	<N_GI
bb:your to	kJG=;
bb:your trial	DMdL>
bb:your two	:JfEH
bb:your until	6LqD2
bb:your van	GLeG>
bb:your vehicle	JHb;C
bb:your wage	e>7[=
bb:your wallet	eLP?@
bb:your was	HMFJa
bb:your wash	LMbL>
bb:your water	cH5HM
bb:your way	=G>Bi
bb:your will	6FRZO
bb:your work	<Ik=?
bb:yourself by	mLG?2
bb:zahlbar bis	a>13P
bb:zahlen sie	lIB6;
bb:zahlung bis	dLCE>
bb:zeitraum :	KNBLa
bb:zeitraum {x}	@L=Kh
bb:ziehen wir	KdBC>
bb:zone #	FMEGd
bb:zwei wochen	gIJ<8
bb:{x} #	[=_4C
bb:{x} $	X"3EN
bb:{x} .	V?LEU
bb:{x} :	hJS<:
bb:{x} ;	QDQc>
bb:{x} a	?M8Il
bb:{x} al	XGV4G
bb:{x} annual	EJE@j
bb:{x} at	ZM[c3
bb:{x} au	9G]EI
bb:{x} balance	DLMNb
bb:{x} beginn	AMOPa
bb:{x} bis	/Fd5G
bb:{x} city	?NKOd
bb:{x} date	jJFF=
bb:{x} december	INEMa
bb:{x} direct	D?OOb
bb:{x} e	FJaFA
bb:{x} ending	INfO:
bb:{x} expir	MObN>
bb:{x} for	:K7Hm
bb:{x} in	YL=KQ
bb:{x} interest	<LKMg
bb:{x} is	UO9Jc
bb:{x} issu	MO;Oa
bb:{x} late	:KGMe
bb:{x} lift	BM<Hh
bb:{x} mon	KNKFa
bb:{x} not	=J;Lj
bb:{x} on	dMBJB
bb:{x} or	KI:UV
bb:{x} paid	SIaLA
bb:{x} payable	=OMOc
bb:{x} payment	RD:Nh
bb:{x} please	<LJCe
bb:{x} r	7FHMl
bb:{x} rent	6IIEk
bb:{x} report	KLDJa
bb:{x} rt	FJIKa
bb:{x} so	XI98U
bb:{x} the	ZD<AP
bb:{x} through	/CCCe
bb:{x} thru	CK4Ho
bb:{x} till	FN:Mh
bb:{x} to	,C^9X
bb:{x} tot	CMZ>K
bb:{x} until	+EaZA
bb:{x} will	@MDEg
bb:{x} y	XL3CX
bb:{x} your	HN?Ld
bb:{x} {x}	aE5CK
bb:{x} £	Yq-;&
bb:£ #	ce--G
bb:ª parte	=LEId
bb:ª rata	bLFG?
bb:à la	cG??B
bb:à payer	bC28G
bb:à rendre	GD7i2
bb:à régler	_C6;J
bb:à son	ILaJ=
bb:à votre	ELEIa
bb:à échéance	:HVBR
bb:échéance :	a@]H5
bb:échéance le	=IXDO
bb:über #	7G;Gl
bb:überweisen sie	iH=3F
bb:überweisen wir	:LIKg
bb:überweisung bis	mG=<1
bb:€ #	LW4-a
bb:€ am	RaEL5
bb:€ au	MM@GW
bb:€ bitte	cLF=>
bb:€ fällig	eLHJ;
bb:€ jusqu'au	iLGJ7
bb:€ le	vGFJ*
bb:€ si	eMKC=
bb:€ vous	?LJKa
bb:€ wird	;:GJk
bb:€ {x}	CMKOb
bb:₹ #	BMHIc
f:!	/1W]V
f:#	ADEFp
f:$	QCL?W
f:%	a>SDB
f::	H;KJb
f:;	]:KZE
f:?	ShVF8
f:aan	DM^_9
f:ab	:9_TM
f:able	aIY:>
f:about	#<W=l
f:above	PAZ7J
f:abschnitt	CMCFa
f:acces	9N:YY
f:account	S_>>Q
f:accountant	<JVA[
f:accru	dK;CB
f:ach	@JLMd
f:act	?MAGe
f:action	Z:4E^
f:add	_Dc46
f:added	eC8?G
f:addres	LEd=D
f:adds	HG?Ac
f:adeyemi	KNBLa
f:adjust	=L<Jl
f:adjustment	?JVHT
f:admin	=J@Id
f:administration	>IABg
f:adult	DJ@?h
f:advance	4IRSR
f:advice	WN@DX
f:advisor	CHCHa
f:ae	KN@Mb
f:affect	:ME[W
f:afraid	BNa?O
f:afresh	@OkA6
f:after	i=h;0
f:afterward	IKX=N
f:again	>Ol7C
f:against	DFhL=
f:age	:LVC]
f:aged	NO@Nb
f:agency	CEL@a
f:agent	SF3Bb
f:agre	aK<FI
f:agree	RK@Da
f:agreement	WX9<T
f:agréer	TMJ<T
f:ahead	>FVQS
f:aid	:=TBa
f:akela	_JG@K
f:al	WDK=R
f:alarm	;N^KK
f:all	I93Hm
f:alle	3GV9V
f:along	>MFBk
f:already	N91/t
f:also	fTOR9
f:alter	_;_J9
f:alway	aF-EY
f:amount	NMK*X
f:ams	DNIGe
f:amt	^GB>I
f:an	?MaNC
f:and	K@MaO
f:andernfall	aK5Y=
f:announc	UOC[@
f:annual	]CTV<
f:another	FTnG4
f:answer	1F@ac
f:ante	aBV6>
f:antrag	@I_FG
f:anybody	?KV=Y
f:anyone	SC@PV
f:anyth	S7LIX
f:anytime	=N;Ch
f:apk	EL@Ed
f:apologi	3JGFp
f:appeal	eKD8N
f:appli	QEc1D
f:applicant	HMAKe
f:application	FHaa>
f:apply	@ERIZ
f:appointment	/EDhJ
f:approv	@H3;q
f:apr	8G=Hk
f:april	<EJBb
f:aprè	_I49S
f:apt	GNFMa
f:arbeiten	^ORJ@
f:are	]LbG7
f:area	YK]B@
f:aren't	EMdH@
f:around	AKo6=
f:arrang	aM=<X
f:arrange	?K_a:
f:arrangement	EKbAI
f:arrear	gX7<=
f:arrest	8M<aN
f:arriv	:I>WX
f:arrival	LNEKa
f:arrive	-[G]Q
f:as	3=8ce
f:ask	?SXNP
f:asked	BCMaL
f:asking	DK@Eg
f:asks	EO_a:
f:assessment	=I1@x
f:assessor's	FN@Lb
f:assur	XIZ:E
f:assurance	BMa@F
f:atm	HLLMa
f:attach	aF?@O
f:attend	0FITX
f:attestation	DJ?Ic
f:attract	eK7T5
f:au	H>TZG
f:auch	>LEa>
f:aucun	AJ8Ah
f:aucune	CL;Hi
f:auf	O:]5L
f:aufmachen	GLFEa
f:auftrag	YI@CQ
f:aus	FJDFa
f:authority	JIX@L
f:auto	;=a5L
f:automatiquement	IL7Li
f:autopay	Y:IGQ
f:available	_^GV6
f:avant	A=^RI
f:avec	;Ha?N
f:avis	daA>3
f:avoid	[X@=G
f:award	4KAEr
f:away	^Wf>2
f:b	?>W1a
f:baby	aKSBB
f:back	O8S,^
f:bag	GNP<b
f:bags	;L<Wa
f:bail	_I56N
f:bal	7EhL@
f:balance	-ADAz
f:ball	PN<a?
f:band	?JM>b
f:bank	PH4:d
f:bar	cH:?B
f:barclay	CLLKc
f:barn	9J:bJ
f:base	<IK@a
f:basic	5GSJ]
f:battery	ONaK?
f:bay	DM>Eg
f:baz	aH:9E
f:be	F?]]D
f:because	I?X;R
f:bed	CD:6i
f:bedrag	2J:;s
f:beforehand	3Z]BG
f:begin	o?F;?
f:beglichen	BK?Kc
f:behalten	?L[HN
f:bei	d?F0M
f:beim	WEd=6
f:being	X>>6_
f:beitrag	K;S8U
f:beiträge	EJ8Eg
f:bell	9K@?k
f:belong	ALCLb
f:below	8EX8Y
f:ben	WC=T<
f:benefit	"a>2n
f:best	GF2Va
f:betaald	HL<Aj
f:betalen	LL@Fc
f:betrag	G?J8^
f:better	SKh>:
f:between	,C&Va
f:beyond	;Jc>J
f:bezahlt	WJ=HP
f:bien	NN>EZ
f:big	3HEdE
f:bij	VEV<G
f:bike	BNFFb
f:bill	bC%9U
f:biller	jJH>6
f:bin	UF:FX
f:bins	aMLFC
f:bis	LM[*M
f:biscuit	@KPKV
f:bit	=MRXL
f:bite	eHCA@
f:bitte	a.R"O
f:bitten	?M;Ef
f:bizum	O?9FX
f:black	8E4iB
f:bleibt	XV>BH
f:bles	2eEHQ
f:blijven	8?m87
f:blind	HMFHa
f:blood	@IQ>[
f:board	<GU<a
f:boat	aMaF7
f:body	HMCEa
f:boiler	8JHaL
f:bond	ZI6XN
f:book	A5DmH
f:booking	ENaCC
f:booklet	<E>^J
f:borrow	8LJAh
f:borrower	JOANd
f:both	6JGaO
f:box	1BRRa
f:boxe	>H99m
f:boy	GLCDg
f:bpay	cGD7C
f:branch	9DYSQ
f:brandt	HMHMa
f:break	7Jk8?
f:breakdown	:JOL^
f:brief	?KYe5
f:broken	>KDHf
f:brought	8HZAP
f:build	IJ]X?
f:builder's	9I=Fj
f:building	MNbN?
f:bus	BH7Sg
f:buse	HNAAe
f:busines	]HD<O
f:but	K@WKM
f:buy	J>YVH
f:by	Q@@N]
f:c	K@Z0Q
f:ca	:K;2q
f:cabin	PNL_>
f:cachet	JKcI@
f:café	?L=6i
f:cake	MKGd6
f:call	86XhD
f:came	YI>SI
f:can	=XXQL
f:can't	B=oY/
f:canal	DMI=h
f:cancel	V[Ua4
f:cancell	XD4A[
f:candl	?LFHc
f:cannot	MCc[3
f:capital	DNJIa
f:car	CGgIC
f:card	UTS_8
f:care	4B^DS
f:carpet	=L?>f
f:carry	<FgBB
f:cars	<J?<j
f:carte	OH]?F
f:cash	eRUW/
f:cashier	6G=<~
f:cat	BMDFa
f:caus	4]@H^
f:cent	CEa?H
f:centre	XAS]:
f:certificat	<JI:c
f:certify	BL9Il
f:cette	OCa?H
f:chair	aLKHC
f:chairman	]F<<R
f:chambre	CL=Fj
f:chang	AZO:T
f:change	@Na@Q
f:charg	NYY/G
f:chat	[L<?V
f:check	O9FaL
f:cheer	EHO.m
f:chequ	fLFE?
f:cheque	YZG5F
f:chf	IM7Il
f:child	GB/@r
f:chocolate	?LEAd
f:choose	5>iO<
f:chosen	LO6Bm
f:chp	HLJIa
f:christma	+I@2{
f:chèque	bLIL?
f:ci	VC_?@
f:ciao	OL?D^
f:city	^LXH@
f:claim	BGJ/g
f:class	aLZ?@
f:clean	MHI>]
f:clear	L>[BS
f:clearance	>NMOb
f:clerk	GI:>j
f:client	KH@Cd
f:clinic	PD2PZ
f:clos	<>LU^
f:close	TEK3Y
f:cloth	UK>PQ
f:club	TJ=BX
f:clutch	HL;Gi
f:coach	3E9XV
f:code	Z=OGJ
f:coffee	BHT_?
f:cold	XJ<VN
f:collect	,VUJa
f:collection	aL]C>
f:colour	GMaLE
f:com	aLA8N
f:coming	RE@^K
f:comment	@N=_J
f:commission	;D;WT
f:committee	H?8fM
f:company	LB]6N
f:complete	ENaGD
f:compte	L@AXM
f:con	7AV6^
f:concern	?I;Hg
f:concert	UE3FX
f:concession	9D:;l
f:condition	7E^CO
f:confidential	3B8@q
f:confirm	1J;Ax
f:confirmation	9@:;j
f:consumo	9a<CI
f:consumption	GM<Lj
f:contact	:B7Xa
f:continue	BKjI8
f:continuou	DK>Fd
f:contract	.?W9Y
f:contrato	:IUAT
f:contribute	fL?D=
f:contribution	.I9^a
f:contrôle	BMBGf
f:copi	MGD7c
f:copy	H?G1c
f:corner	<NZ<S
f:corporation	]I?;U
f:corrigan	FMBEa
f:cost	QLaK@
f:costume	bJ9@T
f:council	2FF;q
f:count	YJK9R
f:country	JJZ@N
f:county	?EP<a
f:coupon	FLADc
f:cour	aK?BN
f:course	RFh;9
f:court	aC90X
f:cover	W;^9F
f:coverage	PGa8H
f:cr	=EIIf
f:credit	'?PJv
f:cross	bHJ9A
f:crown	BMaIC
f:cs	<NIGf
f:cuenta	IN=Mf
f:current	4EW=a
f:customer	]AL/P
f:cut	7IL?_
f:d	D=R0[
f:da	DBa3N
f:daarna	ZCk-0
f:dahin	cCOAC
f:daily	cEO?<
f:dal	BD?@e
f:dan	UBa6;
f:danach	e?e-0
f:dank	<D8@l
f:dann	?LbBC
f:das	V<JPI
f:data	9Za>>
f:dated	II1;k
f:day	N>gP>
f:days	XWQ.J
f:de	@TiU8
f:deadline	9CBKk
f:deal	CL;=k
f:dear	".0c_
f:death	@K4Io
f:debit	?a"Ap
f:debt	kL<>9
f:december	kC8@6
f:decision	NJ<_F
f:declan	DH=Eb
f:deduct	87;Er
f:deductible	8H_CI
f:deduction	WK8LX
f:default	cJDM?
f:del	I9,Ra
f:delay	TK;8a
f:delight	^NNb6
f:delinquent	iKJL8
f:deliver	KH-Aq
f:deliveri	BO?Eh
f:delivery	(E,Jz
f:delà	_IZ?:
f:dem	a<a9?
f:demande	<Ea>L
f:den	L4c"J
f:departure	BL?If
f:deposit	,<3Wm
f:depot	[LG_:
f:der	I3OZM
f:des	G?FUW
f:desc	DNHGe
f:description	]??5P
f:desk	PCj+B
f:despué	cAH^6
f:deux	9IFHe
f:di	0AHfC
f:diagnosi	@KEGf
f:dial	ZNcM6
f:did	RJ:=_
f:didn't	AFECh
f:die	EUg+F
f:dies	CJ?Ha
f:diesem	YDZF>
f:dieser	=MFKc
f:difference	NNBMa
f:different	>aGMD
f:dinner	7DWa@
f:direct	K9%Gv
f:director	@GFKa
f:disc	<JORV
f:discharg	[I>:S
f:discharge	CL?Hj
f:display	;DmD8
f:disregard	@O@Lf
f:distingué	TMJ<T
f:district	AGH@_
f:diversion	DJ<S[
f:do	"FQRm
f:doctor	LIm?>
f:doe	MNbNC
f:doen	?J:Jj
f:does	C8c3Q
f:doesn't	KC@6d
f:dog	FMaCM
f:dogs	:OKGj
f:doing	1LR_H
f:dollar	FMGIa
f:don't	>3jNE
f:donc	>LBKe
f:done	BCBgO
f:door	DB&Sf
f:dose	:DB8n
f:double	=MJHf
f:down	9[^OI
f:dr	9F;4t
f:draft	bIC<F
f:draw	MJS?W
f:drink	=L@Hd
f:driv	SJj65
f:drive	<GaTH
f:driver	aGATF
f:drop	LE9ZR
f:du	Q4RGG
f:due	Z:):a
f:duration	HLaJ?
f:dust	BNGGa
f:duty	bKT:7
f:défaut	hMFJ9
f:démarche	GL<Hg
f:día	T@U;J
f:días	?MK@d
f:dû	7DJMj
f:e	;6SUR
f:each	LOa_8
f:earlier	2Iq:@
f:earliest	YL[G9
f:early	9:I3h
f:earning	HM8Kh
f:easter	BHa0[
f:easy	AJLd<
f:eat	AA_7K
f:economy	=F81p
f:ee	CG?Bd
f:een	5Bg0K
f:eens	aGBFE
f:eerste	AKKKa
f:eftpo	FLLKa
f:eigen	DEU>P
f:eight	5_NZC
f:ein	W6a.@
f:einbehaltene	;J;Gj
f:eine	QEg=;
f:einen	>JaIN
f:einfach	4JJaH
f:eingegangen	]J?KG
f:either	SI;RQ
f:el	J6a"N
f:electric	;LHKk
f:electricity	aBX@?
f:eleven	BMBBc
f:else	5EKWW
f:elsewhere	DMeFC
f:email	*ANYe
f:emergency	;MB[P
f:employee	CJ9Im
f:employer	9HKDe
f:employment	6CL;f
f:empti	JOAJc
f:empty	7LhV:
f:enclos	CBa9U
f:end	EWA2c
f:endet	AI:Ai
f:ending	BT@T[
f:ends	S:ESQ
f:energy	^F8CR
f:enforcement	dOHIA
f:engineer	>F%fQ
f:enjoy	7K_aG
f:enough	[fN;0
f:enroll	WG5Bj
f:enrollment	CIHHa
f:enrolment	cE<CF
f:enter	=MI<h
f:entitl	IOBJc
f:entri	KKaZ7
f:entro	QF0^H
f:entry	3FJZX
f:entstehen	DKBCd
f:envelope	JE=Qa
f:equipment	CMH?a
f:er	9FO@c
f:eras	ENm>6
f:erhalten	0D.=y
f:erhoben	jLBG5
f:erledigt	>JFLd
f:error	@J]@I
f:es	L84_Y
f:ese	BJdA>
f:este	3MDEn
f:et	?=[XJ
f:eur	3?IR]
f:euro	NDF4_
f:even	EA.Va
f:evening	AMCDf
f:event	GOCJa
f:everybody	5H>Re
f:everyone	8^Q6T
f:everyth	]H>NN
f:exactly	IOBKa
f:exam	XF.8]
f:examination	eGA9E
f:example	5IWHU
f:except	JcBJ@
f:exces	AL9Gk
f:exchange	:Ha>Q
f:excit	8MKBh
f:excus	IODBc
f:exmatrikuliert	ZG>JJ
f:expect	7DQR^
f:expens	9M?aP
f:expir	C<8aW
f:expiration	AK9Km
f:expire	NMa;A
f:expiry	1CL>i
f:explain	;NABk
f:extend	4Ia8K
f:extension	TaT:B
f:extra	QCY<P
f:f	<?RaG
f:face	]N7IY
f:factura	L:?BZ
f:facture	YO_A;
f:fail	fIa<9
f:fair	@Nc6W
f:faire	9I9Fo
f:fait	ALaGD
f:faithfully	cMGL@
f:fall	cDL6D
f:fallen	HM8Hf
f:famili	eHWQ5
f:family	9CFj<
f:fancy	YFY@@
f:fare	3FORY
f:farm	aHEDC
f:fast	9LZSN
f:father	[MJ[?
f:fault	@LJ@a
f:fecha	EG;?k
f:fee	JJ=_O
f:feet	8K[[F
f:female	AMAIh
f:fergal	aM>LV
f:festgesetzt	HLFLa
f:fetch	?LVDV
f:field	ACC<a
f:file	bEUO<
f:fill	)Ed=a
f:final	Z]M<F
f:finance	IFW:O
f:financial	aKB=E
f:find	4HFPj
f:fine	i@=JD
f:fined	=NGf<
f:finger	GM=Jg
f:finish	B>a0J
f:fiona	^N5Kb
f:firm	DOAaE
f:first	P=aW;
f:fish	BDECd
f:fit	bN>EL
f:fitt	@JTUR
f:five	MWV_;
f:fix	aK?IF
f:fixed	9JABj
f:flat	XI3^G
f:flight	aITV<
f:floor	:KNaK
f:flower	FMB=h
f:fly	QL^@G
f:flyer	=JDMf
f:fob	YK=HV
f:fois	]I?KI
f:folder	CNIIa
f:folio	MN>Na
f:follow	hAVP8
f:food	dE=V7
f:for	?ERbN
f:force	BM>Jk
f:forecast	FMBJb
f:forget	9N]EL
f:fortnight	>MRB[
f:forty	<M_CQ
f:forward	9K@Eo
f:found	GF[:L
f:four	YARV=
f:fr	6B>f=
f:frai	:CX4X
f:frau	I?8@b
f:free	D9<Gj
f:fresh	3GU@a
f:freundlichen	=MYJU
f:fri	:E0^V
f:friday	SF1:c
f:fridge	:K>;i
f:friend	<Ia>S
f:frist	>JVFQ
f:fristgerecht	[J]D9
f:from	?AVNV
f:front	3FH<p
f:ft	HMHGa
f:fuel	?ES?Y
f:full	"9QKr
f:fully	>LH]H
f:fund	I;OVQ
f:further	e:68V
f:fällig	AH>Ej
f:für	MBh9=
f:g	?DP4a
f:gaat	[K:8P
f:game	UNY<D
f:gap	FNhN7
f:garanti	VN@MS
f:garantie	?I5El
f:garden	@LDBj
f:gardener	=JGMf
f:gas	;[?B[
f:gave	>aGEY
f:gb	<ZgE8
f:geben	aF9AJ
f:geehrte	BC=Ba
f:geehrter	?A;Af
f:geen	8F7:r
f:gegen	bMDIC
f:gegenstandslo	XF:DR
f:geht	]D3a>
f:gelöscht	:KACh
f:general	:K]YE
f:gern	RLdU3
f:get	C>Z9Y
f:gets	QFMl4
f:gibt	ZI?FL
f:gift	1CS9_
f:give	.F_9Y
f:given	KFd4G
f:giving	;L4[Y
f:glas	_GdB3
f:glass	8K6bO
f:go	UGT=J
f:goes	Z>QRB
f:going	NAaNE
f:gone	@YMQM
f:good	I9aJH
f:got	NFcP=
f:grab	9HZCQ
f:grace	cEPA6
f:gracia	aIa::
f:grant	LFO1c
f:grati	9E9=p
f:green	dDH2G
f:groetj	^D4Z;
f:gros	WG*=i
f:ground	@M?Cj
f:group	AK@P_
f:grown	aJDZ@
f:gruß	WE^:>
f:grüße	@LBDe
f:grüßen	=MYJU
f:gst	>I9<o
f:guarante	GKc9E
f:guarantee	7JE>m
f:guest	FG8aH
f:gute	6Jb;O
f:gwen	@NEaK
f:h	YC03Z
f:haben	TF^@B
f:hacer	<MFHe
f:had	?F1aR
f:half	Y=OOH
f:hall	2G:Ni
f:hand	^AbK8
f:hang	9MNI^
f:happen	:Ba:I
f:happy	+FXSa
f:hard	qM9:5
f:hasta	EAW>S
f:hat	[V/c<
f:hate	QObH=
f:have	A=UNW
f:haven't	cI0QM
f:he	VAYd5
f:he'll	1I;Sh
f:he's	=Jb=N
f:head	SIO/^
f:hear	%G_[J
f:heat	AF1^Y
f:hebt	@K>Gi
f:height	INHIa
f:held	H@AWU
f:hello	BM@6m
f:her	DERaG
f:herr	T=T2S
f:het	a6DSM
f:hi	9=4bH
f:high	aJWY<
f:him	ZG9PO
f:hire	:IYaA
f:history	>LKLd
f:hoa	bH@?M
f:hoeft	8F0=u
f:hold	O<HLW
f:holiday	MA='f
f:home	;ACY[
f:hon	eIUQ5
f:hope	5Lf<S
f:hora	9a78P
f:hospice	[N<W?
f:hotel	EL>Ed
f:hour	2CS2c
f:hous	5EY?Y
f:house	aCO6L
f:how	@V;SX
f:hr	.aXCW
f:hut	KI@_G
f:i	F9NH[
f:i'd	YGQ?I
f:i'll	:I5Um
f:i'm	:J^)a
f:i've	KHTb9
f:iban	R^AA?
f:id	=bMW>
f:identification	@L_EK
f:if	lNfK"
f:ignore	UH?UL
f:ihn	XM;EX
f:ihnen	.BC]^
f:ihr	9DUGT
f:ihre	K5IGY
f:ihrem	<IEGg
f:ihren	^J;GJ
f:il	89[[D
f:immediately	HK@Kd
f:importe	=J3Es
f:inc	DICHb
f:incl	aM>KT
f:includ	Haj.7
f:include	CJ=Ie
f:income	X=(/j
f:increase	5KSK_
f:information	)?E5v
f:inside	BMc>A
f:inspect	JN;Jg
f:inspection	aHUDE
f:inspector	=La:J
f:installation	DM=>f
f:installment	hHMM:
f:instalment	b0::M
f:instead	>KR8b
f:instruction	1IO@d
f:insur	AGa;G
f:insurance	,>dCI
f:insurer	:BX7W
f:interest	n<S-6
f:internet	?G_GQ
f:into	-DV=c
f:invit	CLFJa
f:invoice	4XF?d
f:iron	:F@Fk
f:is	=DYSV
f:isn't	]C*FX
f:issu	EAR7^
f:issue	3Ge?C
f:ist	@SDLY
f:it	A<[FZ
f:it'll	bHWA<
f:it's	VQaG<
f:item	PC?@_
f:its	-ZH9i
f:itself	RBP.U
f:j	8G^>K
f:jahr	<I]FG
f:january	GGR<Z
f:je	B9c"N
f:join	5II9i
f:joint	@KaFD
f:jour	E>_IM
f:july	3=>Es
f:jun	<DFFb
f:jusqu'au	YDY1F
f:just	S?XKH
f:k	/>HGf
f:kan	eI_E2
f:kann	QJ?@U
f:karte	/HhAM
f:kaution	HMEMa
f:keep	IRfAC
f:kein	eEZ@7
f:keine	TIX;K
f:kept	;L^XD
f:kettle	4JW9_
f:kev	8IaGW
f:key	iLCT5
f:keys	8KZ7W
f:kg	CI?=g
f:kind	QK=[I
f:kinderen	CK4aI
f:kindly	FET:Z
f:kit	UMC;a
f:kitchen	>LZUH
f:kl	NJDAc
f:km	:C0o5
f:know	V?Q.U
f:kommt	BIY8X
f:konto	^>6BK
f:kost	@K<^I
f:kosten	UH3>a
f:ksh	cBF5H
f:kunt	XJaB8
f:kwh	YBG,U
f:können	:G^<L
f:kündigung	?E[BK
f:l	9EA>k
f:la	8Fe]>
f:laat	BKV?U
f:labour	IJ_@A
f:lads	aMEDC
f:lag	HKCHa
f:lamp	?KNMa
f:land	PIF:]
f:landlord	FE^2R
f:lane	V@;QF
f:laps	dEES<
f:large	<K@[Z
f:larkspur	>J>Ta
f:las	a^/Y:
f:last	a@GZF
f:late	d/"a9
f:later	[>n:1
f:latest	(J5bW
f:law	?IQCV
f:le	cYS%?
f:lead	hOHL:
f:leak	?MaFL
f:learn	>NIGe
f:lease	TEQ9O
f:least	=[FBW
f:left	EOK,^
f:leider	>JhG9
f:leisure	aGBCD
f:lens	AM?Ff
f:less	8<a<V
f:let	6B]C]
f:letter	PB8aX
f:letting	<LMKe
f:lettre	BJhH7
f:liability	IH@F^
f:library	=L<Ak
f:licence	RD_T?
f:liebe	@@8ZY
f:lieferung	DMCEa
f:lieu	]H0B]
f:life	GK7Hk
f:lift	S;.1g
f:light	DL@Lc
f:like	A?JP[
f:lim	CECDa
f:limit	XH4Dc
f:line	V8<KP
f:link	;KIIh
f:lion	ENEMb
f:liste	8J>bI
f:little	DM9^M
f:live	6GY:Y
f:load	>LEKf
f:loan	6ETaG
f:location	?HPFZ
f:lock	3Ga8N
f:lodg	bIQ8H
f:log	@MaKN
f:lomax	DOIOa
f:long	>DI9a
f:longer	NBf:B
f:look	.a]LN
f:lose	>KNj5
f:lot	PGCh9
f:lower	cENb1
f:loyer	AJiC9
f:ltd	HFeFA
f:luck	;M>Dg
f:lunch	=KLbI
f:m	A9PNY
f:maand	@LaGD
f:machine	9JSDa
f:madame	4D?Z[
f:made	I9L@a
f:mahnung	:KCHg
f:mail	E=UOT
f:main	BMAHc
f:maintain	^d?E3
f:making	<KaBH
f:male	CLFLa
f:manage	[J<DO
f:management	4a;EY
f:manager	:Ma;M
f:mandat	WI;EO
f:mandate	=MWK[
f:many	0JhXK
f:maple	BIa@P
f:march	=M>aG
f:marcu	KH9Bb
f:mark	NE4aN
f:marriage	HMGNa
f:material	FMELc
f:maternity	=NaLE
f:maturity	UESV@
f:may	a6SBH
f:me	K<BGa
f:mean	[JeB4
f:meanwhile	cOKI@
f:measure	CKFFe
f:medical	:<Z-a
f:mee	VIBa?
f:meer	9EG=f
f:meet	T;CRR
f:mehr	4Fb<N
f:melden	JN;Mf
f:member	VI_;F
f:membership	<KW<W
f:memorial	aLFGE
f:menb	IOFJa
f:mend	QI?RR
f:menu	dMDZ5
f:merci	)?IHl
f:merry	9HHBi
f:messag	d8_FA
f:message	VL;EY
f:met	LA+n9
f:meter	fC^38
f:method	7KMLk
f:midnight	PF)2r
f:midwife	>NCBd
f:miete	@KOHW
f:mijn	aH?BH
f:mile	.>eOE
f:mileage	?D>He
f:milk	aMD<Q
f:mill	UB<TA
f:mind	aFI;O
f:mine	>K;;j
f:minimum	MDX]8
f:minut	EE;aS
f:minute	DOL>f
f:miss	i=aI2
f:mit	O;a;B
f:mitteilung	CJILa
f:ml	<G=Bi
f:mm	DGDEb
f:mo	DNJMa
f:model	HKbM?
f:modem	HL@Nb
f:mois	;Jg<=
f:mon	6D1cK
f:monat	_IO@F
f:monday	1JB=o
f:money	F8M^O
f:montant	aC5DF
f:month	jIe00
f:monthly	C@[8R
f:more	M8L*^
f:morn	SI;KX
f:most	4K_5S
f:mot	^KWE?
f:motor	GHW?R
f:move	5Fd3P
f:moved	]C3QT
f:moving	@MKG[
f:mr	G42<o
f:mrs	V=*(c
f:ms	:F9>o
f:much	5^7Ca
f:mud	WLaD>
f:mump	BGBEi
f:mushroom	IM=Id
f:must	?1a]E
f:mutual	9G8Rf
f:my	EDe'U
f:möchten	BGgC<
f:möglich	[DR@G
f:n	6BZXK
f:n'avez	FG8Hi
f:nach	9^SFO
f:nachzahlung	@L[KI
f:nada	+H=Fu
f:name	N?<aP
f:named	<JL>a
f:nd	SY><K
f:ne	;?l/F
f:near	:NPDd
f:nearly	BJNa>
f:need	7=PHc
f:needn't	3A4Gv
f:neither	qK;58
f:net	7G1Hx
f:neue	2Io;6
f:neuen	6Ic9H
f:neuer	7LYHa
f:never	CGM;a
f:new	;FiBK
f:next	5TVCa
f:nicht	?5a+Y
f:niemand	PJ<a?
f:niet	D3_LI
f:nieuw	?Ko@1
f:nieuwe	WIAa@
f:night	W@DYH
f:nil	44M=o
f:nine	R:9@^
f:no	?:e.[
f:noch	OD>=]
f:nominate	oMD;4
f:non	V9XS>
f:none	9G2Jw
f:noon	N>ZIJ
f:nor	hM=8E
f:normal	JJ?@d
f:normally	FLGJa
f:nos	0H_8P
f:not	>Bb?V
f:notary	9L;^Q
f:note	7FKAg
f:noth	"JNIv
f:notic	IOX_?
f:notice	C=EJb
f:nous	"=YZP
f:now	6T_CT
f:nt	cMFH@
f:number	c,W<E
f:nurse	;K9eS
f:o	N@XNI
f:objection	aO]M:
f:oct	FMLKa
f:oder	cEaB3
f:oe	DI:Cj
f:of	ODT@V
f:off	U9d5E
f:offen	INELa
f:offence	7FSYR
f:officer	?KKZO
f:official	KOCId
f:oficina	;IcAI
f:ohne	YHbB9
f:ok	_F5=N
f:oktober	?McHA
f:old	LDd<E
f:om	?G-aN
f:once	j<UZ0
f:one	a1SOD
f:ones	=Ig=C
f:online	S?fT7
f:only	S:'Qb
f:ons	;JaFV
f:op	L4VRJ
f:open	P?FEa
f:operat	CLa=C
f:operation	GMDEb
f:opt	CMIFa
f:or	g8]Z*
f:order	SW:1W
f:ordinary	RI=DY
f:original	<K>Gp
f:orla	>L^HF
f:ort	FIHHc
f:other	SDU+Q
f:otherwise	rHUI'
f:ou	bLIL?
f:our	6B_IZ
f:out	B9aRN
f:outside	RH6;a
f:outstand	5D=>u
f:over	5RhND
f:overall	EK@If
f:overdue	iNJF8
f:overleaf	:G:?r
f:overtime	CNAJg
f:owe	2;8@{
f:owed	LA-Lh
f:owing	2@I>s
f:own	-FcUF
f:owner	OBaDD
f:ownership	JO<Oe
f:p	F8WZI
f:pagare	CL?Gb
f:page	7B?Te
f:paid	5;:>{
f:pancak	?IE6i
f:paper	E:4]S
f:par	DB[4N
f:para	/Fd9H
f:paragraph	6ONNj
f:parcel	_K@BP
f:parent	.H=eS
f:park	2I?Ng
f:part	_.P=H
f:parte	7K_IL
f:partner	UHSa6
f:party	dJR8B
f:pas	WDh;1
f:passe	?KHB_
f:passenger	GM@Jd
f:passport	]A(]F
f:passé	J@ZNJ
f:past	8GYYH
f:patience	;N]HS
f:patient	:>24s
f:paulo	CJBAd
f:pay	UIE@W
f:payable	K=E-i
f:paying	OaJ3R
f:payment	NS=QR
f:paynow	CL>?d
f:paypoint	dJKJ<
f:payroll	/]3Wa
f:pays	2JVZK
f:payslip	>KaIT
f:pencill	aOWC=
f:pendiente	2IBKn
f:pensez	DKjG4
f:pension	AG8@m
f:pensioner	QL?>a
f:per	^5OZ?
f:performance	>JCHi
f:period	ZDG4V
f:periodo	AJ9Dk
f:permanent	@NFGh
f:permission	aOA>S
f:person	Q@B6[
f:personal	@IT=Y
f:pets	AGFBb
f:phone	I<OXQ
f:photo	a=aa+
f:photocard	KNfD;
f:pick	1IJ>k
f:pin	=LLG^
f:pint	EOLFa
f:plac	UE^a7
f:place	I>RMS
f:plan	URaE<
f:plann	JI?Dh
f:plaza	mD9Z5
f:plenty	COIFd
f:plot	LLFaH
f:pls	fC=CE
f:plus	-A[5a
f:pm	5C7Oh
f:point	XK^8B
f:policy	V?P8O
f:policyholder	IL<Kc
f:poll	EJCCa
f:pool	gK><D
f:pop	;LkC9
f:por	J[g08
f:port	=HM6b
f:pos	FMEBh
f:possible	aOKJC
f:post	L<UGR
f:pot	;HFKg
f:potato	DM9?g
f:pour	.:bND
f:practise	FOW]>
f:premium	GCm:7
f:prepar	_NZ@A
f:prepayment	]O=GT
f:prevail	7MaMH
f:previa	@KaGB
f:previou	dEQBB
f:pric	6C95s
f:price	VTJ&T
f:primary	<L:Ml
f:principal	VDO<Q
f:print	LF@8j
f:prior	XIaK:
f:private	=M:Za
f:prize	TL;g9
f:probably	cNB]9
f:prochain	Ma?CA
f:product	=MCGj
f:program	=JcHC
f:programm	EOcF?
f:promis	]L<_C
f:promise	DM:>f
f:proof	9IY7Y
f:properti	COHNb
f:property	NWaP9
f:propos	DNGGd
f:proprietor	;LaIK
f:protect	>AK8_
f:protection	@LBMd
f:provision	:L@Jg
f:prélèvement	[B>HU
f:public	U=[BI
f:puede	UaU?3
f:pump	>G9?l
f:pupil	CKC@a
f:purchas	AI6Hk
f:purchase	4]1?e
f:purple	ULW;N
f:put	>CR^J
f:qty	aGA>E
f:qualify	UMcFB
f:quarter	ZFE?N
f:que	SaK2H
f:queda	3MCMm
f:queri	^a?M<
f:question	5_HSW
f:questionnaire	HOG9k
f:quick	@MS@[
f:quiet	bKOA?
f:quill	_L=AL
f:quit	?NAJc
f:quote	@NFMd
f:r	Ca<GS
f:rabi	>GPc?
f:rail	FFCLe
f:rain	JOCGe
f:range	HIHEc
f:rata	]J:DW
f:rate	J:[9Q
f:rd	>Y@Ca
f:re	5A=Al
f:reach	+;KR_
f:read	_A?d7
f:ready	PDV1Y
f:real	;H>6o
f:reason	HD^/L
f:recargo	ZaCD9
f:receipt	S>=C[
f:receiv	::HYY
f:receive	.JOBi
f:recharge	?JXBQ
f:rechnung	?JDIc
f:rechnungsbetrag	;IBMh
f:rechtzeitig	MEd=?
f:recibo	:a<JW
f:reconduit	>GTDS
f:reconnection	dOGH=
f:record	4?JVa
f:red	?JcFJ
f:ref	HB::f
f:reflect	8LRJY
f:refresher	BKl?4
f:refund	3AW+a
f:refundable	AKV9T
f:refuse	DIfL>
f:reg	CG<Ad
f:regard	^@DMF
f:register	<H58v
f:registrar	DNEKd
f:rehearsal	BG@6i
f:reken	BL9>k
f:releas	>JN;^
f:release	DO@Ib
f:rely	CMH?a
f:remain	MG<_N
f:remark	ELaKB
f:remboursé	@JRB[
f:reminder	DE>@h
f:remit	HM?L]
f:remitt	=JH?c
f:remove	PLb=?
f:rendez	>JY[@
f:renew	"<s_4
f:renewal	0CnC;
f:renouveler	HLgJ8
f:renouvellement	:F]EJ
f:renovarla	CLaGA
f:renovarlo	AJcG@
f:rent	?<a/a
f:rental	JM=aF
f:reopen	<NJHf
f:repaid	<9DXc
f:repair	7DE7h
f:repay	8JBLi
f:repayment	Z@Na8
f:reply	CK1Mi
f:report	BDBdL
f:requir	5@[Oa
f:reserv	:M?[U
f:reserve	FNHKc
f:resident	<KU[J
f:rest	_?RZ8
f:reste	2A5Ev
f:result	/EEaW
f:retail	<J>Al
f:retest	FHO;Y
f:retirement	DKEMb
f:return	CS7[U
f:review	jFT78
f:reçu	FI:Gg
f:rien	4DUB^
f:right	W<4QX
f:ring	E=UaI
f:rise	NMB9_
f:risico	DEU>P
f:rn	KMAKa
f:roll	4Gn1?
f:ron	=I@>h
f:roof	<E2Og
f:room	W@XHF
f:rota	CM6Ya
f:round	PFd'E
f:row	<HBSR
f:rs	<RWMW
f:rule	=ADKi
f:run	SAS9Q
f:runn	>LCaN
f:runs	aCQ2N
f:rusty	ILCIa
f:régler	<K<Jg
f:s	.?GXa
f:sad	8K9=s
f:safe	9_F:^
f:safety	SKa><
f:said	_F9KG
f:sail	^KUL@
f:salary	5ISGa
f:saldo	Ua-_:
f:sale	M=EMV
f:saludo	:MEBh
f:salutation	TMJ<T
f:same	@@?Pf
f:sample	GG7Ag
f:san	bMEJC
f:sans	N@g0>
f:sat	9GRYQ
f:saturday	:J<>n
f:save	TDJ=X
f:saving	;INIa
f:say	(GWEc
f:scan	?MCdL
f:scheme	HM=Ie
f:schicken	EN@Sa
f:school	JA9TY
f:scratch	LN=Jd
f:se	M?KYM
f:seal	=DXXI
f:search	FLCBf
f:season	=LdY>
f:seat	]=K[?
f:second	d87FO
f:secretary	bKYN=
f:section	ZL?TF
f:security	(aQ2R
f:see	6CUKX
f:seen	9GHcK
f:sehr	;<3<j
f:sein	YH]G<
f:seit	CH;Fi
f:selbst	UKJa@
f:sell	:ZVGL
f:seller	=M]DR
f:send	S6?SV
f:senior	ZHW6K
f:sent	baB1C
f:sepa	WI;EO
f:separately	COaLB
f:sept	8NCbE
f:september	aF>CK
f:sera	d8=%U
f:seront	YM_D9
f:serve	?Ma>J
f:server	BM;Em
f:servic	DE-ZY
f:service	aQIDE
f:session	AMK7l
f:set	A>EMb
f:settl	WE1BY
f:settle	HMY@Q
f:sex	@HPBZ
f:sgd	AI@Hj
f:shall	TD_N?
f:shar	:?76v
f:share	aF3>T
f:she	=H[RO
f:shed	BFf<F
f:sheet	DLDFa
f:shift	=M[ZB
f:ship	VGT@N
f:shoe	AH>Gg
f:shop	a>X;C
f:shopp	8HZC^
f:should	5BUG_
f:shout	KK?WT
f:show	C9S.a
f:shown	<KGHb
f:shut	RJV>O
f:si	%=gX?
f:sich	YRU3F
f:side	DK@aL
f:sie	M7SBT
f:sight	KNEDb
f:sign	8KNcQ
f:signature	1CaWH
f:simply	ZM>Ia
f:sin	>Gb7R
f:sincerely	8L:XW
f:sind	-?TP^
f:singapore	:@Gc=
f:single	@KVJQ
f:sister	>IWQR
f:six	@Gk8G
f:skip	fF>E?
f:sleev	DOCbA
f:slip	fGY0A
f:slot	?HB]U
f:small	;H@<l
f:smell	<LaHV
f:smt	JO<Nf
f:so	I<QFV
f:society	9LaTH
f:sofern	>KLa8
f:soft	aIL??
f:software	aME>F
f:soit	IN@Ja
f:sold	<KaVK
f:solicitor	eMTI6
f:solidarity	:G7Ta
f:solo	[E_==
f:someth	/He+P
f:somewhere	9aFLJ
f:somme	UC:JU
f:son	5JG_N
f:sonntag	LNAMb
f:soon	6Fg4V
f:sooner	aM6:O
f:sorry	-WL>g
f:sort	aCW.C
f:soup	BMIFc
f:southbound	EKGHd
f:spare	BK5Hm
f:spend	5HGLg
f:sport	=MESZ
f:spread	[<EIY
f:spring	MF7S^
f:spätesten	5AUBX
f:st	p<<0B
f:staat	:J<bG
f:staff	<IL7e
f:stall	TD=c>
f:stamp	gGT8<
f:stand	>7]QV
f:standard	EKiB<
f:state	7EX>W
f:statement	?]AEU
f:station	KHY4P
f:statt	@Q@H[
f:statu	%?:3~
f:stay	"Aa?V
f:step	aM?DM
f:steuer	DL6Hl
f:sticker	RZH=O
f:still	GPk9@
f:stitch	aLF>J
f:stop	JWS2P
f:stopp	BH7Dn
f:storage	HM;Gf
f:store	7Z:?g
f:strand	9JBaH
f:straße	IN@Ld
f:street	9G14t
f:struggl	aMMJD
f:stub	?JCHd
f:su	4^MZN
f:sua	>J7;m
f:subject	VB>US
f:submitt	KN@Lc
f:subs	KMJ=c
f:subscription	>I8Mg
f:successful	;NKEh
f:sufficient	adBK.
f:sum	hAZ8;
f:summer	a?a3B
f:summon	XO<BW
f:sun	F@1Ta
f:sunday	dIM;?
f:supply	SMBBa
f:sur	g?(8I
f:sure	P_?AD
f:surgery	9HUWO
f:survey	MLCJa
f:surveyor	[M@HU
f:suspend	Z_@A<
f:swap	4<AAo
f:swimm	LL@;c
f:system	=MF_T
f:t	8B=0r
f:ta	XE9;P
f:table	6I3_]
f:tag	7Bk@@
f:tags	>cUK;
f:take	[+aT?
f:taking	8Kc_7
f:talk	<L^4M
f:tan	CM?Ff
f:tank	NJO5[
f:tanker	@K9<h
f:tap	1M?Xc
f:tard	=LRKY
f:tariff	KNfJ:
f:tarjeta	dIX^2
f:tast	eNFE<
f:taste	5N;Ua
f:tax	M07Hh
f:te	8>U-Y
f:tea	bD>T@
f:teacher	8K9fF
f:team	CH:Pb
f:tear	4G>:t
f:telephone	PIL8X
f:tell	(aP<a
f:ten	[@NRD
f:tenant	NGX:L
f:tenth	TN>I[
f:term	Q=CLU
f:terminat	INDMa
f:test	N<ZLF
f:text	<F:Wb
f:th	RIY:N
f:than	NBkF8
f:thank	E72Vb
f:that	T:uJ-
f:that's	[5THD
f:them	T@oD0
f:then	bJw-&
f:there	=;A?m
f:there'll	>KAEj
f:thereafter	oCQ;*
f:therefore	=M=El
f:these	;QS9^
f:they	PDQ"Y
f:thing	TG9TW
f:think	?<JYZ
f:third	<NMMe
f:thirty	FO_X=
f:this	<QC@j
f:those	fFH2D
f:though	>IkF5
f:three	U>:FY
f:through	_QFR=
f:thu	BG7i=
f:thur	?MH@g
f:thursday	XH]/F
f:thx	ALF@d
f:ticket	/>KbQ
f:tie	IJ@g<
f:tien	>L?Hf
f:tiene	>LCHd
f:till	B>30r
f:time	@OIUV
f:tin	gMQ<<
f:title	WH8@V
f:to	JLa>R
f:today	6FPQW
f:together	N]*7e
f:token	?N?De
f:toll	>L5=t
f:too	ca^.4
f:tooth	;LAFf
f:top	^DL;J
f:torch	SL??^
f:tot	I?]/N
f:total	G;OIY
f:totale	EMBKf
f:touch	BL;Cj
f:tour	CNX]@
f:tout	FLP=]
f:towel	ZM=DZ
f:town	?LU:a
f:trade	aNE>O
f:traiga	YFR_:
f:tran	FLAJa
f:transaction	4I=Du
f:transfer	R?/,q
f:transferable	JKcIA
f:transferr	KO=Od
f:transport	<Ba@B
f:travel	5FbHH
f:treasurer	NH5ZP
f:treat	UMJ<W
f:treatment	HNfN=
f:tree	?HA:n
f:trent	?FLLe
f:trial	IL?aL
f:trimestre	?MCJd
f:trip	YKjB4
f:truck	SL@?X
f:truste	^MGa=
f:try	QB/Af
f:trésor	kFAH6
f:trésorier	BKCHb
f:tuesday	XE46a
f:tun	ZL9J]
f:turn	KD;R^
f:tv	BNF>j
f:twelve	>M^XA
f:twice	+IAbc
f:two	%Nh]D
f:tx	EMHNa
f:type	>JgH>
f:tyre	=K9>j
f:u	?PX:U
f:uiterlijk	AL@Hh
f:um	/WH>_
f:un	,V[WH
f:una	;Ih;<
f:und	6;cBP
f:understand	FM@;e
f:underwritten	MNgN:
f:unique	<NAbB
f:unit	I=d'L
f:unles	FFl8>
f:unlock	>GS?Z
f:unpaid	fY;>;
f:uns	<?S7a
f:unser	@K:ZP
f:unter	UK@AW
f:until	[@H7Y
f:updat	5][ML
f:update	^IU?=
f:upi	=LZ_@
f:upload	NMSb4
f:upto	RL?L[
f:us	>WZHK
f:usd	7FUHS
f:use	^;=WI
f:used	GAB;f
f:user	DMFKe
f:usual	TFI?T
f:uur	=D2[S
f:uw	KF0UZ
f:v	EM=_H
f:vaccination	?KZk1
f:vaccine	@GCAg
f:valable	BL;Dj
f:valid	K?8Gc
f:validity	AGY@L
f:valley	FJ9Ig
f:valuation	aL=LD
f:value	cE_97
f:van	I<,]X
f:vanaf	KK;Ef
f:vanzelf	9EV?S
f:variable	@MgE=
f:vat	?E2@o
f:vehicl	;IaDK
f:vehicle	0Zl<;
f:verbrauch	7H6?r
f:verlengen	9Ad<A
f:verlängern	;GZa2
f:verlängert	9FU:W
f:verlängerung	CJeG;
f:vermieter	FK<Dg
f:vers	OaGL:
f:versé	DNFMa
f:vertrag	BJ^>F
f:verwarnungsgeld	GJ>Id
f:very	>FlF@
f:vet	CIaKC
f:vets	]F=a4
f:veuillez	SJG6Z
f:via	aE=VF
f:viajar	GMcJ<
f:view	MZN8Q
f:village	9NF?k
f:virement	BH=Lg
f:visit	FE[a<
f:voice	?OFOb
f:void	O^RH@
f:vollständig	?KEKc
f:vom	:W5Bd
f:von	5=J7e
f:voor	Q_T<B
f:vorauszahlungen	AI7Do
f:vorgang	NH@GY
f:vorher	ZGU=F
f:vorliegt	OJ8E[
f:vos	RGS<N
f:vote	UNH^?
f:votre	58_#Y
f:voucher	aK[K>
f:vous	6*eVE
f:vóór	>IQ=[
f:wage	[IB:R
f:wait	a@Q@B
f:waiv	ZF;=Z
f:walk	:IEaQ
f:wall	?J?Cj
f:want	:Vq/I
f:ward	?IP]E
f:warden	ENjM6
f:warm	XGDa<
f:warrant	iN=H<
f:warranty	XJ_I?
f:was	.>7C~
f:wash	>JBAi
f:wasn't	_L^;>
f:watch	?J]CI
f:water	FA1,s
f:way	N[R;L
f:ways	UMH@V
f:we	H=XJV
f:we'd	4HH?o
f:we'll	DM/Nl
f:we're	M<>OY
f:we've	MC;aO
f:wear	dH<OE
f:weather	WOG:V
f:web	>b@EC
f:website	j@X.:
f:wed	?I;Gm
f:wednesday	FNCFc
f:week	2=[B[
f:weekend	RJa:<
f:weekly	HMEKc
f:wegwerfen	@NBHe
f:wei	EMAHb
f:weight	]I?@O
f:weiter	7Fm=9
f:weitere	@K;Hf
f:welcome	GJ99h
f:well	D9LS[
f:wenn	BLeG>
f:went	8M=Wi
f:wer	bE?JB
f:werden	P?6I[
f:were	/H@8x
f:werkstatt	?FeD=
f:wet	QJ<<a
f:what	Y?]M>
f:what's	]K=9Q
f:whatever	RKfE8
f:wheel	E^?JI
f:when	V:>IX
f:whenever	;N>Fk
f:where	0EK6e
f:whether	EGFbE
f:which	HCf@F
f:while	DCdIA
f:who	a>N&O
f:whoever	CMbAC
f:whom	AG9Eg
f:whose	BK<Wa
f:why	6[>9a
f:wie	AL;Kh
f:wieder	6K@]R
f:wife's	ANAMg
f:wij	>AG<c
f:wilt	>DdEE
f:wind	ANd6U
f:window	;B/8s
f:windscreen	LNeN;
f:wine	BNI=g
f:wir	E7[MP
f:wish	SDMaE
f:withdrawal	@GCGk
f:withdrawn	>OKLd
f:without	U?mJ5
f:wochen	8FUFU
f:wohnung	EG<Fe
f:won't	K?YIO
f:word	aI;>T
f:wordt	TCa6B
f:work	-LS[a
f:world	GL8?i
f:worldwide	KMaIB
f:worri	>Ma[@
f:worth	<KO;_
f:would	NFaRA
f:writ	5KaXG
f:write	W<6UT
f:written	8KOHZ
f:wrong	JX7@Z
f:wurde	?GYBP
f:würden	BLHKa
f:x	O=C+f
f:xmas	?IKMb
f:xx	CI>Z[
f:y	O::jB
f:yard	fMIJ9
f:year	A@R@^
f:year's	?LkC9
f:yes	JHaa?
f:yet	7LVB[
f:york	ALL?e
f:you	8KSEc
f:you'd	5?bYH
f:you'll	#:lVD
f:you're	[/QEG
f:you've	8E^0S
f:your	7AJab
f:yourselv	PK?QS
f:zahlschein	cIEJ@
f:zahlung	M@0<_
f:zazzl	>KECg
f:zolang	>J@Ci
f:zone	9JdBB
f:zu	M:I4^
f:zum	J?Q;X
f:zurück	>K>If
f:zwei	;JEKf
f:{x}	HG:Gp
f:£	CL>Ra
f:à	H/_)R
f:è	ZH.8Y
f:échéance	6J<Gm
f:été	JN?L_
f:über	@IQF[
f:überweisen	]?D?K
f:überweisung	[K@HL
f:€	PAV4U
f:₹	IMCLc
ff:! !	TKU?K
ff:# !	BKa?S
ff:# #	DLJ1d
ff:# $	X9GBR
ff:# %	^>SDC
ff:# :	JBAcK
ff:# a	7<O-h
ff:# am	W?&bG
ff:# and	@D5^U
ff:# appli	gM?EA
ff:# as	>MGaE
ff:# at	UJ0aN
ff:# b	NJaBE
ff:# before	>MGMf
ff:# bis	MO=Od
ff:# book	IK:Mg
ff:# c	@EP:a
ff:# cash	TK;_@
ff:# cent	HGaGC
ff:# charge	bNGLA
ff:# clos	MN;Ig
ff:# cr	?FJJd
ff:# d	BFY=M
ff:# day	SN7Ca
ff:# days	OT].G
ff:# deposit	4H4Pb
ff:# each	aH>8O
ff:# eur	'?K4h
ff:# euro	NDF4_
ff:# fee	iFEB8
ff:# for	D>KYR
ff:# from	6H1Dy
ff:# gb	<ZgE8
ff:# goes	FN?Ke
ff:# gst	IMBEf
ff:# h	YE44X
ff:# has	IK.[Y
ff:# hour	CJ^>I
ff:# if	TJ7?d
ff:# in	2F3/~
ff:# instalment	BLMMc
ff:# is	HHPaC
ff:# issu	:E_MX
ff:# k	@H1Fn
ff:# kg	CI?=g
ff:# km	:C0o5
ff:# ksh	fH>G>
ff:# kwh	GD"6~
ff:# l	EJ?Ae
ff:# left	=K8Go
ff:# m	EHO3_
ff:# mile	9EXRL
ff:# minut	@J>Di
ff:# month	J>WNM
ff:# nd	SY><K
ff:# of	QCL<V
ff:# on	i^HT0
ff:# one	Q>OHR
ff:# or	G<L-b
ff:# over	BKCHd
ff:# p	N?bM>
ff:# paid	"BgPI
ff:# payable	BNKNb
ff:# payment	kNML5
ff:# per	_=nC*
ff:# plus	<LDGh
ff:# pm	5C7Ph
ff:# r	?JWMR
ff:# receiv	9FA_P
ff:# room	FK@Ef
ff:# san	bMFL@
ff:# seat	EL@YL
ff:# shall	8MCLl
ff:# sharp	<MC^I
ff:# single	EKAMf
ff:# st	iCLG<
ff:# t	MM?Ma
ff:# tax	KO?Ch
ff:# th	RIY:N
ff:# the	WM]G@
ff:# this	2IKVk
ff:# total	HM?>m
ff:# trip	KOEKa
ff:# unit	AMAJb
ff:# until	LPCJa
ff:# usd	=GSKS
ff:# uur	=D2[S
ff:# was	GM?Hg
ff:# week	<I^ZD
ff:# when	bHNO@
ff:# which	GMFGc
ff:# will	?](VZ
ff:# with	=G[:_
ff:# x	3B6;v
ff:# year	KIT;S
ff:# {x}	sLV>,
ff:# £	e16UA
ff:# €	MIO/a
ff:$ #	ODL?X
ff:% #	=J=Dj
ff:% .	NIO?Q
ff:% and	WN_D:
ff:% appli	SNdL:
ff:% less	HNZ@S
ff:% of	eKN;<
ff:% off	_J69M
ff:% on	dNHAC
ff:% p	dG?CF
ff:% penalty	TML];
ff:% per	bM6FI
ff:. #	O<VKI
ff:. accru	aMGK>
ff:. by	>LJaF
ff:. on	ZNJY?
ff:. {x}	@F:@n
ff:: #	C=NRW
ff:: $	P@aY>
ff:: a	TM9aH
ff:: dr	DICBd
ff:: it	JN8Mh
ff:: k	JO9aD
ff:: mrs	=KFDk
ff:: n	JMeM;
ff:: nil	3IHKn
ff:: no	;Ge>@
ff:: none	=I9Ko
ff:: noth	BJ9Lj
ff:: off	KMlI3
ff:: one	<N9Hl
ff:: payroll	@^?MI
ff:: please	:MD^O
ff:: r	9_=FK
ff:: s	IMDKc
ff:: send	R@<@]
ff:: the	cJIB>
ff:: yes	]N]L;
ff:: you	SH<]J
ff:: your	NOEJa
ff:: {x}	]<ODN
ff:: €	4Ge?B
ff:; it	<NQI]
ff:; no	_NOJ>
ff:; the	XM;_P
ff:; you	_I>LM
ff:? #	CMKMa
ff:a $	fB<Y:
ff:a .	a@18P
ff:a better	_O^M8
ff:a bill	;EE=l
ff:a charge	>L:Jl
ff:a check	4HUg7
ff:a cheque	=MHJa
ff:a copy	VFC>a
ff:a corner	LPaLA
ff:a day	1EVOT
ff:a deposit	KNEe@
ff:a different	>aHOC
ff:a fine	^N_I8
ff:a free	LL>>a
ff:a full	CH^<O
ff:a head	<LE@i
ff:a kettle	CMY<Q
ff:a las	8G:]N
ff:a late	aMKI>
ff:a look	@Md=C
ff:a month	SVW7D
ff:a name	COEHe
ff:a new	,:rB@
ff:a pagar	CMDHf
ff:a payment	DOILa
ff:a penalty	fLR>6
ff:a place	CGD@d
ff:a prepayment	]O=GT
ff:a quiet	gKDC<
ff:a request	8LLGi
ff:a review	gLR=:
ff:a second	bKAHT
ff:a short	=LOTU
ff:a sign	NJ<?d
ff:a slot	DNDbA
ff:a time	WMHY@
ff:a towel	]N>FV
ff:a very	AMDEb
ff:a warrant	iN=I;
ff:a week	5C=>u
ff:a year	6HTBX
ff:a £	KaILE
ff:a été	JN?L_
ff:ab #	P?7]J
ff:ab .	;H[CZ
ff:able to	aIY:>
ff:about #	BJ><g
ff:about $	BNjN7
ff:about a	CNZ[=
ff:about the	/K;Ls
ff:about {x}	;I6?q
ff:accept our	FOELb
ff:accept that	>NIKe
ff:account .	CbVAF
ff:account :	RG:La
ff:account balance	aOLMA
ff:account by	FMFGg
ff:account ending	a:KLJ
ff:account is	1J7@s
ff:account number	k5=A@
ff:account of	QNJ]>
ff:account on	5a=Ac
ff:accru daily	cNLJ;
ff:added to	aMGMA
ff:addres :	]I5FM
ff:admin fund	DMGMa
ff:after #	RH3LX
ff:after .	bINQ9
ff:after due	lONL4
ff:after five	aLWM9
ff:after that	aBlI)
ff:after the	HJX=S
ff:after {x}	_AA5U
ff:afterward .	NN<B^
ff:again .	RCd2B
ff:again before	;_dI6
ff:again by	7HHLk
ff:again from	CNGGe
ff:again this	?K>Kf
ff:aged #	NO@Nb
ff:ahead .	9JR=b
ff:all !	5CJ[]
ff:all .	WLQZ=
ff:all at	aK>?H
ff:all day	GKJ?]
ff:all of	]N>:R
ff:all paid	;LDBi
ff:all right	@MJJb
ff:all the	aJ8:S
ff:all your	:M8Ek
ff:allowance £	FOJNa
ff:along with	FNKIa
ff:am on	?JFKh
ff:amount $	UE/Dd
ff:amount :	@J/Bw
ff:amount due	oF8=7
ff:amount payable	AINOa
ff:amount you	?MMOb
ff:amount £	(<<8{
ff:an .	YDX8D
ff:an account	YD_@?
ff:an extra	:J^IM
ff:an hour	7J9<s
ff:an offence	>LT_E
ff:and #	OG6h;
ff:and a	^GXY6
ff:and all	aN=JL
ff:and any	VOV_<
ff:and bring	7La7T
ff:and come	NOAOa
ff:and cost	]N=YB
ff:and email	=HJF[
ff:and get	?LE?d
ff:and i'll	=NBMh
ff:and in	JOCKa
ff:and includ	INAEf
ff:and is	XK8TP
ff:and it	7M^9Q
ff:and it's	TLeF9
ff:and keep	TL[?A
ff:and mail	ZN@HY
ff:and night	AOKLc
ff:and no	UH^[4
ff:and noth	HL:Ii
ff:and other	@KIMa
ff:and paid	BLJFb
ff:and pay	=HU?Y
ff:and pin	GOCKa
ff:and return	8L:<p
ff:and send	ALcGF
ff:and tell	=HIKg
ff:and the	YCJ-Z
ff:and there's	HLHAa
ff:and we	_J5ZO
ff:and we'll	^>R3M
ff:and will	/JU2g
ff:and you	KFU-X
ff:and your	<DLZS
ff:and {x}	DE3;q
ff:annual rent	KNaMA
ff:annual review	bKIN>
ff:annuelle :	JMBMa
ff:another one	HM?Ic
ff:ante del	VG2:Y
ff:antrag auf	DLbH?
ff:any .	_L>HF
ff:any more	MN:Kg
ff:anyone .	BOHDb
ff:anyone wish	JNGHa
ff:anyth .	D95Fp
ff:app .	8YB[S
ff:appli .	NMH@^
ff:appli for	@M>Ig
ff:appli to	ZKXH@
ff:applicant :	JNFMa
ff:application .	MOcK@
ff:apply .	9L=V^
ff:apply for	HIC:d
ff:apply to	LOaNA
ff:appointment .	@L;aI
ff:appointment {x}	GLGCa
ff:are .	ZL0=l
ff:are cover	EOaJD
ff:are free	0GQ6b
ff:are includ	TLf>2
ff:are no	9JMDb
ff:are not	aEPND
ff:are on	cMHAD
ff:are over	>MCKf
ff:are request	?^VMC
ff:are sorry	;]HNL
ff:are still	9MWHa
ff:are welcome	YN@FV
ff:around {x}	:LVC^
ff:arrear will	dMMH=
ff:arriv {x}	BKJGd
ff:as a	+IJSe
ff:as agre	GO=Mg
ff:as before	PN0In
ff:as it	@N<aW
ff:as of	KOCMa
ff:as per	FCKNa
ff:as this	KONe;
ff:as usual	SH<AW
ff:as we	?OdE@
ff:as well	TE4:f
ff:as you	HJG?_
ff:ask again	;JUJT
ff:ask us	C^>DS
ff:asked for	AI=W]
ff:asks for	IOaF@
ff:assessment :	JOCKc
ff:at #	VA8SX
ff:at a	aIR>G
ff:at all	WMPZ@
ff:at any	M]W4F
ff:at home	KL<8g
ff:at least	=[FBW
ff:at no	YN]C<
ff:at noon	=Lc@G
ff:at once	YJ:WH
ff:at six	HNAMb
ff:at the	P?KMS
ff:at your	]CJ2O
ff:at {x}	^K:FL
ff:at £	MG?XW
ff:attach .	eH<FA
ff:attend .	BNCbD
ff:attract a	gM>;>
ff:au delà	_IZ?:
ff:au plus	=LRKY
ff:au {x}	:MEGk
ff:aucune démarche	GL<Hg
ff:auf dem	_ARC?
ff:auf ihrem	?KJLd
ff:aufmachen !	GLFEa
ff:auto renew	<Fc<C
ff:automatically .	;IZIN
ff:autopay is	N;JMZ
ff:avant le	D>RWP
ff:average daily	]I@GG
ff:away .	^G[H:
ff:b $	^K8LY
ff:b .	EL?Gd
ff:back .	DFa6J
ff:back by	gKO;@
ff:back for	CNE8g
ff:back from	>LP:a
ff:back in	DJZ=P
ff:back on	LL8=c
ff:back so	@NSFY
ff:back the	KObF@
ff:back to	AC9Ud
ff:back {x}	YFD>M
ff:back £	FL8Ji
ff:bailiff get	aOONA
ff:balance #	R7FDU
ff:balance $	@H7Hi
ff:balance :	=K3Lq
ff:balance is	FI?Ga
ff:balance nil	7CGBi
ff:balance of	_M;CK
ff:balance on	?JGaJ
ff:balance s	MNdM<
ff:balance to	:^JNI
ff:balance £	23>Jx
ff:bank .	^@Z:B
ff:bank account	VT7FO
ff:bank by	BMHLa
ff:bank on	WM>LV
ff:bank transfer	>MMOd
ff:base #	DLGDf
ff:basic #	9KLOg
ff:bay #	GNAFb
ff:be able	_JL<K
ff:be allow	CNeL;
ff:be announc	UOC[@
ff:be at	ZM@FT
ff:be back	>NZ7X
ff:be carri	DLZY:
ff:be charg	?C]CT
ff:be claim	JOeN:
ff:be collect	I];>Q
ff:be credit	8L@Ho
ff:be empti	JOAJc
ff:be empty	DNg[2
ff:be given	6NdDK
ff:be hand	XMJa>
ff:be in	aHBaB
ff:be issu	ZM?HP
ff:be made	/?UBe
ff:be moved	EJK@^
ff:be no	@MRH[
ff:be off	ENBBg
ff:be offer	TMaE>
ff:be on	8L5cK
ff:be out	=Oa[<
ff:be paid	UEPc=
ff:be pick	?NEBg
ff:be put	bN=[B
ff:be refund	<K==n
ff:be return	7KR^T
ff:be seen	@JRYL
ff:be sent	^^>E=
ff:be serv	VN?WH
ff:be turn	bOKL?
ff:be used	BL>Ef
ff:be with	,I@8{
ff:because of	ELFLa
ff:because the	EOdL>
ff:because you	9GRGZ
ff:been paid	VM7G^
ff:been told	HNEMa
ff:before .	W?C4Z
ff:before send	ZO?KR
ff:before that	QKy@#
ff:before then	PSb9?
ff:before we	;JV<^
ff:before you	JLD8_
ff:before {x}	IZ#Be
ff:beforehand .	<[VII
ff:begin :	ENGCe
ff:begin {x}	q@7H5
ff:beglichen .	BK?Kc
ff:behind .	Z^DK<
ff:behind the	@N@If
ff:bei der	aL9JQ
ff:bei uns	6HRBZ
ff:beitrag #	@KZHK
ff:below and	DLFJc
ff:benefit $	IG7Ei
ff:between #	9L;fB
ff:between {x}	CMDDd
ff:bill #	JNBGf
ff:bill $	aL8LI
ff:bill .	R5=GW
ff:bill is	9J=^R
ff:bill period	cMHB?
ff:bill to	kE95?
ff:bill will	:NaNV
ff:bill you	>NCMf
ff:biller #	jJH>6
ff:bins will	_N=HH
ff:bis #	JM;Mg
ff:bis dahin	cCOAC
ff:bis zum	OA1=h
ff:bis {x}	=Tg.A
ff:bite :	GLGCa
ff:bitte bis	Z@ZBB
ff:bitte geben	aJ@DM
ff:bitte überweisen	VH?JR
ff:blood count	HN@Fe
ff:book .	BJNa9
ff:book before	@M:]X
ff:book by	CLFGf
ff:book day	HL;Bf
ff:book on	<MQHa
ff:book with	=J;cN
ff:bought {x}	FG>De
ff:box #	9J8Dt
ff:bpay biller	jJH>6
ff:bring a	b]1EJ
ff:bring it	<LU>Z
ff:bring this	5@=aN
ff:build society	:L^EK
ff:but the	?LU_=
ff:but you	^LPD=
ff:by #	<HJaO
ff:by :	CGAEo
ff:by card	_:@7O
ff:by cheque	ZM[F@
ff:by direct	QC2Bi
ff:by giro	LO=Jd
ff:by itself	@KOGV
ff:by our	>MCIf
ff:by paying	bL>9K
ff:by phone	WJQ9M
ff:by post	fNBF@
ff:by that	[NLa2
ff:by then	qGa7'
ff:by us	GMEKb
ff:by you	b;BLG
ff:by {x}	=K7Yd
ff:c #	OFJ:a
ff:c $	CNALf
ff:c .	4IXFX
ff:ca #	GL?:h
ff:cachet et	JKcI@
ff:call .	BIV<W
ff:call our	CNLGc
ff:call out	DL?Df
ff:call the	DN@VY
ff:call to	TG8_D
ff:call us	_DaX1
ff:call {x}	ALBEf
ff:can ask	W_U@8
ff:can be	3YcNJ
ff:can do	?Ia?N
ff:can keep	<L=Ii
ff:can only	aN@HC
ff:can pay	jJA><
ff:can stop	:aEEG
ff:can take	VMJ=W
ff:can you	RA5:^
ff:can't be	3D_e3
ff:can't come	;L;[W
ff:can't keep	aJ@JN
ff:can't make	>J8V]
ff:can't manage	ZJ=DO
ff:can't renew	LNnK2
ff:cancell it	OP@Na
ff:cancell on	@MHKd
ff:card .	_?;CP
ff:card :	jE;I8
ff:card and	AM@;g
ff:card as	WE8Ia
ff:card on	4FO>i
ff:card or	eJ[@4
ff:card will	>LUCR
ff:card you	>aA:a
ff:carri forward	>MNNc
ff:carri on	VFK;S
ff:carri over	@KQWM
ff:carry on	@LcEE
ff:case .	LLDLa
ff:cash in	<[]N?
ff:cash or	ZI>YE
ff:cashier :	DKCBo
ff:cashier user	ENHMa
ff:caus .	:]AKM
ff:ce jour	JMaJ?
ff:certificate .	GN4Km
ff:certificate is	=IYZI
ff:certificate no	MOaM?
ff:certify that	BL9Il
ff:cette date	?JaBE
ff:change given	>L^AG
ff:change the	;MMGb
ff:charg #	aJ;FJ
ff:charg .	FFK@a
ff:charg and	LNBMa
ff:charg on	7NEMl
ff:charg {x}	BIcJ@
ff:charge .	*BMcY
ff:charge :	@NG^I
ff:charge for	GNEKc
ff:charge is	iNGK7
ff:charge you	ANK?]
ff:charge {x}	^NYK>
ff:charge £	@J:Io
ff:check #	9IHHk
ff:check .	_KG<U
ff:check or	bNTI;
ff:check our	bOIEC
ff:check to	7M[aA
ff:check your	DL_d5
ff:check {x}	TMH>[
ff:chequ to	eNJG<
ff:chf #	IM7Il
ff:choose a	MNdN9
ff:claim :	LO<Of
ff:class begin	aMGJA
ff:clear .	dL?AK
ff:clear fund	@NELd
ff:clearance is	?NNOa
ff:clos #	>LCDg
ff:clos balance	@KEKi
ff:clos for	TKC;Q
ff:clos on	;KAcH
ff:clos the	<LYFY
ff:coach leav	AMHaC
ff:collect from	=@^=L
ff:come .	TJO0S
ff:come back	@L]>J
ff:come first	EOJLa
ff:come home	FL=[P
ff:come in	]MNe4
ff:come off	kGJH7
ff:come on	=LY9[
ff:come out	EK0<t
ff:come to	Ua@8P
ff:come with	=NG@h
ff:coming back	DKN>^
ff:company .	[JdH7
ff:company will	ENFFe
ff:con el	WKaH<
ff:concert {x}	bKIL@
ff:confirm that	ENALc
ff:confirmation of	<B?Ad
ff:consumption #	INGMb
ff:contact us	HDGMa
ff:contribution $	;LMNe
ff:copy of	@MCFf
ff:cost $	K[:<a
ff:cost .	A<ZDY
ff:cost noth	7K?Y[
ff:cost of	>LBKh
ff:cost you	^U[I6
ff:cost £	TC8V]
ff:could you	aG;=K
ff:cover .	LNgN8
ff:cover from	IMDKa
ff:cover this	BLMEa
ff:credit .	FKDMb
ff:credit of	@KJAe
ff:credit to	9MAHm
ff:customer name	iMG=:
ff:customer only	EMFBa
ff:d #	@FW;O
ff:d .	RJ>@W
ff:da pagare	CL?Gb
ff:da uns	PK=EV
ff:dahin können	FMAFc
ff:damit ist	?MGMc
ff:danach verlängert	BMa@D
ff:date .	DEZa;
ff:date :	EE@9h
ff:date of	GFE=b
ff:date rs	lOOM4
ff:date {x}	C?"Dp
ff:dated {x}	MK5>d
ff:day after	NMjG2
ff:day and	=J[9V
ff:day at	LO@Jc
ff:day for	EEO8^
ff:day is	=NAEh
ff:day or	>NW]D
ff:day weekend	aLFGE
ff:day {x}	8HK;c
ff:days .	KdN;I
ff:days and	?LBJg
ff:days before	9CMIa
ff:days of	RGWT@
ff:days so	]N?ZA
ff:days £	>GADm
ff:de #	:iP<@
ff:de la	C3ZXJ
ff:de votre	KDc4B
ff:dear mr	0<I7f
ff:dear mrs	;D;=j
ff:death benefit	FM:Lg
ff:debit order	6_KNM
ff:decision by	9LObF
ff:del {x}	,FN6e
ff:delinquent after	eMJM<
ff:den antrag	DLbH?
ff:den {x}	HMdL=
ff:department of	IMaEC
ff:deposit $	AJBJi
ff:deposit is	@NT:a
ff:deposit of	8H;_N
ff:deposit £	CK]:P
ff:der beitrag	SE:FU
ff:desk .	PGR6V
ff:desk or	ZMZM@
ff:detail are	cNKZ9
ff:detail before	aOLO@
ff:di €	:J5aJ
ff:diagnosi :	CMGJc
ff:die lieferung	ENEEa
ff:die mahnung	:KCHg
ff:diese mitteilung	CJILa
ff:direct debit	X;(Hk
ff:direct deposit	7IMNj
ff:discharg :	JNGEc
ff:discount £	EKAMf
ff:distingué .	TMJ<T
ff:do .	::2Jw
ff:do anyth	>>HEd
ff:do it	FKkA;
ff:do not	"6IVl
ff:do noth	?Kd?F
ff:do that	ALaEJ
ff:do the	ZKZB=
ff:do write	>ILMd
ff:doen .	GL=Mf
ff:does .	GOEOa
ff:does not	.;a?g
ff:doesn't suit	HOEDe
ff:don't have	>HOPW
ff:don't hear	INdFB
ff:don't need	2=<Cr
ff:don't want	^H9a?
ff:done !	;N@Sa
ff:done .	EM7aR
ff:done the	HO>Nd
ff:done {x}	JNIHc
ff:door .	UI3QU
ff:down .	:MdDF
ff:dr .	AIKAa
ff:driver will	?NDJd
ff:drop it	XJ:=Y
ff:du {x}	OL@E[
ff:due $	eH=JC
ff:due :	GH=Ab
ff:due by	5JIIq
ff:due date	PA;FY
ff:due on	_JQ_<
ff:due to	:MCHh
ff:due {x}	X<'2[
ff:démarche à	GL<Hg
ff:dû :	=HKMd
ff:e mail	ENT@]
ff:e oe	JM<He
ff:e transfer	ELB<e
ff:each .	9MGaM
ff:each month	eDaC:
ff:each time	SBB6]
ff:earn #	^NPI?
ff:een nieuw	ILjF5
ff:eigen risico	DEU>P
ff:ein .	]I@@N
ff:eine monat	aKIDC
ff:einen neuen	KMbK>
ff:el contrato	<JVCQ
ff:el recibo	GM=Kh
ff:el {x}	<C[-T
ff:empty .	?M[ZC
ff:en #	GLCKc
ff:en la	R_OZ:
ff:en met	VI;BV
ff:enclos .	VH_=B
ff:end of	HDK9^
ff:ending {x}	EMDIc
ff:ends #	EJHaA
ff:ends on	HN?Ke
ff:ends {x}	=?R-a
ff:energy bill	bMMK>
ff:enough .	EOCId
ff:enough in	Vg>I3
ff:enroll in	aJ6Fe
ff:entitlement to	KOaI@
ff:entri #	IMbJ=
ff:entro il	XH;@W
ff:erhalten .	BNBDb
ff:erhalten sie	EK@Kd
ff:es am	DLIIb
ff:et le	:ISE]
ff:et signature	JKcI@
ff:euro .	TJ7EX
ff:even if	NNI=X
ff:every four	EMGLa
ff:every month	UK^I>
ff:excit !	8MKBh
ff:exmatrikuliert .	ZG>JJ
ff:expir :	KNEHa
ff:expir on	YH4RY
ff:expir {x}	7@(aT
ff:expiration date	CL>Lh
ff:expiry date	:IAFj
ff:expiry {x}	>EKBa
ff:extend .	@M[CN
ff:extension #	;^ULC
ff:f seat	=JK_D
ff:fail which	aNaG9
ff:fair wind	ANd6U
ff:faire .	9I9Fo
ff:fall away	8NbLP
ff:fall due	aM=ME
ff:famili who	aIFGB
ff:fecha de	7J:Bp
ff:fee $	5FGDh
ff:fee .	M^7>Z
ff:fee :	>H=l8
ff:fee is	bI/3S
ff:fee of	WBOa@
ff:fee rs	aLQa5
ff:fee £	BEX6Y
ff:fees and	dOAEA
ff:festgesetzt werden	HLFLa
ff:file .	aKQ[;
ff:fill a	ENBBd
ff:fill in	8HN7h
ff:fill up	;MgP5
ff:final bill	IM4Ml
ff:final payment	<_bA8
ff:find a	HOEGa
ff:find it	HKELa
ff:fine .	9MSLa
ff:fine £	9HABk
ff:finish by	IOCJa
ff:finish {x}	4CZ?R
ff:first day	9MHbM
ff:first half	DNFEf
ff:first of	aJYH=
ff:first one	dMZF9
ff:first payment	4JcGE
ff:first repayment	GM;bB
ff:five minut	DNNh7
ff:fixed rate	AMFMd
ff:flat #	IMGMa
ff:flower rota	HND>d
ff:follow .	:LZ]?
ff:follow without	dOMM<
ff:for #	6CEXa
ff:for $	B?^FL
ff:for .	eK3@O
ff:for :	:JW<R
ff:for a	I8QaH
ff:for another	9J_X>
ff:for cash	@L5_W
ff:for each	SLU:S
ff:for everyone	FaJED
ff:for everyth	aJM??
ff:for free	DLAGc
ff:for information	BG?Hc
ff:for it	7K@Y^
ff:for money	<I>Ej
ff:for now	<MZIP
ff:for one	?ORZJ
ff:for payment	7KKGj
ff:for shopp	CI:Gg
ff:for some	HOGCc
ff:for ten	_IH?E
ff:for that	JLU<R
ff:for the	7>[cI
ff:for this	cHWE@
ff:for those	@NCDh
ff:for three	CL<Cg
ff:for two	AKbBE
ff:for which	]OYF?
ff:for you	XY?WK
ff:for your	SGG6]
ff:for {x}	GI4WY
ff:for £	TKj:5
ff:for €	LOBNa
ff:force until	CM@Kh
ff:forget it	>N^GH
ff:form back	bOJDB
ff:form by	;M=Sb
ff:form to	OJAFa
ff:form you	9NHJi
ff:free .	XGaV;
ff:free for	GM7aZ
ff:free if	EJ<:l
ff:free of	NGPaE
ff:free until	>LFBe
ff:fresh water	GLAGg
ff:freundlichen grüßen	=MYJU
ff:fri {x}	:E7^P
ff:friday {x}	9ID=k
ff:from #	<MX;T
ff:from :	@M9Gm
ff:from all	_NC=M
ff:from midnight	FMCCf
ff:from month	JN=Mc
ff:from mr	KNDHb
ff:from smt	JO<Nf
ff:from the	a7WX9
ff:from then	3H]<Q
ff:from you	TJcM<
ff:from your	H2F6g
ff:from £	2GFZW
ff:full amount	aNMKA
ff:full year	IND@b
ff:fund $	<L9Hm
ff:fund .	KFTa<
ff:fund by	AOEMb
ff:further to	BMJNa
ff:fällig {x}	HJBEc
ff:für die	?LaFC
ff:gap .	GOfO;
ff:gate .	XKVW;
ff:gate on	NN>H_
ff:geben sie	aJ@DM
ff:geehrte frau	BC=Ba
ff:geehrter herr	?A;Af
ff:gegenstandslo .	XF:DR
ff:gelöscht .	:KACh
ff:get a	aIXB@
ff:get in	KO>Lf
ff:get on	:FJKh
ff:gibt es	ELEHd
ff:give it	?MbBG
ff:give you	HN<Jf
ff:given .	6MVFa
ff:given out	VOaC<
ff:given {x}	IMCGe
ff:go .	9KSAc
ff:go ahead	=NBMe
ff:go on	WBa>B
ff:go out	XC:^B
ff:go to	KJK@]
ff:god bles	=NHId
ff:goes on	4I^GL
ff:goes out	FK>SV
ff:goes to	jHFH:
ff:going home	UKZ[<
ff:good .	RNT@S
ff:good enough	EOCId
ff:good for	ALU>T
ff:good luck	;M>Dg
ff:good through	:JWYG
ff:good until	VLcI4
ff:got your	_KXZ1
ff:grace .	]JMK8
ff:grant {x}	@MJLc
ff:gst #	CLAFc
ff:guest .	@MJ[L
ff:h .	_I>EI
ff:hacer nada	>NHIc
ff:had your	WN@<Y
ff:half $	eLON;
ff:half of	>NINe
ff:half off	GNEIb
ff:hand in	VNL<P
ff:hand it	WO^G>
ff:hand over	fM>?B
ff:happen .	>I[EK
ff:happy with	8I;Hl
ff:has a	9K8Bp
ff:has already	WK4Ah
ff:has been	3HBIr
ff:has chang	<_]I>
ff:has to	UEXV@
ff:have a	HE_5T
ff:have been	QM8aN
ff:have gone	;Iba9
ff:have it	:GV[I
ff:have noth	;LWHZ
ff:have the	SEa7J
ff:have to	-KUEb
ff:have until	HN@Nd
ff:have your	TCXc8
ff:have £	KODMa
ff:haven't had	UO?YH
ff:he is	WNBa;
ff:he's coming	BLAAf
ff:health form	UM@>Q
ff:hear from	=LeY2
ff:help .	TMa@?
ff:here by	BNJaD
ff:het bedrag	:LHJh
ff:het niet	eKDD<
ff:him a	[J88U
ff:hire £	GLJHa
ff:history continu	BNLMa
ff:hoeft niet	=I8@k
ff:hold an	bGBJD
ff:holiday .	DN?Ff
ff:home .	FK?Gc
ff:hon .	eIUQ5
ff:hour .	;MX@]
ff:hour ahead	HNDLa
ff:hour rate	IL6Kj
ff:house .	WK]>@
ff:how much	DKFLc
ff:how you	:YILT
ff:i am	GNG?a
ff:i'm afraid	BNa?O
ff:id .	YL>^A
ff:id :	GLBGj
ff:if any	>[RFM
ff:if it	7@WaQ
ff:if it's	SIW9L
ff:if paid	fONJ;
ff:if that	bM<?I
ff:if the	kEMK7
ff:if this	dM4;H
ff:if we	VGaL=
ff:if you	UAmM4
ff:if you're	Q@QPJ
ff:if your	K^I2R
ff:ignore the	?MIaN
ff:ihnen #	GNCMa
ff:il sera	=HMEZ
ff:il {x}	RA&XR
ff:importe total	JNDMa
ff:in #	>H6Ap
ff:in .	P@1Va
ff:in a	CIV;W
ff:in and	?KYGR
ff:in arrear	a_BD8
ff:in by	eGT>9
ff:in cash	aMX6>
ff:in for	OJR7W
ff:in force	CM@Kh
ff:in full	&C=Np
ff:in it	dKN<6
ff:in my	9K<@m
ff:in no	;KXXL
ff:in one	hH2F=
ff:in our	/DU;a
ff:in person	VIO?M
ff:in solidarity	HL9TT
ff:in the	Mi?JL
ff:in them	UNG@X
ff:in time	:MVH^
ff:in touch	DNCGc
ff:in two	4][EG
ff:in your	X:E^I
ff:inc .	CIDIa
ff:incl .	aM>KT
ff:includ .	1^a<J
ff:includ {x}	INAEf
ff:income $	HNCMa
ff:information .	AG<Fg
ff:instalment #	dCGK?
ff:instalment of	@GVHX
ff:instalment {x}	<>FKi
ff:instead .	@MW;_
ff:instruction :	EN;Me
ff:insurer has	IICFb
ff:interest #	NM9L^
ff:interest .	7LaFY
ff:interest added	:MOOg
ff:interest of	aNHK>
ff:interest rate	>MNOd
ff:interest runs	fNEL9
ff:into a	<L[MT
ff:into your	9H>Ho
ff:invoice #	HLEKc
ff:is $	DM@Hi
ff:is .	AN=aQ
ff:is a	FBI<g
ff:is added	mKDE5
ff:is at	aLP??
ff:is attach	6M>In
ff:is by	LNFJa
ff:is clos	?LFaF
ff:is coming	HKGcA
ff:is due	NK]Z>
ff:is enclos	<IaEK
ff:is fixed	CM=Ff
ff:is for	8I8Co
ff:is free	?MUWL
ff:is going	^MJT7
ff:is in	>MBEj
ff:is issu	QO?KU
ff:is need	GM6Bb
ff:is no	7G[@O
ff:is not	/CW4k
ff:is noth	=M8Jo
ff:is now	9MQEd
ff:is off	]HbZ,
ff:is on	5:aRR
ff:is over	aLXM@
ff:is owed	>GD]Q
ff:is paid	aL-DW
ff:is payable	[HB2_
ff:is requir	=ETLa
ff:is right	@M>^Q
ff:is switch	KNgL9
ff:is the	4LaDK
ff:is your	:MJaT
ff:is {x}	T@R3T
ff:is £	VGH0^
ff:issu .	FNAIa
ff:issu :	ELACg
ff:issu on	GNCHe
ff:issu {x}	6E^Ka
ff:issue date	HM>Kc
ff:ist am	Ga;BJ
ff:ist damit	AKGLc
ff:ist nicht	=JNI^
ff:it .	M;]0Q
ff:it ?	aHC<I
ff:it a	?MELb
ff:it again	AJd=E
ff:it and	i?YG2
ff:it at	CMAGd
ff:it back	=K_>M
ff:it before	XEU?G
ff:it by	7D;Xd
ff:it can	CMaY:
ff:it cost	DHcFI
ff:it does	:<]A]
ff:it for	@=_8L
ff:it from	>JTHV
ff:it is	?HV@[
ff:it isn't	0JIBn
ff:it land	GOKDa
ff:it last	DOA>h
ff:it may	>I;Gf
ff:it out	RM>Eb
ff:it ring	[L@aA
ff:it the	FO>e>
ff:it then	<L<Ok
ff:it to	[Ib7>
ff:it was	LL>Ef
ff:it will	+HD=o
ff:it with	aJ_F8
ff:it won't	VDkC6
ff:it's free	SL>^M
ff:it's the	XN8PZ
ff:it's your	7^_HB
ff:itself is	fONF<
ff:j .	:KcDA
ff:je hoeft	AK@Fd
ff:join fee	=MDBc
ff:jusqu'au {x}	YDY1F
ff:k #	EK5Jk
ff:k .	EL5aN
ff:keep #	bNR><
ff:keep it	5Ka>J
ff:keep the	EFjK>
ff:keep this	:]IAX
ff:keep work	>OVMa
ff:keep you	7L9Eq
ff:keep your	@GY4c
ff:kein sepa	iKCG6
ff:kl #	GNIFd
ff:know by	<HK?a
ff:know your	_OXO=
ff:konto .	aC:DK
ff:ksh #	cBF5H
ff:kwh #	9L@Ek
ff:kwh £	KN=Ic
ff:können sie	=JQ>Y
ff:la plaza	hH:^4
ff:la sua	BJ8;k
ff:landlord is	@MX;U
ff:last day	.A?3u
ff:last one	Z>:IO
ff:last until	?N?Lf
ff:last year	aKR@B
ff:last year's	GLcGB
ff:late ?	dNFB@
ff:late fee	SAA@S
ff:late payment	LF3T[
ff:later .	^Db64
ff:latest .	4MAZ[
ff:le trésorier	BKCHb
ff:le {x}	UXW7D
ff:lead to	hOHL:
ff:leav at	AMHaC
ff:leave at	?IE>k
ff:leave it	dHH>D
ff:leave the	@JBZS
ff:left #	FJ4In
ff:left to	/D?Gt
ff:left {x}	LMJJa
ff:leider nicht	>JhG9
ff:less than	JNjH7
ff:lesson on	aOMIB
ff:let it	YN]E@
ff:let us	7IL8h
ff:let you	LOcO<
ff:letter .	JM:Ig
ff:letter of	?NNOa
ff:licence .	NNbI<
ff:lieu le	aMIG@
ff:life .	IK8Ih
ff:lift a	FL=Lg
ff:lift b	AM?If
ff:like .	RF1^M
ff:like to	5JNDe
ff:link .	>LJIe
ff:list of	>ORGX
ff:location :	HNAIf
ff:lodg by	bOUF@
ff:look after	9ITM_
ff:look again	7^CXM
ff:look at	:E[QI
ff:look rusty	ILCIa
ff:loss of	WN>F_
ff:lost .	VL@LY
ff:m .	I>TKP
ff:maand .	@LaGD
ff:made to	=OIKc
ff:mail addres	LOBJa
ff:mail it	6L9aW
ff:mail {x}	fNJJ=
ff:maintain sufficient	adBK.
ff:make it	<J7Ua
ff:make sure	SaDL<
ff:make them	AOHOb
ff:mandat vorliegt	PK=EV
ff:maternity pay	=NaLE
ff:maturity .	dK5Y9
ff:maturity :	8M[MN
ff:maturity value	;M[MJ
ff:may apply	:MZXK
ff:may ask	KIN@W
ff:may be	T@6<_
ff:may concern	CI<He
ff:may follow	iNMK8
ff:may have	ZIaB6
ff:may lead	hOHL:
ff:may look	ILCIa
ff:may renew	EJL_=
ff:may tear	;OMNe
ff:me .	^JU=D
ff:medical aid	EAHKe
ff:medical equipment	CMH?a
ff:meer te	FMBGa
ff:meet on	AK@^Q
ff:meet {x}	YGCY@
ff:mehr .	FNiJ6
ff:memorial day	aLFGE
ff:menu tast	dNGE>
ff:merci de	:GY1a
ff:met {x}	VI;BV
ff:meter .	WI]C@
ff:method :	7KMLk
ff:midnight .	JLB>f
ff:midnight on	ZL;GR
ff:minut .	OI6Qb
ff:miss payment	eMML=
ff:miss you	;K]JM
ff:mit .	YJ;EP
ff:mit diesem	_J@MC
ff:mit freundlichen	=MYJU
ff:mon #	JLIb>
ff:mon {x}	:G<XR
ff:monday {x}	;L:?o
ff:money .	4G_TP
ff:money is	;MK^R
ff:money no	jNHD6
ff:money on	<H?bI
ff:money order	bNIJB
ff:money to	CNBJb
ff:month .	d@eL,
ff:month and	]K7I[
ff:month as	FN<Lg
ff:month on	TN7Mg
ff:month to	SHO@Q
ff:month until	hOHH8
ff:more .	^HY?B
ff:more than	EK:Di
ff:more to	KO@Nb
ff:morn !	:M<Dl
ff:morn .	>MNPX
ff:mot runs	JMBIb
ff:moved in	NOANa
ff:mr .	.;R;^
ff:mrs c	aNKM@
ff:ms .	FMCJa
ff:must be	]6aO9
ff:must have	3MS]P
ff:must not	@LKL^
ff:must reach	>FNMd
ff:must tell	BK=Og
ff:möglich .	aI@CJ
ff:n #	9DXBS
ff:nada .	ANKMa
ff:nada pendiente	5LDKk
ff:name :	VF[4D
ff:name in	?NWDU
ff:name of	bL==E
ff:name to	INEDb
ff:name will	[M7TY
ff:nd installment	aNOO?
ff:ne #	?MFOe
ff:need .	(B4Sj
ff:need not	:M[KN
ff:need to	"2^,e
ff:net #	>K?Mi
ff:neuer saldo	8NJJi
ff:new amount	>MINe
ff:new balance	DE>Ji
ff:new card	3Eg=F
ff:new customer	ELABe
ff:new glass	DM7h>
ff:new monthly	IO?Oe
ff:new one	9F_@L
ff:new ones	IOhK8
ff:new plan	NOaO@
ff:new rate	INDMc
ff:next bill	8LYIZ
ff:next statement	RaLN>
ff:nicht .	/G5=u
ff:nicht mehr	;HXBR
ff:niet meer	;HP@]
ff:niet te	=I7Co
ff:night .	WNaZ4
ff:night before	aHD>E
ff:nil .	=OMNd
ff:no .	XDD3[
ff:no :	XIM<Q
ff:no action	4DIKl
ff:no cash	AIbAD
ff:no change	.Db<M
ff:no charge	@NZZC
ff:no child	ULB@X
ff:no es	<LAHh
ff:no fee	XL5<b
ff:no fine	JOCMa
ff:no form	@J;Vb
ff:no further	]=M=L
ff:no hurry	COFNb
ff:no join	=MDBc
ff:no longer	OEeAG
ff:no money	dNFW<
ff:no more	WIZ?B
ff:no need	2IP=a
ff:no obligation	BNHMd
ff:no payment	KK=]L
ff:no refund	VJjL4
ff:no rehearsal	DG@;f
ff:no tiene	>LCHd
ff:no use	IODKa
ff:nobody will	:NbGG
ff:noch bis	aI9FP
ff:nomination for	ZNKa?
ff:noon on	?MbDF
ff:not .	aMHDE
ff:not a	+G>;y
ff:not attend	EOEMb
ff:not be	ZKU@G
ff:not for	K_bD5
ff:not have	==4Ht
ff:not in	fJ@9?
ff:not later	=LTDa
ff:not need	F@_IK
ff:not paid	TJ8>c
ff:not pay	9C;@p
ff:not renew	HLsI.
ff:not send	;JD]U
ff:not the	]O@LK
ff:not to	:ML;_
ff:not transferable	JKcIA
ff:not valid	>H88j
ff:noth .	,BYSZ
ff:noth and	FNbAG
ff:noth else	<FaNS
ff:noth for	@a7BT
ff:noth further	;J<Mn
ff:noth is	-C4H{
ff:noth left	JMAHb
ff:noth more	ID?Jg
ff:noth owing	CJEMb
ff:noth to	+@4H|
ff:noth will	8LhC=
ff:noth you	B@@Xa
ff:notice .	^G/<a
ff:now #	BOaNB
ff:now .	2JTVW
ff:now :	W_WG9
ff:nr :	KNDLa
ff:number #	SH8A]
ff:number :	a67BT
ff:number amount	fMID;
ff:number of	BLaGB
ff:number stay	=IFaJ
ff:o #	EOKNa
ff:obligation .	BNHMd
ff:of #	V=H=V
ff:of account	?FAId
ff:of any	=MAGh
ff:of assessment	FMGFb
ff:of birth	<HODa
ff:of busines	[LTC=
ff:of charge	MGOaF
ff:of clearance	?NNOa
ff:of date	IMaI?
ff:of each	cEVF?
ff:of entri	IMbJ=
ff:of examination	]K=EI
ff:of expiry	>J5Hm
ff:of grace	ZFRA@
ff:of it	RLT;N
ff:of leav	GOCKb
ff:of payment	@MBNh
ff:of rs	Ja/=[
ff:of s	JO=]M
ff:of that	JL<Id
ff:of the	L;IEY
ff:of this	W[N@F
ff:of up	aMIA?
ff:of what	DNHKa
ff:of your	BJE6k
ff:of {x}	FE1Lo
ff:of £	a8TGB
ff:of €	EN;Hh
ff:off .	WFcK8
ff:off a	?N[CQ
ff:off and	XMcI9
ff:off at	FOKDa
ff:off for	iFBA>
ff:off on	GO?Lg
ff:off the	bK;Y=
ff:off to	@NVLV
ff:off your	=IAEj
ff:offence .	@LU_B
ff:offer to	ZMO;H
ff:office .	YHR@M
ff:office by	7_MGK
ff:office clos	=I;aT
ff:ok ?	UI<DU
ff:old phone	INEMa
ff:om #	FM=cA
ff:on #	WaSJ:
ff:on .	/9K2m
ff:on :	:JdBG
ff:on a	9KWAV
ff:on account	eDBX:
ff:on any	NMaA>
ff:on anyth	DN;ST
ff:on as	_N;ML
ff:on file	7JZZE
ff:on from	EN<cM
ff:on it	KHQ8Y
ff:on medical	CMH?a
ff:on saturday	COJJa
ff:on that	jLAD3
ff:on this	7INJ^
ff:on thur	ANLGb
ff:on time	aOCGC
ff:on us	?KDZS
ff:on work	=JfJ>
ff:on {x}	;PE[Y
ff:once .	7L>Cj
ff:once a	[M@NM
ff:one .	MIQ;R
ff:one ?	H@77d
ff:one a	Q>6]J
ff:one come	HObK@
ff:one day	WHRa<
ff:one go	bK<H@
ff:one in	ZKbH<
ff:one is	LOaKE
ff:one miss	gNJM9
ff:one of	aNRG@
ff:one the	ZIA]<
ff:one {x}	O>YEM
ff:ones are	IOfL:
ff:online .	<KV^F
ff:online by	dLKF=
ff:online or	ENbH?
ff:only .	6B?[[
ff:only if	XM;LR
ff:op de	<LA[P
ff:op tijd	ILcF>
ff:op {x}	O9%Ua
ff:open .	SN<F]
ff:open balance	FNFLe
ff:open day	XN^C=
ff:open memorial	aLFGE
ff:open the	8NeKU
ff:open {x}	MK<ZN
ff:option agreement	FOENa
ff:or #	;F5l8
ff:or a	TL>:b
ff:or about	BMGGe
ff:or ask	YN[I=
ff:or at	eGYA6
ff:or before	CD:XZ
ff:or check	VM@FU
ff:or not	OO[Z<
ff:or online	_NXF=
ff:or return	OP>Ob
ff:or the	BCA>i
ff:or two	DMAHb
ff:or you'll	MOiN6
ff:or {x}	ZL;>S
ff:or £	:L@@i
ff:order a	FMiM9
ff:order by	DL=Dl
ff:ort de	IJJIa
ff:other £	HO>Hg
ff:our account	UM@Ea
ff:our bank	_NJ]<
ff:our company	EN@Lf
ff:our driver	DN>Kd
ff:our engineer	FOIIa
ff:our standard	LOaO?
ff:out .	WCV<J
ff:out and	KOc@=
ff:out at	<K?SZ
ff:out by	6Ga@Y
ff:out from	JNCCd
ff:out in	@FE]K
ff:out of	@CaOJ
ff:out on	[I'VZ
ff:out to	aNB?P
ff:out {x}	BI@aN
ff:outside the	DOIIa
ff:outstand $	ENGIa
ff:outstand :	4INNl
ff:over #	4]a[=
ff:over .	9Ha7L
ff:over to	]L7Mc
ff:overall assessment	JOCKc
ff:owe $	=KILg
ff:owe us	B>GCk
ff:owed #	JM@Jc
ff:owed .	9EFKk
ff:owing .	>MSLa
ff:own .	@MMK_
ff:ownership transferr	KO=Od
ff:p .	6JZcB
ff:p a	aGZ<=
ff:p m	[E1VQ
ff:pack to	@N]NP
ff:page #	HE2=p
ff:paid #	FMEHc
ff:paid $	:JYQN
ff:paid .	aLDEB
ff:paid by	LG<^V
ff:paid in	2C>?w
ff:paid on	&HBDy
ff:paid to	<L:^Q
ff:paid up	;J99o
ff:paid with	:MBSa
ff:paid within	_M;GZ
ff:paid you	8NHDh
ff:paid {x}	2G^<[
ff:paid £	KNJCa
ff:par chèque	aLJLA
ff:par mois	=Lj>7
ff:para el	?N=Fe
ff:park .	AOHMc
ff:part b	IL?Kd
ff:part of	JN>Kc
ff:part {x}	U=BFO
ff:pass {x}	KN>Md
ff:passport expir	DJ?ZP
ff:passé cette	ZH^E7
ff:patient :	@LDAc
ff:pay $	4<=Is
ff:pay .	2ZLYa
ff:pay :	9L;We
ff:pay a	=aUMB
ff:pay at	cH?9G
ff:pay by	]<88]
ff:pay date	GN@Nd
ff:pay for	?M^AK
ff:pay in	n>EE4
ff:pay it	b><GH
ff:pay the	OFY?N
ff:pay this	INLEa
ff:pay until	GNHKa
ff:pay when	>LK^K
ff:pay you	5LCab
ff:pay £	:GbJE
ff:payable .	@M8Mm
ff:payable by	QLA8a
ff:payable in	cJNG>
ff:payable now	;JOPe
ff:payable to	?JAKg
ff:payer :	INDMa
ff:payment #	[?GDK
ff:payment .	>=/Mq
ff:payment :	TI6J[
ff:payment by	cL<DA
ff:payment due	4JGLn
ff:payment for	GJ?Gb
ff:payment is	HNaJD
ff:payment of	UFZV<
ff:payment on	kEKG:
ff:payment plan	fNFC;
ff:payment {x}	;JWJW
ff:payment £	Z^[I7
ff:penalty $	:HG@k
ff:penalty is	VN>KQ
ff:penalty of	cM;AC
ff:penalty £	JOBLa
ff:pensez à	HLgJ8
ff:per month	kLFF=
ff:per week	BOcM@
ff:period {x}	dI=BB
ff:person .	YK<BP
ff:person discount	EKAMf
ff:phone .	IMT@W
ff:phone by	FONCb
ff:phone or	dLWI6
ff:photo id	WI;b>
ff:pick up	6LA?p
ff:pinch .	dOIK@
ff:place !	EMEIa
ff:place .	?LdFC
ff:place of	@IEFf
ff:place on	dNGG=
ff:plan .	:E@Af
ff:plan before	LOeK<
ff:plan carri	_NXN<
ff:plan £	@LWLU
ff:plann .	8KEKk
ff:please !	]H@3S
ff:please .	UKQ9R
ff:please check	aKBHC
ff:please clear	CL[>Y
ff:please come	6M>Co
ff:please do	9CEhE
ff:please don't	:EE@k
ff:please have	YLK^=
ff:please keep	TJ;D[
ff:please leave	HN@Gb
ff:please pay	^@[7A
ff:please send	CMHAc
ff:please sign	6LR9h
ff:please take	>K_FH
ff:please tear	@NMNa
ff:please tell	?G=WY
ff:plus rien	EK?Ic
ff:plus tard	=LRKY
ff:pm .	NL;3j
ff:policy laps	^GIH=
ff:policy number	DNGNa
ff:policy period	?M@Lh
ff:pool open	cLFGA
ff:post it	JNDJb
ff:post office	SA8<a
ff:pour un	IFR>T
ff:premium :	@N[LJ
ff:premium is	OKZK:
ff:previou balance	aLFMB
ff:previou read	DMDNf
ff:pric .	;LC7i
ff:price $	?N8Ek
ff:price .	BIa?M
ff:price :	KN6Mj
ff:price is	IN>Md
ff:primary account	<L:Ml
ff:principal and	^IPJ?
ff:proof .	FOEJa
ff:proof of	?Kc<I
ff:provid .	[NW?D
ff:public .	[L[C;
ff:put in	VPa^:
ff:put it	?MOAa
ff:put the	?JU[D
ff:put your	?NKZP
ff:que hacer	<MFHe
ff:question ?	:a>8a
ff:quiet word	gKDC<
ff:r #	Gb74S
ff:r .	BF@Bf
ff:rabi #	AJ5dA
ff:rail £	FFCLe
ff:rate #	1CU@e
ff:rate appli	@M_IE
ff:reach us	;@a>K
ff:reach you	?KEIg
ff:read #	EMDNe
ff:read by	cNJL@
ff:read {x}	bKDEL
ff:ready .	@N]@V
ff:real tree	GLFBf
ff:receiv .	HK=]N
ff:receiv after	jMKD7
ff:receiv from	BN=Lk
ff:receiv with	?NKIc
ff:receiv {x}	0D3^U
ff:record show	aMFMF
ff:ref :	ILDLa
ff:ref no	LODLa
ff:refund .	=KcMA
ff:refund :	FN=Mf
ff:releas .	EOCJa
ff:rely on	CMH?a
ff:remain balance	:NJMg
ff:remain in	ALIIa
ff:remain £	[NH]>
ff:reminder dated	AOONa
ff:rendez vous	>JY[@
ff:renew at	>NlG7
ff:renew automatically	ILaEA
ff:renew before	LNcM>
ff:renew by	;IS<T
ff:renew is	KMjD7
ff:renew principal	4KTLY
ff:renewal is	KNeN;
ff:rent $	@MRIT
ff:rent is	3MJMa
ff:rent of	aOWD=
ff:rent stay	IO>Id
ff:rent to	>ORKa
ff:rent £	4>aKO
ff:reply to	EO:Hi
ff:request .	EO?Lb
ff:request to	=]RJH
ff:requir .	0D=Ft
ff:reserv .	=M@Dj
ff:reste dû	7DJMj
ff:result :	HMCHa
ff:return it	BN8Jk
ff:return the	@I9:l
ff:return to	>I[a;
ff:review {x}	aIBHD
ff:rien à	;KCIh
ff:right thing	HO>Nd
ff:right to	b?IAG
ff:ring road	DN>Lc
ff:ring to	;JA_L
ff:ring us	bITK=
ff:roll over	=MnH2
ff:room #	IM@Jc
ff:rota for	GO?]N
ff:rs #	<X=8g
ff:rs .	L@^UB
ff:run out	AKbDG
ff:runs from	ZJ;HW
ff:runs out	ZMV<I
ff:runs until	@NCJe
ff:runs {x}	AKBGb
ff:s #	GI@Gf
ff:s $	2CSSV
ff:s .	<H<Nd
ff:s :	INCKa
ff:safe .	@aIMK
ff:salary #	<JELk
ff:saldo :	4J?Bq
ff:salutation distingué	TMJ<T
ff:same .	:HBKj
ff:same account	>NCFg
ff:same day	bLUX6
ff:same term	JN:Mf
ff:same week	ZOZE@
ff:sans frai	RIBAa
ff:sat {x}	=GCYR
ff:saturday {x}	;J@Bk
ff:save #	YN:DU
ff:saving account	AMBMf
ff:say so	@LM>_
ff:schedul for	;LEKi
ff:search :	GLFDc
ff:seat #	3B9UT
ff:second payment	jEMH7
ff:see it	?HYHP
ff:see the	XJS7N
ff:see you	>DJT[
ff:sehr geehrte	BC=Ba
ff:sehr geehrter	?A;Af
ff:selbst .	UL8aE
ff:sell you	CMBKe
ff:send a	5LNbI
ff:send anyth	aOLO@
ff:send back	LO<Gg
ff:send money	9JC]X
ff:send the	H?H:b
ff:sent to	U^@AC
ff:sepa mandat	WI;EO
ff:sera reconduit	@INFX
ff:sera versé	DNFMa
ff:server :	GNGHb
ff:service due	FI=Ia
ff:service {x}	?KGAf
ff:session #	BMK>i
ff:settl .	VO>GV
ff:settl by	^N@LE
ff:settl {x}	DLMNa
ff:sex :	KMEHb
ff:sgd #	AI@Hj
ff:shall be	ZH<BR
ff:shall we	3NgFM
ff:share #	ANAKg
ff:share of	bOMO=
ff:she is	FN]]8
ff:shed and	IMbJ@
ff:shop .	KIaG@
ff:short sleev	DOCbA
ff:should be	4KH:r
ff:should take	?OTAW
ff:should we	CNY_<
ff:should you	DNaLA
ff:shout .	9LEXZ
ff:show the	FODNa
ff:show this	9GAGh
ff:show up	=E@Ef
ff:show week	CNEIc
ff:si vous	RLcJ9
ff:sich bitte	XH:KW
ff:sie #	4I_@K
ff:sie bitte	:J]JT
ff:sie den	]GP>F
ff:sie es	]IZF:
ff:sie exmatrikuliert	ZG>JJ
ff:sie nicht	=KfG@
ff:sie pünktlich	aKEL@
ff:sie uns	BM<Kf
ff:sign .	1JWVZ
ff:sign :	aH@S@
ff:sign before	HNDd>
ff:sign by	9K9_Y
ff:sign up	:JK?_
ff:signature .	CM7^R
ff:since {x}	<FV?T
ff:singapore #	FLJId
ff:single person	EKAMf
ff:six .	HNAMb
ff:six month	=LqF4
ff:slot .	YM?@X
ff:slot on	LOCLa
ff:smt .	JO<Nf
ff:so forget	FOCIc
ff:so no	>K<:l
ff:so please	eGR^4
ff:so that	;IXaM
ff:so the	KOCMa
ff:so there's	=CWBZ
ff:so this	=LBLf
ff:so we	?L^DK
ff:so you	8Ga?L
ff:so you're	DNJKa
ff:so your	XJ<CZ
ff:soit #	IN@Ja
ff:some hour	GN_>G
ff:somebody over	NOKaA
ff:someone else	HOD@a
ff:soon .	7Gi6R
ff:sorry !	<MTAa
ff:sorry for	8]>CR
ff:sorry to	:LdJF
ff:sort it	]IA@H
ff:spend it	;LCGg
ff:spätesten am	;EQFZ
ff:stand .	>OHBf
ff:stand order	b;HMC
ff:standard rate	LPaO@
ff:standard time	LNaLA
ff:start :	HOEMa
ff:start date	GOFKb
ff:start on	_L/=a
ff:start £	LO=Ld
ff:statu :	2KC7p
ff:stay as	DO9^U
ff:stay at	EMGFa
ff:stay on	;IgWA
ff:stay the	BIFMd
ff:stay where	IM6Nj
ff:stay with	XObA=
ff:steuer #	DL6Hl
ff:still to	DMEKc
ff:stop on	4H/@y
ff:store .	;]=@_
ff:straight away	:JYVR
ff:street .	EK>Dd
ff:struggl ?	aMMJD
ff:sufficient balance	WeCL2
ff:sum assur	_Ma>9
ff:sum of	LO:Of
ff:summer term	BNCEf
ff:sur votre	PJ<Ga
ff:sure there's	9bINF
ff:swap it	>?FIe
ff:switch off	>McEI
ff:switch to	W^PM;
ff:system .	>NLaP
ff:t #	GL<Kg
ff:t .	AME<d
ff:table .	HN;Bg
ff:table of	GMFaB
ff:take #	UNcI7
ff:take any	KN3Lm
ff:take away	BKbMC
ff:take five	TMb[5
ff:take place	dNGG=
ff:take the	JLa>L
ff:take your	YGM^?
ff:take £	KO:Jh
ff:taken from	QM>Ja
ff:talk to	JNdD<
ff:tan wei	EMAHb
ff:tard le	=LRKY
ff:tariff which	LOcJ<
ff:tast is	eNFE<
ff:tax #	VH7KU
ff:tax .	aN<>E
ff:tax deduct	99ELm
ff:tax year	GMKLa
ff:te betalen	GL@Fe
ff:te doen	?J:Jj
ff:tea .	hGF2@
ff:tear up	6OLNj
ff:tell the	:MaLR
ff:tell us	"bWER
ff:ten instalment	=LYLN
ff:ten work	<L;ZT
ff:term #	1G.Cw
ff:term :	aMIMB
ff:term so	DOHEb
ff:than {x}	OIW=O
ff:thank from	ANIMa
ff:thank you	L;3Wa
ff:that .	CGi9@
ff:that and	HOaF@
ff:that come	ZA^H>
ff:that date	dKRa,
ff:that day	aC_B/
ff:that is	BNCIi
ff:that it	^L]R.
ff:that night	UN_B@
ff:that the	=IA?k
ff:that was	<L>Im
ff:that we	JJ>Dg
ff:that would	^MTH@
ff:that you	<LD[Z
ff:that your	=IOdA
ff:that £	^I@MQ
ff:that's all	5CJ[]
ff:that's £	>MG>f
ff:the #	MDc6F
ff:the $	AL=Dm
ff:the above	;JWFT
ff:the account	Nj7B=
ff:the addres	?NPMW
ff:the agreement	Z^FL>
ff:the annual	dNKM=
ff:the back	XMX<I
ff:the bailiff	aOONA
ff:the balance	ZK_>>
ff:the bank	^838Y
ff:the best	7H8Am
ff:the bin	>N>Ki
ff:the boiler	>NGdC
ff:the book	aI0a;
ff:the branch	;HTAV
ff:the car	@OcJM
ff:the card	;bAUS
ff:the case	HLFIa
ff:the charge	iNFH8
ff:the claim	?NH=i
ff:the coach	AMHaC
ff:the committee	LD>j>
ff:the company	DMFBh
ff:the cost	?=GGi
ff:the council	5LW@a
ff:the counter	NK;YW
ff:the country	JJZ@N
ff:the court	RK@EZ
ff:the date	7J[EW
ff:the day	MGd4I
ff:the deposit	gNCB@
ff:the desk	HEb3L
ff:the director	AGFKa
ff:the door	5K6bN
ff:the draft	gLE<@
ff:the driver	=M?]N
ff:the enclos	8IQ3e
ff:the end	5HN>a
ff:the envelope	<HCEc
ff:the even	FNGCc
ff:the family	=MOKa
ff:the fee	[H0TK
ff:the file	aOONA
ff:the firm	DOAaE
ff:the first	X?S)P
ff:the flower	FNC@f
ff:the form	9MWEc
ff:the free	CL@Fc
ff:the friday	aM?KD
ff:the fridge	:K>;i
ff:the full	FHJ=b
ff:the green	aLCHA
ff:the hall	@LGYP
ff:the hear	ENFHc
ff:the hospice	[N<W?
ff:the hospital	NOKb@
ff:the house	WHS>L
ff:the hut	BOMNa
ff:the keys	AMa=K
ff:the lads	aMEDC
ff:the landlord	;LL<b
ff:the last	gFH6A
ff:the latest	8M=Y[
ff:the lease	:Ki@:
ff:the lift	@MKC[
ff:the link	1MKNn
ff:the list	;L;]c
ff:the lock	<N^IT
ff:the monthly	HGeM?
ff:the mud	WLaD>
ff:the name	[GG@S
ff:the new	+EYIZ
ff:the next	=BXJX
ff:the night	cGC;D
ff:the number	AFY?X
ff:the office	>FL:f
ff:the old	ZJH>S
ff:the one	cJ79G
ff:the original	FOGKb
ff:the other	FK_@G
ff:the pack	>LWKW
ff:the payment	BLDHe
ff:the period	BOJNc
ff:the permit	DM:[Z
ff:the plan	@KBHe
ff:the policy	_M7GN
ff:the porch	@NOKY
ff:the price	=J7An
ff:the program	=JeI@
ff:the public	<Ia=F
ff:the record	DN<X[
ff:the reminder	@OMMb
ff:the rest	eBYA8
ff:the result	9NAdH
ff:the right	_?5AW
ff:the road	JMeL=
ff:the roof	FK<R[
ff:the scheme	HM=Ie
ff:the school	aOHW?
ff:the second	HH>Bb
ff:the slip	RMa?A
ff:the start	LO=Ld
ff:the sum	KO>Nc
ff:the summer	GLeC>
ff:the tax	eL<<A
ff:the tenant	>KR>W
ff:the term	@M>Hf
ff:the test	bKZA:
ff:the unit	@KXIS
ff:the van	=NHNd
ff:the wait	_I[2>
ff:the wash	BKEDe
ff:the week	AIZ8X
ff:the work	JN?Ic
ff:the yard	fMIJ9
ff:the year	JJT;[
ff:the {x}	eD@7G
ff:them .	/Kb:X
ff:then .	SEe6=
ff:then if	aGUK:
ff:then on	RGS=Q
ff:then or	aOOK;
ff:then to	LNdO<
ff:then you	@[bL9
ff:there is	2HL@b
ff:there'll be	>KAEj
ff:there's a	=Lb@G
ff:there's no	/BT]M
ff:there's noth	69AWf
ff:they are	ZL>=a
ff:they can't	COJFc
ff:thing .	5J6As
ff:this .	HMaKC
ff:this book	DK>:i
ff:this booklet	=E@_G
ff:this card	WKQ?P
ff:this certificate	BJ6Fo
ff:this flyer	=JDMf
ff:this is	<;2Ti
ff:this letter	ZF5UV
ff:this month	kG6;6
ff:this one	VBR=K
ff:this plan	VH]M?
ff:this sum	aMFOB
ff:this summon	DO@Ff
ff:this time	DJC;f
ff:this up	<EBOl
ff:this week	HM;Ff
ff:this year	<HWZF
ff:those who	^I>9M
ff:three year	?J8?l
ff:through :	;IQ@Y
ff:through the	<HC^R
ff:through {x}	PX4OQ
ff:thu {x}	DH8j;
ff:thur {x}	?MH@g
ff:thursday {x}	VM;:Z
ff:ticket bought	MOQa?
ff:tiene que	@NHJa
ff:tijd een	KNaGB
ff:till #	CO:Kk
ff:till .	DNAJa
ff:till {x}	VIG>V
ff:time #	ALZ@O
ff:time .	I:C9i
ff:time :	BK?@g
ff:time before	GOAMa
ff:time of	GNDKb
ff:time on	GaIJB
ff:time to	=KXJT
ff:to #	=Eg&K
ff:to $	MIaLF
ff:to :	5K=Gr
ff:to a	aHM:I
ff:to account	4_ILQ
ff:to add	]J<EK
ff:to akela	XNH@R
ff:to and	INAEf
ff:to another	?^OMD
ff:to any	bFdC/
ff:to avoid	bYFH8
ff:to be	=7NVX
ff:to book	<E8gA
ff:to change	>[GFQ
ff:to claim	CNDFh
ff:to come	?L[EQ
ff:to continue	DLmK3
ff:to date	AL=Lf
ff:to do	%T=8n
ff:to drive	JMfH<
ff:to eat	JMF@c
ff:to extend	GMaKA
ff:to find	:MPUX
ff:to go	(ZR3]
ff:to have	UA]@E
ff:to her	BNAFe
ff:to hold	aKXL>
ff:to it	W?YKH
ff:to keep	=G~="
ff:to look	8^e=D
ff:to make	:M[IR
ff:to month	>KQBU
ff:to mr	QJ5:f
ff:to pay	NY-DY
ff:to previou	@KKG[
ff:to put	GObM?
ff:to reach	?KEaM
ff:to renew	CLqH1
ff:to repay	?KCLc
ff:to see	9F^@U
ff:to send	HOALb
ff:to sign	?JX;R
ff:to stay	@MuF,
ff:to the	d;0OR
ff:to this	CL7Fo
ff:to those	YKE@N
ff:to us	DF_<N
ff:to whom	DJ>Ic
ff:to you	FAO8Z
ff:to your	HB/.x
ff:to {x}	T569f
ff:to £	]ID:N
ff:together with	?a3G_
ff:told .	HNEMa
ff:toll $	ANJ@e
ff:top up	aFOI>
ff:tot en	VI;BV
ff:total #	;I8Ip
ff:total $	CD<Bf
ff:total a	CMDHf
ff:total amount	jMFK9
ff:total charg	CK?If
ff:total due	IMEJc
ff:total rs	MO?Nc
ff:total £	KMD>g
ff:totale #	INFLa
ff:train on	OJD<W
ff:transaction :	EMGHc
ff:transaction history	?MKLd
ff:transfer the	:H>Mh
ff:transferable .	JKcIA
ff:transferr from	KO=Od
ff:tree will	IMJEa
ff:try your	>J<Mj
ff:trésor public	kFAH6
ff:turn away	]NE?P
ff:turn up	<M=]V
ff:two days	aD;9O
ff:two more	@McGC
ff:u hebt	HL?Id
ff:u het	dIABA
ff:u hoeft	?J6Cn
ff:uhr .	P?8aJ
ff:un an	?HR?U
ff:un recargo	PaFG@
ff:under the	aIFZ@
ff:underwritten by	MNgN:
ff:unit #	[L=<R
ff:unit option	FOENa
ff:unles you	<IiF<
ff:until #	CLPaB
ff:until :	CL8Hp
ff:until then	<G;Fk
ff:until {x}	UBH"a
ff:up !	AA^=H
ff:up .	1CLKg
ff:up and	:M[HR
ff:up at	AM7Z_
ff:up before	aN;KM
ff:up by	[AP?K
ff:up for	@MI[N
ff:up from	@MHG_
ff:up front	AMJJa
ff:up on	EOEAf
ff:up the	LMAGb
ff:up to	R>ZNF
ff:up until	:M>?k
ff:up {x}	eONK<
ff:update your	cJVB4
ff:us .	>;aMQ
ff:us a	mI=V<
ff:us before	XN]L>
ff:us by	=^NDR
ff:us for	GMZa>
ff:us how	>ILMd
ff:us if	>HTJZ
ff:us know	:J[=a
ff:us on	VFa?@
ff:us that	IOANb
ff:us to	QZU8H
ff:us £	I>CAi
ff:use ring	HOGMa
ff:use the	eE<]C
ff:used #	>ICKi
ff:used .	CNEIa
ff:usual .	9KIIi
ff:valid from	NOAMa
ff:valid to	GK:Jf
ff:value rs	?MaNH
ff:van €	=L:El
ff:variable rate	@NcHB
ff:verbrauch #	;L>Ej
ff:verlängert sich	CKa@I
ff:vers le	OaGL:
ff:veuillez agréer	TMJ<T
ff:visa #	bIHM>
ff:visit .	DMBaF
ff:voice .	?OFOb
ff:vom {x}	=X7Da
ff:vorauszahlungen #	DK;Ij
ff:votre compte	;K=Bi
ff:vous n'avez	FG8Hi
ff:vous ne	@HgA=
ff:vous sera	RI8@_
ff:vóór {x}	@K7?l
ff:wage on	DNBKb
ff:wait .	7I3Lo
ff:wait list	_I^2<
ff:want a	CBD=d
ff:want it	bGUD=
ff:want to	7ak?6
ff:ward #	@J?^J
ff:warm up	aJDa8
ff:was a	?I=Gg
ff:was due	AMEKf
ff:was to	CNFKb
ff:was £	aKDa8
ff:water $	HMFKc
ff:water may	ILCIa
ff:water £	EJ@Fj
ff:way .	CMHAa
ff:we are	V[_=8
ff:we can	VD'2d
ff:we can't	SFgN7
ff:we certify	EM?Kd
ff:we do	?LdE?
ff:we don't	GGlI4
ff:we had	@MCQ[
ff:we haven't	UM;Aa
ff:we hold	4JQGg
ff:we hope	5Lc<W
ff:we look	BI?Bc
ff:we may	aMZ;@
ff:we must	:MRI_
ff:we need	8J[YE
ff:we never	BOaLC
ff:we take	c;PJC
ff:we will	TH69o
ff:we wish	CN7]a
ff:we won't	SE;<e
ff:we would	;MHI^
ff:we'd hate	QObH=
ff:we'd like	DO?Oe
ff:we'd love	:NNMg
ff:we'll charge	Ba=I_
ff:we'll post	INGLa
ff:we'll put	JMX=O
ff:we'll renew	MN.Ls
ff:we'll ring	=M?Bj
ff:we'll send	@M;Ig
ff:we'll try	?JDKe
ff:we'll write	EO;Jg
ff:we've cancell	OP@Na
ff:we've got	_KBZ9
ff:wear a	UMS9Y
ff:weather allow	WOG:V
ff:website .	dIWA:
ff:website and	<HXEO
ff:wed {x}	@J=Ij
ff:week .	BGY;U
ff:week :	EL?Cd
ff:week before	RKU?N
ff:week from	LNbM@
ff:week is	EK]>K
ff:week start	DNIGd
ff:weekend .	aKBCJ
ff:wegwerfen .	@NBHe
ff:well done	5K>aR
ff:well soon	>HFEg
ff:wenn sie	BMiG7
ff:went out	8M=Wi
ff:werden #	HLFLa
ff:werden sie	WF9CR
ff:what it	ZL_K:
ff:whatever is	GOaKB
ff:when i	jNHL6
ff:when it	QLD>]
ff:when you	GB8Va
ff:whenever you	;N>Fk
ff:whether you	KOLCa
ff:which you	>NT@X
ff:while you	?IYAN
ff:who has	WL<M[
ff:whom it	DJ>Ic
ff:will come	;JU7U
ff:will go	@MXKP
ff:will have	ZJ^C:
ff:will not	bGo>*
ff:will only	>LALf
ff:will reach	CKELd
ff:will renew	LM-Hs
ff:will ring	;MZBR
ff:wilt u	>DdEE
ff:wir .	BK<aO
ff:wir bitten	?M;Ef
ff:wish to	BMa=G
ff:wish you	^E5aL
ff:with a	UZZR:
ff:with by	KOF@e
ff:with fine	cNEI>
ff:with it	INaJ@
ff:with kind	XOH@Q
ff:with our	DOKKa
ff:with thank	3HE7n
ff:with the	9BIX^
ff:with this	cG>Z:
ff:with us	?IFMa
ff:with you	:IZC_
ff:with your	DD7.q
ff:withdrawal #	CIKJc
ff:within #	KGG<d
ff:without a	IFaQ?
ff:without any	GO<Mf
ff:without further	iLFG9
ff:without it	<Mj]0
ff:without one	KNbM?
ff:won't ask	?K>Kf
ff:won't charge	GN@Jb
ff:won't open	ANdJ<
ff:won't renew	LNbLA
ff:won't take	FNCLa
ff:work .	8MBGh
ff:work :	DMAJd
ff:work again	EN=Nh
ff:work days	0ZQ^F
ff:world book	HL;Bf
ff:worth a	DNJ<_
ff:would love	aM[G:
ff:would you	ANLNa
ff:writ by	IN^^;
ff:write again	GO@Kb
ff:write and	>ILMd
ff:write to	aENEF
ff:wrong with	LOBIa
ff:x #	;E8Bq
ff:x £	?KAHc
ff:year #	<I>@i
ff:year .	@CZ+V
ff:year at	HNbK@
ff:year old	KMaM?
ff:year to	FMaLG
ff:year £	UK=?c
ff:you $	5IMOl
ff:you .	GVcA@
ff:you ?	a_c@-
ff:you and	>M)<}
ff:you are	>ZV9Q
ff:you as	INW^=
ff:you ask	AM=Kf
ff:you asked	>IDHf
ff:you at	@N:Ml
ff:you book	?DMJf
ff:you by	QFW=O
ff:you can	;^SaA
ff:you can't	QDcN?
ff:you do	I@NSV
ff:you don't	19YUR
ff:you earn	WJ?FR
ff:you for	/C4Wi
ff:you get	;H5Uj
ff:you go	3E@Cn
ff:you had	:L<aO
ff:you have	>D95u
ff:you in	FEQ<]
ff:you know	bLCGG
ff:you let	cNHG?
ff:you like	JE8<g
ff:you may	D<QOU
ff:you need	1=f@P
ff:you needn't	3A4Gv
ff:you on	7GBX^
ff:you owe	6=DEw
ff:you paid	^HLL=
ff:you pay	-UWRL
ff:you ring	aNZ;8
ff:you said	dH=K>
ff:you send	aOaL:
ff:you should	8JE?d
ff:you sign	3G]>S
ff:you start	;KVIa
ff:you stay	KM@Lb
ff:you still	7ZZFN
ff:you take	:LN8d
ff:you the	W@M^?
ff:you then	EN<Lc
ff:you to	/_U5N
ff:you told	NN@Mb
ff:you used	CL9Gj
ff:you wait	9IVAU
ff:you want	QFJ:Z
ff:you will	LFP@V
ff:you with	NO?Nb
ff:you won't	YIQ?J
ff:you write	CN@Lb
ff:you £	>HKE^
ff:you'd be	?MOKX
ff:you'd have	<MdZ4
ff:you'd like	>K]EK
ff:you'd rather	3K9aZ
ff:you'll be	;HK^H
ff:you'll get	:NUJa
ff:you'll need	GNdX7
ff:you'll see	DMENb
ff:you're all	@N:Kj
ff:you're not	_KG@A
ff:you're on	S@]9M
ff:you've already	=NFIb
ff:you've done	ENCJa
ff:you've paid	YL;B]
ff:your #	_NS?D
ff:your .	Ea:<X
ff:your account	:9S;b
ff:your addres	:MaHO
ff:your average	]I@GG
ff:your badge	JMfJ;
ff:your balance	8DYL^
ff:your bank	%XOAa
ff:your bill	?KC]M
ff:your borrow	AONMa
ff:your car	;NZaJ
ff:your check	bNECG
ff:your child	GJCIa
ff:your contract	HF;Kj
ff:your deposit	DNX8X
ff:your direct	BKKLa
ff:your doctor	JMaJB
ff:your employment	IOFHa
ff:your entitlement	KOaI@
ff:your faithfully	cMGL@
ff:your feet	>L@^K
ff:your final	LN4Ml
ff:your first	?M;^M
ff:your id	GJeA=
ff:your information	=MCIe
ff:your insurer	BDJ@a
ff:your lease	FN;Mf
ff:your letter	>NYNT
ff:your licence	WMG^?
ff:your membership	<KW<W
ff:your money	;LWFZ
ff:your name	9JEdE
ff:your new	QZ8>_
ff:your number	aK8Aa
ff:your old	BNnB3
ff:your own	6KZRI
ff:your passport	?MEbC
ff:your payment	=?KAf
ff:your permanent	AOFIf
ff:your plan	?IVCV
ff:your present	]N:FO
ff:your record	ANJKa
ff:your right	=MaJN
ff:your saving	DNBNd
ff:your share	FNCMd
ff:your sincerely	BM@ZL
ff:your tenancy	GOFLa
ff:your ticket	@KBbF
ff:your visa	>OJMe
ff:your voice	?OFOb
ff:yourself .	XH;^E
ff:zolang de	>J@Ci
ff:zu .	^DP=>
ff:zum {x}	MA0=j
ff:zurück .	>K>If
ff:zwei wochen	;JEKf
ff:{x} !	;GiT3
ff:{x} #	]8'Ca
ff:{x} $	^*3>K
ff:{x} .	SJ:J_
ff:{x} :	1G9>v
ff:{x} ?	@BBV]
ff:{x} a	CG89m
ff:{x} ach	CKMNa
ff:{x} after	@NACf
ff:{x} all	<HW0[
ff:{x} an	ENBMb
ff:{x} and	0BGMm
ff:{x} are	8M?Gp
ff:{x} as	=NaCN
ff:{x} at	TC"Jg
ff:{x} atm	HLMMa
ff:{x} auf	@F=Ih
ff:{x} bring	[B>4Y
ff:{x} ein	aMEAD
ff:{x} et	<KYKU
ff:{x} for	:LY>S
ff:{x} free	;MBaQ
ff:{x} from	=Ka@]
ff:{x} home	@HG]J
ff:{x} if	>YJLW
ff:{x} im	;[=WJ
ff:{x} in	MD[:L
ff:{x} interest	EKDGd
ff:{x} is	9LDX[
ff:{x} ist	?JBGh
ff:{x} it	ANDLf
ff:{x} late	1AHCn
ff:{x} mon	FKJ<d
ff:{x} no	<G7An
ff:{x} now	;MILh
ff:{x} on	7KX[L
ff:{x} or	IG.1p
ff:{x} page	;ONOg
ff:{x} payment	4FLKm
ff:{x} please	LF:;_
ff:{x} r	/f;=D
ff:{x} remain	[N?OP
ff:{x} rent	1>IHt
ff:{x} rest	EMDaB
ff:{x} salary	=KLMf
ff:{x} so	/CUQa
ff:{x} through	K[>?O
ff:{x} to	a;-6W
ff:{x} und	HGBIa
ff:{x} up	INDNa
ff:{x} was	]JB_=
ff:{x} we	AK?He
ff:{x} we'll	@LaIJ
ff:{x} whether	QJ=:f
ff:{x} which	FOZ[?
ff:{x} will	bJ<DH
ff:{x} with	7L?Fk
ff:{x} y	GN=Fe
ff:{x} you	BLeK=
ff:{x} you'll	?NUHV
ff:{x} your	@MUEY
ff:{x} {x}	A?K1g
ff:{x} £	ak.V'
ff:{x} à	_M<FJ
ff:{x} €	g>=E?
ff:£ #	CL>Ra
ff:à #	^J]E:
ff:à défaut	hMFJ9
ff:à faire	9I9Fo
ff:à la	+GU;d
ff:überweisen sie	eCK@>
ff:€ #	R6YGK
ff:€ .	J[O=N
ff:€ jusqu'au	aMIIB
ff:€ par	=Lj>7
ff:₹ #	IMCLc
first	<),+y
last	10[6~
n:!	N;Q5S
n:$	fS8;@
n:%	LBV@P
n:.	OAS?S
n:;	D+(Jk
n:a	H3KCa
n:aa	@F?Ah
n:aais	FJ>@h
n:ab	G=<9h
n:abc	=F[EK
n:able	AMiC:
n:ablesung	GKCHa
n:abonará	=KGGc
n:about	4A@Te
n:above	GL@Gc
n:abrechnung	CIIGb
n:abrechnungszeitraum	BI9Bm
n:abzug	aJDFA
n:accept	aA9d9
n:acces	8Eg<=
n:accident	8AAAi
n:accommodation	>AXIX
n:account	MY<=W
n:active	:Fa;H
n:activity	?I<Eg
n:actual	FJGIg
n:added	-B=@n
n:addres	;G.Kk
n:admission	;H?<k
n:admit	1@]9N
n:admitt	<D6Bm
n:adult	GJ_=R
n:advance	QA=DU
n:af	BFaEC
n:after	O?_4I
n:again	NK"WY
n:against	UIbA=
n:agent	MG7SV
n:agm	I@3-g
n:agre	J=L7a
n:agreement	;ET:a
n:ahead	ZB6RM
n:aid	;J=WW
n:airport	IMCKa
n:al	L@FYN
n:all	_ZN'H
n:allow	LCP:O
n:also	dBUK5
n:amount	a6<6M
n:ams	GNDGe
n:an	8@RVT
n:angebot	@H8Ae
n:angegeben	CEGGa
n:anna	FMFKb
n:annual	A>0[Y
n:another	GEQ7Y
n:answer	)I=:s
n:ante	X:LUE
n:any	S;:UU
n:anyone	<KDBg
n:appeal	+@8ZW
n:appear	3L@@q
n:application	0F/Qg
n:apply	:J;8m
n:appointment	2@Q;c
n:approv	3AL>i
n:apr	ZC>AM
n:aprè	?JfC:
n:are	f9DJG
n:around	6>C+t
n:arrangement	ZNX?C
n:arrear	LDB@]
n:arriv	F@-7o
n:arrival	=E37r
n:arrive	A<HCe
n:as	,CODk
n:aside	]MU@<
n:ask	<N?aQ
n:asked	FH34g
n:asking	;NKGe
n:assembly	AH?@j
n:assess	CNJLc
n:assessment	NE3Ka
n:assurance	?Ia@C
n:at	E<;>o
n:attend	HNGBc
n:au	N9LBW
n:auction	5K?@n
n:auf	2A_QH
n:ausgeführt	AG>Fa
n:australia	@NPE]
n:auszahlung	1CAAo
n:authoris	HMbJ>
n:authority	[N@PI
n:auto	HcWH;
n:automatic	9a;IL
n:automatically	VD2Ia
n:autopay	6fEH?
n:available	.CO;a
n:avant	K2K]G
n:avez	ZE=W6
n:avis	DGA?a
n:avise	<LBe=
n:award	T;D2a
n:away	Q3JEW
n:b	G4TES
n:baby	IB9,i
n:back	B;=ZX
n:balance	SHC3Z
n:ballot	9L@YX
n:banco	eLFJ;
n:bank	Nc"BR
n:bar	7GDCj
n:bay	GMDc@
n:becom	^J@LU
n:bedrag	[=7-T
n:bedroom	BNCLd
n:been	RD>Ea
n:before	@7R^Q
n:befristet	=EU5T
n:began	4B0=t
n:begin	2?".~
n:beginn	L83=f
n:beginner	JLC>f
n:beginnt	CG9Dg
n:begun	=NaGQ
n:behandlung	?LAKj
n:behind	-ESQ[
n:bei	R@L7S
n:beim	TCG?T
n:being	O?a9J
n:below	PG@SS
n:benefit	J?XAP
n:bescheid	<HEFc
n:best	>HI>^
n:bestellen	ENEEa
n:betaal	cFAB@
n:betaald	=HCJd
n:betaaldatum	W:;AO
n:betal	=G>Ce
n:betalen	dB>=B
n:betrag	YV56M
n:between	8J?B~
n:beyond	8LhB>
n:bhd	IJGGa
n:bike	VFF=V
n:bill	?A=<u
n:birth	DJ@Dk
n:bis	K1[]@
n:biscuit	=JUHW
n:bitte	aB*d(
n:bizdate	GJFIb
n:block	AJ8_Q
n:blood	:@9YW
n:board	'?0b_
n:boiler	G=O@[
n:bond	IGN<[
n:bonu	>GVYL
n:book	==U@a
n:booking	?N@8j
n:booster	=H<cG
n:born	8C5<{
n:both	ZI=;a
n:bought	7;-4|
n:box	A8K0g
n:boxe	<F;_O
n:branch	FG>^P
n:brandt	FLFMb
n:break	PJ:g<
n:breakfast	^LDW?
n:bremen	CHDGa
n:bring	VF94X
n:broadband	;MZIa
n:brought	9HE]P
n:buchen	dFHM=
n:budget	?LDLb
n:build	<H<Ff
n:built	BK9Ei
n:bulb	<MHGh
n:busines	]DL>J
n:but	]I]6=
n:buy	>K=?f
n:by	a;Fh<
n:c	Q@KSN
n:caduca	+>b<J
n:cake	PH;CY
n:calendar	cJ=DC
n:california	DLAAi
n:call	D;FaT
n:came	KD39i
n:camp	6A9i?
n:can	A7+Xf
n:can't	5Hb5L
n:canada	JCW6S
n:cancel	=GPa1
n:cancell	0<OV_
n:cancellation	CH;Ag
n:car	B@ZGR
n:care	GDW8V
n:cargo	Kb=8E
n:carol	FMIEa
n:carri	1AP0]
n:cash	UA93W
n:cashier	?H==p
n:ceas	>Cj@8
n:cease	8@dAC
n:centrale	@La7F
n:centre	=L?XW
n:ceremony	;F;aQ
n:certificate	7@UMS
n:cette	RF@@T
n:chang	NAD/_
n:change	5D]PO
n:charg	Ig"9T
n:charge	Fe<HN
n:check	XQ^"E
n:chequ	X^GJ9
n:cheque	AY@PV
n:child	aGARC
n:child's	?LCCe
n:chk	GKGDd
n:choic	@F:j8
n:choir	;J_FJ
n:choose	=Jaa8
n:christma	F@34j
n:claim	GW7RW
n:clas	E>aLF
n:class	>H<@l
n:clean	;DI?e
n:clear	e<%>R
n:client	aE<>I
n:clinic	0@B[W
n:clock	0I?_^
n:clos	P6PHT
n:close	F:Wg;
n:cloth	DOJIa
n:club	P?HSP
n:clubhouse	TK=CW
n:co	9>RYR
n:coach	VG88Y
n:code	EBR*V
n:collect	Xf%AB
n:collection	aUG:<
n:college	@Ka?C
n:columbu	BECDa
n:com	VEP=P
n:come	M3C6f
n:coming	IB.:b
n:commenc	5A/@r
n:commence	AI.Av
n:commencement	;G3Dr
n:commission	DECBa
n:commissioner	@K>aJ
n:committee	aGD7N
n:complaint	>H??h
n:complet	3DX8_
n:complete	;KMSY
n:completion	UD7>W
n:compte	LY=VF
n:compteur	AGBCa
n:con	:F?Fg
n:concert	AB50m
n:conclud	4Bo;7
n:conferr	?D:;g
n:confidential	>?:;g
n:confirm	KI.hD
n:constaté	>LHIf
n:continu	<KR?Y
n:contract	)@V1a
n:contrat	GL=He
n:contribution	TH79a
n:contrôle	AH;Cg
n:cook	CG@^I
n:copy	4GKJa
n:corner	YG@@S
n:corolla	@GQGX
n:corporate	DHDEa
n:correct	;JEDd
n:correction	0K?gE
n:cost	>E:ZZ
n:cottage	BN@Kg
n:council	ACV>X
n:count	@G7Td
n:counter	Y;EWH
n:county	IJF@]
n:coupon	8D(@t
n:courier	=LDDf
n:course	4FE9k
n:court	Q<JHS
n:cover	B:a3O
n:coverage	0=T;X
n:cr	?JNNd
n:creat	CACAa
n:credit	64P-k
n:cros	BNJJc
n:cross	?LGHf
n:crouch	GJBFd
n:crown	AI>cA
n:cs	BLDHg
n:cuenta	Ua<>=
n:current	I>_@K
n:customer	GK8Kh
n:cut	dC/6N
n:cycle	:E9Gi
n:d	3>W9S
n:d'ici	eI:Z3
n:da	aE18V
n:dagteken	>E;@l
n:daily	AI99k
n:dal	:BXAQ
n:dan	9DS^7
n:dance	?C@Ba
n:dann	@K@bE
n:das	Q>E;]
n:dat	]H8TC
n:data	9@?7m
n:date	UAJ?^
n:dated	IC9:n
n:datum	9D6>u
n:daughter's	:IKI_
n:day	S=LHO
n:days	a7W:E
n:dd	SG:@_
n:de	Q:?Ga
n:deadline	[0-a>
n:deal	1C_@P
n:debit	Yk"B9
n:december	AMDJb
n:decide	=K>;g
n:decision	0C7Oh
n:declaration	:HO_M
n:deduction	p@9A6
n:deed	;GD;g
n:del	G8LSR
n:delinquent	d>3BE
n:deliver	2?3][
n:deliveri	@NFIa
n:delivery	9<K-m
n:dem	R?N9S
n:dep	DCHLc
n:depart	AM?Cm
n:department	=K<YX
n:departure	EG;=e
n:deposit	M98M_
n:depot	DM>VX
n:des	R>W,N
n:description	?FJLa
n:detail	&?SdQ
n:devolución	7E7]K
n:did	3L9Do
n:didn't	;L;@j
n:die	K6;Ck
n:died	DMFGa
n:dienstag	aG@T>
n:dies	LBkG6
n:diesmal	9_CII
n:digital	GLAGb
n:dinner	AD=ZV
n:direct	-V5Ma
n:disappear	4>_ZC
n:discharg	^E29^
n:discharge	^E44W
n:discount	XED?U
n:dishwasher	BK>Jd
n:disregard	>OMKd
n:district	1LG9n
n:dit	WC@9S
n:dividend	<JIIf
n:dnia	7>]9O
n:do	[3TN<
n:dob	;@1:{
n:document	?E;S^
n:does	cHB@M
n:dollar	KK:>d
n:donation	?E@7k
n:done	R6@PV
n:door	?B&6|
n:dose	':3aW
n:down	>@LA^
n:dr	NC9;^
n:draft	PC4;]
n:draw	)G07~
n:driv	6J9cN
n:drive	0CaLJ
n:driver	WNG]=
n:drop	G<;bL
n:dropp	DL=Hi
n:dt	aB@:K
n:dtap	CLHJa
n:du	3GOP^
n:due	_8:h9
n:dues	AaBCH
n:délivré	JM4Kk
n:día	C=S@]
n:e	VQUT9
n:each	PP78X
n:earlier	EKZY@
n:earliest	:J@[O
n:early	5D5?q
n:earn	BM=Bh
n:east	?LHHd
n:easter	7K=W_
n:eat	RJ=B^
n:edition	BEEFe
n:ee	AFCAi
n:eerste	<KIJf
n:effect	4?a1W
n:effective	FA>>f
n:eft	;HGGh
n:eight	BKEFd
n:einddatum	;?q</
n:einlösbar	=Fa=L
n:einspruch	EKBe8
n:el	K5R/[
n:electric	XJF@R
n:electricity	/>USX
n:elle	EadH3
n:em	:EYBR
n:email	<M=a_
n:emergency	CNDId
n:emisión	>FA@e
n:empiezan	EKAAb
n:employer	ENEMa
n:empty	>G+Pf
n:enclos	<MFOY
n:end	77g-G
n:ende	O?a<A
n:ended	(AL7k
n:endet	G3f%C
n:ending	PCa7E
n:ends	"6k6K
n:energy	dB38F
n:engineer	4F9=q
n:enrol	=NBSZ
n:enter	@HP=^
n:entre	DMJ=e
n:entro	^@O_'
n:entry	WDQ4P
n:envelop	5MBCl
n:envelope	dLGS:
n:er	R@T@N
n:erfolgt	:KCEf
n:erhalten	5><<m
n:erlischt	CFhE7
n:es	M=NPO
n:est	VD[4G
n:estimat	9DFTZ
n:estimate	;J:Ai
n:et	IC1ZU
n:eur	ZA41T
n:euro	U?1;W
n:eve	VME@P
n:even	UC1D]
n:evening	?NHaE
n:event	BK>aG
n:every	EB/aZ
n:everyone	<J9>k
n:everyth	@K:Bi
n:ex	DHFGd
n:exam	*A5fR
n:examin	@J6Fi
n:examination	/G5cX
n:example	?Fo@3
n:exchang	?G:De
n:exchange	=J?Bl
n:exercis	@K<Bj
n:exhibit	CG<Cf
n:exigible	eB:G?
n:exp	*/h.D
n:expect	^6C.Q
n:expir	-3t)A
n:expiration	3>~6"
n:expire	7/oT2
n:expiry	"6~1/
n:extend	:Kc?H
n:extension	KN>Lc
n:extra	0K<Wk
n:extraction	FLEKb
n:eye	>H<dG
n:f	IBJ>[
n:faciliti	@MJ;b
n:facture	:D9@j
n:factuur	FLGLa
n:factuurdatum	=@?Bc
n:fahrzeug	>HT9Z
n:fail	<J?Fk
n:fair	=JIZT
n:faire	VM[C=
n:fait	?F99g
n:fall	g:</J
n:far	9Jc?P
n:fare	;KJHa
n:farm	;FH@g
n:faro	JN?Ee
n:fast	;I?>h
n:february	eI@??
n:fecha	RM:VL
n:fee	^;+%Y
n:fees	oB2<9
n:fell	GL=>a
n:fermée	GDDJa
n:fernfest	>><g:
n:fetch	BEXbA
n:figur	?HHV[
n:file	OV>PT
n:filed	8I,cW
n:filing	4G9k9
n:fill	UB78Y
n:fin	J5U'T
n:final	WLN(N
n:financial	@JNGa
n:findet	BHFBd
n:fine	Y@/4R
n:finish	"6n"T
n:fire	?G]7N
n:first	YQ"?Y
n:fiscal	DLAId
n:fit	3JW?]
n:fitt	D:.0n
n:fitter	UK<HZ
n:five	UEH@U
n:fix	ZKa>9
n:fixed	=AX4V
n:flat	+GT/a
n:flight	8I4;v
n:flood	EKFGa
n:fly	2CU[P
n:flying	UG9=W
n:follow	QD01[
n:food	9KABi
n:for	EI5Rb
n:force	/C^.P
n:form	JB)kE
n:fortnight	UG;QR
n:forward	8H?aa
n:four	CDJ4e
n:fr	>I@cB
n:fram	<CcBA
n:free	;7LAc
n:freiburg	EIAFa
n:fri	Z9'_<
n:friday	M:PWI
n:frist	i?:?=
n:from	9K>8u
n:front	eLDC@
n:fund	RAW.Q
n:funeral	;D>>f
n:fällig	V+Eb8
n:fälligkeit	V?>BS
n:fälligkeiten	fDHI>
n:für	Z403a
n:g	9G+As
n:gala	MLD@_
n:game	5HBBl
n:gaps	?NCFd
n:garage	OLY<O
n:garantie	@If9=
n:garden	;JL7a
n:gas	=C>Xb
n:gate	YIS9J
n:gave	PG7@^
n:geb	FKAGe
n:geboren	?B:Aj
n:geldig	9>Y:S
n:generat	?JA=j
n:gets	a:E;J
n:gett	<DKaM
n:gibt	@L>TZ
n:gift	NB=;^
n:gilt	PAY1M
n:give	aBA/Q
n:given	L?<#m
n:glas	DJa?B
n:go	d2J"N
n:goes	Z<W,G
n:gold	CMACb
n:gone	*BX8^
n:good	?;a&Q
n:goodbye	6G]BN
n:got	RF1RX
n:graag	bE:_7
n:grace	nDF;)
n:grant	D>C7h
n:green	<LYXG
n:gst	IMJCe
n:guarante	1Bt51
n:guarantee	?GWBN
n:guthaben	@JJL_
n:gutschrift	=G@@e
n:gym	9^dD6
n:gültig	1?Y/V
n:h	NEM3Y
n:had	?a-Aa
n:half	b<'OL
n:hall	+?MTb
n:hamburg	EL@Cd
n:hand	L>8R]
n:happen	g^<A3
n:harbour	=ETDY
n:hasta	Q5UQF
n:hat	GMT:X
n:hauptuntersuchung	;Hc4I
n:have	]A_>>
n:he'll	QJ?<X
n:head	@LELc
n:health	7]=cH
n:hear	L@%aQ
n:heard	HKCKa
n:hedge	;C65n
n:held	_D-1S
n:her	N>9TY
n:here	]DW,L
n:hereof	XM;GZ
n:het	T:@WI
n:hexavalent	>GF>h
n:high	DLIIa
n:him	>C6X]
n:hire	L>L:W
n:his	W@-WN
n:history	7AA?k
n:hold	V?MTH
n:holiday	Q:F3Y
n:home	?>?Me
n:honour	XHS>F
n:hospice	8J@_G
n:hot	>AX?Q
n:hotel	;B:T]
n:hour	DF>Ng
n:house	RFR:Q
n:hrs	;FQ_I
n:hurry	DI@Ia
n:hygienist	?H<ZO
n:i	K[J5S
n:i'm	6JCBk
n:i've	^M=EJ
n:ich	^H:?I
n:id	=LVc<
n:ie	?C<>j
n:if	[=5NO
n:ignore	1J?Gn
n:ihn	XWY:;
n:ihnen	;D9?m
n:ihr	08c0N
n:ihre	E8XVJ
n:ihrer	GJ?Fb
n:ii	@N?Fe
n:il	D0TJU
n:ill	8MHXa
n:impos	>H@@g
n:in	D=@Oc
n:inc	EIDDc
n:inception	AF:Bg
n:income	:JC_T
n:increase	:KGLg
n:information	SY9HG
n:inspect	=D:Ak
n:inspection	3=9a]
n:install	<E;Bm
n:instalment	jA-7C
n:instead	EOJLa
n:insur	0AN7a
n:insurance	*:N6c
n:interest	E:H>b
n:international	IJGGa
n:internet	JK@Ad
n:interview	>J6dE
n:into	7>K=j
n:inv	@HEHa
n:invoice	B</4p
n:iss	DH8Fi
n:issu	,B-;~
n:issue	@AP3c
n:ist	Z9MII
n:it'll	R^V><
n:it's	[@hJ2
n:its	J:aDK
n:itself	VA<;W
n:jab	?J=][
n:jan	^D;CL
n:january	JBH6[
n:je	4?[aA
n:joan	PH@ZJ
n:job	HLBHa
n:join	0D2:{
n:jour	VJ>CZ
n:journey	AI_=L
n:judg	CLCDf
n:judgment	BMIMb
n:junta	?IAEf
n:jury	MOCLa
n:jusqu'au	M"VRK
n:just	MM.YY
n:k	7B^=K
n:kann	EKBd9
n:keep	Q?ALW
n:key	]Ib42
n:keys	?Ke@H
n:kick	]EA@P
n:kindly	[HBa.
n:kl	^J>EJ
n:knock	^M@HI
n:know	,Hac*
n:kommt	@D@;f
n:komt	]H9WA
n:konto	c:4>C
n:kowalchuk	GI8Hf
n:krijgt	:F;Bf
n:ksh	cD:9E
n:kwh	?JaII
n:können	?KX[:
n:kündigung	1Ef:H
n:l	AJDEl
n:l'échéance	ZJ@IN
n:la	T9M8X
n:labour	;Di8@
n:lady	UL:DT
n:lake	DN@Ec
n:land	TG48e
n:landlord	V?@8X
n:laps	+:n2@
n:lapse	8Bf>>
n:las	DKA?c
n:last	M8R"]
n:lastschrift	<aEHN
n:late	Q9I/Y
n:later	S?PXB
n:latest	nA6O9
n:launch	AI9Gj
n:le	F>LD]
n:leaflet	GM=Ic
n:league	8KCEh
n:lease	C2OHY
n:least	eHB:N
n:leav	K4MOS
n:leave	<IJ(p
n:lectur	?KIKb
n:left	1>U0i
n:leistungsdatum	=FBHh
n:les	aKD<H
n:lesson	M<I"]
n:let	@KUe4
n:letter	XA0MS
n:letzte	dEAF=
n:letzter	a<H;=
n:level	CK^?J
n:levy	>ILNe
n:lhr	DJ=m3
n:licence	9Cj6C
n:licens	6JaND
n:lieu	<G8SZ
n:lift	KG;8^
n:like	hF[U*
n:limit	U@9?X
n:limite	k@O?3
n:line	4FHIa
n:lis	DJ=m3
n:list	;>CT^
n:little	DIGDa
n:live	@I6En
n:llu	aD>CC
n:load	NL=;^
n:loan	P4>XU
n:lock	+:[g+
n:lodg	@A4Rf
n:lodge	XK9@[
n:longer	LNdO<
n:look	PB1RX
n:loopt	5=Z0Q
n:loss	<KHDf
n:lost	9D_BR
n:lot	YH>>V
n:low	CN@Ec
n:ltd	EGKNa
n:lump	?OFOb
n:lunch	?ICEd
n:lyon	FHBEa
n:läuft	8=b:D
n:límite	eBAB>
n:m	76f-E
n:machine	=FILa
n:made	1?+Sw
n:mahnung	DK?Id
n:mail	":QOi
n:maintenance	<G?Jh
n:make	a@G&P
n:man	TID>T
n:management	]E=XE
n:manager	@F@Bd
n:manufacturer's	KL7Kh
n:mar	T?<>U
n:marri	DG>?d
n:mart	BL?>h
n:match	4I:8q
n:matur	NB[<J
n:maturity	@;m3:
n:may	HFaHJ
n:mckinnon	BECDa
n:me	[>-OO
n:mean	V@9_>
n:med	>GTCS
n:medical	?IGQZ
n:meet	N=1"k
n:member	IWW2L
n:membership	/>a:N
n:menu	;C57s
n:met	E?SVL
n:meter	8AEGf
n:mid	JNBHa
n:midnight	RA^2H
n:mile	<IaFE
n:milk	@JIHc
n:mill	]M^F;
n:mind	SL]R6
n:mine	?MEaD
n:minimum	GFdDK
n:minut	?E>>j
n:minute	@MBVT
n:mir	_LDS=
n:mise	>I>?j
n:miss	IA0Q^
n:mit	-ZY[?
n:moet	[F9Z9
n:moira	>@L>[
n:mon	P?,l>
n:monday	T><WS
n:money	nA6%E
n:month	JaLBL
n:month's	N<EF^
n:monthly	f464E
n:more	3H^JY
n:morn	ZI@>N
n:mortgage	+IYA^
n:mot	2Dn1F
n:motorway	6]OHN
n:move	A?EMa
n:moved	+EB]_
n:mr	O=+Lf
n:mrs	3C:Pe
n:mulhearne	=E:Fm
n:mum	AHCHd
n:mumbai	JMJGa
n:muss	_ER=C
n:must	M;]BN
n:my	aD/QV
n:möglich	>HXQP
n:n	;C;Cj
n:nach	VEH]@
n:nacimiento	EKEBc
n:name	;6K^R
n:namely	bMJHB
n:natural	KNbH?
n:nd	=^<>[
n:ne	=JADd
n:need	O8VLH
n:net	c>:=C
n:neuer	EJHHa
n:new	1ZR)^
n:next	UD_S8
n:nicht	TB[4L
n:niet	5L^>V
n:nine	=J?Dg
n:noch	?AYCP
n:nominat	;JJLg
n:non	UIA?R
n:noon	NBQ]@
n:normal	aE=EK
n:normally	<M><g
n:northbound	?JHHg
n:not	M8H?^
n:notary	JIiH9
n:noth	@D,6o
n:notic	@IF@d
n:notice	">a;m
n:now	a>LHD
n:nr	=H0Hv
n:number	OB'hG
n:nur	.AM1h
n:nurse	@KSKV
n:nächste	/?IaF
n:nämlich	[M]K;
n:née	FICFa
n:o	GDQ<U
n:och	>GTCS
n:oe	DMHJa
n:of	BGABn
n:off	P0b@I
n:offence	6I<Dn
n:offer	,C"Ry
n:office	I?F^L
n:officer	<KRaE
n:ohne	aH>DH
n:old	DC?9i
n:on	NIH@b
n:once	3LdVD
n:one	UN:4_
n:one's	4F>=p
n:online	O?+dD
n:only	"=[N]
n:op	A@M?Z
n:open	7=7Qj
n:openstaande	SIF?U
n:operation	ZLB>Z
n:opt	CK=_L
n:orchard	>LHBe
n:ord	HMJKa
n:order	.VF6i
n:ordinary	>J:Jm
n:original	=I<>j
n:originally	9LKJf
n:other	JF5TX
n:out	@0g%V
n:outstand	jI>?9
n:outward	BJE:j
n:over	7%b"X
n:owe	WC8<W
n:own	>I:YZ
n:owner	UG=9a
n:p	=FRf?
n:pack	;IG[P
n:package	QCg?4
n:paga	nH=91
n:page	S<BaM
n:pago	S;59W
n:paid	X<N3V
n:paiement	hGAD:
n:paper	:G62q
n:par	YAJ4S
n:para	(HOaa
n:parade	AJ=Ce
n:parcel	XL=FV
n:parent	NCO0X
n:parish	[LE<T
n:park	1CIaQ
n:part	f3<6E
n:parti	NIV@P
n:partir	Ja>@R
n:party	>B70m
n:pass	*:M.f
n:passport	4BCTb
n:password	BDH@^
n:past	ZBX<B
n:pate	HJA>d
n:patient	ADR?a
n:pay	sK,+F
n:payable	m6%-E
n:payer	QEO9Q
n:payez	_E=CI
n:paying	]E?<K
n:payment	cW"+O
n:payroll	9A@Sk
n:pays	[E58T
n:penalty	eF:9E
n:pencill	AOI:h
n:pension	MP=:_
n:people	@LGBc
n:per	N:H?[
n:period	FCGBi
n:periode	FL<Ij
n:periodo	2H8Dw
n:person	FLIIa
n:personal	?F@@f
n:pfizer	BBD?e
n:phone	NH2<j
n:piano	[G:>O
n:pick	:9-]b
n:plac	&>6_a
n:place	A?R&a
n:plann	?a2=]
n:play	5EU9Y
n:please	Y=X?D
n:plot	CH^;H
n:pls	kLF@6
n:plus	U>OLJ
n:point	9C1aZ
n:policy	*=a5X
n:poll	?H>;g
n:pool	=DS=Y
n:por	YH8[K
n:port	AGK:^
n:portal	8E6fJ
n:portrait	@JB=f
n:pos	EMFJc
n:position	>KXGR
n:post	S?&F[
n:postmark	a>92Q
n:pour	Z?5YE
n:power	@J:Ch
n:pre	BIBcD
n:premis	4Gj=@
n:premium	LCR;W
n:prend	=C]>I
n:prepar	7E8<s
n:prescription	CDL?Z
n:present	FYj;;
n:previou	:C6An
n:pric	9F96o
n:price	JR9,f
n:print	D<C<c
n:printemp	AK@[N
n:prior	LM>Ka
n:pro	8INF[
n:process	;C7Bq
n:prochain	MA;c@
n:produc	BLGLd
n:project	VB>DZ
n:promis	gD<<?
n:promotion	AG3Hl
n:property	Z;2;[
n:protea	;aIKC
n:protect	6Hh9@
n:protection	QHfB8
n:prélevé	8jDJ8
n:prélèvement	^5>DN
n:próxima	<EY=S
n:public	>MEGf
n:publish	@A?Di
n:pump	QA0WU
n:purchas	2DH@i
n:purchase	0COFg
n:purchaser	gJ>D<
n:put	aHJ7P
n:période	BL:Mm
n:q	BI@>i
n:quarter	P<-:c
n:quarterly	;B]FX
n:que	aF6W=
n:questionnaire	AK>h7
n:quid	_K?9K
n:quiz	;HDEg
n:quotation	FL>Ie
n:quote	=I6Dl
n:r	C3:/k
n:rabi	5BFbF
n:race	:KCFj
n:railcard	MLiI7
n:rais	2DGIm
n:ran	=I0Dp
n:rata	QH?CU
n:rate	Y8U4L
n:rating	]L<IK
n:rawcliffe	FKEFb
n:rd	RT59S
n:reach	U8R?P
n:read	(<ESh
n:ready	C1.+q
n:real	dGIH?
n:receipt	-C1Mm
n:receiv	944Dy
n:receive	OEY8R
n:rechnungsbetrag	IFF@^
n:rechnungsdatum	4BABm
n:reconfirm	DOb=E
n:record	M?G,a
n:redeem	ABK4a
n:reduc	MNaK>
n:reference	NF?VQ
n:refresh	<Gl:2
n:refresher	9GV<X
n:refund	*B;Ax
n:reg	>HA=t
n:register	<3._a
n:registration	E<W9U
n:registry	EL@[R
n:rego	<Ik:4
n:rehearsal	7HAT^
n:reiseversicherung	?EW@O
n:releas	HE8C_
n:relevé	8>=6m
n:remain	IEa;I
n:reminder	8IE=k
n:remit	kC02F
n:ren	>HWEO
n:rendre	OB5h1
n:renew	N1Q6Z
n:renewal	%>Y/]
n:rent	PT:IT
n:rental	TFcA;
n:reopen	?D6?h
n:repair	3GZ:V
n:repayment	k888@
n:replac	8GX;a
n:replacement	^I;KG
n:reply	-F.Ta
n:report	K@:Af
n:request	9E6dO
n:requir	W8h16
n:reserve	<M@=i
n:resident	DJCFb
n:resolv	=NHLe
n:respond	@I>?c
n:rest	MEO3X
n:restart	7JE?m
n:result	CE??e
n:resume	EKDBa
n:retir	BI<Di
n:return	";2oW
n:rev	AC=Ah
n:revenue	OM@<Z
n:review	&:-Xn
n:reçu	4?FDm
n:reçue	<K[@O
n:right	OG-[V
n:ring	LG3aI
n:road	:C]-R
n:roll	@JBaJ
n:rond	VB@AU
n:roof	3IGXU
n:room	W>7UQ
n:roscommon	KOHFa
n:rosslare	KNGDd
n:rota	9H=Mc
n:round	XC8LQ
n:row	?JUHQ
n:rs	SD75V
n:run	O7WMF
n:runs	<Ka,T
n:régler	iC7;@
n:s	.?hNE
n:said	JKG?]
n:sail	H@a;D
n:salary	GW5CZ
n:saldo	CFFFe
n:sale	/B&;~
n:same	VM:WI
n:sampl	EI><f
n:sample	IIGAe
n:sans	ZFT^1
n:sat	J8"eJ
n:saturday	_:4]C
n:save	?JJKa
n:saver	?K[DI
n:saving	IV5>]
n:saw	DL>Hd
n:say	^C>X7
n:says	E8W)U
n:scadenza	U9e69
n:scaffold	CLAKa
n:scan	;E7Pa
n:schedul	Y]-/F
n:school	K@"@k
n:scrutineer	:M<j6
n:sdn	IJGGa
n:se	#8R.i
n:seal	;DZPG
n:search	;I=>h
n:season	%AKQa
n:seat	;La;U
n:seawell	BEBFa
n:second	j<2'F
n:secretary	AFLb@
n:section	@KaY@
n:security	NL>?a
n:see	G@@3d
n:seed	8BA7j
n:seen	EG:;l
n:seit	7C4=r
n:send	X=J>U
n:senior	9GO@^
n:sent	+A6Ou
n:sera	7a74a
n:seront	:KEAg
n:serv	:F27w
n:servic	1@AKh
n:service	-=MJh
n:será	:IS@V
n:session	H81aO
n:set	W713]
n:settl	YB(2_
n:settle	rD357
n:settlement	mE@E5
n:sgd	CKKKa
n:shall	I9a9H
n:shar	:L>aT
n:shed	7LWUW
n:sheet	3HBWi
n:shift	OFR;V
n:ship	];2=M
n:shoe	;@D^S
n:shop	I;S3]
n:should	9=F-s
n:shout	ALCe:
n:show	LF=6b
n:showroom	HO;Lc
n:shut	@;RMV
n:si	]K87T
n:sich	<MGaC
n:side	7I8>n
n:sie	R7MOL
n:sign	8:@Il
n:signature	3=QNU
n:signé	?LD]K
n:since	*C"1~
n:sind	YJ8WH
n:singapore	=HAcA
n:sit	TM:Da
n:site	<IFCe
n:sits	<JB8j
n:six	[@8^>
n:skip	?LDR]
n:slip	KJcK=
n:slot	9H<Q_
n:small	;J@Cg
n:so	g9<P>
n:soit	gF8T5
n:sold	5E63v
n:solde	?JEHc
n:solicitor	CG@Ad
n:some	ALA<f
n:someth	:N]RC
n:somit	MGeA?
n:somme	RF@@T
n:son	>LWCX
n:sonntag	@IABd
n:sorry	YG=?N
n:sort	_K=:Q
n:souscrit	ELBHa
n:space	GNhH9
n:spare	:I;:j
n:special	DL>Mg
n:specimen	>>=?d
n:spend	1BfCM
n:spent	T@o8+
n:sport	=JDDa
n:spätesten	S:ZDJ
n:staat	5F9;q
n:staff	4I=Qf
n:stairlift	?JVEQ
n:stamp	eI7?B
n:stand	><K/b
n:standard	DIEHa
n:start	B<;Mg
n:statement	?A9Dp
n:station	2IJZW
n:stay	#?T(b
n:step	NI>^G
n:sticker	AAS>Y
n:still	cA%WJ
n:stitch	@LGGb
n:stop	C5t"7
n:stor	HNHGa
n:storage	;I:Vi
n:straight	ANJNc
n:street	1A*Ui
n:strike	IN?Jc
n:student	/E2>x
n:studio	@LIC[
n:study	JNcG=
n:su	PON3R
n:submitt	KE8aP
n:subscription	P]c@2
n:such	VK=FT
n:sum	gF:@A
n:summary	:E@Gj
n:summer	M>1aX
n:summon	?ND^Q
n:sun	9@1_O
n:sunday	a8%TQ
n:supper	4C;Qi
n:supply	ENDJa
n:support	?EJ@_
n:sur	UYA9D
n:surcharge	dIBF=
n:surgery	VI?<X
n:suspend	8IIBe
n:switch	3DaBO
n:t	=DQBU
n:table	LI<7e
n:tablet	<EMaD
n:tag	8E[CQ
n:tagen	WJ>EQ
n:take	]Q4#Z
n:talk	6HS?_
n:tank	6D6Ub
n:tard	U?MPK
n:tariff	@D[@N
n:tast	9LG@h
n:tax	P<Q/R
n:te	c=3.P
n:tea	LH<@]
n:teacher	@L6[V
n:team	AL_c3
n:technician	=F;@i
n:telephone	6A=>k
n:tell	)Gai"
n:ten	2EUBb
n:tenancy	6?E:e
n:tenant	0C_MR
n:term	-;HCm
n:terme	IKfF;
n:termin	U=67W
n:termina	NAT8P
n:terminat	.;w23
n:terminate	:CmT4
n:terrace	:I=WU
n:test	%;GIm
n:text	CM@Pa
n:th	XF?@R
n:thank	7FHEq
n:that	LOZa;
n:that's	qCK0-
n:the	NA@[T
n:their	ID-Bi
n:them	>BTYJ
n:then	QH65c
n:there	6CV/b
n:they	.=f.L
n:they're	ZJZ>D
n:thing	9NZa8
n:third	OJF>X
n:this	WF.I]
n:those	EE=S^
n:three	g<P:>
n:through	<7g'P
n:thru	26b5L
n:thu	<E:[W
n:thur	KA40d
n:thursday	];2QM
n:ticket	0BZLQ
n:tiene	1HW@P
n:til	:J_AQ
n:till	S5[?K
n:time	]M5DN
n:timetable	9E2<q
n:tine	KMGIa
n:title	FJCCg
n:to	B<aNQ
n:today	>IQE_
n:toll	DNIMb
n:tomorrow	QG=;]
n:took	=G:8i
n:top	DYL7W
n:tot	>1OIY
n:total	a>7?N
n:tournoi	7F;?k
n:toward	8Ma^<
n:town	XI?:V
n:trade	CH@He
n:train	@F[;R
n:transaction	RE<?Z
n:transfer	[6E.S
n:transport	9ZDCW
n:travel	KAY-O
n:treasurer	^B85S
n:trial	2?J=d
n:trip	-?J1g
n:trout	NK9?d
n:truck	9G9Cf
n:trust	@LZGN
n:truste	9LEAl
n:try	a;:<J
n:tue	9E:fG
n:tues	dD8a>
n:tuesday	P=*^O
n:turn	BJD8i
n:typed	ELFAb
n:u	c9NEA
n:uiterlijk	b2AU6
n:uiterste	U:<AQ
n:um	eIA:D
n:und	=EH?f
n:under	2BN;i
n:unihakka	IJGGa
n:unit	0>eEG
n:university	@JTHT
n:unles	cNHE?
n:unpaid	b;+7L
n:uns	6HaY9
n:unser	HJC?d
n:until	<7jJJ
n:updat	7BVCY
n:update	bL8CG
n:upto	[?f85
n:ur	MAT?S
n:us	J;@aS
n:usage	EK>Eb
n:use	=7e;N
n:used	-Bb5S
n:using	5Kd;P
n:usted	bFG>J
n:usual	XB@DR
n:ut	?A>Ab
n:utrecht	AF=Ad
n:uw	05]RF
n:v	/@1Zb
n:va	9FKZN
n:vacat	8Jf:D
n:vaccination	3AFbR
n:valable	6@V4X
n:vale	@GAWT
n:valentine's	DKDAa
n:valid	19d6P
n:validity	,6j+>
n:validité	=Hg<=
n:valuation	9E7XY
n:value	3E6aX
n:van	G9NHY
n:vehicle	@Ic<I
n:vence	WDl:-
n:vencimiento	^=a:5
n:verliert	HIaI=
n:verloopt	8@^9J
n:vers	<D>VZ
n:versammlung	HNL?b
n:versement	OA>8[
n:versé	=DBCd
n:vertrag	:CaBE
n:vertragsende	:A^=E
n:vest	IPFNa
n:view	DJ;Ah
n:vigor	=DJ<^
n:village	<H>UY
n:virement	?FFJb
n:visit	C;AIc
n:void	3@k;?
n:vom	<D=@x
n:von	d=ZD9
n:voor	T;Ia8
n:vor	UG:?W
n:voraussichtlich	9JDJj
n:vos	9I::n
n:vote	6ME_R
n:votre	HU*Ja
n:voucher	>IRHT
n:vous	K9JYM
n:válida	2=a8M
n:vóór	@/Yf5
n:w	M@5ZT
n:wage	Q;39[
n:wait	cJ4SD
n:walk	FN:Ci
n:want	g>"ID
n:war	WG@EQ
n:ward	9F8@l
n:warehouse	DNGGc
n:warranty	8Ag3A
n:was	1D*@~
n:wash	?GV;^
n:watch	?KO>X
n:water	1H7Aq
n:way	8A;@p
n:we	VQ;HR
n:we'd	EOMEa
n:we're	KEV6X
n:wed	U>0h8
n:wedd	aG5VJ
n:wednesday	YA=VL
n:weds	RG>aA
n:week	G4DL_
n:weekend	BL8Ik
n:well	5^[?J
n:went	4A1Du
n:were	JF8:e
n:what	QI@[F
n:when	ZV>FK
n:which	T4:cI
n:whitlock	CLILb
n:who	HE.R^
n:will	COS:X
n:wind	:EX?P
n:window	R@>5_
n:windscreen	CLkA6
n:winter	1E3?s
n:wiped	9H]CK
n:wir	HYI/V
n:wird	?PH1a
n:withdrawal	bE>ID
n:within	YD9/V
n:without	aA6WJ
n:won't	5GS@c
n:wordt	Y<.;[
n:work	/AVJY
n:workshop	LK>Hb
n:world	CLD@e
n:worm	BF=YS
n:would	6C-/w
n:writ	6LaV1
n:write	:MBj9
n:written	M?@9c
n:wurde	>F;Gh
n:wurden	@LEBf
n:x	CNILc
n:xx	LE;G_
n:y	OF^5G
n:year	B;S.b
n:year's	=LRAa
n:yearly	;FFBc
n:yes	;L9Hf
n:yet	?NT?T
n:you	T>8Ee
n:you'd	BM=:e
n:you'll	#D^2t
n:you've	RJWV?
n:yourself	jKD<=
n:yr	1W^;I
n:zahlbar	a:,0O
n:zahlen	dH>B@
n:zahlung	[D3;S
n:zahlungsziel	g>AB:
n:zaterdag	@HD=g
n:zeitraum	8H6Eu
n:ziehen	Y[CD=
n:zone	4IT?_
n:zu	hH<?<
n:zur	<C8Y]
n:{x}	ODb2Q
n:£	a]22C
n:ª	VH?BR
n:à	QH_P9
n:échéance	W5N7P
n:été	<;7@p
n:überweisen	;JB@i
n:überweisung	aC6/R
n:€	mF"1H
p:!	45?Vl
p:#	dDDAV
p:$	xV),G
p:%	><X*e
p:;	K;0N_
p:?	'2KjU
p:a	=>XPY
p:aan	TH]@@
p:aanslag	EI@XT
p:ab	(<XSS
p:abbiamo	YI49U
p:abc	>KdE@
p:abernathy	[Ga<B
p:abgegeben	CLGFa
p:abgerechnet	fJB4?
p:abiodun	QOcJ;
p:ablauf	CN=Cd
p:able	ANKbC
p:abonnement	?JVET
p:about	"=KoP
p:abroad	/Na]P
p:abschlag	OK?AZ
p:accept	QB8%k
p:acceptance	FO@^G
p:acces	?NE^J
p:accident	BF<Be
p:account	TI2Ha
p:achebe	GJ:UZ
p:acorn	bKB?G
p:act	MLAFa
p:action	?L;>l
p:activa	JN<Ne
p:active	DLaKC
p:add	OC5L^
p:added	Y;>=V
p:addres	DDQ2_
p:adebayo	?_:JT
p:adjust	<G8^[
p:adjustment	CKFKa
p:admin	aHKBD
p:administrator	GOJ<g
p:admission	XH/%g
p:admit	?LVHU
p:admitt	DKCBd
p:adopt	GMH?d
p:adopter	[?AER
p:adult	HEh9B
p:advance	YE1'X
p:advice	:H=Il
p:ae	AKS=X
p:aeaf	kNHN5
p:affect	>NCW_
p:afraid	]ND?L
p:afterward	9GaZ>
p:afvalstoffenheff	BLGIa
p:again	T>?bC
p:against	CI_7S
p:age	2?4Qe
p:agency	YDa<@
p:agent	5He;K
p:agm	bK6PC
p:ago	FNfI;
p:agreement	;@KbR
p:ahead	'@DmO
p:ahoy	?MR>b
p:aid	=@Zf/
p:air	>MXBR
p:aktenzeichen	BLIKa
p:al	WIY3H
p:alarm	<CRb;
p:all	CL8Pd
p:alle	aF?BJ
p:allotment	ZJ:]K
p:allow	_BaH8
p:allowance	=LaNH
p:almost	44[C[
p:along	4FV8_
p:already	,F_1o
p:alter	AKMFb
p:alto	ENI?e
p:am	)?OkO
p:amahle	ANGGb
p:amount	NW8KP
p:amt	U?DBP
p:an	3Ha?a
p:and	P<EIa
p:angekommen	?KMZK
p:angestellt	=M?WV
p:anke	0BMW[
p:anneli	Q=_PG
p:annika	7[DaC
p:anniversary	AJm=5
p:annual	aMLMB
p:answer	TL7J]
p:ante	?JDBc
p:antrag	=KGFg
p:anx	HN;Mf
p:any	"@9D~
p:anybody	@KFRZ
p:anyone	8KN8c
p:anyth	>MV]E
p:appeal	4KA4q
p:appear	QL8T[
p:apple	DOLKa
p:appli	QGN0]
p:applianc	WM?@]
p:applicant	3GIXZ
p:application	L?7aR
p:apply	8J>Ph
p:appointment	LBB2c
p:appreciate	aOMI@
p:approv	/Q3Om
p:apr	DK4Hl
p:april	Na>B@
p:aprobó	iLEB8
p:apt	@LOJZ
p:archivist	GO?ZW
p:area	CKOBb
p:around	;I>dK
p:arrang	FOdG>
p:arrear	m?/5<
p:arreglar	iLEB8
p:arriv	9]DJa
p:arrival	HI>Ca
p:arrive	O;a&M
p:arrivée	DMGFc
p:as	NM-Ta
p:ascensor	[a<?<
p:ash	CNLKa
p:asked	_1CMM
p:asks	COY=Y
p:assess	kHD@8
p:assessee	[O?NO
p:assessment	j?*GG
p:assignment	:IcY;
p:assistance	;MRWT
p:association	AOAKc
p:assur	7H[GO
p:at	E;LeI
p:attend	0I4_a
p:attestation	DI<Fd
p:au	S8FMR
p:auction	CG=8j
p:aucune	>K:Ai
p:auf	KW#Fa
p:aunt	VC^7A
p:aus	=WaGA
p:authority	9W>D^
p:auto	X4R2N
p:autodraft	aLFGE
p:autohau	HM>Lb
p:automatic	<p=@7
p:automatically	Na3EV
p:autopay	@_9FS
p:autumn	PBK=S
p:aux	DKEIe
p:avant	8@(fP
p:ave	UH=?[
p:average	DMAMc
p:avi	GKBHd
p:avis	FZ9AY
p:avoid	3IGbU
p:avon	MD:_K
p:award	"?d4g
p:b	A>aUB
p:baby	8Me[:
p:back	D;5Oi
p:bad	@K^8a
p:badge	ICi5C
p:baggage	fGEG>
p:bags	4_L=Y
p:baja	AL9Fg
p:bal	bD<BE
p:balanc	XG>HU
p:balance	I9G3d
p:balcony	;J<Ai
p:ballot	>JCQY
p:band	QL?9_
p:bank	C^2M^
p:bankverbindung	AJ<_J
p:barclay	:LC>f
p:barn	KGeGA
p:barnaby	HDMOa
p:based	INCJb
p:basic	AK:Lj
p:batch	GK;=h
p:battery	a?LMK
p:bay	LI5<j
p:be	=PLgG
p:bea	_G>EF
p:beach	HNCFd
p:bear	<E<Ch
p:beaten	:Na>M
p:beatrix	IM>g=
p:becom	aM>BK
p:become	=MEBh
p:bedankt	ELHCd
p:bee	<?e6?
p:been	D<iFH
p:before	g8C:J
p:begin	];;HP
p:begun	=O<Gh
p:behind	dFHU<
p:bei	68KYU
p:beitrag	[e:=4
p:beitragsrechnung	FKAFa
p:bell	SLC1[
p:belong	a_E?8
p:below	^G4PQ
p:beneficiary	=L7Jp
p:benefit	?=9Hq
p:bent	;K@XX
p:berechnen	kG9^+
p:bereit	8K?Cj
p:bergsig	ANW5d
p:berlin	ILGLb
p:berth	OI3@i
p:bescheid	EI?Bg
p:bescheinigung	FLBGc
p:bestätigen	7GB7o
p:betaald	OI^=G
p:betalen	lC?>8
p:betrag	>:>_a
p:betriebskosten	KNBLa
p:beträgt	iM=;:
p:better	=MUA[
p:between	=W?SY
p:bewoner	?J@;k
p:bezahlt	NC;@_
p:bic	?HFHe
p:bid	gADD?
p:bien	BG>=h
p:big	CIT1a
p:bij	FC4eG
p:bike	@Jdc0
p:bill	rV".K
p:bin	?aEHT
p:bins	GM>Cd
p:binti	GKBBa
p:bird	9L=^O
p:birth	2FO]O
p:birthday	:JQ9b
p:bis	/QHQ_
p:biscuit	FD:bZ
p:bit	MaB7N
p:bite	lEEH7
p:bitte	D[1VQ
p:black	AOCd@
p:bleibt	UB>FZ
p:block	SF;NX
p:blood	/CCaW
p:blue	OFf:?
p:board	aY%IG
p:boat	9JZCQ
p:body	>NLMb
p:boerewor	ANIFc
p:boiler	AFgY8
p:bolletta	WL;FS
p:bond	X7@TP
p:bonjour	+Aa[G
p:bonu	2F<Nl
p:book	P:-X[
p:boot	@OHLd
p:born	6C<V^
p:borrow	gL=A>
p:borrower	XN<KN
p:bosh	@JYHK
p:both	[K<TK
p:bought	J<w&,
p:bowl	WITf1
p:boxe	:LUNT
p:boxing	GO?Oe
p:boy	aMBCF
p:braai	FM>Mf
p:bramble	KLd@9
p:branch	*IQZS
p:brandt	=?Y+X
p:bras	>L>^J
p:breach	BNHDd
p:break	jGa30
p:breakfast	>L;^W
p:bridge	e;7@D
p:brigade	BJCGe
p:bring	>A;cT
p:bristol	=JXKQ
p:broken	PB?<[
p:bronwen	<LHGg
p:brother	cE;;K
p:brought	IGW;S
p:bs	@MWLP
p:budget	a_=_4
p:build	@IcFD
p:builder	_NYJ;
p:builder's	aKYF=
p:built	KNGBc
p:bundle	@L_a3
p:bureau	GLD:c
p:burial	jGL@3
p:burn	BOH>e
p:bursary	4LV<e
p:burst	@NMJa
p:bus	YD_3<
p:busines	]=aI@
p:but	x=AE/
p:buy	:D#H~
p:buyer	1Z;=d
p:by	S;DSU
p:c	<8PKa
p:ca	;AOW[
p:cabin	ZK@BO
p:cable	JN@Bb
p:cactu	JN?Ed
p:cada	9MHDg
p:cadeau	9GZFT
p:caduff	JOGJa
p:cake	<HTEa
p:calendar	4_ALN
p:callum	5K^AO
p:came	S=aBC
p:camera	ANB=e
p:camille	HMGJa
p:camp	cI<GC
p:can	E;WQQ
p:canada	>Ma@F
p:canal	:JZYF
p:cancel	7FM[U
p:cancell	-64-~
p:cantine	fMKM:
p:cap	KNHd?
p:capital	]FG:I
p:captain's	QI?AW
p:car	Z[:6U
p:card	BDt0C
p:carer	<Kaa8
p:carol	NK8U_
p:caroline	GN:Oh
p:carpet	CL?aU
p:carri	8CX^G
p:carrowbeg	>LKZO
p:carry	iI?N8
p:carte	%:lT;
p:case	*AS2s
p:cash	V=;DY
p:cashier	8I:2~
p:casual	@OLPb
p:category	JLbI>
p:cd	NC?Cc
p:ce	=H76l
p:cellar	9Mb:]
p:center	HM=Ih
p:centre	9HDVY
p:century	;N_]=
p:ceremony	IMLCa
p:cert	CMc>>
p:certifi	bLJ?B
p:certificate	":cKW
p:certify	AMFDf
p:chair	aCDFG
p:challan	7NKKj
p:chance	UH@DV
p:chang	NW*9a
p:change	D>a8O
p:chapel	>LBHg
p:charg	]B==V
p:charge	pT)A<
p:checkout	LNCEb
p:cheese	COELa
p:chequ	@HGK]
p:cheque	lZ*L2
p:chf	[FJ=L
p:chief	HMEJb
p:child	c??X<
p:child's	QJ<YM
p:children	8IOXU
p:chip	CKeI;
p:choos	9a?HQ
p:choose	7K3eQ
p:chose	Z^4AF
p:chosen	?_C;W
p:church	iH76@
p:chèque	:MIIh
p:ciao	6HV6W
p:circulation	GN>Jf
p:citation	cNF;F
p:city	<G.Ct
p:civic	HM=Jd
p:claim	"<1gz
p:claimant	CJ<Pb
p:clas	=:hX?
p:class	GK^9M
p:clause	FO^6V
p:clean	=F)Si
p:clear	g9CAC
p:clearance	[JP<K
p:clerk	ALBbJ
p:client	_FJ>K
p:clinic	5D=TY
p:clos	>;DV]
p:close	dA,-K
p:closure	LNANb
p:club	T4@RV
p:cm	4F@ba
p:co	GTO7Y
p:coast	JMDMa
p:coat	MH7;h
p:coche	1Ka9W
p:code	>A(@}
p:cold	[I9^A
p:cole	>L@Fg
p:colin	FOJHb
p:collect	IUK?X
p:collection	fC;5@
p:college	?FV5[
p:collision	FM:Lj
p:colour	>HAaU
p:com	]E3@N
p:come	cV.LI
p:comme	BL<ZT
p:commenc	;LaXD
p:commencement	:HGDa
p:commission	.<J4s
p:committee	PI=VS
p:common	9^_E>
p:company	>DTD^
p:compensation	1F=Ct
p:complaint	;J<If
p:complet	*;[5b
p:complete	=Ca:L
p:completion	[J_@=
p:compte	OI=A^
p:comunidad	_M9CI
p:con	ID[4Q
p:concern	GOCJb
p:concert	]O@S@
p:concession	^F>AL
p:condition	DI9;m
p:conduct	FMFGa
p:confidential	>IPC[
p:confirm	%4YCj
p:confirmation	;I76v
p:congratulation	9H<Rj
p:connection	aK>HE
p:consent	GIW?T
p:conservancy	cJJAA
p:consular	YM@AS
p:contact	6K_AR
p:contoso	<MKLa
p:contract	J8l-B
p:contrat	9Ca.T
p:contribution	TeN1?
p:cook	FO<Bj
p:cooker	bJaC6
p:coolabah	AJFBg
p:copy	CHU6]
p:corn	^K62T
p:corner	Q]<=K
p:corporation	GNBMc
p:correction	BLDIb
p:cort	CL@Cf
p:cost	sS0C6
p:costume	lJE<6
p:cotisation	pS384
p:cottage	RJa<B
p:could	a>/AX
p:couldn't	bIPH=
p:council	a[G;D
p:count	aL8ZH
p:counter	iC@=@
p:country	=M=Xa
p:county	LD<VW
p:coupon	NC*:s
p:coupée	<K@_J
p:course	_:D[<
p:court	b>>;P
p:courthouse	EOGa?
p:cover	TMm%:
p:coverage	PGp83
p:cr	+DC3w
p:crane	DNC@f
p:credit	HMG"f
p:creek	?JA_J
p:cros	@H]DN
p:cross	DJADd
p:crown	^@MBF
p:cs	>I?Cr
p:cuenta	<LGGd
p:cuota	O5<AY
p:current	IES7Z
p:currently	@N^Y>
p:curti	FK?Id
p:custom	HI;;e
p:customer	d@8*U
p:cut	RC;,h
p:d	T?c*B
p:d'activité	5EA]a
p:d'un	9KX@a
p:da	RAQ;O
p:dagteken	EOHJa
p:damage	IMF:a
p:danach	RHX;P
p:dance	aL@X=
p:daniel	C^W:G
p:danke	IJBFa
p:dann	dI?6H
p:darnell	LN?Jc
p:das	VT2JW
p:dass	KF0>h
p:dat	9G8;l
p:data	)@^7_
p:date	uHO89
p:dated	FD@<k
p:datum	6?*3v
p:daughter	<LR5Y
p:day	X3"Z[
p:days	V8dK=
p:dc	oMGB3
p:de	9GFU[
p:deadline	<NAHk
p:deal	=CHW]
p:dear	,HIZb
p:debit	"~LF9
p:debt	mE2Q3
p:dec	EIA=a
p:december	J[M1T
p:declin	^IG9O
p:deduct	?Y=A_
p:deduction	XJ>ZE
p:deine	BLN<]
p:del	l/Ja0
p:delay	=J@Bi
p:delight	7K@Le
p:delinquent	8GEAn
p:deliver	<DCHe
p:delivery	EH:8j
p:delorme	<K8Ii
p:dem	Y;T[5
p:demand	pG:A7
p:demande	AI3=n
p:den	>MLC[
p:dental	PEJ:Z
p:denver	JMD?c
p:dep	HLCAi
p:depart	JODCb
p:department	:K/Hz
p:departure	eF==A
p:deposit	g57BK
p:depositor	DLAMa
p:depot	TL=F^
p:der	BE@Mb
p:dermot	?NFe?
p:derrama	Wa<9C
p:des	K<4eL
p:description	?LMNb
p:deshalb	SD;]G
p:deshkar	[K<=V
p:designation	BNALe
p:desk	P>FZL
p:desmond	ILa[>
p:destination	MOdM=
p:detail	4FJaV
p:development	]L@@K
p:deze	GND8i
p:dezember	YYBK@
p:dhr	GLAIc
p:di	NCXV=
p:did	VFY8J
p:didn't	_IRL<
p:die	X5MNJ
p:diese	=K:_R
p:diesel	HLW9W
p:difference	I^@DK
p:different	:MFk6
p:digital	ZKP<P
p:dinner	1Fc8_
p:dir	PC;^H
p:direct	3oBLH
p:directly	<LIDb
p:director	8M<a]
p:disc	AMdHG
p:discharge	TJ@B[
p:disclosure	ELDJa
p:disdetta	9H3=k
p:distribute	HOKaB
p:distribution	;LFNg
p:district	BE;W[
p:dit	aF:RB
p:divid	HMC8a
p:dividend	,B9Vl
p:dlamini	?OEKh
p:do	70,g_
p:dob	:@a5N
p:doc	BKBJg
p:dock	>O<aG
p:doctor	NG5XW
p:document	I?^QB
p:doe	HJCAa
p:does	7JRE[
p:doesn't	h>4Q>
p:dog	FAa;N
p:doing	8NQaE
p:dollar	CBW8V
p:domain	3Aa9F
p:don't	h:X6>
p:done	IZN^@
p:door	7A;Jm
p:dose	)<4Om
p:dossier	ZJ:WB
p:dot	WE?>R
p:double	PN>[P
p:dove	=O_HF
p:down	^BH*N
p:dozen	IM8Mh
p:dr	D714r
p:draft	d=0WG
p:drain	TJ<:X
p:drainage	aA@=M
p:dram	BOKIa
p:draw	BE93r
p:drawn	NE8WR
p:dres	NH;Ib
p:driv	TIV?H
p:drive	1FDeI
p:drop	_I:=R
p:dropp	EL7Ya
p:drove	VO?JQ
p:drum	KMANb
p:dry	KJO<[
p:du	RH;<c
p:due	]H,BO
p:dues	ZA5UH
p:during	R]N9J
p:duty	tD<36
p:dwayne	>GaEC
p:décembre	ZJ=CP
p:día	1I:Oj
p:días	_IU@?
p:dû	[C@HK
p:e	B5R"d
p:early	VHT9O
p:earn	2FUXR
p:earning	9HBKl
p:east	KI:Le
p:easter	5JCLf
p:easy	FF4ZW
p:eat	=NW<a
p:ee	BLGKb
p:eee	AKEGe
p:een	NI?>_
p:eens	CK@aA
p:eerste	@G?@e
p:effect	7HE=o
p:effective	>>m-?
p:eggs	CMF=c
p:ein	V9B2Z
p:eine	A<MF_
p:eingang	DHEEa
p:eingegangen	EL;Df
p:eingestellt	7L^CR
p:einkommensteuer	FLCKc
p:either	AK:8l
p:el	a2C;P
p:election	=M>fA
p:electoral	IM>Hc
p:electric	+IQEl
p:electricity	^L@AI
p:electronic	FNCIb
p:eleven	<KdTE
p:eligible	5IGEk
p:elm	AJ@De
p:else	3KWDX
p:emergency	DHJHa
p:emi	GMBDa
p:emil	aDZ3@
p:employ	LK4T_
p:employee	1G%B~
p:employer	-AHdW
p:employment	,D?Xl
p:empti	SJ;DX
p:empty	VN@AV
p:en	V06KV
p:enclos	N@%Xd
p:encore	YI?DP
p:encounter	HLGKa
p:end	FRk98
p:ende	=IYZ:
p:ended	?K<Sd
p:endet	2F:Jk
p:ending	3aaPC
p:endorsement	JNdL;
p:ends	W0aG>
p:endur	CIBEe
p:energy	(ZX;^
p:enfant	GNAMb
p:engineer	[G6VN
p:enjoy	<b3J^
p:enough	:M?Fi
p:enrolment	UK@>[
p:entitlement	TMZ9H
p:entro	TG88]
p:entry	UDH2T
p:equipment	DNc]:
p:er	V@;NT
p:erhalten	@GA<h
p:erreur	eL;:E
p:error	=K>?h
p:erstattung	9JDGg
p:es	K;/Ji
p:essay	4K@gC
p:essensgeld	aXAI9
p:essential	aOHN@
p:est	P>A3^
p:estimada	0EY=V
p:estimado	0H[A^
p:estimat	lI8==
p:estimate	VG1;d
p:está	RI:?U
p:et	@0ROU
p:etwa	CLGFa
p:eur	kL"AJ
p:euro	]P"0V
p:even	LG=]H
p:evening	cH>CG
p:event	2JEBe
p:every	1BGBr
p:everybody	=NA^N
p:everyone	1KZI[
p:ex	HIDIa
p:examin	UMUX:
p:examination	pI41<
p:example	-:g3F
p:exception	?NJBd
p:exces	AHB=g
p:exchange	_K9LF
p:excit	eMFJ;
p:exclusive	_NUI@
p:executive	HLELb
p:exemption	<L^KG
p:exigible	RH;;b
p:expect	>L?s(
p:expens	5_:B^
p:expir	O:e'E
p:expiration	BGcA@
p:expire	9L_YB
p:expiry	(2o+>
p:extend	'At-E
p:extension	dJB@B
p:extra	Z@L:N
p:eye	FMI<i
p:eyes	7G=Sa
p:f	5?K3l
p:face	>MmL4
p:factory	?Ma>B
p:facture	aI>DN
p:fahrzeug	BAX>O
p:fail	^MXR=
p:fairbairn	HO>Nd
p:fall	Z>7@S
p:fallen	?Y<GX
p:famili	]F0WJ
p:familie	Q@a9C
p:family	O:Ze8
p:fancy	6L=T^
p:far	fLQ9=
p:fare	FD8aR
p:farm	KFc4E
p:fast	2G]<W
p:favorable	>GM?[
p:fd	=MVLS
p:feb	iMH<8
p:february	FE=XZ
p:fecha	=Cb/H
p:fed	ELDMb
p:federal	=OHHg
p:federation	KO=Md
p:fee	v6@;:
p:fees	gW3+G
p:feet	BJBd>
p:fehlen	PK@VN
p:fell	aL<IL
p:female	LKIHa
p:femi	BLG<d
p:fence	aIZ:@
p:fenland	:DB<m
p:fenn	OOBNa
p:ferreira	3LNIc
p:ferri	MO?Mc
p:fetch	^M>Y@
p:fibre	HK=Fd
p:field	RI:a<
p:fiesta	MO>Md
p:file	PIQ4R
p:filed	ANJJa
p:filing	aK>FZ
p:fill	YM5-h
p:fin	LNaMA
p:final	3UK>h
p:finance	e:=8E
p:finch	>^R;K
p:find	YKK;S
p:findet	<H8V]
p:fine	o=:L9
p:fire	-=b]<
p:firm	POI?^
p:first	^B3LT
p:fish	8FX7Y
p:fitnes	;If<F
p:fitt	:DHDg
p:five	Y@^*@
p:fix	<MaKF
p:fixed	U@p@.
p:fk	@KEBe
p:flat	T;bX9
p:flexible	:M;f@
p:flight	D@*Kk
p:flood	;FM5k
p:flower	TL?a>
p:flown	XGbB:
p:flue	OK;H]
p:fly	BLCbB
p:fold	KO@M^
p:follow	L@FRW
p:food	6FX_C
p:for	UL=NU
p:forgiven	BNFJa
p:form	C8-lF
p:fortnight	dJ_>3
p:foster	AGT=[
p:found	LJb9E
p:four	SBN/V
p:fourth	aMHFC
p:fr	BI?^L
p:frai	dMIL<
p:frau	J?YJK
p:free	8=+<~
p:freeze	M7=9c
p:freezer	BNJ@b
p:fresh	=H<[S
p:fri	AB=^M
p:friday	AD1Gk
p:fridge	8DU[K
p:friend	W9N)U
p:frist	ZKF=M
p:from	0D^La
p:frozen	aLB?M
p:fuel	bH9FP
p:full	G@_<O
p:fully	6I@Xc
p:fund	aY9>F
p:funeral	hMIB8
p:furniture	>FBEg
p:further	6KCWb
p:fällig	=JC@g
p:g	ODV;N
p:g'day	;HI]Q
p:gafa	CK>Gc
p:galette	>KC>k
p:garage	ZDT<I
p:garden	'Z?Zb
p:gas	:EWWL
p:gate	QCKb=
p:gavin	@K@Gg
p:gb	G=JVS
p:geachte	_IE?C
p:geb	GNCFg
p:geboren	@J>Dg
p:geehrte	EBR=Y
p:geehrter	<Ba>O
p:geld	FL=?f
p:gemeente	@LY>R
p:gender	DGF?l
p:general	2CS:d
p:gentile	-CIWW
p:gentle	^OZ@<
p:gesamt	b@CBC
p:get	*9M.r
p:gethin	;OTMZ
p:gets	cH4EF
p:gett	6J^UK
p:gift	*;j)M
p:giro	cHE]9
p:given	N;I_D
p:giving	%_9Va
p:glad	DNM>a
p:glas	:Ha<I
p:glass	GN<RX
p:glycin	HM<Jh
p:gmbh	9>:@i
p:goes	M<3L_
p:going	*Cb*a
p:gold	@K3Dn
p:golden	AKBCe
p:gone	I@;1h
p:good	B:aEK
p:got	?EFXW
p:gov	<K;;j
p:govern	<MGKg
p:gr	=LXEZ
p:grade	TIWU?
p:graduation	GMJaC
p:grant	=EP6d
p:grati	5CAQb
p:green	;?jD@
p:gros	:JaG]
p:ground	[J7RK
p:grove	RLA=a
p:grower	CILIa
p:grupo	8MC:l
p:gst	^E;1Y
p:guarante	9Kb=E
p:guarantee	9Iba;
p:guest	:K:Za
p:gunsten	II;C_
p:guten	<HR@Y
p:guthaben	%?3Vu
p:gutter	RG<>Z
p:gwen	:GKD^
p:gym	aDYH:
p:gültig	2Dl9>
p:h	a;(aG
p:ha	@I;.j
p:haben	FB[(V
p:had	YW]>=
p:hale	^L?CL
p:half	m870N
p:hall	Q>Fi<
p:hallo	QDdC<
p:halv	lLHF4
p:hand	VE:MU
p:handl	X>EIQ
p:hang	YGU?I
p:hannah	GK7Ck
p:happen	]_;IC
p:happy	aHYE<
p:har	>ESBU
p:harbour	>ETQY
p:hard	>I<;k
p:hart	>NYKR
p:has	JOS6W
p:hasn't	QLi:7
p:hasta	;CQ3c
p:hat	5VMMW
p:hatchback	>I^?F
p:have	/CSfQ
p:haven't	GBmQ5
p:having	>La@R
p:hb	?HVFP
p:he'll	;MGaQ
p:head	nAR41
p:health	/[[]<
p:hear	5FFZZ
p:heard	OKdX3
p:heat	>B^7^
p:hebben	ZJ8Ea
p:hebden	KNX^<
p:hebt	@L:Ah
p:hedge	JGS>Y
p:heeft	[G55M
p:held	aI.NT
p:hello	1?ni2
p:help	,?]Ea
p:hemo	<L8Cj
p:her	dGN;H
p:here's	?aYZ;
p:hereby	WODe7
p:herr	3@o5:
p:het	c;MT6
p:hi	8NQgK
p:hiermit	6GV>U
p:high	P_6ZD
p:him	RI43a
p:hire	X=C>U
p:his	_D7>N
p:history	CL@Gg
p:hiya	IHb;J
p:hoa	kHAT5
p:hobart	>]:Ba
p:hobb	INIKa
p:hola	(Gf;F
p:hold	a:;LQ
p:holder	=A^3L
p:holiday	[C'ZR
p:home	L@GdH
p:honda	GN5Mm
p:hook	NEA=c
p:hope	>Aa@N
p:hospital	Y^I.H
p:host	9JVGU
p:hotel	7F57v
p:hour	@VCWV
p:hous	XC)?^
p:house	TSG3S
p:household	S82UW
p:how	Aae8B
p:hr	8J<>l
p:hrs	>]YGA
p:hull	HJABc
p:husband's	AOHKb
p:hut	E@9aL
p:huur	[I9SF
p:huurcontract	>KUCT
p:huésp	?NENe
p:hx	CMbID
p:hyde	MN?Lc
p:i	H:aGO
p:i'd	aI=6M
p:i'll	]FT5F
p:i'm	dI<JH
p:i've	aJ]S6
p:iban	@G?Ei
p:ice	_NC=P
p:ich	^>a4=
p:id	7<aVI
p:if	a:%J[
p:ignore	AKEBc
p:ihn	=Z@?V
p:ihnen	%AaJW
p:ihr	?5WA]
p:ihre	?6Z>Z
p:ihrem	5ISOX
p:ihren	?>_8W
p:ihrer	9FX;T
p:ik	aF>=B
p:il	F:aGK
p:im	PCa>I
p:immer	FLJCa
p:important	@NBMg
p:importe	X/1^E
p:impos	YODZ;
p:in	J;LQZ
p:inc	<R;Cj
p:inch	?N>Mh
p:incident	DJ>Hb
p:incl	fJ=JL
p:includ	[H_8=
p:income	9C3Rf
p:increase	@MC]N
p:inform	dMYA7
p:information	/@S4e
p:infringement	JLAGc
p:ink	KPbL?
p:inkl	0e>DK
p:inspect	:E]OG
p:inspection	9GMP[
p:install	3Fa<X
p:installment	KDO:Y
p:instalment	{"M..
p:instead	0K]UM
p:instruct	GI:Gg
p:instruction	9WE>^
p:instrument	AMDLg
p:insur	0>_>T
p:insurance	=>s-=
p:insurer	eH;WB
p:int	4H<Gn
p:intend	DO[]=
p:interest	K?>;d
p:interim	6J?Gl
p:internet	5=WKb
p:interview	]MGS>
p:interviewer	ANEaB
p:into	SGNe9
p:inv	UD><T
p:investment	CF9Hi
p:invit	7K_[B
p:invitation	>NX<^
p:invoice	i;")Q
p:ip	BLJMc
p:iqbal	KN@Kd
p:iron	]KB=J
p:ironbark	?MNC_
p:island	BK=Kj
p:issu	e<ZG9
p:issue	S=f/C
p:ist	U5JLQ
p:it	W?XW>
p:it'll	?KYFO
p:it's	J;Un5
p:item	H;T_D
p:its	:A2=w
p:itself	KL9Od
p:j	/?W,a
p:jaar	@M]LM
p:jaarnota	JM<Lg
p:jab	9M;=k
p:jahr	aGV>9
p:jahre	<LXEU
p:jahresabrechnung	LNCNa
p:jahresbeitrag	_EB>G
p:jame	@JYHK
p:jan	oGGD2
p:januar	dIHE<
p:january	ZZ,.O
p:janvier	QFD=U
p:je	94EMg
p:jean	CMIKa
p:jess	@DLMf
p:job	0FE;m
p:john	5K;Er
p:join	'F1aa
p:jona	]MC?P
p:jonna	SL?G[
p:joseph	=F?Ad
p:journey	FJ9Hk
p:judgment	ZN@BM
p:julie	LL=Md
p:jullie	:F2^U
p:july	;L:]d
p:june	LJ6<g
p:junior	bI0c=
p:junta	eJ?9?
p:juror	DM@_J
p:jury	8J/a]
p:jusqu'au	KDd6=
p:just	CCaKM
p:k	H=Y.U
p:ka	DK4Io
p:karte	6@i<=
p:katz	GKBHd
p:keeper	aNC^;
p:kein	B[]E>
p:keine	<G?Jh
p:kennel	:IM>d
p:kenneth	INEFd
p:kennzeichen	GLaIA
p:kenteken	IM>Cc
p:kestrel	EJ@Id
p:kettl	YNE<U
p:kettle	ENG?f
p:kia	<JBaU
p:kids	=J7a[
p:kind	JGa6P
p:kit	8KXUR
p:kitchen	JE<+h
p:kl	9Fa9K
p:klaar	1CBX_
p:klantnummer	aM?KE
p:km	cICY7
p:knee	CNAKb
p:know	4FLMa
p:kommt	?IS8W
p:konto	LB4L^
p:kowalchuk	VFU?I
p:kr	Y>a>=
p:krijgt	,B6Xg
p:ksh	p=-"F
p:kundennummer	?ESCS
p:kw	?M<An
p:kwabena	COBGd
p:kwh	aFX?;
p:kyc	>K@aN
p:kyle	KJFJa
p:küche	[MYF=
p:kündigen	ALdH:
p:kündigung	0CA.n
p:l	'BVM^
p:l'année	BK?>e
p:la	e69SA
p:label	GKa=C
p:labour	4MaKX
p:ladi	dHD7A
p:lady	:MJHg
p:laid	eK[:5
p:lakeshore	?NNOb
p:lakewood	INFOa
p:lakshmi	BL>If
p:lamb	CMCIc
p:lamp	NJ;^L
p:land	aI=WC
p:landline	aM>@V
p:landlord	AFhJG
p:lane	QE6[R
p:lantern	<I<6p
p:laptop	CBA;d
p:large	7E;aV
p:larkspur	EKFIc
p:las	,I1fM
p:lastschrift	JKFBa
p:late	V6/XP
p:later	.I+Tm
p:latest	8C7Sl
p:law	:JPBa
p:lawn	BD;?j
p:ld	DOGNb
p:le	N0FeE
p:league	ALIJc
p:leak	WNVV>
p:leanne	GMGGa
p:learn	?LDAh
p:lease	-8l'J
p:least	?LaDM
p:leav	1V]ES
p:leave	C>O_K
p:leclerc	UGb<@
p:lee	CNGHd
p:leed	:K?hA
p:left	5V}C2
p:legal	=Ha=W
p:leider	XIOX:
p:lender	RH7=a
p:length	JMDMa
p:lens	BLcH?
p:leo	ZLG_=
p:les	^@-TI
p:lesen	ENEEa
p:less	D[/2l
p:lessee	7MEMe
p:lesson	iB(?B
p:let	dC^*8
p:lets	;MhA@
p:lett	5KT@[
p:letter	Z=/NW
p:letting	=K4Gq
p:lettre	AJ<<g
p:levy	i=/.C
p:lhr	FLAd?
p:liability	_NVH<
p:liable	mM>A4
p:liam	DNHNb
p:library	P?Ib@
p:licence	=7b<H
p:licens	=KdY;
p:lidl	FICFa
p:liebe	K]&^A
p:lieber	=<SDa
p:liegt	?AT@Z
p:lieu	MI>WP
p:life	<CdLF
p:lifetime	IKfD;
p:lift	^=GMH
p:light	;GS=Z
p:like	Cc[_1
p:lim	[LST@
p:lime	HNCCa
p:limit	YAS3Q
p:lindqvist	>EJ4e
p:line	=:4In
p:ling	AGCGd
p:link	^MBT@
p:lion	=M>YQ
p:lis	EL@c@
p:lisbon	JM>Da
p:list	-A;i^
p:litr	]KC@M
p:litre	@M<Fj
p:little	X=%,^
p:ln	=KAEi
p:loan	S1B]J
p:local	:I9>n
p:location	DGd?A
p:lockridge	@MYFN
p:lodg	@MJcA
p:lodge	BNJHd
p:log	@JF=e
p:logement	]M<DM
p:london	ZNc@:
p:long	<[QZG
p:longer	OB]Y;
p:look	FBgJD
p:los	;LC_O
p:lose	SM>@]
p:lot	a@6,U
p:lots	cMF_4
p:love	BFcPC
p:lovely	3KSaL
p:lover	:NCHh
p:low	G:S?[
p:lowe	BLKKb
p:lower	PC5UV
p:loyer	KC<@]
p:ltd	-X8<m
p:lucia	DNJNa
p:luck	BML<d
p:lucky	;MCBj
p:lump	;MFGh
p:lunch	KH8Nb
p:lund	I>N1a
p:läuft	MIgA8
p:m	:GRXR
p:ma	XJ;GU
p:macht	RLA<Y
p:madame	S>Y,L
p:made	PaCVF
p:mail	@GRXN
p:main	UL5XO
p:maintenance	uB*0<
p:make	CAJ>d
p:making	QL7XU
p:male	BG8>n
p:malik	FMeE;
p:man	MLO6b
p:management	>JADj
p:manager	LN;Jd
p:mandat	9FeBB
p:mani	KN;Kf
p:manoel	CL@Cf
p:many	4D7gM
p:maps	WAS]=
p:mar	_F=>H
p:march	c]=B;
p:marco	<J7<l
p:mardi	XJ>:X
p:margaret	CA]9U
p:marine	@NZIU
p:marisol	CHj==
p:marital	DE;9f
p:mark	4I]?X
p:market	GH>Y]
p:marriage	QMC@Z
p:marta	V@HCV
p:mary	:LG=h
p:masern	GNFIa
p:massage	LNCLa
p:mastercard	_D8CX
p:mat	8I?]d
p:match	[J?7]
p:mateo	aI?=Q
p:material	;D>Co
p:maternity	3JPVa
p:math	9KC]Q
p:matrícula	EMCEc
p:matter	VM8ZL
p:matur	.NUbH
p:maturity	4M]IQ
p:maximum	CNJ>b
p:may	G<SQO
p:maëlle	EJ@Ad
p:mbeki	MOCKa
p:md	FN?He
p:mdm	SMR9V
p:me	Y>:FU
p:mean	WM?WC
p:measure	DMDaF
p:medical	@CICb
p:meet	G?#z0
p:mehr	AKa<V
p:mei	AKDbC
p:member	CS9cT
p:membership	a>X5@
p:memo	DOILa
p:menb	7I;f>
p:mend	DKEh9
p:mendez	CL@Cf
p:meneer	EDM@Y
p:menon	NO5Ok
p:merci	:H8YW
p:mes	VFZ=D
p:mess	@LGJd
p:message	<L9Hn
p:met	1DRZR
p:meter	UX+NP
p:mevrouw	6_P>I
p:mi	aMW@F
p:mick	BNAEd
p:midnight	IH-aL
p:miete	<M;cC
p:mieter	CKFIa
p:mileage	@LAHe
p:milk	ZDA=L
p:mill	YJ<]E
p:millbrook	>IEEc
p:million	1MCEp
p:milner	@OD@f
p:min	kGDE8
p:minimum	a/Z-G
p:minorée	aMJL?
p:minut	*G=8}
p:minute	EOJ>j
p:mir	PIG@]
p:mise	IO@Md
p:miss	H<+Gl
p:mistake	aJ@LD
p:mit	*BGZa
p:mme	2DRST
p:mo	?KYCQ
p:mobile	TeX::
p:mode	aKC<H
p:mois	9K<Y[
p:mokoena	cHKCD
p:mon	6A3aX
p:monat	WXG@F
p:monate	MJaAE
p:monatlich	=MGKd
p:monday	AHM5k
p:money	[@G>O
p:monsieur	A@_0P
p:montant	OL8CY
p:month	W:T.Q
p:month's	VI7=a
p:moor	aLZ=B
p:more	a>b::
p:morn	,CR_K
p:mortgage	6KSOU
p:moss	9G]CM
p:most	VK:OR
p:mot	MG@VU
p:mother	ENCEf
p:motor	<;^8V
p:mouse	aLIFC
p:move	JHR8_
p:moving	(@c=_
p:mr	*NKWa
p:mrn	CL=Ci
p:ms	"QDXe
p:much	SeO:@
p:mulhearne	OGd5C
p:mum	6IScF
p:mumbai	GM:Ei
p:mump	GNFIa
p:museum	IJdG<
p:muss	ALEFc
p:must	b@[H9
p:mutual	>a@DO
p:mutuelle	[C28^
p:my	U@;MX
p:möglich	5JZ9W
p:n'a	eI>?D
p:n'est	?IdAF
p:na	@CO?d
p:naar	OGXX:
p:nach	]DN7E
p:nachzahlung	V4=BW
p:nadia	FOIDb
p:nair	JNJaA
p:nairobi	?MBSV
p:name	)AXCb
p:nashik	aMECD
p:national	;JZ@T
p:nd	PT46V
p:ne	JBH9^
p:nearly	O:u21
p:nee	<FFJh
p:need	,<QbW
p:neft	=MG^L
p:neighbour	IG0Q[
p:net	NU%'_
p:netto	2@;Bo
p:network	@KQAU
p:neue	=A>Pe
p:neuer	?IEJc
p:never	gJ]31
p:new	BJ<Gh
p:news	*CYaP
p:newsletter	GM?Kc
p:nexgen	7Ah-?
p:next	?aBeH
p:nf	4;:7m
p:ngozi	?NaKD
p:ni	8A>=j
p:nicht	aR5f0
p:niet	Z:'_B
p:nieuwe	8GAHi
p:night	G@LSS
p:nil	N4>0e
p:nimbusbox	>J_ID
p:nine	HLaV>
p:ninety	[M@JI
p:no	'NaRX
p:nobody	_JV@<
p:noch	a<SJ6
p:nog	cE],8
p:non	NH/1a
p:none	SH6HZ
p:noon	BH4Ne
p:noreen	UMg?7
p:normal	CJC=f
p:normally	@MFFh
p:northern	:J?aX
p:nos	QJ::b
p:not	K7Y7a
p:notary	4J8Tn
p:note	YDP[<
p:noth	43G7t
p:notic	4[D3]
p:notice	T;+Ja
p:notre	aHa3:
p:nous	@?FbM
p:november	kD?8?
p:novembre	bC:AE
p:now	bKLS:
p:nowak	JN?^O
p:nr	-@a7W
p:nudge	TNT]:
p:number	Z=[4L
p:numéro	;EmC5
p:nur	4D.Io
p:nurs	?Kaa;
p:nursery	dLH>D
p:nächste	CJ@R[
p:o	S<>4c
p:ob	?I<Gg
p:ochoa	BI[@J
p:october	_]:?C
p:oe	KMGDd
p:off	I>*2|
p:offen	l>57;
p:offence	JE5R]
p:offer	1FFGp
p:offerte	;IY;T
p:officer	BJ@Xa
p:official	@HUJZ
p:oh	>MWCU
p:ohne	XJQ@K
p:oi	;OTMZ
p:oil	@EHDh
p:okafor	?HOA[
p:okonjo	7IcGD
p:okoro	?L[>U
p:oktober	JI?Ba
p:old	C=K[U
p:oluwaseun	:NaEJ
p:once	PG6-g
p:online	ZG/^B
p:only	A:9,t
p:ons	<LGaH
p:oops	iJ>A:
p:op	5;TBb
p:open	T5"ZY
p:operation	aNON@
p:operator	@G]BJ
p:optician	:ILaF
p:option	NLK@_
p:optional	IE<Ed
p:opzegg	?D-<r
p:or	A?)ac
p:ora	<JBaU
p:order	Hd";b
p:original	@HUUR
p:ort	=I6Bv
p:ortega	@MSM]
p:osei	DLEEb
p:other	[B..a
p:otherwise	BH89o
p:ours	;OWaO
p:out	JdAPM
p:outage	EOFGd
p:outside	UY]7?
p:outstand	];"OP
p:outward	MNd8B
p:overdraft	UHZ=G
p:overdue	fD13F
p:overnight	bMGHA
p:overpaid	:^>AY
p:overstay	AN=Ie
p:owe	g>K:E
p:owed	=J>=k
p:owes	gMFC;
p:owing	_=,7W
p:own	ACG:j
p:owner	eB??N
p:ownership	BMDKa
p:oyelaran	FN>Gi
p:p	?LVNR
p:pa	3;t>/
p:paciente	PJ9Fa
p:pack	R>b-F
p:package	4L^FZ
p:paga	[F58R
p:page	]="QV
p:pago	]a>>9
p:paid	V6Q0[
p:paiement	P[A=L
p:paint	DNGKa
p:paket	9KDBh
p:panel	7Jm?9
p:papadaki	CMIFe
p:paper	cB)RC
p:par	S?X%Q
p:para	aC10N
p:parade	@NYJM
p:parcel	FE8Ka
p:parent	P;"lE
p:parfitt	LL=Md
p:park	"X]JS
p:part	k4F^1
p:parte	VJB=R
p:parti	AMEIe
p:participat	CIBEe
p:partir	5LA7r
p:pas	a>@0R
p:pass	;+oD?
p:passenger	CAEaH
p:passport	?=cDL
p:passé	DLA>f
p:past	[I>KN
p:patience	?OMLb
p:patient	@:1Wf
p:patient's	VC?@V
p:patron	=L:5o
p:paul	BM?Ie
p:pavilion	KOId=
p:pax	ELFGi
p:pay	c?"GY
p:payable	C."a_
p:payer	aB2VB
p:payment	fvD?&
p:paynow	<CPZO
p:payout	4EAEl
p:payroll	>N@]a
p:payslip	9KLOh
p:peak	DLfD?
p:pedi	KN;Kf
p:penalty	SC#SU
p:pennine	7G>Fm
p:pension	=Q'6w
p:pensione	EIBIa
p:people	[H=WG
p:per	a4Q@F
p:perform	5F<_Y
p:performance	LOaNB
p:permanent	MP=Od
p:permission	ELdJ>
p:permit	H:mH8
p:person	HD.-s
p:pesa	;JW;^
p:pest	MOaNA
p:pet	Y=G4Z
p:peter	>K@:o
p:petersen	?Ld<?
p:peugeot	GNBLc
p:photo	.HGcD
p:photocard	HNfK8
p:photograph	9KD]X
p:piano	lFA;@
p:pick	GA3^X
p:pink	bMKH>
p:pizzeria	DN<Cc
p:pk	EMHIc
p:plac	EL?>e
p:place	DCCbM
p:plan	CYiS3
p:plann	SL@>d
p:plate	NFiP2
p:platinum	DM@Jd
p:play	7GV;d
p:plaza	IJ>dA
p:pleas	;EPXa
p:please	K@1hL
p:pleasure	=J49u
p:pledg	aF==I
p:pls	gKEA=
p:plug	;NA]^
p:plumber	QL?=[
p:plus	=X%Jd
p:pm	)=ClL
p:pnr	HNCLa
p:po	eHVE<
p:pocket	gNZ64
p:point	GAY;Q
p:policy	F@lF?
p:policyholder	;JHGa
p:poll	9NE[M
p:polo	aD]Y4
p:pool	<F64v
p:poor	AOMKa
p:por	a>W,I
p:port	;LYBR
p:portal	[M?WB
p:portion	YF=4U
p:portrait	aLBMC
p:pos	@LC8s
p:position	=LN@e
p:possession	@M[[A
p:post	@>_a@
p:postpon	HN@Ic
p:pottery	=KO]H
p:pound	mF6O/
p:pounder	>M?Ci
p:pour	i;(AX
p:pp	<HCDk
p:practice	EMBFd
p:practis	IMbW9
p:prairie	<Da@P
p:pre	<K65u
p:premier	9V?@a
p:premis	<Kl@9
p:premium	n?U"9
p:prepaid	4>g:B
p:prepar	VLdA:
p:pres	VLB>T
p:prescription	5J^NU
p:present	3HCLe
p:presentation	HPNAc
p:president	CKBGg
p:pressure	?K>[U
p:previou	1DCJt
p:price	98<"v
p:primary	@MCNa
p:prime	AD<W]
p:principal	7K_[D
p:prior	XMJ@N
p:private	]MR:K
p:prize	OG9>[
p:process	/I^EV
p:produc	:KEKj
p:product	;<_;Q
p:program	7F6<q
p:programme	AJ?<n
p:proof	8MD[M
p:propane	HMIIb
p:property	^?X8C
p:propos	FK?XV
p:proprietor	<NaIH
p:protea	SaWJ6
p:protect	>NaIH
p:protection	KAL<X
p:provid	WK>HV
p:provider	:HcEB
p:provision	dMIK<
p:pruitt	XI@AO
p:prämie	9HUH_
p:préstamo	e97e1
p:pt	@GGKf
p:pta	aNFR=
p:pte	FLGKa
p:pty	HK?Gb
p:public	2E2We
p:pugh	BKMLd
p:pump	3HR]P
p:pune	>OaIH
p:purchas	>K_9Q
p:purchase	NAL>X
p:purpose	:I=Dj
p:put	G@MSP
p:pvt	GN<Ig
p:póliza	N<^6L
p:qn	GNBLc
p:qty	GMKCc
p:qualify	=KYLV
p:quarter	k=01A
p:quarterly	P6_8J
p:que	P=i(>
p:question	3F;Qa
p:questionnaire	CI6cZ
p:quick	ZF^7A
p:quickborn	GLHMa
p:quintero	HN7Mh
p:quiz	9L?;h
p:quot	ALLIe
p:quote	DI@>e
p:qx	UIW>N
p:r	h^44D
p:ra	DI?>g
p:rabi	5>?kC
p:rack	HLB;c
p:rais	dMG@@
p:random	=OFWQ
p:rappel	_K>U7
p:rate	R4a2I
p:ratenkauf	;LB>g
p:rather	R^6c2
p:rawcliffe	VFa;E
p:ray	6DKX[
p:raymond	ILaa=
p:rd	dFG=L
p:reach	S<X@K
p:read	IA4T^
p:reader	6HB8l
p:ready	WYBg*
p:reason	6D)Qn
p:rec'd	cF@BE
p:recall	2I6eX
p:receipt	>@(Uj
p:receiv	J:E4f
p:reception	ZO=[<
p:rechnung	Q?(7c
p:rechnungsbetrag	iIDH8
p:rechnungsnummer	BH>Lf
p:recibo	_G@<E
p:recipient	;Lg==
p:reckon	DE<Ig
p:reconduit	>L^9O
p:record	8UKP[
p:red	@K[?O
p:reds	EOBHd
p:redundancy	MO@Ka
p:ref	8CKCg
p:refer	aPHKA
p:reference	X@H=N
p:refill	DMhM8
p:refund	1>+Mv
p:refundable	aN>@K
p:refuse	bBF[=
p:reg	7F[>O
p:regal	BNAEg
p:register	@>ES^
p:registration	^=g19
p:registry	QMG>]
p:regret	UIE;S
p:regular	SaDG:
p:rehearsal	6I6Eq
p:reimbursement	JKeK=
p:releas	;L?Aj
p:release	@N>;h
p:relevé	DKAHh
p:relief	7LGMi
p:remain	a:JR=
p:remainder	<KZa>
p:remboursement	:ABAg
p:remedio	CE8>m
p:remember	:LQ[V
p:remind	dNGC?
p:reminder	lDQ07
p:remov	8J;An
p:removal	>I>Ig
p:renew	[NY'K
p:renewal	a>K/P
p:renshaw	KJFJa
p:rent	w;A88
p:rental	E>b[=
p:renter	ELeB>
p:reopen	?OLaC
p:repa	iGBF8
p:repair	[?4YS
p:repay	eL;:D
p:repayment	r8794
p:replac	;IhR=
p:replacement	MI:8a
p:reply	6@;/t
p:report	8F.jS
p:representativ	AMHDb
p:republic	?L?Am
p:request	L9"Sl
p:requir	EMBCb
p:reserv	jH0^.
p:resident	1C_6S
p:residential	FMCBh
p:resignation	=M.Ds
p:resolv	]LF?I
p:resort	CM@Je
p:respect	@aKFQ
p:respondent	9KDCh
p:rest	L=8YP
p:restart	cM>9G
p:reste	k7j0'
p:retain	CNc:B
p:retention	aLCFC
p:retir	:LQ_E
p:return	]Y<RA
p:revenue	]K>BM
p:reward	ELALa
p:reçu	V@26c
p:ridzuan	DKFGd
p:ring	MI>UT
p:rise	QDVa?
p:river	9I69l
p:riverside	JNN?[
p:rm	NE=>_
p:road	@=PaQ
p:roadside	KMbG@
p:roam	[:^<=
p:rod	CLaCD
p:roll	?CM4a
p:roof	SC=Aa
p:room	Q9Tb5
p:root	CNEJa
p:rosalind	FM_?L
p:rota	8NCY^
p:rotten	@LGGd
p:rout	CNAJe
p:route	DK8Gj
p:row	6JQVR
p:rowan	>MgD@
p:roy	HLBIe
p:rs	l7A=B
p:rue	HI9UX
p:rule	nDT70
p:runs	[R<[F
p:rush	EM==f
p:règlement	@I??e
p:réception	BKBHa
p:régler	QIB?V
p:réglé	>K;4p
p:réglée	]J>EK
p:régulariser	GMF;c
p:résidence	]LVK@
p:résiliation	CI4Am
p:röteln	GNFIa
p:s	39]Ea
p:s'élève	b]JL4
p:sa	AH>?i
p:sacco	:KKFh
p:safe	<J<?h
p:safety	9EaQE
p:sagt	CJ>Ea
p:said	h:X(;
p:salary	8F0?v
p:saldo	[?.@R
p:sale	NA%Pb
p:salina	GL>Id
p:salt	FD?c<
p:salty	GN:Oh
p:same	4FK[d
p:samira	GMaHB
p:sample	HLM@Z
p:san	VGO^<
p:sander	ZH:ER
p:sans	CK>YQ
p:sanz	CM?Gg
p:saoirse	NI=8b
p:sat	R92PX
p:satisfactory	BM=4o
p:saturday	DD4aY
p:sauf	fJ33M
p:save	TC-4d
p:saver	;MUHa
p:saving	*EDBq
p:say	6FZQO
p:says	SA-Ia
p:sc	WFQ6R
p:scaffold	8JC;l
p:scan	YK:[C
p:schedul	=I7Xb
p:schedule	^WJ:C
p:scheme	fH82E
p:schlussrechnung	PK>FX
p:scholarship	4<NcJ
p:schon	>MEWU
p:school	I<6@h
p:schule	CL^=I
p:science	]J<6X
p:scout	aK@[>
p:scrap	;OMNe
p:screen	CMK?_
p:sdge	aLC@G
p:se	;@IKc
p:sea	?MCZS
p:seal	KHa;D
p:season	P=e&G
p:seat	U@bJ@
p:second	U4CeA
p:secondaire	]LVK@
p:secondary	HMBEf
p:section	VG)4d
p:secure	FM@Ea
p:security	?MG>e
p:see	A@?>k
p:seen	3IIZ_
p:sehr	;=a7P
p:seit	UFT8N
p:selangor	;IEAk
p:selbstbeteiligung	:IEAl
p:select	=M;>n
p:self	aA8?K
p:sell	2HE0l
p:seller	CMHaA
p:semester	_HY=A
p:semesterbeitrag	SE<ET
p:send	PAN<[
p:sent	]V.PJ
p:separate	BLFId
p:september	=MI?g
p:sera	.A=aX
p:serial	<C]@L
p:serv	YI1AX
p:serve	BOHe@
p:server	7KILk
p:service	=8TMX
p:session	eJE2I
p:set	YA"US
p:settl	FDT-d
p:settle	OG:Ea
p:settlement	]M@CJ
p:seven	4K[IT
p:sewer	iJ>I8
p:sex	=EK<b
p:señora	CNaKB
p:shall	BDkK<
p:shar	L>5SZ
p:share	R8.I[
p:she	9I8Y[
p:shed	=JXOW
p:sheet	4G?2t
p:shift	8K8Cr
p:ship	ZH<HO
p:shop	CAaDP
p:short	VE/QU
p:shot	IOa<Q
p:should	L@Jk:
p:show	MA"Ct
p:shown	CL:Ad
p:showroom	BNaDF
p:shri	8JNGg
p:shut	-JB]_
p:si	aEa72
p:sich	Y:;c>
p:side	8KRLa
p:sie	@4<Gl
p:sig	BKA@i
p:sign	>8QkA
p:signature	dA-GM
p:signor	6HQ]F
p:silver	7F6a_
p:sim	6E_9U
p:simply	IJIGa
p:since	[>iC2
p:sind	YC2HT
p:singapore	bF=a=
p:single	LaB_>
p:sink	]@6:S
p:siobhan	>K<Lf
p:sir	?aSSN
p:sister	CE48s
p:sit	DNHGe
p:site	>Di.G
p:siti	GKBBa
p:sitt	aJa::
p:situé	ENBKc
p:sk	<?f5?
p:ski	[@VCE
p:skiing	BOB@g
p:slat	HMN?[
p:sleep	3G_=O
p:slip	S@R;U
p:slipp	PIS<U
p:slx	KOdM<
p:smallest	]_I;A
p:smith	:MBIk
p:smoke	=K^P?
p:smt	:J5Fm
p:so	FL>T[
p:society	bFGZ8
p:socio	7MICk
p:sock	8LEg?
p:sofa	1[<Rb
p:software	AM>Kh
p:softwork	HN?Kd
p:soit	RK?VK
p:sold	)@Baa
p:solde	;G;>i
p:solicit	BMGbB
p:solène	BJJIa
p:somebody	@OCFc
p:someone	>KAh;
p:someth	1J7eW
p:somme	SE6UQ
p:son	UBRe9
p:sons	2H7Yh
p:soon	>[]=K
p:sooner	AO<h<
p:sorry	NZ#1j
p:sort	KI8>g
p:soup	=NJPa
p:source	JNBMa
p:souscrit	;LT<S
p:spa	;K_CN
p:special	AF0Yh
p:spectacular	KNX^<
p:speed	;JCZ[
p:spend	2E,b]
p:spent	GLbPC
p:split	bB=@D
p:sport	XJVZ;
p:spread	n_7Y&
p:spring	a:@LP
p:spätesten	7GBX^
p:squad	jOGC7
p:square	GM<Xa
p:sr	7G2Cv
p:sra	=IOEZ
p:st	FV;@a
p:staat	M@OOR
p:stadtwerke	?C<Cg
p:staff	1aZIC
p:stage	ZH=>O
p:stair	6M[VC
p:stall	cLBF>
p:stamp	MJH2c
p:stand	b8?IG
p:standard	1DW6a
p:start	J8O=a
p:state	HH7?o
p:statement	YK"6n
p:station	1GIaS
p:stationnement	ZLX_4
p:statt	KG4YS
p:statu	:9S(f
p:stay	[DTa6
p:steht	7KZGW
p:step	UJ=^A
p:still	k@MP2
p:stock	HNIEa
p:stoke	ENHLa
p:stop	G<9[W
p:stopp	bBD/R
p:storage	a_R64
p:store	HGS=Z
p:storytime	DOBaB
p:straight	;JE@d
p:strand	DMaGA
p:strata	^II@F
p:street	?DXPR
p:strike	aJ>IJ
p:strom	CNe><
p:student	hCEIG
p:studio	aK9BQ
p:su	H:KaL
p:sua	AHS9X
p:sub	WHbD;
p:subject	UHO.^
p:submitt	SL:WM
p:subs	[KW7I
p:subscription	n?Y(6
p:succeed	?OZLZ
p:successful	DMACa
p:such	BJ;@i
p:suit	AA=Ya
p:suite	a^?><
p:sum	R?JLS
p:summary	8F?Fj
p:summe	ZD;DQ
p:summer	aBaV4
p:summon	UN@_?
p:sun	8G7]a
p:sunday	MF2RY
p:super	;EBLm
p:supper	MMH@a
p:supplement	CNKNa
p:supply	TI>>Y
p:support	aL[=>
p:sur	F>@>d
p:surcharge	cNCKA
p:sure	DK>ZT
p:surf	>J9Hj
p:surgery	XI6,a
p:survey	7I2Pf
p:surveyor	WLF@T
p:suspend	TL>aH
p:svwz	7E3Au
p:swap	?NDU^
p:swim	AJU?[
p:swimmer	_NYP8
p:swing	?OE_G
p:switch	7B@Qi
p:sydney	>G<Yb
p:system	EJF;d
p:szymanski	KLCMa
p:séjour	@KaXB
p:t	0TSM[
p:tab	aI99M
p:table	a@+AO
p:tacitement	;Nh?;
p:tag	2<_-]
p:tage	AKBHe
p:take	J62YY
p:taken	ADdLL
p:taking	;Jb?F
p:talk	:I3Xl
p:tamil	DOBaB
p:tan	8E/@t
p:tandartspraktijk	FL@Jc
p:tank	IIdR5
p:tanner's	CMCNe
p:tanvi	a@[8B
p:tap	9@2>o
p:tard	8CA6n
p:tare	;CO?a
p:tariff	OH67f
p:tarjeta	<J9U^
p:tax	c=7@S
p:taxe	ZF?BN
p:taxed	5NHFl
p:taxpayer	=MAKl
p:tb	>KNF^
p:tds	5CGDj
p:te	hA8;G
p:tea	@K8=k
p:teacher	;J@^P
p:team	OGN6V
p:tel	ZJ?ES
p:television	DMEHb
p:temporary	EMeH:
p:ten	_5b=6
p:tenancy	GDdAF
p:tenant	8DlRC
p:term	a6aD?
p:termination	=FVEU
p:terrace	IMV>U
p:terug	/D==r
p:test	1A_]A
p:th	^VKa,
p:than	FVL:]
p:thandeka	YMbJ9
p:thandi	BN@Jg
p:thank	/R:Hq
p:that	GG6^a
p:that's	OB:"t
p:their	1Za]:
p:then	.DA6u
p:theo	GOGaC
p:there	9B1Mr
p:there's	G[Qa@
p:thereafter	=LAIe
p:therefore	KLWU@
p:therm	EMHIc
p:thesi	TG>XI
p:they're	INEIa
p:thing	9MF[a
p:think	4K:Ri
p:thirty	?N@Ng
p:this	Q>KMV
p:thistle	<_GEQ
p:thornbury	CMB<g
p:three	TVh"A
p:through	/@]UR
p:throw	ENABc
p:thru	:LN=a
p:thu	:G9l7
p:thur	>K8[b
p:thursday	aDELE
p:tick	YM4=[
p:ticket	@;^@W
p:tidwell	dKW@8
p:tiene	QH7;a
p:tijd	6I^=K
p:till	k>";a
p:tin	SHL2X
p:titl	CIBEe
p:title	6C.-~
p:titre	?KWWH
p:titulaire	IJaGC
p:titular	5HY9V
p:to	<GE^]
p:today	W>>NW
p:todmire	>KDGe
p:together	KJ64j
p:told	K[=TT
p:toll	[OB<L
p:tomato	FNEDc
p:ton	CF=@c
p:too	>Y;YT
p:took	4JY<[
p:top	F;SOV
p:tot	YJD;R
p:total	Zh"AF
p:touch	JGR<Y
p:tour	QI;aD
p:tourer	HLfL9
p:tout	AK>Ad
p:toward	HI;6a
p:towing	DH?Cd
p:town	9H5@t
p:trade	5INFf
p:trader	KN:Hh
p:traffic	ENI<i
p:traiga	6I>T_
p:train	9B>Ua
p:tramitado	AL9Fg
p:transaction	2F05w
p:transfer	7D=Km
p:travaux	]GC>I
p:travel	+?nV9
p:treasurer	MKX1U
p:treat	CD'3o
p:treatment	@LFIe
p:tree	PG?DX
p:trial	aYWZ0
p:tried	kGF7?
p:trim	lMGJ3
p:trimestre	iV9?8
p:trip	W5R-O
p:truck	DHi1:
p:trust	]EUb/
p:truste	6LEKl
p:try	:FT+g
p:ttc	_R@DB
p:tu	KEC3b
p:tue	6J<Wa
p:tuesday	RH3aD
p:tuition	?DP9e
p:turn	@CN-d
p:tv	JA6aJ
p:tva	U_GG7
p:twelve	8CSGZ
p:twice	)IOBo
p:twin	HJ@RX
p:two	@TaDQ
p:type	&5fS>
p:tyre	[C6;V
p:tyrecredit	mE?M4
p:u	I8?Oa
p:uhr	JA)YY
p:um	WB0QQ
p:un	,@SNa
p:una	ZI>>M
p:unable	aJfI4
p:uncle	;EI>_
p:und	LL=;a
p:under	9AQNb
p:understand	DF8Bi
p:une	TM<@_
p:union	[J[?A
p:unit	bWS)<
p:university	BKa^?
p:unles	)H,eW
p:unpaid	Z@6'V
p:uns	JC2W^
p:unser	6H5Fj
p:unserer	CI;Ae
p:unter	9K@Of
p:unus	;GjI7
p:updat	2H1gZ
p:update	9H.Xa
p:upi	@KbFB
p:upkeep	^MA>G
p:upper	UM^>B
p:upright	<HZCS
p:ups	CLaa8
p:upstair	XMD>T
p:upto	AMKMb
p:ur	YN>a>
p:urn	FLDBc
p:ursina	JOGJa
p:us	OKP(a
p:usage	R?I?Y
p:usd	NB=5X
p:use	??(Ht
p:used	C<TOU
p:usual	UI6RW
p:uw	F63Ij
p:v	?CJK]
p:vacat	CN2Hp
p:vacate	CM7ZX
p:vaccination	;@Gk9
p:vaccine	8C97u
p:val	AJFBi
p:valable	HMCCb
p:vale	?MHDe
p:valid	>BOaP
p:valley	@K=Hi
p:valu	6LB=o
p:value	?<3aT
p:van	C4HTX
p:vanaf	/KBZZ
p:vat	qJ"UE
p:vehicl	CMcCA
p:vehicle	<9^.U
p:vente	_O?KG
p:veos	CJEGf
p:vereinbart	EOCGa
p:vereinskonto	>aCBE
p:verification	KNFHb
p:verlängerung	DMIIa
p:versement	bJIFD
p:version	DL9Kj
p:vertrag	<IYNL
p:verwarnungsgeld	kG:@7
p:verwerkt	FMBFa
p:very	,B0]Z
p:vet	dM@AG
p:vets	HLDIa
p:vi	[IW6G
p:vicarage	>K?Bg
p:vice	ELDKe
p:vier	GLAAa
p:villanueva	:N;Gk
p:villier	BMDf<
p:vin	=HfH=
p:violation	DMCIc
p:visa	H<NQQ
p:visit	>Cd7M
p:visitor	EL]a6
p:visser	GM<Mf
p:vivienda	RIA;Z
p:vo	DLCIa
p:vom	F=BBd
p:von	U7;>]
p:voor	W5N(R
p:vor	cGV-?
p:vos	1?na)
p:voted	>MIMc
p:votre	2FUU[
p:voucher	MBa-E
p:vous	D8OIa
p:vroom	5Da<P
p:vóór	IMA>e
p:w	4BaFJ
p:wage	'A#Yz
p:wait	[>Q@J
p:waiver	aKIKA
p:walk	>E9cJ
p:want	@;RaN
p:war	<K;Ra
p:ward	<IV5^
p:warehouse	GM^?F
p:warm	>LZ]A
p:warrant	:I^8L
p:warranty	<Ji?<
p:wartet	=La?S
p:wasn't	xKM3(
p:wasser	XD5RP
p:watch	AJbBI
p:water	[?&#f
p:wattle	IKa]:
p:way	WFP4Q
p:ways	iMCC9
p:we	W<M]C
p:we'd	TEiI5
p:we'll	;<=>v
p:we're	Q<6RY
p:we've	M<R<Y
p:wear	@OKaQ
p:wed	QL?a>
p:wedd	TD[R?
p:wednesday	2JFY[
p:weds	MN=YL
p:wee	BOKIa
p:week	9a]a?
p:weekend	PI2ZM
p:weekly	TD6VO
p:wegen	@F[7V
p:wei	?F7Dl
p:welcome	AK<Yb
p:well	-CAPi
p:went	YF@0Y
p:werden	8J>_U
p:were	Z^O(E
p:wharf	@NNN[
p:what	YW8#[
p:what's	UJN/^
p:when	I8O1a
p:whether	FM:>k
p:which	aBV>B
p:while	2C87n
p:whitby	=I:@j
p:white	CIbEA
p:who	.EBWg
p:whole	DC*Jk
p:whom	GN?Pa
p:whose	^J@AI
p:why	AL65m
p:wick	[OM7^
p:wie	9G?Qf
p:wieder	9LXSL
p:wife	JN?Hd
p:wij	MG:SX
p:will	/RHnL
p:wilt	<J_:M
p:window	bCNFA
p:windscreen	9Ka:Z
p:winifr	;KEDj
p:winner	7NEJk
p:winter	OA4,r
p:wir	D8SYO
p:wird	T<Ga@
p:wish	?LS7^
p:wit	CAI@]
p:with	7RPQZ
p:withdrawal	5H8Qe
p:withdrawn	'K<;{
p:withhold	HOKEa
p:without	P>EUS
p:witnes	CJ@VZ
p:wochen	AMDBc
p:wohnung	FME>d
p:won	7G5Ml
p:won't	b:JJH
p:word	7J@gA
p:work	D;?Me
p:worker	8ET=_
p:world	@KAWQ
p:worry	KNBBa
p:worth	2K^UG
p:would	C>IaK
p:wrist	@HUAU
p:writ	<IRCW
p:write	SH77_
p:written	FJb1Q
p:wrong	7HAKk
p:wrote	^NM>E
p:wunsch	@IBCb
p:wurde	:C72p
p:www	@JHEd
p:x	aLI)K
p:xx	KEO>Z
p:y	E5>M_
p:ya	SHa<G
p:yard	HMFKa
p:year	GH~L%
p:year's	gF_])
p:yearly	bIU4?
p:yes	WF1.X
p:yet	_FY7A
p:yilmaz	CNfF<
p:york	TMI@W
p:you'll	C:)Fj
p:you're	K6ZHM
p:you've	>ZjP:
p:your	@Waa=
p:yourself	CJ?cD
p:yr	M<=8_
p:yusuf	XMeD8
p:zahlen	K>7WW
p:zahlung	:H=;k
p:zara	@N[CU
p:zero	aL9<M
p:ziehen	ELIFb
p:ziffer	[N@CO
p:zone	_:c4:
p:zoo	Z@aD@
p:zu	[0>CV
p:zum	U[TT2
p:zur	>H.;u
p:zurück	@LXGR
p:zusätzliche	BLKNb
p:zwei	?LYFT
p:zürich	>@7=h
p:{x}	?>UcO
p:£	yP1'I
p:à	jCQA<
p:è	KKX=L
p:échéance	AKl71
p:été	]E2SL
p:über	Z;T5H
p:übergeben	:NHDh
p:überwiesen	>HBXV
p:€	~U("?
p:₹	S@5<Z
p:⏎	;CPRh
p:期	8LJHh
p:第	8LJHh
s:! #	T^:ZA
s:! biscuit's	GN<Eh
s:! by	[G>>P
s:! can	AM[?Q
s:! day	=HT<X
s:! it	GK49c
s:! last	FD)[]
s:! saving	?E;Cg
s:! we're	aLGb4
s:! your	9IV;a
s:! {x}	EM<Lh
s:! £	aJ;MK
s:! ⏎	9G<YZ
s:# $	a8D8M
s:# .	X4R/V
s:# :	L8Qj9
s:# ;	?@GBg
s:# a	O@+5d
s:# after	eA@S>
s:# ahead	?GWNX
s:# all	NGH=Z
s:# am	K]c59
s:# ams	GNDGe
s:# and	P;J]L
s:# ante	IKD?[
s:# any	9I;Ii
s:# applicant	GNDNb
s:# appointment	CIC?j
s:# apr	FL<Ld
s:# are	fF>:E
s:# arriv	?KKIa
s:# arrival	@H6>l
s:# arrive	LL7Ff
s:# asked	5OLGk
s:# at	cE07T
s:# au	HK<C^
s:# auf	MH1=e
s:# auszahlung	:L=Eg
s:# autopay	BaIJB
s:# ave	MGV<P
s:# b	a@:DX
s:# back	SJ<9U
s:# band	GNCNb
s:# bank	YF<9R
s:# be	^_I,A
s:# before	TA.ZL
s:# being	MJX@S
s:# bezahlt	:E@Jh
s:# bis	?G(Ua
s:# bitte	cLF=>
s:# bizdate	GJFIb
s:# bond	hAGE:
s:# book	?K[TG
s:# both	eLLK<
s:# bought	>HKHa
s:# bring	hKGO5
s:# by	b6"-W
s:# c	BIS;X
s:# call	ZMA^;
s:# card	;209s
s:# cash	mJEY0
s:# change	CLI@d
s:# charg	T=[DI
s:# charge	p9=I5
s:# check	QJ>EY
s:# chhaya	=OEMd
s:# claim	?LQFY
s:# clear	bLJJ>
s:# clos	)F6]c
s:# close	aOLHB
s:# code	ZK8Ea
s:# collect	/iCED
s:# com	cNJC?
s:# come	V><7U
s:# commenc	2GXGR
s:# contract	cHJ<H
s:# could	>LFY^
s:# cover	<HdJ?
s:# credit	8@fEL
s:# dagteken	GKDHa
s:# date	SM9>c
s:# dated	5JFKl
s:# datum	HKEJa
s:# day	BGM@a
s:# days	*ba<O
s:# de	*EXQ^
s:# debit	Sc7;5
s:# delinquent	hG=I8
s:# deliver	CKHHb
s:# depart	FOBLc
s:# deposit	BFA?k
s:# des	aK;GD
s:# die	ANJLb
s:# discount	jI9J:
s:# dl	CH>Df
s:# dose	:<>ZV
s:# down	.JaJV
s:# draft	jECJ8
s:# drive	EM>^J
s:# due	aK-ND
s:# e	<ELLg
s:# each	d?A<C
s:# effective	7G8Ks
s:# ending	1CcIF
s:# ends	GMlJ5
s:# et	>LE[Q
s:# exp	?FqC0
s:# expect	hG?E=
s:# expiration	DJhI8
s:# expiry	=GkH9
s:# f	DLLOa
s:# fall	aNJL?
s:# fecha	T@8<W
s:# fee	XF?<Q
s:# fees	kMGK6
s:# file	>H?_I
s:# filed	HMGGa
s:# final	nDZI)
s:# finish	DMaBA
s:# first	W^5AD
s:# fixed	<MXJN
s:# floor	?IEbF
s:# for	C<@cQ
s:# free	IE5>o
s:# freiburg	EIAEa
s:# friday	>NEHc
s:# from	I@?:d
s:# full	dL;FB
s:# fund	MF[?G
s:# fällig	RF:;Z
s:# für	BJ=Ih
s:# gas	GMAMa
s:# gift	:IHGj
s:# given	EMDAe
s:# go	Ya36E
s:# goes	HJ7?b
s:# good	0BaBR
s:# guarantee	CLjI5
s:# gültig	HMcK>
s:# h	@KBEj
s:# half	f>>;E
s:# has	[JO:G
s:# have	SL9:c
s:# head	cE77Q
s:# holiday	DN?Md
s:# house	gMAG:
s:# i	M@I@a
s:# i'd	fOJC;
s:# if	]E5LI
s:# in	Q>ELU
s:# includ	9NLLh
s:# information	ELBLc
s:# instalment	B3FFd
s:# interest	ZH;FN
s:# invoice	fGCJ>
s:# ip	CLLNa
s:# is	W<P4Q
s:# issu	DI5Jj
s:# issue	8LAMo
s:# ist	cC<@E
s:# it	dCO&J
s:# it'll	W_HG9
s:# it's	dM<EJ
s:# je	8GCEj
s:# jeweil	aKEL@
s:# jusqu'au	bJ<?G
s:# kindly	sD@64
s:# last	X;P;J
s:# late	1ALMq
s:# later	OJ99]
s:# le	nBG>;
s:# lease	CJBLc
s:# leave	a;@DO
s:# left	0Cb[A
s:# lodg	QIB?Y
s:# m	@9TUR
s:# march	@MHMf
s:# maturity	THeC6
s:# me	BOBaE
s:# member	iL>E7
s:# meter	DNKFe
s:# minimum	RNaN<
s:# minut	DLFHa
s:# mise	BLAGg
s:# miss	WG;CS
s:# model	MO=Nd
s:# money	hMD@:
s:# month	JYW>I
s:# move	DNDJb
s:# mrs	FLAHf
s:# must	cK97L
s:# nanganallur	DKFGd
s:# nd	EE@Hd
s:# need	_M?=Q
s:# net	S>><U
s:# new	eEDF@
s:# next	<W(/j
s:# night	=KEJg
s:# no	?7H0j
s:# not	UIG3U
s:# notice	VH2=Z
s:# now	SE?CX
s:# nur	AM>Gc
s:# o	?L:Gl
s:# off	I>"1}
s:# offence	BMFNa
s:# offer	BJ>Fc
s:# office	CMBEa
s:# on	R9ULN
s:# only	DL9Eg
s:# op	MH;JX
s:# open	OI8Aa
s:# or	Q]Mc+
s:# ord	HMJKa
s:# order	PY;AP
s:# our	aKFIE
s:# out	eT3F=
s:# outstand	[LF@P
s:# owed	aLJIC
s:# paid	I<F<a
s:# parade	@MZLK
s:# part	Z59AL
s:# parte	=LEId
s:# pass	=IRHY
s:# past	hI=F;
s:# pay	pL.7>
s:# payable	a<56L
s:# payment	Kj;6H
s:# per	BCW?U
s:# period	-DmD?
s:# periodo	=L9Jq
s:# person	<JEDl
s:# plan	1>Z>b
s:# please	kERS"
s:# pls	fNK=<
s:# pm	BMGGd
s:# policy	4HZFP
s:# postmark	fKGE;
s:# premium	AJ:9f
s:# prepaid	<EDIi
s:# price	<LAMg
s:# print	=MFJf
s:# prior	cNON=
s:# prélèvement	O^MM;
s:# put	SH:b4
s:# quarter	cCBIB
s:# que	AMG@b
s:# r	l/L?=
s:# rata	bLFG?
s:# rate	r?ZF'
s:# reach	@H;<i
s:# read	@LBJi
s:# ready	7^II[
s:# rebate	aHKMC
s:# receipt	:JDaH
s:# rechnungszeitraum	KNFLa
s:# reg	IMJGa
s:# register	?M_JF
s:# registration	aG_I7
s:# renewal	?M_ME
s:# rent	8A[L_
s:# return	XI3/m
s:# review	AKC@d
s:# rise	<JEHd
s:# road	8Ja@J
s:# room	CMFk5
s:# row	HL=Jg
s:# rs	aLJM@
s:# s	HF;Ec
s:# sat	AG@YS
s:# saving	GH<Ke
s:# schedul	V6?EU
s:# school	BMFHa
s:# seat	:LCLg
s:# second	BJFAa
s:# send	?MIUa
s:# sent	=NJFf
s:# sera	=a>A[
s:# settl	cM=>Z
s:# settle	nJF?4
s:# si	YE@a1
s:# singapore	DMGIf
s:# skip	?N^DH
s:# skonto	cMEL>
s:# so	MEG8Z
s:# st	3IOKi
s:# start	YHc@;
s:# statement	ALELk
s:# statt	BIDHb
s:# still	XLZB<
s:# stop	UMdJ7
s:# street	PF(aM
s:# student	aIEKF
s:# sunday	DMG<f
s:# sur	[1?<Y
s:# t	>L?Jh
s:# take	_L?>G
s:# taken	V>:EY
s:# tax	;KAFk
s:# tb	=LHNf
s:# term	MA]5L
s:# terminate	HL>Lb
s:# th	:NMOg
s:# that	EJGaE
s:# the	ba>5F
s:# therefore	EHFGa
s:# they	?@kE4
s:# this	UAY.L
s:# through	3ICHp
s:# till	XK><Y
s:# to	a92;V
s:# total	eB:9E
s:# u	DJBFa
s:# uiterste	G>@F]
s:# until	RF[9E
s:# up	THm;4
s:# update	<JLKf
s:# us	SJA;X
s:# use	:FY5X
s:# v	BLEHd
s:# valid	2A?=k
s:# van	9=64k
s:# visa	<E@Fl
s:# vom	FMHLa
s:# voucher	SI:=d
s:# vous	<KAEg
s:# want	bHACG
s:# was	SK<CT
s:# way	[G=CX
s:# we	o2,+F
s:# we'd	[KC7Q
s:# we'll	3l3SP
s:# wednesday	>O=?k
s:# week	NX-7W
s:# when	a777S
s:# which	Z=03W
s:# whole	gMDJ9
s:# will	?a[<L
s:# wird	-WaFJ
s:# with	4E]X[
s:# withdrawal	oH@M2
s:# would	@NFFd
s:# x	YF@EV
s:# yard	JM7Nh
s:# year	]H6=V
s:# you	Q=J6Y
s:# you'll	4JWGg
s:# your	ZNF&R
s:# zahlbar	bJ<;D
s:# zeitraum	KNFOa
s:# zu	aJ69H
s:# {x}	6HFXa
s:# £	X%]0F
s:# à	AA+dL
s:# €	Y::>R
s:# ₹	aNDLE
s:# ⏎	UIX<K
s:$ !	ENFJa
s:$ #	(AXLl
s:$ $	9B=Jn
s:$ .	cP?<H
s:$ :	eEGJ?
s:$ a	UIR:N
s:$ after	aMFLC
s:$ and	NK9]I
s:$ are	YMH?O
s:$ at	dLGG=
s:$ by	P>=3[
s:$ cad	ALGMf
s:$ come	_ZAL7
s:$ cr	<MJEd
s:$ deposit	VMH=P
s:$ done	cKMN=
s:$ due	;BA<i
s:$ for	H;6>d
s:$ from	V]@N<
s:$ gets	hNDG:
s:$ has	@JA9h
s:$ if	lLKI5
s:$ in	VG8_G
s:$ is	^]>A8
s:$ late	=NNMc
s:$ of	WK<JS
s:$ off	=F/Jp
s:$ on	+d(6b
s:$ so	RNK@W
s:$ statement	>NGOd
s:$ that	AONMa
s:$ through	QN?8V
s:$ till	BMIIa
s:$ to	i@@9?
s:$ was	ZI5?O
s:$ will	F_M<M
s:$ within	BMBAb
s:$ you	:KLCg
s:$ your	@MKNd
s:$ ⏎	SNB,Y
s:% %	MNbN?
s:% .	BLdG>
s:% added	7JCJk
s:% for	TLC@S
s:% new	>LeM@
s:% on	TJeC:
s:% until	<MWJP
s:% you	aO7EP
s:% your	@MSOT
s:% ⏎	OH>Cc
s:. #	LFS?T
s:. $	^>-TE
s:. .	?<m-B
s:. :	K_;CT
s:. a	7EjFH
s:. account	jI67K
s:. agm	;LIDe
s:. agreement	CMjJ6
s:. all	WM??R
s:. am	=I@Dg
s:. and	EAfO;
s:. annual	ENK?e
s:. any	AMDEc
s:. appreciate	]MD:X
s:. are	RIT,S
s:. arrangement	;OMNe
s:. as	DN;aJ
s:. at	PH8XU
s:. avoid	7N=Co
s:. balance	DLLDb
s:. be	Ra+Z?
s:. before	PE.VT
s:. begin	0GVB[
s:. bill	HJ9H^
s:. bis	9MU=_
s:. bitte	>I=h:
s:. bitten	dJGD<
s:. book	GLQ5Y
s:. born	IM@Le
s:. by	P9aLA
s:. call	WM7;^
s:. can't	;IhU3
s:. certificate	HNeD:
s:. charge	Qa@@H
s:. check	3C7>q
s:. clean	>JHBa
s:. clos	3I:=p
s:. collect	VK@_7
s:. come	GFW1T
s:. concert	FMF<f
s:. counter	;K?<i
s:. course	ON@Ha
s:. cover	?MZHL
s:. credit	>N^KJ
s:. current	ENhK9
s:. date	a@I%N
s:. dated	>JE<k
s:. daughter	DJa8L
s:. day	baH>/
s:. de	fG5;B
s:. dem	BNFLb
s:. den	ND>A^
s:. deposit	3L?iG
s:. die	SA65a
s:. do	fIF=I
s:. done	4D67p
s:. drop	9KDaD
s:. due	YA?+T
s:. el	YI?AO
s:. elle	=YMBR
s:. en	@K78k
s:. ends	?GkB;
s:. es	FNEEa
s:. exam	QHB:Z
s:. expect	SN?AU
s:. fait	BLBBd
s:. fee	dLCDA
s:. file	KNaL@
s:. final	:HIIg
s:. first	B]G9Z
s:. free	AFY<W
s:. from	^C9?J
s:. geboren	EG@Cb
s:. geld	OH=IY
s:. given	5JGHj
s:. go	8JY?Q
s:. good	:LBFd
s:. got	^MW@;
s:. had	:IEJj
s:. half	KMEDc
s:. has	/LVdF
s:. have	>=WaI
s:. hold	_NAY:
s:. i	_D53Q
s:. is	hU6"N
s:. ist	4HWYK
s:. it	Q?Xc2
s:. jeevan	=OEMd
s:. join	GOJCc
s:. keep	YEe58
s:. la	<Hc:C
s:. landlord	O@=8]
s:. las	GMDAa
s:. last	W?TOB
s:. le	^>72K
s:. lease	>FGH^
s:. leave	^F=a9
s:. lesson	TG;aA
s:. let	KMUa9
s:. letter	ELGAa
s:. lock	AEJa@
s:. look	UKC:Z
s:. love	aOH@O
s:. mail	FL=;g
s:. make	RCH,V
s:. maturity	3KcAG
s:. may	3IM>g
s:. me	_J7[6
s:. meet	8IG7m
s:. money	kLEB4
s:. month	]L>NL
s:. more	=MBFf
s:. moved	HN@Gc
s:. must	[FdE1
s:. need	dG*<P
s:. needn't	:L?Cg
s:. new	0EX9Z
s:. next	Y3H"[
s:. night	@MG_E
s:. no	HK7Q_
s:. not	aI*ZH
s:. notice	;M@Ah
s:. of	o>C:F
s:. off	eH<=A
s:. office	=MC7k
s:. old	HM5Jk
s:. on	F:E&e
s:. one	iKCD8
s:. only	=M?^T
s:. open	AN:XS
s:. or	TL_<;
s:. order	4a?:L
s:. other	gMFE:
s:. out	CE8^S
s:. owe	cNE??
s:. owed	3ICAo
s:. pay	IE>4b
s:. payment	m>:6;
s:. period	bI/HQ
s:. plac	FIGBa
s:. policy	HIcC@
s:. present	@LaAF
s:. promotion	FN9Hg
s:. put	cNDQ?
s:. r	=LBIg
s:. race	:JGIf
s:. receiv	7KLNk
s:. replac	BLCHb
s:. result	ANF@c
s:. room	ANg9=
s:. rs	aNKKB
s:. runs	]MYD<
s:. règlement	iJDK6
s:. said	qI=I/
s:. says	YNPc2
s:. section	HL>Lb
s:. send	KB6^N
s:. service	7IQ<a
s:. set	;KACh
s:. settle	eOD@A
s:. shall	?[@=a
s:. share	XCA?Q
s:. should	3I<Qg
s:. show	COHEb
s:. sie	_HL*O
s:. sign	8I5>p
s:. sind	_M>@O
s:. start	RH65[
s:. stay	WN>GZ
s:. still	VIK8Q
s:. stop	:FZ_=
s:. sunday	LJ??]
s:. swap	SDC9W
s:. take	cL5Z@
s:. tell	HOBe@
s:. term	@GMB]
s:. th	]Y?B:
s:. that	U]R9G
s:. the	jGN;=
s:. them	OMa<?
s:. this	YF<;X
s:. till	=LdF>
s:. time	VH[7G
s:. to	S@Bi9
s:. toward	3LBZ[
s:. transfer	bL@:D
s:. trial	BIdI?
s:. two	fKXK7
s:. u	HJ]V9
s:. until	9MDJh
s:. up	hL/4P
s:. upload	8N@cT
s:. upto	VH6F[
s:. us	MK+j6
s:. use	EOGHa
s:. valid	BL;_W
s:. vertrag	IK0Im
s:. visit	=N^GT
s:. vous	aGOa7
s:. was	:LaDJ
s:. we	^ZGQ=
s:. we'll	Gg5W?
s:. we're	?LHCd
s:. we've	GOA7k
s:. when	bK=CE
s:. who	OMbB>
s:. will	L'S#Y
s:. winter	>MTGZ
s:. wird	@A>Ch
s:. would	MK@aE
s:. year	=I?>m
s:. you	fBJN<
s:. you're	dL<J=
s:. your	O6AGa
s:. £	L=32c
s:. überweisen	EJGEb
s:. ⏎	A>a5Q
s:: #	UR<7Z
s:: $	lZ<E1
s:: %	LG+;h
s:: .	A5bGJ
s:: :	6H+2~
s:: a	:G@Qd
s:: am	LHoT.
s:: and	'FeUC
s:: are	BNTa:
s:: at	EJ3ZV
s:: away	BNHMb
s:: b	@JIDa
s:: be	EK8k0
s:: bill	BL@Kc
s:: bis	@JbED
s:: blood	GIF>f
s:: by	RAP'U
s:: cashier	HMHEc
s:: d	<Hb?D
s:: date	VEI>Q
s:: day	?MMD^
s:: days	bDX?0
s:: e	JL@Ec
s:: en	9KGHl
s:: eur	dF;CD
s:: euro	aE==I
s:: example	>LbI?
s:: f	EMFLd
s:: father	BLHLc
s:: fee	TFC=Z
s:: first	lG?G:
s:: for	DLAHi
s:: free	]HL?J
s:: from	bH<GB
s:: glas	DMHJa
s:: head	HNFMa
s:: hrs	9F^^>
s:: in	IN;Jf
s:: is	ZJ2=X
s:: j	DK<?i
s:: k	GO@Me
s:: kropp	GMBKc
s:: la	?LaGB
s:: lbs	HMHKa
s:: le	]CTa4
s:: left	:D=Ki
s:: lop	<NIOd
s:: m	[J9a=
s:: month	XBI8V
s:: n	GN?Id
s:: need	fLC^-
s:: next	PG9J]
s:: of	L3Vh5
s:: off	XM:FP
s:: office	>NDDf
s:: on	V;SY?
s:: order	>b^B8
s:: out	=KOJ[
s:: p	<H^AJ
s:: pay	aI>>E
s:: payment	K6=G]
s:: pays	eE==A
s:: pm	?E^DL
s:: president	DLDKe
s:: print	HMLEa
s:: r	UZ>HJ
s:: roy	HMGJa
s:: shall	=E<Ag
s:: smith	HNDKa
s:: studio	?IaFB
s:: su	?I_CG
s:: t	@FVCM
s:: tax	aL<@I
s:: term	?IV@T
s:: the	cK>AL
s:: uhr	EN=Ai
s:: until	>KdZ8
s:: up	9K^>J
s:: visit	FNX@N
s:: week	;JaAE
s:: with	ZK>]@
s:: x	kE?L7
s:: year	PDoA2
s:: you	GH=<a
s:: {x}	]@h';
s:: £	b3BFE
s:: €	Ya"FJ
s:: ⏎	G3ZXJ
s:; #	EHBCa
s:; by	[NH]<
s:; is	Sa1AK
s:? by	VJ[H6
s:? can	DM;h7
s:? dan	=FWW;
s:? free	EI>[P
s:? in	7LAVT
s:? it	7IN^M
s:? on	HOJJa
s:? sie	?M:e>
s:? statement	MN?Nc
s:? the	DN=cI
s:? us	6KiE1
s:? you	AKQ?e
s:a #	D8(Ug
s:a .	U7OZC
s:a ?	>LOUX
s:a abc	>JXEM
s:a and	UBY<J
s:a at	YH1/a
s:a before	^J,AX
s:a bill	YMC<X
s:a brandt	WI:B[
s:a by	aHPa%
s:a cheque	6OKl7
s:a clos	DNILa
s:a date	?L6Do
s:a deal	AMaIA
s:a debit	C<MMe
s:a del	ALABg
s:a fee	bKFX>
s:a for	"FG^Y
s:a from	?GO0l
s:a if	8M=<l
s:a in	4KF]a
s:a of	??Wk@
s:a off	aN;ES
s:a on	3AXQS
s:a one	TJ^;D
s:a or	9LaVL
s:a payment	aMNN?
s:a period	cNUB4
s:a plan	eN5^6
s:a so	fNE<?
s:a term	JNcJ=
s:a until	5LM:]
s:a up	;JMVX
s:a will	ZY:3M
s:a with	_J8a=
s:a without	<M;aE
s:a xx	aYBJ>
s:a year	:Jn84
s:a you	GNcAA
s:a zone	^I@EK
s:a {x}	;JbGB
s:a ⏎	>?Q3e
s:ab cd	EK>Jc
s:ab gültig	IO@Ka
s:ab €	@H:Kf
s:abbiamo la	?J:=f
s:abc {x}	:IoD5
s:abonará del	=KGGc
s:about .	@MBaK
s:about the	@MB>d
s:abrechnung betriebskosten	KNBLa
s:abrechnungszeitraum bis	GM@Gc
s:abrechnungszeitraum {x}	KO@Ld
s:abschlag €	EG=H_
s:abschläge #	aKEL@
s:accept your	LMaM?
s:accept {x}	>OE:g
s:accident used	GICDa
s:account #	_:/?Z
s:account :	3F:_R
s:account a	?N]GI
s:account account	<JHEh
s:account as	DMMOa
s:account be	cH^;5
s:account from	INDLa
s:account later	PMa=:
s:account on	_YBH7
s:account or	a;DHT
s:account the	iP-:@
s:account to	QK=aL
s:account your	3aaE;
s:account {x}	Z578b
s:account ⏎	YT*)U
s:acct #	CLHLe
s:ach $	;MNOe
s:achebe ⏎	LLJ<h
s:activity to	=J>Eg
s:added your	]9<?P
s:added ⏎	?LEKd
s:addres #	[K8CR
s:addres :	IMEHa
s:addres date	>L@Ie
s:addres ⏎	FJ@Ca
s:adeyemi {x}	KNELa
s:adjust .	LH<Jd
s:admission :	?MDKc
s:admission guilt	aNHGB
s:admit :	>K<Gh
s:admitt {x}	FLDGa
s:advance #	aM=HL
s:advice ⏎	AMFNb
s:ae se	IL?<i
s:aeaf ⏎	kNHN5
s:after $	5IJHk
s:after :	IM=Gb
s:after on	lI8C9
s:after the	aMaE5
s:after wednesday	CMDIa
s:again {x}	BLF5l
s:agreement :	KM<Ef
s:agreement agreement	FLFIe
s:agreement made	DK@Hm
s:agreement on	:L_KH
s:agreement sign	PL>KX
s:agreement terminate	CM;Mi
s:agreement the	DMeI?
s:agreement this	JMEKa
s:agreement to	HNhK9
s:agreement {x}	M?7aI
s:agreement ⏎	VJ;Ea
s:air ⏎	INCMa
s:all .	]E05]
s:all :	>NFMe
s:all by	pM><3
s:all from	<M=Ag
s:all off	@LeF=
s:all seat	cNJM>
s:all ⏎	6L8Bp
s:allow ⏎	7HE^T
s:am #	/D4Td
s:am .	/DJPa
s:am {x}	aN>EM
s:am ⏎	/?cZ:
s:amount #	NEE)Z
s:amount $	eKT+=
s:amount :	J_<'T
s:amount be	@^ABP
s:amount by	fHD8B
s:amount on	I=HIa
s:amount owe	dMDH?
s:amount paid	7MLMf
s:amount pay	fKJM:
s:amount to	CKKEa
s:amount usd	PGL@S
s:amount {x}	BLKOb
s:amount £	AIEFb
s:amount ⏎	hFFG;
s:an #	9F>Ii
s:an by	aIWO<
s:an fee	JK>Ae
s:an is	fME<?
s:an on	3GP9[
s:an with	]O8A[
s:and !	EI7<j
s:and #	X>G'T
s:and $	FJDIa
s:and .	7FUP[
s:and :	N_B/U
s:and a	9HMA^
s:and after	dNSM;
s:and again	CMH?f
s:and agreement	:M=Hl
s:and are	VJc4E
s:and as	JMFMa
s:and ask	dOIA@
s:and at	NMa_;
s:and back	AMAh>
s:and be	DF2-r
s:and before	<II/i
s:and bill	gM<H;
s:and by	aFa;9
s:and can	ILb8G
s:and card	C]>IQ
s:and day	SNAa?
s:and due	kJP43
s:and first	iBBL;
s:and hand	6K=@l
s:and have	RN9=]
s:and in	8LZa@
s:and information	LOcF>
s:and into	aMEJD
s:and is	^K_?9
s:and it	DF"u4
s:and last	aKbF1
s:and later	lNBB6
s:and like	gME<=
s:and me	7NJfB
s:and must	aM@JC
s:and not	FOCaG
s:and noth	AJEKe
s:and notice	JOBMa
s:and off	SL:CV
s:and on	@=lU=
s:and one	GK<gB
s:and other	aMJEC
s:and return	FOK@b
s:and runs	FMcG@
s:and short	TNC@a
s:and should	9N<Ai
s:and show	FOFKa
s:and spent	aHHG?
s:and that	IObDA
s:and the	BA'Dm
s:and this	WOE[>
s:and to	OIb<H
s:and two	AM:Cl
s:and until	MKr9+
s:and up	fK99N
s:and us	<NIbM
s:and you	2a_9K
s:and your	7KP5i
s:and {x}	RGQ>N
s:and £	=JIJf
s:and ⏎	R5@aG
s:andheri mumbai	IL<Gg
s:andrea ⏎	DLCKe
s:angebot bis	@H8Ae
s:annual #	FJELe
s:annual cover	DKcHA
s:annual for	^MTJ=
s:annual is	@LPaE
s:annual meet	8H>XU
s:annual notice	COEMe
s:annual statement	HJ?Ee
s:annual to	TJD:]
s:annual ⏎	?HLE_
s:another .	=IY;O
s:another on	WJ:HU
s:another year	>L=Hg
s:ante {x}	8HEaP
s:any after	3IY6]
s:any between	@NKAd
s:any by	QJ5e3
s:any in	WL4RR
s:any on	[OaK=
s:any or	=LD>g
s:any to	=OFCe
s:any until	OLU]:
s:any up	fJ2BP
s:any you've	@L]TD
s:appli your	CK;Hi
s:application #	AIBIe
s:appointment the	CK@aK
s:approv #	2GAEq
s:approv ⏎	R><WU
s:apr #	=G=Ah
s:apt ⏎	HM?Kb
s:are !	BM>?k
s:are #	XK>9V
s:are .	dAb#<
s:are :	CG@ZX
s:are at	7L?aa
s:are be	7L?Xe
s:are by	MKW;T
s:are days	iMAF>
s:are fit	KObL@
s:are for	^D/.X
s:are from	RJ5ZK
s:are in	^K=EM
s:are on	TEfR:
s:are out	MGV>N
s:are returnable	GNGBc
s:are the	9KGEk
s:are till	WNfE6
s:are to	MBV6T
s:are until	ZF@(a
s:are up	QLWX<
s:are us	HN7:f
s:are with	:LB>h
s:are your	OL]V7
s:arrangement pay	;OMNe
s:arrear #	h9DG;
s:arriv #	LN<Ci
s:arriv {x}	6HO7f
s:arrive :	?M7Do
s:arrive échéance	6Ga=I
s:as .	FG>]P
s:as :	aL:CJ
s:as and	ZM^J9
s:as as	8ai=-
s:as asked	YJ?IU
s:as like	CbWE:
s:as this	IMEMa
s:as with	W^?MA
s:as {x}	IK<Ff
s:as ⏎	ZLF@T
s:ask a	QL?f2
s:ask it	UMF?T
s:ask the	bFCBD
s:ask to	TM[W.
s:asked by	BNFAc
s:asking to	EN?Da
s:asking £	eMMK=
s:assessment #	aMFNB
s:assessment {x}	bKBCG
s:assessment ⏎	@KKDe
s:assur #	>LTMX
s:at #	W=T"O
s:at %	_GU?C
s:at .	=B3aY
s:at :	WFh55
s:at a	GO@U]
s:at addres	DK^?L
s:at am	YHP4N
s:at and	EOCDe
s:at back	>NG[U
s:at bank	TNIa:
s:at branch	[MCV?
s:at bridge	_N@JD
s:at christma	7KHIf
s:at corn	DNJIa
s:at cottage	BN@Kg
s:at counter	cMNY0
s:at desk	MF24f
s:at end	[JU;F
s:at home	TN@Ka
s:at is	MN7Ff
s:at latest	aG<MC
s:at of	JJaa:
s:at office	7LaWH
s:at on	B?Q"_
s:at open	TKC;T
s:at pm	SG@ZJ
s:at post	YL@[D
s:at price	IK9=b
s:at request	AKAFf
s:at street	AM=^I
s:at ⏎	fAJ.C
s:attend #	FNACe
s:attend crown	EN<YP
s:au .	AMA=e
s:au tard	S=IJQ
s:auf konto	:F<=j
s:aunt ⏎	]F]A;
s:author with	ILE<d
s:auto ⏎	<FWDP
s:automatic up	;a8IP
s:automatically from	TUNO>
s:automatically your	6<;Jm
s:autopay for	:WRHV
s:autumn £	aEJMB
s:avant {x}	FJD@_
s:average use	HM@Ma
s:avi ⏎	INDLa
s:avis contravention	BMKMb
s:avise del	<LBe=
s:award on	dKaK2
s:b #	[@Y2D
s:b .	EM=aD
s:b on	Q@9]I
s:b ⏎	5HXBT
s:baby due	8ICS^
s:back .	EN?YS
s:back our	@Ob<D
s:back the	6HPbK
s:back us	=O@[O
s:back you	JFc:O
s:back your	?E+Oh
s:back {x}	=JY=[
s:back ⏎	FI4=j
s:badge :	YI<GV
s:badge ⏎	JM?Kd
s:balance #	H'WKV
s:balance :	XMYL@
s:balance due	ZLL>J
s:balance of	FMJOa
s:balance pay	aKKKB
s:balance {x}	?GEFg
s:balance £	V@W6J
s:balance ⏎	DE*Bv
s:band ⏎	GNCNb
s:bank #	;JD]V
s:bank .	Y^?Y8
s:bank account	BMNKa
s:bank be	P<5aL
s:bank by	<?=_[
s:bank no	fJDD:
s:bank on	J[@EI
s:bank or	b9CGN
s:bank the	>LYMU
s:bank ⏎	9J;=p
s:barcode the	:NILe
s:based your	KN@Ka
s:bd #	NO;Of
s:be #	<dSAB
s:be $	ON@_E
s:be .	LEE5a
s:be :	RA4>]
s:be ;	>LcN@
s:be after	BD]8S
s:be along	ZMH<L
s:be and	1Jp0;
s:be around	TI_M>
s:be as	dMSA:
s:be at	^AZ%C
s:be automatically	:=6Hq
s:be away	?CBHe
s:be back	ZL8aB
s:be before	D>VHU
s:be between	HMA=h
s:be by	F.YUM
s:be deduct	NaLN=
s:be for	M/A^R
s:be from	iBFAB
s:be in	^8:f<
s:be me	bOMEC
s:be no	^MF?H
s:be of	2DV:[
s:be on	SS66_
s:be once	ZMbD6
s:be online	PLI9a
s:be our	pLD@2
s:be out	3a3Fa
s:be over	VI9aI
s:be that	@LF=b
s:be the	R58XP
s:be through	fE8E@
s:be twelve	IM<Nc
s:be until	aDP[3
s:be up	[GZU:
s:be us	^F03U
s:be within	dM@Y8
s:be you	-GQ8o
s:be your	1AP4l
s:be {x}	BM=Ra
s:be ⏎	5aQGV
s:becom on	[K@MW
s:been .	8=]-V
s:been at	cMT:=
s:been by	RIO6U
s:been for	IFeUD
s:been from	MO?Mb
s:been in	[N<WE
s:been on	aKPB@
s:been out	=N@Li
s:been since	:K]?J
s:been the	TN=Ca
s:been to	AF9Sb
s:been with	@NELd
s:been you	VNZ?D
s:before $	eII?D
s:before .	E@G=e
s:before :	8I;@i
s:before agm	aJ?SA
s:before and	@NU_>
s:before day	^Na?6
s:before fly	PL@FX
s:before leave	WK^@A
s:before on	RD?WP
s:before pm	bNGY9
s:before start	jOH<7
s:before ⏎	KG]<H
s:begin .	aK<a6
s:begin on	aNKOA
s:begin {x}	HLM?W
s:beginn $	AMOPa
s:bei bis	RD6ET
s:being .	6KPCb
s:being by	DI>?c
s:being for	6LTKa
s:being on	[K_J8
s:beitrag €	JF@K^
s:benefit #	3EEIp
s:berth #	aF5AM
s:beschreibung teilzahlung	<C@Bd
s:beste de	6^N>L
s:beste ⏎	5F+fI
s:bestellen bis	ENEEa
s:betrag #	c@HHB
s:betriebskosten zeitraum	KNBLa
s:between and	JI41n
s:bien votre	FI?Hb
s:big on	COF>f
s:bill #	S8;TT
s:bill $	a]EK6
s:bill :	MG(An
s:bill bill	aJBLC
s:bill for	DMBMg
s:bill from	LOENa
s:bill invoice	@LLNa
s:bill make	:NILe
s:bill ready	<NDMd
s:bill rs	aLFFC
s:bill the	[K?LJ
s:bill your	f>1EK
s:bill {x}	]7V9H
s:bill £	I9BCa
s:bill ⏎	7F>Yg
s:bird €	?NKKc
s:birth {x}	HM5Ho
s:bis #	VG<CU
s:bis {x}	6I9Za
s:bis ⏎	?DSAa
s:bite :	fJIL<
s:bitte bis	]LFR?
s:bitte sie	TA+k0
s:bitte zum	aJ>R:
s:block will	<JMA_
s:boiler on	T@FMS
s:boiler {x}	INLa=
s:bolletta .	AM>Lj
s:bond #	8JS[V
s:bond $	CMGAf
s:bond on	:KOYU
s:bonfanti il	GJCDa
s:book #	:K[QM
s:book .	@M;_O
s:book :	@LCJe
s:book for	IN@Ib
s:book free	DO;>h
s:book from	DOCh9
s:book in	?N8]c
s:book is	TNE@Z
s:book midnight	EMDFc
s:book on	LIR8T
s:book the	TMA0a
s:book {x}	ZD4OO
s:book ⏎	SI9bE
s:born {x}	DK>@h
s:born ⏎	<E6[U
s:bought ⏎	THh<4
s:box ⏎	KM[@H
s:braai r	CL=Mg
s:branch {x}	JOELa
s:brandt .	AMINb
s:brandt ⏎	@HaAK
s:bring account	mNBG3
s:bring on	8KC]S
s:bristol #	@MTLS
s:bs #	@MTLS
s:buchen am	dFHM=
s:bundle ⏎	DL]a4
s:busines $	BKLNb
s:busines ⏎	a?<HK
s:but do	cOID?
s:buy pay	?M?Ke
s:by #	XE6>U
s:by $	bBKJB
s:by .	5;MJd
s:by :	TH86Z
s:by ;	RLA3a
s:by ?	9NLBg
s:by am	4HQh<
s:by bank	MH<9g
s:by before	WMA=Q
s:by board	8K<7p
s:by by	pMCA1
s:by company	BNIMa
s:by debit	)c@8V
s:by eve	WMF:P
s:by in	ZLF<L
s:by month	iMAI9
s:by no	iNJ<;
s:by of	[I4BP
s:by on	B6H@h
s:by or	ZD;HL
s:by parti	ANEIb
s:by please	:LHDi
s:by pm	[J0^9
s:by registry	ULJ<U
s:by so	8LGFg
s:by term	aLF?L
s:by the	gOJ@:
s:by to	cMF@F
s:by transfer	6G=Bk
s:by until	JMK:a
s:by you	bO9b>
s:by your	>K_Y@
s:by {x}	PDN+Z
s:by ⏎	T9);g
s:c #	cO?7C
s:c date	FOEIe
s:c the	@OEKe
s:c ⏎	<J<]O
s:ca #	>HSLU
s:cad :	CLKNc
s:caduff .	ILEHa
s:call #	NL]=F
s:call .	<KCCd
s:call before	?N;N^
s:call by	6NGaY
s:call it	aJ;>M
s:call the	hJYA3
s:calle #	?NWIP
s:came on	)H>Cx
s:camille ⏎	HMGJa
s:can and	DNo>1
s:can be	8KLVR
s:can collect	VHE<a
s:can exercis	?NDMd
s:can from	;OHFl
s:can get	bMD>M
s:can have	kNG@6
s:can it	bFEKG
s:can off	]P?BP
s:can on	7Ke:P
s:can paid	jM8I7
s:can put	7NX]D
s:can seen	CLEBc
s:can send	]NG=I
s:can the	LIH/^
s:can this	8KB_P
s:can until	>N;ZT
s:can used	,@W5a
s:can without	<NRK^
s:can you	6L_BL
s:can your	XH=BU
s:can't it	CM=aY
s:can't them	@MK?_
s:cancel #	:JMDa
s:cancell direct	R:II_
s:cancell you	>N7=m
s:cannot this	aOMI@
s:car ⏎	DG8Ii
s:card #	?V[9N
s:card .	VMaC<
s:card :	CIgH9
s:card be	a^LH7
s:card by	1C:[d
s:card card	NO<Nd
s:card file	Y[@J<
s:card is	bI>JK
s:card no	]N]@<
s:card on	eA:DI
s:card the	X@XFF
s:card three	?OFOb
s:card to	AM^;R
s:card until	NNgM9
s:card you	OLeB>
s:card {x}	;C]8V
s:card ⏎	=LbHI
s:cargará su	WW=DF
s:carol candlelight	ELA=h
s:cash #	HGBDa
s:cash card	]JA>O
s:cash no	FNHMa
s:cash on	?L=De
s:cash receipt	DKGGc
s:cease be	=LkD6
s:certificate #	<Hb>H
s:certificate be	=M]X=
s:certificate in	NOdL<
s:certificate valid	JMeF>
s:certificate your	@HrB0
s:certify the	=LZFW
s:chang #	?K;aW
s:chang on	NOG?g
s:change #	1G;6y
s:change you	]M<TL
s:change your	BM>Y[
s:charg #	Ld=>C
s:charg :	2IF=q
s:charg by	gKOM:
s:charg credit	fOOO;
s:charg on	aa<K?
s:charg the	/D9Gs
s:charg your	0_TAL
s:charg {x}	V?=Ea
s:charg ⏎	_9-ZG
s:charge #	Kd57J
s:charge .	DL@Da
s:charge card	1dELO
s:charge for	COGBd
s:charge paid	aIDHG
s:charge to	<NeM7
s:charge £	d;EKE
s:charge ⏎	XJ;DW
s:check #	7GGLo
s:check :	VHbH=
s:check be	:IBGi
s:check is	BB1aV
s:check on	6a8JV
s:check out	THT@L
s:check room	EKFHc
s:check the	MLG<a
s:check {x}	dG09[
s:check ⏎	>IaS=
s:cheque .	=NEMh
s:cheque {x}	dLFM>
s:cheque £	ALLJb
s:chf ⏎	YJ>DP
s:chief officer	FMFKb
s:choose new	AIKd:
s:chp ⏎	BKGHc
s:christma on	?MIUW
s:circulation {x}	IO@Md
s:claim #	2C7@y
s:claim .	MN?Na
s:claim :	DJQ?Y
s:claim the	;MBAh
s:claim your	=@Q^K
s:claim {x}	FDECf
s:claim ⏎	INIIa
s:clas :	8Mf?F
s:clear #	aJ;BR
s:clear by	pI<96
s:clear {x}	8NELk
s:client #	WL<MT
s:clinic ⏎	AJAaE
s:clos #	NH55l
s:clos :	;J3^S
s:clos book	vK:8*
s:clos for	TF?a<
s:clos on	0JVHa
s:clos the	^K<<M
s:clos {x}	9K8]h
s:close busines	TEQ>O
s:club the	OL?BW
s:co #	a:V<E
s:coburg #	=OHOf
s:code #	3E%4~
s:code until	MN<Je
s:code ⏎	^L=IY
s:collect #	UP>LK
s:collect by	<X@aM
s:collect on	ZaGB:
s:collect the	@]IBM
s:collect you	8F>^T
s:collection for	=BBHf
s:columbu corporation	BECDa
s:com #	^L@AJ
s:come $	jOLE8
s:come .	KNBEd
s:come a	6H[YC
s:come an	<IQAV
s:come by	NKH>[
s:come for	_H>VC
s:come its	4Fa9J
s:come of	Pe9F:
s:come on	P=L0W
s:come the	EBg0J
s:come thursday	aK9=G
s:come to	SM[?F
s:come you	gNDG9
s:come your	bE4?J
s:come {x}	PL@ZL
s:come £	;JLIg
s:commenc ending	INfO:
s:commenc {x}	>LlL5
s:company the	<LCGd
s:compensation #	4LEGl
s:concert the	?HL7k
s:confirm the	;MKGd
s:confirm ⏎	:CAIj
s:connection is	aK>LE
s:consent the	CI?Be
s:content be	ANMNa
s:contract #	>JiG8
s:contract :	FLeM:
s:contract date	;FaHD
s:contract due	eJ?<@
s:contract for	?MhH9
s:contract it	?NhL:
s:contract the	CK=Kd
s:contract to	_N5^D
s:contract your	@KkJ3
s:contract {x}	KO9Mg
s:contrat #	JNDMa
s:contrat n	BL4Kl
s:contribution #	aaBD0
s:copy #	GNFNa
s:copy the	BOF<g
s:copy your	FOU_>
s:corner ⏎	IMFCe
s:cost #	W;K4Q
s:cost .	]@?ZC
s:cost £	;aKMK
s:could be	CMBHd
s:could have	CMG@c
s:could it	fN<<H
s:could on	7LELj
s:council #	dEDLC
s:count receiv	ZLKZ:
s:coupon that	fOIG:
s:course on	GOCJa
s:course {x}	aN@HG
s:court its	=NLKd
s:court ⏎	@IRCX
s:cover #	DaaN;
s:cover :	@Ge<>
s:cover at	=LIIa
s:cover bill	?MFJb
s:cover frame	HLfL9
s:cover out	BNGMa
s:cover the	_LXG;
s:cover this	>M[LI
s:cover to	9LgA>
s:cover was	EO<Mf
s:cover your	3IbEJ
s:cover {x}	@LGFa
s:coverage :	?F[EL
s:coverage section	LOcF>
s:cr #	<II=e
s:credit #	A<9En
s:credit .	aJXF;
s:credit of	HOFLa
s:credit on	QK:MX
s:credit the	gOEC;
s:credit you	CMDHc
s:credit your	4ABGp
s:credit ⏎	?G>Gf
s:crouch mrs	JM@Le
s:cs date	@KEIj
s:cs ⏎	@JADn
s:current :	>JTLY
s:current due	eMON;
s:customer #	eKZ>7
s:customer .	aN>MD
s:customer :	=M<Kk
s:customer for	AOMOa
s:cut and	]I69c
s:cut on	EM@Ka
s:d #	@KJ7b
s:d b	?J'Bu
s:d pringle	JNALd
s:d shall	HL>Lb
s:d ⏎	8EN?a
s:d'expiration de	@HCCa
s:da entro	^I9=N
s:dagteken ⏎	EOHJa
s:daily #	DK?Ie
s:das #	1a2A^
s:das am	=HaHC
s:das ist	IIDFa
s:das von	9NMNe
s:das wird	BFDKb
s:data :	GM>Ke
s:data of	AD<Cg
s:date #	L?Z:P
s:date .	VI8HR
s:date :	[AN*Q
s:date amount	3HILm
s:date birth	CJ6Ew
s:date commencement	CM4Jo
s:date de	aJDIA
s:date discharge	BMFKa
s:date délivrance	AHBEa
s:date examination	FNDGe
s:date expiration	=GSCR
s:date expiry	7C~A"
s:date fine	dNKN=
s:date hire	GNCKb
s:date issue	VA;<^
s:date loss	GMELa
s:date maturity	8LZFM
s:date naissance	IMGJa
s:date notice	MOBLb
s:date offence	@NEMd
s:date on	DNHMa
s:date paid	fND=;
s:date payment	gA?G=
s:date registration	=M3Lr
s:date service	@M9Jq
s:date the	YI?ZC
s:date this	FKa@D
s:date time	@LCDj
s:date to	;I:@m
s:date vest	IPFNa
s:date your	:L@Co
s:date {x}	Y@f;;
s:date ⏎	qRWA0
s:dated .	VJ;@a
s:dated for	dNNW9
s:dated of	IMBKc
s:datum toelat	GLBDc
s:day .	7J3:u
s:day :	>K3Cr
s:day a	@M:dF
s:day day	BGE:f
s:day fri	GKL=b
s:day payment	HD=?a
s:day saturday	EOI;f
s:day school	DNCKb
s:day the	[AG.W
s:day to	YN?BU
s:day travel	=KaHH
s:day us	6ILSY
s:day we	@OHaF
s:day which	GL=]K
s:day work	@MVGP
s:day {x}	5I>V]
s:day ⏎	KCFCa
s:days .	>Jg7C
s:days :	aNcL5
s:days grace	bHID9
s:days it	>NKJb
s:days out	aL7HJ
s:days pay	aMB]3
s:days so	hMIM8
s:days that	dKL><
s:days the	2L^>Y
s:days this	lLBH6
s:days to	eOJM@
s:days you	TLTT=
s:days your	KL<aO
s:days {x}	aD/:Q
s:dc aeaf	mLGL3
s:de #	YBF]?
s:de %	VM8IW
s:de ?	EI?VT
s:de anos	=BgD<
s:de avant	LL7RS
s:de calle	>MaIC
s:de comunidad	XLB@P
s:de de	5H9aV
s:de est	;HWSM
s:de faire	cKGC?
s:de le	aGa59
s:de n	AJU;X
s:de op	2Ia@O
s:de sr	FMBMd
s:de van	E;MdC
s:de €	MJ#-a
s:de ⏎	DVA"a
s:deal on	BKdM@
s:dear and	<HG_N
s:dear bill	AOMOa
s:dear of	>MU?^
s:dear parfitt	LL>Md
s:dear the	?K:Ci
s:dear your	9FmH:
s:dear ⏎	)F=Rj
s:debit #	LfHI9
s:debit :	WVEa;
s:debit date	?bGK@
s:debit runs	8aQCG
s:debit the	[eFI4
s:debit your	MdC>?
s:debit ⏎	,na:/
s:december ⏎	?IX<X
s:declaration {x}	NOdM;
s:deduct your	^dBL.
s:deduction the	LM>;_
s:del .	3F3Ve
s:del :	a=<=I
s:del al	RG,_F
s:deliver your	FLHCa
s:delivery #	AKCNe
s:delivery of	@OMNa
s:den .	RG==Y
s:den am	@aFHD
s:den bis	H@c<@
s:den ihrer	KL=Jc
s:depart :	FOBKd
s:deposit #	V=IZF
s:deposit $	a??9P
s:deposit :	IE19f
s:deposit be	<HE=h
s:deposit the	gNFB>
s:deposit £	OG?<V
s:deposit ⏎	eK@C?
s:der am	YU>b8
s:der bis	UH?=W
s:der ist	iF>B6
s:der kommt	<A86l
s:der vom	@L9Bi
s:der von	bIGHA
s:der wird	2aGJM
s:der wurde	DHCBa
s:der ⏎	IMGJa
s:dermot lovely	JOJf;
s:des date	hNJK9
s:des du	LNEJa
s:des le	=KE?e
s:des ⏎	IK<Di
s:description ⏎	ANNOb
s:detail date	KNEKa
s:detail in	FLHHa
s:detail period	LOENa
s:detail ⏎	EMAJd
s:device #	HLaO>
s:die #	G=INd
s:die am	?<6Pf
s:die ihre	GMdJ=
s:die ist	UG^:B
s:die vom	FM:Fi
s:die über	@OLNa
s:diese bis	RK9YM
s:difference #	RJC@S
s:direct .	U@AB^
s:direct :	>OKHY
s:direct by	@HIaJ
s:direct of	7<IKn
s:direct on	4VAXT
s:direct ⏎	Va^H1
s:discharge :	7J?Dk
s:disregard reminder	CONIa
s:dividend #	:NJFh
s:do .	JL>ZQ
s:do before	OL7a9
s:do by	fL=B<
s:do have	7N?Ai
s:do three	ANGIf
s:do ⏎	]NK?K
s:dob {x}	IMaKB
s:dob ⏎	<@K8g
s:doc .	BMDKf
s:document :	?J6^X
s:domain expir	;EaCC
s:don't it	<Ma?I
s:don't the	:NEZa
s:don't to	?G9<h
s:done the	3IfCC
s:door #	>LR:a
s:dose #	CHABf
s:dose :	>M=c@
s:down #	bNG;E
s:down the	eIN=>
s:dr .	8B;9o
s:dr retir	GL@Ib
s:draw on	:MDaO
s:drop your	>KZKM
s:du :	NaZ@B
s:du soit	eKAE?
s:du ⏎	dCX6=
s:due #	ZK-GK
s:due $	;cIBa
s:due .	U@=9X
s:due :	n;"d*
s:due be	7I8:q
s:due by	=OMF_
s:due delinquent	<KNNd
s:due later	EM_:U
s:due of	3LDBq
s:due receipt	oMG74
s:due renewal	8F];L
s:due rs	gMMB;
s:due total	.NNMq
s:due you	<D61p
s:due your	1A4Ql
s:due {x}	::GdY
s:due £	R0F2U
s:due ⏎	Z:;.N
s:dues #	aE?DF
s:dû la	aKHMA
s:e .	Y=.8Z
s:e by	WMCa:
s:e until	5GVIb
s:e ⏎	EIE<e
s:each .	7IT<]
s:each on	@IDGc
s:each the	X[<AF
s:each ⏎	]VFD@
s:ee a	KMIFa
s:ee ee	=GBAj
s:eerste :	@KACi
s:effective :	3GFCi
s:effective to	KMqK,
s:effective ⏎	DEf;<
s:ein von	aBEHE
s:ein ⏎	DLGFd
s:eingang kündigung	KL=Jc
s:einspruch bis	FKDa=
s:el .	XH1:[
s:el ante	XL=7T
s:el de	8@U:a
s:el del	R9=_D
s:el se	C^6BX
s:el y	TK2>]
s:el ⏎	TBX1J
s:electoral :	HKAAe
s:electric detail	LOENa
s:employee :	HN@Me
s:employee this	HL>Lb
s:employment ⏎	:GaBN
s:en :	L[6]A
s:en cuenta	TW85N
s:en el	8B4:n
s:en le	VI>@R
s:enclos and	@OFd?
s:enclos so	aOKJ?
s:encounter admitt	HLGKa
s:end :	0F^EH
s:end january	hOCK8
s:end the	bK6CU
s:end your	ELeN<
s:end {x}	7LoB5
s:end ⏎	^Ag:/
s:endet am	YEP;J
s:ending is	GLdN=
s:ending midnight	DNfM;
s:ending on	TW0GN
s:ending will	?QSOP
s:ending ⏎	]J_G;
s:ends #	6Ie9E
s:ends {x}	_A<<M
s:ends ⏎	];aA<
s:energy ⏎	BNEKc
s:enough the	@N?Id
s:entre {x}	?J>[O
s:entro {x}	TG88]
s:epotnt #	:A4Ep
s:es .	6J;Ld
s:es bis	4GJZT
s:est .	2H;:p
s:est au	?L@Fe
s:est jusqu'au	GLdE;
s:est pour	FNGDa
s:estimat :	BJR<a
s:estimat voucher	bMGG?
s:et ⏎	>K:Ik
s:eur .	aI?@E
s:eur am	=LFHd
s:eur die	WG?IN
s:eur ⏎	aE39M
s:euro wir	VZIG?
s:euro ⏎	ID5M]
s:even with	LMJ;f
s:every .	?MA>g
s:every from	ENCJe
s:every you	aM@;O
s:everyone's in	aOHFG
s:example register	JMU=Y
s:exces #	FI;Ka
s:exhibit #	HI?K_
s:expect in	;NDCf
s:expir of	HNcN=
s:expir the	3KaDG
s:expir {x}	GN9Lh
s:expir ⏎	QH[@I
s:expiration .	DGfC:
s:expiration :	<FjE8
s:expiration d'expiration	@HCCa
s:expiry :	9Dg@=
s:expiry {x}	;C1En
s:f #	8HJKb
s:f judge	BM?Ie
s:f ⏎	BJAIe
s:factura #	<I>Gk
s:facturación del	DNIJa
s:factuur #	>G@Gf
s:fahrzeug kombi	A?R<U
s:fake triddel	cNJC?
s:fall be	dNZI4
s:fall on	dGU>;
s:familie #	?JYFN
s:familie ⏎	AI?Jd
s:family #	DMH?e
s:family .	KNIAc
s:family ⏎	VB<9U
s:farm ⏎	GMaEB
s:fax #	:HELj
s:fecha cargo	UW>9J
s:fecha emisión	>FA@e
s:fecha la	:MCHj
s:fecha nacimiento	>I?9l
s:fee #	O7J,[
s:fee .	^J7FR
s:fee be	aJ8Y9
s:fee clos	dLFK<
s:fee due	LLJ>Y
s:fee of	fKBI<
s:fee the	AMAEf
s:fee you	>ID@i
s:fee ⏎	_A7@K
s:fees #	iHEF;
s:fees .	9M@Ik
s:fees effective	JMDJc
s:fees payable	aNLM>
s:fees the	C^<;M
s:fiesta register	KN>Md
s:file #	TMB=Q
s:file return	;KCZR
s:filing d	KM?Nb
s:fill the	COHg:
s:final for	fHBa4
s:final is	b^ZG/
s:final on	TC9CY
s:final £	;YEFa
s:final ⏎	CKGJd
s:finanzreport .	DKDLe
s:fine #	RE;?T
s:fine to	aJCCE
s:finish on	<MTET
s:finish the	aHZD@
s:finish {x}	ba5H=
s:fire on	@J8?i
s:first #	eR8I?
s:first $	oJNM1
s:first :	m8?<9
s:first at	Ta32P
s:first certificate	@Jc@>
s:first course	CMFLa
s:first cover	@KENe
s:first due	=HNJe
s:first expect	3IKbN
s:first free	A@RDX
s:first given	GLI@_
s:first in	DID:e
s:first is	GI@Ca
s:first of	U;G:X
s:first on	]TI8H
s:first to	6LJLm
s:first with	@IBEc
s:first {x}	^T@0K
s:first £	M?HIW
s:fitt #	:MG>h
s:fitt ⏎	DL?WW
s:five .	OLdB;
s:five and	?NRa?
s:fix up	cNF@B
s:fixed ends	MNdL=
s:fixed on	FKaM>
s:flat you	[HC6W
s:flight #	BIA?j
s:flight to	GMGEc
s:for !	CCFIh
s:for #	67bGW
s:for .	J>OIV
s:for :	oY3S4
s:for ?	;FVQK
s:for a	ZM@AU
s:for about	LOcF>
s:for after	BMAJb
s:for and	cE9TA
s:for before	_M=_;
s:for book	;M^c7
s:for born	HNKIa
s:for by	?B.>l
s:for christma	aLJGA
s:for council	=MW=Z
s:for damage	@KCaX
s:for days	?GH6b
s:for detail	FNEJa
s:for due	SL=TL
s:for favourite	?GIA^
s:for final	=aILF
s:for first	SR5XI
s:for fixed	IMcJ>
s:for flat	UGWa:
s:for free	BI;Ih
s:for fridge	EHW^=
s:for from	?GHAa
s:for gift	;J>@j
s:for half	eH?C@
s:for house	;HWFQ
s:for in	cNE^8
s:for is	gBDM@
s:for late	NLeD?
s:for leave	KOEJa
s:for loft	FM;Eg
s:for made	?OEId
s:for month	?9j,N
s:for new	5H2cK
s:for notice	FM;Jg
s:for of	cHL?A
s:for pay	bMHA?
s:for period	2FO@^
s:for price	AK2Cr
s:for quarter	ZG@CM
s:for rent	COINa
s:for review	NM<f2
s:for runs	aH>EM
s:for school	YJkB/
s:for season	7Ia[>
s:for service	CM<>k
s:for so	JKBCa
s:for tax	<MBFg
s:for term	>LJ^I
s:for that	CI>RY
s:for the	YG.[N
s:for this	VNG_?
s:for time	;M^DQ
s:for to	UD:TR
s:for until	TCYZ;
s:for up	8KM9_
s:for week	_Ja?8
s:for who	6I=<l
s:for winter	@L@Jc
s:for year	&<fFN
s:for you	>NbHC
s:for {x}	1B(Tc
s:for £	XF;>S
s:for ⏎	X78XI
s:force to	AMfE=
s:ford first	KN>Md
s:forecast you	FMDIa
s:forgiven the	BMKJa
s:form #	<K?Ug
s:form interest	UMC<P
s:form the	>OLDa
s:form to	GNLc9
s:fr #	@KBJj
s:frai #	9MIHg
s:frau caduff	ILEHa
s:frau ⏎	0CM=b
s:free charge	@IKYQ
s:free for	FMJGa
s:free gb	9Ho<2
s:free is	3Z^I@
s:free of	2IYAR
s:free on	?HR7Y
s:free the	:MA8k
s:free until	;Ja@G
s:free week	JM>Ic
s:free with	4=G9c
s:free you	aLE@D
s:free {x}	?N^X@
s:free ⏎	AK2?p
s:fri .	=LIOa
s:fri mon	GHF=f
s:friday .	8KB>m
s:friday monday	GMGEa
s:friend the	9B[?L
s:from #	;?eHL
s:from .	aCKJA
s:from :	gCG4D
s:from account	k,<E>
s:from am	7H:Ik
s:from and	;Ia;N
s:from bank	OdJE9
s:from card	_T1GE
s:from date	8J]HM
s:from finish	BNAHe
s:from is	aLdB1
s:from on	n>(8A
s:from pm	>M<VY
s:from through	=IQDW
s:from till	?J5Mn
s:from to	?B_YD
s:from until	.GJYU
s:from up	[M_C;
s:from year	?NM]E
s:from {x}	<LJ5i
s:from ⏎	V<d%@
s:front .	;MD_N
s:frozen ⏎	aM=EH
s:full #	GMH=^
s:full :	<K=Ci
s:full by	M9C[T
s:full must	mNFF5
s:full {x}	aMLK?
s:full ⏎	;LYHP
s:fund :	_@:KG
s:fund arrive	DJ;Fa
s:für :	aKEL@
s:gas check	JM;Ga
s:gas record	GMaD@
s:gas ⏎	IMIFb
s:gave is	@LfM:
s:gave {x}	KO@Jc
s:geb {x}	HNFGd
s:general ⏎	AIN9a
s:gesamt €	aIIK?
s:get #	LC5<c
s:get by	UJ67Z
s:get free	FM:Hf
s:get from	TL=KS
s:get on	[K^K:
s:get to	]K;ND
s:get us	UOGU<
s:get £	ONI;Y
s:gets on	i;<A@
s:gets the	dK@<>
s:give back	VL?GR
s:give from	CMJCc
s:give the	9NSOW
s:give until	hN:>F
s:go on	R6L+V
s:go the	fD69D
s:go to	3E6Mr
s:go {x}	bOMM?
s:goes by	DE@Fc
s:goes on	V@P7N
s:goes the	WJ86c
s:goes to	7EO3j
s:goes until	8NVET
s:goes your	:F8Fl
s:good #	:L7Fl
s:good .	?LR;a
s:good are	TM?>a
s:good to	=EU=S
s:good {x}	JI^7K
s:got on	2KIKn
s:grade ⏎	@ME^H
s:grant :	aNFOE
s:grant the	GLpJ0
s:grant to	1Ld<U
s:grant we	XF7JO
s:grant you	CMjG6
s:green #	GLcL=
s:green ⏎	KJc7<
s:gst #	@L@Md
s:guarante to	?LdK@
s:guarantee your	?GoH1
s:guten frau	EK3Gl
s:guthaben #	4IFKk
s:guthaben €	/E?Fp
s:gültig {x}	AIl@8
s:h #	>K[YC
s:h date	<MCJi
s:h m	CNBLf
s:h ⏎	6H;g?
s:had #	LBX<R
s:had for	FaMKC
s:half #	[=Aa<
s:half .	OM?I^
s:half from	PK?IX
s:half in	gMaB4
s:half on	0IVBa
s:half the	aF:2M
s:half until	;L>Ed
s:half {x}	DHD=c
s:hall #	?MFHg
s:hall {x}	YOG?X
s:hand #	eMJ@B
s:hand at	?M>fJ
s:hand on	RK@BW
s:hand out	<NBGe
s:hand the	DI[;W
s:hand to	aM@=K
s:hand {x}	BME>e
s:has be	oDAa%
s:has been	lN@D5
s:has cancell	BN>Lf
s:has come	GN_B@
s:has extend	BMfD=
s:has for	4MBYa
s:has free	=O[_A
s:has in	LJZ@N
s:has pay	7NEGh
s:has reach	DMF:c
s:has receiv	dJB6G
s:has to	DK9:e
s:has told	:NCUa
s:has up	bEBJA
s:has us	JG>>b
s:has withdrawn	GNCJb
s:has you	fLIK=
s:has your	RLeK8
s:hasta {x}	JGS@S
s:have #	LF/0d
s:have .	]KF=N
s:have be	MKsG&
s:have been	9I@Hj
s:have by	?GLYW
s:have check	fMC=B
s:have cheque	iNF9@
s:have clear	gNBD:
s:have due	@OLHa
s:have for	NO=>e
s:have money	IM;:a
s:have on	>HGXY
s:have out	[G^9>
s:have outstand	GM8S[
s:have pay	[L24S
s:have the	X?l36
s:have this	FMBHc
s:have to	lNT<7
s:have you	=MEJf
s:have your	7G=>n
s:haven't by	KJRa8
s:haven't or	DNWX?
s:hb #	HLaIA
s:head strategy	HNFMa
s:head to	?M;Jg
s:health on	IKFGa
s:health to	BMSa@
s:health ⏎	CEIEa
s:hear at	LOGHa
s:hear for	ENHGc
s:hear us	aJ;>G
s:hear you	9KSdH
s:heard you	5LhA<
s:held {x}	EMGFa
s:hello !	FNGc?
s:hello .	NObN=
s:hello ⏎	1EPq6
s:hemo su	8E@Fg
s:her on	QG,7e
s:here {x}	WNdL9
s:hereby that	@NGLd
s:herr ⏎	<BZ@P
s:het bedrag	RHE?X
s:het op	aC24R
s:hi ⏎	:GQXM
s:hiermit wir	KL@Jc
s:him the	EM>Ae
s:hire #	aD9DR
s:hire the	:KcFC
s:his on	JG7YU
s:ho #	JNbM?
s:hold #	aMJHC
s:hold on	1Lg@E
s:hold the	9K]:O
s:hold to	:Mc>C
s:hold until	XJ)dQ
s:hold us	EMfH:
s:hold you	>I7;l
s:holder you	HNdI:
s:holiday :	GB8Jd
s:holiday runs	FM<Ne
s:holiday {x}	HNF>b
s:home #	^N>>K
s:home book	@NcB@
s:home is	?LFCb
s:home on	:KNZU
s:home your	:J<Z_
s:home ⏎	@INaD
s:hospital #	ZL=BJ
s:hospital ⏎	HNGFd
s:hour #	@JFGg
s:hour ⏎	?ZK?X
s:house #	8EFJc
s:house the	]EX?@
s:house ⏎	TJ7ST
s:höhe #	PIE@W
s:i .	X^O<9
s:i have	POEa8
s:i it	aMGAF
s:i need	>Nb=Q
s:i on	VL@GW
s:i the	PL@E^
s:i to	9NBHi
s:i you	,KU?i
s:i your	TJ=;a
s:i ⏎	8Ca[?
s:i'd it	mN?:8
s:i'll it	<NIId
s:i'll the	?NHGc
s:ich um	cLE;F
s:id #	+GK<k
s:id .	KNDLa
s:id de	EJ>Ef
s:if #	^K7:N
s:if after	VE;DQ
s:if before	aJIJE
s:if book	4LA9o
s:if by	XE>g5
s:if can't	<N<h>
s:if come	aOH?E
s:if could	tL;7-
s:if do	CM5_N
s:if don't	2LjP8
s:if haven't	IGbFF
s:if is	[FW=D
s:if look	BM>f;
s:if need	CP?aI
s:if order	<M6;p
s:if out	gLC<@
s:if pay	eMHB:
s:if rather	TO^B:
s:if receive	bNMN?
s:if ring	BOMGa
s:if sign	EOH@c
s:if think	HOFd9
s:if want	8NcM;
s:if £	mOMF2
s:ihnen €	0KFKm
s:ihr endet	?D]Y>
s:ihr ist	DNiA4
s:ihr vom	MO>Mc
s:ihr von	?LIMa
s:ihre #	LJgE9
s:ihre .	>L9aV
s:ihre am	_J9HH
s:ihre für	m:9F3
s:ihre ist	1IaYJ
s:ihre vom	9JLBa
s:ihrer vom	KL=Jc
s:il abbonamento	>GW:R
s:il ⏎	NE5<a
s:important and	LOcF>
s:importe #	c;6@D
s:in #	"B;Zd
s:in $	cNLE>
s:in :	l>2*C
s:in account	@CX6_
s:in and	PJhV3
s:in area	JNHCb
s:in at	DME<f
s:in ballot	>LIKa
s:in bank	.=95{
s:in before	9NX?Y
s:in bite	cIKL>
s:in by	oE[A,
s:in card	LOJ=]
s:in case	RKR?O
s:in client	aONNA
s:in draw	?LEIf
s:in envelope	bKFS<
s:in from	<N;Iq
s:in go	jI=@;
s:in hall	ENW9[
s:in hand	YLB_9
s:in house	RNXa;
s:in hut	bNGC@
s:in is	AMaFE
s:in library	IPN>d
s:in mail	6ME<l
s:in name	CLha3
s:in of	OKU7Z
s:in office	ZL=NM
s:in old	EOBJb
s:in on	CA/6l
s:in part	YE9FP
s:in phone	QOH?Z
s:in post	8MC?l
s:in road	KN=Hc
s:in shop	aKRIA
s:in so	S>MOT
s:in street	BL7Bp
s:in the	iJ28O
s:in time	<M@:k
s:in tin	^NKX8
s:in to	?LISV
s:in uk	LOM<d
s:in until	(AVPQ
s:in up	;LO=Y
s:in von	YF@>O
s:in wage	9MKMf
s:in week	YKG:S
s:in whereof	CMFGc
s:in will	[LaB8
s:in with	;M[XF
s:in year	AM8Jl
s:in your	cDQ:A
s:in zone	?N<Bf
s:in {x}	SGA._
s:in ⏎	K;;Fb
s:incident ⏎	DJ>Hb
s:income ⏎	CLDMb
s:information for	LOcF>
s:information of	EI?Lc
s:installment #	f;?JB
s:instalment #	j3DI>
s:instalment $	rCIL1
s:instalment be	+ZCDd
s:instalment of	Q@>DT
s:instalment on	<NKKd
s:instalment {x}	o=LO3
s:instalment £	M/BHY
s:instead {x}	UN=KX
s:insurance at	5H^DH
s:insurance page	IMALb
s:insurance your	JMqJ.
s:insurance {x}	KNoK1
s:interest $	?NNPa
s:interest %	bJWK8
s:interest added	>MHFd
s:interest file	UMC<P
s:interest for	JN6Ki
s:interest to	;L:Hk
s:interest {x}	?MGKe
s:international bhd	IJGGa
s:internet #	CMDJe
s:into account	)CAaj
s:into bank	@HLEb
s:into on	8L?Im
s:into pay	HDKOa
s:introductory on	DLaMB
s:inv :	DLDHi
s:inv {x}	?OOPa
s:inv ⏎	aDE<H
s:invoice #	a>2:K
s:invoice :	aC<7M
s:invoice date	?LDJj
s:invoice due	.KHAs
s:invoice for	=MKKd
s:invoice {x}	ZL<=R
s:invoice ⏎	6C?8o
s:ip server	ALJNc
s:is !	HF.6l
s:is #	~."%5
s:is :	aA=7O
s:is ;	&a6Rb
s:is a	6E^4Z
s:is after	/FaSY
s:is again	LL?QT
s:is and	KY?7[
s:is as	YI^H=
s:is at	kEW3/
s:is back	OG4aG
s:is be	~E/-)
s:is before	JD,4e
s:is by	baPO"
s:is clos	7MF?l
s:is due	dLIK?
s:is for	N4],T
s:is force	?KS@T
s:is from	^;'1a
s:is good	WEG<R
s:is here	>LXJT
s:is if	ZMB=S
s:is in	a>9>T
s:is its	>IA>h
s:is off	6N=Im
s:is one	9LhI<
s:is only	>NQAU
s:is or	YM<FU
s:is paid	dLCK>
s:is place	>MSGS
s:is say	^NWG<
s:is so	fLY83
s:is the	^E@HL
s:is through	WLdE9
s:is till	NKU<L
s:is to	;>a"]
s:is tot	7AK2_
s:is unpaid	fNEJ:
s:is until	J@XHK
s:is up	DAp89
s:is with	PC?<^
s:is within	fMBE@
s:is your	:B@=h
s:is ⏎	1AT2_
s:isn't by	gM45H
s:issu expiry	NP<Oe
s:issu {x}	gGOE:
s:issu ⏎	dER8C
s:issue :	=III]
s:issue de	>G>Dd
s:issue {x}	_JWE@
s:issue ⏎	NG^<D
s:ist zum	ELQ_>
s:ist {x}	6Jc<F
s:it .	AJ9_U
s:it a	^M]8>
s:it arrive	ANHFa
s:it at	PK:WJ
s:it be	J<]"U
s:it before	dL_23
s:it by	bB#TC
s:it due	FMC@c
s:it for	]Ja97
s:it from	;MU?Z
s:it good	DNQ>_
s:it here	bOFAB
s:it i	@NYHT
s:it in	@MWQV
s:it later	fM4N;
s:it made	bLZJ7
s:it me	mNE5:
s:it monday	EN?>f
s:it no	EM5;j
s:it now	[M>a<
s:it on	:VR+[
s:it or	ZND2Q
s:it paid	dOHK=
s:it so	DOKaC
s:it take	LE=WW
s:it the	IC)][
s:it to	OGZ7P
s:it two	IOaIA
s:it until	QL[:L
s:it us	MK0^I
s:it we	[M:_4
s:it with	UFPW?
s:it you	iNB>?
s:it your	O+>SZ
s:it {x}	1BMZX
s:it ⏎	a@Z0E
s:it'll in	:GB<k
s:it's by	cODG?
s:it's in	aMGBD
s:it's on	5Hd?G
s:it's until	9LS>V
s:its and	@LGKe
s:its by	GK:SX
s:its co	GMGLa
s:its on	K=S2S
s:jahresbeitrag #	KaHK=
s:jan #	dKIJ=
s:je is	8F27q
s:john ⏎	:MBIk
s:julie ⏎	LL>Md
s:jury on	LOAKb
s:jury ⏎	GM8aL
s:just #	=KFIe
s:just nudge	IOdD<
s:k ⏎	7Ha9R
s:katz :	ELAHb
s:katz date	INDLa
s:keep the	QJaAC
s:kg r	CMEOa
s:kids free	DKAAa
s:kindly by	JKGa7
s:kindly it	eOJK<
s:kindly payment	aLKEC
s:kindly that	VOaE<
s:kindly this	aMFS3
s:know number	SM=]G
s:kraftfahrtversicherung .	JMEKb
s:krijgt #	;JECf
s:ksh .	IN;@d
s:ksh {x}	cIEL>
s:ksh ⏎	^C37P
s:kundennummer #	=AO?X
s:kyle born	HHCGb
s:können bis	?KX[:
s:kündigung am	<LPHY
s:l #	ILDLc
s:l d	KNCMa
s:la .	8IWYI
s:la :	0K=?s
s:la ante	XK9QJ
s:la de	b=aM5
s:la del	EI0;k
s:la disdetta	=I8;i
s:la el	cK9@C
s:la le	YKZJ@
s:la olmo	@MTFR
s:la patente	JM/Jp
s:la que	>NCHc
s:la se	VI<<Z
s:la sera	6[96]
s:landlord the	NHV@O
s:landlord until	CN?Fd
s:landlord you	AOBNd
s:lane :	CPKLa
s:lane view	HN5Nk
s:lane ⏎	UK=]F
s:las empiezan	EKAAb
s:last #	LbDL<
s:last .	QOaJ?
s:last :	K@T1U
s:last at	EM:Fg
s:last by	ZG;4R
s:last day	E=k9?
s:last debit	@_EKH
s:last for	j6QP5
s:last increase	;LJMe
s:last is	MIaBA
s:last of	T>[-G
s:last payment	BaWO?
s:last receiv	6J?Mm
s:last was	9I5En
s:last with	6K][B
s:last without	cMIL=
s:last work	CL3Cq
s:last year	@M_DJ
s:last you	UN_G<
s:last your	5Da=G
s:last {x}	PGeD<
s:late :	_NF@H
s:late of	cJGJB
s:late {x}	>HD_R
s:later .	DNFFa
s:later the	eNG@=
s:later {x}	=MAU^
s:latest .	5IG@l
s:lawn ⏎	FE>@f
s:lbs y	HMHKa
s:le .	U>R?O
s:le de	XSY2A
s:le el	:K;=i
s:le et	NI>ZL
s:le la	2LB9r
s:le que	aN><E
s:le sera	<G:aP
s:le versement	>LFAh
s:le ⏎	J>QRK
s:lease :	@JHJ^
s:lease be	IM<Nc
s:lease commence	JN9Og
s:lease is	<LaIE
s:lease on	CLfI>
s:lease the	<JQEV
s:lease up	?IYDM
s:lease your	DKfJ9
s:lease {x}	VK2_H
s:lease ⏎	GK7Jk
s:leav account	uB@J+
s:leav bank	eBBX6
s:leav on	-GU8b
s:leav {x}	IMB<h
s:leave :	ALDDi
s:leave by	=Jd??
s:leave in	eL>8F
s:leave on	UGV7L
s:leave remain	EMbDA
s:leave to	HOGKa
s:leave {x}	=M_IG
s:left #	FMcK=
s:left from	XK8^G
s:left it	?NSJT
s:left the	YMaC5
s:left your	GMaF@
s:left ⏎	8F[5U
s:les de	]H95O
s:less #	>NTaL
s:lesson on	QMV>N
s:let have	TG#YJ
s:let know	%Jb_7
s:let office	BOAb@
s:lett know	LOaJC
s:level at	aK?;I
s:levy #	aEFEC
s:liam .	DNHNb
s:lic anx	GN:Mf
s:licence #	=Gf7@
s:licence b	INaK@
s:licence be	EKaG@
s:licence for	aNFOE
s:licence from	NM@Na
s:licence hold	FNaL@
s:licence occupy	ENdJ=
s:licence the	5FSEW
s:licence you	HNfC=
s:licence your	GLdK=
s:liebe ⏎	JFDEb
s:lift ⏎	[H13Z
s:limite paiement	aJDIA
s:line #	4AUCb
s:list ⏎	5H<[d
s:loan #	V?1AV
s:loan c	aZDL6
s:loan on	:JXGU
s:loan paid	=NGMf
s:lodg the	^D4PE
s:look .	DNZ?O
s:look for	LA=4_
s:look it	PF:IY
s:look the	@M=>h
s:look your	8GH9g
s:loopt op	BFaEC
s:lop :	<NIOd
s:lot {x}	CMAMd
s:lot ⏎	UE=7^
s:lovely in	JOJf;
s:ltd #	ABNMd
s:límite pago	[G@@K
s:m #	HLACa
s:m .	FNGDb
s:m m	VZCG@
s:m on	VNb?;
s:m verhoeven	EG@Cb
s:m ⏎	QC-cE
s:madame ⏎	9JOJ_
s:made you	YK>^B
s:made {x}	>L]JO
s:mail a	XLA<R
s:mail later	BNHDb
s:maintenance ⏎	aGHJC
s:make #	<NHGg
s:make by	SMJZ=
s:make payment	gMFD<
s:mandate cineplay	=AUK^
s:manufacturer's on	MNbN?
s:marble cookware	AD9Cg
s:martha example	?JCIb
s:masern röteln	HNEIa
s:maturity ⏎	7M^JN
s:may be	BNDGb
s:may have	cOJE?
s:may in	NM<TU
s:may one	aOONA
s:may the	8LP^K
s:me #	SJ<]H
s:me by	VL=[8
s:me it	IOJa:
s:me sat	HOL?]
s:me {x}	AJA<g
s:medical ⏎	KME?a
s:meet the	HM?Bh
s:member #	@HEGb
s:member the	9NdKI
s:member {x}	FLcX:
s:membership on	VH9<a
s:merci nous	ZJ>[6
s:message ⏎	ENFOa
s:meter #	[IC=S
s:meter bill	LOENa
s:meter ⏎	=LB^K
s:mevrouw wit	JK5Il
s:mid {x}	FN@Gc
s:mile date	IM7Kg
s:mileage #	ENEJa
s:mill ⏎	BL>_H
s:minimum #	UIR?Q
s:minimum $	A:LKa
s:minimum is	HMdN;
s:minimum £	dNKCA
s:minorée €	aMJL@
s:minut the	CMKGc
s:mise circulation	BLAGg
s:miss of	jLMM6
s:mois décembre	CM@Be
s:mon thu	BL=aQ
s:mon ⏎	IIHBb
s:monday .	8NBBk
s:money #	jNIG7
s:money be	9MILg
s:money by	jND?8
s:money in	eOME=
s:money the	jL[</
s:money your	aNH^7
s:money {x}	9K?Di
s:monsieur la	HNBKa
s:month #	UBC@Q
s:month $	<LFDg
s:month :	:@X[F
s:month be	_?<EJ
s:month first	)g=HP
s:month from	dKYG8
s:month go	>L]HJ
s:month of	QcHJ:
s:month over	Aa9MW
s:month policy	LNAOa
s:month so	gN@A?
s:month the	/E]1b
s:month your	8E[HY
s:month {x}	dDmK)
s:month ⏎	[D%4d
s:monthly #	b7=@D
s:monthly $	L=9JY
s:monthly fee	;MDMj
s:monthly parasite	GKEIb
s:monthly pass	AJN>Y
s:moodley dob	JIIGa
s:more a	EOHEb
s:motion reach	ENLd:
s:motor {x}	@IVAY
s:motor ⏎	=IVH_
s:move by	CLO6]
s:moved on	<L;Fl
s:mr .	D6R8^
s:mr by	:NFj7
s:mr mrs	=ILF[
s:mr the	aN;DQ
s:mr your	?IaZ9
s:mr ⏎	:HQ9]
s:mrn #	HM>Fd
s:mrs !	?L@Fc
s:mrs .	^D=<Y
s:mrs by	9LFYV
s:mrs ⏎	5HPB]
s:ms your	@MX^C
s:ms ⏎	RHL@V
s:mump #	GNEHb
s:must arrive	@MTHQ
s:must back	aNPD8
s:must be	iMVD3
s:must by	SGOZ@
s:must canada	=Jd??
s:must done	XN>YD
s:must in	sL>72
s:must left	7Mi5B
s:must lodg	<L]a3
s:must out	>LO6^
s:must paid	dI28E
s:must postmark	aNHH@
s:must receiv	bJ6R?
s:must renew	ENaH=
s:must replac	@McE;
s:must the	6F#fY
s:must this	UK;PN
s:must us	[GWQ5
s:must with	FG8H^
s:must you	-KX6q
s:my by	hLEW.
s:my on	BNFGd
s:n #	JE;@g
s:n .	LO@Kc
s:n date	@N=Mh
s:n ⏎	XA[6D
s:na #	IO@Mf
s:nach :	>JZHN
s:nachzahlung €	U5=@Y
s:name the	FPLb=
s:natural on	FOeF<
s:nct is	DNbG?
s:nd $	>eIHK
s:nd due	@HLGb
s:nd {x}	I@CIZ
s:ne pas	4BB@l
s:nearly .	?NLJ^
s:need #	zF>4(
s:need $	fMGA<
s:need be	8KbRK
s:need by	iNC=<
s:need pay	?J;@h
s:need ⏎	MO?Mc
s:net #	*AEKx
s:net .	jIF9;
s:net ⏎	lA96>
s:new #	YH4BY
s:new .	?LDDg
s:new :	@a0RQ
s:new by	MFa:K
s:new day	ULP[@
s:new for	6^=KT
s:new from	YF8UO
s:new in	6G[4c
s:new is	W]8:U
s:new ny	iGMG9
s:new of	CN?Nf
s:new on	P<29g
s:new start	=H[DL
s:new will	/?7?x
s:new ⏎	AG:;l
s:next #	g@BC@
s:next :	ZH74R
s:next around	EKDLa
s:next come	1F5eK
s:next date	W@T@F
s:next day	bH93K
s:next due	-:iU7
s:next is	?C6Xa
s:next of	>@^UI
s:next on	PJ49a
s:next payment	h86GD
s:next read	6A=:w
s:next to	YL@6Z
s:next will	EI?Kf
s:next {x}	@H<Va
s:next £	W@EKN
s:next ⏎	YN;K^
s:ni #	BJEJe
s:nicht .	OE3aG
s:niet .	kH@97
s:night £	?KEIf
s:no !	>LDWZ
s:no #	EB_6R
s:no .	dD.5W
s:no :	iH7C<
s:no after	=IhC>
s:no be	=KTDQ
s:no cs	HLIJa
s:no debit	aaG=9
s:no fee	:M@@j
s:no fees	FLCKa
s:no for	TL?G_
s:no h	INLEb
s:no in	9NAW^
s:no need	;NDX]
s:no on	GGC8i
s:no to	4L>Xa
s:no up	?MQFZ
s:no will	9EBCl
s:no ⏎	OJ>[W
s:noch zum	AL]=L
s:normal date	?MFMd
s:normally #	DNCMc
s:nos #	GNCCc
s:not !	ANBDb
s:not :	VJaD;
s:not after	/FbBL
s:not bill	DLCDb
s:not deliver	9MKJg
s:not for	_KdA5
s:not in	cOKa3
s:not on	AJ/?q
s:not receiv	aOLI@
s:not renew	BNdK<
s:not so	UNaL@
s:not the	aJRQ>
s:not to	CL0:p
s:not until	JB5Dd
s:not you	9I_R>
s:not ⏎	5?BDo
s:note #	ALIKb
s:note the	XN@IN
s:noth pay	/JD@p
s:noth the	;M^HM
s:notice #	[H9CS
s:notice .	HN=Kh
s:notice :	FK0Ct
s:notice annual	AJ@;i
s:notice for	FNCNc
s:notice the	2II<h
s:notice vacate	CNY@Q
s:notice you	CMW>Y
s:notice your	<HRFU
s:notice {x}	HO>Lc
s:notice ⏎	MH99c
s:nous le	9G7eF
s:nous parvenir	cJFA?
s:now #	jATZ/
s:now $	2Y?J_
s:now .	FLE>d
s:now by	ML=;[
s:now it	GLdA;
s:now noth	DNAMa
s:now on	aL>JL
s:now until	dLS?:
s:now your	BNaKI
s:nr #	2C_BP
s:number #	aBL=I
s:number b	>NDOg
s:number be	DDFFb
s:number date	[E?6L
s:number dc	kNHN5
s:number deposit	>NGOd
s:number {x}	TMa<D
s:nummer rond	=L]=J
s:nur bis	;H]9N
s:nur €	:G5@i
s:nurs ⏎	BLbL?
s:ny #	dGNO>
s:o #	aG3?N
s:o :	UM@KR
s:o box	EL@Ic
s:objection the	>LDf<
s:of #	YGI1S
s:of $	AKHJb
s:of %	OKO<T
s:of .	QQ?IT
s:of :	IBcMG
s:of account	^[?J:
s:of and	FF@XW
s:of are	aJ-8Z
s:of award	^G5JM
s:of back	CNHGa
s:of balance	HNHMa
s:of bank	[?WCC
s:of bill	:NHLf
s:of by	PK9aH
s:of card	EMeL<
s:of charg	AKJNc
s:of company	?LI:j
s:of date	0>^7Q
s:of deposit	_O[G:
s:of due	3KJCm
s:of employment	IO<Kg
s:of euro	bG<?D
s:of expir	7E[BJ
s:of flat	:L_IJ
s:of for	XL>GS
s:of goes	KCaKG
s:of half	@NFLa
s:of holiday	JG@>d
s:of is	cEQ>=
s:of ksh	dLFN=
s:of last	;LJMe
s:of letter	?NbN?
s:of library	_G6:W
s:of month	S]>6N
s:of new	;H;aG
s:of old	INdK?
s:of on	Jae4:
s:of parti	?LDIg
s:of passport	IOW^<
s:of pay	7cCV@
s:of pension	9]DKM
s:of per	dNLL=
s:of period	aK:Ka
s:of premium	@MgL;
s:of rate	CNDNe
s:of receiv	@MJNb
s:of season	<NHI^
s:of security	BMBJd
s:of test	LOHKa
s:of to	HE_@J
s:of until	FL<Eg
s:of was	6?IKr
s:of we	ANgG;
s:of wedd	SJ@FS
s:of will	E@*Yf
s:of you	cOJK=
s:of your	5M=Il
s:of {x}	Y<c6@
s:of £	O=JNV
s:of ⏎	c1]<9
s:off #	?HQ<[
s:off :	8K:Ei
s:off card	N93>d
s:off cheque	V]JN<
s:off electricity	DMFJd
s:off from	AN@Ag
s:off monday	IO=Ah
s:off on	OL^L?
s:off the	^L@@J
s:off you	VI;8a
s:off your	FN?aP
s:off {x}	3J28y
s:off ⏎	9JQOV
s:offer on	KOBMa
s:office later	aO@X8
s:office on	QN_A@
s:office the	OI:?^
s:office to	HN>aH
s:office your	WH;]?
s:office {x}	5K@=l
s:office ⏎	BL>Ge
s:ohne bis	aJDFA
s:old #	JO;Mg
s:old :	8H.@w
s:old is	aL9BP
s:on !	Na3XC
s:on #	7TOUW
s:on :	G?I9a
s:on ;	_C,OK
s:on about	:J?=p
s:on account	J8b9I
s:on after	*FK<r
s:on and	OUV.O
s:on as	GOCKb
s:on back	aKC@G
s:on before	_>FLF
s:on but	dE;3J
s:on by	YH9TJ
s:on card	3:[1f
s:on day	kH<;;
s:on first	b?8X:
s:on for	XI]8C
s:on green	:J=Ai
s:on if	;L?^M
s:on it	8EHYU
s:on just	PM@CT
s:on last	.>OEi
s:on list	<NaBF
s:on new	;aJ<J
s:on next	WY6<M
s:on not	TH=BU
s:on of	]6=?S
s:on on	IaEHC
s:on or	@MDJc
s:on phone	DMJEc
s:on roof	>Ia_7
s:on saver	@LaGC
s:on so	cKY28
s:on statement	ZJ@_<
s:on term	NLY;R
s:on that	eO@F@
s:on the	/BNcQ
s:on two	2GC@l
s:on until	*CH1g
s:on van	SK0]J
s:on way	;]?>Z
s:on we	FM:Ff
s:on window	<LVMT
s:on with	8J_CL
s:on year's	TL3e?
s:on you	QM8aO
s:on your	]KY:A
s:on {x}	6DLW[
s:on £	mCED<
s:one .	9LSEe
s:one :	bK>;J
s:one and	DHAe<
s:one by	pLFR.
s:one from	bL<@F
s:one get	VM>F]
s:one is	aNGHF
s:one on	E?X@R
s:one start	<LaJD
s:one the	8DTaV
s:one to	[MWK?
s:one you	KMcH<
s:one your	;M_@L
s:one ⏎	PK<A_
s:online ⏎	FNGGa
s:only #	+JL;r
s:only a	<LMHd
s:only month	:H?aG
s:only the	_NdA1
s:only up	>LgH@
s:only {x}	=K<@k
s:op #	@L[BU
s:op .	[MDZ?
s:open #	LI8I_
s:open :	<KAaK
s:open at	;MUDX
s:open on	?IWZJ
s:open the	5M3Tf
s:open until	CMB;f
s:open {x}	GI;j>
s:or #	CF6aK
s:or .	:JB[Z
s:or a	eOEI>
s:or after	PM@CT
s:or by	HC]Z3
s:or form	CNJ>b
s:or in	cOGN:
s:or it	dNDH?
s:or the	VK;ML
s:or up	VMb;5
s:or without	@NEYS
s:ord reg	HMJKa
s:order #	>IDHm
s:order :	4aBBH
s:order be	Z<8>W
s:order by	@KEQX
s:order date	BMEMd
s:order noon	CNJFb
s:order set	VN@FR
s:order the	;JEaa
s:order to	FM>Kd
s:order your	AKfH=
s:order {x}	CBB<h
s:original date	BJ>?e
s:other #	aC>AN
s:other .	OM@C_
s:other are	^N[H9
s:other has	:NHDg
s:our #	XA:MQ
s:our .	HFX4T
s:our :	:JAFk
s:our account	hMMM8
s:our and	BOJFb
s:our at	EK8Ch
s:our by	[IaV2
s:our clinic	HOKg:
s:our for	3K;YZ
s:our from	;LHCh
s:our in	FOaMB
s:our of	PMBBc
s:our on	DFM9]
s:our open	GNCKa
s:our says	?O@Hh
s:our to	<Kh=;
s:our will	1I@As
s:our with	AL;Hf
s:our ⏎	CM9_M
s:out #	8ERn3
s:out .	S]Q=H
s:out date	?GoE3
s:out it	CJC6g
s:out on	@IVIR
s:out the	IB?k>
s:out your	a^"AH
s:out {x}	aG<JD
s:out ⏎	;H6Nm
s:outside .	@NaDC
s:outside door	DMX<N
s:outstand #	ZI;8O
s:over #	5IP]P
s:over last	<L[[;
s:over s	:NEAj
s:over the	bMLBB
s:over us	PMC=Y
s:over ⏎	?MF@f
s:overdraft effective	FLCKa
s:overdue :	BNG9f
s:owe #	d@;?F
s:owe service	>JVFN
s:owe £	6KFKi
s:owes #	GK;<b
s:owing #	cGMJ=
s:owner pay	eONJ;
s:oyo resort	DKFGd
s:p #	gIAD>
s:p .	I=CXY
s:p a	IObK?
s:pack #	LM=Nd
s:paga el	gG>?:
s:page #	4DCEo
s:page of	];":R
s:page ⏎	<G:]S
s:paid #	P:/7^
s:paid $	CMNOa
s:paid .	VB:>U
s:paid :	+G]IQ
s:paid after	jN@N7
s:paid by	ZJ.5T
s:paid card	+>3C}
s:paid for	?OKNc
s:paid full	HJbEE
s:paid midnight	dN>L=
s:paid off	_MbD4
s:paid on	_L0MT
s:paid or	gNFE>
s:paid thank	<KHEf
s:paid the	^F*WE
s:paid to	CKfE>
s:paid too	;MH?f
s:paid you	WF1VQ
s:paid your	1BADr
s:paid {x}	DHa8S
s:paid £	eHLF?
s:paid ⏎	a<F5K
s:painter on	COA>f
s:pan #	FMAJb
s:paper the	^N@a9
s:par .	JJ@A^
s:par avant	aMIE?
s:par le	XG?6[
s:paragraph the	EOJa@
s:parent :	CK<?h
s:park #	FIO;_
s:park a	FNBAd
s:park at	>La;I
s:park is	?MU@U
s:park ⏎	?JAGf
s:part labour	:L^CI
s:part the	YK9ZD
s:part ⏎	[9D<J
s:parvenir le	aK?@K
s:pass #	RDX@I
s:pass .	@MMFX
s:pass valid	NOaN>
s:pass £	a7?KG
s:pass ⏎	=GR8Z
s:passport :	aJ[:=
s:passport on	CKO>W
s:past after	dKBJ@
s:patient #	SJA;T
s:patient :	FMEMa
s:patient kavitha	JIIGa
s:patient mr	LNDMa
s:patrick's clos	FMIFa
s:pax ⏎	HMIJa
s:pay #	g2)/L
s:pay $	O@>FZ
s:pay :	=H3Dr
s:pay amount	hJBB;
s:pay before	PL;;X
s:pay bill	aOMI@
s:pay by	iD?8A
s:pay cheque	aOONA
s:pay claimant	iNMI6
s:pay date	fOOO;
s:pay for	[J:ZB
s:pay later	hNKH9
s:pay of	2HGJl
s:pay on	DB<Ab
s:pay or	ZG?@O
s:pay penalty	eNLF;
s:pay sdge	bMHA?
s:pay the	XG>-Q
s:pay to	d@?HB
s:pay until	8MVHa
s:pay your	6a@=a
s:pay {x}	&J:bl
s:pay £	QCD?U
s:pay ⏎	^=8DR
s:payable #	]76SO
s:payable :	MKD?]
s:payable advance	cNJF?
s:payable full	iNJL1
s:payable or	WJ?@O
s:payable the	RI?@S
s:payable you	SH<@V
s:payable your	6DAIj
s:payable {x}	2MFJp
s:payer le	RF5<V
s:payment #	Xk418
s:payment $	P:CGV
s:payment .	i=7L;
s:payment :	6389s
s:payment account	k=KE9
s:payment be	DU45a
s:payment by	qG?B-
s:payment coverage	LOcF>
s:payment date	e3;@B
s:payment due	Ka@>I
s:payment for	?JGMc
s:payment on	,fFIM
s:payment reach	SLJ9W
s:payment the	JA>>_
s:payment to	TC?9V
s:payment you	@@:6f
s:payment your	Sb_J3
s:payment {x}	J84TZ
s:payment ⏎	a768M
s:payout #	2D?Fn
s:penalty {x}	>LC^S
s:penalty £	eODJ=
s:pencill in	GOG@e
s:pennine bank	DG<Cf
s:pension up	IMAMc
s:pension ⏎	IMGKa
s:people .	_N>LE
s:per .	cEcT0
s:per ⏎	UE_=D
s:period :	BL5Mm
s:period charge	EKAMf
s:period lot	>KAKh
s:period on	^KVJ=
s:period the	JI7Ij
s:period to	T>_>C
s:period {x}	ESe>?
s:period ⏎	>H_Y?
s:periodo :	WJ>CP
s:periodo del	DNKEd
s:periodo facturación	AMDGe
s:periodo {x}	WL;FS
s:permit the	@LfE=
s:permit to	JLlJ2
s:permit ⏎	[N:[B
s:personal .	aM>FC
s:pesa show	YLH>P
s:pet ⏎	XB?@V
s:phone is	TOaM;
s:phone on	AFBBg
s:phone the	>N=Pa
s:pick from	?J9@i
s:pick until	<L=f@
s:pick up	OK9=[
s:plac {x}	DNHFb
s:place the	RLbW9
s:place to	QK>b;
s:plan #	LOa.G
s:plan .	FKbHA
s:plan :	H69XT
s:plan by	D?5Ta
s:plan next	e=EL>
s:plan on	UEI>U
s:plan you	FN@]R
s:plan your	JKeH8
s:please $	iKLK6
s:please and	:MZIW
s:please before	UL]<5
s:please by	[F74X
s:please in	TNFc2
s:please it	KC,g'
s:please or	TJC5_
s:please that	aM><I
s:please the	5@@wH
s:please this	aJU:A
s:please us	tE1<A
s:please your	;D^h=
s:please £	XKI>K
s:plot :	HK>]T
s:plot b	EK8Ci
s:pls by	bNJE>
s:plus .	>K8?h
s:plus le	S?LMN
s:pm to	KNk@6
s:pm {x}	5L9]R
s:pm ⏎	<K@YQ
s:po #	NAY>L
s:point #	>H;Al
s:policy #	:FSFU
s:policy $	GKcI>
s:policy .	6KWHT
s:policy :	>Eh@>
s:policy date	=JSDU
s:policy on	:HR@S
s:policy renew	KP?aN
s:policy {x}	YIzJ%
s:policy ⏎	GLCFe
s:pop and	VJ@=[
s:por ante	aMGa5
s:pos #	DNG>i
s:pos ⏎	INMFb
s:post back	<OEg?
s:post by	>NFSW
s:post message	FNENa
s:post you	AKZ9W
s:post ⏎	]L@UB
s:postmark later	fNE@=
s:pour période	CMHMb
s:power attorney	DMdL@
s:power be	SL?Aa
s:premis #	IN>Ne
s:premium #	aC]?A
s:premium date	aNGMC
s:premium due	SN>ET
s:premium £	bEGNB
s:premium ⏎	a;6CK
s:prend le	>DZ>K
s:prepaid #	=EBEh
s:present runs	HNcO>
s:presentation {x}	KONCa
s:president title	ELDKd
s:previou $	?IOPb
s:pric until	FMAHa
s:price #	8HMG]
s:price due	rIB<-
s:price on	:H7Km
s:price one	DN@De
s:price to	JK=E^
s:price until	>GLIY
s:print :	?K@;s
s:prior :	cNON=
s:pro over	]GTK@
s:promis pay	@OIAb
s:promoción del	DMFHc
s:promptly if	aOMI@
s:prélèvement #	aZFJ1
s:próxima :	<EY=S
s:pump ⏎	>L9_R
s:purevax vaccine	HLEBc
s:put in	GNGAa
s:put on	_E0QF
s:put right	cNF@C
s:période {x}	EM;Lj
s:qty ⏎	GMKCc
s:quarter {x}	bN:GL
s:quickborn finanzreport	GLHMa
s:quote until	FL7Hh
s:r #	iY91>
s:r .	bMGDB
s:r paid	@N@Mg
s:r ⏎	WI64V
s:ra bonfanti	GJCDa
s:ra ⏎	FJAAe
s:rabi #	HLEBc
s:rabi :	>J4aF
s:rabi given	CIJ:a
s:ran on	BK:Jf
s:rata il	bLFG?
s:rate #	A?JBa
s:rate are	>L:Ig
s:rate from	AN@Ne
s:rate the	aN]N6
s:rate your	6ImF5
s:rate €	fJCN;
s:rate ⏎	6KQAa
s:rather it	BJ;i9
s:raúl sanz	CL=Fg
s:re invoice	=NNId
s:reach .	bK@DC
s:reach bank	@HICe
s:reach by	YC'PO
s:reach on	5HR<c
s:reach treasurer	EMBBd
s:reach ⏎	SEc8<
s:read #	dLHE@
s:read .	^N^D9
s:read :	EM=Jh
s:read {x}	SL8Ba
s:read ⏎	AG:?l
s:ready collection	_<?7J
s:rebate #	mHGK4
s:recall ⏎	CL=Db
s:receipt #	ALHDf
s:receipt :	BMDIj
s:receiv #	JB?6b
s:receiv thank	CMLJa
s:receiv the	ZL@^6
s:receiv you	dJKM>
s:receiv {x}	GM>Bf
s:receiv ⏎	:FSFW
s:receive #	AFDHc
s:rechnung #	<D5Bn
s:rechnungsbetrag €	dKHJ<
s:rechnungszeitraum {x}	JLBHa
s:recibo #	4KGLk
s:record to	KN?Kb
s:record your	=NMaD
s:record {x}	JO:Lg
s:ref #	:DQD_
s:reference #	lA7A;
s:reference :	AMILd
s:reference ⏎	EK>Ge
s:refill #	>J]DJ
s:refund #	=G;8m
s:refund :	ALCHd
s:refund the	ZL?@N
s:refund {x}	>KG@e
s:refund £	BMIHa
s:reg no	JNGKa
s:register #	8MEaW
s:register your	OO@Jb
s:registration .	PN0Fd
s:registration on	aKNI@
s:registration {x}	bIfJ.
s:reiseversicherung am	?EW@O
s:releas {x}	2L?Eq
s:relevé compte	DHAEc
s:relevé compteur	AGBCa
s:remain #	XGa>-
s:remain .	aK;Z=
s:remain force	INbL?
s:remain until	:KWFS
s:remainder #	QKIa8
s:remedio ⏎	IM@Fe
s:remind that	QMbE;
s:reminder {x}	:MMHe
s:remit #	aMNIA
s:ren {x}	HMgL8
s:renew it	<JUHT
s:renew the	bKZB>
s:renew your	=FaGC
s:renew ⏎	_[<M<
s:renewal policy	LN@Na
s:renshaw {x}	KJFJa
s:rent #	e=5>G
s:rent flat	EOEKb
s:rent for	hKB>@
s:rent not	IB==b
s:rent paid	=MHMe
s:rent the	aG:<H
s:rent you	eMXK5
s:rent {x}	=GJJh
s:rent ⏎	BNKNa
s:rental #	>^>KV
s:replacement should	AMB?c
s:reply by	@OGk4
s:reply this	FOFc=
s:report :	DL@@j
s:request you	aM@BP
s:request ⏎	=F<@i
s:reserv you	GOBIe
s:residence .	LNAOa
s:resident the	AM;Hh
s:resort ⏎	CMAKd
s:rest be	AOJFa
s:restart {x}	cM?AA
s:restmüll {x}	HM>Lf
s:result be	AHECf
s:result the	aOHM@
s:retail #	IM>Mc
s:return #	hJHA:
s:return by	@LCeC
s:return christma	CMDIa
s:return the	SK6OY
s:return this	CNJ>b
s:return to	AH@?g
s:return you	8I@:m
s:return ⏎	BJZ>N
s:ridgefield #	=LeK<
s:ridzuan ⏎	DKFGd
s:right the	PLS9R
s:rijbewij geldig	JJaG:
s:ring by	@OF_I
s:rm ⏎	NE=@]
s:road #	hJBW5
s:road be	BH9Bi
s:road on	PMX=L
s:road ⏎	@LY[A
s:roll #	aNMMC
s:roll .	9IMH^
s:room #	8GV:c
s:room .	?J;Ub
s:room the	ENC@d
s:round on	;MCEh
s:round the	?K@Ef
s:roy date	HMGJa
s:rs #	dR#a:
s:rs .	aJCDC
s:rs due	nNJB2
s:rs is	eLGI;
s:rs ⏎	a?2/M
s:rue ecol	hNJK9
s:runs :	JMjN6
s:runs midnight	WNaO=
s:runs on	Z>j?1
s:runs to	QF@A_
s:runs {x}	bB6QY
s:régler le	YB89R
s:röteln :	GNEHb
s:s #	W52YP
s:s date	CL@Cm
s:s katz	ENAJd
s:s {x}	@LyJ&
s:s ⏎	ILCIe
s:sa #	@LJJb
s:said .	fJMC8
s:sale :	CK?Jd
s:sale the	@LALc
s:sale {x}	<L;@l
s:sat #	7I?6t
s:save #	?KDIf
s:save %	;K9@g
s:saving ⏎	?L<Gi
s:saw on	EL>Hd
s:say by	6J:fT
s:say the	XJ9BX
s:says on	YDK@L
s:scaffold up	BN@Kc
s:schedul date	OB=WR
s:school at	BMF=i
s:school ⏎	4DRCe
s:se ante	5ICBk
s:se el	5BL;a
s:se en	PW;CP
s:se le	@CY?Q
s:season on	;MCDg
s:season £	<OMNf
s:seat a	KJ:XT
s:seat ⏎	<LZBY
s:second #	nIFD4
s:second $	HML_<
s:second due	>ML<f
s:second of	PG?CV
s:second on	eFBB@
s:second payment	gIMK:
s:second £	eFNN=
s:second ⏎	eCX;:
s:secondary ⏎	HMBEf
s:section d	HL>Lb
s:section detail	LOcF>
s:see by	aIA>G
s:see important	LOcF>
s:see on	RE3:Y
s:sehr frau	5CP=]
s:semesterbeitrag #	YE>IL
s:send #	_ID1V
s:send a	=N>j6
s:send back	6L_FN
s:send before	RK:9^
s:send by	cG3JF
s:send on	BMHHc
s:send photo	?OAe<
s:send to	SE9I]
s:send your	QKQa5
s:send £	^HJ@J
s:sent on	GNGHa
s:sent the	aMDEG
s:sent your	9H@?j
s:sera .	CJ>]K
s:sera au	=LCLc
s:sera le	;a9<V
s:sera sur	2f8UE
s:serial #	?GYEN
s:seront le	>LIGc
s:server #	ALJNc
s:service .	EN?aD
s:service :	3D],Y
s:service be	[K2La
s:service bill	>L@Ie
s:service date	HO3Kn
s:service next	TLB_@
s:service s	5H]DI
s:service will	;K@Lg
s:service {x}	8J_=K
s:service ⏎	-Ag2O
s:session {x}	BMI<j
s:set on	M<DAa
s:settl the	hMDA8
s:sex ⏎	HK@Fc
s:sg #	MP@Ob
s:shall credit	<EGHh
s:shall for	aJ;FQ
s:shall in	ZOYL>
s:shall on	6BaBJ
s:shall the	aD[A>
s:shall your	e;;EB
s:share #	hHFH<
s:share the	HH==^
s:sheet of	5IGHm
s:sheet the	UN=WO
s:should by	WF24X
s:should come	7NIHj
s:should finish	CN@Fc
s:should here	_L=JC
s:should in	UKB1Y
s:should it	2J?@o
s:should the	5ND_U
s:should to	?N>dS
s:should with	KK9SX
s:should you	8L=<k
s:show #	9L9^X
s:show the	aLJAH
s:show your	;KEHi
s:shut #	^M@;H
s:shut {x}	FNECe
s:si ante	GKJa<
s:si hasta	aJEIB
s:si payez	fAFB>
s:sich bis	<MGaC
s:sie #	>H;9j
s:sie .	DK:>i
s:sie am	VD>UJ
s:sie betrag	bHFBD
s:sie bis	<JWLY
s:sie bitte	[L?V;
s:sie das	WG@ON
s:sie nicht	<L[BT
s:sie zum	DJ9g@
s:sie €	aF=BI
s:sig teresa	GJCDa
s:sign and	:K;WZ
s:sign before	<NAVY
s:sign by	5J7Fo
s:sign send	FOJa?
s:sign the	7I9:o
s:sign {x}	VL;BV
s:signature du	EFeB:
s:since .	CKh[1
s:since and	>MS]I
s:since ⏎	:GP;a
s:small check	BKLNb
s:so #	aDAAH
s:so .	XIR=J
s:so can	;LHBe
s:so come	9M[BW
s:so do	dM_=0
s:so i	_NB[6
s:so is	JK><d
s:so it	gMDQ6
s:so need	ZHa;3
s:so to	^ND:O
s:so we	^K<S>
s:so will	=LcGD
s:so you	bKRIB
s:so your	aNHAH
s:soit plus	cOAAA
s:sold not	GMD@g
s:sold your	>MVHV
s:solde au	?JEHc
s:sorry the	CLFLc
s:sort by	jMG>:
s:souscrit {x}	;LT<S
s:specimen :	?EECf
s:spend #	;J@Ej
s:spend before	=Ia<Q
s:spring £	aAEFB
s:spätesten {x}	8HBZ[
s:sr %	DL:Ih
s:st $	EfLL3
s:st due	gNNL9
s:st hospital	ELE?g
s:st notic	HLLDb
s:st scout	JMGFa
s:staat .	7GGIh
s:stall the	>LEHa
s:stamp your	>FZ@L
s:stand ⏎	<M<Em
s:start #	ENP>S
s:start .	ZI;Fb
s:start and	COdM<
s:start on	SB5_L
s:start your	@K8Ji
s:start {x}	7JWBP
s:start ⏎	=D]>L
s:state of	MMJFa
s:state statu	KM?Nb
s:statement :	IK2Fn
s:statement account	5K@Hp
s:statement be	?JGKg
s:statement for	@LAIf
s:statement from	MN?Nc
s:statement the	@NFaI
s:statement this	INDMa
s:statement to	HL@Eb
s:statement your	CM8Ij
s:statement {x}	NH4Hj
s:statu #	BK;Mh
s:statu active	FKeK;
s:statu approv	=GEEf
s:statu ⏎	BG8;j
s:stay h	DOFNb
s:stay until	6K4@p
s:stay {x}	bI>FB
s:still .	aNAEF
s:still after	[L>EL
s:still claim	?MMVM
s:still come	aNKMB
s:still on	cJCF@
s:still the	YN@^8
s:stop at	?NWGQ
s:stop on	CKcE?
s:stop the	=J^IJ
s:stop ⏎	JNAIa
s:straight the	8LFEg
s:street #	HO@Ke
s:street on	?K=_L
s:street {x}	HN?>i
s:student :	HK<Kd
s:student is	IKP6W
s:student ⏎	HMeM;
s:su de	ADg<B
s:su el	ST4AQ
s:submission open	FM@aG
s:subs £	eMIJ<
s:subscription on	BJeJ<
s:such .	@I:Bh
s:sum #	OC@EX
s:sum be	cOLC>
s:summon appear	ANFGd
s:sunday thursday	DOFCa
s:supplement #	CNKNa
s:supply be	IN;Ch
s:sur compte	HX9SL
s:svp of	HNFMa
s:svwz #	ELFKb
s:switch on	=HSJT
s:t d	aMaL9
s:t ⏎	;I[GU
s:table #	EMFd>
s:take #	>n:L:
s:take from	[3GMQ
s:take on	W:99a
s:take to	aK;P=
s:take up	?NBSa
s:taken of	]aBD:
s:taken on	<_>NU
s:taken the	LF@Da
s:taken your	RX9PK
s:tan ling	CC@Bc
s:tan ⏎	=KDGb
s:tard {x}	DNG>e
s:tax #	a>6=N
s:tax %	;MGMi
s:tax :	?GU>Y
s:tax ended	>MDKd
s:tax ending	AK6Mi
s:tax file	CNJ>b
s:tax for	?K4=q
s:tax on	ZNaN9
s:tax rd	aMBJC
s:tax the	XLO<L
s:tax to	4JaEG
s:tax your	6MFCg
s:tax ⏎	IAO7a
s:tb #	@LHMe
s:te vóór	]E@<K
s:tel #	CLAJg
s:tell by	+GYi%
s:tell of	HOBaA
s:tell what	FO@dA
s:ten days	6M;Ph
s:tenancy #	]L_H6
s:tenancy date	@K]IH
s:tenancy on	HM:Jh
s:tenancy the	;KeF>
s:tenancy ⏎	@K;Gj
s:teresa nata	GJCDa
s:term #	r=NJ1
s:term :	5KG?c
s:term from	;MbKB
s:term on	;MbCI
s:term to	RLZ?I
s:term {x}	&FO3q
s:term ⏎	WHU7N
s:termination employee	HL>Lb
s:terug ⏎	>JCDd
s:test on	EK=@h
s:test ⏎	@KKVT
s:th .	YMH^:
s:th each	4cFHG
s:than #	L_IH@
s:than .	VL;KS
s:than on	IM>a@
s:than paid	cFKH?
s:thank !	@GE=h
s:thank .	PJ8RT
s:thank for	DD7=j
s:thank mr	<MKNd
s:thank the	HMaKD
s:thank your	=LEaR
s:thank £	gFLO:
s:thank ⏎	EJ;9b
s:that #	bE?:H
s:that .	UMaR>
s:that agreement	MOaOA
s:that be	<N:Hj
s:that by	WH'b<
s:that can	5MO.e
s:that due	RM=;Y
s:that have	QMQa=
s:that hold	SLR5V
s:that is	YMcI6
s:that on	@NT_I
s:that passport	JNoD1
s:that the	7JZ]D
s:that third	cNFI<
s:that to	ALO9a
s:that until	ZO[C<
s:that us	dM<>C
s:that work	KNBaG
s:that you	;NdGE
s:that your	9JFHi
s:that {x}	dNF=A
s:the !	@F7XW
s:the #	L0R?[
s:the $	g;6;A
s:the .	W2BDW
s:the :	[:KKH
s:the ;	ZMW;F
s:the ?	WK@AX
s:the a	bMH]4
s:the about	8K5^Y
s:the account	rF5Z-
s:the after	_aXI-
s:the aid	@M^JH
s:the and	F@UaE
s:the are	HD2,h
s:the asking	3NFCl
s:the at	lEB&D
s:the back	EDm7D
s:the bank	aE>=G
s:the before	nB'U:
s:the begin	]M]I=
s:the being	RA[=H
s:the below	QL7O[
s:the board	]MEZ;
s:the bond	?MOYP
s:the book	jJ7<?
s:the box	a>R>L
s:the by	X=Cd;
s:the call	^LGZ>
s:the car	EOXa?
s:the card	5Cr99
s:the centre	8I97o
s:the certificate	AJdDA
s:the claim	aMIP>
s:the clas	KN>Aa
s:the clear	XNE@S
s:the clos	lGKW-
s:the come	ZH]8?
s:the committee	ENKHa
s:the company	aM8DU
s:the contract	OJB4b
s:the cost	iMG=;
s:the coupon	]M?HQ
s:the course	8J9_S
s:the court	ZI<8O
s:the cut	CL8Jh
s:the date	>J4Jl
s:the dated	QI3C[
s:the day	XDbM8
s:the days	cJ07R
s:the debit	6[FCV
s:the deposit	JJD?a
s:the desk	WL=ZA
s:the driver's	UM><Z
s:the due	7G9*s
s:the ended	@K@Ic
s:the ending	WWZ<A
s:the ends	]L_E;
s:the family	GKcEA
s:the fee	eA.7G
s:the fees	>MaIQ
s:the figure	W^IF@
s:the finish	:KkH7
s:the fixed	?LYGN
s:the flat	7L:Dl
s:the follow	aNJGB
s:the for	S9DKW
s:the form	6MCk:
s:the from	8EOT_
s:the front	CNKFb
s:the fund	^JA>L
s:the gate	<IBFg
s:the gave	NHK?V
s:the gets	aG9:N
s:the give	^H9:O
s:the go	JF?4d
s:the goes	VMJ>Q
s:the grant	@NZFO
s:the group	ILD>a
s:the half	lMJ@6
s:the has	G@9"t
s:the hold	NM@Ba
s:the holiday	ME@Ba
s:the home	JN?Db
s:the house	ZI6LR
s:the i	7M?Ek
s:the if	3MGKd
s:the in	@CSRP
s:the insurance	GKtJ+
s:the interest	8HfJ?
s:the is	Q7BA[
s:the isn't	kNDC4
s:the know	<L;cR
s:the last	>JDGa
s:the law	?L0Jp
s:the lease	8aR<G
s:the leav	OG>EY
s:the lesson	UFY:G
s:the letter	dKII>
s:the library	BNa[?
s:the licence	<JX:S
s:the list	5IEYX
s:the loan	cH^N5
s:the man	aHB?J
s:the market	9LPH[
s:the match	7IJ>l
s:the matur	>Nda:
s:the meet	^JE<H
s:the money	aG?DI
s:the month	9IaEM
s:the must	7B5:q
s:the night	BOCJc
s:the not	UK:3V
s:the notice	@OEHa
s:the number	AMa@K
s:the of	WKS9M
s:the off	DMHHa
s:the office	hE@f*
s:the officer	CMQf5
s:the one	QBP:T
s:the open	8H;4s
s:the or	jMU79
s:the orchard	;KGBh
s:the out	]L4SJ
s:the pack	YNQ;O
s:the park	IL;>e
s:the part	:H3=n
s:the payment	IWW5N
s:the period	VA=A_
s:the person	<IG?d
s:the plan	<Jh?<
s:the plann	DDKJd
s:the please	SLJ@W
s:the pot	ULG?T
s:the premis	LNAOa
s:the price	P]a88
s:the r	aL@=L
s:the rate	NEaGD
s:the rent	dF2FE
s:the report	-M]^K
s:the road	CC>aC
s:the roof	RK9?d
s:the rota	@OJd>
s:the run	8FCaN
s:the runs	)CH;c
s:the said	eJDE;
s:the says	WK[<C
s:the season	YO;Ca
s:the service	]MWY6
s:the shall	DB<Ce
s:the shop	bM@DC
s:the should	1KJSa
s:the shown	=ALNd
s:the shut	RGU<K
s:the side	7L=Ak
s:the since	ENEIa
s:the sits	<JB8j
s:the slip	YG?d5
s:the st	aKEIB
s:the start	VJC-[
s:the station	@J8?i
s:the stop	6Ge<D
s:the sum	XE:=V
s:the tax	eI6GA
s:the team	TI?XH
s:the term	DBI5a
s:the th	W]56H
s:the that	EB1Rg
s:the the	b606L
s:the three	ZN<FS
s:the ticket	?Lj=8
s:the till	jME>9
s:the to	X?RHH
s:the trip	JPBKa
s:the two	aK_I6
s:the under	FNbJ@
s:the until	7?UXN
s:the want	HJW7Y
s:the was	"FRS^
s:the water	;I>Bj
s:the we	gGE?A
s:the week	8LeIA
s:the which	cMF?A
s:the will	9)2<|
s:the with	T@+eC
s:the within	AMHaE
s:the would	MKG;Z
s:the year	VDZ<F
s:the you	M@S/U
s:the £	Ya96A
s:the €	bLFFB
s:the ⏎	Y7ALS
s:their #	PML?U
s:their to	SK:T]
s:them on	@NEFa
s:them the	[NGX@
s:then #	]6GKO
s:then it	HNCEa
s:there be	?JA?j
s:there noth	;MKJe
s:therefore on	^KYF;
s:they on	FKbF@
s:they'll on	;J4l7
s:third the	aOIAC
s:this #	@JPG[
s:this $	P:DG[
s:this .	bB%aJ
s:this :	LBM8Z
s:this ?	=KXTD
s:this agreement	ILBId
s:this are	CMAJd
s:this back	eNE:K
s:this be	NaT?F
s:this cover	9M2Js
s:this direct	BdMG9
s:this is	GAZ2W
s:this not	DJ<R_
s:this shall	4F_?M
s:this since	ELAId
s:this so	HKP?Y
s:this taken	bMEDB
s:this the	ZEV=C
s:this to	FIFFb
s:this until	SDQ6P
s:this what	7bJKI
s:this you	UK=WH
s:this your	HY;EU
s:this ⏎	aF=D[
s:three .	VEQ6P
s:three :	GF<Ca
s:three and	MH^?H
s:three for	:NBFj
s:three of	VLG@O
s:through .	GMY?M
s:through {x}	eL?E>
s:ticket #	=LVCa
s:ticket .	:L?Il
s:ticket :	aI;>L
s:ticket be	@K?aF
s:ticket the	NHV<S
s:ticket to	<KMc=
s:tiene hasta	;KZCM
s:till med	:EQ:Y
s:time compliance	[H:@X
s:time lifetime	=I^?M
s:time pay	lMDN5
s:time sunday	?NLKd
s:time to	bLIL8
s:time ⏎	DKD<h
s:title :	GMGLa
s:title date	GMGLa
s:title svp	HNFMa
s:title ⏎	KNBJa
s:to !	ND]?K
s:to $	8UJAc
s:to %	@L5Gp
s:to .	X<A[H
s:to :	P0<"a
s:to a	C=?nB
s:to account	&Z5Ao
s:to again	<MAaJ
s:to all	;L=@h
s:to am	?K=?m
s:to any	9NZ@a
s:to anyth	IM?C]
s:to as	=NEbE
s:to away	:NMJ_
s:to back	bM<QA
s:to bank	@6;Td
s:to before	JG0O[
s:to bill	a=IDD
s:to by	L@;US
s:to card	DJ?5h
s:to clear	kNGC4
s:to close	=IR=T
s:to court	EN;k3
s:to debit	>^Ga9
s:to door	DLGBc
s:to effect	DLdAB
s:to end	,Ea9L
s:to ends	CL<bJ
s:to for	C^TY@
s:to form	TMC<Q
s:to from	NE1Qa
s:to given	aK?]0
s:to hand	LI@bF
s:to here	bOHDA
s:to in	aE=JI
s:to is	>MaEJ
s:to issu	EO:Lj
s:to it	j>"7T
s:to last	DLBKa
s:to lodg	YK<SB
s:to member	6N^GV
s:to mrs	bJGMA
s:to natural	FOeF<
s:to off	9LZ=Z
s:to office	=OHe>
s:to on	G?CBd
s:to our	-H^XJ
s:to out	3Fa9N
s:to paid	cB=5G
s:to pm	>Nb];
s:to public	>N=Bi
s:to renew	CMgI9
s:to rent	mH@D4
s:to return	8KF]W
s:to road	aN:>S
s:to saving	<]FMP
s:to settl	wJ94,
s:to shop	cMX=8
s:to should	ONba/
s:to sign	fK?=?
s:to so	6NbQE
s:to start	:ME@h
s:to submitt	:L9k9
s:to summon	FOFc=
s:to that	KJM7^
s:to the	I8LF]
s:to their	gKE>=
s:to them	7LRb@
s:to this	iF93E
s:to to	jLZ[-
s:to under	HMaKD
s:to until	"Caj8
s:to up	&;V]L
s:to us	YG9PN
s:to visa	TX>IK
s:to who	@OBWU
s:to with	aIMJ?
s:to within	NMF;Z
s:to you	"G;R~
s:to your	e1G4N
s:to {x}	0HZFY
s:to £	W21.X
s:to ⏎	<X=_O
s:told on	KOEGa
s:told pay	SMJ?R
s:toll #	:MMOf
s:toll :	Ea5aE
s:top of	7cAMF
s:top on	D=@Ke
s:top up	jG<E;
s:topical contr	GKEIb
s:tot met	L?UWD
s:total #	Qa<.M
s:total .	eKGC?
s:total :	E4D>d
s:total due	gVC=:
s:total pay	aINLC
s:total £	:fI=R
s:total €	bABJB
s:total ⏎	bIHEB
s:totale €	TC2EV
s:toward due	8ME=i
s:town by	eMHGD
s:tramitado baja	AL9Fg
s:tran #	:E8?l
s:transaction {x}	7L<=l
s:transaction ⏎	HOEOb
s:travel ⏎	@GS[C
s:trial on	a?PDJ
s:triddel fake	cNJC?
s:trip :	9JcFD
s:trip the	iHD<K
s:troi ⏎	9HBCg
s:try card	j?>G6
s:turn a	aMOI<
s:turn by	;NC<e
s:turn on	GN=Lf
s:turn so	YNaI7
s:twelve month	@K[LJ
s:two #	KI8Ja
s:two $	TI_K?
s:two .	@Fp<=
s:two :	eJMN;
s:two and	2JRSY
s:two be	aK?;O
s:two before	Oc8B7
s:two for	3I;aT
s:two from	GOBGe
s:two of	WJ<JX
s:type .	?I?5o
s:type ⏎	HKaEB
s:u .	HOMHa
s:u de	[IL9I
s:u het	QL:?^
s:u niet	@I?VV
s:u op	a?18P
s:ueber vom	GMGKa
s:uhr .	6G=?l
s:uhr ⏎	?NFaJ
s:uiterste :	_J?^8
s:um bis	eIB9E
s:um uhr	>HBEd
s:un .	<HR5a
s:un de	;L^EH
s:und :	CLHJa
s:und ⏎	>J9Bi
s:under #	<IHIa
s:under s	WF8CW
s:unihakka sdn	IJGGa
s:unit #	ZF<DR
s:unit ⏎	6aV:E
s:unles #	mM;H9
s:unles is	kN:I8
s:unles tell	:Lh;D
s:uns .	BL2=n
s:until .	-aEK^
s:until :	<NiG9
s:until pm	:N;Ak
s:up #	I^I3Q
s:up $	G:@Of
s:up .	KKD:]
s:up date	]N]A9
s:up due	8E9l7
s:up friday	:MLC]
s:up level	bMHA?
s:up midnight	]OZL9
s:up on	BKCJb
s:up the	eDS1D
s:up you	[I?EI
s:up your	YLbI;
s:up {x}	:@#1~
s:up £	1AEaX
s:up ⏎	]IZ:D
s:upi ⏎	ALcG?
s:ursina geb	ILEHa
s:us #	a9J[>
s:us any	GOAb@
s:us by	PMZK8
s:us in	INg:=
s:us later	RO?ZG
s:us look	ANFc?
s:us on	@ID@b
s:us or	SN]B:
s:us that	?K:Fi
s:us the	gIO3@
s:us this	lMC:;
s:us you	FN5fI
s:us your	SK8Pa
s:us {x}	6GV2d
s:us £	aHIK?
s:us ⏎	UG9<Z
s:usd #	CLKNc
s:use #	ANAaA
s:use before	?JZ=P
s:use by	6Il5F
s:use days	HM@Ma
s:use the	@NgZ3
s:used #	EK<Hc
s:used accident	GF<Eb
s:used the	:FOJ[
s:used to	?NL?^
s:usual new	DIHAa
s:uw is	@D[<O
s:uw op	=E3:k
s:uw van	8I9:n
s:uw verloopt	BGdB<
s:v #	?K2?o
s:v ⏎	KM=Mc
s:vaccination ⏎	BD<ZT
s:vaccine year	HLEBc
s:val ⏎	GNIFb
s:valid #	<KVKT
s:valid :	8D^7H
s:valid to	>KX;Q
s:valid until	LN:Lf
s:valid {x}	>Fd7E
s:validity your	ENdF=
s:value #	6G_c:
s:value $	DIJNa
s:van #	<7C-k
s:van .	<K5[W
s:van tot	FMZ?J
s:van ⏎	ZJ7aN
s:vat #	XS:FX
s:vehicle #	6GX?Y
s:vehicle for	@LZJJ
s:veos ridzuan	DKFGd
s:versement #	hJKM8
s:verwarnungsgeld #	SM@GR
s:vic issue	CNFOc
s:view ⏎	KNKEa
s:vigor el	>MWGO
s:virement le	@GGJa
s:visa #	;IVHW
s:visa a	GKFIa
s:visa you	LOaM=
s:vom bis	@ISBV
s:vom ist	LO>Nd
s:von eur	O<>C[
s:von euro	U^@AC
s:von €	O457a
s:vote the	>MEYR
s:vote your	EKDAa
s:votre :	aL@a6
s:votre a	;D9=h
s:votre avant	ZJFa8
s:votre de	KVW5J
s:votre du	<F>Fi
s:votre est	BD9@e
s:votre le	IX:4S
s:votre santé	FM8Kh
s:voucher #	@JEId
s:voucher ⏎	aLVF:
s:vous #	5JCGl
s:vous avant	aM:@V
s:vous de	iIN42
s:vous jusqu'au	[C7^0
s:vous le	=Na<K
s:vous versé	GNDDa
s:válida el	<HEBa
s:wage #	:IQOc
s:wage be	@LJMc
s:want #	gJ?>@
s:want by	_OKW@
s:want money	RK@BU
s:ward #	CNDNe
s:ward {x}	FLCKb
s:was #	6IJ@h
s:was and	KOdL?
s:was before	JN;Ke
s:was by	=F2Kl
s:was for	1KeGL
s:was from	?MSKU
s:was in	=L:Hj
s:was on	PDK=^
s:was out	FN<Kh
s:was to	T>1<b
s:was under	HNDNa
s:was with	BMBLg
s:was {x}	PL@@a
s:was ⏎	:IA@h
s:washington next	=LeK<
s:water :	QI@J^
s:water be	DJ;Lh
s:water ⏎	aH@DF
s:we !	KO@Ci
s:we #	a>T<G
s:we .	[K_Y2
s:we a	@NI_I
s:we about	CK>;g
s:we after	cIQ@I
s:we ask	bI^92
s:we asked	:OJKc
s:we at	UK==Y
s:we book	9KA>j
s:we by	La?CP
s:we debit	iXFK0
s:we for	hCH.A
s:we hold	aJ5WG
s:we in	MH4UZ
s:we keep	dL^F4
s:we look	cMJFA
s:we need	GO_Y9
s:we off	QJC<Z
s:we on	RG3J[
s:we only	=Oe]6
s:we pay	6HHKl
s:we put	.H@Br
s:we receive	cOIEA
s:we send	7IFHj
s:we take	^SA@C
s:we that	HKR?W
s:we the	_>6DI
s:we them	:NaAQ
s:we to	H>-Ig
s:we you	+?a4i
s:we your	U9)Kc
s:we £	M>@B[
s:we ⏎	S>e38
s:we'd grateful	dMJE?
s:we'd to	=L[/c
s:we'll again	QBG7[
s:we'll it	F,PVT
s:we'll on	V;Pd;
s:we'll the	RW6.R
s:we'll them	9H:=k
s:we'll this	2fEAO
s:we'll to	aC=4c
s:we'll you	/I6Hx
s:we'll your	Wd/1E
s:we'll £	*lCLS
s:we're .	;NFDf
s:we're for	FNIIa
s:we're from	AMILc
s:we're on	RLC;X
s:we're our	8LaJP
s:we're to	_KE]:
s:we're your	@KD>e
s:we've on	BMJHc
s:we've the	JK>NX
s:we've you	9MYKS
s:we've your	:B*Fs
s:wedd is	bOE?E
s:wednesday ⏎	:Na;Q
s:week .	ZCAa<
s:week in	aNGGD
s:week is	HMA;c
s:week on	ca_['
s:week the	EIdEJ
s:week to	VM=G_
s:week which	XL?a<
s:week you	MF18b
s:week {x}	<JY5]
s:week ⏎	THA?U
s:weekend {x}	CNCBb
s:weekly from	JMFHb
s:weight #	HMHKa
s:went on	@E=Hi
s:were for	YO;FU
s:were on	KG>Ca
s:were to	DNELa
s:were until	_N@BJ
s:what owe	iL@>9
s:what paid	4LI;m
s:wheeler xx	9MFJh
s:when fetch	aKJIA
s:when file	UMC<P
s:when spend	ENCNa
s:which #	6FjF:
s:which be	aa5;K
s:which due	<MN@b
s:which it	aNJJC
s:which on	aH2ZI
s:which to	hL4@I
s:which you	XN[?C
s:who by	9LDBj
s:who on	FNEGb
s:who up	AMDBa
s:whole paid	XN:MZ
s:wij het	XG>@R
s:wij u	jI>Y0
s:will #	@FBHj
s:will a	<KBHj
s:will added	XB<CV
s:will asked	]@>_9
s:will at	;E[9Z
s:will automatically	GbCM@
s:will back	=JF>f
s:will be	N5D<a
s:will bill	n>EN3
s:will by	3X>Bg
s:will cancell	=MhJ<
s:will charg	"tF=8
s:will claim	?ZDDO
s:will clos	9GWGT
s:will collect	;aF@N
s:will credit	8>ALp
s:will debit	jG1AI
s:will deduct	3_ENW
s:will done	<JWCV
s:will draft	@MKNb
s:will drawn	d@AK@
s:will for	O>^:G
s:will from	]_:E<
s:will hand	5IBIo
s:will held	<IF]M
s:will in	@=R6b
s:will includ	6@BLp
s:will into	GCKNa
s:will it	Q=..h
s:will longer	:GeA@
s:will made	5JHHm
s:will mail	=I<aP
s:will off	a;E>L
s:will open	YH^?A
s:will out	DXF9a
s:will outside	GOJHa
s:will paid	:>8Gq
s:will post	>L>Cj
s:will present	Y?@LT
s:will produc	CLHNb
s:will put	d<9?D
s:will ready	@D<aN
s:will releas	>J?Dj
s:will return	<LGDg
s:will sent	QE?Ca
s:will shut	8I5Cr
s:will taken	a_5B=
s:will the	ITW1R
s:will this	DTG@Y
s:will to	C=lX4
s:will with	?H]FN
s:will you	7Aa1a
s:will your	OaL1L
s:will £	N[=GJ
s:wind on	;FZAN
s:winifr ⏎	HMILa
s:winter at	EN=Je
s:winter payment	3KFEm
s:winter {x}	BL8Jm
s:wir #	cEBAB
s:wir ihre	]J2?[
s:wir sie	aLHGD
s:wir um	OF:^;
s:wird am	>HDT^
s:wird bis	9GAFh
s:wit uw	DAJ@]
s:with #	N;]TD
s:with .	aH<_A
s:with :	aL5BO
s:with before	[L4YJ
s:with by	a?P>H
s:with card	JGN7Y
s:with due	9NKGh
s:with employer	LNBMa
s:with for	IJV9X
s:with from	4DTAY
s:with is	;LRGX
s:with on	aCf27
s:with one	;_]L>
s:with salary	9BFJg
s:with this	8^=IN
s:with until	?L@1h
s:with wage	/C=7r
s:with will	<Ig^5
s:with ⏎	BK9dD
s:withdrawal #	=LJ@f
s:withdrawn you	6NIIj
s:within days	YA'[J
s:within week	CL@3g
s:within work	6KC=k
s:without .	NM=Cc
s:without until	RL9[T
s:without up	MNSa4
s:wohnung #	>JQKV
s:won't on	FNAJb
s:won't you	@M[@N
s:work #	OI=<a
s:work .	aG7TG
s:work :	=Jg=@
s:work issu	LM?Cc
s:work of	@EbLG
s:work on	LO?Nb
s:work the	<LIC^
s:work your	DK7Hm
s:work {x}	<H;]Y
s:world day	:I<XU
s:worth #	9KaLF
s:would be	^NC@M
s:would been	9NLGg
s:would grateful	aOLFB
s:would let	HOFa?
s:would to	aMJAD
s:writ {x}	AL;>j
s:write the	DOEc=
s:write us	=O_Y;
s:wrong us	CNEd=
s:wurde .	9MD=g
s:x #	]XVC<
s:x canterbury	9JNOg
s:x issu	MOeK<
s:x of	GLADb
s:y #	?KHGg
s:y done	HMHKa
s:yard ⏎	HMFKa
s:year .	=GiX2
s:year and	HNbN>
s:year for	UJQa:
s:year it	>MfG<
s:year on	QFW;K
s:year rate	IOANa
s:year the	4aaEA
s:year those	PN^J=
s:year to	>IZVG
s:year up	=MgJ;
s:year we	8JaHP
s:year you	BNhF=
s:year your	<GaDK
s:year {x}	eH@BF
s:year ⏎	E<VVK
s:year's £	INaOB
s:york #	iGMG9
s:you !	YI;=P
s:you #	"9[&}
s:you $	A?93n
s:you .	YB_,D
s:you :	ZGQQ@
s:you ;	4KO<g
s:you a	#CPHh
s:you after	BIH=^
s:you and	NL@Ea
s:you another	=L=Aj
s:you as	<NfL@
s:you ask	:NGdJ
s:you at	/JO>m
s:you be	,DhSB
s:you been	XLM?N
s:you before	<F,Pg
s:you book	>O[FQ
s:you by	NE)NU
s:you canada	WK^@A
s:you cancel	=IQ[7
s:you change	BN<h8
s:you come	3KF^V
s:you cover	@a^H>
s:you do	9K5iN
s:you drive	>OOBX
s:you for	L@QJQ
s:you fri	OIC^?
s:you full	=L_8S
s:you get	IJ25m
s:you given	aO@NG
s:you had	HN@=e
s:you have	=CT"i
s:you her	]J=[@
s:you home	<N6aQ
s:you in	YFn02
s:you is	4LrY+
s:you it	xAWE"
s:you it's	LOa];
s:you keep	>ML<[
s:you later	3MU=d
s:you leave	FNO?a
s:you look	9NFLd
s:you make	aM6^?
s:you me	aGK6K
s:you month	IKS@U
s:you no	8Ka=[
s:you not	,BORe
s:you noth	0LMEm
s:you on	X;:RS
s:you one	bM@CD
s:you our	aM=@F
s:you out	=Le?D
s:you owe	eNEG9
s:you paid	MF7>a
s:you pay	iC0/E
s:you requir	ULb?>
s:you return	gOKB:
s:you see	-ABFt
s:you send	7JX0e
s:you settl	:MJDe
s:you sign	AO_S;
s:you spend	>MSg5
s:you stay	:NcEF
s:you still	HM57f
s:you stop	dKT96
s:you tell	CN^O=
s:you that	XOaL@
s:you the	l;JP:
s:you to	UAeT1
s:you tuesday	DOGHb
s:you two	4IY=a
s:you under	CNAIb
s:you until	^aL-=
s:you up	WG7G^
s:you us	LCT@Z
s:you use	@KU@V
s:you we	;L]WH
s:you will	:]aB;
s:you with	0E^FU
s:you you	2KVWU
s:you you'd	eJDI;
s:you your	ZAH=S
s:you {x}	:EY?^
s:you £	7==8n
s:you €	>OIMd
s:you ⏎	[D/QK
s:you'll #	5L@@m
s:you'll be	AMZ@L
s:you'll it	8MQEe
s:you'll paid	8GCKj
s:you'll the	0JVBi
s:you'll to	hNTD1
s:you'll your	:K5;j
s:you're !	JNY^;
s:you're .	OE7GZ
s:you're by	IMHa@
s:you're on	>MI;c
s:you're the	VK=aB
s:you're to	%GO_T
s:you've #	EK<Ce
s:you've it	aOF^:
s:your !	;J:hB
s:your #	U2S)Q
s:your $	L[>:P
s:your %	DOjO7
s:your .	F3^JM
s:your :	a-GTE
s:your ;	OD@UP
s:your ?	AI<cN
s:your account	KbGEE
s:your again	b@?BF
s:your amount	AHJLb
s:your are	8Lm8:
s:your as	IFQ;V
s:your at	aCZ^4
s:your back	aD1<H
s:your badge	KMaN@
s:your balance	;L^MH
s:your before	=CaU?
s:your begin	KN@Kf
s:your bill	aC1=[
s:your by	53&Ky
s:your can	:J;>k
s:your car	5FY=[
s:your card	aJENH
s:your check	W@VW?
s:your claim	?KMMb
s:your come	;HZEN
s:your company	<MB?h
s:your count	JHH;a
s:your cover	N>QGR
s:your credit	@EfC<
s:your daily	HM@Ma
s:your date	QI::Z
s:your dated	,HFLt
s:your day	.AKQa
s:your deal	@NZKJ
s:your deposit	6LUCX
s:your detail	3H5gU
s:your direct	4i@EC
s:your due	:I^:X
s:your ends	S;q50
s:your expir	=HXDO
s:your eye	@LFb@
s:your finish	CIgH9
s:your for	9/VNX
s:your free	ILmG5
s:your from	T@+^X
s:your get	[HZD>
s:your goes	?IRGT
s:your has	A9NAa
s:your in	?;O^Q
s:your indemnity	BLcL>
s:your insurance	=JiE=
s:your is	=6[IV
s:your laps	cKOD@
s:your lease	>EbID
s:your licence	9H]CL
s:your machine	LMaK@
s:your mandate	=AUK^
s:your may	5K6:n
s:your medical	AKh]1
s:your membership	?GiE=
s:your meter	CK:WZ
s:your month	Q@LZH
s:your must	XG(ZT
s:your next	EKCKa
s:your no	<I]PP
s:your number	AL@Na
s:your of	<.a3a
s:your on	bWDFB
s:your one	CK>Jg
s:your or	JMG;a
s:your order	R?3UY
s:your park	ALm@5
s:your pass	2@YSO
s:your passport	AHU=V
s:your pay	LD8I_
s:your payment	GX34_
s:your pension	:A4En
s:your phone	@I?Oe
s:your plan	a_9RG
s:your policy	<LC]]
s:your promptly	aOMI@
s:your protection	HKcD=
s:your rate	8IVKR
s:your reach	=CXEa
s:your read	FO@d<
s:your registration	MJgH5
s:your renew	]Ic>6
s:your return	2H;eS
s:your runs	<BTBT
s:your says	:CX>N
s:your seat	QM?E_
s:your service	5G2Jw
s:your should	bLEGA
s:your signature	:KAXa
s:your start	>J+Hv
s:your statement	XD;@Y
s:your stop	=KlH:
s:your storage	DFW@R
s:your subscription	QGW9P
s:your switch	GKVa<
s:your term	ELcM>
s:your test	FLA:i
s:your the	^>I;L
s:your ticket	PKX:S
s:your to	;>i5M
s:your travel	JNaIA
s:your trial	FIlL4
s:your until	VHV2H
s:your up	UKJ<V
s:your valid	FN@Ob
s:your visa	ZCg<4
s:your visit	HOHIa
s:your wage	JC:Ac
s:your was	;EF=l
s:your we'll	9DIBj
s:your week	aaaG0
s:your will	UN[(D
s:your with	*aaU?
s:your within	4G?>n
s:your work	ILgJ9
s:your year	aAa@8
s:your yearly	COFJc
s:your you	PKP=R
s:your {x}	@J4Nf
s:your £	O9>5a
s:your ⏎	F3IaP
s:zahlen spätesten	ZKDY<
s:zahlung am	9J@Bi
s:zeitraum {x}	MOCMa
s:ziehen zum	V>LIR
s:zone for	YH[E=
s:zu #	aF@@K
s:zu %	9I:Ej
s:zusätzliche #	ALJNc
s:{x} #	a]M8<
s:{x} $	Xa/=?
s:{x} .	:;?Kg
s:{x} :	6@UNW
s:{x} aais	FJ>@h
s:{x} account	CHC@g
s:{x} after	4FYJh
s:{x} all	>MD@g
s:{x} am	/C,Td
s:{x} amount	dIJD?
s:{x} and	WAK<P
s:{x} annual	HLH@c
s:{x} application	DNKaB
s:{x} are	MLX<P
s:{x} asked	;ONJf
s:{x} b	FLhK;
s:{x} back	BMCFa
s:{x} balance	dF<:F
s:{x} be	dA/5M
s:{x} been	?N]a8
s:{x} bill	?M:Io
s:{x} bis	;M6dG
s:{x} book	AN@>h
s:{x} by	3J?<n
s:{x} c	>LhF;
s:{x} can	eM=C?
s:{x} ceas	IJbG=
s:{x} check	?K;Il
s:{x} clos	GNAAe
s:{x} collect	V=8XO
s:{x} concert	?LGIc
s:{x} das	?ZXED
s:{x} date	YBI.R
s:{x} day	0F57y
s:{x} de	@Le;>
s:{x} departure	HI>Ca
s:{x} deposit	aI>GH
s:{x} die	EK?Bc
s:{x} direct	A=GEl
s:{x} discharg	DKCBd
s:{x} due	_?+OF
s:{x} en	=K9=q
s:{x} end	BKpJ.
s:{x} ending	SKiM5
s:{x} ends	>JhX7
s:{x} even	HLI3p
s:{x} expect	ANFGd
s:{x} expir	EIrD,
s:{x} expiry	LLbJ>
s:{x} fecha	ZI=:R
s:{x} first	Z78+Z
s:{x} for	=N6Ep
s:{x} fri	GMICa
s:{x} friday	ELGCa
s:{x} from	3a*G_
s:{x} gas	9FCLm
s:{x} good	CMfJ:
s:{x} have	cM=4I
s:{x} he	aMHDA
s:{x} i	/JDCq
s:{x} i'll	AOIJc
s:{x} if	CC?dK
s:{x} in	?EBLa
s:{x} instalment	eJLL<
s:{x} is	QLV?M
s:{x} it	:FAHd
s:{x} july	=K=Kk
s:{x} l	JM@Le
s:{x} la	NGU8Q
s:{x} last	eV82C
s:{x} m	RH+Ji
s:{x} mar	aLFLA
s:{x} may	SN;Ka
s:{x} member	WO>=]
s:{x} mile	HK5Ji
s:{x} must	INY>R
s:{x} n	EMBIc
s:{x} new	YH2Ae
s:{x} next	@0[SI
s:{x} no	7HT0b
s:{x} not	3M:bT
s:{x} notice	HM;Hh
s:{x} of	?KaGF
s:{x} off	=K8Al
s:{x} on	TB::b
s:{x} op	BJ8Ej
s:{x} open	ALFAh
s:{x} our	:LFEh
s:{x} out	4J=Lr
s:{x} paid	aJ0?Q
s:{x} pass	IL7Lg
s:{x} passport	BM9Z^
s:{x} pay	uHM<0
s:{x} payment	e><AE
s:{x} period	DK7Mn
s:{x} pm	>J>4p
s:{x} pressure	GIEHd
s:{x} print	:LEHh
s:{x} rabi	DK>aM
s:{x} reach	EONHa
s:{x} real	IIJ?e
s:{x} receiv	=MIEg
s:{x} register	KM>?f
s:{x} reopen	DNCGe
s:{x} return	EMbKC
s:{x} room	<JFLf
s:{x} s	8M@Hk
s:{x} second	fAD3I
s:{x} send	bMA[2
s:{x} service	4G]4S
s:{x} sgd	CKKKa
s:{x} she	FNFCa
s:{x} should	;L^3P
s:{x} sign	BM]9S
s:{x} spend	@Jj85
s:{x} stand	bNIN?
s:{x} start	=M@Fg
s:{x} statement	DNGMb
s:{x} stay	?JHB^
s:{x} summer	IO?Df
s:{x} term	BM6Do
s:{x} thank	OE;FY
s:{x} that	4LaAO
s:{x} the	]U?4O
s:{x} three	hMJM8
s:{x} through	@L>Ii
s:{x} ticket	FK?Di
s:{x} to	46mW<
s:{x} total	CCJKa
s:{x} travel	DM;Fg
s:{x} u	=L?Al
s:{x} unpaid	7KDJl
s:{x} until	GMmF2
s:{x} up	?MSBS
s:{x} us	>NEDe
s:{x} valid	;Eu90
s:{x} valuation	AI=<f
s:{x} we	a?M%J
s:{x} we'll	V/+aK
s:{x} we're	PIA=]
s:{x} we've	NOCIa
s:{x} wir	[G?FM
s:{x} with	VL@CO
s:{x} you	cAFKF
s:{x} you're	^KH=L
s:{x} your	J=1[a
s:{x} {x}	M3(Cp
s:{x} £	Z2/@Y
s:{x} €	a9?>F
s:{x} ⏎	2?2ai
s:£ !	DNFFc
s:£ .	]I3"X
s:£ :	aJDKA
s:£ a	PaH3K
s:£ and	^C>8P
s:£ are	aNGEC
s:£ back	AKG9e
s:£ by	U>ASK
s:£ cash	8I]FP
s:£ come	>F:Li
s:£ due	F;@1b
s:£ each	ZAC=L
s:£ fitt	DNJBa
s:£ for	b5-PJ
s:£ from	S_@DD
s:£ goes	]?;JK
s:£ has	nMHA5
s:£ if	[F;4Q
s:£ in	U8<SQ
s:£ is	aZ64C
s:£ must	iLIB9
s:£ now	dKGO;
s:£ of	:MaCU
s:£ off	;MAGl
s:£ open	aGLI@
s:£ or	dMF<E
s:£ paid	@:?Ce
s:£ per	_IF@E
s:£ please	oKKD2
s:£ pp	AIKId
s:£ reach	AEIDe
s:£ receiv	BIKMa
s:£ settl	7JJIj
s:£ this	_H=@V
s:£ through	cKBK>
s:£ to	eAQ+?
s:£ total	;NNLe
s:£ was	?JGMe
s:£ when	aHHMC
s:£ will	Ka2?Q
s:£ with	WE<FQ
s:£ within	XM=JM
s:£ you	:MINf
s:£ {x}	f5;Y;
s:£ £	JY3CU
s:£ ⏎	VOB%[
s:ª entro	bLFG?
s:ª il	=LEId
s:à #	bH=]5
s:à au	SJ=DT
s:à avant	I>d"K
s:à de	JH+P]
s:à du	Fa<DV
s:à h	LL>g6
s:à le	D?S[I
s:à pour	WC4YH
s:à terme	ILaJ=
s:été le	;;7>q
s:überweisen #	YLE@O
s:überweisen bis	9LDCg
s:überweisen den	hIE;?
s:überweisen ihnen	<MKLd
s:überweisung freitag	HMDFa
s:überwiesen ⏎	?ICZR
s:€ #	cFFGA
s:€ .	dZ.,E
s:€ abbuchung	e@>a1
s:€ am	;9^?R
s:€ auszahlung	:GBCf
s:€ bitte	eGE=>
s:€ by	fJC6A
s:€ clear	?NNOa
s:€ con	aNGGA
s:€ das	KE<I]
s:€ der	6SDC_
s:€ die	P?BCZ
s:€ el	P_3GL
s:€ exigible	hCFJ7
s:€ fecha	V0E@S
s:€ for	T]6@G
s:€ from	PW>JJ
s:€ fällig	[E;CJ
s:€ ihnen	?KLJa
s:€ in	2K;>p
s:€ is	@KCBe
s:€ la	>C;=g
s:€ le	RC;DT
s:€ noch	hJ>=;
s:€ paga	LGGa;
s:€ paid	>MZKM
s:€ per	7KcDG
s:€ plus	VM<BO
s:€ prélèvement	g:EK<
s:€ receiv	?KXKM
s:€ se	_B@CF
s:€ total	_NMN@
s:€ until	TL:CX
s:€ voor	<LIJc
s:€ votre	]0A=T
s:€ vous	eMHF=
s:€ want	RJIa8
s:€ wie	XP@CM
s:€ will	5H=Lm
s:€ wir	V<=BW
s:€ wordt	nIFL1
s:€ zahlbar	WC;BO
s:€ zum	fG>@>
s:€ {x}	cA9CE
s:€ à	cX;;9
s:€ échéance	k>:J6
s:€ €	EICLg
s:€ ⏎	[R<"O
s:₹ ⏎	=FCGg
s:⏎ #	b@ZE?
s:⏎ $	^/6:N
s:⏎ %	aJ/@N
s:⏎ .	?4S+a
s:⏎ :	7HUNY
s:⏎ a	?8b>S
s:⏎ ab	BJ6Hk
s:⏎ about	JLB@c
s:⏎ above	cNDAD
s:⏎ accept	2Ee8N
s:⏎ after	g9Q<<
s:⏎ agreement	-LZD^
s:⏎ alarm	EMAIe
s:⏎ am	C%C'e
s:⏎ amount	hHGH=
s:⏎ and	K;T,W
s:⏎ annual	8LC<l
s:⏎ any	ZNMV@
s:⏎ application	<M?<j
s:⏎ as	;H@En
s:⏎ attend	EMHLa
s:⏎ auf	5Db?E
s:⏎ away	:MCLi
s:⏎ b	HDu8-
s:⏎ back	:L=bH
s:⏎ balance	P@<D_
s:⏎ bank	b^JM3
s:⏎ be	G?H@b
s:⏎ bedrag	=NMMc
s:⏎ before	P=iH2
s:⏎ begin	<G=Dl
s:⏎ beginn	EKFJc
s:⏎ benefit	FOaID
s:⏎ betaaldatum	gFGI8
s:⏎ bill	EI>Bh
s:⏎ bis	H7cDG
s:⏎ bitten	aKII@
s:⏎ blood	GKBFd
s:⏎ book	WH0aE
s:⏎ bought	?DDIe
s:⏎ break	JNIIa
s:⏎ by	F4b/^
s:⏎ c	<J;W^
s:⏎ call	AG?=i
s:⏎ camp	JMGFa
s:⏎ can	TB6ZO
s:⏎ card	=cM:I
s:⏎ carte	ELjE5
s:⏎ change	<MBh;
s:⏎ charg	f3EJ@
s:⏎ charge	?d6CP
s:⏎ check	-Ca<X
s:⏎ cheque	:MMJf
s:⏎ cita	@K<Gf
s:⏎ clear	?F?>c
s:⏎ clos	/B1YZ
s:⏎ code	6K1=w
s:⏎ collect	KbC7B
s:⏎ collection	aYDJ5
s:⏎ com	;HTFT
s:⏎ come	6L><n
s:⏎ committee	]KG<J
s:⏎ concert	ANJ=g
s:⏎ confirm	4LF>p
s:⏎ council	YL=ET
s:⏎ court	7K@Dl
s:⏎ cover	=JAFe
s:⏎ day	O<OXI
s:⏎ days	kIDL8
s:⏎ de	<Mf[=
s:⏎ deadline	NBB5a
s:⏎ debit	2lO>=
s:⏎ del	aJX8C
s:⏎ dem	BM;Kh
s:⏎ den	>>;@g
s:⏎ der	a8XY8
s:⏎ des	>I0Dr
s:⏎ di	=H0Ar
s:⏎ die	8IYIN
s:⏎ disc	HLdF=
s:⏎ disregard	@OOIb
s:⏎ do	OL=LW
s:⏎ dob	DK:Lj
s:⏎ dose	6G?Ld
s:⏎ double	CMLe<
s:⏎ draw	FNEGe
s:⏎ drop	>FKDf
s:⏎ du	>SNUP
s:⏎ due	S.aQ?
s:⏎ effective	>K,Kz
s:⏎ el	.EHbO
s:⏎ en	5aAAY
s:⏎ end	.BP<Z
s:⏎ ended	KL?Kb
s:⏎ ending	;DOG[
s:⏎ ends	:Cr;1
s:⏎ energy	gC9?:
s:⏎ even	<J@TY
s:⏎ expect	aFFAG
s:⏎ expir	:?[7K
s:⏎ fee	TKF;T
s:⏎ fine	hMBD8
s:⏎ finish	JL:Kg
s:⏎ first	?I6En
s:⏎ follow	:ME[T
s:⏎ food	<LTB^
s:⏎ for	";;Us
s:⏎ force	GJa?A
s:⏎ form	PK@bB
s:⏎ free	aI3UM
s:⏎ friday	KNFEc
s:⏎ from	XPE:R
s:⏎ fällig	9F;]T
s:⏎ für	<LFWV
s:⏎ get	?ME@e
s:⏎ girl	IMH?a
s:⏎ guarante	<Fm@3
s:⏎ guarantee	JLBLa
s:⏎ had	COKEa
s:⏎ half	ZCA?L
s:⏎ hall	CLG;j
s:⏎ hand	aLBV<
s:⏎ has	aN9JF
s:⏎ have	]GB7P
s:⏎ hear	INEFd
s:⏎ held	<KBId
s:⏎ hire	>KaKD
s:⏎ hold	ZMO[5
s:⏎ holiday	;KELg
s:⏎ home	<IADj
s:⏎ hope	>OM@e
s:⏎ if	[GYP<
s:⏎ il	DM9?j
s:⏎ in	E@&P^
s:⏎ inspection	;C'Y]
s:⏎ instalment	[L>@J
s:⏎ invoice	)?>@|
s:⏎ is	M^3LT
s:⏎ issu	=K<Dq
s:⏎ issue	;J[IL
s:⏎ ist	SK;VP
s:⏎ item	:I>YZ
s:⏎ jan	aJWK>
s:⏎ ksh	cIHL>
s:⏎ la	mI6<6
s:⏎ laps	LMeJ;
s:⏎ last	]fKE6
s:⏎ late	cM@JC
s:⏎ later	tJ66-
s:⏎ le	N,I"Z
s:⏎ lease	5E_CK
s:⏎ leav	FNICa
s:⏎ leave	WA_;B
s:⏎ left	FMCHa
s:⏎ lesson	2JIGp
s:⏎ let	]M>Y5
s:⏎ licence	BIiD9
s:⏎ lift	aL?BD
s:⏎ like	bOBED
s:⏎ limite	dKDL=
s:⏎ lodg	AJH>f
s:⏎ look	aB<a=
s:⏎ love	TNKa<
s:⏎ m	@HMG[
s:⏎ made	BKA=j
s:⏎ mail	1G:7t
s:⏎ mar	;B>>g
s:⏎ may	=IEgE
s:⏎ mean	eZC@:
s:⏎ meet	-E:XY
s:⏎ meter	GMLLa
s:⏎ month	GJ@Id
s:⏎ monthly	[HI?N
s:⏎ move	>J8_P
s:⏎ must	iD@m"
s:⏎ n	WI2JY
s:⏎ nach	>KR^B
s:⏎ nd	TaA=F
s:⏎ need	UFa-J
s:⏎ new	JFQ:X
s:⏎ next	XD<=S
s:⏎ not	HI>aZ
s:⏎ notice	LJ=Ca
s:⏎ nr	CJ;Ln
s:⏎ number	.L9E{
s:⏎ o	BJ9Fj
s:⏎ off	6I:Gm
s:⏎ old	HO@Nd
s:⏎ on	]81GX
s:⏎ one	WH4UR
s:⏎ online	6EaNY
s:⏎ only	DL9>i
s:⏎ op	3=S6a
s:⏎ open	5I=,~
s:⏎ or	PG7YN
s:⏎ other	aN^F9
s:⏎ our	eL>D@
s:⏎ out	K=T.U
s:⏎ paid	AE8Hg
s:⏎ paper	?M?7n
s:⏎ part	jJCK4
s:⏎ pass	XHS?J
s:⏎ pay	o<=:=
s:⏎ payable	XK@IP
s:⏎ payer	iH@E4
s:⏎ payment	J"==b
s:⏎ paynow	iMK:9
s:⏎ pension	BMDLe
s:⏎ period	:HaFR
s:⏎ plan	AIha1
s:⏎ policy	9FiE>
s:⏎ post	DMG?c
s:⏎ prepar	;J>En
s:⏎ price	U:2Fa
s:⏎ process	AIHKa
s:⏎ property	fEBD?
s:⏎ prévu	?EHJa
s:⏎ put	9MLKi
s:⏎ q	DKDBd
s:⏎ rate	;LUMT
s:⏎ reach	kIa.9
s:⏎ read	ZJ::Y
s:⏎ ready	9CFYS
s:⏎ receiv	<DG@j
s:⏎ reducción	dICD=
s:⏎ registration	UD>A[
s:⏎ reminder	=JLId
s:⏎ remit	lKDB;
s:⏎ renew	>KeE>
s:⏎ renewal	MOAMa
s:⏎ rental	CLDKe
s:⏎ repayment	eDDF<
s:⏎ report	UK>TM
s:⏎ request	FI=UZ
s:⏎ resolv	=OMJf
s:⏎ return	@KAOa
s:⏎ review	DJ@<h
s:⏎ room	LOGbA
s:⏎ rs	>ONKd
s:⏎ runs	>GmG8
s:⏎ régler	lG?A5
s:⏎ saldo	DFFFd
s:⏎ sale	BMCGc
s:⏎ schedul	<aFJH
s:⏎ second	aK>DM
s:⏎ send	3J@X]
s:⏎ servic	IK=Gb
s:⏎ service	9EXEP
s:⏎ set	=NJEf
s:⏎ shar	CNHFd
s:⏎ should	;M=Ta
s:⏎ show	@MEJe
s:⏎ sie	HLCIa
s:⏎ sign	EK9eF
s:⏎ st	I_>;M
s:⏎ start	&GA/z
s:⏎ statement	<=<=q
s:⏎ stay	ZJ:D_
s:⏎ still	=M<Ih
s:⏎ sub	SD8;W
s:⏎ sunday	2F=^Q
s:⏎ take	;XD@_
s:⏎ tarjeta	ELbH>
s:⏎ tax	@MA;i
s:⏎ term	JCG@^
s:⏎ test	>DaNA
s:⏎ this	e=U)G
s:⏎ through	+Aj<@
s:⏎ thru	?HiB;
s:⏎ thursday	?LAaG
s:⏎ till	5EU[J
s:⏎ time	KC30k
s:⏎ tine	KMGIa
s:⏎ to	MI@QW
s:⏎ told	HN@Ee
s:⏎ total	^B<LH
s:⏎ transfer	FKFHc
s:⏎ tree	=G@aQ
s:⏎ tuesday	@ID_G
s:⏎ tuo	>GW:R
s:⏎ turn	ZKZF?
s:⏎ two	^M_J:
s:⏎ typed	ELFAb
s:⏎ und	DJBIc
s:⏎ until	M?a/B
s:⏎ up	[AVP@
s:⏎ us	9G?bX
s:⏎ used	JLAKb
s:⏎ v	GK<Ai
s:⏎ valable	DK;Hb
s:⏎ valid	=Gf:A
s:⏎ value	CM=@j
s:⏎ vertrag	KM:Mg
s:⏎ visit	?IDGa
s:⏎ vom	GIaHD
s:⏎ vos	7J9[V
s:⏎ vous	aAC:N
s:⏎ válida	CK>Gc
s:⏎ w	GF>aS
s:⏎ war	WG@EQ
s:⏎ was	7L8Cw
s:⏎ we	[G[K<
s:⏎ wedd	DLCAj
s:⏎ week	UE/aE
s:⏎ were	YL8AV
s:⏎ who	aL:DH
s:⏎ will	/h".h
s:⏎ window	aJ@>F
s:⏎ wird	<D?@k
s:⏎ with	g<-a=
s:⏎ within	bLLL?
s:⏎ without	ZLC?Q
s:⏎ work	[JR?G
s:⏎ wrote	CMHLb
s:⏎ x	DMJMb
s:⏎ year	eB1;Z
s:⏎ year's	XN=I^
s:⏎ yes	?M>9i
s:⏎ you	,C>a]
s:⏎ you're	AN9o3
s:⏎ your	8RIo<
s:⏎ zahlung	NJ@GX
s:⏎ zur	BL@^H
s:⏎ {x}	F<h+H
s:⏎ £	aT=A>
s:⏎ ª	VH?BR
s:⏎ à	_=16U
s:⏎ €	aECFF
s:⏎ ⏎	_bQL/
t:! ! ⏎	=H?ZT
t:! $ #	aLIEB
t:! the last	QI<F[
t:! £ #	<eI@Q
t:! ⏎ #	?GAcG
t:! ⏎ last	DM?Ag
t:! ⏎ we're	aLGb4
t:! ⏎ your	9IV;a
t:# ! ⏎	CMAGf
t:# # #	5CK@t
t:# # $	7GJMk
t:# # .	<CSAa
t:# # :	OJM9[
t:# # band	GNCNb
t:# # before	]MCa5
t:# # bill	8KELl
t:# # debit	8[INQ
t:# # direct	bGOO?
t:# # freiburg	EIAEa
t:# # issue	=MKOe
t:# # m	>CC=d
t:# # on	cC0:P
t:# # open	FNLHa
t:# # payable	bOMN=
t:# # pm	BMGGd
t:# # r	6IUGV
t:# # t	?LALf
t:# # tb	=LHNf
t:# # th	:NMOg
t:# # visa	GICId
t:# # vom	FMHLa
t:# # will	<I]NL
t:# # {x}	/9VAc
t:# # £	Z>JMK
t:# # €	PC9CZ
t:# # ⏎	KKb2K
t:# $ #	E:7Dh
t:# % #	fH[G7
t:# % .	8IcFB
t:# % auf	@J6>h
t:# % fixed	>NYJL
t:# % for	BNAJc
t:# % from	GO=Ng
t:# % off	?D-8v
t:# % on	IGR?V
t:# % penalty	DJBGe
t:# % rate	<OjN7
t:# % skonto	cMEL>
t:# % to	aOF@R
t:# % ⏎	UCS8N
t:# . #	CIn?2
t:# . bis	:M6aO
t:# . could	;LFZa
t:# . date	/DO3k
t:# . due	dGE8D
t:# . free	CMAHd
t:# . if	aNHZ8
t:# . it's	_N=GP
t:# . kindly	nMI<3
t:# . lease	JN:Of
t:# . miss	YJ@GL
t:# . next	RD?=V
t:# . no	>L;@h
t:# . pay	TF?9T
t:# . please	UI7c,
t:# . rate	pA8I2
t:# . that	WN>Ea
t:# . the	Va'4R
t:# . we	bB>:I
t:# . we'd	bNJI@
t:# . we'll	@CKLc
t:# . when	eFED:
t:# . you	PG74[
t:# . your	5DR>c
t:# . ⏎	QJ6aM
t:# : #	E>[TJ
t:# : {x}	XDFk2
t:# : £	]J?IG
t:# a #	HN>Lb
t:# a .	6KhE=
t:# a head	gK?=D
t:# a m	;Jg_4
t:# a month	>aa9H
t:# a week	ZZ2<H
t:# a year	>KELa
t:# a ⏎	=IWWK
t:# abc #	6Dc?D
t:# aeaf #	mLGL3
t:# am .	CL8aX
t:# am on	EATb@
t:# am to	@L_]?
t:# am ⏎	;EYQK
t:# and #	EK:XX
t:# and must	?N@@d
t:# and the	aJS@B
t:# and we'll	T@;_C
t:# and you	]M6CN
t:# arriv on	:KFJh
t:# at the	SD:aH
t:# b #	BLBaI
t:# b .	PJjF6
t:# b :	9E6e@
t:# b exp	BIjG7
t:# b ⏎	EKL;a
t:# back by	6LI<l
t:# bill period	@LbKA
t:# book before	ANKJa
t:# by close	aOLHB
t:# by {x}	(H>ap
t:# c #	?LH@e
t:# c .	ENaLB
t:# cad account	CLKNc
t:# can be	SLeG5
t:# cashier :	GMGDf
t:# charg to	K?FN]
t:# clear on	?NNOa
t:# cm ⏎	;GACj
t:# come off	YJ=GR
t:# come out	]Z;K<
t:# cr ⏎	7JJ@k
t:# current charg	cNON=
t:# current month	JJDLb
t:# d #	@HZFM
t:# date :	/J;E~
t:# days .	aJ6Z;
t:# days :	aOIHD
t:# days after	INX>X
t:# days ahead	OJ]8M
t:# days and	;LaVK
t:# days left	EJbI@
t:# days so	TK9CU
t:# days which	bMHCC
t:# dc #	mLGL3
t:# delinquent after	dJIM=
t:# deposit $	>NGOd
t:# direct pay	bGOO?
t:# dob :	INFOa
t:# due date	{I:;(
t:# due {x}	AGHEc
t:# e #	IKDLb
t:# each .	kLD>7
t:# eur .	R>8<Y
t:# eur fällig	=LFHd
t:# eur ⏎	mV%.;
t:# euro .	ZE50T
t:# expir on	ENfO8
t:# f #	ENGNb
t:# fake com	cNJC?
t:# fall on	_G?LE
t:# fk #	GM9Kj
t:# for #	L@;3g
t:# for the	dU&)N
t:# for your	N;8F]
t:# from the	JaC^6
t:# from you	qJ:D1
t:# from your	iVTA-
t:# g dl	DH@Ec
t:# g ⏎	CL=Ee
t:# goes out	b:@LD
t:# h #	C=CVY
t:# h .	>K@aE
t:# h ⏎	:E;9k
t:# has to	ZND;K
t:# hour of	=OLMd
t:# if it	dPKH?
t:# if we	mMII5
t:# if you	0H77v
t:# in credit	>JLLc
t:# in debit	a=HLN
t:# instalment will	3aLNX
t:# interest ⏎	UMC<P
t:# is being	8L^FZ
t:# is due	~84.2
t:# is on	aL@AK
t:# is paid	hL9H?
t:# is still	SO[B9
t:# is to	bL<6E
t:# is valid	IOkN5
t:# issue date	MK>Ka
t:# jeevan chhaya	=OEMd
t:# k #	<K2Au
t:# k ⏎	IMDLa
t:# kg ⏎	@FVGR
t:# km h	BLFFg
t:# ksh #	gE<J<
t:# kwh on	CKBKc
t:# l mrs	KNCMa
t:# l ⏎	FNBMa
t:# lbs #	HMHKa
t:# leav your	iKBM8
t:# liam r	DNHNb
t:# lop days	<NIOd
t:# m ⏎	>D:@i
t:# mile ⏎	;C^9L
t:# month $	aMGID
t:# month and	JOeM<
t:# month commenc	2G[HO
t:# month contract	eJ?<@
t:# month this	LNAOa
t:# month ⏎	6FXFV
t:# must be	]F1*P
t:# must reach	dOHE>
t:# nd dose	DDDBb
t:# nd half	aADAG
t:# nd installment	>KMNc
t:# nd instalment	2=MLo
t:# nd part	X=>DL
t:# nd payment	ChNM7
t:# net #	jLBN6
t:# next bill	<LeK=
t:# no later	dK=:E
t:# o #	EOHLb
t:# of #	hRH,;
t:# of your	W;I7Q
t:# of {x}	DNBOc
t:# off a	>M<Gi
t:# off when	ENCNa
t:# on all	LM?Lc
t:# on or	X_;a0
t:# on sat	:LHaJ
t:# on the	]7DAS
t:# on your	)W_Af
t:# on {x}	Y_@S>
t:# one way	DMAIc
t:# open ⏎	eEJB>
t:# ort ⏎	KMCJc
t:# out of	fZCL2
t:# outstand .	aNIKA
t:# over #	>LOOb
t:# p #	:IEIj
t:# p per	9IbIQ
t:# paid by	HN@La
t:# paid on	<OMNd
t:# paid with	>NKNe
t:# paid {x}	aHZL:
t:# paid ⏎	[@JJG
t:# pax s	FLGHf
t:# payable to	7MNOi
t:# per person	@MIFf
t:# pm .	DC6Ia
t:# pm ⏎	1D_QH
t:# policy number	LOAOb
t:# policy period	HLbKB
t:# pos :	DNEJd
t:# pp ⏎	AIKHe
t:# quickborn ⏎	GLHMa
t:# r #	0FKKi
t:# rate #	XK2KV
t:# reach us	FKDBa
t:# receiv on	8NNNi
t:# receiv {x}	?JXHN
t:# resort nanganallur	DKFGd
t:# runs from	KOAOa
t:# s $	gIFJ:
t:# server #	ALJNc
t:# shall be	9[BCb
t:# shall terminate	HL>Lb
t:# should be	hI:W3
t:# so the	KLP@U
t:# st dose	@DDaG
t:# st installment	bLMN>
t:# st instalment	;:NMj
t:# st part	N?CFV
t:# st payment	8jNN5
t:# statement date	=NGOe
t:# stop work	EMaLB
t:# t #	<IaIH
t:# t ⏎	9JA]S
t:# tax #	HOHJa
t:# tb #	AMJOc
t:# th of	2cDGI
t:# th so	SLI@S
t:# th st	:LBMh
t:# that was	<ONKe
t:# this year	aM@BN
t:# ticket no	AM?Ji
t:# to #	:C']a
t:# to be	h:,-D
t:# to pay	a[LJ8
t:# to the	mMHH3
t:# to you	5NGNm
t:# to your	4GHFn
t:# total £	;NNLe
t:# toward premium	8ME=i
t:# uhr .	PK?XM
t:# uhr statt	BIDHb
t:# uhr ⏎	INHFb
t:# up to	lN?B6
t:# usd $	CLKNc
t:# usd due	dLLK?
t:# vos :	*Ak,?
t:# week #	HOHIa
t:# will be	KbN2I
t:# will go	ObCJC
t:# will leave	5=JNn
t:# with the	dCID?
t:# within #	cL;BC
t:# x #	V>Q4R
t:# x r	mE?M4
t:# x £	1E^NV
t:# y last	HMHKa
t:# year .	>MaFP
t:# year from	?M4Nm
t:# year to	>NTMQ
t:# year {x}	JL7Cl
t:# year ⏎	?L[BR
t:# you :	iH99?
t:# zusätzliche ip	CLLNa
t:# zürich ⏎	>@7=h
t:# {x} #	V?16X
t:# {x} $	kB<J;
t:# {x} march	@MHMf
t:# {x} r	1@GNq
t:# {x} rechnungszeitraum	KNFLa
t:# {x} to	LO@Mc
t:# {x} {x}	*E]>R
t:# {x} €	j@KN8
t:# £ #	YKC=M
t:# ª parte	=LEId
t:# ª rata	bLFG?
t:# € .	]J"%W
t:# € am	WaBJ3
t:# € au	MM@GW
t:# € bitte	cLF=>
t:# € fällig	eLHJ;
t:# € ist	aE@CF
t:# € jeweil	aKEL@
t:# € jusqu'au	iLGJ7
t:# € le	vGFJ*
t:# € que	AMG@b
t:# € sera	=a>A[
t:# € si	TFEa5
t:# € vous	=LGKc
t:# € wird	8PDHa
t:# € zu	RL>AT
t:# € ⏎	g]%"H
t:# ⏎ #	NYC0Q
t:# ⏎ arrival	@H6>l
t:# ⏎ autopay	>aIJD
t:# ⏎ bill	JK7Lb
t:# ⏎ bizdate	GJFIb
t:# ⏎ book	@KaAL
t:# ⏎ bought	DJ?La
t:# ⏎ by	fD=3@
t:# ⏎ card	9CFOj
t:# ⏎ charg	4BGLm
t:# ⏎ check	<KDLh
t:# ⏎ clear	aLMK@
t:# ⏎ clos	/H>^Y
t:# ⏎ collect	:ZJIQ
t:# ⏎ credit	BGIOc
t:# ⏎ dagteken	GKDHa
t:# ⏎ data	FL=Jg
t:# ⏎ date	CD2Gp
t:# ⏎ dated	9KILg
t:# ⏎ dd	DKFGd
t:# ⏎ debit	Qe?B2
t:# ⏎ delinquent	fH?J;
t:# ⏎ depart	GOCMb
t:# ⏎ deposit	5GEIq
t:# ⏎ die	ANJLb
t:# ⏎ direct	2THIX
t:# ⏎ discount	lLCM4
t:# ⏎ draft	jECJ8
t:# ⏎ due	SP%KR
t:# ⏎ effective	9G9Kq
t:# ⏎ ending	?KIOf
t:# ⏎ exp	HKbJ=
t:# ⏎ expect	8LEHh
t:# ⏎ expir	?HLGW
t:# ⏎ expiration	DJhI8
t:# ⏎ expiry	FLfM9
t:# ⏎ fecha	WA=@S
t:# ⏎ fee	iKFK5
t:# ⏎ file	>H?_I
t:# ⏎ final	hF[J/
t:# ⏎ first	VT9CK
t:# ⏎ for	@LZb:
t:# ⏎ from	BK;Mi
t:# ⏎ fund	MF[?G
t:# ⏎ good	;HZGN
t:# ⏎ gültig	HMcK>
t:# ⏎ if	NGD@X
t:# ⏎ in	QH];H
t:# ⏎ information	ELBLc
t:# ⏎ invoice	fGCJ=
t:# ⏎ issue	GNDNb
t:# ⏎ it	@NBHe
t:# ⏎ kindly	eFFB?
t:# ⏎ last	Y:P@H
t:# ⏎ late	<ENNf
t:# ⏎ left	LN<Ci
t:# ⏎ maturity	?IgD;
t:# ⏎ must	cNHBC
t:# ⏎ net	:@D=o
t:# ⏎ new	iGHH8
t:# ⏎ next	8Y/9f
t:# ⏎ not	kLP<2
t:# ⏎ offer	ELAKa
t:# ⏎ on	TJ=HZ
t:# ⏎ only	DL:Ge
t:# ⏎ open	9K<Io
t:# ⏎ ord	HMJKa
t:# ⏎ order	RF?Da
t:# ⏎ paid	"B1H~
t:# ⏎ pay	lC;C;
t:# ⏎ payable	W;=?P
t:# ⏎ payment	OS=5T
t:# ⏎ period	4EWGQ
t:# ⏎ periodo	=L9Jq
t:# ⏎ please	mFY4'
t:# ⏎ policy	?JTIR
t:# ⏎ price	>MBNf
t:# ⏎ print	GMFJa
t:# ⏎ prior	cNON=
t:# ⏎ receipt	FLGKc
t:# ⏎ reg	IMJGa
t:# ⏎ renewal	FMaNA
t:# ⏎ return	HLF9j
t:# ⏎ schedul	Q8BFW
t:# ⏎ settle	fMHH;
t:# ⏎ statement	FMGMe
t:# ⏎ student	aIEKF
t:# ⏎ term	MGc@G
t:# ⏎ the	@[E=Z
t:# ⏎ to	SEI0V
t:# ⏎ uiterste	N>@GV
t:# ⏎ use	<H[8S
t:# ⏎ valid	4A@@h
t:# ⏎ we	a845P
t:# ⏎ we'd	QMH:X
t:# ⏎ we'll	#qD?N
t:# ⏎ when	H>A?^
t:# ⏎ wij	BICHa
t:# ⏎ withdrawal	gIBM:
t:# ⏎ you	CH1X_
t:# ⏎ your	NR?B^
t:# ⏎ zahlbar	hLCF6
t:# ⏎ zeitraum	KNFOa
t:# ⏎ {x}	Q<"Af
t:$ # !	ENFJa
t:$ # #	(AXLl
t:$ # $	9B=Jn
t:$ # .	bP?<H
t:$ # :	eEGJ?
t:$ # a	UIR:N
t:$ # after	aMFLC
t:$ # and	NK9]I
t:$ # are	YMH?O
t:$ # at	dLGG=
t:$ # by	P>=3[
t:$ # cad	ALGMf
t:$ # come	_ZAL7
t:$ # cr	<MJEd
t:$ # deposit	VMH=P
t:$ # done	cKMN=
t:$ # due	;BA<i
t:$ # for	H;6>d
t:$ # from	V]@N<
t:$ # gets	hNDG:
t:$ # has	@JA9h
t:$ # if	lLKI5
t:$ # in	VG8_G
t:$ # is	^]>A8
t:$ # late	=NNMc
t:$ # of	WK<JS
t:$ # off	=F/Jp
t:$ # on	,d)7a
t:$ # so	RNK@W
t:$ # statement	>NGOd
t:$ # that	AONMa
t:$ # through	QN?8V
t:$ # till	BMIIa
t:$ # to	i@@9?
t:$ # was	ZI5?O
t:$ # will	F_M<M
t:$ # within	BMBAb
t:$ # you	:KLCg
t:$ # your	@MKNd
t:$ # ⏎	SNB,Y
t:% # #	DMDJi
t:% # %	MNbN?
t:% fixed until	>NWKN
t:% off on	HNDJd
t:% off your	FMCOa
t:% off ⏎	FLBHa
t:% penalty added	7JCJk
t:% until {x}	^I@OK
t:. # #	<DZ@U
t:. # .	VL:?W
t:. # :	TF58Y
t:. # for	GD@Ba
t:. # is	gLQF8
t:. # jeevan	=OEMd
t:. # month	LNAOa
t:. # of	ZL[M=
t:. # shall	,aFGh
t:. # to	VL@BW
t:. # toward	3LBZ[
t:. # {x}	HMDKd
t:. # ⏎	V:X+M
t:. $ #	aT?EB
t:. : #	9LGKm
t:. ab dem	BNFLb
t:. box #	EL@Ic
t:. can you	]Na96
t:. could i	dNMH<
t:. could you	aK;LF
t:. cut off	aKCDE
t:. das geld	OH=IY
t:. end of	]K<K[
t:. expect it	6ME?j
t:. if it	]N>X3
t:. if we	IK^Z7
t:. if you	FIcY1
t:. if you're	dL<J=
t:. ihr vertrag	IK0Im
t:. it can	CNaHG
t:. it ends	EKhK7
t:. it expir	INcI>
t:. it is	[LK?N
t:. it replac	BLCHb
t:. it should	BNIEa
t:. it was	BNdFC
t:. it will	5?VDS
t:. it'll be	(d:[K
t:. kindly let	cOH@G
t:. last date	bM]K8
t:. last day	bKYC8
t:. lease term	JN:Of
t:. let us	FN4eH
t:. m th	VZCG@
t:. merci de	jMEE7
t:. next clean	>JHBa
t:. no .	9KaKE
t:. no :	JNGKa
t:. p .	EMBKd
t:. pay at	hNLG9
t:. pay by	dLEV1
t:. please do	cM?F=
t:. please pay	kML>9
t:. please transfer	eNC??
t:. pringle born	JNALd
t:. rate #	fJCN;
t:. rs #	]H>EH
t:. sie sind	DN@Cb
t:. tell us	ENBg;
t:. that make	=GR;[
t:. the $	6LCCm
t:. the arrangement	;OMNe
t:. the first	#c>Fa
t:. the last	LFba4
t:. the lease	?MZLL
t:. the new	7H^?M
t:. the next	MI9<^
t:. the other	gMFE:
t:. the promotion	FN9Hg
t:. there is	bOJN>
t:. this section	HL>Lb
t:. to avoid	7N=Co
t:. update your	IG?D_
t:. use it	8Ib;O
t:. use them	ENd@<
t:. verhoeven geboren	EG@Cb
t:. we can	iO>A9
t:. we have	RBYa1
t:. we hold	_NAY:
t:. we keep	^NYE:
t:. we must	bOABF
t:. we receiv	>MMNc
t:. we will	L<GGa
t:. we'd be	bNLGA
t:. we'd like	?NH[T
t:. wir bitten	dJGD<
t:. would you	gND=>
t:. you are	NMW=M
t:. you have	[L]H;
t:. you may	7KT@a
t:. you must	1MlI3
t:. you need	YK:OL
t:. you needn't	:L?Cg
t:. you owe	cNE??
t:. you said	mJ?K3
t:. you will	<IWHV
t:. you'll have	3JO>h
t:. your #	BNhK:
t:. your bill	@OLNa
t:. your check	<KECg
t:. your cover	HOmM4
t:. your is	<JaHL
t:. your landlord	AMDCc
t:. your next	@<CCh
t:. your payment	iHD@9
t:. your will	=HQCW
t:. {x} #	FNgL9
t:. {x} ⏎	@LOMX
t:. £ #	b?L@C
t:. ⏎ a	9LGDl
t:. ⏎ agm	;LIDe
t:. ⏎ all	bNDCA
t:. ⏎ am	=I@Dg
t:. ⏎ annual	ENK?e
t:. ⏎ at	COLMa
t:. ⏎ balance	@LLFd
t:. ⏎ bitte	>J>g;
t:. ⏎ book	;NCAk
t:. ⏎ by	]J[6G
t:. ⏎ call	BN<?k
t:. ⏎ can	ZM@]7
t:. ⏎ concert	FMF<f
t:. ⏎ could	aNLAF
t:. ⏎ date	YI-6]
t:. ⏎ dated	@JF<j
t:. ⏎ de	[J;CJ
t:. ⏎ die	JC98f
t:. ⏎ due	OKG7Z
t:. ⏎ el	YI?AO
t:. ⏎ fait	BLBBd
t:. ⏎ fee	?NKLd
t:. ⏎ first	W::<S
t:. ⏎ free	LNDAc
t:. ⏎ from	:LGKl
t:. ⏎ half	8NKHk
t:. ⏎ het	8LFIj
t:. ⏎ i	XH<>O
t:. ⏎ if	XHTT>
t:. ⏎ in	XLD>Q
t:. ⏎ join	GOJCc
t:. ⏎ kindly	_OGa7
t:. ⏎ la	<Hc:C
t:. ⏎ las	GMDAa
t:. ⏎ last	8L7Eq
t:. ⏎ le	aKA;L
t:. ⏎ letter	ELGAa
t:. ⏎ mail	FL=;g
t:. ⏎ new	LMLFa
t:. ⏎ next	Y?S"S
t:. ⏎ no	DMGEa
t:. ⏎ office	>ND9j
t:. ⏎ old	LO=Lc
t:. ⏎ on	aMZC@
t:. ⏎ open	HND=i
t:. ⏎ order	>KDCi
t:. ⏎ pay	>M@Ff
t:. ⏎ payment	5LLJj
t:. ⏎ period	NO;Mf
t:. ⏎ send	WNCb4
t:. ⏎ sie	[LB@L
t:. ⏎ sign	AL<:k
t:. ⏎ the	iM@/I
t:. ⏎ this	cI2?I
t:. ⏎ time	NN@DY
t:. ⏎ to	AM<j9
t:. ⏎ use	EOGHa
t:. ⏎ vous	UK7_A
t:. ⏎ we	_a+KD
t:. ⏎ we'll	Gg5W?
t:. ⏎ we're	?LHCd
t:. ⏎ you	QH"Y^
t:. ⏎ your	4AC.s
t:. ⏎ £	0GIBq
t:: # #	6>96z
t:: # $	>NKNf
t:: # %	LG+;h
t:: # :	;I.3z
t:: # a	@L[@M
t:: # am	LHoT.
t:: # by	ZL?=L
t:: # cashier	HMHEc
t:: # days	bDX?0
t:: # eur	dF;CD
t:: # euro	aE==I
t:: # f	FNHNa
t:: # first	>LDMe
t:: # hrs	9F^^>
t:: # lbs	HMHKa
t:: # lop	<NIOd
t:: # month	XBI8V
t:: # on	MBX5L
t:: # order	BMEMd
t:: # pm	?E^DL
t:: # to	RN9J^
t:: # uhr	EN=Ai
t:: # x	kE?L7
t:: # year	0EmB:
t:: # €	Wa"FL
t:: # ⏎	a56Da
t:: $ #	WTS(G
t:: a ⏎	FNEIe
t:: andrea kropp	GMBKc
t:: anx #	GN:Mf
t:: approv ⏎	=GEFf
t:: b #	@OKOb
t:: c #	9J3Kr
t:: camille roy	HMGJa
t:: chf #	QJ<EY
t:: co president	GMGLa
t:: cs #	GMGJd
t:: de #	EJ>Ef
t:: del {x}	aLCFD
t:: frame to	HLfL9
t:: from {x}	LNnM2
t:: h .	?M?8l
t:: invoice date	9NKNf
t:: it can	@N[BN
t:: j .	GO@Ma
t:: john smith	HNDKa
t:: o #	MOCNa
t:: our office	>NDDe
t:: r #	FD?Da
t:: ridzuan #	DKFGd
t:: rs #	]@FIL
t:: rs .	aMIAA
t:: s $	aNNM>
t:: svp head	HNFMa
t:: the first	mLIL3
t:: the glas	DMHJa
t:: you have	LNL>X
t:: you pay	fKCH:
t:: {x} .	/C0Wh
t:: {x} and	AM?@e
t:: {x} bis	@JbED
t:: {x} date	jJWE4
t:: {x} to	.IT;V
t:: {x} {x}	/F+=~
t:: {x} £	a6KMH
t:: {x} ⏎	L5]PD
t:: £ #	QaL?K
t:: € #	n4#:A
t:: ⏎ $	a^HK4
t:: ⏎ date	9MDLl
t:: ⏎ la	?LaGB
t:: ⏎ le	BM:Kg
t:: ⏎ print	HMLEa
t:: ⏎ su	?I_CG
t:? account statement	MN?Nc
t:? tell us	HO=fJ
t:a # abc	>JXEM
t:a # zone	FMEHf
t:a # ⏎	@H>Hj
t:a $ #	Y999W
t:a . brandt	WI:B[
t:a . {x}	DNcK>
t:a . ⏎	;JaDK
t:a c #	ANJJc
t:a c xx	aYBJ>
t:a cheque for	2LI@p
t:a deposit of	aOMJB
t:a direct debit	C<MMe
t:a late fee	iNKL7
t:a m .	9J^_=
t:a month .	AFZ=V
t:a new deal	AMaIA
t:a partir del	ALABg
t:a photo of	@O=g:
t:a place in	?OFdB
t:a second payment	aMNN?
t:a vroom ⏎	CNAKc
t:a week ahead	EGDaD
t:a week ⏎	;K>Fl
t:a year and	ENaI?
t:a £ #	@LEDe
t:a ⏎ clos	DNILa
t:ab # cd	EK>Jc
t:ab # €	@H:Kf
t:ab ⏎ gültig	IO@Ka
t:abc # {x}	:IoD5
t:abonará ante del	=KGGc
t:about {x} .	KOGb@
t:abrechnung der betriebskosten	KNBLa
t:abrechnungszeitraum : {x}	KO@Ld
t:abrechnungszeitraum {x} bis	GM@Gc
t:abschlag # €	EG=H_
t:abschläge für #	aKEL@
t:accident {x} used	GICDa
t:account # #	D?>Lj
t:account # ⏎	=OLNd
t:account : #	?JDMj
t:account ending #	H=ELd
t:account for :	ILGIa
t:account for the	Y??IR
t:account number :	@NILf
t:account number ⏎	_HE8F
t:account on or	V;DI^
t:account on {x}	J8GMb
t:account open {x}	=KGFd
t:account statement ⏎	EK9Jh
t:account summary ⏎	?KGMd
t:account up to	aNBFP
t:acct # #	CLHLe
t:ach deposit $	;MNOe
t:add it to	hMGE:
t:added to your	]9<?P
t:addres : #	[K8CR
t:addres bill date	>L@Ie
t:admission date :	?MDKc
t:admission of guilt	aNHGB
t:admit date :	>K<Gh
t:admitt : {x}	FLDGa
t:aeaf # ⏎	kNHN5
t:after christma wednesday	CMDIa
t:again at the	FOKHb
t:again from {x}	FMJCa
t:agreement come to	HNhK9
t:agreement dated as	LNHLa
t:agreement is made	DK@Il
t:agreement sign :	KM<Ef
t:agreement you sign	PL>KX
t:agreement ⏎ this	JMEKa
t:air zone ⏎	INCMa
t:am . ⏎	CL8aX
t:am to #	@L?^M
t:am {x} .	/D4Qf
t:am {x} ⏎	7Bn:8
t:amende minorée #	aMJL@
t:amount $ #	k2T<8
t:amount due #	?II9c
t:amount due $	h=I8?
t:amount due :	LaB(N
t:amount due by	RII?T
t:amount due usd	PGL@S
t:amount rs #	ALBIc
t:amount to pay	aNJN>
t:amount will be	;LKJf
t:amount you owe	fMEI:
t:amount £ #	%TCDt
t:amount ⏎ {x}	BLKOb
t:an end on	4H[>N
t:and # on	:J?Ki
t:and come to	LOfL:
t:and coverage information	LOcF>
t:and credit $	fOOO;
t:and end on	JOaO@
t:and ends on	EMdM?
t:and file your	CNJ>b
t:and is spent	aHHG?
t:and it will	CL>Ge
t:and let me	>PMcF
t:and no later	lNBB6
t:and open again	GNKBe
t:and ought to	@N@Ef
t:and reopen on	ENDHc
t:and return it	]OJS=
t:and send back	FOJa?
t:and send it	<O@i;
t:and should be	WL69b
t:and the first	iBBL;
t:and the last	aKVL9
t:and the other	aMJEC
t:and will be	7J=Jo
t:and your card	C]>IQ
t:and your return	FOK@b
t:and {x} .	=H=Le
t:and {x} ⏎	?L;:k
t:and £ #	oJE<7
t:andheri east mumbai	IL<Gg
t:andrea kropp ⏎	DLCKe
t:annual benefit statement	KKBFa
t:annual general meet	@JBZO
t:annual meet :	HNLBa
t:annual statement ⏎	DKCLb
t:ante del {x}	8HEaP
t:any branch by	aONDD
t:any sunday to	DOFCa
t:any time between	@NKAd
t:any time up	eN=O4
t:appointment with the	EKC5j
t:approv $ #	<IFIf
t:apt # ⏎	HM?Kb
t:are # days	hMAG?
t:are invit to	KNFCd
t:are moving !	EN@Hf
t:are not fit	KObL@
t:are not returnable	GNGBc
t:are off to	DOJDb
t:are open from	FM@aG
t:are over on	YN[K>
t:are requir to	ULb?>
t:are to be	7L?Xe
t:are up on	RMnE1
t:are £ #	YLC=Q
t:arrangement to pay	;OMNe
t:arrear £ #	a;IMI
t:arriv on {x}	?IZIN
t:arriv {x} #	LN<Ci
t:arrive date :	EN@Ih
t:arrive à échéance	6Ga=I
t:as agre with	W^?MA
t:as far as	@NgF9
t:as of this	IMEMa
t:as you asked	YJ?IU
t:as you like	CbWE:
t:ask for a	QL?f2
t:ask for the	bFCBD
t:ask us to	ANFc?
t:ask you to	YO^96
t:asked for by	BNFAc
t:assur £ #	>LTMX
t:at # %	_GU?C
t:at # .	;H3Hi
t:at # :	VJj;1
t:at # a	GO@U]
t:at # am	YHP4N
t:at # on	.J:?u
t:at # pm	SG@ZJ
t:at # ⏎	IK;Bh
t:at any branch	aONDD
t:at close of	8K^IL
t:at least #	4M^=b
t:at midnight on	-HaGG
t:at noon on	_FJ4J
t:at number #	>OQEV
t:at the back	>NG[U
t:at the christma	7KHIf
t:at the corn	DNJIa
t:at the counter	^MOZ4
t:at the desk	OF;6a
t:at the latest	fG=2D
t:at the open	TKC;T
t:at train on	EMHDa
t:at your addres	EK_?J
t:at your home	TN@Ka
t:at your request	AKAFf
t:at {x} $	BNNOa
t:at £ #	aLCLD
t:at ⏎ #	6I[EK
t:au plus tard	S=IJQ
t:auf ihr konto	:F<=j
t:automatic top up	;a8IP
t:automatically deduct from	TUNO>
t:autopay mandate for	=AUK^
t:avant le {x}	FJD@_
t:average daily use	HM@Ma
t:avi katz ⏎	INDLa
t:avis de contravention	BMKMb
t:avise ante del	<LBe=
t:b # #	UF@GW
t:b # ⏎	AK=Jo
t:b $ #	fKGB>
t:b a #	GKFIa
t:baby is due	8ICS^
t:back . ⏎	=NBCj
t:back on your	MI:;Z
t:back to us	=O@[O
t:back to you	.K?=t
t:back to your	<NCEf
t:balance # ⏎	GF*Et
t:balance $ #	46TAk
t:balance : $	<ECGg
t:balance as of	FMJOa
t:balance as on	HNIMa
t:balance due £	PEI;R
t:balance £ #	X2:TM
t:bank account by	7DHAl
t:bank on or	b9CGN
t:bank said no	fJDD:
t:bank will be	^>8_:
t:barcode on the	:NILe
t:based on your	KN@Ka
t:bd # #	NO;Of
t:be able to	MK[6L
t:be asked for	]@>_9
t:be at the	=LEJe
t:be automatically deduct	NaLN=
t:be back on	ENDEe
t:be back with	>NE]M
t:be bill $	SCH_?
t:be charg on	7b=IL
t:be charg to	LfUA7
t:be clos for	AM8Jh
t:be collect from	FKEDe
t:be collect on	9aDLH
t:be credit to	[C<>Q
t:be debit on	V06Ga
t:be done by	KK0aR
t:be draft on	@MKNb
t:be finish by	;K.>q
t:be for twelve	IM<Nc
t:be given to	TLA_;
t:be grateful for	bMKE?
t:be grateful to	dOKF@
t:be hand in	WMCb1
t:be in by	UK5,Z
t:be in our	lMDB6
t:be in the	eK?0K
t:be in your	7CS9e
t:be includ in	6@BLp
t:be lodg at	ZJZ67
t:be lodg by	BNBi5
t:be lodg with	[M>S?
t:be off for	LO@Ja
t:be on the	JK=e9
t:be out by	>Lb:G
t:be out of	7DO;a
t:be paid at	aOKJ@
t:be paid by	IEI5^
t:be paid in	qMEJ0
t:be paid on	eE,FF
t:be paid until	kM5I6
t:be paid with	>NLNc
t:be paid within	mNGF4
t:be post to	<K[7Z
t:be produc on	CLHNb
t:be receiv by	hM>N4
t:be releas on	DLCFe
t:be renew .	_KSF9
t:be renew automatically	LNAOa
t:be return by	FMEb@
t:be return to	@KKDb
t:be settl by	eNEF=
t:be shut on	?KBNf
t:be shut to	EN@Fe
t:be start from	ENDGd
t:be taken by	:HM]V
t:be taken off	[^DW7
t:be taken on	[ZDE@
t:be used for	:ESIW
t:be used until	ELlC4
t:be used up	ANX?Q
t:be with me	bOMEC
t:be with the	7I>_S
t:be with us	eL98F
t:be with you	.H6:z
t:been paid .	^N?HG
t:been told to	SMJ?R
t:before # pm	bNGY9
t:before the agm	aJ?SA
t:before then .	;I@Bf
t:before you leave	WK^@A
t:before {x} .	.HQDh
t:before {x} ⏎	KG]<H
t:begin : {x}	>M9Dj
t:begin on {x}	SObG>
t:begin {x} .	aK<a6
t:beginn balance $	AMOPa
t:bei zahlung bis	cMHL>
t:beitrag # €	JF@K^
t:beschreibung fälligkeit teilzahlung	<C@Bd
t:beste mevrouw de	:aFFG
t:bestellen sie bis	ENEEa
t:betrag von #	c@HHB
t:betriebskosten ⏎ zeitraum	KNBLa
t:between # and	BLCIe
t:between {x} and	?L?Ar
t:bien reçu votre	FI?Hb
t:big day on	COF>f
t:bill : #	>NEHi
t:bill date :	MH2Ce
t:bill date {x}	iJ=D?
t:bill for your	AOMOa
t:bill is ready	<NDMd
t:bill is £	fFGG<
t:bill no #	=KFBm
t:bill no .	3NCMp
t:bill of $	U^EL:
t:bill of £	?<JJj
t:bill period :	EN7Mn
t:bill period from	LOENa
t:bill period {x}	X<aF=
t:bill promptly .	aOMI@
t:bill to make	:NILe
t:bill to your	mAEO3
t:bill ⏎ for	HMBMd
t:birth : {x}	KN=Hg
t:bis zu #	<K?He
t:bis zum {x}	DK?_H
t:bis {x} ⏎	?DSAa
t:bite # :	fJIL<
t:bitte bis zum	aJ>R:
t:bitte zahlen sie	^I@HI
t:bitte überweisen sie	hHE><
t:bolletta n .	AM>Lj
t:bond matur on	>LPYR
t:bond of $	EMH@c
t:bonfanti nata il	GJCDa
t:book by midnight	EMDFc
t:book for {x}	aMEZ;
t:born : {x}	INDFa
t:born {x} ⏎	<E6[U
t:bought {x} ⏎	@Ji=9
t:bring it on	8KC]S
t:bring the account	hOLG8
t:bristol bs #	@MTLS
t:bs # #	@MTLS
t:buchen wir am	dFHM=
t:busines check $	BKLNb
t:buy now pay	?M?Ke
t:by # :	bOCIB
t:by # am	4HQh<
t:by # pm	[J0^9
t:by bank transfer	;I?Cg
t:by card on	AM@Me
t:by card {x}	AMGIb
t:by close of	^J8DK
t:by direct debit	)c@8V
t:by friday {x}	9LB@l
t:by half term	aLF?L
t:by midnight on	aMLO?
t:by the board	<MMGd
t:by the parti	ANEIb
t:by the registry	ULJ<U
t:by us until	<MK;a
t:by you on	tK@A-
t:by you ⏎	cF6EN
t:by {x} $	BNONa
t:by {x} .	">GOt
t:by {x} ;	RLA3a
t:by {x} ?	9NLBg
t:by {x} and	TI8OS
t:by {x} or	UI?LM
t:by {x} please	:LHDi
t:by {x} so	8LGFg
t:by {x} ⏎	"BDB|
t:by £ #	<KBIk
t:by ⏎ $	iCLM8
t:c # #	aF.DM
t:c # ⏎	GLDHa
t:c open date	KOHJa
t:c xx #	aYBJ>
t:ca # #	?NTMR
t:cad account :	CLKNc
t:caduff geb .	ILEHa
t:came in on	5LDHk
t:camille roy ⏎	HMGJa
t:can be collect	AIG?g
t:can be exercis	?NDMd
t:can be paid	jM8I7
t:can be put	7NX]D
t:can be seen	CLEBc
t:can be used	,@W5a
t:can hold it	gNIB:
t:can i have	fNJC<
t:can spend it	>MSg5
t:can still be	?MMVM
t:can't make it	UN=X>
t:cannot pay this	aOMI@
t:card again on	^E;GJ
t:card ending #	OZXB?
t:card in three	?OFOb
t:card on file	Y[@J<
t:card on {x}	CHX;V
t:card valid until	NNgM9
t:card will be	__:I;
t:card you paid	BNAJb
t:card £ #	:EVAY
t:cargará en su	WW=DF
t:carol by candlelight	ELA=h
t:cash or card	]JA>O
t:cash ⏎ receipt	DKGGc
t:cease to be	=LkD6
t:certificate for your	DJdI?
t:certificate is in	NOdL<
t:certify that the	=LZFW
t:charg # ⏎	f;D@>
t:charg $ #	U_GA>
t:charg and credit	fOOO;
t:charg due by	cNON=
t:charg for the	>HEJc
t:charg to your	2_UAI
t:charge . ⏎	?M;Eh
t:charge of #	ZH<BR
t:charge up to	=O^Z7
t:check $ #	:HINi
t:check by {x}	eOJJ;
t:check in {x}	HL<Le
t:check out room	EKFHc
t:check up is	;H:dI
t:check will be	:IBGi
t:cheque account on	V]JN<
t:cheque for £	ALLJb
t:cheque no .	=NEMh
t:chf # ⏎	YJ>DP
t:chief executive officer	FMFKb
t:claim : #	EM=Ii
t:clear by {x}	=OFMf
t:client # #	WL<MT
t:clos : #	BLBAo
t:clos balance on	<LJOg
t:clos date for	aKEHC
t:clos from {x}	JNDEd
t:clos on {x}	>OGaM
t:clos the book	iNDA7
t:close of busines	TEQ>O
t:co # #	Z;X?I
t:coburg vic #	=OHOf
t:collect it by	:A@_Y
t:collect £ #	I^@ML
t:collection plann for	DDKJc
t:columbu mckinnon corporation	BECDa
t:com triddel #	cNJC?
t:come down on	>M@Mb
t:come in on	<NHJf
t:come off on	9LbIQ
t:come off the	7Ek?<
t:come off your	dE7AF
t:come out of	Pe9F:
t:come out on	aEF>F
t:come to a	7I[8O
t:come to an	<IQAV
t:come to its	6G^9K
t:come to £	5KMJk
t:commenc on {x}	AMhL9
t:commenc {x} ending	INfO:
t:confirm that the	;MKGd
t:connection # is	aK>LE
t:content will be	ANMNa
t:contract end date	>GaJA
t:contract for your	@KlK2
t:contract with the	CK=Kd
t:contract ⏎ due	eJ?<@
t:cost $ #	>GZF^
t:cost £ #	^B5:L
t:could i have	dNMH;
t:could not be	>NCNf
t:council tax #	dEDMB
t:coupon so that	fOIG:
t:cover : frame	HLfL9
t:cover start :	LN;Jg
t:cover you until	DM8Hi
t:coverage information section	LOcF>
t:credit $ #	U@GOZ
t:credit note #	6MKKj
t:credit to the	gOEC;
t:credit to your	;CGIj
t:crouch {x} mrs	JM@Le
t:cs # date	@KEIj
t:cs # ⏎	@JADn
t:current charg due	cNON=
t:current month :	?JDMj
t:customer bill for	AOMOa
t:customer name :	KNBNa
t:customer no .	aN>MD
t:d # b	HN:Gg
t:d # shall	HL>Lb
t:d # ⏎	@IGG_
t:d . pringle	JNALd
t:d o b	DK0Hk
t:dagteken {x} ⏎	EOHJa
t:daily use #	HM@Ma
t:date # #	BMCMc
t:date : #	?KVGQ
t:date : {x}	HBZ@O
t:date : ⏎	8J]HK
t:date amount ⏎	e^II4
t:date and time	GNHIb
t:date de délivrance	AHBEa
t:date de naissance	IMGJa
t:date due :	tLF@-
t:date expiration #	CGeC<
t:date filed :	DLDGc
t:date for payment	lFCI5
t:date for the	FKEaC
t:date issu :	INENa
t:date limite de	aJDIA
t:date of birth	CJ6Ew
t:date of commencement	CM4Jo
t:date of discharge	BMFKa
t:date of examination	FNDGe
t:date of expiration	?HMCW
t:date of expiry	7C~A"
t:date of hire	GNCKb
t:date of issue	VA;<^
t:date of loss	GMELa
t:date of maturity	8LZFM
t:date of notice	MOBLb
t:date of offence	@NEMd
t:date of registration	=M3Lr
t:date of service	@M9Jq
t:date of this	8KaAJ
t:date of vest	IPFNa
t:date of your	=LCEi
t:date s :	8IZEM
t:date time :	DOMNa
t:date without fine	dNKN=
t:date {x} to	EOEOb
t:date {x} ⏎	e:TF@
t:date ⏎ {x}	fJaN1
t:dated as of	IMBKc
t:dated chequ for	bOOW:
t:dated {x} .	VJ;@a
t:datum eerste toelat	GLBDc
t:day . ⏎	[L=TF
t:day for payment	IC=?_
t:day for the	aLE<H
t:day in the	>NAEh
t:day new day	BGE:f
t:day of school	DNCKb
t:day of travel	=KaHH
t:day up to	YN?BU
t:day with us	9JN5b
t:day work :	HL4Gm
t:day {x} ⏎	>H65q
t:day ⏎ fri	GKL=b
t:days . ⏎	[NUV9
t:days : #	:K[KQ
t:days of grace	bHID9
t:dc # aeaf	mLGL3
t:de # %	VM8IW
t:de # €	MJ#-a
t:de $ #	kI=I9
t:de cargo :	H[@=Q
t:de facturación :	AMDGe
t:de la comunidad	XLB@P
t:de nacimiento :	?J?9j
t:de nous faire	cKGC?
t:de pago :	Xa79A
t:de validité :	=Hg<=
t:de wit ⏎	CAI@]
t:dear customer bill	AOMOa
t:dear customer your	=I]KI
t:dear customer ⏎	GNGMb
t:dear famili ⏎	EMGKb
t:dear julie parfitt	LL>Md
t:dear member ⏎	@L[JO
t:dear parent and	DNGc@
t:debit of £	>KKNc
t:debit order runs	9aCDI
t:declaration effective {x}	NOdM;
t:deduct from your	^dBL.
t:del # al	5L=bC
t:del {x} .	8I=6m
t:del {x} al	[J67P
t:den eingang ihrer	KL=Jc
t:depart date :	GOCMb
t:deposit of #	3NAAp
t:deposit £ #	f>JF=
t:der betrag bis	eJHC;
t:der betrag wird	2aGJM
t:der betriebskosten ⏎	KNBLa
t:der klasse #	?G8aQ
t:dermot ⏎ lovely	JOJf;
t:des ecol date	hNJK9
t:description amount ⏎	ANNOb
t:detail bill period	LOENa
t:detail ⏎ date	KNEKa
t:die hauptuntersuchung ist	=KaAB
t:direct debit .	U@AB^
t:direct debit :	>OKHY
t:direct debit of	==JLi
t:direct debit on	7VJ=Z
t:direct deposit on	GKDaE
t:discharge date :	7J?Dk
t:disregard the reminder	CONIa
t:dividend of #	:NJFh
t:do not have	7N?Ai
t:do so before	ZNBS?
t:dob : {x}	IMaKB
t:dob {x} ⏎	<@K8g
t:doc no .	BMDKf
t:don't have to	8N?Bi
t:draw is on	<MD]L
t:drop off your	ANaLB
t:du {x} ⏎	_H]=:
t:due # ⏎	BEC4c
t:due $ #	iS?5:
t:due : $	AdJDC
t:due : £	R0F2U
t:due back by	=OMF_
t:due by {x}	8IAFk
t:due date :	n;%a1
t:due date of	7MDCm
t:due date total	.NNMq
t:due date {x}	@C.]_
t:due for renewal	8F];L
t:due in the	?OIV[
t:due in your	3IE?p
t:due no later	EM_:U
t:due on {x}	ZLF_@
t:due to be	<M8;n
t:due to you	*G;6x
t:due {x} #	8LJHh
t:due {x} $	<HNNe
t:due {x} .	/DBBr
t:due {x} delinquent	<KNNd
t:due £ #	E@@8_
t:e . by	bNGLA
t:e . until	5GVIb
t:e f .	ZI9DT
t:each . ⏎	aNHE@
t:ee ee ee	>HEFe
t:eerste toelat :	GLBDc
t:effect from {x}	IOELa
t:effective date :	3GFCi
t:effective {x} to	KMqK,
t:effective {x} ⏎	DEf;<
t:ein . ⏎	ELIFb
t:eingang ihrer kündigung	KL=Jc
t:el recibo de	EI@Da
t:el {x} .	8K7Dk
t:el {x} y	TK2>]
t:el {x} ⏎	WFR7K
t:electoral roll :	HKAAe
t:electric meter detail	LOENa
t:employee . this	HL>Lb
t:employee name :	JN@Nc
t:en la cuenta	ZMF>M
t:en su cuenta	QW<AN
t:enclos coupon so	aOKJ?
t:encounter ⏎ admitt	HLGKa
t:end date :	2F^EG
t:end of january	hOCK8
t:end of the	dK<EN
t:end on {x}	8MfB@
t:endet somit am	5H_?N
t:ending # is	GLdN=
t:ending # on	VX0GL
t:ending # will	?QSOP
t:ending # ⏎	INaN@
t:ending at midnight	DNfM;
t:ending {x} ⏎	aKFHG
t:ends at #	=Le;B
t:ends on {x}	_A<<M
t:ends with the	ANkK7
t:ends {x} ⏎	e>EFL
t:entro il {x}	TG88]
t:epotnt expiry #	:A4Ep
t:est valable jusqu'au	GLdE;
t:estimat tax voucher	bMGG?
t:eur . ⏎	]K<DK
t:eur fällig am	=LFHd
t:euro . ⏎	LI:NX
t:expect it in	;NDCf
t:expir end of	HNcN=
t:expir on {x}	GN9Lh
t:expiration date :	<FjE8
t:expiration date d'expiration	@HCCa
t:expiry date :	>GfE=
t:f . judge	BM?Ie
t:factura # #	<I>Gk
t:facturación : del	DNIJa
t:factuur # #	>G@Gf
t:fahrzeug : kombi	A?R<U
t:fake com triddel	cNJC?
t:fall away on	3LaLQ
t:fall due on	pI8?6
t:fall to be	dNZI4
t:fecha de cargo	UW>9J
t:fecha de emisión	>FA@e
t:fecha de la	:MCHj
t:fecha de nacimiento	>I?9l
t:fee must be	dME@=
t:fee of #	aL@CD
t:fee r #	7IVKb
t:fees are payable	aNLM>
t:fees £ #	fMLH9
t:fees ⏎ effective	JMDJc
t:fiesta first register	KN>Md
t:file form #	UMC<P
t:file your return	;KCZR
t:filing statu d	KM?Nb
t:fill in the	EOId=
t:final date for	]JDa;
t:final payment £	?[NOS
t:finanzreport nr .	DKDLe
t:fine $ #	AHIHa
t:finish on {x}	ca7L:
t:finish up on	<MTET
t:fire station on	@J8?i
t:first aid certificate	@Jc@>
t:first aid course	CMFLa
t:first check cover	@KENe
t:first dose given	GLI@_
t:first half $	eKON<
t:first payment :	pBNM1
t:first payment on	hJOL:
t:first payment to	7MONi
t:first time on	PX;HQ
t:first £ #	Q;?MY
t:five year .	AMdB?
t:fixed rate on	FKaM>
t:flat # #	DN>Lh
t:flat at #	SO@KW
t:food hygiene certificate	INaJA
t:for # #	^L_M9
t:for # days	-HO?e
t:for # month	-@g?L
t:for # on	:KBbE
t:for # to	bOD>C
t:for # year	@MEEb
t:for # ⏎	?M:Gh
t:for $ #	7E6:s
t:for a fixed	IMcJ>
t:for a free	BI;Ih
t:for a new	CMA=g
t:for a review	8NDj8
t:for a term	@NTGX
t:for a year	CLgG:
t:for another year	FL:Fj
t:for anyone who	ALFDc
t:for detail about	LOcF>
t:for edie born	HNKIa
t:for good on	dDB9H
t:for it .	9NGZZ
t:for it by	GKC7a
t:for jury service	MOCAe
t:for level pay	bMHA?
t:for one year	:LeGB
t:for payment :	hEA@?
t:for payment by	AMMHa
t:for renewal on	8F]<K
t:for six month	@NaAS
t:for the final	=aILF
t:for the first	SR5XI
t:for the flat	LJ<]I
t:for the fridge	FKEaC
t:for the month	BKDEc
t:for the new	@KE[M
t:for the period	5FH@d
t:for the price	AK2Cr
t:for the tax	?MGKb
t:for the time	@NaHE
t:for the winter	@L@Jc
t:for the year	NCD5a
t:for this month	SK?IV
t:for three year	7JfDH
t:for twelve month	LOfJ:
t:for two year	8KrB2
t:for which you	>NbHC
t:for year #	DM>Me
t:for you .	;KC@g
t:for you ?	=IWRD
t:for you on	6M=cN
t:for you to	ZJ9YF
t:for you until	_L_Y'
t:for you ⏎	>IE]J
t:for your favourite	?GIA^
t:for your flat	ZL_J6
t:for your house	?MWGN
t:for your payment	AMOPa
t:for {x} and	dK@N>
t:for {x} to	9J>YY
t:for £ #	5:(Rp
t:ford fiesta first	KN>Md
t:form # by	UMC<P
t:form # interest	UMC<P
t:form back by	CONaE
t:frai de #	9MIHg
t:frau ursina caduff	ILEHa
t:free # gb	9Ho<2
t:free . ⏎	JNCLa
t:free delivery on	KLALa
t:free if you	FOLDa
t:free of charge	@IKYQ
t:fri {x} .	=LIOa
t:fri {x} mon	GHF=f
t:friday {x} .	8KB>m
t:friday {x} monday	GMGEa
t:friend of the	9B[?L
t:from # :	=KK@a
t:from # am	7H:Ik
t:from # pm	>M<VY
t:from # to	<M@h?
t:from $ #	2K5Cx
t:from last year	?NM]E
t:from r #	;LBDi
t:from the date	:L]MJ
t:from to ⏎	BKaIB
t:from us on	_I;GF
t:from you by	oGO^#
t:from you on	aH;GF
t:from your account	f3>HA
t:from your bank	OdJE9
t:from your card	c.4GI
t:from {x} #	GMs<.
t:from {x} and	;Ia;N
t:from {x} finish	BNAHe
t:from {x} till	FN:Mh
t:from {x} until	7GOZL
t:from {x} ⏎	a?a&C
t:from £ #	0DU@]
t:full . ⏎	>OLMd
t:full amount by	aOKIB
t:für # :	aKEL@
t:gas safety check	JM;Ga
t:gas safety record	GMaD@
t:gave on {x}	KO@Jc
t:geb . {x}	HNFGd
t:gesamt # €	aIIK?
t:get $ #	=IAJd
t:get it to	ZMBR?
t:get one free	FM:Hf
t:get to us	UOGU<
t:get £ #	aKH@M
t:give again from	CMJCc
t:go off on	dJ;L@
t:go out on	ME5<_
t:go to your	9FCAl
t:goes back to	?NDCe
t:goes on until	8NVET
t:goes out on	dG/IE
t:goes up by	@NGNc
t:good for #	<M:Jh
t:good sold are	GMD@g
t:good up to	6EU?T
t:grade # ⏎	@ME^H
t:grant for the	KNdM<
t:grant to you	FOeL<
t:grant up to	@NXJM
t:gst $ #	AMBNb
t:gst reg .	JNGKa
t:guarantee on your	?GoH1
t:guten tag frau	EK3Gl
t:guthaben # €	5GAHj
t:guthaben von #	4IFKk
t:gültig vom {x}	HKbI@
t:h # m	CNBLf
t:h # ⏎	=J@]L
t:half of the	ZF:3S
t:half price .	GN?Jb
t:half price on	<K=Fg
t:hall on {x}	YOG?X
t:hand in at	@O>fH
t:hand over {x}	BME>e
t:has been cancell	BN>Lf
t:has been extend	BMfD=
t:has been receiv	dJB6G
t:has been told	:NCUa
t:has been withdrawn	GNCJb
t:has not been	lNAD4
t:has promis us	8MHBf
t:has to be	oDAa%
t:has to pay	7NEGh
t:hasta el {x}	JGS@S
t:have been due	@OLHa
t:have effect on	GLaCE
t:have it by	AJ+Ra
t:have left the	<Ng;<
t:have not been	@MFMc
t:have the #	EK=Ac
t:have the money	CMC<c
t:have to be	OMkJ.
t:have to pay	[L24S
t:have your #	]M>>O
t:have your check	iNGC7
t:have your cheque	dNH@B
t:have £ #	8LF@h
t:head of strategy	HNFMa
t:health form to	FNJb>
t:health ⏎ on	IKFGa
t:hear from us	aJ;>G
t:hear from you	:K5eN
t:heard from you	5LhA<
t:hello dermot ⏎	JOJf;
t:hereby certify that	ANIMa
t:het openstaande bedrag	SIF?U
t:hiermit bestätigen wir	KL@Jc
t:hire £ #	eGEG@
t:ho # #	JNbM?
t:hold it until	TL6SS
t:hold with us	EMfH:
t:holder : you	HNdI:
t:hour . ⏎	?ZK?X
t:house ⏎ the	aM@BF
t:höhe von #	PIE@W
t:i e .	T_TA6
t:i got your	AKE>c
t:i owe you	:NKJe
t:i'd like it	iN?>;
t:id # #	?NZNK
t:id # ⏎	aDC>L
t:id : #	EMBKg
t:id : de	EJ>Ef
t:id no .	KNDLa
t:if it could	gMA?;
t:if it is	bLZD7
t:if the £	mOMF2
t:if this is	jMGE6
t:if this isn't	TKD>R
t:if unpaid after	aKGJ@
t:if we don't	8LW]F
t:if we haven't	YI^7@
t:if we receive	bNMN?
t:if you book	4LA9o
t:if you can't	<N<h>
t:if you cannot	aOMI@
t:if you do	EM7ZT
t:if you haven't	:M[MP
t:if you order	<M6;p
t:if you pay	eMHB:
t:if you ring	BOMGa
t:if you sign	EOH@c
t:if you think	HOFd9
t:if you want	8NcM;
t:if you'd rather	TO^B:
t:if you're out	gLC<@
t:if £ #	WK9<U
t:ihnen # €	0KFKm
t:ihr guthaben von	?LIMa
t:ihr vertrag läuft	LMANa
t:ihre abschläge für	aKEL@
t:ihrer kündigung vom	KL=Jc
t:il tuo abbonamento	>GW:R
t:il {x} ⏎	NE5<a
t:important payment and	LOcF>
t:in . ⏎	bNC@E
t:in : {x}	JN4An
t:in a #	EMDGh
t:in advance ⏎	eL?G@
t:in at the	_N>FU
t:in by the	aNFBC
t:in by {x}	LK=8c
t:in force until	DKT@R
t:in force up	<LSBT
t:in from #	DN?h=
t:in full by	jKAB9
t:in full on	IE@Ga
t:in höhe von	YF@>O
t:in office until	IOD=g
t:in one go	jI=@;
t:in order until	DJc>?
t:in our account	aOMM?
t:in our client	aONNA
t:in respect of	?O[MK
t:in the ballot	>LIKa
t:in the envelope	XNKZ@
t:in the hall	INE;i
t:in the hut	bNGC@
t:in the last	[K8EO
t:in the library	IPN>d
t:in the mail	6ME<l
t:in the post	8MC?l
t:in the shop	_N7RM
t:in the tin	^NKX8
t:in the uk	LOM<d
t:in the week	;LI=l
t:in the year	GNBJb
t:in three lump	?OFOb
t:in time we	7NHLj
t:in use until	GN<Be
t:in witnes whereof	CMFGc
t:in writ by	3K^LN
t:in your account	%D9?~
t:in your area	JNHCb
t:in your bank	)=96}
t:in your case	RKR?O
t:in your name	CLha3
t:in your street	JNBJb
t:in {x} ⏎	@H/<o
t:in £ #	9JLMj
t:inc . ⏎	DMIKb
t:incident detail ⏎	KNEKa
t:information as of	EI?Lc
t:information section for	LOcF>
t:installment $ #	f;?JB
t:instalment # $	hNON8
t:instalment # of	RA?ES
t:instalment of £	[?HKI
t:instalment will be	+ZCDd
t:instalment £ #	S@LLP
t:instead of {x}	UN=KX
t:insurance policy page	IMALb
t:interest # %	bJWK8
t:interest certificate for	JN6Ki
t:interest rate #	YN^O=
t:interest rate on	:JSLW
t:interest ⏎ file	UMC<P
t:international sdn bhd	IJGGa
t:into your account	.DB]b
t:into your bank	@HLEb
t:inv # {x}	?OOPa
t:inv # ⏎	aDE<H
t:inv no :	DLDHi
t:invoice # #	:KKEk
t:invoice # due	8LK@j
t:invoice # ⏎	6B?8o
t:invoice : #	?NJLd
t:invoice date :	_D>=F
t:invoice date {x}	bOLH?
t:invoice no .	COGNe
t:invoice no :	-LIKx
t:invoice number #	mJ@K6
t:invoice number :	bKFLA
t:invoice ⏎ date	ALDJi
t:ip # server	ALJNc
t:is # .	_LE6I
t:is $ #	KC,4b
t:is about to	FNcI?
t:is back from	COIBf
t:is book for	PD30d
t:is clear by	hMAE:
t:is clos on	6J;7m
t:is coming to	@LOCZ
t:is done on	<IaCG
t:is due .	=Lac9
t:is due at	]KF=H
t:is due back	8LBaJ
t:is due by	:b[V/
t:is due on	M6-dO
t:is due to	7Id9R
t:is effective from	HL:Mf
t:is enclos .	WN>J^
t:is expir on	JNaO@
t:is fixed for	FOGJa
t:is for a	ELeF<
t:is for one	<LaJD
t:is free for	:M98n
t:is going to	>MNL[
t:is good for	?MlF4
t:is grant up	@NXJM
t:is here .	WM<VL
t:is in force	?KS@T
t:is in place	>MSGS
t:is made on	[J=HQ
t:is need before	YN;JV
t:is not a	=K?9j
t:is noth to	;MKJe
t:is now clos	7MF?l
t:is now due	dLIK?
t:is now on	@MIMa
t:is on its	>IA>h
t:is on {x}	DI;RY
t:is open until	<MD_J
t:is over on	H.Z=N
t:is owed to	aKDDD
t:is paid by	kL:L:
t:is paid for	?MZJL
t:is paid up	COgL9
t:is payable on	FK@I_
t:is payable to	cNFK@
t:is ready .	;^Ba;
t:is spent on	^FWF6
t:is still unpaid	fNEJ:
t:is to be	~E/-)
t:is to say	^NWG<
t:is up on	#<j6C
t:is valid only	>NQAU
t:is valid till	<NiL9
t:is your to	ZM]C9
t:is your until	9MlI6
t:is {x} .	9KCIb
t:is {x} and	cLG?A
t:is £ #	t0039
t:isn't here by	aOGCC
t:issu : {x}	aJ8N=
t:issu on {x}	KOaLA
t:issu {x} expiry	NP<Oe
t:issu {x} ⏎	eFR8B
t:issue date :	AM?Lh
t:issue date de	>G>Dd
t:issue date {x}	_JWE@
t:issue {x} ⏎	XI]A@
t:ist am {x}	9KX@X
t:ist bis zum	ELQ_>
t:it . ⏎	IK69f
t:it at the	cOMCA
t:it back by	JJ@SV
t:it before we	dM@B>
t:it by {x}	9JF@j
t:it can be	3Lh6G
t:it could be	gMA?;
t:it ends on	HLfM9
t:it expir on	INcI>
t:it finish on	HL6Kj
t:it has to	NNN:Z
t:it in the	TN>Z;
t:it in your	2L?Ao
t:it into your	?KMFb
t:it must be	]N7CN
t:it no later	aM7Q=
t:it on or	UOH8S
t:it on {x}	8M^:S
t:it reach us	lOF8;
t:it replac the	BLCHb
t:it should arrive	ANHFa
t:it should be	@OHHa
t:it stop on	1KXJV
t:it to me	kOF8;
t:it to the	DM<Lc
t:it to us	MM;d3
t:it to your	Q>>Fa
t:it up by	lL:9@
t:it was a	KNAMb
t:it was due	5NHFk
t:it will be	0>O;a
t:it'll be in	:GB<k
t:its : co	GMGLa
t:its close on	@IK?Z
t:its end on	DMfK>
t:its money on	9OELj
t:its term on	BNeN<
t:its way and	DNILa
t:jahresbeitrag von #	KaHK=
t:john smith ⏎	:MBIk
t:julie parfitt ⏎	LL>Md
t:jury service on	LOAKb
t:just a nudge	IOdD<
t:k # ⏎	BNGCc
t:k . ⏎	IOIIa
t:katz ⏎ date	INDLa
t:kindly let us	mMC5=
t:know your number	SM=]G
t:kraftfahrtversicherung nr .	JMEKb
t:krijgt € #	;JECf
t:ksh # .	IN;@d
t:ksh # {x}	cIEL>
t:ksh # ⏎	^C37P
t:kundennummer # #	?AP?V
t:kyle renshaw born	HHCGb
t:können sie bis	?KX[:
t:l # #	ILDLc
t:l mrs d	KNCMa
t:la calle olmo	@MTFR
t:la junta del	CMFJb
t:la période du	CMGLc
t:la sua patente	JM/Jp
t:la tua disdetta	AK?>f
t:lane mountain view	HN5Nk
t:last bill $	;LNPf
t:last date :	XM=KK
t:last date for	jKaH2
t:last date without	cMIL=
t:last day :	/HTAW
t:last day for	]7EQD
t:last day is	<LgL;
t:last day of	"Bc4N
t:last day with	<LH;e
t:last day work	HL4Gm
t:last direct debit	@_EKH
t:last look at	GNBKa
t:last pay increase	;LJMe
t:last payment receiv	<KNOd
t:last service :	>K[>N
t:last time on	WK[H?
t:last work day	;CeCD
t:later than the	cOKC?
t:later than {x}	=MAU^
t:lawn care ⏎	5GBHk
t:lbs # y	HMHKa
t:le {x} .	M@UCQ
t:le {x} ⏎	K=RRI
t:lease : {x}	JM6Jm
t:lease begin on	JOaMA
t:lease expir on	MOcO=
t:lease is up	@KPGT
t:lease on the	=K]JH
t:lease shall be	IM<Nc
t:lease shall commence	JN9Og
t:lease term is	<LaJD
t:lease term ⏎	HL8Kh
t:leav us on	5J7:o
t:leav your account	uB@J+
t:leav your bank	eBBX6
t:leave canada by	=Jd??
t:leave canada on	WK^@A
t:leave it in	fLA9B
t:leave to remain	EMbDA
t:left # ⏎	@Lf@:
t:left . it	ENdM=
t:left . ⏎	?JG>a
t:left : #	INdK9
t:let me have	NOI^;
t:let me know	?M@aJ
t:let the office	BOAb@
t:let us have	jI4O*
t:let us know	5MdDU
t:level pay at	bMHA?
t:levy $ #	aNKLA
t:liam r .	DNHNb
t:lic : anx	GN:Mf
t:licence for the	?LJKZ
t:licence for your	GMcK>
t:licence to occupy	ENdJ=
t:licence valid from	NN=Oc
t:licence you hold	FNaL@
t:limite de paiement	aJDIA
t:list . ⏎	9L>?j
t:loan # #	cLFL?
t:loan a c	aZDL6
t:loan number :	DNGNb
t:lodg with the	LI=UU
t:look at the	AM??f
t:look at your	;J?<o
t:look for it	RJB<Z
t:look out for	LA:4_
t:loopt af op	BFaEC
t:lop days :	<NIOd
t:lot # {x}	CMAMd
t:lot . ⏎	DOLDc
t:lovely you're in	JOJf;
t:límite de pago	[G@@K
t:m # ⏎	VH@AX
t:m . m	VZCG@
t:m . on	VNb?;
t:m . verhoeven	EG@Cb
t:m . ⏎	@NAg;
t:made on {x}	?M]ML
t:mail no later	BNHDb
t:mandate for cineplay	=AUK^
t:manufacturer's guarantee on	MNbN?
t:marble coat cookware	AD9Cg
t:march ⏎ #	@MHMf
t:martha quilt example	?JCIb
t:masern mump röteln	HNEIa
t:may pay one	aOONA
t:me by sat	HOL?]
t:me by {x}	8KEAj
t:me have it	IOJa:
t:me know by	?M@aJ
t:member # #	HK?Id
t:member since {x}	HMdH>
t:merci de nous	ZJ>[6
t:meter detail bill	LOENa
t:meter read {x}	aNKGC
t:mevrouw de wit	JK5Il
t:mid term {x}	FN@Gc
t:minimum payment #	QJG@Z
t:minimum payment $	A:LKa
t:minimum payment £	dNKCA
t:minimum term is	HMdN;
t:minorée # €	aMJL@
t:minut of the	CMKGc
t:mise en circulation	BLAGg
t:mois de décembre	CM@Be
t:mon {x} ⏎	IIHBb
t:monday {x} .	8NBBk
t:money in by	cOJF@
t:monsieur ⏎ la	HNBKa
t:month $ #	aMGID
t:month . ⏎	PH,?f
t:month and the	@LWFV
t:month commenc on	9JSJU
t:month commenc {x}	FMiN8
t:month contract ⏎	eJ?<@
t:month this policy	LNAOa
t:month will be	:BHOh
t:month ⏎ from	eMFH<
t:monthly amount $	bKIN>
t:monthly service fee	;MDMj
t:monthly topical parasite	GKEIb
t:moodley kavitha dob	JIIGa
t:move out by	CLO6]
t:mr b .	<KCGh
t:mrn : #	HM>Fd
t:mrs a .	LN=Jf
t:mrs d .	aIALF
t:mrs f .	JNDKa
t:ms r .	KMBLa
t:mump röteln #	GNEHb
t:must arrive by	OM>g3
t:must ask you	NOaA<
t:must be done	XN>YD
t:must be in	nMA@4
t:must be lodg	<L]a3
t:must be paid	dI28E
t:must be postmark	aNHH@
t:must be receiv	bJ6R?
t:must be renew	ENaH=
t:must be replac	@McE;
t:must be with	FG8H^
t:must have left	7Mi5B
t:must have the	^NIZ6
t:must have your	WMD^;
t:must leave canada	=Jd??
t:must not arrive	@MTHQ
t:must reach the	CL7[P
t:must reach us	VH:UG
t:must tell us	FOdAF
t:n # #	7IDFg
t:n # ⏎	[D^9=
t:n . #	VJ8FZ
t:nach kanada :	>JZHN
t:nachzahlung # €	U5=@Y
t:need . ⏎	MO?Mc
t:need it by	gOH?<
t:need the $	bONEA
t:need to be	DMgS3
t:need to pay	OK<AZ
t:net # .	jIF9;
t:net # ⏎	lA96=
t:net pay #	;KGLg
t:new amount will	@MKNb
t:new balance #	VK=L[
t:new day ⏎	FJJ<b
t:new lease :	LNBJb
t:new rate #	KO@Oc
t:new rate will	BIKMa
t:new year's day	WN9[I
t:new york ny	iGMG9
t:next bill around	EKDLa
t:next bill date	WI^E<
t:next meter read	AKI@h
t:next schedul read	;B>Cn
t:next service due	>IUEY
t:night from £	EMIJa
t:no # #	@KCIg
t:no . #	N?d1E
t:no . :	7KCJq
t:no : #	7J:F|
t:no : cs	IMIJa
t:no charge .	FM;Df
t:no cs #	DLHMb
t:no earlier than	>MX9a
t:no join fee	@NC@d
t:no longer be	=KTDQ
t:no overdraft fees	FLCKa
t:noch bis zum	AL]=L
t:nos . #	GNCCc
t:not a bill	DLCDb
t:not arrive after	@MTHQ
t:not be deliver	9MKJg
t:not be renew	BNdK<
t:not fit for	KObL@
t:not have to	7N?Ai
t:not paid by	_M@JF
t:not paid for	lOEM4
t:noth to pay	/JD@p
t:notice . ⏎	HI::e
t:notice date :	HMBKe
t:notice given :	AN6Gm
t:notice no .	KN>Le
t:notice to vacate	CNY@Q
t:nous faire parvenir	cJFA?
t:now $ #	?NHaC
t:now clos .	7MF?l
t:now due $	@[NLL
t:now due on	bLJLA
t:now pay noth	DNAMa
t:nr . #	2C_BP
t:number # #	aDYB=
t:number # dc	kNHN5
t:number # deposit	>NGOd
t:number $ #	nNNM2
t:number . ⏎	HNHMa
t:number : #	VH>DX
t:number : ⏎	<NBNi
t:number will be	DDFFb
t:number ⏎ #	BHHDd
t:nummer valt rond	=L]=J
t:nur # €	:G5@i
t:nur noch bis	<IW;T
t:ny # #	dGNO>
t:o # #	cG9BI
t:o . box	EL@Ic
t:o b .	DK0Hk
t:of # %	OKO<T
t:of # :	^I4EL
t:of # euro	bG<?D
t:of # is	WL5JT
t:of # ksh	dLFN=
t:of # on	7b:LN
t:of # per	dNLL=
t:of # was	BAJNj
t:of # will	OD9H_
t:of # £	P=KNU
t:of # ⏎	l>M.<
t:of $ #	T[E6J
t:of birth :	FL9Gk
t:of date on	FLiM7
t:of each month	7a8EQ
t:of employee .	HL>Lb
t:of employment :	GMDKb
t:of examination :	IOEHb
t:of expiration date	@HCCa
t:of expiry :	LNaL@
t:of expiry date	AEkA3
t:of expiry ⏎	:@k;5
t:of grace are	hL5G>
t:of issue :	=KKHa
t:of issue date	>G>Dd
t:of issue {x}	[H^@=
t:of it by	WNAZ8
t:of ksh #	IN9Fc
t:of notice :	MOCMa
t:of registration {x}	KO<Ne
t:of rs #	NFK?X
t:of rs .	PZ=_@
t:of service :	HNcI>
t:of term :	EOdA@
t:of the month	cDG?F
t:of the old	INdK?
t:of the parti	?LDIg
t:of the season	<NHI^
t:of the wedd	SJ@FS
t:of this bill	:NILe
t:of this lease	IM<Nc
t:of usd #	TI9DS
t:of vest :	IPFNa
t:of your account	_[EK8
t:of your passport	IOW^<
t:of your pension	9]DKM
t:of {x} #	DNBOc
t:of {x} .	GJ9Dc
t:of {x} to	INgN:
t:of £ #	V<=5a
t:of € #	AAK7d
t:off . ⏎	ANM@d
t:off to the	DOJDb
t:off when you	ENCNa
t:off your card	Q=6A^
t:off your cheque	V]JN<
t:office not later	aO@X8
t:office of the	;J>;i
t:ohne abzug bis	aJDFA
t:old lease :	KM8Lk
t:on . ⏎	DHEFd
t:on : {x}	NMI9[
t:on account £	hKLF=
t:on file :	<GHH^
t:on its way	4]@?Z
t:on new year's	WN9[I
t:on or about	:J?=p
t:on or after	0GKBq
t:on or before	a>NM?
t:on or just	PM@CT
t:on the #	C_<UL
t:on the back	aKC@G
t:on the first	l@<<;
t:on the last	.>OEi
t:on the list	<NaBF
t:on the night	AMDEd
t:on the van	SM:]E
t:on the {x}	QO=E]
t:on to it	;G=[R
t:on tuesday {x}	>NB]Q
t:on us .	@MDFb
t:on your account	59f<T
t:on your card	6:a3d
t:on your roof	BJeEA
t:on {x} #	CK>8f
t:on {x} :	IHV@U
t:on {x} ;	KD/PZ
t:on {x} and	OUT.Q
t:on {x} for	]L9>V
t:on {x} is	DMHBa
t:on {x} or	@MDJc
t:on {x} so	aL[3>
t:on {x} the	AFFKc
t:on {x} with	:K_DJ
t:on {x} ⏎	NWZN?
t:on ⏎ #	9BQHX
t:one cheque by	aONM@
t:one go by	iOME9
t:one in your	<M^AM
t:one way ⏎	FNCLa
t:one weekend :	ANDBb
t:one year start	<LaJD
t:only if the	aO[D6
t:only up to	=NO?W
t:op {x} .	[MDZ?
t:open balance #	@LKKc
t:open date :	CMEGh
t:open from {x}	YK4aI
t:open late on	3MC^O
t:open until #	=N<Bi
t:or before the	bNGG?
t:or before {x}	SE;8Z
t:or just after	PM@CT
t:or this form	CNJ>b
t:ord # reg	HMJKa
t:order # :	DONFa
t:order by noon	CNJFb
t:order date :	>aEJA
t:order you set	VN@FR
t:original hire date	AMDKc
t:other £ #	fLHH>
t:our account by	kMGI5
t:our client account	aONNA
t:our office by	INaO6
t:our record show	WMX[<
t:our ref :	DNFMa
t:our term are	dOLM=
t:our £ #	YA;MP
t:out for it	4KF>l
t:out for the	SJ<GX
t:out of date	BHpG1
t:out of the	2HQn4
t:out of your	Za)IB
t:out on {x}	bHDQ=
t:outside your door	DMX<N
t:over # month	>LOOb
t:over # s	:NEAj
t:over to us	PMC=Y
t:overdraft fees effective	FLCKa
t:owe $ #	aJBDF
t:owe you £	6KFKi
t:owe ⏎ service	>JVFN
t:owed to you	?NIIa
t:owing $ #	dINK;
t:oyo # resort	DKFGd
t:p o .	EL@Ic
t:paga hasta el	gG>?:
t:page # of	];":R
t:page # ⏎	?J?_K
t:paid $ #	'CG>y
t:paid . ⏎	cK9DA
t:paid by card	,?4C{
t:paid by the	1LDDr
t:paid by you	bNGL?
t:paid by {x}	IJY>R
t:paid days :	<NIOd
t:paid for #	DOJNa
t:paid for .	AFBKe
t:paid in full	HJbEE
t:paid into your	:FHMi
t:paid on or	gNFE>
t:paid on {x}	@MEFd
t:paid to the	hNJE7
t:paid to you	0K6Hx
t:paid to your	AJGJa
t:paid up by	jOBI8
t:paid up to	>NhG;
t:paid with thank	<KHEf
t:paid £ #	3K>Jo
t:paid € #	?NMNc
t:paid ⏎ #	aB@GB
t:painter start on	COA>f
t:part and labour	:L^CI
t:part {x} ⏎	_<;BG
t:part £ #	dKMO<
t:pass {x} #	HK5Ji
t:past due after	dKBJ@
t:patient : mr	LNDMa
t:patient id :	FMEMa
t:patient moodley kavitha	JIIGa
t:patrick's day clos	FMIFa
t:pax s ⏎	HMIJa
t:pay # ⏎	?MIMc
t:pay $ #	]FB>I
t:pay at sdge	bMHA?
t:pay at the	iNK=:
t:pay by :	aNLK?
t:pay by {x}	4MIcQ
t:pay by ⏎	iCLM8
t:pay date :	<NIOd
t:pay it by	mHHB<
t:pay no later	hNKH9
t:pay noth until	BNHMa
t:pay one cheque	aOONA
t:pay online before	hNJI9
t:pay online by	dOOL>
t:pay period {x}	=M>Nl
t:pay the claimant	iNMI6
t:pay this amount	hJBB;
t:pay this bill	aOMI@
t:pay this by	eNMM;
t:pay you #	5NLLj
t:pay you the	1KKJo
t:pay £ #	]576O
t:payable $ #	XH@:Q
t:payable by you	pMKH/
t:payable by {x}	:NMKf
t:payable in advance	cNJF?
t:payable in full	iNJL1
t:payable on or	WJ?@O
t:payable to the	UM@BP
t:payable to you	,J=Ev
t:payer pour le	dJGI;
t:paying your bill	aOMI@
t:payment # $	jHMN7
t:payment # ⏎	g@IA?
t:payment $ #	;i<GO
t:payment : {x}	M?EBY
t:payment and coverage	LOcF>
t:payment date :	.GKNr
t:payment due $	lMPO5
t:payment due :	0<A;r
t:payment due date	X4;?P
t:payment due on	8NNKi
t:payment is due	LbDB:
t:payment must reach	SLJ9W
t:payment of #	eGHI=
t:payment of $	1DFJr
t:payment on account	k=KE9
t:payment term :	aKIL@
t:payment to you	,D?=u
t:payment will be	;W=>a
t:payment £ #	_T@9E
t:pencill you in	GOG@e
t:period # ⏎	OM;W^
t:period . ⏎	>MYXF
t:period : {x}	@IbDD
t:period from {x}	JNmL4
t:period of charge	EKAMf
t:period up to	LOaC@
t:period {x} to	S>[DF
t:period {x} {x}	YG@LL
t:period ⏎ lot	>KAKh
t:period ⏎ {x}	8D5Co
t:periodo : del	DNKEd
t:periodo : {x}	IOBMc
t:periodo de facturación	AMDGe
t:periodo facturado :	;MCIg
t:permit for the	GMbG?
t:pick it up	AL;>e
t:pick up from	?J9@i
t:pick up until	<L=f@
t:place in the	=Maa=
t:plan : #	;KfC>
t:please disregard the	@OOIb
t:please ignore the	>OGGd
t:please let us	nNG6?
t:please note the	7K:?n
t:please pay before	fNLN<
t:please pay by	^JIT>
t:please pay the	oNNH3
t:please pay this	aOOMB
t:please remit by	bMLHD
t:please sign the	DOLb?
t:plot # b	EK8Ci
t:plus tard le	S?LMN
t:pm . ⏎	=MG^H
t:pm on {x}	<M>=q
t:pm ⏎ to	KNk@6
t:po box #	NAY>L
t:point : #	HK@Gc
t:policy # #	LNBMa
t:policy bd #	NO;Of
t:policy declaration ⏎	LO<Je
t:policy effective date	?L/Kv
t:policy expir on	MOcJ>
t:policy no .	=MHMa
t:policy number :	<HKD]
t:policy page #	IMALb
t:policy period :	IHiD:
t:policy period {x}	INwN)
t:policy premium $	GKcI>
t:policy to renew	KP?aN
t:pop in and	VJ@=[
t:pos : #	DNG>i
t:post to you	AKZ9W
t:postmark no later	fNE@=
t:pour la période	CMHMb
t:power of attorney	DMdL@
t:power will be	SL?Aa
t:premis . #	LNAOa
t:premium $ #	YEaC<
t:premium fees ⏎	JMDJc
t:premium of £	bEGNB
t:prend fin le	>DZ>K
t:present cover runs	HNcO>
t:previou balance $	?JOPb
t:price is due	oJC=1
t:price of #	CJBGd
t:price of one	DN@De
t:print on :	INIMa
t:print time :	HMLEa
t:prior read :	cNON=
t:pro is over	]GTK@
t:promoción válida del	DMFHc
t:promptly . if	aOMI@
t:purevax rabi vaccine	HLEBc
t:put it right	cNF@C
t:put you on	PM?XL
t:période du {x}	EM;Lj
t:qty : ⏎	HMLEa
t:quickborn ⏎ finanzreport	GLHMa
t:r # #	iY91>
t:r # .	bMGDB
t:r # paid	@N@Mg
t:r # ⏎	PKC6W
t:r . ⏎	9K=Ir
t:ra teresa bonfanti	GJCDa
t:rabi # :	>J4aF
t:rabi vaccine #	HLEBc
t:ran out on	CK;Jf
t:rata entro il	bLFG?
t:rate # €	fJCN;
t:rate of #	=MMKZ
t:rate on your	9KeJ?
t:rate shown are	>L:Ig
t:raúl prieto sanz	CL=Fg
t:re : invoice	=NNId
t:reach the treasurer	EMBBd
t:reach us .	bK@DC
t:reach us by	gE2U3
t:reach us on	;J<?l
t:reach you by	0J4:t
t:reach you on	>OFLc
t:reach your bank	@HICe
t:read date ⏎	EIDHc
t:ready for collection	_<?7J
t:receipt date :	GNILa
t:receipt no :	EMDJg
t:receiv $ #	QJJ?U
t:receiv thank you	gKLO:
t:receiv with thank	CMLJa
t:receiv {x} ⏎	=HTFU
t:rechnung # #	-F:Cu
t:rechnungsbetrag # €	dKHJ<
t:rechnungszeitraum : {x}	JLBHa
t:recibo de #	5KINj
t:record up to	KN@Ka
t:ref : #	EJ?Kc
t:reference : #	ENCMa
t:refund $ #	@HE;g
t:reg . no	JNGKa
t:registration as a	DLfK9
t:releas on {x}	2L?Eq
t:relevé de compte	DHAEc
t:remain $ #	JI_J8
t:remain in force	INbL?
t:remain £ #	dMND?
t:remind you that	MMcG<
t:ren # {x}	HMgL8
t:renshaw born {x}	KJFJa
t:rent # paid	=MHMe
t:rent for the	eI<<B
t:rent £ #	aJGJC
t:rental $ #	?^GLJ
t:reply to this	FOFc=
t:report date :	IOGJa
t:residence premis .	LNAOa
t:restmüll : {x}	HM>Lf
t:result will be	HJGJa
t:return after christma	CMDIa
t:return for the	AMA?h
t:return is due	<OGZP
t:return or this	CNJ>b
t:return to you	:IA;k
t:ridgefield washington #	=LeK<
t:ridzuan # ⏎	DKFGd
t:rijbewij is geldig	JJaG:
t:ring us by	FOGa?
t:rm # ⏎	NE=@]
t:road tax on	PMX=L
t:road will be	BH9Bi
t:roll over .	:JWIW
t:roy ⏎ date	HMGJa
t:rs # .	aJCDC
t:rs # due	nNJB2
t:rs # is	eLGI;
t:rs # ⏎	a?2/M
t:rs . #	dR#a:
t:rue des ecol	hNJK9
t:runs from {x}	_F<UO
t:runs out on	JBaAC
t:runs until midnight	WNaO=
t:runs up to	?NFGa
t:régler avant le	WD9:S
t:röteln # :	GNEHb
t:s # #	DN:Ii
t:s $ #	]:BPH
t:s : {x}	@MyL&
t:s avi katz	ENAJd
t:s ⏎ date	HMGHd
t:safety certificate for	MOaN?
t:said no .	fJMC8
t:sat # #	;KBLg
t:save # %	;K9@g
t:save r #	@LEKe
t:saw you on	HO?Kc
t:say so by	:KCi?
t:scaffold goes up	BN@Kc
t:schedul read date	?IBHh
t:school office by	[NKO@
t:se abonará ante	=KGGc
t:se cargará en	WW=DF
t:seat # a	KJ:XT
t:second payment on	aILJB
t:second £ #	iJNM7
t:section # d	HL>Lb
t:section for detail	LOcF>
t:see it by	MJC@a
t:see the important	LOcF>
t:see you on	3H>=m
t:sehr geehrte frau	5CP=]
t:send back the	COGaA
t:send it back	6L_FN
t:send it before	RK:9^
t:send me your	SL@b6
t:send us a	=N>j6
t:sent to your	=L?Di
t:sera prélevé le	HaGK=
t:server # #	ALJNc
t:service addres bill	>L@Ie
t:service date :	:IYBM
t:service date s	5H]DI
t:service from {x}	JO;Ng
t:service period :	IM:Lg
t:service period ⏎	>KAKh
t:service start date	KO8Mi
t:service will be	[K2La
t:service ⏎ next	TLB_@
t:session # {x}	BMK<i
t:sg # #	MP@Ob
t:shall be credit	<EGHh
t:shall be for	GL<Ne
t:shall commence on	BKBMd
t:share $ #	jKNL8
t:sheet # of	5IGHm
t:should arrive by	SG=:W
t:should be finish	CN@Fc
t:should be in	NLC5]
t:should be with	KK9SX
t:should reach the	9NIbL
t:should reach you	8L=<k
t:should see it	:KGIf
t:show in the	aLGAC
t:show on your	FNHHb
t:shut at #	_M@;H
t:si paga hasta	aJEIB
t:si vous payez	fAFB>
t:sich bitte bis	<MGaC
t:sie # €	aF=BI
t:sie bis zum	GK:_J
t:sie den betrag	bHFBD
t:sie mir das	ZH@PI
t:sie spätesten am	VD>UJ
t:sig ra teresa	GJCDa
t:sign and send	FOJa?
t:sign for the	BK>=i
t:sign on {x}	YN>HP
t:sign up before	ANDEc
t:sign up by	:L:8o
t:since {x} .	GLaa7
t:since {x} and	>MS]I
t:since {x} ⏎	;GE;e
t:small busines check	BKLNb
t:so could you	cNJE>
t:so if you	XOQ<X
t:so that we	UM>WF
t:so you can	>NJDd
t:so £ #	cFDFA
t:soit au plus	cOAAA
t:sold are not	GMD@g
t:sort it by	jMG>:
t:souscrit le {x}	;LT<S
t:spend £ #	AMHIb
t:spätesten am {x}	8HBZ[
t:sr # %	DL:Ih
t:st patrick's day	FMIFa
t:staat klaar .	7GGIh
t:stand . ⏎	=N=Ek
t:stand expir on	INaM@
t:start date :	:KHD^
t:start on the	<OKaK
t:start on {x}	?M[PI
t:start {x} #	FNQ?S
t:start {x} .	ZI;Fb
t:start {x} ⏎	>Fg@?
t:state filing statu	KM?Nb
t:statement date :	JK9Gg
t:statement of account	DL@He
t:statement period {x}	LN<Nf
t:statement will be	@KGLe
t:statement ⏎ from	MN?Nc
t:statement ⏎ this	INDMa
t:statu : active	FKeK;
t:statu : approv	=GEEf
t:statu d #	GL;Me
t:stay # h	DOFNb
t:still be claim	?MMVM
t:still to come	aNKMB
t:still unpaid after	dOIK:
t:still unpaid on	aLJJ?
t:stop work at	?NWGQ
t:stop work on	EKaGA
t:su cuenta el	UX?DH
t:submission are open	FM@aG
t:sum assur £	>LTMX
t:summon to appear	ANFGd
t:sunday to thursday	DOFCa
t:sur votre compte	HX9SL
t:svp head of	HNFMa
t:switch off on	=HSJT
t:t # ⏎	>K[JR
t:take effect on	<KTKT
t:take place on	2H>Er
t:take this from	:>KOk
t:take £ #	.jCNB
t:taken care of	bMEDB
t:taken from your	O@CKV
t:taken off your	T]?T@
t:tan wei ling	CC@Bc
t:tard le {x}	DNG>e
t:tariff finish on	MN=Od
t:tax # %	;MGMi
t:tax # rd	aMBJC
t:tax $ #	gMLN9
t:tax and file	CNJ>b
t:tax expir on	LNcO=
t:tax invoice ⏎	*H<@~
t:tax on the	PMX=L
t:tax parcel #	;LNKf
t:tax voucher #	bMGG?
t:tax year ended	>MDKd
t:tax year ending	AK6Mi
t:tax year to	IN:Mg
t:tb # #	AMJOc
t:tel : #	DLAKf
t:tell me by	>OYYD
t:tell us by	6JaU5
t:tell us of	HOBaA
t:tell us what	FO@dA
t:ten work days	6M;Ph
t:tenancy of the	?LkL5
t:tenancy start date	EM<Kg
t:teresa bonfanti nata	GJCDa
t:term # :	BO>Kg
t:term # {x}	CN9Hi
t:term : #	mAR65
t:term are #	lNDL6
t:term begin :	CM:Fh
t:term begin on	CNKFc
t:term due {x}	8LJHh
t:term is for	<LaJD
t:term {x} to	DM<Ff
t:term £ #	>JIKc
t:termination of employee	HL>Lb
t:terug . ⏎	>JCDd
t:th of each	4cFHG
t:than you paid	cFKH?
t:than {x} .	>MAW[
t:thank for the	COLMa
t:thank for your	=LEaR
t:thank you !	AIGAe
t:thank you .	PJ8RT
t:thank you for	DD7=j
t:thank you £	gFLO:
t:thank you ⏎	IKH=[
t:that fell due	;NE?f
t:that is by	RH,c?
t:that is until	ZO[C<
t:that was to	EP?Le
t:that we have	VNC]7
t:that £ #	eLEJ=
t:the # st	aKEIB
t:the # th	W]56H
t:the $ #	<H94q
t:the agreement is	=MFJh
t:the agreement you	PL>KX
t:the annual meet	BONGc
t:the arrangement to	;OMNe
t:the bank holiday	ME@Ba
t:the bank said	eJDE;
t:the bank will	fICK<
t:the barcode on	:NILe
t:the book for	DOJe=
t:the card on	9^>JS
t:the card you	:M6Dn
t:the close of	hKQ=8
t:the collection plann	DDKJc
t:the content will	ANMNa
t:the contract for	@MhK9
t:the court gave	@MRGY
t:the date of	UKaI>
t:the day after	Oa3=O
t:the day before	mM<8;
t:the day you	DOBLa
t:the desk by	MMF<]
t:the direct debit	6[FCV
t:the draw is	>NF^H
t:the enclos coupon	aOKJ?
t:the end of	[F]9>
t:the even of	mNJA4
t:the fire station	@J8?i
t:the first deposit	=KFCg
t:the first of	iZ?G3
t:the first payment	P<EIW
t:the first time	PX;HQ
t:the first £	^=FNI
t:the flower rota	@OJd>
t:the form by	aMD@S
t:the free #	9Ho<2
t:the fridge ⏎	FKEaC
t:the full sum	eMBH?
t:the gate on	;MUEY
t:the heat in	@K9Cg
t:the important payment	LOcF>
t:the instalment that	dOLK=
t:the insurer has	AMCHa
t:the issue of	@JWFN
t:the keys on	LKeA8
t:the last #	GL?B]
t:the last day	4HfZ;
t:the last on	[=ALJ
t:the last time	WK[H?
t:the lease begin	JOaMA
t:the lease on	BOXh3
t:the lease shall	JN9Og
t:the lease term	8J]IK
t:the lot .	WOJ?U
t:the mail by	>LD<h
t:the meet itself	EMHKa
t:the money by	TLB=T
t:the money in	aOKEC
t:the money is	aMHIA
t:the money on	mIA@3
t:the money should	=OZ>V
t:the morn of	WJB@O
t:the new amount	5GHMm
t:the new one	[K:HP
t:the new price	K_a=2
t:the next one	LL@E[
t:the night of	[I=:S
t:the office by	WNJY>
t:the old one	JN=Mb
t:the other driver's	UM><Z
t:the other half	fNLC:
t:the other side	=MFIc
t:the other £	fLHH>
t:the pawn shop	bM@DC
t:the payment of	/FG=t
t:the period :	@L3Eq
t:the period ending	[JaM=
t:the post by	:MD@i
t:the post of	KOHGa
t:the premis on	<Mi@;
t:the price of	:I+C{
t:the public on	BNGHb
t:the registry on	;LC]Y
t:the relevant law	?L0Jp
t:the remain £	dMND?
t:the reminder dated	=ONId
t:the residence premis	LNAOa
t:the rest by	ZNK@M
t:the right to	<NQ]I
t:the salt road	CC>aC
t:the school office	cNEL9
t:the season on	:KXAQ
t:the secretary by	DOJb=
t:the shop .	]N^F7
t:the sum of	aDEIE
t:the tax and	CNJ>b
t:the tax year	?MGKb
t:the tenancy is	ANhM9
t:the term of	<MaJD
t:the treasurer by	kNA=6
t:the two year	HMcK=
t:the validity of	DN_Z:
t:the week of	4LHBn
t:the year .	eI<CB
t:the year ending	8HUES
t:the year to	XK,Ab
t:the £ #	V6/*Z
t:the € #	PIB9Y
t:their £ #	PML?U
t:then £ #	T<LMU
t:there is noth	;MKJe
t:there will be	?JA?j
t:this agreement is	FLELf
t:this bill by	aOMI@
t:this bill to	7NGBj
t:this by direct	BdMG9
t:this coupon .	DM8Bh
t:this from your	[8HML
t:this is not	@JAAg
t:this lease agreement	LMEKa
t:this letter .	JNBc;
t:this month .	aNDKC
t:this office by	AN@WY
t:this policy will	LNAOa
t:this price is	;KMH]
t:this section #	HL>Lb
t:this up by	bNFAB
t:this will be	?^XL@
t:this year .	_I7MK
t:this year's cover	LO?Nc
t:three lump :	?OFOb
t:three week .	WK<AT
t:three year .	:JaGS
t:three year and	BIgK:
t:through on {x}	fMAI;
t:through your door	;MLG_
t:ticket for the	SIZ>K
t:ticket no .	:L?Il
t:till och med	:EQ:Y
t:time : #	FNCJb
t:time for compliance	[H:@X
t:time up to	bLIM6
t:title : svp	HNFMa
t:title date :	GMGLa
t:title title date	GMGLa
t:to # %	@L5Gp
t:to # :	?N]@K
t:to # am	?K=?m
t:to # on	9L=@k
t:to # pm	>Nb];
t:to # ⏎	>G?WW
t:to an end	3G[<N
t:to avoid a	JN=Db
t:to be clear	kNGC4
t:to be given	aK?]0
t:to be hand	LI@bF
t:to be here	bOHDA
t:to be in	lL91?
t:to be lodg	YK<SB
t:to be on	cN?W;
t:to be out	>MM?^
t:to be paid	dE=5F
t:to be renew	CMgI9
t:to be settl	tJ:7.
t:to be submitt	:L9k9
t:to be with	QK5]G
t:to clear by	gOI=A
t:to do so	@N^U;
t:to end on	;K[CQ
t:to file form	UMC<P
t:to finish on	GO;Me
t:to have effect	DLdAB
t:to have it	rME>/
t:to hold the	fNIK<
t:to its close	@IK?Z
t:to its end	HNlM4
t:to its natural	FOeF<
t:to keep the	VK]=J
t:to keep your	aD?8J
t:to me before	]NI@J
t:to me by	]L>JI
t:to midnight on	]OZL9
t:to pay .	hKEA>
t:to pay :	nEAA4
t:to pay anyth	;N@Cf
t:to pay before	=NIGc
t:to pay by	GKD=^
t:to pay it	aKB=H
t:to pay on	^IRJ@
t:to pay r	;OMNe
t:to pay the	SK;8V
t:to pay until	AOIHc
t:to pay without	_MKK?
t:to pay you	#MCD|
t:to pay £	a9==K
t:to reach us	]J;X:
t:to reach you	<MCAh
t:to run out	FNfH:
t:to say that	@L8Ai
t:to send it	_MB<L
t:to tell you	KOW?a
t:to the card	8M6Bo
t:to the court	JOHc6
t:to the end	@LKFZ
t:to the office	@OJ_F
t:to the public	>N=Bi
t:to this summon	FOFc=
t:to us by	aHMV5
t:to you .	=MJFd
t:to you :	"AB=~
t:to you and	CODHa
t:to you by	&KB8~
t:to you for	=OVMT
t:to you on	;DN2g
t:to you until	>NVa5
t:to you up	?OaGJ
t:to you £	6LLLj
t:to your account	*[9Gg
t:to your bank	E:C?g
t:to your card	BLQ;^
t:to your door	DLGBc
t:to your saving	<]FMP
t:to your visa	TX>IK
t:to {x} :	hL?G9
t:to {x} ⏎	a7-'^
t:to £ #	0a][I
t:told to pay	SMJ?R
t:told us on	KOEGa
t:top it up	jG<E;
t:top up of	7cAMF
t:topical parasite contr	GKEIb
t:tot en met	L?UWD
t:total # #	CLEJc
t:total # €	bABJB
t:total # ⏎	cJHE?
t:total $ #	OWC8O
t:total : #	<aGGL
t:total amount due	aIHHC
t:total qty :	HMLEa
t:total rs .	dMJK;
t:total £ #	K:AG]
t:toward premium due	8ME=i
t:transaction # ⏎	HOEOb
t:triddel # fake	cNJC?
t:trip date :	9JcFD
t:try your card	hE?H8
t:ttc : #	dQGJ;
t:turn into a	aMOI<
t:twelve # month	@K[LJ
t:two bags of	JL=Mc
t:two year .	>LnH6
t:ueber internetbank vom	GMGKa
t:uhr . ⏎	?NFaJ
t:uhr statt .	BIDHb
t:uiterste betaaldatum :	_J?^8
t:um # uhr	>HBEd
t:under # s	WF8CW
t:under the plan	SJ?GW
t:unihakka international sdn	IJGGa
t:unit # ⏎	:a2HM
t:unles it is	cOCK@
t:unles you tell	:Lh;D
t:unles £ #	eN?NA
t:uns eingegangen .	EL;Df
t:until # :	@ObJD
t:until # pm	:N;Ak
t:until {x} .	.aEK]
t:up by {x}	7LD@m
t:up for level	bMHA?
t:up for the	<NJLd
t:up front .	KKD:]
t:up to #	8L_CL
t:up to date	]N]A9
t:up to midnight	]OZL9
t:up to {x}	TD->d
t:up to £	2CHaU
t:ursina caduff geb	ILEHa
t:us $ #	S?FJQ
t:us . your	MM=Mb
t:us by #	AOGbB
t:us by {x}	:HZ5]
t:us have this	lMC:;
t:us know by	;N[TD
t:us know that	DN:Gg
t:us no later	RO?ZG
t:us of any	HOBaA
t:us on or	SN]B:
t:us to look	ANFc?
t:usd $ #	CLKNc
t:use # days	HM@Ma
t:use it by	9Ic;P
t:use of the	FOjL5
t:used up to	?NN?a
t:used ⏎ accident	GF<Eb
t:usual day new	DIHAa
t:uw rijbewij is	HIgD3
t:v # #	AK3?m
t:v # ⏎	KM=Mc
t:vaccine # year	HLEBc
t:valid from {x}	EJc>D
t:valid up to	DNoF1
t:validity of your	ENdF=
t:value £ #	6G_c:
t:van {x} tot	FMZ?J
t:van € #	D@5:e
t:vehicle tax for	@LZJJ
t:veos : ridzuan	DKFGd
t:vic # issue	CNFOc
t:vigor hasta el	>MWGO
t:visa b #	ILILa
t:visa b a	GKFIa
t:visit $ #	CNKNa
t:visit encounter ⏎	HLGKa
t:vom {x} bis	@ISBV
t:vom {x} ist	LO>Nd
t:von # eur	O<>C[
t:von # euro	U^@AC
t:von # €	O457a
t:votre compte le	NY@5L
t:votre contrat santé	FM8Kh
t:voucher # ⏎	bMGG?
t:vous avez jusqu'au	ZE=W6
t:válida hasta el	<HEBa
t:w e f	ZI9DT
t:wage will be	@LJMc
t:want its money	9OELj
t:was $ #	BM:Fb
t:was cancell on	NNANa
t:was clear on	BNMOa
t:was declin .	YJH@Q
t:was due on	aMI>H
t:was due to	LO<Ke
t:was install on	NO@Na
t:was paid by	?NLMa
t:was taken on	CKGLc
t:washington # next	=LeK<
t:water will be	DJ;Lh
t:we ask for	lG@7:
t:we can hold	eK89M
t:we can only	=Oe]6
t:we confirm that	ANCMb
t:we expect to	CMMEb
t:we gave you	8KbCD
t:we got your	8FFEi
t:we had your	AJANg
t:we have it	AMAaU
t:we have your	jKM>@
t:we hold it	bOR:?
t:we hope to	[MF;M
t:we look at	GNCEd
t:we must ask	NOaA<
t:we must have	aLPR7
t:we must receive	cOIEA
t:we need it	gOJD<
t:we need the	fNGT6
t:we need to	QNGZ?
t:we owe you	0IBKq
t:we pay you	9MGHh
t:we receiv your	<KKLf
t:we will collect	XaDJ7
t:we will pay	6HHKl
t:we will send	8IKHi
t:we will take	aTLN;
t:we wrote on	?MINb
t:we'd be grateful	dMJE?
t:we'd like to	IOK<g
t:we'll charge your	2cEJP
t:we'll collect this	=cLE>
t:we'll have the	CF=?d
t:we'll keep it	LKW_5
t:we'll take the	a8LNE
t:we'll try again	SFH?U
t:we're chang our	@NGMd
t:wednesday {x} ⏎	:Na;Q
t:week # in	HOHIa
t:week . ⏎	[KB?M
t:week before you	^M?=J
t:weekend : {x}	CNCBb
t:weight : #	HMHKa
t:went through on	BLENa
t:what you owe	iL@>9
t:what you paid	5LJ<l
t:wheeler loan xx	9MFJh
t:when to file	UMC<P
t:when you fetch	aKJIA
t:when you spend	ENCNa
t:which make it	aNJJC
t:which was due	HOCKa
t:which will be	:^=LS
t:wij verzoeken u	bLIE>
t:will be a	@LGJd
t:will be added	XB<CV
t:will be asked	]@>_9
t:will be at	7IYBa
t:will be automatically	HbKM;
t:will be back	BMKIb
t:will be bill	n>EN3
t:will be cancell	=MhJ<
t:will be charg	"tF=8
t:will be claim	?ZDDO
t:will be clos	:GWGS
t:will be collect	;aF@N
t:will be credit	8>ALp
t:will be debit	bJ2CP
t:will be deduct	3_ENW
t:will be done	<JWCV
t:will be draft	@MKNb
t:will be drawn	d@AK@
t:will be hand	5IBIo
t:will be held	<IF]M
t:will be in	(BX.i
t:will be includ	6@BLp
t:will be made	5JHHm
t:will be mail	=I<aP
t:will be off	<HJ@f
t:will be on	'9Ba^
t:will be out	EFEFa
t:will be outside	GOJHa
t:will be paid	:>8Gq
t:will be post	>L>Cj
t:will be present	Y?@LT
t:will be produc	CLHNb
t:will be put	d<9?D
t:will be ready	@D<aN
t:will be releas	>J?Dj
t:will be renew	HM:Lg
t:will be return	<LGDg
t:will be sent	QE?Ca
t:will be shut	8I5Cr
t:will be taken	a_5B=
t:will be with	AKIIc
t:will bring it	=LF?g
t:will cease on	?ETHQ
t:will cease to	GLeH;
t:will collect £	^XEN:
t:will come on	BMJDd
t:will expire on	0<IcH
t:will go into	GCKNa
t:will go off	bC?MC
t:will go to	QE?B[
t:will have the	7LGFf
t:will leave your	JeCI?
t:will no longer	:GeA@
t:will pay the	;LHEg
t:will pay you	<LJLd
t:will reach you	:M:Jj
t:will show on	>KGHh
t:will stop on	FLiL8
t:wind up on	;FZAN
t:winter fuel payment	5MFFk
t:wir bitten um	OF:^;
t:wir buchen den	cEMO>
t:wird ihnen bis	?KLJa
t:wit ⏎ uw	DAJ@]
t:with $ #	X>?<W
t:with effect from	;FVCT
t:with me by	lOH>8
t:with thank .	BN6Dl
t:with the employer	LNBMa
t:with the one	;_]L>
t:with us before	UL5YO
t:with us by	iJ]3%
t:with us is	<KS>Y
t:with us on	SNcE:
t:with us will	CL_>H
t:with you by	,G21~
t:with you on	BOFGd
t:with your salary	;CGKe
t:within # days	cC(^=
t:work : {x}	ON;Ke
t:world book day	:I<XU
t:would be grateful	aOLFB
t:would have been	9NLGg
t:would like to	aMJAD
t:would you let	HOFa?
t:write to the	DOEc=
t:write to us	=O_Y;
t:x r #	mE?M4
t:x £ #	-[aNP
t:y last done	HMHKa
t:year . it	>MfG<
t:year . the	@M_KO
t:year . those	PN^J=
t:year . you	IOcL>
t:year . your	?HTFR
t:year . ⏎	/G1Jz
t:year fixed rate	IOANa
t:year {x} to	EM1Lp
t:york ny #	iGMG9
t:you # by	:NMJe
t:you $ #	-H7>w
t:you . the	YL^@;
t:you . your	@OENa
t:you . ⏎	PG5QT
t:you : #	VK==S
t:you are requir	ULb?>
t:you are to	bOA;P
t:you at the	(JQYa
t:you book before	ANGEc
t:you book by	5LBT^
t:you can ask	GOIa=
t:you can get	FMDHa
t:you can give	WOK@T
t:you can have	YN:<_
t:you can keep	>ML<[
t:you can send	9Oa9U
t:you can spend	>MSg5
t:you can still	NN;9_
t:you can't make	@OFaE
t:you cannot pay	aOMI@
t:you do not	4N7^b
t:you don't have	<OCFe
t:you down for	>NUPP
t:you fly home	@O8aN
t:you for settl	:MJDe
t:you for your	RI8H^
t:you gave on	HN?He
t:you have #	RJj>-
t:you have been	]LN?H
t:you have not	SO^@=
t:you have the	MJG4_
t:you have to	RM:a8
t:you have until	iKG3>
t:you hold for	CMgF9
t:you hold with	EMfH:
t:you leave canada	WK^@A
t:you let us	VNSR?
t:you like until	8bWG=
t:you moved out	HNBHb
t:you must have	5Lm1;
t:you must tell	DNbHC
t:you need not	6NIIj
t:you need to	hJCZ*
t:you no later	:OY>Z
t:you on tuesday	DOGHb
t:you on {x}	=La8R
t:you order by	BOFCd
t:you owe $	aJBDF
t:you paid $	8HK>j
t:you paid for	2G;]l
t:you paid on	5NJHk
t:you paid with	BNAJb
t:you pay the	dMJK=
t:you said you'd	eJDI;
t:you set up	VN@FR
t:you should see	8KFIh
t:you sign on	PL>KX
t:you sign up	CNF@e
t:you sort it	dMCD<
t:you tell us	=LaJF
t:you that the	SMB=^
t:you through to	=LUBQ
t:you to pay	NI<<[
t:you to stay	<OeG@
t:you told us	HN@Ee
t:you took out	JNfL:
t:you up to	YM^96
t:you will have	:MZG]
t:you will not	@HOFZ
t:you will see	9EJNi
t:you won't be	;L5Fl
t:you £ #	-=7>y
t:you'll be paid	8GCKj
t:you'll have it	=NSF_
t:you'll have the	5LWBd
t:you're in the	JOJf;
t:you're on the	[LA=R
t:your # %	DOjO7
t:your # month	<LqJ1
t:your $ #	OF:;[
t:your . ⏎	>MHBd
t:your account by	,F=Cw
t:your account on	bK2@H
t:your agreement for	GMkK5
t:your annual statement	CIBHd
t:your appointment with	EKC5j
t:your autopay mandate	=AUK^
t:your average daily	HM@Ma
t:your bank account	3aX9L
t:your bank by	2EB8r
t:your bank on	a_6@3
t:your bank within	<JDEe
t:your bill of	Z;EMU
t:your bill promptly	aOMI@
t:your blue badge	KMaN@
t:your card .	;KTAa
t:your card again	^E;GJ
t:your card by	K<28b
t:your card in	?OFOb
t:your card on	aGI:L
t:your card says	=DaEI
t:your card will	__EI9
t:your check by	fOIG:
t:your check up	HNDDb
t:your cheque account	V]JN<
t:your cheque for	cNJBC
t:your claim for	LNBKb
t:your claim on	@LKMa
t:your cloud storage	DFW@R
t:your debit card	[>[MA
t:your deposit of	AOIHa
t:your door by	BOB>g
t:your driv licence	MOcM<
t:your employer has	:N=Ff
t:your energy bill	ANMNa
t:your expens claim	?KMMb
t:your first day	6I:[]
t:your fixed term	MObN=
t:your form of	EOGJb
t:your free month	aG,Fa
t:your free trial	FIlL4
t:your in by	aOFCD
t:your june payment	Sa=<F
t:your last day	DO3Ll
t:your last direct	@_EKH
t:your letter of	IM>Mf
t:your maternity pay	DN?Ne
t:your moor at	:MKGa
t:your move :	BKBGb
t:your name on	9N=cK
t:your new card	>E<@i
t:your next bill	5HFIi
t:your nominat account	;JJLg
t:your old passport	LN@Ma
t:your old phone	HL>XZ
t:your pay on	6^KON
t:your payment by	aNKL?
t:your payment of	CCBGd
t:your payment on	.<GLq
t:your professional indemnity	BLcL>
t:your registration as	ELbL?
t:your return is	FOK@b
t:your return on	@KC_E
t:your return or	CNJ>b
t:your right to	DNeF<
t:your salary on	5[<HY
t:your saved card	7aFIU
t:your saving account	WW>JF
t:your share of	FMC?^
t:your state pension	BGDHd
t:your student visa	HNfI9
t:your subscription .	DNDKa
t:your tax return	4J>aV
t:your trial of	aLTL0
t:your two year	EOaLC
t:your wage on	jD>?<
t:your wash machine	LMaK@
t:your £ #	Z87=T
t:your € #	aM]G7
t:zahlen sie spätesten	ZKDY<
t:zeitraum : {x}	MOCMa
t:zu # %	9I:Ej
t:zu zahlen #	bHDJ?
t:zusätzliche ip #	ALJNc
t:{x} ! ⏎	_LFR@
t:{x} # #	1A8C~
t:{x} # $	.JMOq
t:{x} # :	F@XPK
t:{x} # am	5E7Ua
t:{x} # b	FLbLA
t:{x} # mile	HK5Ji
t:{x} # pm	>J>4p
t:{x} # through	DNBOc
t:{x} # to	GK<TS
t:{x} # €	g<CB>
t:{x} # ⏎	*W1Il
t:{x} $ #	[",?P
t:{x} . balance	aNEBG
t:{x} . first	^::5L
t:{x} . from	;a=JK
t:{x} . if	0J,gS
t:{x} . it	LKN:a
t:{x} . la	:L?Eg
t:{x} . no	;MC@i
t:{x} . on	0JaFW
t:{x} . pay	nMGC3
t:{x} . to	_F>FK
t:{x} . we	YHW7F
t:{x} . we'll	7D5Y^
t:{x} . we're	RKE?Y
t:{x} . you	cF@@T
t:{x} . your	U@94a
t:{x} . ⏎	&?1dk
t:{x} : #	WH@<W
t:{x} : $	bMAJA
t:{x} : £	TI7LX
t:{x} ; the	dHUB9
t:{x} ach deposit	;MNOe
t:{x} after #	AMEHd
t:{x} and end	JOaO@
t:{x} and ending	SKiM5
t:{x} and ends	IOkM6
t:{x} and have	eN?D?
t:{x} and open	HNKDc
t:{x} and reopen	DNCGe
t:{x} and should	@M=?i
t:{x} and the	TG,3a
t:{x} and we	aKD?C
t:{x} and your	?N3^f
t:{x} and {x}	*E-Fy
t:{x} and £	bNKM?
t:{x} at #	7@_UN
t:{x} at the	UJA9V
t:{x} beginn balance	AMOPa
t:{x} blood pressure	HIHHb
t:{x} date :	CL?Lg
t:{x} date due	mNJI3
t:{x} date of	HMcL>
t:{x} delinquent after	<KNNd
t:{x} for #	BNDOd
t:{x} march ⏎	@MHMf
t:{x} mon {x}	IIHBb
t:{x} mrs l	JM@Le
t:{x} paid ⏎	pJ>?1
t:{x} purevax rabi	HLEBc
t:{x} r #	'f5EK
t:{x} rechnungszeitraum :	KNFLa
t:{x} rent #	BKKMc
t:{x} rt #	FJIKa
t:{x} so that	8NaHW
t:{x} so the	;NJHh
t:{x} to {x}	f6:IK
t:{x} tot en	>M;Cn
t:{x} um #	BIDHb
t:{x} used ⏎	GICDa
t:{x} {x} #	GLILb
t:{x} {x} july	=K=Kk
t:{x} {x} {x}	VJ;C]
t:{x} {x} ⏎	M<Q+Y
t:{x} £ #	ak?O,
t:{x} € #	h>DE<
t:{x} ⏎ #	cR["0
t:{x} ⏎ $	Yc=G1
t:{x} ⏎ a	ZL[H@
t:{x} ⏎ aais	FJ>@h
t:{x} ⏎ account	CHC@g
t:{x} ⏎ amount	aMLF@
t:{x} ⏎ annual	JMIBa
t:{x} ⏎ application	DNKaB
t:{x} ⏎ balance	eJD@?
t:{x} ⏎ bill	?M:Io
t:{x} ⏎ book	COBBe
t:{x} ⏎ check	GL<Le
t:{x} ⏎ collect	[><?W
t:{x} ⏎ concert	?LGIc
t:{x} ⏎ date	UEI6Y
t:{x} ⏎ departure	HI>Ca
t:{x} ⏎ deposit	eK?GC
t:{x} ⏎ die	EK?Bc
t:{x} ⏎ discharg	DKCBd
t:{x} ⏎ due	U@.QO
t:{x} ⏎ end	FLcJ;
t:{x} ⏎ expir	EIrD,
t:{x} ⏎ expiry	LLbJ>
t:{x} ⏎ fecha	ZI=:R
t:{x} ⏎ first	:I@<j
t:{x} ⏎ for	?N6Em
t:{x} ⏎ fri	GMICa
t:{x} ⏎ friday	ELGCa
t:{x} ⏎ in	CMH<^
t:{x} ⏎ instalment	eJLL<
t:{x} ⏎ last	jW93<
t:{x} ⏎ new	ZH3B_
t:{x} ⏎ next	D1aUC
t:{x} ⏎ notice	HM;Hh
t:{x} ⏎ on	EK=Fe
t:{x} ⏎ paid	:M9Fo
t:{x} ⏎ pass	IL7Lg
t:{x} ⏎ passport	BM9Z^
t:{x} ⏎ pay	aM?IG
t:{x} ⏎ payment	eAHE@
t:{x} ⏎ period	DK7Mn
t:{x} ⏎ real	IIJ?e
t:{x} ⏎ receiv	?NKFc
t:{x} ⏎ second	]BF4R
t:{x} ⏎ service	:J^9L
t:{x} ⏎ start	CNCLc
t:{x} ⏎ statement	DNGMb
t:{x} ⏎ summer	IO?Df
t:{x} ⏎ tax	ENaMC
t:{x} ⏎ term	BM6Do
t:{x} ⏎ to	/DqA7
t:{x} ⏎ total	CCJKa
t:{x} ⏎ u	?M@Ch
t:{x} ⏎ valid	>Ev:.
t:{x} ⏎ valuation	AI=<f
t:{x} ⏎ we	6ID>j
t:{x} ⏎ we'll	f6?=B
t:{x} ⏎ you	PF2XS
t:{x} ⏎ your	<KI7a
t:{x} ⏎ {x}	KMGCc
t:{x} ⏎ £	U:EIR
t:£ # !	DNFFc
t:£ # .	]I3"X
t:£ # :	aJDKA
t:£ # a	PaH3K
t:£ # and	^C>8P
t:£ # are	aNGEC
t:£ # back	AKG9e
t:£ # by	U>ASK
t:£ # cash	8I]FP
t:£ # come	>F:Li
t:£ # due	F;@1b
t:£ # each	ZAC=L
t:£ # fitt	DNJBa
t:£ # for	b5-PJ
t:£ # from	S_@DD
t:£ # goes	]?;JK
t:£ # has	nMHA5
t:£ # if	[F;4Q
t:£ # in	U8<SQ
t:£ # is	aZ64C
t:£ # must	iLIB9
t:£ # now	dKGO;
t:£ # of	:MaCU
t:£ # off	;MAGl
t:£ # open	aGLI@
t:£ # or	dMF<E
t:£ # paid	@:?Ce
t:£ # per	_IF@E
t:£ # please	oKKD2
t:£ # pp	AIKId
t:£ # reach	AEIDe
t:£ # receiv	BIKMa
t:£ # settl	7JJIj
t:£ # this	_H=@V
t:£ # through	cKBK>
t:£ # to	eAQ+?
t:£ # total	;NNLe
t:£ # was	?JGMe
t:£ # when	aHHMC
t:£ # will	Ka2?Q
t:£ # with	WE<FQ
t:£ # within	XM=JM
t:£ # you	:MINf
t:£ # {x}	f5;Y;
t:£ # £	JY3CU
t:£ # ⏎	VOB%[
t:ª parte il	=LEId
t:ª rata entro	bLFG?
t:à # h	LL>g6
t:à payer pour	dJGI;
t:à régler avant	WD9:S
t:à son terme	ILaJ=
t:à échéance le	=IXDN
t:überweisen sie #	eMFA=
t:überweisen sie den	hIE;?
t:überweisen wir ihnen	<MKLd
t:überweisung bis freitag	HMDFa
t:überwiesen . ⏎	?ICZR
t:€ # .	_Z20H
t:€ # by	fJC6A
t:€ # clear	?NNOa
t:€ # for	T]6@G
t:€ # from	PW>JJ
t:€ # in	5M@Bm
t:€ # is	@KCBe
t:€ # paid	>MZKM
t:€ # per	7KcDG
t:€ # receiv	?KXKM
t:€ # until	TL:CX
t:€ # voor	<LIJc
t:€ # want	RJIa8
t:€ # will	5H=Lm
t:€ # wordt	nIFL1
t:€ # €	EICLg
t:€ # ⏎	SSF"P
t:€ . das	QH?JV
t:€ . ⏎	^R.2L
t:€ am {x}	aKIMA
t:€ au plus	MM@GW
t:€ ist am	<MHNd
t:€ jeweil zum	aKEL@
t:€ le {x}	fLKL;
t:€ si paga	LGGa;
t:€ si vous	bNJJ?
t:€ wird ihnen	?KLJa
t:€ ⏎ #	eHMN<
t:€ ⏎ auszahlung	:GBCf
t:€ ⏎ bitte	eGE=>
t:€ ⏎ con	aNGGA
t:€ ⏎ der	4SDDa
t:€ ⏎ exigible	hCFJ7
t:€ ⏎ fecha	V0E@S
t:€ ⏎ fällig	[E;CJ
t:€ ⏎ la	ED?Ca
t:€ ⏎ prélèvement	g:EK<
t:€ ⏎ total	_NMN@
t:€ ⏎ zahlbar	WC;BO
t:€ ⏎ à	mDAB4
t:€ ⏎ échéance	k>:J6
t:₹ # ⏎	=FCGg
t:⏎ # #	,@4F~
t:⏎ # %	aJ/@N
t:⏎ # .	#?15~
t:⏎ # :	6I[EK
t:⏎ # b	>JoA2
t:⏎ # dob	DK:Lj
t:⏎ # e	aHLMB
t:⏎ # ksh	bIHL?
t:⏎ # n	KN3Ml
t:⏎ # nd	TaA=F
t:⏎ # st	I_>;M
t:⏎ # week	9G4dJ
t:⏎ # {x}	a=%DH
t:⏎ # ª	VH?BR
t:⏎ $ #	te*3(
t:⏎ a check	DMGJa
t:⏎ a cheque	:MMJf
t:⏎ a second	dNLL<
t:⏎ aais :	FJ>@h
t:⏎ abrechnungszeitraum :	IN@Ig
t:⏎ account #	BNKOb
t:⏎ account :	?LBLg
t:⏎ admitt :	GLDIc
t:⏎ all on	@CFHb
t:⏎ amount due	KHH?Z
t:⏎ annual meet	CLH:j
t:⏎ as we	EOMJa
t:⏎ at the	8NHIl
t:⏎ autopay schedul	>aIJD
t:⏎ balanc payment	bHNM>
t:⏎ balance on	AIMNc
t:⏎ bei zahlung	aMIL?
t:⏎ bill date	JG7Fb
t:⏎ bill dt	BMKMb
t:⏎ bill period	@M+Lw
t:⏎ bill to	kMDI7
t:⏎ bite #	fJIL<
t:⏎ bizdate :	GJFIb
t:⏎ book #	GN?Jf
t:⏎ book by	>J[:R
t:⏎ book for	KNGBc
t:⏎ book on	@NFLe
t:⏎ book open	HNIFb
t:⏎ can you	PNAa;
t:⏎ card expir	JJnL1
t:⏎ certificate valid	OOaL?
t:⏎ charge for	FKIKb
t:⏎ check date	AJAMg
t:⏎ check in	FLHJb
t:⏎ clas #	?LeC=
t:⏎ clos :	>K??s
t:⏎ clos date	@MCJe
t:⏎ clos for	HOFBb
t:⏎ come and	FNB:j
t:⏎ con reducción	aNGGA
t:⏎ could you	eOLC<
t:⏎ cover effective	GN=Of
t:⏎ coverage :	=Kd>A
t:⏎ d #	;Fe@=
t:⏎ dagteken :	GKDHa
t:⏎ date :	"B"H~
t:⏎ date and	GNHIb
t:⏎ date due	iG4a'
t:⏎ date issu	INEMb
t:⏎ date limite	dKDL=
t:⏎ date mail	CMEKb
t:⏎ date of	GG;V]
t:⏎ date prepar	HNAKb
t:⏎ date time	BMJKe
t:⏎ dated :	9C:?t
t:⏎ datum :	DH=Cj
t:⏎ dd :	>IBAl
t:⏎ delinquent after	lF8J4
t:⏎ delinquent if	aLJJ?
t:⏎ depart date	GOCMb
t:⏎ deposit paid	ANOPa
t:⏎ deposit receiv	=MOOd
t:⏎ der betrag	?aDHL
t:⏎ direct debit	0VGDV
t:⏎ discharg :	GMEDb
t:⏎ dob :	IK@Eh
t:⏎ doc no	<MHMi
t:⏎ du {x}	JN?Mb
t:⏎ due :	^]"o"
t:⏎ due by	UCF.Z
t:⏎ due date	U6*SO
t:⏎ due for	HLY=U
t:⏎ due in	OIH;Z
t:⏎ due on	jMFF7
t:⏎ due to	8KJ>k
t:⏎ effective :	HM>Ii
t:⏎ effective date	@K7Jn
t:⏎ effective {x}	LMkM3
t:⏎ ending balance	?KIOf
t:⏎ exp .	>EREQ
t:⏎ expiration :	DIiA9
t:⏎ expiration date	HMdL<
t:⏎ expiry of	HNaM?
t:⏎ factuur #	EKCLb
t:⏎ fait à	?J;;j
t:⏎ fall due	fMBF<
t:⏎ fecha :	:IADl
t:⏎ fecha de	EV']N
t:⏎ file form	UMC<P
t:⏎ final date	aLGN@
t:⏎ final day	VL@IR
t:⏎ final payment	B<KMa
t:⏎ finanzreport nr	DKDLe
t:⏎ first day	;J@=l
t:⏎ first lesson	8LLKh
t:⏎ first payment	X4GIM
t:⏎ flat #	[F.8W
t:⏎ for the	@M2It
t:⏎ fri {x}	JMIDb
t:⏎ from {x}	<Ia;D
t:⏎ fällig am	[B29O
t:⏎ für die	8IYIN
t:⏎ good for	;MMH]
t:⏎ good until	HMiK5
t:⏎ gültig ab	FL9Ig
t:⏎ gültig bis	BKP@V
t:⏎ gültig vom	JLcL>
t:⏎ health form	HNJe9
t:⏎ het bedrag	=NMMc
t:⏎ hiermit bestätigen	LMAJa
t:⏎ if it	LM7D_
t:⏎ if we	aN^Q1
t:⏎ if you	0KRVT
t:⏎ if your	GOAd@
t:⏎ ihr vertrag	KM:Mg
t:⏎ il tuo	>GW:R
t:⏎ in force	GJa?A
t:⏎ in your	CJHDd
t:⏎ instalment #	i@KK:
t:⏎ instead of	>N@Lf
t:⏎ interest rate	ANJOb
t:⏎ inv #	=NKOe
t:⏎ invoice #	=LHEf
t:⏎ invoice date	]D=CH
t:⏎ issu {x}	HOdOA
t:⏎ issue date	NJ6Gi
t:⏎ it is	?N@aG
t:⏎ it was	IN=Jg
t:⏎ it will	HNBLa
t:⏎ it'll be	DKEIc
t:⏎ last date	kI8I7
t:⏎ last day	U@W-J
t:⏎ last service	BK,Ir
t:⏎ lot #	>KAKh
t:⏎ lovely you're	JOJf;
t:⏎ mail date	JOEGb
t:⏎ maturity date	;KbFE
t:⏎ merci de	QKAc7
t:⏎ meter read	JMIEa
t:⏎ minimum term	HMaN@
t:⏎ move in	AMEBf
t:⏎ net #	6KIKj
t:⏎ net pay	>NMOc
t:⏎ next :	fC3e,
t:⏎ next bill	<MFLe
t:⏎ next due	7K;Y]
t:⏎ next inspection	AF-aO
t:⏎ next meet	8IA^J
t:⏎ next payment	K9B?[
t:⏎ next service	CIdJ9
t:⏎ next statement	A>JDi
t:⏎ not later	pL8:1
t:⏎ not valid	GNaGD
t:⏎ notice date	BL:Im
t:⏎ office clos	?KB6i
t:⏎ on thursday	AMDaE
t:⏎ open balance	@NNOc
t:⏎ ord #	HMJKa
t:⏎ order by	@NGGf
t:⏎ our term	bOMO>
t:⏎ owing to	=OMOd
t:⏎ page #	3J@Kp
t:⏎ paid by	0KJLo
t:⏎ paid in	:NLNf
t:⏎ paid to	?NAMc
t:⏎ parish hall	EMIAe
t:⏎ pay by	sKIJ-
t:⏎ pay date	.JFMr
t:⏎ pay on	dMJM=
t:⏎ pay period	9L:Ms
t:⏎ pay £	fOKN<
t:⏎ payable by	oKJH/
t:⏎ payable in	hNIL4
t:⏎ payable on	mKHL2
t:⏎ payable to	0LHHp
t:⏎ payment #	fGKN;
t:⏎ payment date	5ILNk
t:⏎ payment due	T2>4U
t:⏎ payment must	lLMA7
t:⏎ payment receiv	>HOOc
t:⏎ payment term	aKIL@
t:⏎ period :	GK9Hj
t:⏎ period ending	HK8Mi
t:⏎ period of	;HUEQ
t:⏎ period {x}	?K%K|
t:⏎ periode :	IM<Kh
t:⏎ periodo :	=L>Bs
t:⏎ pick up	BH<<l
t:⏎ please disregard	@OOIb
t:⏎ please let	TN>]:
t:⏎ please pay	sKIG.
t:⏎ please remit	jKFC<
t:⏎ please send	>NGVQ
t:⏎ please sign	IOK_>
t:⏎ policy effective	BM5Lp
t:⏎ policy period	GHeD>
t:⏎ price held	@LEL_
t:⏎ print :	KNI@e
t:⏎ print date	:LEFh
t:⏎ print on	INIMa
t:⏎ print time	HMLEa
t:⏎ prior read	cNON=
t:⏎ promoción válida	CK>Gc
t:⏎ purchase date	FLFMa
t:⏎ période du	LN>Ne
t:⏎ r #	_;7CH
t:⏎ re :	@OLIb
t:⏎ real tree	@HAaM
t:⏎ receipt #	HLKIa
t:⏎ receipt :	FKFAd
t:⏎ receipt date	GNILa
t:⏎ record date	<MFLg
t:⏎ ren #	>HWEO
t:⏎ renew by	;Jj=5
t:⏎ renewal date	>IjH8
t:⏎ rent for	=MIMh
t:⏎ return to	ANBg=
t:⏎ scadenza :	Z<P>G
t:⏎ see the	GNbCB
t:⏎ see you	<LE>h
t:⏎ serv by	GN@=h
t:⏎ service charge	9KENh
t:⏎ service date	-Da=G
t:⏎ service from	GN:Mi
t:⏎ service period	HL<Lf
t:⏎ session #	>LI5o
t:⏎ sheet #	ANMMa
t:⏎ sign by	GOFHa
t:⏎ spend £	BNMKa
t:⏎ start :	INBHe
t:⏎ start date	?M>Jh
t:⏎ start your	ENIGc
t:⏎ start {x}	FLuI*
t:⏎ statement date	>KGJn
t:⏎ statement ending	IMEMc
t:⏎ statement period	NN?Nc
t:⏎ statu :	FLdI<
t:⏎ suite à	9J@Ik
t:⏎ tax year	HN6Lk
t:⏎ term #	?JMD_
t:⏎ thank for	8KGLi
t:⏎ thank you	:JCJn
t:⏎ the agreement	4NENn
t:⏎ the committee	]KG<J
t:⏎ the concert	ANJ=g
t:⏎ the council	[M@IN
t:⏎ the court	9LAEj
t:⏎ the last	bM?KB
t:⏎ the lease	?KSKS
t:⏎ the new	HM7Kk
t:⏎ the next	BMJGa
t:⏎ the other	aN^F9
t:⏎ the payment	?KMLb
t:⏎ the tax	CNJ>b
t:⏎ this agreement	LN@Mc
t:⏎ this certificate	LOaL?
t:⏎ this is	<MNIa
t:⏎ this price	=L@Ne
t:⏎ this year's	LO?Nc
t:⏎ to be	@GL@c
t:⏎ to change	>OHe=
t:⏎ to reach	eMH6J
t:⏎ total #	fMMN;
t:⏎ total amount	pMNK0
t:⏎ trip date	<JbED
t:⏎ uiterste betaaldatum	gFGI8
t:⏎ use by	?HH8c
t:⏎ use code	EOGHa
t:⏎ v #	BKF=j
t:⏎ valid :	JLfA<
t:⏎ valid thru	JMeJ<
t:⏎ valid till	>JNaJ
t:⏎ valid until	CHI<[
t:⏎ validity :	HJaBC
t:⏎ vertragsende :	@FQ@S
t:⏎ void after	=ERKV
t:⏎ vom {x}	MOALa
t:⏎ votre carte	EMhH7
t:⏎ ward #	CJEJc
t:⏎ was due	CMLCf
t:⏎ we are	IK>=h
t:⏎ we can	ZL>]C
t:⏎ we have	CNDEi
t:⏎ we hope	>OM@e
t:⏎ we need	nMC>3
t:⏎ we will	=jDAJ
t:⏎ we'll be	JNKCd
t:⏎ we'll collect	PdJB4
t:⏎ we'll drop	?GLKc
t:⏎ when :	VF9UL
t:⏎ wir bitten	aKII@
t:⏎ wir überweisen	;LJMe
t:⏎ withdrawal date	gIBM:
t:⏎ you are	=Ma-Q
t:⏎ you can	TF6ZP
t:⏎ you have	_KK?F
t:⏎ you may	7LKdB
t:⏎ you must	SM6h8
t:⏎ you paid	5N@Lj
t:⏎ you told	HN@Ee
t:⏎ you were	[N;MN
t:⏎ you will	9EDJk
t:⏎ your #	<KNKV
t:⏎ your balance	6IHOl
t:⏎ your bill	EMEKb
t:⏎ your card	UYXF@
t:⏎ your first	IL:Gh
t:⏎ your last	<gCJ@
t:⏎ your lease	CMcMB
t:⏎ your licence	DMbIB
t:⏎ your new	WJ_K?
t:⏎ your next	@NJIe
t:⏎ zahlbar bis	ZB5<N
t:⏎ zeitraum :	KNBLa
t:⏎ zeitraum {x}	GM?Mb
t:⏎ {x} #	6JlJ7
t:⏎ {x} through	5JJK]
t:⏎ {x} to	>IC@a
t:⏎ £ #	e25;G
t:⏎ à payer	iH@E4
t:⏎ à régler	lG?A5
t:⏎ € #	]C7EN
w:!	7M4Hq
w:$	rW7.A
w:%	T@J3a
w:.	N?JMf
w:?	}:(F:
w:aa	8BP>d
w:aadhaar	=LF^N
w:aais	FJ>@h
w:ab	]2A*Z
w:abara	;KOHZ
w:abbiamo	FMEBa
w:abbonamento	>GW:R
w:abbuchen	@JJKb
w:abbuchung	k;>B6
w:abc	;F[CM
w:abgebucht	<^EKL
w:able	BIU0V
w:ablesung	EHAFd
w:aboard	GM@d@
w:abonar	_H79K
w:abonnement	>UZ7K
w:about	*@L]]
w:above	PDZ-N
w:abrechnung	CIIGb
w:abrechnungszeitraum	AH9Ao
w:abroad	VC=YS
w:abzug	nF;?4
w:accept	S=Oa:
w:acceptance	VK<A^
w:acces	PDk39
w:accident	SA@@a
w:accommodation	6@aSQ
w:accord	CJWa=
w:accordance	VN;NZ
w:account	fN2FH
w:accreditation	?LDH_
w:acct	>^BIP
w:ach	.@ILv
w:achat	HJ<Ig
w:achetée	>H8Kh
w:achterberg	XL@IY
w:acquitter	kLAG5
w:acros	ZI:DT
w:act	>MLLa
w:actie	>D'=s
w:action	G[2TR
w:active	7C]8M
w:activity	;H8Dm
w:actual	FHFCb
w:add	fE>LA
w:added	8<-7t
w:additional	ZI=CR
w:addres	6C^FV
w:adeyemi	RF:CY
w:adjust	BOJNa
w:adjustment	;ABHg
w:administration	PK=EW
w:administrator	?M@aT
w:admission	OE68j
w:admit	1@c6J
w:admitt	IB9=h
w:adopt	CMGGb
w:adult	>IW:^
w:advance	m:C3>
w:advise	]O^E;
w:ae	GLGCc
w:af	Y^Y:;
w:affect	6G7Fm
w:afraid	NNZ@P
w:afresh	FNeG:
w:after	R<m4A
w:afterward	:=a4Q
w:again	CEBGg
w:against	bCQL?
w:age	>I<@j
w:agency	dGZV7
w:agent	?BTNY
w:agm	N@2VU
w:ago	YOaE:
w:agre	WNX*H
w:agree	RM>ZI
w:agreement	.Fu>I
w:ahead	WZ7?P
w:aid	E;[aB
w:aids	=KdEC
w:aim	;JA=h
w:airline	@KA<e
w:airport	?L8Aj
w:aiss	DNHNb
w:al	Y<>TK
w:alarm	OH<_U
w:alegacion	5G;n6
w:all	FG?=g
w:alla	6?a7D
w:alle	-AK]M
w:allen	>aCFI
w:allergi	=NDi6
w:allotment	SH]?E
w:allow	J=V,Q
w:allowance	8JCJi
w:along	PB61d
w:alquiler	VKdH5
w:already	.@"3~
w:als	YBJ<O
w:also	X>Ie6
w:alter	FIHGe
w:alto	7Ja>W
w:altri	@I;Bf
w:alway	cLV:7
w:amazon	CKKMc
w:ambulance	UG=AZ
w:amend	GNFKa
w:among	:K9Jk
w:amount	g=30P
w:ams	GNDGe
w:amy	;K=Cj
w:an	K;PaG
w:ancora	=MDBc
w:angebot	@H7Af
w:angegeben	ADFFd
w:angel	aOIKA
w:anna	FMFKb
w:anneli	0aK@N
w:annika	DMFGd
w:anniversary	FNDDc
w:announc	<K5Io
w:annual	QWEf4
w:annuity	=LSD[
w:anos	=BgD<
w:another	I:nL8
w:answer	/D-<y
w:ante	R9LaD
w:antiviru	>Ha@J
w:antrag	FN@YS
w:anträge	=L@bA
w:anual	I@AH^
w:any	D=@gR
w:anybody	TLb?<
w:anyone	[H3f9
w:anyth	[8KPE
w:apartment	SN4Eg
w:apk	DJN;[
w:app	R?TVC
w:appeal	=7,nC
w:appear	PG-RW
w:appli	F?UDW
w:applicable	LN<Lg
w:applicant	6K=Ak
w:applicant's	=MHMd
w:application	CA?R^
w:apply	2A^OS
w:appointment	8=J[U
w:appreciate	]MD:X
w:approv	D:/4s
w:approval	<Je;C
w:apr	WD<BS
w:april	QJ9WU
w:aprè	IIeA9
w:apt	<GR<]
w:are	R=RUI
w:area	?ME=k
w:aren't	8MP>d
w:around	9=@&v
w:arr	JNDIc
w:arrangement	hHQ>;
w:arrear	HX1/_
w:arriv	O@)4m
w:arrival	T@.[Q
w:arrive	P:J7a
w:artikel	FN?Me
w:asbesto	<M[KQ
w:ascensor	CMFJb
w:ash	9J;Fk
w:aside	VLL5Q
w:ask	^=Mg/
w:asked	H;O%a
w:asking	PJ79a
w:asks	]JT;A
w:assembly	?H>^O
w:assess	ZJ=@Q
w:assessment	FE<XX
w:assistant	IM9Ji
w:assurance	9Hg?<
w:at	Q?MPT
w:ate	AKB>d
w:atm	BGGHh
w:atss	DNHNb
w:attend	CH&][
w:attestation	DJFHa
w:attorney	RMhI5
w:attract	iLAA8
w:au	U:N7R
w:auction	NI3T[
w:audition	@KABe
w:auditor's	KL>Ma
w:auf	E4I7d
w:auffrischung	=L>_H
w:aunt	aM?IO
w:auntie	8A@aO
w:aus	.7aKH
w:ausgeführt	AF>Fa
w:ausgleich	dJE;D
w:australia	;NODb
w:auswei	UJ]@C
w:auszahlung	&:26|
w:author	:KE<k
w:authoris	?LaIF
w:authorisation	HN_a3
w:authority	RHkJ1
w:auto	@[a1D
w:automatic	*i-AQ
w:automatically	UM5GZ
w:autopay	"s[>3
w:autumn	;BR?Y
w:available	K?K:a
w:avant	L0JaI
w:ave	^IaC7
w:avec	@IV>U
w:average	;IINg
w:avez	TD3TM
w:avis	OF@>]
w:avise	<LBe=
w:avoid	aCTM?
w:avon	4G5X^
w:award	?9KN[
w:away	K5NBa
w:b	I6ZJL
w:baby	8;*Ds
w:bachelor	@KABd
w:back	3;HhX
w:bacs	>LEAf
w:badge	A@f9F
w:bags	8L::r
w:bail	DA]2M
w:bailiff	9KY;[
w:bakery's	9JEGf
w:balance	bBN0J
w:ballot	/G.iO
w:banco	dK;JA
w:band	jH71B
w:bank	TW3BQ
w:bank's	<G^EH
w:bar	TD67X
w:barauszahlung	DKHJb
w:barclay	:LC>f
w:barcode	7M;Dn
w:bargeldauszahlungsgeb	DKHJb
w:barn	GHD7a
w:barnsley	IO<Lg
w:barrier	@HK>[
w:base	7F[DY
w:based	VM<G[
w:basi	>NAHd
w:batch	8B7:q
w:bath	;I];T
w:bay	3^DYO
w:baz	QEE@W
w:bb	AMDJe
w:be	aIUG?
w:beach	?NVFT
w:bean	;H8]U
w:bear	XE0<_
w:becom	aGP;K
w:become	4GcTJ
w:bedrag	]83*Q
w:bedroom	BNCLd
w:been	>@DIf
w:bees	LKCh9
w:before	Z;YQ@
w:beforehand	cLVH9
w:befristet	:DW3S
w:began	O>);n
w:begin	7<ODd
w:beginn	<^B:Z
w:beginner	AE>:h
w:begleichen	kIA;6
w:beglichen	AMBDd
w:behandlung	?LAKj
w:behind	IDeNC
w:bei	aR>PE
w:beim	O@96a
w:being	_5a#?
w:beitrag	?Q<Ec
w:beitragsrechnung	FLDFc
w:belastung	CIHIg
w:bell	YK>8N
w:below	YF5WI
w:bench	UG=@W
w:benefit	A<^5R
w:bent	;G[a@
w:bereit	AHDGb
w:berlin	DJFBa
w:berth	jDK@9
w:bescheid	UE/^H
w:beschlossen	JN@Ma
w:beschreibung	:B?<h
w:best	:G><h
w:beste	<JSF[
w:bestellen	ENEEa
w:bestätigen	9EOWT
w:betaal	cFAB@
w:betaald	YE76X
w:betaaldatum	W:;AO
w:betaalt	_@,*N
w:betal	=G>Ce
w:betalen	W@37W
w:betrag	[[,QB
w:between	GI3Pk
w:bev	=LHGa
w:beyond	/Ji3B
w:bezahlt	5F;Dn
w:bezwaar	8E3_U
w:bhd	IJGGa
w:bic	9HMKj
w:bicycl	;NEe?
w:bicycle	8HGYX
w:bien	PE7;a
w:big	:L9Pd
w:bij	4C5Yc
w:bike	7VW_C
w:bill	f=/;a
w:billet	=I:]N
w:bin	KB[5U
w:binnen	]D1a4
w:bins	7J<Eo
w:bird	RE4=b
w:birth	:I:Lq
w:birthday	3CE%o
w:biryani	?MCJh
w:bis	J4VYH
w:biscuit	FGR@[
w:biscuit's	AFHCa
w:bit	RYaP9
w:bite	bHGDB
w:bitte	h<"o"
w:bitten	[C8a.
w:bizdate	GJFIb
w:black	;E=YY
w:bleibt	?I7:k
w:bles	^^9A=
w:blind	NM=Db
w:block	8B[[J
w:blood	4?1^Y
w:blue	Q>NLQ
w:board	9=(b]
w:boat	SJW;R
w:boathouse	GNaL@
w:body	SJ?H]
w:boiler	N:E6a
w:bond	N8J6_
w:bonu	0DFW^
w:bonus	?JBLd
w:book	S=HVN
w:booking	9M7aP
w:bookkeeper	fIFM;
w:booster	9HMf@
w:borehole	UL]@C
w:born	8D4=}
w:both	aCOc5
w:bottl	?H<Oa
w:bought	I3KF^
w:bounc	HF=Ce
w:bound	8Na[H
w:bowl	LH=Aa
w:box	'JkRP
w:boxe	3DUaI
w:boys	CMOaC
w:branch	<?9Th
w:brandt	VJ?DX
w:bras	AJC@i
w:break	=??oA
w:breakdown	:HpF4
w:breakfast	NG4RV
w:bremen	AHAEc
w:bridge	1>E;i
w:bring	d65CQ
w:british	.:L[e
w:broadband	?bW6K
w:brochure	@N;Jf
w:broke	LH@G]
w:broken	DM>UU
w:broker	[:>FV
w:brokerage	@NOOa
w:brother	7MC<j
w:brought	PC8TY
w:brown	GMU@X
w:buchen	q<DL/
w:budget	>K?Ih
w:build	T=S4O
w:builder	KK-<l
w:built	AK9Ej
w:burial	PLfJ:
w:burn	>JDCl
w:burnley	DOEKb
w:bursary	JLG@a
w:burst	;J<Cm
w:bus	L3F7^
w:buse	?GC=g
w:busines	fDC;E
w:but	VC8>_
w:buy	4?I8j
w:buyer	L@-^W
w:by	V=C_L
w:c'est	bH9>B
w:ca	bHNAC
w:cabin	aJB?H
w:cad	CLKNc
w:caduca	*=_:M
w:café	RF==Z
w:cake	HE40h
w:calendar	hF59D
w:california	CK@@k
w:call	R7OFT
w:calle	5HZ=Q
w:came	>D+/{
w:camp	E@5h>
w:campsite	BOEIa
w:can	U<BZJ
w:can't	B;k^0
w:canada	IDX6S
w:canal	:EDaL
w:cancel	D?Jk2
w:cancell	DC@Fe
w:cancellation	CH;Ag
w:candidat	VM>DQ
w:candlelight	=F>:k
w:cannot	XHi52
w:canteen	DED<e
w:cantine	KJ>Ba
w:cap	HM[d;
w:car	-VdGK
w:caravan	^LM@D
w:card	Maa7F
w:care	C@eHJ
w:caretaker	HL7_P
w:cargará	TW<CK
w:cargo	Kb=8E
w:carico	AL=Dc
w:carnet	?LaY8
w:carol	9E:Hk
w:carpet	BM?Ra
w:carri	6<FaW
w:carry	>ClI?
w:cars	:I4dI
w:carte	-=cHL
w:case	IA3;m
w:cash	k5&"T
w:cashback	7K;Lm
w:cashier	[G66^
w:cast	ANDCa
w:castle	@IY=P
w:cat	>D?Cf
w:catalogue	<C8>j
w:catch	CNFMb
w:category	FL?@d
w:ce	7WLWJ
w:ceas	8Bs</
w:cease	,=x6.
w:cedar	FNLJa
w:cell	EJCHd
w:cellar	@ODFd
w:cemetery	FHC<a
w:cent	:LAAl
w:center	CMLJb
w:centrale	@La7F
w:centre	:E2Qi
w:ceremony	;F;aQ
w:certifi	^N_E7
w:certificate	"=wI?
w:certify	6I><m
w:cessera	?Hb@B
w:cette	]@HV=
w:chair	IG7[P
w:chance	gMH@<
w:chang	6<KaW
w:change	5:?oK
w:chapel	FOKKa
w:charg	<x?,N
w:charge	haI4:
w:charity	AD1eZ
w:chat	<OKBg
w:che	aKN?D
w:check	CHN6b
w:cheer	7?@=m
w:cheese	DE:aU
w:chemistry	EMC=j
w:chequ	aZ6V9
w:cheque	bO1JF
w:ches	:FHAa
w:chez	8C.5s
w:chf	YI@HL
w:chicken	7JIXY
w:chief	aN?GE
w:child	aB2>Q
w:childcare	WLaB=
w:children	:JUBW
w:chimney	9LDBi
w:chinese	DOBaB
w:chk	GKGDd
w:choic	>E:i;
w:choir	W@W6J
w:choose	&BYn1
w:chosen	aI8ER
w:chp	AJFGe
w:christma	PX4)a
w:church	XG9:R
w:chèque	bA67J
w:ci	2]6_P
w:cinco	:Gc>B
w:cineplay	=AUK^
w:cita	=K4Dm
w:citizen	VI=aE
w:city	6D5At
w:civil	DOIKa
w:claim	(LOfT
w:claimant	FE<UY
w:clas	C7SLV
w:class	]F2<Y
w:clause	OF>@_
w:clean	OBF8^
w:clear	k;==J
w:clearance	1DE>f
w:clerk	[E5+^
w:client	c@I*G
w:clinic	+?7]_
w:clock	GG:]P
w:clos	K9FQa
w:close	W9T^<
w:cloth	CNHFd
w:cloud	<Ce=B
w:club	I5TJT
w:club's	>JaGE
w:clubhouse	OI;YO
w:co	Z7JUH
w:coach	V;/KW
w:coal	3I:<o
w:coat	TFJ@V
w:code	9?RSX
w:coffee	@I7Dk
w:coinsurance	KPDNa
w:cold	9LBCk
w:colin	GH=;f
w:collect	Rk%U<
w:collection	ZZ,AL
w:college	aE^5?
w:colour	4EZ8d
w:columbu	BECDa
w:com	FDO<]
w:combo	HLEJa
w:coming	I?UUQ
w:comme	YK4_B
w:commenc	0A>@l
w:commence	9H>?o
w:commencement	8G/Cv
w:comment	7F*u?
w:commission	5AB@g
w:commissioner	NF=aF
w:committee	JB0U^
w:communication	VK@CX
w:community	CE?WT
w:company	GF,9v
w:company's	BN@Ia
w:compensation	8NDIh
w:competition	?JBFe
w:complaint	GF9=f
w:complet	0DS8d
w:complete	RG4aG
w:completion	[CR<I
w:compliance	@MQC_
w:complimentary	<M;<h
w:compression	9BILj
w:compte	Ee*KG
w:compteur	AGBCa
w:comunidad	_K@9I
w:con	RAQ,S
w:concern	9LCEj
w:concert	7=/Fq
w:conclud	4Bo;7
w:conferr	=D::h
w:confidential	=A9=j
w:confidentiality	HKDKf
w:confirm	GB"e]
w:confirmamo	ENCMa
w:congratulation	IN>Mb
w:connection	LIU@T
w:consent	6I^a=
w:consommation	BK@Mf
w:constaté	fGC?@
w:consular	bIIW3
w:consulate	CIIEa
w:consult	;JXCY
w:consultation	HF3<f
w:contact	2HGVa
w:content	LCP=V
w:contest	AN:]_
w:continu	<KS?Y
w:continue	IIl?8
w:continuou	?I=Gc
w:contr	EHFGd
w:contract	'=s6E
w:contractor	8I32q
w:contrat	^AL8P
w:contrato	0Et[%
w:contravention	DNHJd
w:contribution	jB-0O
w:control	7L@Gh
w:contrôle	=EY9V
w:convict	CMBEh
w:cook	?E>aR
w:copi	GH:m@
w:copy	1AIXa
w:corn	RKC@a
w:corner	RCD:[
w:corolla	@GQGX
w:corporate	QG@E]
w:corporation	YE?CV
w:correct	PI>QU
w:correction	OI;l3
w:cost	aN4FM
w:cotisation	II?G_
w:cottage	aJF>K
w:cough	aNTW6
w:could	iA":R
w:council	5>RBd
w:counsel	ANJJb
w:count	a;(VR
w:counter	k:BY2
w:counterbalance	;Ea=E
w:countersign	?C9Gi
w:country	;M^CN
w:county	NCD4a
w:coupon	CC";y
w:coupée	KLCGa
w:cour	=JC=g
w:courier	2J3:t
w:cours	OLC>a
w:course	"@NbV
w:court	T8FSN
w:courtroom	>NEDh
w:cover	=9q1B
w:coverage	3=kG?
w:cp	@A?Mh
w:cr	17HFy
w:crack	QLdD:
w:crag	@OILb
w:crat	=M<_I
w:creat	CACAa
w:credit	&/Y<s
w:cricket	YI8BO
w:cros	]LJ>J
w:cross	5H=?p
w:crouch	GJBFd
w:crown	0EX]D
w:cs	9K2As
w:cuenta	_^1(=
w:cuisine	EJ;?d
w:cuota	eI49C
w:current	G@U=X
w:customer	S:R8P
w:cut	j:"FR
w:cutt	IMA?a
w:cycle	9E9Gj
w:cylinder	WK=A]
w:d	?:a0M
w:d'expiration	=EUAP
w:d'ici	eI:Z3
w:da	f7J-C
w:dacosta	FN9aL
w:dagteken	>E;@l
w:daily	.G3Ts
w:dal	/5T6[
w:damag	PMC=W
w:damage	8FH^V
w:damit	4J8Sf
w:damp	?MaCQ
w:dan	-Bab+
w:dana	@H>Dh
w:danach	CFf0G
w:dance	?C<Ac
w:dankend	AABEb
w:dann	^@5Y?
w:dans	bK=DR
w:dark	4Ef?A
w:das	SMK.V
w:dass	ZDOZ<
w:dat	ZGRR>
w:data	5?L6e
w:date	UAJ>a
w:dated	IC9;o
w:datum	7CL<g
w:dauer	8I:El
w:daughter	DC6>h
w:dave	QG3;b
w:day	R=MUM
w:dc	cNNH?
w:dd	Y;9?]
w:de	N5KRS
w:dead	/Dq9<
w:deadline	Y1&aE
w:deal	1:T3_
w:dean	aHE>N
w:dear	FMR>Z
w:death	<L^GI
w:debe	oI<44
w:debit	R~"9*
w:debt	iH3X6
w:dec	@I>@m
w:deceas	7I>Di
w:december	DE3Bg
w:decid	@OEaG
w:decide	CK89g
w:decision	*>LGj
w:declan	dLJ9M
w:declar	HMDMb
w:declaration	6HNbK
w:declare	ANMa=
w:deduct	Ye;E8
w:deductible	@LWHR
w:deduction	[:02R
w:deed	FE>G_
w:defaulter	bNH>B
w:defence	9I5Q_
w:defendant	=G95m
w:defin	KOFNa
w:degree	<E4[_
w:dein	9K4=n
w:del	K*HVQ
w:delay	7J9Wk
w:delet	3DWFb
w:delhi	FJHJc
w:delinquent	i=2;@
w:deliver	4=OWY
w:deliveri	>MCGd
w:delivery	::@%x
w:dem	[;B*W
w:demand	dD<>E
w:demande	9I3Qa
w:demandé	IM@Ha
w:demeure	fMGJ:
w:den	YWKN@
w:denn	BMc>B
w:denpasar	IMF9f
w:dental	AEW>W
w:dep	?@DEk
w:depart	9KN@h
w:department	NC3P]
w:departure	8E6:m
w:deposit	a<?3U
w:depot	>L;Tb
w:der	aR9RF
w:derrama	aMGFC
w:des	D:POV
w:description	9EEKi
w:deshkar	1^FKS
w:design	AI?@e
w:desk	aBa<@
w:destroy	=G>fH
w:detail	C7GaW
w:deux	QKaBA
w:deuxième	VKE@V
w:development	>KYET
w:devez	lM?E2
w:devic	:ET>W
w:device	;=_NK
w:devolución	,B4aV
w:dex	HIDIc
w:di	P:Yh1
w:diary	TM6Na
w:did	"H)5~
w:didn't	9L9@l
w:die	GDJ?_
w:died	BLDBf
w:dienstag	aG@T>
w:dient	dKB:C
w:dies	JBpD1
w:diesem	:ZKMZ
w:diesen	HMX[:
w:diesmal	K^@GE
w:difference	R]<9J
w:digg	KM9?c
w:digital	=HOA]
w:dinner	==5Va
w:direct	"l"Nb
w:direction	=KBHf
w:directly	@NEJf
w:disability	@N@Nf
w:disabl	IOfL<
w:disagree	?M@k3
w:disappear	0<aYH
w:disc	EKiE8
w:discharg	WC38f
w:discharge	QD*aM
w:disclosure	FKEHb
w:disconnect	8GKH]
w:disconnection	rM@B/
w:discount	W@K3P
w:dishwasher	?J@@g
w:dispatch	>FCDh
w:display	>IQ<b
w:disposez	V[>Z7
w:dispute	QOJa;
w:disregard	"KB=~
w:district	2E4,v
w:dit	SB>8X
w:diversion	AM8Mk
w:dividend	&HB@{
w:diwali	9K>fD
w:dnia	7>]9O
w:do	V<S];
w:dob	:@.:~
w:doc	<MHMj
w:doctor	:JNYS
w:document	.A=aZ
w:does	ZC]/E
w:doesn't	[MP_:
w:dog	@EO?]
w:dogs	DMJMa
w:doing	YN;J]
w:doit	XNW>@
w:dollar	aD:+R
w:domain	>IX>P
w:don't	G;ZJS
w:donate	@MCEb
w:donation	6]=5c
w:done	H7MPU
w:door	B>A"p
w:dos	dM96I
w:dose	)83fO
w:dossier	/I=da
w:double	-?)]^
w:down	S;UDN
w:download	>Laa0
w:dr	S65@^
w:draft	]>-SG
w:draw	T@KNQ
w:drawn	b=8CG
w:dres	?G=>g
w:drink	4EH4l
w:driv	8EdUD
w:drive	3=f>O
w:driver	]F5XO
w:droit	<GC@h
w:drop	T6:]J
w:dropp	UAL?R
w:dry	1DS9a
w:dt	[B@:M
w:dtap	CLHJa
w:du	:DIOb
w:dublin	>M7Dp
w:due	_7;f<
w:dues	aZ,%K
w:during	=N@Dh
w:duty	TFF8V
w:dwarka	FJHJd
w:décembre	@K?]M
w:délai	Z]a95
w:déposer	aL=Y@
w:día	O:d7A
w:dû	aKHMA
w:dürfen	TNa?9
w:ea	DMDGg
w:each	bZ=Q>
w:earliest	4H5Ya
w:early	"A:Ts
w:earn	)DX:]
w:earning	;LC[X
w:east	KJM>a
w:easter	>GIVZ
w:easy	JMFbA
w:eat	>J<Lg
w:ed	aLEDD
w:edition	>CBDb
w:edwin	ANHEf
w:ee	?FA?l
w:een	,<HUZ
w:eerste	<KIJf
w:effect	:>_.T
w:effective	BBC?f
w:effectué	<H<@i
w:eft	XC<9Q
w:ein	VcPI5
w:einddatum	;?q</
w:eine	F>PUN
w:einem	GK?Fb
w:einen	8KLDf
w:einer	]F_86
w:eingeht	hHA>8
w:eingezogen	Sb8@=
w:einlösbar	=Fa=L
w:einspruch	CJ@g5
w:either	XHX>I
w:el	O4LCW
w:election	3HN8d
w:electric	LI?<g
w:electrical	CLV=U
w:electricity	B:XMS
w:electronic	9HMaM
w:eleventh	8KCHk
w:elle	3Va9H
w:else	UH^P7
w:elternabend	<F@YR
w:em	8DV@W
w:email	-E[aN
w:embassy	aJB7J
w:emergency	5@EBq
w:emi	aU;BF
w:emisión	>FA@e
w:empiezan	EKAAb
w:employ	VL>B[
w:employee	?I>El
w:employer	"E<9~
w:employment	:DT?Y
w:empti	aI>GJ
w:empty	ACaDS
w:en	OKJh<
w:enclos	>EC]R
w:end	?:k3D
w:ende	O?a<A
w:ended	=A?4o
w:endet	A0aLF
w:ending	@Oc:G
w:endorsement	BI?Ge
w:ends	'6n4I
w:endur	CL@Cf
w:energy	^L96Q
w:engag	?LVGR
w:engineer	+CRQZ
w:enjoy	*CZ0i
w:enough	PWD>R
w:enrol	LK=RV
w:entfällt	L@?^K
w:entgelt	EKJLa
w:entitl	-Jg<K
w:entre	3F6Pc
w:entri	kDT1:
w:entrichten	_J?@G
w:entro	f?L^#
w:entry	Y>WCH
w:envelop	CL>5f
w:envelope	rFVQ#
w:equal	^E@^7
w:er	J;PLT
w:erfolgt	:KCEf
w:erhalten	+;M6i
w:erlischt	CFhE7
w:erneuert	BMIOb
w:erreur	OK=KX
w:error	CJ7b^
w:es	A9_JL
w:essensgeld	DaHED
w:est	;5R?e
w:establish	?J7Jl
w:estará	DM<Fg
w:estate	QH;>W
w:estimat	0B7We
w:estimate	4G,So
w:et	L6H]K
w:eur	k;%LE
w:euro	aX%+N
w:evaluation	<NFHj
w:eve	VME@P
w:even	J9IXM
w:evening	?NHaE
w:event	9HI^M
w:ever	FD?2e
w:every	Kc@KM
w:everybody	DEN;a
w:everyone	ND35c
w:everyone's	bNEDA
w:everyth	LD*4l
w:evidence	=N?a]
w:ex	3E7?t
w:exam	N@=cC
w:examin	>ICDe
w:examination	WD4c@
w:example	"6g&e
w:except	PL8Ff
w:exception	RJ=[J
w:exces	_>/=O
w:exchang	=G7Ch
w:exchange	8H0>t
w:exclusive	?NQ=X
w:excus	XJ@JR
w:exe	7<i;8
w:execut	2GH>m
w:execution	CMDJe
w:executor	NL?BZ
w:exempt	@NB[U
w:exemption	9FkJ:
w:exercis	6J5Bu
w:exhibit	IF5<j
w:exhibition	SG,<i
w:exigible	i@:F;
w:exit	.@YWU
w:exp	(/j-D
w:expect	O43"j
w:expens	;JJLf
w:expense	ZJYG>
w:expir	04u'@
w:expiration	+;w22
w:expire	6/lS7
w:expiry	"7~0*
w:export	CLBKa
w:expres	@JFGc
w:extend	NDf5?
w:extension	GLOi7
w:extinguisher	FNfI;
w:extra	A=FMe
w:extraction	FLEKb
w:eye	GH3gN
w:f	F8M=_
w:faciliti	@MJ;b
w:factory	JJb8B
w:factura	5K@aI
w:facturación	?LCGf
w:facture	GA,7h
w:factuur	EJBKc
w:factuurdatum	=@?Bc
w:fahrzeug	>HT9Z
w:failure	=M>Cf
w:fair	<A-Uk
w:faire	ZGPW2
w:fait	>E66j
w:faktura	>I>Aj
w:fall	c9a(=
w:fallen	[K;DO
w:famili	XKC9S
w:family	Q9WMM
w:far	4Ha<W
w:fare	bCK,H
w:fargo	?DHKd
w:farm	@DBNa
w:farmer	TF=AR
w:faro	JN?Ee
w:fast	3EHW^
w:father	ALJMa
w:fault	<MT@Z
w:favour	_FS8K
w:favourite	?GIA^
w:fax	<JHCg
w:fb	HN=Kd
w:february	aFT6A
w:fecha	UH0SR
w:fed	ELILa
w:fee	sN*&J
w:feed	bK?HA
w:fees	w;B"9
w:fell	:EFOd
w:female	>@<?f
w:femi	LEB@^
w:fence	8G;:j
w:fermée	GDDJa
w:fernfest	>><g:
w:ferry	FI08l
w:festival	HK2An
w:fetch	7CV]R
w:fever	HLFaA
w:few	9JODa
w:fh	>J^BO
w:fibre	W@3A^
w:field	:L]=N
w:fifty	9IZGS
w:figur	9FDUb
w:figure	U]<DH
w:filed	0HWaH
w:filing	HD3i7
w:fill	GAIm<
w:film	8J@@j
w:fin	B4SXN
w:financial	<JMM^
w:finanzreport	DKDLe
w:find	SBL3W
w:findet	BHFBd
w:fine	m<5"B
w:fingerprint	6M=eK
w:finish	06j"T
w:fire	6@a-T
w:firm	NEN<U
w:first	ZV55V
w:fiscal	DLAId
w:fit	UC_I?
w:fitnes	?KFD]
w:fitt	?;)&v
w:fitter	FJ6Z^
w:fix	]Fh23
w:fixed	D?o@:
w:fixture	<K9Gj
w:flat	<>fRB
w:flight	2FPXV
w:flood	;GI?b
w:floor	:@,Ug
w:flower	<L9W_
w:flu	;L5cS
w:fly	6@^_D
w:flyer	AK?Dd
w:flying	YF9<T
w:fob	<F]DK
w:fois	6KZKU
w:follow	U?7?_
w:food	;?JaW
w:force	,Ca+T
w:forderung	=KKNd
w:forecast	SK;CW
w:forfeit	OFa7@
w:forget	PGH,]
w:form	0A0uI
w:formaliti	OP>Ob
w:fort	@LA>h
w:fortnight	OaUA@
w:forty	6L[8f
w:forward	7B3^^
w:found	a<@-P
w:four	J9[FR
w:fr	>I?cB
w:frai	HF2ZT
w:fram	6C^>K
w:frame	aKhC2
w:frankfurt	@GGDe
w:free	*MHJj
w:freeze	OJ@L^
w:freiburg	EIAEa
w:freitag	ULX@F
w:fresh	5Fi;?
w:fri	a9G^6
w:friday	N9ISP
w:friend	(DhSD
w:frist	f=P::
w:from	TKG>X
w:front	jFI/H
w:frostline	GNBJa
w:frozen	UK]@C
w:fuel	RAD/Z
w:full	YEYI?
w:fully	/IM@^
w:function	CLNaC
w:fund	d,W%D
w:funeral	K@44e
w:further	T:MBY
w:future	VMDX7
w:fx	ALILf
w:fällig	h(Ic%
w:fälligkeit	V?>BS
w:fälligkeiten	fDHI>
w:fünf	BKaDC
w:g	:>O0e
w:g'day	9GC@d
w:ga	[G;V@
w:gal	:H?Ap
w:gala	LLA@a
w:game	4HA@n
w:gap	aM3VR
w:gaps	?NCFd
w:garage	LBN.W
w:garanti	UCY8G
w:garantie	.>~.%
w:garantía	4Lp91
w:garden	=8E,j
w:garside	JMFAa
w:gas	>0JDg
w:gate	P=]"R
w:gave	;Ba2[
w:gb	1=h0F
w:gbp	=MBFf
w:geb	FK@Ge
w:geben	TKVU<
w:geboren	>B9@l
w:gebucht	EOKLa
w:gebühr	:J@Bm
w:geld	m:1?;
w:geldig	9>Y:S
w:gemeente	EG:_L
w:genau	]LaE6
w:gender	BD98h
w:general	>KPYO
w:generat	JI?<h
w:gentlemen	<LcFB
w:geschlossen	GM=Ff
w:get	M><Gc
w:gets	s4Z*/
w:gett	G>QaG
w:getyourguide	DJFBa
w:gibt	<K7Qb
w:gift	:V"3r
w:gigoptix	GNGLa
w:gilt	N@X0P
w:girl	II?<a
w:giro	W;AFP
w:give	X8YJC
w:given	I=P>^
w:giving	.]T9U
w:glad	^N>F[
w:glas	FCZ4M
w:goes	Y6FUJ
w:going	V7O4R
w:gold	4GU:X
w:golf	[JZI@
w:gone	"=_ZN
w:good	T=d@A
w:goodbye	1Fa<N
w:got	=XMTX
w:graag	fD9]3
w:grab	NK<5_
w:grace	yB<4%
w:gracia	QD:=Y
w:grade	:G5Wf
w:grange	:K8@q
w:grant	29a,Z
w:gras	KM=B[
w:grateful	fLA:D
w:gravel	QI?BU
w:green	2CfIH
w:greenleaf	:AEFg
w:grey	@LFHa
w:gros	8G?Hk
w:grote	:F<>n
w:ground	Xa-EJ
w:group	8HD6f
w:gst	GH@;j
w:guarante	)@u03
w:guarantee	'>v55
w:guitar	NM>I^
w:gunroom	OP@Na
w:guthaben	/EAHp
w:gutschrift	9E>?i
w:gwen	NM=S[
w:gym	8aYEF
w:générale	AH<:h
w:gültig	/@a-T
w:gültigkeit	EHfG9
w:h	@:A]U
w:ha	3HU9X
w:haben	:@F1p
w:had	"S:Tp
w:halben	AJF;a
w:half	s;"T@
w:hall	?:@W]
w:hamburg	EL@Cd
w:hammer	;JELg
w:hamper	1a>C^
w:hand	X:?KT
w:handl	:Ha?G
w:happen	ga/0J
w:happy	^K48W
w:harbour	Z7M7T
w:harbourmaster	TKG@T
w:hard	;M>Di
w:harold	AIDGa
w:harvest	7>=8m
w:has	GAF>f
w:hasn't	iL70Q
w:hasta	P6TPG
w:hate	YL]J8
w:hauptuntersuchung	5Fi,C
w:have	W;KYJ
w:having	]H4^D
w:hcp	CKCHe
w:hdfc	DKKKa
w:he	NB6K_
w:he's	fG7U;
w:head	NGD7_
w:health	'ZBfN
w:hear	==G_V
w:heard	,HG;j
w:heat	VAE4X
w:heater	?^CGS
w:hebben	9H>W_
w:hebt	8FU<V
w:hecho	;LFGj
w:hector	<LHLf
w:hedge	6C2Qf
w:heeft	>>J4a
w:held	O>=E]
w:hello	MD[:O
w:help	aAU4C
w:henrik	?JCId
w:her	Y:BFU
w:here	X@H4W
w:here's	NaCGH
w:hereof	aM8DM
w:heritage	:HY<]
w:hers	5M=Hm
w:het	U1BTJ
w:hexavalent	>GF>h
w:hiermit	UG6[L
w:high	GHB=g
w:hill	=IA@g
w:him	;?2Ti
w:hire	VWU'F
w:his	K?LOV
w:history	3@;>q
w:hiya	6EL;b
w:hm	[I=AO
w:ho	ILeF<
w:hoa	>HA=d
w:hold	S:aX<
w:holder's	EFeB:
w:holiday	aI/+V
w:home	>?DSa
w:honour	QG]8E
w:hook	PNZ=P
w:hope	ND+0j
w:hospice	]=;aA
w:hospital	U@XTC
w:host	KIE;a
w:hot	5@R<[
w:hotel	b7'NM
w:hour	-DIZa
w:house	Q>YNF
w:household	=L=?i
w:how	VdGX<
w:hr	=IKcG
w:hrs	D=OUR
w:htm	HIDIc
w:html	LLJAc
w:http	;NKNd
w:hull	EMEEa
w:hundr	,JJ;l
w:hurry	aC;9a
w:hut	TJUX?
w:huurcontract	@HfB=
w:hygienist	7HYXH
w:höhe	NA>=^
w:i	XLB3Y
w:i'd	pHDK6
w:i'll	W?#&a
w:i'm	O@6"k
w:i've	IH>2e
w:iban	4GDCq
w:ich	i>*I@
w:id	.ENcQ
w:ie	?C<>j
w:if	[@In1
w:ignore	5D.4v
w:ihn	VV_8:
w:ihnen	9:,7u
w:ihr	"2u=F
w:ihre	Q(dG@
w:ihrer	=B]<Q
w:ii	HK5Ck
w:ik	UJC>Y
w:il	H,TYH
w:ill	9LFV^
w:im	YS.UF
w:immer	PVZ<>
w:important	LOcF>
w:importe	HW3WR
w:impos	;D<;l
w:in	L?GVX
w:inc	BKGFj
w:incasso	YL?aA
w:inception	XE8@_
w:includ	J8SLR
w:include	=ME@j
w:incom	AKMOe
w:increase	XG<HS
w:indemnity	KLcK;
w:individual	EKGMa
w:informamo	E?[EQ
w:information	MXT=H
w:ingegaan	JK5Il
w:ingresaremo	3MICm
w:inr	a@DLJ
w:inscription	?IGBb
w:inside	FJV=R
w:inspect	5C5?r
w:inspection	'7[KY
w:install	:E?@m
w:installation	>NIAc
w:installment	T7RDO
w:instalment	nH%1@
w:instead	S;#aY
w:instruct	jL:A7
w:insur	5?l3D
w:insurance	=3r-E
w:insurer	2DV.k
w:intend	4N_FY
w:interest	[EP.M
w:interim	aJ]J8
w:internet	9HDCl
w:interruption	:G]FW
w:interview	:G.aU
w:into	;8SAe
w:introductory	1DiCA
w:inv	6GAEn
w:inventory	CKDFc
w:investment	BLHLe
w:invit	:JDT[
w:invitation	5I4Mq
w:invoic	XL>?R
w:invoice	V=&0b
w:ip	ALKLc
w:is	RLU=S
w:ish	:GT?_
w:isn't	W?Y8I
w:issu	)AI1s
w:issue	I?N=]
w:ist	M4IXR
w:it	_?bL9
w:it'll	1gHWP
w:it's	M<aVB
w:item	/A8hP
w:itemiz	FOJAa
w:iterra	HNFLa
w:its	BL^.S
w:j	9F<<q
w:jaarabonnement	[Hf<3
w:jab	<IG[U
w:jahr	TVZ:@
w:jahresbeitrag	Oj;=1
w:jan	NB=>_
w:january	I;>Da
w:january's	dOKK>
w:je	W4SNF
w:jo	>AO:_
w:joan	IE>WV
w:job	0IR6g
w:john	FMELd
w:join	5U0)v
w:joseph	:L?S_
w:jour	^@5SL
w:journey	>H]UE
w:judg	CLCDf
w:judge	WJ<<T
w:judgment	5KCZd
w:jullie	<ESUM
w:jun	VA68[
w:june	2a>FM
w:junta	?IAEf
w:juror	>KB@h
w:jury	<ELXX
w:jusqu'au	J@UQK
w:just	<JXWO
w:k	>@a3N
w:kan	:E8fA
w:kann	BJAf6
w:karim	XK=IY
w:karte	OF6Bf
w:kartenzahlung	DIDIb
w:kaution	]G;>L
w:keep	k6TC=
w:keeper	TK=A_
w:kein	bMD>J
w:kennel	:NLTZ
w:kept	QF8R[
w:kerb	@Ja]6
w:kes	mB:C5
w:kettl	AL<Ki
w:kettle	QH6]N
w:key	X<[H=
w:keys	9BlUC
w:kfn	GLAHb
w:kg	ZG?AN
w:kick	YC?>U
w:kids	H;@=c
w:kind	ZNVU=
w:kinderen	8J;Ta
w:kindly	b>Db1
w:kit	iKDA9
w:kita	9aFHL
w:kl	VG9BU
w:klasse	>F5ZU
w:km	>@;Pa
w:knee	@KACh
w:knock	ZGQ<I
w:know	2D^e<
w:known	4LYHS
w:kommt	8=7Ii
w:komt	]H9WA
w:konto	^N)4P
w:kontoauszug	GMGKc
w:kontostand	5C>Ah
w:kosten	eIT;5
w:kowalchuk	<F^EI
w:krijgt	7E87l
w:ksh	aC51K
w:kundennummer	AG=Eg
w:kw	=INMe
w:kx	>DI>b
w:können	MC]Q>
w:kündigen	QLb;;
w:kündigung	'>nS7
w:l	JDM;]
w:l'amende	]?71a
w:l'échéance	ZJ@IN
w:laat	<J?g>
w:lab	WN@>W
w:label	OH8g8
w:labour	.@_.R
w:labwork	JMHKa
w:ladi	[JcA9
w:lady	VL9AS
w:lake	?M?Ah
w:lamb	ZK7>V
w:lamp	4E7Ua
w:land	B?:Gl
w:landlord	Z8>-V
w:landlord's	[K2HW
w:lane	PBH3^
w:lang	AKDBg
w:lange	6Lg:C
w:lantern	:H;=k
w:laps	,7m*H
w:lapse	6@f>@
w:large	AHA@a
w:las	FB>TZ
w:lastschrift	)p;@<
w:late	c53/S
w:later	c8TW4
w:latest	m@<H=
w:launch	>H6Dm
w:lave	?GD;e
w:lawn	[N@KX
w:laws	IO@Hb
w:lawyer	ZM=FP
w:lawyer's	GK;@d
w:lbs	EICCa
w:le	D?MCa
w:leaflet	FL9Ig
w:league	=KPCa
w:leak	FHL=_
w:learn	?K3^U
w:lease	;KlF=
w:leaseholder	_IA^>
w:leav	P0CIY
w:leave	R[WZ4
w:lectur	?KIKb
w:ledger	_J@EG
w:leed	=J6Am
w:left	<:g@J
w:legal	]H@DK
w:leider	?JMF^
w:leistungsdatum	=FBHh
w:leisure	MOFFa
w:lena	@LFHe
w:lens	<Ig<C
w:lent	<L=Df
w:leo	>KCEh
w:les	X>9NP
w:lesson	G8?[W
w:let	M?^h+
w:let's	cH@V0
w:lets	OJd=>
w:letter	KA?J^
w:letting	AJLNb
w:lettre	9Km76
w:letzte	bD?CE
w:letzter	a<H;=
w:level	=EV9X
w:levy	k<-:E
w:lhr	DJ=m3
w:liability	ALfD=
w:liable	VL9CX
w:library	?>HR]
w:licence	>5y"<
w:licens	,5R>e
w:license	:LaJW
w:licensee	^LVK@
w:lien	cHL=@
w:lieu	KF6SX
w:life	E@GdI
w:lifeboat	9LHCf
w:lift	N?96d
w:light	LY3?X
w:ligne	WZ2SE
w:like	a?N[6
w:likely	BMHLc
w:limit	N?P8W
w:limite	k@O?3
w:lindqvist	KJhF8
w:line	>=Z-a
w:link	8BIWb
w:lis	DJ=m3
w:lisbon	LLO?Z
w:list	E<MMW
w:listen	AO;cB
w:litr	7LA1r
w:little	GCV-^
w:live	O<B,a
w:livraison	BK@@e
w:llc	;HNGa
w:llu	aD>CC
w:ln	@NYMP
w:lo	XK;@S
w:load	HAF4d
w:loan	g?:QE
w:location	>JYIR
w:lock	;8c]7
w:locker	+B^OS
w:lodg	B6GaS
w:lodgement	;GGKa
w:log	<NAWa
w:logg	9IGGa
w:logs	8E:Gk
w:longer	Q?s90
w:look	<:FXa
w:loopt	5=Z0Q
w:lorry	KFS=V
w:los	FGN3]
w:lose	NHX<K
w:loss	QHG<W
w:lost	C;l&C
w:lot	]B(6a
w:lots	ZNE9a
w:lottery	f?II;
w:love	]F?VJ
w:lovely	AL:bO
w:low	:JP;_
w:lower	MJ]<H
w:loyalty	AD5;m
w:loyer	UT6AP
w:ltd	9<6Bx
w:lucky	8J>Dj
w:ludlow	IM;Hj
w:lump	KJ:A^
w:luna	CNgK9
w:lunch	3C;9r
w:lyon	CGACa
w:läuft	1;j6<
w:límite	eBAB>
w:m	-:bIN
w:maak	aJ@W;
w:maar	AH?Cd
w:machine	8EEKb
w:madame	SI>HW
w:made	B@5Qj
w:mahnung	DK?Id
w:mail	:;SP^
w:mailbox	YHbF9
w:main	7KG8h
w:maine	UMC<P
w:maintain	aAHKD
w:maintenance	S:K<T
w:mairie	_C@BM
w:maison	=K?>e
w:make	qG@J7
w:maken	XE:VI
w:maker	KOfI:
w:maker's	BOdH?
w:male	<>5<l
w:malta	QN=Gb
w:mam	EN?aM
w:man	]E52V
w:manage	aC@X>
w:management	^>7SJ
w:manager	0@P=b
w:mandate	U==VZ
w:manor	<KJCg
w:manque	_J:a2
w:manufacturer's	FK;Gg
w:mar	M=5;a
w:march	MD]@L
w:mardi	DMDFe
w:margaret	GEaU@
w:marina	<ISCT
w:marine	AMCHf
w:mark	EG@8i
w:market	MDX=O
w:marri	4:/0u
w:marriage	@NCMe
w:mars	ZD;?R
w:mart	YJ::[
w:mastercard	fZ7L6
w:match	MHC3a
w:mate	W<T=J
w:material	QI9?a
w:maternity	;KPJa
w:math	8HQ<d
w:matrícula	hF>.F
w:matter	gK8?B
w:mattres	4II<g
w:matur	MB[<K
w:maturity	;9kN<
w:maureen	<NZOM
w:max	<H?Vd
w:may	M??aW
w:mayor	@MOYL
w:mckinnon	BECDa
w:me	l>+LE
w:meal	[JL[=
w:mean	fTbQ%
w:meanwhile	8L=dU
w:measl	:B<_L
w:med	>GTCS
w:medical	+AMmP
w:mee	aJ=Y<
w:meer	=EYVG
w:meet	K>*Ob
w:mehr	=KIFc
w:melden	9JT^A
w:member	^OM-M
w:membership	A6l1?
w:men	CFC;i
w:mend	6F^:P
w:menu	2>,Rr
w:merchant	?I=>j
w:merci	[?-c9
w:meridian	aJ]H=
w:merit	:F?@h
w:merry	:HEGb
w:messr	>OZMN
w:met	>;MO]
w:meter	IC7Ik
w:mi	K?R1X
w:mick	IMI@_
w:mid	JNBHa
w:middle	@OJMb
w:midnight	Q?]0J
w:miete	aK9?J
w:might	bK@:M
w:mijn	FK@=f
w:milan	?NMk7
w:mile	/9b6U
w:milk	;;<Dl
w:mill	QCG:[
w:million	<NFMf
w:min	V@W?I
w:mind	G=aPL
w:mine	9LA_I
w:mini	AIDMf
w:minibar	<KCKe
w:minimum	JDlCA
w:minorée	cKEFA
w:minut	-B<Pk
w:minute	:K=S]
w:mir	eC8V5
w:mise	LH==e
w:miss	i<6JD
w:mit	2E]SQ
w:mm	BM>Ei
w:mo	UJ<HT
w:mobile	K5Q2X
w:module	=J=cD
w:moet	YEXY1
w:moira	>@L>[
w:mois	9H[[C
w:mon	K;De@
w:monat	aI=BF
w:monday	Q>.Sa
w:money	s:<0C
w:money's	@NMHc
w:moneylink	<KMNf
w:monitor	VMh>5
w:montant	9q?B7
w:month	[]b?3
w:month's	Z:1;a
w:monthly	aCX/A
w:mooring	]L=GH
w:more	7;a>a
w:morn	ZB7AT
w:mortgage	Q3W'O
w:most	5J=Xc
w:mot	-?q-H
w:mother's	8LYBZ
w:motion	?JBaK
w:motor	,CV@T
w:motorway	6]OHN
w:move	)<UYW
w:moved	?;=Td
w:moving	>L]FH
w:mph	LOHHa
w:mr	I;9Qd
w:mri	JOCBf
w:mrs	E:=Mb
w:ms	7>HBi
w:much	6IS^O
w:mulhearne	=E:Fm
w:multa	YJ><R
w:mum	UE9>W
w:mum's	J@BL_
w:mumbai	JMJGa
w:mump	DLBGd
w:museum	3FKBa
w:muss	aA[4;
w:must	c=aT-
w:mustermann	BIFHf
w:mv	JN@Lb
w:my	W=D@V
w:möchten	MLT[7
w:möglich	5EI_O
w:n	a<KRF
w:n'est	]CR>C
w:na	5Be=C
w:naar	/G9fO
w:nach	XA]T9
w:nacido	EM;Jg
w:nacimiento	EKEBc
w:nairobi	GMEHa
w:naissance	IMGJa
w:name	;8RfI
w:named	WES/R
w:namely	bMJHB
w:nationality	CH<Fe
w:natural	=Mc=D
w:nature	EMHKa
w:nct	DNbG?
w:nd	CZ4]N
w:ne	&?mNH
w:near	>K8Sa
w:nearly	@JbJF
w:need	V4Rc9
w:needn't	5H<@l
w:neft	>HHHh
w:neighbour	6K:9r
w:neighbour's	DK1Do
w:net	V<7;T
w:nets	VH7?S
w:netto	eJCH:
w:neuer	EJHHa
w:never	UG=<U
w:new	9SUD[
w:news	]IK?N
w:ni	DJDId
w:nicht	J9[JN
w:niet	"?dGW
w:night	F?CGb
w:nil	"FR<z
w:nine	>AEQa
w:nitrom	JNDIb
w:no	C5IJe
w:nobody	OM7Ak
w:noch	W=Y@E
w:nog	FDM4]
w:noise	AN7El
w:nominat	5HGHm
w:nominate	LN@b;
w:nomination	4H:eE
w:non	FC>7g
w:none	>@Y;S
w:noon	8=JaR
w:normally	6K8;n
w:northbound	6F@Dr
w:nos	;G9<i
w:not	T9]?L
w:nota	FL<Ed
w:note	@?F*l
w:noth	+2R9s
w:notic	?Hb;N
w:notice	;=aRM
w:notify	FNEIa
w:notre	QG^>D
w:nous	V#Te;
w:nov	AHAIi
w:november	CMFIf
w:now	[7E6W
w:nr	5EWBY
w:number	Y?KQJ
w:nummer	CMDHc
w:nur	7=T-a
w:nurse	6IFGd
w:nursery	YAc>>
w:ny	cGLKA
w:nz	Bc8GL
w:nächste	7;S]B
w:nämlich	[M]K;
w:née	DIBEb
w:o	_>IFP
w:o'clock	TA98X
w:oa	EMJKa
w:oak	>IXGO
w:oakhanger	AN>Cg
w:object	DN;dD
w:objection	%H2}/
w:oblig	SLH:X
w:obra	9LW?T
w:occupy	CNgH:
w:och	>GTCS
w:ochoa	[K5GV
w:oct	FKEKb
w:oder	jC7I;
w:oduya	CL>]V
w:oe	DMHJa
w:off	OCa8Q
w:offence	FH8Ai
w:offer	0@.P{
w:offert	XA17]
w:offerte	AJ?Be
w:office	X:5aM
w:officer	-IH^d
w:offre	8E;Bj
w:ogunleye	CG;>f
w:ohne	b=X0@
w:oil	GC6V[
w:ok	AJ>Hf
w:old	16U.b
w:olmo	?LSDT
w:oluwaseun	FE=Bd
w:om	GDV.X
w:one	^?VBH
w:one's	2E5Ti
w:ones	IH;WU
w:onion	COFGa
w:online	X:9aH
w:only	=;VYO
w:ons	8G6][
w:onto	7JWKZ
w:ontvangen	<C;=k
w:onward	THCaD
w:oom	EKCDa
w:op	H=X9U
w:open	Q:8Oa
w:openstaande	SIF?U
w:operation	Y@9NU
w:opt	:F7h?
w:optician	EMbFB
w:optionholder's	@N@Nf
w:or	e@JX8
w:orchard	:I@=k
w:ord	HMJKa
w:order	OM?8a
w:ordinary	0DO9d
w:oregon	@G?Gd
w:organ	GI??d
w:original	'D?Rn
w:originally	9KKJg
w:orla	_MR>A
w:orlando	IOYa7
w:ort	EGGHb
w:other	dAXI9
w:otherwise	dZ]T"
w:ou	aH<]3
w:ought	>OPFa
w:our	O@.0z
w:ours	QFK:U
w:out	=M[RL
w:outage	EK5Am
w:outstand	_>+NQ
w:outward	BJE:j
w:overdraft	3CaDW
w:overdue	aH:/Q
w:overleaf	WK??a
w:overmaken	cLG>C
w:overpaid	UK7CY
w:overpayment	=a?3Y
w:oversea	=MIV[
w:overtime	3H8aa
w:owe	d<+4Q
w:owed	[=01T
w:owes	,J6;t
w:owing	b@:W=
w:owner	Y4UIG
w:p	@>GbP
w:package	PBe:<
w:packet	THC8a
w:paga	[C3]?
w:pagar	kK=::
w:pagará	XJ;=Q
w:page	S;AUS
w:pago	b6/3J
w:paid	P;<.n
w:paiement	aE@AF
w:paint	RE.T^
w:painter	;G8U]
w:pair	9F5<q
w:paket	BMFHa
w:pan	ZL?=X
w:pancak	GMIBa
w:panel	:HN7d
w:panto	IG;8f
w:paper	F=_NK
w:paperles	;MEMf
w:par	9V;Mc
w:para	NA?WR
w:parade	@J<Ah
w:parasite	EHFGd
w:parcel	BC-Nh
w:parent	U<NMK
w:parish	ZAH0R
w:park	G=CfL
w:parkeervergunn	GHdD;
w:part	b1:LK
w:parti	FIP=[
w:participat	CL@Cf
w:partir	G[:YH
w:partner	PL?GZ
w:party	J@KPV
w:parvenir	aGLW8
w:pas	R=a+I
w:pass	12y,>
w:passenger	ANIGc
w:passport	A:BcT
w:password	?CT?S
w:past	X@i26
w:pate	HJA>d
w:path	<OAaZ
w:patient	N@C-b
w:patio	<MBaR
w:paul	6EAEh
w:paulo	=G:ZU
w:pawn	bM@DC
w:paws	R7KNU
w:pay	~?"-@
w:payable	k72(L
w:payer	iU=)G
w:payez	aY61C
w:paying	d=8AI
w:payment	oU"/I
w:paynow	cB:4H
w:payout	2IBHm
w:paypoint	eNIJ=
w:payroll	<>8Zd
w:pays	J9,0i
w:payslip	aE=KJ
w:payé	7KHEk
w:peak	<G;Em
w:penalti	^MB]5
w:penalty	VA-TN
w:pencill	<M?1s
w:pend	:GVBa
w:penny	aJYH>
w:pension	?M=U_
w:people	<CTXR
w:people's	AHBHa
w:per	Qi76M
w:perform	BKBEc
w:period	@CaAY
w:periode	CK6Hq
w:periodo	ZA-7X
w:permanent	HL=Ge
w:permission	,GoP:
w:permit	?@wF/
w:permitt	:DJ6j
w:person	LE:aM
w:personal	;F??i
w:personalauswei	IK_F@
w:pesa	SJC>W
w:pet	^>LCM
w:peter	?OXJO
w:pets	<=NNh
w:pfizer	BBD?e
w:ph	BM>Ii
w:phil	4LIaZ
w:phone	U9WPC
w:phone's	WLa>B
w:photo	:<X_H
w:photograph	1K6q=
w:physiotherapy	>JVHT
w:pick	0ZNUZ
w:piece	BLGLa
w:pink	bMGY:
w:pipe	?K?Fj
w:pitch	IHjA>
w:pizza	?H?Fe
w:plac	?=>W]
w:plakette	=Mk?3
w:plan	QEqK2
w:plann	7ZIHZ
w:plant	9F78l
w:plate	?BX9V
w:play	CCa2Q
w:plaza	PD58a
w:plazo	P=7_K
w:pleas	CM>Gj
w:please	h=Ic)
w:pleasure	?NGKd
w:pledge	k?69>
w:pls	q9:X&
w:plumber	FGB>b
w:plus	a4X=>
w:pm	8AAeU
w:pneumococcal	>CB]L
w:po	N?V;P
w:pocket	aNFIJ
w:point	"9BOm
w:police	5NIYY
w:policy	+@pHB
w:poll	;E68o
w:pool	*AROZ
w:pop	aDLQA
w:por	a6ATG
w:port	6BD1j
w:portal	5E4eO
w:portion	dH8;W
w:portland	;?=Bj
w:porto	]E6?N
w:portrait	@JB=f
w:portugal	QM=D_
w:pos	BLCHi
w:position	<JVFX
w:possession	4CfAC
w:possible	[N@CK
w:post	?<9Zb
w:postal	:LaVF
w:poster	=IXaG
w:postmark	c>80O
w:pot	RD@<^
w:potato	SJE;Y
w:pound	UI;6V
w:pour	4JTbL
w:pouvez	9IZa4
w:power	>Za0F
w:pp	AJNId
w:pr	?K@6p
w:practical	EKS@V
w:practice	S?P8P
w:practis	GKdE?
w:praxi	?N=?k
w:pre	/CRbK
w:prei	>G>8g
w:premier	aJKGC
w:premis	/En9=
w:premium	c1C2P
w:prend	=C]>I
w:prepaid	P>XUJ
w:prepar	BE5:p
w:prepare	ANEDc
w:prepayment	bK<DN
w:prescription	<B[;P
w:present	OOf,B
w:presentation	DNJd>
w:president	7I9;t
w:pressure	;I<@j
w:prev	BMKNb
w:previou	AE(Dx
w:pric	(B/,}
w:price	8FO"i
w:primary	ANBBg
w:prime	KK<J[
w:primer	9LDDg
w:principal	SI/VV
w:print	E:N3a
w:printemp	AK@[N
w:prior	YL;GT
w:private	8H[BL
w:prize	JD/4m
w:pro	_>E;N
w:probation	EN:Gj
w:procedure	[O@KT
w:proceeding	fOCD=
w:proces	aM>FM
w:process	.A5>{
w:prochain	D95_L
w:produc	BLGLd
w:product	-Df:C
w:professional	^K]C3
w:project	RC=B^
w:promis	NAH.^
w:promise	6Jk;J
w:promo	<J8Ik
w:promoción	5I4Cn
w:promotion	?G.Dq
w:prompt	=MFEf
w:promptly	:MYVM
w:proof	3GTm2
w:proper	?NZYF
w:property	X8QEN
w:propos	:NJBi
w:protea	;aIKC
w:protect	2Gj7?
w:protection	CFt=.
w:provid	NEQ2X
w:provision	dMF:A
w:prélevé	4oCG1
w:prélevée	Jh@=:
w:prélèvement	kS6?8
w:prévu	G>7WW
w:próxima	8CO9^
w:pt	HLGJa
w:pub	@OHBf
w:public	TYA8S
w:publish	;@<;n
w:publisher	>J@Be
w:puede	aF8i*
w:pump	B=HL_
w:pumpkin	>N^HF
w:pune	KOFKa
w:pup	<J>;g
w:pupil	QL;>a
w:puppy	]J<CP
w:purch	CMLNa
w:purchas	UBA9a
w:purchase	MTI2Y
w:purchaser	aH<BI
w:purpose	DOGNa
w:pursuant	UHaJ>
w:put	W19]L
w:putt	Y[LL>
w:période	@JUJQ
w:póliza	5BN:_
w:q	QD96b
w:qty	=KEJf
w:qualify	VK3>g
w:quarter	Y;6.Y
w:quarterly	@:V]I
w:quay	6H>Ag
w:que	^/GJH
w:queda	DGDEa
w:question	6INR]
w:questionnaire	<J9s,
w:questrade	CLJMc
w:qui	:J]BV
w:quick	YJY[8
w:quid	kI=2?
w:quimper	DJ@Ba
w:quiz	;HDEg
w:quot	RL<?a
w:quotation	7F4<r
w:quote	4H3>r
w:r	YX?3M
w:rabi	3@Pi<
w:race	UD52_
w:raffle	2I6Wf
w:rahul	HLI@g
w:rail	<>JNj
w:railcard	EHeF@
w:rain	6F22s
w:rais	(@;Wr
w:raise	AMCIe
w:ramp	FNFMa
w:ran	7G/Bt
w:rata	PG9@X
w:rate	V=]4J
w:rather	aAdD6
w:rating	]L<IK
w:ravi	KJ@4_
w:rawcliffe	WJ@@W
w:ray	<HZ@R
w:raymond	UES[@
w:rd	SR05V
w:re	T9.I^
w:reach	N9NMP
w:read	%==Zr
w:reader	4F[TI
w:reader's	HKaIC
w:ready	DP"Y[
w:real	_@;VC
w:reapply	CLo@0
w:reason	4HS_K
w:rebate	AE4:j
w:recall	?I9>i
w:receipt	Q=1YU
w:receiv	B4+Dt
w:receive	@=a>X
w:reception	SHF7^
w:recevoir	8JGa[
w:recharge	^HdJ3
w:rechnung	VD8@Y
w:rechnungsbetrag	MED@a
w:rechnungsdatum	4BABm
w:recibido	5EAEh
w:recibirá	:LDCg
w:recibo	T,,3a
w:reckon	IKL=a
w:recommandée	?Lh99
w:reconfirm	@Nb<K
w:record	F?MF]
w:recover	Y^?L@
w:recovery	_H:?I
w:red	/@[SU
w:redeem	ABQ2^
w:reduc	JGZ@O
w:reducción	dICD=
w:redundancy	@KZHO
w:reduziert	=L@Je
w:ref	MCP@U
w:reference	KD9Qa
w:refill	@KN>]
w:refresh	<Gl:2
w:refresher	7EX:X
w:refund	":10~
w:refundable	@NKGc
w:refus	]:e;9
w:refuse	3L:kD
w:reg	SF=8d
w:regatta	NH@@]
w:register	54GgS
w:registrar	TH?OL
w:registration	h5U*?
w:registry	UH4^C
w:rego	D@b5K
w:regret	OBIa5
w:regular	SaA;E
w:rehearsal	HC5La
w:reimburse	RI2Aa
w:reimbursement	7L?@j
w:reiseversicherung	?EW@O
w:reject	BNBaD
w:reken	MY49T
w:releas	J@%6j
w:release	PA4<a
w:relevé	7=;5n
w:remain	jRY%6
w:remainder	rJI=0
w:remboursement	>E=Af
w:remettre	QM?FX
w:remind	UJn90
w:reminder	4FGRc
w:remise	8KVaC
w:remit	iA*)M
w:remitt	WD><P
w:remov	:C[<Z
w:ren	>HWEO
w:rendez	MK;WQ
w:rendre	OB5h1
w:renew	;Gx.:
w:renewal	37n9F
w:renouvellement	@L=YQ
w:rent	k@GI=
w:reopen	0D4:p
w:rep	PLG_>
w:repaid	P@>C[
w:repair	0CG.i
w:repay	_H8;M
w:repayment	{-%/5
w:replac	.CT5g
w:replace	S@P5W
w:replacement	_AC7M
w:reply	6<"YZ
w:report	4>Maa
w:requalify	@LaAG
w:request	N6"eY
w:requir	N3cK?
w:require	hGWA0
w:requirement	?NDIg
w:reserve	@H<:h
w:residence	AI]>K
w:resident	3DP4a
w:residential	GOCKd
w:resign	bOHK?
w:resourc	GO_@G
w:respond	:G:=i
w:respondent	=NMaI
w:rest	r>>R0
w:restart	7JE?m
w:reste	bH;DL
w:restriction	?GW?R
w:result	M;G:a
w:resume	SJB@[
w:retail	DJEId
w:retainer	MCB@Y
w:retest	=LPg:
w:retir	AI<Aj
w:retirement	@HEJb
w:return	(:,qa
w:rev	AC=Ah
w:revenue	]C79O
w:review	+8.Uq
w:revis	;J?Gi
w:reward	GIDJa
w:reçu	1=9;t
w:reçue	9JY>U
w:ridgefield	KIdG;
w:riding	PJ??W
w:rien	2Hb@M
w:right	ZAUP?
w:rijbewij	FHjA0
w:ring	UA/PW
w:rise	W;9A_
w:river	8JYYK
w:riverside	>A?Ad
w:rm	FNH:k
w:road	C5PF[
w:roast	=A6Bm
w:roebuck	KNX^<
w:roll	CE<^U
w:roman	9G=;l
w:rond	VB@AU
w:roof	G?IIa
w:roofer	[J?@Q
w:room	L=MaJ
w:root	LJJ>f
w:roscommon	KOHFa
w:rosslare	KNGDd
w:rota	4GKO_
w:rotaviru	AECCe
w:round	O>/Mb
w:route	GK5Ik
w:rover	>FQ:_
w:row	SGJ7U
w:rs	cQ"=O
w:rsvp	5A5hE
w:rt	BHBGg
w:rue	cMFG?
w:rule	ILY_<
w:run	J/SaC
w:runs	BJa7K
w:rupe	WM@IP
w:rush	[NG@J
w:règlement	lC5?=
w:régler	pA/2:
w:réglez	BKIDa
w:régulariser	cMDH>
w:résilié	XB:AX
w:s	O;aUD
w:sa	<JQGa
w:sacco	kF>E6
w:safe	R<O9T
w:safely	GL?Ea
w:safety	8Ia<M
w:said	_D8:W
w:sail	:=ZWJ
w:salari	CMDNa
w:salary	2P)?s
w:saldo	YD5;V
w:sale	:@"3~
w:salt	:L;Z]
w:same	ZB-D[
w:sampl	EI><f
w:sample	>G;Ya
w:san	9IJaA
w:sans	T?AYL
w:santé	OK5[V
w:sat	@8@cL
w:saturday	X:7XO
w:sausag	DNHHc
w:save	-D.8z
w:saved	7aCGW
w:saver	1HeAB
w:saving	>ZG5a
w:saw	6KZCU
w:say	LYT^6
w:saying	8MEHj
w:says	^6DaC
w:scade	FJbA@
w:scadenza	U8b2=
w:scaffold	,E@8o
w:scan	.C(Yf
w:schautag	DLCHa
w:schedul	^a,0D
w:schedule	(C5cg
w:scheme	.?]4_
w:school	;9UaO
w:school's	VL=BW
w:schriftlich	<JNc9
w:schrijven	^a:AB
w:schwab	@NOOa
w:score	DL9[W
w:scout	JCL4_
w:scrap	SJ7BX
w:screen	:EVWQ
w:scrutineer	9L8i<
w:sdn	IJGGa
w:se	@YNBU
w:seal	1@WFW
w:search	:G9=h
w:season	E:YES
w:seat	o>2^7
w:seattle	@DFHa
w:seawell	CFBFa
w:second	w8#"D
w:secondaire	HLaL@
w:secretary	QCE^@
w:section	:GRUR
w:secure	:KJGg
w:security	@H_QH
w:see	_;D0V
w:seed	DA=+l
w:seen	KC0Fi
w:segundo	bMHFB
w:seguro	JEN3[
w:sein	h@S74
w:seine	HIaI=
w:seit	5C3=t
w:seite	GLHMa
w:seizure	HO>Nd
w:selbst	SF<]R
w:selbstbeteiligung	8KKMh
w:self	YD9<_
w:sell	;C[4a
w:seller	@E<:i
w:semester	PK<[M
w:send	D9=dS
w:sender	BK<Ta
w:senior	XCV9J
w:sense	EO[a;
w:sent	0<"Yu
w:sep	DLGMa
w:separate	4LXCa
w:september	:J[QL
w:sera	AjK"M
w:seri	DLFIa
w:serial	<F_@E
w:seront	TD9RP
w:serv	%@VaP
w:serve	EOILa
w:servic	-?SF^
w:service	;4XB_
w:será	7IR?X
w:session	J7JZK
w:set	a58,Y
w:sets	ANEDc
w:settl	G=-&r
w:settle	~>""2
w:settlement	g?-9B
w:seven	TCE9Z
w:sewer	THT9K
w:sex	GLAJa
w:sf	=KLOc
w:sg	LO?Md
w:sgd	aH:@F
w:shall	PM[<K
w:shar	S7,aN
w:share	a?E.P
w:sharma	HLI@g
w:sharp	FM>>j
w:she'd	VOZ?A
w:shed	.KfGS
w:sheet	5G7fV
w:shelf	2HFdK
w:shelv	6I8Ck
w:shift	GFJ:a
w:ship	U;2<T
w:shipper	]LA:J
w:sho	HJFGc
w:shoe	9@B]V
w:shop	O7X4S
w:shopp	MKU;S
w:short	*IPY_
w:should	N?AQU
w:shout	;HJaK
w:show	O@3@k
w:shown	F<25p
w:showroom	GN:Le
w:shut	O9VAP
w:si	NSZd,
w:sich	@B][=
w:sick	8LZN_
w:side	EF.3m
w:sie	O8Z^;
w:sig	@KDGf
w:sign	A;IjK
w:signature	-4<Zg
w:signé	>LBaN
w:silver	1FZ;U
w:sim	9KRAW
w:simply	FO>Y_
w:sin	aD;:I
w:since	)?KEn
w:sind	aH4TJ
w:sing	=KA?h
w:singapore	0E2_O
w:single	KRA;Z
w:sink	?G]JI
w:sister	:D8?n
w:sit	rE00I
w:site	>De3F
w:sits	VJ@5[
w:situation	aNAJC
w:six	@:CdR
w:sixty	6JLId
w:skin	BKDJb
w:skip	F@a0]
w:skonto	qKBH/
w:slat	CN@Me
w:slip	QBWj)
w:slipp	_K@ME
w:slot	:D.Ud
w:small	RG3Ac
w:smt	KO>Md
w:snow	ON?Ca
w:snowdrop	=NFIf
w:so	a?JPH
w:social	LA=C_
w:sofa	GD0T]
w:sofern	OLV?Q
w:soit	rD.Q,
w:solar	=I8Gj
w:sold	;B"Mv
w:solde	TI@ET
w:solemniz	ENCHa
w:solicitor	]A.6X
w:solicitor's	dLGG>
w:solo	AI=Lb
w:solution	CO;Lf
w:some	6H@Fj
w:somebody	IL>U]
w:someone	8IUXO
w:someth	7GVTV
w:somit	MGeA?
w:somme	X_1+G
w:son	5Ee9O
w:sonntag	<I;ZS
w:sonst	JKX@R
w:sont	EJ@?d
w:soon	4GF>c
w:sooner	1JXNY
w:sorry	a@G,P
w:sort	^GN,N
w:souhaitez	6Lo82
w:soup	?KB_J
w:sous	YLYI?
w:souscrit	CKAFc
w:south	_I@>K
w:southbound	:FIFj
w:space	<KPZR
w:spare	4ESH^
w:speak	MM^?L
w:special	DH1?s
w:specimen	>>=?d
w:speed	II1Ak
w:spell	:H;Z]
w:spend	&>gGR
w:spent	O?b4@
w:splash	:M>@j
w:sponsor	EG9Y]
w:spot	YKY=I
w:spouse	HKFEa
w:spread	]<=FN
w:spring	R<7.d
w:spätesten	S:ZDJ
w:sq	@IBaI
w:squar	LIB?^
w:square	TD;;V
w:sr	SK7D]
w:sri	BNCJa
w:st	SM=KS
w:staat	>D69p
w:staff	F97Fj
w:stage	gK?D;
w:stair	>L8aP
w:stairlift	?JUDT
w:stall	?GO;a
w:stamp	P:NBT
w:stand	]4SEE
w:standard	8G]@R
w:star	;JGHh
w:start	Q79Hd
w:stat	:L[ZF
w:state	8CV9a
w:statement	1B*N~
w:station	:FERa
w:statt	7F<<n
w:statu	1=e2Q
w:stay	M:a8O
w:steigt	IKBAb
w:step	TH6[H
w:sticker	8@k2F
w:still	b=OJC
w:stitch	7E;:n
w:stock	1D-8w
w:stood	?M@^T
w:stop	IIkT/
w:stopp	/8Ra[
w:storage	F<lQ5
w:storey	LN@La
w:storniert	8H?Bi
w:straight	QI96^
w:straße	DFCDa
w:street	"?BNo
w:strictly	cNJJ=
w:strike	3C0B{
w:string	5E]BM
w:struck	NIG@W
w:stub	_KMS9
w:student	98NHb
w:studio	PD[.I
w:study	FNhF9
w:su	AFjMA
w:sua	=GH>b
w:subject	IKL?]
w:submission	=I9k6
w:submit	9J<eN
w:submitt	@D2bT
w:subs	aBZ9D
w:subscription	BXv/3
w:subsidy	4HDac
w:subtotal	?MKOc
w:such	EJ/Am
w:suffer	NO@Lb
w:suit	fHHM;
w:suite	7J>Eo
w:sum	{T""7
w:summary	8@7Fq
w:summer	C=3ea
w:summon	WL9ZH
w:sums	FJ?^N
w:sun	3A-]V
w:sunday	Y9"PW
w:sunset	AFBMd
w:suo	5GC;h
w:supper	3B6Pn
w:suppli	=Ec@I
w:supplier	GI<7c
w:supply	>I)5~
w:support	H@c9I
w:sur	Jc=a5
w:surcharge	aE9=G
w:sure	lT>05
w:surgery	SF4-h
w:surplu	NH<A[
w:survey	=H5ba
w:surveyor	IJ<Hf
w:surybk	9MFJh
w:suspend	^GA<M
w:suspendu	]LF:J
w:swap	A@RVS
w:sweep	:LGAj
w:sweet	@IMBa
w:swiggy	HMKMa
w:swim	ELS>V
w:swimm	<IL>_
w:switch	%=bQO
w:syndicate	KAH@Z
w:system	TG;VN
w:séjour	AE[@N
w:t	<<S5a
w:tab	^J9=K
w:tabl	@L^SD
w:table	GD4WX
w:tablet	-?R_M
w:tabs	XI]<@
w:tag	-]b>D
w:tagen	WJ>EQ
w:take	aW<DJ
w:taken	JP5Dc
w:taking	o53W7
w:talk	DEa8V
w:tan	@CCCd
w:tank	T?[d1
w:tanvi	3^ZEF
w:tap	ZFB<W
w:tard	W=HLL
w:tarde	ZL^D9
w:tariff	6Be9G
w:tarjeta	S@k@0
w:tarn	6I=_N
w:tast	5E?>m
w:taste	=NABf
w:tate	LNIEa
w:tax	_>M:O
w:taxe	EJD>b
w:taxed	QN9Fb
w:taxi	MEY9R
w:taxpayer	GMDHa
w:tb	=I[GV
w:te	a7=@S
w:tea	L;0P^
w:teacher	2GIaO
w:team	S=BaK
w:tear	9MA^[
w:technician	9F:?l
w:technique	>H]<J
w:tee	DL>Jd
w:telephone	F>8:d
w:television	]IaL9
w:tell	"CXr@
w:telly	@MJLa
w:temporary	1Ha:M
w:ten	G:ZNQ
w:tenancy	;=i7C
w:tenant	E9G]T
w:tenant's	<Ha=T
w:tenner	aIB?M
w:tenth	hJ7<?
w:term	R>dCB
w:terme	GJjE6
w:termin	X;0.W
w:termina	NAT8P
w:terminal	[JOa:
w:terminant	>_?GK
w:terminat	+<q3=
w:terminate	.AgQA
w:termination	QN=H_
w:termine	=CY>P
w:terrace	9I8WW
w:terug	2G=_Z
w:test	"=LRd
w:tetanu	EGS>[
w:text	,[YSP
w:than	Z@PW<
w:thank	></3y
w:that	R?kG=
w:that's	l7PC5
w:theatre	4DY>T
w:their	N=0S[
w:them	P=NVK
w:then	Y>cI6
w:there'll	:LZCT
w:there's	=9<Mj
w:therefore	[BH?N
w:therm	AIDHh
w:these	V9[>E
w:they	<S]XB
w:they'll	1E[b;
w:they're	[ESV>
w:thing	@HSbB
w:think	*GIt=
w:third	sA&P5
w:those	pALO3
w:thousand	3LOHa
w:three	[6A5[
w:through	D;^1W
w:throw	8J<=o
w:thru	05_1Q
w:thu	9EAiE
w:thur	JA3/f
w:thursday	a:FPI
w:tick	RK<b>
w:ticket	7:UF[
w:tidy	SL<WM
w:tie	;G@YW
w:tiene	NER9R
w:tier	;GK>]
w:tijd	?Je@?
w:til	9J]OO
w:tile	7MYYO
w:till	H8YRK
w:time	bAG>I
w:timer	>IDGb
w:timesheet	?FA^O
w:timetable	4A0:t
w:tin	gJ@T5
w:tine	KMGIa
w:titl	BL@Bg
w:title	IG4]R
w:titre	=GT<V
w:to	S>NXR
w:tod	DN>Mf
w:today	N>J-_
w:together	JaZ8C
w:token	^KZJ?
w:told	;B3@s
w:toll	8YISV
w:tomorrow	QF;9_
w:too	LB?aM
w:took	K=S5U
w:top	VaK&H
w:topical	EHFGd
w:topp	4D>Im
w:tot	:3LFa
w:total	Y8@7[
w:touch	1NM:a
w:tour	IG44j
w:tourist	ML^I>
w:tournoi	AF9>h
w:tout	2E7_S
w:toute	=IA4f
w:toward	W=O_?
w:towel	AMG=b
w:town	HA16n
w:toy	UJ<UL
w:track	<K8Cm
w:tractor	^D9JK
w:trade	?C]6O
w:train	0=T(d
w:tram	:IPFZ
w:tran	R@L<S
w:tranche	fF7H>
w:transaction	DC7:i
w:transfer	X<F+X
w:transferr	EG>Dd
w:travaux	DMDFc
w:travel	2;]TK
w:travell	SH;8g
w:treasurer	e>J+F
w:treat	<B<Qf
w:treatment	4DU^J
w:tree	7D=X^
w:trent	>>OOg
w:trial	GZW5L
w:tribunal	=MA:i
w:tried	?LKMd
w:trip	J?a@L
w:trout	MKE>^
w:truck	>EN;a
w:trust	HAZ1R
w:truste	PK?[I
w:try	e:68H
w:tt	N9g75
w:tu	BEu8.
w:tue	6C8aO
w:tues	dD7a?
w:tuesday	I;>aP
w:tuition	XJ>:U
w:tuned	6JHKk
w:tuo	>GW:R
w:turn	S8R+V
w:turnhalle	=G;XU
w:tussen	5D;aP
w:tv	;GA=h
w:twelfth	S^YB6
w:twelve	1EV:]
w:twenty	IIW:U
w:twice	3La@W
w:two	;IUYQ
w:tx	NJ>Ga
w:txt	^MI:J
w:type	3=3?w
w:typed	CLD?e
w:tyre	BFP@Z
w:u	]1FBP
w:uhr	H=#Md
w:uiterlijk	b2AU6
w:uiterste	U:<AQ
w:uk	?KMKc
w:um	S@OIM
w:un	4Z^3G
w:una	<L^:O
w:uncle	:J=[X
w:und	[7O'R
w:under	Q;Z(R
w:understand	BNJJc
w:undertaker	QO?FZ
w:une	=K6Y]
w:unfit	NOANa
w:unihakka	IJGGa
w:unit	C<gCH
w:university	OBa@D
w:unles	pW~""
w:unpaid	iO(4E
w:uns	F9VaG
w:unser	DIX<U
w:unsere	>Y;Da
w:unserer	:L^LJ
w:unten	aMLU>
w:unterricht	_D?BF
w:until	C7aGS
w:unus	8I[aQ
w:up	S@SFO
w:updat	2?Y@Z
w:update	H@BTY
w:upgrade	=I;@f
w:upi	=>[<W
w:upkeep	NG58[
w:upload	0K2w>
w:upon	bGa;8
w:upper	@F@Ab
w:upstair	6K8:q
w:upto	a?d73
w:ur	E=j@C
w:us	S<LXG
w:usa	bLCW;
w:usage	BK;Df
w:usd	SEM=U
w:use	K8aGG
w:used	2;i%T
w:user	AJ;=m
w:using	EFVaF
w:usted	a@H0N
w:usual	a5P6L
w:usually	BMF?b
w:ut	?A>Ab
w:utc	;GOAa
w:utrecht	AF=Ad
w:uur	1F;[S
w:uw	>HgLD
w:v	L>@N[
w:va	6DIZR
w:vacacion	8K;9h
w:vacat	.Hj8D
w:vacate	BNdL7
w:vaccination	/>RaK
w:vaccine	9G>Dp
w:vaisselle	CHJ=_
w:valable	5?V4Y
w:vale	JG@US
w:valentine's	DJDAa
w:valid	):f5P
w:validity	07oD5
w:validité	=Hg<=
w:valley	5H4@q
w:valuation	5D5^X
w:value	8<;Yd
w:van's	>M[HM
w:vanish	C=n71
w:variable	;KgK:
w:varifocal	>MF^H
w:vat	MFA>a
w:vehicle	L:aCF
w:vence	WDl:-
w:vencimiento	^=a:5
w:vente	BLBEe
w:verfällt	;Fi8<
w:verifi	FMAHc
w:verification	EMBHh
w:verlengd	DL^=G
w:verliert	HIaI=
w:verloopt	8@^9J
w:verlängert	5Ga1R
w:vers	9C=U^
w:versement	Y@=8Q
w:verser	mM>E3
w:versicherungsschutz	Y?JAU
w:version	=F@Fg
w:versé	/B9>q
w:vertrag	2?Y6R
w:vertragsende	:A^=E
w:very	T;4aA
w:verzoeken	bLIE>
w:vest	<M>Lj
w:vet	:INHa
w:vi	=E7=p
w:via	dE6?S
w:view	BE?6h
w:vigor	<DH<_
w:villa	ALGKc
w:village	4F]RH
w:virement	5=8:q
w:visa	7SK1a
w:visit	7<IMb
w:visita	:K/aN
w:visitor's	aK8EI
w:vivienda	?K]JK
w:vj	GLAHb
w:vk	9MFJh
w:void	+=dIU
w:volgende	1E9f@
w:vollständig	CMABe
w:vom	/E@Ev
w:von	RU7BW
w:voor	FV9^I
w:vor	OB28d
w:voraussichtlich	6H]DP
w:vos	P@*ZQ
w:vote	:F9mK
w:voting	ZEC:V
w:votre	HNgA?
w:voucher	+BAHo
w:vous	SCV];
w:voyage	=KUHW
w:válida	2=a8M
w:vóór	@/Yf5
w:w	E8RcC
w:wage	a2+IS
w:walk	0Gb[H
w:wallet	]BF>R
w:want	l??S6
w:war	FW;B]
w:ward	6D6<q
w:warden	GNdH=
w:warehouse	ANEFf
w:warm	HLCc@
w:warn	INGKa
w:warranty	48t(;
w:was	%B9<~
w:wash	<FL:f
w:washington	8IeH@
w:wasn't	:MCEj
w:waste	K;X:Y
w:watch	7CM6a
w:water	WPO(Q
w:wattle	@J:@j
w:wave	BMcCB
w:way	AY?Cb
w:wdl	HKILa
w:we	SE<Ca
w:we'd	gDJDB
w:we'll	Tm(ML
w:we're	aE9LN
w:we've	G9CR]
w:weather	.>K5i
w:web	BNEBe
w:website	MLgC5
w:wed	T>?j3
w:wedd	JB;J_
w:wednesday	L@2T[
w:weds	RG>aA
w:week	PL=JU
w:weekend	/D+2~
w:weekly	1Fa>Y
w:wegen	?H=Af
w:weight	;E@=i
w:welcome	=A"Uo
w:well	7ZG1a
w:wellnes	JMHCa
w:wenn	kEU6,
w:went	/@6=x
w:wer	LD7]N
w:werden	9G8Xc
w:were	1F61~
w:wet	<JM:^
w:weten	<J?g>
w:what	LeGUB
w:what's	WLWR:
w:whatever	8I_f.
w:wheel	@aZEB
w:wheelchair	[H7Ia
w:when	qFO/<
w:whenever	TJ89e
w:where	8N]TJ
w:whereof	;LCAk
w:whether	FL+fM
w:which	YLTY:
w:whichever	1EQ2d
w:while	JHI7b
w:white	8F?[a
w:whitlock	?K?Jg
w:whole	cFI2I
w:whose	sK7=0
w:why	;LBUa
w:wi	@HKF[
w:widerspruch	EM?b>
w:wie	HTN3S
w:wieder	Z?8@R
w:wife	KM>=_
w:wij	VY%UH
w:wildlife	CL;l6
w:will	DZX@P
w:win	8J9Aq
w:wind	:EX?P
w:window	a>C'R
w:windscreen	NDh6<
w:winner	9IADi
w:winter	W=B-W
w:wiped	,Ea4R
w:wir	QVD<S
w:wird	8Z6Cc
w:wish	KIVa@
w:withdraw	ADWb;
w:withdrawal	_>9DK
w:withdrawn	E=Y;W
w:withheld	bEEGA
w:withhold	ILV9Y
w:within	G=&Z_
w:without	Z<=aG
w:witnes	2K>Z_
w:woche	cL?=A
w:wochen	dF]80
w:wohnung	2HUBX
w:won	>MBGi
w:won't	B-f1T
w:wordt	P9U-R
w:work	&BW4k
w:worker	;JRDY
w:workshop	WH>?^
w:world	>LLUS
w:worm	BF=YS
w:worth	IEY4U
w:would	j@E@B
w:wren	JH;Ac
w:wrist	>JZXF
w:writ	+HPaJ
w:write	"BUdP
w:written	??J^V
w:wrong	.K8lS
w:wrote	0CJ;i
w:wurde	7C1At
w:wurden	@LEBf
w:x	/=P@m
w:xx	NUC;V
w:y	G;ARZ
w:ya	4H?Dj
w:yard	@HK=a
w:year	JCm??
w:year's	N:RPP
w:yearly	V<QPJ
w:yellow	>KLh9
w:yes	BFLDa
w:yet	lGYN/
w:yo	P@L<V
w:york	aEG9P
w:you	D?gIS
w:you'll	,=mAX
w:you're	L8Wa@
w:your	FGxE=
w:yourself	ZG<]<
w:yr	WN_R6
w:z	AJCBh
w:za	;G:aI
w:zahlbar	h8&)I
w:zahlen	cC41Q
w:zahlung	bA.8P
w:zahlungsziel	g>AB:
w:zapato	AOHb?
w:zaterdag	@HD=g
w:zazzl	BJAHe
w:zeitraum	PF5Ed
w:zero	bCP:A
w:ziehen	Qh=?4
w:zijn	W>L]<
w:zinsen	7N@?l
w:zone	CD[4V
w:zu	a=#/W
w:zum	J?JUS
w:zur	4@2Th
w:zurück	,J7kA
w:zusätzliche	CMLNa
w:zwei	iB<6G
w:zwischen	=NCKh
w:{x}	BB8D~
w:£	ia5.I
w:ª	UD:8Y
w:à	a8OU9
w:änderung	EKJLa
w:è	;JQ8Y
w:échéance	W5N7P
w:établie	CHAGb
w:était	7K9Ek
w:été	.7/:}
w:être	QM@CV
w:über	.DD@o
w:überweisen	[?0(a
w:überweisung	ZA5.W
w:überwiesen	<9DKk
w:€	tM+)G
w:₹	:?^BL
w:⏎	_;N.N`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05201,
  lines: `!	*:OPuG
! !	SGNIh"
! $	];PMV5
! .	WLW==I
! a	A9[9TT
! deinen	B@HUJZ
! if	>MA>9h
! it's	JUaBA8
! our	>>A@h>
! thank	aG?KEG
! the	]FNX@<
! to	jL;:7?
! tu	ZLC6<Z
! valid	G:a=V9
! we	RQ--YX
! we'll	8>BaNV
! x	LF?AB]
! you're	AaGBAR
! your	WVIZ<.
! £	R9UUH8
! €	]>VBD>
! ⏎	1IXBq9
$	}"aS]"
$ !	FEXFZ?
$ $	fSMAL:
$ %	RZSPK?
$ .	p<@JU+
$ after	P;?CaP
$ and	dRZ.1-
$ annual	GMF[T?
$ appli	QaGBI;
$ at	j=98Q2
$ before	_NA8U;
$ beginn	a;C:LR
$ by	f0=SS2
$ cash	HC>[;V
$ charg	8W?bD>
$ come	a67R?8
$ cr	IGU[L<
$ day	dJCK==
$ deposit	L>eD@7
$ down	k?97H=
$ due	@NZb=6
$ each	_>E/e(
$ feb	V[EEG=
$ fee	^>=TC;
$ for	a<ZH@?
$ from	S9^S94
$ gets	m?>5@;
$ gst	UQDRI@
$ has	U*(_]H
$ if	aDI=IT
$ in	[%J,^Q
$ interest	SG]@N=
$ is	]8ZI5F
$ january	l;<<B5
$ late	DKI@aP
$ left	;@MaGZ
$ million	=RU@US
$ month	9dA[@6
$ now	[EF;a>
$ of	c;O6LD
$ off	3*R2r2
$ on	>*JuN"
$ or	J_EDU@
$ paid	ZQ.P:M
$ payable	^Da7E;
$ per	PP/KUO
$ plus	h:T2?:
$ receiv	NM<QM[
$ that	ZA@XL<
$ this	R9UAY=
$ to	e"GR'[
$ usd	AcNAOI
$ was	SK4R]/
$ which	ACc=X9
$ will	RHeE10
$ with	TAaCH?
$ within	NINDY@
$ you	8JUbLH
$ ⏎	n.ZIF+
%	CCB4~0
% $	S^G1?R
% .	>m@DX.
% and	Wg9=>4
% appli	EbEDBE
% apr	8=E>_W
% auf	=+7=o5
% fixed	@REBJa
% from	A?_EJS
% gst	JMMfN@
% includ	BLJaHD
% is	QQZBH@
% less	=DB?f>
% of	_QQZ<*
% off	0-1,~#
% on	M8;=bO
% p	Jm95=6
% penalty	iEC<GD
% per	aLR<;E
% skonto	fC?@>E
% to	=<BF]Z
% vat	>MaSHP
% £	QIS;JW
% €	>>EM?i
. $	eGKET2
. %	JDS>YP
. :	=FDLCf
. ab	3KRR@a
. abernathy	PN>RCV
. accru	dHIALG
. add	cCFDI@
. after	SbR<E7
. all	?7P^a;
. allow	?IaAEJ
. already	X<IB]A
. also	aKMLM?
. am	Ve=BI8
. amount	GWZSL=
. an	CPNP=W
. and	<WXP];
. any	WP/M5W
. anyth	;aKGJI
. april	)H419m
. as	fWF@Q6
. ask	aCG>YD
. auf	aB15=^
. august	<:B_FX
. auto	FmH;A6
. b	Q?X;Ea
. balance	4XChF9
. because	W:;aGT
. before	MH?FYS
. bei	X>E:F^
. bis	cK=SC4
. bitte	><"Q]_
. book	>[;:aP
. box	N:aJJW
. brandt	LWM:?O
. bring	W%MP2^
. by	aM0T5N
. call	8i72ZK
. can	aJ,:<X
. card	<=D[[F
. cash	g<:6a2
. castellano	GaSCF<
. check	V3TG;V
. choose	BgF?<?
. claim	=DeIJ=
. clos	NDS]C8
. code	>^HJY<
. collect	:=PZBZ
. com	HKMaKA
. come	?&MR*p
. could	v2273C
. credit	@DM]X>
. customer	WD<6Ha
. cut	fCEA@@
. daarna	J^W=A5
. damit	?a?YE:
. danach	[e?.L(
. das	:YPZ:K
. date	V8OMGU
. de	:I4]9[
. deadline	S?=RUA
. december	];U>U:
. der	L3JR<d
. deshkar	S:a<H;
. dezember	RKb1D?
. dial	<Q^76R
. die	2QVcM0
. diese	NVTDF>
. dlamini	Q@JZLL
. do	/c@Qc1
. don't	0WaU1T
. du	;_]7>6
. due	[B?W=5
. e	eS<6@H
. eine	;b=YI?
. either	7XIIG]
. el	[F,Y4M
. ends	?AG@i7
. enjoy	;=>cLV
. er	>OC?F_
. es	;N8fD6
. f	LcB?H7
. failure	;MCEcF
. fast	EAJEDa
. februar	IGN<_J
. fee	I:?aDV
. fees	S:AaF;
. fill	O<<DEd
. form	HaJLOF
. free	;27bRR
. from	JZ3C.a
. für	SaL>I?
. get	YE98UX
. give	4S@h83
. god	=@ACfC
. good	=>JcR@
. gracia	M:BaB?
. half	oN85C1
. hand	RW8@HV
. happy	:F^J;S
. have	SN:?<]
. he	Q7WLUI
. he'll	8=AYDa
. her	X@=FKa
. here's	<>T]U=
. het	YXE9CI
. his	1W:N@d
. i	KP/Wb<
. i'd	kI=>=;
. i'll	E9b5;Z
. i'm	JJk77/
. i've	;QMZ5T
. ich	TBZIJ<
. if	Ii7G<V
. ihr	FWGQV;
. ihre	HEU_D8
. il	>O3P=]
. interest	WPQ4?L
. iqbal	@aITJ;
. is	d;RAD<
. it	AhG2%]
. it'll	1QaT2N
. it's	[N4?<]
. jalan	KMNhN8
. jan	ND<YP=
. januar	I1DL[Z
. je	=HUf8*
. juli	<aQ9GP
. juni	QZB@WE
. just	FKA:Kb
. k	QV@BKR
. keep	<9,ZaS
. kindly	kS51;7
. kowalchuk	QHTZJ-
. kowalczyk	PNW6@T
. kulkarni	>FWQNZ
. la	DP&[5W
. landlord	;[_DLB
. last	]=6HST
. late	aBE?DL
. le	X2OU?T
. leave	I9W::_
. les	8R>aGV
. let	6AH0Sj
. lindqvist	ZK>XD9
. look	QLb7I9
. los	a@G?KT
. m	Q:RIDa
. mahnung	i>B4D@
. mai	0>9P[]
. mail	a]B9E;
. make	h^6B8.
. many	KaIDU;
. margaret	Q@IFLY
. maureen	9VaYC8
. med	]ZAGE>
. member	ZTG:FN
. merci	V;8_>4
. merry	AG:gB>
. miss	TVPL9F
. mr	W?>>G_
. mrs	_9[J;4
. mulhearne	SRUK@6
. my	Ch4>TA
. märz	;VEMNR
. n	R@G[K<
. name	>TKDKZ
. need	dDEB?L
. new	DJ5c](
. next	E6-p5B
. no	9J(mMT
. nobody	8UY]@<
. non	3J;h>;
. not	GRT4UF
. noth	&EaaGG
. nous	WW>7DR
. november	RHVPO<
. number	bSO;B4
. ochoa	a9B?Ba
. of	T;LZBP
. og	R;a4FP
. on	FnEFO5
. once	B[>XEF
. one	A+6DjP
. only	;=[@UY
. op	;^BUEI
. or	]FA=UJ
. order	@_9:]4
. other	Y=IJIZ
. otherwise	i7<AEJ
. our	[=)a]6
. p	IW^1EP
. paid	;]<XBO
. para	BeDDH:
. passé	S]G?F>
. pay	q',#g%
. pensez	AdI@G=
. per	aNW:@7
. pick	;^WAO=
. please	EP3KIe
. pls	aR>LB<
. pour	@aD8QQ
. pric	@=IER]
. price	I@MPYS
. pringle	RGDT]9
. print	a[C=FC
. pued	=PFMCW
. question	>CD^FT
. r	e6SQ>6
. rate	h>8=A?
. receipt	@GAaLB
. receiv	<CSUDY
. register	GALGLa
. registration	LYIDY?
. renew	3xA-:)
. renewal	EfLEI?
. rent	H[G8GW
. reply	8JA8_[
. return	W89<?j
. ring	GXP4QQ
. rs	dQ4R</
. s	VRQXG3
. same	PBR3Ca
. sans	jQ7&L4
. security	7Q8[]7
. see	7-:iRS
. send	G59=eY
. september	CJC@K_
. shall	6TdQF;
. she	9Y:XHV
. she's	UA@aDC
. shop	?S@AMa
. should	adE:?,
. show	Zd?7J5
. si	J];4;V
. sie	13aa8V
. since	9MMaDQ
. skip	QFCaG?
. so	d,-LIa
. somebody	=DCYEZ
. son	WDDZH<
. sorry	5:[Z4[
. spend	<DT>_A
. st	[OM>NR
. standard	HcMMNB
. start	L=@]AL
. stay	@e?AC@
. stock	R9TESS
. student	LV?DHW
. sunday	<YD=WN
. ta	UX?X@8
. take	PDUU?P
. tax	AZaOK@
. te	;B]RDX
. tell	+N/ZK]
. text	Ha;=];
. thank	E"B_J^
. that	AbLEa,
. that's	U=>]VD
. then	>dI?FM
. there	SO?OQN
. there's	*QZ[>K
. thereafter	XX?<JD
. they	RMQQ.O
. they're	aYCD=A
. this	=XNUGN
. thoma	=AI[LT
. those	d_99<.
. threlkeld	BP>_Z<
. ticket	LC<[>W
. to	YM%7aM
. together	aKHGLC
. total	Q>WPF>
. travel	B^HHS>
. treasurer	_L9X:4
. u	H41f?Q
. under	]HMNB;
. unit	=gFA@>
. unles	aV>CH@
. unpaid	mE:9A9
. unser	C7Ba^A
. until	XSE;a9
. up	YUI@I=
. update	R=B=aA
. use	Go-*?C
. uw	W9>UIX
. v	:<=c@R
. van	:ZY-DQ
. vat	J>9NUZ
. verhoeven	NA^@EA
. visit	Lb@YA3
. vom	T<>]B>
. votre	?P7Y>W
. vous	AY8^<1
. vroom	^SG<D>
. was	RDZ?NL
. we	bHOK/I
. we'd	SZ769V
. we'll	?"b[C_
. we're	D5UO-b
. we've	Y;4eU:
. wear	V6@A7d
. well	1MhI;C
. wenn	bO;:C9
. wer	a@A;HP
. what's	ZaJFC<
. wij	UDY*;Z
. will	X:^CD>
. wilt	9YC=?Z
. wir	^:JQR4
. with	bEEBFA
. without	Fc>;?S
. worth	HYHGV<
. would	hQ9:A8
. xx	7AC__>
. year	@MMCM_
. yes	PWGCU>
. you	9BI]#k
. you'll	*@ea1C
. you're	BaKJ9M
. your	<WTg;6
. £	a*Kb5?
. €	P?UQY4
. ⏎	aCS@@_
:	UQFN6a
: $	VMZZ(/
: %	D1;<jQ
: .	K&U1Km
: :	67@ZEm
: a	AL?HId
: all	8FVNB]
: am	JF2[Aa
: an	CaGTX9
: and	>=aEFX
: annual	5ND[La
: approv	CSa=<C
: april	=E]L5Y
: ask	aMIDOB
: at	>DHEJc
: august	>P<9Kc
: auto	F@ILMa
: bank	FYZHL?
: between	>HRCI_
: bis	SaAH<J
: biscuit	a[D>I6
: c	ERG9Lg
: cancell	;8>kD;
: cash	BLNBNb
: cashier	KOOcOC
: check	J>XXLE
: claim	I][CO;
: customer	PBJ^K=
: d	Bb5Z>?
: date	@[FFIU
: days	cVJ6;;
: de	g09F?P
: dear	>V>bE9
: dec	]7RC7O
: december	JDa8WJ
: del	H?cN@3
: dr	57VGEi
: en	F@IHKa
: er	6hG=HA
: es	RD<5Ke
: eur	G+THCc
: euro	^WF796
: expiry	OdOOP<
: f	9LCQI[
: familie	A]PPB;
: feb	]A1:WX
: february	S6a<=T
: first	A<HaBV
: flat	9[WCIK
: free	J5@>dJ
: from	5aG:CX
: full	KW;>DX
: février	IL@YAM
: gb	>[BZF<
: h	G9OYEZ
: half	aFEIKF
: health	FaJ^N7
: hi	PDOZ5L
: home	aAEDMA
: hr	@=aFHM
: hrs	;OJTCa
: http	NVLHZ@
: i	R:GXHV
: if	O?H^GD
: it	8?aFaE
: j	L_>M=G
: jan	YaOAM4
: januari	T5KM]6
: january	?KUJ6b
: july	<PLVDU
: jun	ALJ=Lb
: june	6^>ODU
: kitchen	JZZAB>
: ksh	WY>VD6
: kwh	V:C8La
: l	^D=@FT
: m	I^6K?O
: main	^UNJO>
: male	M?ONOb
: mar	9GDGaW
: march	>L+O"n
: margaret	T^JBG=
: mateo	>YKWKQ
: may	RH7C<_
: miss	RW<DIU
: mme	Q_C:E=
: month	KQR=HV
: mr	CQLO1Y
: mrs	RCEbQD
: ms	XX9NCJ
: mulhearne	X<UBHR
: must	ZYNII@
: new	aUEGBA
: nil	0SVd=;
: no	KSW:8T
: none	0@:aQa
: noreen	N[@UGA
: not	aTH=K@
: noth	[B<^B<
: nov	8@MaJY
: november	7_Q[H=
: o	KRNaNI
: oct	^]:HB@
: october	B3RGGf
: of	CaJCIG
: off	BeJ;BL
: on	aM?8@V
: one	?ZII^?
: order	CHMGJa
: p	9UQ<Ca
: page	@KCAJb
: paid	=D?aLP
: passport	AME=La
: pay	WHCRV@
: payment	m>;1BH
: payroll	@TUTL>
: personal	[WBLM=
: pm	AH:c3W
: post	?EDGUZ
: previou	aMNLPA
: r	SIRX3?
: re	=9QlG9
: receipt	@CGfO=
: refund	>Ca>LT
: remedio	8T@UDW
: rent	WGCYJ@
: rm	EZL_M7
: rosalind	>b]@I8
: rs	YS[J:4
: s	SS/K>W
: saturday	X:?b;?
: see	aY8SE9
: september	;c<DHW
: service	aNNKO@
: shri	R>GVNT
: sipho	^9HFLW
: small	ROW@IL
: statement	2GEaLb
: su	Z:BE[@
: tan	ZLO?KM
: ten	AG>e>B
: th	UZBXG:
: the	fa@8:D
: tidwell	ZLXCK;
: total	UVNXO@
: tuesday	X=CE9X
: uhr	W:217f
: utc	;]I=CZ
: visa	X?D[I?
: votre	>A<9_Z
: w	MJ@SO]
: warehouse	?WUADN
: wash	KaEZC3
: we	1VSNRQ
: whitsun	QGUTM@
: with	I@C@Ea
: x	d5@5@W
: year	HbC:EF
: your	=o>RK7
: £	i<YN,4
: €	XDbX",
: ⏎	BO?V2i
;	W^@O(M
; after	NaTCD6
; and	IAOOOa
; from	X[G@E@
; if	PgDCJ4
; it	>Ag>BK
; march	XZU8JA
; otherwise	^UAHD9
; the	L]JZ:%
; we	A@DYI^
; you	IFV^B2
; ⏎	@BSSKa
?	k@(*jN
? %	AFIKaA
? ?	bCKKIC
? a	I@UJI[
? ask	RHD[E=
? call	M0SNEX
? cancel	a[?;68
? dann	EQ@b?>
? i've	bHGCHE
? just	HaL;VB
? let	7c?EEU
? no	<X=a^0
? reply	XJ?aI7
? ring	TaA@@G
? switch	O[B<=U
? tell	K=BGAf
? thank	iIH:C?
? the	_K@8OM
? then	O:C]@N
? we	_6C;aA
? we'll	[ZF<K<
? we've	3b9>QU
? yes	7YDDZM
? you	WO?PAN
? your	DbII@@
? ⏎	@47:~N
a	?PAL_W
a $	Z,XZH-
a %	eAN<X4
a .	Cf;E2R
a :	Q7@9Aj
a a	GSLcL@
a balance	cL?HLA
a battery	?ZIKZ=
a better	^JJJG@
a bill	'?UPZa
a bit	ARV8@a
a blue	:b?XI@
a book	;NDa[9
a brandt	aJBEJG
a busines	?Kb?IE
a c	KEZZ5G
a call	Zd<;90
a car	WTZ6A>
a card	e95,9c
a case	57?>m8
a certificate	FDFFId
a chara	RfK<B0
a charge	_JA;EP
a check	MBi4GC
a cheque	WCm'5&
a claim	9h8Q<C
a close	KdDID;
a collection	iGBCL>
a computer	@XI^I=
a copy	HFZ;AV
a court	cDEFLC
a courtesy	9L>VYS
a cover	^VIDN?
a credit	7TaY@,
a current	<mKEG7
a day	SRY,MH
a debt	iAE@J:
a deposit	b8?ARJ
a different	FT<[FP
a direct	ND<aE5
a doctor	=P[HKR
a ee	H=KaMV
a es	QYNWN>
a fee	D]><QR
a few	VH;RPT
a fine	YHF=XH
a finger	^7C^G:
a first	@E_ABT
a fixed	XXHFM@
a flight	=CBA]Z
a form	=MZFJX
a fortnight	ZT2R7J
a free	KN7L_1
a fresh	8f8JAP
a friend	7A=aa4
a further	R^>VF9
a gap	UCH^@4
a gentle	ZVLJM@
a gift	<GAZ?[
a good	^CE?;V
a half	BTGAc8
a head	eF7OR*
a house	i<DG:<
a iss	JcLLM8
a jalan	LNNaO@
a k	L@TKN^
a key	F@HLLb
a la	I@]DKL
a las	HIU78[
a late	W[ENC;
a licence	MaLCE?
a lien	U@MDM[
a list	FH?JMc
a little	2FP5aZ
a look	1^?XQF
a lovely	Q;X]E=
a m	Ba3FG]
a man	XAEGW=
a medical	8_DaD>
a member	N@PPHY
a month	1n>SV1
a name	9AIIX^
a new	Io6&;M
a nudge	>aIFJT
a one	NUSWH=
a pagar	a@B:DV
a paid	OJC]A>
a partir	4QUXY7
a payment	d:;J?N
a penalty	h]A293
a penny	V_CC:A
a personal	aF??HI
a photo	MC?B@d
a place	a04:1]
a plan	LYEBX?
a pleasure	EJ>UJa
a prepayment	i;EB@;
a public	V]IIJ;
a quarter	N?HS[A
a quick	?gEQ>:
a quiet	aEGFW;
a r	F<WQEW
a reference	FV@[L9
a refund	3A0bXa
a register	W?HFJ[
a renewal	?ND>L_
a request	5LEZL^
a return	]<X?H;
a review	ZXF5?M
a scratch	;DFeC<
a second	PKL:aF
a security	CbKII@
a short	>NYECV
a sign	Y>EE?[
a slot	CBH?L_
a small	hR77H:
a ss	J@NUM[
a statement	=FYHJY
a student	aJG>HW
a summon	bHK>HD
a table	PCD?XU
a tax	U?=<]T
a tenner	I=@V_8
a thing	9UNWJK
a van	U<@S>W
a very	KEH_D@
a vroom	R:=LYQ
a warrant	jAA9>I
a week	>CaIIS
a year	"f9XVO
a £	KDZCc,
a été	7-U_9X
a €	@N;R];
a ⏎	HK8TBb
aa	5PWSAS
aad	D>GBEc
aadhaar	S:BCEe
aadhaar no	J@LJNa
aan	LYQD5L
aan de	Ha>PBE
aanslag	V==[C>
ab	D^"0Qa
ab .	PZ?NO>
ab :	;UCBBY
ab dem	,a.K=[
ab uhr	A14:Sg
ab €	97@>i<
ab ⏎	;_FADR
abara	MDa7GU
abbey	O<QDEa
abbiamo	R0>ZCT
abbonamento	=^ETB7
abbuchung	i=4K>5
abernathy	YM<PBS
abernathy ⏎	TH@SGW
abernethy	Q>b:D=
abgebucht	2V3VBa
abgebucht .	597]Fe
abgerechnet	a:QAA9
abiodun	S]JJH@
ablauf	7Z79AY
able	S[P8M?
able to	SaP5M?
ablesung	X:V3DB
abn	WCMTH<
abn ⏎	WCMTH<
abonar	a91MX3
abonnement	Go*T/"
abonnement €	]C?MGH
abonné	^HC@HO
abono	TWY997
about	"SPQ:l
about $	@eIH?@
about any	C?HGDe
about april	SZ?=BQ
about february	6=9e=Z
about it	S@Y?DQ
about march	@AVBXT
about our	aPILN@
about the	'?aM3e
about to	2^S=8O
about your	<pT@9-
about £	9JEHSa
above	OX"GTO
above the	XE5;RZ
abrechnung	R4^G6D
abrechnungszeitraum	_AQ7FE
abroad	5bT<TF
abschlag	W<@WGG
abschläge	VFR@JR
abschnitt	<HKILa
abzug	l9M477
abzug bis	gD>;>A
ac	ZB>FFZ
acacia	=U@:[K
academic	M4EEDi
academic year	S9GGHa
academy	YMRE;F
academy trust	ECFLNa
academy ⏎	TAYMD>
acc	WK>ZC:
accept	Y/a^@>
accept .	SQ[:JD
accept our	:?hDE>
accept that	?@][LA
accept the	@O@aJ=
accept this	@JAAaX
accept your	=8WeB<
accept £	hED=EA
accept ⏎	MDZUD<
acceptance	C>Y>]T
acces	Te?@7F
acces until	@bCT<6
accommodation	ZUB<IO
accord	QLE?F[
accordance	D<NMNj
accordance with	F9NMNj
account	Y(a[6H
account .	9Tae%4
account :	Q<TLBQ
account and	4?O]aO
account at	EEH=Lb
account balance	=D?[L^
account before	[Y>7W@
account bill	aJ:QL=
account by	[Bu"-"
account card	TD9:^R
account clos	F@PdG:
account ending	U<aFDB
account for	aE4K:N
account from	Wd6:85
account goes	jB<@K?
account has	8@UP_8
account holder	N<<7Ci
account in	?BM[];
account is	9)CvQ9
account jan	@Ic>M?
account name	;??WHf
account no	ZX@1ES
account number	PF;,In
account of	<8/a<a
account on	D6VgK3
account statement	?C?;Kl
account term	YZF>KI
account that	@UaBJ?
account to	m<B9@B
account up	aFSGJ>
account we	A:VXNY
account with	O<@ZKS
account within	MFS>NY
account £	jFFHA.
account ⏎	KEGD1h
accru	^AU8CG
accru daily	iJ;JMB
acct	X90d;)
acct ⏎	WH=ZD:
achebe	LRK[;F
achebe ⏎	P;;]EW
achetée	6^77Y7
achieng	a?;CVI
achterberg	Je?CQ2
achterberg ⏎	LaIH>:
acknowledgement	<H?]Ka
acknowledgement ⏎	9JA^L[
acompte	gDD2FC
acorn	X5BS:R
acorn nursery	G=8[AY
acquitter	dDB?EE
acre	Ze=;G;
acros	U=BFaE
act :	CKNJOa
act for	=@DB]a
action	B-Y^KX
action .	^DBVJ@
action is	;C>WG_
action need	=CYbJ5
action ⏎	ACO=Mc
active	7j?L>B
activity	O:=?Oc
activity ⏎	<FEPAa
acts	J@OSO^
actual	bRV/DF
ad	6Z8TNK
add	vO)/R4
add $	eEEAH?
add a	B<HJe?
add it	k@9FI<
added	f>T=;C
added .	fDH9HH
added for	ASaKMG
added on	UF[DM@
added to	eBQ7E@
added £	DGD?Ma
addition	BMDIMd
additional	XK8RCT
addres	5eB;SZ
addres :	SGD=Jb
addres and	@CUGaL
adebayo	5Z<VFV
adeleke	RU?WF=
adj	PLLcN<
adjust	84Vc=Q
adjust .	GB^6GU
adjustment	A>JhGL
adjustment :	@OMaOH
adjustment ⏎	DNJeNJ
adm	OILaM>
admin	[<QRE9
admin fee	YGY:IH
administration	=A=@Wj
administrator	R@aSF5
administrator ⏎	;E^ZN>
admission	S,9MQa
admission of	UEFXI?
admit	U]:86M
admit card	V7E>=X
admitt	J7=ZA]
adomeit	;a]9G9
adomeit ⏎	;a]9G9
adopt	?EFD=c
adoption	H?KZKY
ads	8ZD[@:
adult	=bHKLN
adult education	MEYFW<
adult ⏎	>VD=TS
advanc	?ZCZCD
advance	_MX=0;
advance of	^AN=I:
adverse	J@LKOb
advice	0Nv08C
advice ⏎	)Lv+<D
advise	K]A>HM
adviser	@WEWV?
ae	:O?[AY
ae ⏎	@PFUFV
aed	G[G?LY
af	ET4g:8
af op	?eDJG9
affair	FKDAEb
affect	189?Bt
affect .	85;@Fl
affect by	DBJKIa
afraid	UaXCI4
afraid .	QQZEJ@
afresh	DaGLH@
african	RMW>LJ
african revenue	TFX?MJ
after	eo0-K5
after .	LW0GOT
after all	B:CUKc
after and	_YIBC>
after april	Na;9;S
after days	@?_KKR
after december	_MT;T.
after deduction	MCaGE@
after due	jEB<L>
after feb	QYAWD?
after february	IZ7@SP
after five	ZYHGL>
after it	eHCAK@
after january	QI96f-
after march	a],KV1
after midnight	FCKFLa
after that	Vu;(=7
after this	_S7DQ>
after which	TbDEG=
after year	<aC<XN
after your	MRVN>K
after ⏎	F^8RW&
afternoon	IT417c
afternoon tea	>]@;<U
afterward	@X97H[
afterward .	LJ>=?d
afvalstoffenheff	NA>_F@
ag	SBKR8W
ag ⏎	YGES>O
again	PN>Y/Y
again .	NcRP>0
again because	VFXBM=
again before	6aDZJE
again by	7=LPFc
again from	7796Pm
again in	H9LHLg
again on	N.<IHk
again ⏎	AIGaHO
against	YT=ODK
against invoice	>YF[J?
against the	9VCHK_
against you	eDBBI?
age	:A?IPj
aged	a>EBDL
agence	JPSNW@
agence immobilière	ZWJ=KE
agency	JHRH7]
agency .	_@CSL?
agency ⏎	GRVQ9G
agent	BPOVa1
agent ⏎	KaMLMD
agm	dFG12P
agm on	aRA<9I
ago	JgGD<B
agre	UHg5.I
agre .	7MC[JZ
agre by	AHaNMA
agre on	a9U9ER
agre the	_CP=L@
agre to	8aWOFM
agre with	_<JXG9
agre ⏎	>CbJGD
agree	c<P6MO
agreement	4w3K+T
agreement .	XGH?M]
agreement and	AGNLOc
agreement come	;jDCK;
agreement ends	BdKHG<
agreement is	=RDaII
agreement made	>EEZIa
agreement no	<T?9Fa
agreement sign	8SF=Bc
agreement will	X:E[MJ
agreement with	DDONOa
agreement ⏎	5o2>8W
agriculture	;Qa?KO
agua	>AZVHI
ahead	VF@KAX
ahead .	:QQTIT
ahead of	W8;MEa
ahmed	?aGDY6
ai	LU>TEI
aid	DX@[7R
aid at	GoEF?2
aids	@^FQU9
air	HT:SJU
air zone	T>?ZD@
aircon	aX=AIA
aircon servic	aX=AIA
airlin	QTT@JQ
airtime	^Z=6A=
aisha	Y=7YHT
ak	Q?HaKS
akela	aH=:<Q
aktenzeichen	BA9bHT
al	HXL:QQ
al de	L6Y-[N
al ⏎	I;YOIS
alarm	A],P.U
alarm ⏎	JV@=?Z
alder	dK=7<U
alder ⏎	cGH>EF
aldou	ZTP>CE
alejandro	?>CDAb
alert	C=DUaD
alert :	C@JB_L
alf	@Y;dA6
alignment	a@FBUG
all	2CIaVU
all !	>@E_FM
all .	TAH@/c
all amount	DZ[>NN
all at	NJUa>1
all in	dJKDK?
all member	F>9UD_
all of	J,VFDd
all on	V?JDJa
all paid	0VYa:@
all payment	;_FBLZ
all right	Y9C[EK
all set	E;?BFe
all sort	?@aOKE
all staff	7Za=AK
all the	T@SRQF
all your	NE0aV6
alla	/d4I:T
alle	9R?8Ma
alle gute	::^<D]
allen	cBCOI;
allergi	J?ICCe
allgemeine	9B:_EX
allocation	DEaDHC
allotment	OX1S:S
allotment association	KKI]K?
allotment society	?aDPFE
allotment ⏎	CIJ>Gb
allow	;c]?3H
allow until	??h:B<
allowance	BJx?:#
allowance .	DaNEKA
allowance £	>M]ZOB
allowance ⏎	K=_VG;
almendro	P9=;Da
almendro ⏎	Q<?AFa
almost	@b9_?7
along	XcX3J,
along with	K]a9H:
alpina	TQ9?GT
alpina krankenkasse	TQ9?GT
alquiler	UW?JDL
already	96VXO]
already .	<dJCW:
already been	I?TWKQ
already paid	MUVC>J
als	RU0+Pa
also	tAIG33
also bis	f=ADFB
alte	OTY:I?
alter	AQ?TGZ
alto	REIE@]
altogether	f>I?EE
altogether .	g?J?E@
altri	:I?MB^
alway	TK;C9a
alway .	U6DGCa
am	@MNN9a
am .	WJKO6N
am and	;B>ABj
am auf	;CdDIC
am bei	:WG_JC
am fällig	WX@IG@
am in	;;?EGf
am now	@M_LNM
am on	EY1EYR
am pleas	:SQNHX
am pm	OVa@D4
am seine	EdG@M=
am the	BCIKaG
am to	?4H4Jo
am um	aQN2>H
am von	?=5cSI
am wurde	TB5aI>
am ⏎	LZ:H7T
ama	HEKFKa
amalgamat	W;5^8K
ambulance	^J?RH<
amende	WA@>XA
amende minorée	aFGDDD
america	?UFHWO
america ⏎	JaMLL@
amex	O:;cF;
amos	EDLMMb
amount	a:bY<1
amount $	XSSC:A
amount :	9<WcBK
amount after	aGLDND
amount by	k@T4=6
amount due	sT4BB0
amount from	?F_ELL
amount is	<?TeH8
amount of	PO[NL=
amount payable	[AQRJ3
amount receiv	4G:pI<
amount rm	ILMfMB
amount rs	VVKPE8
amount tax	LNNeN?
amount to	R8IQDZ
amount you	KX8bJ>
amount £	5:]X?W
amount ⏎	a>VDCO
amt	[=PGS2
amt für	J@^BE@
amt rm	LONaNE
amt ⏎	IMNaM>
amtsgericht	_A=R=D
an	BiH9DK
an .	LbOS/.
an account	VR:<]@
an additional	_MAIC?
an appeal	aE9LKW
an appointment	>XHDF[
an den	8<YXHT
an der	XP7VAD
an die	G8N75e
an empty	aV?@@>
an end	HaGL5K
an engineer	DUDF>W
an entry	J<MMMd
an envelope	]N[DI6
an extension	aZHEI=
an extra	8aa@S6
an hour	9FX7]U
an ihrem	?[X>H=
an inspection	EdIKG=
an interviewer	@?EG>d
an invoice	W=AX[8
an offence	EdDEBE
analysi	B?^EMW
and	GR<JXY
and $	Q>aCHB
and %	AUIF_>
and .	O1RJ8a
and addres	FCGIId
and after	A[DLa?
and again	U?B_B:
and all	AE[]9I
and am	AHACEd
and an	BfHJC>
and april	a;<1YS
and as	CaLGLF
and back	M>>OXS
and be	4H=<>j
and benefit	9CP>Ge
and between	G=OOOf
and bring	?_H48Z
and claim	MaOOPA
and collect	=?CaLT
and come	ZF7O<T
and complete	B?LELb
and confidential	FaECII
and content	?LaUJ:
and december	J3NJ3g
and don't	V:DWU:
and e	GbMFJC
and each	KI>aMO
and ends	;kGU@7
and expir	DAHJJd
and february	">4Mae
and for	A>HVGb
and found	8UGZEG
and from	DaMIKD
and get	8=.8pC
and go	[CC[H<
and has	cC:9FT
and have	]RC4OK
and help	D[?E[@
and how	Y@JKD[
and i	[MZ:A6
and i'd	M[Y;F<
and i'll	I6fKW:
and i'm	fL@DD8
and if	[BB^?7
and includ	Xe1AK9
and insurance	:VCDVU
and interest	^^:>F9
and is	cCT(2W
and it'll	LLT>]7
and it's	UXS;K7
and jan	[E;;^>
and january	L)J3Tg
and july	6SC[NT
and keep	LX@<a8
and last	JYF=MQ
and let	7^VLKT
and lock	9DDa^C
and look	W>DEZK
and mail	IcC;GK
and march	32*SRs
and mr	aS14=P
and ms	@eGIIE
and must	<Q[JZ9
and need	[65;?e
and never	eVB8H@
and night	P[HER?
and no	G[,WJE
and nobody	R??R]@
and not	Sc373S
and noth	[GQQ:I
and november	M6SWCP
and on	KEa9ET
and only	S;ZBE[
and open	=@G=Ai
and other	ECIIKd
and our	]C?EKT
and paid	9C:iFE
and pay	a@,)c<
and phone	@cDE@N
and pin	<8=ZaJ
and pm	AGHJIa
and post	U?FHC^
and print	IDJENa
and re	L:C=[Y
and receive	F_JBU=
and reopen	AGBFVc
and return	GG:>Ci
and save	BEHBc=
and say	9^BQ?Q
and see	@SDYXE
and send	1[3P5_
and should	,8pN8=
and so	[aSH;,
and somebody	LbNIKD
and someth	<;GC@i
and stop	9YB]8M
and take	7]aPM/
and tax	FGGKKa
and tell	6DU<>f
and that	LD>Y?]
and that's	;[Rc;/
and then	A]5Z0M
and there	E;C^BV
and there'll	;J?[SO
and there's	???OUa
and time	aEF8H[
and turn	KDG]U@
and two	AaH[J:
and was	a=9OMW
and water	Y@?<@a
and we	XWPGG?
and we'd	XaC>J<
and we'll	L9B)wF
and we're	BDW@E]
and we've	TL;W9M
and when	5VF^LS
and will	)F^aQR
and with	CdKIH>
and without	AGKFLa
and work	G[IIX>
and would	e<QHJ;
and you	WYBTN4
and you'd	@_=??V
and you'll	AX=/Fb
and you're	C]^5;G
and your	DZ-^CM
and £	j<a1>6
and ⏎	aB<H?Y
andernfall	aa?@@:
andheri	XaFKC=
ane	@WDIBV
angabe	WDC@IT
angebot	2H97dX
angekommen	JMVTC<
angekommen .	JMVTC<
angel	Z>HACZ
anil	SU<R@L
animal	Sd7.5K
animal servic	<cHCDB
anke	S[U"4S
anke brandt	@YD;B]
anneli	c]A<:H
anneli !	ZV@:@U
anneli your	UOD>E]
anneli ⏎	R[QL7C
annika	L];<.]
annika brandt	Y@@BIY
annika ⏎	]PO>@C
anniversary	AdKIJ>
announc	R=GBUU
annual	C]-L=a
annual assessment	hHAAJ<
annual benefit	EFAHLb
annual fee	e38QW7
annual general	<FGLKd
annual leave	A]aHL9
annual meet	I=8;Af
annual multi	HaKJG>
annual pass	HeFB;>
annual percentage	?HNKOb
annual season	?TH]F?
annual statement	8C96Hl
annual travel	9PG=WU
annuelle	T_DAE9
annuity	=Ja@KT
annulée	15>o:3
another	Am8W2@
another $	gAF@E=
another insurer	7SG_F:
another one	?NCcG:
another plan	AdHGDA
another twelve	BbKKM?
another year	WT:L7N
ans	7j7CS3
anselm	ZWS>@5
answer	A7H4Qn
answer by	9C^FJX
answer to	@BFHEc
ante	SRX"MF
ante de	_VICM:
ante del	MLU"PJ
anteil	P:N^D6
anti	:]ED^C
antonia	=QJFJa
antrag	.UaG9K
antrag auf	6bQTA1
anual	[>GKIR
any	8H7MoO
any branch	tH@+>0
any city	ALIGOa
any error	?GA>?e
any further	X<JEMa
any longer	;a;]E<
any more	BF:]>a
any new	EGMGaA
any of	@MWUVF
any payment	9EXYMT
any paypoint	n?C8H;
any post	^a?5GE
any repair	GbKGD=
any service	M_MHL?
any stand	B@FeH@
any time	HG)TXU
anybody	Lf@47R
anyone	J>GAbP
anyone .	>GVWZ@
anyone who	M5F>]V
anyth .	7%H_Ai
anyth and	G?Z@N[
anywhere	>_GBQO
ao	F=KXJ^
aoife	[Z?DKC
apartment	LQA:TX
apartment ⏎	SXB;BQ
apologi	8DcRFN
app	PTRNO@
app before	FaIFH@
app store	D@FaM?
appartement	P<C^C=
appartient	S[EDH:
appartient de	S[EDH:
appeal	>:"iOX
appear	Q32XOZ
appear on	[89_A4
appearance	>ICaIE
appel	YFARE?
appel de	cHD=HD
appli	Fh:OW9
appli .	VL0?YN
appli after	AfBEI=
appli if	FaHHFE
appli to	IY?O]9
applianc	BQA7WW
applianc ⏎	9EG>Z_
appliance	:d?]D4
applicant	*GS3Io
applicant :	3@a2<h
application	FTH3Db
application for	fI7JFB
application ful	E>FGJd
application is	E?[:F]
application ⏎	QP7?@a
apply	DbK.ZK
apply .	2>YK_P
apply for	QfT+1C
apply from	FJG>]Q
apply to	?SDGDa
apply ⏎	K?LMM_
appoint	@BKJHe
appoint my	@BKJHe
appointment	39,*Sv
appointment .	>=BDCg
appointment ⏎	D>HHHc
approv	;>s>NA
approv $	=Bg?C<
approv .	?4T?Zb
approv :	[EV<LD
approv on	PQY<JM
approv ⏎	6JlL6:
approval	LWSLV7
apr	P?HCV^
apr $	WGTLI@
apr .	-E[L?^
apr ⏎	WS3PSA
april	6ZGK:f
april $	G?UaKE
april .	8bTI5S
april :	<A;>Ig
april ;	b<@Ca?
april and	F6)eZL
april as	D^AYJ7
april at	BEKJLa
april but	O:FBGe
april if	I>IHTY
april in	<M@7W^
april to	5JW0T^
april you	DaJLLE
april your	L>X9Ca
april £	M@OHGa
april ⏎	>Sa-@]
aprile	Y3<PEU
aprile ⏎	^8BSI9
aprobó	cFEAI@
aprè	Sb9M<.
aprè le	;iB>D6
apt	aZ;WG=
apt c	XaGCK=
ar	E=JOKa
ara	KbKQK;
arbeitsprei	Fa;;@N
arbeitsvertrag	=j=CG5
arcade	?Ja=]@
archive	V^AHH>
are	WSD>G[
are .	R=LP=Y
are a	?H;>a]
are about	@MGE?^
are asked	a[?GK=
are at	3YEFUY
are available	aMKNO>
are below	aNHAEB
are chang	@W>;I]
are coming	ABHJLd
are days	eEE@DB
are delight	@WUGJU
are due	C0S/4k
are eligible	?@VAaB
are entitl	5WaBJV
are free	3Q?5>g
are given	XI>[CE
are giving	8TCVIT
are going	:WHEc:
are hereby	]?I@JR
are in	J6aaB@
are includ	GQBZV;
are left	;a[@AA
are no	5Z7^8O
are not	GMM_=P
are now	aFCFIN
are on	W24TB_
are only	:A@CWa
are out	Y[HFK>
are over	CZ=[BJ
are paid	PS8SAQ
are payable	d6Q3:H
are protect	?[BBFV
are ready	TL7V7Z
are requir	RRY;CL
are return	YL<]E9
are send	68d>XJ
are sorry	8SSWJI
are still	DQLaY2
are struck	a@JHHF
are the	;@aCHa
are to	IHh7CA
are unable	CaHDNI
are up	OkKAI6
are very	>G[H]D
are wait	:W>CNa
are welcome	a>GFFW
are you	5PF=cH
are your	XH;OGU
are £	j;3TN/
area	7NN7]a
area :	?LCFKa
area ⏎	G>KJGa
aren't	C^DT;H
around	=GLQGa
around .	UOO@CQ
around february	E>[UHI
around january	@BIZKY
arr	=>D[HS
arrang	bT7<CM
arrange	<]<T=Q
arrangement	K?BaU7
arrangement .	C?H^X>
arrear	m"ZV3"
arrear of	?BMdJ?
arrear will	_IVDL:
arrear £	aHV5I?
arrear ⏎	gHBDN?
arreglar	cFEAI@
arreglar el	cFEAI@
arrest	@:DAaU
arriv	;@jJ"U
arriv :	[@HRJD
arriv by	N=F5?^
arriv on	:R[R7J
arrival	>9a3Fd
arrive	DWa<KJ
arrive by	V6a<@4
arrive à	8e:-<O
arrivée	@VE>ZK
art	KN><@_
article	EHMEMa
as	W5Bf7Y
as a	G=PeHJ
as agre	ZXLC=I
as at	J7/2<n
as before	T+7i?G
as far	>hLHF<
as follow	S6]LNP
as from	>YBYIF
as is	GGJ??e
as it	U/ZN<V
as last	?]JWJ;
as long	=I7W5b
as normal	=<??Kk
as of	WB8ZRL
as on	>?E[KY
as one	FBIHb>
as per	aY7S>?
as request	I14nC:
as the	^DT<X7
as they	<FB@Ge
as this	cBBSC=
as to	>aGIMN
as usual	P8XCA[
as we	NVS2@S
as well	J<bFX@
as you	47SjHR
as you've	OHBaF<
as ⏎	>V>>Ha
ascensor	Y=5^B0
ascensor .	cFEAI@
aside	K5SRPW
ask	aLM<CG
ask again	<U:bJ>
ask at	JYCXC>
ask for	rDF%CB
ask the	LYYCI;
ask us	L<PS>X
asked	F/;m'b
asked .	KPJY@G
asked for	F+Lb5a
asked to	UZ4bA,
asked us	a66NC^
asked you	<J?fKD
asking	?E:g5R
asking for	?IAe;P
asks	Se@<<F
asks for	VcF@I:
assess	b?HEFR
assessment	g6IFDN
assessment :	S:GSGa
assessment on	<IM[LU
assessment original	NKIaN>
assessment statement	]LJ9IP
assessment year	:D[QKU
assessment ⏎	jCNDB:
assessor	B;W@P_
assessor's	UH[EL@
assignment	6cQ7CW
assignment :	9ZS8E[
assistance .	@PMEP_
assistance ⏎	V]FLJ@
assistant	JOW?EU
association	a6J[MB
association ⏎	YGPW:<
assur	?^STC@
assur :	LCZVI;
assur shorthold	=bHIKE
assur £	=MaSHC
assuranc	QUCYF;
assurance habitation	P[GDJ@
at	MK>8Sg
at $	HUI_Q4
at %	^VKHN2
at .	I;1/?r
at :	RF.?Cg
at a	aaG)M>
at again	:TW?FW
at all	G?=^IT
at am	AG/3Dm
at any	WT1GTH
at december	?S<@@b
at every	C[IHa;
at h	_GB?DO
at half	;JTE]L
at home	P:;=Pa
at it	XHX>GH
at maturity	X7aAH@
at midnight	&eMF]5
at milner	=MBZFT
at mine	8CEHEh
at no	MB:8iF
at noon	LV;MYC
at number	??FG_N
at on	JC>DE]
at once	O:]QB7
at our	BaR-[A
at p	PEI@[N
at pm	CD+a6b
at present	0h<[AA
at public	cGG>LB
at reception	[WF@V6
at six	B=]AWI
at the	b>R9IQ
at this	?8JFbN
at train	6>VdF5
at with	=DDAIf
at work	=qWB;.
at you	aX?AHB
at your	BSWA)Y
at £	MU?DGX
at ⏎	I3BLDj
ate	?CHFDe
atención	=fA@E>
atla	QJYX<6
atm	7BD?Hj
att	F>EaG<
attach	dTLG:4
attach .	lG/B?5
attend	E3PECh
attend .	:=@ODb
attendance	@6@GFj
attention	9SA@e>
attention :	@CFIbE
attestation	?EZ=D]
attorney	UJ<OWM
attract	cA7M9J
attract a	_DDUA<
au	OAT5VS
au delà	aaC=>:
au décembre	X>]3@F
au février	87=4]a
au janvier	j4<CW2
au lieu	<CFA]X
au mars	L==bE8
au novembre	WDZ>FA
au plus	[NW"FF
au ⏎	MR84:_
aubrac	]WGBJ=
auch	@M?TCZ
auction	SMQ4YB
auction on	S<V:EU
aucun	@6Id?Q
aucune	C3Xa>V
aucune démarche	M4ZP?Y
aud	AYTXB:
audition	XAF?Ba
auf	<2n<aD
auf das	^9Z0A3
auf dem	iDF32H
auf ihr	(As7;=
auf ihrem	3BiBCJ
auf ihren	?5<XaX
auf verlängerung	?eFFF:
auf ⏎	S>a;GA
aufbewahren	9<@U=a
aufbewahren .	9<@U=a
aufenthaltserlaubni	?eFFF:
auftrag	CR9VER
aug	KV559a
aug ⏎	Ra>CBE
august	?>@S&n
august .	>?KR3g
august :	YI>ZL=
august and	NTXUC.
august at	9UCZJX
august to	JaNLP?
august ⏎	?I3?;n
aunt	7WV5:a
auntie	Ya9N99
aura	];DLCS
aura lieu	];DLCS
aurora	F8@;^a
aus .	3^P:@R
aus der	_B?XC;
ausbildungsförderung	J@^BE@
ausbildungsförderung ⏎	J@^BE@
ausgestellt	>h=C?9
ausgleich	aFCEIA
ausländerbehörde	@dHHG<
australia	6UV>_:
austritt	<TDQEV
auswei	ZR95=S
auszahlung	"6w*S5
auszug	>=REMc
auth	ILLaJA
author	7Aa@SV
authoris	9eAMFL
authority	9fQIBF
authority for	DeICK>
auto	Pa"c6:
auto debit	=EFeHC
auto finance	;YDYCJ
auto insurance	Y[KLH:
auto loan	a?8NDH
auto policy	dJC?N?
auto renew	QO=U5O
auto renewal	OG?a?7
autohau	0d0W6G
automatic	AT:aMM
automatic renewal	8[D7BY
automatically	PBPY<O
automatically .	4Y;SAW
automatically on	T;GaI<
automatiquement	>Ea3Ba
automatisch	aH65Y7
automatische	I6>aAM
automatische incasso	I6>aAM
automobile	HgNKK;
autopay	@I%l1T
autopay is	V??X?<
autopay mandate	@T?KFY
autorité	LANLNa
autumn	BOUU8R
autumn .	:TVCCY
aux	95HWM^
available	XSBWM:
available from	UfIC?7
available until	>JA[S?
avant	BMB>WZ
avant cette	EbKAK?
avant le	D?DAYa
ave	KNL0Ed
ave .	aOOLPA
ave ⏎	Q<JBJf
avec	:VQU1L
avec le	GZF:GV
avenue	EL<NQZ
avenue ⏎	FABGPa
average	>ZQ7=_
avez	GK?[>S
avg	cMK@NH
avis	nA1"5S
avis aux	?IICCb
avis d'échéance	gPB3F;
avis de	o<?7@6
avise	86DEEj
avise ante	86DEEj
aviso	65B?[e
avoid	[E4Bc<
avoid a	Q7DU[8
avoid being	AaNECO
avoid disconnection	aKJBGF
avoid return	<FGXaB
avoir	<?AfGB
avon	?2SU<^
avon bien	?<XZGL
avril	KbS0;D
avril .	KbS0;D
award	'MuDDD
award a	:VaCH@
award of	T=?C?_
award you	3>cXBF
award ⏎	:@eSLE
away	TI5IXR
away .	XRM8DN
away and	@SGWJO
away for	]BDEZ<
away from	UB:aJ>
away on	Q^B??J
away with	DJ?BY[
axis	DXK=MW
axs	aTJ;JE
aydın	UF<[G<
aydın ⏎	UF<[G<
ayuntamiento	VTT4<H
ayuntamiento de	ZWU6>3
az	RYIWL?
b	NaB>7a
b $	hEBBJ8
b :	EC97:e
b b	EaIGU:
b f	?P<WGY
b is	UM[@F:
b on	<]HIKO
b v	<Aa<FM
b ⏎	LNGQ?W
ba	@WC8Bc
baby	HTL)Ha
baby is	KB<>Aa
bachelor	FDJJLa
back	2FaIK^
back !	LL7[U9
back .	9cTLJD
back :	?9>aUT
back and	6ONORZ
back at	>QaX@0
back by	_MM(KO
back door	J<AGYU
back for	KaP:KK
back from	8VB>]H
back in	PMFS3W
back into	RSZ?@=
back january	^COA>R
back of	R5T8@f
back on	;@g;QY
back pain	L=MKNc
back so	:YDaFE
back the	AVe68C
back to	DMu/,I
back up	K@DA_Q
back with	HQU>;X
back your	T@<]GU
back £	b=MQ>3
back ⏎	F@aC?X
bacon	>T_FD=
bacs	9;g<HR
bad	0]1R]C
badge	;gFVF7
badge .	>eA@W6
badge is	>7Y[IU
bag	4WKXa<
bag .	;TF]:P
bag ⏎	AHYE[?
baggage	:?W=O^
bags	F?52Yd
bags are	?BI@@e
bail	CaA2E^
bailiff	WVC>V>
baja	7C>^8V
bake	>?ED?c
bakery	VSLEX=
baking	@>@HDd
bakker	XL;>DU
bakker ⏎	?SDEI[
bal	I^O6>D
bal .	VZ@AG?
balanc	e@44SR
balanc payment	_N8;JT
balance	PD3n-J
balance $	A-Gi8N
balance .	;NK_6N
balance :	9[Ka:G
balance after	aFEAGO
balance at	?VIECa
balance brought	ODaKJ9
balance by	]GBUJ:
balance carri	@FK@Jc
balance due	y?41CB
balance for	dIG=MC
balance forward	<ABSC^
balance in	N=DMI]
balance is	f0MS@-
balance nil	=FFbL<
balance of	YN9UK3
balance on	F>+W<d
balance owing	eMF@N@
balance to	PI;]DH
balance transfer	NCCDaA
balance £	Q.IL9^
balance ⏎	960WEk
balcony	a>E>a7
balie	@cB=F>
ball	X=HNFX
ballarat	=N?OaE
balloon	IW<?a8
ballot	?45:?o
ban	B@KT_>
banco	i=8.EV
band	]5=VPD
band ⏎	TG@WBF
bandar	HKMdKE
bank	O:bOME
bank .	GWPa;<
bank :	FYXQ>6
bank account	+<ajA6
bank ag	C>C@Kc
bank by	99p6Q?
bank card	<RG>XU
bank credit	]MCLN@
bank detail	T9e:T/
bank has	[VI;NM
bank holiday	GPa=FG
bank ltd	=?OVJ]
bank on	p/@J>0
bank or	JAKKNb
bank said	aGFCLA
bank statement	;=O?@h
bank terrace	XV@@Y:
bank transfer	VEYRS)
bank will	a956b4
bank within	?EU[E?
bank ⏎	+aEEZa
banksia	@CNfA:
bankverbindung	4@BaBa
baobab	]JIO95
bar	X@DdB.
bar ⏎	F[AZ?G
baraka	aHDIJD
barbecue	WGZCL?
barcode	GCIHcA
bare	U=;?WN
barn	ZW,Fa0
barn ⏎	W??WP=
barnaby	JPa=F<
barrier	NXET>K
base	OLX5KM
base rate	cCAHNH
basic	9Pu'=E
basic pay	AEcDKB
basic salary	KFdMO>
basin	DaAZI:
bastien	Wa?7<;
batch	O9X<SV
batch ⏎	@E_BKQ
batteri	HeE;<K
battery	WU:=VI
bay	J<@a7Z
bay ⏎	C@EVI]
baz	b?;JT=
bb	D>H[GM
bd	>6FRGf
be $	9J:VG]
be a	GaE==Q
be able	RZD:QG
be added	GHcCJ?
be allow	<^A?HW
be announc	V>HEUQ
be appli	>aGaK=
be asked	WO<IDT
be at	A5Y77h
be auction	WZDEC>
be back	N4Y::d
be bill	VT4H=R
be block	Q==Y]<
be call	XHC@HZ
be cancell	gO77H8
be carri	>XA@DY
be charg	JX"f6D
be claim	BX=aL?
be clear	fDBBG?
be clos	G?7PAf
be collect	Q.TY7P
be cover	[OMML@
be credit	=+mA9P
be cut	bEFFIA
be debit	022wC2
be deduct	9CHdMF
be delet	6_<9a:
be deliver	1IN.[a
be disconnect	IU?^B8
be done	JE?DIa
be driv	BcLIHE
be empty	6nE@B0
be extend	AcGLMB
be finish	CEGGIa
be given	UUP4MH
be grateful	k=@AF;
be had	=JFId9
be hand	VFA5;a
be held	S>=BRZ
be here	]><?GX
be in	b:T3<S
be includ	GDd8JD
be issu	H6[TAJ
be kept	QH?VAW
be left	aLDFI=
be levi	F?BCIe
be lodg	rBC:?6
be look	V_FHJ:
be made	@FaW=?
be mail	I0aX<O
be no	0FW?>f
be oblig	dA?HGA
be off	4G:67o
be offer	L^?<@K
be on	<MPITZ
be out	1]567e
be paid	_1x*;"
be pick	?8WBEe
be post	=@c[@;
be present	@CaaH;
be put	eGQ%[1
be read	^N;QJ:
be ready	TS@ZL;
be receiv	a>FHW=
be refund	.7jQAC
be releas	>7^ZCO
be remitt	W>YDF>
be renew	DJ6U9a
be repaid	SCY@JM
be replac	=PDBFa
be return	;Xf3EO
be seen	8I]HPS
be sent	Z4ZH@D
be settl	g??8[=
be shut	;>B@Ii
be sold	TDG>aA
be suspend	VF?@a9
be taken	?N"kAQ
be there	/8]W=X
be turn	aMGINH
be used	3j25CS
be valid	IaLNKE
be with	X&bB2K
be withheld	eFB@M=
be your	Pa?O?8
be £	R=8VWT
be ⏎	>IaUKP
beach	bU:18R
beacon	.Q;RA^
beagle	RXG7LY
bean	5R79Xa
bean ⏎	Bd@8J9
beantragen	>XBA@V
beantragen sie	EbHFL>
bear	SB47aV
bear the	K9?GX]
beatriz	Ua;VD0
beaver	[I=QE@
beaver valley	[I=QE@
because	Na^UE%
because of	/Sf0[C
because the	^Y4O=4
because you	?5SmCL
because your	Paa7E4
becom	@]Q9VC
become	JMM>UT
bed	[S@?AP
bedankt	:29_<_
bedankt voor	:29_<_
bedd	:^CaW8
bedrag	d,cH1"
bedrag staat	5@h:GB
bedrag uiterlijk	k>6<I>
bedroom	OJ>S[=
beds	@W?AX=
been	@SIgO8
been a	5JIYRU
been accept	RG_;JF
been approv	aDEK@H
been award	5>m>G:
been cancell	9=TdI=
been credit	3=:YB[
been due	<BBfH?
been forgiven	;GEfK?
been grant	=jU9J7
been in	c=BZD9
been inform	KBHINa
been made	c@AGCR
been on	U_KLL<
been paid	c,PL:F
been paying	DfGE?@
been receiv	f=9>a3
been remov	BK@aNF
been renew	QO=H@Y
been select	>ECEeA
been sold	6@hCJC
been taken	9EaQGW
been told	<L9TF]
been withdrawn	;BTdH6
been written	QHI^N8
been your	OeC9=:
beendet	:K:dB8
beer	X?EHYP
bees	MFY>GR
before	lR/0n0
before .	M(LdLR
before and	99>aa9
before april	J>0V9f
before christma	OGVFV?
before dec	LFa>UC
before december	S]5FMF
before feb	HQ?@^D
before february	K;H=u8
before i	p8>759
before it	CZ>WX1
before jan	F>RUVM
before january	U;L@_J
before june	CcH>CB
before march	M]A+a5
before me	E@NMKc
before midnight	?R?Lb9
before on	eCG:FI
before or	OL;ARU
before send	bPAJJB
before september	D^ZIK<
before tax	5[S9C]
before that	.~<7<0
before the	cQ-.TF
before then	Ze)16N
before this	;]DaGK
before to	Y@>=QW
before we	Z5aGO8
before you	b9?M4U
before your	N8DeC7
before ⏎	Y]90X9
beforehand	La3C2O
beforehand .	IQ;RAV
befristet	>_BGGM
began	?]8S7U
began on	3QE@=f
begin	T:PIIY
begin .	W3YU?@
begin :	FDGGNb
begin february	gB>=<G
begin in	WE=ZJ=
begin march	WA[=AL
begin on	6GS4bX
beginn	Z?@M5Y
beginn balance	6B><Kn
beginn february	f;@;KI
beginn with	>DAcGF
beginner	JTO:JQ
beginnt	=c?=R?
beginnt am	=c?=R?
begleichen	n987=5
beglichen	;:BgIB
beglichen .	;:BgIB
begun	0GZb=6
behalten	?QTCHW
behandlung	cDCBH?
behind	aNCEQB
behind .	_;ETG<
behind the	6DQR^U
bei	X=EHQT
bei .	ZML9EP
bei allen	eDE>J<
bei der	M0bM?H
bei mir	b><@GT
bei uns	OP<[6H
bei zahlung	cGDBBD
beim	a^48EG
being	N]ZD=A
beitrag	UQ%V9O
beitrag €	Fa7RAN
beitragsnummer	bA7TC6
beitragsnummer ⏎	bA7TC6
beitragsrechnung	W?<WAH
beitragsservice	bA7TC6
beitragsservice rundfunk	[D9YD;
beiträge	A>=hF6
bel	?[CTAH
believe	DaLKIC
bell	MVHJ4X
bellerive	M]FLG?
bellweather	?UFAIa
bellwood	=Z]HGC
bellwood ⏎	>S]IJG
belonging	J[LLK@
below	N>EG]X
below .	YS6<a1
below and	R?@ECa
below by	^:B9Ha
ben	Y?Y<CJ
benali	ZL>5:X
benali ⏎	aVE>G8
bend homeowner	SKYHH=
beneficiary	@I]AEX
benefit	9CkM2P
benefit $	4:i?CN
benefit .	?@dBMB
benefit amount	?HaGHJ
benefit centre	WIUCL>
benefit statement	DD=FKe
benefit was	^ER<M9
benefit ⏎	KB[1Fa
bent	C/DUWX
bent u	VAG5I^
ber	FYaDL@
berechnen	kJ17G8
berechnen .	_O<DJ=
bereit	EAR]V6
bergsig	^M=56U
berth	[V4K6E
berth d	RKJ@G[
berth licence	:^H<IM
bescheid	U5dJ6-
bescheid über	MAa?E<
beschlossen	a?P>@:
beschlossen .	a?P>@:
beschreibung	DHHCMa
best	@M^DBW
best .	eE=9GN
best wish	1RZIIW
beste meneer	FZJE=U
beste mevrouw	=aDY1B
beste ouder	^<?AHR
bestellen	A@AFbC
bestellen sie	A@AFbC
bestellung	:;ZOBX
bestätigen	28/q;L
bestätigen wir	C0BfIS
bestätigung	C5CeJJ
betaald	70hL/I
betaaldatum	F;R^;?
betaalt	Z9;VGP
betaalt u	U;>WHQ
betalen	j)=QO(
betalen .	@@EbG>
betalen :	^>8RBB
beth	aV=98E
betrag	Z<9fD8
betrag bis	k9O1B1
betrag von	aGJ;CB
betrag wird	/AGjDH
betrag ⏎	DHH@Ka
betreft	HF@@Da
betreft :	HF@@Da
betriebskostenabrechnung	>>aSD:
betriebskostenabrechnung ⏎	HCTWG@
beträgt	aS9OA-
bets	[=KBB]
better	P^JD4M
between	85U)Sr
between :	?P[GDN
between am	;C>ACi
between and	E*RB6j
between december	?@C?Pd
between february	8:>@Og
between january	=<AG]Z
between march	<=aAZL
between november	BKcDHB
between october	XB?FGZ
between the	bO<EEG
bev	L>=L?b
beware	AQW>FV
beware of	AQW>FV
bewoner	84:OaX
beyond	My*69(
beyond the	Xh7DF6
bezahlt	PJQS9I
bezahlt .	R:R;Ga
bezwaar	cEH8IG
bhd	EJLeKJ
bhd .	MNOaOA
bhd m	NOPaLC
bhd ⏎	GJLdMG
bho	NNN@Od
bho ⏎	NNN@Od
biarritz	HXAZG=
biarritz ⏎	HXAZG=
biblioteca	/SX8=Y
bic	B?B8Hl
bicycle	7M]=AW
bid	cPA8CI
bielefeld	ZBKTB?
bien	N,Jg;@
bien reçu	?<XZGL
bientôt	BaCVG>
bij	[?@?Ma
bike	'RJdMK
bill	f3)m;=
bill $	Q4RE@a
bill :	GZRT=L
bill again	OUGSG<
bill amount	XK@SN<
bill date	eH*JBC
bill due	BK@fK;
bill for	e:9VM1
bill is	K50]BY
bill no	HAAgLC
bill of	:*SeRJ
bill period	gZA1M5
bill to	eL04NU
bill which	?MGaLB
bill will	D^;XC<
bill you	6f<Z??
bill £	YL?UM:
bill ⏎	a/A?6d
bill's	fJB?HC
biller	cLI@MH
billet	UF[33W
bin	>B=X8g
bin .	7GWdK?
bind	KcLNM?
binnen	pG2599
binnen eine	aEBDHE
bins	c;5I2Y
bins will	R>CYLN
bio	ECLINa
biology	>CHILd
birch	aDGNK?
birchmount	V>;ZFO
birchmount garden	W>;[FL
bird	@+GDlD
bird of	FD[ZI;
birth	9a?6Eb
birth :	7ZA=FZ
birth certificate	Y5IDLa
birth date	JcMKL?
birth lieu	NaONN@
birthday	P[/.LM
birthday .	FXLIX?
birthday ⏎	_YEGD;
bis	JZ7-gG
bis .	AGP9]U
bis :	>d8Q9G
bis bei	_99SH>
bis dahin	]L;WE6
bis einschließlich	SQX>CC
bis spätesten	QZa1B/
bis uhr	97A@Qd
bis zu	7889k?
bis zum	aFD0_J
bis ⏎	6d,GVM
biscuit	HS*RFW
biscuit .	>>HCY_
biscuit ⏎	=QEXKR
biscuit's	JG@eA8
bit	C]FS5O
bite	s<;5A0
bite :	iBA?E8
bitte	]="=;o
bitte beantragen	EbHFL>
bitte bis	[@(?,g
bitte geben	XDF<IX
bitte sorgen	XB@EEV
bitte zahlen	Q?->^U
bitte überweisen	l4+Y8)
bitten	o5%S>/
bitten um	_;7XC8
bizum	[69V<8
bj	I[?TB?
bj ⏎	T=@WBE
black	L>;E6h
black tie	CEHFFa
blanket	ERV^E5
blatt	RCA6Fa
blazer	RB@?[N
bleiben	:K:T?a
bleibt	P4RO:U
bleibt die	F>@ZDW
bles	R20a^2
bles you	S55S];
bless	7H<;eS
blijft	<JD9Fe
blijven	Bf2O7;
blk	UK?YD>
block	]:1WLT
blood	-K936t
blowout	?BBCe?
blowout ⏎	BECDaF
blue	OOTC?R
blue badge	9a>TBS
bluebonnet	RWE>a:
bluefinch	YMGZ@?
blvd	FBS@Ga
board	HBR<XY
board has	CCNdE9
board of	ST226W
board ⏎	4M^>GW
boat	]T2SS1
bodily	GbNNOA
body	[H7WT@
body corporate	bC?WD7
boete	:^?]?8
boiler	CR6K:_
boiler care	?OE@K]
boiler plan	?OE@K]
boiler ⏎	ZKC9NO
bolletta	Y4=VF7
bolletta n	S7?YJ<
bon	5263fW
bond	;Le+NO
bond at	DcALCC
bond came	FKaJGJ
bond matur	?]UGGB
bonjour	:VfH%M
bonjour inès	@QWV@=
bonjour monsieur	BCU?H^
bonne	>?T8XX
bonu	9(l.PY
bonu of	BE]HX>
bonu ⏎	C;[?H^
book	?B6U_Y
book .	@KHO<b
book :	_=@=CS
book a	6QA=f=
book and	8a;W:K
book before	7=>:kP
book by	%Q4:v-
book club	XAF@?X
book confirmation	SIL[L>
book for	UHRL%Y
book form	KBAbJ<
book in	D>JGUa
book of	HDYMY@
book on	a[Q3;5
book online	=HIOFc
book show	^?=Y;9
book the	RME;US
book with	F:C=Qa
book ⏎	NFFP6[
booking	F[@>]?
bookkeep	[Y;>E=
bookworm	9WAGFa
boon	@G@UJa
boon keng	AKE@Ma
booster	W/82V_
booster on	N@ECF_
boot	R5PEWU
booth	bECBT=
born	+<[.Kp
born august	D]B<HW
born may	8DEP[W
born on	?:ECMg
born ⏎	9CZ8Ca
borough	JOP[<H
borough council	W=S?LQ
borough of	?[B]BI
borrow	JJ1dR?
borrower	X,9T>W
borrower :	T4BaEK
bos	=VA[A?
both	bIR#<P
bottl	19UY[L
bottle	>@DEWa
bottom	LaHXH=
bought	A}"14G
bought .	i=<>B8
bought a	=gKICD
bought by	@f>@>A
bought on	<VF?EY
boulangerie	5>O[WK
bounc	XD=XEB
bounce	iGC1AP
bounce charg	kCE2DC
bowl	QM8WBP
bowl club	X>CN=V
box	:PRKUQ
box .	Nd5O:8
box :	X<6^D?
box and	>ZFATP
box for	KEaAD<
box is	:Z>]E9
box office	V9T=[F
box ⏎	^K?>TN
boxe	-DDYTX
boxing	a=C:^<
boy	Q;I[?J
bp	@7F7Jq
bpay	WA>XH@
bpay biller	cLI@MH
braai	Q?E<b<
brace	aAH@YB
brackley	WJa9G=
brak	?OM_KA
brake	<LDYKS
bramble	UeC:B?
branch :	B?A?Kc
branch by	cDF9JP
branch to	>g?@G8
branch treasurer	8@WYFT
branch ⏎	OCOa2I
brand	D<a:La
brandl	>NEYLL
brandt	Za>6&S
brandt rawcliffe	XaI.7H
brandt ⏎	NaBE4K
brannigan	>ID=H_
brannigan ⏎	>ID=H_
bras	;@EBHe
brazo	ICZaJ:
brazo steel	ICZaJ:
break	M^EWM1
breakage	]CTEE?
breakdown	6kSJA3
breakdown cover	=^EZE8
breakfast	OOGM9Z
breast	D>JIMb
bremen	H8]/9a
bremen ⏎	T:W<FV
brendan	aCCTK@
brian	VSLRJ@
bridge	Z,8P2a
bridge street	d;GCFJ
bridge ⏎	T@AWBV
bridget	OUUN;I
brief	5^:OAN
brightmoor	ZV>UH;
brightmoor energy	ZV>UH;
brightwater	IEQdN7
brightwell	aa8;MA
brindle	[MTFL:
brindle water	[MTFL:
bring a	K>WBGa
bring it	RBWL3U
bring the	hCH0RG
bring this	G3;2ca
bring water	H>@dA<
bring your	NZ7HMK
bristol	;UFEXT
bristol bs	@WHHMX
bro	HfMTK4
broadband	?_=aO1
broadband ⏎	JbDUB<
broke	SXD@CP
broken	I5_;aI
broker	YW6KR/
broker ⏎	K^@P@=
brokerage	AHFCAc
bronwen	;E[DF^
bronwyn	8VMQBX
bronwyn ⏎	?YKXEB
brother	c//RDO
brother and	JIHGCa
brother sister	XGCXH=
brought forward	E=]FAX
brought to	OYAH[:
brown	NR<9>_
brown bin	UV>;@S
bruto	43o9@9
brutto	:<^;Da
bs	8a??Ca
bsb	=KYBNa
bsc	CEKJNa
bst	NNObO=
buchen	e=6M:1
buchen wir	RI>]G7
buchung	?=><Ge
bucket	>BE^JU
budget	R<ORER
bueno	?ZZOH7
build	:dMH-P
build society	5[UT3M
builder	9DC>>i
builder's	CYZDG@
building	6_VQF4
building and	?LaUJ:
built	E@IHIc
buiten	<R?;C_
bukit	9SA_DW
bukit serai	@WDXFT
bulb	UHE@]?
bulletin	@TX>GU
bundle	;JCXA[
bunk	bDECFB
bureau	NKMS7S
burial	iU2N;/
burn	E=9UaQ
bursar	aCTDA>
bursar's	LEU]D6
bursar's office	LEU]D6
bursary	:MkR<2
bursary of	6Uf?H=
burst	:A_=EZ
bus	dR&>FP
bus .	LPB=EZ
bus pass	Ac>a>9
buse	548?7p
busines	UI]+TM
busines !	[LJ<MR
busines .	XL@=[F
busines day	ADbDMC
busines on	V<TCHK
busy	DiC?B5
but	tO="0R
but i	a?D=FQ
but not	WIG>K]
but only	9_JAAR
but the	lK44BA
but you	]Q>-@Z
but your	I_@ZF8
butcher's	H@^>U@
butter	I0?9a[
button	aF@<=V
buy	7UF1u+
buy a	DfHFF;
buy now	T=CAa>
buy the	U[JBQ<
buy two	D<DBe>
buyer	(9EZaX
buying	;h>>V7
bx	G==VMa
by	h7a.RP
by !	CcF@C?
by %	?:[]V8
by .	i/b17G
by :	^DKU<C
by ;	LPHZM@
by a	8FULS]
by am	8?;Q^V
by and	P;SJRU
by apr	I=@=Hf
by april	ZWF"MQ
by august	K/eQ>M
by bank	KGXRW4
by candlelight	;GC?Ce
by card	;+"p+U
by cash	cKJDKA
by cheque	6Y^>BP
by close	aFP?>5
by credit	CFEKMd
by dec	i*f."<
by december	;5j/TW
by direct	0B6w>D
by either	GENNIa
by election	@FKKK^
by email	>LbHLO
by employee	J@E_ND
by feb	a?M8W8
by february	c"P"ae
by fri	a<?;:Y
by friday	YAG+Ka
by giro	[7DWHU
by half	^?EDCR
by if	NDD@Ka
by instalment	gHBBL?
by itself	J=7a>Y
by jan	m=K<N9
by january	b"R2bO
by jul	bKNHO>
by july	AGa<>U
by june	OMa,8S
by law	7S=CDg
by mail	UbFEI7
by mar	PSD6DZ
by march	a?F"X_
by may	ZaC&EA
by midnight	]BAA]:
by mistake	bI;UL=
by monday	[a>F@3
by noon	9P;<aV
by nov	C8Z9ZS
by november	Jg<03R
by october	Y>U:@N
by on	7f<[@6
by or	qH31@A
by our	[A?UAJ
by paying	i=ICH;
by phone	mGF2;G
by pm	VF7V;Q
by post	UO>A?W
by sat	fECE?B
by saturday	ZA?KFW
by september	CVaE@H
by st	<@C]F_
by sunday	aCDECC
by telephone	GEaII@
by th	b7W.RD
by that	Ka87ES
by the	a=@D;a
by then	ih&#=5
by this	bSM?O<
by thursday	aRA=GM
by to	lDC6@;
by transfer	PEF7XY
by upi	JACdF;
by us	@WQXCJ
by visa	5_GaG9
by wednesday	aKBFAG
by which	U@XEKD
by you	dY*D7J
by your	2FWn??
by £	SN]HI7
by ⏎	j;MKA5
c	DNEO8b
c $	bEK;JU
c .	Fa<>?X
c :	=6QaHQ
c a	D<LAXa
c c	MMO@Pb
c d	I@XKO[
c o	a@CAJV
c xx	F<[XC>
c ⏎	>WLM7[
c'est	YY;8AN
ca	EOaV:F
ca $	:>eS@A
ca ⏎	UbCCHF
cabin	Z=<8XU
cabinet	i9>7GB
cable	<X@^CO
cable ⏎	6]CbGA
cactu	a:X5C;
cade	K<MOMb
cadeau	4c.QO6
caduca	0k83Z0
caduca el	0k83Z0
café	ERDBa;
caisse	S5X0RQ
caisse d'allocation	R=U;DU
cake	JIQL>Y
cake .	^>=VP7
cake ⏎	IOYE6U
calculat	;HW>L]
calculation	9?Y<[T
calculation for	>La@MS
calder	0QGJYa
caldera	:VB_GE
calendar	WGD21a
calendar year	c@@@JD
call	CY/+ac
call .	=JbP@K
call :	cK9MMJ
call for	SK>G?Z
call in	aD?AUA
call me	8e?@]7
call off	4hM6::
call on	aE0<Bc
call or	ZWKLI?
call our	EEEHb=
call out	o?=;:3
call the	I+6c>Z
call to	FGLa=T
call us	B[3(2g
call your	?bZEG?
calle	FJ*LQ]
calle olmo	CF6J=f
calloway	Sd9?BC
calloway county	Ha>EFQ
callum	OW*T4Z
callum ⏎	XY8A@R
came	VJkX""
came back	[9a<;7
came from	KBd8G@
came in	M.+p;<
came out	_PY?A;
came to	iFN1;H
came up	6VdC@@
camera	R485Z]
camille	;WFCI_
camp	b90KPJ
camp ⏎	_=BOPB
campu	[PF<IU
can	Ja<6Ka
can apply	YcGDI9
can ask	UX?aF5
can be	7dP;ZB
can change	:7ASHc
can claim	BAGJGd
can come	N<ZFFS
can do	JY><ZJ
can get	6N;XB_
can give	W@A@QY
can go	AR_2XK
can have	H?SAR[
can hold	c8=B[9
can i	cCICCE
can keep	WE:f@0
can leave	IaF[E9
can only	MT>>LU
can pay	a8928^
can renew	=GE;Nc
can see	<[@RET
can send	<a<78_
can spend	<LFCDc
can spread	fFD?KA
can still	P[F1XK
can stop	PI=]V0
can switch	EaIWE<
can take	CAR59f
can u	fCBAF?
can vote	SBB[=J
can you	SJ=-Oa
can't	O~2"<C
can't be	MvB#-6
can't carry	RaEFD9
can't come	N?DBEb
can't do	>_CBDV
can't extend	DbKJHF
can't keep	V^HGJ@
can't let	?XMLMW
can't make	J4ZC>a
can't refund	EaLLJF
can't renew	=jJGJ;
can't sell	FaMKEB
can't take	5AEJZa
canada	MF^9AS
canadian	F@KHDa
canal	8_4VRD
canal road	BdARD7
cancel	[H0ZAK
cancel .	N1?XGd
cancel any	[M>T<=
cancel in	=hH;>A
cancel your	a:<VEL
cancell	01W~%3
cancell .	F59nC9
cancell and	a9:]H7
cancell on	H<^WJG
cancell with	>NN[GD
cancell your	P5;eCF
cancell ⏎	.<[jEK
cancellation	@1Kl5E
cancellation ⏎	CBEeK:
candidate	UN?A<V
candidate ⏎	N?BIEa
candlelight	;GC?Ce
cannot	GfA)SH
cannot be	8aC?NS
cantine	e94Q95
caoimhe	?T^@G@
cap	KQN9@[
cape	PDQQX;
capital	W9LN?O
capital credit	MI7TI[
capt	PPDYA@
capt .	PPDYA@
captain	RS=a=C
captain's	aBCT=A
car	QK7TRO
car .	@E[ZJ=
car insurance	]:C7Na
car loan	^D?SG<
car or	@dKGF<
car park	XG>VRD
carbon	^LL>NV
card !	R;@VAa
card $	4Y729j
card :	aX?@C5
card and	MFU1J]
card as	H0?OGh
card at	GaC[A;
card by	@'l#^K
card card	I;MHNh
card detail	8Y65g;
card ending	O[>](;
card expir	CVI@EU
card for	RY7[:7
card from	W?EALO
card has	=_>WF7
card holder	YSAGW=
card in	8X@TAQ
card is	L@XQ4T
card need	AIGC^?
card no	YZQA>9
card number	]X>3a1
card on	NTUS%C
card or	VS=OT7
card payment	9I@iIF
card runs	DeLEH@
card says	@KFGK^
card statement	ZL?TJ6
card that	@^J>GX
card to	aHF=JL
card was	UYa=<7
card when	;UH_HQ
card will	Y?+[9a
card won't	FgICM9
card you	#KsD:?
card £	SF5a51
card ⏎	Im"D;H
cardholder	>b@XG:
care	HM?cHI
care .	?VIbE8
care home	@NP=Ia
care of	h=+OB/
care plan	>WB_<H
care ⏎	GV?WHP
carer	VR^2;@
carer ⏎	b@JHJG
caretaker	^?;=HS
cargará	U8;XB?
cargará en	U8;XB?
cargo	V><WFH
carlo	aNE=LI
carmen	P^8::P
carnet	7c=:=M
carol	/>R.9q
carol by	;GC?Ce
carpark	=NHYDU
carpet	@8OMgC
carri	@W"R+a
carri forward	5E@ZHa
carri on	JK1N1a
carri over	8M<DEe
carriage	?[ZJJ@
carrowbeg	?J::Ua
carry	Ga(MNP
carry on	Qd92BF
carry them	@aJJJC
cars	LDC=Na
carte	)s7GL/
carte de	<R9ZTA
cas	K@FYHX
casa	NX;V<=
cascade	T><WJZ
case	.NEI][
case .	C:A;Vc
case is	KJ@O_=
case no	>AKGMg
case of	@UZEVC
case the	A>IBFe
case you	FcGFA=
case ⏎	?TLVSK
cash	G7FpPA
cash .	TLJYM<
cash in	FT:c<6
cash on	9EA]?]
cash or	f72<ZA
cash receiv	EHG_@U
cash rm	HKLlK4
cash sale	:GAi@@
cash to	_?U7P?
cash withdrawal	9ZDAF_
cash ⏎	AFJbKM
cashier	CKLpL=
cashier :	BJJeKE
cashier ⏎	ILNbNB
castellano	=]W8@J
castellano ⏎	>L]>GV
castle	6Z415i
casualty	>mJHM5
casualty company	BfLJO;
cat	aM3?3W
cat .	bDDAKC
cat ⏎	W^KBJ=
catalogue	XEAUT?
cataract	W>FEJY
category	Gi?>@>
category ⏎	LbMMMA
caterer	[>G?BV
cats	;aGTE>
caus	:SXVLE
cavendish	@MAbH?
cb	[;A_B?
cb ⏎	Y;A]BC
cc	LF@YFU
cd	[XELA?
ce	9GW>ZV
ce délai	YK;6TQ
ce jour	CdEAD<
ceas	4mP7B3
cease	7o<BA2
cease to	7o<BA2
cedar	bLN.>G
cee	IGLgMD
cell	@TFYIN
cellar	QO=<ZM
cello	UIQ;9W
cemetery	cMDCE>
censu	bBEDLC
censu date	bBEDLC
cent	>TRX:K
cent je	;YCCJV
center	XGUNL@
center ⏎	TLYMN=
central	NM7B>a
centrale	;]A7GY
centre	F^C?IV
centre .	?[IHJT
centre ⏎	MdNQH7
centro	MXA<DS
century	@[ICWG
ceramic	aE=BGR
ceremony	>>[IM_
cert	Y_>?A>
certifi	XJ8;<a
certifi copy	J<MMMd
certificado	>K^:ET
certificado de	?T_=EH
certificat	-h62FW
certificate	"s77<a
certificate .	H5EUIf
certificate holder	GYKXL?
certificate is	:_W7<G
certificate no	8gB7GI
certificate number	L9EZD_
certificate of	&Y')@n
certificate valid	GaHJEC
certificate will	DMK^L<
certificate ⏎	3b<M=S
certify	87O:Bp
certify that	98P:Bo
ces	T?GaG:
cess	SGFaM=
cessera	CdE>G=
cette	]Y6U;&
cette date	?aESE6
cette somme	e7<OA9
cf	B?LTM^
chair	c41,2b
chairman	cG<P<>
chamber	YR>KU<
chambre	G8ZRAS
chance	YS>DY2
chang	F-NPCd
chang .	QPQ'^F
chang :	GaHGLJ
chang on	b@DEJL
chang our	:H<<=g
chang to	AF889n
chang your	SGXWH:
chang ⏎	4PDTA[
change	4?>g2a
change .	T9NT;T
change :	JMNcNA
change due	<@CCBa
change from	>EE@Ad
change given	>^CDU:
change it	?AE^JR
change or	W=CJJZ
change rm	KLMbK>
change the	GY;S?T
change to	]@EIKT
change you	MGT@KW
change your	LX8J?R
change ⏎	PNBcFC
channel	^79a<=
chapel	EB?WC_
chara	RfK<B0
chara ⏎	V_Q>D3
charg	WAEc+G
charg $	VGLL@L
charg .	WE=a@F
charg :	R9:]GG
charg a	TTAQA>
charg and	[>JALZ
charg for	BV>ZEQ
charg on	YQ4UBI
charg rs	SD[;GK
charg to	;<,s9>
charg you	B<i;E5
charg £	D>^-D]
charg ⏎	I2>[F[
charge	cC"c@F
charge $	WJ8[=F
charge .	LBJCRa
charge :	a:8VH7
charge has	J@B^CQ
charge if	VTG<<X
charge is	a75UDM
charge notice	e;G=GO
charge of	eL79a7
charge the	;TEcB;
charge up	7IF[FV
charge you	>^FYJ3
charge your	@I8l@7
charge £	[7NQR/
charge €	V95cD:
charge ⏎	O5UJ;T
chargeable	LYFYG:
chargeable income	NKIaN>
charity	2HDM:h
chart	?=JDJe
chassi	FeKBM=
chassi no	GdLBN=
chat	aU?4ZA
che	aSB9FJ
check	T;hC,T
check $	G@[QLL
check .	PV=[P<
check :	a<JULR
check account	@B^ENQ
check at	aC9JOH
check by	nE;5B:
check date	[Ea>J@
check for	H=eL@6
check in	X31W<W
check no	L;]BFS
check on	aIOR=2
check or	kJIEF3
check our	gK;MKE
check out	Q0KZ;U
check payable	cLEBNE
check this	AENLLc
check to	jQ6;?3
check up	E366]e
check will	3>p8I7
check your	9ZY5@K
check ⏎	?33Q@l
cheer	E@V^QC
cheese	6<@LgI
chef	BYaJH@
chemical	b[CED8
chemist	AOD>XT
chemistry	O7URDV
chennai	?ZI[GF
chennai ⏎	@RJaGL
chequ	^BNP6?
chequ to	aGY<A7
cheque	]6uB1"
cheque .	ZM9:?W
cheque by	a@S;B?
cheque for	78pF=3
cher	aN2T5;
cher monsieur	Y]D9C<
cher parent	X58a=D
chera	JMNaN?
chest	aIGEMG
chez	;J>3aV
chf	[MP:?F
chf ⏎	a4Q;BI
chi	B]F?HQ
chiara	VN@>ET
chicken	;LDR@_
chief	X;HEKa
child	a-S5-Z
child .	aDGHKI
child :	C:GEGe
child benefit	R>Z2FT
child's	IHaS>K
childcare	D^B^B?
childcare account	Gc=JGH
children	@P<4>h
children's	UOU<TE
chimney	GT<9b>
chiropody	RBCaE?
chocolate	6=CFGg
choir	aF=E@N
choos	R^<QD@
choose	'uG,KG
choose a	8cA<RO
chop	G=KTR]
chose	V4VP;S
chose to	]CR@GG
chosen	8,;UAq
christma	X,ZCTF
christma .	[QRH>C
christma do	KDb>@=
chs	dBBBK>
chua	ZC=^I3
chur	;T??Ga
church	k?8;9F
chèque	Z.?P[,
chèque .	kD<5C>
chèque ou	dHC8IF
chère	9fCS?7
chère madame	>[H[D?
ci	;>:Z<]
ciao	HM<d:.
cif	<KK<Nf
cinco	9cY47<
cinema	?WGFX@
cineplay	@T?KFY
circle	W<AA=]
circular	UE>?E[
circulation	:XAQGQ
cita	FQ=PAZ
citation	aSKGJ>
citizen	GACEFf
citizen ⏎	C=EGHh
citizenship	AEC@Jf
city hospital	YGJ=JU
city ⏎	GZ@>WI
civic	KHB=Ga
civil	=MPHIa
ck	?GHgD<
ck ⏎	?GHgD=
claim	"@~1V>
claim .	Ia_25D
claim :	;=aCG^
claim and	BTBaL?
claim bonu	Y7B=Gc
claim for	8>l1>P
claim from	?EDbMJ
claim it	@FQ?^I
claim no	SAU=KS
claim number	;KRX[K
claim on	?@KaHH
claim receiv	CCa8DW
claim was	E@c?HN
claim ⏎	PChN<(
claimant	I6g@:I
claimant :	ED^@JR
claimant £	eL@HL<
clarion	GAEGaB
clas	IlK/=L
clas .	?Q_DGE
clas :	0bLP@O
clas c	GaKJL@
clas is	XMHJa8
clas ⏎	M7GZEX
class	MaMOF@
class begin	N?RXR9
clause	PbP?G2
clean	L4]KGY
clean .	;<^IEV
clean air	T>?ZD@
clean and	UaI>?=
clean £	HCb@HD
clean ⏎	JCTYF?
cleaner	TA?[B@
clear	kI0ZA7
clear .	[S<S@=
clear by	m=Q0=9
clear fund	p6;AC8
clear on	BFGdJ>
clear the	JS-O5a
clear this	iLH<J>
clear £	O@>?b:
clearance	:aKZS:
clearview	a=AKTF
clerk	L:a>RU
click	I<=9eR
client	^<46U_
client :	aV9??H
client account	iF8KIB
client ⏎	eRI8LH
climb	Ie6X89
clinic	HE)O3j
clinic .	CCLELa
clinic ⏎	VT4N>K
clinique	PU@WG=
clio	@UD<IX
clio ⏎	@UD<IX
clock	a=T7M7
clos	2>8XXg
clos .	=L,v48
clos :	B=GJJd
clos and	XOXAJ?
clos balance	G;/A>m
clos date	ZFH?LV
clos down	7QJ?f>
clos feb	=Y;LZ<
clos february	eCA=>I
clos for	9M0MX[
clos from	?CGC?e
clos on	:aa?JL
clos the	XPD?BS
clos ⏎	JB4^PM
close	a_M"?@
close of	aPM;=9
close on	AfT9P9
close the	R>AB@]
close your	?^AABU
close ⏎	TOL?MP
closure	8=:XaW
cloth	R8/SST
cloth .	R<=Z8W
cloud	J>B<_Q
club	eK/X=5
club account	^]<B<:
club de	FH9c<;
club ⏎	tK*E74
club's	LXA]G9
clubhouse	YES?CI
clutch	_LG@EE
clémence	aFGT@=
clínica	a5;J=T
clínica dental	c=<JA:
cm	R456Rg
cm ⏎	O;<4?i
cn	?JAaHT
cn ⏎	CQE^J@
co .	PUT^T-
co op	G8aOGH
co operative	FHUa@D
co ⏎	ZR@/E]
coach	W8GTEU
coach leav	@EC[Ga
coal	P@AAGa
coast	N?VNPO
coast ⏎	aDJ?S=
coat	RSOAZ<
cobra	UH=>IY
coche	VR@;[>
cod	D?aHZE
code	GF?:qH
code .	LCJDNa
code amount	ZJG]N<
code at	GEFHDa
code chang	g>ICB<
code for	J@A=Me
code on	Z=GFTS
code stop	aSLAK<
code ⏎	PDLDSa
codice	Aa[@H>
codice fiscale	Aa[@H>
coffee	>@OSVY
cognome	?PZ?KP
cognome e	@=[AMW
coimbatore	KBD>]S
coin	U??WZ8
col	aWCGE7
cold	T5;HaS
cole	:H^QV:
coli	J<?:_T
colin	N?MS<Y
colleague	D@D[LZ
collect	N)Cl9F
collect :	:DY^MM
collect by	NH@^I?
collect from	NRUX=8
collect it	:<ZXBY
collect on	WL5[CG
collect the	?J9cTK
collect this	+F>dH[
collect your	8US9F_
collect £	RI3a<(
collection	dSJL(@
collection .	LaIFKB
collection agency	fJDIN?
collection at	=LF]DR
collection ⏎	SV=8@X
collector	mCJ<A5
collector ⏎	eIEEJ?
college	QK_?FE
college of	aYEHH?
college ⏎	MFaF5S
colorado	:VJ;Kb
colour	>WDNXJ
colour .	F^GSG?
com	QS@OAU
come	PBCi6O
come .	ASaF<O
come again	IMNlN8
come and	7X*XKS
come back	A[SYQ2
come by	a6Q2:]
come down	VCB<?a
come first	:;D_XO
come home	K>UV;P
come in	ZHZC.I
come into	;_BDKN
come off	eJ3X2)
come on	C;RX0^
come out	M><k;4
come through	;=XZGO
come to	]U8>LK
come up	]>C@CW
come with	MOR8SV
comfort	LHH@YR
coming	X8B8Pd
coming back	=Za<EM
coming on	U>;B@]
coming to	A>DZB_
coming up	bFB@CJ
comme	K@;a8N
comme vous	=R?W@T
commenc	1fCVU:
commenc on	?ZPFLM
commence	Y@FAIW
commence on	?ELDLa
commencement	?lBPG/
comment	=/B?;q
commercial	<aFCJQ
commission	1Dl3DV
commission %	;IdE@D
commission consular	AZTQK<
commission expir	ASHD=a
commission ⏎	>KBDGb
commitment :	LYVCG@
committee	T2H>,j
committee .	TAG=IY
committee ⏎	[2X87S
common	@a=TCI
community	NKXD-S
community college	a<S8BM
commuter	AIAa[9
como	UZ84=U
compact	BfEHD9
company has	GaMLJ?
company reg	JMNcNA
company that	>8@>]_
company will	=AeGKB
company ⏎	IN5K>_
compensation	CCa9BV
competition	??YEF_
complet	/b/XOH
complet by	=aDLHL
complet ⏎	@VA^DF
complete	:@DWLe
complete .	87@^I[
complete ⏎	5H@lC@
completion	GQY39V
compliance	RH^FB>
composition	a:GBFU
comprehensive	]VH@G8
compris	K[G>JO
compte	>0I_)c
compte de	Q>D[JG
compte se	=C>dF@
compulsory	=[ILKX
computer	GP9_SB
computer generat	@XI^I=
comunidad	TI0Y8L
comunidad de	TI0Y8L
con	]Z"KGD
con el	IX;U>G
con la	V8H@I^
concern	;D^MKU
concern ⏎	@LZDKR
concert	S2GI,h
concert is	BGKFEa
concession	VQ@UC?
conclud	9mABC4
conclud on	<gCIG=
condition	NQ>?Ec
condition :	GbLILA
condition report	E<FKMb
condominium	a@<WEH
condominium corp	SC?ZGM
cone	U?EAYM
conference	E@NUFX
conferr	@?JKJd
confidential	C]H;[J
confidential .	>FGIaM
confidential ⏎	PaM=HD
confirm	#8QuHN
confirm .	7BXX@T
confirm by	=UCDBa
confirm that	(5Nm;Q
confirm your	.RUU[H
confirm ⏎	9Kab:0
confirmamo	9;<]GZ
confirmamo que	9;<]GZ
confirmation	";;^5p
confirmation of	;M@YIV
confirmation ⏎	9.H[@d
congratulation	2'eOE_
congratulation !	.=^QRV
connect	X?FDUT
connection	_P9Q:D
connor	@@FBEc
conservancy	TH@YI:
conservancy charg	TH@YI:
conservatory	[=>=^<
consideration	9AFCBk
consideration ⏎	BCKHBb
consommation	dB=JF=
constabulary	MSB;GV
constaté	W?CY?>
constaté le	W?CY?>
consular	UPEI5T
consular section	[03M7[
consult	NYZCK;
consultation	I?YKER
consultation ⏎	<GXPHT
consumer	hMM2F@
consumer name	bHHKO?
consumer no	aC@9IQ
consumption	V7COJV
contact	@NJJYV
contact lens	CeKIC>
content	PaSG>C
content cover	?LaUJ:
conti	^:AQH>
conti ⏎	^:AQH>
continu	GY<XBH
continu on	M_O]P;
continue	/h<IW<
contract	Gc8M.T
contract .	Ua@>S?
contract is	?cBFDI
contract runs	?9L^G_
contract with	;Z:8Ba
contract ⏎	V[T:CC
contractor	dFO:BD
contrat	IVQU0C
contrat arrive	ERG?KX
contrat de	MaD8F=
contrat habitation	FOG@LZ
contrat santé	SR:TCM
contrato	/b;.>Z
contrato de	:_?9EP
contravention	_@EBBN
contravention ⏎	aGIFFE
contribute	c8=;CT
contribution	b;HUAE
contribution $	V=BT?N
contribution of	[@ECaB
control	.]>ZSH
control room	:LCeE=
convenience	cJLHO>
convert	8a>UCP
conviction	N8H_JU
cook	NEE;Ba
cooker	UYFRG=
coolabah	_@<8FX
coolabah bank	]IA?IT
cooperative	XJ;SMI
cooperative ⏎	XJ;SMI
copay	GF>>Ca
copi	X2X0KU
copi £	SLY@E=
copper	HY3W6K
copperline	<GHUKa
copy	*4CRGx
copy .	8FCVDa
copy for	@VFFKW
copy is	>>@YD_
copy of	8>X@Bf
copy to	B@I@Je
cordelia	HCDaJB
cordles	DEDYY<
cork	RM9V_4
corkscrew	<TEEXU
corn exchange	W7;7ZW
corner	GUQV<D
corner pharmacy	OO@X@J
corolla ⏎	JFLGKa
corp	TB?VFQ
corp .	QA>YES
corporate	aL?TD=
corporation ⏎	aNGKHC
correct	<N@BPc
correction	BAB<Ub
correspondence	cFIHMA
corsa	<^>TBK
cost	c_;3@I
cost $	]M7U:F
cost %	BdLKL=
cost .	AX8YMO
cost :	Da@1BY
cost noth	:SFBBa
cost of	O4b1PH
cost you	N_<OS3
cost £	pB+EF>
cost €	:fMDHF
costa	UM8IST
costume	l7:61M
cot	<>[<A]
cotisation	g%HW2+
cottag	]BUDV9
cottage	aUJJN,
cough	cK<;:Q
cough up	k<>>A<
could	l?"&iA
could be	aU>DQ8
could get	UQB@;Y
could have	I:HCdD
could not	.M7MgP
could you	yG))5?
couldn't	lK;1@6
couleur	M=NMNc
council	NZ0Q-a
council of	U]G?HD
council tax	Y4<X=Q
council ⏎	RXBM6N
council's	Y]@EC9
count	aD&3Gc
count .	VKA?Aa
count the	f?BDI?
count ⏎	F?L^K]
counter	b7Hb3>
counter by	e>GBEE
counterbalance	B]JFZ:
countersign	BCJDJc
country	JV81RU
country plann	CDKMIa
county	FKBV7a
county .	@aGJME
county council	RON;FV
county court	T@4QWO
county emergency	?OYEHW
county government	DPG]J?
county of	H:@WI_
county road	W@EEFY
county treasurer	PGWTF9
county ⏎	SJT9?W
couple	AHKGaA
coupon	6(//}(
coupon per	H?JH_H
coupon ⏎	NA@C]E
coupée	=CA=Df
coupée le	CDB?Hc
cour	R<[7Z7
courier	.=5abE
courrier	T?aUB4
cours	GN<B]P
course	MK1SB[
course .	XN>;BW
course fee	GG:TCa
course of	@AIHFb
course on	OTN[I4
court	[9JZ6L
court .	^HR=BJ
court :	[;E@Ja
court at	]4@.4c
court on	?:G<Gi
court ⏎	JSCV?O
courtesy	<T<TUP
courthouse	GDDFIc
cove	W>DKBW
cover	Nb9a2;
cover .	VV5X;G
cover :	2aH[@C
cover by	JB:aHN
cover ceas	>]Y<J@
cover ends	RUX/>O
cover for	aY<Q;&
cover from	CFIEEb
cover is	^O=YD/
cover it	XF9aC;
cover on	=aWPH?
cover start	AZMWK?
cover stop	T^L=H=
cover the	JFD;Jc
cover this	8L?gH@
cover to	CcJFJ?
cover will	=WEZL>
cover you	VT@ADQ
cover ⏎	RXVEM6
coverag	HfOMO;
coverage	FnGH=0
coverage and	K_KLO>
coverage is	@eKHF8
coverage ⏎	I]D@KM
covey	QGA]G>
covey ct	QGA]G>
covid	@9IDEj
cowl	MWCUF>
coût	WAA<:a
cp	aD;?KZ
cpf	CKa?LF
cr	B?Y^EA
cr ⏎	IGWYG?
crack	^5UPEK
crane	X=DFXR
cream	a<9W7L
credit	"NtW9C
credit $	K=O4J]
credit .	.N@JTb
credit :	6_XADL
credit balance	3DUfKC
credit by	N;b>@9
credit card	f3GIZ>
credit is	LW<XCF
credit limit	bM?SN:
credit note	.d/c63
credit notice	;IdBLC
credit of	'cST9L
credit on	37iELO
credit so	CJg:L:
credit to	;&pQ2B
credit union	[:5HQ]
credit ⏎	3XJ_6K
cres	N<=[EN
crew	Q[5R<K
criminal	L=NMNf
criminal record	N9NMOg
cros	NT.K9a
cross	HK1eS:
cross with	PB?a<<
crown	O@-NVU
crown court	B>EIDd
cruis	OF@<bH
cruise	[=<7cA
crèche	Q99^:L
crèche les	M::a;M
crédit	@VE>TR
cs	EIH]a@
cst	LZNWO@
ct	E[8R>S
cu	a^EAC:
cuenta	R#Ya6#
cuenta el	J:B_GF
cuisine	E>HEa@
cum	=[EWHI
cuota	B//h6T
cup	bAEMH@
curlew	XDI<LY
current	PbS=0L
current .	OTK[G>
current account	(Bd.=b
current charg	^I;QMD
current licence	S[KFG>
current plan	_;D:H]
current read	eHMIO<
current year	b<VBJA
currently	:WWDCU
curry	>RDaCK
custom	N?:ISa
custom ⏎	MCC3Cc
customer	EO=;a[
customer :	4JTS@a
customer care	;@^@^@
customer id	J]J<LM
customer no	aDL?NH
customer number	QII>Oa
customer only	CEFDaA
customer reference	49]<La
customer relation	JIS>MZ
customer without	eF@:IH
customer your	>^6L_3
customer ⏎	<Z'ULW
cut it	=4B>Dk
cut off	[Ga'5M
cx	YUQGH?
cy	N=MPL^
cy ⏎	N=MPL^
cycle	AJTe:4
cycle :	?:CeJB
cylinder	U<NI@W
cylinder ⏎	ZA?OBP
czech	T]LHM@
d	8a5U<a
d .	BZ6ZSB
d c	L@MLOa
d d	EaGCLH
d o	B6HCLk
d ⏎	GK<WC]
d'activité	7?_ACW
d'allocation	R=U;DU
d'armor	UWB9AT
d'armor ⏎	UWB9AT
d'habitation	fEA<FA
d'habitation sur	bGF?HC
d'ici	aT=)9M
d'un	NW@UV5
d'une	D7><bQ
d'échéance	gPB3F;
d'échéance ⏎	dBI9KH
da	cV8CO9
da .	Y@>AH[
da pagare	a5=PCI
da sie	VYIDD=
daarna	NeLG6'
dacosta	A8IIKh
dad	BWJ[5O
dadurch	U<T:JW
dafür	c?P;F9
dag	>a==@U
dagteken	W9NT@<
dagteken :	V@=WGD
dahin	]L;WE6
daily	iTG@:=
daily charge	fIC?J>
dak	@BT>_>
dal	@].]<D
dale	X8]3XG
dale motor	YFX?MA
damage	=[^?BJ
damit	3MG^SL
damit ist	>C@bHC
damp	BcFEGG
dan	Rg0+%W
dana	=SC[GL
danach	__/M78
danach verlängert	BaIDG?
danforth	LWFH?X
daniel t	N6QTCW
daniel ⏎	NTE@ZA
dank	;63i:R
dankend	<??d@A
dann	Na(UR:
dans	W?C>YM
dans la	YHD@Y>
dark	8_DJAV
dart	_DW:G>
dart dale	YFX?MA
das	KM^<"W
das geld	[7VRF0
das guthaben	2Cl:E?
das mietverhältni	=e<JB9
das nutzungsrecht	BV@]L9
das verwarnungsgeld	EA=cH>
dass	UNF]2:
dass sie	SE;ZEM
dat	SO,Z4M
dat je	;N>aC9
data	3WZ7MV
dataran	MNNaLE
date	SV@O7a
date .	3a3a7L
date :	>KJW?a
date account	cNJHMB
date amount	a8YFD:
date and	_HHD>S
date august	OGE?E^
date by	bADBML
date dec	GC=aD8
date december	^_S8?/
date description	NC=:Md
date feb	I@;eGC
date for	tD0*:L
date in	D<KWJ[
date is	A;7=Eo
date issu	9Z?=DX
date jan	O7TXBH
date january	DV^S>C
date july	YLF?IT
date jun	hTJ>N8
date june	HAHBMb
date limite	m:94@7
date mar	RaMJM?
date march	VPI>KQ
date nov	XK;TL@
date of	CT@K?c
date on	AG<IDc
date rs	eGC@M@
date the	ZGWCH>
date to	bDGBH?
date transaction	GIC<Mc
date without	g>B=FD
date you	TaJGM;
date ⏎	WDTV9I
dated	?@Ek3V
dated december	2RJZFZ
dated january	:@6mBI
dated november	U?EZJB
daten	6AP>aO
datum	NOL@;W
datum :	J4VPCV
dauer	8>;<Cf
dauerauftrag	a=??KP
daughter	PCIN@W
daughter funeral	eH@FJB
dawn	O7DBFi
day	Oa<0RT
day .	FSW<>Y
day :	BB[3aQ
day after	V_?=:I
day and	S^8/QQ
day april	@aHH@T
day before	SF9_8B
day blowout	BDCEbB
day december	cAA>OC
day feb	R?H<aP
day february	MNGH[?
day for	cK.DNH
day in	;<:]@]
day is	WW18JR
day march	Y8BW?T
day new	=FD>Ce
day of	'[QGL_
day or	>[SFIO
day spa	@[KIW:
day to	aW@?V5
day trial	@XEFYB
day with	:R=QHX
day you	AaO<>P
day your	U^KHL=
day ⏎	Z?63Pa
days	g]D8?F
days .	@T"aYR
days after	[=?CFW
days ahead	dW@:G9
days and	I_a8:?
days at	OKJ@Ka
days before	@R>g>4
days by	BNaBKF
days for	CCGIFb
days from	aL9;TN
days holiday	UW@IMR
days i	T>BQV@
days in	T_HGJ;
days later	PWWCD?
days left	7s>7;2
days of	VMU1MM
days prior	Z>HHNX
days so	j:=>BM
days that	YbN<B2
days to	@BT@]V
days which	aHK?MC
days written	>XNLNV
days x	KHD^I=
days £	_GT=F<
days ⏎	JaS.QH
dazu	C<DBVa
db	>QER[>
dd	S_R>@G
dd k	YFX?MA
dd ⏎	IaSOM;
de $	eAE@C=
de .	FkHQI"
de :	B6XJ>a
de a	@WaDKA
de alquiler	QZCSK<
de bic	>FH>Lg
de compte	=><:@f
de contravention	aFGDDD
de diciembre	N&[R-L
de décembre	_>USB1
de electricidad	9GB_LS
de emisión	QDJ=Ma
de enero	S9X@RO
de euro	Fd:O:7
de febrero	QKI=_F
de fin	RRX?E=
de fond	cHD=HD
de garantie	C]_0>8
de h	79=9Qi
de janvier	Y?ERGD
de junio	[Z;9FF
de kies	R==^B;
de l'année	TB:;ZR
de la	[MGJ"O
de linde	aM87BX
de loyer	=CCeH?
de m	F>AcD=
de ma	[;HBKX
de marzo	ZSEC1M
de mayo	UV=7GT
de maître	e@GCGA
de naissance	DjHFI<
de notre	[@AVGA
de nous	[aB2F9
de noviembre	a744<a
de pago	M=;YBW
de paiement	[EZCI9
de propietario	N65]=R
de que	WZ9K?<
de résiliation	D6DhB;
de saint	RE8I;Z
de santé	;M>=YW
de su	QSZ:F=
de séjour	DfE@A7
de temasek	KEB]F?
de votre	OSSSK4
de vous	VUC;DU
de wit	HTR/>Y
de y	V19SYM
de zzz	@ECaJS
de €	Z"RYa"
de ⏎	R6_?CR
dead	Q_:J;E
deadline	K.-[_>
deadline .	=BCYF[
deal	,MD"vC
deal by	BdJHB@
deal on	CKG?[R
dealer	4M?:Mc
dear	HZT>VE
dear anke	_VC<ID
dear anneli	aTCBG<
dear brother	aAFTI:
dear callum	VA8]BQ
dear customer	H^"IWM
dear declan	]S?;BK
dear dr	4Wf<EH
dear famili	H9>FCe
dear friend	Z@9T_?
dear hannah	?UH<Mb
dear homeowner	CUDHa9
dear investor	K@TA]C
dear margaret	aILLD4
dear mdm	PRR;;X
dear member	UNCa8C
dear miss	-H^LGa
dear mr	WhKB5A
dear mrs	EbfQ1/
dear ms	=WNQ+]
dear neighbour	W/58hK
dear noreen	aOC=@J
dear oluwaseun	aD?DPR
dear owner	VP;aD?
dear parent	^<YY5:
dear policyholder	V@USNE
dear reader	1W9[OJ
dear resident	M6QCXV
dear sir	T;=C_C
dear subscriber	]N:V::
dear tanvi	ODCaF?
death	IPQ@@Z
death benefit	@>XII^
deb	S;FaJ:
debe	bM33W7
debit	1+"~,>
debit .	_66QPD
debit :	@C=eIF
debit card	BW=.=a
debit credit	@JB_NN
debit date	D?BdL<
debit for	;D:_KX
debit from	G>9kE3
debit of	a<?OAA
debit on	==6r?7
debit order	,=8sA4
debit so	US<XG2
debit the	<T=fK:
debit your	^F?GIP
debit ⏎	/URf8?
debt	z@.G5*
debt and	aMFLNA
debt recovery	aFECHF
debt to	_WIAI<
debtor	L>AbH?
dec	N%RXIV
dec $	]<GW:)
dec .	N-VV,[
dec :	:9:^:a
dec ?	mB<9::
dec and	G74fa3
dec dec	O=]<@P
dec is	^B:X@1
dec jan	RBT?EU
dec or	[A8==Y
dec to	VA8Y:P
dec £	PG=_I=
deccan	KX;BDZ
deccan bank	OT>GFW
deceas	D@aDFK
december	X7_<LN
december !	O<K=Q[
december $	>?Q_>V
december .	V#iDFH
december :	E3RM=a
december ;	c8O5@C
december ?	jBH:<<
december and	e-D/Pa
december at	6BUBO^
december between	>?[GGU
december december	;EX=?a
december for	Y@L;Y7
december has	FF>_MT
december if	FKAFDa
december in	];@J>U
december is	;?N[EX
december op	WYW;?2
december or	@0c68_
december so	n5BK5/
december through	X@BA=a
december to	;Nd;BS
december unles	SWTBH:
december with	Qa5E<@
december £	LK*P8_
decid	/U9WST
decid to	=XG_F=
decision	52aQ:f
decision ⏎	CGJMOa
deck	DZ@REJ
declan	eUA&:O
declan mulhearne	aXCCG>
declan ⏎	VaD>HH
declar	PRV=BK
declaration	EgHGKD
declaration ⏎	ClKMM9
declin	[P?HU9
declin .	TOI@XH
deduct	2<QV=e
deduct from	DP=aOO
deductible	?gX:D@
deductible $	:dX<FG
deduction	I+ia9'
deduction of	<Cg=HE
deduction ⏎	I;aRF:
deed	H89aB]
deed ⏎	AAHGKc
default	oD9.B?
default .	cIH@KE
defaulter	i>=:I;
defendant	Z6GV?Q
defendant :	U==PHZ
deferr	_G?CJL
degree	G?HIIf
dei	P3CTG^
dein	O5Ra?:
deine	3OYW?O
deinen	Y=<PEV
deinen austritt	B@HUJZ
del %	cE>@CB
del .	J0W:@b
del al	A8jI=1
del de	F"a8_S
del valle	[?7RF?
del ⏎	_<V=B9
delacroix	KaS?G>
delaware	LAOOOa
delay	/;dI]:
delay compensation	?MaJHJ
delet	3c:Ba6
delet .	9gD>U>
delete	Z??=Fa
delgado	UVETJ>
delight	RJP>@Z
delight to	SFS>CX
delinquent	u@54:;
delinquent after	nB<=@:
deliver	?9F]^K
deliver :	JEC_@E
deliver on	Q94Y7^
deliver to	>8RWVQ
deliver ⏎	SBP@ZA
deliveri	>EPDa@
delivery	K?>RYR
delivery .	>?=K?b
delivery is	C[e8C5
delivery on	=>FBg9
delivery ⏎	[<;W9S
della	LXX)@J
delorme	aUC<F;
delphine	DWQ;AW
delà	aaC=>:
dem	VQL?"T
dem .	<jOL?1
dem konto	a7X6<3
demand	a8.TLL
demand ⏎	k>@=H:
demande	5U6[UD
demandé	<4?d=W
demandé .	C9B]?[
demeure	cAFAFD
den	[MHU/H
den .	8Va@GG
den antrag	=hCBE7
den betrag	YVBT7.
den eingang	GOD[H?
den zeitraum	XHNRJ@
den ⏎	WI@PJQ
denise	MT7O:[
denn	;aB9EV
dental	a?<T/R
dental and	EVI^L>
dental plan	:XDQFV
denuncia	bCCAGD
dep	8<?XFZ
depart	:HAaaA
department	AZY5KR
department of	Iaa7JE
department ⏎	>Z@TRK
departure	3=C@Fl
dependant	<BPbHA
deposit	^6w8F.
deposit $	[KZ6AE
deposit .	cJAELC
deposit :	[ZD@L=
deposit advice	:YVCGL
deposit are	=DBDaZ
deposit at	VC_BE1
deposit by	JGaBE?
deposit date	:XcHL7
deposit held	?>aBJZ
deposit is	<HS8]W
deposit of	g2H]S#
deposit on	=;XaC;
deposit paid	LSQK6U
deposit receiv	rA;1?7
deposit rs	VNVJH@
deposit the	<FaA[C
deposit to	OEaBE;
deposit £	vBQ&5&
depositor	@SQHJS
depot	;?:EPi
depot .	KDDFCa
dept	[-V;[K
dept .	]7D=YN
dept ⏎	U@IJL[
der	Z-XR'[
der .	^BO:FE
der beitrag	X6<NG_
der betrag	d/A[93
der jahresbeitrag	a?5Y@9
der rechnungsbetrag	;IAbIN
der unterricht	WB@AEV
der vertrag	@g?>J7
dermot ⏎	KDSRY=
dernier	82=G]]
dernier jour	96BP_R
derrama	R34[9R
des	GDQ?Fd
des deux	=>Q[BV
des eaux	T>8NDZ
des glycin	OA@VDU
des impôt	dFB>IB
des rois	K<>6YY
des tanneur	K=BTXN
des tilleul	CXF:F]
desc	VNMaN:
description	JQF>Hf
description amount	B]>@L[
description charg	aJIXO?
description rate	NJH>N^
descuento	B@A<cF
desert willow	<QI[KR
deshalb	M]V5F;
deshkar	GGYW3M
deshkar ⏎	:YW?ES
deshpande	KJZTL<
deshpande ⏎	LKZQL=
designation	DEY=LY
desk	RdIU56
desk .	:U[]>A
desk by	TS98RZ
desk or	V]J>LB
desk ⏎	V:_UG<
despué	dQ77>O
destination	@aJDLG
destroy	A>BPGc
detail	SQJ8]D
detail .	LYRXK9
detail are	aX=SD-
detail by	WYTFC:
detail to	VF;GVS
detail ⏎	GICMKa
determin	=VHJ[K
deutsche	J=X<Ba
deux	J[;Y5?
deux fois	T@<ZCB
dev	7>dU=>
development	R:OCFa
devi	[9D[EC
devic	L]9RT.
device	QXPL9H
devolución	Q5]-5[
devolver	CEb>J@
deze	2-;Maa
deze brief	=:EWG[
dezember	XGc+A=
dezember .	Q<i4<+
dezember bei	MEY<GU
dezember ⏎	7[Y?AB
dh	>FBZGV
dhr	Q?WCFR
dhr .	Q?WCFR
di	Ne?<0H
di €	^8BSI9
dia	SC]:D=
diagnosi	FCMHNa
diagnosi :	FCMHNa
diagram	@JDGJ]
dial	;V[4EM
dial to	AJ^9:R
diary	Q=D^CL
diciembre	N&[R-L
diciembre .	b=78FV
diciembre de	/;]aDH
did	^@PN>M
did it	QFWVH?
did not	h?=>KJ
did you	N=[9MZ
didn't	_GY,4V
die hauptuntersuchung	@f>AA<
die kaution	X<Z=I@
die lieferung	<<;Xa<
die mahnung	7C@iH=
die monate	U@UBHB
die plakette	@f>AA<
die rechnung	A@@hH:
die wohnung	9SaLC:
die überweisung	<CdBBB
died	[=@HZK
dienstag	RF7<WS
dienstag .	U79>XU
dies	<[>RXG
diese	QAVI<O
diesel	cE;KC<
diesem	K]<KII
dieser	9TSB]?
diesmal	M:R]<9
diesmal am	:AW[DD
difference	U7^K=;
different	DT<YGU
dig	S@F_JC
digital	GHN5XX
digital ⏎	EYJ>a<
dining	Ka@@MA
dinner	8XNKLS
dinner money	>?[XIQ
dinosaur	HT<6?d
diploma	@6WFJc
dir	H9d7C=
dirección	:]A>FT
direct	:,Gy7L
direct debit	C2(~9>
direct deposit	4@p1E=
direct ⏎	>BTBHa
directly	>BYZFF
directly to	EGaEHC
director	S;I>Db
disability	=CVILa
disabl	=_ZCE6
disabl park	FT]GI:
disagree	S:N=?^
disappear	:B;4_a
disappear on	B8CD]^
disc	G[:b>>
disc ⏎	D^J[K7
discharg	Y98TCY
discharge	X-U0=d
discharge summary	DCIALc
disclosure	?Ta?LR
disclosure ⏎	AR^?MM
disconnect	IU?^B8
disconnect on	AYDZC>
disconnection	oC>6A:
discount	PaGER?
discount $	aaGBN;
discount :	N@LCaX
discount ⏎	UaMXN3
disdetta	7D@bAM
dishwasher	BUEIb7
dismiss	?EBdK>
display	?a>PCJ
disposal	aGIAFI
dispute	XE@[J?
disregard	,1.x@D
disregard the	-B?rI7
distribute	<FbHKG
distribution	H<X>LZ
district	S@G93h
district council	GR@H@_
district ⏎	]8K;@S
dit	Z.]'8R
dit bedrag	W?[5D>
dit jaar	;=^=DX
diversion	?EEAGd
dividend	)3t5>K
dividend ⏎	>CcCDA
dl	:fGFIJ
dl ⏎	KaNIND
dlamini ref	TFX?MJ
dlamini ⏎	KMCbLE
do	@I3hAV
do .	H&D^=d
do :	cC@=GH
do anyth	A+WW?^
do it	Pa8OP@
do my	cBFF?A
do not	11CpaP
do noth	2bOR:I
do so	aTH/S<
do that	9gZAE4
do the	B_;M6T
do this	>YK;I[
do ⏎	_07^7;
dob	CU7A?_
dob ⏎	IM=IB]
dock	T;6N:d
doctor	B[DJ6Y
doctor :	@aKAKR
doctor's	<[A?GX
document	=L@P;d
document .	>H?PG_
document no	EaIKLL
documento	9S@8F_
doe ⏎	IXE@IX
doen	/BHd?P
doen .	70Q^DT
does not	/ZfMCJ
doesn't	_'GU2c
doesn't suit	@AHCFf
dog	'Q5]YM
dog ⏎	A@DdGB
dogs	JP7P_I
doing	=OAWNY
doit	XNEAW?
dollar	7N6Lh<
dollar in	C:D@e?
domain	:ZBNSL
domain name	E[HA[<
domestic	^aFBH4
don	[CGG[<
don't	HUTX'L
don't be	]CD>HU
don't have	KKcML<
don't hear	?a<@?U
don't let	6VY>DS
don't make	^>?NDO
don't miss	XSIGT@
don't need	>']d:U
don't pay	HL6WPV
don't want	LBDV=a
don't worry	W=HDK]
donation	;<=G>i
donc	:VJa>9
done	XCGS0R
done !	L4bZ7@
done .	MJ9[=R
done :	HTG>KY
done by	JE@EHa
done today	aF@N@?
done ⏎	i@<5CS
donkey	<CD=X_
door	D1=Iga
door .	PJ,JfA
door by	=G^;];
door on	G=Z@L]
door open	A=F<W_
door ⏎	AO7OQX
doorway	?G^<EQ
doreen	a@a;J;
dorothy	?F[EKZ
dos	^497YM
dose	E2;2<m
dose due	:DB@Cd
dossier	T0;OVP
dossier :	TBFYE@
dossier de	:>C@aa
dot	]=YAD:
double	<)?YdE
down	bL"IPH
down .	Me;PP+
down and	]ZEBB=
down for	aJ=L7G
down on	a:C=GX
down the	<RGZHL
down to	8G@h@:
download	Ba?CRI
downstair	SDH>L]
dozen	-G7SiC
dozen for	B6C@cW
dozen ⏎	=KG]T?
dr	N>S?(e
dr .	aGQ2/S
dr f	IC^NL>
draft	Z3Ea:I
drain	[@7C=]
drama	c@GMF<
draw	CFa.d5
draw is	]VLA=<
draw of	<E]HYG
draw ⏎	N:[>[<
drawing	KRHa?C
drawn	h5S&Z+
drei	5SA=[O
dres	X<AV7R
drie	;Q=X[<
drill	@aFBY8
drink	DIVDc;
driv	8tK?M%
driv licence	>rE@A*
driv without	CdKGGC
drive	JZC4TT
driver	PO[??P
driver :	RIY>CQ
driver will	;Ad6AT
driver's	DeEA@O
droit	K8a;a;
drop	Q=OU(^
drop in	VR?@DV
drop off	@T>]9V
dropp	_)<a8A
drove	XOERD?
drum	T7a::X
drury	EE]UI>
drury ⏎	EE]UI>
dry .	=NJECa
dry fork	QEa>G>
dt	c<8I<@
dt .	aB>O@:
du	>MIj@F
du au	TM/8WV
du décembre	=<aXC:
du er	B8X<VX
du janvier	(-.h^O
du littoral	>EUTFV
du novembre	N>VXC<
du port	<a<?Y>
du rhône	BDX:J[
du val	=CMX?]
du ⏎	FTSW;<
dublin	==XBIa
duches	fBA<B@
duck	@YLCBZ
due	S"?P"~
due $	~>43G2
due .	VM%S7Q
due :	P>L51d
due after	dFADHB
due amount	SEXKJ=
due and	cCBPG6
due around	=:M;Af
due at	T=9Z>O
due back	37>3=p
due before	?cHDG?
due by	aNJG;@
due date	q+&b>*
due dec	IG?aA:
due december	G8DaDR
due dt	gB;8C;
due feb	454C6n
due february	K3%_2R
due for	*XYRIO
due from	YDR9GN
due in	@4b".f
due jan	J2%k;F
due january	X=*]2C
due july	ONHaN=
due march	@T0V1W
due may	Z4?QBS
due nov	N@6XDR
due on	h4X77L
due r	HMF]N=
due to	.Cu"1T
due upon	gMKAO<
due usd	@aHVO:
due within	aMIIND
due £	eB^26E
due ⏎	M""c.^
dues	f##g-5
dues ⏎	LEEbH9
dunmarrow	DSEaH<
dunmore	NNNa8C
dunmore ⏎	BP;hD5
duration	<kGHF>
durban	PaAVD:
durban ⏎	QWBWE=
durch	=a@A[C
during our	@RNZJA
dust	8X;U9[
duty	aO:IMH
duty $	W=GWIF
dwell	6lEAH>
dy	CL?NK^
dy ⏎	GX@LNU
dye	EUKa@F
dès	BN8Z5X
décembre	Y'h@L8
décembre .	ED_N4M
décembre :	bIFBIH
décembre ⏎	THZI@;
défaut	bCHBGF
délai	[P93RL
délivré	EcHFF:
délivré le	EcHFF:
démarche	M4ZP?Y
démarche à	M4ZP?Y
déposer	]aC?G9
dépôt	<=f:E>
día	Ua(<1R
día .	VLE@DV
día de	MR7OAU
días	D[a):P
dû	Q;PYA7
dû :	>F:eIC
dürfen	FbR<C6
e	9MHaOP
e .	a/9dB=
e bike	=Z:^FD
e book	>aa?C4
e c	CMEDNa
e f	^@GBLT
e mail	,VR]KI
e nome	@=[AMW
e non	a5CMFV
e oe	A?F=e<
e ticket	8;<OAb
e transfer	QA9e;6
e v	PSST=3
ea ⏎	M[NZO>
each	aKa?E9
each .	i.T(S8
each and	VBaAB?
each flat	OI[GM>
each month	KUA]9J
each one	VXH>IB
each time	S]B@@M
each week	CMcEK<
each year	KS6VDP
each ⏎	dJ?>C?
ean	NOOdP<
ear	:8ESBi
earlier	Hi689I
earlier .	P_BDA=
earliest	Bg<98R
early	"QYKcI
early .	?=aDB[
early bird	A55:n3
early learn	>JNZJV
earn	9aa2;P
earning	-6pE>M
earning $	@ETFH]
earning statement	<EgGL8
east	OA4dJO
easter	8T4QL]
easter .	bOICC>
easy	_GIO8C
eat	>R=D6e
eat after	FCKFLa
eaux	P83Y@V
eaux du	V?7YDK
eb	@^E<GM
ec	7??c=Y
economy	Z=@C@Z
ed	>OIEHa
edition	@ZUCGQ
education	<YT?WH
education ⏎	B?IJX_
edwin	?DIVJ[
ee	=>FLCk
ee ae	NOOaOB
ee ea	NBNGNa
ee ee	IILbLL
ee eee	G?K]LT
ee te	OOOaO@
eee	>?FXFb
eee ee	JMNcNG
eek	]?B>CW
een	@hC#WG
een nieuw	@bGAF@
een ⏎	NEOBOb
eens	[>D5Ga
eerste	0Nj09K
ees	H<LHKd
effect	8gSJ9@
effect .	Q[WCJ=
effect from	6MTUCU
effect on	;iADD;
effective	HaJA?I
effectué	?>h9B:
eft	Y9_J>0
eftpo	@B>hA:
eg	:K]S;K
eg ⏎	=M_N<I
eggs	f;89>R
ei	H?RHMa
eigentümerversammlung	]=9?@Z
eight	JU[YD/
eight .	9TcBF?
eight week	PY7RO<
eighteen	W8c8@7
eighty	@EKBMd
ein	P[<_@2
ein .	W49a;P
ein guthaben	=FcCJI
einddatum	5o95?3
eine	J^B>SG
eine monat	eA<?DB
einem	>_HDEN
einen	-WP,^N
einen neuen	EgF=H:
einer	Jd<6:N
einfach	>^8XEJ
eingang	WM>XDA
eingang ihrer	GOD[H?
eingegangen	M?1kA/
eingegangen .	8;DjH?
eingegangen sein	bP:=J<
eingeht	cICHK<
eingeht .	cICHK<
eingestellt	7]8cC9
eingetragen	B@HUJZ
eingetroffen	7P=AaU
eingezogen	/;.s<4
eingezogen .	1<5o>6
einkommensteuer	W<[9@;
einlösbar	7f57J=
einschließlich	SQX>CC
einspruch	ZETCE?
einspruch ist	aI=LMJ
either	IN77Fi
either party	?GLKLc
either side	B;GAGj
eke	GCLDLa
el .	Je.F:E
el ascensor	cFEAI@
el contrato	9g?5AJ
el de	C[QO/M
el día	a6<BE[
el importe	K;=bG?
el recibo	a+-];2
el y	7Nb2AT
el ⏎	LTL_8+
elect	=UDEKa
election	/07V=k
election ⏎	@BIKFb
electoral	A>D>Fg
electric	L>ZK1X
electric cooperative	XJ;SMI
electric service	aMNKO?
electric ⏎	VAbG9:
electrical ⏎	@TMaNF
electricidad	PC=SJP
electricity	_TX"BP
electricity bill	jC52KO
electricity kwh	UJG:Oa
eleven	WaGP6<
eligibility	L]JH]4
eligible	K>WI^<
elle	D]7]3.
elm	PTS1DR
elm court	?ZI>HO
elphin	l9=?C;
elphin ⏎	g;BEE?
else	QO<UDR
else .	a;P=>O
else can	@PJJL]
elsewhere	4d9>AU
elsewhere .	=P>FJ_
eltern	R;<YCP
elternabend	=ILJM_
em	8[XW62
email	?KRPTU
email your	B@E?Gd
embassy	^S9Y>;
embassy of	aM;[@3
emeka	4a976b
emergency	aLG9;Q
emi	YJ6[>:
emi of	a>CTB@
emil	kZN,6%
emisión	LCH7Lb
emission	FaMJM@
employee	(3qI>Q
employee :	2@aPCU
employee name	BFcGLC
employee no	EFgIN@
employee ⏎	C9N[LR
employee's	CCIGLe
employer	%NFT;k
employer .	@YaCIG
employer :	8]<UGN
employer contribution	>BQDFa
employer has	H@>@Lf
employer name	HEGJOc
employer to	?DBdI>
employer's	CADGHh
employment	HTA6?d
employment tribunal	aB3GFV
employment with	FZ?BIX
employment ⏎	F<@EKh
empti	g:A>FF
empty	?h0S;G
empty .	6aD^B9
empty by	V^@CB<
en :	F@IHKa
en el	JNb8:B
en la	P8RT.W
en ligne	aXF@H>
en recepción	O?CTFW
en su	N1VYA8
en troi	Y?X;B;
en vigor	:_GRF=
en ⏎	9>VaH:
encina	P<8RCa
encina ⏎	P<8RCa
enclos .	aV/J>K
enclos certificate	B<CaJX
enclos form	A[=D[K
encore	aPA3@R
encumbranc	L@NFOa
end	Lm=HD9
end .	X[B?F:
end date	,c@]<E
end of	[^6J;D
end on	Mi-O66
ende	JO8QDV
ended	7@P]:[
ended on	>:RBKc
endet	9b,If6
endet am	4Y5Fd/
endet mit	?^==FN
endet somit	?hC:I;
ending	?bGU"T
ending .	aPGE@H
ending :	IDTaO:
ending april	CE>@Me
ending balance	6B<:Ko
ending in	?B:iEA
ending is	IaJHGB
ending march	>R=5Fc
ending on	]TER9-
ending ⏎	Ka[I5=
endorsement	?^DIIL
endowment	@?cKH>
ends	(d"GgE
ends and	F^EUK;
ends at	?[a=T8
ends december	JYD;>X
ends february	@FHGJ^
ends jan	JG=[L4
ends january	>R@S_7
ends march	6G75Se
ends nov	FcIBE=
ends on	6c3YDE
ends ⏎	INE>6a
ene	J@LeMJ
ene ⏎	RBNaOK
energie	aKEF@J
energie ⏎	h;5ND;
energy bill	WDD?XP
energy ⏎	MGNS>R
energía	9GB_LS
enero	S9X@RO
enero .	L*a(M[
enero al	@D@GaA
enero de	PIWRH<
enero y	9:=CWa
enfant	^EDQG@
enfant :	^EDQG@
enforcement	aK@UHE
eng	[@@KLU
engagement	RCFA]=
engine	U[@<Y4
engineer	,MC>Gl
engineer :	=4CRKd
engineer ⏎	ACUEKb
england	:VBWJS
england no	?LNHOa
english	M3>8Dl
enjoy	EWON/U
enjoy your	BBZ4Ec
enmore	OEF[D@
enough	aESKI?
enough .	;CdFHB
enough in	PCC^L=
enquiry	@>CU[S
enrol	SFGE^@
enroll	VH9[BN
enroll in	UA<TCV
enrollment	H;JHNe
enrolment	]2:;WU
enter	MR=[QF
enter on	LaRIH@
enterprise	HMNdNB
enterprise ⏎	IMNdN>
entfällt	X=NT?>
entire	aRHBMF
entitl	HaZ3AA
entitl to	CYa5CE
entitlement	J_56;T
entitlement to	>h@@I=
entity	^@INNH
entre	E@e/?T
entri	WX004V
entrichten	_>5;V>
entro	q?-":Q
entro il	lC/";T
entry	SYFRM<
entry of	J=LKMd
entstehen	G?@WEZ
envelop	R7T[=L
envelope	dTZ-8:
envelope .	UaGBQ;
ep	@WGKCU
equal	XV:NHA
equipment	7R<;Xb
er	FJ=H=k
er février	PR@8VR
er janvier	a?<QD=
er mars	XXB5BK
er trimestre	PB;aE>
eras	8lC6>E
ercole	;XBKAT
ere	HLMkM7
erf	^SCMD;
erfolgt	J:h9;?
erfolgt bis	>?eABB
ergibt	X8_2CC
ergibt sich	c>S:H4
erhalten	:"Yr:;
erhalten .	F0N^AV
erhalten sie	-8dc;0
erhoben	c?0:?U
erledigt	BBTaA7
erledigt .	;FV]B>
erneuert	VE==Ba
err	OLNaN@
erreur	[8=XBE
erreur de	b;?RE<
error	,GCY6b
erst	:<@XQ]
erstatten	L>SWCP
erstatten wir	:@WZGR
erstattung	2Ej@AA
erste	R:a>U9
ersten	e=JAB;
erwachsene	SAEZI@
es	6HKM;f
es am	YW<>FL
es bitte	aSF;EB
es ihnen	I6a9DY
escrow	>FaWJ3
escrow account	<GdFK?
escuela	V;;aC:
ese	O_AC@F
ese mismo	ZaE?I8
esplanade	>=GaBR
esposito	=LG>Ga
essay	4DQ7Gi
essensgeld	f77P:8
essential	G@JJAa
est	>7MaPK
est donc	@@9fCA
est valable	FaE=@P
est à	Nb=>I;
establish	]WC>?M
estacionar	bB=CHE
estacionar en	bB=CHE
estate	WE]R9;
estate account	;GaILY
estate of	S<g4=?
estate tax	WLDYK:
este	6>?YaD
esther	>C^CFO
estimada	SYFV87
estimada señora	@]Z>H<
estimada sra	WT8UA5
estimado	<U[NSC
estimado sr	=3d;FT
estimado vecino	_TB?G=
estimat	T^P%7U
estimat tax	[U;?IE
estimat ⏎	[[NMO?
estimate	A@EGa[
estimate of	U]OOP@
estimate ⏎	<DF?aO
está	OP4H<Y
et le	REU5?[
et nous	LQF>BZ
etwa	5Le=D7
eu	EW?UCP
eur	k"]?M2
eur .	U1_,VB
eur ⏎	i;aC"6
eure	V=WUA8
euro	[@=]i"
euro .	[CI9d(
euro ⏎	[BAWG=
eve	K8:=^[
even	W?6CL]
even .	WA=V=F
even for	URS@@H
evening	P97]8N
event	M=Y5_A
event :	^AG=a;
ever	:2NB[a
ever .	75R4^a
evergreen	a<9L]A
every	4R<BsL
every day	U<DFaK
every four	BFbJGA
every month	Nb?Q9A
every thursday	^TAEH?
everybody	VKL*2a
everyday	=UBBH^
everyone	Ja=OPB
everyone's	QHaFF@
everyth	H-CKc[
everywhere	K:Y>B^
everywhere .	K:Y>B^
ew	U:JKM_
ewan	9Ia@E[
exactly	BBAMLa
exam :	BELKHa
examination	[.U"/a
examination form	b@HALH
examination ⏎	S6=>;[
example	"O'I~J
example .	@?H;]]
example is	IaKGKE
example pay	GELBd@
example ⏎	(X8V]L
excel	?>ADZZ
exception	i7>5FI
exces	QRi-:-
exces of	S@]@JF
exces £	X[<DJB
exchang	H=OZ=S
exchange	?J4Z]N
exchange on	=W>>G_
excit	a@W>@6
excl gst	KNOaL@
exclusion	LeOOP<
exclusive right	Y[@FIA
excus	B;ALCc
execut	;VFDJ[
executor	I=_SCC
exemption	U;:TGZ
exigible	gAA9EB
exigible le	aGHAIG
exit	9a9R9K
exit fee	8g>M<7
exp	)bLCSD
exp .	<@AZa;
exp ⏎	CZD=HR
expect	J<v"*I
expect it	RVZCL3
expect to	?<Z=Cb
expens	=HeF>Q
expens claim	>Ld?LE
expens for	=OV]H>
expense	NV@aEA
experience	>a?XO<
expir	6~""d&
expir .	WC@=YL
expir :	1d@9].
expir feb	<]CR:O
expir jan	>cJARF
expir meter	f=LFHE
expir on	@}1%/5
expir ⏎	Aa=P[*
expiration	.e=5RK
expiration date	4Y>9VT
expire	&r""SO
expire le	?R>>_:
expire on	2X656a
expiry	+~7H91
expiry .	IcJDM<
expiry :	CcJIK?
expiry date	0a>F=O
expiry feb	LaNMM@
expiry ⏎	?fEYE0
explanation	FI[8NU
explanation of	DI[8NU
expo	B>KHbB
export	2_l1>5
expres	CDE]V;
extend	?t.<6E
extend .	;mDFG5
extend for	GaKGKA
extend it	@hBEC;
extension	GiK@@F
extension .	V^IQA2
extra	6IUTaE
extra .	Q>HCa<
extra to	OIY:GW
extract	?LHIIa
extract from	CAIKJc
extraction	P=:cF4
extraction on	ODE]M?
eye	F08N<k
eye clinic	S@LKJ[
eyes	QbN<@?
ez	5UD8Be
f	8_3U5_
f .	XQEZ=5
f c	BSI@IY
f o	XZOJO@
f ⏎	0M=bBT
fa	7ODGBb
face	C[=DVO
facebook	MMNaNH
facial	?5DCaW
fact	=AJDEg
factory	8[AX<T
factura	I-M]7M
factura de	9GB_LS
facture	C><l,=
facture du	HA8cC?
facture n	Z@>YD8
facture ⏎	W@CKFT
factuur	Q94c;9
fahrt	[NA@EO
fahrzeug	9d=7BI
fahrzeug :	<gC=D<
fail	tGL'6<
fail which	mR=4C/
failure	HB=;dH
failure to	HB=;dG
fair	%?d3Lb
fair wind	?SIBKZ
faire	O3UU9U
faire .	43Z_?Z
faire parvenir	fDE6FC
fait	:N3CM^
faithfully	L:BVL^
faithfully ⏎	D>JINe
fall	n@DMC6
fall away	9aVbB,
fall due	p94IC2
fall on	i3K4PB
fall to	dL?@J>
fall ⏎	B?HRA_
fallen	P5>^DO
false	RSE[K:
famili	b?B*+a
famili who	g?DDG?
famili ⏎	H5CA=h
familia	a9<=JV
familial	<?]=DU
familial du	<?]=DU
familie	LiIJ.'
familie oyelaran	N?FYKO
familienkasse	=Ee>B<
famille	GQE]I?
family .	O3@aUW
family assistance	6T[>GV
family court	BGGEGc
family portrait	EF@ZZA
family ⏎	O]P;J=
fancy it	9RWCBX
far	aX<<<C
far as	>hLHF<
fare	R59bRM
farm	[S/RIK
farmer	OQW=?O
farouk	J>ODA_
farrier	P@HIF]
farrow	XD=@FS
farrow ⏎	DH>DGb
fast	,a55ZZ
fast .	=TJIAa
faster	@[GDTQ
father	a@9JE]
father :	I<MKLd
father ⏎	Y7JHJb
father's	P6GOIe
father's name	E9KSKd
fatima	7>Y;Cc
fault	6l=Z5@
favor	_@:9EZ
favour	9VdEC<
fax	=JFRJ_
fax :	>GITKa
fay	NaJOK;
fay ⏎	GaKOL<
fc	BJ@]NO
fd	=UMWJN
fdic	DJHBMa
fe	97EPDf
featherstonehaugh	>]YLG9
featherstonehaugh ⏎	Eaa;K@
feb	RI<?^N
feb $	h=9MC4
feb :	S7<96k
feb ?	jP;9;3
feb am	Y?_=B7
feb and	POT8a<
feb as	L<DAFa
feb at	JDEADa
feb for	V9_7>Q
feb is	N7BDGf
feb mar	aCE@CR
feb or	QU>;;Y
feb please	gGDAE7
feb pm	U8@NSQ
feb thru	O>H>a=
feb to	EHY0]J
feb £	dFC6WA
feb ⏎	cLHE^"
febbraio	<a0a<)
febrero	QKI=_F
febrero .	JM5/7c
febrero de	QLCIe"
februar	QJJ7[I
februar .	?LI6aR
februar auf	GDc?J?
februar und	C>DGc;
februari	Y?<0h>
februari .	YZFM2/
februari op	Y@UAHC
februari ⏎	a333]8
february	SEB?bS
february !	NABYX>
february $	aF>LI7
february :	H&PSJc
february ;	KZG/LW
february ?	rH-54D
february after	>7^;XW
february am	4?BDAl
february and	UF>H^I
february at	D8P'Bq
february between	B=<>Cj
february fees	OIC]C8
february for	M^V@X7
february from	Z3A89h
february has	@ICaLC
february in	QZZDD:
february is	NB:ZUO
february or	lC2>W5
february pm	T461YX
february so	KaMT3@
february the	WB=DJ]
february then	2[8:aC
february to	K9A%dV
february unles	PfB=B<
february until	>@KKY]
february we	Oa@CT;
february we'll	QW7QNI
february will	]543<_
february with	:>E@h@
february without	@[YKG@
february your	;RTXSA
february £	f5KOE"
february ⏎	PG:IGa
fecha	MN8S0V
fecha :	Oa<QD9
fecha de	J<DO;a
fed	;BcGLF
federal	F5HLPi
federal income	DIKFMa
fee	h(9da*
fee $	m.-UF&
fee .	S>#ZYJ
fee and	??GZ]S
fee due	7BYe=8
fee for	F;<L^U
fee in	DaHGJC
fee is	f.2XGJ
fee of	[@@6fJ
fee r	Z7?I?Y
fee receipt	?RFbK?
fee rs	aBU/9H
fee waiv	5IVaB;
fee will	cOJEPE
fee £	ZIPOF)
fee €	JBEa@?
fee ⏎	;<]XZ;
feed	K;aMCK
fees	x:3V"<
fees $	bG:T?C
fees .	AP>YGU
fees :	Q]?UB5
fees and	R8TWCL
fees are	RS@WHC
fees for	b85[:'
fees of	dBBHLD
fees £	gU8>>7
fees ⏎	^?8S?:
feet	FP[HV3
fehlen	P9Y>CS
fehlt	h:=;H=
feld	AW@]L9
feldman	Z@C:D]
fell	i>99BL
fell due	i9CAL?
fellside	6W]@]6
felt	?RF?WX
female	OUI?FT
female ⏎	KEMKMa
femi	G?U07i
femi ⏎	CHQ@@a
femke	DYFVI@
fen	HcHHL?
fenc	a>@EW<
fence	UN]MJ(
fence weld	aN[@H5
fenland	VEAM>X
fenn	CV?<?X
fennel	AV[R@>
fenwick	F?WDFZ
fernand	@WHFJW
fernhill	E>C^FT
ferrante	LHX?MQ
ferreira	>TU[=I
ferreira ⏎	6XY_@3
ferry	E_N8BJ
festgesetzt	Z@[=@8
festgesetzt werden	XBVAF@
fetch	>]F.F[
fetch it	8<RBQa
fever	P:JIIc
few days	b=DVJ@
few week	FYKLW@
fiat	X::YA?
fibre	EH4WbC
fibre has	D?LFbC
field	_T.>6O
field ⏎	5a<<EX
fiet	6EP7e6
fifth	=PWH[@
fifty	;ZAP_C
fifty year	GcFIJ@
figur	BNJKKa
figure	QI[TD4
file	X^4.?Y
file .	bE;2BV
file stay	<KE;Ha
file ⏎	FQO8GU
filed	NK9@WX
filiale	D?FIV[
filing	g>N8@C
fill	<NBCQe
fill a	CFIGIa
fill in	0MV:V]
fill on	QAD>Ca
fill up	5]IHVO
film	4WBRVU
fils	@RXJDW
filter	8AA<Di
fin	9iW>W"
fin de	J^T9?8
fin le	5Z<C_4
fin ⏎	FdHEI>
final	I+RhR7
final bill	1:ElAE
final date	jED8I>
final day	@J<A_M
final demand	PD:^G@
final notice	R=E;c;
final payment	W>6_B:
financ	CBGGQd
finance	aFW:U>
finance desk	cD@HHA
finance ⏎	Z0SZB?
financial aid	XHW8J@
finanzamt	F4W.8d
finca	RD9WDR
finch	P]01IV
finch ⏎	PZ:<@U
find	F:XCUY
find a	6BRCNa
find it	=8aTX=
find us	Q=DHHa
findet	69ULXU
findet am	69ULXU
fine	p3"]6A
fine $	JA@a=9
fine .	W?B:<a
fine and	[@@X?;
fine of	jGD?@:
fine rs	aFJBKG
fine so	cCB?L@
fine £	LID_F@
finger	]7H]F:
fingerprint	D<JELe
finish	"{"JUA
finish .	@[IYKA
finish by	:L@9@h
finish on	3u"<:O
finish up	8bBY@:
finish ⏎	=UDTY?
finkwik	dDBEI>
fino	9/Cf@T
fiona	S5CMGc
fire	FbE@5N
fire alarm	AbGCHD
firearm	EaF<FH
firm	aP?=HO
firma	48[M[U
first	R3WAYR
first $	Xa<6AR
first .	B_HO<P
first aid	@b6S2J
first being	^?XFBB
first come	@>HJX[
first day	>N63Le
first deposit	8@j@F6
first half	XCAX8N
first instalment	MCHTY>
first is	f@@DIC
first lesson	WVHEP=
first match	V@Z<R;
first month	W0U6g1
first of	qI0A;/
first on	:]5[=R
first one	gE5W8;
first part	I;?@Kd
first payment	T0jDD4
first prairie	?IYZFA
first prize	LGZDY<
first repayment	SAA<RY
first serv	;=BDUa
first three	M@IEa>
first time	7BTeF8
first £	S9U[A7
first ⏎	UM@EJ[
fiscal	F7?=Z_
fiscal year	WCH>JX
fiscale	Aa[@H>
fish	FRJ;G]
fish or	=@EDSa
fit	_]7P;<
fit a	bAHDIC
fitnes	PZ8TQ<
fitnes ⏎	Ya?RA7
fitt	?0"TnP
fitt .	J<8NXV
fitter	W;EF]@
five	>fXB"N
five days	XOX?E>
five minut	>PGFF_
five year	,rQ87A
fix	aV80LC
fixed	Bs5</P
fixed deposit	@SQHJS
fixed for	M>LGH^
fixed penalty	b@IJLC
fixed rate	4^:>SR
fixed term	7lA>H>
fixed until	;JE@<h
fjord	J>DDe:
fk	L;YS@@
flat	EaO8CU
flat at	EM=CBa
flat ⏎	@UZ4NQ
flexible	?TA[AM
flight	Q;R"Qe
flight from	T>R@XG
flood	/D[<<d
floor	ADNAKb
floor ⏎	=>IJTa
flow	A_FBT=
flower	H<VB@a
flower rota	AJIIJa
flown	Zd<:>4
flu	4J<=;h
flue	SM;T?N
flue swept	V>DWD@
fluid	?EM@Oe
fly	=i,TEB
fly on	>]I]B>
fly or	?bGGB>
fly to	KQFKZ>
flyer	;PBBb;
flying	SM<;a:
fo	CO=CAa
fob	YA>ZCC
fog	@HWLI[
fois	^ELLL2
fold	TFC;C^
folder	7KYWAQ
folio	2>RQI[
folk	PWDUS@
follow	^<DS<L
follow .	b><QDJ
follow :	G1ZFZU
follow account	FEKINb
follow by	I@]T@9
follow in	?@CaFQ
follow on	ZU>SJ=
follow without	aLKANJ
fond	j;71?I
fond er	cHD=HD
food	Ka;N=Y
food and	@JIPIa
food ltd	L@WKJP
food ⏎	ON>CG[
foot	H?ZCGY
foot at	GCMJJa
for $	:FZCl:
for %	::C?j9
for .	a8BT/S
for :	BTHbK>
for a	2g3IaL
for an	DP;8;b
for another	]P0>,Y
for any	?NMYIS
for anyone	8<GEl8
for apply	@GEIEb
for april	8:HV8b
for as	@NETCW
for beginner	JTO:JQ
for bill	=MLUM]
for biscuit	CSH_M9
for by	E:Rc6K
for cash	=6VAZZ
for choos	Sa<ODE
for christma	QDYFU<
for cineplay	@T?KFY
for collection	I[a8AH
for coming	U=?<_P
for days	B[:1bG
for december	]>8[CN
for delivery	6<:O_W
for detail	_TOMP>
for each	a]A>J9
for easter	?bMNHE
for every	SE>7P[
for everyth	SVLSI?
for feb	a:Z8>=
for february	P-/g6U
for fees	fFDCF@
for finish	@GDYD[
for four	UH@DBZ
for free	RLB>^D
for giving	>78K^V
for good	bU?O=2
for has	LBR_G>
for her	HeHJD=
for his	P[C@EN
for home	K=FBaT
for income	BB>ZIZ
for information	A477?r
for is	i:B=CD
for it	Z)p@/+
for jan	a6Q@:S
for january	Z-6aEG
for june	QCTWA?
for jury	BCGKHa
for keep	VFF<H]
for lett	9PD^FK
for life	C2IERi
for lr	;dFTJ;
for march	d2:L=O
for me	_8=ED[
for money	N6MRC_
for month	+lFHS0
for more	Naa;H?
for mr	]P;CLO
for new	3Q8KfF
for next	X;A;>_
for night	BMDaS=
for nine	Fa;SE:
for no	@^NHKR
for non	IaMMOB
for noth	8TAURQ
for now	WL<6?]
for october	aIEZL8
for on	C053n5
for one	Fa5VY.
for only	A:B@e@
for order	C?RTa=
for our	WDIFZ?
for paying	0K@mMC
for payment	[4'b8B
for plot	PAC?K^
for re	FVJ@K[
for renewal	&b4WSD
for rent	OQIZL@
for return	@E;aLW
for rs	?YX?IU
for shopp	88VaBM
for six	=ZOCCQ
for spring	T@EBUS
for stay	<JD1bX
for taking	aaD>E<
for tax	M8>?^U
for ten	RPDaI=
for that	BM[O9U
for the	R<QJD]
for this	WbZ=H7
for those	?8S;Bi
for three	DgYQ6(
for to	LGJ>Ia
for twelve	7gU9=>
for two	/{MCC%
for up	AM[:=W
for us	LIS[A9
for week	=WA@@_
for which	cU9HH>
for work	9fb3D<
for year	7O?99i
for your	aE8QIT
for £	:R<Fq(
for €	Q3QPYS
for ⏎	N7GO[R
force	0]4M9U
force until	>[:2>W
ford	PKC>XS
forecast	K:;?@h
forecast ⏎	?;<@Ch
foreign	;jEII=
forfeit	O]38^1
forget	(M1s9E
forget about	>ADjE4
forget the	EBFaK>
forgiven	8@;o<1
forgivenes	?WM^OE
forgot	YLXAE?
form	;?B>;w
form .	?<YGKa
form a	EiJDH6
form and	@=EaF[
form by	=5UCEc
form i	EDD@Nb
form int	IHENOa
form no	?;Y=F_
form of	F;M^JS
form to	>RT;E]
form with	CPZEa8
form ⏎	PZ=IAR
fort	7ZCBUU
forth	JEOOOa
fortnight	[VVCA?
forty	6dGSX7
forward	<4RL3j
forward $	8D?YE[
forward to	PPS?IQ
forward £	AHa7IY
forward ⏎	?DBAKc
fotal	MOOdO>
found	U[JUH.
found .	SYDVK;
found a	fD?>E@
found no	<Cg@GA
four	UEQ=HW
four hour	@AXHHa
four of	ZWG@CB
four week	Q8h77O
four year	;m@ED5
four ⏎	>DIA@d
fourteen	c>INC;
fourth	aSI?E<
foyer	e@A>E?
fr	+;8W:q
fra	?UE>FW
frai	G?'SaL
frai de	SG2Gd/
fram	L==^W8
frame	T<?]?P
francaise	DSF>HU
francaise ⏎	DSF>HU
france	E?BZCa
france ⏎	O6I?Hb
franchise	bBHMN>
francisco	BGFILc
frankfurt	CGH@La
française	>VFFF[
frau	CXIV6C
frau aydın	UF<[G<
frau brandt	E]NJ9L
frau dr	Wb?CJ4
frau petersen	=aA>CT
fraud	8PBE_P
free	">*,~P
free .	AI(MWa
free advice	aSDCG>
free childcare	MZ<LHN
free entry	?XFWP/
free for	G+99_f
free gb	>iH>C9
free hear	B?FJe:
free month	9d:46V
free of	9GW0.d
free on	8aEAIX
free plan	aEEGNE
free to	2^==aG
free until	@?I??e
free with	H@GCa@
free ⏎	@199p4
freehold	dA?@KO
freeze	UIDQU9
freezer	;9I@Ch
frei	CYEWD?
freiburg	=CIZJU
freiburg ⏎	=;IZKW
freitag	aYA?@5
fresh	@iTH9G
freundlichen	?XP>LT
freundlichen grüßen	?XP>LT
freya	j@?=?@
fri	G*&T"p
fri dec	XC;F>^
fri feb	F?B_8U
fri jan	V:<?=a
fri ⏎	CHHDEb
friday	WEeE&A
friday before	]O@AIK
friday december	W:Z3=O
friday february	<QaT=1
friday march	UQZ5BF
friday th	_?Z>C@
fridge	@8OH9d
fried	KNObOB
friend	FH4TgC
friend .	cG@>9L
friend of	0E&Z]Z
friend ⏎	OZ=@YG
friendly	aEA<PK
frist	cS-A8J
fristgerecht	La<ZE2
from	0ICOab
from $	/72RlS
from %	F?DHYV
from .	R3S.Hg
from account	<T]EII
from all	O;XG?U
from am	8L>3:l
from and	?[JKLT
from april	IUR;*X
from august	P@4SFa
from aunt	A]C;@S
from check	UE?XD@
from date	=>DGLg
from dec	WRFUC?
from december	SFN5YN
from feb	<@U@YV
from february	9X7HTY
from home	@TBDYT
from jan	8L]UVD
from january	MXR1ZC
from july	DBQ=K_
from june	<VG@La
from last	UDa9@R
from mar	TBR<[J
from march	W8;?Ef
from may	;B]AWS
from me	TH@c?6
from midnight	@=F?@f
from month	GELJNa
from mr	RF@bH:
from mrs	<CDaZ>
from ms	>KHbKA
from nov	=?UR]<
from november	/6hQ<S
from october	;S];AL
from our	:UYDXG
from pm	7=E<>m
from r	9N>AdE
from september	N5RVFR
from sunday	9@ZXAT
from the	QQ0V5[
from then	Gd>NP1
from this	XXD>CM
from to	MM-@N_
from us	Y6VTHO
from you	ca?==?
from your	QG"u%G
from £	"O/Ry?
from ⏎	=aCP:M
front	ZBZ8HR
front .	QE@?a;
front and	RTAOY9
front back	gH>=A@
front tyre	?;GC@g
frost	ZJS=EM
frostline	?BXGWW
frozen	SIa8Y<
ft ⏎	AZI^K>
fuel	^IP>a*
ful	D=ENIb
ful ⏎	E>FOJa
full	:PDbTD
full .	(B;aaW
full amount	lID6?E
full by	q9>/M6
full days	ILD^I>
full fare	CeHEC?
full fibre	A;HCbT
full on	FD<bKK
full payment	aDX=J?
full price	UNH>ZE
full time	IBONNa
full year	A<<?Vc
full ⏎	>a9M:T
fully	/FIjUD
fully insur	RCJF_=
fully paid	7PKg>6
fully settl	ALDbMC
function	NM>D@]
fund	RTaD+B
fund $	R?E_<6
fund .	UH4PCZ
fund has	@UZ>X?
fund hour	[IATJ?
fund in	SFD^H<
fund ⏎	>7kD?L
funeral	b;/aR1
funeral director	lD7CG?
funkwerk	PHZ;JE
funkwerk mobil	PHZ;JE
furniture	KHO3Z[
further	U>De3E
further notice	_MA9AT
further payment	O?QaF7
further to	;>UZIS
future	Q@IEUV
fällig	Y9=R#[
fällig .	kU0-C2
fällig am	P0@Z5R
fällig zum	L:[Q<B
fälligkeit	N?1aBO
fälligkeiten	[DC=FV
février	PP"HZN
février .	FU%THT
février au	@^GDY:
février à	P4?5=g
février ⏎	KV5UQ>
fête	HR>@WS
füllen	<KCCEa
füllen sie	<KCCEa
fünf	?aEYD>
für	QVD,RT
für ausbildungsförderung	J@^BE@
für das	OE)/7c
für den	TL9W<K
für die	YFP,8U
für ihr	;@fCD=
für ihre	aSN<F@
für sie	7a@<YJ
fürs	Z@C=JV
fürs zweite	Z@C=JV
g	GM=ATa
g .	YJ;7NX
g ⏎	5TQRLS
g'day	2YTUGL
ga	^HAF:T
ga ⏎	G?PNG]
gaat	W88X]2
gafa	??@AdB
gal	h:5BP5
gal $	VDA@aB
gal ⏎	^ECQ?B
galette	I22V]K
galette des	K<>6YY
gallery	PBCHDb
galway	VWQ3OB
galway ⏎	RBY9RM
game	Pa65OC
gannet	=HHdWB
gap	UM=_:0
gap .	]OJHE=
gaps	U8AIXW
garag	>ZIHGX
garage	QW(R,R
garage ⏎	KR8N<T
garanti	?)V^8P
garantie	,^Rf((
garden	FEBe-X
gardener	aQ;P><
gardener ⏎	VT<SB=
gas	Ia'REW
gas bill	SF>]L6
gas main	IBKKHa
gas safety	Eg=8@F
gas ⏎	Y]BQ?:
gate .	[WS:5E
gate code	Z/E_?I
gate on	MMWC;X
gate will	WaFDI<
gave	"R[Z@R
gave on	?:=ZBa
gave us	4QVQQR
gave you	9lGDG7
gavin	CM?bHA
gaz	T:@R?a
gb	7WIYMG
gb plan	SK?]F4
gb ⏎	FiG@F4
gbp	Q8@Mg1
geachte heer	?VORW2
geb	?Y@<DZ
geb .	?Y@<DZ
geben	bL53EP
geben sie	XDF<IX
geboren	BNY88W
geboren am	9QT>=Y
gebühr	Z77SX5
gebühren	^@FAGN
gebührenbescheid	eB;>C?
geehrte	9KYTDP
geehrte frau	:IaVGK
geehrter	[R=U1E
geehrter herr	[R=U1E
geen	U)*HVc
geeta	?BG?Jf
gegen	a>M7Z3
gegenstandslo	OB<_F<
gegenstandslo .	OB<_F<
geht	[8U5GU
geld	i.LD@/
geldig	4a93_7
geldig tot	6X<8a>
gemeente	BUJU8Q
gemeindesteuern	[BUBC=
gemeindesteuern ⏎	[BUBC=
genau	Ua;BD>
general	8f?PLK
general insurance	;ZYTC;
general meet	<FGLKd
general rate	cJKDL;
generat	X]=PF9
generat receipt	FFKaK?
gennaio	MYSH@2
genoeg	WT<WA<
gent	A=@aDU
gentile	AT3M:Y
gentile sig	O:CaG<
gentile signor	8X=5AZ
gentle	aRFBI<
gentleman	@FGVKZ
geprüft	S?SUH=
geraghty	]:YEKA
gern	La<OBA
gesamt	fB<:@H
gesamt €	gD=:@?
geschlossen	A;=WA^
geschlossen .	A;=WA^
get	I/a'|7
get $	=@aEW>
get a	C@HIn9
get from	eEA@B?
get in	<=[@:c
get it	a>@PNJ
get on	8N]6TQ
get the	GXP(aA
get them	=:VCYV
get to	Q@DDJa
get you	:hKJHA
get your	[G@GWI
get £	A2k4[=
gethin	5[EUCL
gets	u<K1K6
gets you	PVWV>7
gett	;aW/UM
gett your	FgLIJ;
gewohnt	@EX]H?
gewünscht	COCaI<
geyser	OCAaE:
gezahlt	I=d7:>
gf	R@JKLa
gg	>aG=@Q
gh	=cMOID
gh ⏎	CcMOH<
gibt	L<9:Ya
gibt es	7EB@aY
gift	"o2QMK
gift card	'cIHRF
gift subscription	CXE;DX
gift voucher	8i99K8
gile	BQ]@MW
gilt	?j4/:U
girl	b,.^4?
girl hostel	W>;^F<
giro	Z9/aCO
give	R_<BLL
give blood	CDJGFa
give it	<[OJ6[
give me	6]APD[
give the	S^C7:M
give us	4rC?B3
give you	_?UE_+
given	SX:CFP
given .	TR?CY>
given :	<PYEGR
given in	>AWMHY
given name	FlJHJ6
given out	S]BZA1
given that	>EGKMc
given to	V69;bN
giving	">ZQaR
giving notice	C;DVHV
giving up	>EGXLV
giving you	AdW?N6
glad	ML>XBP
glad to	P?>ZCT
glass	O355Ol
glov	;<H>Pe
glycin	R7WM?O
glycin ⏎	N8XO@P
gläubiger	?DBaJU
gmbh	FIDL?]
gmbh ⏎	JL8P@X
go	bO,GWH
go !	_K4W<8
go .	QN2I_D
go ahead	9PA]^<
go back	^HJ-UN
go by	ZXEHR;
go in	ATZ?[<
go into	V=W<XD
go off	k78M58
go on	ZV*/KZ
go out	LHO/VX
go through	bT><G?
go to	MDTC6_
go up	EQF^T@
go ⏎	;EEXN[
god	K;:Wb:
god bles	@<>Zd8
goes	J4gIPG
goes back	B7aC^D
goes from	505X;l
goes in	Y?VDTB
goes into	FaRMK@
goes on	)JOk<J
goes out	a9HQAI
goes to	s.a5*4
goes up	:@dAUK
going	:f]F^"
going back	:Af@BA
going home	O[LKJ@
going to	cJNED8
going up	>DE]X>
gold	a:5aLH
golden	RI@Q[9
golf	Ka;X?2
golf club	Z9C]B?
gone	0_KQWG
gone .	<FLW:^
gone by	@fGGC>
gone on	>aECR:
gone ⏎	?DbCUC
good	4qECKE
good .	BdBO?=
good :	:bJHLI
good after	BcFKEC
good and	a=HNMS
good day	>KDaXD
good for	.q:.UA
good news	M<fIO=
good on	dOBDA9
good sold	FJIoK7
good through	2^9P^>
good till	8MICaS
good time	AW=Y<N
good until	@l4&JB
good up	AUDDa?
good ⏎	=@XEL_
gorse	:aQ?BZ
got	;LVe*M
got a	EG,OO_
got it	T:5f?4
got this	=WaHG?
got your	HLA]3R
gov	F=JG]O
govern	KbEUL=
government of	;ZATFO
govt	HALKNa
govt .	HALKNa
gp	IQ8=Da
gr	BUZO@F
graag	j353;Q
grab	=]?9_B
grace	pJ6.9A
grace .	e<I@KG
grace are	d=DDMD
grace period	N]JJJ>
grace ⏎	aTIHJ@
gracia	TJ=_:6
gracia por	7QEdEA
grade	hBVD78
grade ⏎	U9SMBQ
graduand	eDA?KA
graham	XFJ<MW
grameen	BR@DIZ
grand	C+FZbN
grandad	Z?G@TS
granite	R_A=GP
grant	9ha'K@
grant .	Gi6:BB
grant for	@]BFDS
grant of	_<F>WS
grant on	OYXDJ>
grant ⏎	F^J@EP
gras	V54FXY
grateful	k=@AF;
grateful for	bFGGKA
grateful to	aDFHJF
grati	(FF)mJ
gratuita	VJ><[L
gratuite	:4C7Re
grave	Y_ABG:
grave c	GaIHJB
gravel	h?C@@;
gravy	Y?O?GX
great	LW1S[I
greater	cKJFND
green	Kd)VH=
green ⏎	?@ALR_
greenhouse	Z>OPIK
grey	8GUO=a
grid	@DS[FB
groet	HaQ5@E
groetj	]45:<_
gros	><gB>P
gros earning	HJaKN?
gros pay	LH_DF;
ground	d8,7M_
ground rent	u562>3
group	PY);NW
group is	I_GGL?
group ⏎	g7<;HR
grove	CA?FOe
grow	YB;ZT9
grower	8;g;>J
grown	W7U88W
grown ups	U@XAAK
growth	>CR@Ga
grundprei	K_C?DF
grundschule	G@@U@a
grupo	S:;?aR
gruß	Tk62C5
gruß ⏎	Cg@:H<
gráinne	@PaEGD
grüße	0a9c@L
grüße ⏎	9@IZKW
grüßen	<YNMJN
gst	Y<DhS0
gst $	VC<QY9
gst %	QPKcK8
gst .	[JKPL<
gst :	HELmM<
gst id	JMMkL7
gst summary	IMNaMH
gst ⏎	X9HSRP
gstin	PLH:K_
guarante	2X,gGE
guarante until	9]@M=Q
guarantee	"_)^4Y
guarantee ends	EaIBI<
guard	aCFAW@
guest :	K?>RJX
guichet	aVB>D=
guild	_?BCEM
guildhall	<AMYCY
guilt	UEFXI?
gulf	DT^>HB
gull	ZH>LKT
gun	TY>]D9
gunsten	K@a=@@
gut	a=CaD<
gute	1JVQ:a
guten	MPJT6L
guten tag	MPJT6L
guthaben	"7vZ:7
guthaben von	:EfBIG
guthaben €	1A]aA=
gutschrift	47j:>F
gutter	E9:HdN
guy	ePBBC9
guys	aEEBJB
gwen	6HTL6c
gym	GW8R]3
générale	U@??Ga
göttingen	W_MIL=
göttingen ⏎	W_MIL=
gültig	"m+9R<
gültig ab	AaC>>Q
gültig bis	6c9LQ,
gültig vom	9a<5R3
gültigkeit	>b?<HK
gültigkeit .	@aA=JO
h	Z)KJ3g
h $	G[WSF<
h .	V4OH*]
h in	IEEYZ<
h on	WE=SJM
h à	DD@ABd
h ⏎	N?D/3q
ha	:K^PY2
ha sido	8;[V[:
habe	a<;;Fa
habe ich	VBC?G^
haben .	LP<Y@Q
haben sie	FCc5=N
haben wir	JQ.P@Y
habitation	ST;2DW
hacer	99aY?:
hacer nada	<@cLB@
had	]K9EMP
had a	VI=>XM
had been	UQOTD=
had it	XQ>CGT
had moved	M@IDM]
had no	cUD>C?
had to	>Ea@FO
had your	X3VOWH
had £	_C9BJU
haddad	@TF9Fb
haftpflicht	XLT;DO
haggi	=FCDaP
hail	>J]CDS
hair	^aEDB3
hairdresser	P=>ZAR
halben	?DAAd9
halben prei	?DAAd9
halbjahr	XUA<EO
hale	H;A^SL
hale ⏎	H<A^SI
half	p-;Bg+
half $	iGD<D8
half board	UBEC]>
half hour	?PC^U@
half is	bFCIFC
half now	XCFEZ5
half of	T?ET7T
half off	@?HEd?
half on	P@_8BP
half price	-L3*x)
half term	UC8RYG
half was	cI@@FA
half year	i057;]
half yearly	_DW?C:
half £	dLCICC
halfway	<Z_?>;
halfway through	<Z_?>;
halifax	STQ:EN
haliford	aODBV<
hall	SPI19_
hall .	[=[9@G
hall february	A>IE[V
hall ⏎	X^3<BF
hallo	RVXT+"
hallo frau	7RaTD>
hallo herr	Xa=CH>
halv	cR78?Q
hamburg	B?ACId
hamish	Z>EDCZ
hammer	XIPM3F
hamper	4<Q8Z[
hand	dGNI3I
hand .	aX?<DH
hand back	=R=_GV
hand by	_WCJL=
hand in	QMS<CP
hand it	E=dV<D
hand out	V7G8=a
hand over	bSM;@A
hand the	Qa=?DM
hand your	AcW<D6
handel	;EDE[[
handl	X?6]:=
handy	O]Y5A8
hang	;STO;X
hannah	=HT3Ce
happen	dE@Q4I
happen .	O>RWEP
happy	PaOQ'I
happy .	_@AZF>
happy birthday	=e>78W
happy to	bHBD?M
happy with	HC?[DV
har	>Q7a7E
harbor	>>IUKa
harbottle	>@Z]T=
harbour council	[XH>H>
harbour office	;J=c@O
harbour row	AaKVK?
harbourmaster	V=@YDA
harcourt	P[GVH:
hard	d=9S;K
hardship	ZGHWI;
hardware	QBAZZ7
hardware ⏎	[KHWM?
harold	X@?BE^
harriet	@W@CG]
harrogate	A9[aU:
harrow	>MD<Ie
hart	<ZZ@BM
hart ⏎	@aXBJC
hartley	YV?WG5
harvest	BaJ>NV
has a	G/S.Jp
has already	S)LE@i
has arriv	W=^EG=
has been	><JlDH
has chang	5S9[EX
has chosen	EUTZI9
has come	J??YN_
has days	DcFCK?
has expir	=aJ@XC
has given	^@CBES
has gone	5^8a@<
has no	aKD@HO
has not	aSO2BC
has now	K@ZTBH
has pass	C[YDH?
has reach	;EEVZR
has set	JCYYE:
has to	pQ-"TB
has your	=VBcK:
hasn't	ga?+6*
hasn't been	[b69?6
hasta	RJ#UXH
hasta el	MK/YJN
hat	U3Wa0?
hat sich	:D@eB<
hatch	a8FRDM
hatch ⏎	Y<JZKK
hatchback	IaJIL.
hatchback ⏎	V^DEB<
hate	Mm=0D2
hate to	MfE:B@
hauptuntersuchung	<k;??6
hauptzollamt	W=7T@U
haus	6W=TPR
hausratversicherung	AU<TFP
hausverwaltung	L+hL3,
haut	NRaEH;
haute	CdGDF:
have $	e?F=DK
have .	HTb@L5
have a	KE"LdV
have agre	3VaAGM
have an	?aMCaG
have award	:XR^I?
have been	2UJbTG
have both	?NYKZD
have chang	SGaIN@
have come	UFU=ES
have coverage	DaFIMB
have found	_QAFH=
have gb	=IB@V[
have gone	;jEEC8
have had	JV;XCO
have it	]]Q+1@
have left	>e>DA;
have moved	UaRDB>
have no	_a=<C7
have not	j>>A@G
have noth	?UVZK:
have paid	U@^0@M
have receiv	A5bPCK
have that	aNFKD:
have this	nR89B3
have told	B@Dj<0
have two	?MHE^E
have until	_O:B[2
have won	<BYE]C
have you	JC:[^9
have your	a04VDX
have £	J9a?>T
haven	RVJCa?
haven't	ca<#DJ
haven't been	U^G@F>
haven't had	O;D@]S
haven't paid	e@DJK@
haven't seen	PUB@RO
haven't used	>UHH;a
having	OSQM9K
having you	EaECMN
hawthorn	N?TWL@
hay	l:;;@8
haya	]FGPG@
hb	X?a69N
hdb	T]ECC>
he	Q4TLGW
he is	U=@=WV
he'll	(QSR<]
he's	PQOL2N
head	bW<OE4
head .	dA@=X3
head up	/n;R43
headteacher	aCFHLI
health	8VO?,g
health care	B<D^IW
health coverage	>Q^?KN
health form	D6:=Bm
health fund	I>WTFP
health insurance	OcEEL=
health medical	<L7UF_
health plan	YG<8Ga
health ⏎	UO@?EV
healthy	UO>XH<
healthy pet	UO>XH=
hear	5XCIW[
hear about	>=LTIa
hear from	@Y?1L]
hear noth	;cXDF8
hear test	GAHLa@
hear ⏎	<SBHXT
heard	KcO0MH
heard from	MaU5?;
hearse	W@B[GC
hearth	SC@9S[
hearthstone	DRJ[P>
hearthstone home	DRJ[P>
heat ⏎	bPQ;G;
hebben	V-5a8I
hebt	JNMR?P
hectar	KD^>JB
hector	7UAaAH
hedge	LT@W@S
hedgehog	?SAcC9
heeft	LGLQ1R
heel	NSC@QQ
heer	9UNOWF
held	I6P,d^
held at	O^QLG@
held in	:;BEVd
held on	87T;Pd
held until	_:B7_5
hello	>VZX-L
hello dermot	QGUTM@
hello mrs	HR_OA:
hello ⏎	X7@GAa
help .	Ma=7AV
help you	MQ?BWT
help ⏎	3WNbC2
hem	<TX9@V
hemi	@b?TD;
hemo	99>k=8
hemo tramitado	@;Dg=:
hendrick	>;a>EZ
hendrick ranch	<C_@FR
her	VWPB=I
her by	9aHH?P
here	aLF?a0
here !	WC>CTS
here .	]OIDY5
here by	s86:B5
here is	EWSYE7
here's	B)Saa<
here's a	?;?^_>
here's how	<>aUF=
here's what	?CEaMM
hereby	H@D:Il
hereby given	S?DAK]
hereby summon	AHNMLb
herein	GAQLNb
hereinafter	@QIJM]
hereof	aECGLJ
heritage	@P?UI[
heron home	UERSH=
herr	W^PA"=
herr adomeit	>aV<H>
herr yıldız	]J7NEO
herrn	K]>U;F
hers	@aLWFI
herzlich	9@H?If
herzliche	C<BcGI
herzliche grüße	C<BcGI
hester	=VAII_
het	fII8"S
het bedrag	d.[.<1
het niet	cDF=IB
heur	f@H>GB
hey	X[ELA:
hh	=USVKH
hh ⏎	CVHZN<
hi	UJMa-K
hi !	Nd;R::
hi .	>JDaHO
hi all	dMA:@J
hi anneli	_a094L
hi bronwyn	>XSVDA
hi gwen	GEaXG>
hi its	S<@PDZ
hi margaret	PB<_HB
hi mr	U=CbCO
hi mrs	GM<ZAU
hi mum	@@EBZ[
hi priya	@?HRLa
hi rosa	ZGEXK;
hi tanvi	cU;9>7
hi there	EPDG^@
hier	NE<Ta7
hiermit	NP7ZAI
hiermit bestätigen	C0BfIS
high	O=9HTa
high commission	XQQLD7
high school	I:FTG^
high street	8BJJTa
highland	?TEE_@
hija	TT[;I8
hill	_I,DPV
hilux	EQN]L=
him	V6FXIK
him .	I@GYJY
him a	V;=a>7
him by	9C[BZU
hin	G?HSL^
hinge	^C@=BR
hire	hb#"J:
hire of	[VEFG?
hire purchase	3f?3G]
hire £	p?=9:5
hired	[XJKG@
his	OND^;J
history	W=8RFV
history ⏎	XLE=LR
hiya	LXQUJ2
hm	CKI/Va
hm revenue	OBF7ZX
ho	?]FV@K
hoa	[8?RAQ
hoa ⏎	]@DUF=
hobart	EO;NaB
hobb larder	GJJ]S?
hoeft	'"Rg:W
hoeft niet	:-:aDa
hoeft u	?:EbGM
hoekstra	N[>ZA5
hoekstra ⏎	8]@aD8
hof	XP=DX7
hogar	XXEHD?
hoi	QR2O6W
hold	QBS9XL
hold .	@=@]N[
hold a	MJ6_?P
hold an	bEG>LO
hold and	<@K>Ng
hold for	BKEGAb
hold it	XJQ6RH
hold on	>VM]IG
hold the	dOM6=<
hold until	HYGGV=
hold your	nCE57<
hold ⏎	OGNE?a
holder	9]Z1OJ
holder :	;iQF1A
holder of	NJ[8a<
holder ⏎	:8dB<S
holder's	DVbFG9
holder's signature	McNJO=
holiday	R8q<F<
holiday .	[0_1<L
holiday :	HV@ZV?
holiday pay	BW^@H@
hollin	::6AFm
hollow	bBIM5G
hollow homeowner	TE@[G=
holloway	AdTAK7
holy	E?IKFc
home	UC>[GM
home .	G-YRGZ
home affair	D>KKKc
home and	bPEAG9
home by	?QLLE[
home help	5CKcF>
home in	4QWYAP
home insurance	UTNXC-
home january	J:JB<f
home loan	TaS4;5
home on	dC77?W
home owner	M@MKMc
home phone	@EKbIF
home with	E[LaN?
home ⏎	aF)X3Q
homeowner	YTGV]"
homeowner association	^@OT?.
homestead	>O^DWF
hon	]W7Q4B
hon .	]X6P4B
honda	LD?5Ee
honour	[^=:>6
hook	U]JFE>
hooray	E<U<>b
hoov	@]IXD=
hope	IRUQ0Q
hope the	UTJZM9
hope to	<IY<D^
hope you	;O[<JZ
hoping	cC;X;8
hora	5S?WAX
hospice	a@K9=S
hospital	M36_+c
hospital ⏎	T*-Z<Z
host	Pe>7>:
hostel	a4US:5
hot	4bU?SD
hotel	J?aKCQ
hotel ⏎	L/Y=R]
hour	AU]3TP
hour .	;XJF^M
hour amount	9FG]GY
hour at	H=W_DH
hour before	C@IDIb
hour free	Be<9SI
hour late	?LeGM>
hour of	L[VCT5
hour work	CIaGJH
hour £	lF=0G>
hour ⏎	hLPDAA
hous	YCa/MF
hous association	FDa@LU
hous benefit	a@M7F=
hous payment	RUBUM>
house	PUJ7^F
house .	WS.DVE
house has	Y>^HB=
house is	?I>bEL
household	K4V,Kf
householder	;5ECaV
householder ⏎	C@KHd>
how	IOTM>V
how long	>_D>BR
how many	?BEKHe
how much	O[;_G-
how we	?;BBAi
howard	HWaBI@
hr	%[h+SM
hr .	GBGM^@
hr shar	@]UDF<
hr ⏎	JPT9WJ
hrb	TFH?J^
hrs	@B]H<Z
hrs ⏎	NCa7AO
hst	cAE>SA
hst $	eFG?DD
hub	aEATC=
hugh	7aEGGR
hugo	=:Z8Bd
hui	Q;9SZL
hui min	N<:Q[O
hull	B]BSU5
human	:Z;?Fa
human resourc	>]<AJZ
hundr	>7M]<X
hundr and	DIKaLD
hurry	W3O6d.
husband	;eBCJD
hut	RO7Y9O
huur	W3<PCX
huurcontract	?]EAHL
hx	9]RAHW
hydro	_C4RI6
hydro ⏎	PH>ZJA
höhe	N;aCY9
höhe von	N;aCY9
i	dOKLD<
i am	0MS:][
i can	BfDBT:
i can't	aPIFA:
i certify	K@LLNb
i come	l8;=C:
i do	aW<<R1
i don't	_SEFD>
i e	cG7JQ4
i go	dHDDCC
i got	a?D=FU
i have	LG<>aP
i know	]@HFJN
i must	@aW@H<
i need	aI<a:0
i owe	6Hi??D
i saw	@[ATJM
i shall	Y^JGK:
i will	QGZ6@S
i'd	nKI+0;
i'd be	hAABCD
i'll	M(pHG=
i'll be	eGAJB?
i'll put	;AeFDA
i'm	a=_N"9
i'm afraid	UaXCI4
i'm writ	WC@]JH
i've	]FLW"L
i've been	<hHJI;
i've got	JaCWG?
ia	EENGOb
ib	ERO@GW
ib ⏎	IgSJL5
iban	T4QD@X
iban :	XFH=LX
ic	JCNHKa
ich	dI<81V
ich bitte	XEE>KY
ich den	?hC:I;
ich die	P>B[CR
id	/THUAc
id .	UGMP?R
id :	5CMCHk
id card	S]D@CE
id ending	IDHaO?
identification	@QF@Ba
identity	;O;<>c
identity card	CECABd
ie	?ECVF]
ie ⏎	NNOaOB
if	cZ3,WP
if a	7NWYMV
if any	4NM[>W
if it	MQ]N+F
if it's	UhD<?4
if not	_76(g1
if noth	YVW<B9
if paid	s:;/M9
if payment	bNMGOA
if receiv	PD=?H_
if she	@LLIL^
if that	aJU4==
if that's	];C<E]
if the	]W@J1J
if there's	AYLGa?
if thing	aIIIMA
if this	x0&(QF
if we	Xa<9RB
if you	Bg?"aU
if you'd	NPD,Ca
if you're	]E9V+R
if you've	EI7bZ2
if £	^EDVI<
ignatiu	J9[=;[
ignore	A4FoT'
ignore if	cKG<MD
ignore the	)?9vE4
ihn	YWI1>I
ihnen	38rEGQ
ihnen am	?AaYL>
ihnen bis	3<l7@=
ihnen €	1?k?JB
ihr	*dT9TF
ihr anteil	X=PSG>
ihr konto	@3g/X5
ihr vertrag	=G>^CS
ihre	EYVD<N
ihre bestellung	<<[QCU
ihre kündigung	,Y5_@F
ihre vorauszahlungen	^BU7E@
ihre zahlung	[<>TC?
ihrem	@C^QLJ
ihrem antrag	@DXVFI
ihrem konto	T7ZY71
ihren	LAP@[S
ihren gunsten	2EiADD
ihrer	"RNa[5
ihrer kündigung	CK@aG;
ii	RGO:Da
ii ⏎	UKT=IM
iii	U;FQJY
ik	a;:C>S
iker	9]CYCA
il	XNBN=I
il .	D4VW>X
il aprile	L9?UGY
il febbraio	DM<e@,
il ne	=aD9XM
il reste	aQC:F>
il sera	6IV2^V
il tuo	=^ETB7
il vous	S[EDH:
il ⏎	R3SQ=V
illnes	<<UAaZ
illnes .	@?XC]B
im	JQF>]K
im auftrag	=ZB]K6
im neuen	KDa?FA
im vereinsheim	_=RL9;
imag	@CFAKc
immatriculation	AcH@G@
immediate	<RKHIa
immer	BSPT9M
immigration	M:7-?o
immobilière	ZWJ=KE
immunisation	C;GFEf
imogen	=Nc?@I
impayé	k=?2B@
impfung	A=ABFa
import	aa=AC:
import vat	eH?CF@
important	KS>;ZW
important notice	CYDFa=
importe	e"LS37
importe :	b:Q7C=
importe total	8C<aLS
importo	I>VXB?
impos	dLH>ME
impound	^=@a=:
impuesto	QF>SDU
impôt	]=P3>Q
imran	XFU;SE
in !	E;a]@/
in .	YB<SQL
in :	_M;O7L
in ?	TDWCa7
in a	ZH;IaD
in accordance	D<NMNi
in advance	k[2><1
in all	fU7<=D
in an	aG8?a2
in and	aF.]EJ
in any	NR;B[Q
in april	BhGFK;
in arrear	j71QDB
in at	WJI2DW
in august	aKDJMA
in autopay	aML?ME
in before	a;>TNL
in bremen	G>aBFU
in by	p5?HT4
in cash	BLQaS-
in credit	N/fRB3
in days	_IF6YD
in de	.R4RZS
in der	E<Q=5e
in die	Pb9;FH
in effect	JcNMN=
in england	=HLBOg
in error	>BV^H>
in for	HVB4LY
in force	0^4N8P
in four	ZECYF;
in from	QCE^@J
in full	5GGp>A
in good	WR:M9T
in hand	NX>aD6
in höhe	N;aCY9
in ihrem	DBEGLa
in it	a]>7@6
in its	>cDACC
in january	fJ01IK
in march	Q^;SB=
in monthly	V8Y5IY
in my	eD:8;U
in october	X;LUHM
in on	./HoOO
in one	n?:O:4
in open	?CEXGX
in our	MHV)OV
in place	7[AAXS
in re	Q>]9FG
in return	=AD>Bg
in so	[YE@KA
in solidarity	D52a?a
in statement	aFY>C>
in store	8=<Q_R
in term	X[MEM?
in the	HBFLGd
in them	STZ;=K
in there	RXGXH?
in three	c6IUI1
in total	g?@LF;
in touch	B;a^G;
in two	TQOHO9
in with	:^XAX6
in writ	*Z8=?i
in yet	aVBC=;
in your	"R~#ZA
in £	<<V5T^
in één	YXC@HB
in ⏎	]FD:<_
inc	B9LK^Z
inc gst	??HIcA
inc ⏎	@SNLNa
incasso	F3<f?J
inception	]@KEJW
inch	F?IEbA
incl	_9C]PA
incl .	SADaRF
incl gst	^>LNLD
includ	JYRSW2
includ .	MXSOV/
includ ;	VZG=JB
includ a	aAEHZ;
includ feb	<VGRZ7
includ in	LJaTJ3
includ ⏎	<^IDXO
inclusive	DNLcMI
inclusive gst	JLNjN>
inclusive of	IMNbNI
income	S,TFE]
income $	JF^VK<
income tax	D7MSG_
income ⏎	ECLHJc
inconvenience	>DZ?J]
increas	WC;[HH
increase	7R]JBQ
incur	PIG?I[
index	:TAXDY
individual	PBB@K_
ine	;O=7Ae
ines	V?@Y<R
ines ⏎	U@JZI=
infant	<A]CLX
infirmary	N;IBHc
infirmary ⏎	Q?JCLa
info	?VDDT[
inform that	T_GGK7
inform you	=MQCXX
informamo	WZ9K?<
informamo de	WZ9K?<
information	8@;IFv
information .	J=EDGh
information includ	MBNNOa
information only	<GD_LT
information ⏎	J?B=Im
infringement	Y98b@5
infringement ⏎	U;<aA;
ingrid	9Q^FWL
ink	BaEEQB
inkl	46<XEe
inkl .	46<XEe
inmobiliaria	?S@aJ9
inner	NY?WA9
inner harbour	[XH>H>
innerhalb	V>=SER
innert	[BUBC=
innert tagen	[BUBC=
inps	P=b9E<
inr	a@F=Na
ins	FFU>_E
inscription	^PB=Y8
inside	>[5QXL
inside .	>A@>_Y
inspect	'VMU9Y
inspect on	@WY?HL
inspection	HTM.;^
inspection ⏎	?M[HBU
inspector	?a=<?[
install	Bc<1^C
install on	FaGCIE
installation	A8QPZY
installer	^aM8F4
installment	r3(X=%
installment $	aA6U@9
installment .	aONCNC
installment agreement	a>=TK9
instalment	t)+f9"
instalment $	lEHBI9
instalment .	aUC?HB
instalment :	GIJ?Mc
instalment is	l=;=K:
instalment may	hFJ9F@
instalment of	RF,]O:
instalment on	[B>VLF
instalment premium	]?GRMC
instalment £	N<[L>J
instalment ⏎	p;;?A;
instant	?<V?^C
instead	3DRKNg
instead of	7LQDUa
institute	[4]<FJ
institute of	f>EDHD
institution	B]G?YQ
instruct	e1UU<5
instruction	0UPd7F
instruction :	BDA^?V
instruction ⏎	L_EVK?
instrument	W=B@F_
insur	Iq=(N6
insur .	QMLD[=
insur :	0e98FU
insur person	IbLKJ@
insurance	IqD0OD
insurance $	O;Z:FW
insurance .	9aEAST
insurance :	FbLIN?
insurance and	DD@BKc
insurance broker	FY?PX8
insurance ends	=TF?DY
insurance for	EaJFHB
insurance number	@GNGNb
insurance paid	TBRUI1
insurance payment	=NBHaM
insurance policy	?aHGMJ
insurance renewal	BfMIO<
insurance £	TOYIJ@
insurance ⏎	McT;0D
insure	:NLH]Q
insurer	BZ)a5C
insurer .	8JC^EP
insurer has	T?HWNR
int	bDBFLM
intend	=U_AFJ
intend to	@[aDI9
interest	iBa">J
interest $	a6V;GI
interest %	SSVGI;
interest .	]UM>P1
interest added	AFA:Jf
interest at	YXCED>
interest earn	EJaGKB
interest free	]WEAT9
interest from	[<[9AE
interest of	U:^NF2
interest on	SPY<>J
interest paid	<=9<Im
interest payable	@F_HGE
interest rate	dU6NH8
interest runs	nA7DE<
interest to	::c<BP
interest ⏎	EU=@Ja
interim	OC_?E>
interim dividend	<EaHGE
internacional	?UDBaE
internal	HGHLMa
international	FR6[Z@
internet	GXU[M-
internet ⏎	KAH]Q@
interruption	C@E=Fe
interruption ⏎	@AHBGb
interviewer	@?EG>d
into	FZq0C9
into a	ZQL=P<
into your	%6~#=)
introductory	8aD:];
inv	P<Ff=5
inv ⏎	ZC9aD1
investment	8L:BUf
investor	C=_<V>
investor ⏎	G@aBA=
invit	3:W<Ne
invit to	@<HIV^
invitation	K19TeQ
invitation code	EEIGaD
invoic	W?GIOW
invoice	f30s:-
invoice .	;PSFXT
invoice :	[;A^?2
invoice date	mP0*BL
invoice dated	?K[SMF
invoice dr	H;AaE@
invoice due	3@8qB2
invoice for	k:5PB1
invoice no	^==CJV
invoice number	SAB+Ic
invoice of	aCCT?9
invoice receipt	>LIbL?
invoice ⏎	mE;NE>
inès	:NVS>P
inès ⏎	CS^>G@
iqbal	BaSYG<
ireland	R[K2TH
ireland ⏎	T_M5@J
iron	UP>UAI
iron shed	<aIXF?
irs	RE?JJa
is	QTLK8[
is $	dL]7J&
is .	P0O59j
is a	WTEM=L
is about	>kXDD-
is added	g=RHA-
is all	YE9^><
is an	@YKKMP
is and	Q=FGaS
is approv	D=K>aV
is at	bE57KM
is attach	?aS^A4
is available	fLLHK<
is back	:UD?aL
is being	"N^MUO
is book	RU/14a
is by	ZAQ?AO
is cancell	645rA>
is chang	1N:lC8
is clear	i=?KF<
is clos	8^7^5P
is collect	bTE;@:
is complete	:=RU:Z
is confirm	ZA?<EZ
is cover	Sa56CP
is dated	L^YEA:
is december	iAB@B:
is down	V6B[;M
is due	UG["&_
is effective	>O]ELN
is enclos	VP3OAU
is expect	XLY>IE
is expir	aUG>B=
is february	aOEL-@
is finish	=OBcF;
is fixed	LPTZG>
is for	=FMXCa
is free	:76._l
is fully	<IBfKA
is fund	DbGIK;
is geldig	AaIDHB
is gett	J[>BTM
is going	JHbV:/
is gone	:SWU@P
is good	.x8/1@
is grant	JaIHK>
is guarante	Q>@c<9
is held	C=CG[a
is hereby	;OGILa
is in	6VUGNQ
is includ	ICaSC5
is january	54YSR[
is late	]F?BEU
is leav	>X<D[V
is left	8g?YC8
is liable	bIFJN@
is lost	Qe:78A
is march	Y;<[<J
is more	<VLGL_
is my	9EGIaX
is nearly	*uN4H'
is necessary	>ICaIH
is need	8;W]8Z
is no	EO[J7P
is not	5UO[NR
is noth	%+aVDf
is now	N?IX2S
is off	abU;=;
is on	4,QZeV
is one	CeLCAB
is only	Pg>;K0
is open	KKB?8a
is order	WDS=GK
is out	LXAWK?
is over	Nj9HM%
is owed	7CVZFS
is paid	JSSF:Q
is payable	B0aSIX
is r	b>9ZD7
is ready	F)1N9o
is receiv	m9:FHA
is register	GcK@CG
is replac	]CJ:KQ
is request	cEBEL@
is requir	DV4Q=V
is right	3MY8Cb
is set	BM@E@^
is spent	Sg7BC6
is still	YDJ"Gd
is switch	CiI<A=
is taken	TCH:L^
is that	RYGGX?
is therefore	8V]BEJ
is to	a=RA5O
is unpaid	^;E@HZ
is until	X[FJL>
is up	Jf,FLH
is used	VS>YI?
is valid	3t?O93
is verwerkt	<7VXFX
is very	=_BOEJ
is void	XMFXF@
is wait	9=X=ZV
is what	ZM>UK=
is withdrawn	HCAdD?
is your	"VmXL0
is £	~%5>#-
is €	m;8M@7
is ⏎	Z<@JJZ
isd	[@CDBV
ish	SK=;MX
isla	?FaEHW
island	P:B=_L
isle	6[aLFJ
isn't	]HV"LP
isn't a	JBA>Dc
isn't here	bCCFLC
isn't paid	eHABKA
isn't there	8DhFF>
isn't with	MCUDa=
iss	FdHKJE
issu	MaMCO>
issu .	F8=dBV
issu :	KZB8GV
issu apr	@WEFL[
issu at	F;EGLj
issu by	MT]<HG
issu december	^@AUFA
issu for	4TBDaE
issu in	<V?]CF
issu on	WaV4A;
issu ⏎	[^;K<B
issue	Lc8IAG
issue :	IaEKJH
issue a	SS@EHX
issue date	XZT2FA
issue feb	HdMMK;
issue of	5N>WUT
issue ⏎	OkE>H0
ist	YENY1?
ist .	YE=>FX
ist am	c@%W;I
ist bei	F5acB;
ist bis	S]I8<H
ist damit	9BTaB=
ist der	^AO;ID
ist die	]C@TIE
ist nicht	AP+dCH
ist ⏎	:XGVKQ
it	fZV75H
it !	V>>N;_
it .	FZU=3W
it :	aO@8FI
it ?	UKSLW5
it a	VUP;DT
it again	=]KV>N
it all	QHY<?M
it and	bUL05H
it arriv	kD:;JF
it as	ACUbJ=
it at	ZUV6T+
it back	4OUT3_
it before	RVAUQ(
it but	]MA>X<
it by	]8T&1_
it came	5Mi<A>
it can	=bS4^*
it can't	<YYEEH
it come	eJO<?9
it cost	L[@9@T
it could	hE?EJ:
it does	6Vb=GJ
it doesn't	U9XaEO
it expir	IbMGL>
it february	hB@=B<
it finish	;GA2@h
it for	>_KIRK
it goes	GOaP,D
it has	JYOQ;I
it hasn't	T]P?E>
it if	OFZ?DT
it in	RKRP(R
it into	CYg8J7
it is	]P@E;U
it isn't	:Wl2:;
it just	HTa?G?
it look	V:@^E=
it must	a>DUF?
it no	]<BHKT
it now	;ED8Eh
it off	^O:W>9
it on	FDeT"I
it once	OTaHG=
it online	QXH>AP
it open	;UICRR
it out	XDNR8M
it over	DP[Y@6
it reach	cDCFHF
it replac	V>HVIP
it right	QLVXF7
it run	=Q7?Ic
it runs	@kJBF4
it should	K<k<>:
it so	nG98B;
it stay	>KZ]C4
it stop	=iH9I@
it the	WLB=>Y
it through	eNA?=>
it to	^MZ3%M
it until	MaW.LC
it up	aEQ#;[
it was	MMH[2I
it wasn't	LYW=JE
it we'll	d=9=CS
it will	>DBZU[
it with	X]a7>0
it without	Pa;[@.
it won't	YNK*AY
it would	bIJHJ@
it yourself	aEB=KW
it'll	:IbVND
it'll be	;EkMM>
it's	UeE+CH
it's $	_X?I@C
it's been	;QT9YR
it's due	YXTAI6
it's free	[>B?9b
it's gone	@NBAUX
it's good	DBGKbC
it's the	M_HA>K
it's your	(J]aQA
it's £	VLT9U5
ita	aCY@N?
ita notice	]LY@O9
item	GAVY9Q
item :	HF[[H7
item count	NOOaOB
item description	fWNAO6
itemiz	BMV^O?
its	5ba@AP
its door	F;DCVa
its end	5o@@@7
its way	:HmV1%
its ⏎	=ECIEf
itself	]8%]2W
itself .	NE=_@I
itself and	F;JTN_
iturralde	BaZ@E:
iva	N=9T@[
iva %	7DEVFb
j	KUPO>J
jaar	.Wa2>Q
jaarabonnement	^X99A6
jaarkaart	=g?9A8
jab	>M6S9[
jab is	A<HaJa
jack	DILH@a
jackdaw's	XXG=GA
jackdaw's nest	XXG=GA
jahr	R]AD/O
jahr .	9aB=FW
jahre	9V@T:Y
jahren	=ZACGV
jahresabrechnung	XBY@@;
jahresbeitrag	^70b7/
jahresbeitrag von	NCCa@>
jalan	HKKnL?
jam	MB[>FO
jan	^8Fb6G
jan $	^<MR:(
jan .	a=TO;E
jan :	S29S9Z
jan ?	iBE?B<
jan am	J:[67^
jan and	:GHXZP
jan at	W4M4Ia
jan feb	]CE@CQ
jan if	PA?aH@
jan is	QU9[?6
jan jan	2I_@HY
jan mar	hEC9F@
jan payment	KOS@MW
jan so	F44h?O
jan to	A7LKcH
jan will	ZC;9H^
jan £	;?AeS;
jan ⏎	PNFa@;
jannik	WO9VE>
jannik ⏎	WO9VE>
januar	T+OEXV
januar .	[GDUI?
januar :	VZ=>P@
januar auf	;>a=<Z
januari	CTO5RT
januari .	<mOC3*
januari op	7Ag;HC
januari tot	N<U>]<
januari €	1Mb>AR
januari ⏎	QUOK@;
january	L-PP[W
january !	B>D?ZW
january .	W?RTEJ
january ;	UK>H6^
january ?	tCC13<
january am	=<CE?i
january and	7UIBaQ
january are	VVA@HO
january as	=OIU@[
january at	NE21Td
january between	8WUAER
january by	J4E[TU
january february	:DLAXa
january for	IMT8c,
january has	6SLeE:
january if	G;:X9a
january in	T@<5?f
january january	BAC>Af
january no	:=BKZX
january on	:UAXZM
january or	I55ZWU
january otherwise	ZNFAX=
january pay	SEaDD=
january please	cE?>BJ
january pm	P<<:Ma
january r	VF@ZC:
january so	V))OfF
january that	J]AUB=
january the	K#GWKe
january then	X@R>[<
january till	N?KMSZ
january to	7JK>_Z
january was	7BRK@_
january we'll	M>FXEX
january when	PV@EJS
january whether	G>REE^
january will	a<?aA:
january with	MK@ZSE
january won't	KFFaJA
january you	=L;ZFZ
january you'll	;W[EAK
january your	NBW?DX
january £	_+=ZE>
january €	]FH@XD
january ⏎	BBFKKd
january's	MQ[:U;
janvier	=@JVVV
janvier .	FWAc%H
janvier :	XF]=K=
janvier au	L780_U
janvier sur	@DAbGC
janvier à	cD@<X5
janvier €	aCL@LI
janvier ⏎	PQ/NKO
japan	]VOGF<
jardin	[RB7Y=
jaya	EJKcJG
jaya ⏎	GLLjK9
je	4X^I>P
je hebt	<UXRF>
je hoeft	>:@hE;
je kilowattstunde	;YCCJV
je opzegg	>8@hD9
je vous	a8V9DT
jean	VNa?AC
jeder	;LCDaO
jeevan	V;SXN?
jersey	aFELKB
jetzt	T]@<BA
jeudi	JRV8AV
jie	XBC?JX
jim	YOB=@T
jl	>:D9Gl
jln	DHLaMH
jo	5[R[BJ
joan	L;Na9N
joanna	DFA?X[
job	SKZ?:P
job .	9N[]I<
job :	NRR8:Y
job sheet	aBDVK9
jobseeker's	CN_AK>
jochen	ADI=Kc
joe	U><?<]
john	>LGBFg
john smith	DMN<Ma
join	"2MEpa
join fee	G8B<k9
join the	=IGC_X
join us	@PPDEY
joinery	>TKN@Z
joinery ltd	PGZUH<
joint	<ZW<DR
jona	KV6]9E
jonah	TEC[B?
jone	@UE^M>
jonna	TZW7D3
joseph	>6YDFa
joshi	?DFOL_
jour	SE/GZO
journey	NDVL6Y
journey .	R=HAAa
juan	??DBGe
judg	7>_;@a
judge	]@GDKS
judgment	M?Db@L
judgment ⏎	NJEaJ=
juin	6b=99P
jul	]<W2CY
jul $	aJYDM=
jule	T:@@G_
juli	5ZNNCS
jullie	5NA<?d
july	WJS<&W
july .	_;WE4N
july to	b5VI>C
july ⏎	LGDL7]
jump	?SCEXS
jun	LdA;1O
jun ⏎	YU=KGK
june	>L7;Dr
june $	W@<ZJJ
june .	NJ6ISZ
june ;	W;FCD_
june and	JKN5R]
june for	B>AHEc
june the	:DF>Kf
june to	8aH?EY
june ⏎	DS36<l
juni	QT=<WO
juni .	VBA>]E
junio	[Z;9FF
junio de	TWG?HN
junior	k7>MN4
junior ⏎	eEBAJ@
juniper	O@:F@f
junta	g75T=0
junta del	WA?[G7
juror	3>]@Bf
jury	14]4:m
jury service	96T6?j
jury summon	A@GKEe
jusqu'au	<T"-bR
jusqu'au .	G>B?K]
jusqu'au décembre	HJ99b6
jusqu'au février	J_G<>O
jusqu'au janvier	BY;Db.
jusqu'au ⏎	V=AYU9
jusqu'à	GLG?WT
just	6a>[XC
just a	MaH@AN
just after	GC=bH?
just as	?9G^Ka
just for	ILMN]?
just get	KWB@AW
just to	=cBC@M
just turn	FIMFFa
just £	?DGGb@
k	7bR?/W
k .	HTU7:U
k is	I[BXC;
k ⏎	Ed]5>@
ka	5c>?CN
kaap	TH=R?P
kaap mutual	TH=R?P
kaltmiete	;@[XFO
kamau	@aIHWA
kan	cN4-8T
kann	Y9A9UR
kanoma	IDHaO?
kanoma department	IDHaO?
karte	9a3]P4
kassel	>OBMVP
kassenwart	W@@XG9
kassenzeichen	dD<>D?
kassenzeichen ⏎	aE?@FD
kaution	O8e6C:
kaution von	S9a9F=
kaylee	LX@GDX
kd	A]La?<
kd ⏎	GY@^E?
keene	F=IDIc
keep	U_1LIK
keep .	71V[VW
keep an	BFNaL@
keep for	XEO>JU
keep insurance	>^H=DU
keep it	Y_91@F
keep them	=VGB@X
keep this	*OM]NX
keep using	FKJ_N=
keep you	LjT=</
keep your	aS)-WQ
keeper	JKACEc
keepsafe	FU?_H;
keepsafe self	P@J[MD
keer	XAY=FD
kein	UNX-X-
kein sepa	bHD=F@
keine	LR?RFR
ken	eBH?<@
keng	AKE@Ma
kennel	RS<W=K
kennel ⏎	JE?YGV
kennzeichen	^<;6BY
kept	EW5G0_
kept until	?9BM=g
ker	_?BBCP
ker voaz	aBB6CR
kes	^BMHZ8
kessler	CUB@aD
kessler ⏎	CUB@aD
kestrel	EEY]:E
kestrel bank	<@ZaI@
kettl	WC:US;
kettle	R@OO1X
kev	5SAX[F
kevin	O^IIM?
key	KQ'ZAP
keys	Nq0XG"
keys .	>aCWW:
keys are	T^IBK@
keys on	=gHGH=
kfz	XJRL=J
kg	&ELZa@
kg ⏎	2NXOX;
khumalo	aJ:AKM
khumalo ⏎	aJ:AKM
kia	3QQKaL
kia ora	4MQK]N
kick	d?F;NA
kick off	d?F;NA
kid	aQ:>:K
kids	?A/OfI
kies	OJ7Z9T
kiln	KWSVH=
kilowattstunde	;YCCJV
kilowattstunde .	;YCCJV
kim	aDH>JH
kimberly	I@LLWa
kin	@SFWZ=
kind	QOXK4I
kind mit	@TJHMY
kind regard	;J=YCY
kinder	J@DcB>
kinderen	H489Ya
kindergarten	<EJIId
kindergeld	6@k;;=
kindertagesstätte	TACaH<
kindly	qE=T,5
kindly let	m=??F6
kindly pay	aKL;KK
kindly remit	gAECKE
king	_;<<NR
kiosk	@aHDX>
kirti	_a?DF8
kirti mandir	_a?DF8
kita	^S6QA8
kitchen	>JJIbL
kitchen ⏎	AP83[Z
kite	RLIZI>
kittiwake	Z^C9D;
kk	J>LVMZ
kkk	=<>BBd
kl	[I6W;K
kl ⏎	PV<]A?
klaar	9NV<CZ
klaar .	<Q>AG_
klasse	HT87@]
klasse b	Q<?CF_
kloofnek	RC@RHU
kloofnek primary	UE@TIR
km	e86N0K
km h	e>>T?0
km ⏎	]CFUJ?
knee	S7<_CL
knock	aTM2W/
know	CQLB8d
know .	S@UEWN
know ?	XBJ@Ka
know by	"W2:5s
know that	:LAaDK
know where	D@B>Kf
know you	?^Z<R9
know your	[H>[N6
kofi	O>XWDC
kombi	DdEBG8
komen	217Z8g
kommt	9MeH2E
komt	VPU1AM
konto	a"m4D%
konto .	C4r088
kontoauszug	?BB<Hd
kosten	XAKI3S
kosten €	a?LPB:
kostenrechnung	]C?RCA
kowalchuk	KR_Z@"
kowalchuk m	MEa@F:
kowalchuk ⏎	YX7]5,
kowalczyk	GH[;<V
kowalczyk ⏎	DL@NH]
kowalski	YD@>DY
kowhai	EG?>Ka
kq	=D>aBX
kr	bO5E3E
krankenkasse	G@e,:R
krankenkasse ⏎	W;V:KW
krijgt	"JiHRG
krijgt u	4a2Y:N
krijgt €	=?dAEB
ks	Q>G@Mb
ksh	n%YSV"
ksh .	W<8]R5
ksh by	XEZII@
ksh per	YSB@@M
ksh ⏎	f/MIZ%
kt	@cONH7
kto	@F]EIV
ktr	OJC?JY
kuala	BIKaLL
kuala lumpur	CJLaLI
kulkarni	5:aUDR
kundennummer	EX5R<M
kundennummer ⏎	HX7U=D
kundenservice	R_J@J<
kunj	aC@FMO
kunt	W^<C?C
kunt u	VTD<HT
kurian	@YFYNF
kurrajong	=[IHCT
kvp	aSIAH=
kw	A;>M_X
kwabena	@WJ<G]
kwame	YA]5@Q
kwh	hRE0NB
kwh ⏎	aRAC9C
kx	M>TTCU
kx ⏎	A@CWJa
kxd	;dFTJ;
ky	QZM>JS
kyc	=?A>^X
können	?b9ROD
können sie	<XB^4N
kündigen	Rj60B*
kündigen .	9m?BG1
kündigung	"]"k0B
kündigung ist	6N:]CQ
kündigung vom	@^@UF7
l	BG;a9]
l .	K5XPRN
l €	Q@>a=?
l ⏎	NU8A>Z
l'abbonamento	<5B_CS
l'accueil	FaJDG@
l'année	J:V5YR
la	G[DE.^
la box	DZ@9D]
la calle	9W>VEP
la carte	@VF;CZ
la cotisation	eCI=HA
la cuenta	_7]2A4
la encina	P<8RCa
la factura	DB_9FW
la galette	f@B9[7
la haute	CdGDF:
la junta	a<:VC3
la oficina	9dZ>I5
la plaza	aK<9@M
la signature	a:@V@6
la somme	P<=cD7
la sua	CP:a?C
laat	4R9:>c
laatste	<a?;FK
lab	QQE<AZ
label	N^PL?@
labor	MDB7Fb
labor ⏎	?LMAN_
laboratory	JDJ?Lc
lachlan	KEC_H?
lad	QAYBX?
ladi	ZO77TK
ladi and	;[JJKY
ladle	8a=;[8
ladle ⏎	8a=;[8
lads	c<9:6U
lady	X=EZR@
lady day	W@G[GD
lag	S:RSG?
lake	JN3PJY
lakeshore	J;LS?]
lakeshore hydro	ELBaLH
lakeside	GL<PYS
lakshmi	aCQLR<
lamb	DO:8]Q
lamp	L<W/RX
lancaster	?F=;Nl
land	JKOU3Q
land on	>MGAO^
land registry	C=H^IU
landlady	QRHXD>
landline	;>?a?a
landlord	2fWE2O
landlord :	?a?LGO
landlord and	;_YIJ?
landlord's	Ij;4=D
lane	Z;A'3l
lane allotment	=NF4Gg
lane surgery	>>FHIf
lane ⏎	VLP5;U
lang	8Z89b8
lange	6eBWE;
lantern	8I7WZM
lantern bank	=I?8Ua
laps	^j1<P"
laps if	a;GC^?
laps on	Ya<MH,
lapse	?m3:>>
lapse on	BZ=QHL
laptop	QK3=c4
larch	<_LRQ=
larchfield	7AEdIQ
larchfield residential	=DJ^MS
larder	TIHYS<
large	N4>?Za
large print	>FJEDd
larger	Z>BHYE
larkfield	W_Q=?3
las	NAB=Ef
las :	8R@B?_
lassen	Q_A?BD
lassen sie	U[CFD:
last	Rc,WHA
last .	@TDPa;
last chance	SWD7Z8
last date	t;6?7.
last day	BLUSa<
last days	TbD@@>
last direct	@BB[MZ
last instalment	Y><aH>
last lesson	QRC;?[
last of	@aFVF?
last on	YCCWG?
last one	WU7Y30
last repayment	T:=Q<Y
last service	AkI=G5
last test	>aHBDP
last time	OB6WGX
last two	]W<:E>
last until	6d=78Q
last will	=<GFJh
last work	?Ya@K8
last year	eK0K4M
last year's	Da;63^
last ⏎	e@FABC
lastschrift	-<4s>;
lastschriftmandat	aAG@JT
late	_(MEMR
late .	T:[8IL
late fee	OL9aS3
late night	>VI[W<
late payment	aGLMD=
latecomer	PEAW<U
later	kUP#9=
later .	S]L<<E
later is	RRD;HW
later than	m=U&E@
latest	t"L"QD
latest .	h1a/06
latest by	Z@>@HW
latest february	X=9=c9
latest jan	WH?@aD
launch	M;?;a?
laundry	6YG<=a
laut	P@_7@O
lave	8Z:RZ3
lave vaisselle	=I?Xa9
law	MdJ/>O
law to	=V<@Ib
lawn	=L8aYB
lawn care	BE>]WE
lawyer	A@EHbB
lbs	G?PKL^
lbs ⏎	H?IMMa
le :	PX@WD=
le avril	PaW:@2
le compte	^CFWJ<
le confirmamo	9;<]GZ
le décembre	d,UG.J
le er	gB2B;T
le est	7?@eCR
le février	UK"HaI
le informamo	WZ9K?<
le janvier	3GTSE^
le mai	CG@;Fd
le mars	L^O21P
le novembre	b:9OF=
le service	KZ@;CV
le sur	;C><g?
le trésorier	Q@A[GB
le virement	;>f?G=
le à	V<BX>G
le ⏎	ANRH%a
lead	O7D8_W
lead to	QA>;_C
leaf	PQ:WOE
leaflet	G;A@d=
league	^K=SQ7
leak	JXJa6C
leanne	MEDUY<
learn	G2;OfK
learn to	7ADaa<
leas	DdJFKC
lease	2~%9,/
lease begin	V_B@@9
lease is	SaHCJ?
lease ⏎	<gIEJ<
leaseholder	fE@DL?
least days	=WJLLV
leav at	JEHCFa
leav on	Y@DBY?
leav the	LaGFH@
leav you	>YOXI<
leav your	mG+H92
leave	CaSD(W
leave .	8g;3?Z
leave a	W?>GK_
leave begin	?8d>DQ
leave it	kAO@5?
leave the	DU8>VV
leave to	9]>aK>
leave us	8FgR?9
leave your	9J0b>[
leaver	<YVBIQ
leclerc	b_-D2=
leclerc luc	^LD<HQ
leclerc ⏎	La;T95
ledger	OCBbH6
lee	V;;R;Z
leed	4cH7;X
leed ls	HI@AOc
left	:sHKG8
left .	0a1MY.
left :	Ek6>5@
left after	SPC>CX
left behind	ObICE<
left for	l@3;JQ
left in	^:DHFY
left on	5mGK:7
left over	5=]aHV
left the	IP;bD8
left this	@=]PLP
left to	,KGa;_
left us	8^YII<
left with	NLa?G@
left your	iF8GI@
left ⏎	HrI282
legal	PLC6XX
legen	6k>?D8
legend	a@GGDF
leiden	b9@D@T
leider	Ub0-@O
leider nicht	:_<5FW
leisure	7F?d@S
leisure centre	B>CWH]
lemon	FAYD?Y
lend	Eb<?AT
lend llc	EEKFMa
lender	IO>8Bf
lens	R_@QQ3
leo	a<S@AB
leonie	QKP=LV
leonie strand	KOS@MW
leopold	9aa;E>
lerato	VX@RG?
les	[>7=ZQ
les frai	6YD?c=
les glycin	U@a<F@
les petit	MA@aB:
lesen	A@AFbC
less	L=ZK^+
less .	<ADV]P
less deposit	kI>7FD
less exces	BIaJIE
less than	8Z^8RI
lessee	A_@?BQ
lesson	d>&@ZD
lesson .	]DF@HT
lesson :	dEB?F@
lessor	@QLGJY
let	LbE//a
let it	NQ059b
let the	JIUa;F
let to	XYCC?D
let us	Z_S+->
let you	Dn?<;<
let's	jOB@=7
lets	4lOM4>
lets you	9lCB?6
lett	0aBa?A
lett us	@NHWJS
letter	P-%iCa
letter .	a3+8Oe
letter is	?BSZHT
letter of	8:7i?[
letter will	HQH_K:
letter ⏎	E<;aWT
letting	WSYH98
lettre	A]@VW0
lettre recommandée	LbIEH:
letzte	aT7N=7
letzte frist	f>?9FE
letzten	<VA9E_
leur	K?IAH^
level	IaE?.a
levi	a55V@P
levi .	bIGAKG
levy	l;1[>6
levy $	_V;I<<
levy for	e>;P=>
levy statement	]IGVI;
levy ⏎	Q?MQES
liability	YfNOD*
liability $	EbMKM>
liable	mJ?:G6
librari	JM;V<X
librari ⏎	WO@[?9
library	S?;K5b
library ⏎	_7EI9P
libro	50V:>c
licenc	CeGHB?
licence	D~%F:&
licence .	LaDS?;
licence fee	]M@PFA
licence for	<kIDC:
licence has	C<Z:Ya
licence is	SQF4@[
licence key	AdGBE?
licence no	WDAU>P
licence number	YMV:DO
licence ⏎	Td3OJ(
licens	Na3Q3B
licens ⏎	VR=I>S
license	Ta92JI
license ⏎	>aCB<M
lichtbild	EbHFL>
lichtbild und	EbHFL>
lido	<SIZHO
liebe	VHQS(I
liebe eltern	R;<YCP
liebe familie	ZTLJC>
liebe frau	Qa66CU
liebe mitglieder	a?AUG9
lieber	=cc@9%
lieber herr	QWRCE9
lief	@CGEEa
lieferung	I77[]9
liegt	[LE2<X
liegt bei	XCI5Ca
lien	bF<0TN
lien on	GBLFNa
lien sale	i>F?A=
lieu	MA4ZPM
lieu de	A]F@^;
lieu le	R5>a<L
life	<FVES]
life .	A/HDRm
life assurance	T=ENNW
life cover	Xa@@C7
life insurance	CN@UM[
life ⏎	7^QLPH
lifeboat	:?VYFX
lift	a**;Jj
lift a	a5AaBK
lift ⏎	b9HB?R
light	KO?XW>
lighthouse	QB:U?Y
ligne	VN:T?L
like	W="IJl
like .	L550ad
like a	2RCaY>
like it	QI:W;W
like last	aBB=?Z
like the	_>WAH@
like to	GW</;f
like your	U9GD[U
lim	TAOS<Q
lima	A]D@GZ
lime	O>TPLT
limit	VNB,eK
limit .	VM81_J
limit and	FbMLM?
limit ⏎	QIY9JS
limite	jW7/>1
limite de	W]F@J9
linda	XTXAC>
lindau	V?@CIa
linde	ZT85AS
linde ⏎	aM87BX
lindenau	Z@TBLN
lindenhof	cB6QG>
lindgren	;<Q=Gd
lindgren ⏎	?BWAHa
lindqvist	XJ1KUS
lindqvist ⏎	GB<RHb
line	LN7EVX
line will	KZ?[C;
line ⏎	KZ>D@S
ling	=cXNC9
linge	M]?5X;
link	HB>"nN
link .	LaA?];
link to	B=G@cF
link ⏎	?QSGKU
linkway	h=G;DD
lion	G@:8Nf
lion city	GOF?HZ
lion ⏎	S>CDFa
lisbon	GDXI8Z
list	U8"XN[
list .	Z@?aH2
list :	[IQ@EK
list for	L,=X4d
list of	:]<AH_
list will	JRB^H7
list ⏎	9A@8Pc
liste	;ECHJd
litr	I:CUUU
litr at	aDBDY>
litre	SF<OVQ
little	S2R>P[
little .	DKaELA
little acorn	N6DT=[
littoral	<@SQZQ
littoral ⏎	>EUTFV
live .	@NE=Ba
live in	I[XJK=
live with	Z>IYGK
living	6Ja=OQ
livraison	T:Y2^5
ll	EFD=Ng
llc	SXN3?N
llc ⏎	NSQ:AP
llp	WMV=FI
llp ⏎	OEY@HQ
ln	=RFNI]
lo	MV2T;J
load	a7a3@H
loan	I@8UJc
loan .	:BG<Ci
loan :	FWH@>Y
loan a	J>:bGA
loan date	E<^QH=
loan ending	W<6^A;
loan from	B=8aaJ
loan is	5D]dG9
loan number	URC@LS
loan of	KX9<c6
loan was	aI7XMQ
loan xx	W>H[F?
loan ⏎	V<TO9N
local	L?FZe7
local property	=A?eLD
local tax	@KJZ]@
locataire	Q[EEH?
locataire :	SaG9IC
location	IkG6@A
location :	JbFAFH
lock	ad(FS%
lock .	T?B[JB
lock in	Ka;:]4
locker	>]2aB4
locker and	9_FUE=
lockridge	aeS&*7
lockridge isd	[@CDBV
lockridge state	ZW:7HQ
lodg	a4OLP>
lodg by	n>5HF;
lodg with	C>@[]A
lodge	UeL32>
lodge ⏎	]aGGF8
loft	T8JOa?
loft ⏎	VEQPJ:
log	Jb<P:I
log in	L_@S?;
logement	Y7TSBG
logg	QRE[E:
logistic	;5XQEW
logs	aLJCIC
loire	X3BZ?V
lomax	HAKHMa
london borough	?aMMJP
lone	CSXF[:
lone pine	CSXF[:
long	MO'MLZ
long as	HC7W5b
long term	L@GGMa
long ⏎	a?AMFT
longer	@k=^E,
longer .	MW:W@H
longer appli	:>G]EX
longer be	GgJGF:
longer valid	GcMCGA
look	JOVB>X
look after	PaLW@3
look again	C>FUG_
look at	+]Q@E^
look for	PQ]:G7
look out	W=a4I:
loon	_BZFJ=
loop	S@FCXU
loopt	+_5D^6
loopt af	?eDJG9
lorraine	U<=WKL
lorry	NU>=IW
los	A6T=Va
lose	FU-E,e
lose you	;a<Y?9
losing	PaIHE>
lost	Ro,07H
lost .	Zj437'
lost property	Q??FL[
lot	]:I[J>
lot .	Q9T<a?
lot :	TI@PGS
lot ⏎	n:8K83
lote	A9]>HW
lots	h553YC
lots of	eDD@GB
lottery	BC?FbF
lou	:K:a=U
lourd	eBBF>=
love	P@aIRE
love from	UVCC@Q
love the	]GF?WB
love to	bD;BZ7
love you	WUH@FP
loved	@McFF<
lovely	^<JY6J
lover	81B=o7
lover ⏎	?9EBg<
low	S3T?PZ
low .	a<G;>T
lowe	PNH?Fa
lower	]R:89T
lowther	4UeIHK
loyalty	@ZVSC?
loyer	SZ1T>1
loyer de	b7@OD=
lp	6L[G@X
lp ⏎	<C_@FR
lr	:gERF6
lr kxd	;dFTJ;
ls	DP?FMa
lt	F_K[J9
ltd .	ZG?NFS
ltd ⏎	O=fEEF
luc	_XJ2=D
luc ⏎	b?R?GA
luca	PVDaJ8
luck	6<_XEL
lucky	4BT>g;
lugar	C;FCGg
lugar de	G>JHLe
lump	D6bV=L
lump sum	?JaJN[
lumpur	BJLcLH
lunch	I@3<Vc
lund	;N8VR_
luz	UOC9IX
lycée	M9:W=[
lyle	:?DZVY
lyon	=OCMHb
lyon ⏎	8HFQKd
läuft	>h**7P
läuft am	VVA<BM
m	JPCK?V
m $	dME>HE
m .	Q]>UC:
m december	X855c8
m k	;><;Ah
m pesa	O:aX9/
m ⏎	F[XV7A
ma	N@A@@e
maak	fP@8E:
maak dan	aTI>KH
maand	G^W-;B
maand .	2Ya;@8
maar	<7V[@R
maart	FYBM.S
maart .	NTGH0U
mabel	BMFcHB
mac	:HE@Ee
machin	B_G=[9
machine	4N3U5b
machine was	>>FXLa
madam	AkP;S/
madam ⏎	PXV=U=
madame	OR?I5V
madame monsieur	KXA8DT
madame ⏎	7T?]DO
made .	_H>SD<
made before	O:HDXa
made for	:OO]UI
made in	@TSCHY
made on	2PXX:[
made the	ZPDaG=
made to	RCRB]>
madrid	;U:5Ba
madurai	@AJDLd
mag	@KB^GA
magazine	aPFQ@>
magistrat	Y38X=S
magistrat court	S9<Z@Q
mahnung	a/1^;1
mahnung ⏎	n<@0B>
mai	*@1LXd
mai .	GJD>J_
mail	=ZoEE2
mail .	TGL_C7
mail by	5AcPCK
mail it	P9a9BI
mail payment	@LMaPV
mail to	e88K<Y
mail ⏎	IZc881
mailbox	aPUDE=
mailbox by	[JVFG@
main	FZ';Fa
main street	LaD?PH
main ⏎	BJBGKa
maintain	TG:SGW
maintain sufficient	aC:VFA
maintenance	j7K%0V
maintenance ⏎	KFJBKb
mairie	IG7C.f
mairie de	OM<J4]
maison	?7A;fF
make	fMBGCH
make a	WfG@?6
make it	]4V9OJ
make payment	bJFDID
make sure	cT7P?-
make this	b;ECBT
make your	g:A<ES
make £	N@UZ@;
maken	_9U.?R
maker	6Z<T_5
making	IN<;bJ
malabar	=[<CHT
malabar grameen	BR@DIZ
male	Q8E=Gj
male ⏎	GBKIMd
malerbetrieb	dE>CAD
malik	?aICEK
malik ⏎	DaIDED
mall	CbDJ?<
mam	<W?:<e
mama	c8Y4;E
man	^;B*Kb
man was	IX@AIZ
manag	?SEULT
manage	bL@;FO
manage it	bCIDNA
management	]D@EQQ
management office	TA=]II
management ⏎	ZTN:X@
manager	<PPIRX
manager :	?9MHIi
mandat	XQ<S@5
mandate	1M7aCS
mandate for	@T?KFY
mandir	gY<AB3
mandir college	_a?DF8
mani	E?IP_D
manor	a:A<^E
manque	d67/;]
manufacture	X>IDEa
manufacturer	<NFNKa
manufacturer's	>PEF]D
many	FL-[PY
many of	ACGJJb
many people	=DHKa[
many thank	G?D_?Q
maple	VW7OSB
maple harbour	ZQ?:SQ
mar	MU-9ZX
mar at	XOG<BU
mar mar	H?MHNb
mar to	J?SPXM
mar ⏎	U[/7XG
march	RX47S]
march !	MY432^
march $	bHADJK
march .	OX@;VR
march :	L>:Q=c
march ;	GYU79S
march ?	h<BBAC
march and	+aJFj?
march are	XWKKK;
march as	QREYM?
march at	[1N56^
march bring	J>@]?Q
march by	9P[@Ma
march has	:V>AE^
march if	[6DBAb
march is	0S;e>J
march on	EaJGHJ
march or	UD:>D_
march so	VQV<DH
march that	PaJIK=
march the	KQV9VD
march to	SK-<VY
march unles	Za:>B4
march when	:U^CJ;
march will	]=WIW2
march with	@]BEDS
march £	GHVYA>
march ⏎	9a%EDc
marco	@SBHHW
marcu	MI;36f
mardi	O3<7:f
margaret	UaDT&:
margaret kowalchuk	;V<bID
margaret your	UaDBH<
margaret ⏎	KTVV?2
marguerite	NU7dGD
maria	IkJFJ6
marina	TK=4[R
marine	4XACD_
marisol	QgH2BD
marisol ochoa	8j?C@E
marisol's	KY[G9=
marisol's cake	KY[G9=
marjorie	aGDHHJ
mark	:aV=>O
mark :	HaLHM<
market ⏎	a8<?W9
marlowe	YVBQA=
marri	2ATBAn
marri ⏎	HBMMJa
marriag	IBKLLa
marriag ⏎	IBKLLa
marriage	J47Y@a
marriage certificate	TA=]EE
marrickville	aTBF>?
mars	aYBE(D
mars .	QUPR68
mars ⏎	ObCBH9
marsh	UWP3RG
marsh ⏎	MSW;BN
mart	B4ZMUO
marta	V=<MBZ
marta ⏎	@GE:Hd
martha	:BIRIa
martin	9VW4DX
mary	R>ZDCN
marzo	RPJY+@
marzo .	I>.a:U
marzo de	M^PL96
massage	4kD@Q0
master	^><YA5
mastercard	a-9h@0
mastercard ⏎	TDI]L<
mat	GF>RN[
match	X*aGED
match on	V=VYED
mate	GF8SWU
mateo	UV6N:M
mateo ⏎	=aAIFT
mateo's	fVCC>5
material	OEKQ>V
maternity	CSm/=6
maternity leave	EaBDNK
maternity pay	:4h;AO
math	*HS1Ze
mathematic	K?^@EK
matrícula	TY;9X9
matter	a,9WVG
matter goes	aEJGHD
matter is	PFF]L?
mattres	:I8[GZ
matur	;cd79)
matur on	7aa@A0
maturity	Ad^B95
maturity .	ZRUGF8
maturity date	4Za<FM
maturity value	?RVDJQ
maureen	TcYC4*
max mustermann	BHKFMa
may	T[-7Ha
may !	O^FBA@
may $	c:<ND?
may .	Mm2CGC
may also	[YONP?
may and	;<?YX]
may ask	KQT:<Y
may at	Q=IIFa
may be	VE1,Re
may concern	>8YCKZ
may follow	gEH:JA
may have	McBK@H
may lead	bIIAGF
may need	BH89]W
may not	PbH>EF
may pay	d?E:DP
may so	5DS?De
may start	=:FFZ^
may stay	E@HGIc
may take	KbL@LI
may the	?FHaKR
may to	[NOL@G
may we	]8TWB:
may ⏎	?GR6W]
mayo	KL6[@M
mayor	3H>A]]
mazda	[>@WV8
mazda hatch	Y<JZKK
mazda ⏎	ZHFAX:
maître	n:=6A7
mb	H[C?VJ
mbbs	C>KIMd
mcst	RCU8Ca
mcst ⏎	VDV;EV
md	EIF<Gd
mdm	OTUM5J
mdm brandt	TYCTH=
mdm lim	WN[EB>
me	zD"CL?
me !	=SE_AE
me .	ZW=:?M
me a	RJ=M>Y
me before	a<@>UL
me by	f;+-VE
me on	a>?AGS
me the	:QF]FO
me till	aFAO@?
me £	h>@=CB
me ⏎	AGKGMa
meadow	aEBRL?
meal	K7QEaR
mean	^cB63F
mean a	XG@XFJ
mean that	AaLKMH
mean you	VPaFI9
meanwhile	Z?[=CM
measur	U>HJ_A
measure	@;a8]M
measure your	?G^<EQ
med	QT>R1Q
med .	UA8X7S
medical	EX:BAd
medical aid	T@8WJT
medical card	Y_AHK7
medical center	a;ARJ@
medical centre	AHKFJb
medical insurance	H?UKN^
medical payment	JaOOO?
medical record	DENEOa
medical ⏎	C;CZ[G
medicare	X9G65d
medication	BCMHOc
medication :	CGNIOa
medico	>[D4DW
medien	P::E@[
medifirst	DFY<KV
medifirst health	DFY<KV
mee	XM;JAT
meee	JLNAOa
meer	GB0f:M
meer te	@AAdG<
meet	W)=,@m
meet january	;LHKNe
meet of	UC;:Fa
meet on	_5:>>a
meet you	;9@U[[
meeting	>?ZGJX
mega	UGHJ_<
mehr	-a4fA@
mehr .	BaFFHD
mei	W:0O6a
meine	]6Z<?5
melden	.M:TCe
member .	@:A>>i
member :	*O[@<_
member are	IA[?CR
member fdic	DJHBMa
member id	AVL@IW
member mrs	EE^VK?
member no	=UHCHX
member number	GGLMMa
member of	M7MV@U
member since	Aa@FAR
member statement	>E?GGd
member who	PVVSE:
member ⏎	M<NZIR
membership	Cn"V"E
membership card	DgKE9@
membership is	GU@3Ac
membership will	=fGEL=
membership ⏎	9]BC@Y
memo	_I8L>L
memorial	S>VX@8
mend	X3NB3a
mend .	QE[>JN
meneer	FZJE=U
meneer de	BRB<Ha
meneer hoekstra	UVDUF<
menon	>ARBIa
menu	Z;:MPQ
mer	C>GbG;
merchandise	=c:8;a
merci	G(Jf?Q
merci de	^=DGLR
meridian	@F@ZGa
merlion	7ZY;BZ
merrion	CNDQ]@
merry	=AQe=8
merry christma	LI<aE?
mes	UZQK81
mes .	6_CYG>
mes de	?aHCKH
mese	GJR8]J
mess	VD9aI?
messag	V]E9FQ
message	?P=b;N
messr	VS;XJB
met	7GHTUY
met by	6G;kJ>
met de	M>^9GA
met december	a=T9A:
met februari	>SCOa9
meter	fJFJ2D
meter .	XY>VC5
meter read	W=S-FX
method	IVSC?W
method :	?EaUKH
metro	F;EYDa
mevrouw	>VLRKL
mevrouw de	/U5_;T
mevrouw terpstra	[OO7IB
mevrouw vroom	RPB9>Y
mews	PU=aG8
mews ⏎	JW?_G;
mg	8TU:?^
mh	IdDEI<
mi	?[QEMU
mi ⏎	>OTIN]
mia	L@DTIV
mick	2BT;Ad
mid	@AB]G^
middle	SKY?FM
middle school	UGX@HF
midland	?PMAb<
midnight	AU45jH
midnight .	;PD><e
midnight on	Va?:^;
miete	CL)Z9a
mieter	O/XO?S
mieter :	E<SVFV
mietverhältni	=e<JB9
mietvertrag	UVMJ?@
might	_Y<?>D
mijn	_178>]
mila	>IXCGW
mile	6dAH'W
mile ⏎	4T<S9_
mileage	?Zi.DH
mileage $	WHYCL>
mileage ⏎	@V[ALV
milk	i;C9IJ
mill	VHX+EV
mill lane	aJ=?GJ
mill road	Q?HIJ[
millbrook	FWXRC>
millbrook public	BHaZJ=
million	0DKHhI
milner	[H:P>K
min	WR(FYH
min .	T[B=Q=
mind	aO+S3;
mind ?	TIIaK:
mine	LTR?9X
mini	E3;RaN
minimum	jY)/BK
minimum payment	nA4?E6
minimum term	1h?56R
ministry	8W[8AQ
ministry of	8V[9AR
minorée	aFGDDD
minut	+LH?Kn
minut .	UL;>OU
minut and	GHKJLa
minut before	?<BWBX
minut of	0@=<Tl
minute	1R@HXX
minuten	B?[ECZ
mir	e1L1:R
mir das	aB:>IP
mirador	8AYXW<
miriam	dD;?HK
mirror	DaIEEE
mise	WVT9CH
mise en	UXA<EL
mismo	ZaE?I8
mismo día	ZaE?I8
miss .	HaVDJ@
miss a	[CF6D^
miss payment	cCC=HD
miss the	KNa5U<
miss you	JL5XSN
mistake	bB<YE@
mit	2dQJO?
mit .	OHV>IS
mit dem	3Ya?EP
mit der	-@BdBa
mit freundlichen	?XP>LT
mit ihrer	=PE^IA
mit verwarnungsgeld	iEBCG2
mitbringen	XR;@JS
mitgli	9eCPB9
mitglieder	U];PA3
mitglieder ⏎	a?AUG9
mithin	aDMC@@
mitte	VAW;GM
mitte ⏎	VAW;GM
mittwoch	<UZ?CP
mitzi	[TEBF?
mitzubringen	EaJHL@
mitzubringen sind	EaJHL@
mix	NQCaI@
mixed	C@CFbD
ml	KEBbBD
mm	<XHWGO
mme	;RWC._
mme solène	:U<9?b
mn	DMIGJa
mn ⏎	7QJGKc
mo	3_@TPI
mo ⏎	AbFFH?
mobil	PHZ;JE
mobil ⏎	PHZ;JE
mobile	HLC[&[
mobile :	9YBa=J
mobile ⏎	VA3Z;K
mode	EPIdJ>
mode :	NFFaJA
mode of	E[PXN>
model	@QC4[U
modem	<?@jIA
moet	_a8;E3
moin	ITJIZ@
moira	?UF?LZ
mois	3cPLND
mois de	?C[]I8
mokoena	[NIR3D
mokoena n	eH?EJ?
mokoena ⏎	QM@Y@J
moment	WUBBD?
mon	I=A-Nh
mon dec	GA@;P^
mon feb	>Ba?B_
mon jan	U7B58f
mon to	>?<GY_
monat	_]*L7/
monate	FfP,=G
monatlich	@Ba6;W
monday	]?0IJX
monday .	dBHHD?
monday april	9IDPLa
monday february	?>FGWa
monday january	k573FK
monday march	CO?Y?V
monday th	fHEAG?
money	r3Z@F5
money .	9ORP^I
money back	NYP<>L
money before	aLH@FB
money by	n4KF>1
money in	]C1JXO
money is	[7T4RH
money no	j=>==>
money on	gM968H
money order	k@@LA5
money out	>NBCAb
money stay	G?HHJa
money to	PA_BA?
monitor	^YOH6-
monsieur	Na?53R
monsieur ⏎	TW:I>L
montant	U)C[1L
montant :	H8U^@6
month	RnG<M.
month $	j2<NM:
month .	:bQA_:
month :	TRE4SV
month after	_4]>A<
month and	Vd&DBC
month as	AIKbL:
month at	Ga7P<F
month deal	AcLCEC
month end	t1V'50
month for	>>=3iS
month free	QFC?a<
month is	NI]SM0
month notice	=iECH9
month of	GgX?84
month on	Q@FA^W
month payable	>^IKLM
month so	4Wb;X;
month taken	B[I7IZ
month the	FYV>JE
month to	>aY,3U
month until	HYBYE?
month's	Q)*f:X
month's notice	F7CeIL
monthly	MKFA4f
monthly account	MDE@C^
monthly amount	QAYSH7
monthly contribution	aS:AEL
monthly direct	MG9e@2
monthly payment	PFJP?V
monthly premium	_HH@JI
monthly rent	9cLHKJ
monthly salary	LT_LO@
moon	J8::X_
moor	_U9T<5
moorline	=QAYDU
moorline ⏎	=QAYDU
more	?_KW?L
more .	Kf9R8@
more days	GaIIG?
more from	P@:_W<
more on	S_OJL@
more than	JFY@MW
more to	A<Z^IB
morgan	HCLJOa
morn !	7=E[d6
morn .	=Z[4MO
morn of	d@AEHA
morning	gGC<D<
mortgage	K]'a0I
mortgage account	?NCWJV
mortgage company	IEBjF0
mortgage statement	bNJEPG
mortgage ⏎	NaC:?U
moss	8,USS^
most	LYU6ET
mot	Lf@P5;
mot runs	AcJEE>
mot test	YaKJF<
mother	R4?DXa
mother's	P4HIaa
mother's name	J:NKNh
motor	TX<GQI
motor finance	QA@WJT
motor insurance	WQU2BL
motor vehicl	JOA9F]
motor vehicle	;ZGSIN
motor ⏎	X[=I;G
motorist	FhMLJ:
motorist ⏎	KaNNL@
mount	HIHWa2
mountain	]MGRL=
mouse	bIHEI@
move	-_]5>V
move from	:T_GBG
move in	]V<<8N
move out	8i?WC3
move to	/]SP9P
move two	<HZ@_;
moved	ULS#(a
moved in	cW68DJ
moved out	DQd:I9
moved to	TO8P>Y
moving	1dCGUM
moving !	>=BGVa
mp	N_ORO?
mph	P@IKI]
mr	L[KL?N
mr .	<KSQ_H
mr a	EfJFA8
mr achebe	AAFFLd
mr and	MXPPH=
mr b	@K@<aU
mr desmond	NCVYJ=
mr e	]FJ=BW
mr j	HSS@FR
mr leclerc	fG@AIC
mr lee	UJHYH=
mr lim	@CBXJZ
mr mokoena	WP>VF7
mr mrs	A[/MYO
mr mulhearne	P=aDEC
mr osei	SBV7HZ
mr p	FI7]MO
mr r	<[a9J<
mr rawcliffe	bK?AT<
mr s	RUPWA2
mr stanley	V=GDH_
mr t	S<RUAO
mr van	PXBUI>
mri	ACHFLa
mrs	HLV[M>
mrs .	LPDY:Q
mrs a	SA5bAN
mrs adeyemi	DRJ[P>
mrs b	ZFEWG?
mrs c	OF?WMT
mrs d	GBDRdB
mrs e	SL>aMB
mrs f	5OBaEL
mrs j	[[KFL?
mrs l	;>AAKh
mrs mulhearne	Y@a:D;
mrs p	>BKYE[
mrs rawcliffe	QJZ7Z4
mrs s	@RJBH^
mrs winifr	9aO^C8
ms	>^?U1a
ms a	n@=7F9
ms daniel	bO;>G:
ms leonie	KOS@MW
ms r	@CJCKb
mt	=d<aD7
much .	_M5ZH<
much tax	BJ[>MT
mud	V:;YLI
muda	J^KKO@
muddy	GB9YWU
mulhearne	hKa;+,
mulhearne ⏎	aTO<3;
multi	=_EBET
multi trip	HaKJG>
mum	FZ.XLM
mum of	HXDaC;
mumbai	@V=QEX
mumbai ⏎	<UFDK[
municipal	[_EC5>
municipal court	X>FVEM
municipal de	RP;?BX
municipale	S@D[B?
municipale de	S@D[B?
municipality	aF:OEN
municipality of	X;=PEV
museum	BfP?B?
museum ⏎	:XW=RF
mushroom	DDaGW>
music	VC;D7a
muss	a]9G=C
muss bis	_X7EF?
must	vc&"X2
must ask	]W>LL?
must be	mW"9M>
must come	<_I>GP
must end	@BJEb=
must get	aAFGFK
must go	?PMEa@
must have	S[F57R
must not	@ZCCGQ
must pay	RAXD[8
must reach	l@36AL
must send	DD;MIc
must tell	A_XBK<
mustermann	>TF@Ia
mustermann ⏎	?WHALY
mutua	@TEBD[
mutual	MeJF9E
mutual bank	LY><AX
mutual ⏎	;eBRG;
mutuelle	KRRO/E
mutuelle des	CZSO<G
mutuelle du	WK5M?U
mv	@WHN]D
mwst	d;Q7:G
mwst .	bCR9<>
my	hS0>KE
my account	r;69C5
my daughter	?[ECKT
my last	@ZB=CW
my son	?RLLI^
my wife	_>HHFN
myself	ZOX?B:
más	M/9^TO
mängel	<aXAE:
märz	;VEMNR
märz .	RHSVB9
märz im	SCWOE@
märz ⏎	<;D@]Z
möbelhau	ODDOZ<
möchten	Ph8:A0
möchten sie	;i@EH;
möglich	VYF,;T
möglich .	[QM9=A
mühlgasse	QBM;A[
müssen	:DW[IV
müssen nicht	<<WaKY
n	M_@O.O
n .	_SBJ=9
n a	5LPdKM
n mulhearne	IB>ZIS
n th	;[HWNO
n ⏎	T]9I2S
n'a	a>@6W;
n'a pas	a>@6W;
n'avez	J.2e?S
n'avez aucune	S7<UG_
n'avez rien	:FEeI@
n'est	;e>XAA
na	-cYR1.
naar	PGO/YS
nach	T^=U@,
nach dem	XZR/D6
nachzahlung	V2a@61
nachzahlung €	[9RH;?
nacional	CP@>I^
nada	*4Yk:4
nada .	<?bNB@
nada pendiente	6?<iF@
nadia	OG4RAa
nagar	NXDZF=
nagpur	O=TSMV
nair	:?=MQf
nair ⏎	@E@OIa
nairobi	a/W1OK
nairobi ⏎	c7]8;6
naissance	DjHFI<
nakagawa	5XCaEI
nakamura	aABGGI
namaste	Ze8799
nambiar	CJBGKa
name	6e98Ee
name .	[^IBF4
name :	1[EF<c
name a	I=NMOd
name and	X=B<Bd
name are	CHDGKa
name for	;<AB_Z
name has	]WE@B;
name in	6U=BDe
name is	?aKGHH
name mrs	IaLKLE
name on	aB97OT
name to	;DJKKf
name will	M;LYLV
nana	B?HKZX
nashik	<=_SEU
nashik ⏎	?AaTGH
nat	CAX=Jd
nata	RA[<GE
nathan	BIE?La
national	FPe0HI
nationality	EgIEH>
nationalité	IaKHGC
natural	pY7.>5
natural gas	gIMDO<
nature	^9T?FR
nature of	Q@KJO_
nc	cMOCO?
nct	VcAB@8
nd	V>SHUE
nd february	UAX@S>
nd half	hHA@D>
nd instalment	AIa>GT
ne	>a1a=L
ne pourra	M_ECG>
ne souhaitez	F^LJM@
ne vous	DEIc?;
near	H8T78h
near you	A7>?@j
nearly	*lE(WC
nearly over	AdLK@A
nearside	V<HEC_
nebenkosten	S;UDIU
necessary	9JB[WO
necessary .	<BBaY?
need	HM=TLT
need .	%8ZY_N
need a	PU0C_@
need an	FaEJIF
need before	MQCb>9
need by	]L<Q@K
need do	>:WNI[
need for	GAHGMb
need it	o:54?L
need not	2@Ed<S
need the	fK9"VQ
need this	LA<=Ed
need to	0QKa&[
need your	WR4BYB
need ⏎	?MZAIV
needn't	"%Vc8b
needn't do	39;NIk
neft	?Ha@JL
negative	DEIEEb
neighbor	W=GEB[
neighbor ⏎	Q?HFB_
neighbour	N,O)oF
neighbour of	]9FAUM
neighbour ⏎	a>CHV>
neither	k7=:AN
nel	]KD@IM
neo	dFI.3R
neo ⏎	_WT<>5
nest	ZUG;GJ
net	Z.x;2,
net .	aMIFLG
net loft	QGUTM@
net pay	AAo<D0
net to	:GdEEA
net ⏎	^@a6@A
netball	WB?WEJ
nether	_H?IKM
nett	?EYWII
netto	G0l-8D
netto €	:Bc=CO
network	4X7MaP
network ⏎	B?KJFc
neu	RF5:XW
neue	=a/B;W
neuen	QdP&;B
neuer	DGTK>X
neuer saldo	=@>SEa
neuter	]AB:Fa
never	SGQ(R^
never ask	DAb>AT
never came	Jd:C?@
new	DN3G[a
new addres	D?HTH]
new agreement	FaMMNB
new amount	,6a^=O
new balance	V=7aE5
new boiler	_HKHY?
new card	'YFX6U
new certificate	@aEZH1
new customer	E:EAh9
new day	=FD>Ce
new deal	Kh:98G
new document	=;H^FY
new home	Y[B=B>
new monthly	<@[UJN
new one	LbFG<A
new ones	<cG59V
new place	<:[SHR
new plan	BaKVK<
new price	FL>a>O
new rate	O5g8CA
new season	CdHAU6
new year	W3/*kJ
new year's	Y[CEH:
new york	dJLBMJ
new ⏎	<CKHId
newcastle	?D?HaZ
news	E>eIAR
news !	4RWT]2
news about	HF_XJ8
news from	LYOG:Q
next	FJ<M>h
next :	Y=ICL^
next bill	A_Ia@+
next check	<c>TDF
next clean	@H>eC>
next day	8WF=BX
next draw	AHdDBE
next due	;>UIJ_
next in	=[GDFX
next inspection	?6?ADh
next instalment	j?E;G;
next meet	JECDFb
next month	WVA@GR
next on	GXC[F6
next one	HVT9TK
next page	KbO]P8
next payment	X3]DD@
next person	[@HF]@
next season	9?J]Ga
next service	4X>JBT
next term	GZE@GN
next three	WEW:W?
next time	ZJY?FA
next twelve	=KJAG^
next visit	BHIIKa
next year's	T:HBGa
next ⏎	<=?AEg
ng	XSB?GW
ngozi	=SaKU5
nguyen	L^SM@6
ni	@:W?Ki
ni ⏎	JFUANa
nibbl	PB>9OZ
nicely	N^@AT;
nicht	:SAj"J
nicht .	?/1i@U
nicht bis	aW<0F6
nicht mehr	1V9fCC
nicht nötig	ASO:JY
nicht von	=iCDD6
niemand	L9[=DZ
niet	DU4O"c
niet meer	6L9c?K
niet te	/#Z^?V
nieuw	;fE;D=
nieuwe	LK8XBS
night	LOCNb@
night .	NV@TOB
night :	9[DbJ;
night before	OGC@F^
night from	BBLLc?
night of	b69@XE
night ⏎	TNOY3C
nil	":H}4A
nil .	3:4gGX
nil ⏎	<MQo6"
nine	@MPM@]
nine month	<VY?GJ
nine year	@T;TES
nineteen	^QIDG@
ninety	cJ=FF=
nkemelu	U@DaA@
nl	;LXHWK
no	<VEZBa
no .	I[MQ9I
no a	Q]MQJ?
no action	/9PhAW
no balance	DC;g?6
no card	^NA;W8
no cash	^a;BO0
no change	Fb<;RA
no charge	B@T0Wa
no child	fFEHD=
no claim	TD?:F_
no court	<FA_FR
no direct	kMF4K?
no earlier	EaHKIC
no exception	k:?7F8
no exit	@RAaG;
no extension	?NCAP_
no fee	L?>VBZ
no fees	A=A>Bf
no form	@?]>IW
no further	QSLd;+
no gap	SYJJF?
no good	:IDJCb
no health	EcJFK;
no hurry	_AZAH7
no interest	WT?@WE
no join	7;C?k9
no later	gCa">A
no longer	4gLc/1
no medical	BZIAa3
no money	X6X,=a
no more	OU2a;/
no need	.L]S=V
no new	8Kd8BL
no obligation	55=9fY
no payment	E55e=U
no penalty	5CCjJB
no play	TDJA@Z
no problem	:9>Y]Q
no puede	[5FFEY
no refund	T_5N6C
no rehearsal	=DHDCd
no rush	[;ACEa
no se	.A:dE]
no signature	R[IVI>
no tax	XUYBJ<
no te	<8E[<Z
no tiene	96S^CU
no valid	XXHLG9
no water	?EJIHb
no ⏎	EVZT@C
noa	aFABLK
noah's	9YH=Kd
noah's place	9YH=Kd
nobody	<KMdSB
nobody will	4aYZ@9
noch	oa+267
noch bis	;d+LMH
nog	fX(R15
noise	<CFGFe
nom	FfB:>J
nom ⏎	LaMMM=
nombre	Y=>CJ]
nome	9MY=IX
nome name	>EHDMb
nominat	BKcCL<
nominat account	DMaGL?
nomination	>SCBDb
nomination for	HHLIHa
nominee	<bBCLQ
non	TV2Y0H
none	D?.bFZ
none .	@=HLCd
none ⏎	9W>NUP
noon	IE"4ab
noon .	6S<8]Y
noon on	QR4K^B
noon ⏎	UA@<PX
noor	8[A;VU
nor	Z0;WBS
nord	SK[K@;
nord ⏎	PKaM@<
nordlicht	D_V/;I
nordlicht versicherung	DYD9JU
noreen	VYU6-H
noreen mulhearne	Yb??F6
noreen ⏎	PO^65H
normal	>%DLQo
normal day	;C=<Wa
normally	97g9a?
norman	PA=Y;U
north	IHAH9a
northern	f-X0:K
northgate	BXMH[>
northline	BLEcI=
nosotro	5aBTE@
not	UV<IZB
not .	]<K@MU
not a	-PQX@a
not affect	BBICIa
not attend	N==VCV
not be	CP.S[M
not been	eQ;3?J
not change	@UJHJV
not cover	ZUS3ER
not drive	B:HCMh
not enroll	eSH7H@
not even	>bMKJD
not for	Pk62L/
not get	PSIEZ?
not had	bTEDH;
not have	66W6Gk
not hear	?]TELK
not in	h<Y?96
not includ	WaGDH;
not later	[QB9UF
not make	8=YTFa
not need	4QVa<E
not paid	~.L#."
not pay	-?HyC1
not reach	c>QAL@
not refundable	BGEeIA
not remove	DdJ?E=
not renew	5nDX='
not reply	>LCaFV
not return	gHF>D;
not send	F@CaIY
not take	6SYRLP
not taken	=iBBG7
not the	[SY@C4
not this	<R@a@I
not to	UP@YP=
not transferable	ChFB><
not valid	2X=8aI
not you	8SeBA@
not your	C@IBMb
not ⏎	aEIRHC
nota	W:V6DY
notarial	U8F[EI
notary	4QV?QX
notary public	@XIIHR
note	Pd,V/G
note .	T<?<Fb
note that	JaGDKA
noted	>:H^KV
noted that	>8H_JV
noth	"<@~D_
noth .	'S?]UT
noth and	@aDP>J
noth else	;SDgD7
noth for	/-;a^W
noth further	=E>_IR
noth has	@_a;B;
noth is	:JT]5P
noth left	>8DFHj
noth more	D>DeL@
noth owing	;DB]FU
noth to	"#MgIj
noth will	:a7KCP
noth you	?7]HI]
notic	HcDL>M
notic that	>^LXH8
notice	^<>U9Y
notice .	LD2M>b
notice :	<K9ObX
notice about	HaGGJB
notice cp	cJ;@LN
notice date	R6JPIX
notice in	GM@aCE
notice is	VD@CE[
notice no	WTAYG7
notice of	^2S=9W
notice on	6cFTCD
notice that	]^7:BB
notice to	KC<R4b
notice you	?H>cDH
notice ⏎	aCS.)Z
notifi	BbHHMB
notification	KRIIa>
notre	R^5U8-
notre part	[@AVGA
nous	GZLZ"E
nous avon	E5VW>W
nous faire	bHF;IF
nous vous	EXX1@P
nouveau	?F=:?e
nouvelle	@P>?[N
nouvelle carte	@P>?[N
nov	[<DLJO
nov $	X;H^?-
nov .	O<VFQT
nov :	dD8PA6
nov and	XKNTF7
nov to	V:FBaD
nov £	nB61?<
november	a=aC7D
november :	J8SG:]
november and	K(dE0a
november at	=<HIWa
november is	_ZCCE;
november ist	O7R>K^
november so	KB]@FM
november was	ZAT=I=
november you	bG?CDI
november £	VGA>[L
november ⏎	NQCW/R
novembre	bIGS18
novembre .	[YTB@1
novembre :	U?8ZB?
novembre ⏎	^>>OGC
noviembre	c4216]
noviembre .	R>BE@]
noviembre de	f=95>T
now	II3Y]E
now $	HVDC[@
now %	=d@ABP
now .	TW?NCE
now :	=O8iF7
now and	<TKF^P
now clos	8D:kH?
now due	jA6@DG
now have	JA9ZQU
now on	F<]<@Y
now paid	<GHaKT
now pay	V?DD]A
now runs	AQG9Ha
now so	9X]S?=
now to	S]H@EC
now £	?S8T]D
now ⏎	fJ>;HB
nowak	OJ8[GR
nr	7a]K,H
nr .	9Z_N,D
nr :	SUX=IC
nric	FYaAL?
nsw	cWC<J@
nsw ⏎	][G>L>
nu	4f=9<R
nudge	]UA>BJ
nudge from	[@EEGW
nuestro	^=:>AZ
nuevo	4QUWX8
num	;>BKAd
number	KPD(Wg
number .	?>E6fW
number :	6]>2Gm
number and	HV;;VQ
number by	_SJDB7
number has	U<A8@d
number in	Q@KKMa
number of	CgY@C>
number on	MHc3Y1
number stay	@BGYG[
number will	8VAUa>
number ⏎	eEG:AY
numero	?^AWC3
nummer	U^80<K
numéro	EaD<ES
nun	_EDTH<
nur	0T&%v'
nur noch	1k?=U1
nur €	778<jB
nuria	cA@PC8
nurs	hb:0</
nurs council	GbLEM?
nurs home	aUG>H?
nurse	4SG=@c
nursery	@Z(]5P
nursery ⏎	AL4Z;]
nutzungsrecht	BV@]L9
nwosu	a<5=P^
nwosu ⏎	V>7ABf
nz	J=JDLe
nº	OS;M@X
nº ⏎	UE?VF@
nächste	0BG18k
nämlich	Tb==J6
né	FIH@Ea
née	=>M?Gd
née le	=>M?Gd
nötig	4Oa7GU
nötig .	4Oa7GU
número	;<<AdO
o	MWCC=U
o .	]:WADV
o b	N8HCLf
o ⏎	F>FXI[
o'clock	a=IFGF
oa	?>VZMQ
oak	YL<5I^
oakfield	GLI>I^
oat	BDJDHc
oath	JAGGMa
ob	H?CHCc
objection	fX@;H8
objet	WJ7H?X
objet :	^O<6BQ
oblig	_K=DDQ
obligation	@D>GbV
obligation .	8;ANZa
obligation to	C@HHcA
obra	C;B^DU
obuya	AcGCHN
occupancy	:VIEXU
occupational	CbCIJF
och	:O<V6Y
och med	:O<V6Y
ochoa	_ZD12C
ochoa :	hE@9A8
oct	URKA>S
oct to	QGU9HU
october	IDLD%k
october .	KKWL1T
october and	T@H>>a
october to	PVGY:E
october ⏎	M.K:Aj
octobre	aCV6AO
od	^DAC@A
oder	qP+&3@
odometer	D>JCIe
oduya	.aZ:Ba
oduya ⏎	3c^GI<
oe	67BSa[
of $	[@8NcD
of %	UYN)OK
of .	TITJ4L
of :	V[8X?4
of a	N^D>IO
of account	O@:aKN
of action	EDDANc
of admission	CBKJLa
of an	I@MMNb
of any	CKJHMa
of april	A@FKMc
of assessment	W4aIFH
of august	Z<Y@MR
of benefit	?O^9MP
of birth	8[@8Fa
of busines	aLQ@?B
of cancellation	TE@aK9
of certificate	J:NKKc
of charge	9KXM1]
of claim	[L>HMS
of course	_<N9HV
of court	>FaELT
of cover	9eDXE5
of coverage	AfFCM7
of date	1sIOB(
of dec	@J]VIB
of december	P5NQIY
of deposit	8BZG[Y
of each	HV>a?E
of employment	D9?GKj
of enrolment	>;BAa]
of eur	_>>FY9
of euro	P@<]W;
of every	P^JFI?
of examination	c?ECGI
of expiry	>~F>F"
of feb	]8A9Jc
of february	QD]H7O
of foreign	MaONO@
of gbp	=?CEe@
of grace	jA@=J?
of gst	INNgN@
of guilt	UEFXI?
of hear	BGGNKa
of her	CaIFY?
of home	D>KKKc
of insurance	5s>@E0
of interest	3a29E_
of invoice	EHF@Mc
of it	]XO%5G
of item	IKM_K@
of january	MF5T4a
of join	JFaINC
of judgment	RHB_K?
of june	DDNMLa
of kanoma	IDHaO?
of ksh	a8QO>1
of land	I9^=IW
of legal	M@ONNa
of life	=^GTFF
of maturity	LLYVK=
of may	3JTN>]
of medical	IdJJK;
of motor	DT>NEX
of ms	T>MGJa
of my	ZJ?CGY
of notice	O@C[KN
of november	EHW]9K
of nurs	CaMFIE
of october	ORN=GV
of offer	KCHLJa
of one	R1A7hI
of our	@2UIa[
of paper	CZK?IU
of payment	1PJhAJ
of policy	UEX6LX
of port	RAM^D:
of premium	GcFBLC
of purchase	H>LPIa
of r	a?J[L%
of register	HDMJNa
of registration	>KH?Ge
of rent	:I?NJa
of revenue	HQZ[J0
of rs	_2V[+8
of s	]SS9>:
of secondary	T8=>;Z
of service	T47aFQ
of shar	a;T>@<
of six	SMIDa=
of social	>Md>J:
of st	c<=S=@
of statement	K=KJNa
of stay	GiHND4
of student	;Z]DHA
of tea	_?BBVA
of ten	D:E]^A
of term	EbEEIC
of that	^NOTH5
of their	:?SHFd
of them	_G5INQ
of these	BaSOA=
of this	IN/JV[
of those	]WDAI8
of time	bCJGNH
of title	D?LIJd
of two	?HHELa
of unit	OaB;EJ
of up	KS@NRU
of us	S+aK1I
of usd	9H87i7
of wexcombe	L@HMI]
of which	YT?8HP
of work	X7;T?W
of year	7W=YEV
of you	WLI39]
of your	DGPaCL
of £	r/FPa"
of €	O=O[SB
of ⏎	TP=9LZ
off	DD2Pz9
off :	Y==B=]
off a	4C8An6
off and	QhD<D5
off auto	[4@c>;
off by	[A=VBD
off for	[EQ-YR
off from	@BVESV
off if	YAFBa?
off on	HC#L]a
off peak	RbF@C=
off so	J[^8G=
off the	NA2_TH
off to	RIFa6F
off until	OOJG];
off your	T%6Z^N
off ⏎	6Q=Xb/
offen	m4.N<3
offen .	aA:RG?
offence	ZZ8P>A
offence .	AeEGCC
offence :	bFJGLA
offener	aBF;LO
offer	5?E8{?
offer .	:B[H^9
offer of	K6TDGb
offer to	eC2Q1P
offer you	O^9?>P
offert	D=F?e:
offerte	8H>3cP
office	PHVG1X
office .	Nk<A;G
office :	>aOCIP
office by	SK9N4a
office clos	i?@:AJ
office notarial	V>GaE<
office of	QIWN=J
office on	6?_aE8
office or	hEG>J?
office will	<MDUJa
office with	@[WILF
officer	B8/Hfc
officer .	IAJLHb
official	9Q<]TK
official receipt	DFDcJ<
offre	<<8X[R
oficina	.eQ+@S
oficina de	@Y@=IV
og	Q;a0FY
og link	V@QGLT
ogunleye	=OYESO
oh	FW=K7a
oh ⏎	K<IVJa
ohne	dl0"B0
ohne abzug	l?98:>
oi	:VHaF=
oil	768gSL
ok	U9WRNG
ok ?	Y>_8X3
okafor	Ca68?a
okafor ⏎	@]EEIP
okonjo	7aJYA5
okonjo ⏎	>bOID=
okoro	<^C=AS
okoro ⏎	JaNKK?
oktober	<Me8<K
ola	LFF<Ld
olave's	N@AaDR
old	9P[BBa
old .	JXJJY@
old card	A/BAEq
old cloth	Y=@Y;O
old direct	ZFX8JT
old one	5B^R2]
old phone	>=XB^:
olivar	:=<eHT
olivar ⏎	:=<eHT
olive	SAH_B>
oliver	7>[ME[
olmo	CF6J=f
oluwaseun	N29XJa
oluwaseun ⏎	aCEKHN
om	+S2?Pb
om uur	<d@>CI
ome	KLNaN>
on .	=ROe8@
on :	6]E^?L
on a	CbEAGU
on account	d;B?<W
on all	7<Q:l<
on an	UaJHL=
on and	=DVB4e
on any	HU@C[>
on anyth	M7U;ZS
on apr	8WaIJI
on april	8WfEN@
on as	V1BZEP
on at	B:DUQc
on august	8[UWDC
on auto	a=H[E;
on balance	NCCDaA
on board	?DSB[V
on by	G7P[GR
on collection	hG=8FB
on dec	IENa"M
on december	V<cQ"H
on everyth	F@FD[U
on feb	ER<KQV
on february	TZCH@Q
on file	La?0<X
on foot	??ZEG]
on for	MVKa9*
on friday	LR]X<+
on from	A8D=Ze
on hold	2=:<e[
on in	=[CaC=
on is	=N@VLX
on it	?a-PIT
on its	%VlY."
on jan	LSaVE.
on january	;CTc>T
on july	LKaK=K
on june	OY<4SO
on late	aHQ?KD
on loan	6W;<Gd
on mar	XM6L6V
on march	B]@QFN
on may	"S?bG[
on me	[AFPB>
on monday	QN8O9W
on my	^WH@D@
on new	O[FIT<
on next	>bGDJG
on nov	OIXN@K
on november	a'b7@M
on october	WAO09a
on or	W@i59J
on our	OL,XPM
on page	V?GHM]
on receipt	gAC?F9
on sale	]G0.c=
on sat	I4a52Y
on saturday	<Ee3QS
on sept	MH?XEU
on september	Q]7-?Y
on st	ORZX;*
on sunday	a<94KY
on th	?Q]WJC
on that	^HW<<B
on the	aLAK:P
on their	ZL=BDT
on this	DdAaA2
on thur	K@6MDa
on thursday	O?YL4T
on time	O;Q>Fa
on to	DaHT=A
on top	ZHa;N>
on trust	i@?BC:
on tuesday	EE[65_
on unles	Z];:IA
on until	@LBcH8
on us	%)JRz.
on wednesday	IGK:@e
on with	U>D7Ed
on without	=MB]Z:
on work	>N?WCW
on your	Q_aD;.
on ⏎	V3]@6a
once	^dAE89
once .	:EfBGA
once a	QK=WCR
once it	bWC@C6
once more	7CY[FR
once the	M[G.WN
onder	dC?@I@
one	^V*C_>
one !	^PJ<S>
one $	KCEaC>
one ?	:=??Dg
one and	Ia=Fa5
one come	Ia?9DV
one coupon	H?JH_H
one day	PPH@aD
one dead	dE@@ID
one free	EHG^Q;
one from	<aCPEF
one go	_E>XF6
one in	SeE=A5
one is	LR]9;G
one month's	D:JaKa
one of	?Va-a@
one on	I:8e:Q
one payment	ZV;XGB
one per	C;EAeC
one photograph	BDHEJc
one runs	AHIWa?
one stop	V;A4Id
one that	G@MJOa
one the	SXJ<GQ
one time	bRLBMA
one to	m?<2E@
one will	F;K_JY
one year	CaNWQ,
one ⏎	X39PaQ
one's	XE3X9T
ones	Gg+HLE
ones are	DfMCD>
ong	]O@NEE
online	Og2@GH
online .	Oa96BO
online at	GcHFLJ
online bank	?FFD^T
online by	_9:7[G
online from	JBbBS8
online or	Jf@<DJ
only	8H27xO
only .	>:)HgW
only as	JaNMNA
only good	@eJDD>
only hold	=VFEUS
only if	aM?U=J
only need	;C?AfC
only the	J9?YHa
only till	=YB?a:
only until	9^H?RP
only £	<CGIdA
only ⏎	?:EXVR
ons	BMQ=3a
ont	@Xa@HA
ontario	S]U<B<
onto	@SQ=Ga
ontvangen	M96aZ<
ontvangt	9:^YBB
onward	W;>@]I
onze	Z[;?F@
oo	8LCTBa
ook	ZN=<FU
oon	MZOZN@
op	:R^T)L
op .	>cU5FB
op de	ON4_7I
op december	E*Ec4U
op februari	PVPF,H
op januari	ATVL'S
op maart	@V2H;a
op on	cHCAS;
op onze	[X<BGB
op tijd	?jD9G7
op uw	38eUC;
op zaterdag	>8W=aP
op €	KX9[AB
op ⏎	_=:7AV
open	aA""[i
open .	r6>@7:
open :	<GJCDa
open again	DV@3=c
open at	=>HaOS
open balance	H:5C=l
open day	XS=C;P
open february	aQFJQ4
open from	aA@=ZI
open on	G?6KYa
open the	MeB9U1
open until	Z:EDEa
open ⏎	ba;2MD
operation	QVC@FX
operative	FHUa@D
operative bank	>UPWIM
operator	CPIP?U
opt	D:R@^T
opt out	I>B;aO
optician	?U6_UE
option	eOR;A>
opzegg	6):n>I
opzegg is	B6E^FX
or	q^9"PK
or a	^JS8<R
or about	76a>?_
or after	2HJ>Qj
or ask	iBECG;
or at	Q_9TO0
or before	kIa"/*
or by	f;_4A/
or call	McG>AK
or cancel	YQGPI?
or card	Z:A8US
or cash	cFKDD?
or check	gJ?DF=
or cheque	bGJFEB
or exchang	@EH[ER
or february	??KDf?
or give	AfFFC;
or go	<dMMH@
or it	Z612_M
or jan	:?VBW]
or january	:<>?Ni
or just	FA=aDN
or km	9HEBBd
or leave	;XB;KZ
or make	P]KGI@
or money	aHIJD@
or more	GGJJaF
or no	_M<B=K
or not	CU>HCa
or on	UUGE<T
or online	McGAC:
or pay	fJHDI>
or phone	dDCDK=
or ring	PM=BXP
or send	d@FDKR
or set	gFH;L@
or shop	N^F@BD
or the	]QL9V>
or through	cKLJK?
or to	D[>IIY
or transfer	iCDIA>
or two	C@VKG]
or we	ZL@>CX
or you	N_FXJ2
or you'll	>kH;=9
or your	VU:6^=
or £	a9XEZ5
ora	0LOI]T
ora hemi	Ac?TF7
orchard	Q9/NS]
orchid	]N?AFK
order	A+BamF
order $	cJAFF?
order .	I=<I^R
order :	OWXH9H
order a	Na>6V8
order by	0V9<k?
order date	T>=^>A
order for	LE=bB:
order from	=<c=X?
order in	W@HEYF
order of	5AA_G^
order on	[@?ACV
order or	dHK>HI
order plac	@>FDbJ
order that	_A7<EV
order the	aEADW>
order to	H>Ta@A
order ⏎	b5AZ4L
ordinary	J.g3UP
ordnungsamt	R98^>L
ordnungsamt ⏎	fAC>B:
ore	=JX>GX
org	VBa@M?
organ	JaMJL=
original	5RF_?T
orla	NX9:PR
orlando	_X??C9
ort	D?I@Jg
ortega	?KOEL^
orthodontic	_::WB.
orthodontic ⏎	b;;SB0
orthopedic	YCZ:K7
os	<9aDCZ
oscar	QPJWH@
osei	JNEK?[
ostertor	L=MWCS
ostrowski	?QJYHR
ot	7OZCAX
other	jN@:FF
other $	[QW<A;
other .	aAEEKI
other half	dBPBG@
other party	^@FHKN
other £	^>4Q8T
otherwise	yV&#9?
otherwise .	oD=6@9
otherwise the	a:><WL
otherwise we'll	W^C@>@
otherwise you	YP>DJP
otieno	A@NZLV
otis	aIFJH?
otra	9ZD>@Y
otro	PYA8TM
ottawa	ZSOCM>
ottawa on	ZSOCM>
otter	B?ZPCW
ottilie	G>]FHS
ottoline	KQE@KZ
ou	n76%?X
ou par	bB=4FV
ouder	^<?AHR
our	HDC?wB
our account	s;'S:+
our agent	=H;CdB
our agreement	Y[EGE=
our assessor	>FWGVW
our bank	b>8DZ=
our best	LC]QI?
our book	UP@Z;=
our client	oE2;@D
our fee	dA?CPC
our fees	=@TLHb
our file	>UCDJX
our free	B@GKZV
our invoice	WBDXA;
our last	:RB_FL
our member	QETKX=
our new	A=DAeB
our office	M[ZDF@
our privacy	BFGEMa
our ref	TND=I^
our reference	BEFJNa
our standard	AjCED9
our team	Y<Y7AO
our term	bD:/<a
our van	ABZD^=
our variable	AcEGED
our warehouse	;Dh;?@
our website	O?EFIe
our year	C<MaJ<
ours	HYFFZ=
out	@_MYAC
out .	B[=T/T
out :	A?V6Lb
out and	XTI4a3
out at	E6aR7P
out by	9hUS3?
out december	>Je8HC
out for	PQaR?2
out in	6B=QVb
out of	/W<s9F
out on	UPMQ@E
out the	A8;]8d
out to	RXN8EQ
out your	L=UJEU
out ⏎	X>==@a
outer	fEF;LB
outpatient	A<MFMf
outside	h)/:aS
outside the	Y?IHWO
outside your	^F<=^<
outstand	a"TZJ"
outstand $	XEA[C>
outstand .	SGCaK>
outstand :	@GZVHB
outward	?_?2<a
oven	LZU@R:
over .	9aSOE?
over and	;?HFVb
over at	5_aAB4
over christma	[C;8B]
over for	3A_fA8
over from	NH7[AV
over on	HX4XDI
over s	>=S>aO
over so	@UJGKX
over te	a?;8DW
over the	SI3G9[
over to	eA9K=U
over £	>:7aa8
overdraft	XQS1EM
overdue	bI1P8J
overdue :	bHECLA
overleaf	ZTK9LG
overmaken	k;9@?5
overnight	VJD?CZ
overpaid	<?aZA3
overpayment	_B3aG8
overstay	]WHAD:
overtime	D>[?ET
owe	b-XX<1
owe $	m;/QC4
owe noth	A@D^HS
owe us	LCOYV=
owe you	%By+;E
owe £	oE.QA3
owed	Y)Lb.G
owed .	;H?iD=
owed :	]CERJ?
owed to	;Ig@K>
owen	@DC?Kh
owes	SC^AH@
owing	S7-m55
owing $	fKEANA
owing .	BR?dB8
owing :	fH:HL>
owing on	O<AWIV
own	Gh;@RI
own .	@]AZD:
own cost	HeMJM9
owner	MREa9?
owner .	:@AaEW
owner :	;aS+BX
owner has	=CIXL[
owner name	CcDWN8
owner of	IO;aDO
ownership	E=MJMg
oyelaran	URMR>D
oyelaran ⏎	SVLSB@
p	AVE:Cf
p .	=PPQBY
p :	?DECJc
p a	Ll+I7;
p m	[C?6>]
p o	[4aDIV
p per	A_XEE<
p s	KKV^N@
pa	2]9QDa
pa ⏎	9XDQDT
paciente	Y6<L@Z
paciente :	Y6<L@Z
pack	Kd"KKD
pack :	SNHXC?
pack of	;VDYW=
pack to	MU@aI=
packag	<Y_HL;
package	6a4[[<
packet	@HIO_B
padlock	NBCdD:
pads	>@NbCH
paga	K2PNXM
pagado	H55fBI
pagar	a?A7CS
pagare	a5=PCI
page	FE8A=o
page :	@DFGNc
pago	T.WN3F
pago :	I>ZKEU
pague	eC=7Y:
paid	J%_~"2
paid .	V;?C<a
paid :	QQI]E;
paid at	l57OA5
paid before	iMH;I=
paid by	L%@t>8
paid for	[@CX*M
paid in	=HJ]AW
paid into	ACeAMC
paid it	YWLOJ:
paid january	=eTT>0
paid off	Fa>Q<;
paid on	ABcZ5C
paid out	HGd;F=
paid r	a=8WC3
paid the	W6I]A6
paid this	aLV=NQ
paid to	GBaY:7
paid too	>I_=LP
paid up	8NOi0A
paid with	%DYn8:
paid within	O>O;Ca
paid you	P9^F8G
paid £	^&OL0W
paid €	J9WX;P
paid ⏎	FRK](B
paiement	]9M.a:
paiement en	aGBCFF
pain	J:LLMe
pain ⏎	M>NPNa
paint	J8PTTN
painter	:CHEDe
pair	0NUPXK
pair of	BWEVW=
paket	7<V;d;
palestra	8U@T?O
palestra ercole	;XBKAT
palm	fBIGE=
pan	GJIIEa
pancak	<FHFDd
panda	NL;ZDA
pane	aEEGJF
panel	8iS7Z7
panel on	AaGIW8
panto	TB?EVQ
papadaki	<Q>^BQ
papadaki ⏎	:XDaEB
paper	JH(V=h
par	:DPXIW
par .	@DAbGC
par chèque	a?8WA;
par mois	>dL:DA
par virement	I=b8CB
para	H^"HaC
para el	IN5aRE
parade	K@;B:g
parcel	@9GTMa
parcel is	9DEZa>
parcel ⏎	TEWV?.
parent	^0>W'X
parent :	Y;EVGL
parent de	IBBbC;
parent even	K<DB=c
parent of	]?;VEI
parent or	]=NLKU
parent ⏎	Q/IP<Z
pargeter	DcFLJ?
parish	Y9N6PT
parish hall	X@HE[E
parish of	aPBAC=
park	@c5[K8
park .	LND@Q[
park badge	IP]HL<
park charge	T<?^E;
park in	S@JI]@
park is	DEKKHa
park on	P<KE@c
park servic	=NP>Ka
park ⏎	YS9O6L
part	]CQA/T
part .	JL9U<]
part :	=A[BIa
part is	86]<Ha
part la	[@AVGA
part of	^AV3=Q
part on	M=_?IH
part time	@V]EJC
part timer	>CRVHU
part £	dDA:HD
part ⏎	HJFK<a
parte	QX;WB7
parti	CO?VHY
participant	HaGBLH
participat	I:JG]X
particular	M?KXNT
partir	7IQQaL
partir de	@>HAVa
partir del	4QUXY7
partner	O8UBFa
partner lp	<C_@FR
partner ⏎	YA<>Ca
party	kH5>:L
party may	?GLKLb
party of	b@EEHD
parvenir	eNB5E@
pas	g^+MA"
pasfoto	DaIDJD
pass	3|F;N.
pass .	SNX5GQ
pass has	CO>dG=
pass is	:aB9VO
pass no	IaIFFA
pass on	Md>D?:
pass to	aW6ST2
pass ⏎	9o;81?
passe	5b<K6T
passenger	C=X92h
passenger :	U5AK>[
passenger ⏎	?7S@@e
passeport	<a@:?R
passport	AkH1*S
passport is	>aBZG6
passport no	Cc[EJ;
passport office	?L>=Ia
passport passeport	HeKGH=
passport ⏎	?^FTGI
passé	HZ/YJ>
passé ce	WU92RM
passé cette	TaHBJ>
past	KnN%;J
past due	nH:2EF
past that	@fIDJ>
pastor	P<Z?AX
pat	CI<WNV
pat ⏎	BPD_G<
pate	M[OYN?
patel	VE@LLV
patente	>_C8EN
path	V5C>Da
patience	<T>=aZ
patient	UB3K<b
patient .	E>XHLa
patient :	GS/P?a
patient account	h?A=K;
patient name	>BK<Nh
patient ⏎	@NE@Dc
patient's	M?NLOb
patio	[=@9V^
patrol	=XC@;]
patron	N<>dB:
paul	B]B<@T
pavilion	H9TFLb
paving	ZCG>D_
paw	@fJBF@
paws	RP/a@<
pax	MNOcO?
pax s	NOOaOB
pay	w"aPY"
pay $	[9NMV@
pay %	@T:[FP
pay .	:EP^3W
pay :	J?NSFW
pay a	Ia:XHB
pay all	aJJXK<
pay any	^[GFC;
pay at	u<>?U'
pay before	a,2Ib,
pay by	~."[5"
pay date	4@d?EI
pay electronically	aMGINE
pay for	0X@0_U
pay in	c;P)XD
pay is	JUXGJ?
pay it	h8Z=;I
pay no	a>CAYB
pay noth	O8E<e;
pay off	eIB:LA
pay on	_/F^6=
pay online	x6:;A2
pay or	cEFCKE
pay period	6?kAF9
pay r	?@aYC>
pay slip	@L]GJI
pay the	aJSMV"
pay them	C>^?Ga
pay this	e?<KBE
pay to	G7_6F]
pay today	=OADWY
pay until	7<TV^A
pay up	ZHF<a@
pay when	H?>5<i
pay with	eF]6J8
pay within	Y=U9DT
pay you	"DkaXD
pay your	bOKKLD
pay £	a7RU8@
pay €	:GQ>a[
pay ⏎	9.[[QV
payable	R+wP,2
payable $	QD7aH5
payable .	4>Vd@H
payable after	VC;TGX
payable at	WB@aF7
payable by	Z34^=P
payable february	IDXX>=
payable in	VRV4>I
payable january	?HaDEE
payable now	UL?QKH
payable on	[IY"8Q
payable r	iF:8G=
payable to	,2w1;L
payable with	J=f9D;
payable ⏎	HML<Ng
paybill	iBA=@A
paycheck	@CCYK[
payday	SAa8C<
paye	>;d:FP
paye ⏎	EFaDIC
payee	MBL>Ia
payer	b4"W*D
payer :	A:5WBb
payer €	hBB5D:
payer ⏎	cEA@DE
payez	S;>>a;
payg	NBL=Ga
paying	RC;^W@
paying by	]<IPIJ
paying for	YFA]@<
paying the	dKDEG@
payment	k"je8"
payment $	KX3W<Q
payment .	Q4Ck;D
payment :	Z=F_:+
payment and	^QA?NO
payment are	aTVBD:
payment at	EDbIMB
payment before	g>C>B@
payment by	a77V9?
payment card	_FJ?LQ
payment date	5En7J9
payment detail	?IMQ[N
payment due	k8a;<"
payment february	BGCaIF
payment for	oX.>>7
payment made	:HY^CC
payment method	UYL:@M
payment must	cG@=JN
payment of	P(KUWQ
payment on	Y:YTC/
payment plan	k;-QA)
payment receipt	?PIaMK
payment receiv	S@F^K?
payment term	iEB<H;
payment thank	UL>8M[
payment to	8ZgGCA
payment was	e9?8Z>
payment will	1LaYE0
payment would	BfDE??
payment £	]2NV;=
payment ⏎	HXbA:E
paynow	a2[T1(
payout	-;u0:/
paypal	:UW[8>
paypal on	9aYT8;
paypoint	t<A/F>
payroll	O6_I9J
payroll ⏎	[VS>G<
pays	FJeCPC
payslip	)G}<8"
payslip ⏎	99n<G4
payé	F;[S9M
pc	6^?UR?
pcc	aWLLI<
pcn	==IQ_P
pd	<BFZE^
pe	RRI@JU
peak	<aL9BV
peanut	b;BHDO
pecan	bS?@9F
peco	]@?AEX
peco mutual	]@?AEX
pelican	c>;XC:
pen	?EIJ_P
penalti	Za?OG7
penalty	o?1UA6
penalty .	HEF>]R
penalty is	]<AVA9
penalty of	q5>>?<
penalty £	hDC?G?
penalty ⏎	aBU@D>
pencill	XL<><Y
pencill in	aOBECG
pencill you	?KFEEa
pendant	WXGHH<
pendiente	K6-fA4
penhale	_;<5IW
penhaligon	?HTPGW
penhallow	5Z^7RT
penny	V_CC:A
pensez	Sj=/>2
pensez à	[aB4B;
pension	/"u,/g
pension forecast	?;<@Ch
pension fund	CCbJKB
pension goes	CFbKK?
pension is	GFcLN>
pension on	FJOaM@
pension statement	<C<AJh
pension was	THL[M=
pension ⏎	.9fG?S
pensioner	G5aMQK
people	KMR-cL
people in	>>;LbG
per	SQIH^2
per child	lDDED4
per day	VVB@HM
per kwh	^aC9G;
per lastschrift	0>8p@;
per maand	1]V9AM
per month	QKM7K[
per person	=FGIf:
per share	GAbED>
per week	>Z>FIW
percentage	>BMJOg
perderá	W^B:D;
pereira	P=^>AP
perfect	aBIHIF
perform	Q>EDDd
period	@lT(?T
period .	<TTDMX
period :	[VTFF=
period december	7ZM9Fa
period ending	9SZ9JY
period from	Dg@EE>
period of	5iCRY7
period to	F8O8?h
period will	T^HGF@
period ⏎	]TO9CD
periode	R5g4;5
periode :	U?a>G<
periodo	W#SX3A
periodo :	;2bZBI
permanent	4PX3ZV
permi	DfFAG?
permi de	FgJGI9
permission	Fi;:?L
permission to	EaNNNC
permit	G|3)-<
permit .	TGA@M[
permit expir	U]IIB;
permit holder	BV=BHY
permit no	GaMMN>
permit zone	?cCPB<
permit ⏎	4qEDE4
permitt	LM2X9W
permitt .	ET>aB>
pers	>;a>DR
persian	_WB>G=
person	IGEFiH
person .	XP@BUL
personal	O]2@XJ
personal liability	HaNNOA
personal loan	KM5]9Y
personal property	CbLJLB
personal ⏎	_FN?NL
personalauswei	BgIEJ7
pesa	L9a]9-
pet	QG-aSE
pet :	U_HDN=
pet cover	fADNG6
pet insurance	BML:Nb
pet plan	PW=WF:
pet ⏎	EFNGOa
petal	X@@dP-
petal jaya	HLMiK;
peter	5?AX@b
petersen	6^?;@W
petersham	XK<MBR
petersham property	[O>OEI
petit	KL>_>F
petrol	bCIVF:
pf	?Bh>A7
ph	H=KRMa
pham	]?@QGC
pharmacy	I_9J5V
pharmacy ⏎	IO>R=Z
philippa	A_=YU5
philippin	KeMMN;
philippin ⏎	LbNNN?
philomena	aJ;9BY
phon	S=?;@c
phone	OEV7WS
phone .	TOUO6H
phone by	KB[@WE
phone call	C;AaFY
phone in	H]B@Q<
phone on	^BQ<W>
phone or	aSE=G<
phone us	BE]?KU
photo	NMB4Na
photo card	AaGEHR
photo id	V6O?>^
photo of	?PDGJ]
photocard	9fAUA2
photocopi	b@CDV>
photograph	GS6H=^
photography	aJCD>P
photography ⏎	aJCD>P
physio	R<a<DV
physiotherapy	]?B<@a
piano	QT398]
piano lesson	aEFUG@
pick	CKhE=J
pick a	;h@AN7
pick it	MP_C==
pick up	J(iC:T
pickle	IN=aBS
pickup	=KOUTO
pictur	@GHCEb
picture	U:[9PP
pie	A>IL_O
piec	]ZC?F@
piece	aCYDI@
pier	[ZB<IA
pies	<HABS_
pike	]O;UB?
pillow	REIH]>
pinch	WDZ@GA
pine	BOR>TU
pink	^SO5;L
pinnacle	TNNTK?
pipe	I.WQ5a
pipe ⏎	ICZaJ:
piso	P]?Y?3
pitch	^UV7J)
pizza	;4>Pe<
pk	<@?d@J
pkw	JEE@Hc
pl ⏎	?VMGNY
plac	PQB.i/
plac for	R@XFYB
plac on	FcKJI?
place	IVE2;c
place !	X=@W;Q
place .	KaU@:O
place has	=;FFIi
place in	L^:8<P
place of	7RCAR]
place on	b875WQ
place ⏎	;aBAGW
plain	aaD<?:
plakette	@f>AA<
plan	YX6O7O
plan .	NN?EF]
plan :	iG.RH?
plan at	@QI_N<
plan before	IaJGLA
plan by	FbADEB
plan carri	[SD9FS
plan discount	Z]KJO>
plan for	VI8P@T
plan is	QE?ZX3
plan no	FaLIIB
plan on	XPD?;Q
plan paid	M===Ka
plan renew	V;?QIW
plan will	]Q=VF6
plan year	HEQ?La
plan £	da?3=@
plann	%3*^'{
plann for	>3=d9a
plann ⏎	CDKMIa
plant	V[3VQ(
plas	fCDIG=
plaster	FG@bA=
plastic	I<GTS[
plat	ZVB@JP
plate	]RQI.C
plate ktr	OJC?JY
platinum	aJH>^@
platinum card	[GH=_F
play	Aa9R7N
player	>a?GW:
playhouse	DV>Ta6
plaza	aF*=VM
plaza .	_EF@GM
plazo	V;6Z<;
plc	6VYAHZ
plc ⏎	8SUDH[
pleas	BQYH?T
pleas to	BQYH?T
please	kF0?5b
please !	WC8>C^
please .	ZF+B._
please accept	:a^<E4
please apply	BkJFJ3
please ask	BaKCLD
please be	@QIGMa
please book	<MA@@c
please bring	cP>:GJ
please by	jEG:EA
please check	ME6JKa
please clear	G]97BZ
please collect	Q;F=Aa
please come	HRKeS:
please disregard	BF>hJ:
please do	?:K[D^
please don't	I>Hf;H
please fill	?HKMNd
please hand	^V>BEF
please have	K>HDUZ
please ignore	9CWeK;
please leave	_M@5FV
please let	aK0?Ea
please lodge	V<UBAS
please make	YCEXI@
please measure	?G^<EQ
please move	@EIIKa
please pay	~,%-/"
please put	JCBcH<
please remit	kC9?E<
please reply	?@HKZX
please send	Q@NQXE
please settle	gFG=I<
please sign	2U:<Ce
please take	@[^<?E
please tear	<EGeMB
please tell	;WGFE^
please wear	^KLRK=
please ⏎	?QNMO^
pleasure	7M:PCc
pleasure to	@O>@Ic
pledg	e:4Y52
pledge	i<4R67
plenty	W>JFTW
pllc	MCY>JT
pllc ⏎	MCY>JT
plot	WH.Y)V
plot :	AEK@Mb
plot b	]]:N:9
plot goes	PQIaK;
plot no	J>VKNZ
plot that	HFJ?M_
ploumazec	QUB8XJ
plow	aIHIGB
pls	oH)@2H
plug	87>a<g
plumb	U]@VC5
plumber	^8;>FT
plus	UXX.KF
plus r	_HH>QH
plus rien	:I@^DS
plus tard	[NW"FF
plus vat	bGAGFF
plus £	aE[@E?
plus ⏎	I_@=U>
pm	D..QDv
pm .	J"-ULc
pm and	>aIGDN
pm at	aEHELG
pm on	LPC&Mg
pm to	a?CA?O
pm ⏎	B;B_DZ
pnr	B=C;Hg
pnr :	ECGAJb
po	OW=3Cb
po box	K^A?IV
po ⏎	[JE>JV
pocket	XS=BAU
podrá	=aAW<=
point .	JaDE?=
point ⏎	SHGaG;
pointe	[?^<B8
polderzeker	A^B<JQ
poli	;[>9FX
police	@W<aHK
policy	QeAO3:
policy .	<aSAED
policy dd	YFX?MA
policy declaration	GaNNOG
policy for	[TJAJ@
policy hh	CVIZO<
policy laps	c:FVJE
policy no	R]KUE5
policy number	4k:9HL
policy period	<rHFL2
policy schedule	AfEEH=
policy will	WK=SJN
policy ⏎	M_TLE5
policyholder	GgHGA>
poll	5C^:Ib
polo	XT>6GT
polytechnic	@OF@Ga
polytechnic ⏎	ARG@HX
pool open	]><WA;
poor	<WX=]:
pop	]JS87S
pop in	P?WGFZ
pop it	jO:<=7
popcorn	>WD?Y?
por	FXGZQ2
por bizum	j=?8?;
por su	OS6RW6
por €	=aB?T@
porch	PU6SBP
port	LW2[^&
portal	JW9>?Z
porter	GaGGX9
portfolio	9DA;Dg
portion	aBQOI8
portion with	fMOLO:
porto	W5B=<e
portrait	JA=XVN
portugal	VaFBF@
pos	?UHdIF
pos :	FZL]I=
position	4>DAGs
possession	AlC?D:
possession of	GdLFJ;
post	6CQVaO
post .	F.Pa8^
post a	TEC@D]
post by	RC_@J@
post it	69@a@d
post of	?SAZa>
post office	XVU5:L
post on	U9QWAP
post the	@SABQY
post to	8Yc>=C
post with	OaFHI@
postage	;AZKb7
postal	8EY>Ia
poster	J<<L=a
postmark	iE:?F@
postmark by	bL?GJF
pot	GL,WM]
potato	?ECGUV
pots	UC>4O_
pots example	JON;JZ
pottery	DeKX-C
pound	Z8>O_B
pour	:D;Ff[
pour la	NN^5R<
pour le	V%IO/a
pour toute	LQC8a7
pour un	LP>8E[
pour vous	cTIAG;
pourra	R_DAE>
pourriez	X@D9Aa
pouvez	XUC:BP
power	MLT[J8
power ⏎	KCEaDG
pp	;DCHaT
pq	@>HAJf
practice	fZ158F
practis	>kCAC5
practis certificate	GcMGJ?
practise	CbMHLB
practitioner	GK@DK_
prairie	OZaK58
pram	?UU@?X
praxi	:BAA?e
pre	4KBSdE
pre select	@AEBd<
preciou	fW7>E4
prefer	[D?LBX
prei	0E66aX
prei .	<[FFa9
premie	9V=[DL
premier	P:MTZ/
premio	<?=DdC
premis	<l7QCF
premium	mOBJ76
premium $	]S@<FG
premium :	GVSZL7
premium due	EOW[N>
premium for	ZPLSK>
premium is	[J>WI>
premium notice	g9GDLB
premium of	h.:MCU
premium receipt	?PIaOB
premium £	XZQ8B=
premium ⏎	?iKIM=
première	>TGCEa
prend	Hd?5B?
prend fin	@eC;DC
prenom	MeLKM;
prepaid	'jHU&F
prepaid card	=Ya;>?
prepar	^O;8OT
prepar for	XEC?JY
prepare	H:Z>XG
prepayment	cC:V;H
prepayment certificate	WK@]DB
prepayment meter	bAHDIC
pres	U:_<>:
pres ⏎	FI_FJ@
prescription	A^5Q3O
prescription ⏎	GbIEJA
presence	<:FDFk
presence of	@?JHKf
present %	FaHKFD
present .	8SDbID
present cover	RKFEa>
president	GMBCc@
president day	I@A@e;
pressure	9==OAj
prestige	AGICMc
prev	aLCDKE
prevail	BbGMKA
previou	i<M8FU
previou balance	aI@JLE
previou bill	aNMEOG
previou read	fGLGO:
pric	/D7>iN
pric .	:UC@5e
price	/93:~D
price $	R7=6Sb
price .	2h=6_*
price :	V2<BTa
price amount	aHLTM=
price discount	CKNFNa
price for	JN;Oa:
price good	9=EBh<
price held	>?>>g<
price is	@5UhS?
price of	;BG4q+
price €	<9C=Xc
price ⏎	9=>V[S
prieto	=_a:H;
primary	X8.R6_
primary school	N?=_IN
primary ⏎	O;AR?a
prime	B3aL<Q
prime d'activité	7?_ACW
prime de	NBUWF@
primer	M>XOJI
prince	IDCbE;
prince regent	IDCbE;
principal	XW,H<O
principal $	UaGCN?
principal and	X[?DE>
pringle	RGDT]9
pringle born	=KIV]>
print	@N<DNh
print and	C6aDJ^
print on	TR?SFE
print ⏎	X=GHH[
prior	aBE?G]
prior to	aCICHR
priority	JHJaE<
pris	]ES<ID
privacy	IAGEMb
private and	FbEBIC
prix	XWA<X8
priya ⏎	;LFQJa
prize	P,lCR2
pro	eKAQG3
probate	Z@Y6@D
problem	67=Xa[
problem at	A<G[DU
proces	aBT=IF
process	BNV-XV
process .	>?Z;G]
prochain	C2DT<]
product	)VQWBZ
product :	<LBbT:
product recall	?D^?GX
prof	FTF=:a
prof .	FTF=:a
professional	]ZB<BI
profile	=E<]VF
profit	<<Z4Y^
program	:[K]GC
program .	CMKaNC
program ⏎	E_VBA;
programm	=aA8DV
programme	7@CC=h
project	TX=@[F
promis	bN<O8F
promise	,cKRRE
promise to	=[LGG[
promoción	9<=?h<
promoción válida	??@AdB
promotion	5-;Mp5
promptly	7D]aHB
proof	EZEH0W
proof of	.WRM?W
propane	[@=OT?
propane ⏎	Z@=PT@
properti	@TKUKR
property	L]Q<DN
property $	FaLJMA
property :	JNS<HZ
property id	>;SdIA
property management	UWB:YG
property partner	^O@RF7
property tax	D6ba=-
property ⏎	QK@BLY
propietario	N65]=R
propietario calle	R98R?U
proprietor	8hG>EC
propriétaire	?NCWGV
prosecution	U8F>YY
prosser	JY[GK=
protea	GC9SRa
protect	Fb4:RM
protect .	]PBOC6
protect up	?[BBFV
protection	8gA>TH
protection is	>YA9CY
protection ⏎	@RIGDZ
provid .	PUWY:,
provid that	A?L_JK
provident	<EX<ZR
provider	@SUIDS
provider .	@TF<H]
provision	cHLLD=
provision sur	X?FXC>
provisional	AFKJJb
prämie	5[aHIE
préfecture	A^B<?M
préfecture de	BZF?CQ
prélevé	<E?eGA
prélevée	VBBaG>
prélèvement	l34O=1
prélèvement :	UGIVJ>
prénom	@aF?BJ
présentation	@PB?c9
prévu	H5g)7S
prévu le	E<h/>@
próxima	YS?RA9
ps	>GHQF[
pt	KLO>TX
pta	*>49Wm
pte	UMZB@G
pty	7LXHZK
pty ltd	7LXHZK
pub	>GHJFc
public .	fR>:@6
public auction	cGG>LB
public library	I>SdA4
publish	aG?BDW
pued	=PFMCW
puede	fH3C:I
puff	BCaFFE
pugh	ZCE?[I
pull	RU9]D6
pump	XB-G-a
pune	PaQK>F
pupil	K2:8Xf
pupil :	MBHAIc
purchas	Oa.[3B
purchas .	JT=P<X
purchas ⏎	AEIaMK
purchase	;PQ@[Z
purchase .	]D^:B7
purchase of	bZ7EF8
purple	WW@CFN
purpos	@VFPIX
purpos ⏎	H^IVK>
purpose	NW>RHQ
purse	X>X=AM
put	QTW>HH
put $	g?C=HC
put in	[LT>DE
put it	OAbT6A
put on	cEZ3IA
put right	CaHI?M
put the	4XQC[O
put you	TJ<8@a
put your	:Na<>Z
pvt	V=MAM^
pvt .	E@IHOf
px	;IWXML
pym	^UK?G=
på	ZY/a.(
période	V>YOE;
période du	NCZQF>
póliza	Q^9O<5
póliza de	VI<UB@
q	IB[1_P
q :	MARE[@
q ⏎	N8JDWY
qn	AZF?JP
qt	G:GJLc
qty	R@DR@Y
qty price	=JGVBZ
qty rate	QFL=L]
qty u	JLObOC
qty ⏎	^KM]L2
quai	FAFaC>
quai des	FAFaC>
quail	QGA]G>
qualify	=PMRQU
qualify for	DZIXH?
quantity	fDKIM8
quantity ⏎	dHNGO=
quarry	HX@[JC
quarter	o"NR@.
quarter :	RGAaG>
quarter ⏎	[<5V=S
quarterly	KaSMG?
quarterly payment	=eS=K;
quarterly ⏎	BXF=WB
quatre	aCC>WD
quay	BaCPDI
quaye	aECJI@
quayside	c:3=Ab
que	[TSS"-
que el	RK8OEU
que hacer	99aY?:
que su	I[:W@<
queda	N6,m=7
queensland	M=J[VI
queri	N<G_HA
question	COGO@]
question :	]L=@LS
question ?	DOP^C>
questionnaire	<8BEDl
queu	BfFBG=
qui	8aC]@<
quick	Ib8JFK
quid	SBTZB>
quiet	JL9TYM
quiet .	?@CRW]
quiet word	dGJHJ=
quill	STBX@D
quillfeather	O[WFK<
quiroga	=^DaF<
quispe	HA]>FR
quit	VH>T@L
quittance	K8>_DI
quittance .	dAK?LI
quittance de	=CCeH?
quittung	:=8iA:
quiz	3HCdFY
quot	X>W;Y@
quota	QIFXK?
quotation	26=5h]
quotation for	9@EA^[
quote	:=T1n=
qureshi	DDHIMa
qx	U=U0;c
qz	TJ@VJO
r	c5V^J/
r .	S_O5(I
r a	U;ECUT
r before	a?P;F:
r by	]@@WF<
r cr	:MEeN@
r for	c7TKA9
r in	VKKYT1
r l	8>a]B<
r on	k@E>E3
r r	R9YE:R
r receiv	HDAcI=
r to	]T?>HL
r will	aEZ<GC
r ⏎	j)>bK,
ra	MEW_C6
rabattkarte	DaJEFB
rabi	@a@H=P
race	Q=?a?B
rad	M:WJDX
raffle	H>M86e
rahul	F?SB]I
rahul sharma	F@SB]G
rail	<RMEVX
rail ⏎	CO=?aX
railcard	Ai=87S
rain	H7S?TZ
rais	VGCI:Z
raise	Y?aCK=
rajesh	_OE@W?
ram	GA?JLa
ramp	>=FC?g
ranch	6=^SDQ
ranch partner	<C_@FR
rappel	QOZ2:P
rata	Q;b4FI
rate	nQa#9<
rate $	cAZ:F2
rate %	^K4/9]
rate amount	WCM7Ka
rate and	_JC@MF
rate at	FaHKFD
rate clearance	BMV[K=
rate is	<bBXJ9
rate notice	b@T?G7
rate now	HbGGGC
rate of	Fc;9RC
rate on	AcEIDD
rate p	=bX?F;
rate €	_=R6>@
rate ⏎	UPN>CY
rather	WIX"BV
rather not	M?[DIT
rather than	WQQ5:N
rattle	CaLJE@
ravensberger	;YU=FX
ravensberger volkskasse	;YU=FX
ravi	UDDN@Y
rawcliffe	f]F"E@
rawcliffe ⏎	Vd<"LK
ray	gKZD.'
ray :	[AY>C<
ray ⏎	ZPW:E=
raymond	M]>::Q
rd	[I%HLY
rd ⏎	Y>>ONV
re	GNSa@D
re :	DOTk36
re ⏎	?WEZJL
reach	T9TGGU
reach its	;[C>FV
reach the	EJ2Y:a
reach us	t+"L0L
reach you	)=r=[<
reach your	8<bMTG
read	TK6CC^
read by	[=B>Ia
read current	cJNIO>
read on	W=SUE8
read the	:@@@Wb
read your	??aUHK
read ⏎	MQ@8E]
reader	&DLf_7
reader ⏎	2S:_JI
ready	W;1ZDT
ready .	IN.K/c
ready for	RPZ8AJ
ready on	LJ>^H>
ready to	Z?8@UV
real	CZ4G;_
real estate	RaAVK<
real tree	AHEBDa
really	MNL;aJ
rear	FL3aW=
reason :	<SQaGE
reason for	FFJ@Mc
rebate	5-rUB#
rebate ⏎	@Jg=J@
rec'd	P?<_8<
recall	a3P*<[
recall :	>;V?Hc
recargo	[A;SB=
receipt	""C~<J
receipt .	8Q8T<Z
receipt :	FNJfK;
receipt and	[@QBGU
receipt date	?@HcOK
receipt for	76Ji=L
receipt from	CGAc@C
receipt no	/:SrC3
receipt of	T5=RFa
receipt ⏎	"5%~8P
receiv	F"H~2;
receiv $	]DHWE6
receiv .	Z5a'VW
receiv :	K=BaGH
receiv after	eLA;KG
receiv at	9GZZJJ
receiv by	Q30k5E
receiv dec	EK>aFA
receiv from	"7/q=W
receiv in	K>S]AF
receiv jan	?::lDC
receiv january	:AXY9a
receiv november	ZH;CHa
receiv on	7?NnB5
receiv rs	@E>gM@
receiv thank	jH@IL4
receiv the	aFC?HR
receiv with	M>6h>1
receiv within	gB?>NB
receiv your	E3K]@Z
receiv £	?<aMCT
receiv ⏎	T4YT=I
receive	AEdLY:
receive a	EBGHaG
receive your	QQ>OWJ
receive £	LE^GQ<
recepción	O?CTFW
reception	ZQ18HU
recevoir	>N4;aW
recevrez	BDc?C?
recharge	Hb16QO
rechnung	^%"m&1
rechnung vom	A;7l97
rechnung ⏎	W87a;8
rechnungen	@G[HLV
rechnungsbetrag	b<4O;C
rechnungsbetrag €	kC=2?D
rechnungsnummer	aB@ADI
recht	ZCV4FB
rechtsanwältin	a<PBI@
rechtsanwältin dr	a<PBI@
rechtsschutz	?VBYK:
rechtzeitig	Qn72A*
recibido	h>8GG:
recibirá	7SW=CW
recibo	E"@r,A
recibo de	C1Ra<N
recipient	:aSD?K
recipient of	BM]?O[
recital	DEMMIa
reckon	e27TV3
recliner	AGX<]D
recommandée	LbIEH:
recommend	?II^JR
reconduit	=W?7EY
reconduit automatiquement	FEC>Ka
reconnection	^FG@FP
record	-_MHF[
record .	;MZ_AE
record at	]?EBKR
record date	<GdBJB
record for	;YI]MB
record number	JBNNNa
record of	<CZFI]
record show	LL89W[
record ⏎	Ij5B<A
recover	>5adA5
recovery	^IY7F8
red	CV5fIC
redeem	1].Ne4
redeem by	7:7Sg>
redirection	IcCRG8
reds	@AAEd?
reduc	Q=NJ^G
ree	DHIFEc
ree ⏎	J?LHKd
ref	O:?W>_
ref .	ZT@FIK
ref :	INL5Ra
ref ⏎	U5PLAT
refer	cOBOI9
refer to	YVGSK@
reference	9?<IHv
reference .	PS8bA.
reference :	,6?7Xt
reference k	?=a=LY
reference ⏎	Q:HRN[
referr to	EaLMME
refill	3Q:Y<a
reflect in	_LJGL@
reflect the	@L^JKG
refresher	T^D==G
refrigerator	=_FZ@<
refund	"9~@B>
refund $	8AlHC>
refund .	4_2U<K
refund :	7>i<HD
refund by	<If;KA
refund due	=JZBMW
refund for	DLaIJA
refund is	>ESHM^
refund of	01J[aR
refund or	=QGaEQ
refund the	Y@]>IE
refund to	<Ah:B=
refund £	DDZ<NV
refund ⏎	6@dNFF
refundable	IFRbT<
refundable .	J>AgG<
refus	Q[AQI@
refuse	Y];T?,
refuse r	ZJGQM>
reg	TRKXJ9
reg :	TUJYI=
reg ⏎	GaHaL9
regard	UJRV?B
regard to	_@LJJG
regard ⏎	:S?PPW
regd .	T_MGM?
regent	IDCbE;
regent hospital	IDCbE;
regional medical	dJLGN<
register	4a7B1j
register .	R[ITL>
register addres	J<KaKV
register by	7:ZC<f
register for	T[ED@J
register in	;JGQMc
register office	7VFFFa
register to	FeJACE
register ⏎	@RQU=T
registrar	<ECSFb
registration	Oh0KI:
registration :	V9LEKZ
registration expir	>aJYJ=
registration mark	HdNMN<
registration renewal	aBDYB9
registration ⏎	>WERBT
registry	W6@a9Z
registry ⏎	UP;ZBG
rego	aJ?U98
regret	Q7VTDM
regular	ASaWJ4
regular ⏎	OHaLO=
regulator	9_EHDV
rehearsal	Q7;95h
reid	GDJKIa
reihe	>V>aIF
reimburse	X?]5W:
reimbursement	9_^@IA
reject	T[XKB9
reject the	E]aNB9
reken	P;cX5)
reken .	05lKD;
relai	T?B<Ha
relat to	HDONNc
relation	aCO;EU
relationship	FaLKMK
relationship :	IcMMNA
relay	MNO?Pc
releas	:2Xo19
releas .	@?ZaI8
releas on	F8ZVDN
releas to	RQ[;F@
release	J2[B_F
release the	@I_GNI
relevé	?2OU6_
relevé de	;<N8=d
relief	1NdMPH
relight	F?DKGc
relight your	F?DKGc
remain	ZV%X:C
remain $	Q^:C@9
remain balance	X>BREM
remain clos	@TDDI[
remain in	R^F;GL
remain £	fFAFC>
remainder	eQB?H;
remark	AcGCDM
remboursement	99o/=4
remboursé	5Hh3Q7
remedio	8T@UDW
remember	cV;39K
remember the	_XD?>8
remettre	b>B8FT
remi	MED@[R
remind	dV9;A5
remind you	Za>AH;
reminder	aY0O*E
reminder .	RaB5CN
reminder :	R?A@Ma
reminder dated	;KAeJE
reminder from	[ZIBK=
reminder notice	_MK?NJ
reminder of	U;W;H[
reminder that	;RCfD8
reminder ⏎	ba95=?
remise	;K?>Ff
remit	t82C@9
remit by	jD:>J>
remitt	M:Ua=5
remittance	C;i0EN
remittance advice	4Ck6HF
remov	HQ9h<,
remov .	6Z@bK<
remov from	Q[HQM@
removal	X8;<^5
remove	DgH>E;
renault	@UD<IX
rendez	DV><?[
rendez vous	DV><?[
rendre	G=T-1b
renew	-z"O(P
renew .	TQ;TBH
renew :	KQN:JX
renew and	[OGVC2
renew at	;iJB>:
renew before	<eLBX9
renew by	WQ:E<U
renew for	7WDZAP
renew from	IdJHGA
renew is	BmI=@3
renew it	Bg4G@I
renew on	=@6@Tf
renew online	9[A=JX
renew principal	?WAGIT
renew soon	Z8CYJ=
renew your	<bE[D/
renew ⏎	AQJ^C:
renewal	Le+Z2?
renewal .	TdFDJ7
renewal :	8jDTD5
renewal date	4^B7GV
renewal for	AMBaA8
renewal invitation	[CC9BZ
renewal is	<_H;EX
renewal notice	IdDQJ2
renewal of	ZAJ<MY
renewal on	K^7TF>
renewal premium	MV@ZJ<
renewal team	DRJ[P>
renewal ⏎	lGD<C6
renouveler	FaL?DC
renouvellement	<]D;DP
renovarla	:eFBJA
renovarlo	<a=8FQ
renovation	RFa=C:
rensburg	LQTTJ@
rent	v?5K#C
rent $	V6ASGU
rent .	QU=8GV
rent :	5cE?KQ
rent a	a<Z6C9
rent account	P6TLEV
rent book	IJB^E;
rent demand	bCGEI@
rent for	a/6];H
rent is	mH</>D
rent of	UR5b?4
rent receipt	;D>jJ6
rent stay	74A>Go
rent to	LYFXL?
rent will	AHIBNb
rent £	eV9J;4
renta	AW@[F?
rental	NSIY0C
rental agreement	>J<YI]
rental of	NaBCH?
rental ⏎	i?D9F=
rente	K=c4@<
rentenkasse	VAX<HD
rentenkasse mitte	VAX<HD
renter	7j?=WB
reopen	8=:=Yh
rep	SIR:AV
repa	hAD8GB
repaid	V8DTDX
repair	@ZJ0M^
repair .	8RADZS
repair or	V]OMO?
repay	[3Ja<H
repayment	s@6AB8
repayment of	p=88>4
repeat	ATE;RZ
replac	iJ+<1V
replac .	UO@=B[
replac by	]EG:MR
replac the	Q7CSC^
replace	]_?.O?
replacement	_QJ@/M
replacement cost	aZH@N7
reply	/7J=de
reply .	=NW2Oa
reply by	;?EE[[
reply to	H=A]@Z
reply y	9EEB_]
reply yes	@TIGUS
report	;G8B1w
report and	c;<XG7
report for	CAGFLb
report to	?N>GJa
report ⏎	;2DFGp
republic	E[G/QP
republic day	9:;<]]
republic of	C[C>AV
republic ⏎	KaU@J9
republique	ARD;EZ
request	3"Ky.X
request .	7?PYCX
request :	a=D^J>
request for	77LSCk
request of	J@JGNa
request the	;C@[Ga
request to	L;5e<U
request your	V>:_IH
requir	=VQ[OF
requir .	0=WZ]N
requir :	G]WLN?
requir to	TP=[HH
resale	=YDH[H
rescue	PU8a=B
rescue ⏎	C[B_C8
reserv	]7;7QX
reserv .	G?ICEb
reserv for	[<IFX=
reservation	[:X3AT
reserve	B54IeY
reserve fund	PI>QJX
reserve your	@EFHc?
residence	9U@;Ba
residence permit	L]LLM@
residence ⏎	HDLJMa
resident	A_B<@a
resident :	M_B[E5
resident of	=2:>Er
resident park	GaIEIA
resident permit	BaUBF<
resident since	M_NNN?
resident ⏎	@QVEGU
residential	IXHI=U
residential home	=DJ^MS
residential lease	?eLJK>
residential tenancy	>XECIW
resignation	>3@n@4
resolv	aHBWG:
resort	<>GEbP
respect sir	@YUTK?
respond	ABDBbA
respondent	I;[=9Z
responsibility	SA:7Dd
rest	f>9Q?G
rest by	gH>>F@
restauration	aEERF@
restbetrag	YD5W:?
reste	R[%U-C
reste dû	T?6[D<
reste à	V8>VC=
reste €	aQC:F>
restrict	aDHEKG
restriction	9BIH@j
result	6HO=Ap
result in	KaLLKG
result of	HDKJNa
result will	>>CEEe
result ⏎	?NZUJE
retail park	b@IEQD
retailer	?4D?[e
retainer	f@:NB7
retard	ZCR;CN
retest	KPBC=Y
retir teacher	]S?GU=
retirement	(JG3@t
return	AAVK<a
return $	cK>HHC
return .	LJND2a
return :	Y?B?KX
return by	SQLO?O
return it	B8]TFU
return of	7DX@Hc
return submitt	SFX?MK
return the	<LY8RZ
return this	a:?B[L
return to	2WWRaB
return your	FD=WKY
return ⏎	>bI89J
returnable	LLNbNF
rev	D>AT@a
revenu	5<V7@i
revenue	P8[ITL
revenue custom	QLI9J[
revenue service	RCT?LS
revenue ⏎	LWVVE6
revers	<@aVEA
review	DJOD7f
review .	WGU>MQ
review in	LCAAKa
review of	VYSEM;
review your	GNYWL6
review ⏎	:HX]JJ
revis	ODY;KT
revok	>@B=Gi
revoke	?>JGKe
reye	hQ;9@>
reye ⏎	^M=@AM
reçu	8'>s2H
reçu votre	A=Z]I=
reçue	6M@gC8
rhiannon	:aX=FI
rhône	BDX:J[
rice	=BMaCW
ride	;ZS4XK
ridge	Z26Z?H
ridgefield	G]K:NV
ridgeway	Y>EEOQ
riding	EBFbF=
rien	-U7i8D
rien à	47?hEP
riesl	NMCaF>
right	MUM<+a
right .	AL4Z?X
right away	^MFEK=
right for	ZL=WG<
right of	HaGIKC
right to	]]:2AN
rijbewij	DaIDJD
ring	@X84Y_
ring .	8P[GFW
ring before	La8BU7
ring by	@GDFf;
ring me	OVKKV@
ring road	A>ICaY
ring the	KY>?9V
ring to	<;@XA_
ring us	WYF56O
ring you	S<>AZW
rink	SED>D]
rinnovata	>_C8EN
rise	SUINX2
rise ⏎	5a?X?C
rising	N]NMO?
risk	aMA>FK
rit	B>FQD]
river	EJ5P?^
rivera	?FMZN_
rivera ⏎	?FMZN_
riverside	;YFTEQ
rk	B?IaGN
rm	7J@vJA
rm tax	LNNhN?
rm ⏎	8MAsKC
rmo	KLNeK?
rn	?[SZAG
road	AW%IKe
road sheffield	HBKKNa
road tax	?ZH[I?
roadside	:aRHAB
roadside cover	ALZ>HV
roadside rescue	EaGLG@
rod	IaILBB
rod licence	IaIIBB
rohan	AHa>IB
rois	K<>6YY
roll	<[FGOR
roll no	[:IGMV
roll on	@RJBKZ
roll over	.^VYQ0
roll ⏎	VZHKS>
roman	7?CC[Z
rond	DIaL:E
roof	B:F?^a
roof .	d=BN9C
roof and	E]IB?S
roof ⏎	9ROJ[M
rooftop	bV9BY9
room	PP6AIV
room :	QEE4Ne
room and	@cLEH?
room charg	@IL@Oc
room from	ZAHIU=
room is	Ka@DJE
room ⏎	CH7bAH
rope	QM@VDR
rosa	WE>QGS
rosalind	7bXW<;
rosalind ⏎	@SHbE=
rosalinda	@aG@BK
rosalinda d	GfJKG:
roscarra	WUQDI8
roscarra county	^@VGK=
rose	W348aN
roster	@PBAA^
rota	3:9Y8f
rotterdam	?=HHcC
round	SXPSN9
round .	DOMYa=
round adj	KNNhO>
round adjustment	JKNiN;
route	O07/[e
route :	==GAaT
router	HN=[=P
rover	;M_[B8
row	JTD^6J
row f	^TBQ>5
row k	4RCaAN
row whitby	AaKVK?
row ⏎	WDW@JP
rowan	Q_9<6S
roy	aKIGMH
royal	M[9a>A
royalty	9Jh@C=
royalty statement	9Jh@C=
rp ⏎	ERC;Ga
rr	<A>O@b
rs	~)Y<M"
rs .	q=T?B2
rs for	cFF?GC
rs ⏎	f6W@L6
rt	U>WTAK
rue	<41RLl
rue des	@6;KRg
rufen	?e?CH?
rufen sie	?e?CH?
rufu	ZVC@=Q
rugby	6QGXYI
rui	aA=TH7
ruiz	aTE>FG
rule	jU-F2C
rule .	YX?UF7
run	PMQ7@]
run of	>Je>I@
run out	HWY2?W
rundfunk	[D9YD;
rundfunk ⏎	[D9YD;
runn	<]WAJU
runner	RAU?PU
runs	>w+JE?
runs from	ZO6Y6S
runs out	%~0<G*
runs to	BP2SZM
runs until	JN=V>W
rupe	7PPaJL
rupe twenty	GWLaM?
rupert	XSVCD9
rush	VR@A<U
ruth	<KQUTP
rx ⏎	CFMKIa
ry	JaNVN?
räumungsverkauf	?=ABe=
règlement	n68B>=
réception	T>@_H8
régie	a?8RF<
régie des	YF<UI@
régler	g-0WJ)
régler avant	e=<O<9
réglez	PAA5aA
réglé	7:KdU2
réglée	K9<bD<
régulariser	h@D8G=
république	>VFFF[
république française	>VFFF[
résidence	AXWQA>
résidence secondaire	H[<TCC
résiliation	@2<e?R
résiliation est	F@BSFa
résilié	W1ZU;6
résilié .	h?=6AD
s	JIIR9a
s $	[AX["3
s .	CUCK;_
s a	L79KUa
s d	RMG[L=
s l	N>Z4ZQ
s p	R3<XGM
s r	A@ZVLH
s rawcliffe	aAQHID
s'élève	_D>UD=
s'élève à	_D>UD=
sa	@NHkBC
sa ⏎	X>POMK
sacco	f:O5;9
sad	ND<_AF
sad but	XQF@GT
safe	2SUa:K
safe .	G2S]DT
safe travel	>TE[J?
safely	@@^AEY
safety	7n/+FJ
safety check	F:B=Gd
safety record	;mB@E5
sage	PIV<JP
sahyadri	;RZP@P
sahyadri bank	?Za>C?
sahyadri co	@DQYKT
sai	bJJML:
said	s7AP#3
said .	Y<SX@4
said no	aPEAJ=
said you'd	T[DO=;
sail	MW3@]M
saint	d5-C4^
saint aubrac	]WGBJ=
saisie	Y9HVCF
sal	BaK@GU
sala	=_CNFG
salari	9A^BHN
salary	38n;6[
salary is	@KbAIF
salary on	P:aLH5
salary £	DKCHMa
salary ⏎	:AU>Ga
saldo	Z"QU1I
saldo :	7@:fGI
saldrá	8:8aBa
sale	B%^Fv4
sale .	ZDY6:J
sale and	[aF?K@
sale deed	BBHHLd
sale inclusive	KMNcNA
sale of	O?a8?M
sale rm	LKOaOC
sale tax	O@OYCJ
sale ⏎	E6:L_P
salina	EDF9Mf
salt	=SG:S^
salt road	HA9>Va
saltmarsh	_OA@@P
saludo	2QaPAD
same	MOA@8e
same .	;:TPHa
same account	Y<X4JV
same as	RbBNF6
same date	DeE>J9
same day	]_7NA6
same on	f>EGGD
same term	J@LLOc
samira	=bB7EQ
sampl	G?UCJ^
sample	CY?5UR
sample ⏎	;aD;>P
san	Q>2/=m
san francisco	BGFILc
sanction	@X^AKI
sander	P8S7=c
sandhu	?a[FI:
sandy	YY9QI=
sane	MMOiO:
sanjay	:K[;=a
sankt	]YJ/;6
sanne	7R9E>_
sans	VV*BSG
sans frai	M<A?L^
santé n	=XGDLT
sanz	=Pa7LV
saoirse	XQ:TQA
saoirse ⏎	Y:>?UO
sars	cF<ENK
sas	]NOVO?
sat april	Y;@[I:
sat dec	R?AZAN
sat feb	N=[><U
sat jan	P7U-Ia
sat january	=EX=XQ
sate	GBMKLa
satisfaction	<H@fJC
satisfi	ORD^J<
satisfy	AcLAL@
saturday	G*MP[[
saturday december	d;M:7L
saturday february	7=AAVc
saturday january	@EKQJ]
saturday march	ORA@e:
sauf	eRC6B8
sauf erreur	i>E:F>
save	;<.:z2
save %	A9C>j6
save a	N>FMd:
save £	TBFPV@
saved	/NZQRJ
saved card	?IP^J>
saved you	A_FEX?
saver	/WW/8c
saving	CEW<aS
saving .	[M?ZL@
saving bank	RXO=@J
saving of	HELK_@
saving on	D=MA_A
saving plan	V;^9>N
saving ⏎	6ZJ@Ja
saw	?Z@SJP
say so	0a_>>S
say that	8MQdA>
say yes	HCJMaB
saying	EC;fD<
says	_?OA%[
says .	@KFGK^
sc	>GXMC[
sc ⏎	?B]FMS
scadenza	Ta/G;>
scadenza :	Q[8RB8
scaffold	.<88Sn
scale	FPW]H;
scan	EGT(Oc
schade	4O;^BI
schade dass	;S>_E4
schaden	N9c9H;
schaden nr	N9c9H;
schedul	I7Ce;O
schedul for	J8OW<V
schedule	M]P32P
schedule :	XA=?KV
schedule of	CaDKLG
schedule ⏎	W]R1@5
scheme ⏎	FEaL8I
schicken	<7?:Gj
schlussrechnung	N<YUB?
scholarship	;OZaI@
schon	H:Z8VT
school	N.>TRa
school :	:@JZKa
school clos	=FIHLc
school of	NZ@GFP
school office	a>9W?I
school photography	aECD>R
school ⏎	[/CZ-T
schreiben	Q=?]JM
schreinerei	QA0a8T
schriftlich	=RWA@U
schrijven	M49j@2
schule	NU==KU
scienc	aEJFID
science	XC88;b
scolaire	b?CLAF
scolaire ⏎	_EG?HO
scor	PS3@Ca
score	CEEBJc
scout	^8@P<O
scout ⏎	cCGDAG
scratch	WPSV5.
scrutineer	=<AHFg
scrutineer by	=<AHFg
sdn	FJLcKJ
sdn bhd	FJLaKM
se	7KUV%b
se cargará	U8;XB?
se terminant	=>=hC;
sea	AB6YXN
sea view	8=?RI[
seal	A4J_?a
search	F4;7Yg
season	Ga%XUA
season .	ZH8_M/
season on	:SDZCQ
season park	USESE=
season ticket	5fCU1E
season ⏎	RVAO;S
seat	aA4SVA
seat .	aDZ:F:
seat and	ZMBS@B
seat for	eF<H@C
seat ⏎	3T?FWV
sec	MWER@L
second	w1Y"J:
second half	g9UG<'
second instalment	YKCSE@
second notice	cIF@MG
second part	OAa;DP
second payment	mJ6=J9
second year	<aRDEO
second £	aKBEHD
secondaire	H^<TC@
secondary	X><G:X
secondary examination	T;?><X
secret	AU@IaC
secret .	AC?IaI
secretary	Ya-%6V
secretary of	DaJKJA
section	_B8S6V
section of	IZ@YLE
section ⏎	d<.S1O
secur	f>DBI?
secure	LCFAe<
security	0YWQUH
security deposit	:XV]=<
security ⏎	?P@=Bd
sede	K8=aDS
see a	FaIEH@
see him	ZFG>JZ
see it	QEiG9'
see that	bGG@J@
see the	REPL[>
see this	_CT>C>
see us	IR=TBV
see you	@M8lN?
see your	Ha;TC@
seed	5LUQPT
seeing	?aIFKJ
seen	8EHBSf
seen on	JP><H]
sees	;d@ZB?
seguir	:QFbE=
segunda	Ua;7M=
segundo	g4./QT
seguro	>W-S]H
seguro la	QWARC?
sehr	HQLU:M
sehr geehrte	9KYTDP
sehr geehrter	[R=U1E
sein	kTA-6*
sein .	baE19+
seine	EdG@M=
seine gültigkeit	EdG@M=
seit	RBRR9U
seit dem	:>[VJT
seksyen	MOObOB
selangor ⏎	HKLaMH
selbst	NB4.Qd
selbst .	GL<:T[
selbstbeteiligung	N<_6HQ
selbstverständlich	@^GPG=
select	G.99oI
select for	<B@Ag=
self	U5@ZIT
self storage	_:?[?E
sell	4Y=8aV
sell .	MbEEF=
sell it	RPIFZ:
sell the	=]?TGP
sell you	9SX=@U
seller	,MeH2X
sem	fFDOH:
semester	cN5=BK
semesterbeitrag	]BT8CC
send	B@aDZN
send an	B@HeK?
send anyth	bK@LLE
send back	=8Y[FW
send by	I=U<UR
send her	aXCHD;
send in	?:>e>Q
send the	CNMHaH
send this	RDR<LV
send us	_-?F?]
send you	16e/[a
send your	IPW>NT
sender	P95<_S
sender .	a>7CVO
sendung	K>?=aX
senior	@a?>PQ
sennestadt	L@@W>Y
sense	ZaJJI:
sent	R-QS5_
sent back	aXCHH?
sent by	=EkCJ@
sent it	ITT]D6
sent to	D7TT:[
sentinel	DXVXB8
sep	Td<A7;
sep ⏎	]YMGN?
sepa	W=<RBQ
sepa mandat	Z@>UC;
separately	MZX9EI
sept	FKFN:a
september	?PE.3p
september .	;Y_A3R
september and	UD>@J]
september to	P;?DUa
september ⏎	EZ%BD_
ser	:TG>Gb
sera	R5TRNP
sera prélevée	YFFVK@
sera reconduit	@NA;G^
sera résilié	e<9P@;
serangoon	9IV<<c
serial	Kj=40C
serial ⏎	D[C><V
seront	DKW/RT
seront suspendu	Y<>>a=
serv	GP9@Ea
serv .	H:<MAe
serv by	GZLaJ=
serv on	aIHFMA
serve	<^G>JR
serve you	DJNJOa
server	E@IUF^
servic	>]D@7f
servic ⏎	:aW@9S
service	Q];B;V
service $	_PNKO<
service .	VF<JVP
service :	G[9OTP
service addres	eKK@O>
service centre	DaNJMC
service charg	fII>OB
service charge	h65SDC
service client	SCC@Ia
service conservancy	EJHaL=
service date	XSTZN6
service des	@][>D7
service due	9gE7EG
service fee	EIHALb
service from	RKFYL<
service on	R:U59b
service period	aMOLO@
service plan	HBJFLb
service will	FFEgH5
service ⏎	M9UCG]
será	6]Z8?J
será el	8Ua;CN
ses	I>CFT]
session	kJE8,K
session £	dDGDED
session ⏎	dDICCB
set	O2*LWf
set aside	6GZ[KS
set forth	JEOOOa
set the	K@;[FU
set to	AY?;CY
set up	i=+PKM
set ⏎	?H@C[Y
sets	M:]=RM
settl	K7NsC%
settl .	H@<hG9
settl before	kGD3GE
settl by	a;=UH>
settl the	<HY]H?
settl ⏎	@GSYGJ
settle	},92E<
settle by	XB@ZG?
settle up	j:A><?
settlement	_;[6K?
settlement administrator	UHZ9H@
settlement date	_HK>AC
settlement ⏎	=T_8IQ
seven	MMR-WU
seven year	Sa?;V<
severn	J:<aDa
sewer	dN@>A=
sewer $	aGCDHE
sewerage	_CCUK=
sex	:^D=CV
sex :	?NJCG^
sex sexe	JfKIK;
sexe	HeJDJB
señora	WZW9?3
sf	[DC?ES
sg	EG?WAY
sgd	a5MZ7;
sgd ⏎	P>@aCJ
sha	aKDALV
shaker	@EDAf<
shall	XfY:45
shall be	EGi@?P
shall i	T]BJI<
shall pay	^C;FHV
shall we	RaJGI=
shane	B;]>FX
shanice	]ZA@K>
shannon	<BUMJ[
shannon western	=EWOJW
shanti	Z>FRKO
shanti kunj	aC@FMO
shar	H8r"NA
shar servic	@]UDF<
sharda	W>;^F<
sharda girl	W>;^F<
share	a3n15"
share $	jD9?K<
share of	]@Y@C-
share ⏎	SR_9E:
shareholder	@FaFNW
sharma	<5Q@a[
sharp	X@DDKV
shaw	?RU:C^
shaz	aJU?=<
she has	=YEJJ]
she is	>c?;FP
she will	CLJ?L]
she'll	HB8d=M
she'll be	]WGAK@
she's	[V5S==
shed	2gQX??
shed and	;dFAFP
shed ⏎	=aC=FJ
sheet	>9>D/t
sheet :	;;AV?a
sheet of	?K>ZMZ
sheet ⏎	=>M9Gg
sheffield	HBKKNa
sheila	GOL?K]
shelf	ES?c>:
shell	KWN[O>
shield	?QF_LE
shieldfox	EOD:F^
shift	KWG>SP
ship to	dHI;KL
shipp	IQb/U<
shire	a<XET*
shire council	UHaIN;
shire of	d:U:C8
shirt	[B5Z?/
shoe	C5VBT]
shop	SeF7T7
shop .	Rb62Z.
shop by	Na>F@:
shop for	cDEGF@
shop with	T^KGI>
shop ⏎	8QNaCR
shopp	DPPaJ=
shopp with	9FVcA8
shopper	SSY5QE
shopper corner	ZRH=JQ
short	GBUE;b
short .	ZO<?BS
short sleev	<=IECh
shortfall	f?<CHC
shorthold	=bHIKE
shorthold tenancy	=bHIKE
shot	6cB<>P
should	8@k3;^
should a	TW?ZE;
should arrive	@KcFM@
should be	66eJ1]
should go	@aBIHO
should have	aHH/8N
should reach	HAV<E]
should see	:Hg@I9
should the	AS_GI>
should we	8aKB<[
should you	ZSK?Y0
shoulder	aQECH>
shout	CY>P:Z
shout .	>@EVE_
shout if	DaMUL>
show	@IRA]S
show .	NBXZH=
show in	dG?>GN
show it	@bEWG<
show no	gHH;D>
show on	O2p,;1
show the	=>IULe
show this	:<=Bi=
show up	8MbU>8
show you	L88SYS
show your	9U;UOS
show ⏎	PVMaN;
shower	KRVGV?
shown	UG>]BD
showroom	@VHI[B
shut	YFJF'Y
shut at	Y<]6BI
shut from	;EAWC]
shut to	@MHAHb
si	Nd#3AS
si no	KR=3>]
si paga	g?<>GA
si te	9a@?[;
si vous	P_B;CK
sibl	fHE>GA
sich	SZ5F,T
sich bitte	T8B=Fa
sich eine	^?T;J:
sich nicht	BfDDD6
sich um	>iF8H?
sick	<QOAK^
sick pay	CT?FL]
side	A?D7Jo
side .	CJGALd
sido	8;[V[:
sie am	aRKO62
sie bei	]S:PG;
sie bis	23]+_Z
sie bitte	C]a1BG
sie den	lG-"8T
sie die	Ka/5]L
sie erhalten	<>b?W=
sie es	]cA8C5
sie eur	^CU?B=
sie haben	3Q_0a/
sie ihn	TbEBH7
sie ihre	;A8=_[
sie mir	aB:>IP
sie mit	>Q@@^M
sie monatlich	<FdCI@
sie müssen	<<WaKY
sie nicht	3]=bBE
sie rechtzeitig	DbGFG;
sie sich	KW74>[
sie spätesten	mE0GIC
sie uns	UHK0BZ
sie €	f9J9>?
siew	C[W>EK
sig	Q4XZA9
sig ra	T8YPD:
sight	VTF@JM
sign	/Q44Tw
sign .	LR7MAY
sign :	I[C=FO
sign and	K<>B@i
sign before	A<F=Kd
sign by	#IS4Wj
sign for	P<X7;^
sign in	7a>O>R
sign of	D9IDKf
sign on	Z2QQPJ
sign the	KaI5FV
sign up	>G>:q1
signature	JN2MF[
signature .	R3<LDh
signature :	8QMINa
signor	8X=5AZ
silk	?UGG]C
silver	FLL@PZ
silver ⏎	CQ@?[M
sim	0i5OZ%
simon	Kf1=4S
simon rawcliffe	C^=>FW
simple	Z;C@[P
simply	8J5PDe
sin	]SN5V/
since	JaD0>Z
since january	A9@BFh
since last	<SEWHX
since march	=aIJIM
since november	PU>C?U
since september	A9HGMi
since then	QH^IL=
since you	W]EU:(
since your	G:RDZ]
since ⏎	=@A=?m
sincerely	YCI<E_
sincerely ⏎	:DPJHh
sind noch	[;B=G[
sing	P<CAW[
singapore	;=L;Ol
singapore ⏎	>8SBCe
singapur	dGD=EA
singer	_>A;;U
singh	ANEBJb
single	PT1^=G
single trip	<TH@IZ
sink	mB;:HB
sink fund	gE@=J=
siobhan	T:[2EZ
sir	RcFFZ+
sister	LAYZ;J
sit	_F>WN3
site	5^A;NZ
siti	?VXCJQ
sitt	[W/>X7
situation	bBIFL?
six	AWX3WL
six .	^6[:SA
six month	)a_3NQ
six monthly	>;IFJh
six week	N]?EZ3
sixty	R9NaFJ
ski	_S99R>
skill	?XFGa>
skip	^H3PU0
skipp	N?LHO^
skoda	EhN@N;
skonto	fC?@>E
sl	8aFWGG
sleep	BC3P^P
sleep on	DAEaU@
sleev	<=IECh
slide	cHDC=L
sligo	XT?BX?
slip below	HaE<FU
slip in	@WB@]?
slip ⏎	=OY>WN
slipp	cS<5;J
slot	ID00Lf
slot .	G??DT^
slx	JaGEG@
slx b	JaGEG@
small	P<aCUD
small busines	KYZ;SA
small claim	?GcFBH
smart	d?@9GV
smil	V=CZE?
smile	]99/;b
smith	BVM?L[
smith ⏎	DVP<LZ
smok	;;ABaa
smoke	;ED@Gd
smoke alarm	<;C@Gg
sms	AD;ZO[
smt	K6Q3Ak
smt .	N9S5Bf
sn	=>JJLg
snap	^MEBR=
snip	TZE;Y6
snow	K?PMUR
so	ZR[K0D
so .	UaR@B4
so a	>FAeL;
so before	a=CDDT
so by	F;b@AQ
so can	k<><@?
so could	cIH=FD
so do	NZBSS=
so don't	_D>=ET
so far	g;=<AM
so give	>bUHH@
so i	UQX5P2
so i'm	>LZ]F>
so if	W^FHF<
so is	SV[C==
so it	WURG>E
so it's	KQVUC;
so jan	T??YF>
so let's	aUGD><
so look	AIaALD
so no	41WH@d
so noth	FWB9GX
so on	ZID@KW
so part	THYEL:
so please	YZ+U65
so send	XD>BZB
so someone	@PJJL]
so sorry	:@dQH:
so that	]JM"6_
so that's	mI48B7
so the	AUWP<O
so there	8R];?]
so there's	>93V8h
so this	VZ:W:7
so we	DRR(N^
so we're	FBMaD=
so we've	QHN;_:
so you	Ca+U1S
so you'll	Y_E<J6
so you're	9?[XHF
so your	GWJA5a
so £	a?@<DV
so ⏎	cIO7BS
social	M<e)GT
social insurance	BJFHNb
social security	A<X?Ba
society	CaDW=G
society ltd	[FNSN@
society ⏎	=WNSAP
socio	2][Z97
sock	E66Q>e
soe	KLNfN9
sofa	T-FCS[
sofa .	=CKHSa
sofern	HGC>Gb
soft	LMC^I>
sohn	UBTOB@
sohn ⏎	UBTOB@
soin	:?h<B;
soit	o/M*7J
soit €	b?V;E;
sokolova	XBF@HY
sola	c::=KV
sola health	b::>LW
solar	3=P[g/
solar ⏎	9MMbP7
sold	,)paNJ
sold .	-Me8FV
sold are	EJHkJB
sold at	UBZ<F?
sold by	EA[F]?
sold the	9JaXP<
solde	FESI6[
solicitor	fMH79E
solicitor ⏎	a?LBET
solidarity	<4Ua9Y
sollte	k<=:H;
solo	T[?K@>
solène	3O:T=a
some	@aJL9Q
somebody else	aH8:?Y
somebody over	DCAEEd
someone	CM1F7h
someone else	C[=VCM
someth	(dQCKV
somewhere	:KAhH=
somewhere safe	=OEcL@
somit	McT6@7
somme	_,-b8(
somme de	:@@gG=
somme à	cJH=J@
son .	;;dKBC
son bhd	KLMlN2
son terme	CeG@F;
sonntag	=9@BaV
sonntag .	?<AEXX
sons	_S7VJ2
sonst	:T48aM
sont	8A@dYC
soon	GX6]M<
soon .	HaB]?+
soon as	MHF@YS
soon ⏎	@MDaK=
sooner	WD8AaJ
sorgen	XB@EEV
sorgen sie	XB@EEV
sorry	66p[3L
sorry !	7FU^W>
sorry .	XZR8;D
sorry about	=>dNAL
sorry again	PD^@I@
sorry for	57QU@a
sorry to	3QYY9F
sorry we	e;;:DR
sorry you're	CDV]K;
sort	dAKF1F
sort it	l<@;E7
souhaitez	@cJIL:
souhaitez pas	@cJIL:
soup	8;<Q?b
sous	]TA<FD
souscrit	?_D<FS
souscrit le	?_D<FS
south african	TFX?MJ
south ⏎	@>K[I^
soy	d<A?AG
sp	:aJESa
spa	/e4@OF
spa ⏎	8a@=PP
space	GX;XL6
space .	H?DaHH
spain	N;KGJ_
spain ⏎	N;KGJ_
spanish	<WB:a;
sparbank	<ZD?F[
spare	3:?[R_
spark	7WaQBN
sparkle	E@;^X>
sparrow	;ZRZL=
speak	Qb>=Z2
speak to	XXA?U8
spec	XK]<C<
special	Q+8IgG
special assessment	a@:@BT
special levy	[C?^F6
specialist	??U@Ia
specific	FcCJM@
speed	]?BTME
spell	7PHA<g
spend	#SK.kM
spend $	><ABbQ
spend it	2Ya8:R
spend £	9A==j9
spend €	B>IHb?
spent	DqP54(
spent on	[[AGF>
split	b:Z<B:
split .	F@aILF
sponsor	aG>]B.
sport	HX6NaC
sporten	?[AXF=
spot	T[;EGL
spot .	ONCVR<
spott	BV_@I@
spray	UR@DBX
spread	p.-KU+
spread it	k<>DG=
spread the	JDAa[:
spring	PA7NaD
spring .	DaMDY=
spring number	CUG>ZB
spring term	S14a3U
spätesten	Z]["5/
spätesten .	QZa1B/
spätesten am	TYY1A*
sq	7YEO?Z
squad	^:E[D5
squad fees	O>G_K=
squar	G?<fL9
square	RI8fG3
square .	>@EbP=
square ⏎	RLLYL>
sr	H4aSHG
sr %	LNNbOA
sr .	J-i9>L
sr :	KNO?Od
sra	TO7T=N
sra .	TO7T=N
sri	LJ>]MM
ss	?PJYES
ss a	K?NaIZ
ssn	<Jc=GH
ssn ⏎	@=bBIH
st	a>9GDa
st .	NG6VAX
st april	J?K]LR
st dose	HBMKMa
st february	?GVX4V
st half	dJGBI>
st installment	bKHFIA
st january	WWKCJ?
st march	:aH<XG
st st	@ILIO_
st ⏎	PQ>BTV
staan	^:A7DZ
staat	V3aC*K
staat klaar	<Q>AG_
staat op	<=WWGQ
staat uiterlijk	9@f<HC
staat und	[BUBC=
stack	G>HDDd
stadt	SJ2M4]
stadtbücherei	J<3B9c
stadtbücherei wangenfeld	QLF?IX
stadtwerke	_5?Z=K
staff	.aa=-V
staff ⏎	<Ta=BF
stage	b33SLH
stair	,AF,<t
stairlift	F[CA[:
stall	F7.S^V
stamp .	A?W[X4
stamp duty	XA=6W[
stamp on	QdH@:B
stand	GX=a2L
stand .	;<9MEi
stand at	A?WaFK
stand charge	W[C=JN
stand order	V;=XAU
stand until	ZaC@E?
standard	.oPF>M
standard rate	<gR>AL
standard time	GbKKMB
stanley	V=GDH_
star	RL>Xa5
start	-C>ERl
start .	]U?9DS
start :	,PPL8_
start again	JC<LBa
start at	=:EZ[T
start date	6Q?5Id
start jan	6c@PH@
start january	T5SK9W
start march	H^:b:3
start of	EaHILD
start on	Q;FG+h
start the	V@FCGa
start your	8KaDd3
start £	@@A?[[
start ⏎	;[F?DU
starter	TaJNM?
stata	<QCYDN
state	MYO8;X
state bank	ZW:7HR
state board	SG?>;W
state pension	;>YBJa
statement	P)NF/q
statement and	]C@ELP
statement as	:DRLJ_
statement balance	?IBcLT
statement date	]5MCCU
statement for	A7Q;Ce
statement is	FKf8NH
statement no	=KQSKY
statement of	TO@:<a
statement period	O;74Hj
statement to	:I:@Ie
statement will	=A;TAf
statement ⏎	R.R':r
station	9a*RGS
station parade	GPCF@]
stationnement	MOCX=L
statistic	C@GH@c
statt	@.RR_M
statt .	69ULXU
statt euro	S>HZIM
statu	9;O^[S
statu :	+EQa]I
statu ⏎	ST=UG>
stavro	YO@99Y
stay	<^;K:_
stay .	8qJ=J4
stay as	46U?Ai
stay at	24V2Km
stay available	ANB]@@
stay in	,aL;VR
stay on	1_4k69
stay protect	^FFQE;
stay the	E8GUCb
stay until	E@EG]P
stay where	;3AVCc
stay with	Jc>-;V
std	P;DaD@
steady	JWQ>DU
steel	I=bTA;
steel pipe	ICZaJ:
steht	:TaBJA
steht ihnen	:TaBJA
steigt	QXBXC7
steigt ihr	V[FFK:
stellen	2U;V;Z
stellen sie	@dHHG<
step	^3BCNY
step .	YQCYO@
steuer	C=8V;^
steueramt	a=T=A?
steve	aDYAC@
stick	W=63VY
sticker	Ok8M;'
still	]a*FEH
still be	BH?^?O
still come	CLEaF<
still got	P[E?9S
still have	X[@UD5
still haven't	MVE=LV
still in	Z[=9>E
still need	=S>:Ch
still open	cXA?D8
still owing	aTBAG@
still right	DRJ[P>
still to	Z?>MW7
still unpaid	n:E5?;
still want	<^NFIP
still your	9AU^FP
still ⏎	cGBD@B
stitch	U8;TDW
stok	FFDJNa
stone	Qa?XA7
stonebridge	=Y^JNB
stop	Ii"]R+
stop .	8XATa@
stop at	ZY=O:0
stop being	EdJCK?
stop by	cDF?@B
stop on	@q#?O@
stop that	V^F?F;
stop to	TLF;^:
stop using	?=Q?Fd
stop work	X[@A=F
stop your	S>Ca;8
stopp	TX3S7K
stopp .	>S@aK:
stopp the	W7BNCZ
stopp ⏎	CbJML?
stor	:SOYUA
stor ⏎	@ZGUS@
storage	jS%HJ9
storage unit	SV@VI<
storage ⏎	UJBY@F
store	F7,a]Q
store .	VCIYV:
storm	Z;[8JJ
storniert	.>@mF8
storniert .	>EEdK=
story	R=_BD>
stove	9U?<Bd
straight	=HZ^P@
straight away	NZQAU7
straight to	?CfBI>
strait	Qa?:HV
strait bank	EaA?IX
strand	<RL7T_
strand utr	KOS@MW
strap	SCTX?B
strata	^B8WA5
strata plan	TC>_E9
straße	CBJGJa
streak	;iE:D<
stream	;EFD_X
street	<E(7an
street !	=IEDc@
street .	30:>Pr
street addres	S6IFLa
street on	?CCIaP
streichen	aIDHEG
strictly	JF<WRV
strike	>C[O;_
string	WKS<=R
strip	8:@FbS
strip and	>?E@a[
strokestown	a@A@GW
strokestown ⏎	a@A@GW
strom	V^?=D=
struck	c<A<ER
struck off	c?JDGE
structural	DbKCG?
struggl ?	cDGGHB
stub	REQ7CV
student	KNU@QL
student award	V=LZJJ
student loan	;BF;Eh
student ⏎	ZDU8IB
studi	^>IBHS
studierendensekretariat	]BT8CC
studierendensekretariat ⏎	]BT8CC
studio	Qa+ZL&
study	6a<:BY
study permit	JbILN>
stump	aIJDHE
style	LQJVQ@
su	LV]KF5
su cuenta	B5X_D<
su póliza	R;BaHF
su tarjeta	Ra=8CH
sua	KMTW:?
sua patente	>_C8EN
sub	6[QODU
sub :	>aa?K>
sub total	8ZHPLX
subject :	FGRdN>
subject to	ONQ@YM
submission	@L]>CS
submitt	KJI.=c
subs	p,-Q'?
subs are	iBF=?8
subscrib	^A<LIa
subscriber	Ya8O8=
subscription	aR"a>?
subscription .	7U8a=K
subscription £	T=E?H[
subscription ⏎	>cF3GR
subsidy	:AGkD6
subtotal	e:EKEI
subtotal $	hCKLK7
subtotal ⏎	dBGAHK
succeed	;[AbG=
successful	A9Rd9F
sue	KOB^W7
sufficient	UF9[F@
sufficient balance	SA:aF@
suit	U,,T.^
suite	NUTPA?
suite à	T:^>E?
sum	iFMPD%
sum $	VC?ZBC
sum assur	8VWRFO
sum insur	<lF@K9
sum is	a@S>DA
sum of	[04^X;
sum to	aCJCH?
summary	5H=WJj
summary amount	IMNiN>
summary for	:F9AIh
summary ⏎	@QHDJc
summe	_BS=>@
summer	NU"QTI
summer .	KS:aLC
summer camp	aGJFGG
summer school	J:A?YV
summer term	I@D]CS
summit	<G8eRO
summon	P24NQ_
summon to	Y@E9WN
summon ⏎	<?CJCh
sums	C>WXAS
sun	6)IL^a
sun feb	>:BA@j
sun jan	K;W3N_
sunday	],2SaE
sunday december	[F>WD?
sunday february	J@CIaW
sunday january	M.T8UY
sunday morning	_KK@ME
sunil	?TIDL^
sunita	U@>LEZ
sunny	ZAUBZ6
sunnyside	?UaAY>
sunrise	C?BKJb
suo	=I3m=1
superintendent	H>MML_
superior	8:?M^W
superior court	>DGYJX
supermarket	BVXLX@
supper	O:P2M]
supplementary	^<T@J=
suppli ⏎	IIK2Nm
supplier	O9W^G7
supply	Y*BTOY
supply will	W@EGIa
supply ⏎	]>B;UR
support	=MjHT%
support agency	<Ta=E>
support ⏎	X?VIFM
sur	C=EHgH
sur frai	X?FXC>
sur la	BaFBHD
sur le	J9TFSV
sur les	S>=;_K
sur présentation	@PB?c9
sur votre	H3XX:M
suraksha	UOIZN>
surcharge	d>4[90
surcharge £	MHD^E@
sure	eQ7O@4
sure the	T_KHN<
sure there's	R@?YF>
surf	L8@=[T
surgeon	[A>VJ?
surgery	9ME(.s
surgery :	>BHFCe
surgery ⏎	X:=?D_
surname	>XEDSR
surplu	5Fl:J<
surpris	BZ]=>=
surrender	6UGZGR
survey	>%+Eaj
survey ⏎	;9=T[X
surya	LAIaJ@
surya bank	LAIaJ@
surybk	LAIaJ@
surybk :	LAIaJ@
suspend	X53HaD
suspend .	]<AAa<
suspend on	JF@:]T
suspendu	Y<>>a=
svc	aDBJI<
swap	;J2aGZ
swap it	?ZGHAY
swapp	S6@<Ce
sweep	FQ=T]8
sweet	HUbBH;
sweet marisol's	KY[G9=
swept	YQ9RA;
swim	Ca9V9F
swimm	WGB>:a
swimmer	YWE>?P
switch	3a:GdE
switch is	@:[X@T
switch off	:h8DRC
switch to	920NjM
sx	=IRaFC
sydney	SM6=SU
sympathy	P>WZI=
syndicat	LDE?H^
syndicat des	LDE?H^
syndicate	7Fi=BC
system	]GI[?<
szymanski	USYAD@
séjour	Kc;R>3
t	6@JRSa
t .	:JK^AX
t cs	FIHEaB
t m	R/0BaI
t o	E:?eG=
t ⏎	:4[??i
ta	TT/d/1
ta .	T@AZCD
tab	]8;QDS
tab .	Y=G=L^
tabby	:SCBAa
table	a/AK]D
table .	B@XD[?
tablet	>VAKAZ
tack	F>E_GA
tae	LMNaN?
tag	>e>DLF
tag frau	MW0]=A
tag herr	PCZ4@X
tag ⏎	NPDZ?A
tage	PA98Va
tagen	YDS<>O
tags	>ZB^B<
take	NW9RMI
take about	FaC@BV
take any	G9IgNB
take away	<^KUJI
take care	HBFcE=
take five	EbBGEH
take it	VH'JK]
take notice	aO=AEI
take out	9FCDd;
take over	?8aaG;
take place	U1O2XZ
take them	U]JHF;
take this	FO@_W8
take two	DeIIB:
take up	>aYEGG
take you	aIL2@X
take your	IRP@8a
take £	0H9h>R
take ⏎	h>@=K@
taken	AH#q8W
taken .	;WC^GJ
taken away	<aJFKV
taken by	.a9c?P
taken from	M.8HBh
taken off	S9N[@I
taken on	Oa0M5T
taken out	?];eJ8
taken over	<@CO^R
taken up	Y]G>E;
taken you	<>ZeE3
taken ⏎	>aAaJA
taking	L^2K9S
tal	GIMaLH
talk	Gh10DN
talk about	=YECL[
talk to	Sf@BD7
taller	C_>R?K
tama	J=LLEd
taman	ILNkN7
tamarack	I?V_D;
tamika	AXUXL9
tamsin	V>BEG]
tandartspraktijk	Z9:Y=6
tandartspraktijk de	Z9:Y=6
tank	J?/NY[
tanneur	K=BTXN
tannie	a@@=AR
tanvi	RR[O=<
tanvi deshkar	@XF[IB
tap	GM4URT
taps	>bF<AQ
tar	FKNeN=
tard	[NW"FF
tard le	RPZ&HH
tarde	aN4:>N
tare	FaLELA
tarif	JZ81<X
tariff	Hk:35M
tariff which	EaKJGE
tariff ⏎	FeF=@<
tarjeta	B^,S4K
tarjeta de	:fE?E:
tarn	OJW>VJ
tarrant	;BT=_Q
tast	eGDE@D
tast is	eGDE@D
taste	M?CDaG
tate	BDFOEa
tax	S2XW@U
tax $	c:U?9I
tax %	KaGALH
tax .	aT[?>:
tax and	@@S<Gd
tax assessment	gI;<J@
tax bill	VD8NGW
tax calculation	>La@MS
tax code	B?YII[
tax collector	dJIGJB
tax deduct	9<M5Ei
tax due	eI@HM=
tax for	LV@VIE
tax id	@XWaK9
tax invoice	RHFaII
tax it	<]GUMC
tax notice	PKG]M<
tax office	8aX8HG
tax on	aMP;JF
tax receipt	DUJaM<
tax reference	GHDDNa
tax return	O;EFDd
tax rm	JMNgNE
tax statement	PF@XJP
tax to	WEQ?LL
tax withheld	:CB?Ik
tax year	Z/C>>b
tax you	]M=BNV
tax ⏎	a7RVCJ
taxe	d2SRP3
taxe d'habitation	fEA<FA
taxed	E:aZH;
taxi	@IaBJH
taxpayer	iKIRA4
taxpayer :	hBO3KC
taxpayer id	NDFaM=
tb	XY2P:D
td	GbKRK?
tds	7Xa;GR
te	R5?eJJ
te betalen	e4/Y74
te doen	3*MfAP
te maken	a?;8DW
tea	aJ2EGQ
tea .	fL<?;E
tea and	8CGCXa
tea for	KbE>A>
tea ⏎	IKOgO=
teacher	@.b.V[
teacher pension	DEaEI?
teal	D^FaG:
team	=SPKQR
tear	*@9mXJ
tear off	GILLaB
tear up	0<<pD7
teas	GEH@aR
tech	OWG;<Y
technician	a?WUHA
technique	AZF?JQ
ted	YO=a=C
teh	AEKAKa
tel	;@HeJX
tel .	CEKHMa
tel :	ACIaJS
tel ⏎	?BG^LS
telecom	GABbJ=
telecom ⏎	IFC_M@
telefonisch	?QE=K^
telephone	9DY?ZT
telephone :	?HLLOd
television	W=PL^6
television licence	^OH@GE
tell	"]PH2j
tell me	VM:8<^
tell the	8Y[aB6
tell us	-cSO=S
teléfono	WC;XK:
temasek	KEB]F?
temp	RVXDI>
temporary	N_<CCC
ten	IVCc;D
ten days	[9S?IP
ten instalment	a5@^C:
ten minut	LM<FVZ
ten work	BDaBER
ten year	2a:c2F
tenancy	'iH_7A
tenancy agreement	7WACIZ
tenancy deposit	>NXIMS
tenancy is	7gHXI0
tenancy start	I?GYKZ
tenant	9fJB3X
tenant .	7Z@CEZ
tenant :	;^6CBZ
tenant and	FME_M=
tenant may	>eMNMA
tenant of	WG@<IY
tenant ⏎	>hDBK<
tenant's	PT;[JC
tender	D=]aD<
tendrá	>fB>C;
tenner	I=@V_8
tenni	aI?MA:
tenni club	^6BSE?
tenth	b8=<[D
teresa	PR[=F;
term	_l0A9@
term .	IVQ,>U
term :	^[+N3A
term are	kAB>B;
term assurance	@]DTKC
term due	XFFTK7
term ends	Z=KEKW
term february	R@LLD]
term is	DnFDB4
term of	KRG?IZ
term on	:k<=GD
term visit	ICDFMa
term which	aU@FD?
term £	hAB=F;
term ⏎	Q_5U<C
terme	;gCBC>
termijnen	RBZ?HC
termin	TM323W
termin :	;9@?Eg
termina	4O;]?O
termina el	=a@QE=
termina il	=3EaFW
terminal	T0>WF^
terminant	=>=hC;
terminant par	=>=hC;
terminat	7i?OG8
terminate	Qh>8D<
terminate on	?jA?H9
termine	CcF>I;
terminée	??Y=E]
terpstra	[OO7IB
terpstra ⏎	[OO7IB
terrace	KU5=aP
terrace ⏎	X^CLJ9
terrier	AZJ@L[
terug	(=rH4C
terug .	9NbVB3
tes	BbE7CN
test	Hc5"G_
test :	=hHAHA
test centre	HiKJG7
test certificate	KaNNO@
test due	=NCBEa
test from	BiGKB4
test ⏎	F@?:>d
texa	Ah=<=G
texa ⏎	?ZEFEV
text	)RJKdU
text me	BNHC@^
th .	D:,e6X
th and	3CRMM_
th ave	?aI;M_
th day	/ZE@Fa
th dec	j@C?A:
th december	N=8XUO
th feb	ZFE?EV
th february	EHaOX>
th floor	9W@AHa
th jan	N@[BRI
th january	a?MDJO
th march	WaSC;7
th october	FGGJNb
th of	UO0_=;
th so	a6^6?9
th ⏎	F>EYI^
than	eTT*J=
than .	SI[CK@
than a	>[XCJI
than april	MUaAE?
than december	b8B=?W
than february	aLK4PN
than january	V3[<[2
than march	]ZBEL?
than that	VWCNI=
than you	c7?V<H
than your	O]=EFR
thandeka	HdDPG9
thandi	e606?_
thandi ⏎	W:B8Ba
thank	9-9~1F
thank !	WF>Z=;
thank .	2aQZA/
thank for	:PCaCP
thank from	4DAmF8
thank to	CAD:<j
thank you	="<y=T
thank ⏎	DSH_I@
that	Yq>K89
that .	TgEN+"
that :	Z:KGN_
that and	AcJJJC
that are	OcKFJ9
that come	Ik>5@=
that date	[Z42AO
that day	OgF),L
that has	CKGJaD
that have	K]JIL@
that i	3VBZHU
that is	bPF,9P
that it	]U81AT
that it's	MNIHX>
that leav	G9Y>Ka
that make	TF@=XR
that morn	YMQ>BQ
that night	PdKAC=
that no	AR?[B@
that one	VT@OV=
that our	PbC?B<
that price	;>GGe@
that take	V:?Z;U
that the	UJJV7Q
that time	Hd=@?G
that unles	dKBDJ>
that was	B/GdXG
that were	@PDaMG
that will	;hATA8
that without	GaLKMC
that would	_J>UE;
that you'd	U^?AE@
that you're	>WH^K<
that you've	EJEeG5
that your	Ce@OAJ
that £	e:U<E<
that ⏎	=[MDAR
that's	[GLc@6
that's a	Q?[P>:
that's all	?6Af@I
that's the	V_D@H?
that's you	7D?iB<
that's your	JEXCZ@
that's £	[?_9=6
the $	a<Sb-"
the %	BaHLFD
the above	?a7SFN
the account	W"W^2E
the advance	MHaCE>
the agm	cU@;?=
the agreement	Cj7GE?
the amount	OGaOX5
the annual	X?8;E]
the application	L^@BLS
the assessment	FDObE8
the autumn	AYW;@T
the baby	=[W?U7
the back	V4@LP]
the balance	cW:R7*
the bank	X0N^KB
the bar	c;;L?M
the barn	aRBF??
the barrier	@ZFVAL
the benefit	@U]GLF
the best	JKT>OW
the bill	Q5Qd?,
the bin	B<VZIX
the bins	I>GYIX
the blood	??IIHf
the blue	SDW9@W
the boiler	P9C?Dd
the bond	DPP?aH
the book	t;>G.@
the bottom	<bK]J;
the bowl	=?@^PS
the box	FMT;>Z
the branch	SV8;WF
the budget	TJ;^KC
the build	FeE=D>
the buyer	4<=WbI
the captain's	[EFU?C
the car	3WHYSI
the card	;ed:=C
the case	CT8@Pa
the cash	VUMPK8
the certificate	<SCVYL
the change	TEP@KV
the charge	o5:N@:
the check	N@^SFG
the cheque	EFbDF@
the christma	M6[R9O
the claim	S<L;A]
the claimant	a>QN>E
the clas	GaFFBM
the clerk	_@DHJM
the climb	KW@a=9
the clinic	@>JFJc
the close	YY?DKF
the club	dR:<T3
the clubhouse	VFT@DK
the co	G=KcM7
the code	QOQ9UL
the collection	;V]VA7
the collector	aARDGA
the committee	GC6I?e
the community	PD=GE_
the company	BPY4;Y
the concert	98TX@[
the content	cSC8H:
the contract	aE;aD>
the copper	Hb7[:0
the corn	J8U7YU
the cost	Z4TUR;
the cottage	aMV>?:
the council	?[78A]
the council's	Y]@EC9
the counter	WCTE:R
the country	Ka<;[;
the county	QI,_:Q
the courier	<8EcW@
the course	Q5@;@b
the court	Z5Pa:>
the cover	UGH^K;
the credit	=ZMa65
the crown	B>I_HL
the current	:aUEH@
the daily	=bDR?@
the date	AV7aOK
the day	UU6L4M
the days	aCJFNK
the debt	h@A@B>
the defendant	YKRGH>
the delivery	DIXC^@
the deposit	dJK0IC
the desk	DeGZE5
the difference	MB]OD7
the dinner	IA<UG[
the direct	WJ<XHD
the director	<GaFHP
the disc	=dLIHA
the district	AHHJMa
the door	I,+Bad
the draft	]@A?DW
the draw	TJ^7O3
the driver	==k4DH
the drum	X9Y=>[
the due	KI@cJ?
the earliest	Y[KGL<
the embassy	SB=]EH
the employee	JGEMNb
the enclos	:YTLRN
the end	Ma?UD=
the estate	S>a:DD
the even	]@>CBU
the executor	8IZaLR
the extra	=UTM?V
the factory	8[AX<U
the february	[<?Q?N
the federal	S@BHXZ
the fee	n5<L*H
the fence	SDaD@C
the file	XRGOG?
the final	6KNXWI
the financial	>]GENW
the fine	bHKEJC
the fire	7OS7D_
the first	f;]EO1
the fixed	B]GG>S
the fjord	S@IG_@
the flat	CZP.AZ
the flood	=aXIL>
the floor	Y<VD?K
the flower	AHGLJa
the follow	;L;LU_
the food	cCBLFH
the form	HK=VYM
the free	-T0YYD
the friday	hI6;GE
the fridge	Q>Q;FX
the friend	8_FaDE
the full	aSY<4?
the gate	Jh?+SB
the glas	LCY@EW
the grand	E=UKVY
the gravel	dCGCA>
the green	TQ>YK<
the greenhouse	[?CQIN
the gutter	>FHWM]
the half	VHW8@Q
the hall	d@==BM
the harbourmaster	O@C[HD
the health	=]LKHR
the hear	_>7KWC
the heat	=CTFZN
the hill	S@IVCU
the hire	QaFGBA
the holiday	a0PJIK
the home	?PVCaD
the hospice	XEM=AV
the hospital	LRWP<A
the hotel	_?IFIT
the hour	?[W?<L
the house	FTJXZ6
the hut	cGB8@Q
the instalment	:64sB2
the insurance	Ha@IKQ
the insurer	NbA8AG
the interest	F@?JCe
the invoice	J?AbEH
the irs	TF@KJa
the issue	5M:b?M
the january	;LdDKD
the judgment	8I<eIP
the keys	Pk;MM'
the kitchen	G<<VDa
the lads	]?=?9W
the land	G?I^JP
the landlord	If81<N
the last	UaEa3#
the late	V4aJN:
the latest	p-V03:
the law	W]D4CI
the lease	At@9A3
the letter	?KKaMG
the library	V6<7Na
the licence	QeGAB8
the lifeboat	:@WWFY
the lift	7?9:__
the lighthouse	>EGPDa
the limit	T^HFH?
the line	S_CEH:
the link	:aA;c>
the list	XG2TVD
the little	?QHHa>
the loan	?b?XC=
the local	@NKJ]K
the lock	Ib=V;B
the long	TDH;VW
the lot	J<9a_3
the magistrat	gHHDJ=
the mail	;A_YC4
the main	<aB=CP
the management	MH?aKM
the marriage	GDGFHb
the matter	g7=SBA
the meet	KC?@Da
the minimum	Z<GBKa
the money	bR^;K"
the money's	REND[>
the month	d@ZBK4
the month's	T;?]HQ
the monthly	AaGUK@
the morn	e3W9M@
the mud	Y;<Z;J
the museum	ND?V>a
the name	R]NPE8
the net	QGUTM@
the new	<KOBAi
the next	7UZPIP
the night	YQ5H5R
the notice	T7<aDI
the number	aaF>J(
the offer	I6^=[=
the office	MDVK,Z
the old	6M[:1e
the one	SDBQ1]
the online	MS=BCa
the only	CAIGJb
the open	aJB??N
the order	>EIVM]
the other	pCS=,8
the owner	KX4M<X
the pack	EN<fD6
the paper	aG.VT9
the pass	:aF;CQ
the past	AdBHKC
the pay	>>VYBR
the payment	B0eCDT
the period	MR;UGS
the person	K>TKH_
the phone	^QY-1F
the photograph	C^DVK@
the pink	aS?;GJ
the place	ZPVFH<
the plan	'lQJ7E
the plant	UH=[A@
the playhouse	GX@VW<
the plot	DZBaE9
the police	;[E<RR
the policy	USGaK4
the pool	]C;S<I
the porch	;W9TET
the portal	AZ>EEX
the position	BCAKMd
the post	4=]]IR
the premis	?cNOOD
the premium	QKV<MV
the presence	A?JHKe
the price	;C:Lo1
the product	HCLMMa
the promotion	A7EEg<
the property	>^?VJJ
the pta	7GEFaY
the public	QX?NNA
the quarter	GCCaKG
the r	P@@aHE
the rate	ZTKJT;
the record	?OFZIR
the red	:UEVDY
the reference	?^FBDV
the register	8ZCOFU
the registrar	EAKJMa
the registry	^?RFEE
the remain	nR1;9/
the reminder	7A>dBX
the renewal	8XHaD5
the rent	Q6X/Ba
the report	JCMKOa
the republic	_OUDG8
the respondent	K?]B=P
the rest	d;=NDK
the result	;=F?@h
the reverse	bIHIKA
the right	WAW/HY
the road	SaF9?@
the roof	79UQ=e
the room	YUAB?L
the router	L=E]@W
the said	WH<DKZ
the salt	A;I8Tb
the same	DRFB?b
the scaffold	9M>BSb
the scheme	Q[S0CH
the school	b78W4L
the season	SC>QOU
the second	d+a<;@
the secretary	3hCDGL
the sender	_A9@<[
the settlement	aFFHJF
the shar	REZFH>
the shed	D_C[D4
the shelter	@GHGZV
the shop	bI5?DL
the sign	<CTPEa
the sim	EeIE?>
the site	GcDEIE
the slip	S[>L>G
the special	C@JG]W
the spot	JaCTA9
the spring	aL9WP7
the st	cDP6:O
the staff	MCBGJa
the stair	/C35Br
the standard	@gG>F@
the start	CD?SJ]
the statement	HB=bKL
the sticker	@jC<H7
the stone	VEB[J;
the sum	]6AXQE
the summer	MhF>?=
the surgery	AdHA?G
the system	b??EHN
the table	Y>ZC@I
the tax	a;0VHK
the tea	]BF>@R
the tenancy	9aHWHD
the tenant	9h:ACP
the term	=iHEKF
the test	bS>:AF
the th	SL:V;W
the third	U1aQ<G
the three	TZ7Y66
the ticket	CaVX@3
the till	I6BA]^
the time	LZ69AZ
the tin	aPDAKF
the title	Z?=QEL
the top	K;JGAb
the total	aDA=NW
the tour	[DWFI?
the town	LHE=Qa
the transfer	?ZOJWB
the treasurer	Y@@^C.
the treasury	YJ?HMX
the truste	7>k<D@
the two	?K^U@K
the undersign	E>LKMb
the unit	BQR6P]
the usual	QSU9<R
the validity	EaHMKA
the value	N:_AR?
the van	a??=UR
the very	a@@=CZ
the wait	^V7H1G
the wall	XQ?AX@
the wash	BIIF=a
the website	AOHFKa
the week	_?PACP
the weekend	aIIAEF
the weekly	?SKVMR
the western	P:?D[V
the whole	QQ]a4&
the will	D@SYIV
the winter	7IBBSa
the work	X936Tc
the wrong	>F[ZI@
the yard	bDEEAG
the year	^3QDAU
the yellow	WD@9Ga
the £	Y"W_>7
the ⏎	[;WE9X
theatre	AUDY[7
theft	<OVACY
their	HFZ1)e
their name	K=GJLa
their own	9]CBHY
theke	[^<@@7
them	EaI?CR
them !	ARaOE=
them :	D]VFL?
them and	[F>VJ@
them at	B?MMWa
them by	?Va;EN
them for	NQ[<T=
them on	f::;=R
them over	@aJJJC
them to	KFX@;a
them up	QcB<?:
then	Pp9A<G
then $	QaII?E
then .	TYW=;G
then and	aA99LW
then every	=XXB?V
then if	WaB:B8
then it's	?HDW<_
then on	aY>HI5
then or	^TGCE=
then the	9f>?CW
then to	:fED@@
then you	?XAWHN
then your	@LCa?:
then £	B@A[aB
theory	Z;IGBa
there	'KgJ_M
there by	?SdDCC
there is	;>jNEU
there was	K=^YJ9
there will	=Z;>FZ
there'll	+FSUM[
there'll be	+FSUM[
there's	CONN>Z
there's $	OQ@<QW
there's a	Ua<>=O
there's enough	d@ABJC
there's no	F]^9HF
there's noth	&"9c/q
thereafter	bWCBM8
thereafter .	OPM[H?
therefore	bMNI;;
these	>ZH>4h
they	CcBA4W
they are	J<6Q9e
they go	KWI@EW
they vanish	<gC??<
they were	]9E7>^
they will	KdODI9
they'll	BZMT2N
they'll be	MVSY=7
they're	fN2-Z'
thing	KHPT/X
thing .	;7KTFb
thing are	aOIIM?
think	7QN'dV
think about	EIDFaD
think of	<ICEh<
think we've	=@ZHKV
third	YCZ;BO
third instalment	f>CEHE
thirty	OUE8OU
thirty days	]PA=DN
this	CO:QeM
this .	:_OWED
this :	iK>8F=
this account	hFH=IC
this agreement	BfF<FO
this amount	g:Q-GG
this as	@bEGMC
this bill	GE<eF0
this book	aAHJ?T
this by	m>:M98
this card	7b7-QS
this certificate	=EY=B^
this clear	KB@aJB
this copy	8>AV>a
this date	AdIHU<
this deal	?;GCd?
this for	W7:Z@^
this form	<NA?Ec
this from	BMJaLC
this house	BcG>DC
this in	>EWULQ
this invoice	fAK:FI
this is	M?COM_
this isn't	S@38W[
this letter	M6IHLg
this matter	>FIU[O
this month	_=UIE7
this month's	[@7UEG
this must	gI@KN;
this notice	LK8I?a
this on	6CVZEW
this one	abQV9"
this order	QD@_FC
this page	L_><NM
this period	1Pa@KT
this plan	NaD<HL
this plot	7TB[KL
this policy	AcKFKG
this portion	aLLKOA
this price	53B>n6
this receipt	9>@bWH
this sum	h9K>G9
this summer	I[D[H;
this summon	DBILGa
this tax	CFHGDb
this term	NNY^C5
this text	>PLC]A
this th	8OHEIe
this time	S]O.8M
this to	D;W<B]
this up	]@@LW7
this voucher	>F[?VX
this week	DF;<dJ
this will	>NL[JM
this year	VJVW)B
this ⏎	EMIBKa
thistle	9F@XZS
thoma	JY@SFJ
thornaby	RGN@CY
thornbury	T>QL<X
those	dPT%.J
those who	[3]>9G
though	aZ?B98
thousand	,IWZXJ
three	a^G-[3
three days	ZIY<E<
three hundr	=GHPL_
three lesson	SILL[?
three month	HH:Xa@
three part	K?ZAFV
three week	[c=65>
three work	J@aIJ@
three year	)uOG48
threlkeld	@OG[Z9
thrissur	DCDALc
through	7WHQ]I
through .	:aATOL
through :	MaAAV5
through a	X]GCC:
through february	3_<VLD
through jan	>7Ba;a
through january	SI@?XQ
through march	<cIB=R
through on	P7TU?L
through the	iDM+TC
through to	<h@EB;
through your	)GX[TH
through ⏎	:R9<Va
throw	679G_d
throw in	CQHDa;
thrown	>=JFf>
thrown in	>=JFf>
thru	EW'3iD
thru .	E:AQQ^
thru feb	<UHAa<
thru ⏎	BaB>AO
thu	H=6G[[
thur	<*NNHd
thur feb	8>a5@^
thur jan	C88GHh
thursday	a0MBLT
thursday .	]aD=P5
thursday december	UA^<BD
thursday february	b686;[
thursday january	H.WVEZ
thursday june	AIA=Kb
thursday march	U5T[SA
thyroid	F>DYKU
tick	^@GV-M
ticket	@^@]HA
ticket .	KP8=Ca
ticket :	U@D_?@
ticket are	aK<7WL
ticket for	:9@aXT
ticket from	DQZCW=
ticket number	CEV>I_
ticket receipt	?CB^HO
ticket to	UGYHO@
ticket will	VRUTD6
ticket £	UAR9QS
ticket ⏎	V=Q<J_
tidewater	Ka:HMK
tidwell	hPa46%
tidwell fence	aN[@H5
tidwell ⏎	PUZD@<
tidy	[6@SGS
tie	VM<2=a
tien	6]YN=8
tiene	PNEU:O
tiene que	S6MUAQ
tier	HRY@BP
tierarztpraxi	XT;SGA
tiger	WH[C@@
tijd	6o;0?<
tijd .	?bA<DI
tijd een	AfFBH9
til	8VA@Ea
tile	NU12La
till	=U6@p>
till .	1>60ab
till dec	<D>:f=
till december	X?BFa?
till feb	ELAOa>
till february	3SCBi3
till jan	Y;BXDH
till march	QZAVR3
till noon	T?IB;[
till och	:O<V6Y
till the	SQT9QD
till we	8<i=L;
till ⏎	DUDXZ7
tilleul	CXF:F]
time	PUFE:Z
time !	VM[:C@
time .	J:DJLe
time :	K3@CGm
time before	6OD^BY
time for	^=]9?5
time in	YLCbB0
time on	S^GU@0
time so	UaGEJ<
time to	SeO8>C
time with	<GKaL]
time £	]BAZL?
timer	L@PTGS
tin	_T97Y@
tip	SO7[:K
tip :	W?JYMC
tips	8FeECN
tire	FAaN>A
title	S1=D.q
title .	HEJD@b
title number	D?LIJd
titre	<]?S@L
titre de	DeFDE8
titulaire	EdHEE>
titular	=S0c>J
titular :	GZ7Y@E
to	JKa;OS
to %	@=@B_W
to :	E[UC<U
to a	TUS2PH
to account	5LXVJO
to add	ZAC@GY
to agree	fD?EM>
to all	9W78Og
to am	?=F??i
to an	Fa@IMJ
to and	Wb2@JB
to another	3S9aRN
to answer	?@EEZZ
to any	P]G>FQ
to appear	X=B8VR
to apply	XSPN;A
to apr	^BI<LZ
to april	%-0WRo
to arrange	>FBY@X
to arrive	k;6=?E
to ask	@N]BBP
to attend	DCGIFb
to august	GK>;Dc
to avoid	]I4Ea1
to award	DFdEF>
to be	jPR-;F
to book	2?>>Qi
to borrow	@VD=ZI
to bring	CaJJKJ
to buy	PB[EY;
to call	4KYTUO
to cancel	HAIS>_
to carry	IYA=?Y
to certify	>AV;Bd
to change	;V;IAd
to charity	>KJH@a
to check	[:^08X
to choose	9]?D?]
to claim	/:aR[I
to come	CaUN<J
to confirm	2[2K>b
to continue	:g@9Z6
to court	ZDF>JY
to cover	?a?WL>
to date	S1DVCX
to days	^a?>HI
to debt	aFECHF
to dec	a:GDOK
to december	>TXOU;
to distribute	<KcHKB
to do	>*QfJX
to drive	T_:6X2
to end	CLG8V^
to enter	FCJMIa
to every	P7N<^P
to everyone	:dECAK
to extend	?kADB3
to feb	DQT5]E
to february	%hOZS9
to fill	BE^YJ8
to find	TNIN[5
to finish	;GCd?D
to get	^U39MN
to give	aJQ1OB
to go	U="KRe
to hand	WS=]J:
to have	]]HEO-
to hear	9LEMIc
to her	9BfCB?
to hold	rEE-1<
to holder	Q>_EB:
to how	BCFGDc
to inform	=MQCXX
to issue	bEHJKC
to it	eK<4CN
to its	El;@CO
to jan	JD?bW0
to january	8RY5ZS
to join	ABIFKd
to july	Z,TV<M
to june	PTG=>W
to keep	Wz?;="
to late	cKADK@
to leave	4h9Z<7
to live	<LVWW>
to lose	;a<Y?9
to make	fO5KBD
to march	%R@=b[
to me	n;=?=:
to measure	H@IE^N
to meet	A<AD[^
to member	>?ZGJa
to midnight	YSC:W9
to miss	eUDHJ9
to month	.eC=?W
to mr	_C-5?^
to my	P:EEDa
to november	=aZBCC
to october	OaCEEA
to offer	MY7=?[
to on	>>CGMe
to order	@DFA_P
to other	dP?@E>
to our	LLG1^R
to pay	T,?vG7
to pm	I<53Bm
to put	PcS=<7
to r	aN>>HG
to reach	UCY)NQ
to read	AHHKFc
to receive	@Ek4W-
to relight	F?DKGc
to remain	T]@=GJ
to renew	Oa0F9K
to repay	j<7TB:
to reply	F9F>Ki
to return	eI5SH<
to ring	8NX^B:
to run	DZGHY:
to say	3aXZ6;
to school	VFHC?Y
to see	WaAJ'G
to sell	?aU?a1
to send	?>_Va0
to sender	;CHId>
to september	UEX;RB
to ship	cNNEO?
to show	;YaCF<
to sign	LMQ9@a
to somebody	_?=DBS
to someone	X;GYCO
to spend	C?Z=MY
to spread	b9ATC>
to st	SMB=D[
to start	aHC?9V
to stay	Mr<F6"
to stop	D[2^;H
to take	ONPO]+
to tell	KgY:J7
to tenant	I5b9FR
to th	RNMH[?
to that	KJ^MK9
to the	iBHE@M
to this	3?RXDa
to those	a??FEP
to three	@?ZJG[
to thursday	B>EK]U
to turn	S=XUDD
to us	WZ>1]<
to use	D_M?EN
to vacate	@OAdE7
to visa	:CXZ<M
to vote	V@IIEU
to whoever	?gGID=
to whom	?8ZCKZ
to work	9ZYNF6
to year	<A=@Ef
to you	"8~"7@
to your	&,~L>I
to £	[2RUM@
to €	g:W8I6
to ⏎	I[>5Oa
tobia	6aTV<C
tochter	VMC=[8
tod	[PQ?J>
today	FM4PbH
today !	P?B@f5
today .	:J3a0[
today and	9M<__5
today ⏎	XA89]I
together with	6@TVR[
token	N[NT8D
told	<AHm1N
told .	E>=OG_
told us	HAV]8N
told your	?DBdI>
toll	P/EWTQ
toll $	MFGYU=
tollgate	SkB;G2
tom	XO:9>Z
tom ⏎	S]A=HQ
tomasz	R7UYBF
tomasz ⏎	c=NDGI
tomato	P>DTYL
tomorrow	V;9>aG
ton	W79_<A
tonight	V^V7;5
tonn	9SDaBM
too	Y>PF[C
too !	Sa@;==
too .	MIKIaB
too high	aFEVG<
too little	3IhBM>
too low	7H^XJA
too many	[E;DHY
too much	c07FXU
took	D]ON.R
took out	CgCGF>
tool	=EUaQM
tool library	<Ma?FU
top	T<2PQ]
top it	b>E>W>
top of	WA[9GP
top up	VN.U.S
topp	D@HRKZ
torch	OA?D=b
toronto	CHAbLE
tot	CL#[UQ
tot ⏎	aX@=DC
tota	WLM]N>
totaal	OC<aCA
totaal €	OC<aCA
total	e4;b8M
total $	aFAL3I
total .	b@CLG@
total :	9@8pFJ
total amount	d=B=LU
total charg	;@;TJb
total deduction	CGdFM=
total due	c<PK:;
total inc	@GJYa?
total incl	BFM^Y<
total inclusive	MNObOC
total of	FDBBNf
total paid	A]KaK8
total premium	CfLKM<
total qty	HLMeM;
total r	@ML^OG
total rm	HINhN8
total rs	^5=.Fd
total sale	JKNkM9
total tax	MC@AJa
total to	NEQ9I]
total ttc	c>;;@T
total £	V83bF?
total à	eCLBMB
total €	G'RW1a
total ⏎	K7=dEU
totale	].7OCH
tote	I_HHU<
touch	JEUU?T
touch .	?ZaCH=
tour ⏎	TCASX>
tourist	C]TBK<
tournoi	Y8GVEF
tout	F<WDYQ
toute	GXA4a5
tow	_]961J
toward	Z<UOW*
toward the	i;RF5/
towed	aREB>E
towel	Z8FDHX
tower	PXQ>RF
town	FFB;Qf
town council	TJ4PCV
town hall	GRC8Aa
town of	W;H<=]
town ⏎	@<FVaL
toy	O@;9Ca
toyota	DaH>IP
tq	FJHaMA
tr	8OIWWW
tracker	WEA[O?
trad	S^<EBO
trade	AV10XY
trade in	O:=Af:
trader	]B8<a8
traffic	JQ@MEZ
traiga	VX@?BG
trail	<I=XZA
trailer	[VBA9W
train	7cON6R
train and	QGG^M?
train on	A7Sa:Q
train ⏎	VZA<QB
trainieren	?EFaF@
tram	AJ@FAb
tramitado	@;Dg=:
tran	PS?IAV
transaction	R9<IGe
transaction date	NEG]O@
transcript	A>KJIb
transcript ⏎	A>KJIb
transfer	S"gHb8
transfer .	eFA<CS
transfer :	RK=IKa
transfer before	PAa6TB
transfer for	9=@WWZ
transfer it	a@VFA:
transfer of	5?FdHX
transfer on	@:j9?9
transfer the	^9H7[4
transfer this	NCc5?<
transfer to	RGW:]<
transfer ⏎	7FGhK>
transferable	ChFB><
transferable .	ChFB><
transferencia	M8=aFA
transit	KC?WIU
translation	W?WBJS
transport	N]@X4B
transport ⏎	?[KHIU
transportation	KZ_NO<
tranter	@CSJ^=
tratamiento	[?CQF?
tratamiento de	[?CQF?
travaux	RED:Aa
travel	4tCFN<
travel .	FdK@KA
travel card	?_A[D4
travel cover	6VD:WT
travel document	^QFFF=
travel insurance	=b@CV=
travel ⏎	OaDTG7
tray	I@EGC_
tre	Q=CWIM
treasurer	j1Db(-
treasurer ⏎	VH=_I9
treasury	R@T?JU
treasury ⏎	]M@IOP
treat	HV5-[T
treat as	bHGDIC
treatment	AW-JQ[
tree	H28I[a
trelawny	=WJRMX
trench	?hGIK;
trente	bFDAGG
trente jour	bFDAGG
treppenhau	aHAECG
trevanion	LH[8CV
trevor	;BcCEI
trial	TX1&RV
tribunal	N:_C>G
tried	eN>5<M
tried to	^TA8>O
trim	hH<9@I
trimestre	S-%h7D
trimestre ⏎	cGE@FD
trip	Pm93#K
trip :	XWA?KM
trip date	9dDNK:
trip to	bV<;EB
trip ⏎	ROC;BY
trish	=[X@?O
troi	TPa/;F
troi fois	]=V7@:
truck	_H5._@
truck ⏎	U]DAY5
trust	VaN4@A
trust ⏎	:a>?>U
truste	OGe1>H
truste of	@CaFJU
trx	?TH?I]
try	XC@=i0
try again	a8NK;K
try the	==HJe@
trägt	=:>;Bi
trésor	i<@9E?
trésor public	i<@9E?
trésorier	Q@A[GB
tsv	EOSU;K
ttc	g87@>M
ttc :	f>=FG>
tu	Kd(<HM
tua	>1E]CY
tuck	YN@FZ9
tucson	Y?ZKD=
tue	Q7:R>a
tue jan	:ECbKR
tues	k6318W
tuesday	W0J"Xa
tuesday .	SV:C@T
tuesday february	<;c@BU
tuesday from	b=?D9O
tuesday january	9;=B>k
tuesday ⏎	@C]IZ@
tuition	W?YS78
tuition $	]CU5I=
tuition fee	>>]TFM
tuition ⏎	@HBdMB
tulsa	@A@XE_
tun	B<W]IT
tun .	<<WaKY
tunde	RQ[?M=
tune	@QF@@^
tuned	UA>ZCC
tuo	=^ETB7
tuo abbonamento	=^ETB7
turkey	<NWK]7
turn	SDK[<J
turn away	OF?BD[
turn into	aK=>T@
turn off	R7:g9D
turn on	P9[8>a
turn up	62[ZRY
turner	A>BX>^
turnpike	[HH[M;
tussen	<28<_b
tutor	B?Y@Gb
tv	W;5?aN
tv licence	?O@T]K
tv licens	a6F4Cb
tva	Y<;JCV
tva %	QHH>JY
twee	[SC;EM
twelfth	SU3a=F
twelfth night	aFBUA<
twelve	BaQ2SF
twelve bottl	BAIFbC
twelve month	M^N65K
twelve week	OdG<<<
twenty	D^BS>K
twenty year	CcLGM=
twice	2EJo9C
twice .	7=DbLX
twice a	A=K_JK
twin	X=<;@[
twist	=W?>TW
two	Ei=NN=
two .	O9O?V[
two and	8C?>]Z
two days	[2LRZ.
two direct	<HZ@_;
two extraction	NCH]J>
two flue	[:AWA=
two halv	[S<>BT
two minut	Y]HGA3
two month	HY?WZ/
two more	>aTCF?
two night	H8ZQ6V
two part	H=[VB>
two payment	PIUWD=
two photograph	CaMNJG
two seat	<]ZLH>
two week	SCKaE;
two wheeler	XPBWE<
two year	)v+"KL
two £	S:?VT@
two ⏎	>hE=@9
tx ⏎	>VHHNX
txt	TX=<Y?
tyne	OR_:IL
type	8vA,GH
type .	FaLHBE
type :	7iA8VF
type p	McNNN<
typed	C;IGGe
tyre	QN0IZJ
u	[CNP;L
u .	:BEeIL
u een	CeC>G:
u hebt	VJ?<HZ
u heeft	Q@VZ8+
u het	]=C3F[
u hoeft	2.YNDa
u krijgt	-/q27N
u niet	3Y<X@L
u ontvangt	9:^YBB
u price	LOOaOD
u s	a593Ne
u €	a863>]
u ⏎	RVF^H7
uhr	J*-"H|
uhr .	X0O6?_
uhr im	aEDDJJ
uhr statt	>HJHK_
uhr ⏎	M085Vb
uiterlijk	n9P"-F
uiterlijk december	aY;>@9
uiterlijk februari	a;O;B>
uiterlijk januari	T<^6A>
uiterste	J?<a@D
uiterste betaaldatum	J?<a@D
uk	9VHLXO
ul	G?LRN_
um	cNC;1P
um :	XJ<>DU
um ausgleich	aFCEIA
um uhr	QHO4=^
um überweisung	fG?<GC
umhlanzi	:<F]DY
umhlanzi health	:<F]DY
un	6ZZ/XM
un an	=V@9DZ
un saludo	4UXSCH
una	CkS2O%
unable	AeHCMF
unable to	AeHCMF
unclaim	T@B<]P
uncle	7J[JTQ
und	LSF@WL
und .	N;A@]R
und der	ZZAEK>
und gemeindesteuern	[BUBC=
und ⏎	b@ADEC
under	OLRI@Q
under clause	XDRBJ=
under our	MEDaHA
under s	VV@XE:
under section	S?FTIU
under the	VGNO6Q
under which	?aHFJV
under your	KEb>HB
undersign	E>LKMb
une	LB3AS]
uni	AaKLJ?
uniform	VB@CaE
union of	=@_ZB<
union ⏎	R5>SWT
unique	;?CFJh
unit	eV7ICD
unit .	fEE=GE
unit :	_:BAFX
unit b	aXC;B7
unit c	PNAa<=
unit price	eGGGHA
unit stat	NaIHJC
unit strait	EaA?IX
unit ⏎	T_>MAC
universal	?GYYMI
university	a=>)<g
university of	aN>3@U
university ⏎	F<CFLi
universität	]BT8CC
unles	d~;"=%
unles it	a[C9K?
unles the	_MW3>8
unles we	[OS@LB
unles you	"~."N7
unles you'd	eO<CF>
unlimit	=]M_?6
unlock	LH0NWW
unpaid	u0,FV,
unpaid .	a8BS@K
unpaid after	dDICCA
unpaid on	fBE;EC
unpaid toll	BLLCaI
unregister	XTETJ=
uns	JHJS'^
uns angekommen	N9YYDB
uns eingegangen	LD8eE6
uns kein	eBG?H=
unser	5I8bWA
unsere	<=7aAZ
unserer	5V:8<]
unsubscribe	?>BAg:
unter	F5]6C_
unter angabe	WDC@IT
unterricht	WB@AEV
until	2o"=gI
until :	4j9H=L
until april	3P?LHa
until august	@Q[:EV
until dec	?MG<aP
until feb	K[XDH:
until february	@n?%j&
until it	VH:WKS
until jan	^=WWA3
until january	NV"XPI
until june	HS:3^L
until march	;h":XH
until may	2X;H;Z
until november	2WW5SU
until september	<VC?B[
until the	NE)ZTO
until then	H(K]Ag
until we've	i?;;P9
until you	7^V3AR
until you've	Z]IFH<
until ⏎	1_HTf"
unus	/l_-3+
unverändert	J9U<B_
up	IY8WSG
up !	DaMB9T
up $	Q>IaJB
up .	@/FnNO
up :	I9VUEW
up a	X@YE@M
up after	B?EBV_
up again	OaE=<K
up and	V^>3[7
up before	];P7_1
up by	[S@<X;
up for	H75DRl
up from	0RXa8?
up front	^=SMZ(
up in	OHcM8<
up is	9ODFEb
up on	GrAGO1
up or	RQXDC@
up the	<?+o1U
up to	>o6IRA
up until	<CWOA^
up with	f6>7MO
up your	aLM5:Z
up £	jI=>L:
up ⏎	aPD+FY
updat	4LIV@b
updat our	D;F=Kg
update	O=T#XZ
update your	Z8:4e2
update ⏎	8@Z<=a
upgrade	TW73_2
upi	;UJe:>
upkeep	gB>BEC
upload	L?6<Sb
upload your	>D@EHg
upon	dGL4IP
upon receipt	eMEDNC
upon the	a@HHLI
upper	P>:X@Y
upright	=Q3Z:[
ups	OSRRL<
upto	]L0KY<
ur	PDC=?b
urban	WWNTI@
us !	6KUVUR
us $	Q8XVE=
us .	SQTHR=
us :	L=LGNf
us a	PXJ37T
us about	W=CAC_
us again	QcDCK9
us and	COa;YJ
us any	B>?dEN
us before	_M46MS
us by	iN95#Z
us for	1uN03;
us have	u5I8;+
us if	9aL8RP
us in	=GAW?d
us is	9L^GMZ
us know	/aWO5P
us no	D>DIJe
us not	CaJKME
us noth	<GF[YE
us on	LNVN+O
us or	UaJGH=
us since	]H^IN9
us so	MY5]C?
us that	P0=f@P
us the	dL.ITF
us to	YL<GAY
us until	MeB@C:
us what	CV?IJZ
us will	>^@VK>
us with	hDEAI>
us within	cIGCK?
us you	66WTLb
us your	M<I=YZ
us £	fICAI>
us ⏎	;AWAYX
usa	GV88;[
usa ⏎	TbBBH@
usage	cUA7FD
usd	=R2Oj7
usd $	HbN<OA
usd ⏎	H^DYG@
use	@a%=Dd
use .	@I;WJa
use by	:L=WXP
use it	(i01LY
use the	f12?4c
use them	<hD@?9
use ⏎	][>ICD
used	DhZF,@
used .	>]e;F<
used by	:a]AD:
used up	[V2P;I
user	F4<^TF
using	P>>W;a
using it	S?ACDa
using the	[XI@IG
using your	N>UaLD
ust	PB@:Ya
ust .	CGC=a[
usted	9QY8Ea
usual	HGa2Cd
usual .	I8]5Aa
usually	?8ADZc
ut	KE@[DO
utama	IKNgN>
utama ⏎	JKNeN@
utc	;]I=CZ
utility	_NKD@R
utopia	EaF@EH
utr	NOQ>MW
utr ⏎	NOQ>MW
utrecht	FZ=9JY
utrecht ⏎	;^E?MX
uur	(OD%Vf
uur .	?S??A[
uw	EXPSM:
uw abonnement	@QCaF>
uw nieuwe	ON9RCU
uw opzegg	@3BaEV
uw reken	H:_S@<
uw verzeker	AQA:H^
v	:SPMRL
v .	FYYLN:
v :	?>COAa
v ⏎	BV;FZ?
va	9RM8A_
vacat	LQD_G<
vacate	?RAdE6
vaccination	8A<6;p
vaccination card	EEJFBa
vaccination record	I@JFNa
vaccine	X3D:Af
vaisselle	=I?Xa9
val	5>IVQa
valable	0]3+bG
valable du	<Y>;]G
valable jusqu'au	>P?5aQ
vale	IF@a[<
valentine	TADF]>
valentine's	KA>@e8
valid	"r01k9
valid after	9gC8L9
valid for	4V?>U[
valid from	:[>SNI
valid thru	?_HBS:
valid till	KX3KKN
valid to	.SRADU
valid until	8mG3b%
valid up	IbNLM?
valid without	CFLLIa
validity	@lDAI:
valle	[?7RF?
valle ⏎	[?7RF?
valley	PN.FSa
vallé	>XUAIR
vallé ⏎	>XUAIR
valt	JR?THQ
valu	9DbDRL
valuation	O4OJOZ
value	:KS%[a
value $	d6A@GT
value of	L=aJW?
value rs	@SQHJS
value £	DX7=?b
value ⏎	RH@BIY
van	LU:YU=
van de	U-LO;Y
van der	PZB>GO
van je	Ja5a93
van ons	94P9@e
van rensburg	LQTTJ@
van uw	MQ7a>6
van will	=XZCV<
van wyk	V@OaJ?
van €	QAM_Q"
vanaf	;2ZAIb
vane	>aGEDU
vane ⏎	BHJHFa
vanish	?i>;:6
vanterpool	>_YBI>
vanterpool ⏎	>_YBI>
vanzelf	5Y9S=Q
varga	8EE@Kf
variable	5iB@U8
variable rate	=iDC?=
varifocal	H<Ya=8
varifocal are	K?[UB;
vasseur	[B@VD<
vat	u*9<MK
vat %	_FH>IT
vat .	CFL[Z:
vat at	QJK>Ha
vat return	IG7JE_
vat £	rB66@7
vat ⏎	f2R6VB
vault	;aYJLD
vaut	Y<IAaC
vecino	aK:6=S
vecino :	XO@;DU
veel	9XXWE4
veg	T48XQS
veh	[VJLE>
vehicl	C_;0:Y
vehicl ⏎	GVB<DX
vehicle	Gl:Q>9
vehicle :	XS:B@Q
vehicle is	PV?IJR
vehicle no	FbMFNB
vehicle tax	HV@^I:
vehicle ⏎	<SKSGV
vence	aWB8A9
vence el	cKD;D>
vencimiento	]c3<>3
vencimiento :	ca80D:
vendor	GD]@U?
vendredi	M;@X;X
venir	[4D:@a
vente	ULB:WP
venue	BFH?Id
ver	BaI<HJ
verbrauch	^9U6E8
vereinsheim	_=RL9;
verfahren	DB=dH>
verfällt	6i56M6
verhoeven	NA^@EA
verification	CB>BKh
verification of	CFBKNc
verify	AS@D[S
verkauf	B=[BZ>
verlengd	@cBRD6
verlengd .	DfD?D9
verlengen	7j=5CC
verliert	EdG@M=
verliert am	EdG@M=
verlängern	1e<8?L
verlängert	-a1H8W
verlängert sich	9n=/@?
verlängerung	<kB<E4
verlängerung bitte	@dHHG<
vermieter	FaM6EK
verrechnen	6Dd;IV
vers	L6SW:P
vers le	=8U[>W
versammlung	QBVE@R
versement	N5dD84
versichert	7f90=T
versichert .	9_>6AY
versicherung ag	OXP1GO
versicherungsnummer	V?]9E=
versicherungsschutz	WaD?K>
version	7O;R9_
versé	H4i*:I
versé le	I;j2?0
vertrag	"a&f7>
vertrag zum	@b?PI;
vertragsende	:WWW>0
vertragsende :	<NXZ@6
vervaldatum	=:<bEX
verwarnung mit	iEBCG2
verwarnungsgeld	a64a;C
verwarnungsgeld ⏎	hFDDH5
verwerkt	<7VXFX
verwerkt .	?:YQHZ
very good	>aA[AC
very latest	cIDFEB
very patient	R>WJL[
very sorry	9aTSEE
verzeker	AQA:H^
verzekeringen	9h==B;
vessel	G^?R?F
vessel :	B^DaF<
vet	HWD?>[
veterinary	KS3kA(
veterinary clinic	DHGcM<
vets	ZF,T9Q
vets ⏎	W:<UAO
veuillez	VG[8BK
vi	E58f=N
via	bNJT4)
viajar	=gC?F=
vicarage	S?DFE_
victoria	MUB@]@
vidal	?ZGGJP
video	=>A>[a
viel	>=]XGN
viel entrichtet	AJaGKI
viele	<cGFFG
vielen	L==[ES
vielen dank	QDCaG?
vier	BN;9cF
viern	aKBD@?
viern de	aKBD@?
view	HB-ZXP
vigor	7[DaC6
vijay	;TAP_;
village	S8?>La
vin	.a>,8j
vin :	<aH:IT
violation	ZN?aE3
violation ⏎	hFE8I@
virement	.-uB38
visa	6[Mb4M
visa $	3F]CAa
visa card	;_CULI
visa ending	;EFSG^
visa has	RXUBK:
visa on	U@=aC=
visa ⏎	YP8a?3
visit	Eh=R=I
visit $	YHFZF>
visit .	7TDYFX
visit :	S@ATLT
visit jan	WGCVJ>
visit of	YBTLI9
visit on	NB@cD9
visit pass	ICDFMa
visit the	LdHHM:
visit ⏎	HbV86<
visita	T4BWBX
visitor	IdA18N
visser	<XGLLU
vito	RA=^DD
vivienda	NUY@E>
vk	LAIaJ@
vk surybk	LAIaJ@
vo	RB[>GB
voaz	aBB6CR
vodalink	>aEVE>
voice	Y@EYK<
void	'aG][)
void after	0gL5P2
void if	>9C>bO
void ⏎	=IDcLD
vol	B=>NaE
volgende	52M6Ra
volkskasse	;YU=FX
vollständig	;;>]H[
volunteer	IABB?g
volunteer ⏎	ABHIBd
vom	91FaSa
vom .	31G^^Y
vom bis	?R*@WP
vom ⏎	N/Hb*R
von	F/M[^I
von bis	T=O=PR
von eur	L0W'aG
von euro	R7CVa+
von ihrem	a<0a>6
von selbst	8G93Wc
von €	R'[XO%
von ⏎	:OX=J[
voor de	OX<QAL
voor het	b9=SD8
vor .	MJ<UCU
vor ablauf	?UBBHY
voraussichtlich	1Sc3:S
voraussichtlich am	;C^>EV
vorauszahlungen	Y1VL:3
vorauszahlungen €	X:QT>6
vorbei	9PZ@IY
vorgemerkt	:UFFGX
vorher	XJX7=I
vorliegen	PSSBN@
vorliegt	MYDVH<
vos	JK]5IO
vote	X3;V5W
vote by	>CIJJa
vote on	XDA[>>
voted	E>[VAN
votre	*VUYYA
votre abonnement	;i>H;6
votre carte	7bWS0(
votre charge	]Y?4F:
votre chèque	VCRQA:
votre coli	=?A>_W
votre compte	<6Ha<a
votre contrat	XQ.S:J
votre cotisation	VB?YDD
votre demande	?<@dDT
votre facture	ABU^H<
votre fils	DW]@I:
votre lave	APE>_>
votre mutuelle	P@WOIC
votre règlement	^C@TGA
voucher	0rX?L)
voucher .	[AD:TV
voucher a	?D^XIC
voucher are	aXF8EB
voucher for	<ScM@:
voucher no	8a>?8U
voucher £	4b@_?:
voucher ⏎	QaU6<E
vous appartient	S[EDH:
vous avec	CaE<ER
vous avez	GK?[>S
vous le	UYK<D=
vous n'avez	J.2e?S
vous ne	:fBSE4
vous pouvez	XUC:BP
vous sera	O5RaR4
vous seront	??_@CS
vous êtes	;X?M]A
voyage	OQ??:[
vroom	bKA=HI
vroom anneli	WKVQG6
vroom ⏎	_Q1)2V
vu	>?Z=?_
válida	7;:Xa<
vóór	Be74RO
vóór december	3f5R1S
vóór februari	74:6fU
vóór maart	cEE;KG
w	YY<?OC
w .	XUP?CF
w e	]@GDLS
w ⏎	]<OEHN
wage	14t?/Z
wage on	J@j2B3
wage ⏎	=CbIGJ
waggington	_8G=XM
wait	UTT3RC
wait .	<OJXWJ
wait at	>??CAg
wait for	RNa,4M
wait list	b[;I56
wait until	aCWBP@
waiv	M4P_:G
waiv .	VFCWI@
wale	=ZI>ZJ
walk	;QIdW:
walk in	:;@aWJ
walk ⏎	:[AYFO
wall	MX7UQD
wall .	W9>]A<
wallet	I<LJe@
walnut	>9C^AV
walt	EA?_BX
wanderwell	@NCFJ^
wangenfeld	QLF?IX
wangenfeld ⏎	QLF?IX
wanjiru	UZFFI@
want	_Y"UM=
want a	JKAA<c
want by	lF;>>:
want it	bO<S?6
want its	dCF?J>
want paying	aJDJBF
want the	ZY87SK
want them	TV?A<Q
want to	6W3c^<
war	53Mh;V
ward	*NYG3c
ward ⏎	<S78<g
warden	MgC:CB
warehouse	?Bd%aF
warehouse jan	:C]<B^
warehouse on	CHaACE
warm	IY8TAN
warmly	VDD?WT
warmly ⏎	VDD?WT
warmth	CHbDKA
warrant	bT9EN7
warranty	:b5[BB
warranty :	Q?GVCR
wartet	?U>B_<
was	5:Wr8M
was $	G3>Lc<
was .	T?G@Ja
was a	]2QY5>
was approv	DLh5BB
was bought	9XE<BW
was cancell	P?b/FX
was deduct	;=cQIC
was due	>*Is@1
was for	=i@IA7
was grant	TeR:A3
was issu	V^6<>H
was not	aXHBL;
was on	8>P[F]
was paid	TR,Q<Z
was payable	NB=XMW
was taken	JU?S[7
was to	:@EgKJ
was too	:BT_K9
was within	9I^SMI
was work	ZFLQE=
was £	S0W:MY
was ⏎	>DEaDP
wash	3P2DOd
wash machine	7RBS@Z
washington	;aK?Ma
wasn't	jT?2@3
wasser	a4N58T
waste	JH-h9G
waste co	Y>CYK=
watch	"WKcDE
water	g"9[0S
water .	c8>Z=3
water kl	dMJ?NA
water refuse	BEHbKB
water will	BDF?Dd
water £	WN=[B>
waterschap	GAUXB>
wattle	NF6S?]
wattle creek	JAHFLa
wave	FbIJL<
way	TN^F?@
way !	C>9fU<
way .	IaE]6;
way and	?Cg9EK
way to	][ACH>
way ⏎	H6Y9QY
wayne	bJMGHD
ways	eP?CBF
ways to	aIHIKD
we	aHSPBA
we accept	@@ObFC
we agre	nU31E3
we all	FcDEJ?
we are	K[S0HS
we ask	|C1,C+
we can	e+;([X
we can't	F{5'+J
we cannot	SZL3X1
we charge	aNK@EC
we check	?VF@G[
we collect	::ZPb6
we confirm	1;9pGA
we could	CMJMbD
we couldn't	eU?4D;
we count	aVAEC=
we cut	H@W]@?
we do	Ja7I:P
we don't	8r1Q4F
we expect	d>CEIN
we gave	?hHFJ:
we get	W7=aY4
we give	Z<<:=a
we got	.SdVB=
we had	XD:^G?
we have	O:LiHF
we haven't	a]70[,
we hear	4[WCa4
we hereby	?9HBMj
we hold	QCV,8]
we hope	=OQP<[
we inspect	7SGGM]
we keep	[UB;?M
we know	SJ<;VW
we like	a>FBBR
we look	]6F5@^
we may	Wa>=a0
we miss	Q=>>[Y
we must	pAJ2=0
we need	jO4"HP
we never	^LN1:W
we notic	DQMYM@
we only	>CPDTa
we open	YQ@CAM
we owe	/Fo1GI
we paid	gA3:EQ
we pay	6;q37=
we receiv	@5JaFT
we receive	aOFDMA
we said	ROYOF8
we say	dFDBK@
we sent	TI@BK]
we shall	YTMV>,
we should	NI86WZ
we start	CXZO4J
we still	C@?9Hj
we take	h?73?[
we tried	aP?7?P
we were	GGX^?<
we will	4@[fEI
we wish	]4UQ;O
we won't	FT'k6<
we would	FZ=@RV
we write	7_>EAV
we wrote	]PCRD;
we ⏎	AK?aMK
we'd	_V:DJE
we'd be	a:?@X8
we'd hate	Ph?7<7
we'd like	MF9;Nb
we'd love	S>aGP7
we'd need	a@;@=S
we'd rather	UMFEZ=
we'll	7,U]Od
we'll add	a:?Ga:
we'll be	2<:[=c
we'll charge	,D2u9J
we'll collect	CW6a<H
we'll give	F2=PfD
we'll have	d8M38X
we'll hold	F?ZBBV
we'll keep	g64a?0
we'll knock	PDCFb=
we'll look	WAN;HW
we'll move	DHD@@a
we'll pay	'Os,QL
we'll post	G<@_=X
we'll put	WZQAE>
we'll refund	EH^@LQ
we'll renew	<ICYGU
we'll ring	>@=XYS
we'll send	H0]FSR
we'll set	K;@:Ig
we'll stop	AN>[]4
we'll take	A]._M@
we'll try	[:PP;L
we're	J1TS@a
we're chang	97@?=m
we're clos	<aZY=3
we're in	>C>A]V
we're sad	=HBfF:
we're sorry	JHcQD5
we're work	>BFHbN
we've	R>BjJ@
we've been	Uk;9;4
we've cancell	?8=eIR
we've given	UH?A_9
we've got	T5PW?P
we've had	KJR6P[
we've heard	VVC=V@
we've look	5Dc8aH
we've not	]^ECF8
we've put	;W3]RH
we've stopp	TaB0G^
we've told	=EAdKA
wear	W:6A0g
wear short	?AKIEc
weather	OM6[;J
weather permitt	FG?aCD
website	Of@.8S
website .	YOF8AV
website and	FbICFF
wed	J3(U?j
wed feb	S>B<>b
wedd	[SMHM3
wedd on	U@@YH@
wednesday	G4='Nr
wednesday february	6@IIFi
wednesday january	Q;?CNa
weds	YAR6>X
wee	8FBPbI
week	KXKOM?
week .	5OjODG
week :	O=YEWN
week ahead	YK9U;J
week and	Di2O>I
week at	VWOCT6
week before	e84T6=
week for	T=?Ea<
week from	[aMD@8
week in	C=DHa[
week is	IgCCF9
week left	CbHBD@
week only	@=EFbB
week so	MSX8BU
week start	O9M<=c
week to	O[<YP6
week £	LG@^F;
week ⏎	HKaH9I
week's	XCBYB>
weekday	9B>YYW
weekend	J>+BgL
weekend .	V?<VNH
weekly	I?h5@L
weekly rate	UJ]EL>
weer	D^IQM@
weg	SaBFI>
wegen	>SOMIV
wegen der	LXaBE4
wei jie	XBC>JX
weigh	=>aJ<a
weir	JHU?JX
weiter	DVEN7U
weitere	7SEd@2
weiß	RV@7JV
weken	7_A>AS
welcome	>NKUUO
welcome to	7VaF?U
weld	]OY>E9
weld llc	aPQDI7
well	:6cIRX
well .	E3Y:9e
well done	@EeQ9C
well soon	Q<DaJ:
welli	H=>S:b
wenn	eX4*@9
wenn sie	Qa?:DC
went	C4FX2a
went out	B=T^IP
went through	@Y@_G=
went to	=6<JAj
wer	g161=W
werden	M-HJFe
werden .	OE=WUI
werden sie	[A7<?Z
were	Q1Md+R
were out	SHN[G=
were paid	^B;aC>
were so	<BX^J:
were ⏎	H@I^NG
werkstatt	IVJ6>X
wes	D?@K?b
west	X:M<Ba
west ⏎	R>UJFV
western	R-MC[T
western bank	=EWOJW
wet	MOBU>Q
weten	78=?@j
wharf	PJ7SXH
what	5NMf.X
what it	?V?aF8
what the	UXA@DO
what we	Q:5RC]
what you	AF>X8f
what you'd	@LZCXL
what you'll	:QbGHD
what's	WU2=MQ
whatever	@c3L7O
whatever is	6iE?CD
whatever you	>VHGKX
whatsapp	BEEEaB
wheel	ZK?SQ8
wheeler	XPBWE<
wheeler loan	X>EYG?
when	ZBK#X[
when :	A<SWE]
when i	o94<D9
when it	@T89WY
when it's	>=DM]W
when the	V[':PP
when we	iL;>?5
when you	a46"aa
when your	WR??LW
whenever	3<O-_d
whenever you	9>65aa
where the	Qc9CGF
where they	<EBVBY
where to	JZaGI8
whereof the	ICNNOa
whether	1<L<At
which	jNFEF<
which a	aJCELG
which by	@YaGJ;
which includ	BLa@NA
which is	]E;T?M
which leav	aQBEH;
which make	aDIHID
which mean	_Z4C?F
which the	aT>?DC
which we	EO>bGJ
which will	:7G>aY
which would	<EEaJV
which you	@GBFT]
which you'll	?JbAKA
whichever	;JCYZH
while	?n,2^9
while it's	BdKHF?
while the	QWHA>T
while we	N?B6@e
while you	Fd:;_1
whisker	@dH@T:
whit	B6EI]^
whitby	PT:NET
whitby ⏎	UV<QHG
whitcombe	cME>JA
white	C_5N-a
white ⏎	>_C^G?
whitlock	AO7[EW
whitlock ⏎	<NEaJI
whitsun	QGUTM@
whitsun week	QGUTM@
who	QFI0ZY
who has	a;DAAX
who haven't	aBBTI?
who is	?cE>HG
who's	@WMMMX
whoever	;aEFAQ
whole	ICaVQ7
whole life	J:FFLc
whole of	FaEWL9
whole sum	bJ?CHF
whole £	]CY=LA
whom	62W=Eg
whom it	?9ZCKZ
whose	vB9/<1
why	;D<^ZP
why :	>CD]HX
widerspruch	]=P>C?
widerspruch ist	[>Q?EA
widow	B?FI]Q
wie	=4QcYH
wie gewohnt	@EX]H?
wie gewünscht	COCaI<
wie immer	M;Ta@8
wieder	JHU4=a
wife	ED?aQS
wife ⏎	9@H[A^
wij	M,H^OI
will	4Kla8K
will .	aM@8II
will accept	cGFAJF
will adjust	B>BMFb
will be	;F[Z?Y
will bring	O7g4<E
will call	E4NA>g
will collect	G>2hIF
will come	*LTLVR
will deliver	G?aXJB
will drop	U=WYHC
will end	>]DXN?
will expire	;B>B>h
will follow	7@7j@O
will get	=CiCD;
will give	U_J@C@
will hand	;Cg?C=
will have	HcT,1G
will help	XG?BD]
will keep	_Y;QJ;
will leave	3S7]HU
will need	DdIEJB
will never	?HbFNE
will no	Ui?5><
will not	UZ4W9D
will only	N@ZDKO
will pay	@L_V8F
will reach	82hYCJ
will receive	A<9[Gb
will renew	G2@bEY
will ring	QS><?Y
will see	AWe8B9
will send	1=iGEQ
will show	@6iNA5
will simply	EFJbL@
will start	;5^Z^5
will still	AcC>DM
will stop	3l6K@A
will take	WL9NBS
will then	Q[;UG<
will therefore	AaDOI@
will transfer	;=aDZ?
will work	G?G^AW
will you	P4MEW[
will ⏎	U?_=FD
willen	69B:Ck
willow	:a8MOP
wilma	=ZG@DU
wilt	Ca:9<T
wilt u	?a;:<T
win	C=ZHa4
wind	GTW5VG
wind co	KB]KI@
wind up	C]CCU>
window	Z2"aWB
window .	cGGIT=
window done	RD;a=;
windscreen	BdL8G@
wine	2OQ9h4
wing	;MS;ZR
winifr	9U^Z?4
winn	TF:A^?
winner	25UMdJ
winston	8Z;XBM
winter	>6ANkM
winter .	@KCBWX
winter berth	O@C[HD
winter sport	FTMJX@
winter storage	aVKC>B
wiped	+]0[AY
wiped on	:a<3JZ
wir	NHBR9[
wir am	FO_2>N
wir bestätigen	8I6i?3
wir bitten	m4'T@2
wir den	@]5a?3
wir haben	>KDaJP
wir ihn	UID>GZ
wir ihnen	+M[3VY
wir ihren	XK93a=
wir wie	;MH_IK
wir überweisen	-?o7D@
wird	'DdUFX
wird am	'R7c9]
wird bis	5FaC?Y
wird der	YR><CT
wird ihnen	9;j5B<
wird nicht	:[=REQ
wird wie	B<WOFY
wireles	GL>^T@
wirksam	W?TDL>
wirrabeen st	OZGVG<
wish	KHWU/S
wish .	K=EfK;
wish to	Ld@MBH
wish you	a36L9Y
wish ⏎	6EZLE[
wit	HTR/>Y
wit ⏎	HTR/>Y
with $	i;D<B@
with a	HRKPa6
with all	S[V:EE
with any	C>IDaF
with best	:>]QJT
with children	COE=G^
with code	CDDDd;
with days	M:LIHb
with dr	I:Q6Db
with effect	6MTUCU
with fine	aFLCMB
with her	_@DGGP
with him	RD?AZP
with interest	N<cCL<
with it	Ny+,2"
with kind	YE>ZIA
with me	fG8:=N
with no	FaS<T9
with one	@=DI[[
with other	F?HI_F
with our	8]M7a=
with payment	d<>S<:
with photo	YVaAJ8
with receipt	JJIbK?
with thank	34(~6"
with the	;LQP:b
with their	?EJIGa
with them	^?E>Ca
with this	A93OgH
with us	QcCAEB
with you	0R]KIM
with your	?;dLVS
with £	J@aJJD
withdraw	JY0@VT
withdraw the	YMF<MY
withdrawal	<?R:Qj
withdrawal deposit	@LHDMa
withdrawal ending	AKELOa
withdrawal ⏎	9A<YHa
withdrawn	40GyQ"
withdrawn .	;A;mD:
withdrawn and	=HEbIE
withdrawn on	X@9XC?
withdrawn ⏎	:IAeGA
withheld	RBK6G^
withheld $	EFY@JT
withheld ⏎	FGHLLa
withhold	<GL@Md
withhold tax	=HRDN^
within	B6cAI]
within days	WOGC-[
within hour	GFc>KF
within ten	?LbDKD
within three	DWZRK;
within two	@:NNBb
without	lr/"=4
without a	Hg;:;L
without any	N9aAHT
without charge	8<IaG[
without fine	e?K?J@
without further	kJ?:I9
without insurance	>dHCLC
without it	Co728J
without one	?iICC8
witnes	>EJIIe
witnes :	EELLJa
witness	@[IGJV
wks	aH>GED
wo	BBJCLb
wochen	SY/HY9
wohnung	TOX@6M
wohnung .	L>CGDa
women's	a>A>GR
won	'6m6_1
won !	:GgAB>
won't	@a:d.L
won't be	LI4kC>
won't go	QHFaK>
won't have	RBF?M_
won't open	?cHBHN
won't pay	U_@A<E
won't renew	aJH:JT
won't take	9H>aDV
won't work	9e<;BR
woo	VZLLI>
wood	PM85;^
wood ⏎	MCH?C]
wooden	T?<>UX
woohoo	UAYP<;
word	D4R/9l
wordt	YY?"/S
wordt niet	A_A:CK
wordt op	a/U<@U
work	7YYG?U
work $	PK?XLH
work .	<NON.^
work after	@QCbD<
work day	AV_MH=
work days	?QdN9F
work for	Y]<;IB
work in	6NTA_L
work is	[O7VCQ
work on	IE]7PX
work out	a6YA?B
work permit	GfLLM7
work with	=V;PFV
work ⏎	IaQNO<
worker	7YRTT@
worker :	@[V<FI
worker branch	9>:]G[
worker ⏎	ANV]A6
workmanship	MaNOG?
workshop	LR>Y:U
worldwide	=YCGWM
worry	C97NPg
worth	5[U.f>
worth $	BZFFY=
worth a	HYHGV<
worth £	.TVAaN
would	fS8ADH
would be	bV551G
would cost	Z==HIa
would go	BfDE??
would have	778gEX
would suit	dGD@JA
would you	bLS;?8
wp	G^NYO>
wrap	NP@MPP
wrap up	<SE>UW
wren	8SWPCY
wrist	MaV7DJ
wrist .	@UYAEO
wrist ⏎	W[J@MH
writ	1aNR2W
writ by	4aC?C[
writ of	=MbLGI
writ to	MO7ZEO
write	UCJ@5a
write again	G<JJMe
write to	MZF87Y
written	Ca?_D?
written notice	4_LJKX
written off	IDCgK3
written on	RXDXI>
wrong	FCaYO9
wrote	QE@aD=
ws	>4CRAf
wt	CaMMMA
wunsch	6=9YJ_
wurde	?"Kd[Q
wurde am	C3NZ>]
wurde die	aCL>@A
wurden	U?[=DA
www	JDHHKd
wyk	V@OaJ?
wäre	W8AbJ<
x	XGA[4L
x $	aA=UD:
x cm	>AFDZY
x l	CFKBMb
x £	[PTJ35
x €	fFE8FD
ximena	a;94E[
xmas	YE;WCC
xp	H_KVI<
xx	H:O[OP
xx ⏎	<DVUGZ
xxx	G8XOE]
xxxx	WU<ZG8
xxxxxx ⏎	VRNYN@
y	@>KJFg
y .	7@U[ES
y el	RKS3?X
y la	a378?a
y ⏎	EEK;Lj
y'all	XBaF=:
ya	NO'^/M
ya está	Y=:WI<
yann	a;D;HZ
yard	_@EQ.N
yd	iDCA=:
yd kvp	aSIAH=
ye ⏎	O_OPO@
year	Aq4@:a
year !	ZSIF<M
year $	AbDEGE
year .	2dDQHP
year ago	HcJIBD
year and	OlH'J?
year are	IWE>AZ
year as	?dKGKB
year at	9cED^4
year cost	VWLIC@
year end	P:WXH6
year ended	K@RLJW
year ending	CT4,@i
year ends	>CD<Ed
year for	H@KCLb
year form	XMUIO@
year from	Y]G@IB
year guarantee	=TAX7Q
year have	CdGEE@
year in	[^A<C:
year is	WRDA@R
year of	IOIa7K
year old	9^T<RF
year on	?E]aD;
year or	I]^MM6
year paid	<CR<K^
year protection	@SHFZ?
year runs	C;Ga=_
year so	;a@=GW
year thank	OEF@Ca
year the	bGMAHA
year to	5YI76c
year warranty	BMF]T=
year we	:h@KDE
year which	EfKMJ9
year with	<<=d<Y
year £	UC;aA5
year ⏎	MW<@TR
year's	aX+4(a
year's day	O]GIK?
year's price	]VFD>:
yearly	PUT;4T
yellow	WT55;Z
yellow fever	V?LLL[
yes	CN9,iN
yes by	@@GI]S
yet	mW+)P@
yet .	a]:4>G
yildiz	QBRWG>
yo	jB<<;F
yoga	AZEBa;
york	aCE6G[
york ny	dWMFO8
you	6Ng_HE
you $	97qI9H
you .	@R[VM<
you :	=Tk.6I
you ?	O_R*X4
you accept	7:_D[N
you all	=CZJ?Z
you already	MV@OGQ
you and	V<F^KM
you another	AgC@A9
you are	6=VNVf
you as	GPKRa9
you ask	<DVBQa
you asked	U3RH2d
you at	(:cGJ_
you back	@DZ>d7
you before	OJaWJ7
you believe	DaLKIC
you book	,G=OhG
you both	c=@FAO
you bought	.]KU5R
you by	.0x1HS
you call	JBEBaE
you can	6V;P*o
you can't	2a32aP
you change	?CG^KR
you choose	C^FHX?
you chose	X:YT=6
you come	IBHO@]
you could	DU9AaI
you cr	WO?<MV
you did	LEC^@P
you didn't	_BRAJ=
you disagree	R9N=?_
you do	XCFX,O
you don't	HGaS7K
you down	OW>S<N
you drop	gADGF8
you drove	XOERD?
you earn	Z=T8DS
you fancy	7TUB@[
you fetch	SD@>GZ
you fly	HW7U4V
you for	;7Sk;M
you from	HW=a>6
you gave	0JZ_0J
you get	S-i1<K
you give	?RGBZQ
you go	0TQ]=J
you got	ASAP=[
you had	J;?HRd
you have	WP=FNO
you haven't	Pf843R
you hold	CKU_>G
you if	OaHILA
you in	CI&T^S
you join	5<C]SY
you keep	MbB=E9
you know	OWQ'DZ
you last	=C^DIT
you leave	M==4<g
you left	WRV?A?
you let	gIKE@8
you like	NA*=^[
you made	R@G^HF
you may	2j?OQL
you miss	f@K6Q>
you moved	Bi^5B,
you mr	BI<iJ6
you must	Un@*S5
you need	>^=S3W
you needn't	"%Vc8b
you no	>^CYG8
you now	C<7fCQ
you of	H<YNKV
you off	;:Ve??
you on	5BxH0M
you only	eQIHJ;
you order	DD56gN
you out	RQa@M?
you overpaid	=IZZIC
you owe	n/"cH.
you owed	XL?YL?
you own	@FBV[>
you paid	#9bn:C
you pay	9Z?b(X
you paying	BAMMaD
you pick	g<M>>B
you please	ZIH_L:
you purchas	FaIEDB
you put	]CV?CB
you qualify	GEa@H[
you r	4E_^H<
you return	L[BU@=
you ring	ZI=Ba0
you said	kI2O1+
you say	:UR;[K
you see	WIDWC;
you sell	?OEZEV
you send	Ja?7^:
you settl	;DY^IE
you should	ZMR.TC
you sign	UZ%C_3
you so	[L=TD?
you spend	F?EGa@
you start	9]eHC2
you stay	NYAW?A
you still	Sj6G8<
you take	VTD>NM
you tell	,Za3@T
you that	GSV8SO
you the	?>hJCK
you then	>@a>a<
you think	EIL29f
you this	5ZLU[>
you through	/aT5a,
you to	NY2^6L
you took	.fFV9P
you transfer	kF:?BC
you turn	>>?c=T
you two	[_BB=3
you until	aOTM8+
you up	YaA9T2
you use	NXF:?T
you used	T3hAD4
you very	]EA[B6
you wait	4]]9]3
you want	XN1TJN
you were	l>:^40
you when	6=Z=>e
you will	?YbE2J
you wish	D]?aE>
you with	QP=:Aa
you work	SA?HM[
you would	Dh[=J6
you write	AaXEH;
you £	A9~'C2
you'd	GeK<BR
you'd be	7a?=PS
you'd have	9fTCF8
you'd like	2[7VKa
you'd paid	?JbGME
you'd rather	YEN65X
you'll	"nu6"I
you'll be	9ag"2I
you'll find	;B^:>]
you'll get	DKn)3D
you'll have	%HYT:a
you'll need	Sh<;G8
you'll pay	OaAJE>
you'll receive	BRaIE=
you'll see	>AeSG4
you're	LVS[/B
you're a	MXJF=U
you're all	80XW@Y
you're away	S<ABCb
you're cover	;aCVC@
you're entitl	A_V9E=
you're in	@VaJB<
you're leav	DEQ]M?
you're not	b5AS@R
you're on	eO.V1)
you're out	^<=aF8
you're pre	CCGDa?
you're still	?[UGIK
you're using	DB?_DU
you've	FZNa2A
you've already	LK?7Hd
you've asked	BEGcG?
you've cancell	;dFJ@:
you've chosen	A5<ZHb
you've given	MKG[H>
you've got	[IJU:F
you've had	ad7255
you've paid	U,YDAa
you've still	?YIF@X
your	6aaYCA
your $	R5gD@1
your .	L'iTQ"
your aadhaar	J@LJNa
your acces	aYAGH=
your account	C=pK<F
your addres	7[S@WO
your agent	D[aFG<
your agreement	1l@VD2
your alarm	RMG]F<
your annual	YM3VAU
your application	XJJ=>Y
your appointment	;:8;Hn
your area	;N<Hf8
your autopay	8I8KDe
your award	CVa<I?
your badge	AbW@D1
your balance	2aVU8;
your bank	>5z_8"
your bill	QIC_G@
your birthday	BH=:cL
your boiler	1Q67:g
your bond	T>aCA=
your book	S;?XAS
your borrow	SE>aH8
your breakdown	<gEDI=
your building	DRJ[P>
your busines	SEB4[V
your car	MR<IIW
your card	W>aY?5
your case	S4cACM
your certificate	GdKQH3
your check	_5VBBC
your cheque	d;7KQ7
your child	V;[6BP
your child's	SBY>AQ
your claim	/-s.NL
your clean	=DBODb
your code	Ac<=YC
your college	9Qd6A7
your company	^A:;CZ
your complaint	>J_LMG
your computer	EbK?MF
your consideration	CGLIBa
your contact	:[DAaA
your contract	7e=ZE<
your course	XJL>AS
your cover	OLR=?Z
your coverage	_XFIG7
your credit	H23^?_
your current	_Ea,?O
your date	D<IIX]
your day	I^?3;W
your debit	AUD>DX
your delivery	JLaCL<
your deposit	Z@_P4,
your detail	=gQBH;
your direct	W:8UES
your discount	=fE>>A
your doctor	?TF=GY
your document	^PEEF=
your domain	JGM>L_
your door	K?XR^(
your doorway	?G^<EQ
your driv	>]GA]4
your e	8W:LTV
your electricity	a@U4IF
your employer	3EK_BY
your employment	A_:=GW
your energy	HbIAAM
your entitlement	Wc=?C6
your estimat	VT?FMO
your extra	=Ca]DA
your faithfully	L:BVL^
your family	XL9XS5
your father	]>?RKP
your favour	?W^GH?
your feet	KD_JE<
your file	I?>HGd
your final	T5I^AJ
your first	>5B-pX
your fixed	3[<T?Q
your flat	_=EFKN
your flight	aQR<<D
your for	AIU?Ea
your form	>AOWLY
your fourth	]W@HJB
your free	3l5'6U
your freeze	XKER>?
your friend	<QAdC=
your full	JQKKa?
your gas	VQ=Z=G
your gb	SG?6E]
your gift	PJ:a@R
your glass	VFC?D]
your half	dZ3878
your hand	T?aGJD
your health	H><T<c
your holiday	?>b7GV
your home	SUFGa?
your hour	=cYBL9
your hous	VVU?L=
your house	Z@WGAN
your household	@HCG=d
your id	<dA=<S
your income	WG@EJZ
your information	9A?aF^
your installer	aFN>J;
your installment	W=B[N;
your insurance	QU>;HZ
your insurer	aU7IED
your interest	MVCZL>
your is	XOZ:@;
your january	]HOGD>
your job	;:WUGW
your landlord	3?aVDY
your last	GM1[LT
your late	A]<_J=
your lease	Dl7VB,
your letter	/C5j>O
your library	>M[>FU
your licence	aPF)PR
your loan	;G)RYe
your locker	9YASU:
your maternity	?;aEGR
your medical	6@8WFh
your membership	@a,L,U
your mind	aT6P;;
your minimum	LaIOB@
your money	:WO:7_
your month	1w81/3
your monthly	PNIX7K
your mortgage	KG7i?D
your mother	aBAHLR
your name	EH(;d]
your neighbour	CDW@a=
your new	N7's+P
your next	T8@>aa
your no	]PECJ?
your nominat	BKcCL<
your normal	K>;BKa
your note	^RA9DT
your notice	,HTZAW
your number	YA/POY
your old	GSa%OW
your on	LJa<P6
your one	>W^FIB
your order	P3XM2V
your ordinary	[@Y@E?
your own	SdJ.OG
your package	7LGUb?
your parcel	496OYd
your part	Y<ZAH=
your passport	?^VD4R
your pay	13Wc>N
your payment	a6/dY3
your paypal	9ZZQ=<
your pension	T+bI8K
your permanent	B@_>IT
your personal	:PBBaM
your pet	K>BTJa
your photo	ZPY>=9
your pin	7aX@CU
your place	dEA<EF
your plan	a?IN/L
your pocket	ZX@JEE
your polo	YU>6GQ
your post	DgB>I=
your premium	@AXSFS
your present	ZD8SWI
your pric	AdGDDC
your price	8Z=XTE
your profile	=F<]W>
your protection	VKB8D]
your purchase	KP=aEA
your purse	_@B@EU
your railcard	A[G>B]
your rate	CXcEI1
your receipt	4<L?Y^
your record	A3KY=a
your refund	:Ed:MS
your register	Y>?[L?
your registration	8O?HZU
your rego	>KKaHC
your renewal	;1D[Ed
your rent	XKBWF<
your rental	@aVFF:
your request	*(Cf8a
your resignation	A8BjC8
your return	M5d5=O
your right	IeGFJC
your road	>IEDWa
your roof	?X@AWK
your room	Oj@C@1
your salary	S9WU@?
your saved	?IP^J>
your saving	9=]ZR:
your say	<QGB?_
your scan	X@P=IM
your school	=U^CG?
your season	;L:[HV
your seat	eE2PV0
your second	S<SBJY
your share	a@b4>(
your shed	:[[?DM
your sim	:U<S]4
your sincerely	a>K@GV
your sister	;PaUA8
your slot	dDEH>A
your sofa	aCG<>V
your son	O?MEK[
your start	@?AZLW
your state	<CVCJ[
your statement	=GMOMa
your stay	aLIGL>
your street	0;<4r<
your student	9R[DJZ
your subscription	aP1a4:
your switch	9@Y?]P
your tablet	EaGDKF
your tax	I,<P:l
your tb	=kI<B:
your tenancy	.[3aDG
your thing	T[FFI8
your three	NdE?<;
your ticket	=O_P6O
your till	=[@YF>
your time	6WPUUD
your to	Q8^aM+
your travel	?]O=U>
your trip	=aDD=X
your tv	8PL[Z@
your two	Jf:S;B
your until	:UCSCZ
your upi	@aSBA?
your varifocal	K?[UB;
your vehicle	fTEF@7
your visa	N8YUP>
your wage	A;aN4T
your wallet	=F8:fP
your water	X@=3R[
your way	N;;?Dd
your website	HaMEI?
your week	^B>=a9
your will	TT>DFU
your windscreen	S]DEP;
your work	<NX;DY
your year	AaAW<;
your yearly	PEP>E_
your £	"KQfHL
your ⏎	@ATa:W
yourself .	N9^FGV
yr	5YNd6=
yrs	<XCCI[
yt	LZN[N>
ytd	=DdSL;
ytd ⏎	CHaKN@
yusuf	N[^>9.
yıldız	]J7NEO
yıldız ⏎	]J7NEO
z	>?PFAf
za	]8I3LO
zahlbar	a*PQ=(
zahlbar bis	Z7)^I4
zahlbar ohne	bHA?DD
zahlen	Z=MOR<
zahlen .	NB>bF>
zahlen sie	RO;5ZQ
zahlschein	_<R3F?
zahlung	U%IcD4
zahlung ist	8BSbHA
zara	STJ;FW
zaterdag	>8W=aP
zeit	SIR<BT
zeitraum	J6IV7Y
zeitraum bis	H?;L?^
zelle	XC@BY@
zero	_K(VU;
zero .	a99aM;
ziehen	Q86f?;
ziehen wir	N=AaCD
zijn	ERT3@X
zimmer	@TCCE[
zinsen	:Ac@GP
zo	;OB5aV
zoe	?WF=F]
zoll	L@7[UB
zona	[PB;DR
zonder	<c@;DE
zone	NiAN#>
zone c	BO<PJ]
zone k	DdGBE=
zone ⏎	]W<Q93
zou	]7@CAY
zu	c1JLZ9
zu %	?=ABe=
zu .	HVT/=U
zu berechnen	d@?ILB
zu entrichten	_>5;V>
zu haben	ND>[DP
zu ihren	FBd;B?
zu viel	@A^YGB
zu zahlen	b94Z;4
zum	[EL=WE
zum auf	RFa<BA
zum halben	?DAAd9
zum ⏎	j:;:?>
zur	7AS@Oa
zurück	-=FL5f
zurück .	0MNR>^
zwei	YOH0JQ
zwei wochen	bO9=N9
zweite	US@;ES
zweite halbjahr	XUA<EO
zweiten	8[]:DJ
zwischen	7Z?C@W
zzz	@ECaJS
£	~"_]["
£ !	5>99gR
£ .	~,B5A=
£ :	r784A4
£ a	MaKGa3
£ altogether	bAK@IK
£ and	g%]HE9
£ arriv	D8UcD5
£ as	iDB<L<
£ at	K4a7XO
£ back	Z?_<81
£ behind	h;F@G<
£ between	ZGVBB>
£ by	y#L3O>
£ cash	CIG_J@
£ come	92V]BW
£ cost	XI<RIO
£ december	dF8LC>
£ deposit	d6L-VV
£ due	L?>f8'
£ each	^NY2I0
£ fitt	J>66bU
£ for	_/_[=0
£ from	]#GRIZ
£ goes	AGhF<E
£ has	m4DM;+
£ have	E<8k@:
£ if	I)55mB
£ in	THaZ>"
£ inc	UCD@]@
£ instead	8^A>SX
£ into	[9aBC=
£ is	n8X0C?
£ january	hEK4?6
£ left	V?PWH<
£ less	NE]?U@
£ make	PA?^H?
£ march	i@=DH<
£ more	eY35a.
£ must	oH=:B8
£ no	]?QFGH
£ not	==a:X[
£ of	dLN7?6
£ off	43:>q1
£ on	aGL_:"
£ or	ZB?Ca0
£ over	]E=OBR
£ paid	9?Jt,+
£ per	bc1.M1
£ please	lLF2GA
£ plus	m@D@@:
£ reach	DCS_D?
£ receiv	,84d=^
£ should	XBa?F:
£ so	fBD;FG
£ that	OD>Ea?
£ this	cDY5O=
£ to	_:R[<4
£ too	eGI<C:
£ total	SF;Q?X
£ vat	f?JCGD
£ was	970gMY
£ water	dDKAG?
£ which	AATdD:
£ will	(%se?"
£ with	IJa7Z4
£ £	g3RT0"
£ ⏎	p*aTA#
ª	OR?SEL
º	Q@7QEa
º b	9DGXKa
à	UW7E@R
à défaut	bCHBGF
à faire	43Z_?Z
à h	X*/I/c
à l'accueil	FaJDG@
à la	dR*%MT
à partir	L=G@VX
à payer	_*'[19
à régler	d/0XL*
à son	CeG@F;
à votre	VRWJ@-
à vous	C^V;F<
à échéance	6_9N?R
à €	ZF)Fc+
änderung	JG?@A_
è	SE9^<F
è stata	=RCUDP
é	>[?C=R
échéance	:a)a7E
échéance :	_YA8GA
échéance le	6Z;PCV
énergie	ZDTJC?
était	E@W[CA
étranger	FaJGJ=
étude	d?G?GB
étude de	d?G?GB
été	L%Z_4M
été réglée	e@C=G@
één	YXC@HB
êtes	;X?M]A
être	Z?A:^<
ó	BY^@M;
özdemir	LOZ;F;
özdemir ⏎	LOZ;F;
öztürk	5d>R;?
último	NeB9C8
über	FSEY>F
über die	>X>MDW
über einkommensteuer	R@]>B=
über eur	KDDaE>
über €	@WAa23
übergabe	Da@8]:
übergeben	;EdAGC
übergeben .	;EdAGC
überweisen	Y"aXJ"
überweisen ihnen	<EbDKG
überweisen sie	x)%AQ+
überweisung	T1fC26
überweisung bis	k?85?>
überweisung erfolgt	<CdBBB
überwiesen	7<o2A=
überwiesen .	<JdEJG
€	}'lON"
€ !	A>>?e@
€ .	n2b%U,
€ a	b.FL;T
€ al	Pb<;E@
€ and	h<>FA;
€ avant	Z?A8Z@
€ bis	P9S=Z=
€ bitte	j99;@=
€ by	c8O>S3
€ de	=:M;[Z
€ each	a?WJHB
€ en	<:dLA=
€ for	^9ELa3
€ from	QT4WU8
€ in	J:eGC?
€ incl	YII[G9
€ is	X<c?B6
€ ist	a=4XB?
€ jusqu'au	aFGDDD
€ le	k<;6@>
€ off	M=<>h9
€ paid	=<=o:0
€ par	IbV2=5
€ per	;gC3P@
€ por	dAB=H?
€ pour	_:@U=;
€ pro	Y<<>WN
€ que	K=V[F;
€ si	eCFAEB
€ terug	<@f>BB
€ until	S4=Af7
€ voor	RASXG@
€ vous	=?g:C9
€ which	DBBC?b
€ will	ADaEMH
€ wird	5?gI>>
€ wurde	?A>aEX
€ zu	W;XBD>
€ à	m;<3?:
€ €	q44+8O
€ ⏎	e0VYM"
₹	Z@a<V-
₹ ⏎	L:YNX;
⏎	@aEFP]
⏎ $	_IBP=D
⏎ %	Q8OOe7
⏎ .	FK,=0z
⏎ :	D-5l8N
⏎ ;	KFD@Ha
⏎ a	DWe9?K
⏎ aa	D8ZKIT
⏎ aanslag	XA?TFD
⏎ ab	79T8Y]
⏎ ablesung	X:V3DB
⏎ abonnement	_U<JD;
⏎ above	C<IIaW
⏎ abrechnung	J?aM:8
⏎ abrechnungszeitraum	_AQ7FE
⏎ accept	@K[TMM
⏎ acces	=QCX?Q
⏎ account	Q4:T9c
⏎ acct	UB<_F8
⏎ acompte	gDD2FC
⏎ actual	JM_@OA
⏎ add	dS>?S;
⏎ additional	?PAYLW
⏎ addres	G_D6FV
⏎ admin	X?SOF>
⏎ admission	SCL>L]
⏎ admit	R[@;8N
⏎ admitt	G<E@Gh
⏎ advance	8:c8Db
⏎ after	NaM%RG
⏎ age	IAMKNd
⏎ agent	9HXaB;
⏎ agm	V;L?=Y
⏎ agre	^B^>B4
⏎ agreement	RUHT8F
⏎ airport	@II^JJ
⏎ aktenzeichen	LB:bH>
⏎ al	;5B9Bp
⏎ all	<OTaGK
⏎ alle	H5[5?_
⏎ already	CDb=a6
⏎ also	X[DWI5
⏎ am	=P:<^S
⏎ amende	aFGDDD
⏎ amount	S<Mg7;
⏎ amt	aCADE;
⏎ an	YTIE4N
⏎ and	T,2NHl
⏎ andrea	<aNWOG
⏎ ane	KEMFIa
⏎ anke	KY<09d
⏎ anneli	L77RRZ
⏎ annual	MIAG4c
⏎ anti	IaONO@
⏎ any	,P?RS^
⏎ anyone	V=GA;_
⏎ applicant	0AY:;k
⏎ apply	QYH>Y;
⏎ appointment	HDIK_>
⏎ approv	9KKRI]
⏎ april	^1ERDI
⏎ apt	ZaMEK9
⏎ area	?QCEG]
⏎ arrear	S/^W:-
⏎ arriv	@3]G2U
⏎ arrival	:EH7Kj
⏎ as	NMW?KU
⏎ ask	CYB=RQ
⏎ assess	YK@NMR
⏎ assignment	9ZS8E[
⏎ at	XDS2RJ
⏎ attestation	?EZ=D]
⏎ au	P8SR<S
⏎ aucune	;D^[B9
⏎ ausgestellt	>h=C?9
⏎ auszahlung	+<r48B
⏎ authoris	>ZGDKV
⏎ auto	B[8[>H
⏎ automatic	Z]MDK>
⏎ autopay	L@6d@8
⏎ average	CZ[A@P
⏎ avis	kE4&:R
⏎ avoid	=CJE[Z
⏎ award	:_=C:Q
⏎ b	Rb?MF@
⏎ back	0EY7:d
⏎ bag	HM[RJ@
⏎ balanc	fNBDLB
⏎ balance	M:9j.F
⏎ bandar	JNNaN=
⏎ bank	Y9KG>Z
⏎ base	WT;?GL
⏎ based	^YEJO@
⏎ basic	ARw-A"
⏎ battery	>QHAS[
⏎ be	OO@ZEL
⏎ because	BN_Z>:
⏎ before	QL^7@N
⏎ beginn	I>L5@h
⏎ bei	a2T-9N
⏎ beitrag	L]<QD6
⏎ beitragsnummer	bA7TC6
⏎ beitragsrechnung	W?<WAH
⏎ ben	aJMIOB
⏎ benefit	8QZSDL
⏎ berth	]XF>B=
⏎ bescheid	K<h5>5
⏎ best	:_Q=DS
⏎ beste	SU2QLH
⏎ betrag	0<;gT=
⏎ betreft	HF@@Da
⏎ betriebskostenabrechnung	IBTXG=
⏎ between	QKT9?X
⏎ bh	HCKDNb
⏎ bic	AGGALf
⏎ big	P[FEX8
⏎ bird	D?[YAP
⏎ bis	QD=N_9
⏎ bitte	[B"P'f
⏎ bo	H=IPK]
⏎ boat	K=AVaA
⏎ boiler	?SCPIT
⏎ bolletta	T6?YG9
⏎ bond	95YBFb
⏎ bonjour	@UbD.L
⏎ book	CVCOe6
⏎ borrower	P9B[EL
⏎ both	PE];EM
⏎ bought	=j425Q
⏎ box	F9SIUN
⏎ bpay	cLI@MH
⏎ branch	E6ZYRD
⏎ break	AbKHHE
⏎ bremen	BGBBIb
⏎ brother	fA?8>K
⏎ bst	NNObO=
⏎ build	KaIHOC
⏎ building	@eCHJA
⏎ buy	7QS<[O
⏎ buyer	CINDOa
⏎ by	JGHR3a
⏎ calendar	aIACK;
⏎ call	JK=9aY
⏎ calle	OEE>XT
⏎ camp	XAFXK>
⏎ can	]EX03S
⏎ can't	J5Y;:a
⏎ canada	@C]HKS
⏎ cancel	>UHMY@
⏎ cancell	W>D[G>
⏎ capacity	I@IMM_
⏎ capital	OD3YGV
⏎ car	OY;a=4
⏎ card	O_0i,+
⏎ cardholder	B]AaK=
⏎ care	ZOEKK=
⏎ cargo	_CAPG:
⏎ carol	BHGJGa
⏎ carry	9WA>[M
⏎ cas	LLOaNB
⏎ case	:QFY6^
⏎ cash	5>ApAS
⏎ cashier	BKKjLD
⏎ category	IcMHG>
⏎ cb	GBGaCA
⏎ censu	bBEDLC
⏎ centre	KYB=ER
⏎ certificate	&a/BM[
⏎ chairman	aGHAIF
⏎ chambre	O>@VDW
⏎ chang	@U=XDU
⏎ change	O@FaHM
⏎ charg	DBcF;R
⏎ charge	a4MR?@
⏎ chargeable	NKIaN>
⏎ chassi	GeLBM>
⏎ check	GKcB:N
⏎ cheer	:HUTWN
⏎ chequ	XDV:BO
⏎ cheque	X@X:@D
⏎ cher	aO5U7>
⏎ chera	KNOaOE
⏎ chief	X;GDK_
⏎ child	>>EXFa
⏎ christma	_DQEH>
⏎ chère	:cETA9
⏎ ciao	OMB]>9
⏎ cif	<KK<Nf
⏎ citation	aBMHKG
⏎ civil	HcMGNH
⏎ claim	C9h6QJ
⏎ claimant	JHZ@LP
⏎ clas	7eUES7
⏎ clear	l?B;H;
⏎ clearview	a=AKTF
⏎ client	G5IH2k
⏎ clos	A1<?Mq
⏎ coach	T5:a?G
⏎ code	;6;PgG
⏎ cognome	?PZ?KP
⏎ col	aWCGE7
⏎ cold	VVNUM>
⏎ collect	H=Kf53
⏎ college	ECLLKb
⏎ come	BIEaXA
⏎ commencement	BaMIL?
⏎ commission	8Re?=D
⏎ compensation	CGaCLG
⏎ complet	?_GX?:
⏎ concert	bD@@AO
⏎ conference	<DQWHV
⏎ confirmation	;<D9Bn
⏎ congratulation	D:aU8Q
⏎ consideration	?;GFKh
⏎ consommation	aB=JGC
⏎ consumer	gI?7IF
⏎ contact	@PBaHX
⏎ content	6aRBGV
⏎ continu	EUKZZ<
⏎ contract	FaWN5A
⏎ contrat	Aa<PEM
⏎ contribution	PI4Y>V
⏎ copy	5G@PHf
⏎ cost	WUMX98
⏎ could	fV88K5
⏎ council	T:2VBX
⏎ coupon	8,@En4
⏎ course	IQ=WBT
⏎ cover	LR3T5V
⏎ coverage	R]@XJ.
⏎ credit	+3p]=9
⏎ cross	RCDaF=
⏎ crown	aF@QLA
⏎ customer	N@N<6f
⏎ cut	:=>Ua>
⏎ d	@]H==V
⏎ da	aI6NB5
⏎ dagteken	W9NT@<
⏎ daily	gHC>JA
⏎ danach	aQ595W
⏎ das	4ZcV1;
⏎ data	I_6H@H
⏎ date	@KHH?m
⏎ dated	BM9:Gi
⏎ datum	OTDG>T
⏎ day	DAHP@c
⏎ days	QeH<J;
⏎ dd	GbIJKF
⏎ de	SM:N*X
⏎ deal	F@GDa@
⏎ death	>FXHI[
⏎ debit	*4/s>K
⏎ debtor	L>AbH?
⏎ dec	O4IR'^
⏎ december	S1[PGE
⏎ decision	7FMQDd
⏎ declan	Y_=7:I
⏎ declaration	KaNMO@
⏎ deductible	;aX=FL
⏎ default	gE@8G@
⏎ defendant	ZB9[EG
⏎ dein	S9TSC=
⏎ deine	7;[]AT
⏎ del	U=W?V=
⏎ delinquent	jC<@<E
⏎ deliver	a;7ZO7
⏎ delivery	Z<LM7T
⏎ demand	>?LLMa
⏎ department	R]QJL?
⏎ departure	DCHAJb
⏎ der	U,O]*Q
⏎ derrama	Z>=XA=
⏎ development	aDIJGG
⏎ device	aCZ=BH
⏎ dhr	Q?WCFR
⏎ did	QCa:OO
⏎ didn't	>>^:=[
⏎ dies	8PBTZQ
⏎ diese	9CaTEK
⏎ diesel	aH<NI>
⏎ dinner	4bO8;N
⏎ direct	%4[oB=
⏎ director	>JDIJa
⏎ disconnection	bMK>ND
⏎ discount	cIBCSC
⏎ dividend	?@aBJS
⏎ dl	IfLQJ7
⏎ dob	=aGBFL
⏎ doctor	XLD@KS
⏎ document	;[FCJY
⏎ doe	LaNLNA
⏎ dogs	TG>WX@
⏎ domain	?IGXDX
⏎ domestic	bINIMB
⏎ don't	TPU1GL
⏎ door	67@>dZ
⏎ dossier	TBFYE@
⏎ double	H:?XXQ
⏎ draft	bBQ;@;
⏎ driv	AcKGJ>
⏎ drive	A<];Aa
⏎ driver	[LMH7L
⏎ drop	RJ6U?U
⏎ du	=<=:Z^
⏎ due	b&AR,O
⏎ dues	F?=dD<
⏎ during	UANZN=
⏎ duty	[SCQ@6
⏎ dwell	CaLHK@
⏎ e	M4@IZ_
⏎ ea	FaGHIH
⏎ each	2O_NCS
⏎ early	5W<7bJ
⏎ earn	@cSRB6
⏎ earning	2>k<DJ
⏎ effective	6gBO?@
⏎ eft	X@YIF8
⏎ eight	X=BEJR
⏎ ein	Sb>BE:
⏎ einlösbar	7f57J=
⏎ el	PNQH3Q
⏎ electoral	EDF?Ic
⏎ electricity	YXT%AM
⏎ elle	AZAZB>
⏎ email	YII>KY
⏎ emergency	eS<2@J
⏎ emil	dDECG@
⏎ employee	):jM>P
⏎ employer	0REJ?e
⏎ employment	9MYHIU
⏎ en	WF2/WW
⏎ end	RL<:>_
⏎ ending	:WA:He
⏎ endorsement	DaFKLE
⏎ ends	;O?=d3
⏎ energy	Y<T?KY
⏎ engine	ZZDAI;
⏎ engineer	GS@NHS
⏎ english	A=HDKi
⏎ enjoy	;KYP=V
⏎ enroll	bOL?MC
⏎ enter	:a?XUA
⏎ entitlement	;TCCCY
⏎ entri	WU>BCL
⏎ er	a7/P=W
⏎ es	S/BF<b
⏎ escrow	KM[@LD
⏎ estate	X>a:AC
⏎ estimada	WSIR9=
⏎ estimado	<U[NSC
⏎ estimat	J[X6;N
⏎ estimate	aNAGKG
⏎ eur	d>P;D>
⏎ exam	_=BE8R
⏎ exces	FU[CE=
⏎ exchange	APCQa<
⏎ exclud	KIEBaT
⏎ exigible	cHD=HD
⏎ exp	5^;6[9
⏎ expect	54i:>U
⏎ expir	Eh5,Y&
⏎ expiration	HgNNM8
⏎ expiry	:e=D8K
⏎ extension	HbG@C@
⏎ extra	aK37:Z
⏎ f	DDLHGc
⏎ fa	AAICKa
⏎ facebook	RNNbO@
⏎ factura	K?<XDR
⏎ facture	Q20^5?
⏎ factuur	L95e<:
⏎ fahrzeug	<gC=D<
⏎ failure	WBE?YK
⏎ fair	?SIBKZ
⏎ fall	L2TR;V
⏎ famili	WGXDF@
⏎ family	P_FO1K
⏎ fancy	YBINX>
⏎ fare	A18a:[
⏎ father's	G5LULf
⏎ fax	GIKELa
⏎ fay	GaKOL<
⏎ fd	=TMWJO
⏎ feb	lC13MM
⏎ february	^4AQ6V
⏎ fecha	QQ?F6Y
⏎ fed	BHaKNC
⏎ federal	A;NDKd
⏎ fee	]0G^)C
⏎ fees	aG4T;L
⏎ festgesetzt	XBVAF@
⏎ field	g?=:GI
⏎ file	@aT?FO
⏎ filing	aFAFLD
⏎ fin	7[aQ;3
⏎ final	T0Q_W'
⏎ financial	Z@V:CC
⏎ fine	f-2_6)
⏎ finish	@YIIVN
⏎ first	S"SQRZ
⏎ five	:]^@A=
⏎ fixed	J];EKK
⏎ flat	UaDHU8
⏎ flight	9IY:@a
⏎ food	NQRP=P
⏎ for	9P9YRZ
⏎ form	]DPH=L
⏎ four	bSC?>;
⏎ fram	MD>a@@
⏎ frau	RO05Da
⏎ free	4596tG
⏎ fri	OCDU?W
⏎ friday	>HC@Fe
⏎ friend	P>@@ZT
⏎ from	;LUE5f
⏎ front	_M@7@U
⏎ fuel	OHUYG>
⏎ full	M7>UZM
⏎ fully	MCJ?H^
⏎ fund	HYU.8R
⏎ further	M3ZPBR
⏎ fällig	c8.V<3
⏎ für	T2YF1Y
⏎ g'day	5_=KNN
⏎ garage	S@G]K>
⏎ garden	=>BK;g
⏎ gardenia	NNN@Ob
⏎ gas	^T>8UG
⏎ gate	T2H_BQ
⏎ gaz	P?HQJ[
⏎ geachte	XKKM2L
⏎ gebühr	dD>=@?
⏎ gebührenbescheid	aFAAGB
⏎ gegen	QATAa9
⏎ geht	gB=9K?
⏎ general	aSE@HH
⏎ gentile	JA;P@a
⏎ gesamt	fB<:@H
⏎ get	Y6;Ra=
⏎ gift	<fNR21
⏎ give	3d>DGV
⏎ given	=eEEBK
⏎ going	E^UHD=
⏎ good	-nLCJ?
⏎ granite	X_CCH?
⏎ grant	+Xg1a#
⏎ grave	Y_ABG:
⏎ groet	:aX=D:
⏎ groetj	]45:<_
⏎ gros	C>f=@M
⏎ ground	e=@GHN
⏎ grundprei	K_C?DF
⏎ gst	QJGiK>
⏎ gstin	PLH:K_
⏎ guarantee	?bDI>O
⏎ guest	R=>WIP
⏎ gute	=S>V@U
⏎ guten	IROM9R
⏎ guthaben	1Bm4E?
⏎ gutschrift	?;e@?B
⏎ gültig	2q61G.
⏎ h	b<D=H]
⏎ hairdresser	N>?ZAS
⏎ half	b7S/RB
⏎ hallo	TaZ&3)
⏎ hand	POa@B;
⏎ happy	8[8a:T
⏎ hausratversicherung	DYD9JU
⏎ have	E9BDVi
⏎ he's	c?=<AO
⏎ head	@YDAGZ
⏎ health	T:CDFa
⏎ hear	IA>LHa
⏎ heat	fGCEK>
⏎ held	>RFHEa
⏎ hello	RTJP'N
⏎ help	cGF@AJ
⏎ here	UYSDH;
⏎ here's	<??T^P
⏎ herr	K[[05@
⏎ herrn	OBMAJa
⏎ herzlich	>BI?Jc
⏎ herzliche	C<BcGI
⏎ het	94k1CL
⏎ hey	YU?EP6
⏎ hi	cBKV7D
⏎ hiermit	6W=VEN
⏎ hire	k?A?B8
⏎ hiya	[Y>BF:
⏎ hola	.a3WQF
⏎ hold	PBUY@7
⏎ holder	@o[43"
⏎ holiday	OO^:=K
⏎ home	N6;Y?a
⏎ hon	];@=F[
⏎ hour	ETSK>V
⏎ hous	Q@i>L8
⏎ house	X<TSGB
⏎ household	ZBM;FV
⏎ how	Ka?TT@
⏎ hr	2VhGC<
⏎ hurry	<=;?i@
⏎ i	[I?C9Y
⏎ i'll	VC_9@9
⏎ i'm	aR;0:Q
⏎ i've	aSABF<
⏎ iban	W:9HA]
⏎ ich	c96RBE
⏎ if	XPR15[
⏎ ignore	QF@[G8
⏎ ihr	B[R8(W
⏎ ihre	QXQ71T
⏎ il	IcQE6?
⏎ im	6^9VDI
⏎ importe	_4KP=@
⏎ importo	I>VXB?
⏎ in	@JOBGa
⏎ income	UEZ@MG
⏎ increase	?IcDH>
⏎ ine	=Q>7Bb
⏎ inspect	DO<=Ca
⏎ inspector	E?FKJb
⏎ install	KWH:WP
⏎ installation	U@FBI_
⏎ instalment	zK%"6?
⏎ instruction	@U?JIY
⏎ instrument	O>LIM^
⏎ insur	8pH1:?
⏎ insurance	aKLNB<
⏎ interest	d8X"=V
⏎ interview	W@IXFH
⏎ inv	SC8d@0
⏎ invoice	c?8V=F
⏎ iron	>OJZFR
⏎ is	E6WFR_
⏎ issu	T^-ILG
⏎ issue	O_[AJ2
⏎ it	M@hLDC
⏎ it'll	>Yd;>=
⏎ it's	F6EJa^
⏎ iva	7DEVFb
⏎ j	QNV[F6
⏎ jan	c"@5Ee
⏎ je	4XYG0R
⏎ job	aVKE4H
⏎ join	C<Y<gB
⏎ jul	>D^?FZ
⏎ july	aPT9J?
⏎ june	Q6ARH]
⏎ juror	8?SDCg
⏎ just	U[8IHI
⏎ k	9SSOKZ
⏎ keep	0APJKi
⏎ kennzeichen	a><9CT
⏎ kia	CLJHa4
⏎ kind	9LCQGa
⏎ kindly	i/GJ:I
⏎ kitchen	RXDaG=
⏎ kl	6IFOJ^
⏎ kosten	LF^7GE
⏎ kowalchuk	FV]FF>
⏎ kr	QGBaI=
⏎ ksh	eB6U@7
⏎ kuala	GKLaMG
⏎ kundennummer	GX6T=H
⏎ kwh	TDUBZ@
⏎ l	AIIaIQ
⏎ la	9bM9;[
⏎ lab	WE@FMX
⏎ lake	@NNMO^
⏎ lancaster	?F=;Nl
⏎ land	IT?XJK
⏎ landlord	IcLICD
⏎ landlord's	=XEKIW
⏎ laps	AbKJJ?
⏎ laptop	ORB?]9
⏎ large	=DIKS^
⏎ larkspur	C?AZa@
⏎ las	K83S?c
⏎ last	QX<HUF
⏎ late	P41ZFW
⏎ le	EXX:"Y
⏎ learn	;?FDcO
⏎ lease	Xg@:>2
⏎ leav	OD?3Ua
⏎ leave	]CS38R
⏎ leclerc	^KD;HY
⏎ left	Sa4a=*
⏎ les	g=:7V5
⏎ less	_=Ga5/
⏎ lessee	<bDECJ
⏎ let	0K<a;a
⏎ letter	UA99Ag
⏎ letzte	^ZA:E=
⏎ level	BaBO>=
⏎ levy	bCBWC6
⏎ licence	Sg4L.7
⏎ liebe	ZQ1U1M
⏎ lieber	2abD>1
⏎ lien	aCI?JR
⏎ life	?SW<GX
⏎ lift	^6B;?Z
⏎ line	PD<Q:Z
⏎ lis	^FLRJ:
⏎ list	SIB=:a
⏎ litr	KFAFa=
⏎ lo	>TD4Ha
⏎ loan	:QMb=I
⏎ local	XFKGZ=
⏎ locataire	Q[EEH?
⏎ love	LN;aRG
⏎ lovely	SH=WLP
⏎ loyer	N_4OA8
⏎ madame	ZGCN.R
⏎ madrid	@M=;Dc
⏎ mail	QUZ7ID
⏎ main	aZ;5DP
⏎ maintenance	]==9GW
⏎ make	TSD?IR
⏎ manager	>MESL[
⏎ many	MFB[=R
⏎ marcu	N=FCBb
⏎ margaret	cS6K:9
⏎ market	?eIEHC
⏎ martha	;LL[IS
⏎ material	MFCX=S
⏎ math	<?==Rf
⏎ matrícula	[?@>[>
⏎ maturity	4bZ:BE
⏎ max	W>GCKa
⏎ may	^M8aA?
⏎ me	_?CBHP
⏎ medical	HW7MFY
⏎ medicine	C>GWHY
⏎ meet	]AS=>G
⏎ member	HR_8@O
⏎ membership	]d?32:
⏎ menu	bECGDH
⏎ merci	A2VYJR
⏎ met	=[DBHU
⏎ meter	]KSA<M
⏎ michael	^OPEK?
⏎ mid	=FJUJb
⏎ mieter	E<SVFV
⏎ mile	J_JJL=
⏎ min	bHG<S>
⏎ minimum	nN4@@.
⏎ miss	Q67]=S
⏎ mit	1kB=ME
⏎ mme	RQSQE:
⏎ mobile	GD@@Jg
⏎ mode	?UOdL5
⏎ model	<RF>XS
⏎ mokoena	PE??Ea
⏎ mon	[==M<T
⏎ money	YDKQ>I
⏎ monitor	^XB9CD
⏎ monsieur	OZ<M@J
⏎ montant	U*EX4N
⏎ month	[VO7P>
⏎ monthly	XTC82W
⏎ mortgage	AY7F;]
⏎ morwenna	QGUTM@
⏎ mot	[]F==>
⏎ mother's	Q6HKaX
⏎ motor	<nJ<I3
⏎ move	0LT@I]
⏎ mr	KMR7MZ
⏎ mrs	aIO;<R
⏎ ms	FM9S0]
⏎ municipal	aYLFN<
⏎ must	Ja<HU2
⏎ mwst	aEU?@@
⏎ my	_1AE<_
⏎ n	@XFOBV
⏎ nach	[9PS=@
⏎ nachzahlung	aA?PDA
⏎ name	2qBC0Q
⏎ named	?PGGHY
⏎ nationality	JnLJM4
⏎ natural	aEKBMP
⏎ nd	g=4I<L
⏎ need	cHE@@H
⏎ net	K5wF6-
⏎ nett	CF[YI=
⏎ netto	36o5@8
⏎ neuer	9<XPAY
⏎ new	a1=SFY
⏎ next	KGRP8W
⏎ ni	F?NNNd
⏎ night	Q3N4YT
⏎ no	-II]Ia
⏎ nobody	W^FDI@
⏎ noch	U^?D=B
⏎ nombre	H@JHMa
⏎ nomination	BEGEGf
⏎ nominee	<bBCLQ
⏎ none	7U@]BR
⏎ noreen	MaMHL?
⏎ normal	H9I8Ua
⏎ north	B;HFAc
⏎ nos	8UZK;S
⏎ not	OYB"_D
⏎ note	l@<1LL
⏎ noth	"38sH[
⏎ notic	bCGIKE
⏎ notice	YDFR8R
⏎ notre	JXCZB=
⏎ nous	2IaX@R
⏎ nov	E:,OJe
⏎ november	W7[8BP
⏎ number	NZX:AJ
⏎ nur	68<Ai>
⏎ nächste	6E53<i
⏎ o	9X=F<[
⏎ ob	BDHAJd
⏎ objection	bKFCNC
⏎ objet	aDIDIF
⏎ october	M@>AIc
⏎ oe	@BGaES
⏎ of	UJGE4^
⏎ off	;W<T:]
⏎ offence	_>@MGK
⏎ offer	*+21tE
⏎ office	S8>9Bk
⏎ ohne	Vc58;8
⏎ old	LDWA:^
⏎ on	j<L.SI
⏎ one	]O/TM?
⏎ online	YUKXC@
⏎ only	b;8>Z;
⏎ op	*')bTb
⏎ open	<BB?Ko
⏎ operat	_SKKJ=
⏎ option	h;HADD
⏎ or	Q<?:Ad
⏎ order	7C_Qf3
⏎ ordinary	A@aBRO
⏎ original	DLR^G@
⏎ otherwise	VWHHG>
⏎ our	W-AAhS
⏎ out	G.3]9]
⏎ outstand	L7Ta>/
⏎ outward	?_?2<a
⏎ over	^B<6^:
⏎ overdue	ZB>YE4
⏎ overtime	9AaBHS
⏎ owe	Y@JKKU
⏎ owed	YGM:FY
⏎ owing	=@MbFN
⏎ owner	IXKe=,
⏎ p	CSV9?[
⏎ paciente	Y6<L@Z
⏎ pack	ZT=F?M
⏎ page	HCJ:Cd
⏎ pague	eC=7Y:
⏎ paid	-@Lw;7
⏎ pan	R@NQHY
⏎ paper	=MC@Ga
⏎ para	e896Z:
⏎ parcel	L@VLAU
⏎ parent	G:BUC^
⏎ parish	9@II[X
⏎ park	O<2YPW
⏎ part	Y6RC9Y
⏎ pass	?b@@=K
⏎ passenger	R?<E>_
⏎ passeport	F7ICKj
⏎ passport	I[8?;W
⏎ passé	QT;6TO
⏎ past	_;<;CV
⏎ patient	OM4OE[
⏎ patient's	M?NLOb
⏎ pay	{%a"=D
⏎ payable	X.m(.0
⏎ paye	DFbEJB
⏎ payment	V:bS46
⏎ paynow	:DTbAG
⏎ payout	<Cf@B<
⏎ payroll	R9EZFR
⏎ payslip	CCfDJ:
⏎ penalty	UJ4W>N
⏎ pensioner	NBa7:S
⏎ per	B<QaCG
⏎ periodo	H(V]7K
⏎ permission	Va?ECE
⏎ permit	LqL47%
⏎ personal	SZBTC=
⏎ petal	GLMnJ7
⏎ peter	?AIADe
⏎ phone	JFFEJa
⏎ photo	[d<7??
⏎ pick	==aUQ=
⏎ plac	U>GH_;
⏎ place	JCJJKc
⏎ plan	RMNT8K
⏎ plate	aW=D8C
⏎ plazo	N==aAA
⏎ please	_?GH5[
⏎ plot	F^HX9A
⏎ plus	DH^?ON
⏎ pm	ZOISM>
⏎ pnr	C>D=He
⏎ po	dU@GJB
⏎ point	KLNaO>
⏎ policy	Nk@@=@
⏎ policyholder	Ec?>BG
⏎ poll	>FJKKa
⏎ pop	V;Z>9Z
⏎ por	:VA<aU
⏎ porto	a<G@Ea
⏎ pos	?WGaHJ
⏎ position	I=SLLb
⏎ pour	6H@FeN
⏎ premis	>dCFJI
⏎ premium	hL0PA<
⏎ prepaid	Ca7V@;
⏎ previou	k@PBHF
⏎ pric	?>FDe<
⏎ price	G8NKaN
⏎ principal	^L1K@Q
⏎ print	=LEeP?
⏎ private	BaQ@LH
⏎ pro	^>VAFA
⏎ probate	:LcGNL
⏎ process	M[YCI:
⏎ product	2^<WFL
⏎ program	@ZHFER
⏎ promoción	9<=?h<
⏎ proof	W<EDAb
⏎ property	MQTL@M
⏎ proprietor	AaJBKF
⏎ protect	>]FDBQ
⏎ protection	=bB;W9
⏎ provider	DLV@LW
⏎ provision	cAK?LM
⏎ prélèvement	VD@UFB
⏎ próxima	PWETI<
⏎ pt	DBK@Mg
⏎ pupil	[?BEGW
⏎ purchas	L_DXD4
⏎ put	I[<PAP
⏎ période	aDHGJE
⏎ póliza	X[=I?9
⏎ q	?EIKHd
⏎ qty	aDCMCF
⏎ quantity	aJMCOH
⏎ quarter	p>>3B;
⏎ quarterly	Q:]SD7
⏎ queri	[@IWK=
⏎ quick	dCJHHB
⏎ quotation	8;GAj<
⏎ quote	<DW@c6
⏎ r	V)aX@G
⏎ rate	[^]G5"
⏎ rating	U]NML@
⏎ ray	WNd,8.
⏎ rd	N>ASCZ
⏎ re	VdHT4-
⏎ reach	;AV^FR
⏎ read	[D8E8^
⏎ ready	Z7;]50
⏎ real	SC<IA[
⏎ rebate	3CaXGC
⏎ receipt	A0Ku37
⏎ receiv	(5Nq=J
⏎ rechnung	c5.Z58
⏎ rechnungsbetrag	fFD;CF
⏎ recibo	1@X_CS
⏎ recipient	DbBD?A
⏎ record	<=bAET
⏎ redeem	;Y9@_=
⏎ ref	;IQaQN
⏎ reference	XEJWU9
⏎ refill	B]?^F8
⏎ refund	%9w;:D
⏎ refuse	gJG:M>
⏎ reg	WMWK?>
⏎ regard	R_[A@4
⏎ register	4ZOK8X
⏎ registration	Vd?;9>
⏎ registry	H@MMNa
⏎ rego	^DFR@A
⏎ regular	@GcJNA
⏎ rehearsal	>BIGCd
⏎ reimbursement	?U]DJG
⏎ relationship	LaNNOC
⏎ relevé	V>NMBR
⏎ relief	=F[[KA
⏎ remain	D^AV?5
⏎ remark	EdIBFJ
⏎ remember	O^KKD@
⏎ remittance	8Ea=Ha
⏎ renew	Ft@59(
⏎ renewal	[N3G;U
⏎ rent	[SBN4G
⏎ repa	hAD8GB
⏎ repair	PFC;TY
⏎ repayment	YUJ=D>
⏎ replace	iCJ;G=
⏎ replacement	VM2S<S
⏎ reply	CA<:aW
⏎ report	B,6Q2k
⏎ request	5@Y>Cb
⏎ reservation	aFF=FJ
⏎ reserve	OCCT^=
⏎ resident	Ee>T6F
⏎ respect	PRWNJ>
⏎ reste	T30_?8
⏎ result	DEI6Mf
⏎ retailer	B=FC]Y
⏎ retainer	]G=QG>
⏎ retir	EFaMKB
⏎ retirement	@C<CLe
⏎ return	?KF8Nh
⏎ rev	K<F[GV
⏎ review	<NGEH_
⏎ ridgefield	C]K;NZ
⏎ right	QXB?>R
⏎ ring	BC?CYa
⏎ road	=H?YF[
⏎ roll	d;B@TF
⏎ roof	VNC:>Z
⏎ room	H[:G7W
⏎ round	KKKaIM
⏎ route	X4=9aX
⏎ rue	LAB:YX
⏎ runs	7[B8SS
⏎ rupe	>FSQLW
⏎ s	J>OYEV
⏎ safe	GWDYJ8
⏎ salary	66h?EN
⏎ saldo	L1]T<:
⏎ sale	?3eKY>
⏎ same	KB?ZIU
⏎ sample	QbGAFC
⏎ san	ZFC@HW
⏎ sans	:ZG@^?
⏎ sat	A:BO]Q
⏎ saturday	1=@SVa
⏎ sauf	aEKBKD
⏎ saving	Fa;INX
⏎ scadenza	Q[8RB8
⏎ schade	5R<WDM
⏎ schaden	N9c9H;
⏎ schedul	VKPWC9
⏎ school	Z6<a?G
⏎ se	4;cG9a
⏎ seal	8A@aDb
⏎ season	P_CR>9
⏎ seat	USO5[>
⏎ second	o7B@,D
⏎ secretary	c=@<HN
⏎ section	@aKQNO
⏎ security	JTa6?J
⏎ see	99I]]S
⏎ seen	VZKIK?
⏎ sehr	ILNR)U
⏎ seksyen	MOOaOC
⏎ selangor	IMMaNB
⏎ self	IDQ>L^
⏎ send	I.W0H^
⏎ senior	KMV<WR
⏎ serial	Dp@96-
⏎ serv	aTEaH5
⏎ servic	EL=.Ej
⏎ service	[]8O;=
⏎ session	L:V;@a
⏎ settle	kC??=>
⏎ settlement	^AP:<I
⏎ seven	aCCA[?
⏎ sewer	aMIGMF
⏎ sewerage	aMKDMB
⏎ sex	=LE@Bb
⏎ shall	AaLMJF
⏎ shar	6<[=B^
⏎ sheet	DHJGHa
⏎ ship	]GI?KN
⏎ shipp	QVI>EW
⏎ shop	<WEDCZ
⏎ should	HITV9U
⏎ show	?GH/dN
⏎ si	XV53AS
⏎ sibl	fHE>GA
⏎ sie	?[aGQ3
⏎ sign	*E37Qp
⏎ signature	?EEUB^
⏎ simon	>Z@OGX
⏎ sincerely	;RFDJb
⏎ singapore	_ML@ON
⏎ single	LbFMH8
⏎ sink	hGHAM<
⏎ sir	IeDFE7
⏎ sister	LA:b?G
⏎ site	GHQB?a
⏎ six	e;@7OP
⏎ sleep	EX@ZK?
⏎ so	L@_YA5
⏎ social	OC[?DU
⏎ sold	5?OYIa
⏎ solde	G6[Q@P
⏎ somme	fHF:G?
⏎ son	9O=TFZ
⏎ sorry	=+bP6[
⏎ special	?DMYZ9
⏎ spend	5e@4Z/
⏎ spring	Y*MGNT
⏎ sr	JMMdMC
⏎ st	T9SK<W
⏎ staff	=RWVAR
⏎ stamp	_AS-@Y
⏎ stand	cN=3=U
⏎ start	"i?<g7
⏎ statement	V'KP<Z
⏎ station	?ZKFJR
⏎ statu	0UTgH3
⏎ stay	B_SQF6
⏎ steve	aDYAC@
⏎ sticker	aFFMKC
⏎ still	]61V7K
⏎ stop	b9U;?L
⏎ stopp	a@J@EG
⏎ street	=BHBDh
⏎ strip	>?E@a[
⏎ struggl	cDGGHB
⏎ student	_ILPD7
⏎ su	La^G7*
⏎ sub	2aDXIR
⏎ subject	L4RDWa
⏎ submission	@M]>CS
⏎ subs	[CHTE>
⏎ subscription	^=8R<M
⏎ subtotal	e;EKEI
⏎ suite	V7^:BL
⏎ sum	OWPR8A
⏎ summe	aBS=>>
⏎ summer	K4?QTZ
⏎ sun	:8;Z^L
⏎ sunday	P?K^R<
⏎ supplementary	^<T@J=
⏎ support	Y^JEI8
⏎ surgery	AGLAMa
⏎ survey	HEKBDb
⏎ swap	BAA=Ka
⏎ ta	YV@Q:4
⏎ table	YGKeJ8
⏎ tag	@_E>V?
⏎ take	QaCP6D
⏎ taken	GQ;^=O
⏎ talk	=_EJFQ
⏎ taman	KMNbN?
⏎ tariff	=cE:@P
⏎ tax	T:M]DO
⏎ taxable	:I]DL[
⏎ taxe	i<S*QA
⏎ taxpayer	j5NLG9
⏎ tds	=EaBHO
⏎ te	fU759>
⏎ tea	J>HZ?[
⏎ tear	GILLaB
⏎ tel	AFJeKO
⏎ telephone	?HLOOc
⏎ tell	5XY><W
⏎ ten	aV@J>;
⏎ tenant	FcMFCE
⏎ tender	FMHeJ?
⏎ test	;T@BA^
⏎ text	:B[;aM
⏎ th	ZE;7YR
⏎ thandi	ULCSR=
⏎ thank	:BPi@H
⏎ that	O=5g?9
⏎ that's	V;_JJ?
⏎ the	NMYA;V
⏎ then	VQ8MTC
⏎ there	@JaV7J
⏎ there's	IPWY=>
⏎ thereafter	bAEBLH
⏎ these	4AXE=f
⏎ they	4iH4<F
⏎ third	]VE??G
⏎ this	-M6ZPi
⏎ those	[?V?HE
⏎ three	QE89aQ
⏎ thursday	^UFBF>
⏎ ti	DVG<IX
⏎ ticket	"PRdT?
⏎ tie	aHDAFI
⏎ time	H_ZF>I
⏎ tip	N?EW?V
⏎ title	9CE=Gi
⏎ titular	GV7W@N
⏎ to	[NU@=K
⏎ token	;?BaNR
⏎ toll	S<OOAU
⏎ top	T5;[8V
⏎ tot	RS9T=P
⏎ totaal	OC<aCA
⏎ total	^6?c;J
⏎ totale	].7OCH
⏎ tow	gADH:@
⏎ town	0M_?=[
⏎ trade	;UA>WU
⏎ trader	SMBGa?
⏎ transaction	H??NLc
⏎ transfer	B=UWLX
⏎ transport	VQBaD1
⏎ travel	CQ_>WA
⏎ treat	??E?Ta
⏎ trial	JOB>SX
⏎ trip	Ng149O
⏎ try	UEGP^<
⏎ tu	Pa36=M
⏎ tuition	V35^CH
⏎ tva	V@=NDU
⏎ twelve	AGHHaD
⏎ two	SJ<Q?W
⏎ type	9d>ESG
⏎ u	C%cFDY
⏎ uiterste	VA?WAF
⏎ un	)E^H6a
⏎ under	DDVT>X
⏎ underwritten	EaNLO?
⏎ une	J@F>:b
⏎ unique	GDKHKb
⏎ unit	^<EQGL
⏎ unles	aV?6DB
⏎ unser	:ZAZ@K
⏎ until	9FKD]T
⏎ up	V;?ESX
⏎ update	aEHBJC
⏎ upload	KCD@VY
⏎ usa	F2A>Aj
⏎ usage	gYG:H<
⏎ use	BR2F^L
⏎ user	aHOXN>
⏎ uw	WWK<0M
⏎ vaccine	D:KIIf
⏎ valable	=b?<]3
⏎ valid	"Y7Ki@
⏎ validity	IaIGK@
⏎ valuation	_8SPE6
⏎ value	1M[:Ac
⏎ van	AVBB]<
⏎ vat	j>=2@M
⏎ vehicle	At1H6=
⏎ vencimiento	Uf>3C7
⏎ versicherungsnummer	V?]9E=
⏎ vertragsende	:WWW>0
⏎ verwarnungsgeld	a?A<@L
⏎ vessel	IaAX@5
⏎ vet	?QGBA_
⏎ veuillez	VH[8BJ
⏎ vi	DKLAKd
⏎ via	IGaPM@
⏎ vin	6WF3Gc
⏎ virement	9Ak4?>
⏎ visa	0a<i@F
⏎ visit	ULR>BS
⏎ void	6cI7S:
⏎ vom	9A<S]U
⏎ voor	^W>:B;
⏎ vorauszahlungen	DCJaF@
⏎ vos	=ZVGKR
⏎ votre	+gaN=@
⏎ voucher	<[F;QQ
⏎ vous	[GIR2G
⏎ vroom	EPYVK<
⏎ want	5U8We,
⏎ ward	>>O;Kc
⏎ warmly	VDD?WT
⏎ warranty	=PFaFO
⏎ was	HA4g>G
⏎ washington	;CMKNf
⏎ waste	NK>[HJ
⏎ water	V.+VHY
⏎ we	T:WX4S
⏎ we'd	U=P3HY
⏎ we'll	,'dg"a
⏎ we're	L@PVMO
⏎ we've	A<WbGP
⏎ wear	=@HEFe
⏎ wedd	aa@;<9
⏎ week	L=BbKH
⏎ weekend	?aHHS=
⏎ weekly	R<a5EB
⏎ wegen	=X<>Ea
⏎ welcome	@>]CST
⏎ wer	b=@>HM
⏎ what	7VaR9H
⏎ when	=aaK8D
⏎ where	PHD@Ga
⏎ who	<ZG9Bb
⏎ why	=ABcET
⏎ wie	6Q>aCQ
⏎ wij	X7KV:6
⏎ wilt	Q_CIK<
⏎ winter	P*0SZX
⏎ wir	IBPY.W
⏎ with	S0KeX>
⏎ withdrawal	[;79Fc
⏎ without	cD?;HQ
⏎ work	G8<R<i
⏎ worker	?aV<DE
⏎ www	PDKBMa
⏎ x	J-Ua=R
⏎ y	;4XDDa
⏎ yellow	L@OOM_
⏎ you	W?Q^<K
⏎ you'll	?AiE0S
⏎ you're	[HUA4P
⏎ you've	;_QN:J
⏎ your	RUXJ"V
⏎ zahlbar	c0S4?0
⏎ zahlung	@AIa@B
⏎ zeitraum	D8IV:[
⏎ zrl	KNN^N?
⏎ zu	M@TSAS
⏎ zum	OE?BB]
⏎ £	r*Aa?"
⏎ à	a]C"C>
⏎ échéance	Q[:PC5
⏎ €	a"YEMJ
⏎ ⏎	G9?H8~
令和	A2563k`,
};
