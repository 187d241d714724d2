// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.95, 0.391, 0.067, 0.006, -0.036, 0.073, 0.682, 0.044, 0.128, 0.071, -0.034, 0.037, 0.434, -0.08, 0.07,
    0.022, -0.07, 0.588, 0.399, -0.138, -0.434, -0.271, 0.169, 0.083, -0.093, 0.354, 0.458, -0.061, 0.138,
    0.008, -0.187, -0.133, 0.004, 0.208, -0.192, 0.133, -0.019, 0.709, -0.141, -0.194, -0.099, 0.403, 0.013,
    -0.144,
  ],
  [
    0.107, 0.293, 0.642, -0.083, -0.16, 0.034, 0.113, -0.088, -0.134, 0.884, -0.165, 0.087, -0.154, 0.68,
    -0.184, 0.025, -0.013, 0.687, 0.286, 0, -0.281, -0.473, -0.006, 0.49, 0, -0.358, 0.276, 0.048, 0.248,
    -0.055, 0.065, 0.315, 0.272, 0.467, -0.265, -0.225, -0.127, 0.306, 0.567, -0.342, -0.539, 0.622, -1.578,
    -0.193,
  ],
  [
    0.458, -0.073, -0.071, 0.55, 0.048, -0.02, -0.034, 0.39, 0.092, -0.02, 0.365, -0.096, -0.189, 0.01, 0.467,
    0.031, 0.073, 0.021, -0.165, 0.179, 0.081, -0.189, 0.154, 0.027, 0.646, 0.048, -0.247, -0.082, -0.029,
    -0.134, -0.097, 0.058, -0.12, 0.329, 0.216, 0.065, 0.943, -0.19, -0.22, 0.537, -0.192, -0.258, 0.016,
    0.044,
  ],
  [
    -0.148, -0.098, -0.186, -0.025, 0.56, 0.07, -0.11, 0.118, 0.078, -0.001, 0.145, 0.242, -0.308, 0.054,
    -0.032, 0.465, -0.165, 0.074, -0.133, 0.147, 0.442, 0.169, 0.062, -0.21, 0.249, 0.837, -0.027, -0.389,
    0.188, 0.023, 0.322, 0.034, 0.208, 0.36, 0.231, 0.074, 0.624, -0.087, -0.158, -0.128, 0.269, -0.209,
    0.565, -0.143,
  ],
  [
    -1.09, -0.109, 0.118, -0.059, -0.03, 0.226, -0.159, -0.065, -0.012, -0.018, -0.043, 0.092, -0.052, 0.084,
    0.07, -0.056, 0.463, -0.159, 0.217, -0.087, 0.062, 0.288, 0.068, 0.168, 0.059, -0.08, 0.172, 0.109, -0.3,
    0.025, 0.005, -0.024, -0.028, -0.411, 0.081, 0.152, -0.575, -0.344, 0.22, -0.101, -0.141, 0.051, -0.307,
    -0.018,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.0524,
  lines: `a:!	)-4I~
a:#	H>+G{
a:%	M@R1X
a:.	M?HMg
a::	56PKj
a:;	M9UKS
a:?	~9/?6
a:a	AES:b
a:aan	;JLXQ
a:ab	i+O5A
a:abbuchen	@IJKb
a:abzug	nKBD0
a:acces	^M<FK
a:ach	.>MNs
a:acros	=LAHg
a:action	U>>WP
a:add	TIS9M
a:added	IE;@_
a:addres	FIaBC
a:adult	BNBIb
a:af	aa:AA
a:affect	<LDMc
a:afresh	INcH9
a:after	LBkF>
a:afterward	>=a7O
a:again	>>J,h
a:against	SI;VN
a:agency	jHY@8
a:agent	GLaEH
a:agre	P<RGS
a:agreement	EEY=V
a:ahead	,_I=[
a:al	3J9?v
a:all	98D=o
a:alle	7F1aN
a:allergi	BNEc<
a:allow	ME)=q
a:along	MI=Ab
a:already	2B(5}
a:als	9JBGn
a:also	_MDV:
a:altri	AH<Be
a:alway	cKE??
a:am	"?TU^
a:amazon	CMLMa
a:amount	_=9<N
a:an	Q<WVB
a:annual	;C:_M
a:another	5?sP6
a:answer	BM@Cg
a:any	M=WIM
a:anyone	cNBA?
a:anyth	B=Q?c
a:app	TCaO@
a:appear	GJ?Ga
a:appli	@L?>j
a:application	MJSe7
a:apply	,ElEA
a:appointment	<NIZZ
a:approv	5C2@r
a:april	@NBMc
a:are	C9[_E
a:aren't	=N=Af
a:arrear	PaKJ@
a:as	U9DTQ
a:ash	KON=d
a:asked	>Cb>O
a:assessment	;MYIT
a:at	;>LWZ
a:atm	>IFIf
a:attach	aOMIC
a:attend	ZOD8U
a:au	OBO2]
a:auction	aM=Y3
a:auf	J7I,b
a:auntie	:CAbG
a:aus	8>SPS
a:authority	CKeI>
a:auto	=LPJX
a:automatic	BOKMa
a:avoid	MCaY<
a:award	COFKa
a:away	?GOIa
a:b	P?C7Y
a:baby	AH?Ab
a:back	D=MQS
a:badge	UF<CZ
a:bag	PHW:P
a:balance	C2P<g
a:band	]I=4R
a:bank	RM;*[
a:base	AKBKc
a:batch	>B8;k
a:battery	FLcE@
a:be	U?TKI
a:bear	:K7>j
a:because	:TcJJ
a:become	7M_CK
a:been	=>@>p
a:beer	AMGLb
a:before	O>Z7P
a:begin	G=ba:
a:beginn	;?HLh
a:beglichen	@MBFd
a:behind	BNb@B
a:bei	_7HGG
a:being	dA[=8
a:beitrag	<JKLe
a:below	fN@??
a:berlin	BKEBb
a:betalen	AN>Eh
a:betrag	NHCaB
a:between	IG2Pb
a:beyond	DOiF8
a:bezahlt	BL@Fa
a:bij	8F9[a
a:bill	:;PYX
a:birthday	>L[=V
a:bis	S?A4a
a:black	>FBZS
a:bles	_^9A<
a:blue	_J@:J
a:board	;KB?k
a:bond	9N_?N
a:bonu	:M:Lh
a:book	S@U[>
a:borrow	EM<La
a:both	BHbb7
a:box	*^^QL
a:branch	MLS=V
a:bras	GKIBa
a:break	BIC?d
a:breakdown	CMjJ6
a:bridge	GKAJc
a:bring	P8LBY
a:burst	CKBKa
a:bus	DJDFa
a:buse	FMAIb
a:busines	gJAB=
a:but	HH08s
a:buy	AGV:R
a:buyer	8MEAi
a:by	5XB9j
a:c	%>D)w
a:ca	?K@Kh
a:cake	aMICF
a:call	L@;6f
a:came	-M>Az
a:can't	aDT^5
a:cancell	*;I6s
a:cannot	@JcDB
a:card	_HU+F
a:care	6M_BN
a:caretaker	DN=Jf
a:carri	>KXa<
a:carry	6HbSG
a:cash	G;-/j
a:ce	?G=Bh
a:centre	=ID=h
a:chang	?D^4Y
a:change	W=;FY
a:channel	<BbFB
a:chapel	FOJLa
a:charg	9c^8F
a:charge	[.].G
a:charity	4N?hD
a:chat	;OKBh
a:check	X@?KS
a:cheer	7AB=m
a:chequ	^D>Y<
a:chf	ALFId
a:chp	?IEFf
a:christma	OEC7d
a:chèque	aA<;E
a:ci	<]DFT
a:city	8JDIi
a:claim	2BoI?
a:clas	9F?YV
a:clause	[M;G]
a:clean	aN<HV
a:clear	PH:AZ
a:client	aLV;B
a:clinic	<L4:q
a:clos	<B>[d
a:close	[L10c
a:clubhouse	=MK]G
a:coach	BA5SZ
a:code	3DQXY
a:collect	NgN;B
a:collection	TD:SR
a:colour	<F_:V
a:com	GNDMc
a:come	R:U]@
a:coming	bHTg(
a:communication	aNJIA
a:community	?EF>d
a:company	>KAPa
a:complete	<M?RW
a:completion	BMaNA
a:compte	Ld?;@
a:condition	EOCHc
a:confirm	aMEFC
a:consult	CJEGa
a:contact	5K5?t
a:continue	>M[MI
a:contract	4Hp:7
a:corner	HM>Id
a:cost	VFF4V
a:could	5I:<r
a:council	CN@^H
a:count	QJ6^F
a:counter	aLYG=
a:county	7JU>^
a:course	=J^b7
a:court	VF2TK
a:courtroom	>NECg
a:cover	RAY3K
a:coverage	@NdDA
a:cr	89HFl
a:credit	(:]Fh
a:cross	<L?Ei
a:crown	BJCKe
a:cuenta	_?B;G
a:current	5K3Lr
a:currently	LN<Le
a:customer	<KDBb
a:cut	cK4GK
a:cylinder	XL?@Z
a:d	?G<?g
a:daily	5L>ad
a:damit	9L>Pb
a:danach	HIa6M
a:dann	bA==B
a:dark	?KRGV
a:das	hBN:@
a:dass	^JYC?
a:date	ZCN=M
a:day	aHKGG
a:days	F8IR]
a:de	4K1^c
a:dead	=HfL<
a:deadline	CJ@>d
a:debit	2q.6B
a:debt	]NI_4
a:december	>I>Ie
a:deductible	=KVHS
a:del	aEJ8K
a:delay	<J<Ih
a:delet	5K^J]
a:deliver	XLU[9
a:delivery	aG;9W
a:dem	^C54Q
a:den	T:YPC
a:dental	?MaIB
a:dep	HJJGc
a:deposit	<?K9j
a:depot	FOHKc
a:der	O'1Lc
a:design	?IFDe
a:desk	KFb9J
a:destroy	ALKg4
a:detail	GJE<_
a:did	=L3Aq
a:die	2>I=i
a:direct	)u3?8
a:disappear	?FLHX
a:discharg	?LKJc
a:disconnection	gONM:
a:disregard	7OFIj
a:district	CJB?e
a:document	DK:ZW
a:does	OJc;J
a:dog	GJBGa
a:don't	W@LPK
a:done	;BTVX
a:door	=F:6o
a:down	EHe=A
a:dr	]=2CN
a:drink	@H??e
a:driv	NL]7I
a:drive	EFa7O
a:driver	fK=?A
a:droit	<GC>h
a:drop	EK<9j
a:dropp	[L>HK
a:dry	2FE:i
a:du	PJQ<V
a:dublin	ENDCg
a:due	XB6.X
a:duty	>NIKb
a:día	]M[D>
a:e	2;(Or
a:each	jRBH?
a:earlier	YEO?O
a:early	2GQaQ
a:easter	SN;;V
a:een	.>KYU
a:effect	EM:Kh
a:effective	@KTJS
a:eft	aMLM@
a:eight	@MYRO
a:ein	[aF8A
a:eine	5EKaP
a:einen	9KUD]
a:eingeht	jI?>8
a:eingezogen	T_8BA
a:el	QA%Da
a:electric	DOHIa
a:electricity	AJBJf
a:electronic	;K=aQ
a:else	[HRU9
a:email	?LUZJ
a:emergency	:A?Gn
a:empty	?LgAF
a:en	S1QUH
a:enclos	9FQPU
a:end	AGb9H
a:endet	9J9Em
a:ending	=8RI^
a:ends	/FUKS
a:enjoy	@I=Bg
a:enough	OWD?S
a:enter	eM@DB
a:entfällt	;ADaO
a:entre	BMD@f
a:entri	;HVFQ
a:entry	;J<Bj
a:envelope	SJ_]2
a:equal	[CCa6
a:er	>HS7_
a:erhalten	:IZDP
a:error	8L9Cp
a:es	=IYEQ
a:est	,E5;t
a:estimat	JL=Ia
a:et	Z?Z"I
a:eur	V62RO
a:euro	fD:?A
a:even	@DCeG
a:ever	LH37g
a:every	>fF>I
a:everybody	-KWGe
a:everyone	<LCHi
a:everyth	@G6Ag
a:exam	aMYB=
a:example	"A97~
a:exception	qMA_)
a:execution	EOJMa
a:exit	?EaGJ
a:expect	]GF?P
a:expir	:Ig;A
a:expiry	8LCJh
a:extend	=MeEA
a:extension	>N[k1
a:extra	YH=9Y
a:f	1>DIg
a:fail	aDSL;
a:fall	SGa>A
a:fancy	8JaAL
a:fare	jK3BD
a:fast	HLDEa
a:faute	YMF^;
a:fee	EWA?^
a:fees	&DU7_
a:fetch	:NRCa
a:few	DNHKa
a:fifty	>K>Hg
a:file	n@I,D
a:final	9Fb;K
a:find	bGC9J
a:fine	lG5=>
a:finish	4H4Cw
a:fire	AG=<g
a:first	@ZLDY
a:fish	@K@Xa
a:fitt	7OEFj
a:five	3MPEc
a:floor	DF<XU
a:fob	6McHH
a:follow	PAK/Z
a:for	FBA?i
a:force	DN<Ed
a:forfeit	VMb<7
a:forget	cMIBD
a:form	2FFaS
a:forward	>F?Aj
a:found	VIP<N
a:four	/HS;_
a:free	"6@N}
a:fresh	>MfE>
a:fri	ZLa:<
a:friend	4IOaL
a:from	LGaDJ
a:ft	8LCEj
a:full	GWRc>
a:fully	?L@Ic
a:further	a=Y7O
a:fällig	h=YZ,
a:für	L@XKL
a:g	8H4=m
a:gal	DKGHc
a:gap	WN=YQ
a:garanti	cLF=B
a:gas	VA<?Z
a:gate	KCR6W
a:gave	JODOa
a:gb	;AQ=Y
a:gebühr	ENDGa
a:general	BM?Fe
a:geschlossen	GM<Fg
a:get	8?CAn
a:gets	<MXBa
a:getyourguide	BKEBb
a:gift	4H>>q
a:giro	cJKL>
a:give	:A_C[
a:given	1H]TQ
a:glas	GG9=c
a:goes	V>Kg9
a:going	aFTBC
a:gold	=LXBO
a:gone	5ETcF
a:got	IE7UV
a:grab	ZLG:S
a:gracia	QE:>Z
a:grade	9H<bU
a:green	>G_:S
a:ground	>NEZ^
a:guarantee	<JJFa
a:gültigkeit	HJaJ?
a:h	-:EZY
a:ha	4I5<p
a:haben	9E.?q
a:half	TC-OY
a:hall	D@5aS
a:halv	XN[J?
a:hand	aFE;P
a:happen	UH:8a
a:has	N>5@k
a:hasta	=J7@j
a:hate	aL_I7
a:have	g8JR>
a:having	XK:A_
a:he	>JDS^
a:hear	@Ha;O
a:heard	ELENa
a:held	8MJKg
a:help	bNBJA
a:hence	?KLHa
a:here	CGO2b
a:het	9FYZC
a:him	9K@Lk
a:hire	5HP?^
a:his	[J8<Y
a:hold	AE-[a
a:home	S?JXJ
a:hope	HE7@g
a:hospital	6K?cG
a:hotel	]LE?I
a:hour	,EU]O
a:house	4JQ=^
a:how	bG9RC
a:hrs	VB)6d
a:hut	JMH_@
a:höhe	;JLKg
a:i	cEIO@
a:i'll	bH16T
a:i'm	dFO5D
a:i've	PN;I]
a:ich	TI?RM
a:id	=KW<Z
a:if	_=IT@
a:ignore	^J<EK
a:ihr	@=NHa
a:ihrem	NX=NL
a:il	U@HYF
a:im	OU4]E
a:importe	]:GGI
a:in	@DJP]
a:inc	DLELh
a:incl	PHW@M
a:includ	+Ga=W
a:include	ENIBc
a:income	:INC_
a:increase	gNNM:
a:instead	U83PV
a:insur	ALlG5
a:insurance	L8S=V
a:interest	TC^5I
a:internet	AMNOa
a:into	TLj5;
a:invitation	>MFFd
a:invoice	aJ?CM
a:is	ADM<f
a:isn't	-Hb6a
a:issue	cO?Q=
a:ist	,=:Nq
a:it	6;aZM
a:it'll	AM@W^
a:its	]FX0H
a:j	>LEHf
a:jan	9J@Ek
a:january	<MA:n
a:je	^AM2J
a:joan	9LKGa
a:job	BNZ<X
a:join	6H5?n
a:just	-EO:a
a:k	MH;?a
a:keep	T<PCP
a:key	>CTKQ
a:keys	:NYG[
a:kg	CJGFa
a:kinderen	?J<T[
a:kindly	DJG=a
a:kitchen	KJ=Bb
a:km	7@?Q[
a:knee	CMFIe
a:knock	=O^CO
a:konto	MR4;a
a:kr	e3./C
a:kwh	0ANCf
a:können	YF?9T
a:kündigen	VJ^?:
a:kündigung	@F[^9
a:kč	a846E
a:l	>FT>[
a:l'amende	dA;3U
a:la	[P;ZB
a:land	<I@Ej
a:landlord	eGUF9
a:lange	;Mg;=
a:laps	<K@Jh
a:las	VEN3O
a:last	Y<-Ib
a:lastschrift	3n?F8
a:late	^=7JL
a:later	^E]U9
a:lawn	YN@JY
a:le	S[6?O
a:lease	>C_@H
a:leav	QDD9Y
a:leave	_AO6O
a:left	%BbOO
a:les	>GTYH
a:less	4KYAa
a:lesson	9I=Gh
a:letter	TFN4T
a:letting	:MIIg
a:level	INKGb
a:levy	DKEMb
a:library	eI@<F
a:licence	VHX@C
a:licens	8668j
a:life	7C<Bk
a:lift	?KFQ]
a:light	9]?CY
a:like	5AaOa
a:lindqvist	CKiF7
a:line	PLa6M
a:link	.HPAp
a:lisbon	CMCBd
a:list	]?a"G
a:litr	GMJDa
a:little	aL?AN
a:live	TH6=Z
a:loan	@KDJg
a:local	aJPFB
a:lock	[Ga<:
a:lodge	8CR=a
a:long	UKV:H
a:longer	DBo9;
a:look	BJY3W
a:lose	PKb=;
a:lost	BFq-8
a:lot	5J<Kj
a:love	XH@AW
a:lovely	CM=Ge
a:ltd	>IKIc
a:lunch	>JE?h
a:m	%AQSa
a:made	aD;7X
a:mail	>OG;l
a:main	HNEGd
a:maine	UNF=P
a:maintenance	=KYJL
a:make	fTVX,
a:maken	aKHA=
a:male	?>9=g
a:man	]L@;W
a:manage	aE@JG
a:manor	@LLCc
a:mar	;JBGh
a:marri	?@<@e
a:mate	W>OCL
a:matter	lL9@=
a:maturity	=MLaS
a:may	S@=>b
a:mean	aLACI
a:meer	AF]?K
a:member	QFS<Q
a:mend	=H]HI
a:menu	FM@Ha
a:meridian	^M_J:
a:met	?HU:_
a:miete	87JGl
a:mile	?GV<Y
a:mind	;EVXQ
a:minorée	@NLNb
a:minut	?KL7h
a:mit	B.IJd
a:mon	QG]*L
a:monday	IL@Bc
a:month	VZaH7
a:monthly	F@aCI
a:more	M@W5R
a:morn	JE<;^
a:mortgage	SCbA?
a:move	"F[2W
a:moved	VML7Z
a:mr	1@P2f
a:mrs	GHa?M
a:ms	8?99l
a:mum	[KB?L
a:must	OBc@@
a:my	VE63a
a:möglich	AI5bK
a:n	bB&;M
a:naar	6J=g?
a:name	<Kc/U
a:named	QIP:V
a:nd	<G?bI
a:ne	RMaI7
a:need	61TaT
a:new	K?U-Y
a:next	>AYbG
a:nicht	1@aXO
a:niet	.@b0W
a:night	.FQ8c
a:nil	#F9=|
a:nine	=JOTW
a:no	@)QM_
a:nobody	UN9Ff
a:noch	gH@L<
a:non	>F??d
a:none	?A[9P
a:noon	"@GUh
a:northbound	@LGLc
a:not	X6T<O
a:noth	,6VGf
a:notice	dHaU/
a:now	Y>=.V
a:number	^BU,I
a:o	XB8;[
a:o'clock	SA98Y
a:oder	gF<6D
a:off	J4L=_
a:offert	HLDHb
a:office	Z;N;R
a:officer	<NIIf
a:ohne	eDU<<
a:old	)@^7U
a:om	MFZ8L
a:on	gSGDA
a:once	LIY>T
a:one	?8IMa
a:ones	<I?Y[
a:online	XFC0a
a:only	N?DaK
a:ons	:I>_O
a:ontvangen	:I@Eh
a:onward	VGCaA
a:op	C;])a
a:open	i87+L
a:operation	EKFEa
a:option	3ILCk
a:or	bDYb'
a:ordinary	?I]LI
a:original	;KLPX
a:ort	BJEHf
a:other	cHUP7
a:otherwise	ZAX[1
a:ou	dKFAC
a:our	J@a(T
a:out	W?7fF
a:outside	aH8VA
a:outstand	7F=Fg
a:over	JA:Rd
a:overdraft	FKBLd
a:overleaf	OM@=a
a:owner	3E^>T
a:p	AA*_T
a:pack	9H<Em
a:pagado	=MMMd
a:page	L?4<c
a:paid	6;"B~
a:paint	=LC]R
a:paper	mF86G
a:par	2aR7a
a:parent	2K@dJ
a:park	EJ9^M
a:part	&HQgF
a:party	VI7>X
a:pas	bGADH
a:passport	KD<5d
a:pay	p9"EH
a:payable	PGcBF
a:payer	bY;2M
a:paying	<NETb
a:payment	Z+G^H
a:paynow	DMFLa
a:penalti	VMD_;
a:penalty	]H:>N
a:penny	eMCKB
a:pension	;L=]b
a:per	<j81Y
a:permission	9Ns?.
a:permitt	CFH;b
a:pet	a?OJA
a:phone	O?iG9
a:photo	?JcFC
a:pick	?Ld?H
a:pin	DLAJa
a:pipe	CK@Kc
a:plac	SKX?L
a:place	^J5MO
a:plan	S8aN>
a:plann	=IDaM
a:play	NLbDB
a:plaza	XG>=W
a:please	d=F]8
a:pls	l<BY,
a:plus	f5R9<
a:pm	2?7Xa
a:point	8KXB[
a:policy	3JeQA
a:por	aD><G
a:port	?I9@m
a:pound	9NHHh
a:pp	@LMJc
a:pr	BME<i
a:prei	DKL<[
a:premium	:?N?c
a:present	UA>@Z
a:pric	<L5Bl
a:price	+@_:]
a:principal	EKCMa
a:print	9GX7[
a:proceeding	fOCC=
a:promise	?NBKd
a:property	WCbB?
a:provid	/FT8c
a:pub	BOHCd
a:public	dL>CC
a:pump	;I9Dl
a:pupil	UN=@[
a:purch	CNMOa
a:purchase	5a=@a
a:pursuant	DMbM?
a:qualify	WL@?Z
a:questrade	CKILe
a:quoi	YMF^;
a:quot	aNIED
a:r	TXW0D
a:rail	BMLNa
a:rain	CL>;f
a:rate	VEaD=
a:rather	ZH]7H
a:rd	?HDGb
a:reach	1Ka7[
a:read	GHAQa
a:ready	aNBCD
a:reapply	BLp@0
a:receipt	JE2aL
a:receiv	/CBCu
a:receive	=IbFD
a:reception	EJI@^
a:recharge	]FdK3
a:record	DKBCg
a:red	5C9:m
a:refund	9CN=e
a:register	>DaXF
a:regulation	DNCHa
a:rehearsal	BLBEe
a:reken	O[?BN
a:releas	^I8EO
a:release	XC;BU
a:remain	e<U<;
a:remov	FM^?H
a:renew	"Cu39
a:renewal	@KkE5
a:rent	BRbZC
a:reopen	6NLFl
a:repaid	@MJKb
a:repair	DLM@Y
a:replac	=IXCS
a:replace	<LNL_
a:report	9G]8T
a:request	AM;Hj
a:requir	:@:aP
a:requirement	=NAIf
a:resident	GNAMb
a:rest	aF7d0
a:result	^>P2H
a:return	EBKCa
a:revis	BMDLa
a:rewe	EKHKa
a:ring	PF8,m
a:rise	[N?DX
a:rm	IOI>d
a:road	DHK:a
a:room	9D?ZY
a:rover	>GX<Z
a:rs	]H,>U
a:rt	ELIKa
a:run	@G>h=
a:runs	CLUa?
a:s	FDU@X
a:safe	EN@Ka
a:said	3J95x
a:salary	5EAGm
a:sale	TI?:a
a:same	NBB=_
a:saturday	<L;]U
a:save	;H8<j
a:says	VI;?b
a:schautag	CLCHa
a:school	IGPk8
a:schriftlich	>JO_;
a:schrijven	8a;BL
a:se	5^DGN
a:season	;L<Fj
a:seat	UB@[H
a:second	OBB>X
a:security	GOe]6
a:seen	AL>T^
a:sein	]I]>9
a:seine	HJaJ?
a:selbst	DH>^T
a:sell	WNaI=
a:sender	GL?UW
a:sent	AG8Qb
a:sera	]Wb,1
a:seront	YJ@WD
a:serv	8I]b;
a:servic	FJaIG
a:service	;BeEJ
a:session	AKU@T
a:settl	2G>;l
a:settle	[GD?L
a:seven	8JFEe
a:sgd	_K;DF
a:shall	aGIU;
a:shar	]MF_9
a:sharp	IM??h
a:she	bFW7>
a:she'll	YNBY?
a:shop	UGdY1
a:short	7K;][
a:should	AGOBa
a:show	<C@6n
a:shown	RI<?^
a:shut	7GZ=N
a:side	YK;DR
a:sie	PBm0:
a:sig	CNMOa
a:signature	B@2ba
a:silver	9J]CM
a:since	S@[OC
a:singapore	DMBDc
a:sister	:C6An
a:sit	iJED=
a:site	>JZDO
a:six	>IP[R
a:size	FLAGb
a:skonto	jNJK4
a:slot	YK>BX
a:small	RJ>HZ
a:smt	LO?Mc
a:so	E?@]a
a:sofa	?L=YU
a:sold	[L6a<
a:some	?K=Ch
a:somebody	WNGZ8
a:someone	MK?aK
a:somme	TYE>G
a:soon	8GC>e
a:sooner	6KK:i
a:sorry	RJ<@[
a:sort	[KS6G
a:space	<LIZX
a:specialist	LLCFa
a:speed	MN;Le
a:sport	DIea6
a:spring	3J9?o
a:st	:IB>h
a:staff	:I9?k
a:stamp	NE6QZ
a:stand	c>a38
a:standard	;He;C
a:start	i<J+J
a:stat	=NaaB
a:state	8NEFj
a:statement	BG;Aj
a:station	SKV=N
a:statt	=GCBg
a:statu	9@Q6_
a:still	BEcCN
a:stock	=K<=h
a:stopp	9<@ba
a:storage	XHY@E
a:store	ZH=KL
a:storniert	?JIJb
a:straight	QNH=_
a:straße	DF@Ea
a:street	:J1;x
a:student	NJ>Db
a:su	6J1^V
a:subject	;K3Co
a:subscription	AMaKB
a:suit	lI8<8
a:sum	n=.=<
a:summer	EK7ZY
a:sun	?M@Bm
a:sunday	>HBAh
a:sur	Dc?;K
a:surgery	BL?@d
a:surveyor	HJ<Hd
a:suspend	gMAH9
a:suspendu	]KG9J
a:switch	VOZL@
a:system	cNABC
a:t	6?09u
a:ta	TL?MQ
a:tablet	?IIHa
a:taken	D/?Vg
a:taking	iA?E?
a:talk	GNfI;
a:tank	EN?f<
a:tap	aMEIN
a:tax	BAJMa
a:taxpayer	CMACe
a:te	VB1NO
a:tea	S@;9^
a:team	9JGFb
a:ten	OD9XT
a:tenant	JK?Ga
a:terminant	@_HKD
a:terminat	GN>Od
a:terminate	BNENa
a:text	=JUEV
a:th	^:F>L
a:than	NFaS>
a:thank	K?=3h
a:that	S?kM7
a:that's	aA2KM
a:the	b<LIN
a:their	aIW8D
a:them	?F>Qd
a:then	[CmD1
a:there'll	<MVDY
a:there's	>E8][
a:thereafter	O^aI9
a:therm	FKFKa
a:they'll	=L]:P
a:they're	2LSDa
a:think	<OaHL
a:third	?MBKh
a:this	L4M"_
a:those	nN@J2
a:three	8>H9g
a:through	;D"7~
a:throw	@KFCc
a:thursday	KKA5e
a:ticket	OCH1_
a:tijd	=Jd?A
a:till	"EGgR
a:time	S:W=O
a:timer	=JDHd
a:title	ZKEa<
a:to	L?COb
a:today	8J=Fm
a:together	BeCBI
a:toll	CL@Gd
a:top	a9V8G
a:tot	BJ8?s
a:total	Y>H8R
a:tout	<G<R^
a:town	BIE8g
a:train	;DC=e
a:tran	_K^I9
a:transfer	6FHFp
a:travel	>N1cM
a:trust	9L<Fj
a:turn	6B>An
a:tussen	<IB]L
a:twelve	=JF@h
a:two	"9DUc
a:u	J?N(^
a:uhr	G<&Ma
a:um	:HC>j
a:un	@]a<?
a:una	<MJ>i
a:und	b>H/M
a:under	OEV8R
a:une	IN>Ie
a:unit	L>X7R
a:unles	X1}/"
a:unpaid	a[?H@
a:uns	K;JC^
a:unten	eNNM;
a:unter	QLF[>
a:until	SD"Mq
a:up	T>@IZ
a:update	;IZF]
a:upi	09_FS
a:upon	^KaF8
a:upstair	CMJ?e
a:us	R9V"a
a:use	UF/Va
a:used	?C_6T
a:using	QI4fB
a:usted	1KUA^
a:usual	O>V>Q
a:utc	:GL?^
a:uur	3F=[U
a:uw	Y[19K
a:vaccine	FKBHa
a:valable	JM5Fi
a:valid	<KMGa
a:van	Z[U1?
a:variable	:MhL;
a:vat	=MFLa
a:vehicle	aCN=N
a:verification	GOGLa
a:verlängert	CIR?U
a:very	aE>:V
a:via	MH<Ca
a:vier	HN>TY
a:visa	'a.<e
a:visit	<KQaD
a:void	5L<Fn
a:vollständig	DMACc
a:von	PQ,O]
a:voor	6a5AU
a:vor	>JGCg
a:vos	SH;2a
a:vote	iOH@;
a:votre	dO3N?
a:vous	aASQ8
a:w	<K]CP
a:wage	^O?@a
a:wait	eJZ5:
a:waiv	=MMHe
a:walk	;JV_J
a:wall	EMGBa
a:want	SF5NZ
a:war	9YHK]
a:warden	DNfI;
a:warm	HLCc>
a:was	>DA6n
a:wasn't	?NDIg
a:water	8EI;l
a:way	WK9C]
a:we'd	VJL;R
a:we're	[E8;T
a:we've	CGK?a
a:weather	8BL:d
a:web	EO>Hd
a:wednesday	>M=4o
a:week	5YH+d
a:weekend	GNEAa
a:weekly	6HUF[
a:wegen	AJABb
a:weiter	@LGKb
a:welcome	JC,@o
a:well	EJ8>j
a:went	ENGKb
a:werden	:H=[[
a:were	<K0@w
a:what	-DaBW
a:whatever	;Iaa0
a:when	Y<a1D
a:whether	KK+dJ
a:which	aDSFC
a:whichever	/EP3f
a:while	AI6Bl
a:white	;JFYW
a:who	lJ9M<
a:whole	eJ@CA
a:why	<N:Va
a:wieder	]?<DK
a:wij	3a?BT
a:will	WLaK=
a:window	nM9:B
a:winner	AMFFa
a:wiped	8Ma:R
a:wir	H=O5^
a:wird	7B(Ui
a:wish	9JMG[
a:with	3II_a
a:withdrawal	0EHGn
a:within	<H6Em
a:without	@A[XH
a:won't	D3eCL
a:wordt	>Ki;8
a:work	,URNa
a:worth	=LDCl
a:would	lDP0>
a:wrist	HN=]M
a:write	)EO4n
a:written	FOZ^<
a:wurde	DL<Lj
a:x	A?ACi
a:xx	CNKIa
a:y	SD%L[
a:year	69aFQ
a:year's	[MYF@
a:yet	oJXH/
a:you	6?bOU
a:you'll	4BoX<
a:you're	G=QGX
a:you've	Y?L8N
a:zahlen	BIEDb
a:zapato	?OEb@
a:zero	TG8D]
a:zijn	X?K[;
a:zu	QA.6]
a:zum	?HD7d
a:zurück	7J<fK
a:zwei	=E9Ah
a:zł	[593N
a:{x}	EA"C~
a:¤	bSA.O
a:à	HL)Bc
a:été	8G=Fp
a:⏎	]9O0R
aa:! !	7B@Ra
aa:# #	=36Fr
aa:# %	Y?Q6N
aa:# .	T<6fK
aa:# :	"=W^]
aa:# a	CQcMA
aa:# am	"?XVW
aa:# and	QE8JY
aa:# as	AM9Hh
aa:# at	5L=aR
aa:# b	6I5Eq
aa:# by	X[7]7
aa:# c	<FNEa
aa:# cr	99HFl
aa:# day	>KbHA
aa:# days	H:J=a
aa:# de	DMEKd
aa:# done	,FMMt
aa:# dr	WDE:S
aa:# e	=MJNe
aa:# each	aB_A3
aa:# en	<IB]L
aa:# eur	V<5-U
aa:# euro	fE<@@
aa:# f	:CQPX
aa:# for	^D4c7
aa:# from	VI7=Y
aa:# ft	8LCEj
aa:# gal	DKGHc
aa:# gb	;AQ=Y
aa:# h	"9"a]
aa:# hour	@KSKU
aa:# hrs	IB*9n
aa:# im	aIGIC
aa:# in	iC5[5
aa:# is	JE=A_
aa:# kg	CJGFa
aa:# km	<EGTS
aa:# kr	^;47I
aa:# kwh	:H5Ep
aa:# kč	a846E
aa:# l	FLDLa
aa:# litr	GMJDa
aa:# m	>GD=j
aa:# mile	AIW=U
aa:# month	YD9?U
aa:# n	QH=EV
aa:# nd	<G@ZR
aa:# no	GNJf=
aa:# o'clock	YHA=N
aa:# of	Q@:<a
aa:# off	ANEEc
aa:# on	S<FKT
aa:# open	r=@@2
aa:# or	6MHZY
aa:# p	9F5^P
aa:# page	>NLOb
aa:# paid	"=FF~
aa:# per	PAa;H
aa:# plus	aI@LA
aa:# pm	3>9Y_
aa:# pp	@LMJc
aa:# receiv	2HKLn
aa:# return	EMKGa
aa:# seat	HLEaA
aa:# service	@MaKH
aa:# th	aIJBC
aa:# the	EOEJe
aa:# then	Y=7bD
aa:# therm	FKFKa
aa:# till	+I3eV
aa:# to	5B"On
aa:# toward	aKHIB
aa:# u	CKHJa
aa:# uhr	I=(N^
aa:# utc	:GL?^
aa:# uur	6G?5m
aa:# was	DNLMa
aa:# will	aG2a=
aa:# with	3I4_V
aa:# x	BHDEc
aa:# year	AG_;I
aa:# you	6MSKa
aa:# zł	[593N
aa:# {x}	HE9E^
aa:# ¤	bB+.S
aa:# ⏎	^Q.8S
aa:% #	8IBJg
aa:% .	>M@Mh
aa:% of	HO>Je
aa:% p	aNFLD
aa:% skonto	jNJK4
aa:. #	S?GCV
aa:. after	[NhG1
aa:. ask	7JP?^
aa:. bles	M_=EJ
aa:. come	>M[GN
aa:. don't	;NCCh
aa:. if	CMP;a
aa:. ignore	kMJI5
aa:. it	>Mb@N
aa:. no	P9H9a
aa:. pay	bM=GB
aa:. please	;Md:Q
aa:. renew	FMcI>
aa:. sum	_F@FE
aa:. thank	ZE>HR
aa:. this	gH>I=
aa:. we	<L@Eh
aa:. you	IBA+k
aa:. your	F?N=]
aa:. ¤	?E?Bh
aa:: #	B=OTW
aa:: a	=HWCT
aa:: cancell	=H<Cf
aa:: it	FOGHb
aa:: no	[I=8N
aa:: none	@GfG:
aa:: pass	CH?Bd
aa:: {x}	eG8a;
aa:: ¤	V=a5I
aa:; after	HMUa8
aa:; from	ILM@X
aa:; if	IMV6Z
aa:; it's	BO8]W
aa:; no	5J;Ck
aa:; otherwise	aN[92
aa:; pay	aN>MM
aa:; please	[MO?K
aa:; the	XHT<J
aa:; we	:K3[h
aa:; we'll	6IR:f
aa:; you	?HY6a
aa:; you're	7L>Fk
aa:; your	LG?A[
aa:a #	QD28a
aa:a .	WHP8Q
aa:a cheque	PK<IY
aa:a collection	iI>E:
aa:a day	bNMa/
aa:a free	9I=Gg
aa:a las	WFO6M
aa:a m	9FaHJ
aa:a month	aVd>.
aa:a new	DAq67
aa:a week	0C8@v
aa:a ¤	@a=I[
aa:a été	>MFNf
aa:ab #	:K>Ar
aa:ab .	i0]B1
aa:account ending	=CNOf
aa:account goes	bOIAB
aa:account is	9aCDU
aa:ach deposit	3FMNl
aa:add ¤	YKM@J
aa:af .	dB>CJ
aa:after #	JF<@^
aa:after due	iNMI8
aa:after that	KGaW:
aa:after the	dK_F3
aa:after which	MJ]6K
aa:after you	?H<Ji
aa:again .	-E2<w
aa:agre .	Q<<JX
aa:ahead .	;BYEa
aa:ahead of	=ONNe
aa:al {x}	3J9?v
aa:all #	DOaMA
aa:all day	DN;Fh
aa:all paid	AH9Gf
aa:allow .	HL>Gb
aa:alway .	cKE??
aa:am #	WJ9=X
aa:am .	4G.nB
aa:am at	JOALb
aa:am to	GL?2o
aa:am {x}	4J4Fv
aa:am ¤	IMi?8
aa:amount ¤	8KOOh
aa:an .	7K[AZ
aa:an end	BMbL@
aa:and #	SE=YL
aa:and a	3CNWX
aa:and all	@OLLb
aa:and are	=MXE_
aa:and between	JMGKa
aa:and bring	[K[H;
aa:and come	?NALe
aa:and cost	;NFNi
aa:and ending	HN@Nd
aa:and from	@NoN2
aa:and get	0H58w
aa:and have	HL?[M
aa:and i'll	aK3<O
aa:and if	TLB<[
aa:and is	VI1<_
aa:and it	XKL@N
aa:and it's	DN:Fh
aa:and ms	KOK?c
aa:and must	?NXBU
aa:and no	VHlF1
aa:and not	_N]@1
aa:and noth	WKaF9
aa:and open	ANGNc
aa:and our	2K8Jp
aa:and pay	GIB:b
aa:and reopen	DOMGb
aa:and save	AI??d
aa:and so	dL^F5
aa:and that	@NIKb
aa:and the	cBV&D
aa:and then	8Ea^@
aa:and there	=O:Hi
aa:and there'll	<MVDY
aa:and there's	NM;aF
aa:and we'll	K>,Oe
aa:and we've	:K:Hm
aa:and will	<Ha;P
aa:and you	DCa)W
aa:and you'll	9KW^H
aa:and you're	DNQ?a
aa:and your	M9QAV
aa:and {x}	ZF1;b
aa:and ¤	gMBL>
aa:another year	DK_T=
aa:any branch	ZO[C@
aa:apply .	FMFKa
aa:apply for	GNhL7
aa:are coming	BOAcC
aa:are given	:O]ZA
aa:are not	6L2Ep
aa:are on	?M@:h
aa:are still	@NHGa
aa:are to	CN@Ab
aa:as a	CM8Lg
aa:as alway	]MJ@G
aa:as it	BOcG?
aa:as its	[LdH6
aa:as the	[KMZ@
aa:as usual	aD@EH
aa:as you	>@#Mx
aa:as your	DN>Fc
aa:at #	"?U^V
aa:at all	4MDAm
aa:at any	aLZ>?
aa:at noon	8H8aZ
aa:at ¤	?NGMg
aa:au {x}	@F(Ay
aa:auf das	cIA<H
aa:auf dem	dH;>B
aa:auf ihr	5FCJi
aa:auf ihrem	7KFIh
aa:aus .	9?WPO
aa:avoid a	RI=HX
aa:avoid disconnection	aONMA
aa:away .	?JVOV
aa:back .	1K9]b
aa:back in	>LLWa
aa:back into	GObHC
aa:back on	dE<7L
aa:back the	9OaJL
aa:back to	YIH_;
aa:balance #	0HCJq
aa:balance ¤	.?FMt
aa:bank holiday	aNYN@
aa:bank transfer	AJKFd
aa:be asked	MNaEE
aa:be charg	1gU;C
aa:be clos	@MBf<
aa:be cover	9MML[
aa:be credit	>OJaN
aa:be made	;LRC[
aa:be off	ELBJd
aa:be offer	DNaQ>
aa:be out	<M<Ei
aa:be releas	NO@Na
aa:be sold	aM8a7
aa:be stopp	;K<eK
aa:be taken	L3OP]
aa:be ¤	0D?Kt
aa:because of	4I7Dr
aa:because the	^Gh;1
aa:because you	8GSGc
aa:because your	9[TKP
aa:been cancell	?IIGb
aa:been waiv	?NNIb
aa:before .	VM7I[
aa:before that	?MIFa
aa:before then	VLc<8
aa:before you	PJ^]3
aa:before {x}	SN<Ea
aa:begin .	ON<a@
aa:begin at	GObI@
aa:beginn balance	<AJNe
aa:beglichen .	@MBFd
aa:bei der	]KFS?
aa:bei uns	U?O4R
aa:berlin de	BKEBb
aa:between #	SE7WN
aa:bij ons	:I>_O
aa:bill .	?M<Oa
aa:bis zum	LN=Le
aa:bis {x}	?@I6k
aa:bles you	M_=EJ
aa:board #	>LFCe
aa:book .	VG?AU
aa:borrow .	KNE?]
aa:both days	AKa^7
aa:bring it	YO@>V
aa:bring the	_M>R>
aa:brought forward	AIIIa
aa:burst pipe	DKCLa
aa:busines check	AMNOa
aa:but your	?M@Gi
aa:by #	EOEDd
aa:by a	<K?ZW
aa:by and	IMCKd
aa:by bank	>MLGf
aa:by direct	9b=KI
aa:by itself	@OOLX
aa:by phone	RI>J]
aa:by the	%GL;t
aa:by then	qJTB)
aa:by your	;MDKg
aa:by {x}	FDO'f
aa:c #	:NGFh
aa:c .	>I8Ai
aa:came in	;OONf
aa:can be	4JVYS
aa:can you	2LDaY
aa:can't come	>L6Qi
aa:cancell .	>NEKc
aa:cannot be	IO_J=
aa:car will	[OZJ?
aa:card on	ENaOB
aa:card will	A_XG@
aa:carry on	?KW^D
aa:cash .	BLMNa
aa:cash to	WK=DM
aa:chang .	OI<?Z
aa:chang the	BLbK?
aa:change .	?NAaS
aa:charg .	8^a<F
aa:charge .	eFID<
aa:check #	?KIId
aa:check out	BOKNc
aa:check the	@KDEf
aa:check ¤	AMNOa
aa:chf #	ALFId
aa:city tax	ALFKa
aa:clos .	QIYc4
aa:clos {x}	ILHCb
aa:code #	<KDYV
aa:code s	GNjN5
aa:colour :	<F_:V
aa:come and	:Lb7I
aa:come first	8IUVP
aa:come off	cIJI=
aa:come out	?LK]M
aa:come to	1IeEO
aa:coming back	ANaQC
aa:community centre	AIHEa
aa:compte se	@_HKD
aa:content will	bOLL>
aa:could not	>NIJe
aa:cover by	9MGLa
aa:cover for	EMaJ@
aa:credit #	9CHJj
aa:cut off	JNBMa
aa:das unten	eNNM;
aa:date .	SK8@X
aa:date :	FMAKb
aa:date due	7OONj
aa:date {x}	ZG^@@
aa:day .	[D@5Y
aa:day and	cOKM>
aa:day before	FN6Hk
aa:day for	5GR?a
aa:day of	>NTGY
aa:days before	YJ<CR
aa:de #	2Y9UU
aa:de la	aK>=N
aa:de quoi	YMF^;
aa:de visa	FKDIf
aa:dem konto	bKAEA
aa:deposit ¤	3FMNl
aa:desk for	YNZ?@
aa:did not	GO>Ig
aa:direct debit	3j<C=
aa:disappear from	?FLHX
aa:disconnection .	aONMA
aa:do not	NK3[Q
aa:do noth	;K7:m
aa:do the	?KD[Q
aa:does not	9NeLO
aa:don't make	gKA^1
aa:done .	]MP<F
aa:due :	7OONj
aa:due date	_I?>J
aa:e m	=MJNe
aa:each month	_aKO6
aa:easter .	UN=>R
aa:effective date	GM9Li
aa:ein .	__6=>
aa:eingegangen .	8LBJh
aa:eingeht .	jI?>8
aa:eingezogen .	T_8BA
aa:el {x}	eG4AH
aa:en #	a>>[A
aa:end of	LLl;3
aa:end on	HN6Nj
aa:ending {x}	FM7Lh
aa:ends .	5JU?R
aa:ends on	JN@Ma
aa:erhalten sie	@LaKI
aa:et le	[MK<N
aa:eur #	O?BaH
aa:even if	VO>];
aa:exist .	<OMNc
aa:expir {x}	LL@Jb
aa:expiration date	FM7Mj
aa:expiry date	CO?Nd
aa:expiry {x}	CNDOc
aa:f #	BJ?Ak
aa:fail .	[I;GL
aa:fail which	ZKaN*
aa:fall away	/L]HR
aa:faute de	YMF^;
aa:fee #	;MLNe
aa:fee :	?H[HI
aa:fee for	8KFLj
aa:fee of	?LKLc
aa:final day	4H[@S
aa:find us	JNCJb
aa:first come	@LDYR
aa:first month	DM=Gd
aa:first of	gHMO:
aa:first serv	@LDYR
aa:first three	>M?@e
aa:for #	>LFe?
aa:for .	:MEYc
aa:for a	@ET<^
aa:for another	<HV<T
aa:for christma	OI:Ac
aa:for delivery	?KDDc
aa:for free	AKA@d
aa:for good	;LLE]
aa:for next	cLVb.
aa:for one	^K7JO
aa:for sale	9MPB_
aa:for the	V9H'W
aa:for two	=N<Fg
aa:for you	EGaZ2
aa:for your	Q]44Y
aa:for {x}	ENKaF
aa:for ¤	l>/I9
aa:forward #	=GHGg
aa:four week	CMKMa
aa:free .	5H5aX
aa:from #	+>+ba
aa:from the	E>e=I
aa:from then	EKX@N
aa:from your	4>TC[
aa:from {x}	CNaLF
aa:from ¤	9I7Gn
aa:full .	8J;Lo
aa:fällig .	uB_="
aa:geschlossen .	GM<Fg
aa:get a	8KD:m
aa:get the	6L7=n
aa:get your	AK:aN
aa:get ¤	CMHJb
aa:getyourguide ticket	BKEBb
aa:give it	8L[ZT
aa:give you	7HQ8d
aa:go ahead	:_;?U
aa:go on	>JNTT
aa:go up	EN<Mg
aa:goes back	YIIZ@
aa:goes from	8I;Hk
aa:goes to	iJ,]*
aa:goes up	;NKMg
aa:gone .	;J<hN
aa:gracia .	QE:>Z
aa:gültigkeit .	HJaJ?
aa:h #	'E7"~
aa:h .	>E;cF
aa:h à	GMJ?f
aa:haben wir	BI9Gf
aa:hall .	:JC<k
aa:has been	+>J7w
aa:has come	=OPEa
aa:has to	bL^B4
aa:have a	YME@W
aa:have been	SH2OW
aa:have not	ZNaH<
aa:have paid	]N;HJ
aa:have the	4JAaT
aa:have to	SI@d=
aa:have your	dK6N?
aa:holiday .	RI=GW
aa:home .	aH@W?
aa:hope to	;KHCd
aa:hour ¤	CK>Ma
aa:house is	?NOFW
aa:höhe von	;JLKg
aa:if it	@IUQN
aa:if paid	bMIF?
aa:if that	aNBEC
aa:if the	NL9?]
aa:if you	YELh.
aa:if you're	WI7EZ
aa:if your	KNS_?
aa:ignore the	:OJOg
aa:ihr konto	5FCJi
aa:ihrem konto	VY@DE
aa:importe :	]:GGI
aa:in .	OGY[<
aa:in a	_J9NH
aa:in by	QL=YL
aa:in credit	;KBEg
aa:in der	4F7Oj
aa:in full	>CXBW
aa:in höhe	;JLKg
aa:in maine	UNF=P
aa:in on	;OONf
aa:in our	aIQEB
aa:in the	&>PX_
aa:in your	_H,7W
aa:inc .	CLELg
aa:incl .	PHW@M
aa:instead .	<KC;i
aa:instead of	iFLJ8
aa:insurance #	_?XE?
aa:internet transfer	AMNOa
aa:is #	aMEKA
aa:is cancell	?NFKd
aa:is coming	?N[a=
aa:is enclos	BL<Kh
aa:is for	VI?AY
aa:is gone	8H_VC
aa:is good	JO>Ed
aa:is in	6HY?^
aa:is left	=LZa6
aa:is lost	:LlA5
aa:is no	;L;Bj
aa:is not	TL:?X
aa:is noth	CN@Mc
aa:is now	EJ;Be
aa:is off	AO^?P
aa:is on	1G6@v
aa:is paid	@LEIe
aa:is taken	EJCKa
aa:is the	^HSC=
aa:is void	;NFHe
aa:is your	gI=AG
aa:issu on	MOdO=
aa:ist nicht	;ET^I
aa:it !	gLMH9
aa:it .	S8+Jg
aa:it and	BN9^O
aa:it as	>NDCc
aa:it back	1LQUa
aa:it for	:KVFc
aa:it goes	;I;mA
aa:it in	8N>Wa
aa:it is	9Kk<@
aa:it on	YO@GW
aa:it or	BNaIA
aa:it to	]LCY?
aa:it up	9KYDR
aa:it was	=MUDR
aa:it's ¤	WK_L<
aa:its last	]M^K=
aa:j #	BLIMa
aa:join fee	<KJGb
aa:keep borrow	KNE?]
aa:keep it	HL2X_
aa:keep the	VLS]8
aa:keep your	MKP?T
aa:konto .	2EBFp
aa:konto ab	h:HM:
aa:kr #	_=A<F
aa:kr .	XE?BK
aa:kwh #	@KGMf
aa:l #	JMFEb
aa:la somme	OZG@J
aa:las #	0IT6W
aa:last .	[J:FP
aa:last one	TLB=a
aa:late .	BNHNb
aa:late fee	ECDHa
aa:later .	]L?DN
aa:latest .	_G.9S
aa:le {x}	KJ55j
aa:leave it	YMD?R
aa:let us	UOC>W
aa:like to	?NbHB
aa:live in	UNF=P
aa:lock .	^JZA;
aa:lock in	COHNa
aa:longer appli	?NFFc
aa:longer be	?MiK8
aa:longer exist	<OMNc
aa:look at	VLE:Z
aa:lost .	;Ki;9
aa:m #	AIF@a
aa:m .	*BaTI
aa:maine you'll	UNF=P
aa:make sure	ZWKG=
aa:matter goes	fOGD<
aa:may be	gK[=-
aa:midnight .	ZLaK=
aa:mon {x}	FLMAc
aa:money in	1K?]W
aa:month .	UH=Ma
aa:month after	YEeL5
aa:month are	?MBBc
aa:month to	>Mg7>
aa:morn .	?NI@h
aa:must be	9G_7N
aa:must have	YMaU2
aa:möglich .	AI5bK
aa:n #	eK0GD
aa:n page	/GEHk
aa:need .	7@6Yj
aa:need do	;K7:m
aa:need not	XOJ@O
aa:need to	H9gV@
aa:need your	ANKCa
aa:net pay	3JIMn
aa:new one	8H]AJ
aa:niet meer	AF]?K
aa:night at	COFGa
aa:no change	:I=Ag
aa:no charge	BNGJc
aa:no exception	gOMH:
aa:no extension	>N[k1
aa:no further	A>]?X
aa:no join	@LLH^
aa:no longer	"Cp5F
aa:no more	]H]L>
aa:no need	_;=ZC
aa:noon .	-HXRS
aa:normal .	AN@Fg
aa:not .	6NHBf
aa:not a	hMR@3
aa:not be	&A5ah
aa:not need	4N?Bn
aa:not take	ZNH<T
aa:not the	mKWE/
aa:noth .	.J6>t
aa:noth to	3IBiC
aa:now .	2J=Lo
aa:now clos	>NKNd
aa:number #	ZMH@M
aa:number .	XL9AZ
aa:number of	;O;Jm
aa:of #	a<J8I
aa:of it	PN8Ja
aa:of the	YC5ZI
aa:of this	;HEIb
aa:of unit	@O=Ji
aa:of your	7G]6W
aa:of {x}	jE3IC
aa:of ¤	T_33I
aa:off .	.Ba@g
aa:off your	?MYa@
aa:offer to	YNYO9
aa:ohne abzug	cLDF:
aa:on .	3B:aY
aa:on a	9NXM^
aa:on date	MOdO=
aa:on file	<ObJC
aa:on for	?F^OO
aa:on it	@MJGd
aa:on our	=K?Kg
aa:on the	Y25#a
aa:on this	;KB?h
aa:on top	hMHL:
aa:on us	7H9>m
aa:on you	cMVM8
aa:on your	-AATk
aa:on {x}	Z>%I^
aa:one .	>K1Jj
aa:one year	aJ1IU
aa:only .	@NIG]
aa:ontvangen .	:I@Eh
aa:op .	>H^;P
aa:op uw	8IGIe
aa:op {x}	KN>Ke
aa:open .	GF=?c
aa:open again	8M>If
aa:open the	QLaB>
aa:or ask	gNJB9
aa:or at	TN^J=
aa:or by	;KJYW
aa:or it	DH?ZV
aa:or no	jNGA7
aa:or ring	aNFGI
aa:or the	OYQc6
aa:or we	RJ5m)
aa:or you'll	:L[_8
aa:or {x}	9LH=s
aa:order the	JNH_;
aa:otherwise we'll	SK]G@
aa:our client	hNZ>3
aa:our standard	LO2On
aa:out of	?LHBe
aa:over .	<M_a4
aa:over te	aKHA=
aa:over to	6NDHh
aa:p .	?MEXP
aa:p a	aNFLD
aa:p m	<K=dC
aa:page #	O?4<_
aa:paid for	OL5@]
aa:paid in	@KGKd
aa:paid on	=OMMd
aa:paid thank	9NOOg
aa:paid {x}	8NOOh
aa:paid ¤	=KJMd
aa:par #	@_HKD
aa:part of	9M>aL
aa:pass .	LOeM:
aa:pass to	;NVJS
aa:pay #	=E=Gi
aa:pay for	<M=aI
aa:pay in	_M@@G
aa:pay noth	=NCDd
aa:pay now	aI;HC
aa:pay the	tH355
aa:pay your	>NIKa
aa:pay ¤	ZM@JK
aa:payable by	bNMN>
aa:payable {x}	;NNLf
aa:payment #	;HKKc
aa:payment .	_B>^;
aa:penalty .	bMIM=
aa:per lastschrift	5nCG2
aa:permitt .	?K@?h
aa:please .	cC)XA
aa:please pay	hMFH8
aa:plus ¤	;MMOg
aa:pm #	:FGTX
aa:pm .	KI2aG
aa:pm and	FN]8I
aa:pm at	[ON^>
aa:pm no	?OMaA
aa:pm or	AOMAf
aa:pm rm	IOI>d
aa:pm upstair	DNL@c
aa:previou balance	=NOOd
aa:price is	;J_NH
aa:purch #	CNMOa
aa:purchase upi	CMLNa
aa:questrade inc	DLJNb
aa:r #	Ta5<K
aa:rate .	XL_L8
aa:reach us	COLIa
aa:reach you	;NBIg
aa:receiv thank	6NOOk
aa:register .	WJ]D@
aa:regulation .	DNCHa
aa:reken .	7IFGf
aa:renew .	AKoH/
aa:renew it	>LLBa
aa:rent :	5MlK8
aa:reopen on	DOLGa
aa:report {x}	IHJEa
aa:republic day	JMGKa
aa:result :	9C>Dh
aa:return to	FH93h
aa:ring us	eONG<
aa:room #	:J:aW
aa:rs #	;K7Il
aa:rs .	eMEC@
aa:rt #	ELIKa
aa:runn .	ZM=HR
aa:s ¤	OE>GV
aa:sale .	UL?FT
aa:se terminant	@_HKD
aa:seat #	CKEaB
aa:see you	<L7>k
aa:sein .	]I]>9
aa:seine gültigkeit	HJaJ?
aa:send it	5NGDk
aa:send the	aKa=7
aa:send you	6N@Ah
aa:serv .	@LDYR
aa:service code	@MaKH
aa:settl .	<MGKe
aa:sgd #	GKHIa
aa:shall be	MN@aA
aa:should be	4M@>m
aa:sich nicht	GMgG:
aa:sig purch	CNMOa
aa:sign .	DLP?Z
aa:six month	<Ma^E
aa:slip .	[NHU@
aa:small busines	AMNOa
aa:so come	9K?Gi
aa:so does	^MZI<
aa:so don't	aJA?D
aa:so ignore	>NANe
aa:so it's	9LAIh
aa:so no	:N<bL
aa:so please	dBe2/
aa:so that	[J/c1
aa:so the	-G8Ym
aa:so there's	7J@Jn
aa:so we	IODCc
aa:so you	SMB@a
aa:so you're	@NDHd
aa:sort it	TNU@L
aa:stand .	]KB<K
aa:standard rate	JNCNa
aa:start {x}	hBDL>
aa:statement .	:KIMd
aa:statt .	BHFBc
aa:stay until	GOBJc
aa:stop .	FNiD7
aa:stop using	?OH_K
aa:stop work	[MYC>
aa:storniert .	@JIJa
aa:subject to	;K3Co
aa:suit me	dNJK<
aa:sum :	gJ?E;
aa:sun #	AM@Fi
aa:t #	CIAEd
aa:take it	LN5[R
aa:take place	ZNH<T
aa:taken .	:GIKj
aa:tax #	1G?Ep
aa:te maken	aKHA=
aa:tell us	=MRXQ
aa:term ends	HMZ2d
aa:terminant par	@_HKD
aa:thank .	2MFKn
aa:thank you	I?I<a
aa:that day	IJ<D_
aa:that is	6KV?d
aa:that there	aKVJ:
aa:that we	KM7h;
aa:that you	8KeID
aa:that's when	@F:Z[
aa:the #	nH7C7
aa:the addres	KOAMa
aa:the advance	bKLJ?
aa:the amount	aOVN9
aa:the app	FHa@B
aa:the balance	]IX@7
aa:the bill	]NJY<
aa:the book	dM@<E
aa:the card	XMfM5
aa:the clas	<NE^J
aa:the club	6L8_a
aa:the clubhouse	?NL^D
aa:the content	fOKL;
aa:the cost	ZLA9P
aa:the day	aJ67X
aa:the desk	1JeDH
aa:the door	YK3CW
aa:the due	bNFJ?
aa:the end	LLk;4
aa:the fee	[L=JJ
aa:the first	hW0]3
aa:the gate	1M^DM
aa:the hall	ENHCf
aa:the house	<KJ>a
aa:the last	aBA3R
aa:the law	:N<Ii
aa:the library	aI@?L
aa:the list	SL88_
aa:the lock	NLcF;
aa:the matter	oMEB2
aa:the money	FKRcC
aa:the morn	DOJAc
aa:the next	8IZVN
aa:the old	9GWDP
aa:the paper	dM9;S
aa:the phone	9KiN3
aa:the premium	JN8Ng
aa:the pump	@N@Ic
aa:the register	:NdJG
aa:the requirement	?NEJd
aa:the rest	cJ:Z6
aa:the sender	TNH[;
aa:the slip	cMGD@
aa:the sum	aMBM@
aa:the third	?NFMe
aa:the tin	aNJGB
aa:the two	@NQ]H
aa:the very	hNLK8
aa:the wait	YM^A9
aa:the weekly	8IVGY
aa:the whole	eJ@CA
aa:the {x}	ON:Ka
aa:the ¤	aF7@K
aa:then .	tEB02
aa:then be	DN9Li
aa:then it	INXZ<
aa:then on	PHR@P
aa:then the	,Hh;F
aa:then you	aMcF1
aa:then ¤	D7KKd
aa:there is	SW8TV
aa:there will	;M]HO
aa:there'll be	<MVDY
aa:there's noth	:JFcG
aa:thereafter .	X_PO8
aa:therm #	FKFKa
aa:this time	GK<Cb
aa:three month	=L;@g
aa:through the	aOIHB
aa:through {x}	7H2Ey
aa:throw in	@KFCc
aa:ticket berlin	BKEBb
aa:till #	4J4fI
aa:till noon	8OGEl
aa:till {x}	5N_KU
aa:time #	FOJMa
aa:time .	aI5PQ
aa:time :	;J:7q
aa:to #	7D&Cu
aa:to a	eCF@H
aa:to an	WLaB?
aa:to answer	GNCHa
aa:to avoid	JCaY>
aa:to be	aD@PH
aa:to claim	COIEa
aa:to come	fJMM:
aa:to do	U=4VQ
aa:to go	MLeC8
aa:to have	MI^;M
aa:to hold	6MGbP
aa:to keep	bIl8)
aa:to month	?Nh7:
aa:to noon	ANE?e
aa:to offer	AODaF
aa:to other	eJ=X5
aa:to our	@LC@g
aa:to pay	nB*U;
aa:to return	DOEEd
aa:to say	?NDYT
aa:to school	?K@k7
aa:to see	;OACg
aa:to send	]NA@P
aa:to sender	DNB;a
aa:to somebody	ROA]@
aa:to stay	ZMWR=
aa:to stop	XNW@D
aa:to the	]AYW6
aa:to thursday	DNH@f
aa:to you	SJ--j
aa:to your	*G>Au
aa:to {x}	#E(A~
aa:today .	=KFIe
aa:together with	2fIKK
aa:total #	bE3?U
aa:transfer to	=LMHf
aa:treat as	gMF_2
aa:turn up	?NFIa
aa:tussen #	<IB]L
aa:twelve month	JN9Lh
aa:two year	<NWDW
aa:u #	BJCBg
aa:uhr #	BMLIb
aa:uhr .	@MBGk
aa:um #	=JDBk
aa:under the	>MU?[
aa:unit #	_BC>I
aa:unles the	cJNL:
aa:unles you	&>~A(
aa:unpaid .	?NGMc
aa:unten genannte	eNNM;
aa:until then	>KFJ_
aa:until {x}	4G"Wm
aa:up #	IKGb?
aa:up .	BHQ@Y
aa:up by	CN?Kh
aa:up for	LO>Nd
aa:up on	FOFJa
aa:up to	:KKEb
aa:upi #	7IFIk
aa:upstair at	CNKEc
aa:us .	NH=9d
aa:use the	PI:aS
aa:using it	?OH_K
aa:using the	]J@a8
aa:usual .	cEAHC
aa:uur .	;HA:h
aa:uw reken	R?EHU
aa:vaccine #	FKBHa
aa:valid until	KN:Mf
aa:van uw	WaEJ?
aa:very latest	hNLK8
aa:visa b	FKCId
aa:visa card	AK@Ne
aa:von #	PE<8[
aa:von ihrem	aZEI1
aa:von selbst	DH>^T
aa:vor .	CKICd
aa:votre compte	?ZJKM
aa:wait list	TN_E9
aa:want .	KM;E[
aa:want a	>NLZQ
aa:warm up	JLFe<
aa:was ¤	7KIMn
aa:we are	QK[X:
aa:we can't	BJWf0
aa:we charge	fKCDA
aa:we give	GL<aZ
aa:we have	-:7aj
aa:we hope	7G<Bl
aa:we know	LOK_?
aa:we need	dLPC=
aa:we shall	]IU5J
aa:we will	]@CPN
aa:we won't	;JPNa
aa:we'd hate	]MQK>
aa:we'll add	BNGEd
aa:we'll forget	eNNJ;
aa:we'll give	7J88o
aa:we'll have	aN?P<
aa:we'll leave	eN?U7
aa:we'll post	fL[@6
aa:we'll put	XIaB9
aa:we'll send	TN?<Y
aa:we'll take	6Cca7
aa:weather allow	HL>Ga
aa:weather permitt	;F>>h
aa:week .	4GOEb
aa:well done	CNFLc
aa:werden .	>I>[T
aa:when she	<MZJK
aa:when the	cEL4E
aa:when we	SH:[H
aa:when you	VMF>T
aa:when your	FLgM;
aa:which is	^N]H;
aa:which mean	6NCEi
aa:which the	_M^:1
aa:which we	QLA?Y
aa:will come	UK5G_
aa:will give	YNaF?
aa:will go	GaCKE
aa:will need	@NpB0
aa:will no	BIlJ6
aa:will not	H6UVM
aa:will stop	DMZ@Q
aa:will then	=MeJ@
aa:will write	9M8:l
aa:wird die	@KFHe
aa:with a	;cBRN
aa:with all	8I]FP
aa:with dr	CJ<RZ
aa:with it	YJ]C?
aa:with no	GN:Ji
aa:with thank	:LJKf
aa:with the	3GJaM
aa:with this	2D4Bq
aa:with us	HIG6a
aa:with your	NEcDE
aa:withdrawal #	>KKKd
aa:without any	GN@_C
aa:won't be	D8]:[
aa:work .	OK@?a
aa:work days	7G9Bj
aa:worth ¤	BNGEf
aa:would be	eK?A@
aa:would suit	jNEE4
aa:write to	9M8:l
aa:year #	8KXa?
aa:year .	6GE?h
aa:year start	cCCOE
aa:you !	DMEIa
aa:you #	CNIAc
aa:you .	k8AE?
aa:you a	AM:?f
aa:you are	IJ^b9
aa:you asked	9F:Lp
aa:you can't	HNfK9
aa:you do	QM6CY
aa:you don't	9Gb>T
aa:you for	Y]O7@
aa:you get	<N<Jf
aa:you keep	aNVE=
aa:you live	UNF=P
aa:you may	2L]?Q
aa:you must	JMmA1
aa:you on	:McHD
aa:you paid	LL8Ca
aa:you pay	WD)@[
aa:you should	KNdN<
aa:you the	1G7:s
aa:you to	]If:3
aa:you want	LLQZ<
aa:you were	@M4Gr
aa:you will	4Hr@6
aa:you would	.JX>T
aa:you ¤	*HIHz
aa:you'd like	:KX]=
aa:you'd rather	aLC;N
aa:you'll be	3Ja^>
aa:you'll get	FLGJa
aa:you'll need	@NT?S
aa:your #	7M[AZ
aa:your .	YI3<P
aa:your account	(XE6i
aa:your bank	(8:By
aa:your bill	;M[LP
aa:your card	_]&4M
aa:your current	BN@Oc
aa:your deposit	VN=Ga
aa:your first	1_.9k
aa:your is	<N?Jj
aa:your last	AKBHb
aa:your licence	YMaG7
aa:your money	>M^SC
aa:your monthly	<JFMi
aa:your name	;M]=T
aa:your new	CN3Eo
aa:your next	8J5Ya
aa:your number	@NcC=
aa:your old	6H^@N
aa:your own	?MPFX
aa:your phone	SIF>U
aa:your plan	]I:JL
aa:your rent	<a]U6
aa:your seat	?OVMP
aa:your to	:NaKK
aa:zero .	WH9EY
aa:zum {x}	MN>Mc
aa:zurück .	7J<fK
aa:{x} .	dB"Ia
aa:{x} :	BNNMa
aa:{x} as	HOd@@
aa:{x} at	GOAJg
aa:{x} both	GN7Ml
aa:{x} for	6NI_Q
aa:{x} if	kNIA8
aa:{x} is	BOKOb
aa:{x} page	7OONj
aa:{x} total	@L"K~
aa:{x} und	SL?M[
aa:{x} you	MOeN;
aa:{x} {x}	gGED@
aa:{x} ¤	DAJGa
aa:{x} ⏎	0IAEs
aa:¤ #	YV63X
aa:¤ .	PaaC;
aa:¤ pagado	=MMMd
aa:à #	@E:1p
aa:⏎ #	cOX,:
aa:⏎ amount	dGHI>
aa:⏎ net	1KMNn
aa:⏎ no	@?SAa
aa:⏎ paid	IJF<a
aa:⏎ pay	cLIJ<
aa:⏎ result	9C>Dh
aa:⏎ storage	XHY?E
aa:⏎ total	KG5Hd
aa:⏎ ¤	nU8;.
b0:!	7BR<c
b0:#	P765k
b0:.	VQF1U
b0:a	9G:7q
b0:ab	27-=z
b0:about	:?W"a
b0:accident	@B;Cf
b0:account	H64Ag
b0:acompt	lEKJ4
b0:added	9DAAi
b0:admission	FKGFa
b0:admitt	@G;Fh
b0:after	G@c/L
b0:again	UDA7[
b0:agm	:E@@h
b0:am	OGP;T
b0:amount	I;DI^
b0:and	CD"?{
b0:appointment	DIB5j
b0:approv	5C?Ej
b0:around	,>G-s
b0:arriv	:FAAh
b0:arrive	AF8?l
b0:as	@NlC4
b0:assessment	EMILb
b0:at	8A76t
b0:au	L<H._
b0:autumn	?KLMd
b0:award	7A18q
b0:b	4EG6c
b0:back	+>-At
b0:balance	'8?C~
b0:bank	83;8q
b0:be	HBS=T
b0:before	66aaK
b0:began	:E@Di
b0:begin	.@)/}
b0:beginn	M82;c
b0:betaaldatum	[>@DI
b0:between	9I4Cw
b0:beyond	9LgB>
b0:bill	YI@JN
b0:birth	GLDJd
b0:bis	C,X^G
b0:book	aJ3<T
b0:born	:A8;s
b0:bought	/A0=y
b0:busines	hNGH<
b0:by	a9El<
b0:call	UF<=Y
b0:card	,EEKu
b0:cash	<ILMd
b0:ceas	FGcC;
b0:charg	E3:Df
b0:charge	:]7CX
b0:check	1A6@n
b0:clas	XGE?T
b0:clean	?JHCc
b0:clear	8@=<j
b0:clos	L5NJS
b0:collect	;@G;k
b0:collection	^XA@<
b0:come	0IR?d
b0:coming	2GA?h
b0:commenc	@B.@q
b0:complet	HG7Ee
b0:completion	YE=>N
b0:concedida	BHHIa
b0:concert	=IE=g
b0:confidential	@A<<e
b0:contract	HKfJ9
b0:credit	8B>An
b0:crouch	IJDGa
b0:date	T:B4^
b0:dated	I?75m
b0:day	O)I,a
b0:days	lMKJ4
b0:de	<G<=h
b0:deadline	X22QK
b0:debit	Gp93'
b0:deduction	aE@DK
b0:del	H8@N[
b0:deliver	>FC8n
b0:delivery	:H<;f
b0:dem	O>S;R
b0:den	P+--f
b0:deposit	N?;EW
b0:dienstag	_G@R=
b0:discharg	BJ@Cd
b0:dnia	5@]:O
b0:do	_;Q)=
b0:dob	=>5<s
b0:done	5A.7s
b0:dtap	CKHJa
b0:du	"9%2~
b0:due	W&%p=
b0:día	D?WFX
b0:effective	'<"8~
b0:einddatum	?Dn>2
b0:el	D7S1[
b0:em	8AX?Y
b0:end	28N5a
b0:ended	4F2Ev
b0:ending	P-Y5N
b0:ends	*5c?L
b0:even	@JG=i
b0:exp	36b3G
b0:expect	a:5@L
b0:expir	.0_,S
b0:expire	G;k26
b0:expiry	/<i:@
b0:famill	aHJL@
b0:fernfest	=?<g9
b0:file	DIIKa
b0:fine	lI>F2
b0:finish	1>b0G
b0:first	GA5Db
b0:fitt	AJ>Ff
b0:for	A["Ai
b0:freiburg	EJBEa
b0:fri	]:(c8
b0:friday	F<MZO
b0:frist	aBDDD
b0:from	"N"'~
b0:full	6MKJd
b0:fällig	VI<]A
b0:gebühren	a8EEC
b0:generat	BKDAb
b0:given	5A33q
b0:gone	8JVDY
b0:grant	7B';|
b0:half	NJDa=
b0:hall	?MK@f
b0:has	@MmH2
b0:here	1LIAo
b0:home	BE;:g
b0:il	B/UKV
b0:in	_D,3W
b0:inspect	BH@Be
b0:inspection	AD7aO
b0:install	AG=Ch
b0:instalment	g#9<B
b0:invoice	CCDAg
b0:is	QH55f
b0:issu	->%:~
b0:it	gE5<B
b0:jusqu'au	L"VON
b0:kč	cF<D?
b0:l	DLFDc
b0:laps	BFn=2
b0:latest	gF@=>
b0:le	H;MD]
b0:leav	6JHFl
b0:leave	CJKFa
b0:left	KN8Ck
b0:lesson	FHB=b
b0:lodg	9ED>k
b0:m	=@[=L
b0:made	6FA5u
b0:mail	1?0/z
b0:mar	3>??k
b0:med	?GTDR
b0:meet	HB<*g
b0:midnight	XG=:U
b0:mon	MB9n6
b0:monday	L>EVS
b0:montenegro	>IJIc
b0:month	=KKA]
b0:mulhearne	?GJJb
b0:notice	@G*Er
b0:now	_MIN@
b0:o	DNIKa
b0:of	3HA*y
b0:off	N?L/X
b0:offence	IMGIa
b0:on	KMN5f
b0:once	DOjB7
b0:one	FC?Ab
b0:op	MCS&Z
b0:open	*BC'|
b0:or	%C(Ys
b0:order	:BDEh
b0:ordinarie	i?KI7
b0:out	M.T)U
b0:over	8?G:c
b0:owe	>NJOe
b0:owing	@ILNa
b0:paid	3:,Fu
b0:paiement	BJLLa
b0:part	]88;K
b0:party	8LD<k
b0:pass	9A*7u
b0:past	XGbD:
b0:pay	X><BN
b0:payable	]636M
b0:payment	UE,6R
b0:per	2>4Cu
b0:period	GF"F~
b0:plac	BCHEa
b0:place	ELCDa
b0:plazo	3BGGn
b0:pm	:IaDU
b0:post	8JHFh
b0:prepar	;G=@k
b0:prestaçõ	i@JJ8
b0:print	4A3=s
b0:purchas	?H9Dg
b0:purchase	@K?Ld
b0:rate	eC=L>
b0:read	.;X(^
b0:ready	@IHBd
b0:receipt	BIG=c
b0:receiv	"5:7~
b0:record	EJ=Aj
b0:reg	DLFEd
b0:register	6?7.s
b0:registration	6F<Io
b0:reopen	GE=Fa
b0:repayment	o<?@1
b0:report	HJBCd
b0:request	DGF8h
b0:result	EFBBa
b0:return	<F5WU
b0:rev	GGCCa
b0:review	@E@8l
b0:rond	XB@BT
b0:run	]J>@I
b0:runs	7b;IJ
b0:sale	DFHFb
b0:sat	K9"fJ
b0:saturday	];;XG
b0:say	lHB95
b0:says	2Bf=A
b0:scadenza	IaUA2
b0:schedul	7aAIL
b0:schedule	b?KB@
b0:school	AH95o
b0:seit	<E<Ag
b0:servic	CC3=k
b0:service	3AMWL
b0:settl	8MJNj
b0:ship	>K=Ff
b0:sign	7F99n
b0:since	)B"0~
b0:so	iF@>I
b0:sold	BNLOa
b0:sonntag	AKCDc
b0:spring	bAIIA
b0:spätesten	FHZ9Y
b0:start	:6"E~
b0:statement	>;?:o
b0:submitt	EJD;g
b0:summe	W>A:R
b0:sun	7@0aM
b0:sunday	j:,IJ
b0:taken	?A>?i
b0:teilbetrag	O:BDU
b0:term	[C9?N
b0:terminat	ACk;6
b0:terminer	hDFC7
b0:test	BF(8u
b0:than	O@MRJ
b0:that's	mDF52
b0:the	Z<CLL
b0:this	&=./}
b0:through	":c5R
b0:thru	/6a6M
b0:thu	?HIaE
b0:thur	FB52g
b0:thursday	_=5VE
b0:till	U8a2J
b0:time	LB23i
b0:to	">y1Q
b0:today	GH8Gf
b0:tot	+4I%g
b0:travel	>KYGP
b0:trip	@E9Ae
b0:tue	9D:eG
b0:tues	_D7]A
b0:tuesday	DE2bK
b0:uiterlijk	_6JO@
b0:und	NM<Ma
b0:unpaid	:LNIf
b0:until	>7jKF
b0:up	,Ba5[
b0:upto	aBa:<
b0:us	LF<<^
b0:utbetalinger	5EHEi
b0:utrecht	AE=Ae
b0:valid	DH1Am
b0:validity	>DUAP
b0:van	1C.1~
b0:vashti	fEII:
b0:vencimiento	NXWE?
b0:versement	;@HGg
b0:visa	?WFNV
b0:visit	3A:4s
b0:vom	:B">~
b0:voor	I@7g=
b0:vóór	@0Wi3
b0:was	9NEEi
b0:wed	Q@3f=
b0:wednesday	ZB>ZG
b0:weds	SG@a@
b0:when	1@[Af
b0:year	RFcB@
b0:you	K8*3a
b0:your	MH7=_
b0:zahlungsziel	f>CE;
b0:zaterdag	BHD>e
b0:zeitraum	AKKJe
b0:{x}	.8r5Q
b0:¤	q>BK1
b0:échéance	NZ<HH
b1:.	;:bZE
b1::	L7RXK
b1:;	=NEIg
b1:a	'>2Kp
b1:ab	Ja3@F
b1:abc	?I*Fs
b1:abzug	aLGJA
b1:accept	QD?aC
b1:account	Ra=1Q
b1:active	;G_<I
b1:added	@HDHa
b1:addres	>K9U_
b1:adeyemi	IELJa
b1:advance	bMIGB
b1:af	BFaED
b1:after	JJeA=
b1:again	QN)UT
b1:agm	SH<4Y
b1:agreement	3EQ:c
b1:ahead	aJFDE
b1:all	4a8>a
b1:allow	<M<Ek
b1:also	aCX;9
b1:am	8BRPY
b1:amount	_<@@G
b1:and	I;SLQ
b1:annual	@IG<g
b1:ante	T9KVC
b1:anyth	>NVFY
b1:appeal	6F@Ha
b1:appear	8L?Cl
b1:appli	@?_RI
b1:application	9I=WW
b1:apply	6J<9p
b1:appointment	AK<Lj
b1:aprè	>KgC9
b1:are	XIIW>
b1:arrear	MDD@Z
b1:arriv	JF6<j
b1:arrive	JA=H^
b1:as	"?;B~
b1:asked	]L@IM
b1:assessment	TF7KX
b1:at	?@%)v
b1:attend	HMG@a
b1:auction	;L?Aj
b1:aus	6EaIV
b1:auszahlung	:IHKh
b1:automatically	[D:JT
b1:autopay	:bILD
b1:available	2AJ<e
b1:avant	I3M^G
b1:away	B2N:a
b1:b	2@]&T
b1:back	N<SWG
b1:balance	V<4;X
b1:bank	Ta.BF
b1:bay	GLEc@
b1:bedrag	fD?6B
b1:been	>OLHc
b1:before	RF3RT
b1:befristet	?ET3T
b1:began	AI8Bk
b1:begin	-E(@~
b1:beginnt	DH7Ei
b1:begleichen	eKKF>
b1:bekommen	;MMNe
b1:below	Y^GQ7
b1:bescheid	=HFF_
b1:betaal	cFBC?
b1:betal	AKFHd
b1:betalen	cC?=B
b1:betrag	YYGF>
b1:bill	JAG6^
b1:birth	HMEGh
b1:bis	W9QQC
b1:bitte	1I7q4
b1:blood	HKEDb
b1:board	8K@aQ
b1:boiler	@I5Bg
b1:book	7>K7p
b1:booster	CL@YO
b1:born	CKBGk
b1:both	UIA<]
b1:bought	>I8Ln
b1:break	7LAaI
b1:bridge	CJ9Gh
b1:build	?ICG_
b1:busines	]CQ@F
b1:buy	>J=?f
b1:by	_;OFE
b1:c	7I0:v
b1:caduca	-@_=K
b1:call	2HO2k
b1:camp	=IA?g
b1:can	^NBZ?
b1:canada	MIc?7
b1:cancel	@IYU8
b1:cancell	GL?Ib
b1:cancellation	DI>Ce
b1:card	PK>>Z
b1:cargo	GZ@>Q
b1:case	]M]E=
b1:cease	<AaGJ
b1:centre	<LAYT
b1:ceremony	=J?9l
b1:certificate	<BN6[
b1:chang	UIP=M
b1:change	=HUSN
b1:charg	Je0@J
b1:charge	N<J>Z
b1:check	f@B9H
b1:christma	OE;;]
b1:claim	6a6aI
b1:clas	DIa>D
b1:class	@F=Ah
b1:clear	hF61L
b1:client	YE=@L
b1:clinic	:F[TN
b1:clos	5;aFS
b1:close	DDXi3
b1:club	WD;7U
b1:code	AL4Gn
b1:collect	;f0+U
b1:collection	^H@IH
b1:come	]9"CX
b1:coming	LH>D^
b1:commenc	AJ/Lq
b1:commence	CI/Iq
b1:complaint	@HD?d
b1:complet	7Jf=L
b1:complete	<MN@b
b1:compte	K[>4K
b1:concert	UK>?T
b1:conclud	7Ej@<
b1:confirm	FOIj5
b1:constaté	?MIJb
b1:continu	;KT@X
b1:contract	;LD=e
b1:contribution	;NADe
b1:correct	;KDDf
b1:council	CJ>Ga
b1:counter	EL:_N
b1:coupon	BF5Gj
b1:cover	C:[=R
b1:coverage	@EEDe
b1:credit	HB45o
b1:cross	AKJJc
b1:cuenta	Xb@A4
b1:current	EMnF3
b1:cut	aJDDF
b1:d	:FaDD
b1:d'expiration	IMeL;
b1:d'ici	eI9Y5
b1:dagteken	@HBDg
b1:daily	FL<<f
b1:dan	=GWX<
b1:date	QJL9X
b1:dated	HAP<[
b1:datum	W;06R
b1:days	?;D4h
b1:dd	>H<@k
b1:de	F>,6o
b1:deadline	O;9m/
b1:deal	=HaBL
b1:debit	TM3QR
b1:decision	:F@XV
b1:declaration	?J/Yj
b1:delinquent	f?8GA
b1:deliver	IJ<UU
b1:delivery	6E==p
b1:department	@NB]N
b1:deposit	DE?Ah
b1:depot	ENB<d
b1:der	6<d@H
b1:desk	QK?OT
b1:detail	5Iid1
b1:dies	MCg;:
b1:diesmal	@ZEJM
b1:direct	DcGC?
b1:disappear	5@aZ>
b1:discharg	bI7>S
b1:discharge	ENDFd
b1:do	YBb38
b1:dob	FICCe
b1:does	cI@@O
b1:done	:ASXR
b1:door	TH8Ea
b1:dose	7GDWV
b1:down	%BI6i
b1:draw	6KACm
b1:driv	=G?VY
b1:drop	NG:c@
b1:dt	eHE@<
b1:du	;ZdA8
b1:due	bIHM<
b1:e	cZ1<C
b1:each	V@MMM
b1:early	:J@Kh
b1:effect	-Aa:N
b1:effective	aG4EO
b1:eingegangene	4EIJk
b1:einlösbar	<Fb<H
b1:el	_;N@D
b1:emisión	AJECd
b1:empiezan	EKBBa
b1:employment	DIAHa
b1:empty	MJ<?]
b1:en	P;SBU
b1:end	6Al7B
b1:ended	4EI8c
b1:endet	7>X9S
b1:ends	"<_*P
b1:energy	bD69H
b1:engineer	HNGHa
b1:enrol	>MAR[
b1:entitl	@L@Ke
b1:entre	CNJ<i
b1:entro	a?Q_)
b1:entry	7GY@P
b1:envelope	fMHR7
b1:er	EB@Bb
b1:erfolgt	:KEHf
b1:erlischt	CFgE7
b1:es	^D3AK
b1:estudio	BHHIa
b1:et	RJ>a@
b1:ever	?LYHN
b1:exam	/E;gH
b1:examination	6K5aX
b1:example	CIkH4
b1:exchange	FMJHa
b1:exercis	CN@Gd
b1:exigible	d?;HA
b1:exp	8<h>?
b1:expect	jI@B<
b1:expir	=<i2@
b1:expiration	=Er;0
b1:expire	+:Z^E
b1:expiry	5=h8@
b1:extraction	FLGKb
b1:f	TE8Aa
b1:fall	a8*7M
b1:far	ANhF8
b1:fecha	_?>?H
b1:fee	W>4/Y
b1:fees	dD8CF
b1:fest	aFLMC
b1:file	1^EBa
b1:filed	=J5gH
b1:fill	/D:=r
b1:fin	5>Z7O
b1:final	T9a;@
b1:findet	FIHEa
b1:finish	"9l0K
b1:first	N[#%Y
b1:fitt	L?89b
b1:fixed	-EK:a
b1:flat	>LXCS
b1:fly	FIT7V
b1:flying	VH<?R
b1:follow	BA36i
b1:food	:MCEh
b1:for	N2LVL
b1:force	8G[9O
b1:form	FB.YS
b1:forward	CKLHd
b1:free	W>,P^
b1:frist	aL@GA
b1:from	I;#1o
b1:full	]A1WF
b1:fund	CGa5X
b1:fällig	P3Ka?
b1:fälligkeit	a9>=M
b1:gas	YL@Ia
b1:gate	?MJEb
b1:gave	?NHKf
b1:geb	EJBGd
b1:geboren	AG@Fd
b1:geldig	>BMAZ
b1:gilt	9HZ9R
b1:given	[J>>R
b1:go	a<15X
b1:gone	:FQ@]
b1:good	A<],Q
b1:goodbye	6G]BO
b1:got	aN=[@
b1:grace	gGEH4
b1:grant	@HTFR
b1:gst	INKDb
b1:guarante	;Cc>C
b1:guarantee	JLaJ=
b1:gültig	6?O-^
b1:h	ZJ69T
b1:had	BM>X]
b1:half	YG?:P
b1:hall	EJ@4g
b1:hand	SA?MU
b1:happen	a^CC9
b1:has	&K.[_
b1:hasta	U7KPK
b1:have	uGB.7
b1:held	aH1?M
b1:here	nG@3A
b1:het	>K;YX
b1:him	JJE>a
b1:hire	;LUGS
b1:hold	CGa5O
b1:home	XG1XM
b1:honour	[HT=B
b1:hour	EIP>Z
b1:house	<M@>f
b1:hrs	?IQ_E
b1:ihnen	:JCGj
b1:in	M?"Ud
b1:increase	<KKKe
b1:inspection	AJ/dI
b1:instalment	KY8DV
b1:insurance	:?A@h
b1:interest	Q@;FX
b1:inv	DNHLa
b1:invoice	"F;C~
b1:issu	=F5@v
b1:issue	(EOBc
b1:ist	Z;73W
b1:january	:LPEa
b1:join	<IADd
b1:journey	BJ_@L
b1:judgment	AMJMa
b1:junta	=HBEg
b1:just	PL1C_
b1:keys	DKd@?
b1:kitchen	=L;Ua
b1:know	/JJl;
b1:konto	f=;A=
b1:ksh	jF@J6
b1:kündigung	KK:Ie
b1:lady	TM:DU
b1:laps	/=Z:S
b1:lapse	=GXEM
b1:last	PB@>]
b1:late	CD=Ae
b1:later	N?RRF
b1:latest	RJ?aB
b1:le	aC9VA
b1:lease	2>UQR
b1:leav	0I8;y
b1:leave	6BQ:f
b1:left	KGe=>
b1:lesson	ZIZ:D
b1:letter	/F6Rl
b1:library	HNLa@
b1:lieu	=I=1o
b1:lift	;NEHg
b1:like	JNaG@
b1:live	CI=Gg
b1:loan	LB47h
b1:lock	3ARb8
b1:lodg	JG=[O
b1:lost	>HeFC
b1:lyon	FIBFa
b1:läuft	:AZ<L
b1:m	2DaDN
b1:made	;B3Yh
b1:mail	4F1Gt
b1:make	ELBEe
b1:match	;N>Lk
b1:matur	;JeFA
b1:maturity	/Eb@H
b1:mean	;MJZX
b1:meet	WA=(Y
b1:member	DEd;E
b1:met	=L>aK
b1:meter	;CTPQ
b1:midnight	LBc8B
b1:minut	?IAEg
b1:miss	EKEBa
b1:moira	@@L>[
b1:monday	aI<>[
b1:money	_CC,N
b1:month	H1:3m
b1:more	6I]QT
b1:mortgage	=K]EJ
b1:move	UFZ1J
b1:moved	6I9Z]
b1:mr	dDD>B
b1:must	aM8@H
b1:möglich	=GXPR
b1:n	cFFJA
b1:nacimiento	FIDCa
b1:name	4ARN]
b1:nd	LU>DT
b1:need	I:aN:
b1:new	<GXF[
b1:next	]J6WF
b1:nicht	[@Q=K
b1:night	7I;=q
b1:no	>I>Ei
b1:noch	3EFQa
b1:noon	MCV]@
b1:not	^D-2d
b1:noth	5LCKl
b1:notic	?GE@f
b1:notice	+AYTT
b1:now	OE=>]
b1:nur	FN>Db
b1:nämlich	ZM]K:
b1:née	FJCEa
b1:och	?GTDR
b1:of	WD>,a
b1:off	T:eA=
b1:offence	CNFNa
b1:offer	GI8=g
b1:office	QC:]L
b1:officer	ENSb8
b1:on	Y;6oB
b1:one	?Y=>b
b1:online	TB5aB
b1:only	4DY5Z
b1:op	0?.eR
b1:open	P@-L_
b1:opt	HLKFa
b1:order	:PM7b
b1:out	>7f:P
b1:outstand	jJ=A7
b1:over	4*b+S
b1:page	_KEb4
b1:pago	>EBEf
b1:paid	a<T1F
b1:paiement	bJCI@
b1:paper	?I::l
b1:parent	WKB=X
b1:parish	LOLCa
b1:part	ZF8CO
b1:parte	;LFJe
b1:partir	CLBBd
b1:party	RD<6a
b1:pass	KNANa
b1:passport	AH5V_
b1:pay	^W7,L
b1:payable	p;3::
b1:paying	dLA=B
b1:payment	lA0+D
b1:pays	]JB@H
b1:penalty	WLH<R
b1:pension	:aCJO
b1:period	1<A=p
b1:phone	?K?:k
b1:pick	EGGHb
b1:place	0HH7l
b1:plan	QaaM*
b1:plann	Bb:AM
b1:play	5EU:Y
b1:please	XFa@*
b1:point	EL>UY
b1:policy	3?>>l
b1:pool	;DV=U
b1:portfolio	@HEZP
b1:post	SB13]
b1:postmark	KBA?[
b1:pour	[?7XA
b1:premis	>L_GG
b1:premium	5M8Gr
b1:prepar	BK@Dg
b1:prescription	FEH@a
b1:present	P@@G[
b1:previou	JMGFa
b1:pric	BMGCc
b1:price	)aN=[
b1:print	WE/0^
b1:produc	DMINa
b1:property	aA=BT
b1:prélevé	9jDJ7
b1:prélèvement	Z9=EQ
b1:public	BNGHa
b1:purchase	;E=Kg
b1:quarter	NA:=_
b1:quarterly	6<[F^
b1:quote	c>AEA
b1:r	7>YAa
b1:ran	FM<Ie
b1:rate	JDg9@
b1:raty	jCDA7
b1:read	/C/aa
b1:ready	P?56b
b1:receipt	9I7Oc
b1:receiv	S?7TQ
b1:rechnungsdatum	BEBDc
b1:record	9E9>o
b1:redeem	EAK6a
b1:refresh	AKg>8
b1:refund	=IEFg
b1:register	6B-a]
b1:registration	BEK<_
b1:releas	QG@GU
b1:reminder	=IG@f
b1:remit	dICB;
b1:renew	@7Y,Z
b1:renewal	1BY7S
b1:rent	W5[9J
b1:reopen	AMACf
b1:repair	8Gb?F
b1:replac	AMaAG
b1:reply	;G<Ic
b1:report	:J8>r
b1:requir	N9g2>
b1:resolv	<NIKg
b1:respond	?I?@b
b1:rest	LIQ5Y
b1:restart	7JE?m
b1:retir	CJ>Gc
b1:return	3A2ZY
b1:review	4C=Ye
b1:ring	AME<e
b1:road	9IR9a
b1:roof	>LDBc
b1:room	5G7Rj
b1:round	WIB<U
b1:run	SJ8FY
b1:runs	"5K*f
b1:s	8IAYh
b1:sail	[G<BQ
b1:salary	RX;GN
b1:saldo	;DFFg
b1:sale	6G6Eq
b1:same	LOIa;
b1:saving	AB=Dg
b1:say	bOXB:
b1:says	@L??c
b1:scadenza	aLU<C
b1:scan	=E8Q]
b1:schedul	[P76L
b1:school	8N:dK
b1:season	2DSZN
b1:second	gKHC9
b1:secretary	MMEe8
b1:see	2D==o
b1:seen	?JCDe
b1:seit	FM?Id
b1:send	PJ45_
b1:sent	8HA>k
b1:servic	:J7Ta
b1:service	6BPRX
b1:será	;JT@U
b1:session	L;5]K
b1:set	XE==R
b1:settl	yI:8'
b1:settle	[IB>M
b1:shift	@IS=X
b1:ship	C;@Ec
b1:shoe	;DDaQ
b1:shop	EFX@W
b1:shout	ALCf;
b1:show	?MCJg
b1:shut	C=IQZ
b1:side	?MDIc
b1:sie	D9?Lc
b1:sign	PC(]O
b1:since	LLDJa
b1:skip	?METZ
b1:slot	<H?Kd
b1:so	W<<aF
b1:soit	jI<97
b1:sold	;H;<h
b1:somit	LHdA>
b1:souscrit	FMBIa
b1:spent	T@i;-
b1:spätesten	Z=QOD
b1:st	K9BFa
b1:staat	5IHGg
b1:stand	ND?7]
b1:start	6T"Ht
b1:stay	4El8<
b1:stop	49m(E
b1:store	?NCYY
b1:street	DH<;h
b1:sunday	8MGbK
b1:supper	9D>=j
b1:support	CHBGa
b1:surcharge	cKDF>
b1:surgery	XHE?R
b1:suspend	?I9Ch
b1:switch	ELDGe
b1:t	BE@Cd
b1:take	fB::G
b1:tank	BH@VU
b1:tard	Q@OQM
b1:tax	MCQ<S
b1:tb	@MILb
b1:teacher	BM;aP
b1:tenancy	BEI@_
b1:tenant	<Ia9Q
b1:term	>@]1R
b1:termin	ZB<>O
b1:termina	LBT9Q
b1:terminat	5Cc<I
b1:terminate	>CgA>
b1:test	-A?[a
b1:th	aKJKD
b1:thank	?ONOb
b1:that	E:JVW
b1:the	N>>"h
b1:them	4DU^J
b1:there	;CK3h
b1:this	hY,J:
b1:three	dCIK>
b1:through	1>e4Q
b1:thursday	CKECd
b1:ticket	<EdS;
b1:till	KK<aQ
b1:time	dT=GB
b1:timetable	GKAFa
b1:to	G:EBb
b1:took	>G=:h
b1:total	BKLLa
b1:town	NKB@Z
b1:train	8HYAS
b1:transfer	I@2Aj
b1:transport	AH@Fj
b1:travel	]FN7N
b1:treasurer	kNA<7
b1:trip	=J7?k
b1:tuesday	GJJFa
b1:two	SLB@V
b1:u	6JZDc
b1:uiterlijk	]G<a5
b1:uiterste	X?@DL
b1:unit	7I_<Y
b1:unpaid	aD5@H
b1:up	I0XKQ
b1:updat	?INGa
b1:upi	AMGHc
b1:us	a;5YJ
b1:usd	aMML@
b1:use	,APAb
b1:used	6Dk:@
b1:v	8D=7m
b1:vacat	9Kh:@
b1:vaccination	=D5Ua
b1:valable	;BM7a
b1:valid	<9^*Q
b1:validity	@Fa@B
b1:validité	=Gg=<
b1:value	2E<aS
b1:vence	HGo<.
b1:vencimiento	a8]=9
b1:verliert	HJaJ?
b1:verloopt	>DX?O
b1:vers	:E<WZ
b1:versammlung	IOLAd
b1:versé	>EDCg
b1:vertrag	>FhG;
b1:vertragsende	?FS?R
b1:visa	T@FGT
b1:visit	VA>TO
b1:void	4@k<>
b1:voraussichtlich	;IFKg
b1:vos	O=?;W
b1:voucher	CLBKb
b1:válida	:BiA7
b1:wage	a;6;O
b1:wait	]L9WG
b1:want	[F0QK
b1:war	WG@EQ
b1:ward	>FAAg
b1:warranty	@GhD:
b1:was	1G9=v
b1:wasser	cJIA>
b1:watch	=KN>Y
b1:water	@N>Jd
b1:way	<H>Bi
b1:we	?B<7j
b1:we're	5G=9j
b1:wedd	>J?ZQ
b1:week	F?0Dj
b1:when	c^@<7
b1:which	PK7aO
b1:will	QAQ8S
b1:window	XG49W
b1:winter	@JDIc
b1:wiped	;HaCL
b1:wir	L-79d
b1:wird	PUQ4K
b1:with	T=.TT
b1:withdraw	@E>aG
b1:without	fJA;@
b1:wordt	^@9AM
b1:work	2BKSa
b1:writ	6LaV2
b1:written	ZH<FP
b1:wrote	CNJNa
b1:wurde	=F>Gi
b1:wypłaty	6FGEi
b1:y	?J?Bg
b1:year	H9>,l
b1:yes	=K=7i
b1:you	a>2=X
b1:your	aAX-E
b1:yourself	gJD>>
b1:zahlbar	N>38a
b1:zahlung	mI<@5
b1:zeitraum	FM>Ld
b1:zone	DNJId
b1:{x}	9@T9f
b1:¤	oXE@.
b1:échéance	W/Z<F
b1:überweisung	lI>=2
b2:#	I=JQY
b2:%	?G^EM
b2:.	F?N:a
b2::	73^XN
b2:;	MD5UV
b2:a	P:SSJ
b2:ab	<DRGW
b2:abc	HMiM7
b2:abonará	<KGGd
b2:abrechnungszeitraum	HN@Ga
b2:accept	VK?[D
b2:account	EZN:P
b2:admission	@MFAc
b2:admit	<B5Fo
b2:after	gF.8D
b2:again	=OHcA
b2:against	XIaA:
b2:agre	5?Q;g
b2:agreement	<JeD?
b2:all	fGF9N
b2:allow	]M6ES
b2:am	<HR]U
b2:amount	a<D6N
b2:an	@DXOO
b2:and	XPm56
b2:angebot	>I9Ag
b2:annual	+C8YX
b2:any	7@NcQ
b2:are	V;JFT
b2:arrival	EKC=g
b2:as	EUO=T
b2:asked	HI;8a
b2:at	T>NCS
b2:aura	CLI=c
b2:auto	SaXH?
b2:avise	?LBd<
b2:award	cJfA-
b2:b	Z>D>P
b2:back	=MDRa
b2:balance	NW9>S
b2:bank	Rb2^:
b2:bar	<IFHf
b2:be	<ISJ[
b2:bedrag	JB>=a
b2:been	XD9)a
b2:before	V?87^
b2:begin	aNINA
b2:bei	R@3=W
b2:being	bJeH2
b2:berth	VDaL>
b2:betrag	QS<=Q
b2:between	;JJAd
b2:bill	9C5Aw
b2:bite	aKNN@
b2:bitte	kF7P/
b2:blood	BJAcA
b2:boiler	S>JLS
b2:bond	[NZC=
b2:booking	FND=e
b2:bought	BMAKd
b2:box	^>?CL
b2:brandt	DLFLa
b2:brought	;IG]N
b2:buchen	SeBD2
b2:by	F^T%W
b2:c	CLfH;
b2:calendar	cJ=DB
b2:call	DF1^V
b2:came	PI>=]
b2:can	>E2cR
b2:car	CJaCC
b2:card	R-TKN
b2:care	LFaBI
b2:carri	<JS;U
b2:case	8K9Xc
b2:cash	AKF@c
b2:certificate	EJa?F
b2:change	?L>aN
b2:charg	YU8HL
b2:charge	a>JUB
b2:check	/Yi/E
b2:christma	8LFEh
b2:claim	6EI8i
b2:clas	8H^XC
b2:clear	rJ<;3
b2:clinic	HK>;i
b2:clos	BDD-j
b2:close	kMFB=
b2:club	CKI=]
b2:code	TIW?G
b2:collect	cW5J;
b2:collection	?CaHX
b2:come	F<I*d
b2:commenc	>KcMF
b2:committee	aJH?E
b2:company	bOLLC
b2:concert	CLDHe
b2:contract	=FY?N
b2:counter	kBCA<
b2:course	;J=Bn
b2:court	FI<XT
b2:cover	4AX6P
b2:current	?=HFe
b2:cut	cK?EH
b2:cycle	AHDLd
b2:data	?BK>]
b2:date	S?JTQ
b2:day	S;FNS
b2:days	iCN<9
b2:dear	YAC@N
b2:debit	_P7BU
b2:deduction	jCDG9
b2:delivery	GIY=S
b2:den	@ab<8
b2:deposit	aEMX:
b2:des	XJ3=S
b2:description	BDMMb
b2:desk	ENT@X
b2:die	L80Kf
b2:direct	%G;Tk
b2:discharge	EK:>g
b2:discount	4L^AM
b2:dit	bKLM>
b2:do	OC4VV
b2:document	IK@Ea
b2:door	:I6@n
b2:dose	?H?YS
b2:down	9NAR^
b2:dr	VJF@O
b2:draw	@L?Ci
b2:drop	4DKW[
b2:du	M@a:G
b2:due	V9%eA
b2:e	;9WQW
b2:each	F2?Gc
b2:easter	DLHDa
b2:eerste	@LJKb
b2:effective	<IaFF
b2:electricity	;H@Z_
b2:end	R<[6D
b2:endet	YEZ@?
b2:enter	@MCBe
b2:entry	_MVB@
b2:es	1FNZR
b2:est	JGZ=N
b2:estimat	@KS^H
b2:euro	BE;Bd
b2:even	>MC:e
b2:every	;H:bS
b2:exam	HLHCa
b2:exhibit	FJ@K_
b2:expect	6JU@Z
b2:expir	9HsD-
b2:expiration	>FnD3
b2:expiry	>E_BD
b2:extra	j?DX3
b2:facture	BJGFa
b2:fall	[FK9K
b2:farm	DJIAb
b2:fecha	:GE@f
b2:fee	UE:8U
b2:fell	<MB?f
b2:final	f4-6I
b2:finish	AM>Ab
b2:fire	HNIDa
b2:first	RG<HV
b2:fixed	[LcF1
b2:flat	<LZ;Q
b2:force	;KX>N
b2:form	fMI]-
b2:free	,AV,Z
b2:fri	@MH?h
b2:from	R?V^B
b2:full	TM^Z4
b2:fund	hHG@4
b2:für	@JFFa
b2:garage	bHFL@
b2:get	SDL3Z
b2:gets	d==@H
b2:give	nI>7<
b2:given	FLQ:Z
b2:go	W7T(O
b2:goes	M@Z1O
b2:good	THc>?
b2:got	MJC>^
b2:grundsteuer	dGBE=
b2:guarantee	@HIC^
b2:had	DaD:S
b2:half	LE:ZP
b2:hall	<D5aS
b2:hand	LJ=YP
b2:has	aOYG:
b2:hauptuntersuchung	<Fd6I
b2:have	8DZUU
b2:haven't	LIP_6
b2:hear	@JA@f
b2:her	SCD2X
b2:het	aC74M
b2:him	=L>cC
b2:hire	3FLKY
b2:his	ZA/OP
b2:hold	]F4_L
b2:home	@JG8f
b2:hotel	HID=a
b2:hour	?L?>g
b2:house	aK9IC
b2:hygienist	AI>[N
b2:i	Ra)CL
b2:i'm	9LEEh
b2:if	a=4b7
b2:ihn	RK]C;
b2:ihnen	BFBGc
b2:ihr	;G2Dl
b2:ihre	K=CLX
b2:ihrer	HJ?Fb
b2:im	;HDDf
b2:in	K<[OJ
b2:inspection	EJJ=_
b2:insurance	:H;Fj
b2:interest	5H;Jo
b2:into	7J9Ds
b2:invoice	T@47T
b2:isn't	gJO5A
b2:issu	KN0Kq
b2:issue	1H-Ez
b2:ist	JGZZ:
b2:it	ZLQ>I
b2:it's	JDh2=
b2:its	F<RHR
b2:jahresbetrag	cHKI>
b2:jour	VJ>CY
b2:k	FNFJb
b2:keep	[L;<[
b2:kindly	GKHa9
b2:know	DK[W;
b2:konto	@IHLc
b2:kündigung	=KXES
b2:la	^?D/M
b2:land	;MEHf
b2:landlord	^K<<M
b2:last	F8a"V
b2:late	;EAEj
b2:lease	X@><^
b2:leav	HA_[@
b2:leave	Q<P6a
b2:ledger	?LIJc
b2:left	6F2Er
b2:lesson	QH>>U
b2:licens	:KaQG
b2:link	aKMY5
b2:list	CK5][
b2:loan	5HYGT
b2:loopt	?DVAS
b2:machine	AFI<_
b2:made	=LCBd
b2:mail	=Idb+
b2:make	aMC4a
b2:me	rJ7L+
b2:medical	FM;V[
b2:member	BC;Cg
b2:membership	9H_BI
b2:menu	CL<Fg
b2:meter	GJ<>i
b2:mile	=I_FE
b2:minimum	bLfL.
b2:mise	BJLLa
b2:miss	-F=Zb
b2:mon	EL?aS
b2:money	pK<K0
b2:monthly	f>;8A
b2:mot	AIa9S
b2:move	=JE3i
b2:moved	9KTYM
b2:mr	PA0WT
b2:mrs	5G=T_
b2:my	aG;PK
b2:n	6I;Bo
b2:name	XJYa4
b2:need	OK6WS
b2:net	aLI@F
b2:new	"eX+L
b2:next	[O_a*
b2:nicht	;aa<H
b2:night	>L[^=
b2:no	G@MMU
b2:noch	=Lc9F
b2:nominat	=IJId
b2:normally	BMBAb
b2:not	A:VE[
b2:notice	3Ha7j
b2:number	]LB3R
b2:o	ZCT=E
b2:of	8JGEg
b2:off	L@HUT
b2:offer	@H2>n
b2:office	BH7_U
b2:ohne	aLGJA
b2:old	OFL<X
b2:on	S@7TX
b2:one	b?OAE
b2:only	3HUUM
b2:op	=IDBg
b2:open	8FNJb
b2:openstaande	SIF@U
b2:order	-aLLO
b2:original	@LA@f
b2:other	7KD=i
b2:our	Q@TMJ
b2:out	a<Q+J
b2:owe	MG?A^
b2:own	AI?[T
b2:package	VF_F<
b2:paga	eJB=8
b2:page	6KDRg
b2:paid	^AO3G
b2:par	LB=@^
b2:parent	>HX>a
b2:park	3HGPd
b2:part	PJ9Ka
b2:participation	aHJL@
b2:pass	CHgH:
b2:passport	>GWSN
b2:past	^J=GR
b2:pay	a;80W
b2:payable	@LLLa
b2:payer	QG7=W
b2:payment	Ga15[
b2:pension	RD5Ba
b2:period	HEQ>W
b2:periodo	INBLd
b2:photo	?J@9e
b2:piano	XH<>Q
b2:pick	7E8aV
b2:place	9IZFN
b2:plan	9CFS_
b2:plazo	cNKN=
b2:please	ZDP'Y
b2:pls	cMJE?
b2:plus	S?RNK
b2:pm	?MFaN
b2:policy	5AV7S
b2:poll	BLB>e
b2:post	XJ@<R
b2:premium	[LaK<
b2:prend	=EZ?L
b2:present	GKiI7
b2:previou	ELALa
b2:pric	FI4Ek
b2:price	@>KC_
b2:print	?JCYT
b2:protect	?OgG<
b2:protection	XM[I>
b2:próxima	;CZ=T
b2:put	bNJKA
b2:quarter	<NHOf
b2:quote	=L4Fk
b2:r	T>.5Y
b2:rabi	>EOZH
b2:ran	DL9Jg
b2:rata	aLFG@
b2:reach	ZC?CT
b2:read	GNDEd
b2:receipt	;LFQ[
b2:receiv	/JKHq
b2:rechnungsbetrag	EEE?b
b2:record	>L;Em
b2:registration	_IdH5
b2:reiseversicherung	AFW@Q
b2:relevé	>HHBd
b2:remain	GEl=:
b2:ren	ALdI@
b2:renew	>JZAO
b2:renewal	@GW:X
b2:rent	d@7QA
b2:rental	VKaD>
b2:reply	ANGc@
b2:report	DL;VT
b2:request	:MDd@
b2:return	7HWYJ
b2:ring	VK<k3
b2:road	SJN9T
b2:roof	AMW>[
b2:room	UIA=Y
b2:rota	;I@7k
b2:rs	cKA=B
b2:run	*AaUM
b2:runs	T<^8C
b2:régler	aD9<G
b2:s	1Cq74
b2:sale	EJ2Dl
b2:saw	EM=Hg
b2:say	5J:eT
b2:says	WDF=R
b2:schedule	]BH_5
b2:school	bE7<S
b2:se	0<T3a
b2:season	1HM6m
b2:second	JB=4d
b2:see	TH7@U
b2:send	aE.?X
b2:sent	CJ<WY
b2:sera	7^75W
b2:seront	<KFBg
b2:service	CCa)W
b2:set	J=CIa
b2:settle	eK=B<
b2:settlement	kMJH6
b2:shall	CAU?R
b2:shar	;L>bO
b2:shed	:N>Ya
b2:should	PC46a
b2:show	CNBFf
b2:shut	4KaAF
b2:sign	.G1Ep
b2:sind	aM>?O
b2:so	XI>;R
b2:solde	=JFHd
b2:sort	hNHB;
b2:spend	7F[NR
b2:st	bCV]6
b2:stand	CKY<V
b2:start	H7_]>
b2:state	@GFId
b2:statement	5ICFp
b2:stay	:HA>h
b2:still	lD3>>
b2:stop	BIaDC
b2:storage	IK<Kf
b2:store	ZLbB9
b2:street	8G:aV
b2:student	:J?Ee
b2:su	WW7CJ
b2:subscription	AJfJ;
b2:such	QJ;A[
b2:summer	CK7eB
b2:switch	=HTJS
b2:table	@LJFb
b2:tagen	YK>DP
b2:take	h9*;V
b2:taken	Ma8DR
b2:tax	LBY9M
b2:te	YD?;N
b2:tell	-GSl(
b2:tenancy	IL9Kf
b2:tenant	BLV?W
b2:term	;CFU]
b2:terrace	@LKaD
b2:test	4E[>T
b2:text	<H>VU
b2:than	QL:a?
b2:that	LDVc9
b2:the	LG@NV
b2:their	KG8WW
b2:them	QKT;P
b2:these	XD_L9
b2:they	<Jb>I
b2:this	X6EQN
b2:through	^K@JG
b2:thursday	8LC?j
b2:ticket	DO@Le
b2:till	TCU<L
b2:title	IKFEa
b2:to	M@@QY
b2:top	8Z[AK
b2:total	3G>Br
b2:transaction	8L@Cg
b2:travel	@L>Hd
b2:trial	=HEJ_
b2:trip	AK.Cs
b2:truste	=NJDg
b2:turn	9L7;l
b2:two	<A^DW
b2:u	W>MSE
b2:under	:JVBU
b2:unit	9H6Z[
b2:uns	@Jg>8
b2:until	0GY;Q
b2:up	T@O*U
b2:us	0DRBi
b2:use	/Ft0=
b2:uw	3:,Vm
b2:valid	9C[UD
b2:validity	=@h7;
b2:valuation	<H<WU
b2:van	7IgCF
b2:virement	AHGKa
b2:votre	BY34W
b2:vous	VB:Y>
b2:válida	<ICCa
b2:want	UH?ON
b2:was	CD6Gn
b2:we	H>KA^
b2:we'll	[:L5M
b2:week	a=YU:
b2:went	?D=Fl
b2:were	NE9:a
b2:when	VMI?V
b2:which	bE+^E
b2:who	8I:Qf
b2:will	>LQ[K
b2:wind	<FZAN
b2:window	VK=IV
b2:wir	NV>CR
b2:wird	0A9Bs
b2:with	B<QBb
b2:without	cH?TM
b2:won't	>MMJa
b2:work	?ISDX
b2:would	UJA;Z
b2:written	?O[HN
b2:year	>C[<P
b2:yearly	=J?Gg
b2:you	R=JOQ
b2:you're	1F9Tj
b2:you've	?L[ZB
b2:your	RJ=>a
b2:zahlung	7LBIi
b2:ziehen	a8JIF
b2:zone	>NDJg
b2:{x}	O;PHQ
b2:¤	NI/5d
b2:ª	;LFJe
b2:à	F:OVJ
b2:été	;<8@q
b2:überweisen	EHEDa
b:!	T^F<J
b:#	bDODN
b:%	X?P0Q
b:?	3K;^a
b:a	JJHaJ
b:aa	;ET?]
b:aan	IG?:a
b:ab	?Y82a
b:abara	DNHId
b:abbonamento	=GV;T
b:abbuchung	l;@D6
b:abc	;G[DK
b:abende	8HA9k
b:able	LK[7K
b:ablesung	EGCFb
b:aboard	HM@cA
b:abonar	bK>>D
b:abonnement	IVR;O
b:abono	FCa>K
b:about	.=EaZ
b:above	TE_2D
b:abrechnung	9JGGg
b:abrechnungszeitraum	BI9Bk
b:accept	Q=Za9
b:acces	4Do56
b:accident	;ABBf
b:accord	DJSb@
b:account	^O9CM
b:accreditation	@LDH_
b:accreditato	@MLM_
b:acct	=^CIN
b:ach	6JJNj
b:acompt	lEKJ4
b:acquitter	dNFK=
b:acros	gLCJ9
b:actie	=D+<r
b:action	9a9DR
b:active	;Fa<H
b:activity	=H9Cj
b:actual	DKDGe
b:add	VH8RN
b:added	4;28w
b:additional	]H?EM
b:addres	7BLMa
b:adeyemi	Dg8A?
b:admission	QE<8b
b:admit	2>b5I
b:admitt	HD<=i
b:adopt	CMHGa
b:adult	EJ^<R
b:advance	a?3>L
b:af	BFaED
b:after	TEa2F
b:again	MH"S^
b:against	TG^<C
b:age	=H<?j
b:agent	FD<R[
b:agm	H@3-h
b:ago	XObE:
b:agre	URV0J
b:agree	MOH^@
b:agreement	4Dw4C
b:ahead	e@/DH
b:aid	+AZaK
b:airline	@KA<d
b:airport	@K:Bc
b:al	_:GRE
b:alarm	:J>Ya
b:all	UTM:P
b:alla	8>c7B
b:alle	?I]?N
b:allen	<_DFL
b:allotment	SH]>E
b:allow	RBV3J
b:allowance	:JBJg
b:along	TEB6Y
b:already	8H;Ko
b:also	M?Nd>
b:ambulance	OG>B]
b:amende	iKEG9
b:amount	cI2-M
b:ams	DNBEe
b:an	A:HaR
b:and	QBXa>
b:andrea	gH@H;
b:angebot	>I8Ah
b:anke	IOaHE
b:anneli	:D>@n
b:announc	EK:Kh
b:annual	U:Ka>
b:annuity	<LTDZ
b:anos	<CfB=
b:another	Z?^N<
b:answer	4E0?p
b:ante	Q7Ka@
b:antiviru	@I_@K
b:antrag	FM@WV
b:anträge	=MBb?
b:any	I;.eX
b:anyone	GI;eF
b:anyth	gDKX4
b:app	WL<[E
b:appeal	89.pC
b:appear	KJ4WT
b:appli	M>PHT
b:applicable	KN>Ld
b:applicant	6J=Ak
b:application	HC)Lh
b:apply	DE/Pf
b:appointment	->J[V
b:appreciate	aMD:W
b:approv	E<D;e
b:approval	<Ie:E
b:apr	]@:=K
b:aprè	>KgC9
b:apt	@O@Ki
b:are	a>PND
b:around	9>B*u
b:arr	ILBGe
b:arrangement	eJU?<
b:arrear	>73/o
b:arriv	I@*3s
b:arrival	:E3aY
b:arrive	K8L7a
b:as	MJb8J
b:aside	WLK5O
b:ask	a>?i,
b:asked	T@>(a
b:asking	GJ9;a
b:asks	XJS?E
b:assembly	?H>Jd
b:assess	7L>Ho
b:assessment	LD%[S
b:assistant	MO@Na
b:association	>LMIa
b:assurance	;Hc>C
b:at	a>DVN
b:attend	1H+aX
b:attestation	CJEHb
b:attorney	INdM<
b:au	T9MAR
b:auction	7K?@l
b:audition	BLBBc
b:auditor's	LM>Ma
b:auf	2>aQP
b:aunt	_N;JP
b:aus	3BdFN
b:ausgeführt	AF@Ed
b:ausgleich	hKE;B
b:auszahlung	">59{
b:author	IME<e
b:authoris	>LdHD
b:authority	XL_M?
b:auto	M^f77
b:automatic	/j3AH
b:automatically	CZ-G_
b:autopay	+nLD@
b:available	G>M9Z
b:avant	N4L^E
b:avez	VC4UK
b:avis	DI@>d
b:avise	?LBd<
b:avoid	YJ76V
b:avon	DJC?c
b:award	I:F.b
b:away	M3P?X
b:b	C3]UH
b:baby	@?.Gm
b:bachelor	IPFMa
b:back	1:BjT
b:badge	4Dg=H
b:bag	@LTaM
b:bags	EN@Id
b:bail	9C_9K
b:bakery's	;KEHg
b:balance	^JT.I
b:ballot	.H3iK
b:banco	eLEK;
b:bank	PY(OU
b:bank's	<G_EG
b:bar	^F9:M
b:barcode	7N<Dm
b:based	LN>Kc
b:bath	FNaAE
b:bay	<EE_Q
b:bean	=H8]S
b:bear	_I=IF
b:beca	BHHIa
b:because	WFa?D
b:bedrag	_86-P
b:bedroom	BNDMd
b:been	SC=SV
b:bees	NKBh8
b:before	Z<OY@
b:befristet	?ET3T
b:began	1A+;|
b:begin	8?=.v
b:beginn	@aF:S
b:beginner	?E@9g
b:begleichen	mID@5
b:behandlung	BMALi
b:bei	O[C,S
b:beim	TCF@T
b:being	S9T)Q
b:beitrag	?R<Gc
b:beitragsrechnung	AK@=d
b:bekommen	;MMNe
b:bell	]J>8K
b:below	E[:ZJ
b:bench	TG=AX
b:benefit	J;a6P
b:bereit	@GDGf
b:berth	k?IB:
b:bescheid	VD4TN
b:best	=G@>f
b:beste	@KYKS
b:bestätigen	<EQXR
b:betaal	cFBC?
b:betaald	?IDKc
b:betaaldatum	X:<AN
b:betaalt	dE86C
b:betal	?IADe
b:betalen	a?<<G
b:betalplan	hJJJ7
b:betrag	fY0,@
b:between	BH7Jl
b:beyond	2Ka8M
b:bezahlt	9FDLh
b:bezwaar	DK=c?
b:bicycle	7IIYY
b:bien	XG:>[
b:bike	=>YaC
b:bill	a812_
b:bin	>DY6Y
b:binnen	fJ:6B
b:bins	8H<Gn
b:bird	6E7Bo
b:birth	CJ=Dv
b:birthday	BG<8k
b:bis	K1a]@
b:biscuit's	@GKC_
b:bit	_:cB7
b:bitte	d;"n"
b:bitten	ZC7a/
b:black	HNHIa
b:block	)A[UO
b:blood	4?/^V
b:board	?=*fV
b:boete	DKECa
b:boiler	A9K;b
b:bolletta	H[:EN
b:bond	J;O>[
b:bonu	9DMXS
b:book	S=@Fa
b:booking	<M<VV
b:bookkeeper	gIGN:
b:booster	:H9dD
b:born	8C3;}
b:both	oD;I=
b:bottl	@K@Q_
b:bought	L=@3e
b:bowl	KH>Aa
b:box	?+TKa
b:boxe	8E@]T
b:brac	>aEHG
b:branch	BA,ab
b:brandt	WJ@ET
b:break	CBNl4
b:breakdown	EMaKA
b:breakfast	TJ9RP
b:bremen	AIAFf
b:bridge	8CI?c
b:bring	n;"DI
b:broadband	EWI7[
b:brought	MH;ZR
b:buchen	i_?D&
b:budget	=KAHe
b:build	R?U6O
b:builder	NK.>i
b:built	@K9Fj
b:burial	@MdM>
b:burn	HLFGa
b:burst	DOFGa
b:bus	K7I<[
b:busines	[@K=M
b:buy	5C/Er
b:buyer	XC5aL
b:by	_<Ce?
b:ca	[LXI@
b:cad	CKIMa
b:caduca	-@_=K
b:café	TH>BV
b:cake	KG98e
b:calendar	jG7==
b:calendrier	BJLLa
b:call	Y:TLF
b:calle	6I[?O
b:came	HE17o
b:camp	4B7k>
b:can	T89ZU
b:can't	0<kTD
b:canada	ICX6S
b:canal	?JLa@
b:cancel	+FOj8
b:cancell	@GQQX
b:cancellation	DI=Bf
b:cannot	[La:;
b:cantine	KI>B]
b:car	97_GO
b:card	DT^?L
b:care	D?aPK
b:cargará	WX<DF
b:cargo	Jb=9D
b:carnet	=LaX8
b:carol	BKHCa
b:carpet	?M=Sa
b:carri	=<DV_
b:carry	QGb:@
b:cars	;H4cJ
b:carte	-?]HQ
b:case	KB=Ja
b:cash	m<5&G
b:cashback	8K<Lk
b:cashier	ZH78V
b:castle	BJZ>M
b:catch	DNFMa
b:ce	>XXZ;
b:ceas	:Bt<,
b:cease	0<u70
b:cemetery	DHD=b
b:cent	=NJFh
b:centrale	=Ja8I
b:centre	CI3Wa
b:ceo	GKFEa
b:ceremony	:F:aP
b:certifi	VOaI;
b:certificate	"<qIA
b:certify	:HPAa
b:cessera	AJhB7
b:cette	aAO6C
b:chair	KH9WQ
b:chance	gMI@<
b:chang	9=?dX
b:change	";Dw?
b:channel	[E7HU
b:charg	Kk"6T
b:charge	le5D5
b:charity	?G:Gj
b:che	VB0FX
b:check	BHU5a
b:chemistry	FNGEb
b:chequ	S]@@F
b:cheque	aQ(BJ
b:ches	;FHA_
b:chez	@H5@l
b:child	aC9BN
b:childcare	DMcFB
b:chimney	;MEBg
b:chk	FMFDc
b:choic	=F9i<
b:choir	QCY;M
b:choos	eKJO<
b:choose	+CNl:
b:chosen	aJ;KO
b:christma	Pa+/U
b:church	WJ<?O
b:cinco	9Ib=C
b:cineplay	=BTK]
b:cita	:J5Do
b:citizen	TJ?_D
b:city	HF7Bg
b:claim	0K%dc
b:claimant	EJG>a
b:clas	?9WCV
b:class	[D4<Y
b:clean	GCK;_
b:clear	s;8?<
b:clearance	5CF=a
b:clerk	WI?.]
b:client	[B37N
b:clinic	/AAbR
b:clock	EG:_Q
b:clos	Q6KDY
b:close	M9Xc8
b:cloud	=Ce<B
b:club	?8VHZ
b:clubhouse	SL@EX
b:co	P?NVK
b:coach	UC41a
b:code	7@QMZ
b:colin	FH=;g
b:collect	Qg"[?
b:collection	Z]51I
b:college	SF]?C
b:come	UNW9L
b:coming	<A>2l
b:commenc	,=B=k
b:commence	7G=>n
b:commencement	;F3Cn
b:comment	/E,uA
b:commission	8BC@i
b:commissioner	ND=_E
b:committee	TE;VL
b:community	?NG_J
b:company	EB/5p
b:compensation	9NEIh
b:competition	ALDIa
b:complaint	FF=<f
b:complet	2BW8a
b:complete	QH6_E
b:completion	YC3<X
b:compte	MX3PL
b:compteur	AG@Ca
b:comunidad	YLB@O
b:con	]>N/K
b:concedida	BHHIa
b:concert	:>1#y
b:conclud	5Bp=6
b:conferr	>C;:i
b:confidential	?A;<g
b:confirm	?C"ga
b:connection	;JG@h
b:consent	<JXUL
b:consular	[IKY5
b:consultation	OI3<b
b:consumer	<NA_V
b:content	2DR@]
b:continu	;KT@X
b:continue	UJf?8
b:conto	6EAGk
b:contract	-=k:J
b:contractor	9I33p
b:contractor's	?MWEN
b:contrat	OCK=Y
b:contrato	6Gu@)
b:contravention	ENJJb
b:contribute	;L=_N
b:contribution	fA-2R
b:contributo	@MLM_
b:control	<LVIR
b:contrôle	<DW9W
b:convict	FNAHf
b:cook	CG?^J
b:copi	QH;e=
b:copper	aIXa4
b:copy	6ALZV
b:corn	@MGGf
b:corner	REM;T
b:corolla	=ENCa
b:corporate	CGBDa
b:correction	+I;k@
b:cost	[R)QM
b:cotisation	GI>Ga
b:cough	dNTJ9
b:could	jA"CH
b:council	.=O,o
b:count	_?/IS
b:counter	_<>^:
b:country	@NbDA
b:county	VGA<[
b:coupon	OC"6v
b:coupée	JLEGa
b:courier	5J:>m
b:cours	<JDXT
b:course	,C=Ve
b:court	L9PQR
b:cover	69o.F
b:coverage	:>iG=
b:crack	PKdD<
b:crat	>L;_J
b:creat	BABBb
b:credit	--E>u
b:cros	@NXFP
b:cross	@JGGg
b:crouch	GIBGc
b:crown	5HZaA
b:cs	ALCGi
b:cuenta	Za84<
b:cuota	cG/6L
b:current	@<g8J
b:customer	K=YAO
b:cut	f:"MP
b:cutt	9ONMh
b:cycle	;D8Hk
b:d	G<Y7N
b:d'expiration	<E[BL
b:d'ici	eI9Y5
b:da	i5D.@
b:dacosta	EN9_M
b:dagteken	=D=@k
b:daily	BJ;:h
b:dal	:EU?U
b:dan	6ESa5
b:dance	@CAB_
b:dann	=J?_I
b:das	EQK6]
b:dass	MI?]F
b:dat	YFRR>
b:data	8@Q6a
b:date	Q?HAa
b:dated	GA77o
b:datum	T9,3W
b:daughter	ME8?b
b:day	L9NaK
b:days	bMR4B
b:dc	aNNHA
b:dd	[=;?X
b:de	V9WGK
b:dead	8Kd:H
b:deadline	^*'e7
b:deal	0:Y4Y
b:dear	G<VET
b:debe	qJ<53
b:debit	az%<%
b:debt	fJ7>E
b:dec	AKAAh
b:deceas	6HADg
b:december	QK=HX
b:decide	CK89h
b:decision	*C7Kl
b:declan	XLJ:X
b:declaration	8HMaL
b:deduct	Vj<D7
b:deductible	EMHMa
b:deduction	b:/4J
b:deed	2D?Ih
b:defence	:I6R_
b:defendant	8I?:n
b:degree	<E3a]
b:dein	@L?Dc
b:deine	@IKB^
b:del	I*GTR
b:delinquent	g=5?A
b:deliver	1<-Xa
b:deliveri	>LCFe
b:delivery	2>E,s
b:delle	TA;BV
b:dem	M8I8]
b:demand	]C:>L
b:demande	=J62o
b:denpasar	GMF8i
b:dental	FG;Al
b:dep	FDFLa
b:depart	@M>Ek
b:department	8C6Td
b:departure	<F99o
b:deposit	f:68O
b:depot	AM?U[
b:derrama	hIIE9
b:des	D6RTV
b:description	6BGKp
b:detail	@>U_J
b:deux	[Ka@9
b:development	=JXDT
b:devez	oM>D/
b:devic	;GNB[
b:device	;>^OK
b:devolución	1B5aV
b:di	X<a2D
b:diary	?O9aa
b:did	,K3Ax
b:didn't	;K;Aj
b:die	KGN>Y
b:died	DMGGb
b:dienstag	_G@R=
b:dient	bJD<E
b:dies	KBjI6
b:diesmal	;_CHH
b:difference	O]A>L
b:digital	DK@Cf
b:dinner	>@:WZ
b:direct	"a-He
b:disappear	2=cX@
b:disc	GKeF=
b:discharg	]E19a
b:discharge	XD/IX
b:disclosure	BLCId
b:disconnect	@HTKR
b:disconnection	iNGH7
b:discount	[?C3T
b:dishwasher	>IAAf
b:disposez	[>?Z=
b:disregard	-LHAt
b:district	7K<2q
b:dit	TCA:X
b:dividend	'H@@v
b:diwali	<K?eE
b:dnia	5@]:O
b:do	g4TY*
b:dob	9=.8}
b:doc	>NHMe
b:doctor	@L?Ce
b:document	7BA]W
b:does	bHF@K
b:doesn't	cN?a/
b:dollar	bD++S
b:domain	>IZ>P
b:don't	&EaGh
b:donation	@DA7j
b:done	<9LKb
b:door	J>J,_
b:dos	jNFA7
b:dose	&:4aX
b:double	/@,a]
b:down	P>JAY
b:download	>M]]3
b:dr	?A2,r
b:draft	VA1NR
b:draw	O=GQV
b:drawn	f=<HA
b:drink	9LO?a
b:driv	/EPZR
b:drive	5B_IN
b:driver	CJ:a]
b:drop	W5?a@
b:dt	aC?:K
b:dtap	CKHJa
b:du	;BNM[
b:due	_59i9
b:dues	X^62E
b:duty	aFC>N
b:décembre	?K@]L
b:déposer	WM>YD
b:día	A<a>O
b:dû	aLINA
b:dürfen	aMNO@
b:e	TN_K;
b:each	Va'WE
b:earlier	>JXUP
b:earliest	5H3Ya
b:early	%C6Dw
b:earn	2HE=i
b:east	UKG@R
b:easter	'HP_Z
b:easypayment	fKMO:
b:eat	?J<8k
b:edition	AFDEg
b:ee	?FB=i
b:eerste	>LIKd
b:effect	A=b/L
b:effective	E==9e
b:effectué	<H;@i
b:eft	OF@9a
b:eight	PH8<a
b:ein	[TXX/
b:einddatum	>>q;.
b:eine	aAW:C
b:einen	XJ>JV
b:einer	_JX;7
b:eingegangene	4EIJk
b:einlösbar	;F^;M
b:einschließlich	YHMS@
b:einspruch	DKCd9
b:el	R2NCP
b:election	3HM9b
b:electric	UJI>U
b:electrical	DKT<X
b:electricity	1BaQM
b:elle	8WO=T
b:elternabend	?G@XT
b:em	8AX?Y
b:email	9GT]I
b:embassy	QJB:^
b:emisión	>FB@e
b:empiezan	EKBBa
b:employee	DMKLa
b:employer	#E45~
b:employment	=ETAX
b:en	FHEaI
b:enclos	BK._S
b:end	H8f4C
b:ende	N?^<@
b:ended	<AH3f
b:endet	G3dN?
b:ending	KEe8F
b:ends	+5o1G
b:energy	_?@5M
b:engag	@LXEP
b:engineer	-A?Ua
b:enjoy	-Fa6^
b:enrol	LK<QV
b:enter	6HOYW
b:entgelt	<HEKb
b:entitl	5HUBd
b:entre	7J;U[
b:entri	nKL74
b:entro	d>N^%
b:entry	U@]KA
b:envelop	QM>:]
b:envelope	rL>>0
b:er	R@MWI
b:erfolgt	;KDGe
b:erhalten	2>;<o
b:erlischt	CFgE7
b:error	YNGY:
b:es	G;_MJ
b:essensgeld	?aGCI
b:est	P;NIU
b:estate	GI=?_
b:estimat	5DBXZ
b:estimate	8H1>r
b:estudio	BHHIa
b:et	5=>iN
b:eur	p;,"@
b:euro	P[*1W
b:even	Y>LDP
b:evening	ANHaE
b:event	?IP^G
b:ever	?LXFP
b:every	Z=;NV
b:everybody	ZJ>>R
b:everyone	MH7:e
b:everyth	YH78b
b:ex	4F:>j
b:exam	E@/dI
b:examination	GE,eL
b:example	7Co=5
b:exces	aI7EL
b:exchang	=F7Ch
b:exchange	8I2?r
b:exclusive	?NP?a
b:execut	AI@Bb
b:executor	RK?BV
b:exemption	;GgL=
b:exercis	6J6Aq
b:exhibit	<G<?i
b:exhibition	?I-@p
b:exigible	g>:G>
b:exit	?MAZR
b:exp	).l-A
b:expect	N65"g
b:expens	;JLMf
b:expir	54s+C
b:expiration	-:y0.
b:expire	70mU7
b:expiry	"6~/(
b:export	BKAKa
b:expres	GKHIa
b:extend	QE[5E
b:extension	[N?KV
b:extinguisher	FNeI;
b:extra	V9PVI
b:extraction	FLGKb
b:eye	=H.dV
b:f	X;T4K
b:faciliti	ALL<a
b:factory	8LdAE
b:factura	5H;_P
b:facturación	BMBHe
b:facture	GA+8h
b:factuur	DKDJc
b:factuurdatum	=A?Af
b:fahrzeug	?IT8Z
b:fail	2I:Ct
b:fair	MG6VZ
b:faire	bHX:8
b:fait	?E87i
b:faktura	=J=Bk
b:fall	e7T+>
b:famill	aHJL@
b:family	K@R6X
b:fancy	_N;SQ
b:far	8Jd?R
b:fare	HGY3U
b:farmer	TF<AR
b:faro	HM>Ce
b:fast	8I:[]
b:father	AMHLb
b:fatura	CKAEc
b:favour	XLX:P
b:favourite	>GIA]
b:fax	;LG>j
b:february	hEU78
b:fecha	VJ2SP
b:fed	<KEJh
b:fee	oJ-(I
b:feed	cL>HB
b:fees	~<@&,
b:fell	:EM:h
b:fence	9F:;l
b:fermée	GDCIa
b:fernfest	=?<g9
b:ferry	RK8:b
b:festival	MK<Fc
b:fetch	<DVaE
b:few	@LPD]
b:fibre	YA;BV
b:field	9LZ=Q
b:fifty	GNdMA
b:figure	V]<DG
b:file	3QFdT
b:filed	7HKaN
b:filing	ID3j8
b:fill	NA2aJ
b:film	9J>>k
b:fin	C5UUI
b:final	eKK@C
b:finance	LD?Dc
b:financial	=JNMa
b:finanzreport	EKELb
b:find	DIV;]
b:findet	BHFBc
b:fine	j@')C
b:fingerprint	6M=fK
b:finish	36m"L
b:fire	:Ef6G
b:firm	OEE<Y
b:first	[R0:W
b:fiscal	BM@Jg
b:fish	OIhM:
b:fit	SIa;F
b:fitt	L;.0k
b:fitter	OK9Ca
b:fix	_Fi6,
b:fixed	B@j3A
b:flat	9?VST
b:flight	5G/4{
b:floor	8H3Ip
b:flower	@M:bU
b:flu	:L6cR
b:fly	4BU[O
b:flyer	>L>Dg
b:flying	XF8<S
b:follow	T>'NX
b:food	4GENj
b:force	.C_.O
b:forecast	XK=CQ
b:forget	0JS7l
b:form	7?-nI
b:fortnight	Va5HC
b:forward	FF;bI
b:found	[B2>R
b:four	Q<PBU
b:fr	>JBc@
b:frai	CF;[V
b:fram	8C]=K
b:frame	FKhI9
b:free	5=RGa
b:freeze	PK?M_
b:freiburg	EIBEa
b:fresh	@FZAW
b:fri	Z:'a<
b:friday	L7MSO
b:friend	9Hf6H
b:frist	c=R:7
b:from	VL>:a
b:front	dIF;O
b:fuel	JGK9Y
b:full	e/Y@A
b:fully	7LaEO
b:fund	W6W&P
b:funeral	AD<:f
b:further	SB8SV
b:fällig	_.Dc1
b:fälligkeit	a399N
b:fälligkeiten	aEIIE
b:fünf	AJaDD
b:für	UEP<P
b:g	EAV6W
b:gala	LK@?a
b:game	7JACm
b:gaps	?MCFc
b:garage	Z@L4P
b:garanti	6DZEO
b:garantie	3>|.%
b:garantía	4Lq:/
b:garden	5:E,k
b:gas	;EKM^
b:gate	EB^'S
b:gave	<B^1Y
b:gaz	COINa
b:gb	;Em<6
b:gbp	>NCEd
b:geb	EIAGe
b:geben	?LZZ?
b:geboren	?B;@h
b:gebühren	a9EED
b:geld	i=5@?
b:geldig	9=Z9P
b:generat	@JC?e
b:get	a>ALJ
b:gets	u4N12
b:gett	:BG[Q
b:gibt	=K9Sa
b:gift	:Y-,i
b:gilt	QBY2M
b:girl	FJB>c
b:give	];QL=
b:given	W>G"]
b:giving	=GU;W
b:glas	FJ_?D
b:go	T]D<K
b:goes	N3E"d
b:going	L;Q9W
b:gold	=JLA[
b:gone	(Bb4V
b:good	D<cBI
b:goodbye	2F[AR
b:got	F6LSX
b:gp	GMBCb
b:graag	eE9a6
b:grace	vC<8%
b:grand	GOICa
b:grant	08d+Z
b:gras	KM=B[
b:grateful	fLG@:
b:grave	bN]N6
b:gravel	SI>BS
b:great	?LACf
b:green	8H_XF
b:gros	9F;Hi
b:ground	Za3<I
b:group	9JJ<b
b:grundsteuer	dGBE=
b:gst	8JA<o
b:guarante	)@u03
b:guarantee	0?u90
b:guest	4HF<j
b:guilt	aNGGB
b:guitar	ON?Ia
b:guthaben	4DAIn
b:gutschrift	8D?@k
b:gym	?T]DF
b:générale	DH=:g
b:gültig	1<Y*U
b:haben	FEU;Z
b:had	%V&Gz
b:half	r<*PB
b:hall	F=II^
b:hamburg	ELABa
b:hammer	;IFLe
b:hamper	3a<B_
b:hand	O:EPV
b:happen	i]=A2
b:harbour	V7R7R
b:harbourmaster	UKH@S
b:hard	;M<Dj
b:harold	@IDGa
b:harvest	6?>9n
b:hasn't	nM92L
b:hasta	R7TPE
b:hauptuntersuchung	7Dk.B
b:have	S=Q]A
b:haven't	KAfG=
b:having	SJ@a@
b:he	XD*GT
b:he'll	GI[4T
b:he's	gI>T:
b:head	PGD9^
b:health	,SEgM
b:hear	B?3aV
b:heard	8KY@S
b:heat	WBI6R
b:heater	>^EGR
b:hector	>KILe
b:hedge	8D6Qe
b:heeft	ACM<Z
b:held	X?"Ea
b:hello	,GaAX
b:help	fDE9D
b:her	O:0Bg
b:here	^CH@O
b:here's	AaCJL
b:hereby	IJ_@H
b:heritage	;HX;a
b:het	Y39OR
b:hexavalent	<EF=j
b:hey	@JTZI
b:hi	J7PSR
b:hiermit	SG6[K
b:hill	>J@@h
b:him	DA;R]
b:hire	[7X.I
b:his	H=JXQ
b:history	4DBCq
b:hiya	4EL=c
b:hm	[L?CM
b:hold	P;aS<
b:holiday	]I,+Z
b:holli	DN@Md
b:home	:?AJk
b:honour	OG]7D
b:hope	PL:6]
b:hospice	ID>^K
b:hospital	aD_1A
b:host	KIC;a
b:hot	>BU@S
b:hotel	a:*SL
b:hour	2D7Os
b:house	S@[AG
b:how	?KNXN
b:hrs	9GX^E
b:hurry	WC=;^
b:hut	SLX:J
b:huurcontract	@IfA=
b:hygienist	AI>[N
b:höhe	UH@AS
b:i	LP96f
b:i'd	yI7K)
b:i'll	KA01b
b:i'm	%G34~
b:i've	UK4=]
b:ich	gD2KA
b:id	8HHbS
b:ie	>D>Ae
b:if	T?Gg@
b:ignore	"G56~
b:ihn	aUZ86
b:ihnen	?:29n
b:ihr	"5pBE
b:ihre	H%fMJ
b:ii	FK:Be
b:il	H0VGT
b:ill	8MFW[
b:im	UE?@T
b:immer	TX?BH
b:importe	O^:4Q
b:impos	?HABg
b:in	W=FWN
b:inc	CGCCb
b:inception	VF8Aa
b:includ	O:LPR
b:income	CFJaP
b:increase	5F<Go
b:indemnison	7LLMh
b:indemnity	KLaJ=
b:inform	7MLXZ
b:information	<ac;<
b:ingresaremo	7MJCj
b:ins	FLGOa
b:inscription	?HKBa
b:inside	CLY@M
b:inspect	6C5>r
b:inspection	(7ZJU
b:install	=D5Ap
b:installment	X68HP
b:instalment	kR&2B
b:instead	9J.bb
b:insur	?BW5V
b:insurance	":s1J
b:insurer	3FK4n
b:intend	6NUGf
b:interest	U7I1X
b:internet	;GD?j
b:interview	<G/^V
b:into	=8>Jj
b:introductory	4EiD?
b:inv	;HADj
b:invit	>J9WX
b:invitation	DK4Ti
b:invoic	XL>?S
b:invoice	M<(2d
b:ip	CLMOa
b:is	[IU;N
b:isn't	bCQDC
b:issu	%?K0v
b:issue	A?I1c
b:ist	V4QUB
b:it	c?SL9
b:it'll	1aMRS
b:it's	U=eY1
b:item	7@?iG
b:its	2MW9a
b:jab	=I@[Y
b:jahr	ZSZ7=
b:jahresbeitrag	Nj<=1
b:jahresbetrag	cHKI>
b:jan	VCA=S
b:january	P<BPV
b:je	J7ZTE
b:jo	CCL;^
b:joan	QG@ZK
b:job	:IVA]
b:john	GNFMa
b:join	<A*/u
b:jonna	[KaF?
b:joseph	;L@Sa
b:jour	YD<:[
b:journey	>H]TE
b:judg	CLDDd
b:judge	WI8<S
b:judgment	7LFJl
b:jullie	=GRUN
b:jun	bA@@D
b:junior	aGBBD
b:junta	RD@BY
b:juror	>KAAg
b:jury	;EO9d
b:just	LJ=]R
b:k	J@a6N
b:kan	<F8f@
b:kann	DJCc9
b:karim	WJ=IW
b:karte	CI7Eh
b:kassel	FFCEa
b:kaution	[F;?N
b:kayak	;JTEW
b:keep	h:XE:
b:keeper	VL@KY
b:kept	KG;UZ
b:kerb	@Ja]8
b:kes	bE<EB
b:kestrel	@I?Q^
b:kettle	@K8aM
b:key	U@_J?
b:keys	FBjN8
b:kick	aD=@U
b:kids	O@?Ba
b:kindly	h?J]*
b:kitchen	>FGaM
b:kl	VH9AV
b:klasse	@G6ZT
b:km	<MHKc
b:knock	_H8CK
b:know	+Daf7
b:known	?L]KK
b:kommt	:>98m
b:komt	]I9TC
b:konto	c99?D
b:kontoauszug	DIFHa
b:kosten	aMHDA
b:kowalchuk	AEaED
b:kr	^H>GE
b:krijgt	9G<Bh
b:kropp	gH@H;
b:ksh	bD51J
b:kundennummer	BIAIc
b:kunt	aKBEH
b:kwh	8DaHO
b:kx	@LKH^
b:können	:IcX1
b:kündigung	6Fh;F
b:kč	cF<D?
b:l'échéance	ZI@IO
b:la	RAR;S
b:laat	;J?f>
b:laatste	EMCFa
b:labour	4Cb4L
b:lady	WM:BR
b:lake	AM?Af
b:lamb	[J8>U
b:lamp	;H:XZ
b:land	PD*Ja
b:landlord	R;//g
b:lane	LBB6d
b:lantern	AK@Be
b:laps	09o-@
b:lapse	:Bf<>
b:laptop	cIPI>
b:larch	MOaMA
b:las	3G.aa
b:last	FHaOG
b:lastschrift	:aDDS
b:late	[8?#U
b:later	_7LU9
b:latest	lA4N5
b:launch	=G8Dl
b:law	WLI?R
b:lawyer's	GK<?e
b:lbs	FKEEa
b:le	F8MCa
b:leaflet	HL:Jg
b:league	@KCDf
b:leak	:IVDa
b:learn	=N9aI
b:lease	<MdJB
b:leav	K3CLa
b:leave	ETUc<
b:lectur	>JIJc
b:ledger	^K>DH
b:leed	CL=Ef
b:left	G=^<M
b:leistungsdatum	<EBHg
b:lent	?M>Gf
b:les	YB,DV
b:less	YK9VK
b:lesson	J:G]R
b:let	G>]f.
b:let's	lIA77
b:lets	<LlC7
b:lettre	=Lh;:
b:letzte	cC>CC
b:letzter	_;I;=
b:level	CI^?K
b:levy	lD4>?
b:lhr	CH<m4
b:library	/@KVa
b:lic	FMALa
b:licence	,=w%<
b:licens	5IaNG
b:lieu	:G8S[
b:life	NLaa3
b:lift	S@4.d
b:light	aA;JS
b:ligne	X=6TP
b:like	oEIY)
b:likely	?MHKc
b:limit	I=F8a
b:limite	m@N?1
b:line	)?Y7W
b:lis	CH<m4
b:list	)?=aa
b:listen	CO;bC
b:litr	9NE4m
b:little	8EX5c
b:live	L>M7[
b:load	I@C3e
b:loan	bC?RF
b:location	dG[I9
b:lock	"9ad?
b:locker	*DaON
b:lodg	>6GaW
b:lodge	WI3[L
b:log	<NAYW
b:logg	:I7Hi
b:longer	JEaJ@
b:look	;82_a
b:loopt	7>[1Q
b:lorry	KFS<W
b:los	?I;>i
b:loss	6IMBd
b:lost	T@S;N
b:lot	fF5=G
b:love	VK?[C
b:lovely	JOJe;
b:low	@LQA[
b:lower	AMeB@
b:loyalty	FE5;k
b:loyer	_T:BF
b:ltd	KM;Fe
b:lucky	;J=Dh
b:lump	XI;IP
b:luna	DNdK=
b:lunch	:F@Cj
b:lyon	FIBFa
b:läuft	4=k6;
b:límite	fBBC>
b:m	A8e+J
b:maak	^J@V=
b:machine	=EGK]
b:made	??7Tj
b:mahnung	CJ?Gc
b:mail	=9OT]
b:main	>N@Bf
b:maintenance	X?:DT
b:mairie	]C@BO
b:make	i<BGC
b:maken	IH>aP
b:man	TG>:T
b:management	UE<UM
b:manager	=DTAV
b:mandate	4@?Wg
b:manufacturer's	HKBJa
b:mar	U=8=V
b:margaret	VFe8=
b:marina	<IQBU
b:marine	ANDHe
b:mark	BGB<g
b:market	SIZ@E
b:marri	<D:9j
b:mars	YF:?R
b:mart	BK@=i
b:match	;H78q
b:maternity	;JOJa
b:math	<JO>_
b:matrícula	gF>0H
b:mattres	:J:<j
b:matur	NCZ<K
b:maturity	?8l4;
b:max	BLEIe
b:may	F<O^J
b:me	a>%NK
b:meal	aJLZ?
b:mean	aTaX%
b:med	?GTDR
b:medical	2COmC
b:meet	H<*Ma
b:member	]QM1J
b:membership	"=k0E
b:mend	@MS?Z
b:menu	3@4Qk
b:merci	^E5f.
b:met	C=KRV
b:meter	5?>Kl
b:mi	N@73]
b:mid	JOBHc
b:midnight	T?]2H
b:miete	dY9E2
b:might	dJ@;J
b:mile	6@aBL
b:milk	7KBGm
b:mill	UDJ;W
b:mine	?MEaD
b:mini	BJCMd
b:minimum	IEpD@
b:minorée	eNJH<
b:minut	3B5Wc
b:minute	;K=Ra
b:mir	_J@X7
b:mise	;F=?m
b:miss	k<0JC
b:mit	(XaX@
b:mm	GMAGa
b:mobile	F:S9^
b:module	<I<bF
b:moet	aH9Y8
b:moira	@@L>[
b:mois	;J]a?
b:mon	O?,nC
b:monday	S<4Qa
b:money	{:0)<
b:montant	6mCE=
b:montenegro	>IJIc
b:month	O^a<?
b:month's	U;8=d
b:monthly	dLQ0=
b:more	2AaJa
b:mortgage	R8K,V
b:most	CM>aM
b:mot	2@q+H
b:motion	?IBbJ
b:motor	.FZER
b:motorway	7aRHQ
b:move	7=EaX
b:moved	&@9Yk
b:mr	T:*XX
b:mrs	H;9Cf
b:much	.GS[Y
b:mulhearne	;D:En
b:multa	YJ?<S
b:mum	AGDFa
b:mumbai	JMJGa
b:museum	9GGKb
b:muss	ZC]9<
b:must	a;YQ9
b:my	S=CQS
b:möchten	LKR[9
b:möglich	=GXPR
b:müssen	S^GI:
b:n	Z=S6L
b:n'est	aIWD7
b:na	PFb@9
b:nach	R@[S?
b:nacimiento	FIDCa
b:name	57EhR
b:named	dMG<B
b:namely	cNJI@
b:national	@LEEa
b:natural	DMfB;
b:nature	BJFIa
b:nct	ENdG>
b:nd	L[:IP
b:ne	(B_5^
b:near	EM<Dg
b:nearly	;LdKJ
b:need	a9Pb/
b:needn't	8L<Bj
b:neft	BKJKa
b:neighbour	6K<?l
b:neighbour's	CK1Bp
b:net	a>8;K
b:nets	UH:@T
b:netto	aJDI>
b:neue	UHXN;
b:neuter	DM@_E
b:new	5YCLa
b:niet	7Ka<X
b:night	R?>MX
b:nine	FD9Cd
b:no	C9GHg
b:nog	OHU=R
b:nominat	<HIIe
b:nomination	2H:dG
b:non	OG7@^
b:noon	XARa;
b:normal	PDT6]
b:normally	8K99k
b:northbound	IMHHa
b:nos	?K;?i
b:not	L9VNO
b:nota	FM?Df
b:note	I>=,g
b:noth	?=E)k
b:notic	<Fa;O
b:notice	/=UK_
b:notre	[I_C9
b:nov	DLDJb
b:november	ENFIb
b:now	Z<LAK
b:nr	5E[DS
b:number	X:H]E
b:nur	7?S.b
b:nurs	^NSE?
b:nurse	:IHIa
b:ny	eDMK=
b:nächste	:;S^@
b:nämlich	ZM]K:
b:née	FJCEa
b:o	V?I2V
b:oa	BMIKa
b:objection	,I5x/
b:oblig	INC?a
b:obra	=M_CH
b:occupy	FNbH>
b:och	?GTDR
b:ochoa	aK5GS
b:oder	_KC[9
b:oduya	EMW_;
b:oe	DMILa
b:offence	3I8Au
b:offer	%@'N~
b:offert	YD4:Y
b:office	Q>.bP
b:officer	8JL^Q
b:offre	6E:Al
b:ohne	^FV8B
b:oil	LF>WQ
b:old	,;M8i
b:olmo	@MTFR
b:oluwaseun	FF>Bc
b:once	aF[O:
b:one	gDT>?
b:one's	6E=<p
b:online	U:<bA
b:only	A;[TM
b:op	G?QDY
b:open	?><Xc
b:openstaande	SIF@U
b:operation	NI=QY
b:opt	;F7g?
b:optician	FMbFC
b:option	NN>WQ
b:or	a@ECP
b:orchard	=LICf
b:order	KQ;7a
b:ordinarie	i?KI7
b:ordinary	7F8<p
b:organ	FJ@?d
b:original	6I9Sf
b:originally	9KJIe
b:orlando	INWa7
b:other	O>QLN
b:otherwise	a_^9+
b:ou	RM?a5
b:our	K>";~
b:ours	;HQAa
b:out	:MbEP
b:outage	DJ4?m
b:outside	4JT6X
b:outstand	fF4Q;
b:outward	BJE:h
b:overdraft	5FcFP
b:overdue	SJ<5e
b:overpaid	SN=IY
b:overpayment	Ia?<O
b:overtime	2JAb_
b:owe	b<)1S
b:owed	]?43N
b:owes	3K<?m
b:own	;GBV^
b:owner	a@*LM
b:package	OCe>9
b:paga	aE>]+
b:pagamento	AFGHa
b:pagar	mKD>1
b:pagará	ZK<?Q
b:page	=CEaU
b:pago	_859M
b:paid	U=K/^
b:paiement	cD?BC
b:paint	YI1;_
b:painter	<G9:j
b:pair	BK?Ci
b:pan	DMAHa
b:panel	CN;Ch
b:panto	GF;8g
b:paper	,AaSN
b:par	D=@VY
b:para	WA<YF
b:parade	?J<Bh
b:paragraph	@MF_G
b:parcel	BE/Nf
b:parent	O=O"^
b:parish	bIQ7C
b:park	L=FaJ
b:parkeervergunn	HHdF7
b:part	m0;"I
b:parti	NFN<W
b:participation	aHJL@
b:partir	:]AAZ
b:party	6A3Xf
b:parvenir	aHQ7?
b:pas	JAZ4Q
b:pass	*5v)A
b:passenger	BNJEb
b:passport	"=GhT
b:password	@BU>R
b:past	]Bd76
b:patient	R@D0]
b:pawn	bMADE
b:pay	|A("H
b:payable	m5")L
b:payer	aDI6D
b:payez	b:84J
b:paying	f=5AF
b:payment	ia""K
b:paynow	eEA7B
b:payout	2GAHl
b:payroll	5A>On
b:pays	M://d
b:peak	=HDGi
b:penalty	_D94L
b:pencill	?MD3n
b:pensión	BJFKa
b:people	3CRXY
b:per	ZTJ2J
b:period	AB[@W
b:periode	EL8Gm
b:periodo	OE,9e
b:permanent	JN?Fc
b:permission	7HUNU
b:permit	/A~I)
b:permitt	;MRCa
b:personal	@GCAb
b:personalauswei	ILaG@
b:pesa	XME@R
b:pfizer	BDE>c
b:pharmacy	>FBHf
b:phil	>OMa>
b:phone	QB@VU
b:photo	BC6aS
b:photograph	3I9m@
b:piano	SFG;U
b:pick	2aAXa
b:piece	@KFKa
b:pink	aMF[9
b:pitch	SJkC2
b:pizza	?JBHc
b:plac	9>.Xa
b:place	N>_FG
b:plakette	?Li@5
b:plan	DKqN4
b:plann	<].8^
b:plant	;H99k
b:plate	4D];S
b:play	KEU9R
b:plaza	=KFDe
b:plazo	R=8^J
b:please	a=Id-
b:pledge	l=8B:
b:pls	eHBO:
b:plumber	EGB>b
b:plus	T=VGI
b:po	<DOAa
b:point	*<4Pl
b:police	>OSa;
b:policy	">mHF
b:poll	9F88o
b:pontoon	OJ?Da
b:pool	/AQ2a
b:por	]@CZD
b:port	@FK;^
b:portal	;F6eM
b:portfolio	@GDYP
b:portion	gH9=S
b:porto	]E6?N
b:portrait	@IC=f
b:pos	=M@Fi
b:position	>JXFU
b:possession	4CgAA
b:possible	jO@D8
b:post	C>:U_
b:postal	@LcW@
b:poster	@J[]?
b:postmark	c>82N
b:pot	TEA<[
b:potato	TJF>Y
b:pottery	?EIB_
b:pound	aJ?:H
b:pour	<7W^K
b:pouvez	<J^V=
b:power	J@a0I
b:practice	V@X;J
b:practis	EKbFA
b:pre	0CScK
b:premier	eIIG=
b:premis	0Em:?
b:premium	n4H3@
b:prend	<D]>I
b:prepaid	K?QWO
b:prepar	1C5:w
b:prepayment	_I<EP
b:prescription	BCU=U
b:present	DSv6:
b:presentation	ENJc>
b:president	=J@Cg
b:pressure	CL?Dd
b:prestaçõ	i@JJ8
b:previou	)B*@~
b:pric	1F:1r
b:price	FG;"o
b:primary	ANBEf
b:primer	7KEEg
b:principal	YM7XJ
b:print	L:B9_
b:printemp	AL@[N
b:prior	aL@JF
b:private	EH@@c
b:prize	/F67s
b:pro	i<8@F
b:probation	EN:Gh
b:process	2E7Av
b:prochain	I:4aH
b:produc	AKFMd
b:product	4Gh>@
b:professional	KLaJ=
b:program	BNY@S
b:project	TB?BY
b:promis	RA3.a
b:promise	>Lm=4
b:promo	AK8Gj
b:promoción	3I6Cn
b:promotion	?H0Ep
b:promptly	<N[XH
b:proof	6F1n;
b:property	Y</:a
b:protect	1Gj5A
b:protection	IFr<0
b:provid	hLHH;
b:prélevé	5oCH1
b:prélevée	9dFGC
b:prélèvement	jT7A8
b:prélèveron	aVH@7
b:prévu	I?8XV
b:próxima	7BP:_
b:public	1[9@c
b:publish	:@=<n
b:publisher	<KACe
b:puede	NG:l,
b:pump	H@XQL
b:pune	KOEJa
b:purch	BNOOa
b:purchas	MCF@]
b:purchase	;<R=b
b:purchaser	gK?E<
b:put	[3+]L
b:période	@JUIQ
b:póliza	5DK;b
b:q	VH=:Y
b:quarter	Z9;0U
b:quarterly	;;ZDa
b:quay	9J?Ce
b:que	a=HKA
b:queda	7F<En
b:questionnaire	8K:p2
b:qui	;JaAV
b:quid	dJ>6D
b:quiz	<HDEf
b:quot	8N@Hh
b:quotation	6F4<q
b:quote	Z=0?]
b:r	ZA*@Y
b:rabi	0@QbE
b:race	TE62^
b:raffle	7L=cZ
b:railcard	DFeE>
b:rain	9J8?n
b:rais	/C;Yl
b:ramp	FNFMa
b:ran	?J0Dp
b:rata	TH>BS
b:rate	V8X/O
b:rather	PKZS8
b:rating	]L=JL
b:raty	jCDA7
b:ravi	OMC8X
b:rawcliffe	WJ@AV
b:ray	BHW@U
b:raymond	aG9CM
b:rd	VV66O
b:re	LA4O^
b:reach	Q9NUL
b:read	49<Yc
b:reader	DEb<B
b:ready	6N%Se
b:real	ZC>[A
b:rear	aKFGE
b:rebate	BD6:j
b:recall	@I8@h
b:receipt	RA(N]
b:receiv	H6+Fl
b:receive	HBN/_
b:reception	]NI@O
b:recevrez	?KGBf
b:rechnung	UH;DV
b:rechnungsbetrag	KDD?]
b:rechnungsdatum	7D@Ck
b:recibido	4FAFi
b:recibirá	=NGDf
b:recibo	Y177X
b:reckon	HKK=a
b:reconfirm	ANb=K
b:record	F@JJ]
b:recovery	^M>@N
b:red	@N_a6
b:redeem	AAS2^
b:redirection	KNaMB
b:reduc	UJ]@B
b:reducción	bIDD@
b:ref	7EQBa
b:reference	PG>XQ
b:refill	<KL=a
b:refresh	;Gm:2
b:refresher	7GS<Z
b:refund	#:)K~
b:refus	[Eg>2
b:reg	<IA<p
b:regatta	NH@@a
b:register	;4<cY
b:registrar	WKBR?
b:registration	^8W.E
b:registry	RK=WM
b:rego	D@d5J
b:rehearsal	OG;OY
b:reimburse	RI2B_
b:reimbursement	8L?@k
b:reiseversicherung	AFW@Q
b:reken	9K>Al
b:releas	@A.:l
b:release	GI>@d
b:relevé	5>:7n
b:remain	[aS*C
b:remainder	iJK=9
b:remboursé	:K;?h
b:remind	ULcE7
b:reminder	,F3Rk
b:remit	jA*,I
b:remitt	YC?=P
b:remov	?CSGa
b:ren	<IWDP
b:rendez	RL=<[
b:rendre	NB5h1
b:renew	KKb7E
b:renewal	47h"P
b:renouvellement	?M<YQ
b:rent	dJ79N
b:rental	FX_M?
b:reopen	;D5;m
b:repair	'AC1o
b:repay	aI8<K
b:repayment	y4(34
b:repeat	EGW@U
b:replac	3DM9j
b:replace	YDO6U
b:replacement	ZE19Z
b:reply	'?#Za
b:report	@>CYa
b:request	W6"cO
b:requir	Q6m&;
b:reserv	9MLSZ
b:reserve	<M?=i
b:residence	@HZ>M
b:resident	3DP4]
b:respect	?OaMK
b:respond	?I?@b
b:rest	l>B(E
b:restart	7JE?m
b:result	2AF0m
b:resume	CKCAe
b:retail	EMFKb
b:retest	AMWf4
b:retir	@I<Ai
b:retirement	>GFJg
b:return	&7&na
b:rev	=D@Bf
b:revenue	XE;=S
b:review	"7"V{
b:reward	FIEIa
b:reçu	2?D?q
b:reçue	8IY=U
b:riding	PJ>@W
b:rijbewij	FIl@3
b:ring	QF/cE
b:rise	J<AJa
b:river	:JXXJ
b:road	B?QKV
b:roll	?HCZS
b:roman	@LHEc
b:rond	XB@BT
b:roof	4>MIa
b:roofer	[KA@O
b:room	M<Sc?
b:rosslare	JNGCd
b:rota	4H:Y_
b:round	P?+Ee
b:route	FJ5Ik
b:router	@KE]N
b:row	aJQ>F
b:rs	]J,AQ
b:rsvp	5B5eF
b:rt	AICFf
b:run	O4UMM
b:runn	:JPG^
b:runs	AI_+M
b:règlement	mB5><
b:régler	oA-2;
b:régulariser	aMEI>
b:réparation	bMMN>
b:résilié	<F<Fe
b:rückzahlung	7IJLj
b:s	S4]a:
b:sa	?LTH]
b:sacco	kF>F5
b:safe	V=X;I
b:safety	=IfA?
b:said	fH6LA
b:sail	@>[7N
b:salari	CMENa
b:salary	?S,@g
b:saldo	O?6:_
b:sale	4A"9~
b:salt	>K:[a
b:same	PI8O[
b:sampl	EI@=e
b:sample	AG:W_
b:sans	dCEZ<
b:santé	@L6a]
b:sarà	6H<Ck
b:sat	A9=dM
b:saturday	Z;;ZI
b:save	6HBFl
b:saved	8aBGY
b:saver	8GeBA
b:saving	B]D7Z
b:saw	:L<Gn
b:say	W[@]8
b:saying	9NGHi
b:says	[7RW?
b:scadenza	Q]^-3
b:scaffold	3F9:p
b:scan	1B-Ve
b:schedul	V].1J
b:schedule	Z4=a>
b:scheme	5CK7m
b:school	>8RH^
b:school's	WL>BV
b:scout	MIO>Y
b:scrap	TL<CS
b:screen	8EQWU
b:scrutineer	;M<k5
b:seal	3@VGT
b:search	>H9?i
b:season	C9YKR
b:seat	lF3Y:
b:second	~8%";
b:secretary	RCIa=
b:secur	PIV?L
b:security	HHI?_
b:see	d8R"K
b:seed	HA@6e
b:seen	HE8;k
b:seguro	KGK5]
b:seit	7C3>p
b:self	aM=CX
b:sell	8DK7g
b:seller	?F>;i
b:semester	PL>aH
b:send	D7<hG
b:senior	UBU:L
b:sent	2=)Zl
b:separately	JNKFa
b:sera	"f%#a
b:seront	MHD;[
b:serv	+DBQj
b:servic	/?OI^
b:service	G/SCX
b:será	8IR?Y
b:session	N;C[J
b:set	^54.Z
b:settl	RA3)f
b:settle	~@&%+
b:settlement	mA7>9
b:setzen	aFLMC
b:seven	_GL?I
b:sewer	NI9@Y
b:sg	JO@Mc
b:shall	DOV5X
b:shar	8B/Yj
b:share	O>L6V
b:she	)IPPa
b:shed	/KdGR
b:sheet	9I;hI
b:shelf	6I7eN
b:shelv	ANJLa
b:shift	NGR;V
b:ship	Z93=Q
b:shoe	8DDaT
b:shop	O9S-a
b:shopp	SL@=Z
b:short	<MWEZ
b:should	J=>WX
b:shout	7K<bM
b:show	OD6Ee
b:shown	@?9>o
b:showroom	HO<Lf
b:shut	S<MES
b:si	Q5>cC
b:sich	(CVaX
b:sick	?MaNZ
b:side	8I88q
b:sig	?KDGb
b:sign	;<?cU
b:signature	,:NFa
b:signé	?LBaN
b:sim	@MMJY
b:simply	LO?Mc
b:sin	aD=;J
b:since	"A9A}
b:sind	aI8XD
b:sing	=JA@f
b:singapore	3F9aK
b:single	@[UJG
b:sit	[L99]
b:site	GGg:B
b:sits	QIB8^
b:six	H:BaN
b:skip	@@V;^
b:skonto	bMEK?
b:slip	MFXn%
b:slot	-F5Ze
b:small	6G9Cr
b:snow	ON<Da
b:so	hETC8
b:social	5G@Ej
b:sofa	TH;B[
b:sofern	PLW?O
b:soin	HKFGa
b:soit	rE1R)
b:solar	>J<If
b:sold	&B--~
b:solde	=JFHd
b:solicitor	0D97s
b:some	@KB>h
b:someone	>NAIh
b:someth	5MXPQ
b:somit	LHdA>
b:somme	X[64J
b:son	:Ed:N
b:sonntag	@JABe
b:sont	FKBBa
b:sorry	VF8=W
b:sort	UI:9Z
b:sous	ZMXI@
b:souscrit	FMBIa
b:south	WJA?U
b:space	HNhH9
b:spare	7H:8n
b:special	:J2?s
b:speed	IK8Eb
b:spend	(?cHS
b:spent	Q@e68
b:split	aMLN@
b:sponsor	<G;[]
b:sport	JFA9d
b:spot	UMa>H
b:spread	c=AHJ
b:spring	R:93_
b:spätesten	P;[BK
b:square	PKF@U
b:staat	.F7:t
b:staff	4>?Lh
b:stair	AMDaD
b:stairlift	@JTER
b:stairwell	8FNCa
b:stall	1IS@]
b:stamp	ZB]9A
b:stand	P8LOR
b:standard	AGS@X
b:start	>A:Mj
b:state	JAZ>O
b:statement	1B.J~
b:station	0I;Xd
b:stationnement	:IGIf
b:statu	6EdAI
b:stay	J:X+X
b:steigt	?HADd
b:step	YH;_=
b:sticker	<?c8H
b:still	a<BKK
b:stitch	:E:;m
b:stock	;G8Dh
b:stood	@MA]V
b:stop	H6jR6
b:stopp	.E]IY
b:storage	9@fX=
b:storey	MNALa
b:street	%?IPd
b:strike	3B0Ay
b:string	;HaHJ
b:stub	aKMQ9
b:student	<7Z+Y
b:studio	TE[5D
b:study	HNdF=
b:su	BEmBB
b:submission	>J9k6
b:submit	9J;cN
b:submitt	AE6cN
b:subs	XCZ<E
b:subscription	JXs/,
b:such	QJ;A[
b:suite	9KAJk
b:sul	6EAGk
b:sum	nY9&:
b:summary	6?7Eq
b:summe	W>A:R
b:summer	N<._Z
b:summon	9M=[X
b:sun	7@0aM
b:sunday	_9"RR
b:supper	3C6Ok
b:suppli	GNcG>
b:supplier	HI<9b
b:supply	8K69s
b:support	<Ce9F
b:sur	DYCd=
b:surcharge	cE89E
b:sure	jKA6:
b:surgery	SF83_
b:survey	CJ=aN
b:suspend	9IICa
b:swap	MB3YT
b:sweep	<LGAf
b:swept	ELEKa
b:swim	CMR>W
b:swimm	=HJ=a
b:switch	";_TS
b:syndicate	E@HAa
b:t	O@X@K
b:tab	jJBC;
b:table	FE4XV
b:tablet	@Ea]<
b:tag	2^c?B
b:tagen	YK>DP
b:take	bV4?M
b:taken	Ke89U
b:taking	W>7[G
b:talk	.EN:i
b:tank	XA]N;
b:tanvi	>IZEN
b:tap	QHF@Y
b:tard	U?NPJ
b:tarif	9FEGe
b:tariff	9Ad:G
b:tarjeta	R>lA-
b:tarn	>JBaH
b:tast	5D<>p
b:tax	T;P4W
b:taxi	IDX9Q
b:tb	;I[FY
b:te	[:2/X
b:tea	DH;YX
b:teacher	7IKWV
b:technician	?F;@f
b:technique	ALa?B
b:teilbetrag	O:BDU
b:telephone	H>8=a
b:tell	"DWs6
b:temporary	1Hc8J
b:ten	D9U0a
b:tenancy	8>f<H
b:tenant	3;B]a
b:tenant's	<G[:S
b:tenth	iJ7?<
b:term	O<b4J
b:terme	GJiE7
b:termin	X=41W
b:termina	LBT9Q
b:terminat	2=s26
b:terminate	6AhR=
b:termine	??X?R
b:terminer	hDFC7
b:terrace	;I>WT
b:teruggaaf	<KMOd
b:test	";FPg
b:tetanu	EHS?a
b:text	1FT^H
b:than	V?EUF
b:thank	H>/;i
b:that's	h>aC+
b:theatre	7EP?[
b:their	L?,ZZ
b:them	K<ZTF
b:then	O0%a_
b:there	;?PDe
b:there's	DH6:g
b:therefore	b?J@I
b:these	Y<a>A
b:they	D;bHB
b:they'll	7HMj5
b:they're	cIQZ4
b:thing	>IRe@
b:think	:L2p=
b:third	nA,U6
b:thirty	XH^?<
b:thornaby	FG@Fa
b:those	cBPEA
b:three	d<G/H
b:through	L7h2F
b:throw	@NDHc
b:thru	16_5O
b:thu	;F>aU
b:thur	HB50f
b:thursday	Z;IQF
b:tick	_N@Z:
b:ticket	/=YQT
b:tiene	QES<M
b:til	:I_@Q
b:tile	?NZ<R
b:till	N7^:M
b:time	fF<JI
b:timesheet	<HBaP
b:timetable	7F3=p
b:tin	VMKX@
b:title	;H9:s
b:titre	<GR<X
b:to	L=WZK
b:tod	GO>Md
b:today	JBV5Z
b:together	VQb<;
b:told	DH/Hk
b:toll	9aNVP
b:tomorrow	QE=;]
b:too	IC:aM
b:took	/C]7^
b:top	ObG2J
b:tot	=2OJZ
b:total	V/97W
b:totale	Va:C:
b:tour	3H4;s
b:tourist	OL_J=
b:tournoi	6G:?j
b:toward	5JWcG
b:town	MD4Fa
b:toy	VL@UK
b:tractor	bF;ME
b:trade	>D_6K
b:train	8Ca.X
b:tram	;JNG[
b:tran	=G=Ei
b:tranche	gG8H>
b:transaction	IB9:e
b:transfer	_8K)O
b:transferr	BF=Cf
b:transport	GZ@CQ
b:travaux	DMEFc
b:travel	9<aDP
b:travell	AH<<g
b:treasurer	^@K1K
b:treat	0IB<j
b:treatment	7EPaJ
b:tree	;D?YV
b:trial	K:W6N
b:tried	?MKMd
b:trimestre	RA@CT
b:trip	<>ZHP
b:trout	ML9?d
b:truck	9G9Ag
b:trust	KH]=J
b:truste	VLC@Q
b:try	a967M
b:tu	FGs:,
b:tue	9D9aL
b:tues	cD7a?
b:tuesday	G9?]Q
b:tuition	hIB=?
b:tuned	6JILk
b:tuo	=GV;T
b:turn	VBW/N
b:tv	:K9Cl
b:twelfth	R]ZC4
b:twelve	=G^CM
b:twenty	OL]?L
b:type	5?8Ao
b:typed	FMGAc
b:tyre	@GQAW
b:u	b4AHL
b:uitbetal	6@=Fl
b:uiterlijk	d3DW6
b:uiterste	V;<AP
b:um	YBZN/
b:umlage	eMNN;
b:un	DJZ@L
b:und	S>T7O
b:under	T9Y*J
b:une	>MA[R
b:unfit	MN@Ma
b:unit	<>cHJ
b:university	8D]BO
b:unles	w[a)"
b:unpaid	g7+4H
b:uns	;DYe+
b:unser	FIX=T
b:until	>8fJJ
b:unus	<J@^Z
b:updat	5AT>^
b:update	H@/Va
b:upi	JKC@a
b:upload	/K4wA
b:upon	[K[F@
b:upper	DKDEa
b:upto	_@d75
b:ur	D=k:E
b:us	P<IbB
b:usage	AK@Dd
b:usd	VDR;N
b:use	>6iCJ
b:used	">f,]
b:user	EK<Cb
b:using	5Jb<R
b:usted	iCD8G
b:usual	_?>DK
b:usually	CMF?a
b:utbetalinger	5EHEi
b:utbetalningsplan	5IJIi
b:utrecht	AE=Ae
b:uw	#&lOG
b:v	DA>X[
b:va	;FKZM
b:vacacion	:L;:i
b:vacat	9Jg:A
b:vacate	=NdO9
b:vaccination	2>Wi@
b:vaccine	<KDJi
b:valable	7@]5Q
b:vale	<FSSP
b:valentine's	DJDAa
b:valid	+9d8P
b:validity	55oB3
b:validité	=Gg=<
b:valley	<H<Di
b:valuation	6D6^X
b:value	;=DYZ
b:van	>7RM^
b:van's	?M^HI
b:vashti	fEII:
b:vehicle	8AjK=
b:vence	WEl:,
b:vencimento	Pa9CB
b:vencimiento	YT_72
b:vente	DLBFb
b:verification	KNBGd
b:verliert	HJaJ?
b:verloopt	;B]<K
b:verlängert	?K]>P
b:vers	:E<WZ
b:versare	iHBG8
b:versement	M;=6[
b:verser	jJAH7
b:versicherungsbeiträge	bHJJ?
b:versé	8DACl
b:vertrag	7@W>Q
b:vertragsende	:A^<F
b:very	IA:g5
b:verzoeken	bKJE=
b:vest	BOBNc
b:vi	=G8>n
b:view	9IA=h
b:vigor	<FK=a
b:village	4GaRL
b:virement	0@:Aq
b:visa	MHM3X
b:visit	7:JBl
b:void	8>hMA
b:vom	6C@<r
b:von	SOR3N
b:voor	P4CcC
b:vor	UD6>Y
b:voraussichtlich	8G]DP
b:vorauszahlungen	mHJB4
b:vos	S:6_H
b:vote	#F9pR
b:voting	;H8Dk
b:votre	5Oi@I
b:voucher	2C8Om
b:vous	L.TXJ
b:voyage	>KUHX
b:válida	1>a9M
b:vóór	@0Wi3
b:w	G:LbD
b:wage	V11SS
b:wait	SD;Ha
b:waiv	RNFa7
b:walk	.Ja<K
b:wallet	[BE>T
b:want	g;MQ1
b:war	WG?ER
b:ward	:D7>p
b:warehouse	DNHGc
b:warranty	';w)7
b:was	%A3A~
b:wash	<FR:a
b:wasser	aDC?D
b:waste	D<K>c
b:watch	>CI8a
b:water	MTT/O
b:wattle	JK<Ad
b:way	:Z4P]
b:we	aL1;[
b:we'll	Rk"AM
b:we've	;APTW
b:website	RLeE7
b:wed	V?0h8
b:wedd	NB9L]
b:wednesday	RA:XP
b:weds	SG@a@
b:week	YD@HR
b:weekend	2E/5w
b:wegen	FMDNc
b:weight	=KFEe
b:welcome	:I1^[
b:well	7aW8Q
b:wenn	gDV8,
b:went	6?0@v
b:wer	RG:YL
b:were	=F:3v
b:what	Si#^5
b:when	zJ2>=
b:whereof	CMFGb
b:which	VOIa?
b:while	9MSBZ
b:whitlock	<D?Ij
b:whole	WIV:M
b:whose	lKA@4
b:wie	HUO3S
b:wij	c<*XA
b:will	:YR5a
b:wind	;FY?O
b:window	G?M/^
b:windscreen	RJi?7
b:winter	S<<3]
b:wiped	9H[CN
b:wir	Ra@DH
b:wird	>aF/V
b:wish	ZNcR1
b:withdraw	DB7i@
b:withdrawal	hD<H?
b:withdrawn	J>UAR
b:withhold	KMX9V
b:within	M>,Ma
b:without	^54aJ
b:witnes	?LCFf
b:woche	aL@>B
b:wochen	eGa:0
b:wohnung	>JWFS
b:won	?LBGg
b:won't	D=O)b
b:wordt	U<08b
b:work	);[,g
b:worker	;KTFY
b:workshop	9I>Bf
b:world	CMEBc
b:worm	CE<XU
b:would	_?7ML
b:wren	JH<?b
b:writ	/JYb7
b:write	+JQl;
b:written	F?AVZ
b:wrong	0L8nL
b:wrote	5L:Ct
b:wurde	8D8:n
b:wurden	BKGFb
b:wypłaty	6FGEi
b:x	6DW:[
b:xx	SVD>O
b:y	B=PTU
b:yard	GM5Gk
b:year	NIf?@
b:year's	@<ORW
b:yearly	Y=S6L
b:yellow	>KY[G
b:yes	:K9Ge
b:yet	;NTRP
b:yo	:AN<a
b:york	eDMK=
b:you	J?eHN
b:you'll	1:V'm
b:you're	Q:Wc8
b:you've	WV8aF
b:your	<CxHD
b:yourself	ZG9[<
b:yr	HOaS:
b:z	ZDF?M
b:za	4C7]T
b:zahlbar	h8'(G
b:zahlen	]B82W
b:zahlung	bB.8L
b:zahlungsziel	j=BB7
b:zaterdag	BHD>e
b:zeit	ZJWJ@
b:zeitraum	OG4Ee
b:zero	^J_J7
b:ziehen	Qg=?4
b:zinsen	<NHEf
b:zone	AFa5V
b:zu	kC28?
b:zum	H?MTS
b:zur	:?4Vc
b:zusätzliche	CLMOa
b:zwei	fCE/D
b:{x}	K@eBP
b:¤	jW.2P
b:ª	VI@BS
b:º	JMAa>
b:à	dDVS/
b:è	REP9R
b:échéance	RRM4L
b:été	;<7>s
b:über	4DFCj
b:überweisen	Z<4*[
b:überweisung	S>3-]
b:überwiesen	D=INf
bb:# #	6?M9l
bb:# %	RBR2S
bb:# .	>7XUO
bb:# :	Z<k:8
bb:# a	WYY/B
bb:# abc	;G[DK
bb:# actual	GMJLa
bb:# al	6L<aF
bb:# am	8?g[<
bb:# and	a@>LJ
bb:# are	ZLbC8
bb:# arriv	EMEKa
bb:# as	UN@KX
bb:# at	UGQ?L
bb:# b	"<^OM
bb:# back	CG;+i
bb:# before	aC'UF
bb:# bill	/JXJV
bb:# bis	?MD[V
bb:# bought	@KBMg
bb:# by	vH%;8
bb:# cad	CKIMa
bb:# can	PMfH5
bb:# card	:GTJX
bb:# cash	>HLMe
bb:# charg	06BKs
bb:# check	9KHKi
bb:# clos	cOKM?
bb:# come	VX7JI
bb:# credit	3GEKp
bb:# date	>G3At
bb:# dated	;NJMg
bb:# days	];WI?
bb:# de	:JBMi
bb:# delinquent	cJIM=
bb:# devic	ELaND
bb:# dob	EL<Ke
bb:# dollar	hH01I
bb:# drop	9K@Bj
bb:# du	AMHLd
bb:# due	X:1VI
bb:# e	T9Ia?
bb:# each	O[D=N
bb:# easypayment	fKMO:
bb:# ends	@MjH8
bb:# eur	g?2/E
bb:# euro	Pa.1U
bb:# exp	@FBIa
bb:# expir	6FeHA
bb:# fall	aBWH:
bb:# fecha	>JCAh
bb:# finish	IOaNA
bb:# first	<LEMg
bb:# fitt	EN@Ja
bb:# for	XLL/P
bb:# from	VcJ<>
bb:# gb	@KaBC
bb:# goes	M=3F_
bb:# h	ZHP3L
bb:# has	aK68N
bb:# have	:NPFX
bb:# hour	?JS_H
bb:# hrs	9GX^E
bb:# i	5JDHl
bb:# if	aI>6M
bb:# in	GH2WX
bb:# interest	5MKOk
bb:# is	{QA9+
bb:# issu	7LVE]
bb:# issue	;OKOg
bb:# km	=NJLa
bb:# ksh	gF=I;
bb:# kwh	CKAKb
bb:# kč	cF<D?
bb:# l	KH5@a
bb:# last	QB,dE
bb:# leav	bH[I3
bb:# left	RH:Ha
bb:# mile	>MYIM
bb:# month	@0p3;
bb:# more	>K[HU
bb:# must	VG21V
bb:# nd	K]C=P
bb:# need	cMJI>
bb:# next	R=iD6
bb:# no	_I<:K
bb:# not	BNDJa
bb:# notice	BNHKa
bb:# now	bMHO>
bb:# of	JTQ0T
bb:# off	ZI7CR
bb:# on	Zp<K:
bb:# op	R9:HQ
bb:# order	9KBIn
bb:# out	e:<IA
bb:# p	GIa:H
bb:# paid	9D2Hm
bb:# payable	HC=@]
bb:# payment	mAJK6
bb:# per	aCWG?
bb:# please	cMMI>
bb:# post	=NEGh
bb:# pound	gMH@;
bb:# previou	AOONa
bb:# r	9KQH[
bb:# reach	<CXC_
bb:# receiv	(HHGx
bb:# rent	3LHLn
bb:# room	>KFKe
bb:# s	PE/YP
bb:# sat	SG@>U
bb:# setzen	aFLMC
bb:# shall	=CLGb
bb:# should	?J@ZY
bb:# so	IaQ5H
bb:# st	OV:aF
bb:# stand	MN9Hc
bb:# start	<J^HL
bb:# still	NJ?JY
bb:# tagen	YK>DP
bb:# taken	6AMLl
bb:# tb	>MaMV
bb:# th	LX(:Y
bb:# that	/KFHq
bb:# the	PG=aL
bb:# this	7H?Ik
bb:# through	aI58I
bb:# till	9I<Hl
bb:# to	p7"IC
bb:# total	<KNLd
bb:# toward	:NMaH
bb:# until	FH7Ce
bb:# up	mN@C3
bb:# usd	aMML@
bb:# valid	HM;Je
bb:# vom	BJ@Ii
bb:# want	fIOL=
bb:# was	L>7Eb
bb:# week	LFJf@
bb:# went	>J>Mf
bb:# were	/LLKq
bb:# which	PC:<a
bb:# will	PUA<T
bb:# within	:K?Ai
bb:# wordt	qHEL/
bb:# x	>IVGU
bb:# year	"Ce;J
bb:# your	:KfJ@
bb:# yr	<9i@7
bb:# {x}	8>h>J
bb:# ¤	^E(*V
bb:# ª	VI@BS
bb:# º	JMAa>
bb:% #	;MBMg
bb:% fixed	?NWMM
bb:% from	GN=Nf
bb:% off	QI4D_
bb:% ¤	7MaOI
bb:. #	U<[@F
bb:. bis	<M9aM
bb:. by	RMC^;
bb:. date	AK>Fe
bb:. on	VMd@9
bb:. ¤	_;?CL
bb:: #	RBX=N
bb:: clos	9JdC?
bb:: del	WJ:=Q
bb:: friday	9MB<o
bb:: from	3HfAA
bb:: in	VKaE>
bb:: invoice	6NKGk
bb:: it	=MlG4
bb:: last	2?ECm
bb:: mr	CLDDf
bb:: mrs	GLGAb
bb:: must	HK^U7
bb:: next	N?VSG
bb:: no	3I94s
bb:: on	?HFJf
bb:: our	@NFDb
bb:: pay	UH<BP
bb:: saturday	6I<YT
bb:: the	J[C'W
bb:: thursday	COFAe
bb:: to	CKZa>
bb:: town	=KKCf
bb:: tuesday	aNGEA
bb:: we	BXG<X
bb:: you	dCZ-9
bb:: your	f7_N-
bb:: {x}	RDk88
bb:: ¤	[P.:L
bb:; pay	cOIL<
bb:; the	T@^5E
bb:; we	VI<?Q
bb:; your	CMGDb
bb:a #	LFY2P
bb:a c	a=@EG
bb:a card	eOI9N
bb:a check	dI84L
bb:a cheque	iG?3B
bb:a copy	CMVc8
bb:a credit	GOELa
bb:a free	KM9Fi
bb:a friend	?La=K
bb:a head	aLBHE
bb:a little	5KU=e
bb:a m	9La>M
bb:a member	SKa@C
bb:a new	F?U5Y
bb:a partir	CLBBd
bb:a payment	m>DC5
bb:a photo	@N=g;
bb:a review	>NB^O
bb:a second	aIHHD
bb:a table	CNIe=
bb:a ticket	ALN;a
bb:a week	dAGE@
bb:a été	;<8@q
bb:aan m	<KMOd
bb:ab #	@F9Ig
bb:ab :	2fPB?
bb:ab dem	:C9Gk
bb:abc #	;G[DK
bb:able to	ML[7J
bb:abonará ante	<KGGd
bb:abonnement est	=FLFa
bb:about the	5LB]Q
bb:about to	BOaHB
bb:abrechnungszeitraum :	HO?Jf
bb:abrechnungszeitraum {x}	JNAIa
bb:abzug bis	bJDF?
bb:accept by	:LdT7
bb:accept until	^M<]9
bb:acces to	GNfD:
bb:account #	DAIKb
bb:account :	,>5Yk
bb:account and	Ja@IG
bb:account are	:JJ^P
bb:account balance	DMMOa
bb:account before	QLT9W
bb:account by	U4Q"Z
bb:account ending	L;KM]
bb:account for	M?:@a
bb:account from	XbJK4
bb:account no	DNa@@
bb:account number	gLGI:
bb:account of	<JLMe
bb:account on	[V*;K
bb:account to	aF9AL
bb:account was	?FMNd
bb:account will	CFYa6
bb:account with	a=AIK
bb:accreditato in	@MLM_
bb:ach deposit	7KNOh
bb:add it	fMGH;
bb:added on	>JIOc
bb:added to	JE>H_
bb:admitt :	HMEJb
bb:af op	BFaED
bb:after #	>O<Ek
bb:after your	<HEFc
bb:again from	CKH;h
bb:again on	ZR-&U
bb:agm :	>MMGd
bb:agm on	YLB@Q
bb:agreement come	GMjJ5
bb:agreement dated	CK>Ik
bb:agreement for	DMeJ;
bb:agreement is	BJ?Hk
bb:agreement made	JNF@c
bb:agreement sign	;I7Eq
bb:agreement you	8LYGV
bb:ahead of	aHABF
bb:ahead which	QNC]>
bb:aid course	CLEKa
bb:akela by	YNIR@
bb:allow until	<N@Fg
bb:along with	XHH<Q
bb:also bis	eLC@=
bb:am on	@BT_C
bb:amount :	@JJNb
bb:amount due	[AF<L
bb:amount will	@MMKa
bb:an die	OKD_9
bb:an end	:G]<N
bb:an extra	WN?XG
bb:and #	6J8Fo
bb:and a	4K2Pk
bb:and all	?OaIJ
bb:and come	ZLbD?
bb:and content	BKBIc
bb:and end	INeL;
bb:and ending	CNfN;
bb:and ends	FMaMA
bb:and expir	GOaL?
bb:and get	OOFa@
bb:and has	eOMM;
bb:and i	aK<HH
bb:and is	nBFZ-
bb:and it	PJE;]
bb:and it's	QObF<
bb:and labour	=LaEH
bb:and let	7OKgD
bb:and must	DM<Aa
bb:and no	lNCD7
bb:and now	9NfAW
bb:and on	jLKG0
bb:and pay	gH65G
bb:and payable	aLLL?
bb:and post	>PDf<
bb:and reopen	ENCGa
bb:and return	>MEWP
bb:and runs	JOhK7
bb:and send	2K6v/
bb:and should	PM9;e
bb:and tell	IO@aD
bb:and the	X=_b/
bb:and two	;I=S_
bb:and was	ENHNa
bb:and we'll	YA>a6
bb:and when	<bKLB
bb:and will	%CO=o
bb:and work	KObK?
bb:and you	VMT>J
bb:and your	GZ;XS
bb:and ¤	jKJM7
bb:annual meet	9HE3q
bb:another #	<MT>_
bb:ante del	O8KaA
bb:any day	SJ<8^
bb:any shop	gK>><
bb:any time	YF7QN
bb:anyth not	TLX<L
bb:appeal by	=KGPW
bb:appear on	7LDEk
bb:appli from	FD5Kj
bb:appli until	;Ih??
bb:apply by	=LBBe
bb:aprè le	>KgC9
bb:apt #	KOBMb
bb:are #	bNDFD
bb:are as	AKLNa
bb:are due	NF5[N
bb:are entitl	@L@Ke
bb:are in	@II9c
bb:are made	@OMGa
bb:are off	COJDb
bb:are on	.JPaH
bb:are open	?L=_H
bb:are over	[NZK;
bb:are paid	cOa=4
bb:are those	QN@I[
bb:are to	>L>X]
bb:are up	PLmD.
bb:arrear by	iMIB5
bb:arriv by	QJ>HW
bb:arriv on	3K?Jq
bb:arrive by	O@*KY
bb:arrive à	9EcAD
bb:as a	JHsY(
bb:as at	3G/C{
bb:as far	ANhF8
bb:as follow	?KJMc
bb:as from	6@aJK
bb:as of	)C5E~
bb:as on	DL9Jk
bb:as you	KJa@K
bb:ask for	VE:b=
bb:asked for	SA25W
bb:asked to	EO]@X
bb:asked you	9OLMg
bb:at #	RBqS*
bb:at :	GMGDf
bb:at any	ZH6^=
bb:at close	9K^IK
bb:at it	=KDXY
bb:at least	?HVKX
bb:at midnight	LHaAA
bb:at mine	?MEaD
bb:at noon	_GJ4K
bb:at number	>OPEV
bb:at our	2MXOX
bb:at the	fK@X;
bb:at your	EAEDc
bb:au plus	U?NPJ
bb:auction on	ANDDg
bb:auf den	<DeB>
bb:auf ihr	@JCHd
bb:aus :	<JHLe
bb:auszahlung im	?ILIa
bb:automatic top	<a9IN
bb:automatically on	[D:LR
bb:automatically to	@JKNb
bb:autopay schedul	9gGJ;
bb:autumn term	UJaGA
bb:available from	HH/Fp
bb:available until	?LJE^
bb:avant le	G3M^H
bb:avez jusqu'au	YF=W6
bb:avise ante	?LBd<
bb:away from	9>AHj
bb:b #	KIGh8
bb:b .	9HeA@
bb:b :	cMI;F
bb:b exp	ENkJ5
bb:b f	7IJLj
bb:baby is	7IC3m
bb:back :	6FB^R
bb:back at	7KZa@
bb:back by	EC)ZW
bb:back for	LMb>E
bb:back in	XLJZ?
bb:back on	a8KBI
bb:back the	BK4jB
bb:back to	=G>aR
bb:back up	:MJEf
bb:back with	>MB[Q
bb:balanc payment	bIMN?
bb:balance #	Y:>?S
bb:balance as	<IHNh
bb:balance at	6LDJh
bb:balance b	@MMOb
bb:balance brought	EMMJa
bb:balance by	^:EFL
bb:balance due	fIF@:
bb:balance is	TaHM<
bb:balance on	#A@H~
bb:balance transfer	ANmN5
bb:balance was	>ONOc
bb:balance ¤	U;IKQ
bb:bank account	2SWTU
bb:bank by	JB@L[
bb:bank holiday	a?@AH
bb:bank it	pLJC0
bb:bank on	ca5?5
bb:bank transfer	CF<>e
bb:bank will	t?9H2
bb:bank within	9JLaW
bb:based on	LN>Kc
bb:be able	ML[7J
bb:be added	JB=E_
bb:be asked	cEDEA
bb:be at	EHT8a
bb:be back	NJ/Jb
bb:be bill	m>9N6
bb:be by	aKG?D
bb:be cancell	AKlM4
bb:be charg	Xu"@1
bb:be claim	=aMVD
bb:be clear	kL@?6
bb:be clos	5EEDd
bb:be collect	/Q<7g
bb:be credit	N9:Dc
bb:be debit	]U>HA
bb:be draft	@MKNc
bb:be drawn	d@ALA
bb:be exercis	CNAHc
bb:be finish	;H@@f
bb:be given	iMF?:
bb:be grateful	aLIF?
bb:be hand	@F<aX
bb:be held	9IF]O
bb:be here	eLCAA
bb:be honour	aLLB;
bb:be in	^=M"V
bb:be includ	6ACLp
bb:be issu	@LWFU
bb:be left	YL;GU
bb:be lodg	UD0f2
bb:be made	XE;JP
bb:be mail	8K=>m
bb:be no	JMGJa
bb:be off	6FU:a
bb:be on	=68kJ
bb:be out	3B]1W
bb:be paid	i?"3O
bb:be post	BL=Fg
bb:be present	Z?@LS
bb:be produc	CLHNb
bb:be put	O>W]@
bb:be ready	=C;aN
bb:be receiv	gJ7N;
bb:be refund	;NFHf
bb:be releas	=KGMg
bb:be renew	8HaCL
bb:be replac	AMaAF
bb:be return	:JA_O
bb:be sent	AD:aW
bb:be settl	gK:6B
bb:be shut	?K;Jh
bb:be sold	ANBDc
bb:be spent	4Ig?A
bb:be submitt	FL;g4
bb:be taken	Lh4II
bb:be there	MEE=^
bb:be transferr	BF>Df
bb:be used	.?i5I
bb:be with	GB%Id
bb:beca de	BHHIa
bb:bedrag staat	9KJKe
bb:bedrag uiterlijk	cLHD>
bb:bedrag vóór	cJF<<
bb:been due	=O;Gm
bb:been on	FL7Bh
bb:been paid	UMY]6
bb:been receiv	kOLD5
bb:before #	cMHZ7
bb:before christma	<JDCe
bb:before i	gLHH:
bb:before it	;L>@l
bb:before the	pE-"@
bb:before then	iNJD9
bb:before we	]L<QF
bb:before you	xH/02
bb:befristet bis	?ET3T
bb:began on	@I9Aj
bb:begin :	IK=Ie
bb:begin on	0GLBj
bb:beginn balance	<KNOd
bb:begleichen .	aMNO@
bb:behandlung vom	JODNa
bb:bei zahlung	aNKN@
bb:beitrag #	<HFNg
bb:beitrag von	J?MNZ
bb:bekommen :	;MMNe
bb:below and	FPIaC
bb:below by	^LFW8
bb:best before	>HJ?]
bb:bestätigen wir	KK?Ia
bb:betalen vóór	_C?=G
bb:betalplan för	hJJJ7
bb:betrag bis	^DA>I
bb:betrag wird	1aGJN
bb:between #	BMAHg
bb:between {x}	?KMC_
bb:bill :	DLCHf
bb:bill around	DKALc
bb:bill by	aL=>F
bb:bill cycle	AGELc
bb:bill date	CCT?Z
bb:bill dated	DOGLa
bb:bill dt	ANKMc
bb:bill due	;MGDe
bb:bill for	CNDLd
bb:bill is	4I>Jm
bb:bill period	2H@Jo
bb:bill to	q@;H2
bb:birth :	IMEKe
bb:birth date	FKBGc
bb:bis :	bFO+F
bb:bis spätesten	FHZ9Y
bb:bis zum	N<HZJ
bb:bite #	aKNN@
bb:bitte bis	QD.m'
bb:bitte zahlen	hJE:<
bb:bitte überweisen	hIF>;
bb:bitten um	PG:^6
bb:blood test	EN@d>
bb:boete van	DKECa
bb:book #	CM<Dh
bb:book :	>K;;l
bb:book a	EO<<j
bb:book before	0M;2w
bb:book by	#Gc;b
bb:book day	DMFBb
bb:book for	LD-YV
bb:book in	@N=k<
bb:book on	pJ484
bb:book open	HNHFa
bb:book with	=O^9Y
bb:book your	FM@_E
bb:booster on	CL@YO
bb:born on	ENFLc
bb:bought on	DKBOe
bb:box #	5BO9a
bb:box is	<NiI8
bb:branch by	VNJZ:
bb:bring it	:KDaU
bb:bring this	OJ:;f
bb:brought forward	CKLHd
bb:buchen ab	5gGF;
bb:buchen den	c?LN?
bb:buchen wir	f@HM;
bb:bus pass	?LaJA
bb:buse on	LLBHa
bb:busines on	]CQ@F
bb:but only	?LaX?
bb:by #	VDXi#
bb:by :	qD.GB
bb:by bank	@I>@g
bb:by card	?<;Al
bb:by close	]I8CL
bb:by direct	0aH;S
bb:by fri	cLFDC
bb:by friday	RJRa9
bb:by half	dOIF<
bb:by monday	RNg65
bb:by our	aMCFC
bb:by paying	pKA=/
bb:by phone	kOK=5
bb:by sat	lOL@8
bb:by saturday	cOEK:
bb:by sunday	dOKJ<
bb:by telephone	J?>?a
bb:by the	a7U9L
bb:by thursday	JN^H@
bb:by us	4BO9f
bb:by wednesday	^MVJ8
bb:by you	~F00&
bb:by your	=MCKh
bb:by {x}	AE.Ij
bb:by ¤	FMDOa
bb:c #	VDR6J
bb:cad account	CKIMa
bb:caduca el	-@_=K
bb:calendrier des	BJLLa
bb:call for	^I]9?
bb:call on	UK=ZI
bb:call us	8NYi1
bb:came on	CNHJa
bb:can ask	@ODe>
bb:can be	>6UHX
bb:can do	1H5Pc
bb:can get	FMCHa
bb:can give	XOL>V
bb:can have	?N9@j
bb:can hold	eK8:L
bb:can keep	>ML<[
bb:can only	5MVWO
bb:can pay	^M?JE
bb:can u	iNKB6
bb:can vote	=MGAg
bb:can you	XLYV)
bb:can't be	9Ip;2
bb:canada by	?Jc?>
bb:cancel by	@IYU8
bb:cancell on	KM@Le
bb:cancell with	KKaMA
bb:car park	LMBCa
bb:card #	^D1HZ
bb:card :	6FiA<
bb:card again	a@;FH
bb:card and	EOJHa
bb:card by	N2"Ja
bb:card ending	TXVH<
bb:card for	8[NKR
bb:card from	?@THV
bb:card in	<MIK^
bb:card is	CMeCJ
bb:card on	fL(@H
bb:card payment	Pa@D>
bb:card says	>CaEH
bb:card until	<F[>K
bb:card valid	IJlF4
bb:card will	ZdLN4
bb:card you	7JU]G
bb:care of	WH>>R
bb:cargará en	WX<DF
bb:cargo :	GZ@>Q
bb:carri on	TKK6U
bb:carte de	@IS;W
bb:cash on	;LILc
bb:cash or	hJCD9
bb:ceas on	INfN:
bb:ceas to	FLkH5
bb:cease on	<AaGJ
bb:cease to	8Ht<*
bb:certificate for	>IZFL
bb:certificate is	CKd<C
bb:certificate laps	JLaG?
bb:certificate valid	JMiH5
bb:certificate will	AKA=e
bb:cette somme	XC=>P
bb:chang on	YL]J;
bb:chang to	=J5?n
bb:change due	EL?_A
bb:change on	BLF;e
bb:change your	3Fae1
bb:charg automatically	@JKNb
bb:charg due	lJOM5
bb:charg for	:HEJf
bb:charg from	ACFMh
bb:charg on	Pi8H8
bb:charg paid	@ILNa
bb:charg payment	DEONa
bb:charg to	Kd-IE
bb:charge for	bE<DI
bb:charge of	:C9?n
bb:charge on	CLFNc
bb:charge the	]a>H9
bb:charge up	=O_Y8
bb:charge {x}	AMAOf
bb:charge ¤	JaGKB
bb:check #	[aKO7
bb:check account	AKLNa
bb:check at	cOKC@
bb:check by	mL>B1
bb:check date	;H=If
bb:check for	:K;?n
bb:check in	MK:Bg
bb:check on	eK8H@
bb:check out	2DX@R
bb:check up	9I8aY
bb:check will	9JBHj
bb:check ¤	=HIOf
bb:chk #	FMFDc
bb:choir is	<IS@[
bb:choose a	BM:[P
bb:christma :	=KDBe
bb:christma do	4LHFk
bb:claim for	?MO[H
bb:claim of	@JHJd
bb:claim process	LK?Ib
bb:clas #	7Kl@6
bb:clas teacher	CM=^K
bb:class start	FJ@Fc
bb:clear by	~I60*
bb:clear fund	bOCJ@
bb:clear it	SOFY<
bb:clear on	9JCEn
bb:clear the	XNF^0
bb:clerk by	bOK8X
bb:clos :	9L==s
bb:clos balance	EIEKa
bb:clos for	LE71j
bb:clos from	FMBIa
bb:clos its	gL:C<
bb:clos on	89gKI
bb:clos to	YL18e
bb:close of	YEY7F
bb:close on	:EXh6
bb:co #	@L]GG
bb:coach leav	;MFHg
bb:code #	BN?aB
bb:collect #	]:E@J
bb:collect :	;@A:o
bb:collect from	H:<@g
bb:collect it	?<BcV
bb:collect on	AiA@@
bb:collect the	eKHX3
bb:collect this	:gKD;
bb:collect your	4;AZb
bb:collect ¤	Dg@MH
bb:collection plann	BCKJe
bb:come and	6JUO]
bb:come back	TKR?L
bb:come by	eJ=.Z
bb:come down	VK8HW
bb:come for	JI9I^
bb:come home	aLA?F
bb:come in	ZLD?O
bb:come off	U;n55
bb:come on	"A+Xd
bb:come out	ZU<?H
bb:come to	9A_RG
bb:coming up	YNaH?
bb:commenc on	7JII^
bb:commenc {x}	HMeN9
bb:commence on	:J?Ih
bb:complet by	:Mc>O
bb:completion is	AOHLe
bb:compte :	5bF@K
bb:compte le	UQC=M
bb:concert is	:LIIe
bb:conclud on	7Ej@<
bb:confirm by	EN=_L
bb:confirm that	>L?Dh
bb:confirm your	8L;Jg
bb:constaté le	?MIJb
bb:contract clos	DMcG?
bb:contract end	BJbM?
bb:contract for	HNbN@
bb:contract is	?MgF<
bb:contract runs	KN8Fi
bb:contract with	6GK@]
bb:contrôle technique	ALa?B
bb:correct at	?MFFa
bb:cough up	eOHL<
bb:could be	hM@?;
bb:could i	hOMH:
bb:could you	dJ>6H
bb:county on	@NHEe
bb:coupon expir	DK?Jb
bb:course is	IM=He
bb:court at	]N@AL
bb:court fee	DHF6a
bb:court on	8K2aU
bb:cover :	?JSDR
bb:cover from	AHBGb
bb:cover on	O;]GH
bb:cover start	LJ6Il
bb:cover stop	ENiK7
bb:cover to	?Ml@5
bb:cover will	JMaK@
bb:cover you	=LBDb
bb:coverage begin	LL>Kb
bb:credit card	VI7GV
bb:credit on	:GDKk
bb:credit to	P?6;a
bb:credit ¤	W@GOW
bb:crown court	FN;YQ
bb:cs #	BMFHf
bb:cuenta el	UX>DH
bb:current account	E>FIa
bb:current licence	LNfO:
bb:current month	@JCLg
bb:current until	INhH9
bb:cut off	gF;?@
bb:d #	5@]<J
bb:d o	@K3Hn
bb:d'ici au	dL?E=
bb:dagteken :	@HBDg
bb:daily until	FL<<f
bb:das geld	ZC8EQ
bb:das jahr	g@GI:
bb:date amount	L=GMW
bb:date and	FNFGb
bb:date by	iO@F8
bb:date de	AJ;Cf
bb:date description	9AGJl
bb:date due	yC-R"
bb:date filed	DLDDe
bb:date for	nBPa"
bb:date is	/CL>f
bb:date issu	FL@Lf
bb:date limite	nC6E4
bb:date mail	CL@Hd
bb:date of	7CPIc
bb:date off	DODMc
bb:date on	>G_DF
bb:date prepar	HN@Jb
bb:date s	6I_DG
bb:date time	CNIIc
bb:date transaction	7HIIi
bb:date without	cMHE=
bb:date {x}	VHbI@
bb:dated :	9D:?p
bb:dated as	FLAJb
bb:datum :	3E9=t
bb:day :	"DO%j
bb:day after	Jb2ER
bb:day at	AM>7j
bb:day before	iL:7E
bb:day for	e>L_0
bb:day from	HOFEb
bb:day in	=ODEf
bb:day is	PCc7@
bb:day of	29a,Q
bb:day on	;N>[U
bb:day to	WC:j,
bb:day up	ZM@CT
bb:day with	7KP4a
bb:day work	JM?Hc
bb:day you	>NVCU
bb:days :	T@4=X
bb:days ahead	_H@@J
bb:days and	9L_UM
bb:days before	Fc7AN
bb:days by	=HMKd
bb:days from	JK@N^
bb:days of	VGM1Q
bb:days so	MM:B^
bb:dc #	aNNHA
bb:dd :	W@DB[
bb:de #	[5Y3D
bb:de cargo	UV>;H
bb:de emisión	@FB@c
bb:de estudio	BHHIa
bb:de facturación	BMBHe
bb:de la	EC_0Q
bb:de nacimiento	FIDCa
bb:de nous	KJUZ8
bb:de pago	fG>B=
bb:de paiement	bJCI@
bb:de validité	=Gg=<
bb:de votre	TI_I@
bb:de ¤	jK=K8
bb:deadline :	V;<g1
bb:deal on	;K<Ki
bb:deal with	HO@Gc
bb:dear mr	kC@?8
bb:dear sir	BL>Je
bb:debit :	4SLIZ
bb:debit card	Y=bM?
bb:debit credit	DGLLa
bb:debit date	N^HG@
bb:debit from	_9LMK
bb:debit of	]<JJJ
bb:debit on	aN:<C
bb:debit order	PfBI6
bb:debit so	d<HHE
bb:deduct from	[kDL/
bb:deduction date	lEEI6
bb:del #	NJ8aA
bb:delinquent after	f?8GA
bb:delinquent if	cLIG:
bb:deliver by	@LDQW
bb:deliver on	DLAf@
bb:delivery on	EJ?Gc
bb:den rechnungsbetrag	dMLJ=
bb:deposit back	:OJDg
bb:deposit date	7LDLk
bb:deposit of	WK=7R
bb:deposit on	;KEMh
bb:deposit paid	@NOPa
bb:deposit receiv	:MNMe
bb:der betrag	U^<=A
bb:der rechnungsbetrag	=FFCf
bb:des famill	aHJL@
bb:des mise	BJLLa
bb:description charg	BEMMb
bb:detail by	:NXa:
bb:di gennaio	AMDIb
bb:dies on	MCg;:
bb:diesmal am	@ZEJM
bb:direct debit	"d4Ka
bb:direct deposit	:FLLh
bb:disappear on	5@aZ>
bb:discharg :	DM?Ag
bb:discharg by	fLAC8
bb:discharge :	ENDFd
bb:disregard the	:NLKh
bb:do it	8L:aX
bb:do not	=N>Xa
bb:do on	cL=A@
bb:do so	_KaR)
bb:do the	9LYRQ
bb:dob :	BH=Bl
bb:doc no	>NHMe
bb:done :	]N<EO
bb:done by	KK3[S
bb:done on	:EiA?
bb:door by	[OC>O
bb:door is	@M6Kk
bb:door m	dMNO;
bb:door on	BH@Lg
bb:dose #	<LF^K
bb:down as	GNaL@
bb:down for	bL4GI
bb:down on	2EaER
bb:draft on	@MKNc
bb:draw is	9MHEm
bb:draw of	EOIMa
bb:draw on	EMIMa
bb:drop in	ANL7i
bb:drop it	OM<YM
bb:drop off	KGa;M
bb:dt .	eIEA;
bb:du #	:KAJj
bb:du {x}	JFS@S
bb:due :	WSMg'
bb:due after	gIBK<
bb:due around	@L=9i
bb:due at	dK>:I
bb:due back	4G<j=
bb:due before	>He%T
bb:due by	D]a8O
bb:due date	y1"66
bb:due dt	_DB;F
bb:due for	<BWFT
bb:due in	@C9Oc
bb:due no	EMa9S
bb:due on	a2"UP
bb:due the	jNJF6
bb:due to	"?V:w
bb:due {x}	/><<t
bb:due ¤	fNPO;
bb:e #	FKCKb
bb:e .	U^O@@
bb:e f	YG8DU
bb:e mail	5CTWV
bb:each month	5e:GQ
bb:each of	bFGMA
bb:each on	b=JMA
bb:each to	bKG:G
bb:early bird	?KBHc
bb:early on	:J@Lg
bb:easypayment for	fKMO:
bb:ee ee	EIE@b
bb:effect from	9EYCR
bb:effect on	8IaEJ
bb:effective :	HM>Ih
bb:effective date	aG"GU
bb:effective from	IL<Nf
bb:effective {x}	LNrK-
bb:eingegangene gebühren	4EIJk
bb:einlösbar bis	<Fb<G
bb:el día	H@YGR
bb:el importe	Na>:M
bb:el recibo	BKBKb
bb:electoral roll	HLDAd
bb:emisión :	AJECd
bb:empiezan el	EKBBa
bb:employ by	ENHKa
bb:employment :	ELCJa
bb:en la	EI:ZR
bb:en ligne	a@AWC
bb:en paiement	BJLLa
bb:en su	[V:CD
bb:en vigor	<FK=a
bb:end :	9IKCZ
bb:end date	5Br?1
bb:end of	i>]83
bb:end on	CE]?L
bb:ended on	9G0>r
bb:endet am	7>X9S
bb:endet mit	BF]^5
bb:endet somit	@JiI4
bb:ending balance	=IIOf
bb:ending charg	@ILNa
bb:ends :	CGV8N
bb:ends at	:KZ<N
bb:ends on	"=]1Q
bb:ends when	?IMEZ
bb:ends with	BNiL7
bb:entitl to	?L?Kg
bb:entre le	:K?VW
bb:entro il	a?Q_)
bb:envelope by	_MHR=
bb:erfolgt bis	?NGIa
bb:erlischt am	CFgE7
bb:est valable	GJhE:
bb:estimat delivery	DI??a
bb:estudio concedida	BHHIa
bb:et le	VK?WK
bb:eur #	cNJB@
bb:euro le	@MLM_
bb:even with	CLa<P
bb:every day	FOELa
bb:exam :	HMDf<
bb:exam is	3JD:k
bb:example is	JOjI6
bb:example was	LN@Ka
bb:exchange rate	=K5Fj
bb:exigible le	c@;HB
bb:exp .	;?PBV
bb:expect it	CLD>a
bb:expect to	,I.5{
bb:expens claim	@LMMa
bb:expir #	7HaFI
bb:expir :	XAa8<
bb:expir at	7MaMH
bb:expir end	GNaN?
bb:expir on	">i7F
bb:expiration :	AHk=7
bb:expiration date	9Ag@>
bb:expire le	BJO;V
bb:expire on	-<YaA
bb:expiry :	>DS;S
bb:expiry date	7>y<(
bb:expiry of	CLnK2
bb:expres check	GKHIa
bb:extraction on	FLGKb
bb:f r	@MMOb
bb:f ¤	>KLMc
bb:facturación :	BMBHe
bb:facture n	AMHLd
bb:factuur #	EKELb
bb:faire parvenir	bJE@B
bb:fait à	@G:8g
bb:fall away	3L^KR
bb:fall due	qGM6/
bb:fall on	a?/?J
bb:fall to	aOLM>
bb:far as	ANhF8
bb:fare #	WJ=KW
bb:february and	<N]HK
bb:fecha :	:JBDj
bb:fecha de	CO;XT
bb:fecha límite	iDFF6
bb:fee due	3I@:m
bb:fee for	=MACg
bb:fee from	RKE?Z
bb:fee letter	>NLNb
bb:fee must	iNGA8
bb:fee of	DJCFa
bb:fee period	;MEMh
bb:fees for	dIJL>
bb:fees on	aG<HI
bb:fell due	>G8<h
bb:fest :	aFLMC
bb:file #	@LEI_
bb:file :	>EHH_
bb:file form	UNF=P
bb:file your	<MHIa
bb:filed :	DLDDe
bb:filing statu	CLCMd
bb:fill in	BOHe;
bb:fill on	9KKOh
bb:fin le	5>Z7O
bb:final balance	__ED6
bb:final bill	9MIGg
bb:final date	lKAJ5
bb:final day	C@V9S
bb:final instalment	NE<Ia
bb:financial year	@KOIY
bb:finanzreport nr	EKELb
bb:findet am	BHFBc
bb:fine of	hMEB9
bb:finish by	8C)7w
bb:finish on	A>m==
bb:finish up	;MUEU
bb:first aid	?JHFb
bb:first collection	LeJM8
bb:first day	DB*Rf
bb:first instalment	cGNN<
bb:first lesson	;FB^T
bb:first match	;KG;i
bb:first of	dX?F>
bb:first on	Ja=GJ
bb:first one	gIF@?
bb:first payment	R0;BW
bb:first register	@FDEc
bb:first time	OX<HR
bb:first ¤	]9?IO
bb:fiscal year	HNAMc
bb:fixed for	FM@Fh
bb:fixed term	FKdI>
bb:fixed until	8KTFR
bb:flat #	=KOD]
bb:flat on	;MFLf
bb:flight from	JOEMa
bb:flower rota	EOJe:
bb:flu clinic	HPKh8
bb:fly home	BO9aN
bb:fly on	<L8Al
bb:follow .	AKLNa
bb:follow by	6I>;l
bb:for #	;;[PS
bb:for :	.GWh;
bb:for a	CDHcG
bb:for all	:aYH@
bb:for an	7NDVd
bb:for another	9LW>V
bb:for anyone	?KDAe
bb:for beginner	HLC=c
bb:for by	EMC<a
bb:for collection	<BZC[
bb:for delivery	8L=<i
bb:for fees	dNKM=
bb:for four	ALCAd
bb:for free	?KgW3
bb:for good	bFGAD
bb:for his	WNG<U
bb:for it	eZ++F
bb:for new	?E/Gq
bb:for one	=JPHW
bb:for order	ENDDb
bb:for our	7L_@W
bb:for over	IOHBa
bb:for payment	k<;7<
bb:for period	GNDLc
bb:for renewal	7Ea:M
bb:for repair	;J:Cj
bb:for stay	@M9Gi
bb:for that	aN=ED
bb:for the	^V79W
bb:for this	T:H_F
bb:for three	CNdI?
bb:for travel	?J[JK
bb:for two	6JbCK
bb:for until	ANX3T
bb:for which	[M[E=
bb:for year	9J:Km
bb:for you	@B^p4
bb:for your	V5aCG
bb:for {x}	aE/SO
bb:for ¤	DC;<c
bb:force until	CKT@R
bb:force up	;LSAS
bb:forget about	6NG@i
bb:form #	SLD:T
bb:form back	@OMj6
bb:form by	NI<SN
bb:form of	>JGHg
bb:form to	<MF[N
bb:forward #	EMMJa
bb:four installment	aONO?
bb:four week	QD7WR
bb:frame to	IMeK:
bb:free cancellation	FM?Gc
bb:free delivery	IJ6Kh
bb:free entry	7GU8U
bb:free for	CM:@h
bb:free trial	CFaJF
bb:free until	^E3VN
bb:fri {x}	JNIDa
bb:from #	%B"ah
bb:from :	?K8Jp
bb:from monday	9LBFl
bb:from sunday	9LGHh
bb:from the	5QE][
bb:from us	OFP4V
bb:from you	~9;W"
bb:from your	ta33(
bb:from {x}	HClJ=
bb:from ¤	<LILb
bb:fuel payment	8MFEi
bb:full amount	hMHG:
bb:full by	fLBA@
bb:full on	KFAIa
bb:full payment	hJAK9
bb:fund by	XL:7U
bb:further to	<I=Fj
bb:fällig :	4EaW9
bb:fällig am	[8"a>
bb:für #	bFJKB
bb:für das	d@FH>
bb:für den	>ZFFO
bb:für die	)CPJe
bb:für sie	@JGFa
bb:g #	=IYFN
bb:garden waste	=<?>k
bb:gas used	GN8Mg
bb:gate on	@M>Eg
bb:gave on	HOEHc
bb:gave you	YJ[C@
bb:gave your	=N]HO
bb:geb .	EIAGe
bb:geboren am	DIBGb
bb:geldig tot	=BV?Q
bb:gennaio #	AMDIb
bb:get it	TJ-MV
bb:get the	aLZ;>
bb:get to	UOGU=
bb:get your	FJ;g?
bb:get ¤	lNKA6
bb:gibt es	?L;=i
bb:gift card	7E8En
bb:gilt bis	6HU8Y
bb:give it	OO;[U
bb:give you	fJI1C
bb:given :	GM@Df
bb:given to	cMIAA
bb:given until	aOHMC
bb:go back	.G65y
bb:go by	YNJ@U
bb:go into	GDKNb
bb:go off	g@:K>
bb:go on	MaJ9F
bb:go out	L[N8Q
bb:go to	TB1OV
bb:go up	8:AHm
bb:goes back	8LABl
bb:goes from	UJ<JX
bb:goes on	.IS;a
bb:goes out	a8)FM
bb:goes up	2JAGl
bb:going to	Q>UCO
bb:good after	:KhG>
bb:good for	7KdDH
bb:good on	bFKAC
bb:good through	8D[AL
bb:good thru	?JYDL
bb:good to	9JMB[
bb:good until	#FR6W
bb:good up	?K^FI
bb:goodbye on	6G]BO
bb:got it	bNF@C
bb:got your	0BBCq
bb:grace period	dHIA6
bb:grant on	JJ=Lb
bb:grant to	]M_K9
bb:grant up	@OYKL
bb:grateful to	bOJF@
bb:green on	>NYCU
bb:ground rent	eH@H@
bb:guarantee on	?FnG1
bb:gültig ab	DE6Ik
bb:gültig bis	7EZ-P
bb:h #	ZK>@S
bb:h on	aMAHC
bb:had been	GO9Li
bb:had the	4HCIk
bb:had your	RF9=^
bb:half on	aMHGB
bb:half price	1G:?m
bb:half term	JJ73e
bb:half was	<POLd
bb:half year	^J:CH
bb:half ¤	bGLDA
bb:hall for	9OHCi
bb:hall on	<MBXW
bb:halv :	gLNM:
bb:hand by	WLXX7
bb:hand in	DKac7
bb:hand it	BL@:h
bb:hand on	]L;<O
bb:hand out	TH8?^
bb:hand over	WE:=Z
bb:hand the	bJ[L1
bb:has been	ZE=SQ
bb:has not	CMC9e
bb:has promis	6NGCi
bb:has until	&K.[_
bb:hasta el	@9OUP
bb:have been	;HLBc
bb:have effect	FMgG9
bb:have it	DF?Mc
bb:have left	:Mk87
bb:have not	PMa=K
bb:have paid	8J?Jk
bb:have the	:?JCf
bb:have this	gNG><
bb:have until	vI@24
bb:have you	@OWEP
bb:have your	eD_X#
bb:haven't had	YH=9^
bb:health form	BMGe7
bb:hear from	QF2]L
bb:hear on	HLE?b
bb:heard from	;OaCE
bb:heat in	@J=Cd
bb:held at	7ICDk
bb:held on	9LFEl
bb:held till	CNHNa
bb:held until	fK3CC
bb:here by	tK<6.
bb:het bedrag	d@<5E
bb:het openstaande	SIF@U
bb:hiermit bestätigen	KK?Ia
bb:him by	>FCPa
bb:hire :	WM;FO
bb:hire of	>MgD<
bb:hire ¤	kLLK4
bb:history :	JLCGa
bb:hold for	?MgE;
bb:hold good	<L<Dh
bb:hold it	aK;QJ
bb:hold on	CHW;W
bb:hold until	4IR5]
bb:hold with	FMcH:
bb:holiday year	IN?Nc
bb:holiday your	aFGMC
bb:home on	^J2[E
bb:hope to	XM>7T
bb:höhe von	aICJB
bb:i do	hMFE7
bb:i e	W_WC3
bb:i have	mLI?;
bb:i will	UF5GS
bb:i'd like	bNDQ=
bb:id no	JNCKa
bb:if it	OK*HX
bb:if it's	dNGJ=
bb:if not	bIIGK
bb:if paid	aD<@E
bb:if receiv	YJGa>
bb:if the	[LQR@
bb:if we	YE]].
bb:if you	1BE=u
bb:if you'd	VLCb6
bb:if your	8N@Hd
bb:if ¤	[L9<Q
bb:ignore the	.KDCr
bb:ihr konto	@JCHd
bb:ihr personalauswei	ILaG@
bb:ihr vertrag	EH@Dd
bb:ihre kündigung	=KaBN
bb:ihre reiseversicherung	BKkF3
bb:ihre zahlung	]H9?L
bb:im jahr	?ILIa
bb:in #	hHX?7
bb:in :	AMIEi
bb:in a	]L>7W
bb:in advance	fJ@E@
bb:in and	WNDY>
bb:in any	3K=Il
bb:in at	RL?a>
bb:in balance	CLHJa
bb:in before	aMHa:
bb:in book	IOEKa
bb:in by	pE"Y0
bb:in der	EODGa
bb:in for	WJ:-_
bb:in force	.C_.P
bb:in from	DOHg:
bb:in full	TD1<^
bb:in my	AMaS7
bb:in office	KOE=g
bb:in on	T?)+b
bb:in one	fH@C=
bb:in order	BJd=?
bb:in our	hJ<<E
bb:in store	COLCa
bb:in the	OB3hJ
bb:in this	<M<Gg
bb:in three	AHAJe
bb:in two	cEVH=
bb:in use	HN<Ce
bb:in writ	/J^c*
bb:in your	"7ZVg
bb:inc .	DGDCa
bb:includ in	TA?FT
bb:income #	=KNMd
bb:indemnison de	7LLMh
bb:inspection :	LNCJb
bb:inspection due	AKaN6
bb:inspection on	HN>Cd
bb:inspection sticker	MMbN<
bb:install on	NOANa
bb:installment due	=HNNd
bb:installment of	fJBN?
bb:installment ¤	fJGL<
bb:instalment of	X?AIM
bb:instalment on	9^?KZ
bb:instalment will	1[EE]
bb:instead of	CK3Dj
bb:insurance :	@LgC<
bb:insurance you	BLgJ;
bb:insurer must	5N9;m
bb:interest certificate	GN5Kk
bb:interest free	AJkI6
bb:interest from	eJJL<
bb:interest on	5GRK_
bb:interest paid	8M=Mo
bb:interest rate	4HTLX
bb:interest was	>LILc
bb:into a	_LOH>
bb:into the	WJ4ET
bb:into your	%3A=~
bb:inv #	?MGKf
bb:inv no	HOJJa
bb:invoice #	5HD>q
bb:invoice :	WN>MV
bb:invoice date	GB8C_
bb:invoice number	aOIN@
bb:is #	UL=AP
bb:is accept	=Mg9?
bb:is asked	tKAG,
bb:is at	=MFaH
bb:is being	5IF>d
bb:is book	*D<Mn
bb:is by	SG,e;
bb:is clear	jL?C8
bb:is clos	'E,/|
bb:is coming	FHT>X
bb:is dated	4JcIJ
bb:is done	?IaDG
bb:is due	VTHZ@
bb:is effective	9IBGh
bb:is expect	GG@L^
bb:is expir	?NkN6
bb:is fixed	GOFJa
bb:is free	<C:@k
bb:is from	?NZKO
bb:is going	>MNLa
bb:is good	5Hg>D
bb:is grant	:MgJ=
bb:is guarante	>MgC;
bb:is held	gI7?@
bb:is in	ADL+b
bb:is left	dLWF2
bb:is made	VI;FX
bb:is need	UD*ZV
bb:is no	=KOFX
bb:is not	3AJ?e
bb:is now	cH1[F
bb:is on	/S"Wk
bb:is only	;JX7O
bb:is op	5F7ba
bb:is open	TL>aI
bb:is over	"Y]3N
bb:is owed	hIFG9
bb:is paid	eIXC6
bb:is payable	aB4>M
bb:is plann	[C?EQ
bb:is receiv	EH?Ka
bb:is register	LOcH>
bb:is requir	=CQBa
bb:is shut	:N4=n
bb:is spent	^FVF7
bb:is still	QK@HV
bb:is taken	fBBJ<
bb:is terminat	ENfL;
bb:is the	=LaJQ
bb:is to	tE5.7
bb:is under	?LbEC
bb:is until	XNe@3
bb:is up	1;t/9
bb:is valid	.IU<U
bb:is with	SMP9V
bb:is your	@Fm5B
bb:is ¤	ME;JX
bb:isn't here	aOHBE
bb:isn't with	IM>WT
bb:issu :	DJ=Dh
bb:issu by	?I_:J
bb:issu on	FK1Jq
bb:issue :	;KKIa
bb:issue date	)HCFm
bb:issue of	<ITES
bb:ist am	Z?%5X
bb:ist bis	CLT_>
bb:ist fällig	YLa9:
bb:it :	cNaD4
bb:it again	9_DAV
bb:it arriv	eMCJ8
bb:it at	aK[8=
bb:it by	S70RX
bb:it can	5Mm9>
bb:it come	COcGA
bb:it could	hM@?;
bb:it ends	DLiK6
bb:it expir	JObJ>
bb:it finish	IM5Kj
bb:it from	T804a
bb:it has	IMa3S
bb:it into	>KHSa
bb:it is	bBaO1
bb:it isn't	SN9SO
bb:it must	_N8AN
bb:it no	aM9S@
bb:it off	cJWW+
bb:it open	?NSC[
bb:it out	PK8VR
bb:it reach	nOF:5
bb:it replac	CKCHa
bb:it runs	:MhI;
bb:it should	RL=<^
bb:it so	cOHQ7
bb:it stop	0J^HO
bb:it to	O;GZJ
bb:it until	OHAi@
bb:it up	iHHC;
bb:it was	7MOAg
bb:it we'll	gAEH;
bb:it will	%:Q9a
bb:it'll be	"a5Xa
bb:it's gone	?IMD^
bb:it's good	@N>Ke
bb:its close	?IJ?Z
bb:its door	8L=Ho
bb:its end	EMfJ=
bb:its final	<L>Ki
bb:its natural	FOeF<
bb:its term	DNeN;
bb:its way	CJILa
bb:jahresbetrag #	cHKI>
bb:join fee	BOHHa
bb:judg on	GMGEd
bb:junta del	AMGKb
bb:jury service	@LZHJ
bb:k #	JO>Nd
bb:kaution von	dKEK=
bb:keep it	OK^a-
bb:keep the	^JX;E
bb:keep your	qK7;0
bb:kept until	4L;Ya
bb:keys on	JKeB9
bb:kindly make	bMLJC
bb:kindly pay	gMKF9
bb:kindly remit	aNEDB
bb:kl #	DN@Gg
bb:know by	)IVh:
bb:ksh #	dE:6E
bb:kundennummer #	BIAIc
bb:kunt in	aMLM?
bb:kwh on	CKBKa
bb:können sie	:IcX1
bb:kündigung vom	KK:Ie
bb:l #	FM<Lj
bb:la calle	BNfH<
bb:la comunidad	YLB@O
bb:la cuenta	YMH>M
bb:la devolución	7KA8n
bb:la junta	AMGKb
bb:la période	DMHNa
bb:lady day	TM:DU
bb:laps on	.>Y:T
bb:lapse on	=GXEM
bb:las clas	CJ8Ch
bb:last #	EL=?a
bb:last date	l@Dn"
bb:last day	M4aV?
bb:last done	CK>@f
bb:last instalment	1A>@r
bb:last on	_:AIH
bb:last pay	<KKKe
bb:last payment	,9=Fu
bb:last premium	_L8FF
bb:last servic	DE;@e
bb:last service	;JGBc
bb:last test	GK:Ee
bb:last until	.Fk.@
bb:last updat	AG<Ed
bb:last used	EM:He
bb:last year	]L@Y:
bb:late fee	7JEGm
bb:late on	QK?BX
bb:later than	Y@IU@
bb:latest by	SLAa.
bb:lbs #	INGJa
bb:le sarà	@MLM_
bb:le {x}	TK_Y9
bb:lease expir	MOaN?
bb:lease is	1aJCL
bb:lease on	AI@]T
bb:lease term	<JLL[
bb:least #	7M_=_
bb:leav on	5K@Kl
bb:leav the	+H^?[
bb:leav us	6J7<o
bb:leav your	}82B+
bb:leave begin	HLCLc
bb:leave canada	MIc?7
bb:leave it	kJB@4
bb:leave to	<KaCR
bb:leave your	Va?D>
bb:ledger unit	?LIJc
bb:left the	<Mg:A
bb:left your	5G?Nl
bb:lesson on	bKCIC
bb:lesson with	7KFbJ
bb:let me	?L=g=
bb:let the	SL>c9
bb:let us	ZIcD-
bb:let you	4Ja4a
bb:lets you	IN_L?
bb:letter of	4K@Ir
bb:letzte frist	eDAF<
bb:level #	FK>?l
bb:library card	NNbM?
bb:licence for	8HMGY
bb:licence is	JNeM;
bb:licence to	BMmE3
bb:lieu le	<H;TX
bb:like to	]NFX@
bb:limite de	_GVC<
bb:line rental	=ITGS
bb:list for	9J8YU
bb:live until	EMCIa
bb:loan was	DM>Kh
bb:lock in	>Na@N
bb:lodg at	[J[66
bb:lodg by	ELAh3
bb:lodg with	IH<Pa
bb:log in	@OBM^
bb:long as	hOEA;
bb:longer be	=JSES
bb:look after	aMICN
bb:look again	>IJZP
bb:look at	,F9]e
bb:look for	QIC<Z
bb:look out	ID:8a
bb:loopt af	BFaED
bb:loopt tot	@GY8N
bb:lot #	7J:Ij
bb:lovely you're	JOJe;
bb:lump :	?OGOd
bb:lyon le	FIBFa
bb:läuft am	:BX=N
bb:m .	KDb<D
bb:made by	GKIcF
bb:made on	LCK>Z
bb:mail by	7J9Lh
bb:mail date	JNEGb
bb:mail it	[L?MH
bb:mail you	;LJEg
bb:make a	QM@@[
bb:make payment	fLJF=
bb:make your	JL>YT
bb:manufacturer's guarantee	MN@Ma
bb:match on	;N>Lk
bb:maternity pay	;JDKg
bb:matur on	7H]AM
bb:maturity date	,BaAI
bb:may be	EGCaO
bb:me before	bNE;F
bb:me by	eJNJ;
bb:me have	JOJ_=
bb:me know	=M@aK
bb:me on	?KF?d
bb:me your	SL@b5
bb:meet :	8HD4t
bb:meet itself	FMHKa
bb:meet on	aJGAD
bb:member until	CMaEC
bb:membership expir	KNcL<
bb:merci de	KMEd:
bb:met by	NJ<@]
bb:meter read	>FA7p
bb:mid term	JOBHc
bb:midnight of	INhL8
bb:midnight on	OC^>D
bb:minimum term	:KqL/
bb:minut of	=HBDh
bb:mise en	;F=?m
bb:mit dem	>I_HI
bb:mit der	;[B_F
bb:moet uiterlijk	aH9Y8
bb:monday {x}	@OJDh
bb:money by	aH31N
bb:money in	pMH:1
bb:money is	aL@@E
bb:money on	bH?<B
bb:money order	aNNKB
bb:money should	8NY;]
bb:month :	2GUHa
bb:month and	@LkI4
bb:month commenc	8GRJU
bb:month end	aG2CQ
bb:month of	AM?Jd
bb:month so	8NbEN
bb:month start	[aCF2
bb:month to	:K<Ii
bb:month until	7;LAd
bb:month will	:AIOh
bb:mot runs	HMjK6
bb:move in	ZKA8R
bb:move out	?HS5X
bb:move to	VK80b
bb:moved in	GNCGc
bb:moved out	DMW@U
bb:moved to	BF:_M
bb:mr vashti	fEII:
bb:muss bis	bMWH8
bb:must arrive	PL?g1
bb:must be	[>]X.
bb:must come	UNM]6
bb:must decide	<L?<f
bb:must end	>K=Dd
bb:must get	nLH<4
bb:must go	<J;S_
bb:must have	PJhK"
bb:must leave	?Jc?>
bb:must reach	QG.XM
bb:must receive	cMIF<
bb:must refund	XMA>P
bb:must tell	BOeAF
bb:my account	XKa:3
bb:n #	XCJ<P
bb:nacimiento :	GKECc
bb:name :	9I>>l
bb:name for	JODc<
bb:name on	_OEa;
bb:national insurance	CN@Le
bb:nd half	kJMH6
bb:nd installment	9IMOh
bb:nd payment	LbNN5
bb:need before	@IX2W
bb:need by	J?]a%
bb:need it	iNF<<
bb:need not	+L<Eu
bb:need the	jMaH+
bb:need to	@EUZN
bb:net pay	;NMOe
bb:new amount	;EJNh
bb:new card	AA<@f
bb:new deal	BLbI>
bb:new lease	FE=Kd
bb:new one	RH?C_
bb:new plan	<hAL9
bb:new policy	NNhN9
bb:new price	Ia_=:
bb:new rate	=F:Mo
bb:new tariff	EH>Hc
bb:new year	FN0aJ
bb:new york	aFMKA
bb:next :	[>.b?
bb:next bill	D>Y;Q
bb:next check	+Ag-T
bb:next clean	?JHCc
bb:next draw	IMIEc
bb:next due	2I9^X
bb:next inspection	2@aOF
bb:next meet	+E>XV
bb:next meter	CKI?d
bb:next on	^[AI;
bb:next payment	Z1;>O
bb:next read	KN?Bd
bb:next schedul	?B@Bl
bb:next service	4@[VC
bb:next statement	?:DAm
bb:next test	:Fq/5
bb:next three	dCIM>
bb:next ¤	dEGI?
bb:nicht bis	]Aa:3
bb:night :	WI@aA
bb:night of	;L;Bk
bb:no .	1GL>j
bb:no :	DNDGg
bb:no good	=L[ZD
bb:no join	BOHHa
bb:no later	VAKW@
bb:no lesson	>NJIc
bb:no longer	;HeC?
bb:no payment	4A9Fm
bb:no school	KOJGa
bb:noch bis	-DQKX
bb:nominat account	=IJIe
bb:nomination for	;J?j6
bb:noon on	aCUa4
bb:not after	jHCG1
bb:not be	1Cd4V
bb:not been	aLADG
bb:not have	CN=@e
bb:not paid	xL4?-
bb:not reach	KNK;Y
bb:not taken	=La?G
bb:noth is	2H1>r
bb:noth to	4LHJm
bb:noth until	BNHMa
bb:notic that	LNbI=
bb:notice :	8@NbH
bb:notice date	AJ6En
bb:notice of	FJBIh
bb:notice on	?NcDE
bb:notice to	7N^;[
bb:nous faire	aJHBE
bb:nous prélèveron	aVH@7
bb:now on	>NIMa
bb:nr .	;GaGJ
bb:number #	XHU;E
bb:number :	-I4@u
bb:number and	:N9aY
bb:number by	TMAa@
bb:number on	ILF<b
bb:nur noch	@J[=P
bb:ny #	eDMK=
bb:née le	FJCEa
bb:o #	:N=Ij
bb:o b	AK3Hn
bb:och med	?GTDR
bb:of #	T]=7P
bb:of account	AH@Fi
bb:of any	IOBaB
bb:of assessment	ELDKf
bb:of birth	FLBIm
bb:of busines	RER?P
bb:of charge	>GKaP
bb:of contract	HKfJ9
bb:of cover	?JUFP
bb:of date	ELjL6
bb:of each	7c9FN
bb:of eur	hOLD;
bb:of examination	GNCGa
bb:of expiry	8DtB0
bb:of grace	nF=B/
bb:of hire	GNDLe
bb:of issue	XE;ET
bb:of it	TLUW<
bb:of maturity	?LaJG
bb:of membership	9GJ<^
bb:of notice	MOCMa
bb:of one	?ODNe
bb:of our	9K8_V
bb:of payment	a9DEJ
bb:of registration	?M9Ml
bb:of service	=KPCT
bb:of ten	BJJKa
bb:of term	]N[M;
bb:of the	<9YRS
bb:of these	T@^K?
bb:of this	PCa;I
bb:of travel	=K_EI
bb:of which	>JhI9
bb:of work	EL4Lo
bb:of your	aVQT5
bb:of {x}	WJP=L
bb:of ¤	NWH>S
bb:off a	?M?Hd
bb:off by	QL@YI
bb:off for	aL;CK
bb:off from	@K5Hm
bb:off in	=L^?J
bb:off on	I;l-@
bb:off the	6@eXC
bb:off to	IM99b
bb:off your	j_FC0
bb:offer ends	MM;Ke
bb:offer of	HN<Je
bb:offer valid	LO=Lc
bb:office :	ULC?W
bb:office by	EJXj+
bb:office clos	XI91V
bb:office is	]M28_
bb:office not	ZNAW:
bb:office of	;GA:i
bb:office on	.LFCt
bb:office until	]La/C
bb:officer by	FNIc;
bb:ohne abzug	eJDF<
bb:old one	IN9Mg
bb:old passport	LO?Lb
bb:on #	:MEFh
bb:on :	%:R%l
bb:on account	l=GL8
bb:on all	EJ<Cg
bb:on anyth	aL=BD
bb:on as	[M5BZ
bb:on each	bFGMA
bb:on friday	aKR7B
bb:on from	@JBJb
bb:on it	]M_3C
bb:on its	DJJNa
bb:on loan	?KDaG
bb:on monday	YH-SP
bb:on new	@J<Gg
bb:on our	RIZ9H
bb:on sale	>I;Cj
bb:on sat	LK:aE
bb:on saturday	HDFm9
bb:on sunday	]F@_:
bb:on the	U+ZUB
bb:on their	VJ?>R
bb:on this	2I_>Q
bb:on thur	>NHFh
bb:on thursday	FF/kC
bb:on till	8LX7T
bb:on to	0JOWQ
bb:on tuesday	QE2XP
bb:on until	5LKB_
bb:on wednesday	JH5m?
bb:on you	ENGMa
bb:on your	7XlL?
bb:on {x}	[25T[
bb:once more	BNQb;
bb:one by	UL?GW
bb:one go	cH?@B
bb:one in	=M^BM
bb:one on	O_<EJ
bb:one with	XIF]:
bb:one year	>KSFT
bb:online before	dLGW5
bb:online by	^F;SB
bb:online from	ALI>k
bb:only if	SOY[5
bb:only until	;Jc?G
bb:only up	=NN?X
bb:op on	@NGIb
bb:op zaterdag	BHD>e
bb:open :	OL@H]
bb:open balance	8IHIi
bb:open for	-II9o
bb:open from	RJ4_J
bb:open hour	KNGCa
bb:open late	7NGFi
bb:open on	-I5)~
bb:open the	AKmH2
bb:open to	cMAAB
bb:open until	_I7[B
bb:open {x}	>NAbF
bb:openstaande bedrag	SIF@U
bb:or about	;J==o
bb:or after	4G5Fs
bb:or before	fAQP5
bb:or by	cMB6M
bb:or on	XN^J9
bb:or transfer	fIFB=
bb:order :	N@YHP
bb:order before	:I:>k
bb:order by	1DNIe
bb:order date	7aAID
bb:order for	JNK<a
bb:order from	CLLMb
bb:order of	@NKIf
bb:order plac	>EASa
bb:order until	AH_=E
bb:order your	ALDCc
bb:order ¤	fKMO:
bb:other driver's	WNA<Y
bb:other half	hNLD9
bb:other party	8MDZW
bb:our #	=OcLA
bb:our account	lJCF5
bb:our client	dK@F@
bb:our engineer	GNMaC
bb:our invoice	aNMM@
bb:our office	;LaKS
bb:our reminder	ANJHa
bb:our showroom	HO<Lf
bb:our ¤	TB@MS
bb:out :	AJn<3
bb:out at	/KTGb
bb:out by	-TWTT
bb:out for	KA25a
bb:out in	>L:a]
bb:out of	OWDj:
bb:out on	V9W2M
bb:out room	GKHIa
bb:out to	8JT>a
bb:out {x}	ZM3IV
bb:outside your	?KV<Q
bb:over #	6M]?V
bb:over at	;K]BT
bb:over on	),[6Y
bb:over the	PHB>_
bb:over to	[NA=Q
bb:owe the	_J?CH
bb:owes you	3K<?m
bb:owner ledger	?LIJc
bb:p #	6IBaN
bb:p a	ZL;LQ
bb:paga hasta	bKBB<
bb:page #	"F8N~
bb:pago :	ZG?BN
bb:paid :	AKIMd
bb:paid at	lNDC7
bb:paid before	iMJA9
bb:paid by	Y>"2Z
bb:paid for	NHb@A
bb:paid on	X@(@X
bb:paid out	2L5Hv
bb:paid owing	@ILNa
bb:paid the	4KAJj
bb:paid to	6FR?X
bb:paid until	gK[F*
bb:paid up	UKs@'
bb:paid with	0I=Gu
bb:paid within	mMFE3
bb:paid you	OI8?a
bb:paid ¤	2JBLq
bb:paint :	aK?AN
bb:para el	DG>?d
bb:parent even	5I=.u
bb:parish hall	FNIBf
bb:park permit	HMbJ@
bb:part #	EK:Fc
bb:part :	=NMOc
bb:part and	8LRGW
bb:part ¤	gLMO9
bb:parte il	;LFJe
bb:participation des	aHJL@
bb:partir del	CLBBd
bb:pass is	EKeI<
bb:pass on	BMALf
bb:passport expir	FJA;c
bb:passport runs	?MQCV
bb:past due	eKBK>
bb:patient :	@KDIe
bb:pay #	]IQ@F
bb:pay and	mLJF6
bb:pay at	qML>2
bb:pay before	[A47P
bb:pay by	~@7(,
bb:pay date	0A<Jt
bb:pay for	ZKa<>
bb:pay in	oHEE3
bb:pay increase	<KKKe
bb:pay it	U:D9Y
bb:pay no	jNLJ8
bb:pay noth	5LCKl
bb:pay now	_MJM@
bb:pay of	CbGMG
bb:pay on	aYJ@B
bb:pay online	tKB9,
bb:pay out	0FEKq
bb:pay period	4H5Ku
bb:pay the	eA70H
bb:pay until	4KaGa
bb:pay up	jN@K5
bb:pay within	iNMK6
bb:pay without	gLFD9
bb:pay you	"GCA~
bb:pay your	c<68I
bb:pay ¤	{FEI*
bb:payable by	aB98I
bb:payable in	dKFK?
bb:payable on	f=5AB
bb:payable to	"F69~
bb:payable with	BDBBc
bb:payer pour	cKHK=
bb:paying the	_G;9I
bb:payment #	]?FGG
bb:payment :	b[>?;
bb:payment by	pC@87
bb:payment date	0:DLs
bb:payment deadline	bEMI<
bb:payment due	H)6'c
bb:payment is	9a-;i
bb:payment must	ZF@/U
bb:payment of	7P65n
bb:payment on	C_8ER
bb:payment plan	Z?4BO
bb:payment receiv	'ALM{
bb:payment schedule	d@MI;
bb:payment to	2E?9u
bb:payment ¤	ImHM8
bb:pays by	]JB@H
bb:pays the	4KBEk
bb:penalty by	fNLD;
bb:pencill in	CNJ;e
bb:pencill you	IOLFa
bb:pension on	;aDJN
bb:period :	8FN=^
bb:period beginn	BI9Ii
bb:period end	<N;Nh
bb:period ending	D:HE_
bb:period from	ILbKB
bb:period is	ELeM;
bb:period of	ZF^E;
bb:period {x}	7I[HO
bb:periode :	JM?Jf
bb:periodo :	>L>Bo
bb:periodo de	BMBHe
bb:permit for	FKdG?
bb:phone by	RMG=a
bb:phone call	GOGGc
bb:phone line	?LG@^
bb:phone on	ENGJb
bb:photo of	=N;j8
bb:photograph at	@NFi<
bb:piano lesson	]K>?K
bb:pick up	9_)^T
bb:plac on	?NE=i
bb:place at	BMCGc
bb:place on	2H?Et
bb:plan :	:caBH
bb:plan by	]L<a=
bb:plan end	EHdJ<
bb:plan ends	KKeJ7
bb:plan for	FKea2
bb:plan is	8KfLE
bb:plan on	aIEFI
bb:plann for	Cc5)R
bb:plate :	DIIKa
bb:plazo hasta	cNKN=
bb:please by	ILdB4
bb:please clear	ENKa?
bb:please collect	AMIaB
bb:please do	cM>I=
bb:please let	VNDS8
bb:please pay	}EE<%
bb:please remit	jJEB;
bb:please send	aF=LD
bb:please settle	aOEAG
bb:please sign	=LFWP
bb:please tell	@MHf<
bb:please transfer	dMB?@
bb:plot #	DFQ>Z
bb:pls pay	dNMM=
bb:plus tard	U?NPJ
bb:po box	=DOA[
bb:policy effective	EM0Ls
bb:policy inception	BG:Bg
bb:policy period	@FpC5
bb:poll day	BKC?e
bb:pop round	?NHZN
bb:post by	SK=<W
bb:post dated	kOLM4
bb:post it	=OFg:
bb:post on	EJAFd
bb:post the	XNH8a
bb:post to	BMCEf
bb:postmark by	gLHD8
bb:pour le	W?5a;
bb:premis on	9Kg??
bb:premium of	iLAI8
bb:prend fin	=EZ?L
bb:prepaid card	?HFGc
bb:prepar :	GLBEd
bb:present cover	IOfO:
bb:previou balance	/GMMn
bb:previou inspection	JNCIc
bb:pric valid	LL;Ld
bb:price for	ELAKa
bb:price good	EL:Mf
bb:price held	9LCLe
bb:price is	_]BA?
bb:price until	5IRA^
bb:print :	JK@>c
bb:print date	?MEEe
bb:print on	bKEFA
bb:prior to	BOELb
bb:pro is	;JULR
bb:prochain relevé	8AA<h
bb:produc on	CLHNb
bb:promis for	aH@?L
bb:promis to	9NABi
bb:promoción válida	BL?Gd
bb:proof of	:J:k7
bb:protect you	EOeJ=
bb:protection is	@NZKN
bb:provid the	bMJN?
bb:prélevé le	9jDJ7
bb:prélèvement le	Q<>FZ
bb:prélèveron sur	6eKE@
bb:public on	BNGHa
bb:purchase date	;E=Kg
bb:put it	aNF>R
bb:put on	?=7Kk
bb:période du	BL:Lh
bb:quarter to	XG=?S
bb:quote ordinarie	i?KI7
bb:r #	gP'0F
bb:rabi #	@J5aF
bb:ran out	DL:Jf
bb:rata entro	aLFG@
bb:rate #	eFJJ>
bb:rate of	9KTKX
bb:rate on	8FiH<
bb:rate shown	?L;Ig
bb:raty :	jCDA7
bb:re :	:L><m
bb:reach the	LIHb>
bb:reach us	_E-TD
bb:reach you	*J+3}
bb:reach your	08D@t
bb:read by	DOAd?
bb:read date	ENFMc
bb:read on	=HCDb
bb:read period	NO=Mc
bb:read your	ILBGc
bb:ready by	@I8;h
bb:ready for	>BHbG
bb:ready on	aJJIE
bb:receipt #	CLI@h
bb:receipt date	HNILa
bb:receiv :	=KKId
bb:receiv by	hH5c#
bb:receiv from	<NLMf
bb:receiv on	=KHLi
bb:receiv ¤	4JOOm
bb:rechnungsdatum :	BEBDc
bb:record date	7KAFj
bb:record up	LN>Kc
bb:redeem by	9J9Ak
bb:ref :	?I;Ei
bb:refer to	IOCLa
bb:reflect in	fOMG:
bb:refund for	9IMLf
bb:refund to	6KCIj
bb:register by	?NAl5
bb:register on	HK@Db
bb:register through	LOcH>
bb:registration as	ILaL?
bb:registration expir	>MWLL
bb:releas on	JF=Ga
bb:relevé de	?C@@c
bb:remain in	JNaL?
bb:remit by	dICB;
bb:ren #	<IWDP
bb:rendez vous	8MG?l
bb:renew automatically	CI4Mm
bb:renew before	>JME]
bb:renew by	1Hn1>
bb:renew on	[B<EZ
bb:renew so	;JSKS
bb:renew your	;KMDa
bb:renewal date	=GjA9
bb:renewal notice	LJ/Jl
bb:renewal on	6E[<N
bb:rent is	R_<BJ
bb:rent to	dNVC8
bb:reopen on	AMCDe
bb:repair :	:HQ<]
bb:replac the	@J;Fg
bb:reply by	;G<Ic
bb:reply to	4H:?h
bb:report on	<K>Ak
bb:report period	NOAMa
bb:report to	?I:aS
bb:request on	LOIBa
bb:requir by	VEe70
bb:requir to	7KZ4Z
bb:resident park	AMX=S
bb:resolv on	<NIKg
bb:rest on	1KWEV
bb:retir on	CJ>Gc
bb:return :	;F>PX
bb:return by	ELCe<
bb:return for	9L7Wa
bb:return is	=OHaM
bb:return it	?LJSY
bb:return on	@LCaD
bb:return submitt	IMKDa
bb:return the	>MHXM
bb:return to	4K;hG
bb:review your	FJ=Id
bb:right to	8KGaP
bb:rijbewij is	HIkE4
bb:ring by	IOMBa
bb:ring us	6M@l6
bb:road clos	EM<Ge
bb:road is	;IFBb
bb:road tax	LJh<<
bb:roof on	;LF=i
bb:room #	(H9fR
bb:room from	EO@<g
bb:round on	MH>TT
bb:row f	aL@AM
bb:royalty statement	@MEDd
bb:rs #	N:>2a
bb:rs .	wD9U(
bb:rt #	AICFf
bb:run of	;LIKg
bb:run out	aIj<,
bb:runs from	<EGGb
bb:runs on	[J9FY
bb:runs out	K<y<,
bb:runs to	1BN3]
bb:runs until	5DD1c
bb:runs up	@NGGa
bb:régler avant	aF:=I
bb:réparation de	bMMN>
bb:s :	9I[EL
bb:s ¤	mE6D8
bb:safe deposit	<LcCG
bb:safety certificate	LOeL;
bb:sail on	;K?Cj
bb:salary on	SX;GM
bb:sale of	HM>Mb
bb:salt road	CMHEb
bb:same day	IOR_>
bb:sans règlement	hIFK8
bb:sarà accreditato	@MLM_
bb:sat {x}	EM=>h
bb:saved card	8aFJW
bb:saving account	UV=GI
bb:saving on	CHEGa
bb:saw you	IO?Kd
bb:say so	9KDh@
bb:scadenza :	aLU<C
bb:scaffold goes	ANAKd
bb:schedul for	KV@?V
bb:schedul read	BFDHg
bb:schedule of	dAKG>
bb:school by	?O>fB
bb:school clos	EOCEb
bb:school office	bOGL8
bb:scrutineer by	BODd>
bb:se cargará	WX<DF
bb:season on	6KM>[
bb:season open	=KBAe
bb:second half	cIHF@
bb:second on	dNLM=
bb:second payment	mGNL3
bb:secretary by	OOGc9
bb:section #	FK4Lj
bb:see it	JL?E_
bb:see you	=GA3m
bb:seed potato	BMJDa
bb:seen on	DLHKa
bb:seit dem	CL>Hf
bb:send a	KLa[3
bb:send back	?NDh:
bb:send by	NJ57a
bb:send in	aOBZ?
bb:send me	SL@b5
bb:send the	_LC[6
bb:send this	QII@U
bb:send us	TI<a*
bb:send you	6NKKi
bb:send your	4E>>n
bb:send ¤	YKK?Q
bb:sent by	;KIEf
bb:sent out	LLCKa
bb:sent to	XJ@SL
bb:sera fermée	GDCIa
bb:sera prélevé	@hEI6
bb:sera versé	AFGLb
bb:server #	CLMOa
bb:service :	8IS7V
bb:service charge	d@4FO
bb:service date	+Ee;D
bb:service due	5FhN=
bb:service from	GN;Lk
bb:service period	EM:Mj
bb:service will	IL8Kf
bb:será el	8IR?Y
bb:session #	@B;g>
bb:set for	aHECD
bb:set up	_=3=a
bb:settl at	aM=@E
bb:settl before	fMGD8
bb:settl by	mL?>4
bb:settle by	_H=<I
bb:settle up	bM?CA
bb:settle your	gLDH8
bb:settlement date	eFEL<
bb:setzen wir	aFLMC
bb:shall be	8UP7a
bb:shall commence	AK@Md
bb:shall not	TM@FU
bb:shar b	>KLMc
bb:share of	HMD@a
bb:sheet #	:KIJg
bb:shop by	TIdB.
bb:shop for	aN@BD
bb:shop until	:MECb
bb:should arrive	NE<<a
bb:should come	[N=EX
bb:should have	6M@;o
bb:should reach	5J9^]
bb:should see	<MGKe
bb:should the	aM^?2
bb:show on	RK@GY
bb:shown are	?L:Hh
bb:shut at	aOG@B
bb:shut for	[M?IP
bb:shut on	N?YVE
bb:shut to	EN@Ff
bb:si no	6M:[X
bb:si paga	bMKGA
bb:sich bitte	>MGd?
bb:sie #	fMGC<
bb:sie am	TB.8^
bb:sie bis	0DIaV
bb:sie den	cE;X-
bb:sie ihre	8N>^U
bb:sie sich	3G:Ya
bb:sie sind	CNACb
bb:sie so	@LLNa
bb:sie spätesten	eIHH9
bb:sie uns	KKUY<
bb:sign :	LM<Hf
bb:sign and	?MCaC
bb:sign before	@L>TX
bb:sign by	7K=[V
bb:sign for	@KV=W
bb:sign on	RJ5D[
bb:sign the	DNKb>
bb:sign up	2J54s
bb:since {x}	HMaLA
bb:six month	4A>fE
bb:slip back	@ODd<
bb:slot on	BMGAc
bb:small busines	@LJKe
bb:so aus	@LLNa
bb:so before	_MAU9
bb:so by	GI3aJ
bb:so is	HNR^9
bb:so it	lM@86
bb:so look	3LGAl
bb:so no	;;<Jl
bb:so on	:MaDI
bb:so please	ZHVM@
bb:so that	RL>]D
bb:so the	SFL7Q
bb:so we	SN]S;
bb:so you	RJT?N
bb:so your	4GOAe
bb:son terme	JMcK=
bb:sort it	kMG@7
bb:souscrit le	FMBIa
bb:spare part	9KCCf
bb:spend it	3FbKO
bb:spend ¤	@LGHb
bb:spent on	^FVF7
bb:spring term	SL?LU
bb:spätesten am	V>QPG
bb:spätesten zum	aMMLA
bb:st dose	AFEaE
bb:st installment	hMOO9
bb:st payment	RaOO<
bb:staat op	BMLMa
bb:staat uiterlijk	;LJHb
bb:stand expir	INbM>
bb:stand order	OL=UQ
bb:start :	CI6?s
bb:start again	P=>9a
bb:start date	3D?=k
bb:start from	@M[JL
bb:start of	EI4Hl
bb:start on	;ZF2_
bb:start with	cEDF@
bb:start your	DMHGd
bb:start {x}	LMuE,
bb:state pension	FGFKa
bb:statement clos	DLEIa
bb:statement date	6JEHv
bb:statement ending	GJ;Jh
bb:statement for	>K<Ji
bb:statement is	CNFKd
bb:statement period	KN8Mm
bb:statement to	IN:Fj
bb:statement will	BJGLb
bb:statement {x}	GMEKc
bb:stay date	MOaNB
bb:stay in	?NUAQ
bb:stay on	YM9D]
bb:stay up	EN7Gj
bb:still be	8KOSQ
bb:still unpaid	jKDG6
bb:stop being	@LQJR
bb:stop on	D:h/D
bb:stop open	ALfG:
bb:stop work	8Ge?B
bb:street on	GIFDa
bb:strike on	JN@Ib
bb:student account	@MGK_
bb:su abono	CMdC?
bb:su contrato	=IgD7
bb:su cuenta	UX>DH
bb:su póliza	;IPAa
bb:su tarjeta	V>fD/
bb:suite à	9KAJk
bb:sum must	cOMG=
bb:sum not	cOFD?
bb:summer term	NJI=Y
bb:summon to	BNFFc
bb:sur votre	F[3RK
bb:switch off	=HTJS
bb:switch to	;I<ZT
bb:t m	CEADb
bb:table for	>LBbE
bb:take care	KJC@]
bb:take effect	<KSKU
bb:take it	XF?_<
bb:take place	)F9<{
bb:take the	N@;=c
bb:take this	U4[DJ
bb:take until	<N<<i
bb:take your	8Ia@F
bb:take ¤	EhFN7
bb:taken :	PA>FZ
bb:taken away	@CFGb
bb:taken by	+7]TU
bb:taken from	8fALO
bb:taken off	[aIN<
bb:taken on	aS46I
bb:taken out	AaANI
bb:tard le	T@NQK
bb:tariff finish	MN>Ob
bb:tarjeta de	DLbH>
bb:tast is	:KH@i
bb:tax #	1L=Gq
bb:tax expir	LM^N?
bb:tax for	=MYJM
bb:tax invoice	=MFJg
bb:tax of	fJ6J>
bb:tax on	OL^=G
bb:tax return	9M?YV
bb:tax to	]MbI5
bb:tax year	4I(I|
bb:teilen aus	>KJMc
bb:teilen begleichen	aMNO@
bb:teilen bekommen	;MMNe
bb:teilen überweisen	eMNN;
bb:tell me	;LVaB
bb:tell the	4LYJ[
bb:tell us	,HUn"
bb:ten year	>O_IE
bb:tenancy is	@MmK4
bb:tenancy start	EK>Ia
bb:term :	F@WXI
bb:term and	FNdK=
bb:term are	cNIM=
bb:term begin	CMGIc
bb:term ends	@IH>^
bb:term is	>M_JG
bb:term of	9LCFb
bb:term on	:KiK:
bb:term start	JOGGa
bb:term {x}	JO?Kc
bb:termin :	9IAEf
bb:termina el	RFY?E
bb:termina il	?J=Cd
bb:terminat on	8C_=L
bb:terminate on	>CgA>
bb:test :	AM:ZZ
bb:test due	<GaZ1
bb:test from	EM>Ee
bb:test on	;I79s
bb:th of	6_IJN
bb:th st	>NFNf
bb:than #	>L;Ua
bb:than the	bOLEA
bb:thank for	3HCAo
bb:thank you	ZH;DN
bb:that by	aOLDG
bb:that come	HOiN7
bb:that fell	>NF?d
bb:that is	X>I]?
bb:that it	hNER8
bb:that make	<GS;Y
bb:that mean	XD?Y;
bb:that take	aI>?L
bb:that the	5I@=o
bb:that you	bFa9<
bb:that your	=K_@K
bb:that ¤	hNKK;
bb:the #	WO@+T
bb:the account	k>>B:
bb:the agm	PJ<8Z
bb:the agreement	0K[IZ
bb:the airline	DME@a
bb:the annual	;MGaN
bb:the arrear	dNIC<
bb:the assessment	bOIJA
bb:the baby	RIB>U
bb:the balance	aK?BG
bb:the ballot	<M@=i
bb:the bank	U8/PS
bb:the blood	GNEc?
bb:the board	0J=a[
bb:the boiler	9K2Cm
bb:the book	]HTa3
bb:the box	;NC_Z
bb:the car	NGa=C
bb:the card	%cMMT
bb:the cash	>K:;m
bb:the claim	CNHe;
bb:the clerk	SNH6_
bb:the clock	IH@aG
bb:the close	]MU@F
bb:the clubhouse	SL@EX
bb:the collection	BCKJe
bb:the committee	MG?ZM
bb:the company	GHY?W
bb:the concert	MI=0a
bb:the consultation	SL>GV
bb:the corn	CNKHa
bb:the council	ABR8^
bb:the counter	GGCbH
bb:the courier	<LDFd
bb:the court	_A-AO
bb:the cover	@J]GG
bb:the date	_G;9L
bb:the day	na%N5
bb:the deadline	WNA:V
bb:the deposit	aMX>?
bb:the desk	NIU7V
bb:the difference	K]B>N
bb:the draw	?MEEi
bb:the driver	VNH];
bb:the election	CM:Fg
bb:the embassy	>NG=i
bb:the enclos	>NAUR
bb:the end	]Hb?6
bb:the fee	WG=>[
bb:the final	-_VGM
bb:the flat	5IZ2U
bb:the flood	DI;Gf
bb:the follow	?LHaN
bb:the form	bJ;9S
bb:the free	<Cc>G
bb:the full	_KD4K
bb:the garage	TIV>L
bb:the gate	2Ja7a
bb:the green	@NHBf
bb:the ground	aH@HI
bb:the half	0OINq
bb:the hall	2J;:r
bb:the harbourmaster	UKH@S
bb:the hear	TI6LT
bb:the heat	bM9ED
bb:the hedge	;M9Y_
bb:the holiday	YJ?9M
bb:the hospice	LFACb
bb:the house	VI4@T
bb:the hut	]N>DN
bb:the instalment	aBCDF
bb:the insurer	5JYD_
bb:the issue	=JWEN
bb:the judge	aLFEB
bb:the keys	JKeB9
bb:the kitchen	JNDa?
bb:the landlord	TK=D[
bb:the last	LUe"C
bb:the late	7KGGi
bb:the latest	oIA84
bb:the lease	8JO[M
bb:the library	RLR8U
bb:the lift	6KFCf
bb:the link	?LGUa
bb:the lock	;LJaK
bb:the mail	1K_2]
bb:the money	wCH#3
bb:the month	jA@5E
bb:the new	+aZJO
bb:the next	OC&-j
bb:the night	8KU:[
bb:the notice	SN?TN
bb:the offer	=L>Ej
bb:the office	OG/]F
bb:the old	GCT>V
bb:the one	%aS9g
bb:the online	ZNBZ6
bb:the open	aM69Z
bb:the original	<NFaT
bb:the other	^BFY@
bb:the panto	JG<>c
bb:the parish	eLUB7
bb:the parti	HIS@U
bb:the pay	;cFLD
bb:the payment	EAA;b
bb:the penalty	bLEDC
bb:the phone	INJGa
bb:the plan	7D_;L
bb:the pool	9Ia;J
bb:the portal	EL>aH
bb:the post	3K@Sf
bb:the practice	hDG@;
bb:the premis	9Lh=?
bb:the present	?NgM;
bb:the price	;MHMc
bb:the public	;K;Bl
bb:the publisher	<KCCd
bb:the rate	]N9?R
bb:the register	^N]A9
bb:the registrar	WKBR?
bb:the rent	GM>[S
bb:the rest	^H;5N
bb:the result	EMICa
bb:the revenue	MM?>a
bb:the right	<M]CM
bb:the roman	@LHEc
bb:the roof	=NEaF
bb:the room	eJ^:5
bb:the sale	ANGLa
bb:the same	fLF2H
bb:the scheme	7KaEX
bb:the scrutineer	<M>h8
bb:the season	+JL9d
bb:the second	sJFD-
bb:the secretary	TMY]3
bb:the shar	QL;aE
bb:the shed	8LUUW
bb:the shelf	6I7eN
bb:the shop	RL3R_
bb:the sign	@NKWQ
bb:the slip	9NBbK
bb:the snow	<N>Ji
bb:the statement	CNaKG
bb:the sum	kCDB:
bb:the summer	JNN@[
bb:the survey	CL?YW
bb:the swimm	EMaFF
bb:the tenancy	7LdKF
bb:the tenth	mK<E3
bb:the term	XJeB7
bb:the test	?OGEe
bb:the third	XK?_=
bb:the three	^L;IH
bb:the time	VKeU2
bb:the treasurer	RJ;:Z
bb:the trout	ML9?d
bb:the two	=G9@j
bb:the van	QJO=S
bb:the wedd	VK>7W
bb:the week	aJC5M
bb:the whole	^MYE=
bb:the will	YG5GO
bb:the winter	BL@Ja
bb:the work	CLH<a
bb:the year	[AD5T
bb:the ¤	H>;,c
bb:them in	aODU9
bb:them to	TH@?X
bb:there are	COIKa
bb:there by	BN5;i
bb:there is	7LLIe
bb:these days	bFGMA
bb:they'll be	;J>dA
bb:thirty days	XIaC8
bb:this agreement	?KPHX
bb:this amount	IGG=^
bb:this bill	YK:C[
bb:this by	ob>M"
bb:this card	BHE?a
bb:this certificate	LOhL8
bb:this estimate	<J9Bi
bb:this flyer	>L>Dg
bb:this form	8MD=j
bb:this from	[6HMM
bb:this invoice	CN?Ne
bb:this is	aK?CF
bb:this isn't	UKE@Q
bb:this letter	NKaK=
bb:this month	FA9Da
bb:this must	gMAD;
bb:this notice	GL:Fj
bb:this office	?NA_S
bb:this one	YLh=3
bb:this price	)H6Cu
bb:this sum	fL>AA
bb:this to	JF@@a
bb:this up	eLB<E
bb:this will	:aVKI
bb:this year	eJ9GJ
bb:this year's	[M<Fb
bb:those of	UI<HT
bb:three days	PL=?Y
bb:three installment	aONP?
bb:three lump	?OGOd
bb:three part	=NMOc
bb:three payment	jBIN7
bb:three year	CNhI:
bb:through :	4Fj;@
bb:through on	OD0H]
bb:through the	ZK_8J
bb:through to	=MWFN
bb:through your	VC@]J
bb:ticket #	9MTDZ
bb:ticket is	?LEDa
bb:ticket on	AMU@]
bb:ticket to	[M]?>
bb:till #	4IaAM
bb:till och	?GTDR
bb:time :	8LA>j
bb:time and	@MOGa
bb:time between	?NHAc
bb:time limit	kHDI5
bb:time on	cWX55
bb:time to	aJ?a3
bb:time until	=MK_@
bb:time up	bMJL7
bb:to #	AEN"d
bb:to :	SHa7A
bb:to a	1DX4W
bb:to akela	UMHV@
bb:to an	=ISAV
bb:to any	TL;WC
bb:to appear	BN@Dg
bb:to arrive	lNA59
bb:to be	v9IY'
bb:to change	3D=o4
bb:to clear	jOF8>
bb:to come	^GS8E
bb:to date	lMY?0
bb:to drive	UMaH;
bb:to finish	7K*;r
bb:to follow	HNC?[
bb:to give	OJP3[
bb:to have	eJ_D5
bb:to hold	aOH?J
bb:to its	1F_7J
bb:to keep	XGXS=
bb:to leave	6=b;Q
bb:to look	>L<cJ
bb:to make	IL>Ca
bb:to me	tM@M+
bb:to midnight	XNgH3
bb:to mr	VM:e2
bb:to our	?K>Fl
bb:to pay	Y?"'[
bb:to reach	kI/W/
bb:to remain	MLfB:
bb:to renew	:N/Pg
bb:to repair	DN:Ge
bb:to run	@Me<?
bb:to say	aNWH?
bb:to see	jL<A;
bb:to send	LF98i
bb:to start	?OD?f
bb:to stay	RMm@+
bb:to stop	ZI>9V
bb:to take	@NAAg
bb:to the	^:<c<
bb:to this	9N8k;
bb:to those	dNET6
bb:to us	iF9]3
bb:to visa	@FEMd
bb:to withdraw	@N9k6
bb:to work	NOdL<
bb:to you	"?P7~
bb:to your	'Q2@~
bb:to ¤	7GEHl
bb:today and	aM^M8
bb:took out	INgK8
bb:top it	dNBE>
bb:top up	D^R6L
bb:town hall	TLI@R
bb:trade in	<NFCf
bb:train #	RN8Da
bb:train on	HK9Eg
bb:transaction date	9MLNh
bb:transfer the	VMI?P
bb:transfer this	AGKMc
bb:travel insurance	=LNGX
bb:treasurer by	kNA<7
bb:trial of	@IqL0
bb:trip date	<IcDC
bb:try again	SFH?T
bb:try your	hE?G7
bb:tuesday from	GJJFa
bb:tuesday {x}	?OC]N
bb:turn #	<LbFB
bb:turn into	_LPI=
bb:twelve month	KOdM;
bb:two days	;b0;b
bb:two part	BMBMa
bb:two week	GLE;a
bb:two year	8JuC-
bb:u het	NJB;a
bb:u krijgt	:G=Cf
bb:uiterlijk op	]G<a5
bb:uiterste betaaldatum	dAAC?
bb:um ausgleich	hKE;B
bb:under guarantee	KObM?
bb:under the	T?;8X
bb:under your	HKgN7
bb:unfit for	MN@Ma
bb:unit #	2IS[T
bb:unit test	CNDDf
bb:unles you	GKo38
bb:unles ¤	hM>J<
bb:unpaid after	OH;EY
bb:unpaid on	lJBH5
bb:until #	1MQ;a
bb:until :	8FZ3L
bb:until after	DL/@i
bb:until the	ZKC7V
bb:until {x}	FN;aR
bb:up :	fJ>>A
bb:up at	5MT>^
bb:up before	UM:Ba
bb:up by	gAE7M
bb:up for	?LQHW
bb:up from	CNBJb
bb:up front	bMIJ?
bb:up in	GOJLa
bb:up is	<J=_N
bb:up on	4,p%I
bb:up till	>LTDT
bb:up to	O=[LH
bb:up until	FH+a_
bb:up with	eA72J
bb:update your	JG<>_
bb:us a	?M=j6
bb:us before	VH"k@
bb:us by	YAUW3
bb:us have	kK:L/
bb:us in	IN9Q]
bb:us is	:K]<N
bb:us know	8LgC@
bb:us no	SO?[D
bb:us of	IOBaB
bb:us on	J9B%g
bb:us the	[M4ZA
bb:us to	^L<a/
bb:us until	2J9Pe
bb:us what	IM?aA
bb:us will	DL_=I
bb:us your	>J<bN
bb:usd due	aMML@
bb:use by	0B=Gm
bb:use code	9K8]P
bb:use it	/Eh5Q
bb:use them	AMh;8
bb:used by	<Lg@?
bb:used for	6F^CP
bb:used until	FMkD1
bb:used up	9L_=O
bb:using the	FOaD?
bb:utbetalningsplan för	5IJIi
bb:uw betal	DJAFb
bb:uw parkeervergunn	HHdF7
bb:uw rijbewij	HIkE4
bb:v #	@MQWQ
bb:valable jusqu'au	=DM9]
bb:valid :	KLY@I
bb:valid after	BLaJB
bb:valid for	9GXER
bb:valid from	ECAGd
bb:valid on	?GNGW
bb:valid only	>NP@V
bb:valid through	BJgL<
bb:valid thru	D>ZCJ
bb:valid to	@Fd8B
bb:valid until	6BR*Y
bb:valid up	EMiF6
bb:validité :	=Gg=<
bb:value date	VH<>V
bb:van de	=I9aK
bb:van {x}	_JP3H
bb:van ¤	@?79f
bb:vence el	XFbC3
bb:vencimiento :	e9]=7
bb:verliert am	HJaJ?
bb:verloopt op	>DX?O
bb:vers le	:E<WZ
bb:versicherungsbeiträge für	bHJJ?
bb:versé le	>EDCg
bb:vertrag läuft	LM@Ma
bb:vertragsende :	?FS?R
bb:verzoeken u	bKJE=
bb:visit :	CL7Bl
bb:visit of	bG@AD
bb:visit on	DLDDg
bb:void after	4@i<A
bb:von #	PJ4=Z
bb:voor de	=JY_;
bb:voraussichtlich am	<IEKf
bb:vos acompt	lEKJ4
bb:vos versement	/ELKp
bb:vote by	=NDf;
bb:votre abonnement	6YY>J
bb:votre carte	AEb:D
bb:votre compte	G[:UH
bb:votre contrat	>H^EI
bb:vous avez	WE:VC
bb:vous disposez	[>?Z=
bb:vous est	:K@@f
bb:vous le	TKa<=
bb:vous seront	?LIHc
bb:válida del	EM?Hd
bb:válida hasta	:DV=S
bb:w e	YG8DU
bb:wage on	a>8<H
bb:want by	ZG2PL
bb:want it	dLCa0
bb:want the	aNWN8
bb:ward #	AHDEf
bb:warranty ends	ILfK9
bb:warranty on	;GP=a
bb:was cancell	NN9Ni
bb:was clear	CNMOa
bb:was due	HI90f
bb:was install	NOANa
bb:was last	KM>Nc
bb:was on	9K?Kl
bb:was paid	(LELy
bb:was payable	8NLMe
bb:was taken	>ABJp
bb:was to	@O>Jh
bb:was work	HOCLa
bb:was written	LN>Mb
bb:wash machine	AJ]>W
bb:water on	=I<Dj
bb:we are	QJ=>Z
bb:we ask	bNMF@
bb:we can	aH/RR
bb:we collect	KcIJ@
bb:we confirm	GNBLb
bb:we could	OI@aD
bb:we don't	@KW]B
bb:we expect	gKKG=
bb:we get	aM?@J
bb:we got	4GFEl
bb:we had	0_>FX
bb:we haven't	ZI]6@
bb:we hold	aK?UL
bb:we hope	aNI=J
bb:we keep	fNYD3
bb:we last	JMCEc
bb:we must	fMQ;9
bb:we need	_J9b,
bb:we receiv	2GJIp
bb:we receive	cOMN>
bb:we renew	CLCKa
bb:we shall	c^Q79
bb:we start	QL=CZ
bb:we want	GM>B]
bb:we will	XNT3H
bb:we won't	:LHNf
bb:we wrote	<M?Ll
bb:we'll charge	/mDJ8
bb:we'll collect	UcJA6
bb:we'll have	i>26J
bb:we'll hold	=M?_P
bb:we'll keep	WJRa/
bb:we'll look	S>A7W
bb:we'll pay	/=JBs
bb:we'll send	5A77q
bb:we'll take	XV?JC
bb:we'll transfer	8KLHk
bb:we'll try	b<>=G
bb:we're clos	<JY>T
bb:we've had	aNHDA
bb:wedd of	9K?>g
bb:wedd on	AJ?aM
bb:week #	CJ6X[
bb:week :	XLJa>
bb:week ahead	_G<W>
bb:week and	UN_H>
bb:week before	jJ=;:
bb:week ending	>F;Jh
bb:week from	BMKKc
bb:week of	,I;;~
bb:weekend :	EM;Ke
bb:went through	:KDOh
bb:what we	CaLGF
bb:what will	<bKLB
bb:what you	[H7YD
bb:when :	aa4NC
bb:when it	aG[N9
bb:when the	aJX9;
bb:when we	fHJN<
bb:when you	lA+5K
bb:which by	BL@d?
bb:which is	bGL5E
bb:which should	dNKB=
bb:which was	FOAKd
bb:which we	MWQ@O
bb:which will	3]7aI
bb:which you	JK][:
bb:wie immer	TX?BH
bb:will arrive	8I=Fl
bb:will be	"YM:m
bb:will bring	9JB=h
bb:will call	5ITYL
bb:will cease	;CbAE
bb:will close	5GJ@d
bb:will collect	PdKE?
bb:will come	C:F:h
bb:will commence	DNFIb
bb:will do	^MYB;
bb:will expire	3>MbF
bb:will go	d_2C9
bb:will have	0GV1e
bb:will leave	)hDIG
bb:will no	<H^DG
bb:will not	3E?@l
bb:will pay	,=aFa
bb:will reach	9G9Ik
bb:will renew	aF6MG
bb:will send	2HHFn
bb:will show	=LHMe
bb:will stop	AJiH;
bb:will take	i>KL:
bb:will telephone	ENEKa
bb:will terminate	IKhI9
bb:will therefore	;BPJa
bb:will work	MMAKa
bb:wind up	<FZAN
bb:window clos	bJA>D
bb:wiped on	;HaCL
bb:wir am	R2:>a
bb:wir bitten	dHFB<
bb:wir buchen	^aCE-
bb:wir fest	aFLMC
bb:wir ihnen	;JGKf
bb:wir in	ALBGc
bb:wir zahlen	@LLNa
bb:wir überweisen	0DGJq
bb:wird am	RMS8K
bb:wird bis	<LBDe
bb:wird ihnen	?KMLb
bb:with a	[K<RH
bb:with code	BMCHb
bb:with effect	9EYCR
bb:with fine	iMBF6
bb:with me	jOI>7
bb:with our	7I=Dn
bb:with thank	9LJLg
bb:with the	NXRY@
bb:with this	<I;bS
bb:with us	I@_-S
bb:with you	"DP)x
bb:with your	<QO]S
bb:withdraw :	BFNLa
bb:withdrawal date	iIAM8
bb:withdrawal deposit	<MLLc
bb:withdrawn on	TLbI=
bb:within #	dD2a.
bb:within the	]IG6L
bb:without a	9F3_S
bb:without fine	fMDD<
bb:without hot	IM;Gf
bb:without it	RM??X
bb:without surcharge	cKDC>
bb:without water	:I;Dj
bb:won't be	-F6>v
bb:wordt op	aH=CK
bb:work :	>JP?Z
bb:work at	@NYGO
bb:work day	>CfFA
bb:work days	9J<:l
bb:work in	9L<:m
bb:work on	?GS?U
bb:work out	CL9Kk
bb:world book	DMFBb
bb:would have	0I7@u
bb:would like	dOG??
bb:would you	[NB[9
bb:writ by	6LfM2
bb:write to	6MVc>
bb:written off	<MFHe
bb:written on	?ICKf
bb:wrote on	?MIMd
bb:wurde am	@K@Le
bb:wypłaty :	6FGEi
bb:x #	@J<Bd
bb:xx #	H[K@Q
bb:year #	a@+4Y
bb:year and	7L|@%
bb:year before	;L9Fi
bb:year clos	>MjH7
bb:year ended	8H;Gn
bb:year ending	"@IBf
bb:year ends	JK5Ll
bb:year from	%K(K~
bb:year guarantee	CNhI8
bb:year on	7H[GZ
bb:year start	:NaNN
bb:year to	EGI8a
bb:year {x}	@K%I{
bb:year's cover	NO=Nd
bb:yes by	=M<Q^
bb:york ny	dDMK?
bb:you #	3H9;r
bb:you :	[C57N
bb:you a	[KP@E
bb:you and	VM5^D
bb:you are	<Ea%S
bb:you as	VLgG3
bb:you at	-Ki8R
bb:you back	1MDBm
bb:you book	4LJNc
bb:you bought	7JXDT
bb:you by	4?DAs
bb:you can	><>hQ
bb:you can't	<LCaS
bb:you cannot	]N^C6
bb:you collect	hNLF:
bb:you come	<MVE_
bb:you do	aJ87I
bb:you fly	OL1^R
bb:you for	?B>>j
bb:you gave	;MZGT
bb:you get	XNaB>
bb:you had	<LDFf
bb:you hand	ML=>[
bb:you have	RBq:7
bb:you haven't	3J]SH
bb:you hold	+H{:+
bb:you in	1I6_c
bb:you is	:KYHN
bb:you join	EL@Ga
bb:you last	AH7Dk
bb:you let	SMNY:
bb:you may	)HSWP
bb:you moved	BM:Ek
bb:you must	DGlY#
bb:you needn't	8L<Bj
bb:you no	;OY>Y
bb:you on	V@"Fa
bb:you order	TJ48^
bb:you owe	aE48Q
bb:you paid	#II?z
bb:you pay	yFJN%
bb:you pick	eKDK=
bb:you say	<aBIM
bb:you sent	BOKIa
bb:you settl	0LCJm
bb:you settle	eLFI8
bb:you should	+J]3e
bb:you sign	*JaRK
bb:you sort	_OIH@
bb:you stay	>MZ>S
bb:you tell	6KcS=
bb:you the	"H72~
bb:you through	6L]BM
bb:you told	IN:Gg
bb:you took	INgK8
bb:you transfer	dNJH<
bb:you travel	cMO>7
bb:you until	cGL[8
bb:you up	[Na:3
bb:you used	@O<Hh
bb:you were	JK/>f
bb:you will	NAN9U
bb:you with	HM?E]
bb:you work	CO@Mc
bb:you ¤	:J@Fh
bb:you'd like	UMH]@
bb:you'll be	=K6Ye
bb:you'll have	+FM2v
bb:you'll see	aH;BI
bb:you're in	JOJe;
bb:you've been	JLAGa
bb:you've got	[JBZ>
bb:your #	cE[4>
bb:your account	ZJ2+X
bb:your addres	9J[MS
bb:your agreement	HNaM@
bb:your application	HL?@c
bb:your appointment	AJ4Ds
bb:your balance	*CeNI
bb:your bank	E^>JR
bb:your benefit	]A<?O
bb:your bill	VI<IT
bb:your blue	KMaMA
bb:your boiler	Q<GGX
bb:your by	aKDBB
bb:your car	=EH=a
bb:your card	]O4"T
bb:your case	RG7:a
bb:your check	VG:AV
bb:your cheque	ka>;1
bb:your child's	2FVPX
bb:your claim	?E=Am
bb:your clos	>M_II
bb:your complaint	@HB?e
bb:your contract	9IjA?
bb:your course	MO?Jb
bb:your cover	>LWIM
bb:your delivery	FNcNB
bb:your deposit	PN=@_
bb:your door	2GK4a
bb:your driv	OOdO<
bb:your electricity	?K<aY
bb:your employer	9HHFf
bb:your favourite	>GIA]
bb:your fees	ZK?LJ
bb:your final	R?aB?
bb:your firm	UJ;BT
bb:your first	*EEYc
bb:your flat	4ID?f
bb:your flight	JMAKb
bb:your form	=LA]N
bb:your free	aFIa?
bb:your gift	^LWD@
bb:your gym	ELeF:
bb:your health	CN?aG
bb:your holiday	KC@Ha
bb:your home	LJcG>
bb:your hotel	HGCDa
bb:your invoice	9KLOi
bb:your is	CLdMF
bb:your kitchen	?JC;c
bb:your landlord	>NGLb
bb:your last	3CB>i
bb:your late	aJK>L
bb:your lawyer's	GK<?e
bb:your lease	6CVCQ
bb:your letter	JNDMa
bb:your library	LNfM:
bb:your long	HM=Nd
bb:your membership	;HHE^
bb:your money	TOWZ;
bb:your mortgage	aIFFB
bb:your name	;Lhe/
bb:your new	0^"Wg
bb:your next	aH&UQ
bb:your nominat	<HIIe
bb:your number	NH;YV
bb:your old	MFQ;U
bb:your on	SG:>Y
bb:your order	fKMO:
bb:your own	@LUa>
bb:your paper	MNBKa
bb:your parcel	8I:>j
bb:your part	jMCB5
bb:your passport	7FVf:
bb:your password	@BU>R
bb:your pay	5gCFK
bb:your payment	g..9M
bb:your phone	@MZHS
bb:your place	aM?<L
bb:your plan	<K[FM
bb:your policy	6FYCM
bb:your post	AMcG?
bb:your premium	gMDK9
bb:your prepaid	_IZI9
bb:your present	FKpI0
bb:your previou	JO6Mj
bb:your record	LO>Ld
bb:your rent	c;K>D
bb:your replacement	AMB?c
bb:your request	CM<YW
bb:your resident	GNaHC
bb:your return	7L@+w
bb:your road	<IB>e
bb:your salary	0X;Fa
bb:your saved	8aFJW
bb:your saving	-V>Ae
bb:your scan	FNHCd
bb:your season	EMfH?
bb:your seat	aMEa2
bb:your share	ZE=>M
bb:your shop	XK[A:
bb:your spring	IK8>a
bb:your start	AK=Xa
bb:your state	FGFKa
bb:your statement	dM<J@
bb:your storage	FMcJ>
bb:your street	AK7Bj
bb:your tab	HLHKa
bb:your tax	MK2eE
bb:your tenancy	CFCBb
bb:your ticket	NL^=G
bb:your till	>N^HH
bb:your to	jIG;=
bb:your trial	CMdL?
bb:your two	;KgEI
bb:your until	7LpD3
bb:your van	GLeGA
bb:your vehicle	KHb;@
bb:your wage	c=8[>
bb:your wallet	fLO@B
bb:your was	INFIb
bb:your wash	LMaL@
bb:your water	]L5IT
bb:your way	<H>Bi
bb:your will	6FS[N
bb:your work	=Jj>A
bb:your ¤	OC=HX
bb:yourself by	jKF@2
bb:zahlbar bis	a>02O
bb:zahlen sie	hGA6F
bb:zahlen wir	CJHLa
bb:zahlung bis	fLAD;
bb:zeit vom	MPBOa
bb:zeitraum :	KOCKa
bb:zeitraum {x}	CM;Kh
bb:ziehen wir	KcBC>
bb:zone #	DNFGd
bb:zwei wochen	hJL=6
bb:{x} #	^<[+@
bb:{x} .	K7KEb
bb:{x} :	hKT<:
bb:{x} ;	SDLb>
bb:{x} a	=L7Hn
bb:{x} al	WF[1E
bb:{x} annual	IKDCa
bb:{x} at	[M[c1
bb:{x} au	7GaEL
bb:{x} bis	1Gc5I
bb:{x} date	mKDD<
bb:{x} e	FLaE@
bb:{x} et	WL@ZE
bb:{x} expir	NObN>
bb:{x} for	:L8Fn
bb:{x} in	ZM=KR
bb:{x} is	SO7Jc
bb:{x} lift	AM<Fg
bb:{x} not	>K:Ki
bb:{x} on	fM?J=
bb:{x} or	OJ9TS
bb:{x} paid	ZK_K;
bb:{x} payable	<OMOd
bb:{x} please	BLGCa
bb:{x} r	>LKMb
bb:{x} report	KMDJa
bb:{x} rt	ELIJa
bb:{x} so	YJ:9T
bb:{x} the	[E<@O
bb:{x} through	1EBCe
bb:{x} thru	FL3Hn
bb:{x} till	GO9Nh
bb:{x} to	1D[;[
bb:{x} tot	FMZ>K
bb:{x} until	.F_[A
bb:{x} will	@MDFg
bb:{x} with	INAGa
bb:{x} y	XL4DY
bb:{x} your	HN>Kd
bb:{x} {x}	fC1BG
bb:{x} ¤	fC>@?
bb:¤ #	d^82N
bb:¤ a	bMLI?
bb:¤ am	P_DL8
bb:¤ au	NM?GU
bb:¤ bitte	hKE<<
bb:¤ fällig	fKGJ<
bb:¤ jusqu'au	jKFJ7
bb:¤ le	a@?FB
bb:¤ si	cMLC?
bb:¤ vous	?LKKb
bb:¤ wird	;<GKl
bb:ª parte	;LFJe
bb:ª rata	aLFG@
bb:à la	dHA@@
bb:à payer	aD39J
bb:à rendre	FC7i2
bb:à régler	_C6;J
bb:à son	JMcK=
bb:à votre	EKDIa
bb:à échéance	:FUDS
bb:échéance :	c5aG6
bb:échéance le	<HXEO
bb:über #	7G;Gk
bb:überweisen ihnen	>KMLb
bb:überweisen sie	lF>2@
bb:überweisen wir	:KIKe
bb:überweisung bis	pG<;.
f:!	10VaW
f:#	FDFGi
f:%	^@UEB
f::	?CHKd
f:;	[;Q[A
f:?	VfYI6
f:aan	EMZ_9
f:ab	67]RO
f:able	aIY;?
f:abonnement	@J]LH
f:about	#:Z=f
f:above	PES<P
f:accept	=FA[[
f:acces	:M=YW
f:account	IfD=R
f:accountant	;JU@]
f:accru	cK<BD
f:action	X@7Db
f:add	aDc45
f:addebito	EY3HU
f:added	kD>A?
f:addres	2IfBL
f:adds	HH@Ac
f:adjust	=J<Jn
f:admin	<JBHe
f:adult	DJA?i
f:advance	2IUSP
f:advice	XN>CY
f:affect	;NEaU
f:afraid	BNa>Q
f:afresh	@NiA:
f:after	m>l:*
f:afterward	JKX<O
f:again	?Of6M
f:against	EGfM>
f:age	;MWEZ
f:aged	NOANa
f:agent	ZI1C]
f:agre	bJ<FI
f:agreement	aZB@E
f:agréer	TMJ<V
f:ahead	<GWOS
f:aid	<BUHa
f:al	TDL?T
f:alarm	<N]JK
f:all	M62Dk
f:alle	4GW9V
f:allegato	c9?LG
f:allowance	?LYMS
f:along	?LEBi
f:already	R9%.w
f:also	fTBR=
f:alway	aG,Ca
f:am	@IWTK
f:amount	FNJ,]
f:ams	AMIDd
f:an	:LcPB
f:and	BAOaS
f:andernfall	_J7Y=
f:annual	^AXW;
f:another	MRlF5
f:answer	2F>ab
f:ante	a?[1=
f:anybody	?KW=W
f:anytime	@N:Bg
f:apk	AL@Dg
f:apologi	1JGGq
f:appeal	fKB8Q
f:appear	QLI@Y
f:appli	SFa2F
f:applicant	HMAJb
f:application	GH]]<
f:apply	@ESGY
f:appointment	3FFiF
f:approv	@H2<t
f:apr	JE;E^
f:april	=FICb
f:aprè	aH49R
f:arbeiten	aOSI=
f:are	aLaD7
f:area	ZK^C@
f:aren't	FMdI@
f:around	CJn5>
f:arrang	[M=<[
f:arrange	CL__:
f:arrangement	FLb@H
f:arrear	eY77C
f:arrest	9N<aO
f:arriv	9I>XX
f:arrival	KMEKa
f:arrive	-ZF]U
f:as	6<8af
f:ask	>UXOQ
f:asked	?DNbK
f:asking	DK?Dg
f:asks	FN^Z:
f:assessment	=H2?r
f:assessor's	ENBKa
f:assur	ZK^;?
f:assurance	AM_@H
f:attach	_F4BN
f:attend	/EJRY
f:attestation	DK@Je
f:attract	eK5S2
f:au	J=TXF
f:aucun	AJ7Aj
f:aucune	BK;Hi
f:auf	T;[4F
f:aufmachen	FMEEa
f:authority	LLgC;
f:auto	?>a4L
f:automatiquement	HL6Li
f:autopay	V:IHR
f:available	gVHV8
f:avant	A=]SJ
f:avec	R8Z=N
f:avis	e]@>5
f:avoid	[XB>F
f:award	6LDGn
f:away	aXg<.
f:b	D>U-X
f:baby	aJRBC
f:back	J9R0a
f:bag	FNP<d
f:bags	<L:W_
f:bail	aH77L
f:bal	6BiM=
f:balance	1EEAu
f:balie	GLaE?
f:ball	QN<_?
f:bancaria	?g;G<
f:bank	GN9<g
f:bar	e@6W;
f:barn	6J9cI
f:base	=IL?_
f:basic	4HTIZ
f:battery	NNaL@
f:bay	GN=Ee
f:baz	aH::D
f:because	B?Z>T
f:bed	JC;7f
f:bedrag	0H;;r
f:been	DGGJa
f:before	PMX;H
f:beforehand	3R[EM
f:begin	m?F>@
f:behalten	?K[IP
f:behind	Z]FY<
f:bei	g?G1F
f:beim	WEa>9
f:being	T>?6^
f:beitrag	O<S8Q
f:beiträge	FJ:Eg
f:bell	:KC?j
f:belong	DLELa
f:below	;GO:c
f:ben	WC;S=
f:benefit	"^)4t
f:berth	_AXF?
f:best	EG1Ub
f:betaald	FL=Ad
f:betrag	HAH9a
f:better	UKg>9
f:between	/A)Ua
f:beyond	:Ja<L
f:bezahlt	WJ>IP
f:bien	LM>F]
f:big	2IHcC
f:bij	WEW@D
f:bike	CMGEc
f:bill	XD-@a
f:biller	jJG>7
f:bin	QE:E[
f:bis	NNV*L
f:biscuit	@KNJW
f:bit	>MRXL
f:bite	gIDAC
f:bitte	Z-U"O
f:bitten	AL<Fc
f:bizum	R@;EU
f:black	8G4i@
f:bleibt	VV=CJ
f:bles	1fFIQ
f:blijven	:@o93
f:blood	BJP>[
f:board	>GY<W
f:boat	bM^C7
f:boiler	:JFaK
f:bon	BMAaD
f:bond	WI7XN
f:bonifico	h5?DE
f:book	@:AnH
f:booklet	?I?aK
f:borrow	=LIBg
f:borrower	JODMa
f:both	8J:aO
f:bought	HC@SZ
f:bowl	COJJa
f:box	2BFSd
f:boxe	>G98m
f:boy	GKFEe
f:bpay	dHE8C
f:branch	=AXUQ
f:break	7Jk:=
f:brief	=KWf5
f:british	U_NJ;
f:broken	=KCIg
f:brought	:H[@P
f:buchen	@K9Ig
f:builder's	9I>Fj
f:building	MNcO>
f:bus	DH8Td
f:buse	INAAf
f:busines	aKJ<C
f:buy	L>XVH
f:by	MAAKa
f:c	L@W-R
f:ca	;K</q
f:cabin	PNMa>
f:cachet	JKaIB
f:café	?L<7h
f:cake	MLEd7
f:calendar	:KaIJ
f:call	86YcB
f:calloway	HIU?V
f:came	YI?RI
f:can	:WWOP
f:can't	D<p^0
f:canal	CLI<g
f:cancel	WWS]6
f:cancell	UE6A^
f:candl	@LEHd
f:cannot	JDcZ5
f:car	DGiJA
f:card	SVSZ<
f:care	5C^EW
f:carpet	:M>=i
f:carry	;Fd@G
f:cars	:I7;m
f:carte	OH[@F
f:cash	bTRX1
f:cat	BNDEa
f:caus	3]@Ia
f:cent	CEa@G
f:centre	WAS^8
f:certificat	=KJ:b
f:certify	CL:Ij
f:cette	LB_>H
f:chair	dJLIB
f:chairman	^F=;Q
f:chambre	BL=Eh
f:chang	@[R=Q
f:change	NK];J
f:charg	La_0D
f:chat	^M?@R
f:check	P8I_G
f:cheer	DHN.m
f:chequ	iKEE:
f:cheque	VaG2I
f:chf	IM9Ij
f:child	HB,Dj
f:chocolate	>MFBc
f:choose	3=lM;
f:chosen	LO7Cl
f:chp	DJIHa
f:christma	)I@3{
f:chèque	k9BI9
f:ci	Y;_?C
f:city	aMZJ@
f:claim	CGJ.g
f:claimant	BMFIa
f:class	ZK[>@
f:clean	NGG?a
f:clear	I=ZCT
f:clearance	<NNOd
f:clerk	JH:>h
f:clinic	PC3N[
f:clos	6?JWd
f:close	PEL3[
f:cloth	UJ>RO
f:club	SK=CX
f:clutch	IM=Ia
f:coach	4F:XV
f:code	W<SII
f:coffee	BIU_>
f:cold	YM<VL
f:collect	0UUIX
f:college	BIS@U
f:comment	AM<_J
f:commission	>LEWM
f:committee	AD:gL
f:como	FMbK?
f:company	GBY7P
f:compte	>EAYX
f:con	L2P5^
f:concern	?J<Gi
f:concert	VF3FU
f:concession	7D:=n
f:condition	:DaCR
f:confidential	<NIKf
f:confirm	1I<At
f:confirmation	8=89o
f:consumo	9a;CI
f:consumption	HNFLb
f:contact	<A9X_
f:continue	AKkH8
f:continuou	GK@Ga
f:conto	BaAHG
f:contract	0AG;k
f:contrato	<DTAT
f:contribution	2K;_W
f:contrôle	DMBGb
f:copi	REE6_
f:copy	N>D0c
f:corner	<NZ<Q
f:corrigan	EMCEc
f:costume	dJ9?T
f:council	1FH;o
f:count	[IJ9Q
f:country	?K[?N
f:county	>FQ<a
f:coupon	FM@Dd
f:course	NCe4B
f:court	aC4,X
f:cover	P:b8H
f:coverage	QGZ<J
f:credit	%?LNu
f:cross	^GI:G
f:crown	BMbIA
f:cuenta	QE8D^
f:current	4DX;[
f:customer	U@I5Z
f:cut	:IL?a
f:d	IA>3g
f:d'ici	;JU9X
f:da	FBc4H
f:daarna	[Dj00
f:dahin	dCPB?
f:daily	_K[E<
f:dal	ACA?d
f:dan	VCa9;
f:danach	f?g.-
f:dank	=C9Ag
f:dann	?LcCA
f:das	Y<NOF
f:data	9Za>?
f:date	P@JRO
f:dated	GJ2<m
f:day	R:eN@
f:days	YRV/L
f:de	AXiO5
f:deadline	8CCKk
f:deal	BL<=i
f:dear	"//a_
f:death	AK7Im
f:debit	E^"Bl
f:debt	mM=?5
f:december	aLHKC
f:decision	LI<]J
f:declan	CH;Ec
f:deduct	3H:Fr
f:deductible	=J[DM
f:deduction	XI9LW
f:default	fJBM=
f:del	N94VV
f:delay	TK:8^
f:delight	_NNb6
f:delinquent	oKKL1
f:deliver	LH.Ao
f:deliveri	BN?Eg
f:delivery	.E.Iv
f:delà	_J[@:
f:dem	];]8>
f:demande	<E]>J
f:den	M3a"O
f:departure	FNEMb
f:deposit	/>2Xj
f:depot	aLE^>
f:der	F3TXJ
f:des	D?ET[
f:desk	OBo'9
f:despué	bAG]7
f:detail	SDaOA
f:deux	8JGHc
f:di	AWEe=
f:did	SJ=>a
f:didn't	>FDCj
f:die	ERg1G
f:dies	AJ?Hb
f:diesem	XE]G9
f:dieser	AN:Jj
f:difference	NNCMa
f:different	?aIND
f:dinner	3GWd;
f:direct	T9"Gr
f:director	@HFJa
f:diretto	EY3HU
f:disc	?IRSQ
f:discharg	^JA:L
f:discharge	INEKa
f:discount	@KLYR
f:display	=DlD9
f:disregard	AO?Lf
f:distingué	TMJ<V
f:district	@HI@]
f:diversion	DJ<S[
f:do	"JOTg
f:doctor	IGh:B
f:document	JIaDF
f:documento	>IHB_
f:doen	?I9Kh
f:does	HDg4H
f:doesn't	NB>8d
f:dogs	;OKGj
f:doing	3LR^H
f:don't	B:lKC
f:donc	<LBLh
f:done	>DAeR
f:door	ACAOa
f:dose	<ED9g
f:double	>MJHe
f:down	;[^OI
f:dr	:F;4t
f:draft	aGD<H
f:draw	OJS@X
f:drink	>LAFe
f:driv	UJj85
f:drive	<H]UF
f:driver	eF1TI
f:drop	ME8YR
f:du	P4YHE
f:due	Q9.;h
f:dues	TJ8?a
f:during	?MHCc
f:dust	ANGGc
f:duty	aKU:;
f:dwell	GLaKD
f:défaut	fMFJ:
f:démarche	HL<If
f:día	T=W:K
f:días	BMICb
f:dû	7AKMj
f:e	<7VYP
f:each	ZFXb5
f:earlier	5Hq9C
f:earliest	ZM[H;
f:early	9;C2m
f:earning	LN9Ke
f:easter	EHa0Y
f:easy	DJNe9
f:eat	>@a7L
f:economy	<F9.p
f:een	4Cf1I
f:eens	aFAEE
f:eigen	CDW<N
f:eight	9]O[B
f:ein	Z6a-?
f:einbehaltene	9L:Hm
f:eine	NFf;=
f:einen	CKbJC
f:einfach	7KK_E
f:eingegangen	^K?KF
f:either	TI;QR
f:el	L2a"L
f:electoral	JMHKa
f:electricity	_FZC@
f:eleven	BN?Bf
f:else	4DSWP
f:elsewhere	CNeFB
f:email	-DKX]
f:emergency	<MBZP
f:employee	IN;Kg
f:employer	;GND_
f:employment	BKV@U
f:empti	JOBJd
f:empty	4LiW:
f:en	aNQM=
f:end	EWB3a
f:endet	AH:@g
f:ending	>XBTW
f:ends	R:EQS
f:energy	IL<Ja
f:enforcement	bNIHC
f:engineer	<F%dR
f:enjoy	7La]D
f:enough	acN;4
f:enroll	ZG3Ci
f:enrolment	aF=CF
f:enter	=NJ=j
f:entfällt	_J@HF
f:entitl	INBJa
f:entri	KKaZ9
f:entro	NE2_D
f:entry	1GMXX
f:entstehen	ELCDc
f:envelope	KE<Qa
f:equipment	CMG?e
f:er	EFN@_
f:eras	ENm>7
f:erhalten	2F/=w
f:erhoben	iLCG5
f:erledigt	?JFKc
f:error	@J^?H
f:es	M61^Y
f:ese	AJe@>
f:este	3MBFm
f:et	C=VWM
f:eur	P;ELT
f:euro	SDC4a
f:even	@?*Uc
f:evening	BMDCg
f:every	U@VTC
f:everybody	3J>Qi
f:everyone	:^Q7T
f:everyth	]G:MP
f:exactly	IOAKb
f:exam	]G38U
f:examination	cGA6F
f:example	5IYHS
f:exces	AK:Fi
f:exchange	4I]@W
f:excit	9NKBe
f:excus	IODBe
f:exmatrikuliert	ZG=JJ
f:expect	7DSQ]
f:expir	I96aS
f:expiration	DM>Kj
f:expire	MMa;A
f:expiry	0CK?g
f:explain	COECc
f:extend	4Ia7H
f:extension	P[V?D
f:extra	PBZ;P
f:f	;@Sb@
f:face	]N7IX
f:factura	M:>BZ
f:facture	YO^C9
f:fail	fI^;6
f:fair	ANd7W
f:faire	<I9Fn
f:fait	@LaGF
f:faithfully	bNGLA
f:fall	cEM6B
f:fallen	HM8Hg
f:famili	fJVP6
f:family	3C>j=
f:fancy	WE[A@
f:fare	4GQQV
f:fast	9K[RN
f:father	[MJ[>
f:fault	BLL?]
f:february	aKHHC
f:fecha	AG?@j
f:fee	LJ7]Q
f:feet	8L[aE
f:female	AL@Hh
f:fergal	_M>LW
f:festgesetzt	DKGKa
f:fetch	>LVCY
f:field	BDB=b
f:file	_FTP>
f:fill	(Da?^
f:final	Y]K>H
f:finance	KEZ;M
f:financial	aKB>E
f:find	8GEQi
f:fine	h@>IG
f:fined	>NEf:
f:finger	HK>Jg
f:finish	G>^1I
f:firm	DO@aC
f:first	Q=cX7
f:fish	CHDCc
f:fit	aN=DL
f:fitt	;KQVR
f:five	NNWa>
f:fix	bLAID
f:fixed	9K<Bn
f:flat	WH2aJ
f:flight	]IQW:
f:floor	9LL[M
f:flower	DMB<g
f:flyer	?KEMd
f:fob	XJ=IW
f:fois	^B>JJ
f:folder	CNJIb
f:folio	NO@Na
f:follow	lARN6
f:food	dD=W8
f:for	@FP_M
f:force	EL@Kd
f:forget	;NaEL
f:fortnight	>MSBZ
f:forty	=M]CQ
f:forward	6J>Do
f:found	GGa:L
f:four	Z@SX<
f:frai	>BV3W
f:frau	L>9>a
f:free	@:AIh
f:fresh	5JWC[
f:freundlichen	?MXKT
f:fri	9E0^W
f:friday	WF2:a
f:fridge	;K>:j
f:friend	<Ia=P
f:frist	=IWGQ
f:fristgerecht	ZJ^D:
f:from	;FWNY
f:front	1E]8U
f:ft	@MFGh
f:fuel	@FR@Y
f:full	&:PHq
f:fund	G?OVQ
f:further	_B77^
f:future	DMHNa
f:fällig	BH>Df
f:für	PAf:;
f:g	@FR7Z
f:gaat	ZK;9R
f:game	UN[=B
f:gap	FOjN6
f:garanti	VM@NT
f:garantie	<H5Eo
f:garden	AKCAe
f:gardener	<IGLh
f:gas	A]@DV
f:gave	>]GEY
f:gb	<ZhF:
f:geben	^G8AM
f:geehrte	CB?Aa
f:geehrter	AA=Ad
f:geen	8F6:p
f:gegen	aMCJB
f:gegenstandslo	YF;DS
f:geht	]D2b;
f:gelöscht	;KBDg
f:general	>L_Z@
f:gern	NLdU1
f:get	??a8U
f:gets	PFOl4
f:gibt	ZI@GL
f:gift	0CR9c
f:give	/Ea:a
f:given	MEc5H
f:giving	<M5ZW
f:glas	^HbC5
f:glass	7K7aQ
f:go	]GT@G
f:goes	a>NTB
f:going	QCaKA
f:gone	=YPPO
f:good	K:_HJ
f:got	LFcP?
f:grab	=IX@R
f:grace	bFNB8
f:gracia	XH];?
f:grant	LEL.d
f:grati	:E9>p
f:green	eCH1D
f:groetj	]D6[:
f:gros	XH)>j
f:ground	@M@Cj
f:group	>KCOa
f:grown	^JD[?
f:gruß	YD[:>
f:grüße	AKCDe
f:grüßen	?MXKT
f:gst	HMBCf
f:guarante	IKc<E
f:guarantee	9JD=l
f:guest	DF7_H
f:gute	9Jb;M
f:gültig	JFAMa
f:h	YD02Z
f:haben	UF]@A
f:hacer	?LFHc
f:had	AE0aR
f:half	U>NWI
f:hall	2G9Ng
f:hand	[BaK<
f:happen	:Dd;K
f:happy	*EYRa
f:hard	lL8;:
f:hasta	Q?T>N
f:hat	[W-c=
f:haven't	fH3PK
f:having	CMJ?a
f:he	SAVd8
f:he'll	2I<Ph
f:he's	;Kc>P
f:head	UIQ/]
f:health	F@NOV
f:hear	%G_WK
f:heat	@I4_Z
f:hebt	?K>Fi
f:held	E@EXV
f:hello	?L@5m
f:her	LFPaC
f:herr	T=S2S
f:het	Z8@SK
f:hi	;=7cD
f:high	aJVY>
f:him	VG;PQ
f:hire	7I[aB
f:hoa	cGA@M
f:hoeft	8F.>s
f:hold	R:HLV
f:holiday	NA>(e
f:home	@AGaT
f:hon	gIWR2
f:hope	4Le=U
f:hora	9a87P
f:hospice	aN<UA
f:hour	<BT6_
f:hous	7FY@X
f:house	^BM5K
f:how	DX<SU
f:hr	0aYDT
f:hrs	<LEKg
f:hut	EI@_L
f:i	L<NJU
f:i'd	VHS?J
f:i'll	<J6Uk
f:i'm	=Ja+a
f:i've	KHTb<
f:iban	UaFA>
f:id	AaQZ5
f:identification	@L^CH
f:if	nHiK"
f:ignore	YI@UH
f:ihn	[M9DY
f:ihnen	1AAaa
f:ihr	<ETGU
f:ihre	O4ED]
f:ihrem	ELFIa
f:ihren	aG;GI
f:im	=[XHJ
f:importe	=J5Dp
f:importo	AMDIb
f:incl	^L>LQ
f:includ	M]h08
f:income	^E25_
f:increase	6KSLa
f:ines	IJB>b
f:information	+A37~
f:innerhalb	aK?BV
f:inside	>Lc=C
f:inspect	LN9Ji
f:inspection	aHUDD
f:inspector	<La:K
f:installation	DM<@f
f:installment	eKMM<
f:instalment	e46;K
f:instead	>JU7_
f:instruction	4IPB_
f:insur	DHY>O
f:insurance	-<bAO
f:insurer	:Aa7U
f:interest	p=T.6
f:into	/ET<a
f:invit	BLFJa
f:invoice	3YGCd
f:iron	8FAEl
f:is	<EZRT
f:isn't	YC-C[
f:issu	JCS9Y
f:issue	4IbDL
f:ist	=QKOW
f:it	=>^GX
f:it'll	cGVB;
f:it's	TSaF=
f:its	0ZH8e
f:itself	QCN/W
f:j	6G]>M
f:jahr	;I^FG
f:january	KHR@V
f:je	>:d"N
f:join	7IH:h
f:joint	?LaGE
f:jour	E?aJL
f:july	5>>Er
f:jusqu'au	WEX2H
f:just	T@ZIH
f:k	0CDJi
f:kan	gHaE/
f:kann	OJ>@X
f:karte	4JjAN
f:kaution	FMEMb
f:keep	PEeAE
f:kein	eBYA6
f:keine	TIZ:H
f:kept	=K]WC
f:kettle	5KV9_
f:kev	:KaGX
f:key	gLDW7
f:kg	BGB<b
f:kind	QK?aE
f:kinderen	DJ4_K
f:kindly	BFV:a
f:kit	VLB<a
f:kitchen	<LYUH
f:kl	JID@b
f:km	:C/o5
f:know	X@R/T
f:kommt	>Ha8X
f:konto	R;5>X
f:kost	DK=^G
f:kosten	VI3>Z
f:kr	];=9H
f:ksh	bAC4I
f:kunt	YKbB7
f:kwh	]BJ)O
f:können	>G^=L
f:kündigen	@LVHR
f:kündigung	@EaBK
f:kč	]<?;H
f:l	9I;@l
f:l'entrée	GLV_>
f:la	5Lc^?
f:laat	CJU@U
f:lads	aNGFC
f:lag	HKDHa
f:lamp	>LNNc
f:land	QIM<W
f:landlord	GF]1P
f:lane	VCCR=
f:laps	cDBS>
f:large	@L@aU
f:larkspur	=J?Ua
f:las	[^1Y:
f:last	^?Ga?
f:late	e5"b6
f:later	^>n8,
f:latest	+I5aU
f:law	>ISCT
f:le	bZU#=
f:lead	gOIL:
f:leak	<N]GO
f:learn	>NIGd
f:lease	UEQ9O
f:lee	VD?>X
f:left	HNI+b
f:leider	?JgG:
f:leisure	bG@AB
f:lens	AM?Eg
f:less	5<^;]
f:let	6BaBW
f:letter	N@:XZ
f:letting	?MMNb
f:lettre	@IhG7
f:levy	?NWKN
f:liability	HH@G_
f:library	=L=@m
f:liebe	?@9ZZ
f:lieu	]J8DX
f:life	GK5Ck
f:lift	T;,2i
f:light	DL?Lf
f:like	?>JM]
f:lim	CDBDa
f:limit	PH3Ci
f:line	I7<Ld
f:link	:JJIi
f:lion	DNGMb
f:liste	;J=aG
f:little	DM:^N
f:live	4EY9a
f:load	>MEJf
f:loan	:FTaE
f:lock	3Fd6K
f:lodg	_IT8H
f:log	@M]KL
f:long	=DJ8a
f:longer	R@f8C
f:look	1XZIS
f:lose	@KNi2
f:lot	QG?h8
f:lower	cEMa2
f:loyer	?JiB:
f:ltd	EIeGB
f:luck	<M>Ee
f:lunch	9KMaM
f:m	F:MNW
f:maand	CMbHA
f:machine	;LRCb
f:madame	1F?Xa
f:made	H8NEa
f:mahnung	<KCHf
f:mail	F?UPU
f:main	BNBId
f:maintain	[e@F4
f:maker	GNDKa
f:making	BMbFC
f:male	BKFKa
f:manage	[I=BP
f:management	J_=EN
f:manager	;Md;H
f:mandat	WF<EO
f:mandate	>MVKZ
f:many	0JhWJ
f:march	>M>aG
f:marcu	IJ8Cc
f:margaret	_NVI@
f:mark	NF6[Q
f:marriage	FLGNa
f:maternity	>N_LD
f:maureen	IGaW@
f:may	b:RFD
f:me	F;BHb
f:mean	]KeB5
f:meanwhile	aOJIB
f:measure	IOKGa
f:medical	<?].a
f:mee	UHBa>
f:meer	7EC>h
f:meet	O<EQV
f:mehr	;EbAL
f:melden	IN:Lf
f:member	XIa;H
f:membership	=KX>V
f:memorial	aMEHC
f:mend	TL@RR
f:menu	dMDY5
f:merci	)?HHm
f:merry	9HHBj
f:met	M?,m8
f:meter	fC^29
f:method	<KMIf
f:midnight	PF'3m
f:midwife	@NECb
f:miete	=JOHY
f:mietverhältni	LMCKa
f:mijn	aH>AI
f:mile	/>bMG
f:mileage	@EFKf
f:milk	aMF;R
f:mill	XC;S:
f:mind	]FI;M
f:mine	?K<:i
f:minimum	MCX^6
f:minut	CD=^U
f:minute	COM=c
f:miss	f?aI4
f:mit	U;b=?
f:mitteilung	CJHMa
f:mode	=_<>W
f:modem	IL@Na
f:mois	:Jg;=
f:mon	7C1cL
f:monat	aIN?G
f:monday	?F?:m
f:money	G8N]N
f:montant	aF7EJ
f:month	fGb14
f:monthly	7?a7U
f:more	H7N+_
f:morn	VI<MV
f:most	4Ka6Q
f:mot	_KWE>
f:move	5Gd3U
f:moved	]C4RT
f:mr	E53?p
f:mrs	U?.*c
f:ms	9G:>r
f:much	*[6Bi
f:mud	VL]C@
f:mump	BKBEi
f:mushroom	JM=Ie
f:music	DKDKa
f:must	9>bXE
f:mutual	IL?SX
f:my	FCb'V
f:möchten	DHiD9
f:möglich	[DQ@E
f:n	?E^XD
f:n'avez	GF7Hh
f:n'est	LK8Fg
f:na	9bJJD
f:naar	aL@<F
f:nach	8]RFM
f:nachzahlung	@M]LG
f:nada	*F5Ay
f:name	J?CcN
f:named	>L>@l
f:nd	UXA>F
f:ne	8>k/H
f:near	:NOBh
f:nearly	BJOaA
f:need	1=SHa
f:needn't	6@6Fu
f:neither	pL;5:
f:net	:G1It
f:neue	2Io<7
f:neuen	7Hd9J
f:neuer	5JWGb
f:never	BGO;_
f:new	BFfCI
f:next	5Q[CX
f:nicht	>5W*]
f:niemand	NJ:a=
f:niet	F3_LH
f:nieuw	>Kl@4
f:night	X?CYF
f:nil	53M>p
f:nine	N<?Aa
f:no	=:e1]
f:noch	OC:>a
f:nominate	qMD:3
f:non	]%]T9
f:none	;H4Ir
f:noon	J>ZHL
f:nor	gM=8F
f:normal	JJ@Ad
f:nos	S4]7I
f:not	??c>S
f:notary	:K:]P
f:note	9ELCe
f:noth	"JNDu
f:notic	INU^>
f:notice	F>CIc
f:nous	%=YaO
f:now	9J^AZ
f:nt	eMGE<
f:number	T7YAJ
f:nurse	:J9fS
f:o	d%ULC
f:objection	bOZL8
f:oder	cFaB2
f:oe	JM;Gf
f:off	Z9^.I
f:offence	7FSZO
f:officer	>KLYO
f:official	KOBGd
f:oficina	:Hc@H
f:ohne	[HcA7
f:ok	^G6?P
f:oktober	@McI?
f:old	LBdBB
f:om	?H-aO
f:once	h<SY2
f:one	a1OQD
f:one's	[HZE@
f:ones	@Ii=?
f:online	W=gQ7
f:only	X:%Q^
f:ons	:J[FV
f:op	K0USM
f:open	M@ICa
f:operat	HM_>B
f:or	a6]^-
f:order	I^A0Y
f:ordinary	PI>DY
f:original	=K@Il
f:orla	@K]HH
f:other	YEX+J
f:otherwise	sIWH&
f:ou	q-;G6
f:our	>B^HU
f:out	F9ZPO
f:outside	QH7;a
f:outstand	7E>=s
f:over	4PmK=
f:overall	KNCKb
f:overdue	iNJG9
f:overleaf	=F9?p
f:owe	2:7@~
f:owed	I@,Mh
f:owing	/BI?s
f:own	)FdTF
f:ownership	JO;Of
f:p	I9S[J
f:pagamento	Oh-</
f:pagare	BL@Ga
f:page	<EHXU
f:pago	PY:FI
f:paid	3<9<{
f:pancak	@IE7i
f:paper	E<H[Q
f:par	P@a4E
f:para	-Gc9J
f:paragraph	6ONNj
f:parent	:H=fM
f:park	3I=Nf
f:part	Y2O?M
f:parte	6KaIK
f:partner	VISa6
f:party	fLA<@
f:pas	XCg;1
f:pass	?EPPZ
f:passe	@LGB_
f:passenger	HMAIc
f:passport	ZA*^E
f:passé	G?_NI
f:past	=IZXF
f:patience	<N]HS
f:patient	AB65l
f:paulo	CKC@b
f:pay	SKE@X
f:payable	T<F+b
f:payer	;LDLi
f:paying	MaK4T
f:paynow	BLA?d
f:paypoint	gHJH:
f:payroll	/a5We
f:pays	3KU[I
f:payslip	:KaIU
f:pencill	aNVC?
f:pendiente	3HAJn
f:pensez	EKgG7
f:pension	@G6@n
f:pensioner	QM?>_
f:per	[6Sa<
f:performance	BMGKb
f:period	dEK6I
f:periodo	?I9Cj
f:permanent	ANEHg
f:permission	]OC=S
f:person	P@=5^
f:personal	FJS=X
f:pesa	aNGFC
f:pets	>LFCd
f:phone	I:TYN
f:photo	a>^_,
f:photocard	JNdE>
f:pick	2IJ>j
f:pin	=MLH_
f:pint	EOKFa
f:plac	XFac1
f:place	K?VOL
f:plan	PQbE<
f:plann	JI@Ee
f:plaza	lD?Z3
f:plenty	COIFc
f:plot	IMFaG
f:pls	fB=BE
f:plus	-AZ6_
f:pm	4B3Oi
f:po	?OH^H
f:point	[K^8A
f:policy	[BR>E
f:poll	EKCDa
f:pool	hK==B
f:pop	=LmD9
f:popcorn	DMaKC
f:por	Jbc-3
f:port	=HL7c
f:post	H<WGS
f:pot	8JFLj
f:potato	CL:@f
f:pour	6;ePB
f:power	?OWNT
f:pp	@LJaN
f:practical	ZL?YA
f:premium	DCg8?
f:prepaid	?IJF]
f:prepar	aN]?<
f:prepayment	[O<FR
f:prevail	:L^LI
f:previa	@LbGA
f:previou	eDEAC
f:pric	5C74w
f:price	TVM(S
f:principal	UCL=T
f:print	ICA6i
f:private	@L9X_
f:prize	VL;e:
f:probably	cN@]9
f:prochain	Ka>D?
f:product	ANEGf
f:program	=JcHE
f:programm	FObF?
f:promis	]L=_C
f:promise	DN;>e
f:proof	6HW6Z
f:proprietor	>L[HK
f:protect	DCN8_
f:protection	?KAKf
f:provision	<M?Jg
f:prélèvement	Ha:FK
f:public	[>XBG
f:puede	QaT@5
f:pump	@F:@h
f:purchas	>H6Hn
f:purchase	9a0?g
f:purple	ULX;O
f:put	?CP_K
f:qualify	LNfM;
f:quarter	a@>;F
f:que	O^I2I
f:queda	3LDMl
f:queri	_]?M<
f:question	2aIWS
f:questionnaire	IOG8l
f:quick	?MR@[
f:quiet	aLOAB
f:quill	_L>AL
f:quit	@N?Jc
f:quote	CNEMc
f:r	HT<IZ
f:rabi	?JSd<
f:rail	IMALe
f:rain	JOBGe
f:rais	YL?UJ
f:range	HIIEa
f:rata	]H:DW
f:rate	6;[=]
f:rawcliffe	JNIJa
f:re	8C?Bk
f:reach	7ALRa
f:read	_?Ae7
f:ready	OCV2Y
f:real	=I?6j
f:reason	IFR1Z
f:recargo	Z_AE<
f:receipt	U?ACZ
f:receiv	6<=[c
f:receive	2JQBd
f:rechnung	>KCJd
f:rechnungsbetrag	;JCNg
f:rechtzeitig	NEd=@
f:recibo	9a;KY
f:reconduit	:GSDS
f:reconnection	dOFH>
f:record	>@LVX
f:red	AKbGF
f:reducción	DLGKb
f:ref	BE;:f
f:refresher	ELm?4
f:refund	6B[0W
f:refundable	AKU;T
f:refuse	EJbK@
f:regard	b?DPD
f:register	7G37z
f:registrar	BNFKd
f:rehearsal	BI@7j
f:reken	[@37T
f:releas	@JN;]
f:release	DOAJa
f:rely	CMG?e
f:remain	QHAaH
f:remainder	aM^K;
f:remboursé	=IPA^
f:reminder	CGADg
f:remit	IM>La
f:remitt	>JG=d
f:rendez	>JYa@
f:renew	"=r]2
f:renewal	-BsA6
f:renouveler	ILdK:
f:renouvellement	9D]DJ
f:renovarla	BMeG=
f:renovarlo	CJbG@
f:rent	I>Y.U
f:reopen	<NKIg
f:repaid	@IIXV
f:repair	:EF9e
f:repay	6KAIj
f:repayment	VGQ^;
f:reply	=K0Mn
f:report	@CFaJ
f:request	@XASa
f:requir	7?[Na
f:reserv	:L?]O
f:reserve	FNIKa
f:resident	;IRZK
f:rest	f<R[4
f:reste	2>4Dv
f:result	0F9cZ
f:retail	;N?Di
f:retest	FIR<W
f:retirement	CJGMa
f:return	?T8Wa
f:review	lCT87
f:reçu	EI;Ff
f:rien	7CKAd
f:right	V>:SX
f:ring	G=TZJ
f:rise	JMC:a
f:risico	CDW<N
f:roll	<Gm.?
f:ron	=JA>g
f:roof	>G3Ni
f:room	R@WWC
f:rota	AL7X^
f:round	OGd)E
f:row	=HBPV
f:rule	=ADKg
f:run	OBS9T
f:runn	<LC^Q
f:runs	]BT2L
f:règlement	K_CJ9
f:régler	PH9HZ
f:s	-@KYX
f:sad	9K9=r
f:safe	?VG;d
f:safety	UKd=<
f:said	_H;JE
f:sail	_JSL>
f:salary	8KSG]
f:saldo	H^.]F
f:sale	G@HLa
f:saludo	:NFBi
f:salutation	TMJ<V
f:same	IB@Pc
f:sans	N?g0;
f:sat	6GRXR
f:saturday	9J=?p
f:save	LDJ@Z
f:saving	;KAJl
f:say	-GWIb
f:scan	@NEcM
f:scheme	GM=Hd
f:schicken	FN@S[
f:school	LA:SX
f:scratch	LN=Jd
f:se	K>DWS
f:seal	=CXWI
f:search	GLDBd
f:season	;LfZ<
f:seat	]>JZ?
f:second	c;7EP
f:secretary	aKYP>
f:security	)aR2P
f:see	5BZJY
f:seen	:GFaM
f:seguir	7JaCM
f:sehr	;:5:k
f:sein	ZI^G9
f:seit	EI;Gi
f:selbst	TKJ]?
f:sell	<XTGN
f:seller	<L]BT
f:send	V5<VS
f:senior	YGV6M
f:sent	_aE3F
f:sepa	Ia9CJ
f:separately	DOaMC
f:sept	;MBaF
f:september	WK?BY
f:sera	a;<%Z
f:seront	ZM_E:
f:serv	RL]L@
f:servic	DH0aV
f:service	bPDCG
f:session	CMN=d
f:set	>?HMb
f:settl	UG1BZ
f:settle	DMZ?R
f:seul	KN:Mg
f:sgd	FK@Hg
f:shall	RCaM@
f:shar	:@;6q
f:share	[F1=V
f:she	<H[QN
f:shed	@Ed?J
f:sheet	CLDFc
f:shift	AOaY>
f:ship	>HVJT
f:shoe	AG?Gg
f:shop	[@[;?
f:shopp	8JZE[
f:should	1@TFa
f:shout	JK?VU
f:show	@9S/d
f:shown	<KJHa
f:shut	PJV<P
f:si	(>lU;
f:sich	ZTU4C
f:sie	P6T;T
f:sight	KNFDc
f:sign	:KOaP
f:signature	6HSZL
f:simply	ZM>I]
f:sin	8Ha8T
f:sincerely	6K:WV
f:sind	.?TQ^
f:singapore	6?Ed?
f:single	?KVKR
f:sister	=HYSP
f:six	;Gj7E
f:skip	gF=D>
f:sleev	DOBc@
f:slip	dFV2D
f:small	?H?;i
f:smell	;J]HV
f:sms	_HG@U
f:smt	KO<Nf
f:so	>=XI[
f:society	;L]TI
f:soft	bIN>>
f:soit	JN?Jc
f:sola	EM?Gd
f:sold	=KaXF
f:solicitor	cLTI7
f:solidarity	;G8Va
f:solo	ZE_?<
f:someth	2Ie-S
f:somewhere	?ZCKS
f:somme	HJ;Ka
f:son	:LIaG
f:sonntag	KNANb
f:soon	4Ag3V
f:sooner	aM6;Q
f:sorry	-XN8i
f:sort	aCU-D
f:soup	@MGFc
f:southbound	FLHHa
f:spare	@K6Gn
f:spend	5GKKc
f:sport	>MDU]
f:spread	Y<FIY
f:spring	PF4SV
f:spätesten	8BVBV
f:st	m@>0E
f:staat	;J=cI
f:staff	;KJ8g
f:stall	RD:a=
f:stamp	fGU9;
f:stand	+F]QZ
f:standard	DLhD=
f:start	?CCZZ
f:state	:F[?O
f:statement	;]AEZ
f:station	MHZ6M
f:statt	BR@I[
f:statu	/B;5v
f:stay	#@_AZ
f:step	]N@EK
f:steuer	CL5Hm
f:still	@Ok6B
f:stitch	]KE=O
f:stop	LXN6S
f:stopp	BH7Em
f:storage	HL7Fh
f:store	3a<Bi
f:strand	8KCaG
f:street	:F34t
f:stub	@KGHb
f:su	8_KYL
f:sua	4a49X
f:subject	?JO[J
f:submitt	JN>Ld
f:subs	LMI>a
f:subscription	<G3Mm
f:successful	:NKBj
f:sufficient	aeCK/
f:suit	KK@Aa
f:sul	BaAHG
f:sum	mAW74
f:summary	YLJ[?
f:summer	Y@[3D
f:summon	WO<BV
f:sun	C@2Ra
f:sunday	aIM<C
f:suo	GZ9EP
f:sur	UC)8_
f:sure	WaCL=
f:surgery	:HWVM
f:surveyor	[N=GU
f:suspend	a_@A;
f:swap	5<DBl
f:swimm	NLA:b
f:switch	EaM?O
f:system	<NF_R
f:t	@G5/n
f:ta	UE9;S
f:table	9J3^]
f:tag	9CiA?
f:tags	>cUK<
f:take	S7aQ@
f:taking	;K_^:
f:talk	>La5K
f:tan	BL@Hc
f:tank	NIO5a
f:tanker	>L:<h
f:tap	0M?Xc
f:tard	>LRKY
f:tariff	LOhJ9
f:tarjeta	bIWa1
f:tast	fNFE;
f:taste	4M=Sb
f:tax	M>'Nh
f:taxable	HMFMa
f:taxpayer	HMFJb
f:te	@?G1d
f:tea	aE?T@
f:teacher	8K9eF
f:team	CH7Nd
f:tear	6G>:r
f:telephone	OHM8Y
f:tell	,]P<^
f:tenant	LHT;S
f:tenth	SN>I]
f:term	@<@Oc
f:test	U@iN4
f:text	2D<Wi
f:th	KJX:S
f:than	SBkB7
f:thank	N5,T^
f:that	W=uH/
f:that's	[7SMA
f:them	U?rF,
f:then	_Iy1%
f:there	=:AAm
f:there'll	=L@Dk
f:thereafter	qCP;+
f:therefore	>M>Fk
f:these	3MQ7g
f:they	REQ%Y
f:thing	TE:TV
f:think	A=JYX
f:third	<ONNe
f:thirty	CO^Z=
f:this	=GB@l
f:those	dEJ4E
f:though	?JjH7
f:three	X?>EV
f:thu	BF9i=
f:thur	AMI?e
f:thursday	YG]-E
f:thx	ALF@c
f:ticket	2?IbS
f:tie	IK@f<
f:tien	?K>Hd
f:tiene	=KCHe
f:till	D<+/u
f:tin	hNO<:
f:title	WI9@S
f:to	JMZ@S
f:today	5HLSX
f:together	T[*5a
f:toll	@M6=s
f:too	aY]19
f:tooth	=K@Dg
f:top	]CK;J
f:torch	SL?=a
f:tot	H>a/Q
f:total	H9QFY
f:totale	<MAIm
f:touch	@M:Cl
f:tout	DKC=f
f:toward	YM?HW
f:towel	YM;CZ
f:town	?KV8[
f:trade	[ND?P
f:traiga	YGQ^:
f:transaction	?L?Dj
f:transfer	Z70)a
f:transferable	KLaIA
f:transferencia	g6<KJ
f:transferr	LO<Od
f:transport	<Bd@C
f:travel	3FeKJ
f:treasurer	KI5aR
f:treat	UMH=Y
f:treatment	HNaMA
f:tree	@IA:n
f:trent	BMLMa
f:trial	JK@[L
f:trimestre	LF@G[
f:trip	XJjA4
f:truck	QLB?a
f:truste	aMG_;
f:try	OB0Be
f:trésor	jE@G8
f:trésorier	BKBGc
f:tues	JOHFa
f:tuesday	XF56a
f:tun	UK8J_
f:turn	QC3R^
f:tv	CNF=h
f:twelve	?M[WC
f:twice	-IAc_
f:two	%Lf_D
f:type	BKeJ@
f:tyre	>L9>k
f:u	EQZ;O
f:uhr	FU?YL
f:uiterlijk	?L@Gh
f:um	0WI>a
f:un	1VYWL
f:una	<Ji<;
f:und	;:cEK
f:understand	HNB;d
f:unique	>N@b@
f:unit	==d'M
f:unles	CEi7C
f:unlock	;GP?^
f:unpaid	fZ:?:
f:uns	=>U8a
f:unser	IJ:[N
f:until	Y@H3]
f:unus	=L[CL
f:updat	3]ZMJ
f:update	aHX>9
f:upi	?Maa=
f:upload	IMUb7
f:upto	NL>Lb
f:us	>T_LK
f:use	Y?A]I
f:used	FB><g
f:uur	:C4[U
f:uw	a@1TH
f:v	DL=_H
f:vaccination	=KYk1
f:valable	CL;Eg
f:valid	I?;Ee
f:validity	AEY?L
f:valley	EJ:Ge
f:valuation	aL=IF
f:value	cD_:8
f:van	V9*]M
f:vanaf	KK=Df
f:vanzelf	:EV@S
f:variable	@MgD<
f:vat	@D1>p
f:vehicl	;NcFC
f:vehicle	3ah<8
f:verbrauch	8I7@q
f:verlengen	8Ae<A
f:verlängern	:H[b0
f:verlängert	9FT:V
f:verlängerung	DKdG=
f:vermieter	GI<Ff
f:vers	NaHL9
f:vertrag	CJ^?H
f:verwarnungsgeld	@J;Ik
f:very	>HdFM
f:vets	]F;[7
f:veuillez	RIG5[
f:via	aE?W@
f:viajar	GNfK;
f:viel	GJ>Fc
f:view	P[M9M
f:virement	]88GT
f:visit	;F^a>
f:voice	?OGOd
f:void	@_QHF
f:vollständig	@KEKb
f:vom	8X4Bf
f:von	.=K5e
f:voor	Q_U=A
f:vorauszahlungen	=H7Cp
f:vorher	YGV<E
f:vorliegt	OJ7FY
f:vos	RHV=N
f:vote	UNH^@
f:votre	85a"Y
f:voucher	aLaL?
f:vous	5+eNG
f:vóór	>IQ=[
f:wage	]IB;N
f:wait	_?R;G
f:waiv	^I:>W
f:walk	7HE]O
f:wall	=J<Ck
f:want	8Tr-M
f:ward	>JPaF
f:warden	GNhM8
f:warm	VGC_>
f:warrant	fN>H>
f:was	->7E~
f:wash	=KAAj
f:wasn't	aLa;B
f:watch	>J]BJ
f:water	GD0.s
f:way	OZQ<M
f:ways	SMI@X
f:we	C@VFV
f:we'd	3HG?p
f:we'll	>O0Or
f:we're	K:?PZ
f:we've	KC:aQ
f:wear	aH9PG
f:weather	XOG:U
f:website	i?Y,;
f:wed	@I=Fm
f:wednesday	FNCGg
f:week	5=]CY
f:weekend	TKb::
f:weekly	GMFLc
f:wegwerfen	@NAIc
f:wei	EMAHa
f:weight	^H>CK
f:weiter	<El>;
f:weitere	?J;Hi
f:welcome	AI;;l
f:well	G6MQX
f:wenn	BLeG=
f:went	8M>Vi
f:wer	cF>JA
f:werden	Q@8LZ
f:were	0H@9w
f:werkstatt	@EdD=
f:wet	TK>=a
f:what	[?XMB
f:what's	_K=9N
f:whatever	RKeE9
f:wheel	IX>KT
f:when	Y;<IY
f:whenever	;N=Gk
f:where	0EI6f
f:whether	JILaC
f:which	GEf@G
f:while	B@fGA
f:whitby	GKEGd
f:who	g>O)H
f:whoever	ENdA@
f:whom	AH<Df
f:whose	GI=VW
f:why	8[?:Z
f:widerspruch	ZI@DK
f:wie	@K:Kh
f:wieder	9KA]S
f:wife's	BNBMe
f:wij	<AF<c
f:wilt	>DcFB
f:wind	ANe7U
f:window	>B18t
f:windscreen	KNdN<
f:wine	@NI=h
f:wir	F4YNP
f:withdrawal	DLEHc
f:withdrawn	>NJLd
f:without	[>lL1
f:wochen	:FWGS
f:wohnung	BF?Ec
f:won't	N?^HG
f:word	]J<?Q
f:wordt	RB^6E
f:work	.BTX]
f:world	GL7?j
f:worldwide	LMaGB
f:worri	>M[[A
f:worth	<JM:a
f:writ	8KZWL
f:write	YC7VP
f:written	:MII_
f:wrong	PO;@a
f:wurde	?HXCP
f:x	V?10e
f:xmas	>IKNc
f:xx	EI?YZ
f:y	Q<9iB
f:yard	eMJK;
f:year	=?U@[
f:year's	?LkD:
f:yes	JGa]=
f:yet	7MXBZ
f:you	5OTFa
f:you'd	4?e[F
f:you'll	%:lVA
f:you're	^0QDH
f:you've	8E^0T
f:your	7@IZc
f:yourselv	SK?NS
f:zahlbar	JMDOa
f:zahlen	?FZCO
f:zahlschein	bHFLA
f:zahlung	K?2=_
f:zolang	<I?Ck
f:zone	9JdAC
f:zu	O;L4[
f:zum	K?O:X
f:zur	@IXFQ
f:zurück	?J<Jf
f:zutritt	>MYIO
f:zwei	<IGKf
f:zł	[=B<I
f:{x}	MF6Gn
f:à	E1a+S
f:è	e5-8R
f:échéance	8J?Hd
f:été	IO>Le
f:überweisen	Y?G?M
f:überweisung	aJBID
ff:# !	ALa?V
ff:# #	WCE+Z
ff:# %	^@UEB
ff:# :	E>FdH
ff:# a	7<L.j
ff:# am	Q<+_M
ff:# and	;C4aW
ff:# appli	hMAE?
ff:# as	>NCaG
ff:# at	SK1[Q
ff:# b	MLbBE
ff:# before	>MFMe
ff:# bis	MO=Oe
ff:# book	IL9Mh
ff:# by	?ESOX
ff:# c	?EN9a
ff:# cash	SK;aC
ff:# cent	GFaHD
ff:# charge	bNGLA
ff:# clos	LN9Jj
ff:# d	FL=Ee
ff:# day	TN9Ab
ff:# days	;V_1M
ff:# deposit	2H4Rb
ff:# each	_H>8M
ff:# eur	L=H2Z
ff:# euro	SDC4a
ff:# fee	dHEB>
ff:# for	H?MVN
ff:# from	5G3Fy
ff:# ft	@MFGh
ff:# gb	<ZhF:
ff:# goes	FN?Ld
ff:# gst	HMBCf
ff:# h	RF65_
ff:# has	GK/[[
ff:# hour	DJ]=I
ff:# hrs	<LEKg
ff:# if	VJ8@a
ff:# in	2F5.~
ff:# instalment	<MMMg
ff:# is	MHOaD
ff:# issu	>F^NQ
ff:# k	AJ2Eq
ff:# kg	BGB<b
ff:# km	:C/o5
ff:# kr	WBB>L
ff:# ksh	dH>G@
ff:# kwh	FE&5z
ff:# kč	]<?;H
ff:# l	EKCCa
ff:# last	]LIa@
ff:# left	>K8Fn
ff:# less	=@EMj
ff:# m	DHN3a
ff:# mile	7DWOO
ff:# minut	@J>Cj
ff:# month	>>XMN
ff:# nd	UXA>F
ff:# of	YDO=K
ff:# on	f_IW.
ff:# or	1;I.j
ff:# over	@K@Hf
ff:# p	M?cM>
ff:# paid	"DcQR
ff:# payment	oNMM1
ff:# per	DAqI2
ff:# plus	=KBGe
ff:# pm	4B3Ph
ff:# point	_NUF>
ff:# r	=LYMP
ff:# receiv	8I1^Y
ff:# shall	6KDLm
ff:# sharp	=MC]H
ff:# single	DL@Me
ff:# st	jEJG<
ff:# tax	JOABf
ff:# th	KJX:S
ff:# this	1KJVl
ff:# total	CL>>m
ff:# uhr	FU?YL
ff:# unit	BMCJa
ff:# until	LPDJa
ff:# uur	:C4[U
ff:# was	JN?Id
ff:# week	:I^XE
ff:# when	aJNO?
ff:# which	GMGHb
ff:# will	,])V_
ff:# with	;HX:b
ff:# x	6D<>l
ff:# year	NJU=P
ff:# zł	[=B<I
ff:# {x}	aS]@5
ff:# ¤	_BK/P
ff:% .	OHN@R
ff:% and	YNaC9
ff:% appli	RNaL;
ff:% from	KNFKa
ff:% less	HMW?W
ff:% of	dKM;<
ff:% off	^I55O
ff:% on	^NH@G
ff:% p	eMDJ=
ff:% penalty	RNL^:
ff:% per	aL6GL
ff:. #	[<[N>
ff:. accru	fNFJ>
ff:. by	=LJ_F
ff:. {x}	5E:?t
ff:. ¤	BHe>A
ff:: #	;BPUS
ff:: a	TM:]F
ff:: dr	EIDBh
ff:: f	MNEKa
ff:: it	KO9Mh
ff:: k	JN9bE
ff:: mrs	>LGEi
ff:: n	IMcL?
ff:: nil	4FILp
ff:: no	?Hd>A
ff:: none	=H9Im
ff:: noth	CK:Li
ff:: off	KMlI3
ff:: payroll	A^?MJ
ff:: please	9MD^O
ff:: see	bKECE
ff:: send	T?<?a
ff:: the	cJHC?
ff:: yes	^MaL;
ff:: you	PH<^J
ff:: your	NOEKa
ff:: {x}	b9;@V
ff:: ¤	M?e]9
ff:; it	:MPI^
ff:; the	WN;aR
ff:; you	aJ?KO
ff:a .	]D5;O
ff:a better	^O_M8
ff:a bill	=EC<j
ff:a certificate	@NQ]E
ff:a charge	?M<Kj
ff:a check	4HSe;
ff:a cheque	<NHJd
ff:a copy	UFB=_
ff:a day	/EUOR
ff:a deposit	HMCdA
ff:a different	?aIND
ff:a fine	_N]I:
ff:a free	ML>?d
ff:a full	CGa<O
ff:a head	;LCAl
ff:a kettle	DMZ<P
ff:a las	8G<]M
ff:a late	jMLI8
ff:a look	?Mf=A
ff:a m	DN[_>
ff:a member	HNM@_
ff:a month	OWS:M
ff:a name	DODGc
ff:a new	19sC;
ff:a penalty	gLO>6
ff:a place	DGEAc
ff:a prepayment	[O<FR
ff:a quiet	bLDDA
ff:a request	3LKGm
ff:a review	iLS@4
ff:a short	<LMRV
ff:a sign	NJ<>d
ff:a slot	ENDaB
ff:a towel	]N=EU
ff:a very	@MEEd
ff:a warrant	fN>H>
ff:a week	1D:?v
ff:a year	7GQAX
ff:a ¤	aaGW:
ff:a été	IO>Le
ff:ab #	O?7]K
ff:ab .	:GUB^
ff:able to	aIY;?
ff:about #	AJ>;h
ff:about the	-K:Jt
ff:about {x}	;H8?q
ff:about ¤	@LfJ;
ff:accept our	CNBIe
ff:accept that	=NIKe
ff:account #	aIJMC
ff:account .	FbTAC
ff:account by	EMGHd
ff:account is	2J6@v
ff:account number	DMJKc
ff:account on	8U>Ak
ff:accru daily	gOMJ:
ff:addebito diretto	EY3HU
ff:added .	cOHI>
ff:added to	aMHMB
ff:admin fee	DMGJb
ff:after #	TF5KZ
ff:after .	dIOQ8
ff:after due	lONK4
ff:after five	aMVM:
ff:after that	[CpK)
ff:after the	AJY>V
ff:after this	@M^HJ
ff:after {x}	_AC5T
ff:afterward .	ON=B^
ff:again .	TAb0F
ff:again before	<_fI4
ff:again by	8IHKj
ff:again from	CNHHc
ff:again this	AK>Kf
ff:aged #	NOANa
ff:ahead .	8JT<_
ff:all !	6DK[a
ff:all .	XLP[<
ff:all at	_J?AH
ff:all day	FJI?]
ff:all of	]NA;O
ff:all paid	;MDBh
ff:all the	_J89P
ff:all your	<M6Dk
ff:allowance ¤	COJNa
ff:along with	FMJIa
ff:already paid	bNEIB
ff:alway .	HL>Fc
ff:am on	AKGLe
ff:am {x}	=O[EQ
ff:amount :	AJ/Bw
ff:amount due	kF;?:
ff:amount you	ALNOa
ff:amount ¤	6<(3y
ff:an .	XCX9E
ff:an account	[A_@>
ff:an extra	;J]IK
ff:an hour	9J:<r
ff:an offence	=LR_F
ff:and #	OG7j8
ff:and a	aEVX8
ff:and all	aN>JJ
ff:and any	VNW_;
ff:and bring	7L]6R
ff:and come	NPAOa
ff:and cost	]N8ZD
ff:and email	?IJCa
ff:and get	=MCBh
ff:and i'll	?NBNg
ff:and includ	INAEd
ff:and is	YK9WO
ff:and it	7M[;W
ff:and it's	TKdH:
ff:and keep	VM[??
ff:and night	BOKLb
ff:and no	TH_a4
ff:and noth	HL5Im
ff:and paid	ALKFc
ff:and pay	<HSA[
ff:and pin	HOBLb
ff:and return	8K:<p
ff:and send	DLeGF
ff:and tell	@MJKd
ff:and the	[CL0X
ff:and we	aK:[K
ff:and we'll	XGQ4Q
ff:and will	1JT2j
ff:and you	MEU0V
ff:and you're	@MaGR
ff:and your	?DNZS
ff:and {x}	BD4;p
ff:and ¤	dNII>
ff:annual rent	KMaMB
ff:annual review	eKHN<
ff:another .	DMdK=
ff:another one	HN@Ib
ff:ante del	UG1:Y
ff:antrag auf	ELaH@
ff:any .	^M>HG
ff:any more	MN8Ki
ff:anyone .	BOHFb
ff:anyth .	CE3Fn
ff:app .	7ZCZR
ff:app or	@MTLY
ff:appli for	@M>Hf
ff:appli to	aNWL<
ff:applicant :	KNGLa
ff:apply .	8L?W^
ff:apply for	HIE:b
ff:appointment .	BL9bF
ff:appointment {x}	GMGBa
ff:are .	XL/?n
ff:are free	1HR7a
ff:are includ	SLg@5
ff:are no	>JKDc
ff:are not	aDPP>
ff:are on	eMHAC
ff:are over	?MCKf
ff:are request	?]WMC
ff:are sorry	<^INJ
ff:are still	8LWHZ
ff:around {x}	=KVAa
ff:arrear will	eNMH<
ff:arriv {x}	CKJHd
ff:as a	,IJQf
ff:as agre	FO?Me
ff:as alway	KO;Kg
ff:as before	ON,It
ff:as it	>N=aX
ff:as per	ECJNa
ff:as the	^MB@J
ff:as this	JPNd<
ff:as usual	WG=AU
ff:as we	?OgF>
ff:as well	UE5:d
ff:as you	DJD=b
ff:ask again	<JUJS
ff:ask us	A^=EU
ff:asked for	=J<Wa
ff:asks for	HOaE@
ff:assessment :	KNCKb
ff:assessment no	IODNa
ff:at #	VA7SX
ff:at a	QIS?Q
ff:at all	ZNQZ=
ff:at any	M[V5H
ff:at home	NL<8j
ff:at no	WN[C?
ff:at noon	:Lb@H
ff:at once	WI:WI
ff:at six	INBMa
ff:at the	O>NNP
ff:at your	[CM2Q
ff:at {x}	^L:GL
ff:at ¤	IG<YZ
ff:attach .	dG=FA
ff:attend .	BNCaG
ff:attract a	hL><;
ff:au delà	_J[@:
ff:au plus	>LRKY
ff:au {x}	9LEGl
ff:aucune démarche	HL<If
ff:auf dem	b@RB?
ff:aufmachen !	FMEEa
ff:auto renew	<Fe;D
ff:automatically .	;GXGP
ff:autopay is	K<JN[
ff:avant le	D>PWP
ff:avec le	a<YK=
ff:away .	aG]G:
ff:b .	CL@Hc
ff:b ¤	]K8K[
ff:back .	GFb6E
ff:back by	fKO;D
ff:back for	COE9f
ff:back from	>LN;a
ff:back in	EKZ<R
ff:back on	JL7>e
ff:back the	KOcE?
ff:back to	DD9Ua
ff:back {x}	[ID=L
ff:back ¤	GM9Ki
ff:bailiff get	aOON@
ff:balance #	N<IEX
ff:balance :	;G5Lq
ff:balance is	ZL@GR
ff:balance nil	8ACAj
ff:balance of	_M>EL
ff:balance on	;LFaG
ff:balance s	LNcL=
ff:balance to	<^JNM
ff:balance ¤	1;4G~
ff:bank .	^A[;A
ff:bank account	H[:FX
ff:bank by	BMILd
ff:bank on	FO?Me
ff:base #	CLEDf
ff:basic #	9KKOg
ff:be able	aJJ<L
ff:be allow	BNeL;
ff:be at	YM>FU
ff:be back	>NZ7W
ff:be carri	DLYY;
ff:be charg	?D[HT
ff:be claim	KOdN;
ff:be collect	J];>R
ff:be credit	6LAHo
ff:be empti	JOBJd
ff:be empty	AOe[7
ff:be given	5MbDM
ff:be hand	YMG[@
ff:be in	aG<a@
ff:be issu	VL@FS
ff:be made	1>UDf
ff:be moved	DII?^
ff:be no	@MPH]
ff:be off	ENBAg
ff:be offer	UNaE<
ff:be on	8L5bM
ff:be out	?Oaa<
ff:be paid	UEOd<
ff:be pick	?OFAg
ff:be put	bN>[A
ff:be refund	<K<>n
ff:be renew	@ISUM
ff:be return	9JR^U
ff:be sent	T_@EC
ff:be serv	XN?XF
ff:be used	DL?Fd
ff:be with	,JA:{
ff:because the	EOcL@
ff:because you	9GRGZ
ff:been paid	VL8F^
ff:been told	GNFNa
ff:before .	U??5a
ff:before send	aO?LT
ff:before that	OKw?"
ff:before then	RPb9>
ff:before we	;IV<^
ff:before you	MKH8a
ff:before {x}	IZ"Cf
ff:beforehand .	@STJP
ff:begin :	FNHCd
ff:begin {x}	o?6H7
ff:behind .	aaEK;
ff:behind the	SE;ZM
ff:bei der	[L8JT
ff:bei uns	;IVCV
ff:beitrag #	>LZGK
ff:benefit ¤	@D9En
ff:between #	:K<fC
ff:between {x}	CLDDb
ff:bill .	S5>LU
ff:bill is	<K=]Q
ff:bill period	fMIA;
ff:bill to	CJ@Ih
ff:bill will	;N[MT
ff:bill you	@NBMf
ff:bill ¤	d_6H9
ff:biller #	jJG>7
ff:bins will	^N>HJ
ff:bis #	KM;Li
ff:bis dahin	dCPB?
ff:bis zum	NA4=e
ff:bis {x}	9Tc.F
ff:bite :	HKGCd
ff:bitte bis	X@ZAD
ff:bitte geben	ZK@EO
ff:bitte überweisen	VH=JS
ff:book .	DJN_9
ff:book before	?L:aY
ff:book by	BMDGk
ff:book day	HL;Bf
ff:book on	>MPHb
ff:book with	<J<dL
ff:bought {x}	BH>Dg
ff:box #	5J8Es
ff:bpay biller	jJG>7
ff:bring a	_]4GI
ff:bring her	BOMOa
ff:bring it	8MW?Z
ff:bring this	5E>_O
ff:buchen wir	@K9Ig
ff:build society	:M^EL
ff:but the	@LV_=
ff:but you	^LQE<
ff:by #	=IHaS
ff:by :	EGCGj
ff:by card	a;?8M
ff:by cheque	[MZG@
ff:by direct	PA4Bi
ff:by giro	KO;Je
ff:by itself	?JOEW
ff:by our	?NDJf
ff:by paying	aM>9J
ff:by phone	UHR:O
ff:by post	bNBFA
ff:by that	ZNPa5
ff:by themselv	<LGNg
ff:by then	pFa7&
ff:by us	FLEKa
ff:by {x}	?I6Wd
ff:c #	SHH9[
ff:c .	2HWG[
ff:c ¤	ENCJb
ff:cachet et	JKaIB
ff:call .	FIU;X
ff:call our	CNJFb
ff:call out	CLADe
ff:call the	AN?XZ
ff:call to	UG8_D
ff:call us	aDaW2
ff:call {x}	ELBFd
ff:can ask	U_VB9
ff:can be	4YbMN
ff:can do	>H^?P
ff:can keep	=MAIf
ff:can only	aM>ID
ff:can pay	iH@?>
ff:can stop	;aEFI
ff:can take	XLI=T
ff:can you	UC6:Y
ff:can't be	1C^f4
ff:can't come	<L<[W
ff:can't keep	]K@JL
ff:can't let	BOZ]>
ff:can't make	=K6V_
ff:can't manage	ZJ>BP
ff:can't renew	LNlK4
ff:cancell it	NP@Na
ff:cancell on	ANGLd
ff:cannot be	@L]SF
ff:card .	[?@CP
ff:card :	iE9J:
ff:card and	CNA<f
ff:card as	XE:Ia
ff:card on	2FP@j
ff:card or	gJZ=0
ff:card will	@MWCP
ff:card you	=]C;a
ff:carri forward	=MNNd
ff:carri on	XGJ;T
ff:carri over	=KQVN
ff:carry on	BLaGH
ff:case .	LLBKb
ff:cash in	:a]M>
ff:caus .	=^BKM
ff:certificate .	IN5Lm
ff:certificate is	<HWWL
ff:certificate no	NOcM<
ff:certify that	CL:Ij
ff:cette date	>HdAC
ff:change given	>M^BH
ff:change the	:MLFc
ff:charg #	_K8EI
ff:charg .	FEJ@_
ff:charg on	8MDMk
ff:charg {x}	@JbJA
ff:charge #	HMa>L
ff:charge .	.BLcJ
ff:charge :	@NG_H
ff:charge for	FMEKc
ff:charge is	jNHK6
ff:charge you	ANK?_
ff:charge {x}	aMXJ=
ff:charge ¤	;G;El
ff:check #	<KIJf
ff:check .	_KC<W
ff:check or	gMRI8
ff:check our	bNIEB
ff:check to	7MZaB
ff:check your	FL[c4
ff:check {x}	QNG>a
ff:chequ to	iMIG8
ff:chf #	IM9Ij
ff:choose a	KMhL6
ff:chèque ou	g<GL=
ff:class begin	aLGJB
ff:clear .	dL?BG
ff:clear fund	@NELc
ff:clearance is	<NNOd
ff:clos #	@KB@f
ff:clos balance	INFJa
ff:clos for	RJE;T
ff:clos on	9KAeF
ff:clos the	=M[HX
ff:clos {x}	SGXY>
ff:close on	GOBJa
ff:coach leav	CNHaB
ff:collect from	@B]>L
ff:come .	VJL0S
ff:come back	>K[>M
ff:come first	DOILa
ff:come home	EL:aP
ff:come in	^NLe6
ff:come off	jIKI8
ff:come on	>LW8a
ff:come out	FL0?s
ff:come to	R[@7S
ff:come with	>NKAb
ff:coming back	ELQ?a
ff:company .	MNeN;
ff:company will	GMFFe
ff:con el	VKaI<
ff:concert {x}	aKILA
ff:confirm that	ENAKa
ff:confirmation of	<?=@g
ff:consumption #	HNFLb
ff:copy of	?LDFf
ff:cost .	A=[Fa
ff:cost noth	6K?[Z
ff:cost of	>MELg
ff:cost you	Z[aI5
ff:cost ¤	RY5S]
ff:could you	_G;=M
ff:cover .	MNfN9
ff:cover from	JKCIa
ff:cover this	?NLHb
ff:credit .	GKENc
ff:credit of	?MJDd
ff:credit to	7MBIm
ff:customer only	DLHCa
ff:d #	HL;Bi
ff:d .	QJ?AX
ff:da pagare	BL@Ga
ff:da uns	OJ>FV
ff:dahin können	GMCGb
ff:damit ist	AMGMa
ff:danach verlängert	CMaAD
ff:das mietverhältni	LMCKa
ff:date .	>Eaa;
ff:date :	NED8^
ff:date for	7JD[S
ff:date of	KGD;^
ff:date rs	gONL9
ff:date {x}	4?"Tu
ff:dated {x}	KK5>h
ff:day after	QMkF2
ff:day and	>Ia:T
ff:day at	LOAFb
ff:day for	DDO8a
ff:day is	<MAEi
ff:day or	>NW^A
ff:day weekend	aMEHC
ff:day {x}	3GJ9i
ff:days .	OaM=L
ff:days and	@LBKf
ff:days before	;DJJ_
ff:days of	QGXU@
ff:days so	aM>Y?
ff:days ¤	aI88N
ff:de #	7jY<<
ff:de la	F0VWM
ff:de pago	PY;FJ
ff:de votre	NCc4A
ff:dear mr	5=J7a
ff:dear mrs	=D:=i
ff:dear ms	BKJFb
ff:death benefit	FM;Mh
ff:debit .	@HEFc
ff:debit order	9aKNH
ff:debt recovery	aOMNA
ff:decision by	7LNaG
ff:del {x}	*FM6h
ff:delinquent after	lLKM5
ff:den antrag	ELaH@
ff:den {x}	GLeL<
ff:deposit is	AMR:b
ff:deposit of	6G:_O
ff:deposit ¤	7IT8a
ff:der beitrag	TF:GS
ff:desk .	SGQ6S
ff:detail .	YOaM:
ff:detail are	dNKZ;
ff:di ¤	9I9_H
ff:die mahnung	<KCHf
ff:diese mitteilung	CJHMa
ff:direct debit	W9(Hk
ff:discount ¤	BKAMf
ff:distingué .	TMJ<V
ff:do .	973Ix
ff:do anyth	>IFEc
ff:do it	GIhC?
ff:do not	'5FWi
ff:do noth	<Kc>F
ff:do that	@MaFK
ff:do the	ZKZA>
ff:do write	ANMMa
ff:doen .	FL=Lc
ff:does .	FOEOb
ff:does not	4I_?_
ff:doesn't suit	EOEBf
ff:don't have	=ENPW
ff:don't hear	HNeD>
ff:don't need	2H<Co
ff:don't owe	HODNa
ff:don't want	^H9a@
ff:done !	<N@T[
ff:done .	DM:bS
ff:done the	HO=Ne
ff:door .	TI1PX
ff:down .	9MeFE
ff:dr .	BILAd
ff:driver :	bLLDB
ff:driver will	>MCIg
ff:drop it	XJ;<Y
ff:du {x}	OL>EY
ff:due :	9IDDi
ff:due around	FNFEa
ff:due by	4JIJl
ff:due date	JB=Fa
ff:due on	5KQaI
ff:due to	;MEHg
ff:due {x}	R<'3a
ff:due ¤	cG=HE
ff:during the	@MKD_
ff:démarche à	HL<If
ff:dû :	;CKMf
ff:e oe	JM;Gf
ff:e transfer	AMB;h
ff:each .	8MF[M
ff:each month	fFZC<
ff:each time	OHE:]
ff:een nieuw	JLgF8
ff:eigen risico	CDW<N
ff:ein .	_H@>M
ff:eine monat	eKGCA
ff:einen neuen	JMcK>
ff:el contrato	=EUDR
ff:el recibo	GM=Ke
ff:el {x}	DCY/T
ff:empty .	;M][D
ff:en #	FMBLb
ff:en la	S^LW;
ff:en met	VG=CX
ff:enclos .	WI^<C
ff:end of	HFK:^
ff:ends #	FJHaB
ff:ends on	GOALc
ff:ends {x}	=?R-[
ff:enough .	EODIc
ff:enough in	]d>H3
ff:enroll in	cJ6Gc
ff:entitlement to	KOcH>
ff:entri #	ILcI@
ff:entro il	YI<BV
ff:erhalten sie	DL@Ke
ff:es am	DKHJa
ff:es ist	FJ:Jd
ff:et le	:JUEa
ff:et signature	JKaIB
ff:euro .	UK7EV
ff:even if	COOBa
ff:every four	EMGMb
ff:every month	UL_J>
ff:excit !	9NKBe
ff:exmatrikuliert .	ZG=JJ
ff:expir :	JMEHa
ff:expir on	ZI5TS
ff:expir {x}	6='aT
ff:expiration date	GM@Lg
ff:expiry date	<I@Ff
ff:expiry {x}	;DIBb
ff:extend it	DMaFC
ff:extension #	<^WMB
ff:f seat	=IJ]F
ff:fail which	aNaF8
ff:fair wind	ANe7U
ff:faire .	<I9Fn
ff:fall away	5NcKP
ff:fall due	aL>LC
ff:famili who	aKFGC
ff:family plan	DM@Le
ff:fecha de	6J<Cp
ff:fee .	?_6=a
ff:fee :	JMEm3
ff:fee for	FKC9g
ff:fee is	cJ,3V
ff:fee rs	aLOa9
ff:fee ¤	3@R1d
ff:fees and	cOAFB
ff:festgesetzt werden	DKGKa
ff:file .	aKPY>
ff:fill a	DL<Ah
ff:fill in	9HP6f
ff:fill up	<MeQ6
ff:final bill	JM3Nn
ff:final payment	>abB9
ff:find a	IODGa
ff:fine .	;MRKb
ff:fine ¤	7I<>p
ff:finish {x}	4BY>U
ff:first day	<MHaI
ff:first half	DNFEg
ff:first month	8OIMf
ff:first of	bJXG<
ff:first one	cM[D8
ff:first payment	9JcGC
ff:first repayment	GN=aD
ff:five minut	CNKf9
ff:five year	@KUBR
ff:fixed rate	?NELf
ff:flower rota	GMD>c
ff:follow .	:MX]@
ff:follow without	gONM9
ff:for #	6DHYa
ff:for .	dK5AP
ff:for :	=LZEL
ff:for a	L8RXL
ff:for another	;J^W?
ff:for cash	BL3_W
ff:for each	IMV>W
ff:for everyone	GaJEB
ff:for everyth	bIL;@
ff:for february	aMLL@
ff:for free	ELAGc
ff:for information	?FAHe
ff:for it	9K;[a
ff:for money	>J?Fh
ff:for now	<MYIQ
ff:for one	?OTWJ
ff:for payment	2LKFn
ff:for some	HOGCc
ff:for ten	_JG?D
ff:for that	LLU<P
ff:for the	9=aaC
ff:for this	bIJDJ
ff:for those	ANDEc
ff:for three	BM<Cg
ff:for two	AKa?D
ff:for up	DJECa
ff:for which	]OXF<
ff:for your	QGE7]
ff:for {x}	FI4YY
ff:for ¤	P>j9;
ff:force until	EL@Kd
ff:forget it	?N^GH
ff:form back	cOJEA
ff:form by	;M=Rb
ff:form to	RIACb
ff:form you	:NFIi
ff:free .	UF^V;
ff:free for	FM6[a
ff:free if	FJ;9l
ff:free until	?LGBd
ff:fresh water	FL>Gd
ff:freundlichen grüßen	?MXKT
ff:fri {x}	:F7_O
ff:friday {x}	8JE>o
ff:from #	=M[9Q
ff:from :	BL9Gl
ff:from all	aNC?M
ff:from midnight	FMCBf
ff:from month	KN=Md
ff:from mr	KMCGa
ff:from smt	KO<Nf
ff:from the	Z?WW>
ff:from then	6IZ<S
ff:from you	SJeN9
ff:from your	D4I8f
ff:from ¤	+FTZM
ff:full year	HMB@c
ff:fund .	EJTa>
ff:fund by	@NFMb
ff:fund ¤	=L<Hg
ff:fällig {x}	GICEb
ff:für die	?LaGC
ff:gap .	HOeO;
ff:gate .	ZLWW8
ff:gate code	aMILB
ff:gate on	RN>JZ
ff:geben sie	ZK@EO
ff:geehrte frau	CB?Aa
ff:geehrter herr	AA=Ad
ff:gegenstandslo .	YF;DS
ff:gelöscht .	;KBDg
ff:get a	aJWBA
ff:get in	KO>Me
ff:get on	?KLKa
ff:gibt es	DLFHc
ff:give it	@MbDG
ff:give you	HM>Je
ff:given .	5MWG_
ff:given out	VOaD=
ff:given {x}	GMDFe
ff:go .	:LSAb
ff:go ahead	<NBMe
ff:go on	UC^=B
ff:go out	XC9aD
ff:go to	KJJ@]
ff:god bles	<NHIe
ff:goes on	6J^HN
ff:goes out	DM>SV
ff:goes to	iGEI9
ff:going home	WKYY<
ff:good enough	EODIc
ff:good for	ALU>S
ff:good luck	<M>Ee
ff:good through	<JXYF
ff:good until	YLaI6
ff:got your	_LZZ3
ff:grace .	]JLK4
ff:grace are	CNFJb
ff:grant {x}	@MKLa
ff:guest .	?MJZN
ff:gültig bis	JFAMa
ff:h .	eK>FA
ff:hacer nada	@MJJa
ff:had your	VNA=Z
ff:half of	?NIMd
ff:half off	HNFIc
ff:hand in	WNJ<R
ff:hand it	VO_G<
ff:hand over	fM>@B
ff:happen .	@K^HI
ff:happy with	7I<Il
ff:has a	:K7@r
ff:has already	VJ2Aj
ff:has been	4H?Gp
ff:has chang	>aaL8
ff:has to	RD]U@
ff:hasta el	]A[G<
ff:have a	JEa5Q
ff:have been	UM;aJ
ff:have gone	:Ia]:
ff:have it	:FWZI
ff:have noth	<KXIW
ff:have the	PD_7M
ff:have to	2QUFY
ff:have until	JOBNa
ff:have your	RB[b5
ff:have ¤	;IBLi
ff:haven't had	VO?YG
ff:he is	ZNBa<
ff:he's coming	@MBBg
ff:health form	VM@?Q
ff:hear from	@LfY2
ff:held the	JNDJb
ff:help .	TMc@=
ff:her blanket	BOMOa
ff:here by	AMJaD
ff:het bedrag	9KIIh
ff:het niet	cKDD?
ff:him a	[J79W
ff:hire ¤	FMHHa
ff:hoeft niet	<H7Aj
ff:hold an	eECJA
ff:holiday .	DM>Ee
ff:home .	GK?Fc
ff:home and	UOaM@
ff:home on	RO@]C
ff:hon .	gIWR2
ff:hour .	;LY@^
ff:hour ahead	GNCKa
ff:hour rate	KM9Lh
ff:house .	YJa>B
ff:how you	>[KLN
ff:i am	HNH?_
ff:i'm afraid	BNa>Q
ff:id .	YK:]C
ff:if it	9?X_Q
ff:if it's	UJW9K
ff:if paid	eNNK;
ff:if that	bM;>I
ff:if the	mEMI4
ff:if this	fL5<E
ff:if we	[G]K:
ff:if you	OAmL8
ff:if you're	Q@PPO
ff:if your	J]M4Q
ff:ihnen #	INCMa
ff:il sera	:HKEa
ff:il {x}	M?)YP
ff:in #	AI7Fp
ff:in .	O@-Wa
ff:in a	CJV:X
ff:in and	?JZHO
ff:in arrear	baBD8
ff:in by	dGV?:
ff:in cash	^MY6?
ff:in for	NJQ7Y
ff:in force	EL@Kd
ff:in full	(F>Qr
ff:in it	dKN<6
ff:in my	8K<?n
ff:in no	=KVXL
ff:in one	hG3B=
ff:in our	7EQ;_
ff:in person	VIN?O
ff:in solidarity	GL:VR
ff:in the	KeBJL
ff:in three	FMJIa
ff:in time	;MXIa
ff:in touch	ENAGd
ff:in two	7[[EI
ff:in your	V9B^I
ff:incl .	^L>LQ
ff:includ .	5_b=C
ff:includ {x}	INAEd
ff:income ¤	INDMb
ff:information .	>F=Fh
ff:innerhalb eine	aLJDF
ff:instalment #	dFHL>
ff:instalment of	;HWH]
ff:instalment {x}	ADHLc
ff:instead .	BMX<]
ff:insur .	SObM=
ff:insurer has	IICFc
ff:interest #	LL8Ka
ff:interest .	8M]GX
ff:interest added	>LNOb
ff:interest of	dNFK>
ff:interest runs	eNDM;
ff:into a	<M[MQ
ff:into your	:I@Hk
ff:is .	CN?aO
ff:is a	HAI=d
ff:is added	qKEG1
ff:is at	^LP?B
ff:is attach	3L>Jp
ff:is clos	>LFcC
ff:is coming	IKHcA
ff:is due	SLaY<
ff:is enclos	=JaDM
ff:is fixed	EM<Gg
ff:is for	:H7?l
ff:is going	^LLR7
ff:is in	>NBEk
ff:is issu	QO?KV
ff:is need	GM7Bd
ff:is no	9E[?P
ff:is not	2CW4n
ff:is noth	;M7Iq
ff:is now	9MREe
ff:is off	[Ha[/
ff:is on	4;aRW
ff:is over	]KUM@
ff:is owed	?EE]N
ff:is paid	aL/AV
ff:is payable	[GA2a
ff:is right	AM=]R
ff:is still	@NYSJ
ff:is switch	JNgL9
ff:is taken	^O;KP
ff:is the	8MaEG
ff:is your	7MJaT
ff:is {x}	N@T3W
ff:is ¤	[FE/T
ff:issu .	EMBHa
ff:issu on	HNDHd
ff:issu {x}	8E^KU
ff:issue date	LO@Nc
ff:ist am	Da:BK
ff:ist damit	BKGLa
ff:ist nicht	>HOG_
ff:it .	P;Z2R
ff:it ?	_HD<J
ff:it a	?MELb
ff:it again	AJd<F
ff:it and	hJXG2
ff:it at	BMDGc
ff:it back	>L^>P
ff:it before	WDT>E
ff:it by	7D=We
ff:it can	CMbX7
ff:it cost	DHbEJ
ff:it does	AMa@T
ff:it for	@<a8Q
ff:it from	?JYIR
ff:it has	YM@B[
ff:it isn't	0IKAm
ff:it last	FOA=f
ff:it may	<J<Fj
ff:it out	OL=Fa
ff:it right	IMDJa
ff:it ring	ZL@aA
ff:it the	GO?d?
ff:it then	;L<Ok
ff:it to	XHc8@
ff:it turn	JODOa
ff:it up	aKALK
ff:it was	KK>Ee
ff:it will	+IC=o
ff:it with	_JaD;
ff:it without	CMaED
ff:it won't	VDjD7
ff:it's free	SK=^M
ff:it's the	XN9P]
ff:it's your	7^ZGD
ff:it's ¤	=NUBW
ff:itself is	dONG=
ff:j .	=KaDD
ff:je hoeft	@K@Hc
ff:join fee	=MEBd
ff:jusqu'au {x}	WEX2H
ff:k #	JM:Lg
ff:k .	BL4aQ
ff:keep #	bNT>=
ff:keep it	7Ka>J
ff:keep the	FFjM>
ff:keep this	FSJ@Z
ff:keep work	@OVN[
ff:keep you	9L8Ep
ff:keep your	?G[4a
ff:kein sepa	hICG6
ff:know by	;HJ>c
ff:know your	^OVO>
ff:konto .	K@9@a
ff:ksh #	bAC4I
ff:kwh #	<MAFh
ff:kwh ¤	FN:Ig
ff:können sie	?IO?[
ff:l #	GNEIb
ff:l'entrée est	GLV_>
ff:la plaza	hG;^4
ff:la sua	@J:<i
ff:landlord is	@MY;T
ff:last date	VI>d8
ff:last day	C8=3p
ff:last one	VA:JR
ff:last until	>N?Ke
ff:last update	LOCKa
ff:last year	_JQ@E
ff:last year's	FMbHC
ff:late ?	bNFB@
ff:late payment	RG5XP
ff:later .	^Da54
ff:latest .	6MBY[
ff:le trésorier	BKBGc
ff:le {x}	TYZ7@
ff:lead to	gOIL:
ff:leav at	CNHaB
ff:leav ¤	DKAIc
ff:leave at	?JE>k
ff:leave it	cHH=D
ff:leave the	@JAZR
ff:left #	FJ4In
ff:left to	0C?Ds
ff:leider nicht	?JgG:
ff:less than	JNhH7
ff:let us	7IM9f
ff:let you	KOeN:
ff:letter .	IM;If
ff:letter of	<NNOd
ff:licence .	PNdI:
ff:life .	JK6Cj
ff:lift a	FJ>Lg
ff:lift b	@M?Hf
ff:like .	RE1aM
ff:like to	4IQDa
ff:link .	=KKIf
ff:list of	>OPFY
ff:location :	FNCIe
ff:lodg by	aOWF>
ff:look after	8JTMc
ff:look again	7^CYN
ff:look at	8EYRK
ff:loss of	WN=Fa
ff:lost .	XL<LZ
ff:m .	F?VNP
ff:m pesa	aNGFC
ff:maand .	CMbHA
ff:made to	>NIJb
ff:made {x}	]HIT?
ff:mail it	6L:aW
ff:mail {x}	dNJJ>
ff:maintain sufficient	aeCK/
ff:make it	<J4Ub
ff:make sure	WaCL=
ff:make them	ANHOd
ff:mandat vorliegt	OJ>FV
ff:maternity pay	>N_LD
ff:maturity .	eK7Y8
ff:maturity :	:M[MM
ff:maturity value	;LZML
ff:may apply	<MXXN
ff:may ask	LIN@V
ff:may be	S?3?^
ff:may concern	BJ=Gf
ff:may follow	cNMK<
ff:may have	]HaC3
ff:may lead	gOIL:
ff:may renew	FJK_<
ff:may tear	<OMNc
ff:me .	_KV@C
ff:medical aid	@DHJa
ff:medical equipment	CMG?e
ff:meer te	CLBHa
ff:meet on	AK?^O
ff:mehr .	FNgJ9
ff:memorial day	aMEHC
ff:menu tast	eNFE<
ff:merci de	6HZ2[
ff:met {x}	VG=CX
ff:method :	<KMIf
ff:midnight .	JLA<g
ff:midnight on	]L9GN
ff:minut .	PH8Pb
ff:miss payment	gNML:
ff:miss you	=KaML
ff:mit .	YJ<FO
ff:mit diesem	_J@MC
ff:mit freundlichen	?MXKT
ff:mon {x}	:H=VT
ff:monat möglich	aKILC
ff:monday {x}	FG:;i
ff:money .	1F_TU
ff:money is	:LK]R
ff:money no	lNHD4
ff:money on	;IAaK
ff:money order	aNJJB
ff:money to	CNBIb
ff:month .	dAcJ0
ff:month and	aL4Ia
ff:month as	GN<Lf
ff:month on	UN6Mg
ff:month to	RHQ@Q
ff:month until	gNHH8
ff:more than	EK;Dh
ff:more to	KO?Nc
ff:morn !	:M:Dn
ff:morn .	?MNQW
ff:mot runs	JMBGb
ff:mr .	/=S<a
ff:mrs c	aNLM@
ff:ms .	ENDJd
ff:must be	UBbO=
ff:must have	5LUaQ
ff:must tell	BJ>Og
ff:möglich .	aH?BJ
ff:n #	?F]DM
ff:naar de	aL@<F
ff:nada pendiente	7KCLj
ff:name :	;F]=K
ff:name of	bL@@D
ff:name to	IOEDd
ff:name will	]N8WY
ff:nd half	gMON:
ff:nd installment	hMOO9
ff:nd payment	RaOO<
ff:ne #	<LFNg
ff:need .	&A6Rk
ff:need do	HMJJa
ff:need not	:MZJN
ff:need to	":^,f
ff:net #	?I@Mf
ff:new amount	<MHOf
ff:new balance	DKAJd
ff:new card	1Ch=C
ff:new customer	DLBCd
ff:new glass	EM8gA
ff:new monthly	IO>Nd
ff:new one	:F]@N
ff:new ones	HOhL8
ff:new plan	KN_M@
ff:new rate	KNEMa
ff:next bill	:LYHY
ff:next check	RG@@_
ff:next draw	DKKIa
ff:next statement	TaLN>
ff:nicht .	2H6?u
ff:nicht mehr	<FXBV
ff:niet meer	9HPA^
ff:niet te	?H4Cm
ff:night .	UN[[5
ff:night before	_GF>E
ff:nil .	=OMNe
ff:no .	WDD1]
ff:no :	_L7AP
ff:no action	5BJKm
ff:no cash	FHaAE
ff:no change	6Gc>H
ff:no charge	@NZ[B
ff:no child	ULC?X
ff:no es	;LBGh
ff:no fee	ZM0=f
ff:no fine	KOCMa
ff:no form	?I9Ua
ff:no further	XFN=P
ff:no hurry	BOFNc
ff:no join	=MEBd
ff:no longer	TCg?D
ff:no money	bMFX>
ff:no more	TH]?A
ff:no need	4HP<b
ff:no obligation	DNHMa
ff:no payment	NK>]L
ff:no refund	SJiK4
ff:no rehearsal	DI@<g
ff:no se	AM7@l
ff:no tiene	=KCHe
ff:no use	HNCKa
ff:nobody will	9NcGI
ff:noch bis	ZI:GN
ff:nomination for	[NK]?
ff:noon on	<MbCF
ff:not .	cMHBH
ff:not a	+G=:z
ff:not attend	EOELa
ff:not be	ZLW?H
ff:not for	EacF6
ff:not have	GN6Hl
ff:not in	eK@9@
ff:not later	<LSD^
ff:not need	G?^IN
ff:not paid	XI7?a
ff:not pay	<C:?q
ff:not renew	IKqI0
ff:not send	;ID^U
ff:not to	;MI;_
ff:not transferable	KLaIA
ff:not valid	?H88j
ff:noth .	*A[TW
ff:noth and	DNa@G
ff:noth else	<FZNS
ff:noth for	?a8AT
ff:noth further	;I=Mm
ff:noth is	+A2I~
ff:noth left	JMCHa
ff:noth more	ID>Ih
ff:noth owing	EMGNa
ff:noth to	+A3F~
ff:noth will	:LeE@
ff:noth you	?>B[c
ff:notice .	aG/<e
ff:now #	BObNA
ff:now .	0JRVW
ff:now :	ZVYH<
ff:now ¤	6BWB[
ff:nr :	KNDKa
ff:number #	NI<D_
ff:number :	>J;Fn
ff:number of	FLaFC
ff:number stay	>FGaJ
ff:o por	_L<NK
ff:obligation .	DNHMa
ff:of #	Y:L<P
ff:of a	@NPD_
ff:of assessment	ELHEc
ff:of busines	ZLTC?
ff:of clearance	<NNOd
ff:of date	JMbI>
ff:of each	cGSFB
ff:of entri	ILcI@
ff:of examination	aJ<AK
ff:of expiry	>L:Ke
ff:of it	SLR;Q
ff:of leav	HOCJc
ff:of payment	@LBNf
ff:of rs	H[0=a
ff:of s	JO?]N
ff:of that	HL=Id
ff:of the	Q:@I]
ff:of this	ZUN@K
ff:of up	_LKB@
ff:of what	CNHKc
ff:of your	?IG7i
ff:of {x}	EE.Lo
ff:of ¤	a=MLJ
ff:off .	XGbI:
ff:off for	iFB==
ff:off on	HO?Lf
ff:off the	bK:W@
ff:off to	?NVMV
ff:off your	=IBFi
ff:offence .	>LT_D
ff:offer to	ZMO<I
ff:office .	[GS>L
ff:office by	8_LDK
ff:office clos	?I<aS
ff:ok ?	UK>FV
ff:old phone	BNEOe
ff:om #	FM<bC
ff:on #	WaSK;
ff:on .	3<J3l
ff:on :	=LbFL
ff:on a	8LY@X
ff:on account	dEAX<
ff:on any	PM^?A
ff:on anyth	EM<QT
ff:on as	aN<ML
ff:on by	FK9Ie
ff:on file	<J[YD
ff:on from	HN8aN
ff:on it	LIT8S
ff:on medical	CMG?e
ff:on saturday	BOIIb
ff:on that	kK@D3
ff:on this	8KOHa
ff:on thur	BNLGa
ff:on time	aOCIB
ff:on work	>KeKA
ff:on {x}	;PGZZ
ff:once .	7M>Cj
ff:once a	[M@MN
ff:one .	NHK;Y
ff:one ?	JA98d
ff:one a	OA7^L
ff:one and	FNFHa
ff:one day	XGS_?
ff:one go	aJ;CC
ff:one in	YKaG;
ff:one is	MOaKD
ff:one miss	hNKM9
ff:one the	SMBa@
ff:ones are	HOgM9
ff:online .	JLX_=
ff:online by	cKKE@
ff:online or	FNdG>
ff:only .	8C9Z]
ff:only if	VL9JV
ff:only ¤	DJBHe
ff:op de	<KBaQ
ff:op tijd	JLbF>
ff:op {x}	T5%QW
ff:open balance	CMELg
ff:open day	XN^D?
ff:open memorial	aMEHC
ff:open the	7NcJS
ff:open {x}	NL9ZN
ff:or #	;F4k9
ff:or a	UL>:b
ff:or about	CMEEd
ff:or ask	ZNaJ>
ff:or at	eFZ>8
ff:or before	CD9ZY
ff:or card	VNI]@
ff:or give	HNcJ>
ff:or in	YMaN:
ff:or online	]MWF@
ff:or return	PP>Ob
ff:or the	N@A?b
ff:or two	EMBHb
ff:or you'll	MOhN8
ff:or {x}	XL<>W
ff:or ¤	9L@;j
ff:order by	CL=Dj
ff:other half	aOLGC
ff:other ¤	EN>Fj
ff:our account	SM@F^
ff:our bank	_NIa<
ff:our company	GNALd
ff:our driver	CM>Jf
ff:our engineer	EOIJa
ff:our standard	LOaN>
ff:out .	SCV;N
ff:out and	SOcA9
ff:out at	>J=RZ
ff:out by	7HaAY
ff:out from	INECb
ff:out of	DCaNG
ff:out on	YJ*WZ
ff:out to	]NB?O
ff:outside the	COIIa
ff:outstand :	5INNl
ff:over #	4][Y;
ff:over .	6Ia7L
ff:over to	^L6Lc
ff:over ¤	ZJ8;]
ff:overall assessment	KNCKb
ff:owe us	B=GCi
ff:owe ¤	>JHLg
ff:owed #	JL@Ja
ff:owed .	8CEKk
ff:owing .	=LQK]
ff:ownership transferr	LO<Od
ff:p .	4J[cE
ff:p a	dL^@4
ff:p m	ZE0WU
ff:pack lunch	UOHZ?
ff:page #	YL:C_
ff:pago :	PY=HC
ff:paid .	aKBAC
ff:paid by	OF=aS
ff:paid in	5IA>s
ff:paid on	(IDAy
ff:paid to	=L;]Q
ff:paid up	9K99q
ff:paid with	7MARZ
ff:paid within	aL9GX
ff:paid you	<OHFd
ff:paid {x}	5J]:_
ff:paid ¤	:HXKR
ff:par chèque	bLJL>
ff:par mois	;Lj<8
ff:par virement	TH<IV
ff:para el	=N=Fg
ff:park .	@OGKd
ff:part is	aM@OG
ff:part of	@O@Nf
ff:part {x}	U?CFO
ff:pass {x}	JN>Me
ff:passport expir	FJ?ZO
ff:passé cette	XGcD:
ff:patient :	BKC@b
ff:pay .	3WJWZ
ff:pay :	;L<Ud
ff:pay a	>aTMB
ff:pay at	[F@:M
ff:pay by	Z;:8a
ff:pay date	GMAMb
ff:pay for	>M_AH
ff:pay in	pDBD/
ff:pay it	f=>FG
ff:pay the	IEY@O
ff:pay this	IMMFa
ff:pay when	?LL]I
ff:pay you	7MD[a
ff:pay ¤	+9aFa
ff:payable .	AM8Mk
ff:payable by	OLB8e
ff:payable in	cJKG@
ff:payable now	?KOOb
ff:payable to	FG@Jc
ff:payer :	JNEMa
ff:payment #	a@IFG
ff:payment .	G@/Mi
ff:payment :	PJ9M_
ff:payment and	aOON@
ff:payment by	cL<D@
ff:payment due	9KIMj
ff:payment for	FJ?Ib
ff:payment is	INaKD
ff:payment on	hFJH<
ff:payment plan	dNFE=
ff:payment {x}	P?VIN
ff:payment ¤	BlZI3
ff:penalty is	TN>KS
ff:penalty of	dL:AE
ff:penalty ¤	:I??n
ff:pensez à	ILdK:
ff:per month	iMEG9
ff:per week	DObL?
ff:period {x}	bI=BC
ff:person .	XK<CQ
ff:person discount	DL@Me
ff:phone by	GONCa
ff:phone or	cKWH9
ff:photo id	VI7b@
ff:pick up	6LB?n
ff:pinch .	cOHKA
ff:place !	CLEIa
ff:place .	>LbFD
ff:place on	fMFG;
ff:plan .	<F?Ag
ff:plan before	IMbJ=
ff:plan carri	bN[N:
ff:plan ¤	4JIJg
ff:plann .	;LELh
ff:please !	^H?3R
ff:please .	^JQ7H
ff:please check	bKBGA
ff:please clear	BL[?X
ff:please come	7N>El
ff:please do	:BDhG
ff:please don't	7EF?i
ff:please fill	EM>Eg
ff:please have	ZLL]<
ff:please keep	UJ<EY
ff:please leave	IN?Gd
ff:please pay	V@Y8K
ff:please send	CMHAd
ff:please sign	4LQ9i
ff:please take	?K^GH
ff:please tear	@ONOa
ff:please tell	AH>WX
ff:plus rien	EK@Ia
ff:plus tard	>LRKY
ff:pm .	NK;1n
ff:policy laps	]GJH9
ff:pool open	eLEG>
ff:post it	KMDJb
ff:post office	KA8>a
ff:pour un	IER?S
ff:premium is	NK]J9
ff:premium ¤	AMdI>
ff:previou read	DMCMe
ff:pric .	;KB7k
ff:price .	EI]>S
ff:price :	LO4Ml
ff:price is	JN>Md
ff:price ¤	>MEBc
ff:principal and	^IQJ>
ff:proof .	FODJa
ff:proof of	=Ka<K
ff:provid .	]NW>C
ff:public .	aJZB<
ff:put in	VPa^:
ff:put it	@LNA^
ff:put the	?JU[C
ff:put your	@NJZQ
ff:que hacer	?LFHc
ff:question ?	;bA9X
ff:quiet word	bLDDA
ff:r #	LV85]
ff:r .	BH@Cf
ff:rabi #	AK5e@
ff:rail ¤	IMAMd
ff:rate #	6CS@b
ff:rate ¤	GL<Ih
ff:reach us	CEa?I
ff:reach you	CKFJa
ff:read #	DMCMe
ff:read by	bMJLA
ff:ready .	@N]@W
ff:real tree	GMFBd
ff:receiv .	GK=^O
ff:receiv after	gMLD;
ff:receiv from	CN>Ki
ff:receiv on	@OOOa
ff:receiv with	>NKJd
ff:receiv within	LLaG=
ff:receiv {x}	1E4aU
ff:record show	aMELE
ff:refund .	>JdM?
ff:refund :	FN=Me
ff:releas .	GOCIa
ff:rely on	CMG?e
ff:remain balance	>NINf
ff:rendez vous	>JYa@
ff:renew at	@NkE8
ff:renew by	>IU=R
ff:renew is	KMfD;
ff:renew principal	5KRKZ
ff:renewal is	KNfN:
ff:rent is	3OINb
ff:rent of	aOXD=
ff:rent stay	KO?Ic
ff:rent to	@OQM]
ff:rent ¤	-AaCJ
ff:reply to	GN9Hi
ff:request .	EO>Lc
ff:request for	BLHDb
ff:request to	=]RIJ
ff:requir .	0B?Hr
ff:reserv .	>L@Ag
ff:reste dû	7AKMj
ff:result :	JMDHb
ff:return it	DN8Kk
ff:return the	>J9:n
ff:return to	?Ia^:
ff:review {x}	dHAH@
ff:rien à	>JCId
ff:right thing	HO=Ne
ff:right to	bFG@H
ff:ring road	EN?Jb
ff:ring to	=J@_M
ff:ring us	bISK<
ff:roll over	=MoG0
ff:room #	=L@aF
ff:room .	OL_H@
ff:rota for	FN?aP
ff:rs #	;X96i
ff:rs .	V>^Q>
ff:run out	>JaDI
ff:runs from	ZI;HX
ff:runs out	YLV<K
ff:runs until	@NCIe
ff:runs {x}	@KBHe
ff:s .	>H?Mb
ff:s ¤	1CSPW
ff:salary #	@MFLf
ff:salutation distingué	TMJ<V
ff:same .	;FCKk
ff:same account	;NCHi
ff:same day	_LTY8
ff:same term	KN9Mg
ff:same week	ZOZF@
ff:sat {x}	;GDYT
ff:saturday {x}	:K@Bn
ff:save #	RN<H[
ff:saving account	DNEOa
ff:say so	CLK?_
ff:schedul for	=LEKf
ff:se le	BM=Ff
ff:search :	HLGDa
ff:seat #	4B<RX
ff:second payment	lHMI6
ff:see it	?IYIQ
ff:see the	]JX7G
ff:see you	:CJT_
ff:sehr geehrte	CB?Aa
ff:sehr geehrter	AA=Ad
ff:sein .	aJVH?
ff:selbst .	UL9]F
ff:sell you	DMAKd
ff:send a	5LMcH
ff:send back	LO=Ef
ff:send money	9HD^W
ff:send the	N>G9a
ff:sepa mandat	WF<EO
ff:sera reconduit	=HLEZ
ff:service due	GJ=Ga
ff:service {x}	AJHAc
ff:session #	EMKDb
ff:settl .	WO=GV
ff:settl by	^N@KE
ff:settl {x}	>MMMd
ff:sgd #	FK@Hg
ff:shall be	XG;CT
ff:shall we	5NhFP
ff:share #	BN?Kf
ff:share of	dONO<
ff:she is	FM^[9
ff:shed and	ILaJC
ff:shop .	KIaGA
ff:short sleev	DOBc@
ff:should be	4JL9j
ff:should take	@OUBV
ff:should we	DNY_<
ff:should write	LOFLa
ff:should you	DNbLC
ff:shout .	9MDX[
ff:show the	GOCMa
ff:show this	9FCGi
ff:show up	<F?Df
ff:show week	DNDJd
ff:show ¤	?MEMe
ff:si vous	SKaJ:
ff:sich bitte	YH8JV
ff:sie #	7H_?L
ff:sie bitte	?J]JN
ff:sie den	_HO?F
ff:sie es	]IWF;
ff:sie exmatrikuliert	ZG=JJ
ff:sie nicht	:KgH@
ff:sie pünktlich	bKDL?
ff:sie uns	AM<Kf
ff:sign .	2IWUY
ff:sign :	_B@R@
ff:sign before	HNCdA
ff:sign by	;J;_V
ff:sign up	<JJ?_
ff:signature .	BM9^T
ff:since {x}	DHV@O
ff:single person	DL@Me
ff:six .	INBMa
ff:six month	>KlD7
ff:slip below	LOaLA
ff:slot .	YM>@X
ff:slot on	KOBKb
ff:smt .	KO<Nf
ff:so forget	GOCIa
ff:so no	?K;<j
ff:so please	eER]2
ff:so that	>JW[Q
ff:so there's	<CYAa
ff:so this	?KBMd
ff:so we	@L]DK
ff:so you	9Ga>L
ff:so your	XJ<BY
ff:so ¤	HOFIa
ff:soit #	JN?Jc
ff:some hour	GN_>F
ff:somebody over	MOJaA
ff:someone else	EMR?T
ff:soon .	6Bi6R
ff:sorry !	<MV@[
ff:sorry for	;^>EQ
ff:sorry to	<MfKE
ff:sort it	]H@@H
ff:spend it	:KCGh
ff:spring term	UL>LQ
ff:spätesten am	=EPE[
ff:stand .	<OHBi
ff:start on	cK1<^
ff:start ¤	MO<Me
ff:statu :	:JD7j
ff:stay .	INaIB
ff:stay as	EO:]U
ff:stay at	EMCFd
ff:stay on	9JgW?
ff:stay the	BFFLf
ff:stay where	JM4Nk
ff:stay with	YObA=
ff:steuer #	CL5Hm
ff:still to	ANCLf
ff:still unpaid	XJ@JR
ff:stop on	6I3Bu
ff:stop work	aHZ?B
ff:store .	5]>Cf
ff:straight away	8JYXR
ff:street .	EJ@Cc
ff:sufficient balance	XeDL1
ff:sum assur	_L_=:
ff:sum of	LO<Oe
ff:sur votre	KF>G]
ff:surcharge ¤	EKHKa
ff:sure there's	;_HMG
ff:swap it	@>IIc
ff:switch off	>MdDK
ff:switch to	T^OL<
ff:system .	?OLbK
ff:t .	BLF;b
ff:table .	HN;Bh
ff:table of	HLH_@
ff:take #	WNaH:
ff:take any	KN4Lm
ff:take away	BIcMF
ff:take five	UMa[3
ff:take place	fMFG;
ff:take the	PKa>J
ff:take ¤	NO;Lf
ff:taken from	RL>K_
ff:talk to	KNfD:
ff:tan wei	EMAHa
ff:tard le	>LRKY
ff:tariff which	MOeK<
ff:tast is	fNFE;
ff:tax #	LO;Nf
ff:tax .	aN>>F
ff:tax deduct	CNFNd
ff:te betalen	FLBFa
ff:te doen	?I9Kh
ff:tea .	hGG2?
ff:tear up	7OKMi
ff:tell the	<MaLR
ff:tell us	%_VDU
ff:ten instalment	<MZLO
ff:ten work	=M=ZS
ff:term #	1H,B|
ff:test on	BLDMc
ff:than {x}	OIX;K
ff:thank for	Q@NXK
ff:thank you	M<2ZY
ff:that .	@Hh:@
ff:that and	HOaF?
ff:that come	VH^I=
ff:that date	dKUa+
ff:that day	_Bb<,
ff:that is	ANCJi
ff:that it	aLaQ1
ff:that night	RN^D@
ff:that the	9IH?i
ff:that was	=M=Im
ff:that we	QI7Bf
ff:that you	>L@Za
ff:that you'd	@NaAI
ff:that your	>JNcB
ff:that ¤	bK?ML
ff:that's all	6DK[a
ff:that's ¤	=NE?j
ff:the #	GF^6K
ff:the above	=LKJc
ff:the account	Sh6A=
ff:the agreement	P_LL?
ff:the amount	ENFJa
ff:the annual	eNKM;
ff:the back	YLY<H
ff:the bailiff	aOON@
ff:the balance	ZL_>>
ff:the bank	UA28c
ff:the bar	bD?X:
ff:the best	7H8?m
ff:the bin	AN>Je
ff:the boiler	>NGcB
ff:the book	bI2a9
ff:the bowl	COJJa
ff:the branch	?FSAV
ff:the car	?OdJK
ff:the card	;aBTT
ff:the case	ILEIb
ff:the charge	gNEH<
ff:the claim	@NH>i
ff:the coach	CNHaB
ff:the committee	FHAk<
ff:the company	DLGBf
ff:the cost	==GHk
ff:the council	5LX@^
ff:the counter	OK:ZV
ff:the country	?K[?N
ff:the date	8J^BR
ff:the day	LHc4J
ff:the deposit	eMCBB
ff:the desk	MEa2L
ff:the director	@HFJa
ff:the door	8KQ^I
ff:the draft	hME<?
ff:the driver	=L>]O
ff:the enclos	;IP2f
ff:the end	6IM?b
ff:the envelope	;HDEe
ff:the even	FNGCd
ff:the family	>MRK_
ff:the fee	[I1WI
ff:the file	aOON@
ff:the firm	DO@aC
ff:the first	XAT,O
ff:the flower	EMC@d
ff:the form	:MWGa
ff:the free	CM>Gd
ff:the friday	bL>IC
ff:the fridge	;K>:j
ff:the full	HFI;a
ff:the green	bKBH@
ff:the hear	DNEId
ff:the hospice	aN<UA
ff:the hospital	NOKa@
ff:the house	ZIR>J
ff:the hut	=OMNb
ff:the keys	@Ma<L
ff:the lads	aNGFC
ff:the landlord	;LL<b
ff:the last	hEH4@
ff:the latest	:M<X[
ff:the link	2NMOn
ff:the list	;L<Za
ff:the lock	;N^GU
ff:the money	?@RYQ
ff:the monthly	IFeM>
ff:the mud	VL]C@
ff:the name	aGE>V
ff:the new	(E[IX
ff:the next	BCaJJ
ff:the night	cGE<C
ff:the number	ECX?U
ff:the office	>FO9e
ff:the old	^IG=Q
ff:the one	bJ59J
ff:the original	GOHKa
ff:the other	JL_@F
ff:the payment	BMDHf
ff:the permit	EL:Y[
ff:the plan	FKDGa
ff:the price	?J7Am
ff:the program	>KdIA
ff:the public	=Ja=F
ff:the record	CM<YZ
ff:the reminder	AOMMa
ff:the rest	eDZB8
ff:the result	7NCfH
ff:the right	_E4@W
ff:the road	KNeL<
ff:the roof	EM<T]
ff:the scheme	GM=Hd
ff:the school	aOHU>
ff:the second	EF>Ce
ff:the slip	RMa@C
ff:the start	MO<Me
ff:the sum	JO>Nd
ff:the summer	GLdB?
ff:the tax	dL=;D
ff:the tenant	>KS>W
ff:the test	cKZA:
ff:the van	=NHNd
ff:the wait	]I]2?
ff:the wash	ALDCf
ff:the week	CIZ9X
ff:the work	JM@Ga
ff:the yard	eMJK;
ff:the year	GKO<a
ff:the {x}	aDA6K
ff:the ¤	2J8ZZ
ff:their own	BMaLF
ff:them .	,Ja:W
ff:themselv on	<LGNg
ff:then .	PCl65
ff:then if	_FUL=
ff:then on	RHM<V
ff:then or	aONJ;
ff:then to	LOcO=
ff:there is	1GL?d
ff:there'll be	=L@Dk
ff:there's a	<Ld?F
ff:there's no	0CS^L
ff:there's noth	67BUi
ff:they are	YL@?a
ff:they can't	EOJFa
ff:thing .	5H4@t
ff:this book	EL?:i
ff:this booklet	@IA^H
ff:this card	XKQ?N
ff:this certificate	DJ4An
ff:this flyer	?KEMd
ff:this is	:;8Si
ff:this letter	YF4TW
ff:this month	kG5<7
ff:this one	ZCS<J
ff:this sum	aMFOB
ff:this summon	GO?Fc
ff:this time	DKB:i
ff:this up	>EBOk
ff:this week	IN8Ei
ff:this year	<EPYO
ff:those who	^J>:L
ff:three year	>K9?l
ff:through :	?JTAT
ff:through the	=HE^Q
ff:through {x}	RW3PO
ff:thu {x}	DH:j;
ff:thur {x}	AMI?e
ff:thursday {x}	WM<9a
ff:ticket bought	NOPa>
ff:tiene que	?MIJa
ff:till #	CN<Ki
ff:till .	EOAIa
ff:till {x}	UII>V
ff:time .	G>F8j
ff:time :	GNBCj
ff:time and	MO?Nc
ff:time before	HOANa
ff:time on	FaHJA
ff:time to	@K]MN
ff:to #	'Di"Q
ff:to :	:K>Hn
ff:to a	aGL9L
ff:to account	6_IIT
ff:to add	]J;EM
ff:to and	INAEd
ff:to another	@^ILG
ff:to any	cHdC.
ff:to avoid	bYGG9
ff:to be	?AOVU
ff:to book	;E7eC
ff:to claim	BNDGi
ff:to come	=MaFQ
ff:to continue	DLoK2
ff:to date	CN?Lg
ff:to debt	aOMNA
ff:to do	'W=7m
ff:to drive	JMhH9
ff:to eat	KMF>d
ff:to extend	FMbJ@
ff:to find	;NQWX
ff:to get	@LUJU
ff:to go	*ZW2a
ff:to have	TAa@B
ff:to her	BN@Gd
ff:to hold	aLYK<
ff:to keep	<G~=#
ff:to look	7^d<G
ff:to make	9LYIS
ff:to month	>JSAU
ff:to mr	RJ79e
ff:to pay	LZ.C[
ff:to put	HObL>
ff:to renew	DLlG4
ff:to repay	=LBId
ff:to see	7EaAP
ff:to send	FOALb
ff:to sign	?IZ:Q
ff:to stay	ALrE1
ff:to stop	EMaKC
ff:to the	a;5QP
ff:to this	FL7Fl
ff:to us	HF_=J
ff:to whom	CK@Ic
ff:to you	HAJ7a
ff:to your	HB+.y
ff:to {x}	R469e
ff:to ¤	ZES:H
ff:together with	A_3Ga
ff:told .	GNFNa
ff:toll ¤	DNKAd
ff:too much	4^GMU
ff:top up	aENJA
ff:tot en	VG=CX
ff:total #	;G3?q
ff:total amount	kMFI6
ff:total charg	BL>Hj
ff:total due	CMDJb
ff:total rs	MO?Nb
ff:total ¤	PB48c
ff:totale #	=MDJi
ff:train on	LIE<[
ff:transfer the	8H@Lf
ff:transferable .	KLaIA
ff:transferr from	LO<Od
ff:tree will	HMIDa
ff:try your	=I>Nh
ff:trésor public	jE@G8
ff:tues {x}	JOHFa
ff:tun .	GM:Lg
ff:turn away	ZNF?P
ff:turn up	=M<^Q
ff:two days	aD<9M
ff:two more	ALcDB
ff:two week	LLAIc
ff:u hebt	HL?Hc
ff:u het	aIABC
ff:u hoeft	@I4Bm
ff:uhr .	M>7aM
ff:un an	<GS@V
ff:un recargo	OaCHC
ff:under the	^HE[>
ff:unit #	ZK><U
ff:unles you	;HhF?
ff:until :	DL>Ji
ff:until then	>F<Fj
ff:until {x}	QBK"e
ff:up !	>A^=I
ff:up .	0DNJg
ff:up and	<N]IR
ff:up at	IM8X[
ff:up before	aN<KL
ff:up by	ZAH?Q
ff:up from	ANEHa
ff:up front	AMJJc
ff:up on	DOD@g
ff:up the	JM@Fd
ff:up to	O=ZLI
ff:up until	:M=@k
ff:up {x}	dONJ=
ff:update your	cIXB4
ff:update {x}	LOCKa
ff:us .	@:aNP
ff:us a	mI@X>
ff:us at	IVY@S
ff:us by	@_MCT
ff:us for	GMYa=
ff:us how	ANMMa
ff:us if	>ISG[
ff:us know	:Ja<Z
ff:us noth	DMMKa
ff:us that	IOBNb
ff:us to	RZV8G
ff:us ¤	A=a?H
ff:use ring	INDMb
ff:use the	dB;aA
ff:used #	>HBKh
ff:used .	DNDIa
ff:usual .	9KHHj
ff:valid to	HJ9Ha
ff:value rs	=MZMK
ff:value ¤	eL@M>
ff:van ¤	<K<Ej
ff:variable rate	ANcF@
ff:verbrauch #	;L?Fk
ff:vers le	NaHL9
ff:very good	@M^BO
ff:veuillez agréer	TMJ<V
ff:visit .	FLAaG
ff:voice .	?OGOd
ff:vom {x}	:X6Dc
ff:von #	@IQIX
ff:vorauszahlungen #	BL<Ik
ff:votre compte	<H>Ah
ff:vous n'avez	GF7Hh
ff:vous ne	AHeB?
ff:vous sera	QJ6@c
ff:vóór {x}	?J:?i
ff:wage on	DMAId
ff:wait .	6F1Io
ff:wait list	]I_2=
ff:wake up	MO@Oa
ff:want a	BDB>d
ff:want it	bGTE=
ff:want to	9_j?7
ff:ward #	@K?]L
ff:warm up	aIDa8
ff:was a	@I>Hg
ff:was due	DMFKa
ff:was to	DNFKb
ff:was ¤	_KDa6
ff:water ¤	@J9Dm
ff:way .	DMH@a
ff:we are	U[]>;
ff:we ask	?NDaL
ff:we can	WE)4e
ff:we can't	SFhM5
ff:we certify	FNALb
ff:we do	AMdE=
ff:we don't	GHkJ7
ff:we haven't	WM;B[
ff:we hold	6IOFe
ff:we hope	5La=Y
ff:we look	?I>Bd
ff:we may	_MY;?
ff:we must	;LRI]
ff:we need	:IZWE
ff:we will	VH89m
ff:we wish	DN4[a
ff:we won't	QE=>c
ff:we would	;MII^
ff:we'd like	JO?Nc
ff:we'd love	:NNNg
ff:we'll charge	B]?J]
ff:we'll pay	@MDWV
ff:we'll post	JNFLa
ff:we'll put	JMX=P
ff:we'll renew	NN.Lr
ff:we'll ring	BN>Cg
ff:we'll send	?L;Ih
ff:we'll try	AKFLc
ff:we'll write	FO:Kg
ff:we've cancell	NP@Na
ff:we've got	_KC[;
ff:wear a	WMP9[
ff:weather allow	XOG:U
ff:website .	cGU@;
ff:website and	=IWBP
ff:wed {x}	AK>Ij
ff:week #	JNEKa
ff:week .	?FU:Z
ff:week :	DL>Cg
ff:week before	UJU?M
ff:week from	MObN>
ff:week is	ELa<K
ff:week start	ENGGa
ff:weekend .	aLACH
ff:wegwerfen .	@NAIc
ff:well done	7K=_S
ff:well soon	>CEFi
ff:wenn sie	BMhG8
ff:went out	8M>Vi
ff:werden #	DKGKa
ff:werden sie	XF8DP
ff:what it	YL^L<
ff:whatever is	HPaJD
ff:when i	iNGK6
ff:when it	RLE?[
ff:when you	FC;Ua
ff:whenever you	;N=Gk
ff:whether you	JOKCa
ff:which you	?NUAW
ff:who has	WL;L[
ff:whom it	CK@Ic
ff:widerspruch ist	YJ@DM
ff:will come	<JW8S
ff:will go	@MXKQ
ff:will have	aI]A<
ff:will not	_Hp=/
ff:will only	=MFKf
ff:will renew	LL,Iu
ff:will ring	<MYAR
ff:wilt u	>DcFB
ff:wir .	BL;^L
ff:wir bitten	AL<Fc
ff:wish to	CLa>I
ff:wish you	^E3[J
ff:with a	VZaR9
ff:with by	KOD@e
ff:with fine	bNFG?
ff:with it	JN_J@
ff:with kind	YNH@R
ff:with thank	2HF7n
ff:with the	4BJV^
ff:with this	cH:Y:
ff:with us	?IDMa
ff:with you	<HZC[
ff:with your	DB0,v
ff:within #	LGH=a
ff:without a	KEaQA
ff:without any	HO:Mg
ff:without further	iLFF9
ff:without it	>Mk^0
ff:without one	KNdM>
ff:won't ask	AK>Kf
ff:won't charge	GN@Ja
ff:won't open	?NjH7
ff:won't renew	LMaLB
ff:won't take	ENDLa
ff:work .	8MDHf
ff:work :	DMCJb
ff:work again	GN=Og
ff:work days	5SS^K
ff:world book	HL;Bf
ff:worth a	DNJ;a
ff:would be	LOaN@
ff:would love	aMaG;
ff:writ by	IN^_;
ff:write again	IO@La
ff:write and	ANMMa
ff:write to	bJNFI
ff:wrong with	LOBHa
ff:x #	@F@Db
ff:x ¤	>K>Jj
ff:year #	?I;@j
ff:year .	?BY+U
ff:year at	HNaGA
ff:year to	JNcKB
ff:year ¤	KIM=Y
ff:you .	?[aAI
ff:you ?	VaeA.
ff:you and	@M-=w
ff:you are	>ZX:P
ff:you as	INV]?
ff:you ask	BM=Ke
ff:you asked	<JGHc
ff:you at	AN<Mj
ff:you book	?EKJe
ff:you by	QGY>L
ff:you can	>]TZA
ff:you can't	QDaLC
ff:you do	F?JR]
ff:you don't	2BWVR
ff:you earn	XJ@FQ
ff:you for	.D4Zf
ff:you get	=M6Xi
ff:you go	3FABl
ff:you had	<K=aO
ff:you have	<C95w
ff:you in	;HO;f
ff:you know	bKCGG
ff:you let	eMHF<
ff:you like	LD7?i
ff:you may	F<POT
ff:you need	0;d@O
ff:you needn't	6@6Fu
ff:you now	GOFMa
ff:you on	5EBY_
ff:you order	IMCLa
ff:you owe	7;CDt
ff:you paid	_HPN<
ff:you pay	/VVTM
ff:you ring	_NW=;
ff:you said	dJ>J>
ff:you send	ZOaL<
ff:you should	9IF?c
ff:you sign	3H[=T
ff:you start	:KTH[
ff:you stay	KMALa
ff:you still	:XWGN
ff:you take	;LM7b
ff:you tell	@ILB]
ff:you the	TGJ^@
ff:you then	FN;Mf
ff:you to	0_U7O
ff:you told	NN@Mc
ff:you used	DL:Gi
ff:you wait	;FUAV
ff:you want	RFH:[
ff:you will	NFR@T
ff:you with	NO>Nc
ff:you won't	XIQ@K
ff:you write	EN@Lb
ff:you {x}	GKGMa
ff:you ¤	8DGFg
ff:you'd be	?MKLZ
ff:you'd have	;MeZ6
ff:you'd like	=K_EJ
ff:you'd rather	3L;aZ
ff:you'll be	;GN]H
ff:you'll get	;MSIa
ff:you'll need	GNdV6
ff:you'll see	BLDNd
ff:you're all	@N;Jg
ff:you're on	SBa;M
ff:you've already	=NHHa
ff:you've done	ENBIb
ff:you've paid	aL;A^
ff:your #	aMR>H
ff:your .	Da9<X
ff:your account	C8T:[
ff:your addres	>NaJR
ff:your badge	IMgJ:
ff:your balance	=F]LJ
ff:your bank	"YSBc
ff:your borrow	>OMMb
ff:your car	?NYYH
ff:your check	aNFDG
ff:your child	GIBHb
ff:your contract	HF>Lg
ff:your deposit	DNW8Y
ff:your direct	@KKLa
ff:your doctor	DKaCI
ff:your employment	IOFHa
ff:your entitlement	KOcH>
ff:your faithfully	bNGLA
ff:your feet	@LA^J
ff:your final	LN4Mm
ff:your first	?M<^M
ff:your id	HJf@?
ff:your information	>MCIf
ff:your insurer	ACJ@a
ff:your lease	DO<Mf
ff:your letter	<M[NV
ff:your licence	WLG_>
ff:your membership	=KX>V
ff:your money	<KVGa
ff:your name	:KEeG
ff:your new	SZ6<^
ff:your number	[I5@_
ff:your old	CMnB3
ff:your ordinary	aOGEA
ff:your own	8K[TG
ff:your passport	@MFbC
ff:your payment	??KBf
ff:your pension	KMGJa
ff:your permanent	BOEIf
ff:your plan	>KWET
ff:your present	]N9GK
ff:your saving	BNCNc
ff:your share	FNAMe
ff:your sincerely	?M@YM
ff:your ticket	@KAbF
ff:your visa	?NJLd
ff:your voice	?OGOd
ff:your ¤	ZL>ZD
ff:yourself .	YF<^D
ff:zolang de	<I?Ck
ff:zu .	^DP>?
ff:zum {x}	M@3=h
ff:zurück .	?J<Jf
ff:zwei wochen	<IGKf
ff:{x} !	;GhS3
ff:{x} #	mD"5H
ff:{x} .	OJ9Jb
ff:{x} :	/E8=y
ff:{x} ;	KCBaM
ff:{x} ?	DC@WY
ff:{x} a	CG9;k
ff:{x} after	=M@Bg
ff:{x} all	;GV0^
ff:{x} an	FNBMa
ff:{x} and	0CBKo
ff:{x} are	8M>Gp
ff:{x} as	<N^CM
ff:{x} at	RC"Jg
ff:{x} auf	AF>If
ff:{x} balance	JODLa
ff:{x} bring	]D?7Z
ff:{x} ein	bME@B
ff:{x} et	<LYKU
ff:{x} for	7M[>Q
ff:{x} free	<NCaQ
ff:{x} from	?K]AY
ff:{x} home	>HE^H
ff:{x} if	>YMMU
ff:{x} im	>[>VI
ff:{x} in	PDa;J
ff:{x} is	9LEY[
ff:{x} ist	@JBHg
ff:{x} it	BNFLc
ff:{x} late	=GHEe
ff:{x} mon	GKL<d
ff:{x} no	=I7Aq
ff:{x} now	?OJLc
ff:{x} on	;LY[I
ff:{x} or	DG-2v
ff:{x} payment	?LLLe
ff:{x} please	KH9:a
ff:{x} r	;Z?AV
ff:{x} rent	5CJJl
ff:{x} so	3CSP_
ff:{x} through	NZ>@N
ff:{x} to	c;13T
ff:{x} und	DFAHe
ff:{x} up	KNDNa
ff:{x} was	]KA_;
ff:{x} we	KL=Ie
ff:{x} we'll	?L[IK
ff:{x} whether	RJ=;g
ff:{x} will	_J>EJ
ff:{x} with	:L?Gf
ff:{x} y	FN;Gg
ff:{x} you	ALfJ<
ff:{x} you'll	@MWGT
ff:{x} your	@MUEX
ff:{x} {x}	G<O+_
ff:{x} ¤	jX,F9
ff:{x} à	^M<GK
ff:¤ .	CZY;L
ff:¤ bitte	FNENa
ff:¤ jusqu'au	aMJIB
ff:¤ par	;Lj<8
ff:à #	^I]E<
ff:à défaut	fMFJ:
ff:à faire	<I9Fn
ff:à la	.HX>a
ff:à payer	;LDLi
ff:überweisen sie	gCN@:
first	;,3-t
last	-1[5~
n:!	N>O8W
n:#	U>EE_
n:%	PBW?L
n:.	RIL<T
n:;	H/.Mf
n:a	K2KIa
n:aa	AG>Ag
n:ab	:Z84^
n:abc	;G[DK
n:able	@MhB<
n:ablesung	GKDHa
n:abonará	<KGGd
n:abono	7F:Gl
n:about	3>OR[
n:above	GLBFa
n:abrechnung	9JGGg
n:abrechnungszeitraum	BI9Bk
n:abzug	bJDF?
n:accept	^A6c:
n:acces	7Eg;=
n:accident	;ABBf
n:account	J[8AX
n:acompt	lEKJ4
n:active	;Fa<H
n:activity	?I<Dg
n:actual	CKDGe
n:added	1?:=q
n:addres	;G/Ml
n:adeyemi	6hAD?
n:admission	8H>;m
n:admit	4>]8M
n:admitt	>E8Bl
n:adult	EJ^<R
n:advance	WD>EQ
n:af	BFaED
n:after	R>a4I
n:again	PI"XX
n:against	RHaA?
n:agent	NG6TU
n:agm	H@3-h
n:agre	H;L7]
n:agreement	>CT7_
n:ahead	^A4RG
n:aid	AJ?VW
n:akela	UMHV@
n:al	J@NXM
n:all	]YG&M
n:allow	PCP9O
n:also	dCUI4
n:amount	Z1<5U
n:ams	DNBEe
n:an	=?SSS
n:angebot	>I9Ag
n:anneli	KKKFa
n:annual	B>/ZV
n:another	FEM8]
n:answer	-I;9r
n:ante	V8KVB
n:any	W<7RU
n:anyone	?KECe
n:appeal	,B9XZ
n:appear	4L>?q
n:appli	??ZMO
n:application	.G2Th
n:apply	6J:9q
n:appointment	2@S7b
n:approv	2AL=k
n:apr	a@>?J
n:aprè	>KgC9
n:are	d9EJK
n:around	0>E-t
n:arrangement	[N[@?
n:arrear	LDB?]
n:arriv	DA07s
n:arrival	=G79p
n:arrive	@:HBd
n:as	-FQDf
n:aside	aMTA<
n:ask	?N>aP
n:asked	JF52c
n:asking	;NJGf
n:assembly	?G>=i
n:assess	CNJLc
n:assessment	OD1I_
n:assurance	>I^?E
n:at	I<:>p
n:attend	HMG@a
n:au	N9KBW
n:auction	7K?@l
n:auf	8BaSD
n:aus	6EaIV
n:ausgeführt	AF@Ed
n:auszahlung	(A??s
n:authoris	HMeJ;
n:authority	[M@NO
n:auto	McWG;
n:automatic	:a;IK
n:automatically	YC/Ia
n:autopay	7gFJ@
n:available	1AP;_
n:avant	M3M^E
n:avez	YF=W6
n:avis	DI@>d
n:avise	?LBd<
n:award	T<C1[
n:away	P2KFW
n:b	C2TCX
n:baby	JB8+i
n:back	D;>ZW
n:balance	PEB4^
n:ballot	:LAYZ
n:banco	eLEK;
n:bank	Lh"LO
n:bar	9GCDj
n:bath	FNaAE
n:bay	GLEc@
n:beca	BHHIa
n:becom	]J@MS
n:bedrag	a<7/S
n:bedroom	BNDMd
n:been	RD@E]
n:before	B7U]N
n:befristet	?ET3T
n:began	4B2<u
n:begin	4?".~
n:beginn	G70;j
n:beginner	HLC=c
n:beginnt	DH7Ei
n:begleichen	iKEC9
n:begun	<MZFS
n:behandlung	BMALi
n:behind	/FSSa
n:bei	P@M7R
n:beim	TCF@T
n:being	N>]7J
n:bekommen	;MMNe
n:below	H[?SL
n:benefit	J?W@Q
n:bereit	FIGIa
n:berth	VDaL>
n:bescheid	<HEFa
n:best	>HJ?]
n:betaal	cFBC?
n:betaald	?IDKc
n:betaaldatum	X:<AN
n:betal	?IADe
n:betalen	eB><@
n:betalplan	hJJJ7
n:betrag	fO54A
n:between	6I>@u
n:beyond	9LgB>
n:bike	WFC;V
n:bill	A>A8p
n:birth	EKAFp
n:bis	K1a]?
n:biscuit	>ITHZ
n:bitte	aB+f"
n:block	AJ8_Q
n:blood	8A7WV
n:board	(?/ca
n:boiler	J;O@Y
n:bolletta	Ka?HC
n:bond	FGN=a
n:bonu	<GV[F
n:book	>=T?a
n:booking	?N@8k
n:booster	=H;aG
n:born	8B5;{
n:both	YI>:]
n:bought	4<74z
n:box	D8O.f
n:boxe	<F@^P
n:branch	DG<aO
n:brandt	DLFLa
n:break	MJ9f=
n:breakfast	^MDW?
n:bremen	CICGc
n:bridge	CIDGa
n:bring	SF93a
n:broadband	;MXH[
n:brought	9IE]Q
n:buchen	SeBD2
n:budget	>LELa
n:build	>H>Fb
n:built	@K9Fj
n:bulb	<NIIh
n:busines	^BN=H
n:but	_I]7>
n:buy	>J=?f
n:by	a<Fg<
n:c	L?KRP
n:caduca	-@_=K
n:cake	QH=CZ
n:calendar	cJ=DB
n:call	B;H[V
n:came	JE39k
n:camp	3B9i?
n:can	A8.]b
n:can't	6If7L
n:canada	ICV6U
n:cancel	9HPc2
n:cancell	2:OT^
n:cancellation	DI=Bf
n:car	B?XFR
n:care	DCY7W
n:cargo	Jb=9D
n:carri	0AP0]
n:cash	WB:6W
n:cashier	?I?>g
n:ceas	?DjA7
n:cease	7?e@B
n:centrale	=Ja8I
n:centre	;L?WY
n:ceremony	:F:aP
n:certificate	7?TNS
n:cette	RD@@V
n:chang	NBB0a
n:change	/D[TN
n:charg	Je"<U
n:charge	Be;GR
n:check	ZM["H
n:chequ	Y^HK7
n:child's	?LEEe
n:chk	FMFDc
n:choic	>F9i:
n:choir	=J^FK
n:choose	?I[^8
n:christma	C@54k
n:city	FIHDa
n:claim	HW;RY
n:clas	D>aLF
n:class	@F<Ai
n:clean	=DL?d
n:clear	a:%<T
n:client	aE=?I
n:clinic	2AC[V
n:clock	3I?aa
n:clos	O5PGV
n:close	E:Ug9
n:club	M?KUP
n:clubhouse	SL@EX
n:co	:ATZM
n:coach	OE;9_
n:code	GBS,W
n:collect	[c"=F
n:collection	_UG9?
n:college	CKa@C
n:com	bFO2G
n:come	M3E3e
n:coming	BC3:g
n:commenc	0=3=v
n:commence	@H/@t
n:commencement	;F3Cn
n:commission	BDC@b
n:commissioner	BK>_J
n:committee	[GD8O
n:complaint	@HB?e
n:complet	3CX8^
n:complete	<KJT[
n:completion	UD6<V
n:compte	I[=UG
n:compteur	AG@Ca
n:con	QC<EX
n:concedida	BHHIa
n:concert	BA40n
n:conclud	5Bp=6
n:conferr	AC<;f
n:confidential	@A<<e
n:confirm	JH/gF
n:constaté	?MIJb
n:continu	;KT@X
n:conto	6EAGk
n:contract	*@X3Z
n:contrat	GL:Hd
n:contribution	SH68a
n:contrôle	BG<Cf
n:cook	DG?_I
n:copy	6GJK_
n:corner	WG?AU
n:corolla	=ENCa
n:correct	;KDDf
n:correction	0K?hC
n:cost	=F:[Y
n:cottage	DNAKd
n:council	@DU>X
n:count	BG6Rd
n:counter	U=FYI
n:coupon	8D*;v
n:courier	<KCEe
n:cours	@KHXP
n:course	6FF:j
n:court	O<KIS
n:cover	A9_3O
n:coverage	5?U:V
n:creat	BABBb
n:credit	52O,j
n:cros	CNIIa
n:cross	@KHIe
n:crouch	GIBGc
n:crown	AJ>cB
n:cs	AMCGg
n:cuenta	Ua<?=
n:current	J<a=I
n:customer	HK:Kc
n:cut	eD26M
n:cycle	;D8Hk
n:d	.@S:W
n:d'ici	eI9Y5
n:da	aB4:W
n:dagteken	=D=@k
n:daily	BJ;:h
n:dal	;EWAQ
n:dan	:EUa9
n:dance	@CAB_
n:dann	?K@aE
n:das	Z:?7W
n:dat	]H9TC
n:data	;@?7i
n:date	R@J@]
n:dated	K@87k
n:datum	T9,3W
n:daughter's	;HLI]
n:day	U=N=R
n:days	X7U;J
n:dd	SF;@]
n:de	P:@I]
n:deadline	[))f7
n:deal	1Ca@O
n:dear	YAC@N
n:debit	Yj"@9
n:december	AMDJc
n:decide	:K=;i
n:decision	0C9Oe
n:declaration	;HN^M
n:deduction	r<9?3
n:deed	9GD;h
n:deine	BJ5Ej
n:del	G7KPS
n:delinquent	c=6AE
n:deliver	4>/][
n:deliveri	@LFHb
n:delivery	9?J,m
n:dem	S9N9S
n:dep	FDFLa
n:depart	BM?Ej
n:department	>J<ZX
n:departure	DG:9k
n:deposit	O98J[
n:depot	DM?UY
n:des	Q9W*Q
n:description	=BKKh
n:detail	%@adI
n:devolución	8E8]L
n:did	3L9Ep
n:didn't	;K;Aj
n:die	L14?m
n:died	DMGGb
n:dienstag	_G@R=
n:dies	KBjI6
n:diesmal	;_CHH
n:digital	HM@Fc
n:dinner	>D<YX
n:direct	(T9Od
n:disappear	4>^YC
n:discharg	]E19a
n:discharge	ZE12[
n:discount	YEF?R
n:dishwasher	BK?Jc
n:disregard	>OMLd
n:district	2LG:n
n:dit	[CB:Q
n:dividend	=IHHb
n:dnia	5@]:O
n:do	a3QM8
n:dob	;<18z
n:document	AE;Qa
n:does	cI@@O
n:dollar	JK9>e
n:donation	@DA7j
n:done	J9BRZ
n:door	:B%6~
n:dose	&:4aX
n:down	A@M@]
n:dr	OE9;^
n:draft	MD4<_
n:draw	*G37~
n:driv	3F7^Y
n:drive	1CaMK
n:driver	VNG]<
n:drop	H;<bK
n:dropp	DM?Hf
n:dt	aC?:K
n:dtap	CKHJa
n:du	=GNNW
n:due	[79g<
n:dues	HbBFA
n:délivré	HM7Ki
n:día	C=S?]
n:e	XQYU7
n:each	SY3:P
n:earlier	EKZX>
n:earliest	;J@[P
n:early	4D8>o
n:earn	CM=Df
n:easter	7J=Va
n:eat	RJ=Ba
n:edition	BFEFe
n:ee	@GC?g
n:eerste	>LIKd
n:effect	;>]1T
n:effective	F=@9b
n:eft	;HGGg
n:eight	BJDFd
n:ein	PWG]<
n:einddatum	>>q;.
n:eingegangene	4EIJk
n:einlösbar	;F^;M
n:einschließlich	YHMS@
n:einspruch	DKCd9
n:el	K4R+Y
n:election	JNECa
n:electric	XKF@P
n:electricity	3BTSU
n:elle	DabH7
n:em	8AX?Y
n:email	>M>X]
n:emergency	CMDHc
n:emisión	>FB@e
n:empiezan	EKBBa
n:employer	ENFMa
n:employment	CHEFb
n:empty	>F.Pf
n:enclos	<MFNY
n:end	87h-I
n:ende	N?^<@
n:ended	&AI6j
n:endet	H6g)A
n:ending	OCc7E
n:ends	"7l5J
n:energy	bD69H
n:engineer	4C;<n
n:enrol	>MAR[
n:enter	AHR<^
n:entitl	>KXDY
n:entre	CNJ<i
n:entro	a?Q_)
n:entry	XCR4M
n:envelop	6MABk
n:envelope	fMHR7
n:er	V@S>L
n:erfolgt	;KDGe
n:erhalten	6>==j
n:erlischt	CFgE7
n:es	O<OQO
n:est	VDX7L
n:estimat	9EFQ[
n:estimate	<J9Bi
n:estudio	BHHIa
n:et	MD3ZV
n:eu	EN@Ke
n:eur	_>40O
n:euro	V@3<V
n:even	QC4E^
n:evening	ANHaE
n:event	AK<bJ
n:ever	?LXFP
n:every	FD4a[
n:everyone	=J9?k
n:everyth	>J<Cg
n:exam	(B6cS
n:examin	AJ7Ei
n:examination	1H3cX
n:example	AGm@4
n:exchang	>F:Df
n:exchange	<J?Cm
n:exercis	<L:Bl
n:exhibit	AH?Dd
n:exigible	d?;HA
n:exp	).j-C
n:expect	^6B,O
n:expir	.4w+A
n:expiration	4>~5#
n:expire	70oU4
n:expiry	#7~2.
n:extend	:Lb?H
n:extension	JN?La
n:extra	[<:SG
n:extraction	FLGKb
n:eye	>H9dG
n:f	R<L<V
n:faciliti	ALL<a
n:factura	<J??j
n:facture	9C9Ak
n:factuurdatum	=A?Af
n:fahrzeug	?IT8Z
n:fail	=J?Fj
n:fair	<JJXT
n:faire	UMaC?
n:fait	@F;:g
n:fall	e8?/H
n:famill	aHJL@
n:far	8Jd?R
n:fare	:KLGa
n:farm	<GH@h
n:faro	HM>Ce
n:fast	<J@=i
n:february	iG?=;
n:fecha	PN:UO
n:fee	a9&"U
n:fees	r?2<6
n:fell	FL=>a
n:fermée	GDCIa
n:fernfest	=?<g9
n:fest	aFLMC
n:fetch	>DXb@
n:file	IT:QX
n:filed	9J.dW
n:filing	3H;k9
n:fill	UA68[
n:fin	I5V)P
n:final	XJO(M
n:financial	?JOG[
n:findet	BHFBc
n:fine	[B/4N
n:finish	"6m"S
n:fire	?F]8O
n:first	ZQ"BX
n:fiscal	BM@Jg
n:fit	3JU@a
n:fitt	D;/1o
n:fitter	SK=IX
n:fix	XKa=7
n:fixed	>BW6U
n:flat	/GS0a
n:flight	8I5;t
n:fly	4BU[O
n:flying	UF9<U
n:follow	P@04_
n:food	8KACk
n:for	HK6T^
n:force	.C_.O
n:form	IA(hA
n:fortnight	TF<QR
n:forward	:IAa_
n:four	BAK3g
n:fr	>JBc@
n:fram	>DbBC
n:free	;6I@e
n:freiburg	EJBEa
n:fri	Z:'a<
n:friday	N9QWI
n:frist	h?;>=
n:from	8R:7u
n:front	dLEDA
n:full	V@KXF
n:fund	S@T-T
n:funeral	;F?>f
n:fällig	]-Dc3
n:fälligkeit	a399N
n:fälligkeiten	aEIIE
n:für	Y0,+Z
n:g	<G+Ap
n:gala	MKD@^
n:game	7JACm
n:gaps	?MCFc
n:garage	aGU<C
n:garantie	BIg9<
n:garden	:JM6_
n:gas	MI<XX
n:gate	PIR:T
n:gave	PH9@a
n:geb	EJBGd
n:geboren	@B<Ag
n:gebühren	a8EEC
n:geldig	9=Z9P
n:generat	@JC?e
n:get	O@VHM
n:gets	b;I:G
n:gett	<EIaN
n:gibt	@L>TZ
n:gift	OD;:^
n:gilt	QBY2M
n:give	aBA/N
n:given	K?<%j
n:glas	FJ_?D
n:go	b-H"S
n:goes	a=Y-E
n:going	NIN@T
n:gold	EMADb
n:gone	+BX8^
n:good	B<a)O
n:goodbye	6G]BO
n:got	QD1RX
n:graag	bE;^8
n:grace	oCE<(
n:grant	E>>7i
n:green	<K[YF
n:gros	>G=Je
n:grundsteuer	dGBE=
n:gst	INKDb
n:guarante	2At51
n:guarantee	@FUAQ
n:gutschrift	=G@Ag
n:gym	AUbD<
n:gültig	3<Y,T
n:h	RFN2U
n:had	?a.=a
n:half	a<%ZH
n:hall	1@MRa
n:halv	aFHIC
n:hamburg	ELABa
n:hand	L>9Qa
n:happen	g]=B4
n:harbour	>DSBX
n:hasta	R7TPE
n:hat	FNS;X
n:hauptuntersuchung	<Fd6I
n:have	aA]=C
n:he'll	PJ>=Y
n:head	@LGLa
n:health	8W=dQ
n:hear	K@'^R
n:hedge	<D:7m
n:held	bC+1Q
n:her	P>.TX
n:here	^DT/L
n:het	V:?VI
n:hexavalent	<EF=j
n:him	<C6W_
n:hire	P?N9T
n:his	Y?,XM
n:history	5DEDn
n:hold	T@PPI
n:holiday	R:E3W
n:home	>?<Li
n:honour	XHT=F
n:hospice	;JC^G
n:hot	>BW@Q
n:hotel	=D;WX
n:hour	>E?Ng
n:house	RFQ;S
n:hrs	9HP^K
n:hurry	CI@Ja
n:hygienist	AI>[N
n:i	I[N4W
n:i'm	4KCDl
n:i've	_M>EJ
n:ich	aI;@L
n:id	>LWd;
n:ie	>D>Ae
n:if	[=2RO
n:ignore	0I>Fp
n:ihn	]VX96
n:ihnen	8C:@p
n:ihr	/9a4R
n:ihre	:3ZXR
n:ihrer	HI?Fb
n:il	B0XJU
n:ill	8MFWZ
n:im	;HDDf
n:impos	?HABg
n:in	B==Qd
n:inc	DGDCa
n:inception	BG:Bg
n:income	6HCaa
n:increase	;JFJg
n:information	>]7JO
n:inspect	=D:@k
n:inspection	2<7a^
n:install	=D;Bl
n:instalment	oA)4>
n:insur	4CR8[
n:insurance	*<L9e
n:interest	J;H?^
n:internet	IL?Bc
n:interview	=K7cG
n:into	5<K:l
n:inv	AIDHa
n:invoice	A;.3l
n:iss	DG9Fd
n:issu	,@09~
n:issue	C@M1a
n:ist	Z8MMF
n:it	]DK?O
n:it'll	R]V?=
n:it's	X?iK1
n:its	K:[DK
n:itself	T?=<X
n:jab	>J:a[
n:jahresbetrag	cHKI>
n:jan	XC8AR
n:january	QCG;W
n:je	9<Y_C
n:joan	RG@ZI
n:job	JLBGc
n:join	/E1<u
n:jour	VJ>CY
n:journey	AI^>L
n:judg	CLDDd
n:judgment	AMJMa
n:jun	aABAE
n:junta	RD@BY
n:jusqu'au	K"VRL
n:just	NK.W[
n:k	5@a;M
n:kann	DJCc9
n:kassel	FFCEa
n:keep	X??MS
n:key	^Ca47
n:keys	DKd@?
n:kick	^E?AQ
n:kindly	ZHBa/
n:kl	^K>CL
n:know	(Gbc+
n:kommt	ADA:f
n:komt	]I9TC
n:konto	c99?D
n:kowalchuk	FH:Ig
n:krijgt	:G=Cf
n:ksh	eE:8A
n:kwh	?JaII
n:können	@KY[8
n:kündigung	6Fh:E
n:kč	cF<D?
n:l	@JCDh
n:l'échéance	ZI@IO
n:la	W8K6W
n:laatste	EMCFa
n:labour	;Di9@
n:lady	TM:DU
n:lake	EN@Db
n:land	RH39b
n:landlord	W?@8V
n:laps	+;n2>
n:lapse	:Bf<>
n:las	DKA@b
n:last	M9R9Y
n:lastschrift	;aEGO
n:late	R:H.W
n:later	R?OWA
n:latest	lA4N5
n:launch	AH;Gh
n:le	H:LF]
n:leaflet	HL<Jd
n:league	7KCDj
n:lease	B1RGW
n:least	aHA:R
n:leav	K4QMS
n:leave	>DO)n
n:lectur	>JIJc
n:ledger	?LIJc
n:left	1>U/j
n:leistungsdatum	<EBHg
n:les	aLB<H
n:lesson	P=J"a
n:let	BJTd6
n:letter	VA1MU
n:letzte	eDAF<
n:letzter	_;I;=
n:level	EL_?I
n:lhr	CH<m4
n:licence	;Ah4C
n:licens	7I^OF
n:lieu	;G9S[
n:lift	LG<8_
n:like	bIZR.
n:limit	R@;?[
n:limite	m@N?1
n:line	1GGHa
n:lis	CH<m4
n:list	:?AT^
n:little	BJHEa
n:live	BH6Em
n:load	OL?;a
n:loan	S4>YS
n:lock	+<[i0
n:lodg	=@7Rf
n:lodge	YK9?]
n:longer	KM^M=
n:look	MA5PY
n:loopt	7>[1Q
n:loss	9JMDd
n:lost	8CaBN
n:lot	UI7>]
n:low	DNAFb
n:lump	?OGOd
n:lunch	?ICEe
n:lyon	FIBFa
n:läuft	9>b9D
n:límite	fBBC>
n:m	89d/I
n:machine	?FHLZ
n:made	5?+Px
n:mahnung	CJ?Gc
n:mail	";QNk
n:maintenance	=G@Jf
n:make	aAK&P
n:man	QID=V
n:management	XF?XI
n:manufacturer's	LM6Li
n:mar	N=<>[
n:marri	DH>@c
n:mart	BK@=i
n:match	4I::r
n:matur	NBY=K
n:maturity	A;l4:
n:may	HEaDL
n:me	Z>1MO
n:mean	V@=]?
n:med	?GTDR
n:medical	@IEOa
n:meet	L=1"k
n:member	EVR3R
n:membership	/<a9M
n:menu	:C76q
n:met	A@TUM
n:meter	:AFGc
n:mid	JOBHc
n:midnight	TA]1G
n:mile	=I_FE
n:mill	]M]E;
n:mind	UL]Q7
n:mine	?MEaD
n:minimum	FGdEL
n:minut	;C<<m
n:mir	_LER=
n:mise	;F=?m
n:miss	H@2Q]
n:mit	.Z[[>
n:moet	aH9Y8
n:moira	@@L>[
n:mon	P?-nB
n:monday	P<;SX
n:money	o?94@
n:montenegro	>IJIc
n:month	JbKDM
n:month's	M<EF^
n:monthly	f765F
n:more	4H^KW
n:morn	ZI?>L
n:mortgage	)IXB_
n:mot	7Dn/F
n:motorway	7aRHQ
n:move	C?INY
n:moved	*EB[a
n:mr	]9&KT
n:mrs	2D:Qg
n:mulhearne	;D:En
n:mum	AGDFa
n:mumbai	JMJGa
n:music	OOA^?
n:muss	^ER=B
n:must	R;ZFJ
n:my	bC1OW
n:möglich	=GXPR
n:müssen	S^GI:
n:n	T?3>X
n:nach	WFH]@
n:nacimiento	FIDCa
n:name	<8KaS
n:namely	cNJI@
n:nd	F^<>U
n:need	Q8TJG
n:net	b?9=E
n:new	+ZM,a
n:next	QA_Q;
n:nicht	NXY2H
n:niet	8L_>T
n:nine	>L@Fe
n:no	C@MI^
n:noch	?AYEQ
n:nominat	=IJIe
n:non	TJ>AT
n:noon	PBS]@
n:normal	ZE;EM
n:normally	>K?;f
n:northbound	IMHHa
n:not	I7J=b
n:notary	JJhI:
n:noth	@D*6n
n:notic	?GE@f
n:notice	"?Z<k
n:now	b=IHD
n:nr	;G1Gs
n:number	OB-fI
n:nur	1BM1h
n:nächste	/?IaH
n:nämlich	ZM]K:
n:née	FJCEa
n:o	T@M5R
n:oa	BMIKa
n:och	?GTDR
n:oe	DMILa
n:of	BD@?n
n:off	S0d>E
n:offence	6J;Dq
n:offer	-C"Tx
n:office	F?F^L
n:officer	<KQaI
n:ohne	aH?DJ
n:old	FCA9h
n:on	OJHAc
n:once	3LdUB
n:one	TN;1a
n:one's	6E=<p
n:online	O?-bD
n:only	">YPZ
n:op	G@P@[
n:open	6=8Rn
n:openstaande	SIF@U
n:operation	TLB>Z
n:opt	DK=]L
n:orchard	=LICf
n:order	5ZD4c
n:ordinarie	i?KI7
n:ordinary	?I9Il
n:organ	HNHAa
n:original	<I<=k
n:originally	9KJIe
n:other	KD4QY
n:our	W@JBP
n:out	A2g%X
n:outstand	iJ=A:
n:outward	BJE:h
n:over	6'a"Z
n:owe	QF;>]
n:own	@I9ZY
n:owner	RF>:]
n:p	AGTg;
n:pack	=IEYS
n:package	QCg>5
n:paga	nH>:0
n:pagamento	AFGHa
n:page	@CF]V
n:pago	Q;7;[
n:paid	U=Q2X
n:paiement	cD?BC
n:paper	9G43u
n:par	V?J6U
n:para	*HLac
n:parade	?J<Bh
n:parcel	YL=FU
n:parent	RCM1W
n:parish	WKC;]
n:park	-EIaR
n:part	e4<4H
n:parti	PFQ>R
n:participation	aHJL@
n:partir	:]AAZ
n:party	<B7,p
n:pass	-:N/e
n:passport	2BBSc
n:password	CEJ?a
n:past	[BX=B
n:patient	?DR>a
n:pay	qK,+F
n:payable	l5'.G
n:payer	PFM9S
n:payez	^G<CJ
n:paying	]EF:I
n:payment	dN")Q
n:payroll	8A@Sk
n:pays	[D56T
n:penalty	cF;7F
n:pencill	BNJ:f
n:pension	RR9:a
n:people	@LGCc
n:per	S;I?W
n:period	DBF@j
n:periode	GL<Hh
n:periodo	2I<Dv
n:permission	KNGGa
n:person	ELHJb
n:personal	@GCAb
n:pfizer	BDE>c
n:pharmacy	>FBHf
n:phone	NH4?i
n:photo	SI@B[
n:piano	XH<>Q
n:pick	59-]c
n:plac	(>3aa
n:place	F?P(b
n:plan	;W^ID
n:plann	=]1=[
n:plate	CHEHd
n:play	5EU:Y
n:plaza	=KFDe
n:plazo	;@CaZ
n:please	W=WCD
n:plot	EI^:I
n:pls	mKG?4
n:plus	U?PMK
n:point	:D7]Y
n:policy	';^1T
n:poll	>H>;h
n:pool	:DT<Z
n:por	WG8aJ
n:port	@FK;^
n:portal	;F7eL
n:portfolio	@GDYP
n:portrait	@IC=f
n:pos	ENEIb
n:position	?JYGS
n:post	S?'Ca
n:postmark	a>:3O
n:potato	BLHDa
n:pour	Y?5WE
n:practical	DKS>T
n:pre	BHAbD
n:premis	6Hk?=
n:premium	LDT8V
n:prend	<D]>I
n:prepar	5D6:t
n:prescription	EDJ?[
n:present	EZk<=
n:prestaçõ	i@JJ8
n:previou	.D8Cx
n:pric	9F:5p
n:price	HP@,d
n:print	E:F;a
n:printemp	AL@[N
n:process	>E9En
n:prochain	SB<c>
n:produc	AKFMd
n:project	UB?DX
n:promis	fD;<@
n:promotion	AH6Jk
n:property	V=7>]
n:protect	4Hh7A
n:protection	SHhA5
n:prélevé	9jDJ7
n:prélèvement	a4=DJ
n:próxima	;CZ=T
n:public	>MEGd
n:publish	@A?Eh
n:pump	PB3WR
n:purchas	1CGAj
n:purchase	2BKEg
n:purchaser	gK?E<
n:put	aHI7P
n:période	BL:Lh
n:q	BIA>f
n:quarter	Q:/;a
n:quarterly	6<[F^
n:que	aE7X>
n:questionnaire	=K>i9
n:quid	]K?;L
n:quiz	<HDEf
n:quotation	GL<Jf
n:quote	^=2?Y
n:r	H79,f
n:rabi	7CHaG
n:race	;KCFi
n:railcard	LLiI7
n:rais	5FFIm
n:ran	?J0Dp
n:rate	^7U3G
n:rating	]L=JL
n:raty	jCDA7
n:rawcliffe	ALDFc
n:rd	UV77P
n:reach	S8Q>V
n:read	#:FQf
n:ready	E00)q
n:receipt	+D2Jn
n:receiv	852C{
n:receive	MG[:R
n:recevrez	AKIEc
n:rechnungsbetrag	EEE?b
n:rechnungsdatum	7D@Ck
n:reconfirm	DOc>E
n:record	N?F+a
n:redeem	BAJ4c
n:reduc	PN_K>
n:reference	PG?YP
n:refresh	;Gm:2
n:refresher	7GS<Z
n:refund	">9Vq
n:reg	>IA<n
n:register	;2._a
n:registration	J<V6T
n:rego	=Ij;5
n:rehearsal	6I@Sa
n:reiseversicherung	AFW@Q
n:releas	IC9D^
n:relevé	4><7n
n:remain	IDc9D
n:reminder	7IE=k
n:remit	jC14F
n:ren	<IWDP
n:rendre	NB5h1
n:renew	L0R3Z
n:renewal	(>Z-Z
n:rent	ZS<MI
n:rental	UGfC8
n:reopen	=D7=k
n:repair	0DX6X
n:repayment	k:58?
n:replac	7GW:a
n:replacement	_I<LF
n:reply	0E/Sa
n:report	L@=?h
n:request	9E8aQ
n:requir	W7h25
n:reserve	<M?=i
n:resident	CJDFa
n:resolv	<NIKg
n:respond	?I?@b
n:rest	SAL6X
n:restart	7JE?m
n:result	AE<<h
n:resume	CKCAe
n:retir	BI<Dg
n:retirement	AGHLc
n:return	";/lX
n:rev	=D@Bf
n:revenue	QN?=Y
n:review	(:-Wr
n:reçu	4?GFn
n:reçue	<Ja@M
n:right	OH0[X
n:ring	NG4aH
n:road	7C^,R
n:rond	XB@BT
n:roof	4HHWV
n:room	K>0dK
n:rosslare	JNGCd
n:rota	8I=Pd
n:round	XB8LQ
n:router	@KE]N
n:row	?KSHS
n:rs	RC:6Z
n:run	P9UOH
n:runs	:K[,S
n:régler	iC8<?
n:s	-@eNI
n:said	HKE?_
n:sail	L@_:D
n:salary	JX7BX
n:saldo	6@C@l
n:sale	.B&;~
n:same	VM:XH
n:sampl	EI@=e
n:sans	aGS]3
n:sat	J9"eK
n:saturday	a;7]E
n:saver	@J[DJ
n:saving	IV6>^
n:saw	DL<Hh
n:say	_C?Y5
n:says	H9X)S
n:scadenza	Q^a0.
n:scaffold	CMAKa
n:scan	=D7Q^
n:schedul	W]/0H
n:schedule	g8FY1
n:school	L=">o
n:screen	>J[aB
n:scrutineer	;M<k5
n:se	#9R-h
n:seal	=CZPG
n:search	?J=@e
n:season	"@KSa
n:seat	;Ka:U
n:second	k<4(G
n:secretary	AFNb@
n:section	BLfW7
n:security	KK=?d
n:see	F@;4g
n:seed	7CA9i
n:seen	FF9;k
n:seit	8D4>o
n:send	X=L=U
n:senior	:GM@^
n:sent	+?5Lq
n:separately	JNKFa
n:sera	6]74X
n:seront	<KFBg
n:serv	7F/5{
n:servic	0?AIi
n:service	+;MIc
n:será	;JT@U
n:session	I;.aN
n:set	[803Y
n:settl	WD(3d
n:settle	qD366
n:settlement	nEAF2
n:setzen	aFLMC
n:shall	G7]8M
n:shar	:K>aP
n:shed	8LUUW
n:sheet	:KCWa
n:shift	NGR;V
n:ship	Z93=R
n:shoe	8DDaT
n:shop	F<R7_
n:should	==F-q
n:shout	ALCf;
n:show	MF<8b
n:showroom	HO<Lf
n:shut	=;TLV
n:si	aK97S
n:sich	>MGd?
n:side	6J:>n
n:sie	N5HTQ
n:sign	7;>Fl
n:signature	2<TNT
n:signé	@LD]J
n:since	*B"0~
n:sind	ZJ:YG
n:singapore	:H?bE
n:sit	RM;Ea
n:site	@IFDa
n:sits	>IB:h
n:six	[?6_?
n:skip	>MDT[
n:slip	FIcK>
n:slot	;H=R_
n:small	;J?Cf
n:so	h:>LA
n:sofa	DKGLa
n:soin	HKFGa
n:soit	hG8S3
n:sold	1D72t
n:solde	=JFHd
n:solicitor	CF@Ac
n:some	BMB>f
n:someth	;N[SC
n:somit	LHdA>
n:somme	RD@@V
n:son	?LXCX
n:sonntag	@JABe
n:sorry	[H?AN
n:sort	[J=:U
n:souscrit	FMBIa
n:space	HNhH9
n:spare	;J<9k
n:special	JM>Mc
n:spend	2BdEL
n:spent	R@l:)
n:sport	<K@Dg
n:spring	]>?@N
n:spätesten	P;[BK
n:staat	2G9;p
n:staff	7I;Oe
n:stairlift	@JTER
n:stamp	cI8?E
n:stand	A;J,a
n:standard	CGCCb
n:start	@E6Lh
n:statement	<A;Dp
n:station	3IJZX
n:stationnement	:IGIf
n:statu	=HQEa
n:stay	%?W)b
n:steigt	?HADd
n:step	MI@_G
n:sticker	@AU=V
n:still	cA&XL
n:stitch	?KGGd
n:stop	E6t";
n:storage	;I;Vi
n:street	2A+Ti
n:strike	JN@Jb
n:student	-D3?w
n:study	JNbG?
n:su	PPJ3U
n:submitt	JE:]P
n:subscription	NacA3
n:such	QJ;A[
n:sum	gF:A@
n:summary	8C>Fk
n:summe	W>A:R
n:summer	S</aQ
n:summon	@ND[P
n:sun	7@0aM
n:sunday	a8%TT
n:supper	4C;Qg
n:supply	DMBJe
n:support	?DL?_
n:sur	R]?2C
n:surcharge	fIB@;
n:surgery	VG@<V
n:suspend	9IICa
n:switch	3D]BO
n:t	:CSBT
n:table	II=8g
n:tag	;EaCP
n:tagen	YK>DP
n:take	^P9%X
n:talk	7GS>a
n:tank	8D:Ta
n:tard	U?NPJ
n:tariff	ACY@O
n:tast	:KH@i
n:tax	M<W0Q
n:tb	>K]FT
n:te	a=51Q
n:tea	HI<@_
n:teacher	@L7ZW
n:team	?L_d5
n:technician	?F;@f
n:teilbetrag	O:BDU
n:telephone	7?;>j
n:tell	'F]j"
n:ten	3EUCc
n:tenancy	:@F:e
n:tenant	5D^OP
n:term	5:G?k
n:terme	IKfF;
n:termin	S?89Z
n:termina	LBT9Q
n:terminat	4=t44
n:terminate	;BiS9
n:terminer	hDFC7
n:terrace	;I>WT
n:test	":DGn
n:text	9H<[Q
n:th	TD?BR
n:than	S@HTH
n:thank	6JHEl
n:that	MNXb>
n:that's	qCK1,
n:the	O@BaS
n:their	IC/@i
n:them	;BVZK
n:then	UH46c
n:there	7BV2a
n:these	XD_L9
n:they	-<d/M
n:they're	aJY?B
n:thing	:N[a:
n:third	OJE=X
n:this	VC,Eb
n:thornaby	FG@Fa
n:those	FE=R^
n:three	h>P:<
n:through	<7g%O
n:thru	26a5L
n:thu	<F8aX
n:thur	JB51d
n:thursday	[;0RN
n:ticket	/C[MP
n:tiene	1HX@O
n:til	:I_@Q
n:till	R6a<K
n:time	aK2EO
n:timetable	7F3=p
n:title	EJAAf
n:to	?=aLU
n:today	9GQEb
n:toll	CLHKb
n:tomorrow	QE=;]
n:took	=G;:i
n:top	BXL7X
n:tot	=2OJZ
n:total	T:6>U
n:tournoi	6G:?j
n:toward	9Ma^<
n:town	YI@<S
n:trade	CGBGc
n:train	=Ga;R
n:transaction	QD=;]
n:transfer	]7G.P
n:transport	:Z@CU
n:travel	MAX-Q
n:treasurer	_B56R
n:trial	3?J=c
n:trimestre	RA@CT
n:trip	*>I/g
n:trout	ML9?d
n:truck	;G:Bf
n:truste	;LFBj
n:try	a<:=J
n:tue	9D:eG
n:tues	cD7a>
n:tuesday	O<(aO
n:turn	AJB8i
n:two	X<U:M
n:typed	FMGAc
n:u	_8NEF
n:uiterlijk	d3DW6
n:uiterste	V;<AP
n:um	gIA:C
n:und	:EH?e
n:under	7BJ;i
n:unit	)?bCL
n:unles	dMHE?
n:unpaid	a:-7M
n:uns	7GaX:
n:unser	IIC@a
n:until	;7iJI
n:updat	6AU?a
n:update	dL8CH
n:upper	DKDEa
n:upto	Z@f87
n:ur	KCU?V
n:us	J;AYU
n:usage	BK@Ec
n:use	>8b;R
n:used	,Bc6U
n:using	6Jc<P
n:usted	dFG>J
n:usual	W@@ET
n:utbetalinger	5EHEi
n:utbetalningsplan	5IJIi
n:utrecht	AE=Ae
n:uw	,2aOI
n:v	1A5[b
n:va	;FKZM
n:vacat	9Jg:A
n:vaccination	5ADbR
n:valable	7@Y5U
n:vale	<FSSP
n:valentine's	DJDAa
n:valid	29d4N
n:validity	/5i)?
n:validité	=Gg=<
n:valley	<H<Di
n:valuation	:E8VZ
n:value	0D4aW
n:van	K<JHZ
n:vashti	fEII:
n:vehicle	AId<F
n:vence	WEl:,
n:vencimento	Pa9CB
n:vencimiento	YT_72
n:verliert	HJaJ?
n:verloopt	;B]<K
n:vers	:E<WZ
n:versammlung	IOLAd
n:versement	B<>6f
n:versé	>EDCg
n:vertrag	;CaAF
n:vertragsende	:A^<F
n:vigor	<FK=a
n:village	=H=UZ
n:virement	?FFJc
n:visit	E;@Ic
n:void	4@k<>
n:vom	9C<=t
n:von	f9YE9
n:voor	R;Ib;
n:vor	VE:?U
n:voraussichtlich	:ICJi
n:vos	O<<8X
n:vote	5MD_T
n:votre	FX+KW
n:voucher	>JUHR
n:vous	J8JZO
n:válida	1>a9M
n:vóór	@0Wi3
n:w	I@@YT
n:wage	S:49Y
n:wait	eI5RD
n:walk	DN8Ck
n:want	f<#FH
n:war	WG@EQ
n:ward	;F8@n
n:warehouse	DNHGc
n:warranty	8@h3@
n:was	2E*A~
n:wash	=GW;a
n:wasser	aDC?D
n:watch	=KN>Y
n:water	9I8An
n:way	8A;Ao
n:we	QP9MU
n:we're	LDW6W
n:wed	V?0h8
n:wedd	[G8WH
n:wednesday	ZB=YH
n:weds	SG@a@
n:week	K6EMa
n:weekend	AK8Hi
n:well	3]a@K
n:went	6@2Cu
n:were	IE89f
n:what	QG>aG
n:when	^T<BK
n:which	S6>dI
n:whitlock	@DGKe
n:who	CE.Ta
n:will	DNQ>[
n:wind	;FY?O
n:window	OA=6_
n:windscreen	DLkB5
n:winter	2D5>v
n:wiped	:HaCM
n:wir	@eD-P
n:wird	@QJ0^
n:withdraw	@E>aG
n:withdrawal	_E=HG
n:within	YC7/W
n:without	cA5[I
n:won't	7FTAa
n:wordt	Y<5=Z
n:work	/AWKX
n:workshop	KK=Hc
n:world	CMEBc
n:worm	CE<XU
n:would	2C/.{
n:writ	6LaV2
n:write	;MAj8
n:written	L?B:^
n:wrote	@MIMc
n:wurde	=F>Gi
n:wurden	BKGFb
n:wypłaty	6FGEi
n:x	EMILa
n:xx	KD;Ga
n:y	MEa6H
n:year	D;T*^
n:year's	?LTAX
n:yearly	;FDBe
n:yes	;K:Hd
n:yet	=NT?U
n:you	R>5Df
n:you'd	?M>;h
n:you'll	&C]4r
n:you've	UJVW?
n:your	PS@FW
n:yourself	gJD>>
n:yr	1V^:I
n:z	ZE5@O
n:za	;HA_K
n:zahlbar	^;-0O
n:zahlen	fI?B>
n:zahlung	^E3;O
n:zahlungsziel	j=BB7
n:zaterdag	BHD>e
n:zeitraum	9I5Eu
n:ziehen	X[CD=
n:zone	2JT>c
n:zu	gI=@=
n:zur	=D7X^
n:{x}	D=h2X
n:¤	nJ36E
n:ª	VI@BS
n:à	QI_K9
n:échéance	RRM4L
n:été	;<8@q
n:überweisen	O@?=Z
n:überweisung	S>4.a
n:überwiesen	D=INf
p:!	35@Sq
p:#	eEDBU
p:%	=;Y&c
p:;	J7/Oa
p:?	'2JgS
p:a	8?YR[
p:aan	TD^>B
p:aanslag	EI@XU
p:ab	-:XUW
p:abbiamo	YH79X
p:abc	?KcF@
p:abernathy	[Da;C
p:abgegeben	EJGEa
p:abgerechnet	eJA3@
p:abiodun	QOcI;
p:ablauf	BN=Cc
p:able	ANJbD
p:abonnement	=KVET
p:about	"<IpL
p:abroad	0Na^N
p:abschlag	OK@AZ
p:academic	]E=AG
p:accept	OA8&p
p:acces	?ND]L
p:accident	>F8?i
p:accolta	RI>DX
p:account	SJ2N[
p:achebe	GJ:Ua
p:acorn	_JA?J
p:acquedotto	Ja7HI
p:act	LK@E_
p:action	?L;>m
p:activa	JO<Oe
p:active	EKaJA
p:add	LC7N^
p:added	Y:?=V
p:addres	CBQ.b
p:adebayo	>^:JR
p:adjust	=G:^[
p:admission	SF/%f
p:admit	9KRDX
p:adopt	FMH@e
p:adopter	[?BGP
p:adult	IEg:D
p:advance	XG1+X
p:advice	7E=Ho
p:ae	ALS?W
p:aed	aJ@FH
p:affect	<MDU]
p:afraid	]NE?L
p:afterward	9GaZ<
p:afvalstoffenheff	@LGId
p:again	W=EaD
p:against	?Ia7T
p:age	3@2Oh
p:agency	WD[<B
p:agent	4He:I
p:agm	aK8PE
p:ago	FNfI;
p:agreement	G4IaN
p:ahead	-@EnK
p:ahoy	>NQ@a
p:aid	=>Zf3
p:air	@NYBQ
p:aktenzeichen	<MIJe
p:al	UHV2K
p:alarm	BCQa9
p:all	EL:Q_
p:alle	aD?CI
p:allotment	XK;]L
p:allow	a@aI6
p:allowance	?LaML
p:almost	54]AZ
p:along	3EW7^
p:already	,Ea0m
p:alto	EOI?g
p:altura	@KV?P
p:am	3?MjM
p:amahle	CNGFa
p:amount	NU:JU
p:amt	XAC@L
p:an	.Ga=a
p:and	O:CIa
p:angela	?KPLV
p:angepasst	>KJLc
p:angestellt	=N?YR
p:anke	.BNZa
p:anneli	X:_O?
p:annika	6[DaB
p:anniversary	BKm=5
p:another	M?SBT
p:answer	UK8I^
p:ante	>IDBe
p:antrag	?KHGb
p:any	"><D|
p:anyone	8JO9b
p:anyth	>MU^C
p:appeal	5JB5p
p:appear	SL8TY
p:apple	EOKKa
p:appli	RFN/Z
p:applianc	XM??_
p:applicant	5GHW[
p:application	OA5[S
p:apply	7J=Of
p:appointment	OCD3c
p:approv	1Q1Nm
p:apr	BK4Im
p:april	Ma>BB
p:aprobó	iLEA7
p:archivist	GO@XV
p:area	FJL?c
p:around	9I>dK
p:arrang	FOdF?
p:arrear	n?/6=
p:arreglar	iLEA7
p:arriv	9a@I]
p:arrive	Q:a)N
p:arrivée	EMGGc
p:as	MK'Me
p:ascensor	Za=><
p:asked	^/HPL
p:asks	DNX>a
p:assess	jHEA9
p:assessee	[O@MO
p:assessment	m>+FE
p:assignment	7HaX?
p:assistance	:MQQZ
p:association	BOALb
p:assur	8G[GO
p:at	I:LeI
p:attend	4H3[_
p:attestation	BI<Fh
p:au	Q9GMQ
p:auction	FF=8i
p:aucune	<L:Bi
p:auf	SW%LV
p:aunt	UBa9C
p:aus	;XaG?
p:authority	:V>B^
p:auto	Y1P/N
p:autodraft	aMEHC
p:autohau	HK>Lc
p:automatic	,tAB8
p:automatically	V]6DX
p:autopay	F^:GN
p:autumn	4JK@i
p:aux	DLEJc
p:available	[IaH?
p:avant	;A*fL
p:ave	ZH;<W
p:avi	IKBEb
p:avis	EZ9BZ
p:avoid	5IGcX
p:avon	GA8]R
p:award	">d:h
p:away	I@BNa
p:b	B=[]?
p:baby	;MeX:
p:back	AQ6Kg
p:bad	BJa7Z
p:badge	IDi5E
p:baggage	fFEH?
p:bags	4^L=[
p:baja	AL<Fd
p:bal	aD=CF
p:balanc	XF;EV
p:balance	I8F4g
p:balcony	9J>Bm
p:ballot	>JCRY
p:band	TL=:]
p:bank	B]2Oa
p:bankverbindung	AK=_H
p:barn	JGdGB
p:barnaby	GELOa
p:base	ZN@IN
p:based	GMBKb
p:basic	CJ9Li
p:batch	EJ;=f
p:battery	[>NMH
p:bay	NJ5;h
p:be	9LMhG
p:bea	_G>EF
p:beach	GNEEd
p:bear	;D>Af
p:beaten	<M_>M
p:beatrix	KM?g<
p:beatriz	@KZJL
p:becom	aL?AK
p:become	=MDBg
p:bedankt	DMGDc
p:been	<;kDJ
p:before	h7A9J
p:begin	a9GEI
p:beginn	<Je[=
p:begun	;O=Hi
p:behind	cFGT@
p:bei	66IVY
p:beitrag	aa:=,
p:beitragsrechnung	CK9;h
p:bell	PLD2a
p:belong	__F>;
p:below	[E5MU
p:beneficiary	@L7In
p:benefit	><7Du
p:bent	=K@YY
p:berechnen	mG:],
p:bereit	:KAEh
p:bergsig	BNW5b
p:berth	QI2@j
p:bescheid	BI@Bi
p:bescheinigung	ELAGb
p:beste	?XKZI
p:bestätigen	9EB8p
p:betaald	JI^=K
p:betaalt	lJLM4
p:betalen	lC@>9
p:betrag	?9@a[
p:betriebskosten	KOCKa
p:beträgt	eG;:D
p:better	>MVA]
p:between	<X<TZ
p:bewoner	=I?;l
p:bezahlt	LC:@_
p:bic	@HFHa
p:bid	fBFCA
p:bien	EG>=f
p:big	DIV1]
p:bij	EB3eG
p:bike	?Jdd1
p:bill	uU"-F
p:bins	GM=Cb
p:binti	HKCBa
p:bird	;K?^P
p:birth	5EQ]P
p:birthday	;IR:^
p:bis	5QKQ]
p:biscuit	ID9aU
p:bit	J]C9N
p:bite	iEJJ:
p:bitte	Ia/VN
p:bleibt	X@>FY
p:block	PG=OZ
p:blood	/BE^V
p:blue	NDh;A
p:board	aZ'JF
p:boat	:K^DQ
p:body	>NLMc
p:boerewor	CNIFb
p:boiler	@EfU7
p:bolletta	VK=GV
p:bond	R7CWS
p:bonjour	)@YaJ
p:bonu	3F=Oj
p:book	N:-U^
p:boot	@OHLd
p:born	5C<U^
p:borrow	gL=@<
p:borrower	XN=JO
p:both	ZJ>SM
p:bought	H<y(.
p:bowl	WITf0
p:boxe	7JWMT
p:boxing	HO?Od
p:boy	aLCDF
p:braai	GM>Me
p:brackley	6KOOj
p:bramble	KKc@;
p:branch	)HUZQ
p:brandt	A>X,W
p:bras	>L=^J
p:breach	?NEBe
p:break	mG]2.
p:breakdown	?NXMU
p:breakfast	=L:^U
p:bridge	d;8AE
p:brigade	CKBGd
p:bring	C?9cQ
p:broken	PB?<Z
p:bronwen	;LHHh
p:brother	dF;;I
p:brought	KGT;U
p:bs	@MVKP
p:budget	[_<_5
p:build	=IcDD
p:builder	_NXJ;
p:builder's	aJZG;
p:built	LNGCb
p:bundle	@L_a3
p:bureau	GLD:d
p:burial	jHL@3
p:burn	@OH=h
p:bursary	"HS;z
p:burst	>MLJd
p:bus	aC]2=
p:busines	aBaI<
p:but	y<AH0
p:buy	8C%E|
p:buyer	1Y<>e
p:c	:7WLY
p:ca	=AOV[
p:cabin	[K@CM
p:cable	JN@Cb
p:cactu	JN?Ed
p:cada	9MIEe
p:cadeau	9G[FT
p:cake	<ISF[
p:calendar	1_AFR
p:callum	6J^CR
p:came	Q<_EF
p:camera	?NA=g
p:camp	dH<CC
p:can	F:SOT
p:canada	>M^@H
p:canal	;JZYC
p:cancel	5FMZW
p:cancell	*53.~
p:candidate	EMJLa
p:cantine	iLKM8
p:cap	HNGdB
p:capital	^EF;I
p:captain's	SI@AT
p:car	WY65[
p:card	FAu2C
p:care	AAHaP
p:carer	>Kaa9
p:carol	JK7Uc
p:caroline	EN:Oh
p:carpet	@K>YX
p:carri	<BW]E
p:carrowbeg	?LNYL
p:carry	gIAO:
p:carte	&;mR>
p:case	-AT3q
p:cash	W:@FW
p:cashier	;K<4w
p:casual	BOLPa
p:categori	8La_<
p:category	JLaHA
p:cd	KC@Eb
p:ce	=H55n
p:cellar	7Mc9^
p:center	HM;Ih
p:centre	9HJVX
p:century	<N_];
p:cert	EMe==
p:certifi	bLJ?B
p:certificat	@FQD[
p:certificate	";aIa
p:certify	BLDDd
p:challan	8NKKj
p:chance	WFB@W
p:chang	MU*<b
p:change	B>a9O
p:chapel	>MBHg
p:charg	aAE:R
p:charge	lS+CB
p:checkout	MNBEe
p:cheese	BOGMb
p:chequ	@HGM[
p:cheque	i[*N1
p:chf	aHM=I
p:child	c?>Y<
p:child's	SH;VM
p:children	9INWZ
p:chip	DGeI;
p:choos	;a@HW
p:choose	4I5eQ
p:chose	V]4AI
p:chosen	B^C<Z
p:christma	bFBAN
p:church	gH75B
p:chèque	;MIHg
p:ciao	6HV8X
p:circulation	GO>Jf
p:citation	cNF<E
p:city	9H1Bu
p:civic	HM=Ic
p:claim	";3fx
p:claimant	CJ9Pc
p:clas	A:gU<
p:class	KHZV@
p:clause	HO]7U
p:clean	@F+Uj
p:clear	h7>>H
p:clearance	]KP<J
p:clerk	@MBdI
p:client	]EH=M
p:clinic	8E=Sa
p:clos	;;AZa
p:close	b@F-J
p:closure	KO@Nd
p:club	S3AOV
p:cm	2E@a^
p:co	ITN5Y
p:coast	KMENa
p:coat	NK8?k
p:coche	3Ka:Y
p:code	8?(@~
p:cold	ZI:_A
p:cole	?L@Ee
p:collect	ETF9a
p:collection	fC;5@
p:college	<EU4a
p:collision	DM:Lg
p:colour	>FAaU
p:com	aE/aB
p:come	aV.OH
p:comedor	TD?BX
p:comme	AM;ZT
p:commenc	:LdXB
p:commencement	:IKE]
p:commission	4:J8o
p:committee	TI=WT
p:common	:^_E=
p:community	GMGFa
p:company	?CSF^
p:compensation	2F>Cs
p:complaint	<J<Ie
p:complet	+;a8a
p:complete	;B_;H
p:completion	aJ^A>
p:complémentaire	5HKLl
p:compte	PJ;@a
p:comunidad	aM:CM
p:con	JDZ6R
p:concern	GOCJe
p:concert	]O?QA
p:concession	aG?BI
p:condition	GJ;<j
p:confidentiality	INEJa
p:confirm	"5YCp
p:confirmation	<H46x
p:congratulation	7J=Rn
p:connection	_I>HF
p:consent	IIX?Q
p:conservancy	bJKCB
p:consumption	aNNOA
p:contact	7K^@Q
p:conto	:DLLh
p:contoso	=NLNf
p:contract	P7h)D
p:contrat	7Ba0T
p:contributie	nDEJ4
p:contribution	ReN0C
p:cook	FO=@i
p:cooker	aIaC9
p:coolabah	BKIBf
p:copper	@K[@T
p:copy	>HU7]
p:corn	_L64T
p:corner	Pa=<M
p:corporation	INBNb
p:correction	CJ@He
p:cort	DLADb
p:cost	qO.A<
p:costume	jJC?7
p:costó	=MMMd
p:cotisation	zR48(
p:cottage	UJa<B
p:could	a?/<X
p:couldn't	cITH:
p:council	a[H<@
p:count	aL8ZH
p:counter	jF>>=
p:country	9M=Za
p:county	OD>UU
p:coupon	TE-:q
p:coupée	<L@^K
p:course	Z;F[@
p:court	b>8:S
p:courthouse	CPGd=
p:cover	TMk)?
p:coverage	QGh9:
p:cr	,EC3u
p:crane	ENBAf
p:credit	LMJ"a
p:creditor	IaGGA
p:creek	@K@^J
p:crew	LNIFa
p:cros	>GaCQ
p:cross	BG?Eg
p:crown	a@LAG
p:cs	=H>Ce
p:cuenta	;LFGd
p:cuesta	cNKN=
p:cuota	Y1<=P
p:current	HCQ5Z
p:currently	?M_Z=
p:curti	FK?Jc
p:custom	JG<<d
p:customer	d?:)V
p:cut	VC:,f
p:d	W=c)B
p:d'activité	4F@aa
p:d'un	;LW@a
p:da	P7S9V
p:dagteken	HOHKa
p:damage	FLF;c
p:danach	QIY<O
p:dance	]K?W?
p:daniel	C^V9I
p:dann	gJ>7A
p:dans	FMIGa
p:darnell	MN@Ja
p:das	WU,QS
p:dass	HF1@g
p:dat	8H8:n
p:data	(;]9d
p:date	nEOB;
p:dated	IC@;i
p:datum	6A16r
p:daughter	<LS6Y
p:day	X41WY
p:days	S5aM=
p:de	?JHXV
p:deadline	9NAGk
p:deal	=EHW]
p:dear	,EK[b
p:debit	"~GH9
p:debt	kE2Q8
p:dec	DKB=c
p:december	H[L2U
p:declin	_IF9P
p:deduct	EU>C^
p:deduction	XJ?[B
p:deine	CKN<[
p:del	jPCX1
p:delay	@J@Bg
p:delight	7K@Je
p:delinquent	BKGCf
p:deliver	DEDEb
p:delivery	HH;8h
p:delorme	<K8Ii
p:dem	]7S[3
p:demand	oG:@6
p:demande	AI3=n
p:dental	_@H<K
p:dep	LOEEc
p:depart	IOEBc
p:department	<J2Hu
p:departure	dF?=B
p:deposit	b47>Q
p:depositor	CMBMc
p:depot	RL<J[
p:der	AEAIe
p:dermot	=NFd@
p:derrama	U_<:E
p:des	L;:cO
p:description	7EIIl
p:deshalb	SC<]H
p:deshkar	YK9<Y
p:designation	?MALg
p:desk	M=GXP
p:desmond	IL[[?
p:destination	MOcM>
p:detail	4FM^Q
p:development	]LA?K
p:deze	FMC8i
p:dhr	>JCHf
p:di	_:UX6
p:diaz	<bKLB
p:did	WFY9H
p:didn't	aIQJ9
p:diese	>J:_P
p:diesel	ILX:Y
p:difference	GgAD>
p:different	:LEl6
p:digital	YJK=V
p:dinner	3Fa7_
p:dir	PB:^I
p:direct	.pBPI
p:directly	<LICg
p:director	,I<an
p:disc	?LcHF
p:discharge	WJ@B[
p:disclosure	ELCJc
p:discount	6GZDZ
p:disdetta	:H7?i
p:distribution	<LGOe
p:district	KF=WV
p:dit	YG:RF
p:divid	HMC8a
p:dividend	%A;Tw
p:dlamini	@OFKg
p:do	6./ea
p:dob	:@]4Q
p:doc	BKBJa
p:dock	>O=aG
p:doctor	KH4ZV
p:does	<JRGZ
p:doesn't	i=3Q;
p:dog	HAa:L
p:doing	7MQ^G
p:dollar	CAX:V
p:domain	6Ba7F
p:don't	e8X8B
p:door	5A;Jn
p:dose	(<4Lp
p:dossier	]K:X?
p:dot	VG>?R
p:double	PN=[O
p:dove	=O^GH
p:down	_BG'R
p:dozen	IM8Lg
p:dr	C744t
p:draft	b@3XJ
p:drain	RJ><Y
p:drainage	]A@<J
p:dram	CNJHa
p:draw	FD;4p
p:drawn	LE8WR
p:dres	PH;Jb
p:driv	UHT?L
p:drive	3DBiC
p:drop	^I;;Q
p:dropp	CK8Y_
p:drove	TO@JR
p:drum	JKANb
p:dry	NKM;[
p:du	OH5;f
p:due	bJ.DK
p:dues	YA4WI
p:during	R]P<I
p:duty	rE;77
p:dwayne	BJdG?
p:décembre	XJ<CR
p:día	8J=Sb
p:dû	a8AHN
p:e	E5T"a
p:early	SHT8P
p:earn	3FVXQ
p:earning	:GAKj
p:east	8K;Rm
p:easter	6JBNe
p:easy	FI5YU
p:eat	>NX=]
p:ee	BMFKa
p:eee	ALDDe
p:een	IF?>c
p:eens	CK?aA
p:eerste	?G?@f
p:effect	6FG=o
p:effective	=<l-C
p:eggs	CME<e
p:ein	QP=,[
p:eine	A9QCa
p:eingang	EHFEa
p:eingegangen	DM<Ei
p:eingestellt	;K_BR
p:einkommensteuer	CKDJc
p:either	BK98k
p:el	a1?;Q
p:election	=M>f?
p:electoral	IM=He
p:electric	.KVFe
p:electricity	]L?@N
p:eleven	<KeTF
p:eligible	7HHGj
p:elm	@KADg
p:else	2JUKV
p:emil	^DX4?
p:employ	MJ3T]
p:employee	,E">~
p:employer	-@McS
p:employment	*C@Xh
p:empti	RI;DZ
p:empty	UM@BW
p:en	W0:GX
p:enclos	W<"V[
p:encore	WI?DR
p:end	JPj9;
p:ende	?HXZ=
p:ended	AK<Rb
p:endet	4B:Hk
p:ending	8abQ@
p:endorsement	LObN>
p:ends	Z/[DC
p:energy	,VY8a
p:enfant	HMALa
p:engineer	WG>TO
p:enjoy	<b3Ja
p:enough	=M@Hg
p:enroll	aMCFF
p:enrolment	SJ?@Y
p:entitlement	TMZ9H
p:entro	UG:9a
p:entry	SCJ3U
p:equipment	GNbZ9
p:er	KD:O]
p:erhalten	?GE=f
p:erreur	eK:9D
p:error	;K>@i
p:erstattung	<JEGc
p:es	J90Fh
p:essay	4KBgA
p:essensgeld	_XAI;
p:est	K=?9a
p:estimada	.EW=a
p:estimado	/IXAc
p:estimat	mI8=:
p:estimate	TF29b
p:estratto	:DLLh
p:está	WG<BP
p:están	=MMMd
p:et	=.ROS
p:etwa	EJGEa
p:eur	hI"DK
p:euro	aP"2Z
p:europe	CJaEA
p:even	KD>ZK
p:evening	bG@DJ
p:event	4KACf
p:every	2CD>t
p:everybody	<NBaN
p:everyone	5KYK[
p:examin	XMVW7
p:examination	nH62=
p:example	/;j1F
p:exception	ANJCc
p:exces	@FB=j
p:exchange	_K8LH
p:excit	fNEJ:
p:exemption	;M]LG
p:exigible	TI<;^
p:exp	>GZ;N
p:expect	=K@t*
p:expens	9^:Ba
p:expir	O:e)E
p:expiration	CGdA<
p:expire	8L_Y@
p:expiry	*7p.<
p:extend	(@p+H
p:extension	gG=;?
p:extent	GODMa
p:extra	X@K:R
p:eye	DLI:g
p:eyes	:G?S^
p:f	9>H1l
p:face	>MmL4
p:factory	AKb>A
p:facture	]I>DL
p:fahrzeug	CBW>P
p:fail	]MWR>
p:fairbairn	HO=Ne
p:fall	V<:CS
p:fallen	>Z;GZ
p:famili	]F0VJ
p:familie	QAb9D
p:family	R8Xd6
p:fancy	8L<S^
p:far	fLR:=
p:fare	FD9]T
p:farm	LGa5F
p:fast	2E]@U
p:favorable	>FK?_
p:fd	;MUKU
p:featherstonehaugh	GNFIa
p:feb	gMJ<:
p:february	DB=Y[
p:fecha	?Aa0I
p:fed	BL@Me
p:federation	JO<Nf
p:fee	s5H8:
p:fees	hV0/F
p:feet	>I<dA
p:fehlen	NJ?XN
p:fell	ZK<JO
p:fellside	CJUBa
p:female	LKIHa
p:femi	BLF=d
p:fence	ZHZ:B
p:fenland	;BB<l
p:ferreira	5MPHb
p:ferri	bB;EG
p:fetch	_M=Y>
p:fibre	FL<Fg
p:field	RI:a=
p:fiesta	LO=Md
p:file	OIP5U
p:filed	CMJKa
p:filing	[K>GZ
p:fill	WL4.g
p:fin	LNaM@
p:final	7SJ@e
p:finance	e:=8C
p:finanzamt	IMEKa
p:finch	<^S<I
p:find	[JN;R
p:findet	;H:Ta
p:fine	n>@L9
p:fire	/?aa?
p:firm	OOI@^
p:first	aY4GL
p:fish	8Fa8Y
p:fitnes	<If=F
p:fitt	=EEEe
p:five	]@^-@
p:fix	>MbKE
p:fixed	R>k=5
p:fk	=JEAc
p:flat	V;aY5
p:flexible	;M;fB
p:flight	GC,Kh
p:flood	9FN6k
p:floor	DDFKa
p:flown	[GcB8
p:flue	SL=HZ
p:flush	ILHKa
p:fly	DKEbC
p:fois	WB?DO
p:fold	KO@Ma
p:follow	M=KQU
p:food	8FYaC
p:ford	@MTIS
p:forecast	KN@Kb
p:form	B6,w;
p:fortnight	fJa?0
p:foster	DHT>[
p:found	IIa8G
p:four	VAP/R
p:fourth	aMIGC
p:fr	BI?^J
p:frai	eNJL;
p:frau	C>ZHO
p:free	3<,@~
p:freeze	J7=:d
p:freezer	ALI@e
p:fri	AA:^L
p:friday	@B4Fl
p:fridge	8DVZJ
p:friend	V:O0U
p:frist	ZJD=O
p:from	0OaOY
p:front	I@AHa
p:frozen	ZLE>L
p:ft	[>QR;
p:fuel	aG<EQ
p:full	C>^RH
p:fully	1I?Yf
p:fund	aY>@F
p:funeral	fMHB<
p:furniture	AGBDg
p:further	5KIV_
p:fällig	@JCAc
p:für	UHL>O
p:g	PER<R
p:g'day	=IJ]Q
p:gafa	BL?Gd
p:galette	=KC=k
p:garage	[BS:H
p:garden	)ZA[a
p:gas	?E[VH
p:gate	L?N_E
p:gavin	=K?Gi
p:gb	G;HTV
p:geachte	aIFBE
p:geb	FLBEd
p:geboren	?I@Df
p:geehrte	GCR>U
p:geehrter	:B]=P
p:geld	EL>?g
p:gemeente	BLV?T
p:gender	DGGAi
p:general	3DR?e
p:gentile	*@IVZ
p:gentle	^O[@;
p:gesamt	bBCBD
p:get	,8P/q
p:gethin	;OVMZ
p:gets	eH3FE
p:gett	6JaTL
p:gift	&;i*L
p:gimnasio	@KV?P
p:giro	aHEa8
p:give	X@NGM
p:given	O;IaD
p:giving	%a;W^
p:glad	ENO?^
p:glas	<I_=I
p:glass	HN=QX
p:glycin	GM;If
p:gmbh	:>;@h
p:goes	N;0Ma
p:going	)Bb+_
p:gold	BL3Fm
p:golden	BLDEa
p:gone	I=;/h
p:good	B8bIJ
p:got	;DBW^
p:gov	;K;;j
p:govern	;NHMg
p:gr	<LYEY
p:grade	TIYU>
p:graduation	FMJaC
p:grant	;BL2l
p:grati	6D@Sa
p:green	<?iCA
p:gros	9K^H_
p:ground	[I8PJ
p:group	fCA@A
p:grove	ULB<Z
p:grower	?ILIe
p:grupo	9MC<j
p:gst	]G:5[
p:guarante	:Ia>E
p:guarantee	<Ia[>
p:guest	>I8Ya
p:gunsten	II;Ba
p:guten	>ITAV
p:guthaben	'>4Vu
p:gutter	QG>?Y
p:gwen	;GME^
p:gym	aF[H:
p:gültig	6Dk;>
p:h	^;,aG
p:ha	?F<-m
p:haben	J>](R
p:had	]U_>9
p:hale	_K>CK
p:half	q772J
p:hall	K?Qh=
p:hallo	NDeC?
p:halv	fLHE;
p:hand	YD:KV
p:handelsrechnung	GKDJa
p:handl	V>FIT
p:hang	ZGS>I
p:hannah	HK8Bj
p:happen	]_<ID
p:happy	aFYE?
p:har	8CP?a
p:harborview	gHMO:
p:harbour	1EUPY
p:hard	?I=;j
p:hart	?OXKO
p:has	NNT8W
p:hasn't	PLi;8
p:hasta	?CO2b
p:hat	5VLPW
p:hatchback	:Ia>D
p:have	1CRdT
p:haven't	FCjS5
p:having	;K]@S
p:hb	9HSES
p:he'll	<MFaR
p:head	k@R65
p:health	0=Z^D
p:hear	8EGXX
p:heard	PKdX6
p:heat	:@]6^
p:hebben	XI7E]
p:hebden	KOY^<
p:hebt	?L:@j
p:hedge	JDU<X
p:heeft	ZG57Q
p:held	^I/OT
p:hello	1>nk.
p:help	)@]D]
p:hemo	;K;Dh
p:her	cGO?H
p:here	P?TDS
p:here's	D_ZZ9
p:hereby	VNBd;
p:herr	2@p3=
p:het	e<NR4
p:hi	;KRhI
p:hiermit	7FU?W
p:high	R^9ZC
p:higher	^L^J6
p:him	VI42]
p:hire	W:F@R
p:his	bD9>L
p:history	ELHHa
p:hiya	EHa>L
p:hm	@JMC^
p:hoa	iHBT8
p:hobart	?^<Aa
p:hola	'Gf;H
p:hold	b8>HQ
p:holder	9A]3O
p:holiday	XD%XV
p:holli	ANHaD
p:home	F?GdI
p:honda	GN4Mn
p:hook	JHB>b
p:hope	:;eAK
p:hospital	Y^I-H
p:host	9JXHQ
p:hotel	8H68s
p:hour	2aFXa
p:hous	T](>Q
p:house	USD4S
p:household	R80TW
p:how	Baf:@
p:hr	8I;>m
p:hrs	@^YEA
p:hull	IKBEb
p:husband's	AOHKc
p:hut	D?9_N
p:huur	YI:RI
p:huurcontract	?KUCV
p:huésp	AMFNc
p:hx	CMaIF
p:hyde	MN?Ka
p:hydrant	ILHKa
p:i	B9aBS
p:i'd	_I>6N
p:i'll	^FU4D
p:i'm	cI?JI
p:i've	^JaS4
p:iban	@G@Ed
p:ice	_NA=S
p:ich	a<^4<
p:id	1:ZaK
p:if	Z7#L]
p:ignore	AKFAd
p:ihn	?Z@@V
p:ihnen	&@aLY
p:ihr	:/YCa
p:ihre	A5WC[
p:ihrem	3[SNP
p:ihren	B<^8V
p:ihrer	:FX<S
p:ik	aF@>E
p:il	H9aHI
p:important	ANALg
p:importe	W,1aI
p:importo	R[2BF
p:impos	^OEY9
p:in	I9JMa
p:inc	=S:Bk
p:inch	?N=Mi
p:incident	EL?Id
p:incl	fJ:JI
p:includ	aH]9@
p:income	:B3Ph
p:increase	?NB_M
p:inform	dMZB7
p:information	,?W2_
p:infringement	ILBHc
p:ink	LPaM@
p:inkl	3d@EQ
p:inspect	6DYNL
p:inspection	9GLMa
p:install	4C];W
p:installment	aGW9D
p:instalment	~"M-#
p:instead	2J]TN
p:instruct	GI:Hf
p:instruction	9XG:a
p:instrument	AMDLg
p:insur	6>a>T
p:insurance	;=r-?
p:insurer	fH=W@
p:int	6I<Hj
p:intend	CNX^>
p:interest	L<@:c
p:interim	8JAGg
p:international	LNaLA
p:internet	5>XL_
p:interview	aMET<
p:interviewer	@NCc@
p:into	UGMb:
p:inv	ME=;Y
p:investment	AG7Ii
p:invit	8Ka[B
p:invitation	>NX<[
p:invoice	k8""P
p:ip	AKJMd
p:iqbal	KN@Kd
p:iron	_KA>I
p:ironbark	?MNC_
p:is	YKK?S
p:island	BL=Kj
p:issu	f;aE6
p:issue	V=d-B
p:ist	T1KLR
p:it	R=UY@
p:it'll	>KXFO
p:it's	L8Sl5
p:italian	EOHKa
p:item	S4Ua?
p:its	9?5>v
p:itself	LL8Nc
p:iturralde	DGIDa
p:j	1?U*a
p:jaarnota	KM>Ld
p:jab	:N;=j
p:jahr	dGW<8
p:jahre	<KYEU
p:jahresabrechnung	KNBMa
p:jahresbeitrag	^DB=K
p:jan	jJDE9
p:januar	cHHF=
p:january	XY.0Q
p:janvier	RDD=U
p:je	B2CJc
p:jean	AMIKc
p:jess	@ELNg
p:jeweil	]K@X@
p:job	3EB<r
p:john	;K<Em
p:join	*G3^b
p:jone	=G^KO
p:joseph	<E?Bf
p:journey	EJ9Hj
p:judgment	YN?BN
p:julie	LL<Lf
p:jullie	9G2]X
p:july	?M:]c
p:june	OJ6<h
p:junior	bI3aA
p:junta	fJ@9>
p:juror	CM>_I
p:jury	;J.a^
p:jusqu'au	LHa8C
p:k	L>W.S
p:ka	DK3Hp
p:kaap	@_IGF
p:karte	7@h;?
p:katz	IKBEb
p:ke	<M[AQ
p:keeper	^ND_:
p:kein	QYaA>
p:kennel	8JM?e
p:kenteken	GM>Ce
p:kestrel	EJ@Ic
p:kettl	VNE<Z
p:kettle	COG?i
p:key	FKaNG
p:kg	NBR@S
p:kia	?KC[U
p:kids	;I8[Y
p:kind	LGY7N
p:kindly	=_OKN
p:kit	:KWUT
p:kitchen	FE<,m
p:kl	5FZ:O
p:klaar	2CAZ^
p:klantnummer	aM?JF
p:km	aJEY7
p:knee	@OALb
p:know	4FLMa
p:kommt	@IU8T
p:konto	FY/PS
p:kontoutdrag	=ILFf
p:kowalchuk	WDU@I
p:kr	j5O42
p:krijgt	%A7Vj
p:ksh	p=.#D
p:kundennummer	?GTCP
p:kunt	]J=AO
p:kw	=M:@o
p:kwabena	DOAFd
p:kwh	aGZ@;
p:kyc	?K@bM
p:kyle	KKDJb
p:küche	]LZE;
p:kündigen	BLdI:
p:kündigung	3BC.m
p:l	#@TKa
p:l'année	CJ??e
p:la	e6:XD
p:labour	8M]K[
p:ladi	cHD8C
p:lady	:MKHf
p:laid	eJ[:4
p:lakeshore	>MMOc
p:lakshmi	BL?Ie
p:lamp	CK;^N
p:land	YH>UH
p:landline	[K?@W
p:landlord	AEhGF
p:lane	RD3[R
p:lantern	<I>6n
p:laptop	BBA<d
p:large	8F<aT
p:larkspur	AIEHc
p:las	DE1dI
p:lastschrift	JLFCa
p:late	Y7-VM
p:later	-H)Vi
p:latest	3@6Qp
p:law	=KSC[
p:lawn	BC;>h
p:ld	EOGNa
p:le	P0FfB
p:league	CMIJc
p:leak	WNVW>
p:learn	;LCAl
p:lease	.5k&K
p:least	?LaBO
p:leav	6V_FO
p:leave	?=NaJ
p:leclerc	TGb=>
p:lee	DNIIa
p:leed	=JAh>
p:left	6X~C2
p:legal	<Ha=U
p:leider	ZFN[7
p:lender	QI8=a
p:length	?H>aE
p:lens	BJcG@
p:leo	ZMH_=
p:les	a;+UH
p:less	FZ22l
p:lessee	7NENl
p:lesson	hA(6E
p:let	hC^*4
p:lets	;MeBE
p:lett	7JUAZ
p:letter	[=0PT
p:letting	<K4Go
p:lettre	BJ:=h
p:level	ZCZ@D
p:levy	j<0-B
p:lhr	EM@e=
p:liability	aNXH?
p:liable	mM?B3
p:library	R?Id>
p:licence	A7d?I
p:licens	AKcX<
p:liebe	L^%aA
p:lieber	@=RF_
p:liegt	?AS@a
p:lieu	NH>VQ
p:life	<DcKG
p:lift	a>HLG
p:light	7GT=[
p:lighthouse	?OGYV
p:like	Ac[]2
p:limit	[>T4Q
p:lindgren	DLIBe
p:lindqvist	FEI3d
p:line	:8'Zh
p:ling	BHDGd
p:linge	AGFDa
p:link	aK@TA
p:lion	=M>ZP
p:lis	DL?c@
p:lisbon	JM=Cb
p:list	%A<ha
p:listen	JOGEc
p:litr	]JB?P
p:litre	?L<Fi
p:little	X;%,a
p:ln	=K?Bk
p:loan	T0G^I
p:local	7H9>n
p:location	IDb=@
p:lockridge	?MXEP
p:lodg	=MJd@
p:lodge	=aGFG
p:loft	HLAJa
p:log	=JG=g
p:logement	aM:CO
p:london	[NcB;
p:long	:[SWD
p:longer	PAZW>
p:look	B>gJC
p:los	=LC^O
p:lose	TM>@^
p:lot	^C6-Z
p:lots	bMFa4
p:lovely	4KRaJ
p:lover	:MCHh
p:low	F<U=Y
p:lowe	AKLKc
p:lower	PD4UT
p:loyer	LB:A]
p:ltd	)Y3<r
p:luck	BML<g
p:lucky	>LBAf
p:lump	:MFGh
p:lunch	LH:Jc
p:lund	L>L2Z
p:luz	=H:;k
p:läuft	KIg@6
p:m	7NPWT
p:ma	YL<HT
p:madame	V>X+L
p:made	LbCSG
p:mahnung	XI>DS
p:main	UK1WS
p:maintenance	tC)1<
p:mairie	LOELa
p:make	H=G=c
p:making	SM6YS
p:male	BG6>t
p:malik	EMdD>
p:man	MKN7c
p:management	=I@Dm
p:manager	MO;Ig
p:mandat	7Fd@B
p:mani	KN<Ke
p:manoel	DLADb
p:many	4C7gM
p:maps	W?R]?
p:mar	RJ@B]
p:march	ba<C;
p:marco	;J7=l
p:mardi	WJ=:W
p:margaret	FA[:U
p:marine	@MZIU
p:marisol	=Gl=;
p:mark	4Ia=Z
p:market	GH;Y^
p:marriage	PMB@[
p:marta	Y@HDS
p:mary	:LG=i
p:masern	INFIa
p:massage	KNBKa
p:mastercard	YF9C_
p:mat	7K?]c
p:match	XI<7a
p:mateo	]IC=O
p:material	4A:?u
p:maternity	3IQU_
p:math	6LD^O
p:matrícula	CMEFc
p:matteo	cBIG?
p:matter	VM7[H
p:matur	.MVcF
p:maturity	5L]HO
p:may	F;ORP
p:maëlle	GIAAb
p:mdm	RLR:U
p:me	[=8GU
p:mean	XM>UD
p:measure	EMBaE
p:medical	?CJGb
p:meet	AA%z3
p:mehr	AI]<V
p:mei	AKDbC
p:member	AR8cU
p:membership	^=W6F
p:memo	DOJLa
p:menb	7J<e?
p:mend	CIDh:
p:mendez	DLADb
p:menon	NO6Nk
p:mention	VM@CS
p:merci	:G9XV
p:mes	WDX>E
p:mess	>JFJe
p:message	AM8Ij
p:met	.DRZQ
p:meter	ZW*ML
p:mevrouw	:_R@H
p:mick	AN@Dd
p:midnight	EG/aP
p:miete	>L;dA
p:mieter	BKFJc
p:mileage	@KAHf
p:milk	ZE?@L
p:mill	WK:aE
p:millbrook	?IFEk
p:million	3LBEn
p:milner	AOE?f
p:min	lGDG8
p:minimum	a.Y/G
p:minorée	bMJL?
p:minut	'E97}
p:minute	?LG>j
p:mir	OIH?_
p:mise	IO@Mc
p:miss	G;)Gm
p:mit	0@LYa
p:ml	NMCMa
p:mme	4DTSS
p:mn	JN=Kd
p:mo	?KYEP
p:mobile	QdW:;
p:mode	aKB:I
p:mois	:L=YZ
p:mokoena	cHIAG
p:mon	5B3]V
p:monat	VWI?G
p:monate	LIaBF
p:monday	@HM6m
p:money	]@H>O
p:monsieur	?Aa0O
p:montant	IO8D^
p:month	[7T(T
p:month's	XI7<_
p:moor	[L[=C
p:more	a<d;9
p:morn	,DS_J
p:mortgage	6LTOT
p:moss	2H^CL
p:most	TJ:OT
p:mot	MG?VS
p:mother	GNCEe
p:mother's	LOELa
p:motor	3?a9Z
p:move	NGO9_
p:moving	)@a@_
p:mr	)LNUa
p:mrn	BK=Bj
p:mrs	=^PLL
p:ms	"QEYd
p:much	UeN<?
p:mulhearne	LDf6A
p:mum	8JRcH
p:mumbai	HN;Ej
p:mump	INFIa
p:museum	IJeJ=
p:music	?K[XF
p:muss	BHFFb
p:must	c=_L8
p:mutual	;^?CO
p:mutuelle	XC18a
p:my	W@;KU
p:möglich	8Ha:U
p:n'a	cJ>?F
p:n'est	>JcCF
p:na	BET?]
p:naar	OHWY:
p:nach	dBO7>
p:nachzahlung	V4=BZ
p:nadia	GOKEa
p:nair	JMJaB
p:nairobi	BM@RW
p:name	-?Y@b
p:nashik	aMFBA
p:national	6IZ<U
p:nd	UT/[G
p:ne	LCI9a
p:nearly	R;u40
p:need	.8VaV
p:neft	?MF]K
p:neighbour	IG1Qa
p:neo	@KTIZ
p:net	RT&'Y
p:netto	1A<Bp
p:network	?KQ@U
p:neue	=A>Qe
p:neuer	?GEKb
p:never	eJa7/
p:new	EI8Di
p:news	'CWYT
p:nexgen	;Da5I
p:next	;X=eI
p:ngozi	?NaKF
p:nguyen	IMaLA
p:ni	;DA?g
p:nicht	[Q4f1
p:niet	Y:'^G
p:nieuwe	:GAIh
p:nil	J6@1e
p:nimbusbox	>K_JD
p:nine	KLaS=
p:no	,NaNV
p:nobody	]JV@=
p:noch	_;WK6
p:nog	_D^.;
p:non	OG-/c
p:none	VG7FX
p:noon	FG6Nb
p:noreen	VMh?6
p:normal	CKE?c
p:normally	?MGEf
p:northern	;K?[X
p:nos	PJ;;a
p:not	I5X6[
p:notary	3J7Un
p:note	VCO[>
p:noth	/UD5n
p:notic	3[G4a
p:notice	P<+Nc
p:notre	]H^2;
p:nous	9=DaR
p:november	kD??<
p:novembre	aD9BF
p:now	cKOQ:
p:nowak	JM?^Q
p:nr	/?d7S
p:nudge	TNS]9
p:number	[:Z1J
p:numéro	=IkF6
p:nur	5C.Jn
p:nurs	@KaY=
p:nurse	@MBWY
p:nursery	dLH>E
p:o	O==3f
p:ob	<I=Hf
p:october	_]:?B
p:oe	KNFAd
p:off	G=(4~
p:offen	m>56;
p:offence	LF4T[
p:offer	1FJDp
p:offerte	;JW;T
p:officer	BJ?Ya
p:official	@FSJ[
p:oh	<MXCW
p:ohne	VJP@L
p:oi	;OVMZ
p:oil	@CGDi
p:okafor	=IO?Z
p:okonjo	9IdGC
p:okoro	AL[>U
p:oktober	JH=Ca
p:old	A:SYN
p:olorunfemi	EMCKa
p:oluwaseun	:NaDH
p:once	SG6.e
p:online	aE-[C
p:only	A;;.r
p:ons	VJF_?
p:oops	kJ>B9
p:op	A2RC_
p:open	M8(Z^
p:operation	cMON>
p:operator	<FaAI
p:optician	:ILbF
p:optional	GE=Eb
p:opzegg	?C,<q
p:or	B<&_b
p:ora	?KC[U
p:order	Dd"@c
p:ort	=J9Bm
p:osei	VD?@V
p:other	YA./_
p:otherwise	CF8:n
p:ours	;OX]N
p:out	LbCOM
p:outage	FOIIb
p:outside	VZ]6?
p:outstand	a:"SS
p:outward	MNc8B
p:overdraft	XGZ>F
p:overdue	iD21D
p:overnight	aMFHC
p:overpaid	>a?>Z
p:overstay	BN=Jf
p:owe	g=H<E
p:owed	?J?=i
p:owes	bMGD?
p:owing	_<*8a
p:own	@BG:j
p:owner	eAB?N
p:ownership	BMDJa
p:oyelaran	EN?Fg
p:p	7QVMR
p:pa	6?k@9
p:paciente	KI;Fa
p:pack	W>a-E
p:package	5M^GZ
p:paga	ZF59Q
p:pagado	1H]H^
p:page	^:"RS
p:pago	]a>?9
p:paid	RBO2]
p:paiement	ZZ=9F
p:paket	;JDAg
p:panel	7Jm?:
p:papadaki	BMIEe
p:paper	aA*SG
p:par	NAY%O
p:para	aC20N
p:parade	@NXHN
p:parcel	FE9Hc
p:parent	N<"kG
p:parfitt	LL<Lf
p:park	"W^HP
p:part	e5Aa2
p:parte	WKC=T
p:parti	?MFIc
p:partir	6LB9p
p:party	VG@VJ
p:pas	_?C1P
p:pass	=)oD@
p:passenger	><BaJ
p:passport	@<cBK
p:passé	DLB>b
p:past	[I>LM
p:patience	@OMLa
p:patient	H91Vc
p:patient's	VC=@V
p:patron	=L:4o
p:pavilion	JOIc>
p:pax	DLFFh
p:pay	_F"FZ
p:payable	C-#a]
p:payer	a=1XC
p:payment	hvEH"
p:paynow	8BP[Q
p:payout	3ABFn
p:pays	NM[V@
p:payslip	7KKNi
p:peak	FLeDA
p:pedi	KN<Ke
p:penalty	UB%TV
p:penhallow	@K]KH
p:pennine	:I?Gj
p:pension	(N%4~
p:people	]H>WB
p:per	]3VDD
p:perform	7G<_Y
p:permanent	MP=Od
p:permission	ELbH@
p:permit	M9mH5
p:person	GD11r
p:personen	@LZDM
p:pesa	;IX;a
p:pet	[:O3T
p:peter	?LA:m
p:petersen	@Lc<@
p:peugeot	HNALd
p:phone	LT=VO
p:photo	3HGfB
p:photocard	INjK6
p:photograph	:KD]V
p:physiotherapy	ALI=h
p:piano	hFD<B
p:pick	HB2[U
p:pickersgill	aOKOA
p:pink	aLJH@
p:pizzeria	DN=Cd
p:pk	DMGGc
p:plac	IL??a
p:place	CBEbI
p:plan	KTiP4
p:plann	RJ?=c
p:plate	NFnR1
p:platinum	EL?Je
p:play	7HT;e
p:plaza	JJ>bD
p:plazo	K<99c
p:pleas	<DQXZ
p:please	C^2dK
p:pleasure	AJ79o
p:pledg	bE==I
p:pln	WL9IX
p:pls	fJFB=
p:plug	;LA]a
p:plumber	NL?=^
p:plus	>X#If
p:pm	-=HkM
p:pnr	IMDLa
p:po	eIXE:
p:pocket	gNW66
p:point	EAX=S
p:policy	G<jE>
p:policyholder	>IFGa
p:poll	8NEaK
p:polo	_DaZ5
p:pool	=F84r
p:poor	?ONKb
p:por	[<Y-H
p:port	:MXAS
p:portal	aM?WB
p:portion	VG?6W
p:pos	@MD9p
p:position	?LN@d
p:possession	>MZaC
p:post	>=__B
p:postpon	HN>Ie
p:pottery	GIMc?
p:pound	mF6O.
p:pounder	>L>Ci
p:pour	i<&?Z
p:pp	?LDGh
p:practice	CMBGf
p:practis	HMbU:
p:prairie	<CZ=Q
p:pre	:K43u
p:premier	?W>?a
p:premis	EJl?7
p:premium	m>T";
p:prepaid	3=h:B
p:prepar	TLcA<
p:pres	VLC>V
p:prescription	4IaMR
p:present	1HEKc
p:presentation	GONBa
p:president	ALAHi
p:pressure	<J>[T
p:previou	1CBJu
p:price	76A"u
p:primary	@MCMc
p:prime	DD;WY
p:principal	7J][G
p:prior	WMI@Q
p:private	]MR9K
p:prize	MG9=a
p:process	2J]EU
p:produc	7LGLj
p:product	:=^<R
p:program	7F97o
p:programme	CJ@<l
p:promptly	bMJ?D
p:proof	=MBZM
p:propane	GNJIb
p:property	b?W7B
p:proprietor	;NaJG
p:protect	?NaJG
p:protection	K@M<X
p:provider	<IeE?
p:provision	gMJL9
p:provisional	aMMEI
p:provisionnell	kIKL5
p:pruitt	WJ?AO
p:prämie	<JXIW
p:préstamo	d87e1
p:pt	@DGKe
p:pta	]NFR<
p:pte	EMHKa
p:pty	IKBGb
p:public	5E2Xe
p:pugh	BLJLe
p:pump	5HO[P
p:pune	=OaIJ
p:purchas	>J_9T
p:purchase	MAL>X
p:purpose	8JCBe
p:put	L>MVL
p:pvt	GM;Id
p:póliza	O<a6L
p:qn	HNALd
p:qualify	?L[LT
p:quarter	i;0.D
p:quarterly	S7]:H
p:que	K<h*F
p:question	1E5Oa
p:questionnaire	DI6cY
p:quick	ZF]6B
p:quintero	GN8Mh
p:quiz	;K>:h
p:quot	<KKId
p:quote	AI?>f
p:qx	TIU>Q
p:r	ed95B
p:ra	CEB>g
p:rabi	6?Ck@
p:rachunku	>JLIc
p:rack	GKB:e
p:rahul	ELGJa
p:rais	eMG@@
p:ramsbottom	<bKLB
p:random	=OEXP
p:rappel	_K=W8
p:rata	hF8@:
p:rate	Y4b1B
p:ratenkauf	>MA@d
p:rather	T]7d4
p:rawcliffe	TFZ<I
p:ray	2CGXa
p:rd	jIB?F
p:reach	T:S:P
p:read	O>/P]
p:reader	6HB9l
p:ready	XY@g*
p:reason	7C.Qk
p:recall	1I6cV
p:receipt	C?"Tk
p:receiv	F9G6h
p:reception	XN=Z=
p:rechnung	M@+7g
p:rechnungsbetrag	gIDH:
p:rechnungsnummer	BK?Mg
p:recibo	bEA=B
p:recipient	<Lf=>
p:reckon	GF;Id
p:reconduit	<K]9Q
p:record	6UPP[
p:recordamo	aGA_;
p:red	@J]?S
p:reds	CNBGe
p:redundancy	NNAJb
p:ref	3EEAj
p:refer	aPHKA
p:reference	NCJ>U
p:refill	FLdM<
p:refund	);+]o
p:refundable	aN?@I
p:refuse	_AGZ?
p:reg	6H];N
p:regal	EN@Ed
p:regard	bJ>AB
p:register	<=EU^
p:registration	_=g19
p:registry	SMG?a
p:regret	UID<U
p:regular	Yb?A6
p:rehearsal	6I5Dn
p:reimbursement	JLeJ>
p:releas	:L>Ak
p:release	@N=;i
p:relevé	AK@Gg
p:relief	9LHMj
p:remain	]9LR>
p:remainder	>L[a=
p:remboursement	9CDCg
p:remedio	DE8=k
p:remember	:LPaU
p:remind	dNGC?
p:reminder	pCO/8
p:remittance	@GCLf
p:remov	:I9An
p:removal	>I?Je
p:renew	YLV*N
p:renewal	]<M.Q
p:renshaw	KKDJb
p:rent	{;?:1
p:rental	A@b[>
p:rente	@EDCd
p:renter	ALfC>
p:repa	kGCF6
p:repaid	aCCFD
p:repair	[?2UT
p:repartido	cNKN=
p:repay	cL;<G
p:repayment	q9;93
p:repeat	KOaI?
p:replac	?IjQ7
p:replacement	DJ;8h
p:reply	5@=-s
p:report	7E*fU
p:republic	@LA?i
p:request	K9"Ti
p:requir	FLBBa
p:reserv	jG0^.
p:resident	1C_6U
p:residential	FMCAi
p:resignation	>M-Dt
p:resolv	YMF?M
p:resort	DM@Kd
p:respect	<aOHR
p:respondent	9JDDj
p:rest	S>6XH
p:restart	cM<9F
p:reste	m1g/'
p:retention	aLEGC
p:retir	<LP_E
p:retta	cBIG?
p:revenue	aJ<AO
p:review	O@OEW
p:reçu	T@27a
p:ridzuan	EKGGa
p:right	F@KGY
p:ring	OI=VQ
p:rise	RDV]>
p:river	9I4:o
p:riverside	JOM@a
p:rm	QI@AY
p:road	>ZL]J
p:roadside	KMdG>
p:roam	a9^<>
p:rod	@McBA
p:roll	FCO4^
p:roof	aA;@R
p:room	L;Vb7
p:root	DNEJa
p:rosalind	EMa?J
p:rota	9NCY]
p:rotten	@KIHc
p:round	bHLJB
p:route	DK8Fk
p:row	:JQUW
p:rowan	=MjD;
p:roy	HMCIc
p:rs	n7?6D
p:rue	JH6TZ
p:rule	mDT90
p:runs	^O<YF
p:rush	CM>=h
p:règlement	@I?>e
p:réception	BK@Hc
p:régler	QJB@U
p:réglé	@J>6m
p:réglée	aJ>EM
p:régulariser	GNF;c
p:résidence	aKUK@
p:résiliation	CH2Ao
p:röteln	INFIa
p:s	36aA_
p:s'élève	b]JL6
p:sa	DH@@c
p:sacco	:JKGd
p:safe	:J<@h
p:safety	6EZQM
p:said	i:Z(8
p:salary	<E2Aq
p:saldo	X71@Z
p:sale	SA"O_
p:salina	GL?Id
p:salt	JC?b:
p:salty	EN:Oh
p:same	7CH[a
p:samira	HMaGA
p:san	RGPa9
p:sander	VG<DW
p:sans	DJ>XQ
p:sanz	BL@Gf
p:saoirse	KI>9e
p:sat	T91NX
p:satisfactory	AM=4n
p:saturday	ED3[Z
p:sauf	dJ33N
p:save	PD,6g
p:saved	RJO@V
p:saver	;MUHa
p:saving	.F@Cs
p:say	5FaRP
p:saying	aKF@K
p:says	SB,Ka
p:sc	XFP6R
p:scaffold	9JG;g
p:scan	YK;XE
p:schedul	;F7V_
p:schedule	[VK9F
p:scheme	eG71F
p:schlussrechnung	QL>EX
p:scholarship	/<LjD
p:schon	?MDYW
p:school	N:;>c
p:schule	CKa=K
p:science	]J=5X
p:scout	^J>a>
p:scrap	<OMNc
p:screen	CLJ?_
p:sdge	gLB:=
p:se	6>KLf
p:sea	?MCYR
p:seal	LJa=D
p:season	Q<e%H
p:seat	V?_KA
p:second	S2@g>
p:secondaire	aKUK@
p:secondary	EMCDd
p:section	WG*3g
p:secure	=NBHh
p:security	AMG=d
p:see	A@@Cj
p:seeing	>NBXZ
p:seen	4IHYa
p:segundo	aGBDF
p:sehr	<=_7Q
p:seit	XER9L
p:selbstbeteiligung	:JGAj
p:select	:M;?q
p:self	_A9?N
p:sell	3GG4j
p:seller	CMIa>
p:semester	RHXa<
p:semesterbeitrag	TD<ES
p:send	HZO6W
p:sent	[U,RJ
p:separate	=LCGh
p:september	=MI>f
p:sera	-B;^W
p:serial	;D[>N
p:serv	aH0AT
p:serve	DOIe=
p:server	7JHLk
p:service	:2VOU
p:session	hLC><
p:set	SX"VN
p:settl	BDU+h
p:settle	PG;C[
p:settlement	XK>DR
p:seven	3KZJV
p:sewer	gJ@I8
p:sex	@DL;^
p:señora	DNbK?
p:shall	?CmD>
p:shar	O@6OX
p:share	Q:0JZ
p:she	9H8YY
p:shed	;JWOV
p:sheet	3G@3r
p:shift	:K8Cm
p:ship	dE;EA
p:shop	G?aEO
p:short	VD3RT
p:shot	IO[<Q
p:should	K=Mi7
p:show	LA*Aq
p:shown	CL9Ad
p:shri	8IJGi
p:shut	/IB]^
p:si	]Da63
p:sich	[9=c9
p:side	:KQMa
p:sie	I2<Eg
p:sig	?HC?h
p:sign	D6Qh?
p:signature	bA-HL
p:signor	2EP]J
p:silver	9F6[^
p:sim	5E_9X
p:simply	JHHFa
p:since	_>hC3
p:sind	ZB1KU
p:singapore	bG<[<
p:single	Qa>a=
p:sink	aB;<O
p:siobhan	>M<Nh
p:sir	<aQTO
p:sister	AF4:q
p:sit	EOGHc
p:site	=Dj.F
p:siti	HKCBa
p:sitt	ZJ_7A
p:situé	ENBJc
p:skiing	AOD@f
p:slat	GLN>a
p:sleep	2H[<R
p:slip	RAR:V
p:slipp	OJR<V
p:slx	JNaK=
p:smallest	a]G:A
p:smith	AMAIe
p:smoke	=K]P<
p:smt	8J5Eq
p:so	GM>R[
p:society	aGFZ:
p:socio	:MJCh
p:sock	8LDg?
p:sofa	3]<S]
p:software	>M=Jk
p:softwork	HM>Ja
p:soit	SK?VK
p:sold	*@C__
p:solde	:F<?h
p:somebody	AODHa
p:someone	>IBh9
p:someth	/I9eV
p:somme	TF7VN
p:son	TAPc=
p:sons	2H8Zg
p:soon	<a^=J
p:sooner	CO;h;
p:sorry	MY'/j
p:sort	MI:=f
p:soup	>NJQa
p:source	JNBLa
p:souscrit	<IT;S
p:spa	;K^CO
p:special	G@1Xd
p:spectacular	KOY^<
p:speed	;KCZ[
p:spend	0F0bZ
p:spent	GLdOB
p:split	aC=CD
p:sport	TJU[;
p:spořicího	=IKHc
p:spread	o^6X%
p:spring	Z@@OQ
p:spätesten	:HCYZ
p:squad	gOGD9
p:square	GM<Wa
p:sr	5F3Bv
p:sra	9JLE_
p:st	QY<?U
p:staat	L@OPQ
p:stadtwerke	AC>Cd
p:staff	1aZFD
p:stage	ZG>?P
p:stair	7MYVD
p:stall	cLAH?
p:stamp	MJG4e
p:stand	a7@HI
p:standard	4CX7^
p:start	L9IHZ
p:stata	LFX=M
p:state	JH5>m
p:statement	VK"4n
p:station	.FG^Q
p:stationnement	WLW^5
p:statt	KG7XV
p:statu	K6R)]
p:stay	YCSb3
p:steht	6FZG_
p:stellen	BLHGa
p:step	SJ<^E
p:sticker	@LaBG
p:still	o?LN2
p:stop	D::[Z
p:stopp	aDD0T
p:storage	a_V74
p:store	PGR6R
p:storytime	EOBaC
p:straight	;JE?g
p:strand	CMaGB
p:strata	fCF?>
p:strike	aK>II
p:strom	DNc?>
p:student	hCDIH
p:studio	aIA?T
p:su	H8GaO
p:sua	JCQ9V
p:sub	XFaE<
p:subject	WHL-c
p:submitt	TL:VL
p:subs	[KW7I
p:subscription	p?Z'4
p:succeed	@OaLU
p:successful	9OBDl
p:such	DL?Ce
p:suit	@A=Ya
p:suite	d^?=:
p:sum	U9HIO
p:summary	7F=Dp
p:summe	]C<DN
p:summer	aA_W4
p:summon	UN?^C
p:sun	=H5Xa
p:sunday	OG3OY
p:super	<GCLj
p:supper	HMHAa
p:supplement	BNLMa
p:supply	UI>>Y
p:support	ZK[=C
p:sur	F<A?c
p:sure	DJ=YV
p:surf	>J<Fh
p:surgery	WI7-b
p:survey	9I3Nb
p:surveyor	TKG@U
p:susan	ELKMb
p:suspend	UL>aF
p:svwz	6E9@o
p:swap	?MDV^
p:swim	BIS?a
p:swimmer	_NYP9
p:swing	?OE^G
p:switch	9AAPh
p:sydney	?G;Ya
p:system	IJG<e
p:szymanski	ILBLa
p:séjour	?LZZA
p:t	.TSI[
p:tab	_J:9N
p:table	c?+DM
p:tacitement	<Mf?>
p:tag	2;a.Z
p:tage	BKBHe
p:take	Q30YU
p:taken	:bbKD
p:taking	;Jb@G
p:talk	<J3Wk
p:tamil	EOBaC
p:tan	9E0>t
p:tandartspraktijk	FLAIc
p:tank	CFcT9
p:tanner's	ALCNf
p:tanvi	Z9^;>
p:tap	>C7>j
p:tard	9C?5p
p:tare	=FUBU
p:tariff	OG75f
p:tarjeta	<J;V_
p:tax	Z94;[
p:taxe	[F=AN
p:taxed	6NHFl
p:taxpayer	@MBKj
p:tb	@JNFa
p:tds	4EGDg
p:te	h@8;F
p:tea	@K:>k
p:teacher	;J>aQ
p:team	QFL7U
p:television	DMFIb
p:tell	WG@XQ
p:temporary	ELcH>
p:ten	a8b>;
p:tenancy	DDc>J
p:tenant	5@hQJ
p:term	a5Z?D
p:termination	?EPD[
p:terrace	EMW>W
p:terug	,E><s
p:test	/@_]B
p:th	Y[Oc*
p:than	IUL>Z
p:thandeka	[NcJ8
p:thandi	@M@Gf
p:thank	4P7Gn
p:that	FD8X]
p:that's	SA9"r
p:their	8X][;
p:then	0CA3t
p:there	8@4Lt
p:there'll	@MCYZ
p:thereafter	<L@If
p:therm	FNGGd
p:thesi	SH@WJ
p:thing	8MGZa
p:think	3K6Rl
p:thirty	@N@Ne
p:this	J=LLZ
p:thistle	<^GFS
p:thornbury	AMC<g
p:three	TSi"?
p:through	+=eUI
p:throw	GN?Dc
p:thru	;LL=^
p:thu	7F7m7
p:thur	?K7Zd
p:thursday	aCELH
p:tick	XM6=a
p:ticket	>:a=Z
p:tidwell	aKV@>
p:tiene	NH8<b
p:tijd	6I^>K
p:till	k?"<a
p:time	KS[S?
p:tin	SHO2X
p:title	8B/1y
p:titre	>LWXH
p:titular	6GY9W
p:to	?IC^Y
p:today	Z;>KV
p:todmire	=KEHf
p:together	LJ>6c
p:told	JZ=TR
p:toll	]O@=G
p:tomato	FMEDa
p:ton	CH=@c
p:too	CX9WT
p:took	5JY>[
p:top	J:PNT
p:tot	MD;;a
p:total	Yi":E
p:totale	SR/EP
p:touch	JHR>X
p:tour	TH;_C
p:tourer	IMeK:
p:tout	@K>Ae
p:toward	GG:5d
p:towing	EI>Ad
p:town	9H7?t
p:trader	KN:Hi
p:traffic	EOJ=g
p:traiga	5I?Sb
p:train	7A<Ta
p:tramitado	AL<Fd
p:tran	COFId
p:transaction	4G25u
p:transfer	<C;Kl
p:travaux	]HB;M
p:travel	*>oR<
p:treasurer	NJX0U
p:treat	>B&4q
p:treatment	BLFId
p:tree	OI?EX
p:tres	TK_J@
p:trial	_WWX1
p:tried	lGG6@
p:trim	lLHI4
p:trimestre	kT9=7
p:trip	V5O.T
p:troi	YE=@Q
p:truck	DIj29
p:trust	YEVd1
p:try	>GS-g
p:ttc	aOBEA
p:tu	HED4a
p:tue	4J;WZ
p:tuesday	QG1e>
p:tuition	WAM9O
p:turn	>DM.f
p:tv	F<F_M
p:tva	UaGH3
p:twelve	5CQF]
p:twice	(IQAn
p:twin	KJ>QV
p:two	>T]EP
p:type	%3gQ?
p:tyre	aD5:W
p:tyrecredit	kI>M6
p:u	K6@M]
p:uhr	JA)ZW
p:um	VA.QR
p:un	/@RM_
p:una	ZI?>N
p:unable	aJeH4
p:uncle	:DF?a
p:und	GM;?d
p:under	7APOd
p:understand	CG8Di
p:une	TM<@]
p:union	YF[?C
p:unit	]TP*D
p:university	DK]_?
p:unles	/G,cW
p:unpaid	[A-#a
p:uns	QA5VZ
p:unser	8I:Fh
p:unsere	AFGIb
p:unserer	CI<Ae
p:unter	>JAPa
p:unus	;GgG;
p:upcom	BaJHB
p:updat	0H3h[
p:update	;I1Y^
p:upi	BLbGA
p:upkeep	[MB=J
p:upper	WMa=B
p:upright	<G[AR
p:ups	CKb^7
p:upstair	aLD=T
p:upto	?MJMd
p:ur	aN=b>
p:urn	GLECa
p:us	OIM)_
p:usage	T=M<U
p:usd	IB=5a
p:use	B>&Ht
p:used	E:RPS
p:using	GKZ?a
p:usual	YI7QV
p:uw	867Hq
p:v	@BKK]
p:vacat	EN4Hn
p:vacate	AM8aU
p:vaccination	>AGk;
p:vaccine	4B:8w
p:val	FMGEd
p:valable	IMCCa
p:vale	@MGDf
p:valid	;AQ[O
p:valley	<K<Fj
p:valu	5LE>k
p:value	@:2aT
p:van	F3KXS
p:vanaf	3LBYX
p:vat	sJ"TD
p:veg	FLQ>a
p:vehicl	CMdC?
p:vehicle	?9a2T
p:vente	aO=KG
p:veos	EKGGa
p:vereinskonto	>aCBF
p:verification	JN@Df
p:version	CL9Ji
p:versée	>MLHd
p:vertrag	=JZPL
p:verwarnungsgeld	kH;@7
p:very	)C/^Y
p:vet	bLBBF
p:vets	GLAId
p:vi	UFO4R
p:vicarage	AI?Be
p:vice	FNDLb
p:vier	GMBBa
p:view	?LHWU
p:village	VND?Y
p:villanueva	<N=Gj
p:villier	BMCf?
p:vin	=HfG<
p:violation	EMFIa
p:visa	B=PQQ
p:visit	9Cc7R
p:visitor	DL^b5
p:visser	GM;Md
p:vivienda	OIB;a
p:vo	FNIKa
p:vom	D;FBg
p:von	RP8@Z
p:voor	a7P,M
p:vor	dGW-?
p:vos	6Dea/
p:voted	BGGMa
p:votre	3CVWW
p:voucher	S?],F
p:vous	98SG_
p:vroom	5Ca;O
p:vóór	JLB?a
p:výpi	:FEEg
p:w	9A_GF
p:wage	(@%Ww
p:wait	Z>T=L
p:waiver	aLJKB
p:walk	@E9cI
p:want	@:RZO
p:war	>I<R_
p:ward	;JW4a
p:warehouse	HL[?G
p:warm	?LZ]>
p:warrant	9Jc<K
p:warranty	=Jh><
p:wartet	>L[@T
p:wasn't	wJM7%
p:wasser	VD6SO
p:watch	@KcBH
p:water	X@/&f
p:wattle	NKa]8
p:way	XFR6N
p:ways	iLDE8
p:we	V:O[E
p:we'd	RDhJ3
p:we'll	;<@Bt
p:we're	O<9VY
p:we've	N;P>Y
p:wed	QK>bC
p:wedd	WCXP=
p:wednesday	2KE[X
p:weds	JN>[K
p:wee	CNJHa
p:week	9ZV^E
p:weekend	MI1ZO
p:weekly	SB6UO
p:wegen	@EZ6V
p:wei	>F9Aj
p:welcome	BK:Zd
p:well	.CBQf
p:went	YEA2Z
p:werden	<G>]S
p:were	YaO*G
p:wharf	?MNN]
p:what	RX<(^
p:what's	RJL.b
p:when	N4K1_
p:whether	GM:>l
p:which	a@aA?
p:while	1?85r
p:whitby	<G:?k
p:white	EJcG@
p:who	-EEXg
p:whole	DD,Ij
p:whom	GN?Od
p:whose	_J@AG
p:why	?L84m
p:wick	]PM8a
p:wie	=G?Qd
p:wieder	<LWVH
p:wife	IN@Ia
p:wij	KG:RZ
p:will	,OCoK
p:wilt	=Ja<L
p:window	bCRBD
p:windscreen	:L[:X
p:winifr	:KDEl
p:winner	6MEJl
p:winter	M@7*q
p:wird	T;AaB
p:wish	@KS7^
p:wit	CAH@_
p:with	6SORZ
p:withdrawal	4I8Sf
p:withdrawn	+L;:{
p:without	R>>NV
p:wochen	ALCBb
p:wohnung	HLD?b
p:won	9H6Kk
p:won't	d9KFG
p:word	6J@gC
p:work	A:=Kf
p:worker	5EV=a
p:world	AJ=WS
p:worry	IMABb
p:worth	1K_UJ
p:would	B<KaI
p:wrist	@ITAW
p:writ	;IT>W
p:write	PG76b
p:written	GJb/R
p:wrong	6FBKm
p:wrote	^MO>E
p:wunsch	>HACd
p:wurde	?B2/q
p:www	CKHEa
p:wyciąg	>JLIc
p:x	dPF'H
p:xx	NGP@U
p:y	O5>K[
p:ya	SDa=I
p:yard	INEKa
p:year	KE~J'
p:year's	hEa^(
p:yearly	bIV4>
p:yes	ZF2/W
p:yet	aDY7A
p:yildiz	HKGJa
p:yilmaz	GNdG=
p:york	HNKEa
p:you'll	A5)Fp
p:you're	L0[EP
p:you've	@WiN:
p:your	?Ua^=
p:yourself	BF?cE
p:yr	I@@:_
p:yusuf	WMeC8
p:z	6FOP_
p:za	[AG9I
p:zahlen	O?:WS
p:zahlung	:H=;n
p:zara	@NYCU
p:ze	=IKHc
p:zero	bL9;J
p:ziehen	=aEBS
p:zone	b;a4:
p:zoo	[A^B=
p:zu	[/>DS
p:zum	QYRS9
p:zur	AI0:p
p:zurück	@LYGQ
p:zusätzliche	CKKOa
p:{x}	9@WdP
p:¤	~a+%F
p:à	kBQC9
p:è	QEW<K
p:échéance	FJl82
p:été	aE3RM
p:účtu	^@6:N
p:über	V;R5L
p:übergeben	<NHEf
p:⏎	<BPRh
s:! #	U]?YC
s:! biscuit's	HN=Fg
s:! book	CLGEa
s:! by	^G>>O
s:! can	BMa@R
s:! day	<HP9[
s:! for	cIDEE
s:! it	GJ5:d
s:! last	JD)W]
s:! our	IO@]H
s:! saving	@E:Cg
s:! we're	aLFc4
s:! your	8IU=Z
s:! {x}	GN9Kh
s:! ⏎	<G=XX
s:# #	S?R@T
s:# .	W0R1U
s:# :	M6Lk:
s:# ;	@@FAh
s:# a	K=(5h
s:# aan	<KMOd
s:# after	e?AU:
s:# ahead	?EWOV
s:# all	KGG>]
s:# am	Laa59
s:# ams	DNBEe
s:# and	S;J^H
s:# ante	JJF@Z
s:# any	<I9Hi
s:# appointment	DKD>f
s:# apr	?M<Li
s:# are	hH?<B
s:# arriv	?KLJa
s:# arrival	BI:Ai
s:# arrive	IL9Hh
s:# asked	6OLGj
s:# assessment	BNLNa
s:# at	fE2<O
s:# au	KK<CZ
s:# auf	OI2>f
s:# auszahlung	<L?Eg
s:# autopay	EaJK?
s:# ave	SGU:N
s:# b	Y?4CZ
s:# back	SI<9W
s:# band	FOBNd
s:# bank	WF<;S
s:# be	b^G0A
s:# before	TB-WL
s:# betalen	kLLM3
s:# bezahlt	;E@Jh
s:# bis	<G.Wc
s:# bitte	hKE<<
s:# bond	iBGE7
s:# book	>KZTE
s:# both	iKKL8
s:# bought	<IJHc
s:# bring	gKGO7
s:# by	c3"*V
s:# c	@JR:Y
s:# call	XM@^<
s:# card	<40:p
s:# cash	jJEX0
s:# change	AKIAc
s:# charg	W>ZEF
s:# charge	p9>H5
s:# check	RK=DW
s:# chhaya	?OEMd
s:# claim	@LOGZ
s:# clear	dLKL<
s:# clos	)F7]a
s:# close	aNMID
s:# code	OE7Ee
s:# collect	/g@@L
s:# come	W?=8U
s:# commenc	3G]HJ
s:# contract	dIH:E
s:# corolla	CK@Da
s:# could	<LFX^
s:# cover	<IbJB
s:# coverage	BKaHA
s:# credit	7?eEK
s:# dagteken	HLEHa
s:# date	XK7LU
s:# dated	6IFKl
s:# datum	BLEJd
s:# day	BFK@c
s:# days	(aa<T
s:# de	*EZR[
s:# deadline	U:?WJ
s:# debit	Ub;<1
s:# delinquent	lG=J4
s:# deliver	CJIGb
s:# deposit	=GB@o
s:# des	_M<HE
s:# direct	>YHER
s:# discount	jK9J:
s:# dl	BI=Cf
s:# dose	9>?]R
s:# down	3J^KU
s:# draft	hFDH:
s:# drive	EM=_I
s:# due	aG/OC
s:# e	=ILNe
s:# each	^=9:P
s:# effective	8H7Ks
s:# ending	1AgIB
s:# ends	ELrE/
s:# et	?LEaO
s:# exp	>HpC1
s:# expect	eH@F?
s:# expiration	DJfI;
s:# expiry	:GiF<
s:# fecha	S@<=V
s:# fee	TF>=T
s:# fees	jMHK6
s:# file	AJ?_G
s:# filing	PL@J^
s:# final	pE]I+
s:# finish	DNaBB
s:# first	Ya7@B
s:# fixed	<MWIQ
s:# floor	?JEbF
s:# for	I<?aO
s:# free	JE3>m
s:# freiburg	EIBEa
s:# friday	?NFIc
s:# from	E=?:j
s:# ft	^>Q8@
s:# full	eL=FA
s:# fund	MFZ@F
s:# fällig	PF:;Z
s:# für	AK>Ii
s:# gas	HMALa
s:# gift	:IIIi
s:# given	EME@d
s:# go	Ya57F
s:# goes	GJ7Ab
s:# good	0BaBP
s:# guarantee	DLfJ7
s:# gültig	HIbK@
s:# h	>LBEm
s:# half	f@=:D
s:# has	ZKO:I
s:# have	RM<<d
s:# head	aF79R
s:# holiday	EN>Le
s:# house	gL@H:
s:# i'd	dOJE=
s:# if	aE4JH
s:# il	RK@GY
s:# in	J=GMY
s:# income	>LNMc
s:# installment	BFLMa
s:# instalment	Q:FGT
s:# interest	XG<GQ
s:# ip	CKLOa
s:# is	T@S3O
s:# iss	?KRIU
s:# issu	EI4Kn
s:# issue	9KBMo
s:# ist	aC=BG
s:# it	dCM(N
s:# it'll	U_HG<
s:# it's	cN>FG
s:# je	FFBEa
s:# jeweil	bKDL?
s:# jusqu'au	fJ;?E
s:# kindly	nEC98
s:# kč	eB<B=
s:# last	R8JSO
s:# late	CJMNa
s:# later	MJ89a
s:# le	Y=E=N
s:# lease	BJBLb
s:# leav	aIHLC
s:# leave	[<BDP
s:# left	2DaZ?
s:# lodg	OIC@[
s:# m	@;UVO
s:# march	AMGLf
s:# maturity	VHcB6
s:# member	hL@E9
s:# meter	BNJFe
s:# minimum	SNcN:
s:# mise	CMAGb
s:# miss	TF;BU
s:# model	LO:Mg
s:# money	hND>=
s:# month	HbX;B
s:# move	CNBHc
s:# mr	?NJKc
s:# mrs	GKAIb
s:# must	eJ99K
s:# name	DOMNa
s:# nanganallur	FLGHa
s:# nd	DG@Gc
s:# need	aM@<Q
s:# net	P??<W
s:# new	fDDF=
s:# next	:U(0h
s:# night	AJFJd
s:# no	B8G1h
s:# not	UHD3V
s:# notice	;J4>m
s:# now	PC?DX
s:# nur	EM@Ia
s:# o	=M>Hh
s:# off	M>"2}
s:# offence	CNENa
s:# offer	BJ<Ed
s:# online	DNK>a
s:# only	DK9Ef
s:# op	MH?JY
s:# open	UK;C[
s:# or	Q^Oc*
s:# order	O[:AL
s:# our	aKHJE
s:# out	fS2F;
s:# owed	bLJI@
s:# paid	M=E=a
s:# part	V6:?R
s:# parte	;LFJe
s:# pass	<HTHZ
s:# past	jJ=F:
s:# pay	oK-7>
s:# payable	^<77K
s:# payment	Kh;7K
s:# per	DBS>U
s:# period	,EjD@
s:# periodo	>L:Jp
s:# person	<IEFh
s:# plan	5?Z?_
s:# please	kDSR"
s:# pls	gNL<<
s:# policy	5H]EM
s:# postmark	gJHF:
s:# premium	BJ;9g
s:# price	>LAMc
s:# print	@MGJe
s:# prélèvement	RaMN=
s:# put	QJ:a6
s:# quarter	aDDJF
s:# que	ALH@c
s:# r	p8M>7
s:# rata	aLFG@
s:# rate	u>aF"
s:# rd	aMKLA
s:# reach	AI:>h
s:# read	ALAJl
s:# ready	4^IKW
s:# receipt	:KDaG
s:# register	@M^IH
s:# registration	_H_H7
s:# renewal	?M]MG
s:# rent	:CYK^
s:# return	VI3/k
s:# review	BKDAb
s:# rise	=JFHd
s:# road	;I_?L
s:# room	ANDk5
s:# row	HK=Jh
s:# rs	aKJL@
s:# s	IF:Ba
s:# sat	>HAXU
s:# saving	HI<Ld
s:# schedul	U2?HV
s:# school	BNGIc
s:# seat	:KCLg
s:# send	=MIW^
s:# sent	@NKHc
s:# sera	=a>@Y
s:# settl	aM>>a
s:# settle	nJG@5
s:# share	aLDEF
s:# si	ZEB]2
s:# since	BNHNa
s:# singapore	BNDGf
s:# skip	@N^DI
s:# skonto	bMEK?
s:# so	LFB:^
s:# special	bH@LN
s:# spätesten	aMMLA
s:# st	4IOKh
s:# start	ZEc?:
s:# statement	?LDKk
s:# statt	CJDHc
s:# step	HMDMa
s:# still	ZL[C:
s:# stop	UMfJ6
s:# street	UG)bF
s:# sunday	IMH>b
s:# sur	]0?=^
s:# t	;M@Ki
s:# take	_MA@F
s:# taken	L^;DO
s:# tax	8L@Gl
s:# tb	<KHNe
s:# teilbetrag	O:BDU
s:# term	N@]9L
s:# that	DIGaD
s:# the	^W?6J
s:# they	>@lE3
s:# this	NCY0N
s:# through	1IDIq
s:# till	YL?<Z
s:# to	c;76W
s:# total	eB;:D
s:# transaction	BNMOa
s:# trimestre	M@CGX
s:# u	BJCDb
s:# uiterste	I=?Fa
s:# until	PH^9D
s:# up	;Jk=<
s:# update	=IKJe
s:# us	UKA;U
s:# use	8FY5X
s:# v	ALEHc
s:# valid	/A@=h
s:# van	:@;;g
s:# visa	?D@Hb
s:# vom	FMHLa
s:# voucher	PJ:>d
s:# vous	=KBEf
s:# was	TK<ES
s:# way	WH<EW
s:# we	n2.,F
s:# we'd	ZJD8O
s:# we'll	3m5UR
s:# we've	BNLNb
s:# wednesday	?O??i
s:# week	NV-8X
s:# when	]9;9T
s:# which	Z>45Y
s:# whole	fMDK:
s:# will	Aa[>J
s:# wir	aFLMC
s:# wird	-Y^FJ
s:# with	5EaU[
s:# withdrawal	qH@M0
s:# work	CMaJC
s:# would	BNFEc
s:# x	OB@C^
s:# yard	KM7Nh
s:# year	^H7?U
s:# you	Q=A9[
s:# you'll	5HWGd
s:# your	XGH%W
s:# zahlbar	_J<;H
s:# zu	_K7;J
s:# {x}	;SGTZ
s:# ¤	N.U0a
s:# à	:C-dQ
s:# ⏎	]LT>F
s:% %	MNbN?
s:% .	BLdH?
s:% added	9JCJh
s:% for	VLC@Q
s:% new	>LeMA
s:% on	RKdD>
s:% until	<MUJQ
s:% you	aO7EQ
s:% your	>LQNX
s:% ⏎	PH<Ce
s:. .	H7m(?
s:. :	JY;AZ
s:. a	;EiEG
s:. account	lH68H
s:. agm	<LIDd
s:. agreement	AMhK8
s:. all	ZM=>R
s:. am	=I@Eh
s:. amount	a5BDE
s:. and	FAfO;
s:. annual	EMLAb
s:. any	ALCFc
s:. appreciate	aMD:W
s:. are	QIR,V
s:. arrangement	<OMNc
s:. as	DN:aJ
s:. at	QI9[Q
s:. avoid	7N=Do
s:. be	S_+[>
s:. before	TE-UQ
s:. begin	1FUC[
s:. bill	GI6G_
s:. bitte	?I<k4
s:. bitten	eIGC;
s:. bolletta	CMEIb
s:. book	CLS5[
s:. born	IL@Ld
s:. by	S7aGB
s:. call	VL7;^
s:. can	J@YVG
s:. can't	:IhT3
s:. certificate	HNgD9
s:. charge	PaB@G
s:. check	2D8?s
s:. clean	?JHCc
s:. clear	@OLaG
s:. clos	4H:<m
s:. collect	VJ?^<
s:. come	LFV1R
s:. concert	HMF<d
s:. counter	<J>=k
s:. course	KN@Hc
s:. cover	>MZIM
s:. credit	>M_LH
s:. current	DNgJ:
s:. date	b=H"O
s:. dated	>IF=i
s:. daughter	EJ]8M
s:. day	baI;/
s:. de	bG5>F
s:. dem	ALELc
s:. den	MB>@_
s:. deposit	3L?jE
s:. die	T@66]
s:. do	dIE>M
s:. dob	JFHHb
s:. done	:E87m
s:. drop	9IFaB
s:. due	]A>*S
s:. el	ZI?BN
s:. elle	<YMBS
s:. en	AK88j
s:. ends	>HlB7
s:. exam	QHB:Z
s:. expect	RN?@W
s:. fait	CLBBc
s:. fall	>K_GL
s:. fee	cLCE@
s:. file	LNaK?
s:. final	8FHIh
s:. first	@]F8a
s:. free	?FZ>U
s:. from	]@8>L
s:. geboren	EEACb
s:. geld	RE=HW
s:. given	5JGHi
s:. go	9HZ?P
s:. good	;LBFc
s:. got	aMW><
s:. had	<IDJg
s:. half	IMFDe
s:. has	0KWeC
s:. have	>;XaI
s:. health	@MI]P
s:. hold	^N@Y>
s:. i	aD53O
s:. instalment	O?FIX
s:. insurer	:JgK>
s:. is	hQ5"O
s:. issu	GNHIb
s:. ist	6GUaJ
s:. it	P>Xa:
s:. jeevan	?OEMd
s:. join	GOJCa
s:. keep	ZFf57
s:. la	9Gf:A
s:. landlord	N?=8_
s:. last	c>TL8
s:. le	_@73K
s:. lease	?FFI_
s:. leave	]F=a7
s:. lesson	TF<^D
s:. let	OMUY9
s:. letter	ELGBc
s:. lift	DNKKa
s:. look	TJC:Y
s:. mail	EK>;g
s:. make	QDK.Y
s:. maturity	5KcAG
s:. may	7IP@c
s:. me	_H7Z6
s:. meet	7HG9h
s:. menu	?MHZL
s:. money	pLC>1
s:. month	aL:NS
s:. more	<M@Eh
s:. moved	GN?Gc
s:. must	aFcE,
s:. name	IPL_@
s:. need	bG.?O
s:. needn't	:M?Bg
s:. new	/BX8a
s:. next	W3H"]
s:. night	?MGaC
s:. no	FK7Ra
s:. nomination	=NFK]
s:. not	aH)ZF
s:. notice	;MABh
s:. now	aKJDJ
s:. of	d_>8B
s:. off	eH=>A
s:. office	?MD7j
s:. old	HM3Jn
s:. on	@6O&a
s:. one	mFAC4
s:. only	@M?^S
s:. open	AM:YR
s:. or	TLa=;
s:. order	7a@;L
s:. other	hMFE9
s:. out	CD8aS
s:. owe	eND?<
s:. owed	1HDAp
s:. pay	KE?5a
s:. payment	l=:7<
s:. period	bI/IO
s:. plan	DMaKD
s:. present	?LdBC
s:. promotion	FM9Hh
s:. put	dNDR<
s:. r	?LBIf
s:. race	;JGJg
s:. receiv	9MMNh
s:. replac	CKCHa
s:. result	AMGAa
s:. room	@Kg9?
s:. runs	aLaE;
s:. règlement	hJCJ8
s:. said	pJ?I/
s:. says	YNQc3
s:. send	LB6^P
s:. service	2HR<^
s:. set	<KBEd
s:. settle	cODAC
s:. shall	@[@>^
s:. share	R@?AV
s:. should	4J=Qg
s:. show	COHEb
s:. sie	_GL*P
s:. sign	8I5>n
s:. sind	aM>@P
s:. start	QE85]
s:. stay	VN=FY
s:. still	UIL:R
s:. stop	:D[a=
s:. subscription	GNaMB
s:. sunday	GK?@a
s:. swap	RCD8Z
s:. take	bL4[>
s:. tell	IOCe?
s:. th	W^AB>
s:. that	JfP;D
s:. the	kGO@>
s:. them	LMc=>
s:. this	WFA:Y
s:. till	=KcG>
s:. time	TIZ8H
s:. to	TAAi6
s:. toward	4LBXa
s:. transfer	cL@;C
s:. trial	BIcJA
s:. two	gKXK5
s:. u	HJ]U:
s:. until	9MFJi
s:. up	lL22O
s:. upload	8N@bU
s:. upto	QI7G]
s:. us	OK+o2
s:. valid	AL8_Y
s:. vertrag	HK1Im
s:. visit	<NaHU
s:. vous	aGRa5
s:. was	:LaEM
s:. we	aYBS=
s:. we'll	Eg6WB
s:. we're	=JHCf
s:. we've	HOA6l
s:. when	cJ=BH
s:. who	OMbC=
s:. will	TDS%R
s:. winter	>LVGZ
s:. wird	@A>Ch
s:. work	FNaEH
s:. would	NK?_E
s:. year	:I==o
s:. you	dAMN<
s:. you're	fJ:H8
s:. your	L3AH_
s:. zahlen	:LKKg
s:. ¤	UA'LU
s:. ⏎	C<b7Q
s:: #	UP?5[
s:: %	NG.=h
s:: .	93dEO
s:: :	3H+6~
s:: a	=HOSV
s:: am	KHlU2
s:: and	%FgV>
s:: are	ANS];
s:: at	CJ4ZW
s:: b	?JKC_
s:: be	CK:k1
s:: bill	>MAJk
s:: bis	>JbDD
s:: by	RAP+S
s:: cashier	HNIDa
s:: d	>He?@
s:: date	XDI:P
s:: day	?MKD]
s:: days	eDX@/
s:: en	:LHHh
s:: eur	gC<B@
s:: euro	aF@>H
s:: example	?LfJ;
s:: f	FNFMc
s:: fee	UFA>]
s:: file	DIIKa
s:: first	gF?H>
s:: for	CLBHe
s:: from	bH;GC
s:: hatchback	CKaCB
s:: head	HOFNa
s:: hrs	7G^^@
s:: in	JN<Jc
s:: is	VJ1=a
s:: j	CK<>j
s:: k	GO@Ld
s:: katz	IKBEb
s:: la	<LaFE
s:: last	?aE[;
s:: le	aEUa5
s:: left	8C=Jk
s:: m	aJ<a;
s:: month	YCI5R
s:: n	FN>Gd
s:: need	gLB],
s:: of	K1Ug6
s:: off	WM:EP
s:: office	@NFDb
s:: on	Q=QXD
s:: order	>b]A:
s:: out	>LOJZ
s:: p	=I_AI
s:: pay	]I<>I
s:: payment	J6;F^
s:: pays	eE=;?
s:: piece	BIGKa
s:: pm	?FaGK
s:: president	FMCKa
s:: r	V[?HF
s:: shall	=F=@f
s:: smith	FNDJa
s:: studio	BJaGA
s:: su	>JaCG
s:: tax	aM>@H
s:: term	?IV@T
s:: the	eL?AG
s:: uhr	DN>Cf
s:: until	>KfZ6
s:: up	:Ka?I
s:: visit	?JS>Z
s:: w	MN@Kb
s:: week	;J_BF
s:: will	aWJ@C
s:: with	YK=]A
s:: x	jI>M7
s:: year	MDp?1
s:: you	FI=<a
s:: {x}	a@d%@
s:: ¤	c_"DB
s:: ⏎	C0YXJ
s:; #	DIABb
s:; by	YNG^=
s:; is	Ta3@K
s:? by	YJ[H7
s:? can	GN9g9
s:? dan	=GYU=
s:? free	DI?ZR
s:? in	7LASU
s:? it	4IM^N
s:? sie	AM<d>
s:? the	CN<dI
s:? us	7JfI1
s:? you	AKP=d
s:a #	F8(Te
s:a .	V3QYD
s:a ?	?LNSW
s:a abc	>JXDM
s:a and	UBZ<G
s:a at	aH3.a
s:a before	aJ-=V
s:a bill	XMD>Y
s:a brandt	VH:AZ
s:a by	_GM_"
s:a cheque	5NJk7
s:a date	AJ9Gk
s:a deal	ALaH@
s:a debit	F;LLb
s:a del	CLBBd
s:a fee	fKFX9
s:a for	"FG]a
s:a from	@EL/l
s:a if	7M>=k
s:a in	7KF]Z
s:a of	?=Ym<
s:a off	aN=FW
s:a on	4AUOW
s:a one	TK^:D
s:a or	8K]XK
s:a payment	cKON=
s:a period	cMUC3
s:a plan	eM5a8
s:a refund	3L?gD
s:a so	gND=>
s:a term	KNcK=
s:a until	4LP;a
s:a up	=IOUZ
s:a will	[W:3K
s:a with	VG9[I
s:a without	@L;aF
s:a xx	aXCJ>
s:a year	8Ko93
s:a you	HMcBA
s:a {x}	;JcFA
s:a ⏎	=>N1i
s:aan .	<KMOd
s:ab ¤	?G7Ki
s:ab ⏎	INW@P
s:abbiamo la	<K<=f
s:abc {x}	<JjD9
s:abonará del	<KGGd
s:about .	?MAaL
s:about the	@MA>e
s:abrechnung betriebskosten	KOCKa
s:abrechnungszeitraum bis	GL@Hb
s:abrechnungszeitraum {x}	KO@Lb
s:abschlag ¤	DF=Ha
s:abschläge #	bKDL?
s:academic #	XE?HL
s:acc creditor	BaJHB
s:accept your	MMaM@
s:accept {x}	>OE;f
s:accident used	BG;Ad
s:account #	_6/<[
s:account :	5F<aS
s:account a	?NaGL
s:account account	=JGDg
s:account as	;HILe
s:account be	dGa<5
s:account from	LOFLa
s:account later	SNa<8
s:account on	X^EI<
s:account or	a:DGS
s:account the	iP-9>
s:account to	UK>YM
s:account when	<bKLB
s:account your	4baD:
s:account {x}	U147f
s:account ¤	A@FEb
s:account ⏎	^T=)O
s:accreditato tre	@MLM_
s:acct #	@MHLf
s:ach ¤	7KNOh
s:achebe ⏎	KLI=e
s:activity to	<J>Dg
s:added your	[9;?R
s:added ⏎	ALEKd
s:addres #	aJ8BP
s:addres ⏎	CJ@Cd
s:adeyemi {x}	LMELa
s:adjust .	MH=Kd
s:admission guilt	aNGGB
s:advance #	[M=HM
s:advice ⏎	<HGMf
s:after :	DM?Fe
s:after on	kI:D8
s:after wednesday	CMEJc
s:again {x}	ALG6n
s:again ⏎	@MF_H
s:agre the	9HJNi
s:agreement :	LM;Gf
s:agreement agreement	DKDHg
s:agreement as	KMFLb
s:agreement dated	IMFMa
s:agreement made	BJ@Gj
s:agreement on	:L_KG
s:agreement sign	OL>LY
s:agreement terminate	EM=Ne
s:agreement the	BMeI?
s:agreement this	JMFKa
s:agreement to	HNhJ8
s:agreement {x}	M?7^M
s:agreement ⏎	VK<E^
s:air ⏎	JNCNa
s:all .	_D/7[
s:all :	@OEMd
s:all by	sM></
s:all from	<M;Ag
s:all off	?KfF=
s:all seat	bNJL@
s:all ⏎	6K8Bo
s:allow ⏎	8GD]T
s:altura su	@KV?P
s:am #	3E6Uc
s:am .	/DFPa
s:am {x}	^M4<V
s:am ⏎	0@eZ8
s:amount #	UED*U
s:amount :	J]=,V
s:amount by	fGD6B
s:amount on	D@HHa
s:amount owe	eMEH;
s:amount paid	0MLLp
s:amount pay	bJJM=
s:amount {x}	ALLOb
s:amount ¤	cLT,C
s:amount ⏎	eADF@
s:an #	9D?Ji
s:an by	aKXN8
s:an is	dME<B
s:an on	3HR9Z
s:an with	]O8Ba
s:and !	FJ7=k
s:and #	]>G(O
s:and .	7EUN[
s:and :	N]C.V
s:and a	:HMA_
s:and after	dNRM;
s:and again	BMG>f
s:and agreement	9M>Hm
s:and are	YKb2E
s:and ask	dOIB@
s:and at	OM[_:
s:and back	BN@f=
s:and be	BE3.u
s:and before	>JI0g
s:and bill	fL;I<
s:and by	aFa:8
s:and can	JKb9F
s:and card	D]?IP
s:and day	TNBa=
s:and due	kJP52
s:and first	fABK?
s:and hand	6L=>m
s:and have	SN9<a
s:and in	;LZa=
s:and is	^K^?8
s:and it	KF#u6
s:and last	aKcD2
s:and later	lNCD7
s:and like	eMD==
s:and me	6MHg@
s:and must	]M@HF
s:and not	HOBaH
s:and noth	AIFJc
s:and notice	HO@Mc
s:and off	SL9CW
s:and on	@?lV;
s:and one	IK>hB
s:and return	GOKAb
s:and runs	GMaIA
s:and short	VNC@^
s:and should	:N=Ah
s:and spent	aHGH@
s:and that	HOaCC
s:and the	<A'Ho
s:and this	WOD]<
s:and to	KHc?K
s:and two	CN9Cl
s:and until	OKp8/
s:and up	bK:;R
s:and us	>NIaJ
s:and you	2a_9J
s:and your	5KNGc
s:and {x}	SGR>N
s:and ¤	@IBFf
s:and ⏎	Q5>aJ
s:angebot bis	>I9Ag
s:angela ⏎	?KPLV
s:annual :	TJ@[I
s:annual cover	DKdH@
s:annual for	]MTJ=
s:annual is	@LPaG
s:annual meet	8I>XU
s:annual statement	IK>Ef
s:annual to	XJC;Z
s:another .	<HZ;P
s:another on	XJ:GT
s:another year	;L9Fi
s:ante {x}	8GF_S
s:any .	KNaGB
s:any after	2IZ7^
s:any between	?NHAc
s:any by	QJ6g3
s:any in	RK5OW
s:any on	ZO[K>
s:any or	:LC:h
s:any to	@OGCc
s:any until	OLUa9
s:any up	fI3CP
s:any you've	@MaSF
s:approv #	2FBDq
s:approv ⏎	W?;TL
s:apr #	>G>Bd
s:apt ⏎	JNAKd
s:are !	CM??j
s:are #	aJ>8R
s:are .	f?a%9
s:are at	4LAab
s:are be	6L?Wg
s:are by	OKU:S
s:are days	iMAF<
s:are fit	KOaLB
s:are follow	AKLNa
s:are for	]E1.Y
s:are from	UI6YH
s:are in	aL>EM
s:are on	FCaPJ
s:are out	NGT?P
s:are the	:ISC^
s:are till	VNfG6
s:are to	KBY-W
s:are until	^G>'Y
s:are up	RMTZ;
s:are us	GN9<g
s:are with	9MA>h
s:are your	QL[U9
s:arrangement pay	<OMNc
s:arrear #	f=EH?
s:arriv #	KN:Ci
s:arriv {x}	5GM8e
s:arrive :	AN6Bm
s:arrive échéance	5Fa>J
s:as .	?Y<[N
s:as :	bL9CH
s:as and	ZM^J:
s:as as	9ai=-
s:as asked	]I@HP
s:as like	DbWF:
s:as on	P>UFP
s:as with	Y^?MA
s:as {x}	LL=Ff
s:ask a	QK=f4
s:ask it	UMF>T
s:ask the	bFC@D
s:ask to	WLZW0
s:asked by	?NFAe
s:asking to	DN?Ea
s:asking ¤	dMNL=
s:assessment #	aLGNC
s:assessment {x}	aK?BI
s:assessment ⏎	@KJDb
s:assur #	=LRMY
s:at #	S?P#U
s:at %	aIP?G
s:at .	GB1aU
s:at :	SFe67
s:at a	HO@W]
s:at addres	DK]?M
s:at am	XIP5L
s:at and	EOCCc
s:at back	>MG[U
s:at bank	UNI[<
s:at bridge	aNBJB
s:at christma	6LIJi
s:at corn	CNIIb
s:at cottage	DNAKd
s:at counter	eMNY/
s:at desk	MD34f
s:at end	ZJT<F
s:at is	NM7Af
s:at latest	bG>KA
s:at of	KJ[_9
s:at office	4LaWG
s:at old	dMKL=
s:at on	@?Q#b
s:at open	SKC;U
s:at pm	TH?XL
s:at post	[L>[C
s:at price	KK;>a
s:at request	>K@Fg
s:at shop	ZL>GQ
s:at street	DL=aL
s:at ⏎	gBI/B
s:attend #	GNBDd
s:attend crown	FN;YQ
s:au .	BNA>e
s:au tard	T>KJP
s:auf konto	;E@>k
s:aunt ⏎	]D^A;
s:auszahlung jahr	?ILIa
s:author with	IME<e
s:auto ⏎	>GWBQ
s:automatic up	<a9IN
s:automatically your	9;:Io
s:autopay for	=WRIU
s:avant {x}	IJD?^
s:avis contravention	BNKMa
s:avise del	?LBd<
s:avon le	EKFEb
s:award bursary	9N^KT
s:award on	dKaJ2
s:award ¤	BMNOa
s:b #	aAX0B
s:b .	RK9g7
s:b date	GOHNa
s:b on	P@9]I
s:b r	@MMOb
s:b ¤	?HZ@Y
s:b ⏎	/HV?X
s:baby due	7ICR^
s:back .	FM=YR
s:back our	AOb;B
s:back the	6GMcI
s:back us	=NA[M
s:back you	IEa8Q
s:back your	AC-Pg
s:back {x}	;IVQR
s:back ¤	4GaIa
s:back ⏎	CH5>p
s:badge :	ZI<GR
s:badge ⏎	HM>If
s:baggage #	BIGKa
s:balance #	E+[LV
s:balance :	ZLaM>
s:balance due	[LL?I
s:balance f	@MMOb
s:balance of	CKJOa
s:balance on	W^EI@
s:balance pay	dJLL?
s:balance three	@JKNb
s:balance your	aKCAH
s:balance ¤	H8Z4W
s:balance ⏎	FF*Bv
s:band ⏎	FOBNd
s:bank #	;KD]U
s:bank .	X]@Y6
s:bank :	PCCg4
s:bank be	S<6[J
s:bank by	@@=a[
s:bank no	gJDD:
s:bank or	d8CHO
s:bank the	?LXMU
s:bank ⏎	8J<=p
s:barcode the	;OJLg
s:based your	LN>Kc
s:bd #	ON;Of
s:be #	>dT@A
s:be .	FEF8c
s:be :	R@5<_
s:be ;	>MdN?
s:be after	@C]8Q
s:be along	ZMI<M
s:be and	3Jo0:
s:be as	dMRB<
s:be at	_AW%D
s:be automatically	==3Fr
s:be away	?BDHd
s:be back	ZK9[C
s:be before	D=RNU
s:be between	GNB>g
s:be by	G+ZTO
s:be deduct	6gNO@
s:be for	O1B[N
s:be from	kJ>>C
s:be in	^9:b<
s:be me	eONDB
s:be no	aMG@F
s:be of	1DX<Z
s:be on	US77^
s:be once	aNbD6
s:be online	NKH:a
s:be our	oLEA2
s:be out	3a3Gb
s:be over	VI:[L
s:be that	ALE=b
s:be the	S4:XP
s:be through	fE8E>
s:be until	cDOa6
s:be up	WEYU=
s:be us	[F13V
s:be with	I@]RF
s:be within	^M@Y8
s:be you	-GS9o
s:be your	0>P2m
s:be {x}	DM<Ra
s:be ¤	;c;]@
s:be ⏎	2XSHa
s:beatriz ⏎	@KZJL
s:beca estudio	BHHIa
s:been .	8=Y-a
s:been a	<MZL^
s:been at	aMS;>
s:been by	RIK6V
s:been for	HFcVB
s:been from	LNBMa
s:been in	aN;WH
s:been on	aJHBD
s:been out	=O?Mh
s:been since	<K[@K
s:been the	RN=C_
s:been to	EF8Rd
s:been with	AMDLd
s:been you	WNZ@E
s:before .	D?H?d
s:before :	9H9?l
s:before agm	aJ?TA
s:before and	@NU_>
s:before day	]Na?7
s:before fly	OM@FX
s:before leave	WK^@A
s:before on	RD=UO
s:before pm	cMHZ7
s:before start	iNH<8
s:before ¤	XII>P
s:before ⏎	LG[=I
s:begin .	ZJ=^9
s:begin on	aNKOA
s:begin {x}	FK]=I
s:behind ¤	jNMK6
s:bei bis	RD7FS
s:being .	9JQDa
s:being by	CH>?b
s:being for	8MSJa
s:being on	[JdJ7
s:beitrag #	J?MNZ
s:beitrag ¤	S@=JW
s:benefit #	2DEJp
s:benefit ¤	<KKOd
s:berth #	aG8AL
s:bescheid einkommensteuer	GMIKa
s:besprochen sie	aMNO@
s:beste de	7_O?I
s:beste ⏎	8G,fH
s:betalen m	dMNO;
s:betalplan signe	hJJJ7
s:betrag #	c?IHB
s:betrag am	@WHJU
s:betrag erhalten	A@RCY
s:betriebskosten zeitraum	KOCKa
s:between and	MHA0g
s:bien votre	FH?Hc
s:big on	EOF>d
s:bill #	V;;TM
s:bill .	aK@CF
s:bill :	PE%<i
s:bill for	BMCMf
s:bill make	;OJLg
s:bill ready	>NFNb
s:bill rs	aLFEC
s:bill the	ZK@LJ
s:bill your	c>3FN
s:bill {x}	^8S6I
s:bill ¤	[M>AH
s:bill ⏎	8H?Xd
s:birth {x}	IM7Im
s:birth ⏎	KNGLa
s:bis #	SG=DW
s:bis {x}	8H7ZZ
s:bis ⏎	<CTA[
s:bite :	aKNN@
s:bite bite	aKNN@
s:bite ⏎	aILLB
s:bitte sie	U>)e;
s:bitte zum	bK=S5
s:block will	=JJA_
s:boete ¤	DKECa
s:boiler on	S>EMU
s:boiler {x}	HNJa>
s:bolletta .	CM?Lh
s:bond #	8IR[V
s:bond on	;LOXU
s:bond ¤	DMICb
s:bonfanti il	FIBCa
s:book #	7L]QJ
s:book .	@L:^P
s:book :	@MAIh
s:book for	HN?Hd
s:book free	DO<?g
s:book from	CODh9
s:book in	<N8ae
s:book is	SMF@X
s:book midnight	FLBEa
s:book on	JHS8T
s:book the	VMC0]
s:book {x}	VD0NR
s:book ⏎	TJ9aE
s:born {x}	DK=?l
s:born ⏎	<E6ZU
s:bought ⏎	UGi=4
s:box ¤	@?ELe
s:braai r	EL>Mg
s:brac #	=aDKE
s:brackley ⏎	6KOOj
s:branch {x}	KNFKa
s:brandt ⏎	?HaAL
s:bring account	lNBF5
s:bring on	7KC^P
s:bristol #	@MSLS
s:bs #	@MSLS
s:buchbar noch	GNFKa
s:buchen :	5gGF;
s:buchen am	f@HM;
s:bundle ⏎	EL]a4
s:bursary year	,JFLs
s:bursary ¤	=NMOc
s:busines ¤	AKLOc
s:busines ⏎	^G=IK
s:but do	dNID>
s:buy pay	@M?Jd
s:by #	^G;?L
s:by .	-INIe
s:by :	SF96[
s:by ;	SLA3^
s:by ?	:NLBg
s:by am	4IRg<
s:by and	]F?JL
s:by bank	OH<;e
s:by before	XLB=Q
s:by board	;K<7o
s:by by	oMDA2
s:by debit	,a@9Z
s:by eve	WLF<P
s:by in	^LG=H
s:by month	iLBI8
s:by no	hNJ=<
s:by of	YH5DR
s:by on	:[F@b
s:by or	YD;GM
s:by please	;KGEi
s:by pm	aI2^;
s:by registry	VML=R
s:by so	7LHGh
s:by term	aKF?M
s:by the	fOKB<
s:by to	eLF@B
s:by transfer	5H=Bo
s:by until	KLL<a
s:by you	aO:b<
s:by your	=KaX@
s:by {x}	SDL,V
s:by ¤	bCHGB
s:by ⏎	T6'9g
s:c #	fP<7@
s:c date	GNEJa
s:c ⏎	?J<]P
s:ca #	@HTMV
s:cad :	CKIMa
s:caduff .	HJCHa
s:calendrier mise	BJLLa
s:call #	NL^=C
s:call .	>LBCd
s:call before	@N=M^
s:call by	9NGa[
s:call it	aJ:>M
s:call the	hKZA3
s:calle #	>NWHP
s:came on	+I@Bv
s:can and	DNo>1
s:can be	7LLVQ
s:can collect	VGE=Y
s:can from	:NHFm
s:can get	aMD>M
s:can have	mNG?3
s:can it	bGEHK
s:can on	6Jd:Q
s:can paid	iM7J9
s:can put	8NX]B
s:can seen	CKFBa
s:can send	aNG=E
s:can spent	@NPCW
s:can the	NII0^
s:can this	6KDaN
s:can until	=N:ZS
s:can used	-@X4Z
s:can without	:MRL^
s:can you	;L_CN
s:can your	XE=CV
s:can't it	BL@YX
s:can't them	AMK?a
s:cancel #	<LMD^
s:cancell direct	R:HH^
s:cancell you	>N8>l
s:car ⏎	DG8Hi
s:card #	BTY8N
s:card .	VM[D=
s:card :	DHlI4
s:card be	Z_LH:
s:card by	1C:ad
s:card card	NO=Md
s:card file	Y[@J;
s:card is	aI>JK
s:card no	^O_A:
s:card on	cA<DJ
s:card paid	@NQGY
s:card the	W?YFH
s:card three	?OGOd
s:card to	PM[;Q
s:card until	NNgM:
s:card you	RLfB<
s:card {x}	;Da9X
s:card ⏎	>MbGL
s:cargará su	WX<DF
s:carol candlelight	DLA<f
s:carry baggage	BIGKa
s:cash card	^J?=N
s:cash no	FNHMa
s:cash on	>L=Dg
s:cash receipt	DKGGa
s:cease be	>LiD6
s:certificate #	;Gc=F
s:certificate be	>L^Y:
s:certificate in	NNgM9
s:certificate the	@JRFS
s:certificate valid	JMeF>
s:certificate your	BHrC/
s:certify the	>KXFX
s:chang #	<K>]W
s:change #	4H>8t
s:change you	]M;TM
s:change your	BM=ZZ
s:charg #	Gd=?G
s:charg .	=KMLc
s:charg :	0ID>r
s:charg by	hIOM9
s:charg on	a];K<
s:charg owing	@ILNa
s:charg the	.F;Gr
s:charg to	@IHMd
s:charg your	7aVAJ
s:charg {x}	Y>:EU
s:charg ¤	hCJO9
s:charg ⏎	c8-YE
s:charge #	Jb57M
s:charge .	FL>Da
s:charge card	.dFLN
s:charge for	DOECe
s:charge the	iJEa,
s:charge to	<OeM7
s:charge ¤	g9>AD
s:charge ⏎	XJ9BX
s:check #	9GFKl
s:check :	OGcH>
s:check are	AKLNa
s:check be	9JBHj
s:check is	BC0aV
s:check on	7_7JV
s:check out	THV@K
s:check room	CJCDe
s:check the	MLH=Z
s:check {x}	gI09V
s:check ¤	]FF?I
s:check ⏎	=IZU>
s:cheque #	?aIGD
s:cheque .	=NEMg
s:cheque {x}	dLEM>
s:chf ⏎	YK=CQ
s:choir ¤	aLLK=
s:choose new	AHKc<
s:chose pay	aNNO>
s:chp ⏎	@JGGd
s:christma on	>NIWY
s:circulation {x}	IO@Mc
s:claim #	2C6<z
s:claim .	LN@N_
s:claim :	FJO?[
s:claim the	;MC@h
s:claim your	?@OaL
s:claim {x}	FCDAj
s:claim ⏎	IMHFa
s:clas :	7Mf?D
s:clear #	^J>CQ
s:clear by	sJ<;1
s:clear {x}	;MDKi
s:client #	UM=MV
s:clinic ⏎	BJAaG
s:clos #	OJ65i
s:clos :	9J3_S
s:clos book	vL89*
s:clos for	RF?_<
s:clos on	0JWHX
s:clos the	]L;<O
s:clos {x}	8K7ag
s:clos ¤	:LHMg
s:close busines	RER?P
s:club the	OM@CX
s:co #	]<V;H
s:coburg #	=OIOf
s:code #	3E%3~
s:code until	MN=Kc
s:code ⏎	SE;Ia
s:collect #	P[?KG
s:collect by	<V@]P
s:collect on	[aGC;
s:collect the	@aICO
s:collect you	9G?^T
s:collection for	=ABHg
s:com #	bL>:F
s:come .	KNDFa
s:come a	7IYYF
s:come an	<JSBU
s:come by	MIH@[
s:come for	]H?UB
s:come its	4Ea8G
s:come of	Pe;G;
s:come on	L<L1Y
s:come the	FBh.H
s:come thursday	bK;=G
s:come to	TMZ@F
s:come you	fODG;
s:come your	aE3?K
s:come {x}	RL?YJ
s:commenc {x}	?MkL6
s:company the	=LCGd
s:compensation #	5KEGl
s:complémentaire ⏎	5HKLl
s:con #	dKIN<
s:concert the	BKL8h
s:confirm the	<MJGd
s:confirm ⏎	;CBIj
s:connection is	^J>LG
s:consent the	>I?=h
s:contract #	:JgH;
s:contract :	FLfM;
s:contract date	>EaGC
s:contract for	=MhH:
s:contract it	@NfK;
s:contract the	DK<Jd
s:contract to	_M6^E
s:contract your	@LmK3
s:contract {x}	KO7Lj
s:contrat #	JNCMa
s:contrat n	BL5Kk
s:contribution #	baBD-
s:contribution ¤	PF>IW
s:contributo #	@MLM_
s:convenu réglez	bMMN>
s:convenu vous	7LLMh
s:copy the	@OE:h
s:copy your	ENV_=
s:corner ⏎	JLHCc
s:cost #	S<I5T
s:cost .	a=>YD
s:cost this	<bKLB
s:cost ¤	6^JLZ
s:cotisation #	oHII1
s:could be	EMCHd
s:could have	BMG?d
s:could it	eM;>I
s:could on	9LELi
s:council #	kGCL;
s:count receiv	YLKZ:
s:coupon that	fOHH:
s:course on	FNAJd
s:course physiotherapy	ALI=h
s:court its	>NLKd
s:court ⏎	@ITCX
s:cover #	D^aN8
s:cover :	BGd<@
s:cover at	>MHJa
s:cover frame	IMeK:
s:cover out	ANEMa
s:cover the	_MYG<
s:cover to	9LgA>
s:cover until	CLAHa
s:cover was	HO9Nh
s:cover your	3HaEI
s:coverage :	>F]FG
s:cr #	<II=f
s:credit #	D=8El
s:credit .	aIVF?
s:credit of	IOELa
s:credit on	PJ:LX
s:credit the	hOFD:
s:credit you	BLEHa
s:credit your	2ADGo
s:credit ¤	>DaGZ
s:credit ⏎	@IEId
s:creditor amount	BaJHB
s:crouch mrs	JK?Lc
s:cs date	@KCHc
s:cs ⏎	@KADj
s:current :	?IUKW
s:current due	gMON9
s:current statement	ILFLa
s:customer #	_La?<
s:customer .	_N=LF
s:customer :	AM;Lj
s:cut and	_J8;c
s:cut for	DLGEa
s:cut on	BK?Je
s:d #	AKK;a
s:d b	=J)Ax
s:d pringle	IMAMc
s:d ⏎	:EP?Z
s:d'expiration de	?HKE[
s:da entro	^G=?O
s:dagteken ⏎	HOHKa
s:das #	G^0>Q
s:das am	>IaHC
s:das ist	HJEGa
s:das von	8KLNh
s:das wird	=DCJg
s:data :	GL@Ic
s:data of	EG>Ga
s:date #	H<a6M
s:date .	VH:HQ
s:date :	V?Q%U
s:date amount	5IKLm
s:date birth	CK7Ey
s:date charg	CENNa
s:date commencement	CL4Jo
s:date de	bJCI@
s:date debit	DGLLa
s:date detail	BJLKa
s:date due	aGCHA
s:date examination	GNCGa
s:date expiration	<GZDL
s:date expiry	6D{B'
s:date fine	aNJH@
s:date hire	GNDLe
s:date issue	aA8;[
s:date maturity	5KYEP
s:date notice	MOCMa
s:date offence	AMEMd
s:date on	>NALi
s:date page	aGCHA
s:date paid	eLA9?
s:date payment	cA?BB
s:date registration	=M1Lt
s:date service	?L:Ie
s:date statement	BMJMa
s:date the	[I?WB
s:date this	GKaAD
s:date time	?MDBi
s:date to	:J:?l
s:date your	9K>@n
s:date {x}	Y@^9B
s:date ⏎	jLRH4
s:dated .	TJ:?^
s:dated amount	<MLOe
s:dated for	fNNX7
s:dated of	FLAJb
s:datum toelat	ELBDc
s:day .	6J2:t
s:day :	?L4Ar
s:day a	AM:cF
s:day day	AGF:f
s:day fri	GKL<d
s:day pay	UKE=O
s:day payment	JD?>a
s:day saturday	FOJ;d
s:day school	DNBId
s:day the	a@E.W
s:day to	ZM@CT
s:day travel	=K_EI
s:day us	6JOO[
s:day we	@OHaE
s:day which	GL<aN
s:day {x}	6I=S^
s:day ⏎	E@QAY
s:days #	6JYI]
s:days .	AId7C
s:days :	bN_K7
s:days grace	bIHC8
s:days it	?OKJb
s:days out	_M4HL
s:days pay	^MD[1
s:days so	hMHN9
s:days that	bJN@=
s:days the	1K^?W
s:days this	kLCH6
s:days to	dOKM?
s:days you	QLTV9
s:days your	LL<aO
s:days {x}	bF-;R
s:dc aeaf	qMHM/
s:de ?	DI>UU
s:de anos	<CfB=
s:de avant	OL7PS
s:de calle	>MaHD
s:de comunidad	YLB@O
s:de concedida	BHHIa
s:de de	4G8^Z
s:de del	[H^H;
s:de est	<IWSL
s:de faire	bKGCA
s:de le	_HZ5;
s:de n	>KU;[
s:de op	7Ia@N
s:de part	aMFMB
s:de sr	EL@Md
s:de van	C=QdB
s:de ¤	MG",a
s:de ⏎	?W="f
s:deal on	DKbLA
s:dear and	>HH^M
s:dear of	?MT?^
s:dear parfitt	LL<Lf
s:dear the	>L8Ck
s:dear vashti	fEII:
s:dear your	5FoG6
s:dear ⏎	(F:Sj
s:debit #	KfHH9
s:debit :	WVGZ;
s:debit cheque	BaJHB
s:debit runs	6aRBD
s:debit the	acFH5
s:debit we	>WMLR
s:debit your	MdE??
s:debit ¤	T=FHS
s:debit ⏎	,l[72
s:december ⏎	@IV<Y
s:deduct your	[kDL/
s:deduction amount	jGMN5
s:deduction the	LM=<^
s:del #	eIFC=
s:del .	1E4Vc
s:del :	a<<=I
s:del ⏎	E[[5D
s:deliver your	EJJDb
s:delivery #	CKCNa
s:den .	MF>=]
s:den am	?aFHG
s:den bis	FAc<A
s:den ihrer	KK=Jc
s:deposit #	T?IYG
s:deposit :	IF1:h
s:deposit be	<HE>h
s:deposit the	dNFE<
s:deposit {x}	>MB_J
s:deposit ¤	S@:3X
s:deposit ⏎	bKCDA
s:der am	YW;d5
s:der bis	WI??R
s:der ist	iG?F7
s:der kommt	>B86l
s:der vom	@L:Ah
s:der von	bIGIA
s:der wird	1aGJN
s:der wurde	<F82l
s:dermot lovely	JOJe;
s:des de	FGEAa
s:des en	BJLLa
s:des le	=LF@g
s:description amount	5ILLk
s:description payment	DEONa
s:detail in	DLDFb
s:detail ⏎	GNCKa
s:device #	ALaOB
s:di #	]K7@M
s:di ferri	cBIG?
s:die #	@=DJj
s:die :	HGD9_
s:die am	@=7Tb
s:die ihre	INeJ;
s:die ist	UC^9A
s:die vom	FM;Gj
s:die wurde	CNHOa
s:die über	>NLNc
s:diese bis	RJ7ZJ
s:difference #	QJC?T
s:direct .	U>AC_
s:direct :	>QKGW
s:direct by	@GHaJ
s:direct from	M?LMa
s:direct of	8<IKm
s:direct on	5SAYV
s:direct ⏎	M^^J5
s:dividend #	8NKGj
s:do .	IL?aR
s:do before	OL6c8
s:do by	dL>D=
s:do have	7N>@j
s:do three	CNHJc
s:do ⏎	YJ@;V
s:dob ⏎	<@M7g
s:doc .	CMDKc
s:document #	ANKOb
s:document :	@I7[T
s:domain expir	=FaAC
s:don't it	<Ma>I
s:don't the	:ND[]
s:don't to	@E:;h
s:done the	4JfCC
s:door #	;LS>_
s:door .	dMNO;
s:door the	EOGKa
s:dose :	?L>d>
s:down #	cNG;D
s:down the	eJN==
s:dr .	;E=<j
s:dr retir	HK?Ha
s:draft {x}	BNLOa
s:draw on	;MCaR
s:drei bekommen	;MMNe
s:drei überweisen	eMNN;
s:drop your	?J[IL
s:du :	<aZ@F
s:du soit	eL@FA
s:du ⏎	aDT7?
s:due #	aL.NB
s:due .	S>:9a
s:due :	m:"c+
s:due be	8H5:p
s:due by	@OLF^
s:due later	EMa9S
s:due of	1K@?s
s:due receipt	oMF94
s:due renewal	9Fa;M
s:due rs	jNME7
s:due you	8C71s
s:due your	2?4Nk
s:due {x}	28Jcb
s:due ¤	M^B.N
s:due ⏎	V;;4R
s:dû la	aLINA
s:dürfen die	aMNO@
s:e .	XA/<Z
s:e by	UMC]9
s:e until	4GVJa
s:e ⏎	EJE=e
s:each .	RES;R
s:each on	>HCGd
s:each the	YY;@G
s:each these	bFGMA
s:each ⏎	[W=BH
s:ee ee	<GA?i
s:eerste :	?KBCh
s:effective :	5GHBf
s:effective to	MNmL3
s:effective ⏎	DDg;;
s:ein #	SMZH=
s:ein von	a@EGD
s:ein ⏎	DKGFc
s:eingang kündigung	KK=Jc
s:einspruch bis	EKDa>
s:el .	UH4:a
s:el ante	WM>8S
s:el de	3@U:_
s:el del	Q:>aA
s:el se	B_;BZ
s:el y	TL3?]
s:el ⏎	U@Y/J
s:electoral :	HKCBd
s:employee :	JN@Mc
s:employment ⏎	=HaCL
s:en :	Ma6aB
s:en cuenta	VW96M
s:en el	7C5;n
s:en le	TJ>AS
s:enclos and	@OEf;
s:enclos so	bOKJ>
s:end :	7E_DF
s:end january	fOCK;
s:end the	bJ7DU
s:end your	DMcN=
s:end {x}	7LnA7
s:end ⏎	]Af90
s:endet am	XEN<M
s:ending is	GMcN>
s:ending on	XU1HL
s:ending paid	@ILNa
s:ending will	=TTNQ
s:ending ⏎	[JaG=
s:ends #	5Jf9F
s:ends {x}	_B><N
s:ends ⏎	a:[C@
s:energy ⏎	CNFJa
s:enough the	AN@Jc
s:entre {x}	?L>[Q
s:entro {x}	UG:9a
s:es .	8J@Mb
s:es bis	4GJYT
s:est .	2H;9q
s:est au	?MAFc
s:est jusqu'au	HLcF<
s:est pour	GNHEa
s:estimat :	?IT<[
s:estimat voucher	bMGF>
s:estratto ⏎	:DLLh
s:están en	=MMMd
s:et ⏎	@L=Ij
s:eur .	aF@AG
s:eur am	=LFGe
s:eur die	UH?JP
s:eur wir	G?IJ_
s:eur ⏎	_E5:N
s:euro sarà	@MLM_
s:euro wir	VYIE=
s:euro ⏎	JD6Oa
s:even with	LMJ;f
s:every .	@MA?g
s:every from	GODKc
s:every you	aMA:N
s:example register	IMT=Z
s:exces #	EI;Ja
s:exhibit #	FJ@K_
s:expect in	;MECf
s:expir :	@NGLa
s:expir of	GNaN?
s:expir the	4LjE=
s:expir {x}	HN9Mg
s:expir ⏎	RJa?F
s:expiration :	@FgE<
s:expiration d'expiration	?HKE[
s:expiry :	;EbAB
s:expiry {x}	;E0El
s:expres out	GKHIa
s:f #	6GHKj
s:f :	aJaC:
s:f ⏎	DKCJb
s:factura #	;JAFj
s:facturación del	EOFKa
s:factuur #	?GCGf
s:fahrzeug kombi	B@R<V
s:fall be	aNXI7
s:fall on	dGT>:
s:familie #	?JYDO
s:familie ⏎	?J?Jf
s:family #	BMH@h
s:family ⏎	SC>6[
s:farm ⏎	HMaFA
s:fattura .	?NFLe
s:fecha cargo	UV>;H
s:fecha emisión	@FB@c
s:fecha la	9MDGj
s:fecha nacimiento	@H@:h
s:fee #	N9L.Y
s:fee .	aJ7GO
s:fee be	cJ7X4
s:fee clos	cLEK=
s:fee due	LLJ=X
s:fee of	hJCJ;
s:fee the	@M?Df
s:fee you	=IB@i
s:fee ⏎	_A8BI
s:fees #	kJGF7
s:fees mila	bJMN>
s:fees payable	cNMM=
s:fees the	E^>=L
s:fiesta register	JN>Me
s:file #	TNE=Q
s:file return	6KCVX
s:fill the	DOHf:
s:final :	aJAFF
s:final for	hI@Z1
s:final is	b]XG/
s:final on	VC9CV
s:final ¤	>XBEZ
s:final ⏎	CLGJa
s:finanzreport .	EKELb
s:fine #	SF<@R
s:fine ¤	hOGL:
s:finish on	;MUEU
s:finish the	aHZD@
s:finish {x}	ba4I=
s:fire on	AJ8?j
s:first #	a]7F;
s:first :	g<B=@
s:first at	Ta63P
s:first certificate	BIb?@
s:first course	CLEKa
s:first cover	BLDMe
s:first due	AIOLa
s:first expect	0IJaO
s:first free	A?SDX
s:first given	FLJAa
s:first in	CIC;e
s:first is	IJ?Da
s:first of	V:D:X
s:first on	^SE8I
s:first to	?NJLd
s:first with	@IBFd
s:first {x}	[UK(G
s:first ¤	aAHHD
s:fitt #	<MH>f
s:five .	QLcC:
s:five and	?NSa?
s:fix up	bNFAC
s:fixed of	@LKLY
s:fixed on	EKdN=
s:flat #	ALHGa
s:flat until	@KH_J
s:flat you	[HA6X
s:flight #	BJB?f
s:for !	BDEHh
s:for #	B/_CV
s:for .	G>OCZ
s:for :	mY4S7
s:for ?	;GUPI
s:for a	[MA@U
s:for after	@MCJa
s:for and	fE3SA
s:for before	_M<a:
s:for book	<N^c7
s:for born	INJIa
s:for by	?A.>m
s:for christma	aMJG@
s:for council	>MX=Y
s:for damage	:KB]X
s:for days	?IE7g
s:for due	SL<UL
s:for favourite	>GIA]
s:for final	=_ILF
s:for first	QS7YK
s:for fixed	KNcJ>
s:for flat	WGV]7
s:for free	BJ:Ik
s:for fridge	EIX]<
s:for from	?ELA_
s:for full	HI;g:
s:for gift	=K?@f
s:for half	eG?C=
s:for house	:IUFV
s:for in	bNE^7
s:for is	gBGN<
s:for late	OLeE>
s:for leave	JOEIa
s:for loft	EM<Ce
s:for made	>ODIc
s:for month	<9k+N
s:for new	8G4aO
s:for notice	FM9Hi
s:for of	dFL9?
s:for period	5HPCa
s:for price	?K2Bp
s:for quarter	XH?DN
s:for review	MM:h1
s:for roof	jMLO7
s:for runs	_G@EO
s:for school	XKkC/
s:for season	7JaZ?
s:for service	@M:=o
s:for so	GJACd
s:for spring	aBGCE
s:for support	IKCEa
s:for tax	9MAFk
s:for term	<KF^L
s:for that	CI?TZ
s:for the	WG+YP
s:for this	TNG^@
s:for time	<M]DT
s:for to	RC<UO
s:for until	UDXY<
s:for up	5KN:a
s:for week	_I_?;
s:for who	6I>;m
s:for winter	AL@Jb
s:for year	<;eIH
s:for you	=NcHA
s:for {x}	0D)Ub
s:for ¤	^E;?K
s:for ⏎	Y85WJ
s:force to	AMdE>
s:ford first	JN>Me
s:forecast you	AM>Fe
s:forgiven the	AMJJa
s:form #	<L:Vi
s:form interest	UNF=P
s:form the	9JFYP
s:form to	HNKa;
s:four :	:KHKg
s:fr #	>LDKg
s:frai #	8NJIh
s:frau caduff	HJCHa
s:frau ⏎	5DP=_
s:free charge	?HJYR
s:free for	EMJFc
s:free gb	:Hn=3
s:free is	5Z_I?
s:free of	1HYBQ
s:free on	BHQ8Y
s:free the	;NB8m
s:free until	9JbAE
s:free week	JM<Jc
s:free with	7=H9c
s:free you	aLEAD
s:free {x}	@N^W@
s:free ⏎	EK0>o
s:fri .	=KIOa
s:fri mon	GIF>h
s:friday .	7J@>m
s:friday monday	HMGFa
s:friend the	9BY@M
s:from #	9=hHI
s:from .	bBFGE
s:from :	gAD4F
s:from account	gR;D8
s:from am	7H;Gl
s:from and	=I_<O
s:from bank	HdHD?
s:from by	WDN[@
s:from card	dL3GE
s:from finish	ANAIe
s:from is	aLdB/
s:from on	p<+6<
s:from pm	@M<VY
s:from through	<IODZ
s:from till	BK5Mm
s:from until	.GJXX
s:from up	]M^C=
s:from {x}	>LL6f
s:from ⏎	Y;c%?
s:frozen ⏎	aM;EG
s:full #	HNH=]
s:full :	?L?De
s:full by	K:EZU
s:full must	kNEE7
s:full {x}	JLDa>
s:full ⏎	;LYHO
s:fund #	cCFDA
s:fund :	b@:LE
s:fund arrive	DI<Fa
s:further our	GOGLa
s:für :	bKDL?
s:für jahr	g@GI:
s:für setzen	aFLMC
s:garage #	cGDM?
s:gas check	KN;Hh
s:gas will	OO@Na
s:gave is	@LgM9
s:gave {x}	KO@Jb
s:geb {x}	GMEFb
s:general ⏎	BIK9e
s:gesamt ¤	gFHK9
s:get #	OD6<^
s:get by	SI58^
s:get free	EM;Gf
s:get from	RK=KU
s:get on	[J^J=
s:get to	]K:NC
s:get us	UOGU=
s:get ¤	ONI<Z
s:gets on	j<>A?
s:gets the	dL@==
s:gimnasio ⏎	@KV?P
s:give from	CMJCd
s:give the	:NRQX
s:give until	gN9?F
s:give ¤	JL@D]
s:go by	9k]D0
s:go into	?KMLc
s:go on	T3L)T
s:go the	eC69F
s:go to	5G7Hq
s:go {x}	bNMM?
s:goes by	FC@Fc
s:goes on	UBU5L
s:goes the	YK;5a
s:goes to	8EO4i
s:goes until	9MUEU
s:goes your	7E8Fp
s:good #	;M8Gk
s:good .	?KR;a
s:good are	VMA@a
s:good to	ACV@T
s:good {x}	LI^6K
s:got on	2LKLn
s:grant :	aMFND
s:grant the	FLoJ1
s:grant to	3Mf=S
s:grant we	ZF8JM
s:grant you	DMgG7
s:grant ¤	?KMOc
s:grave paid	aONP?
s:green #	GLcJ?
s:green ⏎	LJc6>
s:ground of	aNKOA
s:gst #	@M@Ne
s:guarante to	;LgK?
s:guarantee your	@FnH0
s:guten frau	EL2Gm
s:guthaben #	6JGKj
s:guthaben ¤	3D?Fm
s:gültig {x}	AIiA<
s:h #	@LYXF
s:h m	CNBLd
s:h ⏎	4H:g?
s:had #	MAX<Q
s:had for	GaMLC
s:half #	Z@A_>
s:half .	PM>I[
s:half in	gNaE3
s:half on	3JUCa
s:half service	^N?LJ
s:half the	aE;3N
s:half until	<LACd
s:half {x}	JJE>_
s:half ¤	eNLG?
s:hall #	@MAHg
s:hall {x}	ZOG?Y
s:hand #	aMKAF
s:hand at	?M?fM
s:hand on	SL?BU
s:hand out	<NBGe
s:hand the	EIY>W
s:hand to	_M@>M
s:hand {x}	CLE>e
s:handelsrechnung .	GKDJa
s:has be	nD=a%
s:has been	jNAD6
s:has cancell	CN?Le
s:has come	JN^B@
s:has extend	BLfE<
s:has for	5MAYa
s:has free	ANZZ@
s:has in	KJW?P
s:has pay	7NFGg
s:has put	DMAMd
s:has reach	9MF4l
s:has receiv	dK@6E
s:has to	EJ89d
s:has told	?NDV^
s:has up	aCCLA
s:has us	KH=?a
s:has withdrawn	GOBJa
s:has you	gLIK;
s:has your	SKeJ6
s:hasta {x}	MFR@R
s:have #	NE.0a
s:have .	ZLH>Q
s:have be	KKrG(
s:have been	<H?Ig
s:have by	=FOXW
s:have check	fMC>B
s:have cheque	gMG9B
s:have clear	gNAD:
s:have due	>OLHc
s:have for	PO>>d
s:have money	JM<8^
s:have on	?HFUZ
s:have out	XF_9<
s:have outstand	IM9R[
s:have pay	[L57S
s:have the	U?l38
s:have this	GMBIe
s:have to	mNT;1
s:have until	]OTD@
s:have you	<LEJh
s:have your	6G8>t
s:have ¤	YN=_:
s:haven't by	LIP_6
s:haven't or	DMXX?
s:head strategy	HOFNa
s:head to	?M<Kg
s:health to	@NRb@
s:health ⏎	EGGCb
s:hear for	ENHFd
s:hear us	aJ=?G
s:hear you	9JReG
s:heard you	5MhA=
s:held {x}	GNFGb
s:hello !	FNHc?
s:hello .	OPcN=
s:hello ⏎	1DRq3
s:hemo su	6E?Fi
s:her on	MG37g
s:here {x}	WNdL:
s:here's we	HbOL<
s:hereby that	BMFMb
s:herr ⏎	9A[@R
s:het bedrag	RIE?V
s:het op	^D34R
s:het staat	@MLL^
s:hi your	IH^@G
s:hi ⏎	:GPXN
s:hiermit wir	KK?Ia
s:him the	EL>Ad
s:hire #	aC;EQ
s:hire the	;LcGC
s:his on	HG7XU
s:ho #	HNaLB
s:hold on	2LhAD
s:hold the	9LZ;R
s:hold to	8Md>D
s:hold until	YJ*cQ
s:hold us	EMeH9
s:hold you	@I8;j
s:holder you	HNgJ9
s:holiday :	GC9Ke
s:holiday runs	GN;Nf
s:holiday {x}	HOG@d
s:home #	^N>?J
s:home book	@NcBA
s:home is	?MGCa
s:home on	?KPYS
s:home your	9K@a_
s:home ⏎	@HMaC
s:hospital #	ZL=BK
s:hospital ⏎	HNGCb
s:hour #	@KGHe
s:hour ⏎	@ZL?X
s:house #	;JFKb
s:house the	]DW@A
s:house ⏎	TJ8SS
s:höhe #	OID@Y
s:i .	Y^T=7
s:i have	OODa7
s:i it	bMG@D
s:i my	aMGEF
s:i need	BNa=P
s:i to	:NDIi
s:i you	0KUAh
s:i your	SJ<:a
s:i ⏎	9Da[@
s:i'd it	nM=<9
s:i'll it	=NJIb
s:i'll the	?NHGc
s:ich um	eMF<D
s:id #	-HK;l
s:id .	JNCKa
s:id de	GKAFd
s:if #	[L9<Q
s:if after	ZD>DM
s:if book	8KB;k
s:if by	VD@h4
s:if can't	=N<h>
s:if cannot	dOJ>A
s:if come	aOH@D
s:if could	tL:7,
s:if do	EM6aO
s:if don't	1KkP8
s:if haven't	JFbFE
s:if is	[EU=E
s:if look	DM?d<
s:if need	AP>fI
s:if order	;L79o
s:if out	iJ>;;
s:if pay	fNHB:
s:if rather	UO]D<
s:if receive	cOMN>
s:if ring	BOMGa
s:if sign	DNG@b
s:if think	IOFd;
s:if want	;NbN=
s:if ¤	uNKD*
s:ihnen ¤	4KFLk
s:ihr #	[LZH>
s:ihr :	9G<?h
s:ihr endet	BD^Z;
s:ihr ist	ENgB5
s:ihr vom	LN=La
s:ihr überwiesen	AHHBd
s:ihre #	NKhE6
s:ihre .	>K:aV
s:ihre am	bL9IB
s:ihre bis	]JHK?
s:ihre für	m:8F3
s:ihre ist	3IZZG
s:ihre vom	>JLBa
s:ihrer vom	KK=Jc
s:il abbonamento	=GV;T
s:il ⏎	OC7<a
s:im #	BHFFd
s:importe #	a68@G
s:in #	+C:Yc
s:in :	k@2+C
s:in account	B@Y5]
s:in and	KJkW2
s:in area	JNHAd
s:in at	CMD<e
s:in ballot	@LHK^
s:in bank	,<:4{
s:in before	9OX>X
s:in begleichen	aMNO@
s:in bite	jFKL8
s:in by	nDZB1
s:in card	OOK?Z
s:in case	RKS?P
s:in draw	>LFIg
s:in envelope	cMFR9
s:in from	<M:Io
s:in go	gG>@>
s:in hall	ENW8[
s:in hand	ZLB_6
s:in house	RNZZ9
s:in hut	cNHC?
s:in installment	eHHM?
s:in is	@MaED
s:in library	JPN?c
s:in mail	7MF=k
s:in month	YJC?P
s:in name	ALia3
s:in of	QJU7a
s:in office	[K=NL
s:in on	?B18q
s:in part	VF7FR
s:in payment	eHMN<
s:in phone	ONI?[
s:in post	6LD@n
s:in road	IM5Gj
s:in so	S=LOT
s:in street	CM8Ck
s:in the	jJ49O
s:in time	<M@9l
s:in tin	]NLY8
s:in to	=LKRW
s:in until	'BYLO
s:in up	:LP=X
s:in von	ZG?>O
s:in wage	:NLMe
s:in week	aLH:Q
s:in whereof	CMFGb
s:in will	XLaB:
s:in with	9M[XK
s:in year	>N7Jn
s:in your	cCR;@
s:in zone	?N=Cf
s:in {x}	TGA/]
s:in ¤	kLK:=
s:in ⏎	M>6Ka
s:inc ⏎	AKFKb
s:incident ⏎	EL?Id
s:indemnison #	7LLMh
s:inkomstenbelast te	dMNO;
s:inkomstenbelast teruggaaf	<KMOd
s:installment #	e<@KC
s:installment automatically	@JKNb
s:installment ¤	dJBNA
s:instalment #	h1?E?
s:instalment be	*ZCDe
s:instalment date	aHNN@
s:instalment of	P@>DU
s:instalment on	<NKLe
s:instalment ¤	_WBH@
s:instead {x}	UN=JX
s:insurance at	6K]GJ
s:insurance your	JMoJ1
s:insurance {x}	KOpL0
s:insurer pay	BMDFa
s:interest #	]IZJ>
s:interest %	aJUK7
s:interest added	>MIEb
s:interest file	UNF=P
s:interest for	GN5Kk
s:interest to	;L9Ik
s:interest {x}	ANEIe
s:interest ¤	@KKPc
s:internet #	BNDJd
s:into account	&B@ak
s:into bank	?HLBd
s:into on	:K<In
s:into pay	GEKOa
s:introductory on	DLaMB
s:inv :	BLCGb
s:inv ⏎	ZFF>K
s:invoice #	gA0<B
s:invoice :	^D;5N
s:invoice date	ALFIf
s:invoice due	.KI@s
s:invoice for	?NLLc
s:invoice on	aJKN@
s:invoice {x}	]K:;O
s:invoice ¤	6GMNk
s:invoice ⏎	D@=6d
s:ip server	BKJNc
s:is !	GE/8k
s:is #	z,"+;
s:is .	UX?[C
s:is :	_AA6M
s:is ;	&_8Qa
s:is a	9Da6[
s:is after	4E_S[
s:is again	JM@QW
s:is and	OY@6Y
s:is as	YH]H>
s:is at	iEX3.
s:is back	PG3aH
s:is be	~E,.+
s:is before	LD)3d
s:is by	c]MM#
s:is clos	:MF?j
s:is due	eLIK=
s:is for	H4a,T
s:is force	>KT@Q
s:is from	]9#3c
s:is good	XEH<P
s:is here	?LXJT
s:is if	aMB<S
s:is in	fA9>J
s:is its	;HA?k
s:is off	6N@Il
s:is one	9KhI<
s:is only	>NP@V
s:is or	XL=EV
s:is paid	cLEJ@
s:is place	>MUGR
s:is say	aNWH?
s:is so	fL[63
s:is the	^D?IK
s:is through	UKfE9
s:is till	MKV9M
s:is to	>>a"]
s:is tot	5AK1a
s:is unpaid	cNEJ=
s:is until	I@XHM
s:is up	F@s58
s:is will	<bKLB
s:is with	OD?;^
s:is within	dMCHB
s:is your	9A@=j
s:is ¤	FI@G]
s:is ⏎	/?U0d
s:isn't by	lM56E
s:issu :	DJQ@V
s:issu expiry	OP;Of
s:issu {x}	fD[B7
s:issu ⏎	fDQ6D
s:issue :	>KDJa
s:issue de	<F=Cc
s:issue {x}	aIVB?
s:issue ⏎	PFa;G
s:ist zum	FLNa@
s:ist {x}	8Kc;F
s:it .	@H9aS
s:it a	]Ma7A
s:it arrive	?NFFa
s:it at	MK:WM
s:it be	G:^"W
s:it before	fLa54
s:it by	bA%QD
s:it due	CMEBd
s:it for	]Jc9:
s:it from	<LW?Z
s:it good	BMR>a
s:it here	cOFAB
s:it i	?NZIT
s:it later	dM6P:
s:it made	cL[J7
s:it me	mND5:
s:it monday	DN?>f
s:it no	HL68g
s:it not	>O^;Y
s:it now	aM>a>
s:it on	7TW,[
s:it or	ZMD3P
s:it paid	eOIK<
s:it so	COJbA
s:it take	MD<VW
s:it the	EB)aa
s:it to	SGX8O
s:it two	IOaGD
s:it until	RLZ;N
s:it us	LK/aJ
s:it we	aM;^4
s:it with	VFQW@
s:it you	hN??=
s:it your	P+@PY
s:it {x}	8CLYX
s:it ¤	^K<6S
s:it ⏎	ZBZ0H
s:it'll in	9FC=k
s:it's by	cOEH?
s:it's in	bLGAB
s:it's on	7Id?G
s:it's until	:LV>T
s:its .	@MaFS
s:its and	@LHJc
s:its by	GJ<QY
s:its on	I=S1R
s:jahresbeitrag #	JaHJ>
s:jahresbetrag eur	cHKI>
s:jan #	fLHJ;
s:jasmin geboren	IKFIa
s:je is	:D17o
s:je ⏎	9EHMh
s:john ⏎	AMAIe
s:julie ⏎	LL<Lf
s:juror ⏎	DM@]J
s:jury on	LOBKa
s:jury ⏎	GM6aL
s:just #	@KGJb
s:just nudge	IOfE;
s:k ⏎	9H]9O
s:katz :	@K9Bk
s:keep the	QJa@A
s:kein erteilt	aJIEE
s:kg r	@MEOc
s:kids free	FLACb
s:kindly by	JJHa7
s:kindly it	gOKK<
s:kindly that	TOaD>
s:kindly this	_MFT5
s:kitchen {x}	AOIaD
s:kl ⏎	>J]DH
s:know number	RM<]J
s:konto .	>]D?Q
s:kontoauszug #	DJHIa
s:kraftfahrtversicherung .	JNEKa
s:krijgt #	8JECf
s:ksh .	IN;Ae
s:ksh {x}	dJDL=
s:ksh ⏎	]C27P
s:kundennummer #	<BR@U
s:kyle born	IIBGf
s:können bis	@KY[8
s:l d	JNCNa
s:l ⏎	DMEIa
s:la .	7IUYK
s:la :	2J?@q
s:la ante	XK9QI
s:la de	d;[O5
s:la del	BI0<n
s:la disdetta	:I9;i
s:la el	cJ9BC
s:la le	[KYJ?
s:la olmo	@MTFR
s:la patente	HL1Ip
s:la que	?MBHc
s:la se	VH=;]
s:la sera	7a86[
s:landlord the	MHX@N
s:landlord until	CN?Fd
s:landlord you	@OBNf
s:lane :	BPKLb
s:lane ⏎	UL;aI
s:las empiezan	EKBBa
s:last !	aKA@M
s:last #	LaEL<
s:last .	POcJ:
s:last :	H@S)Y
s:last at	FM<Be
s:last by	VG=1X
s:last day	G=j7>
s:last for	b6L_5
s:last increase	<KKKe
s:last is	PIa@@
s:last of	T>['H
s:last payment	DaUN?
s:last receiv	9I>Jm
s:last to	J@Kl8
s:last was	8I6Cp
s:last with	7K]ZA
s:last without	cMHE=
s:last work	FL3Ap
s:last year	?M_CK
s:last you	XN_B:
s:last your	7Eb;H
s:last {x}	LEaR<
s:late :	aNF?G
s:late of	eIFK=
s:later the	hLG?;
s:later {x}	=LBS^
s:latest .	7HF?k
s:lawn ⏎	DC=?e
s:le .	U>T?O
s:le accreditato	@MLM_
s:le de	USZ2D
s:le el	:L<=h
s:le et	PJ<YM
s:le la	5LB9p
s:le que	bN?<B
s:le sera	9G:]O
s:le versement	@MFAf
s:le ⏎	D:QTQ
s:lease is	=KaJE
s:lease on	DLgI<
s:lease the	<JREV
s:lease up	?IZCL
s:lease your	CKkK6
s:lease {x}	UK2aE
s:lease ⏎	GK:Jh
s:leav account	t?@I,
s:leav bank	dBBX7
s:leav on	.HV;a
s:leav {x}	IM@=g
s:leave :	CLEEg
s:leave by	?Jc?>
s:leave in	fL=9E
s:leave on	UGW7L
s:leave remain	DMdC>
s:leave to	GOGJa
s:leave {x}	=NaHE
s:ledger #	?LIJc
s:left #	FMcJ?
s:left from	VI8^I
s:left it	@NSJU
s:left the	ZMaB5
s:left your	EMeF>
s:left ⏎	8Fa5S
s:les de	[G94Q
s:less #	<NRaL
s:lesson on	SMW>L
s:lesson ¤	DJ<@h
s:let have	TG#[J
s:let know	#Ia_5
s:let office	COBaB
s:level at	fL=6F
s:levy #	fJGF<
s:levy r	BOLNa
s:levy ¤	gHKL:
s:licence #	;Hj6=
s:licence b	INaI@
s:licence be	GLaG?
s:licence for	aNDOD
s:licence from	ML@Na
s:licence hold	GNaM=
s:licence occupy	FNbH>
s:licence the	3EN=a
s:licence you	HNfD=
s:licence your	HMfK;
s:liebe ⏎	KFDDd
s:lift ⏎	aH33Z
s:limite paiement	bJCI@
s:line #	6@TEe
s:list ⏎	7H;ab
s:loan #	Z>2>Q
s:loan c	aYDL7
s:loan on	8JYIS
s:loan paid	;NHMi
s:lodg the	aD4ND
s:look .	EN[@L
s:look for	IA=4a
s:look it	QE;FX
s:look the	?M?=k
s:look your	6GC7i
s:loopt op	BFaED
s:lot ⏎	WG>8[
s:lovely in	JOJe;
s:lucky .	INFIa
s:m #	HMDBe
s:m on	VMd@9
s:m verhoeven	EEACb
s:m ⏎	TB.aH
s:madame ⏎	:JQJ^
s:made you	XK?]B
s:made {x}	?K^JO
s:mail a	XMB?R
s:mail later	BMIDa
s:make #	;NHGg
s:make by	RMKa=
s:make payment	gMED;
s:mandate cineplay	=BTK]
s:manufacturer's on	MNcO>
s:masern röteln	HNEIa
s:material ⏎	?MMNc
s:matteo ⏎	cBIG?
s:maturity ⏎	7M]IM
s:may have	aOKE@
s:may in	QM:TS
s:may the	:LM^L
s:me #	QK<]H
s:me by	YL=Z<
s:me it	JOJ_=
s:me sat	HOL?^
s:me {x}	BIA<g
s:medical ⏎	LNF>g
s:meet the	JM?Dg
s:member #	@HEGa
s:member :	?E>Ef
s:member the	9NcJH
s:member {x}	FLbX;
s:membership been	>LXHN
s:membership on	VI<=_
s:merci nous	ZH=Z7
s:meter #	YID<T
s:meter ⏎	?LC^I
s:mevrouw wit	JK6Ij
s:mid {x}	HNAHd
s:mile date	GL7Ki
s:mileage #	ENFKa
s:mill ⏎	AM?_K
s:minimum #	UIQ?R
s:minimum is	HNgO9
s:minimum ¤	C:GAb
s:minorée ¤	cMIL?
s:minut on	DKBKd
s:minut the	DMJGa
s:mise circulation	CMAGb
s:mise paiement	BJLLa
s:miss of	iLMN7
s:mois décembre	CMABd
s:mon thu	BM>aO
s:mon ⏎	JJIBc
s:monat wir	@LLNa
s:monday .	9NAAk
s:money #	hNIG8
s:money :	7GAaN
s:money be	8MIKg
s:money by	jME>7
s:money in	bOMD>
s:money the	jMZ</
s:money your	_NH^8
s:money {x}	9J?Ch
s:monsieur la	HNBKa
s:month :	:@WaC
s:month be	_?<FK
s:month first	)h<GS
s:month from	eJXI8
s:month go	<MaHI
s:month of	SaHJ;
s:month on	LeOD@
s:month over	Ba9MX
s:month so	gM@B?
s:month the	,E[2f
s:month your	8EaG[
s:month {x}	cCiK*
s:month ¤	;KFDh
s:month ⏎	^C%2a
s:monthly #	a8>BE
s:monthly fee	;MEMh
s:monthly parasite	FJBGb
s:monthly pass	BJO>Y
s:monthly ¤	M:9LX
s:moodley dob	JIIFa
s:more a	FOHEa
s:motion reach	ENLf8
s:motor ⏎	>IVH_
s:move by	CLO5Z
s:moved on	<L:Fm
s:mr .	C;M9d
s:mr by	>NGf9
s:mr mrs	;BKD]
s:mr the	YN;ET
s:mr your	<IaZ=
s:mr ⏎	:HO9_
s:mrn #	JM>Ee
s:mrs !	?K@Eh
s:mrs .	Jf88J
s:mrs by	9MFZU
s:mrs your	WG@LN
s:mrs ⏎	8HPB]
s:ms your	?NZaD
s:ms ⏎	SGK@X
s:mump #	HNEHb
s:must back	bNPE7
s:must be	iMWD3
s:must canada	?Jc?>
s:must done	ZN?YB
s:must in	uK?9/
s:must left	:Li5D
s:must lodg	=KZa3
s:must out	>KO6[
s:must paid	bI18G
s:must receiv	bJ8S?
s:must renew	DNcH;
s:must replac	?McE>
s:must the	5F#eY
s:must this	YK;QK
s:must with	GG9F_
s:must you	.KX8o
s:my by	iKFT.
s:my on	BNGGd
s:n #	IE<=i
s:n .	HNAKd
s:n osei	XE?HL
s:n ⏎	^@X5A
s:nach :	<IZGM
s:nachzahlung ¤	T6=@[
s:name the	EPKc<
s:natural on	FOeF<
s:nct is	ENdG>
s:nd {x}	NF=ZL
s:nd ¤	7eGFY
s:nd ⏎	aAB?G
s:ne pas	2BCAl
s:nearly .	@NLJ]
s:need #	|FA5%
s:need be	2LeRN
s:need by	fMD<>
s:need pay	>J;?j
s:need ¤	fNFB;
s:need ⏎	NO@Mb
s:net #	)BFKx
s:net .	kIF:9
s:net ¤	;]LMV
s:net ⏎	iB96@
s:new #	V^5BN
s:new .	>LEDg
s:new :	?e2RM
s:new by	KB_<K
s:new for	7]>KR
s:new from	aD9XP
s:new in	7Ca5c
s:new is	Wa89S
s:new ny	eDMK=
s:new of	DK>Nh
s:new on	L;0;l
s:new start	?D[CN
s:new will	0=:@v
s:new ¤	YZKI>
s:new ⏎	?H:;l
s:next #	gADC?
s:next :	XG75T
s:next around	DKALc
s:next come	/F5eL
s:next date	X@a??
s:next day	_I83J
s:next due	,:mS8
s:next is	?B5W[
s:next of	<<]VJ
s:next on	OI58c
s:next payment	j86HE
s:next read	6>:7t
s:next to	[L>5X
s:next will	FH>Kc
s:next {x}	DM<UZ
s:next ¤	W>FKM
s:next ⏎	[N;JZ
s:ni #	BLFJa
s:niagara trip	8FHFi
s:nicht .	MZ1_@
s:niet .	kH@:7
s:night ¤	?KDIg
s:no !	>KFWX
s:no #	D@^2T
s:no .	eC06X
s:no :	lI7C:
s:no after	?IhC?
s:no be	=JSES
s:no date	k@HK6
s:no debit	^bG>:
s:no fee	:MC?i
s:no for	QK>G_
s:no from	@NCGk
s:no in	:NBV]
s:no need	<NC[[
s:no on	FGE8h
s:no than	S@JSG
s:no to	7L@Zb
s:no up	>MOG[
s:no will	<DACh
s:no ⏎	MI1Z_
s:noch zum	AM]=J
s:normal date	?MEMe
s:normally #	BODMd
s:nos #	GNEDc
s:not :	XJbB;
s:not after	/GaBM
s:not bill	DKACb
s:not deliver	9NKJg
s:not for	_Kc@7
s:not in	bOKa5
s:not on	CJ/?q
s:not receiv	aOLI?
s:not renew	ANeK;
s:not so	YN[M9
s:not the	]JPR?
s:not to	@L19q
s:not until	IC7Ee
s:not you	9IaQ=
s:not ⏎	6>CBo
s:note #	@LIKe
s:note the	XN@IO
s:noth pay	1IC@p
s:noth the	<L^IM
s:notice #	BJ8Bn
s:notice .	HN=Ji
s:notice :	JJ0>r
s:notice annual	CKB;i
s:notice for	CNBNd
s:notice the	2IJ<f
s:notice vacate	CNY@P
s:notice you	CMV>Z
s:notice your	?HSEU
s:notice {x}	GO=Lg
s:notice ⏎	OH;;_
s:nous indemnison	7LLMh
s:nous le	:F7dF
s:nous parvenir	eIF@@
s:nous sur	6eKE@
s:now #	gASW2
s:now .	ELE=d
s:now by	JL<:]
s:now it	DMd?;
s:now noth	ENAKa
s:now on	^M?JK
s:now until	dLT>:
s:now ¤	9Y@K_
s:nr #	2B]@R
s:number #	]AO9K
s:number be	DDEFd
s:number date	PIB;W
s:number {x}	UM]<J
s:nummer rond	?L^=I
s:nur bis	>Ia9L
s:nur ¤	9F6?i
s:nurs ⏎	DLaL@
s:ny #	dDOO=
s:o #	aJ5?P
s:o box	FL@Ha
s:objection the	@LDf;
s:of #	YNJ1Q
s:of %	PKP<S
s:of .	SQ6GV
s:of :	I@dIF
s:of account	[]@J;
s:of are	cK.8Z
s:of award	_H3JL
s:of bank	Z>XAE
s:of bill	:OILh
s:of bond	ANGEa
s:of by	QK9aG
s:of card	EMfL<
s:of company	AMI:h
s:of date	.=b7M
s:of days	_E[L:
s:of deposit	aO]H8
s:of due	3JKDn
s:of employment	IO<Jf
s:of euro	bG=?E
s:of expir	8E]BH
s:of finish	ILaNA
s:of flat	9KaIJ
s:of for	XL?FR
s:of grave	aONP?
s:of holiday	IG@=d
s:of is	cDR==
s:of ksh	dLFN=
s:of last	<KKKe
s:of lease	DKAMa
s:of letter	>NcN?
s:of library	aI7:V
s:of minut	AJ?Fh
s:of month	QaF8N
s:of new	;H>aI
s:of old	IMaJA
s:of on	L]f38
s:of parti	:K@Gg
s:of passport	IOX^<
s:of pay	8cDW>
s:of pension	:]DJL
s:of per	cNLL>
s:of period	ZK8L^
s:of premium	AMeL<
s:of rate	?MCNf
s:of receiv	AMLOa
s:of road	aONO?
s:of season	<NHI]
s:of to	<B]?T
s:of until	FK=Ff
s:of was	8@HKm
s:of we	@MhH:
s:of wedd	RJ?GT
s:of will	I@*Yc
s:of you	dOJK<
s:of your	7M<Ik
s:of {x}	a=]5B
s:of ¤	L:>JZ
s:of ⏎	c0]>=
s:off #	BIS;X
s:off card	N80>c
s:off cheque	Y]JN:
s:off direct	BFNLa
s:off electricity	DMGJb
s:off from	AN@@i
s:off monday	JO=Bg
s:off the	_KA@K
s:off you	VJ=9_
s:off your	GM@ZQ
s:off {x}	6J37v
s:off ⏎	9KPPU
s:offer on	JNBMa
s:office later	ZNAW:
s:office on	TNaA?
s:office the	QI;8^
s:office to	JN<_G
s:office your	WH:X>
s:office {x}	5J@=l
s:office ⏎	BL=Gf
s:ohne bis	bJDF?
s:old #	JO:Mh
s:old :	9G,?w
s:old is	aL8BP
s:old ¤	AI>Mf
s:on !	Pa7XF
s:on #	7WHSY
s:on .	F>OPT
s:on :	G<K9_
s:on ;	aC.OK
s:on about	;J==o
s:on account	M8c8F
s:on after	*FL<q
s:on and	RUT0O
s:on back	aJC@E
s:on before	^>FLG
s:on but	dE<4K
s:on by	XG:UL
s:on card	48Y1g
s:on day	iH<<?
s:on equipment	GOFaB
s:on first	e<8Z8
s:on for	UIZ7H
s:on green	:I>Bg
s:on if	>L>]N
s:on it	8GKYS
s:on just	QL@DT
s:on last	.=KDl
s:on list	=N_BG
s:on new	7fG<G
s:on next	WX6<M
s:on not	RH>BY
s:on of	Y7;?Y
s:on on	JaDHD
s:on or	AMEId
s:on phone	DMJEc
s:on roof	?I__5
s:on saver	@LaFD
s:on so	cIX29
s:on statement	YJ?_:
s:on term	OLX;R
s:on that	fO@F<
s:on the	/CMaQ
s:on two	6GBAj
s:on until	)CF3h
s:on van	QK3YN
s:on way	Ba@?Z
s:on window	;LWNT
s:on with	7J_CJ
s:on year's	UL4e>
s:on you	OL8_R
s:on your	]KX:A
s:on {x}	=AKUZ
s:on ¤	lXGF2
s:one .	7LSDd
s:one :	cJ=;K
s:one a	fJAA:
s:one and	EIBe>
s:one by	rLFQ,
s:one from	bL;AF
s:one get	SM>Fa
s:one is	bNIGB
s:one month	HD@F]
s:one on	A?XAW
s:one start	=LaJC
s:one the	<EX[R
s:one to	ZMUL>
s:one you	MMbH<
s:one your	<MaAM
s:one ⏎	NK<@b
s:online ⏎	ENEDa
s:only #	,II<t
s:only a	;LFGf
s:only month	:G>aF
s:only the	^NdD1
s:only up	=KhG?
s:only {x}	AK:@h
s:only ⏎	FMGDa
s:op #	?MaCS
s:op .	YMDY@
s:op ⏎	Q=GLQ
s:open #	2K9Cs
s:open :	?LAaL
s:open at	;MUDW
s:open on	@IUYI
s:open the	4M2Si
s:open until	CMC<d
s:open {x}	MI?i=
s:or #	AF9aM
s:or .	<JB[Y
s:or a	bNFIB
s:or after	QL@DT
s:or by	HD^[/
s:or in	aOHP=
s:or it	dNDG?
s:or the	SK:JT
s:or up	TMc<5
s:or without	<MCVZ
s:order :	6aBAH
s:order acc	BaJHB
s:order be	Y=8=Y
s:order by	?JFOZ
s:order noon	AMJEb
s:order set	UN?ES
s:order the	;JE[_
s:order to	FL>Jb
s:order your	AJeI>
s:order {x}	BBA;l
s:original date	EJ?>c
s:other .	MK?>_
s:other are	_N[H9
s:other has	?NHDc
s:our #	RA;MV
s:our .	HFX4T
s:our :	.HADs
s:our account	gNMM9
s:our at	GK7Cg
s:our by	[H[V0
s:our clinic	GOJh9
s:our for	6J9ZY
s:our from	:LGCh
s:our in	EOaMA
s:our on	EGN;[
s:our open	FNCKa
s:our says	=O@Gj
s:our to	>Jh=<
s:our will	6I?Ao
s:our with	?M:Gi
s:our ⏎	BK;_M
s:out #	4FOk;
s:out .	R]Q<J
s:out date	>HoE2
s:out it	BJC8i
s:out on	@JUIR
s:out order	IM=Nf
s:out the	HC?jA
s:out your	]]"BI
s:out {x}	bF<JD
s:out ¤	>CGKe
s:out ⏎	:F5Nm
s:outside .	?NbCA
s:outside door	DMW<O
s:outstand #	[I=9N
s:over #	9JR]M
s:over last	>K]Y8
s:over s	:NEAk
s:over the	dNMC@
s:over us	OMB>a
s:over ⏎	5KF@o
s:overdue :	DNH9g
s:owe #	^A9@J
s:owe ¤	7GDIk
s:owes #	GK<<a
s:owing #	dJML=
s:owner pay	dNNJ:
s:owner unit	?LIJc
s:oyo resort	FLGHa
s:p #	bKAED
s:p .	I;AWZ
s:p a	HObK>
s:pack #	LM=Nd
s:paga el	fG@?;
s:pagado tres	=MMMd
s:page #	6HEEk
s:page of	S>";a
s:page ⏎	:H:]Q
s:paid #	K:/6c
s:paid .	VA:=V
s:paid :	8FaFR
s:paid after	kN?M5
s:paid by	ZJ.6R
s:paid card	,?3B|
s:paid for	?OKNc
s:paid full	HJeDD
s:paid midnight	dM>L=
s:paid off	aMbD4
s:paid on	^L0NU
s:paid or	eMFF?
s:paid thank	;KGFe
s:paid the	^F+XC
s:paid three	aONP?
s:paid to	@JfDA
s:paid too	<MG?h
s:paid you	WF.TS
s:paid your	3B@Cp
s:paid {x}	CFa8R
s:paid ¤	dIJE@
s:paid ⏎	a@D3N
s:painter on	CNA>e
s:pan #	DMAHa
s:paper the	aN>a;
s:par .	GK@@b
s:par avant	eMID<
s:par le	WGA7Z
s:parent :	DK<@h
s:park #	FIP:^
s:park a	GNB@d
s:park at	>La;H
s:park is	>MWAT
s:park on	@JID]
s:park ⏎	=JBFf
s:part labour	8L^DH
s:part paid	9NNNg
s:part the	VL8[E
s:part ¤	aIAKD
s:part ⏎	Z:A8N
s:participation famill	aHJL@
s:parvenir le	aK>@M
s:pass #	UDW@H
s:pass to	CNHJb
s:pass valid	NObN>
s:pass ¤	a9>KF
s:pass ⏎	>HQ7[
s:passport :	aIZ<<
s:passport on	CKP?V
s:past after	eKBK>
s:patient #	VJA<R
s:patient :	FNDLa
s:patient kavitha	JIIFa
s:patient mr	LMDNa
s:pax ⏎	HNIJa
s:pay #	g2,/O
s:pay :	9G3Ct
s:pay amount	iICA:
s:pay before	OM=;Z
s:pay by	iD@;?
s:pay claimant	kNLH5
s:pay date	eOOO;
s:pay first	T_LM?
s:pay for	aJ:ZB
s:pay instalment	fOLM:
s:pay later	jNLJ8
s:pay of	3HHJl
s:pay off	BFNLa
s:pay on	FB;Aa
s:pay or	ZE@BL
s:pay penalty	gNLD:
s:pay the	VGA0T
s:pay three	cNMM=
s:pay to	d@>HB
s:pay until	7LVGa
s:pay you	PJ@EW
s:pay your	%]><f
s:pay {x}	(I:aj
s:pay ¤	P:;<X
s:pay ⏎	_?7EP
s:payable #	]99TM
s:payable :	<MF@f
s:payable advance	cNKG@
s:payable four	aONO?
s:payable full	fOKL9
s:payable or	WJ@AN
s:payable the	RI>@T
s:payable three	=NMOc
s:payable two	aNLL?
s:payable you	UH<@U
s:payable your	5DAHj
s:payable {x}	:EFJj
s:payer le	QG7=W
s:paying bill	aOLEB
s:payment #	Un409
s:payment .	k?5I<
s:payment :	4167u
s:payment account	p=KF4
s:payment approv	k>EK7
s:payment be	Ea54Y
s:payment by	rF@C-
s:payment date	b3<=E
s:payment due	Eb@?L
s:payment for	d6DLF
s:payment on	-eGIO
s:payment reach	JJH7]
s:payment the	GA?@a
s:payment to	UC>;S
s:payment you	F?97b
s:payment your	KgaI/
s:payment {x}	B=5Sa
s:payment ¤	Fa8UL
s:payment ⏎	f66:G
s:paynow ¤	@J^HM
s:payout #	1?>Fp
s:penalty ¤	fNEJ<
s:pencill in	HOHAe
s:pennine bank	DE=Be
s:pension #	2GJLo
s:pension up	GMALb
s:people .	_N?LC
s:per .	aEaR/
s:per ⏎	WEa=E
s:period :	BL3Mn
s:period amount	=KKMf
s:period charge	DL@Me
s:period on	^KVJ:
s:period the	KH9Ig
s:period to	W@a?E
s:period {x}	HS^=F
s:period ⏎	DH_[@
s:periodo :	VJ=DP
s:periodo del	COHFd
s:periodo facturación	BMBHe
s:periodo {x}	XL>GT
s:permit the	ALgD>
s:permit to	KMqJ.
s:permit ⏎	aN<aB
s:person nur	GNFKa
s:personal .	aM=EE
s:pesa show	YLH?P
s:pet ⏎	Y>P=N
s:phone on	AEBAh
s:phone the	?N=R^
s:physiotherapy session	ALI=h
s:pick from	@J9@i
s:pick until	=L=eB
s:pick up	OK9>[
s:piece #	BIGKa
s:plac {x}	DOGGb
s:place the	PLbX9
s:place to	QK=a;
s:plan #	POa0G
s:plan .	ELaHA
s:plan :	Y55YH
s:plan be	aKFHF
s:plan by	A=5Ua
s:plan next	f;EL>
s:plan on	TDK?T
s:plan you	FL>ZS
s:plan your	JKeI8
s:plate on	DIIKa
s:plazo el	cNKN=
s:plazo ⏎	K<99c
s:please and	;MaLT
s:please before	RL]<=
s:please by	]D75a
s:please in	PNEd4
s:please it	ID.h+
s:please or	TIF9a
s:please sure	cOIHC
s:please that	cM=<G
s:please the	4X=vF
s:please this	eIT9>
s:please us	rE2;D
s:please your	=D]f?
s:please ¤	jFI<9
s:plot :	IK>]T
s:plot b	?K;Bi
s:pls by	cMJE?
s:plus .	>K9?g
s:plus le	S@MLN
s:pm {x}	5L8]O
s:pm ⏎	=K@XT
s:po #	PBW=M
s:point #	>H9?m
s:policy #	;FSFT
s:policy .	5KaIO
s:policy :	<FjA;
s:policy date	?JLC]
s:policy on	7HPAW
s:policy {x}	ZLtK)
s:policy ⏎	BL=Hk
s:pop and	UJ@>Z
s:por ante	aMHa3
s:post back	;ODi;
s:post by	?MGUU
s:post you	@LZ9Y
s:post ⏎	aL@WC
s:postmark later	dNFA?
s:pour période	CMHMb
s:power attorney	EMdL?
s:power be	TM@B[
s:power ⏎	HMDMa
s:premis #	IN9Mg
s:premium #	[DZ@A
s:premium date	aNHLB
s:premium due	SO=DT
s:premium the	VO@M[
s:premium ⏎	a;6CJ
s:prend le	=EZ?L
s:present runs	IOdO<
s:president title	FMCKa
s:previou ¤	1DNOp
s:pric until	EL<Ib
s:price #	8HKG^
s:price due	pIB;0
s:price on	:I9Kk
s:price one	CM?Ce
s:price to	LK>Fa
s:price until	>HLJZ
s:print :	@KC>f
s:pro buchbar	GNFKa
s:promis pay	BOIBa
s:promoción del	EM?Hd
s:provisionnell ⏎	kIKL5
s:prélèvement #	^]HM4
s:prélèveron votre	6eKE@
s:próxima :	;CZ=T
s:pump ⏎	@L9]R
s:purevax vaccine	ILDCd
s:put in	GNHBa
s:put on	aE0SE
s:put right	dNG@B
s:période {x}	FM;Lk
s:quarter {x}	_N=HM
s:que están	=MMMd
s:queda en	cNKN=
s:quote until	>L5Gj
s:r #	kF<0B
s:r .	^K@AJ
s:r adeyemi	5jHF:
s:r paid	?N@Lh
s:r ⏎	TJ73a
s:ra bonfanti	FIBCa
s:ra ⏎	FIDAc
s:rabi #	ILDCd
s:rabi :	@J5aF
s:rabi given	DHI:^
s:ran on	DL9Jg
s:rata il	aLFG@
s:rate #	J<KCZ
s:rate are	?L;Ig
s:rate from	@N>Ng
s:rate the	aM[N7
s:rate your	7IkG9
s:rate ¤	gI@M;
s:rate ⏎	4KPAd
s:rather it	CK<j7
s:raúl sanz	CL>Ff
s:re invoice	=ONHe
s:reach .	bLAFB
s:reach bank	AGIBe
s:reach by	TA)NV
s:reach in	@OKFc
s:reach on	6IR=d
s:reach treasurer	FMBBc
s:reach ⏎	VDg89
s:read #	dJGE?
s:read .	[N^F;
s:read :	FN>Jg
s:read {x}	TL8Aa
s:read ⏎	?E9<k
s:ready collection	_;@7H
s:ready ⏎	@O_FH
s:rebate #	kJFK6
s:recall ⏎	BK>Ea
s:receipt #	>LCAl
s:receipt :	CMDHj
s:receiv #	LD@7a
s:receiv the	XLA^8
s:receiv you	hMLM9
s:receiv {x}	GL=Ae
s:receiv ⏎	.DTE_
s:receive #	BHFIa
s:rechnung #	=F6Bn
s:rechnungsbetrag ¤	cKHK>
s:rechnungszeitraum {x}	JL>Ee
s:recibo #	4KHLl
s:record to	LN>Kc
s:record your	=NHa@
s:record {x}	JO:Lg
s:ref #	5FMCa
s:reference #	fF8CA
s:reference :	AMHKc
s:reference ⏎	GLAIa
s:refill #	=JZCM
s:refund #	<F>8k
s:refund :	BKCFe
s:refund mila	9IMLf
s:refund the	XL>?O
s:refund {x}	>KF?g
s:refund ¤	9GGDh
s:register #	<ND]a
s:register your	OO?Jb
s:register ⏎	KMELa
s:registration a	?JWHO
s:registration on	aJSI?
s:registration {x}	bJgB-
s:reiseversicherung am	AFW@Q
s:releas {x}	4M@Dn
s:relevé compte	CGAFa
s:relevé compteur	AG@Ca
s:rely medical	GOFaB
s:remain #	TGa>.
s:remain .	aL:X<
s:remain force	JNaL?
s:remain until	9KXFS
s:remainder #	OII_7
s:remedio ⏎	JL@Ec
s:remind that	RMbE:
s:reminder {x}	;LMHf
s:remittance #	AINOa
s:renew it	<JSGV
s:renew the	bJXC=
s:renew your	>G_HE
s:renew ⏎	_a<M<
s:renewal policy	LNAOa
s:renewal ¤	jNKK5
s:renewal ⏎	aIIKA
s:renshaw {x}	KKDJb
s:rent #	i=4?B
s:rent flat	FOFJa
s:rent for	eKB>@
s:rent not	KC><b
s:rent the	[F;:N
s:rent you	dMWK6
s:rent {x}	CNJKd
s:rent ⏎	@OKOc
s:rental #	=^>KR
s:rente ¤	@LLNa
s:repartido tres	cNKN=
s:replacement should	AMB?c
s:replacement ¤	eNLF<
s:reply by	AOFj4
s:reply this	GOFa?
s:report :	EL@@h
s:request you	[M@AO
s:request ⏎	:F=>k
s:requir pay	aNMO@
s:reserv you	GOBId
s:resident the	AM:Gi
s:respect the	@OWMR
s:rest be	ANJFa
s:rest {x}	6G>;p
s:restart {x}	dM=C@
s:restmüll {x}	IN=Kg
s:result be	@HFDg
s:retail #	IN?Md
s:retta matteo	cBIG?
s:return #	gIIA<
s:return by	=JCf@
s:return christma	CMEJc
s:return the	TK7NY
s:return to	BI?<i
s:return you	8IB;l
s:return ⏎	EJ[=M
s:rev #	ALEMa
s:ridzuan ⏎	EKGGa
s:right the	OMU9Q
s:rijbewij geldig	JKbG=
s:ring by	>OGaI
s:rm ⏎	RI@BW
s:road #	eJBW7
s:road be	AF:Ai
s:road on	OMX>L
s:road payable	aONO?
s:road ⏎	>aR[;
s:roll #	cOMM?
s:roll .	9IMGa
s:roof your	iNNO7
s:room #	<JW:[
s:room the	EMC?c
s:round on	;MCEg
s:round the	ALAEc
s:rs #	hR#W8
s:rs .	bJCCC
s:rs due	nNJC2
s:rs is	fLGG;
s:rs ⏎	a@1,M
s:run :	GOaH?
s:runs :	JMgM8
s:runs midnight	UOaO<
s:runs on	Y>k?1
s:runs to	UH?B^
s:runs {x}	aB>OV
s:régler le	ZC79P
s:réglez réparation	bMMN>
s:réparation #	bMMN>
s:röteln :	HNEHb
s:rückzahlung #	;MMNe
s:s #	W55aL
s:s date	BMBBi
s:s montenegro	>IJIc
s:s {x}	ALpK/
s:s ⏎	HK@Ie
s:said .	fIMC8
s:sale :	AL>Jh
s:sale the	BL?Lc
s:sale {x}	=M;Ak
s:sarà in	@MLM_
s:sat #	6J@5u
s:saturday and	[NDa?
s:save #	AKDHf
s:save %	;J:Ah
s:saving ⏎	>L>Gh
s:saw on	EM=Hg
s:say by	5J:eT
s:say the	WI:BW
s:says can	[NN@G
s:says on	ZEJ@K
s:sc ⏎	@JRGS
s:scaffold up	ANAKd
s:schedul date	P@=VR
s:schedule payment	dAKG>
s:school at	CME=g
s:school ⏎	J@OBY
s:se ante	3IDAm
s:se el	3CK:a
s:se en	PW;CQ
s:se le	@EX?R
s:season on	<NDDh
s:seat a	KJ:WS
s:seat ⏎	>LZCW
s:second #	qJFD2
s:second due	ELK<a
s:second of	NG?CX
s:second on	fDAA@
s:second payment	gFNL:
s:second ¤	[BJ]4
s:second ⏎	eEX;:
s:secondary ⏎	EMCDd
s:see by	_HB>H
s:see on	QE4;Y
s:sehr frau	5BQ>Z
s:sehr herr	@EYBP
s:semesterbeitrag #	XE=IM
s:send #	cID4P
s:send a	AN>h8
s:send back	5K_EM
s:send before	SK::^
s:send by	cF2EG
s:send on	AMGGc
s:send photo	?NAd>
s:send the	FNFaD
s:send to	UD8F[
s:send your	QKPa5
s:send ¤	UGE8T
s:sent on	HNGIa
s:sent the	cMDEG
s:sent your	8H=>l
s:separate .	DNHLa
s:sera .	CJ=^J
s:sera au	=LBLe
s:sera le	8_9:R
s:sera sur	1c9TF
s:serial #	@HXDP
s:seront le	?LIHc
s:server #	BKJNc
s:service .	GN@aF
s:service :	0D^,X
s:service be	[K2K_
s:service date	JO7Ji
s:service for	kKKN5
s:service on	BKbKA
s:service s	6I_DG
s:service {x}	9K_=L
s:service ⏎	-Bg.M
s:set on	O=BA_
s:settl the	iMDA9
s:settle with	aOFCE
s:setzen fest	aFLMC
s:sex ⏎	HK?Fb
s:sg #	KO@Nb
s:shall credit	=DFGh
s:shall for	aI9FV
s:shall in	YOZL>
s:shall on	2A[AO
s:shall the	aDZB<
s:shall your	c<:ED
s:shar f	=JKLc
s:share #	bJHIB
s:share the	KI>>[
s:sheet of	:KIJg
s:sheet the	TM>VO
s:should by	VE37W
s:should come	8OJHh
s:should finish	EN@Fa
s:should here	^L=JE
s:should in	UKC3V
s:should it	1J@Ap
s:should the	5NEaS
s:should to	=N>cS
s:should with	IL9RX
s:should you	9M><k
s:show #	6L8_Z
s:show your	<JFHi
s:shut #	^M@<H
s:shut {x}	FNECb
s:si ante	HKKa;
s:si payez	eAGC?
s:sich bis	>MGd?
s:sie #	?G;9i
s:sie .	CJ=>f
s:sie am	XD?VG
s:sie aus	@LLNa
s:sie betrag	aIGCE
s:sie bis	;IVJZ
s:sie bitte	^L>U8
s:sie das	VG@RM
s:sie nicht	9]X@I
s:sie rechnungsbetrag	dMLJ=
s:sie zum	BJ8g@
s:sie ¤	aE=BI
s:sig teresa	FIBCa
s:sign and	;K<T[
s:sign before	<MBUZ
s:sign by	4I7El
s:sign send	HOJ_?
s:sign the	8I89q
s:sign {x}	VL<CW
s:since .	EKha0
s:since and	>MQaJ
s:since ⏎	9GQ;X
s:small check	AKLOc
s:snow ⏎	BMGJd
s:so #	bDADD
s:so .	WIQ=L
s:so as	eOIC>
s:so can	9KHBg
s:so come	<M]AV
s:so do	eM^=1
s:so i	]NBa8
s:so is	JK?=c
s:so it	jMDS5
s:so need	WHa<6
s:so to	[NE:Q
s:so we	_K;U=
s:so will	=IdHF
s:so you	bKPIC
s:so your	cNH@F
s:soit plus	eOAB@
s:sold not	HMEAa
s:sold your	>MVHW
s:solde au	=JFHd
s:sorry the	CMGLb
s:sort by	jNG@9
s:souscrit {x}	<IT;S
s:special for	bMMN?
s:spend #	>KBFh
s:spend before	>I^=O
s:spořicího ⏎	=IKHc
s:spätesten {x}	:ICZX
s:sr %	DN=Jg
s:st #	JOENa
s:st due	nMON2
s:st hospital	ELE=k
s:st scout	JMFEa
s:st ¤	IfLM5
s:staat .	9GFJh
s:stall the	=MDIa
s:stamp your	@GXAL
s:stand on	OLaK@
s:stand ⏎	>M;Ek
s:start #	DNP=T
s:start .	YH:Fb
s:start again	GOLFa
s:start and	DOdM=
s:start on	S=4_K
s:start your	>K8Ji
s:start {x}	8IVAQ
s:start ⏎	<Da;J
s:statement :	LK3Dj
s:statement account	6L>Gp
s:statement be	AJFKd
s:statement date	FOJMa
s:statement for	AL@If
s:statement the	?NGaI
s:statement this	IOEMa
s:statement to	JL?Ed
s:statement your	CM;Kg
s:statement {x}	CI3Em
s:statu #	WD9IT
s:statu active	FKdK<
s:statu approv	>HDEe
s:statu ⏎	BH;<g
s:stay h	EOFNa
s:stay until	9K5Ap
s:stay {x}	cI>FB
s:still .	cNABC
s:still after	[K>FK
s:still claim	?NMVN
s:still on	dJBF@
s:still the	YNEa;
s:still to	UN@IS
s:still ¤	?KOI]
s:stop at	@NYGO
s:stop on	DKfF=
s:stop the	?JaIJ
s:straight the	:LGFe
s:street #	GO@Jd
s:street date	aNJHA
s:street on	?K=_K
s:street {x}	JO?>h
s:student :	HK:Ke
s:student is	IJQ6X
s:student ⏎	INdM=
s:su de	EEf>A
s:su el	VU4@N
s:subs ¤	bNJI>
s:subscription on	CJdJ=
s:such .	;I;@j
s:sum be	cOLD>
s:summon appear	BNFFc
s:supplement #	BNLMa
s:supply be	IN;Cf
s:sur compte	G[9QJ
s:surgery flu	IOHBa
s:svp of	HOFNa
s:switch on	=HTJS
s:t #	@IUGW
s:t ⏎	7J[HU
s:table #	DMEd>
s:take #	<h<LF
s:take from	a1GLQ
s:take of	KJC@]
s:take on	U97:b
s:take to	eK;N=
s:take up	?MCR]
s:taken of	^aBC:
s:taken on	;^?MT
s:taken the	PE?DX
s:taken your	Mh9O?
s:tan ling	BC@Aa
s:tard {x}	ENF>d
s:tax #	L>6?_
s:tax %	<NFNd
s:tax :	EGS?W
s:tax ended	=NDKf
s:tax ending	BK6Mk
s:tax for	;K3=p
s:tax net	BMJMa
s:tax on	YMaM:
s:tax rd	aMCJC
s:tax the	VLQ>L
s:tax to	4K]EH
s:tax your	6NFDi
s:tax ¤	JE<HZ
s:tax ⏎	a@P5M
s:tb #	DKHNa
s:te door	dMNO;
s:te vóór	YD?;N
s:tel #	CM@Kg
s:tell by	)GZj%
s:tell of	IOBaB
s:tell what	IM?aA
s:ten days	6M;Pg
s:tenancy #	^MbH7
s:tenancy on	IM8Ji
s:tenancy the	9KgE=
s:tenancy ⏎	AL=Fh
s:teresa nata	FIBCa
s:terhoeven am	IKFIa
s:term #	t<RE.
s:term :	6KC?e
s:term for	UK^D@
s:term from	:MbLB
s:term on	9LaBJ
s:term to	UL[@F
s:term {x}	1IS7d
s:term ⏎	WIV7L
s:terug ⏎	>JCCe
s:teruggaaf m	<KMOd
s:test on	EK<?i
s:test ⏎	@JJUT
s:th .	_MF^7
s:th each	4bHIJ
s:than .	TK=KX
s:than on	HM>aB
s:than paid	gFKI=
s:thank !	<EE>i
s:thank .	OK7ST
s:thank choos	dIDME
s:thank for	CE7=k
s:thank mr	>MKNb
s:thank your	=LFaU
s:thank ⏎	GI;8b
s:that #	dE@:G
s:that by	XG(a;
s:that can	6MQ-b
s:that due	PM;;Z
s:that have	TMPa=
s:that hold	TLU5S
s:that is	[MaJ7
s:that on	@NT^K
s:that passport	JNiE5
s:that the	8I[aB
s:that third	dNEJ<
s:that to	@MO9_
s:that until	ZOZC;
s:that us	dM;>D
s:that work	LN>aF
s:that you	=NhHF
s:that your	;JEIg
s:that {x}	eNF=?
s:the !	?F8XX
s:the #	W0W@K
s:the %	TO^K?
s:the .	_0>AU
s:the :	];RJE
s:the ;	[MW;F
s:the a	bMH^4
s:the about	6K6aa
s:the account	tF5W,
s:the after	aYVL0
s:the and	F@UaH
s:the are	@A,'o
s:the asking	2MFBl
s:the assessment	EOLJa
s:the at	nEA(E
s:the back	DCm4D
s:the bank	_E=>H
s:the before	nB+S9
s:the begin	^M^I;
s:the being	Q@Z=I
s:the below	QJ6N^
s:the board	aMF[;
s:the bond	>MOYP
s:the book	jJ6=?
s:the box	[?R?L
s:the by	S=>c?
s:the call	^KFX>
s:the card	7Dp9<
s:the centre	9I77o
s:the certificate	CJbDD
s:the claim	aNHP@
s:the clas	IN@Ca
s:the clos	jGLY1
s:the come	ZIa9A
s:the company	]M8ET
s:the contract	NJE5a
s:the cost	dMF>?
s:the coupon	_N>HO
s:the course	8J;^V
s:the court	ZI;9P
s:the cut	BM:Jh
s:the date	=J4Fm
s:the dated	NH1C]
s:the day	WCdK8
s:the days	fK/9M
s:the debit	6[ECV
s:the desk	XL=YA
s:the driver's	WNA<Y
s:the due	;G9*p
s:the ended	=JAHd
s:the ending	TUW>C
s:the ends	aL]E=
s:the family	GKbED
s:the fee	f@25F
s:the fees	=NaHR
s:the figure	W^IF?
s:the finish	:KlH9
s:the fixed	=LZGN
s:the flat	8L9Dk
s:the follow	aNIFC
s:the for	K;ANa
s:the form	5MBm9
s:the from	7EOU^
s:the fund	^KC=L
s:the gate	:JDDg
s:the gave	PIE?W
s:the gets	aH9:M
s:the give	]H9<O
s:the go	IE@3g
s:the goes	VMJ>P
s:the group	HMD@c
s:the half	kLJ@6
s:the has	L@9"p
s:the hold	NL>Da
s:the holiday	ME?B^
s:the home	KN>Eb
s:the house	TJ9MV
s:the i	8M>Ej
s:the if	6MGNd
s:the in	9AULU
s:the insurance	GKrI-
s:the interest	9HfI?
s:the is	R8BA^
s:the isn't	lNCC5
s:the know	;L:bR
s:the last	>KBDd
s:the lease	7aP;G
s:the leav	OG>EY
s:the lesson	UGY;H
s:the letter	dKHI>
s:the library	ENaX>
s:the licence	?KW:U
s:the list	5HCYX
s:the loan	cH]N7
s:the man	ZIA@L
s:the market	7MPGa
s:the match	9IJ>k
s:the matur	?Nd[9
s:the meet	]JF=J
s:the money	_H?DE
s:the month	8J_EN
s:the must	;A78n
s:the night	BOCJb
s:the no	@KN]P
s:the not	WL:3V
s:the notice	ANEIa
s:the number	AMa?I
s:the of	VJV7N
s:the off	DMHHa
s:the office	fE@e)
s:the officer	CMRg4
s:the one	SAM8S
s:the open	7G<4p
s:the or	iMU88
s:the orchard	:KHBh
s:the out	[K4RJ
s:the pack	aNR;L
s:the park	DL<@f
s:the part	=I1<k
s:the payment	KUb/F
s:the period	YA8B_
s:the person	>JM@a
s:the plan	<Kh?<
s:the plann	ACKJf
s:the please	YKJ?R
s:the pot	WLH?S
s:the price	Paa88
s:the r	[K?<L
s:the rent	aE2FG
s:the report	,M]]M
s:the road	GB>aC
s:the roof	PK8@f
s:the rota	?OJf=
s:the run	8GDaM
s:the runs	(DJ;a
s:the said	fJDE:
s:the says	WLZ>C
s:the season	XO;Da
s:the service	aMVZ8
s:the shall	DB5Ch
s:the shop	bMADE
s:the should	/JJRa
s:the shown	ABMNb
s:the shut	UGV<I
s:the side	<M>Ai
s:the since	DMEIa
s:the sits	>IB:h
s:the slip	SHAf8
s:the st	cKDJ?
s:the start	UHB-^
s:the station	AJ8?j
s:the stop	6Fe=E
s:the sum	YF:=V
s:the tax	fI5G?
s:the team	TI?XJ
s:the term	EBK5]
s:the th	X[69I
s:the that	CB-Pj
s:the the	d626M
s:the three	ZN<FT
s:the ticket	?Lj>8
s:the till	kME?7
s:the time	QWL@L
s:the to	V>QDK
s:the two	aKaH5
s:the under	FObJ@
s:the until	4?WZL
s:the want	KKX7W
s:the was	"GSSa
s:the water	;I>Bj
s:the we	gFG??
s:the week	8LdIA
s:the were	AOLMb
s:the will	;+->|
s:the with	QA+eD
s:the within	CNIaC
s:the would	LKG;a
s:the year	UC]:B
s:the you	I@T0V
s:the {x}	YLM@O
s:the ¤	cd328
s:the ⏎	T6=TQ
s:their #	NMM?W
s:their to	RK:Ta
s:them on	?NFE_
s:them the	[NGW>
s:then #	a6IKP
s:then it	GNCDb
s:there be	>J=@m
s:there noth	=MKJe
s:therefore on	_KZG<
s:these :	bFGMA
s:they on	FKcE>
s:they'll on	;I4l8
s:third the	_NI@C
s:this #	>IBFf
s:this .	b@%ZJ
s:this :	HBP8]
s:this ?	<JXSC
s:this agreement	IMCJe
s:this are	CMAJb
s:this back	cMF9K
s:this be	NaV>G
s:this by	N@TRL
s:this cover	=M1Kt
s:this direct	@eMH8
s:this for	?KaCG
s:this is	E@X1Z
s:this not	FI;Ta
s:this shall	3Fa?N
s:this since	EL@Hg
s:this taken	bLDCC
s:this the	WGY<E
s:this to	CIDId
s:this until	PDR6P
s:this what	8aHKJ
s:this you	UK=YH
s:this your	JW=EU
s:this ¤	O;DAZ
s:this ⏎	EI>Ed
s:three .	TCO6T
s:three :	FF>Ea
s:three and	LI]@I
s:three charg	@JKNb
s:three for	;NBGi
s:three of	QFB>U
s:through .	HLY@M
s:through {x}	fL>D=
s:tick box	GODaE
s:ticket #	;LVBZ
s:ticket .	<M>Kj
s:ticket :	aJ;<M
s:ticket be	?K@_H
s:ticket the	NHW:Q
s:ticket to	<KLc=
s:ticket you	@O^GH
s:tiene hasta	<JWCQ
s:till med	:EQ;X
s:time compliance	XH;A[
s:time pay	jMDM6
s:time sunday	?MKHe
s:time the	TIUW?
s:time to	aMHL;
s:time ⏎	DKD<h
s:title svp	HOFNa
s:to !	ND[@M
s:to #	ZaUJ<
s:to %	BK7Gk
s:to .	OY@]F
s:to :	M1>"b
s:to a	A=9mG
s:to account	%X6?m
s:to again	:MAbJ
s:to all	;L=@f
s:to am	?J=Aj
s:to any	<N[@]
s:to anyth	IM?B]
s:to as	;NDbF
s:to away	9NNI_
s:to back	aM=QB
s:to bank	D6:Sa
s:to before	KG0OZ
s:to by	O?AQT
s:to card	EJA4h
s:to clear	hNGB7
s:to close	;HS=S
s:to court	IN:k2
s:to debit	>]Fa;
s:to door	BJIBd
s:to effect	CLdAA
s:to end	.Fa:O
s:to ends	DM=aK
s:to form	TMF=Q
s:to from	ND0SZ
s:to given	aK?a/
s:to hand	LJ@aH
s:to here	dOHD=
s:to in	bE8EK
s:to is	@MXEN
s:to it	h;"3Y
s:to last	CL@Gb
s:to lodg	XK<U?
s:to member	6N^FT
s:to mrs	aHELE
s:to natural	FOeF<
s:to off	9M[<Z
s:to office	=OGg;
s:to on	I?CDc
s:to our	/H]WK
s:to out	5Fc8M
s:to paid	cD>6H
s:to pm	?Mb]9
s:to public	?N<Bi
s:to renew	EMdI9
s:to rent	lI@C5
s:to return	9KF^X
s:to road	]N<?S
s:to rs	aMKJB
s:to saving	=aELP
s:to settl	wI94*
s:to shop	bLX>8
s:to should	MNa]1
s:to sign	fJ??@
s:to so	7NaRC
s:to start	:LF@h
s:to submitt	;L;i:
s:to summon	GOFa?
s:to that	JJM9^
s:to the	C8KG_
s:to their	eJG=@
s:to them	:LOb>
s:to this	jG:5B
s:to to	dMY[5
s:to until	"C[k:
s:to up	(:W]M
s:to us	^H;SJ
s:to visa	SW=IM
s:to with	^IMK?
s:to within	NMF;Z
s:to without	^LCX>
s:to you	"F>T~
s:to your	f-JDF
s:to {x}	2I[BZ
s:to ¤	KI;.b
s:to ⏎	>W:]Q
s:told pay	SMJ@S
s:toll #	=NNOd
s:toll :	Fa6]B
s:top of	9bCMF
s:top on	D?AKd
s:top up	jF<E:
s:topical contr	FJBGb
s:total #	W^;-F
s:total .	bJHCB
s:total :	B1E=g
s:total due	dUD?<
s:total kg	BIGKa
s:total ¤	Aj/QL
s:total ⏎	eJHE@
s:totale ¤	WR.AL
s:toward due	9ME=i
s:town by	fMIH@
s:tramitado baja	AL<Fd
s:tran #	=I<Ch
s:transaction {x}	7M==l
s:transfer small	CLLOa
s:travel ⏎	@HQaF
s:treatment ¤	;NCNh
s:trial on	a@NDL
s:trip :	:JcED
s:trip the	hHE>L
s:troi ⏎	SE=@W
s:trust ⏎	]LRD@
s:try card	k@>G4
s:tuition year	pJGL0
s:tuition ¤	cLJN=
s:turn a	_LPI=
s:turn by	;LC;h
s:turn on	HO=Le
s:turn so	YNbI3
s:twelve month	@KVMN
s:two #	KJ8Ia
s:two .	?Fq<9
s:two :	ZC=DN
s:two and	6KQTX
s:two be	_K@;P
s:two before	Pc8C6
s:two by	aLKW?
s:two for	2I;_S
s:two from	GNBFc
s:two of	aH:CL
s:two ¤	aG]K8
s:type .	CIB:h
s:u :	>MGCh
s:u de	YJP9J
s:u het	RM:?_
s:u niet	@I@WW
s:u op	aA5:Q
s:uhr .	7G=>l
s:uiterste :	aI?^9
s:um bis	gIB:D
s:um uhr	=HBFe
s:umlage #	eMNN;
s:un .	=HT6Z
s:un de	9L_EH
s:und :	DKHJa
s:und ⏎	@J;Ch
s:under #	;IHHa
s:under s	WG<CT
s:unit #	PC@C]
s:unit on	ALACi
s:unit s	>IJIc
s:unit ⏎	5_U;F
s:unles #	gM>I=
s:unles is	hN;J;
s:unles tell	<Mh;E
s:uns .	CL3>m
s:until .	/[FGa
s:until :	<NlG7
s:until pm	:M=Ai
s:up #	D]L3O
s:up .	JJD<^
s:up book	FNDDc
s:up date	]NaA8
s:up due	7E8k8
s:up friday	:MLC]
s:up midnight	aO[L9
s:up on	CKDJa
s:up our	XN@HQ
s:up the	dEU2D
s:up you	[H?EJ
s:up your	ZLaH;
s:up {x}	9="0~
s:up ¤	00:ab
s:up ⏎	aHX;F
s:upcom order	BaJHB
s:upi ⏎	CLbG@
s:ursina geb	HJCHa
s:us #	b:J]<
s:us any	GOAb@
s:us by	RLYJ;
s:us in	HNg;<
s:us later	SO?[D
s:us look	@NFbA
s:us on	@IGAa
s:us or	SN]C8
s:us that	?J9Fj
s:us the	fJM2@
s:us this	gMD<@
s:us you	GN5eK
s:us your	UJ8Na
s:us {x}	1EV3k
s:us ¤	dGHJ=
s:us ⏎	WH;=X
s:usd #	CKIMa
s:use #	?NAaC
s:use before	?K[=P
s:use by	5Hk7C
s:use the	BNcY7
s:used #	AJ8Cf
s:used the	;GOIZ
s:used to	>MM>_
s:utbetalningsplan signe	5IJIi
s:uw is	>D[<Q
s:uw op	=F5;l
s:uw van	9I<;n
s:uw verloopt	DHeD7
s:v #	?L;@h
s:v ⏎	KL<Mc
s:vaccination ⏎	DE=ZS
s:vaccine year	ILDCd
s:val ⏎	GNIGa
s:valid #	:LVJU
s:valid :	:E]8H
s:valid to	?KW;R
s:valid until	LN>Lc
s:valid {x}	@Fb8F
s:validity your	ENcF=
s:value #	8G_c:
s:value ¤	CIJNa
s:van #	A7A4j
s:van .	<J7[[
s:van tot	HMZ?J
s:van ⏎	WJ:aO
s:vat #	ZU:GY
s:vehicle #	6GX>Z
s:vehicle for	@L[KI
s:veos ridzuan	EKGGa
s:versare il	WI?BU
s:versicherungsbeiträge das	bHJJ?
s:vic issue	DNGNb
s:vigor el	=MXFO
s:virement le	AHGKa
s:visa #	;JWHV
s:visa a	FLEJc
s:visa file	@JKNb
s:visa you	LOcM=
s:vom bis	?HU?T
s:vom ist	LO=Nd
s:von eur	K:?C_
s:von euro	T_?AA
s:von konto	S]DH<
s:von ¤	S.58a
s:vote the	?MEXU
s:vote your	EKCAa
s:votre :	Td=_0
s:votre a	9C9<j
s:votre avant	^JE]9
s:votre de	KVX7I
s:votre du	<F>Gd
s:votre est	CCE>c
s:votre le	OP<6X
s:votre santé	EL8Kh
s:votre sera	FL@C_
s:voucher #	?JDId
s:voucher ⏎	aLVF9
s:vous #	6KDGl
s:vous avant	[M:?X
s:vous de	cFJ3@
s:vous jusqu'au	YC8^0
s:vous la	aKKIC
s:vous le	?Ma=J
s:vous versé	GNFEa
s:válida el	<ICCa
s:výpi spořicího	=IKHc
s:výpi účtu	;GFEe
s:wage #	:HRNc
s:wage be	@KJLd
s:want #	fJA@?
s:want by	]OJ[<
s:want money	PKB@W
s:ward #	GODNb
s:ward {x}	GMDKa
s:was #	1JMBg
s:was and	KOcM@
s:was before	JN;Ke
s:was by	AC3Ll
s:was for	2LgGN
s:was from	@LQLW
s:was in	8M<Io
s:was off	IOHNa
s:was on	MDJ=a
s:was out	EN;Ki
s:was to	P>.=b
s:was with	FNALd
s:was {x}	RL@?a
s:was ⏎	;IABe
s:water be	FJ=Ld
s:water the	:IcDG
s:we #	]>U9D
s:we .	aLa[3
s:we :	>KNMa
s:we a	?NG_I
s:we about	CK=<i
s:we after	cHP@F
s:we ask	bIa:3
s:we asked	8OIJf
s:we at	VK>=W
s:we book	:KB>i
s:we by	NX>CQ
s:we debit	iXFK0
s:we for	hCF/B
s:we hold	aJ5WC
s:we in	KG2W[
s:we keep	cMaH4
s:we look	bKJDB
s:we need	DO_Y:
s:we off	RJD<X
s:we on	SG5K[
s:we only	<Oda8
s:we pay	,EGKu
s:we put	.HCCp
s:we send	6IEHl
s:we take	YLB@K
s:we that	CIT@Y
s:we the	^=:EK
s:we them	:O]AQ
s:we to	H<0Hh
s:we you	/@]5i
s:we your	U:+Hc
s:we ¤	@a?AZ
s:we'd to	?La.b
s:we'll again	QAG8Z
s:we'll it	G-QTV
s:we'll on	V<Qd9
s:we'll the	RU60S
s:we'll them	7G8=n
s:we'll this	-fFBM
s:we'll to	]B<4b
s:we'll you	.H8Hv
s:we'll your	Xe0/E
s:we'll ¤	<j:HD
s:we're .	=NGCd
s:we're from	@LIKa
s:we're on	QK@:[
s:we're our	8L[JP
s:we're the	aL<JO
s:we're to	aKCa9
s:we're your	AKC>d
s:we're ¤	?YJEW
s:we've on	AMJHe
s:we've the	JK=LY
s:we've you	7MZKR
s:we've your	<C.Cu
s:wedd is	dOFAE
s:wednesday ⏎	;N[;Q
s:week .	ZDC]:
s:week charg	@ILNa
s:week hour	>KOOc
s:week is	EM@;d
s:week on	da^Z&
s:week the	HJcDI
s:week to	SM;H_
s:week which	[M?]:
s:week you	ND29b
s:week {x}	;KW4]
s:week ⏎	XGB?Q
s:weekend {x}	CNABc
s:weekly from	JLDHa
s:went on	@D=Fl
s:were for	YO;FT
s:were on	HG?Db
s:were to	CNFLa
s:what leave	<bKLB
s:what owe	kL??5
s:what paid	4KJ;n
s:what will	HbOL<
s:wheeler xx	9MFJg
s:when be	7EONi
s:when fetch	aKLIA
s:when file	UNF=P
s:which #	6FkF8
s:which be	[a99L
s:which due	:MN@b
s:which on	aH2ZH
s:which to	cL4@L
s:which you	XN[?D
s:who by	9KDBi
s:who on	FNFHa
s:who up	@MC@c
s:whole paid	ZN:NW
s:wij het	WF>?S
s:wij u	hI>Z1
s:will #	BGCFh
s:will :	BFNLa
s:will a	;J>Hl
s:will added	XB=ET
s:will asked	a@?a;
s:will at	;F]:V
s:will automatically	/jENB
s:will back	:JF@k
s:will be	M4E<a
s:will between	HMCJb
s:will bill	m>DO4
s:will by	1_?Cb
s:will cancell	>LgK?
s:will charg	"uJ=8
s:will clos	:FVFU
s:will collect	;XGAR
s:will credit	8>AKo
s:will debit	jG/AG
s:will deduct	2^EMW
s:will done	=IVCW
s:will draft	@MKNc
s:will drawn	d@ALA
s:will for	O>]9I
s:will from	]^<E;
s:will hand	5IAIn
s:will held	;IF]M
s:will in	B=R9_
s:will includ	6ACLp
s:will into	GDKNb
s:will it	P<,-h
s:will longer	:HdBA
s:will made	4JHHo
s:will mail	;I<aN
s:will off	Z=D?T
s:will open	YGa>?
s:will out	HUL;W
s:will outside	HOJIa
s:will paid	>=7Gn
s:will post	?L=Dh
s:will present	Z?@LS
s:will produc	CLHNb
s:will put	e=;@B
s:will ready	=C;aN
s:will releas	=J?Dk
s:will return	<LHEg
s:will sent	RE@C[
s:will shut	9J8Bn
s:will taken	ab7A;
s:will the	HTX0Q
s:will to	F=kW5
s:will with	?G^FL
s:will you	5Aa3g
s:will your	U[F0M
s:will ¤	Ad9FK
s:wind on	<FZAN
s:winifr ⏎	ENHMb
s:winter at	FN?Ib
s:winter payment	5KFCl
s:winter {x}	CM9Gj
s:wir #	b8BBC
s:wir ab	2fBDC
s:wir ihre	aJ2>T
s:wir um	PF9^:
s:wird am	>HCU_
s:wird bis	7EBFi
s:wit uw	CAI@]
s:with #	M=^VF
s:with .	aH>_?
s:with :	aK7BP
s:with before	aL5XH
s:with by	^@N?I
s:with card	LGO7Y
s:with check	^HZI=
s:with due	:NKGg
s:with for	GKU9[
s:with from	2CVAY
s:with is	<LQGY
s:with january	DFDHb
s:with money	bNIJA
s:with on	]Be19
s:with one	;_]M=
s:with salary	:CHJe
s:with this	7]>IQ
s:with until	=L@2i
s:with wage	.C<8s
s:with will	?Ifa6
s:with ¤	@G>>g
s:with ⏎	BJ7eD
s:withdrawal #	=MK@e
s:withdrawal {x}	aKGHC
s:withdrawn you	7NIIi
s:within days	Z?&aI
s:within hour	>MGZZ
s:within week	DLA5e
s:within work	6KC>l
s:without .	KM?Ca
s:without on	?IQE[
s:without until	TL;[U
s:without up	ONR_7
s:won't on	FN>Kd
s:won't you	@M[@O
s:work #	MI>>]
s:work .	^G6TH
s:work :	>Kg>>
s:work issu	LM=Ce
s:work of	@EaLH
s:work on	MO@Na
s:work the	;LGAb
s:work your	FK9Ii
s:work {x}	;I@aY
s:world day	;H9ZT
s:worth #	9I_KH
s:would been	9NKGg
s:would grateful	bOLF@
s:would let	HOEa>
s:would to	bMIAD
s:writ {x}	BL;?i
s:write the	EOFa?
s:write us	>O^X<
s:wrong us	CNEc?
s:wurde .	<NE?h
s:wyciąg rachunku	>JLIc
s:x #	^ZUC8
s:x issu	MOeK<
s:x of	GLADb
s:ya pagado	3IIMn
s:yard ⏎	INEKa
s:year .	<HjX0
s:year and	INaM>
s:year clos	?M^KF
s:year date	CKGOb
s:year for	WJOa:
s:year it	=MfG=
s:year n	XE?HL
s:year on	PEY;M
s:year rate	HO@Mb
s:year the	1a]DB
s:year those	RN_I<
s:year to	>I[TG
s:year up	?MeJ=
s:year we	7KaHQ
s:year you	BMdEC
s:year your	>GZCK
s:year {x}	dI@BH
s:year ¤	eE=F@
s:year ⏎	E<UXJ
s:year's ¤	QNaKB
s:york #	eDMK=
s:you !	XI;>R
s:you #	%;[)|
s:you .	VCa-C
s:you :	dEOS8
s:you ;	4KQ<f
s:you a	"COJh
s:you after	@II=^
s:you and	NM>DZ
s:you another	:K9?l
s:you as	>NcMA
s:you ask	:NEdK
s:you at	0KQ=l
s:you be	+DhS?
s:you before	9F+Qg
s:you book	<OaFQ
s:you by	QD)MW
s:you canada	WK^@A
s:you cancel	>JRa7
s:you change	DN;h8
s:you come	4LEaT
s:you cover	A][I@
s:you do	:K5gN
s:you drive	?OQCW
s:you entitl	@L@Ke
s:you for	I@TIR
s:you full	AL^9S
s:you get	GJ15n
s:you given	aOANG
s:you had	IM?=e
s:you have	>CR"i
s:you her	^J@a=
s:you home	>N8aP
s:you in	XFp02
s:you is	7MpX+
s:you it	w@V@%
s:you it's	MO]a:
s:you keep	>ML<[
s:you later	2LV=d
s:you leave	ENN>_
s:you look	9NGNd
s:you make	ZM6]=
s:you me	]HJ6N
s:you no	;K_<[
s:you not	+CQOf
s:you noth	/KOEl
s:you on	U;;QR
s:you one	bM@CB
s:you our	_M<?F
s:you out	@Le@C
s:you owe	hMDG7
s:you paid	ME:>_
s:you pay	eF.0G
s:you requir	ULa@>
s:you return	gOKA;
s:you see	1ACGr
s:you send	8JX1d
s:you settl	;MKEg
s:you sign	BN_S<
s:you spend	@NTg5
s:you stay	:NeDF
s:you still	GM37h
s:you stop	dLV97
s:you tell	?N_O>
s:you that	ZOaL;
s:you the	k<LR8
s:you three	8LOPh
s:you to	VAcS2
s:you tuesday	EOGHa
s:you two	4I[>a
s:you under	CN@Jb
s:you until	aaK.A
s:you up	XF<IW
s:you us	JBY>X
s:you we	=L^WG
s:you will	@aaD<
s:you with	2E]GS
s:you you	5JUYT
s:you you'd	cJEJ:
s:you your	XAG=U
s:you {x}	=EZ:^
s:you ¤	-95-}
s:you ⏎	YD/ON
s:you'll #	8L@@j
s:you'll it	6LQDe
s:you'll no	DJFEb
s:you'll paid	3CEKo
s:you'll the	1KUAg
s:you'll to	jNTC3
s:you'll your	7J6:l
s:you'll ¤	=GDMf
s:you're !	INV]@
s:you're .	OD6JZ
s:you're by	GLHa?
s:you're on	>MK:a
s:you're the	VL;a?
s:you're to	%FNaV
s:you've #	HK<Bb
s:you've it	aNF]:
s:your !	:J;hC
s:your #	V4W,P
s:your %	ENjO7
s:your .	F2_HO
s:your :	_/GRG
s:your ;	PA?TN
s:your ?	?J>cM
s:your again	c@>AE
s:your agreement	l:YM2
s:your aid	?KBaU
s:your are	9Kl9;
s:your as	EZR:N
s:your at	aDX^6
s:your back	aB-SD
s:your badge	KMaMA
s:your balance	<KaNE
s:your begin	JM?Ke
s:your bill	[B0;^
s:your by	50"J{
s:your can	;I=?i
s:your car	6D[=Z
s:your certificate	BI?^W
s:your check	X@UX>
s:your claim	@LMMa
s:your come	:G[DM
s:your company	<LB=h
s:your count	JIJ;Z
s:your cover	Q<VFL
s:your credit	@DeC=
s:your date	SH<9Z
s:your dated	/HFLt
s:your day	,BKT_
s:your deposit	5LUBX
s:your detail	3H2hV
s:your direct	3h@DE
s:your due	;I^:X
s:your ends	S=i66
s:your expir	?IXEM
s:your eye	@LEbB
s:your finish	CIjI8
s:your for	50VQa
s:your free	ILjG6
s:your from	HZ%^Z
s:your get	ZHaE?
s:your goes	?ISGT
s:your has	D9OAa
s:your in	A<PZQ
s:your indemnity	CLaK@
s:your insurance	@JeE?
s:your is	94]MT
s:your laps	bKOEB
s:your lease	>D_IF
s:your licence	9IaBK
s:your mandate	=BTK]
s:your may	6K9:n
s:your medical	CKg[2
s:your membership	@HkF:
s:your meter	AK:V[
s:your must	aG(YR
s:your no	:H^RM
s:your of	:+b6c
s:your on	eSEIA
s:your one	BK=Ji
s:your or	FNG4h
s:your order	Q>4TY
s:your park	BLpA4
s:your pass	0AWTQ
s:your passport	EFW=U
s:your pay	HD7Id
s:your payment	FU35b
s:your pension	:@4Fo
s:your phone	?IBPc
s:your plan	_c2QE
s:your policy	>KC]a
s:your protection	FKgC<
s:your rate	7HVLR
s:your reach	<CWEY
s:your read	DO?e<
s:your registration	KJfI8
s:your renew	]Hc>7
s:your return	0H9fS
s:your runs	9@Q@V
s:your says	;BY>N
s:your seat	RM?D_
s:your service	7H1Jt
s:your should	aKEFC
s:your signature	:JAX]
s:your start	=J/Iq
s:your statement	aF9BS
s:your stop	>LiH?
s:your storage	DFY@O
s:your subscription	QHX6O
s:your switch	GKRa=
s:your term	DMaLA
s:your test	GLA:j
s:your the	^>G;K
s:your ticket	PKX9T
s:your to	;=g3L
s:your travel	INaIB
s:your trial	FIjL8
s:your until	ZHW3E
s:your up	WLI=U
s:your valid	EM?Ob
s:your visa	ZCi;3
s:your wage	KD:Aa
s:your was	ADA?n
s:your we'll	;DJCi
s:your week	aaaH1
s:your will	YRZ(D
s:your with	+]^W@
s:your within	5F?=n
s:your work	JMhI8
s:your year	_C_@;
s:your yearly	BNDId
s:your you	SKO<R
s:your {x}	AJ5Mc
s:your ¤	RV7.S
s:your ⏎	D3C^Q
s:z za	;GFEe
s:z ⏎	>JLId
s:zahlen so	@LLNa
s:zahlen spätesten	ZKEY<
s:zahlung am	:K@Di
s:ze účtu	=IKHc
s:zone for	YHZF>
s:zu #	[FA?K
s:zu %	:I;Eg
s:zuiveringsheff #	a@MNA
s:zusätzliche #	BKJNc
s:{x} .	;:BKg
s:{x} :	:=ULT
s:{x} account	DHD?d
s:{x} after	1^YJ_
s:{x} all	@LC?d
s:{x} am	7D-Wa
s:{x} and	aBI=H
s:{x} annual	FJG<f
s:{x} application	ENKa@
s:{x} are	PLY=N
s:{x} asked	=ONKc
s:{x} b	FLgK:
s:{x} back	AMADa
s:{x} balance	gF<;A
s:{x} be	cA/6L
s:{x} been	@N]a:
s:{x} bill	AM:Hn
s:{x} bis	;M4cJ
s:{x} book	CNA@d
s:{x} by	2L><n
s:{x} c	ALgE<
s:{x} can	eM;CA
s:{x} ceas	IIdG<
s:{x} check	@K;Ie
s:{x} clos	GMA@f
s:{x} collect	X>;XM
s:{x} concert	BJFIe
s:{x} das	?ZWEE
s:{x} date	ZDJ.O
s:{x} day	0H4Pm
s:{x} de	ALd<=
s:{x} deposit	aH;HL
s:{x} die	FK@Dd
s:{x} direct	A<GEi
s:{x} due	i@,L=
s:{x} en	@L9>o
s:{x} end	BKrH.
s:{x} ending	ULfN8
s:{x} ends	<JiY6
s:{x} even	JMJ2m
s:{x} expect	ANGGa
s:{x} expir	BHuC,
s:{x} fecha	ZH=:Q
s:{x} first	[83-Z
s:{x} for	<N8Do
s:{x} fri	GMJCc
s:{x} from	/g)GS
s:{x} gas	MOBMa
s:{x} good	ELeI;
s:{x} have	cM<4H
s:{x} he	aMGEB
s:{x} i	/JDCq
s:{x} i'll	AOIJb
s:{x} if	>A@dS
s:{x} in	AFALa
s:{x} instalment	eIML=
s:{x} is	TLV?K
s:{x} it	=F<Md
s:{x} july	@L<Kj
s:{x} l	JK?Lc
s:{x} la	OFT9P
s:{x} last	[TGP@
s:{x} m	TH-Ee
s:{x} mar	aMEKA
s:{x} may	TN<Kb
s:{x} member	QD7:h
s:{x} mile	GJ4Ij
s:{x} monday	5EK@l
s:{x} must	JNY?R
s:{x} new	R^1?P
s:{x} next	C.]SH
s:{x} no	7GO0e
s:{x} not	3N=bV
s:{x} notice	HM;Gf
s:{x} of	@L_GG
s:{x} off	=L9Aj
s:{x} on	UB=;]
s:{x} op	CJ8Dj
s:{x} open	>LFBh
s:{x} our	;KEEf
s:{x} out	BN=Le
s:{x} paid	]J1>O
s:{x} pass	HL6Kh
s:{x} passport	EM7[a
s:{x} pay	rGH:2
s:{x} payment	Xa:?9
s:{x} period	DL8Mk
s:{x} pm	DK>9l
s:{x} practical	HK<aD
s:{x} pressure	FJDFa
s:{x} print	?LEFe
s:{x} quarter	QN=H_
s:{x} rabi	FK>aJ
s:{x} real	IJK@d
s:{x} receiv	=NJFh
s:{x} register	KM?@d
s:{x} reopen	ENCGa
s:{x} return	FLaKB
s:{x} s	6L;Go
s:{x} second	h@D4J
s:{x} send	cM@X/
s:{x} service	2H[3S
s:{x} she	EMEBa
s:{x} should	<La3O
s:{x} sign	@M]9P
s:{x} spend	DJi85
s:{x} stand	cNJN?
s:{x} start	@K@Fd
s:{x} statement	DMGLa
s:{x} stay	@KGC^
s:{x} summer	JO?Ee
s:{x} tax	ILaLE
s:{x} term	BL4Dm
s:{x} thank	[I=JM
s:{x} that	4Kd@Q
s:{x} the	_SB5O
s:{x} three	jMJL6
s:{x} through	FM?Ic
s:{x} ticket	FL?Gg
s:{x} to	75nU<
s:{x} travel	FM;Ef
s:{x} two	RO]G@
s:{x} u	<K>Al
s:{x} unpaid	8JEKj
s:{x} until	IMnG2
s:{x} up	?LPBT
s:{x} us	@NEEd
s:{x} valid	?Er:0
s:{x} valuation	AI?<f
s:{x} we	b>K(I
s:{x} we'll	X/-aK
s:{x} we're	PI@=_
s:{x} wir	aE@FM
s:{x} you	b@GKH
s:{x} you're	]KI=L
s:{x} your	J;0]_
s:{x} {x}	K5)Ap
s:{x} ¤	XY&8M
s:{x} ⏎	5<1^f
s:¤ !	:K>Am
s:¤ #	O:THR
s:¤ .	fM7(N
s:¤ :	lB?G8
s:¤ a	O]D,T
s:¤ abbuchung	g?>a2
s:¤ after	aMHMA
s:¤ all	_L^G4
s:¤ am	;/^AV
s:¤ and	a=0VD
s:¤ are	dKA;I
s:¤ arriv	BKEIa
s:¤ at	YI;AQ
s:¤ auszahlung	9HCEd
s:¤ back	8HE6m
s:¤ becom	aNMLC
s:¤ before	eJCG>
s:¤ bis	QG@BV
s:¤ bitte	hHE>:
s:¤ by	RQ=GQ
s:¤ cad	AKELd
s:¤ can	UN_I8
s:¤ card	:GaLP
s:¤ cash	7EaEW
s:¤ charg	:7DLi
s:¤ clos	bNKM@
s:¤ come	OX4IP
s:¤ cost	IMJ?a
s:¤ cr	:LICg
s:¤ das	HD=Jb
s:¤ delinquent	aLLOA
s:¤ deposit	NMI;Y
s:¤ der	7REC_
s:¤ die	S?ADX
s:¤ due	?=?1i
s:¤ each	ZY=9G
s:¤ el	Q^5HJ
s:¤ est	9NJOh
s:¤ exigible	mAEH3
s:¤ fecha	W.DAT
s:¤ fitt	CNKCa
s:¤ for	aL#NN
s:¤ from	Lf4C?
s:¤ fällig	]E;DJ
s:¤ gets	fNFG<
s:¤ goes	X>6IR
s:¤ has	ZG=4P
s:¤ if	cE<2G
s:¤ ihnen	?KLKa
s:¤ in	V4+ZO
s:¤ is	[]41G
s:¤ la	@C>=g
s:¤ last	CIEGa
s:¤ le	MB:CZ
s:¤ leav	aNJMA
s:¤ must	lKH@5
s:¤ need	aPNKC
s:¤ no	YJA?O
s:¤ noch	iJ=<;
s:¤ now	dKDJ?
s:¤ off	AD,Dt
s:¤ on	DeAHQ
s:¤ one	YF:JO
s:¤ op	T9EJO
s:¤ open	fKB>=
s:¤ or	bME<H
s:¤ paga	LFHa:
s:¤ paid	8BRY]
s:¤ payable	K>GIZ
s:¤ per	W=a7F
s:¤ please	mLLC5
s:¤ plus	QL9BU
s:¤ pp	DMHIc
s:¤ present	FOaOB
s:¤ prélèvement	a?IMB
s:¤ receiv	+FYJ[
s:¤ scadenza	Y_,B1
s:¤ se	]?@CH
s:¤ settl	5KLJk
s:¤ should	KIH@a
s:¤ so	TMI@V
s:¤ still	8JBJi
s:¤ taken	=6DJj
s:¤ that	.KFHr
s:¤ the	DGHHa
s:¤ this	ZJ<@Z
s:¤ through	aJ:9F
s:¤ till	AMJJb
s:¤ to	j<O)>
s:¤ until	AG5Ci
s:¤ vencimiento	WW6E>
s:¤ voor	;LHJf
s:¤ votre	a0A@X
s:¤ vous	bMIG?
s:¤ want	QGI_7
s:¤ was	XD6AT
s:¤ when	dHHL>
s:¤ which	EA=Cd
s:¤ will	@a?:V
s:¤ wir	T:=@V
s:¤ with	YE9DP
s:¤ within	NI8@Z
s:¤ you	+HU?l
s:¤ your	>MZNP
s:¤ zahlbar	VC=BQ
s:¤ zum	gF=A=
s:¤ ¤	3R2Er
s:¤ à	iW9:6
s:¤ échéance	cX6E2
s:¤ ⏎	ZOB(Y
s:ª entro	aLFG@
s:ª il	;LFJe
s:à #	b@=]6
s:à au	QJ@EU
s:à avant	I@d"J
s:à de	LI+Pa
s:à du	4a@Fa
s:à h	KL<g8
s:à le	B=SXG
s:à pour	UB4XH
s:à terme	JMcK=
s:à à	iJDC7
s:été le	;<7>s
s:účtu prosinec	;GFEe
s:über #	GMIKa
s:überweisen bis	6LDCj
s:überweisen den	fJF=?
s:überweisen ihnen	=LKMb
s:überweisung freitag	IMCGa
s:⏎ #	_@VFA
s:⏎ %	bJ/AK
s:⏎ .	=4T*a
s:⏎ :	5?OPa
s:⏎ a	>8b<S
s:⏎ ab	DE9Ii
s:⏎ about	JL??e
s:⏎ above	cNC?E
s:⏎ accept	3Df:O
s:⏎ after	g5M;=
s:⏎ agreement	,KZCc
s:⏎ alarm	FNCJc
s:⏎ am	>&F"j
s:⏎ amount	fFHH>
s:⏎ and	K;U-[
s:⏎ annual	7LC=n
s:⏎ application	<M><i
s:⏎ as	<GBEj
s:⏎ asked	FOFMa
s:⏎ auf	:Dd@B
s:⏎ away	:M>Hk
s:⏎ b	GFs70
s:⏎ back	=K>aK
s:⏎ balance	O;9C^
s:⏎ bank	c_JM2
s:⏎ be	I?GAa
s:⏎ bedrag	=NLLc
s:⏎ before	L=iF8
s:⏎ begin	<F<Dn
s:⏎ beginn	FJDIa
s:⏎ betaaldatum	gEFI:
s:⏎ bill	LI<Cc
s:⏎ bis	K4^DD
s:⏎ bitten	aJJHA
s:⏎ blood	GLDEa
s:⏎ book	TH1aG
s:⏎ bought	<JEJe
s:⏎ by	F2^0]
s:⏎ c	=J;W^
s:⏎ call	AG><i
s:⏎ came	KNGIa
s:⏎ camp	JMFEa
s:⏎ can	V@9[L
s:⏎ card	7dO8G
s:⏎ carte	CLiE6
s:⏎ change	?MDf;
s:⏎ charg	a6FJE
s:⏎ charge	9c5BQ
s:⏎ check	+D[BV
s:⏎ cheque	;LMKe
s:⏎ cita	>K=Gh
s:⏎ clear	AE=>d
s:⏎ clos	)B1U^
s:⏎ code	8K1<r
s:⏎ collect	McD9D
s:⏎ collection	aZEJ6
s:⏎ com	3HR]I
s:⏎ come	7L?<i
s:⏎ committee	^JH=I
s:⏎ concert	ANJ>h
s:⏎ confirm	7LG>n
s:⏎ council	ZK=EU
s:⏎ court	6K@Cn
s:⏎ cover	>JBFc
s:⏎ current	@MTLN
s:⏎ day	H7TbF
s:⏎ days	jJEM8
s:⏎ de	9NdWA
s:⏎ deadline	M?>MT
s:⏎ debit	1jQ=A
s:⏎ del	VGW2I
s:⏎ delivery	FLCGa
s:⏎ dem	DL:Kg
s:⏎ den	?>=@e
s:⏎ der	]7ZZ6
s:⏎ des	:J.Dt
s:⏎ di	:F/@r
s:⏎ die	;KaKL
s:⏎ disc	HKdF=
s:⏎ do	NM>PV
s:⏎ dob	EL<Ke
s:⏎ dose	6F?Kd
s:⏎ double	CNLe<
s:⏎ draw	GNFGe
s:⏎ drop	>GJDf
s:⏎ due	S-_P@
s:⏎ e	a<?FK
s:⏎ effective	AL-Lt
s:⏎ el	/FKaM
s:⏎ en	6aCCX
s:⏎ end	1CN<]
s:⏎ ended	KM@Kc
s:⏎ ending	<ELGa
s:⏎ ends	:Ds=/
s:⏎ even	<JATW
s:⏎ expect	aEEAG
s:⏎ expir	;Aa8L
s:⏎ fee	QKE:W
s:⏎ fine	fMCE:
s:⏎ finish	KM9Kg
s:⏎ first	;F7Dr
s:⏎ follow	<MGaS
s:⏎ food	9LVC^
s:⏎ for	,99Sp
s:⏎ force	HIa?C
s:⏎ form	QLAe@
s:⏎ free	aH1UM
s:⏎ friday	JMEFa
s:⏎ from	WIF;Q
s:⏎ fällig	7G:[T
s:⏎ für	@MFXS
s:⏎ get	ANDAe
s:⏎ girl	KMH@]
s:⏎ guarante	<GnA3
s:⏎ guarantee	IK@Lc
s:⏎ had	DOJDa
s:⏎ half	]DA>I
s:⏎ hall	CMG;m
s:⏎ hand	aLBT?
s:⏎ has	aN:JH
s:⏎ have	^GA7P
s:⏎ hear	INEFb
s:⏎ held	<KBIf
s:⏎ hold	ZKKZ;
s:⏎ holiday	6KEMl
s:⏎ home	=HCFg
s:⏎ hope	>OMAf
s:⏎ id	EMHLa
s:⏎ if	ZFUP?
s:⏎ il	CL8?i
s:⏎ in	C@'U]
s:⏎ inspection	8A&Y^
s:⏎ instalment	U^==F
s:⏎ invoice	)A>?}
s:⏎ is	Oa3NR
s:⏎ issu	=J:Dl
s:⏎ issue	9JaHL
s:⏎ ist	PK9WP
s:⏎ item	:K@YY
s:⏎ jan	aKVK>
s:⏎ ksh	cIGK=
s:⏎ la	lH6=7
s:⏎ laps	LLaI=
s:⏎ last	bfGB2
s:⏎ late	dL?KA
s:⏎ later	tJ66-
s:⏎ le	N,M"W
s:⏎ lease	3C^BL
s:⏎ leav	DMJAe
s:⏎ leave	YA^;B
s:⏎ left	GNDHa
s:⏎ lesson	2KIHp
s:⏎ let	]M>W4
s:⏎ licence	DIdD=
s:⏎ lift	aL?BG
s:⏎ like	cNAEC
s:⏎ limite	cKEM>
s:⏎ lodg	@JI?h
s:⏎ look	ZB;_>
s:⏎ love	SNKa;
s:⏎ made	@KC=j
s:⏎ mail	6G:7o
s:⏎ make	aNLIE
s:⏎ may	<HFfF
s:⏎ mean	dZDA;
s:⏎ meet	+B6Va
s:⏎ month	CJ=Hh
s:⏎ monthly	ZHA>T
s:⏎ move	?K5_O
s:⏎ must	hCBl"
s:⏎ n	SI1I^
s:⏎ nach	=KS^B
s:⏎ nd	RaB<H
s:⏎ need	WFa,H
s:⏎ new	LCR9W
s:⏎ next	YD>=P
s:⏎ not	JI>aY
s:⏎ notice	MJ;Cb
s:⏎ nr	BJ<Ki
s:⏎ number	0L8Fz
s:⏎ o	aF3@a
s:⏎ of	S@K@S
s:⏎ off	8F9Fp
s:⏎ old	HO?Md
s:⏎ on	_8-EZ
s:⏎ one	WH6US
s:⏎ online	;EaMT
s:⏎ only	EL=>f
s:⏎ op	9@S8Y
s:⏎ open	3I<.{
s:⏎ or	SH6VK
s:⏎ other	]N_G9
s:⏎ our	eK?E>
s:⏎ out	M?V1S
s:⏎ paid	3B7Gt
s:⏎ paper	@M?6n
s:⏎ part	iJBH6
s:⏎ pass	ZHQ?K
s:⏎ pay	n<=:>
s:⏎ payer	eIBF:
s:⏎ payment	I"=>c
s:⏎ paynow	iMK;8
s:⏎ pension	BMCKe
s:⏎ period	:H[DR
s:⏎ plan	AHia/
s:⏎ policy	;GkF:
s:⏎ post	BMG>f
s:⏎ prepar	9I=Dn
s:⏎ present	KNaMA
s:⏎ price	Q93Hb
s:⏎ print	ILBIb
s:⏎ process	DJHKa
s:⏎ prévu	?GIKb
s:⏎ put	<MMLe
s:⏎ rate	:LRMX
s:⏎ reach	nIa06
s:⏎ read	YI78W
s:⏎ ready	;DEXT
s:⏎ receiv	>EG@h
s:⏎ reducción	bIDD@
s:⏎ registration	WD:>^
s:⏎ reminder	<ILHc
s:⏎ remit	kKDB;
s:⏎ renew	>KeF@
s:⏎ renewal	LNAMa
s:⏎ rental	AMDLf
s:⏎ repayment	dHDF=
s:⏎ report	TK>TM
s:⏎ request	DJ>WX
s:⏎ resolv	>OMJe
s:⏎ return	@JAP_
s:⏎ review	BI=9j
s:⏎ room	;M=j;
s:⏎ runs	CGnH7
s:⏎ régler	iG@B8
s:⏎ saldo	AEECc
s:⏎ sale	CLCHa
s:⏎ schedul	?aGJE
s:⏎ school	LOGCa
s:⏎ second	ZK<DN
s:⏎ seit	BKKLa
s:⏎ send	9I?WY
s:⏎ servic	JK?Ga
s:⏎ service	8E[DO
s:⏎ set	=NJEg
s:⏎ shall	KaDLF
s:⏎ shar	EMIFa
s:⏎ should	9M=Tc
s:⏎ show	CMEJd
s:⏎ shut	ZM@DN
s:⏎ sign	AK7hE
s:⏎ signature	HNCKc
s:⏎ st	M^?<L
s:⏎ start	'D/0~
s:⏎ statement	><==o
s:⏎ stay	ZK;D_
s:⏎ still	=M;Ih
s:⏎ sunday	1F=_O
s:⏎ take	8XCAa
s:⏎ tarjeta	CLeH=
s:⏎ tax	:MB4p
s:⏎ term	O=E=[
s:⏎ test	<D_KC
s:⏎ that	OMW@L
s:⏎ this	d?U-G
s:⏎ through	.Bg<A
s:⏎ thru	>HjA9
s:⏎ till	5EU[I
s:⏎ time	KB10i
s:⏎ titre	@JPFW
s:⏎ told	HMAFa
s:⏎ total	_B=MG
s:⏎ transfer	GKFIb
s:⏎ tree	<F@aO
s:⏎ tuesday	9FC_J
s:⏎ tuo	=GV;T
s:⏎ turn	YLZG?
s:⏎ two	aLaI7
s:⏎ typed	FMGAc
s:⏎ und	DJBIb
s:⏎ until	R>a.C
s:⏎ up	^AUO=
s:⏎ us	;I@dT
s:⏎ used	IL@Ja
s:⏎ v	GK;Ai
s:⏎ valable	EK<Gb
s:⏎ valid	<Gg8A
s:⏎ value	CM>Ah
s:⏎ versement	fMJI=
s:⏎ vertrag	JM:Lh
s:⏎ visit	=JEEb
s:⏎ vous	aAD;N
s:⏎ válida	BL?Gd
s:⏎ w	FH>[R
s:⏎ war	XG@FP
s:⏎ was	7L7Bv
s:⏎ we	YGYL?
s:⏎ wedd	BLCAj
s:⏎ week	UF0_F
s:⏎ were	YM8BU
s:⏎ who	bL:EF
s:⏎ will	4h"/d
s:⏎ window	bJA>D
s:⏎ wird	;D=?l
s:⏎ with	f=-[>
s:⏎ within	dLLM=
s:⏎ without	ZLB@S
s:⏎ witnes	FNIKa
s:⏎ work	YJS?H
s:⏎ wrote	CNHLb
s:⏎ x	FMIMa
s:⏎ year	fD2<X
s:⏎ year's	VN;Kc
s:⏎ yes	?M=8i
s:⏎ you	.B@a_
s:⏎ you're	CO9o3
s:⏎ your	8LHj@
s:⏎ zahlung	MJ>FZ
s:⏎ {x}	I?e+F
s:⏎ ¤	^N3<J
s:⏎ ª	VI@BS
s:⏎ à	YE38]
s:⏎ ⏎	^aOL0
t:! ! ⏎	>H?YT
t:! thank for	fKMO:
t:! the last	QJ<EZ
t:! we last	KMEGa
t:! your ¤	aMYM>
t:! ¤ #	Qc>;H
t:! ⏎ #	<I?cF
t:! ⏎ book	CLGEa
t:! ⏎ last	EM>:h
t:! ⏎ our	IO@]H
t:! ⏎ we're	aLFc4
t:! ⏎ your	8IU=Z
t:# ! ⏎	ENAHe
t:# # #	3AJ;r
t:# # .	@CM@a
t:# # :	NJP8Z
t:# # band	FOBNd
t:# # before	_MCa5
t:# # bill	8LFLk
t:# # freiburg	EIBEa
t:# # ft	a@9:E
t:# # issue	=MKOe
t:# # kč	eB<B=
t:# # m	?BD=c
t:# # on	dC1:N
t:# # payable	cOMN=
t:# # r	6IVGV
t:# # tb	<KHNe
t:# # vom	FMHLa
t:# # will	;K[NM
t:# # {x}	9AXAa
t:# # ¤	Q93BY
t:# # ⏎	H:a.V
t:# % #	dIYG9
t:# % .	8IbED
t:# % auf	?K8?j
t:# % fixed	=MXJN
t:# % from	GN=Nf
t:# % off	BD.7w
t:# % on	JFR>W
t:# % penalty	FJBFd
t:# % rate	=OhN9
t:# % skonto	bMEK?
t:# % ⏎	[CU:I
t:# . #	JMfD9
t:# . bis	<M9aM
t:# . could	:LGY_
t:# . date	4BQ7g
t:# . due	eGE9B
t:# . free	BMAIe
t:# . if	^NHa9
t:# . it's	^N?HL
t:# . kindly	hMI>7
t:# . miss	VI@GO
t:# . next	SE@?U
t:# . no	=L;@i
t:# . pay	TE?;S
t:# . please	WI8b/
t:# . rate	t?6J-
t:# . teilbetrag	O:BDU
t:# . that	WN=E_
t:# . the	VZ.4R
t:# . we	a@?;J
t:# . we'd	cNJI?
t:# . we'll	AAKKc
t:# . when	fFEE9
t:# . you	MH85a
t:# . your	6CS?b
t:# . ⏎	EJ<aO
t:# : #	U<ZPB
t:# : {x}	JHHk7
t:# : ¤	aJ@ID
t:# a #	GN>Kc
t:# a .	5JgD?
t:# a head	gK@>B
t:# a iss	?KRIU
t:# a m	:Je_5
t:# a month	?[a:H
t:# a week	aY0:G
t:# a year	>LFLc
t:# a ⏎	<HVUM
t:# abc #	6Ec?D
t:# aeaf #	qMHM/
t:# am .	AM9aW
t:# am on	ABVaA
t:# am ⏎	<ETTL
t:# and #	DK9XZ
t:# and must	AN@@b
t:# and we'll	P@<_F
t:# and you	aN6DN
t:# arriv on	7KEJh
t:# at the	XE:]C
t:# b #	CM?aJ
t:# b .	QJiC6
t:# b :	9F;d>
t:# b exp	CLiG8
t:# b ⏎	DKN<_
t:# back by	6MI;m
t:# bill period	>MaKB
t:# bis #	7J;]V
t:# bite ⏎	aKNN@
t:# book before	@OKJb
t:# by close	aNMID
t:# by {x}	)a;Uk
t:# c #	>MF>h
t:# c .	ENaKC
t:# cad account	CKIMa
t:# can be	PMfG5
t:# cashier :	GNHCb
t:# check date	CLKKa
t:# clear on	<NNOd
t:# cm ⏎	:G@Bi
t:# come off	ZJ=GP
t:# come out	]Z<K<
t:# cr ⏎	8KJAi
t:# creditor date	BaJHB
t:# d #	@EYDO
t:# date :	1J:Cy
t:# date of	@NEMf
t:# days .	aI6Y:
t:# days :	eOIH=
t:# days after	KNW@W
t:# days ahead	QI]7K
t:# days and	<L]WK
t:# days left	FJaI@
t:# days so	TL:DW
t:# days which	dMGBD
t:# days ⏎	UHE@Y
t:# dc #	qMHM/
t:# delinquent after	cJIM=
t:# due date	|I92(
t:# due {x}	CGGEa
t:# e #	EJ?Ke
t:# each .	mLD?7
t:# each on	c>LM@
t:# each to	XLI@R
t:# eur .	S;8=X
t:# eur fällig	=LFGe
t:# eur ⏎	iV',?
t:# euro .	ZE6/U
t:# euro le	@MLM_
t:# expir on	EMeO:
t:# f #	FNGNa
t:# fall on	aC?KE
t:# fk #	EL9Ji
t:# for #	I?;5g
t:# for the	dU)(N
t:# for your	N::F]
t:# for ¤	5MGJl
t:# from the	J^E^7
t:# from you	tJ:D.
t:# from your	hLVA7
t:# ft ⏎	a@9:E
t:# g ⏎	CL>Ec
t:# goes out	c:>LD
t:# h #	E>EVU
t:# h .	<L?_G
t:# h on	aMAHC
t:# h ⏎	9E=:j
t:# has to	WNF>M
t:# hour of	<NLMe
t:# if it	cPLJ>
t:# if we	dNII=
t:# if you	1H:6t
t:# in #	jCDC<
t:# in credit	?JLLb
t:# instalment will	2aKNW
t:# interest ⏎	UNF=P
t:# is being	<K^GZ
t:# is due	~63,1
t:# is paid	bL<KE
t:# is still	ROaC:
t:# is to	aL=7G
t:# is valid	INcM<
t:# is ¤	gNFJ:
t:# issue date	NK?H[
t:# jeevan chhaya	?OEMd
t:# k #	>J3Ap
t:# k ⏎	HMDKa
t:# kg ⏎	=DWGT
t:# km h	ALGFh
t:# kr .	NG?EU
t:# ksh #	gF=I;
t:# kwh on	CKBKa
t:# l mrs	JNCNa
t:# l ⏎	ENCMc
t:# last date	]K8g-
t:# leav your	hJBM7
t:# m ⏎	AD=@d
t:# mile ⏎	8D_:O
t:# minut each	DKBKd
t:# month and	JObM>
t:# month commenc	4G_HH
t:# month ending	CHbK?
t:# month ¤	bMFJD
t:# month ⏎	4EXFY
t:# must be	[F2,Q
t:# must reach	eNFD;
t:# n .	^C;AG
t:# nd dose	DFFAa
t:# nd half	_BC@H
t:# nd installment	9IMOh
t:# nd instalment	6JMLj
t:# nd part	T??BQ
t:# nd payment	FiNM1
t:# need to	aPNKC
t:# net #	jMAN6
t:# next bill	4MjK9
t:# no later	bK<:F
t:# of #	fSL/=
t:# of your	W9K7Q
t:# off a	=L?Eg
t:# on all	KN>Ld
t:# on each	bFGMA
t:# on or	Xa;].
t:# on sat	9MHaI
t:# on the	a5GBQ
t:# on your	+V^Aa
t:# on {x}	[^CQ=
t:# one way	FM@Ia
t:# op {x}	Q=GLQ
t:# out of	dZEL3
t:# outstand .	cNIK?
t:# over #	<LOOd
t:# p #	>KEJg
t:# p per	;IbHO
t:# paid by	HN@Mb
t:# paid on	=OMNd
t:# paid with	=NJNf
t:# paid {x}	hL[K4
t:# paid ¤	ANOOa
t:# pax s	DLFFh
t:# payable in	=NMOc
t:# payable to	8MMOg
t:# payment of	sALO.
t:# per person	@NHGe
t:# piece total	BIGKa
t:# pm .	DD5Hc
t:# pm to	INGHa
t:# pm ⏎	1DaPI
t:# r #	0GLKd
t:# rate #	WK2KZ
t:# receiv on	7NNNj
t:# resort nanganallur	FLGHa
t:# runs from	KO?Nb
t:# s .	>IJIc
t:# s ¤	nHBH3
t:# server #	BKJNc
t:# setzen wir	aFLMC
t:# shall be	6ZCDd
t:# should be	fI9W5
t:# st dose	AFEaE
t:# st installment	iLNO8
t:# st payment	BiNM5
t:# statement date	;OGOh
t:# stop work	EMaL@
t:# t #	9HbJF
t:# t ⏎	9J>]R
t:# te betalen	kLLM3
t:# teruggaaf aan	<KMOd
t:# th ave	_LZE>
t:# th of	2bEHL
t:# th st	>NFNf
t:# that was	?ONMb
t:# this year	aL@BN
t:# ticket no	AM>Kg
t:# to #	7C%a^
t:# to be	h:/.D
t:# to pay	dZLJ7
t:# to the	lMIJ3
t:# to you	4NFNn
t:# to your	5GHEk
t:# total ¤	=MMLd
t:# toward premium	9ME=i
t:# uhr .	QK>ZH
t:# uhr statt	CJDHc
t:# uhr ⏎	HNGEa
t:# up to	mN@C3
t:# usd due	aMML@
t:# usd ¤	CKIMa
t:# visit of	DKBKd
t:# was paid	@OOPb
t:# week #	GOIHa
t:# will be	KaP3I
t:# will go	RaDKC
t:# will leave	5>KNo
t:# with the	cEKG@
t:# within #	dL<DA
t:# x #	O;R2W
t:# x r	kI>M6
t:# x ¤	1F]NQ
t:# year .	=MaFP
t:# year to	?NVMM
t:# year {x}	JM7Em
t:# year ⏎	<LXBT
t:# you :	iH<:A
t:# zusätzliche ip	CKLOa
t:# {x} #	UD1ET
t:# {x} march	AMGLf
t:# {x} to	LO@La
t:# {x} {x}	2G^=K
t:# {x} ¤	2J:Lt
t:# ¤ .	[H"%W
t:# ¤ am	V_AJ5
t:# ¤ au	NM?GU
t:# ¤ bitte	hKE<<
t:# ¤ fällig	fKGJ<
t:# ¤ ist	_E@DG
t:# ¤ jeweil	bKDL?
t:# ¤ jusqu'au	jKFJ7
t:# ¤ le	a@?FB
t:# ¤ que	ALH@c
t:# ¤ sera	=a>@Y
t:# ¤ si	TFF_5
t:# ¤ vous	>LHKc
t:# ¤ wird	9PEI_
t:# ¤ zu	QL>AT
t:# ¤ ⏎	eg'"D
t:# ª parte	;LFJe
t:# ª rata	aLFG@
t:# ⏎ #	LVE/T
t:# ⏎ account	?_GLD
t:# ⏎ arrival	BI:Ai
t:# ⏎ autopay	@aJKB
t:# ⏎ bill	JK4Ka
t:# ⏎ book	?KaAK
t:# ⏎ bought	CJ@Mf
t:# ⏎ by	dA?6B
t:# ⏎ card	:EHOi
t:# ⏎ charg	3BGLn
t:# ⏎ check	<LCKh
t:# ⏎ clear	bLNL>
t:# ⏎ clos	.I?_V
t:# ⏎ collect	:XDCY
t:# ⏎ coverage	BKaHA
t:# ⏎ credit	BEKOa
t:# ⏎ dagteken	HLEHa
t:# ⏎ data	FLAHc
t:# ⏎ date	JA0Ah
t:# ⏎ dated	9JILh
t:# ⏎ datum	ELFLa
t:# ⏎ dd	EKGGa
t:# ⏎ deadline	Q;AZK
t:# ⏎ debit	Qd@A2
t:# ⏎ delinquent	jH?K6
t:# ⏎ deposit	1HEIt
t:# ⏎ die	@MILa
t:# ⏎ direct	2RIIa
t:# ⏎ discount	nLAM2
t:# ⏎ draft	hFDH:
t:# ⏎ due	RL%ER
t:# ⏎ effective	:H8Lq
t:# ⏎ ending	=IIOf
t:# ⏎ exp	HKbJ>
t:# ⏎ expect	;LEIf
t:# ⏎ expir	@ILFX
t:# ⏎ expiration	DJfI;
t:# ⏎ expiry	FLdM;
t:# ⏎ fecha	UA?@S
t:# ⏎ fee	iJFK6
t:# ⏎ file	AJ?_G
t:# ⏎ final	iG]I0
t:# ⏎ first	UV:BJ
t:# ⏎ for	?LYb:
t:# ⏎ from	CI:Mk
t:# ⏎ fund	MFZ@F
t:# ⏎ good	;G[GL
t:# ⏎ gültig	HIbK@
t:# ⏎ in	PHa;G
t:# ⏎ invoice	aIDJB
t:# ⏎ issue	GNEMb
t:# ⏎ it	?NBGe
t:# ⏎ kindly	bFHCB
t:# ⏎ last	R7LWK
t:# ⏎ leav	aIHLC
t:# ⏎ left	KN:Ci
t:# ⏎ maturity	>IgC:
t:# ⏎ must	eNHC:
t:# ⏎ net	9AE=m
t:# ⏎ new	hFHH6
t:# ⏎ next	7Y.7g
t:# ⏎ not	kLO;1
t:# ⏎ on	TJ<GX
t:# ⏎ only	DK;Gd
t:# ⏎ open	@L?Ke
t:# ⏎ order	TE@EZ
t:# ⏎ paid	"D2I~
t:# ⏎ pay	lB:D<
t:# ⏎ payable	V<?@P
t:# ⏎ payment	KV<5Y
t:# ⏎ period	5FVGR
t:# ⏎ periodo	>L:Jp
t:# ⏎ please	nF[4&
t:# ⏎ price	>LANf
t:# ⏎ print	HMGJa
t:# ⏎ read	HMGMa
t:# ⏎ receipt	GMGKb
t:# ⏎ renewal	EMaMB
t:# ⏎ return	HLF8j
t:# ⏎ schedul	P5BIY
t:# ⏎ settle	dMIJ>
t:# ⏎ statement	ELFLe
t:# ⏎ term	NHd@D
t:# ⏎ the	EZF<Y
t:# ⏎ to	UDM4R
t:# ⏎ total	aHFDE
t:# ⏎ transaction	BNMOa
t:# ⏎ uiterste	Q>@FT
t:# ⏎ use	8Ha7Q
t:# ⏎ valid	2B?@h
t:# ⏎ we	a746N
t:# ⏎ we'd	QLH;W
t:# ⏎ we'll	%sE@P
t:# ⏎ we've	BNLNb
t:# ⏎ when	G?B@a
t:# ⏎ wij	?JFGc
t:# ⏎ withdrawal	iIAM8
t:# ⏎ you	=G2Xb
t:# ⏎ zahlbar	iLBF5
t:# ⏎ {x}	W9"=a
t:# ⏎ ¤	bDDJE
t:% # #	CNCKd
t:% # %	MNbN?
t:% fixed until	>NUKP
t:% off on	HNDIa
t:% off ⏎	FLBHb
t:% penalty added	9JCJh
t:% until {x}	aL?OM
t:. # #	5CX;Y
t:. # .	UL<AW
t:. # :	PG8;[
t:. # is	hLQG6
t:. # jeevan	?OEMd
t:. # last	kMG98
t:. # of	[K]L<
t:. # shall	+aGHi
t:. # toward	4LBXa
t:. # {x}	CMBJf
t:. # ⏎	Q;Y*M
t:. : #	>NILd
t:. ab dem	ALELc
t:. after that	8_aC>
t:. box #	FL@Ha
t:. c #	HMCIa
t:. can you	]Na96
t:. could i	hOMH:
t:. could you	aJ9JG
t:. das geld	RE=HW
t:. date amount	a>GIC
t:. end of	^K<L[
t:. expect it	6MF@j
t:. if it	MM>RS
t:. if we	IJ_[7
t:. if you	DHfZ6
t:. if you're	fJ:H8
t:. ihr vertrag	HK1Im
t:. it can	DNaFF
t:. it ends	ELfK:
t:. it expir	JObJ>
t:. it is	TLP@R
t:. it replac	CKCHa
t:. it runs	COdL>
t:. it should	ANIGa
t:. it was	BNeFB
t:. it will	3<VCS
t:. it'll be	'd:[J
t:. kindly let	bOH@G
t:. last date	aM]F8
t:. last day	bKY?6
t:. let us	GN3fH
t:. merci de	hMEE:
t:. next clean	?JHCc
t:. no .	8K^KG
t:. noth is	BN;Le
t:. p .	BM?Ke
t:. pay at	gNMG9
t:. pay by	aKFS1
t:. pay ¤	bOOO?
t:. period to	=KKMf
t:. please do	cM>I=
t:. please pay	dLLA<
t:. please transfer	dMB?@
t:. pringle born	IMAMc
t:. rate #	hIBM9
t:. rs #	aH>DJ
t:. sie sind	CNACb
t:. tell us	DMCh:
t:. that make	>GR;Y
t:. the arrangement	<OMNc
t:. the first	"b>Ea
t:. the insurer	:JgK>
t:. the last	FEaZ:
t:. the lease	@M[LL
t:. the new	6H^@L
t:. the next	OH9<]
t:. the other	hMFE9
t:. the promotion	FM9Hh
t:. the ¤	;HB=i
t:. there is	cOJN=
t:. this is	LaCH>
t:. to avoid	7N=Do
t:. update your	HE?Ea
t:. use it	DFa9J
t:. use them	CNd@<
t:. verhoeven geboren	EEACb
t:. we can	jO=B7
t:. we have	RAYa2
t:. we hold	^N@Y>
t:. we keep	_NZF:
t:. we receiv	@NMNa
t:. we will	P9GFa
t:. we'd be	bNKFA
t:. we'd like	?NH[R
t:. wir bitten	eIGC;
t:. wir zahlen	@LLNa
t:. wir überweisen	5EJKl
t:. would you	fNC>>
t:. you are	OMU>O
t:. you have	aL_E:
t:. you may	:KVB^
t:. you must	2MkK3
t:. you need	YL;NI
t:. you needn't	:M?Bg
t:. you owe	eND?<
t:. you said	mK@J3
t:. you will	=HUGU
t:. you'll have	4HO=l
t:. your #	EOjK7
t:. your bill	?OLNa
t:. your check	;LFDh
t:. your cover	HOlM4
t:. your is	=JcIK
t:. your landlord	?MCCd
t:. your next	><BCl
t:. your payment	iHCC8
t:. your subscription	GNaMB
t:. your will	=HRBU
t:. {x} #	GNgK9
t:. {x} ⏎	?JONY
t:. ¤ #	gME<@
t:. ⏎ a	8KGEm
t:. ⏎ agm	<LIDd
t:. ⏎ all	cMCBA
t:. ⏎ am	=I@Eh
t:. ⏎ annual	EMLAb
t:. ⏎ at	AOLMa
t:. ⏎ balance	BLLGb
t:. ⏎ bitte	BJ>h6
t:. ⏎ bolletta	CMEIb
t:. ⏎ book	;NCAi
t:. ⏎ by	]J]6G
t:. ⏎ call	AN;@j
t:. ⏎ can	XM@]5
t:. ⏎ concert	HMF<d
t:. ⏎ date	XH-3a
t:. ⏎ dated	@IF=g
t:. ⏎ de	aI;EK
t:. ⏎ die	LC:9c
t:. ⏎ due	OJG7[
t:. ⏎ el	ZI?BN
t:. ⏎ fait	CLBBc
t:. ⏎ fee	?NKLe
t:. ⏎ first	T:9;U
t:. ⏎ free	LNDBc
t:. ⏎ from	7IFLq
t:. ⏎ half	:NKHi
t:. ⏎ het	9LFIh
t:. ⏎ i	[I;?L
t:. ⏎ if	XHST>
t:. ⏎ issu	HNHIa
t:. ⏎ it	SMN^@
t:. ⏎ join	GOJCa
t:. ⏎ kindly	^NGa8
t:. ⏎ la	9Gf:A
t:. ⏎ last	AK4V_
t:. ⏎ le	[LB;L
t:. ⏎ let	HOAaE
t:. ⏎ letter	ELGBc
t:. ⏎ mail	EK>;g
t:. ⏎ menu	?MHZL
t:. ⏎ name	IPL_@
t:. ⏎ new	LMMEa
t:. ⏎ next	U?S"T
t:. ⏎ no	ENGEa
t:. ⏎ nomination	=NFK]
t:. ⏎ office	@ME9h
t:. ⏎ old	MO=Kd
t:. ⏎ on	WHa?=
t:. ⏎ open	HND=g
t:. ⏎ order	>JFCg
t:. ⏎ pay	>LAEg
t:. ⏎ payment	6LLKk
t:. ⏎ period	NO=Md
t:. ⏎ send	YNCa5
t:. ⏎ sie	aLB@L
t:. ⏎ sign	AK=;h
t:. ⏎ the	kLA/I
t:. ⏎ this	cI4@I
t:. ⏎ to	GM=j9
t:. ⏎ vous	UK7_?
t:. ⏎ we	b[,OA
t:. ⏎ we'll	Eg6WB
t:. ⏎ we're	=JHCf
t:. ⏎ you	RG"Wa
t:. ⏎ your	:>C.o
t:. ⏎ ¤	2CD=u
t:: # #	2=?2x
t:: # %	NG.=h
t:: # :	8J09x
t:: # a	>LWAP
t:: # am	KHlU2
t:: # by	YK?>N
t:: # cashier	HNIDa
t:: # days	eDX@/
t:: # eur	gC<B@
t:: # euro	aF@>H
t:: # hrs	7G^^@
t:: # month	YCI5R
t:: # on	ICU5R
t:: # piece	BIGKa
t:: # pm	?FaGK
t:: # to	RO;Ja
t:: # uhr	DN>Cf
t:: # x	jI>M7
t:: # year	/EmB:
t:: # ¤	Pa"FU
t:: # ⏎	Y4>Ja
t:: approv ⏎	>HFFe
t:: avi katz	IKBEb
t:: b #	AOLOa
t:: c #	;K4Lq
t:: cs #	GMGId
t:: de #	GKAFd
t:: del {x}	aM=GD
t:: frame to	IMeK:
t:: from {x}	LNlL5
t:: h .	?N=8o
t:: invoice date	>OLOa
t:: it can	>N[CN
t:: j .	GOBLa
t:: john smith	FNDJa
t:: m .	DIaDC
t:: mr .	@DGLe
t:: mrs a	MNCLa
t:: on file	DIIKa
t:: our office	@NFDb
t:: pay by	CMDHa
t:: ridzuan #	EKGGa
t:: rs #	]@EIJ
t:: rs .	gNIE:
t:: s ¤	eNON;
t:: svp head	HOFNa
t:: the first	mMIL3
t:: you have	MNM?V
t:: you pay	gLBG:
t:: {x} .	/C1Xg
t:: {x} and	BM?Ae
t:: {x} bis	>JbDD
t:: {x} date	mKUC3
t:: {x} to	/JQ;X
t:: {x} {x}	2F);~
t:: {x} ⏎	N3YJJ
t:: ¤ #	aTG3D
t:: ⏎ #	^@>DH
t:: ⏎ date	8NFMj
t:: ⏎ la	<LaFE
t:: ⏎ le	AM;Kh
t:: ⏎ su	>JaCG
t:: ⏎ ¤	_^CF9
t:a # abc	>JXDM
t:a # zone	ENFFd
t:a # ⏎	?I;Hl
t:a . brandt	VH:AZ
t:a . {x}	ENdJ>
t:a . ⏎	<JaCL
t:a bursary of	9N^KT
t:a c #	>NIJh
t:a c xx	aXCJ>
t:a check by	cMBE=
t:a cheque for	3LKCn
t:a deposit of	aOLJA
t:a direct debit	F;LLb
t:a late fee	iMJK7
t:a m .	7Ja_>
t:a month .	@EZ=W
t:a new deal	ALaH@
t:a partir del	CLBBd
t:a photo of	@N=g;
t:a place in	ANEdA
t:a second payment	cKON=
t:a vroom ⏎	ENBKa
t:a week ahead	CFEaG
t:a week ⏎	:K:Dl
t:a year and	ENaJB
t:a ¤ #	S:66^
t:aan m .	<KMOd
t:ab # ¤	?G7Ki
t:abc # {x}	<JjD9
t:abonará ante del	<KGGd
t:about {x} .	KOFd@
t:abrechnung der betriebskosten	KOCKa
t:abrechnungszeitraum : {x}	KO@Lb
t:abrechnungszeitraum {x} bis	GL@Hb
t:abschlag # ¤	DF=Ha
t:abschläge für #	bKDL?
t:academic year #	XE?HL
t:acc # creditor	BaJHB
t:accident {x} used	BG;Ad
t:account # #	DA?Kh
t:account # ⏎	=OMOe
t:account . ⏎	A^aD=
t:account : #	@JCLg
t:account and when	<bKLB
t:account are as	AKLNa
t:account ending #	L;EL_
t:account for the	X@=HT
t:account number :	CNJMa
t:account number ⏎	]KE>H
t:account on or	[:DH]
t:account on {x}	B3GMh
t:account open {x}	@KFDa
t:account statement ⏎	FJ5Ir
t:accreditato in tre	@MLM_
t:acct # #	@MHLf
t:ach deposit ¤	7KNOh
t:add it to	hMFD:
t:added to your	[9;?R
t:addres : #	aJ8BP
t:admission of guilt	aNGGB
t:advice # ⏎	AINOa
t:after christma wednesday	CMEJc
t:again from {x}	GNKDb
t:agreement come to	HNhJ8
t:agreement dated as	KNGLa
t:agreement is made	BJ@Hi
t:agreement sign :	LM;Gf
t:agreement you sign	OL>LY
t:agreement ⏎ this	JMFKa
t:air zone ⏎	JNCNa
t:altura ⏎ su	@KV?P
t:am . ⏎	AM9aW
t:am to #	BL?^M
t:am {x} .	/D6Qe
t:am {x} ⏎	:Bn>8
t:amende minorée #	cMIL?
t:amount due #	AII7b
t:amount due :	M_C-N
t:amount due by	TII>S
t:amount due ¤	p;I:7
t:amount of ¤	1_MNa
t:amount paid on	=KKMf
t:amount rs #	DLBIa
t:amount will be	;LKKf
t:amount you owe	gMEH7
t:amount ¤ #	SNQ;M
t:amount ⏎ #	k9EH8
t:amount ⏎ {x}	ALLOb
t:an end on	6H]?M
t:and # on	:K?Kh
t:and come to	LOgL9
t:and ends on	FMaMA
t:and expir on	HOaN@
t:and has to	eOMM;
t:and is spent	aHGH@
t:and it will	BL?Hd
t:and let me	>PMaG
t:and no later	lNCD7
t:and open again	GNI@b
t:and ought to	ANAHd
t:and reopen on	FNDHa
t:and return it	^NKS=
t:and send back	HOJ_?
t:and send it	<O@i=
t:and should be	XL5:c
t:and the first	fABK?
t:and the last	aLVK9
t:and when :	<bKLB
t:and will be	5I>Jp
t:and your card	D]?IP
t:and your return	GOKAb
t:and {x} .	=H<Lg
t:and {x} ⏎	AL<;k
t:and ¤ #	hJA=?
t:annual benefit statement	LLBGa
t:annual meet :	ELJ>g
t:annual statement ⏎	KMCMa
t:ante del {x}	8GF_S
t:any allergi by	>OKaE
t:any branch by	cOOFB
t:any time between	?NHAc
t:any time up	eN<N5
t:appointment with the	FLD6i
t:approv ¤ #	3HEHn
t:apt # ⏎	JNAKd
t:are # days	gMBG>
t:are as follow	AKLNa
t:are entitl to	@L@Ke
t:are invit to	KNDEb
t:are moving !	FNAGg
t:are not fit	KOaLB
t:are off to	COJDb
t:are over on	[NZK;
t:are requir to	ULa@>
t:are to be	6L?Wg
t:are up on	RLkE/
t:are ¤ #	aJA;N
t:arrangement to pay	<OMNc
t:arriv on {x}	@IYIP
t:arriv {x} #	KN:Ci
t:arrive à échéance	5Fa>J
t:as agre with	Y^?MA
t:as far as	ANhF8
t:as follow .	AKLNa
t:as you asked	]I@HP
t:as you like	DbWF:
t:ask for a	QK=f4
t:ask for the	bFC@D
t:ask us to	@NFbA
t:ask you to	[N^;5
t:asked for by	?NFAe
t:assur ¤ #	=LRMY
t:at # %	aIP?G
t:at # .	;I4El
t:at # :	RJg<3
t:at # a	HO@W]
t:at # am	XIP5L
t:at # on	0K;?s
t:at # pm	TH?XL
t:at # ⏎	JL<Ch
t:at any branch	cOOFB
t:at any shop	ZL>GQ
t:at close of	9K^IK
t:at least #	7M_=_
t:at midnight on	/HbGF
t:at noon on	_FJ5J
t:at number #	>OPEV
t:at the back	>MG[U
t:at the christma	6LIJi
t:at the corn	CNIIb
t:at the counter	_MOZ4
t:at the desk	OD<7a
t:at the latest	gH?2B
t:at the office	?MEXV
t:at the old	dMKL=
t:at the open	SKC;U
t:at your addres	EK^?L
t:at your request	>K@Fg
t:at ¤ #	cI:FB
t:au plus tard	T>KJP
t:auf ihr konto	;E@>k
t:auszahlung im jahr	?ILIa
t:automatic top up	<a9IN
t:automatically to your	@JKNb
t:autopay mandate for	=BTK]
t:avant le {x}	IJD?^
t:avis de contravention	BNKMa
t:avise ante del	?LBd<
t:award a bursary	9N^KT
t:b # #	XG<GT
t:b # ⏎	?K=Im
t:b a #	FLEJc
t:b f r	@MMOb
t:b f ¤	>KLMc
t:b ¤ #	hLHC<
t:baby is due	7ICR^
t:back . ⏎	=NCDk
t:back on your	PH<<X
t:back to us	=NA[M
t:back to you	,J@<v
t:back to your	;MBDg
t:baggage : #	BIGKa
t:balance # ⏎	JG+Ev
t:balance : ¤	6EXAa
t:balance as of	CKJOa
t:balance b f	@MMOb
t:balance due ¤	LCJ;V
t:balance in three	@JKNb
t:balance ¤ #	;+LPi
t:bank account by	8DH<m
t:bank on or	d8CHO
t:bank said no	gJDD:
t:bank will be	a=9a8
t:barcode on the	;OJLg
t:based on your	LN>Kc
t:bd # #	ON;Of
t:be able to	LK[7K
t:be asked for	a@?a;
t:be at the	>MEKe
t:be automatically deduct	6gNO@
t:be back on	ENCEd
t:be back with	@NF]M
t:be charg on	9b<IH
t:be charg to	HgWA6
t:be clos for	@M9Jg
t:be collect from	FHFFc
t:be collect on	9aELI
t:be credit to	YC>>S
t:be debit on	U15Gc
t:be done by	NK2[Q
t:be draft on	@MKNc
t:be finish by	<K.?q
t:be given to	RK@_8
t:be grateful to	bOJF@
t:be hand in	WMDa1
t:be in by	VK6.Z
t:be in our	mMEC5
t:be in the	eK@1J
t:be in your	8@R8f
t:be includ in	6ACLp
t:be lodg at	[J[66
t:be lodg by	>LDh5
t:be lodg with	]M>Q<
t:be made in	@LGSa
t:be off for	LO@Kc
t:be on the	IJ=e9
t:be out by	?Lb9J
t:be out of	6DR=]
t:be paid by	KDJ5a
t:be paid in	tMFH-
t:be paid on	fD-FE
t:be paid to	PH@GX
t:be paid until	kL5J6
t:be paid with	?NLMb
t:be paid within	iNGF7
t:be paid ⏎	7EONi
t:be post to	<K[8[
t:be produc on	CLHNb
t:be receiv by	hM@O4
t:be releas on	DLCFd
t:be renew .	_KTF;
t:be return by	FMEa@
t:be return to	@KKFa
t:be settl by	eMDD;
t:be shut on	ALDNa
t:be shut to	EN@Ff
t:be start from	ENEGd
t:be taken by	:CLaY
t:be taken off	aaFV8
t:be taken on	[YEF@
t:be used for	:GRIX
t:be used until	FMkD1
t:be used up	?NX>S
t:be with me	eONDB
t:be with the	5I>aQ
t:be with us	aK9;G
t:be with you	.H6;w
t:beca de estudio	BHHIa
t:bedrag staat uiterlijk	@MLL^
t:been award a	=NMOc
t:been paid .	^O@GG
t:been told to	SMJ@S
t:before # pm	cMHZ7
t:before the agm	aJ?TA
t:before then .	<I@Bf
t:before you leave	WK^@A
t:before {x} .	/GQGe
t:before {x} ⏎	LG[=I
t:begin : {x}	?LSAR
t:begin on {x}	UObH?
t:begin {x} .	ZJ=^9
t:bei zahlung bis	cMGL=
t:beitrag # ¤	S@=JW
t:beitrag von #	J?MNZ
t:benefit ¤ #	<EINg
t:bescheid über einkommensteuer	GMIKa
t:besprochen dürfen sie	aMNO@
t:beste mevrouw de	<aCGE
t:betalen door m	dMNO;
t:betalplan för signe	hJJJ7
t:betrag dankend erhalten	A@RCY
t:betrag von #	c?IHB
t:betriebskosten ⏎ zeitraum	KOCKa
t:between # and	ALCHh
t:between {x} and	=JK?d
t:bien reçu votre	FH?Hc
t:big day on	EOF>d
t:bill : #	COGIe
t:bill date :	PG3@_
t:bill date date	aGCHA
t:bill date {x}	fJ;?E
t:bill is ready	>NFNb
t:bill is ¤	eEGE=
t:bill no #	>LJAh
t:bill no .	1MBLq
t:bill no :	CLGLb
t:bill period :	FM5Ml
t:bill period {x}	a>aG;
t:bill to make	;OJLg
t:bill to your	m@DO4
t:bill ¤ #	P=G[J
t:bill ⏎ for	FMCMd
t:birth : {x}	LN?Ie
t:bis zu #	>K@Hc
t:bis zum {x}	DJ>^K
t:bis {x} ⏎	<CTA[
t:bite # :	aKNN@
t:bite : ⏎	bJMM@
t:bite ⏎ bite	aKNN@
t:bitte bis zum	bK=S5
t:bitte überweisen sie	kHF<9
t:boete van ¤	DKECa
t:bolletta n .	CM?Lh
t:bond matur on	?LPXS
t:bond of ¤	FMICa
t:bonfanti nata il	FIBCa
t:book by midnight	FLBEa
t:book for {x}	_MEY:
t:born : {x}	JNDFc
t:born {x} ⏎	<E6ZU
t:bought {x} ⏎	?Ji>9
t:brackley pension ⏎	6KOOj
t:bring it on	7KC^P
t:bring the account	eOKF;
t:bristol bs #	@MSLS
t:bs # #	@MSLS
t:buchbar nur noch	GNFKa
t:buchen ab :	5gGF;
t:buchen wir am	f@HM;
t:bursary academic year	,JFLs
t:bursary of ¤	=NMOc
t:busines check ¤	AKLOc
t:buy now pay	@M?Jd
t:by # am	4IRg<
t:by # pm	aI2^;
t:by bank transfer	;I>Ci
t:by card on	CL?Me
t:by close of	aI9FM
t:by direct debit	,a@9Z
t:by friday {x}	8LAAl
t:by half term	aKF?M
t:by midnight on	eLMO;
t:by noon on	?I[LP
t:by the board	?MMGc
t:by the registry	VML=R
t:by us until	=LL<_
t:by you on	sIAB-
t:by you ⏎	cF8DN
t:by {x} .	"MFMq
t:by {x} ;	SLA3^
t:by {x} ?	:NLBg
t:by {x} and	VH8NS
t:by {x} or	UI@OM
t:by {x} please	;KGEi
t:by {x} so	7LHGh
t:by {x} ⏎	%>B>z
t:by ¤ #	?JCGg
t:c # #	[G.DN
t:c # ⏎	HKCGc
t:c xx #	aXCJ>
t:cad account :	CKIMa
t:caduff geb .	HJCHa
t:calendrier des mise	BJLLa
t:came in on	4LDHq
t:can be collect	AHG?f
t:can be paid	iM7J9
t:can be put	8NX]B
t:can be seen	CKFBa
t:can be spent	@NPCW
t:can be used	-@X4Z
t:can hold it	gNIC8
t:can i have	hNKC8
t:can spend it	@NTg5
t:can still be	?NMVN
t:can't make it	UN<X=
t:card again on	]E<FK
t:card in three	?OGOd
t:card on file	Y[@J;
t:card on {x}	CHY;V
t:card valid until	NNgM:
t:card will be	]a:I=
t:card you paid	BNBHa
t:card ¤ #	5DT@]
t:cargará en su	WX<DF
t:carol by candlelight	DLA<f
t:carry on baggage	BIGKa
t:cash or card	^J?=N
t:cash ⏎ receipt	DKGGa
t:cease to be	>LiD6
t:certificate for the	@JRFS
t:certificate for your	EJcI?
t:certificate is in	NNgM9
t:certify that the	>KXFX
t:charg # ⏎	g9E?=
t:charg automatically to	@JKNb
t:charg for the	?IEJb
t:charg paid owing	@ILNa
t:charg to your	:aVAG
t:charg ¤ #	PeAB6
t:charge . ⏎	>M:Ck
t:charge for the	iJEa,
t:charge of #	ZH>CR
t:charge up to	=O_Y8
t:charge ¤ #	CdCAI
t:check account are	AKLNa
t:check by {x}	eOIK;
t:check out room	CJCDe
t:check up is	:H8eG
t:check will be	9JBHj
t:check ¤ #	;HINh
t:cheque acc #	BaJHB
t:cheque account on	Y]JN:
t:cheque no .	=NEMg
t:chf # ⏎	YK=CQ
t:chose to pay	aNNO>
t:claim : #	EN>Jh
t:clear by {x}	BOELd
t:clear ¤ #	YK?DU
t:client # #	UM=MV
t:clos : #	@NDBk
t:clos balance on	<LKOe
t:clos balance ¤	;LKMf
t:clos from {x}	JNDEa
t:clos on {x}	>OFaM
t:clos the book	jNEA7
t:close of busines	RER?P
t:co # #	W>X?K
t:coburg vic #	=OIOf
t:collect it by	:@AaZ
t:collect ¤ #	Q[?LE
t:collection plann for	BCKJe
t:come down on	>M?Mc
t:come in on	=NHId
t:come off on	:MaIO
t:come off the	7Ek?=
t:come off your	bE7AH
t:come out of	Pe;G;
t:come out on	_DI?D
t:come to a	8IY7R
t:come to an	<JSBU
t:come to its	6G_8I
t:come to ¤	BIJDc
t:commenc on {x}	BNiM8
t:complémentaire # ⏎	5HKLl
t:confirm that the	<MJGd
t:connection # is	^J>LG
t:contract end date	?FbI@
t:contract for your	ALkK5
t:contract with the	DK<Jd
t:contributo di #	@MLM_
t:convenu nous vous	7LLMh
t:convenu vous réglez	bMMN>
t:cost . this	<bKLB
t:cost : ¤	8^JMW
t:cost ¤ #	R>K7T
t:cotisation provisionnell #	kIKL5
t:could i have	iNMH9
t:could not be	>NCNf
t:council tax #	lGCN8
t:coupon so that	fOHH:
t:course of physiotherapy	ALI=h
t:cover : frame	IMeK:
t:cover start :	LN8Jj
t:cover you until	EM7Hi
t:credit note #	6MKJk
t:credit to the	hOFD:
t:credit to your	<CHHe
t:credit ¤ #	[@ANW
t:creditor date amount	BaJHB
t:crouch {x} mrs	JK?Lc
t:cs # date	@KCHc
t:cs # ⏎	@KADj
t:current account statement	ILFLa
t:current month :	@JCLg
t:customer name :	KOBNa
t:customer no .	_N=LF
t:d # ⏎	>JHE^
t:d . pringle	IMAMc
t:d o b	AK3Ho
t:da versare entro	WI?BU
t:dagteken {x} ⏎	HOHKa
t:das jahr #	bHJJ?
t:date : {x}	JBT=S
t:date : ⏎	7K]HK
t:date amount ⏎	maCD-
t:date date due	aGCHA
t:date description charg	CENNa
t:date due :	pNIG0
t:date due page	aGCHA
t:date filed :	DLDDe
t:date for payment	lFDC3
t:date for the	SJE^@
t:date issu :	JNEMa
t:date limite de	bJCI@
t:date of birth	CK7Ey
t:date of commencement	CL4Jo
t:date of examination	GNCGa
t:date of expiration	>HTEQ
t:date of expiry	6D{B'
t:date of hire	GNDLe
t:date of issue	aA8;[
t:date of maturity	5KYEP
t:date of notice	MOCMa
t:date of offence	AMEMd
t:date of registration	=M1Lt
t:date of service	?L:Ie
t:date of statement	BMJMa
t:date of this	7KaBI
t:date of your	;K@Aj
t:date off on	DODMc
t:date s :	9I[EL
t:date without fine	aNJH@
t:date {x} to	EODOa
t:date {x} ⏎	]6ONC
t:date ⏎ {x}	dJaM1
t:dated as of	FLAJb
t:dated chequ for	dOOY8
t:dated due amount	<MLOe
t:dated {x} .	TJ:?^
t:datum eerste toelat	ELBDc
t:day . ⏎	YK>UI
t:day for payment	JD?>a
t:day for the	bKF:H
t:day in the	<NADi
t:day new day	AGF:f
t:day of school	DNBId
t:day of travel	=K_EI
t:day to pay	UKE=O
t:day up to	ZM@CT
t:day with us	7KP4a
t:day work :	JL5Em
t:day {x} ⏎	/DP-^
t:day ⏎ fri	GKL<d
t:days . ⏎	aNWU9
t:days : #	8J[KY
t:days of grace	bIHC8
t:dc # aeaf	qMHM/
t:de # ¤	MG",a
t:de boete van	DKECa
t:de cargo :	GZ@>Q
t:de estudio concedida	BHHIa
t:de facturación :	BMBHe
t:de la comunidad	YLB@O
t:de nacimiento :	@I@;l
t:de nous faire	bKGCA
t:de pago :	Xa8:?
t:de validité :	=Gg=<
t:de wit ⏎	CAH@_
t:de ¤ #	jK=K8
t:dear customer your	;H^KG
t:dear famili ⏎	DNHLc
t:dear julie parfitt	LL<Lf
t:dear member ⏎	?K[IO
t:dear mr vashti	fEII:
t:dear parent and	ENGb@
t:debit . we	BFNLa
t:debit order cheque	BaJHB
t:debit order runs	7bCCH
t:deduct from your	[kDL/
t:deduction date amount	jGMN5
t:del # al	6L<aF
t:del {x} .	:G=7n
t:del {x} al	YIN4M
t:den beitrag von	J?MNZ
t:den eingang ihrer	KK=Jc
t:deposit : ¤	hGFC;
t:deposit of #	1NA@p
t:deposit of ¤	ZG?BN
t:deposit receiv ¤	aNOLB
t:deposit to your	AKLNa
t:deposit ¤ #	a@CFI
t:der betrag bis	eJHD<
t:der betrag wird	1aGJN
t:der betriebskosten ⏎	KOCKa
t:der klasse #	@I9aP
t:dermot ⏎ lovely	JOJe;
t:des mise en	BJLLa
t:description charg payment	DEONa
t:di gennaio #	AMDIb
t:di matteo ferri	cBIG?
t:die hauptuntersuchung ist	>IbAB
t:die zeit vom	MPBOa
t:direct debit .	U>AC_
t:direct debit :	>QKGW
t:direct debit from	M?LMa
t:direct debit of	<>IMi
t:direct debit on	7SK>]
t:direct deposit on	GKDaE
t:dividend of #	8NKGj
t:do not have	7N>@j
t:do so before	[NBU>
t:dob {x} ⏎	<@M7g
t:doc no .	CMDKc
t:don't have to	:N?Bi
t:door m .	dMNO;
t:down for the	]MSE@
t:draft on {x}	BNLOa
t:draw is on	=MD]K
t:drei teilen bekommen	;MMNe
t:drei teilen überweisen	eMNN;
t:drop off your	BMaLB
t:du {x} ⏎	aIa?9
t:due # ⏎	EEB8a
t:due : ¤	J_C0P
t:due amount ⏎	<MLOe
t:due back by	@OLF^
t:due by {x}	>MFKg
t:due date :	m;%Z0
t:due date amount	aHNN@
t:due date of	7L@?n
t:due date {x}	-=.Ys
t:due for renewal	9Fa;M
t:due in the	@OJV[
t:due in your	1HF=p
t:due no later	EMa9S
t:due on {x}	[LF_?
t:due page #	aGCHA
t:due to be	=M5;m
t:due to you	*G;7z
t:due {x} .	.DABs
t:due ¤ #	VQ9-P
t:dürfen sie die	aMNO@
t:e . by	dNGL@
t:e . until	4GVJa
t:e f .	YG8DU
t:each . ⏎	dNHF=
t:each of these	bFGMA
t:ee ee ee	>IEFd
t:eerste toelat :	ELBDc
t:effect from {x}	JOELa
t:effective date :	5GHBf
t:effective {x} to	MNmL3
t:effective {x} ⏎	DDg;;
t:ein . ⏎	EKIFa
t:eine rückzahlung von	;MMNe
t:eine umlage von	eMNN;
t:eingang ihrer kündigung	KK=Jc
t:el recibo de	BI?De
t:el {x} .	7K8Dj
t:el {x} y	TL3?]
t:el {x} ⏎	YES6I
t:electoral roll :	HKCBd
t:employee name :	KNBNa
t:en la cuenta	YMH>M
t:en su cuenta	QW=AN
t:enclos coupon so	bOKJ>
t:end date :	9FaED
t:end of january	fOCK;
t:end of the	cK<FO
t:end on {x}	8NfA@
t:endet somit am	6H^@N
t:ending # is	GMcN>
t:ending # on	YV1HJ
t:ending # will	=TTNQ
t:ending # ⏎	INbN?
t:ending charg paid	@ILNa
t:ends at #	<Lf<B
t:ends on {x}	_B><N
t:ends with the	BNiL7
t:ends {x} ⏎	c<GFK
t:entro il {x}	UG:9a
t:est valable jusqu'au	HLcF<
t:estimat tax voucher	bMGF>
t:estratto conto ⏎	:DLLh
t:están pagado en	=MMMd
t:eur . ⏎	]I=DJ
t:eur fällig am	=LFGe
t:euro . ⏎	LI:OX
t:euro le sarà	@MLM_
t:expect it in	;MECf
t:expir end of	GNaN?
t:expir on the	EOhL8
t:expir on {x}	HN9Mg
t:expiration date :	@FgE<
t:expiration date d'expiration	?HKE[
t:expiry date :	@FeD>
t:expres check out	GKHIa
t:f # :	aJaC:
t:f # ⏎	GNHMa
t:f r #	@MMOb
t:f ¤ #	=JKLc
t:factura # #	;JAFj
t:facturación : del	EOFKa
t:factuur # #	?GCGf
t:fahrzeug : kombi	B@R<V
t:fall away on	3L^KR
t:fall due on	pI:?3
t:fall to be	aNXI7
t:fattura n .	?NFLe
t:fecha de cargo	UV>;H
t:fecha de emisión	@FB@c
t:fecha de la	9MDGj
t:fecha de nacimiento	@H@:h
t:fee must be	gMEA:
t:fee of #	]L?CH
t:fee r #	9LWHd
t:fee ¤ #	J>T=U
t:fees are payable	cNMM=
t:fees for mila	bJMN>
t:fees ¤ #	fKLH;
t:fiesta first register	JN>Me
t:file form #	UNF=P
t:file your return	6KCVX
t:fill in the	EOId=
t:final balance ¤	L@DFa
t:final date for	^KCa9
t:final payment ¤	>aMOT
t:finanzreport nr .	EKELb
t:fine of ¤	hOGL:
t:finish on {x}	ba6L;
t:finish up on	;MUEU
t:fire station on	AJ8?j
t:first aid certificate	BIb?@
t:first aid course	CLEKa
t:first check cover	BLDMe
t:first day {x}	8KV;P
t:first dose given	FLJAa
t:first payment :	gGON:
t:first payment on	bJOM@
t:first time on	QY<HP
t:first ¤ #	ZV<HE
t:fitt ¤ #	<MH>f
t:five year .	AMdC>
t:fixed rate on	EKdN=
t:flat # #	BM?Lg
t:food hygiene certificate	JN_J@
t:for # #	aMaM6
t:for # days	-INAf
t:for # month	-@g?N
t:for # on	:KAbF
t:for # to	bOD?C
t:for # year	?MBDe
t:for # ⏎	@N;Gh
t:for a fixed	KNcJ>
t:for a free	BJ:Ik
t:for a new	DMA<g
t:for a review	;MCk6
t:for a term	?NPF^
t:for a year	BMgH;
t:for another year	DM9Ej
t:for anyone who	CKHDb
t:for edie born	INJIa
t:for good on	cDE9H
t:for it .	9NH[Y
t:for it by	HJD7b
t:for it on	X^BE?
t:for jury service	MOB@f
t:for one year	;LcH@
t:for over #	IOHBa
t:for payment :	iEB@@
t:for payment by	ALLGa
t:for renewal on	9E]<L
t:for six month	>Na@R
t:for the final	=_ILF
t:for the first	QS7YK
t:for the flat	MJ=^E
t:for the fridge	EKFaB
t:for the full	bLDEB
t:for the month	BJDEd
t:for the period	8IHCc
t:for the price	?K2Bp
t:for the roof	jMLO7
t:for the season	PMA@a
t:for the spring	aLLGA
t:for the tax	>NFKd
t:for the time	>NbHD
t:for the winter	AL@Jb
t:for the year	]AD4S
t:for this month	UK?JT
t:for three year	4IeCH
t:for twelve month	LOcJ;
t:for two year	8KsA/
t:for which you	=NcHA
t:for year #	?N=Lh
t:for you .	>JE@e
t:for you ?	=IXQC
t:for you on	7M>cO
t:for you to	XI9YF
t:for you until	_L]Y(
t:for you ⏎	=IE]K
t:for your favourite	>GIA]
t:for your flat	[LaK6
t:for your payment	ALOPa
t:for {x} and	eK?O<
t:for {x} to	5K;YY
t:for ¤ #	8."Lt
t:ford fiesta first	JN>Me
t:form # by	UNF=P
t:form # interest	UNF=P
t:form back by	CNMaC
t:four installment of	aONO?
t:frai de #	8NJIh
t:frau ursina caduff	HJCHa
t:free # gb	:Hn=3
t:free . ⏎	KOCMa
t:free if you	FOKDa
t:free of charge	?HJYR
t:fri {x} .	=KIOa
t:fri {x} mon	GIF>h
t:friday {x} .	7J@>m
t:friday {x} monday	HMGFa
t:friend of the	9BY@M
t:from # :	<KI?_
t:from # am	7H;Gl
t:from # pm	@M<VY
t:from # to	;L@h=
t:from r #	>MBCi
t:from to ⏎	GLaJ@
t:from us on	aJ=HC
t:from us through	@MXGR
t:from you by	oGP_"
t:from you on	aH:HE
t:from your account	aV<F<
t:from your bank	HdHD?
t:from your card	h*5GH
t:from {x} #	HMq;0
t:from {x} .	bD<HI
t:from {x} and	=I_<O
t:from {x} finish	ANAIe
t:from {x} so	aNWG@
t:from {x} till	GO9Nh
t:from {x} until	7GOYO
t:from {x} ⏎	]=Z&F
t:from ¤ #	"@M;p
t:full . ⏎	=OMMd
t:full amount by	bOLI>
t:fund ¤ #	dDGC?
t:further to our	GOGLa
t:für # :	bKDL?
t:für # setzen	aFLMC
t:für das jahr	g@GI:
t:gas safety check	KN;Hh
t:gave on {x}	KO@Jb
t:geb . {x}	GMEFb
t:gesamt # ¤	gFHK9
t:get it to	ZLAQ?
t:get one free	FM<Ge
t:get to us	UOGU=
t:get ¤ #	PG;=Z
t:gimnasio altura ⏎	@KV?P
t:give again from	CMJCd
t:give you ¤	:MAFi
t:go off on	cH;KA
t:go out on	PF5;a
t:go to your	;EDAj
t:goes back to	=NECg
t:goes on until	9MUEU
t:goes out on	cI,HF
t:goes up by	@NHNc
t:good for #	=N:Kh
t:good sold are	HMEAa
t:good up to	:CVAU
t:got your ¤	=JLOf
t:grant for the	JNdM<
t:grant to you	FOeL=
t:grant up to	@OYKL
t:grave is paid	aONP?
t:ground rent of	aNKOA
t:gst ¤ #	ANCOb
t:guarante up to	>LaMF
t:guarantee on your	@FnH0
t:guten tag frau	EL2Gm
t:guthaben # ¤	7GAGi
t:guthaben von #	6JGKj
t:gültig vom {x}	HLaJC
t:h # m	CNBLd
t:h # ⏎	:J?aM
t:half of the	YF;3U
t:half price .	FM?Ja
t:half price on	>K?Ge
t:hall on {x}	ZOG?Y
t:hand in at	@O?gK
t:hand over {x}	CLE>e
t:handelsrechnung nr .	GKDJa
t:has been cancell	CN?Le
t:has been extend	BLfE<
t:has been put	DMAMd
t:has been receiv	dK@6E
t:has been told	?NDV^
t:has been withdrawn	GOBJa
t:has not been	jNCD5
t:has promis us	9MGBg
t:has to be	nD=a%
t:has to pay	7NFGg
t:hasta el {x}	MFR@R
t:have been due	>OLHc
t:have effect on	FMaDD
t:have it by	?I+Ta
t:have left the	=Ng;<
t:have not been	@NDLe
t:have the #	FK=Ac
t:have the money	BME;c
t:have to be	PMlI0
t:have to pay	[L57S
t:have your #	]N>>R
t:have your check	jOGE7
t:have your cheque	bNH@D
t:have your payment	aNIK?
t:head of strategy	HOFNa
t:health form to	DOIc?
t:hear from us	aJ=?G
t:hear from you	;K4eM
t:heard from you	5MhA=
t:hello dermot ⏎	JOJe;
t:here's what we	HbOL<
t:het bedrag staat	@MLL^
t:het openstaande bedrag	SIF@U
t:hiermit bestätigen wir	KK?Ia
t:hire ¤ #	bD;EO
t:ho # #	HNaLB
t:hold it until	TL7TR
t:hold with us	EMeH9
t:holder : you	HNgJ9
t:hour . ⏎	@ZL?X
t:house ⏎ the	^L?CH
t:höhe von #	OID@Y
t:i do my	aMGEF
t:i e .	U_WB6
t:i got your	BKF>c
t:i have it	dONK<
t:i owe you	=NLLb
t:i'd like it	kN>>8
t:id # ⏎	YED>Q
t:id : #	EMEKe
t:id : de	GKAFd
t:id no .	JNCKa
t:if it could	hM@?;
t:if it is	dLZC6
t:if the ¤	rNLE-
t:if this is	iMFF7
t:if this isn't	TJD>S
t:if we don't	7KX^G
t:if we haven't	ZI]6@
t:if we receive	cOMN>
t:if you book	8KB;k
t:if you can't	=N<h>
t:if you do	GM8[V
t:if you have	:LUUV
t:if you haven't	:LZNO
t:if you order	;L79o
t:if you pay	fNHB:
t:if you ring	BOMGa
t:if you sign	DNG@b
t:if you think	IOFd;
t:if you want	;NbN=
t:if you'd rather	UO]D<
t:if you're out	iJ>;;
t:if ¤ #	[L9<Q
t:ihnen # ¤	4KFLk
t:ihr konto überwiesen	AHHBd
t:ihr vertrag läuft	LM@Ma
t:ihre abschläge für	bKDL?
t:ihrer kündigung vom	KK=Jc
t:il contributo di	@MLM_
t:il tuo abbonamento	=GV;T
t:il {x} ⏎	OC7<a
t:im jahr #	?ILIa
t:in # bite	aKNN@
t:in # payment	gHMO:
t:in . ⏎	aLB>G
t:in : {x}	KN4An
t:in a #	ENEEf
t:in advance ⏎	dM>IB
t:in at the	aN>GV
t:in by {x}	PJ<8^
t:in force until	CKT@R
t:in force up	;LSAS
t:in four installment	aONO?
t:in from #	CN@g>
t:in full by	kKA@:
t:in full on	HF@Ge
t:in höhe von	ZG?>O
t:in office until	KOE=g
t:in one go	gG>@>
t:in order until	BJd=?
t:in our account	bONN>
t:in respect of	?OaMK
t:in teilen begleichen	aMNO@
t:in the ballot	@LHK^
t:in the hall	INF:f
t:in the hut	cNHC?
t:in the last	XJ7CS
t:in the library	JPN?c
t:in the mail	7MF=k
t:in the post	6LD@n
t:in the shop	^M:RP
t:in the tin	]NLY8
t:in the week	:LI=o
t:in the year	FN@Jd
t:in three lump	?OGOd
t:in time we	7NGKj
t:in use until	HN<Ce
t:in witnes whereof	CMFGb
t:in writ by	3J^KP
t:in your account	%A<>}
t:in your area	JNHAd
t:in your bank	)<:5}
t:in your case	RKS?P
t:in your name	ALia3
t:in your road	LM;Lf
t:in your street	JNBKa
t:in {x} ⏎	BJ2<n
t:indemnison de #	7LLMh
t:inkomstenbelast # te	dMNO;
t:inkomstenbelast # teruggaaf	<KMOd
t:installment charg automatically	@JKNb
t:installment of ¤	dJBNA
t:installment ¤ #	e<@KC
t:instalment # of	PA@ET
t:instalment # ¤	[aNO4
t:instalment due date	aHNN@
t:instalment of ¤	M8GKX
t:instalment will be	*ZCDe
t:instead of {x}	UN=JX
t:interest # %	aJUK7
t:interest certificate for	GN5Kk
t:interest rate #	[N_N9
t:interest rate on	:JRLV
t:interest ⏎ file	UNF=P
t:into your account	+C@ac
t:into your bank	?HLBd
t:inv # ⏎	ZFF>K
t:inv no :	BLCGb
t:invoice # #	<LCFd
t:invoice # due	5MK@l
t:invoice # ⏎	D@=6c
t:invoice date :	bF?<D
t:invoice date {x}	aNLE?
t:invoice dated due	>MLOc
t:invoice no :	.KHJx
t:invoice number #	nKAK3
t:invoice ⏎ date	CLFIe
t:ip # server	BKJNc
t:is # .	aLF6I
t:is about to	FMbD@
t:is back from	EMIBb
t:is book for	OC/0e
t:is clear by	gMAF;
t:is clos on	7J97p
t:is coming to	@LNCZ
t:is done on	?IaDG
t:is due .	<Lad:
t:is due at	^KF=G
t:is due back	7LAaK
t:is due by	9b[W0
t:is due for	@HPAV
t:is due on	O3+cL
t:is due to	5Je:N
t:is effective from	IL<Nf
t:is enclos .	^K9EW
t:is expir on	JNcO=
t:is fixed for	GOFJa
t:is for a	GLeH<
t:is for one	=LaJC
t:is for the	?NYKQ
t:is free for	9M97o
t:is going to	>MNLa
t:is good for	@MnG2
t:is grant up	@OYKL
t:is here .	VM=WI
t:is in force	>KT@Q
t:is in place	>MUGR
t:is made on	ZJ>IP
t:is need before	XN<KV
t:is not a	>J>:h
t:is noth to	=MKJe
t:is now clos	:MF?j
t:is now due	eLIK=
t:is now on	>NIMa
t:is on its	;HA?k
t:is on {x}	GH<RW
t:is open until	=ME_K
t:is over on	J.Y=M
t:is owed to	bKEDB
t:is paid by	jK<L;
t:is paid for	@MZJL
t:is paid in	bOLO>
t:is paid up	COgL:
t:is payable on	BLAJb
t:is payable to	bNFJA
t:is ready .	8^Cc>
t:is spent on	^FVF7
t:is still unpaid	cNEJ=
t:is to be	~E,.+
t:is to say	aNWH?
t:is up on	"=i5E
t:is valid only	>NP@V
t:is valid till	<NiL:
t:is what will	<bKLB
t:is your to	YL]B:
t:is your until	:MkI7
t:is {x} .	9JCGc
t:is {x} and	cLF?A
t:is ¤ #	i-).K
t:isn't here by	aOHBE
t:issu : {x}	aH7MA
t:issu {x} expiry	OP;Of
t:issu {x} ⏎	gEP7C
t:issue date :	BL@Ki
t:issue date de	<F=Cc
t:issue date {x}	aIVB?
t:issue {x} ⏎	WHaA@
t:ist am {x}	;LWAX
t:ist bis zum	FLNa@
t:it . ⏎	GK5:f
t:it back by	IJ@SV
t:it before we	cNCA?
t:it by {x}	;JFAi
t:it can be	5Ki6H
t:it could be	hM@?;
t:it ends on	HLgM8
t:it expir on	JObJ>
t:it finish on	IM5Kj
t:it has to	QNN:Y
t:it in the	SN?X>
t:it in your	3LAAn
t:it into your	@KMCb
t:it must be	]N9CP
t:it no later	_M8S<
t:it on or	UNG9R
t:it on {x}	:Ma:V
t:it reach us	nOF:5
t:it replac the	CKCHa
t:it should arrive	?NFFa
t:it should be	@OHHa
t:it stop on	2LYJT
t:it to me	jNE8;
t:it to the	CM<Nc
t:it to us	LM:g6
t:it to your	O==G]
t:it up by	lL::@
t:it was a	JNALb
t:it was due	6NHGk
t:it will be	,;P<a
t:it'll be in	9FC=k
t:its close on	?IJ?Z
t:its door on	IMBLa
t:its end on	EMfJ=
t:its money on	:OFJi
t:its term on	DNeN;
t:jahresbeitrag von #	JaHJ>
t:jahresbetrag # eur	cHKI>
t:jasmin terhoeven geboren	IKFIa
t:john smith ⏎	AMAIe
t:julie parfitt ⏎	LL<Lf
t:jury service on	LOBKa
t:just a nudge	IOfE;
t:just ¤ #	@KGJb
t:k # ⏎	CNGCb
t:k . ⏎	GOIGb
t:kein lastschriftmandat erteilt	aJIEE
t:kindly let us	hMC6B
t:kindly make payment	bMLJC
t:kl # ⏎	>J]DH
t:know your number	RM<]J
t:kraftfahrtversicherung nr .	JNEKa
t:krijgt ¤ #	8JECf
t:ksh # .	IN;Ae
t:ksh # {x}	dJDL=
t:ksh # ⏎	]C27P
t:kundennummer # #	=CR@U
t:kyle renshaw born	IIBGf
t:können sie bis	@KY[8
t:l . ⏎	DMEIa
t:l mrs d	JNCNa
t:la calle olmo	@MTFR
t:la junta del	AMGKb
t:la période du	CMHLd
t:la réparation de	bMMN>
t:la sua patente	HL1Ip
t:la tua disdetta	AK?>e
t:last bill ¤	:KNPf
t:last date :	XM>IL
t:last date for	aGUd+
t:last date without	cMHE=
t:last day :	2HT9W
t:last day for	^9DLJ
t:last day is	=LiJ8
t:last day of	"Bd.O
t:last day to	HA6m;
t:last day with	;MH:e
t:last day work	JL5Em
t:last pay increase	<KKKe
t:last payment receiv	>JNNb
t:last service :	<KX<Q
t:last time on	WLaF?
t:last work day	<CeCE
t:last ¤ #	MaHN9
t:late fee of	aKFKA
t:later than the	bOLEA
t:later than {x}	=LBS^
t:lawn care ⏎	:EBHg
t:le sarà accreditato	@MLM_
t:le {x} .	N@VCP
t:le {x} et	WL@ZE
t:le {x} ⏎	D9QTP
t:lease : {x}	KL8Il
t:lease begin on	KOaMA
t:lease expir on	MOaN?
t:lease is up	@KPFU
t:lease on the	=KaJI
t:lease term is	=LaJC
t:lease term ⏎	HL;Lf
t:leav us on	6J7<o
t:leav your account	t?@I,
t:leav your bank	dBBX7
t:leave canada by	?Jc?>
t:leave canada on	WK^@A
t:leave it in	fLA:B
t:leave to remain	DMdC>
t:ledger unit #	?LIJc
t:left # ⏎	@Kf@;
t:left . it	ENaM>
t:left . ⏎	AJH?a
t:left : #	INcJ=
t:let me have	OOI]<
t:let me know	=M@aK
t:let the office	COBaB
t:let us have	jI4Q.
t:let us know	4LcBT
t:levy ¤ #	aNKM@
t:licence for the	@LLLX
t:licence for your	HMdK=
t:licence to occupy	FNbH>
t:licence valid from	NM<Od
t:licence you hold	GNaM=
t:limite de paiement	bJCI@
t:list . ⏎	8K=?k
t:loan # #	fLGL<
t:loan a c	aYDL7
t:lodg with the	MI=SV
t:look at the	AM@?h
t:look at your	<J?;o
t:look for it	QIC<Z
t:look out for	IA94a
t:loopt af op	BFaED
t:lot . ⏎	DOLDc
t:lovely you're in	JOJe;
t:m # ⏎	UG?AX
t:m . on	VMd@9
t:m . verhoeven	EEACb
t:m . ⏎	;NAf=
t:made on {x}	@K^MM
t:mail no later	BMIDa
t:mandate for cineplay	=BTK]
t:manufacturer's guarantee on	MNcO>
t:march ⏎ #	AMGLf
t:masern mump röteln	HNEIa
t:material . ⏎	?MMNc
t:matteo ferri ⏎	cBIG?
t:me by sat	HOL?^
t:me by {x}	6JEBk
t:me have it	JOJ_=
t:me know by	=M@aK
t:member # #	IK<If
t:member since {x}	HMcH?
t:membership has been	>LXHN
t:merci de nous	ZH=Z7
t:mevrouw de wit	JK6Ij
t:mid term {x}	HNAHd
t:minimum payment #	QJF?Y
t:minimum payment ¤	C:GAb
t:minimum term is	HNgO9
t:minorée # ¤	cMIL?
t:minut each on	DKBKd
t:minut of the	DMJGa
t:mise en circulation	CMAGb
t:mise en paiement	BJLLa
t:mois de décembre	CMABd
t:mon {x} ⏎	JJIBc
t:monat . wir	@LLNa
t:monday {x} .	9NAAk
t:money back :	7GAaN
t:money in by	cOKD?
t:money ¤ #	dNIG;
t:monsieur ⏎ la	HNBKa
t:montant : #	G<CJa
t:month . ⏎	NG-?g
t:month commenc on	9JXJM
t:month commenc {x}	HMeN9
t:month will be	:AIOh
t:month ¤ #	jKCI;
t:monthly amount ¤	eKHN<
t:monthly service fee	;MEMh
t:monthly topical parasite	FJBGb
t:moodley kavitha dob	JIIFa
t:move out by	CLO5Z
t:mr b .	9I=El
t:mr s .	>G[JS
t:mr t .	IJJKa
t:mrn : #	JM>Ee
t:mrs a .	LM;Ih
t:mrs f .	JLBId
t:ms r .	KGBKc
t:mump röteln #	HNEHb
t:must arrive by	PL?g1
t:must ask you	POaB;
t:must be done	ZN?YB
t:must be in	pMBA1
t:must be lodg	=KZa3
t:must be paid	bI18G
t:must be receiv	bJ8S?
t:must be renew	DNcH;
t:must be replac	?McE>
t:must be with	GG9F_
t:must have left	:Li5D
t:must have the	^NI[4
t:must have your	YMD]8
t:must leave canada	?Jc?>
t:must pay the	CNEEa
t:must reach the	DL8[O
t:must reach us	SF8SO
t:must tell us	GOe>C
t:n # #	7JEFd
t:n # ⏎	aB]99
t:n . #	VJ6B[
t:n . osei	XE?HL
t:nach kanada :	<IZGM
t:nachzahlung # ¤	T6=@[
t:need . ⏎	NO@Mb
t:need it by	gOH>=
t:need to be	>MiS3
t:need to pay	MK=A]
t:need ¤ #	qGDA0
t:net # .	kIF:9
t:net # ⏎	jB96@
t:net pay #	9KHLh
t:net ¤ #	3GOOm
t:new amount will	@MKNc
t:new day ⏎	EKK<f
t:new lease :	MMCJc
t:new plan :	<hAL9
t:new rate #	KO@Ob
t:new rate will	CIKMc
t:new year's day	XM:ZI
t:new york ny	eDMK=
t:next bill around	DKALc
t:next bill date	TJeE7
t:next meter read	CKI?d
t:next schedul read	;@<?l
t:next service due	=IUEX
t:next three payment	cCKN?
t:next ¤ #	aADGE
t:niagara icewine trip	8FHFi
t:night from ¤	EMHKb
t:no # #	=LEHh
t:no . #	N?e1F
t:no . :	=NEJh
t:no . date	k@HK6
t:no : #	4I5A}
t:no boxe from	EOEKc
t:no charge .	GN<Df
t:no earlier than	>NY:[
t:no join fee	ANE@d
t:no longer be	=JSES
t:noch bis zum	AM]=J
t:normally ¤ #	BODMd
t:nos . #	GNEDc
t:not a bill	DKACb
t:not be deliver	9NKJg
t:not be renew	ANeK;
t:not fit for	KOaLB
t:not have to	7N>@j
t:not paid by	WM>FN
t:not paid for	nNDM2
t:noth to pay	1IC@p
t:notice . ⏎	KI<=a
t:notice date :	HMAJe
t:notice given :	DN6Cl
t:notice no .	KO?Le
t:notice to vacate	CNY@P
t:nous faire parvenir	eIF@@
t:nous prélèveron sur	6eKE@
t:nous vous indemnison	7LLMh
t:now clos .	:MF?j
t:now due on	aMJKB
t:now pay noth	ENAKa
t:now ¤ #	LGYa:
t:nr . #	2B]@R
t:number # #	bFYA<
t:number . ⏎	HNGMa
t:number will be	DDEFd
t:nummer valt rond	?L^=I
t:nur # ¤	9F6?i
t:nur noch bis	?JZ;R
t:ny # #	dDOO=
t:o # #	^J9BL
t:o . box	FL@Ha
t:o b .	AK3Ho
t:of # %	PKP<S
t:of # :	_H7DK
t:of # euro	bG=?E
t:of # is	XK4IS
t:of # ksh	dLFN=
t:of # minut	AJ?Fh
t:of # must	CNGAa
t:of # on	8c:LN
t:of # per	cNLL>
t:of # was	AAINh
t:of # will	QD9G]
t:of # ¤	V?JOM
t:of # ⏎	m;O/9
t:of birth :	HM;Ho
t:of date on	ELiL7
t:of each month	:^:ES
t:of eur #	dNKCA
t:of expiration date	?HKE[
t:of expiry :	KMhL8
t:of expiry date	AFj@5
t:of grace are	iM8F<
t:of issue :	;KKIa
t:of issue date	<F=Cc
t:of issue {x}	[G]@>
t:of it by	XNAZ:
t:of ksh #	HM:Gd
t:of payment to	9MMMg
t:of physiotherapy ⏎	ALI=h
t:of registration {x}	KO<Ne
t:of rs #	NDK@Y
t:of rs .	N[=_A
t:of service :	HNcH=
t:of term :	EOcBA
t:of the grave	aONP?
t:of the month	aDE?I
t:of the old	IMaJA
t:of the parti	:K@Gg
t:of the road	aONO?
t:of the season	<NHI]
t:of the wedd	RJ?GT
t:of these days	bFGMA
t:of this bill	;OJLg
t:of usd #	UI8ET
t:of your account	]]EK7
t:of your passport	IOX^<
t:of your pension	:]DJL
t:of {x} .	IJ9Ea
t:of {x} to	JOhN9
t:of ¤ #	OUC5W
t:off . ⏎	CNM@b
t:off by direct	BFNLa
t:off to the	COJDb
t:off your card	P<7@^
t:off your cheque	Y]JN:
t:office not later	ZNAW:
t:office of the	:J@<k
t:ohne abzug bis	bJDF?
t:old lease :	LL9Lk
t:on . ⏎	BGCFg
t:on : {x}	PNF9^
t:on account ¤	bJLGC
t:on baggage :	BIGKa
t:on each of	bFGMA
t:on file :	>EHH_
t:on hold until	>K=Ih
t:on its way	2]@?]
t:on medical equipment	GOFaB
t:on new year's	XM:ZI
t:on or about	;J==o
t:on or after	1GKBn
t:on or before	a>NM@
t:on or just	QL@DT
t:on the #	D]=RO
t:on the back	aJC@E
t:on the first	n=<>:
t:on the last	.=KDl
t:on the list	=N_BG
t:on the night	AMDFd
t:on the van	SM<[G
t:on to it	;H=[R
t:on tuesday {x}	>OB]O
t:on us .	>NEEd
t:on your account	99g;P
t:on your card	78Y2d
t:on your new	<hAL9
t:on your roof	DJdF?
t:on {x} !	CMDbI
t:on {x} #	AM?:e
t:on {x} :	IGV@T
t:on {x} ;	OD0OZ
t:on {x} and	RUQ0P
t:on {x} for	[M9=W
t:on {x} or	AMEId
t:on {x} so	]KY3?
t:on {x} that	aOFIC
t:on {x} the	@GGKd
t:on {x} with	8K_DH
t:on {x} ⏎	K]ZJ<
t:on ⏎ #	7GLHb
t:on ⏎ {x}	@LWBS
t:one cheque by	aONM@
t:one go by	jONE7
t:one in your	=M^BM
t:one way ⏎	GNCLa
t:one weekend :	@NDBb
t:one year start	=LaJC
t:only if the	_O[G8
t:only up to	=NN?X
t:only ¤ #	3LCCo
t:op {x} .	YMDY@
t:op {x} ⏎	Q=GLQ
t:open at #	@OFPa
t:open balance #	BMJKa
t:open date :	GNFIa
t:open from {x}	[L6^H
t:open late on	3MC^O
t:open until #	>N>Bf
t:or before the	fOGH;
t:or before {x}	TC;7X
t:or just after	QL@DT
t:order by noon	AMJEb
t:order cheque acc	BaJHB
t:order date :	>bFK@
t:order you set	UN?ES
t:other party .	NLG?Z
t:other ¤ #	iHFF<
t:our account by	lLFH4
t:our office by	HNbO3
t:our record show	WNZa:
t:our term are	fOKM9
t:our ¤ #	RA;MV
t:out for it	5KF>k
t:out for the	QJ<GX
t:out of date	BHoG1
t:out of order	IM=Nf
t:out of the	1HRm5
t:out of your	Za(IB
t:out on {x}	cGDP:
t:out room #	GKHIa
t:outside your door	DMW<O
t:over # month	<LOOd
t:over # s	:NEAk
t:over to us	OMB>a
t:over ¤ #	FL:Mg
t:owe you ¤	5KEJl
t:owe ¤ #	WC@CP
t:owed to you	?MJHb
t:owing ¤ #	dJML=
t:owner ledger unit	?LIJc
t:oyo # resort	FLGHa
t:p o .	FL@Ha
t:paga hasta el	fG@?;
t:pagado en tres	=MMMd
t:page # of	S>";a
t:page # ⏎	=K>aJ
t:paid . ⏎	bK:DB
t:paid by card	-@3Bz
t:paid by the	8KDGm
t:paid by {x}	HIX=R
t:paid for #	EOINa
t:paid for .	BFBJd
t:paid in full	HJeDD
t:paid in three	aONP?
t:paid into your	:GGLg
t:paid on or	eMFF?
t:paid on {x}	BMGGc
t:paid on ⏎	=KKMf
t:paid to the	hNJE7
t:paid to you	0K4Fv
t:paid up by	iOCI7
t:paid up to	>NhG:
t:paid with thank	;KGFe
t:paid ¤ #	#B;<~
t:paid ⏎ #	W@BFM
t:painter start on	CNA>e
t:part and labour	8L^DH
t:part {x} ⏎	]=;=K
t:part ¤ #	gLMO9
t:part ⏎ paid	9NNNg
t:participation des famill	aHJL@
t:pass on to	CNHJb
t:pass {x} #	GJ4Ij
t:pass {x} ⏎	GJE>a
t:past due after	eKBK>
t:patient : mr	LMDNa
t:patient id :	FNDLa
t:patient moodley kavitha	JIIFa
t:pax s ⏎	HNIJa
t:pay # ⏎	?LILc
t:pay : #	jIDJ6
t:pay at the	kNL=9
t:pay by :	fMLK;
t:pay by {x}	4MIdT
t:pay in three	aNNO>
t:pay it by	iHIC>
t:pay it off	BFNLa
t:pay no later	jNLJ8
t:pay noth until	BNHMa
t:pay online before	hNKI8
t:pay online by	aOOL@
t:pay period {x}	>L>Ld
t:pay the claimant	kNLH5
t:pay the first	Z_ON9
t:pay this amount	iICA:
t:pay this by	dNML<
t:pay you #	6NMKj
t:pay you in	8LOPh
t:pay you the	2LLKn
t:pay you ¤	4OBIm
t:pay ¤ #	c483M
t:payable by you	qMKH-
t:payable by {x}	9MMKg
t:payable in advance	cNKG@
t:payable in four	aONO?
t:payable in full	fOKL9
t:payable in three	=NMOc
t:payable in two	aNLL?
t:payable on or	WJ@AN
t:payable to the	SM?CS
t:payable to you	/J=Dt
t:payable ¤ #	X<@;Z
t:payer pour le	cKHK=
t:payment # ¤	iFOO8
t:payment # ⏎	f@HA?
t:payment . ⏎	bMDHC
t:payment : {x}	EGFCa
t:payment date :	1HKNo
t:payment due :	2=A;p
t:payment due date	U3<=R
t:payment due on	8NNLi
t:payment due ¤	mLPO5
t:payment is due	JdCC5
t:payment must reach	JJH7]
t:payment of #	dGHH>
t:payment of ¤	:b;AY
t:payment on account	p=KF4
t:payment on your	<hAL9
t:payment plan approv	k>EK7
t:payment term :	cJIM?
t:payment to you	)B>;{
t:payment will be	:^<<Z
t:payment ¤ #	El67I
t:paynow s ¤	@J^HM
t:pencill you in	HOHAe
t:pension complémentaire #	5HKLl
t:period # ⏎	RM:Wa
t:period . ⏎	=NZaD
t:period from {x}	KNlL6
t:period of charge	DL@Me
t:period to amount	=KKMf
t:period up to	KOaC@
t:period {x} to	V@XEH
t:period {x} {x}	XF@KN
t:period ⏎ {x}	BH3En
t:periodo : del	COHFd
t:periodo : {x}	KODMa
t:periodo de facturación	BMBHe
t:periodo facturado :	;MEJi
t:permit for the	EMbF@
t:person buchbar nur	GNFKa
t:physiotherapy ⏎ session	ALI=h
t:pick it up	CL:?d
t:pick up from	@J9@i
t:pick up until	=L=eB
t:piece total #	BIGKa
t:place in the	>N_a=
t:plan : #	:JhC<
t:plate : on	DIIKa
t:plazo hasta el	cNKN=
t:please ignore the	<OFGf
t:please let us	lNG8>
t:please make sure	cOIHC
t:please note the	7K9?n
t:please pay by	cHIS=
t:please pay the	i^MG0
t:please pay ¤	^HJ>E
t:please remit by	bLLID
t:please sign the	DNKb>
t:plot # b	?K;Bi
t:plus tard le	S@MLN
t:pm . ⏎	?NH^I
t:pm on {x}	;M=>q
t:pm to #	INGHa
t:po box #	PBW=M
t:policy # #	KNBNa
t:policy bd #	ON;Of
t:policy effective date	CM.Ku
t:policy expir on	LOaJA
t:policy no .	=MHLa
t:policy number :	;ISER
t:policy period .	BNcL@
t:policy period :	JJkF7
t:policy period {x}	KNoN1
t:policy will be	ENENa
t:pop in and	UJ@>Z
t:post to you	@LZ9Y
t:postmark no later	dNFA?
t:pour la période	CMHMb
t:power of attorney	EMdL?
t:power will be	TM@B[
t:premium of ¤	cDGNB
t:premium ¤ #	YE]B?
t:prend fin le	=EZ?L
t:present cover runs	IOdO<
t:previou balance ¤	2DOOo
t:price is due	nIB<2
t:price of #	BJ@Gc
t:price of one	CM?Ce
t:price ¤ #	BMaOG
t:pro person buchbar	GNFKa
t:promoción válida del	EM?Hd
t:provisionnell # ⏎	kIKL5
t:prélèveron sur votre	6eKE@
t:purevax rabi vaccine	ILDCd
t:put it right	dNG@B
t:put you on	MM?YL
t:période du {x}	FM;Lk
t:que ya están	=MMMd
t:queda repartido en	cNKN=
t:r # #	kF=0A
t:r # .	bMFCA
t:r # paid	?N@Lh
t:r # ⏎	NLD6Z
t:r . adeyemi	5jHF:
t:r . ⏎	8K:Iq
t:ra teresa bonfanti	FIBCa
t:rabi # :	@J5aF
t:rabi vaccine #	ILDCd
t:ran out on	DL:Jf
t:rata entro il	aLFG@
t:rate # ¤	hIBM9
t:rate of #	=LNKZ
t:rate on your	8KdKC
t:rate shown are	?L;Ig
t:rate ¤ #	BEDKb
t:raúl prieto sanz	CL>Ff
t:re : invoice	=ONHe
t:reach the treasurer	FMBBc
t:reach us .	bLAFB
t:reach us by	aC4RC
t:reach us no	WOIZ>
t:reach us on	=J>Ak
t:reach you by	2J4;s
t:reach you on	>OEKd
t:reach your bank	AGIBe
t:read : #	aMONA
t:read date ⏎	BGBCc
t:ready . ⏎	@O_FH
t:ready for collection	_;@7H
t:receipt # #	HNGJa
t:receipt date :	HNILa
t:receipt no :	FMDIf
t:receiv amount ⏎	4GILl
t:receiv thank you	iNMO7
t:receiv within #	WLH@S
t:rechnung # #	.I:Cu
t:rechnungsbetrag # ¤	cKHK>
t:rechnungszeitraum : {x}	JL>Ee
t:recibo de #	5KINk
t:record up to	LN>Kc
t:ref : #	DK?Ke
t:refund for mila	9IMLf
t:refund ¤ #	>GD9h
t:registration as a	DKeK<
t:releas on {x}	4M@Dn
t:relevé de compte	CGAFa
t:rely on medical	GOFaB
t:remain in force	JNaL?
t:remain ¤ #	TG_A2
t:remainder ¤ #	OII_7
t:remind you that	MMdF;
t:remittance advice #	AINOa
t:renshaw born {x}	KKDJb
t:rent for the	aH=:F
t:rent ¤ #	jHFG8
t:rente # ¤	@LLNa
t:repartido en tres	cNKN=
t:replacement cost ¤	aOML?
t:reply to this	GOFa?
t:requir to pay	aNMO@
t:resident ⏎ the	JODKa
t:respect of the	@OWMR
t:restmüll : {x}	IN=Kg
t:result will be	HIHJa
t:retta di matteo	cBIG?
t:return after christma	CMEJc
t:return for the	>M@@h
t:return is due	=OHaM
t:return to you	;IB<i
t:return ¤ #	nIJB3
t:ridzuan # ⏎	EKGGa
t:rijbewij is geldig	JKbG=
t:ring us by	EOGa>
t:rm # ⏎	RI@BW
t:road is payable	aONO?
t:road tax on	OMX>L
t:road will be	AF:Ai
t:roll over .	:JVHY
t:rs # .	bJCCC
t:rs # due	nNJC2
t:rs # is	fLGG;
t:rs # ⏎	a@1,M
t:rs . #	hR#W8
t:runs out on	KBbAB
t:runs until midnight	UOaO<
t:runs up to	@NGGa
t:régler avant le	XD8:R
t:réglez la réparation	bMMN>
t:réparation de #	bMMN>
t:röteln # :	HNEHb
t:rückzahlung von #	;MMNe
t:s # #	AN<Kh
t:s . montenegro	>IJIc
t:s : {x}	BMoL0
t:s ¤ #	a9ETB
t:s ⏎ date	GMHHd
t:safety certificate for	MOaN?
t:said no .	fIMC8
t:sarà accreditato in	@MLM_
t:sat # #	9LCLh
t:save # %	;J:Ah
t:save r #	CMEKd
t:saw you on	IO?Kd
t:say so by	9KDh@
t:sc # ⏎	@JRGS
t:scaffold goes up	ANAKd
t:schedul read date	=G@Cg
t:schedule of payment	dAKG>
t:se abonará ante	<KGGd
t:se cargará en	WX<DF
t:seat # a	KJ:WS
t:second payment on	cGLJ@
t:second ¤ #	jKON6
t:see you on	4H?>j
t:sehr geehrte frau	5BQ>Z
t:sehr geehrter herr	@EYBP
t:send back the	BOHa@
t:send it back	5K_EM
t:send it before	SK::^
t:send me your	SL@b5
t:send us a	AN>h8
t:send ¤ #	YKK?Q
t:sent to your	;K?Cj
t:sera prélevé le	GbGK=
t:server # #	BKJNc
t:service charge for	kKKN5
t:service date :	;K]BI
t:service date s	6I_DG
t:service from {x}	JO<Ng
t:service period :	JN;Mg
t:service will be	[K2K_
t:setzen wir fest	aFLMC
t:sg # #	KO@Nb
t:shall be credit	=DFGh
t:shall be for	GL9Ng
t:shall commence on	AK@Md
t:shar b f	>KLMc
t:share ¤ #	bJHIB
t:sheet # of	:KIJg
t:should arrive by	SF==W
t:should be finish	EN@Fa
t:should be in	NLD6[
t:should be with	IL9RX
t:should reach the	9NIcL
t:should reach you	9M><k
t:should see it	=KHJd
t:show in the	aLGBD
t:show on your	FMHHa
t:shut at #	^M@<H
t:si vous payez	eAGC?
t:sich bitte bis	>MGd?
t:sie # ¤	aE=BI
t:sie bis zum	EK9aG
t:sie den betrag	aIGCE
t:sie den rechnungsbetrag	dMLJ=
t:sie mir das	YG@RI
t:sie so aus	@LLNa
t:sie spätesten am	XD?VG
t:sig ra teresa	FIBCa
t:sign and send	HOJ_?
t:sign for the	BK==j
t:sign on {x}	YM>HQ
t:sign up before	@NDEb
t:sign up by	8K:8n
t:since {x} .	ILaa5
t:since {x} and	>MQaJ
t:since {x} ⏎	;HE;c
t:small busines check	AKLOc
t:so aus :	@LLNa
t:so could you	dNJE>
t:so if you	YOO<W
t:so that we	UM>XD
t:so you can	=MICe
t:so ¤ #	bDADD
t:soit au plus	eOAB@
t:sold are not	HMEAa
t:sort it by	jNG@9
t:souscrit le {x}	<IT;S
t:spend ¤ #	>KBFh
t:spořicího účtu ⏎	=IKHc
t:spätesten am {x}	:ICZX
t:sr # %	DN=Jg
t:staat klaar .	9GFJh
t:stand . ⏎	>N;Ek
t:stand expir on	INbM>
t:start again on	UAH@S
t:start date :	<JECa
t:start on the	<NKaK
t:start on {x}	@L[NJ
t:start up again	GOLFa
t:start {x} #	ENP>S
t:start {x} .	YH:Fb
t:start {x} ⏎	=Eh=A
t:statement clos date	FOJMa
t:statement date :	MK:Fb
t:statement of account	FL>Gf
t:statement period {x}	KO;Ni
t:statement will be	BJGLb
t:statement ⏎ for	FMDMa
t:statement ⏎ this	IOEMa
t:statu : active	FKdK<
t:statu : approv	>HDEe
t:statu d #	BL<Mf
t:stay # h	EOFNa
t:still be claim	?NMVN
t:still unpaid after	aOIK>
t:still unpaid on	cLIK=
t:stop work at	@NYGO
t:stop work on	FKcG@
t:su cuenta el	UX>DH
t:su tarjeta de	GL_I?
t:sum assur ¤	=LRMY
t:sum ¤ #	<LJLe
t:summon to appear	BNFFc
t:sur votre compte	G[9QJ
t:surgery : flu	IOHBa
t:svp head of	HOFNa
t:switch off on	=HTJS
t:t # ⏎	<LZKR
t:take care of	KJC@]
t:take effect on	<KSKU
t:take place on	2H?Et
t:take this from	;;KOk
t:take ¤ #	>h<LC
t:taken care of	bLDCC
t:taken from your	IdBJF
t:tan wei ling	BC@Aa
t:tard le {x}	ENF>d
t:tariff finish on	MN>Ob
t:tax # %	<NFNd
t:tax # rd	aMCJC
t:tax # ⏎	hINK:
t:tax expir on	LM^N?
t:tax invoice ⏎	)J=@~
t:tax on the	OMX>L
t:tax parcel #	=MNLd
t:tax voucher #	bMGF>
t:tax year ended	=NDKf
t:tax year ending	BK6Mk
t:tax year to	JO:Mg
t:te betalen door	dMNO;
t:teilen begleichen .	aMNO@
t:teilen bekommen :	;MMNe
t:teilen überweisen :	eMNN;
t:tel : #	CN@Kg
t:tell me by	?NYWG
t:tell us by	4J_V5
t:tell us of	IOBaB
t:tell us what	IM?aA
t:ten work days	6M;Pg
t:tenancy of the	=LlL4
t:tenancy start date	FK>J_
t:teresa bonfanti nata	FIBCa
t:terhoeven geboren am	IKFIa
t:term # :	CO?Kh
t:term # {x}	DN9Gj
t:term : #	nAT45
t:term are #	jNDL5
t:term begin :	EL5Gl
t:term begin on	BNJFc
t:term is for	=LaJC
t:term {x} to	EN=Gh
t:term ¤ #	?JJKb
t:term ⏎ the	@KKLZ
t:terug . ⏎	>JCCe
t:teruggaaf aan m	<KMOd
t:th of each	4bHIJ
t:than you paid	gFKI=
t:than {x} .	>LBTa
t:thank for choos	dIDME
t:thank for your	=LFaU
t:thank you !	>GGAf
t:thank you .	OK7ST
t:thank you for	CE7=k
t:thank you ⏎	JJH<[
t:that fell due	>NF?d
t:that is by	SG,c>
t:that is until	ZOZC;
t:that was due	aO?GK
t:that was to	HP?Mc
t:that we have	XNC]7
t:that ¤ #	]F?@K
t:the # %	TO^K?
t:the # st	cKDJ?
t:the # th	X[69I
t:the agreement is	<NGJi
t:the agreement you	OL>LY
t:the annual meet	BONHa
t:the arrangement to	<OMNc
t:the bank holiday	ME?B^
t:the bank said	fJDE:
t:the bank will	fIDK>
t:the barcode on	;OJLg
t:the book for	COJe=
t:the card on	9_:JR
t:the card you	:M5Cm
t:the close of	gJQ=:
t:the collection plann	BCKJe
t:the contract for	@MiL9
t:the court gave	@MQG^
t:the date of	WKaI>
t:the day after	La3?Q
t:the day before	nN=79
t:the day you	EOCLa
t:the desk by	OMF;a
t:the direct debit	6[ECV
t:the draw is	>NE^H
t:the due date	HLA?a
t:the enclos coupon	bOKJ>
t:the end of	aF[9@
t:the even of	mNJB3
t:the fire station	AJ8?j
t:the first day	WMG@S
t:the first deposit	>KFDg
t:the first of	kX?F4
t:the first payment	Q;DIV
t:the first time	QY<HP
t:the first ¤	gWBH7
t:the flower rota	?OJf=
t:the form by	aMD@P
t:the free #	:Hn=3
t:the fridge ⏎	EKFaB
t:the full amount	aOMIA
t:the full sum	dMCH?
t:the gate on	=MUEX
t:the grave is	aONP?
t:the heat in	@J:Ce
t:the instalment that	cOLL=
t:the issue of	?JXFM
t:the keys on	JKeB9
t:the last #	EL=?a
t:the last day	0HgY<
t:the last on	_:AIH
t:the last time	WLaF?
t:the last ¤	MaHN9
t:the lease begin	KOaMA
t:the lease on	COVh3
t:the lease term	7J]IJ
t:the lot .	VNJ?T
t:the mail by	>MD9i
t:the meet itself	FMHKa
t:the money by	QKD;W
t:the money in	cOKC@
t:the money is	aLHGB
t:the money on	mIA>3
t:the money should	=OZ>W
t:the new amount	7EHMl
t:the new one	aK:IP
t:the new price	K^a>3
t:the next one	JK@E]
t:the next ¤	dMHI<
t:the night of	aJ=<R
t:the office by	ZNJY9
t:the old one	IN=Md
t:the other driver's	WNA<Y
t:the other half	hNLD9
t:the other side	ANGJa
t:the other ¤	iHFF;
t:the pawn shop	bMADE
t:the payment of	0FE>t
t:the period :	FN9Kj
t:the period ending	ZK[M>
t:the post by	:MFAj
t:the post of	JNGGa
t:the premis on	;MiA9
t:the price of	8H*By
t:the public on	BNGHa
t:the registry on	<MC]W
t:the remain ¤	fMND=
t:the reminder dated	=NNId
t:the right to	=NSaI
t:the road is	WK8H^
t:the roof .	fMLO;
t:the salt road	GB>aC
t:the school office	aNFK<
t:the season on	9LXAQ
t:the secretary by	COJd<
t:the shop .	ZM^G7
t:the tax year	>NFKd
t:the tenancy is	ANhL9
t:the term of	=MbJB
t:the treasurer by	kNA<7
t:the two year	GLaJ=
t:the validity of	BNaa8
t:the week of	5MHBq
t:the year #	lJBI9
t:the year .	eI>DA
t:the year ended	CMILa
t:the year ending	3HUEV
t:the year to	VL)Ab
t:the ¤ #	P6,#d
t:their ¤ #	NMM?W
t:then ¤ #	a6IKP
t:there is noth	=MKJe
t:there will be	>J=@m
t:these days :	bFGMA
t:this agreement is	FLEKa
t:this bill to	8NHBl
t:this by direct	@eMH8
t:this certificate is	NOaN@
t:this coupon .	DM8Ci
t:this form by	<NHI_
t:this from your	[6HMM
t:this is not	?J@Af
t:this is what	<bKLB
t:this letter .	RNBc9
t:this price is	<JLHa
t:this up by	bNGC@
t:this will be	@]XLB
t:this year .	^H7MM
t:this year's cover	LO<Nf
t:three installment charg	@JKNb
t:three installment of	aONP?
t:three lump :	?OGOd
t:three part :	0KHLo
t:three week .	VI<BT
t:three year .	6JYFT
t:three year and	CJfK;
t:through on {x}	fL@I:
t:through your door	;LJFa
t:tick the box	GODaE
t:ticket for the	SIZ<J
t:ticket no .	<M>Kj
t:ticket ¤ #	CNLMa
t:till och med	:EQ;X
t:time for compliance	XH;A[
t:time up to	bMIL8
t:title : svp	HOFNa
t:to # %	BK7Gk
t:to # :	?N]?K
t:to # am	?J=Aj
t:to # on	9L<?m
t:to # pm	?Mb]9
t:to # ⏎	;G?YR
t:to akela by	YNIR@
t:to amount paid	=KKMf
t:to an end	5H[=P
t:to avoid a	HM=Ed
t:to be clear	hNGB7
t:to be given	aK?a/
t:to be hand	LJ@aH
t:to be here	dOHD=
t:to be in	iL:3?
t:to be lodg	XK<U?
t:to be on	bN@W;
t:to be out	@MN?_
t:to be paid	eE>6E
t:to be renew	EMdI9
t:to be settl	uJ:8,
t:to be submitt	;L;i:
t:to be with	RK6]F
t:to clear by	hOH<@
t:to do so	@N^U:
t:to end on	:J[CP
t:to file form	UNF=P
t:to finish on	IO:Me
t:to have effect	CLdAA
t:to have it	tMF?-
t:to hear from	DL@ZQ
t:to hold the	eNHL<
t:to invoice #	dEGI>
t:to its close	?IJ?Z
t:to its end	INiM4
t:to its natural	FOeF<
t:to keep the	VJZ=K
t:to keep your	eD?:I
t:to me by	]K=KI
t:to midnight on	aO[L9
t:to pay .	hJFA;
t:to pay :	qDB@1
t:to pay anyth	<N@Cf
t:to pay before	@NIFa
t:to pay by	HKC?^
t:to pay in	hNHJ8
t:to pay it	aFA<K
t:to pay r	<OMNc
t:to pay the	SK;7W
t:to pay until	ANIHa
t:to pay without	dMKF=
t:to pay you	%MDCz
t:to pay ¤	k9<=C
t:to reach the	XNAZ>
t:to reach us	fJ>X4
t:to reach you	;NB@k
t:to run out	ENgF8
t:to say that	AL7Bg
t:to send it	]MB>N
t:to tell you	LOV?[
t:to the card	7M5Ao
t:to the court	LOHc8
t:to the end	?LJFa
t:to the office	AOIaC
t:to the public	?N<Bi
t:to this summon	GOFa?
t:to us by	aHLX3
t:to you .	=LJDe
t:to you :	#CC?~
t:to you and	CODGb
t:to you by	(KA7}
t:to you on	<DR2h
t:to you until	AOUa6
t:to you up	>O^HG
t:to you ¤	7JKLj
t:to you ⏎	9F?Dk
t:to your account	+Y9Ee
t:to your bank	G:B=e
t:to your card	CLR:^
t:to your check	AKLNa
t:to your door	BJIBd
t:to your saving	=aELP
t:to your visa	SW=IM
t:to {x} .	AaKVD
t:to {x} :	jL=F9
t:to {x} ¤	ZLL@P
t:to {x} ⏎	a8.+[
t:to ¤ #	9YZYM
t:told to pay	SMJ@S
t:top it up	jF<E:
t:top up of	9bCMF
t:topical parasite contr	FJBGb
t:total # kg	BIGKa
t:total # ¤	Ta4A3
t:total # ⏎	gKIF=
t:total : #	<aHGJ
t:total : ¤	EeF2I
t:total amount due	aHKHC
t:total rs .	cLJK>
t:total tax ¤	=HNNd
t:total ¤ #	MZ<7S
t:totale # ¤	V[>D9
t:toward premium due	9ME=i
t:trip date :	:JcED
t:try your card	hE?G7
t:ttc : #	cLHJ>
t:tuition academic year	pJGL0
t:turn into a	_LPI=
t:twelve # month	@KVMN
t:two bags of	JL<Ma
t:two halv :	nJMM3
t:two part ⏎	9NNNg
t:two year .	>LnH3
t:uhr statt .	CJDHc
t:uiterste betaaldatum :	aI?^9
t:um # uhr	=HBFe
t:umlage von #	eMNN;
t:under # s	WG<CT
t:under the plan	RI?HX
t:unit # s	>IJIc
t:unit # ⏎	:a7GN
t:unit test on	CNDDf
t:unles it is	aOCLC
t:unles you tell	<Mh;E
t:unles ¤ #	gM>I=
t:uns eingegangen .	DM<Ei
t:until # :	@ObID
t:until # pm	:M=Ai
t:until {x} .	0[FG_
t:up by {x}	6KC>l
t:up for the	;NJKg
t:up front .	JJD<^
t:up to #	;LaCM
t:up to date	]NaA8
t:up to midnight	aO[L9
t:up to {x}	U@.>b
t:up to ¤	2DJaU
t:upcom debit order	BaJHB
t:ursina caduff geb	HJCHa
t:us by #	BNHcA
t:us by {x}	3EY5g
t:us have this	gMD<@
t:us know by	;MZSF
t:us know that	EM:Hf
t:us no later	SO?[D
t:us of any	IOBaB
t:us on or	SN]C8
t:us to look	@NFbA
t:us ¤ #	c<HD@
t:usd ¤ #	CKIMa
t:use it before	@LUDU
t:use it by	9Ic=M
t:use of the	GNfL9
t:used up to	>MO>]
t:utbetalningsplan för signe	5IJIi
t:uw rijbewij is	HIkE4
t:v # #	@L<@f
t:v # ⏎	KL<Mc
t:vaccine # year	ILDCd
t:valid from {x}	EI_>G
t:valid up to	EMiF6
t:validity of your	ENcF=
t:value ¤ #	8G_c:
t:van {x} tot	HMZ?J
t:van ¤ #	G<47a
t:vehicle tax for	@L[KI
t:veos : ridzuan	EKGGa
t:versare entro il	WI?BU
t:versicherungsbeiträge für das	bHJJ?
t:vic # issue	DNGNb
t:vigor hasta el	=MXFO
t:visa b a	FLEJc
t:visa on file	@JKNb
t:visit of #	DKBKd
t:vom {x} bis	?HU?T
t:vom {x} ist	LO=Nd
t:von # eur	K:?C_
t:von # euro	T_?AA
t:von # ¤	S.58a
t:von ihrem konto	S]DH<
t:votre abonnement est	=FLFa
t:votre compte :	6eKE@
t:votre compte le	TQA8P
t:votre contrat santé	EL8Kh
t:voucher # ⏎	bMGF>
t:vous avez jusqu'au	YF=W6
t:vous indemnison de	7LLMh
t:vous réglez la	bMMN>
t:válida hasta el	<ICCa
t:výpi z účtu	;GFEe
t:výpi ze spořicího	=IKHc
t:w e f	YG8DU
t:wage will be	@KJLd
t:want its money	:OFJi
t:was cancell on	NN@Na
t:was clear on	CNMOa
t:was declin .	ZJF@R
t:was due on	]NI>G
t:was due to	LO9Kg
t:was install on	NOANa
t:was paid by	?NLNa
t:was paid in	ANINb
t:was taken on	CKGLc
t:was ¤ #	<L9Fi
t:water will be	FJ=Ld
t:we ask for	jG@8<
t:we can hold	iK7:J
t:we can only	<Oda8
t:we confirm that	BNBLe
t:we expect to	DMLFa
t:we gave you	9KaCE
t:we got your	9HGFh
t:we had your	?KANf
t:we have it	@M@aU
t:we have your	gKL>B
t:we hold it	bOS;>
t:we hope to	[MD<M
t:we look at	HNBEe
t:we must ask	POaB;
t:we must have	^LOT3
t:we need it	eOJE=
t:we need the	fNGV5
t:we need to	RNFZ@
t:we need ¤	mHHE4
t:we owe you	1IBKq
t:we pay you	<NHIe
t:we receiv :	>KNMa
t:we receiv your	?KLLc
t:we will collect	XbEI9
t:we will pay	,EGKu
t:we will send	6HKHj
t:we wrote on	@MJNc
t:we'd like to	HOK<h
t:we'll charge your	/dFKO
t:we'll collect this	=cKE=
t:we'll have the	BE=@f
t:we'll keep it	KLX_5
t:we'll take the	a7KND
t:we'll take this	?ZJLO
t:we'll take ¤	Ic>N9
t:we'll try again	SFH?T
t:we're chang our	?NGMd
t:wednesday {x} ⏎	;N[;Q
t:week # in	GOIHa
t:week . ⏎	_KC@G
t:week before you	]M?=M
t:week ending charg	@ILNa
t:weekend : {x}	CNABc
t:went through on	ALEOc
t:what we will	HbOL<
t:what will leave	<bKLB
t:what you owe	kL??5
t:what you paid	5LJ<m
t:wheeler loan xx	9MFJg
t:when to file	UNF=P
t:when you fetch	aKLIA
t:when you'll be	7EONi
t:which was due	FOBKd
t:which will be	8]?LU
t:wij verzoeken u	bKJE=
t:will be a	?LDJe
t:will be added	XB=ET
t:will be asked	a@?a;
t:will be at	7J[C[
t:will be automatically	1jMN>
t:will be bill	m>DO4
t:will be cancell	>LgK?
t:will be charg	"uJ=8
t:will be clos	;FWGT
t:will be collect	;XGAR
t:will be credit	8>AKo
t:will be debit	aJ1CP
t:will be deduct	2^EMW
t:will be done	=IVCW
t:will be draft	@MKNc
t:will be drawn	d@ALA
t:will be hand	5IAIn
t:will be held	;IF]M
t:will be in	%AX/g
t:will be includ	6ACLp
t:will be made	4JHHo
t:will be mail	;I<aN
t:will be off	=HJ@d
t:will be on	%8C[^
t:will be outside	HOJIa
t:will be paid	>=7Gn
t:will be post	?L=Dh
t:will be present	Z?@LS
t:will be produc	CLHNb
t:will be put	e=;@B
t:will be ready	=C;aN
t:will be releas	=J?Dk
t:will be renew	HM7Li
t:will be return	<LHEg
t:will be sent	RE@C[
t:will be shut	9J8Bn
t:will be taken	ab7A;
t:will be with	BJJJa
t:will bring it	=LF>h
t:will cease on	@EUHP
t:will cease to	GLdG<
t:will collect by	HbOL<
t:will collect ¤	aWFN:
t:will come on	DMJDa
t:will expire on	3>KcH
t:will go into	GDKNb
t:will go off	aA>LD
t:will go to	PD?BY
t:will have the	:LGFf
t:will leave your	LeCG?
t:will no longer	:HdBA
t:will pay the	;KGEh
t:will pay you	3IILo
t:will reach you	=M9Ig
t:will reach your	FHMNa
t:will show on	=LGHh
t:will stop on	HMfL;
t:will take ¤	.QNO_
t:will withdraw :	BFNLa
t:wind up on	<FZAN
t:winter fuel payment	8MFEi
t:wir bitten um	PF9^:
t:wir buchen ab	5gGF;
t:wir buchen den	c?LN?
t:wir fest :	aFLMC
t:wir zahlen sie	@LLNa
t:wir überweisen ihnen	>KMLb
t:wird ihnen bis	?KLKa
t:wit ⏎ uw	CAI@]
t:with effect from	9DWBU
t:with me by	jOI>7
t:with thank .	BN6Dk
t:with the one	;_]M=
t:with us before	VM5XN
t:with us by	iJ]4%
t:with us is	=LR?Z
t:with us on	UOdD7
t:with us will	DL_=I
t:with you by	+G32}
t:with you on	COFGb
t:with your salary	;DHJd
t:with ¤ #	S>L:Y
t:withdrawal date {x}	aKGHC
t:within # days	dA(_:
t:within # hour	>MGZZ
t:work : {x}	OO;Kf
t:work on the	BM6Cj
t:world book day	;H9ZT
t:worth ¤ #	9I_KH
t:would be grateful	bOLF@
t:would have been	9NKGg
t:would like to	bMIAD
t:would you let	HOEa>
t:write to the	EOFa?
t:write to us	>O^X<
t:wyciąg z rachunku	>JLIc
t:x r #	kI>M6
t:x ¤ #	-aaNG
t:ya están pagado	=MMMd
t:year # n	XE?HL
t:year . it	=MfG=
t:year . the	=MaKQ
t:year . those	RN_I<
t:year . you	INaL@
t:year . your	@HRFR
t:year . ⏎	/G2Lv
t:year fixed rate	HO@Mb
t:year {x} to	EM0Ko
t:york ny #	eDMK=
t:you # by	:ONIf
t:you . the	aL]?;
t:you . your	>OENf
t:you . ⏎	NG5QW
t:you : #	UK>>R
t:you are entitl	@L@Ke
t:you are requir	ULa@>
t:you are to	aOB=S
t:you at the	*JQZa
t:you book before	ANGEc
t:you book by	8MBS_
t:you by {x}	@JET[
t:you can ask	HOHa@
t:you can get	FMCHa
t:you can give	XOL>V
t:you can have	YN:=a
t:you can keep	>ML<[
t:you can pay	^M?JE
t:you can send	9Oa9U
t:you can spend	@NTg5
t:you can still	ON::_
t:you can't make	@OFaF
t:you do not	2N5_c
t:you don't have	>OCFd
t:you down for	>NVQP
t:you fly home	BO9aN
t:you for settl	;MKEg
t:you for your	NI:Ga
t:you gave on	IO?Hd
t:you have #	SIj>.
t:you have not	MN]@K
t:you have the	MIF6a
t:you have to	QM7a<
t:you have until	hKI3@
t:you hold for	CMgF8
t:you hold with	EMeH9
t:you in for	IOLFa
t:you in three	8LOPh
t:you leave canada	WK^@A
t:you let us	WNSQ=
t:you like until	9bWH=
t:you moved out	HNAIb
t:you must have	8Km1=
t:you must tell	ANdF@
t:you need not	7NIIi
t:you need to	jJBY&
t:you no later	;OY>Y
t:you on tuesday	EOGHa
t:you on {x}	<La9R
t:you order by	@NFBg
t:you paid for	4G:]i
t:you paid on	5MKIk
t:you paid with	BNBHa
t:you paid ¤	9GJ=j
t:you pay the	gMKK;
t:you rs #	?MLLb
t:you said you'd	cJEJ:
t:you set up	UN?ES
t:you should see	:KGIh
t:you sign on	OL>LY
t:you sign up	ANE?d
t:you sort it	aNFD@
t:you tell us	=LaJH
t:you that the	QMA=a
t:you through to	<LUCS
t:you to pay	MH<=[
t:you to stay	=OgG=
t:you told us	HMAFa
t:you took out	INgK8
t:you up to	[Na:3
t:you will be	BHaDH
t:you will have	<M[FZ
t:you will see	:DJNh
t:you won't be	<M7Fi
t:you ¤ #	#?,9~
t:you'll be paid	3CEKo
t:you'll get ¤	<JFMd
t:you'll have it	;MSEa
t:you'll have the	7MUAb
t:you're in the	JOJe;
t:you're on the	[M@=P
t:your # %	ENjO7
t:your # month	>LrJ/
t:your . ⏎	=LICe
t:your account .	FKeA7
t:your account and	:aAJM
t:your account by	+C@Bw
t:your account on	eJ2>F
t:your agreement for	FMhK7
t:your annual statement	IKBJc
t:your appointment with	FLD6i
t:your autopay mandate	=BTK]
t:your bank account	1ZVTO
t:your bank by	.CB7w
t:your bank on	aa6@5
t:your bank within	=IDDf
t:your bill of	Z:FNV
t:your blue badge	KMaMA
t:your card .	9KS@d
t:your card again	]E<FK
t:your card by	K837b
t:your card ending	WWOL@
t:your card in	?OGOd
t:your card on	]FJ:H
t:your card says	>CaEH
t:your card will	aaDI;
t:your check account	AKLNa
t:your check by	fOHH:
t:your check up	INEEb
t:your cheque account	Y]JN:
t:your cheque for	cOJCB
t:your claim for	LNCKa
t:your claim on	@LKMa
t:your cloud storage	DFY@O
t:your course of	ALI=h
t:your debit card	[>aNC
t:your deposit of	@OIGb
t:your door by	BOC?g
t:your driv licence	MOaM>
t:your employer has	;N?Hf
t:your expens claim	@LMMa
t:your final bill	>NHKb
t:your first day	5J:][
t:your fixed term	MOcM=
t:your form of	GOGJc
t:your free month	aH+Fd
t:your free trial	FIjL8
t:your in by	cOECB
t:your invoice dated	>MLOc
t:your june payment	Ua==D
t:your last day	CO5Kk
t:your letter of	JN?Md
t:your maternity pay	DN>Nd
t:your moor at	;NJH[
t:your move :	?LDJd
t:your name on	9N>aL
t:your new card	AA<@f
t:your new deal	DNaMB
t:your new plan	<hAL9
t:your next bill	6FCIj
t:your next three	cCKN?
t:your nominat account	=IJIe
t:your old passport	LO?Lb
t:your old phone	GK?WX
t:your pay on	7]KON
t:your payment by	cOKK>
t:your payment of	@>BGf
t:your payment on	1<GLn
t:your professional indemnity	CLaK@
t:your registration as	DKaLA
t:your return is	GOKAb
t:your return on	@LCaD
t:your right to	DNiF7
t:your salary on	6[=HZ
t:your saved card	8aFJW
t:your saving account	WW>IF
t:your share of	HMD@a
t:your state pension	CGDIc
t:your student visa	GOhH9
t:your subscription .	DNFKa
t:your tax return	2K=bV
t:your trial of	cLVL2
t:your wage on	jB>@<
t:your ¤ #	]8C2P
t:z rachunku ⏎	>JLIc
t:z účtu za	;GFEe
t:zahlen sie so	@LLNa
t:zahlen sie spätesten	ZKEY<
t:ze spořicího účtu	=IKHc
t:zu # %	:I;Eg
t:zu zahlen #	aHEI@
t:zuiveringsheff ¤ #	a@MNA
t:zusätzliche ip #	BKJNc
t:{x} # #	KD6=a
t:{x} # :	E<YNL
t:{x} # am	=E8XX
t:{x} # b	GMbK@
t:{x} # mile	GJ4Ij
t:{x} # pm	DK>9l
t:{x} # to	EK:SW
t:{x} # ¤	2FIEn
t:{x} # ⏎	:Z7UW
t:{x} . #	VKB?T
t:{x} . balance	aNECD
t:{x} . first	a;<7K
t:{x} . from	5h<JA
t:{x} . if	*H,fd
t:{x} . it	OJN9[
t:{x} . la	9L?Eh
t:{x} . no	;LCAj
t:{x} . on	1I]GV
t:{x} . pay	lLGA5
t:{x} . the	Wa?DK
t:{x} . to	aD?EK
t:{x} . we	XHW9F
t:{x} . we'll	5B6Xa
t:{x} . we're	SJD?Z
t:{x} . you	dEACO
t:{x} . your	V>84a
t:{x} . ⏎	%>0ei
t:{x} : #	]IA:Q
t:{x} : ¤	aE1GM
t:{x} ; the	eIUB8
t:{x} ach deposit	7KNOh
t:{x} after #	BNFGb
t:{x} and ending	ULfN8
t:{x} and ends	IOlM5
t:{x} and have	dN?C@
t:{x} and open	GNIDa
t:{x} and reopen	ENCGa
t:{x} and should	AM<?j
t:{x} and the	VG+3^
t:{x} and we	aLD?C
t:{x} and your	?N2]f
t:{x} and {x}	,E.D{
t:{x} and ¤	aMKMA
t:{x} at #	9BXSR
t:{x} at the	VJA:V
t:{x} date :	BM>Lg
t:{x} date due	pNIG0
t:{x} date of	HMaK@
t:{x} et le	WL@ZE
t:{x} for #	ANDOc
t:{x} from #	@MDJb
t:{x} march ⏎	AMGLf
t:{x} mon {x}	JJIBc
t:{x} mrs l	JK?Lc
t:{x} paid ⏎	qJ>>0
t:{x} please .	ELIGa
t:{x} purevax rabi	ILDCd
t:{x} r #	@KAJg
t:{x} rt #	ELIJa
t:{x} so that	8NaGX
t:{x} so the	9MKIh
t:{x} to {x}	b7:KL
t:{x} tot en	AM;Dl
t:{x} um #	CJDHc
t:{x} used ⏎	BG;Ad
t:{x} {x} #	INILa
t:{x} {x} and	]J?HL
t:{x} {x} july	@L<Kj
t:{x} {x} {x}	XK:Da
t:{x} {x} ⏎	N;N)Z
t:{x} ¤ #	a4:d9
t:{x} ⏎ #	aWW";
t:{x} ⏎ a	YL[H@
t:{x} ⏎ account	DHD?d
t:{x} ⏎ annual	GJG?c
t:{x} ⏎ application	ENKa@
t:{x} ⏎ balance	hHDA;
t:{x} ⏎ bill	AM:Hn
t:{x} ⏎ book	ENCCb
t:{x} ⏎ collect	]?>>T
t:{x} ⏎ concert	BJFIe
t:{x} ⏎ date	SFI5Y
t:{x} ⏎ deposit	dM=IE
t:{x} ⏎ die	FK@Dd
t:{x} ⏎ due	X@.NN
t:{x} ⏎ end	FMfH:
t:{x} ⏎ expir	EHrD.
t:{x} ⏎ fecha	ZH=:Q
t:{x} ⏎ first	<I=;l
t:{x} ⏎ for	?N9Dl
t:{x} ⏎ fri	GMJCc
t:{x} ⏎ gas	MOBMa
t:{x} ⏎ in	ELH=^
t:{x} ⏎ instalment	eIML=
t:{x} ⏎ last	aUHQ:
t:{x} ⏎ member	9D9Dk
t:{x} ⏎ monday	5EK@l
t:{x} ⏎ new	R^4@L
t:{x} ⏎ next	G0^TB
t:{x} ⏎ notice	HM;Gf
t:{x} ⏎ on	HJ<Hb
t:{x} ⏎ paid	8M:Fr
t:{x} ⏎ pass	HL6Kh
t:{x} ⏎ passport	EM7[a
t:{x} ⏎ pay	dM?GD
t:{x} ⏎ payment	g?HE>
t:{x} ⏎ period	DL8Mk
t:{x} ⏎ practical	HK<aD
t:{x} ⏎ quarter	QN=H_
t:{x} ⏎ real	IJK@d
t:{x} ⏎ receiv	>NMGf
t:{x} ⏎ second	_AE5Q
t:{x} ⏎ service	7J]8M
t:{x} ⏎ statement	DMGLa
t:{x} ⏎ summer	JO?Ee
t:{x} ⏎ tax	DNcM@
t:{x} ⏎ term	BL4Dm
t:{x} ⏎ to	1CoA9
t:{x} ⏎ u	?N@Di
t:{x} ⏎ valid	AEs;/
t:{x} ⏎ valuation	AI?<f
t:{x} ⏎ we	6GC?l
t:{x} ⏎ we'll	h6?>?
t:{x} ⏎ you	SF0WT
t:{x} ⏎ your	=JL7]
t:{x} ⏎ ¤	Oa@GG
t:¤ # !	:K>Am
t:¤ # #	)CZNn
t:¤ # .	bM9)Q
t:¤ # :	lB?G8
t:¤ # a	Q^N-K
t:¤ # after	aMHMA
t:¤ # all	_L^G4
t:¤ # and	a=0VD
t:¤ # are	dKA;I
t:¤ # arriv	BKEIa
t:¤ # at	YI;AQ
t:¤ # back	9HE6m
t:¤ # becom	aNMLC
t:¤ # before	eJCG>
t:¤ # by	RQ=GQ
t:¤ # cad	AKELd
t:¤ # can	UN_I8
t:¤ # card	:GaLP
t:¤ # cash	7EaEW
t:¤ # charg	:7DLi
t:¤ # clos	bNKM@
t:¤ # come	OX4IP
t:¤ # cost	IMJ?a
t:¤ # cr	:LICg
t:¤ # delinquent	aLLOA
t:¤ # deposit	NMI;Y
t:¤ # due	?=?1i
t:¤ # each	ZY=9G
t:¤ # fitt	CNKCa
t:¤ # for	aL#NN
t:¤ # from	R]4CD
t:¤ # gets	fNFG<
t:¤ # goes	X>6IR
t:¤ # has	ZG=4P
t:¤ # if	cE<2G
t:¤ # in	X5.[L
t:¤ # is	[]41G
t:¤ # last	CIEGa
t:¤ # leav	aNJMA
t:¤ # must	lKH@5
t:¤ # need	aPNKC
t:¤ # no	YJA?O
t:¤ # now	dKDJ?
t:¤ # off	AD,Dt
t:¤ # on	BeAHS
t:¤ # one	YF:JO
t:¤ # op	T9EJO
t:¤ # open	fKB>=
t:¤ # or	bME<H
t:¤ # paid	8BRY]
t:¤ # per	W=a7F
t:¤ # please	mLLC5
t:¤ # pp	DMHIc
t:¤ # present	FOaOB
t:¤ # receiv	+FYJ[
t:¤ # settl	5KLJk
t:¤ # should	KIH@a
t:¤ # so	TMI@V
t:¤ # still	8JBJi
t:¤ # taken	6AMLl
t:¤ # that	.KFHr
t:¤ # the	DGHHa
t:¤ # this	ZJ<@Z
t:¤ # through	aJ:9F
t:¤ # till	AMJJb
t:¤ # to	j<O)>
t:¤ # until	AG5Ci
t:¤ # voor	;LHJf
t:¤ # want	QGI_7
t:¤ # was	XD6AT
t:¤ # when	dHHL>
t:¤ # which	EA=Cd
t:¤ # will	@a?:V
t:¤ # with	YE9DP
t:¤ # within	NI8@Z
t:¤ # you	,HF?u
t:¤ # your	>MZNP
t:¤ # {x}	G]RaC
t:¤ # ¤	3R2Er
t:¤ # ⏎	VOE*[
t:¤ . das	MH@K[
t:¤ . ⏎	aR-/I
t:¤ am {x}	bIIM@
t:¤ au plus	NM?GU
t:¤ ist am	?MGNa
t:¤ jeweil zum	bKDL?
t:¤ si paga	LFHa:
t:¤ si vous	aNKJA
t:¤ vous est	9NJOh
t:¤ wird ihnen	?KLKa
t:¤ ⏎ #	dFMO>
t:¤ ⏎ auszahlung	9HCEd
t:¤ ⏎ bitte	hHE>:
t:¤ ⏎ der	3SECa
t:¤ ⏎ exigible	iBGJ7
t:¤ ⏎ fecha	W.DAT
t:¤ ⏎ fällig	]E;DJ
t:¤ ⏎ la	HD@C^
t:¤ ⏎ prélèvement	a?IMB
t:¤ ⏎ scadenza	Y_,B1
t:¤ ⏎ total	hMMO8
t:¤ ⏎ vencimiento	ZX7E9
t:¤ ⏎ zahlbar	VC=BQ
t:¤ ⏎ à	nD>B6
t:¤ ⏎ échéance	cX6E2
t:ª parte il	;LFJe
t:ª rata entro	aLFG@
t:à # h	KL<g8
t:à payer pour	cKHK=
t:à régler avant	XD8:R
t:à son terme	JMcK=
t:à échéance le	=HXEN
t:účtu za prosinec	;GFEe
t:über einkommensteuer #	GMIKa
t:überweisen sie #	fMGC<
t:überweisen sie den	fJF=?
t:überweisen wir ihnen	=LKMb
t:überweisung bis freitag	IMCGa
t:⏎ # #	&D3F~
t:⏎ # %	bJ/AK
t:⏎ # .	(?;7z
t:⏎ # a	5IZCP
t:⏎ # b	?Km@4
t:⏎ # dob	EL<Ke
t:⏎ # e	]=EGG
t:⏎ # ksh	aJGL@
t:⏎ # nd	RaB<H
t:⏎ # st	M^?<L
t:⏎ # week	6I4cK
t:⏎ # {x}	cC)DE
t:⏎ # ¤	X;BJK
t:⏎ # ª	VI@BS
t:⏎ a check	?MGKd
t:⏎ a cheque	;LMKe
t:⏎ a second	dNLM<
t:⏎ a ¤	@NMNb
t:⏎ abrechnungszeitraum :	HO?Jf
t:⏎ account #	ANKNd
t:⏎ admitt :	HMEJb
t:⏎ amount due	IGH?a
t:⏎ annual meet	AIG9h
t:⏎ as we	DOMKa
t:⏎ at the	5NHJm
t:⏎ autopay schedul	@aJKB
t:⏎ balanc payment	bIMN?
t:⏎ balance on	?JMNd
t:⏎ bei zahlung	aMIL?
t:⏎ bill date	MF0Da
t:⏎ bill dt	ANKMc
t:⏎ bill period	CM+L{
t:⏎ bite #	aKNN@
t:⏎ bitte überweisen	aNLGD
t:⏎ book #	GN@Ib
t:⏎ book by	=J[<S
t:⏎ book for	JOHBe
t:⏎ book open	HNHFa
t:⏎ can you	NNAa:
t:⏎ card expir	JJiL6
t:⏎ certificate valid	OOdK<
t:⏎ charge for	?LGKh
t:⏎ check date	AJ@La
t:⏎ check in	DMGJb
t:⏎ clas #	?KeB>
t:⏎ clos :	;M@?p
t:⏎ clos date	?MAHf
t:⏎ clos for	GOF@c
t:⏎ come and	GNA:j
t:⏎ could you	bOLD?
t:⏎ coverage :	<Kd=A
t:⏎ dagteken :	HLEHa
t:⏎ date :	"@"E~
t:⏎ date due	lF3X%
t:⏎ date issu	IMDMa
t:⏎ date limite	cKEM>
t:⏎ date mail	FNEJb
t:⏎ date of	GG?SZ
t:⏎ date prepar	HN@Jb
t:⏎ date time	CNIIc
t:⏎ dated :	9D:?p
t:⏎ datum :	6F:?q
t:⏎ dd :	@JDBg
t:⏎ delinquent after	nE:I1
t:⏎ delinquent if	^LJJ@
t:⏎ deposit paid	@NOPa
t:⏎ deposit receiv	;NOOe
t:⏎ der betrag	<aEHL
t:⏎ direct debit	0THEZ
t:⏎ dob :	IKBEe
t:⏎ doc no	?NHMe
t:⏎ du {x}	JN>Nd
t:⏎ due :	aZ"o"
t:⏎ due by	VDG0X
t:⏎ due date	W6'OL
t:⏎ due for	HLY=T
t:⏎ due in	OII;Z
t:⏎ due on	lMGH5
t:⏎ due to	8KJ=j
t:⏎ effective :	IM?Ih
t:⏎ effective date	@L9Jj
t:⏎ effective {x}	MNiN7
t:⏎ ending balance	=IIOf
t:⏎ ends :	JKZ=H
t:⏎ exp .	?CSFQ
t:⏎ expiration :	DJfA;
t:⏎ expiration date	HMdK=
t:⏎ facture du	KKFIa
t:⏎ facture n	CMIMb
t:⏎ factuur #	EKELb
t:⏎ fait à	@J;;i
t:⏎ fall due	fNDF<
t:⏎ fecha :	:JBDj
t:⏎ fecha de	EU(]L
t:⏎ file form	UNF=P
t:⏎ final date	cMFN>
t:⏎ final payment	B<JMb
t:⏎ finanzreport nr	EKELb
t:⏎ first day	7I<;o
t:⏎ first lesson	:MMLg
t:⏎ first payment	V7GJO
t:⏎ flat #	[G08X
t:⏎ for the	>M3Is
t:⏎ fri {x}	JNIDa
t:⏎ from {x}	<Ia:C
t:⏎ fällig am	WB4:T
t:⏎ für die	;KaKL
t:⏎ good for	<MNI[
t:⏎ good until	GLfK9
t:⏎ gültig ab	EF:Jh
t:⏎ gültig bis	CKN>V
t:⏎ gültig vom	KLdL=
t:⏎ health form	HOJf:
t:⏎ het bedrag	=NLLc
t:⏎ hiermit bestätigen	KL@Ia
t:⏎ if it	LM9F]
t:⏎ if we	aM^Q1
t:⏎ if you	-KSSV
t:⏎ if your	HO@d@
t:⏎ ihr vertrag	JM:Lh
t:⏎ il tuo	=GV;T
t:⏎ in force	HIa?C
t:⏎ in witnes	FNIKa
t:⏎ in your	EJHEa
t:⏎ instalment #	f>LK<
t:⏎ instead of	?N@Lf
t:⏎ interest rate	?NJOb
t:⏎ invoice #	<LGEe
t:⏎ invoice date	[E?BI
t:⏎ issu {x}	HObOA
t:⏎ issue date	PJ7E^
t:⏎ it is	>OAaI
t:⏎ it was	IN>Jg
t:⏎ it will	HNCMa
t:⏎ it'll be	DJGIb
t:⏎ la signature	HNCKc
t:⏎ last date	aE1d3
t:⏎ last day	P:aWA
t:⏎ last service	CL/Dr
t:⏎ lovely you're	JOJe;
t:⏎ mail date	JNEGb
t:⏎ maturity date	:K^EJ
t:⏎ merci de	RJBb9
t:⏎ meter read	KMHDa
t:⏎ minimum term	HNbN=
t:⏎ move in	BMGBd
t:⏎ name :	@LTDW
t:⏎ net #	7JHJf
t:⏎ net pay	;NMOd
t:⏎ next :	eC5f-
t:⏎ next bill	EMGNa
t:⏎ next due	7K;Xa
t:⏎ next inspection	>F,_Q
t:⏎ next meet	7I@^J
t:⏎ next payment	M8CAX
t:⏎ next service	BIeJ:
t:⏎ next statement	C=ICg
t:⏎ not later	pL8:2
t:⏎ not valid	HNbFC
t:⏎ notice date	CK:Gj
t:⏎ notice of	JLFLa
t:⏎ office clos	7JB6p
t:⏎ open balance	BMNOa
t:⏎ order by	>MHHg
t:⏎ our term	fOMO:
t:⏎ owing to	>OMOc
t:⏎ page #	?LBKf
t:⏎ paid by	3LKMm
t:⏎ paid in	7NLMh
t:⏎ paid on	<MKOe
t:⏎ paid to	AN@Md
t:⏎ parish hall	FNIBf
t:⏎ pay by	xJIJ(
t:⏎ pay date	.JELr
t:⏎ pay on	dNKM<
t:⏎ pay period	<L:Mn
t:⏎ pay this	_NNM?
t:⏎ pay ¤	kNLN6
t:⏎ payable by	qKKI.
t:⏎ payable in	hOJL7
t:⏎ payable on	mKHL2
t:⏎ payable to	2KIHo
t:⏎ payment #	fEMO<
t:⏎ payment date	9ILOh
t:⏎ payment due	X2=4P
t:⏎ payment must	nKLA2
t:⏎ payment receiv	<IOOe
t:⏎ payment term	cJIM?
t:⏎ period :	HLBHa
t:⏎ period ending	HL:Mg
t:⏎ period of	:HTFS
t:⏎ period {x}	BL%L}
t:⏎ periode :	JM?Jf
t:⏎ periodo :	>L>Bo
t:⏎ pick up	DI>;h
t:⏎ please let	UN>[9
t:⏎ please pay	xJJF)
t:⏎ please remit	iKEB<
t:⏎ please sign	HOKd<
t:⏎ policy effective	FN6Mm
t:⏎ policy period	IJfF=
t:⏎ price held	@LEMa
t:⏎ print :	MNJBa
t:⏎ print date	?MEEe
t:⏎ promoción válida	BL?Gd
t:⏎ période du	LN>Ma
t:⏎ quarter #	cLDGA
t:⏎ r #	_=9CG
t:⏎ re :	?OLGd
t:⏎ real tree	@HAaK
t:⏎ receipt #	GMJHa
t:⏎ receipt date	HNILa
t:⏎ record date	>MFKd
t:⏎ ren #	<IWDP
t:⏎ renew by	:Ji>5
t:⏎ renewal date	>GkC7
t:⏎ return to	DNDf;
t:⏎ scadenza :	aLU<C
t:⏎ see the	HNh<;
t:⏎ see you	<LF?h
t:⏎ service charge	9JDMl
t:⏎ service date	.Ef<B
t:⏎ service from	GN;Mj
t:⏎ service period	HMANc
t:⏎ session #	ALI=h
t:⏎ sheet #	?MKKc
t:⏎ sign by	HOGGa
t:⏎ start :	KNEHd
t:⏎ start date	DMBIc
t:⏎ start your	EMJGb
t:⏎ start {x}	FLvH*
t:⏎ statement date	?KFIl
t:⏎ statement period	NOANa
t:⏎ statu :	ELeH<
t:⏎ su tarjeta	JMbK?
t:⏎ suite à	9KAJk
t:⏎ summer term	NJ>HY
t:⏎ tax year	IN4Lm
t:⏎ term #	<KKDa
t:⏎ term start	JOGGa
t:⏎ thank for	8KGKg
t:⏎ thank you	:JBJn
t:⏎ the agreement	4NDNo
t:⏎ the committee	^JH=I
t:⏎ the concert	ANJ>h
t:⏎ the council	[L@HP
t:⏎ the court	9KADl
t:⏎ the last	aN@IC
t:⏎ the lease	>KPKU
t:⏎ the new	HM6Jm
t:⏎ the next	AMJGb
t:⏎ the other	]N_G9
t:⏎ the payment	;LMLf
t:⏎ then ¤	fDLN;
t:⏎ this agreement	KN@Ma
t:⏎ this certificate	MOdL=
t:⏎ this is	>NOJ_
t:⏎ this price	=L@Ne
t:⏎ this year's	LO<Nf
t:⏎ to be	?GNAb
t:⏎ to change	@OId=
t:⏎ to reach	hLG9G
t:⏎ total #	hKMM8
t:⏎ total amount	nMNK1
t:⏎ total ¤	cCKN?
t:⏎ trip date	<IcDC
t:⏎ uiterste betaaldatum	gEFI:
t:⏎ use by	<HI7d
t:⏎ valid :	LMbA@
t:⏎ valid thru	JMdJ<
t:⏎ valid till	>JOaI
t:⏎ valid to	EI^@F
t:⏎ valid until	BHI;[
t:⏎ valid {x}	JLaL@
t:⏎ vertragsende :	?FS?R
t:⏎ void after	=CTKW
t:⏎ vom {x}	LOALa
t:⏎ votre carte	CMfI:
t:⏎ ward #	DLFJa
t:⏎ was due	DMLDd
t:⏎ we are	NK?=b
t:⏎ we can	XK>]C
t:⏎ we have	CNDDg
t:⏎ we hope	>OMAf
t:⏎ we need	nMC>3
t:⏎ we shall	KaDLF
t:⏎ we will	@iFBH
t:⏎ we'll be	JNKDc
t:⏎ we'll collect	ReKC7
t:⏎ we'll drop	>HKJd
t:⏎ we'll hold	=M?_P
t:⏎ we'll take	?ZJLO
t:⏎ when :	UG9SP
t:⏎ wir bitten	aJJHA
t:⏎ wir überweisen	;LJLe
t:⏎ withdrawal date	iIAM8
t:⏎ you are	=M],R
t:⏎ you asked	FOFMa
t:⏎ you can	UE8ZM
t:⏎ you have	aKK@D
t:⏎ you may	8LKdA
t:⏎ you must	SM6h8
t:⏎ you paid	4OAMj
t:⏎ you told	HMAFa
t:⏎ you were	ZN;MN
t:⏎ you will	9EDJi
t:⏎ your #	=KPJS
t:⏎ your balance	4GHOn
t:⏎ your bill	ENCLd
t:⏎ your card	RZXE@
t:⏎ your current	@MTLN
t:⏎ your first	ML;Ge
t:⏎ your last	<gCIA
t:⏎ your lease	BMdMC
t:⏎ your new	XG_J?
t:⏎ your present	KNaMA
t:⏎ your two	INaJB
t:⏎ zahlbar bis	[B7;M
t:⏎ zeitraum :	KOCKa
t:⏎ zeitraum {x}	IN>Mc
t:⏎ {x} #	6LmJ6
t:⏎ {x} through	:LNLV
t:⏎ {x} to	?KDBa
t:⏎ {x} {x}	XK@LP
t:⏎ ¤ #	p]#31
t:⏎ à payer	eIBF:
t:⏎ à régler	iG@B8
w:!	5K3Ir
w:#	ZDCCa
w:%	S?I2^
w:.	N?JMe
w:?	|9+C8
w:aa	6DP>d
w:aadhaar	?MG]O
w:ab	ZQA)R
w:abara	:LQHY
w:abbiamo	ENEBb
w:abbonamento	=GV;T
w:abbuchen	@IJKb
w:abbuchung	l;@C6
w:abc	7G[BM
w:abende	8HA9k
w:abgebucht	<]DKL
w:able	AJU0V
w:ablesung	EGCFb
w:aboard	HM@cA
w:abonar	^J<<K
w:abonnement	CVZ7K
w:abono	DCa;N
w:about	)?O[Z
w:above	NCZ+P
w:abrechnung	9JGGg
w:abrechnungszeitraum	AH9Am
w:abzug	oF;>4
w:accept	S=Sa9
w:acceptance	QJ=Aa
w:acces	RCh28
w:accommodation	7JaRL
w:accord	BJWa=
w:accordance	XN=Na
w:account	aN4KJ
w:accreditation	@LDH_
w:accreditato	@MLM_
w:acct	=^CIN
w:ach	,=HMu
w:achat	DH;Gi
w:achetée	?H7Kh
w:acompt	lEKJ4
w:acquitter	eLEH<
w:acros	[I<DU
w:act	?NMMa
w:actie	=D+<r
w:action	IZ1SP
w:active	9D^:M
w:activity	=H8Cj
w:actual	CHDBa
w:added	78+3y
w:additional	ZH=BU
w:addres	0B_HT
w:adeyemi	Bg5<C
w:adjust	AOKNa
w:adjustment	;CEIh
w:administration	QJ<EV
w:administrator	?M?_S
w:admission	PD77g
w:admit	2>b5I
w:admitt	HD;=j
w:adopt	CMHGa
w:adult	<IX9]
w:advance	o;B4=
w:advise	_O_D;
w:ae	FLEAb
w:af	U]Z<<
w:affect	7F5Fo
w:afresh	INcH9
w:after	PAk3D
w:afterward	=<a5Q
w:again	BCDGe
w:age	<I:>l
w:agency	fFZU5
w:agm	L@2WW
w:ago	XObE:
w:agre	aKY)E
w:agree	SM?XL
w:agreement	1Bs>J
w:ahead	WZ5?P
w:aid	C<a_A
w:aids	?IbED
w:aim	<HA=h
w:airline	@KA<d
w:airport	@K:Bc
w:al	Y:BOM
w:alarm	QH:aT
w:alegacion	4G<n2
w:all	FJA8e
w:alla	8>c7B
w:alle	1AK]K
w:allen	<_DFL
w:allergi	8NCl5
w:allotment	SH]>E
w:allow	L=V+Q
w:allowance	:JBJg
w:along	RA80c
w:alquiler	UKcH7
w:already	+>"3~
w:als	Y@K<P
w:also	V>Ld7
w:alto	8JZ=X
w:altri	AH<Be
w:alway	_KV:=
w:amazon	CMLMa
w:ambulance	UG>@[
w:amend	GOGMa
w:american	OM?Lb
w:among	9L;Km
w:amount	aE//S
w:ams	DNBEe
w:an	M:NaD
w:ancora	>NCDc
w:andrea	gH@H;
w:angebot	>I8Ah
w:angegeben	BCEFb
w:anke	IOaHE
w:anneli	/aJ?O
w:annika	DMFGe
w:anniversary	FNEDc
w:announc	=K8Jk
w:annual	QYDd7
w:annuity	<LTDZ
w:anos	<CfB=
w:another	G:mN7
w:answer	0D-<y
w:ante	O7K[C
w:antiviru	@I_@K
w:antrag	FM@WV
w:anträge	=MBb?
w:anual	I@BH^
w:any	E;DeR
w:anybody	TKb?>
w:anyone	XH4e<
w:anyth	^8MSB
w:apk	CKO;Z
w:app	Q?SYC
w:appeal	;9,oD
w:appear	RF-SU
w:appli	F<VAV
w:applicable	KN>Ld
w:applicant	6J=Ak
w:apply	0@aJR
w:appointment	/=I]V
w:appreciate	aMD:W
w:approv	E9.6s
w:approval	<Ie:E
w:apr	[@8=M
w:april	SJ:UR
w:aprè	EJfA9
w:apt	<GP<^
w:are	R<WWH
w:area	?MD>k
w:aren't	7NQ?a
w:around	8=A(w
w:arr	ILBGe
w:arrangement	iGR?9
w:arrear	DX1-b
w:arriv	MA+2p
w:arrival	UB1aQ
w:arrive	M8K6a
w:artikel	FM=Me
w:as	W@PIM
w:asbesto	;LYKR
w:ash	8K;Dj
w:aside	ULK6S
w:ask	a<Ld/
w:asked	N<O#]
w:asking	PJ69[
w:asks	aJS;B
w:assembly	>G=[Q
w:assess	XI=AR
w:assessment	FD;ZU
w:assistant	JM9Jj
w:assurance	9Hg>>
w:at	R>PQS
w:atm	=HEHe
w:attend	GH'aX
w:attestation	CJEHb
w:attorney	RMgI7
w:attract	hLAB8
w:au	Q:P9W
w:auction	OI3SY
w:audition	BLBBc
w:auditor's	LM>Ma
w:auf	@5N<f
w:auffrischung	?L=aE
w:aug	INDMa
w:aunt	^M?HO
w:auntie	9A?aK
w:aus	*8_MR
w:ausgeführt	AF@Ed
w:ausgleich	hKE;B
w:australia	?MNE_
w:auszahlung	"936}
w:author	;JE<k
w:authoris	>LdHD
w:authorisation	HN]a5
w:authority	SIkJ7
w:auto	Eab1D
w:automatic	*j-@P
w:automatically	KX7EY
w:autopay	#r]?1
w:autumn	KCP@W
w:available	G>M9Z
w:avant	M1K]G
w:ave	^IaC8
w:avec	?HU>U
w:avez	VC4UK
w:avis	RH@>_
w:avise	?LBd<
w:avoid	^BTH?
w:avon	7G:W[
w:award	C:JPZ
w:away	K4N>^
w:b	H4aOJ
w:baby	9<)Ds
w:bachelor	?KAAd
w:back	/:DhU
w:bacs	=JFAf
w:badge	B@f9G
w:bags	8L;;o
w:bail	AA^1M
w:bailiff	;KW;[
w:bakery's	;KEHg
w:balance	dDQ/G
w:ballot	4G.hK
w:banco	dK<JA
w:band	jH81B
w:bank	UX8BT
w:bank's	<G_EG
w:bar	UD67Z
w:barauszahlung	;MEJh
w:barcode	7N<Dm
w:bargeldauszahlungsgeb	;MEJh
w:barn	EHE8b
w:barnsley	HO=Le
w:barrier	@II>]
w:base	5E]D^
w:based	YM:G[
w:batch	;B7:n
w:bath	<I_9S
w:bay	2^B[N
w:baz	QHF@V
w:bb	BNDJd
w:be	aKUF@
w:bean	=H8]S
w:bear	XF3<_
w:beca	BHHIa
w:because	FWdAE
w:becom	aGR<H
w:become	8GdUG
w:bedrag	^74,S
w:bedroom	BNDMd
w:been	AADJf
w:bees	NKBh8
w:before	Z;QSB
w:beforehand	bMTH;
w:befristet	=EV0T
w:began	S=*:l
w:begin	:7NDb
w:beginn	9_C9a
w:beginner	?E@9g
w:begleichen	rHA=0
w:beglichen	@MBFd
w:behandlung	BMALi
w:behind	KDeOB
w:bei	ZR?JH
w:beim	OA88b
w:being	a4_#A
w:beitrag	<P<Eh
w:beitragsrechnung	AK@=d
w:bekommen	;MMNe
w:belastung	BJIHe
w:bell	]J>8K
w:below	YZ2UC
w:bench	TG=AX
w:benefit	D;[3T
w:bent	;GWa?
w:bereit	@GDGf
w:berlin	BKEBb
w:berth	l?KA8
w:bescheid	TD/_G
w:beschlossen	SI@JV
w:best	;G?>g
w:beste	>JTGY
w:bestätigen	<EQXR
w:betaal	cFBC?
w:betaald	YG76V
w:betaaldatum	X:<AN
w:betaalt	aB/,N
w:betal	?IADe
w:betalen	a>26P
w:betalplan	hJJJ7
w:betrag	eX,N;
w:between	EH-Nl
w:bev	:LIF_
w:beyond	.Jj4B
w:bezahlt	4C:Dn
w:bezwaar	9F7^V
w:bicycl	=NDe?
w:bicycle	7IIYY
w:bien	QC8;c
w:big	9M:Pd
w:biggest	AMDId
w:bij	4D6Zb
w:bike	8WXaD
w:bill	g@29V
w:billet	:H9^L
w:bin	LCX6U
w:binnen	ZD2c4
w:bins	7H<Ep
w:bird	QE6?a
w:birth	7J;Ou
w:birthday	0DH&m
w:biryani	>MDIh
w:bis	K4VZH
w:biscuit's	@GKC_
w:bit	UWaP7
w:bitte	h9"n"
w:bitten	]B6a.
w:black	<E>YW
w:bleibt	@I79j
w:bles	_^9A<
w:blind	ON?Da
w:block	;AY[I
w:blood	3?.^X
w:blue	S?MHS
w:board	:=&aa
w:boat	SJZ<O
w:boathouse	GNbL?
w:body	MI=Ga
w:boiler	P9D6]
w:bolletta	H[:EN
w:bond	I9K5a
w:bonu	.CFWa
w:bonus	9ICLh
w:book	T=GVM
w:booking	9M8]O
w:bookkeeper	gIGN:
w:booster	9HKdA
w:born	8C4<}
w:both	^BOc6
w:bottl	>G>Ma
w:bought	J3JHa
w:bounc	JF=Cb
w:bound	8M[YM
w:bowl	KH=A]
w:box	)IkRO
w:boxe	5DW[J
w:boys	BMNaA
w:brac	>aEHG
w:branch	B?7Uf
w:brandt	WJ@DU
w:bras	CKC@f
w:break	<>?o@
w:breakdown	9HnF6
w:breakfast	MI5QW
w:bremen	AIAEg
w:bridge	4@D<j
w:bring	b66GS
w:british	<DM]V
w:broadband	@_[6H
w:brochure	@N=Je
w:broken	DM>VV
w:broker	a;>FU
w:brokerage	>NPPb
w:brother	8MB<j
w:brought	LC6S[
w:buchen	i_?D&
w:budget	=KAHe
w:build	V>S3M
w:builder	KJ-<k
w:built	@K9Ej
w:burial	QLfJ;
w:burn	AKCDh
w:burnley	EOFJa
w:burst	<J=Di
w:bus	M5G7]
w:buse	AGB>d
w:busines	h@E8B
w:but	SC<?a
w:buy	3>I;j
w:buyer	M?0]W
w:by	U@C_K
w:c	REL?T
w:c'est	bJ:?B
w:ca	ZGO@J
w:cabin	aJB>I
w:cad	CKIMa
w:caduca	+?a<N
w:café	SG<>Y
w:cake	IE61h
w:calendar	hE37E
w:calendrier	BJLLa
w:california	EMCBf
w:call	U8NDS
w:calle	5H[>Q
w:came	@E+0}
w:camp	?B6j=
w:campsite	DODGa
w:can	V;CaK
w:can't	F;k^2
w:canada	ICX6S
w:canal	:FC_M
w:cancel	C@Ll2
w:cancell	AACFg
w:cancellation	DI=Bf
w:candidat	TM>DS
w:candlelight	;D?9j
w:cannot	XGj41
w:canteen	EED;c
w:cantine	KI>B]
w:cap	HM[c9
w:capital	IDDAa
w:car	-WdHK
w:caravan	]LN@D
w:card	K]a8H
w:care	E?fKF
w:caretaker	JL7aO
w:cargará	TW<CK
w:cargo	Jb=9D
w:carnet	=LaX8
w:carol	6C:Fj
w:carpet	?M=Sa
w:carri	8;GaU
w:carry	?ClKA
w:cars	;H4cJ
w:carte	-=cFN
w:case	LB2;j
w:cash	l6%"R
w:cashback	5K<Lm
w:cashier	WH46[
w:castle	AJZ=O
w:cat	@EACd
w:catalogue	;D6<m
w:catch	DNFMa
w:category	DL?@d
w:ce	6VNVN
w:ceas	9Bs<.
w:cease	/=w7-
w:cell	EKEGa
w:cellar	@ODGc
w:cemetery	EHD;a
w:cent	9KACm
w:center	?MKJb
w:centrale	=Ja8I
w:centre	<E0Rj
w:ceo	GKFEa
w:ceremony	:F:aP
w:certifi	^N^D7
w:certificate	"=vH<
w:certify	7H><n
w:cessera	@IaAB
w:cette	^>GX;
w:chair	GG5YS
w:chance	gMI@<
w:chang	7;JaY
w:change	/4=rG
w:channel	T;[AE
w:chapel	FOJLa
w:charg	@v=-L
w:charge	maG66
w:charity	?E0da
w:chat	;OKBh
w:che	aAL=F
w:check	EES8a
w:cheer	7AB=m
w:cheese	F@:aS
w:chemistry	DMD>i
w:chequ	^Y5T;
w:cheque	_N0JJ
w:ches	;FHA_
w:chez	6C/5r
w:chicken	8JKXX
w:child	aC4@Q
w:childcare	XLaC?
w:children	:KVBY
w:chimney	;MEBg
w:chinese	EOBaC
w:chk	FMFDc
w:choic	=F9i<
w:choir	WAV9J
w:choos	eKJO<
w:choose	(AXk4
w:chosen	aJ:EP
w:chp	?IEFf
w:chrg	ELIKa
w:christma	OZ.(_
w:church	VG::V
w:chèque	a;35M
w:ci	1a7aM
w:cinco	9Ib=C
w:cineplay	=BTK]
w:cita	:J5Do
w:citizen	TJ?_E
w:city	9C1>u
w:claim	%HOgW
w:claimant	FF<UY
w:clas	A6TLU
w:class	ZD3<Z
w:clause	QG;B_
w:clean	OCB8a
w:clear	k:@<E
w:clearance	1CE<c
w:clerk	[F6,a
w:client	bAG-H
w:clinic	(@8^]
w:clock	GG:_O
w:clos	L7FOZ
w:close	V:Pa>
w:cloth	CNGCd
w:cloud	=Ce<B
w:club	K6SNR
w:club's	=KcGB
w:clubhouse	MI>[O
w:co	U;MVI
w:coach	R;+IZ
w:coal	5J<=l
w:code	7?QUX
w:coffee	AI6Ek
w:cold	<MDEe
w:colin	FH=;g
w:collect	Rn(V9
w:collection	ZY-AO
w:college	]E^5?
w:colour	8FY5c
w:coming	I?SSP
w:comme	XF3]F
w:commenc	,=B=k
w:commence	7G=>n
w:commencement	7F.Br
w:comment	/E,uA
w:commission	1>D=l
w:commissioner	ND=_E
w:committee	KA/T^
w:community	FE@XV
w:company	FC*9t
w:compensation	9NEIh
w:competition	>IAEe
w:complaint	FF=<f
w:complet	1CV8b
w:complete	RF/aG
w:completion	aAR;J
w:compliance	?MSD_
w:complimentary	<M<<g
w:compte	Fc+IK
w:compteur	AG@Ca
w:comunidad	aK@9H
w:con	a>M-N
w:concedida	BHHIa
w:concern	9LDEh
w:concert	9>.Fq
w:conclud	5Bp=6
w:conference	[O@HZ
w:conferr	>C;:i
w:confidential	>B;<h
w:confidentiality	FJAIc
w:confirm	GB"e[
w:confirmamo	CNCMa
w:congratulation	IM?L^
w:connection	GGS<Z
w:consent	2I_]C
w:constaté	dHC@C
w:consular	dIIW0
w:consult	;JXBW
w:consultation	MG3;e
w:consumer	>MK^Q
w:contact	2HIW_
w:content	GBO=Z
w:contest	CN9]_
w:continu	;KTAX
w:continue	MHi>;
w:continuou	>J;Hi
w:conto	6EAGk
w:contr	EICEb
w:contract	(=s6D
w:contractor	9I22p
w:contrat	[AJ9S
w:contrato	1EsZ%
w:contravention	CNHJd
w:contribute	CJ<]M
w:contribution	l@,/N
w:contributo	@MLM_
w:control	8LCGg
w:contrôle	<DW9W
w:convict	DM@Gh
w:cook	CF=[R
w:copi	HH8k?
w:copy	3@FYa
w:copyright	DMKJa
w:corner	PDF8[
w:corolla	=ENCa
w:corporate	LF?Da
w:corporation	[C?AR
w:correct	QI?RU
w:correction	NI;k5
w:cost	aO4GJ
w:cotisation	GI>Ga
w:cottage	aJG?H
w:cough	bNRW6
w:could	hA"<Q
w:council	2>QAf
w:count	_=)UO
w:counter	e;Ea3
w:counterbalance	:Ea=E
w:countersign	@C:Hf
w:country	;M^DO
w:county	KCF3a
w:coupon	BC"6{
w:coupée	GKCCe
w:cour	;KC=j
w:courier	2I2:r
w:cours	GJ>VV
w:course	%APaS
w:court	T9ITM
w:courtroom	>NECg
w:cover	<9p1C
w:coverage	6>mD:
w:cr	89HFm
w:crack	PKdD<
w:crag	@OHMc
w:crat	>L;_J
w:creat	BABBb
w:credit	&,X:s
w:cricket	WI;CQ
w:cros	[LJ>L
w:cross	5G;@s
w:crouch	GIBGc
w:crown	0EX_F
w:cs	8J2@q
w:cuenta	a]2*;
w:cuisine	DK:?f
w:cuota	cG/6L
w:current	E=U8Z
w:customer	M8R8V
w:cut	j:"GQ
w:cutt	JLA?^
w:cycle	:D8Gl
w:cylinder	TK>?^
w:d	@9Y0R
w:d'expiration	<EZAM
w:d'ici	eI9Y5
w:da	g4I1D
w:dacosta	EN9_M
w:dagteken	=D=@k
w:daily	-G6Ts
w:dal	2=Q6Z
w:damag	SMB<U
w:damit	4J8Te
w:damp	?MaBP
w:dan	/Daa,
w:dana	AE?Eh
w:danach	@Fd0H
w:dance	@B=Ab
w:dankend	B@BEa
w:dann	]>5YA
w:dans	aK=CQ
w:dark	3Dg>A
w:das	QOK1W
w:dass	[ENZ;
w:dat	YFRR>
w:data	4>N5a
w:date	R?H@a
w:dated	GB77o
w:datum	R9A2S
w:dauer	7H;Fk
w:daughter	CE7?h
w:dave	SH3<a
w:day	S=JSN
w:dc	aNNHA
w:dd	Z>;?X
w:de	O5NSS
w:dead	/Do8=
w:deadline	Z*%c>
w:deal	/:U3]
w:dean	ZHE?O
w:dear	KKO?U
w:death	<K]GJ
w:debe	qJ<53
w:debit	S~"8)
w:debt	hH4W8
w:dec	>I>?l
w:deceas	6HADg
w:december	IF3Cd
w:decid	AO?aG
w:decide	CK89h
w:decision	%@HHj
w:declan	gKI9K
w:declaration	8HMaL
w:declare	ANPa?
w:deduct	Vj<D7
w:deductible	<JTFV
w:deduction	^8/3N
w:deed	BD>Ia
w:defaulter	cNH@@
w:defence	:I6R_
w:defendant	>H:6k
w:degree	<E3a]
w:dein	:J3=n
w:deine	@IKB^
w:del	K*ESS
w:delay	5I;Wj
w:delet	3DXGd
w:delight	WN@CY
w:delinquent	e:5;D
w:deliver	:;NWV
w:deliveri	>LCFe
w:delivery	;<@%u
w:della	?IRDU
w:delle	TA;BV
w:dem	Y5B*Z
w:demand	cC:>F
w:demande	9I3Qa
w:demeure	gMGJ:
w:den	VVLQ@
w:denn	ALa>C
w:denpasar	GMF8i
w:dental	>EY=V
w:dep	C@BCj
w:depart	:LMBg
w:department	MC4S]
w:departure	8E57s
w:deposit	c9=3T
w:depot	<L<Sc
w:der	aS;NJ
w:derrama	dHFC@
w:des	C7PRX
w:description	5BEJr
w:deshkar	1^GKU
w:design	>I@@g
w:desk	YBa=C
w:destroy	?G=fK
w:detail	>6R[U
w:determination	?K?Y]
w:deux	UKa?@
w:deuxième	ULF@U
w:development	=JXDT
w:devez	oM>D/
w:devic	9ES>X
w:device	;>^OL
w:devolución	0B4aV
w:di	P7Wd7
w:diary	TN6OZ
w:did	"H'8~
w:didn't	9K:Ak
w:die	DDN:b
w:died	ALDBg
w:dienstag	_G@R=
w:dient	bJD<E
w:dies	IApF1
w:diesen	ILUZ>
w:diesmal	K_@GC
w:difference	Va;9G
w:digg	OM:@a
w:digital	>GO@]
w:dinner	??5U^
w:direct	"r"NZ
w:direction	<LAHf
w:directly	@NFJa
w:disabl	IOgL9
w:disagree	?MAj6
w:disappear	,8]VH
w:disc	FJhE:
w:discharg	TC07i
w:discharge	RD)^R
w:disclosure	BJBGa
w:disconnect	9GLH]
w:disconnection	rMBC.
w:discount	Z>I2Q
w:dishwasher	>IAAf
w:dispatch	?EECf
w:display	>HQ<a
w:disposez	Xa<Y7
w:dispute	ONKa9
w:disregard	%LA>~
w:district	1E5,z
w:dit	TC?9Y
w:diversion	@N9Mi
w:dividend	'H@@v
w:diwali	:K?dF
w:dnia	5@]:O
w:do	[:Ra7
w:dob	9=.8}
w:doc	>NHMe
w:doctor	:IKWW
w:document	0@;_[
w:does	aD].D
w:doesn't	aLN]9
w:dog	@EM>^
w:dogs	BMHMc
w:doing	YN9Ja
w:doit	[NV?@
w:dollar	cD;+O
w:domain	>IZ>P
w:don't	H;ZGU
w:donate	AMDFa
w:donation	6a>6c
w:donc	@JOHa
w:done	97NNb
w:door	D>@%l
w:dos	cL:7I
w:dose	)93fP
w:dossier	.H;e^
w:double	.?,a^
w:down	Q<SDP
w:download	=Laa1
w:dr	M81Ac
w:draft	a?.SF
w:draw	V>JNP
w:drawn	b<:DI
w:dres	;H<>j
w:drink	2FH5j
w:driv	5CaPJ
w:drive	2>f>P
w:driver	[F4XN
w:droit	<GC>h
w:drop	T6:]I
w:dropp	S@L?R
w:dry	0EU:b
w:dt	[C?:M
w:dtap	CKHJa
w:dublin	=MPB]
w:due	^69g<
w:dues	d[.(B
w:during	EO@Ef
w:duty	TEH9U
w:dwarka	EIGIa
w:décembre	?K@]L
w:délai	Y][:6
w:déposer	aM<Y?
w:día	N:c7D
w:dû	aLINA
w:dürfen	_K_>1
w:ea	FMCDe
w:each	b_:P<
w:earliest	5H3Ya
w:early	"A:Tr
w:earn	(DZ;Z
w:earning	:LCaT
w:east	NJN>W
w:easter	:GIXa
w:easy	JLFb?
w:easypayment	fKMO:
w:eat	<J;Og
w:ed	aKEDC
w:edition	=C>Di
w:edwin	@MGDe
w:ee	=F@<k
w:eee	HMGFa
w:een	,=HWY
w:eerste	>LIKd
w:effect	?=^.R
w:effective	@>A:f
w:effectué	<H;@i
w:eft	ZD>8O
w:ein	]aQM3
w:einddatum	>>q;.
w:eine	P:QUJ
w:einer	aG^98
w:eingegangen	BILEa
w:eingegangene	4EIJk
w:eingeht	jI?>8
w:eingezogen	Sc7A>
w:einlösbar	;F^;M
w:einschließlich	YHMS@
w:einspruch	AJ@h6
w:either	XGW?J
w:el	M2LBV
w:election	2HM8c
w:electric	LI>:c
w:electrical	DKU;V
w:electricity	C;UNT
w:electronic	7JNaM
w:eleventh	9MDKj
w:elle	2Wa9G
w:else	VG]P6
w:elternabend	?G@XT
w:em	7AW>[
w:email	,DY_O
w:embassy	_JA8K
w:emergency	5@JAl
w:emi	aT:@H
w:emisión	>FB@e
w:empiezan	EKBBa
w:employee	=G=Ce
w:employer	"D<4~
w:employment	:DV>W
w:empty	@CcBQ
w:en	LKHk<
w:enclos	=ED]U
w:end	C9k4B
w:ende	N?^<@
w:ended	;A=3p
w:endet	C2bLE
w:ending	ALd9K
w:endorsement	CJ>Ec
w:ends	'6o2H
w:endur	DLADb
w:energy	_U<3M
w:engag	@LXEP
w:engineer	)ATSY
w:enjoy	(BY1h
w:enough	OWC?S
w:enrol	LK<QV
w:entfällt	N@>^L
w:entgelt	8HAJf
w:entitl	,Gi;M
w:entre	1H6Rd
w:entri	iEU3;
w:entrichten	aJ?@D
w:entro	d>N^%
w:entry	V>TDL
w:envelop	CL=4h
w:envelope	pHYP#
w:equal	aC?a4
w:er	L<PNQ
w:erfolgt	;KDGe
w:erhalten	+;P6i
w:erlischt	CFgE7
w:erneuert	DNIOa
w:erreur	MK<LZ
w:error	?I6a^
w:es	E8aKK
w:essensgeld	?aGCI
w:est	59U@c
w:establish	?J9Jh
w:estará	CM=Gf
w:estate	QH;>X
w:estimat	1C9Uc
w:estimate	2G+Sp
w:estudio	BHHIa
w:et	K6JaJ
w:eur	m3#BD
w:euro	^Y&+L
w:evaluation	BNFIa
w:even	J:IXN
w:evening	ANHaE
w:event	6HK^N
w:ever	EE@2g
w:every	LaAMQ
w:everybody	DFP:^
w:everyone	OF37e
w:everyone's	aMEE@
w:everyth	OB*3n
w:evidence	>M@a[
w:ex	3D7>l
w:exam	L@?bE
w:examin	@JECd
w:examination	UE4aF
w:example	"9g)e
w:except	OL7Gd
w:exception	QJ>[L
w:exces	a>0>N
w:exchang	=F7Ch
w:exchange	8H1?s
w:exclusive	>NS>Y
w:execut	9HI?d
w:execution	BMCKg
w:executor	PK?BY
w:exempt	=M?Xa
w:exemption	:FkK9
w:exercis	3J2Au
w:exhibit	GF8<j
w:exhibition	VH+<g
w:exigible	g>:G>
w:exist	NLaFE
w:exit	6CYWL
w:exp	(.k-B
w:expect	P42"g
w:expens	:JJMg
w:expense	[JZG>
w:expir	14v'B
w:expiration	):y00
w:expire	60lU9
w:expiry	"7~/*
w:export	BKAKa
w:expres	=HEDe
w:extend	JDf2>
w:extension	HLNj8
w:extinguisher	FNeI;
w:extra	W6CLP
w:extraction	FLGKb
w:eye	DH1gO
w:f	J6K?^
w:faciliti	ALL<a
w:factory	KKc:A
w:factura	5H;_P
w:facturación	?LAHg
w:facture	GA+8h
w:factuur	DKDJc
w:factuurdatum	=A?Af
w:fahrzeug	?IT8Z
w:failure	>M=Ch
w:fair	9A/Tl
w:faire	XERV4
w:fait	?E87i
w:faktura	=J=Bk
w:fall	f7]):
w:fallen	aK;EN
w:famili	[KA9Q
w:famill	aHJL@
w:family	M9VLP
w:far	3Ha<Y
w:fare	eDJ-I
w:fargo	@GHK^
w:farmer	TF<AR
w:faro	HM>Ce
w:fast	4EFW]
w:father	AMHLb
w:fatura	CKAEc
w:fault	:NUAa
w:favour	_FU8J
w:favourite	>GIA]
w:fax	;LG>j
w:feb	aKCAH
w:february	fDU5;
w:fecha	VJ2SP
w:fed	<KEJh
w:fee	uO'"J
w:feed	cL>HB
w:fees	{:F"7
w:fell	8EIPd
w:female	>=;>e
w:femi	NGA@a
w:fence	9F:;l
w:fermée	GDCIa
w:fernfest	=?<g9
w:ferry	BJ08n
w:festival	HK2Bl
w:fetch	3CV]S
w:few	9JLAe
w:fibre	X@3Aa
w:field	9LZ=Q
w:fifty	9IWFV
w:figur	;DCTa
w:figure	V]<DG
w:filed	0HUaJ
w:filing	ID3j8
w:fill	GAIl<
w:film	9J>>k
w:fin	A4TTM
w:financial	=JNMa
w:finanzreport	EKELb
w:find	TCP2V
w:findet	BHFBc
w:fine	l=7%?
w:fingerprint	6M=fK
w:finish	/6i"R
w:fire	4@a.U
w:firm	OEO<U
w:first	YU86X
w:fiscal	BM@Jg
w:fit	WCbB?
w:fitt	A;*&w
w:fitter	EK7Ya
w:fix	[Eg33
w:fixed	F@mA;
w:fixture	;K8Hk
w:flat	<>cPG
w:flight	1FMVW
w:flood	:FJ>a
w:floor	9A,Th
w:flower	;L9Va
w:flu	:L6cR
w:fly	6?__C
w:flyer	>L>Dg
w:flying	XF8<S
w:fois	@FXHZ
w:follow	R<6Ba
w:food	:AJZW
w:force	+C[+V
w:forecast	TJ8BW
w:forfeit	LFa8C
w:forget	KGI.b
w:forgiven	AMLKa
w:form	/>1pM
w:formaliti	PP>Ob
w:fort	@LA>f
w:fortnight	NaUB@
w:forty	8LZ8e
w:forward	?B4_Y
w:found	_<B-Q
w:four	L9YFQ
w:fr	>JAcA
w:frai	IE1YV
w:fram	8C]=K
w:frame	aKgB3
w:frankfurt	:FF=j
w:free	'MLGj
w:freeze	PK?M_
w:freiburg	EIBEa
w:freitag	VKY?C
w:fresh	5Ej;>
w:fri	a9M_5
w:friday	P7ISO
w:friend	)DePE
w:frist	b>Q:;
w:from	TNH>X
w:front	iFK0H
w:frostline	EMAIc
w:frozen	TJ[@F
w:ft	4IV=Y
w:fuel	QBG1X
w:full	WCYQ>
w:fully	0IKB_
w:fund	c*V%G
w:funeral	HB55d
w:further	[:MCQ
w:future	VMEY:
w:fx	@KGKe
w:fällig	l+Ke"
w:fälligkeit	a399N
w:fälligkeiten	aEIIE
w:fünf	AJaDD
w:für	XAY>H
w:g	:?N0e
w:g'day	8HE@a
w:ga	[G<V>
w:gal	;GBBm
w:gala	LK@?a
w:game	6I@Ao
w:gap	aM1VN
w:gaps	?MCFc
w:garage	Z@M0P
w:garanti	TAY7I
w:garantie	3>|.%
w:garantía	4Lq:/
w:garden	A9D,h
w:garside	IMGAc
w:gas	F4GEd
w:gate	L>^"S
w:gave	;B[2a
w:gb	1=g1G
w:gbp	>MBEe
w:geb	EIAGe
w:geben	UKXV9
w:geboren	?B;@h
w:gebucht	DOLMa
w:gebühr	HI=Ca
w:gebühren	a9DED
w:geld	o:4?9
w:geldig	9=Z9P
w:gemeente	HH=]L
w:genau	aL^F6
w:general	<JQXP
w:generat	JIA=c
w:gentlemen	<LdFA
w:geschlossen	GM<Fg
w:get	N=>H^
w:gets	t4Y+.
w:gett	C>SZI
w:getyourguide	BKEBb
w:gibt	<K8Rb
w:gift	8V%7r
w:gigoptix	GNFLc
w:gilt	O@Y1O
w:girl	LJB>_
w:giro	Z>BGM
w:give	X8ZFC
w:given	M=L=a
w:giving	.^T9U
w:glad	^N>F[
w:glas	DCW5O
w:goes	X5DWL
w:going	S8P5S
w:gold	2GT9W
w:golf	]K[I>
w:gone	"=aXN
w:good	O=e=B
w:goodbye	1Fa=M
w:got	:WISX
w:graag	eE9a6
w:grab	OJ=5_
w:grace	yB:5%
w:gracia	QE:>Z
w:grade	5G3b]
w:grange	:JQ@a
w:grant	39d+Y
w:gras	KM=B[
w:grateful	dKA<B
w:gravel	SI>BS
w:great	XL@BT
w:green	2BfJI
w:grey	?KDEb
w:gros	4C9Gn
w:grote	<E>@m
w:ground	Ya-GJ
w:group	5IF:h
w:grundsteuer	dGBE=
w:grupo	HNHHa
w:gst	BI@;j
w:guarante	)@u03
w:guarantee	)=t65
w:guichet	aMIH?
w:guitar	ON?Ia
w:gunroom	NP@Na
w:guthaben	4DAIn
w:gutschrift	8E>?l
w:gwen	OM<Pa
w:gym	>SaCH
w:générale	DH=:g
w:gültig	1<[*S
w:gültigkeit	FIfG9
w:h	@:@]U
w:ha	2HW9V
w:haben	<?E4m
w:had	"S8Sq
w:halben	AJE<a
w:half	q<"ZB
w:hall	=;CYY
w:hamburg	ELABa
w:hammer	;IFLe
w:hamper	3a<B_
w:hand	X9@KT
w:handl	=Ia@G
w:happen	j[12G
w:happy	^J58U
w:harbour	Y7P6Q
w:harbourmaster	UKH@S
w:hard	;M<Dj
w:harold	@IDGa
w:harvest	6?>9n
w:has	EAF<j
w:hasn't	kK71Q
w:hasta	Q7ROI
w:hate	aL_I7
w:hattie's	BOMOa
w:hauptuntersuchung	7Dk.B
w:have	X8F[H
w:having	[G4]C
w:hcp	BKCHb
w:he	NB3Ia
w:he's	eG8S>
w:head	PGD9^
w:headcount	PLH?S
w:health	)QFfQ
w:hear	<=FaV
w:heard	,HF;i
w:heat	T@F3X
w:heater	>^EGR
w:hebben	=H>V_
w:hebt	7GS=X
w:hecho	<LGGg
w:hector	>KILe
w:hedge	7D5Qg
w:heeft	<>J4a
w:held	R>;C^
w:hello	MDW<R
w:help	_@V4C
w:henrik	?HCJe
w:her	a:=GS
w:here	X@J3Y
w:here's	McCGC
w:hereof	aM;FL
w:heritage	;HX;a
w:hers	3M=Ho
w:het	U1GUK
w:hexavalent	<EF=j
w:hiermit	SG6[K
w:high	EHD>d
w:hill	>J@@h
w:him	=?5Rh
w:hire	SXY&E
w:his	I?INX
w:history	0C=Bv
w:hiya	4EL=c
w:hm	ZI?BR
w:ho	JMdF<
w:hoa	>HB=d
w:hold	U:_U;
w:holiday	aG0*V
w:holli	@NXMN
w:home	B=CQ_
w:honour	NG]7E
w:hook	PNZ<O
w:hope	IC01m
w:hospice	Y@;aC
w:hospital	W@VUD
w:host	KIC;a
w:hot	6AS<Z
w:hotel	c9'OH
w:hour	+BHVd
w:house	R?YOF
w:household	>M=>i
w:how	XdCX;
w:hr	<JJbG
w:hrs	H>LVQ
w:hull	EMFFb
w:hundr	,IJ:m
w:hurry	aC=9[
w:huurcontract	@IfA=
w:hygienist	:IWYH
w:höhe	MC>?]
w:i	WLC0Z
w:i'd	mGBJ8
w:i'll	W>#(b
w:i'm	M@6"n
w:i've	MH?2b
w:iban	8HDCl
w:ich	j?+M>
w:id	,ENaS
w:ie	>D>Ae
w:if	[?Io2
w:ignore	7D.3v
w:ihn	YUa67
w:ihnen	=:/8q
w:ihr	"2s@H
w:ihre	I%dKL
w:ihrer	?Ca=P
w:ii	EK4Aj
w:ik	PJC=a
w:il	K-VUI
w:ill	9KEVa
w:im	RR.YJ
w:immediately	PN?F[
w:immer	OWa>>
w:importe	HW3VR
w:impos	;E<>m
w:in	N>FUY
w:inc	=GKBf
w:incasso	YL>[A
w:inception	YF8A_
w:incident	GL?Ci
w:incl	PHW@M
w:includ	I:QKR
w:include	<NEAk
w:income	=CJ[Y
w:increase	RF<FX
w:indemnison	7LLMh
w:indemnity	KLaJ=
w:informamo	F@[EO
w:information	4a]6E
w:ingegaan	JK6Ij
w:ingresaremo	7MJCj
w:inr	]@EMH
w:inscription	?HKBa
w:inside	FJV>S
w:inspect	6C5>r
w:inspection	&7[IV
w:install	;DB@k
w:installation	=NKAa
w:installment	X6WDI
w:instalment	pQ%1>
w:instead	R8"a[
w:instruct	lK9A6
w:insur	:Aj3D
w:insurance	03t-H
w:insurer	1CX/g
w:intend	5NaFZ
w:interest	aER+M
w:interim	aHaJ8
w:internet	6GD@o
w:interruption	:G^FW
w:interview	<G/^V
w:into	;6R>c
w:introductory	1DiCA
w:inv	:G@Dk
w:inventory	BJBGe
w:investment	AMHLe
w:invit	:JFTX
w:invitation	9I2Oq
w:invoic	XL>?S
w:invoice	V<#.a
w:ip	ALLMc
w:is	SJV=R
w:ish	:GR@^
w:isn't	X?a:G
w:issu	*@O0p
w:issue	I?G<^
w:ist	J3FSU
w:it	a=aO4
w:it'll	,gGVS
w:it's	M<aUB
w:item	2@>hN
w:itemiz	ENIAa
w:its	BK^/T
w:j	2G:<w
w:jaarabonnement	YHg=2
w:jab	<ID[W
w:jahr	VQX5C
w:jahresbeitrag	Nj<=1
w:jahresbetrag	cHKI>
w:jan	QA99^
w:january	K<;Ea
w:january's	dOJL=
w:je	Z4SLE
w:jo	>CL;a
w:joan	JF>UU
w:job	1HR5i
w:john	FNELb
w:join	5S3*t
w:jonna	[KaF?
w:joseph	:L@R]
w:jour	[@8SR
w:journey	>H]TE
w:judg	CLDDd
w:judge	WI8<S
w:judgment	3KBZf
w:jullie	<GQTQ
w:jun	a?89O
w:june	6a?IH
w:junior	aFABE
w:junta	RD@BY
w:juror	>KAAg
w:jury	9ELZX
w:just	>HXVO
w:k	@>^2Q
w:kan	<F8f@
w:kann	AJAe8
w:karim	VJ=IX
w:karte	OF5Ag
w:kartenzahlung	?JAHf
w:kassel	FFCEa
w:kaution	[F;?N
w:keep	m6U@:
w:keeper	TL>Aa
w:kein	aME>L
w:kennel	;NLTX
w:kept	LG:T]
w:kerb	@Ja]8
w:kes	mB:C5
w:kestrel	LH?NZ
w:kettl	AI<Kh
w:kettle	OG6_L
w:key	Z8[H@
w:keys	:BkT?
w:kfn	BM?Gf
w:kg	YG>AP
w:kick	aD=@U
w:kids	I;=>c
w:kind	ZNVV<
w:kinderen	8H<Sa
w:kindly	d?Ba3
w:kit	iLEA9
w:kita	9aEIQ
w:kitchen	@C@aW
w:kl	VH9AV
w:klasse	@G6ZT
w:km	9?;Oa
w:knee	<JABi
w:knock	YHQ:K
w:know	0DZe;
w:known	3KcHG
w:kommt	9>9Lh
w:komt	]I9TC
w:konto	[M+5S
w:kontoauszug	@IEGd
w:kontostand	5C9Ak
w:kosten	cIS=8
w:kostenlo	YG@BO
w:kowalchuk	<EaDF
w:kr	i3-.@
w:kreiskasse	cKJL=
w:krijgt	6F;7m
w:kropp	gH@H;
w:ksh	bD51J
w:kundennummer	=G?Dh
w:kunt	aKBEH
w:kwh	E@V@W
w:kx	>EF?e
w:können	JB^Q>
w:kündigen	QIc;7
w:kündigung	->nR8
w:kč	a846E
w:l	JBP7a
w:l'amende	]?81a
w:l'échéance	ZI@IO
w:laat	;J?f>
w:laatste	EMCFa
w:lab	YM@=Y
w:label	LI7i:
w:labour	-A^/U
w:ladi	aJcB:
w:lady	UL:AU
w:lake	?M?Ag
w:lamb	[J8>U
w:lamp	4H8V_
w:land	CA:Gk
w:landlord	a8C-T
w:landlord's	VL2IZ
w:lane	PBI4a
w:lang	@JACh
w:lange	7Lf;E
w:lantern	:H9;l
w:laps	*8m+G
w:lapse	8@e<?
w:larch	MOaMA
w:large	AH@>d
w:las	GA>VZ
w:lastschrift	,q9??
w:late	_66,U
w:later	a7QV4
w:latest	m@;F:
w:launch	=G8Dl
w:lave	>GF;b
w:lawn	YN@JY
w:laws	IO@Hc
w:lawyer	ZM>EQ
w:lawyer's	GK<?e
w:lbs	FKEEa
w:le	E:MCa
w:leaflet	HL:Jg
w:league	?KRC^
w:leak	GHN=]
w:learn	DL2]Q
w:lease	;LkF=
w:leaseholder	aI@^<
w:leav	P1FFX
w:leave	VXWZ2
w:lectur	>JIJc
w:ledger	^K>DH
w:leed	?J5;p
w:left	<9hDI
w:legal	]I@DJ
w:leider	>IOFa
w:leistungsdatum	<EBHg
w:lena	AMEHd
w:lens	=If<B
w:lent	;M<Cj
w:leo	9K@Dn
w:les	W<8LQ
w:lesson	E:@ZZ
w:let	M>ag*
w:let's	fI?V1
w:lets	OJl?3
w:letter	L@BJ]
w:letting	:MIIg
w:lettre	8Km86
w:letzte	cC>CC
w:letzter	_;I;=
w:level	=HX9V
w:levi	bMHJA
w:levy	oA09>
w:lhr	CH<m4
w:liability	@LfE>
w:liable	SM:DZ
w:library	>>IR]
w:lic	EM@Kc
w:licence	75y#8
w:licens	/4T?d
w:license	;LaJT
w:lien	cHF=B
w:lieu	LG7RX
w:life	CAEcL
w:lifeboat	9KHCf
w:lift	M@7?d
w:light	NY4@X
w:ligne	X[3RE
w:like	a@SY6
w:likely	?MHKc
w:limit	O=K7X
w:limite	m@N?1
w:lindqvist	LJiF6
w:line	;>Y&Z
w:link	:AGVe
w:lis	CH<m4
w:lisbon	MLO<Y
w:list	E:PIW
w:listen	CO;bC
w:litr	5KB0s
w:little	EBW.]
w:live	O;@-a
w:livraison	BKA@d
w:llc	=JMEZ
w:ln	?NXLP
w:lo	XI:AT
w:load	I@C3e
w:loan	cA:QI
w:location	aFXG>
w:lock	78ca7
w:locker	&C^NQ
w:lodg	>6GaW
w:log	;N?XY
w:logg	:IHG_
w:longer	N?t<-
w:look	<9DX^
w:loopt	7>[1Q
w:lorry	KFS<W
w:los	DGL3a
w:lose	OHW;K
w:loss	NGL=W
w:lost	C;n&D
w:lot	ZB&7d
w:lots	^NE:Z
w:lottery	c@IJ?
w:love	ZE;WL
w:lovely	?L;cN
w:low	;JQ;^
w:lower	OK_=F
w:loyalty	FE5;k
w:loyer	ZT4AM
w:ltd	;G6Ap
w:lucky	;J=Dh
w:ludlow	IM<Hf
w:lump	JI:B_
w:luna	DNdK=
w:lunch	1C;8t
w:lyon	DHADc
w:läuft	3=m69
w:límite	fBBC>
w:m	/:bJS
w:maak	^J@V=
w:maar	@H>Ce
w:machine	9ECKa
w:madame	QI>HX
w:made	C>6Rj
w:mahnung	CJ?Gc
w:mail	<:QO_
w:mailbox	[HbG8
w:main	8LI9i
w:maine	UNF=P
w:maintain	bAGJC
w:maintenance	S=K=T
w:mairie	]C@BO
w:make	qG@K7
w:maken	YE:VG
w:maker	JOgH9
w:maker's	COeH?
w:male	=>7<j
w:malta	ON?Ha
w:mam	DN>]N
w:man	ZE64Z
w:manage	_E>YA
w:management	Y=8RO
w:manager	0>P>a
w:mandate	T>=V[
w:manor	@LLCc
w:manque	aJ9a2
w:manufacturer's	EK?Hd
w:manuscript	?MGVR
w:mar	P;39_
w:mardi	CMDFe
w:margaret	FDaW?
w:marina	<IQBU
w:marine	ANDHe
w:mark	EGA6i
w:market	LEY=O
w:marri	5:01r
w:marriage	?MCMe
w:mars	YF:?R
w:mart	YJ;8[
w:mastercard	g[7L5
w:match	NHH6^
w:mate	X<U;H
w:material	PJ;?a
w:maternity	;JOJa
w:math	;IO;b
w:matrícula	gF>0H
w:matter	iK7>A
w:mattres	5JK:f
w:matur	MCY=L
w:maturity	>8lK9
w:maureen	=NYPM
w:max	9I>Wd
w:may	L>=YW
w:mayor	@MKZL
w:me	j=*KF
w:meal	aJLZ?
w:mean	dSbS%
w:meanwhile	7M@dS
w:measl	<H=^K
w:med	?GTDR
w:medical	(ANmQ
w:mee	aJ=X<
w:meer	>EXWF
w:meet	K=*La
w:melden	9JRa>
w:member	aNM%Q
w:membership	D6l0?
w:memory	ENIEb
w:men	BGC<g
w:mend	4F];Q
w:menu	0?/Oq
w:merchant	>I=?j
w:merci	^@-d5
w:meridian	aK]H>
w:merit	<F>=h
w:merry	9HDGc
w:messr	>OZMO
w:met	<<OOa
w:meter	F@8Il
w:mi	NAL3X
w:mid	JOBHc
w:middle	ANJMa
w:midnight	R?a0J
w:miete	[N7?F
w:might	dJ@;J
w:mijn	FK@=d
w:milan	?NMk7
w:mile	0:a5S
w:milk	B<<Eh
w:mill	SDH9[
w:million	>NEMf
w:min	U@X?J
w:mind	I>[NL
w:mine	:LA^L
w:mini	BJCMd
w:minimum	GEoDC
w:minorée	bKFFB
w:minut	,@:On
w:minute	;K=Ra
w:mir	eB:V4
w:mise	@D<<k
w:miss	j:3LE
w:mit	2IaTN
w:mm	BM?De
w:mo	QJ@IU
w:mobile	I3U4[
w:model	DNDMa
w:module	<I<bF
w:moet	ZFWY1
w:moira	@@L>[
w:mois	9H][@
w:mon	O<Hg@
w:monat	aI?CD
w:monday	O<0Pc
w:money	s:;6C
w:money's	?MMHd
w:moneylink	;INOe
w:monitor	UMg<6
w:montant	=p>C7
w:montenegro	>IJIc
w:month	Wag</
w:month's	[:3:_
w:monthly	^@a/?
w:mooring	]L?HH
w:more	69]?]
w:morn	XB9BU
w:mortgage	T3U'N
w:most	5I>Xa
w:mot	2@q+H
w:mother	@KWI[
w:mother's	9LZCY
w:motion	?IBbJ
w:motor	,DV@W
w:motorway	7aRHQ
w:move	*<UYX
w:moved	<<ARe
w:moving	=L[DJ
w:mph	KOHFa
w:mr	M88Ob
w:mri	KODBe
w:mrs	B9?Md
w:ms	7=F=l
w:much	-FR^X
w:mulhearne	;D:En
w:multa	YJ?<S
w:mum	VD;<X
w:mumbai	JMJGa
w:mump	CMBGe
w:museum	6GIDe
w:muss	_@Z39
w:must	a<aS.
w:mustermann	@JEGe
w:mutual	?LVLW
w:my	V=HAU
w:möchten	LKR[9
w:möglich	6BKaM
w:müssen	S^GI:
w:n	f9JO@
w:n'est	]DR>C
w:na	M?f<:
w:naar	.G9gN
w:nach	R@[S?
w:nacido	DM=Je
w:nacimiento	FIDCa
w:nairobi	FMEFa
w:name	=8LcO
w:named	YFR0S
w:namely	bNJIA
w:nationality	EJ?Gd
w:natural	>Ma>H
w:nature	AKDIc
w:nct	ENdG>
w:nd	HY3^M
w:ne	#=mLL
w:near	=J8Sb
w:nearly	AKdJG
w:need	W2Rb;
w:needn't	7I:@l
w:neft	=HGHf
w:neighbour	5J98q
w:neighbour's	CK1Bp
w:net	Q;5;U
w:nets	UH:@T
w:netto	eJCH:
w:neuter	DM@_E
w:never	YF<=S
w:new	8WTBZ
w:news	aJM>I
w:niet	">eFV
w:night	E?FFc
w:nil	"ES;w
w:nine	?A@Nd
w:no	D3LIc
w:nobody	OM7Aj
w:noch	W=ZCF
w:nog	ADN7_
w:noise	CM9Eh
w:nominat	8GFFj
w:nominate	NNAd8
w:nomination	2H8eF
w:non	EB?8e
w:none	<@Z:R
w:noon	>=MaS
w:normal	O@SAX
w:normally	8K99k
w:northbound	<IAEk
w:nos	;G6;l
w:not	R9[AO
w:nota	FM?Df
w:notarial	aNBER
w:note	B>H+i
w:noth	+2P:u
w:notic	<Fa;O
w:notice	><aNL
w:notre	OF]>F
w:nous	OBSb>
w:nov	AKAJg
w:november	DMEHd
w:now	[5G5U
w:nr	1CX=X
w:nudge	TOaF@
w:number	Z<JRJ
w:nummer	BMEHc
w:nur	7?S.b
w:nurs	^NSE?
w:nurse	:IFFd
w:nursery	YBc?=
w:ny	cDLJB
w:nz	Dc;JH
w:nächste	7:RaE
w:nämlich	ZM]K:
w:née	DIBDb
w:o	d8FAK
w:o'clock	SA98Y
w:oa	BMIKa
w:oak	@HWGO
w:oakhanger	AN=Ci
w:object	FN;cC
w:objection	%H0}.
w:oblig	TLI;V
w:obra	8LX?T
w:occupy	DNeG<
w:och	?GTDR
w:ochoa	aK5GS
w:oct	ELDLb
w:oder	mC6H9
w:oe	DMILa
w:off	KCX9V
w:offence	EI8@j
w:offer	1@0Oz
w:offert	WB06^
w:offerte	BJ?Cc
w:office	U94_O
w:officer	.IG_a
w:offre	6E:Al
w:ogunleye	BE;<f
w:ohne	_>X/D
w:oil	IE:VV
w:ok	DL>Hd
w:old	05U0f
w:olmo	?LSEU
w:oluwaseun	FF>Bc
w:om	FDU1Y
w:one	a>UBF
w:one's	4E4Ug
w:ones	KG;VT
w:online	X99[I
w:only	=;V]N
w:ons	9G8]Z
w:onto	7JVKa
w:ontvangen	?D=?i
w:onward	TGBaC
w:op	F<Y:X
w:open	Y9:OX
w:openstaande	SIF@U
w:operation	Y>8LT
w:opt	;F7g?
w:optician	FMbFC
w:or	c?JX;
w:orchard	9IA=l
w:order	PO;8_
w:ordinarie	i?KI7
w:ordinary	0BO;d
w:oregon	AJBHa
w:organ	FJ@?d
w:original	*DBSg
w:originally	9KJJe
w:orla	aMS>A
w:orlando	INWa7
w:ort	BJEHf
w:other	]?UL@
w:otherwise	bY^U"
w:ou	^I:]0
w:ought	@OMHa
w:our	Q?+1{
w:ours	SFL9U
w:outage	DJ4?m
w:outstand	^@+NP
w:outward	BJE:h
w:overdraft	2C_EW
w:overdue	aH;/Q
w:overleaf	XL>?Z
w:overmaken	aLG@B
w:overpaid	SJ6CY
w:overpayment	Aa>3X
w:overtime	0H;ac
w:owe	b=*5S
w:owed	Y?12U
w:owes	-J6;s
w:owing	aB:Y=
w:owner	Z2LGK
w:p	@=BdP
w:package	OBe9=
w:packet	PHC9d
w:paga	ZD6aB
w:pagado	NDA@Z
w:pagamento	AFGHa
w:pagar	jJ?;9
w:pagará	XK;>T
w:page	@=DX_
w:pago	c314J
w:paid	N<=.q
w:paiement	[A>@M
w:paint	OF,Q_
w:painter	9G8T]
w:pair	;F4;r
w:paket	ANFHa
w:pan	aL?<Y
w:pancak	HLHCa
w:panel	;HO8c
w:panto	GF;8g
w:paper	E=]MI
w:par	1WGO^
w:para	P?7VS
w:parade	?J;@j
w:parasite	EICEb
w:parcel	CC.Mf
w:parent	T<LLM
w:parish	ZAG0R
w:park	F=@iK
w:parkeervergunn	HHdF7
w:part	b2=HM
w:parti	IFP8Z
w:participat	DLADb
w:participation	aHJL@
w:partir	6a=YM
w:partner	NL=H^
w:party	I?GRW
w:parvenir	ZELW;
w:pas	R<]-J
w:pass	15x->
w:passenger	BNJEb
w:passport	;:BbW
w:password	@BU>R
w:past	Y@k33
w:path	9OA[a
w:patient	N@B+c
w:patio	<NB^Q
w:paul	7F?Ei
w:paulo	;H:WV
w:pawn	bMADE
w:pay	~?".C
w:payable	m71)I
w:payer	jT=)D
w:payez	_Z51F
w:paying	c==BI
w:payment	l[".H
w:paynow	bC<6I
w:payout	2GAHl
w:paypoint	hJCE:
w:payroll	9?7ae
w:pays	H9..i
w:payslip	]E<KJ
w:payé	6JGEm
w:peak	;F;Fm
w:penalti	_LB^5
w:penalty	YA.VJ
w:pencill	=LA1p
w:pend	;GXAa
w:penny	aKaH;
w:pension	AN?Wa
w:pensión	BJFKa
w:people	<CSZP
w:per	Qh57O
w:performance	JNHHa
w:period	?B^?V
w:periode	EL8Gm
w:periodo	[B,8X
w:permanent	HM?Ee
w:permission	,GmO9
w:permit	A@wG/
w:permitt	9DJ5i
w:person	LE>bI
w:personal	<GA@e
w:personalauswei	ILaG@
w:pesa	QJD?Y
w:pet	[=MCM
w:peter	?OWIO
w:pfizer	BDE>c
w:ph	@M?Jg
w:phil	5LJaW
w:phone	W:UQE
w:phone's	YLa?A
w:photo	9?YaI
w:photograph	2I6q<
w:physiotherapy	?KWHQ
w:pick	,ZNTZ
w:piece	@KFKa
w:pink	aMF[9
w:pipe	?K?Gg
w:pitch	FHjA>
w:pizza	>JAGf
w:plac	;=<U_
w:place	R@YEJ
w:plakette	?Li@5
w:plan	SJnJ-
w:plann	4[FGZ
w:plant	8E77o
w:plate	:AY5Y
w:platinum	WE@MV
w:play	FBa4O
w:plaza	QD:9a
w:plazo	T<8]I
w:pleas	CM>Gk
w:please	h=Ld+
w:pleasure	>NGJd
w:pledge	l=49<
w:pls	s:;W&
w:plumber	EGB>b
w:plus	b3X?@
w:pm	6?>eT
w:pneumococcal	=HA]I
w:po	QAV8N
w:pocket	aNFJJ
w:point	":AMk
w:police	4NLXW
w:policy	)>oHB
w:poll	9F88o
w:pontoon	OJ?Da
w:pool	+@SOZ
w:por	_5<SI
w:port	7AF3h
w:portal	9E5dP
w:portfolio	@GDYP
w:portion	aG6;Z
w:porto	]E6?N
w:portrait	@IC=f
w:portugal	ON=F^
w:pos	=M@Ej
w:position	=JWEY
w:possession	4CgAA
w:possible	]N?CI
w:post	@;7Wb
w:postal	;LaVE
w:poster	>HZaD
w:postmark	c>81M
w:pot	RE?<^
w:potato	RIE<a
w:pottery	?EIB_
w:pound	UI;7U
w:pour	5KScM
w:pouvez	9IZa6
w:power	>Ya0F
w:pp	@LMJc
w:pr	?L@:m
w:practice	V?P8N
w:practis	EKbFA
w:praxi	DN?@g
w:pre	0CScK
w:prei	AH=9g
w:premier	eIIG=
w:premis	0Em:?
w:premium	c0G0N
w:prend	<D]>I
w:prepaid	N?ZVH
w:prepar	>D37t
w:prepare	ANECc
w:prepayment	aI;DN
w:prescription	ACY<S
w:present	QOe,D
w:presentation	ENJc>
w:president	9I;;n
w:pressure	=K;@j
w:prestaçõ	i@JJ8
w:prev	@NJNd
w:previou	:D)Cw
w:pric	&C,-~
w:price	9DM"k
w:primary	@NBCh
w:prime	MK>LX
w:primer	7KEEg
w:principal	VI1WS
w:print	D8M0a
w:printemp	AL@[N
w:prior	[L;EO
w:pris	JNFJa
w:private	6GY@M
w:prize	IC35k
w:pro	e:B9F
w:probation	EN:Gh
w:proceeding	fOCC=
w:proces	]M=FK
w:process	-C6@z
w:prochain	I:4aH
w:produc	AKFMd
w:product	0Eg<C
w:professional	]KaC5
w:program	UKT>O
w:project	TC?BZ
w:promis	PAF.^
w:promise	7Jj;G
w:promo	AK8Gj
w:promoción	3I6Cn
w:promotion	?H0Ep
w:prompt	=MFFe
w:promptly	9MWWP
w:proof	3FSl3
w:property	T7TKK
w:propos	AOLDd
w:protect	1Gj5B
w:protection	DEw:.
w:provid	LCM1a
w:provision	eLH;?
w:prélevé	5oCH1
w:prélevée	Mg@=;
w:prélèvement	jT7A8
w:prélèveron	aVH@7
w:prévu	I?8XV
w:próxima	7BP:_
w:pt	FMFJa
w:pub	@OGBf
w:public	TYG8Q
w:publish	:@=<n
w:publisher	<KACe
w:puede	XF8k)
w:pump	B=HN]
w:pumpkin	=N^HG
w:pune	KOEJa
w:pup	=K=<f
w:pupil	QL;=a
w:puppy	XJ;DU
w:purch	>MMOe
w:purchas	UBC:Z
w:purchase	HTG0Z
w:purchaser	ZI;CJ
w:purevax	ILDJa
w:pursuant	UIaJ?
w:put	Z3:]J
w:putt	[ZLM>
w:période	@JUIQ
w:póliza	5DK;b
w:q	OD;6a
w:qty	>MHKc
w:qualify	UJ4>c
w:quarter	^95,T
w:quarterly	96V^O
w:quay	7I?Ag
w:que	]1ILE
w:queda	AE9@h
w:question	6IMR_
w:questionnaire	8K:t-
w:questrade	CKILe
w:qui	;JaAV
w:quick	VJY[8
w:quid	iJ>3?
w:quimper	EJACa
w:quiz	<HDEf
w:quot	RL=@[
w:quotation	6F4<q
w:quote	X=,;a
w:r	XN>5S
w:rabi	/?Oj=
w:race	TE62^
w:raffle	1I8Xe
w:rahul	IMJ?f
w:rail	BMLNa
w:railcard	DFeE>
w:rain	4G44t
w:rais	+B9Wq
w:raise	?MEGa
w:ramp	FNFMa
w:ran	9G/Bs
w:rata	TH>BS
w:rate	R:_2M
w:rather	[AdG8
w:rating	]L=JL
w:raty	jCDA7
w:ravi	JJB6^
w:rawcliffe	WJ?@W
w:ray	<Ga@U
w:raymond	WETa=
w:rd	TS13U
w:re	S81Ja
w:reach	L9QPQ
w:read	&::Yo
w:reader	5C[SK
w:ready	@M"]]
w:real	YA:YE
w:reapply	BLp@0
w:reason	6JVaH
w:rebate	BD6:j
w:recall	@I8@h
w:receipt	M=4YU
w:receiv	?6+Ew
w:receive	E>a>T
w:reception	TIG6]
w:recevoir	6JHaZ
w:recevrez	?KGBf
w:recharge	]FdK3
w:rechnung	WD9@X
w:rechnungsbetrag	JDD?a
w:rechnungsdatum	7D@Ck
w:recibido	4FAFi
w:recibirá	<MECh
w:recibo	U+14^
w:reckon	HKK=a
w:recommandée	<Li:9
w:reconfirm	ANb=K
w:record	G>JEa
w:recover	Xa?LB
w:recovery	dL;?D
w:red	.BYVU
w:redeem	AAS2^
w:redirection	KNaMB
w:reduc	MGY>N
w:reducción	bIDD@
w:reduziert	?L@Jb
w:ref	HDP?X
w:reference	MC7SZ
w:refill	<KL=a
w:refresh	;Gm:2
w:refresher	5EU:Y
w:refund	"8/F~
w:refundable	BOKHa
w:refus	a9c;;
w:refuse	3K7kF
w:reg	QG=7d
w:regatta	NH@@a
w:register	73FgR
w:registrar	RH@NO
w:registration	g5U(?
w:registry	XH6_@
w:rego	D@d5J
w:regret	OBKa7
w:regular	RaB<C
w:regulation	DNCHa
w:rehearsal	LE5La
w:reimburse	RI2B_
w:reimbursement	8L?@k
w:reiseversicherung	AFW@Q
w:reject	@NBd@
w:reken	J[5:W
w:releas	K?%6h
w:release	Q@28a
w:relevé	5>:7n
w:remain	iSW%8
w:remainder	qHJ=0
w:remboursement	?C=@i
w:remboursé	:K;?h
w:remettre	QL>EZ
w:remind	UJn9.
w:reminder	1EHPc
w:remise	:KWaA
w:remit	jA*,I
w:remitt	XC?=R
w:remov	;B^;X
w:ren	<IWDP
w:rendez	LK:XR
w:rendre	NB5h1
w:renew	:Fw,;
w:renewal	17n:F
w:renouvellement	?M<YQ
w:rent	hIEGA
w:reopen	,D37v
w:rep	NLF_>
w:repaid	UG=DW
w:repair	3AE,k
w:repay	aI8<K
w:repayment	}-%/3
w:repeat	EGW@U
w:replac	-BS4f
w:replace	P@P5a
w:replacement	_BE8L
w:reply	5;"Z]
w:report	5=I]]
w:request	O5"d[
w:requir	L3bF?
w:require	jGUA1
w:requirement	8M?El
w:reserve	AH78m
w:residence	@HZ>M
w:resident	1CN4b
w:residential	HODKb
w:respond	8G;>j
w:respondent	>NMaK
w:rest	s;<P4
w:restart	7JE?m
w:reste	cH<EJ
w:restriction	@HXAP
w:result	O9G9^
w:resume	TIA@]
w:retail	BKDHf
w:retainer	MDD?[
w:retest	ALQe:
w:retir	@I<Ai
w:retirement	>GFJg
w:return	*9(m]
w:rev	=D@Bf
w:revenue	^B5;N
w:review	27,Sr
w:revis	<J@Hg
w:reward	FIEIa
w:rewe	EKHKa
w:reçu	0=:<v
w:reçue	8IY=U
w:riceverà	5B>aI
w:ridgefield	DKjG6
w:riding	PJ>@W
w:rien	3Ia@N
w:rijbewij	FIl@3
w:ring	ZA)NV
w:rise	X;8Aa
w:river	:JXXJ
w:riverside	?BABa
w:rm	GNH>f
w:road	C5QFY
w:roast	?E7Bk
w:roebuck	KOY^<
w:roll	CF>aX
w:roman	8F=:j
w:rond	XB@BT
w:roof	F?KG[
w:roofer	[KA@O
w:room	E<OfG
w:rosslare	JNGCd
w:rota	3HJQ_
w:rotaviru	BICCa
w:round	O>0Lc
w:route	FJ5Ik
w:rover	<FR:a
w:row	THJ9U
w:rs	cP"9Q
w:rsvp	5B5eF
w:rt	@ICFg
w:rue	aNFHB
w:ruht	]E:HX
w:run	M1RaD
w:runn	HHN@Z
w:runs	?Ia7K
w:règlement	mB5><
w:régler	pA-2:
w:régulariser	aMEI>
w:réparation	aLWK<
w:résilié	YD:BX
w:rückzahlung	7IJLj
w:s	L7WWK
w:sa	>JQFa
w:sacco	kF>F5
w:safe	R=L8U
w:safely	FL?Ff
w:safety	:IhA<
w:said	]D58a
w:sail	<>ZWJ
w:salari	CMENa
w:salary	4N)=t
w:saldo	O?59a
w:sale	9@"2~
w:salt	<K:Z^
w:same	XA4E[
w:sampl	EI@=e
w:sample	@G:Wa
w:san	:ILa@
w:sans	T>AXM
w:santé	NK5aW
w:sarà	6H<Ck
w:sat	@9AcM
w:saturday	W;3XP
w:sausag	ELHHa
w:save	.C.9x
w:saved	8aBGY
w:saver	2FdAD
w:saving	@aJ6Y
w:saw	6KXCV
w:say	MXUa5
w:saying	5MDHm
w:says	]7GXH
w:scade	FKbB?
w:scadenza	Q]^-3
w:scaffold	-F99r
w:scan	.B*Xe
w:schautag	CLCHa
w:schedul	]Z-1D
w:schedule	S2/]M
w:scheme	/@a6a
w:school	>9RZQ
w:school's	WL>BV
w:schriftlich	;JNa9
w:schrijven	aa:AA
w:schwab	>NPPb
w:score	CL9[V
w:scout	GEL5c
w:scrap	RJ7AZ
w:screen	6EWVP
w:scrutineer	:L8i;
w:se	?XPEU
w:seal	3@UGT
w:search	=G9>j
w:season	F9XET
w:seat	o>3]5
w:seawell	AEAFa
w:second	y5""B
w:section	4F]UJ
w:secur	PIV?L
w:secure	:JJFf
w:security	>GaRD
w:see	^:K1S
w:seed	EA>-l
w:seen	LC0Aj
w:segundo	eMIG>
w:seguro	IFJ5a
w:sein	g@U72
w:seine	HJaJ?
w:seit	7C3>p
w:seizure	HO=Ne
w:selbst	PE;aU
w:self	UD8=a
w:sell	9BX3a
w:seller	?F>;i
w:semester	OK?aJ
w:send	E8=dP
w:sender	DK=S[
w:senior	UCU:M
w:sense	GOXa=
w:sent	-<"Zt
w:sep	FMHOa
w:separate	<MWDV
w:separately	JNKFa
w:september	8J[PK
w:sera	@gL"M
w:serial	<F^?E
w:seront	SC7QQ
w:serv	#@U^Q
w:servic	+>SEa
w:service	?0W@]
w:será	8IR?Y
w:session	J9JZK
w:set	^5:.[
w:sets	BNEEb
w:settl	F?/%u
w:settle	~=""3
w:settlement	j?-;@
w:setzen	aFLMC
w:seven	UCG9X
w:sewer	UGR;M
w:sex	GMCJb
w:sg	JO?Ld
w:sgd	cJ9@C
w:shall	QLW<M
w:shar	P5,bQ
w:share	[>D0O
w:sharma	FMI>h
w:sharp	FL?>g
w:she'd	VOY@C
w:shed	/KdGR
w:sheet	6H9gP
w:shelf	3HEdJ
w:shelv	8I:Ah
w:shift	HGJ:^
w:ship	Q93=Z
w:shipper	]K@:J
w:shoe	7CB_W
w:shop	R8[6O
w:shopp	LKV;S
w:short	,IOX^
w:should	M??RX
w:shout	;ILaI
w:show	Q@7=h
w:shown	G=.5s
w:showroom	GO;Lh
w:shut	O:SBR
w:si	OTXc.
w:sich	9>^WL
w:sick	8L[Ma
w:siddiqui	FOFKb
w:side	HF.3k
w:sie	S@T[:
w:sig	<KDGe
w:sign	?;GgM
w:signature	-4AXd
w:signé	?LBaN
w:silver	0Fa;S
w:sim	;KQ@Y
w:simply	GO>Y_
w:sin	aD=;J
w:since	(>JBm
w:sind	_G6WG
w:sing	<JA?g
w:singapore	/E2_P
w:single	FP@:[
w:sink	@H^KG
w:sister	:D:@m
w:sit	oF10L
w:site	@Cd4H
w:sits	VIA7Z
w:situation	bOCJA
w:six	?9EbQ
w:sixty	7IHIh
w:skip	F@Z3a
w:skonto	qKBG.
w:slat	CNAMe
w:slip	TBVk(
w:slipp	bKAMB
w:slot	6D.Th
w:small	RE2>d
w:smt	KO>Md
w:snow	ON<Da
w:snowdrop	=NEJg
w:so	[?JOJ
w:social	PA=B]
w:sofa	GE0T^
w:sofern	PLW?O
w:soin	HKFGa
w:soit	sE/Q+
w:solar	>J<If
w:sold	>A#Ks
w:solde	RI@EU
w:solicitor	^A05W
w:solicitor's	cLFG>
w:solo	DI>Ka
w:solution	DO<Le
w:some	4G7Fp
w:somebody	JM?V[
w:someone	=ITZN
w:someth	3GVSW
w:somit	LHdA>
w:somme	Y_1,G
w:son	8Eb9Q
w:sonntag	<J;[S
w:sont	DI?>c
w:soon	8GG>b
w:sooner	/JZNY
w:sorry	[BC/U
w:sort	[GL,R
w:souhaitez	8Ln:1
w:soup	>KB^H
w:sous	ZMXI@
w:souscrit	DLAGd
w:south	WJA?U
w:space	<KPYS
w:spare	3FSF^
w:speak	MM^?K
w:special	AI0?s
w:speed	GJ0An
w:spell	;I;Y_
w:spend	&?fGR
w:spent	N?a6A
w:splash	>L=@g
w:split	bLLM?
w:sponsor	HG:XZ
w:spot	XLZ=H
w:spouse	FKGEb
w:spread	]<>EO
w:spring	T:3-b
w:spätesten	P;[BK
w:sq	@I@aJ
w:squar	KIC@a
w:square	UG=>T
w:sr	UL8@[
w:sri	BNDJa
w:st	QM>KU
w:staat	7C68r
w:staff	G;4Ei
w:stage	hK@D;
w:stair	=L6aP
w:stairlift	>JTDT
w:stall	;HR<]
w:stamp	R=PBQ
w:stand	]3QGG
w:standard	5Db5L
w:star	>JHHe
w:start	R>8Lc
w:stat	9M[aE
w:state	;AT8a
w:statement	3A+N~
w:station	8FFPa
w:stationnement	DIFIa
w:statt	9F>>k
w:statu	,<e/S
w:stay	M;[;O
w:steigt	>G=Ag
w:step	SG8ZK
w:sticker	8?k1D
w:still	b=PED
w:stitch	:E:;m
w:stock	0D-7u
w:stood	@MA]V
w:stop	HHkT0
w:stopp	18Qa]
w:storage	I=lP6
w:storey	MNALa
w:storniert	:G?Cg
w:straight	TI:8a
w:straße	^C><K
w:street	"@BMn
w:stretch	KJY@P
w:strictly	cNJJ=
w:strike	3B0Ay
w:string	5G]AL
w:strom	5I=Am
w:struck	PIE@U
w:stub	aKMQ9
w:student	<7MFa
w:studio	PEZ/H
w:study	FNhE:
w:su	>DkMB
w:sua	:BH=d
w:subject	HIG>_
w:submission	>J9k6
w:submit	9J;cN
w:submitt	>D4cU
w:subs	ZCY7E
w:subscription	CWw,0
w:subsidiary	@MG@c
w:subsidy	2HC[g
w:such	AH.<q
w:suffer	NO@Ma
w:suit	jGBM7
w:suite	7J?Fn
w:sul	6EAGk
w:sum	}T""5
w:summary	5?7Eq
w:summe	W>A9Q
w:summer	K;/bY
w:summon	WL:YH
w:sums	II@]M
w:sun	0@*^R
w:sunday	Z8"OX
w:sunset	AGBNe
w:suo	<IJ@^
w:supper	2C5Ol
w:suppli	=GcAH
w:supplier	HI<9b
w:supply	<H77w
w:support	H@a5J
w:sur	Kc:_9
w:surcharge	cE89E
w:sure	lT>24
w:surgery	UD3,d
w:surplu	MI<Aa
w:survey	AH3a[
w:surveyor	HJ:Hf
w:surybk	9MFJg
w:suspend	^GD>J
w:suspendu	]J78S
w:swap	A@PSV
w:sweep	<LGAf
w:sweet	@IHBa
w:swept	ELEKa
w:swim	CMR>W
w:swimm	=HJ=a
w:switch	(<aRO
w:syndicate	E@HAa
w:system	SE<VO
w:t	;7T3[
w:tab	aI:>N
w:table	FE4WX
w:tablet	6@U[G
w:tabs	SH]=E
w:tag	0^b>D
w:tagen	YK>DP
w:take	^Y?EG
w:taken	HZ5D^
w:taking	n40W7
w:talk	FD^7S
w:tan	=CCBd
w:tank	UAZc2
w:tanvi	4]YEG
w:tap	YFA<U
w:tard	V>KNL
w:tarde	WKaD9
w:tarif	8FTG_
w:tariff	9Ad:G
w:tarjeta	R>lA-
w:tarn	8I>_L
w:tast	5D<>p
w:taste	=NBBf
w:tax	]<L6T
w:taxe	GKE?_
w:taxed	PN9Fd
w:taxi	IDX9Q
w:taxpayer	CMACe
w:tb	;I[FY
w:te	a59?T
w:tea	K<1P^
w:teacher	2HHaM
w:team	S=DaL
w:tear	9MA^[
w:technician	<F;@h
w:technique	<I]=L
w:teilbetrag	O:BDU
w:telephone	F=6;c
w:television	]HcL8
w:tell	"CVr=
w:telly	ANJLa
w:temporary	0Hd8J
w:ten	H7TKS
w:tenancy	:>k;C
w:tenant	@:IaO
w:tenant's	<G[:S
w:tenner	[HB@O
w:tenth	fJ5;C
w:term	N=dFD
w:terme	GJiE7
w:termin	V;1/Z
w:termina	LBT9Q
w:terminal	[KOa:
w:terminant	<_?FJ
w:terminat	1=o3=
w:terminate	/@dRE
w:termination	PM<Ha
w:termine	??X?R
w:terminer	hDFC7
w:terrace	:H9WV
w:terug	1H?]Z
w:teruggaaf	<KMOd
w:test	"<HTa
w:tetanu	EHS?a
w:text	&YW[J
w:than	V?SU?
w:thank	F>.1v
w:that	QClH=
w:that's	k7PB8
w:theatre	4CY>S
w:their	O=3SZ
w:them	R<KVL
w:then	];dI9
w:there'll	9L[BV
w:there's	;9FNe
w:therefore	]?I@M
w:therm	CJDGf
w:these	R8[=H
w:they	@T]V?
w:they'll	/EYa=
w:they're	]FQU=
w:thing	?HRbC
w:think	+GJt;
w:third	q@'S7
w:thornaby	FG@Fa
w:those	rAJN2
w:thousand	2LQG_
w:three	Z9?5Y
w:through	F:^.V
w:throw	9I>>l
w:thru	/5a2T
w:thu	8F=iG
w:thur	HB50f
w:thursday	Z:GOI
w:tick	VK=a<
w:ticket	:;UJZ
w:tidy	OL>VO
w:tie	<G@ZU
w:tiene	LDR9R
w:tier	>GL=]
w:tijd	=Jd?A
w:til	9IaOQ
w:tile	6MYXM
w:till	F9YRN
w:time	_@KBM
w:timer	=JDHd
w:timesheet	<HBaP
w:timetable	2A2;s
w:tin	fJAS9
w:titl	CL@Cc
w:title	IF4ZS
w:titre	<GR<X
w:to	R>MYR
w:tod	GO>Md
w:today	@?N0h
w:together	Mb^8<
w:token	^K[I>
w:told	=C2>t
w:toll	5[LTW
w:tomorrow	QE;:^
w:too	GB?aQ
w:took	J=T6W
w:tooth	@HNH]
w:top	V^N(H
w:topical	EICEb
w:topp	5F?Ij
w:tot	;3LH_
w:total	V2@4Y
w:totale	Va:C:
w:touch	2NM:a
w:tour	HG24k
w:tourist	OL_J=
w:tournoi	AG9>g
w:tout	5F9aP
w:toute	=I@5g
w:toward	U<Q_@
w:towel	CMK?a
w:town	H@/6m
w:toy	TK>TN
w:track	;K9Bl
w:tractor	aC:IH
w:trade	<B^6N
w:train	0=U)d
w:tram	9INE]
w:tran	SCO@P
w:tranche	gG8H>
w:transaction	EC87j
w:transfer	X:H(X
w:transferr	BF=Cf
w:transport	RZ?BK
w:travaux	DMEFc
w:travel	4<aVM
w:travell	RH;7e
w:treasurer	f?G,D
w:treat	<B9Re
w:treatment	6ES[I
w:tree	9D>XY
w:trial	CXV6L
w:tribunal	>LC;h
w:tried	?MKMd
w:trimestre	RA@CT
w:trip	J?a@L
w:trout	LLC?_
w:truck	AEL9_
w:trust	JBZ4P
w:truste	PK@[H
w:try	a947N
w:tt	O<c:5
w:tu	AEv7*
w:tue	6B9aO
w:tues	cD7a?
w:tuesday	F9?]R
w:tuition	fH>;D
w:tun	>^ATH
w:tuned	6JILk
w:tuo	=GV;T
w:turn	U:Q*W
w:turnhalle	@I<YS
w:tussen	5D<aT
w:tv	@G?=f
w:twee	]L?KQ
w:twelfth	R]ZC4
w:twelve	3DU9^
w:twenty	LJT<V
w:twice	2J_AW
w:two	?GSYQ
w:tx	PI@FY
w:txt	_MI:H
w:type	2>5?t
w:typed	ELE?f
w:tyre	?FP?Y
w:u	a1GDO
w:uhr	F<%Me
w:uitbetal	6@=Fl
w:uiterlijk	d3DW6
w:uiterste	V;<AP
w:um	T@PKM
w:umlage	eMNN;
w:un	4[^3G
w:una	:L^;P
w:uncle	:J=aW
w:und	]7R&N
w:under	N9[&S
w:undertaker	PO?FZ
w:une	;K6Y_
w:unfit	MN@Ma
w:unit	>9fAM
w:university	OBbAC
w:unles	rT~""
w:unpaid	lO(4A
w:uns	E8U[E
w:unser	FIX=T
w:unsere	@X9Ea
w:unserer	;M^LH
w:unten	aNMW;
w:unter	QLF[>
w:unterricht	^D>CG
w:until	A7aFR
w:unus	9I[ZQ
w:up	U@SIO
w:updat	1?Y=[
w:update	E??U[
w:upgrade	>J8Ai
w:upi	58[<[
w:upkeep	OH4:Z
w:upload	/K4wA
w:upon	dFa;5
w:upper	@FAAb
w:upstair	7K7:p
w:upto	^@c87
w:ur	C>j@E
w:us	S<PWG
w:usage	=K=Dh
w:usd	SCO;S
w:use	H7bFH
w:used	.9i#[
w:user	AI:=g
w:using	DEVaG
w:usted	^@H1O
w:usual	Y5O8O
w:usually	CMF?a
w:utbetalinger	5EHEi
w:utbetalningsplan	5IJIi
w:utc	:GL?^
w:utrecht	AE=Ae
w:uur	3F=[U
w:uw	;KfJF
w:v	N?<N]
w:va	7DIZS
w:vacacion	:L;:i
w:vacat	.Hk8A
w:vacate	CNcM7
w:vaccination	1=QbJ
w:vaccine	8G;Cn
w:vaisselle	BIJ=^
w:valable	6@Y5U
w:valentine's	DJDAa
w:valid	(:g7O
w:validity	55oB3
w:validité	=Gg=<
w:valley	7H4>p
w:valuation	6D6^X
w:value	6<5Yf
w:van's	?M^HI
w:vanish	@=o:2
w:variable	:MhL;
w:varifocal	>MF^H
w:vashti	fEII:
w:vat	JGAAc
w:vehicle	M;cDA
w:vence	WEl:,
w:vencimento	Pa9CB
w:vencimiento	YT_72
w:vente	DLBFb
w:verfällt	>Gh8>
w:verifi	FMAGa
w:verification	CM=Dl
w:verlengd	DL]<I
w:verliert	HJaJ?
w:verloopt	;B]<K
w:verlängert	5Ea1Q
w:vers	6E<V^
w:versare	iHBG8
w:versement	M;=6[
w:verser	pJ=E0
w:versicherungsbeiträge	bHJJ?
w:versicherungsschutz	X?NAR
w:version	;E?Ci
w:versé	2B<@s
w:vertrag	5?[6P
w:vertragsende	:A^<F
w:very	R:1a?
w:verzoeken	bKJE=
w:vest	;M<Mi
w:vet	=JOI_
w:vi	=F8>o
w:via	aF9?Z
w:view	AD?5i
w:vigor	<FI<_
w:villa	AMFJb
w:village	4GaRL
w:virement	0?8<s
w:visa	<WK._
w:visit	6<HQe
w:visita	7H0aN
w:visitor's	aK:DK
w:vivienda	>K[KM
w:vj	BM?Gf
w:vk	9MFJg
w:void	-=eIR
w:volgende	3E8f?
w:vollständig	DMACc
w:vom	0C?Er
w:von	QR<CX
w:voor	DW=aI
w:vor	QA37c
w:voraussichtlich	8G]DP
w:vorauszahlungen	oHI@1
w:vos	T8-YM
w:vote	=F7nJ
w:voting	XEB<W
w:votre	GPiA?
w:voucher	.B?Hq
w:vous	RFTa>
w:voyage	>KUHX
w:válida	1>a9M
w:vóór	@0Wi3
w:w	A9UaE
w:wage	^2,HS
w:wait	X@RAK
w:walk	-FbaH
w:wallet	[BE>T
w:want	n><T7
w:war	EW;BZ
w:ward	7C6<s
w:warden	HNfI:
w:warehouse	ANFFe
w:warm	HLCc>
w:warn	IOGKa
w:warranty	67t(:
w:was	%B:;~
w:wash	;FM:e
w:washington	1IjH:
w:wasn't	:NBFm
w:wasser	aDC?D
w:waste	M;W:X
w:watch	>CL7^
w:water	QPP(T
w:wattle	EI;@h
w:wave	CMbCC
w:way	AX=Cc
w:we	PL>Aa
w:we'd	fDIDB
w:we'll	Uk(LJ
w:we're	aE:NK
w:we've	H9EM^
w:weather	.?P5e
w:web	BNCAf
w:website	QLhC4
w:wed	U@=k3
w:wedd	LB9L^
w:wednesday	MA1UZ
w:weds	SG@a@
w:weekend	/D-1{
w:weekly	1G[>Y
w:wegen	<H=Ag
w:weight	9GB?j
w:weir	DLBGa
w:welcome	?@"Xo
w:well	6ZK2^
w:wenn	jCU6*
w:went	2@7>x
w:wer	MF9_J
w:werden	9E9Xb
w:were	2E30~
w:wet	>LF;b
w:weten	;J?f>
w:what	IgET@
w:what's	ZLVQ8
w:whatever	7H_e-
w:wheelchair	]H8IY
w:when	pCR0<
w:whenever	SJ8:c
w:where	:M]TH
w:whereof	<MDBi
w:whether	IK+fJ
w:which	aJQa9
w:whichever	/EP3f
w:while	FFG7f
w:white	8G@W]
w:whitlock	<D?Ij
w:who	aAFKG
w:whole	cEL3J
w:whose	pK7>3
w:why	9LCV^
w:widerspruch	FM?b=
w:wie	NTN3P
w:wieder	[>7@S
w:wife	LM?<^
w:wij	RY%UJ
w:wildlife	CM:l6
w:will	@YZ>R
w:win	6H7Bq
w:wind	;FY?O
w:window	^>C%S
w:windscreen	NFg8<
w:winner	8IBDi
w:winter	V>@.Y
w:wiped	-Fa4Q
w:wir	NY??Q
w:wird	6]7Fb
w:wirksam	aL@KK
w:wish	MIY^;
w:withdraw	=@Si9
w:withdrawal	]?:CM
w:withdrawn	L=Y;R
w:withheld	bDGHA
w:withhold	HLX9Y
w:within	I=%Z]
w:without	T7CaI
w:witnes	5K>aa
w:woche	aL@>B
w:wochen	eGa:0
w:wohnung	6IVDX
w:won	?LBGg
w:won't	?-e6V
w:wordt	N:U/P
w:work	&CY4j
w:worker	;KTFY
w:workshop	UI>@a
w:world	>LNUT
w:worm	CE<XU
w:worth	HDY6W
w:would	j>FDC
w:wren	JH<?b
w:wrist	@JQXM
w:writ	,IPaK
w:write	%BTfO
w:written	??J]S
w:wrong	+K8mS
w:wrote	/CJ;l
w:wurde	DA18m
w:wurden	BKGFb
w:wypłaty	6FGEi
w:x	6;M<k
w:xx	OUC;T
w:y	G9BP[
w:ya	4H?Dj
w:yard	@HK<b
w:year	EBiBB
w:year's	L;QPS
w:yearly	V=ROI
w:yellow	=KNf=
w:yet	kIYO1
w:yo	R@L;T
w:york	_AE8S
w:you	C?fJS
w:you'll	.;lEW
w:you're	N7[]>
w:your	FFxE=
w:yourself	ZG9Z>
w:yr	VL^R3
w:z	XED>P
w:za	4C7]T
w:zahlbar	g8'(I
w:zahlen	Y?40^
w:zahlung	bB-7M
w:zahlungsziel	j=BB7
w:zapato	?OEb@
w:zaterdag	BHD>e
w:zazzl	?J?Fe
w:zeit	ZJWJ@
w:zeitraum	OG4Ee
w:zero	eBQ<=
w:ziehen	Qg=?4
w:zijn	V?JZ=
w:zinsen	:NA@h
w:zone	EE[4U
w:zu	a>%0T
w:zum	H>KSV
w:zur	8>3Uf
w:zurück	2H9lB
w:zusätzliche	CLMOa
w:zwei	a<7*T
w:zwischen	=M@Kj
w:zł	c431F
w:{x}	?A>D~
w:¤	tZ60G
w:ª	TE<9Z
w:º	ILAa@
w:à	a;OS;
w:änderung	AMHMc
w:è	QDN8V
w:échéance	QRM5M
w:établie	CHAFd
w:était	7K7El
w:été	.809~
w:être	TL>CU
w:über	0DE@n
w:überweisen	a;3*T
w:überweisung	Q>3-_
w:überwiesen	<:CKj
w:⏎	]9O0R`,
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
