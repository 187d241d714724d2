// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.967, 0.498, 0.15, 0.086, 0.053, 0.081, 0.702, 0.061, 0.152, 0.082, -0.041, 0.032, 0.419, -0.169, 0.003,
    -0.084, -0.13, 0.503, 0.373, -0.078, -0.485, -0.306, -0.065, -0.052, -0.174, 0.205, 0.261, -0.168, 0.097,
    0.038, -0.205, -0.228, -0.012, 0.213, -0.171, 0.072, -0.101, 0.799, -0.122, -0.114, -0.023, 0.331, 0.058,
    -0.237,
  ],
  [
    0.131, 0.196, 0.574, -0.128, -0.201, -0.081, 0.132, -0.098, -0.054, 0.885, -0.181, 0.079, 0.029, 0.764,
    -0.137, 0.037, 0.086, 0.73, 0.529, 0.096, -0.227, -0.473, -0.024, 0.393, 0.121, -0.307, 0.256, 0.115,
    0.363, 0.086, 0.182, 0.254, 0.523, 0.574, -0.087, -0.138, -0.125, 0.596, 0.752, -0.07, -0.381, 0.494,
    -1.469, -0.279,
  ],
  [
    0.454, 0.006, -0.072, 0.539, 0.044, -0.112, 0.009, 0.413, 0.108, -0.004, 0.347, -0.104, -0.183, 0.031,
    0.484, 0.013, 0.076, -0.014, -0.114, 0.32, 0.096, -0.117, -0.028, -0.057, 0.634, 0.02, -0.324, -0.17,
    0.013, 0.013, -0.04, 0.077, -0.116, 0.43, 0.221, 0.121, 0.886, -0.1, -0.155, 0.765, -0.016, -0.236, 0.063,
    -0.032,
  ],
  [
    -0.165, -0.083, -0.163, 0.025, 0.545, -0.035, -0.073, 0.131, 0.105, 0.022, 0.135, 0.236, -0.237, 0.055,
    -0.062, 0.455, -0.143, 0.132, -0.137, 0.232, 0.502, 0.298, -0.07, -0.308, 0.179, 0.841, -0.058, -0.378,
    0.174, 0.084, 0.447, 0.106, 0.209, 0.459, 0.362, 0.051, 0.602, 0.083, -0.099, 0.008, 0.453, -0.181, 0.623,
    -0.219,
  ],
  [
    -1.072, -0.097, 0.062, -0.076, -0.096, 0.166, -0.124, -0.048, 0.014, -0.003, -0.054, 0.083, 0.023, 0.153,
    0.104, -0.004, 0.469, -0.128, 0.313, 0.072, 0.151, 0.356, -0.055, 0.147, 0.061, -0.037, 0.083, 0.079,
    -0.192, 0.139, 0.146, -0.078, 0.092, -0.263, 0.196, 0.24, -0.514, -0.185, 0.363, 0.102, 0.072, 0.033,
    -0.26, -0.103,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05224,
  lines: `a:!	(-2H~
a:#	J?,G}
a:%	K@O1Z
a:.	M@IMg
a::	26QLk
a:;	K9TMS
a:?	~9,@8
a:a	>EU;a
a:aan	:JLXR
a:ab	i,O5@
a:abbuchen	?IJKb
a:abgebucht	@]ILG
a:about	>DaDT
a:abzug	mKAD3
a:accept	cLJEC
a:acces	aM;FM
a:ach	1=LNp
a:acros	=M@Hi
a:action	W?=WO
a:actual	FJHEd
a:add	TJT8L
a:added	HF:A_
a:addres	FIbBC
a:adult	BNBIc
a:af	a_9BA
a:affect	>LCLc
a:afresh	GNdH9
a:after	IBkF>
a:afterward	==a5P
a:again	?>G+i
a:against	TH9VO
a:agency	fHV@6
a:agent	FLaEH
a:agre	O<SGR
a:agreement	IEY;V
a:ahead	._H<[
a:al	3J8?x
a:all	:9A>n
a:alle	6G-aM
a:allergi	CNFa>
a:allow	KE)=q
a:along	LI<@b
a:already	2B(4|
a:als	:JBGn
a:also	^MCW<
a:altri	BI<Bd
a:alway	cLE@@
a:am	"?ST_
a:amazon	CMLNa
a:amount	a=:;L
a:an	S=VVB
a:annual	>C:_K
a:another	4?sO8
a:answer	AM>Bg
a:any	K=WKO
a:anyone	cNBB@
a:anyth	E=RAb
a:appear	FJ?Ga
a:appli	@L?=i
a:application	KJRd<
a:apply	*EmFC
a:appointment	<NI[[
a:approv	7B3?n
a:are	C:[^G
a:aren't	>N>Ae
a:arrear	PbLK@
a:as	U9GQS
a:ash	KOM=e
a:asked	@Ca>P
a:assessment	<MYIT
a:at	:>PV[
a:atm	=IFIh
a:attach	aOLIC
a:attend	ZOC8V
a:au	OBP3[
a:auction	dM<Z3
a:auf	M9K,^
a:auntie	:DAaJ
a:aus	4@UNT
a:authority	DKfI<
a:auto	;LOIY
a:automatic	AOKMa
a:avoid	MCbX<
a:award	COFLa
a:away	=HPJb
a:b	R>G6V
a:baby	DH>A_
a:back	I=MRT
a:badge	VF<DX
a:bag	SHW:N
a:balance	B3O=g
a:band	[J>3T
a:bank	RJ>)a
a:base	@LBKe
a:batch	<C9;j
a:battery	ELdE?
a:be	V?RJL
a:bear	9K6>l
a:because	:RcIK
a:become	6M_BM
a:been	9>C=q
a:beer	AMGLb
a:before	K>[5P
a:beforehand	[NXM@
a:begin	F=c_8
a:beginn	<?HLg
a:beglichen	@MCEa
a:behind	BNc?B
a:bei	^7IFG
a:being	dAa;7
a:beitrag	<JLLe
a:belastung	GJKIa
a:below	fN@>?
a:berlin	CKFBa
a:beschlossen	INAMa
a:betalen	CM=Fg
a:betrag	MHDaA
a:between	IG1Nb
a:beyond	DOgF9
a:bezahlt	BL@Fa
a:bij	8F9Za
a:bill	;;RZV
a:birthday	>La=X
a:bis	R?D4_
a:black	<F@ZS
a:bles	]^8B>
a:blue	]J@:L
a:board	:KB@i
a:bond	:N^?O
a:bonu	8M;Li
a:book	Q@X[<
a:borrow	DM:La
a:both	CHaa4
a:box	)]_PM
a:branch	LLS<X
a:break	CIE@a
a:breakdown	DMjJ7
a:bridge	GKAJd
a:bring	O6J?Z
a:buse	EL@Ib
a:busines	dJ?A@
a:but	FH26q
a:buy	DGU:P
a:buyer	:MEAh
a:by	4WE6l
a:c	&=C(w
a:ca	AK?Kf
a:call	L@=6c
a:came	/L=@v
a:can't	YDW_3
a:cancell	(<H6s
a:cannot	>KbDF
a:captain's	aNLJ?
a:card	^GT)F
a:care	7M^BM
a:caretaker	DN>Je
a:carri	?KXb=
a:carry	6IbSF
a:cash	G:,.j
a:ce	@F=Ai
a:centre	:IE>d
a:chang	=D_3[
a:change	X>=FV
a:channel	<BaEB
a:chapel	FOILa
a:charg	8ca9F
a:charge	]/Y-E
a:charity	4MAfD
a:chat	<OKAh
a:check	U@>IX
a:cheer	7AA=m
a:chequ	aC=Y:
a:chf	ALFIe
a:chp	?HEFf
a:christma	PE?9c
a:church	KKBGa
a:chèque	aA=:E
a:ci	=]EGT
a:city	9JDHi
a:claim	2BqF<
a:clas	8G>XV
a:clause	ZM:G^
a:clean	]O:GX
a:clear	QH8AY
a:client	aMV<A
a:clinic	<L39q
a:clos	<B?aa
a:close	aL00f
a:clubhouse	=MJ]J
a:coach	?A6T[
a:code	2CRY[
a:collect	OgL;E
a:collection	SD9SR
a:colour	;F_<U
a:com	GNDMc
a:combo	IMFJa
a:come	Q:W]?
a:coming	aGTe)
a:community	=EF?b
a:company	=KCOb
a:complete	>L>QW
a:completion	CMaO@
a:compte	Nd>;@
a:condition	FOCId
a:confirm	aMEFE
a:contact	6K3?t
a:content	aLAHH
a:continue	>M[MI
a:contract	6Gn;9
a:corner	IM@Ib
a:cost	WFD4V
a:could	5I<<p
a:council	DN@_G
a:count	PK7]H
a:counter	bLYG;
a:county	7JU=^
a:course	<K_c8
a:court	XF1UL
a:courtroom	?NECg
a:cover	RBW5L
a:coverage	BNbDA
a:cr	7:HFq
a:credit	#:ZGg
a:cross	;L?Ej
a:crown	BKCKf
a:cuenta	_?C;F
a:current	4K4Kr
a:currently	LN=Ld
a:customer	=LEBa
a:cut	cK6FK
a:cylinder	XL=@Z
a:d	?F<>h
a:da	@LZMV
a:daily	3L=ah
a:damit	:M>Sd
a:danach	LHa7K
a:dann	cA<<@
a:dark	@KQHW
a:das	hCP:<
a:dass	]JXC?
a:date	[CQ>M
a:days	D9MOa
a:de	7J.aa
a:dead	<HgL<
a:deadline	CI?=e
a:debit	2q/5C
a:debt	[NIa5
a:deductible	=LVIR
a:del	aEL6M
a:delay	<J;Ii
a:delet	8J^J[
a:deliver	YLX[6
a:delivery	]G<9X
a:dem	^D64Q
a:den	S;ZQC
a:dental	@MaJC
a:dep	HKIFa
a:deposit	<?J9g
a:depot	FOHKc
a:der	T'+Lb
a:design	@IGEa
a:desk	KFa9J
a:destroy	@LKf6
a:detail	GIE<a
a:did	;L3?s
a:die	1>G>k
a:direct	-u4=:
a:disappear	@FLFX
a:discharg	@LKJb
a:disconnection	aOML?
a:disregard	6NEIj
a:district	CJC?f
a:doctor	DMYa?
a:document	CK:ZU
a:does	MJb;N
a:dog	GKBGa
a:don't	V?LPJ
a:done	;BVVV
a:door	>F:6o
a:down	HHd=B
a:dr	]=2EM
a:drink	@I@?g
a:driv	KKa7L
a:drive	EFa9N
a:driver	fK>?@
a:droit	<GD?i
a:drop	FK;9k
a:dropp	XM>IN
a:dry	3FE9h
a:du	QJQ;W
a:dublin	DNCCg
a:due	WB7/Z
a:dues	YHA@N
a:duty	?NILc
a:día	aMaC<
a:e	6<(Qs
a:each	jR>GA
a:earlier	WEO>P
a:early	4GPZQ
a:easter	TN;;W
a:een	.>IXX
a:effect	EM:Kf
a:effective	@KTIS
a:eft	bMLM?
a:ein	ZaD9D
a:eine	5DL^N
a:einen	9KTE_
a:eingeht	hJ@?9
a:eingezogen	Ta8A=
a:el	S@#E^
a:electric	COHIb
a:electricity	@J@Ih
a:electronic	8K=aP
a:else	aHQV:
a:email	>MX[F
a:emergency	=B>Hm
a:employee	EJ@Ff
a:empty	ALgBF
a:en	U0RRG
a:enclos	7FOOW
a:end	BGb9F
a:endet	7J7Es
a:ending	=8RI_
a:ends	/FWMR
a:engineer	@LUIR
a:enjoy	DI;Ae
a:enough	PWC>S
a:enter	dM@DA
a:entfällt	9BDaO
a:entre	AMC@f
a:entri	;GVER
a:entry	:J<Ci
a:envelope	VK^a3
a:equal	[CBa7
a:er	;HQ6^
a:erhalten	;HZDP
a:error	5L8Cn
a:es	=IXDQ
a:est	/E39v
a:estimat	JL<He
a:et	a?Z"F
a:eur	W62PN
a:euro	dE;?C
a:even	<EEgG
a:ever	JG16g
a:every	>gE=I
a:everybody	-LYHg
a:everyone	?LCHg
a:everyth	AG7Ag
a:exam	]MXC>
a:example	"@98~
a:exception	pMA^)
a:execution	EOIMa
a:exit	?EaFK
a:expect	[FI?Q
a:expir	:If=A
a:expiry	8LAKi
a:extend	=MfF>
a:extension	>NZj1
a:extra	WH=8Z
a:f	3>BIh
a:fail	^DSH=
a:fall	PHb>@
a:family	QCY[>
a:fancy	6JcAL
a:fare	jK2BD
a:faute	WMG]<
a:fee	CX@?_
a:fees	'DU5a
a:fetch	;NSCa
a:fifty	=K<Ii
a:file	o@M+?
a:final	;Db:I
a:find	bGB8M
a:fine	mG4<=
a:finish	4H4Cw
a:fire	AG;<j
a:first	>XLC[
a:fish	AJ?Wa
a:fitt	7NEFi
a:five	3MOGa
a:floor	EF=WU
a:fob	6McHF
a:follow	QAN/Z
a:for	BDA@i
a:force	EO;Fe
a:forfeit	WMc;6
a:form	0EA^V
a:forward	9G@Ak
a:found	XIP<M
a:four	0HS:_
a:free	"7AM{
a:fresh	>MdE@
a:fri	YLa:;
a:friend	4JP]L
a:from	IFaEK
a:ft	8LDDj
a:full	GXRa>
a:fully	?LBHa
a:further	a>Z9N
a:fällig	h>W[+
a:für	K@WKL
a:g	9H5>k
a:gal	DKHId
a:gap	XN=ZS
a:garanti	cLF>A
a:gas	UA:?Z
a:gate	MCO7X
a:gb	;BR=X
a:gebühr	ENCFc
a:general	BM@Fe
a:geschlossen	HM;Fg
a:get	8@@<o
a:gets	;MY@^
a:getyourguide	CKFBa
a:gift	6H>=m
a:giro	bJKL?
a:give	<BaD[
a:given	1H]UR
a:glas	HH7<c
a:goes	S>Lg:
a:going	aFSCB
a:gold	=LYCO
a:gone	1EScD
a:got	HE6WV
a:grab	[LF:R
a:gracia	QD9=Y
a:grade	7H=aT
a:green	>G_<Q
a:ground	>NEZ]
a:guarantee	>KIF]
a:gültigkeit	HJaI=
a:h	-:C[[
a:ha	4I4=n
a:haben	8E.?r
a:had	>EH^P
a:half	TC,NW
a:hall	D@5]R
a:halv	WNZJ@
a:hand	aFC;P
a:happen	SH:7a
a:has	N>9?j
a:hasta	=J9@h
a:hate	[L^J6
a:have	g8JT<
a:having	WK:A]
a:hcp	IMFJa
a:he	?JES[
a:hear	AIb:L
a:heard	FMDOa
a:held	8MIKg
a:help	cNAJA
a:hence	?LLHa
a:here	BGO2d
a:het	:FXaC
a:him	9K>Kl
a:hire	5IO?a
a:his	ZK5<Z
a:hold	>E-Z_
a:home	S?JXK
a:hope	GE4?h
a:hospital	6L>dG
a:hotel	aKD?J
a:hour	/DTaP
a:house	6JO<a
a:how	cG8QA
a:hrs	WA(4c
a:hut	JMHa?
a:höhe	:IKKf
a:i	aEGQB
a:i'll	bH26S
a:i'm	dFM4E
a:i've	PN;Ja
a:ich	VI>PO
a:id	=JV<Z
a:if	]>MU>
a:ignore	_J:DJ
a:ihnen	BMDIa
a:ihr	@=QE^
a:ihrem	MV=ON
a:il	U@GYF
a:im	QU5]D
a:importe	_:FGG
a:in	?CLO]
a:inc	DLELe
a:includ	+F[<X
a:include	DNHAd
a:income	;INBb
a:increase	dMML<
a:instead	X73NU
a:insur	ALnH5
a:insurance	M:S>V
a:interest	UD^6I
a:into	ULk66
a:invitation	=MEFf
a:invoice	]J?CL
a:is	=CO=f
a:isn't	,Ha6^
a:issue	bO>Q>
a:ist	/==Lm
a:it	4;aZP
a:it'll	@M@X]
a:its	]FW1J
a:j	ALFGa
a:jan	;NIMi
a:je	]AJ3K
a:joan	<MJFc
a:job	ANZ;V
a:join	7H6?r
a:just	/EM:^
a:k	NH=@a
a:keep	Q=QER
a:key	>CSJR
a:keys	;NXHa
a:kg	BJFFa
a:kinderen	@K;T]
a:kindly	BJF?c
a:kitchen	JJ>Ba
a:km	8@>S[
a:knee	CMEHe
a:knock	<O^DP
a:konto	MO3;a
a:kr	d2//C
a:kwh	.AMBe
a:können	XF?9U
a:kündigen	WJ^><
a:kündigung	?E[^9
a:kč	a846F
a:l	?FR>Z
a:l'amende	d@:4S
a:la	aQ@Y?
a:land	;J@Ei
a:landlord	fFTE9
a:lange	:Mh;=
a:laps	=K@Kh
a:las	TEQ3P
a:last	X;/Ha
a:lastschrift	1n?F9
a:late	a<4JL
a:later	aDaT;
a:le	W[9@N
a:lease	=D^AI
a:leav	RDC8X
a:leave	]AM7N
a:left	&BaRQ
a:less	3KYB]
a:lesson	7J<El
a:letter	SGN4U
a:letting	;MIIg
a:level	INKFb
a:library	bI@<H
a:licence	VHW?E
a:licens	8657j
a:life	6B>?p
a:lift	=KCQa
a:light	:]>BX
a:like	6B[PZ
a:lindqvist	DJiE8
a:line	PLY6Q
a:link	,HOAp
a:lisbon	CMCAf
a:list	[?Z"H
a:litr	FMJDb
a:little	[L@BP
a:live	UH6<Z
a:loan	AKEJe
a:local	aIQFB
a:lock	ZGa<;
a:lodge	8CV<^
a:long	UKT:I
a:longer	EBm:>
a:look	?JX3V
a:lose	OKd=6
a:lost	FFr.4
a:lot	4J<Jj
a:love	UHA@X
a:lovely	CM=Ge
a:ltd	AILIc
a:lunch	>JE?i
a:m	'AQTZ
a:made	[D96X
a:mail	>OG;k
a:maine	VME=O
a:maintenance	=KXIM
a:make	fUVY.
a:maken	cKHA:
a:male	?>:=g
a:man	^L@<W
a:manage	_D@JI
a:manor	@LKCb
a:mar	:LGJj
a:march	aI^H<
a:marri	@@;@c
a:mate	U>OCN
a:matter	lL9?>
a:maturity	=MJ[T
a:may	S@>>b
a:mean	aLEBF
a:meer	BFa?J
a:member	VFU:K
a:mend	>IaHJ
a:menu	GM=Ic
a:meridian	^M_J;
a:met	@HS:_
a:miete	77JHm
a:mile	>GW=W
a:mind	9EVWN
a:minorée	@NLNb
a:minut	?KJ7j
a:mit	B.LKd
a:mon	QGa*M
a:monday	KK?Ab
a:month	TZ_D9
a:monthly	D@aBK
a:more	M@X4Q
a:morn	HE:;a
a:mortgage	UCa@@
a:move	"FY0X
a:moved	VMM6[
a:mr	0@Q2j
a:mrs	FGZ@P
a:ms	7@99k
a:mum	]LA;J
a:must	SBb?B
a:my	VF:5Z
a:möglich	AI5bL
a:n	d@%:N
a:naar	8J=g>
a:name	<Ka1X
a:named	QHP:U
a:nationality	INDKa
a:nd	;H>cF
a:ne	TM_H9
a:need	81TaT
a:neft	ELKLa
a:new	I?V-Y
a:next	BAZaE
a:nicht	-@[TR
a:niet	0Ab/X
a:night	0FN:c
a:nil	"F9=~
a:nine	<JMUX
a:no	C)MK^
a:nobody	TN8Fg
a:noch	fH@L<
a:non	=F??i
a:none	@Aa:M
a:noon	"ALWe
a:northbound	@LFLd
a:not	U6U>N
a:noth	)6VEi
a:notice	cHaT0
a:now	V>;/Y
a:number	aBW,H
a:o	XB9;[
a:o'clock	UA88W
a:oder	fF=5D
a:off	H5M>^
a:offert	HMDIa
a:office	a:M:T
a:officer	:NHIh
a:ohne	eDR<<
a:old	(@_6S
a:om	MF[9K
a:on	hPGBC
a:once	LIX>T
a:one	B7LK_
a:ones	>I@XZ
a:online	XFB0a
a:only	P@D_I
a:ons	;I>_Q
a:ontvangen	:I@Eg
a:onward	VHBaA
a:op	C;^'a
a:open	j74,M
a:operation	EKFDa
a:option	5INBg
a:or	bDXa%
a:ordinary	@JaLK
a:original	9KMPX
a:ort	BIEHd
a:other	dIUR5
a:otherwise	YAYZ2
a:ou	fKFAC
a:our	IA])W
a:out	W?6gG
a:outside	]H9Y>
a:outstand	6F;Fk
a:over	G@=Sb
a:overdraft	FKCLa
a:overleaf	OM@<]
a:owed	HKCIa
a:owner	0Fb>N
a:p	@B)^W
a:pack	;I;Fk
a:pagado	?MMNa
a:page	K?3;b
a:paid	5;"C~
a:paint	=LB^O
a:pancak	HMICc
a:paper	kE85G
a:par	0aR7a
a:parent	3J?cJ
a:park	CJ7_K
a:part	'HQfH
a:party	SI8@Y
a:pas	bG@DH
a:passport	KCA3e
a:pay	p9"DG
a:payable	NGbBF
a:payer	a[:4L
a:paying	<NCTb
a:payment	Z,E]H
a:paynow	FLEKa
a:penalti	WMC_=
a:penalty	aH9<O
a:penny	eMCKC
a:pension	:L<]a
a:per	;j90X
a:permission	:Ns>.
a:permitt	BFL;a
a:pet	aAOJ?
a:phone	N@gE<
a:photo	?JeFC
a:pick	<Kc>G
a:pin	CLBJa
a:pipe	EK@Ka
a:plac	SKX@M
a:place	_J<MO
a:plan	U7_L>
a:plann	>IF_N
a:play	NLcCC
a:plaza	XG<=W
a:please	h=D]5
a:pls	k=CY,
a:plus	f7Q:<
a:pm	2@;[b
a:point	;KXBY
a:policy	3JfP@
a:por	_D><H
a:port	>I:@k
a:pound	:OHHi
a:pp	@LNJc
a:pr	BME<i
a:prei	BLL<[
a:premium	;?N?d
a:present	UB;?[
a:pric	<L3Cm
a:price	*@a7W
a:print	;GU6a
a:pro	HMFDa
a:proceeding	eOCC@
a:promise	@NBKd
a:property	VCcA?
a:provid	0FU9c
a:pt	IMFKa
a:pub	COHBd
a:public	eL>CB
a:pump	;I7Dm
a:pupil	UN>AY
a:purch	BNMOa
a:purchase	3a@Aa
a:pursuant	DMbM?
a:put	QE_K@
a:qualify	XL?@[
a:questrade	CKJLa
a:quoi	WMG]<
a:quot	aNIED
a:r	UWX0A
a:rail	BMMNa
a:rain	CL>;g
a:rate	VEaE>
a:rather	ZHa7G
a:rd	?HDFc
a:reach	1Ka6a
a:read	FI?Ra
a:ready	bNACC
a:reapply	BLoA1
a:receipt	HD2cL
a:receiv	1C@Bt
a:receive	=IcEC
a:reception	EJI@^
a:recharge	_FdK2
a:record	EKACh
a:red	5D9;p
a:refund	:CN?c
a:register	=E[aE
a:registrar	EKHDa
a:rehearsal	BLCEa
a:reken	Oa<AL
a:releas	^I8EO
a:release	WB=BW
a:remain	e<U>:
a:remov	HN_?F
a:renew	"Cu4;
a:renewal	@KqE3
a:rent	@Tb[C
a:reopen	6OLGn
a:repaid	AMJKa
a:repair	<LO@Z
a:replac	=IYCQ
a:replace	;LNMa
a:report	9G]9U
a:request	AL<Ih
a:requir	=?9bP
a:requirement	=NBIg
a:resident	GN@Ma
a:rest	bE7c/
a:result	^@R2H
a:return	CBL>d
a:revis	BMBLd
a:rewe	FKHKa
a:ring	PF7-m
a:rise	[N>EW
a:rm	IOH>e
a:road	CHK;a
a:room	<C6aX
a:rover	?GW;Z
a:rs	aH,>V
a:run	@G>h=
a:runs	GLT[?
a:s	DDT@V
a:safe	DN@Kb
a:said	2J95z
a:salary	3EAGp
a:sale	TH=;Z
a:same	LBA=a
a:saturday	<L:aT
a:save	8H7@i
a:say	@GS[M
a:says	VI<>_
a:schautag	CKCGa
a:school	IGRk4
a:schriftlich	=JOa;
a:schrijven	9a:CL
a:se	6^DGP
a:season	=L=Gi
a:seat	WB>WH
a:second	LCB>[
a:security	HOe]6
a:seen	BK>S]
a:sein	aJ]?9
a:seine	HJaI=
a:selbst	BH@_R
a:sell	WNaI:
a:sender	GK=UV
a:sent	BG7Sb
a:sera	aUa-3
a:serv	9I_b:
a:service	9BdDJ
a:session	AKV@S
a:settl	-G>;r
a:settle	YHD@O
a:seven	8JDFg
a:sgd	_J;CG
a:shall	_HJU<
a:shar	aMF_<
a:sharp	IM??j
a:she	dF[3<
a:she'll	YNB[<
a:shop	UGeY2
a:short	8L9^Z
a:should	CGMFa
a:show	<C:7q
a:shown	QJ>?^
a:shut	8GZ=M
a:side	YL;ER
a:sie	NAm1:
a:sig	BNMOa
a:signature	E@1cX
a:silver	:J[BO
a:singapore	DMAEc
a:sister	8C5Bp
a:sit	eIED>
a:site	?J[DM
a:six	>IOaR
a:size	GLAGb
a:skonto	jNJK6
a:slot	]L<@X
a:small	PI;GZ
a:smt	LO?Nb
a:so	H?<^[
a:sofa	>L=ZS
a:sold	[L5_>
a:some	?K>Cf
a:somebody	YNDZ8
a:someone	MJ=^H
a:somme	RZE>I
a:soon	7GD=d
a:sooner	5KE;k
a:sorry	RJ<A[
a:sort	aKR6G
a:space	<MG[Y
a:speed	NN=La
a:sport	BIdb4
a:spring	4J7?o
a:st	8JA=p
a:staff	;I8@i
a:stamp	ME5Q[
a:stand	e>_3:
a:standard	:He:C
a:start	i;J*K
a:stat	<M[[A
a:state	6NEGj
a:statement	DH;Ci
a:station	TLU=P
a:statt	<GDBd
a:statu	9AP6_
a:still	?EdDL
a:stock	=K?;l
a:stopp	8=?ac
a:storage	VHY?E
a:store	XH>JO
a:storniert	?JHIc
a:straight	QNH=a
a:straße	BF@Cd
a:street	>J3;n
a:student	OJ?Da
a:su	5J2^U
a:subject	:K3Bq
a:subscription	@MaKE
a:suit	mI8=7
a:sum	m=,=<
a:summer	FK9[Z
a:sun	>M?Am
a:sunday	=HB@k
a:suo	@KMBZ
a:sur	Dc?<L
a:surgery	CL@@d
a:surveyor	IJ=Gd
a:suspend	fMBH:
a:suspendu	^LF:H
a:system	cNBBB
a:t	7?/9t
a:ta	UL@OO
a:tablet	?IJHa
a:taken	E0ASd
a:taking	iB>D@
a:talk	GNfI<
a:tank	DN=g<
a:tax	?ALMa
a:taxpayer	DMAEe
a:te	TA1QP
a:tea	S?<9a
a:team	8JIFa
a:ten	QD6YS
a:tenant	IK>Gc
a:terminat	GNAOa
a:terminate	BMDNa
a:text	>KWEU
a:th	_:F=K
a:than	OF^R@
a:thank	I>=3i
a:that	N>lK4
a:that's	aA1LL
a:the	c<MHM
a:their	^JU9B
a:them	AF@Pc
a:then	ZDlD0
a:there'll	<MUDX
a:there's	<E<[^
a:thereafter	P_]I7
a:therm	FKEKa
a:they'll	?L^9P
a:they're	3MSD^
a:think	=NaIN
a:third	AMAJe
a:this	N2M"a
a:those	oN?J1
a:three	:=G9i
a:through	8D"8~
a:throw	AKEBe
a:thru	GKHFa
a:thursday	LKA5d
a:ticket	OCF1a
a:tijd	?Jd?@
a:till	"EEiQ
a:time	Q:X>O
a:timer	=JDHd
a:title	WKFa;
a:to	M?CQa
a:today	7J<Fn
a:together	@eDBJ
a:toll	DL@Gc
a:top	[;S:I
a:tot	AJ7Ar
a:total	U>K8Q
a:tout	;G:S]
a:town	BID:f
a:train	<EB>d
a:tran	_K[H9
a:transfer	7FHEo
a:travel	<N0aN
a:trust	9L:Fm
a:turn	8BDAk
a:tussen	;I@^L
a:twelve	;JE@g
a:two	"9CYc
a:u	K?Q+]
a:uhr	H<%Mb
a:um	8HE>i
a:un	@aa=@
a:una	<MI=i
a:und	b?H0K
a:under	OEU8R
a:une	IM>Hb
a:unit	M>X7P
a:unles	W2|/"
a:unpaid	a[?G@
a:uns	I;J@^
a:unten	^NNM@
a:until	QD"Mv
a:up	T?BFZ
a:update	;IZF]
a:upi	0:_ES
a:upon	]K_G9
a:upstair	CNJ>f
a:us	S9S#a
a:use	TF.Wa
a:used	?C^6R
a:using	QI7eE
a:usted	0JTA^
a:usual	Q>X=P
a:utc	;GL?^
a:uur	1G;[V
a:uw	WZ29L
a:vaccine	GLBId
a:valable	JM5Ej
a:valid	<KMGa
a:van	[[R2>
a:variable	:LiK:
a:vat	>NCLd
a:vehicle	ZCL=N
a:verlängert	BIS>T
a:very	]D=:U
a:via	OH:Ca
a:vier	HN=U[
a:view	SID@V
a:visa	&^-;e
a:visit	=KQ_G
a:void	4L=Fo
a:von	QQ/N]
a:voor	6a5BV
a:vor	?JGCh
a:vos	QH;3a
a:vote	jOG?9
a:votre	fQ4M<
a:vous	^ASR8
a:w	<K^CO
a:wage	^O?@a
a:wait	dJY49
a:waiv	>LLGc
a:walk	;KWaH
a:wall	FMGAa
a:want	WF5NX
a:war	7ZHKa
a:warden	BNdI=
a:warm	GLDcA
a:was	>DC5o
a:wasn't	>ODIh
a:water	9FJ;i
a:way	WL6Ca
a:we'd	VJN9P
a:we're	]E3=Q
a:we've	BGJ@a
a:weather	7BM;c
a:web	EO>Ge
a:wednesday	>M<5p
a:week	5XF)g
a:weekend	GND@b
a:weekly	6GTFZ
a:wegen	BJ@Cb
a:weiter	>LFKb
a:welcome	EC+@p
a:well	FJ7<j
a:went	FNFLb
a:werden	7H>]X
a:were	<K/@z
a:what	.DaBX
a:whatever	;Ibb1
a:when	W<a1E
a:whether	JL,eL
a:whichever	0EO2g
a:while	AI6Bn
a:white	:JG]W
a:who	mJ6O:
a:whole	fJ@C@
a:why	:N:Ua
a:wieder	]?<DK
a:wij	2a?CU
a:will	YIbL:
a:window	mM:;A
a:wiped	8M[:S
a:wir	I<N5^
a:wird	8B(Vl
a:wish	:JME]
a:with	1IJaa
a:withdrawal	3EHGi
a:withdrawn	^LWI@
a:within	<H4Dp
a:won't	F3eCI
a:wordt	?Kj;8
a:work	*TSN[
a:worth	=LCBk
a:would	jER/>
a:wrist	GN>]M
a:write	+ER4l
a:written	FOY^=
a:wurde	CL<Kj
a:x	;?ACk
a:xx	BNKJa
a:xxx	HOGNa
a:y	SC%MY
a:year	89cDQ
a:year's	]MZF?
a:yet	rJYH,
a:you	8?cNU
a:you'll	4AoV:
a:you're	F=MHY
a:you've	[?L9K
a:zahlen	CIEDa
a:zapato	?OEbA
a:zero	TG8Da
a:zijn	Y?Ka8
a:zu	TA,5Z
a:zum	<HD7f
a:zur	ELGFa
a:zurück	3I=gI
a:zwei	:D:Aj
a:zł	a492M
a:{x}	DB"C~
a:¤	bRB/Q
a:à	EM+Bg
a:été	6F=Fp
a:überwiesen	AJFLc
a:⏎	^9O1Q
aa:! !	6B>Sb
aa:# #	<24Jt
aa:# %	W?N7P
aa:# .	W<4eK
aa:# :	"=Y][
aa:# am	%?XVW
aa:# and	RE7LW
aa:# as	BN;Hl
aa:# at	6L=aR
aa:# b	7H6Do
aa:# by	X]5]6
aa:# c	;EPDZ
aa:# cr	7:HFp
aa:# days	H:I>^
aa:# de	CMDKa
aa:# done	-FMLs
aa:# dr	WEG:R
aa:# e	=MJNf
aa:# each	cC_A2
aa:# en	;I@^L
aa:# eur	V<4-U
aa:# euro	dF<@B
aa:# f	<CQPX
aa:# for	_D3d8
aa:# from	WI6=X
aa:# ft	8LDDj
aa:# gal	DKHId
aa:# gb	;BR=X
aa:# h	":"a^
aa:# hour	?LSKV
aa:# hrs	IB)7n
aa:# im	aJGIC
aa:# in	iD8Z7
aa:# is	KF<@^
aa:# kg	BJFFa
aa:# km	<EEVT
aa:# kr	^;37G
aa:# kwh	8H2Es
aa:# kč	a846F
aa:# l	ELDKa
aa:# litr	FMJDb
aa:# m	AHF=b
aa:# mile	@IX=U
aa:# month	XD9@T
aa:# n	PH>EW
aa:# nd	;H?ZP
aa:# no	GOLg:
aa:# o'clock	[H@<L
aa:# of	Q@9<Z
aa:# off	BNEFb
aa:# on	S;EJT
aa:# open	s=??/
aa:# or	;MG[Y
aa:# p	:F6]Q
aa:# page	>NLOc
aa:# paid	"=FE~
aa:# per	PBa:G
aa:# plus	cJ@MA
aa:# pm	2?<[a
aa:# pp	@LNJc
aa:# r	@FHKc
aa:# receiv	3HJLo
aa:# return	DMKFb
aa:# seat	GLDaA
aa:# th	bJKBB
aa:# the	FOEKb
aa:# then	Z<8bC
aa:# therm	FKEKa
aa:# till	,I2eU
aa:# to	4B%Mp
aa:# u	CKHJa
aa:# uhr	J='N_
aa:# utc	;GL?^
aa:# uur	4H=4t
aa:# was	CNKMa
aa:# will	aF1a>
aa:# with	4I4aT
aa:# x	BHDEc
aa:# year	@Ha:G
aa:# you	5MTK[
aa:# zł	a492M
aa:# {x}	HD9D_
aa:# ¤	cE-.Q
aa:# ⏎	^S08T
aa:% #	8IBJh
aa:% .	>M@Mi
aa:% of	HO>Jf
aa:% p	aOFLC
aa:% skonto	jNJK6
aa:. #	T>GCT
aa:. after	[MiG.
aa:. ask	6JN?a
aa:. bles	K_<EL
aa:. come	?MZGO
aa:. don't	;NCDf
aa:. if	CMP<a
aa:. ignore	lMJH4
aa:. it	>Ma@N
aa:. no	P8I<^
aa:. pay	aN=GB
aa:. please	>Lc:R
aa:. renew	FMdI=
aa:. sum	_F@FE
aa:. thank	ZE?IR
aa:. this	gG?I?
aa:. we	<K?Ei
aa:. you	GB>+k
aa:. your	D>L<_
aa:. ¤	@F?Bg
aa:: #	B<PRW
aa:: a	>HUCV
aa:: cancell	=I<Bf
aa:: it	GOHIa
aa:: no	[I>8P
aa:: none	AGcG;
aa:: pass	CHACb
aa:: {x}	fH8a;
aa:: ¤	X>^6F
aa:; after	JMQa6
aa:; from	KLM?W
aa:; if	GMV5Y
aa:; it's	CO9[V
aa:; no	5J:Ci
aa:; otherwise	aNZ:9
aa:; pay	]O<MI
aa:; please	[MP?I
aa:; the	ZHR=I
aa:; we	;J1[g
aa:; we'll	6IQ:d
aa:; you	>G[4Z
aa:; you're	8L@Fj
aa:; your	MG?@[
aa:a #	RD27b
aa:a .	UIO8T
aa:a cheque	PK;IY
aa:a collection	gI>G:
aa:a day	cNJ_1
aa:a free	9I>Gf
aa:a las	UFR6M
aa:a m	:G]IL
aa:a month	_Xd>1
aa:a new	AAo6;
aa:a penalty	aOJG@
aa:a small	GNAMa
aa:a week	/D9@w
aa:a ¤	?a<Ia
aa:a été	<MFMf
aa:ab #	:K>Br
aa:ab .	i1_B0
aa:acces to	dNAI@
aa:account ending	<CNOh
aa:account goes	dOIA@
aa:account is	5aBCT
aa:ach deposit	7EMNh
aa:add ¤	[LL@H
aa:af .	bB=DK
aa:after #	JF<@_
aa:after due	iNMH7
aa:after that	GGaV:
aa:after the	dJ]F3
aa:after which	QKZ7L
aa:after you	>H=Ig
aa:again .	,E3;w
aa:agre .	P<=JX
aa:ahead .	<CYD_
aa:ahead of	=OMNf
aa:al {x}	3J8?x
aa:all day	DN;Fh
aa:all paid	?H9Fh
aa:allow .	HK>Gb
aa:already paid	aNIGE
aa:alway .	cLE@@
aa:am #	WJ:=W
aa:am .	1G-n@
aa:am at	JO@Me
aa:am to	GL?1q
aa:am {x}	5K4Fy
aa:am ¤	IMi@7
aa:amount by	aNOOA
aa:amount ¤	<KNOe
aa:an .	5J[AY
aa:an end	BMbL@
aa:and #	RE<YM
aa:and a	0CNVW
aa:and again	ENEKa
aa:and all	>OMMd
aa:and are	<LUE^
aa:and bring	ZK_I9
aa:and come	@NBMc
aa:and cost	=NENh
aa:and ending	HNANd
aa:and ends	LO>Ne
aa:and from	?MoM0
aa:and get	.H89u
aa:and has	]NUK@
aa:and have	GM>aM
aa:and i'll	aJ1;N
aa:and if	ULA<Y
aa:and is	WJ3=]
aa:and it	YLM@M
aa:and it's	DN:Gh
aa:and ms	LOK?d
aa:and must	?NYCT
aa:and no	UHmE/
aa:and not	aNa@/
aa:and noth	WKbF:
aa:and open	ANHNb
aa:and our	2L8Jq
aa:and pay	GJA:b
aa:and reopen	DOMGc
aa:and save	?I>Bc
aa:and so	dL^F5
aa:and that	=MIJb
aa:and the	eCR&E
aa:and then	4Ea]?
aa:and there	>O7Ij
aa:and there'll	<MUDX
aa:and there's	ML;_G
aa:and we'll	N>(Od
aa:and we've	:L;Gm
aa:and will	:Ha;Q
aa:and you	DBa*U
aa:and you'll	6KY^F
aa:and you're	BNQ?a
aa:and your	G:S?W
aa:and {x}	WF1<b
aa:and ¤	gMAL=
aa:another year	CL_W<
aa:any branch	_O[A>
aa:apply .	EMFKa
aa:apply for	GNhL8
aa:are coming	COCaC
aa:are given	9O]Z@
aa:are not	7L4Eo
aa:are on	@M>;g
aa:are still	@NIGa
aa:are to	ENABa
aa:as a	FO:Mi
aa:as it	BObH@
aa:as its	^LeI7
aa:as usual	_D?EI
aa:as you	@@"Oy
aa:as your	DN=Gf
aa:at #	">X^S
aa:at all	4MBBn
aa:at any	aMa=@
aa:at noon	4H:aZ
aa:at ¤	@OFMe
aa:au {x}	AG'Az
aa:auf das	bIB>F
aa:auf dem	bH<?E
aa:auf ihr	5FBKl
aa:auf ihrem	4KFHk
aa:aus .	6AVOQ
aa:avoid a	QI=HV
aa:away .	=JWPW
aa:back .	4K8]c
aa:back in	?KLU^
aa:back on	cF<7L
aa:back the	:OaIL
aa:back to	WHEa<
aa:balance #	0HDJo
aa:balance ¤	.?FMt
aa:bank holiday	]NYN=
aa:bank transfer	CJKFb
aa:be asked	ONdFB
aa:be charg	/hV<A
aa:be clos	CMBf<
aa:be cover	:MNL[
aa:be credit	?OKaL
aa:be made	:LTCZ
aa:be off	DLCIc
aa:be offer	CN]Q@
aa:be out	<M=Eh
aa:be releas	OO@N[
aa:be sent	XN@FV
aa:be sold	[M7a8
aa:be stopp	;L;eK
aa:be taken	K4RN]
aa:be ¤	0D?Kt
aa:because of	6I5Eq
aa:because the	_Gg:1
aa:because you	9GSHc
aa:because your	:ZVKN
aa:been cancell	?IJGd
aa:been waiv	@NNIa
aa:before .	VM7J[
aa:before that	@LHFa
aa:before then	WLe=8
aa:before you	QK_^.
aa:before {x}	UN<E_
aa:begin .	LN<a;
aa:begin at	HObI@
aa:beginn balance	=BINe
aa:beglichen .	@MCEa
aa:bei der	]LFT?
aa:bei uns	U?Q5Q
aa:berlin de	CKFBa
aa:beschlossen .	INAMa
aa:between #	SE7WO
aa:bij ons	;I>_Q
aa:bill .	?N:Oa
aa:bis zum	LM=Lc
aa:bis {x}	A@J6g
aa:bles you	K_<EL
aa:board #	<LFDe
aa:book .	VF>BU
aa:borrow .	LNF?^
aa:both days	AK_a8
aa:bring it	XN@?S
aa:bring the	^M>S?
aa:brought forward	AIIIa
aa:but your	?MAHg
aa:by #	FNFCa
aa:by a	<K>ZX
aa:by and	ILDKa
aa:by bank	?MLGe
aa:by direct	:c=JJ
aa:by itself	?OQLU
aa:by phone	QJ=K^
aa:by the	&GK;r
aa:by then	qJTC)
aa:by your	;NDLh
aa:by {x}	EEM(h
aa:c #	;MHGh
aa:c .	@J9Bj
aa:call us	LK@H]
aa:came in	=OONe
aa:can be	2KVYP
aa:can you	2LEaW
aa:can't come	>L6Qi
aa:cancell .	<NDKg
aa:cannot be	HOaJ<
aa:car will	XOaJ>
aa:card on	FOaOC
aa:carry on	>LVaA
aa:cash .	BLMNa
aa:cash to	VK>DO
aa:chang .	NI<?a
aa:chang the	ALbK?
aa:change .	?NAaS
aa:charg .	6^^=D
aa:charge .	eGID=
aa:check #	@KIIc
aa:check out	COKNa
aa:check the	AKDEf
aa:chf #	ALFIe
aa:clos .	PJ[c0
aa:clos {x}	HLHDb
aa:code #	?LBaT
aa:code s	GNjN5
aa:colour :	;F_<U
aa:combo vaccine	IMFJa
aa:come and	:Le5F
aa:come first	9JVVO
aa:come off	aHII>
aa:come out	@LJ]N
aa:come to	/IdER
aa:community centre	?IHF_
aa:content will	cOKL>
aa:could not	<NHJg
aa:cover by	:MJL^
aa:cover for	FMbJ?
aa:credit #	:CGHh
aa:cut off	JNALa
aa:d #	CLBKa
aa:das unten	^NNM@
aa:date .	RK7@Y
aa:date :	FMAKe
aa:date due	8NNMa
aa:date {x}	aGaA@
aa:day .	YDC5Z
aa:day and	cOKM>
aa:day before	FM5Hl
aa:day for	5FQ>_
aa:day of	>NSGY
aa:days before	ZJ<BP
aa:de #	2X:RZ
aa:de la	aK<=N
aa:de quoi	WMG]<
aa:de visa	FKDHe
aa:dem konto	aLBFC
aa:deposit ¤	7EMNh
aa:desk for	XNY?C
aa:did not	GO=Hf
aa:direct debit	5k;B=
aa:disappear from	@FLFX
aa:do not	NJ7WS
aa:do noth	:K7;l
aa:do the	?KB[T
aa:does not	:NeKP
aa:don't make	gKA^2
aa:done .	^NR<B
aa:dr .	FMFFd
aa:due :	8NNMa
aa:due date	_I>>L
aa:e m	=MJNf
aa:each month	a]LO6
aa:easter .	UN>=T
aa:effective date	GM9Lj
aa:ein .	a^7=A
aa:eingegangen .	6LCIi
aa:eingeht .	hJ@?9
aa:eingezogen .	Ta8A=
aa:el {x}	fF4@E
aa:en #	a>=a@
aa:end of	MKj;4
aa:end on	HN4Nj
aa:ending #	P@XMJ
aa:ending {x}	FN6Mk
aa:ends .	4JT@T
aa:ends on	JN=Mf
aa:erhalten sie	@L]KG
aa:et le	[MJ<N
aa:eur #	M?C^I
aa:even if	SO>a9
aa:exist .	;OMNe
aa:expir {x}	KLAJa
aa:expiration date	FM7Mj
aa:expiry date	DO@Nc
aa:expiry {x}	DOCOd
aa:f #	BJ?@h
aa:fail .	[I<GL
aa:fail which	ZK^L)
aa:fall away	1L^HQ
aa:faute de	WMG]<
aa:fee #	<MMNd
aa:fee :	>H[GJ
aa:fee for	8JEJj
aa:fee of	>MKLc
aa:final day	5F[?R
aa:find us	JNCIa
aa:first come	@LDYR
aa:first month	DM=Hc
aa:first of	gHMO:
aa:first serv	@LDYR
aa:first three	>M?@e
aa:for #	>LEf?
aa:for .	8MFWb
aa:for a	>EU9a
aa:for another	;IV=U
aa:for christma	PI9Db
aa:for delivery	=KDEb
aa:for free	BLBAd
aa:for good	;LLD]
aa:for next	dLVc.
aa:for one	]K7JN
aa:for sale	9MOBa
aa:for the	V9K(S
aa:for two	<N>Fh
aa:for you	HG^Y3
aa:for your	R]:4T
aa:for {x}	EOKaE
aa:for ¤	l>2I:
aa:forward #	=GHGd
aa:free .	1H4_[
aa:from #	)>-bW
aa:from the	I=f=E
aa:from then	HKX?N
aa:from your	5>UAY
aa:from {x}	DMaKH
aa:from ¤	8J7Go
aa:full .	:J;Mo
aa:fällig .	tBa<#
aa:gal #	ELMKa
aa:geschlossen .	HM;Fg
aa:get a	5KC=l
aa:get the	5L8=o
aa:get your	AK;[O
aa:get ¤	DMIKa
aa:getyourguide ticket	CKFBa
aa:give it	7MZZV
aa:give you	7HR5e
aa:go ahead	;a;?S
aa:go on	<JQTS
aa:go to	OLP]@
aa:go up	FN<Mf
aa:goes back	VIL[@
aa:goes from	6J:Hm
aa:goes to	fJ-^.
aa:goes up	<NIMf
aa:gone .	:J<gM
aa:gracia .	QD9=Y
aa:grade #	@MM_F
aa:gültigkeit .	HJaI=
aa:h #	(E7"~
aa:h .	=E;cD
aa:h à	HLJ?a
aa:haben wir	AI9Fh
aa:hall .	;JC<m
aa:has been	'>G6|
aa:has come	<OPEa
aa:has to	dL_B3
aa:have a	ZME@W
aa:have been	TH/PX
aa:have not	aN[I=
aa:have paid	^N;HH
aa:have the	2J@aT
aa:have to	TI@e=
aa:have your	dK6O?
aa:hcp combo	IMFJa
aa:holiday .	SI;FV
aa:home .	aH=X>
aa:hope to	:KGCd
aa:hour ¤	BM=Nh
aa:house is	?NNFY
aa:höhe von	:IKKf
aa:if paid	dMHE=
aa:if the	ML7?_
aa:if you	XEOh-
aa:if you're	WI7FX
aa:if your	KNR[@
aa:ignore the	<NJNb
aa:ihr konto	5FBKl
aa:ihrem konto	VX?DE
aa:importe :	_:FGG
aa:in .	OHXY<
aa:in a	]J8OJ
aa:in by	RM<YK
aa:in credit	7JCDj
aa:in der	2F7Nj
aa:in full	?CXDU
aa:in höhe	:IKKf
aa:in maine	VME=O
aa:in on	<OOOd
aa:in the	'>LYa
aa:in your	aH+6V
aa:inc .	CLFLc
aa:instead .	;JD:j
aa:instead of	jFLJ8
aa:insurance #	a@VF>
aa:is #	bMDK@
aa:is cancell	=NFKf
aa:is coming	?NaZ?
aa:is enclos	BKAJc
aa:is for	VH?BY
aa:is gone	7HaV?
aa:is good	IO=Fb
aa:is in	3HY?Z
aa:is left	<M[a7
aa:is lost	9LlA5
aa:is no	:L:Bm
aa:is not	VK=?V
aa:is noth	DN?Mc
aa:is now	GJ:Cd
aa:is off	AO_>O
aa:is on	2G3@u
aa:is paid	@LEIe
aa:is taken	EJBJa
aa:is the	cGSA;
aa:is void	:NFGf
aa:is your	iIA@G
aa:issu on	MOdO=
aa:ist nicht	=ES^K
aa:it !	iLOI7
aa:it .	T9-Ld
aa:it and	CO;_O
aa:it as	=NEEa
aa:it back	3LQXb
aa:it for	7KVEd
aa:it goes	:IAn@
aa:it in	6N=Wa
aa:it is	;Km=;
aa:it on	XO@GW
aa:it or	COaJA
aa:it to	^LBZ<
aa:it up	8LWDU
aa:it was	>MVEP
aa:it's ¤	XK_M;
aa:its last	]LYK=
aa:join fee	=LKGc
aa:keep borrow	LNF?^
aa:keep it	FL3Xa
aa:keep the	TLS]:
aa:keep your	MKP>S
aa:konto .	/FBGq
aa:konto ab	h;HM;
aa:kr #	a>A<I
aa:kr .	VE>BM
aa:kwh #	=KFLj
aa:l #	JMFDa
aa:la somme	O[F@K
aa:las #	3IV6V
aa:last .	[K<ER
aa:last one	ULB=[
aa:late .	BOHMa
aa:late fee	DCDHa
aa:later .	aL>DO
aa:latest .	aG.<T
aa:le {x}	KJ46j
aa:let us	UOB>V
aa:like to	>NaIA
aa:live in	VME=O
aa:lock .	^JZB;
aa:lock in	COGNa
aa:longer appli	?NGFd
aa:longer be	?MiL8
aa:longer exist	;OMNe
aa:look at	SLI;Y
aa:lost .	;Kj<6
aa:m #	AIE>i
aa:m .	,B]SK
aa:maine you'll	VME=O
aa:make sure	[WKG>
aa:matter goes	fOGD<
aa:may be	fJa=.
aa:midnight .	ZL]K<
aa:mon {x}	FLMAc
aa:money in	0KAaX
aa:month .	WH?M_
aa:month after	YFdL6
aa:month are	?MBCc
aa:month to	?Ng7<
aa:morn .	>NH@h
aa:must be	9Ga9M
aa:must have	YM_V1
aa:möglich .	AI5bL
aa:n #	fJ/GD
aa:n page	-GEHq
aa:need .	7A7Xi
aa:need do	:K7;l
aa:need not	XOJ?O
aa:need to	J8eU@
aa:net pay	1JIMo
aa:new one	9HaAK
aa:niet meer	BFa?J
aa:night at	DOGHa
aa:no change	;I>Bd
aa:no exception	eOLI:
aa:no extension	>NZj1
aa:no further	A?a?Y
aa:no longer	"Co5H
aa:no more	^H]L>
aa:no need	^:=ZC
aa:noon .	/H[QR
aa:normal .	BN@Eg
aa:not .	6NG@d
aa:not a	kMP?2
aa:not be	%A9bg
aa:not need	5N?Dj
aa:not take	[NG;T
aa:not the	nKWE.
aa:noth .	.J6?t
aa:noth to	3IBiD
aa:now .	3J;Lr
aa:now clos	=OKNe
aa:number #	[MH?L
aa:number .	XL8A[
aa:number of	;O:Il
aa:of #	a;K7H
aa:of it	RO;J_
aa:of the	UC5[K
aa:of this	;HCJd
aa:of unit	@O<Jh
aa:of your	3G]5X
aa:of {x}	jF2IB
aa:of ¤	Sa32L
aa:off .	/B]Bg
aa:offer to	ZNZP6
aa:ohne abzug	dLCF<
aa:on .	2C9_Z
aa:on a	8OWNa
aa:on date	MOdO=
aa:on file	>OdJ@
aa:on for	>FaOR
aa:on it	BNJGc
aa:on our	=K@Kf
aa:on the	]25"a
aa:on this	;K@?j
aa:on top	iMHL8
aa:on us	6I:>l
aa:on you	cMVM8
aa:on your	,BASm
aa:on {x}	a?#IZ
aa:one .	>K1Jj
aa:one year	ZJ2JV
aa:only .	@NIF^
aa:ontvangen .	:I@Eg
aa:op .	?H_:O
aa:op uw	;IEHf
aa:op {x}	KN>Kd
aa:open .	FG=@c
aa:open again	9M<Hh
aa:open the	RMaB?
aa:or ask	jNI@8
aa:or at	UN]J>
aa:or by	7LJYY
aa:or no	gNGA:
aa:or ring	aNFGL
aa:or the	NXNb6
aa:or we	QK4m(
aa:or you'll	9LZa7
aa:or {x}	:KE<o
aa:order the	JNH_=
aa:our client	gNZ>3
aa:our standard	MO0Op
aa:out .	OLW@N
aa:out of	?LHBf
aa:over .	>M]^8
aa:over te	cKHA:
aa:over to	6NDHh
aa:p .	?MDXP
aa:p a	aOFLC
aa:p m	>L<dC
aa:page #	O?3;^
aa:paid for	QL5?Z
aa:paid in	AKGKd
aa:paid on	>OMMc
aa:paid thank	;OOPf
aa:paid up	aNAKB
aa:paid {x}	9NPOg
aa:paid ¤	;LJMf
aa:part of	:M>aO
aa:pass .	LOcL<
aa:pass to	=NWJS
aa:pay #	9E<Gk
aa:pay for	;M=aJ
aa:pay in	_L@@G
aa:pay noth	>NBEe
aa:pay now	aH<HC
aa:pay the	tH553
aa:pay your	=NIJa
aa:pay ¤	[M@IK
aa:payable by	aOLN?
aa:payable {x}	;NNLe
aa:payment #	:HLKh
aa:payment .	]C?];
aa:penalty .	dMIM;
aa:per lastschrift	3oBG3
aa:permitt .	?JA@e
aa:plan is	EMEMa
aa:please .	_C)YC
aa:please pay	hMGH8
aa:plus ¤	8NMOh
aa:pm #	;GGTY
aa:pm .	II2bG
aa:pm and	FN^8H
aa:pm at	[ON^=
aa:pm no	?NLaD
aa:pm or	COMAd
aa:pm rm	IOH>e
aa:pm to	@MDaK
aa:pm upstair	DNM?e
aa:previou balance	>NOOb
aa:price is	:K^NI
aa:purch #	BNMOa
aa:purchase upi	CMLNa
aa:r #	S[4<K
aa:rate .	XLaL7
aa:reach us	BOLIc
aa:reach you	<NCHf
aa:receiv thank	6MNOi
aa:reken .	9IEGf
aa:renew .	AKqH-
aa:renew it	?KHB_
aa:rent :	7MkK8
aa:reopen on	COMHc
aa:replac by	KOCMa
aa:report {x}	JIJEa
aa:republic day	KNGKa
aa:result :	8D>Dg
aa:return to	HH83e
aa:ring us	gOMH;
aa:room #	9I;aX
aa:rs #	;K9Im
aa:rs .	dMDC@
aa:runn .	]M<GS
aa:s ¤	PE>GU
aa:sale .	TK>FT
aa:saturday {x}	JOMaB
aa:seat #	CKDaC
aa:see you	=K6?l
aa:sein .	aJ]?9
aa:seine gültigkeit	HJaI=
aa:send it	6NHCl
aa:send the	^Ja;6
aa:send you	6N>Bh
aa:serv .	@LDYR
aa:settl .	;MGKf
aa:shall be	NN?aB
aa:shall have	RM?ZK
aa:should be	7M?=m
aa:sich nicht	HMgH;
aa:sig purch	BNMOa
aa:sign .	CMP?Y
aa:six month	<L]_E
aa:so come	:K=Gh
aa:so does	^LZI>
aa:so don't	aJA?C
aa:so ignore	?N@Nh
aa:so it's	9LBIi
aa:so no	9N;bM
aa:so please	dBd22
aa:so that	aJ-d/
aa:so the	0G8Yo
aa:so there's	7I@Jo
aa:so we	IODBe
aa:so you	PMD?a
aa:so you're	@NDHc
aa:sort it	VNV@J
aa:stand .	^KB<I
aa:start {x}	hADL>
aa:statement .	:LHNf
aa:statt .	AHFBa
aa:stop .	GNfD9
aa:stop using	@OI_J
aa:stop work	aM[C;
aa:storniert .	@JIJa
aa:subject to	:K3Bq
aa:suit me	cMJL=
aa:sum :	hJ@E:
aa:sun #	AM@Fi
aa:t #	CIADb
aa:take it	KN6]S
aa:take place	[NG;T
aa:take the	@OYHW
aa:taken .	;GIKh
aa:tax #	1G?Eo
aa:te maken	cKHA:
aa:tell us	>LRVO
aa:term ends	GMa3f
aa:thank .	3MGLn
aa:thank you	H>F;c
aa:that day	GJ;Ca
aa:that is	1LW?b
aa:that there	bJXI9
aa:that we	MM9h7
aa:that you	8KgJC
aa:that's when	?F;ZZ
aa:the #	nH6C5
aa:the addres	LOAMc
aa:the advance	aKLJB
aa:the amount	aOTN<
aa:the app	AHb?C
aa:the balance	]IU@9
aa:the bill	]NJZ=
aa:the book	cM><F
aa:the card	YMhM4
aa:the clas	;NE]K
aa:the club	4L8_a
aa:the clubhouse	?NK^G
aa:the content	fOJL;
aa:the cost	ZLA:Q
aa:the day	bI27W
aa:the desk	1JdDG
aa:the door	[L2BV
aa:the due	cNEJ>
aa:the end	MKi;6
aa:the fee	ZL<IL
aa:the first	iW0]3
aa:the gate	0M^DM
aa:the hall	FNGBd
aa:the holiday	LK@J[
aa:the house	>LH>b
aa:the last	[B?3X
aa:the law	:N;Ik
aa:the letter	BKJIa
aa:the library	]IA?N
aa:the list	RL57a
aa:the lock	OLcF;
aa:the matter	oMDA3
aa:the money	HKQbD
aa:the morn	DOKBd
aa:the next	7I[VN
aa:the old	9GXCP
aa:the paper	cL8:S
aa:the phone	6KiN4
aa:the premium	JN9Ng
aa:the pump	?N?Id
aa:the register	;NeJE
aa:the requirement	?NEJe
aa:the rest	bJ;[6
aa:the sender	RMG[9
aa:the slip	bMHD@
aa:the sum	aMCMA
aa:the third	BNEMb
aa:the tin	aNJHA
aa:the two	@NQ]H
aa:the very	fNKK:
aa:the wait	YM^@8
aa:the weekly	6HVFX
aa:the whole	fJ@C@
aa:the {x}	PN;Ka
aa:the ¤	aG6AJ
aa:then .	tEA03
aa:then be	DO<Lf
aa:then it	GNYZ;
aa:then on	QIR@P
aa:then the	,Gj:E
aa:then you	bMdF3
aa:then ¤	E7JKd
aa:there is	RV9SX
aa:there will	:M]FO
aa:there'll be	<MUDX
aa:there's noth	:JEcI
aa:thereafter .	X_QO6
aa:therm #	FKEKa
aa:this time	GK;Ba
aa:three month	=L;@h
aa:through the	bOHGA
aa:through {x}	8H2Fo
aa:throw in	AKEBe
aa:thru {x}	GKHFa
aa:ticket berlin	CKFBa
aa:till #	3I4fH
aa:till noon	9OGEj
aa:till {x}	5N^KW
aa:time #	GOJMa
aa:time .	ZI5OR
aa:time :	=I:7n
aa:to #	9D&Aw
aa:to a	aDFAK
aa:to an	WLaA>
aa:to answer	GOCFa
aa:to avoid	KCbX=
aa:to be	aDBQH
aa:to claim	DOIEa
aa:to come	eJML;
aa:to do	U<3TR
aa:to go	JLcC>
aa:to have	MI]<K
aa:to hold	5MFaQ
aa:to keep	dIn7(
aa:to month	?Nh8:
aa:to noon	ANE>d
aa:to offer	?OEaG
aa:to other	gK<X6
aa:to our	<LDAk
aa:to pay	mB+S;
aa:to return	EOEDa
aa:to say	>NDYU
aa:to school	BK@i6
aa:to see	;O?Ci
aa:to send	]N??L
aa:to sender	DNA:b
aa:to somebody	ROA]?
aa:to stay	WMWS=
aa:to stop	YNV?C
aa:to the	aBWW6
aa:to thursday	DNH@f
aa:to you	VI.,g
aa:to your	,G>>y
aa:to {x}	#F+A~
aa:today .	<KEIg
aa:together with	3fIKL
aa:total #	cF5?T
aa:transfer to	=LMHf
aa:treat as	fMFa2
aa:turn up	ANEJa
aa:tussen #	;I@^L
aa:twelve month	KO<Lf
aa:two year	<NWCW
aa:u #	AJCAf
aa:uhr .	@MCHg
aa:um #	:JDBm
aa:under the	=MU?[
aa:unit #	^AB=J
aa:unles the	dIMK8
aa:unles you	(?|A+
aa:unpaid .	?NGLd
aa:unten genannte	^NNM@
aa:until then	>KGJa
aa:until {x}	6G"Xo
aa:up #	IKGb?
aa:up by	DN>Lh
aa:up for	JO<Mf
aa:up on	FODJa
aa:up to	;KKEa
aa:upi #	6IFJn
aa:upstair at	CNKEb
aa:us .	MH99h
aa:use the	OH:aT
aa:using it	@OI_J
aa:using the	_JAb7
aa:usual .	aEAHD
aa:uur .	:I@9m
aa:uw reken	R?CHT
aa:vaccine #	GLBId
aa:valid until	LN:Mg
aa:van uw	X_FK>
aa:very latest	fNKK:
aa:visa b	FKBHg
aa:visa card	AJAMd
aa:von #	PE;9[
aa:von ihrem	bYEI1
aa:von selbst	BH@_R
aa:vor .	CKICd
aa:votre compte	?YIKN
aa:wait list	TN_D9
aa:want .	LM:EZ
aa:want a	=NJaR
aa:warm up	JLFe<
aa:was cancell	OOBOa
aa:was ¤	6KIMo
aa:we are	RK[X:
aa:we can't	BJZf.
aa:we charge	eLDF@
aa:we give	GM<a[
aa:we have	,;6ak
aa:we hope	6G:Bm
aa:we know	JOKa?
aa:we need	eLPC=
aa:we shall	aIU3J
aa:we will	Z@CPO
aa:we won't	;JPN[
aa:we'd hate	]MRL=
aa:we'll add	BNGEd
aa:we'll forget	aNNJ?
aa:we'll give	7J86p
aa:we'll have	aN=Q>
aa:we'll leave	dN?V9
aa:we'll post	dLXA7
aa:we'll put	XIaB9
aa:we'll send	UM?:W
aa:we'll take	8Dba8
aa:we'll throw	FMIDa
aa:weather allow	HL>Gb
aa:weather permitt	;F;?i
aa:week .	6HLDf
aa:well done	BNFMc
aa:werden .	=H>]R
aa:when she	<MaKI
aa:when the	dEL4D
aa:when we	QH:aH
aa:when you	VLI=R
aa:when your	FLfM;
aa:which is	^N]G;
aa:which mean	5NFEf
aa:which the	]Ma;2
aa:which we	QL@?[
aa:will come	SK5F_
aa:will go	GaCKF
aa:will need	@NnC0
aa:will no	AImJ4
aa:will not	F7VTO
aa:will receive	INBKa
aa:will stop	DM[@O
aa:will then	>LfJ>
aa:will write	9M7:k
aa:wird die	@KFGe
aa:with a	4c@TP
aa:with all	8I]FR
aa:with dr	BK<T[
aa:with it	[JaC>
aa:with no	FN8Jk
aa:with thank	8LJLg
aa:with the	4GIaP
aa:with this	3C4@q
aa:with us	JIE5a
aa:with your	PEhDD
aa:withdrawal #	>KKKe
aa:without any	IN?aB
aa:won't be	D8_;Z
aa:work .	MKB>a
aa:work days	7H9Aj
aa:worth ¤	BNGEg
aa:would be	fK=A?
aa:would move	LNCNa
aa:would suit	iNFF6
aa:write to	9M7:k
aa:xxx #	HOGNa
aa:year #	8LWa?
aa:year .	5HC>j
aa:year start	cCDOC
aa:you #	BMIAd
aa:you .	k8DH=
aa:you a	AM:=g
aa:you are	JI[a<
aa:you asked	:E9Mo
aa:you can't	HNfK9
aa:you do	QL6DZ
aa:you don't	8Gb?V
aa:you for	W^N7B
aa:you get	;N=Kf
aa:you keep	bNWC>
aa:you live	VME=O
aa:you may	1L[?S
aa:you must	KMmB4
aa:you on	:MdHD
aa:you paid	NL8CZ
aa:you pay	YC)A[
aa:you should	KNgN9
aa:you the	4G3:q
aa:you to	]Ic95
aa:you want	LLOa7
aa:you were	AL2Gs
aa:you will	4Hs@5
aa:you would	0IX?W
aa:you ¤	(HIGy
aa:you'd like	:KW[@
aa:you'd rather	aLC;N
aa:you'll be	1Ja_?
aa:you'll get	GLGJa
aa:you'll need	AMV@P
aa:your #	6MZ@[
aa:your .	YI4;Q
aa:your account	"YF5g
aa:your bank	)99By
aa:your bill	<N[KP
aa:your card	_]%2M
aa:your current	BMAOb
aa:your deposit	WN<G^
aa:your first	2_.8j
aa:your is	<N@Ji
aa:your last	@K@Fd
aa:your licence	XMaF7
aa:your money	>M^UC
aa:your monthly	;JELi
aa:your name	=M]>T
aa:your new	BM1Eo
aa:your next	8J5Yb
aa:your number	@NdC?
aa:your old	5H^@O
aa:your own	=MPFZ
aa:your phone	TIG>S
aa:your plan	^H:IL
aa:your rent	=baV6
aa:your seat	?OVMQ
aa:your to	:NaJL
aa:zero .	WH9EX
aa:zum {x}	MN>Ma
aa:zurück .	3I=gI
aa:{x} .	eB"J^
aa:{x} as	HOe@?
aa:{x} at	GN@Ja
aa:{x} both	FN9Mh
aa:{x} for	4NHaQ
aa:{x} if	lNIB6
aa:{x} is	ANKOc
aa:{x} page	8NNMa
aa:{x} total	BL"K}
aa:{x} und	TM?MW
aa:{x} you	LOeM:
aa:{x} {x}	dD@@G
aa:{x} ⏎	/JAEt
aa:¤ #	YU83X
aa:¤ .	Ra]D;
aa:¤ pagado	?MMNa
aa:à #	BE:2m
aa:überwiesen .	BJFLb
aa:⏎ #	aOY);
aa:⏎ amount	cGGH?
aa:⏎ net	1LNNn
aa:⏎ no	A?S@a
aa:⏎ paid	KJG<Y
aa:⏎ pay	eLIJ<
aa:⏎ result	8D>Dg
aa:⏎ storage	VHY?F
aa:⏎ total	FH7Hi
aa:⏎ ¤	mV690
b0:!	6CR;c
b0:#	Q949k
b0:.	SNF1Y
b0:a	9G:7p
b0:ab	46.>v
b0:about	>?T%d
b0:accident	?C<Cc
b0:account	H64@f
b0:acompt	mELJ3
b0:added	9D@Ak
b0:admitt	AG;Eg
b0:after	L<a+N
b0:again	VEA8Y
b0:agm	8E@@j
b0:am	OGP8T
b0:amount	H<DH_
b0:and	BD#=}
b0:appointment	BIB5j
b0:approv	7B?Ei
b0:around	,=F,r
b0:arriv	9EA>l
b0:arrive	CF8@g
b0:as	@MiD8
b0:assessment	FMIMa
b0:at	7A78s
b0:au	L<I.a
b0:autumn	?KLMd
b0:award	;B28n
b0:b	5ED6f
b0:back	+>.At
b0:balance	(9?C~
b0:bank	54<8q
b0:be	HAV=R
b0:before	66__J
b0:began	;E?Ef
b0:begin	/?%-~
b0:beginn	L72:c
b0:betaaldatum	[>@DJ
b0:between	9I4Ct
b0:beyond	9LgA=
b0:bill	XJ@JM
b0:birth	GKDJc
b0:bis	E,W_G
b0:book	aJ3<S
b0:born	9A8:r
b0:bought	3A/>v
b0:busines	bMGG?
b0:by	a:El=
b0:call	UF=>[
b0:card	0EEKr
b0:cash	;ILMe
b0:ceas	GGaD<
b0:charg	H2;Dd
b0:charge	8^7DX
b0:check	2>5?q
b0:clas	YHE?T
b0:clean	?JHCc
b0:clear	5@>=j
b0:clos	O3PGS
b0:collect	;@F;k
b0:collection	]WB@:
b0:come	3IR>e
b0:coming	3G@?i
b0:commenc	@B0@n
b0:complet	GH8Fi
b0:completion	XE=>P
b0:concedida	BHHJa
b0:concert	@IE=e
b0:confidential	AA<=d
b0:contract	HLiJ6
b0:credit	:B=Aj
b0:date	U:B7_
b0:dated	G?76k
b0:day	M*L+_
b0:days	lLKJ4
b0:de	=G;<f
b0:deadline	W35TL
b0:debit	Lr72%
b0:deduction	[E@DK
b0:del	G8=NZ
b0:deliver	?FC8l
b0:delivery	9H;;j
b0:dem	N>U<S
b0:den	P,-.a
b0:deposit	P?;FV
b0:dienstag	aG?S>
b0:discharg	AJ@Cf
b0:dnia	5@^:N
b0:do	^;P(A
b0:dob	==4:q
b0:done	4A07s
b0:dtap	CKHJa
b0:du	"9(1~
b0:due	W&#s>
b0:día	B?XFW
b0:effective	(<"7~
b0:einddatum	>Dn>2
b0:el	G8R3a
b0:electricity	@H]GG
b0:em	8BW@Y
b0:end	59M5a
b0:ended	4G1Ev
b0:ending	O.Y5M
b0:ends	)5d>K
b0:eur	aGIGA
b0:even	BKF=e
b0:ex	EKHIa
b0:exp	48e5E
b0:expect	^:5>K
b0:expir	-/_*S
b0:expire	F<j35
b0:expiry	0<i;>
b0:famill	aHIL@
b0:fernfest	>><g9
b0:file	EIHJa
b0:fine	nH>E1
b0:finish	3>b0I
b0:first	GB6Ea
b0:fitt	AJ=Ei
b0:for	D["Cf
b0:freiburg	EIBEa
b0:fri	a:)c8
b0:friday	H<NXL
b0:from	"L%&~
b0:full	5NLKk
b0:fällig	VJ=]>
b0:gebühren	a8FED
b0:generat	CKC?f
b0:given	5A44q
b0:gone	6IUDX
b0:grant	6A':z
b0:half	NJC_<
b0:hall	=MJ?i
b0:has	>MnH3
b0:here	3LH?m
b0:home	BE9:h
b0:il	B/TIU
b0:in	^E,2W
b0:inspect	BH?Cd
b0:inspection	CD6[P
b0:install	BG=Cg
b0:instalment	g#9>B
b0:invoice	CCEBf
b0:is	NJ55f
b0:issu	/=":~
b0:it	gE6:B
b0:jusqu'au	M"VOM
b0:kč	cF<E?
b0:l	CLFEe
b0:laps	CGp=0
b0:latest	hF@=?
b0:le	I;ND^
b0:leav	6JHFm
b0:leave	BIKFc
b0:left	KN8Bj
b0:lesson	GHB<a
b0:lodg	9ED>k
b0:m	?@X=N
b0:made	7FB4p
b0:mail	6@/.u
b0:make	PES@O
b0:mar	4>@?i
b0:med	>GUCR
b0:meet	JB;'h
b0:midnight	ZG;:T
b0:mon	JB6l4
b0:monday	K>EXR
b0:montenegro	?IJIb
b0:month	@KKCa
b0:mulhearne	AGJJa
b0:net	aJEJB
b0:notice	?G*Ds
b0:now	cNJN>
b0:o	DNILa
b0:of	7H@)y
b0:off	M>L.Z
b0:on	KNM4e
b0:once	DNgC9
b0:one	FDABb
b0:op	KBT(Z
b0:open	-AD'w
b0:or	&E(Xr
b0:order	;BDFe
b0:ordinarie	j@KI6
b0:out	K/W)U
b0:over	;>J;b
b0:owe	?NJOc
b0:owing	@HMNa
b0:paid	4:*Ft
b0:part	]88;K
b0:party	9LD<j
b0:pass	9A)7u
b0:past	WGaD:
b0:pay	V?:CO
b0:payable	]5/6M
b0:payment	TK07S
b0:per	3>5Ct
b0:period	KF"F~
b0:plac	ACGEd
b0:place	ELDDa
b0:plazo	5BGGk
b0:pm	<I_DU
b0:post	9JHFe
b0:prepar	=G<@k
b0:prestaçõ	i>JJ8
b0:print	3A4<o
b0:publish	GHEFa
b0:purchas	?H9Dh
b0:purchase	CL@La
b0:rate	cB=LA
b0:read	/=W*_
b0:ready	@IHBc
b0:receipt	CJG<h
b0:receiv	"596~
b0:record	EJ=Ah
b0:reg	DLFEf
b0:register	5?5/u
b0:registration	7F<Im
b0:reopen	FE=Ea
b0:repayment	p=@@0
b0:report	IJBCf
b0:request	DGF7f
b0:result	EGBBc
b0:return	?G6VT
b0:rev	GGCCa
b0:review	=FB8k
b0:rond	WB@AT
b0:run	^J=?I
b0:runs	7a=IJ
b0:sale	BFGFc
b0:sat	K9"eJ
b0:saturday	[;:XH
b0:say	lHB95
b0:says	1Cg<A
b0:scadenza	IaWA3
b0:schedul	7aBHM
b0:schedule	b@LD>
b0:school	AG94o
b0:seit	<E<Ai
b0:servic	DB5<i
b0:service	5ALXN
b0:settl	7MJNj
b0:ship	?L=Ff
b0:sign	8F:9n
b0:since	(C"2~
b0:so	jF>>F
b0:sonntag	BKBDb
b0:spring	aAIIB
b0:spätesten	GHZ;X
b0:start	:5"H~
b0:statement	?;?:l
b0:submitt	FIC;c
b0:summe	V?B:R
b0:sun	7@1aM
b0:sunday	j:,JH
b0:taken	@B>?m
b0:teilbetrag	N9BDT
b0:term	ZC8?O
b0:terminat	BBk:6
b0:terminer	iDGC6
b0:test	CF):q
b0:than	P@MRK
b0:that's	nDH30
b0:the	X<CLO
b0:this	'=/-~
b0:through	"9d4R
b0:thru	15b6N
b0:thu	AHKaD
b0:thur	FC42f
b0:thursday	_>7VF
b0:till	V8a2K
b0:time	LB12n
b0:to	">z0P
b0:today	FH9Gd
b0:tot	.6I&g
b0:travel	=KYFQ
b0:trip	@E9Ag
b0:tue	9D:fD
b0:tues	_D7]B
b0:tuesday	FE3cI
b0:uiterlijk	_5HMA
b0:und	OM<L^
b0:unpaid	;LNIe
b0:until	=7kKI
b0:up	-Ba4]
b0:upto	]Aa::
b0:us	ME=;a
b0:utbetalinger	7EGDg
b0:utrecht	AE<@f
b0:valid	DI5Bn
b0:validity	>DTAQ
b0:van	0C.4{
b0:vashti	gFIJ9
b0:vencimiento	NXXD<
b0:versement	:@HHh
b0:visa	@WFNU
b0:visit	1B:4u
b0:vom	:A"=~
b0:voor	H?7f:
b0:vóór	@0Zh3
b0:was	7NFEl
b0:wed	R@2e>
b0:wednesday	YC=XI
b0:weds	SG?_B
b0:when	/@ZAd
b0:year	NFcAA
b0:you	M8,2a
b0:your	PG7>_
b0:zahlungsziel	d?DD;
b0:zaterdag	AID>e
b0:zeitraum	AKJJe
b0:zum	G@MQR
b0:{x}	-:p5S
b0:¤	s@BK,
b0:échéance	OY>HF
b1:.	9;dYD
b1::	L8QVK
b1:;	<NFIf
b1:a	%?2Jr
b1:ab	Na2@C
b1:abc	?I+Fs
b1:accept	PC@cB
b1:account	S_>4O
b1:active	;Ga;H
b1:actual	IMHJa
b1:added	=HDIe
b1:addres	=K7V^
b1:adeyemi	HEKIa
b1:advance	bMJH@
b1:af	CGaEB
b1:after	IJbB<
b1:again	RN,VS
b1:agm	SG;4X
b1:agreement	4EQ:a
b1:ahead	aJFCE
b1:all	9[8=[
b1:allow	<M9Ek
b1:also	cCZ98
b1:am	9BSRW
b1:amount	]=A@L
b1:and	H;PJU
b1:annual	@IG;g
b1:ante	U8JVC
b1:anyth	=NWF[
b1:appeal	8F?Ia
b1:appear	8M?Cn
b1:appli	@@^QJ
b1:application	<I>UW
b1:apply	7I=9m
b1:appointment	BK=Mf
b1:aprè	=KfC:
b1:are	ZHIU?
b1:arrear	MED@[
b1:arriv	JF3>h
b1:arrive	KA8La
b1:as	"?<C~
b1:asked	aL?JM
b1:assessment	TF6KW
b1:at	?>&'z
b1:auction	;K@Be
b1:aus	6EaIT
b1:australia	@NOE]
b1:auszahlung	7IHKj
b1:automatically	ZD:IT
b1:autopay	<bIKB
b1:available	2AK<c
b1:avant	J3L]G
b1:away	@1N8b
b1:b	/@a%Q
b1:back	K=NWH
b1:balance	S<2;[
b1:bank	X_-@G
b1:bay	GLDbA
b1:bedrag	gC?5A
b1:been	>OLHb
b1:before	SF3SR
b1:befristet	=ET5T
b1:began	AI4An
b1:begin	.E&@~
b1:beginnt	CG9Eg
b1:begleichen	cKKF>
b1:bekommen	;MMMe
b1:below	Y^FP7
b1:bescheid	>HFF_
b1:betaal	dFBC>
b1:betal	ALGHa
b1:betalen	cC>=B
b1:bill	JAL5]
b1:birth	HMDGi
b1:bis	W9QOC
b1:bitte	0I6r5
b1:blood	HKEDa
b1:board	9KAaQ
b1:boiler	@H5Ci
b1:book	8>J9m
b1:born	CKAFi
b1:both	XIA;[
b1:bought	?J7Ll
b1:break	8K@_M
b1:bridge	CI8Gf
b1:build	>JCGa
b1:busines	aCQ@E
b1:buy	>I=@e
b1:by	];PJF
b1:c	7H2:v
b1:caduca	,?a<K
b1:call	6HN2g
b1:camp	?J@?g
b1:canada	NIc@7
b1:cancel	@IZT:
b1:cancell	GL=If
b1:cancellation	FH=Bd
b1:card	QJ@;a
b1:cargo	G[?>Q
b1:case	]M]E<
b1:cease	<AaGJ
b1:centre	<LAYU
b1:ceremony	=J?9l
b1:certificate	=AJ5_
b1:chang	VHQ<M
b1:change	;HVUN
b1:charg	Jd.AK
b1:charge	Q=G>Y
b1:check	h>B7F
b1:christma	PE<;[
b1:claim	7a6aH
b1:clas	CIa>C
b1:class	?F=@h
b1:clear	fF71O
b1:client	XE?@N
b1:clinic	;GZVM
b1:clos	4;aEQ
b1:close	ADZh5
b1:club	ZD98R
b1:code	BL5Fn
b1:collect	>e0+T
b1:come	Z9"GW
b1:coming	JH@D^
b1:commenc	AJ-Ls
b1:commence	BI.Ir
b1:complaint	@HD@d
b1:complet	7Ke=L
b1:complete	=MN@a
b1:compte	J[?2K
b1:concert	UK>>V
b1:conclud	8Ek@9
b1:confirm	COIj6
b1:constaté	>MIJd
b1:continu	<KS@Y
b1:contract	:LD=c
b1:contribution	<N@Ee
b1:correct	;KCEe
b1:council	CJ<Gd
b1:counter	EL9_M
b1:coupon	@E6Fi
b1:course	?L[FN
b1:cover	D;Z=O
b1:coverage	:CCFf
b1:credit	IB55n
b1:cross	AKJJc
b1:cuenta	WaAB5
b1:current	EMoF3
b1:cut	aIEDF
b1:d	;EbDB
b1:d'expiration	JMaL?
b1:d'ici	eJ9Z4
b1:dagteken	?G@Db
b1:daily	FK;<f
b1:dan	=GWX:
b1:date	QJJ<X
b1:dated	A@N;^
b1:datum	Y;06R
b1:days	@<B4h
b1:dd	?G<@i
b1:de	H=+4o
b1:deadline	O;8m/
b1:deal	>H[BM
b1:debit	PL3PR
b1:decision	=F?XW
b1:declaration	?J-Wh
b1:delinquent	eA7G@
b1:deliver	IJ:VU
b1:delivery	6F>>o
b1:department	@ND]O
b1:deposit	FE>@d
b1:depot	ENA<d
b1:der	5<c@I
b1:desk	PK?PS
b1:detail	6Ihc/
b1:dies	MCh:;
b1:diesmal	@YEJM
b1:direct	CdHB@
b1:disappear	4@aZ?
b1:discharg	aI8:S
b1:discharge	FNEFd
b1:do	WBc48
b1:dob	FHBCf
b1:does	cHB@N
b1:done	:ASXS
b1:door	SG5Fa
b1:dose	8HCUV
b1:down	#AI6j
b1:draw	6K@Cn
b1:driv	=F>WW
b1:drop	OG:bB
b1:dt	eID@=
b1:du	<ad@8
b1:due	bHGN<
b1:e	bY,=D
b1:each	Y@MML
b1:early	:J@Kh
b1:effect	-Aa;N
b1:effective	aF5DO
b1:eingegangene	3DJJk
b1:einlösbar	<Fb<G
b1:el	_;P@D
b1:emisión	BJFDb
b1:empiezan	EKBAa
b1:empty	LK;?^
b1:en	N9SAV
b1:end	5Al7D
b1:ended	4EK8d
b1:endet	5=W8T
b1:ends	"<_+P
b1:energy	bE8:H
b1:engineer	HNGIa
b1:enrol	>MBQa
b1:entitl	@L@Kc
b1:entre	CMI<h
b1:entro	[?O_&
b1:entry	6GW@P
b1:envelope	fMHQ7
b1:er	DA@Bb
b1:erfolgt	:KFHf
b1:erlischt	BFhE8
b1:es	aC3AJ
b1:estimat	HKCCb
b1:estudio	BHHJa
b1:et	PJ>a?
b1:even	aLAU@
b1:ever	@LZHN
b1:exam	0E=hH
b1:examination	6K5aW
b1:example	AHlH4
b1:exercis	BN>He
b1:exigible	g@;H?
b1:exp	6<h<>
b1:expect	iIBB?
b1:expir	>;i1A
b1:expiration	=Fr:0
b1:expire	(9YaD
b1:expiry	3<h7A
b1:extraction	FLFKa
b1:f	RE8B]
b1:facture	JIEIb
b1:fall	b8*8J
b1:far	BNeG<
b1:fecha	^?=?I
b1:fee	U?5-Z
b1:fees	dC6CE
b1:fest	aFKMB
b1:file	0^GBZ
b1:filed	<J5fH
b1:fill	/D:>q
b1:fin	6?Z8P
b1:final	V9a;A
b1:finish	"9m0J
b1:first	OY%&a
b1:fitt	M>69b
b1:fixed	-FI9e
b1:flat	<MYDT
b1:fly	GHS7U
b1:flying	XH<?R
b1:follow	BA34k
b1:food	;MCEf
b1:for	L2KXN
b1:force	:G[:O
b1:form	HD1WV
b1:forward	DJLHa
b1:free	W?+O]
b1:frist	aK?GC
b1:from	J;&0q
b1:full	aA1VI
b1:fund	BFa4X
b1:fällig	P0La=
b1:fälligkeit	a8>=N
b1:gate	?MKFc
b1:gave	?NHKe
b1:geb	EJBGe
b1:geboren	AG=Ed
b1:geldig	?BO@X
b1:gilt	9HZ:R
b1:given	ZJ:<R
b1:go	_=15W
b1:gone	:GPAa
b1:good	@<^*S
b1:goodbye	6G]BO
b1:got	aN>Z=
b1:grace	fGFG5
b1:grant	>HVER
b1:guarante	;Cd=C
b1:guarantee	JMeJ<
b1:gültig	5@O/a
b1:h	XJ5:V
b1:had	DM?V]
b1:half	WG>9R
b1:hall	FJ>5h
b1:hand	S@=KW
b1:happen	a^BC7
b1:has	(K-a^
b1:hasta	U6KPI
b1:have	vFC-8
b1:heard	JKCLa
b1:held	aH/?O
b1:here	mG@2B
b1:het	>K:ZV
b1:him	KJE=a
b1:hire	;LSFV
b1:hold	AE]2P
b1:home	WG3UO
b1:honour	[IT=A
b1:hour	DIQ=a
b1:house	;M?>h
b1:hrs	>ISaD
b1:ihnen	:ICGj
b1:in	O?"Sb
b1:increase	<LKLe
b1:inspection	CJ,eG
b1:instalment	IZ8CX
b1:insurance	9?D>f
b1:interest	N@8EZ
b1:invoice	"F;C~
b1:is	NG>NX
b1:issu	=F2?t
b1:issue	(ELBd
b1:ist	[;52W
b1:january	<KPFc
b1:join	;IACi
b1:journey	CJ]@K
b1:junta	<IBEh
b1:just	QN2Ba
b1:keys	CKd@@
b1:kitchen	=L;Sa
b1:know	/KIk=
b1:konto	e=:A>
b1:ksh	lGAJ5
b1:kündigung	KK:Jf
b1:lady	UM8DT
b1:laps	/=Z;S
b1:lapse	=GYEL
b1:last	PA<@a
b1:late	DE>Ad
b1:later	P?RSF
b1:latest	PJ?aE
b1:le	bB9W?
b1:lease	4?VQQ
b1:leav	1I8<w
b1:leave	5BQ;g
b1:left	JGc;?
b1:lesson	YIY:D
b1:letter	.F6Rl
b1:library	GNKa@
b1:lieu	<I=2p
b1:lift	;NFHi
b1:like	INbG?
b1:live	DI>Gd
b1:loan	IB19j
b1:lock	3ATa7
b1:lodg	JG;]O
b1:loopt	DIW@M
b1:lost	>HdFC
b1:lyon	FIAFa
b1:läuft	:BY>L
b1:m	2D]CL
b1:made	=B/Zb
b1:mail	1F/Hs
b1:make	ELBDd
b1:match	9N>Kk
b1:matur	:KdFB
b1:maturity	/Da@G
b1:mean	;MI[Y
b1:meet	VA>)Z
b1:member	CEf:B
b1:met	?L>aK
b1:meter	>DVPR
b1:midnight	KCd9E
b1:minut	>IBEh
b1:miss	CKC@h
b1:moira	>@M>[
b1:monday	^J><Z
b1:money	aCC/M
b1:month	I/;1m
b1:more	4I]RQ
b1:mortgage	>K^EI
b1:move	TFX0M
b1:moved	7I:Z_
b1:mr	dDD?A
b1:must	aM8@F
b1:möglich	<FXPR
b1:müll	aIJIA
b1:n	bFFJA
b1:name	3AQP_
b1:namely	dNLI=
b1:nd	KT=CR
b1:need	K9cN9
b1:neft	BLLLa
b1:new	=IYHW
b1:next	aK7TG
b1:nicht	[@R<I
b1:night	6I<=s
b1:no	>J=Ej
b1:noch	0FFQa
b1:noon	LBU]?
b1:not	]D-3f
b1:noth	5LEJi
b1:notic	@HGB_
b1:notice	)BWTS
b1:now	OE==[
b1:nur	FN=Dc
b1:nämlich	aL^K9
b1:née	FJCFa
b1:och	>GUCR
b1:of	YD<-a
b1:off	S:dC=
b1:offence	BNFNb
b1:offer	GI7=i
b1:office	PC9^N
b1:officer	ENQb9
b1:on	W;6r@
b1:online	UC6aC
b1:only	4DZ6X
b1:op	/?,dP
b1:open	P@+J_
b1:opt	HLKFa
b1:order	;OO8a
b1:out	?7e8N
b1:outstand	jK=A9
b1:over	3+c,T
b1:page	^KDa3
b1:pago	=EBEg
b1:paid	a<V1D
b1:paiement	cJCI?
b1:paper	?I:9j
b1:parent	XLC<X
b1:parish	LOLCa
b1:part	[F7CM
b1:parte	>LFJc
b1:partir	CMBBd
b1:party	SE;5[
b1:pass	LNANa
b1:passport	@G6Wb
b1:pay	_V8,M
b1:payable	o<3:;
b1:paying	dLA=D
b1:payment	m@1+E
b1:penalty	WLG<R
b1:pension	;aDJP
b1:period	/<C=n
b1:permit	MMdK>
b1:phone	>J?:k
b1:place	1HH7l
b1:plan	PbaN,
b1:plann	Cc8DO
b1:play	7EV<Z
b1:please	WGaB*
b1:point	EK?UX
b1:policy	2@;>p
b1:pool	<CR>X
b1:portfolio	@HEZP
b1:post	SB04a
b1:postmark	KBA?[
b1:pour	X@7XA
b1:premis	?L_GF
b1:premium	6M8Fp
b1:prepar	BKAEf
b1:present	Q@AG[
b1:pric	AMGCc
b1:price	*aN=]
b1:print	ZD0/^
b1:property	]@=BT
b1:prélevé	9kDJ6
b1:prélèvement	[9=EQ
b1:public	BNGHa
b1:purchase	:F<Kh
b1:quarter	NA:=^
b1:quarterly	8<aF_
b1:quimper	FKCFa
b1:quote	b>AEC
b1:r	6>UB^
b1:ran	FM;Ie
b1:rate	ICh8@
b1:raty	jCDB7
b1:read	0C.c[
b1:ready	Q@57b
b1:receipt	6I7Oe
b1:receiv	T@6VO
b1:rechnungsdatum	BEACc
b1:record	:E:>n
b1:redeem	DAM6]
b1:refresh	CKe?9
b1:refund	>IEFe
b1:register	6B4aa
b1:registration	@EI;_
b1:releas	QG@GU
b1:reminder	=IG@j
b1:remit	dICB:
b1:renew	B8W-Y
b1:renewal	0AZ7Q
b1:rent	U5Y:P
b1:reopen	@M@Ci
b1:repair	9Gb?G
b1:replac	BMaBF
b1:reply	9G;Hc
b1:report	:J8?o
b1:request	LMAaD
b1:requir	O:e4A
b1:resolv	=NHKf
b1:respond	=J?@d
b1:rest	LIO4W
b1:restart	7JE?m
b1:retir	CJ>Gf
b1:return	2@3ZY
b1:review	4C<Xd
b1:ring	AMD;f
b1:road	9HS:a
b1:roof	?LCCb
b1:room	6F7Qi
b1:round	VIB<T
b1:run	SJ8FY
b1:runs	"4N(b
b1:s	6I@Yh
b1:sail	[G=AS
b1:salary	SW;GN
b1:saldo	<DFFg
b1:sale	5G6Et
b1:same	MOI_<
b1:saving	@A<Di
b1:say	aOWB<
b1:says	=L?@f
b1:scadenza	[MT;C
b1:scan	=E8Q]
b1:schedul	ZO45L
b1:school	9N:dK
b1:season	/CSXM
b1:second	eKGB<
b1:secretary	LMCf8
b1:see	2C;=n
b1:seen	?JCDf
b1:seit	GM?Ie
b1:send	PJ56]
b1:sent	<G@>j
b1:servic	:J7Ta
b1:service	4BNP[
b1:será	9JS@V
b1:session	L<5^H
b1:set	WE;<T
b1:settl	}J:8%
b1:settle	aIB?L
b1:settlement	aFDJC
b1:shift	@HS>W
b1:ship	C;>Fc
b1:shoe	=FE^T
b1:shop	DFX?X
b1:shout	@LCf<
b1:show	?MBJh
b1:shut	F>HQZ
b1:side	?LCIc
b1:sie	I9<La
b1:sign	RC)]R
b1:since	LLEJa
b1:skip	?MDTZ
b1:slot	;H?Jb
b1:so	V;=[F
b1:soit	kI<:6
b1:sold	:H<<h
b1:somit	NHcA?
b1:spent	S@i;0
b1:spätesten	a=QNC
b1:st	I9BF_
b1:staat	8IIHf
b1:stand	ND@8^
b1:start	:U"Hs
b1:statu	FNGMa
b1:stay	9Ej6>
b1:stop	39n(E
b1:store	>NDYZ
b1:street	BH:<m
b1:sunday	9MGbK
b1:supper	;D<>h
b1:support	CHCGa
b1:surcharge	dKDF>
b1:surgery	YHD?O
b1:suspend	?I:Cg
b1:switch	DLDGf
b1:t	CEBCa
b1:take	eA9:F
b1:tank	AG>VV
b1:tard	Q?OQL
b1:tax	IBU;S
b1:tb	BMILa
b1:teacher	CM<[P
b1:tenancy	ADG@a
b1:tenant	9Ia:Q
b1:term	A@Z2S
b1:termin	YA;>P
b1:termina	NCT9Q
b1:terminat	4Bc<H
b1:terminate	=DgA>
b1:test	/B>a[
b1:th	aKJKD
b1:thank	AONOa
b1:that	E8JTY
b1:the	M>="j
b1:them	5CU_I
b1:there	:CN3h
b1:this	eZ+L:
b1:three	eCJL=
b1:through	2?d5P
b1:thursday	CKEBf
b1:ticket	<EeR<
b1:till	JK<]Q
b1:time	aU?HF
b1:timetable	GKAEa
b1:to	I9B=d
b1:took	?G=9g
b1:total	ALKLa
b1:town	OKA?[
b1:train	8GX@S
b1:transfer	EA3Ak
b1:transport	AHAFh
b1:travel	YFP7N
b1:treasurer	kNB<7
b1:treatment	@KT[F
b1:trip	>J8?i
b1:tuesday	GJJDb
b1:u	6J[Eb
b1:uiterlijk	aG=]3
b1:uiterste	W?@DM
b1:unit	9Ia<X
b1:unpaid	^D5AJ
b1:up	G0XLO
b1:updat	?HOF[
b1:upi	AMGHc
b1:us	Y;7YM
b1:usd	dMNM=
b1:use	,APBd
b1:used	4Dj8B
b1:v	8C>7i
b1:vacat	:Kh9B
b1:vaccination	;E6T_
b1:valable	<BM8a
b1:valid	:9a)P
b1:validity	AFa@A
b1:validité	=Hf=<
b1:value	1F;aU
b1:vence	GFo<.
b1:vencimiento	a8[=:
b1:verliert	HJaI=
b1:verloopt	=CX>P
b1:vers	=E=W[
b1:versammlung	HOKAb
b1:versé	?DDDf
b1:vertrag	?FgG<
b1:vertragsende	?FR?R
b1:visa	S?GGT
b1:visit	YA>SM
b1:void	1@m<?
b1:voraussichtlich	:IFJh
b1:vos	O=@=W
b1:voucher	CLAKd
b1:válida	;CiB6
b1:wage	[:6;P
b1:wait	^M:XE
b1:want	[F0PJ
b1:war	WG@EQ
b1:ward	=FAAf
b1:warranty	@HiD8
b1:was	5G8<w
b1:wasser	bJHA>
b1:watch	?KN>Y
b1:water	AN?Jb
b1:way	=H>Bk
b1:we	<B;8m
b1:we're	4G=7m
b1:wedd	?J?ZQ
b1:week	H>,Aj
b1:when	a^?<7
b1:which	QK7bN
b1:will	R@S8Q
b1:window	ZG39W
b1:winter	AKDJa
b1:wiped	;H^CL
b1:wir	M.79c
b1:wird	NSQ3M
b1:with	Q<-UW
b1:withdraw	@E=aF
b1:without	dJC=@
b1:wordt	^@9AM
b1:work	0BJTa
b1:writ	3LaV2
b1:written	ZH:FO
b1:wurde	=F=Gg
b1:wypłaty	6FGEi
b1:y	?J@Ag
b1:year	H:;-n
b1:yes	=K<8i
b1:you	b>.?Y
b1:your	_BW+F
b1:yourself	hJD<?
b1:zahlbar	M?28]
b1:zahlung	mI<A4
b1:zeit	JOEOa
b1:zeitraum	FM>Lf
b1:zone	DNJIc
b1:{x}	7@W9g
b1:¤	nYE@/
b1:échéance	W/Z<H
b1:überweisung	mI==1
b2:#	L=INZ
b2:%	>G_EM
b2:.	G@O:a
b2::	63^[M
b2:;	NC4XU
b2:a	P:RSL
b2:ab	;CTHW
b2:abc	HMiM7
b2:abonará	<KGGe
b2:abrechnungszeitraum	HN>Gd
b2:accept	XK@ZC
b2:account	CYQ:Q
b2:admission	AMF@b
b2:admit	<D6Fk
b2:after	gF19G
b2:again	:OHcB
b2:against	WIbB9
b2:agre	4@P;f
b2:agreement	=JeD>
b2:all	hGH8J
b2:allow	^M7DR
b2:am	9HQ]V
b2:amount	Z=D6N
b2:an	?CVPN
b2:and	UPm36
b2:angebot	?I7Ag
b2:annual	.B9ZY
b2:any	4@McP
b2:are	X;DCT
b2:arrival	FKC=e
b2:as	FSO>U
b2:asked	JI<7_
b2:at	S>PER
b2:aura	DMI=d
b2:auto	R]YH>
b2:avise	=LBe=
b2:award	cJe@.
b2:b	]>A>P
b2:back	;MDTa
b2:balance	OY9?R
b2:bank	Qc0a8
b2:bar	:IFHh
b2:be	?HSKZ
b2:becom	ZK>MV
b2:bedrag	IB>=a
b2:been	XD:)a
b2:before	V?8<_
b2:begin	aNIMC
b2:bei	R@2<Y
b2:being	bJdG2
b2:berth	XEaM>
b2:betrag	RS<>P
b2:between	;JJAc
b2:bill	9C5@t
b2:bite	aKMN@
b2:bitte	iF8Q2
b2:blood	CKCc>
b2:boiler	R>KKS
b2:bond	[N[D@
b2:booking	FND=d
b2:bought	BM@Kd
b2:box	_>?DJ
b2:brandt	EMFMc
b2:brought	=IG]N
b2:buchen	UeBE4
b2:by	I[V'V
b2:c	BKgH=
b2:calendar	cJ=DB
b2:call	FF/aQ
b2:came	RI==]
b2:camp	KNEIa
b2:can	=E1dP
b2:car	DJbCA
b2:card	O.YJJ
b2:care	MFaAG
b2:carri	;JS:U
b2:case	8K9Wc
b2:cash	@KF@e
b2:certificate	EJa@F
b2:change	@K@[R
b2:charg	XU8HM
b2:charge	_?IUC
b2:check	-Yh1D
b2:christma	8MFFj
b2:claim	7DH;k
b2:clas	7H]WA
b2:clear	rJ<:6
b2:clinic	IK=;h
b2:clos	DEI0d
b2:close	eMFB?
b2:club	CLI=]
b2:code	TIV@J
b2:collect	cX7K;
b2:collection	@DaHX
b2:come	D=L)d
b2:commenc	?KbMH
b2:committee	aJH?E
b2:company	dOMM?
b2:concert	CLDGf
b2:contract	<FY?N
b2:counter	jCCB=
b2:course	<J=Cm
b2:court	JI<YQ
b2:cover	4AY6R
b2:current	?=GFf
b2:cut	cK>DH
b2:cycle	AHCLf
b2:das	aFBDD
b2:data	@BL?]
b2:date	U?KRM
b2:day	T<GMR
b2:days	jCQ:7
b2:debit	aQ4@O
b2:deduction	jDDG8
b2:delivery	FJZ>P
b2:den	Bab>9
b2:deposit	aEKY:
b2:des	UI4=U
b2:description	CCMMa
b2:desk	FNR?Z
b2:die	L:.Eg
b2:direct	%G9Rj
b2:discharge	EK:>f
b2:discount	6L^AN
b2:dit	bKMM>
b2:do	OC3XT
b2:door	8I5Aq
b2:dose	AI?YR
b2:down	7MAS]
b2:dr	SJG@Q
b2:draw	AL>Ch
b2:drop	5EMVa
b2:du	S@[:H
b2:due	T8%cA
b2:e	8:WQV
b2:each	G2>Ga
b2:early	IIBGa
b2:easter	DMHDa
b2:eerste	>LJKd
b2:effective	;I^GJ
b2:electricity	;H=Z_
b2:end	R<a5E
b2:endet	ZFZ??
b2:enter	@MDBe
b2:es	4FMYS
b2:est	KGX<P
b2:estimat	?KS]G
b2:euro	BF;Bd
b2:even	=MC:e
b2:every	?H9bS
b2:exam	GKHBb
b2:exhibit	FJ@Ka
b2:expect	5JT@[
b2:expir	8HtE-
b2:expiration	<EoD3
b2:expiry	=DaBE
b2:extra	j>FV0
b2:facture	BKGFc
b2:fall	[FJ9L
b2:farm	DJIAa
b2:fecha	9HD?j
b2:fee	UE;9S
b2:fell	9MB>i
b2:final	f5,6K
b2:finish	?M>Ac
b2:first	SG=JU
b2:fixed	[LaF5
b2:flat	<KX;S
b2:flight	ELEIa
b2:force	9KY=M
b2:form	fMH],
b2:free	.AW+[
b2:fri	@MH?h
b2:from	R?VaC
b2:full	TN^[4
b2:fund	gHG@5
b2:funeral	@HDGb
b2:für	?JGF_
b2:garage	dHFL>
b2:get	VDK4Y
b2:gets	d=<@H
b2:give	mI>7<
b2:given	ILP9Y
b2:go	W8W(N
b2:goes	L@Z0P
b2:good	QHa=?
b2:got	NJB=]
b2:grundsteuer	dGBE=
b2:had	EaD<Q
b2:half	KE:ZQ
b2:hall	<D6aU
b2:hand	NJ=ZP
b2:has	bOZF9
b2:hauptuntersuchung	<Fb5K
b2:have	:EVWW
b2:haven't	KIQ_5
b2:hear	@JB?d
b2:her	RBD4Z
b2:het	_B82N
b2:him	>L?bD
b2:hire	3FKKZ
b2:his	YA/PR
b2:hold	^F3_K
b2:home	@JF8h
b2:hotel	IID>a
b2:hour	?K>>f
b2:house	aK:IF
b2:hygienist	?I<[M
b2:i	Q_(CL
b2:i'm	:KEDh
b2:if	a>4a9
b2:ihn	TK]C;
b2:ihnen	CFBGb
b2:ihr	;F2Cn
b2:ihre	I<CKZ
b2:ihrer	IJ?Fd
b2:im	<HCDd
b2:in	J<ZJJ
b2:inspection	DJJ@a
b2:insurance	:H:Gk
b2:interest	7H:Jq
b2:into	6J9Du
b2:invoice	T@57V
b2:isn't	dJP6C
b2:issu	KN0Ko
b2:issue	4H.Ez
b2:ist	JG]Y9
b2:it	ZKR@I
b2:it's	IDh3@
b2:its	H=SHS
b2:jahresbetrag	bGKI>
b2:jour	UJ>DY
b2:k	GNFJa
b2:keep	ZL=<Z
b2:kindly	GKGd7
b2:know	CKaX9
b2:konto	?IHLd
b2:kündigung	;KYEQ
b2:la	^A@2O
b2:land	<MEHe
b2:landlord	aK8<L
b2:last	F9^"U
b2:late	9FAFk
b2:lease	WA;<b
b2:leave	S<O6Z
b2:ledger	?LIId
b2:left	6F2Er
b2:lesson	PH??W
b2:licens	:K[PF
b2:link	^KNZ4
b2:list	CK5a[
b2:loan	6HXGT
b2:loopt	@DUAT
b2:läuft	LKaJA
b2:machine	AFK=^
b2:made	>MCAh
b2:mail	<Igd-
b2:make	ZMC5a
b2:me	sJ6H,
b2:medical	EM;XX
b2:member	@B:Bh
b2:membership	9G^BI
b2:menu	DL=Eg
b2:meter	GK<@k
b2:mile	=I_FF
b2:minimum	aLhM-
b2:miss	9I?aV
b2:mon	DK?aS
b2:money	mK=K4
b2:monthly	f>;9A
b2:mot	=Ia;R
b2:move	<JD2j
b2:moved	9KSZM
b2:mr	QB0ZU
b2:mrs	5F=Sa
b2:my	_G9QN
b2:n	6J;Co
b2:name	VJYa6
b2:need	NL6ZT
b2:net	^LJ@F
b2:new	"dV*M
b2:next	XN_Z.
b2:nicht	:a[<H
b2:night	<La^>
b2:no	H@KKX
b2:noch	?Lc:E
b2:nominat	=JKJe
b2:normally	ANBBb
b2:not	B:VD[
b2:notice	.HY5l
b2:now	_FOS=
b2:number	]KB3Q
b2:o	ZCT=E
b2:of	8HJGf
b2:off	P@ISS
b2:offer	?I4?q
b2:office	CH9_S
b2:old	PFN;X
b2:on	QC8XW
b2:one	_@Q?F
b2:only	5IVYN
b2:op	;JDBk
b2:open	:FJJa
b2:openstaande	SIF@V
b2:order	/aIJM
b2:original	@KA@d
b2:other	6LC=k
b2:our	T@POI
b2:out	^=N+J
b2:owe	PG>A[
b2:own	?J@YT
b2:package	VFaG=
b2:paga	eJA>?
b2:page	7JDRb
b2:paid	]AQ3H
b2:par	MB<@a
b2:parent	?GW=Z
b2:park	4GDPe
b2:part	QJ:KZ
b2:participation	aHIL@
b2:pass	CHiH8
b2:passport	?GZSJ
b2:past	^K;GQ
b2:pay	a;7/X
b2:payable	@LLMa
b2:payer	RG7=W
b2:payment	E]14Y
b2:pension	QF7C_
b2:per	^JYJ=
b2:period	GFP>V
b2:periodo	INCMd
b2:photo	<J>8k
b2:piano	YH=>Q
b2:pick	8F8aW
b2:place	8HaFL
b2:plan	7BFS^
b2:plazo	eNKN;
b2:please	XDP&[
b2:pls	aMJE?
b2:plus	S?ROI
b2:pm	@MF[N
b2:policy	6AU7T
b2:poll	CLA=g
b2:post	WJ?<T
b2:premium	ZLaJ=
b2:prend	>E[@L
b2:present	GJdI;
b2:previou	EMBMc
b2:pric	FJ6Ck
b2:price	A=KB^
b2:protect	?OhG;
b2:protection	XM[H=
b2:próxima	;DY=T
b2:put	aNKJA
b2:quarter	=NGNe
b2:quote	=L7Fj
b2:r	S?/5Y
b2:rabi	=EL[K
b2:ran	CL:Jg
b2:rata	bLFG>
b2:reach	YC@@W
b2:read	GNEEc
b2:receipt	:LFS_
b2:receiv	1JKGq
b2:rechnungsbetrag	FEF@a
b2:record	?L;Ek
b2:register	]BYF?
b2:registration	_IcH3
b2:reiseversicherung	>EX?O
b2:relevé	@HHBb
b2:remain	IEk>9
b2:ren	ALdI?
b2:renew	?JZBO
b2:renewal	=GV:W
b2:rent	d@6QB
b2:rental	VK_C?
b2:reply	ANGc@
b2:report	DL;VS
b2:request	:NCe?
b2:return	9GXYH
b2:ring	XL<k2
b2:road	RJQ9R
b2:roof	CMU?a
b2:room	UH@=X
b2:rota	<H@7h
b2:rs	bJB<C
b2:run	*@aTM
b2:runs	U;a7A
b2:régler	bD9<G
b2:s	4Cp78
b2:sale	CJ2Cn
b2:saving	Pa@HK
b2:saw	EL>Hd
b2:say	4J8fU
b2:says	WDF<R
b2:schedule	_AHa5
b2:school	aE88V
b2:se	/<U4[
b2:season	6GL9e
b2:second	JB=5c
b2:see	UH8@V
b2:send	ZE-@X
b2:sent	BK=Y[
b2:sera	7_75W
b2:seront	;KECg
b2:service	ACZ)Y
b2:session	NODGb
b2:set	I=BIc
b2:settle	jL=A8
b2:settlement	iMJH8
b2:shall	@AU?R
b2:shar	;L>bM
b2:shed	;N=U_
b2:shop	WLJ@W
b2:should	SD33]
b2:show	CNBFf
b2:shut	5Ja@F
b2:sign	0G/Gp
b2:sind	_M>@P
b2:so	XI=;S
b2:solde	>JEHc
b2:sort	fNHA=
b2:spend	6FZNR
b2:st	bCV^5
b2:stand	FKY<W
b2:start	L6aa>
b2:state	@GFId
b2:statement	4IBFp
b2:stay	8HB>g
b2:still	mD4==
b2:stop	AIaDD
b2:storage	IK=Ke
b2:store	[LbC9
b2:street	5H:]U
b2:student	;J<Ek
b2:su	XV7CH
b2:subscription	AJgJ:
b2:such	QK;A]
b2:summer	BL5fB
b2:switch	>HSJT
b2:table	@MIFe
b2:tagen	WK=DQ
b2:take	h9&;V
b2:taken	Ma7CQ
b2:tax	JBX:O
b2:te	ZD>;M
b2:tell	/GQj&
b2:tenancy	IM:Lh
b2:tenant	AMU?W
b2:term	:CEV_
b2:test	3EZ>X
b2:text	<I;WS
b2:than	SL:a>
b2:that	JDRd<
b2:their	KG7WY
b2:them	PKT;O
b2:these	WDaK7
b2:they	<Ja?J
b2:this	X6CPQ
b2:thursday	9LB?j
b2:ticket	BO@Ke
b2:till	SBW:K
b2:title	HJFDa
b2:top	9[aAI
b2:total	2H=Ct
b2:transaction	9K@Bf
b2:travel	@L=He
b2:trial	?HHJ_
b2:trip	AJ.Dr
b2:truste	<OIEi
b2:turn	:L8<k
b2:two	<AaGW
b2:u	[>LSB
b2:under	:JWBU
b2:unit	:H7Y[
b2:uns	>Jh>7
b2:until	0FX:S
b2:up	W@N)S
b2:us	1DRAn
b2:use	3Fr0@
b2:used	@MOLY
b2:uw	3<,Wl
b2:valid	:CaXD
b2:validity	;@h7<
b2:valuation	=G;WV
b2:van	8IgDC
b2:votre	BZ21W
b2:vous	TA8X?
b2:válida	<HFC_
b2:want	SH@NP
b2:was	BD9In
b2:we	I=NBZ
b2:we'll	a:N4N
b2:week	a=WV;
b2:went	@D<En
b2:were	NE8:a
b2:when	VMI?T
b2:which	cE,]F
b2:who	8H:Qb
b2:wind	;FY@N
b2:window	SJ?IW
b2:wir	LV>DR
b2:wird	1A9Br
b2:with	A<PCb
b2:without	cG>SM
b2:won't	>MMJb
b2:work	@IUCZ
b2:would	UIB;Y
b2:written	>O[GN
b2:year	<C]<M
b2:yearly	>J@Gi
b2:you	U=IOP
b2:you're	3F6Vk
b2:you've	@LZYA
b2:your	SI==^
b2:zahlung	6LCHj
b2:ziehen	_9JIF
b2:zone	?NDKg
b2:{x}	U;KJP
b2:¤	OK/5e
b2:ª	>LFJc
b2:à	G:NUJ
b2:été	:;:?m
b:!	T_D?J
b:#	aDNCM
b:%	W@O0S
b:?	3L;^^
b:a	LIGaJ
b:aa	:ES?^
b:aan	KG>;a
b:ab	@Y43a
b:abara	DNHJa
b:abbonamento	=GU;S
b:abbuchung	l:@D5
b:abc	;G[DK
b:abende	6HA9k
b:able	MKa8L
b:ablesung	EGBFa
b:aboard	IL@cA
b:abonar	aK=>D
b:abonnement	JWS;N
b:abono	CCb>J
b:about	-=IaY
b:above	VD^2E
b:abrechnung	9IHGd
b:abrechnungszeitraum	CI8Cf
b:abroad	TC=ZT
b:abschlag	TDE@S
b:accept	R;Z]7
b:acces	3Ep54
b:accident	;AABd
b:accord	DJTb?
b:account	_M7BO
b:accreditation	@LEI^
b:accreditato	@MLM_
b:acct	>^BIO
b:ach	4JJNl
b:acompt	mELJ3
b:acquitter	dMEK:
b:acros	iLCK7
b:actie	?D*=q
b:action	6a<CS
b:active	;Fa;F
b:activity	>G7Cj
b:actual	CKDGg
b:add	WH7RP
b:added	5:27z
b:additional	[I@FN
b:addres	8AKLa
b:adeyemi	Cg8AA
b:admission	OE<9c
b:admit	3?b6J
b:admitt	IC7=h
b:adopt	CMGGb
b:adult	FJ^<R
b:advance	b?2>I
b:ae	HMJGa
b:af	CGaEB
b:after	TCa0F
b:again	KI"S_
b:against	TH^=C
b:age	>I<?j
b:agm	H@3-h
b:ago	WOaF<
b:agre	SRU0L
b:agreement	/Dv4D
b:ahead	f@/EG
b:aid	)BXaL
b:airline	@J@>c
b:airport	@L:Ah
b:al	_:IRF
b:alarm	<J>Ya
b:all	VSL>N
b:alla	9>c8B
b:alle	=Ia?M
b:allen	=^DFK
b:allotment	THZ>C
b:allow	QBY2J
b:allowance	8JCIh
b:along	TEC8Y
b:already	8I:Ko
b:als	^CN@H
b:also	M?Mb?
b:ambulance	PG?C^
b:amende	kKFG8
b:amount	bG2-M
b:ams	DNBFf
b:an	B:K_O
b:and	QBYb<
b:andrea	gHAH;
b:angebot	>I6Ah
b:anneli	;D>Bm
b:announc	FK8Jf
b:annual	T:Jc>
b:annuity	=KSDY
b:anos	=CfB<
b:another	X?^O;
b:answer	4E3>q
b:ante	R7JaA
b:antiviru	>H_?H
b:antrag	FM@YU
b:anträge	=MAbA
b:any	J<0dV
b:anyone	GI<dF
b:anyth	eCIW4
b:app	UL;aF
b:appeal	88/oE
b:appear	LK3XV
b:appli	M?OGV
b:applicable	KN=Le
b:applicant	5J=Al
b:application	HD%Li
b:apply	EF.Qc
b:appointment	,=GYX
b:appreciate	]MD:W
b:approv	F;D:f
b:approval	>Ie;E
b:apr	^?:=K
b:aprè	=KfC:
b:apt	?O?Lj
b:arbeiten	@FCFa
b:are	_>ONF
b:around	8=B(s
b:arr	IMCGd
b:arrangement	dIU=;
b:arrear	?840q
b:arriv	J@)4r
b:arrival	;E3[Y
b:arrive	K8M9b
b:as	KJa9J
b:aside	WKJ6R
b:ask	a=?i*
b:asked	T@@']
b:asking	HJ::a
b:asks	ZJU>D
b:assembly	=H=If
b:assess	7K=Ho
b:assessment	MD%[V
b:assistant	LO?Nb
b:association	>LLIa
b:assurance	=Hb?A
b:at	]>DUN
b:attend	3I*aX
b:attestation	CJEHb
b:attorney	JMaM?
b:au	T9OBS
b:auction	7J@Ah
b:audition	BL@Ce
b:auditor's	ML?Ma
b:auf	->[OQ
b:aunt	^N<IO
b:aus	3BdGL
b:ausgeführt	@FAEc
b:ausgleich	dJE;F
b:australia	@NOE]
b:auszahlung	%<47|
b:author	ILE<e
b:authoris	?KcHD
b:authority	YL_M9
b:auto	M_e64
b:automatic	/j1AH
b:automatically	GY/Fb
b:autopay	*nJE>
b:autumn	NDS@S
b:available	E>O9[
b:avant	N4K]E
b:avez	TC2VJ
b:avis	EHA?a
b:avise	=LBe=
b:avoid	[J::U
b:avon	EJC@c
b:award	H:G-a
b:away	O2O>W
b:b	A3]VI
b:baby	A?.Hk
b:back	3:ElT
b:badge	0Dg=H
b:bag	>LSZN
b:bags	EN?He
b:bail	8Ca:J
b:bakery's	9KEGf
b:balance	aHU-G
b:ballot	+I4hK
b:banco	fLEJ9
b:bank	OX'OT
b:bank's	=G]FI
b:bar	aE8:I
b:barcode	8M<Di
b:based	KN>Kb
b:bay	;EF^R
b:beach	@MWFV
b:bean	<H7aT
b:bear	aI=IF
b:beca	BHHJa
b:because	TF]?D
b:bedrag	a86-O
b:bedroom	CNDLa
b:been	YC;PT
b:bees	NKBh8
b:before	X;NX@
b:befristet	=ET5T
b:began	3A)<z
b:begin	:?=-t
b:beginn	>cH9R
b:beginner	@F@:i
b:begleichen	kID@6
b:behandlung	BL@Kg
b:bei	R[B,R
b:beim	SDG@U
b:being	V:R,S
b:beitrag	?R;Hb
b:beitragsrechnung	@L?>f
b:bekommen	;MMMe
b:bell	aJ?7L
b:below	D[9]K
b:bench	UG>BV
b:benefit	J:^6P
b:bereit	@GEGa
b:berth	k?HB<
b:bescheid	WE4RP
b:best	>G?=f
b:beste	>KXJS
b:bestellen	DMEFa
b:bestätigen	;EPXR
b:betaal	dFBC>
b:betaald	=IBKf
b:betaaldatum	W:<AO
b:betaalt	fE87A
b:betal	?I?Ed
b:betalen	a?<<G
b:betalplan	hJJJ6
b:betrag	gY/-@
b:between	AH8Ji
b:beyond	2K^7O
b:bezahlt	;FDKg
b:bezwaar	DK<c@
b:bicycle	7HIZX
b:bien	WG9?[
b:bike	=?XaE
b:bill	a:/0]
b:bin	;C[7Z
b:binnen	fJ<8B
b:bins	7G<Hp
b:bird	6F6As
b:birth	CJ<Dv
b:birthday	CG68n
b:bis	K1]a@
b:biscuit's	AHIDb
b:bit	^:cB6
b:bitte	e;"p"
b:bitten	aB7_.
b:black	HNHIa
b:block	+A]WL
b:blood	4@/_U
b:board	@=*gV
b:boete	DKDDa
b:boiler	>8N:c
b:bolletta	Ha9EM
b:bond	I:O@[
b:bonu	8DOZR
b:book	S=<F]
b:booking	<M=UW
b:bookkeeper	gIHN;
b:booster	:H;eC
b:borehole	TL^@B
b:born	8C3;{
b:borrow	aIUL>
b:both	lD?I>
b:bottl	?J@R_
b:bought	J=?3f
b:bowl	MH=B[
b:box	>+RJ]
b:boxe	7E@]T
b:brac	>aDHE
b:branch	AA-]b
b:brandt	WJ@EU
b:break	@BNm4
b:breakfast	VJ8SO
b:bremen	AIAEf
b:bridge	9CH?b
b:bring	o;"?I
b:broadband	FVH7[
b:brought	MH9ZS
b:buchen	j_?E)
b:budget	?K?He
b:build	P?V6O
b:builder	NK.?h
b:built	@K9Ei
b:burial	@McL@
b:burn	IMEHa
b:burst	COEEc
b:bus	K6H;Z
b:busines	Z@I=O
b:but	aDGIH
b:buy	6D'?r
b:buyer	UB2bK
b:by	a<Ce>
b:cad	CKIMb
b:caduca	,?a<K
b:café	TG>AW
b:cake	MF78c
b:calendar	iG9<>
b:call	W:TJG
b:calle	6IZ?O
b:came	IE/8o
b:camp	5C5jA
b:can	U8:UV
b:can't	0;iUD
b:canada	ICX5S
b:canal	@KNa@
b:cancel	.FKj6
b:cancellation	FH<Ae
b:cannot	aLa::
b:cantine	JJ?C^
b:car	67aFQ
b:card	GS]@L
b:care	E@_NK
b:cargará	VV=DF
b:cargo	Kb=9E
b:carnet	<MbZ9
b:carol	AKHBb
b:carpet	?M=T]
b:carri	:<DSa
b:carry	OHb;@
b:cars	;I4dJ
b:carte	*>]KO
b:case	MB;I^
b:cash	o;6#C
b:cashback	9K<Mj
b:cashier	aI67W
b:castle	BJ[>N
b:catch	DNFMa
b:ce	AXW[7
b:ceas	<Dr>+
b:cease	.<v70
b:cemetery	CHE=a
b:cent	<NJGh
b:centrale	>K_7H
b:centre	FI3X^
b:ceremony	;F<aP
b:certifi	TO_I<
b:certificate	"<qK@
b:certify	:HN@a
b:cessera	AKjB5
b:cette	aBN7C
b:chair	MH9WO
b:chance	hNI@;
b:chang	;==fW
b:change	":E{?
b:channel	ZE7HV
b:charg	Mm"5Q
b:charge	hc6B7
b:charity	>G:Fg
b:che	TB0FZ
b:check	BIT3^
b:chemistry	FNGEb
b:chequ	R]?@G
b:cheque	aR)DL
b:ches	=GHAa
b:chez	@I4@m
b:child	aC8BO
b:childcare	EMcEB
b:chimney	9MECi
b:chk	GLFDa
b:choic	<E:i<
b:choir	OBZ:N
b:choos	eKJO<
b:choose	(CKm;
b:chosen	aJ9JO
b:christma	M[,0W
b:church	XK=>M
b:cinco	9Ib=D
b:cineplay	=BTK]
b:cita	;J4Dn
b:citizen	UJ?_C
b:city	GF9Be
b:claim	3L"ab
b:claimant	IJF=a
b:clas	@8VDU
b:class	aD4<X
b:clean	HCL;^
b:clear	r;><;
b:clearance	6DE>c
b:clerk	UI?.a
b:client	YB67P
b:clinic	0B?bU
b:clock	EG9^P
b:clos	Q6JBY
b:close	M:Yd7
b:cloud	=Cf<@
b:club	B8ZDX
b:clubhouse	TK>EW
b:co	S?NWJ
b:coach	VC31a
b:code	5@PPa
b:colin	EH>:f
b:collect	Pg"[>
b:collection	aa61F
b:college	RF]@C
b:come	SMV:L
b:coming	<A>3l
b:commenc	,=@=k
b:commence	6G;=o
b:commencement	;F4Bl
b:comment	2E,v@
b:commission	8BE@f
b:commissioner	OC=_E
b:committee	TE:WL
b:community	?NE_G
b:company	EC/4p
b:compensation	9NDIi
b:competition	@KDHa
b:complaint	FG=>f
b:complet	1CV8d
b:complete	RH=_C
b:completion	VC4;X
b:compte	JY1PL
b:compteur	@H@Cc
b:comunidad	YLA@N
b:con	a>N.K
b:concedida	BHHJa
b:concert	9>2%y
b:conclud	5Bp;5
b:conference	VO@L]
b:conferr	>C;:h
b:confidential	@B<=d
b:confidentiality	ILELa
b:confirm	?C"fa
b:connection	?JF@d
b:consent	<KXYK
b:consular	aILY9
b:consultation	NI3=c
b:consumer	<NA_V
b:content	3DTA]
b:continu	<KS@Y
b:continue	UJg?6
b:conto	9EAGi
b:contract	-=l9I
b:contractor	8I34o
b:contractor's	@NWEM
b:contrat	MCM=Y
b:contrato	5Fv>*
b:contravention	DNIJa
b:contribute	=L=_N
b:contribution	dA-2S
b:contributo	@MLM_
b:control	<LUIS
b:contrôle	<CY9V
b:convict	EMBHe
b:cook	BG>^K
b:copi	MH:f>
b:copper	^IWa4
b:copy	3ALXW
b:corn	BMHFb
b:corner	SFL=U
b:corolla	<EOB[
b:corporate	CGBDb
b:correction	,I;l?
b:cost	ZS'PM
b:cotisation	FI>Ga
b:cough	bNTJ;
b:could	lA"CH
b:council	.=O-o
b:count	_?0IU
b:counter	a=B];
b:country	BNaDB
b:county	WG@;a
b:coupon	QB"5t
b:coupée	KLCFb
b:courier	5J:>n
b:cours	<JDYV
b:course	)B?Ve
b:court	K:NPT
b:cover	99m.F
b:coverage	6<kH=
b:crack	QKcD;
b:crat	=M<^K
b:creat	C@DAa
b:credit	+,M@u
b:cros	@NYFO
b:cross	?JGGg
b:crown	6IYa?
b:cs	BLCGf
b:cuenta	Xa95<
b:cuota	cG/6J
b:current	@<d8I
b:customer	K=XAM
b:cut	g:"NO
b:cutt	8NNKg
b:cycle	;D:Hj
b:d	F<Y7P
b:d'expiration	;EZBM
b:d'ici	eJ9Z4
b:da	i6D/A
b:dacosta	EN:aM
b:dagteken	<D;@g
b:daily	BJ;:h
b:dal	;EU@S
b:damit	@LAUZ
b:dan	6DSb3
b:dance	?CABb
b:dann	=J?_H
b:das	ELG5^
b:dat	XFRR>
b:data	8?P6]
b:date	R?IA_
b:dated	IA88n
b:datum	W9+2X
b:daughter	OD8?e
b:day	L9M[N
b:days	dLO3B
b:dc	cNNH?
b:dd	[=;>Y
b:de	W9XDK
b:dead	9Kc:I
b:deadline	a+(f8
b:deal	4;[4X
b:dear	G<WBW
b:debe	mI<46
b:debit	Xy'=)
b:debt	gJ7>D
b:dec	BLFCd
b:deceas	7H?Di
b:decide	BK8:g
b:decision	,B6Ll
b:declan	YLJ8W
b:declaration	9INaM
b:deduct	Wj>D7
b:deductible	EMHMb
b:deduction	a</3L
b:deed	3E>Ij
b:defence	9I6R_
b:defendant	6H?9n
b:degree	<E3[_
b:dein	@M@Dd
b:deine	?IKA^
b:del	I,ISR
b:delinquent	g>4@A
b:deliver	2<-Wa
b:deliveri	>LDFd
b:delivery	2;D*v
b:delle	RA<BW
b:dem	N7K7a
b:demand	]D;>M
b:demande	<J72o
b:denpasar	GNF8g
b:dental	FG:Bo
b:dep	GDFKa
b:depart	BM>Dg
b:department	7C6Sf
b:departure	<F79p
b:deposit	b:55R
b:depot	AM=V[
b:derrama	hIIE9
b:des	D6TQS
b:description	6AFJp
b:desk	aGTEB
b:detail	B>SaG
b:deux	aKa@8
b:development	>JZET
b:devez	lL>E0
b:devic	>FNBX
b:device	<>^NL
b:devolución	-C5[U
b:di	X=]3C
b:diary	?N8a]
b:did	+K3Bx
b:didn't	;L;@k
b:died	DMFFa
b:dienstag	aG?S>
b:dient	aJC;E
b:dies	KAjJ6
b:diesmal	9_DIH
b:difference	R]@=I
b:digital	DK?Bi
b:dinner	=B;Wa
b:direct	"a)If
b:directly	BOFJc
b:disappear	4<cXA
b:disc	GJdF>
b:discharg	aE25_
b:discharge	XD.HY
b:disclosure	BLCJd
b:disconnect	@HTKR
b:disconnection	jNGH7
b:discount	Z?E3S
b:dishwasher	?IF@b
b:disposez	Y??[?
b:disregard	-MHBs
b:district	6J;1q
b:dit	SC@9Y
b:dividend	&H@?z
b:diwali	<K@eE
b:dnia	5@^:N
b:do	g3TZ+
b:dob	9<.7z
b:doc	?MHLb
b:doctor	@L<Ci
b:document	8B=[W
b:does	bHH@J
b:doesn't	dMAb/
b:dollar	cD-,S
b:domain	?IW?P
b:don't	%E_Fh
b:donation	BD@8h
b:done	;9LJa
b:door	I>I*a
b:dos	jNFA7
b:dose	';3aX
b:double	0@+^^
b:down	P=ICY
b:download	@M^]5
b:dr	?A3-r
b:draft	VA2PR
b:draw	L=EOY
b:drawn	e=<GA
b:drink	;LP>b
b:driv	/DOaQ
b:drive	5B^IO
b:driver	CI<[a
b:drop	W5?aA
b:dt	]C?:L
b:dtap	CKHJa
b:du	=CLP^
b:due	b6;i8
b:dues	V]70H
b:duty	^FA;L
b:décembre	@KA]K
b:déposer	XM?ZD
b:día	?<_>O
b:dû	aLINA
b:dürfen	aMNO@
b:e	RM_H;
b:each	U_(VE
b:earlier	<JXTO
b:earliest	4H5YZ
b:early	"B9Hv
b:earn	2HE<h
b:east	VLG@S
b:easter	,HR^W
b:easypayment	eKMO;
b:eat	@J:9i
b:edition	@ECDe
b:ee	?FB=e
b:eee	HMHFa
b:eerste	=LIKf
b:effect	?=b.N
b:effective	G=<9e
b:effectué	=I<?i
b:eft	NF@8]
b:eight	OH9<a
b:ein	[TYX.
b:einddatum	@?o=.
b:eine	[BY9D
b:einen	XJ>IX
b:einer	aKX;;
b:eingegangene	3DJJk
b:einlösbar	<F_<L
b:einspruch	CKAe;
b:el	T4MER
b:election	5HM:a
b:electric	VJI>V
b:electrical	DLV?V
b:electricity	2B^QN
b:eleven	@KOGW
b:elle	9VN>V
b:elternabend	<G@XS
b:em	8BW@Y
b:email	9HU_G
b:embassy	SJB9Z
b:emisión	>FB@g
b:empiezan	EKBAa
b:employee	DMJLa
b:employer	%E37}
b:employment	>FRBX
b:empti	[I@HH
b:en	HMEeG
b:enclos	FK/^Q
b:end	I8h5E
b:ende	O?_<?
b:ended	:BK4g
b:endet	I3dM@
b:ending	HGd8E
b:ends	*5n0H
b:energy	a@A6L
b:engag	@LWFQ
b:engineer	.A>Tb
b:enjoy	-Fa5^
b:enrol	LK<PV
b:enter	7HKWX
b:entgelt	=HDLe
b:entitl	6HTBb
b:entre	8J=Ua
b:entri	nKN86
b:entro	c>M^"
b:entry	X@aI=
b:envelop	QM>:[
b:envelope	rL=>2
b:er	R>OWJ
b:erfolgt	9KDFg
b:erhalten	0>;;q
b:erlischt	BFhE8
b:error	XNGZ:
b:es	E:_MK
b:essensgeld	?aHDG
b:est	O;LFW
b:estate	IH<>]
b:estimat	4BBXY
b:estimate	9H0=r
b:estudio	BHHJa
b:et	4=:jP
b:eur	o;.#A
b:euro	PZ)1W
b:eve	WLD@P
b:even	W=MCR
b:evening	BNHaD
b:event	?IOaD
b:ever	?LYGP
b:every	V<?OS
b:everybody	XJ>>S
b:everyone	JH8:e
b:everyth	WI69a
b:ex	6F9?m
b:exam	D@/eH
b:examin	@JMDa
b:examination	EE*fP
b:example	5Bq=3
b:exces	aI9EM
b:exchang	@F7Bj
b:exchange	6H2>r
b:exclusive	?MN>[
b:execut	AI?Be
b:executor	RK?BV
b:exemption	;FhL=
b:exercis	5J5Ap
b:exhibit	<G:?k
b:exhibition	<H0=t
b:exigible	j>:G<
b:exit	>MAYR
b:exp	,1l/B
b:expect	P65"g
b:expens	<JLMe
b:expir	34q*C
b:expiration	/;x1.
b:expire	91lS5
b:expiry	"6~/(
b:export	CKAKa
b:extend	QD[5G
b:extinguisher	FNeI;
b:extra	U8OVH
b:extraction	FLFKa
b:eye	=I/fX
b:f	Y;T3J
b:faciliti	@LL;b
b:factory	9LdAE
b:factura	3H9aO
b:facturación	CMBIe
b:facture	IA*7i
b:factuur	FKCKa
b:factuurdatum	=A@Bd
b:fahrzeug	@IU9Z
b:fail	3I;Cu
b:fair	OG6UX
b:faire	cHY;6
b:fait	=F77m
b:faktura	=J<Bk
b:fall	e7Q+?
b:famill	aHIL@
b:family	O@S6T
b:fancy	_N;TQ
b:far	8Ja?P
b:fare	FGY3T
b:farm	CFBNa
b:farmer	SF;AS
b:faro	IM>Dg
b:fast	7I9aa
b:father	@LJLa
b:fatura	CK@De
b:favour	XLX9O
b:favourite	?HIB^
b:fax	<MG>j
b:february	lFU92
b:fecha	UJ2RQ
b:fed	=KEJe
b:fee	pI)(H
b:feed	cL>H@
b:fees	~<?%-
b:fell	9EK:j
b:fence	7F99l
b:fermée	FDCIb
b:fernfest	>><g9
b:ferry	SL9;b
b:festival	MK;Fc
b:fetch	>DWaG
b:few	?LOD^
b:fibre	ZA:CV
b:field	:L]>P
b:fifty	GNeN>
b:figur	@HIV[
b:figure	V^=DG
b:file	3RGcT
b:filed	6HLaL
b:filing	HE2h<
b:fill	MA1aL
b:film	8J>>j
b:fin	G6VRJ
b:final	dKLAC
b:finance	NC?Da
b:financial	@JMO[
b:finanzreport	DKELb
b:find	CIV>]
b:findet	AHFBa
b:fine	j?&)D
b:fingerprint	6M>eJ
b:finish	26m"N
b:fire	;Ef6G
b:firm	PEF<X
b:first	]T.6W
b:fiscal	AL@Jd
b:fish	PIfN8
b:fit	RH[;F
b:fitt	K<+0k
b:fitter	PK:Ba
b:fix	aFh7-
b:fixed	@?k2B
b:flat	<?URT
b:flight	4H.4~
b:floor	7H1Gr
b:flower	@M:aT
b:flu	:L8dR
b:fly	7BU[N
b:flyer	@L=Dd
b:flying	YF8<T
b:follow	T>&NZ
b:food	3GDNl
b:force	/C_.Q
b:forecast	XK<DQ
b:forget	1JS6i
b:form	6@.nK
b:fortnight	Va6JA
b:forward	EG9cK
b:found	[B2>R
b:four	P;QAT
b:fr	>KCdB
b:frai	CF<[W
b:fram	:Da@L
b:frame	FLiH8
b:free	1?RGa
b:freeze	PK@M_
b:freiburg	EIBEa
b:fresh	@FZ@W
b:fri	[:(a<
b:friday	J7NRP
b:friend	8Hh5G
b:frist	d=P:;
b:from	WM<:_
b:front	aIG:Q
b:fuel	JGK<Y
b:full	e.V=@
b:fully	7LaEP
b:function	BMU^@
b:fund	W6Y%M
b:funeral	BC;:h
b:further	SB8SS
b:fällig	^,Ca1
b:fälligkeit	]399N
b:fälligkeiten	aEIIE
b:fünf	BKaED
b:für	UDR=N
b:g	FBT8Y
b:gala	MK@?_
b:game	5IACm
b:gaps	>NCFd
b:garage	Y@M5O
b:garanti	9DaFN
b:garantie	0?|0%
b:garantía	5Kp:/
b:garden	3;F.k
b:gas	>EJL]
b:gate	FC]'R
b:gave	:B]2Y
b:gaz	COHMa
b:gb	:Dm;9
b:gbp	>NBEd
b:geb	EJAGf
b:geben	@LZX@
b:geboren	>B9@i
b:gebühren	a8EED
b:geld	i>3@?
b:geldig	:>Y:R
b:generat	AJB>j
b:get	]>CNJ
b:gets	u3L01
b:gett	:BIaO
b:gibt	>K8Sa
b:gift	=Z+,i
b:gilt	PBY3M
b:girl	GIB=b
b:give	];WN<
b:given	X=H"a
b:giving	<GU9W
b:glas	EJ^?D
b:go	TaG<M
b:goes	N3D"f
b:going	P<R:T
b:gold	=JL@a
b:gone	)Ba4V
b:good	D<cBH
b:goodbye	2F[@R
b:got	G6PST
b:gp	GMBCc
b:graag	eE9]5
b:grace	uD=9&
b:grand	HOJEa
b:grant	27a+Y
b:gras	MM=AZ
b:grateful	kMF>8
b:grave	aNaM7
b:gravel	SI?AS
b:great	@LBCd
b:green	8H_WE
b:gros	<F<Hf
b:ground	[]2<H
b:group	9JL=a
b:grundsteuer	dGBE=
b:gst	9IA;m
b:guarante	)@u/4
b:guarantee	.>x80
b:guest	4H@<n
b:guilt	aNGFA
b:guitar	NN@I[
b:guthaben	4CAIn
b:gutschrift	:C=>j
b:gym	>U_DD
b:générale	DH>;d
b:gültig	0=Z,V
b:haben	DEV9Y
b:had	(W'I{
b:half	r<)NA
b:hall	D=LJa
b:hamburg	DL@Bd
b:hammer	;JDLf
b:hamper	2a<Ba
b:hand	O:FOU
b:happen	h]=A2
b:harbour	X6Q8P
b:harbourmaster	WKH@R
b:hard	:M?Cj
b:harold	@IEGa
b:harvest	5?B9m
b:hasn't	kL81M
b:hasta	Q7TOE
b:hauptuntersuchung	6Ej-C
b:have	Q=T]A
b:haven't	KAgF=
b:having	QJ@aA
b:he	XC,KS
b:he'll	GIZ3U
b:he's	gI>T:
b:head	QGC8^
b:health	+SFhO
b:hear	D>4cV
b:heard	8KYAS
b:heat	XBI6R
b:heater	>^EFT
b:hector	=JHLe
b:hedge	6D5Qf
b:heeft	ACM<[
b:held	W?%Ea
b:hello	*Fa@Y
b:help	dEF:D
b:her	L92Bi
b:hereby	IJ^@H
b:heritage	;HY;[
b:het	W38LS
b:hexavalent	;DE=j
b:hey	@JV[G
b:hi	J7RPP
b:hiermit	TG5[L
b:hill	>K@@i
b:him	EA>UZ
b:hire	a7Z-E
b:his	F=IWQ
b:history	8DACo
b:hiya	4EL;d
b:hm	aK?BL
b:hold	R:aR9
b:holiday	aK(,[
b:holli	EN?Md
b:home	;?>Jk
b:honour	QG]6D
b:hope	SL:5[
b:hospice	KD=]K
b:hospital	]Ca/@
b:host	KIC;a
b:hot	>AV@R
b:hotel	]:-TL
b:hour	1D8Np
b:house	T@a?F
b:how	>LOYM
b:hrs	:GX_D
b:hurry	XC?:]
b:hut	TLW:L
b:huurcontract	@IdB?
b:hygiene	FMaCC
b:hygienist	?I<[M
b:i	MO;1c
b:i'd	yI6H&
b:i'll	L@00c
b:i'm	%F01~
b:i've	SK2=^
b:ich	hD3J?
b:id	7HJaR
b:ie	=C>@f
b:if	S?FeB
b:ignore	"G56~
b:ihn	^Ua87
b:ihnen	@;09n
b:ihr	"4pBA
b:ihre	J#dMI
b:ii	GK:Bd
b:il	G0UCV
b:ill	8MIW[
b:im	TE?@V
b:immer	UX?BH
b:importe	P_:4P
b:impos	@IACg
b:in	X=DZN
b:inc	CHCCc
b:inception	WF8A_
b:includ	Q9MOP
b:increase	6G;Ho
b:indemnison	9LLMf
b:indemnity	KLbK:
b:inform	;MMVZ
b:informamo	@L^HE
b:information	=^e:9
b:ingresaremo	4MJCm
b:ins	FMGOa
b:inscription	?HLB^
b:inside	ELZ@L
b:inspect	6D4>s
b:inspection	&8ZIX
b:install	>D4Ao
b:installment	X57HQ
b:instalment	kT&2A
b:instead	9J/aa
b:insur	<BW5T
b:insurance	":s1I
b:insurer	.FN2n
b:intend	4NUFf
b:interest	U6G2W
b:internet	<GB?k
b:interview	;G-_U
b:into	=8;Jk
b:introductory	4EhD?
b:inv	;G@Di
b:invit	>J9WY
b:invitation	CJ4Rh
b:invoic	WK>?R
b:invoice	O<)1d
b:inès	DJEIa
b:is	[IU:N
b:isn't	bCSD@
b:iss	@HOFY
b:issu	%@K0v
b:issue	B?L0a
b:ist	W4PVD
b:it	b@XN9
b:it'll	3aNPQ
b:it's	U=eZ3
b:item	7@:iF
b:its	4MX7^
b:itself	UZ@IL
b:jab	>J@aY
b:jahr	YSZ8?
b:jahresbeitrag	Nj;=2
b:jahresbetrag	bGKI>
b:jan	WCC?P
b:january	Q<AOW
b:je	I7[SE
b:jo	CCK;_
b:joan	QG?YK
b:job	:HSA]
b:join	<A),w
b:jonna	]KYF@
b:joseph	;L@S[
b:jour	YD<:Y
b:journey	?H]UD
b:judg	CLCCf
b:judge	XI8>T
b:judgment	9LFJi
b:jullie	>GQVP
b:jun	bB@@C
b:junior	bGBAB
b:junta	RD@B[
b:juror	=LABh
b:jury	:EM;b
b:just	LK@_N
b:k	J@^6L
b:kan	=E7g?
b:kann	DJBc<
b:karim	XK<IY
b:karte	DI7Eh
b:kaution	YG;>O
b:kayak	<JUGW
b:keep	f9XE9
b:keeper	WL@KX
b:kept	JG9U[
b:kerb	@Ja^7
b:kes	cD<DC
b:kestrel	=H?Q]
b:kettle	?K8aL
b:key	T@aK>
b:keys	GBiL7
b:kick	[C<@V
b:kids	M@@A]
b:kindly	i?IZ,
b:kitchen	=FHaM
b:kl	XH8AT
b:klasse	?H6ZU
b:km	=MHLf
b:knock	^H7DK
b:know	-C[g8
b:known	?MaKK
b:kommt	:?99m
b:komt	^I9X@
b:konto	^97?F
b:kontoauszug	DIFIe
b:kosten	aNHDB
b:kowalchuk	AFaDE
b:kr	^I>GE
b:krijgt	;G=Bf
b:kropp	gHAH;
b:ksh	bD51K
b:kundennummer	CIAHa
b:kunt	aKAEG
b:kwh	8E_HP
b:kx	@KJH^
b:können	7IfX4
b:kündigung	4Fg;B
b:kč	cF<E?
b:l'échéance	[I@HN
b:la	Q@Q:T
b:laat	=J?f=
b:labour	1Bc2K
b:lady	YL8BQ
b:lake	AM?Ae
b:lamb	aJ7?W
b:lamp	>H:WZ
b:land	RC+Ia
b:landlord	P;00g
b:lane	JCC5e
b:lantern	AKACd
b:laps	19o-B
b:lapse	8Ch<>
b:laptop	cHPH?
b:larch	LNaLD
b:las	0G,Za
b:last	HGaNH
b:lastschrift	:[DER
b:late	]8?#S
b:later	a8MU:
b:latest	n@4O6
b:launch	>G6En
b:law	WLJ?R
b:lawyer's	IJ:?c
b:lbs	FKEEb
b:le	F9MDa
b:leaflet	GL:He
b:league	@KBDe
b:leak	:JVEa
b:learn	>N:aI
b:lease	<JdJB
b:leaseholder	TKE_@
b:leav	K3ELa
b:leave	AUSc>
b:lebensmonate	CMILa
b:lectur	=JIJc
b:ledger	_J=DG
b:leed	DK<Eb
b:left	J>_;L
b:leistungsdatum	<EAHg
b:lent	?L@Gc
b:les	WA+DX
b:less	aK:WH
b:lesson	J:G]Q
b:let	F>^f,
b:let's	mH@66
b:lets	;LlB7
b:lettre	<Lh::
b:letzte	bC>CE
b:letzter	b<H=<
b:level	DI]?K
b:levy	jD3=?
b:lhr	BH<m4
b:library	6@KUa
b:lic	FMBMb
b:licence	-=x%;
b:licens	5I_MG
b:lieu	:G8Sa
b:life	KLaa2
b:lift	S@5/f
b:light	a@=JT
b:ligne	Y>4TN
b:like	oDEY*
b:likely	@MHKc
b:limit	H>H9]
b:limite	m@O?1
b:line	)>[6W
b:lis	BH<m4
b:list	%>?aa
b:listen	CO;bB
b:litr	<NE4j
b:little	=EX5c
b:live	J?M9[
b:load	I@E3d
b:loan	cC>PF
b:location	aFYH:
b:lock	"9]c?
b:locker	/DaOP
b:lodg	>4GaV
b:lodge	XI4[M
b:log	@NBVW
b:logg	9I7Hk
b:longer	LEaI@
b:look	:90aa
b:loopt	8?a3P
b:lorry	KFS=W
b:los	@I:>g
b:loss	8IKCd
b:lost	SAT<N
b:lot	fF4<F
b:love	YK=ZA
b:lovely	IOIf;
b:low	?LQAZ
b:lower	ALeAA
b:loyalty	AD6:l
b:loyer	_T:BE
b:ltd	KN<Ff
b:lucky	6J>Dk
b:lump	YH:IQ
b:luna	DMdK<
b:lunch	:F@Dj
b:lyon	FIAFa
b:läuft	4?j9;
b:límite	eBAC>
b:m	=8d,K
b:maak	]J@W=
b:machine	;FHH_
b:made	>>7Qj
b:mahnung	BJ?Gd
b:mail	<8JT]
b:main	=N?Bf
b:maintenance	X?9CU
b:make	h<:IE
b:maken	HI=aP
b:man	XG=9R
b:management	VE9VL
b:manager	=ETAY
b:mandate	4??Vd
b:manufacturer's	HK?Jc
b:mar	T=9=Y
b:margaret	VFb8A
b:marina	>IQDU
b:marine	BNCHe
b:mark	AGD<c
b:market	UI[@F
b:marri	=E99j
b:mars	YF9@P
b:mart	CL@=i
b:match	<H76q
b:maternity	;JQJa
b:math	9JQ>a
b:matrícula	gF?.H
b:mattres	<J:=h
b:matur	LB[;J
b:maturity	?8m39
b:max	ALEId
b:may	F=I_I
b:me	b>%MM
b:meal	[KLa?
b:mean	bUaV%
b:med	>GUCR
b:medical	1DNlB
b:meet	H<+Mc
b:melden	BMBaC
b:member	]RM2J
b:membership	"=l0E
b:mend	@LU@X
b:menu	4@2Rl
b:merci	]D5e-
b:met	D<LSU
b:meter	4ABJn
b:mi	M@83]
b:mid	JOBHc
b:midnight	S?_2G
b:miete	dY:D2
b:mietverhältni	@IaHH
b:might	cJ@<H
b:mile	8@_CM
b:milk	8KBFj
b:mill	SDI<Y
b:mine	?MEaD
b:mini	BJCMd
b:minimum	HDnC<
b:minorée	fNJI;
b:minut	4A5Xd
b:minute	:L>Ta
b:mir	^J?Z6
b:mise	;D==i
b:miss	o=.I?
b:mit	*X_VB
b:mm	GMAGc
b:mobile	I:Q8]
b:module	<I<bD
b:moet	ZH9Y:
b:moira	>@M>[
b:mois	<Jaa>
b:mon	N?.lB
b:monday	Q<4TZ
b:money	{:-+<
b:montant	5mCE;
b:montenegro	?IJIb
b:month	O_]?=
b:month's	W;6=f
b:monthly	bLS1;
b:more	2BYL_
b:mortgage	O9M.W
b:most	DM?^M
b:mot	,Ap/J
b:motion	?IBaK
b:motor	1HYFT
b:motorway	8aQHQ
b:move	7<GaW
b:moved	'?:Zi
b:mr	T:,Va
b:mrs	J;7Bf
b:much	/HT[Z
b:mulhearne	>D9Ek
b:multa	XJ?=R
b:mum	AFCKa
b:museum	7HGLa
b:muss	YC^9?
b:must	^<ZR9
b:mv	INBKa
b:my	R=?OV
b:möchten	LKS[=
b:möglich	<FXPR
b:müll	aIJIA
b:müssen	S]GI:
b:n	X=Q5N
b:n'est	aIWD8
b:na	QFbA:
b:nach	S?]S=
b:name	36FgQ
b:named	dMH;B
b:namely	bNKIA
b:national	@LFDb
b:natural	EMgA:
b:nature	BKEIb
b:nct	ENbG>
b:nd	L[:GQ
b:ne	&C_6^
b:near	EM<De
b:nearly	;LcKJ
b:need	a9Pd1
b:needn't	7L=Ak
b:neft	AKKLb
b:neighbour	7K??h
b:neighbour's	CK1Ap
b:net	[>7;L
b:nets	UH:?U
b:netto	cJCI=
b:neue	VHXN<
b:neuter	EL@^H
b:new	6XDI^
b:niet	7Ka<Y
b:night	R?=MX
b:nine	EE9Be
b:no	B9GJh
b:nog	PHW=Q
b:nominat	<IIIf
b:nomination	4H;fE
b:non	OG6@^
b:noon	VAQ[=
b:normal	PCU6]
b:normally	8K9;m
b:northbound	INHGa
b:nos	?K;?i
b:not	L9VLP
b:nota	FM=Eg
b:note	J>8-h
b:noth	A=F)j
b:notic	?Hb>R
b:notice	3=UM_
b:notre	[I_C9
b:nov	DLDJb
b:november	CNGId
b:now	Z<NCL
b:nr	3DZCR
b:number	Z:FaC
b:nur	6?T.b
b:nurs	^NQE@
b:nurse	:JII^
b:ny	fDMK<
b:nächste	;<U]A
b:nämlich	aL^K9
b:née	FJCFa
b:o	U?I3W
b:oa	CMIKa
b:objection	*I5x0
b:oblig	GNC@]
b:obra	=M_CG
b:occupy	ENcH>
b:och	>GUCR
b:ochoa	aK5GS
b:oder	]JCY8
b:oduya	DMXa;
b:off	RGZ?J
b:offence	3H9@s
b:offer	%@"M~
b:offert	WE3;Z
b:office	R>-bQ
b:officer	8KM_O
b:offre	9E9Cj
b:ohne	^FV8D
b:oil	NF>VQ
b:old	,;J>j
b:olmo	@MTFR
b:oluwaseun	FF=Cc
b:once	aF[O:
b:one	eDP>A
b:one's	4F=<r
b:online	U9;b@
b:only	@<[SP
b:op	H?QEX
b:open	<==Wc
b:openstaande	SIF@V
b:operation	NI=QY
b:opt	8G8gA
b:option	ON>VR
b:or	[=FDR
b:orchard	>MECi
b:order	HT>7a
b:ordinarie	j@KI6
b:ordinary	8G9:s
b:organ	GJ@?d
b:original	8H9Se
b:originally	9KJJe
b:orlando	JOXa8
b:other	Q?UJN
b:otherwise	a^]9+
b:ou	RM?a4
b:our	H?":~
b:ours	;HQBa
b:out	9MaIQ
b:outage	EK5?n
b:outside	6KS6X
b:outstand	eF3R;
b:outward	BIE:g
b:overdraft	6FdFN
b:overdue	SJ<5d
b:overnight	DN=Hf
b:overpaid	SN>JY
b:overpayment	Ka?<M
b:overtime	1JAaa
b:owe	_<'0U
b:owed	[>53P
b:owes	2K;>n
b:own	9G?Ua
b:owner	a@-NO
b:package	PCh>8
b:paga	bF<^/
b:pagamento	BFHIb
b:pagar	oKB>0
b:pagará	YK:>P
b:page	>CFaV
b:pago	_858L
b:paid	S=H.]
b:paiement	bC>BE
b:paint	WI39_
b:painter	<G:8l
b:pair	@K>Bl
b:pan	EMAIb
b:panel	CN;Di
b:panto	FG<8g
b:paper	-BaTS
b:par	D=<W[
b:para	UA<YG
b:parade	@J>Af
b:paragraph	@NFaF
b:parcel	@E0Nj
b:parent	P>O"]
b:parish	cIO7C
b:park	L=GdH
b:parkeervergunn	GHeE8
b:part	l/5"I
b:parti	OFO;V
b:participation	aHIL@
b:partir	;]AA[
b:party	2B3Xh
b:parvenir	cHS8>
b:pas	JB[3R
b:pass	)6v(@
b:passenger	BNIEa
b:passport	"<EiT
b:password	?BU>S
b:past	^Be84
b:patient	P@E0^
b:pawn	aMBDE
b:pay	{A'"J
b:payable	m6")M
b:payer	bCI8D
b:payez	c:75H
b:paying	d>/BG
b:payment	ha""M
b:paynow	gE@5@
b:payout	2GBIn
b:payroll	6@>Pl
b:pays	M:.2e
b:payslip	^E@ME
b:peak	=IDGi
b:penalty	cE:4H
b:pencill	?ND2r
b:pensión	BJGLa
b:people	5BOVZ
b:per	YUI2I
b:period	BBa@X
b:periode	EL7Ho
b:periodo	OF+9g
b:permanent	JN>Gd
b:permission	7HTNW
b:permit	/@~I(
b:permitt	<LRCa
b:personal	>GAAc
b:pesa	XME@R
b:pfizer	BCE>b
b:pharmacy	>GCHa
b:phil	>OOa@
b:phone	SA=VT
b:photo	B@4bP
b:photograph	3J;mC
b:piano	UFE:V
b:pick	4aAXa
b:piece	?KFLc
b:pink	_MGX8
b:pitch	TJlC1
b:pizza	BJ?Ha
b:plac	9=1Yb
b:place	L>^CI
b:plakette	>Li@6
b:plan	DIrL1
b:plann	<a3;_
b:plant	=H:9i
b:plate	4D]:U
b:play	MEU:R
b:plaza	>KGEe
b:plazo	R=7^J
b:please	[<Gd0
b:pledge	m=7A8
b:pls	bH@O:
b:plumber	EGB?a
b:plus	U<VHI
b:pm	LAMaG
b:po	>COA[
b:point	)<.Qn
b:police	>OQa=
b:policy	">nHE
b:poll	;F68o
b:pontoon	OJ?E]
b:pool	1AP3a
b:por	^@F[F
b:port	@FK:^
b:portal	8F4eN
b:portfolio	@GDZQ
b:portion	hH6<Q
b:porto	]E7?N
b:portrait	@JB=f
b:pos	=MAFk
b:position	>JWHT
b:possession	5CiAA
b:possible	iOAD<
b:post	D>?V^
b:postal	@LaV@
b:poster	>JZ]B
b:postmark	d>62N
b:pot	QGA?Z
b:potato	UKF>W
b:pottery	@FJB_
b:pound	aJ?:H
b:pour	>8U]I
b:pouvez	<K_V:
b:power	J@a0H
b:practice	W@X:H
b:practis	EKbE@
b:pre	2CRdL
b:premier	fIIG=
b:premis	0Em8>
b:premium	n4G4?
b:prend	=D]?J
b:prepaid	J?PWO
b:prepar	2D4:x
b:prepayment	_J<ER
b:prescription	ACT=W
b:present	BRq68
b:presentation	ENJd>
b:president	=J@Bg
b:pressure	BL?Dc
b:prestaçõ	i>JJ8
b:previou	+C)A~
b:pric	/E</p
b:price	EG9%p
b:primary	ANBEg
b:primer	8LEEh
b:principal	YM6ZJ
b:print	K:E9_
b:printemp	AL?[M
b:prior	aLAJF
b:private	EI>Bc
b:prize	-G77t
b:pro	i=7@G
b:probation	EN;Gh
b:process	4E7Bw
b:prochain	I:5aH
b:produc	BLGMc
b:product	2Gf<@
b:professional	KLbK:
b:program	@NX@R
b:project	UC=CZ
b:promis	PA/.a
b:promise	=Lo>1
b:promo	AK6Hm
b:promoción	4J3Cq
b:promotion	?G-Dp
b:promptly	<NZXJ
b:proof	6F2n;
b:property	Y<19a
b:protect	1Gk5A
b:protection	IFq>.
b:provid	hMHH;
b:prélevé	6oCG0
b:prélevée	:cFGA
b:prélèvement	lS7A6
b:prélèveron	aUH@5
b:prévu	J@9XV
b:próxima	7BP9^
b:public	3[:@a
b:publish	;@<<n
b:publisher	<KACe
b:puede	OF9k/
b:pump	J@YSJ
b:pune	KOFJa
b:purchas	LCH?a
b:purchase	;=Q=c
b:purchaser	hJ@D:
b:put	a4'ZK
b:période	@KVJQ
b:póliza	5CM;a
b:q	WG<;Y
b:quarter	Z9:0U
b:quarterly	?;XDa
b:quay	:J>Cf
b:que	b=HHB
b:queda	8F<Em
b:questionnaire	;J:p0
b:qui	;J]BV
b:quid	eJ=4D
b:quimper	DKBEb
b:quiz	<HDEf
b:quot	9N@Hh
b:quotation	4F5<q
b:quote	[=4>^
b:r	[B-@X
b:rabi	3ARbE
b:race	SE63^
b:raffle	8L>c[
b:railcard	DFdF?
b:rain	9J9>n
b:rais	.B=Xm
b:ramp	FNFMb
b:ran	>J0Dq
b:rata	SG>BU
b:rate	X8Y.M
b:rather	MK[S5
b:rating	aL=JK
b:raty	jCDB7
b:ravi	QMC8V
b:rawcliffe	VJ@AV
b:ray	BHV@V
b:raymond	]G9DL
b:rd	UT68P
b:re	MB2Na
b:reach	Q9NTN
b:read	8:<]d
b:reader	DEb<A
b:ready	7N%Rh
b:real	aB?Z@
b:rebate	BD5;j
b:recall	?I:?h
b:receipt	SA)M^
b:receiv	F5*Fk
b:receive	DBM0b
b:reception	^NI?N
b:recevrez	?KGCd
b:rechnung	WH=ES
b:rechnungsbetrag	JEF?]
b:rechnungsdatum	8D@Cj
b:recibido	4F@Ej
b:recibirá	;NHDg
b:recibo	Y258Y
b:reckon	GKK=^
b:reconfirm	ANa>L
b:record	F@LH[
b:recover	ZD@MK
b:recovery	]M=@N
b:red	?N^a9
b:redeem	AAP1^
b:reduc	VJ_A@
b:reducción	fIDD<
b:ref	5DRBa
b:reference	NF?XQ
b:refill	<KM<a
b:refresh	<Gl:2
b:refresher	8GW=X
b:refund	":(H~
b:refus	ZEh=1
b:reg	<IA<o
b:regatta	PHB@a
b:register	;3>aX
b:registrar	WKBQ@
b:registration	]8W-G
b:registry	QK<WN
b:rego	C@e4K
b:rehearsal	OG;NY
b:reimburse	SH1A_
b:reimbursement	6L?@l
b:reiseversicherung	>EX?O
b:reisezeitraum	HNCHa
b:reken	9K>@m
b:releas	>A-:m
b:release	GH>?c
b:relevé	7=:5o
b:remain	[]S*A
b:remainder	iJK=8
b:remboursé	9L;?i
b:remind	RLdD8
b:reminder	+F2Vk
b:remit	kA)+I
b:remitt	VC?=S
b:remov	@CSG[
b:ren	<IVDP
b:rendez	PL>=[
b:rendre	OA4h1
b:renew	JKb8B
b:renewal	16g#P
b:renouvellement	?M=YR
b:rent	dG76N
b:rental	FXaL=
b:reopen	;D7<j
b:repair	%BB3m
b:repay	aI9;K
b:repayment	w3(25
b:replac	5DO:k
b:replace	XDO7V
b:replacement	[F0:Y
b:reply	#@&Z_
b:report	?>BV^
b:request	Y8"dO
b:requir	T8m(=
b:reserv	8MKRZ
b:reserve	<M?>i
b:residence	AHa=K
b:resident	4DQ4^
b:respect	?OZMK
b:respond	=J?@d
b:rest	l>A(E
b:restart	7JE?m
b:result	5@C2r
b:resume	CKBBd
b:resurfac	HLGFb
b:retail	DLDJb
b:retest	?MXh4
b:retir	BH;Ag
b:retirement	>GFKf
b:return	*8'o[
b:rev	@EACf
b:revenue	YE=<T
b:review	"7"Wz
b:reward	FJDJc
b:reçu	3?C?q
b:reçue	8IZ>T
b:riding	PK??Y
b:rijbewij	EHlA2
b:ring	QF.cE
b:rise	K<>Jd
b:river	;JYXI
b:road	D?OKW
b:roll	?HBYR
b:roman	@LHEc
b:rond	WB@AT
b:roof	:?LGa
b:roofer	ZKA@Q
b:room	J<Td?
b:rosslare	JNFCc
b:rota	7H:V_
b:round	S?/Dd
b:route	GJ4Hj
b:row	]JQ>F
b:rs	aI-BP
b:rsvp	6D5gD
b:rt	@IBFg
b:run	P2UJL
b:runn	9KRH]
b:runs	@K]*O
b:règlement	nB6=:
b:régler	oA/2;
b:régulariser	cNEI=
b:réparation	bMMN>
b:résilié	<G=Fe
b:rückzahlung	6IKLk
b:s	S5][;
b:sa	?KSH^
b:sacco	kF=F5
b:safe	W=X;H
b:safety	;IjC>
b:said	fG6N@
b:sail	>>]7M
b:salari	DMDMa
b:salary	@R*@g
b:saldo	P?6;^
b:sale	6A"9~
b:salt	<L<a[
b:same	QJ2Pa
b:sampl	FJ?=f
b:sample	@G;W]
b:sans	dCD[<
b:santé	?L5a[
b:sarà	6H>Ck
b:sat	@9<cM
b:saturday	[;9YH
b:save	7IBEk
b:saved	8aBHW
b:saver	9HfB>
b:saving	@]D5Z
b:saw	:K=Gk
b:say	VaBa7
b:saying	9NHHi
b:says	[8QX?
b:scadenza	R]^-4
b:scaffold	3F;9n
b:scan	1B,Ue
b:schedul	T]-0H
b:schedule	[5@a=
b:scheme	5CK6i
b:school	?9QH^
b:school's	XL=AT
b:scout	PJN>W
b:scrap	UL<CQ
b:screen	8EPWS
b:scrutineer	:M=k5
b:seal	2@VGS
b:search	?G:?f
b:season	E:[HP
b:seat	mF1X<
b:second	}7%"8
b:secretary	TCKa;
b:security	JIJ@]
b:see	c8Q"H
b:seed	HA?5e
b:seen	IF79j
b:seguro	IFL4]
b:seit	8D3=r
b:self	aM;BV
b:sell	1DM7g
b:seller	?F9:j
b:semester	OL>]J
b:send	G7:jG
b:senior	XCU9L
b:sent	4=+[n
b:separately	JNKFa
b:sera	#i%"b
b:seront	MHD<[
b:serv	*CARj
b:servic	1>OJ]
b:service	I/UAW
b:será	5IR>Y
b:session	M;FaI
b:set	a51*[
b:settl	Q@0'g
b:settle	~@'%+
b:settlement	lA6=:
b:setzen	aFKMB
b:seven	_GJ?I
b:sewer	NI9>[
b:sg	JO@Mc
b:shall	GOT6V
b:shar	8A/[i
b:share	P>M5V
b:she	(IMOa
b:shed	1KeHR
b:sheet	:J<hH
b:shelf	7I7dP
b:shift	OGR;U
b:ship	[93=Q
b:shoe	<EE^U
b:shop	O8U-[
b:shopp	RL?<Y
b:short	:MVFY
b:should	I=>XX
b:shout	8K<cM
b:show	RD7Fc
b:shown	@?8?n
b:showroom	HO;Lf
b:shut	Q=NDS
b:si	O7?cE
b:sich	&BVYV
b:sick	>M]OZ
b:side	2I78u
b:sie	SCGaA
b:sig	@KDGb
b:sign	<<>bX
b:signature	*;MFa
b:signé	>LBaN
b:sim	?MKJZ
b:simply	LO?Mb
b:sin	_D;:I
b:since	"C8A~
b:sind	aI7WD
b:sing	<J@?i
b:singapore	4G9_M
b:single	@[TJG
b:sit	ZL78]
b:site	GGg:B
b:sits	QJC7_
b:six	H:@]Q
b:skip	?@W:]
b:skonto	aLEK@
b:slip	LGWn%
b:slot	,F6Ze
b:small	5G9Cr
b:snow	NN>Da
b:so	hCV?8
b:social	5GAEi
b:sofa	SH;B_
b:sofern	OLW?O
b:soin	HKFHa
b:soit	rF0Q(
b:solar	=J;Ih
b:sold	'B,.~
b:solde	>JEHc
b:solicitor	2D86r
b:some	?K@>h
b:someone	?NBIe
b:someth	6MYOQ
b:somit	NHcA?
b:somme	WZ65I
b:son	8De:K
b:sonntag	@J@Be
b:sont	GKCBa
b:sorry	TF9<X
b:sort	TI;8[
b:sous	YLYI>
b:south	XKB?U
b:space	HNfH;
b:spare	7H98m
b:special	9J1?s
b:speed	IK9Ea
b:spend	&?cHQ
b:spent	Q@f49
b:split	aLLN?
b:sponsor	=G:[]
b:sport	IE?8e
b:spot	XM[?H
b:spread	c=?II
b:spring	S<85]
b:spätesten	R:ZBK
b:squar	LKF@a
b:square	QKE?T
b:st	WL@OL
b:staat	2F6:s
b:staff	4=AKi
b:stair	BMDaE
b:stairlift	?JUDS
b:stairwell	9FMBa
b:stall	0IS?a
b:stamp	[?]8>
b:stand	M8MNR
b:standard	AGT@V
b:start	@B;Jj
b:state	IAZ=O
b:statement	0A.J~
b:station	0H=Yd
b:stationnement	:IGIg
b:statu	7EeAG
b:stay	H:X0V
b:steigt	AHADe
b:step	XH;^>
b:sticker	9?d9J
b:still	a<ALJ
b:stitch	8F<=m
b:stock	=G6Dh
b:stood	@MA^T
b:stop	K6jU7
b:stopp	/EZI[
b:storage	7@eX=
b:storey	LN@La
b:street	"@KPe
b:strike	3B2Av
b:string	=IZHL
b:stub	_JMR9
b:student	97Z*Z
b:studio	TEa3E
b:study	HNeF<
b:su	EFmBB
b:submission	AJ:j6
b:submit	:K<cO
b:submitt	?E3bP
b:subs	ZC[;F
b:subscription	GXu2-
b:such	QK;A]
b:suite	9K@Jk
b:sul	9EAGi
b:sum	nY6&:
b:summary	8@6Fq
b:summe	V?B:R
b:summer	N<-_Y
b:summon	:M;[Z
b:sun	7@1aM
b:sunday	^9"RS
b:supper	4C;Oi
b:suppli	GNcG?
b:supplier	GI<8c
b:supply	7K68w
b:support	?Dd:E
b:sur	GZCe;
b:surcharge	cE8:F
b:sure	lLB5:
b:surgery	RF72a
b:survey	>J>dP
b:suspend	8IICc
b:swap	NB3[R
b:sweep	:LHAi
b:swim	CMP=X
b:swimm	<HK<a
b:switch	"<^VS
b:syndicate	E?IAa
b:séjour	AFY@O
b:t	OAZ@J
b:tab	hJBC=
b:table	GE7XU
b:tablet	?E[^=
b:tag	0_d??
b:tagen	WK=DQ
b:take	]V4>M
b:taken	Le59V
b:taking	V>8[J
b:talk	*FM;k
b:tank	WAaO<
b:tanvi	>I[FO
b:tap	QHF?X
b:tard	U?NPI
b:tarif	9FDGe
b:tariff	7Ad:H
b:tarjeta	R=kA.
b:tarn	<JB_J
b:tast	5E<>o
b:tax	T;P5V
b:taxi	LDZ9P
b:tb	<IZGX
b:te	Z:1.Y
b:tea	BI<YW
b:teacher	7ILVV
b:team	LBGaK
b:technician	>G<@i
b:technique	@La?C
b:teilbetrag	N9BDT
b:telephone	H?8=a
b:tell	"DTs;
b:temporary	3Hc9L
b:ten	@9V1a
b:tenancy	6=h9G
b:tenant	5:D]]
b:tenant's	<Ga<R
b:tenth	iJ9?=
b:term	N<a4J
b:terme	GJjD5
b:termin	Y=31U
b:termina	NCT9Q
b:terminat	/;s06
b:terminate	8AgS>
b:termine	??X?R
b:terminer	iDGC6
b:terrace	;I>WU
b:teruggaaf	=KMOc
b:test	"<KNe
b:tetanu	FHS?]
b:text	1FS]G
b:than	U?HWG
b:thank	I>.:h
b:that's	g=a?,
b:theatre	8FQ?Z
b:their	L?,[W
b:them	I<ZRH
b:then	M/(^b
b:there	9?QBf
b:there's	AH77j
b:therefore	_?J?L
b:these	Y=Z?A
b:they	A;dID
b:they'll	8IMk5
b:they're	cHR]2
b:thing	=JOeC
b:think	:L4p;
b:third	lB-T;
b:thirty	WH^?<
b:thornaby	FG?E_
b:those	cBQDC
b:three	e<K/H
b:through	J7j3F
b:throw	?NCHd
b:thru	35a4P
b:thu	=F?aT
b:thur	IB3/e
b:thursday	[;ESH
b:tick	^N@[:
b:ticket	1<XTT
b:tiene	RFS=L
b:til	:I^BR
b:tile	?N[;R
b:till	N7^<M
b:time	hF<HF
b:timesheet	;GB_Q
b:timetable	8E3<p
b:tin	XMKW@
b:tine	JMFIa
b:title	;H7:r
b:titre	<HT<V
b:to	L=VZM
b:tod	GO>Me
b:today	IBU3[
b:together	VOb<:
b:told	BH-Km
b:toll	9[OVO
b:tomorrow	SF=;[
b:too	JC:aN
b:took	,B_7a
b:top	ObF0L
b:tot	=2OI[
b:total	X0:7V
b:totale	Ua:D7
b:tour	2G6;r
b:tourist	OL^J<
b:tournoi	9G:?i
b:toward	4IUcH
b:town	LC5I_
b:toy	WL>WI
b:tractor	bF:MF
b:trade	?D_6O
b:train	6Ca.X
b:tram	<IOFZ
b:tran	=F;Ej
b:tranche	fG8H?
b:transaction	HB8:d
b:transfer	_8M(P
b:transferr	@F=Df
b:transport	EZ@DQ
b:travaux	DMDFb
b:travel	9<_EP
b:travell	BH<<g
b:treasurer	^?I1M
b:treat	1IC<i
b:treatment	;EO]K
b:tree	9D@ZU
b:trial	K;W6P
b:tried	?MKMe
b:trimestre	S@@CU
b:trip	;>aCS
b:trout	ML8>d
b:truck	9G8Ah
b:trust	KHa:H
b:truste	WLB?R
b:try	a988L
b:tu	FGt;+
b:tue	8D9bJ
b:tues	cD6[@
b:tuesday	F9<_P
b:tuition	hIA=?
b:tuned	5KILk
b:tuo	=GU;S
b:turn	VBV.N
b:tv	9K9Cm
b:twelfth	S]ZB5
b:twelve	>HaCL
b:twenty	NLa=K
b:type	7?9Ap
b:typed	FLFAb
b:tyre	@GSBX
b:u	_4>GM
b:uitbetal	7A=Fl
b:uiterlijk	c3BW7
b:uiterste	V;<AP
b:um	YAYN4
b:umlage	dNNN;
b:un	EJY@L
b:und	T=Q6P
b:under	X9X+I
b:une	=MA[P
b:unfit	NO@Na
b:unit	=>cKI
b:university	6D]BO
b:unles	v[c*"
b:unpaid	h7+4F
b:uns	;CZf.
b:unser	DIW=U
b:until	@8gJK
b:unus	;JBa[
b:updat	5AU>]
b:update	IA-XZ
b:upi	JKB@a
b:upload	,J1vA
b:upper	CKCEb
b:upto	_@e84
b:ur	D=l8C
b:us	P<JbB
b:usage	BK>Df
b:usd	XDO;M
b:use	?6jBG
b:used	">f*a
b:user	FL<Db
b:using	6Ja;S
b:usted	fDG8F
b:usual	a@@EG
b:usually	BMF@a
b:utbetalinger	7EGDg
b:utbetalningsplan	5IJIi
b:utrecht	AE<@f
b:uw	'&jSE
b:v	GA>WX
b:va	:FKZN
b:vacacion	9K:;i
b:vacat	:Kh9C
b:vacate	<NdO:
b:vaccination	1?Ug@
b:vaccine	=KDJg
b:valable	8@]6Q
b:vale	<EQUN
b:valentine's	BJCDa
b:valid	+:d8P
b:validity	35oD5
b:validité	=Hf=<
b:valley	=H;Di
b:valuation	4D7_V
b:value	:@GY]
b:van	=6SJa
b:van's	>MaHK
b:vashti	gFIJ9
b:vehicle	6AjL=
b:vence	VDl;,
b:vencimento	Oa8CB
b:vencimiento	[T^62
b:vente	CMBFc
b:verification	KNBGd
b:verliert	HJaI=
b:verloopt	9A^<K
b:verlängert	>K[=Q
b:vers	=E=W[
b:versare	jGBG7
b:versement	M;=7a
b:verser	jJ@H7
b:versicherungsbeiträge	bIJJ?
b:versé	8CADl
b:vertrag	8@X?P
b:vertragsende	9B^<F
b:very	GA;h6
b:verzoeken	cKJE<
b:vest	COAMc
b:vi	=F9=p
b:vier	SJZH@
b:view	;IB=h
b:vigor	=EK=^
b:village	4G]QK
b:virement	3>:?p
b:visa	LHK2Y
b:visit	5:J@n
b:void	7>iOB
b:vom	7C@<s
b:von	UKQ4O
b:voor	Q2CaB
b:vor	VD5>Y
b:voraussichtlich	6G_CN
b:vorauszahlungen	nHJC3
b:vos	T:6_I
b:vote	&G<nU
b:voting	:H7El
b:votre	0PkAH
b:voucher	2C:Ol
b:vous	M.RRL
b:voyage	=LVHV
b:válida	3>a:N
b:vóór	@0Zh3
b:w	I;IaD
b:wage	S00TR
b:wait	RD<Ia
b:waiv	RNG_8
b:walk	0J_=M
b:wallet	]BF>R
b:want	e;LW0
b:war	WG?DR
b:ward	:D7=m
b:warehouse	CNHGc
b:warranty	(;u)9
b:was	#A1@~
b:wash	:FR9b
b:wasser	aDB?B
b:waste	B=J>c
b:watch	:CJ7c
b:water	NSS/O
b:wattle	HK>Ae
b:way	:[4Ra
b:we	aL-<Z
b:we'll	Tk"DP
b:we've	=@PSW
b:website	QLeE6
b:wed	V@0g:
b:wedd	NB;K^
b:wednesday	QB:WP
b:weds	SG?_B
b:week	YE@LQ
b:weekend	2E.6y
b:wegen	FNENb
b:weight	=KFDg
b:welcome	;J2^]
b:well	8aV9P
b:wenn	iDV9.
b:went	6?.?u
b:wer	RG;XM
b:were	=F<3s
b:what	Tk&_4
b:when	yI1?=
b:whereof	CMFGd
b:which	UOJb?
b:while	<MQBY
b:whitlock	=E@Hi
b:whole	VIV:N
b:whose	nL@@3
b:wie	EUO3S
b:wij	d=)VA
b:will	:YQ5_
b:wind	:EX>O
b:window	H@L2a
b:windscreen	TJg=5
b:winter	U=;5a
b:wiped	8G^BN
b:wird	<aF.V
b:wire	aJKNC
b:wish	YNbR0
b:withdraw	CB7j?
b:withdrawal	fC<H@
b:withdrawn	I?VBT
b:withhold	KMV9W
b:within	N>0P[
b:without	a5._G
b:witnes	@KBEe
b:woche	aL??F
b:wochen	fF]:/
b:wohnung	<JYFP
b:won	>LAFf
b:won't	E>Q)_
b:wordt	W<,9a
b:work	.;[-e
b:worker	;KVEX
b:workshop	:J=Bh
b:world	CMEAc
b:worm	CE<YT
b:would	_?4PM
b:wren	JG<?a
b:writ	,JWb7
b:write	+JPk=
b:written	F@?WY
b:wrong	2L8lK
b:wrote	5K8Bs
b:wurde	6D7:o
b:wurden	AKGEd
b:wypłaty	6FGEi
b:x	5DY9Y
b:xx	SVD?P
b:y	B=PRU
b:yard	FL7Hk
b:year	OFhA@
b:year's	@<OQW
b:yearly	X=T5M
b:yellow	=KZa@
b:yes	:K9Hd
b:yet	;NSQQ
b:yo	<BN=]
b:york	fDMK<
b:you	H?fJN
b:you'll	1:T)o
b:you're	S;Za7
b:you've	UV<aF
b:your	<CxHE
b:yourself	aG9[;
b:yr	FPdU;
b:z	ZDE>K
b:za	2C7^S
b:zahlbar	h9%(G
b:zahlen	^B84U
b:zahlung	dB/8J
b:zahlungsziel	g>CB7
b:zaterdag	AID>e
b:zeitraum	NG3Ec
b:zero	_KaJ8
b:ziehen	Qg=@5
b:zinsen	>NHDd
b:zone	>E[4W
b:zu	mC19@
b:zum	F?LTR
b:zur	9?3Vc
b:zwei	hCB0E
b:{x}	L@eBR
b:¤	lW/3P
b:ª	UI?BT
b:º	JMAb>
b:à	eDXU+
b:è	QFP9S
b:échéance	TQL6M
b:été	9;9>o
b:über	1DFBj
b:überweisen	[<5*[
b:überweisung	R?4.a
b:überwiesen	D=JNe
bb:# #	9>S=k
bb:# %	RAR2T
bb:# .	>9TXR
bb:# :	]<k>8
bb:# a	XZY0@
bb:# abc	;G[DK
bb:# al	5L;aF
bb:# am	:?f[<
bb:# and	]@@MK
bb:# are	YLbB8
bb:# arriv	CMEKa
bb:# as	UN@KV
bb:# at	WGR?I
bb:# b	"<_PN
bb:# back	CG=-j
bb:# becom	aNLLB
bb:# before	aC%XC
bb:# beginn	Z@HNI
bb:# bill	2JXJV
bb:# bis	?MDZU
bb:# bought	?KBMf
bb:# by	yH&=6
bb:# cad	CKIMb
bb:# can	OMgH2
bb:# card	:GTJY
bb:# cash	;HKMg
bb:# charg	.6CKu
bb:# check	9JHKh
bb:# clos	bOKM@
bb:# come	UX;IJ
bb:# credit	4GCJn
bb:# date	9G3Bx
bb:# dated	9NJMi
bb:# days	a;XK<
bb:# de	;JBMh
bb:# delinquent	cJIM>
bb:# dob	EL<Kf
bb:# dollar	iH22H
bb:# drop	;J@Bg
bb:# du	AMHLc
bb:# due	Y:1WI
bb:# e	U9Ga?
bb:# each	L[D<M
bb:# easypayment	eKMO;
bb:# ends	?MlI6
bb:# eur	g?3/D
bb:# euro	Pa,2T
bb:# exp	AE@Ic
bb:# expir	8FdHD
bb:# fall	aBXH9
bb:# fecha	=KCAj
bb:# finish	IOaNA
bb:# first	:LDNg
bb:# fitt	DN@Jb
bb:# for	XKH.P
bb:# from	TaH<>
bb:# gb	@KaBE
bb:# goes	K=4Fb
bb:# h	XGQ3M
bb:# has	ZK76Q
bb:# have	;NOFZ
bb:# hrs	:GX_D
bb:# i	5JDHl
bb:# if	^I?7N
bb:# in	DH2X[
bb:# interest	5MKOl
bb:# is	|Q@:,
bb:# issu	:LVF[
bb:# issue	:NJOg
bb:# john	HOGNa
bb:# km	=NJLd
bb:# ksh	hF=I:
bb:# kwh	CLBKa
bb:# kč	cF<E?
bb:# l	OH5@]
bb:# last	OC,fD
bb:# leav	bHaI3
bb:# left	QH:H]
bb:# mile	?M[JL
bb:# month	?0r3;
bb:# more	<K^HT
bb:# must	VG3.W
bb:# nd	K]C=P
bb:# need	eLJI<
bb:# next	Q<iD8
bb:# no	_J=;K
bb:# not	CNCKa
bb:# notice	ANHLc
bb:# now	dLJO<
bb:# of	KSP0T
bb:# off	XI8DS
bb:# on	]p:L6
bb:# op	S9:HQ
bb:# order	;JAIl
bb:# out	e9<IB
bb:# p	FIb9I
bb:# paid	<D3Hk
bb:# payable	FC?@^
bb:# payment	nAJK5
bb:# per	cCVG=
bb:# please	fLMI:
bb:# post	<NDGj
bb:# pound	eMHA?
bb:# previou	@OONa
bb:# r	9KQHY
bb:# reach	?CWD]
bb:# receiv	%FHGz
bb:# rent	3MFMn
bb:# return	EMGJb
bb:# room	=LFKe
bb:# s	QE0YP
bb:# sat	TG@?U
bb:# setzen	aFKMB
bb:# shall	?CIGd
bb:# should	>I@Ya
bb:# so	K_R4F
bb:# st	NU:[H
bb:# stand	ON7Ha
bb:# start	=J]IM
bb:# still	NI>JX
bb:# tagen	WK=DQ
bb:# taken	5AMLm
bb:# tb	@M[MW
bb:# th	KY'7Z
bb:# that	.KHGq
bb:# the	OG=aL
bb:# this	7H?Im
bb:# through	cJ58F
bb:# till	;I<Hk
bb:# to	o7"KB
bb:# total	<KNLd
bb:# toward	9NMaG
bb:# until	DI7Bf
bb:# up	mM@C2
bb:# usd	dMNM=
bb:# valid	GM;Je
bb:# vom	BJ@Ih
bb:# want	bIOL@
bb:# was	K>7Fc
bb:# week	MFLfA
bb:# went	=J=Mg
bb:# were	/KLKo
bb:# which	QC9=[
bb:# will	RSD;R
bb:# within	<L>?h
bb:# wordt	rHFL-
bb:# x	>JUGS
bb:# year	"Cg:I
bb:# your	:KgJB
bb:# yr	<8jA7
bb:# {x}	:>f>K
bb:# ¤	_A++X
bb:# ª	UI?BT
bb:# º	JMAb>
bb:% #	;MCLd
bb:% fixed	?NWLM
bb:% from	HO=Nf
bb:% off	QH5Da
bb:% ¤	8LaOI
bb:. #	T<Y@G
bb:. bis	;M:_M
bb:. by	SMB^:
bb:. date	@K>Fe
bb:. on	UMc@;
bb:. ¤	_<?BM
bb:: #	QAY<O
bb:: clos	6KeD@
bb:: del	XJ:=R
bb:: friday	8MA<o
bb:: from	6HfBA
bb:: in	ZLbE;
bb:: invoice	4NJGl
bb:: it	<MkG5
bb:: last	4?DDm
bb:: mr	DMDDe
bb:: mrs	GLGAa
bb:: must	IL^U6
bb:: next	N?UQI
bb:: no	2I:6t
bb:: on	@HEIf
bb:: our	?NEEe
bb:: pay	WH;BO
bb:: saturday	4I<YS
bb:: the	JYD)X
bb:: thursday	COFAf
bb:: to	AK[a<
bb:: town	>LKBd
bb:: tuesday	aMGDB
bb:: we	EXC=Z
bb:: you	dCX,:
bb:: your	g6aK+
bb:: {x}	SDm79
bb:: ¤	[P,7J
bb:; pay	gOIM9
bb:; the	R@_6F
bb:; we	VJ=?Q
bb:; your	BMGDb
bb:a #	KEY2N
bb:a c	_=@DH
bb:a card	fOI9M
bb:a check	cI73N
bb:a cheque	kG>4A
bb:a copy	BNWb9
bb:a ee	JMHCb
bb:a free	KM:Eh
bb:a friend	?Ma=I
bb:a head	bLBGE
bb:a little	5KU=g
bb:a m	:LZ>N
bb:a member	SK_@C
bb:a month	N_XG>
bb:a new	G?U6X
bb:a partir	CMBBd
bb:a payment	n>DC4
bb:a photo	?N<g:
bb:a review	>NA_N
bb:a table	CNHe>
bb:a ticket	ALN;]
bb:a week	dAGD@
bb:a ¤	U@GJQ
bb:a été	:;:?m
bb:aan m	=KMOc
bb:ab #	>E9Jj
bb:ab :	0fQB=
bb:ab dem	:C8Fm
bb:abc #	;G[DK
bb:able to	MLa8K
bb:abonará ante	<KGGe
bb:abonnement est	=FKF]
bb:about the	3LA]U
bb:abrechnungszeitraum :	HN>Jg
bb:abrechnungszeitraum {x}	JN?Hb
bb:abzug bis	aJDFB
bb:accept by	9MdU6
bb:accept until	^M=]9
bb:acces to	GNiD9
bb:account #	ABHLd
bb:account :	,>5Zk
bb:account and	Ja?ID
bb:account are	<KK]O
bb:account before	QLT9T
bb:account by	Q5Q"a
bb:account ending	M;KM]
bb:account for	I?;@b
bb:account from	YbIK5
bb:account no	?Nb?@
bb:account number	fMHJ<
bb:account of	AKKMa
bb:account on	aV);I
bb:account to	aF:@K
bb:account was	@FLNa
bb:account will	BFYa6
bb:account with	]=BJJ
bb:accreditato in	@MLM_
bb:ach deposit	5LOOj
bb:actual read	HMGIb
bb:add it	eMGH;
bb:added on	?JJOa
bb:added to	JE?H_
bb:admitt :	GMDJb
bb:af op	CGaEB
bb:after #	>O<Ek
bb:after your	;HDFc
bb:again from	DLG;k
bb:again on	[R1&U
bb:agm :	?MLFc
bb:agm on	[MB@N
bb:agreement come	HNhJ7
bb:agreement dated	DK?Ii
bb:agreement for	DMdJ<
bb:agreement is	BJ>Hj
bb:agreement made	KNG@c
bb:agreement sign	;I8Eo
bb:agreement you	5LZGU
bb:ahead of	aH@AG
bb:ahead which	PNCa?
bb:akela by	XNIQ@
bb:allow until	=N>Fg
bb:along with	VHI;R
bb:also bis	fMD?=
bb:am on	CATaB
bb:am {x}	_GEW@
bb:amount :	?JJNc
bb:amount due	YCF<M
bb:amount on	aHJNC
bb:amount will	AMMKb
bb:an die	PLCa8
bb:an end	7Ga;M
bb:and #	7J8Eo
bb:and a	4K2Nl
bb:and all	>OaHK
bb:and come	ZL_B?
bb:and content	BL@He
bb:and end	INgL8
bb:and ending	BNfM;
bb:and expir	GOcL>
bb:and get	OOF_@
bb:and has	bOML=
bb:and i	^K<GH
bb:and is	nBEZ.
bb:and it	OIH:a
bb:and it's	QObF<
bb:and labour	=M]DH
bb:and let	8OLfC
bb:and must	CN=Aa
bb:and no	kNCC7
bb:and now	8NgAU
bb:and on	iLMF0
bb:and open	INIIa
bb:and pay	hH44G
bb:and payable	fLML;
bb:and post	AOEb?
bb:and reopen	ENBGf
bb:and return	@MEUQ
bb:and runs	JOkK5
bb:and send	4K6u.
bb:and should	PM9:e
bb:and the	V<ca.
bb:and time	HOGHa
bb:and two	:J=T_
bb:and was	FNHNb
bb:and we'll	ZB=a5
bb:and when	<bKLC
bb:and will	(BN>o
bb:and work	KObK@
bb:and you	ULS=J
bb:and ¤	lJJL5
bb:annual meet	:HE1l
bb:another #	=MT?a
bb:ante del	P7J]B
bb:any day	RJ<8_
bb:any shop	gK>?:
bb:any time	[F8PL
bb:anyth not	SLX<L
bb:appeal by	>KFQV
bb:appear on	8LDEl
bb:appli from	FE5Ki
bb:appli until	>Ig@B
bb:apply by	>LBAe
bb:aprè le	=KfC:
bb:apt #	KOANb
bb:are #	aMDFE
bb:are as	ALLNa
bb:are due	PE5aK
bb:are entitl	@L@Kc
bb:are in	AIK8_
bb:are made	@ONFa
bb:are off	COJDb
bb:are on	.JPaH
bb:are open	?L=^H
bb:are over	[NZK;
bb:are paid	aO]=4
bb:are those	RM?IX
bb:are to	<L?X]
bb:are up	OLpD.
bb:arrear by	iMIB4
bb:arriv by	PJ@IW
bb:arriv on	3J<Ir
bb:arrive by	RA*MW
bb:arrive à	:Ed@C
bb:as a	DHrZ)
bb:as at	4G/Dx
bb:as far	BNeG<
bb:as follow	?LKNc
bb:as from	6@aIJ
bb:as of	)C2F~
bb:as on	EL9Kj
bb:as you	LJa@J
bb:ask for	VE;b<
bb:ask us	EOKa@
bb:asked for	VB24W
bb:asked to	EOa@V
bb:asked you	9OLMf
bb:at #	XBrU*
bb:at :	GMGEb
bb:at an	GNaJC
bb:at any	YH6a>
bb:at close	9K^IJ
bb:at it	<KDXY
bb:at least	?GULW
bb:at midnight	NHaBB
bb:at mine	?MEaD
bb:at noon	aGH3J
bb:at number	>OOEX
bb:at our	1MYMW
bb:at the	fJ>X;
bb:at your	G@DDc
bb:au plus	U?NPI
bb:auction on	@NBEh
bb:auf den	:CeC>
bb:auf ihr	@JCIb
bb:aus :	=IHLe
bb:auszahlung im	@ILI^
bb:automatic top	:a9IM
bb:automatically on	ZD;KS
bb:automatically to	@IKNa
bb:autopay schedul	8gGJ<
bb:autumn term	UJaFA
bb:available from	IH0Fq
bb:available until	>LKDa
bb:avant le	G4L]H
bb:avez jusqu'au	WF<W5
bb:avise ante	=LBe=
bb:away from	8>AHk
bb:away on	M@^EE
bb:b #	MIHh7
bb:b .	<HdAB
bb:b :	bMH;F
bb:b exp	ENkI5
bb:b f	9HILh
bb:baby is	8IC4o
bb:back :	9FC]S
bb:back at	4KYaA
bb:back by	FD*[T
bb:back for	KMb=C
bb:back in	VLJa?
bb:back on	Z8GDM
bb:back the	@K1lC
bb:back to	=G>cT
bb:back up	;MJEf
bb:back with	>MBZP
bb:balanc payment	cJNN>
bb:balance #	Z:=?T
bb:balance as	=JGOh
bb:balance at	4MCKo
bb:balance b	AMLOa
bb:balance by	]:EFL
bb:balance due	jJF@6
bb:balance is	S_HM>
bb:balance on	&A?H~
bb:balance transfer	BNlN5
bb:balance was	=ONOd
bb:balance ¤	T;IKQ
bb:bank account	/SYTU
bb:bank by	JB@Ja
bb:bank holiday	_>@AH
bb:bank it	nLKC2
bb:bank on	d^5?4
bb:bank transfer	AF;?g
bb:bank will	u?8G/
bb:bank within	7JLaV
bb:based on	KN>Kb
bb:be able	MLa8K
bb:be added	JB=Ea
bb:be asked	dEDE@
bb:be at	FGR8[
bb:be back	NJ0N^
bb:be bill	m>:N6
bb:be by	bLG@C
bb:be cancell	AKkL5
bb:be charg	Wt"@0
bb:be claim	>_LWC
bb:be clear	oL??2
bb:be clos	5EGDb
bb:be collect	0Q;6h
bb:be credit	O98De
bb:be debit	^V;H@
bb:be draft	@MKNc
bb:be drawn	c@ALA
bb:be exercis	CNAIa
bb:be finish	;HA?e
bb:be given	gMF?<
bb:be grateful	eMIF>
bb:be hand	?E<aW
bb:be heard	JKCLa
bb:be held	:HE]O
bb:be here	eLC@B
bb:be honour	aLMB=
bb:be in	a=N"Y
bb:be includ	6@CKo
bb:be issu	@LYGU
bb:be left	YL:HU
bb:be lodg	UC/g2
bb:be made	VE;IR
bb:be mail	7K>=o
bb:be off	7FW:b
bb:be on	?65mH
bb:be out	4Aa0W
bb:be paid	j?"2M
bb:be post	BL>Gg
bb:be postmark	aNHIA
bb:be present	[?@LR
bb:be produc	DLINa
bb:be put	P?W]>
bb:be ready	=C<aO
bb:be receiv	gI6O<
bb:be refund	>NGId
bb:be releas	>JGMe
bb:be renew	7HaCM
bb:be replac	BMaBE
bb:be return	:JAaQ
bb:be sent	CD<]V
bb:be settl	iL:5B
bb:be shut	?J9Jh
bb:be sold	@NBDc
bb:be spent	4Hi>?
bb:be submitt	EK:g7
bb:be taken	Gi:IG
bb:be there	MEE>]
bb:be transferr	@F>Df
bb:be used	.?g2I
bb:be with	EC&Md
bb:beca de	BHHJa
bb:bedrag staat	<KKKd
bb:bedrag uiterlijk	cLHD<
bb:bedrag vóór	eKF;9
bb:been due	=N;Gl
bb:been on	FM8Ck
bb:been paid	SMY]5
bb:been receiv	lOLD4
bb:before #	bMHZ7
bb:before christma	;IDCe
bb:before i	hLGI:
bb:before it	9L>?n
bb:before the	rE-">
bb:before then	jMJD7
bb:before we	aL;RH
bb:before you	xH..3
bb:befristet bis	=ET5T
bb:began on	?H9Ak
bb:begin :	IK=Ib
bb:begin on	2GKAj
bb:beginn balance	;LNPg
bb:begleichen .	aMNO@
bb:bei zahlung	aNLN@
bb:beitrag #	;HFNh
bb:beitrag von	K@MNY
bb:bekommen :	;MMMe
bb:below by	_LEV7
bb:best before	?HJ>]
bb:bestellen sie	DMEFa
bb:bestätigen wir	KK?Ia
bb:betalen vóór	_C?=G
bb:betalplan för	hJJJ6
bb:betrag bis	^DA>J
bb:betrag wird	0aGJL
bb:between #	CL@Hf
bb:between {x}	?KLC_
bb:bien reçu	GJFCa
bb:bill :	DLCGc
bb:bill around	DKAKc
bb:bill by	aM=?G
bb:bill cycle	AHCLf
bb:bill date	ACU>Y
bb:bill dt	ANKMc
bb:bill due	8NGDj
bb:bill for	DNELa
bb:bill is	4I=Il
bb:bill period	/H?Jn
bb:bill to	q@;H2
bb:birth :	IMDJe
bb:birth date	FKAHg
bb:bis #	CMILa
bb:bis :	cEN*E
bb:bis spätesten	GHZ;X
bb:bis zum	M<HWK
bb:bite #	aKMN@
bb:bitte bis	RD-n)
bb:bitte zahlen	hJE;=
bb:bitte überweisen	hIG=;
bb:bitten um	PF:a6
bb:blood test	DM@b=
bb:boete van	DKDDa
bb:book #	CM<El
bb:book :	>K;;k
bb:book a	EO<<j
bb:book before	.L<2w
bb:book by	(Gd=^
bb:book day	EMFBb
bb:book for	MD.ZV
bb:book in	AM=j>
bb:book on	qJ594
bb:book open	HNIFa
bb:book with	>O^:V
bb:book your	EMAaI
bb:born on	FMFLb
bb:box #	6BQ:^
bb:box is	<NkJ6
bb:branch by	VNJZ:
bb:bring it	;KDaV
bb:bring this	LJ;:g
bb:brought forward	DJLHa
bb:buchen ab	3gGG<
bb:buchen den	a@MOB
bb:buchen wir	d@HM=
bb:bus pass	@KaJ@
bb:buse on	LLBIa
bb:busines on	aCQ@E
bb:but only	<LbY>
bb:by #	UD[i&
bb:by :	uD*EA
bb:by bank	AI>Ad
bb:by card	=>;Am
bb:by close	]I8BL
bb:by direct	-bH:R
bb:by fri	aLFGD
bb:by friday	UJQ[:
bb:by half	fOJF;
bb:by monday	RNh56
bb:by paying	oKB>/
bb:by phone	fNK<7
bb:by sat	gOK?<
bb:by saturday	cOFK:
bb:by sunday	cOLI>
bb:by telephone	J?>?]
bb:by the	a7R9M
bb:by thursday	IN^G?
bb:by us	4CN8f
bb:by wednesday	_MVH8
bb:by you	{F20+
bb:by your	;MDKh
bb:by {x}	>E-Ik
bb:by ¤	FLCOa
bb:c #	XDT5I
bb:cad account	CKIMb
bb:caduca el	,?a<K
bb:call for	^Ia:>
bb:call on	TK=[J
bb:call us	:NZi/
bb:came on	BNHJa
bb:can ask	BODc=
bb:can be	<7UKZ
bb:can do	1H5Re
bb:can get	EMBHc
bb:can give	YNK>U
bb:can go	AOaGP
bb:can have	<N9@j
bb:can hold	dK9:L
bb:can keep	ALM<[
bb:can only	4MUXN
bb:can u	kNLB6
bb:can vote	>MF@e
bb:can you	YLZT)
bb:can't be	:Ho;2
bb:canada by	>Kd@=
bb:cancel by	@IZT:
bb:cancell on	KM@Lf
bb:cancell with	LJaMA
bb:car park	LMACb
bb:card #	]D1HZ
bb:card :	6FjB<
bb:card again	b@=FG
bb:card and	EOIGa
bb:card by	N3#Ha
bb:card ending	VXUH>
bb:card for	7aPLQ
bb:card from	@ARHW
bb:card in	<MHK_
bb:card is	AMbCG
bb:card on	eL+AH
bb:card payment	Oa?F?
bb:card says	>D]EH
bb:card until	<G]?H
bb:card valid	HJlF3
bb:card will	ZdKN3
bb:card you	5JS^J
bb:care of	XH?>Q
bb:cargará en	VV=DF
bb:cargo :	G[?>Q
bb:carri on	TJN5S
bb:carte de	=HS;V
bb:cash on	:LILf
bb:cash or	eKDF:
bb:ceas on	INeM:
bb:ceas to	FKiG6
bb:cease on	<AaGJ
bb:cease to	7Hu;*
bb:certificate for	>IYEM
bb:certificate is	CKd=@
bb:certificate laps	KMbG>
bb:certificate valid	IMlH4
bb:certificate will	@KB=d
bb:cette somme	WC=?Q
bb:chang on	ZLaI=
bb:chang to	<J4>p
bb:change due	EL>c>
bb:change on	ALF:g
bb:change your	4Eae1
bb:charg automatically	@IKNa
bb:charg due	kJOM6
bb:charg for	;HEJe
bb:charg from	ABFMg
bb:charg on	Oi7H9
bb:charg paid	@HMNa
bb:charg to	Jd-IG
bb:charge for	cF;EJ
bb:charge of	:C:?n
bb:charge on	CMENb
bb:charge the	aa?G9
bb:charge up	=N^X7
bb:charge {x}	AMAOg
bb:check #	Z_KN8
bb:check account	ALLNa
bb:check at	dOKC@
bb:check by	oM>A1
bb:check date	:G=Il
bb:check for	9K;>p
bb:check in	LK:Ae
bb:check on	hJ8H?
bb:check out	2CX>S
bb:check up	8H9a[
bb:check will	9IBHj
bb:check ¤	;HJOh
bb:chk #	GLFDa
bb:choir is	<ISA[
bb:choose a	?M:aP
bb:christma :	<KDAf
bb:christma do	6LHFk
bb:claim #	IOEKa
bb:claim for	?LMaJ
bb:claim of	?IIJd
bb:claim process	LK?Ic
bb:clas #	8Jl>8
bb:clas teacher	CM>[L
bb:class start	DJAFg
bb:clear by	|I60,
bb:clear fund	cOCJ?
bb:clear it	SODY<
bb:clear on	8ICDl
bb:clear the	XNF^2
bb:clerk by	aOK8Y
bb:clos :	9K==s
bb:clos balance	EIDKa
bb:clos for	LF62k
bb:clos from	ENBJf
bb:clos its	gL9C=
bb:clos on	79eJK
bb:clos overnight	DN=Hf
bb:clos to	XL.9e
bb:close of	YEY8D
bb:close on	7EZg8
bb:co #	?L]FF
bb:coach leav	9MFHh
bb:code #	CN@aB
bb:collect #	a9F@J
bb:collect :	;?@9o
bb:collect from	I:<@f
bb:collect it	B>CcV
bb:collect on	@iA@=
bb:collect the	eJHV4
bb:collect this	:gKD:
bb:collect your	4;A[^
bb:collect ¤	CfAMH
bb:collection plann	BDKJe
bb:come and	7JTN^
bb:come back	RKQ?O
bb:come by	cI=*[
bb:come down	YK5GT
bb:come for	NI:IZ
bb:come home	aKB@G
bb:come in	ZLC?P
bb:come off	Q;m47
bb:come on	"A+[b
bb:come out	YS<=K
bb:come to	8A]QH
bb:coming up	ZM]H=
bb:commenc on	7III_
bb:commenc {x}	HNhN8
bb:commence on	:J=Ij
bb:complet by	:Md>L
bb:completion is	BOILd
bb:compte :	5dG?J
bb:compte le	SPC<M
bb:concert is	:MIId
bb:conclud on	8Ek@9
bb:confirm by	BN=^N
bb:confirm that	=K?Dg
bb:confirm your	9K:Kg
bb:constaté le	>MIJd
bb:contract clos	DMaGA
bb:contract end	AJbM@
bb:contract for	HMcN?
bb:contract is	?MhF;
bb:contract runs	JN9Gh
bb:contract with	5GKA^
bb:contrôle technique	@La?C
bb:copy of	JOHaA
bb:correct at	?MEFa
bb:cough up	cOIL=
bb:could be	fM@>>
bb:could i	fOMH:
bb:could you	fK@;F
bb:county on	@NGDd
bb:coupon expir	DK?Ja
bb:coupée le	LMCGa
bb:course is	IM>Hb
bb:court at	^N@BK
bb:court fee	DHG8a
bb:court on	7K1aU
bb:cover :	@JUDP
bb:cover begin	LK?Ka
bb:cover from	?GBEe
bb:cover on	N;aGI
bb:cover start	KJ9Jh
bb:cover stop	DNjJ7
bb:cover to	?LlA6
bb:cover will	JMeK@
bb:cover you	=MDB_
bb:coverage begin	LL<Ka
bb:credit card	UI7HV
bb:credit on	:FBKj
bb:credit to	T?5:a
bb:credit ¤	W@FOX
bb:crown court	FN<XP
bb:cs #	CLFHc
bb:cuenta el	UX?EG
bb:current account	E>FJa
bb:current licence	LNaO@
bb:current month	?JBLh
bb:current until	INhI8
bb:cut off	iF:?>
bb:d #	7@^<I
bb:d o	AK3Hm
bb:d'ici au	fM>E;
bb:dagteken :	?G@Db
bb:daily until	FK;<f
bb:das geld	YC7FP
bb:das guthaben	@JILa
bb:das jahr	fAFI;
bb:date amount	K?HLX
bb:date and	FNEGe
bb:date by	jO?E8
bb:date de	BI:Ag
bb:date description	9@GJl
bb:date detail	GNJKa
bb:date due	xC-R"
bb:date filed	DLCDe
bb:date for	mBRd"
bb:date is	.BN>d
bb:date issu	EL?Kf
bb:date limite	oB6D3
bb:date of	4CPLd
bb:date off	DOCMd
bb:date on	>G]DG
bb:date prepar	GN?Jc
bb:date s	7I_EG
bb:date time	CNIId
bb:date transaction	8HIIh
bb:date without	cMHE<
bb:date {x}	SHbHA
bb:dated :	9C;?n
bb:dated as	GMAKh
bb:datum :	0D:=t
bb:day :	"DN&l
bb:day after	Jb1ER
bb:day at	AL?8h
bb:day before	gL:7G
bb:day for	f=Jb,
bb:day from	HOEEb
bb:day in	=OEEf
bb:day is	NDd7B
bb:day of	2<^.T
bb:day on	;N>[U
bb:day to	WC:k*
bb:day up	ZM@BU
bb:day with	8JQ3a
bb:day work	JM?Hb
bb:day you	>NVBU
bb:days :	T@6<Y
bb:days ahead	aIA@G
bb:days and	9L^SL
bb:days before	Fc6AN
bb:days by	<IMKe
bb:days of	VGO2Q
bb:days so	OM9Aa
bb:dc #	cNNH?
bb:dd :	T?DB[
bb:de #	a6Y4C
bb:de cargo	UW>:I
bb:de emisión	?FB@f
bb:de estudio	BHHJa
bb:de facturación	CMBIe
bb:de la	ECa3Q
bb:de nous	IIW[9
bb:de pago	eG=A>
bb:de paiement	cJCI?
bb:de validité	=Hf=<
bb:de votre	SH_I@
bb:de ¤	jK=K9
bb:deadline :	W;;g1
bb:deal on	;JAKe
bb:deal with	GN>Fe
bb:dear mr	lC@@8
bb:dear sir	CL<Jf
bb:debit :	4SKHY
bb:debit card	Z=_M?
bb:debit date	Q^HH@
bb:debit from	a9LMJ
bb:debit of	]<JJJ
bb:debit on	aO8;B
bb:debit order	ReAG6
bb:debit so	d;HHG
bb:deduct from	[kDJ-
bb:deduction date	lEEH4
bb:del #	KK8aC
bb:delinquent after	eA7G@
bb:delinquent if	eLIG7
bb:deliver by	>LCQX
bb:deliver on	CLBf?
bb:delivery on	EJ=Ge
bb:den rechnungsbetrag	aMLJ?
bb:deposit back	8OJDg
bb:deposit date	8LCLj
bb:deposit of	WK>6Q
bb:deposit on	;JELf
bb:deposit paid	@NOPa
bb:deposit receiv	=LMMa
bb:der betrag	X]<=>
bb:der rechnungsbetrag	<FGCe
bb:des famill	aHIL@
bb:description charg	BCMMb
bb:detail by	;NX_:
bb:detail out	GNJKa
bb:di gennaio	BMEJb
bb:die lebensmonate	CMILa
bb:dies on	MCh:;
bb:diesmal am	@YEJM
bb:direct debit	"b5K[
bb:direct deposit	<FLKf
bb:disappear on	4@aZ?
bb:discharg :	CM@Be
bb:discharg by	cLAA>
bb:discharge :	FNEFd
bb:disregard the	;NLKf
bb:do it	:L9_X
bb:do not	;N>Xa
bb:do on	eL>A>
bb:do so	^KYT+
bb:do the	;LYRO
bb:dob :	BG<Bi
bb:doc no	?MHLb
bb:done :	]N<FO
bb:done by	KK2ZT
bb:done on	9EiB>
bb:door by	[NC>P
bb:door is	@N7Jj
bb:door m	fMNO:
bb:door on	BH@Le
bb:door open	COJKa
bb:dose #	<LF^J
bb:down as	GNbM?
bb:down for	cL4HH
bb:down on	0E_EO
bb:draft on	@MKNc
bb:draw is	8MGEm
bb:drop in	CNK8h
bb:drop it	NM;YN
bb:drop off	MG_;L
bb:dt .	eIEA;
bb:du #	;KBJg
bb:du {x}	IGT?T
bb:due :	WSRh&
bb:due after	fKCK=
bb:due around	AL>8g
bb:due at	fK=;H
bb:due back	1G:k=
bb:due before	=Hf&S
bb:due by	F]a:M
bb:due date	y2"86
bb:due dt	_EB;F
bb:due for	5BVGW
bb:due in	<C:Pc
bb:due no	DMa:T
bb:due on	[3"SS
bb:due the	jNJE6
bb:due to	">V2v
bb:due {x}	/?<<t
bb:due ¤	cNOO<
bb:e .	S^O@@
bb:e f	YG9DU
bb:e mail	4CUWW
bb:each month	5e;FQ
bb:each of	bFHM@
bb:each on	c=JM@
bb:each to	aKG:G
bb:early bird	?LCHd
bb:early on	:J@Lg
bb:easypayment for	eKMO;
bb:effect from	9EYDR
bb:effect on	8IaEI
bb:effective :	GM>Ij
bb:effective date	]F"GV
bb:effective from	HL;Ng
bb:effective {x}	MNsL-
bb:eingegangene gebühren	3DJJk
bb:einlösbar bis	=Fc<G
bb:el día	G@ZFQ
bb:el importe	Oa>:M
bb:el recibo	CKBKa
bb:electoral roll	HLEAc
bb:emisión :	BJFDb
bb:empiezan el	EKBAa
bb:employment :	ELBJb
bb:en la	EH9YQ
bb:en met	OAXW@
bb:en su	ZU:CC
bb:en vigor	=EK=^
bb:end :	:IMCX
bb:end date	2Br?2
bb:end of	j?^82
bb:end on	BE[?N
bb:ended on	8G/=t
bb:endet am	5=W8T
bb:endet mit	@G]^5
bb:endet somit	?JiI7
bb:ending balance	=JHOg
bb:ending charg	@HMNa
bb:ending on	EMaNA
bb:ends :	CFW8L
bb:ends at	:KZ<N
bb:ends on	">]2R
bb:ends with	ANkK7
bb:entitl to	@L?Je
bb:entre le	:J>VX
bb:entro il	[?O_&
bb:envelope by	_MHR=
bb:erfolgt bis	>NGIb
bb:erhalten für	CMILa
bb:erlischt am	BFhE8
bb:est valable	EJiD9
bb:estimat delivery	DJ>?e
bb:estudio concedida	BHHJa
bb:et le	VK=WI
bb:eur #	dNJBA
bb:euro le	@MLM_
bb:even with	CLZ;Q
bb:event :	KOGKa
bb:every day	FODLb
bb:exam :	GMDf=
bb:exam is	4JC;k
bb:example is	JNeI8
bb:example was	MO>Lc
bb:exchange rate	;K5Ek
bb:exigible le	d@;HB
bb:exp .	<?PAW
bb:expect it	BLC>b
bb:expect to	,I28v
bb:expens claim	?LNMb
bb:expir #	5H]EH
bb:expir :	WAa8;
bb:expir at	6NaMG
bb:expir end	HOfO;
bb:expir on	">i6F
bb:expiration :	AHl=6
bb:expiration date	8Ag@>
bb:expire le	@JO;V
bb:expire on	+;Xa@
bb:expiry :	<DS;S
bb:expiry date	5=z;,
bb:expiry of	CLpK0
bb:extraction on	FLFKa
bb:f r	AMLOa
bb:f ¤	?JLMb
bb:facturación :	CMBIe
bb:facture du	JIEIb
bb:facture n	AMHLc
bb:factuur #	FKDLa
bb:faire parvenir	eJEA@
bb:fait à	?G89k
bb:fall away	1L]KS
bb:fall due	pGP50
bb:fall on	c>.?G
bb:fall to	aOLN@
bb:far as	BNeG<
bb:fare #	WJ=LX
bb:fecha :	:JBEk
bb:fecha de	FO;VS
bb:fecha límite	iDFF7
bb:fee due	2I@<m
bb:fee for	<MACh
bb:fee from	SKD>X
bb:fee letter	=OLNe
bb:fee must	hNGB7
bb:fee of	CJDFa
bb:fee period	;MEMg
bb:fees for	eIIL<
bb:fees on	aG<HI
bb:fell due	=G7<i
bb:fest :	aFKMB
bb:file #	ALEJa
bb:file :	>EIH^
bb:file form	VME=O
bb:file your	>MHK_
bb:filed :	DLCDe
bb:filing statu	DLCMa
bb:fill in	COGf:
bb:fill on	8KKNg
bb:fin le	6?Z8P
bb:final balance	]_DD7
bb:final bill	8MHGh
bb:final date	mKAJ5
bb:final day	D@U:T
bb:final instalment	ME=I_
bb:financial year	@KOIY
bb:finanzreport nr	DKELb
bb:findet am	AHFBa
bb:fine of	hMDC8
bb:finish by	9D(6w
bb:finish on	A>o<;
bb:finish up	;MREU
bb:first aid	@JGGa
bb:first collection	JdJL6
bb:first day	DB'Rh
bb:first instalment	eFOO;
bb:first lesson	9GB_W
bb:first match	:KG:j
bb:first of	eX@G>
bb:first on	Kb=GJ
bb:first one	fHFB@
bb:first payment	O/?CY
bb:first quarter	aELMA
bb:first register	@FDFc
bb:first time	OY=IR
bb:first ¤	a:@JO
bb:fiscal year	GNAMa
bb:fixed for	EN@Ff
bb:fixed term	EKcI?
bb:fixed until	9KTFQ
bb:flat #	=KLDa
bb:flat on	;MFLf
bb:flower rota	FOJc<
bb:flu clinic	HPLh8
bb:fly home	@O9aL
bb:fly on	;L8Aj
bb:follow .	ALLNa
bb:follow by	8J>:k
bb:for #	;<[QS
bb:for :	.HVi;
bb:for a	BDLdK
bb:for all	:a[G>
bb:for an	9NEUb
bb:for another	8LZ>S
bb:for anyone	?KDCc
bb:for beginner	HLC=e
bb:for by	DMC;b
bb:for collection	=BZCa
bb:for delivery	:L==g
bb:for fees	aNJM@
bb:for four	ALCAc
bb:for free	?KfW3
bb:for good	bFDBE
bb:for his	YNG;V
bb:for it	gZ*)C
bb:for new	@E-Gs
bb:for one	>JLH[
bb:for order	ENDDb
bb:for our	8L]AW
bb:for over	IOIBa
bb:for payment	j;:7=
bb:for renewal	7E[;M
bb:for repair	;J;Cj
bb:for stay	@M9Gh
bb:for that	aM>DE
bb:for the	ZV75X
bb:for this	R:GaG
bb:for three	CNeJ>
bb:for two	4JcCK
bb:for until	ANY4T
bb:for which	YMZF?
bb:for year	:J9Km
bb:for you	CBan3
bb:for your	X4[DG
bb:for {x}	]F+SO
bb:for ¤	DC<<g
bb:force until	CKT@R
bb:force up	:LTAR
bb:forget about	6NG@j
bb:form #	SLD:T
bb:form back	BOLg7
bb:form by	RI;SM
bb:form of	>IGHg
bb:form to	;MF[N
bb:four week	RD9VP
bb:frame to	IMgK9
bb:free cancellation	GL>Fb
bb:free delivery	IK6Ki
bb:free entry	7GV9S
bb:free for	DM:@g
bb:free trial	DFaID
bb:free until	aE4TN
bb:fri {x}	JMIDa
bb:from #	#A"_j
bb:from :	?K9Jn
bb:from monday	9LBEl
bb:from sunday	9KHGi
bb:from the	3PD_[
bb:from us	OFN4W
bb:from you	~::V"
bb:from your	t_43%
bb:from {x}	FCjJ@
bb:from ¤	;MJMj
bb:fuel payment	4MFFj
bb:full amount	iMHH8
bb:full by	hLBB>
bb:full on	JFAIa
bb:full payment	gJBK:
bb:fund by	WK:6V
bb:further to	<I=Ei
bb:fällig :	4FaW7
bb:fällig am	[8"aA
bb:fällig zum	FFC>^
bb:fälligkeit grundsteuer	aIJIA
bb:für #	aEIKD
bb:für das	c@EH@
bb:für den	?YFGO
bb:für die	%CPJd
bb:für sie	?JGF_
bb:garden waste	==?>j
bb:gas used	GN9Ne
bb:gate on	?M=Fj
bb:gave on	IODHb
bb:gave you	YJ]C>
bb:gave your	=N]HN
bb:geb .	EJAGf
bb:geboren am	DH@Gb
bb:geldig tot	>AX?P
bb:gennaio #	BMEJb
bb:get it	VK+LX
bb:get the	aLZ;>
bb:get to	TOFS<
bb:get your	HJ<g<
bb:get ¤	jNJA8
bb:gibt es	?L:=j
bb:gift card	7F8Do
bb:gilt bis	8HV9X
bb:give it	OO8[V
bb:give you	gKL4A
bb:given :	GM@Ce
bb:given to	dMHB>
bb:given until	aOGMC
bb:go back	/G66u
bb:go by	YNJ@U
bb:go off	hA:K=
bb:go on	LaG9G
bb:go out	KaN8P
bb:go to	SD2PW
bb:go up	6:AIp
bb:goes back	9L@Bk
bb:goes from	UI=IY
bb:goes on	0HR;]
bb:goes out	_9,FM
bb:goes up	3JBGj
bb:going to	Q>TCR
bb:good after	;LhG?
bb:good for	6KfDH
bb:good on	aEIBD
bb:good through	9D[BK
bb:good till	@NIG]
bb:good to	8KL?[
bb:good until	*FR6Z
bb:good up	=K^EH
bb:goodbye on	6G]BO
bb:got it	aME?F
bb:got your	-BACq
bb:grace period	dIIA6
bb:grant on	IJ@Lb
bb:grant to	aMaK9
bb:grant up	@NYKM
bb:grateful for	cMJD@
bb:grateful to	bOKGA
bb:green on	>NZCU
bb:ground rent	eHAH@
bb:grundsteuer müll	aIJIA
bb:guarantee on	?EmG3
bb:gültig ab	EE5Jl
bb:gültig bis	6Ea/P
bb:h #	ZK>@S
bb:had been	GO:Lh
bb:had the	5HCIn
bb:had your	QG7=^
bb:half price	1H6@l
bb:half term	GJ64f
bb:half was	<POMd
bb:half year	^K:DH
bb:half ¤	dFLE?
bb:hall for	9NGCh
bb:hall on	<MAXX
bb:halv :	hLNM9
bb:hand by	WLXX8
bb:hand in	FK_b5
bb:hand it	DL@;i
bb:hand on	^L<;N
bb:hand out	SH9?a
bb:hand over	VE9=Z
bb:hand the	cJYL1
bb:has been	VE<TS
bb:has not	DMC9c
bb:has promis	6NGCh
bb:has until	(K-a^
bb:hasta el	?8PTN
bb:have been	<HMBa
bb:have effect	FMgG8
bb:have it	DF:Mf
bb:have left	8Mk87
bb:have not	RM[=J
bb:have paid	<J?Ii
bb:have the	8?GBh
bb:have this	fNH>@
bb:have until	vIB15
bb:have you	=OVEN
bb:have your	fDaY"
bb:haven't had	XI>:^
bb:health form	AMGg6
bb:hear from	PF/]K
bb:hear on	ILE@a
bb:heard from	;OaCF
bb:heard on	JKCLa
bb:heat in	@J<Cd
bb:held at	7ICFm
bb:held on	8LEEl
bb:held until	fK2CB
bb:here by	tK;6/
bb:het bedrag	e@<4D
bb:het openstaande	SIF@V
bb:hiermit bestätigen	KK?Ia
bb:him by	?FCPa
bb:hire :	WM<FQ
bb:hire of	>MfE=
bb:hire ¤	nKLK2
bb:history :	IKBGb
bb:hold for	@MgE>
bb:hold good	8M9Bj
bb:hold it	[K>PK
bb:hold on	CIX;V
bb:hold until	3IS6]
bb:hold with	FMdI;
bb:holiday year	IN@Nb
bb:holiday your	aFGMD
bb:home on	aJ0ZB
bb:hope to	YM>6S
bb:höhe von	aJDIB
bb:i do	gMGF9
bb:i e	U_WB1
bb:i have	nLI?;
bb:i will	VF5GR
bb:i'd like	aNDO:
bb:id no	JNCKa
bb:if it	PK+Ga
bb:if it's	aNHI@
bb:if not	aIHGJ
bb:if paid	bF=@G
bb:if receiv	ZJHa>
bb:if the	]LST=
bb:if we	XF]^/
bb:if you	0BF<t
bb:if you'd	SLCc2
bb:if your	7N@Ja
bb:if ¤	YL:=R
bb:ignore the	/KCBq
bb:ihr konto	@JCIb
bb:ihr vertrag	EHAEc
bb:ihre kündigung	<KaBL
bb:ihre reiseversicherung	BJjE5
bb:ihre zahlung	]G9?L
bb:im jahr	@ILI^
bb:in #	gHZ?6
bb:in :	AMIEi
bb:in a	aL>7W
bb:in advance	eJ@F@
bb:in and	WNDW=
bb:in any	3K>Ik
bb:in at	SL@c<
bb:in balance	BMIJe
bb:in before	aMGa:
bb:in book	IOFLa
bb:in by	pE"X0
bb:in der	DODHa
bb:in for	TJ;+a
bb:in force	/D^.Q
bb:in from	DNHg:
bb:in full	SC0<a
bb:in my	AMaU7
bb:in office	JOE=f
bb:in on	V?&*a
bb:in one	fI@C>
bb:in order	DJc>?
bb:in our	hJ><F
bb:in the	QB6fJ
bb:in this	=M=Gf
bb:in three	?IAJg
bb:in two	dEUI=
bb:in use	GN>Cd
bb:in writ	-J]c'
bb:in your	"6aTf
bb:inc .	CHDDb
bb:includ in	U??FT
bb:income #	=KMNc
bb:indemnison de	9LLMf
bb:inspection due	?LbL3
bb:inspection on	IN=Cf
bb:inspection sticker	MMbM<
bb:install on	NO@Na
bb:installment due	=HNNc
bb:installment of	fJBM?
bb:installment ¤	gJGL:
bb:instalment of	W?BIN
bb:instalment on	9^?K[
bb:instalment will	2[EEa
bb:instead of	AK4Dk
bb:insurance :	ALeC=
bb:insurance for	MOaN@
bb:insurance is	FLaMC
bb:insurance you	BLeJ=
bb:insurer must	5N8;m
bb:interest certificate	GN6Ki
bb:interest free	@JlH6
bb:interest from	fJKK;
bb:interest on	5GSKb
bb:interest paid	9M=Mo
bb:interest rate	3GTLX
bb:interest was	=LILd
bb:into a	aLOI>
bb:into the	WI3FS
bb:into your	&3A=~
bb:inv #	ALGKa
bb:invoice #	5HD>r
bb:invoice :	VN>MW
bb:invoice date	GB9C_
bb:invoice number	aNINA
bb:is #	UL=AP
bb:is accept	=Nh9=
bb:is asked	tKBF+
bb:is at	<MEaE
bb:is being	5IF?d
bb:is book	,D;Nn
bb:is by	RG.c=
bb:is clear	iL?D8
bb:is clos	*E+2{
bb:is coming	GHT>Y
bb:is dated	5JdHJ
bb:is done	?IaDH
bb:is due	URKZ<
bb:is effective	9ICGh
bb:is expect	GG@K_
bb:is expir	?NkN7
bb:is fixed	GOGJa
bb:is free	<D:@l
bb:is from	>N[KO
bb:is going	>MOLZ
bb:is good	5Gg;B
bb:is grant	<LfI@
bb:is guarante	?NfC;
bb:is held	gJ6?@
bb:is in	;DO+b
bb:is left	fLVF4
bb:is made	WI:FX
bb:is need	XD*ZT
bb:is no	>KOGW
bb:is not	5AK?c
bb:is now	aH2ZF
bb:is on	0U"Xk
bb:is only	:JX7O
bb:is op	5G6_]
bb:is open	UL>[H
bb:is over	"X^5P
bb:is owed	gIGG9
bb:is paid	gIYC4
bb:is payable	aB3?I
bb:is receiv	FH?K_
bb:is register	KN^H@
bb:is requir	>DSB^
bb:is schedul	aCBJF
bb:is shut	:N2=o
bb:is spent	]FVF6
bb:is still	QL?HV
bb:is taken	fBBJ<
bb:is terminat	ENcM=
bb:is the	=L[JQ
bb:is to	uF8.6
bb:is under	?LbDF
bb:is until	YNf?2
bb:is up	.=s2<
bb:is valid	0IT<U
bb:is want	gLGK<
bb:is with	RMO:W
bb:is your	BFm5A
bb:is ¤	KF;KZ
bb:isn't with	IM>WS
bb:issu :	DI=Ce
bb:issu by	?I_<J
bb:issu on	EK.Kv
bb:issu {x}	FMEHa
bb:issue :	<KIHb
bb:issue date	+GCFl
bb:issue of	;IUDQ
bb:ist am	[?&5Y
bb:ist bis	HLT_<
bb:ist fällig	YL^9:
bb:it :	bNaC4
bb:it again	8_DAT
bb:it arriv	eMDJ<
bb:it at	^K[8?
bb:it by	T65NW
bb:it can	6Ll9?
bb:it come	COdH@
bb:it could	fM@>>
bb:it ends	DLfJ9
bb:it expir	JOaJ@
bb:it finish	IL4Jl
bb:it from	S8-4a
bb:it has	JNa4Q
bb:it in	]FUE@
bb:it into	=KHRa
bb:it is	aB]N3
bb:it isn't	SN9TN
bb:it must	_N8@M
bb:it no	^N8S>
bb:it off	cIWW*
bb:it open	?NTDY
bb:it out	OK7WS
bb:it reach	oOF:4
bb:it replac	CKCGa
bb:it runs	:MiJ8
bb:it should	PL=<]
bb:it so	aOHQ<
bb:it stop	/J]GO
bb:it to	N;GaI
bb:it until	NHBh@
bb:it up	iHHC9
bb:it was	5MN@j
bb:it we'll	gAEH;
bb:it will	':P9d
bb:it'll be	#a4Va
bb:it's gone	?IKD^
bb:it's good	@NAKb
bb:its close	@II@[
bb:its door	8L=Im
bb:its end	EMfK<
bb:its final	<L?Kg
bb:its natural	FOcG>
bb:its term	BNgN9
bb:its way	DJILa
bb:jahresbetrag #	bGKI>
bb:john smith	HOGNa
bb:join fee	@OGHb
bb:judg on	GMGEc
bb:junta del	AMFJc
bb:k #	JO=Nd
bb:kaution von	eLEK<
bb:keep it	QJ]a.
bb:keep the	_JY<E
bb:keep your	rK6;/
bb:kept until	5L;Y]
bb:keys on	JKeB9
bb:kindly pay	eLJG;
bb:kindly remit	cNED?
bb:kl #	DN@Gg
bb:know by	)JTg;
bb:ksh #	eE;6F
bb:kundennummer #	CIAHa
bb:kunt in	aMLM?
bb:kwh on	CLBKa
bb:können sie	7IfX4
bb:kündigung vom	KK:Jf
bb:l #	FM<Lh
bb:la calle	ANfI<
bb:la comunidad	YLA@N
bb:la cuenta	ZMH>L
bb:la devolución	3KB8n
bb:la junta	AMFJc
bb:la période	DMINa
bb:lady day	UM8DT
bb:landlord has	EOCFa
bb:laps on	/>X<U
bb:lapse on	=GYEL
bb:las clas	CJ7Ci
bb:last #	FL>>^
bb:last date	mADl"
bb:last day	N6bQ>
bb:last done	DK>?h
bb:last instalment	3C>@r
bb:last on	]:@JI
bb:last pay	<LKLe
bb:last payment	-9=Ft
bb:last premium	]L8FH
bb:last servic	EF=@a
bb:last service	<JDCd
bb:last test	HK;Eb
bb:last until	0Gn.>
bb:last updat	@G;Fe
bb:last used	DM:Hf
bb:last year	]LCX:
bb:late fee	5JGHm
bb:late on	RJ>@X
bb:later than	Y@JVB
bb:latest by	SLAa0
bb:le sarà	@MLM_
bb:le {x}	VKaY9
bb:lease expir	MOgO9
bb:lease is	2aKCM
bb:lease on	AI?]T
bb:lease term	=JMLY
bb:least #	5M^>_
bb:leav on	6KAJl
bb:leav the	-H^>[
bb:leav us	4J7<p
bb:leav your	}84A,
bb:leave canada	NIc@7
bb:leave it	oJA=3
bb:leave to	=K]CR
bb:leave your	Ua?D>
bb:lebensmonate #	CMILa
bb:ledger unit	?LIId
bb:left the	:Nf<A
bb:left your	5G?Nm
bb:lesson on	bKDIC
bb:lesson with	7LFcJ
bb:let me	@M=k8
bb:let the	SL=c:
bb:let us	aIbB)
bb:let you	3J]2[
bb:lets you	HOeM:
bb:letter of	5L@Iq
bb:letzte frist	eD@F<
bb:level #	FK??k
bb:library card	MNdM<
bb:licence for	8HNHZ
bb:licence is	JMbM<
bb:licence to	AMmE3
bb:licence was	LMBOa
bb:lieu le	;H<TX
bb:like to	]NFX>
bb:limit total	@LKKb
bb:limite de	aGWC<
bb:line rental	<ISHU
bb:list for	9K7[U
bb:loan was	EM>Kb
bb:lock in	;N]@N
bb:lodg at	aIa66
bb:lodg by	FMAh2
bb:lodg with	HH<Q]
bb:long as	jODA:
bb:longer be	=JRES
bb:look again	>II[Q
bb:look at	,F7]f
bb:look for	NIB:^
bb:look out	JD;7a
bb:loopt af	CGaEB
bb:loopt tot	@FX9O
bb:lot #	8J:Il
bb:lovely you're	IOIf;
bb:lump :	?OGOc
bb:lyon le	FIAFa
bb:läuft am	;CW>N
bb:m .	GDb;F
bb:made by	FJHbE
bb:made on	NBL=X
bb:mail by	5J9Lh
bb:mail date	JNEFb
bb:mail you	;LJFg
bb:make a	PL?@]
bb:make payment	aLJGA
bb:make sure	jNKF9
bb:make your	KL=XU
bb:manufacturer's guarantee	MNAMa
bb:match on	9N>Kk
bb:maternity pay	;JCKg
bb:matur on	6I]@N
bb:maturity date	,Ab@G
bb:may be	CGDaM
bb:may we	bOKDA
bb:me before	eNF;B
bb:me by	jJLI7
bb:me have	JOJa;
bb:me know	>N@eJ
bb:me on	@KG?c
bb:me your	SLAb5
bb:meet :	:GD4i
bb:meet on	bJF@D
bb:melden sie	BMBaC
bb:member until	BMaEC
bb:membership expir	KMcL<
bb:membership will	MOaP@
bb:merci de	IMEd9
bb:met by	OJ<@]
bb:meter read	<FB9r
bb:mid term	JOBHc
bb:midnight of	JNhL8
bb:midnight on	OC^>G
bb:minimum term	;KoL1
bb:minut of	<HCCi
bb:mise en	;D==i
bb:mit dem	?JaHJ
bb:mit der	9aC_E
bb:moet uiterlijk	ZH9Y:
bb:monday {x}	@OJDg
bb:money by	bH13N
bb:money in	kMH;5
bb:money is	aL@?G
bb:money on	cI?=A
bb:money order	aNNLB
bb:money should	9NX;]
bb:month :	1GVHa
bb:month and	@LkI5
bb:month commenc	7GQJW
bb:month end	aG1CO
bb:month ending	AFbIA
bb:month free	@IIJa
bb:month of	AM?Id
bb:month so	9MbEP
bb:month start	aaCF5
bb:month to	:K>Ih
bb:month until	8;L?f
bb:month will	9AIOi
bb:morn of	WIB@P
bb:mot runs	HMhK8
bb:move in	YKA9S
bb:move out	>HR4X
bb:move to	WK8/c
bb:moved in	GNCGb
bb:moved out	DMW?U
bb:moved to	AF:aM
bb:mr vashti	gFIJ9
bb:muss bis	aMWI8
bb:must arrive	PM?f3
bb:must be	^>aX+
bb:must clear	aMLIA
bb:must come	TMM^8
bb:must decide	<L@=f
bb:must end	?K<Ec
bb:must get	kLG>3
bb:must go	=J:Ua
bb:must have	QKiK"
bb:must leave	>Kd@=
bb:must not	@MQIT
bb:must reach	MG/ZM
bb:must receive	lNIF7
bb:must refund	XM@?O
bb:must tell	AOfBF
bb:my account	WKa92
bb:müll summe	aIJIA
bb:n #	ZCK;N
bb:nacimiento :	GKECd
bb:name :	7H==o
bb:name for	IOEb;
bb:name on	^OEa:
bb:national insurance	BN?Ke
bb:nd half	kIMH6
bb:nd installment	8IMNi
bb:nd payment	MaNN6
bb:need before	AIY1V
bb:need by	L?]a"
bb:need it	jNE;<
bb:need not	+L<Du
bb:need the	jM[I,
bb:need to	?ER[J
bb:neft on	BLLLa
bb:net pay	<NMOc
bb:new amount	;EINj
bb:new card	?B=?h
bb:new deal	BLcI=
bb:new lease	GE;Kf
bb:new plan	<h@L9
bb:new policy	NNgN9
bb:new price	Ia_=9
bb:new rate	?F9Mm
bb:new tariff	FH>Jc
bb:new year	EN/aH
bb:new york	bFMK?
bb:next :	[>/a?
bb:next bill	D>Z:Q
bb:next check	+@h1U
bb:next clean	?JHCc
bb:next draw	IMIEa
bb:next due	1I8_X
bb:next inspection	1@bLF
bb:next meet	/D>YV
bb:next meter	BKIAe
bb:next on	a[BI;
bb:next payment	X0<=R
bb:next read	KNABd
bb:next schedul	?BBBk
bb:next service	6@YXC
bb:next statement	@:E@l
bb:next test	8Fp08
bb:next three	eBIM=
bb:next ¤	eEHI@
bb:nicht bis	aA_:7
bb:night of	;L;Bm
bb:no .	2GL=j
bb:no :	ENDFg
bb:no good	=MaZE
bb:no join	@OGHb
bb:no later	WAJW@
bb:no lesson	>OIHc
bb:no longer	:HeB@
bb:no payment	6A:Gk
bb:noch bis	*DRKX
bb:nominat account	=IJJe
bb:nomination for	<J@k5
bb:noon on	aBUa3
bb:normal pension	ENIMa
bb:not after	jIEG/
bb:not be	-Be3X
bb:not have	EN<Ad
bb:not paid	xL4>,
bb:not reach	LNJ:X
bb:not taken	=Lb?D
bb:noth is	1H1>s
bb:noth to	3LGKm
bb:notic that	MNfH9
bb:notice :	:@OcF
bb:notice date	@J6Fp
bb:notice of	FJBId
bb:notice on	=NbEE
bb:notice to	8O^<Z
bb:nous faire	aJHCE
bb:nous prélèveron	aUH@5
bb:now on	?NIMa
bb:nr .	;FaGI
bb:number #	WHT;G
bb:number :	)I7Av
bb:number and	9M8^Z
bb:number by	UMA]?
bb:number on	ILF<b
bb:nur noch	?JZ=O
bb:ny #	fDMK<
bb:née le	FJCFa
bb:o #	;N>Ii
bb:o b	BK3Hl
bb:oa #	CMKLa
bb:och med	>GUCR
bb:of #	V]77R
bb:of account	AI?Fk
bb:of any	IOBaA
bb:of assessment	ELDKb
bb:of birth	FKAHm
bb:of busines	SEQ?N
bb:of charge	=HJaO
bb:of commencement	KNDMa
bb:of contract	HLiJ6
bb:of cover	?JUEQ
bb:of date	DLkL6
bb:of discharge	CMFKa
bb:of each	7d:FP
bb:of employment	FMCKb
bb:of eur	fOLC=
bb:of examination	GNCFc
bb:of expiry	7DtB/
bb:of grace	mG>C0
bb:of hire	FNCKd
bb:of issue	ZE8DX
bb:of it	SLVX;
bb:of its	FOaOA
bb:of loss	FMDKa
bb:of maturity	@L[IH
bb:of membership	7GI<^
bb:of notice	MOBLb
bb:of one	?ODNf
bb:of our	9K9_W
bb:of payment	]7DDJ
bb:of registration	>M9Ll
bb:of rs	YH@DN
bb:of service	>KRDU
bb:of ten	BIIKd
bb:of term	^NaM<
bb:of the	;9ZPT
bb:of these	R@^K?
bb:of this	PDa:H
bb:of travel	=KaEH
bb:of which	?JgJ;
bb:of work	DL5Jj
bb:of your	bVPS7
bb:of {x}	XJO>L
bb:of ¤	PTG=R
bb:off a	@M?Ic
bb:off for	_L:CK
bb:off from	AK6Hm
bb:off in	>Ma?H
bb:off on	E;j+A
bb:off the	3AfWB
bb:off to	IN99b
bb:off your	j_EB/
bb:offer ends	LM;Ke
bb:offer of	IN<Jd
bb:offer valid	MO?Lb
bb:office :	WLC>V
bb:office by	FJVk-
bb:office clos	VI90W
bb:office is	aM28^
bb:office not	[NBY;
bb:office of	<GB;e
bb:office on	0LFCr
bb:office until	]L[0A
bb:officer by	FNHc;
bb:ohne abzug	cICF?
bb:old one	IM:Mg
bb:old passport	LO@La
bb:on #	9MEFk
bb:on :	(9R"o
bb:on account	k>FL9
bb:on all	EJ:Dg
bb:on anyth	aL>BE
bb:on as	ZM4C[
bb:on each	bFHM@
bb:on friday	bKP6B
bb:on from	?KBJh
bb:on it	aM_3D
bb:on loan	>KDaF
bb:on monday	WH,SO
bb:on new	AJ<Fg
bb:on our	PI[:I
bb:on sale	=J;Bm
bb:on sat	IJ:bE
bb:on saturday	KDDl:
bb:on sunday	[E@_=
bb:on the	T,ZVA
bb:on their	VJ??S
bb:on this	3J_>R
bb:on thur	=NHFi
bb:on thursday	IF/jD
bb:on till	7LY7S
bb:on to	0ISUQ
bb:on tuesday	OE2YP
bb:on until	7LIAa
bb:on wednesday	IH1m>
bb:on your	;ZlJ:
bb:on {x}	Z32Ra
bb:once more	DOQb:
bb:one by	TL@HW
bb:one go	bI??C
bb:one in	=M^AM
bb:one on	P^=EH
bb:one with	YJFa<
bb:one year	>LUFT
bb:online before	aKFV7
bb:online by	_F:SC
bb:online from	BKI>d
bb:only if	UO[a3
bb:only till	@KVFS
bb:only until	=Jc?J
bb:only up	<NP?W
bb:op on	@NGIf
bb:op zaterdag	AID>e
bb:open :	QK@G[
bb:open balance	7IIIi
bb:open date	HNKIa
bb:open for	/IH9n
bb:open from	SJ3^J
bb:open late	7NGFi
bb:open on	*I4(~
bb:open the	CLkH4
bb:open to	cM@BB
bb:open until	_I8[B
bb:open {x}	=NAbE
bb:openstaande bedrag	SIF@V
bb:or about	<K<>o
bb:or after	5H4Eq
bb:or before	fAQR5
bb:or by	aMA6M
bb:or on	XN_K9
bb:or transfer	mJEB6
bb:order :	O?XGN
bb:order before	9H:=l
bb:order by	3DKIg
bb:order date	:a@IE
bb:order for	GNK=b
bb:order from	DKKMa
bb:order of	@NJHe
bb:order plac	:EBRa
bb:order until	CH^=F
bb:order your	@LCCe
bb:order ¤	eKMO;
bb:other driver's	VN><X
bb:other half	gNLD:
bb:other party	9MD[V
bb:our #	<OcLA
bb:our account	mKCG6
bb:our client	eJAE>
bb:our engineer	HNNaB
bb:our invoice	aNMM@
bb:our office	;L[KT
bb:our reminder	AOJHb
bb:our showroom	HO;Lf
bb:out :	BIn=4
bb:out at	/KQHd
bb:out by	&UWQW
bb:out for	K@44c
bb:out in	<L:]a
bb:out of	TX@l6
bb:out on	V9V2N
bb:out to	6IT>d
bb:out {x}	ZM5JV
bb:outside your	@KU<S
bb:over #	5Ma@X
bb:over at	:K^CS
bb:over on	&-[6Y
bb:over the	PHA?a
bb:over to	ZN@=O
bb:owe the	aK?CH
bb:owes you	2K;>n
bb:owner ledger	?LIId
bb:p #	7IBaP
bb:p a	YM;LR
bb:paga hasta	cKBC=
bb:page #	"F9Pz
bb:pago :	YH?BO
bb:paid :	AKHMe
bb:paid at	lNDC6
bb:paid before	kMKA6
bb:paid by	Y?"3Y
bb:paid for	PHa?@
bb:paid on	X@'?X
bb:paid out	2L5Hv
bb:paid owing	@HMNa
bb:paid the	3LAJn
bb:paid to	7ET>W
bb:paid until	gK]E+
bb:paid up	UKs>'
bb:paid with	0I?It
bb:paid within	oMFD3
bb:paid you	MI8>]
bb:paid ¤	3JBMq
bb:paiement :	aKDJ@
bb:paint :	_K@BN
bb:para el	BG>@h
bb:parent even	3I=-z
bb:parish hall	JNKBc
bb:park permit	HMbIA
bb:part #	EJ;Ec
bb:part :	=OMOd
bb:part and	8LRFX
bb:part ¤	hLNO8
bb:parte il	>LFJc
bb:participation des	aHIL@
bb:partir del	CMBBd
bb:pass is	EKbH@
bb:pass on	BMAMf
bb:passport expir	FJ@:d
bb:passport runs	>LPBW
bb:past due	dLCK?
bb:patient :	@JDHa
bb:pay #	[IQ=H
bb:pay and	kLIF7
bb:pay at	mMK>5
bb:pay before	aB46K
bb:pay by	~A7*,
bb:pay date	*A=Ky
bb:pay for	XKa:=
bb:pay in	pHEE2
bb:pay increase	<LKLe
bb:pay it	W:D5Z
bb:pay no	gNKJ9
bb:pay noth	5LEJi
bb:pay now	cNKM>
bb:pay of	EaGLG
bb:pay on	^YF@A
bb:pay online	rKB9.
bb:pay out	/FDKr
bb:pay period	3H6Kt
bb:pay the	bA61K
bb:pay until	4LaG_
bb:pay up	kN?L5
bb:pay within	hNNL8
bb:pay without	cLGE:
bb:pay you	"GDA~
bb:pay your	a<88L
bb:pay ¤	xFEJ.
bb:payable by	^C98M
bb:payable in	dKFK?
bb:payable on	g=4AA
bb:payable to	#F77~
bb:payable with	DDBBb
bb:payer pour	aKHJ>
bb:paying the	^H=9I
bb:payment #	_=EGG
bb:payment :	c[>A;
bb:payment by	tC@73
bb:payment date	39DKq
bb:payment deadline	dDMH<
bb:payment due	H)5(d
bb:payment is	9a.<i
bb:payment must	YF?3W
bb:payment of	<P76j
bb:payment on	D^6DP
bb:payment plan	[?3CO
bb:payment receiv	'@KMz
bb:payment schedule	dAMI9
bb:payment to	1D?9r
bb:payment ¤	IkHM5
bb:pays the	4KAEk
bb:penalty by	dOLD=
bb:pencill in	DOK:h
bb:pension date	ENIMa
bb:pension on	;aDJN
bb:period :	7FO=]
bb:period beginn	DH9Ig
bb:period end	;N<Nh
bb:period ending	B9IDa
bb:period from	IMcL@
bb:period is	ELfM<
bb:period of	XF_E:
bb:period {x}	8IXHQ
bb:periode :	JN>Jf
bb:periodo :	?M>Cq
bb:periodo de	CMBIe
bb:permit ends	LMALa
bb:permit expir	LNbL>
bb:permit for	FKaGB
bb:phone by	PMH<a
bb:phone call	FOGFb
bb:phone line	?LG@^
bb:phone on	DNGKa
bb:photo of	;N:k7
bb:photograph at	?NEi:
bb:piano lesson	^J>?L
bb:pick up	;^+^U
bb:plac on	@NE=i
bb:place at	BMCGc
bb:place on	1H>Es
bb:plan :	7b^CF
bb:plan by	^L>]<
bb:plan end	EHgJ7
bb:plan ends	KKfK9
bb:plan for	FJda3
bb:plan is	9KaLE
bb:plan on	aHDGI
bb:plann for	Cd4(U
bb:plate :	EIHJa
bb:plazo hasta	eNKN;
bb:please by	FLcC4
bb:please clear	DNJa>
bb:please do	bM?I?
bb:please hand	WOIU>
bb:please let	UNCS;
bb:please pay	~EF;"
bb:please remit	cJEB?
bb:please send	aG>LA
bb:please settle	aOEAG
bb:please sign	?LFUQ
bb:please tell	AMGb@
bb:please transfer	gMB?=
bb:plot #	DFS=Y
bb:pls pay	gNLN;
bb:plus tard	U?NPI
bb:po box	?DPAZ
bb:policy effective	EM.Lt
bb:policy inception	BG:Bf
bb:policy period	@FqC3
bb:poll day	BKD>c
bb:pop round	?NGZO
bb:post by	RK><Y
bb:post dated	lOLM3
bb:post it	@OGc=
bb:post on	DJ@Eh
bb:post the	WNG6^
bb:post to	AMDEf
bb:postmark by	iLHE8
bb:pour le	V?5_9
bb:premis on	9Lh>@
bb:premium of	iKAI7
bb:prend fin	>E[@L
bb:prepaid card	?IGHb
bb:prepar :	FLBEc
bb:present cover	IOhO9
bb:previou balance	0GNNq
bb:previou inspection	JNCIa
bb:pric valid	MM=Mc
bb:price good	GL9Me
bb:price held	8LBLi
bb:price is	_]<CB
bb:price until	6JTB_
bb:print :	JLA>c
bb:print date	?LEEd
bb:print on	bKEFB
bb:prior to	AOELa
bb:pro is	:KVLQ
bb:prochain relevé	;@@<h
bb:produc on	DLINa
bb:promis for	^H?>K
bb:promis to	8N?Bi
bb:promoción válida	CL>Hf
bb:proof of	;J:l6
bb:protect you	ENfI<
bb:provid the	bNKN>
bb:prélevé le	9kDJ6
bb:prélèvement le	Q<>G[
bb:prélèveron sur	8eKE@
bb:public on	BNGHa
bb:purchase date	:F<Kh
bb:put it	YNF?Q
bb:put on	@>4Kp
bb:période du	BL:Mm
bb:q #	EMFIa
bb:quarter to	WG>?S
bb:que su	@L^HE
bb:quimper le	FKCFa
bb:quote ordinarie	j@KI6
bb:r #	fO%/G
bb:rabi #	>K5aF
bb:ran out	DL:Jg
bb:rata entro	bLFG>
bb:rate #	eGJJ=
bb:rate of	9KUKW
bb:rate on	8FjH;
bb:rate shown	@K9If
bb:raty :	jCDB7
bb:re :	:L==n
bb:reach the	NIFc;
bb:reach us	]E-TH
bb:reach you	(J.4}
bb:reach your	18DBq
bb:read by	DOBd>
bb:read date	ENFMa
bb:read on	<HCCl
bb:read period	NO=Md
bb:read your	ILBGc
bb:ready by	<I:;i
bb:ready for	>BGbJ
bb:ready from	ILGLa
bb:ready on	aJJID
bb:receipt #	DLIAi
bb:receiv :	<KLIj
bb:receiv by	hI5d#
bb:receiv from	<NLMf
bb:receiv on	9KFLk
bb:receiv ¤	4IOOm
bb:receive it	fOFAB
bb:rechnungsdatum :	BEACc
bb:recibo de	LK@DZ
bb:record date	9KAFj
bb:record up	KN>Kb
bb:redeem by	9J9Aj
bb:ref :	=I;Ek
bb:refer to	IODLa
bb:reflect in	eOMH;
bb:refund for	9JLLg
bb:refund to	9LCIh
bb:register by	>N@l4
bb:register on	IL@Dd
bb:register through	LNbI=
bb:registration as	HLaL@
bb:registration expir	>MUMM
bb:releas on	IF>F]
bb:relevé de	=C@?e
bb:remain in	INcK>
bb:remit by	dICB:
bb:ren #	<IVDP
bb:rendez vous	9MHAj
bb:renew automatically	BI6Mk
bb:renew before	>JMF]
bb:renew by	5Hk/B
bb:renew on	[A<DZ
bb:renew so	:JQKS
bb:renew your	<JOD_
bb:renewal date	;FjA9
bb:renewal notice	LJ/Jl
bb:renewal on	5F[<N
bb:rent is	Oa;CM
bb:rent to	dNWD8
bb:reopen on	AMBDf
bb:repair :	7HQ<]
bb:repay your	aNBED
bb:replac the	@J;Ff
bb:reply by	9G;Hc
bb:reply to	4I:<k
bb:report on	=K>Bl
bb:report to	>I;[U
bb:request on	LOIAe
bb:requir by	WEd9,
bb:requir to	7LY5^
bb:resident park	AMY=Q
bb:resolv on	=NHKf
bb:rest on	2KWEX
bb:retir on	CJ>Hf
bb:return :	;E>Na
bb:return by	BLCg;
bb:return for	<L9X_
bb:return is	<OF[O
bb:return it	?LISY
bb:return on	@KDaC
bb:return the	>MGWO
bb:return to	3K=gI
bb:review your	FI;Ie
bb:right to	8KGYQ
bb:rijbewij is	GIhE4
bb:ring us	5N@n5
bb:road clos	DM:Gg
bb:road is	;JECd
bb:road tax	KKi;:
bb:roof on	=LF>f
bb:room #	(G9fR
bb:room from	DO@<h
bb:round on	LG=ST
bb:row f	aLAAN
bb:royalty statement	@MDDe
bb:rs #	O:=1a
bb:rs .	vD9U(
bb:rt #	@IBFg
bb:run of	;LJLg
bb:run out	ZIi>*
bb:runs from	<FCGg
bb:runs on	ZI6FY
bb:runs out	G<z<+
bb:runs to	,@P1Z
bb:runs until	5DE1b
bb:runs up	?NEG]
bb:régler avant	aF:=H
bb:réparation de	bMMN>
bb:s :	9JYFM
bb:s ¤	nF6E6
bb:safe deposit	;McCF
bb:safety certificate	KOcK;
bb:sail on	9K?Ci
bb:salary on	SW;GM
bb:sale of	HM>M_
bb:sale until	INDGa
bb:salt road	DNIEc
bb:same day	KOS_<
bb:sans règlement	gIEJ8
bb:sarà accreditato	@MLM_
bb:sat {x}	CM=?i
bb:saved card	9aGKU
bb:saving account	UW=GI
bb:saving on	AHEFf
bb:saw you	HO>Jb
bb:say so	9KAi?
bb:scadenza :	[MT;C
bb:scaffold goes	AN@Jc
bb:schedul for	JU=@W
bb:schedul read	BFFGf
bb:schedule of	c@JG?
bb:school by	@O>fB
bb:school clos	DOCEc
bb:school office	cOGM8
bb:scrutineer by	COEb?
bb:se cargará	VV=DF
bb:season on	6KK?^
bb:season open	<J@@i
bb:second half	cIIF>
bb:second on	aNLM@
bb:second payment	oFNL1
bb:secretary by	OOEb<
bb:section #	EK3Kl
bb:see it	IK?E_
bb:see you	<GC3k
bb:seit dem	DL>Hg
bb:send a	KL[a3
bb:send back	?NDg9
bb:send by	NJ68^
bb:send in	aOAZ?
bb:send me	SLAb5
bb:send the	_LD^5
bb:send us	VI=b.
bb:send you	6NKKj
bb:send your	3E==m
bb:send ¤	ZJK>P
bb:sent by	=KIFd
bb:sera fermée	FDCIb
bb:sera prélevé	BhFI5
bb:sera versé	@FFKc
bb:service :	:IT9U
bb:service charge	gA5GN
bb:service date	,Fd>E
bb:service due	4FiM<
bb:service from	HN;Mh
bb:service period	FL:Mf
bb:service will	IK8Li
bb:será el	5IR>Y
bb:session #	AB;g=
bb:session :	EGC5g
bb:set up	_=6;X
bb:settl at	aM<?G
bb:settl before	jMHE7
bb:settl by	mL??4
bb:settle by	aH><H
bb:settle up	dN?C?
bb:settle your	gLDH9
bb:settlement date	eEDL<
bb:setzen wir	aFKMB
bb:shall be	7VT5^
bb:shall commence	AK@Me
bb:shar b	?JLMb
bb:share of	JMD@Z
bb:sheet #	9KIJg
bb:shop by	UJcB-
bb:shop for	aN?AE
bb:shop until	9NEBb
bb:should arrive	PE;:^
bb:should come	aN?CZ
bb:should have	5M@:o
bb:should reach	2J:^[
bb:should see	;LGKg
bb:should show	EOGKa
bb:should the	_L]?0
bb:show on	RK?GY
bb:shown are	?K9Hg
bb:shut at	aOGAB
bb:shut from	HNGKa
bb:shut on	P?YWD
bb:shut to	EMAFa
bb:si no	8L:XX
bb:sich bitte	@MGb?
bb:sie #	eMHC>
bb:sie am	UB08^
bb:sie bis	/CHaV
bb:sie den	gE9Z-
bb:sie ihre	7N>^T
bb:sie sich	0G:Y^
bb:sie sind	CN@Cb
bb:sie so	@LKNa
bb:sie spätesten	eIHH;
bb:sie uns	LKVW<
bb:sign :	MM=He
bb:sign and	@MD_D
bb:sign before	@L?VW
bb:sign by	8K=[W
bb:sign for	@KV=W
bb:sign on	SJ4Ca
bb:sign the	DNKa?
bb:sign up	4J52s
bb:since {x}	HMcM?
bb:six month	4A:gD
bb:slip back	@ODe;
bb:slot on	CMGBa
bb:small busines	@LKLd
bb:so aus	@LKNa
bb:so before	aM@U5
bb:so by	GI3cJ
bb:so is	JNQ^8
bb:so it	lM@87
bb:so look	3LFAm
bb:so no	9;;Jp
bb:so on	;M_EJ
bb:so please	YGVN@
bb:so that	RL=]E
bb:so the	TGK6Q
bb:so we	TN^S8
bb:so you	QJR?P
bb:so your	4FO@e
bb:son terme	JMaJ?
bb:sort it	jMF@9
bb:spare part	:KCCe
bb:spend it	2FaKN
bb:spend ¤	>LHHf
bb:spent on	]FVF6
bb:spring term	SL@LT
bb:spätesten am	X>ROG
bb:spätesten zum	aMML@
bb:st installment	dMOO<
bb:st payment	SaNO<
bb:staat op	BMLMa
bb:staat uiterlijk	=LJIa
bb:stand expir	INdN<
bb:stand order	PL?TQ
bb:start :	BI6@s
bb:start again	T=?:W
bb:start date	2BA<m
bb:start from	@M[KL
bb:start of	EI3Hm
bb:start on	<[F3a
bb:start with	dEEF>
bb:start your	DLHGc
bb:start {x}	MLsF.
bb:state pension	FGFKa
bb:statement clos	DMDIf
bb:statement date	6JEGs
bb:statement ending	HI;Ib
bb:statement for	@K<Ji
bb:statement is	CNFKd
bb:statement period	JN:Lf
bb:statement to	IN=Ee
bb:statement will	AJGLe
bb:statement {x}	FMFKa
bb:stay date	MOaN@
bb:stay in	@NTAQ
bb:stay on	[M:Da
bb:stay up	CN7Gj
bb:still be	8KQSO
bb:still unpaid	jKEG5
bb:stop being	@MRJR
bb:stop on	D:h.D
bb:stop open	ALeF<
bb:stop work	8Gh??
bb:street on	GJDEd
bb:strike on	JN?Hc
bb:student account	ANGLa
bb:su abono	DMdC?
bb:su contrato	<HhC7
bb:su cuenta	UX?EG
bb:su póliza	;IRAZ
bb:su tarjeta	U>dC4
bb:suite à	9K@Jk
bb:sum must	cOMG=
bb:sum not	cOFD?
bb:summer term	MJI=a
bb:summon to	BNFHd
bb:sur votre	F[3QK
bb:switch off	>HSJT
bb:switch to	=J<ZU
bb:t m	DECCa
bb:table for	>KBbE
bb:take care	MJC@a
bb:take effect	<KTKT
bb:take it	XF>_<
bb:take place	*F8={
bb:take the	P@:<a
bb:take this	U4aCH
bb:take until	;N<;k
bb:take your	8Ha?F
bb:take ¤	DhFN8
bb:taken :	Q@@FZ
bb:taken away	?BFFf
bb:taken by	,7^TT
bb:taken from	6f@KO
bb:taken off	[aIN<
bb:taken on	bR35G
bb:taken out	@a@NI
bb:tard le	T?NPJ
bb:tariff finish	MN?Ob
bb:tarjeta de	CLdH=
bb:tast is	:KG@h
bb:tax #	2K=Fp
bb:tax expir	LNbO>
bb:tax for	<MWKN
bb:tax invoice	=MEJh
bb:tax of	fJ7K?
bb:tax on	NL^=G
bb:tax return	9M?YW
bb:tax to	]MbI6
bb:tax year	6I%Ix
bb:tb #	EMILa
bb:teilen aus	=KJMe
bb:teilen begleichen	aMNO@
bb:teilen bekommen	;MMMe
bb:teilen überweisen	dNNN;
bb:tell me	9MVa>
bb:tell the	6LXK[
bb:tell us	,HUn"
bb:ten year	?O^JF
bb:tenancy began	IIBGa
bb:tenancy is	@MlK5
bb:tenancy start	DK>Jh
bb:term :	F@VYI
bb:term and	FMaJ@
bb:term are	aNIL@
bb:term begin	DMGJb
bb:term ends	@IH>]
bb:term is	?L]JG
bb:term of	9LBEd
bb:term on	7KnK6
bb:term {x}	JO?Lc
bb:termin :	9H@Ef
bb:termina el	RFZ?G
bb:termina il	?J<Cd
bb:terminat on	7C_=K
bb:terminate on	=DgA>
bb:test :	@M8YY
bb:test due	<G_W/
bb:test from	FM>Ed
bb:test on	<I59t
bb:th of	6_IKM
bb:th st	=NFNh
bb:than #	;L;Ub
bb:than the	dOKD>
bb:thank for	3HBAq
bb:thank you	ZG;CO
bb:that come	HNiM4
bb:that fell	<NF?f
bb:that is	V>G]?
bb:that it	dNER<
bb:that make	?FT;Y
bb:that mean	VC=Z8
bb:that take	]I>?K
bb:that the	:H==n
bb:that you	aEa6>
bb:that your	>Ka?J
bb:the #	YP?)P
bb:the account	k>>C;
bb:the agm	NJ;8[
bb:the agreement	0KYIY
bb:the airline	BMEBa
bb:the annual	;MGaL
bb:the arrear	dNIC<
bb:the assessment	bOIJA
bb:the baby	RIC?U
bb:the balance	aK?BE
bb:the ballot	;M@>j
bb:the bank	U7/OR
bb:the blood	FNEc>
bb:the board	1J<aZ
bb:the boiler	6K2Cn
bb:the book	^HWc1
bb:the box	;NB_Z
bb:the car	MGa<C
bb:the card	"dLOV
bb:the cash	>K8;n
bb:the claim	DNHd;
bb:the clerk	RNI5a
bb:the clock	JH?_G
bb:the close	aMV@F
bb:the clubhouse	TK>EW
bb:the collection	BDKJe
bb:the committee	NF?ZL
bb:the company	GHY?V
bb:the concert	LI<0b
bb:the consultation	TL>HV
bb:the council	BBS8^
bb:the counter	EGFbI
bb:the courier	<LEGe
bb:the court	bA/BL
bb:the cover	@J]GG
bb:the date	_G:9L
bb:the day	ma%N7
bb:the deadline	WN@:X
bb:the deposit	aMX>?
bb:the desk	MIU7X
bb:the difference	L^B=M
bb:the draw	>MDEf
bb:the driver	UNG[<
bb:the election	DM:Ff
bb:the embassy	=NG=h
bb:the enclos	>OAUQ
bb:the end	ZHd?7
bb:the fee	WG:<Y
bb:the final	._SGO
bb:the flat	3I[2T
bb:the flood	DI:Gi
bb:the follow	>LIaL
bb:the form	eK;9S
bb:the free	=Dc=H
bb:the full	_KD5L
bb:the garage	TIV>K
bb:the gate	3JZ7]
bb:the green	@NIBf
bb:the half	1OHNp
bb:the hall	3J<:q
bb:the harbourmaster	WKH@R
bb:the hear	VI4KT
bb:the heat	cN:FC
bb:the hedge	9M7Y_
bb:the holiday	[J@:M
bb:the hospice	MF@Ca
bb:the house	WI5@T
bb:the hut	aN>DN
bb:the insurer	4JYB_
bb:the issue	=JVDO
bb:the judge	bLEEA
bb:the key	aKGDC
bb:the keys	JKeB9
bb:the kitchen	HNBa=
bb:the landlord	VK;CZ
bb:the last	LTh#C
bb:the late	7KFFj
bb:the latest	pJA74
bb:the lease	9JQaL
bb:the library	SLS8S
bb:the lift	9JFDd
bb:the lock	:LLaI
bb:the lot	]NH@J
bb:the mail	0K_0a
bb:the money	vCG%4
bb:the month	gB?6G
bb:the morn	UIB@Q
bb:the museum	ENIJa
bb:the new	+[aKN
bb:the next	MD&+m
bb:the night	6KS:_
bb:the notice	TN@UL
bb:the offer	>L@Fg
bb:the office	NH/^H
bb:the old	HBV;T
bb:the one	%aT8g
bb:the online	ZOCY7
bb:the open	[M69Z
bb:the original	=NGaS
bb:the other	_BGX?
bb:the panto	KG=>c
bb:the parish	fLTB7
bb:the parti	GIU>U
bb:the pay	:cFLC
bb:the payment	EAB;b
bb:the penalty	bLDCC
bb:the phone	HNKGa
bb:the plan	8D^;M
bb:the pool	:H_:L
bb:the portal	DM<bF
bb:the post	3KARe
bb:the practice	gEG@;
bb:the premis	9Mh;@
bb:the present	>McL>
bb:the price	:MJMc
bb:the public	;L<Bk
bb:the publisher	<KCCd
bb:the rate	^N9>S
bb:the register	^NaB9
bb:the registrar	WKBQ@
bb:the rent	EM?aS
bb:the rest	aH<4K
bb:the result	EMHCa
bb:the revenue	MM@>]
bb:the right	;M^CL
bb:the roman	@LHEc
bb:the roof	<NEaE
bb:the room	dJ^:6
bb:the sale	ANDMd
bb:the same	fMA2J
bb:the scheme	5JaEU
bb:the scrutineer	;N>h9
bb:the season	+IK9d
bb:the second	pJFC1
bb:the secretary	QNZ]5
bb:the shar	OL;aE
bb:the shed	9LUTW
bb:the shelf	7I7dP
bb:the shop	QL0Q_
bb:the sign	@NJWP
bb:the slip	9NCcN
bb:the snow	=N?Jh
bb:the statement	BNaLG
bb:the sum	kDDB:
bb:the summer	HNO@]
bb:the survey	AL@ZY
bb:the swimm	DMaEF
bb:the tenancy	7LeKF
bb:the tenth	lK>F4
bb:the term	ZIeB7
bb:the test	ANGEd
bb:the third	WK@_<
bb:the three	]L<IH
bb:the time	SKeU6
bb:the town	aKLFC
bb:the treasurer	TJ;:Y
bb:the trout	ML8>d
bb:the two	=H8@j
bb:the van	OJN<T
bb:the wedd	VK=8U
bb:the week	^IC4K
bb:the whole	^MZF<
bb:the will	WH6GQ
bb:the winter	AM@Kc
bb:the work	BLF<d
bb:the year	]BE5S
bb:the ¤	F?<+e
bb:them in	aOCU9
bb:them to	VIA@Y
bb:there are	COILb
bb:there by	CN4:h
bb:there is	7LLJe
bb:these days	bFHM@
bb:they'll be	<J>e@
bb:thirty days	XH_C7
bb:this agreement	@JOHZ
bb:this amount	KHH=[
bb:this bill	ZL8CV
bb:this by	ma>O%
bb:this card	DHH>a
bb:this certificate	KOdK;
bb:this estimate	=J:Ci
bb:this flyer	@L=Dd
bb:this form	:MC=i
bb:this from	a6HML
bb:this invoice	BN?Nf
bb:this is	aK>CH
bb:this isn't	TKE@Q
bb:this letter	NK^J>
bb:this month	FA8Da
bb:this must	iM@E:
bb:this notice	FL9Ej
bb:this office	@NAaR
bb:this one	ZLj<3
bb:this price	+I6Bu
bb:this sum	gL=@A
bb:this summon	IOFaC
bb:this to	HF@@a
bb:this up	eLB<D
bb:this will	=[VJG
bb:this year	dJ:GJ
bb:this year's	YL=Fa
bb:those of	UI=HT
bb:three days	RM>?Y
bb:three installment	aOOP?
bb:three lump	?OGOc
bb:three part	=OMOd
bb:three payment	jBJM5
bb:three year	CNeI<
bb:through :	4Fh=@
bb:through on	LD1H^
bb:through the	aKa8F
bb:through to	>MWFN
bb:ticket #	:MUE[
bb:ticket is	?LFDa
bb:ticket on	BMV?Z
bb:ticket to	[M^?=
bb:till #	2IaAL
bb:till och	>GUCR
bb:time :	6LA>q
bb:time and	?MPFZ
bb:time between	?NH@e
bb:time limit	kHDI5
bb:time on	bXZ66
bb:time to	aJ@_2
bb:time until	=MLaB
bb:time up	bMIL8
bb:to #	ADL"e
bb:to :	SG^7A
bb:to a	1DX4V
bb:to akela	UMHW>
bb:to an	<IS@T
bb:to any	SL;VE
bb:to appear	BN@Eh
bb:to arrive	lNC49
bb:to be	y9F[%
bb:to change	3D=p3
bb:to clear	iOE8B
bb:to come	[GS8H
bb:to date	lMY>/
bb:to drive	UMdH5
bb:to finish	6K(;r
bb:to follow	JNC?Z
bb:to give	PKP5Y
bb:to have	bJ]J5
bb:to hold	ZOH>L
bb:to its	0F_8L
bb:to keep	[GYT;
bb:to leave	8=c;P
bb:to look	?L;bL
bb:to make	HL=C_
bb:to me	sM@L,
bb:to midnight	YNeI5
bb:to mr	XM<i2
bb:to our	AK@Fj
bb:to pay	Y?"&[
bb:to play	COBHa
bb:to reach	jI1V0
bb:to remain	JLfB9
bb:to renew	<N0Of
bb:to repair	DN8Gd
bb:to run	@Md>A
bb:to say	]NVH>
bb:to see	kL=B9
bb:to send	KF:5g
bb:to start	AOE@d
bb:to stay	RMn@,
bb:to stop	ZIA9T
bb:to take	@NA@f
bb:to the	a:@b;
bb:to this	7N8l;
bb:to those	cNFS6
bb:to us	kF9[1
bb:to use	CNDCa
bb:to visa	?FENe
bb:to withdraw	AN9k6
bb:to work	NOeM<
bb:to you	">S9~
bb:to your	'Q-=~
bb:to ¤	6GEHm
bb:today and	]L^M9
bb:took out	JNgL9
bb:top it	fNBD>
bb:top up	C_S4M
bb:tot en	OAXW@
bb:town hall	VLH@Q
bb:trade in	=NGCe
bb:train #	TN9Da
bb:train on	HK8Eg
bb:transaction date	=MKMa
bb:transfer on	EGCIb
bb:transfer the	XMH>O
bb:transfer this	AHKMb
bb:travel insurance	>LMFZ
bb:treasurer by	kNB<7
bb:trial of	?JpK/
bb:trip date	<IcEC
bb:try again	SFI?T
bb:try your	hF?H8
bb:tuesday from	GJJDb
bb:tuesday {x}	?OB]O
bb:turn #	>KaGB
bb:turn into	aLOI<
bb:twelve month	KOdM<
bb:two days	=b/:a
bb:two part	@MBMb
bb:two week	HLD<a
bb:two year	9KuC.
bb:u het	MK@:]
bb:u krijgt	<H=Bf
bb:uiterlijk op	aG=]3
bb:uiterste betaaldatum	eAAC>
bb:um ausgleich	dJE;F
bb:under guarantee	KOcM=
bb:under the	T@99Z
bb:under your	FKgN9
bb:unfit for	NO@Na
bb:unit #	/IT[Q
bb:unit test	CMDCd
bb:unles you	GJn37
bb:unles ¤	lN>J9
bb:unpaid after	MH:E[
bb:unpaid on	iIBH7
bb:until #	1MQ<a
bb:until :	:FY2N
bb:until after	DL0Ai
bb:until the	ZKD6V
bb:until {x}	GN:aQ
bb:up :	fJ>>C
bb:up at	4MU>]
bb:up before	TM:Ca
bb:up by	eAC;Q
bb:up for	?LRIT
bb:up from	CNCJc
bb:up is	<J>_O
bb:up on	1-o'H
bb:up till	<LVCS
bb:up to	N=XOG
bb:up until	FH,a^
bb:up with	bA81N
bb:update your	KH;>^
bb:us a	>N<j7
bb:us before	VH"k=
bb:us by	YAWW-
bb:us have	kK:K.
bb:us in	IN:S[
bb:us is	9Ka<M
bb:us know	7MgA>
bb:us no	SN?ZF
bb:us of	IOBaA
bb:us on	K9A%e
bb:us the	[M6ZB
bb:us to	aL;a/
bb:us until	3J:Rd
bb:us what	HO?b@
bb:us will	DL_=I
bb:us your	=K;cK
bb:usd due	dMNM=
bb:use by	1B:Gn
bb:use code	:K7^Q
bb:use it	1Eg5R
bb:use them	BMi<7
bb:used by	:Lh??
bb:used for	7FaDO
bb:used until	EMnC0
bb:used up	:L]>N
bb:using the	INaE>
bb:utbetalningsplan för	5IJIi
bb:uw betal	DJ@Ea
bb:uw parkeervergunn	GHeE8
bb:uw rijbewij	GIhE4
bb:v #	?LPVR
bb:valable jusqu'au	>DN:^
bb:valid #	@M^II
bb:valid :	KLX@K
bb:valid after	BLaJD
bb:valid for	:HVET
bb:valid from	ECAFd
bb:valid on	>GOFV
bb:valid only	>NR@T
bb:valid through	BJeL>
bb:valid thru	C>aBI
bb:valid to	@Fd7B
bb:valid until	7BT*W
bb:valid up	CNqE1
bb:validité :	=Hf=<
bb:value date	XH==T
bb:van de	:I9aJ
bb:van {x}	aJO3E
bb:van ¤	@?7:f
bb:vence el	YFbB3
bb:vencimiento :	c9a=6
bb:verliert am	HJaI=
bb:verloopt op	=CX>P
bb:vers le	=E=W[
bb:versicherungsbeiträge für	bIJJ?
bb:versé le	?DDDf
bb:vertrag läuft	MMANa
bb:vertragsende :	?FR?R
bb:verzoeken u	cKJE<
bb:visit :	CL7Bj
bb:visit of	cF@AD
bb:visit on	ELEDe
bb:void after	1@j=B
bb:von #	RG4>Z
bb:voor de	;JY_<
bb:voraussichtlich am	<JDJg
bb:vos acompt	mELJ3
bb:vos versement	-ELKq
bb:vote by	=ODg:
bb:votre abonnement	7XY?K
bb:votre carte	AEb9H
bb:votre compte	G[:TF
bb:votre contrat	>I_EF
bb:votre règlement	YG@DQ
bb:vous avez	UE8VA
bb:vous disposez	Y??[?
bb:vous est	9K?Ai
bb:vous le	SKa=?
bb:vous seront	>LJHc
bb:válida del	EM@Ie
bb:válida hasta	:DV>S
bb:w e	YG9DU
bb:wage on	a=9<I
bb:want by	YG1OL
bb:want it	cKDa1
bb:want the	ZNWP:
bb:ward #	BGCDb
bb:warranty ends	HKgK8
bb:warranty on	:GP=]
bb:was cancell	NN8Ni
bb:was clear	CNLOa
bb:was due	II:0e
bb:was grant	INaLC
bb:was install	NO@Na
bb:was last	KM>Mb
bb:was on	8L@Km
bb:was paid	'LEKu
bb:was payable	7NLMj
bb:was taken	>ACJn
bb:was to	AO;Jk
bb:was written	MO?Mb
bb:wash machine	AJ]>V
bb:water on	>I<Ej
bb:we are	SJ=>Z
bb:we can	aI/QQ
bb:we collect	LcIJ=
bb:we confirm	GMBLa
bb:we don't	?KW]B
bb:we expect	gKKG<
bb:we get	_M?@M
bb:we got	3GEEk
bb:we had	3_>FX
bb:we haven't	YJ]7A
bb:we hold	ZK@UO
bb:we hope	^NJ>H
bb:we inspect	GOHLa
bb:we keep	eNWD3
bb:we last	JMCEb
bb:we must	gNQ:8
bb:we need	aJ9d(
bb:we receiv	/GKIt
bb:we renew	BLBJc
bb:we shall	d^Q59
bb:we start	QL=CZ
bb:we want	GL>B]
bb:we will	UOX2F
bb:we won't	:LIMg
bb:we wrote	=L>Lj
bb:we'd be	bMJGA
bb:we'll charge	1nEK6
bb:we'll collect	UdJA4
bb:we'll have	i?35H
bb:we'll hold	>M?_Q
bb:we'll keep	YJQa/
bb:we'll look	U?A8W
bb:we'll pay	-=JBu
bb:we'll send	7B57p
bb:we'll take	YV>IA
bb:we'll transfer	8KKIj
bb:we'll try	b=@=E
bb:we're clos	:Ja<R
bb:we're open	CPKKa
bb:we've had	aNHEB
bb:wedd of	:K?>h
bb:wedd on	AJ?aM
bb:week #	AJ5W^
bb:week :	XLIa>
bb:week ahead	aH<X=
bb:week and	UNaH<
bb:week before	iI=:;
bb:week commenc	AHHHa
bb:week ending	>E;Jl
bb:week from	BNLKd
bb:week of	,I99|
bb:weekend :	FM<Kf
bb:went out	MGGJa
bb:went through	;KCOg
bb:what will	<bKLC
bb:what you	[H9YD
bb:when :	Y]4OA
bb:when it	]G_N5
bb:when the	aJX:=
bb:when we	fHJM<
bb:when you	iA*4K
bb:which by	AL@f>
bb:which is	_FN5G
bb:which should	cNK@?
bb:which was	FOCKb
bb:which we	OWQ@N
bb:which will	3]5aI
bb:which you	JKaa;
bb:wie immer	UX?BH
bb:will arrive	8I<Em
bb:will be	"YM8k
bb:will bring	:JB=g
bb:will call	6ITZN
bb:will cease	<CaBE
bb:will close	5GHAd
bb:will collect	McLD<
bb:will come	E;F;e
bb:will commence	DNEIb
bb:will do	aMXB>
bb:will expire	1=NdD
bb:will go	b_3C<
bb:will have	0GR1e
bb:will leave	)gDIF
bb:will no	<I]DG
bb:will not	4D>@n
bb:will pay	0=]Fa
bb:will reach	7G:In
bb:will renew	_F7NJ
bb:will send	2HIFp
bb:will show	=LGMf
bb:will stop	AIiH<
bb:will take	i>JL;
bb:will telephone	ENEKb
bb:will terminate	IKjI7
bb:will therefore	<BSI[
bb:will work	LM@Kb
bb:wind up	;FY@N
bb:window clos	cJA>D
bb:wiped on	;H^CL
bb:wir am	T39=Z
bb:wir bitten	fHEB<
bb:wir buchen	aaDF/
bb:wir fest	aFKMB
bb:wir ihnen	:JGKh
bb:wir in	@LBHe
bb:wir zahlen	@LKNa
bb:wir überweisen	.CFJq
bb:wird am	QKT7M
bb:wird bis	<LBDe
bb:wird ihnen	@LMLb
bb:with a	]K<SG
bb:with code	CMCIb
bb:with effect	9EYDR
bb:with fine	gKAG8
bb:with it	FJaYE
bb:with me	jOH=8
bb:with our	5J;Dp
bb:with thank	9LJMh
bb:with this	;I:dS
bb:with us	I?^3T
bb:with you	"DP*v
bb:with your	;PO]S
bb:withdraw :	BGNMb
bb:withdrawal date	iHAM8
bb:withdrawal deposit	=MLLb
bb:withdrawn on	VLbJ<
bb:within #	eE3a2
bb:within the	ZIH6N
bb:without a	8E2aR
bb:without fine	eMFE;
bb:without hot	HL;Ge
bb:without it	RM?>X
bb:without surcharge	eKDD<
bb:without water	:I;Di
bb:won't be	/F5?v
bb:wordt op	_H<BK
bb:work :	=JO?Z
bb:work at	?NYHQ
bb:work day	>CfGA
bb:work days	>J=9j
bb:work in	7L?:l
bb:work on	?GR?V
bb:work out	CL9Kj
bb:world book	EMFBb
bb:would have	.I8@t
bb:would like	eOH>A
bb:would you	aNB[9
bb:writ by	4MeM3
bb:write to	4MVc?
bb:written off	:MFIg
bb:written on	@IAJi
bb:wrote on	@MHMb
bb:wurde am	?K>Kf
bb:wypłaty :	6FGEi
bb:x #	?J<Be
bb:year #	aA+5X
bb:year and	7Lx@+
bb:year before	<L9Fh
bb:year clos	>LhG8
bb:year ended	9H:Hm
bb:year ending	"AJDd
bb:year ends	IJ5Lk
bb:year from	&K'K~
bb:year guarantee	DMcI;
bb:year on	8HZG[
bb:year start	;NaNN
bb:year to	GGF8a
bb:year {x}	?L#I~
bb:year's cover	MN=Mb
bb:yes by	=M<Q]
bb:york ny	eDMK=
bb:you #	7H8;n
bb:you :	_C77L
bb:you a	[KO@D
bb:you and	VM5_D
bb:you are	6Dc&U
bb:you as	TLgH4
bb:you at	,Jg8Q
bb:you back	/LDBo
bb:you book	3KKOb
bb:you bought	6JXDU
bb:you by	4@CBo
bb:you can	<<AgQ
bb:you can't	<LAaQ
bb:you cannot	]N^C8
bb:you collect	iNKF:
bb:you come	:MVE]
bb:you could	^M@@L
bb:you do	aJ86J
bb:you fly	OL1^Q
bb:you for	=BB>j
bb:you gave	<MZGT
bb:you get	ZNaB<
bb:you had	<MCDg
bb:you hand	NL>>Y
bb:you have	UBp<5
bb:you haven't	4J^SG
bb:you hold	(H|8.
bb:you in	-I6^e
bb:you is	;KWGR
bb:you join	FLBGb
bb:you last	?H7Ck
bb:you left	INCHa
bb:you let	RMOY7
bb:you may	*HSUS
bb:you moved	AM:Dj
bb:you must	DGmZ"
bb:you needn't	7L=Ak
bb:you no	:NY>Y
bb:you on	W@"Ca
bb:you order	RI29_
bb:you owe	aE57R
bb:you paid	"II?|
bb:you pay	zFIN%
bb:you pick	dKDK=
bb:you say	<aBJL
bb:you settl	/LCJp
bb:you settle	gLFI8
bb:you should	)J^5e
bb:you sign	/IaQK
bb:you stay	?MZ=S
bb:you tell	6KcP>
bb:you the	"G74~
bb:you through	7L[BN
bb:you told	IN9Fi
bb:you took	JNgL9
bb:you transfer	dNJI=
bb:you travel	bNP><
bb:you until	dGJ]5
bb:you up	XM^95
bb:you used	BO;Hf
bb:you were	JJ0>g
bb:you will	RAN8S
bb:you with	HM?Fa
bb:you work	CN@Ma
bb:you ¤	;J@Fg
bb:you'd like	TMHa=
bb:you'll be	=K6Yd
bb:you'll have	(GM3u
bb:you'll see	aG;BJ
bb:you're in	IOIf;
bb:you've got	[JAY?
bb:your #	aDZ5A
bb:your account	[K5)X
bb:your addres	8J]MR
bb:your agreement	HObM?
bb:your application	IK>Aa
bb:your appointment	AI4Go
bb:your balance	)CeMJ
bb:your bank	C^?IQ
bb:your benefit	^A;?N
bb:your bill	UI;IU
bb:your boiler	Q<GGX
bb:your by	aLDAB
bb:your car	<EE>c
bb:your card	^O:"U
bb:your case	TH59a
bb:your check	VG:AV
bb:your cheque	ka=:/
bb:your child's	/EXQW
bb:your claim	@D>Ak
bb:your clos	?M_II
bb:your complaint	?HB@e
bb:your contract	;IjA>
bb:your course	MO>Jc
bb:your cover	?LWIN
bb:your delivery	FOeN@
bb:your deposit	QM>A]
bb:your door	2FL4a
bb:your driv	NO_N@
bb:your electricity	?K;[Z
bb:your employer	:HHFf
bb:your favourite	?HIB^
bb:your fees	[K>KI
bb:your final	S?aCA
bb:your firm	VJ:BT
bb:your first	+DCZd
bb:your flat	4IE?e
bb:your flight	JM@Kb
bb:your form	;LAaO
bb:your free	]EJ]<
bb:your gift	_KWD?
bb:your gym	ELdG=
bb:your health	BN=aJ
bb:your holiday	JC@Ha
bb:your home	MJeG;
bb:your hotel	IGBCa
bb:your house	@NEYX
bb:your instalment	aLCJA
bb:your invoice	9KLOf
bb:your is	BLeMI
bb:your kitchen	?JA<c
bb:your landlord	>NELd
bb:your last	3CC>i
bb:your late	ZJM>L
bb:your lawyer's	IJ:?c
bb:your lease	7CXBQ
bb:your letter	IMDLa
bb:your library	KNhN8
bb:your long	HL=Nd
bb:your membership	<HFE_
bb:your money	TOWZ:
bb:your name	9Lge0
bb:your new	+_&Xd
bb:your next	]J%TO
bb:your nominat	<IIIf
bb:your number	OH8YW
bb:your old	KFO:U
bb:your on	SG:>Z
bb:your order	eKMO;
bb:your own	@LWa>
bb:your paper	MNBKa
bb:your parcel	8J<>j
bb:your part	jMC@7
bb:your pass	KMaMB
bb:your passport	8FWf:
bb:your password	?BU>S
bb:your pay	9fBEK
bb:your payment	g.+8M
bb:your phone	?MYGS
bb:your place	aM?<L
bb:your plan	<KZEM
bb:your policy	5GWBN
bb:your post	BMaGA
bb:your premium	gNDK9
bb:your prepaid	aIaJ9
bb:your present	GJiH5
bb:your previou	JO4Ll
bb:your record	LO?La
bb:your registration	BKaKD
bb:your rent	c<I>D
bb:your replacement	?LC?a
bb:your request	CN<ZV
bb:your return	:L@+t
bb:your road	<I<?g
bb:your salary	.W:Gc
bb:your saved	9aGKU
bb:your saving	-W<Bf
bb:your scan	EMGCc
bb:your season	FMcI=
bb:your seat	aMFa1
bb:your share	ZF>>N
bb:your shop	ZKZB<
bb:your spring	IJ8?b
bb:your start	@K;Y^
bb:your state	FGFKa
bb:your statement	dL=J>
bb:your storage	FMbJ>
bb:your street	?K7Bn
bb:your tax	QK4dD
bb:your tenancy	DFACc
bb:your ticket	ML_=G
bb:your till	=NaHH
bb:your to	lIE<>
bb:your trial	BMeL>
bb:your two	8KeEG
bb:your until	8LpE2
bb:your van	GMdH>
bb:your vehicle	IGb<B
bb:your wage	c<8a<
bb:your wallet	eLP@A
bb:your was	INFIa
bb:your wash	MMaL@
bb:your water	]L3IT
bb:your way	=H>Bk
bb:your will	7ESZO
bb:your work	:Jg>A
bb:your ¤	OB=HY
bb:yourself by	mLF?3
bb:zahlbar bis	a?03O
bb:zahlen sie	fGA7G
bb:zahlen wir	@JHMc
bb:zahlung bis	eMAD<
bb:zeit vom	MPBOa
bb:zeitraum :	KNCKb
bb:zeitraum {x}	CL:Kf
bb:ziehen wir	LcCD?
bb:zone #	EMFFd
bb:zwei wochen	iJK>6
bb:{x} #	]<],>
bb:{x} .	K7JEb
bb:{x} :	iKU<7
bb:{x} ;	SEOb?
bb:{x} a	>L8Gm
bb:{x} al	WFZ1E
bb:{x} and	ZD@OP
bb:{x} annual	JLEBb
bb:{x} at	ZM[d1
bb:{x} au	7H]DK
bb:{x} bis	0Gd5G
bb:{x} date	jKFD>
bb:{x} e	FLaEA
bb:{x} et	WL@[D
bb:{x} expir	NOcO=
bb:{x} for	9L9Fm
bb:{x} in	ZM>KP
bb:{x} is	UO9Jd
bb:{x} lift	AN=Ff
bb:{x} not	?K:Lk
bb:{x} on	fM@J>
bb:{x} or	MK8UT
bb:{x} paid	aL_L;
bb:{x} payable	:OMOe
bb:{x} please	?LHCc
bb:{x} r	=LKMe
bb:{x} report	LMCJa
bb:{x} so	WJ:9V
bb:{x} the	[F:BM
bb:{x} through	3ECCd
bb:{x} thru	FL1Hp
bb:{x} till	HN8Ni
bb:{x} to	0Ea9Y
bb:{x} tot	FMZ?L
bb:{x} until	2G_YB
bb:{x} will	@MDFi
bb:{x} with	INAGb
bb:{x} y	XL5CY
bb:{x} your	IN>Kd
bb:{x} {x}	fC,@M
bb:{x} ¤	eC@@@
bb:¤ #	e]82N
bb:¤ a	cNLI>
bb:¤ am	R^DL6
bb:¤ au	NM?FV
bb:¤ bitte	gKF<=
bb:¤ fällig	dKGI<
bb:¤ jusqu'au	hKFJ9
bb:¤ le	aA@FC
bb:¤ si	cMLD@
bb:¤ vous	>LKKc
bb:¤ wird	<<HKk
bb:ª parte	>LFJc
bb:ª rata	bLFG>
bb:à la	eHAA@
bb:à payer	aD3:K
bb:à rendre	GC6j2
bb:à régler	_C6;I
bb:à son	JMaJ?
bb:à votre	DLEJa
bb:à échéance	;FUCU
bb:échéance :	c4aG4
bb:échéance le	<HWDQ
bb:über #	5G:Gm
bb:überweisen ihnen	=KMMc
bb:überweisen sie	lF?4>
bb:überweisen wir	:KIKg
bb:überweisung bis	qF;;.
f:!	00X^V
f:#	FEFGi
f:%	^?TIB
f::	<CJLe
f:;	Z;OaC
f:?	UhYH2
f:aan	CM^^8
f:ab	<9]TN
f:able	aI[:=
f:abonnement	@J^LG
f:about	%;X=i
f:above	RET<M
f:accept	>GC[a
f:acces	9N=YX
f:account	LcBBQ
f:accountant	=KUA[
f:accru	cK<BC
f:action	V@5Eb
f:add	aDa55
f:addebito	FZ4HU
f:added	jD>A?
f:addres	2IeBO
f:adds	HH?Ac
f:adeyemi	HNALa
f:adjust	<K<Im
f:admin	<JAHl
f:adult	DJ?>j
f:advance	3ITTP
f:advice	XN=CX
f:affect	<ND]U
f:afraid	BNZ>Q
f:afresh	@OiB9
f:after	o>k9)
f:afterward	IJW=O
f:again	>Of1M
f:against	FFfN>
f:age	9MWE[
f:aged	NOBNa
f:agent	[J0Ca
f:agre	aJ>FJ
f:agreement	cZA@B
f:agréer	TMJ=U
f:ahead	=GWOT
f:aid	;CVH]
f:akela	^KG@L
f:al	UDM?T
f:alarm	<NaJL
f:all	N64Fj
f:alle	9GW9W
f:allegato	b9?LG
f:along	?LEAj
f:already	P9%.y
f:also	gVBT>
f:alway	cG+CY
f:am	?KTVK
f:amount	DOI,^
f:ams	BNHEf
f:an	:NeQB
f:and	BAPaS
f:andernfall	^K5Y>
f:annual	_AVW<
f:another	QTnF4
f:answer	4F?]a
f:ante	b?a0:
f:antrag	@I_EI
f:anybody	?KW>X
f:anyone	VD?PX
f:anytime	@N:Bh
f:apk	BL@Ee
f:apologi	1JGFp
f:appeal	eKC7N
f:appli	UFa1E
f:applicant	HMAJd
f:application	FHa^=
f:apply	@ESHY
f:appointment	0FFiE
f:approv	AH4;p
f:apr	IE;Da
f:april	<FKCa
f:aprè	_H39R
f:arbeiten	_OTI?
f:are	^KaH7
f:area	XJaD?
f:aren't	EMeH>
f:around	CJo6=
f:arrang	aM==Z
f:arrange	@Laa9
f:arrangement	GLb@H
f:arrear	gY57=
f:arrest	8N<aM
f:arriv	9H<WZ
f:arrival	KLEKa
f:arrive	.ZFaU
f:as	9<7^e
f:ask	=TWOR
f:asked	EDKaH
f:asking	EK?Df
f:asks	FN^[:
f:assessment	?H2>n
f:assessor's	DN@Ke
f:assur	ZK^;?
f:assurance	?M_@G
f:attach	^F3BO
f:attend	.EJSY
f:attestation	DK@Jf
f:attract	dK7S1
f:au	F=TZI
f:aucun	BJ5Cg
f:aucune	BK:Hj
f:auf	S<a5G
f:authority	LLfC<
f:auto	=>_4M
f:automatiquement	HL6Lj
f:autopay	X:IGQ
f:available	fUKV7
f:avant	@=_SI
f:avec	S8Z=L
f:avis	d]@=5
f:avoid	[YB>F
f:award	8LCFm
f:away	_YgA-
f:b	H?X/U
f:back	Q9N-a
f:bag	GNO;d
f:bags	;L;W_
f:bail	_H67N
f:bal	6CgL@
f:balance	.EEBv
f:balie	FLcD=
f:ball	QN<_@
f:bancaria	>g:G;
f:band	BMQCa
f:bank	GL8:i
f:bar	f@6V8
f:barn	8J8bK
f:base	>IL@^
f:basic	3HTJ[
f:battery	ONaL?
f:bay	GN<Ee
f:baz	bH:9D
f:because	E?Y>U
f:becom	[M[H?
f:bed	IC97f
f:bedrag	3I;;r
f:beforehand	6RYGO
f:begin	l?F>>
f:behalten	>LZIO
f:behind	[]GW;
f:bei	g@F2F
f:beim	UDc=8
f:being	T?=6b
f:beitrag	U;S6L
f:beiträge	FJ8Fh
f:bell	:KB@j
f:belong	DLCLa
f:below	:GP:c
f:ben	VC:T=
f:benefit	"]-2t
f:berth	aAWF?
f:best	EG0Td
f:betaald	FL<Ah
f:betrag	IAH8[
f:better	TKf=;
f:between	-A*Ub
f:beyond	;Ja>I
f:bezahlt	XJ=JN
f:bien	LN>F]
f:big	2IGdD
f:bij	VEU>G
f:bike	EMFEa
f:bill	WE/?a
f:biller	iIG>7
f:bin	SF:FZ
f:bird	SG@E]
f:bis	LL[)N
f:biscuit	@KOJX
f:bit	>MRYL
f:bite	gICBD
f:bitte	a-U"O
f:bitten	AL;Ed
f:bizum	P?:EU
f:black	:G4hB
f:bleibt	VW<CI
f:bles	1fFHQ
f:blijven	9Ao87
f:blood	BJP?Z
f:board	=GW;Z
f:boat	aM^C8
f:boiler	:JDaN
f:bond	UI6YM
f:bonifico	g5@DE
f:book	A:EnG
f:booklet	<I?^J
f:borrow	9LJAh
f:borrower	JODMa
f:both	8J9]R
f:bowl	COJIb
f:box	3BGPc
f:boxe	>G98n
f:boy	GJDDc
f:bpay	aGE7E
f:branch	>AWSQ
f:break	6Jj9?
f:brief	<KXf6
f:british	V_NJ<
f:broken	=KCIg
f:brought	9H[AO
f:buchen	DK9Je
f:builder's	9I=Fh
f:building	MNbO?
f:bus	DH9Sa
f:buse	IN@@g
f:busines	aKF=E
f:but	N@UML
f:buy	L>YWF
f:c	P@V-O
f:ca	;K</q
f:cabin	PNLa=
f:cachet	JKaIB
f:café	=L<7j
f:cake	LLFc;
f:calendar	;LaJJ
f:call	78VdD
f:calloway	GHU?V
f:came	YH?SI
f:can	9VXMN
f:can't	D<pa.
f:canal	CLI=f
f:cancel	VYU]4
f:cancell	WE5A]
f:candl	@LFHc
f:cannot	LDca4
f:car	CFgHC
f:card	TVRa<
f:care	4B_DV
f:carpet	:L=<i
f:carry	8FfAE
f:cars	;H:;k
f:carte	OH]?G
f:cash	bTSY.
f:cat	CMDFa
f:caus	6^AI]
f:cent	CEa>H
f:centre	WAS^7
f:certificat	=KJ:b
f:certify	DL8Ij
f:cette	IAa?F
f:chair	aJLHC
f:chairman	_F<<Q
f:chambre	AL=Ei
f:chang	DaS<P
f:change	KKa<N
f:charg	N[Z/F
f:chat	aM?@Q
f:check	Q9IaG
f:cheer	DGP0l
f:chemistry	BMILb
f:chequ	kKEF8
f:cheque	W[J1G
f:chf	IM7Ik
f:child	FC.@q
f:chocolate	=MFBe
f:choose	2=mM:
f:chosen	LO7Cl
f:chp	DJIHa
f:christma	+JA3|
f:chèque	l9BI8
f:ci	Y;^?E
f:city	aMZJ<
f:claim	GGG.g
f:claimant	ALEIc
f:class	[KY>@
f:clean	NGF?a
f:clear	F>YDW
f:clearance	=NNOd
f:clerk	JH;>h
f:clinic	QC4QZ
f:clos	:?FVc
f:close	REL3Z
f:cloth	TJ>RP
f:club	RK>CY
f:clutch	HN<Hh
f:coach	4F<XV
f:code	Z;QEI
f:coffee	CIT_?
f:cold	[M=XG
f:collect	-UWH[
f:college	AIS@S
f:comment	CM<^L
f:commission	@LFXN
f:committee	DC8fL
f:company	ECa8Q
f:complete	FNbFA
f:compte	;EFYY
f:con	K2P5a
f:concern	?I<Gg
f:concert	VF5FW
f:concession	8E;>l
f:condition	8DaCN
f:confidential	>NJKd
f:confirm	1I;At
f:confirmation	9>89o
f:consumo	9b:CI
f:consumption	HNFLc
f:contact	;A:X_
f:continue	AKiH9
f:continuou	HK?Ga
f:conto	Ba@HG
f:contract	0AI;h
f:contrato	:DSAV
f:contribution	3K;_V
f:contrôle	CMBGd
f:copi	SEC7^
f:copy	Q>@/_
f:corner	>MY<Q
f:corrigan	DMBDb
f:costume	cJ9?R
f:cottage	UJ@[G
f:council	0FG;o
f:count	aIJ9R
f:country	AKZ@O
f:county	@EQ<_
f:coupon	GL?Dd
f:cour	^K@CQ
f:course	NBh2@
f:court	aC5.X
f:cover	S:a7I
f:coverage	TGZ<I
f:cr	CKJKb
f:credit	(@JNw
f:cross	]GH8H
f:crown	BMaIA
f:cuenta	SF7D^
f:current	3DZ<Z
f:customer	U@I3X
f:cut	:IM>_
f:d	H@<3i
f:d'ici	<JS9Z
f:da	EBb5K
f:daarna	ZCi-0
f:dahin	bDQB@
f:daily	^J[D=
f:dal	BD@@d
f:dan	SCa8=
f:danach	c>g-1
f:dank	=C7?k
f:dann	@LcCB
f:das	Z<MQF
f:data	8[b>>
f:date	P@KNQ
f:dated	HJ1;k
f:day	S:dJ@
f:days	VQU0N
f:de	@WjP6
f:deadline	4CCKn
f:deal	BL<=h
f:dear	"//d_
f:death	@K5Io
f:debit	D_&Ck
f:debt	nM=?6
f:december	aLHKD
f:decision	PJ<_C
f:declan	BG;Eg
f:deduct	5I;Gq
f:deductible	<IaDK
f:deduction	XI8LW
f:default	fJCM<
f:del	L95VV
f:delay	TK;9c
f:delight	^NLb4
f:delinquent	nKKM4
f:deliver	JG-Bq
f:deliveri	AO@Dh
f:delivery	-D-Ks
f:delà	^Ia@:
f:dem	Z;a9@
f:demande	>F]?J
f:den	O3_"Q
f:departure	FNEMb
f:deposit	3>2Xh
f:depot	aLDa9
f:der	J3UXJ
f:des	D>EU[
f:desk	RBm(8
f:despué	dAF]6
f:deux	9IEHe
f:di	FXCd:
f:did	RJ<>a
f:didn't	@FDBf
f:die	DTh,D
f:dies	AJ?Hb
f:diesem	ZEaG;
f:dieser	?N8Jm
f:difference	NNCMa
f:different	@aINC
f:dinner	7HXc<
f:direct	S9*Gq
f:director	@HFJa
f:diretto	FZ4HU
f:disc	?IRRR
f:discharg	]J@:O
f:discharge	INEKc
f:display	=DlD8
f:disregard	@O@Lg
f:distingué	TMJ=U
f:district	?HG@a
f:diversion	EI=R[
f:do	"JPUg
f:doctor	KGk9C
f:document	MIaCE
f:documento	>JFBb
f:doen	@J;Jj
f:does	HDe1I
f:doesn't	NC<9d
f:dogs	;OJGj
f:doing	2LQ_F
f:don't	:8mNC
f:donc	<LBKh
f:done	@DBgN
f:door	AC@Q^
f:dose	;DD8j
f:double	>MJIe
f:down	8Z]RK
f:dr	<E<2v
f:draft	aHC;H
f:draw	KJR?Z
f:drink	>KADe
f:driv	TKe79
f:drive	=H]TF
f:driver	eF0SF
f:drop	OE8ZP
f:du	R4UHD
f:due	Q9+<h
f:dues	SK8?_
f:during	?LHCa
f:dust	ANGFc
f:duty	aKT:9
f:défaut	gMFK9
f:démarche	HL;Ig
f:día	S=W;L
f:días	CMGDb
f:dû	8AKMj
f:e	87VUQ
f:each	[EWd4
f:earlier	4Gq9@
f:earliest	aM]H7
f:early	:<F3i
f:earning	LN;Kb
f:easter	CHa1Y
f:easy	DJKd:
f:eat	?A]7N
f:economy	<E7.r
f:education	AKa?P
f:een	6Cf0J
f:eens	aFBEF
f:eigen	CDY<L
f:eight	9^O[D
f:ein	X6a-C
f:einbehaltene	9L:Hn
f:eine	NFg;:
f:einen	CJaID
f:einfach	6KK_F
f:eingegangen	]K>JG
f:einspruch	aKIBF
f:either	UI;TO
f:el	M2_"O
f:electoral	KMHKa
f:eleven	BN>Bf
f:else	4DUVO
f:elsewhere	CNeEB
f:email	.DIW^
f:emergency	>MBZR
f:employee	HM:Jf
f:employer	:HJDd
f:employment	AKW?U
f:empti	JOBJc
f:empty	6LiU;
f:en	aNPJ@
f:enclos	AB[;Y
f:end	DWB3a
f:endet	AH:Ai
f:ending	@W?RX
f:ends	V:HPP
f:energy	GL<Ka
f:enforcement	cOII@
f:engineer	;F%fR
f:enjoy	5La]D
f:enough	abP;2
f:enroll	aF4Ch
f:enrolment	bF<CE
f:enter	=NJ<j
f:entitl	IOBJb
f:entri	JKaY9
f:entro	NF2_C
f:entry	2GNYV
f:entstehen	DKCDb
f:envelope	JF;Q]
f:equipment	CMG>d
f:er	DFM@a
f:eras	FMi>9
f:erhalten	1E-<x
f:erhoben	iLBG7
f:erledigt	?JFKc
f:error	@K^@H
f:es	K60[a
f:ese	AJd@?
f:este	1MAFp
f:et	@=XXI
f:eur	R;EJU
f:euro	SDC4a
f:even	C@,Se
f:evening	DMCDg
f:everybody	4J>Qf
f:everyone	6_Q6S
f:everyth	_H9LN
f:exactly	HOAKb
f:exam	[G08X
f:examination	eF?4G
f:example	7IXIU
f:exces	AK:Ej
f:exchange	6I]@T
f:excit	8MKCg
f:excus	IODBc
f:exmatrikuliert	YG>JK
f:expect	:DSP]
f:expir	D9>_S
f:expiration	DL>Kh
f:expire	NM_;A
f:expiry	1CK?g
f:explain	CODCd
f:extend	4Ia7J
f:extension	OZV>D
f:extra	OBY=S
f:f	<@Qc@
f:face	]N6IX
f:factura	N9?CZ
f:facture	[P_C8
f:fail	gI^<5
f:fair	@Nd7W
f:faire	<I8Fo
f:fait	?LaGF
f:faithfully	bNGL@
f:fall	bEM6D
f:fallen	IM7Hh
f:famili	eIWP6
f:family	5C@i?
f:fare	3FRRV
f:farm	aIEDC
f:fast	9LZSM
f:father	ZMJ[>
f:fault	ALK@_
f:february	aLGHB
f:fecha	BG>@h
f:fee	NJ7aR
f:feet	8KaaC
f:female	@K@Gg
f:fergal	]M=LV
f:festgesetzt	DKGKa
f:fetch	=LVCV
f:field	ADC<b
f:file	aFSQ<
f:fill	(Db;_
f:final	X]L>K
f:finance	KE[:L
f:financial	aKB=F
f:find	6GERg
f:fine	j@;KE
f:fined	<NDf:
f:finger	GJ=Kh
f:finish	C>^1K
f:firm	DNAaE
f:first	T=aZ8
f:fish	CHDBa
f:fit	aN<DK
f:fitt	<KQVP
f:five	NNXa<
f:fix	bLAJD
f:fixed	8J<Bo
f:flat	YG0aG
f:flight	[ISW=
f:floor	:LL]L
f:flower	DNA<j
f:fly	TLa@D
f:flyer	=KEMc
f:fob	ZK<IV
f:fois	^B>KK
f:folder	CNJIa
f:folio	NOANa
f:follow	mAPP4
f:food	cDEX5
f:for	AGNcM
f:force	ELALf
f:forget	:NaFL
f:fortnight	>MQBa
f:forty	>MaCR
f:forward	:J?Dn
f:found	GG[;L
f:four	[AQV?
f:frai	<CY6X
f:frau	K>7=e
f:free	?;>Hj
f:fresh	5JYD[
f:freundlichen	?MYKT
f:fri	:F/aW
f:friday	UF3:c
f:fridge	9L>:k
f:friend	=Ia=R
f:frist	>IXFR
f:fristgerecht	ZJ]C:
f:from	7FXMY
f:front	0Ea8S
f:ft	@MFGg
f:fuel	@FUAV
f:full	"9RJp
f:fund	E?MWR
f:further	^B<7]
f:fällig	AH>Dh
f:für	OBh:<
f:g	?FR7[
f:gaat	ZK;9R
f:game	TNY;E
f:gap	FOmN3
f:garanti	VM@MT
f:garantie	=I4En
f:garden	AKBBb
f:gardener	:JFMj
f:gave	;aEDY
f:gb	<ZhF;
f:geben	aG8@K
f:geehrte	BB=Ad
f:geehrter	@B<Bd
f:geen	9F6:q
f:gegen	aMCJC
f:gegenstandslo	ZF:DQ
f:geht	aD3b<
f:gelöscht	=JBDf
f:general	;L^YA
f:gern	PLdV3
f:gesperrt	HNaIC
f:get	@?a7U
f:gets	PFMl5
f:gibt	[J?GK
f:gift	2CR:a
f:giro	aMNGK
f:give	0E_:a
f:given	KEc5H
f:giving	=M5[W
f:glas	]HcC4
f:glass	8K7aQ
f:go	aFU>H
f:goes	a?MTE
f:gone	<XPOO
f:good	F9aIJ
f:got	IFbPA
f:grab	;IW@R
f:grace	cEP@5
f:gracia	YH^;?
f:grant	LEK-d
f:grati	8E:>n
f:green	bCG2G
f:groetj	^D5Y<
f:gros	UG(=h
f:ground	?M>Di
f:group	@KJOa
f:gruß	YDa:?
f:grüße	AKBDd
f:grüßen	?MYKT
f:gst	HMBDe
f:guarante	GKb8F
f:guarantee	9JB=m
f:guest	FF8aG
f:gute	:Jb;M
f:gültig	KFAMa
f:h	YD02Z
f:haben	VF^@@
f:hacer	?LFHc
f:had	BF4aR
f:hairdresser	aMCEF
f:half	U>MWG
f:hall	0G9Mi
f:hand	aBaJ=
f:happen	@Dd;H
f:happy	+FWSc
f:hard	lL9::
f:hasta	N?V>P
f:hat	ZW-d=
f:hate	QOaH?
f:have	H@RPS
f:haven't	cH2PM
f:having	DMI>a
f:he	XATd6
f:he'll	2I<Qj
f:he's	;Ka>Q
f:head	TIO/^
f:health	F@OPW
f:hear	%GaYK
f:heat	BH1_Y
f:hebt	AK<Fh
f:held	G?FZR
f:hello	?LA5j
f:her	IENaF
f:herr	V>S2R
f:het	[7ARK
f:hi	;<5bE
f:hill	XMA@W
f:him	ZG<QM
f:hire	8JZaB
f:hoa	cGA@M
f:hoeft	9F0=t
f:hold	P;GKV
f:holiday	NB:)f
f:home	=BEaV
f:hon	cIWS4
f:hope	5Lf=U
f:hora	8a98Q
f:hospice	]N<VB
f:hour	6BX:_
f:hous	5GZ?X
f:house	]BP7K
f:how	DY:TQ
f:hr	0]XCW
f:hrs	<LEKh
f:hurry	aOALD
f:hut	EI@_J
f:i	K<PIU
f:i'd	XHR?J
f:i'll	?J7Vg
f:i'm	7Ja)c
f:i've	NHVb9
f:iban	T]DA>
f:id	@aRY8
f:identification	>L]CK
f:if	oHjG"
f:ignore	YI?UF
f:ihn	aM;DZ
f:ihnen	/B@a_
f:ihr	<DUGS
f:ihre	N4HB]
f:ihrem	ELFIa
f:ihren	aG;GJ
f:im	=aWCI
f:importe	<J4Es
f:importo	BMEJb
f:incl	_L=LP
f:includ	L]h.8
f:income	[E/5b
f:increase	6JRK_
f:ines	HIB>a
f:information	+B47~
f:inkomen	FOILa
f:innerhalb	^J@AT
f:inside	@Ld=A
f:inspect	LN:Jh
f:inspector	;L_:L
f:installation	CM=Ad
f:installment	fKMN<
f:instalment	e48;K
f:instead	?KS8b
f:instruction	4IPA_
f:insur	CHY>O
f:insurance	,=dAQ
f:insurer	:AZ6V
f:interest	r=S-2
f:into	2EW<a
f:invit	CLFJa
f:invoice	3YHCb
f:iron	8F@El
f:is	?D[RS
f:isn't	aC*EZ
f:issu	JBP7[
f:issue	5IbDO
f:ist	<QKSW
f:it	@>]EX
f:it'll	aHUB;
f:it's	RS_G@
f:its	1YH8h
f:itself	RCN0U
f:j	4G_>J
f:jahr	<I^FH
f:january	LHR?T
f:je	?:f"L
f:join	7IF9j
f:joint	>LbFC
f:jour	E>[JN
f:july	??DJj
f:jusqu'au	XEY2I
f:just	U@[KG
f:k	.CDJh
f:kan	eH_D1
f:kann	PJ?@X
f:karte	1IiAM
f:kaution	GMEMa
f:keep	PEfBB
f:kein	eBY@5
f:keine	VIX<K
f:kept	;K]XE
f:kettle	3JY9]
f:kev	7KaFY
f:key	gLIW5
f:kg	AH><h
f:kind	RJ=[C
f:kinderen	CK3_K
f:kindly	@EW:Z
f:kit	TLB;^
f:kitchen	<LYUL
f:kl	LJDAc
f:km	8C.p3
f:know	W@Q/T
f:kommt	<Ha8X
f:konto	R<4?V
f:kost	@K;_G
f:kosten	UH3?Z
f:kr	]:<8G
f:ksh	dBE4H
f:kunt	XKaB8
f:kwh	_BH'M
f:können	;G]=L
f:kč	];=;H
f:l	8I9Av
f:l'entrée	HLV_>
f:la	3He_?
f:laat	BKV?V
f:labour	HK_@A
f:lads	aMGDB
f:lamp	>LOOb
f:land	PIK;Y
f:landlord	EEa1U
f:lane	VC=S=
f:laps	aEAR@
f:large	@L?aU
f:larkspur	>J>Ta
f:las	a_/X7
f:last	a>Ea?
f:late	h5"b2
f:later	]?o9,
f:latest	+J4bV
f:law	>ISBS
f:le	aXV%?
f:lead	hOIL9
f:leak	;NaGN
f:learn	=NIGe
f:lease	UEP8Q
f:lee	XD?>W
f:left	CMJ)a
f:leider	@JhH8
f:leisure	bG@AC
f:lens	CMAFe
f:less	1<a<a
f:let	9C_DV
f:letter	P@5aY
f:letting	@MMNa
f:lettre	?IhH7
f:levy	?NYKL
f:liability	KH@F]
f:library	=L=?k
f:licence	RC]W>
f:liebe	?@6[Z
f:lieferung	DMCFa
f:lieu	_J7EX
f:life	GL5Cl
f:lift	U;22f
f:light	CL>Lf
f:like	B?JR[
f:lim	BDBDa
f:limit	TI5Be
f:line	F89Le
f:link	=JJIh
f:lion	DNGMc
f:liste	<J=bG
f:little	CL7]P
f:live	3EZ9Z
f:load	=MDKf
f:loan	8FSaG
f:lock	2Gd6J
f:lodg	aIT8E
f:log	@M_LK
f:lomax	COHNa
f:long	<DK8a
f:longer	M@d7C
f:look	2X]KO
f:lose	=KOj5
f:lot	RHAh8
f:lower	bEOa1
f:loyer	>KhB;
f:ltd	DIdFD
f:luck	;M>Ee
f:lunch	8KLaK
f:m	G9OPU
f:maand	CMbHA
f:machine	;LQBb
f:madame	/F?Y[
f:made	G8MD^
f:mahngebühren	SN@I^
f:mahnung	;KCHh
f:mail	B?UNW
f:main	BNAHi
f:maintain	[e?F6
f:making	AMbEC
f:male	BLFKc
f:manage	aI<BN
f:management	Fa>FP
f:manager	:Mf;E
f:mandat	UG>EP
f:mandate	<MUKa
f:many	0JhWK
f:march	=L?aH
f:marcu	LJ8Da
f:margaret	_NVJ?
f:mark	MF5[N
f:marriage	FLGMa
f:material	FMFLb
f:maternity	>N_LE
f:maureen	CG_W@
f:may	_9V>B
f:me	H;EI_
f:mean	]JdB4
f:meanwhile	aOJIB
f:measure	HOKGa
f:medical	=?_.^
f:mee	UHB_@
f:meer	8ED=h
f:meet	P:BQU
f:mehr	;Db@J
f:melden	JM;Lf
f:member	XI^:E
f:membership	<KX<U
f:memorial	aMEHC
f:mend	SL?RP
f:menu	dMDY5
f:merci	(?KFm
f:merry	9HHBj
f:mes	OLaIC
f:met	N?,n5
f:meter	hC]28
f:method	:LLIh
f:midnight	OF'1q
f:midwife	@NCCc
f:miete	>JNG[
f:mietverhältni	LMCKa
f:mijn	aH>AJ
f:mile	0=dMG
f:mileage	AFFKe
f:milk	[ME<S
f:mill	WC:T;
f:mind	aEH<N
f:mine	?K;:j
f:minimum	MBW]9
f:minut	DD>^V
f:minute	ENQ>^
f:miss	f?^N5
f:mit	S;^<B
f:mode	=_;=W
f:modem	IL@Nb
f:mois	8Jf<>
f:mon	9D1bK
f:monat	aIN?F
f:monday	AF@9l
f:money	E8G^S
f:montant	aE7CK
f:month	eGd15
f:monthly	:?^9S
f:more	H7O+^
f:morn	WI9LX
f:most	4Ka6R
f:mot	_KVD@
f:move	7Gd4S
f:moved	[B3QS
f:mr	D63<n
f:mrs	V>+(c
f:ms	9G:=p
f:much	.a6Ai
f:mud	XLaC?
f:mump	BLBEh
f:mushroom	JM<Hd
f:must	4=a^G
f:mutual	HL>VX
f:my	@Cd&W
f:möchten	IHfC9
f:möglich	[ER?F
f:n	;DaXC
f:n'avez	EF7Hj
f:n'est	NK7Fb
f:na	9bJJD
f:naar	aL@<E
f:nach	6aRFO
f:nada	*G5Bt
f:name	I?CbN
f:named	>L=@k
f:nd	VWB?H
f:ne	9@k1I
f:near	;NPCf
f:nearly	BINa@
f:need	7<SHa
f:needn't	4A5Gu
f:neither	pK;59
f:net	9G1It
f:neue	2In;:
f:neuen	:Hd9J
f:neuer	5JZGd
f:never	AGN<_
f:new	CGeFJ
f:next	5T]@U
f:nicht	>5Z+]
f:niemand	OJ:b?
f:niet	B4^IJ
f:nieuw	?Kk@5
f:nieuwe	XIAa?
f:night	W?E[F
f:nil	43N>p
f:nine	N;8Aa
f:no	>:b1_
f:noch	QB?>a
f:nominate	qMD;2
f:non	_%^U6
f:none	<H4Ip
f:noon	I>ZHJ
f:nor	gM>8E
f:nos	S4^7H
f:not	A?b?S
f:notary	9L;^O
f:note	9FJBg
f:noth	"JOFt
f:notic	JOX^?
f:notice	C?FJb
f:nous	#=YaM
f:now	8I]Ea
f:nr	CM@[N
f:nt	dMHE=
f:number	T7[@H
f:nurse	7J:dP
f:o	e&VLA
f:objection	cO]M7
f:oder	cEbB2
f:oe	JM<Gd
f:off	Y9_0J
f:offence	9FRYQ
f:officer	@JLZO
f:official	JOBHd
f:oficina	:HbAG
f:ohne	ZGcB:
f:ok	_F6>O
f:oktober	@MbI@
f:old	LBeAE
f:om	?H,aP
f:once	i<RW3
f:one	a2QOC
f:ones	BIg<@
f:online	Y<gU4
f:only	W:+T]
f:ons	:JaFU
f:op	M0TQN
f:open	K?ODW
f:operat	GMb>A
f:opt	@MIHc
f:or	a6_a-
f:order	H_@0[
f:ordinary	NI<C[
f:original	<K?Io
f:other	ZEX*I
f:otherwise	sIXH%
f:ou	s-;G4
f:our	;B[GZ
f:out	?9aMQ
f:outside	QI7<b
f:outstand	:E>=q
f:over	9PlM>
f:overall	KNBKa
f:overdue	jNJG7
f:overleaf	;F9?q
f:owe	3;6?z
f:owed	I@+Mi
f:owing	1BI?t
f:own	*FdSE
f:ownership	JN;Ne
f:p	G9SZL
f:pagamento	Og-<0
f:pagare	BM@Gc
f:page	?EKXR
f:pago	QV:GJ
f:paid	8<<:z
f:pancak	@IE7i
f:paper	D<JaO
f:par	O@^5H
f:para	-Gc:I
f:paragraph	6ONNk
f:parcel	_K@AM
f:parent	;H=fM
f:park	4JAMc
f:part	a3N>K
f:parte	:K^IO
f:partner	TIRb8
f:party	gMA<?
f:pas	aCh;1
f:pass	>FRPU
f:passe	@LHA_
f:passenger	HMAId
f:passport	]B)^G
f:passé	F>_OH
f:past	=IXXK
f:patience	<N]HU
f:patient	AB55n
f:patrick's	INCJa
f:paulo	CJB@c
f:payable	U<F,a
f:payer	9MELk
f:paying	OaJ4S
f:paynow	CL@?d
f:paypoint	eIJH;
f:payroll	.[3Ud
f:pays	3KV[H
f:payslip	;K[IV
f:pencill	aNUCA
f:pendiente	1HAJj
f:pensez	EKiG6
f:pension	@G6?j
f:pensioner	SM@=Z
f:per	[5RX@
f:performance	DMFJa
f:period	dEK5I
f:periodo	?I9Cj
f:permanent	@NHGd
f:permission	[NB=S
f:person	QAA5[
f:personal	DIS=V
f:pesa	aNGFC
f:pets	=LGCd
f:phone	G<SYO
f:photo	a>a_,
f:photocard	JNeF=
f:pick	1IM>e
f:pin	?MLGa
f:pint	DOKEa
f:plac	VE_a2
f:place	L>XSJ
f:plan	TObD>
f:plann	MI@Eb
f:plaza	mD:Y3
f:plenty	BOHEf
f:pls	fB=CE
f:plus	-@]5]
f:pm	5B7Nh
f:po	?OH]H
f:point	[K^7A
f:policy	]CN?B
f:pool	gK==C
f:pop	>LjD<
f:popcorn	EMaKB
f:por	Lad-0
f:port	<HJ8d
f:post	I<WHR
f:pot	7KFMk
f:potato	EL:@e
f:pour	6:eQA
f:power	>OYNT
f:practise	FOY]:
f:premium	BCm8=
f:prepaid	?JLF[
f:prepar	aNa@<
f:prepayment	aO<FS
f:prevail	:L_LH
f:previa	@LbFB
f:previou	bDFBG
f:pric	5C86t
f:price	XUM(O
f:principal	RBM<T
f:print	JD=7k
f:private	>L9Z_
f:prize	VL;f:
f:probably	aNAa9
f:prochain	N_?D>
f:product	ANEGf
f:program	>JaID
f:programm	EObFA
f:promis	]L<^C
f:promise	BM9=i
f:proof	7IW7Z
f:proprietor	<L[HK
f:protect	CDN9_
f:protection	=KAKf
f:provision	;M?Jg
f:prélèvement	E_;FL
f:public	Y>YAI
f:puede	QaT@6
f:pump	BF:?f
f:purchas	=H6Hn
f:purchase	:]2@f
f:purple	RLV;O
f:qualify	MNcN>
f:quarter	a@>:H
f:que	RaH2K
f:queda	3LCMn
f:queri	_[?L;
f:question	7aEXS
f:questionnaire	HOF9l
f:quick	?MQ@]
f:quiet	aLOB>
f:quill	_L>BM
f:quit	?NAIc
f:quota	HLQ@Z
f:quote	DNEMa
f:r	GS=H[
f:rabi	?JRd=
f:rail	HM@Le
f:rain	JOCGe
f:rais	YL?TJ
f:range	HIIFa
f:rata	aH:CW
f:rate	8;Z9a
f:re	8C=Bk
f:reach	6BMQ^
f:read	a@@e9
f:ready	MCU1a
f:real	<I>6n
f:reason	KFQ1Z
f:recargo	[_@E;
f:receipt	U?BEZ
f:receiv	:<9^a
f:receive	2JSBe
f:recharge	@KZCO
f:rechnung	<KDJd
f:rechnungsbetrag	:IDMh
f:rechtzeitig	NDd>>
f:recibo	8a;JZ
f:reconduit	;GUDS
f:reconnection	cOFI@
f:record	?ALVV
f:red	>KbGD
f:reducción	DLFKb
f:ref	AE;:g
f:refresher	FLl?5
f:refund	5?[-X
f:refundable	ALW:T
f:refuse	DJbL?
f:regard	a>FND
f:register	6G46y
f:registrar	BNFIc
f:rehearsal	BIA7i
f:reken	W@37V
f:releas	?IN<^
f:release	DOBJa
f:rely	CMG>d
f:remainder	aL]K;
f:remboursé	=JPC^
f:reminder	CG=Dg
f:remit	IM>L]
f:remitt	<JG>e
f:rendez	?JXa@
f:renew	"=qa3
f:renewal	-CuE4
f:renouveler	ILeJ9
f:renouvellement	:E^DJ
f:renovarla	BLcG>
f:renovarlo	AJcG?
f:rent	L>Y/T
f:reopen	;NKJg
f:repaid	@JIYV
f:repair	9DA8j
f:repay	7K@Ij
f:repayment	WGN_=
f:reply	>K1Nl
f:report	DC?fI
f:request	?YDR[
f:requir	6?XOa
f:require	NO@Ma
f:reserv	:L?aO
f:reserve	FNIKb
f:resident	>JQZK
f:rest	h<Sa2
f:reste	2>6Dw
f:result	3E8bZ
f:retail	<N?Di
f:retest	GIR>U
f:retirement	CJFNb
f:return	<T:X[
f:review	lBR39
f:reçu	EJ:Eg
f:rien	6CK@d
f:right	W>5RZ
f:ring	C=S^K
f:rise	MMB:a
f:risico	CDY<L
f:roll	6Gp.=
f:ron	<JA?i
f:roof	>H4Nh
f:room	R@SXA
f:rota	AL7X^
f:round	OGe'D
f:row	<HAQV
f:rule	=BDKg
f:run	NBV9R
f:runn	<MD^O
f:runs	^BP2N
f:rusty	JMDJa
f:règlement	L_CI9
f:régler	PH;H[
f:s	-@I[X
f:sad	9K8=s
f:safe	=UH9e
f:safety	TKe<:
f:said	aH;MB
f:sail	aJTL=
f:salary	9JSG]
f:saldo	H],^E
f:sale	G@KKX
f:saludo	9MFBi
f:salutation	TMJ=U
f:same	IB>Qb
f:sans	M?f0<
f:sat	7FQWR
f:saturday	8J=?m
f:save	KDH@[
f:saving	<K@Jj
f:say	)GWHa
f:scan	@NCdM
f:scheme	GM<Hd
f:school	KA<RX
f:scratch	LN?Kb
f:se	J>IWQ
f:seal	=DXXI
f:search	GLDBe
f:season	;LdX=
f:seat	a?IZ@
f:second	e;6FM
f:secretary	cKZN<
f:security	'aT1O
f:see	2BZKZ
f:seen	:HHbL
f:seguir	6JaCM
f:sehr	9:3:n
f:sein	[IaF;
f:seit	FJ;Gh
f:selbst	TKJ[@
f:sell	<WTHO
f:seller	<L]DS
f:send	W5:VU
f:senior	YHV7N
f:sent	^aB2G
f:sepa	I_:DK
f:separately	COaLC
f:sept	;NAbC
f:september	YK@BY
f:sera	_>9([
f:seront	WL]E>
f:serv	QL^O@
f:servic	GG1[V
f:session	DLQ<a
f:set	>>IMa
f:settl	TG2A[
f:settle	HMX?P
f:seul	KM:Me
f:sgd	FJ@Fd
f:shall	RCaL?
f:shar	8@96t
f:share	[F2=T
f:she	?HWRO
f:shed	CFb=K
f:shift	@O^a9
f:ship	?GVJU
f:shoe	@G>Fj
f:shop	a@Z;B
f:shopp	;JaEY
f:should	4AUH_
f:shout	JK?VT
f:show	B8S/c
f:shown	<KIH_
f:shut	PKS<S
f:si	&>nW9
f:sich	ZTU4D
f:side	DL@aL
f:sie	P6UAS
f:sight	KNFDa
f:sign	7KKcO
f:signature	8HSYM
f:simply	ZM;J_
f:sin	9Ha7P
f:sincerely	7L:XY
f:sind	)?RQa
f:singapore	8?Id?
f:single	@LWLO
f:sister	=HWRR
f:site	YM@UT
f:six	>Hh7G
f:skip	fG>E@
f:sleev	DOBc@
f:slip	eGY1@
f:slot	@H>]W
f:small	?H>;j
f:smell	:J]HS
f:sms	^HI@S
f:smt	JN<Ne
f:so	:=WK^
f:society	9L[VI
f:soft	bIL><
f:soit	JM=Id
f:sola	DM?Gg
f:sold	=K]XG
f:solicitor	eMSH7
f:solidarity	<G8Va
f:solo	aE_><
f:someth	2Ie,R
f:somewhere	>ZCKU
f:somme	IK;Ka
f:son	8LJaG
f:sonntag	KN@M]
f:soon	6Ad3U
f:sooner	aM6:P
f:sorry	2VM9i
f:sort	aCX/C
f:soup	@LHEe
f:southbound	GLHHa
f:spare	AK7Hn
f:spend	5HIKf
f:spread	Z=EJ[
f:spring	PF4TU
f:spätesten	9CWCV
f:st	m@=0F
f:staat	;J;cF
f:staff	8KM9e
f:stall	QD:c>
f:stamp	dGU:=
f:stand	+FaRY
f:standard	EKeD=
f:state	9FY>S
f:statement	;]ADW
f:station	NHW6Q
f:statu	*C<4x
f:stay	"@_CZ
f:step	aM@EL
f:steuer	BL4Ho
f:still	FNj8B
f:stitch	aLD<K
f:stop	KWQ5O
f:stopp	BH7Co
f:storage	JM7Gf
f:store	4a<Bf
f:strand	:LBbG
f:street	:F34s
f:struggl	aNNJE
f:stub	@KFHb
f:su	7_OYJ
f:sua	5a49V
f:subject	>IN[K
f:submitt	JNBLa
f:subs	JMI>b
f:subscription	9G3Mm
f:successful	:NJBi
f:sufficient	]eCK1
f:suit	LK@Ba
f:sul	Ba@HG
f:sum	jAY67
f:summary	YLJa=
f:summer	a@[3C
f:summon	WO=AX
f:sun	DB5R]
f:sunday	aIM;C
f:suo	I[9FM
f:sur	WC*9]
f:sure	XaCL=
f:surgery	;IWUL
f:surveyor	ZM>GX
f:suspend	a_?A;
f:swap	3<BAp
f:swimm	PMA;a
f:switch	DaJ@P
f:system	=NFaQ
f:t	@G4/n
f:ta	WF9;P
f:table	9J2a]
f:tag	8Ch@A
f:tags	>bTJ<
f:take	R7_KB
f:taking	7Kb_9
f:talk	<L_6M
f:tan	CM@Ic
f:tank	NIO4a
f:tanker	>L:<j
f:tap	/M@Xa
f:tard	=LQKZ
f:tariff	KOeJ<
f:tarjeta	dIX^2
f:tast	eNGD=
f:taste	5M<Ta
f:tax	O>'Nj
f:taxpayer	IMFJa
f:te	;@I3d
f:tea	aD>T@
f:teacher	7K9eI
f:team	DH9O^
f:tear	5G=;s
f:telephone	NHK9[
f:tell	,]Q;^
f:tenant	LHU;R
f:tenth	TN>I]
f:term	C=BNb
f:test	T@gO5
f:text	3D<Wj
f:th	JJY;R
f:than	OBkC7
f:thank	L5.Q_
f:that	S=vA/
f:that's	]6SIB
f:their	WCSZ?
f:them	S?oC2
f:then	aIx0#
f:there	?;?;q
f:there'll	?LADi
f:thereafter	qDO:*
f:therefore	?M<En
f:these	5MP9h
f:they	TEP%W
f:thing	UF<TV
f:think	B>IZW
f:third	<OMNe
f:this	=FDAl
f:those	gEG2D
f:though	>JlH5
f:three	Y?@FS
f:thu	CF7i>
f:thur	AMH?e
f:thursday	WG]/G
f:thx	ALEAc
f:ticket	.=MbP
f:tie	JKAe?
f:tien	?K>He
f:tiene	=KCIa
f:till	E<./q
f:tin	gNQ<:
f:title	XI9BR
f:today	3GNQW
f:together	Q]*5b
f:toll	@L5>r
f:too	_Z]2:
f:tooth	=K@Dg
f:top	_CN<G
f:torch	TL??_
f:tot	I>Z/Q
f:total	K9NGV
f:totale	<LBIl
f:touch	CK8De
f:tour	CNWa@
f:tout	DKE=e
f:toward	YL>HV
f:towel	YM<CY
f:town	?KV8[
f:trade	aND?Q
f:traiga	XGS]:
f:transaction	?L?Dj
f:transfer	X9-(d
f:transferable	IKaI@
f:transferencia	f7;JJ
f:transferr	KO<Od
f:transport	:Bb@D
f:travel	4FbJL
f:treasurer	II5aS
f:treat	SMJ;[
f:treatment	HNeN@
f:tree	@IB:l
f:trent	AMLMb
f:trial	ML@aH
f:trimestre	OF>FX
f:trip	ZKkB3
f:truck	QLB?a
f:truste	]LF_;
f:try	QB/Ad
f:trésor	jD@G7
f:trésorier	BKBGb
f:tuesday	YF37[
f:tun	VK9Ja
f:turn	OC2Qa
f:tv	CNG>h
f:twelve	?M^WB
f:twice	,IAaa
f:two	&Lh]D
f:type	BJdI@
f:tyre	<L9>m
f:u	DQW=O
f:uiterlijk	@L?Gg
f:um	0VK>_
f:un	1XXWL
f:una	>Jg<<
f:und	;:eCK
f:understand	GNB<d
f:unique	>N@bA
f:unit	@=g&K
f:unles	CEj8?
f:unlock	?GQ?a
f:unpaid	dZ9><
f:uns	>>U7^
f:unser	JJ:[J
f:until	Y?H6a
f:unus	?KaDL
f:updat	6]]ML
f:update	aHX>:
f:upi	?M[a=
f:upload	IMTb6
f:upto	NL@La
f:us	>U]MK
f:use	Y>DaJ
f:used	JB<;g
f:usual	XFG>R
f:uur	:C2[U
f:uw	]@0TJ
f:v	DL<_I
f:vaccination	?JYk/
f:valable	BM<Dh
f:valid	L>:Dd
f:validity	BFZ?K
f:valley	HJ:Gc
f:valuation	aM>JE
f:value	_D_:9
f:van	W9,ZM
f:vanaf	KK;Dh
f:vanzelf	;EV@R
f:variable	BMfD<
f:vat	>D1?q
f:vehicl	<MaFD
f:vehicle	4[i=:
f:verbrauch	:H5@n
f:verlengen	8Ad<A
f:verlängern	9HYb2
f:verlängert	:GU;U
f:verlängerung	CKeG<
f:vermieter	HI=Ef
f:vers	MbGL8
f:versé	AKFLa
f:vertrag	CJ_?E
f:verwarnungsgeld	?J;Il
f:very	@HbFM
f:vets	]F;a5
f:veuillez	QIG6[
f:via	aE@V>
f:viajar	GMdJ<
f:viel	FJ?Fd
f:vielen	@JCWW
f:view	O[N9N
f:virement	[89GV
f:visit	<F^a?
f:voice	?OGOc
f:void	>_SHF
f:vollständig	>JEKd
f:vom	7X3Bf
f:von	0<K4g
f:voor	RaU=?
f:vorauszahlungen	=G5Cn
f:vorher	ZGS<I
f:vorliegt	NJ8E[
f:vos	SGT=N
f:vote	UNH^@
f:votre	<6a#W
f:voucher	aKZK?
f:vous	4-fTI
f:vóór	@IQ=[
f:wage	[IA:Q
f:wait	^?S@F
f:waiv	^I:?X
f:walk	9HEaQ
f:wall	=J=Cl
f:want	6Tn1L
f:ward	>JQ]G
f:warden	GNiL7
f:warm	VGE_<
f:warrant	hN=I;
f:was	0>3E~
f:wash	>K@Aj
f:wasn't	]LZ;B
f:watch	>JaBJ
f:water	GD/.u
f:way	O[T:J
f:ways	RMH?Y
f:we	H@VIV
f:we'd	7HF>n
f:we'll	DO1Kl
f:we're	M:@PW
f:we've	JC?bN
f:wear	bH;QD
f:weather	WOG:V
f:website	j?X+<
f:wed	AI<Fk
f:wednesday	ENBFg
f:week	6=[BX
f:weekend	TJc;8
f:weekly	HMFLc
f:wegwerfen	?NAGf
f:wei	FMAIa
f:weight	aH@CN
f:weiter	9El>8
f:weitere	>J;Hh
f:welcome	BJ9:m
f:well	G6GRa
f:wenn	ALdF?
f:went	9M?Vf
f:wer	cE>KB
f:werden	L?4K^
f:were	2H?9v
f:werkstatt	?FdD?
f:wet	TK<?]
f:what	]?WP?
f:what's	aK=9O
f:whatever	RJeI9
f:wheel	IX>KU
f:when	Y;>IX
f:whenever	;M=Hj
f:where	/EJ6d
f:whether	JIJb@
f:which	IEfCD
f:while	CAeFD
f:whitby	HKFFa
f:who	g>O)H
f:whoever	DNdAA
f:whom	AH:Cg
f:whose	FI<XY
f:why	9a=9[
f:widerspruch	[I@DJ
f:wie	@K;Kh
f:wieder	8KA]U
f:wife's	BMCMb
f:wij	?AG<b
f:wilt	?EcED
f:wind	@Nd7V
f:window	8B08t
f:windscreen	LNaN?
f:wine	BNI>f
f:wir	G6XNO
f:withdrawal	BKEHb
f:withdrawn	<NJLf
f:without	Y>lJ2
f:wochen	:FVGT
f:wohnung	AE=Ff
f:won't	M?^JG
f:word	_J;?S
f:wordt	RC]5D
f:work	.BRZ]
f:world	GL8@i
f:worri	>MZ[A
f:worth	>JN;a
f:writ	7K[XI
f:write	XB5XR
f:written	<NJJ]
f:wrong	OP:@[
f:wurde	=HZCO
f:x	S@01i
f:xmas	=IKNd
f:xx	EJ?ZX
f:y	Q<;k@
f:yard	dLIJ<
f:year	??UCY
f:year's	@LiD:
f:yet	8MUCX
f:you	5PTFc
f:you'd	2?dYH
f:you'll	&:jRD
f:you're	a1PDI
f:you've	9E^0R
f:your	8@H]b
f:yourselv	RK>NS
f:zahlschein	bIGL@
f:zahlung	L?1=_
f:zolang	=I?Cj
f:zone	:JbAD
f:zu	Q:K3X
f:zum	J?O:Y
f:zur	@IVES
f:zurück	>J<Ik
f:zutritt	>MYIO
f:zwei	<IGKd
f:zł	[=B<J
f:{x}	MF6Gp
f:à	I0a*P
f:è	d4/8T
f:échéance	9J=Fj
f:été	IO>Lc
f:überweisen	[?F>L
ff:! !	TKR@M
ff:# !	@La?T
ff:# #	XBH)Z
ff:# %	^?TIB
ff:# :	F>FbI
ff:# a	9=L0h
ff:# am	T;)cH
ff:# and	>D1aW
ff:# appli	iMAD?
ff:# as	@NBaF
ff:# at	TJ/aO
ff:# b	PMbCB
ff:# before	?MFMd
ff:# bis	LN<N_
ff:# book	IK;Mf
ff:# by	<EPM[
ff:# c	GFM:a
ff:# cash	TK:aB
ff:# cent	GFaFE
ff:# charge	cNHL@
ff:# clos	KN9Jh
ff:# d	FM=Eg
ff:# day	RM8Aa
ff:# days	=V_/K
ff:# deposit	2I4Rd
ff:# e	P@ZFL
ff:# each	^H>8N
ff:# eur	L=G3^
ff:# euro	SDC4a
ff:# fee	bHFBA
ff:# for	I?LZN
ff:# from	5G1E{
ff:# ft	@MFGg
ff:# gb	<ZhF;
ff:# goes	GO?Me
ff:# gst	HMBDe
ff:# h	RF55^
ff:# has	GK-Z[
ff:# hour	DJ^;J
ff:# hrs	<LEKh
ff:# if	UJ7@^
ff:# in	5F4.~
ff:# instalment	<MMNg
ff:# is	JHRaC
ff:# issu	<G^NQ
ff:# k	@J2Fr
ff:# kg	AH><g
ff:# km	8C.p3
ff:# kr	XAA>L
ff:# ksh	cI>GA
ff:# kwh	HD"5{
ff:# kč	];=;H
ff:# l	DLADi
ff:# last	]LJa?
ff:# left	<K8En
ff:# less	<@EMj
ff:# m	DHM3a
ff:# mile	8DXOP
ff:# minut	@J=Dl
ff:# month	A=YNM
ff:# nd	VWB?H
ff:# of	ZDR=H
ff:# on	g_JS1
ff:# or	/;M.f
ff:# over	AKAIf
ff:# p	N?aN?
ff:# paid	"DaRU
ff:# payable	ANJNc
ff:# payment	oNMM1
ff:# per	EApK3
ff:# plus	<KBFg
ff:# pm	5C7Ng
ff:# point	_NTF>
ff:# r	>LYMQ
ff:# receiv	7I2_Z
ff:# shall	6KCLm
ff:# sharp	=MC]I
ff:# single	EL@Ng
ff:# st	jEKG<
ff:# tax	JOBCg
ff:# th	JJY;R
ff:# this	2KJUi
ff:# to	A@UMS
ff:# total	BL>>m
ff:# trip	KNEKa
ff:# unit	AMAIc
ff:# until	MPDJa
ff:# uur	:C2[U
ff:# was	JN?Ih
ff:# week	8I^XF
ff:# when	bJNO?
ff:# which	GMGGc
ff:# will	,]+Va
ff:# with	8HX:b
ff:# x	6E=>r
ff:# year	NJT<R
ff:# zł	[=B<J
ff:# {x}	cTYB3
ff:# ¤	_DH/O
ff:% .	NHO?Q
ff:% and	XNaD:
ff:% appli	RNcM:
ff:% of	cJL;A
ff:% off	_J65M
ff:% on	cNH@E
ff:% p	hMEJ9
ff:% penalty	TNL^=
ff:% per	aM6FK
ff:. #	X=ZKB
ff:. accru	bNFK@
ff:. by	>MJ_E
ff:. on	YNJZ@
ff:. {x}	<G9Dn
ff:. ¤	BHh==
ff:: #	@ARVR
ff:: a	UM:]H
ff:: d	[NYJ@
ff:: dr	EHCBe
ff:: it	KN8Mh
ff:: k	JN8bF
ff:: mrs	>KFEd
ff:: n	JLcM=
ff:: nil	3EIKp
ff:: no	?Hf?=
ff:: none	=H9Jl
ff:: noth	CJ;Lh
ff:: off	KMkI4
ff:: payroll	B]?LL
ff:: please	:LDaR
ff:: see	aJEDG
ff:: send	T?<?Z
ff:: the	cJFB?
ff:: yes	^MaL=
ff:: you	QH;^G
ff:: {x}	d9<DW
ff:: ¤	N?fX8
ff:; it	<NPIa
ff:; no	^NNJ@
ff:; the	UM:aP
ff:; you	aJ>KN
ff:a .	aF6@K
ff:a better	^O[M=
ff:a bill	<ED=j
ff:a charge	>L<Jk
ff:a check	4HRg9
ff:a cheque	=NGIe
ff:a copy	UFA=a
ff:a day	1FVMS
ff:a deposit	HNDeB
ff:a different	@aINC
ff:a fine	_N_J8
ff:a free	LL>?b
ff:a full	CF[<P
ff:a head	<LDBj
ff:a kettle	BM[<O
ff:a las	8H<]O
ff:a late	fMLI;
ff:a look	@Mf>A
ff:a m	FMY^>
ff:a month	QXT:H
ff:a name	DOEGd
ff:a new	+9sB>
ff:a pagar	GNFIb
ff:a penalty	fLL@4
ff:a place	CFC@e
ff:a prepayment	aO<FS
ff:a quiet	eLED>
ff:a request	5MLGk
ff:a review	iLS>4
ff:a second	aL?HX
ff:a short	@MNTT
ff:a sign	PJ;>a
ff:a slot	DNCaB
ff:a time	VMIX@
ff:a towel	]N=EU
ff:a very	AMDEd
ff:a warrant	hN=I;
ff:a week	0E?@u
ff:a year	6GP@Y
ff:a ¤	YaGX>
ff:a été	IO>Lc
ff:ab #	O?7^J
ff:ab .	@GTB]
ff:able to	aI[:=
ff:about #	AJ><f
ff:about the	-K8Hu
ff:about {x}	;H8?q
ff:about ¤	@LhK:
ff:accept our	CNCJd
ff:accept that	>NGLd
ff:account .	KbSAB
ff:account balance	aOMKA
ff:account by	EMHHf
ff:account is	2K4?w
ff:account number	EMILc
ff:account of	MNK^=
ff:account on	8V>@m
ff:accru daily	hOMJ:
ff:addebito diretto	FZ4HU
ff:added .	bOHI>
ff:admin fee	DMGKd
ff:admin fund	ENHNa
ff:after #	SF4K[
ff:after .	fILQ8
ff:after due	jOMK6
ff:after five	aMVL;
ff:after that	ZCqI(
ff:after the	BKY>W
ff:after this	BNaGK
ff:after {x}	^A@4S
ff:afterward .	PN<B^
ff:again .	RAa1I
ff:again before	=_fJ5
ff:again by	9IHKi
ff:again from	DNGIc
ff:again this	?K?Kf
ff:aged #	NOBNa
ff:ahead .	9JP<d
ff:all !	6CJ[^
ff:all .	YLQZ<
ff:all at	aJ>@H
ff:all day	GJH?]
ff:all of	^NA:N
ff:all paid	9MDBj
ff:all the	^J6:R
ff:all your	;N6Ek
ff:allowance ¤	DOJOb
ff:along with	FMJHa
ff:already paid	aMEHF
ff:alway .	IL>Ec
ff:am on	BKFLc
ff:am {x}	;PZ?Q
ff:amount :	BJ/Cw
ff:amount due	jE;>;
ff:amount payable	CJMOa
ff:amount you	ALMOa
ff:amount ¤	7=*5x
ff:an .	ZCV8G
ff:an account	aB_@=
ff:an extra	;J]IN
ff:an hour	:J9<q
ff:an offence	=LS_F
ff:and #	PG5i;
ff:and a	^FWY6
ff:and all	]N>JJ
ff:and any	VOW_;
ff:and bring	7La5T
ff:and come	MO@Ob
ff:and cost	^N7YC
ff:and email	?IJCa
ff:and get	>MEBf
ff:and i'll	@NCNe
ff:and includ	INBFc
ff:and is	ZK:VP
ff:and it	6MY7V
ff:and it's	SKdG:
ff:and keep	WMa?@
ff:and mail	]N@HV
ff:and night	DOKKa
ff:and no	SH_[3
ff:and noth	JL:Ii
ff:and paid	BKJFb
ff:and pay	;HU?X
ff:and pin	GOBKb
ff:and return	:K9=m
ff:and send	CLeGD
ff:and tell	?MJKe
ff:and the	^CL,U
ff:and we	^K9[M
ff:and we'll	WGQ4Q
ff:and will	0JS2j
ff:and you	NFR0W
ff:and you're	@M[GP
ff:and your	=DNZS
ff:and {x}	ED4;m
ff:and ¤	eNII<
ff:annual rent	KMaMA
ff:annual review	eJHN<
ff:another .	DMdK>
ff:another one	HNBIa
ff:answer .	@NJZU
ff:ante del	VG0:Z
ff:antrag auf	CMbH@
ff:any .	]M?HI
ff:any more	LN9Jg
ff:anyone .	@OHEc
ff:anyone wish	JNGHa
ff:anyth .	DE3Fn
ff:app .	8ZFZP
ff:app or	@MXMY
ff:appli for	@M>Hh
ff:appli to	_NXK>
ff:application .	NObJ@
ff:apply .	:L@W]
ff:apply for	HHB9b
ff:appointment .	@L;aH
ff:appointment {x}	FMHBe
ff:are .	ZL1>k
ff:are free	0HS7_
ff:are includ	RLg>4
ff:are no	:JKCe
ff:are not	aEPO?
ff:are on	eMI@E
ff:are over	@NDKe
ff:are request	?]VMB
ff:are sorry	>^INI
ff:are still	8LVHa
ff:around {x}	>KUBa
ff:arrangement .	HMa@N
ff:arrear will	eNLI<
ff:arriv {x}	CKIFc
ff:as a	+ILRd
ff:as agre	FO=Mf
ff:as alway	KO;Kh
ff:as before	MN+It
ff:as it	<N>]Y
ff:as per	DCJNa
ff:as this	IPOe;
ff:as usual	WG<AU
ff:as we	>OfE?
ff:as well	TE5:e
ff:as you	DIF>b
ff:ask again	;JTJT
ff:ask us	B^<EU
ff:asked for	>J>X_
ff:asks for	IObE@
ff:assessment :	KNBKa
ff:assessment no	IODNa
ff:at #	U@:PX
ff:at a	QIT?P
ff:at all	[NQZ<
ff:at any	P[U2G
ff:at home	LL=8h
ff:at no	XNaC>
ff:at noon	:Mb?I
ff:at once	YI:WH
ff:at the	L>UJP
ff:at your	]CJ1Q
ff:at {x}	]L:HM
ff:at ¤	JG;aY
ff:attach .	dG<FA
ff:attend .	BNCbF
ff:attract a	gL>=:
ff:au delà	^Ia@:
ff:au plus	=LQKZ
ff:au {x}	;LFGg
ff:aucune démarche	HL;Ig
ff:auf dem	a@SC>
ff:auto renew	<Fb;E
ff:automatically .	:HYGO
ff:autopay is	K<KMa
ff:avant le	C>OXQ
ff:avec le	a<YJ=
ff:away .	]GZI;
ff:b .	EMAJa
ff:b ¤	aK6KZ
ff:back .	GEe5D
ff:back by	fKO<B
ff:back for	DNF9g
ff:back from	?LO;_
ff:back in	DKa<O
ff:back on	ML9?d
ff:back the	KOdE?
ff:back to	CD6Rd
ff:back {x}	ZHD=L
ff:back ¤	GK7Jg
ff:bailiff get	aOON@
ff:balance #	R:IEV
ff:balance :	;G4Ko
ff:balance is	YL?GT
ff:balance nil	5ADAk
ff:balance of	aM=DH
ff:balance on	<LFaH
ff:balance s	MNcM>
ff:balance to	:_KOJ
ff:balance ¤	0;3G~
ff:bank .	]Aa;B
ff:bank account	J[8FW
ff:bank by	BNILc
ff:bank on	GO@Md
ff:base #	DLEEf
ff:basic #	8JKOh
ff:be able	aJL<J
ff:be allow	BNfL;
ff:be at	YN?EX
ff:be back	>NY8X
ff:be carri	CL[X9
ff:be claim	JOeM:
ff:be collect	J]<>S
ff:be credit	8MAIn
ff:be empti	JOBJc
ff:be empty	CNdW7
ff:be fined	COR]?
ff:be given	7MeDK
ff:be hand	YMI[@
ff:be in	aH=aA
ff:be issu	WL@HR
ff:be made	1>WCd
ff:be moved	DII?^
ff:be off	ENBAg
ff:be offer	UNaD>
ff:be on	9L6bK
ff:be out	=O]]<
ff:be paid	REOc>
ff:be pick	@OFAf
ff:be put	cN>[@
ff:be refund	;K<>m
ff:be return	9JQ^V
ff:be sent	U_@EB
ff:be serv	WN@VE
ff:be used	EL?Ec
ff:be with	+J@8~
ff:because the	EOfL=
ff:because you	:FRGY
ff:been paid	WL7F]
ff:been told	GNFMa
ff:before .	U>C4a
ff:before send	aO@KS
ff:before that	QKy@#
ff:before then	OPb8?
ff:before we	9JV;_
ff:before you	MKD8_
ff:before {x}	E["@g
ff:beforehand .	@SSKP
ff:begin :	ENHBe
ff:begin {x}	o?7E9
ff:behind .	]aDK;
ff:behind the	QD:YM
ff:bei der	ZL8JV
ff:bei uns	9IUBX
ff:beitrag #	>KYGM
ff:below and	EMJKa
ff:benefit ¤	>D8Em
ff:between #	9K;dD
ff:between {x}	CMDDe
ff:bill .	U5<IS
ff:bill is	;J=^S
ff:bill period	eLIB;
ff:bill to	CI@Jg
ff:bill will	?MZMR
ff:bill you	BNBMc
ff:bill ¤	d^6H8
ff:biller #	iIG>7
ff:bins will	^N>HJ
ff:bis #	KM9Ld
ff:bis dahin	bDQB@
ff:bis zum	MA5=f
ff:bis {x}	=Tf-C
ff:bite :	HKFDc
ff:bitte bis	Z@YAE
ff:bitte geben	aK@DN
ff:bitte überweisen	WH=IR
ff:book .	BJMa9
ff:book before	?M:]Z
ff:book by	CLEGb
ff:book day	GL;Bf
ff:book on	>MNGd
ff:book with	;J<bK
ff:bought {x}	CH>Db
ff:box #	6J8Fo
ff:bpay biller	iIG>7
ff:bring a	ba/EK
ff:bring it	7MX>]
ff:bring the	@KYZF
ff:bring this	2DAaL
ff:buchen wir	DK9Je
ff:build society	<M]EM
ff:but the	BKV_>
ff:but you	^LRE=
ff:by #	>II[T
ff:by :	FGBGf
ff:by card	a;?7M
ff:by direct	O@7Ah
ff:by giro	LO=Jd
ff:by itself	=JNEW
ff:by our	?NCJf
ff:by paying	bM=:L
ff:by phone	VHQ:O
ff:by post	dNCE?
ff:by that	YNOa6
ff:by themselv	<LFMi
ff:by then	qG^9%
ff:by us	FLEKb
ff:by {x}	?I8Xg
ff:c #	SGI8Z
ff:c .	:KXJS
ff:c ¤	CMCKe
ff:cachet et	JKaIB
ff:call .	FIV;X
ff:call our	DNKGa
ff:call the	CN@WZ
ff:call to	SG9^F
ff:call us	aDaW1
ff:call {x}	ELBFd
ff:can ask	V_V@8
ff:can be	1YaNM
ff:can do	>H_?M
ff:can keep	=M=Ik
ff:can only	aN?HD
ff:can pay	iH@>>
ff:can stop	:aDGI
ff:can take	WLJ=T
ff:can you	QB6:a
ff:can't be	1C_e5
ff:can't come	<L;ZW
ff:can't keep	]K@JL
ff:can't let	?OX]C
ff:can't make	>K9Ua
ff:can't manage	aJ=BM
ff:can't renew	LNnK1
ff:cancell it	OP@Na
ff:cancell on	ANHLc
ff:card .	a?<CS
ff:card :	kE9I7
ff:card and	BNA;f
ff:card as	WE9Ja
ff:card on	2GO?i
ff:card or	gJ[</
ff:card will	>MUCQ
ff:card you	:aB:_
ff:carri forward	?NONa
ff:carri on	YFF:U
ff:carri over	=LRVN
ff:case .	LLBKb
ff:cash in	8]]M>
ff:caus .	=^BLJ
ff:certificate .	IN3Ln
ff:certificate is	<IXWJ
ff:certificate no	MOaM>
ff:certify that	DL8Ij
ff:cette date	?HdAB
ff:change given	?M_AF
ff:change the	9MMGc
ff:charg #	]K8EJ
ff:charg .	DEJ@_
ff:charg on	7NDMl
ff:charg {x}	AJcI@
ff:charge #	GM[?K
ff:charge .	,ALcK
ff:charge :	@NG^I
ff:charge for	FNEKe
ff:charge is	jNGL5
ff:charge you	CNL@^
ff:charge {x}	aMYK=
ff:charge ¤	:G<El
ff:check #	<JIJg
ff:check .	]KG<U
ff:check or	bLRJ=
ff:check our	aNIEB
ff:check to	8MZ_C
ff:check your	FLad4
ff:check {x}	QMG>^
ff:chequ to	jMIH6
ff:chf #	IM7Ik
ff:choose a	KMhM8
ff:chèque ou	h<GL=
ff:class begin	aLGIB
ff:clear .	dL>BJ
ff:clear fund	?NDLf
ff:clearance is	=NNOd
ff:clos #	?KBAf
ff:clos for	RJD:T
ff:clos on	8KAeG
ff:clos the	=MZHX
ff:clos {x}	RGVZ>
ff:close on	FOBJa
ff:coach leav	BNHaC
ff:collect from	>C^?K
ff:come .	WJN1S
ff:come back	>Ka=L
ff:come first	DOJLb
ff:come home	FL<[Q
ff:come in	]NNf4
ff:come off	kIKI7
ff:come on	<LW7^
ff:come out	EL.=u
ff:come to	U[C8O
ff:come with	>NF@g
ff:coming back	ELP?a
ff:company .	MNfN;
ff:company will	HMGGc
ff:compte .	?JUKY
ff:con el	ULaI<
ff:concert {x}	aKIL@
ff:confirm that	ENALc
ff:confirmation of	<?=?h
ff:consumption #	HNFLc
ff:copy of	?LDGf
ff:cost .	A>XG_
ff:cost noth	5J>ZZ
ff:cost of	>MDLf
ff:cost you	ZZZI3
ff:cost ¤	OY9SZ
ff:could you	_G;=M
ff:cover .	LNfN9
ff:cover this	>NMGd
ff:credit .	FKDNd
ff:credit of	>MJDe
ff:credit to	9MBIl
ff:customer only	CLHBc
ff:d #	HM:Cj
ff:d .	QI>@X
ff:da pagare	BM@Gc
ff:da uns	OJ>EW
ff:dahin können	HMDGa
ff:damit ist	?MGMb
ff:danach verlängert	CMaAD
ff:das mietverhältni	LMCKa
ff:date .	?F]_<
ff:date :	QE?8]
ff:date for	6JCZU
ff:date of	LGE:^
ff:date rs	eONL:
ff:date {x}	4@"Ur
ff:dated {x}	KJ4=f
ff:day after	PMnF0
ff:day and	:Ia9T
ff:day at	LOBGa
ff:day for	CEM8a
ff:day is	<M@Ej
ff:day or	?NV^C
ff:day to	[@KKJ
ff:day weekend	aMEHC
ff:day {x}	3FI:j
ff:days .	RaO;I
ff:days and	@LBKf
ff:days before	<CMIa
ff:days of	RGWT@
ff:days so	aN?ZB
ff:days ¤	bJ88P
ff:de #	6jZ<:
ff:de la	F0WUN
ff:de pago	MW;GM
ff:de votre	NCa5B
ff:dear mr	1<I6d
ff:dear mrs	=D;>g
ff:dear ms	CLJFa
ff:death benefit	EM:Mi
ff:debit .	@HDFd
ff:debit order	8aJNH
ff:decision by	7LObD
ff:del {x}	+FL6h
ff:delinquent after	iLKN8
ff:dem {x}	?HaBI
ff:den antrag	CMbH@
ff:den {x}	GLeL<
ff:deposit #	GMHLa
ff:deposit is	AMQ:c
ff:deposit of	5H<aM
ff:deposit ¤	7IU8a
ff:der beitrag	VE:GR
ff:desk .	QFR6U
ff:detail .	WOcM:
ff:detail are	dNLZ8
ff:detail before	aOLNA
ff:di ¤	9I7aH
ff:die lieferung	DMEFa
ff:die mahnung	;KCHh
ff:direct debit	W9.Ik
ff:discount ¤	FL@N_
ff:distingué .	TMJ=U
ff:do .	;74Hy
ff:do anyth	=IEDc
ff:do it	GIjB;
ff:do not	'6DXj
ff:do noth	=Kd?G
ff:do that	@MaGL
ff:do the	ZKZA=
ff:do write	ANNMa
ff:doen .	GM=Le
ff:does .	FOEOa
ff:does not	2Ia=^
ff:doesn't suit	FODCg
ff:don't have	>EONX
ff:don't hear	HNcEA
ff:don't need	2G<Cp
ff:don't owe	GOCNa
ff:don't want	aG;ZA
ff:done !	:M@T[
ff:done .	EM8aS
ff:done the	HO?Mc
ff:door .	UI1PX
ff:down .	9NdFF
ff:dr .	BHKAa
ff:driver :	aLKCB
ff:driver will	>MCIi
ff:drop it	YJ;=X
ff:du {x}	OL>E[
ff:due :	7JCDr
ff:due by	:KIJi
ff:due date	JB=Ea
ff:due for	>M=Hl
ff:due on	6KQ_J
ff:due to	:MDHg
ff:due {x}	W;'2a
ff:due ¤	cH<HB
ff:during the	?MKD^
ff:démarche à	HL;Ig
ff:dû :	<CLMf
ff:e oe	JM<Gd
ff:e transfer	CMC;g
ff:each .	8MF[N
ff:each month	gFXC?
ff:each time	OGE6a
ff:een nieuw	JLfE9
ff:eigen risico	CDY<L
ff:ein .	]H@?N
ff:eine monat	cKGCB
ff:einen neuen	JLaK>
ff:el contrato	<DTCS
ff:el recibo	GM=Kf
ff:el {x}	DCZ.S
ff:empty .	>M[XD
ff:en #	EMBKc
ff:en la	U^KW:
ff:en met	VG<BV
ff:enclos .	VH^=C
ff:end of	GFJ:_
ff:ends #	FJHaA
ff:ends on	HO?Ld
ff:ends {x}	<>U1Y
ff:enough .	DOCHd
ff:enough for	aNFHB
ff:enough in	^d>H4
ff:enroll in	bJ6Gc
ff:entitlement to	KObH@
ff:entri #	IMcI>
ff:entro il	YI<AV
ff:erhalten sie	EK@Ka
ff:es am	CJHJc
ff:es ist	GJ:Jd
ff:et le	;JSE]
ff:et signature	JKaIB
ff:euro .	UK6EX
ff:every four	EMHMb
ff:every month	UKaI>
ff:excit !	8MKCg
ff:exmatrikuliert .	YG>JK
ff:expir on	]I6RU
ff:expir {x}	5=)cS
ff:expiration date	FM@Kf
ff:expiry date	<ICFc
ff:expiry {x}	<DLBa
ff:extend it	DNaGC
ff:extension #	=]VLC
ff:f seat	>IJ^G
ff:fail which	[NaF8
ff:fair wind	@Nd7V
ff:faire .	<I8Fo
ff:fall away	5NbKQ
ff:fall due	aM=LD
ff:famili who	aKGGB
ff:family plan	DM?Lf
ff:fecha de	7J=Co
ff:fee .	;_;=a
ff:fee :	JNEl4
ff:fee for	FKB8k
ff:fee is	bJ+3Y
ff:fee of	XBJaB
ff:fee rs	aLPa5
ff:fee ¤	1@P1f
ff:fees and	aOAGC
ff:festgesetzt werden	DKGKa
ff:file .	bKQZ9
ff:file :	EMaKH
ff:fill a	BL=@i
ff:fill in	7HO8h
ff:fill up	;MfP5
ff:final bill	IM4Ml
ff:final payment	>abB9
ff:find it	FKDKb
ff:fine .	<MQKc
ff:fine ¤	6I:>t
ff:finish by	IODJa
ff:finish {x}	4BX?V
ff:first .	ZK<[C
ff:first day	9MJaJ
ff:first half	DNFEf
ff:first month	9OGMh
ff:first of	cJYG8
ff:first one	dMZD8
ff:first payment	7KcGD
ff:first repayment	GN<aD
ff:five minut	DNNg8
ff:fixed rate	@NFLd
ff:flat #	FKCKd
ff:flower rota	GND>f
ff:follow .	:MZ]>
ff:follow without	bOML>
ff:for #	5DGX^
ff:for .	eJ5@O
ff:for :	>L[DK
ff:for a	K9S[H
ff:for another	:J^XA
ff:for cash	BL3^X
ff:for each	IMY<X
ff:for everyone	FaJDC
ff:for everyth	bJM<@
ff:for february	cMLL>
ff:for free	FLBGa
ff:for information	?GAHe
ff:for it	9JBY_
ff:for money	?K@Fg
ff:for now	=MZHP
ff:for one	?ORYK
ff:for payment	5MKFl
ff:for some	IOHCa
ff:for ten	]IF>F
ff:for that	KLV<O
ff:for the	6=caB
ff:for this	dILDG
ff:for those	ANDDh
ff:for three	@L;Cj
ff:for two	AKb>D
ff:for up	CIECa
ff:for which	_OWF=
ff:for you	P_=YJ
ff:for your	OGI5a
ff:for {x}	GH4XX
ff:for ¤	N=i9>
ff:force until	ELALf
ff:forget it	?N]GH
ff:form back	cOJEA
ff:form by	;N>Rd
ff:form to	QJADa
ff:form you	9NHIi
ff:free .	UFZW@
ff:free for	FM6]Y
ff:free if	FK;:j
ff:free until	?MGBe
ff:fresh water	FM=Ik
ff:freundlichen grüßen	?MYKT
ff:fri {x}	9E8]Q
ff:friday {x}	9IE=k
ff:from #	>MZ8P
ff:from :	BL:Gk
ff:from all	^NC?L
ff:from midnight	FMBCg
ff:from month	KN=Nd
ff:from mr	JMCGa
ff:from smt	JN<Ne
ff:from the	[?TW?
ff:from then	8HY=S
ff:from you	QJdO:
ff:from your	@4J8e
ff:from ¤	.FTZO
ff:front .	ANMNa
ff:full amount	bNML@
ff:full year	HMB@b
ff:fund .	EJSa?
ff:fund by	@NFMb
ff:fund ¤	?M<Ig
ff:fällig {x}	HICEb
ff:für die	@LaGC
ff:gap .	GOhO8
ff:gate .	[LUW<
ff:gate on	RO=K^
ff:gave us	@]JJQ
ff:geben sie	aK@DN
ff:geehrte frau	BB=Ad
ff:geehrter herr	@B<Bd
ff:gegenstandslo .	ZF:DQ
ff:gelöscht .	=JBDf
ff:gesperrt .	HNaIC
ff:get a	aJWCB
ff:get in	KO=Mf
ff:get on	>KLKa
ff:gibt es	EMGId
ff:give it	AMdCF
ff:give the	IOUa@
ff:give you	IM?Jd
ff:given .	6MWF^
ff:given out	WObC:
ff:given {x}	GLDFb
ff:go .	9LTAa
ff:go ahead	=NAMg
ff:go on	TC^>B
ff:go out	VC:aE
ff:go to	KJH@_
ff:god bles	<NHIe
ff:goes on	6J]HL
ff:goes out	DM>TV
ff:goes to	kHDH9
ff:going home	WLXY=
ff:good enough	DOCHd
ff:good for	ALT=T
ff:good luck	;M>Ee
ff:good through	>JYXE
ff:good until	YLbI5
ff:got your	_L[Z5
ff:grace .	aJMK4
ff:grace are	CNFIb
ff:grant {x}	BMKMa
ff:guest .	?MKaM
ff:gültig bis	KFAMa
ff:h #	MIC@[
ff:h .	eK>EA
ff:hacer nada	@MJJa
ff:had your	UMA=]
ff:half of	?NIMd
ff:half off	HNFIc
ff:hand in	XNL<N
ff:hand it	TO_H>
ff:hand out	WK@aC
ff:hand over	dM>@C
ff:happen .	@K_IG
ff:happy with	6I<Im
ff:has a	:L9@p
ff:has already	TK2@i
ff:has been	5H>Ip
ff:has chang	=aaL8
ff:hasta el	[AaG=
ff:have a	IEa4S
ff:have been	UM9aI
ff:have gone	9Hc]8
ff:have it	9FUZK
ff:have noth	;KVIZ
ff:have the	QD]6L
ff:have to	3PVEZ
ff:have until	IOANa
ff:have your	RBXc6
ff:have ¤	;IBLj
ff:haven't had	UN@WI
ff:he is	YNBa;
ff:he's coming	ALBBg
ff:health form	TMA?S
ff:hear from	@LcZ4
ff:held the	JNDJa
ff:help .	RMc@?
ff:here by	BMJaD
ff:het bedrag	;KHIf
ff:het niet	dJDD<
ff:him a	aJ89V
ff:hire ¤	FMHIb
ff:hoeft niet	>I7@i
ff:hold an	cECJC
ff:holiday .	EM?Ef
ff:home .	FK>Gd
ff:home on	RO@aF
ff:hon .	cIWS4
ff:hour .	<LY?[
ff:hour ahead	GOCKb
ff:hour rate	KM6Ll
ff:house .	XK^>@
ff:how much	GLGMa
ff:how you	=[KLM
ff:i am	HNG?a
ff:i'm afraid	BNZ>Q
ff:id .	XL=^B
ff:if it	9@WaR
ff:if it's	TJV9L
ff:if paid	eONK<
ff:if that	eM:?H
ff:if the	mELJ4
ff:if this	fM6<D
ff:if we	ZH]L9
ff:if you	QAmM7
ff:if you're	Q@RRJ
ff:if your	K^N3O
ff:ignore the	?NI]J
ff:ihnen #	HNDLa
ff:il ne	CMaHC
ff:il sera	;HLE[
ff:il {x}	N@*ZO
ff:importe total	JNEMa
ff:in #	BH7Fn
ff:in .	P@,W^
ff:in a	DJU;X
ff:in and	>IYHP
ff:in arrear	a_AD7
ff:in by	eGV?8
ff:in cash	aLX6?
ff:in for	LIQ8Z
ff:in force	ELALf
ff:in full	(F=Tn
ff:in it	dKO<7
ff:in my	8K;?n
ff:in no	<JWXJ
ff:in one	iH3B<
ff:in our	-ER<b
ff:in person	UIO@N
ff:in solidarity	GL:WR
ff:in the	Qc?HK
ff:in time	;MWI[
ff:in touch	DMAGc
ff:in two	7[ZEH
ff:in your	Y9B^H
ff:incl .	_L=LP
ff:includ .	6_a;F
ff:includ {x}	INBFc
ff:income ¤	INDMa
ff:information .	>F>Fh
ff:instalment #	bFHL@
ff:instalment of	>IXIX
ff:instalment {x}	CDHLb
ff:instead .	BMX<^
ff:insur .	SOaM>
ff:insurer has	IJCFc
ff:interest #	JM9Kb
ff:interest .	:MaGY
ff:interest added	>LNOc
ff:interest of	aNFJB
ff:interest runs	eMDL;
ff:into a	=M[NR
ff:into your	<I=Hl
ff:invoice .	@MPMV
ff:is .	BN@_P
ff:is a	FBG<d
ff:is added	mKEG5
ff:is at	aLQ>@
ff:is attach	3M>Iq
ff:is by	LNGJa
ff:is clos	>LFcF
ff:is coming	FKGbD
ff:is due	RL^Z;
ff:is enclos	;IaDM
ff:is fixed	DM<Gg
ff:is for	;I7>o
ff:is free	@LRTO
ff:is going	_MLT9
ff:is in	?NCEi
ff:is issu	PO=KW
ff:is need	CM7Bf
ff:is no	:Fa@Q
ff:is not	3CU4o
ff:is noth	<M8Iq
ff:is now	:MQDf
ff:is off	ZIb[/
ff:is on	1;ZPW
ff:is owed	?EE^O
ff:is paid	bM/AU
ff:is payable	ZGC2b
ff:is right	@M=^Q
ff:is switch	JNfK8
ff:is taken	^O;KP
ff:is the	8MaEI
ff:is your	8MKaW
ff:is {x}	P@S4X
ff:is ¤	XFH/U
ff:issu :	ELACg
ff:issu on	GNDGb
ff:issu {x}	7E^KW
ff:issue date	LOANb
ff:ist am	I_:BJ
ff:ist damit	CKGLa
ff:ist nicht	<HOG^
ff:it .	K;^2Q
ff:it ?	aGA;K
ff:it a	@MCLb
ff:it again	AIe=D
ff:it and	hJXG4
ff:it at	AMBHe
ff:it back	;L_>M
ff:it before	ZDV?E
ff:it by	5D<Vf
ff:it can	CMaZ:
ff:it can't	FM@[U
ff:it cost	BHbEI
ff:it does	?M]@T
ff:it for	><]9O
ff:it from	?JWHS
ff:it isn't	2IIAn
ff:it last	EOA=g
ff:it may	=I<Fh
ff:it out	PM=F_
ff:it ring	aL@a@
ff:it the	GO>e?
ff:it then	<L=Nj
ff:it to	[Id7>
ff:it turn	JPCOa
ff:it up	aJCLJ
ff:it was	JK?Ef
ff:it will	+IC?n
ff:it with	^J]D9
ff:it won't	UDiD9
ff:it's free	RK=^L
ff:it's the	YN8P]
ff:it's your	9^]GB
ff:it's ¤	>NWBX
ff:itself is	dONH=
ff:j .	;KcCA
ff:je hoeft	AK@Gd
ff:join fee	<MEBe
ff:jusqu'au {x}	XEY2I
ff:k #	JM:Le
ff:k .	BL4aQ
ff:keep #	aNT?=
ff:keep it	5Kb>G
ff:keep the	GGiM<
ff:keep this	HTH@a
ff:keep work	@OTMT
ff:keep you	7K9Ep
ff:keep your	BHY5a
ff:kein sepa	iIDG4
ff:know by	=IK=a
ff:know your	_NYN<
ff:konto .	KA9@[
ff:kosten #	INFNa
ff:ksh #	dBE4H
ff:kwh #	<MAGh
ff:kwh ¤	FN8Ii
ff:können sie	>IO?Z
ff:l #	HNEIc
ff:l'entrée est	HLV_>
ff:la plaza	gH:^3
ff:la sua	AI:;h
ff:landlord is	@MY<U
ff:large print	GMFKa
ff:last date	UI>d8
ff:last day	E8<3k
ff:last one	UA:JR
ff:last until	>N@Kf
ff:last update	KOBKa
ff:last year	_JM@F
ff:last year's	GMaHC
ff:late ?	cNGB@
ff:late fee	[FC@L
ff:late payment	PF5WS
ff:later .	^Eb54
ff:latest .	5M@Z[
ff:le trésorier	BKBGb
ff:le {x}	TYZ7B
ff:lead to	hOIL9
ff:leav at	BNHaC
ff:leav ¤	EKAJe
ff:leave at	@IE>i
ff:leave it	cHJ=C
ff:leave the	?I@YR
ff:left #	FI6Ik
ff:left to	2C>Dr
ff:left {x}	IMJIa
ff:leider nicht	@JhH8
ff:less than	JNkI6
ff:let us	3IN8h
ff:let you	LOcN<
ff:letter .	KM:If
ff:letter of	=NNOd
ff:licence .	ONaI=
ff:lieu le	bMJH?
ff:life .	JL6Cj
ff:lift a	EJ=Lh
ff:lift b	@M>Gf
ff:like .	QE1_N
ff:like to	4IPDb
ff:link .	?KKIe
ff:list of	?OQFW
ff:location :	FNAIf
ff:lodg by	aOTFB
ff:look after	9ITMc
ff:look again	7^B[O
ff:look at	;E[RG
ff:look rusty	JMDJa
ff:loss of	WN>G^
ff:lost .	YL@LY
ff:m .	G?VMO
ff:m pesa	aNGFC
ff:maand .	CMbHA
ff:made to	>NHKc
ff:made {x}	]IIT?
ff:mail it	6L9aW
ff:mail {x}	eNIJ>
ff:maintain sufficient	]eCK1
ff:make it	=J8Tc
ff:make sure	XaCL=
ff:make them	ANHOd
ff:mandat vorliegt	OJ>EW
ff:maternity pay	>N_LE
ff:maturity .	dK6Z8
ff:maturity :	:M[MM
ff:maturity value	:MZLL
ff:may apply	;MXYN
ff:may be	U>3;a
ff:may concern	BI=Gd
ff:may follow	eNMK:
ff:may have	]IaC3
ff:may lead	hOIL9
ff:may look	JMDJa
ff:may need	IN@Ha
ff:may renew	FJK_<
ff:may tear	;OMNe
ff:me .	aKU@B
ff:medical aid	?EHKd
ff:medical equipment	CMG>d
ff:meer te	DMAGb
ff:meet on	AK@^O
ff:mehr .	ENgJ8
ff:memorial day	aMEHC
ff:menu tast	dNGD>
ff:merci de	:HY3a
ff:met {x}	VG<BV
ff:meter .	YI[C?
ff:method :	:LLIh
ff:midnight .	ILA<g
ff:midnight on	[L:GP
ff:minut .	PH8Pb
ff:miss payment	hNNL:
ff:miss you	;K]NI
ff:mit .	XJ;FP
ff:mit diesem	^J?MD
ff:mit freundlichen	?MYKT
ff:mon {x}	:H=WS
ff:monday {x}	GG8:i
ff:money .	3F_ST
ff:money is	;ML^T
ff:money no	iNID7
ff:money on	=IAbL
ff:money order	cNIJA
ff:money to	BN@Jd
ff:month .	a@fK,
ff:month and	aL2Ia
ff:month as	FN;Mg
ff:month on	TN6Md
ff:month to	RHQ?P
ff:month until	iNHH8
ff:more .	]IW@D
ff:more than	DK8Ci
ff:more to	KO?Nc
ff:morn !	;N:Dm
ff:morn .	<MORX
ff:mot runs	JMCHa
ff:moved in	NOBNa
ff:mr .	.=Q<_
ff:mrs c	aNLM@
ff:ms .	FNCJe
ff:must be	VBaN=
ff:must have	3LTaP
ff:must not	@LHLa
ff:must reach	@LNMa
ff:must tell	AI>Nc
ff:möglich .	]H?BI
ff:n #	>F^DL
ff:naar de	aL@<E
ff:nada pendiente	6JDKf
ff:name :	7F]=J
ff:name in	@NXDU
ff:name of	cL@@B
ff:name to	IOFCd
ff:name will	[M6VX
ff:nd half	dMON=
ff:nd installment	dMOO<
ff:nd payment	SaNO<
ff:ne #	<LFOf
ff:need .	)@7Rk
ff:need a	UE?La
ff:need not	:MZKP
ff:need to	"9^,d
ff:net #	?IAMg
ff:new amount	=MINf
ff:new balance	DL@Je
ff:new card	2Ci<D
ff:new customer	CLCBf
ff:new glass	FM9fA
ff:new monthly	JO>Oe
ff:new one	8F[?N
ff:new ones	GOiL8
ff:new plan	LNbN>
ff:new price	KOV@^
ff:new rate	KNDMa
ff:next bill	;KXGX
ff:next check	SG>?_
ff:next statement	RaLN>
ff:nicht .	0H6?s
ff:nicht mehr	<EXAU
ff:niet meer	:HO@^
ff:niet te	?H7Dl
ff:night .	VNaa4
ff:night before	aGF=D
ff:nil .	=OLNe
ff:no .	SDF2[
ff:no :	_L7AP
ff:no action	7BJKl
ff:no cash	GGa@D
ff:no change	8Gc=I
ff:no charge	?MYZF
ff:no child	ULD?X
ff:no es	;LAGi
ff:no fee	XM1=f
ff:no fees	ENDJa
ff:no fine	KOCMa
ff:no form	@J:Va
ff:no further	WFR=N
ff:no hurry	BOGNc
ff:no join	<MEBe
ff:no longer	QCe?F
ff:no money	dNGY9
ff:no more	UH[?D
ff:no need	2HO=b
ff:no obligation	BNIMb
ff:no payment	NK>aK
ff:no refund	TIhK5
ff:no rehearsal	DIA<f
ff:no se	AM7@l
ff:no tiene	=KCIa
ff:no use	HOCKa
ff:nobody will	9NbGI
ff:noch bis	aI:GM
ff:nomination for	[NKa?
ff:noon on	<MbCG
ff:not .	dNHCG
ff:not a	,H>;x
ff:not attend	EODMb
ff:not be	ZLX?E
ff:not for	E]bF6
ff:not have	EO6Hn
ff:not in	eK?9A
ff:not later	=LSC]
ff:not need	F?_IM
ff:not paid	ZI5@Y
ff:not pay	<C;?p
ff:not renew	HKsH/
ff:not send	<IF]T
ff:not the	aP@LM
ff:not to	;MJ:a
ff:not transferable	IKaI@
ff:not valid	>H78k
ff:noth .	)@ZRX
ff:noth and	DN_@J
ff:noth else	<FZNR
ff:noth for	@a8@T
ff:noth further	;J?Mj
ff:noth is	-A4I}
ff:noth left	JMBHc
ff:noth more	ID>Ih
ff:noth owing	DNGNa
ff:noth to	)A3H}
ff:noth will	;LfD@
ff:noth you	?>AZc
ff:notice .	^F/=b
ff:now #	DObNA
ff:now .	1JSVX
ff:now :	]VZH<
ff:now ¤	6DWB^
ff:nr :	KNDKa
ff:number #	QJ:Db
ff:number :	?I9Fk
ff:number of	ELaGA
ff:number stay	>GFaJ
ff:o por	^L;MK
ff:obligation .	BNIMb
ff:of #	Z;J;O
ff:of a	@NOFa
ff:of busines	[LTD?
ff:of clearance	=NNOd
ff:of date	JMaI@
ff:of each	dFTFB
ff:of entri	IMcI>
ff:of examination	]J<@I
ff:of expiry	<L9Kq
ff:of grace	YGT@A
ff:of it	TLR;P
ff:of leav	HODJb
ff:of payment	@LCNf
ff:of rs	G[/=]
ff:of s	KO=]M
ff:of that	JL<Ja
ff:of the	S:AJZ
ff:of this	aUM?K
ff:of up	_MIB?
ff:of what	BNHJa
ff:of your	EIC6j
ff:of {x}	HE2Ll
ff:of ¤	^>LOH
ff:off .	XGcK8
ff:off at	GOLDa
ff:off for	iGB<@
ff:off on	HO?Lf
ff:off the	bK;Y>
ff:off to	?NUMU
ff:off your	<ICFj
ff:offence .	?LTaC
ff:offer to	XMO;J
ff:offer you	MObM>
ff:office .	aGQ>L
ff:office by	7aMEJ
ff:office clos	=J=aU
ff:ok ?	TJ<FW
ff:old phone	CNEOe
ff:om #	FM<bD
ff:on #	XaSJ;
ff:on .	2<J3k
ff:on :	<LbEJ
ff:on a	9LYAW
ff:on account	cFAX<
ff:on any	OM_@>
ff:on anyth	EM<RV
ff:on as	aN<LK
ff:on by	GK;Ie
ff:on file	;JXYG
ff:on from	GN;bP
ff:on it	LIR9X
ff:on medical	CMG>d
ff:on or	@BIRa
ff:on saturday	AOIJc
ff:on that	kK?D3
ff:on this	7KOI[
ff:on thur	BNLHa
ff:on time	bOCHB
ff:on work	=KeK@
ff:on {x}	9PGY[
ff:once .	7M>Cj
ff:once a	ZM?MN
ff:one .	NHK:Z
ff:one ?	HB89e
ff:one a	NA6_J
ff:one and	FNHIa
ff:one day	YGS_?
ff:one go	cK:CA
ff:one in	YKaH;
ff:one miss	hNKM9
ff:one the	SNB]@
ff:one year	@MSDU
ff:ones are	HOgL9
ff:online .	ILW^?
ff:online by	dKID?
ff:online or	GNaG@
ff:only .	9C5aa
ff:only if	WM:KW
ff:only ¤	CJAGf
ff:op de	<LAaP
ff:op tijd	ILcE=
ff:op {x}	U5%SU
ff:open balance	DMCLd
ff:open day	XN^C>
ff:open memorial	aMEHC
ff:open the	9NbIT
ff:open {x}	OL8ZM
ff:or #	9F9l7
ff:or a	RL>;a
ff:or about	BMFEc
ff:or ask	ZNaJ>
ff:or at	fFX>7
ff:or before	BD9X[
ff:or card	VNI^?
ff:or in	YMaN@
ff:or not	OOXY@
ff:or online	aMWE@
ff:or return	PP=Oc
ff:or the	NA@>_
ff:or two	EMAIb
ff:or you'll	MNaN?
ff:or {x}	YL;>U
ff:or ¤	9L?<l
ff:order a	FMbM?
ff:order by	DL<Dj
ff:other half	aOLFB
ff:other ¤	EN=Fl
ff:our account	SM>F^
ff:our bank	_NI]:
ff:our company	GNALc
ff:our driver	DM=Jg
ff:our engineer	EOJJa
ff:our standard	MOaO?
ff:out .	TCX<L
ff:out and	UOcB:
ff:out at	;J>R[
ff:out by	8Ha@Y
ff:out from	JNDDa
ff:out of	?CdND
ff:out on	ZJ+X[
ff:out to	^OA?P
ff:outside the	COHJb
ff:outstand :	3IMNn
ff:outstand ¤	DNHHa
ff:over #	4]_Z:
ff:over .	7Ha8K
ff:over to	]L6Lc
ff:over ¤	YJ5;^
ff:overall assessment	KNBKa
ff:overleaf .	JJDHa
ff:owe us	A>FBk
ff:owe ¤	?JIMf
ff:owed #	JL?Jb
ff:owed .	:CFLk
ff:owing .	=LRK_
ff:ownership transferr	KO<Od
ff:p .	5JacE
ff:p a	fL^@3
ff:p m	YE1VU
ff:pack lunch	WOI[>
ff:page #	[M9C_
ff:pago :	OY=HC
ff:paid .	aLBBD
ff:paid by	OG?]R
ff:paid in	5I@>s
ff:paid on	'HD@w
ff:paid to	<L9_R
ff:paid up	7K99q
ff:paid with	8N@SZ
ff:paid within	aL8GW
ff:paid you	;OIFf
ff:paid {x}	3J^:_
ff:paid ¤	9IVMU
ff:par chèque	dLJL=
ff:par mois	9Lj=8
ff:par virement	SI=JX
ff:para el	=N<Gg
ff:park .	?OGKe
ff:part b	ILBJb
ff:part is	aN?MH
ff:part of	AN@Mf
ff:part {x}	S?DFQ
ff:pass {x}	JM=Md
ff:passport expir	FJ?YO
ff:passé cette	WFcE9
ff:patient :	BKC@b
ff:pay .	4WIW[
ff:pay :	<L<We
ff:pay a	?_UM@
ff:pay at	YF@:P
ff:pay by	];;8a
ff:pay date	FMAMb
ff:pay for	>MaAH
ff:pay in	oCBD/
ff:pay it	e=;GF
ff:pay the	LEZ?L
ff:pay this	INLGa
ff:pay until	GNIKa
ff:pay when	@LK^J
ff:pay you	6MG[^
ff:pay ¤	09aG[
ff:payable .	AM:Mk
ff:payable by	MLB7g
ff:payable in	dJLG?
ff:payable now	<JOPe
ff:payable to	FG?Jc
ff:payer :	INFMa
ff:payment #	_@IEH
ff:payment .	C@1Ln
ff:payment :	QJ8M_
ff:payment and	aOON@
ff:payment by	dL=E?
ff:payment due	7LIMk
ff:payment for	FJAIb
ff:payment is	HNaKD
ff:payment on	hGJH<
ff:payment plan	fNFD;
ff:payment {x}	P?WIN
ff:payment ¤	CmYI2
ff:penalty is	VN=KQ
ff:penalty of	aL;AF
ff:penalty ¤	9J>?p
ff:pensez à	ILeJ9
ff:per month	gMGF=
ff:per week	COcL>
ff:period :	aOMFA
ff:period {x}	aI=CD
ff:person .	VK;BQ
ff:person discount	EL@Ng
ff:phone by	FONCa
ff:phone or	eKXH7
ff:photo id	VJ:b>
ff:pick up	6KB?o
ff:pinch .	bOHKA
ff:place !	CLEHb
ff:place .	=LdEC
ff:place on	fMHF<
ff:plan .	;F@Af
ff:plan before	IMfJ;
ff:plan carri	bN[M:
ff:plan ¤	4JKKg
ff:plann .	;LELh
ff:please !	aH?2S
ff:please .	^JQ8I
ff:please check	aKBHC
ff:please clear	ALZ?Y
ff:please come	9N=Dk
ff:please do	;CFhG
ff:please don't	7EE?l
ff:please fill	DL?De
ff:please have	YLK];
ff:please keep	SJ:DZ
ff:please leave	IM@Ga
ff:please pay	V@Z8J
ff:please send	DMIBc
ff:please sign	6MQ:g
ff:please take	?J_GH
ff:please tear	@ONOa
ff:please tell	@H=WZ
ff:plus rien	EKAIc
ff:plus tard	=LQKZ
ff:pm .	MK;2n
ff:policy laps	aHKH<
ff:policy number	CNHNa
ff:pool open	dLEG?
ff:post it	KNDKa
ff:post office	KA9>a
ff:pour un	IEQ>T
ff:premium is	NK]J:
ff:premium ¤	CMfI<
ff:previou balance	aLHMC
ff:previou read	FMCMa
ff:pric .	:KA8j
ff:price .	DH^<O
ff:price :	LN7Mi
ff:price is	HN<Mg
ff:price ¤	>NACe
ff:principal and	^IPJ>
ff:proof of	>Ka=K
ff:provid .	]NV>D
ff:public .	[JZC;
ff:put in	TO[^9
ff:put it	@MPAa
ff:put the	>JU[D
ff:put your	@NJZP
ff:que hacer	?LFHc
ff:question ?	<a=9[
ff:quiet word	eLED>
ff:r #	KU85_
ff:r .	BH?Cg
ff:rabi #	AK5eB
ff:rail ¤	IMAMd
ff:rate #	5CS?b
ff:rate appli	AMaHC
ff:rate ¤	HL<Ih
ff:reach us	BFa@K
ff:reach you	CKGIa
ff:read #	FMCMa
ff:read by	cMJKB
ff:ready .	?M]@V
ff:real tree	HMGCa
ff:receiv .	GK<^L
ff:receiv after	fMLE<
ff:receiv from	CM=Kk
ff:receiv on	AOOPa
ff:receiv with	>NKIb
ff:receiv within	LLaG@
ff:receiv {x}	/F5aU
ff:record show	aMDLD
ff:refund .	?JdL?
ff:refund :	FN=Mf
ff:refund ¤	HN@?i
ff:rely on	CMG>d
ff:remain balance	<NJNg
ff:remain ¤	[MB]@
ff:reminder dated	?OOMa
ff:rendez vous	?JXa@
ff:renew at	@NjE9
ff:renew by	=IT=S
ff:renew is	JMgE8
ff:renew principal	5KQK[
ff:renewal is	JNeN;
ff:rent is	3OINb
ff:rent of	_OXE?
ff:rent stay	JO?Jc
ff:rent ¤	.AaCJ
ff:reply to	FO9Hi
ff:request .	DO>Lc
ff:request for	BLHDb
ff:request to	<]RIJ
ff:requir .	1C@Hq
ff:reserv .	>L@Ae
ff:reste dû	8AKMj
ff:result :	JMDIa
ff:return it	DN7Kk
ff:return the	BJ8:k
ff:return to	@IZ^:
ff:review {x}	dH@H@
ff:rien à	=JCIf
ff:right thing	HO?Mc
ff:right to	aFFAH
ff:ring road	FN>Jb
ff:ring to	<J@aK
ff:ring us	aISL=
ff:roll over	>MmG1
ff:room #	=M@_E
ff:room .	PL^K?
ff:rota for	FO>]P
ff:rs #	:W85k
ff:rs .	X>_R:
ff:run out	?JcDF
ff:runs from	YI;HX
ff:runs out	YMW=J
ff:runs until	ANDIc
ff:runs {x}	AKBGb
ff:s .	>H?N_
ff:s ¤	2CRQV
ff:salary #	@LFKd
ff:salutation distingué	TMJ=U
ff:same .	<FBJk
ff:same account	<NDHh
ff:same day	aLWZ6
ff:same term	KN:Mf
ff:sat {x}	;FCXT
ff:saturday {x}	9J@Bj
ff:save #	PN;H]
ff:saving account	DNDOa
ff:say so	ALM>a
ff:schedul for	;KEKh
ff:se le	AM=Fi
ff:search :	HLGDb
ff:seat #	6B<RY
ff:second payment	jILI7
ff:see it	?HWHQ
ff:see the	aJU7I
ff:see you	:DIUa
ff:sehr geehrte	BB=Ad
ff:sehr geehrter	@B<Bd
ff:sein .	aJTG@
ff:selbst .	TK8aF
ff:sell you	EMDKa
ff:send a	5LNdG
ff:send anyth	aOLNA
ff:send back	KN;Eg
ff:send money	:IE]V
ff:send the	O>F:a
ff:sepa mandat	UG>EP
ff:sera reconduit	=HMEY
ff:service due	FJ=Gf
ff:service {x}	AJHAd
ff:session #	CMJBe
ff:settl .	XO>GV
ff:settl by	]N@LE
ff:settl {x}	?MMMb
ff:sgd #	FJ@Fd
ff:shall be	XG?BU
ff:shall we	3NgEO
ff:share #	BN@Lg
ff:share of	cONO>
ff:she is	FNa[9
ff:shed and	IMaKA
ff:shop .	JIaGB
ff:short sleev	DOBc@
ff:should be	4JJ9n
ff:should take	@OTBW
ff:should we	CNZ_<
ff:shout .	9MEX[
ff:show the	EOCNc
ff:show this	:ECGh
ff:show up	;E?Eg
ff:show week	CNDJc
ff:show ¤	>MDMf
ff:si vous	SLbJ:
ff:sich bitte	ZH9KV
ff:sie #	5Ha?L
ff:sie bitte	@K]JN
ff:sie den	]GP=G
ff:sie es	aIXG;
ff:sie exmatrikuliert	YG>JK
ff:sie nicht	;KdGC
ff:sie pünktlich	bKDL>
ff:sie uns	@M<Jg
ff:sign .	0IVTZ
ff:sign :	aA?SB
ff:sign before	HNEd>
ff:sign by	;K:_V
ff:sign up	=KK?]
ff:signature .	BM8]T
ff:since {x}	DHV?Q
ff:single person	EL@Ng
ff:six month	>LjE;
ff:slip below	LOaLA
ff:slot .	YM=?X
ff:slot on	LOCKa
ff:smt .	JN<Ne
ff:so don't	aMIFG
ff:so forget	FOBIb
ff:so no	?K>:j
ff:so please	hDT]0
ff:so that	>JXaM
ff:so the	LOBNa
ff:so there's	?CZ@[
ff:so this	?LCLd
ff:so we	?L^DK
ff:so you	9Ga>L
ff:so your	[J9BX
ff:so ¤	HOGJa
ff:soit #	JM=Id
ff:some hour	GN^=H
ff:somebody over	MOKaA
ff:someone else	FMT?S
ff:soon .	6Bg6Q
ff:sorry !	=MVAa
ff:sorry for	;^?EO
ff:sorry to	<LeJE
ff:sort it	^HA@G
ff:spend it	:KCGg
ff:spring term	UK>LR
ff:spätesten am	>EQF[
ff:st patrick's	INCJa
ff:stand .	=OICh
ff:start on	cL/<a
ff:start ¤	LO<Le
ff:statu :	6JD5l
ff:stay .	INbI@
ff:stay as	EO:^T
ff:stay at	EM>Gg
ff:stay on	9IgW?
ff:stay the	BFFLf
ff:stay where	IM5Mk
ff:stay with	XOb@=
ff:steuer #	BL4Ho
ff:still to	BNELe
ff:still unpaid	XJ>JQ
ff:stop on	5I3Au
ff:stop work	]HX@D
ff:store .	5a>Cc
ff:straight away	;JYVQ
ff:street .	EI?Dc
ff:struggl ?	aNNJE
ff:sufficient balance	XeCL3
ff:sum assur	_L_<:
ff:sum of	LO:Oh
ff:sur votre	JF>F^
ff:surcharge ¤	DKHKc
ff:sure there's	:_HMG
ff:swap it	??GId
ff:switch off	=MdDH
ff:switch to	T^KM=
ff:system .	?OLbL
ff:t .	BLE;c
ff:table .	IN9Bh
ff:table of	GMGaA
ff:take #	WNcH8
ff:take any	JN2Kn
ff:take away	AJbMC
ff:take five	TMb[5
ff:take place	fMHF<
ff:take the	RK^>I
ff:take your	WIO^@
ff:take ¤	MO;Lf
ff:taken from	RL?K[
ff:talk to	INfD;
ff:tan wei	FMAIa
ff:tard le	=LQKZ
ff:tariff which	MObK>
ff:tast is	eNGD=
ff:tax #	KO;Ng
ff:tax .	aM=?E
ff:tax deduct	BNENe
ff:te doen	@J;Jj
ff:tea .	hGE2@
ff:tear up	6OKMj
ff:tell the	=M]LQ
ff:tell us	&_WEU
ff:ten instalment	<M[MM
ff:ten work	@M<YS
ff:term #	3I.Dw
ff:term so	EOHFa
ff:test on	BLDMb
ff:than {x}	NIX;L
ff:thank for	Q@OUL
ff:thank from	AMIMa
ff:thank you	N<3ZX
ff:that .	@Gi<@
ff:that come	WH]H>
ff:that date	eKR]-
ff:that day	aBb>,
ff:that is	BNDIg
ff:that it	]L[S2
ff:that night	RN_C?
ff:that the	;IL?d
ff:that there	LOaOA
ff:that was	=M?Il
ff:that we	PI8Be
ff:that would	_LQI?
ff:that you	>KDXZ
ff:that you'd	?NaCJ
ff:that your	=IMbD
ff:that ¤	eK>MJ
ff:that's all	6CJ[^
ff:that's ¤	=NE?j
ff:the #	EF_7K
ff:the above	=KNIa
ff:the account	Vh6A:
ff:the agreement	Q_LL=
ff:the amount	ENFJa
ff:the annual	fNKN;
ff:the back	ZMX<H
ff:the bailiff	aOON@
ff:the balance	ZL_?=
ff:the bank	UB08d
ff:the bar	aD@W7
ff:the best	6H7?n
ff:the bin	?O=Ki
ff:the board	RLA@a
ff:the boiler	@NGbA
ff:the book	bI1a:
ff:the bowl	COJIb
ff:the branch	?FS@W
ff:the car	?OaJK
ff:the card	9aERS
ff:the case	HLEHb
ff:the charge	gNEI:
ff:the claim	BNG=f
ff:the coach	BNHaC
ff:the committee	HH?j=
ff:the company	EMHCf
ff:the cost	==GHl
ff:the council	4LX?^
ff:the counter	OK9ZX
ff:the country	AKZ@N
ff:the date	8J]BS
ff:the day	NHc4G
ff:the deposit	cNCBC
ff:the desk	IDa3L
ff:the director	@HFKa
ff:the door	6KP^H
ff:the draft	iME;?
ff:the driver	?L>]O
ff:the enclos	8IQ2f
ff:the end	8IM?a
ff:the envelope	:HCEg
ff:the even	GNGCd
ff:the family	>MPJ^
ff:the fee	]I1VI
ff:the file	aOON@
ff:the firm	DNAaE
ff:the first	[AQ+N
ff:the flower	ENC@g
ff:the form	9MXFb
ff:the free	EL@Fd
ff:the friday	bL@IA
ff:the fridge	9L>:k
ff:the full	EFM;a
ff:the green	aLAH@
ff:the hear	DNFJb
ff:the hospice	]N<VB
ff:the hospital	NOKaA
ff:the house	XIS?K
ff:the hut	=OMNe
ff:the keys	?M^<K
ff:the lads	aMGDB
ff:the landlord	;LL<b
ff:the last	hEK3?
ff:the latest	9M;Ya
ff:the link	3NMOn
ff:the list	;M;ad
ff:the lock	:NaGU
ff:the money	E@PZS
ff:the monthly	JFfN>
ff:the mud	XLaC?
ff:the name	[GH?S
ff:the new	'DYH[
ff:the next	?BaHK
ff:the night	dGE;A
ff:the number	EC[?S
ff:the office	;FM8j
ff:the old	^IE=S
ff:the one	aJ39K
ff:the original	GOGKb
ff:the other	JL_@E
ff:the payment	BLCGb
ff:the permit	DM:Y[
ff:the plan	FKEGa
ff:the porch	@NPKX
ff:the price	=J6An
ff:the program	?KbJA
ff:the public	@J^>G
ff:the record	DN<XZ
ff:the remain	[MB]@
ff:the reminder	?OMMb
ff:the rest	dDZB:
ff:the result	9OCdI
ff:the right	]E7AX
ff:the road	KMaL?
ff:the roof	EM>Ta
ff:the scheme	GM<Hd
ff:the school	bOGV<
ff:the second	GF>Bc
ff:the secretary	BN]Z@
ff:the slip	SMb?A
ff:the start	LO<Le
ff:the sum	JO<Ne
ff:the summer	GLfA=
ff:the tax	eL<=A
ff:the tenant	>KR?W
ff:the test	bKaA9
ff:the treasurer	GNBNa
ff:the van	=NINd
ff:the wait	]I[2A
ff:the wash	BLCCf
ff:the week	AIX8Z
ff:the work	JN?Fb
ff:the yard	dLIJ<
ff:the year	FKR<]
ff:the {x}	aDA6K
ff:the ¤	1J6Za
ff:them .	,Jb;U
ff:themselv on	<LFMi
ff:then .	SCk57
ff:then if	cGVJ8
ff:then on	QGM=V
ff:then or	_OOK>
ff:then to	LOaO@
ff:then you	AZ_K@
ff:there is	1GL@d
ff:there'll be	?LADi
ff:there's a	<Ld?E
ff:there's no	0DT]M
ff:there's noth	87BVf
ff:they are	ZLA>_
ff:they can't	DOJFb
ff:thing .	4H6@s
ff:this book	DL?:h
ff:this booklet	=I@aF
ff:this card	WKP>O
ff:this certificate	DK3An
ff:this date	ENbKG
ff:this flyer	=KEMc
ff:this is	7;2Sn
ff:this letter	ZF3UV
ff:this month	kG4:8
ff:this one	XDS<J
ff:this sum	bMFOB
ff:this summon	EO?Fe
ff:this time	DJC9g
ff:this up	<FBOk
ff:this week	IM:Dh
ff:this year	=FMYQ
ff:those days	INGJa
ff:those who	_J>;K
ff:three year	?J7?k
ff:through :	>JTAU
ff:through the	<GB]R
ff:through {x}	SU3OP
ff:thu {x}	DH9i=
ff:thur {x}	AMH?e
ff:thursday {x}	XM<9Z
ff:ticket bought	NONa?
ff:tiene que	>MIJb
ff:till #	DN<Ki
ff:till .	ENAIa
ff:till {x}	VHH<U
ff:time .	F=C6l
ff:time :	FMACj
ff:time and	MO>Mc
ff:time before	GOAMa
ff:time of	IODMa
ff:time on	FaGI@
ff:to #	(Df#R
ff:to :	;K=Ho
ff:to a	bGL9I
ff:to account	5_IIT
ff:to add	aJ;EO
ff:to akela	XMH@S
ff:to and	INBFc
ff:to any	aHdC0
ff:to avoid	bYHG9
ff:to be	?APWP
ff:to book	<E8gB
ff:to claim	BNDGh
ff:to come	>M^ES
ff:to contact	HBMNa
ff:to continue	DLnK3
ff:to date	BN?Lf
ff:to do	%X@7i
ff:to drive	JMfH<
ff:to eat	JME>c
ff:to extend	FMbJ@
ff:to find	;NQWW
ff:to get	@LUIT
ff:to give	JNEKa
ff:to go	(ZV3[
ff:to have	SA^@D
ff:to her	BN@He
ff:to hold	aLZK=
ff:to keep	>G~=%
ff:to look	8^e=C
ff:to make	:LYJR
ff:to month	=JSAT
ff:to mr	SJ39c
ff:to pay	KX.E[
ff:to put	HNbL>
ff:to renew	DLnH3
ff:to repay	>LAId
ff:to see	9E_AQ
ff:to send	FO@Kc
ff:to sign	?IX;R
ff:to stay	@LtE.
ff:to stop	EMcLB
ff:to the	a<7OT
ff:to this	EL9Fk
ff:to us	HF^;M
ff:to whom	DJ?Ib
ff:to you	GAJ7b
ff:to your	FB*/z
ff:to {x}	U458d
ff:to ¤	YDT;H
ff:together with	@a3H_
ff:told .	GNFMa
ff:toll ¤	CNKBc
ff:too much	7^HMV
ff:top up	aFPJ?
ff:tot en	VG<BV
ff:total #	8G2?u
ff:total a	GNFIb
ff:total amount	gLGI<
ff:total charg	BL=Il
ff:total due	ANEKh
ff:total rs	MO?Nc
ff:total ¤	NB57c
ff:totale #	=MDJi
ff:train on	NJE<X
ff:transfer the	8H?Lh
ff:transferable .	IKaI@
ff:transferr from	KO<Od
ff:try your	=I>Nh
ff:trésor public	jD@G7
ff:tun .	GM:Lh
ff:turn away	aNF?R
ff:turn up	<M<]T
ff:two days	aD<9M
ff:two more	BLcDD
ff:two week	LLAId
ff:two year	@GHXS
ff:u hebt	HM>He
ff:u het	aIBBE
ff:u hoeft	@I6Bl
ff:uhr .	N>8]K
ff:un an	;GR?W
ff:un recargo	OaBHB
ff:under the	^HHZ=
ff:unit #	YK>;T
ff:unles you	:HhF?
ff:until #	CNOaB
ff:until :	DK=If
ff:until then	=F;Fk
ff:until {x}	SBJ"c
ff:up !	AAa=G
ff:up .	3DPHb
ff:up and	=N]IP
ff:up at	BM7Y^
ff:up before	aN<KM
ff:up by	ZAG?P
ff:up from	BMFGb
ff:up front	?MIId
ff:up on	DOD@h
ff:up the	KMAFc
ff:up to	R=ZNG
ff:up until	;M<?m
ff:up {x}	dNMJ>
ff:up ¤	@aWMB
ff:update your	cIVA6
ff:update {x}	KOBKa
ff:us .	@;^NO
ff:us a	jI?X<
ff:us at	IUY?R
ff:us before	VN^L?
ff:us by	>^MBU
ff:us for	GMYa=
ff:us how	ANNMa
ff:us if	>JSH]
ff:us in	@]HKN
ff:us know	7Ja;a
ff:us noth	DLMJa
ff:us on	UH^@B
ff:us to	QZW8F
ff:us ¤	C>aAH
ff:use ring	INEMa
ff:use the	gB9]C
ff:used #	=HCKj
ff:used .	DNFHa
ff:usual .	8KHIj
ff:uw inkomen	FOILa
ff:valid to	FK8Gf
ff:value rs	=MZMK
ff:value ¤	fM@M>
ff:van ¤	=L<Fj
ff:variable rate	BNbFA
ff:verbrauch #	;L?Fj
ff:verlängert sich	DK[@J
ff:vers le	MbGL8
ff:veuillez agréer	TMJ=U
ff:visit .	DMAaE
ff:voice .	?OGOc
ff:vom {x}	9X5Dc
ff:vorauszahlungen #	BL;Im
ff:votre compte	;H=Aj
ff:vous n'avez	EF7Hj
ff:vous ne	AHeB>
ff:vous sera	QJ6A_
ff:vóór {x}	AJ9@i
ff:wage on	DMBIc
ff:wait .	7F/Kq
ff:wait list	]I^2?
ff:wake up	MOAOa
ff:want a	CDC>e
ff:want it	bFUD;
ff:want to	:_k?4
ff:ward #	?J?^L
ff:warm up	[JEa7
ff:was a	?I>Hg
ff:was due	DMELd
ff:was to	DNGKa
ff:was ¤	^KD_8
ff:water may	JMDJa
ff:water ¤	@K8Eu
ff:way .	EMH?b
ff:we are	Uaa<;
ff:we ask	?ND]N
ff:we can	UF&4e
ff:we can't	QFiM5
ff:we certify	FNALb
ff:we do	@MfD<
ff:we don't	HIlJ6
ff:we haven't	TL:D_
ff:we hold	5IPGd
ff:we hope	5Lc=Z
ff:we look	?I>Ae
ff:we may	]MY;B
ff:we must	;MTI]
ff:we need	8JZYF
ff:we never	COaLB
ff:we will	TG28q
ff:we wish	DN5aa
ff:we won't	PE;>e
ff:we would	;MHI_
ff:we'd hate	QOaH?
ff:we'd like	JO?Nb
ff:we'd love	9OONg
ff:we'll charge	@a=Ia
ff:we'll pay	@MAWX
ff:we'll put	LMX=O
ff:we'll renew	NN0Lp
ff:we'll ring	@N?Bg
ff:we'll send	?L9Ij
ff:we'll try	>KELg
ff:we'll write	EN:Kf
ff:we've cancell	OP@Na
ff:we've got	_KB[=
ff:wear a	UMS:[
ff:weather allow	WOG:V
ff:website .	dGS@;
ff:website and	?IXBN
ff:wed {x}	BK=Ii
ff:week .	AFV:Y
ff:week :	CK=Bg
ff:week before	TIT?N
ff:week from	MObN>
ff:week is	ELa=K
ff:week start	DNHHa
ff:weekend .	aLADG
ff:wegwerfen .	?NAGf
ff:well done	4K=_Q
ff:well soon	>CFEh
ff:wenn sie	AMhG8
ff:went out	9M?Vf
ff:werden #	DKGKa
ff:werden sie	VF8DQ
ff:what it	XM_L<
ff:when i	jMHL5
ff:when it	PLD?a
ff:when you	EC:U]
ff:whenever you	;M=Hj
ff:whether you	KOLDa
ff:which you	?NTAX
ff:while you	AFZ@N
ff:who has	WM<L[
ff:whom it	DJ?Ib
ff:will come	;JW7S
ff:will have	[I]B<
ff:will not	aGp=,
ff:will only	<MEKg
ff:will renew	LM+Iu
ff:will ring	<MYBR
ff:will show	CLKMa
ff:wilt u	?EcED
ff:wir .	BL<^J
ff:wir am	@K]VC
ff:wir bitten	AL;Ed
ff:wish to	CM_=H
ff:wish you	_D4aK
ff:with a	W[ZT8
ff:with by	KOD@f
ff:with fine	aNGH@
ff:with it	INaI@
ff:with kind	XNH?P
ff:with thank	1IE6o
ff:with the	5BGW^
ff:with this	dH;Y9
ff:with us	?IEN_
ff:with you	>IYC]
ff:with your	CA1+v
ff:within #	MGE<a
ff:without any	HN>Ld
ff:without further	iLEE8
ff:without it	;Mj_0
ff:without one	KNaMA
ff:won't ask	?K?Kf
ff:won't charge	HNAKa
ff:won't open	>NiG8
ff:work .	7NAHj
ff:work :	DMBJd
ff:work again	GN<Oh
ff:work days	5SS^J
ff:world book	GL;Bf
ff:worth a	DML<^
ff:would be	MOaN@
ff:would love	aMaF9
ff:would you	CNLOa
ff:writ by	IN]^<
ff:write again	GO@Ka
ff:write and	ANNMa
ff:wrong with	LOAIa
ff:x #	?G?Eg
ff:x ¤	BKCJc
ff:year #	=I;>m
ff:year .	ABZ*U
ff:year old	KMcL<
ff:year to	JNcKB
ff:year ¤	IIL>]
ff:you .	@abED
ff:you ?	YafA,
ff:you and	?M,>y
ff:you are	=ZY9Q
ff:you as	HNV^@
ff:you ask	AM?Ke
ff:you asked	=JDHf
ff:you at	AN:Mk
ff:you book	>EMJc
ff:you by	RGY>K
ff:you can	?]S_@
ff:you can't	RDaLC
ff:you do	G>JQ^
ff:you don't	3@ZTR
ff:you earn	WJ?ER
ff:you fancy	@N^EH
ff:you for	/D2Ze
ff:you get	<M7Xi
ff:you go	2FABo
ff:you had	<K;aP
ff:you have	AC35v
ff:you in	:IO;f
ff:you know	aKCHE
ff:you let	gMHF<
ff:you like	KD7>h
ff:you may	I;SMS
ff:you need	3;e@S
ff:you needn't	4A5Gu
ff:you on	6FAY_
ff:you owe	8;CDq
ff:you paid	bHSP9
ff:you pay	/UVRL
ff:you ring	aNW<<
ff:you said	eJ>J=
ff:you send	aO]L:
ff:you should	8JD?e
ff:you sign	2H]<R
ff:you start	<LUJa
ff:you stay	JM@La
ff:you still	9YXFM
ff:you take	;KL8c
ff:you tell	?INBZ
ff:you then	DN<Mf
ff:you to	4aU4Q
ff:you used	DL:Gh
ff:you wait	9FU@V
ff:you want	QFJ:[
ff:you with	NO>Nb
ff:you won't	YIR@L
ff:you write	EN@La
ff:you {x}	HKHNa
ff:you ¤	9EGFh
ff:you'd be	@MOJX
ff:you'd have	;Me[2
ff:you'd like	>K^EJ
ff:you'd rather	3L:aZ
ff:you'll be	<HH^K
ff:you'll get	:MSI^
ff:you'll need	GNdW5
ff:you'll see	ALCMc
ff:you're all	?N;Jh
ff:you're on	RA^:L
ff:you're still	DOaIE
ff:you've already	>NJIa
ff:you've done	ENAIb
ff:you've paid	ZL:B_
ff:your #	_MS=G
ff:your .	Ea:<Z
ff:your account	?9V9a
ff:your addres	?NaJR
ff:your badge	JMdJ=
ff:your balance	?F[LL
ff:your bank	"YSCd
ff:your borrow	?ONMb
ff:your car	>NZZJ
ff:your check	cNFDF
ff:your child	HJCJa
ff:your contract	HF<Li
ff:your deposit	CNW9Z
ff:your direct	AKKKa
ff:your doctor	CKaBI
ff:your employment	IOGGa
ff:your entitlement	KObH@
ff:your faithfully	bNGL@
ff:your feet	?L@^I
ff:your final	KN6Mj
ff:your first	?M<_K
ff:your id	GKc@@
ff:your information	?MDHd
ff:your insurer	?CJ@b
ff:your lease	DO=Me
ff:your letter	=M[NX
ff:your licence	VLH^>
ff:your membership	<KX<U
ff:your money	<KXF]
ff:your monthly	GLGBa
ff:your name	:KCdG
ff:your new	SZ8=a
ff:your number	[H6@a
ff:your old	CMoC3
ff:your own	8KaTG
ff:your passport	?NFbE
ff:your payment	>?LBe
ff:your permanent	BOEIf
ff:your plan	>KWEV
ff:your present	^N9GL
ff:your record	@NKLc
ff:your saving	CNCNc
ff:your share	ENBMe
ff:your sincerely	@M@ZM
ff:your tenancy	HOFLa
ff:your ticket	@KBbF
ff:your visa	@NJLc
ff:your voice	?OGOc
ff:your ¤	aL=ZC
ff:yourself .	ZF;^E
ff:zolang de	=I?Cj
ff:zu .	_EP?@
ff:zum {x}	L@4=h
ff:zurück .	>J<Ik
ff:zwei wochen	<IGKd
ff:{x} !	;GgS7
ff:{x} #	nH#6F
ff:{x} .	OJ;La
ff:{x} :	2E9>v
ff:{x} ;	MCBaL
ff:{x} a	@G8<m
ff:{x} after	<M@Bg
ff:{x} all	>GT0_
ff:{x} an	FNBMd
ff:{x} and	.CHIo
ff:{x} are	8M?Gn
ff:{x} as	<N]CO
ff:{x} at	TC"Hf
ff:{x} auf	BF?Jg
ff:{x} balance	IOCLb
ff:{x} bring	]D?7W
ff:{x} ein	aMFAF
ff:{x} et	<KXKU
ff:{x} for	9LY>Q
ff:{x} free	=MC[Q
ff:{x} from	=KaBa
ff:{x} home	?HE^F
ff:{x} if	;YMMV
ff:{x} im	;Z>VJ
ff:{x} in	PDa;J
ff:{x} is	:LCY^
ff:{x} ist	@JBGg
ff:{x} it	BNGLa
ff:{x} late	=GGDe
ff:{x} mon	GKL=d
ff:{x} no	=J5Aq
ff:{x} now	>OKLd
ff:{x} on	:KWZK
ff:{x} or	FG+1r
ff:{x} please	MH9;^
ff:{x} r	;[>AT
ff:{x} remain	YO@OR
ff:{x} rent	6CIJm
ff:{x} rest	CMCaC
ff:{x} so	1DPOa
ff:{x} through	OY??N
ff:{x} to	c</4T
ff:{x} und	CGAHf
ff:{x} was	aJA^<
ff:{x} we	KL<Ib
ff:{x} we'll	?LaIK
ff:{x} whether	QJ><e
ff:{x} will	aJ=DJ
ff:{x} with	:L>Ej
ff:{x} y	GN:Gh
ff:{x} you	@KdK>
ff:{x} you'll	@MUGU
ff:{x} your	@NUDY
ff:{x} {x}	K=M.^
ff:{x} ¤	kY,G5
ff:{x} à	^N<GL
ff:¤ #	JDIIa
ff:¤ .	D[Z:J
ff:¤ bitte	GNDNb
ff:¤ jusqu'au	aNJIB
ff:¤ par	9Lj=8
ff:à #	_J^E9
ff:à défaut	gMFK9
ff:à faire	<I8Fo
ff:à la	/HW>b
ff:à payer	9MELk
ff:überweisen sie	gCK?;
first	9,4.s
last	-1[6~
n:!	M>P6X
n:#	T>FDa
n:%	MBW?N
n:.	TGN:T
n:;	H-+Mg
n:a	J2LH^
n:aa	@G>Bg
n:ab	>[45a
n:abc	;G[DK
n:able	CMgC=
n:abonará	<KGGe
n:abonnement	?AS@V
n:abono	6G:Gp
n:about	5?MQ^
n:above	FL@Fc
n:abrechnung	9IHGd
n:abrechnungszeitraum	CI8Cf
n:abschlag	QIF@W
n:abzug	aJDFB
n:accept	_?6e9
n:acces	7Fg<<
n:accident	;AABd
n:account	JZ:>X
n:acompt	mELJ3
n:active	;Fa;F
n:activity	AH:Df
n:actual	CKDGg
n:added	.?:=v
n:addres	8G-Kk
n:adeyemi	5h@D@
n:admission	;H?;h
n:admit	5?a9N
n:admitt	>E7Bk
n:adult	FJ^<R
n:advance	WD?FP
n:af	CGaEB
n:after	N;a4K
n:again	OI%WY
n:against	RHaA?
n:agent	LH6SW
n:agm	H@3-h
n:agre	I;M7^
n:agreement	;CR7a
n:ahead	^A4RH
n:aid	@J>VV
n:akela	UMHW>
n:al	L@MVM
n:all	aYJ'L
n:allow	OCQ9P
n:also	gBWI2
n:amount	Y2<5U
n:ams	DNBFf
n:an	9>RUR
n:and	S@ZDL
n:angebot	?I7Ag
n:annual	C>3aV
n:another	GEN7]
n:answer	+I<<q
n:ante	X8JVB
n:any	W<6ST
n:anyone	>KDEc
n:appeal	,B8XY
n:appear	5L>@r
n:appli	@@ZMP
n:application	1G0Qf
n:apply	6I;9m
n:appointment	2@Q=a
n:approv	3@L<l
n:apr	^@>?I
n:aprè	=KfC:
n:are	d9CEK
n:around	1=E,q
n:arrangement	[NY?@
n:arrear	LEB@]
n:arriv	E@.8q
n:arrival	>F79n
n:arrive	@9FDg
n:as	,EPDg
n:aside	]MSA=
n:ask	>N?ZQ
n:asked	LF32a
n:asking	:NJFf
n:assembly	?H>>l
n:assess	DNJLb
n:assessment	NE1Ia
n:assurance	@Ia?B
n:at	J<:=o
n:au	L9MCY
n:auction	7J@Ah
n:auf	4BaQE
n:aus	6EaIT
n:ausgeführt	@FAEc
n:australia	@NOE]
n:auszahlung	+??<u
n:authoris	HMcJ<
n:authority	ZM?NL
n:auto	KcWG:
n:automatic	:a9IJ
n:automatically	XC1H_
n:autopay	6fFIA
n:available	1AQ:^
n:avant	M3L]E
n:avez	WF<W5
n:avis	EHA?a
n:avise	=LBe=
n:award	S<F1[
n:away	Q1KEV
n:b	C2VDW
n:baby	JB7-i
n:back	E;=ZW
n:balance	OGD4^
n:ballot	8LAYW
n:banco	fLEJ9
n:bank	Kg"KP
n:bar	8GCDl
n:bay	GLDbA
n:beca	BHHJa
n:becom	]K>LU
n:bedrag	a<7.S
n:bedroom	CNDLa
n:been	RD?Da
n:before	A7TaM
n:befristet	=ET5T
n:began	5C.>s
n:begin	6>"-~
n:beginn	E60;j
n:beginner	HLC=e
n:beginnt	CG9Eg
n:begleichen	hKED9
n:begun	=NZGR
n:behandlung	BL@Kg
n:behind	.ESSa
n:bei	Q?M7T
n:beim	SDG@U
n:being	Q?[8L
n:bekommen	;MMMe
n:below	Ha>RL
n:benefit	J>X@O
n:berth	XEaM>
n:bescheid	=HEFa
n:best	?HJ>]
n:bestellen	DMEFa
n:betaal	dFBC>
n:betaald	=IBKf
n:betaaldatum	W:<AO
n:betal	?I?Ed
n:betalen	fB=<@
n:betalplan	hJJJ6
n:betrag	gT64@
n:between	6I??r
n:beyond	9LgA=
n:bike	UFF=U
n:bill	B>?7n
n:birth	EK@Fo
n:bis	K1[aA
n:biscuit	?JUI[
n:bitte	bB,e&
n:block	CJ7_O
n:blood	;B7YU
n:board	&?/da
n:boiler	J:O@Y
n:bolletta	K]>IB
n:bond	GGN=a
n:bonu	;FXaD
n:book	;=U=b
n:booking	?N@8j
n:booster	=H;bG
n:born	8B5;z
n:both	ZH>:a
n:bought	9</4y
n:bowl	EMKJa
n:box	D7N-h
n:boxe	;FA^P
n:branch	EG;aO
n:brandt	EMFMc
n:break	IJ:f@
n:breakfast	^LDW?
n:bremen	CIDGc
n:bridge	CIBGa
n:bring	SF:4a
n:broadband	<MZI]
n:brought	;HE]Q
n:buchen	UeBE4
n:budget	@LDLa
n:build	=H=Fd
n:built	@K9Ei
n:bulb	=MHHg
n:busines	_BL=G
n:but	]I]8@
n:buy	>I=@e
n:by	]=Fg=
n:c	M>IRQ
n:caduca	,?a<K
n:cake	QH<CW
n:calendar	cJ=DB
n:call	A<I[U
n:came	KE2:l
n:camp	8C9i@
n:can	F8*]b
n:can't	6Ib7M
n:canada	JCU6V
n:cancel	:GPb3
n:cancell	4;PT]
n:cancellation	FH<Ae
n:car	@?XDS
n:care	ECX:W
n:cargo	Kb=9E
n:carri	0AO1]
n:cash	XA:4U
n:cashier	?J>=l
n:ceas	AEiB5
n:cease	9?dAB
n:centrale	>K_7H
n:centre	<L?WY
n:ceremony	;F<aP
n:certificate	6?TKU
n:cette	PD@AW
n:chang	OAB.a
n:change	.DaVN
n:charg	Lg";R
n:charge	Ed;FR
n:check	ZNa"F
n:chequ	X^HK7
n:cheque	AY@OX
n:child's	=LDDg
n:chk	GLFDa
n:choic	>F:j9
n:choir	=KaGI
n:choose	=JZa8
n:christma	F@64g
n:city	FIHDa
n:claim	CX9SX
n:clas	C>_LE
n:class	>F<@i
n:clean	=EM>d
n:clear	b:%<S
n:client	[F??K
n:clinic	4AB[Y
n:clock	/H>_]
n:clos	O5OFT
n:close	D;Vi:
n:club	P?JRP
n:clubhouse	TK>EW
n:co	;AV[M
n:coach	OE;8_
n:code	FBQ*W
n:collect	Zb";F
n:collection	^TF:=
n:college	CKaAB
n:com	aFO2H
n:come	L3B9d
n:coming	BB1:i
n:commenc	0>0=v
n:commence	?H-@v
n:commencement	;F4Bl
n:commission	CDE@a
n:commissioner	@K>_K
n:committee	]GC8M
n:complaint	?HB@e
n:complet	3DX8a
n:complete	>KLTY
n:completion	TD9=V
n:compte	H[=TF
n:compteur	@H@Cc
n:con	SB;DV
n:concedida	BHHJa
n:concert	BA41n
n:conclud	5Bp;5
n:conferr	AD<;f
n:confidential	AA<=d
n:confirm	IH/gD
n:constaté	>MIJd
n:continu	<KS@Y
n:conto	9EAGi
n:contract	(@W1[
n:contrat	HL:He
n:contribution	TG58a
n:contrôle	BF=Ce
n:cook	CG>^J
n:copy	5GLK^
n:corner	VH@DU
n:corolla	<EOB[
n:correct	;KCEe
n:correction	/K@gE
n:cost	?F9ZZ
n:cottage	DN@Kf
n:council	>CU=[
n:count	CG5Re
n:counter	S>IWK
n:county	HJE@_
n:coupon	5C+:w
n:coupée	LMCGa
n:courier	<LCEf
n:cours	@LGYP
n:course	4FE:l
n:court	Q=MHR
n:cover	B9]3P
n:coverage	/=T:X
n:creat	C@DAa
n:credit	52T+j
n:cros	BNIJb
n:cross	?KHIe
n:crown	AJ>d@
n:cs	BLCGe
n:cuenta	Ta<@=
n:current	I<a>G
n:customer	HL:Lg
n:cut	dD05O
n:cycle	;D:Hj
n:d	0@V:X
n:d'ici	eJ9Z4
n:da	aC3:W
n:dagteken	<D;@g
n:daily	BJ;:h
n:dal	<EXAP
n:dan	;EU]7
n:dance	?CABb
n:dann	?K@aD
n:das	[;D7T
n:dat	]G8UD
n:data	:?A6i
n:date	R@J@^
n:dated	L@87k
n:datum	W9,3W
n:daughter	FGADa
n:daughter's	;HKI^
n:day	U=R@Q
n:days	Y8S;J
n:dd	SF<?]
n:de	L<AHa
n:deadline	X*+h:
n:deal	3Ca@O
n:debit	Wj"?9
n:decide	;K><g
n:decision	3B8Pf
n:declaration	:IO^N
n:deduction	s>9?2
n:deed	;GC;h
n:deine	@J5Dk
n:del	F7MPS
n:delinquent	c>5BE
n:deliver	5>/aZ
n:deliveri	@LGIa
n:delivery	8<I*n
n:dem	T9P9R
n:dep	GDFKa
n:depart	BM?Eg
n:department	=J=ZY
n:departure	CG9:l
n:deposit	Q86Ia
n:depot	AM>WX
n:des	M9V+R
n:description	=AKKg
n:detail	'?ZdI
n:devolución	7E8]K
n:did	3L8Ep
n:didn't	;L;@k
n:die	L388m
n:died	DMFFa
n:dienstag	aG?S>
n:dies	KAjJ6
n:diesmal	9_DIH
n:digital	GM@Fe
n:dinner	?E=XY
n:direct	%T6Nc
n:disappear	5>_YD
n:discharg	aE25_
n:discharge	aF03[
n:discount	WEF>T
n:dishwasher	CKEJa
n:disregard	>ONLd
n:district	1KF9n
n:dit	WC@9T
n:dividend	=JIHd
n:dnia	5@^:N
n:do	d2QK8
n:dob	:<07x
n:document	BD>Ra
n:does	cHB@N
n:dollar	JK;>d
n:donation	BD@8h
n:done	I9BPa
n:door	;B%5~
n:dose	';3aX
n:down	D@M@]
n:dr	NE::_
n:draft	ND4;_
n:draw	)G16~
n:driv	3E5_V
n:drive	2CaMI
n:driver	UNG[=
n:drop	H;;aM
n:dropp	CM=Ik
n:dt	]C?:L
n:dtap	CKHJa
n:du	?GNPY
n:due	a78i=
n:dues	FbBEB
n:délivré	HM6Kj
n:día	A=R@^
n:e	WQUQ8
n:each	Q[4:M
n:earliest	:JA[N
n:early	3D5>s
n:earn	CM=Df
n:easter	9J>U_
n:eat	QJ;B^
n:edition	BEDFd
n:ee	@FC?c
n:eerste	=LIKf
n:effect	2>^0V
n:effective	H=?9c
n:eft	:IGFh
n:eight	CKDFd
n:ein	QWG]<
n:einddatum	@?o=.
n:eingegangene	3DJJk
n:einlösbar	<F_<L
n:einspruch	CKAe;
n:el	L5Q-Z
n:election	JNECa
n:electric	[LE@N
n:electricity	3BVSV
n:elle	D]cH5
n:em	8BW@Y
n:email	=M=Z_
n:emergency	CMFIa
n:emisión	>FB@g
n:empiezan	EKBAa
n:employer	EMFMb
n:empty	>G,Qf
n:enclos	<MFOZ
n:end	:7i-K
n:ende	O?_<?
n:ended	'BL6j
n:endet	J6g(B
n:ending	OAa7F
n:ends	"7l3J
n:energy	bE8:H
n:engineer	5C:<o
n:enrol	>MBQa
n:enter	CHO<a
n:entitl	>KWCX
n:entre	CMI<h
n:entro	[?O_&
n:entry	ZCO5L
n:envelop	7MBBk
n:envelope	fMHQ7
n:er	U?U>L
n:erfolgt	9KDFg
n:erhalten	5>=<l
n:erlischt	BFhE8
n:es	M;QPO
n:est	VDU6N
n:estimat	9DFQ[
n:estimate	=J:Ci
n:estudio	BHHJa
n:et	KD4YV
n:eu	ENAKb
n:eur	^>51O
n:euro	U@1=W
n:eve	WLD@P
n:even	SD3D^
n:evening	BNHaD
n:event	BK<cE
n:ever	?LYGP
n:every	GC3][
n:everyone	<J:?i
n:everyth	@J;Bf
n:ex	BGFFd
n:exam	*A6eR
n:examin	AJ7Ei
n:examination	/H2dY
n:example	@FnA2
n:exchang	@F:Bg
n:exchange	<J?Bj
n:exercis	<L9Bk
n:exhibit	AH=Df
n:exhibition	DKCDa
n:exigible	g@;H?
n:exp	,1i/E
n:expect	^7A-Q
n:expir	-3u*@
n:expiration	2=~5#
n:expire	91nT3
n:expiry	"7~2/
n:extend	9Kb>I
n:extra	Y<<RG
n:extraction	FLFKa
n:eye	=I:fI
n:f	R<K;W
n:faciliti	@LL;b
n:factura	=J??k
n:facture	9D9@o
n:factuurdatum	=A@Bd
n:fahrzeug	@IU9Z
n:fail	=J?Fj
n:fair	;JJXT
n:faire	VMaC=
n:fait	?G::j
n:fall	f8;/H
n:famill	aHIL@
n:family	FJCDa
n:far	8Ja?P
n:fare	8KLHa
n:farm	=GH@g
n:faro	IM>Dg
n:fast	;I?=j
n:february	mHB?5
n:fecha	NN:TQ
n:fee	b9)"R
n:fees	t>1;4
n:fell	EL==c
n:fermée	FDCIb
n:fernfest	>><g9
n:fest	aFKMB
n:fetch	ADXaC
n:figur	@HIV[
n:filed	8I,dV
n:filing	5H:j9
n:fill	TA6:a
n:fin	K6W+Q
n:final	[KP'L
n:financial	@JMG[
n:findet	AHFBa
n:fine	aA.3O
n:finish	"6m"T
n:fire	?F]7O
n:first	ZN"@Z
n:fiscal	AL@Jd
n:fit	4JV?Z
n:fitt	D<,2n
n:fitter	UK=HX
n:five	REI?U
n:fix	XKa>9
n:fixed	=BZ3T
n:flat	+GR/c
n:flight	8I4;w
n:flood	EKEGa
n:fly	7BU[N
n:flying	WG9=U
n:follow	OA02a
n:food	8KACk
n:for	GJ:S_
n:force	/C_.Q
n:form	IB(gE
n:fortnight	TF<QR
n:forward	8I>a]
n:four	@AL3g
n:fr	>KCdB
n:fram	>EaCE
n:free	=7JDb
n:freiburg	EIBEa
n:fri	[:(a<
n:friday	L9QVJ
n:frist	f?9>@
n:from	7S;8t
n:front	dLDCA
n:full	Y@KXD
n:fund	R@T,T
n:funeral	;F>?j
n:fällig	a+Da2
n:fälligkeit	]399N
n:fälligkeiten	aEIIE
n:für	]0+,X
n:g	;G.Bp
n:gala	NKC@a
n:game	5IACm
n:gaps	>NCFd
n:garage	bFU=?
n:garantie	BIh9:
n:garden	:JM8a
n:gate	OJS;V
n:gave	LH9@a
n:geb	EJBGe
n:geboren	?B:@h
n:gebühren	a8FED
n:geldig	:>Y:R
n:generat	AJB>j
n:gets	b;D:G
n:gett	<EKaL
n:gibt	AL?TY
n:gift	NC<;^
n:gilt	PBY3M
n:give	aB@2Q
n:given	L?;#k
n:glas	EJ^?D
n:go	d.J"N
n:goes	Z>Y,G
n:gold	DM?Cd
n:gone	+BX8]
n:good	A<a'N
n:goodbye	6G]BO
n:got	RD2RW
n:graag	aF:_8
n:grace	mDG<)
n:grant	E=A6g
n:green	<KZYI
n:gros	?H>Jb
n:grundsteuer	dGBE=
n:guarante	2At44
n:guarantee	?FTAR
n:gutschrift	?F@@e
n:gym	AVfD8
n:gültig	2=Z-V
n:h	NFP2U
n:had	A]1D^
n:half	a<%XI
n:hall	0@MRa
n:halv	bFHJC
n:hamburg	DL@Bd
n:hand	L=8Na
n:happen	f]>B3
n:harbour	>DRCZ
n:hasta	Q7TOE
n:hat	FNS;Y
n:hauptuntersuchung	<Fb5K
n:he'll	PI><Z
n:head	BLGLa
n:health	9V>cO
n:hear	N@&^S
n:heard	HKCLa
n:hedge	:D96m
n:held	aC*1T
n:her	O=.TX
n:here	]DT,O
n:het	U:<VJ
n:hexavalent	;DE=j
n:high	CLHHb
n:him	>C7X]
n:hire	O?N9S
n:his	X?,WL
n:history	8DECm
n:hold	W>NRH
n:holiday	R:E3X
n:home	A?=Ig
n:honour	XHS=G
n:hospice	8J@_G
n:hot	>AX@P
n:hotel	=D;WY
n:hour	@E@Le
n:house	SFR;P
n:hrs	:HQ_J
n:hurry	CI=Jc
n:hygienist	?I<[M
n:i	G[K3V
n:i'm	6JBCl
n:i've	_N>EI
n:ich	]I;@K
n:id	=LWc=
n:ie	=C>@f
n:if	[=.TO
n:ignore	3J>Fn
n:ihn	_VX98
n:ihnen	:C:@o
n:ihr	-:a4Q
n:ihre	:2YWV
n:ihrer	HI>Fe
n:il	A0VGT
n:ill	8MIX[
n:im	<HCDd
n:impos	@IACg
n:in	C=;Qf
n:inc	CHDDb
n:inception	BG:Bf
n:income	7HBa^
n:increase	;JFKg
n:information	?^7KM
n:inspect	=D8@m
n:inspection	3=<[[
n:install	>D;Bk
n:instalment	pA*5<
n:instead	FOKLa
n:insur	3CQ8Z
n:insurance	*;L8f
n:interest	F;G?a
n:internet	HL@Bc
n:interview	=K6dE
n:into	4<K:m
n:inv	@HDGb
n:invoice	C;.3l
n:iss	BH8Fi
n:issu	-@19~
n:issue	D@N1a
n:ist	[9PLF
n:it'll	Q]U@<
n:it's	Y?hH3
n:its	K:^CI
n:itself	U@=;Y
n:jab	?J:]a
n:jahresbetrag	bGKI>
n:jan	ZD:CN
n:january	NDF;Z
n:je	;<VaF
n:joan	RG?YI
n:job	IKBGa
n:john	HOGNa
n:join	0E2:y
n:jour	UJ>DY
n:journey	AI_>K
n:judg	CLCCf
n:jun	aBB@E
n:junta	RD@B[
n:jusqu'au	L"URL
n:just	OM/Y[
n:k	6A^<N
n:kann	DJBc<
n:keep	V>>MV
n:key	]Cc47
n:keys	CKd@@
n:kick	^D>BQ
n:kindly	]HBb/
n:kl	_K>DJ
n:know	'G^c-
n:kommt	@E?;g
n:komt	^I9X@
n:konto	^97?F
n:kontoauszug	DIIIa
n:kowalchuk	FH<Ig
n:krijgt	<H=Bf
n:ksh	dE;8D
n:kwh	@J_IJ
n:können	?KZa:
n:kündigung	4Fh;B
n:kč	cF<E?
n:l	?JCDj
n:l'échéance	[I@HN
n:la	X9H3Y
n:labour	9Di8>
n:lady	UM8DT
n:lake	EN@Eb
n:land	RG57c
n:landlord	X??7V
n:laps	,;n3@
n:lapse	8Ch<>
n:las	EKA@c
n:last	M5Q6Z
n:lastschrift	;aEHP
n:late	S9F.W
n:later	S?OXB
n:latest	n@4O6
n:launch	AI8Hj
n:le	G:NF^
n:leaflet	HL>Ib
n:league	9KBEi
n:lease	C2QGX
n:least	cHA9Q
n:leav	K4QLT
n:leave	<GM(n
n:lectur	=JIJc
n:ledger	?LIId
n:left	/>U.j
n:leistungsdatum	<EAHg
n:les	bLB<J
n:lesson	P=L"[
n:let	@JTd6
n:letter	YA1LT
n:letzte	eD@F<
n:letzter	b<H=<
n:level	FLa?H
n:lhr	BH<m4
n:licence	<Bh5B
n:licens	7I_MF
n:license	LNaJB
n:lieu	:H8SZ
n:lift	KG<7a
n:like	aIYS.
n:limit	U@<@X
n:limite	m@O?1
n:line	1FIGa
n:link	PHLaI
n:lis	BH<m4
n:list	8?BU_
n:live	CH8Ej
n:load	RL?;a
n:loan	R2@XQ
n:lock	*<]i-
n:lodg	=?5Sf
n:lodge	YK9@]
n:longer	KNbN;
n:look	PA1RW
n:loopt	8?a3P
n:loss	;KEDe
n:lost	8CaBN
n:lot	WI7=a
n:low	CNAEb
n:lump	?OGOc
n:lunch	?ICEe
n:lyon	FIAFa
n:läuft	9@a<E
n:límite	eBAC>
n:m	5:d/H
n:machine	=FJJ[
n:made	6>(Pv
n:mahnung	BJ?Gd
n:mail	":NJk
n:maintenance	>G?Jh
n:make	d@G&M
n:man	RIC=T
n:management	XF<WF
n:manufacturer's	KL5Lj
n:mar	O=<>[
n:marri	DH=@d
n:mart	CL@=i
n:match	4I:9r
n:matur	NBY;L
n:maturity	@;m38
n:may	HEaHI
n:me	a?0MQ
n:mean	T?9^?
n:med	>GUCR
n:meet	K<2"m
n:member	GVS0Q
n:membership	.<a:L
n:menu	;C56s
n:met	B?UVL
n:meter	;BIGg
n:mid	JOBHc
n:midnight	SA_2G
n:mile	=I_FF
n:mill	]M^E:
n:mind	TL]R7
n:mine	?MEaD
n:minimum	FFeDK
n:minut	;C=<l
n:mir	aLDS<
n:mise	;D==i
n:miss	OB1RX
n:mit	-ZZZ?
n:moet	ZH9Y:
n:moira	>@M>[
n:mon	O?.l@
n:monday	O<;VW
n:money	o?74@
n:montenegro	?IJIb
n:month	IbHEL
n:month's	N<EF_
n:monthly	f776F
n:more	1H^MV
n:morn	ZI?=N
n:mortgage	-IWBa
n:mot	2En2H
n:motorway	8aQHQ
n:move	A?EQZ
n:moved	+EB]_
n:mr	^:(LV
n:mrs	3C:Qf
n:mulhearne	>D9Ek
n:mum	AFCKa
n:muss	]DR=D
n:must	S;ZHH
n:my	aC0PX
n:möglich	<FXPR
n:müll	aIJIA
n:müssen	S]GI:
n:n	W?3=U
n:nach	WFJ[?
n:name	:7L[Q
n:namely	bNKIA
n:natural	KNaG@
n:nd	H];=P
n:need	Q8WMH
n:neft	BLKLa
n:net	a?8=E
n:new	,ZJ*_
n:next	RB]S:
n:nicht	OYZ2E
n:niet	8L^?U
n:nine	>L@Fe
n:noch	>AZEP
n:nominat	=IJJe
n:non	UJ=AS
n:normal	]D<DK
n:normally	>M>=g
n:northbound	INHGa
n:not	J7I>c
n:notary	JIiI9
n:noth	@D+5n
n:notic	@HGB_
n:notice	"?]=k
n:now	_=KIH
n:nr	:G1Fq
n:number	NB(gI
n:nur	0AN1i
n:nächste	1?HaI
n:nämlich	aL^K9
n:née	FJCFa
n:o	TAM6R
n:oa	CMIKa
n:och	>GUCR
n:of	BC@Ao
n:off	Q0b@G
n:offence	6I<Co
n:offer	+C"S{
n:office	H@C^P
n:officer	<KQaH
n:ohne	_H>DJ
n:old	EBC7f
n:on	OJHAb
n:once	4LeUC
n:one	SN<5_
n:one's	4F=<r
n:online	O>,cD
n:only	">YOa
n:op	F@PB[
n:open	5=3Ql
n:openstaande	SIF@V
n:operation	TLA>Z
n:opt	AK=^M
n:or	M?SIT
n:orchard	>MECi
n:order	5ZF5d
n:ordinarie	j@KI6
n:ordinary	@J9Il
n:original	=I;<i
n:originally	9KJJe
n:other	LE5RX
n:out	A2e"X
n:outstand	iJ<A;
n:outward	BIE:g
n:over	6'b"Y
n:overnight	DN=Hf
n:owe	RE9=]
n:own	>I9WY
n:owner	SF=8]
n:p	>GTg<
n:pack	<IDZR
n:package	RDi>4
n:paga	oH=93
n:pagamento	BFHIb
n:page	@CF]X
n:pago	S:69Y
n:paid	V=N2U
n:paiement	bC>BE
n:paper	;G33q
n:par	W?J5U
n:para	+ILaf
n:parade	@J>Af
n:parcel	XL<FV
n:parent	QCM0X
n:parish	VKD;Z
n:park	0DHaR
n:part	c4:5J
n:parti	QFQ=R
n:participation	aHIL@
n:partir	;]AA[
n:party	:B5*p
n:pass	.:L/g
n:passport	2@?Td
n:password	BDI?]
n:past	]CZ>?
n:patient	?EQ>]
n:pay	qJ+)H
n:payable	m5%-G
n:payer	QEM:S
n:payez	^G;CI
n:paying	aE>9L
n:payment	cR")R
n:payroll	8A@Si
n:pays	XD38W
n:penalty	fF<7C
n:pencill	BOJ9j
n:pension	PQ;;]
n:people	@LGCc
n:per	Q9I?W
n:period	IBBAi
n:periode	GL<Ii
n:periodo	2I<Ez
n:person	DMHKa
n:personal	>GAAc
n:pfizer	BCE>b
n:pharmacy	>GCHa
n:phone	NG3?i
n:photo	SH=DZ
n:piano	YH=>Q
n:pick	5:.]d
n:plac	'>6]b
n:place	E>O'a
n:plan	;V^GE
n:plann	=a5@[
n:plate	DHDHe
n:play	7EV<Z
n:plaza	>KGEe
n:plazo	;@CaZ
n:please	V=VEE
n:plot	EIa:F
n:pls	iKG@8
n:plus	T>PML
n:point	:C5]W
n:policy	&;^1V
n:poll	?H>;h
n:pool	;CQ=Z
n:por	YG:aL
n:port	@FK:^
n:portal	9F5fL
n:portfolio	@GDZQ
n:portrait	@JB=f
n:pos	DNFIc
n:position	?JXHS
n:post	U?'B_
n:postmark	a>83O
n:pour	V@5WF
n:practical	EKR>T
n:pre	BHBbD
n:premis	5Hj=?
n:premium	MDR9V
n:prend	=D]?J
n:prepar	7D6:s
n:prescription	DDL@Y
n:present	@Xi<<
n:prestaçõ	i>JJ8
n:previou	/E7Dw
n:pric	8F93p
n:price	GO<-e
n:print	C:H;b
n:printemp	AL?[M
n:process	@E9En
n:prochain	PB<c?
n:produc	BLGMc
n:project	WB>DX
n:promis	hD;<>
n:promotion	AH3Ik
n:property	Z=8>Z
n:protect	5Hi8A
n:protection	SHg@5
n:prélevé	9kDJ6
n:prélèvement	c4=EJ
n:próxima	;DY=T
n:public	>MEHd
n:publish	AA>Di
n:pump	PB1WR
n:purchas	1CH@i
n:purchase	3CLDg
n:purchaser	hJ@D:
n:put	aHJ7N
n:période	BL:Mm
n:q	AHA?g
n:quarter	P9/:a
n:quarterly	8<aF_
n:que	_E8X=
n:questionnaire	?K>i7
n:quid	^K?9J
n:quimper	FKCFa
n:quiz	<HDEf
n:quotation	EK<Ie
n:quote	^<5?[
n:r	D7;0g
n:rabi	7CFbI
n:race	:KBGj
n:railcard	MLjJ5
n:rais	4EFHl
n:ran	>J0Dq
n:rate	^8V3I
n:rating	aL=JK
n:raty	jCDB7
n:rawcliffe	BLCGb
n:rd	TU79P
n:reach	Q9T:W
n:read	#;FSi
n:ready	F00*q
n:receipt	)D2Ls
n:receiv	751Cw
n:receive	OGY9P
n:recevrez	@KIEb
n:rechnungsbetrag	FEF@a
n:rechnungsdatum	8D@Cj
n:reconfirm	EOa?E
n:record	N?D+c
n:redeem	BAK4a
n:reduc	PNbK;
n:reference	OF?XP
n:refresh	<Gl:2
n:refresher	8GW=X
n:refund	#>7Tr
n:reg	=IA<n
n:register	:23^_
n:registration	I<U5S
n:registry	GL@[Q
n:rego	9Il;4
n:rehearsal	8IAR^
n:reiseversicherung	>EX?O
n:reisezeitraum	HNCHa
n:releas	IC8C_
n:relevé	8><6n
n:remain	HDd9D
n:reminder	7IE=o
n:remit	kC03E
n:ren	<IVDP
n:rendre	OA4h1
n:renew	M1Q6X
n:renewal	%>Z.Y
n:rent	[S;LI
n:rental	TGeB9
n:reopen	>D8>i
n:repair	.DW8Y
n:repayment	j:58@
n:replac	9GV;b
n:replacement	_I;LF
n:reply	,E.Sa
n:report	K@<Ag
n:request	9E7cP
n:requir	Y8g38
n:reserve	<M?>i
n:resident	DJDGb
n:resolv	=NHKf
n:respond	=J?@d
n:rest	R@I5W
n:restart	7JE?m
n:result	@F;?j
n:resume	CKBBd
n:retir	CI<De
n:retirement	AHHMc
n:return	";/lX
n:rev	@EACf
n:revenue	PN?=[
n:review	';-Wq
n:reward	JLFLa
n:reçu	5?GEl
n:reçue	=Ka@M
n:right	OH/YZ
n:ring	NG3aH
n:road	8B^-R
n:rond	WB@AT
n:roof	5HFVW
n:room	N=1fH
n:rosslare	JNFCc
n:rota	9H<Mc
n:round	ZB7KP
n:row	=KSHS
n:rs	PC85Y
n:run	O8XMG
n:runs	:LZ+S
n:régler	iC7<?
n:s	,@eOK
n:said	GKE>a
n:sail	K@a:D
n:salary	JV6BX
n:saldo	7@C@m
n:sale	,B%;~
n:same	WM:WH
n:sampl	FJ?=f
n:sample	IIGAd
n:sans	[GS]4
n:sat	J9"dL
n:saturday	Z:6aF
n:saving	HV5>]
n:saw	DL=Ge
n:say	_C?X7
n:says	C8Y*W
n:scadenza	R^a00
n:scaffold	BM@Kc
n:scan	<D8Q^
n:schedul	U]-0G
n:schedule	h9HZ.
n:school	M=";p
n:screen	>JZ[A
n:scrutineer	:M=k5
n:se	"9R.h
n:seal	;C[OF
n:search	@I=?c
n:season	%@NO_
n:seat	;K[;V
n:second	l;2)E
n:secretary	@FPc>
n:section	BKfX5
n:security	MK=Aa
n:see	F@<5e
n:seed	8BA8i
n:seen	EF8:j
n:seit	9D4>p
n:send	W=J=U
n:senior	8GN@a
n:sent	/@5Kt
n:separately	JNKFa
n:sera	6^74X
n:seront	;KECg
n:serv	7E05y
n:servic	3?@Jh
n:service	&;NGf
n:será	9JS@V
n:session	H;.]N
n:set	[812[
n:settl	VC*2b
n:settle	sD367
n:settlement	nD@D5
n:setzen	aFKMB
n:shall	G7a7M
n:shar	;K>aO
n:shed	9LUTW
n:sheet	6KDXc
n:shift	OGR;U
n:ship	X94=S
n:shoe	<EE^U
n:shop	G=O7a
n:should	;=I*t
n:shout	@LCf<
n:show	NF>6d
n:showroom	HO;Lf
n:shut	?<UKV
n:si	aK99U
n:sich	@MGb?
n:side	6I9>n
n:sie	N4HRQ
n:sign	8;CFl
n:signature	2=UNT
n:signé	?LD]J
n:since	)C"2~
n:sind	ZK9YG
n:singapore	;H?cF
n:sit	SM:Da
n:site	@IGDa
n:sits	>JD8h
n:six	[?5_?
n:skip	>LBT[
n:slip	GJcM?
n:slot	9H>Q^
n:small	=J@Cf
n:so	h9@J@
n:sofa	DKGMd
n:soin	HKFHa
n:soit	hG7S2
n:sold	1D62v
n:solde	>JEHc
n:solicitor	CF@Ab
n:some	AMA>f
n:someth	;NaSE
n:somit	NHcA?
n:somme	PD@AW
n:son	=KVCV
n:sonntag	@J@Be
n:sorry	ZH>@M
n:sort	YJ>;T
n:space	HNfH;
n:spare	;J;9j
n:special	JM=Md
n:spend	1BdFL
n:spent	R@n8+
n:sport	<KACd
n:spring	^>@@L
n:spätesten	R:ZBK
n:staat	6G8;o
n:staff	6J=Qd
n:stairlift	?JUDS
n:stamp	eH9@B
n:stand	F;I.a
n:standard	BGCCb
n:start	AF4Kh
n:statement	=@:Cp
n:station	2IJZY
n:stationnement	:IGIg
n:statu	>HRD_
n:stay	)?U&a
n:steigt	AHADe
n:step	NI@^G
n:sticker	>AT?X
n:still	cB&WL
n:stitch	ALGGc
n:stop	D6u"<
n:stor	GNHHa
n:storage	;I=Ve
n:street	1B*Tl
n:strike	JN>Ic
n:student	1E/>v
n:study	JNbG>
n:su	POM3R
n:submitt	HE8[Q
n:subscription	MadA2
n:such	QK;A]
n:sum	mF9@<
n:summary	9D>Gj
n:summe	V?B:R
n:summer	T<.]P
n:summon	@ND_P
n:sun	7@1aM
n:sunday	a8#UQ
n:supper	6C9Qg
n:supply	EMCJb
n:support	ADL?^
n:sur	Qa@3D
n:surcharge	iJBB9
n:surgery	XH?;T
n:suspend	8IICc
n:switch	4DaBP
n:t	=CSBS
n:table	JI?8b
n:tag	;EaCQ
n:tagen	WK=DQ
n:take	^R4"Y
n:taken	LR?D[
n:talk	4HS?a
n:tank	6D8T_
n:tard	U?NPI
n:tariff	?DaAM
n:tast	:KG@h
n:tax	M<U0R
n:tb	?J[FT
n:te	a=40Q
n:tea	FI=?a
n:teacher	AK8YV
n:team	>Lac3
n:technician	>G<@i
n:teilbetrag	N9BDT
n:telephone	6@;>j
n:tell	)Faj"
n:ten	3EUCb
n:tenancy	7?C:g
n:tenant	0CaNN
n:term	9:I@g
n:terme	IKgE9
n:termin	R?89Y
n:termina	NCT9Q
n:terminat	2;u13
n:terminate	=BhT8
n:terminer	iDGC6
n:terrace	;I>WU
n:test	";AHo
n:text	9H:[P
n:th	TD?AT
n:than	T@IUI
n:thank	8KHEk
n:that	MMVa=
n:that's	qBL0*
n:the	O@DaS
n:their	ID/@i
n:them	;AW[J
n:then	SH56f
n:there	7BY2b
n:these	WDaK7
n:they	.<e.M
n:they're	[J[>@
n:thing	:NY]7
n:third	MJF>[
n:this	YD+G^
n:thornaby	FG?E_
n:those	FF>R]
n:three	h>R;:
n:through	?7g"O
n:thru	35b5M
n:thu	>F9aW
n:thur	JB40c
n:thursday	[<3SN
n:ticket	0C[LR
n:tiene	1HVAR
n:til	:I^BR
n:till	Q6]=L
n:time	aL8DM
n:timetable	8E3<p
n:tine	JMFIa
n:title	EJAAg
n:to	A=aKR
n:today	9GPEb
n:toll	BLHKc
n:tomorrow	SF=;[
n:took	?G:9h
n:top	FYK7V
n:tot	=2OI[
n:total	R;6?X
n:tournoi	9G:?i
n:toward	8Ma^<
n:town	[I=;T
n:trade	CGCGb
n:train	=F[;R
n:transaction	OD;;^
n:transfer	]8F/O
n:transport	<Z@DU
n:travel	KAY,O
n:treasurer	bB66O
n:trial	3@J>d
n:trimestre	S@@CU
n:trip	+>K0f
n:trout	ML8>d
n:truck	:G9Bg
n:truste	:LFBk
n:try	a<;<I
n:tue	9D:fD
n:tues	dD7a?
n:tuesday	O<(^M
n:turn	BID7g
n:two	U=U<N
n:typed	FLFAb
n:u	a8NDC
n:uiterlijk	c3BW7
n:uiterste	V;<AP
n:um	fHB8D
n:und	=DG?e
n:under	1BN;j
n:unit	+?dDL
n:university	@JUHS
n:unles	fNHE<
n:unpaid	c:,7K
n:uns	6G]Y;
n:unser	HIC@b
n:until	=7iJJ
n:updat	6AU?[
n:update	eM7BG
n:upi	MLC@]
n:upper	CKCEb
n:upto	Z@f86
n:ur	IDT?V
n:us	L:<ZV
n:usage	CL>Ee
n:use	?9d9T
n:used	+Bc5T
n:using	6Jb;Q
n:usted	aFJ>I
n:utbetalinger	7EGDg
n:utbetalningsplan	5IJIi
n:utrecht	AE<@f
n:uw	+2aNK
n:v	0A7Z_
n:va	:FKZN
n:vacat	:Kh9C
n:vaccination	3AFaR
n:valable	8@X6V
n:vale	<EQUN
n:valentine's	BJCDa
n:valid	2:d3O
n:validity	.5i)?
n:validité	=Hf=<
n:valley	=H;Di
n:valuation	;E9UZ
n:value	/E4aY
n:van	L:KIX
n:vashti	gFIJ9
n:vehicle	AHc<F
n:vence	VDl;,
n:vencimento	Oa8CB
n:vencimiento	[T^62
n:verliert	HJaI=
n:verloopt	9A^<K
n:vers	=E=W[
n:versammlung	HOKAb
n:versement	A<>7g
n:versé	?DDDf
n:vertrag	;BaBE
n:vertragsende	9B^<F
n:vigor	=EK=^
n:village	=H=T[
n:virement	AEFJa
n:visit	F:CHa
n:void	1@m<?
n:vom	:C<=u
n:von	d:YF;
n:voor	R;Ka7
n:vor	WE9?T
n:voraussichtlich	9ICJi
n:vos	N<=:Y
n:vote	8MD^T
n:votre	EX*HY
n:voucher	>JTGR
n:vous	E8LWQ
n:válida	3>a:N
n:vóór	@0Zh3
n:w	J@8ZW
n:wage	Q:48Z
n:wait	dI7TB
n:walk	EN9Dj
n:want	d<%EH
n:war	WG@EQ
n:ward	:E8?k
n:warehouse	CNHGc
n:warranty	:Ag3A
n:was	2E,B~
n:wash	=GW<[
n:wasser	aDB?B
n:watch	?KN>Y
n:water	9I8An
n:way	8A;@q
n:we	TP?JR
n:we'd	DOMFa
n:we're	LDY3V
n:wed	V@0g:
n:wedd	aG7WH
n:wednesday	XB=XI
n:weds	SG?_B
n:week	J5DM[
n:weekend	BK8Hj
n:well	4]a@J
n:went	5@1Cu
n:were	IE79f
n:what	PG=^H
n:when	]R?DJ
n:which	U6@aI
n:whitlock	@EGKe
n:who	CE0T]
n:will	@LQ;Z
n:wind	:EX>O
n:window	OB?7_
n:windscreen	CLk@6
n:winter	3E4>t
n:wiped	:H^CM
n:wir	BeF.M
n:wird	?OJ/a
n:withdraw	@E=aF
n:withdrawal	aD=HF
n:within	YC80U
n:without	aA3XH
n:won't	6FTA_
n:wordt	Z=1>[
n:work	3AULX
n:workshop	LK>Ic
n:world	CMEAc
n:worm	CE<YT
n:would	1B0.z
n:writ	3LaV2
n:write	<MBi8
n:written	M@A;_
n:wrote	@MHLa
n:wurde	=F=Gg
n:wurden	AKGEd
n:wypłaty	6FGEi
n:x	FMILa
n:xx	JE:Hb
n:y	MF_5F
n:year	G;P+_
n:year's	@KSAX
n:yearly	;EFBe
n:yes	;K:Hc
n:yet	?NS>V
n:you	R>6Df
n:you'd	@M=;h
n:you'll	%C_3r
n:you've	UKWV=
n:yourself	hJD<?
n:yr	1V_:I
n:z	aE5@N
n:za	;HAaH
n:zahlbar	^;,0P
n:zahlen	hH?B;
n:zahlung	^E4;O
n:zahlungsziel	g>CB7
n:zaterdag	AID>e
n:zeitraum	9H3Es
n:ziehen	XZCE>
n:zone	5IR>b
n:zu	gI=@=
n:zum	G@MQR
n:zur	;D7Y^
n:{x}	B=j3X
n:¤	pL36F
n:ª	UI?BT
n:à	RJaG7
n:échéance	TQL6M
n:été	:;:?m
n:überweisen	Q??=Z
n:überweisung	R?5/a
n:überwiesen	D=JNe
p:!	25BQp
p:#	eECBU
p:%	<;Y'c
p:;	J7(Ma
p:?	)2KiR
p:a	9>WTa
p:aan	TE^?C
p:aanslag	DH?WV
p:ab	,:YTT
p:abbiamo	[I58W
p:abc	?KdF>
p:abernathy	[E]<A
p:abgegeben	EJGEa
p:abgerechnet	cJB3B
p:abiodun	PObI9
p:ablauf	BN<Be
p:able	BNKaD
p:abonnement	>KUEU
p:about	"=IpO
p:abrechnungsstelle	BNKNa
p:abroad	1N[_Q
p:abschlag	OJA@Z
p:academic	aE=@I
p:accept	QA5%n
p:acceptance	EO@^H
p:acces	@ND]K
p:accident	?E7?h
p:accolta	SI>DX
p:account	SJ5K[
p:achebe	GJ8T^
p:acknowledge	IOCEa
p:acorn	aJ@?L
p:acquedotto	J]7IJ
p:action	@L;>m
p:activa	JN<Ne
p:active	DKcJ@
p:add	JC7L_
p:added	[:>=R
p:addres	?BS,b
p:adebayo	?^:IS
p:adjust	<G9^a
p:administration	HLFIa
p:admission	SF.%k
p:admit	:LRD[
p:adopt	FMH@f
p:adopter	Z@AGO
p:adult	IEh:E
p:advance	ZG0*W
p:advice	9E=Ho
p:ae	ALS?W
p:affect	>NCZ^
p:afraid	aND?L
p:afterward	9Fa[=
p:again	U=BcE
p:against	@Ha6S
p:age	4@3Nf
p:agency	XD[;B
p:agent	5Hf9N
p:agm	aK8LF
p:ago	FNeI:
p:agreement	G5G]O
p:ahead	,?AnO
p:ahoy	?NR@c
p:aid	?@Yh5
p:air	@NYBQ
p:aktenzeichen	>LHJc
p:al	XHV2I
p:alarm	=CS_=
p:all	DK3Sd
p:alle	aD>AI
p:allotment	YK;]L
p:allow	^@_I8
p:allowance	=LaMK
p:almost	54]BY
p:along	3EY7a
p:already	)D^/p
p:alto	EOI@f
p:altura	@KV>Q
p:am	1@GkL
p:amahle	ANGGb
p:amount	MY;JQ
p:amt	X@D@M
p:an	1Ga=^
p:and	Q:CIa
p:angekommen	?LM[I
p:angela	@KPLV
p:angepasst	<KJLd
p:angestellt	=N@WS
p:anke	-CMYZ
p:anneli	V<^O>
p:annika	5[EaD
p:anniversary	BKl=6
p:another	P>RDR
p:answer	TK8I]
p:ante	=IDBf
p:antrag	<KGFe
p:any	">;A}
p:anyone	8KO8c
p:anyth	<MV^C
p:appeal	5KB3q
p:appear	RL:TZ
p:apple	EOKKa
p:appli	SFO/[
p:applianc	YM>>_
p:applicant	7FHWa
p:application	L@<aR
p:apply	:J=Ne
p:appointment	PBC4c
p:approv	3P2Lp
p:apr	AK6Hl
p:april	OaGB=
p:aprobó	hLEA9
p:archivist	GO@ZX
p:area	EKLAd
p:around	;H>bK
p:arrang	EOdE?
p:arrear	o?/7<
p:arreglar	hLEA9
p:arriv	7aEI[
p:arrive	P:a%L
p:arrivée	DNGGc
p:as	JK%Qe
p:ascensor	Za=><
p:asked	_1FMM
p:asks	CNW<[
p:assess	kHIA6
p:assessee	ZO?MO
p:assessment	o>*DE
p:assignment	:IcZ<
p:assistance	9MQSY
p:association	BOALb
p:assur	7G[FP
p:at	H:IeI
p:attend	2H3]^
p:attestation	CI<Ff
p:au	T9EOQ
p:auction	EF>8i
p:aucune	>L;Bi
p:auf	SX%KU
p:aunt	TCb6@
p:aus	<XaH?
p:authority	9V?C_
p:auto	W1Q.P
p:autodraft	aMEHC
p:autohau	HJ>La
p:automatic	+s@A:
p:automatically	Wa5DW
p:autopay	C^;FS
p:autumn	6JK@h
p:aux	CKEIe
p:avant	=A'fL
p:ave	[H;=V
p:avi	IKBEa
p:avis	FZ9BZ
p:avoid	3IFcW
p:avon	HA8]Q
p:award	">d8h
p:away	K@APY
p:b	A<Y[@
p:baby	9MfZ9
p:back	BQ1Of
p:bad	AK_7X
p:badge	IDh6G
p:baggage	eFEH?
p:bags	4]M=Y
p:baja	AK:Fd
p:bal	aD<CG
p:balanc	YG:EW
p:balance	G8H2f
p:balcony	:J=Bk
p:ballot	@JDQX
p:band	RK=9]
p:bank	F^5K^
p:bankverbindung	@K>_G
p:barn	JGaGC
p:base	]N@JO
p:based	GNAKd
p:basic	BK:Lk
p:batch	HJ;=h
p:battery	a@MLI
p:bay	OK5<i
p:be	<OIhG
p:bea	^G@EG
p:beach	HNEIa
p:bear	<D>Cf
p:beaten	;M_>N
p:beatrix	LM<g;
p:beatriz	?LZJM
p:becom	^L?@L
p:become	?MEBg
p:bedankt	DLGDa
p:been	B;k?I
p:before	g7F5M
p:began	NIZX?
p:begin	b9MID
p:beginn	>JdZ@
p:begun	<O>Gi
p:behind	bFFTA
p:bei	36ITY
p:beitrag	aa9>,
p:beitragsrechnung	BK8<i
p:bell	MLD1b
p:belong	a_F?7
p:below	aE3MT
p:beneficiary	>L5Ip
p:benefit	@=8Cr
p:bent	=KAYX
p:berechnen	kG9_-
p:bereit	9J?Ci
p:bergsig	BNW5a
p:berlin	IMGLa
p:berth	QI1?k
p:bescheid	AI@Bi
p:bescheinigung	DL@Gg
p:best	aLICF
p:bestätigen	8EA8q
p:betaald	LI]>I
p:betaalt	mJMM3
p:betalen	oC?>6
p:betrag	>8=bW
p:betriebskosten	KNCKb
p:beträgt	eG:9E
p:better	?MT@]
p:between	>X>S[
p:bewoner	@I@;i
p:bezahlt	NC;@_
p:bic	@IFHd
p:bicycle	DLa?K
p:bid	gBFD?
p:bien	CF==g
p:big	DIS/_
p:bij	DB2dK
p:bike	=Kdg0
p:bill	tT",H
p:bin	?[FHV
p:bins	GM=Cc
p:bird	:L?_P
p:birth	6FR]N
p:birthday	;IO;c
p:bis	5SJQ[
p:biscuit	FD:aW
p:bit	K^C:M
p:bite	jEJK9
p:bitte	Ha/VK
p:black	COCaB
p:bleibt	W?>FY
p:blk	@L[JN
p:block	RG:N[
p:blood	1AG^T
p:blue	ODh=@
p:board	aY&KG
p:boat	:K_DR
p:body	=NLMf
p:boerewor	BNJEb
p:boiler	AFcV7
p:bolletta	WK=HW
p:bond	V8DVP
p:bonjour	*@Z]I
p:bonu	3F<Nk
p:book	N:.V]
p:boot	?OHLd
p:born	6C;Ta
p:borrow	hL=@;
p:borrower	YN=KN
p:both	YJ>SM
p:bought	H<z)*
p:bowl	XISe0
p:boxe	6JTMT
p:boxing	HO?Oe
p:boy	aLBDF
p:braai	HM>Me
p:brackley	6KOOj
p:bramble	LLcA8
p:branch	(HUYQ
p:brandt	??Y,X
p:bras	BL>aN
p:breach	@NFCc
p:break	mG]2-
p:breakdown	@NXLX
p:breakfast	>L;^V
p:bridge	d:7@F
p:brigade	DKBGd
p:bring	A@:cR
p:broadband	@GaML
p:broken	OB@;a
p:bronwen	:LHHh
p:brother	gF;9G
p:brought	KGV;T
p:bs	@MUKR
p:buchbar	HNCHa
p:budget	Za=_5
p:build	>IcED
p:builder	^NXI;
p:builder's	^JXF=
p:built	LNFCb
p:bundle	>L_a4
p:bureau	FME:c
p:burial	jHL@4
p:burn	AOH=g
p:bursary	%GR:w
p:burst	>MLJe
p:bus	^D^29
p:busines	_B]I;
p:but	x;>D3
p:buy	9C&F}
p:buyer	1Z=?d
p:c	=8VJZ
p:ca	<BNT[
p:cabin	[K@BN
p:cable	JN@Ca
p:cactu	KN?Ee
p:cada	9MHDf
p:cadeau	7GaFR
p:caduff	INFIa
p:cake	<IRFa
p:calendar	3_BGS
p:callum	6J^CQ
p:came	M<_GF
p:camera	@NA>g
p:camp	eH<DC
p:can	E9VSS
p:canada	?M_AG
p:canal	;JZ[C
p:cancel	6FMZV
p:cancell	)71-~
p:candidate	FMILa
p:cantine	hLJM7
p:cap	INGdA
p:capital	[EF<J
p:captain's	QI>AV
p:car	W[;3[
p:card	CDt1A
p:care	?AG_R
p:carer	<Kaa:
p:carol	JK4Td
p:caroline	FN9Oi
p:carpet	@L=YX
p:carri	7BW^G
p:carrowbeg	@LLYP
p:carry	gIAM=
p:carte	%>mS=
p:case	+AT1p
p:cash	W:@FW
p:cashier	:K;4x
p:categori	8L[_<
p:category	KLcH>
p:cd	MC?Ea
p:ce	<H56n
p:cellar	7Mb:]
p:center	IM;Ij
p:centre	:HDU[
p:century	=N_a<
p:cert	EMd>=
p:certifi	bLJ?C
p:certificat	?FRD[
p:certificate	";bJ[
p:certify	BLEDf
p:challan	8NKKi
p:chance	VGA@W
p:chang	OV);a
p:change	B=a=O
p:chapel	=NCGh
p:charg	_CA<P
p:charge	oS1A>
p:checkout	MNBEd
p:cheese	COGMa
p:cheque	jZ)L1
p:chf	aHN>H
p:child	a@;Z>
p:child's	QH=XO
p:children	9IMXY
p:chip	DGeI:
p:choos	9_=HY
p:choose	5I3fS
p:chose	X^3AG
p:chosen	@^E<X
p:chowdhury	MOGaC
p:christma	aGD@O
p:church	fH96A
p:chèque	9MIIh
p:ciao	7HS7Y
p:circulation	GO>Ie
p:citation	dNE=C
p:city	9H0By
p:civic	HM=If
p:claim	";4fy
p:claimant	@J9Rc
p:clas	?<hV>
p:class	JHYY?
p:clause	HO]6S
p:clean	?F'Th
p:clear	f7A;G
p:clearance	aKL<N
p:clerk	?MBcJ
p:client	_EJ>J
p:clinic	<D?SZ
p:clos	><AXa
p:close	b@F-J
p:closure	LO?Nd
p:club	U4BNV
p:cm	3E?aa
p:co	JUQ4V
p:coast	KMENa
p:coat	OK7=g
p:coche	1Ka9X
p:code	:?+C}
p:cold	YH8^B
p:cole	@LAFc
p:collect	FUH<^
p:collection	dC;5A
p:college	>EV3^
p:collision	EM9Lj
p:colour	?FA[T
p:com	^E/ZA
p:come	bV*NH
p:comedor	SD?BY
p:comme	DL:XT
p:commenc	:LcXB
p:commencement	9IJD^
p:commission	4:I6r
p:committee	RI<UT
p:common	9_aF=
p:company	=CUA_
p:compensation	2F=Dr
p:complaint	:J<Ig
p:complet	-<[7a
p:complete	=B]:K
p:completion	ZJ_@@
p:complémentaire	5HKLk
p:compte	NJ;@d
p:comunidad	]M:CN
p:con	ID[6R
p:concern	GOBJd
p:concert	aO@RB
p:concession	aF@BI
p:condition	FJ:<l
p:confirm	"4YAq
p:confirmation	:I37{
p:congratulation	2I>Ro
p:connection	_I>GI
p:consent	HIY?R
p:conservancy	eKKC@
p:constaté	cMJJ?
p:contact	8K_@S
p:conto	;CLLf
p:contoso	>NKNa
p:contract	P7i,C
p:contrat	7Ba/T
p:contributie	mEEJ4
p:contribution	ReP/D
p:cook	FO?@g
p:cooker	^J^E4
p:coolabah	BKHBf
p:copper	?L]@W
p:copy	@HX7^
p:corn	^K63V
p:corner	Qa=<L
p:corporation	GNBNb
p:correction	CKAHe
p:cort	DMADc
p:cost	mN0CA
p:costume	kJC=5
p:costó	?MMNa
p:cotisation	zR28(
p:cottage	TJ^<C
p:could	]>.@X
p:couldn't	aISH=
p:council	c[F<?
p:count	[L8ZH
p:counter	kF?==
p:country	8M<Zc
p:county	QD@UT
p:coupon	SD';r
p:coupée	=K?_J
p:course	X;I[>
p:court	a><=R
p:courthouse	CPGc>
p:cover	RLk(=
p:coverage	QGj88
p:cr	0DC3r
p:crane	ENC@d
p:credit	JLH"d
p:creditor	JaFG@
p:creek	@JA_H
p:cros	>H[CS
p:cross	?H=Il
p:crown	c@MCB
p:crêp	@N[LM
p:cs	<I>Cn
p:cuenta	<LFGd
p:cuesta	eNKN;
p:cuota	Y1<=Q
p:current	ICT3X
p:currently	?M_Z=
p:curti	FK?Jd
p:custom	HH=9c
p:customer	c?;&W
p:cut	SC;-i
p:d	W=c)B
p:d'activité	5E@]a
p:d'un	:LV@b
p:da	L7T=W
p:dagteken	GOHKa
p:damage	GKD;b
p:danach	OIZ<Q
p:dance	_K@W?
p:daniel	D^W9I
p:dann	hJ=7@
p:darnell	MNAKa
p:das	XS.OS
p:dass	KF1@g
p:dat	9H7;n
p:data	';^:a
p:date	lFQ@;
p:dated	HC>Bg
p:datum	6A06r
p:daughter	<LP5[
p:day	X5.XY
p:days	S6aK@
p:deadline	:NAGl
p:deal	:DIVa
p:dear	/EJaa
p:debit	"~FG7
p:debt	jE4T8
p:dec	DJB=b
p:december	LaK2T
p:declin	_IG:O
p:deduct	BV?Aa
p:deduction	VJ?]D
p:deine	BLO=[
p:del	gMDW3
p:delay	?J?Bg
p:delight	7K?Lf
p:delinquent	DJGCc
p:deliver	=EBGe
p:delivery	IH:7g
p:delorme	<K8Ij
p:dem	[7Sa7
p:demand	oG;@4
p:demande	AI2<n
p:dental	_@I;J
p:dep	LOEEc
p:depart	HOEBb
p:department	;K0Hx
p:departure	dF>=A
p:deposit	b49@S
p:depositor	CLAMb
p:depot	QL<La
p:der	>F=Le
p:dermot	=NFeB
p:derrama	Ua<9E
p:des	L<;bO
p:description	8EIIl
p:deshalb	RB<]I
p:deshkar	ZK:<X
p:designation	?N@Lh
p:desk	N=IYN
p:desmond	IL[[>
p:destination	MOaMA
p:detail	3FL]S
p:development	]LB?J
p:deze	EMC8i
p:dezember	ZYAL@
p:dhr	=JAGi
p:di	a:WW7
p:diaz	<bKLC
p:did	UFX8M
p:didn't	cIQJ:
p:diese	?J9^Q
p:diesel	HLW9W
p:difference	Fg@D?
p:different	;MEk6
p:digital	ZJL>S
p:dinner	2Fc;a
p:dir	OB:^I
p:direct	/pCQG
p:directly	<LHBh
p:director	+J<ao
p:disc	?LdGE
p:discharge	XJ@Aa
p:disclosure	EMDJe
p:discount	5GZE]
p:discretionary	YL@NL
p:disdetta	:H7>i
p:distribute	HOKaA
p:distribution	<LGNe
p:district	JF<VW
p:dit	aG;RD
p:divid	IMC8a
p:dividend	#A:Vv
p:dlamini	?OEKg
p:do	5.-k_
p:dob	:@_4Q
p:doc	AKBKd
p:dock	>O=bE
p:doctor	JH5[V
p:does	:JQG[
p:doesn't	j=5R<
p:dog	GAa<K
p:doing	7NS_G
p:dollar	DAW;W
p:domain	5Ba7G
p:don't	f9V8A
p:done	JXO^@
p:door	3A:Io
p:dose	(<3Ko
p:dossier	]K:X@
p:dot	WG>>Q
p:double	QN>[O
p:dove	=O^FH
p:down	^AE%Q
p:dozen	IM9Lf
p:dr	A8,4v
p:draft	b@3XK
p:drain	TJ>:W
p:drainage	^A@<J
p:dram	COJHa
p:draw	ED94o
p:drawn	OE8UR
p:dres	OI;Ja
p:driv	UIU?K
p:drive	1DBiF
p:drop	aI:;N
p:dropp	DK9Z^
p:drove	WO>JP
p:drum	JJ@N_
p:dry	KKP<[
p:du	KJ3:h
p:due	aM-EK
p:dues	XA3VJ
p:during	RaO;J
p:duty	tE;24
p:dwayne	BJdH?
p:décembre	YK<CP
p:día	4I=Rd
p:dû	[:BHO
p:e	?6Q"e
p:early	SHS8P
p:earn	5GVXS
p:earning	:HBKj
p:east	9J<Rg
p:easter	7JBOh
p:easy	EI4XV
p:eat	?NV=Z
p:ee	BLGKa
p:eee	ALECf
p:een	JG==e
p:eens	CK@aA
p:eerste	?G?@f
p:effect	7GF=o
p:effective	>;l+A
p:eggs	BMF<f
p:ein	QQ>,Z
p:eine	C9MDa
p:eingang	DHGEa
p:eingegangen	EM=De
p:eingestellt	8K^CP
p:einkommensteuer	BJDJc
p:either	BK98m
p:el	a2A=P
p:election	=M>f@
p:electoral	HL<Ge
p:electric	/KUEe
p:electricity	]L??N
p:eleven	?JdTF
p:eligible	5HHGk
p:elm	@J@Cg
p:else	2JVFY
p:emi	GNBEb
p:emil	aEY3B
p:employ	PK6T]
p:employee	-E">~
p:employer	0ALbU
p:employment	)C;Xk
p:empti	SH;EZ
p:empty	XM?AY
p:en	U1:GX
p:enclos	Y<"UY
p:encore	WI?CR
p:end	HQh9<
p:ende	=HWZ:
p:ended	>K<Se
p:endet	4B;Ij
p:ending	6abNB
p:endorsement	LObM>
p:ends	V/^ED
p:energy	*VZ7^
p:enfant	INAMc
p:engineer	UG>TQ
p:enjoy	<b1Ja
p:enough	=M>Gh
p:enrolment	SK??a
p:entitlement	SLZ:G
p:entro	UG;9]
p:entry	TCJ2T
p:equipment	FNbZ8
p:er	GC:O_
p:erhalten	BGA=f
p:erreur	dK;9E
p:error	<J?@e
p:erstattung	9KEGg
p:es	J9.Hf
p:essay	5KAgA
p:essensgeld	aX@J;
p:est	I>?6b
p:estimada	.EY=Z
p:estimado	.HZAa
p:estimat	kI8=;
p:estimate	UF3:b
p:estratto	;CLLf
p:está	WG;BP
p:están	?MMNa
p:et	>/WOR
p:etwa	EJGEa
p:eur	jF"EI
p:euro	[Q"1Z
p:even	LD=aK
p:evening	bG?CI
p:event	4JACi
p:every	4BH?o
p:everybody	=NB_M
p:everyone	3KZH]
p:examin	YMWW8
p:examination	qH62<
p:example	0=h3E
p:exception	@NJCd
p:exces	?FB=i
p:exchange	_K8KI
p:excit	fMEI9
p:executive	IMDLa
p:exemption	<M_KF
p:exigible	QI=;a
p:exp	AH[?O
p:expect	>K@s(
p:expens	6_;B_
p:expir	P:e%D
p:expiration	DGe@;
p:expire	8L_Y@
p:expiry	)6o.<
p:extend	'@p-G
p:extension	gG=<?
p:extent	GODNb
p:extra	Z@F:T
p:eye	GLL<a
p:eyes	8H>Sa
p:f	8?K1l
p:face	?MmL1
p:factory	ALb>@
p:facture	aI>DM
p:fahrzeug	CBW>P
p:fail	^NVT?
p:fairbairn	HO?Mc
p:fall	T<:EV
p:fallen	>Y;GW
p:famili	]F/UK
p:familie	OAb9D
p:family	R8Xa5
p:fancy	9L=T_
p:far	eLQ9>
p:fare	FD8^R
p:farm	JGc5C
p:fast	4E]ER
p:favorable	>GK>^
p:fd	<MTKV
p:feb	iMJ<9
p:february	CB@Fe
p:fecha	?Ba1H
p:fed	DLAMb
p:federation	KO=Ne
p:fee	r5F9=
p:fees	gV0.F
p:feet	?I=d@
p:fehlen	MJ@XO
p:fell	ZK<IO
p:female	LKHHa
p:femi	BLF<e
p:fence	[Ha:>
p:fenland	;BA<l
p:fenn	OOANa
p:ferrante	FNJMa
p:ferreira	5MOGc
p:ferri	aC:FI
p:fetch	_M>Y>
p:fibre	JL;Fb
p:field	SI8_=
p:fiesta	LN=Md
p:file	QIQ3U
p:filed	BMJKa
p:filing	]K=F]
p:fill	WL4,j
p:fin	LNaM?
p:final	5TH>e
p:finance	e;>8C
p:finch	=^S=J
p:find	XKK>R
p:findet	;H8U_
p:fine	o>;K9
p:fire	0AcY=
p:firm	QOI?^
p:first	]V5KM
p:fish	9FZ6[
p:fitnes	<If<E
p:fitt	>EF<g
p:five	[@a,B
p:fix	>MaKE
p:fixed	S>m?1
p:fk	=JEBc
p:flat	U:aZ6
p:flexible	;M;fB
p:flight	JC*Mb
p:flood	9FL4l
p:flower	QL?_A
p:flown	ZGbB:
p:flue	UK<HY
p:fly	CLEb@
p:fois	XB?EN
p:fold	LO?M_
p:follow	K=JTV
p:food	6FX^E
p:forecast	KN@Kb
p:forgiven	BNGKa
p:form	A7*x7
p:fortnight	cJ_?2
p:foster	CGS>a
p:found	JIc:H
p:four	VAK.W
p:fr	AI>^J
p:frai	gNIL9
p:frau	D>[MM
p:free	4</=~
p:freeze	M7;9d
p:freezer	ALH?d
p:fri	AA<bG
p:friday	>B3El
p:fridge	8DUZL
p:friend	W:K+W
p:frist	aJF=N
p:from	/M[QX
p:front	K@AH^
p:frozen	]LB>N
p:ft	]>PR:
p:fuel	aG<ER
p:full	?>aRI
p:fully	3I@Ye
p:fund	bY>>C
p:funeral	gNHB9
p:furniture	AGCDe
p:further	5KHW_
p:fällig	?JD@f
p:g	ODU:P
p:g'day	=IIaR
p:gafa	CL>Hf
p:galette	=KB>j
p:garage	ZBT;I
p:garden	)X<Yc
p:gas	>FZVI
p:gate	J?NaD
p:gavin	>L>Gi
p:gb	F;JVU
p:geachte	aIF@D
p:geb	EMBEh
p:geboren	=I?Ci
p:geehrte	HCS>W
p:geehrter	:B[>R
p:geld	FL=>e
p:gemeente	AMV>S
p:gender	DGFAi
p:general	6DP@e
p:gentile	*@LUY
p:gentle	^OY@;
p:gesamt	aBCBE
p:get	/8M1p
p:gethin	<OTMW
p:gets	eH3FD
p:gett	7IaTM
p:gibt	@NH[N
p:gift	+;h(N
p:gimnasio	@KV>Q
p:giro	aHE];
p:give	Y@NCN
p:given	M:N^C
p:giving	%a8W_
p:glad	ENN=_
p:glas	=Ja>F
p:glass	HN=QY
p:glycin	GM;Ih
p:gmbh	:?;@h
p:goes	M<2N^
p:going	/Ba)a
p:gold	BL3En
p:gone	I>51i
p:good	B8cEJ
p:got	;DFW[
p:gov	;K;;j
p:govern	;NHLi
p:gr	<KVEY
p:graduada	EMBMa
p:grant	8BO3i
p:grati	7CASa
p:green	<?jDA
p:gros	9J]H^
p:ground	aI7TH
p:group	eDC@D
p:grove	TLA<X
p:grower	@ILId
p:grupo	9MC:j
p:gst	]G94Z
p:guarante	9Ja>G
p:guarantee	:Ia[?
p:guest	:J9Z^
p:gunsten	JI:C]
p:guten	=HR@X
p:guthaben	#>4Vs
p:gutter	QG=?[
p:gwen	9GLE^
p:gym	aG[I7
p:gültig	3Di;A
p:h	a;)aF
p:ha	>F;-m
p:haben	M>[(Q
p:had	ZV_==
p:haggi	@MBQ^
p:hale	^K?CK
p:half	o782M
p:hall	L?Kh=
p:hallo	NDgC;
p:halv	iLHF8
p:hand	ZC9HX
p:handelsrechnung	GKEKc
p:handl	T>FJT
p:hang	ZGT=H
p:hannah	GK8Ck
p:happen	a_=IF
p:happy	aGaE;
p:har	9BR?Y
p:harborview	gHMO9
p:harbour	1EVOW
p:hard	?I=:j
p:hart	>OYKS
p:has	ILQ5Y
p:hasn't	QLj:9
p:hasta	:CP2d
p:hat	7VKNW
p:hatchback	;Ia>E
p:have	0BUfQ
p:haven't	DBlT4
p:having	:Ka@R
p:hb	8HSFS
p:he'll	;MF]S
p:head	k@T72
p:health	1=a^B
p:hear	8EDYY
p:heard	MJdX6
p:heat	>@^6]
p:hebben	XI8E^
p:hebden	KNW^=
p:hebt	?M:Ai
p:hedge	JDT<X
p:heeft	YG56Q
p:held	^I0OQ
p:hello	4>nk.
p:help	+@]C^
p:hemo	;K9Ef
p:her	bGN@I
p:here	N?XGP
p:here's	C_YX;
p:hereby	UNCd<
p:herr	2@p4<
p:het	f<MS3
p:hi	9JShH
p:hiermit	5FV>U
p:high	O_6YH
p:higher	^M^J8
p:him	VI52^
p:hire	Z:I?P
p:his	aE7=O
p:history	DLGGa
p:hiya	FIa<O
p:hoa	kHAT5
p:hobart	>^9@a
p:hola	'Gi:F
p:hold	b:=JP
p:holder	7A]3P
p:holiday	ZC'YS
p:holli	ANHaC
p:home	K@JaG
p:honda	GN4Mm
p:hook	HHB>c
p:hope	>;b>L
p:hospital	Y]F-I
p:host	:JVHT
p:hotel	:I79s
p:hour	5ZFXa
p:hous	T_)=Q
p:house	TSC4U
p:household	R80TW
p:how	Bac<B
p:hr	8I;>m
p:hull	HKBDc
p:husband's	AOIKb
p:hut	D?9]N
p:huur	[I9SG
p:huurcontract	>KVDV
p:huésp	AMFNb
p:hx	DMaIF
p:hyde	MN?Lc
p:i	B9bFN
p:i'd	aI>6M
p:i'll	_FR4F
p:i'm	cI>IG
p:i've	^J]U5
p:iban	@G?Eg
p:ice	_NB=Q
p:ich	[<^3>
p:id	2;[[L
p:if	]7*JZ
p:ignore	@KFAg
p:ihn	=Z@@V
p:ihnen	%@^KY
p:ihr	:0TDa
p:ihre	D3VDX
p:ihrem	3[RMP
p:ihren	?<a8[
p:ihrer	9FW;T
p:ik	_F>=E
p:il	J9^HG
p:im	QA_<G
p:immer	GLJDa
p:important	ANALf
p:importe	X,1]H
p:importo	QZ2BH
p:impos	^ODX8
p:in	I:MOY
p:inc	BR8Be
p:inch	?N<Mi
p:incident	FK?Ha
p:incl	fK:JJ
p:includ	ZI_7?
p:income	:B3Nk
p:increase	>NB_N
p:inform	eMZB6
p:information	0@U3_
p:infringement	JLAHa
p:ink	KOaLB
p:inkl	1d@EQ
p:inspect	6DaNI
p:inspection	9GLMa
p:install	3C]<V
p:installment	aGU8D
p:instalment	~%P-"
p:instead	1KaUN
p:instruct	FH:Gh
p:instruction	:XG:]
p:instrument	AMDLg
p:insur	7?a?T
p:insurance	9=r.@
p:insurer	eG=WC
p:int	7I<Hj
p:intend	COX_=
p:interest	L<<:c
p:interim	8J@Gi
p:international	LN^L@
p:internet	5?YL_
p:interview	aMFT;
p:interviewer	@NCd@
p:into	TGLd:
p:inv	QD<;Z
p:investment	BG5Il
p:invit	8L_a@
p:invitation	=NV;^
p:invoice	h8""P
p:ip	BJIMa
p:iqbal	KM@K_
p:iron	^LB>J
p:ironbark	>MOC_
p:island	CK<Kd
p:issu	i;_D5
p:issue	U>e.C
p:ist	U1KLQ
p:it	V=WX?
p:it'll	@KYGO
p:it's	J:Xk4
p:item	S5UYD
p:its	:?5>u
p:itself	IL;Pa
p:j	,>U'a
p:jaarnota	KM=Le
p:jab	:N;=j
p:jahr	cGU<9
p:jahre	<JWEV
p:jahresabrechnung	KNBMb
p:jahresbeitrag	_DB=I
p:jan	hJDE=
p:januar	cHGE=
p:january	WZ-.R
p:janvier	QDC=W
p:je	A2EHd
p:jean	@LIJ_
p:jess	@EKNg
p:jeweil	]J@VA
p:job	3EC;q
p:john	:K;Eo
p:join	)F/ac
p:jone	>G]JM
p:jonna	SL?FW
p:joseph	;F?Bg
p:journey	EJ9Hj
p:judgment	ZN@CM
p:julie	LL<Le
p:jullie	9G1]X
p:june	NJ99e
p:junior	bH.c<
p:junta	eJ@9@
p:juror	BM>_J
p:jury	9J.b]
p:jusqu'au	JGa8C
p:k	HAY1S
p:ka	CK3Hp
p:kaap	@aHHC
p:karte	6Ah<?
p:katz	IKBEa
p:ke	=LZAO
p:keeper	aNE^;
p:kein	QY[E>
p:kennel	8JK?f
p:kenneth	JNGHa
p:kennzeichen	CLaIB
p:kenteken	GM>Be
p:kestrel	DJ?Hd
p:kettl	VNE<Z
p:kettle	DOG?h
p:key	FKaOF
p:keys	UMZW@
p:kg	OBT?R
p:kia	>KB[V
p:kids	<J8aY
p:kind	KH[8O
p:kindly	?aPIL
p:kit	9KYVR
p:kitchen	EE?-l
p:kl	4EZ9N
p:klaar	2DBYa
p:klantnummer	aM>KE
p:km	aIDZ9
p:knee	@N@Lc
p:know	7FMQ_
p:kommt	@IR9W
p:konto	GY0OS
p:kontoutdrag	>HLFd
p:kowalchuk	SEW?J
p:kr	k5P42
p:krankengeld	AIMNa
p:krijgt	)A5Wj
p:kropp	LJZ@J
p:ksh	s=+"D
p:kulkarni	LNCNa
p:kundennummer	@FTCQ
p:kunt	]K?AP
p:kw	<M:@n
p:kwabena	BOBFe
p:kwh	^GZ@;
p:kyc	>K@bM
p:kyle	KJEIb
p:küche	aLZF=
p:kündigen	ALfH9
p:kündigung	0BC.m
p:l	%@RNa
p:l'année	DJ??c
p:la	c6<XD
p:labour	8L]KZ
p:ladi	cHE9B
p:lady	<MKIf
p:laid	fKa:4
p:lakeshore	?NMOc
p:lakshmi	BL>If
p:lamb	EMCJc
p:lamp	CK:_M
p:land	YH=WF
p:landline	aK>@V
p:landlord	CFgJE
p:lane	OE4[T
p:lantern	>J>6m
p:laptop	BBB;e
p:large	8E=bT
p:larkspur	AIEIc
p:las	GE-dF
p:lastschrift	KLGCb
p:late	Z7,UK
p:later	0I)Vk
p:latest	4A7Sp
p:law	:KTEZ
p:lawn	AC<>g
p:ld	EOGNa
p:le	N0FgC
p:league	CMHJa
p:leak	VNVU>
p:learn	=LCAg
p:lease	-5l&I
p:least	>LaBM
p:leav	5WaGQ
p:leave	B>LaM
p:leclerc	VHb==
p:lee	BNIJc
p:leed	<K@h>
p:left	3Y}E0
p:legal	>Ha>S
p:leider	ZEP[9
p:lender	RI6<a
p:length	>H?aE
p:lens	DJcG>
p:leo	ZMI_=
p:les	_:*VK
p:lesen	DMEFa
p:less	C[31l
p:lessee	7NENl
p:lesson	iA)5G
p:let	gD]+5
p:lets	9MeCD
p:lett	7JUAZ
p:letter	Y=-OW
p:letting	=K5Go
p:lettre	BJ;<h
p:levy	l<0-@
p:lhr	EM@d>
p:liability	aNWH@
p:liable	qM>A0
p:library	U?Ia=
p:licence	?7e?G
p:licens	@KcY;
p:liebe	J]&aC
p:lieber	?=REa
p:liegt	@AT@Z
p:lieu	NH=VP
p:life	8CfJF
p:lift	]>JMH
p:light	9HS=a
p:lighthouse	@OGYU
p:like	Dc]]1
p:lime	INCDa
p:limit	Z>V5O
p:lindgren	CLICf
p:lindqvist	FEI3d
p:line	781Wf
p:ling	AHDGd
p:link	aK@UA
p:lion	=M>XR
p:lis	CL?d?
p:lisbon	JM>Bb
p:list	&A=ia
p:listen	JNFDc
p:litr	]JB?O
p:litre	?L;Fg
p:little	Y;&+]
p:ln	=K@Ci
p:loan	T0D^I
p:local	9H;?n
p:location	KEd=?
p:lockridge	@MYGN
p:lodg	=MJcB
p:lodge	>aGGF
p:loft	HLAJa
p:log	=JF=g
p:logement	aL;DM
p:london	[NbB<
p:long	;aRVH
p:longer	OA]Y<
p:look	E>hJA
p:los	?LC]O
p:lose	UM>@_
p:lot	aC6-Y
p:lots	cMF_4
p:love	HFaP?
p:lovely	4KRaK
p:lover	:NBIh
p:low	F=T=[
p:lower	OD3US
p:loyer	JB;A^
p:ltd	.Y5;p
p:luck	BML<f
p:lucky	<LCBh
p:lump	9MGHg
p:lunch	NH:Ia
p:lund	K>O1Y
p:luz	<H9;n
p:läuft	KIh?6
p:m	4JPWV
p:ma	WL=HT
p:maand	YFC@M
p:madame	W>W*M
p:made	Na@TI
p:mahnung	WJ?ER
p:main	TK3VW
p:maintenance	tC*0@
p:make	B>H<f
p:making	RM7YT
p:male	BG6?r
p:malik	DMeD<
p:man	MKO7a
p:management	>J@Dj
p:manager	MO;Ig
p:mandat	7FeCA
p:mani	LN;Kf
p:manoel	DMADc
p:many	6C7fM
p:maps	W?U]=
p:mar	RK@CY
p:march	f^BF1
p:marco	:J7=l
p:mardi	VJ=:Y
p:margaret	EA]:U
p:marisol	=Gj<=
p:mark	8I]<X
p:market	HH>Ya
p:marriage	QMC@Z
p:marta	Y?IDR
p:mary	;LG<h
p:masern	INFIa
p:massage	KNCKa
p:mastercard	ZG8C^
p:mat	7K=]e
p:match	XJ?5_
p:mateo	aIB>O
p:material	5A9?t
p:maternity	3IPT_
p:math	7LD]O
p:matrícula	CMEFd
p:matteo	dCIH>
p:matter	WN9aH
p:matur	/MVaG
p:maturity	5L]HQ
p:may	D;SRR
p:maëlle	FIABb
p:mdm	RLR:V
p:me	[<6GV
p:mean	YM>WE
p:measure	FMCaF
p:medical	<BGGe
p:meet	DA%z0
p:mehr	BH^=W
p:mei	BKCbB
p:member	@R4cU
p:membership	_=Y6B
p:memo	DOJMa
p:menb	7J<f=
p:mend	AICh9
p:mendez	DMADc
p:menon	NO5Nl
p:mention	UM@BU
p:merci	;G:ZV
p:mes	VEW>E
p:mess	?JFJc
p:message	?M9Hm
p:met	/DQZU
p:meter	[X(JN
p:mevrouw	;aR?I
p:mick	AN@De
p:midnight	DG/bN
p:miete	?L:dC
p:mieter	AKFJe
p:mileage	@KBHe
p:milk	WEB>O
p:mill	YK;]C
p:millbrook	>IFDk
p:million	2LBDo
p:milner	AOE?f
p:min	lHEG8
p:minimum	a.Y-G
p:minorée	aLJL@
p:minut	'E98|
p:minute	@MG=k
p:mir	OJH?^
p:mise	IO@Mc
p:miss	E;)Hn
p:mit	-@JWa
p:mme	7DURS
p:mn	JN=Jf
p:mobile	PfY::
p:mode	^KA:I
p:mois	8L<ZW
p:mokoena	cIKBE
p:mon	4B3aV
p:monat	WVK@G
p:monate	NIaAE
p:monday	@HJ5l
p:money	[@J:P
p:monsieur	?A_0Q
p:montant	HP8D^
p:month	Z7R+U
p:month's	YI8<a
p:moor	ZLY>E
p:more	a<f8;
p:morn	,DSaI
p:mortgage	8LSPV
p:moss	4H]BN
p:most	SK;NV
p:mot	LF>UT
p:mother	GNDEe
p:mother's	LOFLa
p:motor	2>^8[
p:move	LGQ9^
p:moving	)@a=_
p:mr	+LLUb
p:mrn	AK=Aj
p:mrs	;YRKO
p:ms	%QFYd
p:much	TfN=?
p:mulhearne	JEf7E
p:mum	7IRdE
p:mumbai	HN=Eg
p:mump	INFIa
p:museum	KJdC;
p:music	?LZZE
p:muss	BGEEd
p:must	e=^J4
p:mutual	<^>BP
p:mutuelle	XC18a
p:my	U?;NT
p:möglich	8G]9U
p:n'a	bJ>>E
p:n'est	?KcCG
p:na	BDT>a
p:naar	MGXY;
p:nach	cBM7?
p:nachzahlung	V3=B[
p:nadia	FOJDb
p:nair	IMJaC
p:nairobi	@MARX
p:name	)?XAc
p:nashik	aMEBB
p:national	7IX>T
p:nd	VS1YE
p:ne	IDH;^
p:nearly	Q=p61
p:need	17QbV
p:neighbour	JG3P]
p:neo	?LUI[
p:net	ST%)Z
p:netto	2A=Cn
p:network	?KRAS
p:neue	=A>Pd
p:neuer	?FEJc
p:never	fJa30
p:new	DN6Gh
p:news	*CXYT
p:newsletter	FN@Kc
p:nexgen	=E_5H
p:next	>Z9gI
p:ngozi	?NaKF
p:nguyen	JMaLB
p:ni	;DB?f
p:nicht	aQ9e0
p:niet	Y:(aF
p:nieuwe	:H@Ji
p:nil	N5C2e
p:nimbusbox	>JaID
p:nine	KL_T>
p:no	-P^JT
p:nobody	^JX@;
p:noch	_:XK7
p:nog	_D]-:
p:non	PF.-^
p:none	UH6GZ
p:noon	DG6Kc
p:noreen	WLh?6
p:normal	DJB=f
p:normally	ANHFd
p:northern	;K>aY
p:nos	PK;:_
p:not	M5[4Y
p:notary	4J9Vo
p:noth	+SI5p
p:notic	3[E4^
p:notice	N<.Lg
p:notre	aHa3:
p:nous	8=BaU
p:november	iDD:<
p:novembre	aD9BF
p:now	eJNR9
p:nowak	JN>^Q
p:nr	-@a7U
p:nudge	SNTa9
p:number	Z:[0G
p:numéro	@IiF7
p:nur	3C.Jp
p:nurs	?La]<
p:nursery	cLH>F
p:nächste	BK@S]
p:o	O>=3f
p:ob	<I=Hg
p:ochoa	DJ]@H
p:october	aa;?B
p:oe	JNEAb
p:off	K=*3}
p:offen	m=47<
p:offence	JE3U[
p:offer	4FFHn
p:offerte	:JY:U
p:officer	CJ>XX
p:oh	<MWCX
p:ohne	UJP@M
p:oi	<OTMW
p:oil	?CGDj
p:okafor	=IM?[
p:okonjo	9IbGD
p:okoro	AM[=S
p:oktober	JH>Ba
p:old	A:SYN
p:olorunfemi	DMDLa
p:oluwaseun	;NaDK
p:once	TG6-c
p:online	^E.a?
p:only	C9;,q
p:oops	mJ=B7
p:op	A4SA_
p:open	M9"Za
p:operation	cMON>
p:operator	@G^CI
p:optician	:INbE
p:optional	JE=Ea
p:opzegg	?C-;r
p:or	A<+_c
p:ora	>KB[V
p:order	He"=c
p:ort	<J9Bn
p:osei	UD@@W
p:other	VA.0b
p:otherwise	CF79p
p:ours	=OUaO
p:out	LbDMM
p:outage	FOIHb
p:outside	VZ]6?
p:outstand	a:"RR
p:outward	LNd7B
p:overdraft	WHY>F
p:overdue	iE12E
p:overnight	aLFHB
p:overpaid	@]?>Z
p:overstay	BN;Je
p:owe	i=K=C
p:owed	>J>=j
p:owes	eMGC>
p:owing	^<*8a
p:own	@CH;l
p:owner	aBA>P
p:oyelaran	FO?Fh
p:p	6NXLS
p:pa	7?l@7
p:paciente	LI<Fa
p:pack	U?_,F
p:package	8M_FZ
p:paga	YE58S
p:pagado	0G^Ha
p:page	_;"ST
p:pago	_a>@6
p:paid	PBN3]
p:paiement	YZ>:G
p:paint	ENHLa
p:paket	:IDBh
p:panel	:Jl@9
p:papadaki	BMIEd
p:paper	aB)RH
p:par	QAX&J
p:para	aC10M
p:parade	@NXIN
p:parcel	EE8Ic
p:parent	Q<"kE
p:parfitt	LL<Le
p:parish	EMGMa
p:park	"W^IP
p:part	i6B]3
p:parte	WKB=R
p:parti	BMGJb
p:partir	5LB8q
p:party	YH@VJ
p:pas	_A@3R
p:pass	9)pD>
p:passenger	=<DaI
p:passport	>=aBK
p:passé	ELB>c
p:patience	@OMLa
p:patient	I90Vb
p:patient's	WC=@U
p:patron	=L;4o
p:pavilion	JOIe=
p:pax	DMFFh
p:pay	aF"F[
p:payable	G-"]^
p:payer	a=3XC
p:paying	^APX=
p:payment	ewAH"
p:paynow	9CQaO
p:payout	2ABFo
p:payroll	?N@^Z
p:payslip	8KKNh
p:peak	ELeE?
p:pedi	LN;Kf
p:penalty	SC"VW
p:penhallow	@K]KG
p:pennine	:H<Gm
p:pension	&N%4~
p:pensione	DICIc
p:people	[H?UD
p:per	]2SAE
p:perform	6G<aY
p:permanent	MP<Oe
p:permission	ELbI@
p:permit	J9nJ8
p:person	DE0/p
p:personen	?KZDM
p:pesa	<JX<Z
p:pest	NOaNA
p:pet	Z:N5U
p:peter	>LA:n
p:petersen	@La<A
p:peugeot	GNALd
p:phone	KT9UQ
p:photo	2HJeA
p:photocard	HNiJ7
p:photograph	:KG[V
p:physiotherapy	?LG;h
p:piano	lFC<>
p:pick	GB3[Y
p:pickersgill	aOKOA
p:pink	bLKH?
p:pizzeria	EN<Cd
p:pk	CMGGe
p:plac	HL??c
p:place	BCEbL
p:plan	KUiQ5
p:plann	RJ=>f
p:plate	NFiO3
p:platinum	FL?Jd
p:play	6HT;f
p:plaza	IJ>cD
p:plazo	J<::c
p:pleas	:DPXa
p:please	@^1gL
p:pleasure	?J7:p
p:pledg	aE=>K
p:pln	XL9HW
p:pls	eKDA@
p:plug	9LAa]
p:plumber	OL?=]
p:plus	>X"Hd
p:pm	.<HlI
p:pnr	IMDKa
p:po	dIWE>
p:pocket	iNX53
p:point	FBY;R
p:policy	C<lF>
p:policyholder	>IFGa
p:poll	:NF[M
p:polo	]DZ[5
p:pool	<F94r
p:poor	?ONKb
p:por	a=Y,G
p:port	9LXBR
p:portal	[M?VC
p:portion	UG>6Y
p:pos	@MD:p
p:position	>LO@f
p:possession	=M[a@
p:post	<<]aB
p:postpon	HNAIb
p:pottery	CINc>
p:pound	mG7M/
p:pounder	@L>Cg
p:pour	j<&B[
p:pp	?KDFc
p:practice	BMBFf
p:practis	HNdV9
p:prairie	<C^>O
p:pre	;K43v
p:premier	>W?@^
p:premis	;Jm?8
p:premium	n?T"9
p:prepaid	3>h:E
p:prepar	TLcA<
p:pres	WLA=S
p:prescription	5JaKR
p:present	2HEKc
p:presentation	HONAa
p:president	AMAHi
p:pressure	=K=ZU
p:previou	3BAJr
p:price	87?%u
p:primary	@MDNa
p:prime	CD;WZ
p:principal	8JaZG
p:prior	YMJ@O
p:private	aLS:J
p:priya	>JOE^
p:prize	MG:>[
p:process	/J^EV
p:produc	8LGLi
p:product	;<_;S
p:program	6F97q
p:programme	CJA=k
p:promptly	bMJ@E
p:proof	;MAaL
p:propane	HNJIa
p:property	c@V7?
p:proprietor	<ObJH
p:protect	>NaJH
p:protection	M@K;X
p:provider	<JfG=
p:provision	fMJL:
p:provisional	aMNFI
p:provisionnell	lIKL5
p:pruitt	VJ@AO
p:prämie	<JWIW
p:préstamo	e86e0
p:pt	AEGKd
p:pta	[OFS>
p:pte	DMHKa
p:pty	IKAHa
p:public	4F3Ye
p:pugh	BLILe
p:pump	5HQ[O
p:pune	=ObIJ
p:purchas	=J_8S
p:purchase	MAK=Y
p:purpose	8JCBe
p:put	I>NZM
p:pvt	HM;Hg
p:póliza	N<]6L
p:qn	GNALd
p:qty	FNLBc
p:qualify	=LZLT
p:quarter	h;1.E
p:quarterly	S6^9H
p:que	G<e*I
p:queda	aKAJE
p:question	3E4Ra
p:questionnaire	@H5e[
p:quick	XF]6D
p:quintero	FN7Mi
p:quiz	9K>;i
p:quot	=KJIg
p:quote	AJ>?e
p:qx	QHT>R
p:r	gc23A
p:ra	CE?=i
p:rabi	5@DjA
p:rachunku	>JKIc
p:rack	GKA:d
p:rahul	FMGKa
p:rais	fMF?>
p:ramsbottom	<bKLC
p:random	=OEXQ
p:rappel	_K>V:
p:rata	hF8@:
p:rate	a4_2D
p:ratenkauf	>MA@d
p:rather	Q^8c2
p:rawcliffe	UFZ=G
p:ray	2BKX]
p:rd	iHE?H
p:reach	S:S<P
p:read	J?8Sa
p:reader	5H@8l
p:ready	^Y>c,
p:reason	8C,Rj
p:recall	3J5eX
p:receipt	D@"Th
p:receiv	D9G3j
p:receive	@DSKW
p:reception	YN=Z;
p:rechnung	L?(6h
p:rechnungsbetrag	iICH9
p:rechnungsnummer	DK>Mc
p:recibo	bE@<B
p:recipient	@Lf>:
p:reckon	HG<Hc
p:reconduit	;La9P
p:record	4UMN]
p:recordamo	aG@_;
p:red	AJ[?S
p:reds	DNBHc
p:redundancy	MNAJb
p:ref	4EGBk
p:reference	PBH>V
p:refill	FMgM7
p:refund	'=(an
p:refundable	eN@@L
p:refuse	^BFY=
p:reg	6G]:N
p:regal	DNAEe
p:regard	cJ>CA
p:register	=>BUb
p:registration	a=d-8
p:registry	RMG>a
p:regret	TIG;S
p:regular	Za?B7
p:rehearsal	6I5Em
p:reimbursement	JKfJ=
p:releas	;L>@i
p:release	@N><g
p:relevé	AK@Gh
p:relief	8LHMj
p:remain	_9OQ>
p:remainder	?LZa=
p:remboursement	<ABBg
p:remedio	CE9=k
p:remember	<LPaV
p:remind	eNGC?
p:reminder	rDN/4
p:remittance	@HDLg
p:remov	8J9@n
p:removal	AI@Jc
p:renew	YMY)L
p:renewal	_=O/O
p:renshaw	KJEIb
p:rent	{<B81
p:rental	C@bZ>
p:rente	>DCAh
p:renter	BLeD?
p:reopen	@OMaA
p:repa	kFCF6
p:repaid	aCCGD
p:repair	W@2YT
p:repartido	eNKN;
p:repay	cL::F
p:repayment	q9;94
p:repeat	JOcI>
p:replac	@IjP8
p:replacement	BJ<8j
p:reply	6@>-t
p:report	8E(gU
p:republic	?LA@k
p:request	M9"Ti
p:requir	@MADd
p:reserv	iG1^.
p:resident	5Da9U
p:residential	FMCAe
p:resignation	=M-Cs
p:resolv	ZMF?M
p:resort	DM@Kd
p:respect	>aPHN
p:respondent	9JDEj
p:rest	O>6[K
p:restart	dM;9F
p:reste	l3f3+
p:retention	aLDGC
p:retir	=LQ^F
p:retta	dCIH>
p:revenue	^J=@M
p:review	Q@NDW
p:reçu	W@16_
p:right	C@JJa
p:rise	RDT]@
p:river	<I5;k
p:riverside	JOM?[
p:rm	PH?@Z
p:road	?ZIaI
p:roadside	KMcH?
p:roam	]:]<@
p:rod	BLaDB
p:roll	DCO3a
p:roof	aA>CR
p:room	L;Te6
p:root	CNFJa
p:rosalind	DM_?L
p:rota	<NCX_
p:rotten	@LIHc
p:round	aHLIC
p:route	BK7Fl
p:row	9JOUW
p:rowan	>MhD<
p:roy	HMBHe
p:rs	m7@<D
p:rue	LH7TX
p:rugby	FOGBf
p:rule	oDS6-
p:runs	[P:aF
p:rush	EM==g
p:règlement	?I>>g
p:réception	BKAIb
p:régler	RJB?T
p:réglé	AJ<5l
p:réglée	[J?EM
p:régulariser	GNE<e
p:résidence	]LUK?
p:résiliation	DH1An
p:röteln	INFIa
p:s	16^Da
p:s'élève	b]JL4
p:sa	BH@@i
p:sacco	<KKGf
p:safe	;J=@h
p:safety	5EZQM
p:said	j:Z':
p:salary	;E1@s
p:saldo	Y61?Y
p:sale	PB"Ob
p:salina	GL?Ic
p:salt	HC>b<
p:salty	FN9Oi
p:same	5CHad
p:samira	HMaHC
p:san	QGN_;
p:sander	TH;DW
p:sans	CK=YR
p:sanz	BL>Gh
p:saoirse	JI>8f
p:sat	R9/OX
p:satisfactory	AM=5o
p:saturday	AC4aa
p:sauf	dJ42N
p:save	OD-7h
p:saver	;MUH]
p:saving	/G@Cu
p:say	2FXRP
p:says	TB-M[
p:sc	WFO5S
p:scaffold	9JD;g
p:scan	XK:YD
p:schedul	>G6Wb
p:schedule	YUI9H
p:scheme	gG9/D
p:schlussrechnung	RL=EV
p:scholarship	,;KiC
p:school	M;6@e
p:schule	DJ[=K
p:science	aJ=5Y
p:scout	]K>a=
p:scrap	;OMNe
p:screen	EMH?a
p:sdge	eLC:>
p:se	9>KMd
p:seal	JJa=D
p:season	Q=d&H
p:seat	P?cHA
p:second	V2?fA
p:secondaire	]LUK?
p:secondary	FMCDe
p:section	TG)2e
p:secure	=NAHi
p:security	?MG>e
p:see	D@ABh
p:seeing	>NBW[
p:seen	2IIZ_
p:sees	@NE_G
p:segundo	cGBEC
p:sehr	>=a8R
p:seit	WDS9N
p:selbstbeteiligung	;JGBj
p:select	=M<@m
p:self	^A6>M
p:sell	5HF2j
p:seller	EMIa>
p:semester	THWa<
p:semesterbeitrag	TD<DR
p:send	G[K8X
p:senior	QIO@S
p:sent	^U*QG
p:separate	=LCGh
p:september	>MI>h
p:sera	-C<]W
p:serial	;D]>L
p:serv	aI1AW
p:serve	BOHe>
p:server	9JHKg
p:service	;2WMY
p:session	hMF?;
p:set	SX"UR
p:settl	DCU+f
p:settle	OG9D[
p:settlement	YJ?DP
p:seven	3KZJU
p:sewer	jJ?I7
p:sex	?EM:_
p:señora	DNbK@
p:sgd	_OA@J
p:shall	>BkH=
p:shar	N?4UW
p:share	S:.G[
p:sharma	HMHLa
p:she	6H7]W
p:shed	;KWOX
p:sheet	3G>3r
p:shift	:L7Bq
p:ship	dE;F@
p:shop	C@]BS
p:short	WD0QT
p:shot	IOZ<Q
p:should	K>Lj:
p:show	KA)Fp
p:shown	DM9Ad
p:showroom	BNaCG
p:shri	8IKFh
p:shut	,IBa_
p:si	]Da42
p:sich	^8:a;
p:side	:LQMY
p:sie	I1=Dg
p:sig	CH@>e
p:sign	D5Oj=
p:signature	gA*HI
p:signor	2EQ[J
p:silver	9F7[_
p:sim	4Ea8U
p:simply	JHIFb
p:since	a>hD1
p:sind	YB1KS
p:singapore	aG<[>
p:single	Qa@_=
p:sink	aB:<M
p:siobhan	AL>Mf
p:sir	?aPTQ
p:sister	@F59s
p:sit	FOGHe
p:site	>Di.F
p:sitt	XI^8?
p:situé	ENBKd
p:skiing	AOC?i
p:slat	GLO@Z
p:sleep	5H[=R
p:slip	QAN=W
p:slipp	PIQ<V
p:slx	JNcL=
p:smallest	]]H9B
p:smith	@MAIf
p:smoke	=K_M:
p:smt	8J4Ep
p:so	FN<VZ
p:society	aGF[;
p:socio	9NICj
p:sock	8LEh=
p:sofa	4];S_
p:software	>M=Jl
p:softwork	IN?Jc
p:soit	RK?UM
p:sold	+@Ba_
p:solde	=F:?g
p:somebody	?OCIa
p:someone	=IAh9
p:someth	/I7fX
p:somme	TF7UP
p:son	VAOe9
p:sons	3H6Yh
p:soon	?a]>J
p:sooner	BO=h>
p:sorry	QY%4g
p:sort	KI<=e
p:souscrit	<IT:S
p:spa	<K]CO
p:special	H@/Ye
p:spectacular	KNW^=
p:speed	=JCYZ
p:spend	0F,c[
p:spent	ELcQA
p:split	aC>BF
p:sport	UJU[=
p:spořicího	<IKHd
p:spread	n^7X(
p:spring	[@>PS
p:spätesten	9GCX[
p:squad	iOGD8
p:square	GM<X_
p:sr	5F1Bx
p:sra	9JKEa
p:st	OX?AT
p:staat	L@OOR
p:stadtwerke	AC>Dc
p:staff	3aZJB
p:stage	aG?>M
p:stair	8M[UD
p:stall	eLAG<
p:stamp	LJG5f
p:stand	b7>MH
p:standard	2CY6Z
p:start	J9OGW
p:stata	MFY=M
p:state	HH4>p
p:statement	ZK"4l
p:station	2FF]U
p:stationnement	YLW_5
p:statt	JG5YT
p:statu	K7O)a
p:stay	]CWa1
p:steht	3EXF]
p:stellen	@LIG_
p:step	QJ=_G
p:sticker	>MaCE
p:still	n?MM3
p:stoke	COHLa
p:stop	F::[[
p:stopp	bDD1S
p:storage	Z^T44
p:store	SFR4Q
p:storytime	DOBaB
p:straight	:JE?h
p:strand	BLaFC
p:strata	dCF?@
p:street	@DWPS
p:strike	aK?IH
p:strom	DNc>>
p:student	jC@KH
p:studio	]JB?S
p:su	G;K[P
p:sua	JDS9V
p:sub	VFaE<
p:subject	VIM.d
p:submitt	UL;UM
p:subs	[KV6H
p:subscription	p?[&4
p:succeed	>O[LT
p:successful	9NBDk
p:such	DK=Bf
p:suit	AB=X[
p:suite	e^?=:
p:sum	W:BGR
p:summary	7F=Ep
p:summe	aC<CN
p:summer	aB_W6
p:summon	UN@_B
p:sun	<G7Za
p:sunday	MF3QX
p:super	=GCLi
p:supper	GMHAa
p:supplement	CNMNa
p:supply	TI>>a
p:support	ZLY;C
p:sur	F<B?f
p:surcharge	bNCKC
p:sure	AK=YV
p:surf	>J;Hh
p:surgery	UH7,a
p:survey	:I3Of
p:surveyor	UKF@S
p:susan	ELJMb
p:suspend	UK>[F
p:svwz	8F:Am
p:swap	:MDVa
p:swim	CIS@[
p:swimmer	[NWQ?
p:switch	8A@Qf
p:sydney	@G=Ya
p:system	HJG<d
p:szymanski	JKBLa
p:séjour	>LaY@
p:t	1STM[
p:tab	cJ8:J
p:table	aA*AP
p:tacitement	<Nh?:
p:tag	3:_.]
p:tage	BKBId
p:take	R44YT
p:taken	<_aLD
p:taking	;Jc@E
p:talk	<J3Wl
p:tamil	DOBaB
p:tan	:E0?s
p:tandartspraktijk	EL@Jd
p:tank	EGfS7
p:tanner's	BLCNe
p:tanvi	X:_:B
p:tap	;C6>m
p:tard	8C@7p
p:tare	=FUBU
p:tariff	OG65f
p:tarjeta	?I9V^
p:tax	]948Y
p:taxe	ZE?@O
p:taxed	6NHEl
p:taxpayer	AMAKf
p:tds	5EFCm
p:te	i@5;E
p:tea	?J9=k
p:teacher	=J>^Q
p:team	NFL7Y
p:television	BMDIe
p:tell	VG>XR
p:temporary	DMfH;
p:ten	^9b;:
p:tenancy	EDbAK
p:tenant	4@kOG
p:term	d5Y=@
p:termination	=FQDX
p:terrace	GLV=V
p:terug	/D=;q
p:test	4@]]D
p:th	[aId'
p:than	KVO<W
p:thandeka	[NcJ7
p:thandi	?N>Hk
p:thank	3P:Hp
p:that	EE9Za
p:that's	OA<"q
p:their	2Za[>
p:then	2D@6s
p:there	<@5Ip
p:there'll	@MBY[
p:thereafter	=LAIe
p:therm	ENFGc
p:thesi	RH?WL
p:they're	JNDIa
p:thing	9MFY]
p:think	6K3Sn
p:thirty	@M@Od
p:this	L<LLY
p:thistle	<_FET
p:thornbury	CLD<d
p:three	XTg#=
p:through	->cUK
p:throw	GN?Cc
p:thru	:LN=a
p:thu	:F8m6
p:thur	@K8[d
p:tick	XM3=]
p:ticket	=:a>X
p:tidwell	aJUA?
p:tiene	PH7=a
p:tijd	7I^>L
p:tile	?MF[N
p:till	l>"9_
p:tilleul	YIM@O
p:time	JR]S=
p:tin	UHO4W
p:title	7B/0z
p:titre	>LWWF
p:titulaire	JKaHA
p:titular	4GY9W
p:to	?IE][
p:today	W<<MY
p:todmire	<KDHh
p:together	LJ73i
p:told	J[?VQ
p:toll	]OE=G
p:tomato	FNEEa
p:ton	EH=@b
p:too	DZ3YS
p:took	6JY?Y
p:top	H:QOS
p:tot	MD;;^
p:total	Ym";D
p:totale	TR1EP
p:touch	HHR=Y
p:tour	TI<_B
p:tourer	IMgK9
p:tout	@K>Af
p:toward	HG:6c
p:towing	EH>Ad
p:town	8I4@w
p:trader	LN9Ij
p:traffic	EOJ=g
p:traiga	4I?Tb
p:train	8AAQa
p:tramitado	AK:Fd
p:tran	DOFId
p:transaction	5G27s
p:transfer	8C<Hp
p:travaux	[GB;O
p:travel	)=pU9
p:treasurer	LJV0V
p:treat	?B(4q
p:treatment	ELGJc
p:tree	MI?EZ
p:tres	SJ_I@
p:trial	aWWY1
p:tried	lGH6>
p:trim	lLHJ4
p:trimestre	jU9=7
p:trip	U7Q.R
p:troi	[E=@P
p:truck	EIi3:
p:trust	aETb0
p:try	:HV-g
p:ttc	aOBEA
p:tu	IEE3a
p:tue	6J<VZ
p:tuesday	NG0f=
p:tuition	VAL7P
p:turn	<CO-c
p:tv	E<EaJ
p:tva	U^GG3
p:twelve	5CRF]
p:twice	*IRAq
p:twin	GJ?RY
p:two	:UaEN
p:type	%4gW?
p:tyre	[C4:W
p:tyrecredit	lI?M5
p:u	I5@Q]
p:uhr	NA)[T
p:um	ZA-SO
p:un	*@TL_
p:una	[I>>L
p:unable	]IeH4
p:uncle	;EF?_
p:und	JM@?_
p:under	:@LMe
p:understand	CG9Dj
p:une	SM;@a
p:union	ZFa@@
p:unit	YUR)F
p:university	CKa_>
p:unles	-H*eY
p:unpaid	[@.#[
p:uns	QA1WZ
p:unser	8H7Hg
p:unsere	@EGIb
p:unserer	CI;@f
p:unter	=JAQa
p:unus	<HiG8
p:upcom	BaJHA
p:updat	1H3fa
p:update	:I1Za
p:upi	CLbGA
p:upkeep	[MB=I
p:upper	UM]=C
p:upright	:GaAR
p:ups	CLa_6
p:upstair	[LC=U
p:upto	?MKLc
p:ur	ZM>a?
p:urn	GLEBb
p:ursina	INFIa
p:us	NIR)a
p:usage	T>N=U
p:usd	GA<4a
p:use	B?%Hs
p:used	C;QMX
p:using	HLY?a
p:usual	VI7OX
p:uw	973Hq
p:vacat	DN3Ho
p:vacate	BM8[U
p:vaccination	=BGj9
p:vaccine	3B:7y
p:valable	HMCCa
p:vale	AMGDe
p:valid	<BPYQ
p:valley	<K<Gk
p:valu	7LB<o
p:value	A:2aS
p:van	E4IVV
p:vanaf	2KBZX
p:vat	rI"SF
p:veg	GLQ>Z
p:vehicl	CMcBA
p:vehicle	?9_3S
p:vente	_O>KH
p:vereinskonto	=aDBF
p:verification	JNAEg
p:verlängerung	BIHIb
p:version	CL9Ji
p:versée	@MLGc
p:vertrag	=J[PJ
p:verwarnungsgeld	jI:@8
p:very	(C1aZ
p:vet	dLBBE
p:vets	GM@Je
p:vi	UFO5R
p:vicarage	>I?Af
p:vice	FNDLd
p:vier	GMBBb
p:village	VND?Z
p:villanueva	=N<Gj
p:villier	AMCf=
p:vin	=HfG<
p:violation	DMEIb
p:visa	D:MVQ
p:visit	7Cc=R
p:visitor	DK[b:
p:visser	GM=Me
p:vivienda	QIB<[
p:vo	FNIKa
p:vom	A<E@i
p:von	RQ7CX
p:voor	[7L*N
p:vor	bGX->
p:vos	8Cfa.
p:voted	CHGMa
p:votre	6DUT[
p:voucher	S@^.F
p:vous	>8QI^
p:vroom	6Da<O
p:vóór	IM@?e
p:výpi	:GEEg
p:w	4B]GJ
p:wage	&A%Xx
p:wait	Y=Q>M
p:waiver	aLJKA
p:walk	?E:bL
p:want	F9RWM
p:war	=I;S^
p:ward	=IW4^
p:warehouse	HM]?G
p:warrant	:Ia9L
p:warranty	>Jg>A
p:wartet	;LZ@S
p:wasn't	{KN2#
p:wasser	UC5QQ
p:watch	@KcBH
p:water	Y@2%d
p:wattle	MKa]9
p:way	YFQ6P
p:ways	hMDE9
p:we	U:M]C
p:we'd	UDhJ3
p:we'll	:;=Dt
p:we're	R<8WV
p:we've	N:O?Z
p:wed	OK>d@
p:wedd	SD[O@
p:wednesday	7KHYX
p:weds	KN>ZM
p:wee	COJHa
p:week	6[]aD
p:weekend	LJ1^N
p:weekly	QC8UP
p:wegen	?EY6V
p:wei	AF:Ag
p:welcome	AK;Zd
p:well	,C@Qg
p:went	ZDA4W
p:werden	<F=^R
p:were	W^O(G
p:what	SY;&_
p:what's	PIK.a
p:when	L4L0^
p:whether	FL9>i
p:which	_@a>@
p:while	3?75p
p:whitby	<G9?i
p:white	EJbGA
p:who	.EEYe
p:whole	AC)Jl
p:whom	IN@Q_
p:whose	_J@AI
p:why	?L54o
p:wick	[PM7a
p:wie	8F>Pi
p:wieder	:LVUJ
p:wife	JN?Hd
p:wij	IG7R[
p:will	/OFmN
p:wilt	>J^;M
p:window	cCS@B
p:windscreen	:LZ:X
p:winifr	;LDEk
p:winner	8MEJj
p:winter	NA5-q
p:wird	P;Ea>
p:wish	@KS6^
p:wit	CBJ@^
p:with	9VNPX
p:withdrawal	2I7Qf
p:withdrawn	+L;:{
p:within	D@HaP
p:without	U=<OT
p:wochen	?LDCd
p:wohnung	HLD?a
p:won	:H7Mi
p:won't	d9IFH
p:word	8J@g@
p:work	E:>Kf
p:worker	7EV=_
p:world	BK?VS
p:worry	INBBc
p:worth	4K_UI
p:would	B<MbI
p:writ	;IS=W
p:write	QG77b
p:written	FJb.R
p:wrong	8FALh
p:wrote	_LM=F
p:wunsch	?HBBc
p:wurde	<C00s
p:www	BKHDc
p:wyciąg	>JKIc
p:x	cOH)K
p:xx	JFQ@W
p:y	N4>J]
p:ya	PDa=K
p:yard	JNEKb
p:year	FG~K'
p:year's	fEa](
p:yearly	eIS4<
p:yes	WF2.Z
p:yet	dDY6?
p:yildiz	GKGJa
p:yilmaz	ENeF=
p:york	INKDa
p:you'll	@4)Go
p:you're	K1YIQ
p:you've	?WjP:
p:your	@T_a=
p:yourself	CE?cC
p:yr	J@A:]
p:yusuf	WNcD:
p:z	6FOO]
p:za	aAJ9H
p:zahlen	P=8YQ
p:zahlung	;H=;j
p:zara	?NZCV
p:ze	<IKHd
p:zero	bL9;I
p:zeugnisse	@NH[N
p:ziehen	>]DBR
p:zone	_<a88
p:zoo	YA^C>
p:zu	[-;@T
p:zum	SZUT5
p:zur	AI/;q
p:zurück	@LWGS
p:zwei	?MYGU
p:{x}	:@VeQ
p:¤	~a+%E
p:à	jDR;;
p:è	QFX<K
p:échéance	FJk73
p:été	[E3SL
p:účtu	_@5:L
p:über	W:S4K
p:übergeben	>NHDd
p:⏎	<CQSi
s:! #	V]=WB
s:! biscuit's	HN;Fi
s:! by	_H>>M
s:! day	=HP:[
s:! for	bICFE
s:! it	FJ5:e
s:! last	LE)W]
s:! saving	?E9Ch
s:! we're	aLFc4
s:! your	8IV=Z
s:! {x}	HN=Lf
s:! ⏎	9G=XX
s:# #	S?UCT
s:# .	Y2U2R
s:# :	L6Jf;
s:# ;	>AGBh
s:# a	N=+3e
s:# aan	=KMOc
s:# after	f@AV9
s:# ahead	@FWNV
s:# all	NGG<Z
s:# am	N[_58
s:# ams	DNBFf
s:# and	R;LaH
s:# ante	IJF?[
s:# any	9H<Hj
s:# appointment	DKE=h
s:# apr	?L;Lj
s:# are	jH><?
s:# arriv	@KKJ_
s:# arrival	BI;Ah
s:# arrive	IK7Gh
s:# asked	4PLHm
s:# assessment	BNLNb
s:# at	gE,=O
s:# au	KL=CZ
s:# auf	NI0=h
s:# auszahlung	;L?Ff
s:# autopay	BaIKA
s:# ave	SGV;M
s:# b	a@3C[
s:# back	RJ<8W
s:# band	ENANe
s:# bank	XF<9S
s:# be	]]J-@
s:# before	SB,[L
s:# betalen	oLLM1
s:# bezahlt	<E@Jg
s:# bis	;H.Zb
s:# bitte	gKF<=
s:# bond	iAGF7
s:# book	>KZSE
s:# both	iKKK7
s:# bought	>HHIb
s:# bring	fLHQ7
s:# by	c4"*Y
s:# c	?JT9V
s:# call	UMA^<
s:# card	:41:q
s:# cash	kJFX1
s:# change	@LI@f
s:# charg	U=ZFH
s:# charge	o9@I5
s:# check	RJ=DW
s:# chhaya	?OELc
s:# claim	@LNH[
s:# clear	cLJL>
s:# clos	*F5]a
s:# close	aOLHC
s:# code	NF7Eg
s:# collect	0g@?L
s:# come	W?98V
s:# commenc	2G]HL
s:# contract	dII:G
s:# corolla	BJDCa
s:# could	>LGW^
s:# cover	>IbIA
s:# coverage	CKbHA
s:# credit	7?gEJ
s:# date	WJ8LV
s:# dated	4IFJj
s:# datum	AKEJb
s:# day	DFLAa
s:# days	)ba<T
s:# de	*FXR]
s:# deadline	W:>WI
s:# debit	Uc;<0
s:# delinquent	lH=J1
s:# deliver	DJIGa
s:# deposit	<FA?l
s:# des	^M;IG
s:# direct	;XGES
s:# discount	lK9J8
s:# dl	BI>Dg
s:# dose	9>?ZT
s:# down	0J^KS
s:# draft	iFDH9
s:# drive	DM=^I
s:# due	aI0LE
s:# e	>JLNd
s:# each	]=8;Q
s:# effective	6G6Kt
s:# ending	/AhIA
s:# ends	DLrE/
s:# et	@LEZP
s:# exp	?GnB2
s:# expect	gH?F=
s:# expir	KDaBB
s:# expiration	DKeJ<
s:# expiry	:GjF:
s:# fecha	UA<?T
s:# fee	TF><U
s:# fees	kMHK6
s:# file	=I?_I
s:# filed	INGGa
s:# filing	NL@I^
s:# final	nDaH)
s:# fine	CNLHa
s:# finish	CNaBB
s:# first	W^:AB
s:# fixed	<MXIP
s:# floor	>IEbF
s:# for	H<>bO
s:# free	KE2>o
s:# freiburg	EIBEa
s:# friday	?NFJc
s:# from	D>A:j
s:# ft	^>Q7?
s:# full	cK>FD
s:# fund	LF[@G
s:# fällig	PF:;a
s:# für	@K?Jk
s:# gas	HNAMa
s:# gift	;IIIf
s:# given	DME?h
s:# go	W_56H
s:# goes	GJ6Ac
s:# good	0B]BP
s:# guarantee	CLjJ6
s:# gültig	HIbK@
s:# h	>LAEm
s:# half	c@?;F
s:# has	ZKO:J
s:# have	QL;;d
s:# head	cF7:R
s:# holiday	EN>Me
s:# house	eL@H=
s:# i	MAG@a
s:# i'd	eOJE<
s:# if	_E5KG
s:# in	L=FI[
s:# income	>LMMc
s:# installment	BFKMa
s:# instalment	O9FFV
s:# interest	YG<HO
s:# is	T@S3P
s:# iss	@KSJU
s:# issu	DH4Jj
s:# issue	8KAMp
s:# ist	bC<AF
s:# it	bCN%M
s:# it'll	V_IG9
s:# it's	dN>FG
s:# jeweil	bKDL>
s:# john	HOGNa
s:# jusqu'au	cJ<?G
s:# kindly	oEB86
s:# kč	dB=C=
s:# last	R8ITO
s:# late	CKNNa
s:# later	MJ99a
s:# le	X>E=O
s:# lease	CJDLa
s:# leave	a<BDO
s:# left	1DaZ@
s:# lodg	NID?]
s:# m	@<TUR
s:# maturity	THdB5
s:# member	gL@F:
s:# meter	BNJGc
s:# minimum	RNbN<
s:# minut	DKGHa
s:# mise	BMBGe
s:# miss	VH:ER
s:# model	LO;Ng
s:# money	fND>>
s:# month	McX;>
s:# move	CNBHb
s:# mr	?NJLd
s:# mrs	GK@Ia
s:# must	dK85K
s:# name	COMMa
s:# nanganallur	FLGIb
s:# nd	DF?Gb
s:# need	]M?;R
s:# net	P??<W
s:# new	iDBF<
s:# next	=V'-i
s:# night	AJFId
s:# no	B9H1i
s:# not	VHD2U
s:# notice	;J3>n
s:# now	TC=CT
s:# nur	DM?Ha
s:# o	=M=Hi
s:# off	J>"2z
s:# offer	AK?Ff
s:# og	ILGJa
s:# online	ENK>a
s:# only	CK:Eg
s:# op	MH=JX
s:# open	UK8BY
s:# or	Q^Md*
s:# order	PZ:@N
s:# our	bKEJD
s:# out	fS2F:
s:# owed	bLJIA
s:# paid	N=E;Z
s:# part	W5<?P
s:# parte	>LFJc
s:# pass	<HRGY
s:# past	lJ>G8
s:# pay	mJ/8@
s:# payable	a<57K
s:# payment	Hi:6H
s:# per	DBU?V
s:# period	+EkD@
s:# periodo	?L:Jn
s:# person	<IDFj
s:# plan	6?[?a
s:# please	jDTT"
s:# pls	fNK<<
s:# policy	4I]EN
s:# postmark	hKHG:
s:# premium	BJ;:e
s:# price	>L@Ng
s:# prélèvement	RaMN:
s:# put	RJ;b7
s:# quarter	aCBJD
s:# que	ALH@c
s:# r	n:J?9
s:# rata	bLFG>
s:# rate	t@aG"
s:# rd	cMLN>
s:# reach	CI;>i
s:# read	AMAKi
s:# ready	7_IKZ
s:# rebate	aKJMA
s:# receipt	:KEaG
s:# registration	aHaH8
s:# renewal	?M^ME
s:# rent	8CZLa
s:# return	VI4.h
s:# review	AKDAd
s:# rise	<JEGe
s:# road	8I_?M
s:# room	ANEl4
s:# row	GK=Jc
s:# rs	cKJL=
s:# s	HF:Ba
s:# sat	@H@YT
s:# saving	HJ=Lf
s:# schedul	T2@GW
s:# school	CMGIa
s:# seat	:KDLe
s:# second	HID@[
s:# send	>MJW_
s:# sent	@NKHa
s:# sera	=a>A]
s:# settl	_M?>Z
s:# settle	mJG@5
s:# share	aKDED
s:# si	YEAa3
s:# since	COINa
s:# singapore	BNDHf
s:# skip	@N^EH
s:# skonto	aLEK@
s:# smith	HOGNa
s:# so	MFC9a
s:# special	aH@LL
s:# spätesten	aMML@
s:# st	4IOKj
s:# start	YEc@;
s:# statement	AKCJd
s:# statt	BIDGc
s:# still	WL[B5
s:# stop	VMgJ5
s:# street	OG(cM
s:# sunday	CNI?f
s:# sur	_0?=a
s:# t	;LALh
s:# taken	K^;DO
s:# tax	8LAGl
s:# tb	>LINc
s:# teilbetrag	N9BDT
s:# term	LAa9K
s:# that	CIHcD
s:# the	^X?4I
s:# therefore	DDFGa
s:# they	@@kE4
s:# this	OCZ0N
s:# through	2IDIo
s:# till	XK>=X
s:# to	a;58W
s:# total	fB::D
s:# transaction	BMMOa
s:# trimestre	N?CGX
s:# u	CJBEa
s:# uiterste	I=?Ea
s:# until	PHa9C
s:# up	:Jo<;
s:# update	>JLJd
s:# us	SKA<U
s:# use	;FX7Y
s:# v	BLEHc
s:# valid	1BB>i
s:# van	;A;:h
s:# visa	BD>Fg
s:# vom	ENHMc
s:# voucher	PI9=e
s:# vous	<LDFh
s:# want	dGCDF
s:# was	RK=ES
s:# way	YH<EY
s:# we	l30,H
s:# we'd	aKC9R
s:# we'll	5n3VS
s:# we've	BNKNa
s:# wednesday	?O>@l
s:# week	NV-7X
s:# when	^958P
s:# which	[>05W
s:# whole	jMDK7
s:# will	<a]=J
s:# wir	aFKMB
s:# wird	.YaEJ
s:# with	4D[TX
s:# withdrawal	pG?M1
s:# work	CMbKA
s:# would	CNFFc
s:# x	PC@C]
s:# yard	JM7Nh
s:# year	aG5>S
s:# you	O=C9]
s:# you'll	4HXGd
s:# your	UGL%T
s:# zahlbar	aJ=<F
s:# zu	]J7;J
s:# {x}	:PJV[
s:# ¤	O-S1]
s:# à	6B+eR
s:# ⏎	]MQ?G
s:% %	LNbN?
s:% .	BLeH=
s:% added	9JCJi
s:% for	VLD@P
s:% new	>LfM@
s:% on	QJdC@
s:% until	<MVJQ
s:% you	aO7EQ
s:% your	?KQNU
s:% ⏎	QI=Cc
s:. .	L6m&<
s:. :	IY=BZ
s:. a	6EjGI
s:. account	lI88F
s:. agm	;KIEe
s:. agreement	BMjK6
s:. all	YM=?R
s:. am	<I@Eg
s:. amount	a4BDE
s:. and	EAfP;
s:. annual	DMLAd
s:. any	AMCEc
s:. appreciate	]MD:W
s:. are	QIR+U
s:. arrangement	;OMNe
s:. arriv	EMGKa
s:. as	CN:aI
s:. at	QI8ZQ
s:. avoid	7N>Do
s:. be	Sa*X>
s:. before	SE-XP
s:. begin	/GUBa
s:. bill	HJ5G_
s:. bitte	@I<j7
s:. bitten	gHGC:
s:. bolletta	CLFIb
s:. book	CLR6[
s:. born	IM?Le
s:. by	T7^J@
s:. call	VL7;a
s:. can	H@YRH
s:. can't	>IfR3
s:. certificate	GNhC9
s:. check	1C8?r
s:. clean	?JHCc
s:. clear	@NKaH
s:. clos	4H8<q
s:. collect	VJ?];
s:. come	JFV2S
s:. concert	FME=f
s:. counter	=J<=j
s:. course	LN@Hb
s:. cover	>MYHM
s:. credit	?M]LL
s:. current	FMaJ>
s:. date	a>I"O
s:. dated	?IE=j
s:. daughter	CJ]7K
s:. day	caJ:-
s:. de	cG5<F
s:. dem	BLFKa
s:. den	NB?@^
s:. deposit	4L?iE
s:. die	V@45]
s:. do	cID@K
s:. dob	JFHHd
s:. done	<E86k
s:. drop	;IDbB
s:. due	]@>)S
s:. el	YI?BO
s:. elle	<YNBP
s:. en	@K78k
s:. ends	?HkB7
s:. exam	QHB;]
s:. expect	TN@@U
s:. fait	ELBBa
s:. fall	@J^GL
s:. fee	dLCE?
s:. final	9GHIg
s:. first	=]F:^
s:. free	AFX=U
s:. from	^@7>K
s:. geboren	DE@Cb
s:. geld	RE=HV
s:. given	5JHHj
s:. go	:IZ?O
s:. good	<LBGc
s:. got	_MW>=
s:. had	;ICJi
s:. half	IMFCe
s:. has	/LUdE
s:. have	A;V^I
s:. hold	^NBY;
s:. i	_D53Q
s:. in	[HR@J
s:. instalment	M?FIZ
s:. insurer	<JfK>
s:. is	hR2"Q
s:. issu	GNHIa
s:. ist	6GWaJ
s:. it	Q>Z^5
s:. jeevan	?OELc
s:. keep	XFe67
s:. la	8Ge:B
s:. landlord	N?>8a
s:. las	FLDBa
s:. last	d>QR9
s:. le	a?83M
s:. lease	?FEI_
s:. leav	WE@HP
s:. leave	]E>^8
s:. lesson	TG<^C
s:. let	MMUZ:
s:. letter	ELGAb
s:. lock	AFJ_@
s:. look	SKC8[
s:. mail	DK=:i
s:. make	TCG.U
s:. maturity	5KcBF
s:. may	5IQAb
s:. me	^I7[9
s:. meet	:HH6k
s:. menu	?MG[L
s:. money	nLD?0
s:. month	aL:NQ
s:. more	<MADf
s:. moved	GN@Gb
s:. must	^FcE)
s:. name	IPLa?
s:. need	dG->J
s:. needn't	:M?Bh
s:. new	1BZ9Y
s:. next	U3J"^
s:. night	?MHaB
s:. no	HK8Q_
s:. nomination	@NGLa
s:. not	_I+ZI
s:. notice	:MBBg
s:. now	aKKDH
s:. of	e^98C
s:. off	eH;>@
s:. offer	JMBDa
s:. office	?MD7j
s:. old	GM5Il
s:. on	A6L'd
s:. one	nFAC5
s:. only	@M?^R
s:. open	EM<WS
s:. or	QMa;:
s:. order	6a?:J
s:. other	hNEE:
s:. out	CD6^R
s:. owe	eNE@<
s:. owed	2HDBo
s:. pay	JE?3a
s:. payment	l=:9;
s:. period	bH/IP
s:. plac	GIGCa
s:. policy	GIaBE
s:. present	@KaBD
s:. promotion	FM8Hf
s:. put	cNDQ>
s:. r	=LBIg
s:. race	;JGJe
s:. receiv	8LLNi
s:. replac	CKCGa
s:. result	DNFAa
s:. room	BLg8@
s:. runs	YLYD=
s:. règlement	hJCJ8
s:. said	pJ?H/
s:. says	XNOa4
s:. send	IB6]N
s:. service	5HQ=]
s:. set	<KBEg
s:. settle	eOE@B
s:. shall	<[@<a
s:. share	Q@?@X
s:. should	2I=Qh
s:. show	COHDb
s:. sie	aGN+N
s:. sign	9I7?n
s:. sind	aM=@N
s:. start	SE56[
s:. stay	XN?GX
s:. still	VIM9P
s:. stop	8D[a>
s:. subscription	GNaLB
s:. sunday	GK@@b
s:. swap	SCC8Y
s:. take	aK3Z?
s:. tell	HOCg=
s:. th	U_@B<
s:. that	IfN7D
s:. the	kFL;=
s:. them	LMb=?
s:. this	VFD;Y
s:. till	>KcF>
s:. time	SIY9J
s:. to	TB?g<
s:. toward	3LCXa
s:. transfer	dL?:C
s:. trial	BIdJ@
s:. two	eKWJ7
s:. u	EJ]X:
s:. until	8MEKj
s:. up	kK.3Q
s:. upload	6NAaU
s:. upto	PI6F^
s:. us	NL-o6
s:. use	ENGIa
s:. valid	AL8aX
s:. vertrag	HK0In
s:. visit	>N_HT
s:. vous	[HSa2
s:. was	:LbDJ
s:. we	^YBO>
s:. we'll	Eg5V@
s:. we're	<JHCf
s:. we've	HOA6l
s:. when	aK=CG
s:. who	PMbC<
s:. will	QAU#S
s:. winter	>MVGZ
s:. wird	AB>Dh
s:. would	NKAaG
s:. year	9I<<n
s:. you	dAKN<
s:. you're	hJ9H:
s:. your	N5@Ia
s:. zahlen	:KKKg
s:. ¤	T@'IW
s:. ⏎	B<b6Q
s:: #	UP;8[
s:: %	MG,<g
s:: .	=3dDL
s:: :	3I,6~
s:: a	;IPRU
s:: am	KHlT2
s:: and	(GfVA
s:: are	BNT[9
s:: at	DJ3ZW
s:: be	CK:k3
s:: bill	=MAJh
s:: bis	>IaDE
s:: by	RAP*T
s:: can	[MU@A
s:: cashier	HNJEa
s:: d	;He>A
s:: date	YDJ:O
s:: day	?MJC_
s:: days	cDZ?3
s:: en	9LHHj
s:: eur	eC<AA
s:: euro	aE=>H
s:: example	BKbI<
s:: f	FMGMa
s:: fee	SFC<a
s:: file	EIHJa
s:: first	iF@H=
s:: for	BMAHh
s:: from	bG=FC
s:: glas	ENHJa
s:: hatchback	CKaDA
s:: head	HOEMa
s:: hrs	9G^^?
s:: in	IM;Jd
s:: is	XJ2=Z
s:: j	CK;>k
s:: k	HO?Me
s:: katz	IKBEa
s:: la	<LbFB
s:: last	>aF[;
s:: le	[DV]3
s:: left	9C<Jj
s:: m	aK<a<
s:: month	aCI7T
s:: n	FN>Gd
s:: need	eLB_,
s:: of	K2Rf9
s:: off	WM<FQ
s:: office	?NEEe
s:: on	U>O[A
s:: order	=b^A8
s:: out	=KOKZ
s:: pay	]I=?I
s:: payment	I5=Fa
s:: pays	eE>=@
s:: piece	AIGKa
s:: pm	;FaEM
s:: president	EMCKb
s:: r	T[?GH
s:: shall	;E=@i
s:: smith	ENCKb
s:: studio	>JaGB
s:: su	>IaCG
s:: tax	aM>@H
s:: term	?IX@R
s:: the	gL?AJ
s:: to	<CRPV
s:: uhr	DN>Bg
s:: until	>KdZ6
s:: up	:K_?I
s:: visit	@JT=Z
s:: w	LNALa
s:: week	;J_AG
s:: with	ZK>aB
s:: x	kI?M6
s:: year	NDn?2
s:: you	JI==^
s:: {x}	YAe%>
s:: ¤	a_"AA
s:: ⏎	C0YWL
s:; #	FJBCa
s:; by	XNG^?
s:; is	Sa2BM
s:? by	WJYG;
s:? can	DN;h7
s:? dan	=GWV;
s:? free	DI?ZQ
s:? in	:LAUV
s:? it	6IM_M
s:? sie	>L;f<
s:? the	AN;fF
s:? us	6KgH2
s:? you	BKS?d
s:a #	F9)Re
s:a .	Y4PZ@
s:a ?	@LOSW
s:a abc	=JYDL
s:a and	QCZ>K
s:a at	ZH3-a
s:a before	aJ->W
s:a bill	XMC>W
s:a brandt	VI:A[
s:a by	_HOa%
s:a cheque	9OKh9
s:a date	?K9Gk
s:a deal	AMbH?
s:a debit	F;MMd
s:a del	CMBBd
s:a fee	fKGY9
s:a for	"FE_]
s:a from	@EN/l
s:a if	8M>;k
s:a in	5LC]Z
s:a of	@>Xm<
s:a off	aN=GX
s:a on	.AUKY
s:a one	SKa;C
s:a or	9L[YI
s:a payment	bKNN>
s:a period	cMUC4
s:a plan	eM5^6
s:a refund	3L?hC
s:a so	fOD=?
s:a term	JNfJ;
s:a until	5KO;]
s:a up	=JMU[
s:a will	YX93L
s:a with	TG9[K
s:a without	=M9aF
s:a xx	aXCJ?
s:a year	9Kn94
s:a you	HNdB>
s:a {x}	>JcE@
s:a ⏎	??L2f
s:aan .	=KMOc
s:ab ¤	?G7Ki
s:ab ⏎	INW@O
s:abbiamo la	=K;=h
s:abc {x}	<JkD7
s:abonará del	<KGGe
s:about .	?MBaK
s:about the	@MA>e
s:abrechnung betriebskosten	KNCKb
s:abrechnungszeitraum bis	GM>Gd
s:abrechnungszeitraum {x}	KO?Ld
s:abschlag ¤	FF?G_
s:abschläge #	bKDL>
s:academic #	WE?HM
s:acc creditor	BaJHA
s:accept your	MMaM?
s:accept {x}	>NE;f
s:accident used	AG;Ad
s:account #	^60=a
s:account :	5G;^R
s:account a	?M[GM
s:account account	<JHDg
s:account as	<IIMg
s:account be	cH^;8
s:account later	PNa<8
s:account on	W^EJ:
s:account or	_:DGR
s:account the	fQ-9A
s:account to	TK<YM
s:account when	<bKLC
s:account your	4baE;
s:account {x}	U147e
s:account ¤	CAEEa
s:account ⏎	^T<*O
s:accreditato tre	@MLM_
s:acct #	AMGLe
s:ach ¤	5LOOj
s:achebe ⏎	KLI=e
s:activity to	>J>Dd
s:added your	[9<?P
s:added ⏎	BLEKc
s:addres #	aJ7BO
s:addres ⏎	DK@Cb
s:adeyemi {x}	LMDLa
s:adjust .	MH=Kd
s:admission guilt	aNGFA
s:advance #	ZM=GL
s:advice ⏎	=HGMf
s:after :	HM>Ec
s:after on	mJ;D8
s:again {x}	ALF4m
s:agency ⏎	DJ_@D
s:agre the	9HKNi
s:agreement :	LM;Gg
s:agreement agreement	DKDHc
s:agreement as	KNGLa
s:agreement made	BJ?Fg
s:agreement on	:L_KH
s:agreement sign	RL=KW
s:agreement terminate	EM>Nd
s:agreement the	CMeI?
s:agreement to	INgK9
s:agreement {x}	M@7aM
s:agreement ⏎	WK:E]
s:air ⏎	JNCNa
s:all .	_E/6^
s:all :	?NFMd
s:all by	sM>;/
s:all from	<M<Af
s:all off	?KeF@
s:all seat	cNJM>
s:all ⏎	7K5Bs
s:allow ⏎	8GG^R
s:altura su	@KV>Q
s:am #	2D6Sb
s:am .	.DHQa
s:am {x}	^M4<X
s:am ⏎	0?bX6
s:amount #	UBB)U
s:amount :	Ia<)W
s:amount be	?]ABP
s:amount by	dGD7D
s:amount on	F@GH_
s:amount owe	gMDH;
s:amount paid	0LLLo
s:amount pay	cKIM<
s:amount {x}	ALLOb
s:amount ¤	_IT,E
s:amount ⏎	d@DE?
s:an #	8C?Ii
s:an by	]KWO:
s:an is	dME;A
s:an on	2HR9Y
s:an with	^O9AY
s:and !	FJ7>j
s:and #	]=H(O
s:and .	5EUOa
s:and :	P]B0V
s:and a	9HLA_
s:and after	bMRL:
s:and again	CMG>h
s:and agreement	:L=Hm
s:and are	YKb2C
s:and ask	aOJCD
s:and at	OMZ_:
s:and back	DNAe>
s:and be	AD6-t
s:and before	=JI0h
s:and bill	fL;H;
s:and by	]F];;
s:and can	KKa8G
s:and day	TNAa?
s:and due	jJQ64
s:and first	jACL<
s:and hand	6L>>l
s:and have	RN8<]
s:and in	7L[a?
s:and is	_K^@7
s:and it	JF#s4
s:and last	aKcD1
s:and later	kNCC7
s:and like	fMD<=
s:and me	7NIh>
s:and must	^M@JC
s:and not	FOBaG
s:and noth	BIFJb
s:and notice	HOANc
s:and off	SL9CW
s:and on	?>oV9
s:and one	HK=f@
s:and return	FOKAb
s:and runs	FMaHC
s:and short	UNC?a
s:and should	;N<Bi
s:and show	FOFJa
s:and spent	aIGG>
s:and that	IOaCC
s:and the	@A&Fl
s:and this	WOEa;
s:and to	JHb=L
s:and two	BN9Bl
s:and until	NLr8*
s:and up	cK:;R
s:and us	?NI_L
s:and you	1aa9H
s:and your	7KLJb
s:and {x}	QGS>N
s:and ¤	AIAEe
s:and ⏎	O5AdG
s:angebot bis	?I7Ag
s:angela ⏎	@KPLV
s:annual cover	EKaGB
s:annual for	^MUJ;
s:annual is	?LP[G
s:annual meet	:I>WV
s:annual notice	DNELb
s:annual statement	HJ>Ed
s:annual to	WJB9Z
s:annual {x}	FMIKa
s:another .	=HZ;O
s:another on	VJ:HT
s:another year	<L9Fh
s:ante {x}	9HFaR
s:any .	KNaHA
s:any after	4JZ7a
s:any between	?NH@e
s:any by	OJ7e5
s:any in	SL5OW
s:any on	[O]K=
s:any or	<LC;f
s:any to	=OGBf
s:any until	MLV]:
s:any up	gI1BP
s:appointment {x}	HOHGa
s:approv #	1FBDq
s:approv ⏎	Y@:UL
s:apr #	=G=Bf
s:apt ⏎	JNAKc
s:are !	BM>?j
s:are #	[J=5S
s:are .	h?a"8
s:are at	5L@^b
s:are be	4L?Wf
s:are by	NKU;T
s:are days	eLBF>
s:are fit	KObL?
s:are follow	ALLNa
s:are for	^E1-W
s:are from	UI8ZI
s:are if	WO@HS
s:are in	ZK=EQ
s:are on	FCcOH
s:are out	OGW>L
s:are returnable	IOHEa
s:are the	:JRCb
s:are till	WNfG6
s:are to	KBY/U
s:are until	]G=(Y
s:are up	TMUY;
s:are us	DN9;h
s:are with	8MA>i
s:are your	QL[V8
s:arrangement pay	;OMNe
s:arrear #	d>FH?
s:arriv #	KN:Bi
s:arriv {x}	7GO6e
s:arrive :	AN6Bn
s:arrive échéance	7Fa>K
s:as .	AY;[N
s:as :	aK9DL
s:as and	ZM^I9
s:as as	8ai>-
s:as like	FbVF8
s:as on	Q>TFP
s:as with	X]@LA
s:as {x}	ML=Fe
s:ask a	QK=g2
s:ask it	VMF>S
s:ask the	cFC@C
s:ask to	ULYX2
s:asked by	?NFBd
s:asking to	EN?Da
s:asking ¤	cNML>
s:assessment #	aMGNC
s:assessment {x}	aL@CK
s:assur #	=LTMY
s:at #	V?O#S
s:at %	aIR@F
s:at .	DB5[U
s:at :	VFe6:
s:at a	HO@W]
s:at am	ZIN5L
s:at and	EODCb
s:at back	?MHZU
s:at bank	TNI[<
s:at branch	[LDX=
s:at bridge	aNCJA
s:at christma	8LIJi
s:at cottage	DN@Kf
s:at counter	dMPY/
s:at desk	LC44g
s:at end	aKU<F
s:at home	UN?L[
s:at is	NN7Bf
s:at lane	]N?=_
s:at latest	cG>LA
s:at new	U]EH@
s:at of	LJaa9
s:at office	2K_WF
s:at old	dMKK<
s:at on	??R"a
s:at open	TKC<U
s:at post	XL@aD
s:at price	JK:=b
s:at request	>K@Fi
s:at shop	YL?GT
s:at street	BM>]J
s:at ⏎	eBM.C
s:attend #	FNBDd
s:attend crown	FN<XP
s:au .	BN@>e
s:au tard	S>KJQ
s:auf konto	;E@?i
s:aunt ⏎	[E^@;
s:auszahlung jahr	@ILI^
s:author with	ILE<e
s:auto ⏎	>GWBP
s:automatic up	:a9IM
s:automatically your	9<;Ho
s:autopay for	;WRIT
s:avant {x}	IJC?]
s:avis contravention	BNKMb
s:avise del	=LBe=
s:avon le	EKGFa
s:avon reçu	GJFCa
s:award bursary	:N^LS
s:award on	dK[J3
s:b #	a@X0C
s:b .	RK9f8
s:b date	HOHNa
s:b on	Q@9aI
s:b r	AMLOa
s:b ¤	@HY@X
s:b ⏎	0HV?Z
s:baby due	8IBQa
s:back .	EM>YR
s:back our	@Ob<B
s:back the	6GOdH
s:back us	<OBaL
s:back you	LEa:O
s:back your	>D,Qg
s:back {x}	:IWRP
s:back ¤	6G]IZ
s:back ⏎	CI5=n
s:badge :	[I=HT
s:badge ⏎	HM>Ie
s:baggage #	AIGKa
s:balance #	D*ZKX
s:balance :	YLaM=
s:balance due	ZMK?J
s:balance f	AMLOa
s:balance forward	ELKIa
s:balance of	DLJPa
s:balance pay	eIJL>
s:balance three	@IKNa
s:balance your	aKCAI
s:balance ¤	H8Z3V
s:balance ⏎	GE*Cu
s:band ⏎	ENANe
s:bank #	:KD_U
s:bank .	X^?Y8
s:bank :	PCCg4
s:bank account	BMMJa
s:bank be	S<5]I
s:bank by	>?=]Z
s:bank no	fJDD:
s:bank or	d8BHN
s:bank the	?LYMU
s:bank ⏎	8J;=r
s:barcode the	:OJMg
s:based your	KN>Kb
s:bd #	NN:Og
s:be #	@eTA=
s:be .	JED7b
s:be :	P?5<a
s:be ;	=LcN@
s:be after	BCa7P
s:be along	ZMI<M
s:be and	1Jp0;
s:be as	eMQB<
s:be at	a@a%A
s:be automatically	<>5Fq
s:be away	=BCHh
s:be back	YK:aC
s:be before	A=VOU
s:be between	GNB>h
s:be by	J*[TM
s:be deduct	3fMM?
s:be for	M2D]P
s:be from	nHA<@
s:be in	b86e9
s:be me	dONDB
s:be of	2CY9X
s:be on	QP89a
s:be once	[NbE6
s:be online	MKH:a
s:be our	pMFA2
s:be out	3a4Ha
s:be over	VI:[J
s:be that	?KE=a
s:be the	Q5:XO
s:be through	hE7F>
s:be until	cDPa4
s:be up	WEZV;
s:be us	]F12V
s:be with	H?^TF
s:be within	_M?Z7
s:be you	,GR8l
s:be your	2=N3m
s:be {x}	CM=Ra
s:be ¤	;c:]@
s:be ⏎	3WSGb
s:beatriz ⏎	?LZJM
s:beca estudio	BHHJa
s:becom on	ZK>MV
s:been .	9=[/X
s:been a	<NYL]
s:been at	aMU:?
s:been by	RIJ6X
s:been for	IFdVC
s:been in	ZN>WH
s:been on	aJIBE
s:been out	=O?Mj
s:been since	;KaAL
s:been the	TN=Ca
s:been to	EF9Ta
s:been with	AMDMd
s:been you	VNZ?G
s:before .	E?HAd
s:before :	9H9?j
s:before agm	aJ?TA
s:before and	ANU_>
s:before day	^Na?7
s:before fly	NL@EX
s:before on	QD<WO
s:before pm	bMHZ7
s:before start	jNH=7
s:before ¤	YIH?R
s:before ⏎	LG[=J
s:begin .	[K=a6
s:begin {x}	FL[>K
s:behind ¤	jNMJ6
s:bei bis	SC7FT
s:being .	6JPCa
s:being by	DI>?a
s:being for	8MRJ]
s:being on	[KdJ6
s:being to	]NYH@
s:beitrag #	K@MNY
s:beitrag ¤	T@<JW
s:benefit #	0EFKs
s:benefit ¤	<JJOe
s:berth #	aG6AM
s:besprochen sie	aMNO@
s:beste de	:_M?M
s:beste ⏎	5E+gH
s:bestellen bis	DMEFa
s:betalen m	fMNO:
s:betalplan signe	hJJJ6
s:betrag #	b?IHB
s:betrag am	?VHJV
s:betrag spätesten	FJHGa
s:betriebskosten zeitraum	KNCKb
s:between and	IHA0i
s:bien votre	FH>Hd
s:big on	DOF>e
s:bill #	V;<UM
s:bill .	aK@DF
s:bill :	NE&<h
s:bill for	CMAMf
s:bill make	:OJMg
s:bill ready	>NFNb
s:bill rs	aLFDB
s:bill the	aK?LI
s:bill your	d>0EL
s:bill {x}	a9R7G
s:bill ¤	YM>@K
s:bill ⏎	8H>We
s:bird ¤	BMKLa
s:birth {x}	IM7Hl
s:birth ⏎	LNFLa
s:bis #	VG;CT
s:bis :	CMILa
s:bis {x}	9G6[[
s:bis ⏎	<CUAZ
s:bite :	aKMN@
s:bite bite	aKMN@
s:bite ⏎	cILL@
s:bitte sie	V>)f:
s:bitte zum	aJ>T7
s:block will	<JJAa
s:boete ¤	DKDDa
s:boiler on	S>GLT
s:boiler {x}	HNIa=
s:bolletta .	DM?Lg
s:bond #	8IR[X
s:bond on	<LOXU
s:bond ¤	BMIBe
s:bonfanti il	FICCa
s:book #	8LaRK
s:book .	AL;aN
s:book :	=MBIk
s:book for	HN@Ja
s:book free	DO<?g
s:book from	DOEh9
s:book in	>N8]d
s:book is	RNE@Y
s:book midnight	FMCEf
s:book on	JGR8T
s:book the	VMB0^
s:book {x}	ZD2NS
s:book ⏎	UJ:aC
s:born {x}	DL>@m
s:born ⏎	=E5YS
s:bought ⏎	TGh;5
s:box ¤	@?DLe
s:box ⏎	KM[@I
s:braai r	EL=Lf
s:brac #	=aDKF
s:brackley ⏎	6KOOj
s:branch {x}	LNFKa
s:brandt .	BNKNa
s:brandt ⏎	?H]AK
s:bring account	kNCF6
s:bring on	7KC^R
s:bristol #	@MTLR
s:bs #	@MTLR
s:buchen :	3gGG<
s:buchen am	d@HM=
s:bundle ⏎	DM]a5
s:bursary year	,JFLs
s:bursary ¤	=OMOd
s:busines ¤	@KLNb
s:busines ⏎	aG<IJ
s:but do	aNJD@
s:buy pay	@M>Ie
s:by #	^G<?M
s:by .	-IRJf
s:by :	RF88Z
s:by ;	UL@3]
s:by ?	9NK@h
s:by am	3IRf>
s:by and	^F>IM
s:by bank	NH<:e
s:by before	ULA>R
s:by board	;K<7n
s:by by	oMC@1
s:by council	FLCFa
s:by debit	)a@8Z
s:by eve	WMF;P
s:by in	^LF<I
s:by month	jLAH8
s:by no	cNK=>
s:by of	XI5DR
s:by on	;XD?e
s:by or	YE;IN
s:by parti	ANEJb
s:by please	=KHDg
s:by pm	[I2^<
s:by registry	UMK=U
s:by so	9LGGh
s:by term	aLF?N
s:by the	fOJ@;
s:by to	cLFAC
s:by transfer	8H=Bk
s:by until	HMK;[
s:by you	bO9b<
s:by your	@K_Y@
s:by {x}	PDJ*Z
s:by ¤	dCIG@
s:by ⏎	U7':h
s:c #	eP=7?
s:c date	HNFJc
s:c period	JOCNa
s:c ⏎	>J<^O
s:cad :	CKIMb
s:caduff .	HKDHb
s:call #	OL]=E
s:call .	>KCDb
s:call before	@N<P]
s:call by	8NGaZ
s:call it	]I:=L
s:call the	gJZB4
s:calle #	>NWHO
s:came on	(I?B|
s:can and	ENm>3
s:can be	8KLWP
s:can collect	UFE<[
s:can from	:NGGm
s:can get	_LD=N
s:can have	mNG@3
s:can it	bFEJI
s:can on	8Jc9R
s:can paid	iL8J8
s:can put	9NY^A
s:can seen	CKFBa
s:can send	aNH=F
s:can spent	@NRAU
s:can the	PII0[
s:can this	:KC_P
s:can until	=N;aR
s:can used	/@W5[
s:can without	;MSL]
s:can you	7L^CM
s:can your	XE?CW
s:can't them	BMJ?a
s:cancel #	<LME^
s:cancell direct	S:HHa
s:cancell you	>N6>m
s:car ⏎	DF8Ii
s:card #	@VZ8N
s:card .	TMaC@
s:card :	DHlI4
s:card be	aaKH9
s:card by	2D:]d
s:card card	NO=Nb
s:card file	X[AJ<
s:card is	aI>JM
s:card no	]Na@=
s:card on	cB>EJ
s:card the	W?XFG
s:card three	?OGOc
s:card to	OMa9P
s:card until	MNaL<
s:card you	PLeB?
s:card {x}	<D[8X
s:card ⏎	<LaFK
s:cargará su	VV=DF
s:carol candlelight	DLA=f
s:carry baggage	AIGKa
s:case #	FOLKa
s:cash card	[J@>P
s:cash no	GNIMa
s:cash on	>L=Dh
s:cash receipt	CKFGb
s:cease be	=LkD5
s:certificate #	<Hc>G
s:certificate be	<L]W:
s:certificate in	MNcM;
s:certificate motor	LNaMC
s:certificate the	@JSFS
s:certificate valid	KMdF?
s:certificate your	@HrB/
s:certify the	>KXEW
s:chang #	>K=]W
s:chang ⏎	UK@A]
s:change #	5H@7o
s:change you	aM;TM
s:change your	CL?Z[
s:charg #	Hb>?G
s:charg .	>KMLb
s:charg :	2ID=p
s:charg by	hJOM9
s:charg on	a];K<
s:charg owing	@HMNa
s:charg the	/E;Gq
s:charg to	@HGMc
s:charg your	3_VAI
s:charg {x}	Y>;EX
s:charg ¤	fCJO;
s:charg ⏎	a8,ZJ
s:charge #	Kb67M
s:charge .	FL?Da
s:charge card	0eFMN
s:charge for	COFCd
s:charge paid	aJDHF
s:charge the	hJDa,
s:charge to	<NeM6
s:charge ¤	g:=AF
s:charge ⏎	VJ9BZ
s:check #	8GFKm
s:check :	NGbH@
s:check are	ALLNa
s:check be	9IBHj
s:check is	BB2aW
s:check on	8^9JW
s:check out	QHU@M
s:check room	CICDd
s:check the	LLH=[
s:check to	HNIFa
s:check {x}	dH18V
s:check ¤	]FF?I
s:check ⏎	>IaS=
s:cheque #	?aIGD
s:cheque .	=NEMg
s:cheque {x}	dLEL=
s:chf ⏎	WK=CR
s:choir ¤	hLLK8
s:choose new	@HLe9
s:chose pay	dNOO<
s:chp ⏎	AJFGd
s:christma on	=NIXY
s:circulation {x}	IO@Mc
s:claim #	5C5<x
s:claim .	MO@Na
s:claim :	FJP@Z
s:claim the	;MD@h
s:claim your	;AN_L
s:claim {x}	FCFAc
s:claim ⏎	HMHFc
s:clas :	7Mf>D
s:class {x}	FOJFb
s:clear #	^J=CR
s:clear by	sJ;:4
s:clear {x}	;NDKj
s:client #	TM<MW
s:clinic ⏎	AJ?aF
s:clos #	TJ47h
s:clos :	;K0_P
s:clos book	wL8:*
s:clos for	TF>a=
s:clos on	4JXHX
s:clos the	]L;=N
s:clos {x}	9K7ah
s:clos ¤	:LIMh
s:close busines	SEQ?N
s:club the	OL?CW
s:co #	^=X;G
s:coburg #	<OJOf
s:code #	5E&2~
s:code until	MN=Kb
s:code ⏎	RF;Hb
s:collect #	N[@KG
s:collect by	<U@aQ
s:collect on	ZaGC;
s:collect the	@[ICQ
s:collect you	9G>]V
s:collection for	<ACHg
s:com #	cL?9E
s:come a	8HYYC
s:come an	=IQAU
s:come by	LII@[
s:come for	aH?WA
s:come its	5Fb9G
s:come of	Ne;F:
s:come on	P=N2U
s:come see	DOGLa
s:come the	GBf0H
s:come thursday	aK;<I
s:come to	RM[@G
s:come you	gNCG9
s:come your	aE7?L
s:come {x}	OL@ZM
s:commenc {x}	?LlL5
s:company the	<LBGe
s:compensation #	5KEFm
s:complémentaire ⏎	5HKLk
s:con #	eKIN;
s:concert the	AKL8h
s:confirm the	<MJGd
s:confirm ⏎	9BAIk
s:connection is	_J>LG
s:consent the	>I>=i
s:contract #	:JhG:
s:contract :	GKfM9
s:contract date	=E^GE
s:contract for	>MiH9
s:contract it	?NhL:
s:contract the	DK=Ke
s:contract to	aN5aC
s:contract your	ALlK2
s:contract {x}	KO8Li
s:contrat #	JNDMa
s:contrat n	DL3Kk
s:contribution #	baBE,
s:contribution ¤	PF>JW
s:contributo #	@MLM_
s:convenu réglez	bMMN>
s:convenu vous	9LLMf
s:copy the	@OE;i
s:copy your	FNVa<
s:corner ⏎	IKGCa
s:cost #	R<L5U
s:cost .	[=@[C
s:cost this	<bKLC
s:cost ¤	6^JLa
s:cotisation #	oHIJ2
s:could be	IMBHa
s:could have	CMG?d
s:could it	eN<>J
s:could on	:LELh
s:council #	mFBM8
s:count receiv	[LKY9
s:coupon that	eOHH:
s:course on	GNBJc
s:course physiotherapy	?LG;h
s:court its	>NLLc
s:court ⏎	>JSCX
s:cover #	C^aN9
s:cover :	@Gc<B
s:cover at	=MJJ[
s:cover frame	IMgK9
s:cover on	HICKa
s:cover out	@NFMa
s:cover the	_MWG=
s:cover this	@N]MH
s:cover to	<LhA<
s:cover was	HO<Me
s:cover your	5HbEH
s:coverage :	@G^FG
s:cr #	=II=d
s:credit #	E=8Dj
s:credit .	aIWE;
s:credit on	RJ9MW
s:credit the	hOFD:
s:credit you	BLEHb
s:credit your	3ABGr
s:credit ⏎	@IEId
s:creditor amount	BaJHA
s:crouch mrs	KL>Lf
s:crown #	DLINa
s:cs date	AKCId
s:cs ⏎	@KADj
s:current :	>IWKT
s:current due	fMON;
s:current statement	IKELa
s:customer #	aLa?;
s:customer .	_N=LE
s:customer :	AM;Lj
s:customer for	AOMOa
s:cut and	]J7;d
s:cut on	CK>Ie
s:d #	ALK<_
s:d b	>J)Bw
s:d pringle	IM@Md
s:d ⏎	7FP>Y
s:d'expiration de	?HJFa
s:da entro	aG?@Q
s:dagteken ⏎	GOHKa
s:das #	H]0?P
s:das am	:IaHD
s:das ist	GJEGa
s:das von	4KLMh
s:das wird	;ECJk
s:data :	GL@Ib
s:data of	DG@Gb
s:date #	H<]5L
s:date .	TI:HS
s:date :	U>Q%S
s:date amount	4IJLo
s:date birth	BK6Ew
s:date commencement	BM4Io
s:date de	cJCI?
s:date detail	BJKJa
s:date discharge	CMFKa
s:date due	aGCG@
s:date examination	GNCFc
s:date expiration	<GZEL
s:date expiry	8C{A'
s:date fine	aNJI@
s:date hire	FNCKd
s:date issue	ZA7;a
s:date loss	FMDKa
s:date maturity	7KWDR
s:date notice	MOBLb
s:date offence	AMELc
s:date on	=N@Kj
s:date out	GNJKa
s:date page	aGCG@
s:date paid	dLB:@
s:date payment	g@>A@
s:date registration	=L2Kr
s:date service	@M9Jp
s:date statement	BNILc
s:date the	[I>XB
s:date this	EKbAD
s:date time	?MCBk
s:date to	;I9>l
s:date your	9K>Ao
s:date {x}	Y@^9A
s:date ⏎	jOQI6
s:dated .	TJ:?_
s:dated amount	=MMOe
s:dated for	cNMU8
s:dated of	GMAKh
s:datum toelat	ELADd
s:day .	6J49t
s:day :	=K2As
s:day a	@M;dG
s:day day	CIG;f
s:day fri	GKL=d
s:day pay	SKF>P
s:day payment	KC>>^
s:day saturday	FOJ;e
s:day school	ENBIc
s:day the	[AE-V
s:day to	ZM@BU
s:day travel	=KaEH
s:day us	6JOPY
s:day we	?OHaE
s:day which	HL>]L
s:day {x}	5I;V_
s:day ⏎	EAQ@Y
s:days #	5KYIZ
s:days .	@Ig8@
s:days :	bNbL7
s:days grace	bIHC8
s:days it	=OKJd
s:days out	aM5HJ
s:days pay	_MB]/
s:days so	bMHM>
s:days that	eJM@:
s:days the	1L_@V
s:days this	hLDI8
s:days to	eOKM>
s:days you	SLTV<
s:days your	ML<[O
s:days {x}	aF.;P
s:dc aeaf	pMHM0
s:de #	V@=ZH
s:de ?	DI?TW
s:de anos	=CfB<
s:de avant	PL6QS
s:de calle	=MaHD
s:de comunidad	YLA@N
s:de concedida	BHHJa
s:de de	7G9^[
s:de del	ZI^H;
s:de est	:HXRL
s:de faire	eKGC?
s:de le	aH[6<
s:de n	>KV<Y
s:de op	8IaAM
s:de sr	EMAMd
s:de su	@L^HE
s:de termina	UGU@F
s:de van	D<OcC
s:de ¤	OF"-a
s:de ⏎	=W?"g
s:deal on	CKaMA
s:dear and	<HJ^K
s:dear bill	AOMOa
s:dear of	=MT>^
s:dear parfitt	LL=Me
s:dear the	=L<Di
s:dear vashti	gFIJ9
s:dear your	6EnH8
s:dear ⏎	&F8Tj
s:debit #	JeII:
s:debit :	WVG[:
s:debit cheque	BaJHA
s:debit runs	6aRBD
s:debit the	acFH5
s:debit we	>XMLR
s:debit your	OdD@<
s:debit ¤	T=FHT
s:debit ⏎	*mZ82
s:december ⏎	AJW<X
s:deduct your	[kDJ-
s:deduction amount	kGMM2
s:deduction the	KM=;a
s:del #	fHFC=
s:del .	2E5Ve
s:del :	a;;=H
s:del ⏎	F[a4B
s:delivery #	BKENa
s:den #	UJ[K@
s:den .	OF?>a
s:den am	@_EHG
s:den bis	DAd>C
s:den ihrer	KL=Jd
s:deposit #	T?JaF
s:deposit :	KF1:h
s:deposit be	9IF?g
s:deposit the	fNFC?
s:deposit {x}	>MB^M
s:deposit ¤	T>83W
s:deposit ⏎	fKBE>
s:der am	]W;b7
s:der bis	UJ??U
s:der ist	hH?E7
s:der kommt	=B96k
s:der vom	?L9Aj
s:der von	aIFIB
s:der wird	0aGJL
s:der wurde	:F73m
s:dermot lovely	IOIf;
s:des de	FGDAa
s:des le	=LE@f
s:description amount	5ILMj
s:detail in	CMEGg
s:detail ⏎	GNCLa
s:device #	CLaOC
s:di #	]K7AL
s:di ferri	dCIH>
s:die #	@>EJk
s:die :	GHD:a
s:die am	C=6Sa
s:die ihre	INeJ<
s:die ist	XC]9A
s:die vom	HM9Hc
s:die über	>NLNc
s:diese bis	PJ7ZK
s:difference #	RJB>T
s:direct .	T>AEa
s:direct :	@RKFU
s:direct by	AGIaK
s:direct from	N@LL]
s:direct of	8=IKm
s:direct on	6SB[V
s:direct ⏎	L^^J6
s:disregard reminder	CONIa
s:dividend #	7NKFj
s:do .	IL?[S
s:do before	LL5b7
s:do by	aK>F>
s:do have	5N=Ai
s:do three	COHJe
s:do ⏎	ZJ?:V
s:dob ⏎	<@O7e
s:doc .	BMEKc
s:document #	BNKOa
s:document :	AI8]T
s:domain expir	<EaAC
s:don't it	<Ma=G
s:don't the	:NE[a
s:don't to	@E::h
s:done the	4JgBB
s:door #	<LR<_
s:door .	fMNO:
s:door the	EOFJa
s:dose :	?M=d=
s:down #	aNG:E
s:down the	dJL=?
s:dr .	<E>=j
s:dr retir	HL@Ib
s:draft {x}	BNLOa
s:dram #	ENJLa
s:draw on	7MB]Q
s:drei bekommen	;MMMe
s:drei überweisen	dNNN;
s:drop your	=J[IN
s:du :	=][@C
s:du soit	dL@FB
s:du ⏎	bDV7@
s:due #	_J-LC
s:due .	S>;9[
s:due :	k:#c+
s:due be	7H6:q
s:due by	=OLF^
s:due later	DMa:T
s:due of	0KA@t
s:due receipt	kLG96
s:due renewal	8F[;M
s:due rs	mNMD4
s:due you	:C52p
s:due your	1@4Ol
s:due {x}	57Ja_
s:due ¤	M]A-P
s:due ⏎	U;;/T
s:dû la	aLINA
s:dürfen die	aMNO@
s:e .	WA0:Z
s:e by	WMC];
s:e until	4GTJa
s:e ⏎	DJF=c
s:each .	QES<S
s:each on	=HCHe
s:each the	XY<@F
s:each these	bFHM@
s:each ⏎	aV=AF
s:ee a	JMHCb
s:ee ee	<GA>j
s:eerste :	@KACh
s:effective :	2GKBd
s:effective to	NOmL3
s:effective ⏎	EDf;=
s:ein #	RMZH>
s:ein von	_@EHE
s:ein ⏎	DJFEe
s:eingang kündigung	KL=Jd
s:einspruch bis	DKCa@
s:el .	XH1:Z
s:el ante	VM>8T
s:el de	5@V;[
s:el del	S;?_A
s:el se	C_8AY
s:el y	TL4?^
s:el ⏎	TAZ0I
s:electoral :	HJBAe
s:employee :	JN@Mb
s:employment ⏎	=HaDK
s:en :	LZ8[B
s:en cuenta	VV:6L
s:en el	7B2<o
s:en le	TJ=@S
s:enclos and	=OFg<
s:enclos so	aOKJ>
s:end :	6E^DF
s:end january	hOCK9
s:end the	aJ5CV
s:end your	CMgO:
s:end {x}	6LoA5
s:end ⏎	]@g:/
s:endet am	XEO;L
s:ending #	MOCOa
s:ending is	GMdN>
s:ending on	VT0HN
s:ending paid	@HMNa
s:ending will	=RTNQ
s:ending ⏎	YJ^H?
s:ends #	3If9F
s:ends {x}	^B<<N
s:ends ⏎	a:]C>
s:energy ⏎	BNEJa
s:enough the	@N>Jd
s:entre {x}	?L?[P
s:entro {x}	UG;9]
s:entry {x}	ENKKa
s:erhalten die	CMILa
s:es .	8J=O_
s:es bis	3GJYU
s:est .	0H;:r
s:est au	?MBGd
s:est jusqu'au	FLeE<
s:est pour	GNIFa
s:estimat :	@JT<a
s:estimat voucher	aLGF?
s:estratto ⏎	;CLLf
s:están en	?MMNa
s:et ⏎	?K<Hj
s:eur .	^F?@J
s:eur am	<LFGf
s:eur die	VH>IO
s:eur wir	F?HJa
s:eur ⏎	aE59M
s:euro sarà	@MLM_
s:euro wir	WZHF?
s:euro ⏎	HD5O]
s:even with	LMJ;f
s:every .	?MA>g
s:every from	GOCKe
s:every you	]M@;N
s:example register	JLS>W
s:exces #	GI<Ja
s:exhibit #	FJ@Ka
s:expect be	EOIFa
s:expect in	9MECg
s:expir :	?MFKa
s:expir of	HOfO;
s:expir the	4LiE?
s:expir {x}	GN9Lg
s:expir ⏎	QIY@I
s:expiration :	>EhE;
s:expiration d'expiration	?HJFa
s:expiry :	9DbAC
s:expiry {x}	;E1Em
s:f #	6FGJk
s:f :	bJ[D9
s:f ⏎	DLBKf
s:factura #	;J@Gk
s:facturación del	FOFKa
s:facture le	CLHGb
s:factuur #	>GBHg
s:fahrzeug kombi	C@Q<V
s:fall be	cNYI6
s:fall on	dGT><
s:familie #	>JXEP
s:familie ⏎	@J?Jf
s:family #	ANH?i
s:family ⏎	TC=5Z
s:farm ⏎	HMaFA
s:fattura .	?NFMe
s:fecha cargo	UW>:I
s:fecha emisión	?FB@f
s:fecha la	:MCHk
s:fecha nacimiento	BH?;f
s:fee #	L9K-a
s:fee .	aI6FO
s:fee be	aJ9Z6
s:fee clos	bKFK@
s:fee due	MKJ=X
s:fee of	iKBI9
s:fee the	CM@Dd
s:fee you	=HC@j
s:fee ⏎	_B:BI
s:fees #	lJGF5
s:fees mila	bJMN>
s:fees payable	dOMM<
s:fees the	C^;<M
s:fest wir	AIMNa
s:fiesta register	JM=Md
s:file #	UMD=Q
s:file return	8KDWW
s:fill the	EOGh9
s:final :	aJAFE
s:final for	jI@[1
s:final is	b]WG1
s:final on	VB:DV
s:final ¤	?WBE[
s:final ⏎	CLGJa
s:finanzreport .	DKELb
s:fine #	TF;AQ
s:fine ¤	iOGK8
s:finish on	;MREU
s:finish the	ZIZD@
s:finish {x}	ba5H=
s:fire on	AJ8>j
s:first #	a^8F:
s:first :	f=@=@
s:first at	RZ74R
s:first certificate	CIb@@
s:first cover	CKDMa
s:first due	AJNLa
s:first expect	4HJ_P
s:first free	A?SDW
s:first given	FLI@a
s:first in	DIC:f
s:first is	FI?Ea
s:first of	U:F:Y
s:first on	aSE9G
s:first to	@NILc
s:first with	@HBEe
s:first {x}	[SL*L
s:first ¤	a@HID
s:fitt #	<MG?e
s:fitt ⏎	BL@WV
s:five .	PKgB6
s:five and	@NRa>
s:fix up	aOFAC
s:fixed of	@MKMY
s:fixed on	FKaN?
s:flat until	?KF_J
s:flat you	aHA5V
s:flat your	EMaKB
s:flight #	AJC>i
s:for !	CDFId
s:for #	D.aHU
s:for .	H=PCZ
s:for :	mX1P7
s:for ?	;FUQK
s:for a	YM@AT
s:for and	eE6W?
s:for before	_M<_;
s:for book	=N^c6
s:for by	=A,Bn
s:for christma	aMJHA
s:for council	>MV>Z
s:for damage	;LD]W
s:for days	?IF8d
s:for due	SL<VK
s:for favourite	?HIB^
s:for final	=_HLH
s:for first	RT8[K
s:for fixed	JNeJ;
s:for flat	VGV]8
s:for free	AJ;Ii
s:for fridge	DIY^=
s:for from	?EI@a
s:for full	HI;g7
s:for gift	;L?@i
s:for half	dG>C?
s:for house	9IWFT
s:for in	dNF^7
s:for is	fBAO?
s:for late	QLeE>
s:for loft	FM<Cf
s:for made	?OEIc
s:for month	=9k+P
s:for new	6G2bN
s:for notice	FL7Hi
s:for of	cGK:B
s:for period	5HOCa
s:for price	?K2Br
s:for quarter	YH@DO
s:for rent	COINa
s:for review	NM:g2
s:for roof	jMLN9
s:for runs	aH=EQ
s:for school	YKmB.
s:for season	5Ja[@
s:for service	BM;?k
s:for so	GJADc
s:for support	IKBDb
s:for tax	:MAFj
s:for term	<KI]L
s:for that	CI?TX
s:for the	XG.[P
s:for this	SNG^@
s:for time	;M]DU
s:for to	RD:XS
s:for until	VDUY9
s:for up	7KK:a
s:for week	bJ_>7
s:for who	5I?<l
s:for winter	@L@Jc
s:for year	<;cIJ
s:for you	=NcHC
s:for {x}	1D*Ua
s:for ¤	^E;=M
s:for ⏎	W87YJ
s:force to	@MfE=
s:ford first	JM=Md
s:forecast you	BM=Fe
s:forgiven the	AMKKb
s:form #	<K8Vj
s:form interest	VME=O
s:form the	7KEWP
s:form to	ENLd:
s:four :	:KHKe
s:fr #	>LEKg
s:frai #	7NJIh
s:frau caduff	HKDHb
s:frau ⏎	3CQ=a
s:free charge	>HHXS
s:free for	EMIFa
s:free gb	9Go<2
s:free is	3[^G?
s:free of	4HYAR
s:free on	@HQ9X
s:free the	<NA8l
s:free until	>JbAG
s:free week	KM=Jd
s:free with	6=K9a
s:free you	aLFAE
s:free {x}	@N_Y?
s:free ⏎	DK/@n
s:fri .	>KJP_
s:fri mon	FHF=f
s:friday .	7JA>n
s:friend the	:CYAM
s:from #	9>fHI
s:from .	dBHHB
s:from :	gBA6E
s:from account	hR;C8
s:from am	7G;Gj
s:from and	<Ja=O
s:from bank	FcJD?
s:from card	eM2GC
s:from finish	ANAHc
s:from is	aLdB0
s:from on	o;'5?
s:from pm	@L<UY
s:from through	>IODX
s:from till	BJ3Mo
s:from until	.GJVX
s:from up	]M^A;
s:from {x}	<LL5e
s:from ¤	@JB[T
s:from ⏎	Y<d%>
s:front by	aOJDF
s:frozen ⏎	aM>EI
s:full #	GMH=^
s:full :	?L?Ee
s:full by	L:C[S
s:full must	iNFF9
s:full {x}	GMCa>
s:full ⏎	=LYHP
s:fund #	aDFDC
s:fund :	a@9LE
s:fund arrive	FJ;Fa
s:further our	GOHKa
s:fälligkeit müll	aIJIA
s:für :	bKDL>
s:für jahr	fAFI;
s:für lebensmonate	CMILa
s:für setzen	aFKMB
s:garage #	aGEM@
s:gas check	KN;If
s:gas record	FMaDA
s:gas will	OO?Na
s:gas {x}	KOCNa
s:gas ⏎	JMJFa
s:gave is	@LhM9
s:gave {x}	LOAKa
s:geb {x}	GMEFf
s:general ⏎	CIJ9c
s:gesamt ¤	iFIL8
s:get #	PD6<a
s:get by	TI57_
s:get free	GL:Gd
s:get from	SK>JS
s:get on	[KaK:
s:get to	aK:LA
s:get us	TOFS<
s:get ¤	PNJ<Y
s:gets on	j;=@>
s:gets the	dK@<>
s:gimnasio ⏎	@KV>Q
s:give back	VL?HQ
s:give from	DLIBb
s:give the	8NRQV
s:give until	eN8>G
s:give ¤	LK?D[
s:go by	9l]D/
s:go into	@LMLc
s:go on	S4P+U
s:go the	dD59H
s:go to	4H8Gp
s:go your	@XCAZ
s:go {x}	bNMM?
s:goes by	HC@Fa
s:goes on	VBU6J
s:goes the	WJ93b
s:goes to	8EQ4g
s:goes until	:MUET
s:goes your	7D:Fo
s:good #	:M7Gk
s:good .	=KR<a
s:good are	WN@@[
s:good one	BNaLG
s:good to	?DU?U
s:good {x}	NJ_9K
s:got on	1KJKn
s:graduada #	EMBMa
s:grant the	FLpJ0
s:grant to	0Le=U
s:grant we	YF7JN
s:grant you	AMhG9
s:grant ¤	?KMOc
s:grave paid	aOOP?
s:green #	GMcK=
s:green ⏎	LJa7>
s:ground of	aNJOB
s:grundsteuer summe	aIJIA
s:gst #	?M@Mb
s:guarante to	;LfLA
s:guarantee your	?FlH4
s:guten frau	FL3Hl
s:guthaben #	4IFKl
s:guthaben ¤	0C?Fo
s:gültig {x}	BJiA9
s:h #	@K[XE
s:h m	DNAKf
s:h ⏎	5H:g?
s:had #	MAY<P
s:had for	HaNLD
s:half #	[?C^=
s:half .	OM?I]
s:half from	OK?IY
s:half in	fN[D3
s:half on	3ITE[
s:half service	^N@LJ
s:half the	aE:2N
s:half until	;M@Cg
s:half {x}	MIE>^
s:half ¤	cNLF@
s:hall #	@MBHf
s:hall {x}	WOG?Z
s:hand #	^MJ@G
s:hand at	>M=fJ
s:hand on	SL?BV
s:hand out	;NBGf
s:hand the	DIa?V
s:hand to	aMA>M
s:hand {x}	DME>b
s:handelsrechnung .	GKEKc
s:has be	nDAb&
s:has been	iN@D7
s:has cancell	CN@Ld
s:has come	JN_B>
s:has extend	ALgD<
s:has for	3NBYa
s:has free	?NZ_A
s:has in	MJY>M
s:has made	MPJaB
s:has pay	8NFHg
s:has put	EMAMd
s:has reach	8MF4l
s:has receiv	eKA7D
s:has to	DJ9:e
s:has told	;NDWa
s:has up	aDCLB
s:has us	LH=?a
s:has withdrawn	GOBJa
s:has you	gLIK;
s:has your	TKeJ5
s:hasta {x}	KFR@S
s:have #	NE.0c
s:have .	^LG>O
s:have be	NJqE*
s:have been	:H>Ij
s:have by	>GJZY
s:have check	fMC>A
s:have cheque	gMF:?
s:have clear	fNBE;
s:have due	>OLHb
s:have for	OO==c
s:have money	JM<7a
s:have out	XF^8>
s:have outstand	GM9R[
s:have pay	[L45T
s:have the	W?m55
s:have this	FMDIa
s:have to	oNU<1
s:have with	YOF@T
s:have you	<LDJh
s:have your	6G<>p
s:have ¤	]N=a8
s:haven't by	KIQ_5
s:hb #	DLaIB
s:head strategy	HOEMa
s:head to	?M:Jg
s:health to	ANRbA
s:hear us	aI;?G
s:hear you	8JQdI
s:hear your	RNZ@J
s:heard you	5LgA?
s:held {x}	GNFGa
s:hello !	FNGc>
s:hello .	OOaN?
s:hello ⏎	1EQq5
s:hemo su	6E>Fg
s:her on	PG07g
s:here {x}	WNdL9
s:here's we	HaOK?
s:herr ⏎	:AZ@Q
s:het bedrag	RIE@W
s:het op	^D35P
s:hi your	HH]@H
s:hi ⏎	:FPVP
s:hiermit wir	KK?Ia
s:him the	EM?Af
s:hire #	bC;EQ
s:hire the	;KcGD
s:his on	IG7YU
s:ho #	HMaLA
s:hold on	1Lg@E
s:hold the	:L]:Q
s:hold to	9Me?C
s:hold until	YJ*cQ
s:hold us	EMdH;
s:hold you	AH7<i
s:holder you	HNeI:
s:holiday :	HC8Jd
s:holiday runs	GN<Nf
s:holiday {x}	GOG@c
s:home #	^N=>L
s:home book	?NdA@
s:home is	?MGBa
s:home on	=KOXU
s:home your	9K>a]
s:home ⏎	BINaC
s:hospital #	YL>BK
s:hospital ⏎	HNEDe
s:hour #	@KHHe
s:hour ⏎	?ZK?W
s:house #	<JFKa
s:house the	[EW>B
s:house ⏎	TJ7TR
s:höhe #	OIE@Y
s:i .	W]R=9
s:i have	POE_6
s:i it	bMG@F
s:i my	bNHEB
s:i need	ANa<Q
s:i on	UL@GV
s:i the	PL@Ea
s:i to	9NCHi
s:i you	.KTAi
s:i your	TI;:c
s:i ⏎	8Da[=
s:i'd it	nM==8
s:i'll it	=NIIc
s:i'll the	=NGFf
s:ich um	bMF:G
s:id #	/GK<l
s:id .	JNCKa
s:id de	FL@Fd
s:if #	YL:=R
s:if after	XE>EN
s:if book	7KA:l
s:if by	YEAg5
s:if can't	=N=f>
s:if cannot	cOJ?A
s:if come	aNI?C
s:if could	sL;6/
s:if do	EM6aM
s:if don't	1KkP8
s:if haven't	KGbFE
s:if is	ZEW=C
s:if look	CM?f;
s:if need	DO?aI
s:if order	<L5:o
s:if out	jK><;
s:if pay	hNGA7
s:if rather	TO^B:
s:if sign	ENH?a
s:if think	HOFe:
s:if want	8NbP@
s:if ¤	tNLD+
s:ihnen ¤	3KGLl
s:ihr :	:G;?i
s:ihr endet	=BaZ=
s:ihr ist	EMeC9
s:ihr steht	AIMNa
s:ihr vom	MO>Md
s:ihr überwiesen	AGHBc
s:ihre #	OKgE7
s:ihre .	@J8_S
s:ihre am	aK9HD
s:ihre bis	^JHK@
s:ihre für	n:9E2
s:ihre ist	1IZZI
s:ihre vom	=JOBa
s:ihrer vom	KL=Jd
s:il abbonamento	=GU;S
s:il ⏎	ND9<a
s:im #	BHGFa
s:importe #	a69@G
s:in #	-C;Xc
s:in :	i@5+D
s:in account	@AX3^
s:in and	KJhU5
s:in area	JNHBc
s:in at	DLE=b
s:in ballot	@LILa
s:in bank	,;94{
s:in before	9OX?X
s:in begleichen	aMNO@
s:in bite	kEKL7
s:in by	nEaA-
s:in card	LOK>a
s:in case	QKR?N
s:in client	aOONA
s:in draw	=LEId
s:in envelope	eMFQ8
s:in from	;N:Js
s:in go	fH>>?
s:in hall	ENV9a
s:in hand	WLB^9
s:in house	QNY[:
s:in hut	bNHCA
s:in installment	eGHM@
s:in is	@MaDD
s:in library	IPN?c
s:in lump	aNBJE
s:in mail	6MF=l
s:in month	ZJC?N
s:in name	ALh[5
s:in of	PJS6[
s:in office	aK>NM
s:in on	AB07p
s:in part	WF9FQ
s:in payment	fHLN<
s:in phone	ONI?[
s:in post	6LD@m
s:in road	HM6Gi
s:in so	T=MOS
s:in street	BM8Do
s:in the	kK48Q
s:in time	;M?;k
s:in tin	]NLX9
s:in to	@LGQZ
s:in until	)BXLN
s:in up	9LQ<W
s:in von	YH@=P
s:in wage	8MKLg
s:in week	YLG:S
s:in whereof	CMFGd
s:in will	YLaB:
s:in with	7MZXN
s:in year	>N8Jn
s:in your	cBR:B
s:in zone	@N=Cf
s:in {x}	TGB.^
s:in ¤	lLK9;
s:in ⏎	L>6Nb
s:inc ⏎	CJDJa
s:incident ⏎	FK?Ha
s:indemnison #	9LLMf
s:informamo que	@L^HE
s:inkomstenbelast te	fMNO:
s:inkomstenbelast teruggaaf	=KMOc
s:installment #	g<@KA
s:installment automatically	@IKNa
s:installment ¤	dJBN@
s:instalment #	g1?E@
s:instalment be	*YCDf
s:instalment date	dGNN=
s:instalment of	OA?DU
s:instalment on	<NLLf
s:instalment ¤	_WAH@
s:instead {x}	VM=JY
s:insur ⏎	GOGLa
s:insurance at	6K[FL
s:insurance your	JMsJ-
s:insurance {x}	KOqL/
s:interest #	_HZJ=
s:interest %	bJUK8
s:interest added	?NIFc
s:interest file	VME=O
s:interest for	GN6Ki
s:interest to	;L9Io
s:interest {x}	BNFIc
s:interest ¤	AKKPa
s:internet #	BNDKe
s:into account	(B@aj
s:into bank	?HLBe
s:into on	:L=In
s:introductory on	CLaMB
s:inv :	BLCHi
s:inv ⏎	]FE?I
s:invoice #	gA.;B
s:invoice :	]D;5L
s:invoice date	ALFIf
s:invoice due	-JI@s
s:invoice for	?OLLc
s:invoice on	aJKNB
s:invoice {x}	aL:;N
s:invoice ¤	5GMNk
s:invoice ⏎	G@=6a
s:ip server	BJJNa
s:is !	KE/7i
s:is #	z-"*;
s:is .	VX>[C
s:is :	aA=6P
s:is ;	%_7Rb
s:is a	9D[8^
s:is after	-EaQ]
s:is again	KM=PV
s:is and	JX<5^
s:is as	YHaI>
s:is at	lEW4-
s:is back	PG2bI
s:is be	~E-.*
s:is before	LD)4c
s:is by	c[NO%
s:is clos	9LG?k
s:is due	fLIK<
s:is for	I4a.U
s:is force	>KU@R
s:is from	a:#3a
s:is good	ZFE<S
s:is here	?LXJS
s:is if	ZMB>S
s:is in	h@>>L
s:is its	;HB>l
s:is off	5N>Il
s:is one	:KhJ<
s:is only	>NR@T
s:is or	YM=FT
s:is our	bNLN?
s:is paid	eLDJ>
s:is place	>MVGP
s:is say	]NVH>
s:is so	gMY73
s:is the	_E?JI
s:is through	VLgF7
s:is till	NKU9P
s:is to	9>a"Z
s:is tot	7@L4_
s:is unpaid	cNFJ=
s:is until	I@YGL
s:is up	E@q5;
s:is will	<bKLC
s:is with	QD@;_
s:is within	cMDGD
s:is your	;BA<h
s:is ⏎	1?U1d
s:isn't by	jM56D
s:issu expiry	OP:Of
s:issu {x}	hEZC4
s:issu ⏎	dDR7D
s:issue :	>KBJc
s:issue de	;G=De
s:issue {x}	aJWB>
s:issue ⏎	PGa=I
s:ist zum	JLNa?
s:ist {x}	4Kc;G
s:it .	>H8aT
s:it a	[M^6@
s:it arrive	ANHFa
s:it at	PK9YK
s:it be	I:^"T
s:it before	dLa25
s:it by	bB&QE
s:it due	BMEAd
s:it for	]Jc;8
s:it from	<LV?Z
s:it good	AMT?a
s:it here	aOEBF
s:it i	@NXJU
s:it later	hM6P5
s:it made	cLZJ7
s:it me	nND58
s:it monday	DN=>f
s:it no	HL68i
s:it not	>O^:W
s:it now	[M<a=
s:it on	5TW,Z
s:it or	[ND2P
s:it paid	fOIK;
s:it so	DOJaC
s:it take	NC;WW
s:it the	EB/^a
s:it to	SGX6P
s:it two	HOaIC
s:it until	SLZ:M
s:it us	JK0aI
s:it we	[M<^3
s:it with	UFRY<
s:it you	iN@>;
s:it your	P+?SW
s:it {x}	;CMXW
s:it ¤	]K<5Q
s:it ⏎	aBW1G
s:it'll in	:EC=i
s:it's by	cODG?
s:it's in	aLG@D
s:it's on	8Ic?F
s:it's until	:KV?S
s:its .	>MaDS
s:its and	@LHKb
s:its by	GK;RX
s:its on	J=U2S
s:jahresbeitrag #	IaHJ?
s:jahresbetrag eur	bGKI>
s:jan #	eKGI<
s:je is	;D16o
s:je ⏎	;DHLe
s:john ⏎	@MAIf
s:julie ⏎	LL=Me
s:juror ⏎	EM@^J
s:jury on	LOBLa
s:jury ⏎	EM7bP
s:just #	?KHJb
s:just nudge	JOdE;
s:k ⏎	<H[7R
s:katz :	@K9Ai
s:keep the	QJaAB
s:kg r	@MFOc
s:kids free	FKAAa
s:kindly by	MKGc6
s:kindly it	eOKJ<
s:kindly payment	bKKEB
s:kindly that	UOaE>
s:kindly this	bMFU4
s:kitchen {x}	BOHaE
s:kl ⏎	<I]DG
s:know number	RM<]I
s:konto .	>aD?S
s:kontoauszug #	DJHIc
s:krankengeld fest	AIMNa
s:krijgt #	;JEBe
s:ksh .	IN;@d
s:ksh receiv	AOMJa
s:ksh {x}	eJEK<
s:ksh ⏎	_C27O
s:kundennummer #	>BP?W
s:kyle born	HHBGc
s:können bis	?KZa:
s:kündigung am	?KSHU
s:l d	JNBNb
s:l ⏎	DMEIb
s:la .	7ITZK
s:la :	3J?@q
s:la ante	XK:OJ
s:la de	d:]O3
s:la del	AI1<j
s:la des	KOKAa
s:la disdetta	;I8;j
s:la el	dI7AB
s:la le	[KZJ?
s:la olmo	@MTFR
s:la patente	HL0Io
s:la que	?MCHc
s:la se	TH<<[
s:la sera	5a86]
s:landlord the	NIV@Q
s:landlord until	CN<Ef
s:landlord you	@OBNe
s:lane :	BPLLa
s:lane ⏎	UK:aH
s:las empiezan	EKBAa
s:last !	[KA@O
s:last #	KaDL<
s:last .	QOcK;
s:last :	H@O([
s:last at	EM=Be
s:last by	XH:2W
s:last day	E>i6@
s:last for	c6L_4
s:last increase	<LKLe
s:last is	PJa@A
s:last of	R@Z*H
s:last on	@CXXL
s:last payment	EaVO@
s:last receiv	9I=Il
s:last to	K@Jk8
s:last was	9I6Co
s:last with	8K^YA
s:last without	cMHE<
s:last work	CL0@r
s:last year	>L^CJ
s:last you	YNaB8
s:last your	5D_:K
s:last {x}	LEcQ5
s:late :	aNG?I
s:late of	dIHJA
s:later .	FNEFc
s:later the	fLG>=
s:later {x}	>LAT_
s:latest .	8IF?k
s:lawn ⏎	ED>?d
s:le .	V>R@N
s:le accreditato	@MLM_
s:le de	TSY2E
s:le el	:L;=i
s:le et	OI<YL
s:le la	1KC9q
s:le que	aN><D
s:le sera	;G:_P
s:le versement	@MGAd
s:le ⏎	G:NSP
s:lease is	>LaJD
s:lease on	EMhI<
s:lease the	<JREU
s:lease up	?IYCM
s:lease your	CKfJ9
s:lease {x}	TK3_G
s:lease ⏎	FJ7Ji
s:leav account	r@?I-
s:leav bank	eBBX7
s:leav on	/HU:b
s:leav {x}	IMB<g
s:leave :	DLEEc
s:leave by	>Kd@=
s:leave in	eL=9E
s:leave on	VGW7M
s:leave remain	DLeC=
s:leave to	GOGKa
s:leave {x}	=N_IF
s:lebensmonate bis	CMILa
s:ledger #	?LIId
s:left #	EMeJ>
s:left from	WI7]I
s:left the	[M_B7
s:left your	FMaF@
s:left ⏎	6FZ6V
s:les de	[G85R
s:less #	;NRaK
s:lesson on	RMY>L
s:lesson ¤	DJ<@h
s:let have	TG%[G
s:let know	"I__6
s:let office	BOAbA
s:level at	eL:8D
s:levy #	gJFF<
s:levy ¤	fHKL:
s:licence #	;Hi6?
s:licence be	FLbH?
s:licence from	ML?Nb
s:licence hold	FNaM?
s:licence occupy	ENcH>
s:licence the	0EM=_
s:licence you	INiC;
s:licence your	GMeK=
s:liebe ⏎	KFCDe
s:lift ⏎	]H34Y
s:limite paiement	cJCI?
s:line #	5ASDc
s:list ⏎	6H;[b
s:loan #	]?1?N
s:loan c	aYEL8
s:loan on	9JYHR
s:loan paid	<MHLc
s:lodg the	_D5OE
s:look .	ENa?M
s:look for	JAB4^
s:look it	PE:JX
s:look the	?M?<i
s:look your	6GB8j
s:loopt op	CGaEB
s:lot ⏎	WG>9Z
s:lovely in	IOIf;
s:límite pago	^H@AH
s:m #	HMCCd
s:m on	UMc@;
s:m verhoeven	DE@Cb
s:m ⏎	RC.bG
s:madame ⏎	:JPJ]
s:made you	WJ@]D
s:made {x}	?K]JN
s:mail a	XMB>Q
s:mail later	@MJDc
s:maintenance ⏎	aIIKA
s:make #	;NIGh
s:make by	RMJZ=
s:make payment	gMFC:
s:mandate cineplay	=BTK]
s:martha example	CJEJa
s:masern röteln	HNFIa
s:material ⏎	AMNNa
s:matteo ⏎	dCIH>
s:maturity ⏎	7L]HO
s:may have	gOKD;
s:may in	QM:TR
s:may the	:LO^K
s:me #	PK;^I
s:me by	YL=a:
s:me it	JOJa;
s:me sat	HOL?]
s:me {x}	AIA<h
s:medical ⏎	LME>f
s:meet the	JM?Df
s:melden sich	BMBaC
s:member #	BHDGa
s:member :	AD=De
s:member the	9NdJH
s:member {x}	ELaX>
s:membership been	>MXIN
s:membership on	WI;=_
s:merci nous	ZH=[7
s:meter #	[JC=S
s:meter ⏎	>LA^J
s:mevrouw wit	JL5Jj
s:mid {x}	GNAIe
s:mile date	HL6Ki
s:mileage #	ENFKa
s:mill ⏎	@L@_I
s:min #	WH[G@
s:minimum #	XHP=P
s:minimum is	GNdO<
s:minimum ¤	C:GAc
s:minorée ¤	bLIL@
s:minut on	EKBKd
s:minut the	CMJFa
s:mise circulation	BMBGe
s:miss of	hKLM7
s:mois décembre	CNACg
s:mon thu	BL>]N
s:mon ⏎	IIIAb
s:monat wir	@LKNa
s:monday .	9NBAi
s:money #	iNJH7
s:money :	9GBaP
s:money be	:MHKe
s:money by	iMD=;
s:money in	dOMD=
s:money the	hMZ<1
s:money your	aNG_8
s:money {x}	;K?Bh
s:monsieur la	INBKa
s:month #	QD>BU
s:month :	9AW^B
s:month be	a><FI
s:month first	'g=GT
s:month from	eJWI9
s:month go	<MaHH
s:month month	FHBRa
s:month of	TaHI<
s:month on	KdPC?
s:month over	Aa8MX
s:month so	iM?B>
s:month the	-EZ3e
s:month your	7EaGZ
s:month {x}	eCkL*
s:month ¤	;LFCg
s:month ⏎	]C%3c
s:monthly #	b7?AF
s:monthly fee	;MEMg
s:monthly parasite	FJAGb
s:monthly pass	CJN>Z
s:monthly ¤	M;:LX
s:more a	FOHFa
s:motion reach	DNKe;
s:motor ⏎	<IUH^
s:move by	BLO5[
s:moved on	<L:Em
s:mr .	B<O9b
s:mr by	=OFh8
s:mr mrs	=BKD^
s:mr the	XN<DU
s:mr your	<Ia[?
s:mr ⏎	:HQ9]
s:mrn #	IM>Ed
s:mrs !	AK@Ed
s:mrs .	Hc89J
s:mrs by	9MFZV
s:mrs ⏎	8HPB]
s:ms your	=NYaG
s:ms ⏎	QGJ?Y
s:mump #	HNEHb
s:must back	aNPG<
s:must be	iNXE2
s:must canada	>Kd@=
s:must done	ZN>YC
s:must in	wL?8,
s:must left	7Mh5G
s:must lodg	>Laa4
s:must out	=KP5[
s:must paid	cI17E
s:must postmark	aNHIA
s:must receiv	bI8SA
s:must renew	DNeH9
s:must replac	@McE<
s:must the	3F%f[
s:must this	VK:QL
s:must us	YEUP@
s:must with	FG9H^
s:must you	.KX8n
s:my by	gKFT0
s:my on	ANGGd
s:n #	HE<=i
s:n .	HN?Kd
s:n osei	WE?HM
s:n ⏎	]@X5A
s:nach :	<I[GN
s:nachzahlung ¤	T5=@]
s:name the	EPKd<
s:natural on	FOcG>
s:nct is	ENbG>
s:nd {x}	ME>[K
s:nd ¤	6eGFX
s:nd ⏎	bBC@E
s:ne pas	3DCCk
s:nearly .	@NKJ]
s:need #	{G@5'
s:need be	4KdRJ
s:need by	kNC<;
s:need pay	>J:@j
s:need ¤	gMFA;
s:need ⏎	MO@Mb
s:net #	,BFKu
s:net .	jIG::
s:net ¤	<]JMW
s:net ⏎	lB86?
s:new #	T_4BP
s:new .	>LDDj
s:new :	>e/RL
s:new by	JC_:J
s:new day	WLPZ?
s:new for	6_>KP
s:new from	[D;VQ
s:new in	6D]5a
s:new is	S[=:T
s:new ny	fDMK<
s:new of	CK=Nh
s:new on	N;1;f
s:new start	@CYEO
s:new will	/=8Aw
s:new ¤	YZJI=
s:new ⏎	?G:;n
s:next #	iADB?
s:next :	VG58W
s:next around	DKAKc
s:next come	/F5fJ
s:next date	W@^>@
s:next day	aI84K
s:next due	);mR7
s:next is	;B3XZ
s:next kin	WKV@E
s:next of	<=]VI
s:next on	PI48a
s:next payment	k86GC
s:next read	6?;9s
s:next to	ZK?4X
s:next will	EH>Kh
s:next {x}	DM=Sa
s:next ¤	W>FKM
s:next ⏎	[N;I[
s:ni #	BLFJa
s:niagara trip	:FHFf
s:nicht .	MY1^A
s:niet .	kG@:8
s:night ¤	?JEHc
s:no !	>KFXX
s:no #	C@a2S
s:no .	dB05X
s:no :	jI7B<
s:no after	=JhC=
s:no be	=JRES
s:no cs	GMIIc
s:no date	l?HK5
s:no debit	aaG?9
s:no fee	;M@>h
s:no for	SK>G_
s:no from	@NBGk
s:no in	:NAV^
s:no need	:MD[]
s:no on	HFD8f
s:no to	8K?Zc
s:no up	>MOFa
s:no will	@DACg
s:no ⏎	KI/Za
s:noch zum	AM_>J
s:normal date	=MEMf
s:normally #	BODMd
s:nos #	HNEDc
s:not :	VJaC:
s:not after	/GaAL
s:not bill	DKADa
s:not deliver	;NKJf
s:not for	^Kc@6
s:not in	bOJa5
s:not on	CJ,?r
s:not receiv	aOLI?
s:not renew	BMeL;
s:not so	YNXM@
s:not the	]JPR>
s:not to	BL/:o
s:not until	JC6Ee
s:not you	:I^S?
s:not ⏎	4>ACs
s:note #	@LIK^
s:noth pay	0JB@q
s:noth the	=L_HM
s:notice #	CJ8Cm
s:notice .	IN=Ki
s:notice :	IJ.?s
s:notice annual	CKA;i
s:notice for	CNBNd
s:notice the	3II;h
s:notice you	DMU>Y
s:notice your	=HSES
s:notice {x}	GO>Lf
s:notice ⏎	PH;8e
s:nous bien	GJFCa
s:nous indemnison	9LLMf
s:nous le	9E7eE
s:nous parvenir	fIFA?
s:nous sur	8eKE@
s:now #	hATZ/
s:now .	CLF=f
s:now by	LL<<Z
s:now it	DMd?<
s:now noth	FNAKa
s:now on	aM@JM
s:now until	cMT>:
s:now ¤	<X>J^
s:nr #	1B]@P
s:number #	^AO9I
s:number be	DCEFd
s:number date	OIB;X
s:number {x}	SM];J
s:nummer rond	?L^>I
s:nur bis	=H_9L
s:nur ¤	8F6?k
s:nurs ⏎	CLbL?
s:ny #	cDNN>
s:o #	ZJ6?R
s:o .	EHaFE
s:o box	EL@Hc
s:objection the	?LCf<
s:of #	WOH4R
s:of %	RKO<T
s:of .	RP:GX
s:of :	G@eKE
s:of account	Z]@J9
s:of and	IE?VV
s:of are	cK.8a
s:of award	^G4JM
s:of bank	[>WAC
s:of bill	9OILi
s:of bond	ANGFa
s:of by	OK;[J
s:of card	FMeL<
s:of company	@MJ;f
s:of date	+<e5I
s:of days	^E[K:
s:of deposit	_OaG9
s:of due	4JKCm
s:of employment	JN<Je
s:of euro	aG>?G
s:of expir	7DaBI
s:of finish	HLaMA
s:of flat	9KaIJ
s:of for	XL>FS
s:of form	ENWZ@
s:of goes	KCaJG
s:of grave	aOOP?
s:of half	@NFLa
s:of holiday	IF@>d
s:of is	aDR>>
s:of ksh	cLGM>
s:of last	<LKLe
s:of lease	CKBLa
s:of letter	=NbNA
s:of library	_H7;U
s:of minut	@J>Gh
s:of month	R[F7M
s:of new	<H?aI
s:of old	IMbJ?
s:of on	K]e2;
s:of parti	:JAGh
s:of passport	IOX_;
s:of pay	6cCY?
s:of pension	=[EJN
s:of per	cNLL>
s:of period	[K8K[
s:of premium	AMfL;
s:of rate	?NDNg
s:of season	;NFI^
s:of to	=BaAR
s:of until	FL=Fe
s:of was	7@IKp
s:of we	@MgH;
s:of wedd	SJ@GS
s:of will	F?+Zh
s:of you	dOKK;
s:of your	7M=Ij
s:of {x}	Z>]4C
s:of ¤	J:>Ja
s:of ⏎	g0[=:
s:off #	@HR<Y
s:off card	O93?c
s:off cheque	W]JM9
s:off direct	BGNMb
s:off electricity	DMFIa
s:off from	@M?@h
s:off monday	IO;Bh
s:off the	_LA@J
s:off you	WI:8^
s:off your	FN=]P
s:off {x}	4J28y
s:off ⏎	;JNPV
s:offer on	JNCMa
s:office later	[NBY;
s:office on	TNaA>
s:office the	PI:>^
s:office to	KN<^F
s:office your	XH;Z@
s:office {x}	5KA;o
s:office ⏎	BL>Ge
s:ohne bis	aJDFB
s:old #	JO9Mi
s:old :	8G/?w
s:old is	aM:AS
s:old ¤	AI=Mf
s:on !	Oa4YE
s:on #	7VNRU
s:on .	I>RNT
s:on :	E<K8_
s:on ;	aD*OK
s:on about	<K<>o
s:on account	L8b8E
s:on after	,FK;o
s:on and	NVU0P
s:on as	HOCKb
s:on back	aKC@F
s:on before	a?FMC
s:on but	eE<4I
s:on by	YG7SJ
s:on card	28Y2i
s:on day	kH<:=
s:on equipment	FOGaA
s:on first	f<8Y8
s:on for	VIZ7G
s:on green	:I>Ah
s:on if	<L>_M
s:on it	6FIYT
s:on just	PN@CU
s:on last	-?MEj
s:on list	=N_BG
s:on new	7fE<G
s:on next	WX5<J
s:on not	QH>CX
s:on of	[7;>U
s:on on	JaDGD
s:on or	CMEIc
s:on phone	CMKFc
s:on roof	?Ia^8
s:on saver	ALaGB
s:on so	cJY19
s:on statement	[J?a;
s:on term	PLY;R
s:on that	eNAF=
s:on the	5CLcQ
s:on two	3GBAl
s:on until	)CE1j
s:on van	RL1]J
s:on way	=]@>a
s:on window	:LXNS
s:on with	7J^CJ
s:on year's	VK5d?
s:on you	NL7_S
s:on your	aKY:@
s:on {x}	=AOUW
s:on ¤	lWGF4
s:once know	^ME@I
s:one .	8LRDe
s:one :	aJ>;M
s:one a	dJAB;
s:one and	EHBf<
s:one by	rLFR,
s:one from	cK;@E
s:one get	RL<Ea
s:one is	cNIGB
s:one on	B?U@W
s:one start	>LaKC
s:one the	;EWaO
s:one to	ZMVK?
s:one you	MMcG:
s:one your	<Ma@L
s:one ⏎	OK<@e
s:online ⏎	FNEBb
s:only #	*HJ=t
s:only a	;LGGf
s:only month	:G>aF
s:only the	_NeC1
s:only up	=KgG@
s:only {x}	>K<?h
s:op #	>L[BT
s:op .	XMDZ?
s:op ⏎	R=GLP
s:open #	1K8Hs
s:open :	?LBaL
s:open at	;LVEV
s:open on	=ITYK
s:open the	4M2Ti
s:open until	CMA;g
s:open {x}	NI=k8
s:open ⏎	aCIMA
s:or #	BF7_M
s:or .	<JCYZ
s:or a	cNFIB
s:or after	PN@CU
s:or by	FE][0
s:or in	aOGO<
s:or it	jNCJ8
s:or the	WK9KN
s:or up	UMc:5
s:or without	=MCWY
s:order :	:aBAG
s:order acc	BaJHA
s:order be	X<9>Y
s:order by	?IDOZ
s:order noon	ALJDc
s:order the	?IEY_
s:order to	EL>Ke
s:order your	AJdH?
s:order {x}	BBB;l
s:original date	DJ@>b
s:other #	MB@B[
s:other .	JL?=b
s:other are	_NZH:
s:other has	;NIDf
s:our #	SA;MV
s:our .	HEX3T
s:our :	.HBCs
s:our account	jMMM6
s:our at	FK6Di
s:our by	[IYW1
s:our clinic	HOJg:
s:our for	4K:[Z
s:our from	;KFBh
s:our in	FOaMB
s:our of	RMABb
s:our on	EGL9a
s:our says	;O?Fm
s:our to	<Kh=<
s:our will	6H@Al
s:our with	?M:Hj
s:our ⏎	CL:_N
s:out #	5EPl:
s:out .	TaP<I
s:out balance	GNJKa
s:out date	>HnE4
s:out it	EJB9g
s:out order	IM=Nd
s:out the	FC?iB
s:out your	a]"?I
s:out {x}	_F:KH
s:out ¤	@CHJd
s:out ⏎	9G5Oo
s:outside .	ANcD@
s:outside door	EMU<Q
s:outstand #	aI<8N
s:over #	8JP]R
s:over last	>K^Y:
s:over s	:NGBk
s:over the	cNLC@
s:over us	OMA>Y
s:over your	X[D@C
s:over ⏎	4KF@n
s:overdue :	CNH9g
s:owe #	^A8?J
s:owe ¤	6GCIl
s:owes #	GK;<a
s:owing #	iIML9
s:owner pay	dONJ=
s:owner unit	?LIId
s:oyo resort	FLGIb
s:p .	I<AWX
s:p a	IObK?
s:pack #	LM=Nd
s:paga el	hG@?9
s:pagado tres	?MMNa
s:page #	6HDEj
s:page of	T?"<d
s:page ⏎	;H:^P
s:paid #	L914a
s:paid .	TA9=W
s:paid :	;F]FO
s:paid after	kN@N5
s:paid by	[I/5T
s:paid card	/@4Bz
s:paid for	?OKOc
s:paid full	IJcDD
s:paid midnight	dM>L=
s:paid off	aMbD4
s:paid on	aL1NR
s:paid or	fMEE?
s:paid thank	<KGFh
s:paid the	^F)XC
s:paid three	aOOP?
s:paid to	@JeD?
s:paid too	<MF?g
s:paid you	YE-UO
s:paid your	2B@Cs
s:paid {x}	EFa8R
s:paid ¤	dIJEA
s:paid ⏎	[@I4K
s:painter on	CNB?d
s:pan #	EMAIb
s:paper the	]N?[;
s:par avant	eMID<
s:par le	XFA7Z
s:parent :	CK=@g
s:park #	GHN:^
s:park a	ENB@d
s:park at	=La;I
s:park is	@MWAU
s:park on	@IHE]
s:park ⏎	>JBFf
s:part labour	8L_CH
s:part paid	<NNNd
s:part the	WL9[E
s:part ¤	cH@LA
s:part ⏎	Z:B8M
s:participation famill	aHIL@
s:parvenir le	aK>AL
s:pass #	RDY?H
s:pass to	BNHJc
s:pass valid	OOaN@
s:pass ¤	a9>KF
s:pass ⏎	?HP7[
s:passport :	bI[:<
s:passport on	BKP>V
s:past after	dLCK?
s:patient #	VJA;Q
s:patient :	FNDLb
s:patient mr	LMCNa
s:patrick's clos	HNJGb
s:pax ⏎	HNIKa
s:pay #	e2,/Q
s:pay :	8G4Cs
s:pay amount	kJCB8
s:pay at	bONK@
s:pay before	SL<;U
s:pay by	hD?8C
s:pay claimant	jNLH6
s:pay date	eOON;
s:pay first	TaMN=
s:pay for	[J:YD
s:pay instalment	fOLM:
s:pay later	gNKJ9
s:pay of	1HGJn
s:pay off	BGNMb
s:pay on	AB:@d
s:pay or	ZF@BL
s:pay penalty	cMLE<
s:pay the	WG>.R
s:pay three	fNMM;
s:pay to	c@>ID
s:pay until	9LTGa
s:pay your	'^==d
s:pay {x}	)J:am
s:pay ¤	S;:;V
s:pay ⏎	a?6EP
s:payable #	_98TM
s:payable :	;MF@f
s:payable advance	aNJGB
s:payable full	lOJM4
s:payable or	YJ@AN
s:payable the	QJ>@U
s:payable three	=OMOd
s:payable two	bNLL>
s:payable you	UG<@T
s:payable your	5D@Ij
s:payable {x}	;EGJj
s:payer le	RG7=W
s:paying bill	aOMF@
s:payment #	Vm406
s:payment .	k?6I=
s:payment :	2067v
s:payment account	p>KF4
s:payment approv	k>FK7
s:payment be	EZ55Z
s:payment by	tF?C,
s:payment clear	aMLIA
s:payment date	a2<=F
s:payment due	Gb?>K
s:payment for	c5EKF
s:payment on	-eGIM
s:payment reach	JJG8^
s:payment the	HB?@a
s:payment to	SDA<U
s:payment you	D>:9d
s:payment your	Ig[J0
s:payment {x}	C=4U^
s:payment ¤	H^9UN
s:payment ⏎	f676F
s:paynow ¤	?K_HN
s:payout #	0??Fq
s:penalty ¤	fNEJ=
s:pencill in	HOHAd
s:pennine bank	CE;Bh
s:pension #	2GJLo
s:pension up	HNAMa
s:people .	_N?KC
s:per .	_EaR1
s:per ⏎	XE]=B
s:period :	AL3Mn
s:period amount	=KKMg
s:period charge	EL@Ng
s:period on	_KVJ:
s:period the	KH8Ii
s:period to	T@Z?F
s:period {x}	IT^=F
s:period ⏎	?H]ZB
s:periodo :	WI=DO
s:periodo del	DOHFd
s:periodo facturación	CMBIe
s:periodo {x}	YL>HS
s:permit the	?LdEA
s:permit to	KMpJ/
s:permit ⏎	[N:aB
s:personal .	aM=EF
s:pesa show	YLH@Q
s:pet ⏎	X>R>M
s:phone is	SO^M>
s:phone on	AEC@g
s:phone the	CN>Q^
s:physiotherapy session	?LG;h
s:pick from	@J;@i
s:pick until	?L=eD
s:pick up	OK9?[
s:piece #	AIGKa
s:plac {x}	EOGGc
s:place the	RLaW:
s:place to	PK>b<
s:plan #	LM_1K
s:plan .	EKaHB
s:plan :	Z55YG
s:plan be	aKEHD
s:plan by	B=4Sb
s:plan next	f:EL=
s:plan on	UCK>T
s:plan you	FM?aS
s:plan your	JKhH7
s:plate on	EIHJa
s:plazo el	eNKN;
s:plazo ⏎	J<::c
s:please and	<M[JU
s:please before	RLa<:
s:please by	]D75Y
s:please in	RNEe2
s:please it	FC,k'
s:please or	UIE:[
s:please that	bM?<H
s:please the	3W?wD
s:please this	dIS9=
s:please us	pE1>B
s:please your	=D^g=
s:please ¤	kGH<8
s:plot :	HK<aS
s:plot b	?K;Bh
s:pls by	aMJE?
s:plus .	>K8>h
s:plus le	R?LMO
s:pm {x}	8K8]P
s:pm ⏎	<K?XT
s:po #	OBW=O
s:point #	>H:?l
s:policy #	;FSFS
s:policy .	6KZHQ
s:policy :	<FkB:
s:policy date	@IPC[
s:policy on	<HPAW
s:policy {x}	aLuK'
s:policy ⏎	CL;Hk
s:pop and	TJA?Y
s:por ante	aNHa4
s:post back	;ODi<
s:post you	AKZ9W
s:post ⏎	]L@WA
s:postmark later	gNFA=
s:pour période	CMHLa
s:power attorney	EMaLB
s:power be	RM>B[
s:premis #	HN:Mg
s:premium #	aD[@@
s:premium date	aNGLD
s:premium due	SN=DS
s:premium ⏎	a;7CI
s:prend le	>E[@L
s:present runs	IOeO<
s:president title	EMCKb
s:previou #	AKNNa
s:previou {x}	MOBJa
s:previou ¤	4DNOl
s:pric until	EM>Ic
s:price #	:HJGa
s:price due	rIB</
s:price on	:I7Kl
s:price one	CN?Ce
s:price to	PK=FY
s:print :	@LC>m
s:promis pay	?OIAc
s:promoción del	EM@Ie
s:provisionnell ⏎	lIKL5
s:prélèvement #	a[HL2
s:prélèveron votre	8eKE@
s:próxima :	;DY=T
s:pump ⏎	@L7]Q
s:purevax vaccine	ILDCb
s:put on	^E1RG
s:put right	aNGAE
s:période {x}	EM;Ke
s:qty ⏎	FNLBc
s:quarter {x}	^N>HO
s:que están	?MMNa
s:queda en	eNKN;
s:quote until	?M7Gi
s:r #	lD=0A
s:r adeyemi	4jHE:
s:r paid	>N?Lg
s:r ⏎	TH63[
s:ra bonfanti	FICCa
s:ra ⏎	GIB@f
s:rabi #	ILDCb
s:rabi :	>K5aF
s:rabi given	DHJ:]
s:ran on	CL:Jg
s:rata il	bLFG>
s:rate #	N<KCX
s:rate are	@K9If
s:rate from	AN>Ni
s:rate the	bM[N7
s:rate your	4IpG6
s:rate ¤	eHBL=
s:rate ⏎	5KOAc
s:rather it	AJ;j9
s:raúl sanz	CL>Fg
s:re invoice	=OMHd
s:reach .	cLAEB
s:reach bank	BGIBb
s:reach by	VB(OT
s:reach in	AOKFc
s:reach on	<IQ@b
s:reach treasurer	FMBCd
s:reach ⏎	VEf99
s:read #	cKGDB
s:read .	^N[D<
s:read :	EN<Jh
s:read {x}	UL7A_
s:read ⏎	AE:;j
s:ready collection	a<@7G
s:ready ⏎	@OaFG
s:rebate #	lKGK4
s:recall ⏎	CL=Ca
s:receipt #	>LBBn
s:receipt :	CMDHi
s:receiv #	IC?6c
s:receiv the	YMA]8
s:receiv you	hLLM:
s:receiv {x}	IL<Af
s:receiv ⏎	0DUE^
s:receive #	BGEIa
s:rechnung #	>F5Bl
s:rechnung .	JNGNa
s:rechnungsbetrag #	_NMN@
s:rechnungsbetrag ¤	cKHJ=
s:rechnungszeitraum {x}	IL?Ed
s:recibo #	3KHLm
s:record to	KN=Kc
s:record your	<NHaB
s:record {x}	KO:Lg
s:ref #	6FOCa
s:reference #	gE8C@
s:reference :	BLIKa
s:reference ⏎	HLBIc
s:refill #	>K]BL
s:refund #	<F>8l
s:refund :	BKCFb
s:refund mila	9JLLg
s:refund the	XL>>O
s:refund {x}	AKF@d
s:refund ¤	8HHEj
s:register #	:NE][
s:register your	OO@Ka
s:registration a	?JVHP
s:registration on	aJRI=
s:registration {x}	dKhC.
s:reiseversicherung am	>EX?O
s:releas {x}	1M?Dq
s:relevé compte	BGAFd
s:relevé compteur	@H@Cc
s:rely medical	FOGaA
s:remain #	SGb?1
s:remain .	aL9Y<
s:remain force	INcK>
s:remain until	7LWFS
s:remainder #	NIH_8
s:remedio ⏎	JLAFb
s:remind that	PMbE:
s:reminder {x}	9LMHg
s:remittance #	AJNOa
s:renew it	<JUHT
s:renew the	bKWC;
s:renew your	=F^HF
s:renew ⏎	_a<M;
s:renewal policy	MNAOa
s:renewal ¤	gNKK8
s:renewal ⏎	aIGKB
s:renshaw {x}	KJEIb
s:rent #	h>4?C
s:rent flat	FOEJa
s:rent for	fKA?A
s:rent not	IC>=b
s:rent plot	IOFLa
s:rent the	]F9:M
s:rent we	CNIKc
s:rent you	dMWK6
s:rent {x}	BNJKe
s:rent ⏎	@NKOb
s:rental #	>^=KS
s:rente ¤	@LKNa
s:repartido tres	eNKN;
s:replacement should	?LC?a
s:replacement ¤	gNLF:
s:reply by	AOFk4
s:reply this	FOFb?
s:report :	EM>Al
s:request you	[M?AP
s:request ⏎	<F<?k
s:requir pay	bNMO?
s:reserv you	GPBId
s:resident the	AM:Gi
s:rest be	@NJFb
s:rest {x}	7G>:p
s:restart {x}	eM=B?
s:restmüll {x}	JN=Lg
s:result be	BHECd
s:retail #	IN@Ma
s:retta matteo	dCIH>
s:return #	iIIA:
s:return by	>JBeA
s:return the	SK7O[
s:return to	CI?<h
s:return you	5IA<l
s:return ⏎	EJ[?N
s:rev #	CLENa
s:right the	OLR9S
s:rijbewij geldig	IJaG>
s:ring by	=OGcG
s:rm ⏎	QI@BY
s:road #	hJBW5
s:road be	AF8Bi
s:road on	OMY=L
s:road ⏎	<aSZ=
s:roll #	aOMMA
s:roll .	9IOG[
s:roof your	jNNO6
s:room #	;JY9[
s:room the	ENC?e
s:round on	<MCEg
s:round the	AL@Ee
s:rs #	hR"Y8
s:rs .	aJCBD
s:rs due	lNJC3
s:rs is	gLGF:
s:rs ⏎	aA2-N
s:run :	GOaIA
s:runs :	JMiN7
s:runs midnight	VOaO<
s:runs on	Z=l>0
s:runs to	TH>Ba
s:runs {x}	aC9QU
s:régler le	ZB79P
s:réglez réparation	bMMN>
s:réparation #	bMMN>
s:röteln :	HNEHb
s:rückzahlung #	;MMMe
s:s #	W65]L
s:s date	BMABk
s:s montenegro	?IJIb
s:s {x}	AMqK0
s:s ⏎	ILAJf
s:said .	fINC9
s:sale :	AL?Jh
s:sale the	CL@La
s:sale {x}	=M:@l
s:sarà in	@MLM_
s:sat #	7I>5t
s:saturday and	ZND[@
s:save #	ALEIe
s:save %	;J9@h
s:saving ⏎	>L;Gk
s:saw on	EL>Hd
s:say by	4J8fU
s:say the	YI9BV
s:says can	aNO@G
s:says on	ZDJ?K
s:sc ⏎	@IQGU
s:scaffold up	AN@Jc
s:schedul date	P@<VT
s:schedule payment	c@JG?
s:school .	aLEJC
s:school at	CME=h
s:school ⏎	L@OBZ
s:se ante	3IDAm
s:se el	2BM9a
s:se en	PV;DP
s:se le	@EX@Q
s:season on	;NDEh
s:seat a	KJ9WR
s:seat ⏎	?KWCX
s:second #	nJED4
s:second due	ELK=a
s:second of	OH?CV
s:second on	eDAAA
s:second payment	dFML=
s:second ¤	ZAK^4
s:second ⏎	cDX;;
s:secondary ⏎	FMCDe
s:see by	aIB?F
s:see on	UD3:X
s:sehr frau	6BQ>]
s:semesterbeitrag #	VE=IN
s:send #	dIE3O
s:send a	?N>g:
s:send back	3L_EM
s:send before	SK:7]
s:send by	bF4HG
s:send on	BMHHa
s:send photo	=OAcA
s:send the	FNEaD
s:send to	TE9Ha
s:send your	QKSa3
s:send ¤	WGF8R
s:sent the	bMDEG
s:sent your	7H=>n
s:sera .	CJ=]J
s:sera au	=MBLd
s:sera le	:_9;R
s:sera sur	2e8VC
s:seront le	>LJHc
s:server #	BJJNa
s:service #	aMTDB
s:service .	GO?bD
s:service :	2D_,V
s:service be	aK1L_
s:service date	KO7Kj
s:service for	lLKN4
s:service next	SMCa@
s:service on	BLaLA
s:service s	7I_EG
s:service {x}	<K]=L
s:service ⏎	.Be1N
s:set on	M=AAa
s:settl the	iMDA8
s:setzen fest	aFKMB
s:sex ⏎	HK?Fc
s:sg #	KP@Nb
s:shall credit	=DFGh
s:shall for	aI8FW
s:shall in	ZOZL>
s:shall on	3AZ@P
s:shall the	aEZA<
s:shall your	d<;ED
s:shar f	=IKKc
s:share #	aJGIB
s:share the	JI>>]
s:sheet of	9KIJg
s:sheet the	UN>WN
s:should by	XF25X
s:should come	:OIGg
s:should finish	DNAFb
s:should here	aK<HG
s:should in	TKB1Z
s:should it	0J?Bp
s:should the	4ND_R
s:should to	AN>aU
s:should with	JK;QX
s:should you	8L>=k
s:show #	9L9^Y
s:show your	;JFHj
s:shut #	^M@<H
s:shut {x}	GNECc
s:si ante	HKKa=
s:si hasta	aIFIA
s:si payez	dBGC@
s:sich bis	@MGb?
s:sie #	=G:9l
s:sie .	CJ;=h
s:sie am	XC?VH
s:sie aus	@LKNa
s:sie betrag	aIFDH
s:sie bis	<IVOW
s:sie bitte	]K>U6
s:sie das	VG@RN
s:sie für	CMILa
s:sie nicht	8]W?J
s:sie rechnungsbetrag	aMLJ?
s:sie zum	CI7hC
s:sie ¤	_D=CI
s:sig teresa	FICCa
s:sign and	:K;WY
s:sign before	;NBVZ
s:sign by	7J7Fk
s:sign the	9J9:o
s:sign {x}	WL;BV
s:since .	DKha2
s:since and	>NS]H
s:since ⏎	8GR:X
s:small check	@KLNb
s:snow ⏎	CMGJc
s:so #	bDBCE
s:so .	XIR=L
s:so as	eOIC>
s:so can	;KGAg
s:so come	<MaAY
s:so do	dM_<0
s:so i	^NBa8
s:so is	KK><e
s:so it	gMDS9
s:so need	XIa<2
s:so to	_ND:O
s:so we	^K;T>
s:so will	?JcGG
s:so you	bKOIA
s:so your	bNH@G
s:soit plus	cOABB
s:sold not	HNEBc
s:sold your	<MTIX
s:solde au	>JEHc
s:sorry the	BMGMc
s:sort by	iMG@:
s:souscrit {x}	<IT:S
s:special for	bNMN?
s:spend #	:KCFk
s:spend before	>I^<N
s:spořicího ⏎	<IKHd
s:spätesten {x}	:HDZW
s:sr %	DN<Jh
s:st due	lMON3
s:st hospital	ELC=j
s:st scout	JMEFd
s:st ¤	GfLM1
s:staat .	9HFJh
s:stall the	<MEH_
s:stamp your	@GW@M
s:stand on	PLaL@
s:stand ⏎	<M<Dm
s:start #	DNN=V
s:start .	[I:Ec
s:start again	GOLGa
s:start and	COdM=
s:start on	T<3^J
s:start your	>K8Ji
s:start {x}	8ITBS
s:start ⏎	;D^;K
s:state of	LMKEa
s:statement :	KJ3Dh
s:statement account	6L>Gp
s:statement be	@JGKf
s:statement for	?L?Ig
s:statement the	>OGaH
s:statement to	IL?Eb
s:statement your	DM9Ji
s:statement {x}	AI4En
s:statu #	VC8HU
s:statu active	EKbJ=
s:statu approv	<HFFe
s:statu ⏎	DH;<f
s:stay h	EOENa
s:stay until	6L8@n
s:stay {x}	cI>EA
s:steht .	AIMNa
s:still .	bNACC
s:still after	[K>EK
s:still claim	?MMWL
s:still on	dJBF@
s:still the	[N@_8
s:still to	UN?JR
s:still ¤	@KOJ]
s:stop at	?NYHQ
s:stop on	CKcE@
s:stop the	?J^IK
s:straight the	:LGEg
s:street #	HO?Kf
s:street date	aNKIB
s:street on	?K=_K
s:street {x}	JO@?h
s:street ⏎	aLIFD
s:student :	GL;Ke
s:student is	JJR6V
s:student ⏎	INeM;
s:su de	EDh<?
s:su el	UT4AN
s:subs ¤	eNJH<
s:subscription on	BJeJ<
s:such .	:I:@j
s:sum be	bOLC@
s:summon appear	BNFHd
s:sunday thursday	BOGBb
s:supplement #	CNMNa
s:supply be	IN;Ci
s:sur compte	F[8QI
s:surgery flu	IOIBa
s:svp of	HOEMa
s:switch on	>HSJT
s:t ⏎	7JYIT
s:table #	DMEcA
s:take #	<h<KD
s:take from	[1FLS
s:take of	MJC@a
s:take on	W868b
s:take to	dK;P;
s:take up	?MCS^
s:taken of	^aBC:
s:taken on	9^=MS
s:taken the	PE@EY
s:taken your	Mh9O?
s:tan ling	BC@Bb
s:tard {x}	ENF?b
s:tax #	N?8@]
s:tax %	;NFNf
s:tax :	CGS?W
s:tax ended	>NDKe
s:tax ending	CK4Lh
s:tax for	:K4=q
s:tax net	AMJMb
s:tax of	CNJIa
s:tax on	YM_M:
s:tax the	VLQ=L
s:tax to	3K_EF
s:tax your	6NFEg
s:tax ¤	ME<HW
s:tax ⏎	Y@O5O
s:tb #	DLHNa
s:te door	fMNO:
s:te vóór	ZD>;M
s:tel #	CM@Kd
s:tell by	+GWh&
s:tell of	IOBaA
s:tell what	HO?b@
s:ten days	4M;Nk
s:tenancy #	]LbG5
s:tenancy on	IM9Ji
s:tenancy the	9KgF<
s:tenancy ⏎	AK=Ff
s:teresa nata	FICCa
s:term #	q<RF/
s:term :	5KC?g
s:term clos	9M=Eh
s:term for	WK^D?
s:term from	;MaLC
s:term on	:LaCL
s:term open	GOGLa
s:term to	ULY@G
s:term {x}	/IQ9h
s:term ⏎	VIV8M
s:terug ⏎	@JCBb
s:teruggaaf m	=KMOc
s:test on	FJ=?h
s:test ⏎	?KKVS
s:th .	_MF]6
s:th each	4cHHI
s:than .	SL<MY
s:than on	HM>a@
s:than paid	eFLI>
s:thank !	>EC=j
s:thank .	PK8TS
s:thank choos	cHBME
s:thank for	DD7?j
s:thank mr	?MLNb
s:thank your	<LD]T
s:thank ⏎	HI:9a
s:that #	dD@:G
s:that .	VL[Q>
s:that by	WF*a;
s:that can	7MQ.b
s:that due	RM<;Y
s:that have	RMQa=
s:that hold	RLU6S
s:that is	ZL^J9
s:that on	>NT_K
s:that passport	JNnD1
s:that the	8IZ]A
s:that third	cNFJ=
s:that to	ALN9a
s:that until	[O[B;
s:that us	dM;>D
s:that will	CNJNa
s:that work	LN?aG
s:that you	=NfHF
s:that your	;KGHg
s:that {x}	fNE=>
s:the !	@F8ZU
s:the #	X0U>N
s:the %	SO^K@
s:the .	^0>>V
s:the :	^;QKD
s:the ;	ZMW;G
s:the a	bMI^4
s:the about	6K7]Z
s:the account	rG5W-
s:the after	a[YL-
s:the and	H?X]F
s:the are	BA-'n
s:the asking	1MFBm
s:the assessment	EOLJa
s:the at	lED%E
s:the back	GDl7D
s:the bank	^E=>J
s:the before	mB'T:
s:the begin	]M^I;
s:the being	QAa?F
s:the below	QJ6N_
s:the board	^MF[=
s:the bond	?MPYO
s:the book	jJ6=>
s:the box	Z>S?L
s:the by	T==f;
s:the call	aLFY>
s:the car	DOW^@
s:the card	8Dq;=
s:the centre	:I86p
s:the certificate	AJdDA
s:the claim	aMIP@
s:the clas	KN?Aa
s:the clear	YND@T
s:the clos	kHLX0
s:the come	XHa8C
s:the company	aL8ET
s:the contract	MJE4^
s:the corner	aMKH@
s:the cost	hMG=;
s:the coupon	^N>HO
s:the course	8J;^T
s:the court	YI=9P
s:the cut	BL8Jj
s:the date	<J4Hn
s:the dated	NH2Ca
s:the day	VEbL;
s:the days	dK17P
s:the debit	5aECW
s:the desk	VL=YD
s:the driver's	VN><X
s:the due	<G9+r
s:the ended	>K?Ig
s:the ending	UUW>D
s:the ends	aL^E<
s:the fee	e@15F
s:the fees	=M_IP
s:the figure	X^IF>
s:the finish	:KlH7
s:the fixed	=LZHO
s:the flat	7L;Dk
s:the follow	aNJFD
s:the for	L:@N]
s:the form	7MBk:
s:the from	:EOVa
s:the fund	]K@=L
s:the gate	:JDEg
s:the gave	OIE@Y
s:the gets	aG89M
s:the give	]I7;O
s:the go	HE?4g
s:the goes	WMK>N
s:the group	GMD@e
s:the half	mLJ@6
s:the has	J@:"q
s:the hold	KM@Ca
s:the holiday	NE@BZ
s:the home	KN>Cb
s:the house	UJ;OS
s:the i	6M?Fl
s:the if	5MHOc
s:the in	@ATLS
s:the insurance	GKpJ/
s:the interest	9HeI@
s:the is	R8C:Z
s:the isn't	jNDC6
s:the know	;L9cP
s:the last	?KCDc
s:the lease	:aU<F
s:the leav	MG>E[
s:the lesson	THY:H
s:the letter	dKII?
s:the library	BN^[>
s:the licence	<JW:T
s:the list	8ICYX
s:the loan	dH]N8
s:the man	[IA?K
s:the market	7MRG[
s:the match	7IJ>k
s:the matur	@Oc[:
s:the meet	_JE=G
s:the money	^H?CH
s:the month	8J_EN
s:the must	5A<:o
s:the night	COCJc
s:the no	@JNZO
s:the not	XL;3V
s:the notice	?ODHd
s:the number	CMa?K
s:the of	XKQ;M
s:the office	iEAf+
s:the officer	BMPg4
s:the one	SAR8Q
s:the open	7G94s
s:the or	hMT8;
s:the orchard	;LDBk
s:the out	]L4SK
s:the pack	ZNS;K
s:the park	EL<@f
s:the part	9I2<m
s:the payment	FVc/H
s:the period	YA;C]
s:the person	=JL@a
s:the plan	;Jh@=
s:the plann	BCKIg
s:the please	XKI?T
s:the pot	TLH?S
s:the price	Qaa76
s:the quarter	aMOO@
s:the r	aK?;K
s:the rent	cE2FF
s:the report	,M[]L
s:the road	FA=aB
s:the roof	QK8@e
s:the rota	AOJe<
s:the run	8FCaM
s:the runs	(DK:a
s:the said	eJDE;
s:the says	WK[=B
s:the season	YO;Da
s:the service	]MWZ6
s:the shall	FB9Ce
s:the shop	aMBDE
s:the should	1JHRb
s:the show	aL@DJ
s:the shown	@CMMd
s:the shut	VGT<J
s:the side	8M>Bk
s:the since	DNEJd
s:the sits	>JD8h
s:the slip	SH@e6
s:the st	aKDJC
s:the start	WHB-X
s:the station	AJ8>j
s:the stop	7Ge=D
s:the sum	XF;>T
s:the tax	gI6G@
s:the team	TI@XJ
s:the term	BBI5a
s:the th	Y[69H
s:the that	CA,Rj
s:the the	a7/7M
s:the three	[N<FT
s:the ticket	?Lj>8
s:the till	kME?6
s:the to	Y?OGI
s:the two	aKaI6
s:the under	FObJA
s:the until	1@V[M
s:the want	LKV6U
s:the was	"GWR[
s:the water	<I>Bh
s:the we	kFF?=
s:the week	7LfH@
s:the were	@OLMc
s:the which	aNHAC
s:the will	9,1>|
s:the with	TA-dF
s:the within	ANHaE
s:the would	NKG;Z
s:the year	SD]:B
s:the you	L@U0T
s:the {x}	YMN@O
s:the ¤	ed316
s:the ⏎	U6<VP
s:their #	NMM?W
s:their to	TK:S[
s:them on	?NEEa
s:then #	a6HLQ
s:then it	FMBCa
s:there be	>J>?l
s:there noth	<MKJg
s:therefore on	_KZF<
s:these :	bFHM@
s:they on	GKaF@
s:they'll on	<J5l8
s:third the	aNIAC
s:this #	=IEFd
s:this .	aA0ZG
s:this :	FBS9a
s:this ?	>JWUC
s:this agreement	IMCIe
s:this are	CMBIb
s:this back	fMF9G
s:this be	N[T>H
s:this by	K@SPP
s:this cover	=L1Jr
s:this direct	AeNG9
s:this for	>KbCF
s:this from	aOIGC
s:this is	C@[1Y
s:this not	DJ;S]
s:this price	KOaOA
s:this shall	6Fa?P
s:this since	ELCIa
s:this so	GKP@Z
s:this taken	bLDDC
s:this the	XGX;F
s:this to	DIGHa
s:this until	RDS6O
s:this what	8aHKJ
s:this you	UK>YH
s:this your	IX=EU
s:this ¤	N;DA[
s:this ⏎	GI;Ef
s:three .	UCN5S
s:three :	IF>E_
s:three and	LI^@H
s:three are	TOaK@
s:three charg	@IKNa
s:three for	;NBHj
s:three of	QGA?V
s:through .	HLZ?O
s:through {x}	eL=D>
s:tick box	FODaD
s:ticket #	>KTB[
s:ticket .	<M=Ki
s:ticket :	]J;<K
s:ticket be	?K@_H
s:ticket the	OHT:R
s:ticket to	=KMd<
s:ticket you	@O^GG
s:tiene hasta	;KZCO
s:till med	:EP:Z
s:time compliance	XH;A^
s:time pay	jMEM3
s:time sunday	?MJH_
s:time the	SIVX?
s:time to	aMHK:
s:time we	cOLGA
s:time ⏎	DKD=h
s:title svp	HOEMa
s:to #	T[ZL>
s:to %	BK6Gm
s:to :	N3A"a
s:to a	A>:lG
s:to account	&Y5?m
s:to again	:MBcI
s:to all	:L=@h
s:to am	>J=@m
s:to any	9MXAa
s:to anyth	KM@Ba
s:to as	;NDbE
s:to away	8NKIb
s:to back	^M<QA
s:to bank	D7<Tc
s:to before	KH/RZ
s:to by	O?=TT
s:to card	DJA4g
s:to check	@KWMR
s:to clear	lNGC3
s:to close	<IR>T
s:to court	HN;k2
s:to debit	?]Ga:
s:to door	EJIBa
s:to effect	CLdAA
s:to end	,F_9M
s:to ends	EL?_L
s:to for	?_SW@
s:to form	UME=P
s:to from	MD0Qa
s:to given	bK>a0
s:to hand	KIAaH
s:to here	eOHD<
s:to in	bE:HJ
s:to is	>MZDM
s:to it	i;"1V
s:to last	CM?Fb
s:to lodg	XK=U@
s:to member	6N^FT
s:to mrs	bIFLC
s:to natural	FOcG>
s:to off	:Ma;Z
s:to office	?OGe<
s:to on	G?CAd
s:to our	/H]XL
s:to out	4Fb9O
s:to paid	cD@6I
s:to pm	?Ma]9
s:to public	?N<Ci
s:to renew	DMgI9
s:to rent	mIAC4
s:to return	6KE_W
s:to road	]N:?S
s:to rs	aNKJA
s:to saving	=aFLO
s:to settl	yJ:4)
s:to shop	cLW@9
s:to should	KNaa1
s:to sign	eJ??@
s:to so	6N_QE
s:to start	:LF@j
s:to submitt	:L9i;
s:to summon	FOFb?
s:to that	KJN7[
s:to the	E9HIa
s:to their	fJF;?
s:to them	9LNb?
s:to there	_MXL@
s:to this	iG:4E
s:to to	eMX[3
s:to under	IMaLC
s:to until	"Cak6
s:to up	&:YaJ
s:to us	^H7QH
s:to visa	RW>IL
s:to with	_IML<
s:to within	NME<Z
s:to without	[LDW?
s:to you	"F?T~
s:to your	e-N@H
s:to {x}	4I[EX
s:to ¤	KJ=-_
s:to ⏎	@V8aO
s:told pay	SNJ?R
s:toll #	;NNOf
s:toll :	Ha5aA
s:top of	8bBLF
s:top on	C?@Kf
s:top up	lG;D:
s:topical contr	FJAGb
s:tot met	K@WWC
s:total #	X^:+G
s:total .	cJGCA
s:total :	C0F=f
s:total due	fUC>:
s:total kg	AIGKa
s:total ¤	@h.QM
s:total ⏎	dIHE=
s:totale ¤	XR/AM
s:toward due	8MF=h
s:town by	eMHGD
s:tramitado baja	AK:Fd
s:tran #	>I=Cf
s:transaction {x}	5M>=k
s:transfer small	BLMOa
s:travel ⏎	?HS]C
s:treatment ¤	;NDNg
s:trial on	[@QDJ
s:trip :	=JcFE
s:trip the	gHE>N
s:troi ⏎	SE=@W
s:try card	jA>G6
s:tuition year	pJGL/
s:tuition ¤	dLKN<
s:turn a	aLOI<
s:turn by	<MD<f
s:turn on	HN>Lf
s:turn so	ZMaJ5
s:twelve month	@KVLO
s:two #	LJ9Ia
s:two .	>Fo=:
s:two :	YC>CO
s:two and	4JRTU
s:two be	aK@;P
s:two before	Nc7C:
s:two by	aLJW?
s:two for	4J<aT
s:two from	GNBGd
s:two of	aH9DN
s:two ¤	aG]L9
s:type .	AI@:j
s:type ⏎	ILaDD
s:u :	;MGDj
s:u bedrag	aMJCD
s:u de	YIM:L
s:u het	RM:?^
s:u niet	@I@WX
s:u op	^A58Q
s:uhr .	7F>>k
s:uhr ⏎	@NFaI
s:uiterste :	aI?^9
s:um bis	eIB8E
s:um uhr	<HBEg
s:umlage #	dNNN;
s:un .	AHS6Z
s:un de	9L_FH
s:und :	CKHJa
s:und ⏎	?I9Ch
s:under #	:IHIb
s:under s	WG<CT
s:unit on	BKBAg
s:unit s	?IJIb
s:unit ⏎	4_W<E
s:unles #	kM>J<
s:unles is	iM;I9
s:unles tell	:Lh;C
s:uns .	CL2>n
s:until .	,ZGGb
s:until :	;NkF8
s:until pm	:N<Aj
s:up #	G]K2Q
s:up .	KJC:]
s:up book	FNDDb
s:up date	_Na@7
s:up due	7E9l7
s:up friday	9MKC]
s:up midnight	aOXM<
s:up on	DLDJa
s:up the	eET3A
s:up you	aH@FI
s:up your	aLaG:
s:up {x}	9?%0}
s:up ¤	31:_b
s:up ⏎	]IY;D
s:upcom order	BaJHA
s:upi ⏎	CLcH@
s:ursina geb	HKDHb
s:us #	a:Ia;
s:us any	GOAb?
s:us by	SMYI8
s:us in	INg;A
s:us later	SN?ZF
s:us look	ANGaB
s:us on	@IEAb
s:us or	SN]C=
s:us that	>J9Fl
s:us the	fIM2@
s:us this	hMD;=
s:us you	HN5cI
s:us your	UJ7Pa
s:us {x}	2EY1g
s:us ¤	dHIJ=
s:us ⏎	XH;<V
s:usd #	CKIMb
s:use #	ANAaB
s:use before	?KZ=P
s:use by	8Hj7F
s:use the	BNcY4
s:used #	?I8Ch
s:used the	:GNJ[
s:used to	?NM?^
s:usual new	FKICc
s:utbetalningsplan signe	5IJIi
s:uw is	>DZ=R
s:uw op	?G1;l
s:uw van	9I<<l
s:uw verloopt	CGeC8
s:v #	?L:?j
s:v ⏎	KM<Me
s:vaccination ⏎	DF?XV
s:vaccine year	ILDCb
s:valid #	;LVJT
s:valid :	<D]6I
s:valid to	>LW:R
s:valid until	LN<Ke
s:valid {x}	?Fd7C
s:validity your	ENdF=
s:value #	6F_b;
s:van #	>8E2j
s:van .	<K6aX
s:van tot	HMZ@K
s:van ⏎	WJ:aP
s:vat #	[U;GZ
s:vehicle #	6GV=Z
s:vehicle for	@MZKJ
s:versicherungsbeiträge das	bIJJ?
s:verwarnungsgeld #	SL@FR
s:vic issue	FNGNa
s:view ⏎	KNLEa
s:vigor el	=MXFO
s:visa #	<JXHV
s:visa file	@IKNa
s:visa you	LOeM;
s:vom bis	?HV?S
s:vom ist	LO=Mc
s:von eur	L;?C_
s:von euro	U_?@C
s:von konto	TaDH=
s:von ¤	T158]
s:vote the	=MEYS
s:vote your	EKDAa
s:votre :	Rd=_1
s:votre a	:C;;h
s:votre avant	]IF]8
s:votre de	KWV7K
s:votre du	<E>Fk
s:votre est	ADE>c
s:votre le	OO;6V
s:votre santé	FL6Kh
s:voucher #	?JAIe
s:voucher ⏎	aLWF;
s:vous #	4JCGl
s:vous avant	aM:@X
s:vous de	bFL4A
s:vous jusqu'au	YC6_/
s:vous la	aLKIB
s:vous le	<Ma=K
s:válida el	<HFC_
s:výpi spořicího	<IKHd
s:výpi účtu	:GGEf
s:wage #	:IQNd
s:wage be	@KJLb
s:want #	hKA>>
s:want by	^OKZ;
s:want money	QKA@V
s:ward #	GNDMc
s:ward {x}	FMDKb
s:was #	2JMBe
s:was and	KOcL>
s:was before	KN9Kf
s:was by	>D3Pj
s:was for	1KgFK
s:was in	8L;Im
s:was on	LDJ<_
s:was out	EN=Ke
s:was to	Q>3<c
s:was with	FMBLc
s:was {x}	QK??[
s:was ⏎	=JA@g
s:water be	FJ;Mg
s:water the	9IcCF
s:water ⏎	aHADE
s:we #	Z=U9H
s:we .	aLaY2
s:we :	?LONc
s:we a	>NH_G
s:we about	DJ=<g
s:we after	aIQ@G
s:we ask	bI]82
s:we asked	9NIJe
s:we at	VK<=X
s:we book	:KB=i
s:we by	OX>BP
s:we debit	iXFK0
s:we for	iCG.A
s:we hold	aJ7YE
s:we in	KG3V[
s:we keep	cM]H4
s:we look	cLJEB
s:we need	EO_Z8
s:we off	RJC<Y
s:we on	SG3J[
s:we only	;Od]6
s:we pay	,EHKv
s:we put	.IBCr
s:we receive	dNJF@
s:we review	HJBNa
s:we send	6IGHm
s:we take	ZLA@J
s:we that	EIV@Y
s:we the	_>8HH
s:we them	<OaAS
s:we to	J=*Ih
s:we you	,@^4i
s:we your	S:)Gf
s:we ¤	>a@Aa
s:we'd grateful	dMIE@
s:we'd to	>LZ1a
s:we'll again	PAH8[
s:we'll it	I-TVQ
s:we'll on	Y<Re:
s:we'll the	SX70Q
s:we'll them	8H9<m
s:we'll this	1fEAO
s:we'll to	aC;4b
s:we'll you	.H8Hv
s:we'll your	Te-1G
s:we'll ¤	;j;HG
s:we're .	<NFBe
s:we're for	FNIJb
s:we're from	ALIKc
s:we're on	RK?9Z
s:we're our	7LZJR
s:we're the	[L;KO
s:we're to	_KC]:
s:we're your	?KF?b
s:we're ¤	=XJEX
s:we've on	AMJHd
s:we've the	JJ<NY
s:we've you	7MXLS
s:we've your	=B)Dq
s:wedd is	eNFAC
s:wednesday ⏎	:Na<O
s:wee ¤	ENJLa
s:week .	YDIa8
s:week charg	@HMNa
s:week hour	?KOOb
s:week is	GL?<d
s:week on	da^['
s:week the	HJdDI
s:week to	TM<Ha
s:week which	]M>a;
s:week you	PD48a
s:week {x}	;KZ4[
s:week ⏎	YGB?P
s:weekend {x}	CNBBc
s:weekly from	JLDGa
s:went on	@D<Em
s:were for	YO<FT
s:were on	JG>Da
s:were to	CNFLa
s:were until	^M?CL
s:what leave	<bKLC
s:what owe	kL@?6
s:what paid	5LJ<n
s:what will	HaOK?
s:wheeler xx	6MEJj
s:when be	9ENNh
s:when file	VME=O
s:when spend	GNCNb
s:which #	5EkF:
s:which be	[a69L
s:which due	;MO@a
s:which on	aH2ZJ
s:which to	eL3@J
s:which you	XN[>C
s:who by	8KDCg
s:who on	FNEGb
s:who up	CMEAa
s:whole paid	YN:NW
s:wij het	VF?AS
s:wij u	jI=Z1
s:will #	CFCEe
s:will :	BGNMb
s:will a	;J?Hl
s:will added	YC=ET
s:will asked	aA?_:
s:will at	;F[:Y
s:will automatically	+jFMC
s:will back	9JFAk
s:will be	O5F;a
s:will between	HMCJb
s:will bill	n>EN3
s:will by	/^@B^
s:will cancell	=LgK<
s:will charg	"tH<8
s:will clos	:FWFS
s:will collect	<XFAR
s:will credit	9>@Km
s:will debit	jE1AG
s:will deduct	2^EMY
s:will done	<IVCU
s:will draft	@MKNc
s:will drawn	c@ALA
s:will for	P>[:H
s:will from	a_;E=
s:will hand	5IAHn
s:will heard	JKCLa
s:will held	;IF]N
s:will in	C=S=^
s:will includ	6@CKo
s:will it	R<*-g
s:will longer	9HcAB
s:will made	5IHHk
s:will mail	:I<^L
s:will off	[>B?T
s:will open	YG^?@
s:will out	GUI9Z
s:will outside	HOJHa
s:will paid	=<7Gn
s:will post	>L>Di
s:will present	[?@LR
s:will produc	DLINa
s:will put	e=<@B
s:will ready	=C<aO
s:will releas	?J@Dh
s:will return	>LHDf
s:will sent	RE?DX
s:will shut	9I6Cn
s:will taken	bb5@8
s:will the	HTV1T
s:will to	C?kY6
s:will with	?F^FN
s:will you	4AZ3j
s:will your	Q[J/K
s:will ¤	Cd7FL
s:wind on	;FY@N
s:winifr ⏎	ENHMb
s:winter at	GN>Ja
s:winter payment	1KFDn
s:winter {x}	CM9Gl
s:wir #	c9BBC
s:wir ab	1fBD@
s:wir beitrag	@ZHJP
s:wir ihre	aI1>U
s:wir um	QE8_:
s:wird am	=HBT]
s:wird bis	9FBFg
s:with #	M=]UH
s:with .	]H;_@
s:with :	aK6AN
s:with before	[L4YG
s:with by	]@L=M
s:with card	KGO7[
s:with check	^H[J=
s:with due	:NLHf
s:with employer	LNBNa
s:with for	GJT8Z
s:with from	2CVAY
s:with is	;LQJX
s:with money	bNIJA
s:with on	_Af26
s:with one	;_aM=
s:with salary	8DGJg
s:with this	9a?IT
s:with until	>L@2i
s:with wage	-C=8s
s:with will	?Hg[6
s:with ¤	=G@?i
s:with ⏎	CJ8dE
s:withdrawal #	<NKAf
s:withdrawal {x}	aKGHD
s:withdrawn you	8NIIi
s:within days	]?&[F
s:within hour	?LGYX
s:within week	FL?5d
s:within work	4KD=m
s:without .	OM>Ba
s:without on	>IREa
s:without until	SL;[U
s:without up	NNR_5
s:wohnung #	@LRKU
s:won't on	FN?Jd
s:won't you	@Ma@N
s:work #	LI>>]
s:work .	aF5TJ
s:work :	>Kh=<
s:work issu	LM>Cc
s:work of	@EaLG
s:work on	LO?Nb
s:work the	;LGAb
s:work your	DJ9Ih
s:work {x}	<H=aZ
s:world day	<I;YU
s:worth #	;HaLG
s:would been	7NLGh
s:would grateful	aOLEB
s:would let	IOEa@
s:would to	aMIAD
s:writ {x}	BL;?i
s:write the	CODb>
s:write us	=O^X<
s:wrong us	CNFb?
s:wurde .	:MD>f
s:wyciąg rachunku	>JKIc
s:x #	][VD:
s:x issu	MOdK=
s:x of	GLBDa
s:ya pagado	3HHMm
s:yard ⏎	JNEKb
s:year .	?HiY0
s:year and	INcM<
s:year clos	?N_KE
s:year date	DKINa
s:year for	VIPa;
s:year it	>MfG>
s:year n	WE?HM
s:year on	NEY;J
s:year rate	IO@Nb
s:year the	2a]DB
s:year those	RMaI;
s:year to	;JaVC
s:year up	=MgI<
s:year we	8K^HP
s:year you	CMgF=
s:year your	=G[BK
s:year {x}	eI?BF
s:year ¤	eE=F@
s:year ⏎	C;VTJ
s:york #	fDMK<
s:you !	YI;>P
s:you #	";^*y
s:you .	TB^,H
s:you :	cEOR8
s:you ;	3KP<h
s:you a	"CPJf
s:you after	=JI>a
s:you and	MM?E[
s:you another	;K9@k
s:you as	=NeMA
s:you ask	:NDdK
s:you at	0JQ=l
s:you be	/CgS@
s:you been	XLM?N
s:you before	;E+Re
s:you book	>N[FO
s:you by	RD*OU
s:you cancel	=IR]8
s:you change	EN>g7
s:you come	5LD_U
s:you cover	@]aI>
s:you do	=K5hN
s:you drive	?OPCX
s:you entitl	@L@Kc
s:you for	G@PJU
s:you full	AL^8S
s:you get	JJ17n
s:you given	aO@NH
s:you had	HN?>f
s:you have	<CS"k
s:you her	]J?Y?
s:you home	=N8aN
s:you in	YFn01
s:you is	5MrZ*
s:you it	x@UE"
s:you it's	LNY[=
s:you keep	ALM<[
s:you later	4KV=c
s:you leave	ENN>]
s:you look	<NFOa
s:you make	[M7[=
s:you me	]HK8L
s:you month	HJR@V
s:you no	9K^<Z
s:you not	,BPQe
s:you noth	/LPEk
s:you on	W<9OU
s:you one	bL@DC
s:you our	aM=@F
s:you out	=Lf?C
s:you owe	hMDG8
s:you paid	PE:=]
s:you pay	gF0/F
s:you requir	ULa?>
s:you return	hOKA9
s:you see	/ABFu
s:you send	9JX/e
s:you settl	:MJEf
s:you sign	AO_T<
s:you spend	@NSg5
s:you stay	<OfED
s:you still	FM79h
s:you stop	dKU96
s:you tell	?N^O<
s:you that	ZOaL;
s:you the	n<GQ7
s:you three	7LNOi
s:you through	]N@FH
s:you time	aNIGE
s:you to	TAfS4
s:you tuesday	DOGGb
s:you two	6I[=]
s:you under	CN@Ib
s:you until	]aL.@
s:you up	UF=KX
s:you us	IBY?W
s:you use	@IVAV
s:you we	;LaXI
s:you will	>a_C<
s:you with	0EaDQ
s:you you	4KVZS
s:you you'd	eIDI:
s:you your	ZAJ=R
s:you {x}	>EW?]
s:you ¤	0:4-z
s:you ⏎	ZD0QN
s:you'll #	4L@?l
s:you'll it	7LQDg
s:you'll paid	1BDKp
s:you'll the	0KVAl
s:you'll to	iNTD2
s:you'll your	7J7<k
s:you'll ¤	=FDLf
s:you're !	INW^?
s:you're .	MD5Ia
s:you're by	GMHa?
s:you're on	=MK9b
s:you're the	WL<aA
s:you're to	%FMaY
s:you've #	EK=Bd
s:you've it	]OF]9
s:your !	9J<gC
s:your #	V3Y*M
s:your %	FOiO7
s:your .	C2aHO
s:your :	a/EPI
s:your ;	QA?UM
s:your ?	AI:bN
s:your again	e@?AC
s:your agreement	l9[M3
s:your are	7Kn89
s:your as	GYP;O
s:your at	ZDY_7
s:your back	]B.SF
s:your balance	<LaNB
s:your before	<CbUA
s:your begin	KM?Kf
s:your between	MNEKa
s:your bill	ZB3<^
s:your by	40"M{
s:your can	;I;>i
s:your car	6Da=X
s:your check	X?VX<
s:your claim	?LNMb
s:your come	:GaDL
s:your company	;LB>i
s:your count	KIJ;Y
s:your cover	P;VFL
s:your credit	ADeC=
s:your date	TH:9X
s:your dated	0HELt
s:your day	-BKR_
s:your deposit	5LTCY
s:your detail	3H3gT
s:your direct	4iACF
s:your due	;I^:X
s:your ends	U=k67
s:your expir	?IWEM
s:your eye	?MDdA
s:your finish	BIiH9
s:your for	6/TO[
s:your free	ILkH6
s:your from	IZ(^U
s:your get	ZH[E>
s:your goes	?IRHT
s:your has	D:Q>_
s:your in	E;JaQ
s:your indemnity	CLcL>
s:your insurance	>JfEA
s:your is	=4[MV
s:your laps	cKOEB
s:your lease	?DaHD
s:your licence	;HaBL
s:your mandate	=BTK]
s:your may	6K89n
s:your medical	BKg[2
s:your membership	@HjF:
s:your meter	?K:WZ
s:your month	O@LYH
s:your must	[G(ZR
s:your no	;H_PO
s:your number	DK@O_
s:your of	;*a6b
s:your on	cRAGA
s:your one	AK>Kh
s:your or	FNG4f
s:your order	Q>4TY
s:your park	BLo@3
s:your pass	0AZTN
s:your passport	DGW=T
s:your pay	ED6If
s:your payment	DT11d
s:your pension	:@3Fo
s:your phone	@I?Qc
s:your plan	_d2QD
s:your policy	=KA^^
s:your protection	GKdD:
s:your rate	8HXKP
s:your reach	=CYF[
s:your read	EO@e=
s:your registration	IJfH9
s:your renew	aHa>8
s:your return	.H9gS
s:your runs	8?T@S
s:your says	;CY>N
s:your seat	QM>D^
s:your service	8H2Ku
s:your should	aLEFB
s:your signature	8JBX[
s:your start	=I1Hp
s:your statement	ZF:@W
s:your stop	<LmI9
s:your storage	DFX?P
s:your subscription	QHW8N
s:your switch	IKSa<
s:your term	DMbM@
s:your test	GLB:f
s:your the	a>I;L
s:your ticket	PJW:S
s:your to	>>i5L
s:your trial	FIjK6
s:your until	YHY2C
s:your up	TKG<X
s:your valid	EM?Ob
s:your visa	[Bh;4
s:your wage	JD:@a
s:your was	@DD=l
s:your we'll	9DJCj
s:your week	]aaG1
s:your will	XNa*C
s:your with	-^aW?
s:your within	2G?=p
s:your work	JMhJ8
s:your year	aCa@9
s:your yearly	BOEIe
s:your you	PLO<T
s:your {x}	@K4Me
s:your ¤	RU7.S
s:your ⏎	H2A]Q
s:z za	:GGEf
s:z ⏎	=JKId
s:zahlen so	@LKNa
s:zahlen spätesten	ZKEZ<
s:zahlung am	:J@Ci
s:ze účtu	<IKHd
s:zone for	YHaF=
s:zu #	^E@>I
s:zu %	9H9Ej
s:zuiveringsheff #	aBMM>
s:zusätzliche #	BJJNa
s:{x} .	;:?Mf
s:{x} :	9>VJU
s:{x} account	CHC?e
s:{x} after	4^WI]
s:{x} all	?MC@f
s:{x} am	3D-Vc
s:{x} and	cDL>@
s:{x} annual	FIG:a
s:{x} application	ENLaA
s:{x} are	PLX=O
s:{x} asked	=ONKd
s:{x} b	FLjJ7
s:{x} back	@MACc
s:{x} balance	fE=:B
s:{x} be	cA25M
s:{x} been	@N^a9
s:{x} bill	AM:Hn
s:{x} bis	:M5dG
s:{x} book	DNC@d
s:{x} by	3K>;n
s:{x} c	BLgE:
s:{x} can	fM;B@
s:{x} ceas	IIbF=
s:{x} certificate	ONaJA
s:{x} check	?L;Jk
s:{x} clos	GM@@e
s:{x} collect	X>:YL
s:{x} das	=ZWFD
s:{x} date	[DK.O
s:{x} day	-H1Pq
s:{x} de	BLd<=
s:{x} deposit	aI=HM
s:{x} die	FK@Db
s:{x} direct	C=GDj
s:{x} due	i@,P:
s:{x} en	@L9?o
s:{x} end	CKpH0
s:{x} ending	UKfM8
s:{x} ends	@JgY6
s:{x} even	IMJ3m
s:{x} expect	BNGGb
s:{x} expir	CHvC)
s:{x} expiry	LLbJ?
s:{x} fecha	ZI<:P
s:{x} first	a86,Y
s:{x} for	<N8Dp
s:{x} free	FNIKa
s:{x} fri	GMICc
s:{x} friday	ELGDa
s:{x} from	-h*FR
s:{x} gas	MOBMb
s:{x} good	EMcJ=
s:{x} have	cM=3I
s:{x} he	cMGD@
s:{x} i	1JEBs
s:{x} i'll	AOHIa
s:{x} if	;B@dS
s:{x} in	>GDLb
s:{x} instalment	gIML9
s:{x} is	RLV?O
s:{x} it	>F=Me
s:{x} l	KL>Lf
s:{x} la	OGT9Q
s:{x} m	SH-He
s:{x} mar	bLEL?
s:{x} may	RN;Jc
s:{x} member	SC58d
s:{x} mile	HJ3Ik
s:{x} monday	3FL?n
s:{x} must	HNZ>S
s:{x} new	Q^1?O
s:{x} next	D.aQI
s:{x} no	:GP/d
s:{x} not	3N<bV
s:{x} notice	GL;Gd
s:{x} off	=L8Ak
s:{x} on	UA=:]
s:{x} op	DJ8Eg
s:{x} open	@MGAh
s:{x} our	:LFEh
s:{x} out	BN;Mj
s:{x} paid	aK0>L
s:{x} pass	HL6Ki
s:{x} passport	DM8Z]
s:{x} pay	tGJ<1
s:{x} payment	Xa:?9
s:{x} period	EL9Nl
s:{x} pm	DK>8k
s:{x} practical	EK<aD
s:{x} pressure	FJCFa
s:{x} print	>LEFc
s:{x} quarter	ON=H]
s:{x} rabi	EL>]K
s:{x} reach	FONGa
s:{x} real	IIK@c
s:{x} receiv	?MJG]
s:{x} register	KM?@c
s:{x} reopen	ENBGf
s:{x} return	ELcKA
s:{x} s	7M;Gn
s:{x} second	g@D5I
s:{x} send	bMA[3
s:{x} service	3H]3Q
s:{x} she	EMEBa
s:{x} should	=L]2P
s:{x} sign	@M]9Q
s:{x} spend	DJi:4
s:{x} stand	cMIN?
s:{x} start	@K@Ge
s:{x} stay	@JGB^
s:{x} summer	IO@Ee
s:{x} term	@L3Dq
s:{x} thank	aI<JK
s:{x} that	6Kd@Q
s:{x} the	]UA8O
s:{x} there	@KXJS
s:{x} three	jMIL6
s:{x} through	EN@If
s:{x} ticket	FL@Fh
s:{x} to	56mU>
s:{x} travel	FM;Fg
s:{x} u	=K?Bj
s:{x} unpaid	8JEKi
s:{x} until	HMpF0
s:{x} up	>MPBT
s:{x} us	?NEEe
s:{x} valid	?Fs90
s:{x} valuation	BI><f
s:{x} was	INHMa
s:{x} we	a>K%H
s:{x} we'll	Y0+_I
s:{x} we're	QI@=]
s:{x} we've	NOCIa
s:{x} wir	]E@GL
s:{x} you	d@GME
s:{x} you're	]KH=K
s:{x} your	J;2]^
s:{x} {x}	O6(Ap
s:{x} ¤	V['6N
s:{x} ⏎	:?4_f
s:¤ !	9K>Al
s:¤ #	M:SGT
s:¤ .	gL4(O
s:¤ :	oB?G6
s:¤ a	PaD,U
s:¤ abbuchung	g?>a1
s:¤ after	aMGMB
s:¤ all	aLaF4
s:¤ am	<0a@S
s:¤ and	a>/TF
s:¤ are	bKA:J
s:¤ arriv	AKEIb
s:¤ at	YI<AO
s:¤ auszahlung	;GBDf
s:¤ back	6HF6p
s:¤ before	gIBG=
s:¤ bitte	fGF><
s:¤ by	SR>JP
s:¤ cad	AKELe
s:¤ can	TNaJ6
s:¤ card	;G]LP
s:¤ cash	4EaEY
s:¤ charg	87ELl
s:¤ clos	aNKNA
s:¤ come	OX5IQ
s:¤ con	bNIHA
s:¤ cost	HLJ?^
s:¤ cr	;LIBg
s:¤ das	FE;Ja
s:¤ deposit	PMJ;W
s:¤ der	;RDC]
s:¤ die	Q@BDY
s:¤ due	<=?0k
s:¤ each	VZ<7G
s:¤ el	O_5HK
s:¤ est	:NKOg
s:¤ exigible	mAFI3
s:¤ fecha	X-DBS
s:¤ for	aK#NO
s:¤ from	Of4B>
s:¤ fällig	[E<DK
s:¤ gets	fNEG<
s:¤ goes	W>6IS
s:¤ has	ZG=2P
s:¤ if	dF=3H
s:¤ ihnen	@LLKa
s:¤ in	X4,ZM
s:¤ is	Y^51I
s:¤ la	AB=<f
s:¤ last	CIEHa
s:¤ le	NC;CX
s:¤ leav	aNJMB
s:¤ must	sLI?/
s:¤ no	XKB?O
s:¤ noch	jJ==:
s:¤ now	fKDJ=
s:¤ off	@D-Es
s:¤ on	EdAIQ
s:¤ one	ZG;IP
s:¤ op	T9EJO
s:¤ open	gJB==
s:¤ or	bMF<H
s:¤ paga	MFHa<
s:¤ paid	8BTY]
s:¤ payable	H?GI[
s:¤ per	Y<Z6E
s:¤ please	lLKC5
s:¤ plus	QL9AT
s:¤ present	FOaOA
s:¤ prélèvement	b@ILA
s:¤ receiv	+EYJ]
s:¤ scadenza	Z_-C1
s:¤ se	a??CF
s:¤ settl	5JKIk
s:¤ should	KIG@a
s:¤ so	VMI@T
s:¤ still	9JCKg
s:¤ taken	=6CJk
s:¤ that	.KHGr
s:¤ this	ZJ<?Z
s:¤ through	aJ;9F
s:¤ to	j=P);
s:¤ until	@G6Cj
s:¤ vencimiento	XW7E@
s:¤ voor	=LHJc
s:¤ votre	a/B?X
s:¤ vous	dMIG=
s:¤ want	OFH_8
s:¤ was	UE6BV
s:¤ when	dHHK>
s:¤ which	EA=Cc
s:¤ will	@aA:V
s:¤ wir	U:<AV
s:¤ with	VE:DR
s:¤ within	MI8?a
s:¤ you	/GT>l
s:¤ your	>MYMR
s:¤ zahlbar	VB;BQ
s:¤ zum	fF>A=
s:¤ ¤	3Q1Er
s:¤ à	iW9;4
s:¤ échéance	aW7F/
s:¤ ⏎	YNB(Y
s:ª entro	bLFG>
s:ª il	>LFJc
s:à #	b@=]5
s:à au	QJ?EV
s:à avant	I>c"M
s:à de	LH*Q[
s:à du	5a>Ga
s:à h	IL<g8
s:à le	B=RWF
s:à pour	UB4XG
s:à terme	JMaJ?
s:à à	hJEC7
s:été le	9;9>o
s:účtu prosinec	:GGEf
s:überweisen bis	7KDCi
s:überweisen den	jKG<B
s:überweisen ihnen	<LKMd
s:⏎ #	aAWC@
s:⏎ %	bJ1@L
s:⏎ .	>3T*^
s:⏎ :	7@SO]
s:⏎ a	B8]>P
s:⏎ ab	EE8Ij
s:⏎ about	KL??e
s:⏎ above	cNE@D
s:⏎ accept	5Cf7O
s:⏎ after	c9N=B
s:⏎ agreement	,KXCb
s:⏎ alarm	ENBJe
s:⏎ am	A%D"h
s:⏎ amount	eGHH?
s:⏎ and	E;[-Z
s:⏎ annual	7LC=n
s:⏎ application	<M><j
s:⏎ as	<G@Fl
s:⏎ auf	7EcAC
s:⏎ away	9M=Hk
s:⏎ b	HEs6-
s:⏎ back	<K>_J
s:⏎ balance	N;9D]
s:⏎ bank	c]JL1
s:⏎ be	J?G=a
s:⏎ bedrag	@NML_
s:⏎ before	N=hL6
s:⏎ begin	<G>Df
s:⏎ beginn	GJDIa
s:⏎ benefit	FOaIA
s:⏎ betaaldatum	hEFI8
s:⏎ betrag	BaCGH
s:⏎ between	LNIJa
s:⏎ bill	JI=C_
s:⏎ bis	K5bJC
s:⏎ bitten	bJJI?
s:⏎ blood	FLCEb
s:⏎ book	TG0aE
s:⏎ bought	>IDJe
s:⏎ by	A3a-_
s:⏎ c	=I;T^
s:⏎ call	@G?=h
s:⏎ camp	JMEFd
s:⏎ can	T@:[N
s:⏎ card	8bO:I
s:⏎ carte	DLiD7
s:⏎ change	>NBh:
s:⏎ charg	d5EKB
s:⏎ charge	<c4CQ
s:⏎ check	.C[?W
s:⏎ cheque	=MNKc
s:⏎ cita	?K<Gh
s:⏎ clear	AE==d
s:⏎ clos	,C3Y_
s:⏎ code	7K2<u
s:⏎ collect	LcD8D
s:⏎ collection	ZYFI5
s:⏎ com	4HQ]H
s:⏎ come	:L?<l
s:⏎ committee	]JG=J
s:⏎ concert	@MJ>g
s:⏎ confirm	7LG>l
s:⏎ council	YK<EU
s:⏎ court	8K@En
s:⏎ cover	=JCFd
s:⏎ current	@LULM
s:⏎ day	I7OcC
s:⏎ days	hJDM9
s:⏎ de	<LcY@
s:⏎ deadline	L?@LW
s:⏎ debit	0lR<@
s:⏎ del	VGW1J
s:⏎ dem	CL:Kg
s:⏎ den	@?=@e
s:⏎ der	a7Ya3
s:⏎ des	=I/Dn
s:⏎ di	;F/At
s:⏎ die	:KaKJ
s:⏎ disc	HKcE@
s:⏎ disregard	AONIa
s:⏎ do	NM=QU
s:⏎ dob	EL<Kf
s:⏎ dose	7F>Kb
s:⏎ double	BNLe>
s:⏎ draw	FNGHc
s:⏎ drop	=HJDf
s:⏎ due	V.]KA
s:⏎ e	a<?FJ
s:⏎ effective	?K+Ly
s:⏎ el	/EKbM
s:⏎ en	5_DCV
s:⏎ end	1CJ<a
s:⏎ ended	KM?Kd
s:⏎ ending	?DMGY
s:⏎ ends	9Ct=0
s:⏎ even	<J?TY
s:⏎ expect	_EE@I
s:⏎ expir	<@a7L
s:⏎ fee	SKG;T
s:⏎ fine	fMDF9
s:⏎ finish	KL9Kg
s:⏎ first	;F4Ds
s:⏎ follow	:MFaR
s:⏎ food	;LVC^
s:⏎ for	*99Ss
s:⏎ force	HJa>A
s:⏎ form	OLAd@
s:⏎ free	[H2VM
s:⏎ friday	JMDEa
s:⏎ from	[GE:R
s:⏎ fällig	9F;]U
s:⏎ für	=LFVU
s:⏎ get	AND@e
s:⏎ girl	LMH?a
s:⏎ guarante	<GmA3
s:⏎ guarantee	IJ@Md
s:⏎ half	[DA?J
s:⏎ hall	GMI;g
s:⏎ has	aN8JF
s:⏎ have	aF?7P
s:⏎ hear	INDEd
s:⏎ held	;K@Ii
s:⏎ hold	YKKY9
s:⏎ holiday	8KFMi
s:⏎ home	;HBFi
s:⏎ hope	>ON@g
s:⏎ id	FLHLa
s:⏎ if	[FWO>
s:⏎ il	DL7?i
s:⏎ in	B@'Qa
s:⏎ informamo	@L^HE
s:⏎ inspection	8A%X]
s:⏎ instalment	T]=?F
s:⏎ invoice	*A?@~
s:⏎ is	L^6LT
s:⏎ issu	?I<Dg
s:⏎ issue	9IaGL
s:⏎ ist	NK:VS
s:⏎ item	:K@YV
s:⏎ ksh	fJHK;
s:⏎ la	nH6<5
s:⏎ laps	LMdJ<
s:⏎ last	cfDA2
s:⏎ late	cM@KD
s:⏎ later	tJ67+
s:⏎ le	K,J"[
s:⏎ lease	5DaAN
s:⏎ leav	CMIBc
s:⏎ leave	WA_<A
s:⏎ left	FNCHb
s:⏎ lesson	3KIHn
s:⏎ let	]M>X7
s:⏎ licence	CJeD;
s:⏎ lift	aL@AG
s:⏎ like	cNAED
s:⏎ limite	bKEL@
s:⏎ lodg	?II?h
s:⏎ look	ZC;_@
s:⏎ love	SNJa;
s:⏎ m	?GNGY
s:⏎ made	@JB=l
s:⏎ mail	3G:6s
s:⏎ may	?HDfF
s:⏎ mean	d[C@:
s:⏎ meet	-B9Ua
s:⏎ month	CJ;Hi
s:⏎ monthly	ZGG>R
s:⏎ move	<K7aR
s:⏎ must	jCBn"
s:⏎ n	SI1I^
s:⏎ nach	<KT^C
s:⏎ nd	OaC<K
s:⏎ need	XF^.K
s:⏎ new	LCS;W
s:⏎ next	[D?=O
s:⏎ night	@K^BJ
s:⏎ not	JI=aa
s:⏎ note	EKEMa
s:⏎ notice	KJ9Bc
s:⏎ now	UO[L@
s:⏎ nr	BI<Kf
s:⏎ number	0L9F{
s:⏎ o	]F3@a
s:⏎ of	W@JDU
s:⏎ off	<G6Fo
s:⏎ ohne	ZJ@FP
s:⏎ old	HO?Me
s:⏎ on	[9+B]
s:⏎ one	YG3UP
s:⏎ online	6E]NY
s:⏎ only	GL:?f
s:⏎ op	5?U8X
s:⏎ open	4I<-z
s:⏎ or	PH5YL
s:⏎ other	]N^G9
s:⏎ our	fL>E?
s:⏎ out	K@X1R
s:⏎ paid	2B5Gt
s:⏎ paper	@M?6o
s:⏎ part	kJCH4
s:⏎ pass	YHQ?M
s:⏎ pay	o<=9?
s:⏎ payable	VK@HR
s:⏎ payer	jIAE6
s:⏎ payment	I">=d
s:⏎ paynow	kMK;7
s:⏎ pension	AMCLf
s:⏎ period	9HZDR
s:⏎ plan	?Iib/
s:⏎ policy	:HjG:
s:⏎ post	CMH>b
s:⏎ prepar	:I<Dl
s:⏎ price	Q9/Ga
s:⏎ process	DJILa
s:⏎ property	aEAEG
s:⏎ prévu	@FIKa
s:⏎ put	;MMLf
s:⏎ rate	:LSMV
s:⏎ reach	mIa.8
s:⏎ read	YJ99W
s:⏎ ready	;DEXU
s:⏎ receiv	?DF>g
s:⏎ reducción	fIDD<
s:⏎ registration	VD?>[
s:⏎ reminder	;JLHg
s:⏎ remit	dJCB>
s:⏎ renew	?KfF=
s:⏎ renewal	LNAMa
s:⏎ rental	AMCMg
s:⏎ repayment	aGEF?
s:⏎ reply	?LEWT
s:⏎ report	WK?TL
s:⏎ request	DJ=XY
s:⏎ resolv	=OLJe
s:⏎ return	?J@Oa
s:⏎ review	BI<8j
s:⏎ room	:M<j:
s:⏎ runs	@GoG4
s:⏎ régler	jG@B7
s:⏎ safety	FL]@H
s:⏎ saldo	@EFCd
s:⏎ sale	BMBHd
s:⏎ schedul	>aGJE
s:⏎ school	LOGBb
s:⏎ second	aK=CK
s:⏎ send	8I?WZ
s:⏎ servic	HK>Fb
s:⏎ service	8F[EO
s:⏎ set	=NJEf
s:⏎ shall	IaDLF
s:⏎ shar	EMIGc
s:⏎ should	9M=Sa
s:⏎ show	CMFJc
s:⏎ sign	DK8fE
s:⏎ signature	HNCJa
s:⏎ st	N]?<I
s:⏎ start	&D/0~
s:⏎ statement	?<;<r
s:⏎ stay	XK:D_
s:⏎ still	<M=Ih
s:⏎ sunday	2F?_N
s:⏎ take	;XB@_
s:⏎ tarjeta	CLeH;
s:⏎ tax	<MA4m
s:⏎ term	M=C=]
s:⏎ test	=D_KE
s:⏎ this	f>S+F
s:⏎ through	-Ci<>
s:⏎ thru	>IhB;
s:⏎ thursday	@LA_F
s:⏎ till	5EUaI
s:⏎ time	LB10j
s:⏎ tine	JMFIa
s:⏎ to	JJ>RX
s:⏎ told	HN@Ee
s:⏎ total	^B=LG
s:⏎ transfer	GKFIc
s:⏎ tree	;FA[P
s:⏎ tuesday	=GC_K
s:⏎ tuo	=GU;S
s:⏎ turn	XKZG?
s:⏎ two	aL_J7
s:⏎ typed	FLFAb
s:⏎ und	DJBIb
s:⏎ until	L>b.A
s:⏎ up	ZAVR=
s:⏎ us	;I@gQ
s:⏎ used	IM@Jb
s:⏎ v	GK=Cf
s:⏎ valable	DK:Gd
s:⏎ valid	>Gf8A
s:⏎ value	CM=Ag
s:⏎ versement	gMJJ=
s:⏎ vertrag	KM;Mg
s:⏎ visit	=JEFc
s:⏎ vous	ZAE;P
s:⏎ válida	CL>Hf
s:⏎ w	GH?aS
s:⏎ was	5L6Cz
s:⏎ we	YGYL>
s:⏎ wedd	CLCAj
s:⏎ week	XF/aC
s:⏎ were	ZM9BU
s:⏎ who	bL:DH
s:⏎ will	2g"/i
s:⏎ window	cJA>D
s:⏎ wird	<D>?l
s:⏎ with	g;,[:
s:⏎ without	ZLB@S
s:⏎ witnes	GNIKa
s:⏎ work	YKR@J
s:⏎ wrote	CNHLb
s:⏎ year	gD4<T
s:⏎ year's	TN<Ja
s:⏎ yes	?M=:j
s:⏎ you	*B=^b
s:⏎ you're	BO9o3
s:⏎ your	<NBn>
s:⏎ zahlung	OI>FY
s:⏎ {x}	G?e,I
s:⏎ ¤	_K3<J
s:⏎ ª	UI?BT
s:⏎ à	ZD38X
s:⏎ überweisen	DJGEa
s:⏎ ⏎	_bOL/
t:! ! ⏎	=G?YT
t:! thank for	eKMO;
t:! the last	SJ<EX
t:! your ¤	aLYN=
t:! ¤ #	Qc?:H
t:! ⏎ #	<I@cI
t:! ⏎ last	EM>:h
t:! ⏎ we're	aLFc4
t:! ⏎ your	8IV=Z
t:# ! ⏎	FNBHd
t:# # #	6BL;t
t:# # .	;CN@e
t:# # :	JJP8[
t:# # band	ENANe
t:# # before	aMBa6
t:# # bill	:LFLf
t:# # freiburg	EIBEa
t:# # ft	a@::D
t:# # issue	<MJOf
t:# # john	HOGNa
t:# # kč	dB=C=
t:# # m	BBE=a
t:# # on	eD1:O
t:# # payable	aOMN>
t:# # r	6JTGW
t:# # tb	>LINc
t:# # vom	ENHMc
t:# # will	<KYNN
t:# # {x}	:BXAZ
t:# # ¤	O93Ba
t:# # ⏎	F:d.V
t:# % #	dIZF8
t:# % .	9IaEG
t:# % auf	@K5?k
t:# % fixed	>MYJL
t:# % from	HO=Nf
t:# % off	AD+8t
t:# % on	JFR?V
t:# % penalty	DJBFd
t:# % rate	<OiN8
t:# % skonto	aLEK@
t:# % ⏎	ZBW:F
t:# . #	IMeD8
t:# . bis	;M:_M
t:# . could	<MGX_
t:# . date	5BO7h
t:# . due	dGE9D
t:# . free	AMAHe
t:# . if	_NIa6
t:# . it's	^N?GL
t:# . kindly	gLI>:
t:# . miss	ZL@KI
t:# . next	RD@=V
t:# . no	<K:@j
t:# . og	ILGJa
t:# . pay	UF?;R
t:# . please	VJ7e.
t:# . rate	sA8J-
t:# . teilbetrag	N9BDT
t:# . that	UN>E^
t:# . the	W[-4P
t:# . we	a@@:K
t:# . we'd	cNJI?
t:# . we'll	AAKKc
t:# . when	eFEE:
t:# . you	NH95[
t:# . your	5BS?c
t:# . {x}	@MZHN
t:# . ⏎	GJ9aR
t:# : #	S<[RD
t:# : {x}	FHEl9
t:# : ¤	aJ?ID
t:# a #	GN>Kb
t:# a .	9KhD=
t:# a head	hK@>B
t:# a iss	@KSJU
t:# a m	;Kea4
t:# a month	=aa:H
t:# a week	[Y0:J
t:# a year	?LFLb
t:# a ⏎	;IXVL
t:# abc #	5Ec>C
t:# aeaf #	pMHM0
t:# am .	CL:ZW
t:# am on	CBUa@
t:# am ⏎	>ESTN
t:# and #	EK9W]
t:# and must	@N?@d
t:# and we'll	SA;_E
t:# and you	aN6CN
t:# arriv on	8KEJh
t:# at the	UE;]D
t:# b #	CM?_I
t:# b .	PJiC6
t:# b :	:F8eA
t:# b exp	BKiG8
t:# b ⏎	EKL<a
t:# back by	7MI;l
t:# band c	JOCNa
t:# bill period	>MbKB
t:# bis #	4J;aV
t:# bite ⏎	aKMN@
t:# book before	@OLJa
t:# by close	aOLHC
t:# by {x}	&];Yh
t:# c #	=MF=h
t:# c .	FNaLA
t:# cad account	CKIMb
t:# can be	PMgH2
t:# cashier :	GNHDc
t:# clear on	=NNOd
t:# cm ⏎	;GABi
t:# come off	ZJ@GP
t:# come out	]Y<J<
t:# cr ⏎	8KKAi
t:# creditor date	BaJHA
t:# d #	>EYDN
t:# date :	1J;Dx
t:# date of	ANDMd
t:# days .	bI6[8
t:# days :	cOJH?
t:# days after	JNX>W
t:# days ahead	QJ]7K
t:# days and	;L[TL
t:# days left	FIbI>
t:# days so	VK:CS
t:# days which	cMGAC
t:# dc #	pMHM0
t:# delinquent after	cJIM>
t:# due date	~I93'
t:# due {x}	BGHEb
t:# e #	FJ@Kb
t:# each .	nLC>6
t:# each on	d>LM>
t:# each to	XLI@R
t:# eur .	U;7<W
t:# eur fällig	<LFGf
t:# eur ⏎	fT#+B
t:# euro .	ZD6/U
t:# euro le	@MLM_
t:# expir on	EMeO:
t:# fall on	aC?KD
t:# fk #	EM9Jj
t:# for #	J?>4h
t:# for the	aT(&N
t:# for your	N:9F^
t:# for ¤	4MHJm
t:# from the	J^E^8
t:# from you	sJ;C/
t:# from your	hLS@5
t:# ft ⏎	a@::D
t:# g ⏎	CL>Dd
t:# goes back	DOIKa
t:# goes out	b:>LD
t:# h #	C>CVW
t:# h .	=L?aF
t:# h ⏎	;E<:i
t:# has to	XNF<N
t:# hour of	=NKLe
t:# if it	dPLI>
t:# if we	lNJJ6
t:# if you	1H97s
t:# in #	kCCB<
t:# in credit	@JLMb
t:# instalment will	2[LNY
t:# interest ⏎	VME=O
t:# is being	9K[GX
t:# is due	~64-0
t:# is paid	dL<KD
t:# is still	ROaB:
t:# is to	bL>8F
t:# is valid	INfM9
t:# is ¤	eNEI<
t:# issue date	NK>IZ
t:# jeevan chhaya	?OELc
t:# john smith	HOGNa
t:# k #	>J1@q
t:# kg ⏎	=EYFS
t:# km h	BLGFi
t:# kr .	MH>EV
t:# ksh #	hF=I:
t:# kwh on	CLBKa
t:# l mrs	JNBNb
t:# l ⏎	ENBMc
t:# last date	]K8g-
t:# leav your	hJAM8
t:# m ⏎	BD<@e
t:# mile ⏎	:Ca:L
t:# minut each	EKBKd
t:# month and	JOaM@
t:# month commenc	3GaHI
t:# month ending	BHcK>
t:# month ¤	cMFJD
t:# month ⏎	4EZEY
t:# must be	aF2*Q
t:# must reach	hNGD8
t:# n .	^C<AH
t:# nd dose	DFFAa
t:# nd installment	8IMNi
t:# nd instalment	7IMLi
t:# nd part	S>@BR
t:# nd payment	GgMM3
t:# net #	jMAN7
t:# next bill	3MiJ:
t:# no later	bK=;F
t:# of #	fRK0=
t:# of your	U9L7O
t:# of {x}	IOCOa
t:# off a	>M?Fe
t:# off when	GNCNb
t:# on all	LN>Ld
t:# on each	bFHM@
t:# on or	Xa:]0
t:# on sat	9MHaJ
t:# on the	a5E@R
t:# on your	,V_Ab
t:# on {x}	X_AS@
t:# one way	DNAId
t:# op {x}	R=GLP
t:# out of	c[DL2
t:# outstand .	eNIK>
t:# over #	<LOOd
t:# p #	>KDIg
t:# p per	;IcIO
t:# paid by	FN?Mc
t:# paid on	=OLNc
t:# paid with	>NKNd
t:# paid {x}	gL[L5
t:# paid ¤	BNOOa
t:# pax s	DMFFh
t:# payable by	BJDGa
t:# payable in	=OMOd
t:# payable to	9LLOe
t:# payment of	tBLO-
t:# per person	@MHGd
t:# piece total	AIGKa
t:# pm .	DD5Fa
t:# pm ⏎	4DbOJ
t:# r #	0HKJg
t:# rate #	XK3KY
t:# receiv on	6MNNj
t:# resort nanganallur	FLGIb
t:# runs from	LO@Oa
t:# s .	?IJIb
t:# s ¤	oHBH1
t:# server #	BJJNa
t:# setzen wir	aFKMB
t:# shall be	6[BCd
t:# should be	hI9V4
t:# so the	KMM@W
t:# st installment	fLMO;
t:# st payment	BiMM6
t:# statement date	;OFOh
t:# stop work	EMcL=
t:# t #	8HbJF
t:# t ⏎	9J@aT
t:# te betalen	oLLM1
t:# teruggaaf aan	=KMOc
t:# th ave	_L[E?
t:# th of	2bEGK
t:# th st	=NFNh
t:# that was	?ONMa
t:# this year	bL?AK
t:# ticket no	AM=Kg
t:# to #	7C'^]
t:# to be	i:.-B
t:# to pay	cZMK6
t:# to the	jMIJ5
t:# to you	5NFNm
t:# to your	6GGEk
t:# total ¤	9MNMg
t:# toward premium	8MF=h
t:# uhr .	QL=ZI
t:# uhr statt	BIDGc
t:# uhr ⏎	INHFa
t:# up to	mM@C2
t:# usd due	dMNM=
t:# usd ¤	CKIMb
t:# visit of	EKBKd
t:# was paid	AOOPa
t:# was taken	GIONa
t:# week #	GOGFb
t:# will be	J_Q3G
t:# will go	PaDJE
t:# will leave	4>KNo
t:# with the	eELG>
t:# within #	bK;CD
t:# x #	O<R3X
t:# x r	lI?M5
t:# x ¤	2G_OO
t:# year .	>MZFQ
t:# year to	?NWMM
t:# year {x}	JM8El
t:# year ⏎	=LYBS
t:# you :	iH;9?
t:# {x} #	UD1ES
t:# {x} to	LO@Mc
t:# {x} {x}	'EZ<T
t:# {x} ¤	5J=Lp
t:# ¤ .	^I"#V
t:# ¤ am	X^AJ3
t:# ¤ au	NM?FV
t:# ¤ bitte	gKF<=
t:# ¤ fällig	dKGI<
t:# ¤ ist	aD@CG
t:# ¤ jeweil	bKDL>
t:# ¤ jusqu'au	hKFJ9
t:# ¤ le	aA@FC
t:# ¤ que	ALH@c
t:# ¤ sera	=a>A]
t:# ¤ si	TFFa6
t:# ¤ vous	=LHKd
t:# ¤ wird	:QEHa
t:# ¤ zu	QK?AU
t:# ¤ ⏎	dg)"B
t:# ª parte	>LFJc
t:# ª rata	bLFG>
t:# ⏎ #	J[E/S
t:# ⏎ account	?_GLF
t:# ⏎ arrival	BI;Ah
t:# ⏎ autopay	?aIKB
t:# ⏎ bill	JK5Ka
t:# ⏎ book	?L[BM
t:# ⏎ bought	DJALa
t:# ⏎ by	cA=3C
t:# ⏎ card	;EGOh
t:# ⏎ charg	3BFLn
t:# ⏎ check	<LDKh
t:# ⏎ clear	aLML@
t:# ⏎ clos	/H>_V
t:# ⏎ collect	<XDB[
t:# ⏎ coverage	CKbHA
t:# ⏎ credit	CEIOa
t:# ⏎ data	GL@Ib
t:# ⏎ date	OA2Bf
t:# ⏎ dated	7JILf
t:# ⏎ datum	DKFLa
t:# ⏎ deadline	R;AYJ
t:# ⏎ debit	Rd@A2
t:# ⏎ delinquent	jI>K3
t:# ⏎ deposit	2GDIq
t:# ⏎ die	?NHLd
t:# ⏎ direct	2SHI[
t:# ⏎ discount	nLAM2
t:# ⏎ draft	iFDH9
t:# ⏎ due	RM%KS
t:# ⏎ effective	9H7Kr
t:# ⏎ ending	=JHOg
t:# ⏎ exp	GJaI?
t:# ⏎ expect	9MEHh
t:# ⏎ expir	@ILFW
t:# ⏎ expiration	DKeJ<
t:# ⏎ expiry	FMeM:
t:# ⏎ fecha	VB?AR
t:# ⏎ fee	jJFL6
t:# ⏎ file	=I?_I
t:# ⏎ final	gFaI/
t:# ⏎ first	VV=CJ
t:# ⏎ for	?MYb8
t:# ⏎ from	CJ;Mh
t:# ⏎ fund	LF[@G
t:# ⏎ good	;HZGM
t:# ⏎ gültig	HIbK@
t:# ⏎ in	PH]<G
t:# ⏎ invoice	aIDKD
t:# ⏎ issue	GNDMc
t:# ⏎ it	@NBGd
t:# ⏎ kindly	fFGC=
t:# ⏎ last	Q8JXK
t:# ⏎ left	KN:Bi
t:# ⏎ maturity	>HfC:
t:# ⏎ must	hNHA=
t:# ⏎ net	;AE>l
t:# ⏎ new	lFGH5
t:# ⏎ next	;X.6e
t:# ⏎ not	lLM<0
t:# ⏎ offer	ELAJb
t:# ⏎ on	VK;Ha
t:# ⏎ only	DK;Ge
t:# ⏎ open	?L>Jh
t:# ⏎ order	TD@EY
t:# ⏎ paid	#C1H~
t:# ⏎ pay	mC:D9
t:# ⏎ payable	U;=@R
t:# ⏎ payment	KP;5Y
t:# ⏎ period	5FXGO
t:# ⏎ periodo	?L:Jn
t:# ⏎ please	jFZ2'
t:# ⏎ price	@MANe
t:# ⏎ print	HNFJb
t:# ⏎ receipt	GMHKa
t:# ⏎ return	HKE8d
t:# ⏎ schedul	O5CHZ
t:# ⏎ settle	eMHJ<
t:# ⏎ tenancy	KNBNa
t:# ⏎ term	MHdAD
t:# ⏎ the	B[F<Y
t:# ⏎ to	SDJ3T
t:# ⏎ total	aIEDE
t:# ⏎ transaction	BMMOa
t:# ⏎ uiterste	Q>@FS
t:# ⏎ use	=G[9T
t:# ⏎ valid	3BB@g
t:# ⏎ we	c967L
t:# ⏎ we'd	RLH;X
t:# ⏎ we'll	%sE@Q
t:# ⏎ we've	BNKNa
t:# ⏎ when	I@A?_
t:# ⏎ wij	?KEGc
t:# ⏎ withdrawal	iHAM8
t:# ⏎ you	?G2Xb
t:# ⏎ your	US@AY
t:# ⏎ zahlbar	hLBF7
t:# ⏎ {x}	[;">_
t:# ⏎ ¤	aECJG
t:% # %	LNbN?
t:% fixed until	>MVJO
t:% off on	GNDIa
t:% penalty added	9JCJi
t:% until {x}	^K@OM
t:. # #	7CW;Z
t:. # .	UM;AV
t:. # :	RG79Y
t:. # for	HDAAa
t:. # is	fLPF8
t:. # jeevan	?OELc
t:. # last	mMG:5
t:. # of	aK_L:
t:. # shall	.aFGg
t:. # toward	3LCXa
t:. # {x}	CMBJe
t:. # ⏎	P;Y)O
t:. : #	?NILe
t:. ab dem	BLFKa
t:. after that	:_aB>
t:. box #	EL@Hc
t:. can you	[Na97
t:. could i	fOMH:
t:. could you	aJ;KF
t:. cut off	aKBDB
t:. das geld	RE=HV
t:. date amount	_=GIE
t:. due date	YKE@N
t:. end of	^K<L[
t:. expect it	5MF@k
t:. if it	OM=RP
t:. if we	JJ_[8
t:. if you	DIf^5
t:. if you're	hJ9H:
t:. ihr vertrag	HK0In
t:. it ends	ELdJ<
t:. it expir	JOaJ@
t:. it is	SLN>T
t:. it replac	CKCGa
t:. it runs	DOaL@
t:. it should	@NJFb
t:. it was	BNeFA
t:. it will	5<VCU
t:. it'll be	)d9ZJ
t:. kindly let	bOHAH
t:. last date	aM]F9
t:. last day	dKY?6
t:. let us	FN4jG
t:. merci de	gMEE9
t:. next clean	?JHCc
t:. no .	:K_KG
t:. noth is	BN:Le
t:. p .	BL@Je
t:. pay at	hNMH9
t:. pay by	cLEU/
t:. pay ¤	bOOO?
t:. period to	=KKMg
t:. please do	bM?I?
t:. please pay	mML?7
t:. please transfer	gMB?=
t:. pringle born	IM@Md
t:. rate #	gICM4
t:. rs #	aH=DJ
t:. sie sind	CN@Cb
t:. tell us	ENDf;
t:. that make	@FR;Y
t:. the arrangement	;OMNe
t:. the first	#b?Fa
t:. the insurer	<JfK>
t:. the last	EEba9
t:. the new	7H_@K
t:. the next	LH::_
t:. the other	hNEE:
t:. the promotion	FM8Hf
t:. the second	cNOO?
t:. the ¤	<HC>h
t:. there is	cOJN=
t:. this is	OaDH>
t:. to avoid	7N>Do
t:. update your	FF?Da
t:. use it	DF_9K
t:. use them	DNdA;
t:. verhoeven geboren	DE@Cb
t:. we can	jO?A6
t:. we have	SBW^3
t:. we hold	^NBY;
t:. we keep	^NYF:
t:. we must	cOABF
t:. we receiv	=NMNc
t:. we will	M:FE^
t:. we'd be	bNKGB
t:. we'd like	>NH[S
t:. wir bitten	gHGC:
t:. wir zahlen	@LKNa
t:. wir überweisen	3EIKl
t:. would you	hNC><
t:. you are	NMU<P
t:. you have	ZL_I;
t:. you may	8KVB^
t:. you must	2MlK2
t:. you need	YK;NJ
t:. you needn't	:M?Bh
t:. you owe	eNE@<
t:. you said	lKAI3
t:. you will	<HVGW
t:. you'll have	3HO>l
t:. your #	EOhK9
t:. your bill	>OKMb
t:. your check	:KECi
t:. your cover	IOgM9
t:. your is	=JcHK
t:. your landlord	?MDCd
t:. your next	?<BCj
t:. your payment	kHCC6
t:. your subscription	GNaLB
t:. your will	=GQBU
t:. {x} #	HNhJ7
t:. {x} ⏎	?KPMX
t:. ¤ #	gNF<?
t:. ⏎ a	:KGEj
t:. ⏎ agm	;KIEe
t:. ⏎ all	dNCC?
t:. ⏎ am	<I@Eg
t:. ⏎ annual	DMLAd
t:. ⏎ at	AOLMb
t:. ⏎ balance	ALKGb
t:. ⏎ bitte	BJ>g9
t:. ⏎ bolletta	CLFIb
t:. ⏎ book	<NDAj
t:. ⏎ by	]Ja5G
t:. ⏎ call	BN<?h
t:. ⏎ can	YN?]4
t:. ⏎ concert	FME=f
t:. ⏎ date	XH,3^
t:. ⏎ dated	@IE<h
t:. ⏎ de	ZI;DL
t:. ⏎ die	JC88e
t:. ⏎ drop	DNK=d
t:. ⏎ due	QJG7Z
t:. ⏎ el	YI?BO
t:. ⏎ fait	ELBBa
t:. ⏎ fee	?NJLd
t:. ⏎ first	R:8<W
t:. ⏎ free	LNDBa
t:. ⏎ from	9IDKn
t:. ⏎ half	9NLHj
t:. ⏎ het	<LFIf
t:. ⏎ i	ZI<>M
t:. ⏎ if	ZGQT=
t:. ⏎ in	YLE@O
t:. ⏎ it	RMN^@
t:. ⏎ kindly	aOGa8
t:. ⏎ la	8Ge:B
t:. ⏎ las	FLDBa
t:. ⏎ last	BK6Va
t:. ⏎ le	ZKB;N
t:. ⏎ letter	ELGAb
t:. ⏎ mail	DK=:i
t:. ⏎ menu	?MG[L
t:. ⏎ name	IPLa?
t:. ⏎ new	KMLEb
t:. ⏎ next	X?T"S
t:. ⏎ no	DNGDa
t:. ⏎ nomination	@NGLa
t:. ⏎ office	@ME8i
t:. ⏎ old	LN<Kc
t:. ⏎ on	XHa>@
t:. ⏎ open	IME=a
t:. ⏎ order	=JEBi
t:. ⏎ pay	?LAFe
t:. ⏎ payment	5LMKk
t:. ⏎ period	NO=Me
t:. ⏎ send	VNDa6
t:. ⏎ sie	aLB?M
t:. ⏎ sign	AL>;j
t:. ⏎ start	MNFJa
t:. ⏎ the	iL;,K
t:. ⏎ this	aI2@J
t:. ⏎ to	BM=k8
t:. ⏎ use	ENGIa
t:. ⏎ vous	VK7a=
t:. ⏎ we	a[*KC
t:. ⏎ we'll	Eg5V@
t:. ⏎ we're	<JHCf
t:. ⏎ you	TG"Va
t:. ⏎ your	7>B.t
t:. ⏎ ¤	2BC=t
t:: # #	0>>1y
t:: # %	MG,<g
t:: # :	8K08w
t:: # a	?MY@O
t:: # am	KHlT2
t:: # by	aL><L
t:: # cashier	HNJEa
t:: # days	cDZ?3
t:: # eur	eC<AA
t:: # euro	aE=>H
t:: # hrs	9G^^?
t:: # month	aCI7T
t:: # on	KCV4P
t:: # piece	AIGKa
t:: # pm	;FaEM
t:: # to	SO;J_
t:: # uhr	DN>Bg
t:: # x	kI?M6
t:: # year	1ElB;
t:: # ¤	Oa"DS
t:: # ⏎	X3:K[
t:: approv ⏎	=HGGd
t:: avi katz	IKBEa
t:: b #	AOLOa
t:: c #	:K3Ls
t:: cs #	GMHIc
t:: de #	FL@Fd
t:: del {x}	aM<GE
t:: frame to	IMgK9
t:: from {x}	LNnL2
t:: h .	?N=8p
t:: invoice date	<OLOd
t:: it can	>N[BO
t:: john smith	ENCKb
t:: m .	DIaDC
t:: mr .	@EFKe
t:: mrs a	MNCLa
t:: on file	EIHJa
t:: our office	?NEEe
t:: rs #	]@FIL
t:: rs .	gNID;
t:: s ¤	bNNN<
t:: svp head	HOEMa
t:: the first	jMIL7
t:: the glas	ENHJa
t:: v #	HNIKa
t:: you have	MNN?V
t:: you pay	fLCG:
t:: {x} .	2C0Xf
t:: {x} and	BM?@e
t:: {x} bis	>IaDE
t:: {x} date	jKVC6
t:: {x} to	4JS;W
t:: {x} {x}	1F';~
t:: {x} ⏎	M4YLK
t:: ¤ #	^TI4F
t:: ⏎ #	aA?DI
t:: ⏎ date	8NEMk
t:: ⏎ la	<LbFB
t:: ⏎ le	AM:Kh
t:: ⏎ su	>IaCG
t:: ⏎ ¤	^^DF:
t:? tell us	GO>dI
t:a # abc	=JYDL
t:a # zone	GMFGa
t:a # ⏎	@I<Gi
t:a . brandt	VI:A[
t:a . {x}	FMdJ<
t:a . ⏎	>J[DM
t:a bursary of	:N^LS
t:a c #	?NIJd
t:a c xx	aXCJ?
t:a check by	eMBE<
t:a cheque for	4LKBm
t:a copy of	JOHaA
t:a deposit of	aOLJB
t:a direct debit	F;MMd
t:a late fee	jMKL6
t:a m .	8J]_=
t:a month .	@EX=W
t:a new deal	AMbH?
t:a partir del	CMBBd
t:a photo of	?N<g:
t:a place in	@NFcC
t:a second payment	bKNN>
t:a vroom ⏎	DNAKb
t:a week ahead	DFDaF
t:a week ⏎	;K:Dl
t:a year and	EOaJB
t:a ¤ #	S:76^
t:aan m .	=KMOc
t:ab # ¤	?G7Ki
t:abc # {x}	<JkD7
t:abonará ante del	<KGGe
t:about {x} .	JOFcA
t:abrechnung der betriebskosten	KNCKb
t:abrechnungszeitraum : {x}	KO?Ld
t:abrechnungszeitraum {x} bis	GM>Gd
t:abschlag # ¤	FF?G_
t:abschläge für #	bKDL>
t:academic year #	WE?HM
t:acc # creditor	BaJHA
t:accident {x} used	AG;Ad
t:account # #	BA?Lj
t:account # ⏎	>OMOd
t:account . ⏎	A^aF>
t:account : #	?JBLh
t:account and when	<bKLC
t:account are as	ALLNa
t:account ending #	K;GLa
t:account for the	U@>JT
t:account number :	COKMb
t:account number ⏎	[KD>J
t:account on or	Y:DH]
t:account on {x}	A3HMj
t:account open {x}	AKFDb
t:account statement ⏎	EJ4Jq
t:account ¤ #	aGJCF
t:accreditato in tre	@MLM_
t:acct # #	AMGLe
t:ach deposit ¤	5LOOj
t:add it to	gMGC:
t:added to your	[9<?P
t:addres : #	aJ7BO
t:admission of guilt	aNGFA
t:advice # ⏎	AJNOa
t:again at the	FOJHa
t:again from {x}	FMJBa
t:agreement come to	INgK9
t:agreement is made	BJ?Hf
t:agreement sign :	LM;Gg
t:agreement you sign	RL=KW
t:air zone ⏎	JNCNa
t:altura ⏎ su	@KV>Q
t:am . ⏎	CL:ZW
t:am to #	AK?^K
t:am {x} .	/D6Rf
t:am {x} ⏎	9Bm8:
t:amende minorée #	bLIL@
t:amount : ¤	ODY@M
t:amount due #	?II8c
t:amount due :	K^B+Q
t:amount due by	QII>U
t:amount due ¤	m:I:9
t:amount of ¤	5aMNa
t:amount paid on	=KKMg
t:amount rs #	BLBHa
t:amount to pay	_NIN@
t:amount will be	<MKKf
t:amount you owe	kMDH5
t:amount ¤ #	WKN:K
t:amount ⏎ #	k8EI:
t:amount ⏎ {x}	ALLOb
t:an end on	5H[>M
t:and # on	:K?Kh
t:and come to	LOdL<
t:and has to	bOML=
t:and is spent	aIGG>
t:and it will	CL?Fe
t:and let me	>PMbF
t:and no later	kNCC7
t:and open again	HNJ@f
t:and ought to	CN?Gd
t:and reopen on	ENDHd
t:and return it	]NJR<
t:and send it	=O@i;
t:and should be	XL69b
t:and the first	jACL<
t:and the last	aLVK7
t:and when :	<bKLC
t:and will be	8H=Jo
t:and your return	FOKAb
t:and {x} .	=H<Md
t:and {x} ⏎	AL<:j
t:and ¤ #	jIB<>
t:annual meet :	FJI=_
t:ante del {x}	9HFaR
t:any allergi by	>OJaF
t:any branch by	bONFB
t:any sunday to	BOGBb
t:any time between	?NH@e
t:any time up	eN;M5
t:appointment with the	EKC6k
t:approv ¤ #	3HEHn
t:apt # ⏎	JNAKc
t:are # days	dLCG?
t:are as follow	ALLNa
t:are entitl to	@L@Kc
t:are invit to	KNDCc
t:are moving !	FM@Gf
t:are not fit	KObL?
t:are not returnable	IOHEa
t:are off to	COJDb
t:are over on	[NZK;
t:are requir to	ULa?>
t:are to be	4L?Wf
t:are up on	RLmE0
t:are ¤ #	]JA9M
t:arrangement to pay	;OMNe
t:arriv on {x}	@IZIP
t:arriv {x} #	KN:Bi
t:arrive à échéance	7Fa>K
t:as agre with	X]@LA
t:as far as	BNeG<
t:as follow .	ALLNa
t:as you like	FbVF8
t:ask for a	QK=g2
t:ask for the	cFC@C
t:ask us to	ANGaB
t:ask you to	XN^;8
t:asked for by	?NFBd
t:assur ¤ #	=LTMY
t:at # %	aIR@F
t:at # .	:H3Fl
t:at # :	TJi;2
t:at # a	HO@W]
t:at # am	ZIN5L
t:at # on	.J;?v
t:at # ⏎	IL<Ci
t:at an end	GNaJC
t:at any branch	bONFB
t:at any shop	YL?GT
t:at close of	9K^IJ
t:at least #	5M^>_
t:at midnight on	.HbGG
t:at noon on	_FH4K
t:at number #	>OOEX
t:at the back	?MHZU
t:at the christma	8LIJi
t:at the counter	^MPZ4
t:at the desk	ND<7a
t:at the latest	hH?2B
t:at the new	U]EH@
t:at the office	@MFYV
t:at the old	dMKK<
t:at the open	TKC<U
t:at your addres	CKaAJ
t:at your home	UN?L[
t:at your request	>K@Fi
t:at ¤ #	bI;EC
t:au plus tard	S>KJQ
t:auf ihr konto	;E@?i
t:auszahlung im jahr	@ILI^
t:automatic top up	:a9IM
t:automatically to your	@IKNa
t:autopay mandate for	=BTK]
t:avant le {x}	IJC?]
t:avis de contravention	BNKMb
t:avise ante del	=LBe=
t:avon bien reçu	GJFCa
t:award a bursary	:N^LS
t:b # #	VG<GV
t:b # ⏎	?K=Im
t:b f r	AMLOa
t:b f ¤	?JLMb
t:b ¤ #	hKGB<
t:baby is due	8IBQa
t:back . ⏎	<MCCi
t:back on your	NH<<Y
t:back to us	<OBaL
t:back to you	,J?=u
t:back to your	;NBEg
t:baggage : #	AIGKa
t:balance # ⏎	KF+Fs
t:balance : ¤	7EY@b
t:balance as of	DLJPa
t:balance b f	AMLOa
t:balance brought forward	ELKIa
t:balance due ¤	KCJ;W
t:balance in three	@IKNa
t:balance ¤ #	;+MNg
t:band c ⏎	JOCNa
t:bank account by	8DH=k
t:bank on or	d8BHN
t:bank said no	fJDD:
t:bank will be	a>9_6
t:barcode on the	:OJMg
t:based on your	KN>Kb
t:bd # #	NN:Og
t:be able to	MKa8L
t:be asked for	aA?_:
t:be at an	GNaJC
t:be at the	=MEKe
t:be automatically deduct	3fMM?
t:be back on	ENDDb
t:be back with	@NFaL
t:be charg on	8b<II
t:be charg to	IgVA6
t:be clos for	AN9Kg
t:be collect from	FGFEc
t:be collect on	:aELH
t:be credit to	[C=>R
t:be debit on	T17Gb
t:be done by	OK2[Q
t:be draft on	@MKNc
t:be finish by	;K.>q
t:be given to	VL@^8
t:be grateful for	cMJD@
t:be grateful to	bOKGA
t:be hand in	WMDa2
t:be heard on	JKCLa
t:be in by	UK7-[
t:be in our	nMFC4
t:be in the	dK?0J
t:be in your	:?R9e
t:be includ in	6@CKo
t:be lodg at	aIa66
t:be lodg by	@MCi4
t:be lodg with	]M?R;
t:be made in	@LGS]
t:be off for	LN@Ja
t:be on the	JJ>d9
t:be out by	?La:J
t:be out of	7CS:]
t:be paid at	aOKKB
t:be paid by	JDJ6]
t:be paid in	sMFI-
t:be paid on	gD,FD
t:be paid to	RH?GU
t:be paid until	lL5I6
t:be paid with	?NMMb
t:be paid within	kNGE6
t:be paid ⏎	9ENNh
t:be post to	<Ka7Y
t:be produc on	DLINa
t:be receiv by	gM?P2
t:be releas on	ELDFc
t:be renew .	aKTG;
t:be return by	DMEc>
t:be return to	>KJFa
t:be settl by	fNEE<
t:be shut on	@KCNd
t:be shut to	EMAFa
t:be start from	CNEFe
t:be taken by	:DO[X
t:be taken off	aaFU8
t:be used for	;FQIW
t:be used until	EMnC0
t:be used up	@MX>R
t:be with me	dONDB
t:be with the	4I>aR
t:be with us	dK99F
t:be with you	-H8:v
t:beca de estudio	BHHJa
t:been award a	=OMOd
t:been paid .	_O>HG
t:been told to	SNJ?R
t:before # pm	bMHZ7
t:before the agm	aJ?TA
t:before then .	<IABf
t:before {x} .	,GQGf
t:before {x} ⏎	LG[=J
t:begin : {x}	@MRAS
t:begin on {x}	TOaGB
t:begin {x} .	[K=a6
t:bei zahlung bis	cLGL=
t:beitrag # ¤	T@<JW
t:beitrag von #	K@MNY
t:benefit ¤ #	;EINh
t:besprochen dürfen sie	aMNO@
t:beste mevrouw de	>aHHH
t:bestellen sie bis	DMEFa
t:betalen door m	fMNO:
t:betalplan för signe	hJJJ6
t:betrag bis spätesten	FJHGa
t:betrag von #	b?IHB
t:betriebskosten ⏎ zeitraum	KNCKb
t:between # and	ALCHf
t:between {x} and	=JL>d
t:bien reçu votre	FH>Hd
t:big day on	DOF>e
t:bill : #	BOGId
t:bill date :	PF2@]
t:bill date date	aGCG@
t:bill date {x}	fJ;?E
t:bill for your	AOMOa
t:bill is ready	>NFNb
t:bill is ¤	fDGD=
t:bill no #	>LJAi
t:bill no .	1MBLs
t:bill no :	CLFMa
t:bill period :	EN5Mq
t:bill period {x}	a>_G;
t:bill to make	:OJMg
t:bill to your	mAEO3
t:bill ¤ #	N=GaJ
t:bill ⏎ for	FNAMd
t:birth : {x}	LN?Id
t:bis # :	CMILa
t:bis zu #	=J?He
t:bis zum {x}	DJ=^K
t:bis {x} ⏎	<CUAZ
t:bite # :	aKMN@
t:bite : ⏎	eIMN=
t:bite ⏎ bite	aKMN@
t:bitte bis zum	aJ>T7
t:bitte überweisen sie	kHF=:
t:boete van ¤	DKDDa
t:bolletta n .	DM?Lg
t:bond matur on	?LPYQ
t:bond of ¤	DMJBb
t:bonfanti nata il	FICCa
t:book by midnight	FMCEf
t:book for {x}	_MFZ:
t:born : {x}	INEFc
t:born {x} ⏎	=E5YS
t:bought {x} ⏎	?Jh=:
t:brackley pension ⏎	6KOOj
t:bring it on	7KC^R
t:bring the account	eOLF<
t:bristol bs #	@MTLR
t:brought forward #	ELKIa
t:bs # #	@MTLR
t:buchen ab :	3gGG<
t:buchen wir am	d@HM=
t:bursary academic year	,JFLs
t:bursary of ¤	=OMOd
t:busines check ¤	@KLNb
t:buy now pay	@M>Ie
t:by # :	aODIB
t:by # am	3IRf>
t:by # pm	[I2^<
t:by bank transfer	<I>Cg
t:by card on	BM?Me
t:by close of	[J8EM
t:by direct debit	)a@8Z
t:by friday {x}	8LA?l
t:by half term	aLF?N
t:by midnight on	cLLO=
t:by noon on	>IZKO
t:by the board	?MMGc
t:by the council	FLCFa
t:by the parti	ANEJb
t:by the registry	UMK=U
t:by us until	<MK;^
t:by you on	rJBB.
t:by you ⏎	dF6EM
t:by {x} .	"MHOs
t:by {x} ;	UL@3]
t:by {x} ?	9NK@h
t:by {x} and	UH7MU
t:by {x} or	TJ?ON
t:by {x} please	=KHDg
t:by {x} so	9LGGh
t:by {x} ⏎	"?D@~
t:by ¤ #	@JCGg
t:c # #	]G.DL
t:c # ⏎	ILCGa
t:c xx #	aXCJ?
t:c ⏎ period	JOCNa
t:cad account :	CKIMb
t:caduff geb .	HKDHb
t:came in on	3LEHp
t:can be collect	AGG>f
t:can be paid	iL8J8
t:can be put	9NY^A
t:can be seen	CKFBa
t:can be spent	@NRAU
t:can be used	/@W5[
t:can hold it	fNIC9
t:can i have	hNJC9
t:can spend it	@NSg5
t:can still be	?MMWL
t:can't make it	WN<U@
t:card again on	_E=GJ
t:card in three	?OGOc
t:card on file	X[AJ<
t:card on {x}	CHY:U
t:card valid until	MNaL<
t:card will be	^a9I<
t:card you paid	CNAId
t:card ¤ #	8CT>^
t:cargará en su	VV=DF
t:carol by candlelight	DLA=f
t:carry on baggage	AIGKa
t:cash or card	[J@>P
t:cash ⏎ receipt	CKFGb
t:cease to be	=LkD5
t:certificate for the	@JSFS
t:certificate for your	DIcH?
t:certificate is in	MNcM;
t:certificate of motor	LNaMC
t:certify that the	>KXEW
t:charg # ⏎	f9D?@
t:charg automatically to	@IKNa
t:charg for the	?HEJb
t:charg paid owing	@HMNa
t:charg to your	6aV@G
t:charg ¤ #	OcBB7
t:charge . ⏎	>L9Ci
t:charge for the	hJDa,
t:charge of #	]H?CQ
t:charge up to	=N^X7
t:charge ¤ #	DdBBK
t:check account are	ALLNa
t:check by {x}	eOIK;
t:check out room	CICDd
t:check out to	HNIFa
t:check up is	:H9dH
t:check will be	9IBHj
t:check ¤ #	:GINi
t:cheque acc #	BaJHA
t:cheque account on	W]JM9
t:cheque no .	=NEMg
t:chf # ⏎	WK=CR
t:chose to pay	dNOO<
t:claim : #	DM>Jh
t:clear by {x}	BOELd
t:clear ¤ #	ZJ>DX
t:client # #	TM<MW
t:clos : #	>MCBp
t:clos balance on	>LJOc
t:clos balance ¤	<MKNf
t:clos from {x}	KNDEe
t:clos on {x}	=OGaM
t:clos the book	jNEB7
t:close of busines	SEQ?N
t:co # #	V?Z>J
t:coburg vic #	<OJOf
t:collect it by	8@Aaa
t:collect ¤ #	P[@LE
t:collection plann for	BDKJe
t:come and see	DOGLa
t:come down on	<M=Mg
t:come in on	<NHHe
t:come off on	:MaIP
t:come off the	9Fl>;
t:come off your	aE:AI
t:come out of	Ne;F:
t:come out on	aDH>E
t:come to a	9HY8P
t:come to an	=IQAU
t:come to its	6Ga9J
t:come to ¤	BIKDb
t:commenc on {x}	BMjL7
t:complémentaire # ⏎	5HKLk
t:confirm that the	<MJGd
t:connection # is	_J>LG
t:contract end date	>FaIB
t:contract for your	ALkK3
t:contract with the	DK=Ke
t:contributo di #	@MLM_
t:convenu nous vous	9LLMf
t:convenu vous réglez	bMMN>
t:cost . this	<bKLC
t:cost : ¤	8^JMY
t:cost ¤ #	R>O8T
t:cotisation provisionnell #	lIKL5
t:could i have	gNMH9
t:could not be	@NCNf
t:council tax #	mFCN7
t:coupon so that	eOHH:
t:course of physiotherapy	?LG;h
t:cover : frame	IMgK9
t:cover start :	LN9Ji
t:cover you until	DM9Hh
t:credit note #	7MJJf
t:credit to the	hOFD:
t:credit to your	<BGIk
t:credit ¤ #	[@ANY
t:creditor date amount	BaJHA
t:crouch {x} mrs	KL>Lf
t:cs # date	AKCId
t:cs # ⏎	@KADj
t:current account statement	IKELa
t:current month :	?JBLh
t:customer bill for	AOMOa
t:customer name :	KNBNa
t:customer no .	_N=LE
t:d # ⏎	?JHE]
t:d . pringle	IM@Md
t:d o b	BK3Hm
t:dagteken {x} ⏎	GOHKa
t:das jahr #	bIJJ?
t:date : #	@KUGT
t:date : {x}	JCT?R
t:date : ⏎	7K]HK
t:date amount ⏎	laCD*
t:date and time	HOGHa
t:date date due	aGCG@
t:date detail out	GNJKa
t:date due :	oNHG2
t:date due page	aGCG@
t:date filed :	DLCDe
t:date for payment	mECC5
t:date for the	SJE^@
t:date issu :	INCMc
t:date limite de	cJCI?
t:date of birth	BK6Ew
t:date of commencement	BM4Io
t:date of discharge	CMFKa
t:date of examination	GNCFc
t:date of expiration	>HTER
t:date of expiry	8C{A'
t:date of hire	FNCKd
t:date of issue	ZA7;a
t:date of loss	FMDKa
t:date of maturity	7KWDR
t:date of notice	MOBLb
t:date of offence	AMELc
t:date of registration	=L2Kr
t:date of service	@M9Jp
t:date of statement	BNILc
t:date of this	7KbBH
t:date of your	<KACj
t:date off on	DOCMd
t:date prepar :	ENINa
t:date s :	9JYFM
t:date without fine	aNJI@
t:date {x} to	EOCOb
t:date {x} ⏎	^7NND
t:date ⏎ {x}	eJaM0
t:dated as of	GMAKh
t:dated chequ for	aONV9
t:dated due amount	=MMOe
t:dated {x} .	TJ:?_
t:datum eerste toelat	ELADd
t:day . ⏎	XL=TI
t:day for payment	KC>>^
t:day for the	aLF:H
t:day in the	<NADi
t:day new day	CIG;f
t:day of school	ENBIc
t:day of travel	=KaEH
t:day to pay	SKF>P
t:day up to	ZM@BU
t:day with us	8JQ3a
t:day work :	IL2En
t:day {x} ⏎	1EP,^
t:day ⏎ fri	GKL=d
t:days # ⏎	RM=MY
t:days . ⏎	]NVW:
t:days : #	7KZKW
t:days of grace	bIHC8
t:dc # aeaf	pMHM0
t:de # ¤	OF"-a
t:de boete van	DKDDa
t:de cargo :	G[?>Q
t:de estudio concedida	BHHJa
t:de facturación :	CMBIe
t:de la comunidad	YLA@N
t:de nacimiento :	@I?;l
t:de nous faire	eKGC?
t:de pago :	Wa7:A
t:de paiement :	aKDJ@
t:de que su	@L^HE
t:de validité :	=Hf=<
t:de wit ⏎	CBJ@^
t:de ¤ #	jK=K9
t:dear customer bill	AOMOa
t:dear customer your	;H]KH
t:dear customer ⏎	FNELb
t:dear famili ⏎	DNGLa
t:dear julie parfitt	LL=Me
t:dear member ⏎	@K[HO
t:dear mr vashti	gFIJ9
t:dear parent and	DNFb@
t:debit . we	BGNMb
t:debit order cheque	BaJHA
t:debit order runs	7aCCG
t:deduct from your	[kDJ-
t:deduction date amount	kGMM2
t:del # al	5L;aF
t:del {x} .	:H=6n
t:del {x} al	ZHL4N
t:den beitrag von	K@MNY
t:den eingang ihrer	KL=Jd
t:deposit : ¤	hGEB=
t:deposit of #	4NA@p
t:deposit of ¤	WG?AO
t:deposit receiv ¤	aNOMA
t:deposit to your	ALLNa
t:deposit ¤ #	]@BEH
t:der betrag bis	dKHE=
t:der betrag wird	0aGJL
t:der betriebskosten ⏎	KNCKb
t:der klasse #	?I9[Q
t:dermot ⏎ lovely	IOIf;
t:detail out in	GNJKa
t:di gennaio #	BMEJb
t:di matteo ferri	dCIH>
t:die hauptuntersuchung ist	=JaAC
t:die lebensmonate #	CMILa
t:die zeit vom	MPBOa
t:direct debit .	T>AEa
t:direct debit :	@RKFU
t:direct debit from	N@LL]
t:direct debit of	;>JLk
t:direct debit on	9TJ=[
t:direct deposit on	GKDaE
t:disregard the reminder	CONIa
t:dividend of #	7NKFj
t:do not have	5N=Ai
t:do so before	[NAU;
t:dob {x} ⏎	<@O7e
t:doc no .	BMEKc
t:don't have to	8N?Bi
t:door m .	fMNO:
t:down for the	^MSE?
t:draft on {x}	BNLOa
t:dram ¤ #	ENJLa
t:draw is on	;MC^K
t:drei teilen bekommen	;MMMe
t:drei teilen überweisen	dNNN;
t:drop off your	BMaLB
t:du {x} ⏎	^J]?:
t:due # ⏎	DEB4b
t:due : ¤	I^B.R
t:due amount ⏎	=MMOe
t:due back by	=OLF^
t:due by {x}	=MGKg
t:due date :	k;'Z1
t:due date amount	dGNN=
t:due date of	5LA@p
t:due date {x}	-=-Ys
t:due for renewal	8F[;M
t:due in the	?OJUa
t:due in your	0IG=q
t:due no later	DMa:T
t:due on {x}	[LF^>
t:due page #	aGCG@
t:due to be	<M6;m
t:due to you	/F;7t
t:due {x} .	0CABq
t:due ¤ #	YO8-M
t:dürfen sie die	aMNO@
t:e . by	dNGK@
t:e . until	4GTJa
t:e f .	YG9DU
t:each . ⏎	bNHF?
t:each of these	bFHM@
t:ee ee ee	>IEFc
t:eerste toelat :	ELADd
t:effect from {x}	INDLa
t:effective date :	2GKBd
t:effective {x} to	NOmL3
t:effective {x} ⏎	EDf;=
t:ein . ⏎	EKIEc
t:eine rückzahlung von	;MMMe
t:eine umlage von	dNNN;
t:eingang ihrer kündigung	KL=Jd
t:el recibo de	DI>Dc
t:el {x} .	5L7Dl
t:el {x} y	TL4?^
t:el {x} ⏎	XES7J
t:electoral roll :	HJBAe
t:employee name :	KNANa
t:en la cuenta	ZMH>L
t:en su cuenta	RW=BM
t:enclos coupon so	aOKJ>
t:end date :	7F_EE
t:end of january	hOCK9
t:end of the	aK:EP
t:end on {x}	6MfA@
t:endet somit am	6H^@M
t:ending # is	GMdN>
t:ending # on	XU1HL
t:ending # will	=RTNQ
t:ending # ⏎	INaMB
t:ending charg paid	@HMNa
t:ending in #	MOCOa
t:ends at #	<Le;B
t:ends on {x}	^B<<N
t:ends with the	ANkK7
t:ends {x} ⏎	c<JGH
t:entro il {x}	UG;9]
t:erhalten für die	CMILa
t:est valable jusqu'au	FLeE<
t:estimat tax voucher	aLGF?
t:estratto conto ⏎	;CLLf
t:están pagado en	?MMNa
t:eur . ⏎	^I<DI
t:eur fällig am	<LFGf
t:euro . ⏎	KI:OX
t:euro le sarà	@MLM_
t:expect it in	9MECg
t:expect to be	EOIFa
t:expir end of	HOfO;
t:expir on the	FOiL8
t:expir on {x}	GN9Lg
t:expiration date :	>EhE;
t:expiration date d'expiration	?HJFa
t:expiry date :	?FeE>
t:f # :	bJ[D9
t:f # ⏎	GNHNa
t:f r #	AMLOa
t:f ¤ #	=IKKc
t:factura # #	;J@Gk
t:facturación : del	FOFKa
t:factuur # #	>GBHg
t:fahrzeug : kombi	C@Q<V
t:fall away on	1L]KS
t:fall due on	oJ9?5
t:fall to be	cNYI6
t:fattura n .	?NFMe
t:fecha de cargo	UW>:I
t:fecha de emisión	?FB@f
t:fecha de la	:MCHk
t:fecha de nacimiento	BH?;f
t:fee must be	gME@:
t:fee of #	aLACD
t:fee r #	9LWHc
t:fee ¤ #	I=T=W
t:fees are payable	dOMM<
t:fees for mila	bJMN>
t:fees ¤ #	hKLH9
t:fest . wir	AIMNa
t:fiesta first register	JM=Md
t:file form #	VME=O
t:file your return	8KDWW
t:fill in the	FOIf;
t:final balance ¤	L?CFa
t:final date for	_JBa8
t:final payment ¤	>[MOT
t:finanzreport nr .	DKELb
t:fine of ¤	iOGK8
t:fine ¤ #	CJJKa
t:finish on {x}	ca6L:
t:finish up on	;MREU
t:fire station on	AJ8>j
t:first aid certificate	CIb@@
t:first check cover	CKDMa
t:first day {x}	9KW;P
t:first dose given	FLI@a
t:first payment :	gGON9
t:first payment on	dKOM=
t:first time on	RZ=IP
t:first ¤ #	ZX=HD
t:fitt ¤ #	<MG?e
t:five year .	AMgB:
t:fixed rate on	FKaN?
t:flat # #	BM<Li
t:flat at #	RO@KX
t:food hygiene certificate	JNaJ@
t:for # #	aNaM6
t:for # .	aNAU?
t:for # days	-INAd
t:for # month	,@g?N
t:for # on	:JAbE
t:for # to	bOD>B
t:for # year	>MCEd
t:for # ⏎	BN<Gf
t:for a fixed	JNeJ;
t:for a free	AJ;Ii
t:for a new	CMA<h
t:for a review	:NCj7
t:for a term	@NOGa
t:for a year	BMeH>
t:for another year	EM8Fk
t:for anyone who	AKGEa
t:for good on	cDB<I
t:for it .	9MGZY
t:for it by	FIC6b
t:for jury service	MOBAe
t:for one year	<LdHA
t:for over #	IOIBa
t:for payment :	hE@@A
t:for payment by	BLKHa
t:for renewal on	9Fa<L
t:for six month	>N]AR
t:for the final	=_HLH
t:for the first	RT8[K
t:for the flat	MJ>^F
t:for the full	cLDE@
t:for the month	CJDEb
t:for the new	@KEaN
t:for the period	8IGDd
t:for the price	?K2Br
t:for the roof	jMLN9
t:for the season	MMABa
t:for the spring	bLLH@
t:for the tax	>NGKd
t:for the time	@NaIE
t:for the winter	@L@Jc
t:for the year	^BD4S
t:for this month	RK>IV
t:for three year	5JgCI
t:for twelve month	LOeK<
t:for two year	8KsB0
t:for which you	=NcHC
t:for year #	@N=Mh
t:for you .	>JEAd
t:for you ?	=IWSD
t:for you on	7M>cO
t:for you to	WJ;aE
t:for you until	^K[Y&
t:for you ⏎	>HE^J
t:for your favourite	?HIB^
t:for your flat	ZLbJ4
t:for your house	>MWGO
t:for {x} and	cK?P=
t:for {x} to	5L9ZZ
t:for ¤ #	9/"Ou
t:ford fiesta first	JM=Md
t:form # by	VME=O
t:form # interest	VME=O
t:frai de #	7NJIh
t:frau ursina caduff	HKDHb
t:free # gb	9Go<2
t:free delivery on	KL@La
t:free of charge	>HHXS
t:fri {x} .	>KJP_
t:fri {x} mon	FHF=f
t:friday {x} .	7JA>n
t:friend of the	:CYAM
t:from # :	:KI>_
t:from # am	7G;Gj
t:from # pm	@L<UY
t:from # to	<LAg?
t:from r #	<MCCj
t:from to ⏎	GLaIA
t:from us on	aI;GE
t:from you by	nGO^#
t:from you on	_G;GG
t:from your account	_W<E>
t:from your bank	FcJD?
t:from your card	i*4GF
t:from {x} #	GNq</
t:from {x} .	bD=IG
t:from {x} and	<Ja=O
t:from {x} finish	ANAHc
t:from {x} till	HN8Ni
t:from {x} until	:GOWP
t:from {x} ⏎	]>a&D
t:from ¤ #	#@M;p
t:full . ⏎	?OLNc
t:full amount by	bOMJ?
t:fund ¤ #	aDGDA
t:further to our	GOHKa
t:fälligkeit grundsteuer müll	aIJIA
t:für # :	bKDL>
t:für # setzen	aFKMB
t:für das jahr	fAFI;
t:für die lebensmonate	CMILa
t:gas safety check	KN;If
t:gas safety record	FMaDA
t:gave on {x}	LOAKa
t:geb . {x}	GMEFf
t:gesamt # ¤	iFIL8
t:get it to	]MAP:
t:get one free	HL;Gc
t:get to us	TOFS<
t:get ¤ #	RG;=[
t:gimnasio altura ⏎	@KV>Q
t:give again from	DLIBb
t:give you ¤	;MAFi
t:go off on	dI;LA
t:go out on	NF4=^
t:go to your	<FEAh
t:goes back to	<NDCh
t:goes on until	:MUET
t:goes out on	dI/HD
t:goes up by	ANGNd
t:good for #	<M9Kh
t:good sold are	HNEBc
t:good up to	9DU@U
t:got your ¤	=IKOe
t:grant for the	JNdM=
t:grant to you	ENcL>
t:grant up to	@NYKM
t:grave is paid	aOOP?
t:ground rent of	aNJOB
t:grundsteuer müll summe	aIJIA
t:gst ¤ #	@NBOb
t:guarante up to	>LaNH
t:guarantee on your	?FlH4
t:guten tag frau	FL3Hl
t:guthaben # ¤	4F@Gk
t:guthaben von #	4IFKl
t:gültig vom {x}	ILaJA
t:h # m	DNAKf
t:h # ⏎	;J@aK
t:half of the	XF;3U
t:half price .	GN@Ja
t:half price on	?J>Hb
t:half price until	BMHDa
t:hall on {x}	YOH@W
t:hand in at	?O=fI
t:hand over {x}	DME>b
t:handelsrechnung nr .	GKEKc
t:has been cancell	CN@Ld
t:has been extend	ALgD<
t:has been made	MPJaB
t:has been put	EMAMd
t:has been receiv	eKA7D
t:has been told	;NDWa
t:has been withdrawn	GOBJa
t:has not been	jNBD6
t:has promis us	9MGBe
t:has to be	nDAb&
t:has to pay	8NFHg
t:hasta el {x}	KFR@S
t:have been due	>OLHb
t:have effect on	GMaCE
t:have it by	?I,Ub
t:have left the	;Ng<<
t:have not been	@NELc
t:have the #	EK=Ac
t:have the money	CMD:c
t:have to be	QMjH0
t:have to pay	[L45T
t:have your #	_N>?R
t:have your check	iNGE6
t:have your cheque	cNH@@
t:head of strategy	HOEMa
t:health form to	DOId=
t:hear from us	aI;?G
t:hear from you	:K5eO
t:heard from you	5LgA?
t:hello dermot ⏎	IOIf;
t:here's what we	HaOK?
t:het openstaande bedrag	SIF@V
t:hiermit bestätigen wir	KK?Ia
t:hire ¤ #	eD;EO
t:ho # #	HMaLA
t:hold it until	SL7SS
t:hold with us	EMdH;
t:holder : you	HNeI:
t:hour . ⏎	?ZK?W
t:house ⏎ the	aM@CF
t:höhe von #	OIE@Y
t:i do my	bNHEB
t:i e .	T^VA5
t:i got your	AKE>c
t:i have it	eOOK=
t:i owe you	>NLLb
t:i'd like it	iN>?8
t:id # ⏎	WFD?Q
t:id : #	FLDKa
t:id : de	FL@Fd
t:id no .	JNCKa
t:if it could	fM@>>
t:if it is	bLZD5
t:if the ¤	qNLF.
t:if this is	iMFF7
t:if this isn't	SJD=S
t:if we don't	7KX^E
t:if we haven't	YJ]7A
t:if you book	7KA:l
t:if you can't	=N=f>
t:if you do	HM8[S
t:if you have	:LUVT
t:if you haven't	;MZNO
t:if you order	<L5:o
t:if you pay	hNGA7
t:if you sign	ENH?a
t:if you think	HOFe:
t:if you want	8NbP@
t:if you'd rather	TO^B:
t:if you're out	jK><;
t:if ¤ #	YL:=R
t:ihnen # ¤	3KGLl
t:ihr konto überwiesen	AGHBc
t:ihr krankengeld steht	AIMNa
t:ihr vertrag läuft	MMANa
t:ihre abschläge für	bKDL>
t:ihrer kündigung vom	KL=Jd
t:il contributo di	@MLM_
t:il tuo abbonamento	=GU;S
t:il {x} ⏎	ND9<a
t:im jahr #	@ILI^
t:in # bite	aKMN@
t:in # days	WOZJ@
t:in # payment	gHMO9
t:in . ⏎	aLB=H
t:in : {x}	JN5@m
t:in a #	FMDFb
t:in advance ⏎	eM>IA
t:in at the	_N>GU
t:in by the	bNEAB
t:in by {x}	OJ<8a
t:in force until	CKT@R
t:in force up	:LTAR
t:in from #	CN?g?
t:in full by	nKAB8
t:in full on	GE@Hc
t:in höhe von	YH@=P
t:in office until	JOE=f
t:in one go	fH>>?
t:in order until	DJc>?
t:in our account	bONN>
t:in our client	aOONA
t:in respect of	?OZMK
t:in teilen begleichen	aMNO@
t:in the ballot	@LILa
t:in the hall	HOD;i
t:in the hut	bNHCA
t:in the last	ZK8CR
t:in the library	IPN?c
t:in the mail	6MF=l
t:in the post	6LD@m
t:in the shop	aM8QP
t:in the tin	]NLX9
t:in the week	:LI=n
t:in the year	EOAJd
t:in three lump	?OGOc
t:in time we	8NGJh
t:in use until	GN>Cd
t:in witnes whereof	CMFGd
t:in writ by	0J^KO
t:in your account	"B=>~
t:in your area	JNHBc
t:in your bank	'<94~
t:in your case	QKR?N
t:in your name	ALh[5
t:in your road	KM;Kd
t:in your street	KNBKb
t:in {x} ⏎	AI2<o
t:indemnison de #	9LLMf
t:informamo de que	@L^HE
t:inkomstenbelast # te	fMNO:
t:inkomstenbelast # teruggaaf	=KMOc
t:installment charg automatically	@IKNa
t:installment of ¤	dJBN@
t:installment ¤ #	g<@KA
t:instalment # of	PA@DT
t:instalment # ¤	[aNO1
t:instalment due date	dGNN=
t:instalment of ¤	K8GK[
t:instalment will be	*YCDf
t:instead of {x}	VM=JY
t:insur . ⏎	GOGLa
t:interest # %	bJUK8
t:interest certificate for	GN6Ki
t:interest rate #	[N_N;
t:interest rate on	9ISLW
t:interest ⏎ file	VME=O
t:into your account	-CAac
t:into your bank	?HLBe
t:inv # ⏎	]FE?I
t:inv no :	BLCHi
t:invoice # #	<LCFj
t:invoice # due	4MK@l
t:invoice # ⏎	G@=6a
t:invoice date :	aF?<D
t:invoice date {x}	eOLE;
t:invoice dated due	>MMOc
t:invoice no :	.KHJw
t:invoice number #	nK@K4
t:invoice ⏎ date	CLFIe
t:ip # server	BJJNa
t:is # .	aLF5H
t:is about to	GMbDA
t:is book for	PC1/f
t:is clear by	gMAF;
t:is clos on	8J88o
t:is done on	?IaDH
t:is due .	;Lae:
t:is due at	^KG=F
t:is due back	7L@^I
t:is due by	7bZT3
t:is due for	@HO@W
t:is due on	Q4,aN
t:is due to	1Jc9O
t:is effective from	HL;Ng
t:is enclos .	_K;EX
t:is expir on	JNcO=
t:is fixed for	GOGJa
t:is for a	FLhG9
t:is for one	>LaKC
t:is for the	?NYKQ
t:is free for	:M:8n
t:is going to	>MOLZ
t:is good for	@MmG3
t:is grant up	@NYKM
t:is here .	VM=WL
t:is in force	>KU@R
t:is in place	>MVGP
t:is made on	[J=IO
t:is need before	YN;JU
t:is not a	?J>:g
t:is noth to	<MKJg
t:is now clos	9LG?k
t:is now due	fLIK<
t:is now on	?NIMa
t:is on its	;HB>l
t:is on {x}	IH;RV
t:is open until	?ME^K
t:is over on	K/Y=N
t:is owed to	bKEDB
t:is paid by	kK;L;
t:is paid in	cOLO>
t:is paid up	COhL9
t:is payable on	HL@J]
t:is payable to	eNFJ?
t:is ready .	8_Cd8
t:is schedul for	aCBJF
t:is spent on	]FVF6
t:is still unpaid	cNFJ=
t:is to be	~E-.*
t:is to say	]NVH>
t:is up on	%?i9E
t:is valid only	>NR@T
t:is valid till	<NiL;
t:is what will	<bKLC
t:is your to	ZL[B;
t:is your until	:MmI4
t:is {x} .	9JDId
t:is {x} and	cLG>A
t:is ¤ #	i.*-J
t:issu : {x}	aH6MA
t:issu {x} expiry	OP:Of
t:issu {x} ⏎	eER7C
t:issue date :	BL?Kh
t:issue date de	;G=De
t:issue date {x}	aJWB>
t:ist am {x}	8LW@X
t:ist bis zum	JLNa?
t:it . ⏎	HL79f
t:it at the	cOMEA
t:it before we	cMCB?
t:it by {x}	<JFAh
t:it can be	6Kh7H
t:it could be	fM@>>
t:it ends on	IMaM=
t:it expir on	JOaJ@
t:it finish on	IL4Jl
t:it has to	QOM:Y
t:it in the	SN?Y=
t:it in your	0LAAo
t:it into your	>KMBc
t:it must be	]N8BP
t:it no later	aM8S;
t:it on or	WOH8Q
t:it on {x}	:M^:T
t:it reach us	oOF:4
t:it replac the	CKCGa
t:it should arrive	ANHFa
t:it should be	AOGHa
t:it stop on	1LXJT
t:it to me	kOE8:
t:it to the	DM;Nc
t:it to us	JM;f1
t:it to your	O><Ga
t:it up by	kL99B
t:it was a	JN@Lc
t:it was due	3NHFm
t:it will be	-;O<c
t:it'll be in	:EC=i
t:its close on	@II@[
t:its end on	EMfK<
t:its money on	:OEKh
t:its term on	BNgN9
t:jahresbeitrag von #	IaHJ?
t:jahresbetrag # eur	bGKI>
t:john smith ⏎	@MAIf
t:julie parfitt ⏎	LL=Me
t:jury service on	LOBLa
t:just a nudge	JOdE;
t:just ¤ #	?KHJb
t:k # ⏎	DNGCa
t:k . ⏎	HOHFa
t:kindly let us	kMC7>
t:kl # ⏎	<I]DG
t:know your number	RM<]I
t:kontoauszug # #	EJKJa
t:krankengeld steht fest	AIMNa
t:krijgt ¤ #	;JEBe
t:ksh # .	IN;@d
t:ksh # receiv	AOMJa
t:ksh # {x}	eJEK<
t:ksh # ⏎	_C27O
t:kundennummer # #	?CQ?U
t:kyle renshaw born	HHBGc
t:können sie bis	?KZa:
t:l . ⏎	DMEIb
t:l mrs d	JNBNb
t:la calle olmo	@MTFR
t:la junta del	AMFJc
t:la période du	CLGKa
t:la réparation de	bMMN>
t:la sua patente	HL0Io
t:la tua disdetta	BK@>d
t:landlord has until	EOCFa
t:last bill ¤	=LOPd
t:last date :	UM>IO
t:last date for	[GVe+
t:last date without	cMHE<
t:last day :	3HR:Y
t:last day for	^8CMH
t:last day is	<LgJ9
t:last day of	"Db1P
t:last day to	HA7n<
t:last day with	<MJ:f
t:last day work	IL2En
t:last pay increase	<LKLe
t:last payment receiv	?JMNb
t:last service :	=KY<O
t:last time on	XLaF?
t:last work day	;CeBD
t:last ¤ #	LaHM8
t:late fee of	aKHKD
t:later than the	dOKD>
t:later than {x}	>LAT_
t:lawn care ⏎	:FCHh
t:le informamo de	@L^HE
t:le sarà accreditato	@MLM_
t:le {x} et	WL@[D
t:le {x} ⏎	G:NSP
t:lease : {x}	KL9Ie
t:lease begin on	KOaMA
t:lease expir on	MOgO9
t:lease is up	@KOFV
t:lease on the	=L^IF
t:lease term is	>LaKC
t:lease term ⏎	GK9Kf
t:leav us on	4J7<p
t:leav your account	r@?I-
t:leav your bank	eBBX7
t:leave canada by	>Kd@=
t:leave it in	fL?:A
t:leave to remain	DLeC=
t:lebensmonate # bis	CMILa
t:ledger unit #	?LIId
t:left # ⏎	?LgA9
t:left . ⏎	@JF>a
t:left : #	HNfJ;
t:let me have	OOI^<
t:let me know	>N@eJ
t:let the office	BOAbA
t:let us have	iI4O)
t:let us know	3Ld@V
t:levy ¤ #	aNLMA
t:licence for the	@LJLZ
t:licence for your	GMdK>
t:licence to occupy	ENcH>
t:licence valid from	NM;Oe
t:licence you hold	FNaM?
t:limite de paiement	cJCI?
t:list . ⏎	:L>?i
t:loan # #	cLHK=
t:loan a c	aYEL8
t:lodg with the	MI>TV
t:look at the	AM@>g
t:look at your	<J>;q
t:look for it	NIB:^
t:look out for	KA94a
t:loopt af op	CGaEB
t:lot . ⏎	DOLDc
t:lovely you're in	IOIf;
t:límite de pago	^H@AH
t:m . on	UMc@;
t:m . verhoeven	DE@Cb
t:m . ⏎	<N@f=
t:made on {x}	@K^MK
t:mail no later	@MJDc
t:mandate for cineplay	=BTK]
t:martha quilt example	CJEJa
t:masern mump röteln	HNFIa
t:material . ⏎	AMNNa
t:matteo ferri ⏎	dCIH>
t:me by sat	HOL?]
t:me by {x}	7JFBk
t:me have it	JOJa;
t:me know by	>N@eJ
t:melden sie sich	BMBaC
t:member # #	IK=Ie
t:member since {x}	GMbHA
t:membership has been	>MXIN
t:merci de nous	ZH=[7
t:mevrouw de wit	JL5Jj
t:mid term {x}	GNAIe
t:minimum payment #	SJF=X
t:minimum payment ¤	C:GAc
t:minimum term is	GNdO<
t:minorée # ¤	bLIL@
t:minut each on	EKBKd
t:minut of the	CMJFa
t:mise en circulation	BMBGe
t:mois de décembre	CNACg
t:mon {x} ⏎	IIIAb
t:monat . wir	@LKNa
t:monday {x} .	9NBAi
t:money back :	9GBaP
t:money in by	aOKDC
t:money ¤ #	eNJG;
t:monsieur ⏎ la	INBKa
t:montant : #	G<CJa
t:month . ⏎	PG.?g
t:month commenc on	9JYJM
t:month commenc {x}	HNhN8
t:month will be	9AIOi
t:month ¤ #	kKCI:
t:monthly amount ¤	eJHN<
t:monthly service fee	;MEMg
t:monthly topical parasite	FJAGb
t:move out by	BLO5[
t:mr b .	;H>Eg
t:mr s .	?G[IT
t:mrn : #	IM>Ed
t:mrs a .	LM;Ig
t:mrs d .	aH?LI
t:mrs f .	JLBIc
t:ms r .	JGCKb
t:mump röteln #	HNEHb
t:must arrive by	PM?f3
t:must ask you	NOaB;
t:must be done	ZN>YC
t:must be in	sMCA.
t:must be lodg	>Laa4
t:must be paid	cI17E
t:must be postmark	aNHIA
t:must be receiv	bI8SA
t:must be renew	DNeH9
t:must be replac	@McE<
t:must be with	FG9H^
t:must clear by	aMLIA
t:must have left	7Mh5G
t:must have the	^NIa2
t:must have your	VMD^:
t:must leave canada	>Kd@=
t:must pay the	BNCDb
t:must reach the	CL8aN
t:must reach us	SF8UM
t:must tell us	FOf?C
t:n # #	9IFFc
t:n # ⏎	_B]:9
t:n . #	VJ7C]
t:n . osei	WE?HM
t:nach kanada :	<I[GN
t:nachzahlung # ¤	T5=@]
t:need . ⏎	MO@Mb
t:need it by	fOG>@
t:need to be	@MgS2
t:need to pay	LK<B^
t:need ¤ #	sHCB/
t:net # .	jIG::
t:net # ⏎	lB86?
t:net pay #	:KGLg
t:net ¤ #	5GOOk
t:new amount will	@MKNc
t:new day ⏎	EJH<c
t:new lease :	MMDJb
t:new plan :	<h@L9
t:new rate #	KO@Ob
t:new rate will	CIKMb
t:new year's day	YM:[H
t:new york ny	fDMK<
t:next bill around	DKAKc
t:next bill date	UJeD7
t:next meter read	BKIAe
t:next of kin	WKV@E
t:next schedul read	<@=>l
t:next service due	>IUFX
t:next three payment	dBLN=
t:next ¤ #	bAEFF
t:niagara icewine trip	:FHFf
t:no # #	=LCHk
t:no . #	L?e1F
t:no . :	=NDJj
t:no . date	l?HK5
t:no : #	4I5C|
t:no : cs	HMJIa
t:no boxe from	EOEKc
t:no charge .	FM<Ed
t:no cs #	CLFLa
t:no earlier than	>NZ<a
t:no join fee	ANC@c
t:no longer be	=JRES
t:noch bis zum	AM_>J
t:normal pension date	ENIMa
t:normally ¤ #	BODMd
t:nos . #	HNEDc
t:not a bill	DKADa
t:not be deliver	;NKJf
t:not be renew	BMeL;
t:not fit for	KObL?
t:not have to	5N=Ai
t:not paid by	WM>FN
t:not paid for	mNDM3
t:noth to pay	0JB@q
t:notice . ⏎	MI<:e
t:notice date :	HLBJc
t:notice given :	DN4Cm
t:notice no .	LO?Me
t:nous avon bien	GJFCa
t:nous faire parvenir	fIFA?
t:nous prélèveron sur	8eKE@
t:nous vous indemnison	9LLMf
t:now clos .	9LG?k
t:now due on	cMJL@
t:now pay noth	FNAKa
t:now ¤ #	HF[a;
t:nr . #	1B]@P
t:number # #	aFXB<
t:number . ⏎	IOGMa
t:number will be	DCEFd
t:nummer valt rond	?L^>I
t:nur # ¤	8F6?k
t:nur noch bis	>JY;R
t:ny # #	cDNN>
t:o # #	aJ:BN
t:o . box	EL@Hc
t:o b .	BK3Hm
t:of # %	RKO<T
t:of # :	aI6CJ
t:of # euro	aG>?G
t:of # is	WK6IU
t:of # ksh	cLGM>
t:of # minut	@J>Gh
t:of # on	6c9LK
t:of # per	cNLL>
t:of # was	BBJNi
t:of # will	QC9G_
t:of # ¤	V?KOM
t:of # ⏎	q<M08
t:of birth :	HM;Gn
t:of date on	ELjL7
t:of each month	9_;ET
t:of employment :	FMCKb
t:of eur #	dNKC@
t:of expiration date	?HJFa
t:of expiry :	KMbK>
t:of expiry date	@El@4
t:of grace are	jM7F9
t:of issue :	<KIHb
t:of issue date	;G=De
t:of issue {x}	[H^@>
t:of it by	XNA[:
t:of ksh #	HM9Fc
t:of motor insurance	LNaMC
t:of notice :	MODMa
t:of payment to	9MMMf
t:of physiotherapy ⏎	?LG;h
t:of registration {x}	KO<Nd
t:of rs #	QEK?V
t:of rs .	OZ=_@
t:of service :	IMdI<
t:of term :	EOcBA
t:of the grave	aOOP?
t:of the month	aEE@J
t:of the old	IMbJ?
t:of the parti	:JAGh
t:of the season	;NFI^
t:of the wedd	SJ@GS
t:of these days	bFHM@
t:of this bill	:OJMg
t:of usd #	WH9DS
t:of your account	[]FK7
t:of your passport	IOX_;
t:of your pension	=[EJN
t:of {x} #	IOCOa
t:of {x} .	JJ7Fa
t:of {x} to	IOfN;
t:of ¤ #	QV@4W
t:off . ⏎	CNM@b
t:off by direct	BGNMb
t:off to the	COJDb
t:off when you	GNCNb
t:off your card	Q=9A^
t:off your cheque	W]JM9
t:office not later	[NBY;
t:office of the	:J?;k
t:ohne abzug bis	aJDFB
t:old lease :	KK:Ld
t:on . ⏎	AGCEh
t:on : {x}	PNG8]
t:on account ¤	bJLGD
t:on baggage :	AIGKa
t:on each of	bFHM@
t:on file :	>EIH^
t:on hold until	>K;Ii
t:on its way	1^A>^
t:on medical equipment	FOGaA
t:on new year's	YM:[H
t:on or about	<K<>o
t:on or after	3HKBn
t:on or before	b?NO=
t:on or just	PN@CU
t:on sale until	INDGa
t:on the #	D^<TM
t:on the back	aKC@F
t:on the first	m=<>;
t:on the last	-?MEj
t:on the list	=N_BG
t:on the night	ANDFe
t:on the van	SN:]G
t:on to it	:G<aS
t:on tuesday {x}	>OB]Q
t:on us .	?NCEc
t:on your account	<9f;O
t:on your card	59Y4f
t:on your new	<h@L9
t:on your roof	DIcFB
t:on {x} !	DMCaG
t:on {x} #	AM?:f
t:on {x} :	IGV>U
t:on {x} ;	OE,PY
t:on {x} and	NVS0R
t:on {x} for	ZM8<W
t:on {x} is	CLHAb
t:on {x} or	CMEIc
t:on {x} so	aK[3?
t:on {x} that	aOFID
t:on {x} the	CGFKa
t:on {x} with	9J_DH
t:on {x} ⏎	K]YL>
t:on ⏎ #	6FKHa
t:on ⏎ {x}	@KWBU
t:one cheque by	aONM?
t:one go by	jOME8
t:one in your	=M^AM
t:one way ⏎	GNCLa
t:one weekend :	ANEBc
t:one year start	>LaKC
t:only if the	aOaF6
t:only up to	<NP?W
t:only ¤ #	1KCDo
t:op {x} .	XMDZ?
t:op {x} ⏎	R=GLP
t:open at #	AOGQa
t:open balance #	BLJJa
t:open date :	GNGIc
t:open from {x}	[L4^G
t:open late on	3MC^P
t:open until #	>N>Cg
t:or before the	eOFH<
t:or before {x}	SD:8a
t:or just after	PN@CU
t:or transfer it	cOJF@
t:order by noon	ALJDc
t:order cheque acc	BaJHA
t:order date :	@aFJ@
t:other party .	MMG?a
t:other ¤ #	jHFF;
t:our account by	oMFH1
t:our client account	aOONA
t:our office by	INaN3
t:our record show	VMY[9
t:our ref :	ENGMa
t:our term are	aOKM>
t:our ¤ #	SA;MV
t:out for it	6KE>k
t:out for the	RJ=GX
t:out in balance	GNJKa
t:out of date	BInF2
t:out of order	IM=Nd
t:out of the	0HQm5
t:out of your	aa(HA
t:out on {x}	bHDQ=
t:outside your door	EMU<Q
t:over # month	<LOOd
t:over # s	:NGBk
t:over to us	OMA>Y
t:over ¤ #	FK>Mc
t:owe you ¤	6KDJk
t:owe ¤ #	WC?CO
t:owed to you	>MIHb
t:owing ¤ #	iIML9
t:owner ledger unit	?LIId
t:oyo # resort	FLGIb
t:p o .	EL@Hc
t:paga hasta el	hG@?9
t:pagado en tres	?MMNa
t:page # of	T?"<d
t:page # ⏎	=K>_J
t:paid . ⏎	aK:DC
t:paid by card	0@4By
t:paid by the	2LDDp
t:paid by {x}	IIX=Q
t:paid for .	BFBJc
t:paid in full	IJcDD
t:paid in three	aOOP?
t:paid into your	9FHLh
t:paid on or	fMEE?
t:paid on {x}	CLGGd
t:paid on ⏎	=KKMg
t:paid to the	hNIE8
t:paid to you	0J4Fv
t:paid to your	AJHKb
t:paid up by	jOCH6
t:paid up to	=NgF;
t:paid with thank	<KGFh
t:paid ¤ #	"A<;~
t:paid ⏎ #	X@CFK
t:painter start on	CNB?d
t:part and labour	8L_CH
t:part {x} ⏎	a=:=J
t:part ¤ #	hLNO8
t:part ⏎ paid	<NNNd
t:participation des famill	aHIL@
t:pass on to	BNHJc
t:pass {x} #	HJ3Ik
t:pass {x} ⏎	GKE>b
t:past due after	dLCK?
t:patient : mr	LMCNa
t:patient id :	FNDLb
t:patrick's day clos	HNJGb
t:pax s ⏎	HNIKa
t:pay # ⏎	>LILc
t:pay : #	jICJ7
t:pay at the	kOL<8
t:pay by :	bNLK?
t:pay by {x}	6MIcQ
t:pay in three	dNOO<
t:pay it by	kGHC<
t:pay it off	BGNMb
t:pay no later	gNKJ9
t:pay online before	eMKJ:
t:pay online by	bOOL?
t:pay period {x}	>M?Mi
t:pay the claimant	jNLH6
t:pay the first	YaON:
t:pay this amount	kJCB8
t:pay this by	eNNM;
t:pay you #	:NMLf
t:pay you in	7LNOi
t:pay you the	1LKKo
t:pay you ¤	1OBIo
t:pay ¤ #	c472K
t:payable by you	oMKI/
t:payable by {x}	7NLKh
t:payable in advance	aNJGB
t:payable in full	lOJM4
t:payable in three	=OMOd
t:payable in two	bNLL>
t:payable on or	YJ@AN
t:payable to the	TM@CQ
t:payable to you	0I=Ds
t:payable ¤ #	W<@<Z
t:payer pour le	aKHJ>
t:payment # ¤	hEOO9
t:payment # ⏎	e@H?>
t:payment . ⏎	aLDHE
t:payment : {x}	DGEBa
t:payment date :	0GKNp
t:payment due :	3=@;o
t:payment due date	T3<<S
t:payment due on	7NMLi
t:payment due ¤	mLPO4
t:payment is due	MdBB6
t:payment must clear	aMLIA
t:payment must reach	JJG8^
t:payment of #	fGHH<
t:payment of ¤	<b;B[
t:payment on account	p>KF4
t:payment on your	<h@L9
t:payment plan approv	k>FK7
t:payment term :	gKIM:
t:payment to you	)A>;w
t:payment will be	8]<<Z
t:payment ¤ #	Ek65G
t:paynow s ¤	?K_HN
t:pencill you in	HOHAd
t:pension complémentaire #	5HKLk
t:period # ⏎	QM;W]
t:period . ⏎	=NZ[D
t:period from {x}	KNmM4
t:period of charge	EL@Ng
t:period to amount	=KKMg
t:period {x} to	V@UEH
t:period {x} {x}	ZG@LL
t:period ⏎ {x}	BH3En
t:periodo : del	DOHFd
t:periodo : {x}	KODMa
t:periodo de facturación	CMBIe
t:periodo facturado :	<MEJg
t:permit for the	FMaFB
t:physiotherapy ⏎ session	?LG;h
t:pick it up	BL:?d
t:pick up from	@J;@i
t:pick up until	?L=eD
t:piece total #	AIGKa
t:place in the	?M^[>
t:plan : #	9IgD>
t:plate : on	EIHJa
t:plazo hasta el	eNKN;
t:please disregard the	AONIa
t:please ignore the	;OGGg
t:please let us	jNG7A
t:please note the	8K:?n
t:please pay by	eIIU:
t:please pay the	n_MF1
t:please pay ¤	_IJ?D
t:please sign the	DNKa?
t:plot # b	?K;Bh
t:plus tard le	R?LMO
t:pm . ⏎	>MG^J
t:pm on {x}	>M=>l
t:po box #	OBW=O
t:policy # #	KNAMb
t:policy bd #	NN:Og
t:policy effective date	BM,Kw
t:policy expir on	LO_J@
t:policy no .	<MGLb
t:policy number :	;ISFS
t:policy period .	BNbLA
t:policy period :	JJjF8
t:policy period {x}	JNpN0
t:pop in and	TJA?Y
t:post to you	AKZ9W
t:postmark no later	gNFA=
t:pour la période	CMHLa
t:power of attorney	EMaLB
t:power will be	RM>B[
t:premium of ¤	bDGNB
t:premium ¤ #	[E]C>
t:prend fin le	>E[@L
t:present cover runs	IOeO<
t:previou balance #	AKONa
t:previou balance ¤	4DNOk
t:price is due	nJB<2
t:price of #	BKAGc
t:price of one	CN?Ce
t:price ¤ #	DMaOK
t:promoción válida del	EM@Ie
t:provisionnell # ⏎	lIKL5
t:prélèveron sur votre	8eKE@
t:purevax rabi vaccine	ILDCb
t:put it right	aNGAE
t:put you on	NM?YM
t:période du {x}	EM;Ke
t:que ya están	?MMNa
t:queda repartido en	eNKN;
t:r # #	lD=/@
t:r # .	cMFC@
t:r # paid	>N?Lg
t:r # ⏎	LJC5[
t:r . adeyemi	4jHE:
t:r . ⏎	9K:Io
t:ra teresa bonfanti	FICCa
t:rabi # :	>K5aF
t:rabi vaccine #	ILDCb
t:ran out on	DL:Jg
t:rata entro il	bLFG>
t:rate # ¤	gICM4
t:rate of #	;MMKa
t:rate on your	8KgK@
t:rate shown are	@K9If
t:rate ¤ #	DECJa
t:raúl prieto sanz	CL>Fg
t:re : invoice	=OMHd
t:reach the treasurer	FMBCd
t:reach us .	cLAEB
t:reach us by	aC2T?
t:reach us no	WOIY>
t:reach us on	@J<Bf
t:reach you by	0J5<u
t:reach you on	>NFLc
t:reach your bank	BGIBb
t:read : #	aMONA
t:read date ⏎	CGACd
t:ready . ⏎	@OaFG
t:ready for collection	a<@7G
t:receipt # #	HNGJb
t:receipt no :	EMEJg
t:receiv amount ⏎	4HILm
t:receiv thank you	jMMO7
t:receiv within #	XLH@Q
t:rechnung # #	-H:Cv
t:rechnung nr .	JNGNa
t:rechnungsbetrag # ¤	cKHJ=
t:rechnungszeitraum : {x}	IL?Ed
t:recibo de #	3KIMl
t:record up to	KN>Kb
t:ref : #	CK?Ke
t:refund for mila	9JLLg
t:refund ¤ #	>GD:i
t:registration as a	CKeL=
t:releas on {x}	1M?Dq
t:relevé de compte	BGAFd
t:rely on medical	FOGaA
t:remain in force	INcK>
t:remain ¤ #	SG_A4
t:remainder ¤ #	NIH_8
t:remind you that	MMcF;
t:remittance advice #	AJNOa
t:renshaw born {x}	KJEIb
t:rent for the	cH;:E
t:rent this plot	IOFLa
t:rent ¤ #	iHEG:
t:rente # ¤	@LKNa
t:repartido en tres	eNKN;
t:replacement cost ¤	cOMM>
t:reply to this	FOFb?
t:requir to pay	bNMO?
t:resident ⏎ the	JODKa
t:restmüll : {x}	JN=Lg
t:result will be	HJGIa
t:retta di matteo	dCIH>
t:return for the	>MA@i
t:return is due	<OF[O
t:return to you	8IB=i
t:return ¤ #	lIJC4
t:rijbewij is geldig	IJaG>
t:ring us by	COGd<
t:rm # ⏎	QI@BY
t:road tax on	OMY=L
t:road will be	AF8Bi
t:roll over .	:JUHV
t:rs # .	aJCBD
t:rs # due	lNJC3
t:rs # is	gLGF:
t:rs # ⏎	aA2-N
t:rs . #	hR"Y8
t:runs out on	HAc@B
t:runs until midnight	VOaO<
t:runs up to	?NEG]
t:régler avant le	XD8:R
t:réglez la réparation	bMMN>
t:réparation de #	bMMN>
t:röteln # :	HNEHb
t:rückzahlung von #	;MMMe
t:s # #	AN;Jh
t:s . montenegro	?IJIb
t:s : {x}	BMpM0
t:s ¤ #	a:EUB
t:s ⏎ date	GMHGc
t:safety certificate for	LOaN?
t:said no .	fINC9
t:sarà accreditato in	@MLM_
t:sat # #	:KAKh
t:save # %	;J9@h
t:save r #	CMFLc
t:saw you on	HO>Jb
t:say so by	9KAi?
t:sc # ⏎	@IQGU
t:scaffold goes up	AN@Jc
t:schedul read date	>G?Bg
t:schedule of payment	c@JG?
t:se abonará ante	<KGGe
t:se cargará en	VV=DF
t:seat # a	KJ9WR
t:second half ¤	FMM_=
t:second payment on	bGLJB
t:second ¤ #	iKNN8
t:see you on	4H?=l
t:sehr geehrte frau	6BQ>]
t:send back the	BOHa@
t:send it back	3L_EM
t:send it before	SK:7]
t:send me your	SLAb5
t:send us a	?N>g:
t:send ¤ #	ZJK>P
t:sent to your	<K>Dj
t:sera prélevé le	HbGK<
t:server # #	BJJNa
t:service charge for	lLKN4
t:service date :	<K[DK
t:service date s	7I_EG
t:service from {x}	KO<Ne
t:service period :	JN;Mf
t:service will be	aK1L_
t:service ⏎ next	SMCa@
t:setzen wir fest	aFKMB
t:sg # #	KP@Nb
t:shall be credit	=DFGh
t:shall be for	FL8Ni
t:shall commence on	AK@Me
t:shar b f	?JLMb
t:share ¤ #	aJGIB
t:sheet # of	9KIJg
t:should arrive by	UF=;W
t:should be finish	DNAFb
t:should be in	NLC5]
t:should be with	JK;QX
t:should reach the	8NHaK
t:should reach you	8L>=k
t:should see it	<KGJf
t:show in the	aMHCC
t:show on your	EMIIa
t:shut at #	^M@<H
t:si paga hasta	aIFIA
t:si vous payez	dBGC@
t:sich bitte bis	@MGb?
t:sie # ¤	_D=CI
t:sie bis zum	FK8aJ
t:sie den betrag	aIFDH
t:sie den rechnungsbetrag	aMLJ?
t:sie erhalten für	CMILa
t:sie so aus	@LKNa
t:sie spätesten am	XC?VH
t:sig ra teresa	FICCa
t:sign for the	BK>=h
t:sign on {x}	[M>HN
t:sign up before	@NDEb
t:sign up by	;K:6l
t:since {x} .	HLba6
t:since {x} and	>NS]H
t:since {x} ⏎	:HG;b
t:small busines check	@KLNb
t:so aus :	@LKNa
t:so could you	fMJE;
t:so if you	XOO<V
t:so that we	TM=XF
t:so you can	>MHCc
t:so ¤ #	bDBCE
t:soit au plus	cOABB
t:sold are not	HNEBc
t:sort it by	iMG@:
t:souscrit le {x}	<IT:S
t:spend ¤ #	:KCFk
t:spořicího účtu ⏎	<IKHd
t:spätesten am {x}	:HDZW
t:sr # %	DN<Jh
t:st patrick's day	HNJGb
t:staat klaar .	9HFJh
t:stand . ⏎	=N=El
t:stand expir on	INdN<
t:start again on	W@IAO
t:start date :	=JFEa
t:start on the	<NKaJ
t:start on {x}	@M[NJ
t:start up again	GOLGa
t:start {x} #	ENN>U
t:start {x} .	[I:Ec
t:start {x} ⏎	>Eg=A
t:statement date :	NJ:Fd
t:statement of account	FL>Hg
t:statement period {x}	IO=Mc
t:statement will be	AJGLe
t:statement ⏎ for	FMCLa
t:statu : active	EKbJ=
t:statu : approv	<HFFe
t:statu d #	BK:Mh
t:stay # h	EOENa
t:steht fest .	AIMNa
t:still be claim	?MMWL
t:still unpaid after	bOIK=
t:still unpaid on	bLJK=
t:stop work at	?NYHQ
t:stop work on	EKaGA
t:su cuenta el	UX?EG
t:su tarjeta de	GLdI<
t:sum assur ¤	=LTMY
t:sum ¤ #	>LJLd
t:summon to appear	BNFHd
t:sunday to thursday	BOGBb
t:sur votre compte	F[8QI
t:surgery : flu	IOIBa
t:svp head of	HOEMa
t:switch off on	>HSJT
t:t # ⏎	;LZKQ
t:take care of	MJC@a
t:take effect on	<KTKT
t:take place on	1H>Es
t:take this from	;;JOk
t:take ¤ #	=h<KC
t:taken care of	bLDDC
t:taken from your	IeAIE
t:tan wei ling	BC@Bb
t:tard le {x}	ENF?b
t:tariff finish on	MN?Ob
t:tax # %	;NFNf
t:tax # ⏎	gINK:
t:tax expir on	LNbO>
t:tax invoice ⏎	+I=?|
t:tax on the	OMY=L
t:tax parcel #	<LNLe
t:tax voucher #	aLGF?
t:tax year #	JNELa
t:tax year ended	>NDKe
t:tax year ending	CK4Lh
t:tax year to	IN8Mg
t:tax ¤ #	BFJKa
t:te betalen door	fMNO:
t:teilen begleichen .	aMNO@
t:teilen bekommen :	;MMMe
t:teilen überweisen :	dNNN;
t:tel : #	DMAKc
t:tell me by	>OYWE
t:tell us by	3JaV1
t:tell us of	IOBaA
t:tell us what	HO?b@
t:ten work days	4M;Nk
t:tenancy of the	>LlL4
t:tenancy start date	EL>Kf
t:teresa bonfanti nata	FICCa
t:term # :	AO@Kg
t:term # open	GOGLa
t:term # {x}	CN7Gj
t:term : #	oAS55
t:term are #	gNEK8
t:term begin :	DM6Gl
t:term begin on	BNJFa
t:term is for	>LaKC
t:term {x} to	EN<Hi
t:term ¤ #	@JJKb
t:term ⏎ the	@KLLZ
t:terug . ⏎	@JCBb
t:teruggaaf aan m	=KMOc
t:th of each	4cHHI
t:than you paid	eFLI>
t:than {x} .	@MAV]
t:thank for choos	cHBME
t:thank for the	BOLNa
t:thank for your	<LD]T
t:thank you !	@HFAg
t:thank you .	PK8TS
t:thank you for	DD7?j
t:thank you ⏎	KJG=Z
t:that day .	@OGYM
t:that fell due	<NF?f
t:that is by	RG.b>
t:that is until	[O[B;
t:that was due	aN@FK
t:that was to	HP@Lc
t:that we have	VNC]7
t:that ¤ #	^F?@J
t:the # %	SO^K@
t:the # st	aKDJC
t:the # th	Y[69H
t:the agreement is	<NGJg
t:the agreement you	RL=KW
t:the annual meet	BONHc
t:the arrangement to	;OMNe
t:the bank holiday	NE@BZ
t:the bank said	eJDE;
t:the bank will	gHBJ;
t:the barcode on	:OJMg
t:the book for	BOIf=
t:the card on	9_:KQ
t:the card you	:M4Dp
t:the close of	fJQ=:
t:the collection plann	BDKJe
t:the contract for	@MiK8
t:the date of	WKaI<
t:the day after	Na2?O
t:the day before	lN=88
t:the desk by	OMF<a
t:the direct debit	5aECW
t:the draw is	=NE_H
t:the due date	FLA@c
t:the enclos coupon	aOKJ>
t:the end of	aFa9?
t:the even of	mNJA3
t:the fee of	aNLGE
t:the fire station	AJ8>j
t:the first day	YMH@T
t:the first deposit	>LGDf
t:the first of	lX?F2
t:the first payment	O;CIX
t:the first time	RZ=IP
t:the first ¤	eXCI8
t:the flower rota	AOJe<
t:the form by	^MD@P
t:the free #	9Go<2
t:the full amount	aOMJA
t:the full sum	aMCHB
t:the gate on	<MUEZ
t:the grave is	aOOP?
t:the heat in	@J:Cg
t:the instalment that	cOLL>
t:the issue of	?JXEL
t:the keys on	JKeB9
t:the last #	FL>>^
t:the last day	3IeY>
t:the last on	]:@JI
t:the last time	XLaF?
t:the last ¤	LaHM8
t:the lease begin	KOaMA
t:the lease on	COVh4
t:the lease term	9J]IJ
t:the lot .	WNI>R
t:the mail by	=MC8j
t:the money by	SLC<V
t:the money on	mIA>3
t:the money should	>NY>W
t:the morn of	WIB@P
t:the new amount	6EHMn
t:the new one	aK9IP
t:the new price	K^b>2
t:the next one	KK@E[
t:the next ¤	gMIJ:
t:the night of	aI=;R
t:the office by	XNIZ8
t:the old one	IN;Me
t:the other driver's	VN><X
t:the other half	gNLD:
t:the other side	>NGIc
t:the other ¤	jHFF:
t:the pawn shop	aMBDE
t:the payment of	.GF>u
t:the period :	FO9Kk
t:the period ending	ZKaM>
t:the post by	9MFAi
t:the post of	JNGGa
t:the premis on	<Mi?:
t:the price of	:I*A{
t:the public on	BNGHa
t:the registry on	<MC]W
t:the remain ¤	eMND>
t:the reminder dated	<ONIf
t:the right to	<NS]I
t:the road is	WK7H^
t:the roof .	fMLO<
t:the salt road	FA=aB
t:the school office	aNFL<
t:the season on	9KUBT
t:the secretary by	COIc>
t:the shop .	aN_F7
t:the tax year	>NGKd
t:the tenancy is	ANgM:
t:the term of	<LcIB
t:the treasurer by	kNB<7
t:the validity of	CN_a9
t:the week of	4MHAq
t:the year #	kKBI:
t:the year .	fH>D@
t:the year ending	3ITFV
t:the year to	WL,Ae
t:the ¤ #	O6,#e
t:their ¤ #	NMM?W
t:then ¤ #	a6HLQ
t:there is noth	<MKJg
t:there will be	>J>?l
t:these days :	bFHM@
t:this agreement is	EKCJa
t:this bill to	7NGCl
t:this by direct	AeNG9
t:this coupon .	EM8Cg
t:this form by	?NHHa
t:this from your	a6HML
t:this is not	?J@Be
t:this is what	<bKLC
t:this letter .	QNBd9
t:this month .	aNDKA
t:this plot since	IOFLa
t:this price is	<JMG]
t:this up by	bNGB@
t:this will be	B]XL@
t:this year .	aH7LL
t:this year's cover	LN=Mc
t:three installment charg	@IKNa
t:three installment of	aOOP?
t:three lump :	?OGOc
t:three part :	/KILq
t:three week .	UI>BU
t:three year .	8JZFV
t:three year and	CJfK<
t:through on {x}	fM@I;
t:through your door	:LMF^
t:tick the box	FODaD
t:ticket for the	TIX<K
t:ticket no .	<M=Ki
t:till och med	:EP:Z
t:time for compliance	XH;A^
t:time up to	aMHK8
t:title : svp	HOEMa
t:to # %	BK6Gm
t:to # :	?N]@J
t:to # am	>J=@m
t:to # on	8K>?l
t:to # pm	?Ma]9
t:to # ⏎	=H>WW
t:to akela by	XNIQ@
t:to amount paid	=KKMg
t:to an end	4GZ<O
t:to avoid a	GM>Fd
t:to be clear	lNGC3
t:to be given	bK>a0
t:to be hand	KIAaH
t:to be here	eOHD<
t:to be in	iL<1?
t:to be lodg	XK=U@
t:to be on	dN?X9
t:to be out	?MM?_
t:to be paid	dEA6G
t:to be renew	DMgI9
t:to be settl	wJ:7+
t:to be submitt	:L9i;
t:to be with	RK6^E
t:to clear by	fOF;C
t:to do so	?O^V8
t:to end on	:JZCP
t:to file form	VME=O
t:to finish on	IO9Me
t:to have effect	CLdAA
t:to have it	rMF?/
t:to hold the	gOHL;
t:to invoice #	cEEH>
t:to its close	@II@[
t:to its end	HNmM3
t:to its natural	FOcG>
t:to keep the	WJ]=I
t:to keep your	dD?9G
t:to me before	aOI@I
t:to me by	aK=HJ
t:to midnight on	aOXM<
t:to pay .	iJCB<
t:to pay :	pDB@2
t:to pay anyth	;NACf
t:to pay before	ANIGa
t:to pay by	HKC>]
t:to pay in	iNHJ7
t:to pay it	aFA;K
t:to pay on	^IQJ@
t:to pay r	;OMNe
t:to pay the	SK<9W
t:to pay until	AOIHa
t:to pay without	_MKH>
t:to pay you	%MDC|
t:to pay ¤	l8<<C
t:to reach the	WNAZ>
t:to reach us	cJ<X2
t:to reach you	=NB?h
t:to run out	ENgG8
t:to say that	@K6Aj
t:to send it	aLC<N
t:to tell you	LOU?[
t:to the card	:M3Bo
t:to the court	KOIc8
t:to the end	?LKEZ
t:to the public	?N<Ci
t:to this summon	FOFb?
t:to us by	aHKW.
t:to you .	=LIEe
t:to you :	"DC@~
t:to you and	AODGb
t:to you by	'JB8~
t:to you for	@OUMS
t:to you on	=DK1h
t:to you until	AOVa5
t:to you up	@O]GH
t:to you ¤	9IJMg
t:to you ⏎	9F?Dk
t:to your account	*Z9Dd
t:to your bank	H;B<e
t:to your card	BKQ:^
t:to your check	ALLNa
t:to your door	EJIBa
t:to your saving	=aFLO
t:to your visa	RW>IL
t:to {x} .	@aLXE
t:to {x} :	hL?G:
t:to {x} ¤	ZML@P
t:to {x} ⏎	]80)[
t:to ¤ #	5YZYP
t:told to pay	SNJ?R
t:top it up	lG;D:
t:top up of	8bBLF
t:topical parasite contr	FJAGb
t:tot en met	K@WWC
t:total # kg	AIGKa
t:total # ¤	W_3@1
t:total # ⏎	eJHE;
t:total : #	;aGHK
t:total : ¤	BeE1J
t:total amount due	aHKIB
t:total rs .	gLJK9
t:total tax ¤	=HNNc
t:total ¤ #	MX<6T
t:totale # ¤	V[?E:
t:toward premium due	8MF=h
t:trip date :	=JcFE
t:try your card	hF?H8
t:ttc : #	cMHJ=
t:tuition academic year	pJGL/
t:turn into a	aLOI<
t:twelve # month	@KVLO
t:two bags of	JL;Mc
t:two halv :	kKLL6
t:two part ⏎	<NNNd
t:two year .	?LmH4
t:type number .	HOGNa
t:uhr . ⏎	@NFaI
t:uhr statt .	BIDGc
t:uiterste betaaldatum :	aI?^9
t:um # uhr	<HBEg
t:umlage von #	dNNN;
t:under # s	WG<CT
t:under the plan	RI<GX
t:unit # s	?IJIb
t:unit # ⏎	9a5GL
t:unit test on	CMDCd
t:unles it is	bOCLB
t:unles you tell	:Lh;C
t:unles ¤ #	kM>J<
t:uns eingegangen .	EM=De
t:until # :	@OaIE
t:until # pm	:N<Aj
t:until {x} .	-[GHa
t:up by {x}	7KC>i
t:up for the	;NIKh
t:up front .	KJC:]
t:up to #	9L_CK
t:up to date	_Na@7
t:up to midnight	aOXM<
t:up to {x}	TA+?g
t:up to ¤	3EJaR
t:upcom debit order	BaJHA
t:ursina caduff geb	HKDHb
t:us by #	COGb@
t:us by {x}	5E]4c
t:us have this	hMD;=
t:us know by	;N[RC
t:us know that	EM:Gh
t:us no later	SN?ZF
t:us of any	IOBaA
t:us on or	SN]C=
t:us to look	ANGaB
t:us ¤ #	b<HDB
t:usd ¤ #	CKIMb
t:use it before	@LTDV
t:use it by	:Ic<O
t:use of the	GNfL7
t:used up to	?NP?a
t:usual day new	FKICc
t:utbetalningsplan för signe	5IJIi
t:uw rijbewij is	GIhE4
t:v # #	@L;?h
t:v # ⏎	KM<Me
t:vaccine # year	ILDCb
t:valid from {x}	EIb>C
t:valid up to	CNqE1
t:validity of your	ENdF=
t:value ¤ #	6F_b;
t:van {x} tot	HMZ@K
t:van ¤ #	F=48b
t:vehicle tax for	@MZKJ
t:versicherungsbeiträge für das	bIJJ?
t:vic # issue	FNGNa
t:vigor hasta el	=MXFO
t:visa on file	@IKNa
t:visit of #	EKBKd
t:vom {x} bis	?HV?S
t:vom {x} ist	LO=Mc
t:von # eur	L;?C_
t:von # euro	U_?@C
t:von # ¤	T158]
t:von ihrem konto	TaDH=
t:votre abonnement est	=FKF]
t:votre compte :	8eKE@
t:votre compte le	SPA8P
t:votre contrat santé	FL6Kh
t:voucher # ⏎	aLGF?
t:vous avez jusqu'au	WF<W5
t:vous indemnison de	9LLMf
t:vous réglez la	bMMN>
t:válida hasta el	<HFC_
t:výpi z účtu	:GGEf
t:výpi ze spořicího	<IKHd
t:w e f	YG9DU
t:wage will be	@KJLb
t:want its money	:OEKh
t:was cancell on	NN@Nb
t:was clear on	CNLOa
t:was declin .	YJG@Q
t:was due by	COMHa
t:was due on	aNI>I
t:was due to	LO<Ke
t:was install on	NO@Na
t:was paid by	>NLMb
t:was taken on	DKHLe
t:was ¤ #	=L9Fi
t:water will be	FJ;Mg
t:we ask for	jGA8;
t:we can hold	fK99L
t:we can only	;Od]6
t:we confirm that	CMBLb
t:we expect to	DMMFc
t:we gave you	9KbCC
t:we got your	7GFFh
t:we had your	@K@Ng
t:we have it	@NAaU
t:we have your	iKL?A
t:we hold it	dOR;?
t:we hope to	]MF<L
t:we look at	GNBDf
t:we must ask	NOaB;
t:we must have	]LNS6
t:we must receive	dNJF@
t:we need it	cOJD@
t:we need the	fNGU7
t:we need to	RNGZ?
t:we need ¤	nHGE3
t:we owe you	/IAKq
t:we pay you	:MGHg
t:we receiv :	?LONc
t:we receiv your	=KLLe
t:we will collect	YbEH7
t:we will pay	,EHKv
t:we will send	6ILIk
t:we wrote on	@MINa
t:we'd be grateful	dMIE@
t:we'd like to	HOK<e
t:we'll charge your	1eFLN
t:we'll collect this	=dLE=
t:we'll have the	AE>@e
t:we'll keep it	LLXa4
t:we'll take the	a7LND
t:we'll take this	@ZJMM
t:we'll take ¤	Kc>M;
t:we'll try again	SFI?T
t:we're chang our	>NFMf
t:wednesday {x} ⏎	:Na<O
t:wee dram ¤	ENJLa
t:week # in	GOGFb
t:week . ⏎	_KB?H
t:week before you	^M?=K
t:week ending charg	@HMNa
t:weekend : {x}	CNBBc
t:went through on	BLDOb
t:what we will	HaOK?
t:what will leave	<bKLC
t:what you owe	kL@?6
t:what you paid	6LJ<l
t:wheeler loan xx	6MEJj
t:when to file	VME=O
t:when you spend	GNCNb
t:when you'll be	9ENNh
t:which was due	FOCKb
t:which will be	8]>LU
t:wij verzoeken u	cKJE<
t:will be a	?KEJe
t:will be added	YC=ET
t:will be asked	aA?_:
t:will be at	6IZCZ
t:will be automatically	.jMM<
t:will be back	CMKJb
t:will be bill	n>EN3
t:will be cancell	=LgK<
t:will be charg	"tH<8
t:will be clos	;FXGR
t:will be collect	<XFAR
t:will be credit	9>@Km
t:will be debit	bI3CO
t:will be deduct	2^EMY
t:will be done	<IVCU
t:will be draft	@MKNc
t:will be drawn	c@ALA
t:will be hand	5IAHn
t:will be heard	JKCLa
t:will be held	;IF]N
t:will be in	'@Y0h
t:will be includ	6@CKo
t:will be made	5IHHk
t:will be mail	:I<^L
t:will be off	=HJ@g
t:will be on	%8CZ_
t:will be out	CEGEa
t:will be outside	HOJHa
t:will be paid	=<7Gn
t:will be post	>L>Di
t:will be present	[?@LR
t:will be produc	DLINa
t:will be put	e=<@B
t:will be ready	=C<aO
t:will be releas	?J@Dh
t:will be renew	GM6Li
t:will be return	>LHDf
t:will be sent	RE?DX
t:will be shut	9I6Cn
t:will be taken	bb5@8
t:will be with	AJIIc
t:will bring it	<LF>i
t:will cease on	@EUHP
t:will cease to	HMbH=
t:will collect by	HaOK?
t:will collect ¤	_WFN:
t:will come on	BMJDd
t:will expire on	1=KdF
t:will go off	aC>LE
t:will go to	PE@BY
t:will have the	:LGFe
t:will leave your	JeCH>
t:will no longer	9HcAB
t:will pay the	=KHFf
t:will pay you	2IILm
t:will reach you	:M;Jj
t:will show on	<LGHh
t:will stop on	HMiM8
t:will take ¤	-RNO_
t:will withdraw :	BGNMb
t:wind up on	;FY@N
t:winter fuel payment	4MFFk
t:wir bitten um	QE8_:
t:wir buchen ab	3gGG<
t:wir buchen den	a@MOB
t:wir fest :	aFKMB
t:wir zahlen sie	@LKNa
t:wir überweisen :	AIMNa
t:wir überweisen ihnen	=KMMc
t:wird ihnen bis	@LLKa
t:with effect from	9DWBU
t:with me by	jOH=8
t:with thank .	AN6Dl
t:with the employer	LNBNa
t:with the one	;_aM=
t:with us before	UM4ZL
t:with us by	kIa5%
t:with us is	<LR>Z
t:with us on	UOdD8
t:with us will	DL_=I
t:with you by	*G42z
t:with you on	BNFGe
t:with your salary	:DGKf
t:with ¤ #	Q>L:Y
t:withdrawal date {x}	aKGHD
t:within # days	fA'^8
t:within # hour	?LGYX
t:work : {x}	NN:Kf
t:work on the	AM7Cj
t:world book day	<I;YU
t:worth ¤ #	;HaLG
t:would be grateful	aOLEB
t:would have been	7NLGh
t:would like to	aMIAD
t:would you let	IOEa@
t:write to the	CODb>
t:write to us	=O^X<
t:wyciąg z rachunku	>JKIc
t:x r #	lI?M5
t:x ¤ #	.]aNH
t:ya están pagado	?MMNa
t:year # n	WE?HM
t:year . it	>MfG>
t:year . the	>MaKR
t:year . those	RMaI;
t:year . you	INdL=
t:year . your	@HSER
t:year . ⏎	.F0Jy
t:year fixed rate	IO@Nb
t:year {x} to	EN0Lr
t:york ny #	fDMK<
t:you # by	>ONJb
t:you . the	ZL]@<
t:you . your	=ODNh
t:you . ⏎	NF6RX
t:you : #	WK>=R
t:you are entitl	@L@Kc
t:you are requir	ULa?>
t:you are to	aOB=Q
t:you at the	*JSZ_
t:you book before	BMGEa
t:you book by	6MCT^
t:you can ask	GOGa?
t:you can get	EMBHc
t:you can give	YNK>U
t:you can have	ZN9<^
t:you can keep	ALM<[
t:you can send	;Na8W
t:you can spend	@NSg5
t:you can still	ON=;_
t:you can't make	@OG^H
t:you chose to	CLIKa
t:you do not	1M4]d
t:you don't have	=OBFd
t:you down for	>NVQO
t:you fly home	@O9aL
t:you for settl	:MJEf
t:you for your	MH8Hb
t:you gave on	IN@Ic
t:you have #	SIh?/
t:you have been	]LN?H
t:you have not	MN^?J
t:you have the	MJE5a
t:you have to	SM8a7
t:you have until	hKI4@
t:you hold for	BMhF8
t:you hold with	EMdH;
t:you in three	7LNOi
t:you let us	WNSP>
t:you like until	9bVH;
t:you moved out	GNBHb
t:you must have	5Lm1@
t:you must tell	@NcG@
t:you need not	8NIIi
t:you need to	jJBZ&
t:you no later	:NY>Y
t:you on tuesday	DOGGb
t:you on {x}	<La8T
t:you order by	BNFAc
t:you owe ¤	UC@CQ
t:you paid for	3G9al
t:you paid on	7MLIk
t:you paid with	CNAId
t:you paid ¤	8GK<j
t:you pay the	eMKK<
t:you rs #	@MLMb
t:you said you'd	eIDI:
t:you should see	9KFIi
t:you sign on	RL=KW
t:you sign up	CNF>b
t:you sort it	cMFC>
t:you tell us	>LaHD
t:you that the	QMC=^
t:you through to	=LTCT
t:you to pay	NI<<Z
t:you to stay	=OhG=
t:you told us	HN@Ee
t:you took out	JNgL9
t:you up to	XM^95
t:you will have	;MaF[
t:you will not	@GPFY
t:you will see	9DJNj
t:you won't be	;M6Gk
t:you ¤ #	&>,9~
t:you'll be paid	1BDKp
t:you'll get ¤	9JEMg
t:you'll have it	=MTDa
t:you'll have the	6MWAf
t:you're in the	IOIf;
t:you're on the	[MA>P
t:your # %	FOiO7
t:your # month	?LlJ5
t:your . ⏎	;LICf
t:your account .	EKeB8
t:your account and	:a@JJ
t:your account by	)D@Bx
t:your account on	dI2>F
t:your agreement for	FMjK6
t:your annual statement	IKBIb
t:your appointment with	EKC6k
t:your autopay mandate	=BTK]
t:your bank account	.[XTO
t:your bank by	0CB8s
t:your bank on	^_6@6
t:your bank within	<JDDg
t:your bill of	Z;EMV
t:your card .	7KSBd
t:your card again	_E=GJ
t:your card by	L926a
t:your card in	?OGOc
t:your card on	]FJ:J
t:your card says	>D]EH
t:your card will	]aDI:
t:your check account	ALLNa
t:your check by	eOHH:
t:your check up	HNEDa
t:your cheque account	W]JM9
t:your cheque for	bNIBC
t:your claim for	LNCKa
t:your claim on	?LLMd
t:your cloud storage	DFX?P
t:your course of	?LG;h
t:your current plan	@MINZ
t:your debit card	a>YNC
t:your deposit of	?OIGd
t:your door by	AOD?e
t:your driv licence	MOcL<
t:your employer has	<N>Ge
t:your expens claim	?LNMb
t:your final bill	>NHKc
t:your first day	6J9]Z
t:your fixed term	MOcN=
t:your form of	FOGIc
t:your free month	aG*Ed
t:your free trial	FIjK6
t:your in by	bOEBB
t:your invoice dated	>MMOc
t:your june payment	Ta=:E
t:your last bill	BNNOa
t:your last day	DO4Kl
t:your letter of	JN?Ld
t:your maternity pay	DN>Nf
t:your moor at	<NKHZ
t:your move :	ALCIc
t:your name on	9N=aL
t:your new card	?B=?h
t:your new deal	DNaMC
t:your new plan	<h@L9
t:your next bill	7GDIk
t:your next three	dBLN=
t:your nominat account	=IJJe
t:your old passport	LO@La
t:your old phone	FL@VX
t:your pay on	7^KOP
t:your payment by	bOKJ>
t:your payment of	B?BGd
t:your payment on	2<FLo
t:your professional indemnity	CLcL>
t:your registration as	DLeM=
t:your return is	FOKAb
t:your return on	@KDaC
t:your right to	CNgF9
t:your salary on	5Z<Ha
t:your saved card	9aGKU
t:your saving account	WX>IE
t:your share of	JMD@Z
t:your state pension	DGDIc
t:your student visa	GOjH7
t:your subscription .	DNEJa
t:your tax return	1K=bX
t:your trial of	bKVL1
t:your wage on	iB>?=
t:your ¤ #	[7C2S
t:z rachunku ⏎	>JKIc
t:z účtu za	:GGEf
t:zahlen sie so	@LKNa
t:zahlen sie spätesten	ZKEZ<
t:ze spořicího účtu	<IKHd
t:zu # %	9H9Ej
t:zu zahlen #	aHDI@
t:zuiveringsheff ¤ #	aBMM>
t:zusätzliche ip #	BJJNa
t:{x} # #	KD6=a
t:{x} # :	D=ZLK
t:{x} # am	:E8XZ
t:{x} # b	FMcK>
t:{x} # mile	HJ3Ik
t:{x} # pm	DK>8k
t:{x} # through	IOCOa
t:{x} # to	EK<RW
t:{x} # ¤	2EIDm
t:{x} # ⏎	:Y7TV
t:{x} . #	UKB?V
t:{x} . first	^;<6K
t:{x} . from	4h;I?
t:{x} . if	(I+fe
t:{x} . it	PJO8Z
t:{x} . la	7M>Ek
t:{x} . no	<MB@i
t:{x} . on	1JaGW
t:{x} . pay	iMGA8
t:{x} . to	aC?EI
t:{x} . we	YHW8F
t:{x} . we'll	5C4X]
t:{x} . we're	SJD>Y
t:{x} . you	cE?CR
t:{x} . your	V?:4a
t:{x} . ⏎	'>4ek
t:{x} : #	[IB:Q
t:{x} : ¤	bE1GK
t:{x} ; the	bIUC9
t:{x} ach deposit	5LOOj
t:{x} after #	CNFGa
t:{x} and ending	UKfM8
t:{x} and ends	IOkM6
t:{x} and have	eN@C?
t:{x} and open	INKCb
t:{x} and reopen	ENBGf
t:{x} and should	BM=?h
t:{x} and the	XG+3]
t:{x} and we	aKD?D
t:{x} and your	?N2]d
t:{x} and {x}	*E-Ez
t:{x} and ¤	eMKM=
t:{x} at #	7BZPR
t:{x} at the	SJB:X
t:{x} date :	CM>Lf
t:{x} date due	oNHG2
t:{x} date of	IMaK@
t:{x} et le	WL@[D
t:{x} for #	?NDOd
t:{x} from #	AMDIa
t:{x} mon {x}	IIIAb
t:{x} mrs l	KL>Lf
t:{x} paid ⏎	pJ?>1
t:{x} please .	ELJFb
t:{x} purevax rabi	ILDCb
t:{x} r #	BKAJg
t:{x} so that	9NaHX
t:{x} so the	9MIHh
t:{x} to {x}	e8;LJ
t:{x} tot en	BM;Dm
t:{x} um #	BIDGc
t:{x} used ⏎	AG;Ad
t:{x} {x} #	HNILa
t:{x} {x} and	ZI<CQ
t:{x} {x} {x}	UJ8C]
t:{x} {x} ⏎	H:J)c
t:{x} ¤ #	^49c<
t:{x} ⏎ #	aWT":
t:{x} ⏎ a	YLZI@
t:{x} ⏎ account	CHC?e
t:{x} ⏎ annual	GIG=_
t:{x} ⏎ application	ENLaA
t:{x} ⏎ balance	fHD@<
t:{x} ⏎ bill	AM:Hn
t:{x} ⏎ book	EODDa
t:{x} ⏎ certificate	ONaJA
t:{x} ⏎ collect	a>=>T
t:{x} ⏎ date	UFH4W
t:{x} ⏎ deposit	eM?IE
t:{x} ⏎ die	FK@Db
t:{x} ⏎ due	V@/QM
t:{x} ⏎ end	GMcI=
t:{x} ⏎ expir	FHtD*
t:{x} ⏎ expiry	LLbJ?
t:{x} ⏎ fecha	ZI<:P
t:{x} ⏎ first	<J?<k
t:{x} ⏎ for	?N9Dm
t:{x} ⏎ fri	GMICc
t:{x} ⏎ friday	ELGDa
t:{x} ⏎ gas	MOBMb
t:{x} ⏎ in	EMJ=a
t:{x} ⏎ instalment	gIML9
t:{x} ⏎ last	bUIP;
t:{x} ⏎ member	<D8Di
t:{x} ⏎ monday	3FL?n
t:{x} ⏎ new	S_4@I
t:{x} ⏎ next	H0]RD
t:{x} ⏎ notice	GL;Gd
t:{x} ⏎ on	GK<Ge
t:{x} ⏎ paid	8M9Fs
t:{x} ⏎ pass	HL6Ki
t:{x} ⏎ passport	DM8Z]
t:{x} ⏎ pay	aM@HF
t:{x} ⏎ payment	f?HE@
t:{x} ⏎ period	EL9Nl
t:{x} ⏎ practical	EK<aD
t:{x} ⏎ quarter	ON=H]
t:{x} ⏎ real	IIK@c
t:{x} ⏎ receiv	?MLGa
t:{x} ⏎ second	^AE6R
t:{x} ⏎ service	8J^8L
t:{x} ⏎ summer	IO@Ee
t:{x} ⏎ tax	EMbMD
t:{x} ⏎ term	@L3Dq
t:{x} ⏎ to	4DoA:
t:{x} ⏎ u	?NAEg
t:{x} ⏎ valid	BFu;-
t:{x} ⏎ valuation	BI><f
t:{x} ⏎ we	8GC?j
t:{x} ⏎ we'll	g7?>A
t:{x} ⏎ you	PF/YT
t:{x} ⏎ your	=JK7_
t:{x} ⏎ {x}	KMECa
t:{x} ⏎ ¤	Na@HH
t:¤ # !	9K>Al
t:¤ # #	(DYMm
t:¤ # .	cM5)Q
t:¤ # :	oB?G6
t:¤ # a	R]N-K
t:¤ # after	aMGMB
t:¤ # all	aLaF4
t:¤ # and	a>/TF
t:¤ # are	bKA:J
t:¤ # arriv	AKEIb
t:¤ # at	YI<AO
t:¤ # back	7HF6o
t:¤ # before	gIBG=
t:¤ # by	SR>JP
t:¤ # cad	AKELe
t:¤ # can	TNaJ6
t:¤ # card	;G]LP
t:¤ # cash	4EaEY
t:¤ # charg	87ELl
t:¤ # clos	aNKNA
t:¤ # come	OX5IQ
t:¤ # cost	HLJ?^
t:¤ # cr	;LIBg
t:¤ # deposit	PMJ;W
t:¤ # due	<=?0k
t:¤ # each	VZ<7G
t:¤ # for	aK#NO
t:¤ # from	U]3BB
t:¤ # gets	fNEG<
t:¤ # goes	W>6IS
t:¤ # has	ZG=2P
t:¤ # if	dF=3H
t:¤ # in	Y4.aK
t:¤ # is	Y^51I
t:¤ # last	CIEHa
t:¤ # leav	aNJMB
t:¤ # must	sLI?/
t:¤ # no	XKB?O
t:¤ # now	fKDJ=
t:¤ # off	@D-Es
t:¤ # on	AeBJS
t:¤ # one	ZG;IP
t:¤ # op	T9EJO
t:¤ # open	gJB==
t:¤ # or	bMF<H
t:¤ # paid	8BTY]
t:¤ # per	Y<Z6E
t:¤ # please	lLKC5
t:¤ # present	FOaOA
t:¤ # receiv	+EYJ]
t:¤ # settl	5JKIk
t:¤ # should	KIG@a
t:¤ # so	VMI@T
t:¤ # still	9JCKg
t:¤ # taken	5AMLm
t:¤ # that	.KHGr
t:¤ # this	ZJ<?Z
t:¤ # through	aJ;9F
t:¤ # to	j=P);
t:¤ # total	@LNLa
t:¤ # until	@G6Cj
t:¤ # voor	=LHJc
t:¤ # want	OFH_8
t:¤ # was	UE6BV
t:¤ # when	dHHK>
t:¤ # which	EA=Cc
t:¤ # will	@aA:V
t:¤ # with	VE:DR
t:¤ # within	MI8?a
t:¤ # you	/GF>q
t:¤ # your	>MYMR
t:¤ # ¤	3Q1Er
t:¤ # ⏎	UNE)Z
t:¤ . das	KH?K[
t:¤ . ⏎	bR./G
t:¤ am {x}	cHHM>
t:¤ au plus	NM?FV
t:¤ ist am	=MGNb
t:¤ jeweil zum	bKDL>
t:¤ si paga	MFHa<
t:¤ si vous	bNKJ?
t:¤ vous est	:NKOg
t:¤ wird ihnen	@LLKa
t:¤ ⏎ #	dFMO=
t:¤ ⏎ auszahlung	;GBDf
t:¤ ⏎ bitte	fGF><
t:¤ ⏎ con	bNIHA
t:¤ ⏎ der	4SDCa
t:¤ ⏎ exigible	jBGJ6
t:¤ ⏎ fecha	X-DBS
t:¤ ⏎ fällig	[E<DK
t:¤ ⏎ la	IC@C]
t:¤ ⏎ prélèvement	b@ILA
t:¤ ⏎ scadenza	Z_-C1
t:¤ ⏎ total	bMMO>
t:¤ ⏎ vencimiento	[W7E;
t:¤ ⏎ zahlbar	VB;BQ
t:¤ ⏎ à	oD>C2
t:¤ ⏎ échéance	aW7F/
t:ª parte il	>LFJc
t:ª rata entro	bLFG>
t:à # h	IL<g8
t:à payer pour	aKHJ>
t:à régler avant	XD8:R
t:à son terme	JMaJ?
t:à échéance le	=HXEP
t:účtu za prosinec	:GGEf
t:überweisen sie #	eMHC>
t:überweisen sie den	jKG<B
t:überweisen wir ihnen	<LKMd
t:⏎ # #	%C3E~
t:⏎ # %	bJ1@L
t:⏎ # .	"?=8}
t:⏎ # a	9J[CP
t:⏎ # b	AKl?4
t:⏎ # dob	EL<Kf
t:⏎ # e	^=EGG
t:⏎ # ksh	cJHL>
t:⏎ # nd	OaC<K
t:⏎ # st	N]?<I
t:⏎ # week	4I3dJ
t:⏎ # {x}	cC"DH
t:⏎ # ¤	Z<CJI
t:⏎ # ª	UI?BT
t:⏎ a check	@MHJb
t:⏎ a cheque	=MNKc
t:⏎ a second	aNKM>
t:⏎ a ¤	@OMNb
t:⏎ abrechnungszeitraum :	HN>Jg
t:⏎ admitt :	GMDJb
t:⏎ amount due	IHI?[
t:⏎ annual meet	BIG7e
t:⏎ as we	DOMKa
t:⏎ at the	7NHIi
t:⏎ autopay schedul	?aIKB
t:⏎ balanc payment	cJNN>
t:⏎ balance on	?KMOd
t:⏎ bei zahlung	aMIL?
t:⏎ bill date	LF0C^
t:⏎ bill dt	ANKMc
t:⏎ bill period	CM,Lv
t:⏎ bite #	aKMN@
t:⏎ bitte überweisen	aNLGC
t:⏎ book #	GN@Ke
t:⏎ book by	=K[<R
t:⏎ book for	JOHCe
t:⏎ book open	HNIFa
t:⏎ can you	NNAa9
t:⏎ card expir	JKnM1
t:⏎ certificate valid	OOcK=
t:⏎ charge for	@LHLb
t:⏎ check date	AK@Mf
t:⏎ check in	DMHJb
t:⏎ clas #	?KfA=
t:⏎ clos :	;L??p
t:⏎ clos date	>MAIg
t:⏎ clos for	HOFAd
t:⏎ come and	GN@:i
t:⏎ con reducción	bNIHA
t:⏎ could you	bOLC>
t:⏎ coverage :	=Kd>B
t:⏎ date :	"@"G~
t:⏎ date and	HNGHa
t:⏎ date due	kF3X(
t:⏎ date issu	HMDLa
t:⏎ date limite	bKEL@
t:⏎ date mail	EMEJc
t:⏎ date of	IG<V[
t:⏎ date prepar	GN?Jc
t:⏎ date time	CNIId
t:⏎ dated :	9C;?n
t:⏎ datum :	4E:?q
t:⏎ dd :	AIEAd
t:⏎ delinquent after	nE8I/
t:⏎ delinquent if	_LJK=
t:⏎ deposit paid	@NOPa
t:⏎ deposit receiv	>MNN_
t:⏎ der betrag	;aDHK
t:⏎ direct debit	0SHDZ
t:⏎ dob :	HJADc
t:⏎ doc no	?MIMb
t:⏎ drop in	DNK=d
t:⏎ du {x}	KN?Nc
t:⏎ due :	^["o"
t:⏎ due by	YEG1X
t:⏎ due date	X6'PI
t:⏎ due for	GLZ>U
t:⏎ due in	NIH;[
t:⏎ due on	mMFG4
t:⏎ due to	7KJ>k
t:⏎ effective :	HM?Jh
t:⏎ effective date	@L8Jm
t:⏎ effective {x}	NNkN5
t:⏎ ending balance	=JHOg
t:⏎ ends :	IKZ>H
t:⏎ exp .	=CTEQ
t:⏎ expiration :	DJgA:
t:⏎ expiration date	HMbK?
t:⏎ expiry of	INcL>
t:⏎ facture n	CMIMa
t:⏎ factuur #	FKDLa
t:⏎ fait à	BJ<;g
t:⏎ fall due	aMEGC
t:⏎ fecha :	:JBEk
t:⏎ fecha de	FU'aM
t:⏎ file form	VME=O
t:⏎ final date	bLEO?
t:⏎ final day	YL@IR
t:⏎ final payment	C<IMb
t:⏎ finanzreport nr	DKELb
t:⏎ first day	7I;;p
t:⏎ first lesson	;MLLe
t:⏎ first payment	V7HJO
t:⏎ flat #	]F08V
t:⏎ for the	>M4Js
t:⏎ fri {x}	JMIDa
t:⏎ from {x}	@Ia<E
t:⏎ fällig am	WB3:S
t:⏎ für die	:KaKJ
t:⏎ good for	<MLI]
t:⏎ good until	GMjL5
t:⏎ gültig ab	FF9Ji
t:⏎ gültig bis	BKN>W
t:⏎ gültig vom	KLbLA
t:⏎ health form	IOIb;
t:⏎ het bedrag	@NML_
t:⏎ hiermit bestätigen	LL@Ja
t:⏎ if it	OM8E[
t:⏎ if we	aM]P2
t:⏎ if you	/JQTT
t:⏎ if your	GOBd=
t:⏎ ihr vertrag	KM;Mg
t:⏎ il tuo	=GU;S
t:⏎ in force	HJa>A
t:⏎ in witnes	GNIKa
t:⏎ in your	CJGDb
t:⏎ instalment #	f>LL<
t:⏎ instead of	>N@Le
t:⏎ interest rate	>NJOe
t:⏎ invoice #	<LGEf
t:⏎ invoice date	]F>BI
t:⏎ issu :	LNFIa
t:⏎ issu {x}	IOcOA
t:⏎ issue date	LJ9Fa
t:⏎ it is	?N?aG
t:⏎ it was	IN<Ih
t:⏎ it will	INCLa
t:⏎ it'll be	DJFIa
t:⏎ la signature	HNCJa
t:⏎ last date	aF1d2
t:⏎ last day	O:WXC
t:⏎ last service	CL1Fo
t:⏎ le informamo	@L^HE
t:⏎ lovely you're	IOIf;
t:⏎ mail date	JNEFb
t:⏎ maturity date	:J^EI
t:⏎ merci de	OJAc9
t:⏎ meter read	JNHEa
t:⏎ minimum term	HNaN@
t:⏎ move in	CMGBc
t:⏎ name :	?LTBX
t:⏎ net #	7KIJi
t:⏎ net pay	<NMOc
t:⏎ next :	dC6f-
t:⏎ next due	5K<W^
t:⏎ next inspection	>F*_P
t:⏎ next meet	7IA_I
t:⏎ next payment	O7B@W
t:⏎ next service	AIfJ8
t:⏎ next statement	D=JCe
t:⏎ normal pension	ENIMa
t:⏎ not later	pL8:0
t:⏎ not valid	HNaGD
t:⏎ notice date	CK9Gm
t:⏎ office clos	7KB5p
t:⏎ open balance	BNNOa
t:⏎ order by	@MGGe
t:⏎ our record	FMWa@
t:⏎ our term	_OMO@
t:⏎ owing to	>OMOc
t:⏎ page #	@LBLe
t:⏎ paid by	6MKMk
t:⏎ paid in	7NMNh
t:⏎ paid on	;MLOe
t:⏎ paid to	@N@Ld
t:⏎ parish hall	JNKBc
t:⏎ pay by	yJHI&
t:⏎ pay date	/JELq
t:⏎ pay on	aMJMA
t:⏎ pay period	<L<Ml
t:⏎ pay this	eNNN;
t:⏎ pay ¤	jNKN6
t:⏎ payable by	tKKI+
t:⏎ payable in	kOIM4
t:⏎ payable on	pLGM/
t:⏎ payable to	2KIHn
t:⏎ payment #	eDMO=
t:⏎ payment date	8ILOh
t:⏎ payment due	V2=5R
t:⏎ payment must	rKL@1
t:⏎ payment receiv	<HOPe
t:⏎ payment term	gKIM:
t:⏎ period :	GL@Hd
t:⏎ period ending	HL9Mh
t:⏎ period of	<IUFR
t:⏎ period {x}	BL%L~
t:⏎ periode :	JN>Jf
t:⏎ periodo :	?M>Cq
t:⏎ pick up	EI>;e
t:⏎ please disregard	AONIa
t:⏎ please let	UN>^;
t:⏎ please pay	yKJG*
t:⏎ please remit	bJEB?
t:⏎ please sign	IOK^?
t:⏎ policy effective	FN6Mm
t:⏎ policy period	IJfF=
t:⏎ price held	@LDMc
t:⏎ print :	MOHBa
t:⏎ print date	?LEEd
t:⏎ promoción válida	CL>Hf
t:⏎ période du	LN>Ne
t:⏎ quarter #	cLCFB
t:⏎ r #	_?7DH
t:⏎ re :	?OKHb
t:⏎ real tree	?HA[M
t:⏎ rechnung #	COKNa
t:⏎ record date	?MFKe
t:⏎ ren #	<IVDP
t:⏎ renew by	<Ii;5
t:⏎ renewal date	;GkC7
t:⏎ return to	DMEe<
t:⏎ scadenza :	[MT;C
t:⏎ second payment	aLPP@
t:⏎ see the	INi;;
t:⏎ see you	<LE>i
t:⏎ service charge	8KDNl
t:⏎ service date	/Fe>C
t:⏎ service from	HN;Mh
t:⏎ service period	IMANa
t:⏎ session #	?LG;h
t:⏎ sheet #	>MKLb
t:⏎ start :	JMEHd
t:⏎ start date	DMBKf
t:⏎ start your	DLJGc
t:⏎ start {x}	FLvI*
t:⏎ statement date	?JEHi
t:⏎ statement period	NO@Nc
t:⏎ statu :	ELeI=
t:⏎ su tarjeta	IMbK?
t:⏎ suite à	9K@Jk
t:⏎ summer term	OJ?HX
t:⏎ tax year	GN2Lm
t:⏎ thank for	9KGLi
t:⏎ thank you	:JCJk
t:⏎ the agreement	4NDNp
t:⏎ the committee	]JG=J
t:⏎ the concert	@MJ>g
t:⏎ the council	[L?HO
t:⏎ the court	:KAEl
t:⏎ the last	bN@J@
t:⏎ the lease	?KRKT
t:⏎ the new	HM6Ko
t:⏎ the next	AMKGb
t:⏎ the other	]N^G9
t:⏎ the payment	<LLLe
t:⏎ then ¤	iDKN7
t:⏎ this agreement	KN@L_
t:⏎ this certificate	LOaK?
t:⏎ this is	>NQJa
t:⏎ this price	=L?Nf
t:⏎ this year's	LN=Mc
t:⏎ to be	AGN@a
t:⏎ to change	?OHe<
t:⏎ to reach	gLF7H
t:⏎ total #	fKMM:
t:⏎ total amount	oNNL/
t:⏎ total ¤	aCLNA
t:⏎ trip date	<IcEC
t:⏎ uiterste betaaldatum	hEFI8
t:⏎ use by	?GF7e
t:⏎ use code	ENGIa
t:⏎ valid :	LMaAA
t:⏎ valid thru	KMdJ<
t:⏎ valid till	@JN^K
t:⏎ valid to	EI^?G
t:⏎ valid until	BHI;[
t:⏎ valid {x}	KLbL@
t:⏎ vertragsende :	?FR?R
t:⏎ void after	=ESKW
t:⏎ vom {x}	MO@Lb
t:⏎ votre carte	DMfH:
t:⏎ ward #	CKFJa
t:⏎ was due	ENMEd
t:⏎ we are	NK>=d
t:⏎ we can	XL>aA
t:⏎ we have	CNCDg
t:⏎ we hope	>ON@g
t:⏎ we need	lMC>6
t:⏎ we shall	IaDLF
t:⏎ we will	?iFBI
t:⏎ we'll be	JNKCe
t:⏎ we'll collect	QeKC5
t:⏎ we'll drop	>HJJd
t:⏎ we'll hold	>M?_Q
t:⏎ we'll take	@ZJMM
t:⏎ when :	UG:TO
t:⏎ wir bitten	bJJI?
t:⏎ wir überweisen	9KJMf
t:⏎ withdrawal date	iHAM8
t:⏎ you are	?Ma-Q
t:⏎ you can	SE:ZO
t:⏎ you have	bKI@C
t:⏎ you may	9LKcB
t:⏎ you must	TM6h9
t:⏎ you paid	4N@Lk
t:⏎ you told	HN@Ee
t:⏎ you were	aN<MM
t:⏎ you will	:EDJj
t:⏎ your #	?JNJW
t:⏎ your balance	5GGNm
t:⏎ your bill	ENCLe
t:⏎ your card	R[XF@
t:⏎ your current	@LULM
t:⏎ your first	ML:Hf
t:⏎ your last	<gCIA
t:⏎ your lease	CMcMC
t:⏎ your new	XG_K?
t:⏎ your next	BMMKb
t:⏎ your two	INaKB
t:⏎ zahlbar bis	aA5;L
t:⏎ zeitraum :	KNCKb
t:⏎ zeitraum {x}	IN=Md
t:⏎ {x} #	7KmJ5
t:⏎ {x} through	;LKLZ
t:⏎ {x} to	@K@Bd
t:⏎ {x} {x}	XJ=JS
t:⏎ ¤ #	qa%43
t:⏎ à payer	jIAE6
t:⏎ à régler	jG@B7
w:!	3K0Hr
w:#	[ECDa
w:%	T?J3a
w:.	M?JMf
w:?	}9)D:
w:aa	7CO=c
w:aadhaar	>MFaP
w:ab	YS?)S
w:abara	:LPIY
w:abbiamo	ENFCa
w:abbonamento	=GU;S
w:abbuchen	?IJKb
w:abbuchung	l:@C6
w:abc	9GZBO
w:abende	6HA9k
w:abgebucht	:aDKN
w:able	BJV2U
w:ablesung	EGBFa
w:aboard	IL@cA
w:abonar	aI;;L
w:abonnement	CVZ6J
w:abono	ABa:M
w:about	'?U[Y
w:above	QBX+P
w:abrechnung	9IHGd
w:abrechnungszeitraum	BH8Bg
w:abroad	TC=ZT
w:abschlag	TDE@S
w:abzug	oF;>4
w:accept	R<Tb8
w:acceptance	UK=Aa
w:acces	PDi38
w:accommodation	7I[SN
w:accord	BIXa<
w:accordance	VM<N[
w:account	eL1KI
w:accreditation	@LEI^
w:accreditato	@MLM_
w:acct	>^BIO
w:ach	,<HLu
w:achat	EI;Hi
w:achetée	=H7Kh
w:achterberg	WL@IZ
w:acompt	mELJ3
w:acquitter	fLDH8
w:acros	ZI:DV
w:actie	?D*=q
w:action	GZ5SR
w:active	9D_9K
w:activity	=H8Cj
w:actual	BIDBk
w:added	59+4y
w:additional	XH>BT
w:addres	2B]FU
w:adeyemi	Bg4<D
w:adjust	COKOa
w:adjustment	:DEIj
w:administration	PK;EV
w:administrator	?M?_T
w:admission	NE88i
w:admit	3?b6J
w:admitt	ID7=h
w:adopt	CMGGb
w:adult	=IW9]
w:advance	n;C4<
w:advise	_O^D<
w:adviser	FOLLa
w:ae	FLFAe
w:af	UaZ<:
w:affect	8F5Fn
w:afraid	PNY@P
w:afresh	GNdH9
w:after	Q@k2@
w:afterward	;=_3R
w:again	@C>Gh
w:against	aBRJ?
w:age	=I:?l
w:agency	bFYS5
w:agent	?DUMW
w:agm	L@1XW
w:ago	WOaF<
w:agre	aKU)E
w:agree	RM?XL
w:agreement	-Ct<I
w:ahead	VY5?R
w:aid	A>[_C
w:aids	=JcDF
w:aim	;IA<i
w:airline	@J@>c
w:airport	@L:Ah
w:al	X:ENO
w:alarm	SH9aT
w:alegacion	9G<n4
w:all	HG?<d
w:alla	9>c8B
w:alle	.BJ]L
w:allen	=^DFK
w:allergi	9NCj6
w:allotment	THZ>C
w:allow	K=W+R
w:allowance	8JCIh
w:along	QA71c
w:alquiler	WKcH5
w:already	,>"3~
w:als	Y@K<P
w:also	V>Je8
w:alter	FJIHb
w:alto	7J[=Z
w:altri	BI<Bd
w:alway	^KW;>
w:amazon	CMLMa
w:ambulance	VG>@a
w:amend	GOGMa
w:american	NM@Ma
w:among	9L:Jk
w:amount	aD1.Q
w:ams	DNBFf
w:an	L:QaD
w:ancora	>NCCc
w:andrea	gHAH;
w:angebot	>I6Ah
w:angegeben	@CEFd
w:anneli	/aLAP
w:annika	DMGGc
w:anniversary	FNEEb
w:announc	?K7Ii
w:annual	PZCh5
w:annuity	=KSDY
w:anos	=CfB<
w:another	H;lL;
w:answer	2D-<v
w:ante	R7JaA
w:antiviru	>H_?H
w:antrag	FM@YU
w:anträge	=MAbA
w:anual	I@AG^
w:any	D;BfR
w:anybody	VKc?;
w:anyone	VH5e<
w:anyth	a7ISB
w:apk	CKO<a
w:app	O?RXG
w:appeal	;8-nD
w:appear	PG,TY
w:appli	E=T@Y
w:applicable	KN=Le
w:applicant	5J=Al
w:apply	1A]KU
w:appointment	0=HaW
w:appreciate	]MD:W
w:approv	D906p
w:approval	>Ie;E
w:apr	a@7=N
w:aprè	HIeA9
w:apt	<HQ<_
w:arbeiten	@FCFa
w:are	R<VYF
w:area	?MD>l
w:aren't	8NQ>b
w:around	7=@'u
w:arr	IMCGd
w:arrangement	hGR=9
w:arrear	DX2/c
w:arriv	N@+3o
w:arrival	VA1[Q
w:arrive	N8K8a
w:artikel	EM>Mg
w:asbesto	<M[KR
w:ash	:K>Fh
w:aside	VKI6T
w:ask	_<Ig.
w:asked	O<K#_
w:asking	RJ78Z
w:asks	^JT:A
w:assembly	=H<[R
w:assess	XI;@T
w:assessment	FD<YW
w:assistant	HM8Ij
w:assurance	;He?=
w:at	P>QPT
w:atm	=HFHi
w:attend	DI&[Z
w:attestation	CJEHb
w:attorney	SMdI:
w:attract	hKBB9
w:au	S;Q9V
w:auction	NI5SY
w:audition	BL@Ce
w:auditor's	ML?Ma
w:auf	E6M9d
w:auffrischung	@L?aF
w:aug	INDMa
w:aunt	^M?HN
w:auntie	9B?aN
w:aus	':aKQ
w:ausgeführt	@FAEc
w:ausgleich	dJE;F
w:australia	<MNDa
w:auszahlung	"734~
w:author	:JE<l
w:authoris	?KcHD
w:authorisation	HN^a5
w:authority	TIkK/
w:auto	C]a0D
w:automatic	)i*@O
w:automatically	PW0Da
w:autopay	"s]@/
w:autumn	KBN>X
w:available	E>O9[
w:avant	M1KaG
w:ave	^JaD8
w:avec	?HT=W
w:avenue	IOIJa
w:avez	TC2VJ
w:avis	RHA?a
w:avise	=LBe=
w:avoid	]BWK>
w:avon	8G8Wa
w:award	B:KPY
w:away	M4N?Z
w:b	D4]QJ
w:baby	=<(Ep
w:bachelor	?K@Ae
w:back	5:GhX
w:bacs	;JEAh
w:badge	EAe9H
w:bags	:M:<m
w:bail	DA]3K
w:bailiff	9LX<a
w:bakery's	9KEGf
w:balance	dBS/H
w:ballot	.H/jL
w:banco	eK;J@
w:band	gH61F
w:bank	UW4DQ
w:bank's	=G]FI
w:bar	UC66X
w:barauszahlung	:MDJi
w:barcode	8M<Di
w:bargeldauszahlungsgeb	:MDJi
w:barn	EHC9a
w:barnsley	HO<Lg
w:barrier	AHI>]
w:base	7F[E_
w:based	YM;F[
w:batch	8B8:l
w:bath	<H]:T
w:bay	4^DXO
w:bb	AMDJd
w:be	aLUFA
w:beach	@MWFV
w:bean	<H7aT
w:bear	XE3<_
w:beca	BHHJa
w:because	AVd@I
w:becom	]HS<H
w:become	8GdSI
w:bedrag	^74,R
w:bedroom	CNDLa
w:been	DADFg
w:bees	NKBh8
w:before	Y;SRC
w:beforehand	bMVH:
w:befristet	:EV3U
w:began	Q>(<k
w:begin	76RDa
w:beginn	6aD8a
w:beginner	@F@:i
w:begleichen	pHA<1
w:beglichen	@MCEa
w:behandlung	BL@Kg
w:behind	JDeOA
w:bei	]S=LI
w:beim	NA87b
w:being	_6]%C
w:beitrag	=P;Fe
w:beitragsrechnung	@L?>f
w:bekommen	;MMMe
w:belastung	BJIHe
w:bell	aJ?7L
w:below	WZ2WE
w:bench	UG>BV
w:benefit	D;_3R
w:bent	<G[^@
w:bereit	@GEGa
w:berlin	CKFBa
w:berth	k?KA:
w:bescheid	UD/^J
w:beschlossen	SJ>JV
w:best	<G?<g
w:beste	<KRGZ
w:bestellen	DMEFa
w:bestätigen	;EPXR
w:betaal	dFBC>
w:betaald	aG87U
w:betaaldatum	W:<AO
w:betaalt	dB0-J
w:betal	?I?Ed
w:betalen	[>26Q
w:betalplan	hJJJ6
w:betrag	eX,O:
w:between	EH-Mk
w:bev	:LIE_
w:beyond	-Jj3C
w:bezahlt	6C9Dn
w:bezwaar	8F3aU
w:bicycl	<NEe>
w:bicycle	7HIZX
w:bien	PC6<c
w:big	:L9Oc
w:biggest	BMCIc
w:bij	4E7Xa
w:bike	9WV_G
w:bill	d<08X
w:billet	;H:]M
w:bin	LBZ7V
w:binnen	ZD3c4
w:bins	7G;Fq
w:bird	UE4?c
w:birth	8J;Ov
w:birthday	0DE&p
w:biryani	@MDJd
w:bis	J4WYI
w:biscuit	GGP@]
w:biscuit's	AHIDb
w:bit	SWaP7
w:bitte	i9"o"
w:bitten	^A6].
w:black	:E=XX
w:bleibt	?J6:l
w:bles	]^8B>
w:blind	NM=Da
w:block	:Aa[G
w:blood	3@-_W
w:blue	S>QIO
w:board	:=&ba
w:boat	RJY<Q
w:boathouse	GNbL@
w:body	OI=G^
w:boiler	M9G6_
w:bolletta	Ha9EM
w:bond	I9K6a
w:bonu	,BFYb
w:bonus	:ICLg
w:book	U=FTN
w:booking	9M8]Q
w:bookkeeper	gIHN;
w:booster	9HIe@
w:borehole	TL^@B
w:born	8C4<|
w:both	[BRb3
w:bottl	=G=Nc
w:bought	J4LD^
w:bounc	LF<Ba
w:bound	9Na[I
w:bowl	LH<Ba
w:box	(IlRM
w:boxe	2DUaI
w:boys	DMNaB
w:brac	>aDHE
w:branch	<?:Vi
w:brandt	VJ?DV
w:bras	BKC@e
w:break	8@CoC
w:breakdown	;HnF5
w:breakfast	NH4RW
w:bremen	AIAEg
w:bridge	6AD<g
w:bring	e51HO
w:british	=DM]X
w:broadband	A_X6I
w:brochure	@N<Jf
w:broken	DM>TV
w:broker	Z;@FV
w:brokerage	=NPPc
w:brother	7MB;k
w:brought	MC5TZ
w:buchen	j_?E)
w:budget	?K?He
w:build	T>S3O
w:builder	KK-=k
w:built	@K9Ej
w:bureau	aMHCF
w:burial	PLdJ>
w:burn	BKCDg
w:burnley	ENFJa
w:burst	>J<Bh
w:bus	M5G6a
w:buse	?GE>e
w:busines	fAC8D
w:but	UC;>a
w:buy	7?G7h
w:buyer	J?.^X
w:by	V@E_L
w:c'est	aJ:?C
w:cabin	bJB>H
w:cad	CKIMb
w:caduca	+>];N
w:café	SG==Z
w:cake	HE40h
w:calendar	fE47G
w:california	EMBBh
w:call	V8LCR
w:calle	5HY>Q
w:came	@E*0|
w:camp	@C4i@
w:can	U;D^J
w:can't	F:i_1
w:canada	ICX5T
w:canal	;GEaL
w:cancel	B?Hk2
w:cancell	CBCHd
w:cancellation	FH<Ae
w:candidat	UM>ER
w:candlelight	;E@9g
w:cannot	YGh35
w:canteen	EEE?b
w:cantine	JJ?C^
w:cap	GMYc:
w:capital	IDDAb
w:car	0WdEJ
w:caravan	[MN@F
w:card	Ja[9J
w:care	D@eJF
w:caretaker	JL8aP
w:cargará	TV<DK
w:cargo	Kb=9E
w:carnet	<MbZ9
w:carol	5D<Di
w:carpet	?M=T]
w:carri	4;GaW
w:carry	=CkIA
w:cars	;I4dJ
w:carte	,=bHK
w:case	LA0:j
w:cash	k5%"R
w:cashback	7J<Ll
w:cashier	[H35a
w:castle	@IY>Q
w:cat	>EACe
w:catalogue	;D7<m
w:catch	DNFMa
w:category	EL@@b
w:caterer	HLH@[
w:ce	8VOXM
w:ceas	;Dq>-
w:cease	-=x6-
w:cell	DKDGa
w:cellar	@ODGc
w:cemetery	CIE:a
w:cent	8KACk
w:center	AMKJd
w:centrale	>K_7H
w:centre	;E0Sh
w:ceremony	;F<aP
w:certifi	^N^D7
w:certificate	"=vJ<
w:certify	8H><m
w:cessera	@JcA@
w:cette	^>HW;
w:chair	JG5YO
w:chance	hNI@;
w:chang	8;IbV
w:change	26>sJ
w:channel	U;Z@F
w:chapel	FOILa
w:charg	Bx=+K
w:charge	maF36
w:charity	@D1cX
w:chat	<OKAh
w:che	_AL=G
w:check	CFP9a
w:cheer	7AA=m
w:cheese	E?:aR
w:chemistry	DMD=h
w:chequ	_Z4T9
w:cheque	aO/MI
w:ches	=GHAa
w:chez	6D.5s
w:chicken	7KKYZ
w:chief	aOBHD
w:child	_C3AR
w:childcare	YLaC>
w:children	9JWB[
w:chimney	9MECi
w:chinese	DOBaB
w:chk	GLFDa
w:choic	<E:i<
w:choir	WAX8J
w:choos	eKJO<
w:choose	%AUl6
w:chosen	aJ8EQ
w:chp	?HEFf
w:christma	PY,*_
w:church	VH8:T
w:chèque	a;54K
w:ci	3]8_M
w:cinco	9Ib=D
w:cineplay	=BTK]
w:cita	;J4Dn
w:citizen	TJ?^E
w:city	9C4>r
w:claim	)JMdW
w:claimant	GE<VW
w:clas	A6SNT
w:class	ZD3<Z
w:clause	NG<Aa
w:clean	NCD7a
w:clear	m:<9C
w:clearance	2DD>d
w:clerk	YF7,_
w:client	cAF,F
w:clinic	)@7^a
w:clock	GG:^O
w:clos	L8DNZ
w:close	V:Q_=
w:cloth	ANFCf
w:cloud	=Cf<@
w:club	H6SKU
w:club's	>KcFC
w:clubhouse	OI;YP
w:co	X;MWH
w:coach	R<,MZ
w:coal	4I<=l
w:code	7>RSZ
w:coffee	@I6Dl
w:cold	;NDDh
w:colin	EH>:f
w:collect	Rp#V9
w:collection	XY-@M
w:college	_E]5A
w:colour	4FZ9c
w:combo	IMFJa
w:coming	I>SUN
w:comme	YF3^E
w:commenc	,=@=k
w:commence	6G;=o
w:commencement	7F.Bq
w:comment	2E,v@
w:commission	1?H=f
w:commissioner	OC=_E
w:committee	JA-T_
w:community	FE@XR
w:company	GC-8s
w:compensation	9NDIi
w:competition	>IBFc
w:complaint	FG=>f
w:complet	0DT8d
w:complete	PG6aI
w:completion	ZBR;K
w:complimentary	=M;;h
w:compte	Gd)HI
w:compteur	@H@Cc
w:comunidad	aK?9H
w:con	[>M+N
w:concedida	BHHJa
w:concern	:LCDi
w:concert	9>.Dp
w:conclud	5Bp;5
w:conference	[O@H[
w:conferr	=D;:i
w:confidential	?B;=f
w:confidentiality	FJBIb
w:confirm	FC"da
w:confirmamo	CNCMc
w:congratulation	HN?Ma
w:connection	KGQ;Y
w:consent	3I_]A
w:constaté	fHC?A
w:consular	bIJW4
w:consulate	CIHFb
w:consult	;JWCW
w:consultation	LH2<e
w:contact	0GFXa
w:content	HBQ=X
w:contest	BN9a^
w:continu	<KT@Y
w:continue	MHi>;
w:continuou	@I<Hc
w:conto	9EAGi
w:contr	DIBEb
w:contract	(=t5D
w:contractor	8I23p
w:contrat	ZAL:R
w:contrato	/Er]'
w:contravention	CNGIc
w:contribute	FK;]L
w:contribution	i@,/O
w:contributo	@MLM_
w:control	9LBGg
w:contrôle	<CY9V
w:convict	BMAGh
w:cook	@E<[Q
w:copi	DH6lA
w:copy	0@FXa
w:corn	OKC@a
w:corner	QED:[
w:corolla	<EOB[
w:corporate	NF?C^
w:corporation	XC@BS
w:correct	PI>RU
w:correction	NI;k4
w:cost	aQ4FJ
w:cotisation	FI>Ga
w:cottage	aIG?J
w:cough	aNSW8
w:could	iA"<R
w:council	2=RCf
w:count	^<(US
w:counter	j<G[1
w:counterbalance	<Ea>E
w:countersign	AC;Hd
w:country	=M_CM
w:county	MCD1a
w:coupon	DB"4y
w:coupée	HKBBd
w:cour	<KB>h
w:courier	2J29s
w:cours	GJ=UW
w:course	"@Q^S
w:court	Q9HSQ
w:courtroom	?NECg
w:cover	=9p3B
w:coverage	2<pD:
w:cr	6:HFr
w:crack	QKcD;
w:crag	@OIMc
w:crat	=M<^K
w:creat	C@DAa
w:credit	",Z=t
w:cricket	XI;BP
w:cros	[LJ>L
w:cross	3H;@t
w:crown	0EWaE
w:cs	9J2@q
w:cuenta	a]3+;
w:cuisine	EJ9@c
w:cuota	cG/6J
w:current	E=U8U
w:customer	P8P8U
w:cut	l:"IP
w:cutt	KL@>a
w:cycle	:D:Gk
w:cylinder	UK=@_
w:d	@9[0S
w:d'expiration	;DZAM
w:d'ici	eJ9Z4
w:da	g5I/D
w:dacosta	EN:aM
w:dagteken	<D;@g
w:daily	+G6Sr
w:dal	2=T6Y
w:damag	SMB=T
w:damit	3J7Uf
w:damp	?M[CQ
w:dan	0Caa,
w:dana	@E>Di
w:danach	CFe1G
w:dance	>C<Ad
w:dankend	@@BEa
w:dann	]>4Y?
w:dans	^J:DT
w:dark	3Dg?A
w:das	SII0W
w:dass	ZDN[=
w:dat	XFRR>
w:data	4>L4c
w:date	S?H?a
w:dated	JA77n
w:datum	V9=2U
w:dauer	8I;Gj
w:daughter	ED7>k
w:daughter's	XGF@U
w:dave	RH4:b
w:day	S=JTN
w:dc	cNNH?
w:dd	Z=;>Y
w:de	O4MST
w:dead	1Eo8?
w:deadline	a+%d=
w:deal	2;V3]
w:dean	[HD@O
w:dear	NLO;W
w:death	=K[GL
w:debe	mI<46
w:debit	U~"9(
w:debt	fH3Z8
w:dec	AKCCg
w:deceas	7H?Di
w:decid	AODaH
w:decide	BK8:g
w:decision	'>HIi
w:declan	fKI7J
w:declar	HNDNb
w:declaration	9INaM
w:declare	ANOa=
w:deduct	Wj>D7
w:deductible	<KUHT
w:deduction	]9/2Q
w:deed	CD=Hb
w:defaulter	aNH?B
w:defence	9I6R_
w:defendant	?G95k
w:degree	<E3[a
w:dein	9K3>o
w:deine	?IKA^
w:del	J+HRS
w:delay	5I9Vl
w:delet	5CXGa
w:delhi	EKGKc
w:delight	WN@BW
w:delinquent	d<3<E
w:deliver	6;KYX
w:deliveri	>LDFd
w:delivery	<9>%w
w:della	@IQDV
w:delle	RA<BW
w:dem	Z5B)Z
w:demand	cC;>F
w:demande	9I4Pa
w:demandé	IMAGa
w:demeure	gMFJ:
w:denn	BLc?B
w:denpasar	GNF8g
w:dental	?EY?V
w:dep	CABBg
w:depart	<KMAd
w:department	LC5R_
w:departure	9E48s
w:deposit	a9?0T
w:depot	=L:Ta
w:der	^S:PI
w:derrama	dHFC@
w:des	B7ROX
w:description	5AEIo
w:deshkar	1^GKS
w:design	>HAAf
w:desk	aA_<A
w:destroy	>F=fK
w:detail	=5O[U
w:determination	?L=Z]
w:deux	VKa@>
w:deuxième	SLG@V
w:development	>JZET
w:devez	lL>E0
w:devic	<DR>V
w:device	<>^NL
w:devolución	,B4[W
w:di	P8Yd6
w:diary	UM5M[
w:did	"H'5~
w:didn't	9K:@m
w:die	C@M=a
w:died	BLDAf
w:dienstag	aG?S>
w:dient	aJC;E
w:dies	IApG1
w:diesen	HMW[=
w:diesmal	M^@GC
w:difference	Ya:8E
w:digg	MM9@b
w:digital	=GP@]
w:dinner	>@5Ua
w:direct	"t"PW
w:direction	<LAHg
w:directly	@NFJe
w:disabl	IOgL:
w:disagree	?M@k3
w:disappear	.8^VH
w:disc	FJhE;
w:discharg	UC13g
w:discharge	PD'_R
w:disclosure	BKBGg
w:disconnect	;GKH]
w:disconnection	rMBB.
w:discount	X?J1P
w:dishwasher	?IF@b
w:dispatch	?DECe
w:display	?IO<a
w:disposez	Ua<Y8
w:dispute	NNJa:
w:disregard	#LA?}
w:district	2D3,z
w:dit	RC>8[
w:diversion	EM9Mh
w:dividend	&H@?z
w:diwali	:K@dE
w:dnia	5@^:N
w:do	[:Sa5
w:dob	9<.7z
w:doc	?MHLb
w:doctor	9IKXV
w:document	1@8^Y
w:does	aD].D
w:doesn't	]LN_9
w:dog	@FM?^
w:doing	YN8Ja
w:doit	[NV?A
w:dollar	cD<,O
w:domain	?IW?P
w:don't	G;[DS
w:donate	AMCEa
w:donation	7[=6a
w:donc	@JQIZ
w:done	;6OMa
w:door	E>A"l
w:dos	cL:7J
w:dose	):2fO
w:dossier	.H;e^
w:double	/?*]_
w:down	R;UDP
w:download	?La]3
w:dr	N84@c
w:draft	_?.RF
w:draw	R>JMQ
w:drawn	a<9DI
w:dres	<H=>h
w:drink	2FH5n
w:driv	6C_RJ
w:drive	1=d=Q
w:driver	ZF6XM
w:droit	<GD?i
w:drop	T6:aI
w:dropp	U@M?P
w:dry	2ET8a
w:dt	[C?:M
w:dtap	CKHJa
w:dublin	=MPB^
w:due	a6;f=
w:dues	fZ/'@
w:during	DOADe
w:duty	XEF6R
w:dwarka	EJGKb
w:décembre	@KA]K
w:délai	Y][:6
w:déposer	aL=Y>
w:día	M:d7C
w:dû	aLINA
w:dürfen	_L_?3
w:ea	EMCEg
w:each	b];N<
w:earliest	4H5YZ
w:early	"A=Vp
w:earn	(DY9Z
w:earning	;MD[T
w:east	KKN>Y
w:easter	9GJYY
w:easy	JLFbA
w:easypayment	eKMO;
w:eat	>J9Lf
w:ed	aKEDB
w:edition	=C>Df
w:edwin	@MGDg
w:ee	=F@<g
w:eee	GMGFa
w:een	-=GW[
w:eerste	=LIKf
w:effect	;=]-V
w:effective	C>?:e
w:effectué	=I<?i
w:eft	aD>7N
w:ein	^aPM2
w:einddatum	@?o=.
w:eine	O:QVJ
w:einer	^G^9:
w:eingegangen	@IMDa
w:eingegangene	3DJJk
w:eingeht	hJ@?9
w:eingezogen	Sd7@:
w:einlösbar	<F_<L
w:einspruch	AJ>g9
w:el	P4LEW
w:election	3HM9b
w:electric	NI=9g
w:electrical	CKW?U
w:electricity	G<WNP
w:electronic	5JMaO
w:eleventh	9MCJj
w:elle	2U_:J
w:else	TH^Q7
w:elternabend	<G@XS
w:em	6BV>[
w:email	-EacL
w:embassy	^IA6K
w:emergency	8@DBn
w:emi	[U:AH
w:emisión	>FB@g
w:empiezan	EKBAa
w:employ	UK?BY
w:employee	<H<Dl
w:employer	"E;7~
w:employment	;DS?Y
w:empti	^I?GF
w:empty	@CdAQ
w:en	MNGi=
w:end	C9l6C
w:ende	O?_<?
w:ended	:B@3q
w:endet	E2aKE
w:ending	>Mb9J
w:endorsement	CJ>Ee
w:ends	'6o2I
w:endur	DMADc
w:energy	aS;4O
w:engag	@LWFQ
w:engineer	(ARRX
w:enjoy	,BV/j
w:enough	OWC>S
w:enrol	LK=PV
w:enroll	@MQG[
w:entfällt	NA>]K
w:entgelt	8H@Kj
w:entitl	.Gf;P
w:entre	2G7Qf
w:entri	jDU3;
w:entrichten	_K?AE
w:entro	c>M^"
w:entry	X>SBM
w:envelop	DL=5e
w:envelope	pHXR%
w:equal	aC>_6
w:er	M:QMR
w:erfolgt	9KDFg
w:erhalten	);O7j
w:erlischt	BFhE8
w:erneuert	DNIOa
w:erreur	MK;LZ
w:error	@I7b_
w:es	B8aKL
w:essensgeld	?aHDG
w:est	68T>e
w:establish	@J8Jj
w:estará	CM=Ge
w:estate	RH9=U
w:estimat	0A8Ue
w:estimate	4G+Sp
w:estudio	BHHJa
w:et	L6J^J
w:eur	k3%?E
w:euro	aW%+N
w:evaluation	BNFIc
w:eve	WLD@P
w:even	G:JXQ
w:evening	BNHaD
w:event	6HHaL
w:ever	CD@2f
w:every	IaEPK
w:everybody	BFQ<a
w:everyone	OF37c
w:everyone's	aNEEA
w:everyth	OC+3l
w:evidence	AM@Za
w:ex	6D6?o
w:exam	L@=cE
w:examin	@IFCb
w:examination	WD7aD
w:example	"8g(f
w:except	OL7Gd
w:exception	QJ>ZK
w:exces	a>1=N
w:exchang	@F7Bj
w:exchange	6H1=s
w:exclusive	?MP>X
w:execut	9HL?c
w:execution	BMCKd
w:executor	OK?BY
w:exempt	<M@XX
w:exemption	:FlL9
w:exercis	3J1At
w:exhibit	HF6<j
w:exhibition	VG.8i
w:exigible	j>:G<
w:exit	5CYVL
w:exp	+1k/C
w:expect	R57"g
w:expens	;JKMg
w:expense	YJ[G?
w:expir	/4u'@
w:expiration	+:w00
w:expire	91kS7
w:expiry	"7~/*
w:export	CKAKa
w:expres	>HCCf
w:extend	LDg2?
w:extension	GLNi:
w:extinguisher	FNeI;
w:extra	U6AKP
w:extraction	FLFKa
w:eye	GH2hO
w:f	L5L?[
w:faciliti	@LL;b
w:factory	KKd:A
w:factura	3H9aO
w:facturación	?LAHh
w:facture	IA*7i
w:factuur	FKCKa
w:factuurdatum	=A@Bd
w:fahrzeug	@IU9Z
w:failure	=M<Cg
w:fair	;B1Sj
w:faire	XETW2
w:fait	=F77m
w:faktura	=J<Bk
w:fall	f7Z)9
w:fallen	aK<EO
w:famili	aK@8O
w:famill	aHIL@
w:family	Q9XOK
w:far	3Ha=Z
w:fare	cCI-I
w:fargo	@GILb
w:farm	CFBNa
w:farmer	SF;AS
w:faro	IM>Dg
w:fast	1EHW]
w:father	@LJLa
w:fatura	CK@De
w:fault	;NUAa
w:favour	]FT8L
w:favourite	?HIB^
w:fax	<MG>j
w:feb	cMEIA
w:february	hEW76
w:fecha	UJ2RQ
w:fed	=KEJe
w:fee	uO%"G
w:feed	cL>HA
w:fees	z:D"8
w:fell	6EGPd
w:female	?=<>c
w:femi	MGB@^
w:fence	7F99l
w:fermée	FDCIb
w:fernfest	>><g9
w:ferry	CJ19n
w:festival	IK1Bl
w:fetch	6CVaS
w:fever	GLGaA
w:few	9JK@f
w:fibre	X@3A]
w:field	:L]>P
w:fifty	8IXGT
w:figur	:DCTc
w:figure	V^=DG
w:filed	0GVaH
w:filing	HE2h<
w:fill	FAGl<
w:film	8J>>j
w:fin	D5UQO
w:financial	@JMO[
w:finanzreport	DKELb
w:find	SCL7X
w:findet	AHFBa
w:fine	n=5#?
w:fingerprint	6M>eJ
w:finish	.6i"T
w:fire	5?_-V
w:firm	PEO<T
w:first	YV95V
w:fiscal	AL@Jd
w:fit	VCaA?
w:fitt	A<''v
w:fitter	FJ7Ya
w:fix	aEf44
w:fixed	E?o@;
w:fixture	=K9Hj
w:flat	<>eRE
w:flight	0FNXW
w:flood	9FK>a
w:floor	9A*Si
w:flower	;L8U_
w:flu	:L8dR
w:fly	6?^bC
w:flyer	@L=Dd
w:flying	YF8<T
w:fob	@G_CJ
w:follow	T=8Ba
w:food	;@I[X
w:force	,CZ,V
w:forecast	SJ8CX
w:forfeit	MFc8@
w:forget	RGH-a
w:forgiven	BMMLa
w:form	0>+rM
w:formaliti	PP=Oc
w:fort	AL@?g
w:fortnight	NaRE>
w:forty	7LX7e
w:forward	:C3_Z
w:found	_;A.Q
w:four	K8WGQ
w:fr	>KBcE
w:frai	IF3YV
w:fram	:Da@L
w:frame	aKhB2
w:frankfurt	:FG?i
w:free	&LJIj
w:freeze	PK@M_
w:freiburg	EIBEa
w:freitag	XKY>C
w:fresh	5Ej:@
w:fri	]9I_4
w:friday	N7KQO
w:friend	(DeTF
w:frist	d>P:<
w:from	SOG>X
w:front	hEL0G
w:frostline	EMAId
w:frozen	TK[@G
w:ft	4IV=Y
w:fuel	RBC3Y
w:full	XDaJ?
w:fully	/IK@^
w:fund	b+X#F
w:funeral	IA54f
w:further	Y;PEP
w:future	XMDY8
w:fx	@KGKe
w:fällig	l)Ig"
w:fälligkeit	]399N
w:fälligkeiten	aEIIE
w:fünf	BKaED
w:für	YAU>J
w:g	9?L0g
w:g'day	8GC@c
w:ga	ZG;V@
w:gal	:HCCn
w:gala	MK@?_
w:game	4I@Ap
w:gap	bM2VR
w:gaps	>NCFd
w:garage	X?O0M
w:garanti	SB[8H
w:garantie	0?|0%
w:garantía	5Kp:/
w:garden	=:F-i
w:garside	HMFBc
w:gas	J4FDa
w:gate	N>^"R
w:gave	9CZ3a
w:gb	0=g0G
w:gbp	=MBEf
w:geb	EJAGf
w:geben	SKYU:
w:geboren	>B9@i
w:gebühr	HJ=Ba
w:gebühren	_8EEE
w:geld	n:2?9
w:geldig	:>Y:R
w:gemeente	IH<]J
w:genau	^L^F8
w:general	=JOYP
w:generat	KJ?<d
w:gentlemen	<LcFB
w:geschlossen	HM;Fg
w:get	K>=Ha
w:gets	u3Y)-
w:gett	E>SZI
w:getyourguide	CKFBa
w:gibt	=J8Sa
w:gift	:U"7q
w:gilt	NAY2O
w:girl	KJB=a
w:giro	Y?CGM
w:give	W8ZHD
w:given	M=N;a
w:giving	/^T7T
w:glad	_N?Fa
w:glas	ECW3P
w:goes	W5IXK
w:going	V8P6Q
w:gold	3HS9Y
w:golf	]KZI?
w:gone	">aZM
w:good	Q>e>B
w:goodbye	1Fa=N
w:got	<WMSU
w:graag	eE9]5
w:grab	PJ;5a
w:grace	wC<6%
w:gracia	QD9=Y
w:grade	9F4bZ
w:grange	;JQ@a
w:grant	58a*X
w:gras	MM=AZ
w:grateful	gLA9C
w:gravel	SI?AS
w:green	0BeIH
w:grey	@KDDa
w:gros	7D;Gj
w:grote	<E>@j
w:ground	[],GI
w:group	5IH:f
w:grundsteuer	dGBE=
w:grupo	HNGHa
w:gst	AIA:h
w:guarante	)Av04
w:guarantee	'=v55
w:guichet	bNJH>
w:guilt	aNEFC
w:guitar	NN@I[
w:gunroom	OP@Na
w:guthaben	4CAIn
w:gutschrift	:D=>j
w:gwen	ML<R[
w:gym	=T^CG
w:générale	DH>;d
w:gültig	0=]+T
w:gültigkeit	FIgG8
w:h	B:?_T
w:ha	2HX9V
w:haben	:?F2o
w:had	"T<Tq
w:halben	CJE>a
w:half	o;"ZC
w:hall	<:HXY
w:hamburg	DL@Bd
w:hammer	;JDLf
w:hamper	2a<Ba
w:hand	X9AKR
w:handl	>Ia@G
w:happen	e[11K
w:happy	^J48T
w:harbour	[6N6O
w:harbourmaster	WKH@R
w:hard	:M?Cj
w:harold	@IEGa
w:harvest	5?B9m
w:has	GAF=j
w:hasn't	iK7/Q
w:hasta	P7SOG
w:hate	[L^J6
w:hauptuntersuchung	6Ej-C
w:have	V9JZI
w:haven't	XA]C@
w:having	XH3]F
w:hcp	BLCId
w:hdfc	ELLLa
w:he	OA2Ma
w:he's	cG7U?
w:head	QGC8^
w:headcount	PLH?S
w:health	'PGgS
w:hear	>=H_V
w:heard	,HG<j
w:heat	UAD4Y
w:heater	>^EFT
w:hebben	?H=V]
w:hebt	6GS;Z
w:hecho	;LGGj
w:hector	=JHLe
w:hedge	5D4Qg
w:heeft	<>J4a
w:held	P>>C]
w:hello	LCW9Q
w:help	]@T5D
w:henrik	>HCJf
w:her	Y9@GU
w:here	V@I8X
w:here's	JcDFE
w:hereof	aM;DL
w:heritage	;HY;[
w:hers	4M=Hn
w:het	U1ESL
w:hexavalent	;DE=j
w:hiermit	TG5[L
w:high	EHD<a
w:hill	>K@@i
w:him	;?6Si
w:hire	UXW'F
w:his	G>JPV
w:history	4C;Bu
w:hiya	4EL;d
w:hm	[I=@P
w:ho	JLeF:
w:hoa	=HB>d
w:hold	S9aU9
w:holiday	_H,*X
w:home	@=@Qa
w:honour	PG]7E
w:hook	ONW=P
w:hope	KC-0k
w:hospice	]@9aB
w:hospital	U?XUC
w:host	KIC;a
w:hot	5@T<Y
w:hotel	c8)OJ
w:hour	*BEYd
w:house	P?ZOG
w:household	=L<?h
w:how	ZdDX9
w:hr	;IJbF
w:hrs	I=LVR
w:hull	EMFEc
w:hundr	,IL:j
w:hurry	^C>9X
w:huurcontract	@IdB?
w:hygiene	FMaCC
w:hygienist	7HZYG
w:höhe	MD?>a
w:i	WKE3V
w:i'd	nFAH6
w:i'll	T>#'d
w:i'm	M@2"o
w:i've	NH;3b
w:iban	7HEDk
w:ich	k?+I=
w:id	,ELaU
w:ie	=C>@f
w:if	[?Hm4
w:ignore	6E,2u
w:ihn	ZU]68
w:ihnen	>:-7q
w:ihr	"2s=F
w:ihre	J#bKK
w:ihrer	=C]<N
w:ii	FK4Aj
w:ik	QJC>[
w:il	K,UXH
w:ill	9KGV]
w:im	SR/YK
w:immediately	PN?Ga
w:immer	OWa=>
w:importe	KX3VP
w:impos	<F=>l
w:in	N>GVX
w:inc	>HGBj
w:incasso	YLA[@
w:inception	YF8@^
w:incident	HL?Dh
w:includ	I8TKQ
w:include	;NE@l
w:income	?BH[Z
w:increase	TF;GW
w:indemnison	9LLMf
w:indemnity	KLbK:
w:informamo	E?[EP
w:information	4]^5E
w:ingegaan	JL5Jj
w:ingresaremo	4MJCm
w:inr	]@DMI
w:inscription	?HLB^
w:inside	HJW>Q
w:inspect	6D4>s
w:inspection	%8ZHY
w:install	<DA@j
w:installation	=NIAc
w:installment	X6TCI
w:instalment	oS%1=
w:instead	S8"[Y
w:instruct	jK:A8
w:insur	7Ai3D
w:insurance	93s,F
w:insurer	-CX,i
w:intend	4NaEX
w:interest	[FQ+L
w:interim	aIaJ<
w:internet	8GA@n
w:interruption	;G^FU
w:interview	;G-_U
w:into	=6V?b
w:introductory	1DgCB
w:inv	:F@Cj
w:inventory	CJBGd
w:investment	@LHLf
w:invit	9JGTX
w:invitation	7H2No
w:invoic	WK>?R
w:invoice	U<%.a
w:inès	DJEIa
w:ip	BKKMa
w:is	SJV<S
w:ish	8GQ@_
w:isn't	Y?a:F
w:iss	@HOFZ
w:issu	+@O/o
w:issue	K?J=a
w:ist	K3GVV
w:it	a=aM7
w:it'll	,fITS
w:it's	J<[XD
w:item	0@8gQ
w:itemiz	ENIAa
w:its	EJ^,T
w:j	6G::q
w:jaarabonnement	YHg=1
w:jab	=IF[V
w:jahr	WRW5D
w:jahresbeitrag	Nj;=2
w:jahresbetrag	bGKI>
w:jan	RCA>V
w:january	L<?K]
w:january's	bOJL?
w:je	Z4RLD
w:jo	<BK<c
w:joan	JE=UV
w:job	1HQ2g
w:john	GNELa
w:join	5U1'v
w:jonna	]KYF@
w:joseph	:L@Sa
w:jour	a@6SO
w:journey	?H]UD
w:judg	CLCCf
w:judge	XI8>T
w:judgment	6KBYd
w:jullie	<FOTS
w:jun	a?89N
w:june	5a?II
w:junior	aFAAE
w:junta	RD@B[
w:juror	=LABh
w:jury	8EKYY
w:just	=IVXO
w:k	??a3P
w:kan	=E7g?
w:kann	AJAf:
w:karim	WK<IY
w:karte	LF5Ag
w:kartenzahlung	?JBGf
w:kaution	YG;>O
w:keep	k6UA:
w:keeper	TK=B_
w:kein	aME>K
w:kennel	:NMTW
w:kept	MG:S]
w:kerb	@Ja^7
w:kes	kB9B8
w:kestrel	MH?MY
w:kettl	BJ<Kg
w:kettle	QG6^K
w:key	X8aJ?
w:keys	9BmV;
w:kfn	BM@Fe
w:kg	[G?AM
w:kick	[C<@V
w:kids	G<>=d
w:kind	[NVW;
w:kinderen	9I:Sc
w:kindly	e?@a4
w:kit	hLFA;
w:kita	9aEIO
w:kitchen	@C@[W
w:kl	XH8AT
w:klasse	?H6ZU
w:km	8@;R_
w:knee	<JABi
w:knock	YHP:L
w:know	1CYf;
w:known	3KaHI
w:kommt	7?8Ii
w:komt	^I9X@
w:konto	ZJ)5T
w:kontoauszug	@IEHg
w:kontostand	2C:Al
w:kosten	dIS=8
w:kowalchuk	>E_DH
w:kr	h3./?
w:kreiskasse	dKJL=
w:krijgt	8E;6l
w:kropp	gHAH;
w:ksh	bD50K
w:kundennummer	=F?Cf
w:kunt	aKAEG
w:kwh	E@V@V
w:kx	>EG>d
w:können	MBaR<
w:kündigen	RIc;:
w:kündigung	(>mP5
w:kč	a846F
w:l	JBM7a
w:l'amende	_?62[
w:l'échéance	[I@HN
w:laat	=J?f=
w:lab	XN?<Z
w:label	MI7h9
w:labour	-@^.T
w:ladi	[JaB;
w:lady	UL8AU
w:lake	@M?Ag
w:lamb	aJ7?W
w:lamp	8H7U_
w:land	E@7Gj
w:landlord	a8D.U
w:landlord's	UK1IY
w:lane	NCK3a
w:lang	?IBCg
w:lange	6Lg;C
w:lantern	8H;;m
w:laps	+8m,I
w:lapse	6@g<?
w:larch	LNaLD
w:large	@H?>d
w:lastschrift	)r9?=
w:late	b55*T
w:later	b7TW3
w:latest	o@?J;
w:launch	>G6En
w:lave	@GE<b
w:laws	IOAGb
w:lawyer	ZM>FP
w:lawyer's	IJ:?c
w:lbs	FKEEb
w:le	F;MDa
w:leaflet	GL:He
w:league	?KQCa
w:leak	GIM>a
w:learn	BL3]Q
w:lease	:HjG>
w:leaseholder	aIC^;
w:leav	R1GGX
w:leave	TYVZ5
w:lebensmonate	CMILa
w:lectur	=JIJc
w:ledger	_J=DG
w:leed	AI4:k
w:left	@:gEH
w:legal	aH@CK
w:leider	=INFa
w:leistungsdatum	<EAHg
w:leisure	MOGGa
w:lena	@MEGe
w:lens	>Jg=D
w:lent	<L>Cf
w:leo	9K@Dm
w:les	X=<NO
w:lesson	G9@ZZ
w:let	M>]g'
w:let's	fH>V0
w:lets	PJk>4
w:letter	M@@K_
w:letting	;MIIg
w:lettre	6Km76
w:letzte	bC>CE
w:letzter	b<H=<
w:level	=GX8V
w:levi	aMHJA
w:levy	kA.:C
w:lhr	BH<m4
w:liability	>KdDA
w:liable	QM;D[
w:library	A>GO]
w:lic	DMBLc
w:licence	<6z#7
w:licens	24T?d
w:license	<L^JV
w:licensee	^MUJ?
w:lien	cHE>@
w:lieu	LG7RW
w:life	G@HcH
w:lifeboat	9KGCe
w:lift	N@:;e
w:light	LZ6@X
w:ligne	Va2RF
w:like	]@PZ6
w:likely	@MHKc
w:limit	L=L7Z
w:limite	m@O?1
w:lindqvist	KJiE6
w:line	;=Z%Z
w:link	:AHVh
w:lis	BH<m4
w:lisbon	LLO<[
w:list	G:KJX
w:listen	CO;bB
w:litr	9KB/o
w:little	GCU.a
w:live	N;B.a
w:livraison	BLAAd
w:llc	?IME[
w:ln	?NYLQ
w:lo	XJ;AR
w:load	I@E3d
w:loan	e@9NH
w:location	_FWG>
w:lock	:8c_7
w:locker	,B_NR
w:lodg	>4GaV
w:log	?NAVY
w:logement	FKaIA
w:logg	8IIG_
w:longer	P>u;.
w:look	=9FZa
w:loopt	8?a3P
w:lorry	KFS=W
w:los	FGN3]
w:lose	KHY;L
w:loss	OGJ=V
w:lost	D<n(D
w:lot	XC%6d
w:lots	YNE9[
w:lottery	c?JJ?
w:love	]E;UK
w:lovely	?M<cR
w:low	=JQ;a
w:lower	NJa<F
w:loyalty	AD6:l
w:loyer	[S3@M
w:ltd	>H7Ar
w:lucky	6J>Dk
w:ludlow	IN<Hi
w:lump	LH9B]
w:luna	DMdK<
w:lunch	1B:8u
w:lyon	DH@Dc
w:läuft	2>l8:
w:límite	eBAC>
w:m	,:aIR
w:maak	]J@W=
w:maar	@H>Ce
w:machine	:EEGd
w:madame	RI?HW
w:made	B=4Pj
w:mahnung	BJ?Gd
w:mail	<:OP^
w:mailbox	[HbG9
w:main	8KI9g
w:maine	VME=O
w:maintain	aBHKD
w:maintenance	Q=L=U
w:make	pG?N8
w:maken	XE:XH
w:maker	IOfI:
w:maker's	BOdHA
w:male	==7;k
w:malta	ON>Hb
w:mam	FN@[N
w:man	]E53V
w:manage	^D=XB
w:management	X>5RP
w:manager	1?O>c
w:mandate	U>=UW
w:manor	@LKCb
w:manque	]I:a1
w:manufacturer's	FK=Hf
w:mar	P;6;]
w:march	YGaE=
w:mardi	BMDEd
w:margaret	GD^W@
w:marina	>IQDU
w:marine	BNCHe
w:mark	EGC6e
w:market	MEX>P
w:marquee	RN@Ha
w:marri	7;/1q
w:marriage	>MDLg
w:mars	YF9@P
w:mart	ZJ:9Z
w:mastercard	f[7L5
w:match	OHD4a
w:mate	W<T<J
w:material	RJ<?Y
w:maternity	;JQJa
w:math	8IP<b
w:matrícula	gF?.H
w:matter	iL8>A
w:mattres	6JK;f
w:matur	KBZ;L
w:maturity	=8mL7
w:maureen	<NYRL
w:max	;IAUd
w:may	N>>ZU
w:me	k>+JG
w:meal	[KLa?
w:mean	fSdP"
w:meanwhile	8M?dS
w:measl	;G=_K
w:med	>GUCR
w:medical	'AMlQ
w:mee	]J=X<
w:meer	?EYVF
w:meet	I=*Mc
w:melden	9JSa>
w:member	aON%P
w:membership	D5m0?
w:memory	FNIEa
w:men	BGC;f
w:mend	5F]<Q
w:menu	1?,Qr
w:merchant	=I;>j
w:merci	a@.c6
w:meridian	]L^H=
w:merit	:F?>f
w:merry	<HDFc
w:messr	?OXMP
w:met	;;MO^
w:meter	HB=Hn
w:mi	M@K3Z
w:mid	JOBHc
w:middle	ANKMb
w:midnight	R?^0I
w:miete	[N7?F
w:mietverhältni	@IaHH
w:might	cJ@<H
w:mijn	EK@=e
w:milan	@NMk6
w:mile	1:b6R
w:milk	><<Dk
w:mill	SDH:Z
w:million	@NFMd
w:min	V@X@H
w:mind	H>ZOK
w:mine	9LA_H
w:mini	BJCMd
w:minimum	FDmC?
w:minorée	cLFFA
w:minut	.@7Po
w:minute	:L>Ta
w:mir	dA8W5
w:mise	CC<;h
w:miss	o;5LA
w:mit	4H]RO
w:mlk	IOKEa
w:mm	BM?Dh
w:mobile	H3S3Y
w:model	DNEMc
w:module	<I<bD
w:moet	XGWX2
w:moira	>@M>[
w:mois	:IaaB
w:mon	N<Ee?
w:monat	cJ>CB
w:monday	M<.Rb
w:money	q:@5E
w:money's	>MMIe
w:moneylink	>HMNb
w:monitor	VMg>5
w:montant	6p>C6
w:montenegro	?IJIb
w:month	X_g<.
w:month's	a:1;a
w:monthly	]@[.?
w:mooring	]L>IG
w:more	6:YBa
w:morn	ZB9@T
w:mortgage	Q4V)O
w:most	6I<Xc
w:mot	,Ap/J
w:mother	@KXI[
w:mother's	9KXCY
w:motion	?IBaK
w:motor	.DSAZ
w:motorway	8aQHQ
w:move	(<UXV
w:moved	:<?Sf
w:moving	>L^DG
w:mph	KOHGa
w:mr	N8:Ma
w:mri	JOCBf
w:mrs	C9=Mb
w:ms	7=DAm
w:much	.GR^X
w:mulhearne	>D9Ek
w:multa	XJ?=R
w:mum	VD;DV
w:mump	DMBFb
w:museum	4GIFc
w:muss	_@[3<
w:must	c=aQ0
w:mustermann	?JEGf
w:mutual	@LWLU
w:mv	INBKa
w:my	X=G@T
w:möchten	LKS[=
w:möglich	6BKaO
w:müll	aIJIA
w:müssen	S]GI:
w:n	d9HPB
w:n'est	]DS>B
w:na	M?g<9
w:naar	0G9fO
w:nach	S?]S=
w:nacido	EM<Jf
w:nairobi	FMEGb
w:name	<8NbM
w:named	XGQ0R
w:namely	aNJIB
w:nationality	EJ?Gd
w:natural	>Mb=E
w:nature	AKDHc
w:nct	ENbG>
w:nd	IZ2]K
w:ne	">lML
w:near	>K9Rb
w:nearly	AKcJH
w:need	U2Vc<
w:needn't	7I;?n
w:neft	;IHIj
w:neighbour	5J>8m
w:neighbour's	CK1Ap
w:net	S;4;U
w:nets	UH:?U
w:netto	gJCH9
w:neuter	EL@^H
w:never	WG<<S
w:new	8VR>Z
w:news	^JM@J
w:niet	#>fGX
w:night	D?CEd
w:nil	"ES<x
w:nine	=A?Og
w:no	D4KLc
w:nobody	OM7Ak
w:noch	X=ZCE
w:nog	DDM7^
w:noise	@M<Dg
w:nominat	7GGFk
w:nominate	ONAc9
w:nomination	3H:gD
w:non	EB;7h
w:none	=Aa:P
w:noon	8=N^R
w:normal	M@PCZ
w:normally	8K9;m
w:northbound	<JADl
w:nos	>G6>h
w:not	Q9aCL
w:nota	FM=Eg
w:note	B>F,j
w:noth	02P7s
w:notic	?Hb>R
w:notice	><aQL
w:notre	QF^=E
w:nous	OBRf>
w:nov	AJ@Ig
w:november	BMFHf
w:now	a5D6W
w:nr	0BW=X
w:number	Y<JQJ
w:nummer	CMEIa
w:nur	6?T.b
w:nurs	^NQE@
w:nurse	9IGFb
w:nursery	XBb@>
w:ny	cDLJ@
w:nz	Ac;JF
w:nächste	9:TaC
w:nämlich	aL^K9
w:née	DJBEb
w:o	b9F?P
w:o'clock	UA88W
w:oa	CMIKa
w:oak	>IZHN
w:oakhanger	@N<Ci
w:object	EN;cD
w:objection	#H1}.
w:oblig	ULI;S
w:obra	8LV?T
w:occupy	CNfG<
w:och	>GUCR
w:ochoa	aK5GS
w:oct	ELDLd
w:oder	kC7J8
w:oduya	AM@aU
w:off	MBZ9S
w:offence	GH9@h
w:offer	1@.Py
w:offert	TC.8_
w:offerte	BJ?Bb
w:office	V9:aN
w:officer	.IIaa
w:offre	9E9Cj
w:ogunleye	AF9<h
w:ohne	a>V/B
w:oil	JE;SX
w:ok	DL>Hd
w:old	14U5c
w:olmo	>LREU
w:oluwaseun	FF=Cc
w:om	FDU2X
w:one	a>Q?E
w:one's	2F5Th
w:ones	KG<VW
w:onion	COFFa
w:online	Z98YI
w:only	=;U^N
w:ons	9H7]Z
w:onto	6JUKZ
w:ontvangen	<E=@i
w:onward	THBaC
w:op	E;Z;W
w:open	T99NY
w:openstaande	SIF@V
w:operation	X>8NU
w:opt	8G8gA
w:or	c?JT>
w:orchard	:J>=n
w:order	NQ<8a
w:ordinarie	j@KI6
w:ordinary	2CO8f
w:oregon	BIBHa
w:organ	GJ@?d
w:original	,DASh
w:originally	9KJJf
w:orla	aMQ>@
w:orlando	JOXa8
w:ort	BIEHd
w:other	a?WJ?
w:otherwise	dX_T"
w:ou	]I:_0
w:our	R?+0{
w:ours	SFK9V
w:out	@K[RM
w:outage	EK5?n
w:outstand	[@*NQ
w:outward	BIE:g
w:overdraft	2C_DV
w:overdue	aH;/P
w:overleaf	VK>DX
w:overmaken	cLG?A
w:overnight	DN=Hf
w:overpaid	RJ7CY
w:overpayment	Aa>3W
w:overtime	0I;ac
w:owe	a=(1S
w:owed	Y>13V
w:owes	+J6:t
w:owing	aB:Y<
w:owner	W4QIM
w:p	?=AcQ
w:package	PBf9=
w:packet	QGC8d
w:paga	]D4a@
w:pagamento	BFHIb
w:pagar	jJ>;<
w:pagará	WK:>R
w:page	>=CX_
w:pago	d202J
w:paid	I<9/r
w:paiement	[A=@N
w:paint	PF.T^
w:painter	9F8Va
w:pair	<G4>l
w:paket	@MGI_
w:pan	ZL?<[
w:pancak	GMHAe
w:panel	9HO9c
w:panto	FG<8g
w:paper	H>ZNM
w:par	1XCQa
w:para	S?8UP
w:parade	?J>?g
w:parasite	DIBEb
w:parcel	DC.Lh
w:parent	T<MPM
w:parish	]@F0P
w:park	F>CgK
w:parkeervergunn	GHeE8
w:part	a16KM
w:parti	JFO7[
w:participat	DMADc
w:participation	aHIL@
w:partir	7a=ZM
w:partner	OL=G[
w:party	I@EPZ
w:parvenir	[EOV;
w:pas	S<],K
w:pass	.6y.?
w:passenger	BNIEa
w:passport	<9AcW
w:password	?BU>S
w:past	Y@k42
w:path	;OAZa
w:patient	L@C,c
w:patio	;N@^T
w:paul	7F?Eh
w:paulo	<G:YU
w:pawn	aMBDE
w:pay	~?"0?
w:payable	l74)H
w:payer	jT=*E
w:payez	aZ41D
w:paying	b=9BJ
w:payment	ka"/G
w:paynow	cC:4I
w:payout	2GBIn
w:paypoint	jKCE8
w:payroll	8>8ad
w:pays	H9-1j
w:payslip	aE<KJ
w:payé	4IFFm
w:peak	<G;Fm
w:penalti	aLB]5
w:penalty	XA/XJ
w:pencill	>M@1u
w:pend	:GXA^
w:penny	]K[H<
w:pension	>M@S]
w:pensión	BJGLa
w:people	<BTXP
w:per	Pi85O
w:performance	INIHa
w:period	AB^?W
w:periode	EL7Ho
w:periodo	ZB+9Z
w:permanent	HM=Fg
w:permission	,GmO;
w:permit	@@wG/
w:permitt	8DM6g
w:person	KE>^L
w:personal	;F@@g
w:pesa	QID?Z
w:pet	a=MCM
w:peter	>OXJO
w:pfizer	BCE>b
w:ph	@M>Ig
w:phil	3LJaY
w:phone	X:SPF
w:phone's	[K[?A
w:photo	:<WaE
w:photograph	1J9p>
w:physiotherapy	@KVHR
w:pick	.YOUa
w:piece	?KFLc
w:pillow	ANKaF
w:pink	_MGX8
w:pipe	@K>Ee
w:pitch	HIkB<
w:pizza	@I=Gb
w:plac	==>Ua
w:place	S@XCK
w:plakette	>Li@6
w:plan	QKlF*
w:plann	6ZHF[
w:plant	:D77m
w:plate	8@Z5Z
w:platinum	WE@MU
w:play	EB[6R
w:plaza	QC89b
w:plazo	T<7]H
w:pleas	DM>Fi
w:please	i=Kc)
w:pleasure	>NGJd
w:pledge	l=4:;
w:pls	p::W&
w:plumber	EGB?a
w:plus	c5V??
w:pm	9@=gT
w:pneumococcal	>HBaL
w:po	NAU8Q
w:point	":@Nn
w:police	4NIZX
w:policy	+?pGC
w:poll	;F68o
w:pontoon	OJ?E]
w:pool	*@TMW
w:por	]5@TK
w:port	6AB1j
w:portal	5E3eR
w:portfolio	@GDZQ
w:portion	cH3:W
w:porto	]E7?N
w:portrait	@JB=f
w:portugal	NN>E_
w:pos	=M@Fk
w:position	=JVFX
w:possession	5CiAA
w:possible	^N@CJ
w:post	D<<Xa
w:postal	;L_UD
w:poster	@IXaE
w:postmark	d>61N
w:pot	PFA?[
w:potato	SIE<Z
w:pottery	@FJB_
w:pound	VI;7U
w:pour	7JPaN
w:pouvez	9IZa4
w:power	?Ya/D
w:pp	@LNJc
w:pr	@LA:l
w:practice	W?P7M
w:practis	EKbE@
w:praxi	CN>@i
w:pre	2CRdL
w:prei	AI=;f
w:premier	fIIG=
w:premis	/Em8?
w:premium	a1D0Q
w:prend	=D]?J
w:prepaid	M?ZVH
w:prepar	>D28u
w:prepare	CNECa
w:prepayment	bJ<DP
w:prescription	?CY<U
w:present	OMd,A
w:presentation	ENJd>
w:president	8I:;p
w:pressure	=K<@i
w:prestaçõ	i>JJ8
w:prev	@NKMd
w:previou	9D'C}
w:pric	%C/+}
w:price	7CO"j
w:primary	@NBBi
w:prime	LK=KY
w:primer	8LEEh
w:principal	TI1WV
w:print	C8O0a
w:printemp	AL?[M
w:prior	aL=EN
w:pris	JNFJa
w:private	7GWAO
w:prize	KB24l
w:pro	f;A9F
w:probation	EN;Gh
w:proceeding	eOCC@
w:proces	aM>FK
w:process	/C6Az
w:prochain	I:5aH
w:produc	BLGMc
w:product	/Ee9D
w:professional	]K]C3
w:program	ULU>M
w:project	UC=CZ
w:promis	MAH.^
w:promise	9Jk<I
w:promo	AK6Hm
w:promoción	4J3Cq
w:promotion	?G-Dp
w:prompt	<MFFf
w:promptly	9MWWP
w:proof	5FSn2
w:property	T7RIN
w:propos	@OLCe
w:protect	1Gj5C
w:protection	DEv<-
w:provid	LDO1a
w:provision	dLH;A
w:prélevé	6oCG0
w:prélevée	Nh@=:
w:prélèvement	lS7A6
w:prélèveron	aUH@5
w:prévu	J@9XV
w:próxima	7BP9^
w:pt	FMEId
w:pub	AOGBf
w:public	SYC7R
w:publish	;@<<n
w:publisher	<KACe
w:puede	XF7k*
w:pump	C=HP]
w:pumpkin	?N^IE
w:pune	KOFJa
w:pup	<K><g
w:pupil	QL<>^
w:puppy	ZJ;BT
w:purchas	TBD9Z
w:purchase	ITG0Z
w:purchaser	aH=BI
w:pursuant	VIaJ=
w:put	W48_J
w:putt	[YLL?
w:période	@KVJQ
w:póliza	5CM;a
w:q	QD:6a
w:qty	?MIKb
w:qualify	VK4@e
w:quarter	^95+T
w:quarterly	=5T^P
w:quay	8I=Bh
w:que	]3IJG
w:queda	DE9?g
w:question	6ILQ^
w:questionnaire	:J9t-
w:questrade	CKJLa
w:qui	;J]BV
w:quick	WJXZ;
w:quid	jI=1>
w:quimper	BKADd
w:quiz	<HDEf
w:quot	PL=@]
w:quotation	4F5<q
w:quote	Y=0;c
w:r	YLA3S
w:rabi	2@Pk=
w:race	SE63^
w:raffle	2J8Xf
w:rahul	IMI>f
w:rail	BMMNa
w:railcard	DFdF?
w:rain	4G33v
w:rais	*B;Vr
w:raise	@MCHd
w:ramp	FNFMb
w:ran	7H.Bt
w:rata	SG>BU
w:rate	U:^2L
w:rather	ZAeC8
w:rating	aL=JK
w:raty	jCDB7
w:ravi	LJB4_
w:rawcliffe	UJ?AW
w:ray	=Ga@T
w:raymond	WESa=
w:rd	TS25T
w:re	V:-I[
w:reach	M9QPS
w:read	(;8]q
w:reader	7DaSI
w:reader's	HKcIB
w:ready	EM"^Y
w:real	[A;YD
w:reapply	BLoA1
w:reason	6KVaG
w:rebate	BD5;j
w:recall	?I:?h
w:receipt	L<2aT
w:receiv	=5)Eu
w:receive	A>^=T
w:reception	UIG6]
w:recevoir	7JHaa
w:recevrez	?KGCd
w:recharge	_FdK2
w:rechnung	WE:AU
w:rechnungsbetrag	IDE?_
w:rechnungsdatum	8D@Cj
w:recibido	4F@Ej
w:recibirá	:MFCi
w:recibo	U,/5a
w:reckon	GKK=^
w:recommandée	<Li98
w:reconfirm	ANa>L
w:record	E>LDa
w:recover	Xa?LC
w:recovery	cL;>D
w:red	-CYVV
w:redeem	AAP1^
w:reduc	MHY>N
w:reducción	fIDD<
w:reduziert	>L@Jc
w:ref	ICP?X
w:reference	LB7S[
w:refill	<KM<a
w:refresh	<Gl:2
w:refresher	6EX;X
w:refund	":0B~
w:refundable	@OLHb
w:refus	X9f;;
w:refuse	3K8kD
w:reg	QG=8c
w:regatta	PHB@a
w:register	43GeS
w:registrar	TH?OL
w:registration	i5U)?
w:registry	YH5^A
w:rego	C@e4K
w:regret	LCLa7
w:regular	QaB;D
w:rehearsal	KE6Ka
w:reimburse	SH1A_
w:reimbursement	6L?@l
w:reiseversicherung	>EX?O
w:reisezeitraum	HNCHa
w:reject	>NAeB
w:reken	J[39U
w:releas	K>%6i
w:release	N@5:a
w:relevé	7=:5o
w:remain	hSY%5
w:remainder	rHJ=0
w:remboursement	>D>@i
w:remboursé	9L;?i
w:remettre	OL?FZ
w:remind	UJo9/
w:reminder	0EHSc
w:remise	:KVaA
w:remit	kA)+I
w:remitt	UC?<T
w:remov	>C^<X
w:ren	<IVDP
w:rendez	LL:XQ
w:rendre	OA4h1
w:renew	;Gu-:
w:renewal	/7m8G
w:renouvellement	?M=YR
w:rent	fHHD>
w:rental	FX_K?
w:reopen	,D68q
w:rep	PLF^>
w:repaid	VH>DT
w:repair	-AE-l
w:repay	aI9;K
w:repayment	{-%/4
w:replac	.BT5f
w:replace	P@N6^
w:replacement	_CC9N
w:reply	5<%Za
w:report	4=KY]
w:request	O7"d^
w:requir	P3cI@
w:require	iGVA0
w:requirement	8M@Fm
w:reserve	?H;:k
w:residence	AHa=K
w:resident	3CN4b
w:residential	HODKd
w:respond	6G9=k
w:respondent	?NMaK
w:rest	t;9P2
w:restart	7JE?m
w:reste	dH;DI
w:restriction	AHW@R
w:result	L9L<_
w:resume	SH@@a
w:retail	BJBGd
w:retainer	MDC?Z
w:retest	>LRg;
w:retir	BH;Ag
w:retirement	>GFKf
w:return	'9*p_
w:rev	@EACf
w:revenue	^B7:O
w:review	-7+Tt
w:revis	<J>Gh
w:reward	FJDJc
w:rewe	FKHKa
w:reçu	0=:=v
w:reçue	8IZ>T
w:riceverà	9B>aL
w:ridgefield	CKjG7
w:riding	PK??Y
w:rien	1Ia@N
w:right	Y@VT>
w:rijbewij	EHlA2
w:ring	[A*NV
w:rise	Y;7@_
w:river	;JYXI
w:riverside	>B@Bc
w:rm	GNG=f
w:road	G6OF[
w:roast	?D6Aj
w:roebuck	KNW^=
w:roll	BF>^V
w:roman	8G<;l
w:rond	WB@AT
w:roof	E?IE]
w:roofer	ZKA@Q
w:room	C<NgD
w:rosslare	JNFCc
w:rota	5HMN_
w:rotaviru	?ICCf
w:round	Q>2Ma
w:route	GJ4Hj
w:router	KI@aL
w:rover	>FR9_
w:row	TGJ8U
w:rs	dO":O
w:rsvp	6D5gD
w:rt	@IBFg
w:rue	aMFHC
w:ruht	aF:IX
w:rule	LLV^>
w:run	N0RaC
w:runn	EHO@[
w:runs	@J_9K
w:rupe	UM@HR
w:règlement	nB6=:
w:régler	qA/29
w:régulariser	cNEI=
w:réparation	aLVK<
w:résilié	YD;BW
w:rückzahlung	6IKLk
w:s	L7XVI
w:sa	=JQFa
w:sacco	kF=F5
w:safe	S=N8T
w:safely	EK@Ed
w:safety	8IlB<
w:said	_D6>X
w:sail	;>]WJ
w:salari	DMDMa
w:salary	4N(>t
w:saldo	O?59a
w:sale	@@"3~
w:salt	;L;[^
w:same	WA/Ga
w:sampl	FJ?=f
w:sample	>G;W^
w:san	;IKaA
w:sans	S?AZK
w:santé	NK4[V
w:sarà	6H>Ck
w:sat	?9CcL
w:saturday	Y;1XO
w:sausag	ELHHc
w:save	+C,<{
w:saved	8aBHW
w:saver	3GeAB
w:saving	>]K4W
w:saw	6KWBV
w:say	LYT_5
w:saying	5MEGl
w:says	^7H[D
w:scade	FJaBA
w:scadenza	R]^-4
w:scaffold	-F;8p
w:scan	.B)Xe
w:schautag	CKCGa
w:schedul	[a+0C
w:schedule	T31]N
w:scheme	/@]5^
w:scholarship	TL@LP
w:school	@9S[P
w:school's	XL=AT
w:schriftlich	9JMd8
w:schrijven	a_9BA
w:schwab	=NPPc
w:score	EL9YT
w:scout	HFL5b
w:scrap	TJ6BY
w:screen	6DVVO
w:scrutineer	8M:j:
w:se	?XOCV
w:seal	2@VGS
w:search	>G:?f
w:season	G:YBS
w:seat	o?7Y7
w:seawell	AEAFa
w:second	y5""@
w:secretary	TCI_?
w:section	6FYTL
w:secure	:KJFg
w:security	AGaRD
w:see	_9G/S
w:seed	FA<,l
w:seen	KC.Bk
w:segundo	cMIG@
w:seguro	HFL3^
w:sein	i@U81
w:seine	HJaI=
w:seit	8D3=r
w:seizure	HO?Mc
w:selbst	RE<aT
w:self	VD6<_
w:sell	5BZ3^
w:seller	?F9:j
w:semester	NK>]L
w:send	D89cR
w:sender	DK;SZ
w:senior	XCT9M
w:sense	FO[a;
w:sent	.<#[u
w:sep	EMGNc
w:separate	<MZCW
w:separately	JNKFa
w:september	9J[PJ
w:sera	CiM"N
w:serial	<F^?E
w:seront	TC8RO
w:serv	"?U_P
w:servic	1=QG]
w:service	?/X=[
w:será	5IR>Y
w:session	J:M[I
w:set	a58*Z
w:sets	ANDDc
w:settl	E>+%v
w:settle	~=""5
w:settlement	i>-8A
w:setzen	aFKMB
w:seven	VCF9W
w:sewer	UGQ9N
w:sex	HMCJc
w:sg	JO?Ld
w:sgd	bI:?E
w:shall	RMT=M
w:shar	N6,cR
w:share	^>F/M
w:sharma	GMH>f
w:sharp	GM>?k
w:she	NBaGI
w:she'd	WOX?B
w:shed	1KeHR
w:sheet	7H:gP
w:shelf	3HHcL
w:shelv	6J:Bi
w:shift	IFK:]
w:ship	Q93=Z
w:shipper	aK@<K
w:shoe	;EC]W
w:shop	Q8Z9P
w:shopp	NKU;R
w:short	+IOXa
w:should	N>?VU
w:shout	:IKaJ
w:show	Q@4=j
w:shower	@JQBV
w:shown	D=/6s
w:showroom	GO:Kg
w:shut	N;S@R
w:si	NSXd2
w:sich	6=aTL
w:sick	8L[Na
w:siddiqui	FOFKa
w:side	FF.4l
w:sie	SAX]:
w:sig	>JDGd
w:sign	=;EiM
w:signature	/3@Ze
w:signé	>LBaN
w:silver	1FY9V
w:sim	9LO?Z
w:simply	GO>W]
w:sin	_D;:I
w:since	,?KCn
w:sind	]G5UI
w:sing	;J@>j
w:singapore	0E2^Q
w:singer	aMIDE
w:single	GP@:a
w:sister	:C7@o
w:sit	mE..K
w:site	@De3G
w:sits	UJB5[
w:situation	aODJB
w:six	?9DaR
w:sixty	5IHIg
w:size	RL@EZ
w:skip	B@[2a
w:skonto	oKBG0
w:slat	CN@Md
w:slip	PBUk+
w:slipp	aKAMC
w:slot	5E/Sh
w:small	SE0>c
w:smt	KO>Mc
w:snow	NN>Da
w:snowdrop	=NFIf
w:so	[>LQI
w:social	NA?B^
w:society	[I@CP
w:sofa	FE0V[
w:sofern	OLW?O
w:software	BMGIa
w:soin	HKFHa
w:soit	sE-P+
w:solar	=J;Ih
w:sold	>A"Nq
w:solde	RJ@EU
w:solicitor	ZA03[
w:solicitor's	dLGG=
w:solo	BJ=Kc
w:solution	DO<Lf
w:some	5G8Go
w:somebody	IM;Va
w:someone	9ITXN
w:someth	2GWRV
w:somit	NHcA?
w:somme	W^1-F
w:son	5Dd9N
w:sonntag	<I;aR
w:sont	DJA?e
w:soon	7GG=b
w:sooner	.JYMZ
w:sorry	ZBC.V
w:sort	]FI+P
w:souhaitez	5Lo93
w:soup	=KA]J
w:sous	YLYI>
w:souscrit	ELAGa
w:south	XKB?U
w:space	;KPYR
w:spare	5EQF^
w:speak	LM]?M
w:special	CI/?o
w:speed	HI2Bl
w:spell	;H;Ya
w:spend	%?hGP
w:spent	N?c4@
w:splash	<L=@j
w:split	bLLN>
w:sponsor	FG:Y[
w:spot	[LY=F
w:spouse	FKGEc
w:spread	_==EL
w:spring	S<1/d
w:spätesten	R:ZBK
w:sq	AIAaL
w:squar	KHD?_
w:square	TF==V
w:sr	SL9B^
w:sri	ANDJa
w:st	RK=KS
w:staat	8C48r
w:staff	D:6Cl
w:stage	hJ@D<
w:stair	>L6aQ
w:stairlift	=JTDU
w:stall	=GP;]
w:stamp	R9PBR
w:stand	X2RFK
w:standard	4Dc5J
w:star	=JHIf
w:start	O@8Hd
w:stat	7M[[D
w:state	;AU8_
w:statement	0A,M}
w:station	9FCRc
w:statt	6F?>i
w:statu	-<e1R
w:stay	L;a9O
w:steigt	?G=Ai
w:step	RG9ZL
w:sticker	4?l3F
w:still	a=QFE
w:stitch	8F<=m
w:stock	3D.4u
w:stood	@MA^T
w:stop	JIlX1
w:stopp	18P__
w:storage	G<kP8
w:storey	LN@La
w:storniert	9G>Ci
w:straight	TI97[
w:straße	aC=9J
w:street	"@CJn
w:stretch	LJX@P
w:strictly	gNJJ9
w:strike	3B2Av
w:string	8GaAN
w:strom	5I=Ak
w:struck	NJD@X
w:stub	_JMR9
w:student	<7LE_
w:studio	PD[.H
w:study	FNhF8
w:su	?EjPD
w:sua	8BH=d
w:subject	HJK>a
w:submission	AJ:j6
w:submit	9K<cO
w:submitt	;D1aU
w:subs	]CZ5E
w:subscription	CWv/1
w:subsidiary	@NG@d
w:subsidy	5HC]d
w:subtotal	@NMOa
w:such	?H.<t
w:suffer	OO@Ma
w:suit	kGEM7
w:suite	9J?Gk
w:sul	9EAGi
w:sum	}T""5
w:summary	7@6Fr
w:summe	W?B:R
w:summer	K;1aX
w:summon	YL8ZG
w:sums	GH?^M
w:sun	0@+^S
w:sunday	Z9"PY
w:sunset	AGBMc
w:suo	;II?a
w:supper	4C;Oj
w:suppli	>FdBG
w:supplier	GI<8c
w:supply	>H55v
w:support	D@b6J
w:sur	Nc:a9
w:surcharge	cE8:F
w:sure	nU?05
w:surgery	VD3+f
w:surplu	OI9B[
w:survey	<H4c]
w:surveyor	IJ<Ge
w:surybk	6MEJj
w:suspend	]GB>L
w:suspendu	]J79S
w:swap	C@QVS
w:sweep	:LHAi
w:sweet	?IJCb
w:swim	CMP=X
w:swimm	<HK<a
w:switch	&<cUN
w:syndicate	E?IAa
w:system	VF;SM
w:séjour	AFY@O
w:t	<8U3Z
w:tab	aH;@N
w:table	FE5XV
w:tablet	7AUaG
w:tabs	QHa>E
w:tag	-^a=E
w:tagen	WK=DQ
w:taken	GX1E_
w:taking	k51X;
w:talk	DE]7U
w:tan	=CCBd
w:tank	TA]c4
w:tanvi	4]ZEF
w:tap	ZF?<U
w:tard	Y>ILI
w:tarde	XKaD:
w:tarif	8EUG_
w:tariff	7Ad:H
w:tarjeta	R=kA.
w:tarn	7J>_N
w:tast	5E<>o
w:taste	>NABg
w:tax	^<L5R
w:taxe	EKE?a
w:taxed	ON7Ed
w:taxi	LDZ9P
w:taxpayer	DMAEe
w:tb	<IZGX
w:te	Z55DU
w:tea	H<3R^
w:teacher	2HHaL
w:team	S=D^K
w:tear	:MD[a
w:technician	:F;@l
w:technique	;I^<L
w:teilbetrag	N9BDT
w:telephone	F=7:c
w:television	^IbL8
w:tell	"BZqB
w:temporary	2Hd9K
w:ten	G7VNS
w:tenancy	;=l8B
w:tenant	E9L_O
w:tenant's	<Ga<R
w:tenth	gJ8;A
w:term	O=cFC
w:terme	GJjD5
w:termin	W;00X
w:termina	NCT9Q
w:terminal	aKOa8
w:terminant	>_?GM
w:terminat	-;o0<
w:terminate	1@bRF
w:termination	QM=I_
w:termine	??X?R
w:terminer	iDGC6
w:terrace	:I:WW
w:terug	1H=_[
w:teruggaaf	=KMOc
w:test	"=KQa
w:tetanu	FHS?]
w:text	'[VaH
w:than	W?PW?
w:thank	F=+1v
w:that	QClG<
w:that's	h6QA9
w:theatre	5DY=R
w:their	P=4UX
w:them	Q<MVI
w:then	a=dJ6
w:there'll	8LYBV
w:there's	>8EIg
w:therefore	Z?I?P
w:therm	CJCHd
w:these	R:Y>H
w:they	>T]UB
w:they'll	4Fab<
w:they're	^ESX;
w:thing	BHPbE
w:think	+GJt=
w:third	p@(R:
w:thornaby	FG?E_
w:those	nALM4
w:thousand	4LPG_
w:three	Z9C6[
w:through	B:]/Z
w:throw	8I==n
w:thru	14^2T
w:thu	;E>hG
w:thur	IB3/e
w:thursday	[;CQJ
w:tick	WK=a;
w:ticket	7;TM[
w:tidy	OL=XM
w:tie	:G?ZU
w:tiene	MFP;S
w:tier	;GI>_
w:tijd	?Jd?@
w:til	8I[QQ
w:tile	6MYXM
w:till	G8[QL
w:time	a?JCL
w:timer	=JDHd
w:timesheet	;GB_Q
w:timetable	3A1:s
w:tin	gJAT6
w:tine	JMFIa
w:titl	CL@Cd
w:title	JF3aQ
w:titre	<HT<V
w:to	S>MYR
w:tod	GO>Me
w:today	@@O/g
w:together	Ma^7<
w:token	^KYI@
w:told	:B1@t
w:toll	5ZLTW
w:tomorrow	RE;:]
w:took	J=W5S
w:tooth	?INH]
w:top	U[M(K
w:topical	DIBEb
w:topp	5F?Hk
w:tot	:3KHa
w:total	V3A4a
w:totale	Ua:D7
w:touch	0NM;a
w:tour	IF34i
w:tourist	OL^J<
w:tournoi	BG8>g
w:tout	5F8_P
w:toute	>IA6g
w:toward	V=M^B
w:towel	BMG>b
w:town	G@0;l
w:toy	TK<TO
w:track	<K8Bm
w:tractor	aC9JJ
w:trade	<C]6S
w:train	/>U)d
w:tram	:HMDa
w:tran	VCM?O
w:tranche	fG8H?
w:transaction	DB87i
w:transfer	W:J'Z
w:transferr	@F=Df
w:transport	PZ@BL
w:travaux	DMDFb
w:travel	5<aWM
w:travell	RH;7f
w:treasurer	g?G,E
w:treat	<C;Rg
w:treatment	9ERaK
w:tree	7D?YX
w:trial	DXV6M
w:tribunal	>L@:i
w:tried	?MKMe
w:trimestre	S@@CU
w:trip	L>b;J
w:trout	MLB>a
w:truck	=EM:c
w:trust	IAa0N
w:truste	QK>ZI
w:try	a967N
w:tt	N<c:9
w:tu	AEv8+
w:tue	5B8aM
w:tues	cD6[@
w:tuesday	F9<_Q
w:tuition	fH>;D
w:tun	>]BSH
w:tuned	5KILk
w:tuo	=GU;S
w:turn	S:Q*W
w:turnhalle	>I<ZS
w:tussen	4D:]T
w:tv	;GB<g
w:twee	YL@KR
w:twelfth	S]ZB5
w:twelve	3ET9_
w:twenty	JJU9V
w:twice	2JaAW
w:two	=FVYO
w:tx	QI@FX
w:txt	aMI;G
w:type	4>6?u
w:typed	DLE?d
w:tyre	@EQ@[
w:u	Y1H@Q
w:uhr	H=#Le
w:uitbetal	7A=Fl
w:uiterlijk	c3BW7
w:uiterste	V;<AP
w:um	S?PIL
w:umlage	dNNN;
w:un	5Z_4I
w:una	:L^:Q
w:uncle	9J=ZX
w:und	_6N&L
w:under	S9X%S
w:undertaker	PO>F]
w:une	;K7Xa
w:unfit	NO@Na
w:unit	=8dEK
w:university	OBb@C
w:unles	qU~""
w:unpaid	kP(4A
w:uns	E7SaE
w:unser	DIW=U
w:unsere	=Y8Da
w:unserer	:L[NI
w:unten	[MLX<
w:unterricht	_D?CF
w:until	B7aGR
w:unus	8I[ZO
w:up	U@SEM
w:updat	1?Z=Z
w:update	F@BVX
w:upgrade	>J:Ag
w:upi	58a;[
w:upkeep	QH49X
w:upload	,J1vA
w:upon	bFa;7
w:upper	@F@Ab
w:upstair	:K99m
w:upto	^@d85
w:ur	C>kCC
w:us	S;QVG
w:usage	=K;Dk
w:usd	UCK;S
w:use	L7bDE
w:used	1:h"Y
w:user	CI:>h
w:usted	[@K1M
w:usual	]5S7K
w:usually	BME@a
w:utbetalinger	7EGDg
w:utbetalningsplan	5IJIi
w:utc	;GL?^
w:utrecht	AE<@f
w:uur	1G;[V
w:uw	<HcNH
w:v	N>;K[
w:va	6DIYS
w:vacacion	9K:;i
w:vacat	0Hl7A
w:vacate	ENcM9
w:vaccination	0>QaJ
w:vaccine	9G<Do
w:vaisselle	CIJ>^
w:valable	8@Y6U
w:valentine's	BJCCa
w:valid	(:e8Q
w:validity	35oD5
w:validité	=Hf=<
w:valley	8H3>p
w:valuation	4D7_V
w:value	5>9Xg
w:van's	>MaHK
w:vanish	@>o63
w:variable	:LiK:
w:varifocal	?MG^I
w:vashti	gFIJ9
w:vat	KG<Ae
w:vehicle	M;aEA
w:vence	VDl;,
w:vencimento	Oa8CB
w:vencimiento	[T^62
w:vente	CMBFc
w:verfällt	:Fh8=
w:verifi	FMAHb
w:verification	EM=Di
w:verlengd	CL^;I
w:verliert	HJaI=
w:verloopt	9A^<K
w:verlängert	4E^0Q
w:vers	:E=V^
w:versare	jGBG7
w:versement	M;=7a
w:verser	pJ<E0
w:versicherungsbeiträge	bIJJ?
w:versicherungsschutz	Y>HAU
w:version	:E@Cg
w:versé	3B<@r
w:vertrag	3>Z7Q
w:vertragsende	9B^<F
w:very	Q:1d<
w:verzoeken	cKJE<
w:vest	;M<Mi
w:vet	>INHa
w:vi	<F8=q
w:via	_F7?Y
w:view	CD@4g
w:vigor	<EI=_
w:villa	AMFJb
w:village	4G]QK
w:virement	2=8;r
w:visa	;YJ-]
w:visit	3<JPg
w:visita	7I0aM
w:visitor's	aK8DH
w:vivienda	<KaJN
w:vj	BM@Fe
w:vk	6MEJj
w:void	+=dLS
w:volgende	3E9f=
w:vom	1C?Dr
w:von	SP;@W
w:voor	CX;]J
w:vor	QA28b
w:voraussichtlich	6G_CN
w:vorauszahlungen	pHIA0
w:vos	T8-WO
w:vote	:F:nM
w:voting	XED;U
w:votre	GPiB@
w:voucher	0B>Ip
w:vous	UDT[;
w:voyage	=LVHV
w:válida	3>a:N
w:vóór	@0Zh3
w:w	C:S^F
w:wage	_1*IP
w:wait	Y@OBM
w:walk	/FbaG
w:wallet	]BF>R
w:want	n>;S6
w:war	GW;B[
w:ward	7C6;p
w:warden	FMdI<
w:warehouse	@NFFe
w:warm	GLDcA
w:warn	HOGJa
w:warranty	58s(;
w:was	#B9:~
w:wash	:FO9d
w:washington	0IiH;
w:wasn't	9NAFn
w:wasser	aDB?B
w:waste	K<V:Z
w:watch	9DM7a
w:water	SPN'R
w:wattle	CI>@g
w:wave	BMbCB
w:way	@YAEb
w:wdl	FKIKa
w:we	RJ=@a
w:we'd	fDLAB
w:we'll	Vi+JL
w:we're	bF9NJ
w:we've	D9GOa
w:weather	.>M6f
w:web	BNFAb
w:website	OLiC2
w:wed	T@=j6
w:wedd	KB;Ja
w:wednesday	LA1UY
w:weds	SG?_B
w:week	OL@NW
w:weekend	0D*1}
w:weekly	1F]>V
w:wegen	=I<Bg
w:weight	8GB?l
w:welcome	9A"Vr
w:well	7ZJ2^
w:wenn	mCU7,
w:went	2@9=u
w:wer	LF9^K
w:werden	8E8Za
w:were	3E50~
w:wet	>LF;d
w:weten	=J?f=
w:what	IhIT?
w:what's	YLWS8
w:whatever	8Hae.
w:wheelchair	]H9HZ
w:when	rBP3<
w:whenever	UK89e
w:where	;N]UH
w:whereof	<MDAk
w:whether	GK+eM
w:which	XJR];
w:whichever	0EO2g
w:while	FGD5f
w:white	7G@Z_
w:whitlock	=E@Hi
w:whole	bEK3L
w:whose	qK8>2
w:why	8LCU^
w:widerspruch	EM>b>
w:wie	LTN3Q
w:wieder	[>6AR
w:wife	LM>=_
w:wij	UX%TI
w:wildlife	CM9l5
w:will	CZX>Q
w:win	9I8Aq
w:wind	:EX>O
w:window	_?@(T
w:windscreen	OEe6;
w:winner	9IBEg
w:winter	W=B.Y
w:wiped	+Ec3P
w:wir	Ia@;P
w:wird	4]6Jb
w:wish	JHX[>
w:withdraw	<@Ui7
w:withdrawal	[?;CM
w:withdrawn	K>X<T
w:withheld	cDFH?
w:withhold	HLV9Z
w:within	H='aa
w:without	T8A_I
w:witnes	5K>[[
w:woche	aL??F
w:wochen	fF]:/
w:wohnung	3JWCW
w:won	>LAFf
w:won't	A-c5T
w:wordt	P:U0R
w:work	'BX4i
w:worker	;KVEX
w:workshop	WI<A^
w:world	>LNUR
w:worm	CE<YT
w:worth	JDW5W
w:would	j>HAB
w:wren	JG<?a
w:wrist	@KQWN
w:writ	)INaJ
w:write	"BVeN
w:written	>?K^Q
w:wrong	-K8lP
w:wrote	/CH:o
w:wurde	EA/7m
w:wurden	AKGEd
w:wypłaty	6FGEi
w:x	1<M;l
w:xx	MUC<W
w:xxx	HOGNa
w:y	I9EOY
w:ya	4H>Dj
w:yard	@GM<_
w:year	HAl@B
w:year's	K;QOR
w:yearly	X=ONI
w:yellow	<JNf7
w:yet	lIYN1
w:yo	N@M<W
w:york	_AE8S
w:you	D?fIS
w:you'll	0:kAU
w:you're	O7[Z?
w:your	FGxF=
w:yourself	ZG9Z?
w:yr	WMaT3
w:z	WCC;P
w:za	2C7^S
w:zahlbar	g9%)H
w:zahlen	[?40[
w:zahlung	dB.8K
w:zahlungsziel	g>CB7
w:zapato	?OEbA
w:zaterdag	AID>e
w:zazzl	@K@Ff
w:zeitraum	NG3Ec
w:zero	cBS;>
w:ziehen	Qg=@5
w:zijn	X?Ka:
w:zinsen	=MA@g
w:zone	BE[3V
w:zu	a="0T
w:zum	G?KST
w:zur	5=1Tg
w:zurück	-I8n?
w:zwei	c;4+V
w:zwischen	<L@Jj
w:zł	c330E
w:{x}	?B?E~
w:¤	uZ50H
w:ª	SE<9[
w:º	IMAb>
w:à	_;QS=
w:änderung	?MIMd
w:è	QEN8U
w:échéance	TQL7M
w:établie	CHBFc
w:était	7K6Ek
w:été	+73:{
w:être	RL?CU
w:über	.CD@n
w:überweisen	a;4*U
w:überweisung	Q>4.]
w:überwiesen	<:BJn
w:⏎	^9O1Q`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.0559,
  lines: `!	-<OTwF
! !	PIQKd"
! .	WPV>?G
! a	@<[;QU
! deinen	B@HUJZ
! if	>LB>;f
! it's	LV_BA9
! our	@?DBd@
! thank	_J@KGD
! the	[FOSA>
! to	fM=<8C
! tu	ZMC8<X
! valid	H=_>U<
! we	QS0/ZX
! we'll	8>BaOT
! your	RVGa94
! ¤	a-UQK+
! ⏎	2HY@p=
%	D>A-~"
% .	>j;DW6
% and	Ve<??9
% appli	HaFDBE
% apr	:>F@aY
% auf	A0;?k8
% is	SQYBG?
% less	@>DBf@
% of	[OQY<0
% off	-260~%
% on	N:=@_N
% p	Lm<8>/
% penalty	hIC<GD
% per	aJS?=<
% skonto	fD@A>H
% to	?=BFaX
% ¤	DKH@5k
% ⏎	ISKJa7
. %	JJP<[K
. .	[N2CDW
. :	;LG?Cc
. ab	5OOSAY
. accru	aHIBKH
. add	cDGFIA
. after	TaR>D9
. all	A7Ra^:
. allow	BJaCGB
. am	M^8<FO
. an	;NQP=Z
. and	@VBRa@
. any	WI3O6W
. anyth	;cLHJI
. april	DA[/5[
. as	eXD?R3
. ask	^DH?[D
. auf	ZD6:?]
. august	T:?XBV
. auto	BkJ:C9
. b	UFZ=GO
. balance	6WAgE9
. because	W<>^HT
. before	MD@FYT
. bei	ZBF<HX
. bis	hI:PA2
. bitte	F@"Oa]
. book	AY><[P
. box	P:TNJX
. brandt	FXL=@P
. bring	W)RN;a
. by	ZO/Q4P
. c	MRY?KG
. call	9d;4XM
. can	aH0;=a
. card	=<?ZXM
. cash	d=<7[6
. castellano	JaQCG>
. check	S9RI>V
. choose	BfEA==
. clos	NDQaF<
. collect	<?NZDY
. come	C2MT-h
. could	s4496G
. customer	ZF?9Ha
. cut	dDEBA?
. daarna	I_V?C6
. damit	B[BXF<
. danach	VeB/K&
. das	BWNX:J
. date	U;OIHV
. de	ADKZ9Z
. deadline	RD@RTC
. december	[>V?S;
. der	N3MP=c
. deshkar	R:a=I=
. dezember	RKa4G>
. dial	?N]76T
. die	6TWaL)
. diese	OTSFG@
. do	,b?Pb6
. don't	.V[U3V
. du	<a]8?7
. due	]B@W?7
. e	cV<8BG
. eine	>b?WI:
. either	8VJIG^
. el	ZH/a7M
. ends	CBHDd;
. enjoy	>@@bLU
. er	?LD@H^
. es	=N<cF;
. f	JbB?H@
. februar	KAX;]B
. fee	K<C[FT
. fees	S<C_G<
. ferrante	KXS;GK
. fill	Q>>EFc
. for	JWQJW?
. free	?5;_SP
. from	PT8D1a
. für	S^L@J;
. get	XC::VY
. give	6SAf:2
. god	=@BDeC
. good	<>JcP@
. gracia	L<BaD?
. half	oP86E3
. hand	QW:@HU
. happy	<G]J<R
. have	SM<C=]
. he	R7WKVG
. he'll	;>DYF^
. her	WB?GK[
. here's	>?T[S@
. het	TYJ;DJ
. his	3X>NAb
. i	KN1X]@
. i'd	eJ>B?>
. i'll	I<^9<W
. i'm	HGj8:/
. i've	>PKY9U
. ich	SCYII=
. if	Kd5D<V
. ihr	F[DQT;
. ihre	IEU_E2
. il	KGL@7a
. in	Q?VQ<S
. interest	WMQ8AL
. iqbal	AaJTK=
. is	b?RBE=
. it	BfC6&c
. it'll	1R_U2L
. it's	ZP7??a
. jan	PF?WM?
. januar	L3COZZ
. je	DGTe8,
. juli	>^P;HN
. juni	aSE?T;
. just	HHC=La
. keep	890aaM
. kindly	jR74=8
. kowalchuk	OOQXK2
. kowalczyk	QPW9AQ
. kulkarni	@HWONX
. la	7TEa7U
. last	f>7COE
. le	R4NR?Z
. leave	K:W;<_
. les	;P>ZIV
. let	7CG0Qi
. lindqvist	VM?YE=
. look	TKa9J;
. m	Q<QLDY
. mahnung	f?D6DB
. mai	2@7Q[]
. mail	aZ<9E;
. make	h]6>91
. many	KaHDS<
. maureen	9T[WE;
. med	aVBHE@
. member	ZWG=GK
. merci	V>;]@5
. merry	AJ=dE@
. miss	RWNM<E
. mr	W?@AG^
. mrs	a;ZM=6
. mulhearne	NTVMB5
. my	@f68VD
. need	bEDC@N
. new	CK9b[-
. next	D7/m9D
. no	3H&jM^
. nobody	8TYaAA
. non	6M<d@:
. not	KSU4QH
. noth	'EZ]BQ
. nous	WU<9ET
. november	OEWQP:
. number	_LN>C=
. ochoa	[:C@DY
. of	U;NNBU
. og	N=]5GS
. on	Ij@9LC
. once	HZAWF?
. one	<.8HjR
. only	<>[@UX
. op	=]ASDL
. or	_CA=T?
. order	Ca9:^2
. osei	MWY<H9
. otherwise	h:=BFI
. our	W?.^a6
. p	M^S6GJ
. paid	>Y=XCO
. para	<eCDH=
. passé	PcC<A8
. pay	l*/&e(
. pensez	BcHBG>
. per	aNX<B5
. pick	=aVBN?
. please	GP4OK_
. pls	^Q?KC=
. pour	@aC;RK
. pric	B>IGPa
. pringle	REDTa:
. pued	=PGNDX
. r	c7R8?O
. rate	eE<DFE
. receiv	<DSTEY
. register	IBMGMa
. registration	LWJFX?
. renew	4uB/B,
. rent	HYG8HX
. reply	:JD:^[
. return	W;:=Af
. ring	IYM5PP
. rs	fR6N=2
. s	QUPRF>
. same	PCR7D^
. sans	hU7*K5
. security	<H:Z]<
. see	509eSP
. send	J5;>bY
. september	^BF9BT
. shall	6QcQH=
. she	=Y@ZIS
. she's	V@@[DB
. shop	@SACKa
. should	YbD:@,
. show	[cA9N8
. si	H[<5=W
. sie	<2Vc9V
. since	;KOaFQ
. so	a/0IG^
. somebody	?CDZFY
. sorry	7;]W6[
. spend	@FTA]B
. start	L?A]BN
. stay	>g@AD=
. stock	Q:SFTR
. sunday	?YF@XK
. ta	RV@V@9
. take	PCRT?P
. tax	:Y]?KH
. tell	-N1VM_
. text	Ga;?]<
. thank	I%B[L^
. that	BaOG[(
. that's	SB>YTF
. the	OUOS@A
. then	>dE>CL
. there	TN?OPO
. there's	-RWaAI
. they	SIRV.Q
. they're	YXFD?B
. this	@XOXJH
. thoma	?CGZLU
. those	d[;:?2
. threlkeld	BO>^Y>
. ticket	MB>Z>U
. to	ZP&;]I
. total	Q@URG9
. travel	D]IIT?
. treasurer	^K9W;5
. u	J5.e@S
. under	[JMOA<
. unit	?fGBA>
. unles	cR<?F@
. unpaid	iG;<C:
. until	VQE;_<
. up	YTJCJ=
. update	Q@C?_F
. use	Mj/-AC
. uw	W?>VIV
. v	9<>b?T
. van	<Xa2DD
. vat	K?;OTY
. verhoeven	PD[@FB
. visit	Aa?U@@
. vom	R<>]B>
. votre	FP8W?T
. vous	<WP]>1
. vroom	[TG?E@
. we	dIPN3B
. we'd	VW:99V
. we'll	<%aZD^
. we're	E5US0a
. we've	a>4cS9
. wear	U8BB8b
. well	4OgF>F
. wenn	aQ<;D;
. wer	aAA;HQ
. what's	ZXJGD?
. wij	UEW.?Z
. will	V;]DDA
. wilt	:WB>@Z
. wir	R9ZOR(
. with	dBFBFB
. without	Da><?S
. worth	HZIHW;
. would	fS::B;
. xx	9BE]]?
. you	<>K_'i
. you'll	,Ada3E
. you're	CaMM7J
. your	<WUdB?
. ¤	a8MYP0
. ⏎	[CS@C^
:	SRFP8[
: %	G7>;gK
: .	J-P-Mi
: :	></I:p
: a	FGAMId
: all	<BVQD[
: am	K=/W?_
: an	F[GGW@
: and	A?ZFHV
: annual	;FFZMa
: approv	CSa=>C
: april	<E]Q6X
: at	>EIDJc
: august	2N?9Li
: bis	QZAH>M
: biscuit	]YF@I:
: c	GQF8Ma
: cancell	;;BhE<
: check	LBYWL@
: chf	LXVCB=
: d	B_8ZA=
: date	8ZHSIP
: days	dZG6;5
: de	h9?KA7
: dear	?V?aG<
: dec	a9RD8N
: december	NFY9UI
: del	J@aNB3
: dr	6;QLFc
: e	FGH@Ma
: er	:fG@K<
: es	PD<<Ka
: eur	S0QFCa
: euro	_XC:;8
: expiry	NaNNO=
: familie	A[QQD;
: feb	a@4;WV
: february	U7a>>W
: first	A=IZCX
: flat	;YV?JP
: free	B8A?bO
: from	7aF:EY
: full	IY=AFV
: gb	?YBZG>
: h	E<MXE[
: hi	PLMW7J
: honda	[@I@MX
: hrs	:OJSCY
: if	LAIaHA
: invoice	QFEYE<
: it	9@aC[I
: j	IaFN=G
: jan	Y[SCK6
: januari	P8KOa5
: january	AKPP3a
: jun	IKJ?M]
: june	Da6LDV
: kitchen	IZZBC?
: ksh	VXAVE7
: kwh	bECSM7
: l	]H@?GQ
: m	Ga8MAK
: mar	9CGM[U
: march	>I,L%l
: mateo	?ZKYLN
: may	UD:B>a
: miss	TV>DJT
: mme	O_E<G?
: month	<QJBJ[
: mr	@QMP3X
: ms	ZU=8ER
: mulhearne	X>SCIR
: must	[YNHI>
: next	@]FFKM
: nil	3USb>?
: no	@VT>:W
: none	14;^Pa
: not	dQH=K?
: noth	XC=]E@
: nov	;@MZJX
: november	:^MZH@
: oct	aZ;ND5
: october	S2QDGa
: off	EbK=DK
: on	^L>1AV
: one	FWLJa=
: p	9MR=Ca
: paid	=F?aLT
: passport	@MF=La
: payment	mA=2CG
: personal	WYCMM=
: please	L=H^HU
: pm	HP6b/N
: r	SFRZ4B
: re	?;PiH;
: receipt	?HH]OQ
: refund	?D_@MU
: remedio	:TCTEW
: rent	ZHA[K=
: rosalind	@aaAJ9
: rs	VOaL=6
: s	RT0I>Y
: saturday	X;@a>>
: see	YX:SF=
: september	<a<DHW
: shri	T@GTNQ
: sipho	a<IGMV
: statement	8JF[M_
: t	GaSNC?
: tan	XNP?KO
: ten	FF@c?C
: th	VXCXG4
: the	e[@9>A
: tidwell	]JWCL:
: tuesday	V?EE<Z
: uhr	T<66;d
: visa	XCFUJ?
: votre	>A=<]Z
: warehouse	@WUBEN
: wash	LZEXE6
: we	4WVLSR
: with	J@C@Ea
: x	]7?3@[
: year	E_C:GM
: your	7j=WJ@
: ¤	[H_Y",
: ⏎	APJQ*g
;	[^>P.F
; after	P]RBD:
; from	XYF@FB
; if	OdGDJ7
; it	A@e=BO
; march	XYR:JE
; otherwise	^VBHD:
; the	N]GY;%
; you	KHTaD7
?	jB%/jK
? ask	SIEZG@
? call	L4RKFZ
? cancel	ZZB=9<
? dann	AS?a??
? i've	bIGDIF
? if	^WHDG>
? just	G]M<VC
? let	7aCEET
? no	<V>^a3
? reply	WKA[J;
? ring	VaCDD=
? switch	O[C=?S
? tell	N@CFBd
? thank	eHH;DB
? the	^MA:PP
? then	R<DaBO
? we	a7D<]>
? we'll	XZG=L@
? we've	5a:@RU
? yes	7WFEYN
? your	DbJJA?
? ⏎	B4:8|I
a	@Q@KbU
a %	bBC=W:
a .	Cm@I1G
a :	T?CCD^
a b	S[HHJ@
a balance	aMBJMB
a battery	AZJKW@
a bill	-/UPXa
a bit	BSX9AZ
a blue	<aAWJ?
a book	<ND[Y;
a brandt	cHDEKG
a c	LAXW6I
a call	[a=;;5
a car	WUX8C9
a card	a@:0<a
a case	9:ABi=
a certificate	G?HGJc
a chara	NfK>C2
a charge	[MB?FQ
a check	IEd4JK
a cheque	QDk)8)
a claim	9e9R<E
a close	MeEKD;
a collection	eHCEL?
a computer	CXJ[J<
a copy	EJ[<@W
a courtesy	:N>VYR
a credit	0TaY?/
a current	AdKFH;
a day	QUY,ND
a debt	gBE@J;
a deposit	aJ?@SE
a different	FU=ZFP
a direct	NG>]F5
a doctor	>P[JJQ
a fee	A]?>OT
a few	VK9ONS
a fine	[GF>XH
a finger	]8D_H9
a first	@B_BCU
a fixed	YXJFL@
a flight	>ECDaY
a fortnight	XV3S8J
a free	HP:J^9
a fresh	:b9KDP
a friend	7C>__7
a full	=U@?S]
a further	Qa?SH?
a gap	UEI^C9
a gift	>G@Z@[
a good	aGE@;U
a half	DRIAa:
a head	bI9QP*
a house	f=FH=?
a las	JIT:;[
a late	SZFNE;
a licence	O_LDF?
a list	DD?KLd
a little	7GQ8_X
a look	3ZAWPI
a lovely	P<WaF@
a m	Ea0HEa
a medical	:^EZDD
a month	4fAOR?
a name	<CJJX]
a new	Kp;)=M
a nudge	@YJIJS
a pagar	a@D=DS
a paid	QKEaB?
a partir	8OSXW9
a payment	]8;J>X
a penalty	gWD4=5
a penny	T_DD<@
a photo	MHACAb
a place	^36;2]
a plan	L]EAO>
a pleasure	DJ@UKY
a prepayment	h=GC@=
a public	WZIIJ>
a quarter	O@IRXE
a quick	CfGBB=
a quiet	_EFHX;
a r	J@XVGF
a reference	FUAZL;
a refund	7A1cXX
a request	7MG[M]
a return	a?W@J<
a review	ZXG8AK
a saving	H@KH]M
a scratch	>DFcD>
a second	RJP:ZC
a short	>LYFCW
a sign	[?FF@Z
a small	eQ::I?
a special	SJUFF@
a summon	cHL?IE
a tax	NB?=[W
a tenner	K=BW]9
a term	O^KKJ;
a thing	;VMXJI
a van	U>ATAU
a very	LFH]D@
a vroom	P?@LWR
a warrant	iBC9?J
a week	?F_GIV
a year	"f>YTL
a ¤	Q4VU^"
a été	:0S_;W
a ⏎	NT2K7[
aa	>MWXFJ
aan	DSc=4L
aan de	Fa=QCE
aanslag	[>6W?=
ab	?X"?[b
ab .	NS:KMR
ab :	2Q>^AN
ab cd	KaMTH?
ab dem	/a1L?Y
ab uhr	A58;Sc
ab ¤	798:l6
ab ⏎	?aGDFP
abara	OBZ9HV
abbey	O=REEZ
abbiamo	P2>YCV
abbonamento	>aESD:
abbuchung	i>7G?8
abernathy	WM?QDR
abernethy	Q>b<F@
abgabenbescheid	Y@P=GD
abgebucht	6V6XC[
abgebucht .	::9^Ga
abgegeben	:7Y?Ga
abgerechnet	a:QCB7
abiodun	S^IJH?
ablauf	9X8:BZ
able	R_O7M9
able to	R_O7M9
ablesung	S>X7FB
abn	UFMVJ<
abn ⏎	UFMVJ<
abonar	_;6LX3
abonnement	Cl(T-7
abono	E]]652
about	"UMW8n
about any	E?HYDX
about april	SY@>DO
about february	8?;d>W
about it	TAY?EQ
about the	+>^N3f
about to	5aU?:M
about two	CDGFDa
about your	2pS@9+
about ¤	?W=GK[
above	U[#IUI
above the	VE8<TX
abrechnung	Q6^I8H
abrechnungszeitraum	aBS7G?
abroad	6aS=TF
abschlag	Y@BWI<
abschnitt	@JLLMa
abzug	i:N58;
abzug bis	eE@<>D
acacia	=V@;ZN
academic	L2U9B^
academic year	O9W:ET
academy	YMTF>F
academy ⏎	SAZNE@
acc	XC@XCB
accept	W+a[D>
accept .	SO[=LE
accept our	<AfFE>
accept that	>A]ZK@
accept the	APAaJ=
accept your	>:WcB;
accept ¤	hEB>E@
accept ⏎	MBYTC=
acceptance	=?YF]L
acces	We@E5=
acces to	^X@FH?
acces until	AaES=8
accolta	T9VRE;
accolta .	T9VRE;
accommodation	ZUC?JK
accord	OMC=F^
account	W(b[:F
account .	=U]c&.
account :	N<WJAS
account and	6BNaaI
account are	@X_@BH
account as	]@SCKL
account before	YX?;W8
account bill	[K<PM@
account by	ZGq"."
account card	UD:<aQ
account clos	G?PbG;
account for	^H4N=O
account from	SbO5:4
account goes	fD=AK@
account has	;ATP]<
account holder	O>@<Ed
account in	<CL[a>
account is	?,DrQ7
account jan	@Je>N?
account no	[W@EEJ
account number	NF9)Gj
account of	=:1^=a
account on	A6WhI1
account statement	DFCALb
account term	[[F>LH
account to	k=A9@@
account up	aFSGJ@
account we	D;TXNY
account with	M?@[LR
account ¤	hGHHC0
account ⏎	PHB<1j
accredito	8AZ5@_
accru	]<P9CP
accru daily	fJ=JLC
acct	U;3d>+
acct ⏎	VJ=ZF=
achebe	LWJX=F
achebe ⏎	P@<YFX
achetée	9^::Z6
achieng	^@?DVH
achterberg	Ke@DP4
achterberg ⏎	NaII?;
acknowledgement	>H@YJ^
acknowledgement ⏎	9JAZK^
acompte	hFD6FB
acorn	V8IR9R
acorn nursery	I=:ZAX
acquedotto	VCERF>
acquedotto del	VCERF>
acquitter	aECAGG
acre	Yd<=H<
acros	W?CG[>
act	@DROVR
act for	=ADBaa
action	C)V^HX
action .	_?@VKF
action is	<B?WH^
action need	<FXaJ6
action ⏎	ACM=Mb
active	>eCN?9
activity	K<=GR]
actual	[OW2DP
ad	:[;UMG
add	pP*0R7
add a	E@JKaB
add it	hA;FJ=
add ¤	kA?A@?
addebito	C=BbKA
addebito diretto	C=BbKA
added	d<TB;H
added .	hGF;HI
added for	@S_KMH
added to	dDP:E@
added ¤	>DCTL]
addition	GFDJNa
additional	^@8YBB
addres	-fCISP
addres .	CWH^J?
adebayo	6[?TGU
adeleke	QX@WG=
adjust	83Wb=Q
adjust .	K?]8GW
adjustment	D?KcGC
adm	NIL]M@
admin	a@PMFA
admin fee	[IX;JJ
administration	A@B@Vd
administrator	QEa<GF
administrator ⏎	?J]GNR
admission	R/;LR]
admission :	GFNDOa
admit	U[=:9K
admit card	W:FA>U
admitt	I9BXCY
adomeit	<^[<H<
adomeit ⏎	<^[<H<
ads	9ZE[A;
adult	=^FKLQ
adult education	KGZHU>
adult ⏎	@WD>RQ
advanc	<[CZDE
advance	^RZ<2:
advance of	]DM@J>
advance on	AcCWI9
advice	3Ns/9B
advice ⏎	(Lr,>F
advise	K_B?HG
af	FX5c<,
af op	AcCKG8
affect	3;:=Bo
affect .	98=@Gl
afraid	TaVEH7
afresh	DdHLI?
afresh .	EaIMID
african	QNX?LJ
african revenue	SFX?MJ
after	cq32I9
after .	KY5INS
after all	C=DTKb
after and	[XJDF@
after april	PZ<:=U
after days	A>^LLU
after december	_NU<S1
after due	gEC<M?
after february	MY8@VN
after five	X[IHM>
after january	TI95f.
after march	_Y.NU1
after that	Uu;-D7
after this	aT9EQA
after which	TaDEH=
after year	>aE>XK
after your	MUSP?H
after ⏎	G^:ST+
afternoon	LT94;a
afternoon tea	A[B=?U
afterward	CW;8JW
afterward .	MJ?=Aa
afvalstoffenheff	KA?_G@
ag	X=LP;U
again	PI=R-e
again .	P^SP@:
again because	WHUCM>
again before	8bEWLB
again by	:?MTH^
again from	;<<9Ph
again in	I:LILe
again on	M2?JHd
against	XT?SHD
against invoice	=[E^J>
against the	;VDHK^
against you	cDBCIB
age	=D@FSh
aged	aAFCFJ
agence	=ISCNV
agence du	9T99;d
agence immobilière	YWJ@LB
agency	LJTQ5R
agency .	_CDRL;
agency ⏎	GRVQ:K
agent	@ONOb2
agm	dJB34Q
agm on	aRB?:H
ago	BfHD<?
agre	SHe/)O
agre .	3IWMF^
agre on	d=S;GR
agre the	aDR?KA
agre to	@WW>DW
agre with	^AIVH<
agree	eCO2MD
agreement	>u2I&Q
agreement come	;iEDK=
agreement ends	CaKIH>
agreement is	AYAaI4
agreement no	<U@:Ga
agreement sign	:SG>Da
agreement ⏎	Dj*<3R
ahead	RH@KEY
ahead .	:RPSJS
ahead of	X9<QFW
ahmed	A^IFY6
ai	LY@SH8
aid	JVAV4Q
aid at	HnHFA2
aids	@aEPT:
air	KU:QJR
air zone	V?AWGB
aircon	_X>@IA
aircon servic	_X>@IA
airport	:JUaKI
airtime	^X>8C?
aisha	W>9YHT
akela	aI><?P
aktenzeichen	<AS]AQ
aktenzeichen ⏎	HDUXB>
al	FaEAPK
al de	ILU(XS
al ⏎	H;ZOKR
alarm	F[0P0O
alarm ⏎	IU@<?[
albert	EOD_J?
alder	aK?9=V
alder ⏎	cJI@GF
aldou	aTN@DF
alert	A?EVb=
alf	CW=aD9
all	4DPaUU
all !	>@E_GP
all .	SDJA3b
all at	QIV[?1
all in	bJKEK@
all member	H?:VD]
all of	H-WHH_
all paid	3UXa;@
all resident	B?<?Fh
all right	W<CZEM
all set	E;@FEd
all sort	@CaNKE
all staff	9Ya?DJ
all your	KH3cU7
alla	3c3C<U
alle	;S=9Ld
alle gute	<<^=E[
allegato	m>>0G>
allen	bCCQI;
allergi	M@JEDa
allgemeine	>G=^GT
allocation	BEbBE@
allotment	PZ2O=P
allotment association	ILJ]L>
allotment society	>aEPHG
allotment ⏎	MGI<H^
allow	BcZ72K
allow until	@@h:C=
allow you	aSCDKA
allowance	DNo@=&
allowance .	FaOEL@
allowance ¤	@K[TMD
allowance ⏎	L?^UG;
almendro	Q:??E_
almendro ⏎	R=ADG[
almost	<b:^A7
aloi	PRV;LD
along	VaY3I1
along with	KYa9H=
alpina	RS:@HU
alpina krankenkasse	RS:@HU
alquiler	QX?5D^
already	8:STR^
already .	>bJFW<
already been	I:UWKV
already paid	OYXC@H
als	NX3-OX
also	o>HM/7
also bis	g<@EGB
alte	OTY;I?
altogether	f@I@FD
altogether .	eAJ@FA
altri	<I>KD_
alumna	7BY]GS
alway	LE<C8e
alway .	N6DE@d
am	AQMG8a
am .	SNDQ;Q
am and	<@;?Ak
am auf	=DbFJE
am bei	>UHaKE
am in	==AGId
am ist	<>>YHa
am on	HW4HYQ
am pleas	:RPOHW
am seine	FbGAL=
am the	B@JMaH
am to	A2G5Lo
am um	ZOM5AM
am von	B<6eSI
am wurde	RA8aI@
am ⏎	JX8B7W
amalgamat	X<6a;N
ambulance	]N@SI?
amende	TDC?YA
amende minorée	aGIEEC
america ⏎	L^NMM@
amex	P=;bG<
amount	]4aW79
amount :	<HWWCT
amount by	iBT8@9
amount due	rG1DB6
amount is	>?ScI8
amount of	LM]MK>
amount paid	?OPaMG
amount payable	[EUQK0
amount receiv	3G>oJ=
amount rs	[SGMF8
amount to	R>JNEX
amount will	HHV[I;
amount you	GI:cKE
amount ¤	R8XR7I
amount ⏎	Q@UF<V
amt	a:T.V5
amtsgericht	^D@R>?
an	GeL6HN
an .	GcOV1.
an account	TV<>[@
an appeal	_E;KKV
an den	:?SXIW
an der	WO8YC@
an die	W8A77b
an empty	aW?BA@
an end	IaJM6K
an engineer	DVEG@W
an entry	J?LLM^
an envelope	aMZEI7
an extension	XYGFI@
an extra	8aYAS9
an hour	9AS6[]
an ihrem	AYX>I@
an inspection	CdHKF>
an interviewer	B?FI>c
an invoice	V?CYX;
an offence	EdFECH
and	IR=JWY
and %	CUJH[@
and .	R2SN;Z
and addres	F>GGHd
and again	U@D^C;
and all	@HZ[9F
and am	AE>ADf
and an	AfGIB>
and april	_=>3UT
and back	M@?OWS
and be	6G?>Ai
and benefit	>CN@Ha
and bring	A]F6:Y
and collect	??EaMX
and come	YD8Q?T
and content	BMaRK>
and cost	I8VM>]
and december	O4JL5c
and don't	U<DWT:
and e	HdNGL@
and ends	<fHSA:
and february	&F3Lad
and found	9SGYFG
and from	CaMKKE
and get	7816nN
and go	ZDDZH<
and has	cE<<GQ
and have	ZSD7ON
and i	YL[>B7
and i'd	N[X=F>
and i'll	I5dLV>
and i'm	hM@EE8
and if	a?A]?:
and includ	Vd2?J<
and insurance	<VCFVR
and interest	^]:>E7
and is	fCU&2U
and it	Y?PNHR
and it'll	JNSAa:
and it's	QYT=M;
and jan	[E=;a<
and january	N-M6Sb
and july	9UCZOS
and keep	LXA=_:
and last	LYG>MO
and let	9[VLLT
and lock	;EFZ[D
and look	V@FHYL
and mail	IaE=HG
and march	?.(PMq
and may	Z@@A^J
and mr	]S47?P
and ms	AeGIJG
and must	=PZKZ;
and need	[88>@c
and never	dWB:J@
and night	PZIER?
and no	KZ4XIA
and nobody	QA@RaC
and not	Va574P
and noth	YFRP=M
and november	O6RWCP
and on	G@[6@^
and only	S;[CEY
and open	BBI?Cd
and paid	<C:hFE
and pay	^?1,d=
and payment	^TLE@@
and phone	CaFFBM
and pin	=:@WaJ
and pm	BGIJJa
and post	U@HIE_
and re	K=C?ZX
and receive	G]KBT?
and reopen	AGDFVc
and return	QH<@Da
and save	AFHDa@
and say	<aCRAR
and see	@REYXH
and send	4Z6P7[
and should	.:nN;A
and so	[^QG;.
and someth	>=GDAh
and stop	:WE^9I
and take	<[]NQ0
and tell	7FTN>^
and that	PE>X?W
and that's	=XTa<,
and then	?[6Z2P
and there	D7A_BV
and there'll	;K@ZUK
and there's	@D@QT]
and time	YGE8Ia
and two	D]G[J<
and was	_B<NNW
and water	W?@<@]
and we	XVUED?
and we'd	U^C>L:
and we'll	O8B-tD
and we've	RL<X;N
and when	8VFaLS
and will	0BaYON
and with	BeKIH>
and work	HaHJX=
and would	c<QIJ>
and you	VX?QU6
and you'd	A_>@@S
and you'll	DW@0C_
and you're	D]^7=G
and your	Ea/]EG
and ¤	e8b0>7
and ⏎	dF7K8J
andernfall	[ZABA;
andheri	[ZGHD;
angebot	6H:9aX
angekommen	JMWTD;
angekommen .	JMWTD;
anil	TV=QBJ
animal	Ra9.8M
animal servic	?bGCFC
anke	WYU#5Q
anke brandt	@WE<A[
anne	TZIIJ@
anneli	a]>?8K
anneli !	YVC;AU
anneli your	SPD=G[
anneli ⏎	SZOM:F
annika	La;>2a
annika ⏎	ZOO@BH
anniversary	BbKJK?
announc	V?HFUO
annual	FW-N>e
annual assessment	hKDCL=
annual fee	f02VV3
annual general	<FGMKd
annual leave	BaaHM:
annual meet	E<8:Ag
annual multi	HcLJH>
annual pass	HcGC=?
annual statement	7C:7Hm
annual travel	;OH>XS
annuelle	S^GDG;
annuity	5JfAKS
annulée	48@m<3
another	Dh;S4D
another .	;dFHI@
another insurer	:QG^H=
another one	@LFaH<
another plan	BbJHEC
another twelve	BaLKMA
another year	ZO;K9L
another ¤	dHDBE>
ans	9g:;T5
anselm	]SS?@7
answer	@5I5Ok
answer by	8E]GJZ
ante	OXW"LD
ante de	_WHCM<
ante del	NNY"QF
anteil	M9J^E6
antonia	>QJFIa
antrag	1VaE:L
antrag auf	8aNSD3
anual	W?GLIT
any	:H6OqM
any branch	pGA-?5
any error	?G@;?e
any further	W=KFMa
any longer	<]=aF=
any more	CF=Z@]
any of	>HWWWD
any paypoint	k=E:I=
any post	]aA7HB
any repair	HbLGD>
any service	KaMHLA
any shop	RQIEX?
any stand	C@GcHA
any time	II*UVS
anybody	JgA69Q
anyone	N>FBbN
anyone .	>HTVYB
anyone who	L8G@aW
anyth	P=OSDR
anyth .	:)F^Bg
anyth and	G?ZAMZ
anytime	NOC^F8
anzahlung	mA<4<=
août	KaT9>@
apartment	J[A;RP
apartment ⏎	QYC=CR
apologi	:DaRGN
appartement	Y<<Y><
appartient	UaCEI<
appartient de	UaCEI<
appeal	??"eN[
appeal .	HE@HZV
appear	U33YNV
appear on	[;:^B5
appel de	aJD@JF
appli	Ef8PV9
appli .	UM2?XN
appli after	AdDFI@
appli to	IQ?O]9
applianc	COB6WV
applianc ⏎	;FG>X_
appliance	;c?aC8
applicant	+BV:Il
applicant :	5B]3=e
application	DVI2Hc
application for	fE7JGE
application ful	F@FIKb
application is	CAY;F_
application ⏎	RR9BAa
apply	GdH/ZA
apply .	0AVOaJ
apply for	NeU/3E
apply from	GGG?aT
apply to	@VEHD]
appoint	@BJJHb
appoint my	@BJJHb
appointment	4=-*Rt
appointment .	>>DFEf
appointment ⏎	DAIGIa
approv	7@qBQF
approv .	>5TBXb
approv :	[HS=LF
approv on	SOX=KM
approv ¤	<Ef?D=
approv ⏎	4FkO8:
approval	GYSPU:
approve	SNC@H[
apr	O8J@Sa
apr .	0IXJA]
apr jun	^HDMK@
apr ¤	WGWHB<
apr ⏎	RS7RTD
april	<VLE8d
april .	;aQI5U
april :	=B<?Kg
april ;	_<CEZD
april and	F<,cYH
april as	CaAZJ8
april at	D@MLMa
april but	O:HCGd
april in	=O@9V[
april kr	Q9bB@4
april to	5IU4Va
april your	L@Y;DZ
april ¤	M7XQAN
april ⏎	=RW2A]
aprile	S7=TGW
aprile ⏎	Y<AWJ<
aprobó	aGGDIB
aprè	Tc7K>/
aprè le	<gA@F7
apt	SU<LHP
apt c	TZHDK@
arbeitsprei	G_9;@O
arbeitsvertrag	?g=CG7
arcade	ALa?[A
archive	W[AHH>
are	VTC?GY
are .	T>OP>X
are a	@K>E[T
are asked	_[?GL?
are at	9]GHSQ
are below	aMHBEC
are chang	BV><I[
are coming	BCIJLa
are days	bFFCEE
are due	J3T17e
are eligible	=AVBaC
are enclos	eF;ECC
are entitl	7VaAKW
are free	6SA8Aa
are given	X@>aDG
are giving	9RDSIT
are going	=VIFa:
are hereby	]?I@KN
are in	F6aaAE
are includ	ARBZX=
are left	=aYBB?
are no	6T8a9R
are not	KJNa1N
are on	W26TA]
are only	:CBDX^
are over	Fc=W=8
are paid	SS;SBN
are payable	a8P6;M
are protect	?YCAFY
are ready	SM8V9X
are requir	OQX;CM
are return	YD>[E=
are send	8:b?XH
are sorry	9SSWJK
are still	ARKZY2
are the	==aCHa
are to	GJf:CA
are unable	BaIFMH
are up	RfKBJ7
are wait	<U?DOa
are welcome	Z@FEFV
are you	7TH@a=
are your	WI>OHV
are ¤	i?4SN1
area	5JO1^]
aren't	>_EU<G
aren't cover	DYIYC?
around	9GGQId
arr	?<DaIR
arrang	^S8<BQ
arrange	A[=T?O
arrangement	IFB^W4
arrangement .	BAI]Y>
arrear	m"WU7"
arrear of	ACMaKA
arrear will	]KXEM;
arrear ¤	fIU3I9
arreglar	aGGDIB
arreglar el	aGGDIB
arrest	B=ED_W
arriv	@@eN#T
arriv by	NAF8Aa
arriv on	=RaQ9I
arrival	:=a6Fb
arrive	HTY<OE
arrive by	V9^<B4
arrive à	:d=5?O
arrivée	CTE@ZK
art	LM@?Ca
as	T4Eg7[
as a	I;QgLE
as agre	RSUB>H
as alway	JCEDCc
as at	F802>o
as before	M*6e:X
as far	?fLJH>
as from	?XCXKG
as it	T/YL<X
as last	AaJVL;
as long	@G9W7a
as normal	>>A?Kg
as of	[B5ZSB
as one	GCIIa@
as per	YV9S@A
as request	J57lE7
as the	]GV7X7
as they	>GCBIb
as this	aCBRD>
as to	?_HHNQ
as usual	P8W@?_
as we	PVT2AQ
as well	M9bCZ>
as you	<8NhIO
as you've	OGB_F=
as your	@[HFFU
ascensor	Y?6]C/
ascensor .	aGGDIB
ashgrove	a<L9?Y
ashgrove community	VAN?AW
aside	J6SQOW
ask	dJP?AG
ask again	?V<aJ?
ask for	qHG&A=
ask the	LZXBI<
ask us	N>NRBU
asked	G89h*_
asked for	H,Ka6Z
asked to	TY6aB1
asked us	UK5OCX
asked you	?JAcKF
asking	>G@d8T
asking for	=IEc=P
asks	UdB9=C
asks for	VcI>J;
assess	]=IFGW
assessment	g,BKDP
assessment :	S>GSHa
assessment lot	aMGFL@
assessment on	;JOZLT
assessment original	LLIaN>
assessment statement	aLK:IN
assessment year	;EZOLX
assessment ⏎	i<KEC9
assessor	A=Y@Qa
assignment	9aR9DV
assignment :	;ZT;FY
assistant	KNW>ET
association	[6JYLF
association ⏎	WHOW=@
assur :	NEYVJ=
assur shorthold	?_GEMI
assur ¤	=KaTIC
assuranc	LVTVE;
así	N9YUC9
at	LL>9Ve
at %	[WODM7
at .	G;3/Ar
at :	V@/@Ag
at a	_aH+LB
at again	=SV@GT
at all	J==]LS
at am	HG46Eg
at any	WS/HNI
at december	@T;ABb
at every	CZJH[<
at h	]IC@FN
at half	<KTHaJ
at home	P9<>Nb
at it	ZJX?HE
at maturity	[9YAG?
at midnight	,cOH[8
at milner	<NDZEU
at mine	8EGHFf
at no	NB<:iE
at noon	NW=KXC
at number	C@HI^O
at on	LD?EE^
at once	P?aRC:
at our	C^R0X@
at pm	CD.a1^
at present	4f=aBC
at public	eEF?LC
at reception	ZWG?W5
at six	D?aBTH
at the	^@Q:IR
at this	@;JH_R
at train	9?UcF6
at with	>FDCJd
at work	CjTD>.
at you	aXBBIC
at your	HQVA,X
at ¤	J[:UKJ
at ⏎	>5BGEl
atención	@dCBG@
atla	NKZY>5
atm	:DF@If
attach	aULH95
attach .	iF4BA7
attend	I9QEEd
attend .	;@BNDa
attendance	B8BIGf
attention	9SA@e;
attestation	CEY?F[
attorney	UL=NWL
attract	a@9M;H
attract a	]GDUB=
au	RGI3ZT
au delà	]aD??:
au décembre	Z?a5BH
au février	7E<3a_
au janvier	g8<DW2
au lieu	?DFC]U
au mars	N?:bG<
au novembre	WDY?GB
au plus	XOU%IE
au ⏎	NR:8;a
auction	ROS5YB
auction on	R;W;FT
aucun	B:Fb@P
aucune	C5V[?X
aucune démarche	O6XMAZ
aud	@XTVC<
audition	VCD?Ca
auf	?4k?XC
auf das	_>W4C7
auf dem	gFE43I
auf ihr	,Cp:=A
auf ihrem	6FiDDE
auf ihren	B9?WZW
auf verlängerung	AbGGH=
auf ⏎	V>X=H@
aufenthaltserlaubni	AbGGH=
auftrag	?N9VDV
aug	KP6=9]
aug ⏎	WV?JCL
august	G>8U&j
august .	?AGS5d
august :	YK>TL<
august and	NRWTD0
august at	;UEXJW
august ⏎	EI2:<m
augustu	MEa@EB
aunt	8UU69a
auntie	Wa:P:9
aura	Z>DKDU
aura lieu	Z>DKDU
aurora	HBB;_X
aus	7[_EQB
aus .	/^W9AR
aus der	_B=VC=
ausgestellt	Af>DA;
ausgleich	aFDFJA
ausländerbehörde	AaIII?
australia	8TW>^<
austritt	<UDPEU
auswei	YR;:?U
auszahlung	"4y,Q1
auszug	>?QFMa
author	:C_BSV
authoris	;bBNFM
authority	=fNH@J
authority for	DeIDK=
auto	O^"c:9
auto debit	>FHcID
auto finance	;WEXDL
auto loan	a?7NDG
auto renew	PN>X8M
auto renewal	PIA_?9
autohau	4b3U6I
automatic	9U:ZMO
automatic renewal	;[F7CY
automatically	KBQZ:S
automatically .	7X=QCW
automatically on	S=GaJ<
automatiquement	@Ha7CZ
automatisch	bI66X7
automatische	J9?aBM
automatische incasso	J9?aBM
autopay	>J(i3S
autopay is	TCBXA?
autumn	GL[S8K
autumn .	<TVCDX
autumn term	L>Y<GT
aux	;:LXP[
available	UT7YP3
available from	VdID@9
avant	ER=BWT
avant cette	F_JEL?
avant le	FH@EYV
ave	TJO=HV
avec	MULR6I
avec le	]ZD7GQ
avenue	=K=NQZ
average	;ZS6>a
avez	KI=a@R
avis	lD5'9V
avis d'échéance	fPD8H<
avis de	m??8B7
avise	;7DGFg
avise ante	;7DGFg
aviso	:5CA[d
avoid	XG2Gd3
avoid a	K;EXa?
avoid disconnection	aKKBGH
avoid return	=FGWaC
avoir	;ABeG@
avon	A3VR<[
avon bien	A=V[HJ
avril	J[a,3B
avril .	JbP5=F
avviso	VaA9G>
award	)NuAFA
award a	=W_FI@
award of	U@AF@^
award you	5@bXCF
award ¤	?DcCKF
award ⏎	=BcEML
away	SD3GXY
away .	TQL9GU
away for	]ACE[>
away from	TC<_J>
away on	R^D@@H
away with	EI@DXZ
axs	_TJ<ID
aydın	WF?ZI=
aydın ⏎	WF?ZI=
ayuntamiento	JX]2<F
ayuntamiento de	MZ]4>0
b	R]@31a
b :	BF<:=d
b b	AaIHU:
b com	Q<HEIZ
b f	<P=YIX
b is	UM[AG;
b on	>_IIKM
b v	>C_>FR
b ¤	gF>?DA
b ⏎	KPFC<_
baby	LQN,IY
baby is	LD<@A_
bachelor	FCKKMb
back	3D_LM^
back !	OJ=ZS>
back .	8aUNKE
back :	:7>WT]
back and	7PNPRZ
back at	?O^YB3
back by	aMI'NQ
back door	K;BGZS
back for	K_P<IL
back from	;VD?]H
back in	QOGT5V
back into	STY>A>
back january	^DPA?O
back of	R7U:?d
back on	=Cd?NY
back so	:ZF[GF
back the	>Uh69=
back to	FMu--J
back with	DPV@<Y
back your	UA>aHU
back ¤	d;IO?5
back ⏎	A?]B@Z
bacs	<=d@IP
bad	4[5Q_;
badge	=dHVH5
badge .	?cBAV6
badge is	A;XZJX
bag	1UMU]=
bag .	=SGa=P
baggage	=?W<R[
bags	DC5+Xe
bags are	@CJBBd
bail	D[A6Fa
bailiff	WVC?V<
baja	9G@^;R
bake	?AEF@a
bakery	VTJ=Y?
bakker	XN;?DS
bakker ⏎	@TEEJZ
bal	GaO7@C
balanc	bC53SL
balanc payment	]N:<JQ
balance	PE2k/P
balance .	9OO]6P
balance :	;^K^<?
balance after	cGG=HD
balance brought	QE]KJ=
balance by	^GETJ;
balance due	iH16DV
balance for	dJF?NC
balance forward	=DBRD_
balance in	M>ENI]
balance is	c4LTB0
balance nil	>FEeM<
balance of	ZN:SO/
balance on	D@/Y=a
balance owing	dMG@NB
balance to	RJ=aEC
balance ¤	C'O]6]
balance ⏎	<70QEj
balcony	_AE=]8
balie	AeB>G>
ball	X?HEG[
ballarat	?NAM_F
balloon	JX=AZ9
ballot	>57:@n
banca	RA:4B_
bancaria	E?:cC7
banco	d?<0GW
band	[9@VPD
band ⏎	TG?UCJ
bank	N7_OJE
bank .	FVTZ=>
bank :	HXXP?4
bank account	'<ciA5
bank by	<;l9QA
bank card	=QH?YU
bank detail	T;c:R-
bank holiday	DQa=GI
bank ltd	>@QUJa
bank on	m0AI?4
bank said	aHFDLB
bank statement	=@P@Bc
bank terrace	ZU@AX:
bank transfer	S>[NO*
bank will	^<78a6
bank within	@FS[G@
bank ⏎	*[HJZ^
banksia	BDJeC<
baobab	]HKO:6
bar	WBAa@;
bar .	SCG?EW
bar ⏎	F[@]>;
barcode	HCJJbB
bare	V?<BXM
barn	YU/G]/
barn ⏎	X?AWP>
barnaby	GRa@H;
base	UNY2JF
based	ZE?FKX
based on	aI@HLT
basic	8Pr"<F
basic pay	BFbEKC
basin	F_BWJ<
bastien	W^?9=<
batch	P9W>RX
batteri	KaD<<L
battery	XS;<XH
bay	L<?_9X
baz	^A<KS>
bd	C:HSIb
be a	G]H:>T
be able	SaB<RA
be added	FFbEJA
be allow	<_C?IV
be announc	V?HFUO
be asked	XP>JDT
be at	C7Z::d
be auction	WZEED@
be back	Q4Y=<^
be bill	WV7J@O
be block	P>>Z]?
be cancell	fS98I7
be carri	?VA@EX
be charg	FY&d7I
be claim	BX=_K@
be clear	cFDBH@
be clos	H<9RDe
be collect	Q0VX9P
be credit	:.l@:N
be debit	286sF4
be deduct	?GHcN<
be delet	6a>:_;
be deliver	4LK4[]
be disconnect	FT@aD:
be driv	EaMKID
be empty	7mEAB3
be extend	CaGLNB
be given	UWP5NF
be grateful	k>?BG<
be had	?IGIb<
be hand	XHB9=]
be held	V??CPX
be here	[?>@IY
be in	a>T8CS
be issu	K7aQBD
be kept	RG?XAV
be left	_MFHJ?
be lodg	q?F:A6
be look	T^HIK;
be made	DGaZ>3
be mail	K0^X=Q
be no	4IV=?d
be oblig	dA?GHC
be off	6G=::m
be offer	LaB>BM
be on	<MRKUV
be out	3Y546f
be paid	_-r+>)
be pick	A<WDFb
be post	>CaY?:
be put	eIN)X2
be read	]M=RK:
be ready	SRAZL<
be receiv	_?EHW?
be refund	24gRCG
be releas	E8^XEO
be remitt	W?YEH?
be renew	EL8V<[
be repaid	SEW@LL
be replac	@QDDH^
be return	@Rb4GO
be seen	>JZKQN
be sent	a4ZI@?
be settl	bAA8Z?
be shut	=?DAIf
be sold	TCE?a@
be suspend	TF@B]<
be taken	@N#lDM
be there	49aW?V
be turn	_D?>GX
be used	.h59EQ
be with	W(aI4M
be your	PbALA9
be ¤	BU.UNW
be ⏎	<F^HJQ
beach	aU<5:N
beacon	3R>RC]
beagle	PVI7LW
bean	7T50Wa
bean ⏎	CcA9M:
beantragen	?VCAAV
beantragen sie	FaHGL?
bear	TD8;]Q
bear the	N@AJYU
beatriz	Ta:XD2
because	Pa_QG"
because of	/Nd2ZE
because the	^Y7M@:
because you	=7VkBH
because your	Oc[4@/
becom	EaN9V;
become	IOM@UV
bedankt	=7:^=_
bedankt voor	=7:^=_
bedd	=]EaV:
bedrag	]6^L0#
bedrag staat	:Af;GA
bedrag uiterlijk	gB8@IA
bedrag ¤	M?QX@@
bedroom	RI>TZ<
beds	AUBBY?
been	ASFeOB
been .	[EF@BU
been a	:KJXRQ
been accept	RHa=KG
been award	9?jBH<
been cancell	;@SdH>
been credit	6?;WCZ
been due	<BCeH?
been forgiven	=GEfK?
been grant	@gT:J6
been in	a=EYD;
been made	b>AFBS
been on	V^LML=
been paid	aDOM9B
been paying	GbGGAC
been receiv	d>;;a3
been renew	NI@UBW
been select	@GCEdB
been sold	7BfEKB
been taken	;F]SFV
been told	?P;XGW
been withdrawn	;DUcI4
been written	QJI[N9
been your	NdD;@;
beendet	;J>cC8
bees	NGW@GS
before	iR27j/
before .	M+I_LW
before and	;:@aa8
before april	K?2U;c
before christma	PGVFV?
before dec	IHZ>WE
before december	T^9DMD
before feb	IO@B_C
before february	N8JAp5
before i	l=A=7<
before it	BWAYX2
before jan	E@RVVM
before january	P:MC_N
before june	EbH>EE
before march	L]B-^9
before me	E?NMKb
before midnight	BOAPa;
before or	SI>CTS
before send	aNBJKB
before september	FaVJL>
before tax	8aQ;Da
before that	.{>9>3
before the	_T0.UC
before then	Zc,19K
before this	=ZFZIK
before to	W@?=SV
before we	X5[FQ0
before you	f59Q1R
before your	BTBaB8
before ⏎	YX<4X>
beforehand	P^4G4P
beforehand .	LN;T@[
befristet	@[EHIP
began	@^:Q:R
began on	6RGA?d
begin .	W6XVBB
begin february	fB@=?F
begin in	WE>YK>
begin march	WBZ?DK
begin on	8KQ8aU
beginn	VBAP5Z
beginn balance	;D><Ki
beginn february	c?B;LL
beginn with	>EBaGH
beginner	JUO<JR
beginnt	=bA>R?
beginnt am	=bA>R?
begleichen	o;56;7
beglichen	?<BfK=
beglichen .	?<BfK=
begun	3F]_>8
behalten	@SRDIV
behandlung	eDBBI@
behind	]K@FNK
behind .	_;CSG>
behind the	<BOMaY
bei .	XNK:FQ
bei allen	dEE@K>
bei der	J4cN?I
bei mir	a?=@HU
bei uns	RP=Z:I
bei zahlung	aIDCBI
beim	^]8=FG
being	M[ZF;@
beitrag	]Q"U:I
beitrag ¤	SZ3QB:
beitragsnummer	bA;SD8
beitragsnummer ⏎	bA;SD8
beitragsrechnung	VB<ZC;
beitragsservice	bA;SD8
beitragsservice rundfunk	aE=WE<
beiträge	^=2aF5
bekommen	5?c?>X
bel	>ZBVBK
belastingkantoor	Q?a7@?
bell	KUHH6Z
bellerive	O^FMG=
bellweather	@VFBI[
bellwood	=Z^GGC
bellwood ⏎	?T_HJG
below	N>EN_Q
below .	XQ5Da4
below and	N?@FDd
below by	^;A:I_
ben	U@Y;CK
benali	YN=8<Y
benali ⏎	_UB@H:
benavid	N@[7FR
benavid ⏎	N@[7FR
bend homeowner	OLZIJ?
benefit	9>iM.P
benefit centre	WJTDM?
benefit statement	ED>GKb
benefit was	aFQ>M;
benefit ¤	9;h;CL
benefit ⏎	J;a2Fa
bent	A6FVWX
bent u	ZBF8I]
berechnen	gL6:H;
berechnen .	]Q?FK>
bereit	HCPaU3
bergsig	]N@98S
berth	WW0P2L
berth d	SLK@GY
berth licence	<]I=IL
bescheid	R6dE41
bescheid über	MB_8@?
beschlossen	]=S;=8
beschlossen .	aAQBC>
best	DMaF>V
best .	cE?<FM
best of	C@ZILa
best wish	2SZHJV
beste meneer	CWLH?V
beste mevrouw	>^DZ5B
beste ouder	[@CEJR
beste sanne	N[WAI;
bestellen	BABFaD
bestellen sie	BABFaD
bestellung	??[QEV
bestätigen	171p<P
bestätigen wir	E3BdJS
bestätigung	E6CdJI
betaald	:3fN/F
betaaldatum	B=Q_<>
betaalt	h:0TDN
betaalt u	U>@WHS
betalen	l-4PN(
betalen .	@CEbG>
betalen :	a>8SBA
beth	_V?::E
betrag	_<9aE-
betrag bis	e=N5E6
betrag von	_HJ=EG
betrag wird	3EEiF>
betreft	HD?AEa
betreft :	HD?AEa
betrieb	MLU8AV
betriebskostenabrechnung	A?_TF=
beträgt	^SMJB-
better	QaIH5L
between	5=V#Nq
between am	;A;?Al
between and	M,RB:g
between december	BAD@Qc
between february	9K>>Nb
between january	;:>@Xa
between march	<?aBZL
between november	CLaEGD
between the	fF<CCD
bev	M>=N?a
beware	@NV?GW
beware of	@NV?GW
bewoner	=69O]V
beyond	Mv-5;)
beyond the	Vc9EG9
bezahlt	MIQO;S
bezahlt .	R=R<I[
bezwaar	cGH:JH
biarritz	KWDYI>
biarritz ⏎	KWDYI>
biblioteca	2TU;AZ
bicycle	;Pa=BU
bielefeld	WCLSD@
bien	O/Hf<>
bien reçu	A=V[HJ
bientôt	BaBVH>
bij	Y?EAKY
bike	-ULbKF
bill	e3(j:C
bill :	GZQR>L
bill again	OTHUH=
bill amount	VKERN?
bill date	e5,PCG
bill due	>KBdJ?
bill for	h<:QM.
bill is	H73aBX
bill of	<.PcQJ
bill period	hGB4MH
bill to	W55KO[
bill will	Fa=XC>
bill you	:e=Y@B
bill ¤	X7JLAX
bill ⏎	X+B?8h
bill's	aJDAHF
billet	XCZ45W
bin	GD=X<^
bin .	;IW_KA
binnen	jK69:>
binnen eine	aHCEIG
bins	a>:H6X
biology	?EIKLb
birch	ZHGPL?
birchmount	V?;ZHQ
birchmount garden	W@<ZHN
bird	B/GLk@
bird of	FFZYJ?
birth	:X=2Fe
birth :	7UB<H]
birth certificate	[7IBL]
birthday	PZ1,LP
birthday .	HYMKW?
birthday ⏎	_XEIF:
bis	DW72aO
bis .	DJG8[W
bis :	8aRM7K
bis bei	a;<UI@
bis dahin	aL=VG5
bis einschließlich	RTY?BA
bis spätesten	Naa2D2
bis uhr	;:A?Re
bis zu	9;:;i<
bis zum	XK>+aL
bis ⏎	4g0GSQ
biscuit	IQ,UHR
biscuit .	?>HDX^
biscuit ⏎	@PFVLR
biscuit's	JDAcA9
bit	?]KU7O
bite	n@;7E7
bite :	gFAAH;
bitte	Y@"<@j
bitte beantragen	FaHGL?
bitte bis	YD+B-d
bitte geben	YEG>JW
bitte zahlen	SC3A[W
bitte überweisen	k5)V:+
bitten	o5+Q?2
bitten um	b<9XC8
bizum	Z89X=9
black	K?<F8g
black tie	FFHGGa
blanket	DPT_E7
blatt	MCB:Hc
blazer	RC@@[M
bleiben	<M<SAa
bleibt	O7OO<X
bleibt die	E?@YFX
bles	P53Za6
bles you	R98T^?
bless	:I>=bR
blijft	<LE:Gb
blijven	Bf1P8:
blk	TJ?YCF
block	_=4RRP
blood	.P;68m
blowout	CDCFaA
blue	RPQG?Q
blue badge	:X?SDS
bluebonnet	QUFAa:
blvd	GDS?H]
board	N?N@WS
board has	DFNbG<
board of	WR547U
board ⏎	6P^>EW
boat	aX3SO3
body	[C8VUA
body corporate	aC@UE8
boete	=_>[A9
boiler	CR7H<a
boiler care	BPG@L[
boiler plan	BPG@L[
boiler ⏎	YIE;NO
boise	YQ@MGQ
bolletta	Z33X>1
bolletta n	W?DSK@
bon	9577eV
bond	<Md=LK
bond at	CdBKCB
bond matur	@]UGGD
bond number	DA^ZH=
bonifico	lB;1DE
bonjour	;UbH%O
bonjour inès	AQVWA=
bonne	A@S=YS
bonu	?-h1PV
bonu of	BFaIY?
bonu ⏎	E<Z@J]
book	CC8WYY
book .	?MIQ>_
book :	]@B@ER
book a	:NDAf>
book and	9a;X;K
book before	8??;iO
book by	)P5:t,
book club	YCHB@U
book for	THQM(V
book form	NECaK<
book of	GGYLX@
book on	aaR3<5
book online	?IKKG_
book show	^??X=;
book the	SNG>RP
book with	E;D@Sb
book ⏎	OLER:U
booking	H]B@a<
bookkeep	[X=>FA
bookworm	8XBGFb
booster	W797V[
boot	T9RCXP
booth	_FDES?
born	/Aa-Lk
born august	E[D?IS
born may	;BEQ[V
born on	@;HCNg
born ⏎	;EZ;D_
borough	KRPZ:G
borough council	W<Q@LS
borough of	F[>^?D
borrow	OL3aO<
borrower	R1;V>Y
borrower :	O7B]EQ
both	cGO&BP
bottl	6:TYYM
bottle	??DEWZ
bottom	M]GYH6
bought	Fz"36F
bought .	g@=?C;
bought a	>dKJDG
bought by	?f?@?B
bought on	>VHAEW
boulangerie	6BOXWP
bounc	WE?WGE
bounce	gGD3BN
bounce charg	iDE4EC
bowl	NL8XCQ
bowl club	T>CQ>W
box	<SMIYS
box .	Nd6L<7
box :	Y;7^DA
box and	@YHCSR
box is	:XB[E:
box office	V9T>ZF
box ⏎	aH<>VO
boxe	)FCZOa
boxe ⏎	<FAZMU
boxing	[>D<[>
boy	R=K[@I
bp	I=ICLc
bpay	YB>UIB
braai	MAC?a?
brackley	XKZ;HA
brake	8ED[JX
bramble	TdC:C?
branch by	aGG<KS
branch to	@f@AH:
branch treasurer	;BU[GR
branch ⏎	ODQ^5H
brand	C<]=MW
brandt	Ya>1'W
brandt rawcliffe	WaI/7K
brandt ⏎	V[AA4J
brannigan	@HE@G_
brannigan ⏎	@HE@G_
bras	=?D>Gg
brauchen	?OZUFL
brazo	GCX[J<
brazo steel	GCX[J<
break	LWFXM8
breakage	^ATCE?
breakdown	:iWLB0
breakdown cover	=^FYF9
breakfast	NLIQ7Y
bremen	J<Y5;^
bremen ⏎	R=U@HW
brendan	aCBQJF
brian	VTLSJ=
bridge	U/8S4a
bridge street	a=HCHM
bridge ⏎	R@@WCS
bridget	ORUL>L
brief	9a:QAO
brightmoor	ZS@SI>
brightmoor energy	ZS@SI>
brightwell	_^;:MB
brindle	aMRCL?
brindle water	aMRCL?
bring	O=LJGZ
bring a	K?XECZ
bring it	SCUK9S
bring the	eDI%SM
bring this	F:>4a[
bring water	I?AbB>
bring your	QY8MKI
bristol	:TDE[X
bristol bs	?WFGNZ
broadband	<^=aO2
broadband ⏎	HaCUC>
broke	P[E@DQ
broken	J4^=aI
broker	[W9HS1
broker ⏎	O]AOA<
bronwen	=GZFH[
bronwyn	9WKPCY
bronwyn ⏎	?[LXEA
brother	a30SEO
brother sister	XHCXI>
brought forward	I<[GAX
brought to	PXBH[:
brown	SU>;?X
brown bin	UV><@U
bruto	98k<B9
bs	=^CDLS
buchen	a;3V5H
buchen wir	OB;VAX
buchung	Z>>9D^
budget	N>PUET
bueno	>ZY8HS
build	9bMH.R
build society	7XTT4P
builder	9FE?@g
building	9]UOG8
building and	BMaRK>
built	EAJHKa
buiten	=Q==E^
bukit	9QA[C]
bundle	<IDYC[
bunk	aFFEHD
bureau	MMOT8R
burial	gU0O<5
burn	G::U]N
bursar	_DVFC?
bursar's	JHT]F4
bursar's office	JHT]F4
bursary	/OqQ=1
bursary of	:UcCI?
burst	=Ca@FY
bus	aV(ACS
bus .	LQB?FY
bus pass	Ca?]@<
buse	;7:A:m
busines	LL^1TL
busines .	UMCIa:
busines on	W=RDHL
busy	EhC>B6
but	qO>"2U
but i	aBD>FQ
but not	XSF<JR
but only	;^KABR
but the	iL47DB
but you	ZU@/AW
but your	J^AWG:
butcher's	IA^>WB
butter	L3A<[[
button	bF@<?U
buy	8TG5p.
buy a	DcIFH>
buy now	T;DB_@
buy the	UZJBR;
buy two	E;ECb@
buyer	,5DWaW
buying	<e@@X9
bx	F@>WN^
by	g5[3RQ
by !	CbGAFC
by %	A<Z[V:
by .	g5_1;L
by :	fMHO<:
by ;	JSIZM@
by a	:IVISZ
by am	:B=R]T
by and	T8TJQM
by apr	H>C?Ib
by april	aWC"JQ
by august	K/bQ?P
by bank	MBZMR3
by candlelight	=HD@Cf
by card	<,"l/Y
by cheque	;Xa;EQ
by close	bHN@B7
by dec	f.b+(E
by december	>9g6UT
by direct	1@:w>F
by election	@FLLLa
by feb	]AR:U:
by february	]"O"ad
by fri	_<>::Y
by friday	ZCF.LZ
by giro	Y8ETIT
by instalment	eI>CMC
by itself	I;6[;c
by jan	i>N@O<
by january	a"O7cN
by july	AKa<@W
by june	MP_49S
by law	9T<@Dd
by mail	PaHGI>
by mar	QRE8EX
by march	a@G"V_
by may	YaC'KA
by midnight	^B@@^;
by mistake	aH<TL?
by monday	[b@G@4
by noon	:Q=?]V
by nov	B9X<YV
by november	Lc>14Q
by october	V?U<AO
by on	8d<[@8
by or	nK52@>
by our	]<@UBJ
by paying	f=HCHA
by phone	hHG4;K
by pm	WH8X=Q
by post	WM@ABT
by sat	bHEH?E
by st	=?B^E_
by sunday	cBEGDD
by telephone	HGaJJ<
by th	a7U0RH
by that	M^96ER
by the	^<@J9[
by themselv	@@ARH]
by then	fk'";3
by thursday	[PC?IP
by to	hGC9B?
by transfer	JFV6WY
by upi	JBCbF;
by visa	>IHbHA
by wednesday	aJDGBI
by which	R@YFKC
by you	dV*D8L
by your	3GSj>B
by ¤	QKdCC2
by ⏎	g=LLC:
c	DU?P8Y
c .	Ea:;>T
c :	?;T^IO
c o	bDEEJM
c xx	E=ZXCA
c ¤	bNKHGA
c ⏎	CXJN3T
c'est	XX<;BO
ca	?S_R;F
ca ¤	=>cTA@
cabin	Z@<;XQ
cabinet	g<=9ID
cable	6ZBaFO
cable ⏎	7]CaGB
cactu	a>W7E;
cadeau	8d0OQ6
caduca	5h75X4
caduca el	5h75X4
café	FPECa9
caisse	O4]-OK
caisse d'allocation	O=W:BV
cake	FGOK=^
cake .	^@>WP8
cake ⏎	HM[E9T
calculat	<JX@M]
calculation	=CW=aQ
calculation for	@MZ@NW
calder	4RIHX[
caldera	=XB_HF
calendar	NLB23c
calendar month	XaBFL<
calendar year	^D@@KL
call	AZ3-^e
call .	CF^L?P
call for	UO@GBV
call in	cE?CUA
call me	9aAB[;
call off	6fP8=;
call on	YF2;Bb
call our	AEFIb>
call out	n?><;6
call the	J<7b?Q
call to	DJOZ>R
call us	DZ4*2f
call your	?^ZGHB
calle olmo	AFRH<b
calloway	Nc68@O
calloway county	D_?EGS
callum	MV-T8]
callum ⏎	WY:CBT
came	SKhT""
came back	[<Z?<8
came from	JCb:HB
came in	M2-n<<
came out	]QV?B=
came to	fEO3=I
came up	:TaECD
camera	O397Za
camille	>YFEIa
camp	c<2MPH
camp ⏎	]?CQQB
campu	aQF=HS
can	J[@4L^
can apply	VaGEI;
can ask	VX@YH:
can be	4cS;X=
can change	87AQHe
can come	M?YHHU
can do	NX@>XI
can get	4J;WB_
can go	AS^3WK
can hold	a9=B[8
can keep	XB<dB3
can leave	I[GZF>
can only	OR@?MV
can pay	]=;79^
can renew	?IG>Ma
can see	>ZATES
can send	;_>9;_
can spend	=LFEEb
can spread	fGD@LC
can still	SZF2VI
can stop	SK>ZU3
can switch	F[IVD>
can take	I>N8;e
can u	bDDCG@
can use	LaIGJ?
can vote	SCCZ?N
can you	QK>.N_
can't	O~9"?B
can't be	QpB(19
can't carry	SaEFE:
can't come	O>DAEc
can't do	?aEADW
can't let	@WNMMW
can't make	M6ZE@Z
can't renew	AcKGK?
can't sell	GaMKFB
can't take	7BEJY^
canada	NL^:BL
canal	9a6TRC
canal road	BcBRF9
cancel	]H4YCJ
cancel .	M2AXFa
cancel any	YNAS>A
cancel in	=hH<??
cancel your	a9>UFM
cancell	/4V|).
cancell .	G7<kD9
cancell and	a;;^I9
cancell on	J>aVJF
cancell with	@ROYHC
cancell your	N6<dDG
cancell ⏎	/EYgG=
cancellation	@5Mj6C
cancellation ⏎	CBEdL=
candidate	WNBD?T
candidate ⏎	R@EJE[
candlelight	=HD@Cf
cannot	LeB*SH
cannot be	8aC>OP
cantine	_=8R>9
caoimhe	AQa@HB
cap	JSL9Ba
cape	ODRQY<
capital	O;KP@U
capital credit	KI7RIa
capt	OPDZB>
capt .	OPDZB>
captain	RR@[=C
captain's	_CDT=@
car	VF7UQJ
car .	@BZYJC
car insurance	^5C8N]
car loan	]DARE>
car park	WF@VQD
caravan	LaDAC;
card	Ia?YGE
card !	M;?XAa
card .	a>PIJJ
card :	_X??C6
card and	NFU2Ma
card as	H1@NHi
card at	EZDZB>
card by	E)j']I
card detail	;V86e:
card ending	ST>a,>
card expir	DSI@FV
card for	M^8[93
card from	X@FBJN
card has	@_@TH9
card holder	WRCHW@
card in	7WBUAP
card is	UDWM7L
card no	Y^P:>9
card number	ZY@5]0
card on	PUVP(E
card or	UR=QS4
card payment	<FAeHK
card runs	FaMFJB
card statement	YH>RL9
card that	A^JYG>
card to	_HG@JO
card was	VXa@<8
card when	<VH^IO
card will	X?1X;a
card won't	IaKFL:
card work	FD@QG]
card you	'LrB=@
card ¤	JW+V+[
card ⏎	Go"A>M
cardholder	?_BWH;
care	KO>aMK
care .	=VHbE<
care home	BNP>Ia
care of	h:.QC2
care plan	=WAa<H
care ⏎	HU@UJQ
carer	WU]2<=
carer ⏎	aAJIKG
carer's	AIaGHD
caretaker	aA<>IQ
cargará	S:>YC?
cargará en	S:>YC?
cargo	S?=VFK
carico	e=:JE?
carico .	e=:JE?
carlo	_JE>LM
carmen	Ra>@?8
carnet	:a><?M
carol	2AR.;n
carol by	=HD@Cf
carpark	>OHXDW
carpet	B7NPfB
carri	BT&R/a
carri forward	6EA[H^
carri on	NL5O6]
carri over	8K>DGe
carriage	AaZKJ?
carrowbeg	?L=:Ua
carry	IY)FMU
carry on	R_;4EG
carry them	@bJKKD
cars	N@E>Mb
carte	-p:DM0
carte de	>O;VTH
casa	XW:Q;7
cascade	W@=VJV
case	.NKM]X
case .	D;C>Ub
case is	NH@P^=
case no	>@JFNf
case of	EQZFT<
case ⏎	>VNWQJ
cash	D2@lRB
cash in	FV<a>6
cash on	:GB[?Y
cash or	g602WB
cash sale	:F@d?B
cash to	aCU5P@
cash withdrawal	:ZDBGa
cash ¤	:D=bBW
castellano	A[V:AL
castellano ⏎	>Ka@IW
castle	<Z437g
casualty	>fIFN9
casualty company	AbKHO=
cat	XS3E6V
cat ⏎	WaKCJ?
catalogue	WDAVT?
cataract	T@GEJZ
category	IhAAB2
category :	M_CEG>
caterer	X@HADW
cats	>aFRF>
caus	=@XWLL
cavendish	CKAaI<
cd	ZYGNC;
cd ⏎	KaMTH?
ce	BHY?aI
ce délai	VK<9UT
ce jour	EbECE>
ceas	7iP<D3
cease	8n=DB3
cease to	8n=DB3
cedar	bMO0AF
cellar	PL=<ZO
cello	TLP=;X
cemetery	aQEDGA
censu	aEFELD
censu date	aEFELD
cent	@VN[;H
cent je	?ZBBJU
central	RO:=?a
centrale	:[C9Ga
centre	DbA;LV
centre .	?aJIJP
centre ⏎	LeMNG5
centro	OXB=EQ
ceramic	_H>AIT
ceremony	@@ZKMa
cert	X^>AC?
certifi	WL99=Z
certifi copy	J?LLM^
certificado	=I_;GW
certificado de	>T_>HI
certificat	3b87EW
certificate	%q1<?^
certificate .	J7HTIc
certificate holder	G[MYM=
certificate is	>_D8?O
certificate no	:cD9HL
certificate number	J:FbDT
certificate of	(V**Cj
certificate will	EPLaL>
certificate ⏎	6a3Q=R
certification	aAA?MQ
certify	:9A;Cr
certify that	::A;Cr
cessera	DeE?G;
cette	[]5T9#
cette date	<eAPA0
cette somme	e9=NB8
chair	d72.5a
chairman	aH<Q=?
chamber	WQ@LU?
chambre	I;XRCS
chance	[UA:[4
chang	I0NQFd
chang .	QOT)^C
chang our	=I?>>d
chang the	IGCAJa
chang to	@H8::k
chang your	SKVVI>
chang ⏎	6N:TA]
change	<E<^.e
change .	W7MT<U
change due	@CE9Eb
change from	?DFBBd
change given	A]DFT;
change it	@AE^JQ
change or	U9CLI[
change the	GV>SAS
change to	[?DIKV
change your	LUML?O
change ¤	9HBaCU
change ⏎	WP<VBA
channel	YI:U5O
channel will	[K;P6R
chapel	HA?TD^
chara	NfK>C2
chara ⏎	RaR@E5
charg	VCBa-J
charg .	YC>aAK
charg :	R;>aHI
charg a	TU@P@@
charg for	@Y?[FM
charg on	WQ7VCM
charg rs	SF[>HD
charg to	9A,q;@
charg you	C=h<E5
charg ¤	RPT@9U
charg ⏎	H6>ZF[
charge	aD%a<L
charge .	HEKDRa
charge :	];:WI8
charge for	TE;KC[
charge if	WTG=>W
charge is	_57UEP
charge notice	e<G=FO
charge of	aL79a<
charge the	<TEcD<
charge up	:GHaHV
charge you	@]GYK5
charge your	CH:iB:
charge ¤	a/5ZFF
charge ⏎	Q7XL;Q
chargeable	KXGZH;
chargeable income	LLIaN>
charity	4GEO;h
chart	??KFKc
chassi	HbLEM?
chassi no	IaMFN@
chat	[U?9X7
che	QRZ2C6
check	RAgF+O
check .	WU7UN6
check account	<DcBML
check at	aD:JNK
check by	iG<9E>
check date	[DY?KC
check for	L?bHA7
check in	Y40W@R
check on	TF[O>3
check or	hLFCE8
check our	cL>MLG
check out	O5L]=P
check payable	cNECOB
check to	hQ8<A6
check up	G377[d
check will	5?n:J9
check your	>VZ7AL
check ¤	IJZPM=
check ⏎	??2P@f
cheese	8>BCdM
chemical	bZDEE6
chemist	COE>WU
chemistry	O;RSFW
chequ	_GKR7=
chequ to	cDU<A4
cheque	W8r@2'
cheque .	YO;=@W
cheque by	]AU;C>
cheque for	8:mD?6
cher	aK3T7<
cher monsieur	XaE<D=
cher parent	X58]=E
chest	bJGFNA
chez	BG=7_U
chf	ZOO:@E
chf ⏎	a7Q:BH
chiara	QLB?FY
chicken	>NDDBa
chief	X;HFK]
child	a-S80Z
child .	aEHILF
child :	C=HFGc
child benefit	R@Z4HR
child's	GJ]R?L
childcare	H_B^C;
childcare account	IbAOIC
children	@Q>5Ac
children's	UOV:RC
chimney	GU<<a?
chocolate	8<EBHf
choir	b?7A9W
choir ⏎	OB@O>[
choos	V]<LEE
choose	%uG.DC
choose a	8eA=KI
chop	G?JRRa
chose	T6SM9Y
chose to	[AK9BX
chosen	8.>WBp
christma	X-ZEQK
christma .	YRSJ@E
christma do	MEa@B@
chua	ZE=^I4
church	h@;><D
chèque	b,;IY'
chèque .	iF?8E?
chèque ou	oF;6GB
chère	:dCR@7
chère madame	?YGYE?
ci	KC<Q?Z
ciao	EG?f<2
cinco	<cY69<
cinema	@TG?[D
circle	W<B??a
circular	VC@?GW
circulation	=YAQHL
cita	DR=RBZ
citizen	BAEGGe
citizen ⏎	E?GKJd
citizenship	AHA>Jd
city	aQ>VB?
city ⏎	TQIHY@
civic	NGC>H_
civil	?KRKIY
claim	%;~,T?
claim .	IZa45E
claim :	B;^EI[
claim bonu	X8D@Ia
claim for	>;l2>Q
claim from	@FEaML
claim no	RCU>KS
claim number	<=PBY[
claim on	@BJdH?
claim receiv	AD_;EX
claim was	H@bAHO
claim ⏎	M6g6=9
claimant	F7dD<K
claimant ¤	fLAIM;
clarion	IAGHaD
clas	HgM1;R
clas :	4UMQAZ
clas is	YOHI[:
clas ⏎	L8F[FX
class	NUGK<U
class begin	KBQYR<
class start	[=@EEX
clause	TaO>G8
clean	N5WNC[
clean .	;?^KHS
clean air	V?AWGB
clean and	W_I>?=
clean ¤	GCbAHD
clean ⏎	GESZG@
cleaner	WE@WD?
clear	jE+X?5
clear .	YS>VC;
clear by	o;P1?9
clear fund	o6;@C;
clear on	CHIaK@
clear the	JQ0R9[
clear this	cLI=KB
clear ¤	NA>@a;
clearance	C[L[T3
clearview	_=?KUF
clerk	N=[?SP
click	J@?:d<
client	Y>58Ra
client :	_U;?AH
client account	fF:KJD
client ⏎	]SK@MD
cliente	KTYL?9
climb	Kc9X9>
clinic	ID/P5g
clinic .	CDLGKa
clinic ⏎	TV8Q@J
clinique	OVAVI>
clio	@RD=IZ
clio ⏎	@RD=IZ
clock	a=T8L9
clos	6E<UUe
clos .	?L/t8<
clos :	C>FFJc
clos and	WNXCJ@
clos balance	E;1E@h
clos december	BHa@NO
clos down	9PKAb@
clos feb	?W<NZ?
clos february	aEC?AK
clos for	9Q3MWZ
clos from	ACGD@d
clos on	<ZZBML
clos the	TUD@BS
clos ⏎	LD5^OK
close	ZaO"DE
close of	aOM=@>
close on	AgT:Q8
close the	Q?BDAa
close your	:c=?CN
closure	9A=W[T
cloth	Q71STT
cloth .	QA?Z9V
cloud	J>?I]T
club	_Q1PE=
club account	^[<D==
club de	FI9e;;
club ⏎	cS)?LB
club's	JYBaG;
clémence	aHFT@<
clínica	^7=J@S
clínica dental	a?>KC9
cm	U7;2Rc
cm ⏎	T:A7@c
co .	MML[T=
co op	E:aOFN
co ⏎	[XA7HQ
coach	M<EOUT
coast	F@UDPZ
coat	TSO;[9
cobra	TK?BJX
coche	TSC=[=
code	HCF+rH
code :	GSM4^J
code at	DEFGDb
code chang	e>IEC=
code for	LDDAMa
code on	Z=HGTR
code stop	_SLBK=
codice	BaZDJ9
codice fiscale	BaZDJ9
coffee	?BORWZ
cognome	>R[@LO
coimbatore	JEF>[S
coin	S<@VX>
col	bWDAE;
cold	R;=G_T
cole	;J]RV8
coli	I=@<^U
colin	NAKQ;Z
colle	I@8O>^
colle ⏎	I@8O>^
collect	M+Cn=M
collect :	9;VYL[
collect by	MI?aJB
collect from	QOWY?8
collect it	<@ZUDX
collect on	VL7ZDF
collect the	@K9aTK
collect this	/H@bHa
collect your	4UOHA]
collect ¤	QJI]:+
collection	cSLM*<
collection agency	aKEJN@
collection at	>LG[ET
collection ⏎	WU=:BX
collector	hAJ=B9
collector ⏎	aJEFIA
college	RHc9DG
college of	YYFIH@
college ⏎	OCaA3P
colour	@UCMXM
colour .	FaFTG?
com	GR;:;_
com .	Q<HEIZ
come	QIEa9Q
come .	BT_I>N
come and	<T.ZLV
come back	?XQVQ?
come by	Z8S3<a
come down	VGD>A[
come first	<<E^VK
come home	K@VX<P
come in	aFZE.H
come off	aM4Y3*
come on	@:OX1b
come out	N@?iA3
come through	;>XaHP
come to	aX:<PK
come up	^?CBDV
come with	MLR:TS
comedor	JBW>FW
coming	X:@9Rb
coming back	9a^<FN
coming on	R?=CBa
coming to	B@B[D_
coming up	aGC@DN
comme	RDEa8L
comme convenu	[<MZ??
comme vous	=T=VBR
commenc	/iFTU1
commenc on	@aOFL?
commence	Y@GBIS
commencement	?iBNF3
comment	63CB>p
commercial	>aFDIM
commission	9Fg<FV
commission %	=KdEAF
commission consular	CYTPK<
commission expir	COHF>a
commitment	KWRBX<
committee	O3F>1j
committee .	QCF>JY
committee ⏎	V4W9:X
common	D_<RBG
community	QIWE+R
community college	]7Q3;R
commuter	BDB][;
como	TZ;5@S
compact	BbDHD<
company will	>EcHLD
company ⏎	WU8K@N
compensation	CAa6>V
competition	=AWHF]
complet	+d2ZNH
complet by	?aDMII
complete	2GBYO_
complete .	;:?aIY
complete ⏎	7BAiDC
completion	FTW4<T
compliance	PB^FB<
composition	a<EBFU
comprehensive	^OG@F=
compris	KXG>JQ
compte	85Mg(]
compte .	>Y_@F=
compte de	Q?E[KG
compte se	@E?cHA
compulsory	@YJLKY
computer	FR8_Q@
computer generat	CXJ[J<
comunidad	UH/Y;M
comunidad de	UH/Y;M
con	aX"EJF
con el	HX;XAH
con la	V:FCJ]
concern	:<WNL^
concern ⏎	BAHFMc
concert	P:GI/f
conclud	8lACE5
conclud on	>eCII>
condition	3R84@h
condition :	HaLJMB
condition report	D=EIMb
condominio	ZC:UDD
condominio via	ZC:UDD
condominium	bA3TDF
condominium corp	SD@ZHO
cone	VAF;YQ
conferr	A?JLKa
confidential	C^I7a?
confidential ⏎	R_N<H>
confirm	";PrKS
confirm .	9BWYBS
confirm by	>TDDCa
confirm that	,8Lj?S
confirm your	.PTT[K
confirm ⏎	;K^a:1
confirmamo	=>;aGa
confirmamo que	=>;aGa
confirmation	)<=e;d
confirmation of	<M@^IL
confirmation ⏎	<2J^B[
congratulation	3&dPDa
congratulation !	/=]QRW
congratulation mr	F@U[OB
congratulation on	M?WOCU
connect	U?IIUV
connection	_M8Q9H
consent	QXM?EP
conservancy	RJ>YJ<
conservancy charg	RJ>YJ<
conservatory	a>>?];
consider	ZUGQJ;
consideration	96DA@m
consommation	^D@LGC
constabulary	OQD<HX
constaté	XBFYA=
constaté le	XBFYA=
consular	RNHL7S
consular section	X45P9Z
consult	JYVDK@
consultant	?WUEKQ
consultation ⏎	;GWSHS
consumer	dEPFF6
consumer no	bEBKI<
consumption	aAQHI:
contact	.HIOZa
contact lens	EbKID?
contact us	@FOULX
content	U]UH?-
content cover	BMaRK>
content will	aFIGLE
continu	IX:UCK
continue	2d>JY2
conto	17VY7]
contract	Gf@K.M
contract .	T[A?S>
contract ends	=TFECY
contract is	@aBFDL
contract runs	@9KaH^
contract with	<Y<9D[
contract ⏎	F_S=BH
contractor	_HQ>ED
contrat	IWLX3D
contrat de	OaD:G=
contrat santé	SR;TEM
contrato	3b:0?Z
contrato de	<a>;EM
contravention	a@GDCO
contribute	a:><DU
contributie	l<08EB
contribution	_=GWCG
contribution ¤	[:6W;M
control	.[=aVB
control room	;LEcF?
convenu	[<MZ??
convert	5_?SCR
conviction	N:J]KU
cook	MHF;E_
cooker	TXGPH?
coolabah	ZB?;GX
cooperative	aK<QM<
cooperative ⏎	aK<QM<
copay	H;>?Db
copi	W5Y1LN
copi ¤	PMZBF?
copper	FZ5W7K
copperline	=HHULa
copy	-4ANLt
copy .	;ECWE^
copy is	A@AYF]
copy of	3@U@Af
copy to	DAI?Jb
cordles	DCD[Y=
cork	QN:T^8
corkscrew	<SEEWV
corn	QDS8ZI
corn exchange	V:><YV
corner	FXPW>F
corner sofa	H@YWKF
corolla ⏎	JCMFKa
corp	SD@ZHO
corp .	SD@ZHO
corporate	aN@TD6
corporation	_JTGB;
corporation ⏎	]RGLH@
correct	:N>@Pc
correction	@>C<Va
corsa	=[>UDM
cost	aa8:>H
cost .	;X8YPS
cost :	LaAJD?
cost noth	:TGFD^
cost of	P3a2QI
cost you	Ma=MT8
cost ¤	gN(H;G
costa	RL8NSQ
costume	j9=92K
cot	<AZ>C[
cotisation	o'9R/*
cotisation de	dB=>EI
cottag	aDUEV:
cottage	^VHKO0
cough	cJ<;<N
cough up	j==?C=
could	k:%"gD
could be	]V@EP;
could get	WQCB=X
could have	J:HDdC
could not	1L:BeV
could you	wI,+2A
couldn't	hM=4B9
council	MZ3S/[
council tax	W5=W?S
council ⏎	PZBO7K
council's	Y]@EC;
count	aB&(Jd
count the	e@CFI?
count ⏎	J?LKMa
counter	^?GZ5E
counter by	c?GCEG
counterbalance	F]KGW;
country	LW82TT
country plann	DEJMIa
county	HOCS6_
county council	QQN;FT
county court	RA6NWR
county government	FOH[K@
county of	I=BUIa
county treasurer	PHXTH9
county ⏎	RKR:AW
coupon	9046y*
coupon expir	@AFFaJ
coupon per	F@LIbI
coupée	?C@=Ce
cour	T@Z;Y9
courier	-B2]aQ
courier ⏎	=P>7ZT
courrier	NAZWC:
cours	TN5=ZO
course	IN6UBa
course .	XN@=CX
course fee	HH8TCY
course of	?BHHGc
course on	QTN]J5
court	Y;Ia4N
court .	aNP>CK
court :	[:DAK_
court at	a4B27b
court management	aGAILD
court of	N>ESGa
court on	?<I?Hh
courtesy	;U=TVN
courthouse	GDDFKb
cover	Kb9_4?
cover .	SW8W<K
cover :	3^K[CC
cover by	H?<aIP
cover ceas	AZW@K@
cover ends	H^X+>M
cover for	aV=S<)
cover from	DFJGGa
cover has	<MCcD8
cover is	_M?VE0
cover it	XG9[D;
cover on	?YXOI@
cover start	CYMWL@
cover stop	TZM>H?
cover the	L@E>Jc
cover this	;I@gI@
cover to	CcJGJ>
cover will	@VFZLA
cover ⏎	PUWIN8
coverage	BlGI:6
coverage is	@dKHG<
coverage ⏎	JWB@LT
covey	PHD[I@
covey ct	PHD[I@
covid	B9JEFg
cowl	LYDUH<
cp	cK<AMP
cpf	CLb>LF
cr	D?W]E>
crack	^5TODL
crane	Y>CFXR
cream	[>:Y:K
credit	"UoTAB
credit .	,O@HTb
credit :	7aWEEB
credit balance	5EVdKD
credit by	L<a?C9
credit card	d8JLY8
credit for	GFUaI?
credit is	OW=XE?
credit limit	[M?SNA
credit note	1d5f84
credit notice	<KeBMD
credit of	(cPQ9Q
credit on	7:gEMM
credit so	CKf<L<
credit to	8+qP4?
credit union	WB2DMb
credit ¤	A:Z=FZ
credit ⏎	7WI]5<
cres	O>?[FL
crew	Pa5Q>L
criminal record	N?OMOa
cros	OV/H;Y
cross	FK8dQ9
cross with	OD?a>@
crown	PC1SUR
crown court	C?HKFc
cruis	PHA;aH
cruis guest	]MH@NM
cruise	]?=6c@
crèche	Q;:];M
crèche les	M;;_;N
crédit	BUD@VP
ct	BZ9QAU
cu	]WGCE?
cuenta	P"Za5"
cuenta de	VCY6E:
cuenta el	J<D^HF
cuesta	iAA5F<
cuesta ¤	iAA5F<
cum	?TEXIN
cuota	E,)f4Z
cuota de	YG;VH=
curlew	[AJ>LX
current	JcM<-K
current .	NQL[H>
current account	0Dd/=]
current charg	aK<PM>
current licence	TXKEH@
current plan	]<E;Ha
current read	cHLEO=
currently	;ZXGDN
curso	[><PEP
custom	N::LWX
custom ⏎	LEC4Da
customer	DJE>bV
customer :	2LTP@]
customer care	AA[Aa>
customer no	aIL?ND
customer reference	4<Z<La
customer service	A?@QHa
customer without	cFA<JK
customer your	@]7K_7
customer ⏎	?Z+QLY
cut	O;QKRT
cut it	=6C?Dj
cut off	aHa)6I
cycle	>MTf;0
cylinder	S>MUAL
cylinder ⏎	VB>OCU
d	8^2P<]
d o	D9JFLe
d ⏎	LR4H@a
d'activité	<A^BCZ
d'allocation	O=W:BV
d'armor	TWA<CS
d'armor ⏎	TWA<CS
d'habitation	dFD>GB
d'habitation sur	bGF@IC
d'ici	_L:*6Z
d'un	HXATV6
d'une	>9@>bT
d'échéance	fPD8H<
d'échéance ⏎	bEJ=LG
da	aa>EL.
da .	Y@@BIZ
da pagare	_9?ODK
da sie	UYJGG?
da versare	eDB:ID
daarna	NdMI9*
dach	hC6DKA
dacosta	A8JIKh
dad	CUM[7M
dadurch	R=S=KY
dafür	aAQ=G=
dag	?[>>AU
dagteken	S=PUC=
dagteken :	RC>XID
dahin	aL=VG5
dahin können	HHK]L@
daily	dXH@97
daily charge	eKDAJ@
dak	7@_:^;
dal	B_1W=H
dale	NKY5XG
damage	FTa:>D
damit	5PD]QN
damit ist	@ACaIC
damp	CbHFIH
dan	Ng0/*Y
dana	;UD[GM
danach	]a5I>4
danach verlängert	CaHDH?
danforth	OXFI@V
daniel t	P8UQDT
dank	::4i<R
dankend	?>?d?A
dann	M_,SR*
dans	TCC<VU
dans la	ZHF@Y>
dark	<]FBDX
dart	]DU?I@
das	IK_<"Q
das geld	a7ULF2
das guthaben	4Ei=GB
das mietverhältni	>d?KD;
das nutzungsrecht	AT@]L:
das verwarnungsgeld	HB=aH@
dass	TPD[4;
dass sie	QE=YFP
dat	RR,X7L
dat je	<L?aC;
data	2Y]7RQ
date	OX=P2_
date .	3c6]8J
date :	?TIT@a
date amount	a;YDF7
date and	[GDE?V
date by	aFECMC
date de	VaKKL>
date dec	HD>aD;
date december	]_T7@1
date feb	FA;eFE
date for	kC.%3U
date in	E?JXKa
date is	E;8<Ei
date issu	:X@WEP
date jan	O7QWDH
date january	KUaS?C
date july	YKH@JQ
date jun	aUKAO>
date june	H?ICMc
date limite	j<;8B8
date march	VNJ?LS
date nov	WK=SMD
date of	FT>K?^
date on	?I>KDb
date rs	cGDANB
date september	X@J]N;
date to	aCHCJD
date transaction	HID<Mb
date without	c@E@IC
date ⏎	YDPT5H
dated	A=Bg2[
dated december	6SGZHZ
dated february	SMU@BO
dated january	8A8jCL
datum	]AEE:Q
datum :	H8RQFY
dauer	:?>>Dd
dauerauftrag	a?==GR
daughter	OJNJ6Y
daughter funeral	dH@GJD
dawn	O7EDGd
day	M_83UW
day .	HUX?9V
day :	DEY6ZO
day after	X^@@=F
day and	Q_;2PN
day april	>]GI@T
day before	WE:a;C
day december	bAA>PE
day feb	O@I=aP
day february	ONHH[@
day for	aK0FKI
day in	<<;a@Z
day is	VV29KT
day march	IN@Q8[
day new	?HF@Ec
day of	&aQDI]
day or	>ZTGJL
day spa	A[KJW;
day to	aTH7PF
day with	;Q>PHZ
day you	@^P@?R
day your	U^KHK=
day ⏎	P:60Od
days	aY@:FJ
days .	HS"ZWP
days :	TU=GDL
days after	Y<>CF[
days ahead	aW@;H;
days and	M^a9<>
days before	DM@f?7
days for	C?HJGa
days from	[R98WB
days i	T@AQVC
days in	MaIIK>
days left	:p@5<6
days of	aCU4OG
days so	g;?ACJ
days that	YaM<C2
days x	KID]I=
days ¤	_COKF7
days ⏎	?YQ,^L
db	@MGTZ>
dd	XQV<IB
de	=PMTQS
de .	EfHPJ-
de :	>9ZK?_
de al	RV88?Y
de alquiler	N[B;KY
de compte	@@><Ad
de contravention	aGIEEC
de contributie	g?8BHC
de diciembre	M'_T1K
de décembre	_@USC1
de electricidad	:GD_KS
de emisión	QDJ@NY
de enero	R9VDPO
de euro	<c:S;;
de febrero	PHI;aR
de fin	RSX?E=
de fond	aJD@JF
de garantie	B_]3?:
de h	3:;9Sj
de idioma	W>ANY<
de junio	ZZ<;GH
de kies	R@>aC:
de l'année	SD==[N
de la	THNJ%R
de linde	[L;9BV
de loyer	<DEdH@
de m	H?AbC>
de ma	Z=HCKY
de marzo	VWCE1Q
de mayo	UV>:IS
de maître	aAGDGA
de naissance	FcJJK;
de notre	YB@UHD
de nous	[aC8H9
de noviembre	[757=a
de pago	R?:UAR
de paiement	RDI[H8
de propietario	O92a@S
de que	WX;MB=
de résiliation	G7DeF<
de saint	QE:I;X
de santé	?K??YW
de su	SSY;G<
de séjour	EeEBC8
de votre	KQ[SJ-
de vous	WUC<ES
de wit	JST-=W
de y	U0:VWK
de ¤	a"US]"
de ⏎	R(YNAN
dead	Pa:J<E
deadline	L++TXT
deadline .	<DD[GX
deadline :	R;;3UX
deadline february	W?B:SQ
deal	/IB%rG
deal by	BcKIAA
dealer	8Q@:M^
dear anke	^VC=IC
dear anneli	]TECI>
dear brother	aBFTI<
dear callum	WA:]DR
dear customer	I_&GYK
dear declan	aT@<CK
dear dr	5Wd;GI
dear famili	K:AFEb
dear friend	[?9R]?
dear hannah	@TG=Ma
dear homeowner	EVFH^;
dear margaret	aJNME6
dear mdm	QQR<<W
dear member	ROD_9D
dear miss	0I]NFa
dear mr	UgHB4@
dear mrs	GZaP5:
dear ms	<WQT/Y
dear neighbour	U288hI
dear noreen	]NI@AN
dear oluwaseun	ZE@DPT
dear owner	UQ=^F=
dear parent	]>XV8:
dear reader	1W;[OJ
dear resident	L8RCXZ
dear sir	T<?D^E
dear subscriber	[N=U=:
dear tanvi	PDDaG>
death benefit	@@WJJ^
deb	P>EaI:
debe	[K2PW5
debit	31"~-6
debit .	a76VNF
debit :	DC@dJ;
debit card	7X?0?_
debit date	FBCbM=
debit for	?F;]KW
debit from	J?:hE6
debit is	?GFbGC
debit of	a<>PA@
debit on	BA8mB<
debit order	-?<pC6
debit so	TQ>XG2
debit the	=U>fL8
debit went	@AZNKV
debit ⏎	1WTc86
debt	|@-G5%
debt recovery	aFECIF
debt to	aYI@I<
debtor	K?BaH?
dec	O%P[IT
dec .	O0WR2Y
dec :	9;;]<_
dec ?	mB=:=;
dec and	F;7c[5
dec dec	M@a=BP
dec is	_C;WA3
dec or	]C:@>Y
dec to	SC:Z;S
dec ¤	_<AW9(
deccan	NV<DEZ
deccan bank	PR@GGX
deceas	DCaFGM
december	R7^=PR
december !	R=J=QY
december .	Z)gGCD
december :	F2SL>]
december ;	d:Q9AB
december ?	eDG=??
december and	i3@3OT
december at	9CVCMa
december between	@@YFHV
december december	>GY@A_
december for	W?M;[6
december has	EF?^MS
december if	HJBFDa
december in	]<AK>T
december op	TZ[<?2
december or	A2b:>a
december so	l4BN81
december through	X?ED?^
december to	<Rb<>U
december unles	RVTCH=
december with	Qa6G=E
december ¤	H<GY1[
decid	3W<VSS
decid to	>ZH^F>
decision	76aP<b
deck	=[ATEJ
declan	dRB)9O
declan ⏎	VZD@JK
declar	PJV?CO
declin	ZM@GW=
deduct	79RT=a
deduct ⏎	GFBCKa
deductible	BaZ:F?
deductible ¤	?dY>H;
deduction	M'ga9&
deduction of	<Ef>II
deduction ⏎	H<^UF:
deed	H99[C_
deed ⏎	@@HHLd
default	oA<2E;
defaulter	h??:I;
defendant	Y8GSAP
defendant :	U>?PHY
degree	@?IKJc
dei	I:@YIZ
dein	P8S^?:
deine	1LVR9[
deinen	Z==OEV
deinen austritt	B@HUJZ
del	QHD?B_
del %	cEABDA
del .	F3V>Ac
del al	E:hE@1
del colle	I@8O>^
del de	G-]6]U
del segundo	a@8>EX
del valle	Z@8QG>
del ⏎	Y6MR>5
delacroix	L^S>H@
delay	8<dJ]5
delen	T8^4=9
delet	3d<E^6
delet .	:eEAT>
delete	X@A>G]
delgado	WSOPG8
delight	MJS;Aa
delight to	QFT@DX
delinquent	nD67<7
delinquent after	eF=@A>
deliver	A=I]ZK
deliver on	U<7W9Z
deliver to	?8QXTQ
deliveri	>FPFaA
delivery	I??SaO
delivery .	?@>L?b
delivery is	FYc:D6
delivery on	@?H?f=
delivery ⏎	Z><Z<L
della	QZT)BL
delle	J9a7Da
delorme	_UD>F;
delphine	GWO<DV
delà	]aD??:
dem	TOH>"Z
dem .	AiML?3
dem konto	a9W8>6
demand	g@1YN)
demand ⏎	h>@>H=
demande	7S8aV@
demandé	;8<a>W
demandé .	B<@[@[
demeure	bCGCHE
den	WR<W4L
den .	8XZAFK
den antrag	?eDDG:
den betrag	YVBS9,
den eingang	HOFZJ@
den ⏎	UL?MKS
denise	IS;R;Z
denn	=_E:FU
dental	[;2T.X
dental and	HUJaL@
dental plan	;VERGW
dental ⏎	F?CWGZ
denuncia	aDCCGC
dep	<:CaHV
depart	AKDaY;
department	@Z]5MO
department of	Fa^7JE
departure	6?AAFh
dependant	@DQaID
deposit	X9u;H/
deposit .	cDADLF
deposit :	YYC=M?
deposit advice	:YSCFN
deposit are	>DCD[[
deposit at	RD^BF6
deposit by	LG_BF@
deposit date	;XcFL9
deposit held	@@ZAK[
deposit is	>DR]^9
deposit jan	OM=UIV
deposit of	a7JaS&
deposit on	==W^C;
deposit paid	MTOJ9R
deposit receiv	sB<0@8
deposit to	JCd@E:
deposit ¤	qEU%5&
deposit ⏎	H:SUET
depositor	@SQHJR
depot	>@?FMf
depot .	JDEHDa
dept	[/UAaK
dept .	_:B=YK
der	[1SN/X
der .	_CK<GC
der beitrag	W8?MH_
der betrag	^1Ca<,
der jahresbeitrag	_@4X@:
der vertrag	@gA@K8
dermot ⏎	NGSQX@
dernier	96:Ka[
dernier jour	:9?P]Q
derrama	S41[<R
des	EGO:Ai
des deux	@AQYDU
des eaux	U@:OEW
des financ	WG>DFX
des impôt	bGD?JB
des rois	L=>9XX
des tanneur	L=DSYO
des tilleul	@WB6>a
des troi	NWP?GQ
description	D;38Dr
description amount	CJBGNa
description charg	aMKJO>
desert	@PGXJT
desert willow	<RHZKR
deshalb	OaV7G;
deshkar	EFaT5K
deshkar ⏎	;TV@FU
deshmukh	@PJHJ]
deshpande	LKYRL>
deshpande ⏎	MLZPM>
design	G_JHU:
desk	NiNS82
desk .	:UYa@D
desk by	SR9;RY
desk ⏎	V9^VH<
despué	cQ:9?P
destination	AaJELD
destroy	CACQGa
detach	cMJEN@
detail	SOI4aG
detail are	aX>SD1
detail by	UYVHD<
detail to	SG=HUT
detail ⏎	AFDGMe
deutschland	EaKKIA
deux	NUNV2A
deux fois	R8SV<?
dev	9@cR>>
deve	M>7aEA
development	Z=SHEQ
devi	X:DZFD
devic	O]:PR3
device	SVPJ:I
devolución	P9_/9W
deze	62:O]^
deze brief	?<DWG[
dezember	WHa/E;
dezember .	S?d5<,
dezember bei	NDW=HT
dezember ⏎	;]YBB>
dhr	S?WEGR
dhr .	S?WEGR
di	RcK:-H
di ¤	Y<AWJ<
diagnosi	EDNINa
dial	;SZ4HO
dial to	BH^::U
diary	Q>E]CI
diciembre	M'_T1K
diciembre .	a@9:GV
diciembre de	2>]^EG
did	^AOQ>K
did it	REWVH?
did not	g?>@JG
did you	Q?Z;NW
didn't	aJW07V
die gebühr	O=:Za=
die hauptuntersuchung	@d@AC?
die kaution	W?U?KB
die lieferung	>>=Wa>
die mahnung	8DAgI>
die plakette	@d@AC?
die rechnung	AAAeI>
die sie	QVSAF?
die wohnung	<S^OD<
die überweisung	=DdCDB
dienst	==f>EA
dienstag	RH9>YQ
dienstag .	U8:@YT
dies	>]?PWH
diese	VCTK?M
diesem	L]=PM:
diesen	NOQVB<
dieser	8HO;YU
diesmal	M<R[<<
diesmal am	;@XZCC
difference	Y7^B==
difference ¤	JE^JG=
different	ET<ZFQ
digital	DKN6WZ
dining	L]?@LC
dinner	9[LLLR
dinner money	A?ZVIQ
dinosaur	GS<6Af
diploma	A:WGKa
dir	G:e7D:
dirección	=aB?GT
direct	;4Hw7K
direct debit	D8%}9?
direct deposit	6Bm4F?
direct ⏎	>FSBI_
direction	VS:ACU
directly	<DZYE=
director	L:S9>^
director ⏎	aIEJJF
diretto	C=BbKA
disability	=EXIL[
disabl	@_YDF3
disabl park	GT[HJ;
disagree	S<L?@^
disappear	8I<1X_
disappear from	>TD6>]
disappear on	D;EH[]
disc	J]:[=;
disc ⏎	E^IYK9
discharg	Z<:SCS
discharge	W/T3?_
disclosure	>W]>JK
disconnect	FT@aD:
disconnect on	BWDXE?
disconnection	mC@8B;
discount	Q^HBS:
discount ¤	TDCXK<
disdetta	3F9aBO
dishwasher	CWDLa8
dismiss	AGCbJ?
display	@bBPDD
disposal	aLJBGJ
disposez	bGFCJE
dispute	VE@[I@
disregard	-52uAB
disregard the	.D@pI7
distribute	>KcIKB
district	T9H94i
district council	HO@J=a
district ⏎	Z:K<BT
dit	X3a,:O
dit bedrag	VAZ7E=
dit jaar	>@a@EX
ditt	/af:=B
diversion	AEFBHa
dividend	'4x3<E
dividend ⏎	@CaDFA
dj	[<@WJ@
dl	;YHGKW
dlamini ref	SFX?MJ
dlamini ⏎	LPCaLC
do	LK0fHJ
do .	G)Da?b
do anyth	@.WWAa
do it	Ra:SP@
do my	cFHHAA
do not	-/@maR
do noth	5_NS;M
do so	[TJ/R=
do that	:eZBF6
do the	B_<M8U
do this	>WM=Ia
do zapłaty	j:3=<7
dob	>J8B@j
dob :	DAJGLa
dob ⏎	FN=GBa
dock	P><Q<b
doctor	DWB?9_
doctor :	@TH=JZ
doctor's	@ZDAIV
document	DBBS6f
document .	@GAPI^
documento	:U?<H[
doen	1DGa@S
doen .	87R]EV
does	LX_.EJ
does not	,Ze9AS
doesn't	a*ET5d
doesn't suit	?AIEHg
dog	*X:[WM
dogs	NO:PaH
doing	>QBWLY
doit	WMFCX?
dollar	6L6Ji8
dollar in	C=DBd@
domain	<YDRUJ
domain name	FZI@Z=
domestic	]aFCI6
domicile	F^IIK@
domiciliazione	LB?[D>
domiciliazione bancaria	LB?[D>
don't	JTSU%T
don't have	IMbMK=
don't hear	A[>C@S
don't let	6TY?DR
don't need	<)[b<V
don't pay	EM8VPY
don't want	NAFT>_
donation	<?=G@f
donc	9UIa?:
done	[@HU0P
done !	K5_Y:C
done .	LL:a>Q
done by	HFAEIa
done today	_F@OB@
done ⏎	hC>5DU
donkey	>FD?X^
door	F65Hea
door .	RM/Id>
door by	?I]<]<
door on	I>XBNa
door open	B>H=W]
door ⏎	CN9NO[
doorway	BH^>GO
doreen	_@[>J<
dorothy	@HYFLY
dos	a9=8Y6
dose	I3>3?j
dose due	<ED@Ec
dossier	V28OVR
dossier de	<?CAaa
dot	W?YBE>
double	;/<WeD
down	_M"NMG
down .	Jd<MO-
down and	^ZECB?
down for	aJ=M8G
down on	a<D>HV
down the	>QGYIK
down to	9JBfB<
download	C_A=SH
downstair	TFH@L[
dozen	.E8TgG
dozen for	C8DBaV
dozen ⏎	>LH]SA
dp	SVVKN@
dr	Q@QA,c
dr .	^EP#3W
draft	V6F[;M
drain	[C9E>]
drama	bAFOF<
draw	DDa-c5
draw is	]WLA>;
draw of	=EaHYG
draw ⏎	R<Y@X9
drawing	DRGZ@H
drawn	g6S*a-
drei	BNW6WK
drei teilen	M@a?E=
dres	S?CW:U
drie	BMNWW8
drill	AaGBZ:
drink	HLV7a?
driv	8rG:O/
driv licence	>pEBB-
driv school	TFA>RW
driv without	BdLGHB
drive	BZC5SW
driver	OL]A@L
driver license	H_KLK>
driver will	?@c7CT
driver's	FhIEI;
droit	L?Y>[6
drop	N;LT%b
drop in	SR@AEV
drop off	>U?^;V
dropp	^,<a;@
drum	V8]<;Y
drury	GEaRJ@
drury ⏎	GEaRJ@
dry .	@NJHE^
dry fork	QHZ@H?
dt	cA;M@:
dt .	aC?QA:
du	=M@g@S
du au	TO0:VT
du décembre	?=aWD;
du er	9OU>SV
du janvier	+-0gZU
du littoral	?GSUGV
du novembre	L>UXD=
du port	5[56O^
du premier	U@AYGD
du rhône	DFU;KZ
du val	>GJVC[
du vallon	SG;TFT
du ⏎	MRQU=9
duches	fCA=CC
due	S";Q"~
due .	UO)P:S
due :	OEH:2c
due after	bHBDIB
due amount	VHSJH=
due and	^EBPH>
due around	A<O<Af
due at	U:;X>Q
due back	99@4>l
due before	>aHFGB
due by	cPHE>?
due date	i*%b>1
due dec	HG@_B=
due december	I:EaDO
due dt	fD=:D;
due feb	7:8B:j
due february	L6)_5R
due for	1W[QJL
due from	VCR:GP
due in	>6a#1f
due jan	L5'f=K
due january	X>.^6?
due july	QNH[N>
due march	CU1X3T
due may	X7?UDS
due nov	MB:ZEO
due on	g4Z98L
due r	ILGaN@
due to	0Fo#1S
due ¤	{<O,7:
due ⏎	K#"a0a
dues	a"&d.C
dues ⏎	MEF_I9
dunmarrow	FPF]H=
dunmore	SLOa9@
dunmore ⏎	ER<dE8
duration	AcJJH;
durban	R[AUE;
durban ⏎	RXBVE>
durch	?^?B[D
during	DERQ>W
during the	FLB?C]
dust	9P=V<^
duty	^N;COG
duty ¤	a=@TH@
dwell	8nD?H7
dès	CO;Z7W
décembre	Y+c>P:
décembre .	GDaM6M
décembre :	aJHDJI
décembre ⏎	QKYKC9
défaut	aDHDIG
délai	ZP96TO
délivré	EcGGG:
délivré le	EcGGG:
démarche	O6XMAZ
démarche à	O6XMAZ
déposer	_aD?H9
dépôt	?@d=F@
día	T_-A6Q
día de	OT9PBQ
días	D[]-=M
dû	N<RYA7
dû :	<F>fJD
dürfen	VbD9@7
e .	^87cC=
e bike	?Z;_GF
e book	?]]AD7
e mail	/YS_M?
e non	Y6DLGX
e oe	BAE@b@
e ticket	;:>PCa
e transfer	KC?c<7
e trimestre	TEV=A?
e v	QTQR=3
e ⏎	TUT=IH
each	dFY@G<
each .	f4R,S9
each and	UC[BB@
each month	NVBY8H
each one	UYH@IA
each time	TaB@AN
each week	DNaFK=
each year	KR8SES
ear	>=FRCd
earlier	Mj8::B
earlier .	Q^CEB?
earliest	De?:9S
early	%N^KaJ
early .	@?[FCZ
early bird	A65:o3
earn	?[^&>P
earning	17mD?P
earning statement	?GdJN>
earning ¤	>GZEGZ
east	C@5aKZ
easter	:R6PL]
easter .	aNICE@
easy	cBLO:B
eat	<U?:;e
eaux	V93S>W
eaux du	Z>8PBR
eb	A^C<HL
ec	=AAa>U
economy	Y??E@Z
education	>YU@WF
edwin	@DIVKa
eek	aFEGEE
een	@gI"VC
een nieuw	AaGCH@
eens	a@D6H[
eerste	2Oj1;J
effect	;eTK:?
effect .	PYVEK<
effect from	9OTTER
effect on	=gCEF9
effective	IfLB<B
effective date	OcH@K<
effectué	B?f;C:
eft	X;_J@2
eftpo	@F>gB<
eg	9LbP;N
eg ⏎	;MbQ;D
eggs	e=8:>T
eichenrode	?@[V?L
eigentümerversammlung	Y><BA[
eight	MS[VD2
eight .	:RaDFA
eight week	RV8RL>
eighteen	V9b9@9
eighty	BHMAMa
ein	RW7^@@
ein .	Y;7_<E
ein guthaben	=IbDKJ
einddatum	5m;7@5
eine	OZC;WE
eine monat	gB;?DB
einen	;XP.aF
einen neuen	FeG>I;
einer	Hc@8=N
einfach	Aa;ZFI
eingang	UN@YF>
eingang ihrer	HOFZJ@
eingegangen	L>5jC0
eingegangen .	<<FgIA
eingegangen sein	aQ<>K<
eingeht	aIFIL?
eingeht .	aIFIL?
eingestellt	9^9aC;
eingetragen	B@HUJZ
eingetroffen	9Q=A[S
eingezogen	1:1r<6
eingezogen .	3;8n=8
einkommensteuer	a>P7A9
einkommensteuer ⏎	_EM>D=
einlösbar	=e8:K=
einschließlich	aLP6=9
einspruch	]COBD?
einspruch ist	aF>IJG
either	LP66Eb
either side	E<HBHg
el	MS?XIE
el .	Oc0C<G
el ascensor	fEA;H>
el contrato	<f>7BJ
el de	F[RU.H
el día	^8>EFY
el importe	I<<cGA
el recibo	^-.]=1
el y	8Oa5CU
el ⏎	KRK_;-
election	117W<k
election ⏎	@AHLDd
electoral	B?F?Gf
electoral registration	GCMKKa
electric	JB[P1S
electric cooperative	aK<QM<
electric ⏎	RBaG9>
electricidad	ND?UIO
electricity	ZPT(AS
electricity bill	eG:2KQ
electricity kwh	SLI:OZ
electronic	7HUOYN
elektro	MRV>A=
eleven	U[IO8A
eligibility	IZKJ[7
eligible	I>XG_9
elle	B_5Z3.
elm	[KX/AI
elm court	>ZH?HP
elphin	i=>@E=
elphin ⏎	d?CEGA
else	LW:REO
else .	a:P??M
elsewhere	8a:@BW
elsewhere .	>P>GL^
eltern	L;<WEY
elternabend	@JLLMa
em	9aYQ89
email	'PU[UP
embassy	]I;Z@=
embassy of	a?<[A6
emeka	7[:L9Y
emergency	bKF<<O
emi	XH9a?:
emi of	[@ETDB
emil	i[K.8&
emily	M@CGJ]
emisión	LCH:M_
employ	LM<CDc
employee	(;iL?X
employee :	3>_OEW
employee ⏎	D=I]LN
employee's	DCHFKa
employer	&QHL:j
employer .	@YZCIH
employer :	<]?AHV
employer contribution	@DHHHa
employer has	IAACMb
employer to	>CCdI?
employer's	DCEGHd
employment	FYA4>a
employment tribunal	bB5HGW
employment ⏎	F?@FKe
empti	g:A@HE
empty	Af1R?E
empty .	7[D[D:
empty by	Va@CB=
en deux	ZMV7=?
en el	GO_;<I
en espèc	SD<ZFC
en la	O8VS/R
en ligne	aYEBJ;
en met	OK>LNS
en recepción	L@EWGV
en su	L4U[B9
en troi	Z@W:A=
en vigor	>^GSG=
encina	R<:RCY
encina ⏎	R<:RCY
enclos .	dT-E=N
enclos certificate	C>E[KX
enclos form	@Z>EZJ
encore	aOA5?R
encumbranc	J@NFOa
end	SjAII1
end .	XZC@G:
end date	2c?a=.
end of	Z[9F9K
end on	Pd1Q78
ende	HO9QEY
ended	<AN]=Y
ended on	=<RALc
endet	:b-Kb9
endet am	6[:G_0
endet mit	?a<<FQ
endet somit	AgC=I>
ending	?^BR#[
ending .	d?EGAK
ending :	FFTaO<
ending april	DG?ANd
ending balance	;D><Ki
ending december	@WaGKN
ending in	?B=fGD
ending march	<R?8Gd
ending on	aVGQ91
ending ⏎	N]VM7>
endowment	?@aNHA
ends	'l%>f=
ends .	6fCRS6
ends and	G]GSL=
ends at	AZ[?S;
ends december	HXE<@X
ends jan	JG?]K9
ends january	?QCT^9
ends march	8H86Ta
ends nov	G_HDI@
ends on	=a6TFF
ends ⏎	HKEB9a
energie	]MDH@K
energie ⏎	g>4NC9
energy bill	NFD?WW
energy ⏎	NGLQ@T
energía	:GD_KS
enero	Q8ZBON
enero .	K+a+LY
enero al	BCAGa@
enero de	PISTL=
enero y	<:=CWa
enforcement	ZJ?VGC
engine	XY@?Y6
engineer	,KC>Hj
engineer :	A5EQKa
england	<TCUJV
english	L4=:Dl
enjoy	FYPJ0U
enjoy the	J@O^BJ
enjoy your	CAY6Gb
enmore	OGFZF@
enough .	>DbHHB
enquiry	@ADT[R
enrol	TIGDa@
enroll	SF9aBN
enroll in	VA<RDU
enrolment	d289VL
enter	JS?VQL
enter on	M[RJI?
entfällt	U>OTA@
entitl	H_[1@B
entitl to	CXa5CF
entitlement	La78=T
entitlement to	Ag@AI>
entre	FCa2@U
entri	WW416W
entrichten	^?7<W?
entro	kD0%<V
entro il	fF2(=X
entry of	I?KKM_
envelop	O:SY?N
envelope	aTW/9A
envelope .	T_HDP;
equal	WV;NIF
equipment	6O<QWZ
er	HKAF<i
er février	MS@<UR
er janvier	_A;PF?
er mars	U_=6@H
er trimestre	O@OX?7
eras	;iE8@B
ercole	;WBJBU
erf	^TDMG;
erfolgt	F<j<;<
erfolgt bis	?AdBCB
ergibt	Y<a6F5
ergibt sich	a>Q;H7
erhalten	/"bk=6
erhalten .	K6O]CS
erhalten sie	.;a_>5
erhalten ¤	MGKX8G
erhoben	d@3=AS
erledigt	CAU]A8
erledigt .	=FXZB?
erneuert	UF@>DZ
erreur	[<>ZE;
erreur de	a<>SF>
error	0HDZ7^
erst	>>CVO[
erstatten	NCRZE?
erstattung	7EhACB
erste	T?ZAS<
ersten	d>ICD:
erteilt	cCCCHC
es	8IMS@a
es am	XV=?FL
es bitte	cTE:EB
es ihnen	I:_:DY
es ist	@ACcK=
escrow	@G_UJ5
escrow account	>IcDK?
escuela	T:9]A9
escuela de	a@FQGB
ese	N^C=CJ
ese mismo	VaFBI<
esplanade	?>HaBR
esposito	<KDBIa
espèc	SD<ZFC
essay	8DS8Ge
essensgeld	f88Q:9
est	==U]TJ
est donc	@B9eDB
est valable	AaB<>N
est à	X^8<D;
establish	]UB@@N
estacionar	dA=CHD
estacionar en	dA=CHD
estate	UFaP9@
estate account	;G]ILW
estate of	P=d7?B
estate tax	XMDYL<
este	:>AXaD
esther	@D]DFM
estimada	WXCW;8
estimada señora	C]ZAH<
estimada sra	XT8VC7
estimado	@SVQSB
estimado sr	=6b<GU
estimado vecino	aTDAH>
estimat	TYN&7Z
estimat tax	bV4=ID
estimate	@1FFYa
estimate ⏎	<>E?bS
está	NR6J@Y
et le	SKQ9BX
et nous	KRE@CY
etwa	3Ca9BU
eu	;V@YDU
eur	m"Z:H&
eur .	S4a,YC
eur ⏎	d0aA")
eure	[8UT=7
euro	a;AYi"
euro .	YFE=e.
euro ⏎	^7TJB4
eve	Q<>A_N
even	X>9AJ_
even .	W@>W>E
even class	N?A<MZ
evening	N:8_:P
event	N6Z2_C
event :	aAF>a<
ever	=4OEa[
ever .	96R8]a
evergreen	ZD;LaA
every	;O<ArF
every day	R@DGaK
every four	CFaJG@
every month	Jb@K=G
everybody	ULN,6^
everyone	I]@OQA
everyth	G-GNa[
everywhere	J;W@D]
everywhere .	J;W@D]
ewan	=FXBE]
exactly	CD@MMa
exam :	CGLLIa
examination	_1T%3V
examination form	aAIALE
examination ⏎	T9A@=X
example	"O)GyL
example .	@?H=]]
example pay	FHLF_@
example ⏎	,X:VaQ
exception	h:?7DH
exces	NSd-;-
exces of	QA_@IE
exces ¤	RXR@D:
exchang	G=N]>M
exchange	BL2SZP
exchange on	?UACI[
excit	_BW?A8
exclud	DSEG^@
excus	B?BMDb
execut	=aGEKO
executor	I?^SDF
exempt	TKF]L>
exemption	T=<SGY
exigible	eDB<HC
exist	>YIYJJ
exit	:_<Q9I
exit fee	;fAK=9
exp	2dNHU5
exp .	??BX[=
exp ⏎	D_E@II
expect	H@s#.L
expect it	RWXCL6
expect to	==Z?Ea
expens	DAcI=N
expens claim	>Mc@LF
expense	QU@@DU
experience	B[@BMG
expir	6~""d*
expir .	VFB?[M
expir :	/aB8]4
expir feb	>aEP;O
expir jan	=bK@RF
expir on	;~2%1,
expir ⏎	?_>R[/
expiration	3g?:UD
expiration date	7a?;VI
expire	,o%%QS
expire le	BV>@_;
expire on	4W979^
expiry	0x9H99
expiry :	FhKJM5
expiry date	5_AF@O
expiry of	Q[KCH@
expiry ⏎	@aFYF2
explanation	LD[:MR
explanation of	LD[:MR
expo	E@KJaC
export	5[h5?6
ext	aSB?CF
extend	>p/<7D
extend .	<hDGI7
extend it	@iCED;
extension	EiKBE?
extension .	U[JRB7
extra	=EVN_I
extra .	P<JCa<
extra to	MKX=HW
extract	?LHJJ_
extract from	BCILKa
extraction	P?;aE7
eye	D3<N>j
eye clinic	R@LJJa
eyes	U[PBD?
ez	=WH:E^
f	F^1W-S
f .	SSFY>6
f ⏎	5JAcBP
fa	=WG<Ha
face	DY=>WQ
facial	A5FEaV
factory	:[BX>T
factura	H0M^5O
factura de	:GD_KS
facture	E@<l/6
facture du	PB:ZD;
factuur	Q=3a=;
fahrt	ZN@AFS
fahrzeug	@c><DE
fahrzeug :	BfDAE6
fail	sKH(6>
fail which	mT=5E1
failure	FA=;fE
failure to	FA=;fE
fair	)Bb3K_
fair wind	?TKCKX
faire	M6QZ;R
faire .	44Ua@X
faire parvenir	eFG;GC
fait	>K6GK]
faithfully	K<DVM[
faithfully ⏎	E?LKNa
fall	n=GPE.
fall away	:_WaE,
fall due	p96IC2
fall on	h6J6Q:
fall to	cM?@K?
fall ⏎	A@GVB_
fallen	P9?^EN
false	QEGZM@
famili	aE?-0Z
famili who	e?DCGA
famili ⏎	J6<C@e
familia	Z7T9EP
familial	>@]<BU
familial du	?AY@EV
familie	UfGI&%
familienkasse	>Fc@C?
famill	dG>BHG
family .	O7AaTW
family assistance	6TZ>IV
family court	CGGEGb
family plan	OYEQJ;
family portrait	HG?YZB
family ⏎	P^P6L=
fancy it	;PVECY
far	aY=<=D
far as	?fLJH>
far ¤	aIICJI
fare	G98gRK
farm	^N2QGJ
farmer	SRX=@M
faro	Q?APEZ
farouk	L@OEB]
farrow	[D?AHP
farrow ⏎	GH@EIa
fast	(a78[Y
father	]J:KHR
father's	O?HMIb
father's name	EBKQJc
fatima	:@W<Cc
fattura	V@BRIC
fattura n	V@BRIC
fatura	OB7]<?
fault	7h=Y5?
favour	8XeGD>
fd	?SOEJV
featherstonehaugh	@^YNH7
featherstonehaugh ⏎	Gaa=K>
feb	SK;@]M
feb :	U8>;:g
feb ?	lP:7<3
feb am	XBa?C:
feb and	MQS<_;
feb as	N>EBH_
feb at	JEGBDa
feb feb	ODBaZ;
feb for	U:]:@Q
feb is	N7EEHe
feb or	TV@>=V
feb please	gGEAG<
feb pm	S=BNSS
feb thru	OAI?^>
feb to	DHW1]I
feb ¤	m;F6N/
feb ⏎	bN?L^"
febbraio	F],_<,
febrero	OGP9[P
febrero .	JM73;c
febrero de	RKEEb;
februar	PBY3ZC
februar .	@OE7[S
februar auf	HEbAKB
februar kr	Q9bB@4
februar und	D?CHa>
februar ⏎	DU@UWF
februari	Y<L+e7
februari .	W[CQ71
februari kr	a:Q==<
februari ¤	J=a:@@
februari ⏎	].M,[0
february	SFC?^V
february !	MBCZW?
february :	J(OPNa
february ;	LXJ2OT
february ?	qH166E
february after	?9^<XY
february am	6CEGBh
february and	UJ9CZK
february at	E@O*Ek
february between	D@?@Ff
february fees	NIBaC7
february for	O]SBX8
february from	[5D;;d
february has	?IDcMC
february in	NXYFF<
february is	OE<[VL
february on	]C?W=@
february or	lB5CY0
february pm	R593[X
february so	K[OR6?
february the	QS6;@_
february then	6^9=^?
february to	I:8&aa
february unles	QcC?E>
february until	:<JBSa
february we	SXADR=
february we'll	PX8QLI
february will	a765>^
february with	=?FBdA
february without	@ZYKIA
february your	8VNSOJ
february ¤	b-HOO3
february ⏎	QA<JI_
fecha	KQ6P2[
fecha :	Ja=TE9
fecha de	H?CS<]
fed	:CdGLE
federal income	EJGFMa
fee	h-5a_/
fee .	R>(^YD
fee due	:CVd@9
fee for	L;:H]T
fee is	].5VGW
fee of	W@C6bL
fee r	W9BMAY
fee receipt	?QHaK?
fee rs	aBV/=G
fee waiv	7JVcC;
fee will	aOKEPF
fee ¤	e:?^F"
fee ⏎	K6[MWG
feed	D<ZVCE
fees	w8/T";
fees .	FO@YGP
fees :	Q^AVC6
fees and	R7UYDK
fees for	a<2Z:%
fees of	dECIMA
fees ¤	hN0N7>
fees ⏎	a;8SA2
feet	CRZIW6
fehlen	N:[?DP
fehlt	g<?=H>
feld	AU@]L9
feldman	O?Y5DZ
feldman ⏎	]FD@GS
fell	g@;=BJ
fell due	e=ECL@
fellow	H;e>C:
fellside	7YaAa8
felt	?QFBWX
female	JTH=FU
femi	K?V28f
femke	C[FVI>
fenc	]ABGV@
fence	WL^MI(
fence weld	]L[?H4
fenland	Z=:G;^
fenn	EVA?@W
fennel	CS[SA>
fenwick	H?WEHZ
fernhill	C?B_FW
ferrante	FWR:GP
ferrante ⏎	KXS;GK
ferreira	:VTX?M
ferreira ⏎	9YXaA7
ferri	[<<V@K
ferry	E_M:DJ
ferrybank	LK:04c
fest	W?K;a?
festgesetzt	WBY?A:
fetch	?[F1HY
fetch it	:=RCPa
fever	R<JJJb
few days	a>EVJ?
few hour	@?WDE_
few week	FZKLX@
fiat	[?>TFE
fibre	DJ9X^A
fibre has	FALHaE
field	aV0A:O
field ⏎	8[=?GV
fiet	9LO:c7
fifth	;PWH^A
fifty	;WBQ]D
figure	Q?aVD:
file	V_42;X
file .	aK<3BX
file stay	?KG=H_
file ⏎	CQQ;GW
filed	SO;AWP
filing	d?J8?G
fill	;M@DRd
fill a	BAJGFc
fill in	.KU8V^
fill on	SBE?D[
fill up	8aJIWN
film	9XESW@
fils	?TYKEX
filter	;C@BEe
fin	:fQCV"
fin de	L^R:A:
fin le	6X8E^3
final	P.OeU8
final bill	3=Hh@E
final date	eGE9J>
final day	DJ>A]L
final demand	ME=^HB
final notice	N?G>b=
final payment	X?8]C;
financ	MD>BJa
financ publiqu	WG>DFX
finance	XHW<RG
finance desk	bDAHIC
finance ⏎	Y1RZDB
financial aid	WJT<LB
finanzamt	K5X/6X
finca	OF=XES
finch	QZ25FW
finch ⏎	QY;=AU
find	B6ZIT^
find a	8<SDLd
find it	:<[SY=
find us	R=FHH_
findet	9;SLXT
findet am	9;SLXT
fine	j2"]<G
fine .	X?C<=a
fine and	]A?X@;
fine of	hJDAB;
fine so	aCC@LB
fine ¤	IB?e=6
fine ⏎	_PI?JE
finger	[8M^H8
fingerprint	M@NIOa
finish	"w"IVD
finish by	=MC;Cd
finish on	5p'B;M
finish up	:aDXA;
finish ⏎	>UDTX@
finkwik	bDBFJ>
fino	:/BfBT
fire	F_H@7O
fire alarm	BaHEID
firearm	E^H>HI
firm	^P@=HN
firma	E=W6Ya
first	Q7SFXP
first .	F[LQ>M
first aid	>_9R5O
first being	^@VFCB
first come	@?IKXZ
first day	4V6,Jh
first deposit	8BiAF7
first half	VDGW<J
first instalment	KFHTZ>
first is	d@>EID
first lesson	UWHFQ>
first match	VAY?Q=
first month	V2T7f2
first name	IEKILa
first of	pJ2><0
first on	<Z6XAT
first one	fC8R;>
first part	D=ABKc
first payment	S0gHF4
first prize	MGXDX<
first repayment	OBC>RZ
first serv	=?EHU^
first three	KBIFa@
first time	9CTdG9
first ¤	_JKM7?
fiscal	D>@;[]
fiscale	BaZDJ9
fish	IRJ0IZ
fish or	>AGERa
fit	aX:N=C
fit a	cAJEIC
fitnes	NX9VR?
fitnes ⏎	YZAUA9
fitt	@4"VkL
fitt .	I97OXU
fitt ¤	O;>Z9T
fitter	Y;DF[A
five	DdaJ%H
five days	URV?GC
five minut	>RGGHa
five year	-rN87C
fix	^U:2ME
fixed	Go3<3R
fixed deposit	@SQHJR
fixed penalty	b@JJLD
fixed rate	5_:?RR
fixed term	9jC=IB
fixed until	=JEB=e
fjord	H@EEd<
fk	J?YPDI
flat ⏎	@TX6OR
flight	T?V"O_
flight from	S>T?ZG
flood	0F[?=a
floor	EIO5Ib
floor ⏎	@?IJU_
flow	B_GBU9
flower	P9U=<Z
flown	Zb?=?6
flu	6I?==i
flue	SP=SAL
flue swept	U>EXE>
fly	Di,TF<
fly on	>aIaC?
fly or	@aHID?
fly to	KSFNZ<
flyer	=NCDc8
flying	TN=<_<
fob	XA>aDA
fois	ZBVIM0
fois .	EB[UG?
fois :	_<T7=C
fold	RFD=E^
folder	:LYVAQ
folio	6>PPK^
folk	MXCVS@
follow	]FDS:N
follow .	Z:ORBH
follow by	MBZQC8
follow in	?ADaGO
follow on	aV?UL=
fond	lB88C9
fond er	aJD@JF
food	J_AR;S
food ⏎	QL?BHa
for %	?<DAf<
for .	]5@T2X
for a	4d7HZP
for about	>@AABg
for all	HQCaR=
for an	?R<;=c
for another	]O1>.U
for anyone	;<GEj:
for apply	@FFJEc
for april	8=IU9c
for beginner	JUO<JR
for biscuit	FTIaN:
for by	H:P_9M
for cash	A7UCY[
for choos	WZ<LEF
for christma	NEXHU@
for collection	JY[8BJ
for coming	U>>;^Q
for days	CZ<4aC
for december	[A:WFL
for delivery	6=;NaX
for each	][A>J<
for easter	?aMOIF
for every	QJ?7PX
for everyth	UWLQI@
for feb	a>W:A?
for february	R0-g6U
for five	@TJIKX
for four	VI@FCZ
for free	WLA>]A
for giving	B;;LaU
for good	_V>S<1
for has	LDQ]F?
for her	GdIJE=
for his	QYD?DM
for home	L@GA[Q
for information	?898Am
for is	h:D@DF
for it	X'o>3-
for jan	[9U>;U
for january	Y18_FJ
for jury	BDHLIa
for keep	UFH?J]
for lett	8ME_GL
for life	F4KGRh
for lr	=aIRK;
for march	a19K=Q
for me	a8>FEa
for money	P6LPE^
for month	0jFKR2
for more	F]]<H@
for mr	NY:8EX
for new	4R7JeG
for next	U<B<>a
for night	ENFZS?
for nine	Ga<SG;
for noth	7T@UQP
for now	XN>8@Z
for october	_IEXL8
for on	E275j;
for one	G]7V[*
for only	A;DAdA
for order	D?RT[?
for our	VDIGY@
for paying	4LBkMB
for payment	V9+c;D
for plot	OBD@La
for renewal	']8WSE
for repair	G@BDHa
for return	AG?eM@
for rs	?YWAIS
for shopp	=;UaB=
for spring	W@DBVQ
for stay	=GE1bX
for taking	a[D?E<
for tax	H;CA]T
for ten	SPEZJ>
for that	EMZO;R
for the	R:SHGY
for this	UUWLH5
for those	><R<Cf
for three	IdVR9*
for to	KGH>Ja
for twelve	8bT;@C
for two	3yKEE#
for up	COZ:>S
for us	LJU[C;
for week	>WBBB^
for which	cT;HH=
for work	;da5E>
for year	:IA;:j
for you	VDSU=G
for your	XA8ZKM
for ¤	<FM>t.
for ⏎	Q=GMYL
force	4a6O;T
force until	?Y=4AX
ford	TJD>XP
forecast	L=<BAd
forecast ⏎	A>=CDe
foreign	?fFII@
forfeit	QY78a0
forget	,J3o;H
forget about	ABDgE7
forget the	EEGaLA
forgiven	8C>j@4
forgot	YMXAF@
form	8@@@9w
form .	<=YIL_
form a	EhKDI7
form and	<=FaHa
form by	78XEFb
form i	DCC?Nd
form no	C;X@H^
form of	F;M]JQ
form to	@TS;F[
form with	DPYFZ:
form you	>OFUGW
form ⏎	QX?IBP
forma	WD?VE>
forma de	RHAXI?
fort	9[FCVP
forty	8aITV>
forward	<9TN6d
forward to	PPT?JO
forward ¤	5CWJB_
forward ⏎	@DCAKc
found	UaLSB.
found .	TWEUL<
found a	eG@>EA
found no	>EeBHB
four	XFQ>KO
four of	YXHBD@
four week	O<g99R
four year	;lAED4
fourteen	c=ILD@
fourth	aSI@G;
foyer	eBBAH?
fr	+D>Y>k
frai	I?(OaN
frai de	RG2Ib1
fram	K>?_W:
frame	T:?^@P
france	;IB]GX
française	@SGGGa
frau	GUOR6J
frau aydın	WF?ZI=
frau brandt	E]LI<L
frau dr	Wb?EL5
frau petersen	@]?>DV
fraud	=ACG]T
free	"B..~R
free .	GH*PWY
free advice	_REDG?
free childcare	M[?PIJ
free entry	@UFWP2
free for	H-<:]d
free gb	BfJ?E=
free hear	CAFJe<
free month	6h<36P
free of	<DW32a
free on	:]ECKT
free plan	aFDFMD
free to	5]>>]F
free until	AAKA@d
free with	H@GDaB
free ⏎	;5;<l8
freehold	cC@@KP
freezer	<:J?Dg
frei	D[DZD>
freiburg	?EGZKV
freiburg ⏎	??HZLX
freitag	aaA@@6
fresh	7kQH;B
freundlichen	BWO@LT
freundlichen grüßen	BWO@LT
freya	kA>:?H
fri	F*'P"o
fri dec	TD>H@a
fri feb	G@B^9U
fri jan	T=>B@a
friday	XBeE+B
friday before	^QDEJ@
friday december	X<Z5>P
friday february	>QaS>3
friday march	SQZ7BH
friday th	[@X>DA
fridge	A8NF:d
friend	GJ/UcA
friend .	aHC?<M
friend of	/E*Y[[
friend ⏎	MZ?FX:
friendly	_DC=PM
frist	aT0A:L
fristgerecht	LZ;ZF3
from	0L@P]e
from %	G@DIYU
from .	M:T3Ic
from :	?UIKST
from all	N=YDAU
from am	9HD7=i
from april	JTR>.W
from august	R@6OGa
from aunt	AaD<@R
from check	WF?UFA
from date	DFEHMc
from dec	WQGUE?
from december	VHN<YI
from feb	?ATBYU
from february	7UBBQ]
from jan	8OaWXD
from january	JXT5WI
from july	B@Q=Ka
from june	@QHBL]
from last	RCa;@W
from mar	WAT<[M
from march	S5A=Fk
from may	?FYDVS
from me	WH@_A6
from midnight	C?HABe
from mr	SF@aH<
from mrs	>@E^Z>
from ms	?LGcK@
from nov	>@TS[>
from november	28fS<S
from october	?R];BK
from our	=SWFYH
from pm	8@F?Ai
from r	9N>@dC
from september	R:STHN
from sunday	:AWYBS
from the	NR0R6a
from then	Ka@MO3
from this	TVF?EO
from to	EP0CLa
from us	U7WUHP
from you	da<@AA
from your	QN"o#K
from ¤	"A'S~E
from ⏎	:aBP9L
front	UGX6IQ
front .	NGB?_=
front and	MVAQY9
front back	eG>>CA
front desk	DaWJ=E
front tyre	A<HD@f
frostline	@CVFUW
frozen	NH[;Y@
fruit	B@HE]U
ft	XB2>BS
ft ⏎	Z:6D3U
fuel	[NN@]-
ful	F@FIKb
full	?PI_PH
full .	)E;_^X
full amount	eLG;BI
full by	o:@2K9
full days	GKC_J=
full fare	FdIED@
full fibre	E<JF_Q
full on	FD>_KO
full payment	ZGW>KC
full price	TLJ@YG
full year	B?@BUb
full ⏎	=[;P<U
fully	0DIjTA
fully insur	SAKGa>
fully paid	7SHgA7
function	NL>DA^
fund	NPaF.B
fund .	UJ7TDU
fund has	AUY?WA
fund hour	[KBUK>
fund in	RFDaI>
fund ¤	V@F[=8
fund ⏎	88nA=O
funeral	b=0aR2
funeral director	lE8DHA
funkwerk	QIZ<JE
funkwerk mobil	QIZ<JE
furniture	OCM3ZZ
further	V>Fe2D
further notice	aJB9BT
further payment	PAN]G:
further to	<>VZIT
future	P?I>VX
fällig	^:6Q%V
fällig .	hU61D5
fällig am	U.AY4M
fällig zum	O>VR>E
fälligkeit	X>,Y>>
février .	CU"MHZ
février au	C]GFX:
février ¤	O>a6;;
février à	O6>9>d
février ⏎	LSNSN?
för	^3FY:6
füllen	<KCEGa
füllen sie	<KCEGa
fünf	@ZEXDA
für	STD'NT
für das	QF;05a
für den	UN8V=N
für die	NF[)7V
für ihr	<CdEE@
für ihre	aTM>G<
für sie	?ZBDZ:
fürs	YAB?JX
fürs zweite	YAB?JX
g	IW81[Q
g .	YK;6NX
g ⏎	=_QNS9
g'day	6ZRTFL
ga	aT<K<K
gaat	V>;ZZ4
gafa	@@ABcB
gal	e=7AQ7
gal ¤	WD@@[C
galette	J64RaM
galette des	L=>9XX
galway	SWO6QD
galway ⏎	QDV<TK
game	R^75LF
gannet	?HJaWC
gap	WJ>a<1
gap .	]NKHE>
gaps	T9AGWZ
garage	WW%N.Q
garage ⏎	KR:R=V
garanti	@*Ua7P
garantie	1_Oc(+
garbage	aILGJD
garden	HEHd*U
gardener	^P=P@=
gardener ⏎	YS>RC=
gas	Q^"SDM
gas bill	SG>]M4
gas main	JDMLHa
gas safety	Ec?;AK
gas used	aJKBNJ
gas ⏎	]T;K<R
gate .	YWR:8H
gate code	X3E^@L
gate on	IOVD=Z
gate will	W^GDI>
gave	%SX]CP
gave on	@<@[E]
gave us	7PUQRS
gave you	=iHDH7
gaz	U;@SA]
gb	0VJaPI
gb plan	RKB[H9
gb ⏎	BhGAG6
gbp	T:?Mi/
geachte heer	>VMSW2
geb	CWB>EW
geb .	CWB>EW
geben	cN75FN
geben sie	YEG>JW
geboren	GLV:;X
geboren am	;OR@?Z
gebühr	_84RY2
gebühren	^A=M@B
gebühren ⏎	^A=M@B
gebührenbescheid	eE=@EC
geehrte	:KYTFQ
geehrte frau	;IaUHM
geehrter	YPGQ3E
geehrter herr	YPGQ3E
geen	R2.NVa
geeta	ADG>Lc
gegen	^@L9Z5
gegenstandslo	O@=^H>
gegenstandslo .	O@=^H>
gehalt	7888Dk
geht	W;T9IU
geld	h1KDC1
geldig	6c95a9
geldig tot	9[<:^?
gemeente	HUOQ6N
gemeinde	V=Q8@S
gemeindesteuern	[BUBD;
gemeindesteuern ⏎	[BUBD;
gemeindewerke	^GU6F@
genau	U^<CF@
general	3h=RNJ
general insurance	=YUVE>
general meet	<FGMKd
general rate	fKJCL<
generat	Xa?OG3
gennaio	UZFK=2
genoeg	VU9VB:
gentile	DQVD7X
gentile sig	E>;cIC
gentile signor	8X8:D[
gentle	aSFCJ>
geprüft	S?QUH>
geraghty	[>[ELB
gern	Ja?PEE
gesamt	gE=<BA
gesamt ¤	gE=<BA
geschlossen	B<=WB^
geschlossen .	B<=WB^
gesperrt	T^EAD:
gesperrt .	T^EAD:
gestoría	c;N;?9
get	C6a+v;
get a	E@IIl8
get from	_AS@BA
get in	8<[@<c
get it	a>@PMN
get on	:N[9SR
get the	HUO(^B
get them	?:UDZT
get you	>aLKIC
get your	QE>FVW
get ¤	9-n3_4
gethin	6[FVDJ
gets	s;O2I<
gets you	OWVV?7
gett	?YT0QS
gett your	HbMJK=
gewohnt	CGV[J?
gewünscht	CNCaJ>
geyser	OACaG9
gezahlt	I>a:;=
gg	AcJCC>
gibt	L<;<Ya
gibt es	:DBB[X
gift	"m5OJN
gift card	+aGFSJ
gift of	FXJXK>
gift subscription	CXE<FW
gift voucher	:g;;J:
gilt	Dh93=L
gimnasio	8N:K:a
girl	a02_6A
girl hostel	R?=^H?
giro	W:4XDQ
give	T[<CNN
give blood	CEJHGa
give it	<[QI6[
give me	8[BPCY
give the	U_D9;I
give us	3qC?B4
give you	aBQC]-
given	VU:HKN
given .	QTAEV@
given :	>MZFHS
given in	?DVMHX
given name	HdKIJ>
given out	RZBZC1
given that	?FFKLb
given to	X9;=_N
giving	#@ZR^P
giving notice	E>DWHU
giving up	?CGVMW
giving you	>aW@N9
glad	QL?XDP
glad to	SA?YES
glass	O686Ok
glov	=AH@Pa
glycin	S:VNAL
glycin ⏎	P;WOCM
gmbh ⏎	JO9SBV
go	aN.DVN
go !	^K4X;8
go .	RL5K]C
go ahead	;PCZa@
go back	aII.UL
go by	XYEHT;
go in	BSYAY>
go into	Y@V?U@
go off	g59M4R
go on	[W)+FY
go out	OHS1VT
go through	_T@=H@
go to	OCT>7_
go up	DRH]Q@
god	J;;Ta@
god bles	B=?Wc9
goes	L8fLFG
goes back	B9[CZC
goes from	736W<j
goes in	Y?VCUB
goes on	-KRg@J
goes out	_<GPCK
goes to	s,]7.7
goes up	<BcCUK
going	;c^G_"
going back	=BdADC
going home	OaKKJ@
going to	aKOIE;
gold	X@8[ME
golden	NM?PZ<
golf	VT<a>5
golf club	Z;B^A=
gone	6]NTSF
gone .	<HLY<]
gone by	AeHFC?
gone on	@aGCR<
gone ⏎	>CbETB
good	4sF?JB
good .	?bDQA=
good after	CcGLFB
good day	>KEaXD
good for	3o=1XC
good news	L:cKOD
good on	cNAFA;
good through	1Z:R[?
good till	:MJD[S
good time	BW>Y?N
good until	Ai7)JE
good up	DVEG[@
good ⏎	?DXEL[
gorse	<YN@AZ
got	=LVd-O
got a	DH/NOa
got it	V<9d@6
got this	>W^HGA
got your	HLE^5Q
govern	M_DVL9
government of	=WCRFP
gp	HS;<E_
graag	h955=R
grab	Qa8:]7
grace	kL70;F
grace .	c=IBKF
grace are	b?DEME
gracia	PI<b:6
gracia por	9SFbEA
grade	bGTF7B
grade :	R=FJH]
grade ⏎	W:QMDO
graduand	cDA@LB
graham	XGJ=MU
grand	I0AXeG
grandad	ZAH@TS
granite	CZ>4=_
grant	4gd"PD
grant .	Fi8<CC
grant for	8Ya>BO
grant of	[=HAVT
grant on	OZVEJ=
grant ⏎	H_J@EN
gras	X75DW[
grateful	k>?BG<
grateful for	bHFGLB
grateful to	aDFIKG
grati	*HD,iM
gratuita	UKC=[L
gratuite	<7C9Tc
grave	]aAAH8
gravel	g?FB@>
gravy	V@OCIX
great	UW4UY/
green	Ob)QI;
green ⏎	A@BBSa
greenhouse	X>NQHO
grey	9FTP>a
groet	DbQ6AE
groetj	Z:7<=_
gros	E>d==Q
gros pay	PJZEH=
ground	c6+,K]
ground rent	u364?5
group	RT(6M]
group ⏎	e478AZ
grove	D>@FPc
grow	ZC;ZU<
grower	7?f=@L
grown	Y8U;:T
grown ups	U@XCBJ
growth	>DOAI_
grundschule	IABS@[
grundsteuer	eD8?EE
grundsteuerbescheid	^@:TB7
grupo	T>>AaO
gruß	Si73D6
gruß ⏎	EfA<I>
grüße	:WOaBD
grüße ⏎	;CGZLX
grüßen	@YMMKP
gst	c6=Ja&
gst %	]ZKCN@
gst ¤	QF<RZ>
gst ⏎	a<E=WC
gstin	PNI<L[
guarante	4X0dIF
guarante until	<[BI=S
guarantee	#^,_4W
guarantee ends	E_HDH?
guest :	ID>PKX
guichet	_WCAF=
guildhall	<AMYCX
gulf	ES^@GD
gull	ZI?JLR
gun	X[?XF;
gunsten	LAa>A@
gut	]=DZD<
gute	3HVP;a
guten	LPLS8N
guten tag	LPLS8N
guthaben	":vW<8
guthaben von	;HdCJI
guthaben ¤	4Ca_B?
gutschrift	89k:<=
gutter	F:9JcO
guy	dEDCD?
guys	cGFBKD
gwen	8ISL9a
gym	FU9Q]4
générale	UC@AIZ
göttingen	W]LKL?
göttingen ⏎	W]LKL?
gültig	(m-<R<
gültig ab	DZDA@O
gültig bis	8b9LS-
gültig vom	=c=9U4
gültigkeit	?d?<IL
gültigkeit .	B_B?JO
h	["LO5^
h .	U5LF+_
h in	IFFYZ=
h on	WG>SJO
h à	=D?@Bf
h ⏎	J@H,4k
ha	.PaPY<
ha sido	<=XU[:
habe	_<<;G[
habe ich	TBC?H^
haben .	NQ>WAO
haben sie	HFa8?O
haben wir	IQ0OA[
habitation	ST;5EY
hacer	6:^[@8
hacer nada	9AaQC=
had	^F:ESP
had a	VI=?VN
had been	VSLTD=
had it	YR>CFS
had no	bXE=C=
had to	@F_CGP
had your	W5VNUH
had ¤	aA;BJW
haddad	DUH:H]
haftpflicht	YPS?EA
haggi	?FCE_N
halben	ACBBb<
halben prei	ACBBb<
halbjahr	VUA=FQ
hale	H=C]TN
hale ⏎	I>D]TJ
half	k+>?g<
half hour	DOCaU@
half is	aFEJFD
half now	YCGFZ7
half of	RAIW9P
half off	C@IFc?
half on	NA]:CS
half price	4N7.s)
half term	VD;SXF
half was	gJ>AFA
half year	g39;>^
half yearly	_EU@D<
half ¤	mG>;?6
halfway	?[aAA<
halfway through	?[aAA<
halifax	RSP<GN
haliford	[PDEW;
halina	IS[>>:
hall	MPL39b
hall .	Z?[<BF
hall february	?@IG[W
hall ⏎	O_//>W
hallo	NTXR(=
hallo frau	;R[SF@
hallo herr	Ya>CI<
halv	bQ87>R
halv :	SJ?EG[
hamish	Z@GFEX
hammer	YMPS56
hammer ¤	aKK=A@
hamper	7>P9aX
hand	aGMK4H
hand .	_WA=EJ
hand back	9RH]FU
hand by	^UDIK>
hand in	PNU?EQ
hand it	D?bX=D
hand out	V8H;?^
hand over	bSJ<BD
hand the	S]?@EJ
hand your	BbV=E9
handl	YC9a<<
handy	P]Y6B:
hang	>SOK8^
hannah	?GS5Cd
happen	aDAT6H
happen .	Q<SXFO
happy	PeQQ&<
happy .	^CAXG?
happy birthday	>c>89X
happy to	bFCD?M
happy with	MB@XEV
har	?O6c:>
harbor	?EITL]
harbottle	@@V[S@
harbour	LRJXN=
harbour council	WWI@IB
harbour court	QVXBJ<
harbour office	>L>bAJ
harbourmaster	V=AXEB
harcourt	N[HTH<
hard	dA9S=J
hardship	XIGXK>
hardware	ND?[X9
harold	T??AD_
harriet	>X@CG]
harrogate	@;ZZSC
harrow	>I>:Fg
hart	=XY?EN
hartley	XU>YH8
has a	E3U0Jk
has already	S-KGBi
has arriv	W?aEH>
has been	9=LiIM
has chang	2Q:ZGW
has chosen	GTSYJ9
has days	EbHDL@
has expir	?[JAUE
has gone	7_:^C<
has not	fRN4C5
has now	K?YTCI
has pass	D[YCH@
has reach	?HEUYS
has set	JEYWG;
has to	lQ2"SD
has your	@TBbL<
hasn't	f_C,8-
hasn't been	[a89@:
hasta	TI(RXD
hasta el	PL1WIJ
hat	Q8Xa0A
hat sich	:BAfB=
hatch	^8EQEL
hatch ⏎	X=KYKK
hatchback	JdHJH-
hatchback ⏎	U_EFB=
hate	Lk>1G4
hate to	NeE:B@
hauptuntersuchung	<h=?@:
hauptzollamt	U?9WBU
haus	9U<TRS
hausratversicherung	AU=TGQ
hausverwaltung	T1_M5.
haute	DdGEF:
have .	JTaAL4
have a	FI"OcR
have agre	6XaAEN
have award	;VQaK@
have been	8VHcRH
have come	TFV>ER
have found	^QBHG?
have gb	?IDBWZ
have gone	;iFED:
have had	KS<XCP
have it	X^Q,5C
have left	@e?DA;
have moved	UZSEC<
have no	^Y<:AG
have not	j>=@>G
have noth	@TT[K:
have paid	R@]1AN
have receiv	H6a[C:
have that	aLFLE<
have this	hP:;C8
have told	F?Eh>5
have two	?MHF]J
have until	aM<D[4
have won	=BYE]B
have you	PF;YZ7
have your	[40TE_
have ¤	X3X5:R
haven't	a^:&EG
haven't had	O<EAaR
haven't paid	eAEKK@
haven't seen	RRC@QO
haven't used	@RHI<a
having	RRTM9F
hay	h<=>B;
hb	WA[7;H
he	T-WKLS
he is	U?B?UV
he'll	,OQQ?a
he's	LSPM3Q
head	aZ?KG3
head .	aCCAW3
head up	1m<S64
health	8YL=-d
health card	AaHCDQ
health care	F?FKJc
health coverage	>R]@KP
health form	F8=<Dj
health insurance	OcFGL;
health medical	<M:RG^
health plan	[F@9Ga
health ⏎	WRC@FQ
healthy	UO?WI;
healthy pet	UO?WI;
hear	6YGFWY
hear about	@@ORJa
hear from	DX>2N]
hear noth	=]YFG<
hear test	HBHLaB
hear ⏎	<QBIYT
heard	JaO1MJ
heard from	OaT7A?
hearth	TGB:RZ
heat ⏎	aPP9H:
hebben	V63b:H
hebt	HQNR@P
hectar	JH]>KA
hector	8UBaCD
hedgehog	@RCaD:
heeft	IKMQ4U
heel	PUB@QN
heer	8VMPWJ
height	R^COF?
held	J1R-]^
held at	PaRLI@
held in	:;AEUf
held on	89V;Ob
held until	a;B8^6
hello	?WXX*L
hello mrs	GR]QA<
hello ⏎	X9AHB_
help .	La?9AT
help you	BP@DVU
help ⏎	2UNaD3
hem	=TX9@T
hemi	?b@TE;
hemo	>;@i?7
hemo tramitado	B=Fe@9
hendrick	><Z=Fa
hendrick ranch	<E^@FT
henrike	@KHBYP
her	XWQA;I
her by	9_HH@N
here	aLF@^4
here .	aOHFW4
here by	p98<E6
here is	HVRYF8
here's	A)Q^^>
here's a	A=Aaa@
here's how	=>aRH=
hereby	LE@6Ge
hereby given	U?D?JZ
heron home	TDSSH=
herr	YYVB#<
herr adomeit	>aU>I@
herr yıldız	ZM8KFR
herrn	O]NP;5
herzlich	;AI?Jd
herzliche	A>AbIM
herzliche grüße	A>AbIM
hester	?UAJI_
het	cFE="W
het bedrag	d5W1>4
het niet	aGF>JC
heur	eBG?GA
hey	Y[DHF:
hh	@XTTM>
hh ⏎	DVIWN@
hi	TIPa0I
hi !	Pa=P<:
hi all	cKB=AJ
hi anneli	^a3;6H
hi bronwyn	>YSVD@
hi gwen	HEYXG?
hi its	S=BOFZ
hi margaret	PC=^HD
hi mr	U<E_DP
hi mrs	GQ>XBU
hi priya	A?IQKa
hi rosa	YGFXK;
hi tanvi	aU>;@;
hiermit	MP7[CJ
hiermit bestätigen	E3BdJS
high	RC<JTZ
high commission	XQRMD8
high school	L<FUHZ
high street	;AKJTa
higher	bEC?JN
hija	UVX>I7
hill	_H-FOU
him	Q7IYKM
him a	V<?_?7
him by	8DZC[U
hire	ld&"C4
hire of	dTCAB6
hire purchase	3dB7Ha
hire ¤	j7:9P6
his	NP7Y@N
history	Y=:TDS
hiya	NWSWH3
hm	BLI-Ua
hm revenue	MCF7[Y
ho	GaIDBC
hoa	^8ARCM
hobart	FQ;M[F
hoeft	)*Sg<X
hoeft niet	<59aE[
hoeft u	?<EaGN
hoekstra	La=YA4
hoekstra ⏎	:^?[D7
hof	WO<DY9
hoi	PP4Q7X
hold	QCS6XO
hold .	B?B]NZ
hold a	IK:^@R
hold an	aEG?LO
hold for	CJFFBa
hold it	[OO8RF
hold the	aOK7?A
hold until	<ND>RY
hold your	i=F35J
hold ⏎	NINF@[
holder	8aZ1NJ
holder :	<hUF4<
holder of	MKM9_H
holder ⏎	=<cB=Q
holder's	FR_II;
holiday	V3l5EI
holiday .	a4]2=L
holiday :	GXBYT@
holiday pay	BV_CI@
hollin	=:5CAl
hollow	]BJP9E
hollow homeowner	SGBZI>
holloway	@cUAK6
holy	FAKKHa
home	X?=XMM
home .	E2YQJV
home and	aQGCH;
home help	6FKcHA
home in	7NX[AN
home insurance	VTMVC/
home january	J<JD?d
home loan	S_U7<7
home on	fE87?T
home ⏎	ZF0R6T
homeowner	QQIUZ<
homeowner association	ZCRUC0
homeowner ⏎	H@IH[T
homestead	@R^FVF
hon	[V9O7E
hon .	[V9O7E
honda	MK>6Ga
honour	[^?:?7
hook	TZJEF@
hooray	C<S>?b
hoov	A]JXF<
hope	HTUO3R
hope the	TUKWL;
hope to	<LZ?Fa
hope you	>NZ=KY
hoping	bD<W;:
hora	8PCWDX
hospice	_BI:?R
hospital	O7>X-b
hospital ⏎	U./U=a
host	a^@>?;
hostel	W7QW>7
hot	2dU:R@
hotel	LCaKCM
hotel ⏎	S4Z=RU
hour	@N^3PU
hour .	;OH@X_
hour at	K?TaEG
hour before	B?HBJc
hour free	Dd?;SD
hour late	ALaGMC
hour of	KaXCV4
hour ¤	qCB.D7
hour ⏎	cNEIC<
hous	W>XJLG
hous association	DDZ@MX
hous benefit	aBK7FA
hous payment	USBSM?
house	RQN1aD
house .	SP/CZI
house has	V?]KD?
house is	AJ?bFJ
household	N1V,Fe
householder	=6FDaV
householder ⏎	EAKIa@
how	HNRQ?R
how long	A]E?CR
how many	@CFJIa
how much	G[<^H6
how we	A:DDBh
hr	"Zd3XF
hr shar	@]TDH=
hr ⏎	=QU:YM
hrs	?D]G<W
hrs ⏎	OEa5BM
hst	aCE?RB
hst ¤	dFF@FD
hugh	9]EGGT
hugo	B<Y>Bb
hui	R<;NZN
hui min	O=;PZP
hull	A]CRV8
human	=[>?E[
human resourc	?a?BIV
hundr	;7Fa>Z
hurry	V4O8c1
husband	;bBCKF
hut	SR8V;K
huur	Y8=RBW
huurcontract	?]CCHL
hx	;aQBIU
hydro	]G8SJ9
hydro ⏎	OI?aKB
höhe	N<[DY6
höhe von	N<[DY6
i	eMUCB3
i .	@ZJGGV
i am	1NS<^V
i can	CaECT;
i can't	aQIHB:
i come	j7<>E=
i do	_W=>Q2
i don't	aTFHG@
i e	bG7KR7
i go	aIEFDF
i got	_CF>HR
i have	LB<?^S
i must	D^VBJ>
i need	]J?[<2
i owe	9IhA?G
i shall	UaJIL<
i will	PFX9CU
i'd	lGH/3?
i'd be	cAACDG
i'll	N)kJF?
i'll be	aICKDB
i'll put	=@eFDA
i'm	]?aN%:
i'm afraid	TaVEH7
i've	aEKW(L
i've been	>eHKJ>
i've got	JYFUH@
iban	R8UHCQ
ich	cL==4Q
ich bitte	VFF@LX
ich den	AgC=I>
ich die	N?AZET
id	)TLMBh
id .	[;LN@T
id :	:1P1Hn
id card	SUC?DP
id ending	HGFaOA
id ⏎	7_O7CW
identification	>OEBBa
identity	>N==@a
idioma	W>ANY<
if	b]1-YL
if a	9IWYLZ
if any	3LP]=T
if it	MOaP.G
if it's	UgD<@8
if not	[78+d1
if noth	ZWX=C8
if paid	n?=/L:
if receiv	QE<?Ha
if that	_MU7@>
if that's	Z=C>F]
if the	_U?K1F
if this	u/+)T=
if we	T_@:Q@
if you	@e?"_V
if you'd	NUB,E_
if you're	XE<U+V
if you've	HH:aX7
if ¤	^DDUI=
ignatiu	I<]>>Y
ignore	A8DkW-
ignore if	cJH=MD
ignore the	+B<sF7
ihn	aU>0@K
ihnen	3;pHFR
ihnen am	BEZXM@
ihnen bis	5>k:@=
ihnen ¤	2AkBJB
ihr	*aU8WO
ihr anteil	X=ORH>
ihr konto	?3b0W7
ihr personalauswei	GaKJMB
ihr vertrag	?G@^ET
ihre	ETYD=N
ihre abschläge	XH<WHE
ihre bestellung	??[QEV
ihre kündigung	0X5_BG
ihre rente	7@i<GE
ihre vorauszahlungen	ZDU:GC
ihre zahlung	Z@?SDB
ihrem konto	P:S^82
ihren	LEK?[S
ihren gunsten	6FgBFD
ihrer	"QUbY7
ihrer kündigung	EKA_H;
ii	UHO7Ba
ii ⏎	WJQ=JO
iii	Y>FULL
ik	b?=?>R
iker	=]DXD@
il	]L>L:P
il .	H8UPB[
il aprile	E=@YI[
il febbraio	9N5iB1
il ne	=aD<VM
il reste	^U@<F?
il sera	7JT7aW
il tuo	>aESD:
il vous	UaCEI<
il ⏎	R4MT>U
illnes	?GWCaA
im	IQJ@aJ
im auftrag	=VCaK8
im jahr	8W[CEM
im monat	CbQ9A<
im vereinsheim	_?QL:<
imag	ADGDKc
immer	BSMS;R
immigration	L=90Am
immobilière	YWJ@LB
immunisation	C=HFFd
imogen	?PbABI
impayé	k>@5C@
impfung	?=BCGb
import	aZ?AD<
import vat	dJ@CG@
important	LP<=[P
important notice	EVEF[@
importe	a%JP5L
importe :	b;Q:C;
importe total	9E@aLR
importo	L?QXB@
importo ¤	TA4[DB
impos	bJH>ME
impound	]?@[>;
impuesto	NG@UEU
impôt	b>J4<O
imran	XC>=SY
in !	E<aZA1
in .	ZA;VQM
in :	aN;P8J
in ?	TCVBZ9
in a	[F:J[F
in advance	ia2<>)
in all	cU7==G
in an	aH8@a2
in and	]E0_EE
in any	PP<CZP
in april	DfGFK;
in arrear	i:4RE@
in at	XKL5CU
in before	Z>?UOK
in bremen	G?[BGS
in by	l9=HR=
in cash	DMPaQ/
in credit	L1dPC5
in days	aMH9X>
in de	3S1RZR
in der	F=R@7c
in die	P_;=FI
in drei	HIZ;DS
in england	@GLBOd
in for	ITF4J[
in force	5]6P;R
in four	_C<XG7
in full	8KKmB@
in good	ZT;T<J
in hand	NZ>[E7
in höhe	N<[DY6
in it	^]?9A8
in january	cM42MN
in march	P[;SCC
in monthly	U;Y7JY
in my	bC:::W
in october	X<LUHN
in on	02GmPP
in one	mB;N:8
in open	@BEWHX
in our	OFW(MX
in place	9ZBCWS
in re	PA]<HH
in so	ZZEBL@
in solidarity	E84a@[
in store	8=;QaT
in term	W]MEN@
in that	O=IAVY
in the	LBJMDb
in them	RQX==M
in there	OYFXH?
in this	Z^L>A?
in three	^6PNH>
in total	hA?BE:
in touch	@>aaG8
in tre	V8VOE:
in twee	XAR@EB
in two	TROMM9
in with	;[VCW9
in writ	-Y9<>d
in yet	_WBD@=
in your	"Q~#[I
in ¤	G8Q4S^
in ⏎	ZFO19Z
inc	C@GPaI
incasso	G6<d@K
inch	G@IGbB
incl	a=?LRO
includ	M[XPX%
includ .	NYVQV0
includ ;	VXF?KA
includ feb	=WHRY9
includ in	EBbMI<
includ ¤	UAa?L9
includ ⏎	@ZJFZB
income	R+OGD^
income tax	D7LSFa
income ¤	HFcQI;
income ⏎	AFDGJc
inconvenience	?E[BK]
increas	W?<ZIN
increase	5P_JAR
independent	V[GNI@
index	<W@XFW
individual	>DCAKc
ines	U<:U:a
ines ⏎	VAK[J>
infant	?CaCMS
infirmary	M<IDIa
infirmary ⏎	P?JDL^
inform that	U^IIL:
inform you	>NOEXX
informamo	WX;MB=
informamo de	WX;MB=
information	3>/J=t
information .	E=CBEe
information only	?IC^LS
information ⏎	E;>;Ei
infringement	V<:cB7
infringement ⏎	Q=<bC<
ingreso	MCa5F8
ingreso en	RHY:G=
ingrid	<S]GWM
injury	;PaELE
ink	GcIEP9
inkl	:;=aGa
inkl .	:;=aGa
inkomstenbelast	SCV<CC
inmobiliaria	?R<RHY
inner	OVAWB>
inner harbour	WWI@IB
innerhalb	X?9RES
innerhalb eine	^G@FIH
innert	[BUBD;
innert tagen	[BUBD;
inps	M>b<G=
ins	J>P?^J
inscription	]QB=Y:
inside	BZ8QWK
inside .	?BA?^Y
inspect	.SOT=X
inspect on	AWZ@IL
inspection	EWL1=a
inspection ⏎	?LZGBU
inspector	?_@<@Y
install	7e=4aE
installation	:8P]ZN
installer	X[M:H5
installment	t/#R>"
installment agreement	]B=UL=
installment of	l?9;I6
installment ¤	a>6UA9
instalment	t11c<"
instalment :	KHI?Ma
instalment is	i>9?K?
instalment may	aJI<IE
instalment of	OKI[O6
instalment on	ZB>UMG
instalment premium	]@GRNB
instalment ¤	[:XA:?
instalment ⏎	f@=DCB
instead	5ERINe
instead of	7KSDS^
institute	Y9Z?HH
institute of	bAFFJE
institution	C]F?YP
instruct	f4TS<5
instruction	.QRb6H
instruction :	CFB^@Q
instrument	U:AAGb
insur	Gs@&N9
insur .	SMLC[>
insur :	1e9:GX
insurance	EsE-OC
insurance .	?UEBSX
insurance :	FbLJO?
insurance broker	JX@OW9
insurance company	Ea@FLP
insurance ends	@SH@EX
insurance paid	TDOUK/
insurance policy	AaHGMB
insurance renewal	BbMGO?
insurance ¤	OJY8ES
insurance ⏎	EjS?.>
insure	;IMIaW
insurer	=_Ea8<
insurer .	:ID^GP
intend	<Sa@FM
intend to	?ZaCH:
interest	dA^">K
interest %	UQVHH=
interest .	aYK>P2
interest added	DIC<Kb
interest at	XZBDC=
interest free	[WEBS9
interest from	VAZ>CJ
interest of	U;aNF6
interest on	OOY;=Q
interest paid	CB;=Jf
interest rate	dT7LG;
interest runs	kB8EF<
interest to	;<c=BP
interest ¤	Z6U6ES
interest ⏎	AV>AK]
interim	RD_?F<
interim dividend	?GaHHE
internacional	@RFDaI
international	IN7WZE
internet	AVT]N+
interruption	MBG>Ga
interruption ⏎	ABIDIa
interviewer	B?FI>c
into	EWp3C6
into a	YPL=N<
into your	+5}'=-
introductory	:^E=[:
inv	O9Ee80
inv ⏎	QD8aD<
investment	=N;CV_
investor	C>]>Y=
investor ⏎	J@^BB>
invit	5<U>Oe
invit to	A<HJUa
invitation	K2:TbP
invoic	Y@GGNV
invoice	c*(r2*
invoice .	;QSJWS
invoice :	T>?a>9
invoice date	p<5/EL
invoice dated	?LaRNF
invoice dr	J?E]FD
invoice due	6A:mD5
invoice for	g=7MC6
invoice no	]<;>JX
invoice number	CJD3Le
invoice of	_EDR@>
invoice receipt	?MIcL?
invoice ⏎	p5+@8L
inès	?I[P:Q
inès ⏎	CU^?G?
iqbal	EZSWH?
ireland	P^K7S=
ireland ⏎	TaL9A?
iron	TR>UAH
iron shed	=ZIYF>
irs	NG>IIa
is	RULL8Z
is .	M4Q5:j
is a	VRIN<L
is about	@gXEE1
is added	e@OIB2
is all	XF:_?=
is an	?ZKKPP
is and	R>HGZR
is approv	E>M@^T
is at	aI89LK
is attach	A[S]B4
is back	=VE@[K
is being	#M]OSP
is book	OT336^
is by	YEQ>CP
is cancell	767oC>
is chang	2L<jD:
is clear	h>@IG;
is clos	3^8^9Q
is collect	aSE>A<
is complete	4=RV:a
is cover	Qa87FP
is dated	M^XDA;
is december	g>CBC=
is down	V9CZ<L
is due	RHa')b
is enclos	^L5LAT
is expir	ZTG@B?
is february	_OFO1B
is finish	=OEaF;
is for	6DPWE_
is free	=890^g
is fully	<JEcKD
is fund	EdGIL;
is gett	IT;ARW
is going	LKaU<1
is gone	;SWVBO
is good	0u:13A
is guarante	P?Ac>9
is held	G;CG[a
is hereby	;YFGLX
is in	<RTGPO
is includ	NCaSD9
is january	78XQO[
is late	]G=CFT
is leav	=W>EYV
is left	;f@ZE:
is lost	Sd=7:7
is march	Y=?Y<J
is nearly	,sO4J)
is need	=9U[;Y
is no	EPWO:P
is not	5UPWNQ
is noth	%._UDd
is now	SANS6S
is off	aaS=??
is on	25OYdV
is only	Pe?<M1
is open	KJD@:a
is order	VER>HN
is over	Oi:GL(
is owed	8CV[FQ
is paid	NTRH<K
is payable	E7ZTKT
is r	_>;YF9
is ready	H-4N;l
is receiv	n9<CJ7
is register	HaK?EK
is replac	aEJ<JS
is requir	KW6S>J
is right	4L[8Ca
is runn	@[GXDN
is set	=P>JAa
is spent	Qe:DD6
is still	YGJ%Ga
is switch	DiK9B>
is taken	K:@4Aj
is that	RYHHW@
is the	DaITO=
is therefore	8T^CFK
is to	]>LC7X
is unpaid	^=FCIY
is up	Ge/HKC
is used	WN>XJ@
is valid	4pAN;6
is verwerkt	>;WWFV
is very	=_CPGJ
is void	VOGWI:
is wait	9>X=[V
is what	YM?VK?
is withdrawn	KEBbEA
is your	"TjXP3
is ¤	~1I8/%
is ⏎	^A?<JU
ish	QK=<OU
isidro	H?YBGW
island	=?DC_M
isle	:aaLHI
isn't	YIU"LS
isn't here	aDEFLD
isn't paid	cJBCLA
isn't there	9FgEH@
isn't with	IEWD]=
iss	G_JKK?
issu .	C9>cEX
issu :	JPB4G]
issu at	H;JHLe
issu by	QQ]?JC
issu for	8UCEaG
issu in	>VBaEC
issu on	U_W6B;
issu ⏎	Za;K>C
issue	Ia:NAL
issue a	TS?EHW
issue date	W]Q3FD
issue feb	HcMLK=
issue of	6NAVVT
issue ⏎	@kGGH5
ist	VHEa1E
ist .	ZD=>GY
ist am	^B+W>M
ist bei	F7ZcD<
ist bis	TZJ:?K
ist damit	;BU^B=
ist der	UIG6C[
ist nicht	?P0dCI
it	dZU<4G
it !	V<>P<[
it .	IWS@6Y
it :	^PA<IJ
it ?	VJTIV4
it again	<]KWAK
it all	RGY?@O
it and	bUK29K
it arriv	fG<?JI
it as	CCUaJ<
it at	_QV6S/
it back	2TQN9^
it before	NXFVQ(
it but	[OCAW=
it by	Z>U%(^
it came	7Mf>B>
it can	@aN8a,
it can't	=XYEGH
it come	aHN<>O
it cost	MaB;CQ
it could	e@@FKA
it does	8Va?HK
it doesn't	T;YaEP
it ends	JbLGNB
it expir	J_MHM>
it february	gA@=B>
it finish	>HD5Bf
it for	BaILPH
it goes	IL_T1D
it has	LZMR<E
it hasn't	QaP@EA
it if	LHZ?EU
it in	TJQS*Q
it into	BXd:I8
it is	XR=H;U
it isn't	;Xl4;=
it just	FTa?H=
it last	@UIJYL
it look	V9@^E=
it may	ND@DJc
it must	a?CVG?
it no	a?CIKR
it now	;EE8Fh
it off	aK:Z@<
it on	IEdM'H
it once	SRZGG>
it online	RVH?AQ
it open	=TJESP
it out	Y@OR:N
it over	>YYV@3
it reach	eHFGIC
it replac	V>HTJQ
it right	QKVWG8
it run	>R;AJa
it runs	AmKAG5
it should	I?g=@<
it so	nI;;C;
it stay	?KZ]C6
it stop	?gJ<JA
it the	VPC>?W
it through	eJC@>>
it to	]QZ2'I
it until	L[T0KE
it up	^DS'9]
it was	KPMY4M
it wasn't	KXX?JD
it we'll	d<9>CT
it with	V[Y6@4
it without	L^<[B0
it won't	ZMJ,DY
it yourself	aFC=KV
it ¤	XMWGD?
it ⏎	WLJHU?
it'll	<JaUMB
it'll be	=GhKN=
it's	SdJ4GI
it's been	>TS>WM
it's due	WWTAH8
it's free	YCC@<_
it's gone	?NCAS[
it's good	FDGKaD
it's the	O]IB?K
it's your	)K[aN@
it's ¤	YYJ7O/
ita	[LYAO9
ita notice	[LYAO9
item	H<YJ-[
item :	FIZVJ?
its	4a_B>P
its door	H>GESa
its end	6mBAA9
its way	<HkU4'
itself	]4%Z1^
itself .	M?:]<W
iturralde	B[ZAG;
iv	T;B?BX
iva	J@;TAa
iva %	7FEXFa
j	NTML?L
jaar	2Wa4@R
jaarabonnement	aY7:B3
jaarkaart	>g?:A9
jab	@L;Q=]
jab is	C>IZKZ
jackdaw's	XWI?IC
jackdaw's nest	XWI?IC
jahr	WZFB-I
jahr .	=YE@GU
jahr ⏎	]?P@G;
jahre	<XAU9W
jahren	?XDFJV
jahresabrechnung	XCW?B=
jahresbeitrag	a8.a74
jahresbeitrag von	KCBa?A
jan	a;Aa7J
jan .	[@UL8K
jan :	T4<R;Y
jan ?	jBF?B;
jan am	K>a9:X
jan and	<HIW[O
jan at	Y7L8I]
jan feb	ZA@LAQ
jan if	QA@[IC
jan is	RT<XB8
jan jan	6?aIF^
jan mar	gFC;GA
jan payment	KOS@NW
jan so	K55g@L
jan to	I6GJ_R
jan will	ZE=:H]
jan ¤	U7NZE"
jan ⏎	QOD[B=
jannik	WN<VF=
jannik ⏎	WN<VF=
januar	T+PHWW
januar .	XKBYI@
januar :	S]=?QB
januar auf	>@_@>V
januari	ERI8TT
januari .	=kPF7,
januari op	9Bf<HB
januari tot	Q?S>a<
januari ¤	6Pa?CR
januari ⏎	NUNKA;
january	P/LOWZ
january !	C>FAXU
january ;	SICM9a
january ?	qDE33;
january am	>>EG@e
january and	:TEFaO
january are	UWB@IM
january as	?PMRCZ
january at	OG75Qa
january between	7US=CY
january by	L<B[TO
january february	G?J<U]
january for	KKQ6b@
january has	9RLdE8
january if	I;=V;a
january in	V>;6@f
january january	FBD?Ce
january no	<>DK[V
january on	;SBVWN
january or	K96ZVT
january otherwise	WMGAX?
january pay	UGXFF?
january please	bG?@DN
january pm	O?><M^
january r	UFB[E:
january so	V*-NdE
january that	KaASB?
january the	H&IULc
january then	VAR>Z<
january to	=JM=]X
january was	7BQM@a
january we'll	M>GXEW
january whether	H@SFG]
january will	_?A[C<
january you	<F:VAa
january you'll	=VZFDM
january ¤	a*HVE;
january ⏎	ADIKHh
january's	OP[<U<
janvier	?BAVR[
janvier .	DXA^%L
janvier :	WHZ@M?
janvier au	O4:2]a
janvier sur	BFBaIC
janvier ¤	_BQ=HD
janvier à	dFA>X4
janvier ⏎	MO0SOM
japan	aUNFH>
jardin	YSB:Y>
je	8UTGNP
je hebt	=WWSG?
je hoeft	??@eF=
je kilowattstunde	?ZBBJU
je kunt	[Y8QD:
je opzegg	?:AfD;
je reken	>>aSI@
je vous	[9V:DV
jean	UNZ@AD
jeder	QI=7YK
jeevan	W<SXN@
jeudi	LTT;CT
jie	XDD>JW
jim	ZNB@AR
jo	7[RaCI
joan	J<O];P
joanna	D:AWXQ
job	WOUB4G
job .	:LZ[I?
job :	NQQ9<W
job sheet	aDCSK:
jobseeker's	DN^BK?
joe	U=>@<[
join	%5JIoZ
join fee	E:D=h9
joinery	<ULNAZ
joinery ltd	OHYTH?
joint	=XV=DQ
jona	KV8];J
jonah	UEC[C@
jonna	TYV7D2
jonte	QC=ZBM
joseph	?7XEG^
joshi	?EHRM]
jour	UF-GWO
journey	N:UN7[
journey .	Q>HAAa
judg	;?]>BZ
judgment ⏎	NKE_J>
judith	U?QAFL
juin	Ca;88O
jul	XDW2FW
jul to	aOMDPE
jule	T<@?Fa
jullie	9NA>Ab
july	QHR?)]
july .	[:RJ5Q
july to	_8WJAE
july ⏎	ND?G7c
jump	?TCFWT
jun	Dg>:/U
jun ⏎	OT?RIN
june	?IB>Ko
june .	MJ6MQ[
june ;	V;GCCa
june and	GLO4R]
june for	B?@HEc
june the	<FG@Jd
june to	=XIAHX
june ¤	M6UMXF
june ⏎	HS3><f
juni	^L>9SL
juni .	UCB@aF
juni ¤	]AO=AB
junio	ZZ<;GH
junior	l8CLJ4
junior ⏎	cEBBJA
juniper	LB=GBe
junta	i72O>.
junta del	WCAZG8
juror	5>aBEe
jury	47^7=k
jury service	::U9Bh
jury summon	B@ILFc
jusqu'au	9X"6^X
jusqu'au .	K?BAI^
jusqu'au décembre	JH;8a8
jusqu'au février	K]G?AO
jusqu'au janvier	BX=Ga0
jusqu'au ⏎	U:AZX<
jusqu'à	ING@WS
just	9]>UWB
just a	OcJCC9
just after	ID?aI@
just as	B:IaL]
just to	>aCDAM
just ¤	=ADFe?
k	M]PI+J
k .	JRW:<T
k is	KWBYD=
k l	H]LKM@
k ⏎	Iea>:<
ka	8a?:DP
kaap	VG>R@P
kaap mutual	VG>R@P
kaltmiete	=CYXGR
kamau	?]JHX@
kan	aN1.9T
kann	V>C=UR
kanoma	HGFaOA
kanoma department	HGFaOA
karte	=d4ZR,
kassel	@OCNTS
kassenwart	WBAXG:
kassenzeichen	kC:4C=
kassenzeichen ⏎	aHACIG
kaution	P;a8D=
kaution von	S=a;G@
kaylee	LX@HDX
kd	B^La?=
kd ⏎	HY@^E?
keep	T_,PEK
keep .	93WYVY
keep for	ZFN@JT
keep insurance	?aH>FV
keep it	Y^?EC=
keep them	>SGB@X
keep this	-LLaMV
keep using	EJJ_N>
keep you	JiT<<1
keep your	aN/5WP
keeper	IKCEFb
keepsafe	HT?_H<
keer	UDX@GE
kein	VNN.Y/
kein lastschriftmandat	cCCCHC
kein sepa	bIF?GD
keine	OX>PEL
ken	dIGB>A
kennel	ST>V>L
kennzeichen	a>=:CU
kept	EV6I1a
kept until	?9AM=g
ker	aEC<EP
ker voaz	aEC<EP
kes	aBNGY;
kestrel	DEX[8N
kestrel bank	@AYaI?
kettl	WD;TR>
kettle	RBOR5U
kev	<SBY[F
key	IO'a@N
keys	Lm=SC3
keys .	?aDVW<
keys are	S]JDK@
keys on	>eHFI=
kfz	YLQL>>
kg	'AJab5
kg ⏎	4JVRZ8
khumalo	aG=BKP
khumalo ⏎	aG=BKP
kia	6MRKaL
kia ora	6MRKaL
kick	a@F=LB
kick off	a@F=LB
kid	^S<A<J
kids	=E0ReH
kies	MK7X:S
kiln	OWRVH=
kilowattstunde	?ZBBJU
kilowattstunde .	?ZBBJU
kim	aDH?IH
kind	MOZM6J
kind regard	<JAZEW
kinder	F@CcB@
kinderen	L86;V^
kindergarten	;HJKIb
kindergeld	9Di=;?
kindertagesstätte	RBCaI?
kindly	mD;P0<
kindly let	j>@>F9
kindly pay	^KL?KL
kindly remit	aBGEKE
king	a<>9NP
kiosk	C[HDX?
kirti	]ZAEG8
kirti mandir	]ZAEG8
kita	^T7QA9
kitchen	=KGIbP
kitchen ⏎	CO:4ZZ
kite	QJI[I>
kittiwake	^^D8E=
kl	]L6E:U
kl ⏎	SU<RAG
klaar	:PW=BY
klaar .	>R>BH^
klasse	GT8:Aa
klasse b	Q=AEH]
km	e;?M3N
km h	dA?SA1
km ⏎	_DEUK@
knee	S7=^DO
knock	ZVI4V2
know	ETJ?;a
know by	"X6<6n
know that	<ICbEL
know where	EAC@Kc
know you	AaY=R;
know your	]J?ZM9
kofi	O>ZTCE
kombi	EcFBH:
komen	448Y9f
kommt	9OdK4D
komt	UPU3BM
konto	Q"lBE"
konto .	53x065
kontoauszug	>A?<Fd
kontoauszug ⏎	DCA=Fa
kosten	TEGP6U
kosten ¤	V@MSD<
kowalchuk	JUXXB#
kowalchuk m	LF^BG=
kowalchuk ⏎	TY;Y90
kowalczyk	FKZ@=T
kowalski	WG@>EY
kowhai	EHA@La
kq	>C>aBX
kr	m@N=*'
kr .	a<TD@?
kr ⏎	k,L/1-
krankenkasse	FAd,>R
krankenkasse ⏎	T<T=KW
krei	ZWICJ=
krijgt	&IgHSJ
krijgt u	8[2Z=P
krijgt ¤	@BaBEB
ksh	n&USU"
ksh .	U=;^R8
ksh ⏎	c0MJX&
kt	AcPLI:
kulkarni	5<_SFU
kundennummer	HW8V>E
kundennummer ⏎	HW8V>E
kundenservice	S^I?K=
kunt	aZ1C?D
kunt u	USE;IS
kurian	@WHXNH
kurrajong	@ZJIDV
kvp	_RIBH?
kw	D;?O_T
kwabena	?VK>F^
kwame	YA^7@T
kwh	cTG>N3
kwh ¤	ZH?;KU
kwh ⏎	]UBS;)
kxd	=aIRK;
kyc	A?D?]V
können	A_6VOC
können sie	?W>_5K
kündigen	Qj82C(
kündigen .	<m@BG0
kündigung	"a%i3E
kündigung ist	9M;aDQ
kündigung vom	C]ASH8
kč	_*O--P
kč ⏎	_*O--P
l	?E>V>a
l .	F9SPQU
l ¤	M>=_>>
l ⏎	QQ8>>]
l'abbonamento	;4C]DU
l'accueil	H_JEI>
l'année	K=V8ZO
la	GaHD5a
la box	EZA<F[
la calle	=X;YEO
la carte	@VE=CY
la comunidad	gE;:H=
la cotisation	aFIAJD
la cuenta	[6a.>,
la encina	R<:RCY
la galette	aCD=Y7
la haute	DdGEF:
la junta	a?9VD3
la oficina	<a[@J8
la plaza	]P>>BP
la signature	a=?U@5
la somme	H>=dD9
la sua	GPN]=?
laat	7R8=?a
laatste	>a?<HK
lab	TMC=BZ
label	N^P8@K
labor	H>B9Ef
laboratory	GCJ>La
lachlan	NGC^H?
lad	P?YBY?
ladi	ZN99SH
ladle	;_@=a8
ladle ⏎	;_@=a8
lads	a>=;9V
lady	W=FZQ?
lady day	V@H[HC
lag	O@STI@
lago	]KCOF?
lake	OQ5RHR
lakeshore	I@JUAV
lakeside	FN;NXV
lakshmi	XBPMR>
lamb	BQ;8[P
lamp	J8S2Qa
lancaster	@I>=Ni
land	ESSP5O
land on	>OGBN]
land registry	E>HaHT
landlady	PSGXE?
landline	>?C[A_
landlord	3bYM3H
landlord :	?a?WGE
landlord and	?XXIKH
landlord is	@aNMMO
landlord mr	>][EL=
landlord's	Jd;5>F
lane	X4?+4m
lane allotment	IKF3Hb
lane surgery	=AGIJd
lane ⏎	YJR0>U
lang	;[9;_;
lange	7cDWF;
lantern	6K:VaO
lantern bank	?IA:T_
laps	Vi4?Q"
laps if	Z<GD]@
laps on	U_@NJ.
lapse	Ck7<@=
lapse on	BX?SIJ
laptop	JO4@b<
larch	8[MPPK
larchfield	:BEcJS
larchfield residential	>DJ^NT
large	N8B;Wa
larkfield	U^P?B6
las	QD;ADd
las :	:QBDA]
lassen sie	V[DHE<
last	Oa+YIG
last .	CTEN[9
last chance	RWE;[9
last date	s4250G
last day	FKSL]@
last days	TbEAA;
last instalment	X?>ZIA
last lesson	QRD<AY
last month's	>IF[HY
last of	CbGWH9
last on	VDDXH?
last one	UV:Y53
last repayment	U;@O>X
last service	BjJ=H7
last test	>_JCDO
last time	NF8WGU
last two	]Z<:F;
last until	4e>78O
last will	<?GGJe
last work	AY^@L:
last year	dM0M6I
last year's	F^<64[
last ⏎	fAGCC<
lastschrift	/=4q>:
lastschriftmandat	cCCCHC
lastschriftmandat erteilt	cCCCHC
late	[-KDNR
late .	U>Y<KL
late fee	MK:_T5
late night	AWJZV?
late payment	[DLOE:
latecomer	PEAW=U
later	fUL)>D
later .	OaN=>G
later is	RRF<IW
later than	iAQ-HB
latest	q"M"SG
latest .	g2a03:
latest by	[@@@HU
latest february	W?:=b;
latest jan	VJ@@[D
launch	P=9I]=
laundry	8WK<?a
laut	R?[8CP
lave	8T9Ua3
lave vaisselle	>E>Y]:
law	J^R*:R
law and	UXJLM@
law to	?V=?J_
lawn	?O:^Y=
lawn care	CG@[VH
le :	MYCWF>
le avril	PZZ4:2
le confirmamo	=>;aGa
le décembre	c0RF0I
le er	eB2D?R
le est	;>BcER
le février	UK5C^H
le informamo	WX;MB=
le janvier	8LNRF_
le mai	DK?>Ha
le mars	PZL=3R
le novembre	_<:QF>
le service	AZ@=DZ
le sur	<D@=dB
le virement	>AcBI?
le à	W?EY@H
le ⏎	BSND']
lead	I7CTaG
lead to	LC@;aE
leaf	IS9XNJ
leaflet	H<DBb?
league	]L>SP6
leak	LXJY7D
leanne	LHEUW@
learn	E1APaR
learn to	:BEZa=
lease	+~'4.5
lease begin	T^D?B=
lease is	S]GCJ@
leaseholder	dEACMB
least	JT@PMS
least days	?ULMMX
leav on	XAECY@
leav you	@ZOYJ;
leav your	lG0E=5
leav ¤	bCDEKC
leave	B]QK&T
leave .	:g>3@a
leave a	XA>EL_
leave begin	=9c>EQ
leave canada	UZLLM@
leave it	i@OB7C
leave the	GR:>TX
leave to	<]?_L?
leave us	9DeRA<
leave your	9K1_?[
leave ⏎	VZMBK<
leaver	<XUCIP
leclerc	_]1H5=
leclerc luc	aKG=IQ
leclerc ⏎	K_=U98
ledger	NDD_I7
lee	W>:J:[
leed	6_LP;Q
left	<qHLG7
left .	1a3Na.
left :	Dh8A7D
left after	SPD?EY
left behind	NaJDG<
left for	hA6<KR
left in	[<FJHZ
left on	8kIK=7
left over	7=][IT
left the	HR=aF:
left to	/KF^=a
left us	;^XHI=
left with	ML]>G?
left your	hD:GJA
left ¤	^DV<K@
left ⏎	GrK262
legal	RJC3YX
legen	8i?AC<
leiden	c;@EAR
leider	Wa2/BN
leider nicht	=^=7HV
leisure	:HA_BU
leith	@WAAZL
lemaire	PDN>Fa
lemaire ⏎	PDN>Fa
lemon	DCZD?Z
lend	Ca<@BS
lend llc	DHKFNa
lender	FQ>9Dd
lens	P^ARO5
lent	a@GDGP
leo	aDR@A=
leonie	OLR>LV
leonie strand	KOS@NW
leopold	:^_;EB
lerato	WaAQI=
les	]@@@UP
les frai	8WE@b?
les glycin	SDZ?HB
les petit	OB@_C<
lesen	BABFaD
less	N:UPa-
less .	?DFUZQ
less deposit	iJ<:HG
less than	6Y]9SM
lessee	AaA?CO
lesson	Y@&;aJ
lesson :	dDB@E@
lesson of	YDB<EY
let	MbE10[
let it	PR35:a
let the	JIS[<K
let us	Z^Q+/A
let you	HjA?=>
let's	ePBC>7
lets	6oNN6;
lets you	9lEC@8
lett	0]CaBB
lett us	?NHWJS
letter	O5+iC^
letter .	_:,BO_
letter of	>;;eAY
letter will	IRH^K<
letter with	D@YBJ]
letter ⏎	C<=[VR
letting	RMaI<>
lettre	?^?TW3
lettre recommandée	KaIGJ<
letzte	aT8O?:
letzte frist	eA?;GG
letzten	>UD:F]
level	JZI4/X
levi	Z96VBN
levi .	aIHDKH
levy	h@1WA<
levy for	c@=Q?@
levy statement	[IHVI<
levy ¤	^Y;K==
levy ⏎	N>MSFS
liability	X]7P@;
liable	j??;H<
librari	OM=S?X
librari ⏎	XOAWB<
library	R@<M>^
library ⏎	^:CI:Q
libro	92T;@f
licenc	EdGID<
licence	F~+I>*
licence .	M]GQB<
licence fee	[L?OGC
licence for	=hJDD<
licence has	E>W;XZ
licence is	STF9A[
licence key	CcHBF@
licence number	XKU<DO
licence ⏎	Ua4QL,
licens	T_8M9B
licens ⏎	XM?J?T
license	Tc:4P:
license ⏎	BiED?3
licensee	CaIKID
lichtbild	FaHGL?
lichtbild und	FaHGL?
lido	?PJYHN
liebe	VDWL(J
liebe eltern	Q?=YEQ
liebe familie	ZSMH@@
liebe frau	HYR4CT
liebe mitglieder	Z@AUG;
lieber	>d^?:'
lieber herr	PYRCF;
lieferung	I89Ya;
liegt	ZME3=X
liegt bei	VDH7Da
lien	_F</SR
lien on	FBLFNa
lien sale	g@F>B?
lieu	R73[QN
lieu le	S7>Z<O
life	8GYGTZ
life .	D1JFRk
life cover	W]B?E:
life ⏎	9aOJQK
lifeboat	<AVYFX
lift	b+.:Ki
lift a	[6B]DL
lift ⏎	b:ICAT
light	QM@XV8
lighthouse	SD<V@V
ligne	QP;WBN
like	TC"CMh
like .	L772_b
like a	5PC^WA
like it	SH<U;W
like last	aAC=@Z
like the	^?VCH?
like to	KZ@5?_
like your	U7GD[X
lim	UCMS=Q
lime	P?RCMX
limit	XV7-eB
limit .	UL;4_L
limit ¤	CU@]ML
limit ⏎	OLY;KS
limite	h[83@5
linde	YT;7AS
linde ⏎	[L;9BV
lindenau	ZAS@MQ
lindenhof	bE:QIA
lindenweg	I=;bEB
lindgren	:>T>Hc
lindgren ⏎	?DYBJZ
lindqvist	RJ6VUM
lindqvist ⏎	EE?]IX
line	FN=DR_
line will	LX@[C;
line ⏎	CW<=;]
ling	=aYMC9
linge	NZ@9X;
link	G=A"oK
link .	KZA?]<
linkway	bAH?GF
lion	G=;9Of
lion ⏎	R?BFG[
lisbon	JBVI9a
list	T<"WLZ
list .	aGA^M4
list :	aIP@FI
list for	L+=V4h
list of	9a<BH_
list on	aHFFHG
list will	JQC]I9
list ⏎	<CC9Nc
litr	J:ATUV
litr at	]FBFV@
litre	TF=AYU
little	R4P=K_
little .	FKaFLA
little acorn	L9LU;Z
littoral	=BRRYP
littoral ⏎	?GSUGV
live .	BNF>D^
live with	X>IWHM
living	7Da?LU
livraison	S<W4]6
llc	JYQ1?T
llc ⏎	LPQ9AU
llp	UKV>FJ
lo	QV3T<E
load	a;[3BL
loan	J?6UGc
loan :	CVHB@[
loan a	K>=bHA
loan date	G>]QJ?
loan ending	V;5^B:
loan from	C=:[aL
loan is	5E[bI<
loan number	SRC?LU
loan of	KX;>a8
loan was	[I9VMR
loan xx	U@HZG@
loan ¤	Z@IGIS
loan ⏎	U=QQ:K
local	F@GZe8
local property	?E?dMC
locataire	PZEGI@
locataire :	RZG;JC
location	Sf:1=C
lock	Zd)FT"
lock .	S@DYJD
lock in	J^<<[6
locker	B[5[E5
locker and	;[GWE<
lockridge	[eO',=
lockridge state	YY;7HS
lodg	_.OVU9
lodg :	^DK[K;
lodg by	m@8HG<
lodg with	C@@XaD
lodge	NbIL2C
lodge ⏎	Z]FFG;
loft	N?JNaM
loft ⏎	THRQK;
log	J];R;K
log in	K^@TA7
logement	X7QTBJ
logg	PPEZE:
logistic	<6YQFU
logs	aLJEJD
loire	Y6@[?V
lone	CSXGZ;
lone pine	CSXGZ;
long	KL'NNa
long as	KA9W7_
long term	JAIHMa
longer	Ae@aB6
longer .	KX=XAE
longer appli	=BG]GY
longer be	GdJGG;
look	NPRE>U
look after	P^KUB3
look again	H@FVHa
look at	.^QFDZ
look for	OR[;I:
look out	X<^7J<
loon	]CXHK@
loopt	/]6Ea9
loopt af	AcCKG8
lorraine	U>=XJM
lorry	OT??JV
los	D4W>W^
lose	CS/J0b
lose you	>[?Z@9
losing	P^JIF@
lost	Sn,79E
lost .	Zf65:.
lost property	S@@FMZ
lot	a8FUH?
lot .	O9T9a@
lot ⏎	e98K9K
lote	C=aAKU
lots	e576YC
lottery	AC?FbG
lou	<J;a>U
lourd	cACG??
love	P@VPTE
love to	aF=CY8
lovely	a=KY9J
lover	84D?m9
lover ⏎	@;FDf>
low	R4VBOT
lowe	ROI@GZ
lower	[NS28T
lowther	5TcIHL
loyer	WY3R=/
loyer de	b;BOF=
lp	:OaLDP
lp ⏎	<E^@FT
lr	<eHQG6
lr kxd	=aIRK;
ltd ⏎	NAdKJA
luc	aVJ3?C
luc ⏎	aBS?G@
luca	JTEaJ9
luck	6=_VEL
lucky	8CTAd;
lump	F6aX>L
lunch	GD5AUa
lund	AN8UQ[
lund ⏎	JA@XH[
luz	ZF0N=P
lycée	M:7WA[
lyle	;?B[WY
lyon	<QDLIb
lyon ⏎	:IGOLa
là	CYB<BU
läuft	>k+-7M
läuft am	XUA=CM
m .	N]CSB=
m december	Y:84a;
m pesa	Q:aX90
m ¤	UB>5;c
m ⏎	BYZR5B
ma	VEF=H[
maak	dO>8E<
maak dan	^SI?LH
maak het	aEBEHA
maand	FaV/;C
maand .	5Y_<A9
maar	=9WZ?R
maart	FUQM-R
maart .	KSDL4W
maart ¤	P@a<BF
maart ⏎	TAX9GC
mabel	BNFaHC
mac	@PLKL[
machin	C_G?Z;
machine	<P7O8b
machine was	??GXK^
madam	BjP<S0
madam ⏎	NWV?U?
madame	OQME8U
madame monsieur	LX>;FV
madame ⏎	8U?ZER
maddox	aCIFIJ
made .	]I@RE?
made before	Q<IEWY
made for	;ONaSM
made on	3VUX=U
made the	YVD[G4
madrid	AY<8HY
mag	UDPXC4
magazine	ZPHPB@
magistrat	Y59X>R
magistrat court	S:>YBQ
mahnung	c/4Z<3
mahnung ⏎	k=B/BA
mai	=BJITa
mai .	HMC@K]
mail	?akED2
mail .	SIM^D:
mail by	7BbNDN
mail it	M<a<DI
mail to	a98N>Y
mail will	LaNILC
mail ⏎	Fac8:4
mailbox	[QUDF>
main	DT*AJd
maintain	X>;SFW
maintain sufficient	aC<UGB
maintenance	j3H&2R
mairie	KI;F1b
mairie de	QO@K8Z
maison	E;D@f7
make	hNDDCC
make a	PaG@>=
make it	[5V<RJ
make model	GaKGM=
make payment	cIHEJE
make sure	bQ6P?0
make this	a=GDBV
make your	e;C=ET
make ¤	Q>TY?<
maken	R:^/>P
maker	9W=Qa:
making	CK;<cN
malabar	?Z>DIU
male	P@E=Hb
malerbetrieb	eF?DBF
malik	@]IEFM
mall	BbDB@D
mam	@VA=?a
mama	b?W5<E
man	Z=C+NW
man was	IY@AIX
manage	bM@<GI
manage it	aCHCNC
management	aG@KPL
management office	UC>[KK
management ⏎	^RK;U;
manager	=PAIT^
manager :	@;NJJf
mandat	XU?SC9
mandate	4J:_DT
mandir	dX>BC3
mandir college	]ZAEG8
manor	[<DAaD
manque	c992:]
manufacturer	>HGOLb
manufacturer's	<SDFaB
many	HK1YQZ
many of	ADIKKa
many people	@FHK[V
many thank	F@E_@R
maple	VR8NRG
maple harbour	XR@<RR
mar	QT46VV
mar :	CVG@HU
mar at	XMI=CU
mar to	J;TQYM
mar ⏎	Pa05UL
march	PW66Ta
march !	IV655_
march .	SY=:UO
march :	F@8P>d
march ;	JWT8;R
march ?	e>BDBD
march and	2XJChC
march are	WXKLL:
march at	[2M78]
march bring	K@A]AP
march has	<T?BG]
march if	X9FEB_
march is	1P=e@I
march or	UF=@E]
march so	VNX=DJ
march that	N]JIL@
march the	KVV:U?
march to	TL/<TX
march unles	[_:?D6
march we	<7G>?k
march when	;R_AK;
march will	a@VHW3
march ¤	Q9]W82
march ⏎	?a+?G^
marco	?TBFIY
marcu	JI<4:h
mardi	R6><<c
margaret	QbBW(7
margaret kowalchuk	=W>cIF
margaret your	UZECI?
margaret ⏎	JUVVA4
marguerite	MU9dGA
marina	MH</X[
marine	7ZDDE[
marisol	QeG4GB
marisol ochoa	:g@CAG
marisol's	KY[G;?
marisol's cake	KY[G;?
marjorie	aFBIHL
mark	>aV9@S
mark :	IaMJN;
market	VXPCQ=
market ⏎	a<>@T?
marram	SHOUG@
marri	4@T@Bk
marriage	K58W@a
marriage certificate	TB>aFF
marrickville	aUCF@@
mars	VQ_A#<
mars .	UUMP9;
mars au	>RB@C_
mars kr	Q8a>=9
mars ⏎	PaAEK<
marsh	SXP5SH
marsh ⏎	LRW;AR
mart	V.Z<PB
marta	W;=PFV
martin	>QX>Ha
marzo	WPNS*D
marzo .	G?0b<T
marzo de	H_LL6H
marzo ¤	a>S9D=
massage	7fFBR3
master	a@=TC9
mastercard	a.;cC4
mat	F>@UN^
match	W/aEEI
match on	W?TXEE
mate	GA:QYW
mateo	T[7P<J
mateo ⏎	=_AJGT
mateo's	dUED@5
material	PKJX>H
material ¤	SDP<BX
maternity	HOk1?8
maternity pay	96g<CO
math	3HR3aa
mathematic	K@^BGK
matrícula	QZ@;W:
matter	a-9PWJ
matter goes	aEJGHD
mattres	@G:ZGW
matur	=ac89,
matur on	7aa@A3
maturity	?daC96
maturity .	ZPUGF:
maturity date	5Y[<FO
maturity value	@QVEJP
maureen	TaYD7+
max	N;HTYP
may	T[25Ae
may !	N^HCA@
may .	Oi2BJG
may and	7=@YW^
may ask	KRT<>X
may at	Q?HIHa
may be	ZB+(Ra
may concern	A>GEMf
may follow	fFI:LA
may have	M^?J=N
may i	TZDIK?
may lead	dJIAIF
may need	=D:;aY
may not	O^H@EI
may pay	bBD;EP
may so	8ESAEb
may start	><FFY^
may stay	E@HGIb
may take	RaLDL=
may we	a9RVC:
may ¤	_<SHD6
may ⏎	JFO6T]
mayo	JS9MDZ
mayor	7KBE^W
mazda	Y<AUW9
mazda hatch	X=KYKK
mazda ⏎	XGFBX<
maître	k<=9A7
mbbs	D>KJMa
mcst	RDT:E[
mcst ⏎	UEU<FV
mdm	OVUK7K
mdm brandt	SZEWI=
me	xD"@K@
me .	XW><AO
me a	QL=N>V
me before	^<A>VN
me by	e<+1WI
me in	CFLLIa
me on	a@@AGQ
me the	;QH[GR
me till	aFAP@>
me ¤	d@B?DD
meal	I:QF]N
mean	]cE<.C
mean that	AaLKNG
mean you	VQ]FI:
measur	U>HJ^=
measure	?=[:ZM
measure your	BH^>GO
med	OQ7U4R
med .	SA<Y9Q
medical	G]3JD]
medical aid	SB;UKS
medical card	Y^DHL7
medical center	_>AQJD
medical centre	@GLFKa
medical ⏎	E=DY[H
medicare	W7C89f
medico	?[A9EV
medien	O<?EB]
medifirst	EHZ>LV
medifirst health	EHZ>LV
mee	ZI;4A]
meer	FB1e<P
meer te	BDAbG=
meet	Y&<.Bl
meet january	@KILM]
meet of	UF<<G[
meet on	^9>AAX
meet you	::BTZa
mega	SHHI]?
mehr	.[7dA@
mehr .	EaEHJ=
mehr offen	@DCaKC
mei	Q5II6b
meine	Z6[=@5
melden	4O;WFa
member .	@;B?>i
member :	,OaA=a
member mrs	EF]UJ?
member no	>UIEIX
member of	R9MV@W
member since	@aBFBP
member statement	?EAHIc
member who	RWURF<
member ⏎	J<MWHX
membership	@l&S"K
membership card	GbKG;B
membership has	6JDa@V
membership is	IPB3Da
membership will	?cIEM@
membership ⏎	<ZDDBY
memo	^I9NAI
memorial	QBUWB:
mend	Y6OB8Y
mend .	REY?KN
meneer	CWLH?V
meneer de	EQC?JZ
meneer hoekstra	SVCUF<
menu	U=;MSS
merci	H*Kf@Q
merci de	_<EILR
meridian	>H?ZH]
merlion	:YV=DZ
merry	=DRb?;
merry christma	MK>_GA
mes	T]QF:5
mes .	:aDWG>
mese	JLT9[G
mess	SD;[I@
message	>T?a<I
messr	VR<XKC
met	4HHUV[
met by	8H<iK@
met de	NB^:I?
met december	_@S;B<
met februari	?TAOZ:
meter	fKAM3D
meter .	[X@TC7
meter read	Y=R/FY
method	LVQH>R
metro	B@EYDa
mevrouw de	5S5_>T
mevrouw terpstra	[NP8H?
mevrouw vroom	SMA:@X
mews	NV?aG<
mews ⏎	IWA]H>
mg	:TT;@a
mh	JaEDJB
mick	5BV=Bc
middle	QJY@FM
midland	COOCa?
midnight	CU7=gJ
midnight .	>ME?=c
midnight on	W[B>Z<
miete	@N*[:a
mieter	L0XRAU
mieter :	E=TVGW
mietverhältni	>d?KD;
might	_[=@?=
mijn	b37:?[
mila	FK[@@S
mile	8aCG,W
mile .	@YGWFN
mile ⏎	5S>U<a
mileage	DUf.CP
mileage ¤	KEe7G;
milk	j=D/HK
mill	TMT.FS
mill lane	aL<?IK
mill road	U@JIKW
millbrook	FVYTD@
millbrook public	AHaZJ>
million	1FKJhD
milner	]G<P>I
min	VU,EWK
min .	T[D?Q@
mind	aU.R5>
mind ?	SMJZL<
mine	KTQ?9Z
mini	E6<R^P
minimum	lW+19H
minimum payment	kD7BH8
minimum term	3g@78S
ministry	<VZ9BP
ministry of	<S[:BQ
minorée	aGIEEC
minut	%GH?Jr
minut .	UP<?PS
minut before	@=BVEW
minut late	EMaDKD
minut of	3C>@Sh
minute	3RA@ZY
mir	b2M4;T
mir das	_B;@JR
mirador	;CXYU:
miriam	bE<@GM
mise	NS]7@E
mise en	KUY9BH
mismo	VaFBI<
mismo día	VaFBI<
miss a	ZFD8Da
miss payment	fBC>HB
miss the	NPa6U;
miss you	JN7YQM
miss your	?G]TKH
mistake	aC>YFD
mit	3aOSN@
mit .	NJR@IU
mit dem	6Z^>EN
mit der	3@BeDZ
mit freundlichen	BWO@LT
mit ihrer	>PD^JB
mit verwarnungsgeld	hFBCI5
mitbringen	US>CJT
mitgli	;cDPC;
mitglieder	K[UO>2
mitglieder ⏎	Q<[SB7
mitte	XBT=HB
mitte ⏎	XBT=HB
mitteilung	7BbRE=
mittwoch	?UZADQ
mitzi	XVD@G@
mixed	EDCFbA
ml	OIBaB>
mm	@YHQHS
mme	EPSB/]
mme solène	>V><@_
mo	=^CPS<
mobil	QIZ<JE
mobil ⏎	QIZ<JE
mobile	CICW#a
mobile :	7VC_=J
mobile ⏎	TA2W:R
mode	SPGZH0
mode :	N?GdK7
model	=QC4YU
model :	IaMIO@
modem	=@AgI@
moet	]a7>F6
mois	/bOLKI
mois de	ADX]I:
mokoena	]OGS7E
mokoena n	dI@FL?
moment	XMB<>X
mon	H>C*Kj
mon dec	MAB<M^
mon feb	>BaBC[
mon jan	V8C7:b
mon to	A>>IYa
monat	aX@F6,
monat .	Y:T;KE
monat möglich	aEBDIG
monate	EcP/=L
monatlich	JB]4=R
monday	]B1LLV
monday .	eEGHE=
monday april	;IGRMa
monday february	??GIVa
monday january	n663FJ
monday march	HL@WAV
monday th	eHGAHA
money	o0X@G;
money .	:MUPaJ
money back	KUO<<X
money before	_NH?FD
money by	l4HG?1
money in	ZD2MVP
money is	[8S6RE
money no	f>@@=@
money on	hK999H
money order	g@@LA<
money out	>OBCBa
money should	BELcG=
money to	PA^BA=
monitor	YZPI7-
monsieur	SaD25U
monsieur lemaire	PDN>Fa
monsieur ⏎	UW8G@P
montant	T-B[6L
montant :	G;U^C6
month	QlC=N3
month .	?aM@[8
month :	RSG5QV
month after	]7a?C>
month and	Uc*F?E
month as	DIKaL<
month at	Gb:R>E
month deal	BdLEEC
month end	s3V+60
month for	C>@6fQ
month free	PCEB_=
month is	MJaSM2
month notice	<hFCI;
month of	MeXB91
month on	S@HB[T
month payable	@eHHM=
month so	5Wa<W9
month taken	EXJ8JZ
month the	DZV@KG
month to	>aV-3U
month until	KXCYE>
month ¤	iH7FG6
month's	N9.b<T
month's notice	G9DcJM
monthly	IMCB6k
monthly amount	RBYPI9
monthly contribution	]S:BFK
monthly direct	OH;cC4
monthly payment	LHIN@Z
monthly premium	^MI?K7
monthly rent	<]MJLO
moon	L9=<X_
moor	aX9S=5
moorline	?PAZDU
moorline ⏎	?PAZDU
more	=aKW;K
more .	La9R:B
more from	N@<_W;
more to	?<W_H>
moreno	B@KWL]
morn !	9?FZc9
morn .	BZY8LM
morn of	cBAHIC
morning	fD@<DO
mortgage	Na+]1G
mortgage account	@MDXJW
mortgage company	KHChH1
mortgage statement	aOKEPF
mortgage ⏎	R[C;@Q
moss	7/URPa
most	MUV5JR
mot	NeAS87
mot runs	@cKGG@
mot test	YZKKF>
mother	R8@FW[
mother's	L8HFZY
mother's name	K=MJMa
motor	MV:MRK
motor finance	S>@VKT
motor insurance	VSS6CM
motor vehicl	JNB9F]
motor vehicle	;WGVIR
motor ⏎	ZX>M<E
mount	DBHXa9
move	1_[7=W
move from	<S^GDH
move in	[T><;P
move out	<h@UE5
move to	2aTS;L
move two	=HYB^;
moved	SKT*-]
moved in	bV:;EI
moved out	EQb;J9
moved to	TQ8P=Y
moving	4cFJSJ
moving !	A?CHT]
mph	P?JHJ^
mr	KaIL?R
mr .	:KEE_X
mr a	GdKGC;
mr achebe	BDGGLb
mr and	NYPOL?
mr b	3S?6Xa
mr desmond	NEU[J;
mr e	]DJ@DV
mr leclerc	bIBCIE
mr mokoena	YO@WG;
mr mrs	?Y2SZL
mr osei	S@U;Ia
mr p	JI8^MN
mr r	:[b:K?
mr rawcliffe	bH@@U;
mr s	NXMVC7
mr stanley	VBHEHa
mr t	OMKQ>Q
mr van	SXBVI<
mri	ACHGMc
mrs	KHW]J>
mrs .	KRAZ<P
mrs a	OG7_DR
mrs b	XGEYH>
mrs c	MF@WNT
mrs d	GADRcC
mrs e	RK>^LC
mrs f	8MDaGK
mrs j	YZKEM?
mrs l	>@BCKe
mrs mulhearne	XAa;E>
mrs p	?CKZF[
mrs rawcliffe	QI[7Z6
mrs winifr	;aM_D:
ms	BXBX3[
ms a	gE@:H=
ms daniel	bO<?G=
ms leonie	KOS@NW
ms r	BCKCLa
mt	AX>[FB
much .	aL8YH:
much tax	CLW@MV
mud	W<<XMK
muddy	FC;YWT
mulhearne	aTX>0-
mulhearne ⏎	[YM=7<
multi	=_EAFV
multi trip	HcLJH>
mum	HV3VKM
mum of	HYE[C;
mumbai	DX>QFS
mumbai ⏎	>ZHFMU
municipal	gZ8@5=
municipal de	TO>BCV
municipale	VCFYD?
municipale de	VCFYD?
municipality	[K<NGN
municipality of	V;>OGX
museum	CaPCH<
museum ⏎	:VW>QG
music	TF<F8a
musikschule	aD9NB=
muss	Za>E?D
muss bis	aX9EG>
must	rh+"V5
must ask	aV@KMA
must be	oY"2M>
must come	<_I@GN
must end	ACKGc>
must get	cCEGGJ
must go	CPMGa@
must have	TWI88P
must leave	M_OOO@
must pay	Q>WDa8
must reach	iC5:DK
must take	@aGFFH
must tell	A_XBK=
mutual	NgEF6G
mutual bank	LX?=BW
mutual ⏎	<dBQH:
mutuelle	JSST3H
mutuelle des	@ZSP@H
mutuelle du	YJ7LBU
mwst	b>N8;L
mwst .	aDO;=B
my	eU+3MK
my account	o;7:C:
my last	@[C?DU
my son	@RLLI]
my wife	^>HIFQ
myself	WQV@C9
más	I1<aSQ
mängel	<aUBF=
märz .	OLRUB:
märz im	SCWND?
möbelhau	LEDQZ>
möchten	Li9<@2
möchten sie	<f@EI=
möglich	WXC/<Q
möglich .	^RK;>;
mühlgasse	QDL<C[
müssen	:DO_IV
müssen nicht	;>PaJX
n	M^@O)U
n .	_FKN:7
n a	8DQdKK
n mulhearne	KD@YJR
n ⏎	X^6:3W
n'a	a>@;V=
n'a pas	a>@;V=
n'avez	I/3fAR
n'avez aucune	U8=RH]
n'avez rien	9HDeJ@
n'est	@Z=T@S
na	NTVY-%
naar	UEK1TT
naar de	^A<:[<
nach	K]5SBP
nach dem	IUE.AZ
nachzahlung	U7_B63
nachzahlung ¤	Y=OI:?
nada	'0Yh9M
nada .	4=aYA9
nada pendiente	;C?fH=
nadia	NF6TB[
nagpur	Q@TQNU
nair	9N>KRa
nairobi	a0Y2RF
nairobi ⏎	b8a9<8
naissance	FcJJK;
nakagawa	9VE_FG
namaste	[b:987
name	6d4<Hf
name .	[]ICG5
name :	1YEN8a
name and	W>@9@b
name for	=>CD^Y
name has	[WF?D=
name in	8V=BDc
name is	@aLGII
name on	]F:8NS
name to	=DKLJc
name will	Q>MYLS
named insur	CbGHKB
nashik	A<]PFT
nashik ⏎	C@^RIJ
nata	QD[>HE
nathan	CID@M_
national	JR_4HL
nationality	GbIFGB
natural	kY72?;
natural gas	cJLCO>
nature	a:S@DR
nct	SbDCA:
nd	[=O9TH
nd february	UAXAS?
nd half	aICCE?
nd payment	SJOVD=
ne	=f(Y=@
ne pourra	L^EEH?
ne vous	BEFa@<
near	J1S57h
near you	=5<<>n
nearly	-jG)[B
nearly over	CdLLAA
nearside	Y=HFD_
nebenkosten	P;UCIV
necessary	;DCaY>
necessary .	;DCaY>
need	JL<YOM
need .	%5Y[aK
need a	PT2Ca@
need before	LPDa?<
need by	aM>OAL
need do	B=TNIa
need it	l=75AL
need not	5BHb=U
need the	cN:2TL
need this	LD=>Fa
need to	.MOc%Y
need your	WR74aA
need ⏎	>N[BIT
needn't	"(Xa<b
needn't do	4;<MJi
neft	AJaAKF
neighbor	T>IFC[
neighbor ⏎	P?IGC^
neighbour	O/O*oC
neighbour of	_:GCTL
neighbour ⏎	^ADIW?
neither	i=;:BN
neo	bKK37Q
neo ⏎	^WR??4
nest	XWI?IC
net	W+u@/&
net pay	FCj>E1
net to	;HeFF@
net ⏎	Z?a6@6
netball	VA@XEI
nether	aH@ILJ
netto	G7j4:6
network	4Y:PYH
neu	VG8;XT
neue	2]+>9c
neuen	QaP+<@
neuer	BGMK@[
neuer saldo	=B<TD_
neuter	[FD<IX
never	TDR.Q]
never ask	@Db?BT
never came	Ic:EAA
new	DO9JaZ
new account	JDXCY<
new addres	F@ISI]
new amount	/8]^@N
new balance	W@8aG1
new card	+VJU8Y
new certificate	AaGXH2
new customer	D;EDc@
new day	?HF@Ec
new deal	Ne;:9F
new home	ZZC=C>
new monthly	>CZVJN
new one	PbDJ;D
new ones	<aG8;V
new payment	e>@FLE
new place	@<WTIW
new plan	AcKUJ;
new price	HL?Z?O
new rate	Q8d9D@
new season	DbGCT7
new year	Q<0+kL
new year's	W[CEI;
newcastle	AG@I[X
news	D?aLAT
news !	6PXW[6
news about	CF^WJ;
news from	NXOH=P
next	DH9K@h
next :	Y=JDLa
next bill	FTMa?3
next check	>a?SEH
next clean	BI>cD?
next day	:VG>CX
next draw	CIaGCF
next due	<BSJI]
next in	>aIEFU
next inspection	B6BCEe
next instalment	eBF=H@
next on	EVEaG7
next one	GOR7QX
next payment	U5]DCD
next season	9>J]FY
next service	7XAKDS
next three	SGW>W?
next twelve	@KJCH]
next visit	BHIJLa
next year	JbD:J?
next year's	S=JBGa
next ⏎	=?ACEe
ngozi	@SZLU7
nguyen	KbQKB7
nibbl	OC@;MZ
nicely	P]AAT<
nicht	6RBk"P
nicht .	;D3g@T
nicht bis	aY>3G7
nicht mehr	0V;cCE
nicht nötig	CQO<LW
nicht tun	<A@aLZ
nicht von	@gFEG5
nicht zu	;:aXJT
niemand	K<[?EX
niet	BS4S"b
niet meer	8K9bAJ
niet te	/.[_AW
nieuw	=eE=F=
nieuwe	KL:YBT
night	IT?Ma=
night .	OWBSO@
night :	?XE_J<
night from	DCMLa?
night of	a6:BVJ
night ⏎	UNNW5F
nil	&<H{6C
nil .	7;7fHX
nil ⏎	?OPk9(
nine month	?VY@II
nine year	AR<TFV
ninety	bL>GF@
nkemelu	R@E[AG
nl	MLY<U@
no	:UE[Ca
no .	E]OQ6N
no action	/9QfBU
no balance	DD<f>8
no card	^OC<V9
no cash	a[<6O2
no change	G_??QD
no charge	@@U2Z^
no child	eHFIF>
no claim	UBA=H_
no court	;GC_GQ
no direct	hMH5LC
no earlier	GaJLJB
no exception	i<A:E:
no exit	AQB_F:
no fee	J8AU?_
no fees	D<A?Be
no form	B?a@IW
no further	PPOa>,
no gap	TWKJF@
no good	:JDLDa
no health	G_KHL;
no hurry	_?YAG9
no join	;<E@i9
no later	eFW"@B
no longer	9fMb31
no medical	DYIC[4
no money	[8Y/>Z
no more	NX6_<-
no need	/J]R>X
no new	;Ic;DM
no obligation	68=:cV
no payment	F96c?Q
no penalty	7CDgKE
no play	RDID@[
no problem	:;?Y[R
no puede	[7EFDZ
no refund	Q^7N9D
no rehearsal	@FIFEa
no rush	X=BEEZ
no se	097]@d
no signature	QZHTI;
no tax	XUXBJ=
no te	>9G[?X
no tiene	79Q_DT
no valid	[ZHII<
no ⏎	KZaK;7
noah's	;XG=Kc
noah's place	;XG=Kc
nobody	8KOaUE
nobody will	5aZXA:
noch	ka-3:5
noch bis	>a/KNJ
nog	aW)S38
nom	=gE??E
nom ⏎	LaMMM@
nombre	c>6AHV
nome	:N[>JU
nome name	>JIDM^
nominat	CLaDL?
nominate	aLKFNC
nominee	>_CELP
non	SV.X,G
none	H)0bIa
none .	?@INCb
none ⏎	@BDUYU
noon	LI#4[a
noon .	9S>9YX
noon on	QQ6LaG
noon ⏎	XAA=PU
noor	:ZD<UU
nor	_5=XGJ
nord	OK_JB<
nord ⏎	KKaKB>
nordlicht	CaS0;K
nordlicht versicherung	EZD;KU
noreen	S[S70J
noreen mulhearne	Ya?AG9
noreen ⏎	PP^77G
normal	B"IHPl
normal day	<E?>Wa
normally	99f9aA
norman	MB=X=X
norte	RC9RBX
norte ⏎	RC9RBX
north	8ICZ>]
north ⏎	>KJYGU
northern	_/Y2;O
northgate	DUMIZ?
northline	CMGaJ?
northmoor	[IEV=E
nosotro	:_DSF?
not	TV9J[@
not .	^=KBJS
not a	-JRXFa
not affect	CFJCJa
not attend	P?@TDW
not be	FL0UYR
not been	jO;5@7
not cover	aUQ5DO
not drive	D<IDMf
not enroll	dRI8J?
not even	?cMKJC
not for	Qd85K2
not had	_SEDI?
not have	:8W9Gi
not hear	?]UDLJ
not in	f=WA;9
not includ	W]GDI<
not later	WQD;WG
not make	8?XTG^
not need	6PUa>J
not paid	z0L&1%
not pay	0=JrC>
not reach	b?Q@L@
not refundable	BGCaHE
not renew	6kES?*
not reply	>JEaGX
not return	gHHAD:
not take	9EYQLX
not taken	>gDCH8
not the	XTX@D5
not this	>QCaAG
not to	POBaP1
not transferable	EeGB?>
not valid	2T?8^L
not you	9RdBAA
nota	V?U9EV
notarial	V<EZEF
notary	6QU@QZ
note	Ff,Z.M
note .	U?B=H^
note cn	EDEaJE
note that	K]IHJ@
noted	?8IaLV
noted that	?8IaLV
noth	"?DyCe
noth .	(R?aUV
noth and	@aDP?K
noth else	>SDcE8
noth for	2.@_aU
noth further	<E>aJP
noth has	@^a;B;
noth is	=GOY5Y
noth left	?9EIIi
noth more	C=EdK@
noth owing	;EAaGT
noth to	""PhIg
noth will	<b9KEP
noth you	A8[GI]
notic	IhHL>C
notic that	BaMWI9
notice	aB=S;Z
notice .	KI7Q?_
notice :	=K;OaT
notice about	KaIGLB
notice cp	cK<AMP
notice date	R9GOIZ
notice for	]>CKKY
notice in	HL@_DG
notice is	UC@DFa
notice no	SUBWH8
notice of	^/R9:[
notice on	6cFTDC
notice that	]a:9CC
notice to	M??P4b
notice you	@H@bDG
notice ⏎	]LN1,[
notifi	AgGGN;
notification	GQJJa@
notre	S_7S;/
notre part	YB@UHD
nous	BYOa&A
nous avon	E6ZU>T
nous faire	aJH?KF
nous vous	BWY3BQ
nouveau	BE?<Ad
nouvelle	DQ@AZO
nouvelle carte	DQ@AZO
nov	X?IMGN
nov .	S>SGNN
nov :	aH8PD;
nov and	ZKNSF4
nov to	U;DE]I
nov ¤	i68T6*
november	Y=_C@E
november :	P=UT@P
november and	M)cG2[
november at	A<IHVa
november is	]YEDF:
november ist	O;S@Ka
november was	YCR@J?
november ¤	e@4?UC
november ⏎	QPAT0S
novembre	^GLO.9
novembre .	XZSA@3
novembre :	T@<YC@
novembre ¤	YAS<@:
novembre ⏎	]>?OHB
noviembre	b3347^
noviembre .	S>?E@^
noviembre de	d<<8?Q
now	HL8ZaF
now %	?aACDQ
now .	RZ>R@B
now :	=O;hG9
now and	=SKH^Q
now clos	8F=hJ@
now due	kA7?FI
now have	JA<[QW
now on	K=]=AW
now paid	>FI[KS
now pay	V=EDaB
now runs	BSH8I[
now so	;UaVA>
now ¤	=V5P_?
now ⏎	gK><HA
nowak	SI8]HQ
nr	:aaK+A
nr .	:X]L+E
nr :	UWXCL7
nric	FX[CL@
nsw	aTE;KF
nsw ⏎	]ZG>L@
nu	9g<5=N
nuevo	7QSWW9
number	COB,]h
number .	<@I6eV
number :	9Z<8Cl
number and	GX=<WN
number by	aUIDC7
number has	V=A;Bb
number in	Y?LLMX
number of	FaZ@C3
number on	MIb4W2
number will	>TBTa9
number ⏎	ZHH2=c
numero	MY>TC5
nummer	Ua92=J
numéro	=ZEAHY
nur	/Z'%s"
nur noch	5k?>U1
nur ¤	=9;>fA
nuria	aBCOD:
nurs	d_>/@-
nurs council	GbLDM?
nurs home	]TI=IA
nurse	6RI>Bc
nursery	E[,]6N
nursery ⏎	DJ6Y=^
nutzungsrecht	AT@]L:
nwosu	Z=8SPW
nwosu ⏎	U@9VD]
nº	MT>NBW
nº ⏎	TGBWG@
nächste	0CF4:i
nämlich	Ua>?J9
née	A=KAIc
née le	A=KAIc
nötig	8Pa9IV
nötig .	8Pa9IV
número	R::9bN
o	a[<4<K
o .	^>KHDU
o b	D;JHLc
o por	i@D5GD
o'clock	a>JHHE
oak	OJ<7Id
oake	S[SJK>
oakfield	JMJ>Ja
objection	aWB?I9
objekt	T;:XDG
objet	ZN:MBQ
objet :	]P=:CS
oblig	aI>CEQ
obligation	>H8FbO
obligation .	9=ANX[
obligation to	DAGHb@
obra	D;B]EU
och	<O=W8X
och med	<O=W8X
ochoa	aYH16H
ochoa :	gG>9B9
oct	XTII>J
oct to	SHT7IU
oct ⏎	bUDOK4
october	QCND&f
october .	CNWL2V
october and	S<G>@b
october to	RUFY<C
october ⏎	V.B9Ae
octobre	[DT9CP
oder	tU.+30
odile	XXH@G@
odometer	B@IAHe
oduya	0Xa9Da
oduya ⏎	4a^FJ?
oe	BAE@b@
of %	WWL,PI
of .	XJSI6J
of :	V^9W@4
of a	Q^G;KF
of account	MA=aKN
of admission	CCJKLb
of america	L^NMM@
of an	J?LLM^
of application	LaOLO?
of april	BAGKNa
of assessment	W7YKGF
of august	W:YBNW
of benefit	@D^<MR
of birth	6Z?6Ga
of busines	]NO@AA
of cancellation	TGA^K;
of certificate	I=NKLc
of charge	<GXK4a
of claim	]H=GLT
of course	_=O:IS
of court	@GZEMU
of cover	9cEXF7
of date	1tIPB&
of dec	?K^TIB
of december	O7NPJZ
of deposit	9AZGYW
of each	EUB_@E
of employment	C8>FKj
of enrolment	@;DCaX
of eur	a<=AZ4
of euro	QA=aW=
of examination	b@FCGF
of expiry	>vGBG%
of feb	]9D:Kb
of february	PLaG9H
of gbp	<?ACf>
of grace	i=@=K?
of her	FYJHW>
of india	K?QOJZ
of insurance	6o?AF5
of interest	4a5;Fa
of issue	8]AIEU
of it	aXN)9I
of january	NM6T5Z
of kanoma	HGFaOA
of ksh	_:ROB6
of land	G<]=JV
of legal	M>ONNa
of life	=]GTEF
of maturity	LMXUK@
of may	6LVL>]
of motor	AT>OFX
of my	Y@@DG^
of notice	O@EZKO
of november	KGWZ:G
of one	S?A8h6
of our	B3TD[]
of payment	JGSb:<
of policy	WDW8MX
of port	QDM]D:
of r	_@L[Q(
of registration	=KH=Fb
of rent	:D?LJb
of revenue	IPY[J6
of rs	_8TW/<
of s	aSS9?:
of secondary	T:A@=W
of service	S9<aGP
of shar	a=S=@;
of six	PNJFZ>
of social	AMb?J<
of st	b<=Q>G
of statement	L?LKOa
of stay	IfKIE5
of student	>[ZGJC
of tea	^?BCVB
of ten	F=Eaa>
of term	CcFGKC
of that	]PNTI5
of the	OH^@KN
of their	<BTHHa
of them	aC6KOR
of these	E^RPC9
of this	BP)NW^
of those	aYFCJ:
of title	E>LJJb
of two	@BIFLb
of unit	PbB?F=
of up	CP>MM_
of us	P.aM3M
of usd	7J:9h9
of what	@GPGK_
of which	_P=9GS
of work	S7<S?Y
of year	;V?WGX
of you	YIH5;a
of ¤	j2?Od2
of ⏎	RU>;SQ
off	EA/Lw?
off :	X@>C>]
off a	8H:Eh9
off and	NbC9?G
off auto	X6Bb@;
off by	[C=YB?
off for	Z=O%U^
off from	A>WER[
off on	FA)R[X
off peak	NaHCDA
off so	Ka]8G?
off the	OD5_QF
off to	WG=^7C
off until	NPKI[<
off your	Q)2ZaM
off ⏎	8Q>Va/
offen	h71S<7
offen .	YA;YGA
offence	Xa:P@E
offence .	BfGHDB
offer	8>D7z?
offer .	<C[D];
offer of	I6SEFd
offer to	dA4P3Q
offer you	OZ:=>U
offert	E=D@e9
offerte	9G=6cM
office	PIYJ0W
office .	Qi9=:J
office by	SI=M6a
office clos	f@@;CN
office notarial	V@FZE=
office of	THUM?K
office on	6A^_F:
office or	eIHAK>
officer	A7.Eh]
official	7N>^TK
official receipt	CHEcJ>
offre	B@;YaB
oficina	2dR+BT
oficina de	BY>=IW
og	N=]5GS
ogunleye	?NYESM
oh	FU=L8_
oh ⏎	J@IWJ[
ohne	al1"D+
ohne abzug	j@;8:A
oil	;;:dRN
ok	U1VUNJ
ok ?	X?]:W6
okafor	C]79@a
okafor ⏎	@aDEIS
okonjo	7aJWA;
okonjo ⏎	?bOJF>
okoro	@aG?DT
okoro ⏎	JaNKK?
oktober	<Kd:>K
ola	JFE=Ld
old	7UWGEX
old card	A1CAFo
old cloth	WABX;P
old direct	XDY8KW
old one	7@aR4Z
old phone	@>XA]:
olga	A@VWKI
olivar	<?=dHR
olivar ⏎	<?=dHR
oliver	9BW9Gc
olmo	AFRH<b
olmo ⏎	I?Y2C[
olorunfemi	BXH?BZ
olorunfemi ⏎	BXH?BZ
oluwaseun	M7;VJa
om	0O2AQa
om uur	<b?@DJ
on .	@RNa=F
on :	6VUa@M
on a	HbF=HN
on account	a<HA>T
on after	_WBA@D
on all	8>P8kA
on an	T_KIL?
on and	@GRG6c
on any	EX?A]?
on anyth	L9U=YS
on apr	:X]JKH
on april	6[bFOA
on as	X5CXGR
on at	F>GTPa
on august	/aSUDD
on auto	[;H[E;
on board	>EUCaU
on by	@:NPD]
on collection	hG=;GC
on dec	JFLa%M
on december	S?_Q"M
on everyth	D@FE[X
on feb	FP8KSV
on february	UY@F>T
on file	MaD2=U
on for	OVK^;,
on friday	IT]X<,
on from	B<E>Zc
on hold	.798ab
on in	=ZCaC<
on is	>OCVNT
on it	CY2NIS
on its	'XjW1"
on jan	LW[TE.
on january	;FR_@V
on july	JH^N>K
on june	S[94SR
on loan	9V==Ha
on mar	ZK8L6W
on may	"Q=^E_
on me	aCEPC=
on monday	QO9P;U
on my	ZYHBF<
on new	N[FIT>
on nov	QHWI?Q
on november	Z1a<CM
on october	T=R/:b
on or	V@g3:H
on our	MN/XPO
on sale	^J22a;
on sat	I8_85X
on saturday	=Eb6OS
on sept	OF@VDV
on september	Qa81AY
on st	MRYW>-
on sunday	a?<8KW
on that	^KX<>:
on the	aJ=M8U
on their	[K?CER
on this	>[Aa@3
on thur	OB6LEa
on thursday	PEYO6Q
on time	O?SCGa
on to	DaTT>@
on trust	h@@BD9
on tuesday	IFa88[
on two	>EIXWX
on unles	Z_;9JB
on until	?JBcI9
on us	*,IRu0
on wednesday	JIK;Bc
on with	V=D9Fa
on without	>NCa[9
on your	MbaG=-
on ⏎	P/X@4e
once	_]GI;:
once .	;HdDHD
once a	RL>UDS
once it	aWD?C9
once more	;EWZGQ
once the	PZE0XL
onder	gB;>DA
onder vermeld	eC>>EE
one	^W*G]>
one !	_QJ=U<
one ?	>>B8Dh
one and	J_>Ga6
one come	GU?7@^
one coupon	F@LIbI
one dead	bE@CID
one free	FMIZQ=
one from	<aCOEH
one go	aFAXF7
one in	ReF>D5
one is	LRa;=F
one of	CWa/^9
one on	H;;d<P
one payment	ZV=UGC
one per	D<FCcC
one photograph	DEHEKa
one runs	BGJWa@
one stop	V>A7Ja
one the	SVJ>GQ
one to	l?=3F@
one way	CBIIaG
one will	G<K^JY
one with	_D@BKR
one year	CaNVR.
one ¤	LGE_D@
one ⏎	X:<NXN
one's	XF5U;T
ones	De,IME
ones are	EeMCE@
online	Qe6<KG
online .	Oa<9BP
online at	NbIGLA
online by	a<<9XE
online from	MB_ES=
online or	FfA>CM
only	9K23xK
only .	9<,IeX
only good	AcKEE@
only hold	?UGGUS
only if	[L?V=L
only need	<C@BeD
only the	M:AXJ^
only till	>YB@a<
only until	:aH?RM
only ¤	<7::m6
only ⏎	E89ZTV
ons	QMM<6[
ontario	Q]T>D9
onto	ARQ=GZ
ontvangen	IA6_X<
ontvangt	<>aZC@
onward	V<?B[I
onze	[[:@G@
ook	XN@>FS
oost	YEQ;@D
oost ⏎	YEQ;@D
op	9S^S*P
op .	BbW6F@
op :	=<NZX=
op april	REY6@L
op de	NO4a9I
op december	F.Ib7T
op februari	TQVF-C
op januari	DTSM+T
op maart	ETJJ9W
op on	aIDBR>
op onze	aX;BHB
op tijd	BiE:H7
op uw	7=cWD;
op zaterdag	?<W<aO
op ¤	IX9[AD
op ⏎	a@98AY
open	VI"%ad
open .	lJ>?89
open :	@FKFF^
open again	GTC5?_
open at	>@I[NV
open balance	H<6A>h
open day	YR?E<O
open february	bQHKP8
open on	N>9LWX
open the	MaD>V4
open until	Z;FEE]
open ⏎	aZ=.KL
operation	VVB>FR
operative bank	>TQUIN
opt	K=Q;_L
opt out	L?D=_N
optical	?KZ>G]
optician	@X6]RC
option	cJW:@B
opzegg	6/8m>J
opzegg is	C:FaGX
or	p]9"QJ
or a	aHT:<P
or about	97a>@^
or after	1JJ=Rf
or ask	dFECH>
or at	S];UN+
or before	iHc"1,
or by	b;_5?2
or call	J]H@AQ
or card	a:B:TP
or cash	cGKDD?
or check	bJ@FGB
or cheque	aGJHEC
or february	@@KEcB
or give	AeGGD=
or go	=bMMHA
or it	Y846aL
or jan	;@VCV]
or january	<<@BIg
or just	HC>^FO
or km	9MEECc
or leave	:ZB<Ja
or more	D@JJaI
or no	_K?B?M
or not	FX@HD[
or on	TUGC<Q
or online	LeH@D:
or pay	bKHEH?
or phone	cFEDK@
or ring	QL@CWR
or send	_@EEJU
or set	eGH>KC
or shop	O^HCD@
or the	_KI<W;
or to	BY?IH[
or transfer	iC>G>>
or we	YRB>DV
or you	RaHVK3
or you'll	BfH>?;
or your	WT:5^;
or ¤	Z5YFa5
ora	2LQHaS
ora hemi	BcATG7
orchard	R:3SQW
orchid	aO@CGL
order	?/BbkC
order .	=A@J]Z
order :	OXXG;G
order a	Na?8T6
order by	2S;>j<
order date	U?>_?@
order for	LF>aA;
order from	<?b>Z?
order in	V?GD]D
order of	;ED^JV
order on	Z<;=@_
order or	bHJ>GE
order plac	A@FEaK
order that	^@8<EW
order the	^EBDV@
order to	ECSb=9
order ¤	RH;VU@
order ⏎	a5@[6L
ordinary	L.e3SM
ordnungsamt	R=9[?N
ordnungsamt ⏎	cCD?C<
original	3QIa@R
original ⏎	LLIaN>
orla	KX==OR
orlando	aZ@@E:
orme	?F]CK[
ortega	@KPGL^
orthodontic	]=:SE.
orthodontic ⏎	_>;PE0
orthopedic	[FU>L:
osei	LKRD>Y
ostertor	L@LYEP
ostheim	S:TK:9
ostheim ⏎	S:TK:9
ot	>K^?KV
other	kVB7AA
other half	bENCHA
other ¤	h3LJ2M
otherwise	xR%">7
otherwise .	iC>8BA
otherwise the	_;@=XM
otherwise we'll	X]CA?@
otherwise you	YR@EJN
otieno	@@PYLW
otis	]JFLI@
otp	ZJT>GI
otra	=XF?CY
otro	PX@9TN
ottawa	ZUNDM>
ottawa on	ZUNDM>
ottilie	H@aGHS
ottoline	IQE@KY
ou	w7/"<U
ou en	cK?DJI
ou par	]C>8GX
ouder	[@CEJR
our	EEFDvC
our account	s=*S<+
our agent	?I<CdB
our agreement	WYFGF@
our assessor	=GWFUU
our bank	a?:CXA
our best	MD^OI?
our book	UOAZ>?
our client	lH4>AF
our fee	aCAEPD
our fees	;@VLHa
our file	@SDDJY
our invoice	UCEXB>
our last	>QD]HN
our member	PETKY>
our new	B>DBcA
our office	VZVAB9
our record	NT?P@V
our standard	BfDGD<
our team	Y>W8BQ
our term	aB<2>]
our van	CEZGZ@
our variable	BbFHFC
our warehouse	=Dg<@C
our website	QBFFJa
our year	E>NaK?
our ¤	Z<D<a>
ours	EWHEZ=
out .	>aAW2R
out :	@DS;Pc
out and	WUH6a7
out at	G7ZT9P
out by	5kTT5?
out december	?Ke<HB
out for	RNaP@2
out in	7E?PVa
out of	5S>r6F
out the	B<<a9b
out to	TWM>FM
out your	M=TJGV
out ¤	]GB?DS
out ⏎	YC=<@]
outpatient	C>MHMc
outside	a.0;aV
outside your	]H==^=
outstand	a&XZN"
outstand .	SHDaL=
outstand :	=HZUJC
outstand ¤	dF7QC?
outward	A[@2=b
oven	BaUBR?
over .	9dSOF<
over and	?=HIU_
over at	6aaBC8
over by	AaC=KW
over christma	]D<:D[
over for	4A^eB7
over from	SD:ZCT
over on	JV6VDJ
over s	B@QA]Q
over so	@VJGKU
over te	aA:;FV
over the	TK6G;^
over to	hA9K?Q
over ¤	I44[f3
overdraft	YRS2EL
overdue	bG3Q<H
overdue :	aIFDLC
overleaf	]RL:II
overmaken	m<4=>6
overnight	VGD@CZ
overpaid	>@^]B3
overpayment	aC4aG9
overstay	]XGBE;
owe	c.XT=0
owe us	JDP[V=
owe you	)Du.;G
owe ¤	x6"S:'
owed	S+Ma1H
owed .	<G>fE?
owed to	@IaCK@
owed ¤	XKK?KT
owen	AEE?Kh
owing	V83j8:
owing .	ET@dD9
owing :	fI:CL@
owing on	O>CXJU
owing ¤	iKD=M?
own	Ch<>TG
own .	AaDZE;
own cost	GdMJM<
owner	RQBa7D
owner :	@^R-CT
owner has	=CJXLa
owner name	DaGVM@
owner of	LO<aDN
owner ⏎	a>8NBT
ownership	G;MIMf
oyelaran	TSLT@B
p	EXH8La
p .	<MOLCc
p a	On0H93
p m	a?;5<_
p o	P9TMJY
p ⏎	KJK7QZ
pa	<S;SH_
pa ⏎	?PFVHU
paciente	W9?MBY
paciente :	W9?MBY
pack	Lf&IO@
pack :	SLHYC@
pack of	=WEWT?
pack to	LW@aI=
packag	@W_@L;
package	9a5[[/
package ¤	=]EaH?
packet	AEIJbC
padlock	MDBbE:
pads	?ALbCI
paga	L3POWO
pagado	B75iBI
pagamento	J5WX74
pagar	c<A5AQ
pagare	_9?ODK
page	8I,9>t
page ⏎	?NABIb
pago	[3NM2F
pago :	O>ULCR
pague	dD>:Y;
paid	E*a~"6
paid .	V==F=Z
paid :	TJI]G9
paid at	k68LB5
paid before	^GFLJ>
paid by	P"Ak@;
paid for	YGDU-P
paid into	CEbCMC
paid it	ZUKOJ<
paid jan	;CAbKR
paid january	@cRUA0
paid off	Ea?R>>
paid on	A+ca4>
paid out	GHc=G@
paid r	a?:TD7
paid the	W;K]C9
paid to	FDaW;7
paid too	9Ja<LP
paid until	8aK:DX
paid up	<NNf3E
paid with	)BWp9*
paid within	O=Q;Da
paid you	O:]I:F
paid ¤	S3NW,U
paid ⏎	BNKZ(X
paiement	L8WJX0
paiement en	aIADGH
paiement ⏎	<DXZD<
pain	M?NMOb
paint	H9RVTP
painter	=EKGFb
pair	1OVRUJ
pair of	CYFUW?
paket	:=U=a<
palestra	9S@T@Q
palestra ercole	;WBJBU
palm	cCJHF?
pancak	>GHHEa
panda	QM@WIF
panel	3hT8X6
panel on	CaIKW:
panto	UA@ETR
papadaki	>Q>^CT
papadaki ⏎	:YEaEB
paper	FL&Q?h
par	9GO[LU
par .	BFBaIC
par chèque	a@5XB:
par mois	?bL<EA
par virement	K<c6=;
para	K]"E]A
para el	QP5XPD
parade	IA<@=e
parcel	E>ITS[
parcel is	:EEYa?
parcel ⏎	TGWWB1
parent	_7?V)V
parent :	X<FTHN
parent de	JCAaD=
parent even	M>DD@a
parent of	^?>VGG
parent ⏎	R2MS<X
pargeter	CbGLK@
parish	a=P6QO
parish of	eP@@D;
park	E]2_N8
park badge	JQaIL<
park charge	T<@aG<
park is	DELKJa
park office	Y<@WK?
park on	R=KFBa
park servic	;PQ?L]
park ⏎	]T<M9H
part	ZFQH/V
part .	IX;T>Q
part is	98a?Ia
part la	YB@UHD
part of	a9X4=T
part on	I@_@JH
part time	CUaGK?
part timer	@EPWHS
part ¤	aA8Y?7
part ⏎	JJFP>^
parte	OX9VD;
parti	QJRO?J
participant	HaHDME
particular	O?KYNP
partir	2GPQaO
partir de	B?F@X[
partir del	8OSXW9
partner	Q=T>G[
partner lp	<E^@FT
partner ⏎	YG>ADX
party	hL.<7I
parvenir	dND:F@
pas	iY-LA"
pass	0wI<O5
pass .	PQX5GR
pass has	DN@cH>
pass is	8UB6QZ
pass on	GaSA?9
pass to	aX6VT3
pass ⏎	;n<84A
passe	6a=M7Q
passenger	C<X70i
passenger :	U8AK?Y
passenger ⏎	B8RBBb
passeport	@hDCC7
passport	Hk?8,S
passport is	AaCZH7
passport office	BJB>Jb
passport ⏎	BaJXL;
passé	F^1YJ>
passé ce	TS;6SQ
passé cette	PbC?D8
past	LnM%>I
past due	lK:3EE
past that	CdJDK>
pastor	O=YBEV
pat	FI?TNU
patente	;^=<GO
path	T5B@Ec
patience	@T?=[W
patient	XB:O=a
patient .	F?WHL_
patient :	FW/P@[
patient account	fAC>K>
patient name	AHM>Od
patient ⏎	BPF?Ea
patio	[=C@UY
patrol	>WEB<[
patron	P>?bB<
pavilion	H<UDLb
paw	BcKCGA
pawprint	HY@VK=
paws	RP3_@=
pay	u"aLU#
pay %	AS;ZGQ
pay .	7IM_6X
pay :	R?JPDU
pay a	J];WI<
pay at	s==?V(
pay before	WI4E^-
pay by	~1"Z9"
pay date	5Ad@FL
pay for	1WB2aR
pay in	e:K)VE
pay it	g3Z<<G
pay no	]?DCYB
pay noth	N7F<e<
pay on	_0F^9:
pay online	s7;>B6
pay or	aHHEKG
pay period	:CgCI8
pay r	=AaWD@
pay the	_OQ>X&
pay them	E=a@HY
pay this	d@HIDA
pay to	I@_9HO
pay today	@OCEVX
pay until	:=TW^A
pay when	EA?6>g
pay with	dF]8J<
pay within	[>S:DR
pay you	"AoWXE
pay ¤	a0KMLA
pay ⏎	=6Y^RI
payable	T-rP,/
payable .	6?VcBF
payable after	TC=SGX
payable at	QFA_G:
payable before	gK>@KF
payable by	S79_?M
payable february	FDWZ@?
payable in	aWP1>D
payable january	?IaEGG
payable now	WN?OLI
payable on	^LP#:Q
payable r	hG99H>
payable to	*3v1;O
payable with	MAe:D=
payable ¤	SCCaG3
paybill	gCC<AB
payday	SA];D>
paye	<=e=FQ
paye ⏎	DFaDIC
payee	KEN?I[
payer	]5#S+O
payer :	A?9YEa
payer ¤	hDA7E?
payer ⏎	bG@AFG
payez	S>??a9
payg	LFN=IZ
paying	RB=_S<
paying %	DaEKJG
paying by	]>KSK@
paying for	YGBaB:
paying the	aNEFGD
payment	m"jc;"
payment .	R2He8G
payment :	[EC];-
payment and	dOBBND
payment are	YTWBD>
payment at	EGaHLA
payment before	d@C?DB
payment by	a88W9@
payment card	aEH?KH
payment date	4Gm6J;
payment due	h9_=="
payment february	AHCaHF
payment for	mW0>@.
payment is	>K_TEC
payment january	N>R@GZ
payment method	XZO<AD
payment must	gIA?LD
payment of	O+HPU[
payment on	Y;YSE0
payment plan	g:/RC.
payment receiv	PCI]K4
payment schedule	T8[FEJ
payment term	cGC?HH
payment thank	WOA:MW
payment to	4MoG=2
payment was	c;@8Y@
payment will	0L_[E0
payment would	BeEG?@
payment ¤	Z4BZ5P
payment ⏎	XGa<6D
paynow	a7YR4)
payout	3<r2;4
paypal	7WW]:7
paypal on	:aYT:;
paypoint	s:A0F9
paypoint .	dHJ=LF
payroll	K8aK:I
payroll ⏎	ZUQ?HA
pays	CJcIP@
pays ¤	T@U9]?
payslip	,Ex>:"
payslip ⏎	<:j=H6
payé	I?[U;:
pb	KEF^H>
pc	<_@TRC
pcc	]TLLJ=
pcn	;>KQ_M
peak	;bK;CU
peanut	b=CADR
pecan	cU??:E
pelican	b?<XC;
pen	?DKH_P
penalti	U]?OG8
penalty	h>3WE9
penalty .	DDG=^R
penalty is	[ACUD>
penalty of	m5@>@>
penalty ¤	]=<OEN
pencill	ZJ<?=Y
pencill in	aMBECH
pencill you	?LEFG_
pendant	XXFHH>
pendiente	K;0eC1
pengarna	Q?W>@D
penhale	^<?9JV
penhallow	:Y]7SQ
penny	T_DD<@
pensez	Rh>3@5
pensez à	Y_C8D>
pension	)"s'Mb
pension forecast	A>=CDe
pension fund	DCaJJD
pension goes	EFaKK@
pension statement	>B=BJe
pension was	TFM[L<
pension ⏎	18hE>O
pensioner	K8^LSG
people	NIS3aJ
people in	CA=NaD
per	UNLNW5
per child	iGFGF6
per day	[TB@IF
per kwh	[aD:HA
per lastschrift	2>6n@=
per maand	3_T:BM
per month	NFM6Ma
per person	@@HJe<
per scout	aFJELC
per share	EBcEE>
per week	@W>CJ[
perderá	U_D=F=
pereira	Q?a@DM
performance	>LMBA^
period	DlP/@P
period december	>WO9Ga
period ending	:Sa;KX
period from	?eADFC
period of	7hBQZ.
period to	J?N9?a
period ⏎	]WM8B@
periode	O9d5<8
periode :	SA]>H?
periodo	W+SS8E
periodo :	>9^VCK
permanent	6NU5[U
permi	IdLKL;
permission	Ie=<AL
permit	Lv-8.B
permit expir	X]JHC<
permit holder	DT@EIY
permit no	HaMLN@
permit zone	=cEQC?
permit ⏎	7kGEG7
permitt	JJ3Y8Z
permitt .	DW>aC<
persian	^VB@H?
person	LECCiH
person who	R>@FGa
persona	@PFFKa
personal	QT6CYR
personal loan	JM7[<W
personalauswei	CdIFJ8
pesa	O9_]9/
pet	MO.aP=
pet :	R]JDN@
pet cover	c@EOI5
pet insurance	:^GKKV
pet plan	RW>UG9
petal	^C??TA
peter	6?CU@d
petersen	;_><BX
petersham	VL>KDT
petersham property	YP@NFL
petit	K?>]?L
petrol	cGKGGC
pf	?Ed?C9
ph	H<LJMa
pharmacy	F[9J7Z
pharmacy ⏎	HH?P?_
philippa	C^=XU8
philippin	KaMLMB
philomena	aK=9EX
phon	U>@<Ac
phone	LJT=UM
phone .	TJRQ8N
phone by	LBZ@UG
phone call	G=CZHX
phone in	HaCBS=
phone on	aFO=T>
phone or	cQG?H>
phone the	V@UCKS
phone us	CDa@JX
photo	PV?1J[
photo id	Z8M??a
photocard	<eAVB5
photocopi	_>DFTA
photograph	IV7J>Y
photography	_EED@S
photography ⏎	_EED@S
physio	R>]?EV
physiotherapy	[@C=BZ
piano	UW6<:U
piano lesson	aBEVG@
pick	BFeJCN
pick a	>bACN;
pick it	MP_D=>
pick up	J+hD9S
pickle	GN>[BU
pickup	>ONWTM
picture	U=W;QR
piec	]ZD@GE
pier	WZC?JG
pies	>HAAR_
pike	[P<TD=
pine	AOR;VV
pink	aQP7=M
pipe	I0UQ8_
pipe ⏎	GCX[J<
piscine	CVF@AW
piscine des	CVF@AW
piso	WX<U?2
pitch	_UV9K,
pizza	=8@Qe;
pk	@@@aAK
plac	OSE1i/
plac for	S@XEXC
plac on	GcLKK@
place	KUG1@a
place !	W@AW=R
place .	HaQG<Q
place has	=<HGJf
place in	J_;:=P
place of	:NCBR_
place on	a=98WL
place ⏎	;VAEGa
plain	[aE=?B
plakette	@d@AC?
plan	Wa:N1M
plan .	NM@FFa
plan :	kE-QEG
plan at	ARI^M=
plan before	HbKFK@
plan by	FaBEFD
plan carri	aPF9GR
plan for	UK9SAU
plan is	OG@aX6
plan on	ZPF@=Q
plan paid	NE@@L^
plan renew	T9>RIX
plan will	YR>UG8
plan ¤	a[7E=6
plann	)3*^(y
plann for	A4>c<a
plann ⏎	DEJMIa
plant	V[5TN*
plas	k>:DE:
plaster	HHB_C?
plate	^ROE1A
platinum	YHI=aG
platinum card	YHI=aG
play	>a;W6M
player	=_@GV<
playhouse	CT?T_;
plaza	]H-AVO
plazo	U96]:5
plc	:UWRHK
plc ⏎	<STUHL
pleas	CMXG?U
pleas to	CMXG?U
please	iL-<4b
please !	WC:>B^
please .	YH,F0a
please accept	:aa>F9
please apply	DhKHJ5
please be	?QIHM_
please book	<MBCBa
please bring	aO@=GL
please by	gFF;GE
please check	MD6TJY
please clear	FZ<7CZ
please collect	R=G=Ba
please disregard	CF?gI;
please do	<<NZDb
please don't	H>If>L
please fill	ADKKKb
please hand	^W@AGG
please have	N>IFUX
please ignore	=CVbK=
please leave	aPA8GU
please let	YI3?F]
please lodge	U?TDBU
please measure	BH^>GO
please pay	~E&*0"
please put	MFDaI>
please remit	jG:AG?
please send	[@OGTD
please settle	fFH?J>
please sign	3U<>Df
please take	B[[=BH
please tear	>EHcME
please tell	;XHGE[
please wear	]LLUK<
pleasure	7J;QDc
pleasure to	?P?@Ia
pledg	b<8W87
pledg ¤	a@<S<:
pledge	e;6R8;
plot	YI(V.T
plot :	BEJANa
plot b	_Z>M=7
plot goes	NSI[L=
plot no	K>ONOb
plot that	HFJ@M^
ploumazec	TUB<XE
pls	nH+:5K
plug	:9@Y>f
plumb	KaBZD;
plumber	]9=?HR
plus	XYT2JB
plus r	^II?SG
plus rien	9K>^DT
plus tard	XOU%IE
plus vat	bHCHFH
plus ¤	]=Q9T;
plus ⏎	J^B?T?
pm	I11SIp
pm .	N"1aOa
pm and	?aJGFL
pm at	cFIEMC
pm on	PPB(Ld
pm to	a@CCAO
pm ⏎	B7GYE^
pnr	C>B;Hd
pnr :	EDF@Ia
po	SR:7Bb
po box	ST>BH[
pocket	XQ?CCU
podrá	BZDW?=
point .	JaEFB>
pointe	aA]<D:
polderzeker	DZD?JR
poli	TZ75AW
police	BU?[IJ
policy	ObFT18
policy .	>]S@DL
policy hh	EVJWO?
policy laps	^<HTKF
policy no	S[KXE.
policy number	5h84HQ
policy period	>gFEK;
policy schedule	?hFDI=
policy will	YF>SKS
policy ⏎	P]PJD3
policyholder	HaFFAG
poll	8C^=Jb
polo	YT?9GR
pontoon	GZH<GQ
pool open	[?>WE:
pop	aMR<8O
pop it	jM<<=6
popcorn	>VD?[=
por	JXAZO2
por bizum	i<?8@<
por su	KR<SX6
por transferencia	T;AXE@
por ¤	?aB?T@
porch	PU8PDO
port	GL-TXO
port ⏎	BO;7<a
portal	OS:?@Z
porter	H[GGY:
portfolio	;GD>Fc
portion	YDSRH2
porto	U7C<=a
portrait	NA=WVN
position	8CD@Hl
possession	BlB=D6
post	4FQ[ZN
post .	G5O_:]
post by	RD]?JC
post it	9:CYBa
post of	ARBXa?
post office	QYR5<R
post on	X<RVDK
post to	?YaA>9
postage	9DYKa7
poster	IC@K@]
postmark	hG;?GB
postmark by	aM?GKF
pot	JN.OM^
potato	?DDFVX
pots	TE>7M^
pots example	KNN<LY
pottery	BaIW(P
pound	Z:@O]C
pour	;J:JcV
pour la	KQa8U>
pour le	X)GL1]
pour toute	COB:b9
pour un	MQ@=GY
pourra	Q^DCF>
pouvez	YTB:BR
pp	?CFD_Q
pq	BCICKc
practice	aW37:J
practis	@iE@D6
practis certificate	H_MGI@
practise	DaLHMC
prairie	M[[H9=
praxi	>C@B@d
pre	5P;PaJ
pre select	BBFDa>
preciou	dW9=G7
prei	6F8;aS
prei .	@aFF[:
premie	;V<YFL
premier	S5KTX2
premis	Ad9MCK
premium	eO?R9;
premium :	IVSVL8
premium for	FWFZG9
premium is	ZE@UJB
premium notice	f:GCMB
premium of	h2<LDV
premium receipt	@HJ_NF
premium ¤	dUK/?=
premium ⏎	@bJIMC
prend	Ke>8B=
prend fin	AeB=DA
prepaid	+iHW*E
prepaid card	=[a;>@
prepar	bV86OI
prepar for	ZDB?KZ
prepare	F<X@YG
prepayment	bD<X;G
prepayment meter	cAJEIC
pres	R<^>A<
prescription	BZ8M6V
prescription ⏎	GcIFJ@
presence	<=FFGg
presence of	AAJIKc
present .	<RDaJC
present ⏎	A@KBYY
presentation	?FEKVa
president	JABBaB
president day	JCBBa?
pressure	3@<U@g
prev	aNDAMI
previou	j5K8DT
previou balance	aK@IL6
previou read	fHLCN;
pric	*I7AhK
pric .	=UD@8d
price	%=//~K
price .	7e?<],
price :	V2>ASa
price for	KO:OZ:
price good	;?GDd?
price held	@@>@d?
price is	E7TcTC
price of	?FI8k.
price ¤	H6P,Se
price ⏎	:B>VYR
prieto	?_a<H;
primary	V:.T6_
primary school	M@>_JM
primary ⏎	O=CPA]
prime	H6aN=R
prime d'activité	<A^BCZ
primer	N<WOJL
prince	IDDaE>
prince regent	IDDaE>
principal	ZY-J;M
principal and	Wa>BD?
pringle	REDTa:
pringle born	>IHW^?
print	>O>ENe
print and	F6[EK^
print on	QQ@TGI
print ⏎	[?IHJT
prior	a?B=BY
pris	ZGT>KE
prix	SWB>V=
priya ⏎	=KGQJ]
prize	M-iAP4
pro	kG;JD(
probate	XBX8BF
problem	9:?YZT
problem at	D=H[ET
proces	aAT=H<
process	9LU/X_
process .	AA[<H]
prochain	C6DS=]
product	)XT]BI
product :	>LBaU=
product recall	AD]@GW
prof	FSH>;a
prof .	FSH>;a
professional	[VC<CL
profile	=G>aW?
profit	=>X4X]
program	-aL^GE
program ⏎	CaVCB<
programm	?aB<FS
programme	6=@;8k
project	BW>EZN
promis	aP=M8D
promise	/cKRSF
promise to	=aKIF[
promoción	;<>Ah;
promoción válida	@@ABcB
promotion	70;;q4
promptly	8>]_G@
proof	A[EG1[
proof of	.XPM@Y
propane	YC>NS@
propane ⏎	WC>PSA
property :	LKR:Ia
property id	@>ScJB
property partner	^QBRG8
property tax	G=_a@0
property ⏎	U?@DLY
propietario	O92a@S
propietario calle	T;4OBW
proprietor	:fH@EF
propriétaire	@IBXGX
prosecution	T8F?YZ
prosser	H[[GJ:
protea	LD;QRY
protect	Hb2JR>
protect .	aOEOD4
protect up	?YCAFY
protection	;bEHSG
protection is	?[A:CX
provid .	PUUZ:+
provident	>FY=YT
provider	9SU4E]
provider .	FSI?JZ
provision	a8LN@B
provision sur	WAFWC?
pryce	XCXEK?
préfecture	B]C=@N
préfecture de	CYE@DQ
prélevé	<=@aDY
prélèvement	g85Q?3
prénom	FdIFC:
présentation	AQA@a9
prévu	I:e-9U
prévu le	DAg3AC
próxima	XRATC:
pta	0>5;Vi
pte	RQXI@G
pty	9KWJYL
pty ltd	9KWJYL
public	VXFKJ?
public .	gR<:@8
public auction	eEF?LC
public library	J@SaB6
publiqu	WG>DFX
publiqu ⏎	WG>DFX
publish	aP>BEL
puede	eH3E;K
pugh	YCF?[K
pull	RU:[D8
pump	YH.A0a
pune	MVON?N
pupil	N4=;Vb
pupil :	PCICKa
purchas	OZ/T3L
purchas .	LR>Q=W
purchase	ARP<ZY
purchase of	bY8DF9
purpose	M[:BDT
purse	X?Y?AO
put	QLW?JQ
put in	]LU=EE
put it	NCaQ7C
put on	Z;X/A[
put right	DaIJ?M
put the	9TPC[Q
put you	TI>;?_
put your	<OZ>@X
put ¤	R^88<=
px	>KX]N?
pym	_HL@HE
på	NXEa4,
période	U@WNF<
période du	PDYPG?
póliza	S]:P>5
póliza de	VK=UC>
q	EIZ.aK
q :	PARFZ?
q ⏎	I?K>ZY
qt	K@IFN^
qty	K7855n
quai	JDH^E?
quai des	JDH^E?
quail	PHD[I@
qualify	9RPQRP
quarter	k"ITB5
quarter :	PHC[I@
quarter ¤	^Ha:D9
quarter ⏎	Y>5W>R
quarter's	U@EYIB
quarterly payment	=dR>L<
quarterly ⏎	DXF>WC
quatre	[FC@XD
quay	EaDNEJ
quayside	_<C;?]
que	QUYY"0
que el	TL8NFT
que hacer	6:^[@8
que se	7=[VHW
que su	H[<XB=
queda	Q1+a9U
queensland	O?KYUI
queri	R?I^H<
question	BHJSAa
question :	^L>AMR
questionnaire	=:CGFi
queu	BdHDG?
qui	8ZDaA=
quick	Hc8EFL
quid	SCTYC?
quiet	IL;UYN
quiet .	@BDSWa
quiet word	dHJJK>
quill	VS@W@C
quill ⏎	RLF[M<
quillfeather	OYVEL>
quiroga	<aE[G;
quispe	LBZ@FP
quittance	L>CaF=
quittance .	aELBMI
quittance de	<DEdH@
quittung	<=:i@:
quiz	9GAbEW
quot	T@U=XB
quotation	04>9f_
quotation for	;@EBaZ
quote	H;K-k@
qx	V;S0=c
r	d8U^H/
r .	PaG<+O
r a	V<GEVR
r before	^AP?G=
r by	[AAVH?
r cr	9MFgN@
r for	d8VGB:
r in	TKLWT3
r l	G:VU@Q
r on	i?E?F6
r r	S:YD=Q
r receiv	IECbJ>
r to	]SA>HK
r will	[FY>ID
r ⏎	g,?cK&
ra	G;UaE5
rabi	<_@A>U
race	Q=@a@B
rad	O<VBEZ
radiology	RAH<La
raffle	J>L:9d
rag	ZC:UDD
rag .	ZC:UDD
rahman	@KVDL]
rail	<TKQUQ
rail ⏎	DOAY[?
railcard	?h?:9U
rain	J5S?TW
rais	TLCI;W
raise	X?aCL@
ramp	?>GD@e
ranch	8AaRES
ranch partner	<E^@FT
rappel	ROW6<Q
rata	Z8[5?>
rate	gT^"=9
rate %	YJ50:_
rate :	TWHPI@
rate amount	UFL7Ka
rate clearance	CNVZL>
rate has	UP?ZKA
rate is	=aCWJ<
rate notice	_@U?H7
rate of	Fb<<QD
rate on	BbFJDD
rate p	=bV>F>
rate ¤	c;W1>.
rate ⏎	ZOL;DP
raten	bBB@S?
rather	VKY"BR
rather not	M?ZDJU
rather than	WQS6:K
rattle	CaLKFB
ravensberger	=YR?GW
ravensberger volkskasse	=YR?GW
rawcliffe	e]I"G@
rawcliffe ⏎	Sd>"NL
ray	eNW>24
ray :	YBXAD;
ray ⏎	XPW=E?
raymond	Q[@<=O
rc	GIIaK=
rd	X?&HLa
rd ⏎	J=?<Pg
re	KNOaB@
re :	DNSj5;
reach	W8WHGQ
reach its	?ZE@GV
reach the	BK4W<b
reach us	s-"N3I
reach you	-=n?XA
reach your	7?aYU2
read	VL8DG]
read by	[=C?J]
read current	aKMGO@
read date	aKLCNE
read on	Y=QTF:
read the	;AB?Wb
read your	@@aSIL
read ⏎	MQA9Fa
reader	)FKe[6
reader ⏎	3S<^IG
ready	T<4YIU
ready .	KM2J2c
ready for	SQY8BK
ready on	NK?^I?
ready to	X@9@WT
real	@T5Q>a
real estate	T]AWK7
real tree	BJGDFa
really	VMM>Z7
rear	DN4]YB
reason :	;URQHT
reason for	GDKANb
rebate	;/nSC#
rec'd	O@<^::
recall	a2N-=a
recall :	?<U@Ha
recargo	YC>TC>
receipt	""C~AV
receipt .	7O9T<]
receipt date	>BJ_NP
receipt for	99L_=W
receipt from	DIBb@@
receipt no	.=PrC)
receipt of	U6>TGX
receipt ⏎	"-%~6Z
receiv	B"H~.8
receiv .	]8Y(VV
receiv :	L>@eH=
receiv after	hGA=L@
receiv by	P/1i7I
receiv dec	DL@_GD
receiv from	#83l>Y
receiv in	Q?SaB>
receiv jan	?;<jFG
receiv january	:BX[;Y
receiv november	ZH<DH[
receiv on	6ALkC5
receiv rs	DFAeMC
receiv thank	gH>FL8
receiv with	N?6e@2
receiv within	fD@?MB
receiv your	F4K[Ba
receiv ¤	Q9RU@H
receiv ⏎	V0VV?K
receive	;DaNXA
receive a	F@GHaB
receive ¤	><g=KC
recepción	L@EWGV
reception	aP54GS
recevoir	@O7=_W
recevrez	ACe9B?
recharge	Fc33TM
rechnung	Y&%m'%
rechnung vom	C=8i:;
rechnung ⏎	Q78a<:
rechnungsbetrag	]B9T<=
rechnungsbetrag ¤	gGA5@G
recht	WEV6HB
rechtsschutz	CWEXL9
rechtzeitig	Mo85C*
recibido	dA9IH;
recibirá	:SV>DW
recibo	B"=m1P
recibo de	D2OW?[
recipient	9aS==F
reckon	c49SU6
recliner	DIU=[E
recommandée	KaIGJ<
recommend	@JJ]KP
reconduit	>W@<HX
reconduit automatiquement	FEDALa
reconnection	cFH@FH
record	0]OCET
record .	4NZ]AI
record date	?IcAKC
record for	>YGaMA
record of	>EZGJa
record show	KP98Ua
record ⏎	Gi6E>@
recordamo	SA;XJP
recouvrement	a@V;H?
recover	A6abB8
recovery	]LZ7F7
red	GU8aGK
redeem	5a0Jc6
redeem by	9=8Pf?
redirection	KbDQH9
reds	BCBGbB
reduc	W<PK]@
reduction	@CC^EY
ref	N8:W?_
ref :	MO;MTZ
ref ⏎	T4TG@X
refer	aCBQHB
reference	9@:BHu
reference .	OR9aB0
reference :	/9>7Xo
reference k	??[>LX
reference number	@WLJNW
refill	6Q;a=X
reflect	QC[SH9
reflect in	aGIGLB
refresher	T[F>>K
refrigerator	=^FZA?
refund	"@~=<@
refund .	7]6W>G
refund :	:>g>JE
refund by	@Ib>KD
refund due	?JXCOZ
refund for	@KbFEC
refund is	@DSHN^
refund of	25G^aP
refund or	=RFXES
refund the	YBZ@HB
refund to	<Bh:D?
refund ¤	::mKB7
refund ⏎	<BcMGA
refundable	BDRdU3
refundable .	E>AeGA
refus	Ra@PH>
refuse	Xa>RB.
refuse r	YKHSN?
reg	aTMGI<
reg .	MT?9SS
regal	DWGAW@
regard	SMQY>@
regard ⏎	;UBQOU
regd	S^MGM@
regd .	S^MGM@
regent	IDDaE>
regent hospital	IDDaE>
regional medical	eKLGN=
regione	C@_OF@
register	9]:B-i
register .	QZITM>
register addres	I?JYKU
register by	8:XD=e
register in	;IFOLa
register office	=WGHGY
register owner	J[L@NL
register through	LaNIMB
register to	GfK?ED
register ⏎	BOQS@T
registrar	;IETGa
registration	Mg1KM?
registration :	V;MDKY
registration expir	<aKVI?
registration mark	IaMMN=
registration renewal	b>EWD;
registration ⏎	=YDRAS
registry	U0AY9[
registry ⏎	VN=ZBE
rego	aN?T<8
regret	T;VWDG
regular	8T]XK?
regular ⏎	BGaLNA
regulator	=^GYE@
rehearsal	R9<;8g
reid	GEJLJa
reihe	=S>aKH
reimburse	W>^7V;
reimbursement	BaYCJ6
reject	VXXFB8
reken	P;bQ1&
reken .	6:iKD9
relation	ZHNOG=
releas	89Wi2?
releas .	BAWaJ9
releas on	G;XTFM
releas to	PQZ=HB
release	M4YB_G
relevé	?6RW9Z
relevé de	>?N:?b
relief	2RfISA
relight	G@EJGb
relight your	G@EJGb
remain	_Y#S<<
remain balance	Z>ARDB
remain in	O]F<FN
remain ¤	XX3B:4
remainder	eQA=H;
remark	FaHGCF
remboursement	:<n1?6
remboursé	8Ig6S7
remedio	:TCTEW
remember	dU=6:M
remember the	_ZFB?7
remettre	a=C<GS
remind	cW<;B6
remind you	X[ABI=
reminder	aZ-N,F
reminder .	TaC6EO
reminder :	T@CCLa
reminder dated	;KAdJE
reminder from	aXICL@
reminder notice	bML?OI
reminder of	T;V>I[
reminder that	:TEdE;
reminder ⏎	aa86><
remise	=M??Fd
remit	q<3EB7
remit by	jG:?L@
remitt	L<Ua?6
remittance	BAi4GF
remittance advice	5Gj8IA
remov	DS:e>.
remov .	9YA_L>
remov from	QZIQN@
removal	X<:;a:
remove	CfH?E;
renault	@RD=IZ
render	]>KGMV
rendez	GT>>Aa
rendez vous	GT>>Aa
rendre	I>V13a
renew	2t"P,S
renew .	SM=ZCH
renew :	LON<LX
renew and	YPIVE3
renew at	;kKC?9
renew before	@]LBW=
renew by	XS<@?O
renew for	?TFZAP
renew is	BmJ<B6
renew it	Fd8FBL
renew on	@>7ATd
renew online	9[C@JX
renew principal	?WAFHW
renew soon	X<CZK=
renew your	?aFZG4
renew ⏎	ARJ]D6
renewal	Gg*Z0@
renewal .	UaFDH<
renewal :	;gERD6
renewal date	3_ALFU
renewal for	CMD^B;
renewal invitation	aCC;CZ
renewal is	?]I:FV
renewal notice	IaEOJ3
renewal of	[@K>MX
renewal on	Oa;QGA
renewal premium	OSAYK?
renewal ⏎	hFD=D:
renouvellement	>aD=FO
renovarla	=cFCJ@
renovarlo	>_;8GS
rensburg	MTSTK?
rent	oB>I%J
rent .	PV=9GU
rent :	8]ERKN
rent a	_>W8E:
rent account	R7SIER
rent book	IIA^F<
rent demand	aCHFIB
rent for	^22[;H
rent is	jG<1AI
rent of	TJ4h=,
rent receipt	;F>[JU
rent stay	:4B?Ik
rent will	CHIDNa
rent ¤	dN7P9B
rental	ROJ[3>
rental agreement	:I<WIa
rental of	O_CEI@
rental ⏎	eDF:H@
rente	F8g3A;
rentenkasse	UAX:HA
rentenkasse mitte	XBT=HB
renter	9g?<WG
reopen	9?<?Xf
rep	QCP=C[
repa	dCG>IF
repaid	S<AUFV
repair	<WJ.Md
repair .	=OBEXS
repair ⏎	]C?XBA
repay	[4Ha=H
repayment	r@3@??
repayment of	n>;8@6
repeat	DJD7Q_
replac	iJ-=3V
replac .	TNB>CY
replac by	]EG<MT
replac the	S8DRD]
replace	RY<1HW
replacement	^KMA0N
replacement cost	bJIAN>
replacement ¤	SZI@EF
reply	37L>ae
reply .	?OW5Ma
reply by	<?FGZ[
reply to	I<C]BY
reply y	;DGD^[
report	;H<?*s
report and	b:;XH9
report to	>N>EJa
report ⏎	;4C8Gm
representative	@UMJ]E
republic	FYG2QS
republic day	=<<=[a
republic ⏎	MZYCL=
request	7%It*a
request .	:@RXDV
request for	89NUBg
request the	=GAXHY
request to	S=6c<O
request ⏎	TJUYM<
requir	=XW[Q9
requir .	4DXV[J
requir to	SQ<ZGI
rescue	RT;a?D
rescue ⏎	EZCaE9
reserv	a0;7TX
reservation	]9X5BR
reserve	>86IeX
reserve fund	QI?PKY
reserve your	AGGIa@
residence	=VB>CX
residence permit	L]LLM?
resident	>[A<>b
resident :	L^DYG7
resident of	>6=@Go
resident park	GbJEJB
resident permit	B_WBI?
resident ⏎	>KR>C_
resident's	UO@UI@
resident's permit	UO@UI@
residential	DaEE=X
residential home	>DJ^NT
residential tenancy	?]C@IU
resignation	=7Am@4
resolv	aCAWI=
resort	A?HHaM
resourc	>aJ?IT
respect	RSOUE9
respect sir	@ZTUL?
respond	BDDEaC
respondent	F:[=;]
responsibility	SF>8Ea
rest	h49F>T
rest by	fI?@G@
restbetrag	WE8[:A
reste	M^)T0E
reste dû	S@9[E;
reste ¤	^U@<F?
reste à	T:@VD=
restrict	cDHDKC
result	9FJ<=m
result will	<@FFGe
result ⏎	@EaVLD
retail	^LU6GO
retail park	a?HFQD
retailer	@7EB[b
retainer	bE<OE:
retest	MMDD>Z
retir teacher	aT@GS>
retirement	*LF2?q
return	DEUK:a
return .	HKJC5a
return :	YAC>LV
return by	PNJP?T
return for	?AJZAY
return it	G:aRFR
return of	9DX@Ha
return on	@G]ILS
return submitt	SFX?MJ
return the	>GY7P[
return this	W;@C[U
return to	8TXP]>
return your	ED@dLB
return ¤	jE8DE9
return ⏎	@aJ::J
revenu	8?V;Cf
revenue	S2[ITK
revenue custom	OMI9Ja
revenue service	RDU>LQ
revenue ⏎	KWVWG8
revers	<BaVEC
review	HENA6i
review .	YET?NP
review of	VXRFL<
review your	JFXWL9
review ⏎	<GVZJO
revis	LCY>KS
revoke	>@IIKc
reye	hR<<A?
reye ⏎	^P?ABM
reçu	8+?q3K
reçu votre	B?X]I=
reçue	7L@gC8
rhiannon	:^V?HI
rhône	DFU;KZ
ride	9ZS6WN
ridge	V47]@K
ridgeway	W@GFOR
riding	EBGaG?
rien	+N5h8Q
rien à	38>iFP
riesl	MMDaG@
right	NXM;'X
right .	AM6Y@W
right for	[M>VH>
right to	]Z80BN
ring	CW63aY
ring .	:Q[HGU
ring before	Ma9DT8
ring by	DHFFa?
ring the	LZ@A=T
ring to	==AXC_
ring us	ZWF47N
ring you	Q=?AZX
rink	SDF@E]
rinnovata	;^=<GO
rise	QVIMU:
rise ⏎	8_AV@F
risk	_LC>GK
river	EI5FAe
riverside	<XGVFN
rm	:T<gI:
rm ⏎	:T<gI:
rn	@]U:AN
rn ⏎	K_I@HF
road	>S&QNb
road association	^C>EKN
road is	UY?BII
roadside	<_SGCC
roadside rescue	EaHLH?
roast	YEH?CW
rohan	AI^>JC
rois	L=>9XX
rok	T6_7<1
rok ⏎	a9Q:A6
roll no	X=HHMS
roll on	@TKCKX
roll over	2aVXQ1
roll ⏎	UYHGS?
roman	:ACCYY
ron	>GUWWI
rond	DKaK;F
roof .	g?;M;B
roof ⏎	=TOJYK
rooftop	^W;CW<
room	SS=DFV
room from	[CHJW=
room ⏎	HIFa?F
rosa	^F=NEQ
rosalind	;aYW>;
rosalind ⏎	DRIaF=
rosalinda	B_G@CM
rosalinda d	HdJKG9
roscarra	VWQDJ:
roscarra county	]@UGK>
rose	X769aM
rota	4:;Y9e
rotterdam	AAIHbB
round	WaSER2
roussel	WAV7B>
route	O171Xf
route :	<>GA_U
router	IO>a=N
rover	<M_XD:
row	FVH]5J
row f	[RCR@6
row k	4RBaBM
rowan	R_:;8S
rowe	@]AIKT
royal	LZ:[?C
royalty	;JgBD>
royalty statement	;JgBD>
rr	=B@?@f
rs	~,Y?L"
rs .	r=UBD.
rs for	aGG?HC
rs ⏎	f9W@G0
rue	4:5SOi
rue des	<8?MVd
rufen	?c@DI@
rufen sie	?c@DI@
rufu	YTDB>O
rugby	8OGZXG
rui	aC>RJ:
ruiz	^RD?FJ
rule	hU-E2E
rule .	XWATG9
run	RMQ9@Z
run of	=Ke>IA
run out	HWZ3@V
rundfunk	aE=WE<
rundfunk ⏎	aE=WE<
runn	@aVCJT
runner	QBU@PT
runs	Cv+LF?
runs from	YS8W5O
runs out	)}5:H.
runs to	BR6VXM
runs until	JP@U@T
rupe	7PO]JM
rupe twenty	FULaM@
rupert	VSUDE;
rush	TR@B=U
ruth	<GPWTT
räumungsverkauf	B>BCb?
règlement	m8:C=:
réception	T?A_I;
régie	_@<RG<
régie des	XG>VI?
régler	g22XK*
régler avant	aABPA;
régler par	aKADEF
réglez	WB:7^A
réglé	8<IbU5
réglée	J;>aF<
régulariser	i@C9H=
république	@SGGGa
république française	@SGGGa
résidence	EWTRC?
résidence secondaire	KZ?UFC
résiliation	C5=cCQ
résilié	U3WS;5
résilié .	eB?:DF
s	MKKK=[
s .	>XFN8[
s a	HH>MVX
s d	QJG[L=
s l	NAW4YP
s n	FaLFMB
s p	S9@SHR
s r	N?RMGU
s ¤	YDUX&9
s'élève	^G>VG>
s'élève à	^G>VG>
sa	IPLbE3
sacco	g<P6=;
sad	JC>aCH
safe	5LQf:G
safe .	H4QdE@
safe travel	?QF[K?
safely	?A^BE[
safety	8n1*HJ
safety check	E:D?Hc
safety record	:iC@E:
sage	QJS@LR
sahyadri	=S[MAO
sahyadri bank	@X[?DB
sahyadri co	@FRWKT
said	p<DR'2
said .	Y>STC5
said no	aPFCK@
said you'd	UYDP??
sail	KX4BaM
saint	d7+E5Z
saisie	Y;FVAE
sala	?aBKFH
salari	=DZEJQ
salary	5;m;8X
salary on	P<_KI6
salary ⏎	?CX?H[
saldo	F"?L*i
saldrá	;;7[Aa
sale	<"_Au7
sale .	YEY=;:
sale deed	BCJIMa
sale of	K@a:@N
sale tax	5IN[DV
sale ⏎	H<:K^M
salina	HFF<Nb
salt	=SH8R_
salt road	FB;AU]
saltmarsh	_OA@@O
saludo	4Q^SBE
same	MM>A;f
same .	>>VPI^
same account	X<Y7JV
same as	PaCOG6
same date	CdG=K:
same day	Y_:RB8
same on	c?EGHF
same term	J?LKOc
samira	?aB:FQ
sampl	F?UCJ^
sample	PAF@]M
san	Q=M/<e
san isidro	H?YBGW
sanction	@a_@KB
sander	P;R8>b
sandhu	?aZEJ=
sandy	YY;QJ>
sanjay	;LY??Y
sankt	XYQ.;4
sanne	@OLD=]
sanne ⏎	N[WAI;
sans	VW,ESF
sans frai	L=B?OZ
santé n	?WGFMT
sanz	@OZ8LW
saoirse	SQ=TQA
saoirse ⏎	V=ACUN
sarojini	L@HEIa
sars	bE?FML
sarà	,;a^C>
sat	MDHGDa
sat april	Y=@ZI=
sat dec	S@@YBN
sat feb	N?Z@>S
sat jan	N8T1Ha
sat january	>EW>XP
satisfaction	?K@eI@
satisfi	OSD_I<
saturday	D)LL[]
saturday december	b9M:8N
saturday february	:@BCT_
saturday march	NTBDb>
sauer	S<X5=;
sauer ⏎	S<X5=;
sauf	cRC:E:
sauf erreur	f?E=HA
save	94.?w;
save %	?<DAf9
save a	J?FOa?
save ¤	G;AMa?
saved	4QZRPK
saved card	?JO^K=
saved you	B]FFW?
saver	1UV7<^
saving	DHW=[K
saving account	B@YTKM
saving bank	SWP?BN
saving ⏎	1[L<IZ
say so	3a^?>Q
say that	:JRbB?
say yes	IBKNaC
saying	DB=fE;
says	Z>RF)a
sc	GHC=Db
sc ⏎	GBIBMb
scadenza	P_'T9<
scadenza :	O[:SD6
scadenza ⏎	QP7XA:
scaffold	/@;9Tk
scale	HFUaI?
scan	GDU+P]
schade	8O<]CK
schade dass	=S?^F5
schaden	M<b:I>
schaden nr	M<b:I>
schedul	F3Fb;T
schedul for	D<SU=X
schedule	YUQ3.G
schedule of	XRS@@9
schedule ⏎	_TM6>A
scheme ⏎	HGaM:G
schicken	=;A;Ig
schlussrechnung	O>YTB<
scholarship	3MXYHY
schon	J:X9TT
school	L'BROb
school :	=BJYL_
school clos	=FJHLd
school office	]>;Y@I
school photography	_EED@S
school ⏎	Y+<Q*_
schreiben	N@AaJP
schreinerei	LD4^8U
schriftlich	=TSCAW
schrijven	M9;j@4
schule	NV>?LS
scienc	aFJGID
science	XF;8>]
scolaire	c@BLBH
scor	PT6AD_
score	EFFEKa
scout	^9@P?N
scout ⏎	bDGDDF
scratch	WPPU70
scrutineer	>=CHGf
scrutineer by	>=CHGf
se	5M^M#a
se cargará	S:>YC?
se le	<89RDc
se terminant	?A>eF>
sea	AE8UYP
sea view	:?AQJa
seal	A5I^@a
search	B6<9Ye
season	?_-XTB
season .	WG;^N1
season on	;QEYEO
season park	UUFRE=
season ticket	6bG^34
season ⏎	LOAK9[
seat	_E2RUC
seat .	aFZ=G:
seat and	YMDTB@
seat for	cF=I@C
seat ⏎	4QAFXW
second	s2V*E?
second half	e=UK9,
second instalment	XLCSF>
second part	OCa:EQ
second payment	nK8>K9
second year	=[SDFM
second ¤	[JC?IV
secondaire	KZ?UFC
secondary	W7@J<U
secondary examination	U=BA>U
secret	ATAH_>
secretary	^V1'7T
secretary of	EaJKKA
section	_;9V/R
section ⏎	d:0Q1O
secur	g=DBJ=
secure	H?EAd@
security	1YRQTD
security deposit	<QTa@1
security ⏎	AN?<Cb
sede	J<>]ES
see him	XFG>KY
see it	PBhG:-
see that	aIIBKC
see the	PDPN[@
see this	_DS?D@
see us	IN=UBW
see you	@N8iG>
see your	J^=RCF
seed	6PVPSU
seeing	?aJIKI
seen	ACLBUb
seen on	KR@>H[
seguir	8a>]B:
segunda	Sa:9L>
segundo	h5+3ST
seguridad	:Aa>V=
seguro	@V0S]H
seguro la	SVASC>
sehr	JOQT<J
sehr geehrte	:KYTFQ
sehr geehrter	YPGQ3E
sein	iUA06'
sein .	aaF3;,
seine	FbGAL=
seine gültigkeit	FbGAL=
seit	SERN:R
seit dem	<>ZVKR
selbst	LF82Sb
selbst .	FN?=UX
selbstbeteiligung	R?^;K?
selbstverständlich	A^HNH<
select	D8;<l5
select for	?BABd?
self	R8BRHa
self assessment	YKL@GP
self storage	a<@ZAH
sell	8WA7_S
sell .	ObDCF>
sell it	SPJHX=
sell the	=_>RHO
sell you	=RV@AV
seller	1McJ4a
semester	YL4=@W
semesterbeitrag	]CT;CB
send	G>^?[Q
send anyth	aKALMF
send back	=9Y[FS
send by	I>T>WS
send her	_WCIE?
send in	><?d?S
send this	SGO=LW
send us	_,CG@^
send you	38c1Z[
send ¤	cDW?B4
sender	P:5>^U
sender .	a?8CVN
sendung	M@A>ZW
senior	@_C?OS
sennestadt	G@@W>Z
sense	YaJJI:
sent	P0PV3Y
sent by	AFhEK@
sent it	HSSaE:
sent to	I9PU;Y
sentinel	EWSWC;
sep	Kd9C9H
sepa	LA>aD<
sepa mandat	ZDATF>
separately	GXY=DQ
sept	APGN=]
september	IJQ2/g
september .	@W^A7S
september and	TG;AKa
september to	Q=CEUZ
september ¤	W5a+:F
september ⏎	EV%MA[
sera	M3VQNS
sera reconduit	AOB@I]
sera résilié	c?:QB>
serangoon	<JV?>b
serial	Hh>63E
serial ⏎	C]C>?W
seront	GHU4UT
seront suspendu	X?@@Z>
serv	FR=4Ia
serv .	J>@ADd
serve	:]CAJN
servic	8]EF2c
servic ⏎	9ZUC8W
service	PX@=@]
service .	RA9JVX
service :	HQ<QST
service addres	dNJAO=
service charg	aLJ@OE
service charge	i92JBF
service client	HEDDJa
service conservancy	FKG_L?
service des	D^[AE9
service due	9fF9EF
service from	PLEYM=
service on	S=T7;_
service will	FBEfH7
service ⏎	J@QFHZ
será	:]W9AM
será el	;XY=DP
ses	M=EAUY
session	kHD=.I
session ¤	bDIFDF
session ⏎	bFKEDB
set	R.(LXb
set aside	6HYYKV
set the	KB>ZHV
set to	@]@<CV
set up	f;,OLQ
sets	N;a=RN
settl	L:LpD+
settl .	JA@dG;
settl before	lHC7JE
settl by	_<>SI?
settl the	>HYaG?
settle	z.;5HA
settle up	m;@>=<
settlement	Z:a9K:
settlement administrator	RIZ>IA
settlement date	^IJ@BC
settlement ⏎	?T_:IQ
seven	MMS/WU
seven year	RaA=X;
severn	I>>ZDa
sewer	eMA?C?
sewerage	[DEUK?
sex	=aFBFT
sex m	LbMLM@
sex sexe	K_NMN@
sexe	K_NMN@
señora	V[W:@4
sg	=J?SA]
sgd	[8NY9=
sgd ⏎	M@@aEK
shah	aEO@NA
shaker	ADDBd>
shall	YhZ61/
shall be	GLh;=D
shall i	T]AKI?
shall pay	aQ<FIG
shall remain	DaIFLJ
shane	A=a>GY
shanice	^[BAK>
shannon	?DVLJY
shannon western	@GXNJU
shanti	W=ERKR
shar	C>s"M;
shar servic	@]TDH=
sharda	R?=^H?
sharda girl	R?=^H?
share	a-m31%
share of	]BVBE.
share ¤	hBH:G9
share ⏎	SG^=E?
shareholder	9EdCJT
sharma	@<HBaX
sharp	Z?FDHU
shaw	LRX7AW
shaz	]JTA>?
she is	?b@<FP
she'll	JA8b=L
she's	[X6S>?
shed	4fRX<D
shed and	>dGBFS
shed ⏎	?aD>GI
sheet	@;<B/r
sheet :	<>DV@a
sheet ⏎	>BA:Hi
sheila	JNL>L[
shelf	FR?a?;
shield	?QG_LF
shieldfox	FPC;F]
shift	KXG7SO
shipp	9Tb7U>
shire	^AWGV+
shire council	WIaJO;
shire of	b<T:E:
shirt	TF8]B6
shoe	F5VFUY
shop	RdD6P>
shop .	Nc73[1
shop by	Na@GB:
shop for	bDDHFA
shop with	ZYIAH@
shop ⏎	9RMXBT
shopp	GPP]H1
shopp with	=EV^C<
shopper	SSX7QH
shopper corner	XQI>JR
short	GDTF=_
short .	[O;BDS
short sleev	>>IECf
shortfall	f?;BHD
shorthold	?_GEMI
shorthold tenancy	?_GEMI
shot	:cC<@P
should	;Ai;=Y
should a	RW@YF<
should arrive	BIaFMC
should be	78cM4a
should go	?aAJGM
should have	aHG/:O
should see	=If@I;
should the	EUaGK@
should we	8[LB>[
should you	XSL@Y0
shoulder	^QFCI@
shout	GVBQ=X
shout .	@BHTG]
shout if	E]MTL@
show	@HQFaS
show .	MDWZH>
show a	JYCJ[>
show it	AaGVH>
show no	dIH<EA
show on	O4o/:2
show the	B=IVMc
show this	;?>Dh@
show up	:NaT@;
show you	K89RXT
show your	<V=SPP
show ¤	M?CQEa
shown	SA;]>H
shut	TJNH,U
shut at	Y=a9DI
shut from	@GBWFZ
si	Qe"5DR
si no	IS=6?]
si paga	eA>?HA
si te	:]C@Z=
si vous	S^B;DJ
sibl	cJE>ID
sich	ZZ4B/Q
sich bitte	U;C=F_
sich eine	]?R;J<
sich nicht	?iECE2
sich um	BhH;I8
side	?BF4Nm
side .	CGHAMc
sido	<=XU[:
sie am	_SGN85
sie an	aX=DID
sie bei	ZR:QI>
sie bis	38^._Z
sie bitte	GaZ9F9
sie den	eL4*<W
sie die	V^/7[8
sie erhalten	6<l2R8
sie es	^cA7D6
sie eur	^DU@D?
sie haben	>Oa0_1
sie ihn	RaECI9
sie ihre	;A9>^[
sie mir	_B;@JR
sie monatlich	<HaFJB
sie müssen	;>PaJX
sie nicht	3[>aCG
sie rechtzeitig	BeEGH<
sie sich	JT85@[
sie spätesten	hG6IJF
sie uns	VIM6EW
sie ¤	e<I;=A
siew	CYW?EO
sig	N6XS;:
sig .	OAUO@D
sig ra	M=WUF?
sign	2M97Uu
sign .	MS;NCW
sign :	IYD>GR
sign and	L=@D@h
sign before	C?G>Ka
sign by	&JS3Uf
sign for	S>X9=a
sign in	9_?P?P
sign on	[4NOPM
sign the	LaK6FW
sign up	=J?;n2
signature	OL/QIW
signature .	R5>OEf
signature :	:<NIOi
signor	8X8:D[
sim	2d8R[+
simon	Oc3>5T
simon rawcliffe	C^>?FW
simple	O;CBZZ
simply	=G7PFd
sin	aTM:S.
since	MW84>b
since .	[KC=SR
since january	B:CDFf
since last	>SGVIX
since march	>aKKJL
since november	PT@D@T
since september	C<IHMf
since you	W[GT=,
since your	I<QHW]
since ⏎	??D?@k
sincerely ⏎	@DPVHa
sind noch	[<B>H[
sing	P?DCVX
singapore	7>M<Pl
singapore ⏎	::SACg
singapur	dGF<DA
singer	_BA?=U
singh	ANGBKd
single	NT0_<H
single trip	?RIBJ[
sink	gD<9IE
sink fund	dGA>JA
siobhan	T;a3GZ
sir	TbFGX,
sister	LFZZ;I
sit	aMAVL3
site	4^E.OV
sitt	aR3BW<
six	DXa3WI
six .	a9Z>Q>
six month	-aa4OQ
six monthly	>;KGKf
six week	QZAE[5
sixty	P=BaGP
size	ISD@SS
ski	aR98R>
skill	AXGH[?
skip	^E4OU4
skoda	FeO@O>
skonto	fD@A>H
sl	=FIZKV
slate	UBCSX?
sleep	CD3JaQ
sleev	>>IECf
slide	aGCC<R
slip below	KaF>HT
slip in	AXAB^>
slip ⏎	?LX?VO
slipp	bR<7=J
slot	EE42Ng
slot .	F?BET]
slx	KbGEG>
slx b	KbGEG>
small	T?_BR@
small busines	EYY>RD
small claim	AHaHDH
smart	]<A>Fa
smell	O_MGJ>
smil	V=CYG>
smile	Z::1<a
smoke	>=DBHe
smoke alarm	>=DBHe
sms	>D<aQY
smt	M6QMCb
smt .	O9ROD]
sn	>EKDMc
snap	^MEAR>
snip	TXE=V8
snow	L@NOUS
so	YSWN3B
so .	Y[R@A5
so a	AIBbL>
so before	^@DDFV
so by	D<bAAR
so can	h??>B@
so could	cHH>FD
so do	NXBTR@
so don't	_HA=FR
so far	f<?>BM
so give	>aTHH@
so i	UOY8O6
so i'm	?LZaG@
so if	U[GIG>
so is	ST[D>=
so it	VRSJ@C
so it's	LNVXD<
so jan	UB@YF@
so let's	_SGF>=
so look	AIaBLF
so no	41YF<h
so noth	HWD;HV
so part	UGWEL<
so please	XY.S96
so send	XC>CZB
so sorry	<BbPI>
so that	aIM"7^
so that's	lH69C;
so the	BUVP?P
so there	:QZ<B^
so there's	==6V9e
so this	TY;W<9
so we	FRR)KZ
so we're	GENaF@
so we've	RIL=^;
so you	Ca/U4Q
so you'll	Y_G>J7
so you're	9A[VIE
so your	JUHD9a
so ¤	_=N:BU
so ⏎	aKM;BG
social	;>o(BQ
social security	=?W@B^
social ⏎	7Fj<;@
society	F^HU?F
society ⏎	=UPSBR
socio	5aZa<7
sock	F69Q?d
sofa	Q2FER[
sofa .	>DKIR^
soft	MNC[I?
soin	;Bg?D=
soit	n1I.9M
soit ¤	a@V>F=
sola	^687Ea
sola health	a==@LU
solar	3APYb1
solar ⏎	6QKcO8
sold	%(qYQS
sold .	/Md:HV
sold at	UB[=GA
sold the	9LZWP=
solde	GHTH8Z
solicitor	eLG8;E
solicitor ⏎	X@LCFW
solidarity	>6Ta;Y
sollte	j?>:I<
solo	Ra@LA<
solène	6N<S>^
some	DUKB7^
somebody else	YH:;@Y
somebody over	EDCFFc
someone	>U1E8a
someone else	<a;SBH
someth	*aRGKS
somewhere	<HAeLD
somit	NbT8@7
somme	Z/0c9'
somme de	;@AfF=
sommersemester	Y@T?H>
son	URN7DP
son .	=>c=DI
son terme	FaGEH=
sonderumlage	hC6DKA
sonntag	><@A^W
sonntag .	@>CDYX
sons	_S6UJ4
sonst	:S79bL
sont	8C?cXC
soon	IW7[N>
soon .	J_C]@/
soon ⏎	BMC_L@
sooner	VI<C[L
sorry	=;iY6L
sorry !	8KV]U=
sorry .	WXS9<F
sorry about	B@cNBM
sorry again	LD_AJ@
sorry for	7:OTBa
sorry to	6MYZ;J
sorry we	c<=;DQ
sorry you're	FEU]K<
sort	hFKL1?
sort it	m;?:E8
souhaitez	AcJIN=
souhaitez pas	AcJIN=
soup	<=?PBc
sous	aV@=F=
souscrit	A]E>HS
souscrit le	A]E>HS
south	<RYHIR
south african	SFX?MJ
southern	FC[@[M
spa	6d78QJ
spa ⏎	=ZB@RP
space	HY>ZK3
spanish	?VD;_>
sparbank	SG65:a
spare	4=>aR_
spark	:W[QBP
sparkasse	:Fa<BX
sparkle	CA<_W<
sparrow	<ZPZL;
speak	R_A?Y1
speak to	YVCAV8
spec	WLa>D>
special	N)IHfH
special assessment	eB3?BR
special levy	YD>^G7
specialist	A?RCH_
spell	:NHX>a
spend	'YL"eR
spend it	4X^=:Q
spend ¤	0367s@
spent	BqO87*
spent on	ZWBHH?
split	X:^9B8
sponsor	aE?aB.
sport	F[7NZ>
sporten	?YBXE=
spot	U];FFJ
spot .	RMCVR>
spott	AV_BI@
spread	l0.KU.
spread it	j;>DH=
spread the	IFAZZ=
spring .	FYNEW?
spring concert	BIMIGa
spring number	DUH?YC
spring term	R0O[2L
spring ¤	RGDVH>
spring ⏎	XDL6NR
spätesten	WaZ"83
spätesten .	Naa2D2
spätesten am	TVX5C.
spätesten zum	aFFBHC
sq	8WEAA_
squad	]<F[E7
squad fees	N@H]K?
squar	G@>dL:
square	QJ8dE0
square .	@AGbK>
sr	O.c88K
sr .	L/d39O
sra	NMSN>L
sra .	NMSN>L
sri	PJ?RNR
ssn	=Ja?IH
st	[:;NA]
st .	TI7XCO
st february	=IUY8W
st half	dKGEJ?
st installment	bMHGJC
st march	:[I<YG
st payment	SJOVD=
st ⏎	PG>OTS
staan	_>A9EY
staat	Y8aF*K
staat klaar	>R>BH^
staat op	;;]TEP
staat uiterlijk	<Bd=HB
staat und	[BUBD;
stack	H>GFEc
stadt	QJ0X4N
stadtbücherei	HA8A;c
stadtbücherei wangenfeld	QKF@JY
stadtwerke	a67[<L
staff	/aa=.S
staff ⏎	<Ua=CF
stage	a45SLG
stair	,@G.=t
stairlift	G[CA[<
stall	G=1SaR
stamp .	:AV[X9
stamp duty	W@@8VY
stamp ⏎	a@DOHN
stand	NY=[8J
stand .	=>;NGg
stand at	A>XZFL
stand charge	UYE?JL
stand in	IaLUM@
stand order	W<@XAR
stand until	XYC@F?
standard	/mMJ9A
standard rate	>gNC?8
stanley	VBHEHa
star	TE@XZ6
start	6D@MVc
start .	[W@9AR
start :	/RRE9a
start again	O@=OC_
start at	?;GYZT
start by	?TBAH[
start date	?P?]JI
start jan	9cAQJ>
start january	S6RL;X
start march	I]<c;4
start on	S;DF,i
start your	9EZEd8
start ⏎	?XF?FW
stat	>QNEZO
stat of	L^NMM@
stata accolta	T9VRE;
state	IVO9;V
state bank	YY;7HS
state board	UGB@=T
state pension	;AXCJa
statement	O*JH-r
statement .	aJFGMD
statement as	:FPNK^
statement balance	CLCaMJ
statement date	^6M=DR
statement for	C;Q?Cd
statement is	KJd9NB
statement no	?JOPKZ
statement of	ROA=<a
statement period	N?87Ig
statement will	@B=TBd
statement ⏎	P2O%8r
station	9a-NET
stationnement	@F8N4a
statistic	CAGI@c
statt	?0NP^P
statt .	9;SLXT
statt euro	O@FYJP
statu	>7K][S
statu :	-FSZ^D
statu ⏎	RG<WH?
stavro	WQ@;<Z
stay	?^<K:Z
stay .	8pK<F3
stay as	66VBCf
stay at	60V4Ki
stay in	2aM;VS
stay on	6]8j87
stay protect	^EGRF:
stay the	C;HVDa
stay where	>5DUCc
stay with	Hb?.=W
std	O<CaFC
steady	IUR>DV
steel	G>_UA;
steel pipe	GCX[J<
steht	FLa:H=
steht ihnen	;S_EKA
steigt	?O7S?[
steigt ihr	CR:<F]
stellen	4S=V>Y
stellen sie	AaIII?
step	]/FCOV
steuer	@>;X;^
steueramt	]9LU>3
steueramt ⏎	a?5WE7
stick	UC95UY
sticker	Oi9I<(
still	^[(EHH
still come	CJEbF<
still got	QYGA9R
still have	ZZ?UD3
still haven't	OVG>KT
still in	W[>;@E
still need	=U@:Ce
still open	bWC@D9
still owing	aTBBGA
still to	ZA?NV:
still unpaid	l<F7A=
still want	=aNGIP
still your	;AV]GO
stipend	8<i@F;
stitch	R;?SDX
stock	FTN>]C
stok	GFDJNa
stone	SZ@WB9
stonebridge	>Y]JOE
stop	Gf"ZW.
stop .	:[BSa5
stop at	aU>Q<3
stop being	EbKDL@
stop by	cEF>AD
stop on	Do&>N;
stop that	U]GAF<
stop to	RNG<[=
stop using	@=Q@Fc
stop work	[a@C>B
stop your	R>Da<;
stopp	QX3R8K
stopp .	?S@^K:
stopp the	W9DNDZ
stopp ⏎	FaJKMA
stor	:XPNVK
storage	eT&EL@
storage unit	RU@WH=
storage ⏎	SJAX@I
store	G7,ZaT
store .	OEHZX<
storm	V;a9JM
storniert	0?@mG:
storniert .	>FFbLA
story	N?aBF?
stove	;S?UDY
straight	@I[]Q=
straight away	OZQDT8
straight to	ADbDIA
strait	MZ?9HV
strait bank	F[A?IX
strand	?QK8U_
strand utr	KOS@NW
strata	aC8XA7
strata plan	RD>^D:
streak	<hH;F>
street	;>%Adl
street !	AJFEaC
street .	73>SRh
street on	@CEJ]O
streichen	aIEHEI
strictly	JB;TTZ
strike	GA[R>U
string	VLS?>R
strip	9:A@cT
strip and	>@EDaZ
strom	PV76AY
struck	a>B>GR
struck off	aBKFHD
struggl ?	bCGFHC
stub	OES8CX
student are	LS?EGY
student award	U>LZJK
student loan	;BG<Df
student ⏎	YGS;JD
studi	a>IAHQ
studierendensekretariat	]CT;CB
studierendensekretariat ⏎	]CT;CB
studio	QZKLE=
study	7^>:CX
study permit	IbKLN=
stump	aHIFHD
style	LPIWR@
su	HTaJH;
su abono	W[;?@9
su cuenta	C7V_D;
su número	S><9cA
su póliza	O<C^HE
su tarjeta	Q_A9EJ
sua	BLV_7;
sua patente	;^=<GO
sub	IWV<EQ
sub :	>_[AL?
subject	E?Q^TI
subject :	DDRdM=
subject to	N>T?YT
submitt	MMJ/?_
subs	n-.U+C
subs are	hBFA@;
subscrib	ZA=LJ[
subscriber	VY;P;@
subscription	cM"_<B
subscription .	9U:a?H
subscription is	<QCSCX
subscription ¤	U>E?HZ
subscription ⏎	VUE9CQ
subsidy	<CIiF8
succeed	;Y@aH@
successful	D;Ub<E
such	V@CEL[
sue	KGA[V=
sufficient	WA;aF@
sufficient balance	UA<aFA
suit	T.-R2a
suite	KVSYA4
suite à	S=]@FA
suite ⏎	5Y?aD<
sul	<>aT<=
sul suo	7EX]DD
sum	eEPRH+
sum assur	8VVRGO
sum insur	>fFDK=
sum is	^AU?EA
sum of	Z/8[Y?
sum to	^EKDI?
sum ¤	W>NX?=
summary	-C,>Ax
summary ⏎	9N;7Gi
summe	Y>Y28;
summe ⏎	QDZ9AB
summer	NU:PTF
summer .	HS;aNB
summer camp	aHIHHH
summer school	L<A@XV
summit	=H<aQR
summon	P36MP^
summon to	WAE9WO
summon ⏎	>@EKEe
sums	F?TYBT
sun	<)JH]c
sun feb	@:DBAh
sun jan	M<V5M^
sunday	]/1OaE
sunday december	[G@XE>
sunday february	NDE@ZV
sunday january	J2Q<WX
sunday morning	bLKCNE
sunny	SCUFX<
sunnyside	AUY@WA
sunrise	;CEPJc
suo	HKO[<3
suo conto	1?VeC@
superintendent	G?MLLa
superior	<<>M_X
superior court	>DGXJY
supervisor	?aOHIU
supper	O>O4T[
supplement ¤	QXKUN?
supplementary	]>SBK;
suppli	F[C9XF
supplier	P<U]G9
supply	U?CWMN
supply ⏎	a=A>VG
support	/NkES*
support agency	=T_=F?
sur	?=PQdC
sur frai	WAFWC?
sur le	G=RJQY
sur les	X@8:]J
sur présentation	AQA@a9
sur votre	=4Xa9N
suraksha	SMIYN?
surcharge	cA6Z<0
surcharge ¤	NME]G@
sure	aO6P?:
sure there's	RB?XF@
surf	P9B>YQ
surgeon	XB?TJB
surgery	<IF(3p
surgery :	BBIFDa
surgery ⏎	Y=>?E_
surname	?RECRY
surplu	8Hj;J>
surrender	7SHbI:
survey	B(.4^j
survey ⏎	>:?I[Y
suspend	V67GbD
suspend .	a>DC]>
suspend on	JDA<]R
suspendu	W8?<YW
swap	<J5ZG]
swap it	@[HGBW
swapp	S7C@Dc
sweep	GT>S]7
sweet	HTaAH=
sweet marisol's	KY[G;?
swept	VQ9QBI
swim	D_9Z8E
swimm	YFD?;]
swimmer	WWF@@P
switch	1Z9IbJ
switch is	B=ZXAU
switch off	>f:FPB
switch to	913MhO
sydney	UM7?PU
sympathy	MAUYJ@
syndicate	9Ie?CF
system	VL/^=F
szymanski	UTXAE=
séjour	Lb<R@4
t	7DLUUV
t .	;SKY?U
t cs	FHHGaB
t m	R12D^O
t ⏎	;7[:=e
ta	TT._,+
ta licence	TNET?C
tab	]9;QDT
tab .	X>H?L[
tabby	<VCBAa
table	a.@=^J
table .	A@XF[>
tablet	>XBLBZ
tag	@d>FKD
tag frau	MY3[?B
tag herr	OC[5BX
tag ⏎	OSFZ@>
tage	RC:8U[
tagen	YAS<@P
tags	@XDaC=
take	NZ>QLD
take any	H<IeNA
take away	?aLYL=
take care	G@FbF@
take five	GaDHFH
take it	SQ(JKZ
take notice	_M?@EK
take out	8JDAc<
take over	B9Z^H@
take place	S5M4XX
take them	V[JIF=
take this	DQB_V9
take two	DeJJD<
take up	C[WGH>
take you	aIM4BU
take your	JMPD9X
take ¤	<Q7^8R
take ⏎	f@A>L@
taken	>I*h:a
taken .	:VD]GJ
taken by	3X:bAQ
taken from	I/NE@i
taken off	R8P]@F
taken on	O[3N7S
taken out	@a;cK8
taken over	<@CN]T
taken up	YaG@F<
taken you	??YcF5
taken ⏎	@[AaKC
taking	M_2M7N
talk	Bj22GL
talk about	>ZFDKZ
talk to	KgCDE6
taller	E_=TAI
tamarack	M?R^D:
tamika	EZUVL9
tamsin	V@CEGa
tan	SO<CN[
tandartspraktijk	Y=:X>5
tandartspraktijk de	Y=:X>5
tank	LA/RXW
tanneur	L=DSYO
tanneur ⏎	M@FTIY
tannie	aA@>AR
tanvi	QRXO;<
tanvi deshkar	@YGYJC
tap	GO6UQS
taps	?cG=BP
tard	XOU%IE
tard le	OQY*KI
tarde	_P7;@N
tarif	>X1.3a
tariff	Gj>C7B
tariff which	GaLKGB
tarjeta	A_0U8L
tarjeta de	=eE?F;
tarrant	=ET?]N
tast	cGEE?D
tast is	cGEE?D
tax	S*VO=a
tax .	aVZ/@;
tax :	ZMONH@
tax account	[KGNL@
tax and	C?R>Hd
tax assessment	gK=<K@
tax bill	VG8MHV
tax calculation	@MZ@NW
tax code	@?[;Ha
tax credit	HX[@H?
tax deduct	:=M6Fi
tax id	BYW?LL
tax invoice	[?7ZAB
tax it	=^JRLC
tax notice	OKHaM=
tax office	;aW<HG
tax on	aNP<JE
tax return	N=BJEb
tax to	YEN@LM
tax withheld	:ED?Ig
tax year	U4E>@c
tax ¤	O?IB9a
tax ⏎	V2NU<O
taxable	TEQ8KU
taxe	c4FRQ8
taxe d'habitation	dFD>GB
taxed	H;_ZH;
taxpayer	fHLSA3
taxpayer :	gBP5JC
taxpayer id	KGDaMA
tb	^X7Q=5
tds	:W_AHK
te	W2;bML
te betalen	f7'Y65
te doen	53McBS
te maken	aA:;FV
tea	eM3&GU
tea .	bN=A>F
tea and	:CFFXa
tea for	MbF@B<
teacher	C1a1TX
teacher pension	CFaFIA
team	>SNPPP
tear	.6<mZD
tear up	3<?mE:
tech	PVI@=T
technician	]@?UHL
ted	ZE?]C=
teilen	N;a6?7
tel	?>IQLa
telecom	IBCaK?
telephone	CDa=[J
television	XAOL]9
tell	)[OI6g
tell me	WL:;<[
tell the	:YZ[B7
tell us	.cRP=R
teléfono	WE;WL<
temporary	Q[?BEG
ten	LV@_BE
ten days	X:R@IT
ten instalment	[6A]C;
ten minut	JM>GUX
ten year	4a=a4F
tenancy	)iBg:<
tenancy agreement	8[?>J[
tenancy at	TPKZK<
tenancy deposit	?KX]M=
tenancy ends	FZD^J8
tenancy is	:fIXK3
tenancy start	I<EgJ9
tenant	6dHM4U
tenant .	;UBDF^
tenant :	9_8QCS
tenant of	YLB<KS
tenant ⏎	BdEBMA
tenant's	TL<YJJ
tender	D?[VCD
tendrá	?fB?C;
tenner	K=BW]9
tenni	SD;O[8
tenni club	T6>Q[9
tenth	a;<=XH
teresa	OXZ>H<
term	Ym8G7A
term .	LPQ.?Y
term :	]X*P4A
term are	gCCAC?
term assurance	?aCTKD
term due	RIDVL=
term ends	[=KFLX
term is	GkHDD7
term january	OGY=I>
term of	O]F=IM
term on	;i=?GF
term visit	KCDFMa
term which	[V@HE?
term ¤	g@A?F>
term ⏎	:a2[<M
terme	=gC=F9
termin	QL979]
termin :	A=C@Ha
termina	4P<[AP
termina el	?_CRF<
termina il	<4D[FX
terminal	W6?VG[
terminant	?A>eF>
terminant par	?A>eF>
terminat	:k?PH2
terminate	Th>8E2
terminate on	CfBAI;
termine	CfE?J8
terminée	B@Y@F[
terpstra	[NP8H?
terpstra ⏎	[NP8H?
terrace	F^59[O
terrace ⏎	X^CFJ<
terug	0?nI7A
terug .	;MaUC2
test	@g6"Fa
test :	CgJFI<
test centre	IdKKG8
test due	?RDAEX
test from	EfIKE6
test on	7E[@Ba
test ⏎	HCA<?a
texa	Cg>>>E
texa ⏎	>YFGFW
text	%MJKbZ
th .	B?.d9V
th and	7FRMKa
th day	0]E@Fa
th dec	j@DAA<
th december	L?<YSR
th feb	YFG?EY
th february	FNaNY6
th floor	=YCGIW
th jan	N>[BSI
th march	U[RE<:
th of	UQ3[?>
th so	[<]9A<
th ⏎	I>FGK_
than	fUQ&H8
than .	UJZCK@
than april	LSaDG?
than december	c:@>AX
than february	^LM7NM
than january	U6X=Z4
than march	ZYCFL?
than that	WTCNJ?
than you	f9>V=D
than your	Z[M8D?
thandeka	IaFPG:
thandi	g728A[
thandi ⏎	U;C9C_
thank	9.;~2G
thank !	XF=X>>
thank .	4^QZC,
thank for	:RH^DS
thank from	7EBkG8
thank to	A@C:=j
thank you	@">{=Q
that	Yq>N:8
that .	UdHL-"
that are	NdKFJ;
that come	Gh?6A=
that date	aW55CP
that day	QhH/0I
that i	5XAZHP
that is	bNG+8Q
that it	aY71AQ
that leav	I9Z>J_
that make	SI@>VQ
that morn	ZMO@CO
that night	PaKAD?
that one	TUANV>
that our	Q_CAC?
that price	>?HIdB
that take	U;@Y>T
that the	RKLa3H
that time	E^;<=X
that unles	aVBBH8
that was	A0FcYI
that will	=dCUB;
that without	HaMLN>
that would	aL@UF=
that you	IONa@B
that you'd	V^?@F@
that you're	?UI]K=
that you've	EJGcG7
that your	BeCOEE
that ¤	j6R8@6
that ⏎	=XQC@R
that's	ZHQ_A4
that's a	P?aR@<
that's all	?9AeAN
that's the	V^EAH@
that's you	<D@fC=
that's ¤	Y9a9K4
the above	E_9UFJ
the account	U&V]4F
the agm	bUA=?A
the agreement	Fg7IE@
the amount	FG_LY=
the annual	VA;>F]
the app	SRXI?G
the assessment	GEQ^H;
the autumn	DYW=AS
the baby	=ZW?U8
the back	T4>MQ_
the balance	bT=S9.
the bank	Z2L^LA
the bar	a57F:T
the barn	aQBD@?
the bill	K8RbA2
the bin	F>VXJX
the blood	?@JHHe
the blue	WCV9@V
the boiler	Q:D?Ec
the bond	CNNSa;
the book	r:?L2B
the bottom	=_J]J>
the bowl	@@AaOU
the box	BEU7:a
the branch	QW:=XG
the budget	TL<]LF
the build	IdG<E<
the buyer	4=<UcI
the captain's	[EFV?B
the car	5XGZRI
the card	=daD;C
the case	EV9BOX
the cash	VRNQJ<
the certificate	>TESXL
the charge	l5:NA>
the cheque	FGbDFA
the christma	M8[P;P
the claim	S;L<Ca
the claimant	[=OO?F
the climb	LVAa>:
the clinic	A@KGJb
the club	dN;@R7
the co	I?JaM:
the code	QMP<UN
the collection	:VaUB;
the committee	GC7IAe
the community	PD?HF]
the company	@PQ4:a
the concert	::TWBZ
the content	dRA9H=
the contract	XD=aEE
the copper	Ha8Z<1
the corn	I;W<WS
the cost	Z7TSS;
the cottage	_LV?@:
the council	CX::C_
the council's	Y]@EC;
the counter	TFSE<U
the country	I^=?Z5
the county	PN/a<P
the courier	>:EcX=
the course	Q6?;@a
the court	Z1Na:B
the cover	VEG^K:
the credit	;]La9-
the crown	E?K_JK
the current	=]XGH;
the daily	>aFSA@
the date	?X7bQF
the day	QQ;T:W
the debt	fAAAB?
the defendant	XLRHI<
the delivery	@JXC]E
the deposit	eFJVJ#
the desk	BcFZE7
the difference	L?aQE:
the dinner	IB<SF]
the direct	YG=XGE
the director	9FeDEN
the disc	>eMJIB
the district	@IHKMa
the door	I70Baa
the draft	^AA>EW
the draw	QMa8O4
the driver	A=i6FI
the drum	Y:W??[
the due	NC@cI9
the earliest	WYKHL=
the embassy	TC>aFF
the enclos	;XULQL
the estate	Q=_<EE
the even	]B@CDS
the executor	9JX[LQ
the extra	;VSNAU
the factory	:[BX>T
the february	YA?T@M
the fee	k7?L.K
the fence	REaD@E
the file	XUFOH@
the final	7MOVWG
the financial	@[HENW
the fine	dHLEJC
the fire	9NT9E_
the first	f<aHM/
the fixed	A]HH@T
the fjord	QBJH^@
the flat	EaQ1>V
the flood	>^XJL?
the floor	Y?TF@N
the follow	=M;7Th
the food	aFDLGA
the form	HI>VYN
the free	0T4VYC
the friday	gJ9?G:
the fridge	P>O<GX
the friend	9^GaEF
the front	J]UJ?A
the full	aSZ738
the gate	JhA,RD
the glas	LBY@DX
the grand	D?WKVY
the gravel	cDHEAA
the green	RQ?YJ;
the greenhouse	Y?DRIP
the gutter	@GITLZ
the half	VHX;BP
the hall	bA>?DP
the harbourmaster	P@DZHE
the health	>_MJHN
the hear	_<7IXF
the heat	@CUGYP
the holiday	[4NOIK
the home	DQVCZ?
the hospice	YHL?CS
the hospital	KRWQ=A
the hotel	]?JFJU
the hour	@aWA>L
the house	DUGUa7
the hut	aGC<CQ
the instalment	:85qE4
the insurer	BcX6C9
the interest	FB@JCc
the invoice	F@CaGA
the irs	OH>JJ^
the issue	7L=_CN
the january	<KbGKF
the judgment	:J<cIQ
the keys	NiJIK(
the kitchen	F>=VFa
the lads	ZB@@<X
the land	G?I]IQ
the landlord	Kb9/>P
the last	V^J_5'
the late	T4]JM<
the latest	m.W/3?
the law	WZA6CL
the lease	>rA9C.
the library	S;>9Ra
the licence	QdHBD:
the lifeboat	<BVWFY
the lift	7?77^b
the lighthouse	@FJPE^
the line	T]DFI<
the link	<aA=b>
the list	YF5UUD
the little	@RIJ_@
the loan	@aAWC@
the lock	Ia>T<:
the long	UFI=TU
the lot	H=;]^5
the magistrat	eHICK=
the mail	<CbVE7
the main	<^C>BU
the management	MI@ZKP
the marriage	HEHFHb
the matter	f8>QCB
the meet	JFABFa
the minimum	V=HCL[
the money	aU]>O"
the money's	OELCa?
the month	a>UDP8
the month's	S=AaIR
the monthly	C^FUK;
the morn	b8U<MC
the mud	[<<Y=M
the museum	PD@W@Y
the name	QZPXF3
the new	=KRE>g
the next	6UZFHZ
the night	[T8I7O
the notice	S7>aEH
the number	c_D=L(
the offer	I9a@X?
the office	HGSE-_
the old	:H_;4b
the one	RKER2W
the online	OU?CDW
the open	aKE@AL
the order	@EIUMa
the original	?SPUIQ
the other	nNR@,,
the owner	KX6O>T
the pack	EO=dD7
the paper	]I1UU<
the pass	<_F=DR
the pay	=>WXCR
the payment	?1fDBQ
the period	MN>TGR
the person	M?TKH[
the phone	_TW.5D
the pink	_Q@=HJ
the place	ZOWFI>
the plan	(gQJ;I
the plant	TF=YA@
the playhouse	FWBVV>
the plot	@YD^F9
the police	=ZE<RQ
the policy	XGGaL=
the pool	[F=S@K
the porch	?W;QFT
the position	BCBJLb
the post	7<]ZKU
the premium	TDW;NY
the presence	AAJIKc
the price	=C=Nj6
the promotion	@7DEh=
the property	@W>VKQ
the pta	:GFGaT
the public	OY?NP<
the r	P@AaID
the record	>LGZJU
the red	<SFVFX
the reference	>_FCET
the register	:YDOGU
the registrar	DBLKMb
the remain	mQ2=90
the reminder	6C>dCV
the renewal	;SI^D5
the rent	R?X1Ca
the republic	_CWEI9
the respondent	H>]C>Q
the rest	aB?MEI
the result	==HB@g
the right	a9V/HX
the road	[Z=8AC
the roof	A:PP>a
the room	XSAA@N
the router	L>F]@T
the said	YG>FL[
the salt	A<I<Sb
the same	GPDCCa
the scaffold	;L@CSa
the scheme	RYP2EL
the school	a8:Y5N
the season	U?>OPU
the second	d-Y@8E
the secretary	4hCDFN
the sender	_B:B>Z
the settlement	aHDIKE
the shar	TEZFH@
the shed	E^D[G5
the shop	aI7?EN
the sign	;CSLGa
the sim	DeIFA?
the site	HaFFIB
the slip	Q[?NAG
the small	aFIFX9
the spot	JaDSA;
the spring	aP:VO2
the st	bIO6;J
the stair	1C67Dq
the standard	AbHBG@
the statement	LF=aJE
the sticker	@iD=I9
the stone	VFCXJ?
the sum	a3BVRH
the summer	OgE>@=
the surgery	?cI@AD
the system	cAAEHM
the tax	^?2VHK
the tenancy	:ZIWJI
the tenant	5i:?DP
the term	<nDAJ2
the test	bP?:BJ
the th	RQ:TAT
the third	S4[Q?H
the three	Ta9Z93
the ticket	HaVTD5
the till	F6B>]a
the time	N[6:?U
the title	Z?<RFK
the top	P>JGB_
the tour	ZDXFJ@
the town	MDE=Sa
the transfer	?YNLXA
the treasurer	WAA]D/
the treasury	ZM>GNY
the truste	NAc<B@
the two	?JaVBJ
the undersign	B>LKMe
the unit	DQS5Q[
the usual	RQU;=P
the validity	FaHMLA
the value	N:^CP?
the van	a?AAUP
the very	[A@=EX
the wait	]W:K5F
the wash	BJJF>a
the weekly	?SKWNT
the western	Q<@DYU
the whole	OQaa7%
the will	@ATZJT
the winter	9ICCS_
the work	S96:Ue
the wrong	>G[XIA
the yard	cDEDAF
the year	a1NDBW
the yellow	VEA<I[
the ¤	Z*Yg:%
the ⏎	g1[34I
theatre	CTDXZ8
theft	@FVAD_
their	L@]5/a
their name	J>HIL_
their own	9aDCHY
theke	Z[>CC7
them	H_LA@P
them !	CQ[OF>
them by	?Va=FM
them for	OS[=R<
them on	f;<==Q
them over	@bJKKD
them to	IGYA<Z
them up	RaE?A:
themselv	Q?>PFZ
then	On8D=E
then .	O[T=;G
then and	^E:;MY
then every	?WYDAT
then if	X^E>C9
then it's	BHFV>a
then on	aW>EJ7
then or	^RHEF>
then the	:b@BEW
then to	=dED@A
then you	@]>UFK
then your	AKE_A<
then ¤	BQ<U_9
theory	a=JGDa
there	+IfMZK
there by	=TbDDG
there is	<>fOFU
there was	K>]XK:
there will	=Z=?FY
there'll	0HSSNZ
there'll be	0HSSNZ
there's a	Vb>>?N
there's enough	bA@CKE
there's no	J]]?FA
there's noth	'#8b2o
there's ¤	Da4RHP
thereafter	dXBEO/
thereafter .	PRKZH>
therefore	aOQI96
these	>[EB2b
they	AbDE6W
they are	L<8Q9c
they vanish	=fCAA=
they were	]<H8@[
they will	KcNEJ;
they'll	DWNS2N
they'll be	MVSX<:
they're	eL3/Z+
thing	NHRQ/U
thing .	@9KSFb
think	3PO+cV
think of	:JEFfB
think we've	>@ZHKV
third	[DY<=J
third instalment	d?BDIF
thirty	P_G:RD
thirty days	_Y@>F@
this	CR9TeK
this .	?^PPFI
this account	iGI=JB
this agreement	CiC:DG
this amount	c<R.HE
this bill	HF<cG6
this book	ZCHJ@U
this by	jA<L;<
this card	>b<0QO
this certificate	?DFUCb
this clear	MCAaKB
this copy	:@BWAa
this date	BaIHU?
this deal	@=HDcA
this for	W7;YC^
this form	=PA?Dc
this from	CMJaMB
this house	CbH?FD
this is	I<?SJe
this isn't	PD7:X[
this letter	K7KOMd
this matter	<EHU[Q
this month	a?THF7
this month's	ZD9TFI
this must	cJBKN>
this notice	KO:KB]
this on	9FWZGU
this one	[aPS;%
this order	OD@_GB
this page	B^?=NT
this period	7Q^AJS
this plan	O^E?IK
this plot	8UCZLL
this policy	EaLFKD
this price	97C@k6
this receipt	:?A_VJ
this statement	DH_?NQ
this sum	e;L>H:
this term	POW[C4
this text	?PLE^B
this th	8MHEIf
this time	Q]Q0:N
this to	D<V<C^
this up	[A@OV:
this voucher	@GZWT@
this week	BF>=cL
this year	UGVZ,?
this ⏎	>CGCId
thistle	<G@XYS
thoma	KV@SGM
thornbury	T?PL>X
those	eKT"*L
those who	a9a@;F
though	_Z?A:9
thousand	.HV^XB
three	^]H*a5
three days	ZNY>E=
three month	HG;WaB
three week	]a>77=
three year	+rNI5:
threlkeld	@NIaY;
thrissur	EBEBLb
through	7[EL^G
through .	<[BRNL
through :	N]A=W8
through a	T^IEE:
through february	8[ATMA
through jan	>:Ca=a
through march	>cKF?N
through on	O6SW@O
through the	eGN+SA
through to	>f?FC;
through your	*FZ_RI
through ⏎	8T:=Ua
throw	;:<Iaa
throw in	ERJF_=
thrown	@=JGe@
thrown in	@=JGe@
thru	BX(/hH
thru .	I<AQOa
thru feb	=SIB]>
thru ⏎	AaC>AR
thu	L>9FYZ
thur	?,TNHa
thur feb	:@^9AX
thur jan	B;:HJf
thursday	c4OEKQ
thursday .	[[F=L7
thursday december	UB]=CH
thursday february	c5;8;[
thursday january	H2XVBX
thursday june	AIB?La
thursday march	V8TZSA
thyroid	G@FYKS
tick	^CEX0M
ticket	C]A_F;
ticket .	MS<WDT
ticket :	U@D^@?
ticket are	YK=8WN
ticket for	<;@aXU
ticket from	CPYDZ<
ticket number	BFV=I_
ticket receipt	@AC]IP
ticket will	WSTRD8
ticket ¤	Q9L7^O
ticket ⏎	W;P:Hb
tidewater	Ia<GNK
tidwell	fP]58&
tidwell fence	]L[?H4
tidwell ⏎	QVXEA;
tidy	Y8ATGT
tie	W?=<?^
tien	8aYO?7
tiene	OJFY=L
tiene que	N9LYBR
tierarztpraxi	XT>SIA
tietjen	KRZ@LC
tietjen ⏎	KRZ@LC
tijd	9n;2A=
tijd .	?a@>EJ
tijd een	DcFEI9
til	6VAACb
tile	NV35H]
till	FT:Ej<
till .	5?93_b
till dec	=D?=e@
till december	W@BF[@
till feb	EKBPa@
till february	7RFDf6
till jan	V=B[DF
till march	OWCUQ4
till noon	UAIC<[
till och	<O=W8X
till the	SQT:RE
till we	:>h=L;
till ⏎	FVDWX:
tilleul	@WB6>a
tilleul ⏎	AXE?AU
timber	OEOXH?
time	RQIC:a
time !	YHZ<ED
time .	F<BMNd
time :	L6?BFh
time and	A@HBGc
time before	:PEZCZ
time for	^<Z;@5
time in	UNCbC1
time of	Y@JLUN
time on	S_HSA8
time so	U_GEK=
time to	OdP:=D
time up	aCJCJM
tin	^S78Z:
tip	OQ8[;K
tips	7HfDBO
tire	GEaL??
title	U7@@/l
title .	IGJF@a
title number	E?LJJb
titre	=Z>TAK
titre de	DdEEG9
titular	<U3c@G
titular :	F[<XBH
to	KL^:NU
to %	?=BE_U
to :	?YZL>J
to a	WUS,R?
to account	7EWWKS
to add	Z<EAGY
to agree	cF@EMA
to all	<RE9Od
to am	A@H@@f
to and	Ua2?JC
to another	4S9^RK
to answer	B@FFXa
to any	MaE;BJ
to appear	V>B8VT
to apply	USRM;G
to apr	aBJ>LY
to april	&,-VLr
to arrange	@ICYBV
to arrive	iA8A@=
to attend	BDHHGb
to august	EMC;Eb
to avoid	YL3Jb&
to award	EGaFF?
to be	jON/@D
to book	5A@>Pi
to borrow	@VE>XI
to bring	DaKKLK
to buy	NCYHX=
to call	5LYTUP
to cancel	I@JR>_
to carry	KTD@AX
to certify	BAD>Dh
to change	FRHJ>_
to charity	?LJJA^
to check	Y8a18W
to choose	<ZBF@]
to claim	2<^NZJ
to close	<U[EJG
to come	E_TN<G
to confirm	3W3K>c
to contact	?IVVMM
to continue	<bB;Z5
to court	[DG@KX
to cover	B_@VMA
to date	P2DZCW
to days	aa??IJ
to debt	aFECIF
to dec	]<EHOM
to december	FWTMQ;
to distribute	>KcIKB
to do	;4TcLW
to drive	Ma84VI
to end	FNI:UZ
to every	O:L@aR
to everyone	=bGDCJ
to extend	>lCED5
to feb	CQR7]E
to february	%cPYXA
to fill	CFaXI?
to find	VKHO[9
to finish	=LFaAE
to follow	aD@BEQ
to get	XV3:MQ
to give	aLM3Q@
to go	UC"KPb
to hand	VS>aK<
to have	W^DGO-
to hear	?JILGa
to hold	oDC/3?
to holder	Q?^FC<
to how	DBGHEb
to inform	>NOEXX
to issue	aFIJKE
to it	eK:5CL
to its	Fm9<B7
to jan	GJ<bX/
to january	9VX7XP
to join	CBJGKc
to july	Y0TV@M
to june	NVI>?W
to keep	Tx>?@"
to late	cLCFKA
to leave	6d<[?8
to live	>NUVV>
to lose	>[?Z@9
to make	eQ5F?@
to march	2S?>cU
to me	n==>=8
to meet	@=BE[^
to member	>AZFJ^
to midnight	YTE:W;
to miss	dUDIK9
to month	/cC<>V
to mr	^F05A^
to my	N<DFDa
to offer	KV8=?]
to on	>?DIMf
to other	e<??CG
to our	MLM3ZN
to pay	V%9sH8
to pm	KB62Bl
to put	OdT<<6
to r	aNA@IH
to reach	VCY)MR
to receive	@Ah8X.
to relight	G@EJGb
to remain	R]A?HJ
to renew	Ob2E:K
to repay	h=8SA;
to reply	H:G?Kh
to return	dC9SH=
to ring	8NY]C;
to run	C[GHY;
to say	3^WX8;
to school	UGHD@W
to see	U_BL*F
to sell	>aT>[1
to send	@=]W[1
to sender	=CGIc>
to september	SHY=QD
to show	=V_DG@
to sign	KPQ9@[
to somebody	]??ECR
to someone	Z=IXDO
to spend	C>Z?KX
to spread	a:CTE=
to st	TND@GW
to start	bFD?:W
to stay	Pq=E6#
to stop	FX2a;H
to take	NKPP]/
to tell	LeX<J;
to tenant	N6^9HV
to that	MH]NK8
to the	g<NG@L
to this	56SZBa
to those	aB@HFK
to thursday	D=EK^T
to turn	P?XVDE
to us	WXB3];
to use	?_D?DL
to vacate	BO@cD6
to visa	;DW[>O
to vote	T@IJEV
to whoever	@dIID?
to whom	A?HEMf
to work	<aYPG2
to year	?C>BFc
to you	"<~"3=
to your	&6~PAC
to ¤	W>RTLF
to ⏎	AW=6Ta
tobi	LPG[F@
tobia	9aTV=<
tochter	VOD?[;
today	IN1RaI
today !	P:C;d>
today .	9L7a3Z
today and	:L<^a6
today ⏎	ZD9<a>
together with	;>SWRX
token	H_M[8:
told	9@Hl3J
told .	F??THa
told us	G@UY:O
told your	>CCdI?
toll	R4@YTI
tollgate	QhD<G8
tom	YS<2@W
tom ⏎	SaC?JM
tomasz	U9TVCE
tomasz ⏎	a>ODGH
tomato	Q>ERXK
tomorrow	U=9?[F
ton	W99_;A
tonight	T[W9=9
tonn	<TE]DO
too	aANGY>
too !	QaA;?@
too high	aFCUH?
too little	5JiCM>
too low	;JaUJB
too many	aD>DIY
too much	_1@CWU
took	DZMP0W
took out	CdDGH@
tool	7DW[PR
tool library	>L[@FU
top	S@.QO]
top it	aAE@W?
top of	V=[:HS
top up	QQ1W2T
torch	OC@E=_
tot	CN%]SJ
tot en	OK>LNS
totaal	MD=[DA
totaal ¤	MD=[DA
total	f-4_3N
total :	@<3n@=
total amount	^@?JKN
total charg	<E:SJa
total deduction	AHbFL@
total due	]<SO;?
total now	TNEUM?
total paid	?aJXJ<
total pay	HGIIMa
total r	>MLaOG
total rs	^:@HGR
total security	A^HPH@
total tax	IEA@K_
total to	MEP8I^
total ttc	aC=;BT
total ¤	Y#;[/V
total ⏎	M39^>O
totale	Y-5U>F
totale ¤	[=@OF=
touch	JEST@T
touch .	@XaCG>
tour ⏎	SFBRT@
tourist	B^UAK;
tournoi	Y:FWBE
tout	F9WAXY
toute	?U@7a6
tow	a];63H
toward	[?VMW)
toward the	d;TF85
towed	aQFC@E
towel	Y:GFKU
tower	OWQ@QI
town	GKF?Mb
town council	RK5RDU
town hall	FSD8Ba
town of	V<J>?^
town ⏎	A?GVaM
toy	NA<:D_
toyota	DXI>IU
tr	6RITWX
trad	Va<:AH
trade	@T/.WV
trade in	N??Da>
trader	]F:>^9
traiga	TW=?BI
trail	=I>XZC
trailer	[VCB<V
train	8aMN6U
train on	C9T_<O
train ⏎	VZB=PD
trainieren	AGH_G>
tram	CLBGCa
tramitado	B=Fe@9
tran	RQ?CDU
transaction	M79FFc
transcript	B>JKKa
transcript ⏎	B>JKKa
transfer	O"gI[;
transfer .	bGB?EU
transfer :	UL=HLY
transfer before	PAZ9SC
transfer for	<>BUWZ
transfer it	_?UF@=
transfer of	6AFcIY
transfer on	@<j:B8
transfer please	dNBEJE
transfer the	a:D9Z2
transfer this	PDa7@=
transfer to	PA^2Y7
transfer ⏎	:GEfK?
transferable	EeGB?>
transferable .	EeGB?>
transferencia	Y8:WA;
transport	RY?W7D
tranter	BDQL[?
tratamiento	YACSG>
tratamiento de	YACSG>
travaux	TFD;B]
travel	4rDDQ8
travel .	GcL@KA
travel card	A^BXE7
travel cover	8UE;XQ
travel insurance	AaDET?
travel ⏎	R_ETH7
tre	V8VOE:
tre parti	P:WSF;
treasurer	d3J^+0
treasurer by	aLMHME
treasurer ⏎	UI=]I9
treasury	SCS?KT
treat	GS4(aU
treatment	E[.FQT
treatment ¤	OFAVX;
tree	K48IXZ
trelawny	@WLQMV
trench	BdGIL<
trente	bGEAIG
trente jour	bGEAIG
treppenhau	bJBFCI
tres	KX?OT;
trevanion	LHZ:EV
trevor	>CdBEH
trial	QW2'SU
tribunal	K;_D?H
tried	eP?7>M
tried to	_UB:@O
trim	jE=:@C
trimestre	W-@c6?
trip	Rh82%T
trip :	WVE?KN
trip date	;cDLL;
trip to	aU>?G@
trip ⏎	LK?8>b
trish	>[WA@O
troi	TQY1<H
troi fois	^>U7@;
truck	aM4.a?
truck ⏎	V[EAZ7
trust	YcL9@?
trust ⏎	O]6>?U
truste	YEa1<F
truste of	@FZHJW
try	KDB8m2
try again	_9PJ;J
try the	C=JKaD
trägt	><@>Dg
trésor	k<>:D@
trésor public	k<>:D@
tsv	COQW:L
ttc	b>9C@Q
ttc :	aB@KI@
tu	Kc+=FO
tua	@2FaDY
tuck	WO@B[=
tucson	YBX9FE
tue	Q:<V@W
tue jan	<EDbKP
tues	h:65;V
tuesday	U5J"Ua
tuesday .	SS<EBU
tuesday february	>?aBDU
tuesday from	]9981[
tuesday january	<<@C@i
tuesday ⏎	@EaJWA
tuition	f<NR63
tuition fee	>@aTGM
tuition is	aGTHJ@
tuition ¤	aFR9K@
tuition ⏎	U=5aF:
tun	;9[]GS
tun .	5:a^IV
tunde	SS[?L=
tuned	UD>XDD
tuo	>aESD:
tuo abbonamento	>aESD:
turkey	7MWN[<
turn	UAPX@K
turn away	NG?AE]
turn into	aK??RB
turn off	S87c8N
turn on	P9[:?a
turn up	;4aYQW
tussen	>7:?]a
tutor	AAXAIa
tv	QC5;[Y
tv licence	?QASaJ
tv licens	a7G8Db
tva	V@=LEW
twee	aLM6@J
twee delen	XAR@EB
twelfth	RQ3a>J
twelfth night	aEBUA<
twelve	AaP6QG
twelve month	MaO78N
twelve week	QbH=?<
twenty	E_BR@J
twenty year	EeMGN>
twice	6BJm<C
twice .	9>GaLU
twin	Z>?<BY
twist	?V??UW
two	Jd<HOG
two .	O9OCUY
two days	M/KQXS
two direct	=HYB^;
two flue	Y;CWD;
two halv	[S;;@U
two hour	>ICE@a
two minut	ZZJHC6
two month	GTAXZ0
two more	@aTCG>
two night	I<YN9U
two part	E@aZD>
two payment	VGQWB:
two seat	=][LI=
two week	SAJX>Q
two wheeler	XPBVF=
two year	,s/"JM
two ¤	V9>USA
tx	QaS7FU
tx ⏎	BWH<Na
txt	UZ==V?
tyne	OSa;IM
type	;z9'F5
type :	9bC:UE
type p	MaNMN=
typed	D<JIHc
tyre	PJ4NXK
u	ZHLK8N
u een	DfC?H9
u hebt	VIA;IZ
u heeft	OFWY9+
u het	^AC6GY
u hoeft	56YQE_
u krijgt	45l6:O
u niet	4[;WBM
u ontvangt	<>aZC@
u s	X?85Ob
u ¤	[<85@]
uhr	J-0"Cx
uhr .	V5L9A^
uhr ⏎	M7><WZ
uitbetaald	7@iBE@
uiterlijk	i?N"1K
uiterlijk december	^Y>@B:
uiterlijk februari	a>O=C?
uiterlijk januari	S?]8B>
uiterste	EA<aAD
uiterste betaaldatum	EA<aAD
uk	=XIQYB
um	bMD:3T
um :	WK=?FT
um ausgleich	aFDFJA
um uhr	QGM6@a
um überweisung	aH??HE
umhlanzi	:>IaEV
umhlanzi health	:>IaEV
un	7[Z6YG
un an	?W@>FY
un saludo	7TWUDI
una	CgS5P(
unable	AdIDMC
unable to	AdIDMC
unclaim	PBB=]Q
uncle	9KZKTR
und .	J<@BaT
und der	ZYAFK@
und gemeindesteuern	[BUBD;
und verlängert	@_D?GN
under clause	YFQBJ@
under our	LDDaGA
under s	TVAYD=
under the	TIOW4F
under your	HCa@HE
undersign	B>LKMe
understand	^<IVBK
une	N@6;Ua
union of	>A^ZC>
union ⏎	QD:OTX
unique	>AAFIe
unit	aU5R@B
unit :	_:BNGN
unit b	_XC<D;
unit c	QKC^>;
unit stat	L^NMM@
unit strait	F[A?IX
unit ¤	P=SN>X
unit ⏎	V^CME?
university	aA?,>a
university of	aP?5BQ
university ⏎	B@CHLd
universität	]CT;CB
unles	b~:";"
unles it	_XC9K?
unles the	^LX5=8
unles we	XPR@L@
unles you	-~0"K7
unles you'd	cO<EG?
unlimit	=aAa?5
unlock	QG3MVS
unpaid	s.+KT3
unpaid .	a:DRBK
unpaid after	cEHCED
unpaid on	cDF<GC
unregister	UVESJ?
uns	LKCS+a
uns angekommen	N<YYE@
uns eingegangen	KD:eG7
uns kein	fBA>F?
unser	NG3aVA
unsere	5<DaaJ
unserer	9W;9>a
unsubscribe	A>EDe<
unten	bD9=GT
unter	F:Y9E_
until	4k%AgG
until .	PZKJ>L
until :	8d>J@M
until april	5P?NIa
until august	BO[;FV
until dec	AOF>ZS
until december	QV@QEL
until feb	NXYIF>
until february	:m;#d;
until it	QM;WLU
until jan	_?UW@6
until january	RW"WRF
until june	HS:4]O
until march	8i&<WL
until may	5X=H=X
until november	4VW8SV
until september	<VB?CY
until the	OF-XUP
until then	H,K[Af
until we've	h?;<P:
until you	7aY3AS
until you've	XZHGI>
until ⏎	5]GQd'
unus	1ja.7/
unverändert	K;T=D]
up	GX;ZTF
up !	C]KB;T
up .	A/HlNN
up :	H:WUFW
up a	Y@VFAM
up after	B@EAW_
up again	MaG>=J
up and	T[?4Z8
up before	^:N9]4
up by	[TD<VA
up for	J=6GQi
up from	4QX]9?
up front	YASJY)
up in	NJaM::
up is	9PEFEb
up on	IoBFN0
up the	:?.l4U
up to	An5GQD
up until	>DVOC]
up with	e8>;MQ
up your	YLM6<[
up ¤	a><SH6
up ⏎	_NA/DW
updat	1KIY@a
updat our	D;F>Kg
update	N;U&X]
update your	[8:6c7
update ⏎	@BY=>a
upgrade	VW94[4
upi	=VId<;
upkeep	eD?EGD
upload	HG8<Sa
upload your	?B@EGf
upon	a623Gc
upon the	aGGHLC
upper	L?<XBX
upright	@R6X<Y
ups	LUSSM<
upto	YO3JY=
us !	7LSSST
us .	WOUKN;
us :	I>MHNd
us a	MZJ48W
us about	P;CUCZ
us after	:QbAHA
us again	QcDEK:
us and	ENY<XH
us any	C@AbGN
us before	aM78LT
us by	iQ;6'U
us for	1sN25;
us have	r7G7<,
us if	;_M:SK
us in	>HFVAc
us is	<G]KLY
us know	0_WM6Q
us no	B@EIJe
us noth	;IF]XD
us on	KQYO,J
us or	T_KHI>
us so	MY8aD>
us that	R4?eBN
us the	^K2JUJ
us to	UR?KAU
us until	MdCBD=
us what	FU@JKY
us will	@^BUK>
us within	cKHEJ@
us you	48VUMa
us your	Q;H>XX
us ¤	a8SMB6
us ⏎	7@W;ZY
usa	=b@FFM
usa ⏎	EaEJJB
usage	fXB6G@
usd	>D6Qk2
use	Fa"7Ad
use .	>J<WJ]
use by	:L>WXO
use it	1f13F[
use the	j/3=5d
use them	=hEA?9
use ⏎	[X@?DG
used	CiYF.?
used .	=Zb;GA
used by	;aaAD:
used up	YU4N<J
used ¤	>ER[EF
user	D4=aU<
using	O=AZ9]
using it	T?CCE]
using the	XZK@HE
usted	>QY9GX
usual	OEY/@d
usual .	I8X6?c
usually	B;CGYa
utr	MOR?MV
utr ⏎	MOR?MV
utrecht	DY=:KY
utrecht ⏎	<^G?MY
uur	-MF)Uf
uur .	@R@@AZ
uw	=WWQM;
uw abonnement	@PAaF<
uw nieuwe	MO;RCU
uw opzegg	@9AaFU
uw reken	F<_R@9
uw verzeker	DQC<I[
v	;NPKYP
v .	GXVRO5
v ⏎	CT=@];
va	>NM?D]
vacat	OJDaI@
vacate	BO@cD6
vaccination	<?>7=o
vaccine	Z4F;Ad
vaisselle	>E>Y]:
val	6DHSPa
valable	0a2,^I
valable du	;c=:YD
valable jusqu'au	?N?7YT
vale	AY<WZ<
valentine's	FBABc;
valid	#o47k8
valid after	:dD9L;
valid for	8W@ATX
valid from	;R@QPS
valid thru	A[HDS<
valid till	FX4PKP
valid to	3TP?GV
valid until	9hI3c%
valid up	JaMLM>
validity	BfEDJ?
valle	Z@8QG>
valle ⏎	Z@8QG>
vallon	SG;TFT
vallon ⏎	SG;TFT
valt	KR?SHQ
valu	>E_CQJ
valuation	O6MJNX
value	;MS"a_
value of	N?[>XA
value rs	@SQHJR
value ¤	WB17;a
value ⏎	RH@BJY
van de	S3PM>[
van der	OZD@HO
van je	Ea9a;7
van ons	<9Q;Bc
van rensburg	MTSTK?
van uw	YQ3^;6
van will	?VYEU>
van wyk	U@P[I?
van ¤	U@SZL"
vanaf	>8WCJb
vane	?^FDDR
vanish	@h?=<6
vanterpool	?]XBK@
vanterpool ⏎	?]XBK@
vanzelf	8V;T?T
varga	;JGALd
variable	7hCBR8
variable rate	>gEE@@
varifocal	I>Y[>8
varifocal are	LAaTB<
vasseur	XDAWD<
vat	q0:DSD
vat %	aIIUJ<
vat .	DHM[X;
vat at	OKK>H^
vat return	JH9KG^
vat ¤	pC4FA5
vat ⏎	h8S5U2
vault	=aYIME
vaut	Y@JBa@
vecino	_K<:?P
vecino :	WOA=DS
veel	;XXVF3
veg	PC:XHV
veg boxe	<IB[<W
vehicl	C[:0:]
vehicl ⏎	ITB<EX
vehicle	Il8R?9
vehicle :	VX:@@R
vehicle is	SQ@GJY
vehicle licence	DaMFNB
vehicle tax	JQD]I<
vehicle ⏎	<PLVFY
vence	^WB:A:
vence el	aLC=D>
vencimento	NAXO?@
vencimiento	_b1@=2
vencimiento :	a]:3E:
vendor	EF]@T@
vendredi	M=@W=W
venir	Y5D<Aa
vente	RMA?YO
venue	BGJCJb
verbrauch	]<V7G9
vereinsheim	_?QL:<
verfahren	FC>aH@
verfällt	8g78N4
verhoeven	PD[@FB
verification	=B@CLf
verify	>P?A]V
verkauf	D?[CYA
verlengd	BbASD5
verlengd .	EgC@E8
verlengen	<h=7EG
verliert	FbGAL=
verliert am	FbGAL=
verlängern	5c<9AN
verlängert	-b4G9S
verlängert sich	8o?1A>
verlängerung	?gC?G7
verlängerung bitte	AaIII?
vermeld	eC>>EE
vermeld van	eC>>EE
vermieter	D_O6EM
vers	O9PW;R
vers le	B;SZ?V
versare	n<63E>
versement	M9aG:6
verser	k9;;DA
versichert	8e:2>S
versichert .	:]=8AX
versicherung ag	OYP4HP
versicherungsnummer	V?Z:F>
versicherungsschutz	UaEBK?
version	8P<S:[
versé	D6i,9L
versé le	J=h6@2
versée	??f>?B
vertrag	*Z,h9;
vertrag zum	AaAPJ<
vertragsende	=WUW?3
vertragsende :	?OVYA8
vervaldatum	>>>bGW
verwarnung mit	hFBCI5
verwarnungsgeld	Z;6Y=E
verwarnungsgeld ⏎	fGDEJ8
verwerkt	>;WWFV
verwerkt .	B=XQIX
very good	AaBZCD
very latest	aJDGFD
very patient	Q?UJLZ
very sorry	<]RSFK
verzeker	DQC<I[
verzekeringen	;e??B<
vessel	K^@QAD
vessel :	EaDZG=
veterinary	LP5gB+
veterinary clinic	FIGaL@
vets	U3.T<Y
vets ⏎	T=;VAP
veuillez	VHa:CK
vi	E68f>L
via	aJCT13
viajar	AdDBH?
vicarage	U?FGG^
video	B:??[Y
viel	;AcWG;
viel entrichtet	BKaHLK
viele	=bGHFD
vielen	H>?_ER
vielen dank	KDC_F>
vier	AN=:aG
viern	bJBCA>
viern de	bJBCA>
view	>E.aYR
vigor	<[EaE7
vijay	>WDOa<
village	O2=5Jd
village hall	T?C=?[
vin	.^>+8i
vin :	;aG7HR
violation	[A?YE7
violation ⏎	eIG;JB
virement	?0t90+
virement .	^GR@CA
visa	?PJa6P
visa ending	@IGQHa
visa has	SWUBK:
visa on	U@=[D=
visa ¤	4GaEB_
visa ⏎	aJ8[?2
visit	Af;O9Q
visit .	8QEYGY
visit jan	VGBVK<
visit of	U?NKET
visit on	NCAbE:
visit pass	KCDFMa
visit ¤	VIEXF@
visit ⏎	IcU56;
visita	Q7AVCV
visitor	NaA4:M
visser	>XHMLV
vito	QC>]EE
vivienda	MWYAE=
voaz	aEC<EP
voce	H?YXJ?
vodalink	>aFWE@
void	)a@Ya'
void after	.hG5R7
void ⏎	=IGaLD
volgende	85J9P_
volkskasse	=YR?GW
vollständig	@?AaJW
volunteer	KHDE@b
volunteer ⏎	ADIIBc
vom	;6DbQZ
vom .	?2J^[T
vom bis	9V,<YZ
vom ⏎	K/Ja*P
von	@1RY]F
von bis	V>N?OP
von eur	O4R(^F
von euro	Q5EV]/
von ihrem	a>.a>5
von selbst	<I<6Va
von ¤	S&^QM"
von ⏎	;GY?L^
voor de	IY=RBM
voor het	b=<SD9
voor uw	HCR[E@
vor .	LM=TDV
voraussichtlich	4Sa5=T
voraussichtlich am	<Fa@GV
vorauszahlungen	e2GL8/
vorauszahlungen ¤	T<QU@8
vorbei	:RXAIW
vorgemerkt	;REFIY
vorher	ZHW7>F
vorliegt	NZGSJ>
vos	MB]4LT
vote	Y4<V8Y
vote by	?DJLKb
vote on	WECZ@?
voted	F=^S<L
votre	(T[aT@
votre abonnement	9f;B7L
votre carte	8aUO2)
votre charge	]Z>7H<
votre chèque	TERSC;
votre coli	??B?^W
votre compte	86Ld;W
votre contrat	XR/Q=L
votre cotisation	^@9UBC
votre demande	@<@bES
votre facture	:FS_JC
votre fils	DVaCJ>
votre lave	AMC>a>
voucher	6oTCK#
voucher .	ZCEUS?
voucher a	>EaVGE
voucher are	eU=9E?
voucher for	?R_AAD
voucher no	9_?B8V
voucher ¤	7aA^A;
voucher ⏎	PaSK=4
vous	@]XME?
vous appartient	UaCEI<
vous avec	DaE@FR
vous avez	KI=a@R
vous disposez	bGFCJE
vous le	TYL>C=
vous n'avez	I/3fAR
vous ne	;dCTG6
vous pouvez	YTB:BR
vous recevrez	DFa=EA
vous sera	N9Q_S6
vous seront	@A_ADS
vous êtes	;XALaB
voyage	PN<A=^
vroom	^NB>LJ
vroom anneli	VLWRH6
vroom ⏎	aR3+6V
válida	9>=Xa=
vóór	@a47RQ
vóór december	5c6T2U
vóór februari	:9:8dV
vóór maart	cGF=LH
w	WY8<MI
w .	YVP?CB
w ⏎	_>Q7HL
wage	23rB.W
wage on	MAk8A4
waggington	_9I>WM
wait	UVQ;RC
wait for	PMb.6M
wait list	a[=L97
wait until	ZDVCQ@
waiv	K7Na;B
wake up	O;AXC[
wale	?ZJ>YI
walk	;RLcX:
walk in	7;AaVK
walk ⏎	<[CUGQ
wall	MU9VQF
wall .	X<?[A@
wallet	I=NLd>
wangenfeld	QKF@JY
wangenfeld ⏎	QKF@JY
wanjiru	T[FGJ@
want	^V"ROA
want a	MKEE>a
want by	iH<A?<
want his	aFJIJF
want it	aP<R@3
want its	dCGAK?
want the	XZ98QL
want them	TT@@=T
want to	4Y5aa9
war	79Nc=U
ward	-NXI7_
ward ⏎	<U::?e
warden	NdE:E?
warehouse	@Bd%aD
warehouse jan	<B[<Ba
warehouse on	DIaBCG
warm	MX9TAL
warrant	aZ;FO8
warranty	>c5^<;
warranty :	R>GWEP
wartet	@T@C^=
was	><Xl;L
was a	Y2RY6A
was approv	BLe7DE
was bought	;XG?BU
was cancell	QAa2HY
was declin	MTELX@
was deduct	=>aQKF
was due	C,JoA8
was for	<hCJ@9
was grant	SdP<B5
was issu	Wa;>@C
was not	_YICM5
was on	6@PZF[
was paid	U8/T=a
was payable	ME=WMX
was taken	HT>OZ9
was to	<@GeLH
was too	<DTaK:
was work	aHKOF=
was ¤	L%P@^T
wash	6T6EMa
wash machine	;SCRBZ
wasn't	lTB4@1
wasser	a8G67V
waste	FM/k<C
waste co	VBEXL@
watch	&WMaFD
water	f(6[,U
water .	a8?Y?6
water kl	bNK?NC
water on	=?KFIe
water refuse	DFIbMB
water sewer	aHGFHH
water will	BAHADd
water ¤	YO=XB<
water ⏎	YQ?LBL
waterschap	TBKU><
wattle	LH8R@]
wave	HaJLN>
way	SFaMAC
way !	D?:dV>
way .	JYF[:A
way and	?Bf:EK
way ⏎	G8Y:SW
ways	cP<AAJ
we accept	ABQaF?
we agre	lT33G4
we all	EbEGJ@
we are	L[P1KR
we ask	zD3,D.
we can	c+=*ZZ
we can't	Hw9)/G
we cannot	SXL5X2
we charge	XDG9>a
we check	?WFAFa
we collect	;;WV_4
we confirm	4<<lGF
we could	BKM7aQ
we couldn't	cT@7D<
we count	]VBFD>
we do	Ib9J;R
we don't	:o3P6C
we expect	c?CEIP
we gave	AfIGJ:
we get	X9?ZY6
we give	Z@><>]
we got	/QcUB>
we had	ZE=[G?
we have	N9LlG=
we haven't	[]:0Y/
we hear	:VWE[9
we hereby	B;JDMg
we hold	RCX+:a
we hope	@QQR>Z
we inspect	;THGN[
we keep	aVE=BJ
we know	UJ<<VT
we last	@VFBFZ
we like	a;FCCT
we look	]<G6B]
we may	Q^@>[1
we miss	Q=@@XY
we must	n@O6>/
we need	kO9"GQ
we never	]IP2<U
we notic	GPNYM@
we only	@COERa
we owe	2Gk3GK
we paid	i@4:EP
we pay	8=m69=
we receiv	=8JaHV
we said	SOYNF8
we say	aGFELD
we shall	YTNV?/
we should	LL:9VY
we start	GXXN7I
we still	D@A:Hi
we take	h>93@Y
we tried	bR@9@O
we will	1A_bDK
we wish	Z6TQ;R
we won't	GU*i7<
we would	C[>@QY
we write	:]>GBU
we wrote	aPCSE<
we'd	[V;BOG
we'd be	_<>?X9
we'd hate	Pg@8>8
we'd like	JF<@Lb
we'd love	Q>aHQ9
we'd need	^C<A>Q
we'd rather	VMGEY>
we'll	9(W[Pb
we'll add	[=@G^;
we'll be	6><a@a
we'll charge	(E4q;K
we'll collect	EV7]?J
we'll give	F5?NcH
we'll have	b:M4;U
we'll hold	@<W<>^
we'll keep	d:5]A2
we'll look	WCO>HU
we'll move	EGFBAb
we'll pay	*Ol0OI
we'll post	J=A^?W
we'll put	WWRCD<
we'll renew	@IEWHW
we'll ring	?A>WYU
we'll send	G/aERU
we'll set	M:A=Jd
we'll stop	CQ>Za7
we'll take	AW/]ME
we'll try	Z;QP=K
we're	J4OUAb
we're chang	:8<:<n
we're clos	<^YX>5
we're sad	>GCeG<
we're sorry	IIbRE6
we're work	>>CC_V
we've	RACgLB
we've been	Uh=;=4
we've cancell	@8?eIP
we've given	UIAD];
we've got	U4RT@O
we've had	KKS9PX
we've heard	WTE>VA
we've look	8Fb;ZI
we've not	[[ECG;
we've put	<W5aQG
we've stopp	TYD1Ga
we've told	>EBcJC
wear	V69B2h
wear short	@BKIEc
weather	MO6a=N
weather permitt	EH?aDB
web	>JDYaC
webb	UaCCKB
website	XcB.7H
website .	[OH9BT
website and	EcKCHI
wed	H4,V<j
wed feb	R?C>@_
wedd	ZRMIO3
wedd on	YBAXI@
wednesday	L8@*Ml
wednesday february	8AKJHg
wednesday january	Q=BEO]
weds	[DQ=@S
week .	7MeLBM
week :	R=WGUK
week ahead	aF;V=J
week and	Df4P@I
week at	WVNER7
week before	g:4T7;
week for	X=@Ga>
week from	ZaNFB8
week in	C>DI[Z
week is	GfCDG:
week left	DcICE@
week of	>VOVGM
week only	@=EFeB
week so	LRX:CT
week start	P;K<>b
week to	PW?WR:
week ¤	GY<aD8
week ⏎	KM^E;I
week's	VEAXD@
weekday	<B?XWY
weekend	IA-HdM
weekend .	T?>WNK
weekly	L>hCBG
weekly rate	RJaFL@
wegen	>SOOMU
wegen der	KZZDF5
wei jie	XDD>JW
weigh	=?aJ=_
weir	LGU@JX
weiter	CZAN8S
weitere	9TDb@4
weiß	RTA8KU
weken	9^@@BU
welcome to	:UZ=@V
weld	^M[>F5
weld llc	aNTCI6
well	=3aLSW
well .	G8Z8:b
well done	>AeR:D
well soon	R=EaJ9
welli	H<>T<c
wenn	fY70A+
wenn sie	RbBAE4
went	D7AX5c
went out	D=TZIP
went through	@ZB_F>
went to	?9?OEf
wer	h8:3DP
werden	L2KJI_
werden .	OG>VUK
werden sie	[B:?@Z
were	Q0Ng'R
were out	RGO[H=
were so	=CWaJ;
werkstatt	IVI7?X
weserland	FHT:G[
weserland ⏎	G=V;Ha
west	W7NPCV
west ⏎	Q?SGGY
western	R/M@ZS
western bank	@GXNJU
wet	MJCU?S
weten	9<<BAh
wharf	MK8UVJ
what	:ML_/]
what it	DS@_G5
what the	SV?ADT
what we	V<0Q@]
what you	<EHS9f
what you'll	;RaFHD
what's	ST4?KU
whatever	Ba7N9M
whatever is	8gGADE
whatever you	<WHGKW
wheel	[F@RQ;
wheeler	XPBVF=
when	]@G+WW
when :	??SWF]
when i	m86>F;
when it	@U98WZ
when it's	?>FQ^U
when the	XX+>QK
when we	hM<=@9
when you	[;3"[d
whenever	9=N0^a
whenever you	=>97a^
where	BGJMGa
where the	Oc9BGF
where they	>EDUBY
where to	>Z]FG>
whether	16M9<q
which	iLEID=
which by	@Y[GI=
which is	^@9V=L
which leav	bQDFI<
which mean	aY7D@G
which the	cU<>E@
which we	GM@aGI
which will	78H>_Y
which would	<DFaJU
whichever	7GC]XJ
while	?f-0[J
while it's	DbLIF@
while the	QVHB?S
while we	L9A7=h
while you	Ic<=a2
whisker	BbJAS;
whitby	SR;LGT
whitby ⏎	WS=NIJ
whitcombe	bMEBIB
white	?a6I.a
white ⏎	=aDWHA
whitlock	?O9[GU
whitlock ⏎	>OGaKF
who	MGJ1[W
who has	]<DBAV
who haven't	aDDSJ@
who is	BaF>JG
whoever	=aHHCO
whole	GE^WS5
whole life	L<GFLa
whole of	IaGUL9
whole sum	eL@CID
whole ¤	UB^9IB
whom	99D=Gl
whom it	A?HEMf
whose	sD91=1
why	8>>]YS
why :	@EFZIX
widow	B?GIaQ
wie	A7R^XG
wie gewohnt	CGV[J?
wie gewünscht	CNCaJ>
wie immer	L;TZA8
wieder	HHS8>]
wife	FF?aPR
wife ⏎	<@HaB_
wij	K5GaOJ
will	5Ji_:K
will .	^OA9JN
will accept	bGEAIF
will adjust	B>CMEb
will be	:DWXB[
will bring	M7d7>H
will call	F7OA@d
will collect	JA4fJJ
will come	-KTNXO
will drop	P:SVFV
will expire	;D@B@g
will follow	9A8iAN
will get	?EfDD>
will hand	<FeAD>
will have	IbS.5G
will keep	^W>PJ=
will leave	7R8ZIU
will need	DcIXI:
will no	ThA5@?
will not	WX6V6D
will pay	8LgT9G
will reach	:3fVDK
will receive	??;YHc
will renew	K4AaFW
will ring	PSA>AY
will see	>Wc;C;
will send	6?eIFT
will show	@9hO@5
will simply	EFKaL>
will start	<7]Y^6
will still	CaE>EN
will stop	9j7KB?
will take	XL:OCQ
will then	S[;SH;
will transfer	;?aDZ@
will you	P7NFX[
will ⏎	T>a?HE
willen	9<A=Eg
willow	9a;QQN
wilma	=ZHADT
wilt	Ba9:=R
wilt u	>a:<>S
win	A>[9aA
wind	FWT5VF
wind up	D]CCV?
window	[0"]WE
window done	RE:a?<
windscreen	DdL7KC
wine	4OO9g5
wing	>LS<YS
winifr	;X^[@8
winn	UH<Ca@
winner	49Q<bR
winston	:Y;YCM
winter	<;BOiJ
winter .	@KCDUY
winter berth	P@DZHE
winter storage	aTKB?C
wiped	+a1YDY
wiped on	;a>5KY
wir	FGJU8Y
wir am	GN_3@O
wir bestätigen	8H9i?5
wir bitten	n6-S@2
wir den	BY8_@6
wir ihn	UIE@IY
wir ihnen	-P[5VV
wir ihren	XM:5[>
wir nicht	<JT>Ca
wir wie	?RI^KA
wir ziehen	MG9aIA
wir überweisen	*?s3E?
wird	'DbVLX
wird am	+P;a;a
wird bis	8HaC@Z
wird der	VRB?ET
wird ihnen	<=h8C=
wird nicht	<[=SEQ
wird wie	B?XNEX
wireles	GP?ZSD
wirrabeen st	NWHVH?
wish	FHVS1U
wish .	L?GbK@
wish to	JcANCE
wish you	^59J9Z
wish ⏎	6FZJG[
wit	JST-=W
wit ⏎	JST-=W
with a	GQHUb3
with any	C<IDd?
with best	:>aQKT
with children	FQF=IZ
with code	CEDGd<
with days	L:KHIa
with dr	I;P:Eb
with effect	9OTTER
with fine	aGMEMB
with him	MF?B[Q
with interest	O>aELA
with it	Pt-.5'
with kind	ZG?ZJA
with me	gG:=?P
with no	EaQ>T8
with one	@>DI[[
with our	3[I7f>
with payment	b>@Q?=
with photo	YUaBK9
with thank	77.y7'
with the	<PUR9[
with their	@FKJH^
with them	]?F>DZ
with this	C@4Qh@
with us	Va;@GF
with you	2UZKLM
with your	<9aOVR
with ¤	_CZ;?:
withdraw	DY1BT^
withdraw the	YPF>NW
withdrawal	?@R;Rh
withdrawal deposit	ALHDNa
withdrawal ⏎	>B>YH^
withdrawn	;/FvO"
withdrawn .	EC;kC8
withdrawn and	>IEbHD
withdrawn on	X?9XD=
withdrawn ⏎	<IDcHB
withheld	X:=5Ha
withhold	<EGAMd
within	D;d:L[
within a	H>XNAU
within days	VLA=,d
within hour	GGdBM9
within ten	@MaELD
within the	ENX=^8
within two	B;OOAa
without	gn*"8@
without a	Ic:;=S
without any	L?WBIa
without fine	e?LBK?
without further	gJB;J;
without insurance	>dHDLA
without it	Dk96;F
without one	AeKCE9
without the	RQFFY<
witnes	BCJJJa
witness	?YJHJW
wochen	SY2HW=
wohnung	XSMC8L
wohnung .	J>DEFa
women's	]@BAHO
won	*6j6^2
won !	;JdCCA
won't	;_;a4I
won't be	KM6gB?
won't have	TCG@L^
won't open	8hJBFK
won't pay	T^@C=F
won't renew	^KI<JO
won't take	;F?_FU
won't work	:b>=DS
wong	XQDTJ@
wood	LN:7=a
wood ⏎	MDI@Da
wooden	SA>?TW
woohoo	VBWR>=
word	>4Q1<m
wordt	O[O"1S
wordt niet	D_A;DM
wordt op	a3Q>AU
work	3W^G>W
work .	<NOO/a
work after	BOEaE<
work day	GVaLJ=
work days	AQbV<<
work for	[b<;G7
work in	9OTC^G
work is	XR:WDO
work on	HDa3N]
work out	a7V@AB
work permit	GfMMN9
work with	AV<NHU
work ¤	RL@WMH
work ⏎	J]PGQ<
worker	7WOUTE
worker :	BYW?FJ
worker branch	<@;]GZ
worker ⏎	ENUaA9
workshop	MR@V;V
worktop	PCD@SU
worri	@]JEPG
worry	B::POi
worth	:XR2eD
worth a	HZIHW;
worth ¤	-WV;aJ
would	dR7=BK
would be	_X762K
would cost	Z>>IJa
would go	BeEG?@
would have	78:fEW
would suit	bHFBKD
would you	aOQ<@8
wrap up	=UG?UU
wren	:UVRDW
wrist	LVR4?T
writ	2aMS1P
writ by	6aEADZ
writ to	AQ:ZEP
write	RGJ?6a
write again	I>KJMc
write to	LWD<8Z
written	D^9b?<
written notice	8]MKMW
written off	IEDdK4
written on	QXCXI?
wrong	CD_[M5
wrote	QHA_D:
wrote on	^@DTGC
wunsch	9>;XL^
wurde	B"HdZO
wurde am	A5MZ>a
wurde die	^CL?BB
wurden	V?W<EA
wyk	U@P[I?
wäre	U:BaK=
x	VHCY5K
x cm	@DHEXY
x ¤	dKNM11
x ⏎	LN?e?2
ximena	^=:7F^
xmas	VG:YDD
xx	J<Q[OG
xx ⏎	@TSXJN
xxx	I=UNG[
xxxx	YLMQ?8
y	E@GIGh
y .	:ARZFW
y el	NKR6@a
y la	a698AZ
y'all	ZCZG?=
ya	NR'a1K
ya está	V@;VJ?
yann	_>D:I[
yard	]AGR1O
yd	jGC<><
yd kvp	_RIBH?
year	Bq2C:Z
year !	[SIG=K
year .	7aGQER
year :	@MSZMS
year and	NgK,JD
year are	KVG@BV
year as	BaKGKC
year at	;aGF]6
year cost	N^LFB=
year end	Q=UVH<
year ending	BT6/Bf
year ends	@CE=Fb
year fixed	BbEMKG
year from	Y^G@JA
year guarantee	>VCW:M
year have	FbIEFA
year in	Z_A<D<
year is	YRE@BP
year of	JMLZ8K
year old	?bSAQ3
year on	BD[]F=
year or	A[]LM:
year protection	ARIGZ?
year runs	C<G[<^
year so	<]B>GX
year thank	MEF@Da
year the	aJLBH<
year to	;XI<8a
year warranty	CLG]T=
year we	:fANDF
year which	EdLMK;
year with	=<?a<Z
year ¤	HZ6b<)
year ⏎	QS3HWQ
year's	cX*/*T
year's day	NaGJK@
year's price	]TIF?<
yearly	NPS@3[
yellow	VV66=W
yellow fever	T?LLL]
yes	IP>.eM
yes by	B@IK^Q
yet	jU/,ND
yet .	^[<6AH
yo	jH=;;B
yoga	<ZC<WM
york	PBH>I_
you	4Og_ID
you .	EQaTM>
you :	=Sh/8J
you ?	N]Q+U*
you accept	:<^E[M
you all	>C[K?Y
you and	[8EaMI
you another	AhEAC9
you are	8:TQUf
you as	CPMT_<
you ask	>ETFRa
you asked	Q?PF4b
you at	+:aHI]
you back	>EZ@b:
you before	XEVSF:
you book	.J>OgE
you both	aABGCQ
you bought	0[LS5R
you by	16v8JW
you can	<S=N-k
you can't	;[64^L
you change	@AG_JO
you choose	C^CGV=
you chose	V;VP:L
you could	DT;8[K
you cr	VOA=MV
you didn't	^BQBJ?
you disagree	S<L?@^
you do	aDGV+M
you don't	EE_S9O
you down	PV@R>K
you drop	eBFGG;
you earn	Z@R:FU
you fancy	9RUEB[
you fetch	VCB?HX
you fly	KT8U5T
you for	;7Qr>H
you from	LT@Y@7
you gave	2HY_4K
you get	R/j0:J
you give	@RHBZP
you go	4RQ^=G
you got	AS?S=a
you had	J=AJQb
you hand	N@Y?Ka
you have	ZP9GQO
you haven't	Ob955R
you hold	>NR^@J
you if	QbGJL;
you join	7;E]SZ
you keep	P^C=F>
you know	PSO*C[
you last	=B]DJT
you leave	L?>5>e
you left	VQX;BA
you let	eHJGA8
you like	NE,AaX
you may	3cGKOT
you miss	cCK9O@
you moved	Ci]5B-
you mr	CI?hJ6
you must	Rm<+U8
you need	=[>U4U
you needn't	"(Xa<b
you no	?aDXH8
you now	C>9dDQ
you of	K>ZMKU
you off	=<Vd@A
you on	3EvG5J
you order	GH79dO
you overpaid	>J[XIC
you owe	k3"bI1
you owed	XM@YL?
you paid	,;_p<3
you pay	7ZAa*[
you pick	f<L?@C
you put	^DU?DB
you r	8Ea]I<
you return	N[CUA>
you ring	ZI?B]4
you said	kK4N3/
you say	;TS=YM
you see	NHD_D9
you sell	>LEYFX
you send	I[A7]=
you settl	<EXaJG
you should	YKP,UD
you sign	WX)C^5
you so	YN>PDA
you sort	bEIDJF
you spend	FCHIaC
you start	7_cHB3
you still	Xj6C7:
you take	XOD@NO
you tell	-X]3AX
you that	IOV9SS
you the	@=hJEK
you then	=@a@aC
you think	EMM6:b
you this	8YLUZ>
you through	1aS9a/
you to	JY0];M
you took	0dEW;T
you transfer	iE<@CE
you travel	aXFCE<
you turn	@;Ad>R
you two	Y^DC>6
you until	_MSO:0
you up	WaB7T4
you use	NXF:@R
you used	R5eCF7
you very	VEC[C<
you wait	6_Z:Z5
you want	WN4RKL
you were	k=?Z53
you when	7AZ?>c
you will	=W]O1G
you wish	>]B_F=
you with	MQ><Ba
you would	GdZ>K8
you write	D]WEJ>
you ¤	9.~/E;
you ⏎	S=ZJCR
you'd	GdI@BR
you'd be	:XB@PS
you'd have	<iVAG7
you'd like	8a:TIW
you'd paid	@KbENE
you'd rather	WCP67Y
you'll	#nq8"I
you'll be	<af&4H
you'll find	><];@]
you'll get	EKk,6D
you'll have	.EZY=]
you'll need	Pe?<G5
you'll receive	?U_IF?
you'll see	=>ePH6
you're	JUUW4J
you're a	JXMF=T
you're all	92UW@X
you're away	M9A>@g
you're cover	>_DUD@
you're entitl	B^U;F=
you're in	DT^LA?
you're leav	FERaL?
you're not	d8BQ@S
you're on	cQ0W2)
you're out	Z?>[G<
you've	EYM^4E
you've already	EK@9He
you've asked	CCHaHA
you've cancell	<cFI@;
you've chosen	@7?ZHa
you've given	MKHaH>
you've got	aHIT<I
you've had	ad8258
you've paid	U0YBB^
you've still	@VJHBW
your	9_aVBD
your .	L)fWO"
your acces	[YBHI@
your account	CBrJ?=
your addres	4XQ?WT
your agent	DV[FG?
your agreement	2iAYE0
your alarm	RLHaH=
your annual	YM4UCT
your application	RIL>?Z
your appointment	==;=Hk
your area	=M<Ih9
your autopay	?H;JEa
your award	DVa<I?
your badge	CaWCE4
your balance	2_TY96
your bank	=9x_8"
your bill	PE@_GD
your birthday	EIA=bK
your boiler	6U:8=d
your bond	S@aDB@
your book	T<AYAQ
your borrow	TE?^H:
your breakdown	=gGBI@
your car	QQ<EIX
your card	X?_ZB4
your case	T5aCDO
your certificate	HaKNI6
your check	U6^?BI
your cheque	b>8JQ9
your child	T=[9CN
your child's	SDX@BP
your claim	1,t1NN
your clean	?DCOEa
your code	Dc?@W?
your college	;Pd8C8
your company	]B>=EX
your computer	GaK?MG
your contact	?ZDC[:
your contract	7c<aE:
your cover	HPQK?W
your coverage	_REIG=
your credit	H34_?]
your current	[BZ,>T
your date	E>JIX[
your day	Ia@3=U
your debit	CUE?FW
your deposit	XA]R40
your detail	>eRDJ<
your direct	V<:WFQ
your doctor	BOE:G^
your domain	LFN?M^
your door	K=XR_*
your doorway	BH^>GO
your driv	>YGBa5
your e	8W:LWY
your electricity	a<S3BU
your employer	4DMaBX
your employment	D]<?IW
your energy	<dJAAT
your entitlement	Uc>@D8
your estimat	aU8CKM
your extra	=B[]FD
your faithfully	K<DVM[
your family	YK;WS7
your father	[>@RLQ
your favour	?X^HIB
your feet	KF^LH<
your file	K;@IGd
your final	T8J[?J
your first	?7A/mV
your fixed	6[<U?R
your flat	a=EGKL
your flight	aOS??@
your for	BISAFa
your form	<ANYMa
your free	1o7(/Q
your freeze	XJET?<
your friend	=QAcD>
your gas	ZO=V;H
your gb	TGB9Fa
your gift	NR<Z;P
your grant	EEbAJC
your half	aa797;
your hand	Q@[IJE
your health	EB=S>c
your holiday	?@a:HU
your hour	?bWCL:
your hous	VWU?L;
your household	?GDH>c
your id	<fB?=O
your information	;B@ZG]
your installer	[HP?K<
your installment	V@BZN?
your insurance	SK>9G^
your insurer	YX6JFF
your interest	MUDZL@
your is	YNY;A=
your job	<;YVGV
your landlord	2>aUD[
your last	HK4YPS
your late	G[>^J>
your lease	Cj8TB/
your letter	1D7i@M
your library	@M[=GT
your licence	aPI.PQ
your line	a?ADJT
your list	7N?a=N
your loan	;H+TXa
your locker	:YBSV9
your maternity	==aEHP
your medical	9F;UHd
your membership	=a/L*Z
your mind	]U8P<9
your money	4SO;6e
your month	1x;213
your monthly	OQKV;D
your mortgage	KH9h@C
your name	BH)7c]
your neighbour	EFV@_?
your new	R5+t-M
your next	Q=>BZ^
your nominat	CLaDL?
your normal	M=;BLa
your note	]QB:FR
your notice	0IT[AW
your number	YB3QRU
your old	EVZ%KW
your on	MIa>P7
your one	?UaGID
your order	P7ZL6S
your ordinary	[AWAE@
your own	PdJ1PG
your package	8NFT^@
your paper	DNC>E]
your parcel	6;9O[a
your part	V>ZBI<
your passport	A^VF7Q
your pay	55Sc@K
your payment	a67^U6
your paypal	9ZYS?<
your pension	W-aJ9K
your permanent	B@^?HV
your personal	<SDCaG
your phone	D?YaIF
your photo	ZPWA?>
your pin	8aVBDR
your place	aIB<EH
your plan	fAFI1I
your polo	YT?9GR
your post	GcD@K@
your premium	C:YRGV
your present	XG9SWK
your pric	DcGED@
your price	:X?XSG
your profile	=G>aW?
your protection	VLB9D[
your purchase	MP?^GB
your purse	a@DBEU
your railcard	DXG>D]
your rate	@SaGI8
your receipt	8;L@[a
your record	>5KX=c
your refund	=Fa<MW
your register	Y>?YL@
your registration	9N@JYX
your rego	?NL_IC
your renewal	?3EZFc
your rent	SM@aB<
your rental	@aVFH<
your request	**Fe:[
your resignation	@:CiB7
your return	I8a7?U
your right	DeHGJE
your road	?FEBTa
your roof	@WCDVL
your room	PhACB4
your salary	T;VTB?
your saved	?JO^K=
your saving	9<][N?
your say	>QICB[
your scan	XBQ?IN
your season	>P>bJ?
your seat	aI3SX-
your second	T>RDLU
your settlement	J@[NMF
your share	_7a5;%
your shed	=Y[AFO
your sim	<R>R^9
your sister	<Q^TC;
your slot	dEFH>@
your sofa	[CH>@V
your son	Q@LEL[
your start	@?AYKY
your state	=AUCJ]
your street	5?>6p?
your student	9RXFJZ
your subscription	YS2W3G
your switch	<AYAaP
your tablet	FaIELE
your tax	G1?R<h
your tb	AgJ=D;
your tenancy	1Z6eE@
your thing	TZFEI;
your three	NcE?==
your ticket	?O^O8O
your till	>ZAYG<
your time	6XOSTB
your to	O8aWO*
your travel	AZN@SB
your trip	A[FD>W
your tv	;QLWYB
your two	Ib=S<A
your until	9TCSDZ
your upi	BaQBBC
your varifocal	LAaTB<
your vehicle	dRDE@9
your visa	M<VTQD
your wage	D:_N4S
your wallet	?G;;fL
your water	QT94OY
your way	N=<AEa
your website	IeNEJ>
your week	[D??a:
your will	SW@EHT
your windscreen	T]DEQ=
your winter	UVVCH@
your work	>KY;EZ
your year	AaAW==
your yearly	QDQ?F_
your ¤	9H__C@
your ⏎	C7T_6S
yourself .	N:]FGU
yr	;XNb9:
yrs	?WDEJY
yusuf	KZ]:9,
yıldız	ZM8KFR
yıldız ⏎	ZM8KFR
z	L=8/:g
z ⏎	NQH9K[
za	a1R(>L
zahlbar	X,MQ@'
zahlbar bis	T7*^P4
zahlbar ohne	aHC@CF
zahlen	Q=YLQ<
zahlen sie	MMN6YO
zahlen wir	4@j>I?
zahlen ¤	bK=DJK
zahlschein	[>S8H@
zahlung	Q'GdI*
zahlung bis	aLGFCM
zahlung ist	;DTaHD
zapłaty	j:3=<7
zara	SSJ=HV
zaterdag	?<W<aO
zeit	N=P8=_
zeitraum	@5EZ8]
zeitraum bis	E?>M?^
zero	aO,WT)
zero .	[<;[M6
ziehen	M<3i@7
ziehen wir	NAB_D?
zijn	ATS6BY
zinsen	?GcCGD
zo	=P@6[T
zoe	BVI?I[
zoll	JB9ZVC
zona	[RB<EP
zonder	?eA=GG
zone	NhFO&<
zone c	CM?RJa
zone k	DbHCG@
zone ⏎	aR<Q;8
zu	c3IMX7
zu %	B>BCb?
zu .	GVQ4BU
zu berechnen	aAAJLC
zu entrichten	^?7<W?
zu haben	OE?YDR
zu ihren	GDc<DA
zu viel	@DaYHA
zu zahlen	d;2W;7
zum auf	OG]?DC
zum halben	ACBBb<
zum ⏎	f=>=@A
zur	><aCQW
zurück	0@IK7f
zurück .	4MNP?^
zwei	UD>+K^
zwei wochen	aM<=O;
zweite	TS@=FU
zweite halbjahr	VUA=FQ
zweiten	=[[<FH
zwischen	8[?CAX
zł	[,V/2L
zł ⏎	V0W25N
¤	~"gUZ"
¤ !	16B3mK
¤ .	~6K5P4
¤ :	|3I#8%
¤ ;	RIa:ID
¤ after	O;;SaO
¤ al	Qa?<EA
¤ all	Q^C?B?
¤ altogether	f@J@F@
¤ and	p/[?=4
¤ appli	aZA;E4
¤ april	eFDEI;
¤ are	eU?7?7
¤ arriv	D8TbF7
¤ as	d=?9ET
¤ at	]+Z1a?
¤ avant	Y@@:ZA
¤ back	T?e59/
¤ bar	GH@_HA
¤ before	aQN6T9
¤ beginn	_>B:JS
¤ behind	]5];D:
¤ between	TF[AB>
¤ bis	Q;S?Z?
¤ bitte	k99<?>
¤ by	}"H9P3
¤ cash	BB=e:L
¤ charg	<];[B7
¤ charge	aADRF@
¤ come	U)Ia9J
¤ cost	[E<MIP
¤ cr	BCfOJ1
¤ credit	9YZSA?
¤ day	dEDN==
¤ de	@>K>[Z
¤ december	i?5IA6
¤ deliver	AMACb?
¤ deposit	a/a+OK
¤ die	RBSTD@
¤ down	iC;9IA
¤ due	EEOj5(
¤ each	j<Q"["
¤ en	S8cF>5
¤ est	WB=<ZE
¤ fall	bCDEJC
¤ feb	RYAVC8
¤ fee	aD>RE@
¤ fell	d>BFK@
¤ first	^G<BFV
¤ fitt	H<67bT
¤ for	b.]QE4
¤ from	X+KXIO
¤ gets	jA?7B=
¤ goes	A>l?<D
¤ has	f%2YV<
¤ have	F=9hA<
¤ if	P&30jK
¤ im	EbR8B:
¤ in	a0[JP6
¤ inc	U>C>]?
¤ incl	ZJIYH9
¤ includ	QUIXM;
¤ instead	9[A@WW
¤ interest	PFa?MH
¤ into	Z:_BC=
¤ is	i0a4AB
¤ ist	ZA7WC@
¤ jan	[FCRK?
¤ january	p;E/=,
¤ jusqu'au	aGIEEC
¤ last	;=F^BW
¤ le	d8R4<?
¤ left	E8PaCR
¤ less	N?[EX<
¤ make	RA@[F@
¤ march	gA>EI=
¤ million	>RT@UT
¤ month	TY=U<4
¤ more	aLG2Z.
¤ must	o?<:?5
¤ n'a	aFF?HJ
¤ need	eKAAN@
¤ no	a<NFFC
¤ not	Q<[:RZ
¤ now	]EB:[=
¤ of	gFP/F9
¤ off	-"E,}'
¤ on	I>Os>&
¤ op	Y9X4>7
¤ open	p<>/B;
¤ or	UR8:c.
¤ over	b>;EQH
¤ paid	=?Fq#G
¤ par	P_U5>2
¤ payable	^=PI=?
¤ penalty	hEJ?HD
¤ per	Yf-0R?
¤ please	kLF3G@
¤ plus	u3N.7/
¤ por	e?@<H?
¤ pour	S;<^<6
¤ pp	BGIGaB
¤ que	G<TaD8
¤ reach	DVK]D?
¤ receiv	-),m9Z
¤ remain	]DQ?DE
¤ s	aIGHLA
¤ should	aAY;E:
¤ si	aEFCGB
¤ so	fBD;EG
¤ still	]BFTF@
¤ taken	6CV[HP
¤ terug	@Cb@CC
¤ that	O87Y^2
¤ this	a=W0Q;
¤ till	:B::i:
¤ to	d+OZ2E
¤ too	gBI9C5
¤ total	JM7P>^
¤ toward	gC;?>>
¤ until	G3>>j5
¤ vat	e@ICHF
¤ voor	SERVG@
¤ voucher	=6^>a;
¤ vous	6;l8?9
¤ was	F(&dXK
¤ water	eBI>G9
¤ went	QG@aFG
¤ which	:8aSHQ
¤ will	;;wZ4"
¤ wird	7@gF>=
¤ with	NDf5U/
¤ within	N?WEV:
¤ y	]>Z;F<
¤ you	BF[YF<
¤ zu	V>WDE?
¤ ¤	n<IK<3
¤ à	j>;6B=
¤ ⏎	i,bNG"
ª	HV>WFN
º	V=1R?Z
à	YX0JDS
à défaut	aDHDIG
à faire	44Ua@X
à h	S.1K1e
à l'accueil	H_JEI>
à la	aR,,NX
à partir	B?F@X[
à payer	]-)Y2;
à régler	e33YL+
à son	FaGEH=
à verser	g=>=FH
à votre	TSWJB3
à vous	E]V?G=
à ¤	ZG+Db*
à échéance	8_;PAR
änderung	KJ?BCa
è	^CNP:?
échéance	Aa,a9E
échéance :	^YA;HA
échéance le	7[<QEU
énergie	ZETHC@
étranger	GaHHJ>
étude	c?E@GA
étude de	c?E@GA
été	J)Y]7O
été réglée	dACAHA
êtes	;XALaB
être	V@A=_=
ó	CX_@M:
özdemir	NO[<H:
özdemir ⏎	NO[<H:
öztürk	9c=R;?
último	JdD<D:
účtu	M9/;<b
über	BWRT<F
über den	N@P=a@
über die	BU?OFV
über einkommensteuer	QCZAD@
über eur	M?T[A;
über ¤	@Y<a24
übergabe	Da@;[=
übergeben	?GcCGD
übergeben .	?GcCGD
überweisen	]"YQH"
überweisen ihnen	;GcAKF
überweisen sie	{*"BQ"
überweisung	U4f:2.
überweisung bis	iA99AA
überweisung erfolgt	=DdCDB
überwiesen	4<p5B>
überwiesen .	<KdFKI
⏎ %	N6N3g@
⏎ .	PAK-"l
⏎ :	J*-q38
⏎ a	JZi3=C
⏎ aanslag	]A8QAC
⏎ ab	?9C1ca
⏎ abgabenbescheid	Y@P=GD
⏎ ablesung	S>X7FB
⏎ abonnement	[U>LF?
⏎ abrechnung	I@_N;9
⏎ abrechnungszeitraum	aBS7G?
⏎ acces	>SEW@N
⏎ account	T9:a5Y
⏎ accredito	8AZ5@_
⏎ acct	VB=aH7
⏎ acompte	hFD6FB
⏎ add	ZT@AQ@
⏎ admission	RDL?M^
⏎ admit	S[B=:J
⏎ admitt	J=FCHa
⏎ advance	;>c5Fa
⏎ after	LdL#S?
⏎ agent	>CZ^C=
⏎ agm	V<I@>Y
⏎ agre	]:a?D4
⏎ agreement	RSGS8K
⏎ aktenzeichen	DBT]A;
⏎ all	9OTaHL
⏎ alle	H8[6?^
⏎ already	<EaAZ:
⏎ also	YUDWJ:
⏎ am	=K=<]W
⏎ amende	aGIEEC
⏎ amount	V0Le7=
⏎ an	YUMC1G
⏎ and	T/.KJj
⏎ anke	MW=2;d
⏎ anneli	K99SO[
⏎ annual	QB?M4_
⏎ any	3Q?NTZ
⏎ anyone	U?IB<]
⏎ appartement	ZD?RDF
⏎ applicant	1AY?<h
⏎ application	OCF<U^
⏎ apply	QZIB[9
⏎ approv	<LKQH_
⏎ apr	SAVF?T
⏎ april	a/DUBG
⏎ arrear	U3^Q=1
⏎ arriv	C8ZI5W
⏎ ask	GZC<QO
⏎ assignment	;ZT;FY
⏎ at	SJT3UE
⏎ attestation	CEY?F[
⏎ au	K<SS>W
⏎ aucune	>F][D<
⏎ august	Y:CDFX
⏎ ausgestellt	Af>DA;
⏎ auszahlung	';v568
⏎ authoris	@ZHELW
⏎ auto	FY7Y>K
⏎ autopay	KD8cA9
⏎ autumn	OAVRG8
⏎ average	E[ZA@B
⏎ avis	hG7,>U
⏎ award	>^AC;Q
⏎ b	aS+@>N
⏎ back	4IY7>b
⏎ balanc	eOBEL?
⏎ balance	MB=c3K
⏎ bank	c?HIAN
⏎ base	[W=@HA
⏎ basic	>Ru,@#
⏎ battery	@SHCSW
⏎ be	QE@ZEN
⏎ because	CL_Z><
⏎ before	SM]:AD
⏎ beginn	I=M6Ae
⏎ bei	_6X3;D
⏎ beitrag	Fa=VE7
⏎ beitragsnummer	bA;SD8
⏎ beitragsrechnung	VB<ZC;
⏎ benefit	;KYPDQ
⏎ berth	US;L;R
⏎ bescheid	L?d8@:
⏎ best	?]Q;ES
⏎ beste	TS7PLG
⏎ betrag	6:;fX>
⏎ betreft	HD?AEa
⏎ betriebskostenabrechnung	ICTXI?
⏎ between	OOS:@V
⏎ big	Q[FCW9
⏎ bill	U4H_=B
⏎ birth	J7MJMf
⏎ bis	PF?M[;
⏎ bitte	SA"N(i
⏎ boat	K;BVaB
⏎ boiler	:OCNHa
⏎ bolletta	W86YC9
⏎ bond	;2VUF]
⏎ bonjour	@VaC/M
⏎ book	BYGNd4
⏎ borrower	L>DaFP
⏎ both	NH^>EM
⏎ bought	=i656O
⏎ box	I9VIVM
⏎ branch	H8aXR>
⏎ break	BaLHHG
⏎ bring	CM@EOa
⏎ brother	fB@9@N
⏎ building	@bCIKC
⏎ bursary	FBa?D?
⏎ busines	IS?EKX
⏎ buy	9SR;YP
⏎ by	FLQJ-a
⏎ c	MY<3@[
⏎ call	IP>;^V
⏎ calle	PEF@YQ
⏎ camp	WCGWL?
⏎ can	aMX26L
⏎ can't	J6Z<;[
⏎ cancel	?UHKY@
⏎ cancell	W@CaI?
⏎ capital	LE4XGW
⏎ car	O[=[@2
⏎ card	M[0a,1
⏎ cardholder	CZCYK?
⏎ care	XPENK>
⏎ cargo	]C@QG<
⏎ carry	;VA@ZM
⏎ case	=PH[9a
⏎ cash	8;;h<Z
⏎ category	J^MJI>
⏎ censu	aEFELD
⏎ centre	HZD?HM
⏎ certificate	*a2MNV
⏎ chambre	P@@VFV
⏎ chang	AT=TDX
⏎ change	V8<QAS
⏎ charg	H7aD=R
⏎ charge	Z5LT@C
⏎ chargeable	LLIaN>
⏎ chassi	HbLEN?
⏎ check	FMaB9Q
⏎ cheer	<JSSTP
⏎ chequ	aBT:AM
⏎ cheque	Y@Y:@@
⏎ cher	]L5U8?
⏎ chief	X;HFK]
⏎ child	??GXGZ
⏎ christma	_DQEI?
⏎ chère	;bDSB:
⏎ ciao	MNB]@:
⏎ city	B[EXH?
⏎ civil	HaMHND
⏎ claim	E9e0QS
⏎ clas	GbPDQB
⏎ class	]>=BAT
⏎ clear	h@B<I>
⏎ clearview	_=?KUF
⏎ client	E7IH5j
⏎ clos	C3?9Pm
⏎ co	JaW:E:
⏎ coach	S8<^@I
⏎ code	97;7hS
⏎ cognome	>R[@LO
⏎ col	bWDAE;
⏎ collect	H<Kf7C
⏎ come	BKHaU@
⏎ commencement	BaMIKB
⏎ commission	>WbA??
⏎ complet	A^HY@:
⏎ concert	aEACCO
⏎ conference	>EOXIU
⏎ confirmation	>;EQEa
⏎ congratulation	C7aU:T
⏎ consideration	>:GELh
⏎ consommation	^D@LGC
⏎ consumer	cDBKI;
⏎ content	=_QIIC
⏎ contract	FcTN6?
⏎ contrat	Fa<PGM
⏎ contribution	NJ7Y@U
⏎ copy	=KDBHa
⏎ cost	TQNY:;
⏎ cotisation	aDJ>E@
⏎ could	dV:9J9
⏎ council	Q93VDZ
⏎ coupon	:1BJl3
⏎ course	EP8T?[
⏎ cover	NP5U7W
⏎ coverage	TO=YI:
⏎ credit	(6qZ<3
⏎ cross	PFBZH@
⏎ current	NT2TDQ
⏎ customer	FCPG3d
⏎ cut	==?W_=
⏎ d	CUN9>Y
⏎ da	bL9OC6
⏎ dagteken	S=PUC=
⏎ daily	eKDAJ@
⏎ danach	^S6;6U
⏎ das	5X^U5B
⏎ data	Ja:GEM
⏎ date	?NGL:e
⏎ dated	?L::Hi
⏎ datum	_J?J<I
⏎ days	NdK?I<
⏎ de	TV9N0Q
⏎ deadline	I:@EXX
⏎ death	@@WJJ^
⏎ debit	*73s=K
⏎ debtor	K?BaH?
⏎ dec	S1KN)]
⏎ december	P2^PBA
⏎ decision	:FNSDa
⏎ declan	Za?9<H
⏎ deduction	DF[VK<
⏎ default	fFB9HC
⏎ defendant	YC<WFG
⏎ dein	Q<TTD>
⏎ deine	:=[[BS
⏎ del	W<U=V>
⏎ delinquent	cG=A>F
⏎ deliver	[>:ZM:
⏎ delivery	Y?LP8P
⏎ denuncia	aEEHHF
⏎ der	P0N]*S
⏎ derrama	a=8VA:
⏎ description	LI@RJ]
⏎ dhr	S?WEGR
⏎ did	SE[=OJ
⏎ didn't	>?^=>[
⏎ dies	:SBTZR
⏎ dinner	8cP;>K
⏎ direct	)9aoB3
⏎ disconnection	aLL?ND
⏎ discount	c=>:T>
⏎ do	KKK[S?
⏎ dob	?TGEHY
⏎ dogs	UI?UXB
⏎ don't	TRT3@N
⏎ door	8:@DbY
⏎ double	H9?RZT
⏎ draft	aCQ=A<
⏎ driv	>dJGK@
⏎ drive	:=a?Ba
⏎ driver	]JOI9H
⏎ drop	PM8UAV
⏎ du	@>><[Z
⏎ due	a(BP/P
⏎ dues	HB>aE>
⏎ duty	ZTCOB7
⏎ e	L8PEXX
⏎ each	/N_ODW
⏎ early	5W<9bJ
⏎ earning	4@i>FN
⏎ effective	:jCPA4
⏎ eft	XAZIG:
⏎ eight	V@EEMS
⏎ ein	Ta?DH9
⏎ einlösbar	=e8:K=
⏎ el	QGPR4O
⏎ electoral	HEGAJa
⏎ electricity	VaQ8BE
⏎ elle	AYBYD@
⏎ emergency	gQ>2@E
⏎ emil	aFFEHB
⏎ employee	,?gO@P
⏎ employer	4S@:Ah
⏎ employment	>QaGJN
⏎ en	SG00WY
⏎ enclos	?EXGIZ
⏎ end	OL?:>a
⏎ ending	>UC=Hb
⏎ ends	:a=;c3
⏎ energy	]?TKJN
⏎ engine	aXDCJ>
⏎ english	A>HFKh
⏎ enjoy	<KYP@W
⏎ enter	9_@WTE
⏎ entitlement	>QDEEY
⏎ entri	XV@BCN
⏎ er	];IM6M
⏎ es	R9Da>L
⏎ estate	X@Z=CF
⏎ estimada	ZSES<>
⏎ estimado	@SVQSB
⏎ estimat	HWZ8<R
⏎ eur	U4a/7-
⏎ euro	[9U3FP
⏎ exam	b>CB:N
⏎ exces	EXWDF?
⏎ exigible	aJD@JF
⏎ exp	:_;7Z7
⏎ expect	67e<@W
⏎ expir	Gj7,["
⏎ expiry	?d@E;K
⏎ extra	eJ/49[
⏎ factura	P?9WAP
⏎ facture	T43a6B
⏎ factuur	M>3c>;
⏎ fahrzeug	BfDAE6
⏎ fair	?TKCKX
⏎ fall	N6WT=P
⏎ familia	U@Y@G;
⏎ family	S^@Q3G
⏎ fare	>5:a:Y
⏎ father's	G8LSLa
⏎ fattura	V@BRIC
⏎ fatura	OB7]<?
⏎ fd	?SOEJV
⏎ feb	g>C2NR
⏎ februari	Y1a156
⏎ february	V(JLKZ
⏎ fecha	NP>E8]
⏎ fed	@H_LOE
⏎ fee	Z1Fa/E
⏎ fees	aF3T=N
⏎ field	fC><HJ
⏎ file	;_T@GT
⏎ filing	aEAFKD
⏎ fin	:UYS>9
⏎ final	W.PaV-
⏎ financial	ZBT>DA
⏎ fine	d06]9,
⏎ fire	W?FGC]
⏎ first	O%QSTX
⏎ five	<a]AC@
⏎ fixed	O[=DKL
⏎ flat	XaBGQ=
⏎ flight	;IY9B^
⏎ food	JRRS>N
⏎ for	;L<YQ[
⏎ form	WEME8T
⏎ forma	RHAXI?
⏎ four	aSD=?;
⏎ fram	ME@_B@
⏎ frau	WGC,>_
⏎ free	08;9tF
⏎ friday	>IDBGd
⏎ from	1ISL0k
⏎ front	ZG@:@X
⏎ full	O7?U[K
⏎ fully	KCJ@H]
⏎ fund	HXP/:U
⏎ further	N4XSBR
⏎ fällig	g6*S90
⏎ fälligkeit	X>,Y>>
⏎ février	OBa?BE
⏎ für	[6QE/T
⏎ g	KVE>EY
⏎ g'day	8]@LNK
⏎ garage	SAGaK?
⏎ garden	B?CL=c
⏎ gas	aS?/UL
⏎ gate	S7I]DT
⏎ gaz	N?HQJ]
⏎ geachte	YKGN3M
⏎ gebühr	eEA?A<
⏎ gebührenbescheid	aICBHG
⏎ gegen	PCRBa<
⏎ geht	cE@=LA
⏎ general	aVD>HG
⏎ gentile	K=[?;Z
⏎ gesamt	gE=<BA
⏎ get	Z5=T_6
⏎ gift	9fLS42
⏎ give	5a?EHa
⏎ given	@aFEBM
⏎ go	J?IYLZ
⏎ going	F_TFD>
⏎ good	-kJ>MD
⏎ grant	1We4a(
⏎ grave	W]CCI>
⏎ groet	:aW=E;
⏎ groetj	Z:7<=_
⏎ gros	F@aBAP
⏎ ground	g=A@I@
⏎ gst	hO=GJ9
⏎ gstin	PNI<L[
⏎ guarantee	AaDI?O
⏎ guest	TB=OKR
⏎ gute	>R@VAU
⏎ guten	IQOM;S
⏎ guthaben	5Ek7GB
⏎ gültig	7p94G,
⏎ h	d<H>JS
⏎ half	c6Q1TD
⏎ hallo	O]Y#0F
⏎ hand	NQ[AE>
⏎ happy	<a;a<6
⏎ hausratversicherung	EZD;KU
⏎ have	I<@=Vc
⏎ he's	b?>?CR
⏎ hello	OVHS(Q
⏎ here	WaS?J9
⏎ here's	@@@T[R
⏎ herr	JWY45>
⏎ herrn	U<W<JF
⏎ herzlich	@BJ@Jb
⏎ herzliche	A>AbIM
⏎ het	<7i3DM
⏎ hey	VV>EQ4
⏎ hi	aCKV:D
⏎ hiermit	9W=VFN
⏎ hire	o=>=A/
⏎ hiya	aXABG;
⏎ hola	1Y3YRG
⏎ hold	IDWXA>
⏎ holder	Ala65%
⏎ holder's	G^XKN?
⏎ holiday	PPa=>N
⏎ home	K9;Y@]
⏎ hon	Z?B@GX
⏎ hour	ESPN?T
⏎ hous	QDb>K>
⏎ house	V>TSGF
⏎ household	a=M;GW
⏎ how	NY?YT8
⏎ hr	2WaIDD
⏎ hurry	?A=AeB
⏎ i	cE:6<_
⏎ i'll	VE^<A<
⏎ i'm	aR@5<O
⏎ i've	aSACG>
⏎ iban	X=<KDU
⏎ ich	a;7RCH
⏎ id	W[PHH:
⏎ if	ZLS86X
⏎ ignore	RGCZG:
⏎ ihr	2Wa9(^
⏎ ihre	JU[9/P
⏎ il	GaOH9E
⏎ im	6]:XFF
⏎ importe	a6MG>S
⏎ importo	L?QXB@
⏎ income	VHZ@NC
⏎ ingreso	RHY:G=
⏎ inspect	GP??EZ
⏎ inspector	D@IKJa
⏎ install	@XH=VS
⏎ instalment	wP(#:B
⏎ instruction	@X?IHU
⏎ instrument	O<LIMa
⏎ insur	;oJ0<D
⏎ insurance	^;IMCB
⏎ interest	c8U"@T
⏎ inv	S@4b=8
⏎ invoice	b/8T8H
⏎ iron	>OJZFP
⏎ is	J<WETX
⏎ issu	N]0FIO
⏎ issue	O_XAK4
⏎ it	FFfIFJ
⏎ it'll	@Xb;@>
⏎ it's	F:FLaZ
⏎ item	F7c@8T
⏎ iva	7FEXFa
⏎ j	S?UWH<
⏎ jan	a'E9Cb
⏎ january	Q@VNAP
⏎ je	?ZYF0O
⏎ job	]UJH6>
⏎ join	AAX;eB
⏎ jul	@H_CIV
⏎ july	^LL6GL
⏎ jun	>CZVGO
⏎ june	P1SRWE
⏎ juror	;@TGFf
⏎ just	TY9GIK
⏎ k	;RX_NE
⏎ keep	7DONMa
⏎ kennzeichen	a>=:CU
⏎ key	JG@^KF
⏎ keys	NS?PCS
⏎ kia	EHJHa9
⏎ kind	<LFRHZ
⏎ kindly	g3DI<M
⏎ kitchen	RXEZH?
⏎ kl	;NH=Lb
⏎ kosten	LH^8IG
⏎ kowalchuk	EUaGF@
⏎ ksh	dC8UB:
⏎ kundennummer	HW8V>E
⏎ kč	[7[99.
⏎ la	A_O;>X
⏎ lancaster	@I>=Ni
⏎ land	LR@UJL
⏎ landlord	FaG]C;
⏎ laps	@aLJJA
⏎ large	@CIET]
⏎ larkspur	D>CYaA
⏎ las	H95UAc
⏎ last	QZ;FOK
⏎ late	O22YDV
⏎ le	IXY?"T
⏎ learn	=CGEaP
⏎ lease	XbA;@5
⏎ leav	SA@8Wa
⏎ leave	aET6:P
⏎ leclerc	WPE=JX
⏎ left	Va7a<2
⏎ les	]<R6T3
⏎ less	[BE]6-
⏎ let	1M<a;]
⏎ letter	VA::Be
⏎ letzte	^YA;F?
⏎ levy	bCBTB7
⏎ licence	Ud8K28
⏎ license	NaKJH=
⏎ liebe	YNCP1M
⏎ lieber	3a^C>2
⏎ lien	aEH>JS
⏎ life	CRX;HU
⏎ lift	a7B=@a
⏎ line	QC<Q;Y
⏎ list	RBC><a
⏎ litr	OFBFa@
⏎ loan	APKa>I
⏎ locataire	PZEGI@
⏎ location	SQC>HW
⏎ lost	bDDBKJ
⏎ lot	UESV>8
⏎ love	NM=[PK
⏎ lovely	UI?ULP
⏎ loyer	T]6K@5
⏎ m	QON?SH
⏎ maart	P@a<BF
⏎ madame	WEQI-R
⏎ mail	IW[8IG
⏎ main	a=?:Ha
⏎ maintenance	]A?;HU
⏎ make	VSC@IS
⏎ manager	>PGRLZ
⏎ many	KJBY?R
⏎ march	TDa78L
⏎ marcu	O?GCBa
⏎ margaret	_S8O<;
⏎ mars	L<a;;@
⏎ marzo	a>S9D=
⏎ math	BA=?Rc
⏎ matrícula	YADAZ@
⏎ maturity	5aW<BG
⏎ may	a.RO5J
⏎ medical	RV:QGN
⏎ meet	^CS?@@
⏎ member	HMa;@Q
⏎ membership	]bA44?
⏎ menu	aFDGDI
⏎ merci	C3V]KQ
⏎ met	?[ECIT
⏎ meter	ZNOI<I
⏎ mieter	E=TVGW
⏎ min	aHG=S?
⏎ minimum	pN6@B,
⏎ miss	R57^>S
⏎ mit	6iB?ND
⏎ mme	RRRRE;
⏎ mobile	@C>;Ig
⏎ mode	TPLWJ7
⏎ model	@SG<VP
⏎ mon	]?>L=U
⏎ money	YBKN?K
⏎ monitor	^YC;E>
⏎ monsieur	SYII?I
⏎ montant	S/DY8N
⏎ month	XXN:P4
⏎ monthly	TVD60[
⏎ mortgage	DX9D<Z
⏎ mot	]^F>>9
⏎ mother's	M:HHZW
⏎ motor	BeJ@I7
⏎ move	2OU;J^
⏎ mr	KKS6Ka
⏎ mrs	^JM?>T
⏎ ms	GP9T3Z
⏎ municipal	][MEO=
⏎ must	Nb=>U4
⏎ mwst	ZFS@BD
⏎ my	[2@=<c
⏎ nach	O.EK:]
⏎ nachzahlung	aEDNFC
⏎ name	4p=D.R
⏎ named	@TFFIY
⏎ nationality	JkKIL3
⏎ nd	h;AD<H
⏎ need	eDEGA>
⏎ net	I2tF6-
⏎ nett	DE[XJ=
⏎ netto	79l9B7
⏎ neuer	9>SPBa
⏎ new	a2AOGa
⏎ next	LDPP6W
⏎ night	L6P7ZX
⏎ no	+FNZJc
⏎ noch	T[BF<D
⏎ nomination	EEGGFa
⏎ nominee	>_CELP
⏎ noreen	L[OIM@
⏎ normal	M=L7S]
⏎ nos	9VZ==U
⏎ not	PYG"]<
⏎ note	b6>>PS
⏎ noth	"58qL[
⏎ notice	V?GN8Y
⏎ notre	KXDXD>
⏎ nous	2BX^>O
⏎ nov	E7-RLd
⏎ november	W:Z7BT
⏎ now	IZAaH6
⏎ number	MVX=AK
⏎ nur	9:<@i>
⏎ nächste	5F76=h
⏎ o	>]@A?R
⏎ objection	aLHFND
⏎ objekt	N<<[GH
⏎ october	T?6@I_
⏎ of	[THO5B
⏎ off	;U=P:^
⏎ offence	_@AMIK
⏎ offer	-+55sD
⏎ office	X:>:Cd
⏎ ohne	Va8<<;
⏎ old	JBUB=_
⏎ on	fLI&JL
⏎ one	WV8PJD
⏎ online	VUKXD?
⏎ only	a;9=Y;
⏎ op	./D_Sa
⏎ open	7B@<Yl
⏎ option	h<HBFE
⏎ or	Q2@=@a
⏎ order	0F_Pd6
⏎ ordinary	B@^BPO
⏎ original	CLR]H>
⏎ otherwise	VYHHF;
⏎ our	Y3AEeQ
⏎ out	H24Y<]
⏎ outstand	J:V_@2
⏎ outward	A[@2=b
⏎ over	aC<8]:
⏎ overdue	ZC@XF8
⏎ overpaid	VJSFJ@
⏎ overtime	:C^DHO
⏎ owed	WIM=HW
⏎ owing	@AM_EO
⏎ owner	HXIa?0
⏎ p	IDaF?T
⏎ paciente	W9?MBY
⏎ pack	ZW@GAI
⏎ pagamento	LDUQ?C
⏎ page	@E>=Cd
⏎ pague	dD>:Y;
⏎ paid	,@Jx>=
⏎ paper	@KDCHa
⏎ par	OA]>HD
⏎ para	a:=9Y;
⏎ parent	I@CVEY
⏎ parish	N?FG[R
⏎ park	MA8WRX
⏎ part	W5SD:Z
⏎ pass	?c@B>H
⏎ passenger	S6<E?_
⏎ passport	Oa<G@P
⏎ passé	OS=:TQ
⏎ past	_=;;DV
⏎ patient	QH;QEX
⏎ pay	y%["A<
⏎ payable	Y1h//0
⏎ paye	DGaEIA
⏎ payment	Y3dN/7
⏎ paynow	:EQbBG
⏎ payout	AEcACA
⏎ payroll	S=GZHM
⏎ payslip	BCdDI<
⏎ penalty	TL7W@N
⏎ pengarna	Q?W>@D
⏎ pension	8EiBF@
⏎ pensioner	RB_9<P
⏎ per	=9TaEH
⏎ period	D^=EQW
⏎ periodo	J0VX;M
⏎ permit	HoI48,
⏎ peter	@@JADd
⏎ photo	Z^>9BH
⏎ pick	>>aVO=
⏎ plac	T?GH^;
⏎ plan	QIQP=O
⏎ plate	]SAB<E
⏎ plazo	M?>aB?
⏎ please	_FEE5Z
⏎ plot	Ea=W<?
⏎ pnr	C?C<Hc
⏎ po	bV?4JJ
⏎ policy	MkAD;?
⏎ policyholder	Ga@ACP
⏎ poll	?GJLLa
⏎ pop	UBZ?;Y
⏎ por	<UC=[R
⏎ porto	Y<HAF[
⏎ pour	9L>IdN
⏎ premis	>aBCJN
⏎ premium	aM.X?@
⏎ prepaid	D]:SB?
⏎ present	Y?BDUQ
⏎ previou	f;OBHF
⏎ pric	?@FEd=
⏎ price	D>OCcR
⏎ principal	_I3M@R
⏎ print	?OEaQ<
⏎ pro	]>TAFC
⏎ probate	;McHNL
⏎ process	KV[CI?
⏎ product	5^;aF6
⏎ promoción	;<>Ah;
⏎ proof	V<EFCa
⏎ property	MKT[?G
⏎ protection	=aB:W9
⏎ provision	aELBMI
⏎ prélèvement	XF@RGA
⏎ próxima	MWGWJ>
⏎ pupil	Z?CFHV
⏎ purchas	L^DXE3
⏎ put	GZ=QCP
⏎ póliza	XY>LA:
⏎ qty	]C@:AT
⏎ quarter	i:92>K
⏎ quarterly	O=[TF7
⏎ queri	[CIVK>
⏎ question	RNTN?J
⏎ quotation	:<HCg>
⏎ quote	NCM9a7
⏎ r	T*^R>H
⏎ rate	[]YD6"
⏎ ray	SRc0:/
⏎ raymond	@]LJMH
⏎ re	VbHW6+
⏎ reach	=DVaHQ
⏎ read	ZB8H:]
⏎ ready	Z:<[83
⏎ real	NG>PCZ
⏎ rebate	7CaXHD
⏎ receipt	=-Ev.4
⏎ receiv	(6Lt<A
⏎ rechnung	a7/U40
⏎ rechnungsbetrag	gHD:BI
⏎ recibo	4BTUD^
⏎ record	=@c?FU
⏎ redeem	=[<=^A
⏎ ref	<H8[RW
⏎ reference	TIKYV3
⏎ refill	B[@aG=
⏎ refund	%=w@<6
⏎ refuse	gKH9N?
⏎ reg	VMX???
⏎ regard	I_[CA9
⏎ regd	S^MGM@
⏎ register	2XNK8X
⏎ registration	RdAB;C
⏎ regular	?FbJNE
⏎ rehearsal	AEJHEa
⏎ relevé	U?MNCR
⏎ remain	DZ6X?<
⏎ remark	IaJIF=
⏎ remember	N_KME?
⏎ renew	GrB6:+
⏎ renewal	Ka1N8M
⏎ rent	XKNL5M
⏎ repa	dCG>IF
⏎ repair	Q<C<Ua
⏎ repayment	YUI?FB
⏎ replacement	VK4P=U
⏎ reply	DA>:aW
⏎ report	B27T3e
⏎ request	:AZADZ
⏎ reserve	NBCS_?
⏎ resident	Gb@T8C
⏎ respect	NRWOK>
⏎ reste	R53^?5
⏎ result	FKG:Ka
⏎ retailer	B=GEaX
⏎ retainer	[J>QIA
⏎ retirement	?C>CLf
⏎ return	?IGAJg
⏎ review	>JGEGa
⏎ right	MYB@?Q
⏎ ring	CB@DYZ
⏎ road	?@AYH[
⏎ roll	a=C?SJ
⏎ roof	MPEB?[
⏎ room	J]9G:S
⏎ round	LN?YBQ
⏎ route	Y5<9YZ
⏎ rue	?FD?aW
⏎ runs	<ZD<TP
⏎ rupe	>HSSLU
⏎ s	H?RHE_
⏎ safe	DPD[J>
⏎ salary	9<_@GZ
⏎ saldo	:1LO6b
⏎ sale	67_HZK
⏎ sans	<XFA^?
⏎ sat	@=DH^Q
⏎ saturday	2=ATVa
⏎ scadenza	QZ1V@4
⏎ schade	9R>YEN
⏎ schaden	M<b:I>
⏎ schedul	SEOVD?
⏎ schedule	WVT@=5
⏎ school	[6>a@H
⏎ se	;Cd>?U
⏎ seal	8BBaEa
⏎ season	DdCN>4
⏎ seat	VSQ4Y>
⏎ second	m<CB2D
⏎ secretary	c>B<II
⏎ security	KQ]P@7
⏎ see	8:J[]S
⏎ seen	W[KIK@
⏎ sehr	KITQ-S
⏎ self	GDR>L^
⏎ send	I2X2Ia
⏎ senior	LMT>UQ
⏎ september	WNY;D?
⏎ serial	@nA<81
⏎ serv	]VEEL@
⏎ servic	CQ?1Ge
⏎ service	a^=K7;
⏎ session	O;S<A_
⏎ settle	hD??>>
⏎ settlement	aBO<>L
⏎ sewerage	aNLDND
⏎ shall	@cMKJA
⏎ shar	<EZ?FV
⏎ shop	>UF@D]
⏎ should	GJST;U
⏎ show	BJG0cO
⏎ si	ZW22BT
⏎ sibl	cJE>ID
⏎ sie	7Vk@O%
⏎ sig	IBb6DA
⏎ sign	)J5=Qn
⏎ signature	D<GOD^
⏎ simon	>YAPGY
⏎ sincerely	>OFCIb
⏎ single	N_GNI8
⏎ sink	aIIDLC
⏎ sir	LeFFF9
⏎ sister	N@:c@G
⏎ site	HER:>a
⏎ six	c9A7OR
⏎ sleep	GXAXM?
⏎ so	L?]VA;
⏎ social	SDX@DQ
⏎ sold	9@NWJZ
⏎ solde	H;ZQBQ
⏎ somme	dJG=IE
⏎ son	;S@<I_
⏎ sorry	C1aT9X
⏎ special	=ALY[<
⏎ spend	:f@7X1
⏎ spring	U+VINK
⏎ sr	VGOLB@
⏎ st	V7RA;U
⏎ staff	=QVSAS
⏎ stamp	^AN1BZ
⏎ stand	_<A9A[
⏎ start	"cD>e:
⏎ statement	T&HR;W
⏎ station	?YKEJS
⏎ stationnement	QDH[D@
⏎ statu	/XSeG7
⏎ stay	=aTQG6
⏎ still	Z73W8N
⏎ stop	b;R;@L
⏎ street	?RKDF[
⏎ strip	>@EDaZ
⏎ struggl	bCGFHC
⏎ student	aHLTD3
⏎ su	D]b@4<
⏎ sub	<[GDJU
⏎ subject	J6UGVX
⏎ subs	aDHUF?
⏎ subscription	c@4K:N
⏎ suite	W:a>DH
⏎ sum	OWPS9C
⏎ summe	]EP@@C
⏎ summer	K4ROQU
⏎ sun	=7=X^O
⏎ sunday	RDLXS>
⏎ supplementary	]>SBK;
⏎ swap	BCC?Ha
⏎ t	JVAaD?
⏎ ta	XV@P97
⏎ tag	@]D>V@
⏎ take	S[FG9H
⏎ taken	GP<]@P
⏎ talk	@_GJFQ
⏎ tariff	@bHIA<
⏎ tax	R(NW6W
⏎ taxable	=La@MZ
⏎ taxe	j?=.RF
⏎ taxpayer	h8PKG8
⏎ tds	>F_BJQ
⏎ te	hU9.=9
⏎ tea	K?GB@a
⏎ tell	:XYB=U
⏎ ten	_WAC?>
⏎ tenancy	HSNeD/
⏎ test	@_DBBP
⏎ text	8;Y8YU
⏎ th	VK@8UR
⏎ thandi	UMETR>
⏎ thank	6DQl<G
⏎ that	N;6fA7
⏎ that's	U;^MHC
⏎ the	PMXH<S
⏎ then	QS;QPF
⏎ there	=LaW:G
⏎ there's	KQWX?<
⏎ thereafter	aCFDLG
⏎ these	5@YD>f
⏎ they	8gF6=F
⏎ third	]UF@AI
⏎ this	,M,^Qi
⏎ those	]AU@HA
⏎ three	TD:;ZP
⏎ thursday	_VFCF?
⏎ ticket	%POdW>
⏎ time	F]Z>=D
⏎ tip	M?DY?U
⏎ title	<EF=Gg
⏎ titular	EX;WBO
⏎ to	[TS?=F
⏎ top	S5;]9T
⏎ tot	UU;Z@6
⏎ totaal	MD=[DA
⏎ total	a.:d9A
⏎ totale	Y-5U>F
⏎ tow	eCDI;@
⏎ town	2M^??Y
⏎ trade	<WA@VU
⏎ trader	SOCI[@
⏎ transfer	L?QSIV
⏎ transport	VNCaE5
⏎ travel	:R^AXF
⏎ treat	A@F@T^
⏎ trial	EPC=SZ
⏎ trip	Qc77<R
⏎ try	BCFGe<
⏎ tu	Pa56?O
⏎ tuition	_6)aBF
⏎ tv	U@HDG[
⏎ tva	RB>NEX
⏎ twelve	BHIJaC
⏎ two	PE;P;^
⏎ type	9iA=S7
⏎ u	F+aCFa
⏎ uiterste	PC>ZBF
⏎ un	-G^L<Z
⏎ under	F>TU>a
⏎ une	NCH>;_
⏎ unit	U7IbI@
⏎ unles	bX@;F<
⏎ unpaid	^F?MA?
⏎ unser	RV8WAK
⏎ until	9MGCZU
⏎ up	V;AESX
⏎ usage	a[H<I<
⏎ use	EP4H^O
⏎ uw	HUY>2M
⏎ vaccine	G;LIIe
⏎ valable	?dA>[3
⏎ valid	"W7JgB
⏎ valuation	]9SPE6
⏎ value	5MX<A_
⏎ vat	eA=CAI
⏎ vehicle	Do1E5A
⏎ vencimento	NAXO?@
⏎ vencimiento	Xd:<A6
⏎ versicherungsnummer	V?Z:F>
⏎ vertragsende	=WUW?3
⏎ verwarnungsgeld	]AB=BO
⏎ vessel	L_BWB5
⏎ veuillez	VHa:CK
⏎ vielen	?HEaHB
⏎ vin	5YD2Fc
⏎ virement	:Ei7BA
⏎ visa	6a<e>B
⏎ visit	V<P2B^
⏎ void	5cD7T?
⏎ vom	?A@S[U
⏎ voor	^V>=D;
⏎ vorauszahlungen	UDA]D;
⏎ votre	+cVU7G
⏎ voucher	?Y>>NU
⏎ vous	[GIR4H
⏎ vroom	EOYVL=
⏎ want	7S:Xc/
⏎ ward	@?N<Lb
⏎ warranty	>UF]FI
⏎ was	K<6f?G
⏎ waste	LF?]IL
⏎ water	V..TC[
⏎ we	Q=YV3T
⏎ we'd	S>P3I[
⏎ we'll	-)bc"a
⏎ we're	K=MSIW
⏎ we've	D>WaGM
⏎ wear	=AIFHf
⏎ wedd	a[A<=9
⏎ week	MA@aJI
⏎ weekend	?aHIR?
⏎ weekly	S:cJG7
⏎ wegen	>W?@Fa
⏎ welcome	A?aCST
⏎ wer	a@CAIN
⏎ what	9VaO8I
⏎ when	@]aH7G
⏎ where	NJE@I_
⏎ who	=ZI@CZ
⏎ why	<DCaFV
⏎ wie	GONW@P
⏎ wij	U:LU;6
⏎ wilt	M_DJJ<
⏎ winter	O.1S]V
⏎ wir	9@Mb+Z
⏎ with	S4JeW6
⏎ withdrawal	Z=9:Fa
⏎ without	cC@=IO
⏎ work	D<>P>h
⏎ worker	@aW>EH
⏎ x	N1ZX<M
⏎ you	UCN[7Q
⏎ you'll	?FeG4Q
⏎ you're	[GV?3T
⏎ you've	=_SO<I
⏎ your	SSYK#U
⏎ zahlbar	a2Q4A1
⏎ zahlung	@CFaBC
⏎ zeitraum	=8E[:a
⏎ zum	OG@DD[
⏎ zł	T6_7<1
⏎ ¤	k&YL3.
⏎ à	aZB"CB
⏎ échéance	TZ;PC5
⏎ ⏎	L2BK2u
令和	;;a66a`,
};
