// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.022, 0.499, 0.111, 0.009, -0.002, -0.046, 0.83, -0.043, 0.177, 0.071, -0.037, 0.055, 0.487, -0.199,
    0.018, -0.019, -0.069, 0.443, 0.372, -0.171, -0.519, -0.23, 0.018, 0.277, -0.175, 0.316, 0.227, -0.041,
    0.233, 0.118, -0.176, 0.019, -0.119, 0.213, -0.229, 0.032, -0.057, 0.736, 0.061, -0.213, -0.05, 0.485,
    -0.012, -0.17,
  ],
  [
    0.175, 0.304, 0.714, -0.091, -0.113, -0.234, 0.24, 0.041, -0.011, 0.734, -0.152, -0.102, -0.235, 0.629,
    -0.229, -0.035, 0.022, 1.077, 0.332, 0.043, -0.283, -0.575, -0.04, 0.826, -0.127, -0.365, 0.062, 0.247,
    0.16, -0.053, 0.128, 0.158, 0.303, 0.482, -0.243, -0.263, -0.346, 0.594, 0.554, -0.092, -0.624, -0.213,
    -1.962, -0.12,
  ],
  [
    0.452, -0.019, -0.104, 0.541, 0.027, -0.126, 0.017, 0.353, 0.062, -0.071, 0.434, -0.033, -0.111, 0.002,
    0.466, -0.062, -0.003, 0.018, -0.17, 0.269, 0.104, -0.134, 0.232, 0.118, 0.579, -0.047, -0.044, -0.04,
    0.07, 0.1, -0.08, 0.436, -0.017, 0.355, 0.225, 0.094, 0.45, 0.054, -0.126, 0.669, 0.018, -0.084, 0.15,
    0.023,
  ],
  [
    -0.254, -0.03, -0.132, 0.003, 0.622, 0.033, -0.026, 0.025, 0.052, 0.05, 0.145, 0.285, -0.266, -0.006,
    -0.141, 0.365, -0.26, 0.14, -0.281, 0.096, 0.371, 0.096, 0.112, -0.289, 0.23, 0.752, 0.013, -0.35, 0.216,
    0.045, 0.514, 0.016, 0.063, 0.229, 0.152, 0.13, 0.957, 0.173, -0.204, -0.022, 0.376, -0.185, 0.493,
    -0.168,
  ],
  [
    -1.145, -0.075, 0.06, -0.075, -0.063, 0.094, -0.146, -0.091, -0.001, -0.024, -0.071, 0.096, -0.02, 0.123,
    0.019, -0.078, 0.398, -0.111, 0.247, 0.018, 0.079, 0.383, 0.289, 0.152, 0.14, -0.081, 0.327, 0.2, -0.123,
    0.088, 0.16, -0.07, 0.096, -0.421, 0.082, 0.131, -0.512, -0.071, 0.334, 0, 0.083, 0.216, -0.345, -0.047,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05242,
  lines: `a:!	+,5D~
a:#	I?,H{
a:%	L@R2X
a:.	L?HNh
a::	66QKl
a:;	J8UIR
a:?	}91?:
a:a	?EV5b
a:aa	FMHLa
a:aan	:JMXR
a:ab	k+N3?
a:abbuchen	?IIKc
a:abgebucht	?_ILE
a:about	?DZHV
a:abzug	nKBD1
a:accept	aLGEC
a:acces	cM;EL
a:ach	1>LMp
a:acros	>MAHh
a:action	U?=XP
a:actual	FJHEd
a:add	TJR9P
a:added	IE:?a
a:addres	FIcBB
a:adult	ANBHb
a:af	[_:BC
a:affect	<MCLc
a:afresh	FNeH;
a:after	LAlG9
a:afterward	<=b7O
a:again	A?J*g
a:against	TI:XM
a:agency	eHUA7
a:agent	CLaEJ
a:agre	N=SHS
a:agreement	FEY:W
a:ahead	+_J<[
a:al	5KAAq
a:all	;9D>n
a:alle	7F/cM
a:allergi	BNFb>
a:allow	LF'>t
a:along	MI:Ac
a:already	3C'5}
a:als	;JCGh
a:also	^MGU9
a:altri	BH;Bd
a:alway	hLE@9
a:am	"?SR_
a:amazon	CMLNa
a:amount	b=><J
a:an	W=TV?
a:annual	9C;_N
a:another	5?sM7
a:answer	AM?Cg
a:any	H=WKP
a:anyone	dNAA@
a:anyth	E=R?a
a:app	UCaO@
a:appear	FJ@Fa
a:appli	@L?=i
a:application	KJRb;
a:apply	*EmED
a:appointment	;NH[[
a:approv	6C3?r
a:april	?NBMd
a:are	B:[_H
a:aren't	=N>Af
a:arrear	QbLK?
a:as	V9GRR
a:ash	KOM<d
a:asked	?Da?Q
a:assessment	:MZIU
a:at	8>SVY
a:atm	=IFHh
a:attach	bOMJA
a:attend	[OD8U
a:au	OAO2[
a:auction	aL=Y4
a:auf	H7K,a
a:auntie	;CAaI
a:aus	5>UOT
a:authority	DKeI>
a:auto	<LOJY
a:avoid	IDbX<
a:award	DOFLb
a:away	>GPGb
a:b	N?B8Y
a:baby	CG>A_
a:back	E=MRU
a:badge	VE<CY
a:bag	QHW=P
a:balance	D3O=g
a:band	[I>3R
a:bank	QL?*a
a:base	>L@Kh
a:batch	<C8;l
a:battery	FLcFA
a:bear	:K6>l
a:because	:TaIP
a:become	6M]BO
a:been	<>B<q
a:beer	@MGLc
a:before	P?]6O
a:begin	E=ba8
a:beginn	;?GLg
a:beglichen	@NBFd
a:behind	CNbAC
a:bei	_7GFH
a:being	fA[<5
a:beitrag	<JKLf
a:belastung	GJKIa
a:below	cM@?B
a:berlin	BKFBa
a:beschlossen	IN@Mb
a:betalen	AN=Fi
a:between	IG2Ob
a:beyond	DOfE:
a:bezahlt	AL@Gb
a:bij	8F9Za
a:bill	=;OYU
a:birthday	>L]=W
a:bis	R?F4^
a:black	>F@[R
a:bles	^^:C=
a:blue	_JA:J
a:board	9KA?m
a:bond	;N[?Q
a:bonu	7M:Lk
a:book	Q@Ua=
a:borrow	FM9L^
a:both	DHab4
a:box	+^^QN
a:branch	KLT=W
a:break	BIC?c
a:breakdown	CMjI6
a:bring	N7JB[
a:burst	CKCLb
a:bus	DKDGa
a:buse	FM@Ic
a:busines	fJ@A<
a:but	HH-6u
a:buy	EFW:N
a:buyer	:MEAh
a:by	2UC5n
a:c	&=A(v
a:ca	>K>Kh
a:call	L@<7e
a:came	,L=@w
a:can't	ZDU_5
a:cancell	(<J6u
a:cannot	@JbDE
a:captain's	aMKJ?
a:card	]FT+G
a:care	5M^BO
a:caretaker	EN>Jb
a:carri	>KXa<
a:carry	7HbQG
a:cash	I:,.g
a:ce	@G<Ai
a:cent	GMDKa
a:centre	;HD>h
a:chang	<Da5X
a:change	X<=CW
a:channel	<BaDC
a:chapel	FOILa
a:charg	<b]8F
a:charge	[0^-E
a:charity	7N?hA
a:chat	<OJBf
a:check	WA?JV
a:cheer	6AB=m
a:chequ	_C<[;
a:chf	ALEIe
a:chp	@HEEe
a:christma	OF@8e
a:chèque	bE;:D
a:ci	=]EGV
a:city	8JDHk
a:claim	2BrD;
a:clas	7G>XW
a:clause	[M;G^
a:clean	]N<HW
a:clear	RH:@X
a:client	aMW<=
a:clinic	=L39o
a:clos	<A@Zb
a:close	aL31d
a:clubhouse	=MJ]J
a:coach	@A4TZ
a:code	4DQXa
a:collect	MhM;D
a:collection	QD<SV
a:colour	;F_;T
a:com	HNDMd
a:come	Q:X^>
a:coming	aHTf)
a:communication	aNJI@
a:community	>EF?b
a:company	>LARb
a:complete	=M>RW
a:completion	CMaO@
a:compte	Mc><A
a:concert	HLBDb
a:condition	EOCHd
a:confirm	aMEEF
a:consult	CKEHb
a:cont	BNJMa
a:contact	6J6>q
a:content	_K@HG
a:continue	>M]MH
a:contract	3Go98
a:corner	HM?Ic
a:cost	VGF2V
a:could	7I<<o
a:count	RK7]H
a:counter	aLZH=
a:county	8JU=a
a:course	=Kac6
a:court	WE2SN
a:courtroom	?NEDd
a:cover	SBZ4I
a:coverage	@NcEB
a:cr	89HFp
a:credit	%;aGg
a:cross	=LBEh
a:crown	DKCJe
a:cuenta	_?B;H
a:current	6K3Lr
a:currently	LN<Mf
a:customer	AKBAc
a:cut	bK6GO
a:cylinder	XL>?Y
a:d	AF<>f
a:daily	3M>ag
a:damit	;M>Sa
a:danach	KHa6L
a:dann	dA>=?
a:dark	?LRHW
a:das	iCO:=
a:dass	^JYD>
a:date	YCR?L
a:days	E8IPa
a:de	4H/ad
a:dead	<HhL;
a:deadline	EIC>e
a:debit	1r/5@
a:debt	[NHa5
a:december	=H>Hd
a:deductible	>LXIQ
a:del	aGK7L
a:delay	<J<Ii
a:delet	9K_J[
a:delight	FOJJa
a:deliver	YLX[7
a:delivery	_G:9W
a:dem	]C55P
a:den	S;YRA
a:dental	?NaIB
a:deposit	<=K8g
a:der	U'/Ja
a:derrama	BNJLa
a:design	?JFDe
a:desk	LFa:J
a:destroy	@KKf5
a:detail	HID<a
a:deuxième	DOKIa
a:did	=L2?p
a:die	4?K;k
a:direct	+u4>;
a:disappear	?FNEW
a:discharg	@KKJb
a:disregard	8NFJi
a:document	DK:ZV
a:does	OJe;J
a:don't	U?JQL
a:done	8BSUW
a:door	=F=6o
a:down	DGd=B
a:dr	]<1CK
a:drink	BI>>e
a:driv	LK]6L
a:drive	CFa4O
a:driver	eK=?@
a:droit	=HC>h
a:drop	DK=:h
a:dropp	ZL>IM
a:dry	1EC9k
a:du	RKP;T
a:dublin	ENFEe
a:due	WA9.Z
a:duty	>NILd
a:día	[MaD=
a:e	5>)Lp
a:each	kR?G?
a:earlier	XEM?P
a:early	2GPaR
a:easter	SM;;X
a:een	-=IWW
a:effect	DM:Kj
a:eft	aMLM?
a:eight	@MZSN
a:ein	]aE8B
a:eine	5EIaQ
a:einen	:KUD^
a:eingeht	hI?>:
a:eingezogen	S_8B=
a:el	R@%Ca
a:electricity	AJAIg
a:electronic	8L=aM
a:else	[HRW7
a:email	?LU[J
a:emergency	<B<Hp
a:employee	EIBEc
a:empty	ALfBG
a:en	S0USF
a:enclos	:FNOV
a:end	CGb9H
a:endet	6J7Ds
a:ending	>8RI]
a:ends	/FVMQ
a:engineer	@LUIR
a:enjoy	>I<Ah
a:enough	PVE?Q
a:enter	eMBF@
a:entfällt	<BDbO
a:entre	CMD@e
a:entri	;GXFP
a:entry	;J<Bj
a:envelope	UK]a5
a:equal	aCBa6
a:er	<HS6a
a:erhalten	:IZDQ
a:error	7L9Bo
a:es	=IXDQ
a:est	*E6:w
a:estimat	KL>He
a:et	[?Z"G
a:eur	W62PP
a:euro	dD:?D
a:even	?EEiE
a:ever	LG16e
a:every	;gD=H
a:everybody	-KXId
a:everyone	=KDHg
a:everyth	CG7Bf
a:example	%A87~
a:exception	qMA^)
a:exit	?E]GI
a:expect	[FF@P
a:expir	<Ij<=
a:expiry	7LEKf
a:extend	?MdG?
a:extension	>NZk1
a:extra	WH?9Y
a:f	2=GGh
a:fail	aDTL;
a:fall	QGa>B
a:family	SCYZ?
a:fancy	7JaBL
a:fare	jK2CB
a:faute	XMF]<
a:fee	CVC>_
a:fees	(DS7a
a:fetch	;NQCa
a:few	DNHKa
a:fifty	=K;Ik
a:file	k@K,D
a:final	;Ea;L
a:find	aGC8M
a:fine	lG4>>
a:finish	3I4Bw
a:fire	@G=;h
a:first	=XKAa
a:fish	AJ>W]
a:fitt	8OEGj
a:five	5MOGe
a:floor	EF<XW
a:fob	5MeIE
a:follow	PAO0Y
a:food	SDF_?
a:for	EC@Bi
a:force	DO;Ef
a:forfeit	ULa>6
a:forget	dMJBE
a:form	1EBaS
a:forward	@F@Ai
a:found	WIN<N
a:four	1HR;_
a:free	"7AN{
a:fresh	?McE@
a:fri	[L_;<
a:friend	4JQaJ
a:from	KIaFI
a:full	JWPa?
a:fully	>LCIb
a:further	]?Y8N
a:fällig	e=VX0
a:für	M@XKJ
a:g	:H4=k
a:gal	DKHHc
a:gap	XN<ZR
a:garanti	dLF=@
a:gas	TA;>[
a:gate	MBQ6X
a:gb	;BQ<Z
a:gebühr	DNDGa
a:general	BMAFc
a:geschlossen	HM=Ff
a:get	:@ABo
a:gets	;MXAa
a:getyourguide	BKFBa
a:gift	6H>?n
a:giro	bJKL?
a:give	9B_DY
a:given	1I[US
a:glas	HH6<d
a:goes	S=Mg;
a:gold	=LWCP
a:gone	3ETbC
a:got	IF8XZ
a:grab	ZLG9R
a:gracia	QC9=Z
a:grade	<H@aX
a:green	>G^;T
a:ground	=NEX]
a:guarantee	=JKGa
a:gültigkeit	HJaI@
a:h	-9BYa
a:ha	4J4=q
a:haben	8D1?p
a:had	=EHaQ
a:half	SC-PX
a:hall	FA6[R
a:halv	YNZJ?
a:hand	aFE<P
a:happen	TH:6_
a:has	K>:?k
a:hasta	=J7@k
a:hate	ZL]J:
a:have	h8HS:
a:having	VK:A]
a:he	?JESa
a:hear	BIa;P
a:heard	EMEOb
a:held	8MJKg
a:help	cNAKA
a:hence	>LNH[
a:her	aHGS@
a:here	CGP4a
a:het	9FW[D
a:him	;K@Kj
a:hire	8IO?a
a:his	aJ8=W
a:hold	?F-[^
a:home	P?LZK
a:hope	GE4?i
a:hospital	6K=dE
a:hotel	aLE?G
a:hour	/EW_N
a:house	2JR=_
a:how	aG7QD
a:hrs	YB(4b
a:hut	JMH_@
a:höhe	:IKKg
a:i	aEFPE
a:i'll	aI26T
a:i'm	gFO7B
a:i've	QN:Ia
a:ich	UH?PM
a:id	<KW<Z
a:if	b>LS@
a:ignore	^K<EK
a:ihr	@<PHZ
a:ihrem	NX=PM
a:il	S@FXH
a:im	SU5aF
a:importe	]:GGJ
a:in	@EJP]
a:inc	DLELc
a:includ	*Ga<X
a:include	ENIBb
a:income	<HMBa
a:increase	fNMM<
a:instead	W76OU
a:insur	BLnG4
a:insurance	L8T=T
a:interest	TC_4H
a:internet	AMNOb
a:into	RKl67
a:invitation	=MFFe
a:invoice	]J?DJ
a:is	@EM=f
a:isn't	-Ha7_
a:issue	cO>Q=
a:ist	-=;Op
a:it	9;_XP
a:it'll	AM@Wa
a:its	_FX0H
a:j	=KEGe
a:jan	8J@Em
a:january	;LA9o
a:je	a@L1L
a:joan	9MKFf
a:job	ANY<Y
a:join	7H7?p
a:just	/EJ;_
a:k	MH;?^
a:keep	T=PBP
a:key	>CRJS
a:keys	;NYG[
a:kg	BJFFb
a:kilowattstunde	GMDKa
a:kinderen	@K<U]
a:kindly	FJF>a
a:kitchen	HJ=Bd
a:km	7@>R[
a:knee	DMFHe
a:knock	=O^FP
a:konto	OR3;Z
a:kr	d3//D
a:kwh	0ALBd
a:können	XF?8U
a:kündigen	VJ^?;
a:kündigung	?FY_7
a:kč	c<7;A
a:l	?GR>]
a:l'amende	dA:4S
a:la	]Q:Y@
a:land	7JBFl
a:landlord	fFWD7
a:lange	:Mi;<
a:laps	<K?Ki
a:las	UFP3Q
a:last	[<*Bb
a:lastschrift	2n?F7
a:late	^;3LK
a:later	]E]U:
a:le	UZ4?Q
a:lease	>D]AK
a:leav	SDC8Y
a:leave	]BP9L
a:left	%BbOR
a:less	5KYA^
a:lesson	7I?Gl
a:letter	RFM4V
a:letting	9LIIg
a:level	INKGb
a:library	aI@;J
a:licence	WHV?F
a:licens	9668i
a:life	6B=@q
a:light	:a?CZ
a:like	1A[Oa
a:lindqvist	BKkF7
a:line	OLa6N
a:link	/HNAp
a:lisbon	CNDCe
a:list	[?a#E
a:litr	GMJDa
a:little	]L?BM
a:live	TI9<[
a:loan	@KDJf
a:local	aJQFA
a:lock	YGa<<
a:lodge	9CT>^
a:long	SKS:L
a:longer	CBo::
a:look	@JY4U
a:lose	NKd=6
a:lost	GFp-4
a:lot	5J=Kl
a:lovely	CM=Ge
a:ltd	@ILIa
a:lunch	>JE?c
a:m	%AQSa
a:made	YD96X
a:mail	>OG;l
a:main	HNEGb
a:maine	WNF=N
a:maintenance	=KYJM
a:make	gTTV-
a:maken	dKHA;
a:male	>>8=h
a:man	]L>=V
a:manor	@LKCc
a:mar	:ICHf
a:marri	A@<Ab
a:mate	T>PAN
a:matter	kL:@?
a:maturity	=MMaQ
a:may	T@;>c
a:mean	aL?CJ
a:meer	AGa?K
a:member	SES:Q
a:mend	=IaHJ
a:menu	FM>Hd
a:meridian	_M_J:
a:met	BGT;^
a:miete	78JHm
a:mile	@GW<W
a:mind	8DVXP
a:minorée	@NMNa
a:minut	>KK6g
a:mit	@/IKg
a:mon	RG[+N
a:monday	JL@Ab
a:month	UYaE9
a:monthly	E@aBI
a:more	I@W6T
a:morn	ID99b
a:mortgage	TDaAA
a:move	%F[0Y
a:moved	WML5Y
a:mr	4@O2f
a:mrs	GHZ?P
a:ms	7@:6m
a:mum	]LA<K
a:must	NBa??
a:my	VE73[
a:möglich	@J7cL
a:n	dA&:L
a:naar	8J=g?
a:name	:Kb0X
a:named	OHP:W
a:nationality	JNDKa
a:nd	<G>bG
a:ne	XM_I9
a:need	81SaU
a:neighbour	KNJEa
a:new	G?U/Z
a:next	?AYaF
a:nicht	.A[WQ
a:niet	.Ab/W
a:night	,EQ9e
a:nil	"F7<~
a:nine	<JNVV
a:no	A*QK]
a:nobody	SN7Ge
a:noch	fH?L<
a:non	=E?@h
a:none	@@Z9O
a:noon	"AKYe
a:northbound	ALGLb
a:not	S6W9M
a:noth	,4UEf
a:notice	dH_V0
a:now	W?;/X
a:number	ZBT-L
a:o	WE8:a
a:o'clock	TA98Y
a:oder	fF<6E
a:off	I4J>a
a:offert	HMDHb
a:office	Z;M<T
a:officer	;NIIg
a:ohne	eDT=;
a:old	.@_8T
a:om	PGY8J
a:on	gQDED
a:once	MIY>S
a:one	@7JMa
a:ones	<J?X[
a:online	YFC0[
a:only	M>B[K
a:ons	:I=_O
a:ontvangen	9HADg
a:onward	UGCa@
a:op	F:Z&[
a:open	l65)J
a:operation	EKFEa
a:option	3ILBj
a:or	bDXa&
a:ordinary	@IaKK
a:original	:JNPY
a:ort	CJEHe
a:other	aHUQ8
a:otherwise	YAZZ4
a:ou	cJEAE
a:our	KAV(W
a:out	W?6fI
a:outside	]H:X@
a:outstand	9F;Gf
a:over	B@=Uc
a:overdraft	EKBLc
a:overleaf	NM@>a
a:owner	3Ea?Q
a:p	@A*_W
a:pack	9H<Fl
a:pagado	>MMMb
a:page	L?3:c
a:paid	7;"B~
a:paint	<LC]P
a:pancak	IMICb
a:paper	lE53H
a:par	3]P6[
a:parent	2J@cK
a:park	DJ8_L
a:part	%HQfE
a:party	RI9@a
a:pas	cG@CH
a:passport	KC<4h
a:pay	q9"EG
a:payable	OGcBE
a:payer	aZ93M
a:paying	?NCUa
a:payment	Z.FaI
a:paynow	CMELc
a:penalti	XMC_<
a:penalty	aH7<P
a:penny	dMEKG
a:pension	:L=]a
a:per	<j71W
a:permission	:Ns?/
a:permitt	DFI:a
a:pet	a?QI>
a:phone	OAgD;
a:photo	?JcFE
a:pick	=Kf>C
a:pin	ELAJa
a:pipe	BK@Le
a:plac	SKX@L
a:place	aJ:NM
a:plan	V8aJ=
a:plann	<JD^O
a:play	MLcCC
a:plaza	WG;>Y
a:please	e<C^7
a:pls	j=DZ*
a:plus	h5Q8;
a:pm	2?7Yc
a:point	8KYC[
a:policy	4JgQ?
a:por	_D=<H
a:port	?I:@i
a:pound	:NHHi
a:pp	@LNKc
a:pr	BME<i
a:prei	AKL=Z
a:premium	:?M>f
a:present	UA>?Z
a:pric	<L4Bm
a:price	*Aa;X
a:principal	EKCMa
a:print	:GW7Y
a:proceeding	fODD>
a:promise	>NBKd
a:property	XCdA>
a:provid	/GT:a
a:pub	COICd
a:public	cL>DC
a:pump	<I6El
a:pupil	UN>@a
a:purchase	3a?@a
a:pursuant	DMbM?
a:qualify	WL??[
a:questrade	BKILe
a:quoi	XMF]<
a:quot	aNIEC
a:quote	INBIa
a:r	TWW0B
a:rail	BMLOa
a:rain	CL><g
a:rate	XEaE?
a:rather	YHa7H
a:rd	?IDGe
a:reach	3Ka6Z
a:read	FH=Rc
a:ready	cNBDC
a:reapply	BLn@1
a:reason	EMEMa
a:receipt	HD2cM
a:receiv	/B@Cv
a:receive	=IcEB
a:reception	DJG?a
a:recharge	^GdK3
a:record	DL@Ci
a:red	5C9:o
a:reduc	CMAHa
a:refund	9CM@d
a:register	<EaZF
a:rehearsal	BLCDd
a:reken	P[>BL
a:releas	_I:FP
a:release	XD:CT
a:remain	f<U=:
a:remov	FN^>F
a:renew	#Bt49
a:renewal	?KqE3
a:rent	>Tc[C
a:reopen	6NLGm
a:repaid	@MJLb
a:repair	>KOAY
a:replac	>JYDQ
a:replace	;LNMa
a:report	9Ga9V
a:request	AM<Hh
a:requir	:?8bP
a:requirement	?NBIe
a:resident	GOBMd
a:rest	aF7c0
a:result	a>S3F
a:return	CBL>b
a:ring	RF8-k
a:rise	[N>EW
a:rm	HOI>e
a:road	GHJ;_
a:room	>D9aW
a:rover	=FX;Z
a:rs	[G+=S
a:rt	ELIJa
a:run	AG>i;
a:runs	HLR]@
a:s	GDT@X
a:safe	CNAJa
a:said	0J85{
a:salary	6DAGm
a:sale	UI@9Y
a:same	MBA=^
a:saturday	;L:]S
a:save	9H7=j
a:say	@GQZO
a:says	XI9>a
a:school	HGRl7
a:schriftlich	=JPa;
a:schrijven	9a;BN
a:se	4^DGO
a:season	<L>Gh
a:second	NCB>Y
a:security	GOc]7
a:seen	DK?R[
a:sein	]I]>;
a:seine	HJaI@
a:sell	XNaH9
a:sender	HK=WU
a:sent	@G8Tb
a:sera	^Vc-/
a:seront	YJ@XD
a:serv	8J^b9
a:service	=CdFI
a:session	@KV?S
a:settl	/F>:n
a:settle	[GC?M
a:seven	8IDEg
a:sgd	_J9CG
a:shall	aHGS<
a:shar	aMFa=
a:sharp	IM?>h
a:she	cFZ3=
a:she'll	YNBY>
a:sho	GKGGa
a:shop	RGbX3
a:short	9K8^a
a:should	AGNBa
a:show	;C<6o
a:shown	SJ;?]
a:shut	7GY=O
a:side	YL=DS
a:sie	OBm0;
a:signature	D?2b[
a:silver	9JYCP
a:singapore	DMBDc
a:sister	9D5Bm
a:sit	dJED>
a:site	=J[DN
a:six	>IO[R
a:size	GLAGa
a:skonto	jNJK5
a:slot	YK>EW
a:small	SJ=HY
a:smt	LO@Nb
a:snowdrop	ENJJa
a:so	F??]Z
a:sofa	>L>YT
a:sold	aL7a;
a:some	@K>Ci
a:somebody	WNFZ8
a:someone	LK=aH
a:somme	SYE>I
a:soon	6GA>f
a:sooner	5KG;k
a:sorry	SJ<A[
a:sort	[KT7G
a:space	;LG[X
a:specialist	LLCFa
a:speed	MN;Ld
a:sport	BIec2
a:spring	3J7?p
a:st	9IA=m
a:staff	:I8@k
a:stamp	KE6Qa
a:stand	f>a37
a:standard	:He;E
a:start	f<G)L
a:stat	=N[aB
a:state	7NEFj
a:statement	DH<Ai
a:station	TLT<Q
a:statt	=HDBg
a:statu	:@S6^
a:still	BEbCM
a:stock	>K@;h
a:stopp	7<@aa
a:storage	YGZ@C
a:store	ZH=JM
a:storniert	>JIIa
a:straight	RNH=a
a:straße	BG@Ef
a:street	<J2;u
a:student	>J?Ed
a:su	7J3aW
a:subject	;K4Bq
a:subscription	@MbKC
a:suit	lI9<9
a:sum	n>-=;
a:summer	CK7[Z
a:sun	=M@An
a:sunday	<HB@k
a:suo	@JPBY
a:sur	Dc?<K
a:surgery	BLC@b
a:surveyor	IJ>Ga
a:suspend	fMCH:
a:suspendu	^LE9I
a:switch	XOZK?
a:system	bNBDC
a:t	8?.9r
a:tablet	>IKHa
a:taken	F0@Tg
a:taking	hA>D@
a:talk	JNeI<
a:tank	DN>g=
a:tap	bMEIN
a:tax	?AIMb
a:taxpayer	CLACd
a:te	TB4OR
a:tea	R@::a
a:team	8JHFc
a:ten	PD9XT
a:tenant	JL?Ha
a:terminant	@_HKD
a:terminat	GNAOa
a:terminate	BMDNa
a:text	>JWEV
a:th	]:F>L
a:than	MGaU>
a:thank	G??4g
a:that	O?jL8
a:that's	b@0MJ
a:the	d<JHO
a:their	^IV9B
a:them	@F@Pc
a:then	aDlC0
a:there'll	<MVDX
a:there's	AE9[[
a:thereafter	P_]I8
a:therm	GJEJa
a:they	NF@aQ
a:they'll	>L]9P
a:they're	3LSDa
a:think	=NaHO
a:third	=MAKj
a:this	K3L"a
a:those	oN@I0
a:three	:<G7g
a:through	<D"8~
a:throw	AKEBd
a:thru	GLJEd
a:thursday	MKA5b
a:ticket	OCG1_
a:tijd	=Jd@@
a:till	"EChQ
a:time	O:Y=O
a:timer	>IEHa
a:title	ZKFa=
a:to	M?DMa
a:today	6K=Eo
a:together	AeEAK
a:toll	BLCHd
a:too	@MERa
a:top	]:T9H
a:tot	BI8Ao
a:total	X>H9T
a:tout	;F:S]
a:town	BIG8g
a:train	:DD>d
a:tran	_K^I9
a:transfer	8FHEp
a:travel	=M1aM
a:trust	:L;Fk
a:turn	3BEAm
a:tussen	;IA]L
a:twelve	:JF@g
a:two	"9CZa
a:u	J?N*a
a:uhr	F<%Nb
a:um	:HE>h
a:un	>]]<@
a:una	>MI>g
a:und	c?E1P
a:under	OEY9O
a:une	HN>Hd
a:unit	L=V6S
a:unles	X3~0"
a:uns	I;KC^
a:unten	cNNN=
a:unter	QMFZ?
a:until	RD"Js
a:up	T??I[
a:update	;IXG^
a:upi	1:_EU
a:upon	]LaF8
a:upstair	CMJ?e
a:us	Q:R%]
a:use	TF0Xa
a:used	=C^7V
a:using	RH5dB
a:usted	/JSB]
a:usual	P>V=P
a:utc	;GM?^
a:uur	0G<ZV
a:uw	W[/9J
a:valable	IM4Ek
a:valid	<JOG[
a:van	[aQ1@
a:variable	:MiL<
a:vat	=NELc
a:vehicle	aBL<N
a:vereinsheim	aJJIC
a:verification	GOFLa
a:verlängert	CKP@X
a:very	[E>;W
a:via	LG;Db
a:vier	IN>TX
a:visa	&a.<d
a:visit	=KP_F
a:void	7L=Em
a:vollständig	EMBCb
a:von	SS+N[
a:voor	8a5AV
a:vor	?KHDf
a:vos	QH<3a
a:vote	jOG?;
a:votre	eP7P=
a:vous	[@SS9
a:w	=K^CQ
a:wage	^O?@a
a:wait	eJY49
a:waiv	<LLHd
a:walk	;JW_J
a:wall	EMGAa
a:want	WF3J]
a:war	7YHK]
a:warden	CNeI<
a:warm	HLCd>
a:was	;DB6m
a:wasn't	?NEIg
a:water	9FJ:i
a:way	XK7B]
a:wdl	FLJLa
a:we'd	VJN9O
a:we're	^D3=S
a:we've	AGL?a
a:weather	;BJ:d
a:web	EO?He
a:wednesday	>M<3n
a:week	3YF*f
a:weekend	HNCBb
a:weekly	6HUFZ
a:wegen	BJBBa
a:weiter	?KFKb
a:welcome	GB*?p
a:well	DJ8;k
a:went	EMGKa
a:werden	7H=][
a:were	<J0@u
a:what	-DbAX
a:whatever	;Ibb0
a:when	W<a2B
a:whether	KL+iL
a:which	aDSFA
a:whichever	/DP4f
a:while	?J?Aj
a:white	:JGaT
a:who	lJ5O9
a:whole	fJBBA
a:why	:M;Ua
a:wieder	^??DI
a:wij	3a?BU
a:will	XJaK=
a:window	lL9>E
a:winner	AMFGb
a:wiped	8Ma:T
a:wir	F=P5^
a:wird	7B)Tm
a:wish	:JLJZ
a:with	3JH_Z
a:withdrawal	1EHFo
a:within	<H8Dm
a:without	C@aUH
a:won't	B3fBK
a:wordt	=Kj;7
a:work	*TPM^
a:worth	=MBCm
a:would	oEP0;
a:write	+DQ5k
a:written	FNY]=
a:wurde	DL<Ki
a:x	;??Gj
a:y	QC'OY
a:year	:9cBP
a:year's	]M[F?
a:yet	pJZH.
a:you	7?_OV
a:you'll	3BqX;
a:you're	H=MEY
a:you've	W?K7N
a:zahlen	AJEDb
a:zapato	@OGb?
a:zero	SF9D]
a:zijn	X?Ka<
a:zu	TA,6[
a:zum	<IG8d
a:zurück	5I>fJ
a:zwei	:D<Ah
a:zł	]694J
a:{x}	EA"C~
a:¤	bSC.O
a:à	IM1Aa
a:été	7F=Fn
a:über	AKLHb
a:überwiesen	AJFMf
a:⏎	]:N/R
aa:! !	6B=Tb
aa:# #	;36Ir
aa:# %	X@P7Q
aa:# .	U<6cM
aa:# :	"=X_^
aa:# a	ERbOB
aa:# am	%>WUX
aa:# and	RE6MX
aa:# at	5L=]Q
aa:# b	6H5Dr
aa:# by	Y]7]5
aa:# c	;EOEZ
aa:# cr	89HFo
aa:# day	>JaGB
aa:# days	H9J>_
aa:# de	DMDKb
aa:# done	-FMLs
aa:# dr	WDE:T
aa:# e	;MKOg
aa:# each	bB_A3
aa:# en	;IA]L
aa:# eur	V<3,U
aa:# euro	eE<?B
aa:# f	9CPOY
aa:# for	aE5c:
aa:# from	WI8>V
aa:# gal	DKHHc
aa:# gb	;BQ<Z
aa:# h	"9"_^
aa:# hour	@LTKU
aa:# hrs	FB)7q
aa:# im	aJGIA
aa:# in	iC6[7
aa:# is	LF<@^
aa:# kg	BJFFb
aa:# km	<DFTT
aa:# kr	^<47H
aa:# kwh	;H/Dp
aa:# kč	c<7;A
aa:# litr	GMJDa
aa:# m	>HD=o
aa:# mile	AIX=U
aa:# month	WD9@V
aa:# n	OH=EW
aa:# nd	=G@[P
aa:# no	GOJg9
aa:# o'clock	YH@<M
aa:# of	P@:;[
aa:# off	ANDGc
aa:# on	R;EJU
aa:# open	r=>?0
aa:# or	;MG[Y
aa:# p	8F5^R
aa:# page	>NLOb
aa:# paid	"=FE~
aa:# per	RB^:G
aa:# plus	bI@L@
aa:# pm	3?9Za
aa:# pp	@LNKc
aa:# r	AEGJa
aa:# receiv	3GKLn
aa:# return	EMKFa
aa:# seat	HLDaB
aa:# service	?MaLI
aa:# sho	GKGGa
aa:# th	aJKBB
aa:# the	EOEKc
aa:# then	Y<8bD
aa:# therm	GJEJa
aa:# till	.I2dV
aa:# to	3A"Mq
aa:# toward	aKIJB
aa:# u	CKGIa
aa:# uhr	H<&O^
aa:# utc	;GM?^
aa:# uur	3H>4r
aa:# was	CMKLb
aa:# will	aG1a=
aa:# with	5I4_U
aa:# x	BIEDa
aa:# year	AG^;H
aa:# you	5MTK^
aa:# zł	]694J
aa:# {x}	GD8C_
aa:# ¤	bB+-P
aa:# ⏎	]S-7S
aa:% #	8IBJi
aa:% .	>M@Mh
aa:% of	HO=Jf
aa:% p	aNFLD
aa:% skonto	jNJK5
aa:. #	X?FGN
aa:. after	]NjG0
aa:. ask	8JO>_
aa:. bles	L_=EK
aa:. come	?M[HM
aa:. don't	;MDCe
aa:. if	BMQ<^
aa:. ignore	kMKI4
aa:. it	?Ma?N
aa:. no	Q9L:a
aa:. pay	bN=HA
aa:. please	9Le9S
aa:. renew	FMcJ>
aa:. see	@NNA[
aa:. sum	^F@GE
aa:. thank	aD>HQ
aa:. this	gH?I?
aa:. we	=L?Fi
aa:. you	FBC+g
aa:. your	D>L<_
aa:. ¤	BE>Bf
aa:: #	D<OUW
aa:: a	@HWDT
aa:: cancell	<H<Cg
aa:: it	GOGHb
aa:: no	XI>9Q
aa:: none	AGdG<
aa:: pass	BH@Dc
aa:: {x}	eH8a=
aa:: ¤	V>]7J
aa:; after	GMU]8
aa:; from	IKL>Y
aa:; if	FMZ8Y
aa:; it's	BO9^X
aa:; no	5J:Ck
aa:; otherwise	^N[92
aa:; pay	aO=MK
aa:; please	[MR?J
aa:; the	WGS=K
aa:; we	:J3[g
aa:; we'll	4HP9f
aa:; you	>GY4a
aa:; you're	8L>Fl
aa:; your	MG?@Z
aa:a #	PD27a
aa:a .	THO9V
aa:a cheque	PK;IY
aa:a collection	gI?E:
aa:a day	dMJa-
aa:a free	:I<Gf
aa:a las	VGQ6N
aa:a m	;G^JL
aa:a month	bXc=.
aa:a new	ABn7:
aa:a penalty	aOJGA
aa:a week	1D8@s
aa:a ¤	Ba<I[
aa:a été	=MFNg
aa:ab #	:K>Ar
aa:ab .	j0^A1
aa:acces to	fN@H@
aa:account ending	<CNOh
aa:account goes	dOJ@@
aa:account is	7aDDT
aa:ach deposit	6ELNj
aa:add ¤	YLL@J
aa:af .	bB>CK
aa:after #	LE;>^
aa:after due	eNLH;
aa:after that	HGaW;
aa:after the	cJ]F3
aa:after which	MJa6N
aa:after you	?H=Ih
aa:again .	*E2:w
aa:agre .	O==JY
aa:ahead .	9CZE_
aa:ahead of	>OMNc
aa:al {x}	5KAAq
aa:all day	CN=Gf
aa:all paid	AH8Fg
aa:allow .	GL<Hf
aa:already paid	aNHGE
aa:alway .	hLE@9
aa:am #	XJ:<U
aa:am .	0G-mB
aa:am at	JOALe
aa:am to	EL?1s
aa:am {x}	4J3Fy
aa:am ¤	INi@8
aa:amount by	aOOO@
aa:amount ¤	:KOOf
aa:an .	6KaAX
aa:an end	AMbL@
aa:and #	TE=YK
aa:and a	2CNWU
aa:and all	?OLLc
aa:and are	>LXF]
aa:and bring	ZK[I=
aa:and come	@NBLc
aa:and cost	@NEOf
aa:and ending	HNANc
aa:and ends	LO>Me
aa:and from	?NoN1
aa:and get	2I5:s
aa:and have	IM?ZN
aa:and i'll	_K2<O
aa:and if	ULB<a
aa:and is	VJ6<a
aa:and it's	DN9Gi
aa:and ms	LOK@c
aa:and no	VHiF3
aa:and not	aN]A1
aa:and noth	XKaE9
aa:and open	@MGMa
aa:and our	3K9Jo
aa:and pay	EIC:b
aa:and reopen	DOMGb
aa:and save	@J>@d
aa:and so	dL^E5
aa:and the	bCW&F
aa:and then	7Ea^A
aa:and there	>N9Ig
aa:and there'll	<MVDX
aa:and there's	OM:_E
aa:and we'll	J>*Oe
aa:and we've	;K<Gm
aa:and will	<HZ<R
aa:and you	DCb)U
aa:and you'll	7LYaD
aa:and you're	BNR?a
aa:and your	K:R?X
aa:and {x}	XF=;a
aa:and ¤	gMAL@
aa:another year	DL[X?
aa:apply .	EMFKa
aa:apply for	HNgL8
aa:are coming	COBaC
aa:are given	:O^Z?
aa:are not	5M2Fr
aa:are on	BM?;d
aa:are to	FNABa
aa:as a	EN8Lj
aa:as it	BObH@
aa:as its	[KcI6
aa:as the	aKL[@
aa:as usual	aD@EH
aa:as you	>@%My
aa:as your	CN<Gf
aa:at #	">T^V
aa:at all	4MBAo
aa:at any	bL^==
aa:at noon	4H;aZ
aa:at ¤	@OFMg
aa:atm wdl	FLJLa
aa:au {x}	?G+@z
aa:auf das	bIA=H
aa:auf dem	bH;?D
aa:auf ihr	4FBKl
aa:auf ihrem	5KGHi
aa:aus .	6?VOR
aa:avoid a	RI<IV
aa:away .	>JVOX
aa:back .	2K7ab
aa:back in	?LLWZ
aa:back on	eF;5J
aa:back the	8OaIJ
aa:back to	ZIEa:
aa:balance #	3IEKo
aa:balance brought	BILKa
aa:balance ¤	-?EMt
aa:bank holiday	]NZN=
aa:bank transfer	CJJEb
aa:base ¤	FMBMa
aa:be asked	ONcGB
aa:be charg	/fT;D
aa:be clos	AMCd;
aa:be cover	8MKL[
aa:be made	;LQC[
aa:be off	DLBId
aa:be offer	CNaR@
aa:be out	=M=Eh
aa:be sold	]M9a3
aa:be stopp	:K=dK
aa:be taken	N4QO^
aa:be ¤	2E?Kq
aa:because of	7I6Er
aa:because the	_Gh;/
aa:because you	8HTHe
aa:because your	;[ULR
aa:been cancell	>IJGd
aa:been waiv	?NNIb
aa:before .	WM6IX
aa:before that	@LJF[
aa:before then	ULa?;
aa:before you	SK^]3
aa:before {x}	SM<Ea
aa:begin .	LN;c<
aa:begin at	GObI@
aa:beginn balance	<AINe
aa:beglichen .	@NBFd
aa:bei der	]KFT@
aa:bei uns	U?Q5Q
aa:berlin de	BKFBa
aa:beschlossen .	IN@Mb
aa:between #	TE6XM
aa:bij ons	:I=_O
aa:bill .	AM:Oa
aa:bis {x}	>@J6j
aa:bles you	L_=EK
aa:board #	>LFDf
aa:book .	UF@?U
aa:borrow .	JNF@a
aa:both days	@Ka^8
aa:bring it	YN??T
aa:bring the	_M>S>
aa:bring your	QEF@X
aa:brought forward	AIJIb
aa:burst pipe	DKCMa
aa:busines check	AMNOb
aa:but your	>L@Hi
aa:by #	FOEEc
aa:by a	;K?ZV
aa:by bank	>MLGf
aa:by direct	9c=KH
aa:by itself	?OPLV
aa:by phone	PJ>K_
aa:by the	%GH<s
aa:by then	pJSC)
aa:by your	=MEKe
aa:by {x}	EEP&h
aa:c #	;NHFi
aa:c .	?J9Ai
aa:came in	;OMMc
aa:can be	3JXYO
aa:can you	0LC_T
aa:can't come	@K5Ph
aa:cancell .	>NEKe
aa:cannot be	IO_J=
aa:car will	]OaJ<
aa:carry on	@KU]C
aa:cash .	BLMNa
aa:cash to	WK>EN
aa:chang .	MI<?a
aa:chang the	BLbK@
aa:change .	@NAaT
aa:charg .	7][;G
aa:charge .	dGJE<
aa:check #	@KII_
aa:check out	AOKNc
aa:check the	@KDFg
aa:check ¤	AMNOb
aa:chf #	ALEIe
aa:city tax	@LFKc
aa:clos .	OIWb4
aa:clos {x}	HLHCb
aa:code #	?LCaS
aa:code s	GOjN6
aa:colour :	;F_;T
aa:come and	:Lb6I
aa:come first	9JVWM
aa:come off	aILI=
aa:come out	?KJ_K
aa:come to	/IdFO
aa:coming back	BNaRC
aa:community centre	?IHEa
aa:compte se	@_HKD
aa:content will	aNKL>
aa:could not	=NHJe
aa:cover by	8NHL]
aa:cover for	EMbJ?
aa:credit #	;CGIi
aa:das unten	cNNN=
aa:date .	SK7@Y
aa:date :	FMBKb
aa:date due	7OONj
aa:date {x}	aG]@@
aa:day .	aDA8W
aa:day and	cOJM>
aa:day before	FN5Hl
aa:day for	6GR?]
aa:day of	?MTHY
aa:days before	YJ<CP
aa:de #	0X9TW
aa:de la	]K<>M
aa:de quoi	XMF]<
aa:de visa	FKDHb
aa:dem konto	aKBFB
aa:deposit ¤	6ELNj
aa:desk for	YNY?C
aa:did not	GO=He
aa:direct debit	4j=B@
aa:disappear from	?FNEW
aa:do not	PK3YS
aa:do noth	:K8;l
aa:do the	?LCaR
aa:does not	:NeLN
aa:don't make	gKB]1
aa:done .	^NR<C
aa:door #	HKKCa
aa:door .	DOLLa
aa:dr .	FLGEa
aa:due :	7OONj
aa:due date	_I>>J
aa:e m	;MKOg
aa:each month	_aLO7
aa:easter .	UN=>T
aa:effective date	FL8Lh
aa:ein .	^^7=?
aa:eingegangen .	7LCJh
aa:eingeht .	hI?>:
aa:eingezogen .	S_8B=
aa:el {x}	dF4?H
aa:en #	a>>aA
aa:end of	LKl:4
aa:end on	HM4Mh
aa:ending #	R@ZMI
aa:ending {x}	FN8Mh
aa:ends .	4JU?R
aa:ends on	JN=Me
aa:erhalten sie	@L]KH
aa:et le	[MJ=M
aa:eur #	M@C^I
aa:even if	SO=_:
aa:exist .	;OMNe
aa:expir {x}	KL?Jd
aa:expiration date	FM8Mi
aa:expiry date	DO@Nc
aa:expiry {x}	BOCOf
aa:f #	BJ?Ak
aa:fail .	aI;GK
aa:fail which	ZK]O(
aa:fall away	1LaHR
aa:faute de	XMF]<
aa:fee #	<MMNd
aa:fee :	?GaHI
aa:fee for	8KFKi
aa:fee of	?MKLb
aa:final day	5GZ@T
aa:first come	@MDYQ
aa:first month	CM=Ge
aa:first of	eINO<
aa:first serv	@MDYQ
aa:first three	@L?@d
aa:follow .	WK@ES
aa:for #	>LFfB
aa:for .	8MEYc
aa:for a	=EW=]
aa:for another	;IU<T
aa:for christma	OJ:Bd
aa:for delivery	;KDDf
aa:for free	DL@@b
aa:for good	:LJE^
aa:for next	cLUb.
aa:for one	^K7KN
aa:for sale	9MPB^
aa:for the	Y:H)U
aa:for two	;M@Ef
aa:for you	EG]a2
aa:for your	Q]53X
aa:for {x}	FOKaC
aa:for ¤	l>/I9
aa:forward #	<GHGh
aa:free .	3H5^Y
aa:from #	%=+dY
aa:from the	H=e=F
aa:from then	CKY>N
aa:from your	4>S@a
aa:from {x}	CNbKF
aa:from ¤	8I7Go
aa:full .	9K<Ll
aa:fällig .	tB]<#
aa:gal #	ELMJa
aa:geschlossen .	HM=Ff
aa:get a	8JB<k
aa:get the	5L7>o
aa:get your	AK<aN
aa:getyourguide ticket	BKFBa
aa:give it	8MaZU
aa:give you	7GT6c
aa:go ahead	:a<?S
aa:go on	;JQST
aa:go to	MMR]@
aa:go up	EM9Lg
aa:goes back	UINZ=
aa:goes from	6I:Hl
aa:goes to	fJ+a*
aa:goes up	;NJMg
aa:gone .	;J:hN
aa:gracia .	QC9=Z
aa:gültigkeit .	HJaI@
aa:h #	&E7"~
aa:h .	=E;bH
aa:h à	FMI?g
aa:haben wir	AI:Gd
aa:hall .	9JD;n
aa:has been	(>H6y
aa:has come	=OPEa
aa:has to	cL]B3
aa:have been	VI/PW
aa:have not	aN[I<
aa:have paid	]N<HI
aa:have the	5KBcS
aa:have to	SJ@d=
aa:have your	cK6O@
aa:holiday .	TI<GT
aa:home .	aH=W>
aa:home {x}	HNJIa
aa:hope to	;KGCe
aa:hour ¤	CL<Ni
aa:house is	?NOFX
aa:höhe von	:IKKg
aa:if paid	bMJF?
aa:if that	aMAED
aa:if the	NL7?^
aa:if you	ZENi/
aa:if you're	VI8F[
aa:if your	JNRaA
aa:ignore the	:OKOg
aa:ihr konto	4FBKl
aa:ihrem konto	WY@DF
aa:im vereinsheim	aJJIC
aa:importe :	]:GGJ
aa:in .	PGXZ=
aa:in a	^J8ML
aa:in by	OM=YM
aa:in credit	9JBDi
aa:in der	1F8Li
aa:in full	?DUDU
aa:in höhe	:IKKg
aa:in maine	WNF=N
aa:in on	;OONd
aa:in our	aIRF?
aa:in the	&>OXa
aa:in your	_G+5V
aa:inc .	BLFLg
aa:instead .	;JE:f
aa:instead of	iEKK9
aa:insurance #	a>XE=
aa:internet transfer	AMNOb
aa:is #	bMELB
aa:is cancell	=NFLf
aa:is coming	@Na[>
aa:is enclos	CL?Jd
aa:is gone	7H_WB
aa:is good	IO=Fd
aa:is in	4HV?_
aa:is left	=L[a6
aa:is lost	:MlA6
aa:is no	;L<Bj
aa:is not	VK8>X
aa:is noth	CN@Ma
aa:is now	EJ>Cc
aa:is off	AOa?N
aa:is on	2G5@v
aa:is paid	@LEId
aa:is still	aMRM@
aa:is taken	FJBKa
aa:is the	aHSC<
aa:is void	<NEGe
aa:is your	iI>?G
aa:issu on	NOeO;
aa:ist nicht	<FR^I
aa:it !	fLLI<
aa:it .	T8-Jd
aa:it and	BN;^P
aa:it as	=NDDb
aa:it back	2LRWc
aa:it for	8KUFc
aa:it goes	7HAo>
aa:it in	6N=Xb
aa:it is	<Km<=
aa:it on	XO@GW
aa:it or	AOdJ?
aa:it to	ZLBZ=
aa:it up	8LXER
aa:it was	?LUEP
aa:it's ¤	XKaM<
aa:its last	]LaK<
aa:j #	BLIMa
aa:join fee	=LKGb
aa:keep borrow	JNF@a
aa:keep it	HL3Wa
aa:keep the	ULS]7
aa:keep your	KKP?U
aa:konto .	0EBFp
aa:konto ab	e:IM=
aa:kr #	_=A<G
aa:kr .	YE?BJ
aa:kwh #	?KGMe
aa:l #	JMGEc
aa:las #	0IU6V
aa:last .	[K?FR
aa:last day	WGS>I
aa:last one	SLB=Z
aa:late .	BNHNa
aa:late fee	DCDGa
aa:later .	]K?DM
aa:latest .	aG+;Q
aa:le {x}	IJ26j
aa:leave it	[MC@R
aa:let us	SOC?Y
aa:like to	=NaIB
aa:live in	WNF=N
aa:lock .	_J[B<
aa:longer appli	>NGFc
aa:longer be	?MiK8
aa:longer exist	;OMNe
aa:look at	TMH:Y
aa:lost .	;Ki;9
aa:m #	?IF>m
aa:m .	,C]SM
aa:maine you'll	WNF=N
aa:make sure	ZWKH>
aa:matter goes	eOGD=
aa:may be	fJZ>+
aa:midnight .	ZLaK<
aa:mon {x}	FLMAb
aa:money in	1J@a[
aa:month .	TH?L^
aa:month after	XFcK7
aa:month are	AMBBa
aa:month to	@Ng8=
aa:morn .	>NI@f
aa:must be	=G]9N
aa:must have	[M_W1
aa:möglich .	@J7cL
aa:n #	fJ0FC
aa:n page	/HDGq
aa:need .	8A8Vj
aa:need do	:K8;l
aa:need not	XOJ?O
aa:need to	L9dVB
aa:net pay	2JIMo
aa:new one	>H[CL
aa:new year	KOBMa
aa:niet meer	AGa?K
aa:night at	COGGc
aa:no change	:I>Ag
aa:no charge	CNFJb
aa:no exception	gONK:
aa:no extension	>NZk1
aa:no further	A@_?U
aa:no longer	"Cp4D
aa:no more	]HaK@
aa:no need	a;>YC
aa:noon .	-HaQQ
aa:normal .	ANAFf
aa:not .	7NEAh
aa:not a	iMO@6
aa:not be	&A:bi
aa:not need	6N?Cl
aa:not take	[NF<U
aa:not the	lJWD.
aa:noth .	-J8?q
aa:noth to	4I@iC
aa:now .	2J;Lq
aa:now clos	>NKNa
aa:number #	[MI@L
aa:number .	VL9Aa
aa:number of	<O;Il
aa:of #	]<K8L
aa:of it	RN:K]
aa:of the	VD6XL
aa:of this	<IBJe
aa:of unit	@O<Jh
aa:of your	0Ga5Z
aa:of {x}	jE3ID
aa:of ¤	Ua23I
aa:off .	,BaAj
aa:off your	=NY]@
aa:offer to	WNZQ6
aa:ohne abzug	eLDG:
aa:on .	4C:^[
aa:on a	8NWM^
aa:on date	NOeO;
aa:on file	=OdJ?
aa:on for	?F]ON
aa:on it	@MGGe
aa:on our	<K@Jg
aa:on the	^29"Z
aa:on this	:LA?i
aa:on top	jMHL8
aa:on us	5I9>n
aa:on you	bMXL7
aa:on your	0B@Tm
aa:on {x}	Z?"J[
aa:one .	>K1Kh
aa:one year	aJ2KU
aa:ontvangen .	9HADg
aa:op .	>H_:M
aa:op uw	:IFIe
aa:op {x}	JN=Kc
aa:open .	FG=@d
aa:open again	8M<Hi
aa:open the	PL_D>
aa:or ask	kNIA7
aa:or at	SN^J>
aa:or by	9LHZX
aa:or it	?GC]V
aa:or no	iNGA7
aa:or the	NWQb6
aa:or we	RK3k'
aa:or you'll	:Laa8
aa:or {x}	9LG<n
aa:order the	KNH_=
aa:otherwise we'll	SKaG@
aa:our client	fNZ>3
aa:our standard	LO4Om
aa:out of	@LHBe
aa:over .	@M_a3
aa:over te	dKHA;
aa:over to	6NDIg
aa:p a	aNFLD
aa:p m	>L=eD
aa:page #	O?4;_
aa:paid for	PL7@[
aa:paid in	?JGJe
aa:paid on	=OMMd
aa:paid thank	:NOOe
aa:paid up	aNBKA
aa:paid {x}	9NONh
aa:paid ¤	;LJMg
aa:par #	@_HKD
aa:part of	8M>aN
aa:pass .	LOeM:
aa:pass to	;NXJR
aa:pay #	<F>Gi
aa:pay for	:N<aI
aa:pay in	aM??F
aa:pay noth	=NCDc
aa:pay now	aH;HD
aa:pay the	uI462
aa:pay your	=NIKc
aa:pay ¤	aM@IJ
aa:payable by	bOLN>
aa:payable {x}	:MMLf
aa:payment #	<ILKg
aa:payment .	aC>^>
aa:penalty .	cNIM=
aa:per lastschrift	3nCG4
aa:permitt .	BJA?b
aa:please .	aC+UA
aa:please pay	iMHG8
aa:plus ¤	9NNOh
aa:pm #	:FGTX
aa:pm .	GI2aK
aa:pm and	FN]8I
aa:pm at	ZON^?
aa:pm no	?OMaB
aa:pm or	AOMAf
aa:pm rm	HOI>e
aa:pm upstair	CNM@c
aa:previou balance	=NOOd
aa:price is	<KaNG
aa:purchase upi	CMMNa
aa:questrade inc	DLJNb
aa:r #	QZ5<K
aa:rate .	XLaL8
aa:reach us	DOMIa
aa:reach you	;NCIf
aa:receiv thank	6NNOk
aa:reken .	8IFGg
aa:renew .	CKqH+
aa:renew it	>LHB_
aa:rent :	6MkL7
aa:reopen on	COMHb
aa:report {x}	JHKEa
aa:republic day	JNGKa
aa:result :	9C>Fg
aa:return to	EH;2f
aa:ring us	dOMH=
aa:room #	<I;]W
aa:rs #	@K7Ih
aa:rs .	bMDBA
aa:rt #	ELIJa
aa:runn .	aL=HQ
aa:s ¤	OE>GV
aa:sale .	WL@GQ
aa:se terminant	@_HKD
aa:seat #	BKDbB
aa:see you	<L6?m
aa:sein .	]I]>;
aa:seine gültigkeit	HJaI@
aa:send it	4NGDl
aa:send the	]Ka<7
aa:send you	5N?Ai
aa:serv .	@MDYQ
aa:service code	?MaLI
aa:settl .	;MHKg
aa:sgd #	FKGHa
aa:shall be	KN@aE
aa:shall have	PM>[K
aa:should be	4L>=l
aa:sign .	CMQ>Z
aa:six month	;LY^H
aa:slip .	[NIU@
aa:small busines	AMNOb
aa:so come	9J>Gi
aa:so does	_L[I=
aa:so don't	aIA?C
aa:so ignore	?NANg
aa:so it's	9LBIi
aa:so no	8N:bK
aa:so please	dBe2-
aa:so that	aJ/b0
aa:so the	/G8Yn
aa:so there's	8I@Jn
aa:so we	JODBf
aa:so you	TMC@Z
aa:so you're	?MCHf
aa:sort it	SNU@M
aa:stand .	aKC=K
aa:start {x}	iBCL;
aa:statement .	9LIMd
aa:statt .	CIGBc
aa:stay until	HOBKc
aa:stop .	FNgD8
aa:stop using	>OI]M
aa:stop work	]M^C:
aa:storniert .	@JIJ^
aa:subject to	;K4Bq
aa:suit me	cNJL<
aa:sum :	gJ?F;
aa:sun #	@M@Fj
aa:t #	BHACb
aa:take it	KN7aU
aa:take place	[NF<U
aa:take the	@OWHV
aa:taken .	:GJKi
aa:tax #	4G@El
aa:te maken	dKHA;
aa:tell us	>MRWP
aa:term ends	GM[2f
aa:terminant par	@_HKD
aa:thank .	2MFLp
aa:thank you	F?I;a
aa:that day	JJ<D^
aa:that is	6LTAd
aa:that the	EL]Z>
aa:that there	cJVJ:
aa:that we	OM9f<
aa:that you	8KgJB
aa:that's when	?E9ZZ
aa:the #	nH8C6
aa:the addres	KOAMc
aa:the advance	aKLJA
aa:the amount	aOTN<
aa:the app	BHc>A
aa:the balance	]IX@8
aa:the bill	aNKW<
aa:the book	dM?<E
aa:the card	XMiM3
aa:the clas	<NE^J
aa:the club	4L7_b
aa:the clubhouse	?NK_F
aa:the content	bNJK<
aa:the cost	ZL?9P
aa:the day	bI47X
aa:the desk	1JeDH
aa:the door	ZK3CU
aa:the due	bNFJ?
aa:the end	LKk;5
aa:the fee	ZL<IL
aa:the first	iV0]2
aa:the follow	MKaCE
aa:the full	PL_H@
aa:the gate	1M^DN
aa:the hall	ENHBd
aa:the house	:LK>a
aa:the last	]BA6S
aa:the law	:N<Il
aa:the library	^IA>N
aa:the list	RL89_
aa:the lock	NMcF<
aa:the matter	nMEB3
aa:the money	EKRcD
aa:the morn	DOJAb
aa:the new	AGEIa
aa:the next	:IWUQ
aa:the old	;GWDQ
aa:the paper	cM7:S
aa:the phone	7KiM3
aa:the premium	JN9Ng
aa:the pump	@N?Id
aa:the register	;NdJI
aa:the requirement	@NEJc
aa:the rest	aJ:Z7
aa:the sender	RMG[:
aa:the slip	cMGD@
aa:the sum	aMCM@
aa:the third	>MEMg
aa:the tin	aNKIC
aa:the two	@OR^H
aa:the very	fNLK:
aa:the wait	aM_A8
aa:the weekly	7HVFW
aa:the whole	fJBBA
aa:the {x}	PN>Ka
aa:the ¤	_G7AJ
aa:then .	tEF14
aa:then be	DO:Lh
aa:then it	GNX[9
aa:then on	OIQ?R
aa:then the	-Gi:E
aa:then you	aMfG1
aa:then ¤	G7KLb
aa:there is	QV;SX
aa:there will	:MZGP
aa:there'll be	<MVDX
aa:there's noth	:JDcH
aa:thereafter .	Y_QO7
aa:therm #	GJEJa
aa:this time	FK<Cb
aa:three month	?K;?f
aa:through {x}	7H0Fy
aa:throw in	AKEBd
aa:thru {x}	GLJEd
aa:ticket berlin	BKFBa
aa:till #	6I3eI
aa:till noon	9OHDj
aa:till {x}	5N^JW
aa:time #	FOJMa
aa:time .	YI7NS
aa:time :	:I97r
aa:to #	5D%By
aa:to a	cDF@J
aa:to an	UK_B>
aa:to answer	FNBGa
aa:to avoid	IDbX=
aa:to claim	COIEa
aa:to come	eJLM;
aa:to do	U=5VR
aa:to go	KLeD9
aa:to have	NI]<M
aa:to hold	5MFaQ
aa:to keep	aHk9)
aa:to month	@Ng8:
aa:to noon	?ND=h
aa:to offer	AODaF
aa:to other	gJ>X5
aa:to our	>LF@i
aa:to pay	lB*V=
aa:to say	>NDYX
aa:to school	@L@j7
aa:to see	;O@Ci
aa:to send	^N??K
aa:to sender	EMA:a
aa:to somebody	QOAa?
aa:to stay	XNWS=
aa:to stop	YNV?D
aa:to the	aBXS4
aa:to thursday	CNH@i
aa:to you	UI,.f
aa:to your	+G>@u
aa:to {x}	"F*A~
aa:today .	;KFIh
aa:together with	5eJKN
aa:total #	cE4>R
aa:transfer to	>MMHd
aa:treat as	fME_2
aa:turn up	?NEIb
aa:tussen #	;IA]L
aa:twelve month	JN<Kd
aa:two year	;MSCY
aa:u #	BJC@f
aa:uhr .	AMBHi
aa:um #	<JDBm
aa:under the	>NU@[
aa:unit #	]AC>K
aa:unles the	dJNL9
aa:unles you	&?~@(
aa:unpaid .	>NGLe
aa:unten genannte	cNNN=
aa:until then	>KFJa
aa:until {x}	1G"Ws
aa:up #	HKGb?
aa:up .	DHR@W
aa:up by	DN?Kg
aa:up for	JO=Me
aa:up to	8KLFb
aa:upi #	6JFIo
aa:upstair at	CNKEc
aa:us .	OG;9e
aa:use the	PH:[T
aa:using it	>OI]M
aa:using the	^JB_7
aa:usual .	aDAHD
aa:uur .	:IA:k
aa:uw reken	R?DHT
aa:valid until	LN:Mf
aa:van uw	XaFK=
aa:very latest	fNLK:
aa:visa b	FKCHb
aa:visa card	AKANf
aa:von #	QE;8[
aa:von ihrem	aZEI5
aa:vor .	CKJDa
aa:votre compte	?YJKN
aa:wait list	VNaD9
aa:want .	JM;E[
aa:want a	<NJbT
aa:warm up	JLEe;
aa:was #	KNGLa
aa:was ¤	9KIMk
aa:we are	QL[X:
aa:we can't	FJYg.
aa:we give	GM;aZ
aa:we have	.:6ai
aa:we hope	7F;Bm
aa:we know	NOK^@
aa:we need	eLRC;
aa:we shall	]IT6J
aa:we won't	;KPNa
aa:we'd hate	aMQL@
aa:we'll add	BNFEe
aa:we'll forget	eNNK;
aa:we'll give	7K87p
aa:we'll have	bN=O=
aa:we'll leave	dN>U8
aa:we'll post	eK[?3
aa:we'll put	YIaB9
aa:we'll send	UN@:X
aa:we'll take	7Daa8
aa:we'll throw	GMIEa
aa:weather allow	HL=Hf
aa:weather permitt	>F;>g
aa:week .	6HLEi
aa:well done	DNELa
aa:werden .	<I>]T
aa:when she	<M[KJ
aa:when the	cEL2D
aa:when we	SH:aH
aa:when you	VLH=S
aa:when your	FLbM@
aa:which is	]MXH;
aa:which mean	5NAEi
aa:which the	^M]:2
aa:which we	QLA>Z
aa:will come	TK4Ga
aa:will give	VNZG@
aa:will go	FbBLC
aa:will need	?NqC/
aa:will no	BInI3
aa:will not	E7VVN
aa:will then	>MdJ@
aa:will write	:M8:j
aa:wird die	ALGIc
aa:with a	;b<SP
aa:with all	:I[FS
aa:with dr	DJ=R[
aa:with it	ZJ]B>
aa:with no	GN:Ji
aa:with thank	8KJK_
aa:with the	3GMaK
aa:with this	4C4Aq
aa:with us	FHI5a
aa:with your	OEdEF
aa:withdrawal #	>KKKe
aa:without a	EHF<a
aa:without any	IN@aA
aa:won't be	C8];a
aa:work .	MKA?_
aa:work days	8H:Bi
aa:worth ¤	BNFEh
aa:would be	fK>A>
aa:would suit	iNFE5
aa:write to	:M8:j
aa:year #	8KWaB
aa:year .	4GE?h
aa:year start	cCBOE
aa:you !	FMEJa
aa:you #	CNHBb
aa:you .	k8DC?
aa:you a	BM:<i
aa:you are	II]b<
aa:you asked	:F:Mm
aa:you can't	INgK9
aa:you do	RM9DZ
aa:you don't	7Ha?V
aa:you for	V]Q7B
aa:you get	;N<Kg
aa:you keep	bNVC<
aa:you live	WNF=N
aa:you may	1L]?P
aa:you must	JMkA3
aa:you need	KKR@Z
aa:you on	:McHC
aa:you paid	NL:C[
aa:you pay	YD+AZ
aa:you should	KNdN<
aa:you the	4G5:r
aa:you to	^Jf:2
aa:you want	MMR[;
aa:you were	?L3Gq
aa:you will	4Hr?5
aa:you would	-JW@U
aa:you ¤	)GHGy
aa:you'd like	7LX]>
aa:you'd rather	aLD;N
aa:you'll be	2Jca:
aa:you'll get	GLGKa
aa:you'll need	@MU@R
aa:your #	7MZ@Z
aa:your .	WI5;Q
aa:your account	%YD6h
aa:your bank	(9:Bz
aa:your bill	;M[KP
aa:your card	_]%3N
aa:your current	CM@Od
aa:your deposit	WN;G^
aa:your first	2^.7h
aa:your is	;N>Ij
aa:your last	@JBGb
aa:your licence	ZL^F9
aa:your money	>L]SE
aa:your monthly	<KELg
aa:your name	=N]=T
aa:your new	AN1Dq
aa:your next	8K5Ya
aa:your number	ANdC;
aa:your old	9H^@P
aa:your own	=MOFZ
aa:your phone	SIG@U
aa:your plan	]H:IK
aa:your rent	<a]V7
aa:your seat	@OUMP
aa:your to	9NaKL
aa:zero .	VH9FY
aa:zurück .	5I>fJ
aa:{x} .	gC"IZ
aa:{x} :	ANMMb
aa:{x} as	HOd@@
aa:{x} at	GO@Jf
aa:{x} both	FN6Mm
aa:{x} for	7NIaO
aa:{x} if	jNIA9
aa:{x} is	AOKOc
aa:{x} page	7OONj
aa:{x} total	@L"K~
aa:{x} you	MOgN:
aa:{x} {x}	eGDDA
aa:{x} ⏎	1IAFr
aa:¤ #	WV84Z
aa:¤ .	Oa]C=
aa:¤ pagado	>MMMb
aa:à #	BD90q
aa:überwiesen .	BJFMe
aa:⏎ #	bNW+;
aa:⏎ amount	fGGI<
aa:⏎ net	1KMOo
aa:⏎ no	@@RAa
aa:⏎ paid	IJG;Z
aa:⏎ pay	eLIK;
aa:⏎ result	9C>Fg
aa:⏎ storage	YGZ@C
aa:⏎ total	IG6He
aa:⏎ ¤	nW7;-
b0:!	5BS;e
b0:#	Q827j
b0:.	UOE-W
b0:a	:F:7o
b0:ab	37+>{
b0:about	=?T"b
b0:accident	AC:Cf
b0:account	I64Ag
b0:acompt	lEJI3
b0:added	<D@Af
b0:admitt	@G;Eg
b0:after	M<a-M
b0:again	UDA7a
b0:agm	9E?Ah
b0:am	PIM4V
b0:amount	F;CIa
b0:and	DE"A|
b0:appointment	BIB6h
b0:approv	7D@Fi
b0:around	+=I.s
b0:arriv	;FC@h
b0:arrive	AF:?j
b0:as	@MjD7
b0:assessment	EMIMb
b0:at	7@78u
b0:au	K<E.a
b0:autumn	@KLNc
b0:award	7A48m
b0:b	5EG5c
b0:back	->/At
b0:balance	'8>C~
b0:bank	249:u
b0:be	IBT?R
b0:before	76abI
b0:began	<E@Ef
b0:begin	/?&-~
b0:beginn	L92;c
b0:betaaldatum	[>?DI
b0:between	9JEBn
b0:beyond	9LhB<
b0:bill	ZJ@JK
b0:birth	GLDKf
b0:bis	C-TaG
b0:book	ZJ3;S
b0:born	9@7:o
b0:bought	3A0>u
b0:busines	gNFG;
b0:by	[:Dj:
b0:call	SF=?X
b0:card	/EEKs
b0:cash	;IKMe
b0:ceas	FHbD=
b0:charg	F3:De
b0:charge	9]7DW
b0:check	0@7@p
b0:clas	YGF?T
b0:clean	>JHDb
b0:clear	4@?>l
b0:clos	O3LHT
b0:collect	<?F:k
b0:collection	^W@A;
b0:come	2IR@d
b0:coming	3G>>j
b0:commenc	@B/@o
b0:commencement	HJAHa
b0:complet	HG7Ff
b0:completion	YE=?N
b0:concedida	CIHJa
b0:concert	>JE=h
b0:confidential	AA;<e
b0:contract	HLiJ7
b0:credit	>C>Bg
b0:date	S:B3]
b0:dated	H?86k
b0:day	O*C0c
b0:days	lLKJ4
b0:deadline	Y32QJ
b0:debit	Gp;3'
b0:deduction	]E@FI
b0:del	I8>OW
b0:deliver	>FC9n
b0:delivery	:G;<i
b0:dem	N>T<R
b0:den	R,+.a
b0:deposit	4IBMq
b0:dienstag	_HAS?
b0:discharg	AJ@Ch
b0:dnia	5@]:O
b0:do	GCa0L
b0:dob	=>5<u
b0:done	7A/6r
b0:dtap	CKGIa
b0:du	"8,0~
b0:due	X%"p=
b0:día	B>WFW
b0:effective	(<"8~
b0:einddatum	@El>4
b0:el	G:T8[
b0:em	:EVAW
b0:end	09M7c
b0:ended	5F4Em
b0:ending	Q/Y6M
b0:ends	*5e@I
b0:eur	aFIGA
b0:even	AKF=g
b0:exp	36a4H
b0:expect	^=7BL
b0:expir	-/^+Q
b0:expire	F;j45
b0:expiry	0<i;=
b0:famill	aHILA
b0:fernfest	=?;h8
b0:file	DIIKc
b0:fine	oI>H1
b0:finish	1?a1J
b0:first	F@6Ec
b0:fitt	CJ>Fb
b0:for	Ea">g
b0:freiburg	EJBEa
b0:fri	a9(a9
b0:friday	I=MaM
b0:frist	aBBDD
b0:from	"N#(~
b0:full	7MLKg
b0:fällig	XK=]>
b0:gebühren	a7EED
b0:generat	DKF@a
b0:given	4A45r
b0:gone	7IXDW
b0:grant	7A&;z
b0:hall	>MJ?h
b0:has	@MlH3
b0:hear	YLD[?
b0:held	DLIEb
b0:here	3MI@o
b0:home	DE::g
b0:il	F1TLS
b0:in	_E-2V
b0:inspect	BH?Dd
b0:inspection	ED7aN
b0:install	AG=Ch
b0:instalment	h#:?@
b0:invoice	CCEBf
b0:is	NI49g
b0:issu	.?%=~
b0:it	fE7;B
b0:jusqu'au	M"VOM
b0:kč	cD:C?
b0:l	CLFEe
b0:laps	DGo=1
b0:latest	jF?;<
b0:le	H<MC]
b0:leav	7JHFl
b0:leave	BIKGe
b0:left	JN7Cm
b0:lesson	EHB=c
b0:lift	ANEMb
b0:lodg	8EC>l
b0:m	<?[=K
b0:made	9GA5t
b0:mail	2?//y
b0:mar	4>??k
b0:med	>GTCR
b0:meet	IA;(j
b0:midnight	XG<9V
b0:mon	LC6n7
b0:monday	K=AYS
b0:montenegro	@IJIb
b0:month	>KKA]
b0:mulhearne	BGJJa
b0:net	aJDIB
b0:notice	>G+Es
b0:now	_MIN@
b0:of	:JB)w
b0:off	N?L/W
b0:on	LMM6e
b0:once	DNgB8
b0:one	GD@Ab
b0:op	MCR'Z
b0:open	,BF'z
b0:or	&D(Yt
b0:order	;CDFg
b0:ordinarie	j@KI7
b0:out	M-W'R
b0:over	9>H:e
b0:owing	BHLNa
b0:paid	0:+Gw
b0:part	a78=L
b0:party	5LE?m
b0:pass	:A(7v
b0:past	VGbD:
b0:pay	V?<EP
b0:payable	^617L
b0:payment	SM+8Q
b0:per	1>4Cv
b0:period	HF"E~
b0:plac	CCGDa
b0:plazo	5DGGk
b0:pm	<I^DT
b0:post	:JHFg
b0:prepar	<G=@i
b0:prestaçõ	i?JJ8
b0:print	7B5=l
b0:purchas	@I9Dh
b0:purchase	ALAMd
b0:rate	cC=K@
b0:read	1<V*^
b0:ready	@IHAc
b0:receipt	DIG<d
b0:receiv	"6:6~
b0:record	EJ=Ai
b0:reg	DLFEe
b0:register	6?8,s
b0:registration	7F>Jk
b0:reopen	GE>Eb
b0:repayment	o<@@1
b0:report	HJBCf
b0:request	BGE7g
b0:result	EGDBb
b0:return	=G5VW
b0:rev	GGCCa
b0:review	?E@8l
b0:rond	WB@AT
b0:run	^J=@I
b0:runs	6b;II
b0:sat	J8"eI
b0:saturday	];:WG
b0:say	lHA75
b0:says	1Bf<A
b0:scadenza	CLbI>
b0:schedul	8aAIM
b0:schedule	e?MA?
b0:school	BH:5m
b0:seit	=F=Aj
b0:servic	BC3>m
b0:service	6AOWK
b0:settl	7MJMi
b0:ship	=K<Fi
b0:sign	7F99o
b0:since	)C"2~
b0:so	jE?>D
b0:sonntag	BLCDb
b0:spring	aAIJB
b0:spätesten	EHY:X
b0:start	;6"B~
b0:statement	=;@9r
b0:submitt	FID<d
b0:summe	U>A9S
b0:sun	7A1_O
b0:sunday	h9,HH
b0:taken	@A>?l
b0:teilbetrag	N:BDU
b0:term	aC8>M
b0:terminat	BCj<6
b0:terminer	hDFC7
b0:test	CF):r
b0:than	P@MRJ
b0:that's	oDD4/
b0:the	[<=LN
b0:this	&>0-~
b0:through	"9d4R
b0:thru	05a6N
b0:thu	>HIaF
b0:thur	EB53h
b0:thursday	a=8UD
b0:till	V8Y3J
b0:time	LA33f
b0:to	">y/P
b0:today	GH7Ge
b0:tot	/5J%d
b0:travel	>J[GO
b0:trip	@E9Af
b0:tue	9D:gE
b0:tues	_D7]B
b0:tuesday	FD4cK
b0:uiterlijk	_6HO@
b0:und	NM<La
b0:unpaid	;LNJf
b0:until	?8kKI
b0:up	,B_5^
b0:upto	[Ba;:
b0:us	MF=;a
b0:utbetalinger	5EGDi
b0:utrecht	AE=@d
b0:valid	CH4Bn
b0:validity	>ESAR
b0:van	/C.2~
b0:vashti	fEHI:
b0:versement	<@HGg
b0:vervaldatum	@LTKT
b0:visa	?WFMW
b0:visit	1A94w
b0:vom	:B">~
b0:voor	I@;f;
b0:vóór	B1Vh3
b0:was	7NEEl
b0:wed	Q@4f=
b0:wednesday	WC=YI
b0:weds	SG>aA
b0:when	0@[Ag
b0:year	OFcB@
b0:you	M9)1a
b0:your	MG7=^
b0:zahlungsziel	g>CE:
b0:zaterdag	CID>f
b0:zeitraum	BKKJf
b0:{x}	,8t5P
b0:¤	t?AL/
b1:.	8:dYE
b1::	L7SUK
b1:;	=NGJg
b1:a	%>3Oo
b1:ab	Na1@E
b1:abc	?J*Ft
b1:accept	QDAaA
b1:account	Sb="Q
b1:active	:Ga;H
b1:actual	IMIIa
b1:added	<IEIf
b1:addres	@K6T]
b1:adeyemi	HEKJb
b1:advance	cMJH?
b1:af	BFaEC
b1:after	JJcA>
b1:again	QM*TT
b1:agm	TG=4W
b1:agre	COaLC
b1:agreement	3EO:b
b1:ahead	cJFDC
b1:all	6a8?[
b1:allow	>M:Fi
b1:also	aDX;:
b1:am	>CRQW
b1:amount	a=A@J
b1:and	J;PLS
b1:annual	@IG;f
b1:ante	S9ITE
b1:anyth	>NVFY
b1:appeal	8F@Ja
b1:appear	8M@Cl
b1:appli	@?aRI
b1:application	;I<VW
b1:apply	7J<8n
b1:appointment	AK=Ki
b1:aprè	=KgC:
b1:are	XHNW>
b1:arrear	NEE@Z
b1:arriv	KF2>i
b1:arrive	KA8Ja
b1:as	"@:C~
b1:asked	]L@IM
b1:assessment	SG6LY
b1:at	?>&&y
b1:attend	HMGAa
b1:auction	:L@Ag
b1:aus	7E]IV
b1:auszahlung	6JIKj
b1:automatically	YD9JT
b1:autopay	<bHLC
b1:available	4BJ=b
b1:avant	J3M^G
b1:away	B1M8b
b1:b	/A^'S
b1:back	M<PVF
b1:balance	R;2<Z
b1:bank	V_-@I
b1:bay	GKEc@
b1:bedrag	hC?5?
b1:been	>OMHc
b1:before	SF3QT
b1:befristet	=EU6U
b1:began	@I8Bk
b1:begin	.E)@~
b1:beginnt	DH6Fh
b1:begleichen	eKKF<
b1:bekommen	;MMMe
b1:below	W]FQ7
b1:bescheid	>HFFb
b1:betaal	aFCB?
b1:betal	ALFHd
b1:betalen	bC@>C
b1:betrag	YXFG?
b1:bill	H@J5_
b1:birth	HMDFk
b1:bis	W9RPD
b1:bitte	/I6r5
b1:board	:KAaO
b1:boiler	?I5Bk
b1:book	9>K8m
b1:born	BJ@Fh
b1:both	TIC<[
b1:bought	?J9Lh
b1:break	7KAaM
b1:bridge	BJ9Gg
b1:build	=IDGc
b1:busines	[CO@F
b1:buy	@J?>f
b1:by	^<LHG
b1:c	6I19w
b1:caduca	-@a<K
b1:call	2HR2j
b1:camp	?J@@g
b1:can	]NB[@
b1:canada	OIb?9
b1:cancel	@IZU8
b1:cancell	GL>Gf
b1:cancellation	EH<Cc
b1:card	PJE>Y
b1:cargo	H[?>Q
b1:case	]MZE<
b1:cease	<A[GJ
b1:centre	<LAZR
b1:ceremony	=JA:j
b1:certificate	<AK6]
b1:chang	UIP=M
b1:change	:GUVN
b1:charg	Id1@M
b1:charge	N<I>Z
b1:check	i?E8G
b1:christma	NF;;]
b1:claim	5a5aG
b1:clas	DHa>A
b1:class	?G<@l
b1:clear	fF70M
b1:client	YE=?L
b1:clinic	9FaVJ
b1:clos	8;aHQ
b1:close	CEYi4
b1:club	XC<8T
b1:code	AM6Fm
b1:collect	9f3+V
b1:come	a8"DX
b1:coming	MH=Ca
b1:commenc	BK0Lq
b1:commence	BI-Hq
b1:complaint	@HB@d
b1:complet	5Je<L
b1:complete	<MO?a
b1:compte	Ja?2J
b1:concert	TK>>U
b1:conclud	8FkA:
b1:confirm	BOIk6
b1:constaté	>MIJf
b1:continu	<KR@Z
b1:contract	;LC=d
b1:contribution	<NADe
b1:correct	<JDDc
b1:council	CJ@Ga
b1:counter	EL9aM
b1:coupon	BE7Gf
b1:course	?L[EN
b1:cover	D:Z=Q
b1:coverage	?DFFd
b1:credit	HB46j
b1:cross	ALJJd
b1:cuenta	Wb@A3
b1:current	EMnF4
b1:d	:F_DF
b1:d'expiration	IMaL?
b1:d'ici	fI9Z5
b1:dagteken	AGADe
b1:daily	EK;<f
b1:dan	<GXX<
b1:data	HLBIc
b1:date	PJL?V
b1:dated	EAO<]
b1:datum	>G;@o
b1:days	@<>4i
b1:dd	>H=Ak
b1:de	G?,6m
b1:deadline	P;8m/
b1:deal	=H]CK
b1:debit	PM2PT
b1:decision	<GAVV
b1:declaration	?J1Xe
b1:delinquent	fA8G@
b1:deliver	JJ:UU
b1:delivery	6F>>n
b1:department	?NA]M
b1:deposit	DF@Ba
b1:depot	GNA<d
b1:der	4<b@I
b1:desk	RK@OR
b1:detail	4Iid2
b1:dies	LCh::
b1:diesmal	@ZEJM
b1:direct	CaGB@
b1:disappear	6@aZ?
b1:discharg	aI6<S
b1:discharge	ENEEb
b1:do	aBa44
b1:dob	FIBCe
b1:does	bHA@N
b1:done	9@UYQ
b1:door	SG7F^
b1:dose	7GDVW
b1:down	*AI6j
b1:draw	6K?Cr
b1:driv	=G>XW
b1:drop	NG;c?
b1:dt	dIE@>
b1:du	<ZdA8
b1:due	cKGM:
b1:e	bZ0=C
b1:early	:JAKh
b1:effect	.A^;P
b1:effective	aG6EM
b1:eingegangene	5DIJl
b1:einlösbar	;Ga>I
b1:el	^;N@E
b1:emisión	BIEBb
b1:empiezan	FKABc
b1:employment	DJBIc
b1:empty	NJ;?a
b1:en	O:RAV
b1:end	:Al6A
b1:ended	4EM8b
b1:endet	3;W5S
b1:ends	"<a*Q
b1:energy	aC59I
b1:enrol	?MBQ[
b1:entitl	@L?Je
b1:entre	BMJ=g
b1:entro	[AQa*
b1:entry	6GX@Q
b1:envelope	dLHQ7
b1:er	GC?B_
b1:erfolgt	;KFHe
b1:erlischt	BGgE8
b1:es	^C1AK
b1:estimat	HJBBa
b1:estudio	CIHJa
b1:et	QJ?a@
b1:even	^L@U@
b1:ever	?LZGN
b1:exam	2E;iF
b1:examination	7K5_U
b1:example	AIkG4
b1:exercis	CN@Hb
b1:exigible	fB:H?
b1:exp	6<f=@
b1:expect	jH?B<
b1:expir	?<k2A
b1:expiration	=Fr;0
b1:expire	-:Y]F
b1:expiry	6=g8B
b1:extraction	FLFKa
b1:f	RF9CZ
b1:fall	a:*7K
b1:far	ANfF<
b1:fecha	_?=?H
b1:fee	W?40X
b1:fees	eC8CC
b1:fest	aFKMB
b1:file	1^EAa
b1:filed	:J4fJ
b1:fill	0D;<s
b1:fin	4>X6P
b1:final	T8a:A
b1:findet	GJIEa
b1:finish	"9l1J
b1:first	LY%&[
b1:fitt	N>78a
b1:fixed	-FI9f
b1:flat	<LYCT
b1:fly	GHU9T
b1:flying	VH??S
b1:follow	BB36i
b1:food	<MCEf
b1:for	N4LMS
b1:force	9GY8Q
b1:form	FC.WV
b1:forward	CKLHc
b1:free	V?+Na
b1:frist	aL@GA
b1:from	J=%1n
b1:full	]C4CR
b1:fund	CF[6X
b1:fällig	P1L^>
b1:fälligkeit	^8>>M
b1:gas	WL?IZ
b1:gate	?MKFb
b1:gave	>NGKg
b1:geb	EJBGd
b1:geboren	BG@Fe
b1:geldig	@BNAZ
b1:gilt	9HY:S
b1:given	ZJ9;S
b1:go	a@15V
b1:gone	:FO@a
b1:good	=<]+R
b1:goodbye	6G]CO
b1:got	[N>[;
b1:grace	fGDG3
b1:gst	HNKDa
b1:guarante	<Cc=B
b1:guarantee	KMfJ;
b1:gültig	6?P/^
b1:h	ZK6:S
b1:had	DM=W^
b1:half	XG?;P
b1:hall	CJ?4i
b1:hand	S@?MV
b1:happen	_^DD9
b1:has	'K-a_
b1:hasta	T8LSK
b1:have	tGB-9
b1:hear	@KCYX
b1:held	^H/>O
b1:here	oG>3?
b1:het	=K:YV
b1:him	KJE>[
b1:hire	=LTGU
b1:hold	>E]1P
b1:home	VG3UP
b1:honour	[IU>@
b1:hour	DJQ>Z
b1:house	<M??f
b1:hrs	?IR_D
b1:ihnen	;JCHi
b1:in	M?"Tf
b1:increase	<LJLe
b1:inspection	BK.eH
b1:instalment	LY6DU
b1:insurance	;A@?l
b1:interest	Q@:FY
b1:invoice	"G;D~
b1:is	MG?PW
b1:issu	>G=@p
b1:issue	#EKBh
b1:ist	[;52V
b1:january	=KNEa
b1:join	<IACg
b1:journey	BJ^?M
b1:junta	<IBEf
b1:just	QN/C_
b1:keys	BKeA@
b1:kitchen	=K9S_
b1:know	0JIm:
b1:konto	f<9A=
b1:ksh	lGAI5
b1:kündigung	KK;Je
b1:lady	UM;EU
b1:laps	/>Z:T
b1:lapse	>GWEN
b1:last	MB5Ia
b1:late	DD=@e
b1:later	P?SRE
b1:latest	PJ?[F
b1:le	bB:W@
b1:lease	6>VQO
b1:leav	0I8<w
b1:leave	4BN<g
b1:left	LGe=<
b1:lesson	[JY:D
b1:letter	2F8Qg
b1:library	HNKa@
b1:lieu	=I=1q
b1:lift	;NFHi
b1:like	MNaG?
b1:live	DI<He
b1:loan	HB08i
b1:lock	4ARc:
b1:lodg	KG;^M
b1:lost	>HdGC
b1:läuft	9Aa<I
b1:m	5E[EO
b1:made	;C3Xc
b1:mail	0G0Hp
b1:make	HLCEa
b1:match	:N@Lj
b1:matur	:JeFA
b1:maturity	.EbAG
b1:mean	;MIaX
b1:meet	UB?*Y
b1:member	?Dd9G
b1:met	=L>aH
b1:meter	<BTPQ
b1:midnight	KCc9C
b1:minut	?JBEg
b1:miss	DLDAf
b1:moira	?@L>[
b1:monday	^J==Z
b1:money	^CA0O
b1:month	F0@0m
b1:more	6I]QT
b1:mortgage	?K^EJ
b1:move	TFY2K
b1:moved	7J:Za
b1:mr	eDD>@
b1:must	aM8@G
b1:möglich	=GXQQ
b1:müll	aIJI@
b1:n	bFFJA
b1:nacimiento	FKEDc
b1:name	4ASQ^
b1:nd	FW=CX
b1:need	L:aM:
b1:new	<FXFV
b1:next	]K6UG
b1:nicht	Z@Q=J
b1:night	7H=>j
b1:no	?J=El
b1:noch	1EDP^
b1:noon	LCV]@
b1:not	_E/4d
b1:noth	4LCJl
b1:notic	?GE@e
b1:notice	,BYTT
b1:now	NE>=Z
b1:nur	EM<Cd
b1:nämlich	aL]K:
b1:née	EJCFb
b1:och	>GTCR
b1:of	VD=0a
b1:off	U:dB<
b1:offence	CNFNc
b1:offer	GI8<g
b1:office	QC=]N
b1:officer	ENSb:
b1:on	X<6oB
b1:one	@Y>>_
b1:online	SB4^D
b1:only	3DY6Y
b1:op	1?,dQ
b1:open	SA/I^
b1:opt	GLKGa
b1:order	<OM8a
b1:out	=6f7O
b1:outstand	kJ>A7
b1:over	2+b+V
b1:page	^KEa4
b1:pago	<EAEh
b1:paid	^<Q1E
b1:paiement	bKCJ@
b1:paper	?J;;k
b1:parent	WKB=X
b1:parish	KOLCa
b1:part	aG9BL
b1:parte	<MFJe
b1:partir	CLACb
b1:party	SE;6a
b1:pass	KNBNa
b1:passport	?G6Wa
b1:pay	_U8,M
b1:payable	p<6::
b1:paying	dLB=B
b1:payment	lB1,E
b1:pays	[JC@J
b1:penalty	WMH=Q
b1:pension	;aCJQ
b1:period	0<D=o
b1:periodo	HMKKa
b1:permit	LMaJA
b1:phone	>K>;n
b1:pick	DGGIc
b1:place	2HJ8i
b1:plan	TbdN)
b1:plann	Db9AM
b1:play	7EV;Z
b1:please	WFaB&
b1:point	DL@TX
b1:policy	5@:>m
b1:pool	=DV=W
b1:post	TC13[
b1:postmark	LB@?[
b1:pour	Z@6XA
b1:premis	>L_HF
b1:premium	6L9Gj
b1:prepar	AK@Ef
b1:present	O@?HZ
b1:pric	CNHDb
b1:price	+aN=[
b1:print	ZE//]
b1:produc	DMJNa
b1:property	[@<CV
b1:prélevé	;kCJ6
b1:prélèvement	Z8=DR
b1:public	BNGHa
b1:purchase	;F<Lh
b1:quarter	Q@;=^
b1:quarterly	7;aE]
b1:quimper	FKCFa
b1:quote	d>BEA
b1:r	7?VBc
b1:ran	FM<Hf
b1:rate	JCi:>
b1:raty	iCEA7
b1:rd	TA@DR
b1:read	0B.c[
b1:ready	O?47b
b1:receipt	:I7Oa
b1:receiv	V@7VM
b1:rechnungsdatum	BDACa
b1:record	:E:@j
b1:redeem	CBK7a
b1:refresh	CKf>9
b1:refund	=JEKg
b1:register	6C1a^
b1:registration	=EI<a
b1:releas	QG>FV
b1:reminder	=IGAg
b1:remit	fJCB9
b1:renew	>6U-a
b1:renewal	/A[7Q
b1:rent	W4Y:L
b1:reopen	AM@Dh
b1:repair	8Ga@H
b1:replac	@MbAE
b1:reply	9G;Ib
b1:report	;J8>p
b1:requir	N:e2?
b1:resolv	=NHLe
b1:respond	AI??b
b1:rest	JIP3Z
b1:restart	7JE?m
b1:retir	DJ?Gd
b1:return	4@2aZ
b1:review	1B<Xc
b1:ring	BME;e
b1:road	9HR:_
b1:roof	@LDAd
b1:room	6F9Qj
b1:round	TJD=U
b1:run	TI9F[
b1:runs	"5N*d
b1:s	8I?Yf
b1:sail	ZH=BS
b1:salary	RX9GO
b1:saldo	FIHIa
b1:sale	4G6Dt
b1:same	NOI_:
b1:saving	@A<Di
b1:say	bOXB;
b1:says	?L??d
b1:scadenza	];P>D
b1:scan	=E8Sa
b1:schedul	[P66K
b1:school	6N9dK
b1:season	5CSXO
b1:second	iKGC;
b1:secretary	LMDf9
b1:see	/D;<s
b1:seen	?JBEh
b1:seit	HM?Ia
b1:send	PJ55]
b1:sent	8HB?k
b1:servic	:J8Ua
b1:service	6BNQZ
b1:será	9JS@W
b1:session	M<5^J
b1:set	WE<=S
b1:settl	wJ<8)
b1:settle	[JB?L
b1:settlement	aGDJB
b1:shift	>IT<X
b1:ship	C<?Fd
b1:shoe	;ED]R
b1:shop	DEW>Y
b1:shout	CLCd;
b1:show	@MBKg
b1:shut	D<HR[
b1:side	?MCId
b1:sie	F9>Mb
b1:sign	RD*^P
b1:since	LMEJa
b1:skip	@MESY
b1:slot	<H>Kd
b1:so	W;;]E
b1:soit	jI<:9
b1:sold	;H<=h
b1:somit	MHdA>
b1:souscrit	FMBIa
b1:spent	S@j:.
b1:spätesten	a=OOC
b1:st	BBBFd
b1:staat	7IIGg
b1:stand	NDA9a
b1:start	7V"Ju
b1:statu	FNGMa
b1:stay	3Fi6>
b1:stop	39m(E
b1:store	>NCXY
b1:street	EI:=i
b1:sunday	9MHbM
b1:supper	;D>>i
b1:support	CHBGb
b1:surcharge	aKEH?
b1:surgery	YIC>Q
b1:suspend	?I8Ci
b1:switch	DLDFd
b1:t	AD@Bc
b1:take	eB::H
b1:tank	?H>XT
b1:tard	Q?NQM
b1:tax	JBU:S
b1:tb	BMILb
b1:teacher	AM:aN
b1:tenancy	BEG@a
b1:tenant	<Ia:P
b1:term	CAa4S
b1:termin	YA;?P
b1:termina	LCT:Q
b1:terminat	6Bc;H
b1:terminate	>DgA>
b1:test	,B@[_
b1:th	aKJJC
b1:thank	@ONOa
b1:that	@9LV[
b1:the	L=<"k
b1:them	7DT_D
b1:there	;CK2h
b1:this	dY.N<
b1:three	dBJK?
b1:through	4?b5Q
b1:thursday	BKDCf
b1:ticket	8EgU8
b1:till	MK<aO
b1:time	aU@KB
b1:timetable	GK?Fb
b1:to	H:C>d
b1:took	@G=9g
b1:total	AKLLa
b1:town	OKB?[
b1:train	7HUAS
b1:transfer	H@3@j
b1:transport	AH@Eh
b1:travel	[FO8N
b1:treasurer	kNB=6
b1:treatment	?KTaF
b1:trip	?J6@m
b1:u	6JZDe
b1:uiterlijk	[F<a5
b1:uiterste	X?@DL
b1:unit	6I]<X
b1:unpaid	_D6@K
b1:until	H@NOR
b1:up	H0[JQ
b1:updat	@HNFa
b1:upi	@MFIc
b1:us	a<8YJ
b1:usd	cMNM>
b1:use	+AOAc
b1:used	4Dk8B
b1:v	9C>6k
b1:vacat	9Kg:B
b1:vaccination	:D5V]
b1:valable	;BP8^
b1:valid	;9^*S
b1:validity	BFa@C
b1:validité	>Hf=<
b1:value	0F=aS
b1:vence	IFn=0
b1:vencimiento	a@[<8
b1:verliert	HJaI@
b1:verloopt	<CX=O
b1:vers	9E=WZ
b1:versammlung	HOLAa
b1:versé	?DDDe
b1:vertrag	@FhG;
b1:vertragsende	@GR@S
b1:visa	T@HGT
b1:visit	WA;TP
b1:void	2@l<?
b1:voraussichtlich	:IEJg
b1:vos	N<?<W
b1:voucher	CLCKa
b1:válida	<CiB6
b1:wage	a;6;O
b1:wait	_M8WE
b1:want	_F.OH
b1:war	WG@EQ
b1:ward	=HBBh
b1:warranty	?GhD9
b1:was	4G6=y
b1:wasser	cJHA>
b1:watch	>KP>X
b1:water	@N?Jd
b1:way	=H?Bj
b1:we	?B;8k
b1:we're	5G=9n
b1:wedd	>J>ZQ
b1:week	K=0Dh
b1:when	b]@<6
b1:which	NK7bO
b1:will	VAP8O
b1:window	YG1:X
b1:winter	>JDId
b1:wiped	;H^CK
b1:wir	M-6:d
b1:wird	NSQ4J
b1:with	S<-TV
b1:withdraw	@F<bF
b1:without	fKBB@
b1:wordt	^A:CM
b1:work	0BITa
b1:writ	4LaV4
b1:written	ZI;GO
b1:wrote	CNJNa
b1:wurde	=F=Gi
b1:wypłaty	6EFDj
b1:y	?K?Ai
b1:year	H:<.n
b1:yes	=L;7m
b1:you	_>0;[
b1:your	_BY,D
b1:yourself	iKD>=
b1:zahlbar	M>28]
b1:zahlung	lI<A6
b1:zeitraum	FL=Ke
b1:zone	DNJIb
b1:{x}	9@V8f
b1:¤	pTEA0
b1:échéance	V;Y<F
b1:überweisung	mJ>=0
b2:#	L<JQX
b2:%	:HaEM
b2:.	J?L9[
b2::	53a]O
b2:;	MB4UU
b2:a	S:SIO
b2:ab	;CUHU
b2:abc	HMhM7
b2:abonará	>KGFc
b2:abrechnungszeitraum	IN@Hb
b2:accept	VK?YE
b2:account	FYN<P
b2:admission	AMF@b
b2:admit	;C6Gm
b2:after	gF/6F
b2:again	:OHcC
b2:against	XIaC9
b2:agre	5@P;i
b2:agreement	=JdD@
b2:all	hHK7H
b2:allow	^M6DR
b2:am	6HP^W
b2:amount	[<D6M
b2:and	ZQn54
b2:angebot	?I8Af
b2:annual	+B6aZ
b2:any	6@LcQ
b2:are	V;GGU
b2:arrival	EKD=f
b2:as	EUP>U
b2:asked	IJ=9a
b2:at	M=RFQ
b2:aura	CLJ=e
b2:auto	Q]WJ?
b2:avise	=LCe;
b2:award	bJe@,
b2:b	[>C=R
b2:back	<MDS]
b2:balance	QY8?P
b2:bank	Qc4Y;
b2:bar	;IEHg
b2:be	@JRKZ
b2:becom	aK@MU
b2:bedrag	HB>=b
b2:been	XD4(c
b2:before	W?;9a
b2:begin	aOIMB
b2:bei	TA3<V
b2:being	aJcI4
b2:betrag	ST:<Q
b2:between	=K<Cl
b2:bill	9C5Au
b2:bite	aKMN@
b2:bitte	hF8P2
b2:blood	@K@d?
b2:boiler	R>KLR
b2:bond	]NYC=
b2:booking	GND>e
b2:bought	DM@Jc
b2:box	^=?DL
b2:brandt	DMFLc
b2:buchen	SeBE5
b2:by	PPT#Y
b2:c	BLfH<
b2:calendar	dK?ED
b2:call	DE0aT
b2:came	SI<=[
b2:camp	KNFIa
b2:can	;D0cR
b2:car	GJbCA
b2:card	Q.WLJ
b2:care	JFaCH
b2:carri	<JS:U
b2:case	9K;Xd
b2:cash	CKFAb
b2:certificate	EJaBC
b2:charg	XU8HM
b2:charge	b>KVC
b2:check	0Yj0F
b2:christma	9LFFi
b2:claim	9DG:k
b2:clas	5H_Y?
b2:clear	rJ<;3
b2:clinic	IL=<h
b2:clos	BDD-k
b2:close	jMEB<
b2:club	ALJ?^
b2:code	UIU?H
b2:collect	dX7L;
b2:collection	?D[IX
b2:come	E<K(c
b2:commenc	AKdMC
b2:committee	aJH?F
b2:company	cOLL@
b2:concert	BKDGf
b2:contract	:FW@O
b2:counter	jCEC>
b2:course	=J<Cl
b2:court	GI>WT
b2:cover	5BY7R
b2:current	@>IFd
b2:cut	bK=EI
b2:cycle	AHDLe
b2:dal	BMaIB
b2:das	aFBDE
b2:data	ADK?^
b2:date	U?HJR
b2:day	Q<FOU
b2:days	jBO98
b2:debit	aR5AO
b2:deduction	kDDG8
b2:del	YE,YD
b2:delivery	FJY>T
b2:den	D]c=5
b2:deposit	bDKZ8
b2:des	WJ3=S
b2:description	BDMMb
b2:desk	FNT?X
b2:die	K9-Gh
b2:direct	%I8Rk
b2:discharge	CK:?f
b2:discount	6LaBP
b2:dit	cJMM=
b2:do	RA1WS
b2:document	JKBEc
b2:door	9I7Bo
b2:dose	AI?ZS
b2:down	9NBSa
b2:draw	BL>Dg
b2:drop	3DMXY
b2:du	P@Z;K
b2:due	W8%dA
b2:e	>9VPW
b2:each	H2@Ga
b2:easter	CLGDa
b2:eerste	?MKLb
b2:effective	;HaGF
b2:eight	HLHIa
b2:electricity	;H@a]
b2:end	U=a5E
b2:endet	XFZ@@
b2:enter	AMDCd
b2:es	2FOXQ
b2:est	MH]<I
b2:estimat	>KT]F
b2:euro	BF;Be
b2:even	<LB:g
b2:every	>H9bR
b2:exam	HLHDc
b2:expect	5JS?]
b2:expir	6HnD4
b2:expiration	=EnC4
b2:expiry	<EaBD
b2:extra	j>EV0
b2:facture	BKGFa
b2:fall	aFK:M
b2:fecha	=HEAb
b2:fee	WE;9Q
b2:fell	:MA?h
b2:final	f4+7I
b2:finish	?MC@a
b2:fire	HNIDa
b2:first	SF=KU
b2:fixed	]LeF2
b2:flat	;LW;T
b2:force	<KX?O
b2:form	eMI],
b2:free	.BX0Y
b2:fri	@MH?i
b2:from	T?W]?
b2:full	UM^[6
b2:fund	gHJ@7
b2:für	?JGFb
b2:garage	bHFL@
b2:get	YEJ5W
b2:gets	d=;@H
b2:give	mH=7?
b2:given	HLO:Z
b2:go	W:W)N
b2:goes	M@X0N
b2:good	SHb=?
b2:got	LJB>^
b2:grundsteuer	eGBE<
b2:had	CaC;Q
b2:half	GE8aP
b2:hall	:D5aP
b2:hand	LJ@ZO
b2:has	bO[F:
b2:hauptuntersuchung	<Fb5J
b2:have	;EYVV
b2:haven't	KIP^5
b2:hear	AJA?c
b2:her	UCE4X
b2:het	aC84L
b2:him	?L?aG
b2:hire	3FMJX
b2:his	XB.PS
b2:hold	]F6aK
b2:home	BJF8f
b2:hotel	IIC>a
b2:hour	?L=>h
b2:house	aK:ID
b2:hygienist	@H;[M
b2:i	Ra*BK
b2:i'm	;LEDi
b2:if	a=3a8
b2:ihn	TKaC>
b2:ihnen	BFAGc
b2:ihr	;G3Co
b2:ihre	L<CKY
b2:ihrer	IJ?Fb
b2:im	=HCDe
b2:in	J=YOL
b2:inspection	DJJ?a
b2:insurance	:H=Gi
b2:interest	8H:Im
b2:into	6J9Eq
b2:invoice	V@57T
b2:isn't	dJO6D
b2:issu	KN2Ln
b2:issue	0H,E}
b2:ist	KG]Z;
b2:it	[KR>J
b2:it's	HDg2>
b2:its	J=SHR
b2:jahresbetrag	bGKH>
b2:jour	VJ>DY
b2:k	EMEHc
b2:keep	[L<=Z
b2:kindly	EKHd9
b2:know	EL[X?
b2:konto	@JHLc
b2:kündigung	9KWDV
b2:la	[?>1S
b2:land	;MDHe
b2:landlord	^K:<L
b2:last	D9]"U
b2:late	9E@Gk
b2:lease	W@<<a
b2:leav	IA^a?
b2:leave	R<O7[
b2:ledger	?KHIa
b2:left	9G2Fq
b2:lesson	SH>?T
b2:licens	;J[RG
b2:link	]KLY4
b2:list	DK6^Z
b2:loan	6HWHT
b2:loopt	>DVAR
b2:läuft	LKaJA
b2:machine	AFI<_
b2:made	=MBBj
b2:mail	:Iec,
b2:make	]MB4_
b2:me	oJ6K.
b2:medical	DM:XY
b2:membership	7HbBG
b2:menu	DL=Fg
b2:meter	GJ<>j
b2:mile	=JaFD
b2:minimum	bLfL.
b2:miss	0F=Zb
b2:mon	FL>aQ
b2:money	pK?64
b2:month	La<WL
b2:monthly	f=;8A
b2:mot	>I_:R
b2:move	<IE3i
b2:moved	7KQXP
b2:mr	PA1VU
b2:mrs	7G=Ua
b2:my	_G:QL
b2:n	7I:Bm
b2:name	XJYa5
b2:need	OL8YT
b2:net	_LJ@G
b2:neuer	EJHHa
b2:new	"dU*N
b2:next	YNa]+
b2:nicht	<]a;F
b2:night	<L[^>
b2:no	I@LJV
b2:noch	=Kb9E
b2:nominat	=JKKe
b2:normally	CNBAa
b2:not	A:VDZ
b2:notice	2H[7l
b2:now	_FOQ=
b2:number	]KA2S
b2:of	9JJDf
b2:offer	@H4?n
b2:office	CH8^W
b2:old	QFJ<Z
b2:on	RB7WY
b2:one	a?NCF
b2:online	ZNAU@
b2:only	4HYXK
b2:op	:JDCk
b2:open	7FML^
b2:openstaande	RIF?V
b2:order	-_HLP
b2:original	@LBAe
b2:other	6LC<k
b2:our	Q@PPJ
b2:out	a;M+J
b2:owe	NG>A[
b2:own	AJ@YT
b2:package	TF_I;
b2:paga	fJA><
b2:page	5JDSg
b2:paid	^AQ3G
b2:par	MC;@]
b2:parent	BGX=Z
b2:park	3HBQf
b2:part	QJ8J[
b2:participation	aHILA
b2:pass	DHkH4
b2:passport	=GYQM
b2:past	]J;GQ
b2:pay	Y;6/Z
b2:payable	?LKLa
b2:payer	QG7<W
b2:payment	H[05a
b2:pension	RE7Ca
b2:period	HFR?W
b2:periodo	HNBLd
b2:photo	;J>6l
b2:piano	YH;?P
b2:pick	=F7aU
b2:plac	EK@WS
b2:place	9IaFL
b2:plan	7CGR_
b2:plazo	cNKN=
b2:please	YDO'Z
b2:pls	cMJD?
b2:plus	S?ROH
b2:pm	@MFaM
b2:policy	7AU7T
b2:poll	BLA=g
b2:post	VJ?<U
b2:premium	YLaK<
b2:prend	=DY?K
b2:present	FJgI7
b2:previou	FMBMd
b2:pric	EI6Ck
b2:price	D:LB]
b2:protect	?OgG<
b2:protection	WM[I=
b2:próxima	;DZ=T
b2:put	aNJKA
b2:quarter	>NHOe
b2:quote	=L6Gl
b2:r	T=,5Y
b2:rabi	=EP[H
b2:ran	CK:Jg
b2:rata	cLFF?
b2:read	HNEEb
b2:receipt	<LEQa
b2:receiv	0JLHr
b2:rechnungsbetrag	EEE?a
b2:record	@L9Dk
b2:register	^CXE?
b2:registration	_IeH4
b2:reiseversicherung	>EW?P
b2:relevé	>HICd
b2:remain	IDi=:
b2:ren	ALcH@
b2:renew	>J[AM
b2:renewal	>HO:a
b2:rent	]B7SI
b2:rental	VKaD>
b2:reply	AOGbA
b2:report	CL=UU
b2:request	:MBe=
b2:return	7HWYJ
b2:ring	XL<l3
b2:road	SJP9R
b2:roof	BMW>]
b2:room	VI@=W
b2:rota	:IB8f
b2:round	FJ@RX
b2:rs	cKB<A
b2:run	,@aUM
b2:runs	T;^7C
b2:régler	bE;<H
b2:s	3Cq86
b2:sale	DJ3Do
b2:saw	EL>Hd
b2:say	4J;dU
b2:says	WDG=R
b2:schedule	_BIa5
b2:school	^E7;U
b2:se	.;U2Z
b2:season	4HK7i
b2:second	JB<3d
b2:see	SI8@U
b2:send	[E/AW
b2:sent	CK:YZ
b2:sera	6^85W
b2:seront	:KEBg
b2:service	CBa+X
b2:set	J=CIa
b2:settle	hK<@:
b2:settlement	iMJH7
b2:shall	BAU?S
b2:shar	=K?aM
b2:shed	:N=W_
b2:should	RD43]
b2:show	CNAFh
b2:shut	6KaAG
b2:sign	/G0Ep
b2:sind	]M>@O
b2:so	VI=:U
b2:solde	>JEHb
b2:sort	gNHB;
b2:spend	7FXMQ
b2:st	cCV^4
b2:stand	GKX<W
b2:start	I7^]=
b2:state	AGFId
b2:statement	7JCFr
b2:stay	7H?>g
b2:still	mD7>>
b2:stop	AIaDC
b2:storage	IK@Jc
b2:store	ZLbB7
b2:street	3G8aU
b2:student	;J=Eh
b2:su	YW7BG
b2:subscription	BJfJ:
b2:such	RJ<A]
b2:summer	BL5eD
b2:switch	=HSJT
b2:table	ALIGa
b2:tagen	YK>DQ
b2:take	h9*;T
b2:taken	Na5DS
b2:tax	JBU9O
b2:te	XD?:P
b2:tell	-GRk)
b2:tenancy	HM9Li
b2:tenant	BLU@V
b2:term	=CFV[
b2:terrace	@MK_E
b2:test	6D[>W
b2:text	=I=WT
b2:than	RL9a>
b2:that	LDTe;
b2:their	LH8VY
b2:them	PKS;P
b2:these	XD^L8
b2:they	;Ja?G
b2:this	Y7COP
b2:through	^L?JH
b2:thursday	7KA>l
b2:ticket	BO?Kf
b2:till	UCT:L
b2:time	aGCCI
b2:title	IJFEa
b2:to	J@BVX
b2:top	9ZZAJ
b2:total	2G>Cp
b2:transaction	8K@Cf
b2:travel	@L>Hd
b2:trial	=HHJ]
b2:trip	@K.Ds
b2:truste	=OJEi
b2:turn	<L7<j
b2:two	=AaGX
b2:u	Y>OSC
b2:under	9IVAU
b2:unit	8G5Y]
b2:uns	>Ji>7
b2:until	0GW:R
b2:up	U@M)U
b2:us	1DRAm
b2:use	1Fq1>
b2:used	?MNLZ
b2:uw	4;,Yl
b2:valid	:C[WD
b2:validity	>Aj79
b2:valuation	<H;XS
b2:van	7IfDC
b2:virement	BHGKa
b2:votre	AX32Z
b2:vous	VB9YA
b2:válida	=IDBa
b2:want	SH@RO
b2:was	AD6Gn
b2:we	L=L@Z
b2:we'll	a:M4M
b2:week	^<VV=
b2:went	?C=Fm
b2:were	OF::a
b2:when	XMI?U
b2:which	_E+aF
b2:who	8I<Qd
b2:will	?OQZL
b2:wind	;FYAN
b2:window	TK>IX
b2:wir	KU>DS
b2:wird	0B9Br
b2:with	?;SCa
b2:without	aG<TJ
b2:won't	>MOJ]
b2:work	@ITEY
b2:would	VJA:Y
b2:written	?OaIN
b2:year	?Ca;N
b2:yearly	=JAHg
b2:you	U>HMS
b2:you're	8F;Uh
b2:you've	?Ma[?
b2:your	QJ:@^
b2:zahlung	7LCHi
b2:ziehen	_8JJF
b2:zone	@NDJg
b2:{x}	S;LLQ
b2:¤	OM-5c
b2:ª	<MFJe
b2:à	J;PZH
b2:été	<<7@q
b:#	aCNDO
b:%	Y@P0O
b:?	4K:]a
b:a	KJGaK
b:aa	=FQ?_
b:aan	JH>:a
b:ab	BZ72a
b:abara	COGJc
b:abbonamento	=GV;S
b:abbuchung	l<?D5
b:abc	;H[DL
b:abende	7GA9j
b:able	ML[7K
b:ablesung	EHBFd
b:aboard	GM?cA
b:abonar	aK<?D
b:abonnement	HUR<M
b:about	/=H^Z
b:above	UD]3F
b:abrechnung	:JHHg
b:abrechnungszeitraum	BJ8Co
b:abroad	SC<XU
b:abschlag	SEE@S
b:accept	P;Ya8
b:acces	5Ep66
b:accident	<BBBg
b:accord	CJTb?
b:account	aN:@M
b:accreditation	@LFH]
b:acct	=^CIO
b:ach	5JJMi
b:acompt	lEJI3
b:acquitter	gNEK7
b:acros	hLCJ8
b:actie	=D*<s
b:action	8a=DR
b:active	:Fb;F
b:activity	<H8Dm
b:actual	DKEGj
b:add	VH:SN
b:added	4;28v
b:additional	]I?EN
b:addres	8BKNc
b:adeyemi	Eg9B@
b:admission	OE<9d
b:admit	4?b5I
b:admitt	HCA>g
b:adopt	CMGHa
b:adult	EJ^<R
b:advance	a?3>J
b:af	BFaEC
b:after	SAa0F
b:again	LH"T]
b:against	UH]=C
b:age	>I;@j
b:agm	J@4.f
b:ago	XObF:
b:agre	VTV/H
b:agree	LOGa@
b:agreement	2Dv5A
b:ahead	h@0DF
b:aid	+AXbJ
b:airline	?K@>e
b:airport	@L9Af
b:al	^<DQH
b:alarm	:J?Za
b:all	TRL>P
b:alla	7?b7E
b:alle	<I^>L
b:allen	<_CFK
b:allotment	SH^>C
b:allow	PBW2I
b:allowance	9JCJe
b:along	RED8Y
b:already	9I9Kq
b:als	_DM@G
b:also	N?Ob>
b:ambulance	PG?C]
b:amende	iLFG9
b:amount	cF0-M
b:ams	ENDFf
b:an	A;L_Q
b:and	RBXa=
b:andrea	gH@H;
b:angebot	>I7@g
b:anneli	;D=An
b:announc	DL:Ki
b:annual	S:Ma;
b:annuity	=KTDa
b:anos	>EeC=
b:another	X?aQ=
b:answer	5E1<q
b:ante	P8I[C
b:antiviru	?Ha@H
b:antrag	FN?YU
b:anträge	=MAbA
b:any	K;.cV
b:anyone	HI<cG
b:anyth	fDJX5
b:app	SM<aG
b:appeal	88/pE
b:appear	LK3XS
b:appli	N?OHU
b:applicable	JM;Lg
b:applicant	6J<Al
b:application	HD&Kk
b:apply	EE.Tc
b:appointment	,>HXZ
b:appreciate	]MD;W
b:approv	F>D;d
b:approval	>Ic<C
b:apr	]@9=K
b:aprè	=KgC:
b:apt	@O@Ki
b:arbeiten	@FCGb
b:are	^>PMD
b:around	8>D*u
b:arr	ILBFb
b:arrangement	eIU>=
b:arrear	=751r
b:arriv	JA)6t
b:arrival	:F3aZ
b:arrive	K8N7^
b:as	LJc9J
b:aside	XLJ5P
b:ask	_>?j+
b:asked	U@@([
b:asking	GJ9;c
b:asks	WJU?G
b:assembly	?H=Lc
b:assess	7L>Ho
b:assessment	ND%[V
b:assistant	LO?Nb
b:association	>LMIa
b:assurance	;Hb?B
b:at	a?DTM
b:attend	3H+aZ
b:attorney	JNcM=
b:au	S9PAR
b:auction	6K?Al
b:audition	BLACd
b:auditor's	ML=M_
b:auf	0@]PO
b:aunt	^N:JM
b:aus	4BdGL
b:ausgeführt	AFAEd
b:ausgleich	fKE;C
b:auszahlung	#=48}
b:author	HLE<d
b:authoris	?LdIC
b:authority	XL_M<
b:auto	M^f84
b:automatic	.i3BI
b:automatically	F[.Ga
b:autopay	+nKE>
b:autumn	LCU@R
b:available	E>M:a
b:avant	O4K^F
b:avez	TD3UK
b:avis	CHA?c
b:avise	=LCe;
b:avoid	ZJ77V
b:avon	FJC@a
b:award	I:F,b
b:away	K2PAW
b:b	B3ZXI
b:baby	@@-Hk
b:bachelor	IPGMa
b:back	2:DjR
b:badge	1Ch=G
b:bag	<MTaP
b:bags	EN@Hc
b:bail	8C^:K
b:bakery's	:JDGg
b:balance	_JU-H
b:ballot	0I4hL
b:banco	eMFJ;
b:bank	O[)NT
b:bank's	=G]EJ
b:bar	_E:9K
b:barcode	8N<Dm
b:barrier	@JU@P
b:based	KN<Kb
b:bath	FMaEF
b:bay	:EE_T
b:bean	<H8]S
b:bear	aI?IE
b:beca	CIHJa
b:because	VF]?A
b:bedrag	a86-Q
b:bedroom	ANCLb
b:been	XD:UT
b:bees	NKBh9
b:before	[=OZA
b:befristet	=EU6U
b:began	3A+;{
b:begin	:?@.t
b:beginn	?dE9P
b:beginner	?F?<g
b:begleichen	jID@8
b:behandlung	ALBKh
b:bei	R]@-Q
b:beim	TCG?T
b:being	V:R*R
b:beitrag	@R<Gb
b:beitragsrechnung	@L@=e
b:bekommen	;MMMe
b:bell	aK?7L
b:below	D[9ZI
b:bench	SH?AY
b:benefit	I;_6O
b:bereit	@GDGc
b:berth	jEIC;
b:bescheid	UC4SP
b:best	=GA=d
b:beste	@KWKT
b:bestellen	ENDEa
b:bestätigen	;EPYQ
b:betaal	aFCB?
b:betaald	>ICKd
b:betaaldatum	X:;AN
b:betaalt	dD76B
b:betal	@I@Dc
b:betalen	_?=<G
b:betalplan	gJKJ8
b:betrag	eY/-A
b:between	CI5Jl
b:beyond	2Ka7L
b:bezahlt	:GCKh
b:bezwaar	DK>c=
b:bicycle	8HGZX
b:bien	VG9?Z
b:bike	<=ZaD
b:bill	a=.1]
b:bin	<C[7Y
b:binnen	iK<8<
b:bins	7H<Ho
b:bird	7F4Bm
b:birth	BJ=Du
b:birthday	DG88n
b:bis	K2aaA
b:biscuit's	@GHCb
b:bit	]:cB6
b:bitte	c;"o"
b:bitten	[C:_2
b:block	(B]WL
b:blood	4?0]X
b:blue	@AUTS
b:board	@>+gV
b:boiler	>8M:b
b:bond	I;P@Z
b:bonu	;EPWS
b:book	R=?F^
b:booking	=M<VV
b:bookkeeper	eIHN=
b:booster	9H:eF
b:borehole	UL^@B
b:born	7A2:w
b:borrow	^KUI@
b:both	nD<G>
b:bottl	AK@R_
b:bought	K><3f
b:bowl	MG>A]
b:box	=+VK[
b:boxe	5E<_R
b:brac	>aEIE
b:branch	BB1[_
b:brandt	VJ@EV
b:break	BBNn4
b:breakdown	EMaKC
b:breakfast	VI9SO
b:bremen	BIAFe
b:bridge	:BI>b
b:bring	n;"@J
b:broadband	GVH8Z
b:brought	MG:ZT
b:buchen	ia?E)
b:budget	<K=Hj
b:build	S>V5O
b:builder	OK0=i
b:built	AK:Fi
b:burial	@MdL?
b:burn	HLFHa
b:burst	DOEEe
b:bus	K7I;[
b:busines	ZAJ<N
b:buy	4C+Cs
b:buyer	VB3aK
b:by	_:Bd=
b:cad	CLIMa
b:caduca	-@a<K
b:café	SG?@W
b:cake	KF69c
b:calendar	iH9=@
b:call	Z9RJE
b:calle	6IZ>Q
b:came	IE07n
b:camp	5C5iB
b:can	U88ZU
b:can't	0;lUC
b:canada	JDX6S
b:canal	AKMaA
b:cancel	+FLj9
b:cancell	>FPQX
b:cancellation	DH;Bc
b:cannot	YLa9<
b:cantine	KI=Aa
b:car	:8_GP
b:card	DRa<N
b:care	G@_NH
b:cargará	WW<CG
b:cargo	Lb=9D
b:carnet	=MbZ7
b:carol	BKHCa
b:carpet	@M=R]
b:carri	==EU_
b:carry	PGb;A
b:cars	;I6dJ
b:carte	,?aIP
b:case	OC<Ga
b:cash	o<5"D
b:cashback	:K<Lh
b:cashier	]I98W
b:castle	AJa>M
b:catch	DNFMa
b:ce	?XXZ8
b:ceas	:Cu=+
b:cease	.=u70
b:cemetery	CHE=b
b:cent	>NJHf
b:centrale	>La7I
b:centre	FI4X]
b:ceo	GKFEa
b:ceremony	;F=]Q
b:certifi	WOcI8
b:certificate	"<pJ@
b:certify	:IOAa
b:cessera	?KkA6
b:cette	cDN8C
b:chair	MH9XQ
b:chance	hNIA;
b:chang	;=;eX
b:change	"@Gw@
b:channel	ZE5HV
b:charg	Ll"6S
b:charge	ke2B6
b:charity	=G;Fi
b:che	TB0FZ
b:check	AGR:_
b:chemistry	FNGEc
b:chequ	U]@@E
b:cheque	aQ*DK
b:ches	;GHBa
b:chez	@H3@m
b:child	_D8?N
b:childcare	EMcE?
b:chimney	9MEBi
b:chk	GMGDa
b:choic	<E9i=
b:choir	OBZ9N
b:choos	dKJO>
b:choose	'CLl8
b:chose	aNIKE
b:chosen	aJ9KQ
b:christma	Na,0X
b:church	YK=?L
b:cinco	9Ia=E
b:cineplay	=BUK]
b:cita	<J3Dn
b:citizen	SJ@^D
b:city	HF:Cd
b:claim	0L#cb
b:claimant	HJF>^
b:clas	?9VDV
b:class	]E3<X
b:clean	GCM<^
b:clear	r<:A;
b:clearance	6DD=d
b:clerk	WI@/_
b:client	YB47P
b:clinic	/B?aV
b:clock	EG;_P
b:clos	R6KDY
b:close	M9Ye7
b:cloud	>De=A
b:club	A8ZIV
b:club's	@LZGO
b:clubhouse	TK@EW
b:co	R@PXI
b:coach	UC41Z
b:code	7@POZ
b:colin	EH=:g
b:collect	Rk"[?
b:collection	]]61E
b:college	SFa?E
b:come	ROT;N
b:coming	<@@0l
b:commenc	+=><n
b:commence	7G<=n
b:commencement	:G4Cp
b:comment	5E,u@
b:commission	8BD@h
b:commissioner	MC=aD
b:committee	RE9XM
b:community	@NF_G
b:company	BC33o
b:compensation	8NDIh
b:competition	ALDIa
b:complaint	HF:=d
b:complet	0BV8c
b:complete	PI;aE
b:completion	WC4;Y
b:compte	KZ2QJ
b:compteur	AHACb
b:con	]?N/J
b:concedida	CIHJa
b:concert	:=3"x
b:conclud	5Cp<6
b:conferr	>C;;h
b:confidential	@A:<f
b:confirm	?B"fZ
b:connection	=JGAh
b:consent	=KYWK
b:consular	ZIMX8
b:consultation	PJ4<a
b:consumer	<N@_U
b:contact	CKV_@
b:content	3ER@a
b:continu	<KR@Z
b:continue	UKg?6
b:conto	:E?Gh
b:contract	.>m:J
b:contractor	<I24n
b:contrat	NDM<X
b:contrato	4Gv>*
b:contravention	DNIKb
b:contribute	<L>^N
b:contribution	fA+2R
b:control	<LSIT
b:contrôle	<EY9V
b:convict	ENBHe
b:cook	CG>^J
b:copi	MH:f=
b:copper	aIWa2
b:copy	5ALYV
b:corn	AMHGd
b:corner	SFJ;V
b:corolla	=EQCZ
b:corporate	CFBDa
b:correction	-J;l=
b:cost	YP)OQ
b:cotisation	GI>Ga
b:cough	bNVK:
b:could	jA"DH
b:council	/=Q-m
b:count	a>-KQ
b:counter	a=>];
b:country	ANbEA
b:county	WGA=a
b:coupon	PB"7s
b:courier	5J:>o
b:cours	@MKEd
b:course	+B=Vf
b:court	H9PRQ
b:cover	89n.G
b:coverage	:=iH;
b:crack	PLcE<
b:crat	=L<^L
b:creat	CACBa
b:credit	--K@u
b:cros	@NYFP
b:cross	?KGGh
b:crouch	GIBFb
b:crown	5IZaA
b:cs	BLBGg
b:cuenta	Xa94=
b:cuota	dH89E
b:current	@<d9I
b:customer	L>a@J
b:cut	d;"MO
b:cutt	9OOLh
b:cycle	<D8Gj
b:d	D=[6O
b:d'expiration	;EZBL
b:d'ici	fI9Z5
b:da	i7C/@
b:dacosta	FN9aL
b:dagteken	?D<@j
b:daily	DJ9:i
b:dal	:EU?U
b:damage	8FF^T
b:dan	6DSb5
b:dance	@CAB_
b:dann	=J?^I
b:das	GMJ5a
b:dass	MI>]G
b:dat	YFSQ?
b:data	7@Q6]
b:date	S?I?_
b:dated	IA88n
b:datum	9E6=v
b:daughter	LD7@c
b:day	M9LYN
b:days	cNQ7?
b:dc	aNNH@
b:dd	a=<?[
b:de	W7WDI
b:dead	8Kc:G
b:deadline	^*%f8
b:deal	3:X4Y
b:dear	F<WDV
b:debe	oJ=64
b:debit	[y"=(
b:debt	fK7>E
b:dec	BK@Ai
b:deceas	8H>Dj
b:december	RL<IW
b:decide	BK6;f
b:decision	*D6Kj
b:declan	WLM9V
b:declaration	9IMaM
b:deduct	Uk=D7
b:deduction	b:.4I
b:deed	2E?Ik
b:defence	9I5R^
b:defendant	5H>8o
b:degree	;E4[_
b:dein	@LADa
b:del	K*JUP
b:delinquent	h>5?A
b:deliver	1<-Wa
b:deliveri	>LCHe
b:delivery	/<G+t
b:delle	S@=CV
b:dem	L8J7[
b:demand	]D=?N
b:demande	<J62p
b:denpasar	FMF7g
b:dental	DG;Am
b:dep	EDGKc
b:depart	AN?El
b:department	8C6Rc
b:departure	<F7:l
b:deposit	c<69Q
b:depot	?M?VZ
b:derrama	hIIE9
b:des	E6RRT
b:description	7AFJn
b:detail	A>UaI
b:deux	[Ka@8
b:development	>IXEU
b:devez	oM>D0
b:devic	<FOBY
b:device	<>^OL
b:devolución	-C6aU
b:di	Z?]3A
b:diary	>O;a]
b:did	,K4Aw
b:didn't	;L;Ai
b:died	EMFGb
b:dienstag	_HAS?
b:dient	bKC;D
b:dies	JBkL5
b:diesmal	9aDIH
b:difference	N]@?K
b:digital	DK?Ce
b:dinner	>B=W[
b:direct	"a*Gd
b:directly	BNFJc
b:disappear	2<dY>
b:disc	GKeE<
b:discharg	aE/7a
b:discharge	XE/IX
b:disclosure	BLCJc
b:disconnect	?HVKP
b:disconnection	kNHH6
b:discount	a?D3R
b:dishwasher	>JBAe
b:disposez	[?@Z>
b:disregard	-LH@t
b:district	7J;1q
b:dit	TC@8W
b:dividend	'I@?y
b:diwali	;K>fC
b:dnia	5@]:O
b:do	b5V[,
b:dob	9=/8~
b:doc	>NHLd
b:doctor	@L=Di
b:document	5C<^W
b:does	aHH@J
b:doesn't	eN@c0
b:dollar	eD++R
b:domain	?IY?R
b:don't	%EbGg
b:donation	?DA7k
b:done	=9KJa
b:door	J=I,a
b:dos	kNEA6
b:dose	';5aY
b:double	.?+a[
b:down	P>LBX
b:download	>M_]2
b:dr	=B1/q
b:draft	UA2OO
b:draw	M=GOW
b:drawn	e><H@
b:drink	:LP>a
b:driv	2ENaS
b:drive	4B]IN
b:driver	DJ>[]
b:drop	V6>aC
b:dt	aC?:L
b:dtap	CKGIa
b:du	?DMNa
b:due	a68g8
b:dues	W^53G
b:duty	aF@=O
b:décembre	@KAaL
b:déposer	WM?ZE
b:día	@;a?N
b:dû	aLINA
b:dürfen	aMNO?
b:e	TOaI8
b:each	Ua*VF
b:earlier	>JUUP
b:earliest	4H4Ya
b:early	#C6Dw
b:earn	5HD=i
b:east	UKG@R
b:easter	*HR_Y
b:easypayment	eKMO<
b:eat	@J<;h
b:edition	AEDEd
b:ee	AFB=g
b:eee	HMHFa
b:eerste	>LJLd
b:effect	@=a.O
b:effective	H==9f
b:effectué	<I=@h
b:eft	QF?9Z
b:eight	PG9<a
b:ein	ZTZV/
b:einddatum	>?p=/
b:eine	ZBY:C
b:einen	WJ>JZ
b:einer	aJX;9
b:eingegangene	5DIJl
b:einlösbar	;G_>M
b:einspruch	BKAf:
b:el	U5OBR
b:election	6HM:a
b:electric	UJH>T
b:electrical	DKV>V
b:electricity	3B^QL
b:eleven	@KNGX
b:elle	8WN=V
b:elternabend	=GAWS
b:em	:EVAW
b:email	8HUaI
b:embassy	RJC:[
b:emisión	?FB@b
b:empiezan	FKABc
b:employee	DMKMa
b:employer	%E46~
b:employment	;ESAX
b:en	HJEfF
b:enclos	DK/]Q
b:end	F8h2D
b:ende	O?^<A
b:ended	:AH5f
b:endet	H1cM>
b:ending	JEd8F
b:ends	-5n2G
b:energy	_?@5M
b:engag	?LXFP
b:engineer	/B?Vb
b:enjoy	-Fa6^
b:enrol	LK=PU
b:enter	7HLYW
b:entgelt	=IDLe
b:entitl	7HTBc
b:entre	8J<UZ
b:entri	nKM74
b:entro	c@N_&
b:entry	W@_I>
b:envelop	QL>;a
b:envelope	rK?B/
b:er	S@MVJ
b:erfolgt	:KEGg
b:erhalten	2>:<m
b:erlischt	BGgE8
b:error	YNG[:
b:es	D:_JI
b:essensgeld	?aGDG
b:est	Q;KIU
b:estate	II=>^
b:estimat	3BBZZ
b:estimate	;I0<r
b:estudio	CIHJa
b:et	6=;jN
b:eur	n<,#A
b:euro	RZ)0V
b:eve	UMD@Q
b:even	Y=N@Q
b:evening	ANGaE
b:event	?JP_H
b:ever	?LZFO
b:every	W<=MU
b:everybody	XJ=>S
b:everyone	LH7:e
b:everyth	YI69_
b:ex	5F:?m
b:exam	C@-eI
b:examination	ED+dN
b:example	6Co=6
b:exces	_I7EM
b:exchang	>F7Bi
b:exchange	8H1>q
b:exclusive	=NO=a
b:execut	CIABa
b:executor	PL?BW
b:exemption	;GgK=
b:exercis	7I5Am
b:exhibit	=H:@k
b:exhibition	:H.>u
b:exigible	hA:G<
b:exit	>MAYR
b:exp	(.l.@
b:expect	L77"g
b:expens	>JLMc
b:expir	34p*A
b:expiration	-:x1/
b:expire	60mS7
b:expiry	"7~/)
b:export	CLBLa
b:expres	FKGHa
b:extend	RD[5F
b:extension	[N>LT
b:extinguisher	FNcJ<
b:extra	S8PTJ
b:extraction	FLFKa
b:eye	=H0eW
b:f	X=T5K
b:faciliti	@LL;b
b:factory	7KdAD
b:factura	7K@bH
b:facturación	ALCGc
b:facture	H@*6j
b:factuur	EKDJb
b:factuurdatum	=@@Be
b:fahrzeug	?IT8Z
b:fail	2I:Du
b:fair	OG5VY
b:faire	aHW;9
b:fait	=E78m
b:faktura	>I<Aj
b:fall	e8R,B
b:famill	aHILA
b:family	NAR9W
b:fancy	]N;SP
b:far	8Kb?Q
b:fare	HGX3T
b:farmer	RF;@T
b:faro	IM?Df
b:fast	7I9aa
b:father	ALIMb
b:favour	ZKX;P
b:favourite	>GIA^
b:fax	;MG>j
b:february	eHS8;
b:fecha	SJ2RS
b:fed	=KEJg
b:fee	oG(*J
b:feed	bK?GA
b:fees	~<A%)
b:fell	8EL:i
b:fence	8F::k
b:fermée	FDCIa
b:fernfest	=?;h8
b:ferry	SK6;c
b:festival	MK;Fd
b:fetch	<DYbD
b:few	?LNE^
b:fibre	aB;BV
b:field	8L]=N
b:fifty	GMcM>
b:figur	@HHVa
b:figure	X];DF
b:file	4REfS
b:filed	4HMaL
b:filing	ID3i9
b:fill	NA3aJ
b:film	8J>>k
b:fin	D5URI
b:final	cKL@B
b:finance	OC?Da
b:financial	=JNOa
b:finanzreport	EKDLa
b:find	DHU@a
b:findet	CIGBc
b:fine	i@&)D
b:fingerprint	5M=eK
b:finish	26m"N
b:fire	>Ff7F
b:firm	OEE=X
b:first	[T.7U
b:fiscal	AM@Jf
b:fish	RJgO8
b:fit	VI[;E
b:fitt	K<*/j
b:fitter	OK:Ba
b:fix	aGi7)
b:fixed	A?m2A
b:flat	<?VRS
b:flight	5H/4|
b:floor	;H1Jm
b:flower	AM9aV
b:flu	;L7dR
b:fly	6BV[M
b:flyer	>L@De
b:flying	YG<<S
b:follow	S?&L[
b:food	6FFPh
b:force	/D^/Q
b:forecast	XK=CQ
b:forget	0JR6m
b:form	5@,pJ
b:fortnight	Ta6ID
b:forward	EG9aJ
b:found	]B3=R
b:four	L<RBT
b:fr	>JBcA
b:frai	DF;[U
b:fram	7C_=I
b:frame	FLiI9
b:free	/>QJa
b:freeze	OJ?Ma
b:freiburg	EIAEa
b:fresh	?FX@W
b:fri	Z:'a=
b:friday	L7MVQ
b:friend	9Hh7H
b:frist	f>R;8
b:from	VM<:a
b:front	aIE:P
b:fuel	LHK9W
b:full	g/Y6A
b:fully	6L[EP
b:fund	V6W%P
b:funeral	@D=;h
b:further	SB9QT
b:fällig	a,Ed0
b:fälligkeit	]4::N
b:für	WEQ<N
b:g	GAX6U
b:gala	MKA@a
b:galette	FNJGa
b:game	6JABl
b:gaps	?NCFc
b:garage	WAN4P
b:garanti	9E]EN
b:garantie	0?|0%
b:garantía	4Lp:0
b:garden	5:E,k
b:gas	?EIL_
b:gate	CC_)S
b:gave	;B]1V
b:gaz	COINa
b:gb	>Eo;6
b:gbp	<NCFe
b:geb	EJAFe
b:geboren	>C;@l
b:gebühren	_8DEE
b:geld	g=3@A
b:geldig	<<Z9P
b:generat	BJD>c
b:get	a?FIN
b:gets	u3N02
b:gett	:BDaS
b:gibt	>K8Sa
b:gift	;Y%+k
b:gilt	RBY3L
b:girl	GIB=c
b:give	]<TM@
b:given	V=K"Z
b:giving	;HS;X
b:glas	FJ_@C
b:go	WPH;Q
b:goes	N3D"b
b:going	N;P:W
b:gold	=KN@Y
b:gone	'Aa3T
b:good	@<b?I
b:goodbye	2F[AT
b:got	G6MTW
b:gp	HMBCc
b:graag	cE7[6
b:grace	vC>8'
b:grand	GNIDa
b:grant	08a+Z
b:gras	KM?A[
b:grateful	jMG?8
b:gravel	SI>AT
b:great	?LACf
b:green	8H^WE
b:gros	8F;Hk
b:ground	Y]4=H
b:group	:JK=a
b:grundabgabenbescheid	aKKLB
b:grundsteuer	eGBE<
b:gst	7JA<r
b:guarante	*@u03
b:guarantee	.?x90
b:guest	9IB<m
b:guilt	aNGGB
b:guitar	NN@I[
b:guthaben	3DAHl
b:gutschrift	8D??j
b:gym	?U]ED
b:générale	FH=<d
b:gültig	1=Z,V
b:haben	FDT8X
b:had	&W+Jx
b:half	u<*EA
b:hall	E=MI[
b:hamburg	EM@Be
b:hammer	<JGLc
b:hamper	1a>Ca
b:hand	P:BPV
b:happen	i]<A2
b:harbour	U7S8R
b:harbourmaster	UKH@T
b:hard	@N=Ei
b:harold	@JFH_
b:harvest	6??:m
b:hasn't	lL81L
b:hasta	S6TQF
b:hauptuntersuchung	6Ei.C
b:have	S=P]B
b:haven't	KAgG=
b:having	SJBa@
b:he	WC,HU
b:he'll	GH[4S
b:he's	gI?U:
b:head	QGD8]
b:health	+TCgM
b:hear	A>5dS
b:heard	8KXAT
b:heat	XCJ7Q
b:heater	>^DGS
b:hector	=KHLe
b:hedge	8C4Re
b:heeft	BDL<[
b:held	V?%Fa
b:hello	*GcAT
b:help	cDE9F
b:her	O:1Bk
b:here	^CH>N
b:here's	BaCJO
b:hereby	JJa?K
b:heritage	:HY;[
b:het	W3;NQ
b:hexavalent	<EE=k
b:hi	J8QSQ
b:hiermit	TG8[L
b:hill	=KAAg
b:him	DB:T]
b:hire	X7W.E
b:his	F>LYQ
b:history	9C@Bm
b:hiya	5DM<b
b:hm	]L>CJ
b:hold	R:aT;
b:holiday	]J)-[
b:holli	EN@Mc
b:home	<?>Ij
b:honour	PG^7C
b:hope	RL:5]
b:hospice	KE=]L
b:hospital	aDa2?
b:host	HIC;c
b:hot	=BW?R
b:hotel	a:+TM
b:hour	2D4Ms
b:house	S@a?G
b:how	?LNZO
b:hrs	:GX^E
b:hurry	YC=;]
b:hut	ULX:K
b:huurcontract	AIeB>
b:hygienist	@H;[M
b:i	MP98c
b:i'd	yI7J&
b:i'll	N@02a
b:i'm	#G13~
b:i've	UK4=a
b:ich	gD1JB
b:id	:HIaP
b:ie	>D>Ag
b:if	S?FeA
b:ignore	"G77~
b:ihn	]UY89
b:ihnen	B;0:l
b:ihr	"4pAE
b:ihre	H%fJI
b:ihrer	AGY@Q
b:ii	CK;Bf
b:il	I1TGT
b:ill	6MHXZ
b:im	RE>@V
b:immer	UY?BH
b:importe	P_;4O
b:impos	@H@Ae
b:in	W=FYO
b:inc	BGCCd
b:inception	UF9A_
b:includ	M9NMO
b:increase	6G>In
b:indemnison	:LLMf
b:indemnity	LLcK;
b:inform	7MMXZ
b:information	<^b;;
b:ingresaremo	5MJCl
b:inscription	?HLB^
b:inspect	7D3?r
b:inspection	'7XJ[
b:install	<E4Bp
b:installment	U67HS
b:instalment	kS&3@
b:instead	=J.aa
b:insur	=BW6T
b:insurance	":q1J
b:insurer	1FL4p
b:intend	5NTHf
b:interest	U7H2X
b:internet	<GD?i
b:interview	;G,_T
b:into	B9<Jj
b:introductory	4EhC@
b:inv	;H@El
b:invit	@J:WY
b:invitation	BK5Tj
b:invoic	YL>?Q
b:invoice	O<)2e
b:inès	DJEIa
b:ip	CLMOa
b:is	YJU:N
b:isn't	cCRC?
b:issu	%BM1w
b:issue	E@L1a
b:ist	V5SUB
b:it	cAXN:
b:it'll	1aLPR
b:it's	Q=dY1
b:item	:@9jE
b:its	3OV5a
b:itself	T[<IM
b:jab	=IB[Z
b:jahr	YSY9>
b:jahresbeitrag	Pj<>4
b:jahresbetrag	bGKH>
b:jan	WC??T
b:january	Q<@NW
b:je	L9ZTC
b:jo	CBN;]
b:joan	RH>[I
b:job	9IUAa
b:john	FNFMb
b:join	?A).u
b:jonna	]K[F?
b:joseph	;L@U]
b:jour	YC;:Y
b:journey	>I^VD
b:judg	CLDDf
b:judge	YI8=S
b:judgment	:LFJi
b:jullie	<FQVN
b:jun	bA?AE
b:junior	cFAAA
b:junta	QD?BZ
b:juror	>KABg
b:jury	:EP9b
b:k	KAa5L
b:kan	;E8g?
b:kann	DJBd:
b:karim	WK=IZ
b:karte	CI8Eh
b:kassel	EFCEa
b:kassenzeichen	aKKLB
b:kaution	ZF;?M
b:kayak	;IUFY
b:keep	f:WC;
b:keeper	WL@KW
b:kept	JG7U]
b:kerb	AJ_a8
b:kes	cE<DB
b:kestrel	?I>R_
b:kettle	?K8aL
b:key	QEaJ?
b:keys	EClN7
b:kick	[E>@V
b:kids	LA@A]
b:kindly	i@Ka,
b:kitchen	?FG_N
b:kl	VH9BT
b:klasse	@H6YU
b:km	BNHLc
b:knock	aH7CJ
b:know	0D_f6
b:known	>MaKI
b:kommt	:>99m
b:komt	]J9WC
b:konto	a97?C
b:kontoauszug	CHFHa
b:kosten	aNHD@
b:kr	aI>GG
b:krijgt	9G;Bi
b:kropp	gH@H;
b:ksh	aD51K
b:kundennummer	BIAHc
b:kunt	aKBDH
b:kwh	6E_HO
b:kx	@KLG]
b:können	8IeW4
b:kündigung	3Fe:F
b:kč	cD:C?
b:l'échéance	ZJ?IN
b:la	TAS;T
b:laat	;J@f=
b:laatste	EMCEa
b:labour	3Cc3L
b:lady	YM;CR
b:lake	BM?Bd
b:lamb	aK8?U
b:lamp	:I8XY
b:land	PC+Jc
b:landlord	Q;11e
b:lane	JB@6f
b:lantern	BK@Cc
b:laps	19p-@
b:lapse	8Bg<>
b:laptop	bIQH>
b:las	1G,Za
b:last	HHc@G
b:lastschrift	9aDDT
b:late	Y8?"V
b:later	a7NU8
b:latest	n@4P5
b:launch	?G5Dm
b:law	WLI>S
b:lawyer's	IJ;@c
b:lbs	FLEFc
b:le	F:MCa
b:leaflet	FL9If
b:league	?KCDf
b:leak	9JUE^
b:learn	=N:aI
b:lease	<MeJB
b:leav	J5BM^
b:leave	DTSc?
b:lectur	>JIJd
b:ledger	aJ=DK
b:leed	CL<Fi
b:left	I>_<M
b:leistungsdatum	=FAHg
b:lent	>M=Gi
b:les	WA*EV
b:less	aK:WH
b:lesson	H:F[S
b:let	F>]e.
b:let's	lIA66
b:lets	9LmA7
b:lettre	<Li:9
b:letzte	cC>CC
b:letzter	a;I;<
b:level	DI^?K
b:levy	lD5>>
b:lhr	CH<m4
b:library	5@KWa
b:lic	GNALc
b:licence	,>x%;
b:licens	7H^OG
b:lieu	:G9TZ
b:life	NLa[5
b:lift	T@7/c
b:light	aA<JT
b:ligne	W=6TQ
b:like	pEFX*
b:likely	?MGLd
b:limit	H=I8_
b:limite	l@N?1
b:line	+=Z7U
b:lis	CH<m4
b:list	+==^a
b:listen	BO;bD
b:litr	8NE5n
b:little	:EV5d
b:live	J@N9Y
b:load	I@D3f
b:loan	cC?OF
b:location	aFYI:
b:lock	"9[c@
b:locker	.C_NP
b:lodg	@5FaU
b:lodge	YI5[M
b:logg	;I6Hi
b:longer	OEaI@
b:look	:90ab
b:loopt	6>[1O
b:lorry	LFT<U
b:los	@J;?h
b:loss	8IKCe
b:lost	RAT<N
b:lot	eF3<F
b:love	ZK>Z@
b:lovely	JOIe;
b:low	@LQAZ
b:lower	BMeA@
b:loyalty	CE6:l
b:loyer	aT<BE
b:ltd	KN=Ff
b:lucky	7J>Dj
b:lump	ZH:IP
b:luna	DMbK;
b:lunch	;F?Dh
b:läuft	2=i7=
b:límite	eBAC=
b:m	B8d,K
b:maak	^JAV;
b:machine	;EHK]
b:madame	FJAHa
b:made	=?8Qj
b:mahnung	CK@Hd
b:mail	=8JS[
b:main	?N@Be
b:maintenance	W?8CT
b:mairie	^C@BN
b:make	g<>HB
b:maken	GI?aQ
b:man	WG=:R
b:management	UE>UO
b:manager	=EUBX
b:mandate	6??Vf
b:manufacturer's	HK@Jd
b:mar	T=:>W
b:margaret	VFc8?
b:marina	<HRCU
b:marine	AMCHf
b:mark	CGB<h
b:market	TI[@F
b:marri	=D<9i
b:mars	YF;@R
b:mart	CK?=i
b:match	9H:8t
b:maternity	;JQJ_
b:math	9JO>a
b:matrícula	gF?0H
b:mattres	;J:=h
b:matur	NB[<K
b:maturity	?8k4=
b:max	ALEIe
b:may	F=NaK
b:me	b>%NK
b:meal	[JN[<
b:mean	aUaX&
b:med	>GTCR
b:medical	1COlA
b:meet	K<*Oa
b:member	aUO5I
b:membership	"<k/F
b:mend	AMU?X
b:menu	4@4Sl
b:merci	^E5f,
b:met	B=LTV
b:meter	3@>Hl
b:mi	M@82^
b:mid	JOCIc
b:midnight	R?^1G
b:miete	gY9E1
b:might	bJA=J
b:mile	7@aCK
b:milk	7IBGh
b:mill	UDG;X
b:mine	?MEaD
b:mini	BJCMe
b:minimum	IEpC<
b:minorée	eNJI<
b:minut	3B5Vc
b:minute	:L>T[
b:mir	^J?Y7
b:mise	;E<?l
b:miss	l<2HC
b:mit	(X_WB
b:mm	HMBGa
b:mobile	G9T9a
b:module	<I=bE
b:moet	aH8Y9
b:moira	?@L>[
b:mois	;I]a@
b:mon	N@+lD
b:monday	O<4T]
b:money	{9."?
b:montant	4nDE<
b:montenegro	@IJIb
b:month	O^[A>
b:month's	U;6=b
b:monthly	aNO0?
b:more	1B]Ia
b:mortgage	P:L/V
b:most	DM>^M
b:mot	-@p,H
b:motion	=JAbI
b:motor	.FYDR
b:motorway	9]QHQ
b:move	7=E^X
b:moved	%@6Yk
b:mr	S:,WY
b:mrs	K=7Ae
b:much	8IUZP
b:mulhearne	>D8El
b:multa	YJ>=S
b:mum	@GDFc
b:museum	7HGJb
b:muss	[C^8>
b:must	a<ZR9
b:mutual	@LWLS
b:mv	JNALa
b:my	Q=DNV
b:möchten	JKV[6
b:möglich	=GXQQ
b:müll	aIJI@
b:müssen	S^GI;
b:n	Y=R5M
b:n'est	aJVD7
b:na	REa@:
b:nach	S?]U<
b:nacimiento	FKEDc
b:name	47FhQ
b:named	eMG<@
b:namely	bNJI@
b:national	?LFEb
b:natural	DMiA8
b:nature	BJEIa
b:nct	ENcH>
b:nd	Ga:JS
b:ne	%C_5]
b:near	DM<Ce
b:nearly	;KaKJ
b:need	b9Ld,
b:needn't	6L>Bk
b:neft	BLKKa
b:neighbour	7L:@m
b:neighbour's	EK1Co
b:net	a=7:L
b:nets	UH:?U
b:netto	cKCH>
b:neue	WIXN;
b:neuer	EJHHa
b:neuter	EL@^G
b:new	5Y@La
b:niet	7Ka<X
b:night	Q@<LX
b:nine	FF:Dc
b:no	@8BLh
b:noch	D@[AN
b:nog	NHU<Q
b:nominat	;JIKg
b:nomination	2H<eF
b:non	PG9@]
b:noon	WBP[;
b:normal	PDT7a
b:normally	:K8;l
b:northbound	INHGa
b:nos	?J;?h
b:not	M9TNQ
b:nota	EM=Dg
b:note	F>>-g
b:noth	A<F&i
b:notic	=Fe<P
b:notice	5=UKa
b:notre	[H_C9
b:nov	DLDJb
b:november	CNGHc
b:now	X<N@L
b:nr	4DYCU
b:number	X:F_C
b:nur	6?T._
b:nurs	^NQE>
b:nurse	:IGIa
b:ny	fDMJ<
b:nächste	8<T^B
b:nämlich	aL]K:
b:née	EJCFb
b:o	CBL6a
b:oa	BMJKc
b:objection	*J6x2
b:oblig	GNB@]
b:obra	>N]CI
b:occupy	FNbI@
b:och	>GTCR
b:ochoa	ZL5GT
b:oder	_KB[7
b:oduya	BMXb>
b:off	PI[?J
b:offence	4H8Av
b:offer	&@#O~
b:offert	WE4:Z
b:office	S>2bO
b:officer	7KLaN
b:offre	9F9Bj
b:ohne	]FV8D
b:oil	OF<XQ
b:old	-:M9i
b:olmo	?MTFQ
b:oluwaseun	FF?Bc
b:once	aFZN;
b:one	fFT<A
b:one's	5E><r
b:online	W9?b@
b:only	>;[TN
b:op	H@QCY
b:open	>>:Xd
b:openstaande	RIF?V
b:operation	NJ=Q[
b:opt	9F8g>
b:optician	FNaFE
b:option	NN=WS
b:or	Z>HFR
b:orchard	=LICh
b:order	JQ>5c
b:ordinarie	j@KI7
b:ordinary	8H9<q
b:organ	HJ@@e
b:original	6I:Sg
b:originally	9KJJe
b:orlando	INXa8
b:other	O>RKM
b:otherwise	__]9+
b:ou	RM@a4
b:our	J?"<~
b:ours	<GPAa
b:out	8Q_HM
b:outage	DJ5>m
b:outside	6KT5X
b:outstand	fF5R=
b:outward	BIF:f
b:overdraft	7FeFP
b:overdue	SJ:4e
b:overpaid	SN>KY
b:overpayment	Ia?<O
b:overtime	3JAba
b:owe	_<'/S
b:owed	a?34N
b:owes	0K<?n
b:owing	aEDIE
b:own	;G=Va
b:owner	_@)LO
b:package	PCf@8
b:paga	cF<^-
b:pagamento	AEDGa
b:pagar	mKC?0
b:pagará	YK>>O
b:page	:CFbW
b:pago	a858K
b:paid	T=G0]
b:paiement	bC?BE
b:paint	YH39a
b:painter	>G;8j
b:pair	AJ>Ch
b:pan	FM@Ia
b:panel	BN;Dk
b:panto	HG<8g
b:paper	-BaUO
b:par	D=>WZ
b:para	WA=ZF
b:parade	AJ<Ce
b:paragraph	@NF_G
b:parcel	BD/Mh
b:parent	O=O"]
b:parish	dJQ7@
b:park	M>EaI
b:parkeervergunn	HHeE8
b:part	l09"I
b:parti	NEO;V
b:participation	aHILA
b:partir	<]@C[
b:party	6A3Wh
b:parvenir	aHR7@
b:pas	JBY3Q
b:pass	)5v(B
b:passenger	BNJEa
b:passport	";FjR
b:password	?BT?S
b:past	aBf75
b:patient	Q@G1]
b:pawn	aMBDF
b:pay	|B'"G
b:payable	m5")L
b:payer	bCK6C
b:payez	c:84J
b:paying	c>1EG
b:payment	j^""M
b:paynow	fF@5C
b:payout	2HBIm
b:payroll	7A>Ol
b:pays	M:,/d
b:peak	=HEGg
b:penalty	cD;4H
b:pencill	>ND3r
b:penhallow	DGAFa
b:pensión	BJGKa
b:people	5CQVX
b:per	aTL2H
b:period	AAZ?Y
b:periode	EL8Gm
b:periodo	OF.8c
b:permanent	JN?Gc
b:permission	8HTPV
b:permit	.A~I)
b:permitt	;MQCa
b:personal	@GBBc
b:personalauswei	ILaGA
b:pesa	XMF@P
b:pfizer	BDE@e
b:pharmacy	=FBHg
b:phil	?OMa=
b:phone	RA?UT
b:photo	D@4cO
b:photograph	3J:n@
b:piano	UGC:X
b:pick	5[DVa
b:piece	@KFLb
b:pink	aMFZ8
b:pitch	SJkC0
b:pizza	AJBHa
b:plac	:>.Za
b:place	L>_FI
b:plakette	>Lj@4
b:plan	ILuQ5
b:plann	<a19a
b:plant	;H98k
b:plate	5D]:S
b:play	KEU9S
b:plaza	=KGEe
b:plazo	R>6_I
b:please	[=Ic-
b:pledge	m>8B9
b:pls	dH@N8
b:plumber	FGB>a
b:plus	V<UGH
b:po	>DOA[
b:point	'<.Ro
b:police	@ORa:
b:policy	#=mGD
b:poll	;F67o
b:pontoon	OJ?D]
b:pool	0BP2b
b:por	]@CZD
b:port	CGJ;a
b:portal	9G4fL
b:portfolio	@GDZR
b:portion	dI8=V
b:porto	^E7?L
b:portrait	@IC=h
b:pos	@MAEg
b:position	=JXGU
b:possession	4DiA?
b:possible	hNAD>
b:post	D>9W^
b:postal	BMaWC
b:poster	>IY]A
b:postmark	c>51O
b:pot	TF@<[
b:potato	TJE>Y
b:pound	aJ?:G
b:pour	=8W[K
b:pouvez	;J^W;
b:power	I@a0G
b:practice	V@X:J
b:practis	EKbF?
b:pre	2CRcM
b:premier	dIIG>
b:premis	/Fm:>
b:premium	l3H4?
b:prend	<Da>H
b:prepaid	L@QWR
b:prepar	2D4:u
b:prepayment	_J<FP
b:prescription	CDU?V
b:present	FRq79
b:presentation	DNJd>
b:president	=JACd
b:pressure	DL@Db
b:prestaçõ	i?JJ8
b:previou	'D,A~
b:pric	/E;0q
b:price	EI4#o
b:primary	ANBFf
b:primer	8LEDf
b:principal	YM6YK
b:print	L;B9a
b:printemp	AL?aM
b:prior	aL@JG
b:private	GI=Ac
b:prize	.G57u
b:pro	j<7>H
b:probation	EN:Hi
b:proces	aNCLC
b:process	2D7Bs
b:prochain	J94_I
b:produc	CLGMd
b:product	3Fh<>
b:professional	LLcK;
b:project	UB>BZ
b:promis	OA0.a
b:promise	>Lm=3
b:promo	AL8Ik
b:promoción	5I4Dk
b:promotion	>H0Eo
b:promptly	=NaWJ
b:proof	3G2o=
b:property	W=/;b
b:protect	1Gi6A
b:protection	HFr=/
b:provid	hLHI;
b:prélevé	7pBG1
b:prélevée	9cFGC
b:prélèvement	kT6@9
b:prélèveron	[UH?4
b:prévu	J?9YV
b:próxima	7BP9_
b:public	4[:Ac
b:publish	;@<;m
b:publisher	<JABd
b:puede	MG:j,
b:pump	M@[QI
b:pune	KOFJa
b:purchas	LCH?[
b:purchase	>=Q=c
b:purchaser	hJ>C;
b:put	Z3'_K
b:période	@JUIR
b:póliza	6CM;a
b:q	VH;:Y
b:quarter	Y=<2W
b:quarterly	<:ZDa
b:quay	9J?Cf
b:que	e>GJA
b:question	>NVTN
b:questionnaire	9K;o3
b:qui	:JaBX
b:quid	eJ=5E
b:quimper	DKBEb
b:quiz	;GDEf
b:quot	;M@He
b:quotation	6F6;o
b:quote	[=1>^
b:r	aB)=V
b:rabi	4@ObD
b:race	TD73]
b:raffle	9K=bY
b:railcard	DFfF=
b:rain	:J9>m
b:rais	/C<Yo
b:ramp	GNFLa
b:ran	>I0Dq
b:rata	UH=AU
b:rate	V7Z-L
b:rather	OKYS5
b:rating	]L>JL
b:raty	iCEA7
b:ravi	OMC8W
b:rawcliffe	WK?AX
b:ray	DIT@V
b:raymond	]G9DL
b:rd	WV59N
b:re	JA0N_
b:reach	Q:KTN
b:read	499[c
b:reader	EEb;@
b:ready	6Q%Vc
b:real	ZB?Z@
b:rebate	AE7;k
b:recall	?I9?i
b:receipt	R@(Ma
b:receiv	G6+Gl
b:receive	FCN/b
b:reception	^NI@O
b:recevrez	?KGBe
b:rechnung	XI<DR
b:rechnungsbetrag	KEE?^
b:rechnungsdatum	9C@Bg
b:recibido	5E@Ei
b:recibirá	<NGEf
b:recibo	Y279Y
b:reckon	FKK=_
b:reconfirm	ANa>K
b:record	F@II]
b:recovery	]M>@O
b:red	@Naa5
b:redeem	BBO3_
b:reducción	eIDD<
b:ref	7DUB[
b:reference	NG>VR
b:refill	;KN<^
b:refresh	<Hn:1
b:refresher	>GY<Y
b:refund	%;/4~
b:refus	[Ff>1
b:reg	<JB<q
b:regatta	NHA@[
b:register	?4;bW
b:registrar	XKAP@
b:registration	^8U.D
b:registry	PK<VN
b:rego	C?e3J
b:rehearsal	OG:MY
b:reimburse	RI1@a
b:reimbursement	7L?@k
b:reiseversicherung	>EW?P
b:reken	9K>Am
b:releas	BA,:k
b:release	DH>Ae
b:relevé	3=;6p
b:remain	Y]T*A
b:remainder	hJK>:
b:remboursé	8K;>i
b:remind	RLcE7
b:reminder	-F3Sl
b:remit	lA**I
b:remitt	WE?=Q
b:remov	>CSH]
b:ren	<IVCP
b:rendez	PL=<]
b:rendre	OA4h4
b:renew	LMb7D
b:renewal	36g"O
b:renouvellement	?L=ZR
b:rent	fK67O
b:rental	HXaM=
b:reopen	:D5<n
b:repair	(B@1m
b:repay	bI9<L
b:repayment	y3(32
b:repeat	EFY@U
b:replac	2EN9m
b:replace	YDO6V
b:replacement	aE/9W
b:reply	%@#Za
b:report	B>DV]
b:request	X6"eK
b:requir	R7k'<
b:reserv	8MLTZ
b:reserve	=M?>h
b:residence	DHa>K
b:resident	3DP5a
b:respect	@OaML
b:respond	AI??b
b:rest	l?F'C
b:restart	7JE?m
b:result	3AE1r
b:resume	CKDBb
b:retail	EMEJc
b:retest	CLWd4
b:retir	AI<Aj
b:retirement	>GFKf
b:return	*9'q[
b:rev	=E@Cg
b:revenue	XD=<S
b:review	"6"Wy
b:reward	HJEJa
b:reçu	0AC@m
b:reçue	9JX>U
b:riding	QJ@?W
b:rijbewij	EInA1
b:ring	QG1bH
b:rise	J;@Jc
b:river	:JZZH
b:road	=?PJY
b:rois	FNJGa
b:roll	?HBZR
b:roman	@LIEb
b:rond	WB@AT
b:roof	9?KIb
b:room	I<Sb?
b:rosslare	JNGCd
b:rota	4H=W^
b:round	R@,De
b:route	GK5Hk
b:router	@KC^L
b:row	ZJP=G
b:rs	]J-CQ
b:rsvp	7B5gD
b:rt	AIBFg
b:run	M3ULM
b:runn	9KRG]
b:runs	?I^+N
b:règlement	lC7??
b:régler	oB02=
b:régulariser	bMEI>
b:réparation	dMLN<
b:résilié	9F=Dg
b:rückzahlung	6IJLi
b:s	Q4^]9
b:sa	=LSIa
b:sacco	jF>E6
b:safe	W=X;F
b:safety	<If@<
b:said	fH6N@
b:sail	??a8O
b:salari	DMENa
b:salary	>S+@f
b:saldo	YC6=S
b:sale	2A":~
b:salt	<L=Z[
b:same	OJ5N[
b:sampl	FI@=e
b:sample	@G;Ya
b:sans	bCEa<
b:santé	?L4[a
b:sarà	4H;Cm
b:sat	@99cL
b:saturday	Z::YH
b:save	8IBEi
b:saved	8[BHW
b:saver	;HfC@
b:saving	BaA6a
b:saw	9K=Gk
b:say	VZAa6
b:saying	8NGHj
b:says	Z7SY?
b:scadenza	X8b3=
b:scaffold	:F8:m
b:scan	1C,Wg
b:schedul	V].1I
b:schedule	[3=a>
b:scheme	7CK8i
b:school	>9SE^
b:school's	YL;AU
b:scout	MJO?X
b:scrap	UK<BR
b:screen	8FQWU
b:scrutineer	;M=k4
b:seal	3AXGT
b:search	@H:>g
b:season	D9YKQ
b:seat	kF6[:
b:second	~8%"9
b:secretary	UCI_?
b:secur	RIV@L
b:security	IHH?_
b:see	c8R"I
b:seed	HA?5h
b:seen	HF79m
b:seguro	KGK5a
b:seit	8D3=r
b:self	_M<CV
b:sell	2CL6e
b:seller	?F:;j
b:semester	PL?ZI
b:send	I7;iF
b:senior	VBU9M
b:sent	6=)Zl
b:separately	JNKEa
b:sera	"h'"b
b:seront	KHC;a
b:serv	-DAQn
b:servic	.?PK^
b:service	E/UEX
b:será	6JR?Z
b:session	N;EaI
b:set	a4/-Y
b:settl	SA1'e
b:settle	~@(#+
b:settlement	kA6<;
b:setzen	aFKMB
b:seven	aGJ?G
b:sewer	NI9?[
b:sg	JO@Mc
b:shall	BPV5X
b:shar	8A0Zi
b:share	R>J6U
b:she	*INNb
b:shed	/KeHR
b:sheet	>J:hI
b:shelf	6I6dO
b:shift	OGQ;U
b:ship	Y93=S
b:shoe	9DD]T
b:shop	N9S*a
b:shopp	TM@=Y
b:short	9MWDZ
b:should	G=DYV
b:shout	:J=aM
b:show	OD;Fb
b:shown	A@8?o
b:showroom	HO;Lf
b:shut	S<OFQ
b:si	P6@cD
b:sich	(BXZU
b:sick	?M[NX
b:side	5I78s
b:sie	RCG_@
b:sig	?KDGe
b:sign	=<@cX
b:signature	*:MFa
b:signé	?LBaM
b:sim	?LLJZ
b:simply	LO?Mb
b:sin	^D=;I
b:since	"B;A~
b:sind	_I6WD
b:sing	;KE@e
b:singapore	2H9aK
b:sit	[L88^
b:site	FGe:B
b:sits	RJB7^
b:six	G:AaN
b:skip	C@U:]
b:skonto	aMEK@
b:slip	OFYo'
b:slot	-F4Zf
b:small	7G8Cr
b:snow	NN>D^
b:so	hDQE7
b:social	4G@Fl
b:sofa	TH<D]
b:sofern	QLV?N
b:soin	GJFGa
b:soit	qE0Q,
b:solar	>K:Ig
b:sold	&B,0~
b:solde	>JEHb
b:solicitor	/D88t
b:some	@LB>h
b:someone	@NAIc
b:someth	5MZOR
b:somit	MHdA>
b:somme	YZ87K
b:son	:De:L
b:sonntag	@JABe
b:sont	FKABa
b:sorry	TF8<W
b:sort	UI:8[
b:sous	ZMZI<
b:souscrit	FMBIa
b:south	YJA?T
b:space	HNhG9
b:spare	6H:8n
b:special	9I3>s
b:speed	JK8Fa
b:spend	(?dHR
b:spent	P@f57
b:split	aMLN>
b:sponsor	=G;[]
b:sport	IE@8e
b:spot	UMa?J
b:spread	c<AIK
b:spring	S;<2]
b:spätesten	Q;[DJ
b:squar	LKE@a
b:square	SKF@T
b:st	XP?PI
b:staat	0F8:t
b:staff	5<BKf
b:stair	BNEbD
b:stairlift	@JUES
b:stairwell	9GNB_
b:stall	1IS@]
b:stamp	Z@]7@
b:stand	N8LNU
b:standard	@GSAX
b:start	;A9Ki
b:state	JB[>N
b:statement	4B.N~
b:station	.I<Yd
b:stationnement	<IGIc
b:statu	7EbBL
b:stay	H:V0V
b:steigt	@HADf
b:step	XH:_?
b:sticker	:?c8L
b:still	b=<MJ
b:stitch	:E;;l
b:stock	<G6Di
b:stood	@M@^U
b:stop	M6jP5
b:stopp	/EZIa
b:storage	5@eX<
b:storey	LN@La
b:street	%@HPe
b:strike	3B1Aw
b:string	;IZIK
b:stub	aKMU<
b:student	:8[,[
b:studio	UE]4C
b:study	HNfF;
b:su	AFkDA
b:submission	?J:j6
b:submit	9J;cN
b:submitt	?E5bN
b:subs	[C[<E
b:subscription	EWv02
b:such	RJ<A]
b:suite	:K@Ik
b:sul	:E?Gh
b:sum	mY8&;
b:summary	6A8Fo
b:summe	U>A9S
b:summer	M<-aY
b:summon	9M<a[
b:sun	7A1_O
b:sunday	^8"RP
b:supper	5C8Ok
b:suppli	HNcF>
b:supplier	II<9b
b:supply	9J69t
b:support	=Db<H
b:sur	IZ@f<
b:surcharge	cF:=D
b:sure	oLA66
b:surgery	SG53a
b:survey	?J=dO
b:suspend	8IHCf
b:swap	LC4[Q
b:sweep	:LGAi
b:swim	CMR<W
b:swimm	<IJ>b
b:switch	";_VS
b:syndicate	F@F@_
b:séjour	@F[@N
b:t	PA[?H
b:tab	hIBB:
b:table	GE2YT
b:tablet	?EY^<
b:tag	0^d@A
b:tagen	YK>DQ
b:take	cW6@K
b:taken	Kf79S
b:taking	Z>8[F
b:talk	,FN:i
b:tank	YA_P:
b:tanvi	>IZEN
b:tap	QHG@Y
b:tard	U?LPJ
b:tarif	9FDFe
b:tariff	7Ad:G
b:tarjeta	R?jA.
b:tarn	<JAaH
b:tast	6D<?n
b:tax	T;O7V
b:taxi	KEY9R
b:tb	<JaGZ
b:te	a;31V
b:tea	CI;YY
b:teacher	5ILWT
b:technician	@G;@f
b:technique	@La>C
b:teilbetrag	N:BDU
b:telephone	H?9=a
b:tell	"DYs7
b:temporary	4Ia8M
b:ten	@:V3a
b:tenancy	5=g9H
b:tenant	5:B]]
b:tenant's	>GZ=S
b:tenth	hJ;@;
b:term	N<a9N
b:terme	FIjD6
b:termin	Z<40T
b:termina	LCT:Q
b:terminat	0<s35
b:terminate	5AgS>
b:termine	>?X?P
b:terminer	hDFC7
b:terrace	:I=WV
b:teruggaaf	;LMOe
b:test	"<KPf
b:tetanu	FHS?Z
b:text	2GS_G
b:than	V@FVF
b:thank	G>0:j
b:that's	g>aA*
b:theatre	8EP?a
b:their	K@*Z[
b:them	I<YSH
b:then	N0&^_
b:there	<?OCe
b:there's	DG8:g
b:therefore	a@K@I
b:these	Z<a>@
b:they	?;dJB
b:they'll	7INj4
b:they're	cHRZ3
b:thing	AJRd?
b:think	:L8o?
b:third	mB1S7
b:thirty	WH]??
b:those	bBQDA
b:three	e<G/H
b:through	I7i1F
b:throw	?NDHd
b:thru	45_4N
b:thu	:F?[T
b:thur	JB40f
b:thursday	[;HQF
b:tick	^N?[:
b:ticket	.<XQU
b:tiene	QFU<K
b:til	:Ia@R
b:tile	?N[<R
b:till	M7];M
b:time	hF<HG
b:timesheet	;GA_P
b:timetable	7F2<q
b:tin	WMJW?
b:tine	JMFIa
b:title	<H8;s
b:titre	=HT=V
b:to	L=UYM
b:tod	FO>Mf
b:today	IBU4[
b:together	XPa<9
b:told	CH.Km
b:toll	6aOUP
b:tomorrow	SF><a
b:too	PC<aI
b:took	.B^7]
b:top	PaG2J
b:tot	>2OHY
b:total	U187Y
b:tour	3H5;s
b:tourist	ML_I=
b:tournoi	8G<?i
b:toward	5IUcH
b:town	ND3H_
b:toy	VL?WG
b:tractor	aF;MG
b:trade	?D_6L
b:trademark	@MRJS
b:train	5CZ.Y
b:tram	;JMGa
b:tran	=G<Ej
b:tranche	eG9I?
b:transaction	JB6<e
b:transfer	_8O-M
b:transferr	BF?Cf
b:travaux	EMDEa
b:travel	9;aHO
b:travell	AH<=h
b:treasurer	^?J2K
b:treat	2I@<l
b:treatment	4EP^L
b:tree	:E@ZV
b:trial	L:W6P
b:tried	?MKMe
b:trimestre	S@?CT
b:trip	;>[ES
b:trout	LL8>d
b:truck	9G9Aj
b:trust	LIa;I
b:truste	XLC@O
b:try	^988O
b:tu	GHt;*
b:tue	8D9bJ
b:tues	cD6[?
b:tuesday	F:=aQ
b:tuition	eIC>C
b:tuned	6KILk
b:tuo	=GV;S
b:turn	VBW/O
b:tv	:K>Ej
b:twelfth	T]ZB6
b:twenty	OL]=J
b:type	5?:An
b:typed	EMFAd
b:u	_4<KI
b:uitbetal	7A<El
b:uiterlijk	c3CV6
b:uiterste	U;<AP
b:um	ZBXO0
b:umlage	dMNN<
b:un	DJY@M
b:und	U>S8O
b:under	V9X)K
b:une	?NA[P
b:unfit	NOANa
b:unit	>?cHH
b:university	;EaCQ
b:unles	tYa*"
b:unpaid	h7+4G
b:uns	>CYf+
b:unser	EIX=S
b:until	@8gLJ
b:unus	<J@^[
b:updat	5AS>]
b:update	GA+XZ
b:upload	,K2v@
b:upon	[JZF@
b:upto	^Ac94
b:ur	C;k6E
b:us	O<IcB
b:usage	DJ<Dc
b:usd	XDO:M
b:use	?5iCG
b:used	">e+[
b:user	EL<Cd
b:using	4Ia<Q
b:usted	fDE9I
b:usual	a?>DJ
b:usually	CME?a
b:utbetalinger	5EGDi
b:utbetalningsplan	3IJIj
b:utrecht	AE=@d
b:uw	"%nPF
b:v	F@BVX
b:va	<FJZO
b:vacacion	9K:9i
b:vacat	9Kf:C
b:vacate	<NdO9
b:vaccination	3>Vh?
b:vaccine	<KDJh
b:valable	8Aa7S
b:vale	?G@VS
b:valentine's	BJCCa
b:valid	+9e6O
b:validity	36oC4
b:validité	>Hf=<
b:valley	<H;Dg
b:valuation	4D9_V
b:value	5=G[[
b:van	@7RL[
b:van's	>MaHK
b:vashti	fEHI:
b:vehicle	:@iL=
b:vence	VEl;-
b:vencimiento	a=a:5
b:vente	CMAFd
b:verification	KNBGd
b:verliert	HJaI@
b:verloopt	9A^:J
b:verlängert	?K]>Q
b:vers	9E=WZ
b:versare	iIBG8
b:versement	L;<6a
b:verser	jK@H7
b:versicherungsbeiträge	aIJJ=
b:versé	8CADj
b:vertrag	:@Y?O
b:vertragsende	;B^=F
b:very	HA<h6
b:verzoeken	cKKE=
b:vest	COBMb
b:vi	=F7<p
b:view	:IB=h
b:vigor	<EI<_
b:village	7G]QL
b:virement	1?:>q
b:visa	NHJ3[
b:visit	5:JAm
b:void	8?hOC
b:vom	8D>=s
b:von	SMR3O
b:voor	M2CbC
b:vor	VD5>Y
b:voraussichtlich	7GaCM
b:vorauszahlungen	nIJC3
b:vos	T:6_H
b:vote	%F<mQ
b:voting	9H7Dl
b:votre	4OiBI
b:voucher	/D;Pm
b:vous	K.VUJ
b:voyage	>LVHX
b:válida	4?a9M
b:vóór	B1Vh3
b:w	K:HeB
b:wage	V13QR
b:wait	PD=I]
b:waiv	TNG_9
b:walk	.Ja<J
b:wallet	aBH>R
b:want	f<IY1
b:war	WG>DR
b:ward	:F8>q
b:warehouse	DNHGc
b:warranty	';u*9
b:was	%A4A~
b:wash	:FQ9b
b:wasser	aDB?D
b:waste	C<H>d
b:watch	:CJ8c
b:water	MTT.P
b:wattle	IK=Ac
b:way	9[3SY
b:we	aN.:Y
b:we'll	Pl"=R
b:we've	=AMUX
b:website	RLcE7
b:wed	U?1h8
b:wedd	NB;J^
b:wednesday	QB:WP
b:weds	SG>aA
b:weekend	4E/5w
b:wegen	FMDNb
b:weight	=LFEg
b:welcome	<I2aa
b:well	:aW8P
b:wenn	iDW7,
b:went	7@0@s
b:wer	QG:YL
b:were	>F;4u
b:what	Vi&a6
b:when	|K/<>
b:whereof	CMFFa
b:while	;MQBa
b:whitlock	<D@Hj
b:whole	UIV:N
b:whose	nL@@3
b:wie	GVN3U
b:wij	e<*Y?
b:will	;[R7^
b:wind	;FY?O
b:window	E?O1^
b:windscreen	RJk=4
b:winter	R?>7[
b:wiped	9H^CL
b:wird	<^E/U
b:wire	aJKNB
b:wish	ZMaR/
b:withdraw	HC;aH
b:withdrawal	iC=H<
b:withdrawn	J?VAS
b:withhold	JMX8X
b:within	M>.Oa
b:without	]7-aK
b:witnes	@KCEd
b:woche	aL@>C
b:wochen	fFa:1
b:wohnung	=JXFQ
b:won	=MBGi
b:won't	D=O)a
b:wordt	W=-8a
b:work	,:[-c
b:worker	;KUEX
b:workshop	9J=Bh
b:world	CLEAc
b:worm	BE=ZS
b:would	]?4PM
b:wren	II>?d
b:writ	-JYb7
b:write	'JPl@
b:written	E@@V[
b:wrong	2K9kL
b:wrote	5L9Bs
b:wurde	6D7:o
b:wurden	@LGCf
b:wypłaty	6EFDj
b:x	3EV:Z
b:xx	SVC?O
b:y	A<QTV
b:yard	GL6Gi
b:year	LHg@A
b:year's	@<PSU
b:yearly	X=S6K
b:yellow	>KZ]B
b:yes	:L8Gg
b:yet	<NTQQ
b:yo	;AM=_
b:york	fDMJ<
b:you	J?eJM
b:you'll	2;T.o
b:you're	Q;Ya6
b:you've	VW;aG
b:your	<CyGE
b:yourself	aG:[:
b:yr	IOcR9
b:za	;G9aJ
b:zahlbar	i9%)F
b:zahlen	aB63W
b:zahlung	cC.8K
b:zahlungsziel	j=BB7
b:zaterdag	CID>f
b:zeitraum	MF2Db
b:zero	]K_J:
b:ziehen	Rg=@6
b:zinsen	=NGEe
b:zone	>F]5U
b:zu	lD29@
b:zum	I@JUR
b:zur	8?5Ue
b:zusätzliche	CLMOa
b:zwei	fCB0D
b:{x}	J@cBR
b:¤	lU02P
b:ª	VI?BR
b:º	JMCb>
b:à	aEXT1
b:è	QHQ9S
b:échéance	V4N6P
b:été	;=7>r
b:über	2EGCi
b:überweisen	Z=6*[
b:überweisung	S>3-[
b:überwiesen	E>JNf
bb:# #	:@P;j
bb:# %	PBS1U
bb:# .	?8SWN
bb:# :	a;l>:
bb:# a	XXX2B
bb:# abc	;H[DL
bb:# actual	HMJLa
bb:# al	5L>aF
bb:# am	:@g];
bb:# and	_B:MO
bb:# are	ZMcB6
bb:# arriv	DMFJa
bb:# as	UN@KX
bb:# at	XFS@I
bb:# b	"<]NM
bb:# back	DG<-h
bb:# before	aC'WD
bb:# bill	.JYJT
bb:# bis	?MDZV
bb:# bought	BLCMc
bb:# by	xJ%67
bb:# cad	CLIMa
bb:# can	PMfG5
bb:# card	:GSKY
bb:# cash	<JKMf
bb:# charg	/7CKt
bb:# check	9KGJh
bb:# clos	aOKM@
bb:# come	UX7JI
bb:# credit	5HDKm
bb:# date	=H3Aw
bb:# dated	9NJMi
bb:# days	_;WL=
bb:# de	:J@Lj
bb:# delinquent	cKIM=
bb:# dob	EM=Lg
bb:# dollar	kH11G
bb:# drop	:KABh
bb:# du	BMGLa
bb:# due	Y92ZG
bb:# e	T9Ha>
bb:# each	L[E=P
bb:# easypayment	eKMO<
bb:# ends	?MkH8
bb:# eur	g>1/B
bb:# euro	Qa-1T
bb:# exp	AF@Jc
bb:# expir	7FbHE
bb:# fall	aDXI;
bb:# fecha	=KA?j
bb:# finish	HOaNA
bb:# first	;LDMf
bb:# for	YLH/O
bb:# from	ScD<@
bb:# fälligkeiten	aKKLB
bb:# gb	?KbBC
bb:# goes	N<4F_
bb:# h	YHO3M
bb:# has	]K76M
bb:# have	;NPFX
bb:# hour	@JS^I
bb:# hrs	:GX^E
bb:# i	5JDHk
bb:# if	^I=7N
bb:# in	FH2XZ
bb:# interest	6NKOj
bb:# is	|P@8*
bb:# issu	7LVF[
bb:# issue	;OJOg
bb:# kassenzeichen	aKKLB
bb:# km	BNJMa
bb:# ksh	hG<I;
bb:# kwh	BLBKc
bb:# kč	cD:C?
bb:# l	NH5A^
bb:# last	QD.gC
bb:# leav	cH[I4
bb:# left	MH;I]
bb:# mile	>M[IK
bb:# month	?/s3;
bb:# more	>KaHV
bb:# must	XG3.S
bb:# nd	H^B=R
bb:# need	fMJI<
bb:# next	T=iD5
bb:# no	^J<:L
bb:# not	CNDKa
bb:# notice	ANHLc
bb:# now	bMIO>
bb:# of	LUS0Q
bb:# off	[I8DQ
bb:# on	ar:M8
bb:# op	S9;HQ
bb:# order	;KAIm
bb:# out	f9;I@
bb:# p	DJc:H
bb:# paid	8D4Ik
bb:# payable	IC=@]
bb:# payment	nDJK5
bb:# per	aCXG?
bb:# please	fMNI;
bb:# post	=NEGh
bb:# pound	fMH@=
bb:# previou	@OONa
bb:# r	:KQH[
bb:# rd	B[@DZ
bb:# reach	<FZC]
bb:# receiv	'HHGz
bb:# rent	4MGMm
bb:# return	EMGJa
bb:# room	?LGKc
bb:# s	RE1YP
bb:# sat	RG@?V
bb:# setzen	aFKMB
bb:# shall	<CJGd
bb:# should	>J@ZZ
bb:# so	L_R4H
bb:# st	MX:[H
bb:# stand	ON7Ha
bb:# start	<K]IJ
bb:# still	MJ>JY
bb:# tagen	YK>DQ
bb:# taken	4ALLm
bb:# tb	?M[NW
bb:# th	KY&7a
bb:# that	.KHIq
bb:# the	OG=aL
bb:# this	7I?Im
bb:# through	bJ57G
bb:# till	?I=Hg
bb:# to	p7"G@
bb:# total	=KNLc
bb:# toward	9NMaH
bb:# until	DI7Bg
bb:# up	mM?B2
bb:# usd	cMNM>
bb:# valid	IM:Jc
bb:# vom	CJ@If
bb:# want	aIOLB
bb:# was	L>9Fb
bb:# week	NFHe<
bb:# went	>K?Mc
bb:# were	0LLKp
bb:# which	OC:=[
bb:# will	RWB;P
bb:# within	;L>?h
bb:# wordt	qHEL/
bb:# x	<JTFT
bb:# year	"Ce:I
bb:# your	:KeJB
bb:# yr	;9kA7
bb:# {x}	>>i>G
bb:# ¤	^B,+Y
bb:# ª	VI?BR
bb:# º	JMCb>
bb:% #	:NCLi
bb:% fixed	@NWLM
bb:% from	GN<Ng
bb:% off	QI5Ea
bb:% ¤	7MaOJ
bb:. #	T<Z>I
bb:. bis	<M9_O
bb:. by	SMC^9
bb:. date	@K>Eg
bb:. on	TMc?;
bb:. ¤	_;?BM
bb:: #	SDZ;K
bb:: clos	6KdCA
bb:: del	VJ@<Q
bb:: friday	8LB<m
bb:: from	5HfBA
bb:: in	aLcE:
bb:: invoice	6MKHi
bb:: it	:MmG5
bb:: last	3?IEk
bb:: mr	ELDDe
bb:: mrs	FLGAa
bb:: must	IK]T7
bb:: next	N>USH
bb:: no	2I:4s
bb:: on	?HFIg
bb:: our	@NDEd
bb:: pay	XH=CL
bb:: saturday	3I=[S
bb:: the	JYH'X
bb:: thursday	CNEAc
bb:: to	AK[a>
bb:: town	=LJBf
bb:: tuesday	aNHEA
bb:: we	CYB=Z
bb:: you	dCZ+;
bb:: your	h7bL*
bb:: {x}	UDk88
bb:: ¤	XO,9O
bb:; pay	eNHL:
bb:; the	U@^5F
bb:; we	WI>?R
bb:; your	BMGDb
bb:a #	JFY5O
bb:a c	_>ADH
bb:a card	eOH:N
bb:a check	bI84N
bb:a cheque	lH@6?
bb:a copy	BNVe5
bb:a free	KM;Fg
bb:a friend	?La?M
bb:a head	aLBGG
bb:a little	5KT=g
bb:a m	:L[>N
bb:a member	SK_@C
bb:a month	L^XH?
bb:a new	F?R6Z
bb:a partir	CLACb
bb:a payment	m>EC4
bb:a photo	?O<h:
bb:a review	;NA^N
bb:a second	aIHIC
bb:a table	CNHd?
bb:a ticket	ALP<[
bb:a week	dAFE@
bb:a year	ANbIC
bb:a été	<<7@q
bb:aan m	;LMOe
bb:ab #	>E8Ij
bb:ab :	2fSB?
bb:ab dem	:C9Gl
bb:abc #	;H[DL
bb:able to	NLa7J
bb:abonará ante	>KGFc
bb:about the	3LB^R
bb:about to	COaIC
bb:abrechnungszeitraum :	HO@Jf
bb:abrechnungszeitraum {x}	KOBIa
bb:abzug bis	aIDFA
bb:accept by	;McT7
bb:accept until	^M<a7
bb:acces to	GNjD8
bb:account #	CCHLd
bb:account :	2D9Dv
bb:account and	Ha?IE
bb:account are	;KJ^O
bb:account before	SLS;T
bb:account by	R4O"Y
bb:account ending	J<KM_
bb:account for	M?;A^
bb:account from	WbJK4
bb:account no	ANa??
bb:account number	gMGI:
bb:account of	@LLNa
bb:account on	ZW+>K
bb:account to	_G9AM
bb:account was	>FKNb
bb:account will	BGWb6
bb:account with	a<AJK
bb:account ¤	aMNMA
bb:ach deposit	7LOOh
bb:actual read	HMHHc
bb:add it	bMHJ=
bb:added on	?KJOc
bb:added to	HE>Ha
bb:admitt :	HMCIa
bb:af op	BFaEC
bb:after #	>O;Dk
bb:after your	=HFFa
bb:again from	CKG;i
bb:again on	ZQ.&T
bb:agm :	?MMFc
bb:agm on	ZMC@P
bb:agreement come	GMeJ;
bb:agreement dated	DJ?Ie
bb:agreement for	ENcJ=
bb:agreement is	BJ>Ik
bb:agreement made	KNFAe
bb:agreement sign	<I8Eo
bb:agreement you	3LWGV
bb:ahead of	aH@BF
bb:aid course	CMELb
bb:allow until	>N?Ff
bb:along with	VHH;R
bb:also bis	dLDA=
bb:am on	BCSaD
bb:amount :	@JJNc
bb:amount due	YAE;L
bb:amount will	ANMKa
bb:an die	OLCa8
bb:an end	6Ga;M
bb:an extra	UM@UJ
bb:and #	6J:Fo
bb:and a	:K4Pl
bb:and all	?N[HL
bb:and come	[L_C>
bb:and content	BKAId
bb:and end	INeL;
bb:and ending	BNhM9
bb:and ends	GMaMA
bb:and from	@LOGW
bb:and has	eOMM;
bb:and i	]K=GH
bb:and is	pBGZ,
bb:and it	PJD;^
bb:and it's	QObG=
bb:and labour	=LaEH
bb:and let	9NLgC
bb:and must	EN=@a
bb:and no	lNCD6
bb:and now	9Nh@V
bb:and on	iLMG2
bb:and open	GNIIa
bb:and pay	gG45E
bb:and payable	fKLM;
bb:and post	@PDe>
bb:and reopen	ENCHe
bb:and return	>METR
bb:and runs	JNfK7
bb:and send	2K6u/
bb:and should	OM9:c
bb:and the	Y<bb+
bb:and two	:J>Ta
bb:and was	FNHNa
bb:and we'll	ZA=a4
bb:and when	<aJLC
bb:and will	+BQ=n
bb:and work	JObK@
bb:and you	VLT?I
bb:and your	EZ@WU
bb:and ¤	kJIM6
bb:annual meet	8ID2q
bb:another #	=MS@]
bb:ante del	N8I[D
bb:any branch	UL@VJ
bb:any day	SJ:7_
bb:any shop	hK>>;
bb:any time	ZF7RK
bb:anyth not	SLY<L
bb:appeal by	=KGQV
bb:appear on	8LEEk
bb:appli from	ED6Kn
bb:appli until	;Ih@>
bb:apply by	>LCAe
bb:apply from	KNGHb
bb:aprè le	=KgC:
bb:apt #	KOAMb
bb:are #	aNDFF
bb:are as	ALKNa
bb:are due	OE4^L
bb:are entitl	@L?Je
bb:are in	AJI9a
bb:are made	AOMHa
bb:are off	COJDc
bb:are on	0JOaJ
bb:are over	ZNXJ;
bb:are paid	cO]<2
bb:are to	=L?Z]
bb:are up	QLqD/
bb:arrear by	gMIB6
bb:arriv by	RJ?JT
bb:arriv on	3K;Is
bb:arrive by	PA*MY
bb:arrive à	8Fc@C
bb:as a	HHsY&
bb:as at	5G1Cv
bb:as far	ANfF<
bb:as follow	?LJNd
bb:as from	7@ZIM
bb:as of	*D1F~
bb:as on	EM:Kj
bb:as you	KJ]@K
bb:ask for	VE:d=
bb:ask us	FNK^@
bb:asked for	SA34Y
bb:asked to	FO]@V
bb:asked you	8OLMh
bb:at #	XBnT+
bb:at :	FMFDe
bb:at any	XH8a=
bb:at close	9K^IL
bb:at it	<KCZX
bb:at least	=HWMV
bb:at midnight	MHaB@
bb:at mine	?MEaD
bb:at noon	_GI3J
bb:at number	?OQEV
bb:at our	2MYOX
bb:at the	fL>W9
bb:at your	I@EEa
bb:au plus	U?LPJ
bb:auction on	ANCDg
bb:auf den	:DeC>
bb:auf ihr	AKCIa
bb:aus :	=JGLe
bb:automatic top	:a9IO
bb:automatically on	ZE:LR
bb:automatically to	AILNa
bb:autopay schedul	9gFJ<
bb:autumn term	VJ_G@
bb:available from	II/Gs
bb:available until	?KKEa
bb:avant le	H3M^I
bb:avez jusqu'au	XF=W6
bb:avise ante	=LCe;
bb:away from	9=AHk
bb:b #	KIGg8
bb:b .	=Hc@C
bb:b :	aMI;H
bb:b exp	ENjH5
bb:b f	8HIKi
bb:baby is	8ID5m
bb:back :	:FEW[
bb:back at	5KYaB
bb:back by	AC)[U
bb:back for	MMa=D
bb:back in	VKJ[>
bb:back on	a9FDM
bb:back the	?K3kC
bb:back to	=G=bR
bb:back up	<MKFe
bb:back with	>MA[Q
bb:balanc payment	cINN>
bb:balance #	Z9=?T
bb:balance as	=JGOi
bb:balance at	5LDKm
bb:balance b	@LLOa
bb:balance by	^:DFK
bb:balance due	iHE@7
bb:balance is	V_GM<
bb:balance on	"A@I~
bb:balance transfer	ANlN5
bb:balance was	>ONOc
bb:balance ¤	W;IKO
bb:bank account	8T[;X
bb:bank by	JB>Ja
bb:bank holiday	a>?BG
bb:bank it	nLJC1
bb:bank on	d^6@4
bb:bank transfer	DF:?f
bb:bank will	t?8H1
bb:bank within	9JLaW
bb:based on	KN<Kb
bb:be able	NLa7J
bb:be added	HB<Dc
bb:be asked	dDEF@
bb:be at	BGS8[
bb:be back	NJ0Nb
bb:be bill	m>;N6
bb:be by	bKG?C
bb:be cancell	BKlL4
bb:be charg	Xu"@2
bb:be claim	>aNVD
bb:be clear	mL@?4
bb:be clos	4EEDd
bb:be collect	.R<6j
bb:be credit	N99Ec
bb:be debit	]W>IA
bb:be draft	@MKNb
bb:be drawn	d@AL?
bb:be exercis	DNAHa
bb:be finish	=H@?g
bb:be given	jNF>:
bb:be grateful	dMIF>
bb:be hand	<F>aZ
bb:be held	:IF]N
bb:be here	dLD@A
bb:be honour	aLMC=
bb:be in	]>P"V
bb:be includ	5ABKp
bb:be left	YM;HT
bb:be lodg	VC/f3
bb:be made	WF;JR
bb:be mail	8K>>n
bb:be no	KMHIa
bb:be off	6FX;^
bb:be on	<67lI
bb:be out	3A[0X
bb:be paid	g?"2O
bb:be post	BL>Fe
bb:be postmark	aNGIA
bb:be present	Z@?LT
bb:be produc	DMINa
bb:be put	Q>W]@
bb:be ready	?C<_O
bb:be receiv	fJ6N=
bb:be refund	<NFKe
bb:be releas	>JGLc
bb:be renew	5HaCL
bb:be replac	@NcAC
bb:be return	>K@aN
bb:be sent	?E:aX
bb:be settl	hL84C
bb:be shut	=K9Km
bb:be sold	BNCDb
bb:be spent	5Ig?A
bb:be submitt	FL;g5
bb:be taken	Gh8JG
bb:be there	LFB>^
bb:be transferr	CF>Cd
bb:be used	+?h3I
bb:be with	HB%Ma
bb:beca de	CIHJa
bb:bedrag staat	;KKKc
bb:bedrag uiterlijk	bLHD>
bb:bedrag vóór	dJF<<
bb:been due	>N<Gm
bb:been on	FM8Ck
bb:been paid	TMC];
bb:been receiv	lOLC4
bb:before #	bMGY7
bb:before christma	<JDEd
bb:before i	fLGH:
bb:before it	;L@Ak
bb:before the	sE0"=
bb:before then	eNJD=
bb:before we	aL=QH
bb:before you	wH1/1
bb:befristet bis	=EU6U
bb:began on	?I:Ak
bb:begin :	HK=Ie
bb:begin on	2HLBg
bb:beginn balance	;KNOg
bb:begleichen .	aMNO?
bb:behandlung vom	JOENa
bb:bei zahlung	bNLN>
bb:beitrag #	:HFNi
bb:beitrag von	K@LNZ
bb:bekommen :	;MMMe
bb:below by	[KFV;
bb:best before	>HJ>a
bb:bestellen sie	ENDEa
bb:bestätigen wir	KK@Ic
bb:betalen vóór	^C@>G
bb:betalplan för	gJKJ8
bb:betrag bis	^DA>I
bb:betrag wird	/aGIL
bb:between #	CMCHe
bb:between {x}	AL>Fi
bb:bill :	CLDIe
bb:bill around	DJAJa
bb:bill by	aM=>F
bb:bill cycle	AGEKa
bb:bill date	EBS?V
bb:bill dt	AMKLc
bb:bill due	8MHDh
bb:bill is	4I=Jl
bb:bill of	aIBLC
bb:bill period	0H@Jo
bb:bill to	r?;H1
bb:birth :	IMEKf
bb:birth date	FKBHa
bb:bis :	cEP+F
bb:bis spätesten	EHY:X
bb:bis zum	M<IYM
bb:bis {x}	TMXH@
bb:bite #	aKMN@
bb:bitte bis	SD-m)
bb:bitte zahlen	iJE;;
bb:bitte überweisen	jJF=;
bb:bitten um	PG<a9
bb:blood test	CN=e>
bb:book #	CM<En
bb:book :	>K9<m
bb:book a	FO<<i
bb:book before	-M:3{
bb:book by	%Gd=^
bb:book day	DMFBa
bb:book for	MC,YV
bb:book in	AN<k=
bb:book on	nJ497
bb:book open	INIFa
bb:book with	>N]:W
bb:book your	FN@_F
bb:born :	LLFJa
bb:born on	DMELc
bb:bought on	ELBOd
bb:box #	7BO9_
bb:box is	?NgI8
bb:branch by	VNJZ<
bb:bring it	:KEaS
bb:bring this	JJ:<h
bb:brought forward	CKLHc
bb:buchen ab	5gGG=
bb:buchen den	a@MOB
bb:buchen wir	d@HM<
bb:bus pass	>L_JD
bb:busines on	[CO@F
bb:but only	;LaY?
bb:by #	SE[i#
bb:by :	sD,D@
bb:by bank	BI=Bd
bb:by card	==;@m
bb:by close	_I9CL
bb:by direct	-aH:R
bb:by friday	RKQZ;
bb:by half	eOJF<
bb:by monday	RNh63
bb:by our	aMCEF
bb:by paying	oKA=1
bb:by phone	hNK<7
bb:by sat	gOK?;
bb:by saturday	bNEL:
bb:by sunday	dOLJ<
bb:by telephone	J?>?a
bb:by the	^7W6G
bb:by thursday	IN_H?
bb:by us	3DN8f
bb:by wednesday	_MUK9
bb:by you	}G00+
bb:by your	<MEKh
bb:by {x}	>E-Hl
bb:c #	VDR4K
bb:cad account	CLIMa
bb:caduca el	-@a<K
bb:call for	^HZ9>
bb:call on	TJ=[G
bb:call us	8NYj/
bb:came in	[LA@P
bb:came on	CNIJa
bb:can ask	BNEb=
bb:can be	>6VIW
bb:can do	2G5Rd
bb:can get	ENCIb
bb:can give	YOK>V
bb:can go	AOaGN
bb:can have	=N9@j
bb:can hold	eK8:K
bb:can keep	>ML=[
bb:can only	5MTXN
bb:can pay	_M?KD
bb:can u	gNLB7
bb:can vote	=MF@f
bb:can you	XLZW*
bb:can't be	8Hs:/
bb:canada by	=Jc@?
bb:cancel by	@IZU8
bb:cancell on	JMALa
bb:cancell with	LJaM?
bb:car park	KMCCb
bb:card #	]D1I[
bb:card :	6FjC<
bb:card again	aA;GI
bb:card and	EOIHa
bb:card by	M3"Ka
bb:card ending	VXTI=
bb:card for	7[PLQ
bb:card from	>ARIX
bb:card in	<MHK^
bb:card is	BMeDF
bb:card on	dK0AH
bb:card payment	Pa?F=
bb:card runs	HMdO>
bb:card says	>DaEH
bb:card until	=Ga@I
bb:card valid	IJkH4
bb:card will	ZdIN4
bb:card you	8JQ_K
bb:care of	XH>@P
bb:cargará en	WW<CG
bb:cargo :	H[?>Q
bb:carri on	TJM5S
bb:carte de	?IS;V
bb:cash on	:MILf
bb:cash or	jKCE7
bb:ceas on	INfM:
bb:ceas to	FKhH7
bb:cease on	<A[GJ
bb:cease to	7Hu<*
bb:certificate for	>IWFN
bb:certificate is	CKe<A
bb:certificate laps	JMbG<
bb:certificate valid	ILfH3
bb:certificate will	?K@<f
bb:cette somme	ZE?@R
bb:chang on	XLaI<
bb:chang to	<J6?m
bb:change due	DL<c>
bb:change on	ALF;f
bb:change your	:N]]5
bb:charg automatically	AILNa
bb:charg due	kJOM5
bb:charg for	9GEIe
bb:charg from	ABEMh
bb:charg on	Ph:H:
bb:charg paid	BHLNa
bb:charg to	Jd-IG
bb:charge for	dE:EG
bb:charge of	=C:?j
bb:charge on	BLFNb
bb:charge the	aa?G:
bb:charge up	=OaZ7
bb:charge {x}	AM@Oh
bb:charge ¤	HaGKB
bb:check #	aaKO8
bb:check account	ALKNa
bb:check at	cOKCA
bb:check by	nM?A2
bb:check date	:H=Hk
bb:check for	9L<>o
bb:check in	LK:@i
bb:check on	eK:GA
bb:check out	0CY=Q
bb:check up	:H9aY
bb:check will	9JBHi
bb:check ¤	<HINg
bb:chk #	GMGDa
bb:choir is	<ISAY
bb:choose a	?M:]P
bb:christma :	>LECc
bb:christma do	7LHGk
bb:claim for	@MO[I
bb:claim of	?IIJd
bb:claim process	KJ?Ha
bb:clas #	7Km?7
bb:clas teacher	AM<]K
bb:class start	FJAFd
bb:clear by	{I7/+
bb:clear fund	fOBI?
bb:clear it	UOFY>
bb:clear on	<ICDk
bb:clear the	YNF^1
bb:clerk by	_NJ8X
bb:clos :	8L==v
bb:clos for	OF51k
bb:clos from	ENAIh
bb:clos its	gL9C<
bb:clos on	9:fLJ
bb:clos to	XK09e
bb:close of	YEY8E
bb:close on	;EYi7
bb:co #	>L]EG
bb:coach leav	;MGIf
bb:code #	CN@aB
bb:collect #	]:FAI
bb:collect :	:?@:q
bb:collect from	J9<@f
bb:collect it	@<BbV
bb:collect on	CiBA?
bb:collect the	dKIV5
bb:collect this	:gJE:
bb:collect your	7;BZa
bb:collect ¤	CfAMI
bb:collection plann	BDKKf
bb:come and	8JUO]
bb:come back	RKS?N
bb:come by	cJ=-[
bb:come down	YL7HS
bb:come for	MI:I[
bb:come home	aLB@F
bb:come in	aLD>L
bb:come off	T;n46
bb:come on	"A.Z_
bb:come out	ZS>>I
bb:come to	9A^TG
bb:coming up	ZNaH>
bb:commenc on	;JEKb
bb:commenc {x}	HNhN7
bb:commence on	;J>Hh
bb:complet by	:Md>M
bb:completion is	AOILd
bb:compte :	7dG>K
bb:compte le	UPC<L
bb:concert is	<LIHb
bb:conclud on	8FkA:
bb:confirm by	AN=aN
bb:confirm that	=K?Dg
bb:confirm your	9K:Lf
bb:constaté le	>MIJf
bb:contract clos	DMbF@
bb:contract end	@JbM@
bb:contract for	GNcN?
bb:contract is	>MgG=
bb:contract runs	JN;Gf
bb:contract with	6GMA]
bb:contrôle technique	@La>C
bb:copy of	KOI_@
bb:correct at	@LFF_
bb:cough up	cOIM=
bb:could be	gMA>;
bb:could i	hNNG:
bb:could you	fK?7H
bb:county on	?NHFe
bb:coupon expir	CK?Kb
bb:course is	IM?Gb
bb:court at	]N@AL
bb:court fee	CHH6a
bb:court on	7K2aV
bb:cover :	?JTEQ
bb:cover begin	KK@K_
bb:cover from	>H?Eg
bb:cover on	O;]GH
bb:cover start	KJ7Ik
bb:cover stop	DNhJ8
bb:cover to	CLkC5
bb:cover will	JNcK?
bb:cover you	?LCDa
bb:coverage begin	KL>Kb
bb:credit card	TI7HX
bb:credit on	;FCLj
bb:credit to	Q?4;a
bb:credit ¤	U@FOX
bb:crown court	FN=XQ
bb:cs #	CMFHd
bb:cuenta el	TX>DH
bb:current account	G>FJa
bb:current licence	KNfO:
bb:current month	@JBLg
bb:current until	INhH9
bb:cut off	jG:@>
bb:d #	6Aa<M
bb:d o	EK3Hk
bb:d'ici au	eM>F<
bb:dagteken :	AGADe
bb:daily until	EK;<f
bb:dal {x}	BMaIB
bb:das geld	XC7ES
bb:das guthaben	@JILa
bb:das jahr	fAGI9
bb:data :	HLBIc
bb:date amount	K>GLW
bb:date by	hO>E:
bb:date de	?J9Cn
bb:date description	:AGJj
bb:date due	wC-V"
bb:date filed	DLCFe
bb:date for	xDT>&
bb:date is	/BM=e
bb:date issu	GMAMf
bb:date limite	nC6D4
bb:date mail	DL@Hc
bb:date of	7DOJc
bb:date off	DODMe
bb:date on	?G^EG
bb:date prepar	GN?Jd
bb:date s	6I^DH
bb:date time	BNIId
bb:date transaction	7HIIk
bb:date without	dMIK=
bb:date {x}	WH_H@
bb:dated :	9D:?r
bb:dated as	GLAKd
bb:datum :	DH=Bj
bb:day :	"DP)j
bb:day after	Ib2DU
bb:day at	?M?:l
bb:day before	iL:7F
bb:day for	f=Ie*
bb:day from	INFDb
bb:day in	<OGEd
bb:day is	KCe6C
bb:day of	09^1R
bb:day on	<N=aS
bb:day to	gLE[4
bb:day up	YM>BT
bb:day with	8JP5a
bb:day work	JNAKa
bb:day you	=NTFU
bb:days :	V@4=V
bb:days ahead	aHA@G
bb:days and	9L]TK
bb:days before	Ec7AN
bb:days by	=ILKc
bb:days from	IK@Na
bb:days of	VGK0S
bb:days so	OM9Aa
bb:dc #	aNNH@
bb:dd :	V@DB[
bb:de #	a7Y3B
bb:de cargo	UX>;I
bb:de emisión	@FB@b
bb:de estudio	CIHJa
bb:de facturación	ALCGc
bb:de la	ED]4R
bb:de nacimiento	FKEDc
bb:de nous	LJVZ8
bb:de pago	fG=A>
bb:de paiement	bKCJ@
bb:de validité	>Hf=<
bb:de ¤	kK>K8
bb:deadline :	X;;g1
bb:deal on	<J?Le
bb:deal with	GO?Fe
bb:dear mr	kC??9
bb:dear sir	CL<Jc
bb:debit :	5SLIY
bb:debit card	Z=bM<
bb:debit credit	CFLLa
bb:debit date	P^HI@
bb:debit from	a9LMJ
bb:debit of	]=KJJ
bb:debit on	_O9;B
bb:debit order	RfBI6
bb:debit so	e;HHG
bb:deduct from	[kDL.
bb:deduction date	mFEI5
bb:del #	KK;_@
bb:del {x}	LH5]L
bb:delinquent after	fA8G@
bb:delinquent if	hLHG5
bb:deliver by	>LCRW
bb:deliver on	DLBe?
bb:delivery on	DK>Ge
bb:den rechnungsbetrag	cMLJ=
bb:deposit back	;OJCg
bb:deposit date	6LCKk
bb:deposit of	VK?=P
bb:deposit on	;JDMh
bb:deposit paid	@NOPa
bb:deposit receiv	<LMLa
bb:der betrag	Y^;=?
bb:der rechnungsbetrag	<GGBf
bb:des famill	aHILA
bb:des rois	FNJGa
bb:description charg	CDLMb
bb:detail by	9NY_=
bb:dies on	LCh::
bb:diesmal am	@ZEJM
bb:direct debit	"c4I[
bb:direct deposit	=ELKe
bb:disappear on	6@aZ?
bb:discharg :	DL?Bf
bb:discharg by	fLAB9
bb:discharge :	ENEEb
bb:disregard the	<NLJf
bb:do it	9L:_W
bb:do not	=N>Wa
bb:do on	eL?A=
bb:do so	^KZR*
bb:do the	:LXSO
bb:dob :	CH=Bi
bb:doc no	>NHLd
bb:done :	aM;FQ
bb:done by	LK0YQ
bb:done on	7Ei@?
bb:door by	[OC>Q
bb:door is	?M6Jj
bb:door m	cMNO<
bb:door on	BH@Lf
bb:door open	DOIJa
bb:dose #	<MF^J
bb:down as	GNbM?
bb:down for	cL5HH
bb:down on	/E^EP
bb:draft on	@MKNb
bb:draw is	:MHEg
bb:draw of	EOIMa
bb:drop in	@NL7k
bb:drop it	QN<[M
bb:drop off	IG_<M
bb:dt .	dIEA<
bb:du #	;KBJi
bb:du {x}	IGS@U
bb:due :	VSMf'
bb:due after	fJBK=
bb:due around	@K<:i
bb:due at	fK=;I
bb:due back	2F;k>
bb:due before	;Gg)S
bb:due by	E]a8O
bb:due date	z1"<7
bb:due dt	aDC<E
bb:due for	?BWDU
bb:due in	BB:Nb
bb:due no	DMa:T
bb:due on	Y3"VU
bb:due the	kMKF6
bb:due to	">V4y
bb:due {x}	0=;;s
bb:due ¤	eNPO<
bb:e #	FKDLb
bb:e .	U_M@>
bb:e f	YF:DU
bb:e mail	3CWWU
bb:each month	4f:GQ
bb:each of	aFHMB
bb:each on	a@JMB
bb:each to	bKG;G
bb:early bird	?KAIa
bb:early on	:JAMg
bb:easypayment for	eKMO<
bb:ee ee	DIFAb
bb:effect from	9DYDR
bb:effect on	7I^FK
bb:effective :	GM>Ij
bb:effective date	_G#GR
bb:effective from	GL<Ne
bb:effective {x}	KMrK.
bb:eingegangene gebühren	5DIJl
bb:einlösbar bis	<Gb?G
bb:el día	H?YFQ
bb:el importe	Na>:M
bb:electoral roll	HLEAc
bb:emisión :	BIEBb
bb:empiezan el	FKABc
bb:employment :	FMDKb
bb:en la	DH:]Q
bb:en ligne	[@AXD
bb:en met	OBWW@
bb:en su	ZV:BD
bb:en vigor	<EI<_
bb:end :	8IJC[
bb:end date	/Cs@3
bb:end of	i?^72
bb:end on	DE[?M
bb:ended on	9G/=u
bb:endet am	3;W5S
bb:endet mit	CGa]6
bb:endet somit	?KiI6
bb:ending balance	>IHOf
bb:ending charg	BHLNa
bb:ending on	EMaNA
bb:ends :	BFX8M
bb:ends at	;KY<N
bb:ends on	">^0Q
bb:ends with	ANjK8
bb:entitl to	?L?Jf
bb:entre le	:J?VW
bb:entro il	[AQa*
bb:envelope by	]LHQ<
bb:erfolgt bis	?NHIa
bb:erlischt am	BGgE8
bb:est valable	FLdE<
bb:estimat delivery	EI>?c
bb:estudio concedida	CIHJa
bb:et le	VK>WJ
bb:eur #	cNJBA
bb:even is	BNIHa
bb:even with	DLZ<R
bb:every day	GOELa
bb:exam :	FMCf<
bb:exam is	5ID:l
bb:example is	INhI6
bb:example was	MN?L^
bb:exchange rate	=K4Fi
bb:exigible le	dC;H@
bb:exp .	8?OAW
bb:expect by	aNDFD
bb:expect it	CLC>a
bb:expect to	-I55w
bb:expens claim	@KNMa
bb:expir #	6H^EG
bb:expir :	W@a8<
bb:expir at	5MaMG
bb:expir end	HNcO=
bb:expir on	"?g7I
bb:expiration :	AHk=6
bb:expiration date	7Af@?
bb:expire le	DJN<W
bb:expire on	/<XaA
bb:expiry :	<EU;R
bb:expiry date	4>z=*
bb:expiry of	CLrK.
bb:expres check	FKGHa
bb:extraction on	FLFKa
bb:f r	@LLOa
bb:f ¤	>KLMc
bb:facturación :	ALCGc
bb:facture n	BMGLa
bb:factuur #	EKELa
bb:faire parvenir	aJE@C
bb:fait à	>G99k
bb:fall away	2L_LR
bb:fall due	rGP61
bb:fall on	b@.?G
bb:fall to	dOLN=
bb:far as	ANfF<
bb:fare #	TJ>KW
bb:farm shop	BLMOa
bb:february and	<N^HK
bb:fecha :	;JCDj
bb:fecha de	EP:XT
bb:fecha límite	jDFG5
bb:fee due	3I@;l
bb:fee for	=LBDd
bb:fee from	SKE?W
bb:fee letter	=NLOe
bb:fee must	gNGA:
bb:fee period	<NFMf
bb:fees for	cIIK?
bb:fees on	aG=HJ
bb:fell due	=G:<h
bb:fest :	aFKMB
bb:file #	BLEIa
bb:file :	?FIH_
bb:file form	WNF=N
bb:file your	<MIK]
bb:filed :	DLCFe
bb:filing statu	DLCMb
bb:fill in	COHe;
bb:fill on	9KLOf
bb:fin le	4>X6P
bb:final balance	a_DD8
bb:final bill	:LIGf
bb:final date	jKAK7
bb:final day	D@U9S
bb:final instalment	MD;H_
bb:financial year	@KOJZ
bb:finanzreport nr	EKDLa
bb:findet am	CIGBc
bb:fine of	jMDB8
bb:finish by	;C&7w
bb:finish on	B>n=:
bb:finish up	;NSDU
bb:first aid	?JGFc
bb:first collection	IeJL6
bb:first day	FB+Rc
bb:first instalment	cFNN=
bb:first lesson	<FB_V
bb:first match	9KH;k
bb:first of	dX?G>
bb:first on	Ia=GL
bb:first one	hGGA>
bb:first payment	N/=CZ
bb:first register	?FDFc
bb:first time	PY<HR
bb:first ¤	_:@JL
bb:fiscal year	GNAMb
bb:fixed for	EN@Fh
bb:fixed term	EKdI?
bb:fixed until	9KTFR
bb:flat #	>KLD_
bb:flat on	:MFLg
bb:flower rota	FOKd:
bb:flu clinic	HPJg:
bb:fly home	AO8aN
bb:fly on	;L8Bj
bb:follow .	ALKNa
bb:follow by	7J?:j
bb:for #	?<ZPR
bb:for :	,HUi=
bb:for all	9aZH@
bb:for an	9NEUa
bb:for another	8LY>T
bb:for anyone	=KCBf
bb:for beginner	HLB>f
bb:for by	DMC=b
bb:for collection	<BXC[
bb:for delivery	9L==g
bb:for fees	eNKL<
bb:for four	BLBAd
bb:for free	?JgW2
bb:for good	cFCAF
bb:for his	WNH=T
bb:for it	eZ+*E
bb:for new	AE/Go
bb:for one	<JMIZ
bb:for order	ENDDd
bb:for our	6L^BU
bb:for over	HOHBa
bb:for payment	l=:=9
bb:for period	HNDLa
bb:for renewal	7E^;J
bb:for repair	:J=Ci
bb:for stay	@M9Fh
bb:for that	_M>DE
bb:for the	^U66Z
bb:for this	T:EaF
bb:for three	CNdJ>
bb:for travel	@IZJL
bb:for two	6JcDJ
bb:for until	BNY4U
bb:for which	ZMaF<
bb:for year	;K:Kl
bb:for you	ABap8
bb:for your	Z5[DE
bb:for {x}	[F+QP
bb:for ¤	HB;=a
bb:force until	CKU?P
bb:force up	<LTCS
bb:forget about	5NH@j
bb:form #	RLD:V
bb:form back	BOMg7
bb:form by	OJ<SL
bb:form of	=JHIi
bb:form to	=MGaP
bb:four week	QC9WR
bb:frame to	IMfK:
bb:free cancellation	FL=Ga
bb:free delivery	HK8Ki
bb:free entry	8FV:T
bb:free for	CM9@i
bb:free on	FLIHa
bb:free trial	CFaIE
bb:free until	[E4SO
bb:fri {x}	JNIEa
bb:from #	"B"ai
bb:from :	@K9Jn
bb:from monday	9LBFl
bb:from sunday	9KGGi
bb:from the	4QEaX
bb:from us	PFQ3U
bb:from you	~::V"
bb:from your	sb23(
bb:from {x}	HCkJ;
bb:from ¤	=MIMe
bb:fuel payment	5MEEk
bb:full amount	lMGH5
bb:full by	eLDC@
bb:full on	KGAJa
bb:full payment	hJBK8
bb:fund by	XK97W
bb:further to	>H=Ee
bb:fällig :	4FaW8
bb:fällig am	Y:"]B
bb:fällig zum	IGC>[
bb:fälligkeit grundsteuer	aIJI@
bb:fälligkeiten :	aKKLB
bb:für das	cAFH>
bb:für den	=YGFQ
bb:für die	'CSJb
bb:für sie	?JGFa
bb:g #	=IYFO
bb:galette des	FNJGa
bb:garden waste	;==>m
bb:gas used	GN7Ni
bb:gate on	?M>Fi
bb:gave on	GOCHd
bb:gave your	=N]HN
bb:geb .	EJAFe
bb:geboren am	EIAGc
bb:geldig tot	@BW?R
bb:get it	VK+OT
bb:get the	aKZ=A
bb:get to	VOFT<
bb:get your	JK>cA
bb:get ¤	lNKA5
bb:gibt es	?L:=i
bb:gift card	6F:Dq
bb:gilt bis	8HU9W
bb:give it	OO:[U
bb:give you	gKJ4C
bb:given :	FN?Df
bb:given to	bMIAB
bb:go back	/H76v
bb:go by	YNJ?V
bb:go into	FDJNb
bb:go off	hA:L=
bb:go on	W?I;Q
bb:go out	JaN8N
bb:go to	SC3QV
bb:go up	8;AIn
bb:goes back	;LAAi
bb:goes from	UJ=JY
bb:goes on	0IT;]
bb:goes out	a92GN
bb:goes up	1JAHm
bb:going to	S>TDO
bb:good after	:KgG>
bb:good for	7KfDH
bb:good on	bEIAD
bb:good through	9DZBL
bb:good to	8JK?a
bb:good until	'FR7[
bb:good up	=KaFJ
bb:goodbye on	6G]CO
bb:got it	_NE@G
bb:got your	.BBCr
bb:grace period	cIJA8
bb:grant on	JJ>L_
bb:grant to	aM]K9
bb:grant up	?NXKM
bb:grateful for	bMKE@
bb:grateful to	aOKGA
bb:green on	=N[CU
bb:ground rent	dGAH?
bb:grundabgabenbescheid #	aKKLB
bb:grundsteuer müll	aIJI@
bb:guarantee on	>FqH0
bb:gültig ab	EF4Im
bb:gültig bis	7E[/Q
bb:h #	XK?@U
bb:had been	GO;Lh
bb:had the	5HCIn
bb:had your	RF9=_
bb:half price	/G6?r
bb:half term	HK66e
bb:half was	<OOMd
bb:half year	]J;EH
bb:half ¤	aGLEB
bb:hall for	8NHCj
bb:hall on	<MAXW
bb:halv :	eLMM;
bb:hand by	XLWW7
bb:hand in	CKab7
bb:hand it	AK@9h
bb:hand on	^L<;M
bb:hand out	TG8>]
bb:hand over	WE:>Z
bb:hand the	bJaI1
bb:has been	YF9UR
bb:has not	DMC9b
bb:has promis	6NGCi
bb:has until	'K-a_
bb:hasta el	?9PXQ
bb:have been	=IP=b
bb:have effect	FMgG9
bb:have it	GF;Lb
bb:have left	9Mj79
bb:have not	PMa=I
bb:have paid	9J?Ij
bb:have the	6?JDi
bb:have this	fNH>?
bb:have to	SEH^?
bb:have until	vI?16
bb:have you	=OVEP
bb:have your	dD_Y#
bb:haven't had	ZH=;]
bb:health form	AMHf8
bb:hear from	QF0]K
bb:hear on	JLE?c
bb:heard from	<OaDD
bb:heat in	@K<Ce
bb:held at	8IBDl
bb:held on	7LFEo
bb:held until	fK2BB
bb:here by	uK;6,
bb:het bedrag	d@<5D
bb:het openstaande	RIF?V
bb:hiermit bestätigen	KK@Ic
bb:hill farm	BLMOa
bb:him by	?HCOa
bb:hire :	WM;GP
bb:hire of	?MhC>
bb:hire ¤	lLLK3
bb:history :	IKBFb
bb:hold for	?MgE>
bb:hold good	9N9Bj
bb:hold it	YK;QL
bb:hold on	BIX:V
bb:hold until	6IS5[
bb:hold with	FMdH;
bb:holiday year	IN?Nc
bb:holiday your	aEHMC
bb:home on	^J3ZD
bb:hope to	YM>6T
bb:i do	fMFF:
bb:i e	V_UB0
bb:i have	hLI>@
bb:i will	UF5GS
bb:i'd like	aNCQ<
bb:id no	JNCKa
bb:if it	QK+FY
bb:if it's	dNGI=
bb:if paid	^D=?H
bb:if receiv	ZJHZ=
bb:if the	ZLQV?
bb:if we	XE^^.
bb:if you	,BG<v
bb:if you'd	TMCc5
bb:if your	8NAIc
bb:if ¤	ZL:<Q
bb:ignore the	.KDBr
bb:ihr konto	AKCIa
bb:ihr personalauswei	ILaGA
bb:ihr vertrag	FH?Ed
bb:ihre kündigung	=L]BL
bb:ihre reiseversicherung	BKjF5
bb:ihre zahlung	^H8?J
bb:in #	gIY?8
bb:in :	BLIFa
bb:in a	^L>8V
bb:in advance	gJ?F>
bb:in and	WNCY?
bb:in any	2K>Hm
bb:in at	SK@c>
bb:in balance	BLGJb
bb:in before	aMGa:
bb:in book	IOEKa
bb:in by	qE"Z/
bb:in date	DNDAa
bb:in der	DNDGa
bb:in for	XJ:,^
bb:in force	0D]/P
bb:in from	DOFg:
bb:in full	SD3>^
bb:in my	DMaU9
bb:in office	JOE=e
bb:in on	Q@-+c
bb:in one	dI@C?
bb:in order	CKc>@
bb:in our	iK<;B
bb:in store	DNLBa
bb:in the	SB0gJ
bb:in this	<M=Gf
bb:in three	8JAJn
bb:in two	eESH;
bb:in use	HN>Bc
bb:in writ	.J^b)
bb:in your	"7[Qh
bb:inc .	CGDCb
bb:includ in	S@?FW
bb:income #	>LNNc
bb:indemnison de	:LLMf
bb:inspection :	LNCJa
bb:inspection due	@KbN7
bb:inspection on	JN=Df
bb:inspection sticker	MMeN8
bb:install on	NO@Na
bb:installment due	AHNNa
bb:installment ¤	fKGL<
bb:instalment of	X?BIN
bb:instalment on	8]>K[
bb:instalment will	0[EE[
bb:instead of	DK4El
bb:insurance :	@LgC=
bb:insurance for	MOaN@
bb:insurance you	CLhJ;
bb:insurer must	4N9;n
bb:interest certificate	GN8Lh
bb:interest free	AJlI3
bb:interest from	eJJK;
bb:interest on	5GRK^
bb:interest paid	9M=Lo
bb:interest rate	7HSLX
bb:interest was	>LIMc
bb:into a	_LNI?
bb:into the	WJ5EU
bb:into your	%4BA|
bb:inv #	AMHKd
bb:invoice #	3HE>t
bb:invoice :	VN?MV
bb:invoice date	HB8Da
bb:invoice number	aOIMA
bb:is #	WL<AN
bb:is accept	?Ne9A
bb:is asked	uKAG+
bb:is at	=MFaF
bb:is back	FNLGa
bb:is being	4ID?h
bb:is book	,D:Nm
bb:is by	SG,d>
bb:is clear	kL?B6
bb:is clos	(E./{
bb:is coming	FHU?X
bb:is dated	7JdIJ
bb:is done	>IaCF
bb:is due	USJY@
bb:is effective	;ICGf
bb:is expect	HG?L]
bb:is expir	?NlN6
bb:is fixed	FOFIa
bb:is free	<C9@l
bb:is from	=N[KN
bb:is going	?MNL[
bb:is good	5Hh<B
bb:is grant	;LeI?
bb:is guarante	@NeC<
bb:is held	fI5>A
bb:is in	>EM+e
bb:is left	eLVH3
bb:is made	WI<GX
bb:is need	WD,ZV
bb:is no	=KOFX
bb:is not	6AI@d
bb:is now	aH2[G
bb:is on	/U%Xk
bb:is only	<JW7O
bb:is op	5F8a[
bb:is open	UL>ZK
bb:is over	"Y^4O
bb:is owed	jIFH7
bb:is paid	fH[B4
bb:is payable	bA4>I
bb:is receiv	FH?K^
bb:is register	LObH>
bb:is requir	=DTAa
bb:is schedul	aCCKG
bb:is shut	:N3=n
bb:is spent	^FXF6
bb:is terminat	FNcL<
bb:is the	=KaJQ
bb:is to	vF8.9
bb:is under	?LaCE
bb:is until	ZNe@3
bb:is up	3:t0:
bb:is valid	/HT<W
bb:is want	fLGK=
bb:is with	RMN:X
bb:is your	AFm6@
bb:is ¤	IF;Ja
bb:isn't here	aOGCC
bb:isn't with	HN>XT
bb:issu :	CJ=Dk
bb:issu by	>I]:N
bb:issu on	GL.Kv
bb:issue :	:KIIb
bb:issue date	(HAFs
bb:issue of	;ITER
bb:ist am	Z?%4Z
bb:ist bis	DLW_:
bb:ist fällig	ZL]9:
bb:it :	bNZI5
bb:it again	8^EAU
bb:it arriv	fMCI;
bb:it at	aK[8>
bb:it by	S64SU
bb:it can	3Mo8>
bb:it come	DOcI?
bb:it could	gMA>;
bb:it ends	CKiK6
bb:it expir	JNbJ?
bb:it finish	IL4Kk
bb:it from	U8/5_
bb:it has	KNa3P
bb:it into	?KHU]
bb:it is	bBaM/
bb:it isn't	RN9SO
bb:it must	]N8@O
bb:it no	aM8T?
bb:it off	cJXX,
bb:it open	?NUDY
bb:it out	QJ9WQ
bb:it reach	nOF:6
bb:it replac	CLCHb
bb:it runs	;LfJ;
bb:it should	OL=<]
bb:it so	aOHP7
bb:it stop	0J]HP
bb:it to	Q;K[I
bb:it until	NH?i@
bb:it up	iHFB>
bb:it was	5LK@k
bb:it we'll	iAEI9
bb:it will	&:Q8b
bb:it'll be	%a4Va
bb:it's gone	@IMDa
bb:it's good	AN@Kb
bb:its close	@IJ?Z
bb:its door	7L=Hm
bb:its end	DMeK=
bb:its final	<L>Jj
bb:its natural	FOeF<
bb:its term	BNfN;
bb:its way	CJHLa
bb:jahresbetrag #	bGKH>
bb:join fee	@OGGc
bb:judg on	GMHEb
bb:junta del	@LFJa
bb:k #	JO=Nc
bb:kassenzeichen #	aKKLB
bb:kaution von	cLFK?
bb:keep it	QJ^a,
bb:keep the	^JZ;E
bb:keep your	rK5<0
bb:kept until	6L=X]
bb:keys on	IKeB:
bb:kindly pay	hMKG:
bb:kindly remit	aNEDC
bb:kl #	DN@Gg
bb:know by	)JTi8
bb:ksh #	dE:6E
bb:kundennummer #	BIAHc
bb:kunt in	aMLMA
bb:kwh on	BLBLc
bb:können sie	8IeW4
bb:kündigung vom	KK;Je
bb:l #	FM<Lj
bb:la calle	ANeH=
bb:la cuenta	YMH?N
bb:la devolución	3KB9o
bb:la junta	@LFJa
bb:la période	DMHNa
bb:lady day	UM;EU
bb:laps if	PKZ@H
bb:laps on	/?X;V
bb:lapse on	>GWEN
bb:las clas	EK7Ch
bb:last #	FL>@^
bb:last date	tCFe"
bb:last day	M8aM@
bb:last done	CK?Af
bb:last instalment	3B?Er
bb:last look	HNCJa
bb:last on	^;@JH
bb:last pay	<LJLe
bb:last payment	*9=Hw
bb:last premium	^K:HG
bb:last servic	DF<Bf
bb:last service	=JFEa
bb:last test	HL:Hf
bb:last until	0Gl0?
bb:last updat	@H=Gd
bb:last used	FM9Jf
bb:last year	^LBY:
bb:late fee	5JFIm
bb:late on	RJ>@X
bb:later than	Y@JV?
bb:latest by	TMBa2
bb:le {x}	VK]Y;
bb:lease expir	LOaN@
bb:lease is	3aJDM
bb:lease on	AI@]S
bb:lease term	>JMKZ
bb:least #	3M]=^
bb:leav on	5KAJm
bb:leav the	+Ga=[
bb:leav us	6K8;o
bb:leav your	~95C*
bb:leave begin	ILDLa
bb:leave canada	OIb?9
bb:leave it	nJA?3
bb:leave to	>J[CS
bb:leave your	Sb>E>
bb:ledger unit	?KHIa
bb:left the	;Nf;B
bb:left your	6G?Nk
bb:lesson on	bLDJC
bb:lesson with	7KEbK
bb:let me	AM=h<
bb:let the	TL=d9
bb:let us	[IaD.
bb:let you	4J]2]
bb:lets you	HOfM:
bb:letter of	5KAIl
bb:letzte frist	dEAG<
bb:level #	GJ>?h
bb:library card	NNeM<
bb:licence for	8HLHZ
bb:licence is	JNfM;
bb:licence to	BMlE3
bb:licence was	LMBOa
bb:lieu le	<H<UV
bb:like to	aNEX@
bb:limit total	ALKLa
bb:limite de	^HUC=
bb:line rental	;ITGS
bb:list for	7J9YU
bb:live until	FMBIa
bb:loan was	EM?Kc
bb:lock in	<N_AK
bb:lodg at	aJ[76
bb:lodg by	GMAi5
bb:lodg with	HH;Qa
bb:long as	iODA;
bb:longer be	;KTCS
bb:look again	@IJZQ
bb:look at	)F7^h
bb:look for	QJC:[
bb:look out	IC:8a
bb:loopt af	BFaEC
bb:loopt tot	@GX8O
bb:lot #	:J:Jl
bb:lovely you're	JOIe;
bb:lump :	?OFOd
bb:läuft am	9AY<M
bb:m .	KEb;D
bb:made by	DJHcF
bb:made on	LCM>X
bb:mail by	4J8Mh
bb:mail it	]L@PE
bb:mail you	:LJEg
bb:make a	PM@@[
bb:make payment	dLJF=
bb:make sure	hNKG;
bb:make your	JL<YV
bb:manufacturer's guarantee	MNAMb
bb:match on	:N@Lj
bb:maternity pay	;KCJg
bb:matur on	6H^@M
bb:maturity date	+BbAG
bb:may be	AHGaL
bb:may we	dOJD@
bb:me before	cNE;E
bb:me by	jJMH7
bb:me have	KOJ_=
bb:me know	?M?bJ
bb:me on	@LG@e
bb:me your	TLAa6
bb:meet :	<JG6o
bb:meet on	aJG@E
bb:membership expir	JMeL:
bb:membership will	MOaO@
bb:merci de	JMDd9
bb:met by	NJ;@_
bb:meter read	>FB7m
bb:mid term	JOCIc
bb:midnight of	INfK:
bb:midnight on	OD]>E
bb:minimum term	:KqL0
bb:minut of	=ICCg
bb:mise en	;E<?l
bb:mit dem	>J_HH
bb:mit der	9]@_E
bb:moet uiterlijk	aH8Y9
bb:monday {x}	@OKDg
bb:money by	bH14N
bb:money in	mMG=3
bb:money is	cL@BD
bb:money on	cI?@@
bb:money order	aNNMA
bb:money should	9NY<]
bb:month :	2GVIa
bb:month and	ALlI3
bb:month commenc	9HUJR
bb:month end	cG1BN
bb:month ending	AHbIA
bb:month free	AHHIa
bb:month of	AM?Id
bb:month so	7M_FP
bb:month start	ZaCF2
bb:month to	;K=Ik
bb:month until	8<L?e
bb:month will	9AJOi
bb:monthly account	BLMOa
bb:mot runs	IMjJ5
bb:move in	YKB9R
bb:move out	>GT5W
bb:move to	VK90c
bb:moved in	GOCGc
bb:moved out	BMV@V
bb:moved to	BF;_M
bb:mr vashti	fEHI:
bb:muss bis	aMVI9
bb:must arrive	QM>g3
bb:must be	_>aX+
bb:must clear	aMMHA
bb:must come	TNK]6
bb:must decide	;L?=f
bb:must end	=K;Cg
bb:must get	mMG=2
bb:must go	<K9V_
bb:must have	PKhL"
bb:must leave	=Jc@?
bb:must reach	QG.WM
bb:must receive	jNHE:
bb:must refund	WM@@P
bb:must tell	AOeBG
bb:my account	WKa95
bb:müll summe	aIJI@
bb:n #	WCJ<O
bb:nacimiento :	GLEDb
bb:name :	8I=>r
bb:name for	JNEc:
bb:name on	_OD];
bb:national insurance	BN>Kd
bb:nd half	jJNI6
bb:nd installment	6IMNk
bb:nd payment	DdON7
bb:need before	?IW2Y
bb:need by	K?][%
bb:need it	kNF;:
bb:need not	*L=Du
bb:need the	iMaG-
bb:need to	@FW[K
bb:net pay	<NMOd
bb:new amount	;EJNi
bb:new card	?B=?i
bb:new deal	BLbJ>
bb:new lease	FE<Kf
bb:new plan	<h@L9
bb:new policy	NNfN;
bb:new price	Ja_=7
bb:new rate	AE9Lk
bb:new tariff	EH>Id
bb:new year	FM1aI
bb:new york	dFMK>
bb:next :	a=-a?
bb:next bill	D>Y<Q
bb:next check	*Ag0U
bb:next clean	>JHDb
bb:next draw	HMHEb
bb:next due	0H7^W
bb:next inspection	1?aOE
bb:next meet	,D=[U
bb:next meter	CJI?b
bb:next on	^ZBI;
bb:next payment	Y1:=P
bb:next read	KM@Bb
bb:next schedul	?ABAl
bb:next service	6@[WB
bb:next statement	?;EAn
bb:next test	;Eo06
bb:next three	dBIL?
bb:next ¤	fEHJ?
bb:nicht bis	aAa:3
bb:night of	;L;Cl
bb:no .	4GL;i
bb:no :	ENDFc
bb:no good	=M[ZD
bb:no join	@OGGc
bb:no later	XAIW?
bb:no lesson	>OJHd
bb:no longer	9HgB?
bb:no payment	6A:Fk
bb:no rehearsal	HMFFa
bb:noch bis	+DRIX
bb:nominat account	=JJKf
bb:nomination for	;J@j6
bb:noon on	aCTa3
bb:not after	iIFG4
bb:not be	0Ce3U
bb:not have	DN=@e
bb:not paid	zL4?*
bb:not reach	LNK:Y
bb:not taken	>La?E
bb:noth is	3H3>p
bb:noth to	4LGJm
bb:notic that	LNeH:
bb:notice :	=ALbH
bb:notice date	?K6Fp
bb:notice of	FKBIb
bb:notice on	@NdEB
bb:notice to	8N^;[
bb:nous faire	aJGBD
bb:nous prélèveron	[UH?4
bb:now on	@MJM^
bb:nr .	<GaGJ
bb:number #	YHT:G
bb:number :	)I6?x
bb:number and	9N8][
bb:number on	KLE;_
bb:nur noch	>IY=P
bb:ny #	fDMJ<
bb:née le	EJCFb
bb:o #	>N>Ig
bb:o b	EK4Hj
bb:oa #	CMKKb
bb:och med	>GTCR
bb:of #	V]96Q
bb:of account	AIAHh
bb:of assessment	ELDKa
bb:of birth	FLBIn
bb:of busines	SEQ?P
bb:of charge	=GL[O
bb:of contract	HLiJ7
bb:of cover	?KWFO
bb:of date	ELkL5
bb:of each	7d9FM
bb:of employment	GMDLa
bb:of eur	eOLC=
bb:of examination	FNDGd
bb:of expiry	6DuB.
bb:of grace	nF<B.
bb:of hire	FNCLd
bb:of issue	YE8ET
bb:of it	ULVW;
bb:of maturity	@M[JH
bb:of membership	8GI<_
bb:of notice	LOCMa
bb:of one	?OENd
bb:of our	;K9_X
bb:of payment	[<FFK
bb:of registration	>M;Mi
bb:of rs	WI?CP
bb:of service	=KRDT
bb:of ten	BHJKd
bb:of term	^N[M:
bb:of the	99[TS
bb:of these	T@]L>
bb:of this	NDa<I
bb:of travel	>KaGG
bb:of which	CJgJ9
bb:of work	EL6Lk
bb:of your	aWOS6
bb:of {x}	XJR>I
bb:of ¤	OGI>V
bb:off a	@L@Ia
bb:off for	aL;DL
bb:off from	@K7Hl
bb:off in	=M]?K
bb:off on	I;j-A
bb:off the	7@fY?
bb:off to	LN::^
bb:off your	jaHD/
bb:offer ends	LL;Ka
bb:offer of	HN;Ke
bb:offer valid	MO?La
bb:office :	ULC?V
bb:office by	HJUj0
bb:office clos	YJ80U
bb:office is	]M29_
bb:office not	ZOCX8
bb:office of	<GC:e
bb:office on	/LECq
bb:office until	aLa.C
bb:officer by	ENIc<
bb:ohne abzug	cICE>
bb:old one	IM:Mg
bb:old passport	MO@Ma
bb:on #	:MDFj
bb:on :	(:Q"p
bb:on account	l?FL9
bb:on all	EK=Ce
bb:on anyth	aM>BD
bb:on as	[M4CZ
bb:on each	aFHMB
bb:on friday	cKP6C
bb:on from	>LCKi
bb:on it	[M^3D
bb:on its	DKJNa
bb:on loan	=KCaG
bb:on monday	ZG+SN
bb:on new	@J;Fh
bb:on order	GMJBa
bb:on our	QIZ:J
bb:on sale	>J:Bl
bb:on sat	JJ9bD
bb:on saturday	GDGl9
bb:on sunday	aE?_>
bb:on the	U+WUE
bb:on their	VJ@>R
bb:on this	3Ja@O
bb:on thur	?NHGf
bb:on thursday	HF2lC
bb:on till	6LY7R
bb:on to	0JSVR
bb:on tuesday	NE4WR
bb:on until	6LJAa
bb:on wednesday	IH3m>
bb:on your	5[nM?
bb:on {x}	a37SY
bb:once more	COPc:
bb:one by	VL@FX
bb:one go	cI?AB
bb:one in	>M^AN
bb:one on	Q^=FH
bb:one with	[IE^;
bb:one year	?KUGR
bb:online before	bLGW7
bb:online by	aF:SE
bb:online from	ALH=h
bb:only if	UOZ]3
bb:only until	;Jd?F
bb:only up	=NM?Y
bb:op on	@OGIf
bb:op zaterdag	CID>f
bb:open again	ENJDc
bb:open balance	7IIIl
bb:open date	HOKIa
bb:open for	.IJ9n
bb:open from	QK4^K
bb:open late	8NGFg
bb:open on	+J5)~
bb:open the	ALkH5
bb:open to	cMABA
bb:open until	aI8ZD
bb:open {x}	>MAaG
bb:openstaande bedrag	RIF?V
bb:or about	<K<>o
bb:or after	3I3Et
bb:or before	gBPQ2
bb:or by	bMA7M
bb:or on	WM^J:
bb:or transfer	nIE@5
bb:order :	N@XHN
bb:order before	7I:>n
bb:order by	2EMJe
bb:order date	7a@JF
bb:order for	KNK=_
bb:order from	DLKMa
bb:order plac	>E?Ra
bb:order until	BIa>G
bb:order your	AMCCd
bb:order ¤	eKMO<
bb:other driver's	VN@<X
bb:other half	hNMD9
bb:other party	9MDZX
bb:our #	=OcLA
bb:our account	oJBG4
bb:our client	eJ@D>
bb:our engineer	HNMaE
bb:our invoice	aNLM@
bb:our office	<LYKU
bb:our reminder	ANJGa
bb:our showroom	HO;Lf
bb:our ¤	UB?MQ
bb:out :	BIn<4
bb:out at	.JTGc
bb:out by	&VWQW
bb:out for	K@25b
bb:out in	;K9a^
bb:out of	OTBj<
bb:out on	T8U2N
bb:out room	FKGHa
bb:out to	7JU>a
bb:out {x}	ZM3IY
bb:outside your	AKV<R
bb:over #	6M]@Y
bb:over at	;K^BU
bb:over on	*-[6[
bb:over the	PHB?a
bb:over to	]M@=O
bb:owe the	^J?CI
bb:owes you	0K<?n
bb:owner ledger	?KHIa
bb:p #	6IBaO
bb:p a	WM;LS
bb:paga hasta	cLAB>
bb:page #	"F8O~
bb:pago :	YH>AQ
bb:paid :	ALJMd
bb:paid at	kMED8
bb:paid before	lMKA5
bb:paid by	X?"2W
bb:paid for	PHc@B
bb:paid on	R@'?a
bb:paid out	1K4Iu
bb:paid owing	BHLNa
bb:paid the	2KAJo
bb:paid to	4EU=Y
bb:paid until	hKWF.
bb:paid up	UKt=(
bb:paid with	/I>Hs
bb:paid within	pMFD2
bb:paid you	OI9>[
bb:paid ¤	3JBLm
bb:paint :	_K?BO
bb:para el	BG<@f
bb:parent even	3I<.x
bb:parish hall	ENJ@f
bb:part #	EJ;Ec
bb:part :	=ONOc
bb:part and	8LRGX
bb:part ¤	fLMO:
bb:parte il	<MFJe
bb:participation des	aHILA
bb:partir del	CLACb
bb:pass is	FKkI3
bb:pass on	AMAMh
bb:passport expir	FJ?:e
bb:passport runs	?LQCU
bb:past due	cKBK@
bb:patient :	?JDHd
bb:pay #	]IQ=E
bb:pay and	gMJG:
bb:pay at	oMK>3
bb:pay before	ZA46Q
bb:pay by	~A8)+
bb:pay date	-@=Kv
bb:pay for	ZKb:=
bb:pay in	nHDF4
bb:pay increase	<LJLe
bb:pay it	T:D6Z
bb:pay no	iNLJ8
bb:pay noth	4LCJl
bb:pay now	_MJM@
bb:pay of	DaGMH
bb:pay on	[YH@D
bb:pay online	tKB9.
bb:pay out	/EEJp
bb:pay period	6H6Ls
bb:pay the	e@60E
bb:pay until	6L]G^
bb:pay up	iN?L7
bb:pay within	fNMK:
bb:pay without	cLGG;
bb:pay you	"GDA~
bb:pay your	^<79M
bb:pay ¤	xFEJ+
bb:payable by	aC78K
bb:payable in	aLFKA
bb:payable on	g>8AB
bb:payable to	%F57~
bb:payable with	EC@Ba
bb:payer pour	dKHJ;
bb:paying the	^G=8H
bb:payment :	bZ@B=
bb:payment by	sD@76
bb:payment date	0;DLs
bb:payment deadline	dEMI:
bb:payment due	H+7*a
bb:payment is	;_0>g
bb:payment must	ZG@0U
bb:payment of	;U76i
bb:payment on	D_6EQ
bb:payment plan	Z@3BO
bb:payment receiv	&AKMz
bb:payment schedule	g@NI:
bb:payment to	2H>9s
bb:payment ¤	InIN5
bb:pays by	[JC@J
bb:pays the	4KAEl
bb:penalty by	dNLC=
bb:pencill in	COJ;h
bb:pension on	<aDJP
bb:per person	DOKLa
bb:period :	8FQ=[
bb:period beginn	BH:If
bb:period end	<N:Nj
bb:period ending	C9GD_
bb:period from	IMcL@
bb:period is	ELgM;
bb:period of	ZFaE9
bb:period {x}	9IaHP
bb:periode :	JN?Jf
bb:periodo :	=L?Bp
bb:periodo de	ALCGc
bb:permit expir	KNaK@
bb:permit for	FLdH?
bb:phone by	QMG=[
bb:phone call	EOGHc
bb:phone line	>LG@^
bb:phone on	DNGKb
bb:photo of	<N:k7
bb:photograph at	?NEi;
bb:piano lesson	]K=?L
bb:pick up	=_(^T
bb:plac on	>NE;k
bb:place at	CMCGc
bb:place on	0H>Du
bb:plan :	:c^CG
bb:plan by	^L=];
bb:plan end	EIfK:
bb:plan ends	JJgK8
bb:plan for	EKfb3
bb:plan is	9LfLF
bb:plan on	aIGFG
bb:plann for	Dc6)R
bb:plate :	DIIKc
bb:plazo hasta	cNKN=
bb:please by	GLcC1
bb:please clear	ENKa>
bb:please do	cM?G=
bb:please let	UNDU:
bb:please make	aOIGE
bb:please pay	~EE;"
bb:please remit	jKEB;
bb:please send	aF?LE
bb:please settle	eOEAF
bb:please sign	>LFVQ
bb:please tell	@MGh;
bb:please transfer	eNC?=
bb:plot #	DFR=Y
bb:pls pay	dNLM<
bb:plus tard	U?LPJ
bb:po box	?DPAZ
bb:policy effective	DM2Lp
bb:policy inception	DG:Bd
bb:policy period	@FpC4
bb:poll day	BKD>d
bb:pop round	?NG[M
bb:post by	QK>;X
bb:post dated	lOMM4
bb:post it	@NGb<
bb:post on	DKAFh
bb:post the	XNG8]
bb:post to	AMCEg
bb:postmark by	iLGD8
bb:pour le	W?5a8
bb:premis on	8Kh>?
bb:premium of	hLAJ8
bb:prend fin	=DY?K
bb:prepaid card	@IHIa
bb:prepar :	FLAEc
bb:present cover	HOeO;
bb:previou balance	-GNNu
bb:previou inspection	KNDIa
bb:pric valid	LM;Le
bb:price good	EL8Mg
bb:price held	9LCLg
bb:price is	]a<BB
bb:price until	4ITB_
bb:print :	JLB=f
bb:print date	=MEFf
bb:print on	aKFFB
bb:prior to	BOELa
bb:pro is	;JWLQ
bb:prochain relevé	8@A<i
bb:produc on	DMINa
bb:promis for	]H@?K
bb:promis to	8N@Bi
bb:promoción válida	CL?Gc
bb:proof of	9J:m6
bb:protect you	FNdI=
bb:protection is	?N[LN
bb:provid the	dMLN<
bb:prélevé le	;kCJ6
bb:prélèvement le	O;>Fa
bb:prélèveron sur	9eKD?
bb:public on	BNGHa
bb:purchase date	;F<Lh
bb:put it	YNF=R
bb:période du	BL:Mj
bb:quarter to	XF?>R
bb:quimper le	FKCFa
bb:quote ordinarie	j@KI7
bb:r #	gO'0G
bb:rabi #	>K5aE
bb:ran out	DL;Je
bb:rata entro	cLFF?
bb:rate #	fGKJ=
bb:rate of	:KTJW
bb:rate on	9FjH;
bb:rate shown	@L;Jf
bb:raty :	iCEA7
bb:re :	;K<>m
bb:reach the	NIId=
bb:reach us	^E.TE
bb:reach you	&J.3~
bb:reach your	09ECt
bb:read by	DNAbA
bb:read date	ENFMa
bb:read on	;ICBl
bb:read period	NO=Md
bb:read your	ILCGc
bb:ready by	?I8;i
bb:ready for	>BHbI
bb:ready from	ILGMa
bb:ready on	aJJIE
bb:receipt #	BLIAh
bb:receipt date	GNILa
bb:receiv :	>KLIf
bb:receiv by	fI5d"
bb:receiv from	<NLLf
bb:receiv on	6KGLo
bb:receiv ¤	4IOOm
bb:receive it	dNEAC
bb:rechnungsdatum :	BDACa
bb:record date	8LAFj
bb:record up	KN<Kb
bb:redeem by	9J9@i
bb:ref :	=I:El
bb:refer to	IODLa
bb:reflect in	bOLH>
bb:refund for	9JLMf
bb:refund to	7LCJj
bb:register by	>N@l4
bb:register on	HKADa
bb:register through	LNdI<
bb:registration as	ILeL<
bb:registration expir	>MWLL
bb:releas on	IG<G^
bb:relevé de	>CA?d
bb:remain in	JNbK>
bb:remit by	fJCB9
bb:ren #	<IVCP
bb:rendez vous	8LG@m
bb:renew automatically	BI4Mn
bb:renew before	=JNF[
bb:renew by	1Gm0@
bb:renew on	[A8Da
bb:renew so	;ISKS
bb:renew your	=JPDa
bb:renewal date	?HgE:
bb:renewal notice	LK0Jm
bb:renewal on	5Ea<N
bb:rent for	5KDFl
bb:rent is	Oa;BL
bb:rent to	cNWC9
bb:reopen on	BNBEf
bb:repair :	:HR<]
bb:repay your	aNCDD
bb:replac the	@J;Gi
bb:reply by	9G;Ib
bb:reply to	6I;;l
bb:report on	=L>Al
bb:report to	;I:]V
bb:request on	LOIAc
bb:requir by	REd7/
bb:requir to	8K[3a
bb:resident park	AMX=R
bb:resolv on	=NHLe
bb:rest by	YNK@N
bb:rest on	2KVDX
bb:retir on	DJ?Hd
bb:return :	:F=O[
bb:return by	FLCd;
bb:return for	;L8W_
bb:return is	=OH[N
bb:return it	@MIRY
bb:return on	@LCaC
bb:return submitt	IMKDa
bb:return the	>MHXN
bb:return to	2K:hJ
bb:review your	FJ<Id
bb:right to	6KH[O
bb:rijbewij is	GIjE4
bb:ring by	IOMCa
bb:ring us	4M?n5
bb:road clos	FM;Fe
bb:road tax	NKg:<
bb:roof on	<LF=h
bb:room #	(G9gO
bb:room from	DO?<j
bb:round on	KH?TV
bb:row f	aL@@L
bb:royalty statement	@MDEi
bb:rs #	O:>3^
bb:rs .	tD7V-
bb:rt #	AIBFg
bb:run of	<LIKg
bb:run out	ZIi=*
bb:runs from	<FAGh
bb:runs on	aK6FY
bb:runs out	J;y<+
bb:runs to	1AM2^
bb:runs until	6EE2d
bb:runs up	@NGGa
bb:régler avant	aG<=I
bb:réparation de	dMLN<
bb:s :	9JZEL
bb:s ¤	mG6D7
bb:safe deposit	<LbCE
bb:safety certificate	KOfK9
bb:sail on	:K?Ci
bb:salary on	RX9GN
bb:salt road	DNIEd
bb:same day	IOT_:
bb:sans règlement	gIDJ8
bb:sat {x}	FM=?h
bb:saved card	8[GKU
bb:saving account	UW=HH
bb:saving on	@IEFf
bb:saw you	HOAJa
bb:say so	8KDgB
bb:scadenza :	];P>D
bb:scaffold goes	ANAKc
bb:schedul for	LU?AU
bb:schedul read	BFEGf
bb:schedule of	c@KF@
bb:school by	=O=g@
bb:school clos	DODFb
bb:school office	cNGO:
bb:scrutineer by	COEd=
bb:se cargará	WW<CG
bb:season on	5KL>]
bb:season open	<JA@f
bb:second half	cIHG?
bb:second on	cNLM>
bb:second payment	kHML5
bb:secretary by	NOFd8
bb:section #	GL4Lk
bb:see it	JK?D_
bb:see you	=HB3l
bb:seed potato	AMJCa
bb:seit dem	DL=Hc
bb:send a	KLa[4
bb:send back	>NDk6
bb:send by	KJ56b
bb:send me	TLAa6
bb:send the	_LCa6
bb:send us	UI<b+
bb:send you	7NKKh
bb:send your	4E>>n
bb:send ¤	ZKL?P
bb:sent by	<LIFe
bb:sera fermée	FDCIa
bb:sera prélevé	@iEH6
bb:sera versé	@FFKb
bb:server #	CLMOa
bb:service :	:IT9U
bb:service charge	e@5GO
bb:service date	*Ed=D
bb:service due	4EiL>
bb:service from	HN;Lj
bb:service period	GM:Li
bb:service will	IL9Lh
bb:será el	6JR?Z
bb:session #	?B<g?
bb:set up	^=5<[
bb:settl at	cL<?F
bb:settl before	iMGD9
bb:settl by	hL@?7
bb:settle by	aH=<H
bb:settle up	dM>AA
bb:settle your	fLEH9
bb:settlement date	gFDL;
bb:setzen wir	aFKMB
bb:shall be	8VT7_
bb:shall commence	BK@Lc
bb:shall not	TM@FV
bb:shar b	>KLMc
bb:share of	KME@Z
bb:sheet #	:KJJg
bb:shop by	UIdB,
bb:shop for	bNABC
bb:shop monthly	BLMOa
bb:shop until	;NDCc
bb:should arrive	OE<:]
bb:should be	WB?LR
bb:should come	aN>CW
bb:should have	6M?:n
bb:should reach	2K9a[
bb:should see	;LFKf
bb:should show	EOGKa
bb:should the	^M^?2
bb:show on	RK?GY
bb:shown are	?L:Ig
bb:shut at	aOGAB
bb:shut for	[N?JP
bb:shut on	O?XXC
bb:shut to	EN@Gf
bb:si no	7M:XY
bb:sich bitte	>MFd<
bb:sie #	hMGC;
bb:sie am	SB08a
bb:sie bis	0DIaS
bb:sie den	dE9Z0
bb:sie ihre	7N>aS
bb:sie sich	3G:Y^
bb:sie sind	DN@Ca
bb:sie so	ALKNa
bb:sie spätesten	eJHH:
bb:sie uns	LKSX=
bb:sign :	LM<Hf
bb:sign and	?MC_F
bb:sign before	?L?UY
bb:sign by	7L>aX
bb:sign for	AKU=V
bb:sign on	SJ7D[
bb:sign the	FNLa?
bb:sign up	3J64r
bb:since {x}	HMbM@
bb:six month	6B5gF
bb:slip back	?ODf:
bb:slot on	CMFBd
bb:small busines	ALKLb
bb:so aus	ALKNa
bb:so before	]MBS7
bb:so by	EI4_L
bb:so is	GNR^9
bb:so it	lM@96
bb:so look	3LG@m
bb:so on	:NaEI
bb:so that	RL>aE
bb:so the	PGL6S
bb:so we	SN^Q8
bb:so you	QJR?Q
bb:so your	0FQ@g
bb:son terme	JMaJ@
bb:sort it	jMF@8
bb:souscrit le	FMBIa
bb:spare part	8JDCf
bb:spend it	3EaIM
bb:spend ¤	?LGIc
bb:spent on	^FXF6
bb:spring term	QK>KU
bb:spätesten am	W>PQF
bb:st installment	cMOO=
bb:staat op	BMMMa
bb:staat uiterlijk	=LKHc
bb:stand expir	HNdM<
bb:stand order	PL>UQ
bb:start :	BI6?t
bb:start again	R>?8Z
bb:start date	3BB;m
bb:start from	@MaKJ
bb:start of	FJ3Gm
bb:start on	=[H1^
bb:start with	bEEF@
bb:start your	DMIFc
bb:start {x}	NMsE.
bb:state pension	FHGKa
bb:statement #	ENNKa
bb:statement clos	EMDHg
bb:statement date	6JEHt
bb:statement ending	FJ<If
bb:statement for	?L=Jh
bb:statement is	DNFKb
bb:statement period	KN9Ll
bb:statement to	IN;Eh
bb:statement will	AKGLd
bb:statement {x}	GMEKe
bb:stay date	MOaO@
bb:stay in	?NS@S
bb:stay on	XM7C]
bb:stay up	CN9Gh
bb:still be	9KPSQ
bb:still unpaid	kKEG5
bb:stop being	@MRKQ
bb:stop on	C:h.D
bb:stop open	BLeG9
bb:stop work	8Gf@B
bb:street on	FJDEd
bb:strike on	JN@Hb
bb:student account	?NFLc
bb:su contrato	=IgC8
bb:su cuenta	TX>DH
bb:su póliza	<IRA[
bb:su tarjeta	U@eC2
bb:suite à	:K@Ik
bb:sum must	dOMG=
bb:sum not	cOGE?
bb:summer term	NJJ<Y
bb:summon to	BNFGd
bb:sur votre	D[3QK
bb:switch off	=HSJT
bb:switch to	?I<XU
bb:t m	BEACc
bb:table for	?K@aF
bb:take effect	;KRKU
bb:take it	XE@^<
bb:take place	(F8<{
bb:take the	O@:<d
bb:take this	T4[DJ
bb:take until	<N<<j
bb:take your	6Ga?G
bb:take ¤	DhGN7
bb:taken :	Q@?F[
bb:taken away	BBEFb
bb:taken by	*8]TU
bb:taken from	8fCLL
bb:taken off	ZaHN>
bb:taken on	_S36G
bb:taken out	@a@NJ
bb:tard le	T?MPK
bb:tariff finish	MO@Oa
bb:tarjeta de	DLaH?
bb:tast is	;JG@h
bb:tax #	0L>Ft
bb:tax expir	LNbO>
bb:tax for	:MXJN
bb:tax invoice	<MFJk
bb:tax of	eJ7I@
bb:tax on	OL^<G
bb:tax return	:M@YW
bb:tax to	aMaI7
bb:tax year	5I*It
bb:teilen aus	>KIMd
bb:teilen begleichen	aMNO?
bb:teilen bekommen	;MMMe
bb:teilen überweisen	dMNN<
bb:tell me	<MUaC
bb:tell the	2LYH]
bb:tell us	,HVm#
bb:ten year	>OaKC
bb:tenancy is	@MmK4
bb:tenancy start	EK=Ie
bb:term :	D?XZJ
bb:term and	FNfK;
bb:term are	dNHL=
bb:term begin	CMFJd
bb:term ends	>IH=^
bb:term is	>L]IH
bb:term of	:MBFc
bb:term on	8LmK6
bb:term {x}	KO?Lc
bb:termin :	9I@Eg
bb:termina el	RGZ?G
bb:termina il	?J<Cd
bb:terminat on	8C_<K
bb:terminate on	>DgA>
bb:test :	@M;ZY
bb:test due	;F_Y0
bb:test from	EM=Fe
bb:test on	;J89q
bb:th of	7aIKL
bb:th st	>NFNh
bb:than #	<M;Ua
bb:than the	cOLD@
bb:thank for	3HDAn
bb:thank you	XG=CQ
bb:that by	aOMEF
bb:that come	HOjN5
bb:that fell	<NE?e
bb:that is	X>H]@
bb:that it	gNFR9
bb:that make	=FT;Y
bb:that mean	TC>[:
bb:that take	ZH=>N
bb:that the	;H>=l
bb:that you	aF_9>
bb:that your	?Ka?I
bb:that ¤	hNLK;
bb:the #	WOC*R
bb:the account	k?=C;
bb:the agm	OJ=7[
bb:the agreement	0K[IX
bb:the airline	BMDBa
bb:the annual	<LF[N
bb:the arrear	cOIC<
bb:the assessment	aOIIB
bb:the baby	QIC=V
bb:the balance	bK?BF
bb:the ballot	;MA=i
bb:the bank	S8-PT
bb:the blood	FNEc>
bb:the board	2J<a]
bb:the boiler	7K3Cn
bb:the book	_HUb1
bb:the box	;NC_[
bb:the car	OGa<A
bb:the card	"dKLU
bb:the cash	AJ9:j
bb:the claim	DNHd<
bb:the clerk	SNG6a
bb:the clock	IH@aG
bb:the close	aNU@G
bb:the clubhouse	TK@EW
bb:the collection	BDKKf
bb:the committee	MG>ZL
bb:the company	FHW?U
bb:the concert	NI</^
bb:the consultation	SL?GU
bb:the corn	DMKHa
bb:the council	BBR:^
bb:the counter	FFDbK
bb:the courier	=MEFe
bb:the court	aB/?P
bb:the cover	@J]FH
bb:the date	aG=:J
bb:the day	pa&L4
bb:the deadline	WN@:W
bb:the deposit	_MX=@
bb:the desk	MIU6W
bb:the difference	L^B@L
bb:the draw	>MEFf
bb:the driver	WNG]:
bb:the election	DM<Ee
bb:the embassy	=MG=j
bb:the enclos	?NATS
bb:the end	^Hc?7
bb:the fee	WG=>a
bb:the final	.^SGO
bb:the flat	5I[1T
bb:the flood	DI:Gi
bb:the follow	?LHaN
bb:the form	bK;9T
bb:the free	<Dc=H
bb:the full	_LD9L
bb:the garage	TIW=J
bb:the gate	2Ja7[
bb:the green	@NJBe
bb:the half	0OHNp
bb:the hall	2J:9t
bb:the harbourmaster	UKH@T
bb:the hear	VJ5JT
bb:the heat	bN:FC
bb:the hedge	:L7X_
bb:the holiday	[J@;M
bb:the hospice	LF@Cb
bb:the house	WI4@S
bb:the hut	]N?DM
bb:the instalment	aBCCD
bb:the insurer	4JYDa
bb:the issue	=JWEN
bb:the judge	bLEEB
bb:the key	aKIDD
bb:the keys	IKeB:
bb:the kitchen	LND^@
bb:the landlord	TK>CY
bb:the last	LTh#?
bb:the late	7KGFj
bb:the latest	rIA74
bb:the lease	:JQZN
bb:the library	TLT6R
bb:the lift	9KEDg
bb:the lock	:LMaH
bb:the lot	aNH@K
bb:the mail	/K_2[
bb:the money	vCF(4
bb:the month	mA?6B
bb:the new	/ZZKM
bb:the next	PD)-l
bb:the night	6KT:a
bb:the notice	TN@VL
bb:the offer	<L>Fi
bb:the office	QG/]G
bb:the old	HBT>T
bb:the one	%[U9b
bb:the online	[NCY6
bb:the open	aM68[
bb:the original	=NF[T
bb:the other	bBGW=
bb:the panto	KG=>b
bb:the parish	gLTA6
bb:the parti	IIT>T
bb:the pay	;cFLB
bb:the payment	GAB;a
bb:the penalty	bLFCC
bb:the phone	HNKHa
bb:the plan	5Da:J
bb:the pool	:Ia;K
bb:the portal	FM<cC
bb:the post	5KARe
bb:the practice	gDF@<
bb:the premis	8Mi<?
bb:the present	?MgM;
bb:the price	;MJMb
bb:the public	<K=Bk
bb:the publisher	=KDCc
bb:the rate	^N9@S
bb:the register	^N^B6
bb:the registrar	XKAP@
bb:the rent	GM@aR
bb:the rest	^H:3M
bb:the result	FMJCa
bb:the revenue	LM?=]
bb:the right	;M^BI
bb:the roman	@LIEb
bb:the roof	:NEaC
bb:the room	cJ^95
bb:the sale	BNDMc
bb:the same	fMD2J
bb:the scheme	6KaEV
bb:the scrutineer	<M>h7
bb:the season	+JJ9e
bb:the second	tJFC.
bb:the secretary	VMZ]5
bb:the shar	OL<aD
bb:the shed	8LWVV
bb:the shelf	6I6dO
bb:the shop	QL1R_
bb:the slip	:NCaL
bb:the snow	<N@Ji
bb:the statement	ANaKF
bb:the sum	jEEB<
bb:the summer	HNM@[
bb:the survey	BL?ZY
bb:the swimm	DMaFF
bb:the tenancy	7LfJE
bb:the tenth	kK?F3
bb:the term	XIcC8
bb:the test	?NGEd
bb:the third	XK@_=
bb:the three	^K=IH
bb:the time	WKeU4
bb:the town	aKLFC
bb:the treasurer	SJ;;Z
bb:the trout	LL8>d
bb:the two	=G:@i
bb:the van	QJN<S
bb:the wedd	VK=6U
bb:the week	]ID5L
bb:the whole	_NZE<
bb:the will	XH6GP
bb:the winter	ALAJc
bb:the work	DLG=b
bb:the year	^BF6P
bb:the ¤	F?=*f
bb:them in	_ODT:
bb:them to	SIA?[
bb:there are	COIKa
bb:there by	BN4:h
bb:there is	7LMIe
bb:these days	aFHMB
bb:they'll be	;J=e?
bb:thirty days	ZI^C8
bb:this agreement	@KSIU
bb:this amount	GHH=_
bb:this bill	[K:CU
bb:this by	mb>Q"
bb:this card	BIF?a
bb:this certificate	KOdL;
bb:this estimate	?K9Bi
bb:this flyer	>L@De
bb:this form	9ME=i
bb:this from	]6HNJ
bb:this invoice	BN>Ne
bb:this is	aK>BI
bb:this isn't	SLE@R
bb:this letter	PK_K;
bb:this month	FA8Da
bb:this must	gM?F;
bb:this notice	GM8Gj
bb:this on	NaHBD
bb:this one	ZLi=3
bb:this price	+H5Cu
bb:this sum	eL?A@
bb:this to	FGAAb
bb:this up	cLB;G
bb:this will	9aVJE
bb:this year	cJ>HJ
bb:this year's	YN=Gb
bb:those of	SJ;HU
bb:three days	QL>?Z
bb:three lump	?OFOd
bb:three part	=ONOc
bb:three payment	jBJM8
bb:three year	BNhJ9
bb:through :	3Fi>A
bb:through on	PE2Ia
bb:through the	aKa:I
bb:through to	>MVFP
bb:ticket #	8MUDZ
bb:ticket is	>LFDa
bb:ticket to	ZM]@@
bb:till #	3IaBL
bb:till och	>GTCR
bb:time :	8LA>n
bb:time and	>MQFZ
bb:time between	@NIAd
bb:time limit	kIEI6
bb:time on	aXZ65
bb:time to	_J>a3
bb:time until	=MJaB
bb:time up	aMJL6
bb:title title	FNFLa
bb:to #	AEL"f
bb:to :	THa7@
bb:to a	1DZ5U
bb:to an	;IS@T
bb:to any	SL<WD
bb:to appear	BN@Dh
bb:to arrive	lNC58
bb:to be	w9JY%
bb:to change	?OHg:
bb:to clear	kOF8>
bb:to come	[FS7F
bb:to date	jM[>3
bb:to drive	TMeH4
bb:to finish	8K(:t
bb:to follow	JND?Z
bb:to give	QKO5X
bb:to have	bJ^H6
bb:to hold	[OH>J
bb:to its	/E_7K
bb:to keep	WGZR<
bb:to leave	5=c=P
bb:to look	?L<bK
bb:to make	HL>Ba
bb:to me	tM@N*
bb:to midnight	YNfH5
bb:to mr	VM9h2
bb:to our	>KAEh
bb:to pay	X?#'a
bb:to play	COBGa
bb:to reach	iI/X/
bb:to remain	JLdB<
bb:to renew	;N.Of
bb:to repair	EN8Ge
bb:to run	BMf=?
bb:to say	_NWH<
bb:to see	jL=A>
bb:to send	HF:6j
bb:to start	@OE?e
bb:to stay	RMm@,
bb:to stop	ZH<9V
bb:to take	AMAAg
bb:to the	a;<a?
bb:to this	8N8l<
bb:to those	cNFS6
bb:to us	jF8a1
bb:to visa	AFEMc
bb:to work	MOcL<
bb:to you	"?Q:~
bb:to your	(S.C}
bb:to ¤	8HEHl
bb:today and	]L^M9
bb:took out	INgK9
bb:top it	dNBF>
bb:top up	D^R5K
bb:tot en	OBWW@
bb:town hall	VLH@Q
bb:trade in	<NFCh
bb:train #	SN8Da
bb:train on	HK9Ef
bb:transaction date	;MKNf
bb:transaction detail	BKLKa
bb:transfer it	aO@AM
bb:transfer on	DGCIa
bb:transfer the	XMG>O
bb:transfer this	AHKMb
bb:travel insurance	>LMFY
bb:treasurer by	kNB=6
bb:trial of	@JpK/
bb:trip date	=JbEC
bb:try again	TFI?T
bb:try your	hF>H8
bb:tuesday {x}	?OC]N
bb:turn #	<LbFA
bb:turn into	aLNI>
bb:twelve month	KOeM;
bb:two days	:b0;c
bb:two part	@MCMc
bb:two week	GLE;a
bb:two year	8KvC-
bb:u het	LKA;^
bb:u krijgt	:G;Bi
bb:uiterlijk op	[F<a5
bb:uiterste betaaldatum	dA@C?
bb:um ausgleich	fKE;C
bb:under guarantee	KNaL?
bb:under the	V@88Y
bb:under your	FKgN9
bb:unfit for	NOANa
bb:unit #	0IRZU
bb:unit test	BMCCf
bb:unles you	DKo47
bb:unles ¤	lN?J8
bb:unpaid after	LH9Ea
bb:unpaid on	kJCH3
bb:until #	2MN;a
bb:until :	9FZ3L
bb:until after	FL1?j
bb:until the	ZKD6U
bb:until {x}	FN:aQ
bb:up :	dJ??B
bb:up at	5MT?^
bb:up before	WM;Ca
bb:up by	fAE5M
bb:up for	?LQIV
bb:up from	ANCKd
bb:up is	=J=_N
bb:up on	2-o(K
bb:up till	<LWDS
bb:up to	O=WNH
bb:up until	CI3a_
bb:up with	e@52J
bb:update your	KG;>_
bb:us a	>M:l4
bb:us before	WG"j@
bb:us by	[AXV0
bb:us have	kK<K0
bb:us in	IN9Qa
bb:us is	9J^;N
bb:us know	7MeE?
bb:us no	SN?ZG
bb:us on	K:@#g
bb:us the	[M5[?
bb:us to	]K<a-
bb:us until	4J:Of
bb:us what	HOAb@
bb:us will	DL_>I
bb:us your	@K<bN
bb:usd due	cMNM>
bb:use by	0B;Hn
bb:use code	:K8^Q
bb:use it	0Ef4R
bb:use them	BMg<9
bb:use until	ENI@Z
bb:used by	:Lg?B
bb:used for	6G]DO
bb:used until	EMnC1
bb:used up	8M^>N
bb:using the	FOaE?
bb:utbetalningsplan för	3IJIj
bb:uw betal	EJAEa
bb:uw parkeervergunn	HHeE8
bb:uw rijbewij	GIjE4
bb:v #	@MQWQ
bb:valable jusqu'au	<DN:^
bb:valid :	JLY@J
bb:valid after	BLbJB
bb:valid for	8GVET
bb:valid from	ECAGb
bb:valid on	?GNFW
bb:valid only	>NPAV
bb:valid through	CJeL=
bb:valid thru	B>ZBL
bb:valid to	AFc7D
bb:valid until	7BQ)Z
bb:valid up	EMgF8
bb:validité :	>Hf=<
bb:value date	WI=>W
bb:van de	=J8aK
bb:van {x}	_JQ3G
bb:van ¤	@?79f
bb:vence el	WFbC4
bb:vencimiento :	c@[<7
bb:verliert am	HJaI@
bb:verloopt op	<CX=O
bb:vers le	9E=WZ
bb:versicherungsbeiträge für	aIJJ=
bb:versé le	?DDDe
bb:vertrag läuft	MMBNa
bb:vertragsende :	@GR@S
bb:verzoeken u	cKKE=
bb:visit :	BL7Cm
bb:visit of	cGBAF
bb:visit on	EMEFg
bb:void after	2@j=B
bb:von #	QI4=[
bb:voor de	<JXa>
bb:voraussichtlich am	<ICJg
bb:vos acompt	lEJI3
bb:vos versement	1DLKo
bb:vote by	@NEc<
bb:votre abonnement	5XZ?J
bb:votre carte	@Ed8D
bb:votre compte	E[;TG
bb:votre contrat	=I_EF
bb:vous avez	UE9VC
bb:vous disposez	[?@Z>
bb:vous est	9K@Af
bb:vous le	RKa<?
bb:vous seront	>LIHd
bb:válida del	DMDHd
bb:válida hasta	:DV=T
bb:w e	YF:DU
bb:wage on	a>8=H
bb:want by	]G0OI
bb:want it	eLD[0
bb:want the	]NWN8
bb:ward #	CHDEe
bb:warranty ends	HKaK=
bb:warranty on	;HP>[
bb:was cancell	NN9Nf
bb:was due	HI<0f
bb:was install	NO@Na
bb:was last	KM<Og
bb:was on	9L?Lo
bb:was paid	)LFLx
bb:was payable	7NLMi
bb:was taken	>ABJp
bb:was to	@O<Jj
bb:was work	HOBLa
bb:was written	MN=Md
bb:wash machine	AJ]>W
bb:water on	=J;Dk
bb:we are	TJ<?X
bb:we ask	aNMF@
bb:we can	aH/RP
bb:we collect	JcIJ>
bb:we confirm	GNBLa
bb:we expect	fJKG>
bb:we get	aM?AJ
bb:we got	3GEFn
bb:we had	1_>FY
bb:we haven't	ZI^6@
bb:we hold	ZK>UQ
bb:we hope	]NJ=H
bb:we inspect	FOGMa
bb:we keep	fNXD4
bb:we last	JMBGd
bb:we must	hNQ;9
bb:we need	bJ9c(
bb:we receiv	.FKIt
bb:we receive	cOMN>
bb:we renew	CLBKb
bb:we shall	e]O59
bb:we start	RL=AZ
bb:we want	HM>B]
bb:we will	WLS5J
bb:we won't	7KHNj
bb:we wrote	<M>Lj
bb:we'd be	aMKGA
bb:we'll charge	0nEK7
bb:we'll collect	UcJA6
bb:we'll have	j?15G
bb:we'll keep	ZJR]/
bb:we'll look	T>@7W
bb:we'll pay	-<JFt
bb:we'll send	8A56q
bb:we'll take	YV>JC
bb:we'll transfer	7KKIk
bb:we'll try	b=?>G
bb:we're clos	:JY<T
bb:we're open	DPLKa
bb:we've had	aNGEA
bb:wedd of	8K>>i
bb:wedd on	@J>aL
bb:week #	BJ5Wa
bb:week :	XLI_?
bb:week ahead	bG;W;
bb:week and	VNaI<
bb:week before	iI=<:
bb:week ending	@E?Jh
bb:week from	BNKLc
bb:week of	-I;9z
bb:weekend :	EM<Kf
bb:went out	MGGKa
bb:went through	:LDOg
bb:what we	CaLGF
bb:what will	<aJLC
bb:what you	aH:YD
bb:when :	[a5OB
bb:when it	]G^O7
bb:when the	aJW;;
bb:when we	hHJN;
bb:when you	lA/6L
bb:which by	ALAe?
bb:which is	_FP5E
bb:which should	cNK@?
bb:which was	FOCKa
bb:which we	LVQ@O
bb:which will	4]4aH
bb:which you	NJ]a:
bb:wie immer	UY?BH
bb:will arrive	7I<En
bb:will be	"ZP9m
bb:will bring	:IC=f
bb:will call	4IVZJ
bb:will cease	<BaAF
bb:will close	6GI@d
bb:will collect	OcLE?
bb:will come	D;G:g
bb:will commence	CMDIb
bb:will do	_MWA:
bb:will expire	4>MbG
bb:will go	ba3D8
bb:will have	-GW0c
bb:will leave	)gCJH
bb:will no	;I_CG
bb:will not	3D@Ak
bb:will pay	/=^Fa
bb:will reach	9F;Hl
bb:will renew	aF6MI
bb:will send	4HIFl
bb:will show	=LGMf
bb:will stop	@JlG8
bb:will take	i>KL:
bb:will telephone	ENGLa
bb:will terminate	IKhI8
bb:will therefore	:CPIa
bb:will work	MM@Kb
bb:wind up	;FYAN
bb:window clos	cJ@>E
bb:wiped on	;H^CK
bb:wir am	T39>Y
bb:wir bitten	eIEB=
bb:wir buchen	_aCF/
bb:wir fest	aFKMB
bb:wir ihnen	:JFKf
bb:wir in	ALBGd
bb:wir zahlen	ALKNa
bb:wir überweisen	/DFJq
bb:wird am	QLS8K
bb:wird bis	<LBDf
bb:wird ihnen	@LMLa
bb:with a	[K<SG
bb:with code	BMCId
bb:with effect	9DYDR
bb:with fine	hLAF6
bb:with me	gOI?:
bb:with our	8I:Dl
bb:with thank	9KJLe
bb:with the	JYSZ?
bb:with this	=I9cR
bb:with us	H?]2V
bb:with you	"CN*y
bb:with your	<QQ]R
bb:withdraw :	CGNMa
bb:withdrawal date	iIBM9
bb:withdrawal deposit	=MLLf
bb:withdrawn on	ULaJ=
bb:within #	fD2a.
bb:within the	ZIG7N
bb:without a	:F4aU
bb:without fine	eNEG<
bb:without hot	IM:Hf
bb:without it	SM?>W
bb:without surcharge	bKFG=
bb:without water	9I;Dj
bb:won't be	/G1?w
bb:wordt op	_H=DK
bb:work :	=JNC[
bb:work at	@NWGQ
bb:work day	>CfHB
bb:work days	@J=:h
bb:work in	9L::l
bb:work on	=GR?W
bb:work out	BK9Kj
bb:world book	DMFBa
bb:would have	.I7@v
bb:would like	gOG>>
bb:would you	YNAZ=
bb:writ by	4LeN8
bb:write to	3MVdA
bb:written off	<MFIe
bb:written on	@JBKg
bb:wrote on	?MINe
bb:wurde am	@K>Lh
bb:wypłaty :	6EFDj
bb:x #	=J<Ag
bb:year #	]@,4Y
bb:year and	8Lx@(
bb:year before	<L:Fh
bb:year bond	FMDGa
bb:year clos	=MkG6
bb:year ended	8G;Hh
bb:year ending	%AKCd
bb:year ends	IJ5Ll
bb:year from	&K)L~
bb:year guarantee	CNgJ;
bb:year on	7HYGZ
bb:year start	<NaNK
bb:year to	HGG9a
bb:year {x}	@K%I|
bb:year's cover	MO=Nd
bb:yes by	>M<P^
bb:york ny	gDMK;
bb:you #	3H:<q
bb:you :	_C47K
bb:you and	TM5_F
bb:you are	9Eb&S
bb:you as	TLhG4
bb:you at	,Jh8P
bb:you back	/MDAo
bb:you book	1LLO_
bb:you bought	6JXDT
bb:you by	7??>q
bb:you can	>=?gQ
bb:you can't	<LCbQ
bb:you cannot	^N^C7
bb:you collect	iNLE:
bb:you come	:MWE^
bb:you could	aLA?M
bb:you do	aJ:6I
bb:you fly	PL0^P
bb:you for	<B@>j
bb:you gave	;MZHV
bb:you get	ZNaB?
bb:you had	;MBDj
bb:you hand	LL==[
bb:you have	UBp;6
bb:you haven't	4J]SI
bb:you hold	)Hz7/
bb:you in	/I8^a
bb:you is	;JWFQ
bb:you join	ELAFa
bb:you last	@H6Ek
bb:you left	INDHa
bb:you let	TMOX8
bb:you may	'HSUQ
bb:you moved	AM;Dj
bb:you must	IFkY#
bb:you needn't	6L>Bk
bb:you no	;OZ?Z
bb:you on	VA"Ib
bb:you order	SJ3:a
bb:you owe	]E57Q
bb:you paid	"II?z
bb:you pay	xFJN%
bb:you pick	dLEL>
bb:you say	;aCJM
bb:you sent	BOKIa
bb:you settl	/LCJo
bb:you settle	eLGH;
bb:you should	,IZ2g
bb:you sign	,JaRM
bb:you sort	aOIGA
bb:you stay	?MY<T
bb:you tell	4LdP<
bb:you the	"G84~
bb:you through	7LZBP
bb:you told	JN:Gi
bb:you took	INgK9
bb:you transfer	fOHH;
bb:you travel	bNO>:
bb:you until	dGI]:
bb:you up	ZM^95
bb:you used	@O=Hg
bb:you were	JJ0?g
bb:you will	OAP9R
bb:you with	JN?D[
bb:you work	CO@Mc
bb:you ¤	=J@Fe
bb:you'd like	UNHa?
bb:you'll be	=L7Yc
bb:you'll have	(GM3u
bb:you'll see	^H;BH
bb:you're in	JOIe;
bb:you've been	KMBHb
bb:you've got	ZJBZ@
bb:your #	cDY5@
bb:your account	ZL3,W
bb:your addres	:J]MR
bb:your agreement	HNaM@
bb:your application	IL>Bb
bb:your appointment	AJ3Ct
bb:your balance	*DeMK
bb:your benefit	a@;?P
bb:your bill	UH<IR
bb:your blue	LMaN@
bb:your boiler	Q=HGW
bb:your by	cLDAA
bb:your car	>FF>b
bb:your card	^O8"T
bb:your case	SH8:a
bb:your check	XG:@T
bb:your cheque	ja?;4
bb:your child's	3EWQW
bb:your claim	=D>Am
bb:your clos	?M_II
bb:your complaint	@H@@e
bb:your contract	:IkA<
bb:your course	MO>Jc
bb:your cover	?LWJN
bb:your delivery	GNbNA
bb:your deposit	RM;A]
bb:your door	1GK5a
bb:your driv	OOdO=
bb:your electricity	?K;^X
bb:your employer	:HIFe
bb:your favourite	>GIA^
bb:your fees	ZK>KJ
bb:your final	P>aAB
bb:your firm	WJ:CR
bb:your first	+DDXc
bb:your flat	4IC?g
bb:your flight	IMAKa
bb:your form	=LA]O
bb:your free	]FK];
bb:your gym	FLaH<
bb:your health	BN=bI
bb:your home	MJdG<
bb:your hotel	IGBDa
bb:your house	@NDYX
bb:your invoice	9LLOc
bb:your is	CLcMJ
bb:your kitchen	DJB<c
bb:your landlord	>NELe
bb:your last	4CB@h
bb:your late	[KN>K
bb:your lawyer's	IJ;@c
bb:your lease	7CUBS
bb:your library	KNiN7
bb:your long	HM<Od
bb:your membership	?IBGc
bb:your money	XO[J9
bb:your name	:Lgd0
bb:your new	1_"Xg
bb:your next	aI)VN
bb:your nominat	;JIKg
bb:your number	QH6YT
bb:your old	KFR;T
bb:your on	SF8>Y
bb:your order	eKMO<
bb:your own	BLWa=
bb:your parcel	:I;=i
bb:your part	jMC@6
bb:your passport	6FUg;
bb:your password	?BT?S
bb:your pay	8fCFL
bb:your payment	f0,8M
bb:your phone	?MaHS
bb:your place	[M?=N
bb:your plan	;KaFJ
bb:your policy	7FWCP
bb:your post	AMcG>
bb:your premium	gNEL8
bb:your prepaid	_J]I8
bb:your present	FJkI4
bb:your previou	JO5Mj
bb:your record	LO?Lc
bb:your rent	b;J?F
bb:your replacement	>MA?e
bb:your request	BM<ZX
bb:your return	7L@-v
bb:your road	=I;>h
bb:your salary	0X9Ga
bb:your saved	8[GKU
bb:your saving	,W>Bf
bb:your scan	FNHCc
bb:your season	EMfI=
bb:your seat	aMGa0
bb:your share	[E?>L
bb:your shop	ZK[B:
bb:your spring	IJ7>a
bb:your start	@J<Y^
bb:your state	FHGKa
bb:your statement	dM>J>
bb:your storage	GNaJ?
bb:your street	BK7Aj
bb:your tab	GKFJc
bb:your tax	OK2cE
bb:your tenancy	DFCCa
bb:your ticket	KM_=G
bb:your till	>N^GJ
bb:your to	lID=<
bb:your trial	CMdL?
bb:your two	:KgFH
bb:your until	9LoD3
bb:your van	GMfG=
bb:your vehicle	JGa<@
bb:your wage	b=7[@
bb:your wallet	dLP@B
bb:your wash	MMaL?
bb:your water	aL4IU
bb:your way	=H?Bj
bb:your will	7FSXQ
bb:your work	=Ii>A
bb:your ¤	NB?G[
bb:yourself by	kLG@3
bb:zahlbar bis	a>03O
bb:zahlen sie	fG@6H
bb:zahlen wir	AJHLa
bb:zahlung bis	fMBD:
bb:zeitraum :	KNCKb
bb:zeitraum {x}	CL9Jd
bb:ziehen wir	KdBD?
bb:zone #	ENFGd
bb:zwei wochen	iJL>6
bb:{x} #	^;Z+B
bb:{x} .	K7KEc
bb:{x} :	iKT=8
bb:{x} ;	TDNa?
bb:{x} a	<L8Hm
bb:{x} al	YHV6F
bb:{x} annual	JLDAd
bb:{x} at	YMac1
bb:{x} au	7H[EL
bb:{x} bis	1Hd6G
bb:{x} date	kKEE=
bb:{x} e	FKaEA
bb:{x} et	WL@ZE
bb:{x} expir	NOcN=
bb:{x} for	9L8Fp
bb:{x} in	YM>KS
bb:{x} is	SO7Jc
bb:{x} lift	BN<Hg
bb:{x} not	?K9Lj
bb:{x} on	gMAJ=
bb:{x} or	NK:US
bb:{x} paid	YLaL;
bb:{x} payable	<OMOd
bb:{x} please	CLGCa
bb:{x} r	=LKMf
bb:{x} report	LMCJa
bb:{x} rt	DKIJa
bb:{x} so	YJ:8V
bb:{x} the	[E<BO
bb:{x} through	2E>Ch
bb:{x} thru	EL3Gm
bb:{x} till	GN:Ng
bb:{x} to	1Da:Z
bb:{x} tot	FMZ@L
bb:{x} until	-FaZD
bb:{x} will	?MDEi
bb:{x} with	HNAGb
bb:{x} y	XL4CZ
bb:{x} your	IN?Kc
bb:{x} {x}	fD1BF
bb:{x} ¤	eD@BA
bb:¤ #	ea72N
bb:¤ a	aNLI@
bb:¤ am	PaDL7
bb:¤ au	MM@FW
bb:¤ bitte	iLF=;
bb:¤ fällig	dLGI>
bb:¤ jusqu'au	kLGJ6
bb:¤ le	aA@FC
bb:¤ si	cMLD?
bb:¤ vous	?LKLb
bb:¤ wird	=<HKl
bb:ª parte	<MFJe
bb:ª rata	cLFF?
bb:à la	cH@AB
bb:à payer	aD28I
bb:à quimper	EKDGa
bb:à rendre	FC7i5
bb:à régler	aC8;K
bb:à son	JMaJ@
bb:à votre	DLDIb
bb:à échéance	7HUCS
bb:échéance :	a@aG5
bb:échéance le	:IWDP
bb:über #	6H<Gk
bb:überweisen ihnen	>KLLb
bb:überweisen sie	kF?2?
bb:überweisen wir	9KHKe
bb:überweisung bis	qG;;-
f:!	.1[ZU
f:#	GEEIh
f:%	]?VIA
f::	@:JLg
f:;	[;MaD
f:?	RfZI4
f:aan	DM]^9
f:ab	57]TP
f:able	aIX;?
f:abonnement	@J^KF
f:about	";X9i
f:above	QES<O
f:acces	9M>YY
f:account	GeC@P
f:accountant	=JVAZ
f:accru	cK;AD
f:action	XA5Da
f:add	aCa66
f:added	hD>C?
f:addres	1IcBN
f:adds	GH>Ac
f:adeyemi	GNALa
f:adjust	>J<Il
f:admin	=JAHi
f:adult	FJ@>e
f:advance	3HVTO
f:advice	XN?CV
f:affect	;NFaU
f:afraid	BNZ>P
f:afresh	@Ok@5
f:after	q>h:*
f:afterward	LKU<N
f:again	>Qg5I
f:against	FFfN=
f:age	;MYE[
f:aged	MOBNa
f:agent	aJ2Ca
f:agre	aJ>FJ
f:agree	TJ?DY
f:agreement	aZB@E
f:agréer	TMK<U
f:ahead	>GVOT
f:aid	<BUHa
f:alarm	=MaJL
f:all	L63Gj
f:alle	5GV:W
f:allowance	@LYMS
f:along	>LF@h
f:already	R8%0z
f:also	gUBR<
f:alway	bF-EX
f:am	@KXSK
f:amount	EOM+]
f:ams	?MHEi
f:an	=OdNA
f:and	BANbR
f:andernfall	aK6X;
f:annual	^ASW<
f:another	QTmG4
f:answer	1F>^b
f:ante	cAS5=
f:anybody	?KX>X
f:anytime	?N9Bh
f:apk	CL@Ed
f:apologi	1JGFp
f:appeal	dKA9O
f:appli	SEa1H
f:application	FH]aA
f:apply	>EPKZ
f:appointment	1FFiE
f:approv	AG4<r
f:apr	JE;E^
f:april	<FIBb
f:aprè	aH5:R
f:arbeiten	_ORJ?
f:are	aJ_C6
f:area	YK^D@
f:aren't	FMaH@
f:around	@Jp6<
f:arrang	aM==X
f:arrange	AKaa7
f:arrangement	GLb@G
f:arrear	eX6:>
f:arrest	8M<aP
f:arriv	:I=XY
f:arrival	LMEKa
f:arrive	.YE]T
f:as	4<9ed
f:ask	=TWOR
f:asked	@EJbL
f:asking	DJ>Eh
f:asks	FN_[;
f:assessment	=I2@v
f:assessor's	ENAJc
f:assur	[K^;>
f:assurance	@Ma?H
f:attach	[F4AQ
f:attend	.FKPZ
f:attestation	DK@Jd
f:attract	dK6T5
f:au	H>TXH
f:aucun	AK7Aj
f:aucune	AK:Hj
f:auf	S;a5H
f:aus	FJEFa
f:authority	LLkD8
f:auto	>>a4M
f:automatiquement	HL6Lj
f:autopay	T:HGT
f:available	gVIU7
f:avant	A=^TI
f:avec	DGa?K
f:avis	eaA>4
f:avoid	aXC=E
f:award	6LDGn
f:away	aXj?-
f:b	E>U-X
f:back	O9O,a
f:badge	@I]FL
f:bag	FNQ;a
f:bags	=L;X^
f:bail	aH68M
f:bal	8ChL=
f:balance	.GH@v
f:balie	FLbE>
f:ball	RN;_?
f:bank	EL7:h
f:bar	e@6W9
f:barn	8J;bJ
f:base	=IK?a
f:basic	6HRI^
f:battery	NNaLA
f:bay	GN>Ee
f:baz	cH99C
f:be	JDZ^@
f:because	F@W>U
f:becom	[MaI?
f:bed	JC<6e
f:bedrag	3I;;s
f:been	EGFLa
f:beforehand	4R[CN
f:begin	l@E>@
f:behalten	>L[IO
f:behind	ZaDY;
f:bei	g?H1G
f:beim	WEc=:
f:being	U??6^
f:beitrag	R<R7Q
f:beiträge	FJ9Ei
f:bell	:KA@k
f:belong	DLELa
f:below	;GN:b
f:ben	UB:U?
f:benefit	"_+2r
f:best	FG2Va
f:betaald	FL=Ah
f:betrag	IBJ8Z
f:better	TKh?8
f:between	+A(Vc
f:beyond	;Jc=J
f:bezahlt	YJ=HL
f:bien	KM>F^
f:big	0HDdE
f:bij	YFV>D
f:bike	DMGEa
f:bill	XD-Ba
f:biller	hIG>9
f:bin	TE:FY
f:bins	aMOFC
f:bis	JMZ*O
f:biscuit	@KMKZ
f:bit	>MRYK
f:bite	dJDBC
f:bitte	a-U"N
f:bitten	@L=Fd
f:bizum	RA:DT
f:black	7G4hC
f:bleibt	UW?CJ
f:bles	1fFHP
f:blijven	7Ap94
f:blood	CJP?[
f:board	>GW;Z
f:boat	aM]D8
f:boiler	:JIaK
f:bond	WI7WO
f:book	A9DlG
f:booklet	<H>^J
f:borrow	7LJBj
f:borrower	JODNa
f:both	5J;_T
f:bowl	COJJb
f:box	:BEPb
f:boxe	=F98n
f:boy	GJCDh
f:bpay	aGE8E
f:branch	9CYTQ
f:break	5Jm9:
f:brief	<KYf6
f:british	U_NJ;
f:broken	=LCIf
f:brought	8Ha@O
f:build	KJYW?
f:builder's	9I=Fk
f:building	MNcO>
f:bus	EH9Sc
f:buse	HNBAd
f:busines	aJI<E
f:but	M@VJM
f:buy	L>VWI
f:c	L?W+Q
f:ca	<L</p
f:cabin	NNLa?
f:cachet	IJaIA
f:café	>L<7j
f:cake	MKFc7
f:calendar	9LaJJ
f:call	56ZdC
f:calloway	GIU>U
f:came	WH?SJ
f:can	7XWOM
f:can't	B;q^0
f:canal	CLI=g
f:cancel	WYR]6
f:cancell	UF7A_
f:candl	ALEGd
f:cannot	JDdZ4
f:car	DGgFB
f:card	QRTZ=
f:care	3CaDV
f:carpet	<M==j
f:carry	<GeCD
f:cars	;H5;m
f:carte	OH]@E
f:cash	bUOW2
f:cat	CMDFa
f:caus	5^@H_
f:cent	EEa>E
f:centre	WAR]=
f:certificat	=KH;d
f:certify	DL:Ii
f:cette	KC[?K
f:chairman	_F;;R
f:chambre	BL>Eh
f:chang	C[Q<R
f:change	DNa<P
f:charg	P]a.A
f:chat	^M??Q
f:check	P8JaF
f:cheer	FHP0j
f:chemistry	CMJLa
f:chequ	iKEE<
f:cheque	WaF3J
f:chf	IM9Ii
f:child	FC/@p
f:chocolate	>LEBd
f:choose	4=lO;
f:chosen	LO4Bo
f:chp	EJIGa
f:christma	/I@1y
f:chèque	dIFJ>
f:ci	CL_@I
f:claim	EGK/f
f:claimant	CLEIa
f:class	ZKZ?A
f:clean	MHK>Z
f:clear	I=[CT
f:clearance	<NNOd
f:clerk	KH;>h
f:client	QI@C^
f:clinic	RC4PY
f:clos	8?GYa
f:close	SEM4Y
f:cloth	SJ=SP
f:club	TK>DX
f:clutch	HN=Hj
f:coach	5F<WV
f:code	X<QFK
f:coffee	BIS_?
f:cold	[M<XJ
f:collect	/VTG]
f:college	BIS@U
f:comment	@M<_K
f:commission	?LFXM
f:committee	DD:gK
f:company	HDY7P
f:complete	ENbFE
f:compte	=E@[[
f:con	8AU7]
f:concern	@J<Gi
f:concert	VF4FV
f:concession	7D;?n
f:condition	9E^DP
f:confidential	;NJKg
f:confirm	2I<Au
f:confirmation	;?8:k
f:consumo	9a;CK
f:consumption	HNGLc
f:contact	<A:Wa
f:continue	AKlI6
f:continuou	HK@Fa
f:contract	0AG<i
f:contrato	:JSAU
f:contribution	1K:^Y
f:contrôle	CMBHe
f:copi	RFC5a
f:copy	M?G2a
f:corner	=N[<R
f:corrigan	DMBDd
f:cost	OP_K?
f:costume	cJ9?U
f:cottage	TJ@ZH
f:council	1FE:p
f:count	ZHH9S
f:country	=KZAP
f:county	?EQ<^
f:coupon	FL@Dd
f:cour	^J@DS
f:course	OCc2C
f:court	^C30Y
f:cover	S:a7G
f:coverage	QGW<L
f:cr	CJJKc
f:credit	'@JLx
f:cross	bGJ9C
f:crown	BMaIB
f:cuenta	QF7Da
f:current	1DX;Y
f:customer	SAJ3X
f:cut	9IN?^
f:d	G@=3i
f:da	ECc4K
f:daarna	[Dj.1
f:dahin	cCOBA
f:daily	^JYD=
f:dal	BD@?c
f:dan	TCb8<
f:danach	g?d/2
f:dank	;C8Ak
f:dann	@LcBB
f:das	U<NPF
f:data	9Za??
f:date	R@JLR
f:dated	HJ3<m
f:day	P<fL?
f:days	WQU0L
f:de	=NlQ8
f:deadline	4CBKo
f:deal	BL<=j
f:dear	"/0c^
f:death	CK7Jk
f:debit	D_"Bm
f:debt	lM>@5
f:december	aKHKF
f:decision	OI<^F
f:declan	CH<Ed
f:deduct	5I:Gs
f:deductible	=JaDK
f:deduction	WI7LX
f:default	dKBL?
f:del	O98QV
f:delay	UK;9a
f:delight	_NMb4
f:delinquent	lKKM6
f:deliver	MG/Bn
f:deliveri	@N@Eh
f:delivery	1E/Jr
f:delà	]Ja@<
f:dem	a;]9>
f:demande	<F]>L
f:den	L3a"S
f:departure	FNEMb
f:deposit	2>1Wh
f:depot	[LD^<
f:der	K3QYL
f:des	D>CQ[
f:desk	QCh+A
f:despué	cAJ]6
f:detail	UC_N?
f:deux	:JEHe
f:di	0AJgB
f:did	QJ<>a
f:didn't	?FECi
f:die	DSh-E
f:dies	AK?Hb
f:diesem	YEaF=
f:dieser	@OGMb
f:different	@aHOB
f:dinner	5GWd;
f:direct	T9%Fs
f:director	AGEKb
f:discharg	]J@;N
f:discharge	INEKc
f:display	=DkE8
f:disregard	AO@Lf
f:distingué	TMK<U
f:district	@HH@a
f:diversion	EJ;S[
f:do	"LRRe
f:doctor	JGj9C
f:documento	?KFBa
f:doen	AJ:Jg
f:does	HDb3J
f:doesn't	PC>8b
f:dogs	;OKGj
f:doing	4LR_G
f:don't	=<oMB
f:donc	:LBKj
f:done	?DCgO
f:door	EC&Qd
f:dose	:EC8p
f:double	?MIHd
f:down	9[_SJ
f:dr	9F=4v
f:draft	aGD;H
f:drink	?LADf
f:driv	UJg88
f:drive	;H]UG
f:driver	cG2RH
f:drop	ME9YS
f:du	T4WHB
f:due	P9.>h
f:dust	BNGGb
f:duty	aKU:9
f:défaut	hMFJ9
f:démarche	HM;Ig
f:día	R>W;L
f:días	AMLAa
f:dû	8EKMj
f:e	?8WWO
f:each	[EWc4
f:earlier	2Hq9A
f:earliest	ZL[H9
f:early	;;E2i
f:earning	MN9Kc
f:easter	CIa0Y
f:easy	GJJc;
f:eat	?A_7K
f:economy	=F80p
f:een	6Cd0L
f:eens	bF@DC
f:eigen	CDZ<K
f:eight	7^N[C
f:ein	V6_-A
f:einbehaltene	:K:Gh
f:eine	PFe<=
f:einen	CKaIC
f:einfach	5JK_F
f:eingegangen	]K?KF
f:einspruch	bLHAE
f:either	RI<RS
f:el	O5a"N
f:electoral	KMIKa
f:eleven	BMACd
f:else	4DTVP
f:elsewhere	CMcFC
f:email	.CKX[
f:emergency	<NBZR
f:employee	IN<Ke
f:employer	:HJDb
f:employment	@KX?V
f:empti	JOBJd
f:empty	6LhU=
f:en	bKMK@
f:enclos	@C[?X
f:end	HW?3_
f:endet	AH:Ah
f:ending	?VATY
f:ends	R;EPS
f:energy	GL<La
f:enforcement	dNHH@
f:engineer	<E%fO
f:enjoy	7L_]F
f:enough	_bM;6
f:enroll	aG5Cg
f:enrolment	bF=DF
f:enter	;MI<k
f:entfällt	]J@HH
f:entitl	INCIa
f:entri	LKbZ8
f:entro	OF2aD
f:entry	1GLZY
f:entstehen	GKBDa
f:envelope	IF=Ra
f:equipment	CMG?e
f:er	HFM@]
f:eras	DNk=7
f:erhalten	3D.<u
f:erhoben	iLBG5
f:erledigt	>KFKd
f:error	?Ja?J
f:es	L64]Z
f:ese	AJd@?
f:este	2MCFo
f:et	C=ZXI
f:eur	R<FJT
f:euro	RDA4a
f:even	=A2Ud
f:evening	BLBCg
f:every	Y@VQB
f:everybody	3J>Ri
f:everyone	6^Q7W
f:everyth	^H=LO
f:exactly	HOAKa
f:exam	aG/8V
f:examination	eG;8G
f:example	6JWHT
f:exces	CK8Ek
f:exchange	5Ia@W
f:excit	9MKCg
f:excus	IODBd
f:exmatrikuliert	ZG>JJ
f:expect	7DRRa
f:expir	D:6_U
f:expiration	DM>Kg
f:expire	OM_<B
f:expiry	/CM?g
f:explain	COEBd
f:extend	3Ia6I
f:extension	MZV>F
f:extra	OCY<Q
f:f	>BTbB
f:face	aN7IY
f:factura	N:?CY
f:facture	ZQ^A8
f:fail	fI]=7
f:fair	BNc6V
f:faire	<J9En
f:fait	@L_HF
f:faithfully	bNGL@
f:fall	dDN6A
f:fallen	HM8Hh
f:famili	eIVP7
f:family	5C?j>
f:fare	4GSRV
f:fast	:LXTN
f:father	[MKZ>
f:fault	@LJ@c
f:fecha	BHA@k
f:fee	LK3bP
f:feet	8LaaD
f:female	@LAIg
f:fergal	aM@MU
f:festgesetzt	GLHKa
f:fetch	>LVCX
f:field	@DF<a
f:file	cETP<
f:fill	&Db@]
f:final	X]M>H
f:finance	LFZ;J
f:financial	aKB=G
f:find	8GHSd
f:fine	i@>MC
f:fined	?NEg9
f:finger	GJ>Jg
f:finish	E>^1J
f:firm	EOAaD
f:first	S>cV7
f:fit	aN<DJ
f:fitt	=KRUU
f:five	NMY]?
f:fix	aL@ID
f:fixed	8J;Bo
f:flat	XG0aJ
f:flight	ZIQW<
f:floor	:LM[M
f:flower	ENB;j
f:flyer	=KEMf
f:fob	XK<HX
f:fois	]I?JH
f:folder	CNJIb
f:folio	NO@Na
f:follow	kBSR8
f:food	dEHU8
f:for	>FRcN
f:force	DL@Lh
f:forget	;N]FK
f:fortnight	>MRB[
f:forty	=M]CQ
f:forward	:J>Dm
f:found	GG]:M
f:four	]@PX;
f:frai	=DY3V
f:frau	J@8?b
f:free	B;<Jg
f:fresh	5IYCZ
f:freundlichen	@MXKU
f:fri	8E0^U
f:friday	TF2:c
f:fridge	9K>:j
f:friend	;Ib=Q
f:frist	>IVFT
f:fristgerecht	ZJ^D9
f:from	:CWPX
f:front	5GI>o
f:fuel	@FTAW
f:full	":PKr
f:fund	J@QVP
f:further	^B;7]
f:future	DMHNa
f:fällig	@I>Ek
f:für	OBf;;
f:g	AGR7Z
f:gaat	[K;9P
f:game	SNY<F
f:gap	FOjN6
f:garanti	VM?MT
f:garantie	=I5Fn
f:garden	@KDAh
f:gardener	;JFMh
f:gas	C^@DT
f:gave	<]HEY
f:gb	;ZiE:
f:geben	aG8AJ
f:geehrte	CC=Ba
f:geehrter	@A=Ae
f:geen	8E5:q
f:gegen	aMDIA
f:gegenstandslo	ZF;DP
f:geht	]D0b<
f:gelöscht	=JBDg
f:general	<K_YA
f:gern	PLdV3
f:get	D?^7T
f:gets	PFLm4
f:gibt	[J?FL
f:gift	4BR9_
f:giro	aMMGM
f:give	,Ea9W
f:given	IEc4H
f:giving	<M5[X
f:glas	]GcB4
f:glass	7K6aP
f:go	^GR@G
f:goes	Y?NOD
f:going	SB_M>
f:gone	@XQOM
f:good	I9_FJ
f:got	MFbP?
f:grab	;HX@Q
f:grace	dEOA8
f:gracia	YH];?
f:grant	KEO0a
f:grati	;E9=o
f:green	aCI2E
f:groetj	^D5[:
f:gros	VG(=k
f:ground	?M?Cj
f:group	?LCP^
f:grown	]JCZ=
f:gruß	XDa:@
f:grüße	AKCCd
f:grüßen	@MXKU
f:gst	HMBBh
f:guarante	GKc:C
f:guarantee	9JD>m
f:guest	DF:_J
f:gute	8Ja<N
f:gültig	JF@Mb
f:h	XE12Z
f:haben	UGa@C
f:hacer	=LEHe
f:had	?F0aT
f:half	T?RNK
f:hall	/G9Nf
f:hand	ZAaM=
f:happen	;Ec<K
f:happy	.EWRa
f:hard	mL9;:
f:hasta	QAR>N
f:hat	YW/d=
f:hate	QOaH@
f:have	H@QNV
f:haven't	cH4QL
f:having	DMH?a
f:he	YAWc6
f:he'll	2I<Rj
f:he's	@Kb=L
f:head	VJP/[
f:health	J@KRU
f:hear	%GaZI
f:heat	BH/]Y
f:hebt	?K=Fi
f:held	G@DYS
f:hello	@LA5j
f:herr	S=V4S
f:het	[6ESL
f:hi	9<6aH
f:high	[KUX>
f:hill	VMA@W
f:him	YG9PO
f:hire	9IZa@
f:hoa	cG@@L
f:hoeft	8F0=s
f:hold	Q;FMW
f:holiday	LB>)f
f:home	>AFaV
f:hon	eITQ3
f:hope	5Ld=W
f:hora	:a88Q
f:hospice	aN;VB
f:hour	3CW5a
f:hous	5FY@Y
f:house	aBR8J
f:how	FW;TR
f:hr	/aYCU
f:hrs	?LEKc
f:hurry	aNALC
f:hut	BI@_K
f:i	L;RJT
f:i'd	VHQ?K
f:i'll	;I7Vj
f:i'm	7J])a
f:i've	LHUc:
f:iban	U[EB=
f:id	@aRZ5
f:identification	?LaDF
f:if	lHkJ"
f:ignore	YI?VJ
f:ihn	[M9D[
f:ihnen	2BE[^
f:ihr	;EUDU
f:ihre	N5ED]
f:ihrem	ELGJa
f:ihren	aH:HH
f:il	6:Y^F
f:im	?ZYDJ
f:importe	<J4Ds
f:in	HVUT@
f:incl	^L>KO
f:includ	Nah/7
f:income	]E04a
f:increase	7JSKd
f:ines	HJB=c
f:information	+B37~
f:innerhalb	^K@AT
f:inside	=Lb>C
f:inspect	KN:Jf
f:inspector	=La;J
f:installation	DM<@f
f:installment	eKMM<
f:instalment	d56>L
f:instead	=KT8e
f:instruction	3IQB^
f:insur	GGY>N
f:insurance	-=dBL
f:insurer	;Aa7T
f:interest	r=P-1
f:into	0EX<^
f:invit	CKEIa
f:invoice	3YHCb
f:iron	7FAEm
f:is	?EaOQ
f:isn't	aC,CZ
f:issu	IBQ8[
f:issue	8I]EP
f:ist	>QFUW
f:it	<>]DX
f:it'll	bHXA;
f:it's	SQ_H>
f:its	0ZI8d
f:itself	NBQ.T
f:j	5H]@L
f:jahr	;I^FH
f:january	KHS?W
f:je	=:d"N
f:join	7IG9j
f:joint	@L_GG
f:jour	E?^IM
f:july	4>>Fr
f:jusqu'au	XEY2G
f:just	V@XJE
f:k	1DBMd
f:kan	fH_E/
f:kann	PJ?@W
f:karte	3JhAN
f:kaution	GMDMa
f:keep	RGbBC
f:kein	dCZA8
f:keine	UIY=K
f:kept	=J[XF
f:kettle	4KX9^
f:kev	7KaGV
f:key	gLHX5
f:kg	AH?<e
f:kind	RK=]E
f:kinderen	CK4aJ
f:kindly	EET:]
f:kit	UMB;^
f:kitchen	<LWTI
f:kl	LJDAd
f:km	8C.p5
f:know	U?T/S
f:kommt	<Ha8Z
f:konto	R<5?X
f:kost	AK<^H
f:kosten	SH4>]
f:kr	^;<8H
f:ksh	dBC3G
f:kunt	XKaB8
f:kwh	[AL'O
f:können	<G_=J
f:kündigen	@KWGR
f:kč	^@CAD
f:l	8J9@v
f:la	6FhZ=
f:laat	BKV@T
f:labour	IK_@C
f:lads	aMGED
f:lag	IKCHa
f:lamp	>LOOc
f:land	QIK<X
f:landlord	FF]2R
f:lane	VB<T?
f:laps	bE@T?
f:larkspur	=J@Vb
f:las	Y_/Z;
f:last	[@F^B
f:late	e6"b9
f:later	^>o9-
f:latest	+J3bV
f:law	>HSCS
f:le	a_X%:
f:lead	gOIL:
f:leak	;N]GM
f:learn	=NIFc
f:lease	VEO8O
f:least	@UHAa
f:lee	UD@>X
f:left	GMG,c
f:leider	?KgG9
f:leisure	aGABD
f:lens	BM=Fg
f:less	3<a=[
f:let	:B^@X
f:letter	N@7ZZ
f:letting	>MMNc
f:lettre	@IiH7
f:levy	@NXKM
f:liability	JH@G]
f:library	<L<@l
f:licence	SC^V@
f:liebe	?@6[Z
f:lieferung	DMCEa
f:lieu	]J8EW
f:life	GL7Fj
f:lift	T;/1h
f:light	DL>Le
f:like	=>LQ]
f:lim	BCCCa
f:limit	RI4Cg
f:line	D99Mg
f:link	;JJHh
f:lion	ENGMa
f:liste	<J>bH
f:little	CM8^M
f:live	3EZ9a
f:load	=MDKg
f:loan	9FTaG
f:lock	3Ga6L
f:lodg	_IU8G
f:log	@M_KK
f:long	<DI8c
f:longer	S@f:A
f:look	,X^JQ
f:lose	CJMi8
f:lot	RH?h<
f:lower	aEMa4
f:loyer	>JhA;
f:ltd	DIcFF
f:luck	;L=Eh
f:lunch	=KLaK
f:m	H:NPV
f:maand	CMbHA
f:machine	<LSDa
f:madame	0E?ZZ
f:made	I7L=_
f:mahngebühren	RN@Ia
f:mahnung	:KBGg
f:mail	E>UOT
f:main	BNAIj
f:maintain	Zd@F5
f:making	ALaEC
f:male	BLFKa
f:manage	[I>BR
f:management	Ka=FM
f:manager	:Me;H
f:mandat	UG;EQ
f:mandate	?MWKZ
f:many	0JgUL
f:march	>M>aG
f:marcu	LJ8Db
f:margaret	_NXI?
f:mark	OF6aN
f:marriage	FLGMa
f:material	FMFLb
f:maternity	?N^LF
f:may	a:UEF
f:me	I<BJ^
f:mean	aKeA3
f:meanwhile	aOKID
f:measure	HOJFb
f:medical	;?^-^
f:mee	WH@_>
f:meer	8EH>f
f:meet	Q;@QU
f:mehr	8Da@L
f:melden	JN;Mf
f:member	XI^:F
f:membership	=JX<W
f:memorial	aMFGC
f:menb	IOFIa
f:mend	RK@RS
f:menu	cMDY5
f:merci	(?IGl
f:merry	9HHBj
f:met	K@-l<
f:meter	hC_18
f:method	<LMKf
f:midnight	QF)3r
f:midwife	@NEBb
f:mijn	aH>AI
f:mile	.=dLF
f:mileage	@FGKg
f:milk	aME;P
f:mill	VA:U=
f:min	X@XEF
f:mind	_EJ<L
f:mine	@L<;h
f:minimum	LBXa:
f:minut	CE>^U
f:minute	COL>e
f:miss	g?]L3
f:mit	R<^9D
f:modem	IM@Na
f:mois	9Jg;>
f:mon	6C1cK
f:monat	aIN>H
f:monday	AF?9l
f:money	F9LaQ
f:montant	]D8BI
f:month	gId01
f:monthly	<@b:L
f:more	H7K+a
f:morn	UI=LU
f:most	2Ka5P
f:mot	aLVE<
f:move	5Ga4S
f:moved	^B3PS
f:mr	G53<q
f:mrs	U>,(e
f:ms	8G:>r
f:much	5^6C]
f:mud	WKaD?
f:mump	BKBEh
f:mushroom	JN@Jb
f:must	8=a^G
f:mutual	IM@T[
f:my	ACd&W
f:möchten	EHgD;
f:möglich	]EQ?F
f:n	<E_YE
f:n'avez	GG6Hi
f:naar	_MA;G
f:nach	7aSGM
f:nada	,H>Fv
f:name	G@AdN
f:named	?L>?l
f:nd	SZB?J
f:ne	9?i0H
f:near	;NOCg
f:nearly	BJMaA
f:need	3=PKa
f:needn't	4A6Gv
f:neither	pL;59
f:net	:G1Iu
f:neue	3Jl=:
f:neuen	8Hd:K
f:neuer	6IXFb
f:never	AFN;a
f:new	@HeEG
f:next	5UXAY
f:nicht	;5]+V
f:niemand	NJ8b@
f:niet	D4_IJ
f:nieuw	>KkA4
f:night	V?EZH
f:nil	45O=n
f:nine	O:<Aa
f:no	9;e2Z
f:noch	QC:<^
f:nominate	nMD;4
f:non	V8]S9
f:none	=H5Jq
f:noon	K>^HH
f:nor	gM=8E
f:normal	IK@Bf
f:normally	FKIKa
f:nos	0Ha7N
f:not	@@a>U
f:notary	8L:^O
f:note	8FIBg
f:noth	"MLFz
f:notic	IOV^?
f:notice	F>BKb
f:nous	%=XZO
f:now	7HaBZ
f:nt	cMGE>
f:number	R8[@J
f:nurse	9K8fR
f:o	O@YPG
f:objection	bO]M8
f:oder	bFbB2
f:oe	IM=Ge
f:off	V9a-J
f:offen	EJDJa
f:offence	7FQYT
f:office	>_LOS
f:officer	>JJZP
f:official	JOAGe
f:oficina	;Hb@I
f:ohne	ZGdB7
f:ok	bG6>M
f:oktober	ANcI@
f:old	KBdBD
f:om	?H+aO
f:once	i=UX1
f:one	_1QND
f:ones	AIh=A
f:online	X<hQ4
f:only	W;%T^
f:ons	8JaGU
f:op	N1URL
f:open	O@HCa
f:operat	GMb?@
f:or	e7a^,
f:order	H^>0a
f:ordinary	PI>DZ
f:original	=K?Ik
f:orla	?L_HE
f:other	ZEX*J
f:otherwise	rIXI&
f:ou	bKHK?
f:our	=B]DX
f:out	B9[RP
f:outside	QH7;b
f:outstand	7F>=t
f:over	:QkL<
f:overall	LOCLa
f:overdue	hNJG9
f:overleaf	=F:?p
f:owe	5:7@x
f:owed	J@)Lk
f:owing	0BJ?t
f:own	)FfRF
f:ownership	JO;Of
f:p	D9V[K
f:package	CNHHa
f:pagare	AL@Fb
f:page	<EIXU
f:paid	7=;<z
f:pancak	@IE7i
f:paper	E:4]S
f:par	S@a4A
f:para	-Gc9J
f:paragraph	6OMNj
f:parent	<H=gL
f:park	5IFMa
f:part	[2N>K
f:parte	6K_IM
f:partner	UIPa6
f:party	gMA=?
f:pas	aDg;5
f:passenger	GMAIb
f:passport	_A(^D
f:passé	G?YOM
f:past	<IZYF
f:patience	<NZHU
f:patient	AB55o
f:patrick's	INDJa
f:paulo	CKBAc
f:pay	UIB@Y
f:payable	T<E-a
f:payer	;MDLh
f:paying	MaK4R
f:paynow	BL?@e
f:paypoint	gJKI:
f:payroll	/[4Vb
f:pays	3KS[J
f:payslip	:KaIV
f:pencill	bNVB>
f:pendiente	2IAJo
f:pensez	EKgG9
f:pension	@G7?m
f:pensioner	RM>>a
f:per	a5T]:
f:performance	CMGKb
f:period	bEK5M
f:periodo	>I8Bk
f:permanent	@NFHg
f:permission	]OC=R
f:person	R@>7[
f:personal	CJU=X
f:pesa	aNGGC
f:pets	=LGBd
f:phone	G:TXP
f:photo	a?aa(
f:photocard	KNeE=
f:pick	2IL>i
f:pin	?MIHa
f:pint	EOKGa
f:plac	WE^b3
f:place	K?XOK
f:plan	UP_A=
f:plann	HI@De
f:plaza	oE=Y2
f:plenty	AOGEe
f:plot	JL@aH
f:pls	gB<BD
f:plus	2Aa6]
f:pm	4B8Pj
f:po	?OH^J
f:point	YK^7B
f:policy	_BN>B
f:poll	EKCDa
f:pool	gK>=D
f:pop	=LlD9
f:popcorn	ELaKF
f:por	Iag0:
f:port	=HJ7c
f:post	F<WGU
f:pot	8JGMk
f:potato	EM9?g
f:pour	4;fOA
f:power	>OZNU
f:pp	@LKaL
f:practical	WL?[B
f:premium	ADi;B
f:prepaid	?JIF]
f:prepar	aNa?<
f:prepayment	[O<FR
f:prevail	9MaLG
f:previa	@LaGC
f:previou	dDHAF
f:pric	5C94u
f:price	UUM(S
f:principal	VCL<R
f:print	JE=7j
f:private	?M9Z_
f:prize	WL:g8
f:probably	dNA]9
f:prochain	Ka?D?
f:product	ANEGg
f:program	>KbIC
f:programm	FOaF@
f:promis	^L=_C
f:promise	CN9>h
f:proof	8HW6[
f:proprietor	;LaHK
f:protect	CCN8^
f:protection	?LALe
f:provision	:L@Jh
f:prélèvement	YD=HT
f:public	Y=[?G
f:puede	SaT?2
f:pump	?F9>j
f:purchas	<H6Hn
f:purchase	9^1Ae
f:purple	ULW;N
f:qualify	LNcM>
f:quarter	bFB=F
f:que	QaH3K
f:queda	4LAMl
f:queri	aa?M<
f:question	4aFTT
f:questionnaire	IOF9m
f:quick	?MR@Z
f:quill	_L>AM
f:quit	AN?Jd
f:quota	HMR@X
f:quote	BNEMb
f:r	EU?Ha
f:rabi	?JUd;
f:rail	IM@Lf
f:rain	IOBGe
f:rais	YL?UI
f:range	HIJFb
f:rata	aJ:DV
f:rate	7;a:_
f:re	5D?Am
f:reach	4ALS]
f:read	]@@d9
f:ready	MDU1[
f:real	<I>7r
f:reason	LGQ1[
f:recargo	[aBE;
f:receipt	S?@Da
f:receiv	6;>]a
f:receive	.JRBg
f:recharge	@K[CN
f:rechnung	;LCIg
f:rechnungsbetrag	:IDLb
f:rechtzeitig	ODb>@
f:recibo	7a;JW
f:reconduit	:HSDT
f:reconnection	cOFH>
f:red	?KdGD
f:reducción	DLFKb
f:ref	GF;9g
f:refresher	ELj?6
f:refund	3AX,Y
f:refundable	AKW;T
f:refuse	CJfL=
f:regard	b?FJB
f:register	6H38{
f:rehearsal	BIA7i
f:reken	W?26W
f:releas	@JO<a
f:release	DOAIa
f:rely	CMG?e
f:remain	PHAaG
f:remainder	]LaK>
f:remboursé	=IQBa
f:reminder	BG@Df
f:remit	JM?K^
f:remitt	<IG=d
f:rendez	>KXaA
f:renew	"=t_5
f:renewal	1CpC:
f:renouveler	HLcJ;
f:renouvellement	:GaEL
f:renovarla	DLaGB
f:renovarlo	AJcF@
f:rent	@@a.U
f:reopen	;NKJf
f:repaid	?IIYW
f:repair	9EC8j
f:repay	9KAKh
f:repayment	WGNa:
f:reply	@K1Lm
f:report	DCCcJ
f:request	>YERa
f:requir	5@ZOa
f:require	NO?Lb
f:reserv	:L>]N
f:reserve	FNIKc
f:resident	<JU[J
f:rest	h=S[2
f:reste	4B5Dv
f:result	.F8b[
f:retail	;N?Dj
f:retest	GIO=Y
f:retirement	DJGMa
f:return	@T3YZ
f:review	lCT68
f:reçu	EI;Ff
f:rien	7DSA]
f:right	X>5SV
f:ring	C=S[K
f:rise	LMD;a
f:risico	CDZ<K
f:roll	7Gq0;
f:ron	<JA>i
f:roof	=H5Oj
f:room	R@VWC
f:rota	BM7Y_
f:round	RGd&E
f:row	>HBPW
f:rule	=BDKg
f:run	RCT:Q
f:runn	;MC]O
f:runs	]CP4O
f:régler	PH:Ha
f:s	-@KZX
f:sad	9J7=s
f:safe	BTE9b
f:safety	UKb>=
f:said	_H<KD
f:sail	aKTL=
f:salary	9KRGa
f:saldo	P_._<
f:sale	G@KNY
f:saludo	:MFBg
f:salutation	TMK<U
f:same	IBANa
f:sans	NAg0<
f:sat	7GRXQ
f:saturday	9K=?q
f:save	KDJ?a
f:saving	;K@Kl
f:say	)GWHa
f:scan	@LFcL
f:scheme	GM>Ic
f:schicken	EN@Ta
f:school	KA?UV
f:scratch	LN>Jc
f:se	N@IYN
f:seal	<CXXJ
f:search	FMDBf
f:season	<LbZ=
f:seat	Z>KYA
f:second	f:9HL
f:secretary	bKYN>
f:security	&aR1O
f:see	7FYLW
f:seen	8GLbI
f:sehr	=<4;j
f:sein	ZI]G9
f:seit	FJ;Gh
f:selbst	ULIa>
f:sell	<XUGL
f:seller	<MaCT
f:send	V5?VU
f:senior	WHW6O
f:sent	]a@2G
f:sepa	UG;EQ
f:separately	COaLD
f:sept	;NAbE
f:september	YK?BW
f:sera	b<7&W
f:seront	YM^E9
f:serv	OLaP?
f:servic	DG.[Z
f:service	aOEEG
f:session	CMN=f
f:set	??GLb
f:settl	TG1A[
f:settle	HMZ@N
f:sgd	FJ@Gf
f:shall	RCbM?
f:shar	;@86r
f:share	aF3>S
f:she	>HZSO
f:shed	?Ee=J
f:sheet	CLCFf
f:shift	AO]a;
f:ship	?HVKT
f:shoe	@F>Gi
f:shop	]@X;B
f:shopp	9JZE[
f:should	5@VFa
f:shout	HJ?XU
f:show	C9Q/c
f:shown	<KJH]
f:shut	PKW<P
f:si	-@jW<
f:sich	[UU4B
f:side	DL?aL
f:sie	P6U=P
f:sign	9KOaQ
f:signature	5HRaJ
f:simply	[M=I]
f:sin	6Ha9S
f:sincerely	9K;WV
f:sind	,?UQ^
f:singapore	8@Fd>
f:single	@KUKR
f:sister	>HYSN
f:site	ZN?VP
f:six	=Gk7E
f:skip	hF=E>
f:sleev	EOBb@
f:slip	cGX1B
f:slot	AH=]U
f:small	?HB:g
f:smell	;KaHV
f:sms	^HF?V
f:smt	JO<Nf
f:so	:=UI^
f:society	6MaVJ
f:soft	cIK?<
f:soit	IN?Jb
f:sold	?LaXG
f:solicitor	eMUI6
f:solidarity	:G7Va
f:solo	YFa?<
f:someth	0Hb,T
f:something's	VO@Ka
f:somewhere	?YBKR
f:somme	IK<K^
f:son	9KIaG
f:sonntag	LOANc
f:soon	8Bf3V
f:sooner	aM7;R
f:sorry	0VN;i
f:sort	aBU.F
f:soup	@MHEe
f:southbound	GLHHb
f:spare	@K6Ho
f:spend	6HHKe
f:sport	>MDT]
f:spread	[<FJZ
f:spring	OF5RZ
f:spätesten	8CTCV
f:st	i@=1I
f:staat	;J<bG
f:staff	8KK:h
f:stall	QC;c?
f:stamp	dGV9;
f:stand	*F_OW
f:standard	ELiD=
f:start	?CEYY
f:state	:F[?O
f:statement	=^@DX
f:station	MHX6P
f:statu	*B>4y
f:stay	"@_?[
f:step	]N@EM
f:steuer	CK5Gl
f:still	ANl8E
f:stitch	aLE=L
f:stop	PXP5O
f:stopp	CI6Co
f:storage	LM8Ge
f:store	3]=Bi
f:strand	8LAbF
f:street	8F13w
f:stub	@KGHb
f:su	8^L[M
f:sua	=I:<j
f:subject	?JN[K
f:submitt	KNALb
f:subs	KNI>b
f:subscription	8I7Oj
f:successful	:NKCh
f:sufficient	adCK0
f:suit	LK@B^
f:sum	hAa86
f:summary	YMJa;
f:summer	[@[3E
f:summon	XO=BY
f:sun	DA3Sa
f:sunday	aHM<B
f:sur	XC*8[
f:sure	YaCL=
f:surgery	:IWWN
f:surveyor	YM>HX
f:suspend	a_@A:
f:swap	3<BAp
f:swimm	PL@:_
f:switch	BaI@R
f:system	<NF_P
f:t	CG3.n
f:ta	XF8<P
f:table	7J3]^
f:tag	5Cj@=
f:tags	?bTJ<
f:take	V7aQ?
f:taking	8Kb]9
f:talk	<L_5L
f:tan	BMAHd
f:tank	NIN4^
f:tanker	>L:=h
f:tap	1M?Yc
f:tard	>LRLa
f:tariff	KNdK;
f:tarjeta	cIW]4
f:tast	eNFE=
f:taste	5M=Tb
f:tax	L?)Lk
f:taxpayer	HMFJa
f:te	=@F1f
f:tea	cE@T=
f:teacher	8K9fG
f:team	CH7Oc
f:tear	6G>;q
f:telephone	MHL8Y
f:tell	+^P;a
f:tenancy	@MKI[
f:tenant	MIS;Q
f:tenth	SN>J^
f:term	A=HLa
f:test	Q@fP5
f:text	2D<Xf
f:th	KJZ;Q
f:than	OBlC9
f:thank	P5.U[
f:that	W<vF.
f:that's	^6SLA
f:them	W?qG-
f:then	aIz,#
f:there	>:@=n
f:there'll	>K@Dk
f:thereafter	qCO;+
f:therefore	?M<En
f:these	4MQ6i
f:they	TEP%Y
f:thing	SE7UX
f:think	C=JZW
f:third	=ONMd
f:thirty	DO^Y?
f:this	>GF@h
f:those	gFK3@
f:though	=JlG5
f:three	Y?=GU
f:thu	BG6i>
f:thur	@MI@f
f:thursday	XGa.F
f:thx	BLGAb
f:ticket	.@MbP
f:tie	HKAf>
f:tien	>L>Hd
f:tiene	=LCHe
f:till	E=/0s
f:tin	gNQ>;
f:title	WI8BS
f:to	GO[?R
f:today	5GPSV
f:together	O_-8e
f:told	AKHFa
f:toll	@L7=s
f:too	g[]42
f:tooth	=KACf
f:top	_CM;H
f:torch	SL?=a
f:tot	I>[/P
f:total	L9RIS
f:totale	EMCJf
f:touch	@M:Ck
f:tout	HMO<[
f:toward	YM?HX
f:towel	YM<CY
f:town	@KU8[
f:trade	aNC?Q
f:traiga	YGR]:
f:train	KCaBK
f:transaction	?L@Ej
f:transfer	P=-*k
f:transferable	JLbI@
f:transferr	KO=Od
f:transport	:Bd@B
f:travel	3FcIK
f:treasurer	GH7YT
f:treat	UNI=Z
f:treatment	HNaMB
f:tree	AIA;o
f:trent	BMLMa
f:trimestre	KF>Ga
f:trip	ZKlB1
f:truck	NLA@]
f:truste	^MGa;
f:try	SB0Ac
f:trésor	kD?G7
f:trésorier	@KBGd
f:tues	KOGFa
f:tuesday	XF67a
f:tun	VK9Ja
f:turn	PC3Sa
f:tv	DNF=e
f:twelve	>M_W@
f:twice	+I@a^
f:two	#Mi^B
f:type	CKeI>
f:tyre	?L9>j
f:u	@Qa9O
f:uiterlijk	?L@Gi
f:um	0VI>_
f:un	/V[UJ
f:una	;Ji<;
f:und	5:aBQ
f:understand	GNA;e
f:unique	>NAbA
f:unit	?=d&O
f:unles	CFj9B
f:unlock	:GP?^
f:unpaid	hZ9?8
f:uns	@>S7a
f:unser	IK:[M
f:until	W@I6a
f:unus	>KZCM
f:updat	5^^MJ
f:update	aIX?:
f:upi	>M[a?
f:upload	HMUb8
f:upto	LM?Mb
f:us	>U]OH
f:use	Y?CaJ
f:used	IB<;h
f:usual	WFF>U
f:uur	:C2[S
f:uw	a@0TI
f:v	DM=^J
f:vaccination	=KZk2
f:vacuna	HOHLa
f:valable	BM;Ei
f:valid	L>;Fe
f:validity	BFV@N
f:valley	GK:Hd
f:valuation	aL=LE
f:value	^D_:;
f:van	V:*aM
f:vanaf	KK;Df
f:vanzelf	;FVAS
f:variable	@MfD=
f:vat	=E/>w
f:vehicl	<MaFE
f:vehicle	0ah=8
f:verbrauch	8I6@r
f:verlengen	9Bd<A
f:verlängern	:Hab3
f:verlängert	8GR:Y
f:verlängerung	DKdG>
f:vermieter	HJ=Fd
f:vers	MbGL8
f:versé	@KGLb
f:vertrag	BJa?D
f:verwarnungsgeld	CK<Ii
f:very	@HbGN
f:vets	]E:a7
f:veuillez	RIG5a
f:via	aE?X=
f:viajar	GMdJ<
f:viel	FK?Fe
f:vielen	@JCYW
f:view	O[M9N
f:virement	RG<HZ
f:visit	<F_a=
f:voice	?OFOd
f:void	?_QHG
f:vollständig	>KEKd
f:vom	7W4Be
f:von	/=J5i
f:voor	R_V>?
f:vorauszahlungen	<H4Cs
f:vorher	YFT>H
f:vorliegt	OK7FX
f:vos	PGV=M
f:vote	TNH]?
f:votre	<8a%V
f:voucher	aK]K@
f:vous	5,eSI
f:vóór	=JR>Z
f:wage	]ID;P
f:wait	a@S=H
f:waiv	^I:=Y
f:walk	9HEaP
f:wall	?J>Dj
f:want	7Sp3K
f:ward	?JSaF
f:warden	GNkM5
f:warm	TGC_=
f:warrant	gN=H=
f:warranty	YKaI>
f:was	,>7C~
f:wash	>KAAi
f:wasn't	^L];>
f:watch	?JaBK
f:water	HE..o
f:way	N[S;L
f:ways	RMI@Y
f:we	I?VFU
f:we'd	:GE?k
f:we'll	@N2Oo
f:we're	L;>N[
f:we've	LC:aO
f:wear	aHAQF
f:weather	XOG9V
f:website	h?Y-=
f:wed	AI;Em
f:wednesday	ENCFe
f:week	4=aCW
f:weekend	UKc::
f:weekly	HMFLb
f:wegwerfen	?N@Hd
f:wei	EMBIa
f:weight	^I>CL
f:weiter	8Ek>:
f:weitere	?J;Hi
f:welcome	BJ;9k
f:well	D6MTW
f:wenn	BLdG>
f:went	9M?Vi
f:wer	cE>JA
f:werden	N?8Ka
f:were	0H?8u
f:werkstatt	>FdC>
f:wet	SK<?[
f:what	Z?[P>
f:what's	^L=9O
f:whatever	PKfE8
f:wheel	IX?KT
f:when	V;=JY
f:whenever	;N?Gj
f:where	0EJ7d
f:whether	KIGbA
f:which	FDg@B
f:while	CBcGD
f:whitby	GKFFc
f:who	f>K)I
f:whoever	CNeB?
f:whom	BI:Ei
f:whose	GI;WX
f:why	6[>:Z
f:widerspruch	[J@DJ
f:wie	?L;Ki
f:wieder	8L@]Q
f:wife's	BNBMe
f:wij	=BH<a
f:wilt	AFdFD
f:wind	BNd6T
f:window	;B08w
f:windscreen	LNeN;
f:wine	ANH=g
f:wir	C5aKP
f:wish	TCJaF
f:withdrawal	DLEHb
f:withdrawn	=OKMe
f:within	HBHDa
f:without	Y>nJ2
f:wochen	:FVGS
f:wohnung	AE<Ee
f:won't	M?[JJ
f:word	]K;?Q
f:wordt	QCa6B
f:work	3>Q[[
f:world	GL9@h
f:worri	>MZ[@
f:worth	=JN;^
f:would	OFaR?
f:writ	8KZYJ
f:write	VB;WQ
f:written	:MJH_
f:wrong	OL8@a
f:wurde	>HYCO
f:x	S?.1h
f:xmas	>IKNc
f:xx	DI>YY
f:y	O>@k?
f:yard	fMJK9
f:year	??NB_
f:year's	?LkD9
f:yes	IG^[?
f:yet	7MWBY
f:you	5PTEb
f:you'd	5?eaF
f:you'll	&<mVB
f:you're	a0PFG
f:you've	;E^1U
f:your	5@H]a
f:yourselv	PK>OS
f:zahlbar	JNDOa
f:zahlen	>FWBP
f:zahlschein	bIFLB
f:zahlung	M@1=]
f:zolang	=I?Ci
f:zone	9JeAB
f:zu	P;L2Z
f:zum	I?Q;X
f:zur	@JXEO
f:zurück	>J<Hg
f:zwei	<JGLf
f:zł	Z=B=J
f:{x}	MF6En
f:à	H2^*Q
f:è	aH2:V
f:échéance	8J>Hk
f:été	IN>Lc
f:überweisen	[@G>L
ff:! !	VKS@J
ff:# !	?LZ@S
ff:# #	[DI)W
ff:# %	]?VIA
ff:# :	F?DcJ
ff:# a	4<L/l
ff:# am	S='aL
ff:# amount	aOIOC
ff:# and	9C2aW
ff:# appli	iMAD?
ff:# at	TJ0aN
ff:# b	NLaBC
ff:# before	>MGMf
ff:# bis	MO=Od
ff:# book	IK;Lg
ff:# by	@ETOW
ff:# c	?EM8c
ff:# cash	TK:a?
ff:# cent	HFaGA
ff:# charge	bNGLA
ff:# clos	LN9Ii
ff:# d	GM>Ee
ff:# day	SN8Bb
ff:# days	;W_0L
ff:# deposit	3H2Rb
ff:# each	^H=8O
ff:# eur	L=H3]
ff:# euro	RDA4a
ff:# fee	cHFB@
ff:# for	H?LWR
ff:# from	5G1E|
ff:# gb	;ZiE:
ff:# goes	FN?Md
ff:# gst	HMBBh
ff:# h	QF75_
ff:# has	HJ/Za
ff:# hour	DJ^>H
ff:# hrs	?LEKc
ff:# if	UJ7@_
ff:# in	3F2.~
ff:# instalment	?MMMd
ff:# is	JHNaF
ff:# issu	<G_MP
ff:# k	?J2Dq
ff:# kg	AH?<e
ff:# km	8C.p5
ff:# kr	XBA>L
ff:# ksh	dI?F@
ff:# kwh	GD"5}
ff:# kč	^@CAD
ff:# l	CLBCj
ff:# last	[LM]?
ff:# left	;J8En
ff:# less	=@EMj
ff:# m	DHO3_
ff:# mile	6DWOQ
ff:# minut	@J=Cn
ff:# month	A=WMP
ff:# nd	SZB?J
ff:# of	YEQ=K
ff:# on	gaKV0
ff:# one	O@PIR
ff:# or	1;L0h
ff:# over	@K@Jg
ff:# p	M?aOA
ff:# paid	"CeRR
ff:# payable	BNJNc
ff:# payment	mNMM3
ff:# per	CAqK2
ff:# plus	<LAGl
ff:# pm	4B8Pi
ff:# point	_NTE>
ff:# r	?LXMP
ff:# receiv	8IA_O
ff:# shall	6JDLm
ff:# sharp	<MC^G
ff:# single	DL@Ng
ff:# st	iEJG?
ff:# tax	IOAAg
ff:# th	KJZ;Q
ff:# the	VN^G?
ff:# this	2JKUi
ff:# to	E@VQP
ff:# total	DL><m
ff:# trip	LOFLa
ff:# unit	AMBIa
ff:# until	LODJa
ff:# uur	:C2[S
ff:# was	JN@Ig
ff:# week	9I_ZF
ff:# when	bINO@
ff:# which	GMGGc
ff:# will	+^)Vb
ff:# with	9GZ;d
ff:# x	5E:>n
ff:# year	OJV<N
ff:# zł	Z=B=J
ff:# {x}	cS]A6
ff:# ¤	^EG0M
ff:% .	QHL>R
ff:% and	WNaD;
ff:% appli	RNdM:
ff:% of	fKN;;
ff:% off	_I77M
ff:% on	cNH?E
ff:% p	kLEI8
ff:% penalty	RNL^8
ff:% per	_L7FK
ff:. #	[<[J>
ff:. accru	fMFI=
ff:. by	?MK_G
ff:. {x}	7E<Ak
ff:. ¤	BHe=@
ff:: #	>DPTT
ff:: a	UM9aF
ff:: dr	DIDCe
ff:: it	KO:Mf
ff:: k	JN8aH
ff:: mrs	?LGFi
ff:: n	IMcL?
ff:: nil	2FHKp
ff:: no	=Hf=@
ff:: none	>I:Kn
ff:: noth	DK:Lj
ff:: off	KMlI3
ff:: payroll	A]?MI
ff:: please	9MC^O
ff:: see	bKEDC
ff:: send	T?;?[
ff:: the	bKFBA
ff:: yes	]N[M=
ff:: you	RI;^F
ff:: {x}	b<9DU
ff:: ¤	N@ea9
ff:; it	:MOIb
ff:; no	_NPJ?
ff:; the	VM;aQ
ff:; you	aJ@LO
ff:a .	YC5;S
ff:a better	^O^M8
ff:a bill	=ED=j
ff:a charge	?M<Jk
ff:a check	4GTf:
ff:a cheque	=NHJe
ff:a copy	TFB>]
ff:a day	1FRQR
ff:a deposit	HNEdC
ff:a different	@aHOB
ff:a fine	_N_I8
ff:a free	LL>>c
ff:a full	CG]<M
ff:a head	;LCAm
ff:a kettle	DM[<P
ff:a las	:H<^N
ff:a late	gMLI;
ff:a look	ALc>D
ff:a month	OWT:H
ff:a name	DOEFc
ff:a new	,9rB>
ff:a pagar	FMEHc
ff:a penalty	gLN>7
ff:a place	CFD@e
ff:a prepayment	[O<FR
ff:a quiet	aMECC
ff:a request	6MLGj
ff:a review	hLS?7
ff:a second	_L@HX
ff:a short	=LNQV
ff:a sign	OJ:>a
ff:a slot	FMCaA
ff:a towel	]N=FU
ff:a very	BMDDb
ff:a warrant	gN=H=
ff:a week	1E<?s
ff:a year	7HRBX
ff:a ¤	^]HW9
ff:a été	IN>Lc
ff:ab #	L?7aM
ff:ab .	9IYE]
ff:able to	aIX;?
ff:about #	CJ=<f
ff:about the	-K:Gw
ff:about {x}	;H7@o
ff:about ¤	@MiK:
ff:accept our	DOCLc
ff:accept that	?NILc
ff:account .	JbTAA
ff:account balance	aOLK@
ff:account by	EMHHe
ff:account is	2J4@v
ff:account of	NNK]?
ff:account on	9U>@l
ff:accru daily	fOMJ:
ff:added .	dOII<
ff:added to	cMHM@
ff:admin fee	DMHKd
ff:after #	SF3KY
ff:after .	cINR8
ff:after due	hONK8
ff:after five	aMXM;
ff:after that	]ClH+
ff:after the	DKX>V
ff:after this	@M^HL
ff:after {x}	^@A4S
ff:afterward .	QN<Ba
ff:again .	QA_1J
ff:again before	<^cI6
ff:again by	9HHKj
ff:again from	CNFHd
ff:again this	@J?Lf
ff:aged #	MOBNa
ff:ahead .	8JR<a
ff:all !	8CJZa
ff:all .	YLQ[<
ff:all at	aJ>?H
ff:all day	FJJ>]
ff:all of	aN@;N
ff:all paid	;LDBe
ff:all the	]J89S
ff:all your	;M7Ek
ff:allowance ¤	COJOb
ff:along with	EMJHa
ff:already paid	aMEIF
ff:am on	AKFKe
ff:am {x}	=P[EP
ff:amount :	BJ.Ay
ff:amount due	lF:>:
ff:amount ¤	8='4x
ff:an .	ZCX7D
ff:an account	[B^@>
ff:an extra	;JaJM
ff:an hour	:K9<r
ff:an offence	>LRaG
ff:and #	RG6h8
ff:and a	aETZ9
ff:and all	aN>IJ
ff:and any	VNU_=
ff:and bring	7La6T
ff:and cost	^O=[@
ff:and email	?HJBa
ff:and get	=MEAf
ff:and i'll	?NCNg
ff:and includ	IMBEc
ff:and is	YK;VO
ff:and it	8M^9P
ff:and it's	SKdH:
ff:and keep	TM[?@
ff:and mail	]N@HV
ff:and night	BOKKb
ff:and no	TH][5
ff:and noth	HL9Ii
ff:and paid	AKKFc
ff:and pay	<HT@Z
ff:and pin	HOBKa
ff:and return	9L:<o
ff:and send	CLcGE
ff:and tell	@MJKc
ff:and the	]CK-U
ff:and there's	IMFBb
ff:and we	_K6ZL
ff:and we'll	WGS3P
ff:and will	0JT1l
ff:and you	MEV/W
ff:and you're	@M]GS
ff:and your	?CM[Q
ff:and {x}	DE3;r
ff:and ¤	dNII>
ff:annual rent	JMaMA
ff:annual review	eKHN<
ff:another one	HNAIa
ff:ante del	SG2:a
ff:antrag auf	DLaH@
ff:any .	^L>HH
ff:any more	MN8Kh
ff:anyone .	AOIFb
ff:anyth .	FG2Fk
ff:app .	7ZB[N
ff:app or	?MXMZ
ff:appli .	OMI@]
ff:appli for	AM>He
ff:appli to	_MWK>
ff:application .	NOcJ@
ff:apply .	9L@W]
ff:apply for	GHB9f
ff:appointment .	BL9bF
ff:appointment {x}	FMGBe
ff:are .	YL/?l
ff:are cover	ENbJC
ff:are free	1HR7b
ff:are includ	TLf?5
ff:are no	<JLDc
ff:are not	aESR<
ff:are on	bMIAG
ff:are over	>MCKg
ff:are request	?]VMB
ff:are sorry	;^HNK
ff:are still	9MYIZ
ff:around {x}	9LWCa
ff:arrear will	fNMH;
ff:arriv {x}	CKJGc
ff:as a	.IKQg
ff:as agre	FO>Mg
ff:as before	PN0Io
ff:as it	=N?]X
ff:as per	DCJNa
ff:as this	IONe>
ff:as usual	UG?AV
ff:as we	?OeEA
ff:as well	TE5;f
ff:as you	EJE>a
ff:ask again	<JTKU
ff:ask us	A]=ET
ff:asked for	>J=V_
ff:asks for	IOaEA
ff:assessment :	LOCLa
ff:assessment no	IOCNa
ff:at #	UA4Q[
ff:at a	RIV?M
ff:at all	ZNPZ;
ff:at any	L[W5J
ff:at home	ML=7h
ff:at least	@UHAa
ff:at no	XNaC>
ff:at noon	;Lb>I
ff:at once	ZI:WF
ff:at six	HOBMa
ff:at the	N>LOS
ff:at your	]BK1P
ff:at {x}	]L;HK
ff:at ¤	IG;[Y
ff:attach .	dG=EA
ff:attend .	BMCaG
ff:attract a	fL>;=
ff:au delà	]Ja@<
ff:au plus	>LRLa
ff:au {x}	:MFHi
ff:aucune démarche	HM;Ig
ff:auf dem	aARB?
ff:auto renew	<Ge;B
ff:automatic renewal	FMaIB
ff:automatically .	=HWHQ
ff:autopay is	J<INa
ff:avant le	D>PXP
ff:away .	^GaI:
ff:b .	BL@Gc
ff:b ¤	_K8Ka
ff:back .	IEd5F
ff:back by	eKM;E
ff:back for	GNE9e
ff:back from	?LO:_
ff:back in	DKZ<R
ff:back on	LL8?e
ff:back the	KObE@
ff:back to	AC6Ue
ff:back {x}	XID?N
ff:back ¤	HM7Kj
ff:balance #	M;IDZ
ff:balance :	:H3Lr
ff:balance is	YL?GT
ff:balance nil	6ADAj
ff:balance of	_M=DJ
ff:balance on	:KEaF
ff:balance s	LNbL?
ff:balance to	:^JOJ
ff:balance ¤	3;3H}
ff:bank .	a@[<@
ff:bank account	LZ7FV
ff:bank by	CNILd
ff:bank on	FO>Mf
ff:base #	DLFDe
ff:basic #	:KKOf
ff:be able	_JJ=M
ff:be allow	BNfL:
ff:be at	ZM?FU
ff:be back	>NY8X
ff:be carri	AKZY<
ff:be charg	@DaHR
ff:be claim	KOfN9
ff:be collect	J]<>S
ff:be credit	8LAIn
ff:be empti	JOBJd
ff:be empty	CNeX7
ff:be given	7McDM
ff:be in	aH?aD
ff:be issu	XK@GR
ff:be made	0>UDe
ff:be moved	CHJ?_
ff:be no	@MPG^
ff:be off	FNBBf
ff:be offer	VNaE=
ff:be on	8L5bJ
ff:be out	=O][=
ff:be paid	VDPe:
ff:be pick	?NFBf
ff:be put	cN>[A
ff:be refund	;K<>o
ff:be renew	@IUTN
ff:be return	9KR^U
ff:be seen	@JSXL
ff:be sent	T_@ED
ff:be serv	UN?WF
ff:be used	CL>Ef
ff:be with	+IA8|
ff:because of	FLDLb
ff:because the	FOdL?
ff:because you	9GQG[
ff:been paid	XM8Ga
ff:been told	GNFMa
ff:before .	V?D4[
ff:before send	[O?KT
ff:before that	QJx@"
ff:before then	QOc8>
ff:before we	<IW<[
ff:before you	OKC9]
ff:before {x}	F[%Df
ff:beforehand .	?SRIS
ff:begin :	ENHCe
ff:begin {x}	n@8G7
ff:behind .	[_EK<
ff:behind the	RE:ZL
ff:bei der	ZL8JV
ff:bei uns	7IUCX
ff:beitrag #	>KYFL
ff:benefit ¤	>C9Dp
ff:between #	9K:eD
ff:between {x}	CMDDd
ff:bill .	S4=IU
ff:bill is	:J=]P
ff:bill period	fMJA;
ff:bill to	CJ@Ih
ff:bill will	:NaNS
ff:bill you	ANBMe
ff:bill ¤	c_6H:
ff:biller #	hIG>9
ff:bins will	_N>HJ
ff:bis #	JM:Li
ff:bis dahin	cCOBA
ff:bis zum	MA7=g
ff:bis {x}	<Uf.D
ff:bite :	HMGDb
ff:bitte bis	Y@[AC
ff:bitte geben	[K?EN
ff:bitte überweisen	UH=IT
ff:book .	IJN^;
ff:book before	?L;][
ff:book by	ALDGh
ff:book day	HL<Ce
ff:book on	=MNHd
ff:book with	<J;dM
ff:bought {x}	BH?Df
ff:box #	8J8Ep
ff:bpay biller	hIG>9
ff:bring a	b]2GH
ff:bring it	9MU>a
ff:bring the	>KYZD
ff:bring this	4C>_P
ff:build society	:M]EM
ff:but the	?KWa;
ff:but you	_LPE=
ff:by #	=IJaR
ff:by :	FHCGi
ff:by card	a;@8L
ff:by direct	RA1Bg
ff:by eft	AOMOa
ff:by giro	LO<Je
ff:by our	>NCJf
ff:by paying	aM>9J
ff:by phone	UHR:O
ff:by post	aNCGA
ff:by that	YNNa5
ff:by then	pF^8%
ff:by {x}	>I7We
ff:c #	QGI8Z
ff:c .	5HYG[
ff:c ¤	ENCJc
ff:cachet et	IJaIA
ff:call .	FIT;X
ff:call our	COJGb
ff:call out	CL@Cg
ff:call the	AN?WY
ff:call to	VG8^C
ff:call us	aCaW1
ff:call {x}	GLBFa
ff:can ask	V^UA;
ff:can be	1XaKK
ff:can do	@H[@Q
ff:can keep	=M=Ii
ff:can only	aN?IC
ff:can pay	kH@>=
ff:can stop	;aDGG
ff:can take	YLF;Y
ff:can you	TB5:[
ff:can't be	0C]e6
ff:can't come	;L;[X
ff:can't keep	aK@KM
ff:can't let	AOX]@
ff:can't make	>J7Ua
ff:can't manage	[J>CQ
ff:can't renew	LNlK4
ff:cancell it	OPANa
ff:cancell on	ANGLd
ff:cannot be	@L]RD
ff:card .	^?>DO
ff:card :	jF:J8
ff:card and	CNB=e
ff:card as	WE9Ja
ff:card holder	LMCAa
ff:card on	4GO@i
ff:card or	gJ[A0
ff:card will	?LUCR
ff:card you	;]C;a
ff:carri forward	>MNMb
ff:carri on	XFJ;T
ff:carri over	;KRVN
ff:carry on	ALdEE
ff:case .	LLCKa
ff:cash .	aFELF
ff:cash in	9][N@
ff:caus .	=^ALL
ff:ce jour	KMaK@
ff:certificate .	HN6Lk
ff:certificate is	<IWZK
ff:certificate no	NObM=
ff:certify that	DL:Ii
ff:cette date	@J_BG
ff:change given	?L_AG
ff:change the	;MMFa
ff:charg #	^K8DJ
ff:charg .	FDJ@^
ff:charg on	7MCMl
ff:charg {x}	@JcI@
ff:charge #	GLZ>N
ff:charge .	,DOcJ
ff:charge :	@NG_H
ff:charge for	FNEKe
ff:charge is	iNGL7
ff:charge {x}	aMYK>
ff:charge ¤	<G?Ei
ff:check #	=JHJe
ff:check .	^KG<T
ff:check or	aMQI=
ff:check our	bNHEB
ff:check to	8M[aB
ff:check up	LI@aF
ff:check your	EM^c5
ff:check {x}	QNH>a
ff:chequ to	iMIG9
ff:chf #	IM9Ii
ff:choose a	LNfN;
ff:clear .	dL?BI
ff:clear fund	?MELc
ff:clearance is	<NNOd
ff:clos #	?LB@g
ff:clos balance	INFJa
ff:clos for	QJE;U
ff:clos on	;KAcF
ff:clos the	=LXHX
ff:clos {x}	SHUY?
ff:coach leav	BNHaA
ff:collect from	=B^>L
ff:come .	UJO1R
ff:come back	=Ka=N
ff:come first	DOILa
ff:come home	EL;aO
ff:come in	]MMe3
ff:come off	iHJI8
ff:come on	=L[:Z
ff:come out	GL1>s
ff:come to	T[?7S
ff:come with	>NEAh
ff:coming back	HKO>[
ff:company .	MNgN:
ff:company will	GNGFe
ff:compte .	@JWK[
ff:con el	VKbI:
ff:concert {x}	aLIL@
ff:confirm that	ENALc
ff:confirmation of	>A=@d
ff:consumption #	HNGLc
ff:copy of	@MDFe
ff:cost .	@=ZGb
ff:cost noth	5K?[Y
ff:cost of	>MELg
ff:cost you	ZZYI6
ff:cost ¤	NY9TZ
ff:could you	aF:<J
ff:cover .	LNfN6
ff:cover from	JLDKa
ff:cover this	?NMGc
ff:credit .	GKENa
ff:credit of	>MKCe
ff:credit to	:MBIl
ff:customer only	CMHBc
ff:d #	HL:Bh
ff:d .	SJ>@X
ff:da pagare	AL@Fb
ff:da uns	OK=FV
ff:dahin können	GMBFb
ff:damit ist	?MGMb
ff:danach verlängert	BMa@D
ff:date .	<Fa_<
ff:date :	QFC9a
ff:date of	MGF>]
ff:date rs	cONL=
ff:date {x}	3@"Uo
ff:dated {x}	LK6=h
ff:day after	OMlG1
ff:day and	<Ha:V
ff:day at	LOAJb
ff:day for	ECL7a
ff:day is	<N@Fi
ff:day or	>MV^A
ff:day weekend	aMFGC
ff:day {x}	6GL;e
ff:days .	PaM;L
ff:days and	@LCJf
ff:days before	:CNJY
ff:days so	^N>ZA
ff:days ¤	aI88O
ff:de #	9kP<>
ff:de la	E1VWN
ff:de votre	LEc5A
ff:dear mr	1;J7c
ff:dear mrs	=D<>h
ff:dear ms	BLJGb
ff:death benefit	FM<Mg
ff:debit .	DHEFb
ff:debit order	9aKNG
ff:decision by	7KObE
ff:del {x}	-FN6e
ff:delinquent after	hLKN:
ff:dem {x}	@IaBH
ff:den antrag	DLaH@
ff:den {x}	GLeL;
ff:deposit is	@MQ:c
ff:deposit of	5H;_O
ff:deposit ¤	8IU8a
ff:der beitrag	UE;GS
ff:desk .	SFR6T
ff:detail .	ZOaM;
ff:detail are	bNKZ9
ff:di ¤	:J6aH
ff:die lieferung	ENDEa
ff:die mahnung	:KBGg
ff:direct debit	W9*Hl
ff:discount ¤	CL@Ng
ff:distingué .	TMK<U
ff:do .	<75Iv
ff:do anyth	>JADc
ff:do it	GIiC<
ff:do not	(6FVj
ff:do noth	>Kd?H
ff:do that	@L_FL
ff:do the	YKYA>
ff:doen .	GM=Ld
ff:does .	GOFOa
ff:does not	4I^>a
ff:doesn't suit	FODCd
ff:don't have	@EOQX
ff:don't hear	GNcDB
ff:don't need	4I9Bp
ff:don't want	]H9[?
ff:done !	:M?Ta
ff:done .	EM7aT
ff:done the	HO=Me
ff:door .	TI4PV
ff:down .	:McDG
ff:dr .	AILAc
ff:driver :	bLKDA
ff:driver will	@MDJd
ff:drop it	WJ<<Y
ff:du {x}	PL?EX
ff:due :	7KCEs
ff:due around	ENGFa
ff:due by	5KHJn
ff:due date	JB<Fa
ff:due on	6KP_I
ff:due to	;MCHh
ff:due {x}	U<(3]
ff:due ¤	dH<HB
ff:démarche à	HM;Ig
ff:dû :	;GLMg
ff:e oe	IM=Ge
ff:e transfer	EMB;f
ff:each .	7ME[P
ff:each month	fFYD<
ff:each time	NGC7b
ff:een nieuw	JLeF8
ff:eigen risico	CDZ<K
ff:ein .	aI@?M
ff:eine monat	dKHBA
ff:einen neuen	JMbK=
ff:el contrato	<KUCR
ff:el recibo	FM=Kf
ff:el {x}	CCZ/T
ff:empty .	=M]XD
ff:en #	EMBKd
ff:en la	Q]NX>
ff:en met	VH=CU
ff:enclos .	WI^=B
ff:end of	GFI;a
ff:ends #	FKHa@
ff:ends on	GO@Lc
ff:ends {x}	<?Q/[
ff:enough .	EODHc
ff:enough in	^c?I5
ff:enroll in	aJ9Ga
ff:entitlement to	KObH@
ff:entri #	JMdJ=
ff:entro il	XI<AV
ff:erhalten sie	EKAKd
ff:es am	BKHJd
ff:es ist	EK:Jf
ff:et le	;ITFY
ff:et signature	IJaIA
ff:euro .	TK6EY
ff:every four	EMGMc
ff:every month	UKaJ?
ff:excit !	9MKCg
ff:exmatrikuliert .	ZG>JJ
ff:expir on	[I4UU
ff:expir {x}	8>&aT
ff:expiration date	FMAKe
ff:expiry date	<ICGe
ff:expiry {x}	9EJBd
ff:extend .	@MXCO
ff:extension #	<]WLC
ff:f seat	?IK]G
ff:fail which	[NaG9
ff:fair wind	BNd6T
ff:faire .	<J9En
ff:fall away	5NaLQ
ff:fall due	bL=LB
ff:famili who	aKGGC
ff:family plan	DM@Lg
ff:fecha de	7K<Co
ff:fee .	<_6>a
ff:fee :	JNFl4
ff:fee for	FLB9i
ff:fee is	bJ/3R
ff:fee of	YAHaB
ff:fee rs	_LQ_8
ff:fee ¤	0@Q0f
ff:fees and	dOAFA
ff:festgesetzt werden	GLHKa
ff:file .	aLQZ:
ff:file :	EMaKI
ff:fill a	CM=Ai
ff:fill in	7GN7g
ff:fill up	;MeQ5
ff:final bill	IM1Mn
ff:final payment	>abB9
ff:find it	GJDKb
ff:fine .	=MRLb
ff:fine ¤	6I:>u
ff:finish by	JODKa
ff:finish {x}	5BX?V
ff:first .	XK>aC
ff:first day	9MJaK
ff:first half	CNEFf
ff:first month	8OGMj
ff:first of	aJYG<
ff:first one	cM[E8
ff:first payment	8JcGE
ff:first repayment	FN;aB
ff:five minut	CNMg7
ff:fixed rate	@NEMe
ff:flat #	EKDKc
ff:flower rota	GND=f
ff:follow .	:L[]@
ff:follow without	fONM:
ff:for #	8DGW^
ff:for .	dK4@Q
ff:for :	=M[FK
ff:for a	L8RYJ
ff:for another	9J_X?
ff:for cash	BL3^W
ff:for each	NMV<W
ff:for everyone	FaJEB
ff:for everyth	aIN>A
ff:for free	ELAGa
ff:for information	>GAHf
ff:for it	6K;[c
ff:for money	=J?Gj
ff:for now	=MZHP
ff:for one	@OUYH
ff:for payment	6MKFk
ff:for some	IOGCb
ff:for ten	_JF?D
ff:for that	JLU;R
ff:for the	6>abG
ff:for this	cIXE;
ff:for those	ANDDh
ff:for three	CL<Dg
ff:for two	BKbAD
ff:for up	DIECa
ff:for which	^NWG<
ff:for your	SGE6^
ff:for {x}	FI4YZ
ff:for ¤	Q>i8=
ff:force until	DL@Lh
ff:forget it	>N^GG
ff:form back	bOJEA
ff:form by	9M>Rd
ff:form to	RIACa
ff:form you	:NGJi
ff:free .	SF]W=
ff:free for	HM7[Z
ff:free if	EJ;:i
ff:free until	?LFBd
ff:fresh water	FL=Hd
ff:freundlichen grüßen	@MXKU
ff:fri {x}	9F7^N
ff:friday {x}	:JE>m
ff:from #	=MY;T
ff:from :	BM9Gl
ff:from all	_NB>L
ff:from midnight	FNCCh
ff:from month	JN=Nd
ff:from smt	JO<Nf
ff:from the	Z@TW?
ff:from then	5IZ<S
ff:from you	PJcO;
ff:from your	C4H7h
ff:from ¤	.FTYO
ff:full amount	bNNL@
ff:full year	IMC@b
ff:fund .	FKSaA
ff:fund by	@NFLa
ff:fund ¤	>M;Hl
ff:further to	CMLNa
ff:fällig {x}	HJCFc
ff:für die	?LbGA
ff:gap .	GOeO;
ff:gate .	WKWU:
ff:gate on	RO=Ja
ff:geben sie	[K?EN
ff:geehrte frau	CC=Ba
ff:geehrter herr	@A=Ae
ff:gegenstandslo .	ZF;DP
ff:gelöscht .	=JBDg
ff:get a	aJUCB
ff:get in	KO=Lf
ff:get on	>KLLc
ff:gibt es	EMFHd
ff:give it	?MbCE
ff:give you	IN=Ke
ff:given .	5MVG_
ff:given out	VNaC=
ff:given {x}	HLBFb
ff:go .	:LTAb
ff:go ahead	=NAMf
ff:go on	WC_=B
ff:go out	WC;]E
ff:go to	MJK@[
ff:god bles	<NHIe
ff:goes on	6J[HM
ff:goes out	FL=SW
ff:goes to	jHDH6
ff:going home	ULWZ<
ff:good .	SOV@N
ff:good enough	EODHc
ff:good for	ALW?R
ff:good luck	;L=Eh
ff:good through	=KXYH
ff:good until	XLcI7
ff:got your	_L[Z4
ff:grace .	]JMK3
ff:grace are	DNFIa
ff:grant {x}	?LILc
ff:guest .	@MJ[O
ff:gültig bis	JF@Mb
ff:h .	dK?EA
ff:hacer nada	?NIJb
ff:had your	WO@=Z
ff:half of	?NINc
ff:hand in	XNL<N
ff:hand it	WO_H=
ff:hand over	eM>?B
ff:happen .	>K^HI
ff:happy with	7I;Il
ff:has a	:L8Aq
ff:has already	VJ2Aj
ff:has been	6H>Hs
ff:has chang	=abL8
ff:hasta el	aC[G<
ff:have a	KE_4O
ff:have been	UM:]K
ff:have gone	:Hb]9
ff:have it	;EVZK
ff:have noth	;KWIX
ff:have the	ODa7M
ff:have to	4QVEa
ff:have until	IOBNb
ff:have your	QBWd7
ff:have ¤	<KBLi
ff:haven't had	UO?YG
ff:he is	YNAa:
ff:he's coming	ELABd
ff:health form	WMA>P
ff:hear from	>LdZ5
ff:held the	INEJa
ff:help .	SMb?A
ff:here by	BNJaB
ff:het bedrag	9KIJi
ff:het niet	fJCC;
ff:him a	ZK88W
ff:hire ¤	FMHIa
ff:hoeft niet	>I8@i
ff:hold an	dEDKC
ff:hold the	]I@II
ff:holiday .	EN>Fe
ff:home .	EK@Gc
ff:home on	RO@^E
ff:hon .	eITQ3
ff:hour .	=MY@^
ff:hour ahead	GODLa
ff:hour rate	KM7Lj
ff:house .	VK[?B
ff:how much	FLFLb
ff:how you	?[JMP
ff:i am	GNG?a
ff:i'm afraid	BNZ>P
ff:id .	XL=^B
ff:if i	GM@aR
ff:if it	;@W^P
ff:if it's	TIW9K
ff:if paid	hONJ9
ff:if that	cM;?I
ff:if the	kEMK6
ff:if this	gL5<E
ff:if we	ZH^M<
ff:if you	R@lN5
ff:if your	L]L4O
ff:ihnen #	HNDMb
ff:il ne	DNaHD
ff:il sera	:HLEa
ff:il {x}	OA)YO
ff:importe total	INDMa
ff:in #	@I3Ep
ff:in .	O@3WZ
ff:in a	BJU;X
ff:in and	>I[GP
ff:in arrear	a_AC8
ff:in by	eFV?7
ff:in cash	_MW6?
ff:in for	LJQ8Y
ff:in force	DL@Lh
ff:in full	(F>Qm
ff:in it	dKL<5
ff:in my	9K<@n
ff:in no	=JXYL
ff:in one	hG3E=
ff:in our	,ES<a
ff:in person	TIM?Q
ff:in solidarity	GL:VR
ff:in the	If?JM
ff:in time	:MUJ[
ff:in touch	DNAGc
ff:in two	8ZYFJ
ff:in your	V9C_J
ff:incl .	^L>KO
ff:includ .	6_b=D
ff:includ {x}	IMBEc
ff:information .	=G=Gi
ff:instalment #	aFHMA
ff:instalment of	>HXHZ
ff:instead .	@MY<a
ff:insur .	SO_M@
ff:insurer has	IICFb
ff:interest #	JM8Kc
ff:interest .	8MaFY
ff:interest added	>LNOc
ff:interest of	aNGK@
ff:interest runs	fMDM:
ff:into a	=M[NR
ff:into your	;I=Gn
ff:is .	AN@aQ
ff:is a	IAH=b
ff:is added	kKEG4
ff:is at	aLQ>B
ff:is attach	3M>Ip
ff:is clos	?KFaF
ff:is coming	CKIcC
ff:is due	QK^[;
ff:is enclos	<JaEK
ff:is fixed	DM=Gf
ff:is for	:I8@n
ff:is free	?MUUL
ff:is going	^MJT9
ff:is in	?NCFi
ff:is issu	PO>KV
ff:is need	EM8Be
ff:is no	8EZAS
ff:is not	3CT4p
ff:is noth	;M9Ip
ff:is now	8LQEd
ff:is off	ZI]Z4
ff:is on	9;]RT
ff:is owed	?EF^Q
ff:is paid	bL.BT
ff:is payable	aGA3b
ff:is right	@M>]R
ff:is still	@NYSI
ff:is switch	JNiL7
ff:is the	9MaEH
ff:is your	9MJaV
ff:is {x}	R@R5V
ff:is ¤	[EF/U
ff:issu .	FMBHa
ff:issu :	ELADg
ff:issu on	GNCHd
ff:issu {x}	6E^KW
ff:issue date	KM@LZ
ff:ist am	I_:BJ
ff:ist damit	AKGLc
ff:ist nicht	;HNG_
ff:it .	P<[2Q
ff:it ?	_GB;J
ff:it a	?MDLc
ff:it again	AId<D
ff:it and	gIXF4
ff:it at	BMCGb
ff:it back	=L_>O
ff:it before	ZEU>E
ff:it by	8D<Wf
ff:it can	CMaZ:
ff:it can't	DM>]T
ff:it cost	CHaFJ
ff:it does	@Ma@V
ff:it for	@<^9N
ff:it from	>JXIS
ff:it is	@GRAa
ff:it isn't	1JH@n
ff:it last	EOB=h
ff:it may	>J<Gi
ff:it out	OM?Fc
ff:it right	HMCJa
ff:it ring	ZL@ZA
ff:it the	GO>f?
ff:it then	;M;Ol
ff:it to	ZHc6<
ff:it up	aKCLI
ff:it was	MK=Fg
ff:it will	-HC>o
ff:it with	^K]F8
ff:it won't	WDjD7
ff:it's free	QK>]N
ff:it's the	XN:Q[
ff:it's your	9^^GC
ff:it's ¤	=NVBV
ff:itself is	fONG<
ff:j .	<KbEC
ff:je hoeft	BKAGb
ff:join fee	=MEAd
ff:jusqu'au {x}	XEY2G
ff:k #	JM:Ke
ff:k .	AL3_Q
ff:keep #	bNV><
ff:keep it	5K_>K
ff:keep the	FFgM>
ff:keep this	HTG@Z
ff:keep work	@OVM[
ff:keep you	7L8Er
ff:keep your	CHY5a
ff:kein sepa	hJDG7
ff:know by	;HK=a
ff:know your	_OVO=
ff:konto .	LA:@[
ff:ksh #	dBC3G
ff:kwh #	<MAFg
ff:kwh ¤	GN8Ij
ff:können sie	>IQ?Y
ff:l #	FNEHc
ff:la plaza	hH:_4
ff:la sua	BJ:<g
ff:landlord is	?MY;U
ff:last date	aMB_:
ff:last day	/@B3p
ff:last one	ZA9KN
ff:last until	>N?Lf
ff:last year	aKP@E
ff:last year's	HMbHB
ff:late ?	dNEBA
ff:late payment	RG5WP
ff:later .	aDa65
ff:latest .	7MAYa
ff:le trésorier	@KBGd
ff:le {x}	VaW8A
ff:lead to	gOIL:
ff:leav at	BNHaA
ff:leav ¤	EKAJe
ff:leave at	?IE>k
ff:leave it	cGG>D
ff:leave the	@IAYR
ff:left #	EJ6Hl
ff:left to	1D@Gr
ff:left {x}	JMJIa
ff:leider nicht	?KgG9
ff:less than	KNjH4
ff:let us	5IO7g
ff:let you	LOdO;
ff:letter .	HM:Ig
ff:letter of	<NNOd
ff:licence .	ONeI8
ff:life .	IL8Fh
ff:lift a	FJ=Lg
ff:lift b	@M>Hf
ff:like .	SE3_M
ff:like to	4JPEd
ff:link .	=KKHe
ff:list of	>OSFV
ff:location :	FNBId
ff:lodg by	aOVF?
ff:look after	8ITMa
ff:look again	8^BYO
ff:look at	8E]QF
ff:loss of	XN=G_
ff:lost .	XM<LZ
ff:m #	JLIMa
ff:m .	G?UMQ
ff:m pesa	aNGGC
ff:maand .	CMbHA
ff:made on	aM@IK
ff:made to	>OHKc
ff:made {x}	aIIU?
ff:mail it	6L9aW
ff:mail {x}	cNIJ?
ff:maintain sufficient	adCK0
ff:make it	=I5Tb
ff:make sure	YaCL=
ff:make them	AOHOd
ff:manage it	aLFMD
ff:mandat vorliegt	OK=FV
ff:maternity pay	?N^LF
ff:maturity .	eK6X9
ff:maturity :	9MaML
ff:maturity value	;MYMM
ff:may apply	<M[WM
ff:may be	U?3<_
ff:may concern	CJ=Hf
ff:may follow	fNMK:
ff:may have	]IaB6
ff:may lead	gOIL:
ff:may need	JNAGa
ff:may renew	FJM_>
ff:may tear	;OMNe
ff:me .	aKUAC
ff:medical aid	@DGJb
ff:medical equipment	CMG?e
ff:meer te	DLBGa
ff:mehr .	ENhI7
ff:memorial day	aMFGC
ff:menu tast	cNFE?
ff:merci de	7HX2a
ff:met {x}	VH=CU
ff:meter .	YI[C@
ff:method :	<LMKf
ff:midnight .	JLB=h
ff:midnight on	aL;GP
ff:minut .	NI7Pd
ff:miss payment	dNNL=
ff:miss you	;K]MM
ff:mit .	XJ;FP
ff:mit diesem	^J@LE
ff:mit freundlichen	@MXKU
ff:mon {x}	9H=XS
ff:monday {x}	GG9:h
ff:money .	2GaST
ff:money is	;MK_T
ff:money no	kNHD5
ff:money on	;J?cJ
ff:money order	bNIJB
ff:money to	BNAJd
ff:month .	d@dJ-
ff:month and	aL3I^
ff:month as	GN;Lh
ff:month on	SN5Mf
ff:month to	QHR@O
ff:month until	hNGI:
ff:more .	^IY@A
ff:more than	FK8Ch
ff:more to	LO@Na
ff:morn !	:M=Dj
ff:morn .	?LOQV
ff:mot runs	JMAId
ff:moved in	NOBNa
ff:mr .	2>R;]
ff:mrs c	aNLM@
ff:ms .	FMCJd
ff:must be	WBbN=
ff:must have	3LS[Q
ff:must reach	@LNMb
ff:must tell	AI<Og
ff:möglich .	]H?BJ
ff:n #	=F_DK
ff:naar de	_MA;G
ff:nada .	ANLMa
ff:nada pendiente	7KCKj
ff:name :	7G[=M
ff:name in	@NXDV
ff:name of	cLB@D
ff:name to	IOECd
ff:name will	[M8VY
ff:nd half	dMON=
ff:nd installment	cMOO=
ff:ne #	=LGNf
ff:need .	'A8Tj
ff:need not	:M[KP
ff:need to	";]-e
ff:net #	?IAMg
ff:new amount	=MHNf
ff:new balance	EL@Jh
ff:new card	3Cg=E
ff:new customer	CLCBf
ff:new glass	DM8g?
ff:new monthly	IN=Oe
ff:new one	8Fa@N
ff:new ones	HOgL9
ff:new plan	LNdN=
ff:new rate	KNDMa
ff:next bill	8LYIY
ff:next check	SH>@a
ff:next statement	SaMO>
ff:nicht .	2H4>v
ff:nicht mehr	:EVAV
ff:niet meer	:HQ@a
ff:niet te	?I7Cl
ff:night .	VNa[5
ff:night before	aHE>D
ff:nil .	=OLNd
ff:no .	UCF0[
ff:no :	^L7@R
ff:no action	4DJKl
ff:no cash	FGb@D
ff:no change	6Ga>I
ff:no charge	?NXZG
ff:no child	VLC@Y
ff:no es	;L@Gf
ff:no fee	YM4=b
ff:no fine	KOBLa
ff:no form	?I:Ub
ff:no further	YFP<M
ff:no hurry	COFNb
ff:no join	=MEAd
ff:no longer	QCeAH
ff:no money	dMGY;
ff:no more	TIX?E
ff:no need	4HP=a
ff:no payment	LK>]N
ff:no refund	UKiK6
ff:no rehearsal	DIA;f
ff:no tiene	=LCHe
ff:no use	HNDKa
ff:nobody will	:NcGH
ff:noch bis	[I9GP
ff:noon on	<MbCH
ff:not .	aNHCF
ff:not a	,H>:x
ff:not attend	EOEMb
ff:not be	YKX?F
ff:not for	D]cF6
ff:not have	EO9Hk
ff:not in	eK@9@
ff:not later	<LRC^
ff:not need	F>aIK
ff:not paid	YI8@[
ff:not pay	9C;@q
ff:not renew	IKuI-
ff:not send	;JE]W
ff:not to	;MJ:^
ff:not transferable	JLbI@
ff:not valid	>H;9j
ff:noth .	*AaTX
ff:noth and	DNa@H
ff:noth else	;F[NQ
ff:noth for	Aa8BU
ff:noth further	;J>Ml
ff:noth is	,B3I~
ff:noth left	JMAIb
ff:noth more	JD@Ie
ff:noth owing	DNHNa
ff:noth to	*A2I~
ff:noth will	;LhC?
ff:noth you	A>AYc
ff:notice .	_F0<c
ff:now #	BObNA
ff:now .	2KTVY
ff:now :	[VYI=
ff:now ¤	7CXG]
ff:nr :	KNDKa
ff:number #	PI9Cd
ff:number :	?K;Go
ff:number of	ELbFA
ff:number stay	>GEaJ
ff:o por	aL;MJ
ff:of #	[:N;L
ff:of a	@NOE^
ff:of assessment	EMHEb
ff:of busines	[LSC>
ff:of clearance	<NNOd
ff:of date	KMcI>
ff:of each	cGTFB
ff:of entri	JMdJ=
ff:of examination	aK=FJ
ff:of expiry	;M:Ln
ff:of it	TLS;N
ff:of leav	GNDJa
ff:of rs	F[.<]
ff:of s	JO=aM
ff:of that	HL=Id
ff:of the	R;?K[
ff:of this	]VM@M
ff:of up	aMIA@
ff:of what	CNGJb
ff:of your	@IH5h
ff:of {x}	FF4Ll
ff:of ¤	]<LOI
ff:off .	WFbJ;
ff:off a	@NZDP
ff:off at	HOLDa
ff:off for	iF@?>
ff:off on	HO?Lf
ff:off the	cK<XA
ff:off to	@NUMW
ff:off your	<ICFj
ff:offence .	?LUaA
ff:offer to	XLN<K
ff:office .	aGR>L
ff:office by	8_MDK
ff:office clos	AJ=aQ
ff:ok ?	VJ<EU
ff:old phone	CNEOe
ff:om #	FM<bA
ff:on #	VaRJ=
ff:on .	3<J2l
ff:on :	=LaFO
ff:on a	9LXAV
ff:on account	dFAV=
ff:on any	PMaAA
ff:on anyth	FM<ST
ff:on as	aN=ML
ff:on file	<J[YF
ff:on from	FN;cO
ff:on it	MJO9Y
ff:on medical	CMG?e
ff:on or	>ALTa
ff:on saturday	BOIJa
ff:on that	iK@E5
ff:on the	aMIIG
ff:on this	7JPIY
ff:on thur	BNLHb
ff:on time	bODIA
ff:on us	@KDZR
ff:on work	>LcKA
ff:on {x}	;OIZW
ff:once .	8L>Bi
ff:once a	ZM@MO
ff:one .	OHM;V
ff:one ?	IA79e
ff:one a	O@7_J
ff:one and	ENFHa
ff:one come	IOaLB
ff:one day	XGR^?
ff:one go	bJ=FA
ff:one in	YKaH;
ff:one is	MOaKC
ff:one miss	gNJM9
ff:one the	RME]@
ff:ones are	HOfL:
ff:online .	FLY_:
ff:online by	eKID?
ff:online or	FNaH@
ff:only .	8C6Z]
ff:only if	XM:KU
ff:only ¤	CJAGg
ff:op de	>LA[P
ff:op tijd	ILaF>
ff:op {x}	T5%TU
ff:open .	SN;Ea
ff:open balance	DMDMf
ff:open day	XN^C>
ff:open memorial	aMFGC
ff:open the	9NcKS
ff:open {x}	ML:[O
ff:or #	9F:l9
ff:or a	SL>;a
ff:or about	CMGFc
ff:or ask	YNaJ?
ff:or at	eEZ?8
ff:or before	@C;Ya
ff:or card	WNI]@
ff:or in	YLaN:
ff:or not	OO[X>
ff:or return	PP=Pc
ff:or the	MC@>a
ff:or two	EMAHb
ff:or you'll	MObN=
ff:or {x}	YL<>U
ff:or ¤	9L@<j
ff:order a	HMhM9
ff:order by	DL<Cm
ff:other ¤	FN=Ei
ff:our account	TM@E]
ff:our bank	_NI]:
ff:our company	FNALe
ff:our driver	DN>Ke
ff:our engineer	EOIJb
ff:out .	UCT;M
ff:out and	UObA:
ff:out at	=J?QZ
ff:out by	7Ha@Z
ff:out from	INDCd
ff:out of	>CaRG
ff:out on	[J+WZ
ff:out to	^NB?Q
ff:outside the	COHIb
ff:outstand :	4JMNm
ff:outstand ¤	ENHHa
ff:over #	2aaX<
ff:over .	4Ha8M
ff:over to	]L6Lc
ff:over ¤	ZJ6;[
ff:overall assessment	LOCLa
ff:owe us	B=GCk
ff:owe ¤	@JILe
ff:owed #	JL>Ke
ff:owed .	9DGLk
ff:owing .	=LRK^
ff:ownership transferr	KO=Od
ff:p .	4JZdF
ff:p a	iL_A0
ff:p m	YE2VV
ff:page #	[M<C_
ff:paid #	IMEGc
ff:paid by	RG<_O
ff:paid in	4I@?s
ff:paid on	%HAC}
ff:paid to	;L:^R
ff:paid up	8L9:r
ff:paid with	=N@TZ
ff:paid within	^M:GX
ff:paid you	<NIFc
ff:paid {x}	5J^:a
ff:paid ¤	:HVMV
ff:par chèque	bKIL@
ff:par mois	:Li<9
ff:par virement	SH=IW
ff:para el	<N=Fh
ff:park .	?OFLe
ff:part b	ILAJc
ff:part of	@NAMf
ff:part {x}	U>CEO
ff:pass {x}	JN>Me
ff:passport expir	EJ>[M
ff:passé cette	YH^F8
ff:patient :	ALC@d
ff:pay .	2WKXa
ff:pay :	;M<We
ff:pay a	?aUMA
ff:pay at	ZF@:O
ff:pay by	a;99]
ff:pay date	FNANc
ff:pay for	?M^AI
ff:pay in	mCCD3
ff:pay it	f<;GD
ff:pay the	MFY@N
ff:pay this	IMLEa
ff:pay when	@LL]I
ff:pay you	4LF[a
ff:pay ¤	-:aF^
ff:payable .	@M:Mk
ff:payable by	OLA9e
ff:payable in	cJMG?
ff:payable now	=KOPc
ff:payable to	FF@Ja
ff:payer :	HNEMa
ff:payment .	D@0Lk
ff:payment :	QK:M[
ff:payment by	eL<D?
ff:payment due	6LIMm
ff:payment for	GJ?Ia
ff:payment is	INaJD
ff:payment of	UHaY=
ff:payment on	hGJH<
ff:payment plan	dNED=
ff:payment {x}	=KVIW
ff:payment ¤	Em[J2
ff:penalty is	VN>KQ
ff:penalty of	cL;@D
ff:penalty ¤	:I>>n
ff:pensez à	HLcJ;
ff:per month	eMGF=
ff:per week	EOaL@
ff:period {x}	bI=BD
ff:person .	UK<CS
ff:person discount	DL@Ng
ff:phone by	FONCa
ff:phone or	fKWH7
ff:photo id	TJ9a@
ff:pick up	6LB?n
ff:pinch .	cOHJ@
ff:place !	DLDIc
ff:place .	>LeEA
ff:place on	eMGG=
ff:plan .	=EBAd
ff:plan before	IMfJ;
ff:plan carri	bN[N:
ff:plan ¤	3JLJe
ff:plann .	9KEKi
ff:please !	^H>3S
ff:please .	^JP8I
ff:please check	aLBHC
ff:please clear	AK[?[
ff:please come	8N=Dm
ff:please do	:CFhF
ff:please don't	8FF@l
ff:please fill	DM?Ef
ff:please have	YLK]<
ff:please keep	UJ<DY
ff:please leave	IN?Ge
ff:please pay	VAY9K
ff:please send	CMHAc
ff:please sign	6MP8g
ff:please take	?J]GJ
ff:please tear	@ONOa
ff:please tell	@G?WZ
ff:plus rien	EL@Ha
ff:plus tard	>LRLa
ff:pm .	NL;3l
ff:policy laps	^GHH:
ff:pool open	dLEG?
ff:post it	KMDJa
ff:post office	LA;>a
ff:pour un	HER>T
ff:premium is	MK^J7
ff:premium ¤	BMeI=
ff:previou balance	aLHMD
ff:previou read	EMCMd
ff:pric .	:KB6k
ff:price .	EI_>P
ff:price :	LO5Mk
ff:price is	IM?Mb
ff:price ¤	>N?Ch
ff:principal and	_IRJ=
ff:proof .	FOCIa
ff:proof of	?Ka<K
ff:provid .	]NW>E
ff:public .	_JZB9
ff:put in	UP]^8
ff:put it	@MNA]
ff:put the	?JT[D
ff:put your	@NH[Q
ff:que hacer	=LEHe
ff:question ?	<b;;[
ff:quiet word	aMECC
ff:r #	JW;5_
ff:r .	BH@Dd
ff:rabi #	@K6e@
ff:rail ¤	JMAMe
ff:rate #	4ES@d
ff:rate appli	@MaIB
ff:rate ¤	GL;Ii
ff:reach us	AE_?J
ff:reach you	AKEJf
ff:read #	EMCMd
ff:read by	cMILA
ff:ready .	?N]@W
ff:real tree	HMFCd
ff:receiv .	HK<^M
ff:receiv after	fMLD<
ff:receiv from	CN>Kj
ff:receiv on	@OOOa
ff:receiv with	=NKIe
ff:receiv within	LLaF>
ff:receiv {x}	0E5aS
ff:record show	aMELC
ff:refund .	=JeM?
ff:refund :	FN=Mf
ff:refund ¤	IMA?c
ff:rely on	CMG?e
ff:remain balance	=NJNf
ff:remain ¤	ZMB]@
ff:rendez vous	>KXaA
ff:renew at	?NmE5
ff:renew before	LNcM>
ff:renew by	>JQ=U
ff:renew is	KMdE=
ff:renew principal	5KSLY
ff:renewal is	KNgO9
ff:rent is	3OJNb
ff:rent of	aOXD>
ff:rent stay	KO?Jc
ff:rent to	@OQM]
ff:rent ¤	/AaCK
ff:reply to	FO9Gi
ff:request .	EO>Ld
ff:request for	BLGCa
ff:request to	<]SJH
ff:requir .	0C?Gr
ff:reserv .	=L?Ag
ff:reste dû	8EKMj
ff:result :	IMCIa
ff:return it	DN7Kj
ff:return the	@J9;l
ff:return to	@Iaa;
ff:review {x}	aHAIC
ff:rien à	>KBHf
ff:right thing	HO=Me
ff:right to	aFGAG
ff:ring road	FN?Ka
ff:ring to	<J@_L
ff:ring us	bHTJ<
ff:roll over	>MnG0
ff:room #	=L?aF
ff:rota for	FN?aQ
ff:rs #	:X=6i
ff:rs .	U?aQ>
ff:run out	@KaDI
ff:runs from	ZJ:IX
ff:runs out	ZMU>K
ff:runs until	@NDJd
ff:runs {x}	AKBGd
ff:s .	>I>Mc
ff:s ¤	3CSQU
ff:salary #	@MFKb
ff:salutation distingué	TMK<U
ff:same .	<FCKh
ff:same account	=MCGh
ff:same day	aLUY8
ff:same term	JN;Mf
ff:sat {x}	<GDYS
ff:saturday {x}	:KABo
ff:save #	RN;G[
ff:saving account	ENEOa
ff:say so	BLL?_
ff:schedul for	>LEKf
ff:search :	GMGDb
ff:seat #	7B;RX
ff:second payment	lHLI5
ff:see it	@IWIQ
ff:see the	]JX7F
ff:see you	@DKTa
ff:sehr geehrte	CC=Ba
ff:sehr geehrter	@A=Ae
ff:sein .	aJUG>
ff:selbst .	VL8]E
ff:sell you	DMAKe
ff:send a	5LOcH
ff:send back	KO;Fi
ff:send money	9JE]X
ff:send the	O?G:a
ff:sepa mandat	UG;EQ
ff:sera reconduit	=HMEZ
ff:service due	GJ=Ga
ff:service {x}	AJGBe
ff:session #	DMKDc
ff:settl .	XO=GV
ff:settl by	]N@KF
ff:settl {x}	=NMNd
ff:sgd #	FJ@Gf
ff:shall be	YF<AS
ff:shall we	3NfGO
ff:share #	BN?Kg
ff:share of	cONO=
ff:she is	EN]a8
ff:shed and	ILaJB
ff:shop .	KIaGB
ff:short sleev	EOBb@
ff:should be	3JI9p
ff:should take	?OSAW
ff:should we	CNY_<
ff:should you	DNaLC
ff:shout .	9MEX[
ff:show the	FODNb
ff:show this	;FCIi
ff:show up	;E@Df
ff:show week	DNDJc
ff:show ¤	?MEMg
ff:si vous	TLcJ:
ff:sich bitte	YH9KV
ff:sie #	7Ha?K
ff:sie bitte	?K^JM
ff:sie den	_HO?F
ff:sie es	^JWG:
ff:sie exmatrikuliert	ZG>JJ
ff:sie nicht	:KdGC
ff:sie pünktlich	bKDL>
ff:sie uns	@M=Kg
ff:sign .	2IWUX
ff:sign :	^B>SA
ff:sign before	HNDd?
ff:sign by	9J9_X
ff:sign up	<JK>^
ff:signature .	BM6^Q
ff:since {x}	DHU@P
ff:singapore #	CLIHc
ff:single person	DL@Ng
ff:six .	HOBMa
ff:six month	=KnE6
ff:slip below	LOaMA
ff:slot .	XM=?Y
ff:slot on	LOCLa
ff:smt .	JO<Nf
ff:so don't	aMGFH
ff:so forget	GOCIb
ff:so no	@K<:k
ff:so please	hET]1
ff:so that	;IX[M
ff:so the	LOCNa
ff:so there's	@CYB[
ff:so this	>LBLe
ff:so you	9G^?M
ff:so you're	DNLKa
ff:so your	[J9BX
ff:so ¤	HOFJa
ff:soit #	IN?Jb
ff:some hour	HN^?H
ff:someone else	EMQ?U
ff:soon .	8Ch6S
ff:sorry !	<MUA[
ff:sorry for	;^?DR
ff:sorry to	:MfJB
ff:sort it	aHA@I
ff:spend it	;KCFf
ff:spring term	UL?LQ
ff:spätesten am	=FOFZ
ff:st patrick's	INDJa
ff:stand .	;OHCi
ff:start on	cL1;a
ff:start ¤	MO<Lf
ff:statu :	5KC8m
ff:stay #	FLaAC
ff:stay as	EO<^U
ff:stay at	FM@Ff
ff:stay on	:IgX?
ff:stay the	CGFLc
ff:stay where	IM4Mk
ff:stay with	YOcA=
ff:steuer #	CK5Gl
ff:still to	@MBKh
ff:still unpaid	YJ@JS
ff:stop on	6I2Av
ff:stop work	ZHX@E
ff:store .	6^@Cc
ff:straight away	:JZWP
ff:street .	DI>Ce
ff:sufficient balance	XeDL1
ff:sum assur	^L_=:
ff:sum of	LO:Og
ff:sur votre	KG=G]
ff:surcharge ¤	DKGKd
ff:sure there's	;_HNG
ff:swap it	@?GIe
ff:switch off	>LeEJ
ff:switch to	W^MN<
ff:system .	>NKaK
ff:t .	ALF<d
ff:table .	HN:Bh
ff:take #	WNaH9
ff:take any	KN5Ll
ff:take away	AJcMB
ff:take five	UMba4
ff:take place	eMGG=
ff:take the	RKa>K
ff:take your	YIO_=
ff:take ¤	PO;Lc
ff:taken from	QL=Ja
ff:talk to	JNeC<
ff:tan wei	EMBIa
ff:tard le	>LRLa
ff:tariff which	LOaK>
ff:tast is	eNFE=
ff:tax #	KO;Ng
ff:tax .	aM<>F
ff:tax deduct	DNFNc
ff:te betalen	EMBFc
ff:te doen	AJ:Jg
ff:tea .	hGH2@
ff:tear up	6OKMj
ff:tell the	<MaLR
ff:tell us	%_VCU
ff:ten instalment	<M[LN
ff:ten work	=M>YR
ff:term #	2G-Bw
ff:term so	EOHFa
ff:test on	BLCMc
ff:than {x}	PIX<L
ff:thank for	Q@OWK
ff:thank from	AMJMa
ff:thank you	Q=3[W
ff:that .	=Hi:@
ff:that and	HObF?
ff:that come	VGaI>
ff:that date	dKSa/
ff:that day	aAa:0
ff:that is	@NCIj
ff:that it	]K[Q.
ff:that the	<J=@n
ff:that was	=M>In
ff:that we	PI8Ce
ff:that you	<LCZY
ff:that you'd	@OaAH
ff:that your	>IMcD
ff:that ¤	cK>MI
ff:that's all	8CJZa
ff:that's ¤	=NE>i
ff:the #	EF^7M
ff:the above	?LKJc
ff:the account	Uh7B;
ff:the agreement	P_LM<
ff:the amount	FMFJa
ff:the annual	eNLM<
ff:the back	ZMZ;F
ff:the balance	[La>=
ff:the bank	VA28b
ff:the bar	aD?X:
ff:the best	7I9@l
ff:the bin	?O>Kh
ff:the board	PLA@[
ff:the boiler	?NHd?
ff:the book	cI2a8
ff:the bowl	COJJb
ff:the branch	?HTAV
ff:the car	?OcJJ
ff:the card	6aGUQ
ff:the case	ILEIa
ff:the charge	gNEI:
ff:the claim	@NH>i
ff:the coach	BNHaA
ff:the committee	II@j<
ff:the company	DMGCf
ff:the cost	=<FHl
ff:the council	5LW?_
ff:the counter	OK:YV
ff:the country	>KZAP
ff:the date	8J^CR
ff:the day	MHf4G
ff:the deposit	dMCCD
ff:the desk	JDa2K
ff:the director	AGEKb
ff:the door	9K6_P
ff:the draft	iLF<>
ff:the driver	=L>]N
ff:the enclos	8IP3f
ff:the end	8IL@a
ff:the envelope	;HDEf
ff:the even	GNFCc
ff:the family	>MQK_
ff:the fee	aH2UH
ff:the firm	EOAaD
ff:the first	[@S*K
ff:the flower	ENC@g
ff:the form	9MWEb
ff:the free	BL@Ec
ff:the friday	aL?IB
ff:the fridge	9K>:j
ff:the full	FHI>c
ff:the hear	DNFIf
ff:the hospice	aN;VB
ff:the hospital	NOKaB
ff:the house	YIS?K
ff:the hut	?OMNc
ff:the keys	>M];L
ff:the lads	aMGED
ff:the landlord	:LM<c
ff:the last	gFJ4@
ff:the latest	:M<X]
ff:the link	2NLOn
ff:the list	:M<]b
ff:the lock	;N^GU
ff:the monthly	IFdN?
ff:the mud	WKaD?
ff:the name	aGF>S
ff:the new	(D[GW
ff:the night	cGD<B
ff:the number	DDY?V
ff:the office	;GM9i
ff:the old	]IF>Q
ff:the one	cJ4:H
ff:the original	GOHKb
ff:the other	IK]@H
ff:the pack	>LSLX
ff:the payment	BMCHg
ff:the permit	DM8Z[
ff:the price	>J8Am
ff:the program	>KcIA
ff:the public	>I_>F
ff:the record	CM=YY
ff:the remain	ZMB]@
ff:the reminder	AONMa
ff:the rest	dD[B9
ff:the result	6NCfH
ff:the right	]E4AU
ff:the road	JNaL?
ff:the roof	FM>T^
ff:the scheme	GM>Ic
ff:the school	bOHW<
ff:the second	HF=Ba
ff:the slip	SMb?A
ff:the start	MO<Lf
ff:the sum	JO>Nd
ff:the summer	HLeA>
ff:the tax	dL<<B
ff:the tenant	>KQ>X
ff:the test	bKZA:
ff:the van	<NINe
ff:the wait	^I[3@
ff:the wash	BLDDe
ff:the week	BIZ9X
ff:the work	JNAGb
ff:the yard	fMJK9
ff:the year	HKS=Z
ff:the {x}	aDA7J
ff:the ¤	2J6Z[
ff:their own	CMaLI
ff:them .	-J_:Z
ff:then .	SCk66
ff:then if	cFUK5
ff:then on	RHN<T
ff:then or	_OPK?
ff:then to	LNbO=
ff:then you	CZaM<
ff:there is	0GH@f
ff:there'll be	>K@Dk
ff:there's a	=Md?E
ff:there's no	/CS]M
ff:there's noth	:7BWf
ff:they are	YL>>a
ff:they can't	DOIFb
ff:thing .	5H5Ar
ff:this book	EK>;h
ff:this booklet	>I@aG
ff:this card	YKM?P
ff:this certificate	BK6Dn
ff:this date	CNaJG
ff:this flyer	=KEMf
ff:this is	7:1Sn
ff:this letter	XF4TW
ff:this month	kG5;9
ff:this one	XCR<I
ff:this sum	bMFOB
ff:this summon	EO@Fe
ff:this time	DKA;g
ff:this up	=EBOk
ff:this week	IN;Eg
ff:this year	=GXZI
ff:those days	HNGIa
ff:those who	]J@;K
ff:three year	?K8@l
ff:through :	?JSAV
ff:through the	<HF]Q
ff:through {x}	SX4QP
ff:thu {x}	DH7i<
ff:thur {x}	@MI@f
ff:thursday {x}	WM<:Z
ff:ticket bought	LNP[?
ff:tiene que	?NIJb
ff:till #	CN<Kk
ff:till .	DNAIb
ff:till {x}	VIH=V
ff:time .	E=F6k
ff:time :	FNBDj
ff:time before	GOAMa
ff:time of	HNELa
ff:time on	GaHJB
ff:time to	@LXMP
ff:to #	(Ch#S
ff:to :	<L>Im
ff:to a	bFN9I
ff:to account	7^JJT
ff:to add	aJ;DN
ff:to and	IMBEc
ff:to another	@^IMG
ff:to any	cHdD.
ff:to avoid	bYHG8
ff:to be	@@NYS
ff:to book	=E7fA
ff:to change	>[FFR
ff:to claim	CNDGg
ff:to come	=M^ES
ff:to continue	DLpK1
ff:to date	DN>Lf
ff:to do	*Y=7k
ff:to drive	JLfH;
ff:to eat	KMG?d
ff:to extend	GMaJB
ff:to find	;NOXV
ff:to get	@LTJU
ff:to go	*ZS2_
ff:to have	TA_@D
ff:to her	AN@Hf
ff:to hold	aLZK<
ff:to keep	?G~="
ff:to look	:^c=F
ff:to make	9LYJU
ff:to month	=JSBT
ff:to mr	SJ7:d
ff:to pay	LY-F[
ff:to put	HObL>
ff:to reach	@KF]L
ff:to renew	DLoG3
ff:to repay	>LBKc
ff:to see	:EaBS
ff:to send	FOALb
ff:to sign	@H[:O
ff:to stay	@MuE,
ff:to stop	DMbLB
ff:to the	a<6OS
ff:to this	EL8Fl
ff:to us	JE^;L
ff:to whom	DK@Ic
ff:to work	BIaEN
ff:to you	GAL7_
ff:to your	LB,-w
ff:to {x}	T33;d
ff:to ¤	ZEQ;I
ff:together with	@a4I^
ff:told .	GNFMa
ff:toll ¤	CNKAd
ff:top up	aEPJ?
ff:tot en	VH=CU
ff:total #	@I8If
ff:total a	FMEHc
ff:total amount	iMFH8
ff:total charg	AK=Il
ff:total due	AMDKh
ff:total rs	MO>Nc
ff:total ¤	NB46e
ff:totale #	GNFKa
ff:train on	NIE<W
ff:transfer the	9H>Lh
ff:transferable .	JLbI@
ff:transferr from	KO=Od
ff:tree will	IMJEa
ff:try your	>J=Nj
ff:trésor public	kD?G7
ff:tues {x}	KOGFa
ff:tun .	EM:Li
ff:turn away	]NE?P
ff:turn up	>M>]V
ff:two .	MNEHa
ff:two days	bC<9L
ff:two more	ALcFC
ff:u hebt	HL?Hc
ff:u het	dI?AA
ff:u hoeft	?J6Am
ff:uhr .	M>8aK
ff:un an	<HS?V
ff:un recargo	PaEGC
ff:under the	]HEZ?
ff:unit #	ZK?;R
ff:unles you	<IiF?
ff:until :	DL=Jg
ff:until then	>F;Fk
ff:until {x}	RBJ"c
ff:up !	@A_>H
ff:up .	2DNLd
ff:up and	<N[IR
ff:up at	BM9Y^
ff:up before	_N;KN
ff:up by	ZAP>J
ff:up from	BNEHa
ff:up front	ANJKc
ff:up on	DNDAg
ff:up the	LMAGc
ff:up to	Q=YMI
ff:up until	;M=?l
ff:up {x}	dONJ=
ff:update your	dJXB5
ff:us .	D:aLP
ff:us a	lI=W;
ff:us before	VNaL=
ff:us by	>aLAS
ff:us for	HMZ]?
ff:us if	@ITIa
ff:us in	?]GKN
ff:us know	9Ja;Z
ff:us noth	ELMKa
ff:us on	SGa@D
ff:us that	JOBNa
ff:us to	RZR8H
ff:us ¤	C=a?I
ff:use the	gD;]A
ff:used #	>HCKk
ff:used .	DNDIa
ff:using your	ILFMa
ff:usual .	9KIHk
ff:valid to	EK9Ii
ff:value rs	>MZMK
ff:value ¤	fMAM>
ff:van ¤	=L=Fj
ff:variable rate	ANdFA
ff:verbrauch #	;L?Fi
ff:verlängert sich	CKa@J
ff:vers le	MbGL8
ff:veuillez agréer	TMK<U
ff:visit .	ELAaG
ff:voice .	?OFOd
ff:vom {x}	9X6Eb
ff:von #	@IPIW
ff:vor .	QHVY@
ff:vorauszahlungen #	CL<Hl
ff:votre compte	9H>Am
ff:vous n'avez	GG6Hi
ff:vous ne	AHcBA
ff:vous sera	RJ6?b
ff:vóór {x}	>K9@n
ff:wage on	DMBKa
ff:wait .	5H0Io
ff:wait list	]I_3=
ff:want a	BCA=e
ff:want it	bFUD=
ff:want to	:_k?6
ff:ward #	@K@]L
ff:warm up	ZIDa9
ff:was a	AI>Ie
ff:was due	ENELd
ff:was to	DNFKb
ff:was ¤	_KCa8
ff:water ¤	AI8Dk
ff:way .	FMH@a
ff:we are	W[a=7
ff:we ask	?ND]M
ff:we can	UE(3g
ff:we can't	SFhO6
ff:we certify	GNBLa
ff:we do	@MeD=
ff:we don't	GHmJ7
ff:we haven't	VM:Ba
ff:we hold	5JQGe
ff:we hope	5La=Z
ff:we look	@H?Bd
ff:we may	]MZ:A
ff:we must	:LTIa
ff:we need	9IaXB
ff:we will	TH19r
ff:we wish	DN4]a
ff:we won't	PE=>e
ff:we would	;MHIa
ff:we'd hate	QOaH@
ff:we'd like	JO?Nb
ff:we'd love	=NNNd
ff:we'll charge	@]?I]
ff:we'll put	KMX>O
ff:we'll renew	NN-Ls
ff:we'll ring	@N?Cg
ff:we'll send	?M:Ij
ff:we'll try	?JCLf
ff:we'll write	FO:Kh
ff:we've cancell	OPANa
ff:we've got	_KBZ<
ff:wear a	UMR9Y
ff:weather allow	XOG9V
ff:website .	eHUA:
ff:website and	>IVBP
ff:wed {x}	BK=Hj
ff:week #	KNEKa
ff:week .	DGV;V
ff:week :	EL@Ce
ff:week before	VJS?M
ff:week from	MObN>
ff:week is	EK[=L
ff:week of	@LTEZ
ff:week start	ENHGc
ff:weekend .	aLACH
ff:wegwerfen .	?N@Hd
ff:well done	4K=aQ
ff:well soon	>DFDg
ff:wenn sie	BMgG:
ff:went out	9M?Vi
ff:werden #	GLHKa
ff:werden sie	XF9DP
ff:what it	XL^L=
ff:when i	jNHK6
ff:when it	QLD?]
ff:when you	CB:U_
ff:whenever you	;N?Gj
ff:whether you	KOKCa
ff:which you	>NT@X
ff:who has	XM<Ma
ff:whom it	DK@Ic
ff:will come	;JW7S
ff:will have	YH^A;
ff:will not	_Go=,
ff:will only	=MFKf
ff:will reach	FLDLc
ff:will renew	LM+Iu
ff:will ring	=MYBT
ff:will show	DLKLa
ff:wilt u	AFdFD
ff:wir .	CL;^J
ff:wir am	@K]WC
ff:wir bitten	@L=Fd
ff:wish to	CM_=I
ff:wish you	_D3aK
ff:with a	U[[U9
ff:with by	KOD@g
ff:with fine	aNFI@
ff:with it	IN_J@
ff:with kind	XNI@Q
ff:with thank	1HE8o
ff:with the	6BJY^
ff:with this	dH:Z8
ff:with us	=I@Nd
ff:with you	<IaC]
ff:with your	CB3,v
ff:within #	KGE=d
ff:without a	KEbQ>
ff:without any	HO:Mh
ff:without further	kLEF9
ff:without it	=Mk_.
ff:without one	KNaM@
ff:won't ask	@J?Lf
ff:won't charge	HNBKa
ff:won't open	BNdK=
ff:won't take	ENDLa
ff:work .	8MCGh
ff:work :	CMAId
ff:work again	GN=Nf
ff:work days	4SR^J
ff:world book	HL<Ce
ff:worth a	EMK<^
ff:would love	]MZG<
ff:would you	BNLOa
ff:writ by	IN]^;
ff:write again	HO@Kc
ff:write to	aJOEI
ff:wrong with	MOAJb
ff:x #	?F>Df
ff:x ¤	?K>Jh
ff:year #	=I;?k
ff:year .	<Ca*W
ff:year at	HNbI?
ff:year old	KMaM@
ff:year to	JNbLB
ff:year ¤	LIJ>a
ff:you .	@[cBF
ff:you ?	ZadA.
ff:you and	?M)>{
ff:you are	BYW:O
ff:you as	IMUa@
ff:you ask	BM?Ke
ff:you asked	=JDHf
ff:you at	AN:Ml
ff:you book	>DLJd
ff:you by	RGX>M
ff:you can	<^R_@
ff:you can't	QCaLA
ff:you do	H>IR^
ff:you don't	3CZTR
ff:you earn	WJ?EQ
ff:you for	1D7Xe
ff:you get	>M9Wg
ff:you go	4EBCm
ff:you had	<K=]O
ff:you have	>D25w
ff:you in	<IQ=c
ff:you know	bKBGF
ff:you let	eMGG>
ff:you like	LD9>i
ff:you may	I<TLQ
ff:you need	2;f@Q
ff:you needn't	4A6Gv
ff:you now	GOFLb
ff:you on	<GCX]
ff:you owe	9;CDt
ff:you paid	^HQO=
ff:you pay	4VXSL
ff:you ring	aNZ<8
ff:you said	dJ>J>
ff:you send	[OaM;
ff:you should	7IE?d
ff:you sign	2H_<P
ff:you start	;KTIa
ff:you stay	KMALa
ff:you still	:YWGP
ff:you take	;LM7d
ff:you tell	?HLB_
ff:you then	EN=Md
ff:you to	3_T6S
ff:you told	MN@Ma
ff:you used	DL8Gj
ff:you wait	:HUAU
ff:you want	RFI:[
ff:you will	LFO@V
ff:you with	NO>Nc
ff:you won't	YIS@J
ff:you write	DN?Lc
ff:you ¤	9DHFe
ff:you'd be	?MNLX
ff:you'd have	;MfZ3
ff:you'd like	>K]FL
ff:you'd rather	3L:aZ
ff:you'll be	=HK]J
ff:you'll get	;NTJ]
ff:you'll need	GOiX2
ff:you'll see	CLDNc
ff:you're all	>N9Kj
ff:you're on	Q@]:K
ff:you've already	?NGIa
ff:you've done	ENAIa
ff:you've paid	[L:B]
ff:your #	_MT=E
ff:your .	Fa:<X
ff:your account	A9S9a
ff:your addres	=N_JQ
ff:your badge	IMfI;
ff:your balance	>F[LM
ff:your bank	"YTBc
ff:your borrow	>ONMc
ff:your car	<NY[J
ff:your check	aNFCI
ff:your contract	IF>Lg
ff:your deposit	DNX8Z
ff:your direct	@KJKb
ff:your employment	IOFGc
ff:your entitlement	KObH@
ff:your faithfully	bNGL@
ff:your feet	?LA^H
ff:your final	KN5Mi
ff:your first	@M<_L
ff:your id	HKf@?
ff:your information	>MCHe
ff:your insurer	ABL?a
ff:your lease	CO;Lf
ff:your letter	<MZNT
ff:your licence	XLG_?
ff:your membership	=JX<W
ff:your money	<LWF]
ff:your monthly	IMGBa
ff:your name	<JCcF
ff:your new	SY9=]
ff:your number	[I7@_
ff:your old	BMnA4
ff:your own	8KaSG
ff:your passport	?MEbC
ff:your payment	>?NBc
ff:your pension	KMGIa
ff:your permanent	AODIg
ff:your plan	>KWDT
ff:your present	^N:GK
ff:your record	BNJLa
ff:your saving	CNCNd
ff:your share	GNBMe
ff:your sincerely	AM@YM
ff:your tenancy	GOELa
ff:your ticket	BKBaD
ff:your visa	?NKLd
ff:your voice	?OFOd
ff:your ¤	[L<[B
ff:yourself .	[F<^D
ff:zolang de	=I?Ci
ff:zu .	^DP>>
ff:zum {x}	K@6=h
ff:zurück .	>J<Hg
ff:zwei wochen	<JGLf
ff:{x} !	<GgV5
ff:{x} #	kH"6I
ff:{x} .	NJ9Ja
ff:{x} :	0G8>w
ff:{x} ;	KCCaL
ff:{x} a	BG9;l
ff:{x} after	AMACd
ff:{x} all	<HV0[
ff:{x} an	FNAMd
ff:{x} and	2BFIn
ff:{x} are	9M@Hm
ff:{x} as	<N^BK
ff:{x} at	SC"Ih
ff:{x} auf	AF?Jf
ff:{x} balance	JNDMa
ff:{x} bring	aD>5Y
ff:{x} ein	cMEAA
ff:{x} et	=KXKS
ff:{x} for	9LY=S
ff:{x} free	;NCaO
ff:{x} from	?K[A[
ff:{x} home	?HE^G
ff:{x} if	?ZILW
ff:{x} im	:a>XI
ff:{x} in	NDa;J
ff:{x} is	9LDY]
ff:{x} ist	?JBGg
ff:{x} it	DNFLb
ff:{x} late	?GGEc
ff:{x} mon	GLL=e
ff:{x} no	<I7@o
ff:{x} now	?OJLc
ff:{x} on	?KXYL
ff:{x} or	FG+1q
ff:{x} please	NH:;]
ff:{x} r	:Z>AU
ff:{x} rent	3CJKq
ff:{x} so	0DPP_
ff:{x} through	LZ>@P
ff:{x} to	b;04U
ff:{x} und	DGBHd
ff:{x} was	^J@_;
ff:{x} we'll	@L[JK
ff:{x} whether	QJ=;d
ff:{x} which	FOZZ@
ff:{x} will	aJ>DI
ff:{x} with	:M>Gj
ff:{x} y	HN;Ge
ff:{x} you	ALfK<
ff:{x} your	?NUEX
ff:{x} {x}	E;P+_
ff:{x} ¤	kZ+K8
ff:{x} à	[M=GM
ff:¤ .	CZS<P
ff:¤ bitte	GNENa
ff:¤ jusqu'au	bMJIA
ff:¤ le	UE@MO
ff:¤ par	:Li<9
ff:à #	]IaE9
ff:à défaut	hMFJ9
ff:à faire	<J9En
ff:à la	0HV=_
ff:à payer	;MDLh
ff:überweisen sie	gCM@;
first	;+3-u
last	,0[5~
n:!	O>P6W
n:#	T?GEa
n:%	PBW?K
n:.	RHL=U
n:;	I,+Jf
n:a	K3LCa
n:aa	BH?Be
n:ab	>[85^
n:abc	;H[DL
n:able	AMhC;
n:ablesung	HKDHa
n:abonará	>KGFc
n:abono	8HFKi
n:about	4?KO_
n:above	GL?Fd
n:abrechnung	:JHHg
n:abrechnungszeitraum	BJ8Co
n:abschlag	QIF@U
n:abzug	aIDFA
n:accept	_@7c8
n:acces	8Fh==
n:accident	<BBBg
n:account	K[;>Y
n:acompt	lEJI3
n:active	:Fb;F
n:activity	@I<Eh
n:actual	DKEGj
n:added	2@:>p
n:addres	<G/Lj
n:adeyemi	4g@DA
n:admission	:HA;j
n:admit	4?]8M
n:admitt	>E8Bk
n:adult	EJ^<R
n:advance	XD=EP
n:af	BFaEC
n:after	Q;_3J
n:again	OI"XX
n:against	QIaB>
n:age	MNDMa
n:agent	MG6RV
n:agm	J@4.f
n:agre	J;M7]
n:agreement	<CR8b
n:ahead	aB5RF
n:aid	?J>WV
n:all	aYJ%L
n:allow	NDO9P
n:also	eCVJ5
n:amount	Z2;5S
n:ams	ENDFf
n:an	8?SVT
n:angebot	?I8Af
n:annual	B=/[X
n:another	GFL6]
n:answer	,I;9s
n:ante	U9ITD
n:any	W;5RV
n:anyone	>KEDc
n:appeal	-B8XZ
n:appear	5L?@p
n:appli	@?YNP
n:application	0G/Rg
n:apply	6J;8o
n:appointment	1AO7e
n:approv	2BK>m
n:apr	]@=>I
n:aprè	=KgC:
n:are	g9DJG
n:around	0>G-t
n:arrangement	[O[@A
n:arrear	MDC@[
n:arriv	EA.9t
n:arrival	>G79p
n:arrive	A:FCf
n:as	-FSDg
n:aside	]MS@=
n:ask	>NAYS
n:asked	KF44b
n:asking	:NKGf
n:assembly	@H>=l
n:assess	DNJLa
n:assessment	ME1J_
n:assurance	>Ia@C
n:at	G;9;o
n:attend	HMGAa
n:au	K9MC[
n:auction	6K?Al
n:auf	6CaRD
n:aus	7E]IV
n:ausgeführt	AFAEd
n:auszahlung	+@?=u
n:authoris	HMeJ;
n:authority	[N?OK
n:auto	KcVI;
n:automatic	:a9II
n:automatically	XC/I^
n:autopay	7fFI@
n:available	3AO;]
n:avant	N3L^E
n:avez	XF=W6
n:avis	CHA?c
n:avise	=LCe;
n:award	U;E0Y
n:away	P1JFW
n:b	D3TDV
n:baby	IB7.i
n:back	F;<YU
n:balance	MHD4]
n:ballot	8LAYY
n:banco	eMFJ;
n:bank	Mh"GM
n:bar	8GCCk
n:bath	FMaEF
n:bay	GKEc@
n:beca	CIHJa
n:becom	_K@MS
n:bedrag	]<7.T
n:bedroom	ANCLb
n:been	QD>C^
n:before	B7T^P
n:befristet	=EU6U
n:began	6B2=t
n:begin	5?".~
n:beginn	F71;k
n:beginner	HLB>f
n:beginnt	DH6Fh
n:begleichen	fKEC;
n:begun	=NaGR
n:behandlung	ALBKh
n:behind	.FSTZ
n:bei	SAL7R
n:beim	TCG?T
n:being	O?]8K
n:bekommen	;MMMe
n:below	H[>TJ
n:benefit	L?W@P
n:bescheid	<GEEd
n:best	>HJ>a
n:bestellen	ENDEa
n:betaal	aFCB?
n:betaald	>ICKd
n:betaaldatum	X:;AN
n:betal	@I@Dc
n:betalen	eB>=@
n:betalplan	gJKJ8
n:betrag	gR54A
n:between	6J=Aw
n:beyond	9LhB<
n:bike	VFG;S
n:bill	@>@7o
n:birth	EKAFr
n:bis	K2[]A
n:biscuit	>JUHZ
n:bitte	bB+e%
n:block	BJ6^O
n:blood	7A9XX
n:board	(?0ba
n:boiler	K:O?X
n:bond	GHN=a
n:bonu	?GWZI
n:book	<=T@a
n:booking	@N@9l
n:booster	;H<aI
n:born	7A49u
n:both	WH@:Y
n:bought	7=15z
n:bowl	DMKIa
n:box	B7O-e
n:boxe	9F=aM
n:branch	BG>^R
n:brandt	DMFLc
n:break	LJ:eA
n:breakfast	^LDW@
n:bremen	CICGc
n:bridge	BIDFa
n:bring	RF94[
n:broadband	;MZI[
n:brought	?HEaQ
n:buchen	SeBE5
n:budget	>LDLc
n:build	;H>Eg
n:built	AK:Fi
n:bulb	=NHHg
n:busines	]CL<I
n:but	]Ia7A
n:buy	@J?>f
n:by	a;Ef<
n:c	M?HQR
n:caduca	-@a<K
n:cake	PH<CY
n:calendar	dK?ED
n:call	A;G[V
n:came	KE29j
n:camp	7C9i?
n:can	H;+]a
n:can't	5If6J
n:canada	JCV6T
n:cancel	:HQb4
n:cancell	2;OVa
n:cancellation	DH;Bc
n:car	B?YES
n:care	FCY9U
n:cargo	Lb=9D
n:carri	/AO0]
n:cash	WA93W
n:cashier	?J?>m
n:ceas	@EjA6
n:cease	9?cAC
n:centrale	>La7I
n:centre	;L?XW
n:ceremony	;F=]Q
n:certificate	7@UJQ
n:chang	OBB/a
n:change	0E]PQ
n:charg	Lf";T
n:charge	De:GS
n:check	YM_"J
n:chequ	Y_HK8
n:child's	@LEEe
n:chk	GMGDa
n:choic	=F:k9
n:choir	<J_FI
n:choose	>I[^7
n:christma	EA55j
n:claim	DW9QW
n:clas	E?aLF
n:class	?G<@l
n:clean	;EM?e
n:clear	a;'8V
n:client	aE=>I
n:clinic	3AA[Y
n:clock	1I?_^
n:clos	M5NHV
n:close	D;Wh:
n:club	K?JTQ
n:clubhouse	TK@EW
n:co	;BV[L
n:coach	NE<8^
n:code	HBS,V
n:collect	Zc%>F
n:collection	aTH:>
n:college	BKa@D
n:com	aEO2I
n:come	L2B4g
n:coming	DB09j
n:commenc	1>3=u
n:commence	@H,@t
n:commencement	:G4Cp
n:commission	BDDAb
n:commissioner	?J>aJ
n:committee	aGD7O
n:complaint	@H@@e
n:complet	2DX8_
n:complete	:KLS[
n:completion	UD8=W
n:compte	H[>UE
n:compteur	AHACb
n:con	TC<DT
n:concedida	CIHJa
n:concert	B@5/n
n:conclud	5Cp<6
n:conferr	@C<<f
n:confidential	AA;<e
n:confirm	KH0fC
n:constaté	>MIJf
n:continu	<KR@Z
n:conto	:E?Gh
n:contract	*@W2a
n:contrat	FL:Hg
n:contribution	RG58c
n:contrôle	BH<Cf
n:cook	DG?_H
n:copy	5GKLa
n:corner	VH?BT
n:corolla	=EQCZ
n:correct	<JDDc
n:correction	1K@gD
n:cost	?G:X[
n:cottage	CN@Lg
n:council	?CT=[
n:count	BG5Sd
n:counter	T>GXJ
n:coupon	7C*<u
n:courier	<LCEg
n:course	5FE:l
n:court	Q<MGU
n:cover	C9a3N
n:coverage	5>U>V
n:creat	CACBa
n:credit	82Q-j
n:cros	BNJJb
n:cross	@LHHf
n:crouch	GIBFb
n:crown	BJ>cB
n:cs	CMCHf
n:cuenta	Ta<?=
n:current	I<a>I
n:customer	GL8Ki
n:cut	dD06N
n:cycle	<D8Gj
n:d	1@S9X
n:d'ici	fI9Z5
n:da	[D4:V
n:dagteken	?D<@j
n:daily	DJ9:i
n:dal	:EX@Q
n:dan	;EU]9
n:dance	@CAB_
n:dann	?K?^G
n:das	[<D7U
n:dat	]H8SD
n:data	:@B6j
n:date	P@K@]
n:dated	K@87l
n:datum	:E6>u
n:daughter's	:ILI^
n:day	V=PGO
n:days	W7U8L
n:dd	SF=@a
n:de	M;AI]
n:deadline	[*'h8
n:deal	2C_AO
n:debit	Yj"?8
n:december	ANCJc
n:decide	:K<=h
n:decision	1D8Nc
n:declaration	;IN^N
n:deduction	s<8@2
n:deed	;GD;g
n:del	H7NRP
n:delinquent	d>6BF
n:deliver	4>.a[
n:deliveri	@MFJb
n:delivery	7<K,m
n:dem	R:N9S
n:dep	EDGKc
n:depart	BN?Ek
n:department	=J=XW
n:departure	CF9:i
n:deposit	N=6M^
n:depot	CM>VX
n:des	K9V*T
n:description	=AJKh
n:detail	'?adJ
n:devolución	8E8^J
n:did	4L9Do
n:didn't	;L;Ai
n:die	J2<<n
n:died	EMFGb
n:dienstag	_HAS?
n:dies	JBkL5
n:diesmal	9aDIH
n:digital	GL@Fa
n:dinner	@E?XW
n:direct	'U5La
n:disappear	4?_ZB
n:discharg	aE/7a
n:discharge	[F13[
n:discount	XED?V
n:dishwasher	CKBKa
n:disregard	>OMLd
n:district	2KF8n
n:dit	YCA9R
n:dividend	=JIHd
n:dnia	5@]:O
n:do	[4WK<
n:dob	:=18{
n:document	AE<T[
n:does	bHA@N
n:dollar	KK:>c
n:donation	?DA7k
n:done	J9BP[
n:door	:A'5|
n:dose	';5aY
n:down	B@M@_
n:dr	LF:=^
n:draft	OD4;a
n:draw	+G17~
n:driv	6F5_X
n:drive	2D]MK
n:driver	VNF]<
n:drop	H<<bJ
n:dropp	DM<Hk
n:dt	aC?:L
n:dtap	CKGIa
n:du	@HQMW
n:due	]7:g;
n:dues	HaBEA
n:délivré	IM5Kk
n:día	A<S@]
n:e	XRXR6
n:each	RY5:P
n:earlier	EKXY?
n:earliest	:J@[O
n:early	4E2@q
n:earn	CM=Dg
n:easter	8J=Ub
n:eat	QJ<C^
n:edition	CFDFc
n:ee	AGB?f
n:eerste	>LJLd
n:effect	2>a0W
n:effective	I>?9d
n:eft	<HGGg
n:eight	BJDFe
n:ein	OWG^=
n:einddatum	>?p=/
n:eingegangene	5DIJl
n:einlösbar	;G_>M
n:einspruch	BKAf:
n:el	L6S2[
n:electricity	5BVST
n:elle	CacG6
n:em	:EVAW
n:email	=M=[_
n:emergency	CMDHc
n:emisión	?FB@b
n:empiezan	FKABc
n:employer	ENFMa
n:employment	CIEFd
n:empty	AF,Od
n:enclos	=MFOX
n:end	88i-I
n:ende	O?^<A
n:ended	'BI8i
n:endet	I3g%@
n:ending	PCa8E
n:ends	"7j5K
n:energy	aC59I
n:engineer	7D9=n
n:enrol	?MBQ[
n:enter	BHP<^
n:entitl	>KWCY
n:entre	BMJ=g
n:entro	[AQa*
n:entry	XCR5M
n:envelop	6MBBk
n:envelope	dLHQ7
n:er	VAS>L
n:erfolgt	:KEGg
n:erhalten	6?<>i
n:erlischt	BGgE8
n:es	M<PNN
n:est	WEZ5G
n:estimat	7DFSa
n:estimate	?K9Bi
n:estudio	CIHJa
n:et	LD2ZV
n:eu	DN@Kd
n:eur	_?41N
n:euro	SA2;Y
n:eve	UMD@Q
n:even	TD1B^
n:evening	ANGaE
n:event	BK=aJ
n:ever	?LZFO
n:every	FC4a[
n:everyone	>K9?k
n:everyth	?J:Bh
n:ex	CGFFc
n:exam	+A4eS
n:examin	BJ8Fi
n:examination	.G2bX
n:example	@GmA6
n:exchang	?F:Cg
n:exchange	<J>Ak
n:exercis	=K9Bh
n:exhibit	BH=Df
n:exhibition	EKBCb
n:exigible	fB:H?
n:exp	).h.C
n:expect	a8D/R
n:expir	-3s*@
n:expiration	3>~5#
n:expire	60nT5
n:expiry	%7}2/
n:extend	9Kb?H
n:extension	JN?Lb
n:extra	X;9RG
n:extraction	FLFKa
n:eye	=H;eH
n:f	Q>K=V
n:faciliti	@LL;b
n:facture	8C9@o
n:factuur	GLILa
n:factuurdatum	=@@Be
n:fahrzeug	?IT8Z
n:fail	=J?Gj
n:fair	;JJXT
n:faire	UL[C@
n:fait	>G::k
n:fall	f9=/J
n:famill	aHILA
n:far	8Kb?Q
n:fare	;KKH^
n:farm	=HHAa
n:faro	IM?Df
n:fast	;J?=j
n:february	eJ@>@
n:fecha	NN9TQ
n:fee	a:(%S
n:fees	t>2<3
n:fell	FL<>b
n:fermée	FDCIa
n:fernfest	=?;h8
n:fest	aFKMB
n:fetch	?EZb@
n:figur	@HHVa
n:file	IU=RW
n:filed	6I,dV
n:filing	4H:k9
n:fill	TA67Z
n:fin	J5U)P
n:final	XMQ'N
n:financial	>KOGa
n:findet	CIGBc
n:fine	ZA/4Q
n:finish	"7m"T
n:fire	BG^8N
n:first	[O"BX
n:fiscal	AM@Jf
n:fit	4KU?Z
n:fitt	E;,1n
n:fitter	SK=HZ
n:five	RDH@T
n:fix	XKa>7
n:fixed	<AW5V
n:flat	*GR/b
n:flight	8J5;u
n:flood	EKFGa
n:fly	6BV[M
n:flying	UG=<V
n:follow	NA03a
n:food	:KBBj
n:for	GL9T^
n:force	/D^/Q
n:form	GA&jB
n:fortnight	TF=RP
n:forward	<I?[]
n:four	EAN4_
n:fr	>JBcA
n:fram	<CdB@
n:free	;8I@b
n:freiburg	EJBEa
n:fri	Z:'a=
n:friday	O9QYI
n:frist	i@9><
n:from	8R<7t
n:front	bLECA
n:fund	Q@U-T
n:funeral	:F@?g
n:fällig	^,Ed1
n:fälligkeit	]4::N
n:für	]1++Z
n:g	9G*At
n:game	6JABl
n:gaps	?NCFc
n:garage	aGV<A
n:garantie	AIf:<
n:garden	;JJ6b
n:gate	PIS:U
n:gave	OH7@_
n:geb	EJBGd
n:geboren	?C<Aj
n:gebühren	a7EED
n:geldig	<<Z9P
n:generat	BJD>c
n:gets	b;F:G
n:gett	<EG]O
n:gibt	AL?UY
n:gift	NC<;]
n:gilt	RBY3L
n:give	aB?0R
n:given	M>>%i
n:glas	FJ_@C
n:go	c2J"Q
n:goes	Y=W-G
n:gold	DM@Cc
n:gone	*BX7]
n:good	@;_)P
n:goodbye	6G]CO
n:got	RD2Q[
n:graag	_F9]9
n:grace	mDH<)
n:grant	E>D8e
n:green	<K[XH
n:gros	>H=Je
n:grundsteuer	eGBE<
n:gst	HNKDa
n:guarante	3At52
n:guarantee	?GVAQ
n:guthaben	AKILa
n:gutschrift	=FAAe
n:gym	BUcE8
n:gültig	2=Z-U
n:h	SFN2U
n:had	A]/B_
n:half	d=%OJ
n:hall	.?NRa
n:halv	bFHIC
n:hamburg	EM@Be
n:hand	M=8Qa
n:happen	e]=B4
n:harbour	>DSCY
n:hasta	S6TQF
n:hat	FNS;X
n:hauptuntersuchung	<Fb5J
n:he'll	PI@<X
n:head	CLGLa
n:health	9V>cO
n:hear	K@'_R
n:heard	GLCLa
n:hedge	<C85m
n:held	aC-1P
n:her	P>/T[
n:here	[DU-P
n:het	U:;WI
n:hexavalent	<EE=k
n:high	CKHHa
n:him	=D7W_
n:hire	M>R9R
n:his	X@+VP
n:history	9CDBl
n:hold	V?PSG
n:holiday	P;D4a
n:home	A?;Jg
n:honour	YHT>E
n:hospice	8J@^J
n:hot	=BY?P
n:hotel	<D:WY
n:hour	>F=Ng
n:house	SFQ;Q
n:hrs	:GQ^J
n:hurry	BI@Jd
n:hygienist	@H;[M
n:i	I[I4W
n:i'm	7KBCm
n:i've	^N=DJ
n:ich	^I;@J
n:id	@LXb;
n:ie	>D>Ag
n:if	[=/QM
n:ignore	1I@Fo
n:ihn	^UW9:
n:ihnen	7C9@r
n:ihr	,8c1P
n:ihre	<3ZWW
n:ihrer	HI>Fc
n:il	D2VJT
n:ill	6MHXZ
n:im	=HCDe
n:impos	@H@Ae
n:in	F=@Qd
n:inc	CGDCb
n:inception	DG:Bd
n:income	8ICa^
n:increase	;JFLg
n:information	>^7KL
n:inspect	=D8Al
n:inspection	4=9a]
n:install	=E:Bl
n:instalment	mC)5@
n:insur	4CQ9Z
n:insurance	*<M8e
n:interest	G;H>a
n:internet	HK@Ba
n:interview	>K5cG
n:into	3<L;m
n:inv	?IDHe
n:invoice	C;.4m
n:iss	CH7Fj
n:issu	.C,<~
n:issue	G@N2_
n:ist	[9LMH
n:it	aEK@O
n:it'll	P]U@?
n:it's	V?iG1
n:its	K:aCK
n:itself	U@=<Y
n:jab	>I>a[
n:jahresbetrag	bGKH>
n:jan	ZD8BQ
n:january	QDE;W
n:je	;>X_F
n:joan	TH>aF
n:job	ILBGb
n:join	0E2:y
n:jour	VJ>DY
n:journey	@Ia=L
n:judg	CLDDf
n:jun	aAAAF
n:junta	QD?BZ
n:jusqu'au	M"VRL
n:just	OM-XZ
n:k	9Ba;K
n:kann	DJBd:
n:kassel	EFCEa
n:kassenzeichen	aKKLB
n:keep	U?BLS
n:key	aIb54
n:keys	BKeA@
n:kick	]F@BS
n:kindly	[IBd/
n:kl	]K>DK
n:know	+G^d+
n:kommt	@D?;f
n:komt	]J9WC
n:konto	a97?C
n:kowalchuk	FH:Ic
n:krijgt	:G;Bi
n:ksh	eE:8D
n:kwh	>KaJI
n:können	?KX[:
n:kündigung	3Ff:E
n:kč	cD:C?
n:l	?JCDk
n:l'échéance	ZJ?IN
n:la	U8L4Y
n:laatste	EMCEa
n:labour	:Di8@
n:lady	UM;EU
n:lake	EN@Db
n:land	SG57e
n:landlord	U?@8W
n:laps	,;o3?
n:lapse	8Bg<>
n:las	DKA@e
n:last	M8L5^
n:lastschrift	;aEHP
n:late	R:H.W
n:later	S?PW@
n:latest	n@4P5
n:launch	AH9Gi
n:le	G;ME]
n:leaflet	GL<Jc
n:league	8KCEj
n:lease	B1QHW
n:least	aHB9P
n:leav	K5ONS
n:leave	?FH*p
n:lectur	>JIJd
n:ledger	?KHIa
n:leed	INGIa
n:left	5?U0j
n:leistungsdatum	=FAHg
n:les	aKC<H
n:lesson	P=K"a
n:let	AJUe3
n:letter	WB2LS
n:letzte	dEAG<
n:letzter	a;I;<
n:level	FK_?I
n:lhr	CH<m4
n:licence	;Ag5D
n:licens	8I^PF
n:lieu	:H9TY
n:lift	KG>8_
n:like	eIYT-
n:limit	S@:?[
n:limite	l@N?1
n:line	0FHHa
n:link	NIKaG
n:lis	CH<m4
n:list	;>AT^
n:live	CH6Fk
n:load	QL?;]
n:loan	R4@WR
n:lock	*<ai/
n:lodg	>?6Re
n:lodge	ZK:A[
n:longer	LNbN=
n:look	QB2RW
n:loopt	6>[1O
n:loss	;KFEf
n:lost	8D_BN
n:lot	UI7=]
n:low	DNBEa
n:lump	?OFOd
n:lunch	?ICEd
n:läuft	8?b9D
n:límite	eBAC=
n:m	79c/K
n:machine	<FJKZ
n:made	6?*Pw
n:mahnung	CK@Hd
n:mail	":MJj
n:maintenance	>G?Jh
n:make	a@J&M
n:man	SIC=T
n:management	WF@WK
n:manufacturer's	KL6Lk
n:mar	O==?Z
n:marri	DG?@c
n:mart	CK?=i
n:match	3I=;s
n:matur	NBZ<L
n:maturity	@;l3;
n:may	JEaGJ
n:me	[?1NN
n:mean	T@9_?
n:med	>GTCR
n:medical	?IDRa
n:meet	O=1"l
n:member	IYS4M
n:membership	,<b9J
n:menu	;D76r
n:met	D@TVL
n:meter	:@EFd
n:mid	JOCIc
n:midnight	SA^1F
n:mile	=JaFD
n:mill	aM^E9
n:mind	TLaR6
n:mine	?MEaD
n:minimum	EFeDK
n:minut	<D<=m
n:mir	aLDR=
n:mise	;E<?l
n:miss	K@1P]
n:mit	,ZZZ>
n:moet	aH8Y9
n:moira	?@L>[
n:mon	O@,mA
n:monday	O;<VX
n:money	m?7%E
n:montenegro	@IJIb
n:month	HbKAL
n:month's	L<DF^
n:monthly	g664D
n:more	4H_KU
n:morn	ZI@>M
n:mortgage	+JXBa
n:mot	2Em0G
n:motorway	9]QHQ
n:move	A?HMa
n:moved	*E?aa
n:mr	[9*KV
n:mrs	5D:Re
n:mulhearne	>D8El
n:mum	@GDFc
n:music	POA^>
n:muss	_ES=B
n:must	R;VKG
n:my	aC/OU
n:möglich	=GXQQ
n:müll	aIJI@
n:müssen	S^GI;
n:n	V>3>U
n:nach	WFHa@
n:nacimiento	FKEDc
n:name	:7JaU
n:namely	bNJI@
n:natural	KNbH?
n:nd	F_<>S
n:need	R8VLG
n:net	b>8;D
n:neuer	EJHHa
n:new	,[N*^
n:next	RC]Q:
n:nicht	NYZ2E
n:niet	8L_=U
n:nine	?LAGa
n:noch	>AZCQ
n:nominat	=JJKf
n:non	UI?AU
n:noon	PBRa@
n:normal	aE<DL
n:normally	?L><g
n:northbound	INHGa
n:not	J7H>c
n:notary	JJhI8
n:noth	@C*4p
n:notic	?GE@e
n:notice	"?]?m
n:now	a=KGF
n:nr	;G2Fq
n:number	OB(gG
n:nur	-BN1g
n:nächste	0?KaH
n:nämlich	aL]K:
n:née	EJCFb
n:o	EDQ:W
n:och	>GTCR
n:of	BF@Ao
n:off	R1c@D
n:offence	7J;Dp
n:offer	/C"Sx
n:office	H@F^P
n:officer	;KRaF
n:ohne	^H>DJ
n:old	EB>9j
n:on	PIH@b
n:once	3LcUD
n:one	UO83_
n:one's	5E><r
n:online	Q>+dC
n:only	">YMa
n:op	H@O?[
n:open	7=:Rl
n:openstaande	RIF?V
n:operation	ULA?a
n:opt	BK=^K
n:or	K@UJU
n:orchard	=LICh
n:order	4XF6e
n:ordinarie	j@KI7
n:ordinary	AJ:Jl
n:organ	INHAa
n:original	<I==k
n:originally	9KJJe
n:other	LD7RZ
n:out	B0e"V
n:outstand	jJ>A9
n:outward	BIF:f
n:over	3&b"[
n:overdue	FMKNa
n:owe	OE9<^
n:own	?I:YZ
n:owner	QF=8^
n:p	=GVg<
n:pack	=IEZR
n:package	QDg@5
n:paga	pH=:2
n:pagamento	AEDGa
n:page	>CH^W
n:pago	R;69Z
n:paid	W=J2U
n:paiement	bC?BE
n:paper	:I75r
n:par	W@J5R
n:para	*ILaf
n:parade	AJ<Ce
n:parcel	YL<FT
n:parent	QCJ0Y
n:parish	ZMF<V
n:park	1DGaS
n:part	h3;5D
n:parti	PFR=Q
n:participation	aHILA
n:partir	<]@C[
n:party	<B6-o
n:pass	.:O/e
n:passport	0@CSd
n:password	BEK@[
n:past	aBY=?
n:patient	@ER?a
n:pay	pL+)H
n:payable	l5'.F
n:payer	QEN9S
n:payez	_G<CI
n:payment	bR"*R
n:payroll	9A?Tj
n:pays	YD46T
n:penalty	eF=8D
n:pencill	BOJ:j
n:penhallow	DGAFa
n:pension	PQ?;]
n:people	ALHDa
n:per	R:G?Y
n:period	FBF@i
n:periode	GL<Ih
n:periodo	2I9D{
n:person	ELHJa
n:personal	@GBBc
n:pfizer	BDE@e
n:pharmacy	=FBHg
n:phone	OG4:h
n:photo	SH=B[
n:piano	YH;?P
n:pick	:<-ab
n:plac	+?2^a
n:place	D>P'a
n:plan	>XaGD
n:plann	=a4>]
n:plate	CHEHg
n:play	7EU:Z
n:plaza	=KGEe
n:plazo	<ACaY
n:please	W=VDE
n:plot	@I^:J
n:pls	kKF?7
n:plus	U>PMH
n:point	:D1]V
n:policy	);]1T
n:poll	>H=;i
n:pool	<DT<Y
n:por	WG7[J
n:port	CGJ;a
n:portal	9F4fK
n:portfolio	@GDZR
n:portrait	@IC=h
n:pos	DNEIa
n:position	>JXGT
n:post	T?&C^
n:postmark	a>73P
n:potato	BMGDa
n:pour	X@4WF
n:practical	EJR?T
n:pre	CHBbE
n:premis	4Gj=?
n:premium	MCT9T
n:prend	<Da>H
n:prepar	6D6;q
n:present	CYi=<
n:prestaçõ	i?JJ8
n:previou	,E8C|
n:pric	7F74q
n:price	HR=*c
n:print	D;F<b
n:printemp	AL?aM
n:process	>E8Dk
n:prochain	SB;c=
n:produc	CLGMd
n:project	WB>DX
n:promis	hE;<=
n:promotion	@H5Ij
n:property	W=6?]
n:protect	5Hf8C
n:protection	RIhB4
n:prélevé	;kCJ6
n:prélèvement	a4=DK
n:próxima	;DZ=T
n:public	>MFHe
n:publish	AA>Dg
n:pump	RA0XS
n:purchas	1DI@h
n:purchase	2CLEj
n:purchaser	hJ>C;
n:put	aHJ5O
n:période	BL:Mj
n:q	CI@>g
n:quarter	N>0<c
n:quarterly	7;aE]
n:que	_F:X=
n:questionnaire	?K@i9
n:quid	^K?:L
n:quimper	FKCFa
n:quiz	;GDEf
n:quotation	FL=Id
n:quote	^=3?Z
n:r	F:;.g
n:rabi	6CHaF
n:race	:LCGk
n:railcard	MLjJ6
n:rais	3FEIo
n:ran	>I0Dq
n:rate	_6T3F
n:rating	]L>JL
n:raty	iCEA7
n:rawcliffe	BLCFf
n:rd	TV6:O
n:reach	R9R=W
n:read	%:ERf
n:ready	E./+q
n:receipt	/C1Ml
n:receiv	853Dy
n:receive	MGZ8R
n:recevrez	AKHEc
n:rechnungsbetrag	EEE?a
n:rechnungsdatum	9C@Bg
n:reconfirm	EOa?E
n:record	N?E-a
n:redeem	CBJ5a
n:reduc	PMaK>
n:reference	PG>WO
n:refresh	<Hn:1
n:refresher	>GY<Y
n:refund	%@;A|
n:reg	>JA<o
n:register	:30__
n:registration	J<W6R
n:rego	;Ik:2
n:rehearsal	7I@Sa
n:reiseversicherung	>EW?P
n:releas	IC7Da
n:relevé	3=<7p
n:remain	HCa9G
n:reminder	7IF=l
n:remit	lC12F
n:ren	<IVCP
n:rendre	OA4h4
n:renew	J/M5a
n:renewal	%>Z-[
n:rent	VU=LJ
n:rental	SGgB7
n:reopen	=D6>m
n:repair	1DU7Y
n:repayment	j:68@
n:replac	5GV;f
n:replacement	_I;LG
n:reply	.F/T_
n:report	I@>@i
n:request	8D8cN
n:requir	X8f26
n:reserve	=M?>h
n:resident	DJBGb
n:resolv	=NHLe
n:respond	AI??b
n:rest	SBO4S
n:restart	7JE?m
n:result	AF>=j
n:resume	CKDBb
n:retir	BI<Dh
n:retirement	AHHMc
n:return	";0oY
n:rev	=E@Cg
n:revenue	PN>=Y
n:review	%9-Xp
n:reçu	1AGFj
n:reçue	<J[@O
n:right	NH.[W
n:ring	NH5aL
n:road	:B]-Q
n:rond	WB@AT
n:roof	7IGWU
n:room	K=2eK
n:rosslare	JNGCd
n:rota	7I?Mb
n:round	ZC:JQ
n:router	@KC^L
n:row	>KRHT
n:rs	RD96W
n:run	N7WNG
n:runs	9JZ,S
n:régler	iC9<@
n:s	/@dNI
n:said	KKF>]
n:sail	K@a;E
n:salary	HW5BY
n:saldo	BEEEc
n:sale	-C%;~
n:same	UM:WH
n:sampl	FI@=e
n:sample	JIGAd
n:sans	[FS^4
n:sat	I9"dK
n:saturday	[:8aE
n:saving	IV7>a
n:saw	DL>Hd
n:say	]C@W5
n:says	D9X)W
n:scadenza	X8e78
n:scaffold	BM@Kc
n:scan	=E8S]
n:schedul	W]/0F
n:schedule	j6Fa/
n:school	M=">m
n:screen	>JZaC
n:scrutineer	;M=k4
n:se	&8Q-h
n:seal	;D[PG
n:search	AI>?c
n:season	%@KQb
n:seat	:L[:S
n:second	j<3'G
n:secretary	>FNaA
n:section	CLeX5
n:security	LK>?c
n:see	G@;3e
n:seed	6CB8k
n:seen	FF8:m
n:seit	9D4>p
n:send	X=J<U
n:senior	9GM?_
n:sent	+@4Ou
n:separately	JNKEa
n:sera	5^84X
n:seront	:KEBg
n:serv	9F05x
n:servic	/?BLi
n:service	+;MId
n:será	9JS@W
n:session	J;/]N
n:set	Z7/3[
n:settl	WD)2b
n:settle	rD346
n:settlement	oEAD4
n:setzen	aFKMB
n:shall	H8a8N
n:shar	=K?aO
n:shed	8LWVV
n:sheet	7KCXc
n:shift	OGQ;U
n:ship	X93=T
n:shoe	9DD]T
n:shop	G=T4^
n:should	9=@.u
n:shout	CLCd;
n:show	LF@7b
n:showroom	HO;Lf
n:shut	>;VLU
n:si	aK88S
n:sich	>MFd<
n:side	6I9>n
n:sie	O4KPQ
n:sign	9;=Fm
n:signature	1<TNU
n:signé	@MD]H
n:since	*C"2~
n:sind	YJ8YG
n:singapore	;I@bF
n:sit	TM;Da
n:site	?IFDd
n:sits	>JC9i
n:six	[?7_<
n:skip	?MDSZ
n:slip	HIbL?
n:slot	:H<Ra
n:small	=J?Df
n:so	g9=MA
n:sofa	DKGMc
n:soin	GJFGa
n:soit	hG6S5
n:sold	1D62w
n:solde	>JEHb
n:solicitor	BF?Ac
n:some	CMB>e
n:someth	;NaSC
n:somit	MHdA>
n:son	?LXCV
n:sonntag	@JABe
n:sorry	YH?@M
n:sort	[J=;T
n:souscrit	FMBIa
n:space	HNhG9
n:spare	:J<9j
n:special	IL?Mc
n:spend	1BeDL
n:spent	R@n8)
n:sport	<KACg
n:spring	]>?AN
n:spätesten	Q;[DJ
n:staat	4G9:p
n:staff	7J=Qe
n:stairlift	@JUES
n:stamp	cH8>D
n:stand	C;I/c
n:standard	BGDDa
n:start	>E8Oe
n:statement	AA<Fq
n:station	1IJ[X
n:stationnement	<IGIc
n:statu	>HPE]
n:stay	#?T(a
n:steigt	@HADf
n:step	MI@_H
n:sticker	?AT>X
n:still	cB(YJ
n:stitch	?KGFd
n:stop	E6t":
n:storage	=H@Tb
n:street	2B+Ti
n:strike	JM>Ia
n:student	2E1?v
n:study	JNcG=
n:su	QQM3Q
n:submitt	HE:aP
n:subs	HGaDL
n:subscription	L]cA2
n:such	RJ<A]
n:sum	gF<A=
n:summary	8D@Gi
n:summe	U>A9S
n:summer	R<,^R
n:summon	?ND^P
n:sun	7A1_O
n:sunday	Y8%TR
n:supper	6D;Pg
n:supply	DLBJe
n:support	@EJA^
n:sur	Ta@3D
n:surcharge	fJDF:
n:surgery	XH>;U
n:suspend	8IHCf
n:switch	3DaBP
n:t	=CSAR
n:table	II<8g
n:tablet	BEMaC
n:tag	;EaCP
n:tagen	YK>DQ
n:take	^R5#Y
n:taken	IR@FY
n:talk	5GT>a
n:tank	5D7U_
n:tard	U?LPJ
n:tariff	?Da@M
n:tast	;JG@h
n:tax	Q<U/O
n:tb	@K]FS
n:te	a=62R
n:tea	GI<Aa
n:teacher	?K6ZT
n:team	AL^c3
n:technician	@G;@f
n:teilbetrag	N:BDU
n:telephone	7@=>k
n:tell	'Fai"
n:ten	5EVCa
n:tenancy	8?D:g
n:tenant	4D_OO
n:term	9;HCi
n:terme	HJgE9
n:termin	T>98X
n:termina	LCT:Q
n:terminat	2<t42
n:terminate	:CiT9
n:terminer	hDFC7
n:terrace	:I=WV
n:test	%;DIn
n:text	:H;aO
n:th	VD>AQ
n:than	T@ITH
n:thank	9JHDi
n:that	KNXa?
n:that's	rCI1)
n:the	PA@]S
n:their	JD/?h
n:them	=BX[E
n:then	TH56b
n:there	8CU1c
n:these	XD^L8
n:they	-<f/K
n:they're	[JZ>B
n:thing	:NYa8
n:third	OJE>Y
n:this	VD,Da
n:those	FE=R]
n:three	j>N:9
n:through	?6g%M
n:thru	45a5L
n:thu	;F7aW
n:thur	KB52d
n:thursday	[;3RM
n:ticket	0C[NP
n:tiene	2HW@Q
n:til	:Ia@R
n:till	Q6a=K
n:time	^L6DP
n:timetable	7F2<q
n:tine	JMFIa
n:title	EJAAf
n:to	A=aNQ
n:today	:GQEa
n:toll	BLGKb
n:tomorrow	SF><a
n:took	?G:9h
n:top	DXM7Y
n:tot	>2OHY
n:total	T;7?U
n:tournoi	8G<?i
n:toward	8Ma^=
n:town	aI><R
n:trade	DGAGc
n:train	<GX;T
n:transaction	RD;>a
n:transfer	[7G/R
n:transport	8ZACW
n:travel	L@Y-P
n:treasurer	aB77Q
n:trial	3?I>f
n:trimestre	S@?CT
n:trip	,?K1e
n:trout	LL8>d
n:truck	:G9Bi
n:truste	:LFBl
n:try	_<;=L
n:tue	9D:gE
n:tues	cD7a?
n:tuesday	P=*_N
n:turn	FJB7e
n:two	V<S=P
n:typed	EMFAd
n:u	c8MBA
n:uiterlijk	c3CV6
n:uiterste	U;<AP
n:um	hI@9C
n:und	9EG?f
n:under	2BK;i
n:unit	(@dBK
n:unles	aLIE?
n:unpaid	b:-7L
n:uns	5G^W9
n:unser	IJDAa
n:until	<8jJK
n:updat	6BT?[
n:update	eL7BF
n:upto	YAe96
n:ur	KBW?R
n:us	J;?[T
n:usage	EK=Db
n:use	;7d8P
n:used	*Bd5R
n:using	5Ic<O
n:usted	aFH=J
n:usual	XA@ES
n:utbetalinger	5EGDi
n:utbetalningsplan	3IJIj
n:utrecht	AE=@d
n:uw	-1aRI
n:v	0A4Yd
n:va	<FJZO
n:vacat	9Kf:C
n:vaccination	5ADaR
n:valable	8AW7W
n:vale	?G@VS
n:valentine's	BJCCa
n:valid	29d5N
n:validity	06i+=
n:validité	>Hf=<
n:valley	<H;Dg
n:valuation	:E<VX
n:value	.E6aX
n:van	I:LJZ
n:vashti	fEHI:
n:vat	BKHKa
n:vehicle	AHa<F
n:vence	VEl;-
n:vencimiento	a=a:5
n:verliert	HJaI@
n:verloopt	9A^:J
n:vers	9E=WZ
n:versammlung	HOLAa
n:versement	A<=6g
n:versé	?DDDe
n:vertrag	=CaBE
n:vertragsende	;B^=F
n:vigor	<EI<_
n:village	?H=TY
n:virement	AGFJa
n:visit	E:BIb
n:void	2@l<?
n:vom	:D:?v
n:von	e9ZE9
n:voor	R;Ia9
n:vor	WE:?U
n:voraussichtlich	:IBJi
n:vos	N;<9X
n:vote	6MD^U
n:votre	DW*HZ
n:voucher	>JSGS
n:vous	J8FYP
n:válida	4?a9M
n:vóór	B1Vh3
n:w	L?5ZU
n:wage	R;59Z
n:wait	eI4SB
n:walk	EN8Cl
n:want	g<#DH
n:war	WG@EQ
n:ward	:G9@o
n:warehouse	DNHGc
n:warranty	8@i4?
n:was	2E(A~
n:wash	=GV;]
n:wasser	aDB?D
n:watch	>KP>X
n:water	9I8Ao
n:way	8B;Ar
n:we	RQ=MT
n:we'll	TM@QL
n:we're	MCU5X
n:wed	U?1h8
n:wedd	aG6UG
n:wednesday	WC<XJ
n:weds	SG>aA
n:week	I4DM]
n:weekend	CK9Ih
n:well	6]]@J
n:went	7@3Cs
n:were	JF9:g
n:what	QG@ZI
n:when	aT=FH
n:which	U6<bI
n:whitlock	@EGKf
n:who	CE0S_
n:will	ALQ<a
n:wind	;FY?O
n:window	NA=6a
n:windscreen	DLk@6
n:winter	5F6Aj
n:wiped	:H^DL
n:wir	AeD.P
n:wird	=PI0]
n:withdraw	@F<bF
n:withdrawal	cD>HC
n:within	WD80W
n:without	bB4XJ
n:won't	7FUA_
n:wordt	Z=1=Z
n:work	1AUKX
n:workshop	LK<He
n:world	CLEAc
n:worm	BE=ZS
n:would	5C0-y
n:writ	4LaV4
n:write	9MBj:
n:written	LAB<_
n:wrote	AMIMa
n:wurde	=F=Gi
n:wurden	@LGCf
n:wypłaty	6EFDj
n:xx	IE9Gb
n:y	OF^5F
n:year	F;Q,a
n:year's	>LSBY
n:yearly	;FEBf
n:yes	;L9Gf
n:yet	?NU?U
n:you	R>9Ee
n:you'd	DM=:d
n:you'll	%D_4t
n:you're	T@CNW
n:you've	UKWW=
n:your	QT?FV
n:yourself	iKD>=
n:yr	/Va:I
n:z	]I8EM
n:zahlbar	^;+0O
n:zahlen	iI>B:
n:zahlung	aF3;Q
n:zahlungsziel	j=BB7
n:zaterdag	CID>f
n:zeitraum	:H3Dq
n:ziehen	Y[BE>
n:zone	4JT?e
n:zu	gI=@<
n:zur	<D8X^
n:{x}	C=h2W
n:¤	oJ16E
n:ª	VI?BR
n:à	RK[L:
n:échéance	V4N6P
n:été	<<7@q
n:überweisen	P@@=[
n:überweisung	S>4.Z
n:überwiesen	E>JNf
p:!	/5AUo
p:#	bDEBW
p:%	?<Y'c
p:;	K70P^
p:?	%2LiR
p:a	;@XN[
p:aan	TD]?B
p:ab	0:XSU
p:abbiamo	ZH69V
p:abc	>KcEA
p:abernathy	]E]<B
p:abgegeben	EJGEb
p:abgerechnet	dJA3A
p:abiodun	QObJ;
p:ablauf	CN;Cc
p:abonnement	=KUFT
p:about	"=LoM
p:abrechnungsstelle	ANKMa
p:abroad	1Na^R
p:abschlag	OK@@X
p:academic	]E=?H
p:accept	RA6%l
p:acceptance	GO@]G
p:acces	@ND^K
p:accident	>F8?i
p:accolta	RH<CZ
p:account	UJ6IY
p:achebe	GJ9UZ
p:acknowledge	HOCDa
p:acorn	aJB@J
p:act	IKBEa
p:action	?L>>i
p:activa	JO<Oe
p:active	EKaJB
p:add	OD7L]
p:added	[:?=S
p:addres	@BT-a
p:adebayo	?_;JS
p:adjust	=G:]a
p:admin	bGIAC
p:admission	SF/#i
p:admit	:LQEa
p:adopt	FMH?e
p:adopter	a?AFN
p:adult	HEi:D
p:advance	YG0)X
p:advice	6E=Hl
p:ae	ALS?W
p:aed	]J@FH
p:affect	;NCV[
p:afraid	]NE?K
p:afterward	9Ga[<
p:afvalstoffenheff	@LFHd
p:again	W=EbA
p:against	BH]6S
p:age	2@5Mi
p:agency	YD[<B
p:agent	4Hg:K
p:agm	bK8ND
p:ago	GNbI>
p:agreement	:=J_S
p:ahead	*?EnM
p:ahoy	?MP@a
p:aid	=?Zg1
p:aktenzeichen	ANJKa
p:al	VHX3J
p:alarm	;CPa>
p:all	CK7Od
p:alle	^D@BH
p:allotment	VJ:ZK
p:allow	_@aJ7
p:allowance	<LaLK
p:almost	65aC[
p:along	5DV9^
p:already	,E^/n
p:alto	ENI>g
p:am	3?KjK
p:amahle	BNHGb
p:amount	OV<IT
p:amt	X@DBM
p:an	5H_<^
p:and	P;EHb
p:angekommen	<KN[J
p:angela	?KQLW
p:angepasst	=KJLd
p:angestellt	>N?XS
p:anke	-BMW]
p:anneli	Z9cP>
p:annika	7[DaD
p:anniversary	CKj=7
p:another	N@OHU
p:answer	TK8K^
p:ante	=JDCe
p:antrag	=KHGe
p:any	">?Ey
p:anyone	8KM8b
p:anyth	;MU^E
p:appeal	5KC4q
p:appear	QL8TY
p:apple	EOKKa
p:appli	QFP0Y
p:applianc	XM@?]
p:applicant	3GGXa
p:application	NC9[R
p:apply	9J=Mg
p:appointment	KCD2e
p:approv	3Q3Mn
p:apr	BK7Hl
p:april	Na>BB
p:aprobó	iMEA7
p:archivist	FO@[W
p:area	FKL?a
p:around	<I@bK
p:arrang	EOfF>
p:arrear	p?.7=
p:arreglar	iMEA7
p:arriv	9]BIa
p:arrive	R:b&J
p:arrivée	DMGFa
p:as	LK(Sc
p:ascensor	Za=>=
p:asked	_/DON
p:asks	ENX<Z
p:assess	lHDA6
p:assessee	[O>MO
p:assessment	p>)GA
p:assignment	7HcY>
p:assistance	8MRPZ
p:association	COBKa
p:assur	9G[GQ
p:at	J<IfK
p:attend	3H3]^
p:attestation	CI<Fg
p:au	S:ANS
p:auction	EG=8i
p:aucune	:L:Bk
p:auf	RU%JX
p:aunt	UB_8@
p:aus	@W^G@
p:authority	:V>C_
p:auto	S2S/N
p:autodraft	aMFGC
p:autohau	HK>Lc
p:automatic	,s@B8
p:automatically	Ta7DT
p:autopay	D_;GN
p:autumn	6JN?e
p:aux	DKEIc
p:available	[I[I@
p:avant	8A*hL
p:ave	XH<<U
p:avi	IKAFa
p:avis	EZ:BZ
p:avoid	3IGcV
p:avon	GA9_R
p:award	">c1i
p:b	D=Z^=
p:baby	9MeZ;
p:back	CQ0Me
p:bad	CK^9[
p:badge	ICh4D
p:baggage	fGDH>
p:bags	3^K>Z
p:baja	AL;Ee
p:bal	aD=DD
p:balanc	XH;FW
p:balance	H;H3g
p:balcony	=J>Cf
p:ballot	?JCRW
p:band	SK<9a
p:bank	E_1K^
p:bankverbindung	@K=]I
p:barn	IGcGC
p:barnaby	FEKOa
p:base	[N@JO
p:based	GN@Kd
p:basic	BK;Lj
p:batch	EJ:?h
p:battery	a?NMI
p:bay	MI3<g
p:be	=PIjD
p:bea	_F>EF
p:beach	GNDDf
p:bear	;D>Bf
p:beaten	;M^?N
p:beatrix	LM=g<
p:becom	_L@BJ
p:become	<MDBi
p:bedankt	DMHDd
p:been	C;lBI
p:before	e8F8N
p:begin	^9IGI
p:beginn	>Jc[C
p:begun	<O<Hi
p:behind	bEHU=
p:bei	66JUY
p:beitrag	bb8=*
p:beitragsrechnung	AJ9;h
p:bell	OLE1_
p:belong	a_F?9
p:below	ZF4MW
p:beneficiary	>L6Iq
p:benefit	=<6Fr
p:bent	>KCWX
p:berechnen	lG:],
p:bereit	9KAEh
p:bergsig	CNW5b
p:berlin	JMHLa
p:berth	QI3?j
p:bescheid	DI@Cg
p:bescheinigung	EL@Ga
p:best	aLHCD
p:beste	@XLYI
p:bestätigen	7FA8p
p:betaald	KI^>I
p:betaalt	nJMM2
p:betalen	oC>>5
p:betrag	>9>_[
p:betriebskosten	KNCKb
p:beträgt	fG;8C
p:better	>MVAa
p:between	<X>Q]
p:bewoner	=I@;l
p:bezahlt	LC:@a
p:bic	AHEGb
p:bicycle	DL[@M
p:bid	fBECA
p:bien	DG?=f
p:big	DHS0a
p:bij	FB4dJ
p:bike	?Jdd/
p:bill	rU"/G
p:bin	@ZFGV
p:bins	GM<Bc
p:binti	HKBBb
p:bird	;L>^Q
p:birth	5EP]O
p:birthday	;IP9a
p:bis	2QKP^
p:biscuit	DD:aZ
p:bit	L^B;L
p:bite	iFJK:
p:bitte	H[/UN
p:black	BOBaC
p:bleibt	X@>GX
p:block	TG=NW
p:blood	2AC]U
p:blue	QDh;?
p:board	_Y(JJ
p:boat	;K]DS
p:body	<NKMf
p:boerewor	BNIFb
p:boiler	@FeW=
p:bolletta	WL;FT
p:bond	T8AVS
p:bonjour	)@aaI
p:bonu	5F<Mi
p:book	P:,Pa
p:boot	?OGLd
p:born	5D:U_
p:borrow	hL>@;
p:borrower	YN=JN
p:both	YJ?RM
p:bought	K=y**
p:bowl	VITd6
p:boxe	9KSNV
p:boxing	HO?Od
p:boy	aMCEF
p:braai	HM?Mc
p:brackley	5KOOk
p:bramble	HKf@9
p:branch	(HTYR
p:brandt	??Y,V
p:bras	>L>^K
p:breach	ANECd
p:break	kG]3-
p:breakdown	?NXMU
p:breakfast	>L:_T
p:bridge	c;9BF
p:brigade	CKCGd
p:bring	>?<cS
p:broken	OB@<[
p:bronwen	:LHHh
p:brother	cF;:H
p:brought	KGV;T
p:budget	Z_=_5
p:build	>JdDD
p:builder	]MXI=
p:builder's	_JZG=
p:built	LNGBc
p:bundle	?L_a3
p:bureau	GME:e
p:burial	jGM?5
p:burn	AOH>e
p:bursary	'GR;v
p:burst	@MLJb
p:bus	aC^1;
p:busines	_A[K8
p:but	z<@F.
p:buy	8D#F~
p:buyer	2Z=@a
p:c	<6VNZ
p:ca	?AOUY
p:cabin	ZJ@CN
p:cable	KN?Ca
p:cactu	JN>Df
p:cad	aLHMB
p:cada	;MIEd
p:cadeau	8G[FR
p:caduff	IMEIc
p:cake	<HSEZ
p:calendar	1_BEQ
p:callum	4JaCR
p:came	O<_GE
p:camera	@NA=f
p:camp	dI=FC
p:can	E:SSR
p:canada	>M^@H
p:canal	:J[XA
p:cancel	7GL[U
p:cancell	(510~
p:cantine	jMJM6
p:cap	INGd@
p:capital	aEG;J
p:captain's	RI>AV
p:car	[Z<5V
p:card	EAs1B
p:care	@AGaO
p:carer	=K_a9
p:carol	MK5Ua
p:caroline	EN:Og
p:carpet	AL?aW
p:carri	9AV^G
p:carrowbeg	?LNYN
p:carry	iJAN:
p:carte	%;lR<
p:case	+AS1p
p:cash	U:BAX
p:cashier	:J<3x
p:categori	8K]^=
p:category	JLaH@
p:cd	NC?Ec
p:ce	<H48n
p:cease	@MAVW
p:cellar	8Mc:a
p:center	IM=Hf
p:centre	8HFXX
p:century	;N_]:
p:cert	EMd>=
p:certifi	bLI?A
p:certificat	?FRDZ
p:certificate	";cH[
p:certify	DMEEb
p:challan	7NKJj
p:chang	OU'=a
p:change	B=^8R
p:chapel	<MBHi
p:charg	_BD<R
p:charge	mT.BA
p:checkout	LNBFa
p:cheese	COFMa
p:chequ	@HFNa
p:cheque	kZ&L1
p:chf	aHL=I
p:child	_@>X@
p:child's	QJ=XN
p:children	8IOWX
p:chip	CHdI;
p:choos	9_>HW
p:choose	4J3gT
p:chose	X]3AH
p:chosen	@_B;Z
p:chowdhury	MOHaC
p:christma	bFE?M
p:church	gH88A
p:chèque	:MIHh
p:ciao	6GW8W
p:circulation	GO>Jf
p:citation	bNF<E
p:city	;G/Bq
p:civic	HM>If
p:claim	";3b{
p:claimant	AJ9Rc
p:clas	E;fX<
p:class	JL^9I
p:clause	EO^7V
p:clean	@F(Uj
p:clear	f9C<F
p:clearance	]KP<H
p:clerk	BMBcH
p:client	^EH>L
p:clinic	9D<VX
p:clos	:<>Tc
p:close	b@G,J
p:closure	KO@Nd
p:club	Q5BPW
p:cm	3FAbZ
p:co	KSO8U
p:coast	KMEMa
p:coat	OK9=h
p:coche	2J[9Y
p:code	;>%B~
p:cold	aI9_?
p:cole	>LAFf
p:collect	EUF8a
p:collection	fC:4A
p:college	=EX4a
p:collision	FM:Lf
p:colour	=FB[T
p:com	aE/aC
p:come	aW+PH
p:comedor	TD?BX
p:comme	BM:[S
p:commenc	:LbXB
p:commencement	:ILE[
p:commission	2:I7r
p:committee	RI=VQ
p:common	:_aE>
p:commuter	LNANa
p:company	<CRFa
p:compensation	4F=Cp
p:complaint	;J;Ig
p:complet	-<a9a
p:complete	;Ba9K
p:completion	[J^@?
p:complémentaire	5HJLl
p:compte	NI<@a
p:comunidad	]M:CN
p:con	IDa6R
p:concern	HOCKd
p:concert	[O@RB
p:concession	^G>BJ
p:condition	FJ;<j
p:confidentiality	JNFJa
p:confirm	"5YAq
p:confirmation	;H26w
p:congratulation	3J=Qo
p:connection	aJ>GG
p:consent	HIX?S
p:conservancy	fJKC?
p:constaté	aNJJB
p:consular	YM@AS
p:consumption	aNNO@
p:contact	6LaAQ
p:contoso	<NLNf
p:contract	N7j+B
p:contrat	8Ca/S
p:contributie	mDEK4
p:contribution	PeQ2B
p:cook	FO?Ag
p:cooker	aIaD7
p:coolabah	AJIAe
p:copper	@L]AV
p:copy	BHV7^
p:corn	]L63U
p:corner	Oa<<N
p:corporation	HNBNb
p:correction	DKAIc
p:cort	DMBDc
p:cost	pP0B;
p:costume	jJC>7
p:costó	>MMMb
p:cotisation	xQ37+
p:cottage	UJ_=B
p:could	]>2?Y
p:couldn't	bIRH<
p:council	a[C<B
p:count	ZL7ZG
p:counter	kG@><
p:country	9M=Yc
p:county	ND>UX
p:coupon	TE,:q
p:coupée	=K?_J
p:course	W:IY>
p:court	^><>S
p:courthouse	COGd=
p:cover	SNi*=
p:coverage	SGj98
p:cr	,ED4u
p:crane	ENBAg
p:credit	IMF"e
p:creek	?KA^K
p:cros	?HaCQ
p:cross	=H@Ej
p:crown	a?LEC
p:cs	<I>Cn
p:cuenta	;LFFd
p:cuesta	cNKN=
p:cuota	Z3<=O
p:current	MCO7U
p:currently	@N_Z<
p:curti	FK?Jc
p:custom	IH<;d
p:customer	a?=(X
p:cut	TC<-h
p:d	X=e(@
p:d'activité	4FAaa
p:d'un	:LY@a
p:da	QBQ8Q
p:dagteken	HOHKa
p:damage	HLE:a
p:danach	OJZ=P
p:dance	_K?X=
p:daniel	C_X9G
p:dann	gI>5A
p:darnell	LN@Jb
p:das	VT/MU
p:dass	IE1Ag
p:dat	7H8:n
p:data	)B_9b
p:date	mFO<>
p:dated	EC?Bh
p:datum	7@17q
p:daughter	;LR6X
p:day	Z5%Z[
p:days	U6_L@
p:deadline	:NAGl
p:deal	=EIWZ
p:dear	.FGZc
p:debit	"~DF9
p:debt	jE1T9
p:dec	DJA=b
p:december	M[J2S
p:declin	aJF:O
p:deduct	DU>B_
p:deduction	VJ>aE
p:deine	CLM;a
p:del	m.DX1
p:delay	@J?Af
p:delight	5K>Ji
p:delinquent	BKGCd
p:deliver	@DDHc
p:delivery	IH:8f
p:delorme	=K8Ii
p:dem	Z7UZ4
p:demand	qG;A3
p:demande	@I3<n
p:den	<LOBa
p:dental	_BH;I
p:dep	DMC@h
p:depart	IOEBc
p:department	:K0Gx
p:departure	bF>>B
p:deposit	a36@R
p:depositor	CMAMd
p:depot	RL<J^
p:der	>EBJe
p:dermot	=NEd@
p:derrama	Va<9C
p:des	M<5cL
p:deshalb	SC;]F
p:deshkar	YK:=X
p:designation	@MALg
p:desk	M=FYO
p:desmond	IL[[?
p:destination	MObM>
p:detail	7GL]R
p:development	]L@?J
p:deze	EMD8h
p:dhr	EKCIe
p:di	[;WV9
p:diaz	<aJLC
p:did	VFY7K
p:didn't	aIQI<
p:diese	?J;^R
p:diesel	HLX9X
p:difference	Eg@D?
p:different	:LEl5
p:digital	[KL>V
p:dinner	3Fb:a
p:dir	PB9^H
p:direct	,pAPG
p:directly	>LICe
p:director	-J;[n
p:disc	BLaHG
p:disclosure	EMDJd
p:discount	5G]FZ
p:discretionary	WL@NN
p:disdetta	:H6?j
p:distribution	;LFOe
p:district	FF;WY
p:dit	ZG;SD
p:divid	HMC8_
p:dividend	'B:Vv
p:dlamini	@OFKe
p:do	;/.kZ
p:dob	:@a5Q
p:doc	BLCKd
p:dock	>O=aH
p:doctor	KG4YW
p:does	7JSDa
p:doesn't	g=4R>
p:dog	GAa:N
p:doing	8NR^E
p:dollar	EAX9V
p:domain	4Ba7F
p:don't	f8T6B
p:door	4A<Jm
p:dose	)=4Ol
p:dossier	aJ:Y@
p:dot	WF?>R
p:double	ON<[P
p:dove	=O^HH
p:down	^BF'Q
p:dozen	IM8Lh
p:dr	D704s
p:draft	a?3XJ
p:drain	SI=:X
p:drainage	]@@=L
p:dram	COJIa
p:draw	HE;5p
p:drawn	NE7VQ
p:dres	QI;Ka
p:driv	SHS?K
p:drive	2EEfE
p:drop	^I;>P
p:dropp	DK8Y_
p:drove	UO?JQ
p:drum	JK@Nc
p:dry	KKO;Z
p:du	MI4:g
p:due	bL0FJ
p:dues	aA6UF
p:during	SaP<I
p:duty	tD;45
p:dwayne	BJdG>
p:décembre	XK<CR
p:día	4J<Rd
p:dû	ZC?HN
p:e	@6S"d
p:each	YHT@I
p:earn	5FUXR
p:earning	<HAKg
p:east	7K<Rm
p:easter	6JCNf
p:easy	EI5ZU
p:eat	>NX<[
p:eee	BMDDc
p:een	GG??b
p:eerste	?G>@e
p:effect	8GH>n
p:effective	?;k+A
p:eggs	DME<c
p:ein	RP?,Z
p:eine	C9PEa
p:eingang	DGGDa
p:eingegangen	EM<Eg
p:eingestellt	:L_CQ
p:einkommensteuer	FKDKd
p:either	BK:8l
p:el	a2>;O
p:election	>M>fA
p:electoral	IL=Hc
p:electric	/KWFd
p:electricity	^L?@J
p:electronic	FOFIa
p:eleven	>KeTE
p:eligible	6IIGj
p:elm	AK@Bg
p:else	1JUEX
p:emi	FMBEb
p:emil	^EZ5A
p:employ	OK6Ta
p:employee	/E"?~
p:employer	.ALcT
p:employment	(CAVj
p:empti	QH:EZ
p:empty	VM@AX
p:en	T1=KY
p:enclos	Z<"VZ
p:encore	XI?CQ
p:end	IPh:<
p:ende	>HWY:
p:ended	=K<Qd
p:endet	2C:Fm
p:ending	3aaQC
p:endorsement	LOaM?
p:ends	X/^DC
p:energy	+VY8]
p:enfant	HMBMc
p:engineer	TG<UP
p:enjoy	<b1J^
p:enough	;M?Gh
p:enrolment	TJ>?a
p:enter	YFU@I
p:entitlement	SMZ9G
p:entro	UG89^
p:entry	QCH3W
p:entsprochen	DMKLa
p:equipment	DNc]:
p:er	LD:La
p:erhalten	>HF=f
p:erreur	eK:9D
p:error	<K>@g
p:erstattung	:KEGe
p:erteilt	XYIH@
p:es	I90Ke
p:essay	3KBfC
p:essensgeld	^X@J<
p:est	J=A;a
p:estimada	0EX=Z
p:estimado	/HZA_
p:estimat	mI8>;
p:estimate	SE0:a
p:está	XG<AO
p:están	>MMMb
p:et	<1XOQ
p:etwa	EJGEb
p:eur	hK"?N
p:euro	[P"0[
p:even	NG=^E
p:evening	bG?DK
p:event	4JDCd
p:every	1CG=r
p:everybody	=MA_M
p:everyone	3KZJY
p:examin	VMWW:
p:examination	nH51?
p:example	/<h2E
p:exception	BNJCb
p:exces	AFB>h
p:exchange	aK7LK
p:excit	gMEI:
p:executive	IMDMa
p:exemption	=LaKF
p:exigible	QI<<a
p:exp	@HZ<O
p:expect	AK?u)
p:expens	6_9B_
p:expir	R:f(B
p:expiration	CGdA<
p:expire	8L^YB
p:expiry	+7n/>
p:extend	(@n-E
p:extension	iF>;;
p:extent	GODMa
p:extra	Y@K9P
p:eye	EMJ;i
p:eyes	7G>Sa
p:f	8?G1l
p:face	>MmL4
p:factory	AM_>D
p:facture	^J?DM
p:fahrzeug	BBW>P
p:fail	^NWR?
p:fairbairn	HO=Me
p:fall	X<=@U
p:fallen	>Y:FZ
p:famili	]F/WK
p:familie	PAb9C
p:family	U8Te7
p:fancy	8L<U]
p:far	eLQ:<
p:fare	DD7]S
p:farm	MF_6E
p:fast	7E_DS
p:favorable	?GM?]
p:fd	<MULT
p:feb	iLJ=9
p:february	@C=Y^
p:fecha	>Bb0H
p:fed	CLAMc
p:federation	JO<Nf
p:fee	s4C::
p:fees	eX0+G
p:feet	?I<dA
p:fehlen	LJ?YO
p:fell	[K>IM
p:female	LKIHa
p:femi	ALG=g
p:fence	[H[:>
p:fenland	;CB<k
p:ferrante	FNJMa
p:ferreira	3LPJa
p:ferri	cA;EG
p:fetch	]M>Y@
p:fibre	FL<Fh
p:field	SI:_@
p:fiesta	LO=Me
p:file	RJR5T
p:filed	DMIJa
p:filing	[K=Fa
p:fill	WL3.g
p:fin	LNaM@
p:final	6UJ?d
p:finance	g;>8B
p:financial	COLLa
p:finch	>^T=I
p:find	ZKL;Q
p:findet	=H6U^
p:fine	o=:K9
p:fire	/?aZ?
p:firm	POI>_
p:first	_W0LM
p:fish	8F[8Y
p:fitnes	<Ie<E
p:fitt	?EJAf
p:five	Z@_-B
p:fix	>McKF
p:fixed	R>nB1
p:fk	>KEAe
p:flat	W;aY5
p:flexible	;M:fB
p:flight	GB+Ki
p:flood	:FN5m
p:flower	TL?^?
p:flown	[HcB8
p:flue	SL=HZ
p:flush	ILHKa
p:fly	CKDbA
p:fois	WB?EP
p:follow	K>KSV
p:food	7FZ^C
p:ford	@MUHR
p:forecast	LN?Ka
p:forgiven	CNHKa
p:form	A5,u>
p:fortnight	cJ]@5
p:foster	AGT>Z
p:found	MIa:G
p:four	WAO.Q
p:fourth	cMIGB
p:fr	BI>^K
p:frai	eMIL;
p:frau	D?ZHL
p:free	1=-8~
p:freeze	M8?:b
p:freezer	ALI?c
p:fri	AA;]K
p:friday	@C3Cn
p:fridge	9DUYL
p:friend	V:K1U
p:frist	XJF=N
p:from	1FaLY
p:front	E@?Ha
p:frozen	[LA>M
p:fuel	bH;FO
p:full	J?a@L
p:fully	1I?Xe
p:fund	^Z=CB
p:funeral	hMHC8
p:furniture	BHBEg
p:further	5KHV_
p:fällig	>JC@f
p:für	UHO@O
p:g	NDU;P
p:g'day	=II]O
p:gafa	CL?Gc
p:galette	>KC=i
p:garage	]BT<H
p:garden	(X;Zb
p:gas	?FYTH
p:gate	K?M_E
p:gavin	=K?Hi
p:gb	F<HVU
p:geachte	aJH@C
p:geb	EMBEi
p:geboren	>J@Di
p:geehrte	GCR>V
p:geehrter	:Ba>P
p:geld	EM=?h
p:gemeente	BMV>U
p:gender	DGGAi
p:general	8DO@g
p:gentile	,CKVY
p:gentle	]OWC<
p:gesamt	aCCBF
p:get	,8N2q
p:gethin	;OUMY
p:gets	eH5FE
p:gett	2I]TL
p:gift	%:h(O
p:giro	bGE]8
p:give	XAP@N
p:given	M;MaD
p:giving	%_9W_
p:glad	DNQ?[
p:glas	<I_=I
p:glass	HN<RX
p:glycin	FM<Ih
p:gmbh	<>:@g
p:goes	J</Ma
p:going	*Ab*a
p:gold	BL3Em
p:golden	CLDFc
p:gone	I?;.h
p:good	H9bIH
p:got	;DGYZ
p:gov	?K;:h
p:govern	:NGLj
p:gr	=LXDZ
p:grade	UIYS@
p:graduation	EMJaC
p:grant	<DQ3g
p:grati	5CBRa
p:green	:?hCB
p:gros	;K^H^
p:ground	WJ8RK
p:group	hFB@@
p:grove	UL@;V
p:grower	BHLIc
p:grupo	9NC<j
p:gst	aF94X
p:guarante	9Kb>E
p:guarantee	9Ia[=
p:guest	:J8Z_
p:gunsten	KJ;C_
p:guten	;IT@V
p:guthaben	'?4Ws
p:gutter	RG=?Z
p:gwen	:HME]
p:gym	cGZI8
p:gültig	4Di;@
p:h	a;)aG
p:ha	>G>.m
p:haben	G?Z)W
p:had	aT^;<
p:haggi	?NBO_
p:hale	^K<BL
p:half	q745G
p:hall	P?Jh=
p:hallo	MDfD:
p:halv	iLGG7
p:hand	XD:JW
p:handl	U?EJU
p:hang	[GU>G
p:hannah	GK7Bj
p:happen	aa<NB
p:happy	_GZF?
p:har	9CP>Y
p:harborview	fKMO:
p:harbour	1EUOY
p:hard	>I=:k
p:hart	?OZKQ
p:has	LMP5Y
p:hasn't	PLi;7
p:hasta	9CP3e
p:hat	4VIQW
p:hatchback	<Ia>E
p:have	/BReT
p:haven't	CCkS4
p:having	>La@R
p:hb	9HTES
p:he'll	<MG[T
p:head	l?U63
p:health	2>a_?
p:hear	7EFZZ
p:heard	PKcX5
p:heat	9Aa7_
p:hebben	YJ9E^
p:hebden	KNY]<
p:hebt	?M;Ai
p:hedge	JET=Y
p:heeft	[H56O
p:held	^I/OT
p:hello	3>ni0
p:help	+@]Ca
p:hemo	;L9Ci
p:her	aGO>J
p:here	Q@WEP
p:here's	CaZY;
p:hereby	VOCd8
p:herr	3@n4;
p:het	d<MV3
p:hi	:KSfI
p:hiermit	6FV?U
p:high	R^6YC
p:higher	aL^J7
p:him	TI52]
p:hire	Z:F>R
p:his	_E7?O
p:hiya	FIa>M
p:hoa	hHBS6
p:hobart	?_;@a
p:hobb	HNILa
p:hola	'Fh:E
p:hold	c:<IP
p:holder	:Aa3P
p:holiday	YC)YT
p:holli	ANIaD
p:home	N?FcI
p:honda	GN5Mm
p:hook	JGC>a
p:hope	:;c@M
p:hospital	Y]G/I
p:host	9JVGT
p:hotel	8I69u
p:hour	.aFX^
p:hous	T^*>P
p:house	RSD8S
p:household	R72TU
p:how	?ae6A
p:hr	6J:>o
p:hull	HKAEb
p:husband's	BOHKa
p:hut	B@:aL
p:huur	[I9RH
p:huurcontract	=KUCV
p:huésp	?MDNe
p:hx	DMbIF
p:hyde	MM?Kb
p:hydrant	ILHKa
p:i	C9aGO
p:i'd	aI>7M
p:i'll	^FU6E
p:i'm	cI?HG
p:i've	]JaS7
p:iban	AF?De
p:ice	_MA>Q
p:ich	^<^4<
p:id	2;XXL
p:if	X7(Oa
p:ignore	?KFAg
p:ihn	=Z@@T
p:ihnen	'@_KZ
p:ihr	@0VB]
p:ihre	B4ZAZ
p:ihrem	3aQPQ
p:ihren	B<^8U
p:ihrer	9GX<T
p:ik	_F><E
p:il	I;aHH
p:important	ANBLf
p:importe	W/1[I
p:impos	aOEY9
p:in	H:JMa
p:inc	?R6Aj
p:inch	?N=Mi
p:incident	EL@Jc
p:incl	eJ9JM
p:includ	ZH_8A
p:income	7C5Kl
p:increase	?NA_N
p:inform	dM[A6
p:information	,?X2a
p:infringement	JLBHb
p:ink	LOaLA
p:inkl	4d?EP
p:inspect	5EaNJ
p:inspection	<GMM]
p:install	4D_<V
p:installment	aGV:I
p:instalment	~#N/#
p:instead	0JaUP
p:instruct	EI9Hi
p:instruction	:XE;^
p:instrument	AMELb
p:insur	5>_>T
p:insurance	>?p.@
p:insurer	dH=WC
p:int	6H<Gk
p:intend	DOZ]=
p:interest	I=?;f
p:interim	:J@Ff
p:international	LOaL?
p:internet	4>YLa
p:interview	aMES<
p:interviewer	BNDd?
p:into	UGJd:
p:inv	QD<;Z
p:investment	CF5Ii
p:invit	:K_[B
p:invitation	=NV<_
p:invoice	h8"#Q
p:ip	BLJMc
p:iqbal	KN?Ke
p:iron	aLB>K
p:ironbark	?MNC_
p:is	[EI@R
p:island	BL<Kk
p:issu	h;aC6
p:issue	V=e-C
p:ist	W0IMP
p:it	V=WX?
p:it'll	=KZDP
p:it's	K9Xl2
p:italian	FOGKa
p:item	H:S]C
p:its	<?9;s
p:itself	IL>Oa
p:iturralde	CGGDa
p:j	/>W)a
p:jaarnota	KM>Ld
p:jab	8N<=k
p:jahr	fGT<7
p:jahre	=JWDV
p:jahresabrechnung	LOCMa
p:jahresbeitrag	^DA=K
p:jan	hJDE;
p:januar	eHGE=
p:january	WZ-/S
p:janvier	TFE@W
p:je	?2ELb
p:jean	AMIKc
p:jess	@ELNh
p:jeweil	[J@WB
p:job	4EC;p
p:john	9K<Fn
p:join	)F3aa
p:jone	>G_JN
p:jonna	SL?G]
p:joseph	;G?Bh
p:journey	FJ8Hj
p:judgment	YN?CO
p:julie	LL<Mf
p:jullie	9G2^W
p:july	<M:]c
p:june	NJ8;f
p:junior	cI1a?
p:junta	eK@9?
p:juror	DM>^J
p:jury	:J/_]
p:jusqu'au	NHa8?
p:k	H>Y-S
p:ka	CK4Hp
p:kaap	@_HHE
p:karte	7Ah<@
p:katz	IKAFa
p:keeper	aND^<
p:kein	OX]B<
p:kennel	8JL?e
p:kennzeichen	BLaIC
p:kenteken	IN?Bd
p:kestrel	FK@Ie
p:kettl	VND<W
p:kettle	DNH@e
p:keys	RMaW@
p:kia	>KCaU
p:kids	<J;]Y
p:kind	IG[7Q
p:kindly	?_RKK
p:kit	:KVVT
p:kitchen	FE;-l
p:kl	5FY9P
p:klaar	3DAYa
p:klantnummer	aM>JG
p:km	bIEZ8
p:knee	@OAKb
p:know	6FMO_
p:kommt	@IS9U
p:konto	FZ1QR
p:kowalchuk	UEU?K
p:kr	a?^>;
p:krankengeld	AIMNa
p:krijgt	(A7Tj
p:ksh	s=,"E
p:kundennummer	@GSCQ
p:kunt	^J>AO
p:kw	>M;An
p:kwabena	COBGf
p:kwh	_GY@;
p:kyc	>K?bM
p:kyle	LKEJc
p:küche	]MYE<
p:kündigen	ALbH>
p:kündigung	2B@.o
p:l	&@SMa
p:l'année	CJ?>e
p:la	d7;ZB
p:labour	7LYKX
p:ladi	cHD8C
p:lady	:MKIg
p:laid	dKa:5
p:lakeshore	>NLOc
p:lakshmi	BL=Ih
p:lamb	DMBIb
p:lamp	GJ<^Q
p:land	[I>WE
p:landline	aK>?X
p:landlord	CFgIH
p:lane	PD4[Q
p:lantern	>I=6p
p:laptop	FCA;b
p:large	8F=aU
p:larkspur	BIDHe
p:las	FE.eF
p:late	[74TJ
p:later	.I(Sn
p:latest	3A7Ro
p:law	=KRC[
p:lawn	CC<>e
p:ld	EOGNa
p:le	P1EdE
p:league	CNHJc
p:learn	=LCAi
p:lease	.6l'K
p:least	@L[AP
p:leav	2UZGR
p:leave	B>OaH
p:leclerc	TGb<?
p:lee	CNHIc
p:leed	?J@g@
p:left	6YzD3
p:legal	=H[?T
p:leider	[FOZ9
p:lender	SI8<a
p:length	@HAaD
p:lens	BJdG?
p:leo	ZMH_>
p:les	_:(SJ
p:lesen	ENDEa
p:less	E[/1m
p:lessee	6NENk
p:lesson	kA)2B
p:let	fC^-7
p:lets	<MdBE
p:lett	5JS@[
p:letter	Z=0PV
p:letting	<K5Go
p:lettre	BJ:<h
p:levy	k</.A
p:lhr	EM?c>
p:liability	_NXI=
p:liable	oM>B2
p:library	S?Ie@
p:licence	?7f=H
p:licens	ALcY;
p:liebe	Ma&aD
p:lieber	@=RE]
p:lieu	MI?VP
p:life	7CeJE
p:lift	_>IJG
p:light	9GS>[
p:lighthouse	@OGYU
p:like	Cc[_3
p:lime	INDCa
p:limit	Y?U3R
p:lindgren	FLJCb
p:lindqvist	DEI4d
p:line	<9'Xf
p:ling	@GDGb
p:link	aL@U?
p:lion	=M>ZP
p:lis	CL?c@
p:lisbon	IM>Bc
p:list	%A>ga
p:listen	JNFEa
p:litr	]KB@N
p:litre	?M;Fk
p:little	Y;%+^
p:ln	=K@Cj
p:loan	S1D]I
p:local	9I8>p
p:location	KEd>>
p:lockridge	@MXFP
p:lodg	=MJdB
p:lodge	<aHFC
p:log	=JF=g
p:logement	[M;DN
p:london	[NaB<
p:long	=[SXE
p:longer	OAZZ<
p:look	A>gOF
p:los	>LC_M
p:lose	SM?B_
p:lot	[C8.[
p:lots	bMF_5
p:love	FFdNA
p:lovely	4KPaK
p:lover	9NCHh
p:low	D<T=Z
p:lowe	DLKKa
p:lower	QC5TT
p:loyer	LD<C^
p:ltd	+Y4<p
p:luck	BML<d
p:lucky	>MCBh
p:lump	:MFGj
p:lunch	LH<Ja
p:lund	M>M1Z
p:läuft	IIeB8
p:m	3NRXT
p:ma	XL<HT
p:madame	U?Y+J
p:made	NaCVF
p:mahnung	XJ?DS
p:main	VK3WW
p:maintenance	tC)1=
p:mairie	KOELa
p:make	E>I>c
p:making	SM7ZT
p:male	BG7?o
p:malik	EMfD;
p:man	NKL8a
p:management	=JADk
p:manager	MO=Kd
p:mandat	7GcAB
p:mani	LN;Kf
p:manoel	DMBDc
p:many	6C8gI
p:maps	V@U^>
p:mar	RK?Ba
p:march	d]@A9
p:marco	<I7=j
p:mardi	TJ>9Z
p:margaret	GAa:S
p:marisol	@Gk==
p:mark	3I]>Y
p:market	IH>Wa
p:marriage	QMB@Z
p:marta	Z@ICR
p:mary	:LF<i
p:masern	HNFIa
p:massage	LNCLa
p:mastercard	YE8D]
p:mat	6L?^d
p:match	XI=4a
p:mateo	aJC=P
p:material	4B9@t
p:maternity	1JRUa
p:math	7KC^N
p:matrícula	EMDFa
p:matteo	dBHG>
p:matter	YN6[G
p:matur	0NUbH
p:maturity	4LaIO
p:may	F;QRR
p:maëlle	FIABc
p:mdm	QLR:V
p:me	[=:GU
p:mean	YM?WE
p:measure	EMAbD
p:medical	>CIAb
p:meet	AA%z5
p:mehr	AHa=V
p:mei	AKDbA
p:member	ER;cS
p:membership	^>Z7C
p:memo	COJMa
p:menb	7J;e@
p:mend	BIDh:
p:mendez	DMBDc
p:meneer	FEP@U
p:menon	NO6Nk
p:merci	:G9YU
p:mes	WFX>D
p:mess	=JGJe
p:message	@M9Hk
p:met	0ERYQ
p:meter	WW)MP
p:mevrouw	9_Q@H
p:mick	CNAEb
p:midnight	DH0bN
p:miete	?L9cD
p:mieter	BKFIc
p:mileage	@LAHd
p:milk	[D@?K
p:mill	YK;aE
p:millbrook	?IFEh
p:million	2LBEo
p:milner	BOE?d
p:min	kHEG8
p:mini	JMCIa
p:minimum	a/Y-E
p:minorée	cMKL>
p:minut	(E7?~
p:minute	?LG>l
p:mir	QIG@[
p:mise	IO@Mc
p:miss	H;)Il
p:mistake	_J@KE
p:mit	.@JZa
p:mme	2DUTQ
p:mn	IN>Ja
p:mo	?KZEP
p:mobile	QfX9:
p:mode	_KB:H
p:mois	:L<YX
p:mokoena	cHLBD
p:mon	6B3aV
p:monat	WVH?H
p:monate	MIaAF
p:monday	@IK3l
p:money	_@K:L
p:monsieur	?A_0S
p:montant	IQ8D[
p:month	Y6R+T
p:month's	XI7=a
p:moor	ZLZ=D
p:more	a<b88
p:morn	-DQ]I
p:mortgage	;LQPX
p:moss	6HZDO
p:most	TK<PS
p:mot	MG<XT
p:mother	GNEEb
p:motor	1>]8Z
p:move	NGP7_
p:moving	*?a>]
p:mr	)LOU_
p:mrn	AK=Bi
p:mrs	>]PMN
p:ms	#QFYd
p:much	SeN<@
p:mulhearne	HEb7G
p:mum	7IQcF
p:mumbai	HN=Eg
p:mump	HNFIa
p:museum	JJdE=
p:music	=LZXG
p:muss	BHEFe
p:must	d=YN7
p:mutual	<^>BP
p:mutuelle	XB16_
p:my	V@>JX
p:möglich	8Ga:U
p:n'a	cJ?>E
p:n'est	<KcCF
p:na	BET?^
p:naar	OGXX<
p:nach	bBO7?
p:nachzahlung	Y5=BX
p:nadia	FOJDa
p:nair	JMJaA
p:name	.?X@d
p:nashik	aMEAD
p:national	6IZ=R
p:nd	ZV66J
p:ne	JCG9^
p:nearly	P:t51
p:need	.9WaV
p:neighbour	JG1Pa
p:neo	@LUIZ
p:net	RT&'Z
p:netto	2A=Co
p:network	>KS@U
p:neue	>A@Pb
p:neuer	?GEKd
p:never	eJ^20
p:new	DI;Ih
p:news	'CX[T
p:newsletter	FNAKc
p:nexgen	=Ea6F
p:next	@[?aG
p:ngozi	>NaLF
p:ni	:D@?h
p:nicht	ZQ4f2
p:niet	[;)aD
p:nieuwe	:HAJi
p:nil	M5A1d
p:nimbusbox	?K^IE
p:nine	JLaU=
p:no	,N^MU
p:nobody	^JX?<
p:noch	a;XJ8
p:nog	aE^1:
p:non	PF02_
p:none	VH8DW
p:noon	BH7Nc
p:noreen	VLg@7
p:normal	DKC=i
p:normally	CMGGd
p:northern	;K=][
p:nos	QJ=;_
p:not	K5Z7[
p:notary	4J8Tm
p:noth	82H8r
p:notic	4aD3^
p:notice	Q<+Kd
p:notre	[Ha2:
p:nous	:=EbR
p:november	lD?;=
p:novembre	cD9BD
p:now	eMNS8
p:nowak	JN?^Q
p:nr	/@a6V
p:nudge	TNRa9
p:number	a:Y0J
p:numéro	=IjF7
p:nur	5E/Mm
p:nurs	@Ka[<
p:nursery	cLH>F
p:nächste	DK@SZ
p:o	N=A3c
p:ob	<I<Gg
p:october	a];@B
p:oe	JNFAd
p:off	G=-0~
p:offen	m>46:
p:offence	KF4T[
p:offer	4FGGm
p:offerte	:JX:U
p:officer	EJ>VY
p:oh	<NXCW
p:ohne	TJP@M
p:oi	;OUMY
p:oil	@DGEh
p:okafor	?HO@Z
p:okonjo	:IaGF
p:okoro	@LZ=S
p:oktober	IH>Ca
p:old	E:N[R
p:oluwaseun	:NaDJ
p:once	TG6-b
p:online	aF.a@
p:only	?8<,p
p:ons	WJF_@
p:oops	kK=B8
p:op	A2RA_
p:open	N8"Y]
p:operation	bMON>
p:operator	>F^AJ
p:optician	:ILbD
p:optional	KE=E_
p:opzegg	=C.;r
p:or	@<%bb
p:ora	>KCaU
p:order	Eg"?a
p:ort	<J:An
p:osei	TDA@W
p:other	WA0.b
p:otherwise	BF89p
p:ours	;OWaP
p:outage	FOIHb
p:outside	VX]9>
p:outstand	Z:"QS
p:outward	MNc9C
p:overdraft	YHZ>E
p:overdue	jD33C
p:overnight	aMFHB
p:overpaid	?]?AX
p:overstay	BN;If
p:owe	j=K<D
p:owed	=K?<j
p:owes	gMGB<
p:owing	]=+9[
p:own	?DI;k
p:owner	fAA<O
p:ownership	AMEKa
p:oyelaran	GO?Ge
p:p	8RVMS
p:pa	8@k@:
p:paciente	JI9Ea
p:pack	X?_1E
p:package	5L^FX
p:paga	YF59S
p:pagado	0G]G_
p:page	_;"RT
p:pago	^a>?6
p:paid	QBN0]
p:paiement	ZY=9F
p:paket	;JDAh
p:panel	6Il?9
p:papadaki	BMIEe
p:paper	_B*SE
p:par	OAY%K
p:para	aD11M
p:parade	@NYIM
p:parcel	HE9Ja
p:parent	N="jI
p:parfitt	LL<Mf
p:parish	EMGNa
p:park	"V[IS
p:part	g5Fa2
p:parte	WKC>S
p:parti	@MFJe
p:partir	6LB:p
p:party	YH@ZK
p:pas	_?>0R
p:pass	;*oB@
p:passenger	=<CaJ
p:passport	A=bFL
p:passé	ELB>d
p:patient	F9/Ue
p:patient's	VB>@U
p:patron	=M:4p
p:pauline	BOKOa
p:pavilion	JOIe=
p:pax	DMFGh
p:pay	^H"Ga
p:payable	F,#a]
p:payer	aD2WC
p:paying	]@NXA
p:payment	dsE>'
p:paynow	8BP[P
p:payout	5AAFl
p:payroll	>N@][
p:payslip	7KKNh
p:peak	FLdEA
p:pedi	LN;Kf
p:penalty	TC%SU
p:penhallow	@K]KG
p:pennine	;I>Gk
p:pension	(N%5~
p:pensione	CICIc
p:people	^H=VE
p:per	W3VBJ
p:perform	7F=aX
p:permanent	MP<Oe
p:permission	DLcJ?
p:permit	M8nH7
p:person	DE00q
p:personen	@KYDN
p:pesa	;JW;]
p:pet	Z;D4a
p:peter	?LA:l
p:petersen	AKc=?
p:peugeot	HNBLc
p:phone	LT;UP
p:photo	0HGdE
p:photocard	HNiL7
p:photograph	<KC[W
p:physiotherapy	@LH<h
p:piano	iFD=B
p:pick	HB2^U
p:pink	aMJH@
p:pinnock	ILHLa
p:pizzeria	DN=Cd
p:pk	CMGFd
p:plac	HL@?b
p:place	GBDaJ
p:plan	KVjQ2
p:plann	RJ==f
p:plate	KFmP2
p:platinum	FL@Jb
p:play	7HT;e
p:plaza	IJ=bC
p:plazo	J<8:c
p:pleas	:DPXa
p:please	B^5fK
p:pleasure	>K6:r
p:pledg	aE=>I
p:pln	VL:HY
p:pls	cKEBA
p:plug	:LAa^
p:plumb	DNLNa
p:plumber	PL@=a
p:plus	=X#Je
p:pm	*=GlK
p:pnr	IMDLa
p:po	dIUD;
p:pocket	hNW66
p:point	IAY7Q
p:policy	C<lG=
p:policyholder	<JHHa
p:poll	:NEZN
p:polo	]A[[2
p:pool	<F:7r
p:poor	@ONKa
p:por	Y>X,K
p:port	9MYAR
p:portal	[M@UD
p:portion	UG>7Y
p:portrait	aLBMD
p:pos	?MD:q
p:position	=LP@c
p:possession	=M[]B
p:post	@=a_@
p:postpon	HN>Id
p:pottery	>JP]H
p:pound	lF5O.
p:pounder	@L>Dg
p:pour	f;'Ba
p:pp	?LDFg
p:practice	CMBFg
p:practis	INeV7
p:prairie	=C^@M
p:pre	;K45q
p:premier	?W>?]
p:premis	=Jk@:
p:premium	l>W#;
p:prepaid	2?h:D
p:prepar	SLdA;
p:pres	VLB=T
p:prescription	3IaKU
p:present	2IEJd
p:presentation	HONAa
p:president	CLAIe
p:pressure	=K<[S
p:previou	0CAJu
p:price	:7="w
p:prime	BE;WY
p:principal	8J]WF
p:print	E@DVY
p:prior	YNJ@P
p:private	[LQ:J
p:prize	OG:>[
p:process	4J^EU
p:produc	8LHLh
p:product	;<];U
p:program	:F88n
p:programme	DJ@<j
p:promptly	dMJ@C
p:proof	9MBZN
p:propane	GNJIa
p:property	c?U7@
p:proprietor	;NdJI
p:protect	=NaIG
p:protection	M@L<W
p:provider	<IeF?
p:provision	dMJL;
p:provisionnell	lIKL4
p:pruitt	XJ?@O
p:prämie	<JWHY
p:préstamo	d97d0
p:pt	AEHKe
p:pta	aOEQ<
p:pty	HKAGa
p:public	6F3Xe
p:pugh	BLILd
p:pump	2HS]N
p:pune	<ObIK
p:purchas	<J]7S
p:purchase	MBM=W
p:purpose	8JBCg
p:put	G?OWM
p:pvt	HM<Hf
p:póliza	N<a6L
p:qn	HNBLc
p:qualify	=LYLV
p:quarter	h;0/D
p:quarterly	P5^9H
p:que	G<g+H
p:queda	aKAIF
p:question	0E4Od
p:questionnaire	DI3_[
p:quick	[F]6@
p:quintero	GN8Mg
p:quiz	:L>;h
p:quot	>KKIf
p:quote	AI?=h
p:qx	TIV>P
p:r	hc33@
p:ra	EH?>g
p:rabi	4?Bk@
p:rack	HKB:e
p:rais	eMG?@
p:ramsbottom	<aJLC
p:random	@NFVS
p:rappel	]K<U<
p:rate	[5a3E
p:ratenkauf	=MA@e
p:rather	T]7c2
p:rawcliffe	TFZ<H
p:ray	4CNV]
p:raymond	IL][=
p:rd	iIF?F
p:reach	W:P@K
p:read	N>1P^
p:reader	5HD:l
p:ready	WY?i,
p:reason	7B+Rl
p:recall	1I6cW
p:receipt	D@"Si
p:receiv	H;E2g
p:reception	ZN=Z7
p:rechnung	MA*7f
p:rechnungsbetrag	hJCH9
p:rechnungsnummer	BJ>Lf
p:recibo	cEA=A
p:recipient	<Lf==
p:reckon	GF<Id
p:reconduit	<L]9O
p:record	4SNO]
p:recordamo	[H@^;
p:red	BKa@T
p:reds	DNBGd
p:ref	3EFBj
p:refer	aOHKA
p:reference	NBJ=X
p:refill	EMgL8
p:refund	4<+Or
p:refundable	cN@?H
p:refuse	aAF[>
p:reg	6H^<M
p:regal	GN?De
p:regard	cI>AA
p:register	<>CSc
p:registration	a=g17
p:registry	SMG=]
p:regret	TIE;T
p:regular	[a?A5
p:rehearsal	5J5Fp
p:reimbursement	JLfJ<
p:releas	9L=@l
p:release	BN><g
p:relevé	CK@Fd
p:relief	7LHMk
p:remain	_:KP>
p:remainder	?L[_<
p:remboursement	;ACAg
p:remedio	CE9=k
p:remember	9LQaV
p:remind	dNGCA
p:reminder	qCP14
p:remittance	@GCKa
p:remov	:J9Ao
p:removal	BJAKa
p:renew	XMW)N
p:renewal	a<I/S
p:renshaw	LKEJc
p:rent	{<?62
p:rental	B?da<
p:rente	@DBAg
p:renter	ALeC?
p:reopen	@OL_D
p:repa	hFCF:
p:repair	[?3WT
p:repartido	cNKN=
p:repay	dL;;D
p:repayment	s9:92
p:replac	?IiP:
p:replacement	BJ:9i
p:reply	5A=0r
p:report	9E,hR
p:republic	?LA@l
p:request	N:"Qj
p:requir	ALCCd
p:reserv	jG/_.
p:resident	0C_7S
p:residential	FNCBi
p:resignation	=M/Cr
p:resolv	ZMG?M
p:resort	DN?Kd
p:respect	?aOHO
p:respondent	9JDEj
p:rest	R=5WJ
p:restart	bM;9F
p:reste	l8g/,
p:retir	=MP_F
p:retta	dBHG>
p:return	^Z?KB
p:revenue	]J<CO
p:reçu	T@37b
p:ridzuan	EKGHa
p:right	F@IJ[
p:rise	RDW]=
p:river	8I3:n
p:riverside	JON@Z
p:rm	PI@AZ
p:road	<XNaI
p:roadside	KNbG@
p:roam	^:];>
p:rod	@LaCB
p:roll	DCO5a
p:roof	_A??T
p:room	M;Vc6
p:rosalind	EMa@M
p:rota	;NCWa
p:rotten	ALJHc
p:round	bHNGB
p:route	DK7Gk
p:row	8JOUU
p:rowan	>MiD<
p:roy	HMBIe
p:rs	o7<8C
p:rue	MH7TW
p:rule	oCT6-
p:runs	^P>ZE
p:rush	FM>=f
p:règlement	AI>>f
p:réception	CLAHa
p:régler	SKC@R
p:réglé	@K=6m
p:réglée	[J>EN
p:régulariser	HNF;f
p:résidence	]LWK?
p:résiliation	CH3Al
p:röteln	HNFIa
p:s	36a@_
p:s'élève	b]KL6
p:sa	CG??i
p:sacco	=KKFd
p:safe	:J<@i
p:safety	3EZNN
p:said	k:]'6
p:salary	9D1As
p:saldo	a@-?P
p:sale	QA"Qa
p:salina	GL?Hb
p:salt	EA?a>
p:salty	EN:Og
p:same	8CGZb
p:samira	HMaGA
p:san	QGO_9
p:sander	TH;CY
p:sans	CK=ZP
p:sanz	BL>Gg
p:saoirse	JI?9d
p:sat	V90OU
p:satisfactory	AM=4o
p:saturday	BD5[[
p:sauf	cJ42O
p:save	ND25g
p:saved	SJO@S
p:saver	;MUH]
p:saving	/G@Dp
p:say	5FZPR
p:saying	[LF@L
p:says	RB-L[
p:sc	WFP5R
p:scaffold	7JG;j
p:scan	XK:YD
p:schedul	<G7Wa
p:schedule	]VJ;C
p:scheme	fG71E
p:schlussrechnung	QL>EW
p:scholarship	-;LjD
p:schon	@MDZW
p:school	P:7Ba
p:schule	CKa<K
p:science	aJ=5Y
p:scout	[K>[>
p:scrap	;OMNe
p:screen	DMI?b
p:sdge	eLD:@
p:se	6>MIf
p:sea	>MBYQ
p:seal	KJa<C
p:season	S=a&C
p:seat	S@aJD
p:second	U3@cA
p:secondaire	]LWK?
p:secondary	FMDDc
p:section	UG+4d
p:secure	?N?Hg
p:security	@MH>c
p:see	C@@Bh
p:seeing	?NCWa
p:seen	3IIXa
p:segundo	aGDDC
p:sehr	<=a7O
p:seit	VEU9N
p:selbstbeteiligung	=JHBg
p:select	>M<?l
p:self	aB8@L
p:sell	3HF3l
p:seller	CMHb?
p:semester	RHWa>
p:semesterbeitrag	TE=ES
p:send	B[K8a
p:senior	QHL@T
p:sent	[V-SJ
p:separate	?LCGe
p:september	=MI?f
p:sera	,B<_W
p:serial	;E^>J
p:serv	aI3@S
p:serve	EOId>
p:server	9KILi
p:service	:2WIZ
p:session	gLD?:
p:set	WW"UN
p:settl	DDW.f
p:settle	NG:F[
p:settlement	ZK?DP
p:seven	2KZJS
p:sewer	gJ>H:
p:sex	=DN;^
p:señora	DNaK@
p:sgd	]NA@L
p:shall	?BnF=
p:shar	O?3Na
p:share	R9/KX
p:she	8I8aZ
p:shed	;KYMX
p:sheet	3G@3t
p:shift	<L:Eo
p:ship	cE:EA
p:shop	F@bGL
p:short	WD.TQ
p:shot	IOY<R
p:should	L>Lj9
p:show	LA(Ep
p:shown	CL:Ad
p:shri	7JMFh
p:shut	+IC]]
p:si	aDa63
p:sich	]8;_;
p:side	<KPNZ
p:sie	K3<@f
p:sig	CKA?h
p:sign	H6Oh>
p:signature	dA-HI
p:signor	4HQaJ
p:silver	9F7[a
p:sim	5E_8X
p:simply	JHIFa
p:since	[>iC4
p:sind	YC2KT
p:singapore	bG<[=
p:single	NaD^>
p:sink	aC;=O
p:siobhan	@L<Ng
p:sir	;aRSR
p:sister	GF3:m
p:sit	DOHHd
p:site	ADj-E
p:siti	HKBBb
p:sitt	ZIa8>
p:situé	ENBKb
p:skiing	BODAf
p:slat	GLN?Z
p:sleep	4H]=P
p:slip	SAN;U
p:slipp	RJQ;U
p:slx	KOeL;
p:smallest	_^H:@
p:smith	@NBIg
p:smoke	<K^P<
p:smt	7J5Fr
p:sn	IOIKa
p:so	GM;S[
p:society	aGGZ;
p:socio	9NJDh
p:sock	7LEeA
p:sofa	3]<Sa
p:software	?M>Jj
p:softwork	IN?Kc
p:soit	SK>WJ
p:sold	+AB_]
p:solde	;G9?i
p:somebody	?OCGa
p:someone	=JAh9
p:someth	/I7gY
p:somme	TF6UQ
p:son	TBSe9
p:sons	2H:Zh
p:soon	@a^>I
p:sooner	CO=h<
p:sorry	OY"7g
p:sort	OI:>a
p:soup	>NJQa
p:souscrit	;LT;S
p:spa	<KaCP
p:special	G@0Ye
p:spectacular	KNY]<
p:speed	=KCZa
p:spend	1F-cZ
p:spent	ELcNC
p:split	^B?BH
p:sport	UJVY>
p:spread	m]8V&
p:spring	YA>PR
p:spätesten	9HCYY
p:squad	hOGD8
p:square	GN<Xa
p:sr	6F2Bq
p:sra	:JLD_
p:st	RY@@R
p:staat	M@ONR
p:stadtwerke	BC=Da
p:staff	4aZHB
p:stage	aG>>L
p:stair	6MZVG
p:stall	dKAG=
p:stamp	KJF1e
p:stand	b7?IH
p:standard	4CY7a
p:start	J9O<Z
p:stata	LGX=M
p:state	IH5?l
p:statement	[L"5m
p:station	0FF]T
p:stationnement	aMXa3
p:statt	LG4YU
p:statu	J:S+a
p:stay	aCV^5
p:steht	5FXG^
p:stellen	ALHGa
p:step	TJ;aB
p:sticker	CLaAD
p:still	m?JS1
p:stoke	DOHLa
p:stop	F;9Y]
p:stopp	aDD0T
p:storage	[_U76
p:store	TFT4O
p:storytime	EOBaA
p:straight	:JE?i
p:strand	CMaFC
p:strata	eDF@?
p:street	?DWQR
p:strike	aK?II
p:strom	DNd?>
p:student	iCCIE
p:studio	_L9CQ
p:su	H:JaO
p:sua	IES9W
p:sub	WFaE<
p:subject	XIM/c
p:submitt	TL:UO
p:subs	YKY6J
p:subscription	p?['4
p:succeed	?N[LT
p:successful	9OBEk
p:such	DK=Be
p:suit	AA=Xa
p:suite	d]?=<
p:sum	R>EIU
p:summary	7F=Er
p:summe	]D;CO
p:summer	_B_V9
p:summon	SN@_B
p:sun	=H9Zc
p:sunday	OG1PY
p:super	<GCLj
p:supper	HMHAa
p:supplement	CNLMa
p:supply	UI>=]
p:support	YL[>A
p:sur	L>D>a
p:surcharge	aNCKC
p:sure	EK=ZU
p:surf	>J;Hi
p:surgery	XH6,a
p:survey	8I1Ne
p:surveyor	UKF@U
p:susan	DLJLb
p:suspend	UL=aF
p:svwz	9F9Am
p:swap	<MDU_
p:swim	DJT@[
p:swimmer	_NYN:
p:swing	?OF_G
p:switch	8A@Rj
p:sydney	?F<Ya
p:system	HIG;d
p:szymanski	JLAMa
p:séjour	>L[XB
p:t	/STK[
p:tab	bJ:9K
p:table	b@,CP
p:tacitement	:Mg@;
p:tag	1;_.^
p:tage	CJAHa
p:take	T51VU
p:taken	ACdMK
p:taking	;Ka?I
p:talk	;J2Yl
p:tamil	EOBaA
p:tan	8E.>r
p:tandartspraktijk	FLAIb
p:tank	FHeT6
p:tanner's	AKBNe
p:tanvi	W:a:A
p:tap	;C7>j
p:tard	9CA6n
p:tare	>FSCU
p:tariff	NG46i
p:tarjeta	=J9T_
p:tax	]:8;Z
p:taxe	aG>BM
p:taxed	7NHFl
p:taxpayer	@MBKg
p:tb	@JMF_
p:tds	5DGDk
p:te	i@6<G
p:tea	@J9=k
p:teacher	;J?]Q
p:team	NFO7W
p:television	CNEJc
p:tell	XG@WQ
p:temporary	DLfH;
p:ten	a7a@7
p:tenancy	FDa?K
p:tenant	6@mRD
p:term	a5Y?C
p:termination	=FQEX
p:terrace	EMW>W
p:terug	-D?=r
p:test	3@a_A
p:th	[[Md,
p:than	JVM>Y
p:thandeka	[NbI8
p:thandi	AN?Hh
p:thank	/Q:Hn
p:that	CE;_Z
p:that's	S@<"p
p:their	2Z]]9
p:then	-CD5r
p:there	9A/Mt
p:thereafter	>LBIc
p:therm	FNGGa
p:these	ECaOH
p:thesi	TH@WJ
p:they're	JODIa
p:thing	9MGYa
p:think	5K:Rj
p:thirty	@M@Ne
p:this	M=KMY
p:thistle	=_GFR
p:thornbury	ALC<d
p:three	UUg"<
p:through	,>cWL
p:throw	FN@Cd
p:thru	;LN=a
p:thu	8G7l9
p:thur	<K9]d
p:thursday	aCDNE
p:tick	YM4=a
p:ticket	?:a=X
p:tidwell	cKW@9
p:tiene	NH6<b
p:tijd	6I]?M
p:tile	?MFZP
p:till	k>";[
p:time	MSZS>
p:tin	UHM3W
p:title	7B01x
p:titre	>KXWH
p:titulaire	IJaHA
p:titular	3GY8W
p:tobia	KNaKA
p:today	W<>LY
p:todmire	=KEGf
p:together	NJ64h
p:told	J[=SU
p:toll	[PB=K
p:tomato	FNFDa
p:ton	DG?@b
p:too	@X:ZS
p:took	4JY>Y
p:top	H:SOR
p:tot	LE;;a
p:total	ag":G
p:touch	JHR=X
p:tour	VI:a?
p:tourer	IMfK:
p:tout	BK=Cc
p:toward	IH:7a
p:towing	DH=Ad
p:town	7H4?v
p:trader	KN:If
p:traffic	EOJ=f
p:traiga	6I?Sb
p:train	:ABS_
p:tramitado	AL;Ee
p:tran	FOGIc
p:transaction	5G28r
p:transfer	9C;Lj
p:travaux	^GA;L
p:travel	,=oT<
p:treasurer	KJV1X
p:treat	BB'3m
p:treatment	ELGIc
p:tres	SK_I@
p:trial	_XWZ1
p:tried	lHG7>
p:trim	kMHJ5
p:trimestre	jT9=7
p:trip	W5Q.O
p:troi	YD<?R
p:truck	DIi2<
p:trust	]ETc/
p:try	8HV-k
p:ttc	^TAE?
p:tu	KEA4c
p:tue	4J;V[
p:tuesday	QI4aE
p:tuition	VAO8P
p:turn	;CM/g
p:tv	G<GaJ
p:tva	VaFG3
p:twelve	8CSF[
p:twice	*IR@n
p:twin	HJ=SV
p:two	:V_EQ
p:type	%3fS?
p:tyre	aD4;W
p:tyrecredit	lI?M5
p:u	G6?R]
p:uhr	IA*ZV
p:um	XA.SP
p:un	+@SLa
p:una	YI?>N
p:unable	]IfH3
p:uncle	:EG?a
p:und	GN>>a
p:under	8@MLg
p:understand	DF:Cf
p:une	RM;@]
p:union	[Ga?@
p:unit	]WQ(B
p:unles	,G,eW
p:unpaid	[@.%Z
p:uns	QA4UY
p:unser	7H6Eh
p:unsere	AFGId
p:unserer	CI<@f
p:unter	=JBOb
p:unus	;HiH8
p:updat	1H8gX
p:update	;I.Za
p:upi	BKbF@
p:upkeep	]MB=H
p:upper	VMa=C
p:upright	=GZBS
p:ups	DKb_6
p:upstair	[LD=T
p:upto	@MJLc
p:ur	[M=a;
p:urn	HLECb
p:ursina	IMEIc
p:us	MIR(a
p:usage	R>M=U
p:usd	JB<3[
p:use	E>'Es
p:used	C;ROV
p:using	KKW?a
p:usual	XJ6RW
p:uw	:63Gs
p:vacat	DN2Go
p:vacate	BM8[T
p:vaccination	<AHk9
p:vaccine	4C:8x
p:val	DMHEd
p:valable	INCCb
p:vale	ALGDa
p:valid	=BPYQ
p:valley	:K;Fl
p:valu	7MB<o
p:value	D:3aP
p:van	G5FWV
p:vanaf	2LCZX
p:vat	pL"VE
p:vehicl	CMcCA
p:vehicle	;8a2S
p:vente	_O>JH
p:veos	EKGHa
p:vereinskonto	=aCBE
p:verification	JN@Eg
p:verlängerung	CJHIa
p:version	CL8Jk
p:versée	@MLHc
p:vertrag	=JZNL
p:verwarnungsgeld	kH;@7
p:verwerkt	EMCFa
p:very	*C/]Z
p:vet	cMBBG
p:vets	FL@Id
p:vi	VFO3Q
p:vicarage	=I?Bh
p:vice	FNDLc
p:vier	HMBBb
p:view	?KIWR
p:village	VNE?X
p:villanueva	<N=Gk
p:villier	BMDe?
p:vin	=HeG=
p:violation	EMEIa
p:visa	D:PRS
p:visit	<Bc9P
p:visitor	FL^b5
p:visser	GM<Me
p:vivienda	QIB<Y
p:vo	DNFJc
p:vom	B<E?i
p:von	SO7<Z
p:voor	Z7N*O
p:vor	bGX-?
p:vos	6Cgb.
p:voted	CHGMa
p:votre	6EWSX
p:voucher	T?a0E
p:vous	:8SHa
p:vroom	5Ca;O
p:vóór	IMA?b
p:w	4BbEI
p:wage	'@'Xv
p:wait	Z>Q>K
p:waiver	aLKLA
p:walk	?E<cJ
p:want	D9MZO
p:war	=I<Rb
p:ward	;JX4_
p:warehouse	HM^?F
p:warm	>LZ]@
p:warrant	;Ia9K
p:warranty	?Jd@=
p:wartet	<L[?S
p:wasn't	|KN2"
p:wasser	WD5RM
p:watch	@KdBI
p:water	X@/%c
p:wattle	OK_]9
p:way	TFQ5S
p:ways	jLCD9
p:we	S:L_D
p:we'd	RDeJ4
p:we'll	:<??t
p:we're	P=7SY
p:we've	O;O>X
p:wed	PL?cB
p:wedd	TDZQ?
p:wednesday	1KE[Z
p:weds	LN=ZK
p:wee	COJIa
p:week	8a[[D
p:weekend	LI2]R
p:weekly	PC8VR
p:wegen	AEZ6T
p:wei	?F9Ah
p:welcome	CK;Zb
p:well	+BCPe
p:went	]DA4X
p:werden	;G=_T
p:were	Z]Q'F
p:wharf	@NMN^
p:what	TY<&_
p:what's	QJL.b
p:when	C8M1e
p:whether	FM9?k
p:which	a@ZC?
p:while	2@94n
p:whitby	=H:?k
p:white	EJbGA
p:who	/ECXd
p:whole	AC+Jn
p:whom	GN>Oe
p:why	AL55n
p:wick	]OM7a
p:wie	9G>Qg
p:wieder	:LWVJ
p:wife	IN?Ic
p:wij	IG;Q[
p:will	-PHoK
p:wilt	>J^:M
p:window	cCPAC
p:windscreen	:L]:X
p:winifr	;KDDk
p:winner	8MEJj
p:winter	PA2,p
p:wir	@OSZL
p:wird	P<G_@
p:wish	>KT6_
p:wit	CBI@^
p:with	8SRNY
p:withdrawal	7I9Pf
p:withdrawn	*L<;{
p:within	E@L^P
p:without	P=>SW
p:wochen	@MCCd
p:wohnung	FLD?c
p:won	:H5Lk
p:won't	c:KGH
p:word	5J@fD
p:work	F:?Nd
p:worker	4EW=d
p:world	AK@WR
p:worry	GNB@c
p:worth	3K]UJ
p:would	?=LbJ
p:writ	<IR?W
p:write	QH87a
p:written	FJa.P
p:wrong	6FBLj
p:wrote	aMN=E
p:wunsch	?HACc
p:wurde	>B21q
p:www	DKGDa
p:x	eNG(I
p:xx	LGQ@V
p:y	Q59JY
p:ya	QDa=J
p:yard	INFKa
p:year	JE~M%
p:year's	fEa['
p:yearly	bIU4?
p:yes	UF30Z
p:yet	aDY7@
p:yilmaz	DNeF=
p:you'll	?4)Jp
p:you're	M2YGP
p:you've	@WiR8
p:your	?V^_?
p:yourself	BF@cD
p:yr	L@?;a
p:yusuf	XMeD8
p:zahlen	N?9XT
p:zahlung	;I=<m
p:zara	>N[CT
p:zero	bL9<K
p:ziehen	>]EBR
p:zone	a:a5:
p:zoo	[A^D>
p:zu	[/>BW
p:zum	RYSS6
p:zur	CI-;o
p:zusätzliche	DLKOa
p:zwei	@MYGT
p:{x}	;?WdP
p:¤	~Y*%F
p:à	mDN?9
p:è	PGX<K
p:échéance	DJk80
p:été	[E2TK
p:über	Z;R4I
p:übergeben	=NGEe
p:⏎	;BPSh
s:! #	V^:XB
s:! biscuit's	HN=Fg
s:! book	BLGEa
s:! by	]G>?O
s:! can	BMZ?S
s:! day	<GR;[
s:! for	aIEEG
s:! it	GJ59e
s:! last	KD*Ya
s:! saving	@E:Dg
s:! we're	aLFb5
s:! your	9IV=[
s:! {x}	IN:Lh
s:! ⏎	8G>ZU
s:# #	Q@SCU
s:# .	Z2Q2U
s:# :	M7Jh<
s:# ;	?AFAh
s:# a	O?-5c
s:# aan	;LMOe
s:# after	dA@V<
s:# ahead	?FWPU
s:# all	NGF<Y
s:# am	K[a7<
s:# ams	ENDFf
s:# and	T:K]F
s:# ante	JJF@Z
s:# any	:H<Ih
s:# appointment	CKD?h
s:# apr	@M<Li
s:# are	hG><C
s:# arriv	?KLJa
s:# arrival	BI:Ai
s:# arrive	IL7Gi
s:# asked	4OLHl
s:# assessment	BNLNb
s:# at	eE+:R
s:# au	KK=CZ
s:# auf	MI1>e
s:# auszahlung	9L?Fg
s:# autopay	AaIKA
s:# ave	SGS:N
s:# b	Z@;B[
s:# back	RJ<9V
s:# band	ENAMb
s:# bank	XG<<T
s:# be	^^G1C
s:# before	SB/YN
s:# betalen	jLLL4
s:# bezahlt	<E?Jg
s:# bill	@D]DM
s:# bis	9G-Zc
s:# bitte	iLF=;
s:# bond	iBGE7
s:# both	hKKK8
s:# bought	<IIHd
s:# bring	gLGO7
s:# by	a3"/X
s:# c	AJS:Y
s:# call	VMA^=
s:# card	;5/:q
s:# cash	lJEX1
s:# change	ALJ@f
s:# charg	U=YEG
s:# charge	l:?I8
s:# check	TK=CV
s:# chhaya	?OEMd
s:# claim	@MOHa
s:# clear	fLKL:
s:# clos	*F7^a
s:# close	aNMIC
s:# code	OE8De
s:# collect	0g@@L
s:# come	X?98V
s:# commenc	2GXGQ
s:# contract	dHJ:D
s:# corolla	CK@Da
s:# cover	=IdJ@
s:# coverage	BKbHA
s:# credit	8?fFM
s:# dagteken	HKEHa
s:# date	WK8JV
s:# dated	4JFKm
s:# day	CGMAc
s:# days	)ba;R
s:# de	+G[R]
s:# deadline	V:>WI
s:# debit	Vc;=0
s:# delinquent	jH?J3
s:# deliver	CJIHb
s:# deposit	BFB@j
s:# des	]M<GH
s:# direct	@XGEP
s:# discount	kK8K8
s:# dl	CI=Cd
s:# dose	:>?aS
s:# down	1K^KS
s:# draft	hFDK9
s:# drive	EM>^J
s:# due	bI0MC
s:# e	>JLNd
s:# each	a=8;Q
s:# effective	9H8Kq
s:# en	RA@BT
s:# ending	0BgIB
s:# ends	ELrE.
s:# et	>LE[P
s:# exp	?HnB1
s:# expect	hH?F=
s:# expir	LD]@D
s:# expiration	DKeI<
s:# expiry	<HjG;
s:# fall	aNKL@
s:# fecha	U@:<U
s:# fee	SF><T
s:# fees	hMHK8
s:# file	BI?^I
s:# final	nDaI*
s:# fine	BNKHa
s:# finish	CNaCC
s:# first	Za7AB
s:# fixed	=MXIO
s:# floor	@JFaH
s:# for	G;BbM
s:# free	KF1@j
s:# freiburg	EIAEa
s:# friday	@NGIb
s:# from	F=;:k
s:# full	eL=GB
s:# fund	OFY@F
s:# fällig	OF;;a
s:# für	AK@Ii
s:# gas	HN@Ma
s:# gift	:IIIh
s:# given	CMD@h
s:# go	Xa46D
s:# goes	EJ7Bc
s:# good	0C[CR
s:# guarantee	CMiJ7
s:# gültig	HJbK@
s:# h	=KBDn
s:# half	d@@<E
s:# has	[KP:I
s:# have	RM<;e
s:# head	cF68P
s:# holiday	EN>Mf
s:# house	gL@I:
s:# i	L@IA^
s:# i'd	eOKD<
s:# if	^E7JI
s:# in	K=DJ[
s:# income	>LNMb
s:# instalment	P9EFU
s:# interest	XG=GP
s:# invoice	aICJC
s:# ip	CLMOa
s:# is	S@R3R
s:# issu	EI5Kl
s:# issue	8LBMo
s:# ist	aD;AF
s:# it	cDK&N
s:# it'll	U^IH9
s:# it's	cM?FG
s:# jeweil	bKDL>
s:# jusqu'au	eJ<?E
s:# kindly	oEC96
s:# last	U<N7P
s:# late	CJMNa
s:# later	MK89[
s:# le	X?D=O
s:# lease	BJBKa
s:# leav	aJHLB
s:# leave	a<ADO
s:# left	3DdZ@
s:# lodg	OIC?[
s:# m	><VVM
s:# march	AMFLf
s:# maturity	VHcB9
s:# member	hL@F8
s:# minimum	QNbN<
s:# mise	BMBHe
s:# miss	TF<CT
s:# model	MO;Nh
s:# money	gND@=
s:# month	KbY=@
s:# move	CNCId
s:# mr	?NJKd
s:# mrs	FL@If
s:# must	fK98M
s:# nanganallur	FLGHa
s:# nd	FF@Ga
s:# need	_M@<R
s:# net	P>>;W
s:# new	iDBE<
s:# next	=V&.i
s:# no	@7H1j
s:# not	TID3X
s:# notice	;J2?n
s:# nur	DN?Hb
s:# o	AM=Ge
s:# off	J?"3}
s:# offer	BK?Fd
s:# on	R9SKL
s:# online	DNJ@a
s:# only	CK:Ef
s:# op	KH=JY
s:# open	SK8B[
s:# or	P^Md)
s:# order	O[:AO
s:# our	bKHJD
s:# out	gR3F:
s:# outstand	YLE@R
s:# owed	cLJI@
s:# p	MGX@J
s:# paid	L=H=a
s:# part	V5:@Q
s:# parte	<MFJe
s:# pass	=ISHY
s:# past	iJ=F;
s:# pay	nI,7=
s:# payable	_<58L
s:# payment	Ij;7M
s:# per	EBU>U
s:# period	,EjDA
s:# periodo	=L9In
s:# person	>JDEh
s:# plan	5?[?b
s:# please	jERR"
s:# pls	gNK;<
s:# policy	4H]EL
s:# postmark	dJGG=
s:# premium	CJ;:d
s:# price	=K@Me
s:# print	@NGJh
s:# prélèvement	RaMN>
s:# put	QJ:b7
s:# quarter	bCCJC
s:# que	@MH@d
s:# r	o8H?8
s:# rata	cLFF?
s:# rate	q>_F%
s:# rd	eNLM=
s:# reach	BI;>i
s:# read	ALBJk
s:# ready	6^IJZ
s:# receipt	9LDaJ
s:# registration	aH_I7
s:# renewal	@M_MF
s:# rent	9C[La
s:# return	WI4.k
s:# review	@KD@d
s:# rise	=JEHe
s:# road	8Ia>J
s:# room	ANEk6
s:# row	GK<If
s:# rs	cLJM=
s:# s	GF9Bc
s:# sat	<H@XT
s:# saving	HJ<Lg
s:# schedul	U2@GW
s:# seat	9LDLg
s:# send	>MJX]
s:# sent	?NKHc
s:# sera	>a=Aa
s:# settl	aM??^
s:# settle	lJGA4
s:# share	aLCEF
s:# si	ZEA^1
s:# singapore	ANFGf
s:# skip	@N]EJ
s:# skonto	aMEK@
s:# so	MFD9[
s:# special	bH@LL
s:# st	4IQJj
s:# start	YFc@;
s:# statement	@LDKi
s:# statt	BJDHc
s:# step	HMCNa
s:# still	YLZB5
s:# stop	UMaK:
s:# street	QG(bI
s:# sunday	BMI?f
s:# sur	^.>>[
s:# t	<M@Lh
s:# take	^LA@H
s:# taken	J^;CO
s:# tax	9LAGl
s:# tb	=LIOe
s:# teilbetrag	N:BDU
s:# term	K@^8K
s:# that	EIIcB
s:# the	aZ>4D
s:# therefore	EEEGa
s:# they	?@jF4
s:# this	OCW1M
s:# through	0IDIp
s:# till	WK?<Y
s:# to	a;6=V
s:# total	dB;:E
s:# trimestre	M@CGX
s:# uiterste	J=?F[
s:# until	NHa9G
s:# up	8Km<<
s:# update	<JLKf
s:# us	ULB<T
s:# use	9FY5W
s:# v	ALDGc
s:# valid	/BA>h
s:# van	;A;<f
s:# visa	@D>Ei
s:# vom	DMHLd
s:# voucher	QJ<=b
s:# vous	<KCFh
s:# want	aGDEG
s:# was	RK<ES
s:# way	YG<DY
s:# we	m3/+I
s:# we'd	[KB7O
s:# we'll	3m4WR
s:# we've	CNKNa
s:# wednesday	?O>?k
s:# week	NW-8X
s:# when	^968Q
s:# which	a>05U
s:# whole	jMDK7
s:# will	<aa=M
s:# wir	aFKMB
s:# wird	,YaEK
s:# with	4EaUY
s:# withdrawal	pHAM1
s:# work	CMaKB
s:# would	DNFFa
s:# yard	JM6Nh
s:# year	^H6=V
s:# you	O>F9[
s:# you'll	5IYGg
s:# your	WHH&U
s:# zahlbar	_J=;G
s:# zeitraum	INENa
s:# zu	_J7;I
s:# {x}	;SEWZ
s:# ¤	Q/Q2]
s:# à	9C+cP
s:% %	MNaN@
s:% .	BLeG=
s:% added	9JDJh
s:% for	ULC@Q
s:% new	>LeM@
s:% on	PKeD>
s:% until	=MUIQ
s:% you	aO8EQ
s:% your	@KSNV
s:% ⏎	RI;Ce
s:. .	J6k(@
s:. :	KZ=?Y
s:. a	<EiEF
s:. account	mI98H
s:. agm	;KIDe
s:. agreement	BMhJ7
s:. all	VM>>T
s:. am	=J@Ej
s:. amount	a5BDD
s:. and	HBeQ:
s:. annual	EMLAd
s:. any	@MDFc
s:. appreciate	]MD;W
s:. are	RIR,T
s:. arrangement	;OMNe
s:. as	CN;aI
s:. at	QH9YS
s:. avoid	7N=Co
s:. be	Pa,[>
s:. before	RE.XR
s:. begin	0HWBZ
s:. bill	II6G^
s:. bitte	AI<j5
s:. bitten	eIFC<
s:. book	DLQ5[
s:. born	HL?Lf
s:. by	R8aL?
s:. call	WL7:]
s:. can	O@VRH
s:. can't	:IhT3
s:. certificate	GNbD>
s:. check	1D9?q
s:. clean	>JHDb
s:. clear	@OLaH
s:. clos	3H:=q
s:. collect	VJ?^:
s:. come	NFT3S
s:. concert	FME;g
s:. counter	<J>=h
s:. course	MN@Ia
s:. cover	>M[IK
s:. credit	>N_LJ
s:. current	ENdJ<
s:. date	a=E"N
s:. dated	<JE=m
s:. daughter	EI^8K
s:. day	baK<.
s:. de	cH5;E
s:. dem	BLELb
s:. den	MB?@]
s:. deposit	3L?jE
s:. die	TA46^
s:. do	fID?L
s:. dob	JFGHd
s:. done	;E85l
s:. drop	9IFaB
s:. due	[@>*S
s:. el	YJ>AO
s:. elle	<XNCR
s:. en	AL87j
s:. ends	>HiB;
s:. exam	QHB:]
s:. expect	SN?AW
s:. fait	DKBCa
s:. fall	>K^GL
s:. fee	cLCDB
s:. file	LNaK@
s:. final	8FGIh
s:. first	>]H:[
s:. free	@GZ=W
s:. from	]A9>M
s:. geboren	DFACe
s:. geld	PF<HY
s:. given	5JHHf
s:. go	9JZ@P
s:. good	;L?Ge
s:. got	^MW?>
s:. had	:HDJj
s:. half	HMFCc
s:. hand	GMGJa
s:. has	/KXdC
s:. have	?<XbI
s:. het	NJ@Ba
s:. hold	_N@Z;
s:. i	aD52N
s:. in	ZHT@M
s:. instalment	L?FI[
s:. insurer	;KgK>
s:. is	eQ9"P
s:. issu	GNHJa
s:. ist	4GW[J
s:. it	K>Wa<
s:. jeevan	?OEMd
s:. join	HOJBa
s:. keep	YFf68
s:. la	9Hf:A
s:. landlord	P?=9]
s:. las	FMDBb
s:. last	a>UJ<
s:. le	_?92J
s:. lease	@EEIa
s:. leave	_E=]7
s:. lesson	SF;_D
s:. let	PLT[7
s:. letter	DLGBd
s:. look	SKC9[
s:. mail	DK<:k
s:. make	QCK,W
s:. maturity	5KcBG
s:. may	2IP@b
s:. me	]J7[6
s:. meet	8HG7m
s:. menu	?MHZM
s:. money	mLEA1
s:. month	]L:NR
s:. more	;MAFf
s:. moved	GN@Gb
s:. must	_FbC,
s:. need	dG.>K
s:. needn't	9M@Ch
s:. new	/CY9[
s:. next	Z3I"a
s:. night	?MHaC
s:. no	HL8T_
s:. nomination	@NFLa
s:. not	^I*ZH
s:. notice	;MBCf
s:. now	aJKCI
s:. of	m>=;H
s:. off	eH=?@
s:. offer	JM@Da
s:. office	?MD7j
s:. old	HM6Jl
s:. on	>6L%f
s:. one	mE@C7
s:. only	@M@_R
s:. open	@N:XS
s:. or	QL_<<
s:. order	4a?<M
s:. other	iMEE7
s:. out	BC8aT
s:. owe	eND@;
s:. owed	2HDBo
s:. pay	IE?6a
s:. payment	m>:8:
s:. period	aH0IO
s:. plan	EMaKF
s:. present	?MdBC
s:. promotion	EM:Ig
s:. put	cNDR?
s:. r	=LCJh
s:. race	:IGJg
s:. receiv	8LMNi
s:. replac	CLCHb
s:. result	BNGAb
s:. room	AKg7B
s:. rs	bNKJA
s:. runs	aMZE=
s:. règlement	hICJ8
s:. said	qJ>I/
s:. says	YNOc2
s:. send	KC6_M
s:. service	3HS<]
s:. set	<KBDg
s:. settle	cOF@B
s:. shall	?[@>_
s:. share	O?A@Y
s:. should	3I<Oj
s:. show	DOHEa
s:. sie	_GM*L
s:. sign	:I6Bo
s:. sind	^M>@O
s:. start	QE76]
s:. stay	WN>GY
s:. still	UIL9R
s:. stop	8E^a;
s:. sunday	FK?@b
s:. swap	SDD:Y
s:. take	cK3Y=
s:. tell	HOBe>
s:. th	V_AB>
s:. that	KeN7B
s:. the	kFK=@
s:. them	LMb=>
s:. this	VGD;X
s:. till	>LcG>
s:. time	VIZ8F
s:. to	RB@h:
s:. toward	2KBXa
s:. transfer	bL@;D
s:. trial	AIcJA
s:. two	gKZK5
s:. u	IJ[V:
s:. until	9MEJi
s:. up	kK.3N
s:. upload	7N@cW
s:. upto	PI6F^
s:. us	OL,p2
s:. use	EOGIa
s:. valid	BL6_Z
s:. vertrag	IK0Im
s:. visit	=N_GU
s:. vous	aGR[4
s:. was	9LaDK
s:. we	aXGP;
s:. we'll	Dg4XB
s:. we're	=JGCe
s:. we've	HOA7k
s:. when	bJ=CG
s:. who	NMbB;
s:. will	QCR%V
s:. winter	>MTGX
s:. wird	BA?Df
s:. year	:I==o
s:. you	dANN<
s:. you're	hI:G7
s:. your	M4?I_
s:. zahlen	:KKKg
s:. ¤	SE(IV
s:. ⏎	C=a8Q
s:: #	UR=5Y
s:: %	LG-=h
s:: .	<3dGN
s:: :	2I-6~
s:: a	;HPRU
s:: am	JHlT4
s:: and	'FfVB
s:: are	ANT[:
s:: at	DJ4[V
s:: b	?JHCa
s:: be	CK8k1
s:: bill	=L@Ji
s:: bis	?JdDC
s:: by	Q@P(T
s:: can	[NW@A
s:: cashier	HNJEb
s:: d	;Ge>D
s:: date	[EJ<M
s:: day	>MMCa
s:: days	cDY?0
s:: en	;LHHi
s:: eur	gC<B>
s:: euro	aE=>H
s:: example	@LbJ>
s:: f	FNGMc
s:: fee	UFB=Z
s:: file	DIIKc
s:: first	iF@H>
s:: for	CLAIi
s:: from	bH<GB
s:: glas	EMHKa
s:: hatchback	DKaCB
s:: head	GNEMa
s:: hrs	9F^^@
s:: in	IN=Jc
s:: is	XJ1>Y
s:: j	BJ<>h
s:: k	HO?Me
s:: katz	IKAFa
s:: la	=LaFE
s:: le	aDVa6
s:: left	:B=Ji
s:: m	aJ<a=
s:: month	YBI5T
s:: n	GN?Hd
s:: need	fLAa,
s:: of	K3Th6
s:: off	WM;FP
s:: office	@NDEd
s:: on	T<RYA
s:: order	>b^A8
s:: out	?KOJZ
s:: p	=H]AI
s:: pay	aI<>J
s:: payment	I5:F_
s:: pays	dE>;A
s:: piece	BIGKa
s:: pm	=F_EL
s:: president	EMCKd
s:: r	S[?GG
s:: shall	<E=Ag
s:: smith	FNEKa
s:: studio	?JaGA
s:: su	?I_CG
s:: tax	aM=@H
s:: term	?IX?R
s:: the	fK@BI
s:: to	@CSOU
s:: uhr	EO>Bg
s:: until	>KeY8
s:: up	:K_?I
s:: visit	?JR>[
s:: w	MNAKa
s:: week	<J_CG
s:: with	[K=]@
s:: x	kI?M6
s:: year	QEo@3
s:: you	HI=<a
s:: {x}	Z@f&?
s:: ¤	bd"D@
s:: ⏎	F0XWL
s:; #	FJBCa
s:; by	ZNG^;
s:; is	Ta4AK
s:? by	XJZF8
s:? can	EM:h7
s:? dan	>GYV<
s:? free	EI=ZP
s:? in	9LBSW
s:? it	4IM_M
s:? sie	?M;f<
s:? the	AN=eK
s:? us	5KiH4
s:? you	BKQ?d
s:a #	E9*Td
s:a .	X4PXC
s:a ?	@LNUX
s:a abc	>JYDM
s:a and	QBZ?K
s:a at	YH3-a
s:a before	_J/BW
s:a bill	ZMD=Y
s:a brandt	UI:B[
s:a by	aHNa%
s:a cheque	8OJj7
s:a date	>K:Gk
s:a deal	BLaIA
s:a debit	F<MMc
s:a del	CLACb
s:a fee	cLGX;
s:a for	"GG_Z
s:a from	CEO1i
s:a if	7M>>k
s:a in	7KC^Z
s:a of	@?Zl;
s:a off	]N>GW
s:a on	0AXNV
s:a one	TJ^;D
s:a or	8L[WM
s:a payment	aKNN?
s:a period	bMTC5
s:a plan	eM5]8
s:a so	fOD>>
s:a term	JNfK;
s:a until	4KP<a
s:a up	;IOWX
s:a will	WX:4M
s:a with	UG:[J
s:a without	>M:aD
s:a xx	aXCJ>
s:a year	8Jo:4
s:a you	HNdB>
s:a {x}	;JdE@
s:a ⏎	<?L/h
s:aan .	;LMOe
s:ab ¤	?H9Kh
s:abbiamo la	=J;=g
s:abc {x}	<IjD:
s:abonará del	>KGFc
s:about .	?MAaI
s:about the	@MB>c
s:abrechnung betriebskosten	KNCKb
s:abrechnungszeitraum bis	HM@Hc
s:abrechnungszeitraum {x}	KO@Lc
s:abschlag ¤	DG=H_
s:abschläge #	bKDL>
s:academic #	XE?HL
s:accept your	LMaN@
s:accept {x}	?OD;f
s:accident used	BH;Ae
s:account #	_71=^
s:account :	4F;^Q
s:account a	?NaGK
s:account account	=JHEc
s:account as	;IINh
s:account be	cHa<7
s:account later	PNa<7
s:account on	X^DK;
s:account or	a;CHQ
s:account the	hO-:A
s:account to	SK=ZM
s:account when	<aJLC
s:account your	4aaD<
s:account {x}	U146h
s:account ¤	BAEFa
s:account ⏎	[U=+R
s:acct #	AMGKd
s:ach ¤	7LOOh
s:achebe ⏎	LMI=g
s:activity to	<J>Eg
s:added your	]8<?N
s:added ⏎	ALFKa
s:addres #	aJ8BO
s:addres ⏎	DJ?Cd
s:adeyemi {x}	KMDLa
s:adjust .	LH<Jc
s:admission guilt	aNGGB
s:advance #	YM=GN
s:advice ⏎	:GFLd
s:after :	BM?Ge
s:after on	kJ:C9
s:after wednesday	CMEJc
s:again {x}	ALF5m
s:again ⏎	@ME^H
s:agre the	9HJNi
s:agreement :	LM;Gh
s:agreement agreement	DKDHe
s:agreement dated	JMGNa
s:agreement made	BJ?Hm
s:agreement on	;L_JG
s:agreement terminate	EM=Ne
s:agreement the	CMeI=
s:agreement to	HNdJ<
s:agreement {x}	M?6^J
s:agreement ⏎	UK<E]
s:air ⏎	JNCNa
s:all .	^E07a
s:all :	@OEMc
s:all by	rM=;0
s:all from	=M=Ae
s:all off	@KeG?
s:all seat	bNKM?
s:all ⏎	5K6Dq
s:allow ⏎	9GF^T
s:am #	2E7Sb
s:am .	0DHS^
s:am {x}	^M4;Z
s:am ⏎	/?eV6
s:amount #	UDE*U
s:amount :	H[;+Y
s:amount be	?]ABR
s:amount by	cGD6D
s:amount on	E@GHa
s:amount owe	cLCH@
s:amount paid	2LLLm
s:amount pay	dJIM;
s:amount {x}	@LKOc
s:amount ¤	bJR,B
s:amount ⏎	cADGA
s:an #	9D?Jh
s:an by	[KWO<
s:an is	eMF<A
s:an on	1HR9Y
s:an with	^O7Ba
s:and !	GJ7=k
s:and #	]=G)P
s:and .	8EUP[
s:and :	N^B/T
s:and a	9HNA^
s:and after	cNRM8
s:and again	AMG>h
s:and agreement	:M=Hm
s:and are	ZJ_4E
s:and as	IMDMa
s:and ask	dOIB?
s:and at	OM[_:
s:and back	BMAf?
s:and be	CD4.s
s:and before	<JH/h
s:and bill	fL;H<
s:and by	_F[::
s:and can	LJa;G
s:and card	D]@JP
s:and day	SNAa?
s:and due	lIT54
s:and first	h@CL>
s:and hand	6K>>k
s:and have	RN9=]
s:and in	8L[a>
s:and into	aMFJB
s:and is	_K_?8
s:and it	LF#u4
s:and last	_KaF2
s:and later	lNCD6
s:and like	eMD<>
s:and me	8NJdA
s:and must	aM?IC
s:and not	GODaH
s:and noth	AIEJb
s:and notice	HO@Mc
s:and off	RK:CW
s:and on	A>lV;
s:and one	IK>gA
s:and return	GOKAa
s:and short	TNC?_
s:and should	<N=Ai
s:and show	GOFJa
s:and spent	aIHH?
s:and that	IOcBB
s:and the	=@&Dp
s:and this	WOD^<
s:and to	LIcBH
s:and two	BN9Cl
s:and until	MLq8+
s:and up	aK9<P
s:and us	>NJ^L
s:and you	2aa:H
s:and your	8KP0j
s:and {x}	SHQ?P
s:and ¤	BIAFd
s:and ⏎	P5AbG
s:angebot bis	?I8Af
s:angela ⏎	?KQLW
s:annual :	UJ@ZG
s:annual cover	EKaHB
s:annual for	]MUJ<
s:annual is	@KQaG
s:annual meet	:I?WV
s:annual notice	CNELb
s:annual statement	HJ>Eg
s:annual to	VJC9[
s:annual {x}	ELHKa
s:another .	<HX;Q
s:another on	VK;GU
s:another year	<L:Fh
s:ante {x}	9HFaR
s:any after	0JY7]
s:any between	@NIAd
s:any by	OJ6f6
s:any in	TK4PU
s:any or	;LC9h
s:any to	>OFCd
s:any until	PLU]:
s:any up	eI1CN
s:any you've	@M]TC
s:appointment the	DK@[M
s:approv #	2GACp
s:approv ⏎	XA;UN
s:apr #	<G>Bh
s:apt ⏎	JNALd
s:are !	CM??k
s:are #	aJ>6S
s:are .	g?_#8
s:are at	4LBa_
s:are be	7L@We
s:are by	LKV<V
s:are days	iMAF=
s:are fit	KObL?
s:are follow	ALKNa
s:are for	]D2-Z
s:are from	VI7ZJ
s:are in	[L@EP
s:are on	LCaOE
s:are out	PGV>N
s:are returnable	HOHEa
s:are the	:ISDa
s:are till	VNeH6
s:are to	KBW1V
s:are until	]G<([
s:are up	RMTX=
s:are us	GN9:h
s:are with	9MA?g
s:are your	OL[V8
s:arrangement pay	;OMNe
s:arrear #	e=FG@
s:arriv #	KO9Cj
s:arriv {x}	5HO9e
s:arrive :	AN6Dm
s:arrive échéance	5G_>K
s:as .	BZ:ZL
s:as :	bL:CK
s:as and	[M^J:
s:as as	:ah=-
s:as asked	]I?HQ
s:as like	EbVE9
s:as on	P?SGR
s:as with	X]?MA
s:as {x}	LL=Gh
s:ask a	RK=g3
s:ask the	aFCBE
s:ask to	SLYX0
s:asked by	@NGCd
s:asking to	DN?Da
s:asking ¤	fMNL<
s:assessment #	aMGNC
s:assessment {x}	aL@CJ
s:assessment ⏎	?KKCf
s:assur #	>LSMX
s:at #	W>R%S
s:at %	aIQ@F
s:at .	GB2aS
s:at :	RFf47
s:at a	HO@TZ
s:at addres	BK_@L
s:at am	XIQ4L
s:at and	EODDc
s:at back	?MHZU
s:at bank	UNHa<
s:at branch	ZLDX?
s:at christma	8LIJh
s:at corn	DNIIa
s:at cottage	CN@Lg
s:at counter	eMNY0
s:at desk	KD43g
s:at end	[JT<G
s:at home	RN?LZ
s:at is	MM7Ag
s:at latest	aG=LC
s:at of	JJ[^9
s:at office	5L_WF
s:at old	eMLK;
s:at on	A?P"c
s:at open	SLC;V
s:at pm	TH@XM
s:at post	YL?[E
s:at price	JK:>a
s:at request	>KAFh
s:at shop	ZL>HQ
s:at street	AM>^H
s:at ⏎	eAN.B
s:attend #	ENDCb
s:attend crown	FN=XQ
s:au .	@M?<e
s:au tard	S=JJP
s:auf konto	;E?@i
s:aunt ⏎	]D^A:
s:author with	HLE<d
s:auto ⏎	>GWAP
s:automatic up	:a9IO
s:automatically your	9;<Il
s:autopay for	;WRIU
s:avant {x}	HKD?_
s:avis contravention	CNKMa
s:avise del	=LCe;
s:avon le	EKGFb
s:award bursary	:N^LT
s:award on	cKZJ2
s:b #	_AV0E
s:b .	QK9g8
s:b on	QA;aJ
s:b r	@LLOa
s:b ⏎	1HU?[
s:baby due	8ICR_
s:back .	EN=YR
s:back old	DNHMa
s:back our	AOb<B
s:back the	7GKcH
s:back us	<NAZN
s:back you	HFb:R
s:back your	?D,Qh
s:back {x}	@JZ>Z
s:back ¤	5GaKa
s:back ⏎	BI5=n
s:badge :	[H;GT
s:badge ⏎	GM>Ie
s:baggage #	BIGKa
s:balance #	H*YLW
s:balance :	ZLaM>
s:balance due	YKK?J
s:balance f	@LLOa
s:balance forward	DLKJa
s:balance of	DKIOa
s:balance on	W^DJ>
s:balance pay	cJKL?
s:balance three	AILNa
s:balance your	aJBBH
s:balance ¤	J7Y5U
s:balance ⏎	HF+Au
s:band ⏎	ENAMb
s:bank #	:KC^V
s:bank .	W^@Y7
s:bank account	AMMKa
s:bank be	T;6[J
s:bank by	??=]V
s:bank no	gJED:
s:bank or	c8BHO
s:bank the	>LZMU
s:bank ⏎	7I<<o
s:barcode the	;OJLg
s:based your	KN<Kb
s:bd #	NO:Og
s:be #	?dQ@>
s:be .	IDF5c
s:be :	R?3=a
s:be ;	>LaMA
s:be after	BD_8M
s:be along	ZMI<L
s:be and	1Jq0:
s:be around	RIaM@
s:be as	eMSA:
s:be at	_@[&B
s:be automatically	<>5Gp
s:be away	ABBHc
s:be back	ZL9aB
s:be before	B=SJW
s:be between	GMC>f
s:be by	H,[UM
s:be deduct	5gNO?
s:be for	M0AaS
s:be from	mJA=C
s:be in	a99d9
s:be me	eONDB
s:be no	^MG@H
s:be of	2CV:[
s:be on	TT37^
s:be once	[NbD7
s:be online	LKG9a
s:be our	qMDA1
s:be out	3a4Gc
s:be over	VI<[L
s:be that	>LF=a
s:be the	Q4>VN
s:be through	eE7EA
s:be until	bDO_5
s:be up	ZFWU=
s:be us	[F13V
s:be with	G@^UE
s:be within	aM@Y6
s:be you	,GP9o
s:be your	0>O3l
s:be {x}	CL=Oa
s:be ¤	=c9]>
s:be ⏎	3WSG_
s:beca estudio	CIHJa
s:becom on	aK@MU
s:been .	8=X.Y
s:been a	=NZL^
s:been at	bMT;?
s:been by	RIM5W
s:been for	JFeUD
s:been from	MN@Ma
s:been in	[M@VG
s:been on	bKRB?
s:been out	=O?Mi
s:been since	<K[@K
s:been the	TN=Cb
s:been to	BF;Sd
s:been with	@MDLe
s:been you	VNY?F
s:before .	I@HAa
s:before :	9I;Ai
s:before agm	aJ@SB
s:before and	?NT^?
s:before day	_Na@6
s:before leave	WK]@A
s:before on	UD?TL
s:before pm	bMGY7
s:before start	jNI<7
s:before ¤	YIH?Q
s:before ⏎	LHa=J
s:begin .	[K<a5
s:begin {x}	GK]=H
s:behind ¤	jNLK6
s:bei bis	TE8ES
s:being .	7JPCd
s:being by	FI=@a
s:being for	7MRK_
s:being on	[KcJ8
s:beitrag #	K@LNZ
s:beitrag ¤	T@<IV
s:benefit #	2DEJq
s:benefit ¤	=KKOc
s:berth #	aF7@N
s:besprochen sie	aMNO?
s:beste de	7_O>L
s:beste ⏎	5F*eH
s:bestellen bis	ENDEa
s:betalen m	cMNO<
s:betalplan signe	gJKJ8
s:betrag #	b?IIB
s:betrag am	?VHJU
s:betrag spätesten	GKHGa
s:betriebskosten zeitraum	KNCKb
s:between and	LI42n
s:bien votre	GI?Ha
s:big on	DOF>f
s:bill #	U;<TM
s:bill :	PD%<j
s:bill date	aFAGC
s:bill for	BMBMe
s:bill make	;OJLg
s:bill ready	?NFNa
s:bill rs	bLGDA
s:bill the	aJ@LI
s:bill your	c>1EL
s:bill {x}	a9R7L
s:bill ¤	[M>AI
s:bill ⏎	7H>Xf
s:bird ¤	BMLLb
s:birth {x}	HM7Im
s:bis #	UG:CV
s:bis {x}	7H8Za
s:bis ⏎	=DTAa
s:bite :	aKMN@
s:bite bite	aKMN@
s:bite ⏎	aILLC
s:bitte sie	S>+g;
s:bitte zum	aJ=T6
s:block will	<JKA_
s:blood taken	KNIGa
s:boiler on	S>DMU
s:boiler {x}	HNLaB
s:bolletta .	BM>Lg
s:bond #	7IR[X
s:bond on	<LOXU
s:bond ¤	BMIBd
s:bonfanti il	GJCDa
s:book #	9L]RJ
s:book .	AL:_P
s:book :	>MBJh
s:book for	HN?Id
s:book free	EO<@g
s:book from	DODh9
s:book in	<N9[a
s:book midnight	FLDEb
s:book on	KHR8T
s:book the	VMA0]
s:book {x}	XE2OQ
s:book ⏎	UJ:aC
s:born {x}	CK=?j
s:born ⏎	<F5[U
s:bought ⏎	UHh<4
s:box ¤	@?DLe
s:braai r	EL?Me
s:brac #	=aEKF
s:brackley ⏎	5KOOk
s:branch {x}	KNEKa
s:brandt .	BMKNa
s:bring account	jNBF8
s:bring on	7KC]Q
s:buchen :	5gGG=
s:buchen am	d@HM<
s:bundle ⏎	DLaa4
s:bursary year	+JFKt
s:bursary ¤	=ONOc
s:busines ¤	ALLNc
s:busines ⏎	^G>HJ
s:but do	dNJD=
s:buy pay	@M?Jd
s:by #	^G;@L
s:by .	*JPJg
s:by :	RG77a
s:by ;	TLA4[
s:by ?	9NKAf
s:by am	4JPg;
s:by and	_F?GJ
s:by bank	KH=8e
s:by before	VLA>S
s:by board	<K=7m
s:by by	nMCA1
s:by debit	*a@8X
s:by eve	VMF;Q
s:by in	aLF=K
s:by month	iLBH9
s:by no	eNJ<>
s:by of	YI5CS
s:by on	A5GBk
s:by or	WD:HP
s:by parti	ANDJb
s:by please	<KGEh
s:by pm	aJ2^:
s:by registry	VLK=T
s:by so	7LHGj
s:by term	aKG>M
s:by the	fOK@;
s:by to	cMG@C
s:by transfer	4H=Cm
s:by until	KMK;a
s:by you	aO9b<
s:by your	?K]XA
s:by {x}	TDJ+X
s:by ¤	dCIG@
s:by ⏎	R6*5h
s:c #	dO>8B
s:c date	HOFIb
s:c ⏎	=J<^N
s:cad :	CLIMa
s:caduff .	HKDHa
s:call #	NM^=B
s:call .	=LCCd
s:call before	?N<P^
s:call by	6NGaY
s:call it	aI;>L
s:call the	gJYB2
s:calle #	>NUHR
s:came on	)I>Bx
s:can and	ENn=3
s:can be	9KNUQ
s:can collect	UFE<Z
s:can from	:NGFm
s:can get	bMD>M
s:can have	gMG@9
s:can it	bGCGK
s:can on	6Jd9P
s:can paid	iL9I9
s:can put	7NY]B
s:can seen	BKEBd
s:can send	^NG=G
s:can the	OHI1^
s:can this	7KCaO
s:can until	>M:ZT
s:can used	,@V4a
s:can without	9MSK]
s:can you	7L_BN
s:can your	WF?CV
s:can't them	@MJ?a
s:cancel #	<LME_
s:cancell direct	T:IIa
s:cancell you	>M4=n
s:car ⏎	CF8Ii
s:card #	AVZ7N
s:card :	DHkI4
s:card be	[_LH8
s:card by	2D:]c
s:card card	NO=Nd
s:card file	Ya@J<
s:card is	aI=JL
s:card no	]Oa@=
s:card on	cA>EI
s:card the	X?ZFF
s:card three	?OFOd
s:card to	PM]<Q
s:card until	NNgN:
s:card you	PLdB=
s:card {x}	:EZ8X
s:card ⏎	<LbGM
s:cargará su	WW<CG
s:carol candlelight	DLA=g
s:carry baggage	BIGKa
s:case #	FOLKa
s:cash card	]J?=O
s:cash no	GNIMa
s:cash on	>L=Df
s:cash receipt	DKFGa
s:cease be	=LjC6
s:certificate #	=Hb>G
s:certificate be	=M]Y<
s:certificate in	MNfL9
s:certificate valid	KMdG@
s:certificate your	?HtB0
s:certify the	@LXEX
s:chang #	=K=]X
s:change #	4H?9o
s:change you	aM;TL
s:change your	BM=ZY
s:charg #	Gb?@H
s:charg .	=LMLc
s:charg :	0ID=r
s:charg by	iIOM8
s:charg on	ba<K;
s:charg owing	BHLNa
s:charg the	/E;Gp
s:charg to	@IGMe
s:charg your	2aVAJ
s:charg {x}	Z>:DX
s:charg ¤	hDJO9
s:charg ⏎	a9-ZG
s:charge #	Jb57L
s:charge .	GL>D]
s:charge card	/eEMN
s:charge for	EOECb
s:charge paid	aJFIH
s:charge the	hJEa.
s:charge to	<NfM7
s:charge ¤	h:=BE
s:charge ⏎	VJ:Ca
s:check #	9GFKm
s:check :	NGcG?
s:check are	ALKNa
s:check be	9JBHi
s:check is	BB0aV
s:check on	7_8JV
s:check out	VHT@K
s:check room	BICDg
s:check the	LLH=Z
s:check {x}	dI29X
s:check ¤	]EF?H
s:check ⏎	=H[T?
s:cheque #	?_IGE
s:cheque .	=NDLh
s:cheque {x}	eLDM=
s:chf ⏎	XJ=CQ
s:choir ¤	jLLK7
s:choose new	@HKd;
s:chose pay	eNOO<
s:chp ⏎	AJFFc
s:christma on	>MHYZ
s:circulation {x}	IO@Mc
s:claim #	1D6<}
s:claim .	MOANa
s:claim :	EJO?a
s:claim the	;MCAh
s:claim your	;?NaK
s:claim {x}	FCEBh
s:claim ⏎	GNGGa
s:clas :	7Mg>C
s:class {x}	EOKHb
s:clear #	_J>CQ
s:clear by	sJ<;1
s:clear {x}	;NDLj
s:client #	UM<LV
s:clinic ⏎	AJAaF
s:clos #	QJ55e
s:clos :	8J1]T
s:clos book	uL79+
s:clos for	SF@a?
s:clos on	.JWHW
s:clos the	]L==M
s:clos {x}	9K6ah
s:clos ¤	:LIMg
s:close busines	SEQ?P
s:club the	OL@CW
s:co #	a@U=E
s:coburg #	=OIOf
s:code #	2E(1~
s:code until	LN=Jb
s:code ⏎	SE=H_
s:collect #	O[@LG
s:collect by	;U@[P
s:collect on	aaGD;
s:collect the	@[ICQ
s:collect you	9F>^U
s:collection for	;ACHh
s:com #	aL?9H
s:come .	KNDFb
s:come a	7H[ZC
s:come an	<IRAU
s:come by	PJI?W
s:come for	aHBVB
s:come its	3Ea8H
s:come of	Oe;F:
s:come on	R<M1T
s:come see	EOFLa
s:come the	EBg-I
s:come thursday	aK<=I
s:come to	SM[?H
s:come you	fNDG:
s:come your	aD3?J
s:come {x}	QL?YL
s:commenc {x}	>LnL3
s:company the	=LAFg
s:compensation #	5LDFl
s:complémentaire ⏎	5HJLl
s:con #	eKIN<
s:concert the	BKL8i
s:confirm the	<MKGb
s:confirm ⏎	9B@Ik
s:connection is	aJ>LE
s:consent the	?I><i
s:contract #	:JhH:
s:contract :	FLgM9
s:contract date	=FaGD
s:contract for	>MhH:
s:contract it	AMgK9
s:contract the	CK=Ke
s:contract to	^N5^E
s:contract your	@LoK1
s:contract {x}	KO7Lj
s:contrat n	CM3Km
s:contribution #	_aCE/
s:contribution ¤	SF>JV
s:convenu réglez	dMLN<
s:convenu vous	:LLMf
s:copy the	@OF;h
s:copy your	FNV_=
s:corner ⏎	IKFCb
s:cost #	U<K6Q
s:cost .	Z>>ZG
s:cost this	<aJLC
s:cost ¤	5^ILa
s:cotisation #	oHII1
s:could be	GMAHc
s:could have	CMH?c
s:could it	eN=>I
s:could on	9LELh
s:council #	kGBL:
s:count receiv	YLKZ:
s:coupon that	fOIH:
s:course on	FNCIa
s:course physiotherapy	@LH<h
s:course {x}	]N@HF
s:court its	<NLKf
s:court ⏎	?IRCY
s:cover #	D^bN8
s:cover :	?Gd;A
s:cover at	>MLKY
s:cover frame	IMfK:
s:cover out	ANDMa
s:cover the	aMYF:
s:cover to	:MhA<
s:cover was	GO<Md
s:cover your	3HbEI
s:coverage :	=G]FH
s:cr #	;II<f
s:credit #	E=8Dj
s:credit .	]IVF>
s:credit of	IOELa
s:credit on	RJ:MW
s:credit the	hOED:
s:credit you	ALEHd
s:credit your	3ACHq
s:credit ¤	@E[HY
s:credit ⏎	@J@Jg
s:crouch mrs	JL>Ld
s:cs date	?LCIh
s:cs ⏎	@KBDj
s:current :	?ITLV
s:current due	gLON9
s:current statement	HKEMa
s:customer #	aLa?;
s:customer .	_N<LF
s:customer :	AM;Kh
s:customer for	AOMOa
s:cut and	_J7:c
s:cut for	CLGEa
s:cut on	DK=Ic
s:d #	AKL:_
s:d b	AJ)Au
s:d pringle	IL@Ld
s:d ⏎	7EM?a
s:d'expiration de	?HIFa
s:da entro	]I;?P
s:dagteken ⏎	HOHKa
s:dal al	BMaIB
s:das #	F]1?Q
s:das am	;IaHD
s:das von	6LLNi
s:das wird	=ECJi
s:data :	GL@Ib
s:data of	FE>E_
s:date #	J<_6H
s:date .	XI<HQ
s:date :	V?R)Q
s:date amount	3IJLo
s:date birth	BK7Fx
s:date charg	DDMNa
s:date commencement	CL5Jj
s:date de	bKCJ@
s:date debit	CFLLa
s:date detail	AJLKb
s:date due	aFCG@
s:date examination	FNDGd
s:date expiration	<HYEL
s:date expiry	5D|B&
s:date fine	aNJL@
s:date hire	FNCLd
s:date issue	aA5;[
s:date maturity	7KXFP
s:date notice	LOCMa
s:date offence	ANEMe
s:date on	>NALh
s:date page	aFCG@
s:date paid	dLB;A
s:date payment	cC@GD
s:date registration	<M3Lp
s:date service	@M9Jq
s:date statement	BNJLb
s:date the	YJ>ZC
s:date this	HKaBC
s:date time	?LCBe
s:date to	<J:@k
s:date your	9K>@m
s:date {x}	a@a:?
s:date ⏎	kNSN2
s:dated .	UJ;@^
s:dated amount	;MLOg
s:dated for	bNNU8
s:dated of	GLAKd
s:datum toelat	FLBDb
s:dauerauftrag .	aJJGD
s:day .	7J3<s
s:day :	?L3Cr
s:day a	AM;dG
s:day day	AGF;f
s:day fri	GLL=e
s:day payment	JD>A]
s:day saturday	FOJ<e
s:day school	ENEKb
s:day the	^@D/V
s:day to	YM>BT
s:day travel	>KaGG
s:day us	6INPZ
s:day we	?OHaF
s:day which	HL<]J
s:day {x}	6I>U^
s:day ⏎	KCEDa
s:days #	5JYI[
s:days .	AHe8D
s:days :	bNbL7
s:days grace	cIFB5
s:days it	?NKJb
s:days out	aL6HL
s:days pay	aMC]1
s:days so	cMHM=
s:days that	eJM?;
s:days the	1K]@X
s:days this	hLCI9
s:days to	eOKN?
s:days you	SLSU;
s:days your	KK<aP
s:days {x}	bG,;R
s:dc aeaf	oMIM0
s:de #	VA=ZE
s:de ?	EH@TV
s:de anos	>EeC=
s:de avant	NL6SQ
s:de calle	>M^GG
s:de concedida	CIHJa
s:de de	5H9^[
s:de del	ZI]H;
s:de est	9IVUM
s:de faire	dKGC@
s:de le	aHa59
s:de n	AKU<Y
s:de op	9IaAN
s:de part	aMELB
s:de sr	CL@Ka
s:de van	C<QeA
s:de ¤	NI"-_
s:de ⏎	AW<"f
s:deal from	INEIa
s:deal on	DLbMB
s:dear and	<GF_J
s:dear bill	AOMOa
s:dear of	=MT?a
s:dear parfitt	LL=Mf
s:dear the	>L<Ch
s:dear vashti	fEHI:
s:dear your	6FoH7
s:dear ⏎	(F=Ug
s:debit #	LfII9
s:debit :	XVGa;
s:debit runs	5aRCF
s:debit the	]dFI4
s:debit we	>XMLQ
s:debit your	OdD@>
s:debit ¤	V>GHR
s:debit ⏎	-mY82
s:december ⏎	CJX<U
s:deduct your	[kDL.
s:deduction amount	lHMN4
s:deduction the	KM<;_
s:del #	cJID@
s:del .	1F4Td
s:del :	a<;>I
s:del al	RG.aI
s:deliver your	FJJDb
s:delivery #	DKCNa
s:den .	MF>=^
s:den am	?aFHG
s:den bis	FBd=C
s:den ihrer	KL=Jc
s:deposit #	U?JZG
s:deposit :	JF1:h
s:deposit be	=GE>g
s:deposit the	eNED>
s:deposit {x}	>MA^L
s:deposit ¤	X?82S
s:deposit ⏎	dKBEA
s:der am	YV<b7
s:der bis	VI@?T
s:der ist	hH?E8
s:der kommt	<B85m
s:der vom	AL8Bg
s:der von	cJFIA
s:der wird	/aGIL
s:der wurde	:F83m
s:dermot lovely	JOIe;
s:des de	DGDAa
s:des du	KNEJa
s:des le	=LEAg
s:des ⏎	FJ>Ce
s:detail in	CLDGe
s:device #	BLaOB
s:di ferri	dBHG>
s:die #	@>DIj
s:die :	EGD9a
s:die am	A>6Ta
s:die ihre	INeK=
s:die ist	UD_;@
s:die vom	GM;Gi
s:die wurde	CMHOa
s:die über	?OLNb
s:diese bis	SJ:[J
s:difference #	QJB@U
s:direct .	U>AD]
s:direct :	=RLGV
s:direct by	AFGaL
s:direct from	M@MM]
s:direct of	7=IKn
s:direct on	5T@YV
s:direct ⏎	L^^J5
s:dividend #	9OKFi
s:do .	GL?aU
s:do before	PL8a6
s:do by	cL=F;
s:do have	6N>@j
s:do three	BNGJd
s:dob ⏎	<@L8f
s:doc .	CNEKd
s:document #	ANKOa
s:document :	AJ7^T
s:domain expir	<Fa@C
s:don't it	<Ma=G
s:don't the	9NEZ]
s:don't to	=G:;i
s:done the	4JfCC
s:door #	;LQ<b
s:door .	cMNO<
s:door the	DOEKb
s:dose :	?L=d>
s:down #	bNG:D
s:down the	dIM==
s:dr .	>C=<g
s:dr retir	IL@Ib
s:draft {x}	BNLOa
s:draw on	9MCaQ
s:drei bekommen	;MMMe
s:drei überweisen	dMNN<
s:drop your	@KYJM
s:du :	>aYAF
s:du soit	cLAF@
s:du ⏎	aEV6>
s:due #	^N-LC
s:due .	P>;9_
s:due :	l:#e*
s:due be	8H59q
s:due by	?NMG^
s:due later	DMa:T
s:due of	/J@?t
s:due receipt	lMF97
s:due renewal	8F]<K
s:due rs	lNMD5
s:due you	8C72r
s:due your	2@4Ok
s:due {x}	37Jca
s:due ¤	JaA/R
s:due ⏎	V;;1R
s:dû la	aLINA
s:dürfen die	aMNO?
s:e .	WA0;Z
s:e by	VMCa:
s:e until	5GVJa
s:e ⏎	CJF=d
s:each .	QER;S
s:each on	?HDGc
s:each the	YZ<BG
s:each these	aFHMB
s:each ⏎	]V=BH
s:ee ee	>G@?h
s:eerste :	AKBCf
s:effective :	2FDBi
s:effective to	MNlL4
s:effective ⏎	DEh;:
s:eight from	HLHIa
s:ein #	QMZH>
s:ein von	a@EHE
s:ein ⏎	EKGFc
s:eingang kündigung	KL=Jc
s:einspruch bis	DLCb>
s:el .	VI1:a
s:el ante	VL?7U
s:el de	6AT<^
s:el del	P:>aC
s:el se	Fa7AV
s:el y	TL3?^
s:el ⏎	UAY/J
s:electoral :	HKBBf
s:employee :	JNAMd
s:employment ⏎	=HaDK
s:en :	La6a@
s:en cuenta	VW:6N
s:en el	7B6:n
s:en le	UJ>AS
s:enclos and	@OFe=
s:enclos so	aOKJ>
s:end :	4F_EG
s:end january	fOCK;
s:end the	aJ6CV
s:end your	DMeO;
s:end {x}	7LoA5
s:end ⏎	aAg:/
s:endet am	XEN<M
s:ending is	GMfN<
s:ending on	VT2HM
s:ending paid	BHLNa
s:ending will	>SUOR
s:ending ⏎	]J_H?
s:ends #	4Jd9F
s:ends the	O@XCL
s:ends {x}	_A=<M
s:ends ⏎	a:aB?
s:energy ⏎	BNFJa
s:enough the	AN@Id
s:entre {x}	@L?ZQ
s:entro {x}	UG89^
s:es .	8J=Na
s:es bis	3GLYR
s:est .	1H;9r
s:est au	>LAFd
s:est jusqu'au	FLdE<
s:est pour	FNHFa
s:estimat :	@JU=Y
s:estimat voucher	cLGF=
s:están en	>MMMb
s:et ⏎	@L=Jj
s:eur .	aF?AF
s:eur am	<LFGd
s:eur die	VH>JO
s:eur wir	F?IJa
s:eur ⏎	aE6:K
s:euro wir	XZHF>
s:euro ⏎	JD6O]
s:even with	LMJ;g
s:every .	BMB?d
s:every from	HODKd
s:every you	]MA:N
s:everyone's in	aOGFF
s:example register	JLT>W
s:exces #	GI;J_
s:expect be	EOHGa
s:expect in	<MDCd
s:expir :	?MIKZ
s:expir of	HNcO=
s:expir the	1KaCH
s:expir {x}	GN9Mf
s:expir ⏎	SJ[@G
s:expiration :	?FgE;
s:expiration d'expiration	?HIFa
s:expiry :	9Ec@A
s:expiry {x}	<F2El
s:expres out	FKGHa
s:f #	7GGJk
s:f :	bJaD9
s:f ⏎	DKCJa
s:factura #	:I?Dj
s:facture le	BKHGa
s:factuur #	>GBGf
s:fahrzeug kombi	B@R<U
s:fall be	fNYI5
s:fall on	eGU><
s:familie #	?JXDO
s:familie ⏎	@J?Jf
s:family #	BMG@g
s:family ⏎	UC>5Y
s:farm monthly	BLMOa
s:fecha cargo	UX>;I
s:fecha emisión	@FB@b
s:fecha la	:MDHi
s:fecha nacimiento	?J?;l
s:fee #	O9J.Z
s:fee .	aI7GN
s:fee be	bJ9Y7
s:fee clos	bLFK?
s:fee due	LKK=Y
s:fee of	iJBI9
s:fee the	@L@Dc
s:fee you	@HDAf
s:fee ⏎	_A:BI
s:fees #	jJGF8
s:fees mila	aJLM?
s:fees payable	_NLM@
s:fees the	E]=<N
s:fest wir	AIMNa
s:fiesta register	JN>Me
s:file #	UNE=P
s:file return	7KDUX
s:fill the	COHi:
s:final for	gI@Z3
s:final is	caXG.
s:final on	WB8CV
s:final ⏎	BLGJc
s:finanzreport .	EKDLa
s:fine #	UF<AP
s:fine ¤	hOGK:
s:finish on	;NSDU
s:finish the	aHZD@
s:finish {x}	aa4H>
s:fire on	AJ8@j
s:first #	b^8G9
s:first :	f<@=@
s:first at	U[53P
s:first certificate	AIb?@
s:first course	CMELb
s:first expect	1HJaN
s:first free	A?TCW
s:first given	GLIAa
s:first in	BID;h
s:first is	HI?Da
s:first of	X:F;T
s:first on	_TH8I
s:first to	>NKMd
s:first with	@HBEe
s:first {x}	^UC/M
s:fitt #	;MG>g
s:fitt ⏎	CM@XU
s:five .	QKdB9
s:five and	?NQa>
s:fix up	dNEAB
s:fixed ends	MNbL>
s:fixed of	@MLMY
s:fixed on	FKdN=
s:flat #	ALCGg
s:flat until	?KH_I
s:flat you	WGC5X
s:flat your	EMaKC
s:flight #	BJC>h
s:flight to	EMGEd
s:for !	ACDHi
s:for #	=7aFT
s:for .	I=MD[
s:for :	iW3R9
s:for ?	<GWQI
s:for after	BMBJb
s:for and	dE9W>
s:for before	^M<_;
s:for book	<N^b6
s:for born	INJIa
s:for by	=B/Cl
s:for christma	aMJIA
s:for council	=MX?Z
s:for damage	?KBaW
s:for days	?IH6b
s:for due	SL<UK
s:for favourite	>GIA^
s:for final	=_HLF
s:for first	RT6ZI
s:for fixed	JNdK<
s:for flat	YGVa9
s:for free	@J;Ih
s:for fridge	EIX]=
s:for from	?EH@a
s:for gift	<L@Ai
s:for half	eG?C=
s:for house	9IUFU
s:for in	cNF^8
s:for is	gBEM>
s:for late	PMeE>
s:for leave	KOFJa
s:for loft	FM=De
s:for made	?ODJd
s:for month	=9k+N
s:for new	4G2cL
s:for notice	FM8Ij
s:for of	cGK?@
s:for period	5GOCa
s:for price	@K2Bp
s:for rent	BOHOb
s:for review	NM:g3
s:for roof	kMKN7
s:for runs	_H=EQ
s:for school	XKkC/
s:for season	6J_[?
s:for service	AM:?n
s:for so	DJCDe
s:for spring	aBGDD
s:for tax	8MAFj
s:for term	>KK[K
s:for that	CI?SX
s:for the	YG/YP
s:for time	;MaCS
s:for to	SD<UR
s:for until	UEW[9
s:for up	6KL:b
s:for week	aJ_?7
s:for who	5I><m
s:for winter	@L@Jd
s:for year	>;bDJ
s:for you	=NdGA
s:for {x}	1D)Ua
s:for ¤	^E<=M
s:for ⏎	Y84ZG
s:force to	AMeE>
s:ford first	JN>Me
s:forecast you	CM>Fc
s:forgiven the	@MKKa
s:form #	<L:Te
s:form interest	WNF=N
s:form the	8KFYN
s:form to	FNLc:
s:fr #	>LDJe
s:frai #	7NJIj
s:frau caduff	HKDHa
s:frau ⏎	0CP=_
s:free charge	>HJXS
s:free for	EMJFe
s:free gb	9Ho<3
s:free is	6Z_G?
s:free of	3HZ@S
s:free on	BHQ7Z
s:free the	<MA8k
s:free until	;JbCG
s:free week	KN?Jb
s:free with	7=K:c
s:free you	^LE@G
s:free {x}	@N_Y@
s:free ⏎	DK/Ap
s:fri .	=KINa
s:fri mon	GIG>g
s:friday .	8JA>l
s:friday monday	HMHEa
s:friend the	9BZ@L
s:from #	;>fJI
s:from .	aBEGF
s:from :	dBD5H
s:from account	hR;E6
s:from am	6H<Hk
s:from and	;Jb=M
s:from bank	IeHE>
s:from by	ZDKZ?
s:from card	dL2HC
s:from date	7J]IN
s:from finish	ANAHe
s:from is	aLeB/
s:from on	p<'6?
s:from pm	@M<UY
s:from through	=IPDX
s:from till	AK5Mm
s:from until	/GHXX
s:from up	]M_B;
s:from {x}	<LN6b
s:from ¤	?MIId
s:from ⏎	X<c&?
s:frozen ⏎	aM<EI
s:full #	IMG=a
s:full :	?L?Fe
s:full by	I:D[T
s:full must	iNFF9
s:full {x}	bNLL@
s:full ⏎	;LXHQ
s:fund #	aCFDB
s:fund :	b@:LD
s:fund arrive	DJ;Fa
s:fälligkeit müll	aIJI@
s:für :	bKDL>
s:für jahr	fAGI9
s:für setzen	aFKMB
s:galette rois	FNJGa
s:garage #	aGELC
s:gas check	KM;If
s:gas {x}	KOCNa
s:gas ⏎	IMJFa
s:gave is	ALfL:
s:gave {x}	KO?Jc
s:geb {x}	FMEEf
s:general ⏎	BIK9c
s:gesamt ¤	fGIK<
s:get #	PD7=_
s:get by	WI58a
s:get free	GL9Ge
s:get from	TL>KQ
s:get on	[K^K<
s:get to	_K<NB
s:get us	VOFT<
s:get ¤	PNI<Y
s:gets on	j<<@>
s:gets the	dK@==
s:give back	VL@GR
s:give from	CLJCb
s:give the	:NQRV
s:give until	gN9?E
s:give ¤	JL@E]
s:go into	?LMLd
s:go on	R6O+U
s:go the	dE89H
s:go to	4H7Lo
s:go your	CZA@X
s:go {x}	bOMM?
s:goes by	GD@Fa
s:goes on	TBR7N
s:goes the	YJ95_
s:goes to	7EP3i
s:goes until	:NVEU
s:goes your	6E9Go
s:good #	:M7Gl
s:good .	=KS;a
s:good are	WN@?]
s:good one	DNaKI
s:good to	?ES@U
s:good {x}	NIa7L
s:got on	2LJLn
s:grant :	aMEND
s:grant the	FLqJ/
s:grant to	1Lc<S
s:grant we	YF8JN
s:grant you	AMiG8
s:green #	HMbK?
s:green ⏎	KIb7=
s:grundabgabenbescheid kassenzeichen	aKKLB
s:grundsteuer summe	aIJI@
s:gst #	>M@Mg
s:guarante to	;LeLA
s:guarantee your	?GqI0
s:guten frau	EL3Gm
s:guthaben #	4IFKj
s:guthaben ¤	2E>Fn
s:gültig {x}	CJjB:
s:h #	@LZXF
s:h m	DNBLe
s:h ⏎	6I:g?
s:had #	IAX<T
s:had for	GaMLD
s:half #	Z@B_;
s:half from	PL@J[
s:half in	cN[E7
s:half on	2IWC]
s:half service	_N?LI
s:half the	_E;2N
s:half until	:L>Dh
s:half {x}	KIE=_
s:half ¤	bNKH?
s:hall #	@MGHe
s:hall {x}	XOG@W
s:hand #	bMKAD
s:hand at	?M<eJ
s:hand out	<MCFe
s:hand to	cM@=K
s:hand {x}	DME>c
s:has be	nD@c'
s:has been	iNBE8
s:has cancell	CN@Ld
s:has come	IN_A@
s:has extend	ALfE=
s:has for	3MAZa
s:has free	?N[^B
s:has in	LJ[?L
s:has made	MPJaB
s:has pay	7NFHh
s:has reach	;MF3j
s:has receiv	cKA7F
s:has the	SJ@DZ
s:has to	DJ::d
s:has told	>NCW_
s:has up	aCCLC
s:has us	MH>?_
s:has withdrawn	GNCJa
s:has you	fLIK<
s:has your	SLeJ7
s:hasta {x}	KGS@S
s:have #	NF.0c
s:have .	]LG>N
s:have be	LJrG'
s:have been	=I?Ig
s:have by	@FLXW
s:have check	eLE>F
s:have cheque	iNF;=
s:have clear	eNCE;
s:have due	>OMHc
s:have for	QO==e
s:have money	KL<:^
s:have on	?HIUY
s:have out	ZGa9?
s:have outstand	GM8Sa
s:have pay	^L45Q
s:have payment	aMGHL
s:have the	X?k37
s:have to	kNT<7
s:have until	aOUE@
s:have with	ZOG@U
s:have you	<LDJe
s:have your	7G9=r
s:have ¤	aN>a9
s:haven't by	KIP^5
s:head strategy	GNEMa
s:head to	@M;Kg
s:health to	@NSc@
s:health ⏎	EGGBc
s:hear at	MOFHa
s:hear for	ENGFd
s:hear us	aI;>G
s:hear you	:JQdI
s:heard you	6MgB=
s:hello !	FNGc>
s:hello .	OObN>
s:hello ⏎	0EPq3
s:hemo su	8E>Fh
s:her on	NH18f
s:here {x}	WNdL9
s:here's we	HaOL=
s:herr ⏎	9AZ@P
s:het bedrag	RIE?W
s:het op	^C34R
s:hi ⏎	:FRYK
s:hiermit wir	KK@Ic
s:hill shop	BLMOa
s:him the	EM?Af
s:hire #	_D9DQ
s:hire the	;LcFD
s:his on	IG7[T
s:ho #	HNaLA
s:hold #	_NLH@
s:hold on	2LfAE
s:hold the	:L[:R
s:hold to	:Mb>E
s:hold until	XJ)dQ
s:hold us	EMfH:
s:hold you	@I7;k
s:holder you	HNhI8
s:holiday :	HC9Jd
s:holiday runs	GN;Ng
s:holiday {x}	IOG?a
s:home #	^N>>K
s:home book	?NcAA
s:home is	?LHC_
s:home on	9KP[T
s:home your	9K=a_
s:home ⏎	?IMaD
s:hospital #	ZL=BJ
s:hour #	AKGHc
s:hour ⏎	BYK?W
s:house #	<JEKc
s:house the	aEW>A
s:house ⏎	TI8SP
s:höhe #	PID@Y
s:i .	W^Q=8
s:i have	NOE_7
s:i it	aMG@E
s:i my	aNGED
s:i need	>Na=R
s:i the	QL@Da
s:i to	:NCIi
s:i you	.KTAi
s:i your	SI;:a
s:i ⏎	:Dc[<
s:i'd it	mM=;8
s:i'll it	=NIIc
s:i'll the	>NHGc
s:ich um	dMF<E
s:id #	0HI;m
s:id .	JNCKa
s:id de	FKAFd
s:if #	ZL:<Q
s:if after	XE=DO
s:if book	6KB9m
s:if by	UD@h3
s:if can't	>N<h<
s:if cannot	dNJ?B
s:if come	cOJ?A
s:if could	tL<5-
s:if do	HM5aN
s:if don't	2KkP9
s:if haven't	JGbGF
s:if is	[EV=C
s:if look	CM>e;
s:if order	<M6;p
s:if out	jI>;9
s:if pay	kNGA6
s:if rather	UO^B:
s:if receive	cOMN>
s:if ring	BOMHa
s:if sign	EOGAc
s:if think	IOFf9
s:if want	8NcL;
s:if ¤	vNLC)
s:ihnen ¤	4LFLl
s:ihr :	:G;?h
s:ihr endet	?C]Z<
s:ihr ist	DNkB2
s:ihr steht	AIMNa
s:ihr vom	MO=Lb
s:ihr überwiesen	AHHCd
s:ihre #	MKgF:
s:ihre .	?K9aU
s:ihre am	aL:IB
s:ihre bis	^JHK?
s:ihre für	o:8F2
s:ihre ist	2JaZG
s:ihre vom	=JLC_
s:ihrer vom	KL=Jc
s:il abbonamento	=GV;S
s:il ⏎	OF5=a
s:im #	EHFFa
s:importe #	d;6AD
s:in #	-C:Vb
s:in :	k?4*D
s:in account	@AW4^
s:in and	LJjV3
s:in area	JNHAb
s:in at	CME<d
s:in ballot	@KIL[
s:in bank	-;86y
s:in before	8OW>[
s:in begleichen	aMNO?
s:in bite	iFKL9
s:in by	nD[B0
s:in card	MOK>a
s:in case	PKR@O
s:in draw	=MFJi
s:in envelope	bLGQ:
s:in from	<N;Iq
s:in go	gI>@=
s:in hall	FNW8^
s:in hand	ZLC_6
s:in house	QNYa:
s:in hut	cNGB?
s:in is	?M_EF
s:in library	JPN@c
s:in lump	aNBJD
s:in mail	6MG>l
s:in month	ZJC?P
s:in name	BLi[5
s:in of	PKT7]
s:in office	[L<OJ
s:in on	AB49q
s:in part	WF:FR
s:in payment	eKMN<
s:in phone	PNI?Z
s:in post	8LD?j
s:in road	IM9Fg
s:in so	R=MOV
s:in street	CM:Cl
s:in the	iK0:P
s:in time	:LA;l
s:in tin	]NKX8
s:in to	>LGRY
s:in until	)BUNR
s:in up	;KQ?X
s:in von	YG@>O
s:in wage	;MKMc
s:in we	aMFAG
s:in week	[KG9R
s:in whereof	CMFFa
s:in will	[LaA9
s:in with	8MXWM
s:in year	@N7Jp
s:in your	bCS<@
s:in zone	?N>Cf
s:in {x}	UH@/^
s:in ¤	jLL:=
s:in ⏎	KA9M^
s:inc ⏎	CKEJb
s:incident ⏎	EL@Jc
s:indemnison #	:LLMf
s:inkomstenbelast te	cMNO<
s:inkomstenbelast teruggaaf	;LMOe
s:installment #	e=?KC
s:installment automatically	AILNa
s:instalment #	f1?F@
s:instalment be	)ZDEc
s:instalment date	bHNN?
s:instalment of	O@>EV
s:instalment on	<NLLe
s:instalment ¤	aWBH>
s:instead {x}	UM<JZ
s:insurance at	5KaFJ
s:insurance your	IMqJ/
s:insurance {x}	KOmL3
s:insurer pay	CMCEa
s:interest #	]HYI?
s:interest %	aJVK8
s:interest added	?NIFd
s:interest file	WNF=N
s:interest for	GN8Lh
s:interest to	>L9Hh
s:interest {x}	CNELc
s:interest ¤	ALLPa
s:internet #	CMEJa
s:into account	(C@[i
s:into bank	AGLEb
s:into on	9L<Jl
s:into pay	FEKOa
s:inv :	DLCGf
s:inv ⏎	]FE>H
s:invoice #	g@/;B
s:invoice :	ZD;5O
s:invoice date	BLFIh
s:invoice due	.KHAt
s:invoice for	>NLLc
s:invoice {x}	_L:;O
s:invoice ¤	6HMMk
s:invoice ⏎	F@=6a
s:ip server	BKKOb
s:is !	HE.6j
s:is #	},",9
s:is .	UY>a?
s:is :	aB>8M
s:is ;	'_9Qd
s:is a	8E^6a
s:is after	-EaSZ
s:is again	KL>QV
s:is and	LY=5a
s:is at	kEW2.
s:is back	OG2aI
s:is be	~F...
s:is before	LC+3d
s:is by	_[RN#
s:is clos	8MF?k
s:is due	eLJK>
s:is for	K4^/W
s:is force	?KSAT
s:is from	a9*1a
s:is good	YEG<P
s:is here	?LYJR
s:is if	[MB=Q
s:is in	c@=?N
s:is its	>HA?h
s:is off	3N>Jm
s:is one	;KhJ>
s:is only	>NPAV
s:is or	XM<FV
s:is paid	eLEK>
s:is place	@MVFQ
s:is say	_NWH<
s:is so	gLY62
s:is the	aE@II
s:is through	UKfF6
s:is till	OKR:P
s:is to	=>b"Z
s:is tot	6AJ2a
s:is unpaid	dNFI<
s:is until	D@YEM
s:is up	G@r7:
s:is will	<aJLC
s:is with	RCA<[
s:is within	bMCGE
s:is your	:B><j
s:is ⏎	/?U2a
s:isn't by	hL46G
s:issu expiry	OP;Od
s:issu {x}	hDOD:
s:issu ⏎	eDR6D
s:issue :	>KAKd
s:issue de	;G=Df
s:issue {x}	aJWB>
s:issue ⏎	PG^<G
s:ist zum	GLPa>
s:ist {x}	7Kb<F
s:it .	>H8aU
s:it a	^M^6@
s:it arrive	?NGGa
s:it at	NK;YK
s:it be	M;["T
s:it before	fLa33
s:it by	bA%SD
s:it due	CMEBc
s:it for	]Jc:8
s:it from	<MW?Z
s:it good	@MR?b
s:it here	bOFBC
s:it i	@NZIT
s:it later	fM6P6
s:it made	bLYI7
s:it me	lND5;
s:it monday	BM=>f
s:it no	GL69i
s:it not	>O^;X
s:it now	[M=a<
s:it on	9RS/[
s:it or	[ND3P
s:it paid	bOIK>
s:it take	LC<WX
s:it the	HB)Z^
s:it to	RGW;P
s:it until	RLZ<N
s:it us	OK0_F
s:it we	[M<^5
s:it with	WEQX<
s:it you	gNA>=
s:it your	O+BPX
s:it {x}	9COZU
s:it ¤	^K=6R
s:it ⏎	YAZ0H
s:it'll in	;GB>i
s:it's by	cODG?
s:it's in	aLF@E
s:it's on	8Ia@H
s:it's until	8KT>U
s:its and	BLHKa
s:its by	IK:TV
s:its on	L=T1S
s:jahresbeitrag #	IaHK?
s:jahresbetrag eur	bGKH>
s:jan #	dLII=
s:jasmin geboren	JKFHa
s:je is	:E27n
s:je ⏎	:EILg
s:john ⏎	@NBIg
s:julie ⏎	LL=Mf
s:juror ⏎	FM@]K
s:jury on	LOBKa
s:jury ⏎	HM7_N
s:just #	?LHKb
s:just nudge	HOfE;
s:k ⏎	:Ha8P
s:kassenzeichen fälligkeiten	aKKLB
s:katz :	?J8Bj
s:keep the	SKaAA
s:kein erteilt	aJIED
s:kindly by	IKHc7
s:kindly it	dOKK>
s:kindly payment	cLKE@
s:kindly that	TO]E<
s:kindly this	aMFV5
s:kl ⏎	<I]DH
s:know number	SM=]I
s:konto .	>]D@R
s:kontoauszug #	CIGHa
s:krankengeld fest	AIMNa
s:krijgt #	;JEBe
s:ksh .	GN;@e
s:ksh receiv	AONJa
s:ksh {x}	eKDK<
s:ksh ⏎	_C67R
s:kundennummer #	<BR?V
s:kyle born	HHBGg
s:können bis	?KX[:
s:kündigung am	<KPH[
s:l #	HMDLa
s:l d	JNCMa
s:la .	6IXYI
s:la :	3K@Ap
s:la ante	XK:QH
s:la de	a<aM7
s:la del	@H0;n
s:la des	KOLBa
s:la disdetta	;I8;i
s:la el	cJ7AC
s:la le	aKYJ>
s:la olmo	?MTFQ
s:la patente	HM0Io
s:la que	?NDHa
s:la se	TH;<a
s:la sera	7[96]
s:landlord the	QHW@N
s:landlord until	DN>Ec
s:landlord you	@OBNf
s:lane :	BPKLa
s:lane ⏎	TK:aG
s:las empiezan	FKABc
s:last #	IaDL?
s:last .	POcJ<
s:last :	H@R/X
s:last at	FM<Ff
s:last by	TG=3Y
s:last day	B=l9?
s:last for	j6NQ7
s:last increase	<LJLe
s:last is	PIcA@
s:last of	P?[-G
s:last payment	DaWO>
s:last receiv	7I?Kh
s:last was	9I5Eo
s:last with	8Ka[B
s:last without	dMIK=
s:last work	DL2Br
s:last year	>M]CK
s:last you	XN^F<
s:last your	6Db<H
s:last {x}	IF^V7
s:late :	aNF@H
s:late of	cJGJ?
s:later .	FNFFa
s:later the	hLH>:
s:later {x}	=MAS_
s:latest .	8IF?j
s:lawn ⏎	EC>?c
s:le .	U>Q?O
s:le de	TSY3F
s:le el	;L;>h
s:le et	OI=YM
s:le la	3LB9q
s:le que	aM@<C
s:le sera	<G;^P
s:le versement	AMFAe
s:le ⏎	E<PRP
s:lease is	>LaKE
s:lease on	CLfH>
s:lease the	<JQEW
s:lease up	?I[CL
s:lease your	DKiJ7
s:lease {x}	UK7_G
s:lease ⏎	GJ7Jg
s:leav account	u@AJ*
s:leav bank	dCCW6
s:leav on	.HW:a
s:leav {x}	IMB<f
s:leave :	BLEEd
s:leave by	=Jc@?
s:leave in	dL?:G
s:leave on	UGW7L
s:leave remain	ELcC?
s:leave to	GOGKa
s:leave {x}	=NaIE
s:ledger #	?KHIa
s:left #	EMeJ>
s:left from	WJ:^H
s:left it	?NTJT
s:left the	YMaB6
s:left your	FMbFB
s:left ⏎	7FZ4T
s:les de	ZG95Q
s:less #	?NSaM
s:lesson #	EOJJa
s:lesson on	RNW?L
s:lesson ¤	DJ<Ah
s:let have	SG%ZK
s:let know	#Ica4
s:let office	BOAcA
s:lett know	KOaIC
s:level at	eK>6G
s:levy #	iJGF:
s:levy r	BOLNa
s:levy ¤	gHKL9
s:licence #	<Hi6?
s:licence b	INbH>
s:licence from	ML?Ma
s:licence hold	FOcM>
s:licence occupy	FNbI@
s:licence since	IM@Ka
s:licence the	1FO=]
s:licence you	IMcD>
s:licence your	HMbK?
s:lift ⏎	[G14Z
s:limite paiement	bKCJ@
s:line #	7@UDd
s:list ⏎	6H<Za
s:loan #	[?2AR
s:loan c	aYEL6
s:loan on	9JWIT
s:loan paid	<NHMg
s:lodg the	aD4OD
s:look .	EN[@N
s:look for	J@>5a
s:look it	PF:HZ
s:look the	@M>>i
s:look your	6GD8h
s:loopt op	BFaEC
s:lot ⏎	UG>9[
s:lovely in	JOIe;
s:lucky .	JOFHa
s:límite pago	]H@@I
s:m #	HMDCb
s:m on	TMc?;
s:m verhoeven	DFACe
s:m ⏎	SB,dC
s:madame ⏎	;JOJa
s:made you	XK>]C
s:made {x}	?L]JN
s:mail a	XMB?Q
s:mail later	AMIEb
s:maintenance ⏎	aHHKA
s:make #	;NIGf
s:make by	RMJ[=
s:make payment	gMFD:
s:mandate cineplay	=BUK]
s:manufacturer's on	MOaO@
s:masern röteln	HNFIa
s:material ⏎	@MMNb
s:matteo ⏎	dBHG>
s:maturity ⏎	6L]IN
s:may have	dOJE=
s:may in	RM;TS
s:may the	:LL^L
s:me #	OK=]I
s:me by	WL=a:
s:me it	KOJ_=
s:me sat	HOL?]
s:me {x}	DIA=g
s:medical ⏎	LNE?g
s:meet the	IM?Dg
s:member #	BHDGb
s:member the	8NcJI
s:member {x}	ELaX=
s:membership on	XI9=a
s:merci nous	ZI=[6
s:meter #	XHD=R
s:meter :	JLKHa
s:meter ⏎	=LA]K
s:mevrouw wit	JK5Ii
s:mid {x}	GNAHe
s:mile date	IL7Kf
s:mileage #	ENFJa
s:mill ⏎	@L?_I
s:min #	WIZG@
s:minimum #	WIQ>P
s:minimum is	GNeO:
s:minimum ¤	D;GAa
s:minorée ¤	bMJL@
s:minut on	DKBKc
s:mise circulation	BMBHe
s:miss of	hLMN8
s:mois décembre	DMACc
s:mon thu	CL<aO
s:mon ⏎	IIIBc
s:monat wir	ALKNa
s:monday .	9NBBk
s:money #	dMIH<
s:money be	:NJLc
s:money by	jMD@7
s:money in	dOLD=
s:money on	CJEIa
s:money the	iLZ=0
s:money your	aNH^7
s:money {x}	:K@Df
s:monsieur la	HNBKa
s:month :	:@W^F
s:month be	^><FJ
s:month first	)h=HR
s:month from	dJYI9
s:month go	<MaHH
s:month of	TaHJ<
s:month on	LdKCE
s:month over	Aa9MX
s:month so	cMABA
s:month the	.Ea1e
s:month your	7E[HY
s:month {x}	dBmK'
s:month ¤	=KFCf
s:month ⏎	[C#2a
s:monthly #	b7<AE
s:monthly fee	<NFMf
s:monthly parasite	FJAGa
s:monthly pass	BJO>X
s:monthly ¤	L<9KY
s:moodley dob	JIJGa
s:more a	FOHFb
s:motion reach	FNLd:
s:motor ⏎	<IUH[
s:move by	BKP6[
s:moved on	;L;Fn
s:mr .	A<O:a
s:mr by	;OFg;
s:mr mrs	;BJD_
s:mr the	YN:ES
s:mr your	;Ia[<
s:mr ⏎	;HO9^
s:mrn #	IM>Fd
s:mrs !	>KADg
s:mrs .	Je77I
s:mrs by	;MEaV
s:mrs ⏎	6HRBZ
s:ms your	>NZaF
s:ms ⏎	QFJ@W
s:mump #	HNEHb
s:must back	aNPF9
s:must be	iNXD2
s:must canada	=Jc@?
s:must done	XN>WE
s:must in	uL>7/
s:must left	8Mi4D
s:must lodg	<Laa4
s:must out	=KO7]
s:must paid	dI18F
s:must postmark	aNGIA
s:must receiv	aJ7RA
s:must renew	DNcH<
s:must replac	?MdD<
s:must the	7F#eY
s:must this	WK:QL
s:must us	ZESM@
s:must with	FG8I]
s:must you	0KW9m
s:my by	iLFV/
s:my on	DNGGa
s:n #	OE==c
s:n .	INAKc
s:n osei	XE?HL
s:n ⏎	a@X5C
s:nach :	<IZFO
s:nachzahlung ¤	W6<AY
s:name the	FPLd;
s:natural on	FOeF<
s:nct is	ENcH>
s:nd ¤	5fHGZ
s:nd ⏎	cACBC
s:ne pas	5CCAl
s:nearly .	@NNJ[
s:need #	zF@4(
s:need be	4LeSM
s:need by	lND<9
s:need pay	=J;@j
s:need ¤	fMEB;
s:need ⏎	MO@Mb
s:net #	*CFKv
s:net .	eHF9>
s:net ¤	;aKLX
s:net ⏎	kB85>
s:new #	T_3BO
s:new .	>LDEg
s:new :	;c/PQ
s:new by	LC_;I
s:new day	VLS[@
s:new for	6^?KS
s:new from	ZD<VP
s:new in	5CZ3d
s:new is	U[89R
s:new ny	fDMJ<
s:new of	DL?Nd
s:new on	N<0;k
s:new start	?D[CN
s:new will	+=8?|
s:new ¤	ZZJI>
s:new ⏎	?H;:o
s:next #	iADC?
s:next .	?ED[L
s:next :	XF65T
s:next around	DJAJa
s:next come	0G6eJ
s:next date	X@[?@
s:next day	bH83K
s:next due	(9lT8
s:next is	AC5VZ
s:next of	:=]VI
s:next on	NJ59b
s:next payment	k87GC
s:next read	6?:7r
s:next to	YL>6X
s:next will	EI>Kh
s:next {x}	AM=Va
s:next ¤	Y>FKL
s:next ⏎	[N;K[
s:ni #	CLFJb
s:niagara trip	;GHGh
s:nicht .	LZ1_A
s:niet .	jH@99
s:night ¤	?KDIe
s:no !	>LFW[
s:no #	D@^1S
s:no .	bC-3Y
s:no :	kJ8B=
s:no after	<JhD<
s:no be	;KTCS
s:no cs	HMHIa
s:no date	l@HK6
s:no debit	_bH?8
s:no fee	7M@?l
s:no for	SK=Ga
s:no in	;NAV_
s:no need	;ND[Z
s:no no	aOMIB
s:no on	HGE8d
s:no than	S@LRH
s:no to	7L@Zc
s:no up	>MRF[
s:no will	>CACh
s:no ⏎	LI4Y_
s:noch zum	@La>K
s:normal date	>MFMe
s:normally #	COEMc
s:nos #	HNEDb
s:not :	VJaB:
s:not after	/GaAL
s:not bill	DLBDc
s:not deliver	:MKJf
s:not for	]KeB6
s:not in	cOJa4
s:not on	DJ/?p
s:not receiv	bOLI?
s:not renew	AMeK<
s:not so	WNZL;
s:not the	[JQR?
s:not to	AL/9o
s:not until	HB7Ee
s:not you	9I_S<
s:not ⏎	6>ABq
s:note #	@LILd
s:note the	XM@IO
s:noth pay	1JC@o
s:noth the	;M]HN
s:notice #	CJ8Cm
s:notice .	IL>J]
s:notice :	LK0Bm
s:notice annual	CKB;g
s:notice for	CNBNc
s:notice the	4IH<i
s:notice vacate	CNY@P
s:notice you	DMV>Z
s:notice your	=HTGT
s:notice {x}	GO=Le
s:notice ⏎	OI:8c
s:nous indemnison	:LLMf
s:nous le	9F7eD
s:nous parvenir	fIF@?
s:nous sur	9eKD?
s:now #	hARY/
s:now .	DLF>e
s:now by	JK;;]
s:now it	GLb@?
s:now on	^L?KL
s:now until	cLR?:
s:now ¤	7Y@K_
s:nr #	1B_?P
s:number #	ZAQ9J
s:number be	DDEEc
s:number date	PIB;W
s:number {x}	SM]<I
s:nummer rond	>L^=J
s:nur bis	<H^:M
s:nur ¤	:H7?i
s:nurs ⏎	DKaL?
s:ny #	bDON@
s:o #	aJ6?P
s:o .	IHaEC
s:o box	EL?Hc
s:objection the	@LDf=
s:of #	XGF2T
s:of %	PJM;T
s:of .	QP7JY
s:of :	FAcKG
s:of account	aa?J:
s:of are	bK-8]
s:of award	_G5JL
s:of bank	Y>YCC
s:of bill	:NILf
s:of bond	@NGFa
s:of by	SK:ZI
s:of card	FMeM=
s:of company	@MI;h
s:of date	-=d7J
s:of days	^EaL9
s:of deposit	_O[H:
s:of due	3IKDm
s:of employment	JO=Ke
s:of euro	cG=?C
s:of expir	7EZBJ
s:of flat	8K_IJ
s:of for	YL>FS
s:of form	DNWY@
s:of goes	NBaKG
s:of half	@NELa
s:of holiday	KFA>c
s:of is	bDP>?
s:of ksh	cLFM>
s:of last	<LJLe
s:of letter	=NbNA
s:of library	aH79X
s:of minut	@J?Gi
s:of month	Pa>5S
s:of new	<H?aH
s:of old	JMdJ@
s:of on	Jae38
s:of parti	<KAGh
s:of passport	JOX^<
s:of pay	8cDX?
s:of pension	;]DJN
s:of per	cOLL=
s:of period	ZK9J]
s:of premium	AMeL<
s:of rate	?NCNe
s:of receiv	ALKNc
s:of season	<NEI_
s:of test	LOGKa
s:of to	:B^EQ
s:of until	FL=Ef
s:of was	9@HLk
s:of we	AMhI<
s:of will	I?*Yc
s:of you	bNGK<
s:of your	7M=Ik
s:of {x}	Y>[7F
s:of ¤	I;>K]
s:of ⏎	d/]7=
s:off #	BIQ=X
s:off card	O8/?b
s:off cheque	W]JN9
s:off direct	CGNMa
s:off electricity	CMGJc
s:off from	@NA@g
s:off monday	IO<Bh
s:off on	PK]M?
s:off the	aLBAI
s:off you	XI:8_
s:off your	FN=aQ
s:off {x}	4J39x
s:off ⏎	;KQOU
s:offer on	JNCMa
s:office later	ZOCX8
s:office on	RN_B?
s:office the	PI:?^
s:office to	IN<_I
s:office your	YG:Z>
s:office {x}	6KA<l
s:office ⏎	CL>Hg
s:ohne bis	aIDFA
s:old #	JO:Mh
s:old :	8G,?y
s:old is	_L9BS
s:old ¤	BI>Me
s:on !	Pa3YD
s:on #	7WLRX
s:on .	G?QNU
s:on :	H=J9a
s:on ;	bC,NJ
s:on about	<K<>o
s:on account	K8c9G
s:on after	*GM<n
s:on and	OVW/N
s:on as	HOCKb
s:on back	bKC@C
s:on before	_?FMF
s:on but	dE<4J
s:on by	VG8UL
s:on card	49Y3f
s:on day	kH=;>
s:on equipment	DOGdA
s:on first	e<9Y9
s:on for	VIa8F
s:on green	9I>Bf
s:on if	=L?^O
s:on it	7FJYT
s:on just	RN@DU
s:on last	/=OEi
s:on list	=NaAF
s:on new	6fI<F
s:on next	XW5<J
s:on not	PI>CY
s:on of	[6:>U
s:on on	JaEHC
s:on or	AMEIc
s:on phone	CLJFd
s:on roof	>Iaa7
s:on saver	ALaGA
s:on so	eJ[29
s:on statement	aJ?_;
s:on term	OLY<S
s:on that	fO@F=
s:on the	-CNdO
s:on two	3GAAl
s:on until	,DI1e
s:on van	RL1[L
s:on way	8]?=]
s:on window	<LVNT
s:on with	6K]DK
s:on year's	UL5e>
s:on you	ML7_U
s:on your	aKX:B
s:on {x}	@BES^
s:on ¤	jWGF4
s:one .	7LRCh
s:one :	bJ>;K
s:one a	fJAB:
s:one and	EGBd=
s:one by	pLFS-
s:one from	cK;AE
s:one get	TL=F]
s:one is	cNIGC
s:one month	IF@F]
s:one on	D@WAT
s:one start	>LbKD
s:one the	>DXaQ
s:one to	ZMWL?
s:one you	LMcH:
s:one your	=M_AL
s:one ⏎	QK>@a
s:online ⏎	ENEBc
s:only #	-IL<s
s:only a	:LIFd
s:only month	:G>aF
s:only the	_NeC/
s:only up	=LfG@
s:only {x}	?K<@i
s:op #	>M[CS
s:op .	ZMCY?
s:op ⏎	R=HMO
s:open #	1K<Ep
s:open :	>LBaL
s:open at	9MWDY
s:open on	?IUYI
s:open the	5L2Ti
s:open until	BM@<g
s:open {x}	NI;j:
s:or #	DG8aJ
s:or .	<JC[X
s:or a	cNFIA
s:or after	RN@DU
s:or by	FD^a.
s:or in	aOGP<
s:or it	jNCH:
s:or the	UK9MO
s:or up	UMb<2
s:or without	<MBWV
s:order :	9aBBJ
s:order be	Y=8>X
s:order by	=JDP[
s:order noon	BNKGb
s:order set	WN@ER
s:order the	:JE[b
s:order to	GM>Ke
s:order your	BKcI@
s:order {x}	BAA<k
s:original date	EJ@>d
s:other #	OB@BY
s:other .	ILA<b
s:other are	^N[G8
s:other has	>NJCd
s:our #	SB:MU
s:our .	HEY5Q
s:our :	/HBCp
s:our account	iNMM7
s:our at	EK9Dg
s:our by	[HXX0
s:our clinic	HOJg9
s:our for	2K:[X
s:our from	8KHCi
s:our in	FOaMA
s:our on	BGL9_
s:our open	FNDKa
s:our says	<O?Gk
s:our to	<Ki=:
s:our will	4IAAo
s:our with	>M;Hk
s:our ⏎	BL;^N
s:out #	6EOl8
s:out .	U]P>J
s:out date	>GoE2
s:out it	CJC8i
s:out on	@JUIQ
s:out order	JM>Nc
s:out the	GB=j?
s:out your	]]"?I
s:out {x}	aF;JE
s:out ¤	>BGKf
s:out ⏎	;G5Nk
s:outside .	@NaDB
s:outside door	EMV<P
s:outstand #	[J=:N
s:over #	7JQaP
s:over last	=K[[9
s:over s	:NEAk
s:over the	cNLDA
s:over us	QMA>Y
s:over your	X[C@D
s:over ⏎	3KF@o
s:overdue :	DNH9g
s:owe #	aB8@K
s:owe ¤	5GCJm
s:owes #	FK<<c
s:owing #	bIMK=
s:owner pay	dNNJ<
s:owner unit	?KHIa
s:oyo resort	FLGHa
s:p #	aK@ED
s:p .	K;EWW
s:p a	HObK>
s:pack #	KM>Nc
s:paga el	hG??9
s:pagado tres	>MMMb
s:page #	7HDEk
s:page of	U>";a
s:page ⏎	;I:^Q
s:paid #	I905c
s:paid .	TA:?W
s:paid :	;FaGN
s:paid after	jN@N8
s:paid by	XI/6U
s:paid card	-@4Cz
s:paid for	?OKNb
s:paid full	JJdEC
s:paid midnight	fM>L;
s:paid off	_MbC3
s:paid on	aL/NP
s:paid or	fNFE?
s:paid thank	<JGFf
s:paid the	^F+XB
s:paid to	@JeC@
s:paid too	;MG?h
s:paid you	UF.TR
s:paid your	5BADm
s:paid {x}	CF^7P
s:paid ¤	cIJEB
s:paid ⏎	a@F5L
s:painter on	CNA>f
s:pan #	FM@Ia
s:paper the	^N?a9
s:par .	HK@Aa
s:par avant	cMIE=
s:par le	VFA8Z
s:parent :	CK<@g
s:park #	FIO;_
s:park a	FNCBc
s:park at	>La;I
s:park is	@MWAU
s:park on	@IFE_
s:park ⏎	>KBFd
s:part labour	:L_DG
s:part paid	;NNNe
s:part the	XK;ZC
s:part ¤	bH@KB
s:part ⏎	Y:A:N
s:participation famill	aHILA
s:parvenir le	[K?@M
s:pass #	SDY@I
s:pass .	@NMEY
s:pass to	BNGJd
s:pass valid	OOcN=
s:pass ¤	a9>KG
s:pass ⏎	<HS9W
s:passport :	aIY9?
s:passport on	CKN>Y
s:past after	cKBK@
s:patient #	TJA<S
s:patient :	GMDLa
s:patient kavitha	JIJGa
s:pax ⏎	HNIKa
s:pay #	g2*0M
s:pay :	:G3Cq
s:pay amount	iJCB:
s:pay at	aNMKA
s:pay before	RL<;W
s:pay by	jC?8?
s:pay claimant	iNLH7
s:pay date	dOON;
s:pay first	Q_LM@
s:pay for	aJ;YD
s:pay instalment	cOLM>
s:pay later	iNLJ8
s:pay of	2HHJj
s:pay off	CGNMa
s:pay on	GB;A_
s:pay or	aF@AM
s:pay penalty	dNLE<
s:pay the	WG?.S
s:pay three	gNMM:
s:pay to	d@=IB
s:pay until	8LTG^
s:pay you	QJ@EW
s:pay your	&]>=e
s:pay {x}	'I9bj
s:pay ¤	R::<W
s:pay ⏎	^@7EQ
s:payable #	a88UO
s:payable :	<MF@e
s:payable advance	aNKGA
s:payable full	iOJL6
s:payable or	XJ?AO
s:payable the	RI>@T
s:payable three	=ONOc
s:payable two	dNKL;
s:payable you	UI<AU
s:payable your	5D@Ij
s:payable {x}	<FFIi
s:payer le	QG7<W
s:paying bill	aOMFA
s:payment #	Xn308
s:payment .	j@6J>
s:payment :	/278y
s:payment account	q?KF2
s:payment approv	n?GL4
s:payment be	Ea55Y
s:payment by	tF?C,
s:payment clear	aMMHA
s:payment date	a3;=E
s:payment due	IaBAI
s:payment for	=JFLe
s:payment on	-eGIN
s:payment reach	KJG8]
s:payment the	IA>@a
s:payment to	TD?;U
s:payment you	EB87c
s:payment your	Kg]J0
s:payment {x}	@>4Ta
s:payment ¤	QP=CS
s:payment ⏎	g759F
s:paynow ¤	@K^IN
s:payout #	2?>Fo
s:penalty ¤	eNFK>
s:pencill in	HOHBd
s:pennine bank	DG<Cf
s:pension #	3GILn
s:pension up	GM@Mc
s:people .	_N?KC
s:per .	cFbS/
s:per ⏎	WE]<D
s:period :	AK3Ln
s:period amount	=KKMb
s:period charge	DL@Ng
s:period on	^KWJ9
s:period the	JH8Ii
s:period to	T?^@F
s:period {x}	JUa<C
s:period ⏎	@I^Z?
s:periodo :	UJ>DQ
s:periodo del	CNJFd
s:periodo facturación	ALCGc
s:periodo {x}	ZM=GQ
s:permit the	@MgF=
s:permit to	KMpJ0
s:permit ⏎	aN:]A
s:personal .	aM>DD
s:pesa show	YLH?O
s:pet ⏎	a??@S
s:phone is	RO_N<
s:phone on	@FCBf
s:phone the	?N=Q_
s:physiotherapy session	@LH<h
s:pick from	?J;Ai
s:pick until	<L=fB
s:pick up	NK:Aa
s:piece #	BIGKa
s:plac {x}	EOGFb
s:place the	RLaW9
s:place to	OK=a;
s:plan #	NO_0L
s:plan .	FLaGB
s:plan :	Y65YI
s:plan be	aKDHE
s:plan by	B>5Tc
s:plan next	h:EL<
s:plan on	VDJ>S
s:plan you	EM=]S
s:plan your	JKeH;
s:plate on	DIIKc
s:plazo el	cNKN=
s:plazo ⏎	J<8:c
s:please and	<M[KT
s:please before	SL]<9
s:please by	^D74U
s:please in	QNGc6
s:please it	HC-h)
s:please or	UIF:[
s:please sure	cOIHD
s:please that	bM><H
s:please the	5V>vC
s:please this	hJU9:
s:please us	sE29A
s:please your	>D[g>
s:please ¤	iGH<;
s:plot :	IK>aS
s:plot b	EJ8Ah
s:pls by	cMJD?
s:plus .	>K8>h
s:plus le	S?LLN
s:pm {x}	6L9]O
s:pm ⏎	>K@YQ
s:po #	PBW>O
s:point #	>G;@h
s:policy #	;FPFX
s:policy .	8KZHQ
s:policy :	<FjB<
s:policy date	=IKBa
s:policy on	:HPAV
s:policy {x}	YLtK(
s:policy ⏎	CL=Gi
s:pop and	UJA>[
s:por ante	aMGa3
s:post back	<NEf=
s:post by	?NGUU
s:post you	AK[:W
s:postmark later	gNFA?
s:pour période	CMGLa
s:power attorney	EMbLA
s:power be	SM>A[
s:power ⏎	HMCMb
s:premis #	HN:Mh
s:premium #	[Da@A
s:premium due	TN>ES
s:premium the	WO@M[
s:premium ⏎	a;4CK
s:prend le	=DY?K
s:present runs	IOdO=
s:president title	EMCKd
s:previou ¤	3DNOo
s:pric until	DM@Ha
s:price #	9HLG^
s:price due	qHC</
s:price on	:H8Jk
s:price one	CN@Cf
s:price to	PK<FZ
s:price until	>GOJW
s:print :	ALC=i
s:promis pay	?OIBb
s:promoción del	DMDHd
s:provisionnell ⏎	lIKL4
s:prélèvement #	a]HM3
s:prélèveron votre	9eKD?
s:próxima :	;DZ=T
s:pump ⏎	>L8_R
s:purevax vaccine	ILDBc
s:put on	^F1QG
s:put right	dNG?B
s:période {x}	EL<Kb
s:quarter {x}	_N=GN
s:que están	>MMMb
s:queda en	cNKN=
s:quote until	?M6Hj
s:r #	kG=0C
s:r .	bMFDA
s:r adeyemi	4jGE:
s:r paid	@N@Mg
s:r ⏎	UJ64Z
s:ra bonfanti	GJCDa
s:ra ⏎	GJAAd
s:rabi #	ILDBc
s:rabi :	>K5aE
s:rabi given	DIL;^
s:ran on	CK:Jg
s:rata il	cLFF?
s:rate #	M<KCW
s:rate are	@L;Jf
s:rate from	AM?Ma
s:rate the	aM[N9
s:rate your	5ImF9
s:rate ¤	iI@M;
s:rate ⏎	3KRAc
s:rather it	AJ<i8
s:raúl sanz	DM>Ff
s:re invoice	=NMIc
s:reach .	bLADB
s:reach bank	AGICd
s:reach by	UA(NV
s:reach in	AOJGa
s:reach on	8IR>b
s:reach treasurer	EMBCf
s:reach ⏎	UDe99
s:read #	eJHD@
s:read .	]N^E:
s:read :	FN;Ji
s:read {x}	TL8B]
s:read ⏎	?F:=j
s:ready collection	_;@6I
s:ready ⏎	@O_HH
s:rebate #	lJHJ4
s:recall ⏎	CL=Dc
s:receipt #	>LBBn
s:receipt :	BMDHi
s:receiv #	JD?7b
s:receiv thank	CMKKa
s:receiv the	WMA^6
s:receiv you	gLKM;
s:receiv {x}	FL<Bf
s:receiv ⏎	=HVFR
s:receive #	BHEJa
s:rechnung #	>F7Ci
s:rechnungsbetrag ¤	cLHJ=
s:rechnungszeitraum {x}	IL>Ed
s:recibo #	1KHLo
s:record to	KN;Jc
s:record your	>NKaG
s:record {x}	JO<Le
s:ref #	5FNDa
s:reference #	eE9BC
s:reference :	AMHKd
s:reference ⏎	GLCIa
s:refill #	=K]BJ
s:refund #	=F?9j
s:refund :	BKCGc
s:refund mila	9JLMf
s:refund {x}	@KF@f
s:refund ¤	:HHGh
s:register #	:NDa[
s:registration a	?JUGS
s:registration on	aJRI?
s:registration {x}	cKhH-
s:reiseversicherung am	>EW?P
s:releas {x}	4M?Do
s:relevé compte	DFBEb
s:relevé compteur	AHACb
s:rely medical	DOGdA
s:remain #	UGc?/
s:remain .	aL:Y=
s:remain force	JNbK>
s:remain until	:KWES
s:remainder #	PIJ_:
s:remedio ⏎	IL@Ed
s:remind that	PLaE;
s:reminder {x}	;LLHe
s:remit #	aNNJA
s:remittance #	@IMMa
s:renew it	;JTHT
s:renew the	aKZB;
s:renew your	=F^HE
s:renew ⏎	_a>M>
s:renewal policy	MNANa
s:renewal ¤	iNJK7
s:renewal ⏎	aIIKA
s:renshaw {x}	LKEJc
s:rent #	i>5AA
s:rent flat	FOEKa
s:rent for	eKC>D
s:rent not	JB==a
s:rent plot	HOEMa
s:rent the	_F;;I
s:rent we	BNIKc
s:rent you	dMWK7
s:rent {x}	DNJKd
s:rent ⏎	@NJOc
s:rental #	<^?KS
s:rente ¤	ALKNa
s:repartido tres	cNKN=
s:replacement should	>MA?e
s:replacement ¤	eNLF=
s:reply by	AOFi5
s:reply this	FOFc=
s:report :	DM?Ak
s:request you	ZM?@Q
s:request ⏎	=G;Ah
s:requir pay	aNMO@
s:reserv you	GOBIe
s:resident the	AM:Hi
s:rest be	@NJEa
s:restart {x}	cN=BA
s:restmüll {x}	IM<Kg
s:result be	AIEDg
s:retail #	IN>Me
s:retta matteo	dBHG>
s:return #	gIHB;
s:return by	=KBeB
s:return christma	CMEJc
s:return the	RK6N[
s:return to	BH?>g
s:return you	8HA;l
s:return ⏎	DJ[?N
s:rev #	@LENf
s:ridzuan ⏎	EKGHa
s:right the	QLU7P
s:right use	AML@[
s:rijbewij geldig	IKdH<
s:ring by	=OFbH
s:road #	gIAU3
s:road be	AF8Bj
s:road on	PMX=K
s:road ⏎	=aS[=
s:roll #	bONN@
s:roll .	9IMH^
s:roof your	jNNO6
s:room #	=KW:a
s:room the	FMB?d
s:round on	;MCFh
s:round the	@LAEd
s:rs #	iR#X7
s:rs .	bJCCA
s:rs due	mNJB3
s:rs is	fLHH:
s:rs ⏎	a@2/N
s:run :	HOaI@
s:runs :	JMiN6
s:runs midnight	UOaO<
s:runs on	Z>k?/
s:runs to	UH>B_
s:runs {x}	bC8QY
s:régler le	[C9:P
s:réglez réparation	dMLN<
s:réparation #	dMLN<
s:röteln :	HNEHb
s:rückzahlung #	;MMMe
s:s #	W65ZM
s:s date	CMBBj
s:s montenegro	@IJIb
s:s {x}	BMoJ1
s:s ⏎	IKAJf
s:said .	fJOD8
s:sale :	BK?Jg
s:sale the	CLALb
s:sale {x}	<M;Al
s:sat #	7J@6s
s:saturday and	[NE[@
s:save #	@LDIg
s:save %	=J9?g
s:saving ⏎	?K<Gd
s:saw on	EL>Hd
s:say by	4J;dU
s:say the	XI9BX
s:says can	ZNO@H
s:says on	ZEI@L
s:scaffold up	ANAKc
s:schedul date	RA<VR
s:schedule payment	c@KF@
s:school .	aLEJB
s:school at	DNF=g
s:school ⏎	O?OAU
s:se ante	6IDBj
s:se el	2BL9b
s:se en	PW:CP
s:se le	@EX?O
s:season on	<NEEe
s:seat a	KJ9WR
s:second #	oKFD3
s:second due	ELK<a
s:second of	NG@CY
s:second on	fEAA?
s:second payment	dFMK>
s:second ¤	[CK]5
s:second ⏎	eDZ<:
s:secondary ⏎	FMDDc
s:see by	^HB>I
s:see on	TE4<W
s:sehr frau	4BR=Z
s:semesterbeitrag #	XE>IM
s:send #	dIF5P
s:send a	@N=h8
s:send back	4K^EO
s:send before	SK;8^
s:send by	bF4HG
s:send on	?MGGc
s:send photo	>OBd>
s:send the	GNFbD
s:send to	SE8JZ
s:send your	RKQa4
s:send ¤	WGE8Q
s:sent on	HOGIa
s:sent the	bMDFF
s:sent your	:H?>j
s:sera .	CJ=aK
s:sera au	?MBLc
s:sera le	8_:<S
s:sera sur	3e9UE
s:serial #	@IXDP
s:seront le	>LIHd
s:server #	BKKOb
s:service #	aMRDB
s:service .	HO@bE
s:service :	2D]-X
s:service be	]K2La
s:service date	KO7Kj
s:service for	kKKN5
s:service next	SLB_?
s:service s	6I^DH
s:service {x}	:J]=L
s:service ⏎	/Cd1O
s:set on	M=BBa
s:settl the	hMDA9
s:settle with	aOEDG
s:setzen fest	aFKMB
s:sex ⏎	IK@Ga
s:sg #	KP@Nb
s:shall credit	=DGIg
s:shall for	bJ8GT
s:shall in	ZOYL>
s:shall on	4BZAQ
s:shall the	aDZ@>
s:shall your	e<<FB
s:shar f	=JKKd
s:share #	bJHIA
s:share the	JH>>]
s:sheet of	:KJJg
s:sheet the	TN>VP
s:shop account	BLMOa
s:should by	WF35X
s:should come	8OJGi
s:should finish	DNAFb
s:should here	]L=JE
s:should in	SLB3[
s:should it	1J?@p
s:should the	4NDaT
s:should to	>N>dQ
s:should with	IK:Q[
s:should you	7M==k
s:show #	9L9_Y
s:show your	=JEHi
s:shut #	^M@<H
s:shut {x}	GNDCd
s:si ante	HKKa:
s:si hasta	aJFIA
s:si payez	dAGC?
s:sich bis	>MFd<
s:sie #	@H;:i
s:sie .	DJ:>g
s:sie am	XD@VI
s:sie aus	ALKNa
s:sie betrag	bIFDD
s:sie bis	;IVK[
s:sie bitte	]L>U7
s:sie das	VG?RO
s:sie nicht	9]X@J
s:sie rechnungsbetrag	cMLJ=
s:sie zum	BI8h?
s:sie ¤	_F=BI
s:sig teresa	GJCDa
s:sign and	<K;WY
s:sign before	:NCVY
s:sign by	6I7Dl
s:sign send	HOJa>
s:sign the	:J9:p
s:sign {x}	TL<CV
s:since .	CKia/
s:since and	>NTaH
s:since ⏎	:GQ<Y
s:small check	ALLNc
s:snow ⏎	BMFKe
s:so #	aDACE
s:so .	YIO>L
s:so as	eOIC?
s:so by	aMACH
s:so can	9KG@h
s:so come	<MaBV
s:so do	eM^<1
s:so i	[NC[9
s:so is	HK?;d
s:so it	hMDR8
s:so need	YIa;5
s:so to	_ND:O
s:so we	_K<Q<
s:so will	<JcGE
s:so you	bKRHC
s:so your	bNH@G
s:soit plus	eOBA@
s:sold not	GNEAd
s:sold your	=MVHY
s:solde au	>JEHb
s:sorry the	CLGMb
s:sort by	iNGA9
s:souscrit {x}	;LT;S
s:special for	bMMN@
s:spend #	=KBGh
s:spend before	=I[=P
s:spätesten {x}	:IDYW
s:sr %	CN<Ji
s:st #	JOENa
s:st due	kMON5
s:st hospital	DLD>j
s:st notic	FJKCb
s:st scout	JMEFb
s:st ¤	JfLM.
s:staat .	9HFJh
s:stall the	>LCIa
s:stand on	QLaKA
s:stand ⏎	=M;Dm
s:start #	ENP>T
s:start .	ZI:Fb
s:start and	DOdL<
s:start on	Q=7_I
s:start your	@K8Jj
s:start {x}	8IWEP
s:start ⏎	;D^<L
s:statement :	JK3Em
s:statement account	6L>Iq
s:statement be	@JGKe
s:statement date	FOILa
s:statement for	?LAIh
s:statement the	@OGaG
s:statement this	HOEMa
s:statement to	JL?Ed
s:statement your	DM9Ji
s:statement {x}	AI3Ep
s:statu #	WD9IT
s:statu active	EKdK=
s:statu approv	?HEFd
s:statu ⏎	CH:<g
s:stay h	EOFNa
s:stay until	6K4?p
s:stay {x}	bI>ED
s:steht .	AIMNa
s:still .	bNBDC
s:still after	ZK?EM
s:still claim	@MOVN
s:still come	aNKMA
s:still on	cJDF@
s:still the	ZNAa9
s:still to	TN@JS
s:still ¤	>KOJ_
s:stop at	@NWGQ
s:stop on	CKcF@
s:stop the	=J_HI
s:straight the	9LGEh
s:street #	GO?Jg
s:street date	aNJHB
s:street on	=K<_K
s:street {x}	IO??h
s:student :	HL;Kd
s:student is	JJP6W
s:student ⏎	JNgN;
s:su de	FEh<B
s:su el	VU4?N
s:subs ¤	dNJI<
s:subscription on	CJeJ<
s:such .	9I:@k
s:sum be	dOLD>
s:summon appear	BNFGd
s:sunday thursday	BOFCa
s:supplement #	CNLMa
s:supply be	IN<Cg
s:sur compte	E[9QI
s:surgery flu	HOHBa
s:svp of	GNEMa
s:switch on	=HSJT
s:t #	@ITGW
s:t ⏎	8JZHT
s:table #	DMEd>
s:take #	<g=LE
s:take from	[1GMS
s:take on	W978b
s:take to	eK;O<
s:take up	@MCS]
s:taken of	_aBC;
s:taken on	;^<NT
s:taken the	RE?EW
s:taken your	Mh7O@
s:tan ling	BB@Aa
s:tard {x}	FNG>c
s:tax #	M>6?a
s:tax %	<NGNf
s:tax :	CGU?U
s:tax ended	=MEJ_
s:tax ending	AK7Lf
s:tax for	;K4=p
s:tax net	AMJLa
s:tax on	ZNaN:
s:tax the	VKP<L
s:tax to	4J_DG
s:tax your	6NFEh
s:tax ¤	LF<HY
s:tax ⏎	Y@O5N
s:tb #	DLHNa
s:te door	cMNO<
s:te vóór	XD?:P
s:tel #	BM?Kh
s:tell by	*GYh&
s:tell what	HOAb@
s:ten days	6L;Oi
s:tenancy #	^LbG7
s:tenancy on	IM8Ji
s:tenancy the	:KfE>
s:tenancy ⏎	AL=Fh
s:teresa nata	GJCDa
s:terhoeven am	JKFHa
s:term #	v;PF.
s:term :	8JE?c
s:term from	:MaLB
s:term on	:LaCM
s:term open	GOGLa
s:term to	ULY@G
s:term {x}	0IQ8f
s:term ⏎	WIX9K
s:terug ⏎	?JDCb
s:teruggaaf m	;LMOe
s:test on	EK>?g
s:th .	aMH]:
s:th each	5cHII
s:than .	SL;JX
s:than on	FM>a?
s:than paid	eFLI@
s:thank !	;ED?i
s:thank .	QK9SU
s:thank choos	bHDMF
s:thank for	BE8=k
s:thank mr	>MKNc
s:thank your	<LEaS
s:thank ⏎	HI:8a
s:that #	eE@:H
s:that .	VM[R?
s:that by	XG'b<
s:that can	7MQ.d
s:that due	RM<<Y
s:that have	RMRa>
s:that hold	RKS5T
s:that is	YLbJ:
s:that on	?NS_K
s:that passport	JNlE2
s:that the	7J[]C
s:that third	bNFI=
s:that to	ALO9_
s:that until	aOYC<
s:that us	cL;>D
s:that will	CNKNa
s:that work	LN>aI
s:that you	;NgHD
s:that your	<KGIg
s:that {x}	fNE>?
s:that ¤	aJILD
s:the !	@F8YU
s:the #	Y1P?N
s:the .	^1B@U
s:the :	]:TKC
s:the ;	ZMV:I
s:the ?	XJ@BW
s:the a	aMI]3
s:the about	3K7_Z
s:the account	qF7W/
s:the after	a[VM0
s:the aid	@M]JJ
s:the and	I@S^F
s:the are	>A.*r
s:the asking	3MFBl
s:the assessment	FOLKa
s:the at	lDA%D
s:the back	EDl8C
s:the bank	aE?>G
s:the before	oB)U9
s:the begin	]M^I<
s:the being	QAa>G
s:the below	QJ6N^
s:the board	^ME[:
s:the bond	@MPXN
s:the book	iJ7<@
s:the box	[>S?L
s:the by	T=De=
s:the call	]LGY@
s:the card	:Dq::
s:the centre	9H86p
s:the certificate	AJdCB
s:the claim	_MGR=
s:the clas	KN@Ba
s:the clear	WND?S
s:the clos	kHJZ/
s:the come	ZH]8@
s:the committee	ENKHa
s:the company	]M9DS
s:the contract	NJC4a
s:the corner	aMLH@
s:the cost	hMF==
s:the coupon	_N@HO
s:the course	9K8^T
s:the court	ZH;8O
s:the cut	DL8Jh
s:the date	AI3Ji
s:the dated	PI0Ca
s:the day	XCcO8
s:the days	fK07M
s:the debit	5[FDW
s:the deposit	MID@]
s:the desk	UL<ZB
s:the driver's	VN@<X
s:the due	:G9*r
s:the ended	<K>Ij
s:the ending	RRV@G
s:the ends	aL]E>
s:the family	GKcDB
s:the fee	f@38D
s:the fees	?N_IO
s:the figure	Y^HE?
s:the finish	9KmH6
s:the fixed	=LXGQ
s:the flat	8L;Cj
s:the follow	aNJGC
s:the for	Q;=O[
s:the form	6MCk:
s:the from	9ENU^
s:the fund	aKA>K
s:the gate	;JCDh
s:the gave	OHK?U
s:the gets	aH::N
s:the give	]I9;O
s:the go	JF@3e
s:the goes	WMI?O
s:the group	GMDAd
s:the half	jMKA8
s:the has	L@;"m
s:the hold	MM@Ca
s:the holiday	OE?B[
s:the home	LN@Da
s:the house	SJ:NV
s:the i	7M>Fj
s:the if	4MGNc
s:the in	:BWMS
s:the insurance	GLqJ/
s:the interest	:HfI>
s:the is	Q7F@Z
s:the isn't	mNCC4
s:the know	:L9cR
s:the last	>KCEc
s:the lease	8aQ;H
s:the lesson	UGY;H
s:the letter	eKHI<
s:the library	CN^[>
s:the licence	<KW:T
s:the list	7IEYX
s:the loan	cGaN9
s:the man	aIA?J
s:the market	8MOGa
s:the match	8HJ>j
s:the matur	?Nc[9
s:the meet	]JF>I
s:the money	[H@DK
s:the month	8JaEN
s:the must	:A46p
s:the night	COBKb
s:the not	VL:2W
s:the notice	>OEHe
s:the number	CMa?J
s:the of	TKT;O
s:the off	EMGHa
s:the office	hEAf-
s:the officer	DMQe6
s:the one	QAQ9S
s:the op	QM@EU
s:the open	8H;5p
s:the or	iMT78
s:the orchard	9KHCj
s:the out	YK4RL
s:the pack	YNQ;N
s:the park	EL=@e
s:the part	<I3=k
s:the payment	KVa1D
s:the period	YA<Ba
s:the person	=JM?a
s:the plan	=Kh@:
s:the plann	ACKJg
s:the please	WKJ?V
s:the pot	WLH@Q
s:the price	O[a89
s:the r	]J?>L
s:the rent	bD2FF
s:the report	-Ma^J
s:the road	C@>aC
s:the roof	RK8Ac
s:the rota	@OKg;
s:the run	9FCaM
s:the runs	(CI:a
s:the said	eJEE;
s:the says	YKZ<A
s:the season	WO;Ca
s:the service	aNVZ9
s:the shall	CB8Bi
s:the shop	aMBDF
s:the should	3KFTb
s:the shown	ACMNc
s:the shut	WGS<K
s:the side	:M>Ak
s:the since	DNEId
s:the sits	>JC9i
s:the slip	TH@d9
s:the st	aKCIC
s:the start	VHC-[
s:the station	AJ8@j
s:the stop	5Gd=G
s:the sum	YF:>U
s:the tax	eI6FA
s:the team	SI@XJ
s:the term	CCJ5_
s:the th	Y[67H
s:the that	CB.Th
s:the the	c517L
s:the three	ZN>FS
s:the ticket	>Li>9
s:the till	kMD>7
s:the to	V?NJI
s:the two	aKaH5
s:the under	GObKA
s:the until	4@W[M
s:the want	KKX8W
s:the was	"GTT^
s:the water	<I>Bh
s:the we	jFF?>
s:the week	:LcIA
s:the were	@OLLb
s:the which	aNHAD
s:the will	9+1>~
s:the with	UB.cD
s:the within	BNJaG
s:the would	KKH;]
s:the year	UD];C
s:the you	I@R0X
s:the {x}	YLM@Q
s:the ¤	de318
s:the ⏎	S6;US
s:their #	NMM?W
s:their to	RK9T]
s:them on	>NGF_
s:them the	[NGY>
s:then #	Z6ILR
s:then it	GNBDb
s:there be	>J=@m
s:there noth	<MKJf
s:therefore on	_KZG;
s:these :	aFHMB
s:they on	GKaF@
s:they'll on	;J4l8
s:third the	_NI@E
s:this #	>IEFf
s:this .	_A(^G
s:this :	DBR;[
s:this ?	:KWTB
s:this agreement	IMBJe
s:this are	DMCJa
s:this back	dMF;J
s:this be	OaT>E
s:this cover	;M1Kt
s:this direct	BeMH9
s:this for	?K]DJ
s:this from	aOIGD
s:this is	G?Z1T
s:this not	GJ=Ua
s:this shall	6F]?M
s:this so	HKQ@Y
s:this taken	cLDDB
s:this the	VGW;F
s:this to	BIDIc
s:this until	RDR5P
s:this what	8aHKJ
s:this you	UK>ZJ
s:this your	JX=FT
s:this ¤	P;DBY
s:this ⏎	DJ=Dd
s:three .	RDO6S
s:three :	JF>Da
s:three and	MI^?H
s:three are	UOaJ?
s:three charg	AILNa
s:three for	;NCGh
s:three of	PGB>W
s:through .	HMZ@P
s:through {x}	eL=E>
s:tick box	FODaD
s:ticket #	<KWC[
s:ticket .	;M=Ji
s:ticket :	^I:>J
s:ticket be	?J@_J
s:ticket the	OHW;P
s:ticket to	<KNd=
s:tiene hasta	<KZCO
s:till med	:EP:Y
s:time compliance	YH;A[
s:time pay	jMDN6
s:time sunday	>MJHe
s:time to	aMIK:
s:time we	bOLGA
s:time ⏎	CKD=j
s:title svp	GNEMa
s:to !	OD^@I
s:to #	TaXK=
s:to %	AL7Hm
s:to .	U:A[J
s:to :	L0?"b
s:to a	A=8pD
s:to account	'Z5Ao
s:to again	;LAbJ
s:to all	;L>?f
s:to am	>K>?l
s:to and	PJ[?M
s:to any	:NZ@]
s:to anyth	HM@B_
s:to as	=NDbH
s:to away	8NLJa
s:to back	aM=PA
s:to bank	D7:Tb
s:to before	KG4PX
s:to by	L@=SW
s:to card	EKA4f
s:to check	@KYNT
s:to clear	lNGB6
s:to close	;HT=R
s:to court	GN<l0
s:to debit	?^Fa;
s:to door	CJIBe
s:to effect	CLeA@
s:to end	,Fa9L
s:to ends	CM@aH
s:to for	C_SW@
s:to form	TMF=Q
s:to from	OC.R[
s:to given	aK?]0
s:to hand	LJ@bH
s:to here	dOID=
s:to in	bE9GL
s:to is	>MZEM
s:to it	i;"2W
s:to last	CL@Hc
s:to lodg	WK<UB
s:to member	7N^GV
s:to mrs	aIEMD
s:to natural	FOeF<
s:to off	:L[;Y
s:to office	=OGe<
s:to on	F?CAf
s:to our	/H^WK
s:to out	4Ec8O
s:to paid	aDA7I
s:to pm	?Nc]9
s:to public	?N=Ci
s:to renew	CMfI;
s:to rent	nH@C4
s:to return	9KE_W
s:to road	_N<>R
s:to saving	<aFLP
s:to settl	yJ93*
s:to shop	cLY?7
s:to should	LNaa2
s:to sign	gK??>
s:to so	9NaPF
s:to start	9LF@l
s:to submitt	:L;i9
s:to summon	FOFc=
s:to that	JJK8^
s:to the	F8II^
s:to their	eJG<A
s:to them	9LQaA
s:to there	]MXL@
s:to this	gG:5E
s:to to	dMZ[/
s:to under	HMaKD
s:to until	"C[l9
s:to up	)<XaL
s:to us	]G9SJ
s:to visa	SW>IJ
s:to with	_INK=
s:to within	MME;Y
s:to without	aMIJC
s:to you	"F>U}
s:to your	f0J5K
s:to {x}	2I[DY
s:to ¤	IK@-_
s:to ⏎	=W=[R
s:told on	KOEGa
s:told pay	RNK?S
s:toll #	;NNOe
s:toll :	Ea3]E
s:top of	7cBME
s:top on	C>@Kg
s:top up	iF;F:
s:topical contr	FJAGa
s:total #	Ya:.F
s:total .	dKGC?
s:total :	A4D=f
s:total due	fVD>8
s:total kg	BIGKa
s:total pay	cJNKA
s:total ¤	Ba9SR
s:total ⏎	gJHE=
s:totale ¤	XA/FS
s:toward due	8ME=h
s:town by	aMHGE
s:tramitado baja	AL;Ee
s:tran #	>I<Cg
s:transaction {x}	5L=>l
s:transfer small	CLLOa
s:travel ⏎	>GSaD
s:treatment ¤	:NCNh
s:trial on	a@QDJ
s:trip :	:JcFB
s:trip the	bGC>L
s:troi ⏎	SE=?W
s:trust ⏎	]KSD@
s:try card	kA>H5
s:tuition year	pJGL0
s:turn a	aLNI>
s:turn by	>MB<e
s:turn on	HN=Lf
s:turn so	YNaI5
s:twelve month	@KZLK
s:two #	JJ:Jb
s:two .	>Eo=;
s:two :	ZC=DM
s:two and	5KRUW
s:two be	aK?;O
s:two before	Mc8C8
s:two for	4J<aR
s:two from	HNBGd
s:two of	dH;CJ
s:two ¤	aGaL9
s:type .	AIA:i
s:u :	>MHCh
s:u de	YJN9K
s:u het	RM:>_
s:u op	a@38P
s:uhr .	7F>>k
s:uiterste :	aI?^7
s:um bis	hJB9D
s:um uhr	>IAEf
s:umlage #	dMNN<
s:un .	?HT6Y
s:un de	9MaEG
s:und :	CLHJa
s:und ⏎	?J:Ch
s:under #	;IGIa
s:under s	VG<BV
s:unit on	AKABj
s:unit s	@IJIb
s:unit ⏎	3aU;E
s:unles #	kM>I<
s:unles is	hM;I9
s:unles tell	:Mg;F
s:uns .	BL4>m
s:until .	-aGHa
s:until :	<NiF9
s:until pm	<N>Af
s:up #	F^L2N
s:up .	JKE;]
s:up book	FNDDb
s:up date	]N]A:
s:up due	8D8k9
s:up friday	9MJC^
s:up midnight	aOaL:
s:up on	CLDJa
s:up the	eER3D
s:up your	YLbH9
s:up {x}	5?%0~
s:up ¤	/2:ac
s:up ⏎	]IZ:D
s:upi ⏎	CKcF?
s:ursina geb	HKDHa
s:us #	a;Ia8
s:us any	HOBaA
s:us by	QMYL8
s:us in	INg:?
s:us later	SN?ZG
s:us look	AMGaA
s:us on	AIF@b
s:us or	QN]C7
s:us that	>J:Fj
s:us the	fIM5@
s:us this	hMD;<
s:us you	GN7eJ
s:us your	UJ9Oa
s:us {x}	4EW3h
s:us ¤	aGHJA
s:us ⏎	XH8<W
s:usd #	CLIMa
s:use #	ANBaA
s:use before	>K[?O
s:use by	6Hj7E
s:use the	ANgZ1
s:used #	@J8Cg
s:used the	:GOJZ
s:used to	>NM?]
s:utbetalningsplan signe	3IJIj
s:uw is	>C[<Q
s:uw op	>G49m
s:uw van	9I<;m
s:uw verloopt	DGeC:
s:v #	?L:@j
s:v ⏎	KM<Nf
s:vaccination ⏎	CE=ZR
s:vaccine year	ILDBc
s:val ⏎	ENIGb
s:valid #	;LTJV
s:valid :	:Da7I
s:valid to	AKX;O
s:valid until	KN:Kg
s:valid {x}	@Fc8E
s:validity your	ENfF;
s:value #	7F_c<
s:value ¤	CIJOa
s:van #	>9C4k
s:van .	>K6aX
s:van tot	GMZ@K
s:van ⏎	XJ:]O
s:vat #	ZT:GX
s:vehicle #	7GW>W
s:vehicle for	?LZKJ
s:veos ridzuan	EKGHa
s:versicherungsbeiträge das	aIJJ=
s:vic issue	ENFNa
s:view ⏎	KNKDa
s:vigor el	=MYFO
s:virement le	BHGKa
s:visa #	<JWHV
s:visa file	AILNa
s:visa you	LOfL;
s:vom ist	LO=Nd
s:von eur	K;?Ca
s:von euro	U_?AD
s:von konto	SaDH=
s:von ¤	R/69]
s:vote the	=MEXU
s:votre :	Sd=^0
s:votre a	:C9<j
s:votre avant	aJFa9
s:votre de	HTW5L
s:votre du	<E>Fi
s:votre est	DD9>e
s:votre le	NM<7Y
s:votre santé	EM6Kj
s:votre sera	GHBDa
s:voucher #	>JCIg
s:voucher ⏎	bLVF9
s:vous #	6KDGk
s:vous avant	^M:@Y
s:vous de	cFK5A
s:vous jusqu'au	ZC8^2
s:vous la	bKJIC
s:vous le	=Ma>H
s:vous versé	GNFFa
s:válida el	=IDBa
s:wage #	:HRNa
s:wage be	AKJLb
s:want #	eJA?B
s:want by	_OK[;
s:ward #	GOEMb
s:was #	4JOAg
s:was and	KObMA
s:was before	KN:Lg
s:was by	>D3Lk
s:was for	3KdGL
s:was in	9M<Io
s:was on	LDH=_
s:was out	EN<Kh
s:was to	O?2<b
s:was with	ENBLd
s:was {x}	RL?@[
s:was ⏎	=IA@e
s:water be	FJ<Mg
s:water the	9IdCE
s:water ⏎	aG@CF
s:we #	[>T9G
s:we .	aLaZ1
s:we :	>KOMd
s:we a	>NFaH
s:we about	DK?<f
s:we after	aIP@I
s:we ask	aHa:2
s:we asked	8OJJg
s:we at	VK=>W
s:we book	9KC>h
s:we by	PW>CO
s:we debit	jWFK/
s:we for	gCF/A
s:we hold	]J5XD
s:we in	MG3VY
s:we it	^C@GN
s:we keep	dLaG3
s:we look	cLKF@
s:we need	EO_X9
s:we off	RJC<X
s:we on	TG6IZ
s:we only	<Od]8
s:we pay	-FGKu
s:we put	/IBCo
s:we receive	cNIFC
s:we review	HKBNa
s:we send	9IFIi
s:we that	DIS@Z
s:we the	a=8FG
s:we them	9O]@P
s:we to	F<+Ki
s:we you	,?a5i
s:we your	T9(Ge
s:we ¤	Aa?AY
s:we'd grateful	cMJE@
s:we'd to	ALZ.a
s:we'll again	QAH8Z
s:we'll it	G,NUU
s:we'll on	Y<Pc;
s:we'll the	PV81S
s:we'll them	9H9=l
s:we'll this	2fEBO
s:we'll to	YC:3e
s:we'll you	/H8Hv
s:we'll your	Ve/1C
s:we'll ¤	>k=JD
s:we're .	;NGCd
s:we're from	?LHJb
s:we're on	OK?8a
s:we're our	:KYJS
s:we're the	aL<MM
s:we're to	_KCa:
s:we're your	?KD?c
s:we're ¤	=XKEV
s:we've on	AMJHf
s:we've the	JK=KY
s:we've you	6MVLT
s:we've your	:C*Fs
s:wedd is	bOG@E
s:wednesday ⏎	:Na<P
s:week .	[DFa8
s:week charg	BHLNa
s:week hour	@LOOa
s:week in	aMEFE
s:week is	GM@;a
s:week on	ca^[(
s:week the	HJbEI
s:week to	VM>Ha
s:week which	[L>a:
s:week you	OF39a
s:week {x}	?KY2[
s:week ⏎	YGA?P
s:weekend {x}	CNBBb
s:went on	?C=Gl
s:were for	YO<GU
s:were on	FH>De
s:were to	BNGLb
s:were until	aN?BK
s:what leave	<aJLC
s:what owe	kL??6
s:what paid	4KJ<m
s:what will	HaOL=
s:wheeler xx	8MEJh
s:when be	9DNMg
s:when fetch	aKLJB
s:when file	WNF=N
s:when spend	GNDNa
s:which #	5FjF:
s:which be	[a5:K
s:which due	:LO@a
s:which on	aH2ZI
s:which to	fL5@L
s:which you	XNa?C
s:who by	9KDBg
s:who on	FNEGb
s:who up	AMCAc
s:whole paid	[N<NZ
s:wij het	XF>?S
s:wij u	iI?Y2
s:will #	CFCGf
s:will :	CGNMa
s:will a	=J?Ik
s:will added	WC<DV
s:will asked	]??a:
s:will at	<F[9U
s:will automatically	/iEMA
s:will back	9JEAk
s:will be	O5D;b
s:will between	HMGJb
s:will bill	m>EN3
s:will by	2^@Cb
s:will cancell	>LfJ=
s:will charg	"uJ>9
s:will claim	@XDDP
s:will clos	:FVFU
s:will collect	<YGAR
s:will credit	8>?Lo
s:will debit	iI1AH
s:will deduct	1^ENV
s:will done	=JWCV
s:will draft	@MKNb
s:will drawn	d@AL?
s:will for	O>a:H
s:will from	a^:E?
s:will hand	6ICHj
s:will held	;IF]M
s:will in	B=R7a
s:will includ	5ABKp
s:will into	FDJNb
s:will it	O<-0h
s:will longer	8He@A
s:will made	6JGIk
s:will mail	<I<aO
s:will off	[>E?S
s:will on	XEK]>
s:will open	ZGa>>
s:will out	DVH9X
s:will outside	HOJHa
s:will paid	==7Gl
s:will post	?L>Cg
s:will present	Z@?LT
s:will produc	DMINa
s:will put	d=;@C
s:will ready	?C<_O
s:will releas	>J@Ch
s:will return	=LGEh
s:will sent	QE@D[
s:will shut	7J5Cs
s:will taken	_b5A=
s:will the	HUT1V
s:will to	C>kX6
s:will with	?G^FL
s:will you	6A[3e
s:will your	SZG1N
s:will ¤	@d8GM
s:wind on	;FYAN
s:winifr ⏎	FMHMb
s:winter at	EM?Ia
s:winter payment	2KEDo
s:winter {x}	BM9Ik
s:wir #	d8ABB
s:wir ab	4fAD@
s:wir beitrag	?ZHJO
s:wir ihre	aJ1>T
s:wir um	QF;a=
s:wird am	>HBVa
s:wird bis	8GAFj
s:wit uw	DBJ@]
s:with #	L=]UH
s:with .	ZH<_@
s:with :	aK6BN
s:with before	[K5XJ
s:with by	^?L@I
s:with card	LGL8[
s:with check	aHXI@
s:with due	:MLGg
s:with employer	LNCMa
s:with for	GKU8Z
s:with from	3CVAY
s:with is	;KSGW
s:with january	CFEIb
s:with on	[Bf27
s:with one	;^aM=
s:with salary	9CFJg
s:with this	8]>IQ
s:with until	?L>3i
s:with wage	-D<9s
s:with will	?Iga7
s:with ¤	?H>>i
s:with ⏎	BJ9eB
s:withdrawal #	>MK@d
s:withdrawal {x}	aKGHC
s:withdrawn you	7NIIi
s:within days	Z?'[H
s:within hour	?MGZY
s:within week	FL@5c
s:within work	6KC>k
s:without .	ON@Da
s:without on	>ISE]
s:without until	TL:[R
s:without up	ONS_7
s:won't on	FN@Kd
s:work #	KIA>^
s:work .	aG5TH
s:work :	=Jh=?
s:work days	CMELa
s:work issu	LM=Cd
s:work of	AEcLG
s:work on	MO?Nb
s:work the	<LFAb
s:work your	EJ:Ih
s:work {x}	<H>]Z
s:world day	<I<YT
s:worth #	:I^LJ
s:would been	8NLGi
s:would grateful	aOLGA
s:would let	JOEa@
s:would to	bMJAB
s:writ {x}	CL<?i
s:write the	BOEc?
s:write us	>O^X=
s:wrong us	CNEd?
s:wurde .	<NE?h
s:x #	^[WD9
s:x issu	MOeJ<
s:ya pagado	3HHLm
s:yard ⏎	INFKa
s:year .	<HjZ0
s:year and	HNbN>
s:year clos	@N^KG
s:year date	CKGOa
s:year for	UJOa;
s:year it	<MfG<
s:year n	XE?HL
s:year on	PFX;L
s:year rate	IOBNa
s:year the	1aZEB
s:year those	ONaI<
s:year up	=MhJ;
s:year we	8KaIQ
s:year you	CMfF=
s:year your	?GaDL
s:year {x}	dI>CH
s:year ¤	eE=FA
s:year ⏎	C<RXM
s:year's ¤	RNaL@
s:york #	fDMJ<
s:you !	XI=>R
s:you #	"<[)|
s:you .	VB^-G
s:you :	dDLQ8
s:you ;	1KO;h
s:you a	"CPLe
s:you after	@JI=_
s:you and	NL?E[
s:you another	;K:@j
s:you as	>NcLB
s:you ask	;MEbK
s:you at	0JP>l
s:you be	+CeSC
s:you been	XLM?O
s:you before	<F/Rf
s:you book	=O[FP
s:you by	PD*KX
s:you canada	WK]@A
s:you cancel	>JSa8
s:you change	DM;h8
s:you come	3LH^U
s:you do	9K5gP
s:you drive	>OPBW
s:you entitl	@L?Je
s:you for	H@SHT
s:you full	@L^:S
s:you get	GK25o
s:you given	aO@NG
s:you had	HN?>g
s:you have	>CU"g
s:you her	_K?a@
s:you home	=N7aP
s:you in	[Fo0/
s:you is	6LrY)
s:you it	w@SB#
s:you it's	LNYa=
s:you keep	>ML=[
s:you later	3LV=c
s:you leave	ENO>_
s:you look	8NGLd
s:you make	ZM8]=
s:you me	_HK6L
s:you month	IJS@V
s:you no	;K_=Z
s:you not	,CUQd
s:you noth	/LPDj
s:you on	Y;;PS
s:you one	aL@CB
s:you our	aM<@G
s:you out	<Ke?D
s:you owe	fMDG;
s:you paid	OE9>^
s:you pay	hF0/F
s:you requir	TLa??
s:you return	gOKB;
s:you see	0ACGp
s:you send	5JX3f
s:you settl	;MKEg
s:you sign	DO_V;
s:you spend	?MRg5
s:you stay	<OeED
s:you still	EM57h
s:you stop	cLV9:
s:you tell	>N[P=
s:you that	WOaL@
s:you the	l<IR8
s:you three	7MOPi
s:you through	]N@GH
s:you to	TAeU2
s:you tuesday	DOHGa
s:you two	6IY>^
s:you under	CNAIa
s:you until	[aM-@
s:you up	WG9K[
s:you us	KBZ<X
s:you use	@IU@X
s:you we	9L]ZG
s:you will	<aaC=
s:you with	0E_FS
s:you you	4JUXT
s:you you'd	dJEI;
s:you your	ZAF<T
s:you {x}	=EZ:Z
s:you ¤	/85-}
s:you ⏎	ZD1PO
s:you'll #	5L@@m
s:you'll be	BMZ@K
s:you'll it	7LQDf
s:you'll no	DJFEb
s:you'll paid	4BEJn
s:you'll the	0KUAk
s:you'll to	hNUC2
s:you'll your	8J7=i
s:you'll ¤	>FDMd
s:you're !	INV^?
s:you're .	OE8IZ
s:you're on	=MK:a
s:you're the	WL<a@
s:you're to	&EM_Z
s:you've #	EJ>Bc
s:you've it	aNF^;
s:your !	:J;hC
s:your #	V3X)N
s:your %	FOhO7
s:your .	E1bKI
s:your :	_.FPH
s:your ;	RA>UM
s:your ?	?I?aM
s:your again	c?>AF
s:your and	RY@[E
s:your are	8Kn8:
s:your as	EZP;P
s:your at	ZC[^4
s:your back	_B1=J
s:your badge	LMaN@
s:your balance	>LaNB
s:your before	=CaV@
s:your begin	KM@Ka
s:your bill	ZA1;]
s:your by	00#N{
s:your can	:I=?i
s:your car	5EX=[
s:your check	U?UY@
s:your claim	@KNMa
s:your clos	ENaIC
s:your come	:HZDL
s:your company	=LC>i
s:your count	IHI;[
s:your cover	O<QGR
s:your credit	AEgC;
s:your date	UG;9X
s:your dated	1GFKk
s:your day	-AJRa
s:your deposit	8LTCX
s:your detail	3H3gT
s:your direct	5i?DC
s:your due	;Ha;V
s:your ends	U=k66
s:your expir	@IXEN
s:your eye	?LDbA
s:your finish	BIiH8
s:your for	50UOY
s:your free	ILjG6
s:your from	JY&_V
s:your get	[IZF>
s:your goes	?IRHT
s:your has	F9KA^
s:your in	B=P^O
s:your indemnity	BMcL>
s:your insurance	@IfE?
s:your is	@4aOT
s:your laps	dKMFB
s:your lease	?DaIE
s:your licence	;H[CL
s:your mandate	=BUK]
s:your may	8K8:l
s:your medical	BLga2
s:your membership	?GkF:
s:your meter	?K:Xa
s:your month	S@K[G
s:your must	^G'YP
s:your no	<IaQN
s:your number	AK@Pa
s:your of	;,b3a
s:your on	dSAG?
s:your one	AK>Kh
s:your or	HNG5f
s:your order	O>4V[
s:your paper	FKN@[
s:your park	BLn@4
s:your pass	1AXTQ
s:your passport	BGV<T
s:your pay	GD6Ie
s:your payment	FU34a
s:your pension	;@4Gp
s:your phone	=IAPd
s:your plan	ad5PC
s:your policy	=L@]_
s:your protection	GKeD>
s:your rate	8HYLP
s:your reach	>CYFY
s:your read	FO@e;
s:your registration	KJeI5
s:your renew	]Gb>9
s:your return	/H:eR
s:your runs	:@R@T
s:your says	;CV=P
s:your seat	SM?E]
s:your service	8H2Ju
s:your should	bLEGA
s:your signature	7JAXa
s:your start	=J/Hq
s:your statement	YF:AU
s:your stop	;LjI;
s:your storage	DGZ?N
s:your subscription	QHX7M
s:your switch	GKTa=
s:your term	DMdM>
s:your test	FLA:l
s:your the	^=G;M
s:your ticket	QKV:T
s:your to	=>j4L
s:your trial	FIlK5
s:your until	[HW0E
s:your up	UKI;V
s:your valid	GM?Ob
s:your visa	ZCk;0
s:your wage	KC:Aa
s:your was	>DD>l
s:your we'll	:DIBj
s:your week	aa_G1
s:your will	TP[)E
s:your with	+]_W?
s:your within	4F>=n
s:your work	JMhJ8
s:your year	_C_A;
s:your yearly	BODJe
s:your you	QKN<S
s:your {x}	BK5Nd
s:your ¤	SW6/S
s:your ⏎	I2C[S
s:zahlen so	ALKNa
s:zahlen spätesten	[LEY<
s:zahlung am	;K@Ci
s:zone for	WHZF@
s:zu #	[G@?L
s:zu %	8I9Ej
s:zuiveringsheff #	aAMM@
s:zusätzliche #	BKKOb
s:{x} #	^DM<I
s:{x} .	8:AOf
s:{x} :	:=UJW
s:{x} account	EIC@d
s:{x} after	5^YH]
s:{x} all	?MCAe
s:{x} am	3D.Va
s:{x} and	aCE;J
s:{x} annual	EJF;h
s:{x} application	ENLa@
s:{x} are	OLY<O
s:{x} asked	<ONJd
s:{x} b	FLgJ9
s:{x} back	@MBDa
s:{x} balance	dF;;C
s:{x} be	eA25J
s:{x} been	?N^a:
s:{x} bill	AL:Hj
s:{x} bis	;M6dG
s:{x} book	CNA?g
s:{x} by	2L?=n
s:{x} c	?LgC;
s:{x} can	gM<C?
s:{x} ceas	IJbG<
s:{x} check	>L;Ij
s:{x} clos	HMBAa
s:{x} collect	W>;YM
s:{x} concert	BJFIb
s:{x} das	=ZWFE
s:{x} date	YDI0R
s:{x} day	1I48{
s:{x} de	@Le<>
s:{x} deposit	[I<HM
s:{x} die	EK@Cc
s:{x} direct	B=GEj
s:{x} due	h?,O=
s:{x} en	@L9?p
s:{x} end	CKpI0
s:{x} ending	UKhM5
s:{x} ends	<JgZ9
s:{x} even	HMJ2o
s:{x} expir	DHqD.
s:{x} fecha	ZI=:P
s:{x} first	]76-X
s:{x} for	<N9Do
s:{x} fri	GMJDb
s:{x} friday	FMHDa
s:{x} from	0g(ES
s:{x} gas	MOBMb
s:{x} good	EMeI;
s:{x} have	cM=4J
s:{x} he	bMHDA
s:{x} home	FOJJa
s:{x} i	/JEBt
s:{x} i'll	@NIIb
s:{x} if	;B?cV
s:{x} in	?GDLa
s:{x} instalment	eJMM<
s:{x} is	SLW?K
s:{x} it	:F>Lh
s:{x} july	@L<Kj
s:{x} l	JL>Ld
s:{x} la	NHS8Q
s:{x} last	eT7/F
s:{x} m	SH0Hf
s:{x} mar	aMFKB
s:{x} may	RN:Ka
s:{x} meet	FNMGa
s:{x} member	VN><[
s:{x} mile	HJ5Ih
s:{x} monday	6EK=j
s:{x} must	HNY>T
s:{x} new	Q]0@R
s:{x} next	D.[RH
s:{x} no	7GR0c
s:{x} not	3N;bV
s:{x} notice	GM;Gg
s:{x} of	?LaGF
s:{x} off	=L8Al
s:{x} on	XA>;Z
s:{x} op	EK8Df
s:{x} open	?LFAf
s:{x} our	:LFDg
s:{x} out	BN=Lg
s:{x} paid	XJ0>Q
s:{x} pass	HL7Kf
s:{x} passport	DM7Z]
s:{x} pay	rFI:2
s:{x} payment	f@<@E
s:{x} period	DL9Ml
s:{x} pm	DK>8k
s:{x} practical	GK<aC
s:{x} pressure	GJCFb
s:{x} print	>LDFc
s:{x} quarter	QN=H^
s:{x} rabi	EL>aK
s:{x} reach	FONGa
s:{x} real	IIJ@c
s:{x} receiv	=NIEh
s:{x} register	KM@@c
s:{x} reopen	ENCHe
s:{x} return	DMbHC
s:{x} s	5M;Gn
s:{x} second	gAD3I
s:{x} send	aMAZ3
s:{x} service	0Ha6S
s:{x} she	EMFCb
s:{x} should	<L_3O
s:{x} sign	?N]9P
s:{x} spend	BJi:4
s:{x} stand	dMIN?
s:{x} start	ALAFe
s:{x} statement	DNHLa
s:{x} stay	@JIAa
s:{x} summer	IO?De
s:{x} tax	FLaKJ
s:{x} term	AM5Do
s:{x} thank	ZH;IN
s:{x} that	4Kd@P
s:{x} the	aS<3P
s:{x} there	?KXJT
s:{x} three	iMJL7
s:{x} through	EM@If
s:{x} ticket	FL@Ff
s:{x} to	66oV;
s:{x} travel	FM;Ff
s:{x} two	RN]F@
s:{x} u	=K?Aj
s:{x} unpaid	8KDKj
s:{x} until	HNoF1
s:{x} up	?MQCT
s:{x} us	?NEEe
s:{x} valid	=Es91
s:{x} valuation	BJ>=e
s:{x} was	HNHMa
s:{x} we	c>L&H
s:{x} we'll	Y0,_H
s:{x} we're	PI@=_
s:{x} you	d@GHG
s:{x} you're	^KH>K
s:{x} your	I;3[^
s:{x} {x}	P6'Bm
s:{x} ¤	S['9P
s:{x} ⏎	6=2^f
s:¤ !	8K>An
s:¤ #	N;VHQ
s:¤ .	gO3(O
s:¤ :	jB@H:
s:¤ a	O]D,U
s:¤ abbuchung	gA=a1
s:¤ after	aMHMC
s:¤ all	aL_F5
s:¤ am	</^@T
s:¤ and	b>/UD
s:¤ are	bLB<I
s:¤ arriv	BLFIb
s:¤ at	ZI;AO
s:¤ auszahlung	:HBDh
s:¤ back	9HF6m
s:¤ before	eJCH>
s:¤ bitte	hHE>:
s:¤ by	RR>IP
s:¤ cad	AKELe
s:¤ can	VN_I9
s:¤ card	:G[LP
s:¤ cash	6GaFU
s:¤ charg	87DLl
s:¤ clos	aNKN@
s:¤ come	OX4JR
s:¤ con	aNHHB
s:¤ cost	FLJ?_
s:¤ cr	9MJDi
s:¤ das	FE;Ib
s:¤ delinquent	cLMO?
s:¤ deposit	QMI;V
s:¤ der	8SDB]
s:¤ die	S@BDX
s:¤ due	<=@0k
s:¤ each	VY=9J
s:¤ el	R_4GH
s:¤ est	:NKOg
s:¤ exigible	lCDI4
s:¤ fecha	W0DAR
s:¤ fitt	BNKBb
s:¤ for	[J%MO
s:¤ from	Og5D@
s:¤ fällig	[F:DJ
s:¤ gets	fNEH<
s:¤ goes	Y?8IR
s:¤ has	aH>2M
s:¤ if	cE;3H
s:¤ ihnen	@LLKa
s:¤ in	Y5-ZM
s:¤ is	Z^51I
s:¤ la	?C>>g
s:¤ last	BJFHa
s:¤ le	MC;CX
s:¤ leav	aNKNA
s:¤ must	pLH?3
s:¤ no	XKA?Q
s:¤ noch	hJ?=:
s:¤ now	eKDK>
s:¤ off	@D+Es
s:¤ on	DfEIP
s:¤ one	YG:JP
s:¤ op	T9FKO
s:¤ open	dKC>?
s:¤ or	dME=F
s:¤ paga	LFHa9
s:¤ paid	<CTDb
s:¤ payable	H?GIa
s:¤ per	X>]6E
s:¤ please	mLKD3
s:¤ plus	QL:BU
s:¤ pp	EMIIa
s:¤ present	FOaOA
s:¤ prélèvement	b?HMA
s:¤ receiv	,FXI]
s:¤ se	aA@CI
s:¤ settl	7KLIj
s:¤ should	KJH@]
s:¤ so	UMI@U
s:¤ still	8JCKj
s:¤ taken	>6CKj
s:¤ that	.KHIr
s:¤ this	[J;?[
s:¤ through	_J;9G
s:¤ to	j>O*<
s:¤ until	?H6Ck
s:¤ voor	=LHJc
s:¤ votre	a/A?Y
s:¤ vous	dMIG>
s:¤ want	RGJ_9
s:¤ was	VE5BU
s:¤ when	dHGL>
s:¤ which	EB=Cd
s:¤ will	=bC:S
s:¤ wir	U:=AW
s:¤ with	XE9DR
s:¤ within	MI9?[
s:¤ you	,GU?m
s:¤ your	>MYNQ
s:¤ zahlbar	WD;BO
s:¤ zum	fF=@?
s:¤ ¤	6Q1Ep
s:¤ à	jW9:3
s:¤ échéance	l>;I5
s:¤ ⏎	XQB&Y
s:ª entro	cLFF?
s:ª il	<MFJe
s:à #	bH=]6
s:à au	RJ?EV
s:à avant	K?c#J
s:à de	LH+P^
s:à du	6]>Fb
s:à h	IL=f6
s:à le	B>S[G
s:à pour	UB4XI
s:à terme	JMaJ@
s:à à	hIDB9
s:été le	;=7>r
s:überweisen bis	5KECh
s:überweisen den	eJG<A
s:überweisen ihnen	<LJLd
s:⏎ #	cBVD?
s:⏎ %	cJ1AM
s:⏎ .	<4T)^
s:⏎ :	7DQPa
s:⏎ a	>9c;R
s:⏎ ab	DE8Ik
s:⏎ about	JL??e
s:⏎ above	bNE@D
s:⏎ accept	3Cf8M
s:⏎ after	e7O<>
s:⏎ agreement	,L[Ea
s:⏎ alarm	EMBIe
s:⏎ am	A'D"g
s:⏎ amount	eFGHA
s:⏎ and	J;V0X
s:⏎ annual	6LC=o
s:⏎ application	:M><k
s:⏎ as	<H?Fj
s:⏎ asked	FOGMa
s:⏎ auf	9FdAB
s:⏎ away	:LCLf
s:⏎ b	LFs4-
s:⏎ back	>K?aI
s:⏎ balance	R;8C[
s:⏎ bank	d_KN2
s:⏎ be	H?FDa
s:⏎ bedrag	?NMLa
s:⏎ before	O=jE6
s:⏎ begin	=G>Eh
s:⏎ beginn	FIDIa
s:⏎ benefit	EOaHC
s:⏎ betaaldatum	gEFI:
s:⏎ bill	JH<Ca
s:⏎ bis	M6aFC
s:⏎ bitte	]NDL>
s:⏎ bitten	bKIH?
s:⏎ book	UH-aG
s:⏎ bought	=JEJe
s:⏎ by	D2]._
s:⏎ c	;J<U^
s:⏎ call	BF?<f
s:⏎ came	LNHJa
s:⏎ camp	JMEFb
s:⏎ can	Q@7]L
s:⏎ card	:cM:J
s:⏎ carte	CMiE8
s:⏎ change	>MBj8
s:⏎ charg	e4DKB
s:⏎ charge	:d6CP
s:⏎ check	,D]BV
s:⏎ cheque	;MNJe
s:⏎ cita	?K<Gg
s:⏎ clear	@F>>e
s:⏎ clos	*C2Xa
s:⏎ code	7K3>q
s:⏎ collect	MbD9B
s:⏎ collection	aYDJ6
s:⏎ com	5GP]J
s:⏎ come	8L?<m
s:⏎ committee	]KH=J
s:⏎ concert	@NK>i
s:⏎ confirm	7KF=m
s:⏎ council	YL<EU
s:⏎ court	6K?Dp
s:⏎ cover	=JBFd
s:⏎ current	@LTMN
s:⏎ day	J<PYJ
s:⏎ days	eIDK:
s:⏎ de	9OfY>
s:⏎ deadline	L?@LU
s:⏎ debit	3lS?B
s:⏎ del	[KZ8B
s:⏎ delivery	FMDHa
s:⏎ dem	DL;Kf
s:⏎ den	A>;@d
s:⏎ der	a7X[5
s:⏎ des	<I/Dr
s:⏎ di	>H2Bp
s:⏎ die	9KaKJ
s:⏎ disc	HKcE>
s:⏎ disregard	BONIa
s:⏎ do	PM>OT
s:⏎ dob	EM=Lg
s:⏎ dose	6F?Lc
s:⏎ double	CNMe<
s:⏎ draw	FMFGd
s:⏎ drop	=HKEg
s:⏎ due	S-aQ?
s:⏎ e	a=?FK
s:⏎ effective	>K/Kt
s:⏎ el	0FKbN
s:⏎ en	4aDCV
s:⏎ end	.CN;a
s:⏎ ended	JL?Kb
s:⏎ ending	<DPFX
s:⏎ ends	:Cr=0
s:⏎ even	<J@SZ
s:⏎ expir	9@[7M
s:⏎ fee	SKF:T
s:⏎ fine	gMCD9
s:⏎ finish	LL9Kh
s:⏎ first	?I4Eq
s:⏎ follow	<LFaR
s:⏎ food	<LWB_
s:⏎ for	%;7St
s:⏎ force	IIb>A
s:⏎ form	QLAc?
s:⏎ free	[H5SP
s:⏎ from	ZJB:R
s:⏎ fällig	9G:aS
s:⏎ für	=LFVU
s:⏎ get	@NDAd
s:⏎ girl	MMH?]
s:⏎ guarante	<Gm@4
s:⏎ guarantee	JKALb
s:⏎ had	COJEb
s:⏎ half	[D@@K
s:⏎ hall	CMG:k
s:⏎ hand	_LCT@
s:⏎ has	aN9JG
s:⏎ have	_GA7O
s:⏎ hear	INDEf
s:⏎ held	<K@Hg
s:⏎ hold	YMNa2
s:⏎ holiday	6KEMk
s:⏎ home	:HBEj
s:⏎ hope	>ONAf
s:⏎ id	EMHLa
s:⏎ il	BL6>k
s:⏎ in	B@%Pa
s:⏎ inspection	<B&ZZ
s:⏎ instalment	T^>AF
s:⏎ invoice	*A?@x
s:⏎ is	P]3KR
s:⏎ issu	=K;Es
s:⏎ issue	9JaHL
s:⏎ ist	PK9WQ
s:⏎ item	:K?ZW
s:⏎ jan	aKVK@
s:⏎ ksh	dJHK<
s:⏎ la	lH5=7
s:⏎ laps	LMeJ;
s:⏎ last	afKC2
s:⏎ late	bM@KE
s:⏎ later	tJ57-
s:⏎ le	M-Q"W
s:⏎ lease	5DaBN
s:⏎ leav	DNJAd
s:⏎ leave	ZAa=?
s:⏎ left	FNCHc
s:⏎ lesson	3KIHp
s:⏎ let	^M=X5
s:⏎ licence	CJfD;
s:⏎ lift	aL@BG
s:⏎ like	aNAEE
s:⏎ limite	bKEM?
s:⏎ lodg	?II@e
s:⏎ look	ZB:_>
s:⏎ love	SNJa;
s:⏎ made	AKB>n
s:⏎ mail	2G<7q
s:⏎ make	aNKJE
s:⏎ may	<HDfF
s:⏎ mean	cZC?;
s:⏎ meet	-C8Va
s:⏎ month	DJ;Gj
s:⏎ monthly	aH@>R
s:⏎ move	>K6aP
s:⏎ must	kCCj"
s:⏎ n	WI3KX
s:⏎ nach	?KS^B
s:⏎ nd	N^B=L
s:⏎ need	VFa,J
s:⏎ new	OCQ:T
s:⏎ next	ZD>=O
s:⏎ night	@L^BK
s:⏎ not	HI<a[
s:⏎ notice	JJ:Ed
s:⏎ nr	BJ;Ki
s:⏎ number	0L9E|
s:⏎ o	EK7Fk
s:⏎ off	:H9Go
s:⏎ ohne	YJ@FO
s:⏎ old	GO@Mc
s:⏎ on	Z9-C[
s:⏎ one	WG4WQ
s:⏎ online	<EaLV
s:⏎ only	FL<>f
s:⏎ op	5?T9X
s:⏎ open	4I=-|
s:⏎ or	PH5WN
s:⏎ order	TO?YJ
s:⏎ other	^N_F8
s:⏎ our	fL>E>
s:⏎ out	K=W1T
s:⏎ paid	9E7Go
s:⏎ paper	@M@8o
s:⏎ part	iJDJ7
s:⏎ pass	ZHR@K
s:⏎ pay	o;<:>
s:⏎ payable	WK@IP
s:⏎ payer	eIAE:
s:⏎ payment	I"=>b
s:⏎ paynow	jMK;8
s:⏎ pension	BMCLf
s:⏎ period	:G[DS
s:⏎ plan	?Hib0
s:⏎ policy	9GiF;
s:⏎ post	CNG?e
s:⏎ prepar	8I<Dm
s:⏎ price	R9/Hb
s:⏎ process	CJHKb
s:⏎ property	aF@DD
s:⏎ prévu	@GIKa
s:⏎ put	<MLLe
s:⏎ rate	>LSMW
s:⏎ reach	oIa/7
s:⏎ read	YI9:W
s:⏎ ready	;DEYR
s:⏎ receiv	@DG?j
s:⏎ reducción	eIDD<
s:⏎ registration	VD;>]
s:⏎ reminder	=ILHf
s:⏎ remit	dKDBA
s:⏎ renew	?KeF?
s:⏎ renewal	LN@Ma
s:⏎ rental	AMCLf
s:⏎ repayment	aGEF@
s:⏎ reply	?LFUT
s:⏎ report	VK>TL
s:⏎ request	DI>WX
s:⏎ resolv	=OMJe
s:⏎ return	@K@O^
s:⏎ review	DI;9j
s:⏎ room	:M<k:
s:⏎ runs	@GnG5
s:⏎ régler	jG@B8
s:⏎ saldo	CEEEb
s:⏎ sale	CMBHc
s:⏎ schedul	>aGJE
s:⏎ school	LOGCa
s:⏎ second	aK<DL
s:⏎ send	9I?VZ
s:⏎ servic	JL?Gb
s:⏎ service	:FYDP
s:⏎ set	=NJFf
s:⏎ shar	DMHFc
s:⏎ should	:M<Sd
s:⏎ show	CMEJd
s:⏎ sign	AK8fG
s:⏎ signature	GNCJa
s:⏎ st	M_?<K
s:⏎ start	)D//~
s:⏎ statement	=<<=v
s:⏎ stay	ZK<E]
s:⏎ still	=M<Ig
s:⏎ sunday	1F@^O
s:⏎ take	9YB?b
s:⏎ tarjeta	DLbH>
s:⏎ tax	:MB5p
s:⏎ term	P=F=Z
s:⏎ test	?DaLD
s:⏎ this	h@T+D
s:⏎ through	.Ci>?
s:⏎ thru	@HiB9
s:⏎ thursday	@L@_E
s:⏎ till	4EU]I
s:⏎ time	KB0/j
s:⏎ tine	JMFIa
s:⏎ told	HN@Ed
s:⏎ total	aB=MF
s:⏎ transfer	FKFId
s:⏎ tree	=F@[R
s:⏎ tuesday	<IBaH
s:⏎ tuo	=GV;S
s:⏎ turn	ZK[F>
s:⏎ two	aMaJ7
s:⏎ typed	EMFAd
s:⏎ und	EKBIb
s:⏎ until	N?a0E
s:⏎ up	^AUQ9
s:⏎ us	<I@bR
s:⏎ used	IL@Jd
s:⏎ v	HK:Bi
s:⏎ valable	EK:Ha
s:⏎ valid	=Gf9B
s:⏎ value	EM?Af
s:⏎ versement	hMJJ;
s:⏎ vertrag	KM;Lg
s:⏎ visit	=JDFe
s:⏎ vous	[AE<N
s:⏎ válida	CL?Gc
s:⏎ w	FH@aP
s:⏎ war	XG@EO
s:⏎ was	6K7Cu
s:⏎ we	XHYM?
s:⏎ wedd	BLDAj
s:⏎ week	XF/aE
s:⏎ were	ZM9AU
s:⏎ who	bL9DG
s:⏎ will	2h"/h
s:⏎ window	cJ@>E
s:⏎ wird	;D??j
s:⏎ with	f;+Z=
s:⏎ within	dLLM=
s:⏎ without	XLC@S
s:⏎ work	[JS@G
s:⏎ wrote	CNHLc
s:⏎ year	gC0<V
s:⏎ year's	UO<K_
s:⏎ yes	?M=9j
s:⏎ you	,B=_a
s:⏎ you're	BO:n4
s:⏎ your	:NKm=
s:⏎ zahlung	OJ>GW
s:⏎ {x}	H?g,G
s:⏎ ¤	aM4=H
s:⏎ ª	VI?BR
s:⏎ à	ZE38Y
s:⏎ ⏎	^bPL0
t:! ! ⏎	=G@ZR
t:! thank for	eKMO<
t:! the last	RJ;EX
t:! we last	KMDIa
t:! you can	HMR@a
t:! your ¤	aMWN=
t:! ¤ #	Qb=;G
t:! ⏎ #	:I?bH
t:! ⏎ book	BLGEa
t:! ⏎ last	FM?=h
t:! ⏎ we're	aLFb5
t:! ⏎ your	9IV=[
t:# ! ⏎	GNBIc
t:# # #	7BM:p
t:# # .	>CP@a
t:# # :	MJN8Z
t:# # band	ENAMb
t:# # before	aMCa4
t:# # bill	7LFLm
t:# # freiburg	EIAEa
t:# # issue	<MKOf
t:# # m	@CD>b
t:# # on	fD19N
t:# # payable	aNLN?
t:# # r	7ITFY
t:# # tb	=LIOe
t:# # vom	DMHLd
t:# # will	<J[NM
t:# # {x}	<AW@Z
t:# # ¤	O;4BZ
t:# # ⏎	N;_.T
t:# % #	fIZF6
t:# % .	9IbFE
t:# % auf	@J6?i
t:# % fixed	>NYJL
t:# % from	GN<Ng
t:# % off	@D*9x
t:# % on	FGR>W
t:# % penalty	DJCFc
t:# % rate	=OgN:
t:# % skonto	aMEK@
t:# % ⏎	]CV9H
t:# . #	JMfC7
t:# . bis	<M9_O
t:# . could	?LGX^
t:# . date	3DQ8g
t:# . due	dFE8B
t:# . free	BMAIa
t:# . if	bNIa5
t:# . it's	^N@HL
t:# . kindly	oMI>1
t:# . next	SC?=U
t:# . no	=L;?i
t:# . pay	VE><P
t:# . please	WJ7c,
t:# . rate	q@5J1
t:# . teilbetrag	N:BDU
t:# . that	WN?E^
t:# . the	UZ.3P
t:# . we	c@@:I
t:# . we'd	bNHI?
t:# . we'll	BAKLb
t:# . when	fEFE8
t:# . you	MH84]
t:# . your	4BR?d
t:# . ⏎	JK8_Q
t:# : #	R;[RD
t:# : {x}	HHGk7
t:# : ¤	aJ?JC
t:# a #	HM?K]
t:# a .	7JgC@
t:# a head	gK@=C
t:# a m	;Kea3
t:# a month	=[a;G
t:# a week	aY1<I
t:# a year	?LFMb
t:# a ⏎	=JXVK
t:# abc #	5Ec>E
t:# aeaf #	oMIM0
t:# am .	BL8aW
t:# am on	CCTaA
t:# am ⏎	=FTSK
t:# and #	DK7XZ
t:# and must	AN@@c
t:# and we'll	Q@;_G
t:# and you	]M6EN
t:# arriv on	6LFJk
t:# at the	UE:]E
t:# b .	OJjA7
t:# b :	<F9e?
t:# b exp	CLiF8
t:# b ⏎	HKK;_
t:# back by	7MI;l
t:# bill period	>MbKA
t:# bis #	7I<aU
t:# bite ⏎	aKMN@
t:# book before	AOKJa
t:# by close	aNMIC
t:# by {x}	*a<Wg
t:# c #	>MG>g
t:# c .	ENaJB
t:# cad account	CLIMa
t:# can be	PMfG5
t:# cashier :	GNHDd
t:# clear on	<NNOd
t:# cm ⏎	9H@Ck
t:# come off	[J=GP
t:# come out	_Y=K:
t:# cr ⏎	7LKBj
t:# d #	?GYDN
t:# date :	0K;Cz
t:# date of	@NEMe
t:# days .	bI6Z:
t:# days :	aOIG@
t:# days after	INW>X
t:# days ahead	QIa8J
t:# days and	<LaVL
t:# days left	FIdI=
t:# days so	VL:CT
t:# days which	cMGBC
t:# days ⏎	WIE@V
t:# dc #	oMIM0
t:# delinquent after	cKIM=
t:# due date	}I91)
t:# due {x}	@HHFc
t:# e #	GK@Kc
t:# each .	mLD?5
t:# each on	bALM@
t:# each to	ZLI?Q
t:# eur .	T;9=X
t:# eur fällig	<LFGd
t:# eur ⏎	lV%-<
t:# euro .	YE6/V
t:# expir on	DNgO7
t:# f #	FNGNa
t:# fall on	aE?KD
t:# fk #	FM:Ki
t:# for #	I?<3i
t:# for the	aS((M
t:# for your	M:9F^
t:# for ¤	3MGJm
t:# from the	J]E_9
t:# from you	rJ;D0
t:# from your	iLSB5
t:# fälligkeiten :	aKKLB
t:# g ⏎	DL>Ed
t:# goes back	COIKb
t:# goes out	c:?LC
t:# h #	B?EVW
t:# h .	=L@aH
t:# h ⏎	;F<;i
t:# has to	YNF>K
t:# hour of	=NKLd
t:# if it	fPMJ<
t:# if we	lNII6
t:# if you	.I97x
t:# in #	iFCC>
t:# in credit	>IMMc
t:# instalment will	2aLNX
t:# interest ⏎	WNF=N
t:# is being	:K_GY
t:# is due	~93.-
t:# is on	aK@AJ
t:# is paid	dL<JC
t:# is still	TO[B8
t:# is to	bL>9F
t:# is valid	INgM9
t:# is ¤	eNFI=
t:# issue date	OK>HZ
t:# jeevan chhaya	?OEMd
t:# k #	?K2@q
t:# k ⏎	IMDKa
t:# kassenzeichen #	aKKLB
t:# kg ⏎	=EWGS
t:# km h	@LGFj
t:# kr .	OG?DU
t:# ksh #	hG<I;
t:# kwh on	BLBLc
t:# l mrs	JNCMa
t:# l ⏎	GNBMb
t:# last date	aK8i,
t:# leav your	gJCM7
t:# m ⏎	?D<@f
t:# mile ⏎	;E_:L
t:# minut each	DKBKc
t:# month and	IOcL=
t:# month commenc	3GZGO
t:# month ending	CIcK>
t:# month ¤	cMGJC
t:# month ⏎	5EXFX
t:# must be	^F2*M
t:# must reach	fNHD;
t:# n .	_C<AF
t:# nd dose	CFFCa
t:# nd installment	6IMNk
t:# nd instalment	9IMLg
t:# nd part	S?>CR
t:# nd payment	>iNN1
t:# net #	jMBN6
t:# next bill	3MjK8
t:# no later	cL=;E
t:# of #	hSF.=
t:# of your	W:L7O
t:# off a	>L@Gc
t:# off when	GNDNa
t:# on all	MN?Ld
t:# on each	aFHMB
t:# on or	Va;]/
t:# on sat	9MGaI
t:# on the	a5EAR
t:# on your	+U^Ba
t:# on {x}	Z_BP?
t:# one way	EM@Ic
t:# op {x}	R=HMO
t:# out of	eYDL3
t:# outstand .	cNJK>
t:# over #	=LOOd
t:# p #	>LEIg
t:# p per	=JbHO
t:# paid by	GN@Lb
t:# paid on	>OMNc
t:# paid with	>NKNe
t:# paid {x}	hLaL4
t:# pax s	DMFGh
t:# payable by	AKBFa
t:# payable in	=ONOc
t:# payable to	8MMOg
t:# payment of	sFMO-
t:# per person	ANGGd
t:# piece total	BIGKa
t:# pm .	FC5Fb
t:# pm to	INHHa
t:# pm ⏎	4EaQG
t:# r #	1GKJg
t:# rate #	WK2KY
t:# receiv on	6NNNk
t:# resort nanganallur	FLGHa
t:# runs from	KO?Nb
t:# s .	@IJIb
t:# s ¤	nHBH2
t:# server #	BKKOb
t:# setzen wir	aFKMB
t:# shall be	6[CDd
t:# should be	hI:W6
t:# so the	KLO@W
t:# st installment	dLNO<
t:# st part	N@CEV
t:# st payment	:jON4
t:# statement date	;OFOh
t:# stop work	EMbL?
t:# t #	9JbJG
t:# t ⏎	;J?]R
t:# te betalen	jLLL4
t:# teruggaaf aan	;LMOe
t:# th ave	aLZE?
t:# th of	2bEHK
t:# th st	>NFNh
t:# the whole	aOGOA
t:# this year	bL?AO
t:# ticket no	BM>Kg
t:# to #	:C&[a
t:# to be	g:-.F
t:# to pay	_ZLJ:
t:# to the	jMIJ4
t:# to you	4NFNm
t:# to your	5GHGl
t:# total ¤	:MMLg
t:# toward premium	8ME=h
t:# uhr .	OL>YJ
t:# uhr statt	BJDHc
t:# uhr ⏎	JOHEa
t:# up to	mM?B2
t:# usd due	cMNM>
t:# usd ¤	CLIMa
t:# visit of	DKBKc
t:# was paid	AOOPa
t:# was taken	GIOMa
t:# week #	HOGGa
t:# will be	KaQ3H
t:# will go	PaBJC
t:# will leave	5=JNn
t:# with the	dEKG@
t:# within #	cL<CC
t:# x #	Q<R3X
t:# x r	lI?M5
t:# x ¤	1G_OP
t:# year .	>MaFP
t:# year to	?NVMN
t:# year {x}	JM8Dk
t:# year ⏎	>MZBU
t:# you :	gH::@
t:# zusätzliche ip	CLMOa
t:# {x} #	SD0@U
t:# {x} march	AMFLf
t:# {x} to	LO@Lc
t:# {x} {x}	3G]=N
t:# {x} ¤	4J;Lp
t:# ¤ .	aK"%V
t:# ¤ am	W_@J4
t:# ¤ au	MM@FW
t:# ¤ bitte	iLF=;
t:# ¤ en	RA@BT
t:# ¤ fällig	dLGI>
t:# ¤ ist	_E?DH
t:# ¤ jeweil	bKDL>
t:# ¤ jusqu'au	kLGJ6
t:# ¤ le	aA@FC
t:# ¤ que	@MH@d
t:# ¤ sera	>a=Aa
t:# ¤ si	TFFa5
t:# ¤ vous	=LGLe
t:# ¤ wird	:QEI_
t:# ¤ zu	QL>AT
t:# ¤ ⏎	i]/"I
t:# ª parte	<MFJe
t:# ª rata	cLFF?
t:# ⏎ #	HYG0V
t:# ⏎ account	?_GMC
t:# ⏎ arrival	BI:Ai
t:# ⏎ autopay	?aIKC
t:# ⏎ bill	HK4Kd
t:# ⏎ bought	CK@Me
t:# ⏎ by	fA=4@
t:# ⏎ card	:EGOi
t:# ⏎ charg	2BFLo
t:# ⏎ check	<MDKg
t:# ⏎ clear	dLNL=
t:# ⏎ clos	.H?_U
t:# ⏎ collect	;WECY
t:# ⏎ coverage	BKbHA
t:# ⏎ dagteken	HKEHa
t:# ⏎ data	EL@Hc
t:# ⏎ date	QA1Ag
t:# ⏎ dated	8JJLi
t:# ⏎ dd	EKGHa
t:# ⏎ deadline	Q<AYK
t:# ⏎ debit	Qd@B2
t:# ⏎ delinquent	hIAL5
t:# ⏎ deposit	2GDIt
t:# ⏎ die	@NIMd
t:# ⏎ direct	3SIJ[
t:# ⏎ discount	lLBM4
t:# ⏎ draft	hFDK9
t:# ⏎ due	RN#MR
t:# ⏎ effective	;H8Ko
t:# ⏎ ending	>IHOf
t:# ⏎ exp	HKaI?
t:# ⏎ expect	8LDHh
t:# ⏎ expir	@ILFW
t:# ⏎ expiration	DKeI<
t:# ⏎ expiry	EMhM8
t:# ⏎ fecha	WB>@Q
t:# ⏎ fee	iKFK6
t:# ⏎ file	BI?^I
t:# ⏎ final	gFaJ0
t:# ⏎ first	VV:CI
t:# ⏎ for	@LWb9
t:# ⏎ from	DI;Mj
t:# ⏎ fund	OFY@F
t:# ⏎ good	;HYHP
t:# ⏎ gültig	HJbK@
t:# ⏎ in	OH[<K
t:# ⏎ invoice	bIDJA
t:# ⏎ issue	HNFNa
t:# ⏎ it	?NBGe
t:# ⏎ kindly	cGHC?
t:# ⏎ last	T=O=O
t:# ⏎ leav	aJHLB
t:# ⏎ left	KO9Cj
t:# ⏎ maturity	>IeC=
t:# ⏎ must	hNIB<
t:# ⏎ net	8AE=m
t:# ⏎ new	lFGH5
t:# ⏎ next	:X-8f
t:# ⏎ not	nLN</
t:# ⏎ on	UK<H]
t:# ⏎ only	DK;Ge
t:# ⏎ open	BL>Je
t:# ⏎ order	TF@F[
t:# ⏎ paid	"D2H~
t:# ⏎ pay	nB9D9
t:# ⏎ payable	U;<@R
t:# ⏎ payment	OU=7V
t:# ⏎ period	4FXGP
t:# ⏎ periodo	=L9In
t:# ⏎ please	lFa4#
t:# ⏎ price	?LANd
t:# ⏎ print	INGJb
t:# ⏎ read	IMGMa
t:# ⏎ receipt	GMGKb
t:# ⏎ renewal	FNaMA
t:# ⏎ return	GLE8j
t:# ⏎ schedul	N5CI[
t:# ⏎ settle	bLHI>
t:# ⏎ statement	EMFLd
t:# ⏎ tenancy	KNBNa
t:# ⏎ term	MHc@E
t:# ⏎ the	E[E<Z
t:# ⏎ to	UDK2R
t:# ⏎ uiterste	R>@FS
t:# ⏎ use	;Ha8Q
t:# ⏎ valid	1BA@g
t:# ⏎ we	c856L
t:# ⏎ we'd	QLH:W
t:# ⏎ we'll	%rEAO
t:# ⏎ we've	CNKNa
t:# ⏎ when	J?A?^
t:# ⏎ wij	@KFHb
t:# ⏎ withdrawal	iIBM9
t:# ⏎ you	>G2Xa
t:# ⏎ your	PT@A]
t:# ⏎ zahlbar	jLBE5
t:# ⏎ zeitraum	INENa
t:# ⏎ {x}	Z9"<]
t:# ⏎ ¤	aECJH
t:% # #	CNCJf
t:% # %	MNaN@
t:% fixed until	?NVJO
t:% off on	HNDJa
t:% off your	FMCOa
t:% off ⏎	FLBIa
t:% penalty added	9JDJh
t:% until {x}	^L?OK
t:. # #	9DZ=V
t:. # .	TL<AX
t:. # :	SG68W
t:. # for	HD@Aa
t:. # is	gLRF8
t:. # jeevan	?OEMd
t:. # last	kNG>7
t:. # of	ZL^L:
t:. # shall	,aGHi
t:. # toward	2KBXa
t:. # {x}	CMBJe
t:. # ⏎	Q;X-O
t:. : #	?NJLe
t:. ab dem	BLELb
t:. after that	9_aB?
t:. box #	EL?Hc
t:. c #	IMCIa
t:. can you	aNa87
t:. could i	hNNG:
t:. could you	_J:JF
t:. cut off	aKBEB
t:. das geld	PF<HY
t:. date amount	a>GIC
t:. due date	YJF@L
t:. end of	^K<L[
t:. expect it	6ME@i
t:. if it	PM>RP
t:. if we	GJ^[8
t:. if you	DHf[6
t:. if you're	hI:G7
t:. ihr vertrag	IK0Im
t:. it can	BNaGG
t:. it ends	DLgK9
t:. it expir	JNbJ?
t:. it is	SLN>S
t:. it replac	CLCHb
t:. it runs	DNaLA
t:. it should	ANIFa
t:. it was	BNbFC
t:. it will	3=XCR
t:. it'll be	+c:YK
t:. kindly let	aOIAI
t:. last date	aM]I9
t:. last day	aKYA7
t:. let us	FN5hH
t:. merci de	hMFE7
t:. next clean	>JHDb
t:. no .	9K_JG
t:. p .	AL@Jf
t:. pay at	fNLG:
t:. pay by	eKEV1
t:. pay ¤	cOPO>
t:. period to	=KKMb
t:. please do	cM?G=
t:. please pay	nML>5
t:. please transfer	eNC?=
t:. pringle born	IL@Ld
t:. rate #	jIAM9
t:. rs #	aI>DJ
t:. sie sind	DN@Ca
t:. tell us	DNBi;
t:. that make	?FR;Z
t:. the arrangement	;OMNe
t:. the first	"b?Ga
t:. the insurer	;KgK>
t:. the last	DEb[:
t:. the new	7Ha@K
t:. the next	PI:<^
t:. the other	iMEE7
t:. the promotion	EM:Ig
t:. the ¤	<HC>h
t:. there is	aOJN@
t:. this is	MaBI?
t:. to avoid	7N=Co
t:. update your	GF?Ea
t:. use it	DF_:J
t:. use them	DNdA=
t:. verhoeven geboren	DFACe
t:. we can	hN>B:
t:. we have	SBYa3
t:. we hold	_N@Z;
t:. we keep	_NZE:
t:. we must	dO@AF
t:. we receiv	>NNNc
t:. we will	M:GFa
t:. we'd like	?NH[R
t:. wir bitten	eIFC<
t:. wir zahlen	ALKNa
t:. wir überweisen	4EIKk
t:. would you	fNC?>
t:. you are	PNT<O
t:. you have	ZL_H:
t:. you may	6KUB]
t:. you must	1LkJ6
t:. you need	XK<NK
t:. you needn't	9M@Ch
t:. you owe	eND@;
t:. you said	mK@J3
t:. you will	=HVGV
t:. you'll have	3HO>j
t:. your #	DOgK:
t:. your bill	?OLNb
t:. your check	:LECi
t:. your cover	HOiM8
t:. your is	<JcII
t:. your landlord	?MDCd
t:. your next	><ACk
t:. your payment	kGCB7
t:. your will	>HSBW
t:. {x} #	FNhJ8
t:. {x} ⏎	@KOOW
t:. ¤ #	fNH;>
t:. ⏎ a	8LGEm
t:. ⏎ agm	;KIDe
t:. ⏎ all	eNCB?
t:. ⏎ am	=J@Ej
t:. ⏎ annual	EMLAd
t:. ⏎ at	BOLMa
t:. ⏎ balance	BLKGa
t:. ⏎ bitte	?J>i7
t:. ⏎ book	<NDAh
t:. ⏎ by	aIa6H
t:. ⏎ call	@N;?l
t:. ⏎ can	XM?_5
t:. ⏎ concert	FME;g
t:. ⏎ could	]MK@I
t:. ⏎ date	ZH,4a
t:. ⏎ dated	>JF=k
t:. ⏎ de	aJ;DJ
t:. ⏎ die	MD99c
t:. ⏎ due	OJH7[
t:. ⏎ el	YJ>AO
t:. ⏎ fait	DKBCa
t:. ⏎ fee	ANKLb
t:. ⏎ first	S::<V
t:. ⏎ free	LNDBa
t:. ⏎ from	9KGLm
t:. ⏎ half	9NKIi
t:. ⏎ het	;LFIf
t:. ⏎ i	ZI<>N
t:. ⏎ if	XHRV=
t:. ⏎ issu	HNHJa
t:. ⏎ join	HOJBa
t:. ⏎ kindly	]OHZ9
t:. ⏎ la	9Hf:A
t:. ⏎ las	FMDBb
t:. ⏎ last	6L7Bs
t:. ⏎ le	[LB;L
t:. ⏎ letter	DLGBd
t:. ⏎ mail	DK<:k
t:. ⏎ menu	?MHZM
t:. ⏎ new	LMLEb
t:. ⏎ next	a?S#Q
t:. ⏎ no	DNHFg
t:. ⏎ nomination	@NFLa
t:. ⏎ office	@NE8i
t:. ⏎ old	MO<Ke
t:. ⏎ on	WHa>@
t:. ⏎ open	GND=h
t:. ⏎ order	=KFDi
t:. ⏎ pay	>MAGf
t:. ⏎ payment	6LLKj
t:. ⏎ period	NO<Lf
t:. ⏎ send	WNDc3
t:. ⏎ sign	AL>;i
t:. ⏎ the	jL?1J
t:. ⏎ this	cJ4AH
t:. ⏎ to	@M=j9
t:. ⏎ use	EOGIa
t:. ⏎ vous	UK8a?
t:. ⏎ we	^Z*LA
t:. ⏎ we'll	Dg4XB
t:. ⏎ we're	=JGCe
t:. ⏎ you	RG"X]
t:. ⏎ your	:?C/q
t:. ⏎ ¤	1CD=u
t:: # #	5=>1u
t:: # %	LG-=h
t:: # :	8K18x
t:: # a	?LW@P
t:: # am	JHlT4
t:: # by	ZL>=L
t:: # cashier	HNJEb
t:: # days	cDY?0
t:: # eur	gC<B>
t:: # euro	aE=>H
t:: # hrs	9F^^@
t:: # month	YBI5T
t:: # on	IBV4Q
t:: # piece	BIGKa
t:: # pm	=F_EL
t:: # to	RO;Ja
t:: # uhr	EO>Bg
t:: # x	kI?M6
t:: # year	1FlC;
t:: # ¤	Qa"ER
t:: # ⏎	X3;JX
t:: approv ⏎	?HGGc
t:: avi katz	IKAFa
t:: b #	AOLOa
t:: c #	:K3Lr
t:: de #	FKAFd
t:: del {x}	aMCFD
t:: frame to	IMfK:
t:: from {x}	LNlL5
t:: h .	?N=8p
t:: invoice date	;OMOf
t:: it can	=N[BN
t:: john smith	FNEKa
t:: m .	EIaFC
t:: mr .	@EFKf
t:: mrs a	NNCLa
t:: on file	DIIKc
t:: our office	@NDEd
t:: ridzuan #	EKGHa
t:: rs #	a@EIL
t:: rs .	cNJD>
t:: s ¤	eNON<
t:: svp head	GNEMa
t:: the first	mLJL3
t:: the glas	EMHKa
t:: you have	LNO>W
t:: you pay	eLCH;
t:: {x} #	LEaKD
t:: {x} .	5B1Vf
t:: {x} and	BM@@d
t:: {x} bis	?JdDC
t:: {x} date	kJUD5
t:: {x} to	0JU:T
t:: {x} {x}	1F)<~
t:: {x} ⏎	N5YKJ
t:: ¤ #	]XK4B
t:: ⏎ #	]??DH
t:: ⏎ date	8NEMj
t:: ⏎ la	=LaFE
t:: ⏎ le	CM:Kf
t:: ⏎ su	?I_CG
t:: ⏎ ¤	_^DG:
t:? tell us	HO=aJ
t:a # abc	>JYDM
t:a # zone	FNFGd
t:a # ⏎	@J;Ho
t:a . brandt	UI:B[
t:a . {x}	DNcI>
t:a . ⏎	;JaDK
t:a bursary of	:N^LT
t:a c xx	aXCJ>
t:a check by	bMCF=
t:a cheque for	3LKBn
t:a copy of	KOI_@
t:a direct debit	F<MMc
t:a late fee	iNKM7
t:a m .	8Jaa=
t:a month .	AF[=T
t:a new deal	BLaIA
t:a partir del	CLACb
t:a photo of	?O<h:
t:a place in	ANEbB
t:a second payment	aKNN?
t:a vroom ⏎	DNBLa
t:a week ahead	BFDaF
t:a week ⏎	:K:Ek
t:a year and	DNcI>
t:a ¤ #	S:76a
t:aan m .	;LMOe
t:ab # ¤	?H9Kh
t:abc # {x}	<IjD:
t:abonará ante del	>KGFc
t:about {x} .	KOFc?
t:abrechnung der betriebskosten	KNCKb
t:abrechnungszeitraum : {x}	KO@Lc
t:abrechnungszeitraum {x} bis	HM@Hc
t:abschlag # ¤	DG=H_
t:abschläge für #	bKDL>
t:academic year #	XE?HL
t:accident {x} used	BH;Ae
t:account # #	BB@Lk
t:account # ⏎	>OLNc
t:account . ⏎	B^[F=
t:account : #	@JBLg
t:account and when	<aJLC
t:account are as	ALKNa
t:account ending #	J<FMa
t:account for the	W@=IT
t:account number :	BOKMc
t:account number ⏎	aKD>I
t:account on or	[;DHZ
t:account on {x}	A3FMj
t:account open {x}	?LFFe
t:account statement ⏎	EJ5Jo
t:account ¤ #	bGJCC
t:acct # #	AMGKd
t:ach deposit ¤	7LOOh
t:add it to	dMGE<
t:added to your	]8<?N
t:addres : #	aJ8BO
t:admission of guilt	aNGGB
t:advice # ⏎	@IMMa
t:after christma wednesday	CMEJc
t:again at the	FOJHa
t:again from {x}	GMJCa
t:agreement come to	HNdJ<
t:agreement is made	BK?Im
t:agreement sign :	LM;Gh
t:air zone ⏎	JNCNa
t:am . ⏎	BL8aW
t:am to #	BL@]L
t:am {x} .	0D5Sd
t:am {x} ⏎	8Bo;6
t:amende minorée #	bMJL@
t:amount due #	>IH8e
t:amount due :	JaA,R
t:amount due by	QHI=T
t:amount due ¤	n9I:9
t:amount of ¤	3bNO]
t:amount paid on	=KKMb
t:amount to pay	aNIN?
t:amount will be	<MKJf
t:amount you owe	jMDI6
t:amount ¤ #	WMQ;L
t:amount ⏎ #	l9DH8
t:amount ⏎ {x}	@LKOc
t:an end on	4Ha>M
t:and # on	:K@Lh
t:and come to	LOcL<
t:and ends on	GMaMA
t:and has to	eOMM;
t:and is spent	aIHH?
t:and it will	AL?Ge
t:and let me	?PMaG
t:and no later	lNCD6
t:and open again	GNI@d
t:and ought to	AN@Gf
t:and reopen on	ENDIc
t:and return it	]NJQ?
t:and send back	HOJa>
t:and send it	:O@l9
t:and should be	UL69b
t:and the first	h@CL>
t:and the last	_LSK9
t:and when :	<aJLC
t:and will be	;I>Kl
t:and your card	D]@JP
t:and your return	GOKAa
t:and {x} .	>H<Le
t:and {x} ⏎	@L;:m
t:and ¤ #	jIA==
t:annual benefit statement	LKBGa
t:annual meet :	ELI>f
t:ante del {x}	9HFaR
t:any allergi by	?OKaF
t:any branch by	cONFA
t:any sunday to	BOFCa
t:any time between	@NIAd
t:any time up	dN<M5
t:appointment with the	FKC6j
t:approv ¤ #	4HDGm
t:apt # ⏎	JNALd
t:are # days	hMAG>
t:are as follow	ALKNa
t:are entitl to	@L?Je
t:are invit to	KNDDc
t:are moving !	FN@Hf
t:are not fit	KObL?
t:are not returnable	HOHEa
t:are off to	COJDc
t:are over on	ZNXJ;
t:are requir to	TLa??
t:are to be	7L@We
t:are up on	SMoE0
t:are ¤ #	]JA:M
t:arrangement to pay	;OMNe
t:arriv on {x}	?IZIN
t:arriv {x} #	KO9Cj
t:arrive à échéance	5G_>K
t:as agre with	X]?MA
t:as far as	ANfF<
t:as follow .	ALKNa
t:as you asked	]I?HQ
t:as you like	EbVE9
t:ask for a	RK=g3
t:ask for the	aFCBE
t:ask us to	AMGaA
t:ask you to	YN^;8
t:asked for by	@NGCd
t:assur ¤ #	>LSMX
t:at # %	aIQ@F
t:at # .	>H3Ei
t:at # :	QJg;2
t:at # a	HO@TZ
t:at # am	XIQ4L
t:at # on	/J<@t
t:at # pm	TH@XM
t:at # ⏎	JL=Cg
t:at any branch	cONFA
t:at any shop	ZL>HQ
t:at close of	9K^IL
t:at least #	3M]=^
t:at midnight on	-HcGE
t:at noon on	_FJ4I
t:at number #	?OQEV
t:at the back	?MHZU
t:at the christma	8LIJh
t:at the corn	DNIIa
t:at the counter	_MO[4
t:at the desk	MD=6a
t:at the latest	hH>2D
t:at the old	eMLK;
t:at the open	SLC;V
t:at train on	EMIDa
t:at your addres	BKa@K
t:at your home	RN?LZ
t:at your request	>KAFh
t:at ¤ #	bI:FD
t:au plus tard	S=JJP
t:auf ihr konto	;E?@i
t:automatic top up	:a9IO
t:automatically to your	AILNa
t:autopay mandate for	=BUK]
t:avant le {x}	HKD?_
t:avis de contravention	CNKMa
t:avise ante del	=LCe;
t:award a bursary	:N^LT
t:b # #	TH@FV
t:b # ⏎	?K=Il
t:b f r	@LLOa
t:b f ¤	>KLMc
t:b ¤ #	cLHCA
t:baby is due	8ICR_
t:back . ⏎	=MCCi
t:back on your	OI==X
t:back to us	<NAZN
t:back to you	.K?=v
t:back to your	<MBEf
t:back your old	DNHMa
t:baggage : #	BIGKa
t:balance # ⏎	KF+Es
t:balance : ¤	5DVEa
t:balance as of	DKIOa
t:balance b f	@LLOa
t:balance brought forward	DLKJa
t:balance due ¤	NBJ;V
t:balance in three	AILNa
t:balance ¤ #	<+MNh
t:bank account by	:DGAi
t:bank on or	c8BHO
t:bank said no	gJED:
t:bank will be	b<9a8
t:barcode on the	;OJLg
t:based on your	KN<Kb
t:bd # #	NO:Og
t:be able to	ML[7K
t:be asked for	]??a:
t:be at the	=MEKg
t:be automatically deduct	5gNO?
t:be back on	ENDEe
t:be charg on	9b<HJ
t:be charg to	HgVA7
t:be clos for	@N7Jj
t:be collect from	FHFFd
t:be collect on	;aFMH
t:be credit to	ZC=?R
t:be debit on	U05Ga
t:be done by	OK/YO
t:be draft on	@MKNb
t:be finish by	>K->q
t:be given to	TLA_:
t:be grateful for	bMKE@
t:be grateful to	aOKGA
t:be hand in	VMCa1
t:be in by	VK5-Z
t:be in our	lMEB6
t:be in the	cK@0L
t:be in your	8@R:d
t:be includ in	5ABKp
t:be lodg at	aJ[76
t:be lodg by	BNCi8
t:be lodg with	^M>S:
t:be off for	LO@Kb
t:be on the	JJ=e9
t:be out by	=Lb9I
t:be out of	7DP;_
t:be paid by	IDJ5a
t:be paid in	tMFH,
t:be paid on	dD,FG
t:be paid to	NH@GY
t:be paid until	lL6I6
t:be paid with	?NLMb
t:be paid within	lNHE5
t:be paid ⏎	9DNMg
t:be post to	<Ka8Z
t:be produc on	DMINa
t:be receiv by	hM?P3
t:be releas on	DLCEd
t:be renew .	^KSF<
t:be return by	HMEa?
t:be return to	AKKFa
t:be settl by	eNDE=
t:be shut on	@LCNd
t:be shut to	EN@Gf
t:be start from	DNEGe
t:be taken by	9EKaX
t:be taken off	]aDX8
t:be used for	:GSIW
t:be used until	EMnC1
t:be used up	?NW?R
t:be with me	eONDB
t:be with the	3I=aR
t:be with us	bK:9G
t:be with you	-H7;y
t:beca de estudio	CIHJa
t:been award a	=ONOc
t:been paid .	_O?HG
t:been told to	RNK?S
t:before # pm	bMGY7
t:before the agm	aJ@SB
t:before then .	;IACe
t:before you leave	WK]@A
t:before {x} .	/HQHe
t:before {x} ⏎	LHa=J
t:begin : {x}	>LR@S
t:begin on {x}	SOaGA
t:begin {x} .	[K<a5
t:bei zahlung bis	cMHL=
t:beitrag # ¤	T@<IV
t:beitrag von #	K@LNZ
t:benefit ¤ #	<EHNg
t:besprochen dürfen sie	aMNO?
t:beste mevrouw de	;aDGH
t:bestellen sie bis	ENDEa
t:betalen door m	cMNO<
t:betalplan för signe	gJKJ8
t:betrag bis spätesten	GKHGa
t:betrag von #	b?IIB
t:betriebskosten ⏎ zeitraum	KNCKb
t:between # and	AMDIg
t:between {x} and	?K=@m
t:bien reçu votre	GI?Ha
t:big day on	DOF>f
t:bill : #	BOGHd
t:bill date :	QF3@^
t:bill date date	aFCG@
t:bill date {x}	hJ;?C
t:bill for your	AOMOa
t:bill is ready	?NFNa
t:bill is ¤	dEHE>
t:bill no #	?MIBh
t:bill no .	1MBLs
t:bill no :	CLGLc
t:bill period :	FN4Mq
t:bill period {x}	]>aG<
t:bill to make	;OJLg
t:bill to your	m@EO4
t:bill ¤ #	Q=F[I
t:bill ⏎ for	FMBMc
t:birth : {x}	LN?Ie
t:bis zu #	<J>He
t:bis zum {x}	DK>^K
t:bis {x} ⏎	=DTAa
t:bite # :	aKMN@
t:bite : ⏎	aJMNA
t:bite ⏎ bite	aKMN@
t:bitte bis zum	aJ=T6
t:bitte überweisen sie	jHF>7
t:bolletta n .	BM>Lg
t:bond matur on	?LOYS
t:bond of ¤	DMJBb
t:bonfanti nata il	GJCDa
t:book by midnight	FLDEb
t:book for {x}	aMEY:
t:born : {x}	HMDFb
t:born {x} ⏎	<F5[U
t:bought {x} ⏎	=Jj=9
t:brackley pension ⏎	5KOOk
t:bring it on	7KC]Q
t:bring the account	dOLF=
t:brought forward #	DLKJa
t:buchen ab :	5gGG=
t:buchen wir am	d@HM<
t:bursary academic year	+JFKt
t:bursary of ¤	=ONOc
t:busines check ¤	ALLNc
t:buy now pay	@M?Jd
t:by # :	cOCIA
t:by # am	4JPg;
t:by # pm	aJ2^:
t:by bank transfer	:I>Ci
t:by card on	CM?Me
t:by close of	]I9EM
t:by direct debit	*a@8X
t:by friday {x}	9LCAk
t:by half term	aKG>M
t:by midnight on	eMMO;
t:by noon on	@KYKQ
t:by the board	@MMHb
t:by the parti	ANDJb
t:by the registry	VLK=T
t:by us until	>ML;a
t:by you on	tKAB-
t:by you ⏎	aE5EO
t:by {x} .	"MKNr
t:by {x} ;	TLA4[
t:by {x} ?	9NKAf
t:by {x} and	XI6LQ
t:by {x} or	SJ?NO
t:by {x} please	<KGEh
t:by {x} so	7LHGj
t:by {x} ⏎	&?G<y
t:by ¤ #	BJCId
t:c # #	[G0DM
t:c # ⏎	HLCGb
t:c xx #	aXCJ>
t:cad account :	CLIMa
t:caduff geb .	HKDHa
t:came in on	2LDHq
t:can be collect	AGG>f
t:can be paid	iL9I9
t:can be put	7NY]B
t:can be seen	BKEBd
t:can be used	,@V4a
t:can hold it	eNIC:
t:can i have	cNJC>
t:can spend it	?MRg5
t:can still be	@MOVN
t:can't make it	UN=V=
t:card again on	]E<GK
t:card ending #	OYXA@
t:card in three	?OFOd
t:card on file	Ya@J<
t:card on {x}	BHZ;U
t:card valid until	NNgN:
t:card will be	_a9I<
t:card you paid	CNBJc
t:card ¤ #	6CS>^
t:cargará en su	WW<CG
t:carol by candlelight	DLA=g
t:carry on baggage	BIGKa
t:cash or card	]J?=O
t:cash ⏎ receipt	DKFGa
t:cease to be	=LjC6
t:certificate for your	DJdI@
t:certificate is in	MNfL9
t:certify that the	@LXEX
t:charg # ⏎	g:D?=
t:charg automatically to	AILNa
t:charg for the	>HFIa
t:charg from {x}	aMBIE
t:charg paid owing	BHLNa
t:charg to your	5aVAG
t:charg ¤ #	NeAB7
t:charge . ⏎	>L:Ci
t:charge for the	hJEa.
t:charge of #	ZH=BQ
t:charge up to	=OaZ7
t:charge ¤ #	AdCBJ
t:check account are	ALKNa
t:check by {x}	cOIJ<
t:check out room	BICDg
t:check up is	;H9cH
t:check will be	9JBHi
t:check ¤ #	:HINi
t:cheque account on	W]JN9
t:cheque no .	=NDLh
t:chf # ⏎	XJ=CQ
t:chose to pay	eNOO<
t:claim : #	FN?Jg
t:clear by {x}	BOELc
t:clear ¤ #	[K?EW
t:client # #	UM<LV
t:clos : #	?MDBn
t:clos balance on	;LKOh
t:clos balance ¤	;MKNf
t:clos from {x}	JNCEc
t:clos on {x}	>OFaL
t:clos the book	iNDA7
t:close of busines	SEQ?P
t:coburg vic #	=OIOf
t:collect it by	9@Aa[
t:collect ¤ #	Pa@LE
t:collection plann for	BDKKf
t:come and see	EOFLa
t:come down on	;M?Mf
t:come in on	<NIIg
t:come off on	;MaJP
t:come off the	8Ek=;
t:come off your	bD6AG
t:come out of	Oe;F:
t:come out on	aDJ?D
t:come to a	8H[8O
t:come to an	<IRAU
t:come to its	5G_8J
t:come to ¤	BIJDb
t:commenc on {x}	BMkL6
t:complémentaire # ⏎	5HJLl
t:confirm that the	<MKGb
t:connection # is	aJ>LE
t:contract end date	>FaIA
t:contract for your	@LmK2
t:contract with the	CK=Ke
t:convenu nous vous	:LLMf
t:convenu vous réglez	dMLN<
t:cost . this	<aJLC
t:cost : ¤	8^IMY
t:cost ¤ #	U?N8Q
t:cotisation provisionnell #	lIKL4
t:could i have	iNMG9
t:could not be	?NBNg
t:council tax #	lGBM9
t:coupon so that	fOIH:
t:course of physiotherapy	@LH<h
t:cover : frame	IMfK:
t:cover start :	LN9Jj
t:cover you until	FM<Hg
t:credit note #	8MKJf
t:credit to the	hOED:
t:credit to your	=CGIh
t:credit ¤ #	Y@AOX
t:crouch {x} mrs	JL>Ld
t:cs # date	?LCIh
t:cs # ⏎	@KBDj
t:current account statement	HKEMa
t:current month :	@JBLg
t:customer bill for	AOMOa
t:customer name :	KNANa
t:customer no .	_N<LF
t:d # ⏎	>JGF_
t:d . pringle	IL@Ld
t:d o b	EK3Gk
t:dagteken {x} ⏎	HOHKa
t:dal {x} al	BMaIB
t:das jahr #	aIJJ=
t:date : #	@KUGR
t:date : {x}	HBV?R
t:date : ⏎	7J]HK
t:date amount ⏎	maCD,
t:date date due	aFCG@
t:date description charg	DDMNa
t:date due :	nMIH2
t:date due page	aFCG@
t:date filed :	DLCFe
t:date for payment	lFCH5
t:date for the	FKFaB
t:date issu :	JNENa
t:date limite de	bKCJ@
t:date of birth	BK7Fx
t:date of commencement	CL5Jj
t:date of examination	FNDGd
t:date of expiration	>HSFR
t:date of expiry	5D|B&
t:date of hire	FNCLd
t:date of issue	aA5;[
t:date of maturity	7KXFP
t:date of notice	LOCMa
t:date of offence	ANEMe
t:date of registration	<M3Lp
t:date of service	@M9Jq
t:date of statement	BNJLb
t:date of this	7KaCH
t:date of your	;KABi
t:date off on	DODMe
t:date s :	9JZEL
t:date transaction detail	BKLKa
t:date without fine	aNJL@
t:date {x} to	EODOa
t:date {x} ⏎	]6ORC
t:date ⏎ {x}	fKaN1
t:dated as of	GLAKd
t:dated chequ for	aONU:
t:dated due amount	;MLOg
t:dated {x} .	UJ;@^
t:datum eerste toelat	FLBDb
t:day . ⏎	[K>TH
t:day for payment	JD>A]
t:day for the	bLE=H
t:day in the	<NDDf
t:day new day	AGF;f
t:day of school	ENEKb
t:day of travel	>KaGG
t:day up to	YM>BT
t:day with us	8JP5a
t:day work :	IL4Gn
t:day {x} ⏎	>I67p
t:day ⏎ fri	GLL=e
t:days . ⏎	]NVV9
t:days : #	6J[KX
t:days of grace	cIFB5
t:dc # aeaf	oMIM0
t:de # ¤	NI"-_
t:de cargo :	H[?>Q
t:de estudio concedida	CIHJa
t:de facturación :	ALCGc
t:de nacimiento :	AJ@<k
t:de nous faire	dKGC@
t:de pago :	Wa79A
t:de validité :	>Hf=<
t:de wit ⏎	CBI@^
t:de ¤ #	kK>K8
t:deal on from	INEIa
t:dear customer bill	AOMOa
t:dear customer your	;H^KF
t:dear customer ⏎	GNFLb
t:dear famili ⏎	DNGLc
t:dear julie parfitt	LL=Mf
t:dear member ⏎	@LaIM
t:dear mr vashti	fEHI:
t:dear parent and	DNFb@
t:debit . we	CGNMa
t:debit order runs	6aCDI
t:deduct from your	[kDL.
t:deduction date amount	lHMN4
t:del # al	5L>aF
t:del {x} .	;I>8k
t:del {x} al	aK6:P
t:den beitrag von	K@LNZ
t:den eingang ihrer	KL=Jc
t:deposit : ¤	gGFC=
t:deposit of #	3NB@o
t:deposit of ¤	XH@BM
t:deposit to your	ALKNa
t:deposit ¤ #	]@CEH
t:der betrag bis	bJHE>
t:der betrag von	aMMLB
t:der betrag wird	/aGIL
t:der betriebskosten ⏎	KNCKb
t:der klasse #	@H:ZR
t:dermot ⏎ lovely	JOIe;
t:di matteo ferri	dBHG>
t:die hauptuntersuchung ist	?JaBB
t:direct debit .	U>AD]
t:direct debit :	=RLGV
t:direct debit from	M@MM]
t:direct debit of	;>JMj
t:direct debit on	7TJ=a
t:direct deposit on	HJCaF
t:dividend of #	9OKFi
t:do not have	6N>@j
t:do so before	YNBT<
t:dob {x} ⏎	<@L8f
t:doc no .	CNEKd
t:don't have to	8N?Bi
t:door m .	cMNO<
t:draft on {x}	BNLOa
t:draw is on	=MC]M
t:drei teilen bekommen	;MMMe
t:drei teilen überweisen	dMNN<
t:drop off your	BMaLC
t:du {x} ⏎	^J]>8
t:due # ⏎	DEB6b
t:due : ¤	HaB/S
t:due amount ⏎	;MLOg
t:due back by	?NMG^
t:due by {x}	=LEJf
t:due date :	m;%[2
t:due date amount	bHNN?
t:due date of	5KA?o
t:due date {x}	/=-Wp
t:due for renewal	8F]<K
t:due in the	?OIV[
t:due in your	2IF@p
t:due no later	DMa:T
t:due on {x}	[LF_>
t:due page #	aFCG@
t:due to be	=M5;m
t:due to you	*G<7y
t:due {x} .	-DABs
t:due ¤ #	UQ9.N
t:dürfen sie die	aMNO?
t:e . by	aNHLC
t:e . until	5GVJa
t:e f .	YF:DU
t:each . ⏎	dNHE=
t:each of these	aFHMB
t:ee ee ee	?IEFc
t:eerste toelat :	FLBDb
t:effect from {x}	IOELa
t:effective date :	2FDBi
t:effective {x} to	MNlL4
t:effective {x} ⏎	DEh;:
t:ein . ⏎	FKIFa
t:eine rückzahlung von	;MMMe
t:eine umlage von	dMNN<
t:eingang ihrer kündigung	KL=Jc
t:el recibo de	FI?Eb
t:el {x} .	7L6Dl
t:el {x} y	TL3?^
t:el {x} ⏎	YFS6I
t:electoral roll :	HKBBf
t:employee name :	KOBNa
t:en la cuenta	YMH?N
t:en su cuenta	QW=@N
t:enclos coupon so	aOKJ>
t:end date :	6GaEE
t:end of january	fOCK;
t:end of the	bK;EO
t:end on {x}	7MfA?
t:endet somit am	5H_@N
t:ending # is	GMfN<
t:ending # on	WU2HJ
t:ending # will	>SUOR
t:ending # ⏎	INaN@
t:ending charg paid	BHLNa
t:ending {x} ⏎	aKGIH
t:ends at #	=Ld<C
t:ends on {x}	_A=<M
t:ends with the	ANjK8
t:ends {x} ⏎	c<IGI
t:entro il {x}	UG89^
t:est valable jusqu'au	FLdE<
t:estimat tax voucher	cLGF=
t:están pagado en	>MMMb
t:eur . ⏎	^I=DH
t:eur fällig am	<LFGd
t:euro . ⏎	LH:OY
t:expect it in	<MDCd
t:expect to be	EOHGa
t:expir end of	HNcO=
t:expir on {x}	GN9Mf
t:expiration date :	?FgE;
t:expiration date d'expiration	?HIFa
t:expiry date :	>GfD=
t:expres check out	FKGHa
t:f # :	bJaD9
t:f # ⏎	GNGMa
t:f r #	@LLOa
t:f ¤ #	=JKKd
t:factura # #	:I?Dj
t:factuur # #	>GBGf
t:fahrzeug : kombi	B@R<U
t:fall away on	2L_LR
t:fall due on	qJ8@5
t:fall to be	fNYI5
t:farm shop monthly	BLMOa
t:fecha de cargo	UX>;I
t:fecha de emisión	@FB@b
t:fecha de la	:MDHi
t:fecha de nacimiento	?J?;l
t:fee must be	fME@;
t:fee of #	aLACE
t:fee r #	8LVHd
t:fee ¤ #	I=R=X
t:fees are payable	_NLM@
t:fees for mila	aJLM?
t:fees ¤ #	hKLH9
t:fest . wir	AIMNa
t:fiesta first register	JN>Me
t:file form #	WNF=N
t:file your return	7KDUX
t:fill in the	EOJf=
t:final balance ¤	L@CFa
t:final date for	^KBa9
t:finanzreport nr .	EKDLa
t:fine of ¤	hOGK:
t:finish on {x}	ba5L<
t:finish up on	;NSDU
t:fire station on	AJ8@j
t:first aid certificate	AIb?@
t:first aid course	CMELb
t:first dose given	GLIAa
t:first payment :	hGON9
t:first payment on	bJOM?
t:first time on	QZ<IP
t:first ¤ #	[W=HC
t:fitt ¤ #	;MG>g
t:five year .	AMeB=
t:fixed rate on	FKdN=
t:flat # #	BM>Li
t:food hygiene certificate	INaJA
t:for # #	_MaM7
t:for # .	aNCT@
t:for # days	,IN@d
t:for # month	-?g?M
t:for # on	;KAbF
t:for # to	bOE>D
t:for # year	?NCEd
t:for # ⏎	AN;Fi
t:for a fixed	JNdK<
t:for a free	@J;Ih
t:for a new	DMA=g
t:for a review	7MCk8
t:for a year	CLcI;
t:for another year	EM;Ei
t:for anyone who	ALHEb
t:for edie born	INJIa
t:for good on	eDB:I
t:for it .	8NH[X
t:for it by	GJE6b
t:for it on	Y]BD?
t:for jury service	MOCBe
t:for one year	<LeHB
t:for over #	HOHBa
t:for payment :	gEAA@
t:for renewal on	8E]<K
t:for six month	?O[AT
t:for the final	=_HLF
t:for the first	RT6ZI
t:for the flat	NJ=^G
t:for the fridge	FKFaB
t:for the month	EJDEb
t:for the new	@KEaM
t:for the period	8HICb
t:for the price	@K2Bp
t:for the roof	kMKN7
t:for the spring	aLLHA
t:for the tax	<NFJe
t:for the time	?NaIF
t:for the winter	@L@Jd
t:for the year	aBE5P
t:for this month	TK>IU
t:for three year	3JgDH
t:for twelve month	LOdJ<
t:for two year	7KrC/
t:for which you	=NdGA
t:for year #	@N=Lh
t:for you .	;JFBf
t:for you ?	>IWRD
t:for you on	7N>cL
t:for you to	XJ:YH
t:for you until	aL]Z'
t:for you ⏎	=IE^I
t:for your favourite	>GIA^
t:for your flat	[L_J8
t:for your house	@LVGO
t:for your payment	@MOPa
t:for {x} and	bJ?O=
t:for {x} to	8K:XX
t:for ¤ #	-:"M{
t:ford fiesta first	JN>Me
t:form # by	WNF=N
t:form # interest	WNF=N
t:frai de #	7NJIj
t:frau ursina caduff	HKDHa
t:free # gb	9Ho<3
t:free delivery on	JLBLa
t:free of charge	>HJXS
t:fri {x} .	=KINa
t:fri {x} mon	GIG>g
t:friday {x} .	8JA>l
t:friday {x} monday	HMHEa
t:friend of the	9BZ@L
t:from # :	>KJA]
t:from # am	6H<Hk
t:from # pm	@M<UY
t:from # to	<L?h=
t:from r #	=MBDi
t:from us on	aI;HD
t:from us through	@MXGR
t:from you by	pGM^#
t:from you on	aH:HF
t:from your account	aV<G<
t:from your bank	IeHE>
t:from your card	h*4HF
t:from {x} #	GNq</
t:from {x} .	aE?HJ
t:from {x} and	;Jb=M
t:from {x} finish	ANAHe
t:from {x} so	]NWG@
t:from {x} till	GN:Ng
t:from {x} until	:HOZN
t:from {x} ⏎	a>['D
t:from ¤ #	'@M=m
t:full . ⏎	>OMMd
t:full amount by	eOLJ=
t:fund ¤ #	bCGD@
t:fälligkeit grundsteuer müll	aIJI@
t:für # :	bKDL>
t:für # setzen	aFKMB
t:für das jahr	fAGI9
t:galette des rois	FNJGa
t:gas safety check	KM;If
t:gave on {x}	KO?Jc
t:geb . {x}	FMEEf
t:gesamt # ¤	fGIK<
t:get it to	]M@R;
t:get one free	GL:Hd
t:get to us	VOFT<
t:get ¤ #	RF;>[
t:give again from	CLJCb
t:give you ¤	;MAGi
t:go off on	dI:L@
t:go out on	NF3<^
t:go to your	>FC@h
t:goes back to	>NEBf
t:goes on until	:NVEU
t:goes out on	bI4IG
t:goes up by	@NGNd
t:good for #	<N:Ki
t:good sold are	GNEAd
t:good up to	9ETAU
t:got your ¤	>IKOd
t:grant for the	JNeM<
t:grant to you	FNcL=
t:grant up to	?NXKM
t:grundabgabenbescheid # kassenzeichen	aKKLB
t:grundsteuer müll summe	aIJI@
t:gst ¤ #	@NCOd
t:guarante up to	>M_MH
t:guarantee on your	?GqI0
t:guten tag frau	EL3Gm
t:guthaben # ¤	7H@Gi
t:guthaben von #	4IFKj
t:gültig vom {x}	ILbJA
t:h # m	DNBLe
t:h # ⏎	<J@aK
t:half of the	XE;2U
t:half price on	>J>Hg
t:half price until	AMGDa
t:hall on {x}	XOG@W
t:hand in at	@O=fI
t:hand over {x}	DME>c
t:has been cancell	CN@Ld
t:has been extend	ALfE=
t:has been made	MPJaB
t:has been receiv	cKA7F
t:has been told	>NCW_
t:has been withdrawn	GNCJa
t:has not been	iNDE6
t:has promis us	9MGCf
t:has to be	nD@c'
t:has to pay	7NFHh
t:hasta el {x}	KGS@S
t:have been due	>OMHc
t:have effect on	FMaDD
t:have it by	CI*R_
t:have left the	<Ng;=
t:have not been	@NFLd
t:have the #	DK=@d
t:have the money	EMD=a
t:have to be	NMjI/
t:have to pay	^L45Q
t:have your #	_M>?Q
t:have your check	iOHE7
t:have your cheque	dNHA@
t:have your payment	fOJK=
t:head of strategy	GNEMa
t:health form to	DOJd>
t:hear from us	aI;>G
t:hear from you	;K5eO
t:heard from you	6MgB=
t:hello dermot ⏎	JOIe;
t:here's what we	HaOL=
t:het openstaande bedrag	RIF?V
t:hiermit bestätigen wir	KK@Ic
t:hill farm shop	BLMOa
t:hire ¤ #	bD9DO
t:ho # #	HNaLA
t:hold it until	QL6UT
t:hold with us	EMfH:
t:holder : you	HNhI8
t:hour . ⏎	BYK?W
t:house ⏎ the	aM@CF
t:höhe von #	PID@Y
t:i do my	aNGED
t:i e .	U_TA3
t:i got your	CKE>c
t:i owe you	=NLKb
t:i'd like it	iM>>;
t:id # ⏎	XED?P
t:id : #	EMEKc
t:id : de	FKAFd
t:id no .	JNCKa
t:if it could	gMA>;
t:if it is	bLYD5
t:if the ¤	sNME-
t:if this is	iMEE8
t:if this isn't	SKC>T
t:if unpaid after	aKGJ@
t:if we don't	8KX]G
t:if we haven't	ZI^6@
t:if we receive	cOMN>
t:if you book	6KB9m
t:if you can't	>N<h<
t:if you do	JM7[U
t:if you have	;LXTT
t:if you haven't	;LZNP
t:if you order	<M6;p
t:if you pay	kNGA6
t:if you ring	BOMHa
t:if you sign	EOGAc
t:if you think	IOFf9
t:if you want	8NcL;
t:if you'd rather	UO^B:
t:if you're out	jI>;9
t:if ¤ #	ZL:<Q
t:ihnen # ¤	4LFLl
t:ihr konto überwiesen	AHHCd
t:ihr krankengeld steht	AIMNa
t:ihr vertrag läuft	MMBNa
t:ihre abschläge für	bKDL>
t:ihrer kündigung vom	KL=Jc
t:il tuo abbonamento	=GV;S
t:il {x} ⏎	OF5=a
t:in # bite	aKMN@
t:in # payment	fKMO:
t:in . ⏎	aLC?G
t:in : {x}	KN4@n
t:in a #	FNDFf
t:in advance ⏎	cM>IC
t:in at the	^N<HU
t:in by the	bNEBC
t:in by {x}	NK<9a
t:in force until	CKU?P
t:in force up	<LTCS
t:in from #	EM>eA
t:in full by	kKCC:
t:in full on	IFAHd
t:in höhe von	YG@>O
t:in office until	JOE=e
t:in one go	gI>@=
t:in order until	CKc>@
t:in our account	aOMN?
t:in respect of	@OaML
t:in teilen begleichen	aMNO?
t:in the ballot	@KIL[
t:in the draw	DOJLa
t:in the hall	IOD:j
t:in the hut	cNGB?
t:in the last	[K9CR
t:in the library	JPN@c
t:in the mail	6MG>l
t:in the post	8LD?j
t:in the shop	aN9RQ
t:in the tin	]NKX8
t:in the week	:LI=j
t:in the year	FOAJf
t:in three installment	AILNa
t:in three lump	?OFOd
t:in time we	8NGJi
t:in use until	HN>Bc
t:in witnes whereof	CMFFa
t:in writ by	1J^KO
t:in your account	&B;?{
t:in your area	JNHAb
t:in your bank	);86{
t:in your case	PKR@O
t:in your name	BLi[5
t:in your road	KM=Kc
t:in your street	JNBKa
t:in {x} ⏎	AJ1<n
t:indemnison de #	:LLMf
t:inkomstenbelast # te	cMNO<
t:inkomstenbelast # teruggaaf	;LMOe
t:installment charg automatically	AILNa
t:installment ¤ #	e=?KC
t:instalment # of	PA@ES
t:instalment # ¤	aaON/
t:instalment due date	bHNN?
t:instalment of ¤	M;FKY
t:instalment will be	)ZDEc
t:instead of {x}	UM<JZ
t:interest # %	aJVK8
t:interest certificate for	GN8Lh
t:interest rate #	ZN^N<
t:interest rate on	9JSLV
t:interest ⏎ file	WNF=N
t:into your account	.DA[b
t:into your bank	AGLEb
t:inv # ⏎	]FE>H
t:inv no :	DLCGf
t:invoice # #	<MDFj
t:invoice # due	4MKAm
t:invoice # ⏎	F@=6a
t:invoice date :	^F@<H
t:invoice date {x}	eOLE<
t:invoice dated due	>MLOe
t:invoice no .	EOHMa
t:invoice no :	0KGJk
t:invoice number #	pKAK1
t:invoice ⏎ date	CLGIf
t:ip # server	BKKOb
t:is # .	aLF6I
t:is about to	FNbG?
t:is back from	EMJBe
t:is book for	NB/1e
t:is clear by	hMAE9
t:is clos on	8J<6l
t:is done on	>IaCF
t:is due .	;M]d;
t:is due at	_KG=F
t:is due back	9LAZM
t:is due by	<aZV2
t:is due on	L4,bP
t:is due to	6Jf9O
t:is effective from	GL<Ne
t:is enclos .	_K;FW
t:is expir on	JNcO=
t:is fixed for	FOFIa
t:is for a	GLgG:
t:is for one	>LbKD
t:is for the	?NYKR
t:is free for	;M88m
t:is going to	?MNL[
t:is good for	AMmG3
t:is grant up	?NXKM
t:is here .	VM<WL
t:is in force	?KSAT
t:is in place	@MVFQ
t:is made on	[K?IP
t:is need before	ZN;JV
t:is not a	>K>:j
t:is noth to	<MKJf
t:is now clos	8MF?k
t:is now due	eLJK>
t:is now on	@MJM^
t:is on its	>HA?h
t:is on {x}	IH:QU
t:is open until	<ND_K
t:is over on	K.[=L
t:is owed to	aKDDD
t:is paid by	mK<K:
t:is paid for	@M[JK
t:is paid up	BOgL:
t:is payable to	dNGJ@
t:is ready .	9_Cb9
t:is schedul for	aCCKG
t:is set to	@OVMR
t:is spent on	^FXF6
t:is still unpaid	dNFI<
t:is to be	~F...
t:is to say	_NWH<
t:is up on	%<k5E
t:is valid only	>NPAV
t:is valid till	<NiM9
t:is what will	<aJLC
t:is your to	[M]C:
t:is your until	<MjI6
t:is {x} .	:JCJa
t:is {x} and	cLF?A
t:is ¤ #	k-*0H
t:isn't here by	aOGCC
t:issu : {x}	aG6MA
t:issu {x} expiry	OP;Od
t:issu {x} ⏎	fER7B
t:issue date :	CMALg
t:issue date de	;G=Df
t:issue date {x}	aJWB>
t:issue {x} ⏎	WI^A>
t:ist am {x}	9LV@Y
t:ist bis zum	GLPa>
t:it . ⏎	GL6:f
t:it at the	dOMDA
t:it before we	bMBA?
t:it by {x}	:JFAh
t:it can be	2Kj5G
t:it could be	gMA>;
t:it ends on	ILdM;
t:it expir on	JNbJ?
t:it finish on	IL4Kk
t:it has to	SNN:W
t:it in the	TN@Y=
t:it in your	4LAAk
t:it into your	?KLFb
t:it must be	ZN9CR
t:it no later	_M8S;
t:it on or	UOG8S
t:it on {x}	9M]<S
t:it reach us	nOF:6
t:it replac the	CLCHb
t:it should arrive	?NGGa
t:it should be	AOHHa
t:it stop on	2LXJU
t:it to me	jNE8<
t:it to the	AM<Me
t:it to us	KM:h1
t:it to your	O=;Ga
t:it up by	jL9;?
t:it was a	JNALb
t:it was due	5NHFk
t:it will be	,<O<c
t:it'll be in	;GB>i
t:its close on	@IJ?Z
t:its end on	DMeK=
t:its money on	9OFLi
t:its term on	BNfN;
t:jahresbeitrag von #	IaHK?
t:jahresbetrag # eur	bGKH>
t:jasmin terhoeven geboren	JKFHa
t:john smith ⏎	@NBIg
t:julie parfitt ⏎	LL=Mf
t:jury service on	LOBKa
t:just a nudge	HOfE;
t:just ¤ #	?LHKb
t:k # ⏎	DNGCa
t:k . ⏎	GOHGa
t:kassenzeichen # fälligkeiten	aKKLB
t:kein lastschriftmandat erteilt	aJIED
t:kindly let us	iMD8?
t:kl # ⏎	<I]DH
t:know your number	SM=]I
t:krankengeld steht fest	AIMNa
t:krijgt ¤ #	;JEBe
t:ksh # .	GN;@e
t:ksh # receiv	AONJa
t:ksh # {x}	eKDK<
t:ksh # ⏎	_C67R
t:kundennummer # #	>CR@T
t:kyle renshaw born	HHBGg
t:können sie bis	?KX[:
t:l # #	HMDLa
t:l mrs d	JNCMa
t:la calle olmo	?MTFQ
t:la junta del	@LFJa
t:la réparation de	dMLN<
t:la sua patente	HM0Io
t:la tua disdetta	BK?>d
t:last bill ¤	;LNPf
t:last date :	VM?JM
t:last date for	jKaF1
t:last date without	dMIK=
t:last day :	1HU?V
t:last day for	]8CRG
t:last day is	<LjK6
t:last day of	"Cc4M
t:last day with	<MH;f
t:last day work	IL4Gn
t:last look at	HNCJa
t:last pay increase	<LJLe
t:last payment receiv	>KMOb
t:last service :	<KY=O
t:last time on	WL[G?
t:last work day	<CeCE
t:last ¤ #	KbHN9
t:late fee of	aKGKB
t:later than the	cOLD@
t:later than {x}	=MAS_
t:lawn care ⏎	8ECHh
t:le {x} et	WL@ZE
t:le {x} ⏎	E;PRP
t:lease : {x}	KM9Ij
t:lease expir on	LOaN@
t:lease is up	?JRGT
t:lease on the	=K]JH
t:lease term is	>LbKD
t:lease term ⏎	HK9Ke
t:leav us on	6K8;o
t:leav your account	u@AJ*
t:leav your bank	dCCW6
t:leave canada by	=Jc@?
t:leave canada on	WK]@A
t:leave it in	dLA;C
t:leave to remain	ELcC?
t:ledger unit #	?KHIa
t:left # ⏎	@Lg@:
t:left . it	ENaM@
t:left . ⏎	?JH>a
t:left : #	HNeJ;
t:let me have	NOJ]<
t:let me know	?M?bJ
t:let the office	BOAcA
t:let us have	kI5P*
t:let us know	3MaDU
t:levy ¤ #	bNLM>
t:licence for the	@LLLX
t:licence for your	HMaK?
t:licence to occupy	FNbI@
t:licence valid from	NL>Na
t:licence you hold	FOcM>
t:limite de paiement	bKCJ@
t:list . ⏎	:L??j
t:loan # #	gLHL;
t:loan a c	aYEL6
t:lodg with the	NI=TU
t:look at the	BM??g
t:look at your	;J><n
t:look for it	QJC:[
t:look out for	J@95a
t:loopt af op	BFaEC
t:lot . ⏎	EOKEa
t:lovely you're in	JOIe;
t:límite de pago	]H@@I
t:m # ⏎	VG??W
t:m . on	TMc?;
t:m . verhoeven	DFACe
t:m . ⏎	>N@h;
t:made on {x}	@L^ML
t:mail no later	AMIEb
t:mandate for cineplay	=BUK]
t:manufacturer's guarantee on	MOaO@
t:march ⏎ #	AMFLf
t:masern mump röteln	HNFIa
t:material . ⏎	@MMNb
t:matteo ferri ⏎	dBHG>
t:me by sat	HOL?]
t:me by {x}	8JFBk
t:me have it	KOJ_=
t:me know by	?M?bJ
t:member # #	HL=Jg
t:member since {x}	GMaHA
t:merci de nous	ZI=[6
t:meter read :	JLKHa
t:meter read {x}	aNLGE
t:mevrouw de wit	JK5Ii
t:mid term {x}	GNAHe
t:minimum payment #	TJG?X
t:minimum payment ¤	D;GAa
t:minimum term is	GNeO:
t:minorée # ¤	bMJL@
t:minut each on	DKBKc
t:mise en circulation	BMBHe
t:mois de décembre	DMACc
t:mon {x} ⏎	IIIBc
t:monat . wir	ALKNa
t:monday {x} .	9NBBk
t:money in by	aOKF@
t:money ¤ #	cNJH;
t:monsieur ⏎ la	HNBKa
t:montant : #	G@CJa
t:month . ⏎	QG-?e
t:month and the	@MWFV
t:month commenc on	9JQJW
t:month commenc {x}	HNhN7
t:month will be	9AJOi
t:month ¤ #	lKCI9
t:monthly amount ¤	eKHN<
t:monthly service fee	<NFMf
t:monthly topical parasite	FJAGa
t:moodley kavitha dob	JIJGa
t:move out by	BKP6[
t:mr b .	=KCHe
t:mr s .	?G[JT
t:mr t .	IJJJa
t:mrn : #	IM>Fd
t:mrs a .	LM;Jh
t:mrs d .	^H@LI
t:mrs f .	JLBIa
t:ms r .	JGBKc
t:mump röteln #	HNEHb
t:must arrive by	QM>g3
t:must ask you	OO_C=
t:must be done	XN>WE
t:must be in	pMA@2
t:must be lodg	<Laa4
t:must be paid	dI18F
t:must be postmark	aNGIA
t:must be receiv	aJ7RA
t:must be renew	DNcH<
t:must be replac	?MdD<
t:must be with	FG8I]
t:must clear by	aMMHA
t:must have left	8Mi4D
t:must have the	aNIZ5
t:must have your	VME]6
t:must leave canada	=Jc@?
t:must pay the	DNDDa
t:must reach the	CL7[O
t:must reach us	TF9RM
t:must tell us	GOd@E
t:n # #	6JEEe
t:n # ⏎	^B]:=
t:n . #	YJ8DT
t:n . osei	XE?HL
t:nach kanada :	<IZFO
t:nachzahlung # ¤	W6<AY
t:need . ⏎	MO@Mb
t:need it by	hOH>=
t:need to be	@MhT5
t:need to pay	LK<A_
t:need ¤ #	pGCB1
t:net # .	eHF9>
t:net # ⏎	lB85>
t:net pay #	:LHLh
t:net ¤ #	3GOOm
t:new amount will	@MKNb
t:new day ⏎	FKK<f
t:new lease :	MMDJa
t:new plan :	<h@L9
t:new rate #	LO?Oc
t:new rate will	CIKMa
t:new year's day	XM:[H
t:new york ny	fDMJ<
t:next bill around	DJAJa
t:next bill date	VJeE7
t:next meter read	CJI?b
t:next schedul read	:@<?n
t:next service due	=HVFY
t:next three payment	bBLN?
t:next ¤ #	cBEGE
t:niagara icewine trip	;GHGh
t:night from ¤	EMHKa
t:no # #	=LDHi
t:no . #	N?d1E
t:no . :	=NEJi
t:no . date	l@HK6
t:no : #	4I5Bv
t:no charge .	FM:Ee
t:no cs #	BLGMb
t:no earlier than	<MW:Z
t:no join fee	>NCAg
t:no longer be	;KTCS
t:noch bis zum	@La>K
t:normally ¤ #	COEMc
t:nos . #	HNEDb
t:not a bill	DLBDc
t:not be deliver	:MKJf
t:not be renew	AMeK<
t:not fit for	KObL?
t:not have to	6N>@j
t:not paid by	WM>FO
t:not paid for	kOEM6
t:noth to pay	1JC@o
t:notice . ⏎	KJ;:e
t:notice date :	HMBJc
t:notice given :	BN7Gl
t:notice no .	JM?K[
t:notice to vacate	CNY@P
t:nous faire parvenir	fIF@?
t:nous prélèveron sur	9eKD?
t:nous vous indemnison	:LLMf
t:now clos .	8MF?k
t:now due on	aLJLC
t:now ¤ #	KG[a9
t:nr . #	1B_?P
t:number # #	_FWA=
t:number . ⏎	HNGMa
t:number : #	RH>CZ
t:number will be	DDEEc
t:nummer valt rond	>L^=J
t:nur # ¤	:H7?i
t:nur noch bis	=IX<S
t:ny # #	bDON@
t:o # #	]J9BL
t:o . box	EL?Hc
t:o b .	EK3Gk
t:of # %	PJM;T
t:of # :	aI6DM
t:of # euro	cG=?C
t:of # is	WL6IS
t:of # ksh	cLFM>
t:of # minut	@J?Gi
t:of # on	7c:LM
t:of # per	cOLL=
t:of # was	BAINi
t:of # will	PC9G]
t:of # ¤	U@KON
t:of # ⏎	q;L.9
t:of birth :	HM;Hp
t:of date on	FLjM6
t:of each month	9_9FT
t:of employment :	GMDLa
t:of eur #	cNKCA
t:of expiration date	?HIFa
t:of expiry :	KMfL:
t:of expiry date	BEk@4
t:of grace are	iM8F;
t:of issue :	:KIIb
t:of issue date	;G=Df
t:of issue {x}	ZH^@>
t:of it by	YNAZ:
t:of ksh #	GM:Fd
t:of notice :	MODNa
t:of payment to	9MMMf
t:of physiotherapy ⏎	@LH<h
t:of registration {x}	KO=Nd
t:of rs #	OEK?Y
t:of rs .	Q[<a?
t:of service :	INdI<
t:of term :	EOdB?
t:of the month	aDE>H
t:of the old	JMdJ@
t:of the parti	<KAGh
t:of the season	<NEI_
t:of these days	aFHMB
t:of this bill	;OJLg
t:of usd #	VH9CS
t:of your account	]aEK7
t:of your passport	JOX^<
t:of your pension	;]DJN
t:of {x} .	HJ:Ha
t:of {x} to	IOgN9
t:of ¤ #	QN@5Z
t:off . ⏎	CNL@a
t:off by direct	CGNMa
t:off to the	COJDc
t:off when you	GNDNa
t:off your card	Q<5Aa
t:off your cheque	W]JN9
t:office not later	ZOCX8
t:office of the	;J>;j
t:ohne abzug bis	aIDFA
t:old lease :	KL9Li
t:on . ⏎	BFDFg
t:on : {x}	QNI9[
t:on account ¤	bJLGB
t:on baggage :	BIGKa
t:on each of	aFHMB
t:on file :	?FIH_
t:on its way	5]@?[
t:on medical equipment	DOGdA
t:on new year's	XM:[H
t:on or about	<K<>o
t:on or after	2HLCo
t:on or before	b?NO<
t:on or just	RN@DU
t:on the #	E^<SN
t:on the back	bKC@C
t:on the first	l==>=
t:on the last	/=OEi
t:on the list	=NaAF
t:on the night	AMDFe
t:on the van	TM;[G
t:on the {x}	SO<Fa
t:on to it	:H?[S
t:on tuesday {x}	>OC]P
t:on us .	?NEEc
t:on your account	:9f=O
t:on your card	79Y5c
t:on your new	<h@L9
t:on your roof	CJeF@
t:on {x} !	CNBaF
t:on {x} #	BM?;f
t:on {x} :	IGV@V
t:on {x} ;	PD.OX
t:on {x} and	OVT/P
t:on {x} for	[M9=X
t:on {x} or	AMEIc
t:on {x} so	^Ka4>
t:on {x} that	aOGIC
t:on {x} the	?GFKe
t:on {x} with	8K^EI
t:on {x} ⏎	K_ZJ<
t:on ⏎ #	7FLHa
t:on ⏎ {x}	?KZBP
t:one cheque by	aONM?
t:one go by	iOME9
t:one in your	>M^AN
t:one way ⏎	FNCLb
t:one weekend :	ANEBb
t:one year start	>LbKD
t:only if the	aOaG5
t:only up to	=NM?Y
t:only ¤ #	4LDCm
t:op {x} .	ZMCY?
t:op {x} ⏎	R=HMO
t:open at #	@OGQa
t:open balance #	AMKKd
t:open date :	GNHIb
t:open from {x}	[L6^G
t:open late on	4MC^P
t:open until #	@N@Cd
t:or before the	cOGH>
t:or before {x}	SD;8[
t:or just after	RN@DU
t:or transfer it	dOIE?
t:order by noon	BNKGb
t:order date :	>bFKB
t:order you set	WN@ER
t:other party .	LMG>]
t:other ¤ #	hHFF<
t:our account by	oLEH2
t:our office by	INaP1
t:our record show	VMW[=
t:our ref :	ENFMa
t:our term are	bOLM>
t:our ¤ #	SB:MU
t:out for it	5JF>k
t:out for the	RJ=GY
t:out of date	CHpF0
t:out of order	JM>Nc
t:out of the	0HNl7
t:out of your	Za+GC
t:out on {x}	bHDQ=
t:out room #	FKGHa
t:outside your door	EMV<P
t:over # month	=LOOd
t:over # s	:NEAk
t:over to us	QMA>Y
t:over ¤ #	FL<Md
t:owe you ¤	4KDJl
t:owe ¤ #	VD@DQ
t:owed to you	ANJHa
t:owing ¤ #	bIMK=
t:owner ledger unit	?KHIa
t:oyo # resort	FLGHa
t:p o .	EL?Hc
t:paga hasta el	hG??9
t:pagado en tres	>MMMb
t:page # of	U>";a
t:page # ⏎	>K>aI
t:paid . ⏎	bJ9DB
t:paid by card	.@5Cy
t:paid by the	0LDCr
t:paid by {x}	GIX=S
t:paid for #	DOJNa
t:paid for .	CFBKd
t:paid in full	JJdEC
t:paid into your	<GHLb
t:paid on or	fNFE?
t:paid on {x}	BLGFd
t:paid on ⏎	=KKMb
t:paid to the	hNJE7
t:paid to you	1J4Fs
t:paid to your	BIHKa
t:paid up by	lOCH6
t:paid up to	<NgF;
t:paid with thank	<JGFf
t:paid ¤ #	"A;<~
t:paid ⏎ #	Y@BFK
t:painter start on	CNA>f
t:part and labour	:L_DG
t:part {x} ⏎	[=;@L
t:part ¤ #	fLMO:
t:part ⏎ paid	;NNNe
t:participation des famill	aHILA
t:pass on to	BNGJd
t:pass {x} #	HJ5Ih
t:pass {x} ⏎	GKFBa
t:past due after	cKBK@
t:patient id :	GMDLa
t:patient moodley kavitha	JIJGa
t:pax s ⏎	HNIKa
t:pay # ⏎	?LILb
t:pay : #	jHCJ6
t:pay at the	iNK=:
t:pay by :	eMLK=
t:pay by {x}	3MIdQ
t:pay in three	eNOO<
t:pay it by	hGIB>
t:pay it off	CGNMa
t:pay no later	iNLJ8
t:pay on or	aHFJF
t:pay online before	fNKJ:
t:pay online by	bOOL?
t:pay period {x}	?M=Mh
t:pay the claimant	iNLH7
t:pay the first	WaON8
t:pay this amount	iJCB:
t:pay this by	eNMM;
t:pay you #	7NMLi
t:pay you in	7MOPi
t:pay you the	1KKKn
t:pay you ¤	4OAIm
t:pay ¤ #	b472L
t:payable by you	qMKH.
t:payable by {x}	8NMKh
t:payable in advance	aNKGA
t:payable in full	iOJL6
t:payable in three	=ONOc
t:payable in two	dNKL;
t:payable on or	XJ?AO
t:payable to the	TN@CQ
t:payable to you	-J>Eu
t:payable ¤ #	W;@<Y
t:payer pour le	dKHJ;
t:payment # ¤	gIOO:
t:payment # ⏎	hAIA=
t:payment . ⏎	bMDHC
t:payment : {x}	DGEDa
t:payment date :	1IJNo
t:payment due :	2<@<p
t:payment due date	S4;=T
t:payment due on	8NNLi
t:payment due ¤	jLOO6
t:payment is due	KbEE8
t:payment must clear	aMMHA
t:payment must reach	KJG8]
t:payment of #	fGHH<
t:payment of ¤	AT=Da
t:payment on account	q?KF2
t:payment on your	<h@L9
t:payment plan approv	n?GL4
t:payment term :	gKJM:
t:payment to you	,E=;w
t:payment will be	7^;>Z
t:payment ¤ #	Gl66G
t:paynow s ¤	@K^IN
t:pencill you in	HOHBd
t:pension complémentaire #	5HJLl
t:period # ⏎	RM;Wa
t:period . ⏎	?NZZD
t:period from {x}	KNmM4
t:period of charge	DL@Ng
t:period to amount	=KKMb
t:period {x} to	U?WEJ
t:period {x} {x}	XG@LN
t:period ⏎ {x}	BG3Eo
t:periodo : del	CNJFd
t:periodo : {x}	KOCMa
t:periodo de facturación	ALCGc
t:periodo facturado :	;MDJh
t:permit for the	FMcG?
t:physiotherapy ⏎ session	@LH<h
t:pick it up	?L;Ae
t:pick up from	?J;Ai
t:pick up until	<L=fB
t:piece total #	BIGKa
t:place in the	>M^Z=
t:plan : #	9IgD?
t:plate : on	DIIKc
t:plazo hasta el	cNKN=
t:please disregard the	BONIa
t:please ignore the	;OFFg
t:please let us	kNH9>
t:please make sure	cOIHD
t:please note the	5K;?n
t:please pay before	aNKN?
t:please pay by	cHIS:
t:please pay the	f^MF0
t:please pay ¤	^IJ>F
t:please remit by	aMLIE
t:please sign the	FNLa?
t:plot # b	EJ8Ah
t:plus tard le	S?LLN
t:pm . ⏎	@NG^G
t:pm on {x}	<M=?n
t:pm to #	INHHa
t:po box #	PBW>O
t:policy # #	KNAMb
t:policy bd #	NO:Og
t:policy effective date	BM0Kr
t:policy expir on	LOaK@
t:policy no .	>MHL_
t:policy number :	:IOFX
t:policy period .	CMbK?
t:policy period :	JJiF9
t:policy period {x}	KNpM/
t:pop in and	UJA>[
t:post to you	AK[:W
t:postmark no later	gNFA?
t:pour la période	CMGLa
t:power of attorney	EMbLA
t:power will be	SM>A[
t:premium of ¤	dDGNA
t:premium ¤ #	[E]B?
t:prend fin le	=DY?K
t:present cover runs	IOdO=
t:previou balance ¤	4ENOn
t:price held until	COKNa
t:price is due	nHC<2
t:price of #	BJAGb
t:price of one	CN@Cf
t:price ¤ #	BMaOH
t:promoción válida del	DMDHd
t:provisionnell # ⏎	lIKL4
t:prélèveron sur votre	9eKD?
t:purevax rabi vaccine	ILDBc
t:put it right	dNG?B
t:put you on	PM?YL
t:période du {x}	EL<Kb
t:que ya están	>MMMb
t:queda repartido en	cNKN=
t:r # #	kG>0B
t:r # .	bMFDA
t:r # paid	@N@Mg
t:r # ⏎	NLB7[
t:r . adeyemi	4jGE:
t:r . ⏎	9K;Iq
t:ra teresa bonfanti	GJCDa
t:rabi # :	>K5aE
t:rabi vaccine #	ILDBc
t:ran out on	DL;Je
t:rata entro il	cLFF?
t:rate # ¤	jIAM9
t:rate of #	<MNJZ
t:rate on your	8KeKB
t:rate shown are	@L;Jf
t:rate ¤ #	EECKa
t:raúl prieto sanz	DM>Ff
t:re : invoice	=NMIc
t:reach the treasurer	EMBCf
t:reach us .	bLADB
t:reach us by	aC2RA
t:reach us no	UOIZ@
t:reach us on	?K=Aj
t:reach you by	/J5;u
t:reach you on	>OFKc
t:reach your bank	AGICd
t:read date ⏎	BHBDb
t:ready . ⏎	@O_HH
t:ready for collection	_;@6I
t:receipt # #	GNGJb
t:receipt date :	GNILa
t:receipt no :	EMDJe
t:receiv thank you	iMMO8
t:receiv with thank	CMKKa
t:receiv within #	XMH@Q
t:receiv {x} ⏎	@JWFP
t:rechnung # #	,I<Ct
t:rechnungsbetrag # ¤	cLHJ=
t:rechnungszeitraum : {x}	IL>Ed
t:recibo de #	3KINm
t:record up to	KN<Kb
t:ref : #	DK?Ke
t:refund for mila	9JLMf
t:refund ¤ #	?GE:g
t:registration as a	DKjL8
t:releas on {x}	4M?Do
t:relevé de compte	DFBEb
t:rely on medical	DOGdA
t:remain in force	JNbK>
t:remain ¤ #	VH^A3
t:remainder ¤ #	PIJ_:
t:remind you that	NMbG;
t:remittance advice #	@IMMa
t:renshaw born {x}	LKEJc
t:rent for the	eH=;B
t:rent this plot	HOEMa
t:rent ¤ #	hHFH8
t:rente # ¤	ALKNa
t:repartido en tres	cNKN=
t:replacement cost ¤	aOMM@
t:reply to this	FOFc=
t:requir to pay	aNMO@
t:resident ⏎ the	KOELa
t:restmüll : {x}	IM<Kg
t:result will be	HJHJb
t:retta di matteo	dBHG>
t:return after christma	CMEJc
t:return for the	?MA@h
t:return is due	=OH[N
t:return to you	;IB<j
t:return ¤ #	kIIC6
t:ridzuan # ⏎	EKGHa
t:right to use	AML@[
t:rijbewij is geldig	IKdH<
t:ring us by	COGd=
t:road tax on	PMX=K
t:road will be	AF8Bj
t:roll over .	;JWHV
t:rs # .	bJCCA
t:rs # due	mNJB3
t:rs # is	fLHH:
t:rs # ⏎	a@2/N
t:rs . #	iR#X7
t:runs from {x}	^F?UO
t:runs out on	MAa@B
t:runs until midnight	UOaO<
t:runs up to	@NGGa
t:régler avant le	YE:;R
t:réglez la réparation	dMLN<
t:réparation de #	dMLN<
t:röteln # :	HNEHb
t:rückzahlung von #	;MMMe
t:s # #	CN;Jg
t:s . montenegro	@IJIb
t:s : {x}	BMnL2
t:s ¤ #	a:ESB
t:s ⏎ date	GMHHd
t:safety certificate for	MOdN=
t:said no .	fJOD8
t:sat # #	:LCLh
t:save # %	=J9?g
t:save r #	CMELd
t:saw you on	HOAJa
t:say so by	8KDgB
t:scaffold goes up	ANAKc
t:schedul read date	=H@Dh
t:schedule of payment	c@KF@
t:se abonará ante	>KGFc
t:se cargará en	WW<CG
t:seat # a	KJ9WR
t:second payment on	aHLJA
t:second ¤ #	iLON7
t:see it by	LJC@]
t:see you on	4I??j
t:sehr geehrte frau	4BR=Z
t:send back the	AOHc?
t:send it back	4K^EO
t:send it before	SK;8^
t:send me your	TLAa6
t:send us a	@N=h8
t:send ¤ #	ZKL?P
t:sent to your	=K?Dj
t:sera prélevé le	GcGL=
t:server # #	BKKOb
t:service charge for	kKKN5
t:service date :	<K]DI
t:service date s	6I^DH
t:service from {x}	KO;Ng
t:service period :	JN;Mf
t:service will be	]K2La
t:service ⏎ next	SLB_?
t:setzen wir fest	aFKMB
t:sg # #	KP@Nb
t:shall be credit	=DGIg
t:shall be for	GL9Nh
t:shall commence on	BK@Lc
t:shar b f	>KLMc
t:share ¤ #	bJHIA
t:sheet # of	:KJJg
t:shop monthly account	BLMOa
t:should arrive by	TG=<W
t:should be finish	DNAFb
t:should be in	NLC7_
t:should be with	IK:Q[
t:should reach the	8NIdL
t:should reach you	7M==k
t:should see it	<KGId
t:show in the	aMGBD
t:show on your	EMHHb
t:shut at #	^M@<G
t:si paga hasta	aJFIA
t:si vous payez	dAGC?
t:sich bitte bis	>MFd<
t:sie # ¤	_F=BI
t:sie bis zum	FK9aH
t:sie den betrag	bIFDD
t:sie den rechnungsbetrag	cMLJ=
t:sie mir das	ZG@RK
t:sie so aus	ALKNa
t:sie spätesten am	XD@VI
t:sig ra teresa	GJCDa
t:sign and send	HOJa>
t:sign for the	CK=>j
t:sign on {x}	XM?IQ
t:sign up before	?NDFb
t:sign up by	:K:8l
t:since {x} .	FLba5
t:since {x} and	>NTaH
t:since {x} ⏎	<HH<b
t:small busines check	ALLNc
t:so aus :	ALKNa
t:so could you	eNJF<
t:so if you	XOQ<W
t:so that we	UM>VE
t:so you can	=MHBe
t:so ¤ #	aDACE
t:soit au plus	eOBA@
t:sold are not	GNEAd
t:sort it by	iNGA9
t:souscrit le {x}	;LT;S
t:spend ¤ #	=KBGh
t:spätesten am {x}	:IDYW
t:sr # %	CN<Ji
t:staat klaar .	9HFJh
t:stand . ⏎	=N;Dm
t:stand expir on	HNdM<
t:start again on	VAI@P
t:start date :	>JFD_
t:start on the	<NLaL
t:start on {x}	@LZPI
t:start {x} #	FNQ?S
t:start {x} .	ZI:Fb
t:start {x} ⏎	>Ef>B
t:statement clos date	FOILa
t:statement date :	KK:Ge
t:statement of account	GL>Ie
t:statement period {x}	JO=Ng
t:statement will be	AKGLd
t:statement ⏎ this	HOEMa
t:statu : active	EKdK=
t:statu : approv	?HEFd
t:statu d #	CL:Mg
t:stay # h	EOFNa
t:steht fest .	AIMNa
t:still be claim	@MOVN
t:still to come	aNKMA
t:still unpaid after	cOIK<
t:still unpaid on	cLIJ=
t:stop work at	@NWGQ
t:stop work on	DKaHA
t:su cuenta el	TX>DH
t:su tarjeta de	GL^I@
t:sum assur ¤	>LSMX
t:sum ¤ #	?LJLc
t:summon to appear	BNFGd
t:sunday to thursday	BOFCa
t:sur votre compte	E[9QI
t:surgery : flu	HOHBa
t:svp head of	GNEMa
t:switch off on	=HSJT
t:t # ⏎	<LZKP
t:take effect on	;KRKU
t:take place on	0H>Du
t:take this from	;<KOk
t:take ¤ #	>h=LD
t:taken care of	cLDDB
t:taken from your	IeAJD
t:taken off your	V[?TC
t:tan wei ling	BB@Aa
t:tard le {x}	FNG>c
t:tariff finish on	MO@Oa
t:tax # %	<NGNf
t:tax # ⏎	gIMK;
t:tax expir on	LNbO>
t:tax invoice ⏎	,I<?{
t:tax on the	PMX=K
t:tax parcel #	<LNKe
t:tax voucher #	cLGF=
t:tax year ended	=MEJ_
t:tax year ending	AK7Lf
t:tax year to	IO:Mf
t:te betalen door	cMNO<
t:teilen begleichen .	aMNO?
t:teilen bekommen :	;MMMe
t:teilen überweisen :	dMNN<
t:tel : #	CN?Kh
t:tell me by	>NXWG
t:tell us by	4JaT6
t:tell us what	HOAb@
t:ten work days	6L;Oi
t:tenancy of the	>MkL5
t:tenancy start date	FL>Jd
t:teresa bonfanti nata	GJCDa
t:terhoeven geboren am	JKFHa
t:term # :	DN?Jb
t:term # open	GOGLa
t:term # {x}	CN:Fg
t:term : #	o@T45
t:term are #	kNCK6
t:term begin :	DM7Gk
t:term begin on	BNJGb
t:term is for	>LbKD
t:term {x} to	DN<Gi
t:term ¤ #	@JJKb
t:terug . ⏎	?JDCb
t:teruggaaf aan m	;LMOe
t:th of each	5cHII
t:than you paid	eFLI@
t:than {x} .	?MAU]
t:thank for choos	bHDMF
t:thank for the	BOLNa
t:thank for your	<LEaS
t:thank you !	=GGAe
t:thank you .	QK9SU
t:thank you for	BE8=k
t:thank you ⏎	KJG=Y
t:that fell due	<NE?e
t:that is by	RG,c?
t:that is until	aOYC<
t:that was due	aN?FK
t:that was to	GP?Le
t:that we have	VNCa8
t:that ¤ #	]F?AL
t:the # st	aKCIC
t:the # th	Y[67H
t:the agreement is	=NGKh
t:the arrangement to	;OMNe
t:the bank holiday	OE?B[
t:the bank said	eJEE;
t:the bank will	fICJ=
t:the barcode on	;OJLg
t:the book for	COJe=
t:the card on	8^;KR
t:the card you	<M4Eo
t:the close of	fJO=<
t:the co op	QM@EU
t:the collection plann	BDKKf
t:the contract for	@MjK8
t:the date of	VK^I>
t:the day after	Mb3?P
t:the day before	nN=77
t:the day you	EOCLa
t:the desk by	OMF;a
t:the direct debit	5[FDW
t:the draw is	?NE^J
t:the due date	HKA?a
t:the enclos coupon	aOKJ>
t:the end of	aF[8@
t:the even of	mNJB3
t:the fire station	AJ8@j
t:the first deposit	>JFCf
t:the first of	kY?G3
t:the first payment	Q=EIV
t:the first time	QZ<IP
t:the first ¤	fXCI6
t:the flower rota	@OKg;
t:the form by	aMD?R
t:the free #	9Ho<3
t:the fridge ⏎	FKFaB
t:the full amount	bOMJ?
t:the full sum	bMCIB
t:the gate on	<MUEZ
t:the heat in	@K9Cg
t:the instalment that	cOLL=
t:the issue of	@JXFM
t:the keys on	IKeB:
t:the last #	FL>@^
t:the last day	1Hg[;
t:the last on	^;@JH
t:the last time	WL[G?
t:the last ¤	KbHN9
t:the lease on	COWg4
t:the lease term	:J^JL
t:the lot .	VNI?R
t:the mail by	<MC9i
t:the money by	TKC=U
t:the money in	dOKE?
t:the money is	bMII@
t:the money on	mIAA3
t:the money should	>OZ?X
t:the new amount	6EHMm
t:the new one	aK:IP
t:the new price	K]a>3
t:the next one	ML@F[
t:the next ¤	hMIJ9
t:the night of	aI=<T
t:the office by	XNIX:
t:the old one	IN<Ne
t:the other driver's	VN@<X
t:the other half	hNMD9
t:the other side	@MHIb
t:the other ¤	iHFF;
t:the pawn shop	aMBDF
t:the payment of	/FF>t
t:the period :	EN9Kj
t:the period ending	ZKaM>
t:the post by	:ME@h
t:the post of	JNGGa
t:the premis on	;Mj?9
t:the price of	9I+Ay
t:the public on	BNGHa
t:the registry on	<LC]V
t:the remain ¤	fMND=
t:the reminder dated	=NNId
t:the rest by	YNK@N
t:the right to	<NS]G
t:the roof .	gMKO;
t:the salt road	C@>aC
t:the school office	aNFN?
t:the season on	9KWAR
t:the secretary by	COJf;
t:the shop .	aN_F9
t:the tax year	<NFJe
t:the tenancy is	ANhL:
t:the term of	=MbJB
t:the treasurer by	kNB=6
t:the two year	HMbK>
t:the validity of	BOaa8
t:the week of	6MHAm
t:the year #	lKBI8
t:the year .	gI=D@
t:the year ended	BMHLb
t:the year ending	5HTFV
t:the year to	WL,Ac
t:the ¤ #	O8-%f
t:their ¤ #	NMM?W
t:then ¤ #	Z6ILR
t:there is noth	<MKJf
t:there will be	>J=@m
t:these days :	aFHMB
t:this agreement is	FLDLe
t:this bill to	7NHBk
t:this by direct	BeMH9
t:this certificate is	NOaN@
t:this coupon .	DM9Cg
t:this form by	=NII^
t:this from your	]6HNJ
t:this is not	?J@Ag
t:this is what	<aJLC
t:this letter .	PNCa:
t:this month .	aNDKB
t:this plot since	HOEMa
t:this price is	;JMH_
t:this up by	dNGC?
t:this will be	A]WL@
t:this year .	_H8LM
t:this year's cover	LO=Ne
t:three installment charg	AILNa
t:three lump :	?OFOd
t:three part :	/KHLp
t:three week .	UK=BV
t:three year .	6JZFW
t:three year and	CJfK;
t:through on {x}	hL?I9
t:through your door	9MIGa
t:tick the box	FODaD
t:ticket for the	SJY=K
t:ticket no .	;M=Ji
t:till och med	:EP:Y
t:time for compliance	YH;A[
t:time up to	aMIL8
t:title : svp	GNEMa
t:to # %	AL7Hm
t:to # :	?N]?L
t:to # am	>K>?l
t:to # on	;K<@k
t:to # pm	?Nc]9
t:to # ⏎	:G@UV
t:to amount paid	=KKMb
t:to an end	3H[<O
t:to avoid a	HM>Ed
t:to be clear	lNGB6
t:to be given	aK?]0
t:to be hand	LJ@bH
t:to be here	dOID=
t:to be in	hL;1B
t:to be lodg	WK<UB
t:to be on	eN?X9
t:to be out	?MM?_
t:to be paid	dEB6E
t:to be renew	CMfI;
t:to be settl	vJ97,
t:to be submitt	:L;i9
t:to be with	RK6^E
t:to clear by	gOH<A
t:to do so	AN^T;
t:to end on	:JZCQ
t:to file form	WNF=N
t:to finish on	HO;Nf
t:to have effect	CLeA@
t:to have it	lME@5
t:to hold the	eOIL<
t:to invoice #	cEFH>
t:to its close	@IJ?Z
t:to its end	INhM7
t:to its natural	FOeF<
t:to keep the	TJa<J
t:to keep your	cD?:H
t:to me before	]OI@J
t:to me by	]K=KI
t:to midnight on	aOaL:
t:to pay .	gKDB=
t:to pay :	pCBA1
t:to pay anyth	;NABf
t:to pay before	>NIFc
t:to pay by	JKB=[
t:to pay in	hNIJ4
t:to pay it	aFA<J
t:to pay r	;OMNe
t:to pay the	TK<8U
t:to pay until	ANHHb
t:to pay without	dNKK=
t:to pay you	%MCD{
t:to pay ¤	h8;<E
t:to reach the	UNAZ@
t:to reach us	dJ<Y1
t:to reach you	:NBAj
t:to run out	ENiG6
t:to say that	@L6Ai
t:to send it	aMC=O
t:to tell you	LOS?X
t:to the card	8M4Bq
t:to the court	KOHe5
t:to the end	@LIF[
t:to the public	?N=Ci
t:to this summon	FOFc=
t:to us by	_HLX3
t:to use the	AML@[
t:to you .	?MJEc
t:to you :	#BB?~
t:to you and	DODGa
t:to you by	'KC8{
t:to you on	:DK2l
t:to you until	@OTa7
t:to you up	@OaGI
t:to you ¤	6JKLj
t:to you ⏎	;G?Fj
t:to your account	,Z8Fg
t:to your bank	H;C>d
t:to your card	BMQ:^
t:to your check	ALKNa
t:to your door	CJIBe
t:to your saving	<aFLP
t:to your visa	SW>IJ
t:to {x} :	hL=G;
t:to {x} ⏎	]8-*Y
t:to ¤ #	3Y[YN
t:told to pay	RNK?S
t:told us on	KOEGa
t:top it up	iF;F:
t:top up of	7cBME
t:topical parasite contr	FJAGa
t:total # kg	BIGKa
t:total # ¤	e>BJ=
t:total # ⏎	gJHE<
t:total : #	;aHGK
t:total : ¤	CfE2H
t:total amount due	aGJHB
t:total rs .	fMJK:
t:total tax ¤	AHNNa
t:total ¤ #	MZ=8T
t:toward premium due	8ME=h
t:trip date :	:JcFB
t:try your card	hF>H8
t:ttc : #	cRGJ<
t:tuition academic year	pJGL0
t:turn into a	aLNI>
t:twelve # month	@KZLK
t:two bags of	JL=Ma
t:two halv :	lJLL4
t:two part ⏎	;NNNe
t:two year .	=KlH4
t:uhr statt .	BJDHc
t:uiterste betaaldatum :	aI?^7
t:um # uhr	>IAEf
t:umlage von #	dMNN<
t:under # s	VG<BV
t:under the plan	TI;GW
t:unit # s	@IJIb
t:unit # ⏎	8a5GM
t:unit test on	BMCCf
t:unles it is	aOCKB
t:unles you tell	:Mg;F
t:unles ¤ #	kM>I<
t:uns eingegangen .	EM<Eg
t:until # :	@ObID
t:until # pm	<N>Af
t:until {x} .	.aGI_
t:up by {x}	7KC>l
t:up for the	;NIKd
t:up front .	JKE;]
t:up to #	9L_BL
t:up to date	]N]A:
t:up to midnight	aOaL:
t:up to {x}	RC,>d
t:up to ¤	2EJaS
t:ursina caduff geb	HKDHa
t:us by #	COFb?
t:us by {x}	5E[4e
t:us have this	hMD;<
t:us know by	:N[TD
t:us know that	DM;Ff
t:us no later	SN?ZG
t:us on or	QN]C7
t:us to look	AMGaA
t:us ¤ #	b=HDA
t:usd ¤ #	CLIMa
t:use it before	@LTDU
t:use it by	9Ic<O
t:use of the	GNkL4
t:used up to	>NP?[
t:utbetalningsplan för signe	3IJIj
t:uw rijbewij is	GIjE4
t:v # #	@L;@h
t:v # ⏎	KM<Nf
t:vaccine # year	ILDBc
t:valid from {x}	FJa>C
t:valid up to	EMgF8
t:validity of your	ENfF;
t:value ¤ #	7F_c<
t:van {x} tot	GMZ@K
t:van ¤ #	D=57c
t:vehicle tax for	?LZKJ
t:veos : ridzuan	EKGHa
t:versicherungsbeiträge für das	aIJJ=
t:vic # issue	ENFNa
t:vigor hasta el	=MYFO
t:visa on file	AILNa
t:visit of #	DKBKc
t:vom {x} ist	LO=Nd
t:von # eur	K;?Ca
t:von # euro	U_?AD
t:von # ¤	R/69]
t:von ihrem konto	SaDH=
t:votre compte :	9eKD?
t:votre compte le	TOA7O
t:votre contrat santé	EM6Kj
t:voucher # ⏎	cLGF=
t:vous avez jusqu'au	XF=W6
t:vous indemnison de	:LLMf
t:vous réglez la	dMLN<
t:válida hasta el	=IDBa
t:w e f	YF:DU
t:wage will be	AKJLb
t:want its money	9OFLi
t:was declin .	ZJF@Q
t:was due on	]NI>G
t:was due to	KO;Kd
t:was install on	NO@Na
t:was paid by	?NMMa
t:was paid in	ANINb
t:was taken on	CKGLf
t:was ¤ #	?L9Ff
t:water will be	FJ<Mg
t:we ask for	jG@8<
t:we can hold	fJ79J
t:we can only	<Od]8
t:we confirm that	CNBMc
t:we expect to	EMLFa
t:we gave you	9KaCF
t:we got your	7HGFj
t:we had your	AKANf
t:we have it	@NAaT
t:we have your	hKK@D
t:we hold it	cOQ:?
t:we hope to	aME;M
t:we look at	HNBEd
t:we must ask	OO_C=
t:we must have	]MPT1
t:we must receive	cNIFC
t:we need it	gOJE<
t:we need the	dMFT8
t:we need ¤	kGGE6
t:we owe you	/IAKq
t:we pay you	9MGHg
t:we receiv :	>KOMd
t:we receiv your	<KLLe
t:we will collect	YbFI7
t:we will pay	-FGKu
t:we will send	8ILIh
t:we wrote on	@MJNc
t:we'd be grateful	cMJE@
t:we'd like to	HOJ<h
t:we'll charge your	0dFLP
t:we'll collect this	>cKF>
t:we'll have the	BE>@d
t:we'll keep it	MLWa3
t:we'll take the	b7KNC
t:we'll take ¤	Kc?N;
t:we'll try again	TFI?T
t:we're chang our	@MGLa
t:wednesday {x} ⏎	:Na<P
t:week # in	HOGGa
t:week . ⏎	_KA?H
t:week before you	^L?=K
t:week ending charg	BHLNa
t:weekend : {x}	CNBBb
t:went through on	ALEOa
t:what we will	HaOL=
t:what will leave	<aJLC
t:what you owe	kL??6
t:what you paid	5LJ<l
t:wheeler loan xx	8MEJh
t:when to file	WNF=N
t:when you fetch	aKLJB
t:when you spend	GNDNa
t:when you'll be	9DNMg
t:which was due	FNCKa
t:which will be	9]=LS
t:wij verzoeken u	cKKE=
t:will be a	?KEJe
t:will be added	WC<DV
t:will be asked	]??a:
t:will be at	4IZCY
t:will be automatically	0jMN=
t:will be back	CMKJc
t:will be bill	m>EN3
t:will be cancell	>LfJ=
t:will be charg	"uJ>9
t:will be claim	@XDDP
t:will be clos	;FWGT
t:will be collect	<YGAR
t:will be credit	8>?Lo
t:will be debit	aL3DP
t:will be deduct	1^ENV
t:will be done	=JWCV
t:will be draft	@MKNb
t:will be drawn	d@AL?
t:will be hand	6ICHj
t:will be held	;IF]M
t:will be in	&AY0f
t:will be includ	5ABKp
t:will be made	6JGIk
t:will be mail	<I<aO
t:will be off	=HJAf
t:will be on	%7A[^
t:will be outside	HOJHa
t:will be paid	==7Gl
t:will be post	?L>Cg
t:will be present	Z@?LT
t:will be produc	DMINa
t:will be put	d=;@C
t:will be ready	?C<_O
t:will be releas	>J@Ch
t:will be renew	HM7Lj
t:will be return	=LGEh
t:will be sent	QE@D[
t:will be shut	7J5Cs
t:will be taken	_b5A=
t:will be with	BJJJd
t:will bring it	=LG?f
t:will cease on	@EVHP
t:will cease to	GLbG=
t:will collect by	HaOL=
t:will collect ¤	aVFN:
t:will come on	BMJDe
t:will expire on	4>JbI
t:will go into	FDJNb
t:will go off	aB>MD
t:will go to	PE@BY
t:will have the	9LGFf
t:will leave your	JeBH?
t:will no longer	8He@A
t:will pay the	;KGEg
t:will pay you	1IILo
t:will reach you	<M;Ih
t:will show on	=LFHh
t:will stop on	HMhL9
t:will take ¤	/QNP_
t:will withdraw :	CGNMa
t:wind up on	;FYAN
t:winter fuel payment	4MFEl
t:wir bitten um	QF;a=
t:wir buchen ab	5gGG=
t:wir buchen den	a@MOB
t:wir fest :	aFKMB
t:wir zahlen sie	ALKNa
t:wir überweisen :	AIMNa
t:wir überweisen ihnen	>KLLb
t:wird ihnen bis	@LLKa
t:wit ⏎ uw	DBJ@]
t:with effect from	9DXBT
t:with me by	gOI?:
t:with thank .	BN5Dl
t:with the employer	LNCMa
t:with the one	;^aM=
t:with us before	UL5XN
t:with us by	jIa3%
t:with us is	=KS>X
t:with us on	VOdD9
t:with us will	DL_>I
t:with you by	+F32~
t:with you on	COGGd
t:with your salary	<CGJe
t:with ¤ #	R>L;Y
t:withdrawal date {x}	aKGHC
t:within # days	fA(^7
t:within # hour	?MGZY
t:work : {x}	OO;Kf
t:work on the	BM8Cg
t:world book day	<I<YT
t:worth ¤ #	:I^LJ
t:would be grateful	aOLGA
t:would have been	8NLGi
t:would like to	bMJAB
t:would you let	JOEa@
t:write to the	BOEc?
t:write to us	>O^X=
t:x r #	lI?M5
t:x ¤ #	-]aNJ
t:ya están pagado	>MMMb
t:year # n	XE?HL
t:year # ⏎	UHI[@
t:year . it	<MfG<
t:year . the	<N_KQ
t:year . those	ONaI<
t:year . you	INaL?
t:year . ⏎	/F2Lu
t:year fixed rate	IOBNa
t:year {x} to	EN2Lp
t:york ny #	fDMJ<
t:you # by	;ONKe
t:you . the	]L]@:
t:you . your	?ODNg
t:you . ⏎	OG6QX
t:you : #	XK=>P
t:you are entitl	@L?Je
t:you are requir	TLa??
t:you are to	]OB>R
t:you at the	+JQ[a
t:you book before	ANGEc
t:you book by	6LBT^
t:you by {x}	@JFTY
t:you can ask	INH_?
t:you can get	ENCIb
t:you can give	YOK>V
t:you can have	XN9>^
t:you can keep	>ML=[
t:you can pay	_M?KD
t:you can send	:O[:W
t:you can spend	?MRg5
t:you can still	NN;:a
t:you can't make	@OFaF
t:you do not	4N5^c
t:you don't have	=OCFd
t:you down for	@NTPO
t:you fly home	AO8aN
t:you for settl	;MKEg
t:you for your	NI:H]
t:you gave on	HO>If
t:you have #	QIi?/
t:you have been	^MN?I
t:you have not	KN^?I
t:you have the	NIF4a
t:you have to	PM7_<
t:you have until	fKH3A
t:you hold for	BNiG8
t:you hold with	EMfH:
t:you in three	7MOPi
t:you leave canada	WK]@A
t:you let us	XNTQ;
t:you like until	8bWG<
t:you moved out	HNBIb
t:you must have	6Ln0=
t:you must tell	?ObGB
t:you need not	7NIIi
t:you need to	jJBZ%
t:you no later	;OZ?Z
t:you on tuesday	DOHGa
t:you on {x}	=La9R
t:you order by	BOFCe
t:you owe ¤	UD@DQ
t:you paid for	1F9[l
t:you paid on	6MKIl
t:you paid with	CNBJc
t:you paid ¤	6GK=k
t:you pay the	gMKK;
t:you rs #	@MLMa
t:you said you'd	dJEI;
t:you set up	WN@ER
t:you should see	9JFIg
t:you sign up	BNE@f
t:you sort it	aMEC@
t:you tell us	=LaHE
t:you that the	QMD=]
t:you through to	>LRCW
t:you to pay	LI=<]
t:you to stay	=OgG=
t:you told us	HN@Ed
t:you took out	INgK9
t:you up to	ZM^95
t:you will be	CHaFH
t:you will have	;MXGY
t:you will not	?HPFZ
t:you will see	:DKNi
t:you won't be	<M6Fj
t:you ¤ #	&@.9~
t:you'll be paid	4BEJn
t:you'll get ¤	:JFMf
t:you'll have it	<MTEa
t:you'll have the	6MVBe
t:you're in the	JOIe;
t:you're on the	aM@=P
t:your # %	FOhO7
t:your # month	=LrJ0
t:your . ⏎	>MHCd
t:your account .	FKeB9
t:your account and	:a@JJ
t:your account by	,D@Cu
t:your account on	bH4@I
t:your agreement for	FMkL5
t:your appointment with	FKC6j
t:your autopay mandate	=BUK]
t:your bank account	7aY:Q
t:your bank by	3CB8r
t:your bank on	a_7A4
t:your bank within	=ICCf
t:your bill of	Z<ENU
t:your blue badge	LMaN@
t:your card .	8KSAd
t:your card again	]E<GK
t:your card by	L:16a
t:your card ending	YVPL>
t:your card in	?OFOd
t:your card on	aHI:K
t:your card says	>DaEH
t:your card will	_aBI:
t:your check account	ALKNa
t:your check by	fOIH:
t:your check up	HNDCc
t:your cheque account	W]JN9
t:your cheque for	bOICB
t:your claim for	LNCLa
t:your claim on	@LLMa
t:your cloud storage	DGZ?N
t:your course of	@LH<h
t:your debit card	a>aN@
t:your deposit of	@OHGb
t:your door by	AOC?h
t:your driv licence	NOhM8
t:your employer has	<N>Ff
t:your expens claim	@KNMa
t:your final bill	?NIKb
t:your first day	5J:a[
t:your fixed term	MObN>
t:your form of	FOGJc
t:your free month	aG*Ea
t:your free trial	FIlK5
t:your in by	cOEBB
t:your invoice dated	>MLOe
t:your june payment	Va=;D
t:your last day	DO5Kj
t:your letter of	JN@Lb
t:your maternity pay	EN>Nd
t:your moor at	<MLHY
t:your move :	BLDJa
t:your name on	9N=aL
t:your new card	?B=?i
t:your new deal	DNaMC
t:your new plan	<h@L9
t:your next bill	6GCHj
t:your next three	bBLN?
t:your nominat account	=JJKf
t:your old passport	MO@Ma
t:your old phone	GL?XX
t:your pay on	6^KON
t:your payment by	cOKJ>
t:your payment of	ACBHe
t:your payment on	4<FLm
t:your professional indemnity	BMcL>
t:your registration as	DLfM<
t:your return is	GOKAa
t:your return on	@LCaC
t:your right to	CNhF8
t:your salary on	6[;HZ
t:your saved card	8[GKU
t:your saving account	VW>JF
t:your share of	KME@Z
t:your state pension	DGEJc
t:your student visa	HOiH8
t:your subscription .	DNDKa
t:your tax return	2J=aV
t:your trial of	aLVL3
t:your two year	EObLA
t:your wage on	jC>@<
t:your ¤ #	]7C1P
t:zahlen sie so	ALKNa
t:zahlen sie spätesten	[LEY<
t:zu # %	8I9Ej
t:zu zahlen #	bIDI>
t:zuiveringsheff ¤ #	aAMM@
t:zusätzliche ip #	BKKOb
t:{x} # #	KD5>Z
t:{x} # :	E=aMK
t:{x} # am	;E9WX
t:{x} # b	FMcK>
t:{x} # mile	HJ5Ih
t:{x} # pm	DK>8k
t:{x} # to	FL:SU
t:{x} # ¤	1FIGk
t:{x} # ⏎	<Y7RW
t:{x} . balance	aNEDC
t:{x} . first	a:<7I
t:{x} . from	6h<I@
t:{x} . if	(H-fe
t:{x} . it	NJO9Z
t:{x} . la	:M?Eg
t:{x} . no	<MDAg
t:{x} . on	2JaGV
t:{x} . pay	hLFB7
t:{x} . to	aC?FJ
t:{x} . we	YHW8F
t:{x} . we'll	9C5Y_
t:{x} . we're	SJD@Y
t:{x} . you	dF>CS
t:{x} . your	X>94_
t:{x} . ⏎	%>2ej
t:{x} : #	]JA;O
t:{x} : ¤	bE2HM
t:{x} ; the	eIVB9
t:{x} ach deposit	7LOOh
t:{x} after #	BNFHc
t:{x} and ending	UKhM5
t:{x} and ends	IOiM8
t:{x} and have	eN@D?
t:{x} and open	GNJDa
t:{x} and reopen	ENCHe
t:{x} and should	@M<?j
t:{x} and the	XG14]
t:{x} and we	_LD@E
t:{x} and your	>N2_f
t:{x} and {x}	+E.Fy
t:{x} and ¤	cMKM>
t:{x} at #	4BZTR
t:{x} at the	TJB:V
t:{x} date :	BM=Lh
t:{x} date due	nMIH2
t:{x} date of	GMbL@
t:{x} et le	WL@ZE
t:{x} for #	@NDOd
t:{x} from #	AMEKa
t:{x} march ⏎	AMFLf
t:{x} mon {x}	IIIBc
t:{x} mrs l	JL>Ld
t:{x} paid ⏎	qK??0
t:{x} please .	ELIGa
t:{x} purevax rabi	ILDBc
t:{x} r #	<KAKk
t:{x} rt #	DKIJa
t:{x} so that	9NaGX
t:{x} so the	9NKIh
t:{x} to {x}	c8<KL
t:{x} tot en	AN<El
t:{x} um #	BJDHc
t:{x} used ⏎	BH;Ae
t:{x} {x} #	HNILa
t:{x} {x} and	]K@HI
t:{x} {x} july	@L<Kj
t:{x} {x} {x}	VK:C_
t:{x} {x} ⏎	P<M*Z
t:{x} ¤ #	d9?RA
t:{x} ⏎ #	aXU"8
t:{x} ⏎ account	EIC@d
t:{x} ⏎ annual	FKF=f
t:{x} ⏎ application	ENLa@
t:{x} ⏎ balance	gIC@<
t:{x} ⏎ bill	AL:Hj
t:{x} ⏎ book	DOCBc
t:{x} ⏎ collect	a>>>S
t:{x} ⏎ concert	BJFIb
t:{x} ⏎ date	RFH7Y
t:{x} ⏎ deposit	eM?ID
t:{x} ⏎ die	EK@Cc
t:{x} ⏎ due	V?/PO
t:{x} ⏎ end	GMcI>
t:{x} ⏎ expir	DHqD.
t:{x} ⏎ fecha	ZI=:P
t:{x} ⏎ first	;J><l
t:{x} ⏎ for	?N:Dm
t:{x} ⏎ fri	GMJDb
t:{x} ⏎ friday	FMHDa
t:{x} ⏎ gas	MOBMb
t:{x} ⏎ in	DMK<a
t:{x} ⏎ instalment	eJMM<
t:{x} ⏎ last	jU70@
t:{x} ⏎ monday	6EK=j
t:{x} ⏎ new	Q]3AM
t:{x} ⏎ next	G/]SD
t:{x} ⏎ notice	GM;Gg
t:{x} ⏎ on	FK<Gf
t:{x} ⏎ paid	8M:Fq
t:{x} ⏎ pass	HL7Kf
t:{x} ⏎ passport	DM7Z]
t:{x} ⏎ pay	dM@HE
t:{x} ⏎ payment	fCHE@
t:{x} ⏎ period	DL9Ml
t:{x} ⏎ practical	GK<aC
t:{x} ⏎ quarter	QN=H^
t:{x} ⏎ real	IIJ@c
t:{x} ⏎ receiv	=NLFf
t:{x} ⏎ second	_BE4Q
t:{x} ⏎ service	5J]:N
t:{x} ⏎ statement	DNHLa
t:{x} ⏎ summer	IO?De
t:{x} ⏎ tax	ENaLC
t:{x} ⏎ term	AM5Do
t:{x} ⏎ to	0Cp@6
t:{x} ⏎ u	?M@Dg
t:{x} ⏎ valid	@Eu:.
t:{x} ⏎ valuation	BJ>=e
t:{x} ⏎ we	7GB?j
t:{x} ⏎ we'll	g7@>@
t:{x} ⏎ you	RF1VU
t:{x} ⏎ your	<JK7a
t:{x} ⏎ ¤	Na@HI
t:¤ # !	8K>An
t:¤ # #	(DZNm
t:¤ # .	cO5)Q
t:¤ # :	jB@H:
t:¤ # a	P^O-L
t:¤ # after	aMHMC
t:¤ # all	aL_F5
t:¤ # and	b>/UD
t:¤ # are	bLB<I
t:¤ # arriv	BLFIb
t:¤ # at	ZI;AO
t:¤ # back	9HF6l
t:¤ # before	eJCH>
t:¤ # by	RR>IP
t:¤ # cad	AKELe
t:¤ # can	VN_I9
t:¤ # card	:G[LP
t:¤ # cash	6GaFU
t:¤ # charg	87DLl
t:¤ # clos	aNKN@
t:¤ # come	OX4JR
t:¤ # cost	FLJ?_
t:¤ # cr	9MJDi
t:¤ # delinquent	cLMO?
t:¤ # deposit	QMI;V
t:¤ # due	<=@0k
t:¤ # each	VY=9J
t:¤ # fitt	BNKBb
t:¤ # for	[J%MO
t:¤ # from	U^5DD
t:¤ # gets	fNEH<
t:¤ # goes	Y?8IR
t:¤ # has	aH>2M
t:¤ # if	cE;3H
t:¤ # in	Z5/[K
t:¤ # is	Z^51I
t:¤ # last	BJFHa
t:¤ # leav	aNKNA
t:¤ # must	pLH?3
t:¤ # no	XKA?Q
t:¤ # now	eKDK>
t:¤ # off	@D+Es
t:¤ # on	BgEIQ
t:¤ # one	YG:JP
t:¤ # op	T9FKO
t:¤ # open	dKC>?
t:¤ # or	dME=F
t:¤ # paid	<CTDb
t:¤ # per	X>]6E
t:¤ # please	mLKD3
t:¤ # pp	EMIIa
t:¤ # present	FOaOA
t:¤ # receiv	,FXI]
t:¤ # settl	7KLIj
t:¤ # should	KJH@]
t:¤ # so	UMI@U
t:¤ # still	8JCKj
t:¤ # taken	4ALLm
t:¤ # that	.KHIr
t:¤ # this	[J;?[
t:¤ # through	_J;9G
t:¤ # to	j>O*<
t:¤ # total	ALMLa
t:¤ # until	?H6Ck
t:¤ # voor	=LHJc
t:¤ # want	RGJ_9
t:¤ # was	VE5BU
t:¤ # when	dHGL>
t:¤ # which	EB=Cd
t:¤ # will	=bC:S
t:¤ # with	XE9DR
t:¤ # within	MI9?[
t:¤ # you	-GF?t
t:¤ # your	>MYNQ
t:¤ # ¤	6Q1Ep
t:¤ # ⏎	UQF(Y
t:¤ . das	JH?Ja
t:¤ . ⏎	aS.1G
t:¤ am {x}	bIHM@
t:¤ au plus	MM@FW
t:¤ ist am	<MGNe
t:¤ jeweil zum	bKDL>
t:¤ si paga	LFHa9
t:¤ si vous	aNKJ@
t:¤ vous est	:NKOg
t:¤ wird ihnen	@LLKa
t:¤ ⏎ #	bHMN?
t:¤ ⏎ auszahlung	:HBDh
t:¤ ⏎ bitte	hHE>:
t:¤ ⏎ con	aNHHB
t:¤ ⏎ der	3SDC_
t:¤ ⏎ exigible	iDFJ7
t:¤ ⏎ fecha	W0DAR
t:¤ ⏎ fällig	[F:DJ
t:¤ ⏎ prélèvement	b?HMA
t:¤ ⏎ total	hNMO8
t:¤ ⏎ zahlbar	WD;BO
t:¤ ⏎ à	pD=B3
t:¤ ⏎ échéance	l>;I5
t:ª parte il	<MFJe
t:ª rata entro	cLFF?
t:à # h	IL=f6
t:à payer pour	dKHJ;
t:à régler avant	YE:;R
t:à son terme	JMaJ@
t:à échéance le	;IXDO
t:überweisen sie #	hMGC;
t:überweisen sie den	eJG<A
t:überweisen wir ihnen	<LJLd
t:⏎ # #	%C3E~
t:⏎ # %	cJ1AM
t:⏎ # .	)@;6x
t:⏎ # a	5IaCO
t:⏎ # b	?Kn>3
t:⏎ # dob	EM=Lg
t:⏎ # e	^=DGG
t:⏎ # ksh	cKHL>
t:⏎ # nd	N^B=L
t:⏎ # st	M_?<K
t:⏎ # week	4I3dH
t:⏎ # {x}	eC(DB
t:⏎ # ¤	Z;BJI
t:⏎ # ª	VI?BR
t:⏎ a check	@MGJa
t:⏎ a cheque	;MNJe
t:⏎ a second	cNLM=
t:⏎ a ¤	@ONNb
t:⏎ abrechnungszeitraum :	HO@Jf
t:⏎ account #	ANJNd
t:⏎ admitt :	HMCIa
t:⏎ amount due	GHI?]
t:⏎ annual meet	@JF8l
t:⏎ as we	DOMKa
t:⏎ at the	7NHJl
t:⏎ autopay schedul	?aIKC
t:⏎ balanc payment	cINN>
t:⏎ balance on	AJMOc
t:⏎ bei zahlung	aMIL?
t:⏎ bill date	ME0Da
t:⏎ bill dt	AMKLc
t:⏎ bill period	BM*Lz
t:⏎ bite #	aKMN@
t:⏎ book #	GN@Jf
t:⏎ book by	?J[;R
t:⏎ book for	JOHBe
t:⏎ book open	INIFa
t:⏎ can you	ON@b:
t:⏎ card expir	KKlM3
t:⏎ certificate valid	NOaJ=
t:⏎ charge for	@LHLf
t:⏎ check date	AK@Le
t:⏎ check in	EMGIa
t:⏎ clas #	>LfA=
t:⏎ clos :	;M@?s
t:⏎ clos date	?NBIg
t:⏎ clos for	IOGBe
t:⏎ come and	GNA:j
t:⏎ con reducción	aNHHB
t:⏎ could you	aOLC@
t:⏎ coverage :	=Kc=B
t:⏎ dagteken :	HKEHa
t:⏎ date :	"?"D~
t:⏎ date due	lF3Y)
t:⏎ date issu	JNENa
t:⏎ date limite	bKEM?
t:⏎ date mail	FNFKa
t:⏎ date of	MG?SZ
t:⏎ date prepar	GN?Jd
t:⏎ date time	BNIId
t:⏎ dated :	9D:?r
t:⏎ datum :	DH>Ci
t:⏎ dd :	@JEBf
t:⏎ delinquent after	mF:I2
t:⏎ delinquent if	cMJK;
t:⏎ deposit paid	@NOPa
t:⏎ deposit receiv	<NOOe
t:⏎ der betrag	<aCHK
t:⏎ direct debit	1THF[
t:⏎ dob :	IKBEd
t:⏎ doc no	?NIMe
t:⏎ door open	DOKKa
t:⏎ du {x}	IN>Md
t:⏎ due :	aZ"o"
t:⏎ due by	QCF/Z
t:⏎ due date	W5'SM
t:⏎ due for	JLX=T
t:⏎ due in	NHH<a
t:⏎ due on	lMGG6
t:⏎ due to	8KK>j
t:⏎ effective :	HM?Ih
t:⏎ effective date	@L:Kk
t:⏎ effective {x}	MNhN7
t:⏎ ending balance	>IHOf
t:⏎ ends :	IKZ>H
t:⏎ exp .	>CSER
t:⏎ expiration :	EKgB;
t:⏎ expiration date	GMcK=
t:⏎ expiry of	HNcL>
t:⏎ factuur #	EKELa
t:⏎ fait à	BJ<<h
t:⏎ fall due	bNDF@
t:⏎ fecha :	;JCDj
t:⏎ fecha de	GW'^L
t:⏎ file form	WNF=N
t:⏎ final date	aLEO?
t:⏎ final day	WL@IS
t:⏎ final payment	@=IMc
t:⏎ finanzreport nr	EKDLa
t:⏎ first day	;J?=k
t:⏎ first lesson	9MMLh
t:⏎ first payment	V7HJO
t:⏎ flat #	ZF.9W
t:⏎ for the	>M4Is
t:⏎ fri {x}	JNIEa
t:⏎ from {x}	<Ia:D
t:⏎ fällig am	VC29U
t:⏎ für die	9KaKJ
t:⏎ good for	<MLH_
t:⏎ good until	GMjL5
t:⏎ gültig ab	FF9Ji
t:⏎ gültig bis	DKN?U
t:⏎ gültig vom	LMcL?
t:⏎ health form	IOJb;
t:⏎ het bedrag	?NMLa
t:⏎ hiermit bestätigen	LLAJa
t:⏎ if it	MM8C]
t:⏎ if we	aN^Q2
t:⏎ if you	0KRWS
t:⏎ if your	GO@dA
t:⏎ ihr vertrag	KM;Lg
t:⏎ il tuo	=GV;S
t:⏎ in force	IIb>A
t:⏎ in your	DJHEa
t:⏎ instalment #	c>LL@
t:⏎ instead of	>N@Lf
t:⏎ interest rate	ANJOa
t:⏎ invoice #	<MHEh
t:⏎ invoice date	aF>BI
t:⏎ issu {x}	HObO@
t:⏎ issue date	LJ9Ff
t:⏎ it is	>O?aH
t:⏎ it was	GM=If
t:⏎ it will	HNDLa
t:⏎ it'll be	DJFJa
t:⏎ kindly pay	aNNID
t:⏎ la signature	GNCJa
t:⏎ last date	jI8F:
t:⏎ last day	RAW,K
t:⏎ last service	EK/Gm
t:⏎ lovely you're	JOIe;
t:⏎ maturity date	9K_FI
t:⏎ merci de	QKAc8
t:⏎ meter read	JNIEb
t:⏎ minimum term	HNaN@
t:⏎ move in	CMGDa
t:⏎ name :	?LUCZ
t:⏎ net #	9KIJf
t:⏎ net pay	<NMOd
t:⏎ next :	eB6e-
t:⏎ next bill	EMGMa
t:⏎ next due	5K;Wa
t:⏎ next inspection	>F,aP
t:⏎ next meet	7I@^I
t:⏎ next payment	M7B@Y
t:⏎ next service	BIfJ8
t:⏎ next statement	C=JDh
t:⏎ not later	qL7:0
t:⏎ not valid	HNaFE
t:⏎ notice date	BL9Hl
t:⏎ notice of	IMELa
t:⏎ office clos	7KB5p
t:⏎ on thursday	ANDaD
t:⏎ order by	?NHHe
t:⏎ our record	FMWa@
t:⏎ our term	aOMO?
t:⏎ owing to	>ONOc
t:⏎ page #	?LBLh
t:⏎ paid by	6MLMk
t:⏎ paid in	8NMNh
t:⏎ paid on	>NLOc
t:⏎ paid to	AOAMc
t:⏎ parish hall	ENJ@f
t:⏎ pay by	vIHJ*
t:⏎ pay date	,JELr
t:⏎ pay on	cMJM>
t:⏎ pay period	;L;Mp
t:⏎ pay this	eNNN:
t:⏎ pay ¤	hNKN8
t:⏎ payable by	rLKI-
t:⏎ payable in	jOIL4
t:⏎ payable on	pLHM0
t:⏎ payable to	4KIHl
t:⏎ payment #	cHMO>
t:⏎ payment date	7JLOj
t:⏎ payment due	U2=5R
t:⏎ payment must	lKLA4
t:⏎ payment receiv	;HOOe
t:⏎ payment term	gKJM:
t:⏎ period :	HL=Hf
t:⏎ period ending	GL:Mf
t:⏎ period of	:IVEP
t:⏎ period {x}	CL%K|
t:⏎ periode :	JN?Jf
t:⏎ periodo :	=L?Bp
t:⏎ pick up	CH<;l
t:⏎ please disregard	BONIa
t:⏎ please let	TN>^:
t:⏎ please pay	wJJG*
t:⏎ please remit	iKEC<
t:⏎ please sign	HOKd;
t:⏎ policy effective	EM9Mi
t:⏎ policy period	HJdF?
t:⏎ price held	ALEMa
t:⏎ print :	MOJAc
t:⏎ print date	=MEFf
t:⏎ promoción válida	CL?Gc
t:⏎ période du	KN>Nb
t:⏎ quarter #	bLCHB
t:⏎ r #	_=8CI
t:⏎ re :	@NKHa
t:⏎ real tree	@HA[N
t:⏎ receipt #	GMKHa
t:⏎ receipt date	GNILa
t:⏎ rechnung #	BOKMa
t:⏎ record date	<NFLi
t:⏎ ren #	<IVCP
t:⏎ renew by	:Ij;6
t:⏎ renewal date	?IiG8
t:⏎ rent for	9MHMk
t:⏎ return to	BNDf=
t:⏎ scadenza :	];P>D
t:⏎ see the	INi<:
t:⏎ see you	;LF>j
t:⏎ service charge	8JDNk
t:⏎ service date	-Fe=C
t:⏎ service from	HN;Mj
t:⏎ service period	IM@Mb
t:⏎ session #	@LH<h
t:⏎ sheet #	?MKLb
t:⏎ sign by	IOHGa
t:⏎ start :	JNFGd
t:⏎ start date	EMAJc
t:⏎ start your	EMKGa
t:⏎ start {x}	FLuH+
t:⏎ statement date	?KFIj
t:⏎ statement period	NOBNa
t:⏎ statu :	ELbH>
t:⏎ suite à	:K@Ik
t:⏎ summer term	PJ>GW
t:⏎ tax year	GN5Ll
t:⏎ term #	>KMD_
t:⏎ thank for	:KGLh
t:⏎ thank you	:JBJm
t:⏎ the agreement	4NDNo
t:⏎ the committee	]KH=J
t:⏎ the concert	@NK>i
t:⏎ the council	ZL?HP
t:⏎ the court	8K@Dn
t:⏎ the last	aMAJB
t:⏎ the lease	?KQJU
t:⏎ the new	HM6Kn
t:⏎ the next	@MJGa
t:⏎ the other	^N_F8
t:⏎ the payment	<LMLe
t:⏎ then ¤	hDLN9
t:⏎ this agreement	LN@Mc
t:⏎ this certificate	LOaL@
t:⏎ this is	?NOJ^
t:⏎ this price	=L?Nf
t:⏎ this year's	LO=Ne
t:⏎ to be	DGM@^
t:⏎ to change	?OHg:
t:⏎ to reach	hLH7F
t:⏎ total #	gLMM9
t:⏎ total amount	nMNL2
t:⏎ total ¤	cDLO>
t:⏎ trip date	=JbEC
t:⏎ uiterste betaaldatum	gEFI:
t:⏎ use by	<HH9f
t:⏎ use code	EOGIa
t:⏎ valid :	KMcA?
t:⏎ valid thru	KMcJ>
t:⏎ valid till	=JMaI
t:⏎ valid to	EI]@F
t:⏎ valid until	CHJ=[
t:⏎ valid {x}	KMbL?
t:⏎ vertragsende :	@GR@S
t:⏎ void after	<ERKW
t:⏎ vom {x}	MOALb
t:⏎ votre carte	DMfI;
t:⏎ ward #	ELGJa
t:⏎ was due	DMMDd
t:⏎ we are	NK>=d
t:⏎ we can	ZK>]C
t:⏎ we have	CMDEf
t:⏎ we hope	>ONAf
t:⏎ we need	kMC>6
t:⏎ we will	>iFBK
t:⏎ we'll be	JNKDc
t:⏎ we'll collect	QdKD7
t:⏎ we'll drop	=HLKe
t:⏎ when :	UF9TN
t:⏎ wir bitten	bKIH?
t:⏎ wir überweisen	9LILf
t:⏎ withdrawal date	iIBM9
t:⏎ you are	=M],Q
t:⏎ you asked	FOGMa
t:⏎ you can	SE8[L
t:⏎ you have	bKJ@C
t:⏎ you may	8KJcC
t:⏎ you must	RM6h9
t:⏎ you paid	3N@Ll
t:⏎ you told	HN@Ed
t:⏎ you were	[N<MN
t:⏎ you will	:EDJi
t:⏎ your #	=KOJU
t:⏎ your balance	4GHOn
t:⏎ your card	S[XF?
t:⏎ your current	@LTMN
t:⏎ your first	JL9Hg
t:⏎ your last	<gCJ@
t:⏎ your lease	BMdMD
t:⏎ your new	WH^K?
t:⏎ your next	BNLKa
t:⏎ your two	JNaKA
t:⏎ zahlbar bis	[B6;M
t:⏎ zeitraum :	KNCKb
t:⏎ zeitraum {x}	HL<Ka
t:⏎ {x} #	6LmK6
t:⏎ {x} through	:LNLW
t:⏎ {x} to	@KEBa
t:⏎ {x} {x}	XK@LP
t:⏎ ¤ #	p^'43
t:⏎ à payer	eIAE:
t:⏎ à régler	jG@B8
w:!	3N3Ir
w:#	ZDCDa
w:%	T@G2^
w:.	N?KNf
w:?	{9-C<
w:aa	9DN>d
w:aadhaar	>MFaP
w:aan	DCCOa
w:ab	[T>(S
w:abara	:LPIY
w:abbiamo	FNEBb
w:abbonamento	=GV;S
w:abbuchen	?IIKc
w:abbuchung	l<?C6
w:abc	8G[CM
w:abende	7GA9j
w:abgebucht	:^DKM
w:able	BJV1U
w:ablesung	EHBFd
w:aboard	GM?cA
w:abonar	[J:<M
w:abonnement	BTZ7I
w:about	)?R[a
w:above	QCY,N
w:abrechnung	:JHHg
w:abrechnungszeitraum	AI7Bo
w:abroad	SC<XU
w:abschlag	SEE@S
w:abzug	oF:>3
w:accept	P<Sb8
w:acceptance	SK<A]
w:acces	MDk29
w:accommodation	9JaQM
w:accord	BJXa=
w:accordance	XN=Na
w:account	dN5HK
w:accreditation	@LFH]
w:acct	=^CIO
w:ach	,=HLs
w:achat	EH:Hh
w:achetée	=H7Ki
w:acompt	lEJI3
w:acquitter	iMDH5
w:acros	ZI;DU
w:actie	=D*<s
w:action	H]5TR
w:active	:D^:N
w:activity	<H8Dm
w:actual	CHEBk
w:added	68+3x
w:additional	aI>CS
w:addres	2BaJY
w:adeyemi	Dg7=C
w:adjust	BOKNa
w:adjustment	:DDIm
w:administration	PK;FV
w:administrator	@M?_S
w:admission	ND97i
w:admit	4?b5I
w:admitt	HD@>g
w:adopt	CMGHa
w:adult	<IU9_
w:advance	p;B3:
w:advise	^O_D:
w:ae	FLFAc
w:af	UaX<>
w:affect	7G5Fn
w:afraid	QNZ@N
w:afresh	FNeH;
w:after	NBk3A
w:afterward	:=a5R
w:again	BDAJc
w:age	=I9?n
w:agency	bGWU5
w:agm	N@3XU
w:ago	XObF:
w:agre	aMX)F
w:agree	OM?XM
w:agreement	.Ct:G
w:ahead	WZ8?Q
w:aid	A<[a>
w:aids	>IcDG
w:aim	<HA<h
w:airline	?K@>e
w:airport	@L9Af
w:al	X;BNO
w:alarm	QH;_W
w:alegacion	6G=m2
w:all	GFD?d
w:alla	7?b7E
w:alle	.AK_K
w:allen	<_CFK
w:allergi	8NDk6
w:allotment	SH^>C
w:allow	K>X,P
w:allowance	9JCJe
w:along	PA62b
w:alquiler	VLcH7
w:already	-?"4~
w:als	YAG;R
w:also	W>Kc6
w:alter	EHHFa
w:alto	7JZ=W
w:altri	BH;Bd
w:alway	bLW;8
w:amazon	CMLNa
w:ambulance	VG>A[
w:amend	GOGMa
w:american	ML@L[
w:among	:K:Jk
w:amount	aC1/R
w:ams	ENDFf
w:an	O;OaC
w:ancora	>NCCa
w:andrea	gH@H;
w:angebot	>I7@g
w:angegeben	@CEFc
w:anneli	/aJ?N
w:annika	EMGGe
w:anniversary	FNCDd
w:announc	<L9Jl
w:annual	OXHf3
w:annuity	=KTDa
w:anos	>EeC=
w:another	F;nN9
w:answer	2D,:w
w:ante	O8I[C
w:antiviru	?Ha@H
w:antrag	FN?YU
w:anträge	=MAbA
w:anual	J?AH_
w:any	D;CeR
w:anybody	UKb@<
w:anyone	ZH5c=
w:anyth	^8KSB
w:apartment	RN4Fg
w:apk	CKO;Z
w:app	R?RXD
w:appeal	:8-oF
w:appear	PG.RX
w:appli	H<T@W
w:applicable	JM;Lg
w:applicant	6J<Al
w:apply	1@aMS
w:appointment	0>K[W
w:appreciate	]MD;W
w:approv	F:/6s
w:approval	>Ic<C
w:apr	a@7=N
w:april	RJ:WT
w:aprè	HIf@9
w:apt	?GR<a
w:arbeiten	@FCGb
w:are	P<VVH
w:area	?MD?j
w:aren't	8NO?c
w:around	7=B(w
w:arr	ILBFb
w:arrangement	hGR?:
w:arrear	EX3/b
w:arrest	DMKHa
w:arriv	MA+5q
w:arrival	TB1[Q
w:arrive	M9L5_
w:artikel	EM<Lf
w:as	V@RHN
w:asbesto	;LYKR
w:ash	8K:Fk
w:aside	VLI5S
w:ask	]<Nh-
w:asked	P<J%^
w:asking	SJ79Y
w:asks	[JU;D
w:assembly	?H<aP
w:assess	XJ<@S
w:assessment	FE=YW
w:assistant	IM8Ij
w:assurance	9He?>
w:at	Q?OOS
w:atm	=HEHj
w:attend	DH(]a
w:attorney	SMgI7
w:attract	hKBA9
w:au	S:Q:V
w:auction	OH4QY
w:audition	BLACd
w:auditor's	ML=M_
w:auf	@5O8e
w:auffrischung	?L=aF
w:aunt	^M?IL
w:auntie	:@?aL
w:aus	)8aKQ
w:ausgeführt	AFADe
w:ausgleich	fKE;C
w:australia	>MPDa
w:auszahlung	"835~
w:author	9JE<m
w:authoris	?LdIC
w:authorisation	HN]a5
w:authority	RIiJ6
w:auto	E]c2B
w:automatic	(i-@Q
w:automatically	NY1Fa
w:autopay	%r]@0
w:autumn	JBP?W
w:available	E>M:a
w:avant	N1K]G
w:ave	^JaD9
w:avec	@IT>W
w:avez	TD3UK
w:avis	THA?a
w:avise	=LCe;
w:avoid	[CXI=
w:avon	9G9WZ
w:award	A:JQZ
w:away	H3P@Z
w:b	F4]TH
w:baby	:<(Eq
w:bachelor	@K@Ae
w:back	0:GiY
w:bacs	=KEAg
w:badge	C@f8F
w:bags	8L;9o
w:bail	CBa1M
w:bailiff	8LW;[
w:bakery's	:JDGg
w:balance	aES/I
w:ballot	2H/hN
w:banco	dL<JA
w:band	iH71C
w:bank	UX7AS
w:bank's	=G]EJ
w:bar	SC66Z
w:barauszahlung	;MEJi
w:barcode	8N<Dm
w:bargeldauszahlungsgeb	;MEJi
w:barn	FHE8a
w:barnsley	HO<Lg
w:barrier	?IK=[
w:base	6F]E]
w:based	XL8FX
w:batch	8B7:o
w:bath	?I[>S
w:bay	7^BXP
w:baz	RHF@V
w:bb	BNDJd
w:be	aJTE@
w:bean	<H8]S
w:bear	ZE0;^
w:beca	CIHJa
w:because	AVf@F
w:becom	aHQ<H
w:become	6GcSJ
w:bedrag	^74,T
w:bedroom	ANCLb
w:been	CABKg
w:bees	NKBh9
w:before	Z<SRD
w:beforehand	aLTI<
w:befristet	9EY3S
w:began	R=*;k
w:begin	67NDe
w:beginn	8aB8Y
w:beginner	?F?<g
w:begleichen	nHA=3
w:beglichen	@NBFd
w:behandlung	ALBKh
w:behind	JDePD
w:bei	aR<JJ
w:beim	N@:8b
w:being	a5a"?
w:beitrag	=Q;Eg
w:beitragsrechnung	@L@=e
w:bekommen	;MMMe
w:belastung	AJIGe
w:bell	aK?7L
w:below	WY3UD
w:bench	SH?AY
w:benefit	D;]3S
w:bent	:GX_@
w:bereit	@GDGc
w:berlin	BKFBa
w:berth	kELB7
w:bescheid	SB/]H
w:beschlossen	SI>JV
w:best	;G?=g
w:beste	?JSGY
w:bestellen	ENDEa
w:bestätigen	;EPYQ
w:betaal	aFCB?
w:betaald	aG86T
w:betaaldatum	X:;AN
w:betaalt	cB.+K
w:betal	@I@Dc
w:betalen	a>28N
w:betalplan	gJKJ8
w:betrag	dX,K=
w:between	FH/Ll
w:bev	;LHE^
w:beyond	.Jj3A
w:bezahlt	5C9Co
w:bezwaar	8F6_T
w:bicycl	=NEf?
w:bicycle	8HGZX
w:bien	PD7<a
w:big	8M9Qe
w:biggest	@MDIa
w:bij	4D6Xb
w:bike	7WY_E
w:bill	e?/;W
w:billet	;H:]N
w:bin	JBZ7V
w:binnen	]D1a2
w:bins	8H<Go
w:bird	QE3?a
w:birth	9J;Ot
w:birthday	1DA&r
w:biryani	>MDIe
w:bis	K4VYI
w:biscuit's	@GHCb
w:bit	RV_P7
w:bitte	g9"n"
w:bitten	]C9^1
w:black	:E<WZ
w:bleibt	@J7:j
w:bles	^^:C=
w:blind	NN>Dc
w:block	9Aa[G
w:blood	3?/]Z
w:blue	T?NIP
w:board	<=&ba
w:boat	SJY<R
w:boathouse	FNcK?
w:body	MI=G_
w:boiler	N9G6^
w:bond	G9J6b
w:bonu	/CIV_
w:bonus	:IBLh
w:book	R=LTM
w:booking	9M7]P
w:bookkeeper	eIHN=
w:booster	8HKeC
w:borehole	UL^@B
w:born	7B2:w
w:both	^ANd3
w:bottl	>H=Md
w:bought	J4JD^
w:bounc	KF=Cc
w:bound	9O][G
w:bowl	LG=A_
w:box	'JlPO
w:boxe	2DTaI
w:boys	EMNaF
w:brac	>aEIE
w:branch	>@;Ve
w:brandt	UJ@DW
w:bras	DJC@a
w:break	:?@qA
w:breakdown	9HnF6
w:breakfast	NH7RV
w:bremen	AIAEf
w:bridge	6@D:h
w:bring	d61FS
w:british	9DM]W
w:broadband	AaZ6G
w:brochure	AN>Kd
w:broke	LH@H]
w:broken	DM>TX
w:broker	X;?GW
w:brokerage	>NPPb
w:brother	7MB;k
w:brought	MC7VZ
w:buchen	ia?E)
w:budget	<K=Hj
w:build	X=S2M
w:builder	LK.;m
w:built	@K9Ej
w:burial	QLdJ=
w:burn	?JDDi
w:burnley	EOGKb
w:burst	;K=Cm
w:bus	L5G6]
w:buse	?GB=f
w:busines	gAE7A
w:but	UC<=_
w:buy	;>D<i
w:buyer	N?.^U
w:by	V>C^K
w:c'est	aI;?B
w:ca	XGN@L
w:cabin	bJB>G
w:cad	CLIMa
w:caduca	,?^;O
w:café	SG=<Z
w:cake	HE41g
w:calendar	gE57I
w:california	DNBBf
w:call	W8KBQ
w:calle	5HX=S
w:came	>E+0{
w:camp	?C4hA
w:campsite	CNEHa
w:can	T:D]K
w:can't	I;i^1
w:canada	IDX6S
w:canal	;FDaM
w:cancel	F@Ik4
w:cancell	CBEHa
w:cancellation	DH;Bc
w:candidat	TM?HR
w:candlelight	=D?9h
w:cannot	WGj24
w:canteen	EED;c
w:cantine	KI=Aa
w:cap	HMYc=
w:car	.VdFK
w:caravan	aLO@E
w:card	I[a5G
w:care	A?dJG
w:caretaker	GL8_Q
w:cargará	TW;CK
w:cargo	Lb=9D
w:carico	CMAGa
w:carnet	=MbZ7
w:carol	7C;Fi
w:carpet	@M=R]
w:carri	9<H_V
w:carry	>ClI@
w:cars	;I6dJ
w:carte	-=aFM
w:case	NB16k
w:cash	k5%"S
w:cashback	8K<Lj
w:cashier	[H65a
w:castle	@J[>O
w:cat	=D@Ch
w:catalogue	=D9=j
w:catch	DNFMa
w:category	HL?@d
w:ce	7VOVK
w:ceas	9Ct=,
w:cease	-=x7-
w:cellar	@ODFd
w:cemetery	DHE;b
w:cent	:K@Dm
w:center	?MLJe
w:centrale	>La7I
w:centre	;E1Si
w:ceo	GKFEa
w:ceremony	;F=]Q
w:certifi	_NaE7
w:certificate	"<tH=
w:certify	8I><n
w:cessera	>Jc@B
w:cette	_AHX<
w:chair	IG6[Q
w:chance	hNIA;
w:chang	9;HbW
w:change	88AqJ
w:channel	U;X?F
w:chapel	FOILa
w:charg	BvA,J
w:charge	m_I33
w:charity	?E2c]
w:chat	<OJBf
w:che	^@L<I
w:check	EDO8a
w:cheer	6AB=m
w:cheese	G@:aR
w:chemistry	DMD>h
w:chequ	aZ3U8
w:cheque	aN1MI
w:ches	;GHBa
w:chez	5C-6r
w:chicken	:JNXW
w:chief	aODHC
w:child	^C3>Q
w:childcare	XLaB<
w:children	:JWBX
w:chimney	9MEBi
w:chinese	EOBaA
w:chk	GMGDa
w:choic	<E9i=
w:choir	VAW7J
w:choos	dKJO>
w:choose	#AWk2
w:chosen	_J8ES
w:chp	@HEEe
w:chrg	ELIJa
w:christma	QX.+b
w:church	VH89U
w:chèque	a>44M
w:ci	2a7^P
w:cinco	9Ia=E
w:cineplay	=BUK]
w:cita	<J3Dn
w:citizen	SI?]F
w:city	:C6?n
w:claim	%JMgW
w:claimant	DF;VY
w:clas	A7QLW
w:class	aE2<Z
w:clause	NG>Aa
w:clean	MCD9a
w:clear	m;:?C
w:clearance	2DC=f
w:clerk	[F8,]
w:client	cAG+F
w:clinic	*@8^a
w:clock	FG;_N
w:clos	J8FQZ
w:close	W:S_<
w:cloth	CNGDc
w:cloud	>De=A
w:club	J6RNR
w:club's	=KcGE
w:clubhouse	LI>[Q
w:co	V<OXG
w:coach	O<*MZ
w:coal	5I<<l
w:code	7>QSZ
w:coffee	@I7Ek
w:cold	;NDDh
w:colin	EH=:g
w:collect	Ts%W9
w:collection	Y[.@N
w:college	^E_5@
w:colour	4FY7c
w:coming	F=UVL
w:comme	XF3^G
w:commenc	+=><n
w:commence	7G<=n
w:commencement	6F/Bt
w:comment	5E,u@
w:commission	2?F?i
w:commissioner	MC=aD
w:committee	HB4U^
w:company	DD.8r
w:compensation	8NDIh
w:competition	>JBFd
w:complaint	HF:=d
w:complet	0CU8d
w:complete	PG4bF
w:completion	aBT:I
w:complimentary	<M=;f
w:compte	Fe*JH
w:compteur	AHACb
w:comunidad	aK?:H
w:con	a?M.M
w:concedida	CIHJa
w:concern	9LCDj
w:concert	9=/Cq
w:conclud	5Cp<6
w:conference	ZO@IZ
w:conferr	=D;;h
w:confidential	?B:=g
w:confidentiality	FJBIb
w:confirm	EB"eY
w:confirmamo	CNBMc
w:congratulation	HN@Mb
w:connection	GHR<a
w:consent	3Iaa@
w:constaté	eHD@A
w:consular	aIKW2
w:consulate	DIIEc
w:consult	<JYCX
w:consultation	MH4;c
w:cont	BNJMa
w:contact	0GHV^
w:content	MCN=V
w:contest	@N9^_
w:continu	<KS@Z
w:continue	MHi>:
w:continuou	>J:Hk
w:conto	:E?Gh
w:contr	EIBEa
w:contract	)=u6E
w:contractor	<I14n
w:contrat	[AL8Q
w:contrato	1Esa%
w:contravention	CNHJe
w:contribute	FK<aM
w:contribution	lA*/M
w:control	9KBGg
w:contrôle	<EY9V
w:convict	BMAGh
w:cook	@E<]P
w:copi	CG7l@
w:copy	2@GX]
w:corn	QKD@[
w:corner	QDC8^
w:corolla	=EQCZ
w:corporate	KF@C_
w:corporation	ZB>AT
w:correct	PH@SU
w:correction	OI;l4
w:cost	cM8EJ
w:cotisation	GI>Ga
w:cottage	cIH@H
w:cough	aNSY6
w:could	iA">Q
w:council	7=QCc
w:count	a<%WN
w:counter	h<E[4
w:counterbalance	:Ea>D
w:countersign	@C;If
w:country	=M^CN
w:county	LCF2a
w:coupon	DB"7x
w:coupée	GJDCb
w:cour	:KC=k
w:courier	2J29t
w:cours	OLD>a
w:course	%@Q^R
w:court	Q9HUM
w:courtroom	?NEDd
w:cover	=9p2C
w:coverage	5=nE7
w:cr	89HFp
w:crack	PLcE<
w:crag	@OHLc
w:crat	=L<^L
w:creat	CACBa
w:credit	%,X=u
w:cricket	WI;BQ
w:cros	[LJ?J
w:cross	5H?@q
w:crouch	GIBFb
w:crown	1EW_G
w:cs	;K1@o
w:cuenta	a]3,<
w:cuisine	DJ;?c
w:cuota	dH89E
w:current	D=T9X
w:customer	P9P7T
w:cut	i;"IR
w:cutt	KMC?a
w:cycle	;D8Gj
w:cylinder	TK>>]
w:d	>:[0S
w:d'expiration	;EZBM
w:d'ici	fI9Z5
w:da	j6H+?
w:dacosta	FN9aL
w:dagteken	?D<@j
w:daily	-H5Sq
w:dal	0=S6Z
w:damag	RMB=U
w:damage	8FF^T
w:damit	4K6Wd
w:damp	?MaDP
w:dan	/Caa+
w:dana	?E@Dg
w:danach	AFd0G
w:dance	@B<Aa
w:dankend	B@BEa
w:dann	[>5Z?
w:dans	aJ:DR
w:dark	3Eg?@
w:das	RKJ0U
w:dass	[DOY;
w:dat	YFSQ?
w:data	3?N4b
w:date	S?I>a
w:dated	JB77n
w:datum	8DG<m
w:dauer	7H;Fl
w:daughter	@D7?i
w:dave	TG3;a
w:day	V?JTL
w:dc	aNNH@
w:dd	[=<?a
w:de	O2NPR
w:dead	/Dp9;
w:deadline	Z*%d?
w:deal	1:S3_
w:dean	[HD?O
w:dear	KKO=X
w:death	=K]GI
w:debe	oJ=64
w:debit	U~"8'
w:debt	hH2Y5
w:dec	@I=?l
w:deceas	8H>Dj
w:december	IF3Ce
w:decid	AODaH
w:decide	BK6;f
w:decision	&AJGh
w:declan	fKL8J
w:declar	HNENb
w:declaration	9IMaM
w:declare	CNOa=
w:deduct	Uk=D7
w:deductible	=KUGU
w:deduction	^8.3N
w:deed	BE?Hc
w:defaulter	bNI@A
w:defence	9I5R^
w:defendant	=G94l
w:degree	;E3[_
w:dein	9K4>n
w:del	L*HTQ
w:delay	4I:Wk
w:delet	6EXFb
w:delhi	FKGJa
w:delight	WN@CX
w:delinquent	g;3<D
w:deliver	5<MXX
w:deliveri	>LCHe
w:delivery	::B%u
w:delle	S@=CV
w:dem	Z5C+Y
w:demand	cD<?G
w:demande	9I3Ra
w:demandé	HMBHa
w:demeure	gMFJ:
w:den	YTKO@
w:denn	BLc>B
w:denpasar	FMF7g
w:dental	<EY=W
w:dep	AABBi
w:depart	9MMBj
w:department	OC3Q[
w:departure	8E48p
w:deposit	]:@3U
w:depot	;L;Tb
w:der	XR9PK
w:derrama	eHEC@
w:des	D7QPW
w:description	5ADJq
w:deshkar	2^GKV
w:design	=IA@j
w:desk	ZA_:@
w:destroy	>G<eJ
w:detail	?5QaS
w:determination	>K>Ya
w:deux	VKa@>
w:development	>IXEU
w:devez	oM>D0
w:devic	;DS?W
w:device	<>^OL
w:devolución	,B4ZW
w:dex	GHEHa
w:di	Q9Xc3
w:diary	TN9MZ
w:did	"H'6~
w:didn't	9L:Ak
w:die	D@J<c
w:died	BLDBg
w:dienstag	_HAS?
w:dient	bKC;D
w:dies	HApJ0
w:diesen	HLW[<
w:diesmal	L_@GC
w:difference	Va;:H
w:digg	OM:?c
w:digital	>GP@a
w:dinner	>@6V^
w:direct	"r"NZ
w:direction	;LBIg
w:directly	?NFJe
w:disabl	IOjL8
w:disagree	>M@j5
w:disappear	,7_WF
w:disc	FJhE9
w:discharg	TC06i
w:discharge	RD)_Q
w:disclosure	BJBGf
w:disconnect	9GLH]
w:disconnection	rMAB/
w:discount	[?I2R
w:dishwasher	>JBAe
w:dispatch	?FDDg
w:display	>JO<d
w:disposez	W[=Y7
w:dispute	OOIa:
w:disregard	#KB>}
w:district	2E4*y
w:dit	SC>7Y
w:diversion	AN9Mj
w:dividend	'I@?y
w:diwali	9K>eD
w:dnia	5@]:O
w:do	V<U[<
w:dob	9=/8~
w:doc	>NHLd
w:doctor	8IJVX
w:document	.@:aX
w:does	ZDa/C
w:doesn't	]LO^9
w:dog	CEM?^
w:doing	ZN:Ja
w:doit	ZNV>A
w:dollar	dD>+M
w:domain	?IY?R
w:don't	G;[GS
w:donate	@MCDc
w:donation	4]?6a
w:done	77NMa
w:door	F=B#k
w:dos	cL:7J
w:dose	)94fQ
w:dossier	-I=da
w:double	-?*_^
w:down	Q<UEO
w:download	=Lba0
w:dr	L93?b
w:draft	]@/SE
w:draw	U=KLO
w:drawn	c=8DF
w:dres	>H=>g
w:drink	5FG4l
w:driv	8CaQJ
w:drive	1>f?P
w:driver	aF9VO
w:droit	=HC>h
w:drop	Q69[M
w:dropp	S@N?Q
w:dry	0DT8a
w:dt	[C?:M
w:dtap	CKGIa
w:dublin	=N7Cp
w:due	^69e<
w:dues	e]0)B
w:duke	INGJa
w:during	FO@Ee
w:duty	TEH8S
w:dwarka	EJGJa
w:décembre	@KAaL
w:délai	X[[:6
w:déposer	]L>Y@
w:día	L:f8B
w:dû	aLINA
w:dürfen	aK_?1
w:ea	ELCDf
w:each	ca7N=
w:earliest	4H4Ya
w:early	"A9Tr
w:earn	+EX;]
w:earning	;LC]U
w:east	MJL>Z
w:easter	:GJYa
w:easy	ILEb?
w:easypayment	eKMO<
w:eat	=J;Kf
w:ed	aKEDC
w:edition	<C?Dh
w:edwin	AMHEc
w:ee	?F@<j
w:eee	HMHFa
w:een	,<FV[
w:eerste	>LJLd
w:effect	==a-U
w:effective	D>A:g
w:effectué	<I=@h
w:eft	aD>8N
w:ein	^aPI5
w:einddatum	>?p=/
w:eine	M;QRL
w:einen	DFLAa
w:einer	]G^98
w:eingegangene	5DIJl
w:eingeht	hI?>:
w:eingezogen	Rb7A:
w:einlösbar	;G_>M
w:einspruch	@J>j7
w:either	WHX?J
w:el	Q4MAW
w:election	4HL9b
w:electric	NI<:b
w:electrical	DKW>U
w:electricity	F;WMQ
w:electronic	4JMaM
w:eleventh	9NDJj
w:elle	1V^9I
w:else	SG_R:
w:elternabend	=GAWS
w:em	8DU?Y
w:email	,EabN
w:embassy	_IA7J
w:emergency	6@BBr
w:emi	]U;AG
w:emisión	?FB@b
w:empiezan	FKABc
w:employ	UK=B]
w:employee	<H>Dk
w:employer	"E;5~
w:employment	9DT>X
w:empti	_I@GE
w:empty	ACbAP
w:en	MOKg<
w:enclos	>ECZW
w:end	D9l9D
w:ende	O?^<A
w:ended	9B=4o
w:endet	C0aKC
w:ending	AKd9J
w:endorsement	CJ>Ed
w:ends	(6n3G
w:endur	DMBDc
w:energy	_T;3O
w:engag	?LXFP
w:engineer	*BNSa
w:enjoy	'AY0j
w:enough	PVD>R
w:enrol	LK=PU
w:entfällt	MA>]K
w:entgelt	9H@Kj
w:entitl	0Fg;O
w:entre	4G6Rc
w:entri	jDU2:
w:entrichten	aK@AE
w:entro	c@N_&
w:entry	Y>VBH
w:envelop	DL>6f
w:envelope	pHVR%
w:equal	bC?^4
w:er	O<RNQ
w:erfolgt	:KEGg
w:erhalten	+;P8h
w:erlischt	BGgE8
w:erneuert	DNJOa
w:erreur	MK<LZ
w:error	?J7b]
w:es	A8bHK
w:essensgeld	?aGDG
w:est	78Q@f
w:establish	@K7Ij
w:estará	CM<Ff
w:estate	RH9>V
w:estimat	/A8Xc
w:estimate	6G+Sp
w:estudio	CIHJa
w:et	K6I^I
w:eur	l3#@E
w:euro	^W%+N
w:evaluation	CNEIb
w:eve	UMD@Q
w:even	J:MZM
w:evening	ANGaE
w:event	5HJ^N
w:ever	FE@2e
w:every	JaAMO
w:everybody	CGP<a
w:everyone	NF47e
w:everyone's	aNEDB
w:everyth	RC*4j
w:evidence	?NA]a
w:ex	4D7>p
w:exam	J@CbD
w:examin	AJEDd
w:examination	TC4aC
w:example	"9h(d
w:except	PL7Fg
w:exception	QJ?ZL
w:exces	_>/>O
w:exchang	>F7Bi
w:exchange	8G0>r
w:exclusive	=NR=Y
w:excus	XJ@MO
w:execut	;HJ?b
w:execution	AMCKe
w:executor	ML?BZ
w:exempt	=M?[[
w:exemption	:FlI8
w:exercis	5I1Aq
w:exhibit	IG6<j
w:exhibition	WH.:j
w:exigible	hA:G<
w:exist	NLaED
w:exit	6CZVK
w:exp	'.k.A
w:expect	O55"f
w:expens	=JJMd
w:expense	YJWH?
w:expir	04t'@
w:expiration	+:y00
w:expire	50lS9
w:expiry	"7~0+
w:export	CLBLa
w:expres	=HDCf
w:extend	LDf4<
w:extension	JLNi7
w:extinguisher	FNcJ<
w:extra	X6AJO
w:extraction	FLFKa
w:eye	FH5hN
w:f	I7M=]
w:faciliti	@LL;b
w:factory	LKd:A
w:factura	7K@bH
w:facturación	>LCGf
w:facture	H@*6j
w:factuur	EKDJb
w:factuurdatum	=@@Be
w:fahrzeug	?IT8Z
w:failure	@M=Cd
w:fair	<@.Tl
w:faire	YFRX6
w:fait	=E78m
w:faktura	>I<Aj
w:fall	e8[)<
w:fallen	ZK=DP
w:famili	[KA8R
w:famill	aHILA
w:family	P:WNM
w:far	3H_<X
w:fare	cDK-F
w:fargo	@HILb
w:farmer	RF;@T
w:faro	IM?Df
w:fast	2EJXa
w:father	ALIMb
w:fault	=MRAa
w:favour	_FU9K
w:favourite	>GIA^
w:fax	;MG>j
w:feb	cKDAE
w:february	cFS6?
w:fecha	SJ2RS
w:fed	=KEJg
w:fee	sP&#J
w:feed	aK>GD
w:fees	z:E"6
w:fell	6DHPc
w:female	?=<>d
w:femi	OGA@]
w:fence	8F::k
w:fermée	FDCIa
w:fernfest	=?;h8
w:ferry	DJ.9o
w:festival	GK1An
w:fetch	3CWaR
w:fever	FLFaA
w:few	9JJAe
w:fibre	ZA4Aa
w:field	8L]=N
w:fifty	7IYGS
w:figur	:DBUd
w:figure	X];DF
w:filed	.GV_H
w:filing	ID3i9
w:fill	F@Jm<
w:film	8J>>k
w:fin	B5TQK
w:financial	=JNOa
w:finanzreport	EKDLa
w:find	TCL8W
w:findet	CIGBc
w:fine	l>9#@
w:fingerprint	5M=eK
w:finish	/7j"S
w:fire	7@a-S
w:firm	NEO=U
w:first	XV64W
w:fiscal	AM@Jf
w:fit	XC_C@
w:fitnes	@KGD]
w:fitt	B<&&v
w:fitter	EJ8Y[
w:fix	aFg42
w:fixed	E?pC:
w:fixture	<K9Hi
w:flat	;>dPG
w:flight	1GQWT
w:flood	;FG?b
w:floor	9A*Uf
w:flower	=L7Ub
w:flu	;L7dR
w:fly	8?^_C
w:flyer	>L@De
w:flying	YG<<S
w:fob	>G^DI
w:fois	@FXHZ
w:follow	R=:>a
w:food	=@I^T
w:force	,D[,U
w:forecast	TJ9BW
w:forfeit	LFb:@
w:forget	MGH-b
w:form	/>+rN
w:formaliti	PP=Pc
w:fort	@LA>h
w:fortnight	MaUEA
w:forty	7LZ8e
w:forward	?C4^X
w:found	^;B-P
w:four	H8ZHQ
w:fr	>JAcC
w:frai	IF2ZU
w:fram	7C_=I
w:frame	[KhB4
w:frankfurt	<HGCi
w:free	(LGJk
w:freeze	OJ?Ma
w:freiburg	EIAEa
w:freitag	WLX?E
w:fresh	4Ei:@
w:fri	]9J^6
w:friday	P8HUQ
w:friend	(DeSD
w:frist	e>R;9
w:from	SNG?Y
w:front	jFK0F
w:frostline	FMAIc
w:fuel	QBC0Z
w:fully	.IJ@a
w:fund	a+W#I
w:funeral	IA66e
w:further	Y;NBR
w:future	XMEY8
w:fx	AKGKe
w:fällig	j)Ie%
w:fälligkeit	]4::N
w:für	ZCT<J
w:g	;>P/c
w:g'day	8GE?a
w:ga	ZG:V@
w:gal	:HBBn
w:gala	MKA@a
w:game	5I@@n
w:gap	cM1WN
w:gaps	?NCFc
w:garage	XAM1Q
w:garanti	UB[7G
w:garantie	0?|0%
w:garantía	4Lp:0
w:garden	<9D+j
w:gas	H3IDc
w:gate	N=^"T
w:gave	9BZ2[
w:gb	4=i1E
w:gbp	<MBEf
w:geb	EJAFe
w:geben	RKXU;
w:geboren	>C;@l
w:gebühr	IJ=Ba
w:gebühren	_8DEE
w:geld	m:1?;
w:geldig	<<Z9P
w:gemeente	GH<^L
w:genannten	DKGDa
w:genau	_LaF7
w:general	<JNXR
w:generat	HIB=b
w:gentlemen	<LdFA
w:geschlossen	HM=Ff
w:get	L>?Cd
w:gets	t3Z*/
w:gett	D>Q]I
w:getyourguide	BKFBa
w:gibt	=J7Rc
w:gift	7T";t
w:gigoptix	GNFLb
w:gilt	O@X2O
w:girl	KIB=a
w:giro	[?CGJ
w:give	X8[HB
w:given	J=N=a
w:giving	.^R9U
w:glad	_N>F[
w:glas	CCY4P
w:goes	W5DTM
w:going	S8Q5R
w:gold	3HU9U
w:golf	]K[I=
w:gone	"=aXJ
w:good	T=f:>
w:goodbye	1Fa=O
w:got	=XMSW
w:graag	cE7[6
w:grab	OJ=4^
w:grace	xC=4%
w:gracia	QC9=Z
w:grade	:G:Xc
w:grange	:K:@l
w:grant	29a+Z
w:gras	KM?A[
w:grateful	gLA;A
w:gravel	SI>AT
w:green	1BfIH
w:grey	?LEFc
w:gros	4D8Gn
w:grote	=F>?j
w:ground	Y].HJ
w:group	5IF;f
w:grundabgabenbescheid	aKKLB
w:grundsteuer	eGBE<
w:gst	BI@;k
w:guarante	*@u03
w:guarantee	'=v65
w:guichet	aMIG@
w:guitar	NN@I[
w:gunroom	OPANa
w:guthaben	3DAHl
w:gutschrift	8D??k
w:gwen	OM<Q]
w:gym	>TaDG
w:générale	FH=<d
w:gültig	0=^,Q
w:gültigkeit	FIfG:
w:h	C:=]S
w:ha	1HX:V
w:haben	>>E1j
w:had	"T<Uo
w:halben	@JF<_
w:half	t<"R@
w:hall	A:C[X
w:hamburg	EM@Be
w:hammer	<JGLc
w:hamper	1a>Ca
w:hand	Z9=KS
w:handl	;Ia@G
w:happen	h[01G
w:happy	^J49W
w:harbour	X7P6R
w:harbourmaster	UKH@T
w:hard	@N=Ei
w:harold	@JFH_
w:harvest	6??:m
w:has	GAD=j
w:hasn't	jK70P
w:hasta	R6SQH
w:hate	ZL]J:
w:hauptuntersuchung	6Ei.C
w:have	X8I[I
w:having	ZG5]G
w:hcp	BKCHc
w:he	LA3K_
w:he's	dG8U>
w:head	QGD8]
w:health	)RCfS
w:hear	==F_T
w:heard	,IE<k
w:heat	UAE4X
w:heater	>^DGS
w:hebben	<H<X^
w:hebt	6FT;Y
w:hecho	=LGGh
w:hector	=KHLe
w:hedge	7C4Rf
w:heeft	>>I4a
w:held	P><E]
w:hello	LCa:N
w:help	Y@V4D
w:henrik	=HEJc
w:her	[:>FW
w:here	X@J2Z
w:here's	KcEGD
w:hereof	aM;DL
w:heritage	:HY;[
w:hers	3M?Hn
w:het	U1DVJ
w:hexavalent	<EE=k
w:hiermit	TG8[L
w:high	GHB=e
w:hill	=KAAg
w:him	<@3Sh
w:hire	TXS'E
w:his	M?MOT
w:history	5B;As
w:hiya	5DM<b
w:hm	aJ=@N
w:ho	IMeF<
w:hoa	=HA>d
w:hold	R:aW;
w:holiday	aH0,W
w:home	A=ARa
w:honour	OG]7F
w:hook	QNY=O
w:hope	JC-0m
w:hospice	]@:[B
w:hospital	U@YWA
w:host	HIC;c
w:hot	6AR<[
w:hotel	d8(NH
w:hour	)BIVe
w:house	P?ZMF
w:household	=L=?h
w:how	WbDX?
w:hr	=JJcG
w:hrs	J=OUQ
w:htm	GHEHa
w:hull	EMFEd
w:hundr	+JK:i
w:hurry	^C<9Z
w:huurcontract	AIeB>
w:hygienist	8HYYG
w:höhe	NC?>a
w:i	VLC3Y
w:i'd	mGCI6
w:i'll	U>#(b
w:i'm	M@4#p
w:i've	LH>2d
w:iban	6HECl
w:ich	j?*M?
w:id	/EMaS
w:ie	>D>Ag
w:if	Z@Jn1
w:ignore	5D/4u
w:ihn	[Ua69
w:ihnen	?:.8q
w:ihr	"1rBH
w:ihre	G%dIL
w:ihrer	<C^;O
w:ii	BK5Ak
w:ik	QJC>a
w:il	N.UUG
w:ill	8LFVa
w:im	TQ/WL
w:immediately	PN@GZ
w:immer	OX^>=
w:importe	HX3UR
w:impos	=E;<k
w:in	M?GXX
w:inc	=HIBg
w:incasso	YL>]@
w:inception	WF8@^
w:incident	GL?Dh
w:includ	H8SJP
w:include	?NFAg
w:income	>BJZZ
w:increase	TF>HV
w:indemnison	:LLMf
w:indemnity	LLcK;
w:informamo	E?[DQ
w:information	4]a5D
w:ingegaan	JK5Ii
w:ingresaremo	5MJCl
w:inscription	?HLB^
w:inside	IKW?Q
w:inspect	7D3?r
w:inspection	%7[IY
w:install	;ECAj
w:installation	=NJBd
w:installment	U6VCJ
w:instalment	pR%2<
w:instead	V9%[X
w:instruct	jL;A9
w:insur	9Ak4B
w:insurance	02r,I
w:insurer	2CV.k
w:intend	5N_GZ
w:interest	aFQ+K
w:interim	aI[J=
w:internet	7GC@m
w:interruption	:GZFX
w:interview	;G,_T
w:into	?6S?c
w:introductory	1DhCA
w:inv	;G@Dm
w:inventory	BKCGd
w:investment	BLHLc
w:invit	<JCTZ
w:invitation	7I3Nr
w:invoic	YL>?Q
w:invoice	W<%/a
w:inès	DJEIa
w:ip	ALLMc
w:is	QKW=S
w:ish	:GR?_
w:isn't	Y?a7G
w:iss	@HPEY
w:issu	+BQ0p
w:issue	L?I=a
w:ist	K3ITT
w:it	a>aO7
w:it'll	,fGSS
w:it's	G;]TA
w:item	5@8hN
w:itemiz	FNIAa
w:its	DK^2S
w:j	6G=;o
w:jaarabonnement	YHg=2
w:jab	=IF[X
w:jahr	XRV6C
w:jahresbeitrag	Pj<>4
w:jahresbetrag	bGKH>
w:jan	SA7;]
w:january	L;9Cb
w:january's	bOJK@
w:je	[5RLD
w:jo	<BN;b
w:joan	KE;XU
w:job	/HS5h
w:john	FNELc
w:join	8U0)u
w:jonna	aK[F@
w:joseph	;L?T^
w:jour	a@6TO
w:journey	>I^VD
w:judg	CLDDf
w:judge	YI8=S
w:judgment	6KBZd
w:jullie	;FQVO
w:jun	]>68Q
w:june	5a?IJ
w:junior	bF@@C
w:junta	QD?BZ
w:juror	>KABg
w:jury	8ENZW
w:k	@@_1O
w:kan	;E8g?
w:kann	BJ@f9
w:karim	WK<IZ
w:karte	NF6Ag
w:kartenzahlung	>JAGh
w:kassel	EFCEa
w:kassenzeichen	aKKLB
w:kaution	ZF;?M
w:keep	h6T@?
w:keeper	VL>B^
w:kein	_MF=J
w:kennel	:NJVY
w:kept	LG7T_
w:kerb	AJ_a8
w:kes	oB:C3
w:kestrel	LI>Oa
w:kettl	AI<Kh
w:kettle	PH6^M
w:key	V<aH@
w:keys	8BnT>
w:kfn	BM?Ff
w:kg	ZG>AO
w:kick	[E>@V
w:kids	G=?>b
w:kilowattstunde	GMDKa
w:kind	XNWU=
w:kinderen	8I;Ue
w:kindly	c?Ea3
w:kit	hLEA9
w:kita	8aEIO
w:kitchen	BC@[V
w:kl	VH9BT
w:klasse	@H6YU
w:km	=?<Qa
w:knee	=K@Ck
w:knock	YHQ<K
w:know	4Dae7
w:known	1KXGR
w:kommt	9>8Jh
w:komt	]J9WC
w:konto	^N(5P
w:kontoauszug	@HEFc
w:kontostand	4C9Ak
w:kosten	aJS=9
w:kowalchuk	<E^EI
w:kr	g3-/A
w:kreiskasse	dKJL<
w:krijgt	6F96o
w:kropp	gH@H;
w:ksh	bE50K
w:kundennummer	>G>Dh
w:kunt	aKBDH
w:kwh	E@S@V
w:kx	=EH>c
w:können	JBaQ>
w:kündigen	OIc<8
w:kündigung	)>mS7
w:kč	c<7;A
w:l	ICO7]
w:l'amende	]?62a
w:l'échéance	ZJ?IN
w:laat	;J@f=
w:laatste	EMCEa
w:lab	YN@>W
w:label	NI7i:
w:labour	,A_.U
w:ladi	]JcB9
w:lady	VL;BV
w:lake	@M?Bf
w:lamb	aK8?U
w:lamp	3H6U_
w:land	A@9Gk
w:landlord	Z8>-X
w:landlord's	VK3HZ
w:lane	MBI3^
w:lang	AJABg
w:lange	5Lf;E
w:lantern	9H:;k
w:laps	,8n,H
w:lapse	6@f<?
w:large	@G??d
w:las	DA>T]
w:lastschrift	(q9?=
w:late	c54.R
w:later	c7SU2
w:latest	n?>G;
w:launch	?G5Dm
w:lave	@GC;c
w:laws	IO@Hc
w:lawyer	XM?FR
w:lawyer's	IJ;@c
w:lbs	FLEFc
w:le	E<MBa
w:leaflet	FL9If
w:league	?KPCa
w:leak	GIL>^
w:learn	@L3^S
w:lease	>KjG>
w:leaseholder	aIC];
w:leav	R2DIY
w:leave	RXWY4
w:lectur	>JIJd
w:ledger	aJ=DK
w:leed	?J3=t
w:left	?:gAK
w:leider	>INFa
w:leistungsdatum	=FAHg
w:lena	@LEGc
w:lens	=Jg=B
w:lent	<M<Cj
w:leo	9K?Dn
w:les	U=<NM
w:lesson	D9@WZ
w:let	K>]f*
w:let's	dH@S0
w:lets	QKd==
w:letter	I@?I^
w:letting	9LIIg
w:lettre	7Ln75
w:letzte	cC>CC
w:letzter	a;I;<
w:level	>GY9T
w:levi	bMHJ?
w:levy	mB0:B
w:lhr	CH<m4
w:liability	?LeD?
w:liable	RM9DZ
w:library	B>FRa
w:lic	EMALd
w:licence	<5{"8
w:licens	14S@b
w:license	;L^JR
w:licensee	_MVJ>
w:lien	dHF=A
w:lieu	JG7SX
w:life	E@IeG
w:lifeboat	8KHCg
w:lift	O@98f
w:light	KY4@Z
w:ligne	VZ4RH
w:like	^@PZ9
w:likely	?MGLd
w:limit	K=M7[
w:limite	l@N?1
w:lindqvist	LJkF6
w:line	;<Z&Y
w:link	9BHWf
w:lis	CH<m4
w:lisbon	LMO=[
w:list	E9JNV
w:listen	BO;bD
w:litr	5LA0t
w:little	HCV.^
w:live	M<C/a
w:livraison	BLAAd
w:llc	>JMFZ
w:ln	>OZLO
w:lo	VJ:@V
w:load	I@D3f
w:loan	eA:NH
w:local	aJPFB
w:location	]EWH>
w:lock	:8a^9
w:locker	+B^MR
w:lodg	@5FaU
w:log	@M@WX
w:logg	:IIG_
w:longer	Q>u;.
w:look	=9CZ^
w:loopt	6>[1O
w:lorry	LFT<U
w:los	FGO4^
w:lose	KHZ;K
w:loss	OGJ=V
w:lost	E;m&C
w:lot	YB'6e
w:lots	[NE9a
w:lottery	b@IJ@
w:love	[F<VL
w:lovely	?M;dM
w:low	<KR;^
w:lower	NKa=E
w:loyalty	CE6:l
w:loyer	aS6AM
w:ltd	=H8Ao
w:lucky	7J>Dj
w:ludlow	IM=Hg
w:lump	MH9B]
w:luna	DMbK;
w:lunch	3C<9n
w:lyon	EH?E_
w:läuft	0<k5;
w:límite	eBAC=
w:m	1;aHS
w:maak	^JAV;
w:maar	AI>Cd
w:machine	7EEIc
w:madame	TI>HV
w:made	@>8Nj
w:mahnung	CK@Hd
w:mail	<:NO]
w:mailbox	ZGaG:
w:main	=KI9f
w:maine	WNF=N
w:maintain	bBHKB
w:maintenance	Q=L=U
w:mairie	^C@BN
w:make	oH?L8
w:maken	XE<VH
w:maker	JOgI9
w:maker's	DOcH@
w:male	<=6;j
w:malta	PN?H_
w:mam	EN@^L
w:man	]E43U
w:manage	]D>ZC
w:management	W=:RP
w:manager	0?N>c
w:mandate	S>=U[
w:manor	@LKCc
w:manque	^I8a1
w:manufacturer's	EK<Hh
w:manuscript	@MFVQ
w:mar	O;5;^
w:mardi	BMCEf
w:marina	<HRCU
w:marine	AMCHf
w:mark	FG@7i
w:market	LDY=P
w:marri	8;13o
w:marriage	?NDMd
w:mars	YF;@R
w:mart	XJ:9[
w:mastercard	f[6L6
w:match	NHE7b
w:mate	V<T:J
w:material	OJ:>]
w:maternity	;JQJ_
w:math	8IO;d
w:matrícula	gF?0H
w:matter	iL9?B
w:mattres	5JI;f
w:matur	MB[<L
w:maturity	<9jM;
w:maureen	=NXPM
w:max	<I>Ve
w:may	M>=]V
w:mayor	@MMXN
w:me	j>)LE
w:meal	[JN[<
w:mean	fScR%
w:meanwhile	6L?aS
w:measl	:G;_K
w:med	>GTCR
w:medical	(AOlP
w:mee	[J>X>
w:meer	>EWWF
w:meet	K=*Nb
w:melden	:JT_>
w:member	ZQP'O
w:membership	I5j/>
w:men	CGD<e
w:mend	6Fa:R
w:menu	1@.Qq
w:merchant	@I>>h
w:merci	]@/c5
w:meridian	^L^H<
w:merit	;F@?d
w:merry	9ICFf
w:messr	>OYNO
w:met	=<NNa
w:meter	HA9Gj
w:mi	M@K2[
w:mid	JOCIc
w:middle	BOKMa
w:midnight	Q?]/I
w:miete	aM7?H
w:might	bJA=J
w:mijn	FK@=h
w:milan	?NMk7
w:mile	1;b5R
w:mileage	FJCHa
w:milk	?;<Ej
w:mill	SDE:a
w:million	>OENf
w:mind	K>aNJ
w:mine	:LA_H
w:mini	BJCMe
w:minimum	GDoC?
w:minorée	bKFFC
w:minut	-A9Mn
w:minute	:L>T[
w:mir	dB:W4
w:mise	BD<<k
w:miss	l;3KF
w:mit	1GYTS
w:mm	BM@Df
w:mo	RK@IT
w:mobile	G3T5[
w:model	EOENb
w:module	<I=bE
w:moet	ZFVX1
w:moira	?@L>[
w:mois	8Ha[A
w:mon	P=FdC
w:monat	cJ?CA
w:monday	K</Tc
w:money	r:A/D
w:money's	?MMHd
w:moneylink	>HMNb
w:monitor	VLf<5
w:montant	:r>C6
w:montenegro	@IJIb
w:month	WafA-
w:month's	a:1:]
w:monthly	ZB]-A
w:mooring	]L>HI
w:more	9:[>^
w:morn	XA7@V
w:mortgage	R5U*O
w:most	6I;Xb
w:mot	-@p,H
w:mother	@KXI[
w:mother's	8LYCX
w:motion	=JAbI
w:motor	+CV?U
w:motorway	9]QHQ
w:move	(<QWa
w:moved	;<?Re
w:moving	=KaFJ
w:mph	KOHGa
w:mr	L88Na
w:mri	KODCf
w:mrs	E:@Id
w:ms	5=H?j
w:much	6HR^O
w:mulhearne	>D8El
w:multa	YJ>=S
w:mum	UD;;X
w:mump	CMAFe
w:museum	4GHCe
w:muss	a@[2:
w:must	]=fR-
w:mustermann	?IEGg
w:mutual	?LULV
w:mv	JNALa
w:my	X=E>W
w:möchten	JKV[6
w:möglich	5CJ_O
w:müll	aIJI@
w:müssen	S^GI;
w:n	g9IQ>
w:n'est	]ER>B
w:na	NAd<:
w:naar	1G:gN
w:nach	S?]U<
w:nacido	EM;Jg
w:nacimiento	FKEDc
w:name	<8NdN
w:named	XFR.S
w:namely	aNJIA
w:nationality	FJ@Gb
w:natural	=Mc=F
w:nature	AKDHc
w:nct	ENcH>
w:nd	BZ3^M
w:ne	"=mNJ
w:near	>K9Ta
w:nearly	BKaJH
w:need	T2Sc<
w:needn't	5I<@m
w:neft	=IGHg
w:neighbour	5K99r
w:neighbour's	EK1Co
w:net	U;4:T
w:nets	UH:?U
w:netto	gJBH9
w:neuer	EJHHa
w:neuter	EL@^G
w:never	YG=<Q
w:new	6UWAX
w:news	^JM@J
w:niet	#>fHW
w:night	D?CEb
w:nil	"EU;z
w:nine	>CAOd
w:no	A2KMc
w:nobody	NM6Ai
w:noch	Y=ZAF
w:nog	ADM6^
w:noise	AN8Ek
w:nominat	7HGHl
w:nominate	MNAc8
w:nomination	2H;fD
w:non	GB;8g
w:none	=@Y9Q
w:noon	==K]R
w:normal	L@R?a
w:normally	:K8;l
w:northbound	>JAEi
w:nos	;G5=k
w:not	S9aBM
w:nota	EM=Dg
w:note	=>I+h
w:noth	-1P7t
w:notic	=Fe<P
w:notice	>=aPL
w:notre	PF]=F
w:nous	N@PcA
w:nov	BKAIf
w:november	BMFHe
w:now	]5B5U
w:nr	1BW<Z
w:nudge	SOaG?
w:number	W<HUJ
w:nummer	AMEHc
w:nur	6?T._
w:nurs	^NQE>
w:nurse	:IEFc
w:nursery	VAd><
w:ny	bDLJC
w:nz	Cc<JH
w:nächste	6:S]E
w:nämlich	aL]K:
w:née	CIBEd
w:o	Y=IDS
w:o'clock	TA98Y
w:oa	BMJKc
w:oak	?HXHO
w:oakhanger	@N<Ci
w:oben	DKGDa
w:object	DN:dC
w:objection	#H3|3
w:oblig	TLK;T
w:obra	9MU?V
w:occupy	CNeG=
w:och	>GTCR
w:ochoa	ZL5GT
w:oct	FMDLd
w:oder	lC6H:
w:oduya	@M>aX
w:oe	DLIKa
w:off	KDX7V
w:offence	EH7@k
w:offer	0@.Pz
w:offert	VC17^
w:offerte	BI?Bc
w:office	T9:aN
w:officer	.IGa_
w:offre	9F9Bj
w:ogunleye	AF:=h
w:ohne	^>V0D
w:oil	LE8UW
w:ok	EL>Hc
w:old	34U1b
w:olmo	>LSDU
w:oluwaseun	FF?Bc
w:om	KEU1V
w:one	_?U>G
w:one's	3E7Vi
w:ones	LG;UV
w:onion	COGGa
w:online	Z9:ZF
w:only	?;WaK
w:ons	9G6]Y
w:onto	7JVK[
w:ontvangen	<D>?i
w:onward	TGBaB
w:op	F=W9Y
w:open	X:6OZ
w:openstaande	RIF?V
w:operation	Z>8MU
w:opt	9F8g>
w:optician	FNaFE
w:or	d?KV<
w:orchard	:JA=k
w:order	PO?8]
w:ordinarie	j@KI7
w:ordinary	2CO9f
w:oregon	AJBHa
w:organ	HJ@@e
w:original	*DBQj
w:originally	9KJJe
w:orla	aMQ>A
w:orlando	INXa8
w:ort	CJEHe
w:other	_?RL=
w:otherwise	aY_T%
w:ou	^H:^1
w:ought	@OOH_
w:our	Q?*1|
w:ours	REK:V
w:out	>OZQI
w:outage	DJ5>m
w:outstand	[@+NR
w:outward	BIF:f
w:overdraft	4CaDW
w:overdue	_H9/Q
w:overleaf	WK>?]
w:overmaken	aKG@B
w:overpaid	RK7CZ
w:overpayment	>a>3Z
w:overtime	2H:ad
w:owe	a>-1R
w:owed	W?03U
w:owes	)J7<s
w:owing	cB;X;
w:owner	W3RGL
w:p	A>AdQ
w:package	OCd;?
w:packet	QGC:c
w:paga	aD7[C
w:pagamento	AEDGa
w:pagar	jJ><:
w:pagará	XJ=>P
w:page	@=BZa
w:pago	e513H
w:paid	M<9/o
w:paiement	ZA>@N
w:paint	OF/Sa
w:painter	;G:Ta
w:pair	;F3<r
w:paket	@NFHa
w:pan	ZL?<Z
w:pancak	GMHBc
w:panel	=IN7b
w:panto	HG<8g
w:paper	I>]NI
w:par	3YEO_
w:para	S?8VP
w:parade	AJ<Ag
w:parasite	EIBEa
w:parcel	CB-Kh
w:parent	S<NNN
w:parish	aAG0O
w:park	G>BeK
w:parkeervergunn	HHeE8
w:part	a2:MM
w:parti	IFN7a
w:participat	DMBDc
w:participation	aHILA
w:partir	9a<WN
w:partner	NL=H^
w:party	K?FQW
w:parvenir	ZFLX<
w:pas	Q<a+J
w:pass	35x->
w:passenger	BNJEa
w:passport	<8AdU
w:password	?BT?S
w:past	Y@m32
w:path	:OB[[
w:patient	L@C,c
w:patio	;NA^S
w:paul	6F?Ej
w:paulo	;H;YU
w:pawn	aMBDF
w:pay	~?".B
w:payable	l74)I
w:payer	jU?*C
w:payez	^Z51H
w:paying	c=:EH
w:payment	mY"/I
w:paynow	cD:5H
w:payout	2HBIm
w:paypoint	iKDF9
w:payroll	:?8[e
w:pays	H:+.i
w:payslip	aE=KK
w:payé	6IFEl
w:peak	<F;Fk
w:penalti	aMA^5
w:penalty	WA/UM
w:pencill	=M@2u
w:pend	;GXA]
w:penhallow	DGAFa
w:penny	aKZH>
w:pension	AM<Xa
w:pensión	BJGKa
w:people	;BRXR
w:per	Ri72N
w:period	@B]?X
w:periode	EL8Gm
w:periodo	[B-7W
w:permanent	HM?Fe
w:permission	.GmO;
w:permit	AAxG/
w:permitt	;DK5h
w:person	ME@aJ
w:personal	;GAAe
w:personalauswei	ILaGA
w:pesa	SJD?W
w:pet	a<MCM
w:peter	@OXJN
w:pfizer	BDE@e
w:ph	AM>If
w:pharmacy	FFAGb
w:phil	4LIaY
w:phone	X:TND
w:phone's	YLa?A
w:photo	;<ZaD
w:photograph	1I7r;
w:physiotherapy	?KVHR
w:pick	0ZQQZ
w:piece	@KFLb
w:pink	aMFZ8
w:pipe	=K?Gi
w:pitch	HIkA=
w:pizza	?I@Hc
w:plac	<=@X]
w:place	T?YFI
w:plakette	>Lj@4
w:plan	WJoK0
w:plann	5ZGGa
w:plant	9E66n
w:plate	:@Y5Y
w:platinum	WE@LV
w:play	EBa5P
w:plaza	QC8:b
w:plazo	U=6^G
w:pleas	CM>Fj
w:please	g=Gc(
w:pleasure	>NGJd
w:pledge	k>6:=
w:pls	q:;Y#
w:plumber	FGB>a
w:plus	c3V?>
w:pm	9@AfS
w:pneumococcal	>HA]J
w:po	PAW8O
w:pocket	aNEIJ
w:point	":<Po
w:police	5NIZY
w:policy	'>pFB
w:poll	;F67o
w:pontoon	OJ?D]
w:pool	*@SPY
w:pop	aEJOA
w:por	^4=UH
w:port	:BB3f
w:portal	6E3eO
w:portfolio	@GDZR
w:portion	aH6;[
w:porto	^E7?L
w:portrait	@IC=h
w:portugal	NN>E^
w:pos	?M@Eh
w:position	<JWEX
w:possession	4DiA?
w:possible	]N@CL
w:post	B<8Zb
w:postal	<L_VH
w:poster	@HXaE
w:postmark	d>51N
w:pot	RE?=]
w:potato	SID<a
w:pound	VI;7T
w:pour	6GSbM
w:pouvez	8IZa4
w:power	=Zb0C
w:pp	@LNKc
w:pr	?LA:m
w:practice	U>Q7N
w:practis	EKbF?
w:praxi	CN??g
w:pre	2CRcM
w:prei	=G?9e
w:premier	dIIG>
w:premis	/Em:>
w:premium	^0D0P
w:prend	<Da>H
w:prepaid	N?YVJ
w:prepar	?D28r
w:prepare	BNFDb
w:prepayment	bJ;DN
w:prescription	BCY>S
w:present	POb,B
w:presentation	DNJd>
w:president	9I<<l
w:pressure	?K=Ag
w:prestaçõ	i?JJ8
w:previou	;D+C|
w:pric	%C.+~
w:price	6FL"j
w:primary	@NBCh
w:prime	LK=LY
w:primer	8LEDf
w:principal	SH0VV
w:print	D9O2a
w:printemp	AL?aM
w:prior	YK<EP
w:pris	IMGJa
w:private	9HYAM
w:prize	IC24m
w:pro	f:C8G
w:probation	EN:Hi
w:proceeding	fODD>
w:proces	]M>GJ
w:process	.C7@v
w:prochain	J94_I
w:produc	CLGMd
w:product	/Eg9B
w:professional	aK]C4
w:program	TKV?L
w:project	UB>BZ
w:promis	MAG._
w:promise	6Ji<G
w:promo	AL8Ik
w:promoción	5I4Dk
w:promotion	>H0Eo
w:prompt	;MFFh
w:promptly	:MYWO
w:proof	1GVm4
w:proper	@N[XD
w:property	T7UJJ
w:propos	BOLCb
w:protect	1Gh6B
w:protection	BEv;,
w:provid	JEN3a
w:provision	dLI;@
w:prélevé	7pBG1
w:prélevée	MgA=<
w:prélèvement	kT6@9
w:prélèveron	[UH?4
w:prévu	J?9YV
w:próxima	7BP9_
w:pub	AOHBf
w:public	TYD8Q
w:publish	;@<;m
w:publisher	<JABd
w:puede	VG9j(
w:pump	C<GM_
w:pumpkin	=N]IG
w:pune	KOFJa
w:pup	:J=<g
w:pupil	QL<=a
w:puppy	XJ;DU
w:purch	@MMNb
w:purchas	TBD:Y
w:purchase	LTD0[
w:purchaser	]H:AH
w:pursuant	UIaJ=
w:put	U3=^L
w:putt	[XLM>
w:période	@JUIR
w:póliza	6CM;a
w:q	OD96a
w:qty	>LGKd
w:qualify	UJ5?c
w:quarter	^<6-V
w:quarterly	<5VaP
w:quay	7I>Bg
w:que	_1GJJ
w:queda	CFDEb
w:question	3INQ_
w:questionnaire	9K:t.
w:questrade	BKILe
w:qui	:JaBX
w:quick	XJX[:
w:quid	jJ=2@
w:quimper	BJADe
w:quiz	;GDEf
w:quot	QL>?]
w:quotation	6F6;o
w:quote	X=-:d
w:r	XN=0Q
w:rabi	3?Mj?
w:race	TD73]
w:raffle	2I8Xd
w:rahul	IMJ?e
w:rail	BMLOa
w:railcard	DFfF=
w:rain	5G25u
w:rais	,B:Ws
w:raise	@MCHc
w:ramp	GNFLa
w:ran	7G/Bu
w:rata	UH=AU
w:rate	T;^1K
w:rather	[AdD9
w:rating	]L>JL
w:raty	iCEA7
w:ravi	MJA4]
w:rawcliffe	WK>@Z
w:ray	?HXAU
w:raymond	XES]>
w:rd	TT16T
w:re	U9+H]
w:reach	M9OPR
w:read	&:5[o
w:reader	6D[UJ
w:reader's	HKbIC
w:ready	AP"[a
w:real	YA;XD
w:reapply	BLn@1
w:reason	5KVaD
w:rebate	AE7;k
w:recall	?I9?i
w:receipt	L<6YX
w:receiv	?5*Fv
w:receive	B>_?T
w:reception	THD6^
w:recevoir	5JH[a
w:recevrez	?KGBe
w:recharge	^GdK3
w:rechnung	WE<@V
w:rechnungsbetrag	JDE?_
w:rechnungsdatum	9C@Bg
w:recibido	5E@Ei
w:recibirá	<MEDh
w:recibo	U+06a
w:reckon	FKK=_
w:recommandée	=Li98
w:reconfirm	ANa>K
w:record	E>KE_
w:recover	X]?M@
w:recovery	dL;?C
w:red	.B[WT
w:redeem	BBO3_
w:reduc	MGZ?L
w:reducción	eIDD<
w:reduziert	>L?Jd
w:ref	HCS?X
w:reference	JC8Qa
w:refill	;KN<^
w:refresh	<Hn:1
w:refresher	>EZ;X
w:refund	":30~
w:refundable	?OLGc
w:refus	Y9b;>
w:refuse	4L9jE
w:reg	QG<7d
w:regatta	NHA@[
w:register	83EfR
w:registration	h5T)=
w:registry	VG6^C
w:rego	C?e3J
w:regret	LAIa7
w:regular	TaB;C
w:rehearsal	KD5Ja
w:reimburse	RI1@a
w:reimbursement	7L?@k
w:reiseversicherung	>EW?P
w:reject	?NAf@
w:reken	KZ4:T
w:releas	L>%6h
w:release	OA2:_
w:relevé	3=;6p
w:remain	gUY%5
w:remainder	qHJ>1
w:remboursement	?C>Ah
w:remboursé	8K;>i
w:remettre	PM?FY
w:remind	TJo:.
w:reminder	2EGQd
w:remise	;KVa@
w:remit	lA**I
w:remitt	WD>=R
w:remov	<C_;Y
w:ren	<IVCP
w:rendez	KK:YP
w:rendre	OA4h4
w:renew	;G{+7
w:renewal	27m6F
w:renouvellement	?L=ZR
w:rent	iJID?
w:reopen	+D48w
w:rep	PLF^=
w:repaid	VH@EU
w:repair	/AI,h
w:repay	bI9<L
w:repayment	|-%/3
w:repeat	EFY@U
w:replac	,CT5f
w:replace	O@M5_
w:replacement	_BC7L
w:reply	4<"Z]
w:report	7=HZ]
w:request	P5"fY
w:requir	O3aJ?
w:require	jGV?1
w:requirement	;M@Fi
w:reserve	AH79m
w:residence	DHa?L
w:resident	0DO5a
w:residential	HODKa
w:respond	9G8<j
w:respondent	>NL_L
w:rest	s<>R1
w:restart	7JE?m
w:reste	bH;EK
w:restriction	AHX@P
w:result	L8H<b
w:resume	RIB@_
w:retail	BKDHf
w:retainer	LCC@Z
w:retest	CKPc<
w:retir	AI<Aj
w:retirement	>GFKf
w:return	):/p_
w:rev	=E@Cg
w:revenue	^B7:M
w:review	-6+Tr
w:revis	<JBGd
w:reward	HJEJa
w:reçu	-@:>r
w:reçue	9JX>U
w:riceverà	9A>aM
w:ridgefield	CKjG7
w:riding	QJ@?W
w:rien	2Ia@M
w:right	Y@TVA
w:rijbewij	EInA1
w:ring	YB,LX
w:rise	W;8Ba
w:river	:JZZH
w:riverside	?B?Ab
w:rm	FNI=f
w:road	@6QEZ
w:roast	?D4Al
w:roebuck	KNY]<
w:rois	FNJGa
w:roll	BF<]W
w:roman	7G=:l
w:rond	WB@AT
w:roof	D@IG_
w:room	B<NgD
w:rosslare	JNGCd
w:rota	3HLN^
w:rotaviru	@IBBf
w:round	R?-Kb
w:route	GK5Hk
w:router	MI@[J
w:rover	<FQ9a
w:row	SGK8S
w:rs	cQ":O
w:rsvp	7B5gD
w:rt	@IBFg
w:rue	aNGHC
w:rule	LLVa?
w:run	I0ScB
w:runn	HHP@X
w:runs	@I_:K
w:rupe	TM?HS
w:rush	[NH@K
w:règlement	lC7??
w:régler	rB/2:
w:régulariser	bMEI>
w:réparation	bLUL<
w:résilié	XC;@W
w:rückzahlung	6IJLi
w:s	M7WYG
w:sa	;JPGa
w:sacco	jF>E6
w:safe	R<P8R
w:safely	EK@Ed
w:safety	:Hj?9
w:said	aD4:X
w:sail	<>[WK
w:salari	DMENa
w:salary	3P(=r
w:saldo	XC5<U
w:sale	:@"2~
w:salt	;L=Z]
w:same	WA0D^
w:sampl	FI@=e
w:sample	?G;Xa
w:san	:IKaA
w:sans	Q?B[K
w:santé	MK3[V
w:sarà	4H;Cm
w:sat	?9CcK
w:saturday	X:3XO
w:sausag	ELHHb
w:save	,C.9y
w:saved	8[BHW
w:saver	6GcCG
w:saving	@aJ5X
w:saw	6KWCV
w:say	LWP_5
w:saying	4MEGn
w:says	]7IaC
w:scade	GKaBB
w:scadenza	X8b3=
w:scaffold	4F8:p
w:scan	/C)Yg
w:schedul	][-1D
w:schedule	S10^N
w:scheme	2@a6^
w:scholarship	SL?LQ
w:school	?9TXR
w:school's	YL;AU
w:schriftlich	:JOc9
w:schrijven	[_:BC
w:schwab	>NPPb
w:score	CL9[V
w:scout	GFL6a
w:scrap	TJ6BY
w:screen	7EWWQ
w:scrutineer	:L:i:
w:se	>YQCV
w:seal	2AWGV
w:search	?G:>g
w:season	F9[FQ
w:seat	o?5]9
w:seawell	AE@Fa
w:second	x6#"A
w:section	5F[VK
w:secur	RIV@L
w:secure	:JIFf
w:security	?GaRD
w:see	]:K0S
w:seed	FA=-p
w:seen	JD0Ch
w:segundo	dNIG@
w:seguro	IFJ4]
w:sein	h@S83
w:seine	HJaI@
w:seit	8D3=r
w:seizure	HO=Me
w:selbst	SE=]R
w:self	VC6=^
w:sell	5BX3^
w:seller	?F:;j
w:semester	OK?ZK
w:send	E9;cQ
w:sender	DK;TZ
w:senior	VCU9M
w:sense	HOYa<
w:sent	0<"Zt
w:sep	FNHNa
w:separate	;M[DW
w:separately	JNKEa
w:september	7JZPL
w:sera	CiM"M
w:serial	=F_@E
w:seront	RC7SP
w:serv	%AVaO
w:servic	+>TG]
w:service	=/WB]
w:será	6JR?Z
w:session	K9L[J
w:set	a58-W
w:sets	ANEEc
w:settl	F?,%t
w:settle	~=""3
w:settlement	i>,8A
w:setzen	aFKMB
w:seven	VCE9X
w:sewer	UGT;N
w:sex	GMAJc
w:sg	JO@Ld
w:sgd	dJ8@C
w:shall	SMS>M
w:shar	O6-cR
w:share	Z=C/R
w:sharma	FMI>f
w:sharp	FL??b
w:she'd	WOY?C
w:shed	/KeHR
w:sheet	:I8gP
w:shelf	4HGdJ
w:shelv	6I9Ck
w:shift	JGJ:]
w:ship	N93=a
w:shipper	aK@:K
w:sho	GKGGa
w:shoe	9DB]U
w:shop	O8Z6P
w:shopp	NKU;R
w:short	-HNX_
w:should	N?DUT
w:shout	=HJaK
w:show	N@6>j
w:shown	H=-6s
w:showroom	GO:Lh
w:shut	P:TAQ
w:si	MSWe0
w:sich	6>]VN
w:sick	9LZN_
w:siddiqui	FOGKb
w:side	FF03l
w:sie	SATa9
w:sig	=KDGh
w:sign	?<IjM
w:signature	/3>[d
w:signé	?LBaM
w:silver	0FZ9T
w:sim	9KOAZ
w:simply	FO?Y^
w:sin	^D=;I
w:since	*?LAm
w:sind	^H4UG
w:sing	;JD?f
w:singapore	.F2_Q
w:singer	aMHEF
w:single	FPB9]
w:sink	@H_LF
w:sister	:D8@k
w:sit	nF./L
w:site	>Cc3H
w:sits	VIB5[
w:situation	aODJB
w:six	=9DdP
w:sixty	6IKIc
w:skip	G@Z1[
w:skonto	qKBG/
w:slat	BN?Ld
w:slip	SBXj*
w:slipp	aLAMD
w:slot	7D-Wf
w:small	QE1?d
w:smt	KO?Md
w:snow	NN>D^
w:snowdrop	=NEIg
w:so	[?KPG
w:social	OA=B^
w:society	aI?AM
w:sofa	JE3U[
w:sofern	QLV?N
w:soin	GJFGa
w:soit	qE.O.
w:solar	>K:Ig
w:sold	;B#Lu
w:solde	QI@EW
w:solemniz	FNDIa
w:solicitor	^A/5X
w:solicitor's	cLGG@
w:solo	BI=La
w:solution	EO<Lf
w:some	8G8Jp
w:somebody	IM<V[
w:someone	:IVYP
w:someth	2GWRX
w:somit	MHdA>
w:somme	X^3/J
w:son	7Dd9O
w:sonntag	=J;[Q
w:sont	DJ@?d
w:soon	6GG=a
w:sooner	0JXN[
w:sorry	XBE-W
w:sort	aFL,P
w:souhaitez	4Lo92
w:soup	?JB^H
w:sous	ZMZI<
w:souscrit	DLAGd
w:south	YJA?T
w:space	:KOYQ
w:spare	3FSE^
w:speak	ML]>L
w:special	AH1>p
w:speed	HJ0Bm
w:spell	<H<Z^
w:spend	&?gHP
w:spent	M?b4A
w:splash	=L>@h
w:split	cMLN=
w:sponsor	FG;Ya
w:spot	ZLZ=G
w:spouse	EKFEb
w:spread	_<?FO
w:spring	S:5,c
w:spätesten	Q;[DJ
w:sq	@I@aJ
w:squar	KHB?^
w:square	UF=>T
w:sr	UK7@[
w:sri	AMDKa
w:st	RN;LS
w:staat	9C58r
w:staff	H88Dh
w:stage	fJ@D<
w:stair	=L7aQ
w:stairlift	>JUET
w:stall	;GR<a
w:stamp	P:PBR
w:stand	[3RGJ
w:standard	4Dd6K
w:star	>JHId
w:start	R>4Ib
w:stat	8M[aE
w:state	;BU8a
w:statement	2B,R~
w:station	8F@Sd
w:statt	8G>>l
w:statu	.<b1V
w:stay	N;Z7O
w:steigt	>G<Ai
w:step	TG7ZJ
w:sticker	6?l1H
w:still	a>OGF
w:stitch	:E;;l
w:stock	2D05w
w:stood	@M@^U
w:stop	JIkY1
w:stopp	,8P_a
w:storage	E<lQ4
w:storey	LN@La
w:storniert	8GACh
w:straight	RI98a
w:straße	bC=:H
w:street	"@BLo
w:strictly	dNJI<
w:strike	3B1Aw
w:string	6GaBM
w:strom	5H<@l
w:struck	PJE@V
w:stub	aKMU<
w:student	;8NFb
w:studio	PE[/J
w:study	GNgE9
w:su	<EiQA
w:sua	<FG>c
w:subject	IJI=a
w:submission	?J:j6
w:submit	9J<cO
w:submitt	;D3aU
w:subs	^DZ7D
w:subscription	>Vx.4
w:subsidiary	ANG?c
w:subsidy	4HCaf
w:such	AH.<s
w:suffer	OOAMa
w:suit	iGEM8
w:suite	7J>Fn
w:sul	:E?Gh
w:sum	|T""5
w:summary	5@7Fq
w:summe	X>@9Q
w:summer	I;2bW
w:summon	UL9ZJ
w:sums	FH?]O
w:sun	0@+^U
w:sunday	W8"PX
w:sunset	AGBNe
w:suo	:IL?_
w:supper	4C7Ol
w:suppli	=GdBH
w:supplier	II<9b
w:supply	>G76u
w:support	G@a8K
w:sur	Od7a7
w:surcharge	cF:=D
w:sure	nU@22
w:surgery	UD;,d
w:surplu	NI;B[
w:survey	<H5c[
w:surveyor	IJ=Gb
w:surybk	8MEJh
w:suspend	^GB>K
w:suspendu	^LE9I
w:swap	@@RWR
w:sweep	:LGAi
w:sweet	?IJBb
w:swim	CMR<W
w:swimm	<IJ>b
w:switch	%<aUP
w:syndicate	F@F@_
w:system	UE<UM
w:séjour	@F[@N
w:t	;8U2[
w:tab	[H:=M
w:table	GD6WX
w:tablet	5@TaG
w:tabs	UH]=C
w:tag	.]c>D
w:tagen	YK>DQ
w:take	]Z?FG
w:taken	IZ3C]
w:taking	n41W8
w:talk	FE]7S
w:tan	@CDBa
w:tank	V@ad2
w:tanvi	4]YEF
w:tap	XF@=V
w:tard	V=JMK
w:tarde	WLaD;
w:target	ELHIa
w:tarif	9FWF^
w:tariff	7Ad:G
w:tarjeta	R?jA.
w:tarn	6J=aL
w:tast	6D<?n
w:taste	=NABh
w:tax	a<I9T
w:taxe	HJD?_
w:taxed	QN8Fc
w:taxi	KEY9R
w:taxpayer	CLACd
w:tb	<JaGZ
w:te	^65AR
w:tea	K=0Q^
w:teacher	1GHbL
w:team	R=B]L
w:tear	9MA^a
w:technician	=F:?h
w:technique	<I_=K
w:teilbetrag	N:BDU
w:telephone	E=7;e
w:television	^IaL9
w:tell	"C[q?
w:telly	@NJLb
w:temporary	2Hd8J
w:ten	G7WMS
w:tenancy	9=k7C
w:tenant	B9E_S
w:tenant's	>GZ=S
w:tenth	gJ:<@
w:term	O=dCG
w:terme	FIjD6
w:termin	Y:2/W
w:termina	LCT:Q
w:terminal	[KPa7
w:terminant	=_>FK
w:terminat	.<o3<
w:terminate	.@cRF
w:termination	QM=Ia
w:termine	>?X?P
w:terminer	hDFC7
w:terrace	9I8VX
w:terug	4H=aZ
w:teruggaaf	;LMOe
w:test	"=MRc
w:tetanu	FHS?Z
w:text	&ZWaI
w:than	W?RV>
w:thank	B=/1u
w:that	RClF<
w:that's	m6QC5
w:theatre	5DZ>R
w:their	Q=2SY
w:them	Q=JUM
w:then	^<dJ6
w:there'll	9LZBU
w:there's	@9CKe
w:therefore	a@J@M
w:therm	CJCGe
w:these	S9Z=F
w:they	:S]X@
w:they'll	2E[a=
w:they're	^EQU;
w:thing	BHRaB
w:think	+GHt<
w:third	q@+Q6
w:those	pAKM2
w:thousand	3LPG_
w:three	X8A5Z
w:through	C:^-X
w:throw	7J>>m
w:thru	25^1R
w:thu	7F>hG
w:thur	JB40f
w:thursday	[;FOI
w:tick	VL;c;
w:ticket	:;TI[
w:tidy	QL=WO
w:tie	;G?[U
w:tiene	LES:Q
w:tier	=GJ=_
w:tijd	=Jd@@
w:til	9IaOQ
w:tile	6MYXM
w:till	G8ZPL
w:time	a@KAK
w:timer	>IEHa
w:timesheet	;GA_P
w:timetable	3A1:t
w:tin	gJAT6
w:tine	JMFIa
w:titl	CMBCd
w:title	GF3ZT
w:titre	=HT=V
w:to	S>OYP
w:tod	FO>Mf
w:today	??O.g
w:together	L_a6A
w:token	aKXI=
w:told	9B5@v
w:toll	4[LSY
w:tomorrow	RE<;^
w:too	JB?aP
w:took	I=U5V
w:top	W]I(I
w:topical	EIBEa
w:topp	5F@Il
w:tot	:3JEa
w:total	U3?4a
w:touch	2NL;b
w:tour	IF43k
w:tourist	ML_I=
w:tournoi	AF;=g
w:tout	4F7aP
w:toute	<IC4e
w:toward	X=M]A
w:towel	BNH>b
w:town	J@/9k
w:toy	TK=VK
w:track	=L8Cm
w:tractor	^E;JL
w:trade	<C^6O
w:trademark	@MRJS
w:train	,=U(d
w:tram	8ILF^
w:tranche	eG9I?
w:transaction	GB69i
w:transfer	Y:M,U
w:transferr	BF?Cf
w:transport	RZ@BN
w:travaux	EMDEa
w:travel	4;aYM
w:travell	RH;:f
w:treasurer	g?G-D
w:treat	<C=Qd
w:treatment	1EVaK
w:tree	8E?YZ
w:trial	EXW6N
w:tribunal	@LA;g
w:tried	?MKMe
w:trimestre	S@?CT
w:trip	K>a>L
w:trout	LLC>_
w:truck	@EM8a
w:trust	IA[0Q
w:truste	RK?[F
w:try	^967P
w:tt	O=e:6
w:tu	BEw8)
w:tue	6B8aN
w:tues	cD6[?
w:tuesday	F:=aR
w:tuition	cH?;H
w:tun	?]CTH
w:tuned	6KILk
w:tuo	=GV;S
w:turn	T:S+U
w:turnhalle	?I<WS
w:tussen	7D;aU
w:tv	<GC?e
w:twee	YL?KR
w:twelfth	T]ZB6
w:twelve	4ER9a
w:twenty	IJT:V
w:twice	3J_@X
w:two	=GWWO
w:txt	_MI;I
w:type	3>7?s
w:typed	DLD@f
w:u	X1HGN
w:uhr	E<#Me
w:uitbetal	7A<El
w:uiterlijk	c3CV6
w:uiterste	U;<AP
w:um	U@PLJ
w:umlage	dMNN<
w:un	3Z]3L
w:una	;L]<S
w:uncle	8J<[Y
w:und	]7L(Q
w:under	N:Y&R
w:undertaker	RO>FY
w:une	;L7Ya
w:unfit	NOANa
w:unit	?8gAJ
w:university	NBaBF
w:unles	qU~""
w:unpaid	jR(4B
w:uns	J7R^B
w:unser	EIX=S
w:unsere	>Y;D_
w:unserer	:L^JI
w:unten	]NMV>
w:unter	QMFZ?
w:unterricht	^D@BG
w:until	C7aHR
w:unus	9IaZP
w:updat	1@X>Z
w:update	D@BVY
w:upgrade	@J9Ag
w:upi	88Z<[
w:upkeep	NH69a
w:upload	,K2v@
w:upon	eFb;3
w:upper	@F@Ab
w:upstair	7J8:q
w:upto	^Ac94
w:ur	B;iDC
w:us	P<PWJ
w:usage	@J9Cf
w:usd	TCK:S
w:use	M6^FG
w:used	2:g"Y
w:user	AJ:=i
w:usted	Z@I3P
w:usual	[6O8L
w:usually	CME?a
w:utbetalinger	5EGDi
w:utbetalningsplan	3IJIj
w:utc	;GM?^
w:utrecht	AE=@d
w:uur	0G<ZV
w:uw	8JgKF
w:v	M>AL[
w:va	7DHYS
w:vacacion	9K:9i
w:vacat	.Hk8B
w:vacate	BNdM8
w:vaccination	1>QaH
w:vaccine	8G<Cl
w:vaisselle	CII=_
w:valable	6@W6Y
w:vale	JG@UR
w:valentine's	BJCBa
w:valid	(:g6O
w:validity	36oC4
w:validité	>Hf=<
w:valley	7H3?n
w:valuation	4D9_V
w:value	0;9Zh
w:van's	>MaHK
w:vanish	B=m74
w:variable	:MiL<
w:varifocal	>MF_H
w:vashti	fEHI:
w:vat	KG>@d
w:vehicle	L:aHB
w:vence	VEl;-
w:vencimiento	a=a:5
w:vente	CMAFd
w:vereinsheim	aJJIC
w:verfällt	;Fh8=
w:verifi	HM@Ha
w:verification	CM<Dm
w:verlengd	CL]=J
w:verliert	HJaI@
w:verloopt	9A^:J
w:verlängert	6F_2Q
w:vers	6D=V]
w:versare	iIBG8
w:versement	L;<6a
w:verser	qJ=E1
w:versicherungsbeiträge	aIJJ=
w:versicherungsschutz	X?MAS
w:version	;ECCd
w:versé	3B<@p
w:vertrag	3?Z5Q
w:vertragsende	;B^=F
w:very	Q:3c>
w:verzoeken	cKKE=
w:vest	;M<Mi
w:vet	=INHa
w:vi	<F7<q
w:via	]F7@[
w:view	AD@5i
w:vigor	;EH<a
w:villa	AMHJa
w:village	7G]QL
w:virement	2>8:r
w:visa	;WJ/_
w:visit	2<INe
w:visita	8J0aN
w:visitor's	aK8DJ
w:vivienda	;K]JN
w:vj	BM?Ff
w:vk	8MEJh
w:void	-=dKS
w:volgende	3E9g=
w:vollständig	EMBCb
w:vom	0D=Ds
w:von	ST<AV
w:voor	AX<aI
w:vor	PA38d
w:voraussichtlich	7G_CN
w:vorauszahlungen	oHIA2
w:vos	S8-WP
w:vote	9F:mI
w:voting	XFD;W
w:votre	GOhD?
w:voucher	-C?Jn
w:vous	SFVY;
w:voyage	>LVHX
w:válida	4?a9M
w:vóór	B1Vh3
w:w	D9RcE
w:wage	]2-HR
w:wait	V@PBO
w:walk	/FcaF
w:wallet	aBH>R
w:want	o>:S:
w:war	FW:BZ
w:ward	7E7<u
w:warden	HMeH;
w:warehouse	ANFFe
w:warm	HLCd>
w:warn	IOGKa
w:warranty	67s);
w:was	&B<;~
w:wash	:FN9e
w:washington	0IhH>
w:wasn't	:NBFm
w:wasser	aDB?D
w:waste	J;W:X
w:watch	9CN7a
w:water	TOO'S
w:wattle	EJ=@g
w:wave	BMcCC
w:way	@Y>Hb
w:wdl	FKHKb
w:we	PK?Aa
w:we'd	fDKBA
w:we'll	Ti,NH
w:we're	bF=MI
w:we've	E9EP_
w:weather	2?M6f
w:web	CMFAc
w:website	PLgC4
w:wed	T?>j3
w:wedd	MB;J_
w:wednesday	LB2UY
w:weds	SG>aA
w:weekend	2D+1}
w:weekly	1Fa>V
w:wegen	=H>Bf
w:weight	9GB@l
w:weir	DMCHa
w:welcome	=@"Wp
w:well	9YK1^
w:wenn	lCV6*
w:went	4@6=t
w:wer	LF9_H
w:werden	9E8Xc
w:were	4F11~
w:wet	>LF;d
w:weten	;J@f=
w:what	MfFS@
w:what's	[LXR7
w:whatever	7Iaf.
w:wheelchair	aI9I[
w:when	pCR.:
w:whenever	VJ89a
w:where	:M]UH
w:whereof	=LDAf
w:whether	IK*kK
w:which	[JS[9
w:whichever	/DP4f
w:while	GGG5d
w:white	8G?Y]
w:whitlock	<D@Hj
w:whole	bFJ2L
w:whose	pK9>2
w:why	8LBUa
w:widerspruch	EM?b=
w:wie	MTM3S
w:wieder	a>8@R
w:wife	LM?=a
w:wij	U[%VH
w:wildlife	BM:l5
w:will	DYY@Q
w:win	8H8Ap
w:wind	;FY?O
w:window	a>D)S
w:windscreen	NEi7:
w:winner	7JBEk
w:winter	U?@1Y
w:wiped	,Fc5P
w:wir	M[E?Q
w:wird	3a5Ea
w:wish	KHTa=
w:withdraw	@AWa@
w:withdrawal	^?<CK
w:withdrawn	J=W;T
w:withheld	bDFGB
w:withhold	FLX9a
w:within	I=&Za
w:without	V9B_I
w:witnes	4K?Z]
w:woche	aL@>C
w:wochen	fFa:1
w:wohnung	4JWBV
w:won	=MBGi
w:won't	@-e2U
w:wordt	Q;U/R
w:work	&BV/i
w:worker	;KUEX
w:workshop	WI=@a
w:world	>LLUT
w:worm	BE=ZS
w:worth	IDY5U
w:would	k?BED
w:wren	II>?d
w:writ	+IPaJ
w:write	"BWbP
w:written	?@KaT
w:wrong	-K8jR
w:wrote	/DJ;l
w:wurde	DA/8q
w:wurden	@LGCf
w:wypłaty	6EFDj
w:x	0=K>k
w:xx	NUB<V
w:y	E8BS[
w:ya	4I?Ck
w:yard	BHJ=a
w:year	IBk?B
w:year's	L;RPQ
w:yearly	W=OOJ
w:yellow	<KMh8
w:yet	jIZN2
w:yo	P@K<W
w:york	^BE9T
w:you	D?fJS
w:you'll	/;kC[
w:you're	O7Z[>
w:your	FGxD=
w:yourself	[G9Z<
w:yr	YLaR1
w:z	YGC?N
w:za	;G9aJ
w:zahlbar	g9%)H
w:zahlen	X?20]
w:zahlung	cC-8L
w:zahlungsziel	j=BB7
w:zapato	@OGb?
w:zaterdag	CID>f
w:zazzl	@K?Hg
w:zeitraum	MF2Db
w:zero	bCS<@
w:ziehen	Rg=@6
w:zijn	X?Ka=
w:zinsen	;NA@i
w:zone	@Ea4T
w:zu	a?%0U
w:zum	J@JTS
w:zur	5>2Sh
w:zurück	0H9m@
w:zusätzliche	CLMOa
w:zwei	c=5+S
w:zwischen	=LAIe
w:zł	f422B
w:{x}	?B?D~
w:¤	vX60H
w:ª	UE;9Z
w:º	IMCb?
w:à	b<RW8
w:änderung	?MIMe
w:è	PGO8U
w:échéance	V4N7P
w:établie	DI?Fd
w:était	5K8El
w:été	.8/:~
w:être	RL?BV
w:über	/CF?o
w:überweisen	a<5*U
w:überweisung	R>3-]
w:überwiesen	<:BKp
w:⏎	]:N/R`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05575,
  lines: `!	+<LQvF
! !	QCTMc"
! .	VOU>?J
! a	A:a:QU
! deinen	E@ITJY
! if	>MB>;f
! it's	KU_BA7
! our	@?DCcA
! thank	aJ?JGC
! the	^CMXA=
! to	gL>;9B
! tu	ZMB8<X
! valid	G<_=U;
! we	RQ/.WX
! we'll	9>B]PU
! your	SWGa60
! ¤	Y-TTO,
! ⏎	2KZCo<
%	D@C.~(
% .	?m<EW5
% and	Xg:?>9
% appli	HaEDBE
% apr	8=E?^W
% auf	@/:?l9
% fixed	@PEDJa
% from	C@^FKR
% is	TPYBH@
% less	@?EBe@
% of	aKSY=/
% off	.160~#
% on	P9<>aM
% p	Nl<9=.
% penalty	lIB;GC
% per	_LP@><
% skonto	bE@B?G
% to	>=BF]Y
% ¤	FNG>6i
% ⏎	GWFP[:
. %	IKQ<YL
. .	[N0CFX
. :	=LG@Db
. ab	5MOUAZ
. add	aEHFHA
. after	TaT=E6
. all	>9Qaa=
. allow	CKaCGB
. am	K_7;EN
. an	<PRQ<Y
. and	=UAQ^@
. any	UM1N7X
. anyth	<cLHJJ
. april	FA[/5X
. as	gWF<P5
. ask	aDG?YF
. auf	XD69?^
. august	S8>XAX
. auto	BkI:B8
. b	SFZ=ES
. balance	7XAhF:
. because	U;>_GT
. before	MD?FYT
. bei	XAE<GZ
. bis	fI:MA2
. bitte	G:"Oaa
. book	AY=<aQ
. box	P;SMJX
. brandt	GXL=?P
. bring	V*PR6]
. by	[N/T5Q
. c	NOY?JH
. call	:g84XJ
. can	^H1;>Z
. card	=<?YXM
. cash	d<<7Z8
. castellano	HaQDG@
. check	U8QJ>S
. choose	BgF@<>
. clos	NDRaF:
. collect	<?M[DY
. come	A-LV.k
. could	s3497G
. customer	ZF>:Ia
. cut	dDEB@@
. daarna	J^W?D7
. damit	CaBXF<
. danach	acC1M*
. das	BWKX;I
. date	W=OJHU
. de	ACKZ7Z
. deadline	RD?QTB
. december	[=V>S;
. der	L3MQ?b
. deshkar	R;a<I<
. dezember	QIc5G>
. dial	>Oa77S
. die	5SXaM&
. diese	PURFG@
. dlamini	R@KYMK
. do	.aAPc4
. don't	-WaT3U
. du	;_a8@;
. due	ZC@W?8
. e	cX=6AE
. eine	>b?VJ:
. either	8VJIH]
. el	ZF0Z6M
. ends	BBHDf:
. enjoy	>?>aLX
. er	?NC@G^
. es	=P<cE:
. f	KaB?H>
. februar	HCX<]H
. fee	H<CaFW
. fees	R=C^H=
. ferrante	OWR;GJ
. fill	Q?>DFb
. free	=6;^RS
. from	OY5B0_
. für	S^MAJ:
. get	UH:;TW
. give	5SAg94
. god	>ACEdD
. good	>?IaR@
. gracia	M<B_C?
. half	mN97F2
. hand	RW:@HU
. happy	;HaJ;S
. have	SM<B>a
. he	O:XKVJ
. he'll	;>CYFa
. her	WC?HK[
. here's	==T[T>
. het	TYH;DL
. his	3X=N@e
. i	MN6Wa>
. i'd	fH>A>?
. i'll	I<^9=X
. i'm	JHi89.
. i've	=QK[7S
. ich	SDZIJ=
. if	Hf4G?S
. ihr	DZEPV<
. ihre	LFR^D1
. il	LMMG;Z
. in	XIWWE7
. interest	XMQ6AM
. iqbal	BaJSK=
. is	d=S@D;
. it	?aH8%d
. it'll	0R_T3L
. it's	]O7@?[
. jan	NF?YO?
. januar	J3COaW
. je	DETe8,
. juli	?]O;IO
. juni	aTB?T<
. just	GHC>Na
. keep	:=/^_Q
. kindly	hS71=:
. kowalchuk	PMRXJ2
. kowalczyk	QQW8AN
. kulkarni	@GXONX
. la	8QC_6V
. last	g<7BPE
. le	T2MR>a
. leave	I9Y:<a
. les	:O=YHX
. let	8FF0Ph
. lindqvist	XK@XE<
. look	SJ_9I;
. m	R<QLEY
. mahnung	g@B6DB
. mai	2>8Q[]
. mail	c[<8D:
. make	h^6?:1
. many	K[IDU<
. maureen	:VaXD<
. med	]YBHE>
. member	XUG=GL
. merci	V>;a@5
. merry	CH<gD@
. miss	PYNM;F
. mr	U@AAI^
. mrs	a:aN=7
. mulhearne	OUTLB8
. my	Be79UF
. new	CK7d[,
. next	H:/k:C
. no	7E&mMY
. nobody	;UX^@=
. non	3I9g@:
. not	KRX4RH
. noth	*G[aGE
. nous	XT<9ET
. november	PFWSP>
. number	aKO=C=
. ochoa	]:A?C]
. of	T<KMCY
. og	O=a5GS
. on	DjA:ND
. once	G[?XD=
. one	=.8HiR
. only	<>[AUX
. op	=aAUDL
. or	]FB=SB
. order	@b98a4
. osei	MWZ=G8
. otherwise	h:=AFJ
. our	W@-^[7
. p	LaR6FN
. paid	CY<YBM
. para	;dCDH?
. park	@TFIBa
. passé	S]H@F?
. pay	l-.%f'
. pensez	DaGAG?
. per	[MX<B6
. pick	=aVBN@
. please	FP0NLa
. pls	aR>KC>
. pour	@aC:QN
. pric	A<IFQZ
. pringle	QDCU]9
. pued	<PGMDW
. r	c9S7?P
. rate	eE;DFG
. receiv	=DTUEX
. register	H@MFMa
. renew	2wA/>-
. rent	FaF7GX
. reply	:KC:_[
. return	V:;<@i
. ring	GXL4QR
. rs	gQ4O>/
. s	RTQUG<
. same	Q@R5D]
. sans	gT7*K7
. security	<I:[]<
. see	60:fSR
. send	G6<>bW
. september	aBF8BT
. shall	6QbQH<
. she	<Z?XHS
. she's	VA@[DB
. shop	?SABLa
. should	acC:@-
. show	ZbA8J7
. si	K];5;U
. sie	</Ua8Y
. since	<JO]FO
. so	c31KHa
. somebody	?EEZFW
. sorry	8:]X5[
. spend	@FTB]B
. start	L>A]BN
. stay	>fABE=
. stock	R<SFRR
. sunday	?YE?WN
. ta	PW@WA:
. take	RERS@P
. tax	;Y^?KG
. tell	.N3VM_
. text	Ea<>a<
. thank	E(@^I^
. that	@cLG[)
. that's	TB<[TI
. the	PSRU@C
. then	@bJ@GM
. there	UP>LQP
. there's	+SX]=J
. they	SKPT0R
. they're	[WDD>B
. thoma	>DHYLU
. those	c];;?3
. threlkeld	BP>^Y>
. ticket	KD>Z@W
. to	YL'7aN
. total	S@UQG:
. travel	G]IJR?
. treasurer	]M:W;7
. u	H40f?T
. under	[IMPB;
. unit	?eGBA?
. unles	aS=?FA
. unpaid	kF;;C9
. until	XPD<^;
. up	ZSKDK>
. update	Q@C>_F
. use	Ki.,AB
. uw	W;>UJW
. v	:<>aAU
. van	=V^2DE
. vat	HC:OUZ
. verhoeven	PD[@GB
. visit	@a@T?A
. vom	Q=>^B?
. votre	AP8V?X
. vous	@XQX=2
. vroom	]TF@E?
. we	aKPN0B
. we'd	VV:9;W
. we'll	;#bZGa
. we're	C8TS/a
. we've	[<8eR6
. wear	U7BB8b
. well	4MgH=E
. wenn	aQ;<C;
. wer	aAA;HR
. wij	VBV->Z
. will	W<^DDA
. wilt	;XC?A[
. wir	R;YMQ'
. with	dBFBGB
. without	Cc>;@R
. worth	FYIGW<
. would	gR:;B9
. xx	8AC_^>
. you	A=J^&i
. you'll	*>eb3E
. you're	A_JR=K
. your	9WTc?:
. ¤	c3OZK,
. ⏎	aCR>C_
:	RRDP7]
: %	G6=9gN
: .	K*U3Oj
: :	7;,I8t
: a	GF>FIe
: all	>CXRCZ
: am	I>0W?a
: and	?=[EGW
: annual	:EEaMZ
: approv	DSa>=B
: apr	H?E]KX
: april	=F[N7[
: at	>DIDJd
: august	4O?:Kh
: bank	FYaHM@
: between	@HODJ_
: bill	^SDOI@
: bis	S[AH=J
: biscuit	]ZF?J:
: c	HSF7M^
: cancell	=<ChF>
: car	@KHYIS
: check	KAYWL@
: chf	LXUDB?
: d	?^7a@@
: date	:]HSIP
: days	dWK5:7
: de	g9>MA8
: dear	?V?aG=
: dec	^:Q@:O
: december	M@Z>RH
: del	JAaP@4
: dr	39QJEf
: e	EGH@Mb
: er	:hF?J<
: es	RE=;L_
: eur	T0QGCa
: euro	^YD9:7
: expiry	M^NNO@
: f	@CLZMU
: familie	@aPRC;
: feb	a@2<VW
: february	V9a>@R
: first	A>JZCX
: flat	:ZV?JP
: free	B8B@bO
: from	7bF8EW
: full	MW<AFV
: février	IJ?[CM
: gb	?ZBYH?
: h	H;OWFY
: half	aGEIKG
: hi	OJMY7K
: honda	Y@I@MX
: hr	B@VFI^
: hrs	7OITF[
: if	LBH_H@
: invoice	RFDZF=
: it	:C^EZJ
: j	IaEN>I
: jan	Z[RBK4
: januari	R7KO[5
: january	CJLK5e
: jun	HLI?M]
: june	6a>NEU
: kitchen	IYZBC@
: ksh	XXAUE6
: kwh	aEEUM8
: l	^G@?FQ
: m	I_7J@K
: mar	9FFLaT
: march	@J-L&l
: mateo	=[KYLO
: may	UF7@=b
: miss	RY>DJT
: mme	O_D;F>
: month	=TIAJ[
: mr	HLHS3Y
: mrs	R>G]RJ
: ms	XV<9ER
: mulhearne	Y=UCIS
: must	YWNGI?
: nil	4UTc>=
: no	BQV<=Y
: none	13<]Oa
: not	dQI=KA
: noth	XD=[D?
: nov	:@L[KY
: november	;_LYH=
: oct	aX;LD7
: october	B4SFHh
: off	FaJ=DJ
: on	_K>1AV
: one	DXIKa?
: p	;MR=C^
: paid	=F@]LR
: passport	BJG?Mb
: payment	l@=3DH
: payroll	CRVSM=
: personal	XXBOM@
: please	O@H]IT
: pm	IP7a.M
: r	OKRW5D
: re	@;QjH:
: receipt	@HI_OP
: refund	>E^@MS
: remedio	:RBSEV
: rent	YHB[K=
: rosalind	@a]@J9
: rs	VPaL<6
: s	ST/H>Y
: saturday	Z;@a<<
: see	ZW:TF<
: september	;a=DHV
: shri	V>GVOR
: sipho	[=HFLT
: statement	7JFYMa
: t	EaTMC?
: tan	YNP?KO
: ten	FG@d?E
: th	UXCYG4
: the	h[@::B
: tidwell	aHXCL;
: tuesday	V=EE<a
: uhr	W>45:c
: visa	XEGUJ?
: votre	AB=<^X
: wash	K[EYD5
: we	2YRMSQ
: with	J@D@Ea
: x	a6?4AZ
: year	EbC<FJ
: you	BJ@WYS
: your	7jBVI@
: ¤	_G^["-
: ⏎	>LJP+h
;	Z_@P*E
; after	O^SBE9
; from	ZZF@FB
; if	PdFEJ6
; it	=@f=BO
; march	XXQ:IF
; otherwise	^UBID:
; the	M_FX;%
; you	HFU^D6
?	iA%1iL
? ask	RJE[G@
? call	M6ULHX
? cancel	Z[A<9<
? dann	BS@a?@
? i've	aIHDIF
? if	^WHDH=
? just	H[M<UE
? let	7bBDET
? no	=W>_]5
? reply	XJ@ZJ:
? ring	UaDDD>
? switch	QYE>@R
? tell	M<EGBd
? thank	fIH<DB
? the	^KA;QO
? then	R<DaBO
? we	_5D<a@
? we'll	XYG=L?
? we've	5_:@PU
? yes	9XFEXL
? you	WP@QDL
? your	DeIJA?
? ⏎	D267}J
a	<R?KbU
a %	dCB<X;
a .	Gj:J1E
a :	T@CCE]
a balance	bMAIMB
a battery	@XIKY>
a bill	,/UNYb
a bit	EQV:A[
a blue	<aAXJ@
a book	=PDaY;
a brandt	cIDEKH
a c	KBYY5L
a call	[a<;;5
a car	YVX8C8
a card	c?8/;a
a case	;<AAh=
a certificate	FBIGIa
a chara	NdL>B0
a charge	]KA>DR
a check	GGd5IH
a cheque	UDl(8*
a claim	;d9R<E
a close	LdEJE:
a collection	fHCDL?
a computer	AYJ^J;
a copy	EGZ;@Y
a courtesy	9M?WXR
a credit	4VaX?0
a current	@eKFI<
a day	NTY,NK
a debt	gBEAJ<
a deposit	a9?@RN
a different	FS<[EQ
a direct	NF=]G6
a doctor	>P[JKO
a fee	Ca?=NU
a few	UI;PLT
a fine	ZIF=WH
a finger	a8C^G:
a fixed	XXJFL@
a flight	?DDCaY
a form	?OZGKR
a fortnight	YT3Q9J
a free	JP8L_4
a fresh	:d:JCR
a friend	7F>aa3
a further	Q_=SG<
a gap	UEJ]C9
a gift	>IAX?[
a good	^DE@;V
a half	DQI@a:
a head	cF8OT+
a house	f=EH=?
a las	IIS:9^
a late	S[ENC9
a licence	O^LCF?
a lien	S@LDM[
a list	DE>KLd
a little	3HQ7^X
a look	5[AXQI
a lovely	Q=XaF?
a m	FY0IFZ
a man	XBGGU@
a medical	;^FaEA
a month	6i>OU<
a name	;CJJWa
a new	Im8,:R
a nudge	?aJGKQ
a pagar	a@B=DT
a paid	PLD[C?
a partir	7QSWV9
a payment	]9;J>X
a penalty	hYB4<3
a penny	W^DC;A
a photo	MFAA@b
a place	]47:3]
a plan	OWGCW@
a pleasure	FI?UJZ
a prepayment	h<FC@=
a public	X[JJJ>
a quick	CfHCB=
a quiet	^DFGW=
a reference	FUAZL;
a refund	9A0aWX
a request	7MFaM]
a return	a>W@I<
a review	ZYH7AJ
a saving	G@KH]L
a scratch	>EGdD?
a second	SKM<[F
a short	>KYGDW
a sign	Z@GFAY
a small	fM89J@
a special	VJREG@
a summon	cHK?HD
a tax	QB?>[V
a tenner	L>BWa9
a thing	?WNVJJ
a van	U=AT@V
a very	MGG^D@
a vroom	R=>IXQ
a warrant	gCB9@I
a week	>DaHIV
a year	"g;WRI
a ¤	S0SU]%
a été	9/S^<W
a ⏎	QR0L6[
aa	>LWXFH
aadhaar	U@CEF_
aan	ESa>3K
aan de	I_>RCF
aanslag	]>6V?>
ab	B]";[a
ab .	Q[=LND
ab :	4R>]AP
ab cd	KaMTH@
ab dem	0[1M?X
ab uhr	@38<Uf
ab ¤	988;k6
ab ⏎	>^GDFP
abara	NEZ9HV
abbey	P<PEE]
abbiamo	V2<XCT
abbonamento	=aETD9
abbuchung	j<7H>7
abernathy	YL?RCQ
abernethy	Q@a;F@
abgabenbescheid	Y@P=GD
abgebucht	4V5WC]
abgebucht .	7:8aGa
abgegeben	<7X>Fa
abgerechnet	a<PCB8
ablauf	9Y7:BZ
able	O]P8N<
able to	O]P8N<
ablesung	T>X7FC
abn	TFMTJ<
abn ⏎	TFMTJ<
abonar	_=6LY4
abonnement	Fl)T0'
abonnement ¤	]E@LHG
abono	KU_857
about	"QKW8p
about a	G]EE@O
about any	G?HYDW
about april	TZ@=CN
about february	9?;b>X
about it	UBY@EQ
about march	@AXDXW
about the	(BaM3c
about to	4[U?;P
about your	4pUD9,
about ¤	@W<GJ]
above	V["FWE
above the	XF7=SX
abrechnung	U6[F8H
abrechnungszeitraum	]CQ7G@
abroad	8aR=UG
abschlag	X?CXI=
abzug	g;O58<
abzug bis	hD?;=D
acacia	@VA;ZK
academic	K3W:Bb
academic year	N9X;EV
academy	XLTD=H
academy trust	FDHLNa
academy ⏎	S@ZLEB
acc	XC@WCB
accept	X)bZ?<
accept .	SOY=KE
accept our	<AfGF>
accept that	@A][K?
accept the	@Q@aJ=
accept this	@IAB[W
accept your	>:VbC<
accept ¤	iDA=EA
accept ⏎	LCXUD>
acceptance	=>ZF]M
acces	Ye@F4;
acces to	^WAFH>
acces until	AaES=9
accolta	V9TSE;
accolta .	V9TSE;
accommodation	ZVD?JJ
accord	PLC<F]
accordance	J=ONOb
accordance with	J=ONOb
account	W-^Y<H
account .	<W_c'.
account :	Q<ULAQ
account and	5ANa[J
account are	>Xa@DJ
account as	a>SDKM
account balance	@KC]NW
account before	XX?:V7
account bill	]K<OM>
account by	ZDp"0"
account card	UE8=aR
account clos	G?PaG;
account for	_F4M;Q
account from	RcN4:5
account goes	eD=AK?
account has	;AUQ];
account holder	P<@<Dd
account in	=DKZa?
account is	>-GsQ:
account jan	@Je>N>
account no	ZY@DDI
account number	MG;)Hh
account of	A:0]=a
account on	C5XfJ0
account statement	DEB@Ld
account term	YZG?LH
account that	ATaDJA
account to	h=B9BA
account up	_GSIJ@
account we	E<TXNY
account with	N@@[LQ
account within	LGSWN@
account ¤	jFFDB/
account ⏎	QFB<2i
accru	]<P:CO
accru daily	fJ;ILC
acct	V:3e>,
acct ⏎	VJ>YF=
achebe	JVIY=G
achebe ⏎	P><[FY
achetée	9a:<X7
achieng	_?=CVF
achterberg	Jf?FN4
achterberg ⏎	MaIK?<
acknowledgement	?H@ZJ]
acknowledgement ⏎	:JA[K^
acompte	hFD6FA
acorn	V8KT8S
acorn nursery	H@;ZBZ
acquitter	eDBAGG
acre	Wc=>G<
acros	X@FH[?
act	@JRMVO
act for	>BDAZZ
action	C+R]J[
action .	^?@XKG
action is	<C@VH]
action need	;DYbJ6
action ⏎	@DN?Mc
active	>cCO@;
activity	M;<DSZ
actual	ZNW1CQ
ad	7];TMH
add	qN+.P7
add a	C=IKcA
add it	gD;HK=
add ¤	hB@B@?
added	c9V@;M
added .	eGF;HI
added for	@SaLNH
added to	eDP9FD
added ¤	>DBRK^
addition	FGDINb
additional	^@8[B@
addres	-hDHTP
addres .	DXH^J?
adebayo	6[>UGU
adeleke	SW@XG=
adjust	=2Wa=Q
adjust .	N?a8GU
adjustment	G=HfED
adm	OJL^M@
admin fee	WIV=JJ
administration	?F@AWd
administrator	RDZ;GB
administrator ⏎	?J^FNQ
admission	P/;PP^
admit	Ua=;9J
admit card	W:FA?W
admitt	L9?[CW
adomeit	>aZ<I=
adomeit ⏎	>aZ<I=
ads	8XGZB;
adult	:]HKKQ
adult education	JGZGU>
adult ⏎	@WD=QS
advanc	;aBZCE
advance	^N[<3?
advance of	]CN?J=
advice	1Rs0:B
advice ⏎	,Or-?E
advise	HaB>HF
adviser	AVEWV@
af	GY6d<-
af op	@dCKG:
affect	25:>Cp
affect .	87=@Gk
afraid	RaWEH6
afraid .	ORZGJ@
afresh	EbHMI@
african	RNW?MJ
african revenue	TFW?NJ
after	ep31L8
after .	K[,FPT
after all	C<ETKc
after april	PY;:=W
after days	B>^KLU
after december	^LT=S1
after due	gED=M?
after february	K[8EPP
after it	cJECMD
after january	UI;5g-
after march	aa.KV4
after that	Xr;,C:
after this	[S:GQD
after which	V^DFH<
after year	=aE<XJ
after your	NTSN>K
after ⏎	Fa9QV+
afternoon	IV94;_
afternoon tea	AaB=?T
afterward	CY:7IV
afterward .	NI>>?a
afvalstoffenheff	LBA_H@
ag	X@LP<U
again	PL>Q2b
again .	N^RN>;
again because	VHVCM<
again before	8aDZLD
again by	:=MRGa
again from	<;;8Nh
again in	I:LILe
again on	P2?KHg
against	YT<TGD
against invoice	=[E^J>
against the	;UDHK_
against you	dDBBHA
age	=F=FQg
aged	aAFCFL
agence	=JQCLY
agence du	;Q:9;d
agence immobilière	[VK@LC
agency	KMRP5R
agency .	]DESL;
agency ⏎	FRVP9K
agent	ALQOb3
agm	eDE34P
agm on	aOB?:K
ago	CfHD<A
agre	QGi/*M
agre .	5IYWKU
agre on	d<T;GQ
agre the	^EQ>L@
agre to	@VV?DV
agre with	a?JVH>
agree	dCP2MF
agreement	9t4I&V
agreement come	<iECL;
agreement ends	DbJIG=
agreement is	AVAbH@
agreement no	=U@:G_
agreement sign	8RF>Da
agreement ⏎	Ch):4U
ahead	TH?MCX
ahead .	:SPTJS
ahead of	W;=QEZ
ahead which	aIHGHA
ahmed	B[IFX8
ai	MZATH9
aid	HY@T5T
aid at	IkHGA5
aids	A^GPS9
air	JX:OHR
air zone	V?AYFB
aircon	[U@BIB
aircon servic	[U@BIB
airport	<IW]HI
airtime	_X>9B>
aisha	U?:XIU
akela	aI??@Q
aktenzeichen	>>S]AR
aktenzeichen ⏎	HBUWB=
al de	Q7Z.ZK
al ⏎	J;YQKP
alarm	EZ0Q1Q
alarm ⏎	JV@=?Y
albert	DLDaJ=
alder	cI?8=W
alder ⏎	bJH?GF
aldou	aTP?DF
alert	C@FVa<
alf	BY<bC:
all	3BN_UT
all !	>@E_GP
all .	TEG@1c
all at	OIW]?0
all in	aKJFLA
all member	I?;TD]
all of	H,TKEa
all paid	3UX]<@
all resident	B><?Ff
all right	V;DaFN
all set	E<?DEd
all sort	@C_PKG
all staff	9Za>CK
all your	KG2bV7
alla	0d4E=S
alle	;Q=7Le
alle gute	;<^>Ea
allen	aDCOJ<
allergi	MAJFDa
allgemeine	>D=^FU
allocation	AEbBD?
allotment	N[/P<Q
allotment association	HLI]L>
allotment society	@_EQGH
allotment ⏎	LGI<H]
allow	?b]51L
allow until	B@g:D=
allow you	aTCDLB
allowance	ENp?<*
allowance .	FaMFLA
allowance ¤	@L_VMB
allowance ⏎	L>]VH=
almendro	N;?>Ea
almendro ⏎	Q>@BF]
almost	>c:_A7
aloi	QRU;LC
along	X]Y3H0
along with	MXa9H<
alpina	RT:AHT
alpina krankenkasse	RT:AHT
alquiler	QW?4D]
already	:<WVNa
already .	>cJEW=
already been	I:TWKU
already paid	NWVD@I
als	NY2-PY
also	o=IK/9
also bis	f<@EGB
alte	OSX:I@
alto	REHD@a
altogether	e@I@FD
altogether .	eAJAGA
altri	:I=LC^
alumna	7AX]HR
alway	RI<F9a
alway .	S8EICa
am	DRIM;a
am .	TNGS8P
am and	=?;?@l
am auf	@EaEKF
am bei	=UG]KD
am in	=<@GHf
am ist	===YHa
am on	GV4FYR
am pleas	;TQNHY
am seine	FbGAM=
am the	BAILaF
am to	?2I5Mm
am um	aPL5@L
am von	A;5eRJ
am wurde	SD8_J?
am ⏎	J[>C7V
amalgamat	U>7]:N
ambulance	[N@RH>
amende	VDB?WA
america ⏎	L_NMM@
amex	S==aH<
amount	_3aW76
amount :	=EVXCU
amount by	hBR8?9
amount due	pG5DB8
amount from	?G^DLP
amount is	=?UeI7
amount of	JL]NK?
amount paid	@POaNH
amount payable	ZCSTK0
amount receiv	3G<pJ=
amount rs	ZSHOF<
amount statu	WI?NKB
amount to	T>HMFV
amount will	GIW[I:
amount you	II9aJD
amount ¤	R6XS6I
amount ⏎	R;YA<V
amt	a7S,V4
amtsgericht	aB?S>?
an	GfJ4HN
an .	EbOW13
an account	UT==[A
an appeal	_E<LKV
an den	:>TXJV
an der	XM8XCF
an die	W5B66a
an empty	aV>AA>
an end	IZJK8N
an engineer	CWEH>X
an entry	K=MLM^
an envelope	aO[EI7
an extra	7^ZBS9
an hour	8@T5]]
an ihrem	AYX>I@
an inspection	DbIKG=
an interviewer	@@EI>d
an invoice	V?BXY;
an offence	DdEEDJ
and	HR;IXV
and %	BVJG]?
and .	Q3RO=Y
and addres	F>FGGe
and again	R?B_B;
and all	CEZ]8D
and am	BD=@Cf
and an	BcGIC@
and april	]=>6US
and back	MA?OXS
and be	7J>?@f
and benefit	=COAGb
and bring	D[F5:X
and collect	@?EaMX
and come	ZE7Q>S
and confidential	FaEDKF
and content	AN[SK>
and december	N6JH6d
and don't	T<DXV9
and e	IaMHK@
and ends	;gHRB9
and expir	EBHJJb
and february	%?5Nbb
and found	;THZFH
and from	CaMKLD
and get	9<17qI
and go	ZDCZI;
and has	aB==FR
and have	XTD5OM
and i	XMY>B8
and i'd	NYV>HA
and i'll	K5dKV9
and i'm	gL@EE9
and if	[@B]?:
and includ	Wa1AK<
and insurance	<UCFWT
and interest	]]:>F7
and is	eFU&2V
and it'll	KNTA[:
and it's	SYU=K;
and jan	aE=;a:
and january	L+K5Ug
and july	7SD[NS
and keep	LWA=_;
and last	KZG=HP
and let	9[WLLT
and lock	<EFZaD
and look	X@FHYI
and mail	HcD<GI
and march	:0'SNs
and may	Y@AB^L
and month	aDGDKT
and mr	^R34?Q
and ms	@eHIJE
and must	=O[KZ;
and need	Z98=@c
and never	cUB;I@
and night	O[IER>
and no	Ga2XHE
and nobody	R@AT[B
and not	U_463S
and noth	ZGSP<L
and november	M8SWCR
and on	I>Z5@^
and only	S<[CEZ
and open	ACI?Ec
and other	HAHKKa
and paid	?C:gFE
and pay	a@/,a;
and payment	]TNE@@
and phone	DaFFCM
and pin	=;AWaK
and post	U@HIF_
and re	L;C>ZX
and receive	G]KBU?
and reopen	@GDFUb
and return	PH<@Ea
and save	AEIEb@
and say	=ZCRBR
and send	2[7P8a
and should	0:oP;?
and so	a^PJ<.
and someth	==GDAi
and stop	9VDa9K
and take	;a_NO/
and tell	8BRO>a
and that	MG>Y>Y
and that's	<ZRa>.
and then	A[5Y1N
and there	D8B^AW
and there'll	;J@ZUN
and there's	@@APU^
and time	ZGF9I]
and two	E]HZJ<
and was	^A;ONW
and water	Y?@=@]
and we	VWTHE<
and we'd	X_C=J;
and we'll	P;>,rG
and we've	RO<V;L
and when	7VF]LR
and will	.Aa[OM
and with	DdJJG=
and work	H[IJW?
and would	c=PIJ>
and you	TXBSR2
and you'd	A_>@@T
and you'll	EW>/Ca
and you're	F[a6=H
and your	E[-aBN
and ¤	e<b0<7
and ⏎	d<7L8Q
andernfall	Z[@BA;
andheri	[YGFD<
angebot	5I98bV
angekommen	JNVSC<
angekommen .	JNVSC<
anil	TV>QCK
animal	Ra8-8K
animal servic	?bHCED
anke	XWV#5R
anke brandt	AWE=B[
anneli	aY@D<I
anneli !	ZWC<AT
anneli your	RQF=HZ
anneli ⏎	SZPL9D
annika	L[<?2]
annika brandt	Y@ADJW
anniversary	AdKIK?
announc	U@HFUO
annual	EV1M>f
annual assessment	gJCCK=
annual benefit	EFAHLb
annual fee	c/2UT4
annual general	=GGLKe
annual leave	Ba[HL:
annual meet	G<88Ai
annual multi	GaKIH?
annual pass	HdGC=?
annual season	AUFaG@
annual statement	;C88Hk
annual travel	9PG=WV
annuelle	T^FCG;
annuity	9Ic@JQ
annulée	27?n;4
another	Ek4Q5C
another insurer	9RH^G=
another one	@MEaG<
another plan	BdJGEB
another year	ZO<N9N
another ¤	cIDAE?
ans	;h99U4
anselm	[VS>?6
answer	B5I4Ok
answer by	9EaGJX
ante	RWW"MG
ante de	^XHCM;
ante del	NNX"QI
anteil	L9K^D6
antonia	>QJFJa
antrag	2W^H:L
antrag auf	9cNTC3
anual	X=GLJU
any	8J6MoM
any branch	qH@,@1
any error	@F@<>e
any further	W>KFMa
any longer	=]>[G>
any more	CH<Z@[
any of	?GXWXD
any paypoint	l>D:I>
any post	a]@8HB
any repair	GbLGD?
any shop	SSHDX@
any stand	C@GcHA
any time	LE*SVS
anybody	JgA69S
anyone	M<H?cL
anyone .	>HVUZA
anyone who	L8GAYU
anyth	L=PVBU
anyth .	:'F]Ce
anyth and	G@ZBM[
anytime	OPD^G8
anzahlung	lA;5<>
août	JaU:>A
apartment	JWB;TS
apartment ⏎	RaD<DO
apologi	9F_RGM
app before	FbJFHB
appartement	[=;Y?>
appartient	UaDEI<
appartient de	UaDEI<
appeal	@<"eOZ
appeal .	HE@HZV
appear	R23WOX
appear on	Z;:]A6
appel de	aJD@JF
appli	Ae9QZ<
appli .	TL2;ZN
appli after	BeCEH?
appli to	IR@O^:
applianc	CMC6XX
applianc ⏎	:FH>Y_
appliance	:b@aE7
applicant	,BW8Kn
applicant :	5C^3=f
application	ETG1Ed
application for	eH6JGD
application ful	G?GIJb
application is	D@[;F^
application ⏎	SQ9BAa
apply	GdG2YE
apply .	/>XPaK
apply for	PgU02C
apply from	FIG?aQ
apply to	?TEHDa
appoint	@BJKHb
appoint my	@BJKHb
appointment	7?.+St
appointment .	>>DEEg
appointment ⏎	D@IGHc
approv	8>qENI
approv .	@7T@Xc
approv :	YHV=LF
approv on	QQX=KM
approv ¤	;Dg?D<
approv ⏎	7HlM8=
approval	DZTRV9
apr	Q7KCRa
apr .	-HYLB]
apr ¤	WGVFB>
apr ⏎	SU6SRF
april	:WMI7c
april .	:aRG8U
april :	>B<?Kf
april ;	a=BDZD
april and	I9,bZJ
april as	C^BVK9
april at	CALLMb
april but	O:HCHd
april in	>O@9V[
april kr	T9aA@5
april to	7GV3T_
april your	K@W;DZ
april ¤	N4YQ@L
april ⏎	=QV1B]
aprile	T7<SGW
aprile ⏎	Y<@WJ<
aprobó	aGGDJA
aprè	Ua7J>0
aprè le	<gA?E8
apt	VU=LHO
apt c	T]HDK?
arbeitsprei	Ea9;@O
arbeitsvertrag	?g=DG6
arcade	ANa?[B
archive	VZCHG?
are	VTD@DY
are .	T>PM>Z
are a	@L>EZV
are asked	^Z>HK>
are at	7]FHUS
are below	aNHBEC
are chang	CV?<H]
are coming	BCHJLb
are days	dFFAED
are delight	@VTHJU
are due	J/S16h
are eligible	<@UCaD
are enclos	gE;ECB
are entitl	:VaCKV
are free	5PA9Bd
are given	YB?aEF
are giving	:RDUJU
are going	<WGEb:
are hereby	a?J@JO
are in	E5aaEC
are includ	@OC[W>
are left	<aZABA
are no	9W8a9M
are not	JMNZ2K
are now	aEDFIN
are on	Y57UA]
are only	9CADY^
are over	Gb=W=9
are paid	SQ:SAP
are payable	c8N5<K
are protect	@YCAGX
are ready	SM8V:X
are requir	OQX9DP
are return	XD>[F<
are send	8;b?VI
are sorry	;SSXJJ
are still	DRK[W3
are struck	aCLHIG
are taken	XDH@KW
are the	<=aCHa
are to	FJg8CB
are unable	CaIFMH
are up	RjLBJ7
are wait	:V=CO[
are welcome	[?GFFX
are you	6SH?c<
are your	YH=NHV
are ¤	i>4SO0
area	7OR1][
aren't	=aDV<K
aren't cover	DZHZC?
around	<FIOJd
arr	==D[IR
arrang	^S9<CR
arrange	@]=U?Q
arrangement	FHA_W4
arrangement .	AAI]Y>
arrear	n"YU6"
arrear of	@CMcKA
arrear will	]JWEL<
arrear ¤	eIT4I:
arrear ⏎	aKEENC
arreglar	aGGDJA
arreglar el	aGGDJA
arrest	G>FD^T
arriv	@AjM"O
arriv by	L@G9A_
arriv on	=PZQ8K
arrival	<<[5Fb
arrive	JUa6NF
arrive by	U:a=B6
arrive à	;e<2>P
arrivée	AUD?ZK
art	MN@?C[
as	T7Ah6Y
as a	J;QeJF
as agre	RTUA=K
as at	M7/2=l
as before	S-9hBJ
as far	?eLJH>
as follow	J;ZHMW
as it	U0ZM<X
as last	BaJVK<
as long	AH9W7a
as normal	@>A@Kh
as of	aB6ZR?
as on	@@GYLX
as one	GDIIa@
as per	[V8S@B
as request	J57lD9
as the	[JU8X9
as they	=FCCHd
as this	bCBRD>
as to	?_HHNP
as usual	O9X@?^
as we	NVR1@S
as well	M;aAY>
as you	?6RhFP
as you've	PED_G<
ascensor	Z>7aB0
ascensor .	aGGDJA
aside	I6SRPY
ask	eLP??D
ask again	@U<aI?
ask at	OXDVE?
ask for	qFF'?C
ask the	LXYBI;
ask us	N>NSAV
asked	G7;l*a
asked for	D-Ka8_
asked to	S[5aB0
asked us	WJ5NCW
asked you	?KAcKF
asking	>F>e9U
asking for	<IEc>R
asks	TeA;<E
asks for	VbI?J;
assess	^9HFGV
assessment	j,CIDN
assessment :	U<GSHa
assessment lot	bLFFL@
assessment on	<IP[LT
assessment original	OMJaN?
assessment statement	[LJ;IO
assessment year	;FYNLW
assessment ⏎	h=NFD;
assessor	B<XAO^
assignment	8aT8CU
assignment :	;ZV:FZ
assistant	INT>FU
association	Z8MYP@
association ⏎	VHSX=;
assur	>aUTCC
assur :	NEYWI;
assur shorthold	?aGELG
assur ¤	=J[TIC
assuranc	LVTVE<
así	N:WVD8
at	KL?7Uf
at %	^VOCM7
at .	J82/>s
at :	WE0?Ee
at a	aaI+L>
at again	:SX@EV
at all	K==^HR
at am	JG34Dh
at any	VQ0JSK
at december	AS;?Ab
at every	D[JIZ<
at half	>KQH[J
at home	Q8<>Nb
at it	YJX?HF
at maturity	Y:YAHA
at midnight	*aNI[:
at milner	=NDZFU
at mine	8FGIHc
at no	L@<:hH
at noon	NZ<MX>
at number	A@HI^N
at on	LE@EE^
at once	O>aRC9
at our	C_S.WB
at pm	DF-_3^
at present	5f=[BE
at public	dFF?LC
at reception	aWH>W6
at six	C>]BUG
at the	a?Q:GQ
at this	?:KGaQ
at train	9@TcF7
at with	>EEBJe
at work	?lWC=1
at your	HQUE-X
at ¤	L[<VHJ
at ⏎	>6BGEk
atención	>eB@F@
atla	MNYY=8
atm	:CE?Hg
attach	aQNG95
attach .	jG3@A7
attend	E5PGCf
attend .	;?APEa
attendance	B:BHGf
attention	:TA@e<
attestation	BFY>FZ
attorney	TJ:MVM
attract	bA8L;I
attract a	^ECUA>
au	RHK7WS
au delà	a[D>?:
au décembre	Z?a4BI
au février	:7>6]]
au janvier	i7<DW2
au lieu	?EFD]U
au mars	M>:bH=
au novembre	WDY?GA
au plus	XNU#GG
au ⏎	LR:8<a
auction	QNT5WD
auction on	R?V;FU
aucun	B9FaAQ
aucune	C6WZ@X
aucune démarche	N6YOAY
aud	AXTTC<
audition	UBE@Ca
auf	@4lBWE
auf das	^<X3C7
auf dem	hEF33K
auf ihr	0Bn:=@
auf ihrem	3FhDFF
auf ihren	A7>W[Y
auf verlängerung	AdFGG<
auf ⏎	T?Y>H@
aufenthaltserlaubni	AdFGG<
auftrag	AN9WEU
aug	LL6>;a
aug ⏎	XX@MDJ
august	DC9P'n
august .	>GGT6d
august :	XK>WM=
august and	NUXTC0
august at	;WCYKU
august ⏎	FJ1;;m
augustu	ME[@FB
aunt	7UV6;[
auntie	Ya:Q:9
aura	Z=DNDU
aura lieu	Z=DNDU
aurora	JBB<]V
aus	9[_@PA
aus .	/^Y9AR
aus der	_C>UC>
ausgestellt	?f?C@;
ausgleich	bFEFJA
ausländerbehörde	BaJII?
australia	9TT>^>
austritt	?UEQFU
auswei	YS;;@U
auszahlung	"5x,R1
auszug	?@RFMa
author	9D]BRV
authoris	8aALFN
authority	<fPJ@H
authority for	CdIDK>
authorization	H][AD@
auto	L^"c<9
auto debit	?FHdJE
auto finance	;VDZCK
auto loan	aA8NDH
auto renew	LM>Y8M
auto renewal	PH@a>7
auto ⏎	K_EGL@
autohau	4c2V7J
automatic	;T:aKP
automatic renewal	;ZE6CY
automatically	M@Ra9Q
automatically .	5Z=RBV
automatically on	S=H_J=
automatiquement	AG[7B[
automatisch	bJ76X7
automatische	F8?aBN
automatische incasso	F8?aBN
autopay	AI(i4V
autopay is	TDBYB>
autopay mandate	AS@KGY
autumn	CN[S7N
autumn .	;SWBCX
autumn term	L>Y=GT
aux	<:LWP[
available	VU7WO7
available .	aIHGNH
available from	VbJC?:
avant	AU?=YU
avant cette	G^KFK@
ave	RHP<GX
avec	>VJW4I
avec le	KXE=HR
avenue	;M<NRZ
average	9aR5=]
avez	IJ=[@S
avis	lC6&8T
avis d'échéance	dPE7H=
avis de	l?@7B8
avise	97CFEi
avise ante	97CFEi
aviso	96B@[c
avoid	[E1Hd3
avoid a	N9EU[>
avoid disconnection	aKKCFH
avoid return	=FGY^C
avoir	<AAeGA
avon	@3XQ<a
avon bien	B>V[HJ
avril	H[a+2B
avril .	IaO4<E
award	)OsCGF
award a	=W^FIA
award of	T?AFA_
award you	6?bZBF
award ¤	?EdBKE
award ⏎	=BdFMJ
away	RG9KYO
away .	RPO6DV
away for	[@DEZ?
away from	TC;aJ>
away on	R]C@@K
away with	EH@CWZ
axs	^UI>ID
aydın	VF>ZI=
aydın ⏎	VF>ZI=
ayuntamiento	LUa2;E
ayuntamiento de	NW]4=1
b	SZ=36a
b :	DD<;<b
b b	@aHHT:
b com	Q;HEI[
b f	=P>YHY
b is	TKaAG:
b on	>^IJKL
b v	;Ca=FS
b ¤	eF>ADA
b ⏎	FPGD;a
baby	KSQ*HY
baby is	MC<?A_
bachelor	FCKLMa
back	5DbGKa
back !	NH:YS?
back .	;^VLKD
back :	C<@ZTS
back and	6ONQRY
back at	@P]YB3
back by	aJL'LQ
back door	J<BGZT
back for	K^O;KH
back from	9VC>]J
back in	PMET5X
back into	SUW?A>
back january	]EPA@O
back of	Q7T:@d
back on	>Fd@OW
back so	;ZDaFG
back the	=Xe99?
back to	DLv..H
back up	KBDBaQ
back with	HNU?<Y
back your	SB>aHU
back ¤	d=HP?4
back ⏎	@>aB@a
bacs	=<h>IP
bad	5[6R^=
badge	<hEVH2
badge .	>eA@V7
badge is	B:YaIV
bag	/WMW^>
bag .	=RGa=P
baggage	;BW=P]
bags	IA5+We
bags are	AEKCBa
bail	E[B6F[
bailiff	XVD>V=
baja	9G@a:U
bake	?BFF@a
bakery	USM=X>
bakker	XM<?ET
bakker ⏎	@SEEJY
bal	IaM6@C
balanc	bB64RO
balanc payment	aN;=JQ
balance	PH4j/N
balance .	=NJ]6R
balance :	>]K_;<
balance after	cGG?GB
balance at	@VJGDa
balance brought	QD^LJ;
balance by	_GCSJ;
balance carri	AFKAJa
balance due	kH48ES
balance for	cJF@MD
balance forward	9CAQC_
balance in	L>ENI]
balance is	b5MVB.
balance nil	>FEcM<
balance of	aN9TO/
balance on	E?-U=c
balance owing	fNF@NA
balance to	RJ<aEB
balance ¤	D'Q]4[
balance ⏎	681TEj
balcony	_BF=a7
balie	BbC?H>
ball	Y?HEGZ
ballarat	@MAO^E
balloon	HX=@Z:
ballot	>579@o
banco	f?<1FX
band	[9>VNC
band ⏎	RG?VCI
bank	P9aLNA
bank .	EYQa<@
bank :	JWVP@4
bank account	&=cjA8
bank by	@;k9NC
bank card	=SH>XT
bank detail	S=b:U0
bank holiday	GP^=GH
bank ltd	=?QUJ[
bank on	l/HI?6
bank said	aIGDLB
bank statement	>>O?Ce
bank terrace	XUABX:
bank transfer	V<[MO+
bank will	_;67b6
bank within	@ET[G@
bank ⏎	)YGIZ[
banksia	BENdD>
baobab	^IKN:7
bar	UDBbA;
bar .	RAG=CY
bar ⏎	GXAZ?>
barcode	HCJJaC
bare	U>;AXM
barn	YU/E^0
barn ⏎	W?@XP=
barnaby	IR_>G;
base	VLW1MF
based	ZC?FKY
based on	aH@GLT
basic	=Op#=F
basic pay	CGaFKD
basin	EaCXK>
bastien	W^?:<>
batch	R7U=SW
batteri	IaD<=K
battery	WS;=VJ
bay	I=D^:X
baz	_@<LS=
bd	@;HTIc
be a	I_G9>R
be able	Q[C<SC
be added	FFaEJE
be allow	<_B?HT
be announc	U@HFUO
be asked	WQ>JDU
be at	D9Y9:c
be auction	X[EED@
be back	P7X<<a
be bill	YR8J?P
be block	O>>X]>
be cancell	eQ97I8
be carri	@XA?EY
be charg	FY#b7K
be claim	AX>aL?
be clear	dEDBHA
be clos	G<9TDe
be collect	S0WV9S
be credit	=.nB:L
be debit	265tF5
be deduct	=FIcM<
be delet	5_?:_<
be deliver	4KM3aa
be disconnect	JS@]C;
be empty	6nE@C2
be extend	CaGLNB
be given	SUP5OI
be grateful	h@@BG<
be had	>HGIc<
be hand	TFA8>a
be held	U?=BRY
be here	[?=@HY
be in	c>S9BQ
be issu	N9aQAG
be kept	QH?XBU
be left	_MFHJ>
be levi	KBCEJa
be lodg	o@F;A6
be look	V^HIK;
be made	BHaZ>5
be mail	K/]W=O
be no	5IY>@d
be oblig	dB?GHC
be off	7H=99m
be offer	M]A=BM
be on	<NNLUX
be out	1Y457g
be paid	^,s*A)
be pick	@>VEH_
be post	>BaZ@:
be put	bHO(Z4
be read	]N=PK;
be ready	TRAZL;
be receiv	^AFHW>
be refund	24iRCH
be releas	C8_WCQ
be remitt	V?ZDH>
be renew	EK;U<Y
be replac	@OEDG^
be return	@Sb4GP
be seen	>LaJOM
be sent	a6[K@A
be settl	bA@8Y?
be shut	>?DAJf
be sold	UCF?aA
be suspend	UF@A];
be taken	BP#kAM
be there	39]Y?X
be turn	^D@>FW
be used	.i57DQ
be with	Y(aE3M
be your	QbAMA9
be ¤	BU.RPX
be ⏎	=F^IJR
beach	aU;39N
beacon	0R<RB]
beagle	OXI7LX
bean	7S50Vb
bean ⏎	CbA8L;
beantragen	>VBA@X
beantragen sie	EbHGL>
bear	UF8:aP
bear the	L@BJYV
beatriz	Va9XD1
because	O]_RE#
because of	3Lc2YG
because the	aV7N@7
because you	>6TkDK
because your	MdZ4@1
becom	D_P9V:
become	FOL@UU
bedankt	?5;]>^
bedankt voor	?5;]>^
bedd	=[E[U9
bedrag	a4bL1#
bedrag staat	8Bg;HB
bedrag uiterlijk	fB9AJA
bedrag ¤	K>QZ?@
bedroom	RL@SY=
beds	AVBBY?
been	BRGfO=
been a	6KKXRP
been accept	RH]<KF
been award	8@iCI<
been cancell	;?TdI>
been credit	7>;WCa
been due	>BDdH@
been forgiven	>GFcK?
been grant	>gV:I8
been in	a=EYD=
been made	c?BHBR
been on	U^LML>
been paid	c1PM;D
been paying	FdHGAC
been receiv	c@<C[4
been remov	CLAaNE
been select	AGCEdB
been sold	9AgDK@
been taken	<F[SFW
been told	>N<YGW
been withdrawn	<BTdI6
been written	PJI]N:
been your	MgC:?<
beendet	=J<cC:
bees	NGX@HT
before	iS17i1
before .	L,OdKQ
before and	<;@aa:
before april	M>3U;c
before christma	QGTHU@
before dec	JHZ?VF
before december	Sa8COH
before feb	KR?B]D
before february	P:J>p9
before i	l<A<8<
before it	DW@XX2
before jan	F?RUVO
before january	R:NE]K
before june	EbH>EC
before march	K]C-_7
before me	E@NMKa
before midnight	DQANa;
before or	QK>BSR
before send	aMCKKC
before september	F]XJL<
before tax	7[Q;D[
before that	,~>8?4
before the	bQ/0XC
before then	Wb,76N
before this	>YEZIM
before to	W@?=RW
before we	X6ZGQ0
before you	c4@O4V
before your	O:DcD;
before ⏎	ZX;3U@
beforehand	P^5E2S
beforehand .	LO<S@[
befristet	?]CGHO
began	?^9R;S
began on	6RGB@d
begin .	W6XTAB
begin :	AXB?GS
begin february	dCA>?H
begin in	WG>YK?
begin march	VA[>CK
begin on	7JQ5aV
beginn	SA@O6a
beginn balance	<E=<Jg
beginn february	d>B;LL
beginn with	>EBaHH
beginner	JTP;KQ
beginnt	=c?>R@
beginnt am	=c?>R@
begleichen	o:66<7
beglichen	==AfJ=
beglichen .	==AfJ=
begun	3E]a>8
behalten	@SQEIU
behandlung	cECCIA
behind .	]<DTF>
behind the	9FNOZY
bei	Y<GJNR
bei .	XNL;GP
bei allen	dEE@K?
bei der	H1bO?I
bei mir	a>=@HT
bei uns	RP>Z7J
bei zahlung	aIECBH
beim	aa8=GI
being	O^XF:?
beitrag	ZS"V;M
beitrag ¤	R[4PB<
beitragsnummer	a@:TD7
beitragsnummer ⏎	a@:TD7
beitragsrechnung	VA=YC:
beitragsservice	a@:TD7
beitragsservice rundfunk	[D<XE<
beiträge	_;1bE4
bekommen	3@b@>Y
bel	?ZCTCJ
belastingkantoor	P?^9??
bell	IXHI6Y
bellerive	L]GOH?
bellweather	@VFAIa
bellwood	>[^GGB
bellwood ⏎	@U_IJF
below	O;EN^R
below .	WO4Ca6
below and	O>@FDd
below by	]<A;I_
ben	X>Y;CJ
benali	YL=7<Z
benali ⏎	aUB?H:
benavid	N@Z7FS
benavid ⏎	N@Z7FS
bend homeowner	RKYIJ?
benefit	5@kM.N
benefit centre	WJSDL>
benefit statement	DD=FKe
benefit was	aFR=M9
benefit ¤	9;i=CO
benefit ⏎	J9Z5Ea
bent	C4CVVY
bent u	XBF8I]
berechnen	iL59H:
berechnen .	^Q>EK>
bereit	IDO[V3
bergsig	aK>:9V
berth	XW4I6M
berth d	TKK@HY
berth licence	=]I=JL
bescheid	R5cE41
bescheid über	NB^9A?
beschlossen	]<T;>8
beschlossen .	]APBD>
best	BOaG>R
best .	cD@;GM
best wish	3QZHJY
beste meneer	CYIH?V
beste mevrouw	>_CY5C
beste ouder	[@CEJS
beste sanne	NZVBJ<
bestellen	A?BEbD
bestellen sie	A?BEbD
bestellung	?>[PDV
bestätigen	4;1p=Q
bestätigen wir	G4BcJS
bestätigung	E6CdKI
betaald	:3fN.J
betaaldatum	B=Oa<>
betaalt	h:2RDO
betaalt u	W=AVHS
betalen	l-4SQ*
betalen .	@BFbH?
betalen :	]>9SCB
beth	aS>:9E
betrag	a@7_C1
betrag bis	g;O5E7
betrag von	^IK=FF
betrag wird	2CHiE=
betreft	HF@BFa
betreft :	HF@BFa
betrieb	NMT8AU
betriebskostenabrechnung	??_UF<
beträgt	_OLIA,
better	Q]IG5L
between	79Y#Or
between am	>A;?Aj
between and	J*SB;g
between december	@AD@Pc
between february	8:>AOe
between january	>=BH]Y
between march	=>aAZL
between november	DKaEHC
between the	eF<DDE
bev	M??M@_
beware	@NU?FV
beware of	@NU?FV
bewoner	:59P]W
beyond	Mx-49)
beyond the	Ve8EG9
bezahlt	KJQP:S
bezahlt .	R<Q=IZ
bezwaar	cGH;JH
biarritz	JXCYI>
biarritz ⏎	JXCYI>
biblioteca	1ST9@Z
bicycle	8P]<AV
bielefeld	VCNSD?
bien	N0Jf;?
bien reçu	B>V[HJ
bientôt	CaBVG>
bike	,SJcLH
bill	b3)m<@
bill :	G[OQ?N
bill again	PSHTG>
bill amount	VKCRN@
bill date	g3+NCH
bill due	@KCaJ?
bill for	g<9RL.
bill is	I83aBY
bill of	@0OaPK
bill period	iEB3MF
bill to	W73KR[
bill will	F]<XB;
bill you	8f=Z@B
bill ¤	T7KMAX
bill ⏎	Z+B@7i
bill's	cKC@HD
biller	aLIBMI
billet	XDZ45X
bin	ED?WBb
bin .	<HWaK@
binnen	nL48:<
binnen eine	aHBFIH
bins	_?:J6X
biology	@FJJL_
birch	aGGOK=
birchmount	U@<ZGO
birchmount garden	UA<ZGM
bird	?/JGiA
bird of	DD[YJ?
birth	:W=2Fd
birth :	9XB=HY
birth certificate	[5HCL[
birthday	PZ2.LQ
birthday .	GYMJY>
birthday ⏎	aXEHE:
bis	FY86iL
bis .	GGI9Z[
bis :	;aSL6I
bis bei	[;;VI@
bis dahin	[L<WG6
bis einschließlich	QSW?BD
bis spätesten	OZZ4D3
bis uhr	;:A?Pd
bis zu	:;;;i>
bis zum	aIC1^E
bis ⏎	3h-BQS
biscuit	IT,SHS
biscuit .	?>HDX^
biscuit ⏎	?SFWLQ
biscuit's	JEAdA9
bit	?^JT8P
bite	mB;5D8
bite :	gE@?H<
bitte	Z@"=>n
bitte beantragen	EbHGL>
bitte bis	ZA*B-e
bitte geben	XDF=JW
bitte zahlen	RC/AZW
bitte überweisen	k7)U9*
bitten	o3(P?2
bitten um	a;9VC9
bizum	X99Z<8
black	K@;C8i
black tie	DFHGGa
blanket	DPU_E8
blatt	MCA9Ha
blazer	QCB@[K
bleiben	=N;SA[
bleibt	S7OP=V
bleibt die	F@@ZEX
bles	O53[a6
bles you	S98R]?
bless	9I?=bS
blijft	>LF:Hb
blijven	Ae4P8:
blk	UL?YCC
block	a<4TRP
blood	.S:57n
blood test	D@IILc
blowout	ADCEcB
blue badge	:Z?TCQ
bluebonnet	PXE?a;
bluefinch	YMHY@A
blvd	GBT?G^
board has	CGNbH<
board of	UU557V
board ⏎	4Pa>GX
boat	aT4SS2
body	^E7XU>
body corporate	cC?VE8
boete	=^?aA9
boiler	BP6I<a
boiler ⏎	YKE:OM
bolletta	Z7=VE8
bolletta n	T:?YJ=
bon	;478dW
bond	?Kb@NL
bond at	CcBLCC
bond matur	?^VHGC
bond number	ECaZH<
bonjour	:RaG%S
bonjour inès	ARVWA<
bonne	CAT=YQ
bonu	?-i3RV
bonu of	DF[JX?
bonu ⏎	B<]AI]
book	?@7YaV
book .	>NHQ>a
book :	^@B?DR
book a	:MD@e>
book and	9_;V;K
book before	9B?;hP
book by	)R5;t,
book club	ZAGA?V
book for	VLMJ)Y
book form	MCBaJ<
book on	b[O3;6
book online	>IJKGa
book show	aA?X<<
book the	TNF=RP
book with	E<D@Ra
book ⏎	NKEM8Z
booking	FZB@a=
bookkeep	ZY<>F@
bookworm	7WCGG_
booster	X594V[
boot	S9NGWR
booth	aEDDT>
born	/BZ0Lj
born august	F[F>IS
born may	:BEOZW
born on	@;HDNg
born ⏎	:D[;E_
borough	JQNZ;J
borough council	X=P?LS
borough of	Ea>_?E
borrow	NM1bR:
borrower	S19U>Y
borrower :	P7B]EP
both	bIN%>R
bottl	3:UZaL
bottle	>@DFW]
bottom	K_HZI6
bought	@z"32G
bought .	g?<?C;
bought a	@_KJEH
bought by	?e?A?A
bought on	?WG@FV
boulangerie	7AOZVN
bounc	UE>YGE
bounce	fFC3BP
bounce charg	hCE4EC
bowl	PM9XAO
bowl club	V>CP>V
box	:OKF[U
box .	Nc6L<6
box :	V=8^D@
box and	@YGASR
box is	:ZBaE8
box office	U:T>YH
box ⏎	^G<>UM
boxe	-A?]TV
boxing	[>E;Z?
boy	Q<J]@I
bp	I=JCLc
bpay	WB?VHB
bpay biller	aLIBMI
braai	NAC?a?
brace	]@IB[A
brackley	YJY<H@
brake	8ED[KY
bramble	UdC;C?
branch :	DCDBMa
branch by	aEG:KT
branch to	?g@@H8
branch treasurer	;CVYFS
branch ⏎	QCO]4J
brand	C<a=MY
brandl	@OEXML
brandt	a[=5'V
brandt rawcliffe	V^I.7J
brandt ⏎	VZ?B4H
brannigan	?ID?G_
brannigan ⏎	?ID?G_
bras	<@C>Ff
brauchen	?NYWFL
brazo	GDXaJ;
brazo steel	GDXaJ;
break	L[EXM3
breakage	^CTDF?
breakdown	:iUMB/
breakdown cover	=aFZF9
breakfast	NLHT8X
bremen	I:X4;_
bremen ⏎	P<V@HX
brian	VULSK<
bridge	V.8R3a
bridge street	a<HBFK
bridge ⏎	TA@WCR
bridget	ORUL=M
brief	7]9PAP
brightmoor	ZS@SI=
brightmoor energy	ZS@SI=
brightwell	_a;:M@
brindle	[MSEK?
brindle water	[MSEK?
bring	N=JIGa
bring it	TAWJ6T
bring the	dCG"SI
bring this	G5?3aa
bring water	H?AbC=
bring your	QY8JMI
bristol	:VDEZV
bristol bs	@XFGNX
broadband	<a=aL1
broadband ⏎	H_CTC>
broken	H5^?ZJ
broker	ZW8JS1
broker ⏎	N^@O@<
bronwen	;FZFH]
bronwyn	;WIQCX
bronwyn ⏎	@XLXEB
brother	a22SGM
brother sister	XHCWI?
brought forward	H=aHBW
brought to	PZAH[:
brown	RT=<AX
brown bin	UU><BU
bruto	77k<A<
bs	>_BCLS
buchen	a@4W8/
buchen wir	RKAYI:
buchung	W<>:D^
budget	N>OVFU
bueno	>ZY8HT
build	<aMH/S
build society	8WTU6P
builder	9ED?@h
builder's	CWaDG@
building	8_UPH7
building and	AN[SK>
built	FBIGKa
buiten	>Q>=E^
bukit	:SAaCa
bulb	V@EA]B
bundle	<JDZD[
bunk	cEEDGC
bureau	OMOQ8Q
burial	iT1M<4
burn	E::TaQ
bursar	^EUFB@
bursar's	LEUaE5
bursar's office	LEUaE5
bursary	5LnP=1
bursary of	8VdBI?
bus	]W'EBR
bus .	KQB?GX
bus pass	E_>a?=
buse	879A9o
busines	IN]+XO
busines .	WKDI[:
busines on	W;RDHL
busy	DhA>B6
but	uR;"/P
but i	e@C>FQ
but not	aQG<JT
but only	:aKBAS
but the	kM45CC
but you	[R@0AY
but your	K^AXF:
butcher's	I@_=W?
butter	L4A;Z[
button	bE@<>U
buy	9SJ1r.
buy a	DdHFH=
buy now	U<DB_@
buy the	V[JCP=
buy two	E<CBc@
buyer	-6CW]Y
buying	@e@@W9
bx	G>?WN^
by	g6Z5RP
by !	DaGAFD
by %	A;ZaW:
by .	d9_-8I
by :	fIFN::
by a	=IWIRY
by am	;B>R]W
by and	T9UJPL
by apr	H?C?Id
by april	[XE"KR
by august	K/cR>O
by bank	OAZLR4
by candlelight	=HE@Df
by card	<."k1W
by cheque	9Xa?DQ
by close	cGM@A5
by dec	e-a-'E
by december	>9h2SY
by direct	/?8y=G
by election	@GLLL^
by feb	a<R8U>
by february	^"N"ae
by fri	^==9:Z
by friday	Z@G.L[
by giro	[:ETIV
by instalment	gI>BL@
by itself	G>6a?a
by jan	j?O=K:
by january	_"P4bO
by july	FI^<@U
by june	KQ[/;R
by law	8R;ADd
by mail	PaGHI>
by mar	PSE7FX
by march	aBH"Ua
by may	WaB(JA
by midnight	]B@@^:
by mistake	_I=UL>
by monday	[a?G@5
by noon	:P<?_U
by nov	A8X<XV
by november	Me?15O
by october	U?V<BQ
by on	9d=Z@8
by or	oL51>?
by our	Z<@UAL
by paying	d>ICI@
by phone	hFI2:J
by pm	SG9U>R
by post	XM@BBS
by sat	eGEG@D
by st	=?B]Fa
by sunday	aBDFDE
by telephone	IHaJJ=
by th	a8U0PG
by that	Na96ER
by the	]<CB9a
by then	fj&";3
by thursday	aSB?IN
by to	kFC9A=
by transfer	MGF8YY
by upi	KCCaF<
by visa	>IHcIA
by which	R@XEKC
by you	cW+E8J
by your	4FUi>F
by ¤	RHc@C1
by ⏎	g=LIB4
c	CSBT@Y
c .	IaA7=Q
c :	@:T^IP
c o	aEEEKL
c xx	G>ZWDB
c ¤	cMJIF@
c ⏎	EVNN2T
c'est	ZV<:AO
ca	:U^Q;G
ca ¤	;=dRAA
cabin	Y>=<XQ
cabinet	h<>9ID
cable	6ZBaEQ
cable ⏎	8^CbGB
cactu	a>V7E9
cadeau	9e0OP5
caduca	3i64Y5
caduca el	3i64Y5
café	FQECb9
caisse	O5^.PL
caisse d'allocation	O=X<BV
cake	EFPJ<a
cake .	^@>WP7
cake ⏎	HNYF9V
calculat	=KW@L[
calculation	>BX=aP
calder	2PIIZa
caldera	;WB^HH
calendar	SFA23g
calendar year	]G@AKK
call	BW5.ab
call .	DGaM:O
call for	TP@HBW
call in	aF@CU@
call me	9d?A]:
call off	6fO8=;
call on	ZE2<Bb
call our	CEGIa?
call out	m?><;7
call the	K/6a>W
call to	GJMZ>S
call us	DW2)2h
call your	@]YGHB
calle olmo	AFQH=c
calloway	Oc59@R
calloway county	Da?FGS
callum	NS/R6^
callum ⏎	WX;BAU
came	RJhX""
came back	a<Z?<8
came from	GCc9HB
came in	L2.n=<
came out	_PW>B=
came to	fFN2=H
came up	9UaEBD
camera	Q298Za
camille	=YGEI[
camp	b=4KNM
camp ⏎	a?CPQC
campu	^PG<HR
can	H]<5Ka
can apply	YaHEI=
can ask	VX?[H9
can be	4cS;Z@
can change	97@QId
can come	L>ZGHT
can do	MWA=ZK
can get	3J:XBa
can give	W@CBPZ
can go	@U]2XK
can hold	b9<Ba9
can i	aDIECF
can keep	VC<dC2
can leave	JZGZF=
can only	PS@>MT
can pay	^<;79_
can renew	>IG>Na
can see	=XBRGS
can send	;_<:;_
can spend	>OHEEa
can spread	dFDAKC
can still	SYG2VJ
can stop	SG?[V3
can switch	D]IVD=
can take	E>O7:g
can u	fCCBG>
can use	M_HGJ@
can vote	SCBZ>M
can you	PJ?/N^
can't	L}:"?D
can't be	OrF&19
can't carry	R_FFE:
can't come	P>DBEb
can't do	?]ECEV
can't let	@VNMMV
can't make	M6YE?Z
can't renew	>eKHK>
can't take	4AGKX_
canada	NL];BN
canal	8]6VTA
canal road	AbAPF8
cancel	[J6XBK
cancel .	M4@ZFd
cancel any	YN@S>A
cancel in	>gI;?A
cancel your	]8=VFM
cancell	/=U~)2
cancell .	F8;kC8
cancell and	]:;]I8
cancell on	J>]VKG
cancell your	Q8=dDI
cancell ⏎	2E[hF>
cancellation	C7Jj8E
cancellation ⏎	DEFcL=
candidate	VKAD?U
candlelight	=HE@Df
cannot	IcC)SH
cannot be	:aD>OR
cantine	a=6Q=8
caoimhe	AR^@HC
cap	ITL9B]
cape	OESPY<
capital	Q:MO@U
capital credit	LI8RIa
capt	PQEZB@
capt .	PQEZB@
captain	QS@Z=A
captain's	]DDS<A
car	VH5SSJ
car .	@A[[J@
car insurance	a;A8N^
car loan	aE@TE?
car park	WG?VRE
caravan	LdC@B;
card	MT@YFE
card !	M;@X@a
card :	_Z?CC9
card and	LHU1La
card as	F1@OGj
card at	E[DYB>
card by	B*k)aK
card detail	:V86e=
card ending	RV<^,?
card for	SX8a<:
card from	X@FBKP
card has	>a?UG9
card holder	XSBHX>
card in	7XBUAP
card is	SBXP7N
card need	CJIC_@
card no	WaO:>>
card number	[Z@5^/
card on	NUTR)G
card or	UT=PR4
card payment	=G@eIN
card runs	EbLEIB
card statement	YI?SK9
card that	B[LXG>
card to	aFG?JM
card was	XY]<<7
card when	=VG^IP
card will	Y@/X;a
card won't	HfJDL9
card work	FD@QG]
card you	(MrD<D
card ¤	IX)S+Z
card ⏎	Il"@=L
cardholder	A_AWG;
care	GM9]LN
care .	=WIbE<
care home	BNP>I]
care of	f;,PC5
care plan	=WA_=G
care ⏎	JW@SHM
carer	ZQ]3;?
carer ⏎	aBKIKG
carer's	?JaFHE
caretaker	b@=>IP
cargará	T:>XCA
cargará en	T:>XCA
cargo	T><WGK
carlo	_JF>ML
carmen	Rb=@?:
carnet	9a><>N
carol	0@S.;q
carol by	=HE@Df
carpark	>NIXDW
carpet	D7ONfC
carri	AS&S0b
carri forward	6EA[I^
carri on	NK5N6]
carri over	9J?CGg
carriage	@[ZKJ>
carrowbeg	?M;;Ua
carry	JX)JPV
carry on	Ta<4CE
carry them	@aJJKD
cars	N@D>Ob
carte	0p:GP2
carte de	;R:VSH
casa	YV9Q:7
cascade	W@=UJX
case	/KNL[Y
case .	F<C=Sa
case is	MJAQ]>
case no	?AKFNe
case of	DQ[FV<
case ⏎	?UNUSK
cash	D7ChSF
cash .	UKJVJ@
cash in	EU;c=6
cash on	<FCa?W
cash or	b955XD
cash sale	:F?g=A
cash to	^@S7Q@
cash withdrawal	:YEAF_
cash ¤	9B=bBX
castellano	=[U;BN
castellano ⏎	>KZAHX
castle	7[257i
casualty	?eKGN;
casualty company	AbLHO?
cat	[N3F6X
cat ⏎	X^LCJ=
catalogue	VDAVS@
cataract	W>FDJ^
category	HgAAB5
category :	M]CFG@
caterer	Z?HACX
cats	<bFTE=
caus	=@XWLK
cavendish	AMBaH>
cd	[YGKC<
cd ⏎	KaMTH@
ce	AIW?aL
ce délai	UM=8UR
ce jour	DdDBD>
ceas	6iN:E4
cease	8m=CB3
cease to	8m=CB3
cedar	aMN0AH
cellar	PN><YO
cello	TKP=<Y
cemetery	cODDF@
censu	aEFEME
censu date	aEFEME
cent	AUO[<I
cent je	>YCCJU
center ⏎	SLXML?
central	QO:=@a
centrale	:aD9HZ
centre	C]B<KW
centre .	?]JIJP
centre ⏎	MeNME;
centro	NVC>FS
ceramic	^H>BHT
ceremony	?@[JM]
cert	X]>ADA
certifi	ZM9;>Y
certifi copy	K=MLM^
certificado	?I_<GV
certificado de	@Ua?GF
certificat	2c77GU
certificate	"o3;?^
certificate .	I7HTIc
certificate :	GIKHEa
certificate holder	HZLVL?
certificate is	=_D7>O
certificate no	:cD9GN
certificate number	K<FaEU
certificate of	)[)*@h
certificate will	FQLaL?
certificate ⏎	9a2R<P
certification	aGA?MN
certify	:>A;Cq
certify that	;>B;Cp
cessera	DdE>H<
cette	aY5S<&
cette date	@_DSF5
cette somme	f9<LB8
chair	d92.5b
chairman	aF=P=?
chamber	WQ@LV>
chambre	H:YRBT
chance	]SA9Y3
chang	I0NQEf
chang .	OQP(^G
chang our	?J?=>e
chang the	IGDAJa
chang to	=H999m
chang your	QGVWI@
chang ⏎	6M:TA_
change	9B=a'h
change .	V7OU>S
change due	ABE9Fb
change from	?DFBBd
change given	B_DFT:
change it	@AE]JQ
change or	U8BLJa
change the	FX=U@S
change to	a?EJLV
change your	NV9L?Q
change ¤	9HBaDV
change ⏎	WQ;WA@
channel	ZI8V7O
channel will	[J:Q7R
chapel	FB@TC^
chara	NdL>B0
chara ⏎	R_R@D4
charg	WAEc,I
charg .	ZD>YAM
charg :	R;<aHI
charg for	AZ?[FM
charg on	WR6SBO
charg rs	TEZ>HD
charg to	:B-p;C
charg you	D=h=D5
charg ¤	MNTC9[
charg ⏎	H7?[G[
charge	_E"a<I
charge .	J@HDRb
charge :	_::WI9
charge for	VC<KCZ
charge if	UUG=>X
charge is	a68UFN
charge notice	f<H=GO
charge of	aJ79];
charge the	>SFaD<
charge up	9HH[HX
charge you	@aJZK5
charge your	BJ:iC9
charge ¤	[58]J8
charge ⏎	O5WL;S
chargeable	MXGZH<
chargeable income	OMJaN?
charity	4GFN;g
chart	??KEKd
chassi	HaLFM?
chat	aW@8X7
che	UPZ4B6
check	Q>hF1P
check .	YU6VN5
check account	=DcBMG
check at	_G;JOL
check by	jH=8E=
check date	YD[?JC
check for	N?bJA8
check in	X42X>S
check on	TF[P>2
check or	fMFCE9
check our	cK=MLH
check out	Q4N]=Q
check payable	bNECNB
check to	jQ7<@6
check up	G376ab
check will	4Am:I:
check your	<WY6@L
check ¤	LKZOM=
check ⏎	=92P?h
cheese	8>@BeN
chemical	aYDFE7
chemist	CNE?WU
chemistry	P:RRFW
chennai	A[J[G?
chequ	_HLR7B
chequ to	bBW;@3
cheque	[9r>4&
cheque .	WO:<@Y
cheque by	^AT;C?
cheque for	9:o@?4
cher	aN3R6;
cher monsieur	X]D<D=
cher parent	Y69Z=E
chest	cJGFNA
chez	=H>7aU
chf	YPO;@E
chf ⏎	^8Q;BG
chiara	UKA?EW
chicken	?MEDCa
chief	W<HDK^
child	a-R90[
child .	aFHIKI
child :	C=HEGb
child benefit	PAY4GS
child's	HKaQ@L
childcare	C_CaD>
childcare account	EbBPHD
children	DO?5@d
children's	UPV:SG
chimney	EV<;a?
chocolate	9;DAEg
choir	b@8>9W
choir ⏎	PCAM>a
choos	T^<MDE
choose	%qE/IH
choose a	9aB?QK
chop	H?KTQ^
chose	V8RL:Y
chose to	[CJ:CW
chosen	7/@VCp
christma	Y-[BSD
christma .	ZRQI@E
christma do	LEa?A?
chua	aE>aI4
church	jA<>=B
chèque	a.;LY*
chèque .	hF?7E?
chèque ou	kG<9HD
chère	:aDSA;
chère madame	>YHYFA
ci	4D<X?Z
ciao	FF?f<2
cinco	:cW69=
cinema	@UH@YE
cineplay	AS@KGY
circle	X=B?>a
circular	WEA?GX
circulation	=Y@QIK
cita	CQ>PCZ
citation	aVLIK@
citizen	BCEHHc
citizen ⏎	EBGKJa
citizenship	AHBAKc
city	ZQ<U@B
civic	NHC=H_
civil	?MPKHa
claim	%?~(RB
claim .	I[a36H
claim :	A:_EHZ
claim bonu	X8C?Hb
claim for	=<j1?Q
claim from	@EDaMK
claim no	SBU>KR
claim number	<=RBYa
claim on	?BIdI>
claim receiv	AC_<DU
claim was	H?aBHN
claim ⏎	O6f6<5
claimant	G7dA<N
claimant ¤	fL@IL;
clarion	HBGGaC
clas	GgL19S
clas :	0UKRA[
clas is	ZOIJa9
clas ⏎	L7FZGX
class begin	MAQXR<
clause	TaL?G7
clean	N1ZMCa
clean .	:>]HHS
clean air	V?AYFB
clean and	YaI>?;
clean ¤	JCaAHD
clean ⏎	GER[H@
cleaner	VE?VC>
clear	kB.WE;
clear .	YQ>UA=
clear by	m<P1@:
clear fund	q6:@C;
clear on	EGHbKA
clear the	IT1R:[
clear this	aKH?JB
clear ¤	ND?@_=
clear ⏎	RFIYK@
clearance	CZNZS8
clearview	^=ALTF
clerk	M<YBSR
click	KG?:b>
client	Z=38Ua
client :	aV;>AD
client account	fF9KIE
client ⏎	^UK@ND
cliente	DWYQ@>
climb	Jc8W9:
clinic	JD,O5f
clinic ⏎	UW6QAG
clinique	NVAWH?
clio	BSD=IY
clio ⏎	BSD=IY
clock	a=T8M8
clos	5H9TXd
clos .	=L.q8;
clos :	A>EEIe
clos and	WMYCJ?
clos balance	E=0H?h
clos down	:QKBbA
clos feb	AY>PX?
clos february	cCB>@K
clos for	=Q1PXY
clos from	@CHEAc
clos on	:]YBHK
clos ⏎	MA6^ML
close	_aN"@?
close of	aPK<?<
close on	BhV9Q0
close the	R?BCAa
close your	9d??CO
closure	9A=VaU
cloth	Q72SSU
cloth .	R@?Z9V
cloud	I@@J]U
club	cP/SH9
club account	]a<C>=
club de	FJ:b<=
club ⏎	hN,EO3
club's	JXBaG;
clutch	aLFAFE
clémence	aHFT@>
clínica	^8=K?S
clínica dental	a>>LC<
cm	T792Sd
cm ⏎	R;?8@e
cn	CQE_K@
cn ⏎	CQE_K@
co .	LQJZS>
co op	C8aOFN
co ⏎	ZY@8GR
coach	L:FQTS
coast	D@U@RY
coat	TTP;a9
cobra	SK>AJY
coche	TRC<[>
code	HED+qJ
code :	HSM3^J
code at	EEEHDa
code chang	f>IEC<
code on	X>HHTR
code stop	aSLBK>
codice	?aYBI9
codice fiscale	?aYBI9
coffee	??MRU[
cognome	=QZ@KP
coimbatore	KEE>[V
coin	R<@UZ=
col	aVCAE:
cold	Q:<HaW
cole	;J^UW9
coli	J>A<aV
colin	O=KS<Z
collect	I/El<Q
collect :	9:VXL]
collect by	LI?]IA
collect from	OOWX>9
collect it	=>XWDY
collect on	UO5ZDG
collect the	AK9aTL
collect this	.HAcH]
collect your	6VNIA]
collect ¤	RIG^9+
collection	bSIM+<
collection agency	cKEJN@
collection at	?LH[FS
collection ⏎	VT>:CX
collector	j@L<A8
collector ⏎	aJEEI@
college	QN_;CG
college for	R@IFIW
college of	ZYGII?
college ⏎	MI^C8L
colour	=VCMWM
colour .	F^FTG@
com	HS;9;_
com .	Q;HEI[
come	SF>c5Q
come .	@SaH=P
come and	9R.VLW
come back	>XPYO?
come by	[6T3=a
come down	VED=A_
come first	=<F^VK
come home	K?VV<Q
come in	[GZD/I
come off	cM4Z5(
come on	@;SY2]
come out	L?Ai@6
come through	<?XZHQ
come to	[W9;PJ
come up	[@DCEV
come with	NOS9SR
comedor	IBV=EX
comfort	MGH@ZQ
coming	V8D<Ob
coming back	;Y^=GM
coming on	S@<BB]
coming to	C=AaD_
coming up	aGC@DL
comme	OBF]8N
comme convenu	Y;N[@@
comme vous	=R=WBS
commenc	3dEUV>
commenc on	?YOELO
commence	[@GBJS
commencement	=jBMH5
comment	52CB=s
commercial	>aGDJL
commission	6Gh:GX
commission %	=JdFAE
commission consular	CZVQK<
commission expir	COIE=a
commitment	IWTBX<
commitment :	KXTDI@
committee	R3G>1l
committee .	PDG>JY
committee ⏎	W8V::Y
common	Ca=SDG
community	OPUH/Q
community college	[=S=CL
commuter	CEBaZ=
como	TY;5?U
compact	AeDHE:
company will	=EbHLD
company ⏎	WS7P?N
compensation	EBa7>W
competition	<AYGF]
complet	+e1ULG
complet by	@_FMJK
complete	1FEZNb
complete .	=:?]IZ
complete ⏎	8B@iDD
completion	GTW4;T
compliance	QC]FA=
composition	a<GCFT
comprehensive	]NG@F<
compris	JYG>JQ
compte	61Jg)]
compte .	<XaBF=
compte de	Q?D[KI
compte se	@E?cHB
compulsory	>YJLKY
computer	ES9_QC
computer generat	AYJ^J;
comunidad	UI0X:O
comunidad de	UI0X:O
con	_U"MKF
con el	GZ:Y@D
con la	W:EBJ]
concern	:=WNL]
concern ⏎	CAHGMd
concert	S6FJ0e
concert is	BGKFFa
conclud	8mBCE5
conclud on	>fDJI>
condition	2T94@g
condition report	D<FIMb
condominio	ZB9TCD
condominio via	ZB9TCD
condominium	bA3TDG
condominium corp	RD@ZHN
cone	SBF;ZR
conferr	B@JMKc
confidential	E]F6aA
confidential ⏎	R_L;GA
confirm	#:OqGP
confirm .	9CWXBR
confirm by	=VDEC]
confirm that	,3Oj?T
confirm your	.PTUZI
confirm ⏎	:Jaa;0
confirmamo	<=;aH[
confirmamo que	<=;aH[
confirmation	+D?c8e
confirmation of	>RB]IN
confirmation ⏎	=2J^B]
congratulation	6(dPAa
congratulation !	0=ZRRX
connect	T@HIVV
connection	_M7R8E
consent	PYN@EO
conservancy	UJ>WJ=
conservancy charg	UJ>WJ=
conservatory	a?>?^;
consider	ZUGQI;
consideration	:7DA@m
consommation	aD?KGC
constabulary	NRD<HW
constaté	XAEX@>
constaté le	XAEX@>
consular	ROGK7W
consular section	Y55O9a
consult	JYXCK?
consultant	?WSFJR
consultation ⏎	;GWSHS
consumer	bINHF8
consumer no	_ECMI>
consumption	c@PGH:
contact	/HJQY[
contact lens	EbKID?
content	U[RJ@,
content cover	AN[SK>
content will	aGJHLF
contest	KBH@G]
conti	Y??TIA
conti ⏎	Y??TIA
continu	MV;UBJ
continue	2e<IX5
conto	89a[;>
contract	HfBL'O
contract .	U[@?S>
contract ends	<TFDCY
contract is	AbBFDK
contract runs	@:K]I^
contract with	;Y<9D[
contract ⏎	DaR<DI
contractor	_GQ>DE
contrat	JUMU1C
contrat de	NaD9G=
contrat santé	TP;TEL
contrato	2b;/?W
contrato de	<_?;EN
contravention	aAGDCM
contribute	b9><DS
contributie	n;18DA
contribution	]<LV@E
contribution ¤	[:5V:O
control	/Y>[VA
control room	;IEdF>
convenu	Y;N[@@
convert	6_@TDR
conviction	N7J]KU
cook	MJF<E_
coolabah	]C>;FX
cooperative	aK<QM;
cooperative ⏎	aK<QM;
copay	I;>?Cb
copi	V7Y2MP
copper	IV6U7M
copperline	=HHVLa
copy	(3AOIy
copy .	:CBVDa
copy is	@@BXE^
copy of	3AV@Af
copy to	C@I>Je
cordles	EGDZW>
cork	SP:R_7
corkscrew	=RFEVV
corn	PFP5aH
corn exchange	V9<:YW
corner	GVPZ=E
corolla ⏎	JEMFKa
corp	RD@ZHN
corp .	RD@ZHN
corporate	bO?UD6
corporation	_JSFB:
corporation ⏎	]RGKH?
correct	:K>?Pb
correction	@>C=Uc
corsa	<]>TDL
cost	bb:9:D
cost .	;V9YNV
cost :	KaBJE?
cost noth	:RFDCa
cost of	P2a1QH
cost you	Ma=NR7
cost ¤	kO'H9@
costa	VN9MRP
costume	k7;93K
cot	:?[>Ba
cotisation	n(8R/,
cotisation de	eC==EJ
cottag	]CVEV:
cottage	^WHGO3
cough	dL<;=N
cough up	k<=?C<
could	kA#"dH
could be	]V>DQ;
could get	WSCC=X
could have	K>GEbF
could not	1M8BgR
could you	xK.,3>
couldn't	iM<3B9
council	NX3T/]
council tax	U4@X>Q
council ⏎	SXCN7Q
council's	Ya@ED;
count	aB(*Id
count the	c@DFI@
count ⏎	H?LJLb
counter	_>GY2G
counter by	c?HDFG
counterbalance	EaJFX>
country	QU81TP
country plann	DEKMJa
county	EMCT6a
county council	TPN;GU
county court	SA6OWR
county of	J<AUI]
county treasurer	QIVSG:
county ⏎	QKT9@Z
coupon	:,38w+
coupon expir	@@FGaJ
coupon per	G?KI]I
coupée	>C@=Cf
cour	R@Z:Z:
courier	0?4aaF
courrier	N@YVC:
cours	HM=AaP
course	ML2VAa
course .	YO?=DW
course fee	II8SBZ
course of	@BIHGb
course on	QSMaK5
court	[:Ka6L
court .	_KQ>BJ
court :	Z:DAK]
court at	^7C17b
court management	cGAILC
court of	M>ESG]
court on	@=I?Ih
courtesy	?S=UUN
courthouse	GCDFJb
cove	Y>EMCR
cover	R]:^9>
cover .	UW9W;J
cover :	4^K]AE
cover by	H=:aHQ
cover ceas	?^Y?L?
cover ends	RTX2@P
cover for	aY<Q<)
cover from	AGIEFa
cover is	]P>VD3
cover it	WI:[D:
cover on	@ZXPG?
cover start	DZMVK@
cover stop	SZM=I@
cover the	JBE=Ib
cover this	>H@gH@
cover to	BeJGJ=
cover will	@VEZL@
cover ⏎	TUXFM:
coverage	AlGL;6
coverage is	@eKHG;
coverage ⏎	IXC?KT
covid	@:IDFh
cowl	KZDUG=
cp	cK;AMP
cpf	CLa?LF
cr	@AW^F?
crack	]6UNDN
crane	X>DEWS
cream	a>;W:J
credit	"ToUAD
credit .	,NEJSa
credit :	6_YEEA
credit balance	3DVfLC
credit by	L=a@A:
credit card	c9HKY:
credit for	HGS[I@
credit is	QV=XE?
credit limit	]N@SN@
credit note	2b2e75
credit notice	<KdBME
credit of	*dPS:P
credit on	7:gEMK
credit so	EKe=L<
credit to	;)pP5A
credit union	Y:5FO]
credit ¤	B9Z>Ea
credit ⏎	7[I[5>
cres	O>>[FM
crew	Oa6Q>L
criminal	MDNLNa
criminal record	N:OMOd
cros	QV/H;Y
cross	GL3dS;
cross with	ME@a>@
crown	SA1QTS
crown court	B@GKFd
cruis	QEA<aH
cruis guest	]LH@NN
cruise	]>=8cA
crèche	Q;:a:N
crèche les	N;;^;O
crédit	BTC?WQ
cs	BFDDaP
ct	B[8R@S
cu	]WGCE?
cuenta	Q%Za5"
cuenta de	WBX8F;
cuenta el	K<D]HG
cuesta	j@@5F<
cuesta ¤	j@@5F<
cum	?TFXJM
cuota	E1,h6P
cuota de	XF;VH?
curlew	YEI?LY
current	LcQ<,M
current .	NRKZH@
current account	/Cc0>a
current charg	aK<PM=
current licence	Q[KFH?
current plan	];E;I]
current read	dHLEO>
currently	<ZXGDM
curso	Y@=PER
custom	L::NT]
custom ⏎	MEC4Ea
customer	FIF@cU
customer :	2KUSA^
customer care	?A^@^<
customer no	aIL>OD
customer reference	5?Z<Ka
customer service	A?ASI^
customer without	cHA<JK
customer your	A]7K]7
customer ⏎	=Z)PMY
cut	M=SJRV
cut it	=6C@Di
cut off	aFa)6M
cv	HHMLIa
cycle	ANRe<2
cylinder	S>KUAM
cylinder ⏎	UB>PCU
d	:a1S;Z
d .	HXEUR@
d o	D8IELg
d ⏎	JU4HA]
d'activité	<A]ACZ
d'allocation	O=X<BV
d'armor	VWA<CT
d'armor ⏎	VWA<CT
d'habitation	eED=GA
d'habitation sur	bGG@IC
d'ici	_T;+9R
d'un	KWBUV7
d'une	?9?=aV
d'échéance	dPE7H=
d'échéance ⏎	dEJ<KG
da	_a;EK2
da .	Y>?AH[
da pagare	_7=RBK
da sie	TXJFG@
daarna	OdMJ9,
dach	iB7DK?
dacosta	B:JIKf
dad	AWMY6O
dadurch	Q<S<KY
dafür	aAR=G=
dag	@Z>>AX
dagteken	T=NUC=
dahin	[L<WG6
daily	eWGA84
daily charge	dJE@JA
dak	7?a:^;
dal	Da.[<D
dale	RNX4WB
damage	AU_?BH
damit	4MEaTO
damit ist	@BCaID
damp	CbGFHG
dan	Mi./(X
dana	;WC[GK
danach	_a3N=<
danach verlängert	D_IDH@
danforth	LXFH?W
daniel t	N9USDR
dank	;:5h<S
dankend	>??e?B
dann	N^,VP+
dans	UCC:VS
dans la	YHF?X>
darf	NP@XFM
dark	<]GADV
dart	_DU=G?
das	IM^@"V
das geld	]6TKF0
das guthaben	8Ej;GB
das mietverhältni	>d=LD:
das nutzungsrecht	AS@aL:
das verwarnungsgeld	HE?aIA
dass	SOCa4:
dass sie	TE>YGM
dat	OR.Z5M
dat je	=M?aC<
data	3X[5RQ
date	TU;P3[
date .	.d6a6H
date :	?SIQ=_
date amount	a:YCE6
date and	]IDE?U
date august	QGH@G[
date by	cGECMC
date de	VaKKL?
date dec	GF?bE>
date december	a_S8@3
date feb	GA<fGE
date for	pH1+;J
date in	D=JXKa
date is	C98<Ek
date issu	:Y@UEO
date jan	R9SVDJ
date january	JVaR@C
date july	]KG?JT
date jun	aSKAO@
date june	H?IAMc
date limite	i=;8B9
date march	VOJ>LR
date nov	XK=SMC
date of	BS@J?a
date on	?J<KC_
date rs	cGEANC
date september	Z@J]N:
date the	XHWDH@
date transaction	HHD<Ma
date without	bCE?HE
date ⏎	XEOS5G
dated	?CAh3V
dated december	5SJXH[
dated january	:C7iCL
dated november	V@DXJD
datum	OCKI>Z
datum :	J6RQDW
dauer	9@<?De
dauerauftrag	a?>=GQ
daughter	QGLO6W
daughter funeral	cGAGJC
dawn	P7DCFg
day	P]:4WV
day .	HRX@;X
day :	IBZ6ZM
day after	U^@=<G
day and	Na;1NR
day april	>aGH@T
day before	VE;_:D
day blowout	CGDFaE
day december	aAA@NE
day feb	Q?I=aR
day february	OOHHY?
day for	_N/ELI
day in	<=;a@a
day is	VX39HT
day march	Y;DVAP
day new	>HG@Ed
day of	*^PEM_
day or	?[TFJK
day spa	B[LJX;
day to	ZZAAU6
day with	;T?NHX
day you	F]O@?Q
day your	T^KIK>
day ⏎	Q95/Rd
days	aa@;@I
days .	DS"[XO
days :	UU=IDI
days after	X?=CF[
days ahead	aX?=H;
days and	Ma[8<C
days at	RLJ@LZ
days before	DJ@fA7
days for	B?GJFb
days from	[S87VE
days i	U?@QWB
days in	KaIIJ=
days left	8p@6=5
days of	aJV3NG
days so	j<>@CL
days that	Z^N;C3
days x	KICaI>
days ¤	bCOMF7
days ⏎	CYR,^I
db	@NHS[?
dd	XQV9HD
de	?NLSOQ
de .	GgHTJ#
de :	?9YN?_
de alquiler	OYC:KX
de compte	@?><Ad
de contributie	f?8BIC
de diciembre	O)]R/M
de décembre	a?USC2
de electricidad	9GC_LS
de emisión	SCH@NY
de enero	R:SDOS
de euro	<c:S;;
de febrero	PKI=^L
de fin	RSU@E@
de fond	aJD@JF
de garantie	B_]2?:
de h	3:<8Rj
de idioma	W>@OX<
de junio	XZ<;GJ
de kies	P?>]C;
de l'année	UD><YN
de la	VKSG%R
de linde	YM<:BW
de loyer	=DDdI@
de m	H@BaD?
de ma	Z<IDKY
de marzo	XRFI4M
de mayo	UX=:IS
de maître	cAFEHA
de naissance	GbJJK<
de notre	ZC@VGD
de nous	Z_D6H9
de noviembre	]856=a
de pago	O??XDS
de paiement	SDGaI:
de propietario	O93[@T
de que	WZ:KA>
de résiliation	F8CeE=
de saint	QE:F;X
de santé	<M??YW
de su	RR[;G<
de séjour	DeDAB9
de votre	HR[TL-
de vous	XUC<ET
de wit	ISS-<W
de y	V3;UXJ
de ¤	["WU]"
de ⏎	L,aGGR
dead	Ob;F=F
deadline	J,)TaW
deadline .	=FEaGY
deadline :	R:;2UZ
deadline february	X?A;RQ
deal	2KB%rE
deal by	CbJIAA
dealer	7MA:Ma
dear	KVU>TG
dear anke	^WD=JD
dear anneli	]SECI?
dear brother	_CGSI>
dear callum	V@;^CR
dear customer	F^%JZM
dear declan	[T@<DL
dear dr	6Ue;FH
dear famili	L9@FDc
dear friend	[@:T]>
dear hannah	@SG>Mb
dear homeowner	EVFH_<
dear margaret	aJNMF7
dear mdm	OQQ<<W
dear member	ROD]:C
dear miss	1KYPG]
dear mr	TeJD8A
dear mrs	E^cQ14
dear ms	>VPS0X
dear neighbour	U298hJ
dear noreen	^OB?BM
dear owner	VP=^E>
dear parent	a@XW9<
dear reader	2X:[PI
dear resident	J8RCXY
dear sir	S=?E^E
dear subscriber	[L<V<:
dear tanvi	OEC_G?
death benefit	@AVJJ^
deb	P?DaI;
debe	ZM2OX6
debit	7,"~-:
debit .	[76VIH
debit :	EEAcJ;
debit card	8Y>0=_
debit date	FDDcL?
debit for	<E<_KY
debit from	H>;fE7
debit is	@FGaGD
debit of	a<?RBA
debit on	D@7mB;
debit order	.>;qB7
debit so	UT<WG3
debit the	<V>fL8
debit went	@A[OKU
debit ⏎	1WUd9;
debt	x?+F7#
debt recovery	bEECHE
debt to	_XHAI<
debtor	L?BaHA
dec	P%OZIT
dec .	P0VT.V
dec :	8::]<_
dec ?	iC?;=<
dec and	D:5dZ4
dec dec	O@a=BP
dec is	_B;TA4
dec or	aC9@?X
dec to	VB:X;R
dec ¤	^=AY9(
deccan	NW<CEY
deccan bank	QS?FGX
deceas	FBaFHM
december	U:^=LQ
december !	Q=I=R[
december .	X+fFIF
december :	E2SK=a
december ;	b>O9CC
december ?	eCI=>?
december and	f5B4L[
december at	8BVCOa
december between	?AYGHT
december december	>HW@B^
december for	W@M;[7
december has	GF?]MT
december if	FLBGEa
december in	^;?H?V
december op	UZY<@4
december or	@1a9>a
december so	m6DK71
december through	X>ED?^
december to	>Nb;DU
december unles	SWUCG>
december with	Pb5G=B
december ¤	H<IW/^
decid	2V<VST
decid to	@YI]F=
decision	67aN<a
deck	<[ATEK
declan	bW>*<L
declan ⏎	V[E@JH
declar	QLT?CN
declin	[NAEU>
deduct	49PV?c
deductible	CaZ;F<
deductible ¤	<cY>I;
deduction	M%g]:+
deduction of	<Ee<HH
deduction ⏎	I<^VF<
deed	H99aC^
deed ⏎	A@IGKc
default	nA;0D<
default .	aJICLF
defaulter	h>?:J<
defendant	Z8ITAR
defendant :	V??OHY
degree	@@HKJe
dei	J:@YIZ
dein	O6S]?<
deine	7OYV@O
deinen	X=>OFW
deinen austritt	E@ITJY
del	THH=F[
del %	cFAADB
del .	H3U?Bb
del al	F;gH>3
del de	J"_<_P
del segundo	a?8=EV
del valle	Z@9RG?
del ⏎	^?S?C;
delacroix	M]S@G?
delay	1<fH_6
delen	T5a4<:
delet	3c=D^7
delet .	9gD@T?
delete	YAA>G]
delgado	VSOPG7
delight	MLS<@Z
delinquent	qD47<5
delinquent after	jF;?A<
deliver	C<G[[L
deliver on	S<5X9[
deliver to	@9RYTR
deliveri	>GQFaA
delivery	H>AR^R
delivery .	<@?LAa
delivery is	DZc9C6
delivery on	@?H?g<
delivery ⏎	[>;X;K
della	J[U0AK
delle	L9[8Ca
delorme	aWD>F;
delphine	DYP;CW
delà	a[D>?:
dem	TOE?"a
dem .	>hLM?2
dem konto	_9X7=6
demand	gA.XM+
demand ⏎	g=A>H>
demande	8U9aTA
demandé	;7=a?W
demandé .	B<A[A[
demeure	aCFCHF
den	XQ?U3L
den .	8VYBGJ
den antrag	?gDCG9
den betrag	XVCT:,
den zeitraum	WHMPJ@
den ⏎	UI@OKV
denise	JS9R:Y
denn	<aC9DV
dental	[<3U.V
dental plan	=WERGW
dental ⏎	H=BWE[
denuncia	bDCCGB
dep	;;C[HU
depart	AME[Y<
department	=Xa8MS
department of	E[^9LH
departure	8?BAFh
dependant	@DQ_HD
deposit	Z6t>G2
deposit .	cEBDLF
deposit :	VYD>L@
deposit advice	<YSCFN
deposit are	>DCD[Y
deposit at	SD]BF4
deposit by	IHaBE?
deposit date	=YbFL8
deposit held	?@[@KZ
deposit is	>DRa];
deposit of	e/HZS)
deposit on	==WaE;
deposit paid	MVNK9U
deposit receiv	rA<1@8
deposit to	IDd?D8
deposit ¤	rFV%3%
deposit ⏎	G;SSEV
depositor	@SQGJS
depot	=B@EMg
depot .	JCEHDa
dept	Z/W>[J
dept .	_9E>ZJ
der	[/TP+Z
der .	^CM=GC
der beitrag	U8>NH^
der betrag	].Da;+
der jahresbeitrag	_@6ZA;
der unterricht	WE@BEW
der vertrag	BdA@K9
dermot ⏎	LFSRW?
dernier	:49Jaa
dernier jour	:9>P^S
derrama	S52Z;T
des	CEK:Gi
des deux	@ARZDU
des eaux	U@:NDY
des financ	WG?DFW
des impôt	cGE?IB
des rois	L=>9XY
des tanneur	J<CSYP
des tilleul	CXG<G[
des troi	MVO?GR
description	B<8(Gr
description charg	_MKKN?
desert	@QGXJS
desert willow	=SHYKQ
deshalb	MaV6H=
deshkar	IF[T5K
deshkar ⏎	;VW@GT
deshmukh	@QJHJZ
deshpande	LLZSM=
deshpande ⏎	MLZPM=
design	FaJIV:
desk	NeNS48
desk .	=UZ]<B
desk by	SQ9;RY
desk ⏎	U;_RF?
desmond	CPU]C?
despué	bP98?R
destination	AaJDLD
destroy	CCBOFa
detach	dMJENA
detail	RRG4aG
detail are	aY?TD2
detail by	TYUHD:
detail to	TG=HWT
detail ⏎	BIDGMb
deutsche	L?XCCX
deux	KWOV3<
deux fois	T:ST=A
dev	9@dT=>
development	[?RIFR
devi	X:EZFE
devic	N]:QR2
device	RWQI:K
devolución	N9^.8Y
deze	4/:Na^
deze brief	?;DWG[
dezember	VFd0F<
dezember .	RBf6=-
dezember bei	OEV<GS
dezember ⏎	9aXBA>
dhr	R?VDGR
dhr .	R?VDGR
di	QcP2,H
di ¤	Y<@WJ<
dial	;TY4IN
dial to	BH]:;S
diary	R>D]CI
diciembre	O)]R/M
diciembre .	a@:;GW
diciembre de	0>]^EI
did it	QGUXH?
did not	g@>@JG
did you	S?Y<OW
didn't	]IW.6T
die gebühr	O>:[a<
die hauptuntersuchung	@d@BB>
die kaution	W?W?JB
die lieferung	><=Va>
die mahnung	9DBfH>
die plakette	@d@BB>
die rechnung	A@@fH<
die sie	RVRBF?
die wohnung	=R^ND=
die überweisung	=CdCCC
dienst	9>e?GA
dienstag	SE8?WS
dienstag .	U8:@XU
dies	<]>PYF
diese	TCUI?M
diesem	M]=PL<
diesen	MQSVB=
dieser	>UQCa9
diesmal	K<S[=<
diesmal am	;BWZED
difference	Y6^B=<
difference ¤	KEaJG>
different	ES<ZES
digital	DKL5YY
dining	La?@MD
dinner	9[MJMP
dinner money	C?ZWIQ
dinosaur	IR<8Ae
diploma	?9WFJc
dir	G9d7C<
dirección	<aA@GS
direct	:2Hv7K
direct debit	C3%|9@
direct deposit	6Bn3F@
direct ⏎	>GSCI^
direction	WS;ACU
directly	;EZaD=
director	L:V9>^
director ⏎	aHDJJF
disability	?EVJLY
disabl	=aYBE3
disabl park	FS]GI:
disagree	Q=M@@a
disappear	7H:/Va
disappear from	>SC4>]
disappear on	D:EGaa
disc	J]:a=>
disc ⏎	E^JZL:
discharg	[;8UCU
discharge	V/U2?b
disclosure	@Ua=KL
disconnect	JS@]C;
disconnect on	BXEYE?
disconnection	oB?6A<
discount	Q^ICQ:
discount ¤	TCCXK;
disdetta	2E:aBO
dishwasher	CVDMa7
dismiss	@GCbJ>
display	@aCODE
disposez	bFFCJD
dispute	WE@[J@
disregard	05/vAB
disregard the	/D@oI9
distribute	>JcIKB
district	U;J:4h
district council	IR@I?]
district ⏎	[:I<BT
dit	Z1Z,9P
dit bedrag	W@X7E=
dit jaar	=?[@EY
ditt	0ag:<A
diversion	AEFBHb
dividend	'4v5=D
dividend ⏎	@D_FGB
dj	Y=@VI@
dl	<ZHGKV
dlamini ref	TFW?NJ
dlamini ⏎	JQAaLE
do	CL1jDT
do .	H(D^?b
do anyth	C/UWA]
do it	Ra:RR;
do my	cDGGAA
do not	.4CkaR
do noth	5aNR;M
do so	]UK/R;
do that	;fZAF6
do the	E^=O8S
do this	?XK=J]
dob	>J7BAj
dob :	BAIFKb
dob ⏎	GN=GBa
dock	N><P<b
doctor	DYA=9^
doctor :	?TG<J[
doctor's	A[D@IS
document	CBCQ5f
document .	>EAQH]
documento	;T?<G]
doen	1EGaAR
doen .	73PaFT
does	MW[,CJ
does not	-Yf9BQ
doesn't	],CT6c
doesn't suit	BCJFHb
dog	*V9[XI
dogs	MO9P]G
doing	<RBUOW
doit	WMECX?
dollar	6N5Kj9
dollar in	D=CAc@
domain	<WCQUK
domain name	G[IAZ=
domestic	^aFBI6
domicile	G_IIJ@
don't	JSUU'P
don't have	IKcLK=
don't hear	>a?B@S
don't let	8TZ=DR
don't make	[B@OEO
don't need	=*Zd;Y
don't pay	EL8XQU
don't want	MAFU>a
donation	<B>HAe
donc	:TJa?:
done	]=FU0R
done !	J5_[9D
done .	NK;]?N
done :	HTH@KY
done today	^H@NBA
done ⏎	hB>6CT
donkey	>EE?X^
door	J/2Gea
door .	QM/Ie@
door by	@H]<]:
door on	H@WBNZ
door open	B>H>V_
door ⏎	BR:OPX
doorway	BH]>GO
doreen	a@[?J<
dorothy	@GYFLY
dos	a:=9Z8
dose	H4=5>j
dose due	;EDADc
dossier	U5:OVR
dossier de	<@CAaa
dot	X>XBE=
double	<-CXcC
down	aM"NNE
down .	Mc=PN.
down and	[VFDD@
down for	_I?N9G
down on	a<D<GX
down the	?QHZIL
down to	9KBeB<
download	A_A=SG
downstair	TEH?La
dozen	0G8TgH
dozen for	D7CBaW
dozen ⏎	?NH]TA
dr	NBRB+e
dr .	aEP"2X
dr f	KEaPM@
draft	V6E[<M
drain	[C9E>a
drama	b@GOG<
draw	HDa,b4
draw is	aWKB=<
draw of	>G[IXI
draw ⏎	P=ZAY;
drawing	BQHa?C
drawn	g7Q)[-
drei	CNY6VJ
drei teilen	M@]@F=
dres	T?AU9U
drie	DMLWW9
drill	B]FBX:
drink	FHT8aA
driv	8pG;M3
driv licence	>pEAA,
driv school	VF@?PX
driv without	BbLGHC
drive	CW?3RX
driver	PN^>=N
driver license	H_KLK?
driver will	?@c7CT
driver's	IeIEH;
droit	K=Z=[6
drop	N?NR&b
drop in	TS@BFV
drop off	@V=];X
dropp	],<a;C
drum	V9]<;X
dry	KULH@T
dry .	@NKGF^
dry fork	PHZ@HA
dt	d?:M?;
dt .	_B>T@;
du	>L@f>O
du au	PO0=VT
du décembre	==aVC;
du er	<9W?VZ
du janvier	,00f]N
du littoral	@HSUGV
du novembre	N?UWD=
du port	5[56O^
du premier	W@BVGE
du rhône	EFV:KZ
du val	?EIWAa
du ⏎	FSSX>;
dublin	?@WDH^
duches	fD@=CD
due	S"=P"~
due .	UM*O;U
due :	QGI96c
due after	eHACHC
due amount	QHXLK?
due and	_CAPG=
due around	A<Q<Ae
due at	U::X?Q
due back	99A5?k
due before	?aIFGB
due by	cNKD=?
due date	f,#d>2
due dec	FH@aC?
due december	F9G]DR
due dt	gB<:C;
due feb	898B;k
due february	M6&^4Q
due for	-aWRGH
due from	VDR9GP
due in	A7a#1e
due jan	O7(f>I
due january	Y=-a5>
due july	RNH[M=
due march	BV2W3U
due may	Z6@TDQ
due nov	NC8YEO
due on	c8[>7L
due to	.En#3W
due ¤	|<M08=
due ⏎	K""a/^
dues	e%&c04
dues ⏎	LEEaH:
dunmarrow	CRF[H=
dunmore	SNMa9B
dunmore ⏎	ES<cE8
duration	?fIJG=
durban	QZBVE<
durban ⏎	RVBWE?
durch	=]?BZD
dust	8R<V<_
duty	^R9CPH
duty ¤	a=@UG@
dwell	7jC?HB
dès	BO:Y7Y
décembre	V-e=T=
décembre .	GC_N6N
décembre :	aIHDJI
décembre ⏎	PKXKC9
défaut	aEHCIG
délai	XQ:5TN
délivré	EcGFG;
délivré le	EcGFG;
démarche	N6YOAY
démarche à	N6YOAY
déposer	^[E?H:
dépôt	>?e<F@
día	Ta-<4R
día de	OT8MBT
días	GX]-;N
dû	P<PXA5
dû :	?E<eIC
dürfen	UaE:A8
e .	[66cE?
e bike	?[;^GF
e book	?_^AE6
e mail	0XR^LC
e non	Z7CLGX
e oe	AAE@b@
e ticket	;:?ODa
e transfer	LC;c=:
e trimestre	SEW=A>
e v	NURQ>5
e ⏎	SVT>HG
each	dJW>D7
each .	g3R-P;
each and	TCaBB@
each month	KTAa8L
each time	U^A?@M
each week	DOaFK>
each year	MR8SET
ear	=<FTDc
earlier	Kj7:9B
earlier .	Q]CE@?
earliest	Dd>99Q
early	%O[NbI
early .	?>[ECZ
early bird	A86:m3
early learn	?KMZJV
earn	<a_'>S
earning	26lD?P
earning statement	@FcJN=
earning ¤	>GZDFa
east	FD6bGY
easter	:V6QKa
easter .	aNICE@
easy	dBIN9B
eat	=Y?;;c
eaux	P94W>Z
eaux du	T@9VBT
eb	A^C;GK
ec	=AAb>U
economy	Y>?E@Z
education	;ZU@VG
edwin	@EIVLa
eek	bFEHED
een	AfK"VD
een nieuw	AaGCHA
eens	]@C6Ga
eerste	2Qh2:K
effect	8gVM9:
effect .	NYVDJ=
effect from	;OUTER
effect on	<hBEE8
effective	HeK@=B
effective date	PcG@K=
effectué	B?g;B:
eft	W:_L@2
eftpo	AG=fB<
eg	8LbO:P
eg ⏎	:LbO:J
eggs	f=8:>T
eichenrode	@>ZV?M
eigentümerversammlung	[?;BB[
eight	NRZVC:
eight .	:ScCF@
eight week	SZ7RL<
eighteen	W9b9?9
eighty	AHMBMb
ein	RU9_BB
ein .	Z:8a<C
ein guthaben	=IcCKI
einddatum	5m:7@6
eine	PZF9WD
eine monat	gB9@DD
einen	<YO0]H
einen neuen	EfG>I;
einer	Ed=8=N
einfach	B];[FF
eingang	TN?YF>
eingegangen	N?5iC1
eingegangen .	;;EiI@
eingegangen sein	aQ<>K<
eingeht	aIFHL@
eingeht .	aIFHL@
eingestellt	8]:aE:
eingetragen	E@ITJY
eingetroffen	9Q=A[T
eingezogen	2:/q=8
eingezogen .	4;7m>:
einkommensteuer	_>P7A9
einkommensteuer ⏎	^EM>D=
einlösbar	;d6:K>
einschließlich	_MP5>9
einspruch	^CPBD@
einspruch ist	aG:IIG
either	HP45Ec
either party	@NLKM]
either side	E;GAHh
el	KS=WKK
el .	Qa0E;G
el ascensor	eEB=H>
el contrato	;f>7AH
el de	DaPT/K
el día	_8>CFY
el importe	I==bGA
el recibo	]./a=3
el y	6Lb5CU
el ⏎	GSL^9,
election	208X=k
election ⏎	@AIKDc
electoral	B>E?Gf
electoral registration	GAMLLa
electric	KBZP3S
electric cooperative	aK<QM;
electric ⏎	RBaH:>
electricidad	OC>UJN
electricity	[OW%>S
electricity bill	fG92LP
electricity kwh	QLI:N[
electronic	8GTOZP
elektro	NTV>A=
eleven	UaGR8?
eligibility	GaIIa9
eligible	J>WJ]:
elle	Da7Z50
elm	ZPW.CH
elm court	?ZH?HR
elphin	k<>@D<
elphin ⏎	f>CDF@
else	KS9UHP
else .	_<Q??O
elsewhere	9b:?BW
elsewhere .	?T>GL]
eltern	M;<WEY
em	8aYU89
email	'RRZWP
embassy	]K;Y?=
embassy of	a?=[A5
emeka	6]9L9V
emergency	aPI:<O
emi	XI8a@:
emi of	[@CRDA
emil	iaL/7&
emily	L@CGJ^
emisión	LBG9Ma
employ	KL;CDc
employee	)5hL>Y
employee :	4@aRET
employee ⏎	E<JZKQ
employee's	ABGEKd
employer	%QFK:k
employer :	:^??HR
employer contribution	@EGFHb
employer has	IBBCMa
employer to	>CCdI@
employer's	FDEGHb
employment	GYD3>a
employment tribunal	aC5IGW
employment ⏎	F=@FKf
empti	g:BAHD
empty	?g1T<H
empty .	8[F]D:
empty by	Wa@CC<
en deux	[PV7>@
en el	IO_:<H
en espèc	TD<ZFD
en la	M8UT.U
en ligne	]YEAJ<
en met	OI>LQU
en su	M4UZB<
en troi	Y@X9A<
en vigor	<^GRG=
encina	R<:QDZ
encina ⏎	R<:QDZ
enclos .	eU+G<K
enclos certificate	D=EZKY
enclos form	?Z?F[I
encore	_PB6?S
encumbranc	J@NFOa
end	PkAFG3
end .	XZC@G:
end date	2dB_>.
end of	]Z:G9H
end on	Me1R7:
ende	IQ:OFV
ended	;CNa=Z
ended on	==RBKc
endet	>_.Ja9
endet am	:X9Ha2
endet mit	A]=>FP
endet somit	AfD<J=
ending	B_ES#Z
ending .	dCFIAK
ending :	GGTaN;
ending april	EG>AMc
ending balance	<E=<Jg
ending december	?VZGKN
ending in	?B=gFC
ending march	@Q@8Fd
ending on	YVFR:0
ending ⏎	J_SJ7@
endowment	?@bLH@
ends	)i#Eg:
ends .	<]FZS7
ends :	@aE?PC
ends and	E_FSL>
ends at	?[[>S;
ends december	IXD<?Y
ends jan	IG?aK7
ends january	>RCT^8
ends march	6J85Tb
ends nov	G^HCJ@
ends on	9a6VDH
ends ⏎	ILFA7b
energie ⏎	f=6OD;
energy bill	PGE@VW
energy ⏎	LIKP@T
energía	9GC_LS
enero	Q9XBOQ
enero .	M,a+KX
enero al	@DAGaB
enero de	OIQTM?
enero y	;;=CXa
enforcement	aJ>UGC
engine	UX@?Z8
engineer	+OA=Jl
engineer :	@5CRKb
england	<UCUJT
english	I4?;Fg
enjoy	EYMH/V
enjoy the	M@N]BJ
enjoy your	AAZ7Fc
enough	]FRMH=
enough .	=BeHHA
enough in	PBDaM@
enquiry	?@DT[T
enroll	TE8aBP
enroll in	U@=SDV
enrolment	e07;UI
enter	LQ@VQN
enter on	M[QKI@
entfällt	V@NUCC
entitl	J^a2?A
entitl to	DXa6BF
entitlement	Ka67;Q
entitlement to	@gAAI=
entre	HCb3@T
entri	YU415X
entrichten	]>7<X?
entro	n@/%:U
entro il	iC1(<X
entry of	I>LKM_
envelop	P:SZ@O
envelope	aUX-8@
envelope .	T^HDO<
equal	XU:MIH
equipment	7M;QX[
er	JG@B<j
er février	MT>:VQ
er janvier	aB;QF@
er mars	WY?8EM
er trimestre	O@PV?5
eras	;hF8BD
ercole	;WAJBU
erf	^SCMF;
erfolgt	E<i;;:
erfolgt bis	?@dBBB
ergibt	Y:_6F4
ergibt sich	a=Q;H6
erhalten	/"bn<7
erhalten .	K5NaCR
erhalten sie	.=ba=4
erhalten ¤	MGLW8G
erhoben	c@1=AS
erledigt	BBT]B9
erledigt .	=FVZC?
erneuert	UD??C[
erreur	[<=YD;
erreur de	a>>SF>
error	0L@X7]
erst	<;AXRa
erstatten	NBQZE?
erstattung	9EfBDC
erste	R>[@T=
ersten	b>JCD;
erteilt	dCBCHC
es	;JPOAa
es am	ZW=?FK
es bitte	aSE;EE
es ihnen	I7^<EY
es ist	@@CdK?
escrow	AIaTI6
escrow account	?IcEKB
escuela	S:7a?7
escuela de	Z@ESG@
ese	N^B=BH
ese mismo	VaFBI=
esplanade	?=I]CP
esposito	=LCAIb
espèc	TD<ZFD
essay	7FS8Gg
essensgeld	e88P98
est	>8UaTH
est donc	AA:eDB
est valable	FZE?AR
est à	W_9;D<
establish	^UB@?M
estacionamiento	D[@@DU
estacionar	aC?EIE
estacionar en	aC?EIE
estado	[@IHNS
estate	VG[O:@
estate account	;H_JLY
estate of	P=e7?A
estate tax	XMDYL<
este	;?@YaE
esther	?C]CFO
estimada	VYAV:9
estimada señora	AaZAH=
estimada sra	XT9UB8
estimado sr	<6b<GV
estimado vecino	aUDAG>
estimat	UWM%8Z
estimat tax	aU5=ID
estimate	D1EE[a
estimate ⏎	>>EAaR
está	NQ7K>Z
et le	RKQ8AX
etwa	5Db9BS
eu	;U@XES
eur	n"Z>J*
eur .	U4[,UE
eur ⏎	c1^D")
eure	[8US=8
euro	a<CYg"
euro .	ZCF>c.
euro ⏎	a8TKC5
eve	R<?B]L
even	Y>6FM[
even .	V@?X?D
evening	M<:];P
event	N7Z2]F
event :	^AF>^;
ever	;3PEaa
ever .	85R7]a
evergreen	aA;KaA
every	:P=>nI
every day	R>DG]M
every four	CGaJGA
every month	Ic@L<H
every visit	GELKLa
everybody	VLN,6_
everyday	@TCCH^
everyone	Ka>POA
everyth	F1ENaa
everywhere	L;W@Ca
everywhere .	L;W@Ca
ewan	=EZAF]
exactly	BCAMLa
exam :	CFMKIa
examination	^5S%3[
examination form	a@IBLF
examination ⏎	T9A?>a
example	"O*HyH
example .	@@H=a^
example pay	FHLFaA
example ⏎	*W;T[N
exce	ZYJIN@
exception	h9?7FJ
exces	KTf-<-
exces ¤	PXU@E:
exchang	H>N]=O
exchange	BL2S[Q
exchange on	?T@BK]
excit	_BV?A8
exclud	CTEFa@
exclusive	Y[AFJ?
exclusive right	Y[AFJ?
excus	C>BMEa
execut	=aGEJM
executor	L@^TCB
exempt	VJEaL?
exemption	U=<TFY
exigible	fDB<HC
exist	=XIZJL
exit	<a=P:L
exit fee	=fAJ>:
exp	3bLHT6
exp .	?@BYa=
exp ⏎	BaD=HH
expect	N>s"-K
expect it	RVXCM5
expect to	?=[?Db
expens	CCdI<N
expens claim	@Mb@LG
expense	QU@@DT
experience	Aa?@LD
expir	7~""c*
expir .	WDB?YM
expir :	1aB:_6
expir feb	>[EQ;N
expir jan	=bJAQE
expir meter	bALGJH
expir on	;~3&23
expir ⏎	=]?P[/
expiration	2i>8TE
expiration date	6a?:VJ
expire	-o%#SR
expire le	BS>@_<
expire on	4Y869^
expiry	.x8I8:
expiry :	EgKJM7
expiry date	3_?C>O
expiry ⏎	BbGZF2
explanation	MC[;NQ
explanation of	MC[;NQ
expo	B@KIbC
export	5]j4@7
ext	^TC@CB
extend	=p.87G
extend .	<jDFH6
extend it	CeDEC=
extension	IhHAE>
extension .	TZIPB8
extra	>HVL^I
extra .	R=GDa<
extra to	NKY<HV
extract	?JIJJ_
extract from	BAILKa
extraction	P?:aF5
eye	E3;O>l
ez	<WH<E_
f	G^,W,U
f .	UREY>8
f ⏎	5J@dCP
fa	<XG<H[
face	CY=?XQ
facial	A6EEaV
factory	;YCX>T
factura	D1Pa7O
factura de	9GC_LS
facture	B=@m.6
facture du	HC:aD?
facture n	VA@VF@
factuur	O=4a>;
fahrzeug	@c><DE
fahrzeug :	CfDAF6
fail	qLI)6=
fail which	jS>5D0
failure	GA=;fE
failure to	GA=;fE
fair	)Db2Ka
fair wind	?RKDKY
faire	P7QW<T
faire .	55U_AZ
faire parvenir	dFG:GD
fait	@J5FK_
faithfully	J=DVMZ
fall	nADME1
fall away	8^WaD-
fall due	o95KC2
fall on	j5J5P9
fall to	dK?@K>
fallen	Q8?_EP
false	RDGZM@
famili	dDA,/Y
famili who	c@DCG@
famili ⏎	L5;B?g
familia	X8T8EQ
familial	<@^=BV
familial du	>AZ>EW
familie	RiFJ)'
familienkasse	>Fd@C?
famill	eG>AHH
family .	O6BaTV
family assistance	7SY>HY
family court	BHFFHd
family plan	NZERI=
family portrait	HG?XYC
family ⏎	R_Q5J:
fancy it	:PVDCX
far	aZ=;=D
far as	?eLJH>
far ¤	bIICII
fare	R:7aQK
farm	_P0QGK
farmer	PSW=AM
faro	P>@PEZ
farrow	ZF@BIO
farrow ⏎	HI@FIa
fast	%a57[[
fast .	>SJHCa
father	]J;LHQ
father's	N:HNHa
father's name	F=JPJa
fatima	9?V<Dc
fault	7h=X6@
favour	8VbGE=
fd	?ROEJV
featherstonehaugh	E]WNH9
featherstonehaugh ⏎	Jaa<K?
feb	RL:C_L
feb :	V8?<:g
feb ?	lO;8<4
feb am	X@a>C9
feb and	NQU9]<
feb as	N>EBG^
feb at	KCFADa
feb feb	MDCaZ9
feb for	T9_:@S
feb is	N7DCHf
feb or	TU@=<W
feb please	dHFBF:
feb pm	U;COSS
feb thru	Q?I?_=
feb to	DGW2]M
feb ¤	j<I6N0
feb ⏎	_PBG]"
febbraio	G]*_:-
febrero	OJQ;^J
febrero .	KM638d
febrero de	ROFGd&
februar	PDW4YH
februar .	?NF8XU
februar auf	HDc@K@
februar kr	T9aA@5
februar und	C>BGc?
februari	X:N*a8
februari .	T]@P52
februari kr	_9N<;<
februari ¤	I?a;BC
februari ⏎	a,L,[0
february	QEA>aT
february !	NBDYW@
february :	G+NONa
february ;	MYJ2MR
february ?	qJ275E
february after	>8^=WX
february am	5AEGCi
february and	VE;FaJ
february at	F:N*Bm
february between	E@?@Ff
february fees	MJCaD9
february for	NaTAW6
february from	Y4C:;e
february has	@IDaLC
february in	NZ[EE;
february is	PE<ZTN
february on	^C?V=?
february or	kB3@Z3
february pm	S793ZX
february so	IaOT7D
february the	RR6:?_
february then	7]:<]@
february to	M4?)a[
february unles	SbD?E>
february until	?BLKXZ
february we	SYBDS=
february we'll	QU7RNK
february will	]875>^
february with	<AGBdB
february without	@ZYKID
february your	=ROROO
february ¤	c2CRU"
february ⏎	PD;KG^
fecha	JO6O1]
fecha :	La=UD8
fecha de	I=CT=^
fed	<BeGLD
federal income	EIGFLa
fee	h+5_^+
fee .	U?'aVD
fee due	:BWd?9
fee for	O9:GaT
fee is	_26WLK
fee of	W=?6fJ
fee r	V9@M@Y
fee receipt	?SHaL?
fee rs	aDX0;G
fee waiv	6HWbB;
fee ¤	d::aC"
fee ⏎	L5ZMYE
feed	C<[VBL
fees	x52Z";
fees .	EQ?YFP
fees :	S]ATC5
fees and	R7TXCK
fees for	b<5Y=*
fees of	cECHMA
fees ¤	hN1O9>
fees ⏎	b<6Q@3
feet	DPZIX7
fehlen	N8Y?CR
fehlt	h;>>H>
feld	@T@aL9
feldman	R>X5DY
feldman ⏎	]ED@GT
fell	f@;=CK
fell due	f<DBL@
fellow	H:e=C<
fellside	8X[A[8
felt	?REAVW
female	NVI?GS
femi	I@W39e
femke	CaGWJ>
fenc	^ABGW@
fence	WL[PJ(
fence weld	[M[?H4
fenland	Y?;F<^
fenn	EUA=@X
fennel	CUZSB>
fernhill	E?B^FV
ferrante	JWR9FO
ferrante ⏎	OWR;GJ
ferreira	:SQY>O
ferreira ⏎	8XV]A4
ferri	Z=;S?O
ferry	DaM8DK
fest	Z?J;[=
festgesetzt	WAY?A9
fetch	A[E2G]
fetch it	;?SCOa
fever	S=JJIa
few days	a>FWKA
few hour	@@XDDa
few week	GXKLW@
fiat	Y=:XDC
fibre	BI7Wa?
fibre has	E@LHaE
field	aW0A9N
field ⏎	8a>>GV
fiet	8KM8d4
fifth	<QWHaA
fifty	<WBQaD
fifty year	GaFHJB
figure	N@ZWE;
file	V_10>V
file .	dI=2BX
file stay	>IF=I^
file ⏎	CPO;HW
filed	SP;AWQ
filing	e@K8?E
fill	>KCCQd
fill a	DAJHGb
fill in	0LV7V]
fill on	RBD?DZ
fill up	8[JIVP
film	9YFTW@
filter	;EBBHc
fin	:fQ@U"
fin de	L^R;@<
fin le	5Z8B]3
final	O0MeU9
final bill	5<GhBE
final date	fFF:I?
final day	BJ>B_M
final demand	MD<]HC
final notice	P>G>a=
final payment	Y>6]C:
financ	MD?BJa
financ publiqu	WG?DFW
finance	[FU:UG
finance desk	dC@GHB
finance ⏎	X1SXDC
financial aid	XHU;LB
finanzamt	K5X/7X
finca	OE=WET
finch	R[24IS
finch ⏎	QX:=BQ
find	B9YGS]
find a	8<SEKb
find it	:;aRWB
find us	Q=FHIa
findet	89ULYU
findet am	89ULYU
fine	l5"];F
fine .	YBB<=_
fine and	YA@Y?<
fine of	hIC@@;
fine so	bCC@LB
fine ¤	IB=e<5
fine ⏎	aQJ?JF
finger	a8H]F:
fingerprint	M>NJOa
finish	"v"LUD
finish by	>LC;Be
finish on	7p%B;M
finish up	:aDYA;
finish ⏎	?TETX@
finkwik	cDBFJ@
fino	:0AeBT
fiona	R7CHGd
fire	E^HA6Q
fire alarm	CaHDID
firearm	E^H=GI
firm	]Q@=IM
firma	C<U5X]
first	Q3TF[P
first .	E]MS;O
first aid	@a;S6L
first being	^@WFCB
first come	A@JKXZ
first day	@R84Id
first deposit	9AiAF7
first half	WEEU<L
first instalment	MEHSY@
first is	e@?EJE
first lesson	WUGFP@
first match	VAZ?R=
first month	X3T7g4
first name	HFJHLa
first of	nK2A=3
first on	<Z7X@S
first one	gE7R;?
first part	F=ABKb
first payment	S0jGA7
first prairie	@KXYFB
first prize	KGYDX<
first repayment	OBB=RZ
first serv	<?EGV_
first three	OAIF_?
first time	:CSdG9
first ¤	aLMM7B
fiscal	D>A:Y^
fiscale	?aYBI9
fish	HRM/I^
fish or	>AGFR_
fit	aW9N=A
fit a	bAIEID
fitnes	JZ9UT@
fitnes ⏎	Ya@UA7
fitt	@2"ZiO
fitt .	H:9NZU
fitt ¤	P<?Y9T
fitter	Z;DE^@
five	=fXI%G
five days	UQW?GB
five minut	=QHGHa
five work	QCI^K@
five year	0nN89B
fix	aT;2KG
fixed	Ep2;1O
fixed deposit	@SQGJS
fixed for	N?KGH^
fixed penalty	a@JKLD
fixed rate	4[>?RU
fixed term	:jC>H@
fixed until	=HEB>f
fjord	I@EEc;
fk	O>SVBD
flat	IYR?CT
flat ⏎	ATY5PQ
flight	S=U"Oa
flight from	S?Q@YI
flood	/Da?>b
floor	DHP4Ia
floor ⏎	?@JJU^
flow	B_GBT;
flower	N7S<<]
flown	Zb>;>7
flu	6I>==h
flue	QR<T?K
flue swept	V>DXE>
fly	Ci+UD<
fly on	?aIaC@
fly or	?aHID>
fly to	NRGMZ<
flyer	;QDDa;
flying	SM=>]>
fob	Y?@aCB
fois	aBUGM3
fois .	DB[VF?
fois :	a>S6>D
fold	SFD=E]
folder	7LYWBN
folio	8=QQJa
follow	aBIS9P
follow .	[;OPBH
follow :	I5FEZ_
follow by	IBaSB8
follow in	@ADaGQ
follow on	ZU?TK=
fond	mB87C9
fond er	aJD@JF
food	J^=T;T
food ⏎	PL?CH[
for %	>;EBg<
for .	a5?S1Y
for a	3c6I[M
for about	=@ABBe
for all	FRDaR=
for an	>S<:>c
for another	aO3@1Y
for anyone	<=HFg;
for apply	@GFJEa
for april	:>JU:a
for beginner	JTP;KQ
for biscuit	FUHaM<
for by	F:Qa8O
for cash	@8TCXa
for choos	U[<MDG
for christma	MDYGU>
for cineplay	AS@KGY
for collection	KYZ8CH
for coming	W>?;^O
for days	B[;2aE
for december	[@:YEJ
for delivery	6<:NaW
for each	a[B>J=
for easter	?aMOJE
for every	RH?6QY
for everyth	TWMSI@
for feb	a<X:A>
for february	T.1e6T
for fees	aHEEGD
for free	ULA>aD
for giving	B:<MaW
for good	_V?S<1
for has	MDQ]F@
for her	JdHID<
for his	PZC@EK
for home	I?HA[S
for information	=888An
for is	f<C?CG
for it	Y'm=3.
for jan	[9S@<T
for january	Z07^FI
for june	PCSVB@
for jury	ACGKId
for keep	UFG?J]
for lett	:NE_FK
for life	E4KFRh
for lr	<cGRK=
for march	c2;L?Q
for me	[9?FE[
for money	P7LQC_
for month	,kDJS4
for more	Ca]<G?
for mr	aQ:>LN
for new	4R7HfG
for next	V<B<?a
for night	CNE[T@
for nine	Ha=SG<
for noth	7VAUSN
for now	WN=7@[
for october	^JEXL7
for on	E675k8
for one	H]7Ua*
for only	B<DAdB
for order	C>RUZ@
for our	VDIFY@
for paying	3M@lMC
for payment	V8*b;F
for plot	OBD?La
for renewal	(_9VSI
for repair	HABDHa
for return	CG?dM?
for rs	?XW@JS
for shopp	=;VbA=
for six	@YQDDP
for stay	>HE0aT
for taking	a[D@E<
for tax	G>CB]U
for ten	PPEaI=
for that	APZO:R
for the	R:WJEZ
for this	T_U@H9
for those	>;R=Dg
for three	JcVQ9*
for to	KFI>Ja
for twelve	9bT;@A
for two	6xJCC"
for up	AO[;>S
for us	LJSZA;
for week	>WCBA]
for which	bT<HG=
for women	R@IFIW
for work	9ea5E=
for year	:J@:9h
for your	V@:ZGO
for ¤	=GMDs2
for ⏎	N<IN[K
force	2a6N;U
force until	?Y=4AX
ford	PLC?YR
forecast	N<;AAd
forecast ⏎	@>=BDf
foreign	?dFJJ?
forfeit	RY78_2
forget	4J3n;G
forget about	@BDgF7
forget the	KDH^K@
forgiven	9@=k>3
forgot	ZKVAF@
form	<ABA9v
form .	;=ZHLa
form a	EiKCH6
form and	=<GaH]
form by	76WDGb
form i	DDCANc
form no	A=W?G_
form of	G<MaJR
form to	?RS<Fa
form with	CPXGZ9
form you	=OGSGV
form ⏎	RX=IAQ
fort	8aFDVP
fortnight	YVUEA?
forty	7cITW:
forward	=8SJ4f
forward to	POT?JO
forward ¤	5BYIA_
forward ⏎	@CCAKb
found	T_HSC2
found .	SWFVL<
found a	dE@>E@
found no	>DfBHA
four	UHN>MT
four week	P<g89P
four year	;lAGD5
fourteen	c=IMC?
fourth	aRJAG<
foyer	dB@AG?
fr	,E=Y=n
frai	G=)RaO
frai de	PI3Ja2
fram	K=?^V;
frame	T;?^@Q
france	9FA^GY
française	?RHFG[
frau	HTQS6K
frau aydın	VF>ZI=
frau brandt	A^MK:K
frau dr	Ya?EL7
frau petersen	?]?=CU
fraud	=CDG]S
free	"B*-~P
free .	GD*LWZ
free advice	_REDH@
free childcare	L[?QIL
free entry	?WFWP2
free for	H-=9]d
free gb	BdJ@F=
free hear	DAFJc=
free month	5h;25O
free of	9EW30b
free on	9_DBIU
free plan	aEEFMD
free to	2]?>]E
free until	BBKCBb
free with	IAHCaB
free ⏎	:6;<k:
freehold	aB@@KQ
freeze	VGDSS;
freezer	=:J>Cg
freiburg	>EHYJV
freiburg ⏎	>>HYLX
freitag	][A@@7
fresh	9lQG:D
freya	i@><@B
fri	D*'V"r
fri dec	WE>I@]
fri feb	F?B_:U
fri jan	U<>E>a
friday	X?aE-E
friday before	_NCCI@
friday december	W;Z4=Q
friday february	=RaS=2
friday march	TSY7BE
friday th	a@Y?C@
fridge	A7OH:c
friend	GF.XdD
friend .	bIC?<L
friend of	.@*[Za
friend ⏎	LZ>FX9
friendly	_GD=PL
frist	_U/?:K
fristgerecht	NY;YG5
from	2GCOad
from %	F?DGYU
from .	O:T2Id
from :	@VILUR
from all	O;XC@T
from am	9HC6>k
from april	IWO>/Y
from august	Q>5PH]
from aunt	?]C<AR
from check	VG?VFA
from date	CFEGMc
from dec	VSFUD@
from december	VHM8YK
from feb	>BSBYV
from february	3ZDMSU
from jan	8OaYWC
from january	IVS8WF
from july	B?R=La
from last	RDa;@W
from mar	U@Q=YL
from march	T<?DHf
from may	<CZCWT
from me	VL@aA7
from midnight	D?GABd
from month	HFLINa
from mr	TG@aH<
from mrs	>@E_Y?
from ms	?LHaL@
from nov	>?ST^=
from november	48fR=S
from october	>Qa<BL
from our	=SVFVJ
from pm	:?G?Ai
from r	9P?AdE
from september	Q9STHN
from sunday	:BXWBS
from the	MU+N9a
from then	Ka@NO6
from this	SVF?EQ
from to	CP/AQa
from us	T8WTGN
from you	ca;A@E
from your	PN"r#J
from ¤	"?%S~D
from ⏎	:b@Q8J
front	W?W:IQ
front .	MHA>a<
front and	LVBPY:
front back	eI?>CB
front desk	NSXK?K
front tyre	@;GD@f
frozen	NIZ:Y@
ft	@^ASTB
fuel	ZMN?a/
ful	G?GIJb
full	;OG_UE
full .	*E>[_W
full amount	iKG:AI
full by	q:=2J:
full days	ILD]I>
full fare	GcIFD?
full fibre	D=JF_Q
full on	ED=aKN
full payment	YFW>KD
full year	B??BUa
full ⏎	@[;N<S
fully	.CIiTA
fully insur	RAKG_?
fully paid	8SLe@7
function	NN?DB[
fund	MVaF.C
fund .	VG8RDS
fund has	CTY?VC
fund hour	[KBUK>
fund in	SGEaI>
fund ¤	V@@[<8
fund ⏎	55m?=R
funeral	_=0_R3
funeral director	kD8DG@
funkwerk	PKX<JG
funkwerk mobil	PKX<JG
furniture	MBP4Za
further	WBEd1D
further notice	aKB;AS
further payment	QAMaG9
further to	;?VZIT
future	P@G?VV
fällig	^;8O%V
fällig .	gW30D4
fällig am	U/CV5O
fällig zum	O=VS>E
fälligkeit	Y>-Y=>
février .	IU"UHU
février au	B^EEY:
février ¤	N>_699
février à	R5=8>d
février ⏎	LPPSO=
fête	GS@BWS
för	X8Ja><
füllen	<LCEH_
füllen sie	<LCEH_
fünf	?aDYCA
für	TRF&LX
für das	QH>27a
für den	RO:W=M
für die	NI[)4V
für ihr	<DdEE?
für ihre	[UN>H;
für sie	>aBC[:
fürs	YAB>JW
fürs zweite	YAB>JW
g	KU52XV
g .	ZK;5NV
g ⏎	;aSPS9
g'day	6XTTHL
ga	[S=J<M
gaat	U<;YZ5
gafa	@@ABbD
gal	g<5@R8
gal ¤	VEA?[D
gal ⏎	aGEPAB
galette	I54U[N
galette des	L=>9XY
gallery	PBEGEa
galway	QXN8SA
galway ⏎	NHW=TK
game	R_85LG
gannet	=IJcXC
gap	VL>_;1
gap .	aNKIF?
gaps	T9BFWZ
garage	WV%P/P
garage ⏎	NR:P=T
garanti	@,U[8S
garantie	2^Ne(+
garbage	aILGKD
garden	IFFd*U
gardener	aS<P?=
gardener ⏎	VV>RC>
gas	Qa"UBO
gas bill	TF>[M5
gas safety	Ee?9AG
gas used	bIKANJ
gas ⏎	aT<I<R
gate .	ZWQ97I
gate code	X3E^AM
gate on	JOVD=Y
gate will	WaFDI=
gave	#SW]DQ
gave on	A=@aD_
gave us	7NVRRT
gave you	;kGDH7
gaz	V9AR@[
gb	0UIaNI
gb plan	TKAZG9
gb ⏎	CdIBH8
gbp	U:?Ng.
geachte heer	?VLTW4
geb	EWD?FW
geb .	EWD?FW
geben	bN84FO
geben sie	XDF=JW
geboren	DKX9:X
geboren am	;MS?>Z
gebühr	^:4UY2
gebühren	_B>K@@
gebühren ⏎	_B>K@@
gebührenbescheid	dE<AEC
geehrte	:LXTFQ
geehrte frau	:I[VIM
geehrter	YOHQ3F
geehrter herr	YOHQ3F
geen	R0/NWa
geeta	AEG>Lc
gegen	_AL:Y4
gegenstandslo	NA>_H>
gegenstandslo .	NA>_H>
gehalt	6776Cl
geht	X:Q9HW
geld	i/KBA-
geldig	7a97^:
geldig tot	9[<;a?
gemeente	ISOS9N
gemeinde	U<Q8?T
gemeindesteuern	YBUBD=
gemeindesteuern ⏎	YBUBD=
gemeindewerke	]HT5GA
genau	T_<CE?
general	:d=PMM
general insurance	<XWUF>
general meet	=GGLKe
general rate	aKJDM<
generat	Z^?PG2
generat receipt	FHLaKA
gennaio	RZHH=4
genoeg	WU;UA=
gentile	HNUE7U
gentile sig	H><bIA
gentile signor	5W9:B[
gentle	aSFBJ>
geprüft	R?RWH<
geraghty	Z>[ELC
gern	Ia>QDD
gesamt	eF>=BC
gesamt ¤	eF>=BC
geschlossen	C<=XA^
geschlossen .	C<=XA^
gestoría	d;L;?:
get	H3^/x9
get a	GBKGl8
get in	:;Z@<d
get it	a?@SLL
get on	:P[9TR
get the	FXR*_C
get them	?:VDXV
get you	<cKKHC
get ¤	;-n3^5
gethin	6ZEVCL
gets	p@M-L;
gets you	OVUU?9
gett	BYT/OS
gett your	HaMJK>
gewohnt	CFWaJ@
gewünscht	DODaK>
geyser	MBBaG9
gezahlt	J>a::>
gg	CbKCD>
gh	DaNJJ@
gh ⏎	DaNJJ@
gibt	M>:;Za
gibt es	9FAB[Y
gift	"k3NON
gift card	,cHESH
gift subscription	BXE;FX
gift voucher	:e:<I9
gilt	Bh73<O
girl	^01Z7B
girl hostel	T@<aH@
giro	X>2XDR
give	S^;CNI
give a	ENF@Ha
give blood	DEKIFa
give it	;[OJ8Z
give me	8[BQDY
give the	S_D8:L
give us	5oD@C4
give you	a@QA^/
given	VT<GJP
given .	QV@DW>
given :	>KZFHT
given in	?FUNIX
given name	HbKHIA
given out	TaCYC3
given that	?GGKMc
given to	V9;=aN
giving	#@YT_P
giving notice	F>FUIV
giving up	?DGVMW
giving you	?_V@O:
glad	OM?YCN
glad to	Q??ZDS
glass	N496Ok
glov	=@H@Pb
glycin	T9UM@N
glycin ⏎	P:WOBO
gmbh ⏎	JO9QBX
go	bM/FUL
go !	]N5W<8
go .	RJ4LaD
go ahead	;NC[a@
go back	aGJ-TL
go by	XYGIT9
go in	BTX@Z=
go into	Y?V?UA
go off	g67L5T
go on	YX+-LT
go out	MHS2TS
go through	_T?<HA
go to	KCT=7b
go up	ESH]S<
god	H<<UbB
god bles	@=?Xc:
goes	K7iHFG
goes back	C:[E]E
goes from	545W;k
goes in	W@UCTC
goes on	,NPh?I
goes out	_:IOCL
goes to	t.]:/6
goes up	;BbASL
going	=d_D]"
going back	>AdADD
going home	P^JKJ@
going to	bKNED;
gold	Z<7ZMJ
golden	QK@P[=
golf	TU<Z>5
golf club	X<C]A>
gone	5aKRRE
gone .	?FMX=a
gone by	BbHGE@
gone on	A_FDO>
gone ⏎	@CbETC
good	5tCBJD
good .	>dCR@>
good after	BcFKEC
good day	>LEaWD
good for	1q=1VA
good news	J8dMPD
good on	cNAEA:
good through	3a;S[=
good till	<OJCZS
good time	BW?Y=N
good until	?i4*KF
good up	CVEE[@
good ⏎	?DYCL]
gorse	<YO@BY
got	@JUe,N
got a	DF-NO^
got it	U;9d@5
got this	>WaHG@
got your	HKD]6R
govern	MaDVM9
government of	?WCTGO
gp	IQ<;Ea
graag	h755<S
grab	Q]9:a9
grace	oI70;@
grace .	c=ICKG
grace are	c>DDNF
grace ⏎	aQIIJ@
gracia	OH<b95
gracia por	9TEbEA
grade	eIVE99
grade ⏎	X:RLDQ
graduand	dBA?LA
graham	XEJ<NW
grand	G.HVdE
grandad	XAH@ST
granite	RaA<GR
grant	4ha"PB
grant .	Dh7<BB
grant for	;Ya?CQ
grant of	[=F@UU
grant on	NXXEJ>
grant ⏎	HaI@GM
gras	W96DT[
grateful	h@@BG<
grateful for	aGGGKB
grati	+HB+kN
gratuita	UKC=YM
gratuite	=8A8Se
grave	Y^BBH<
gravel	f?EB@>
great	SZ4TZ/
green	Je)TI=
green ⏎	BACBSa
greenhouse	X>OQHN
grey	8JTP>a
groet	DbP6AG
groetj	Y88<=a
gros	C>c8;U
gros pay	PJ[FG=
ground	b9+,M^
ground rent	t464?5
group	OU'7K_
group is	IaHHLA
group ⏎	d567@Z
grove	E>@FPb
grow	WD:YT;
grower	;?d;AK
grown	Y9T::T
grown ups	U@WCBJ
growth	=DRAI^
grundschule	G@AT@a
grundsteuer	fD7?EF
grundsteuerbescheid	]@:SB7
grupo	S@>AZP
gruß	Rg83D6
gruß ⏎	EeA;J>
grüße	;TLaBH
grüße ⏎	<CGXLW
grüßen	?WNMJO
gst	d9CJ^)
gst ¤	RE<RY>
gst ⏎	b;E=XD
gstin	POJ;LZ
guarante	2W/dIE
guarante until	<ZBK>R
guarantee	%a.a/W
guarantee ends	E_ICI@
guest :	KD>PKX
guichet	aWD@F>
guildhall	>BKYDX
gulf	DS]@GC
gull	[H>KMR
gun	VX@WG@
gunsten	KAa?AB
gut	a=CYC<
gute	3IUP<]
guten	KRJS7N
guten tag	KRJS7N
guthaben	%9uZ;9
guthaben von	=HcBJH
guthaben ¤	5CaaA@
gutschrift	7:k:>>
gutter	G=;JaN
guy	eDCCE>
guys	bIFBKD
gwen	=HUN9a
gym	GU8Q^4
göttingen	UaMKL?
göttingen ⏎	UaMKL?
gültig	*l.;S;
gültig ab	DaD@@N
gültig bis	9a:LS0
gültig vom	=b>8S6
gültigkeit	Aa@=IL
gültigkeit .	B_A?JO
h	W"KN6c
h .	W3PH*_
h in	GEFZ[>
h on	XF=RIP
h à	@D@?Bf
h ⏎	NAI,4j
ha	0LaPZ8
ha sido	;?WT[:
habe	^;<:G[
habe ich	UBC?H]
haben .	LS>VBO
haben sie	ICa8?O
haben wir	KQ2PBY
habitation	RU;5EX
hacer	9;_W@;
hacer nada	<AbICA
had	_K4CRQ
had a	YI??WN
had been	UTNTE=
had it	YS?DFR
had no	aVF<D@
had to	?F_CEO
had your	X4VPTH
had ¤	aC;CJU
haddad	CWG:H]
haftpflicht	YPT?D?
haggi	?ECD_P
hairdresser	PA@VCS
halben	?EAAb<
halben prei	?EAAb<
halbjahr	WUA=FP
hale	A<A^TO
hale ⏎	B>B_TK
half	m)B=f3
half board	QBFDa@
half hour	ENC^U?
half is	aFEJGE
half now	YCGHY7
half of	QBHW:R
half off	A@IEe>
half on	OB[:DR
half price	2K7-r*
half term	WC:QXD
half was	hJ?BF@
half year	h38;>]
half yearly	aFUAF<
half ¤	kG?;?6
halfway	>Z]@A<
halfway through	>Z]@A<
halifax	SSP<FO
haliford	ZODEV<
halina	QQX==<
hall	PNK3>c
hall .	Z=a:AE
hall february	@@IF[W
hall ⏎	Q_25BQ
hallo	NWWR+"
hallo frau	9SaTE?
hallo herr	X[>CI?
halv	bQ86>R
halv :	UI@EG[
hamish	Z@FEEY
hammer	YNLR58
hammer ¤	aJJ>@@
hamper	7>N9aZ
hand	bJKL3K
hand .	^VA<FJ
hand back	@R=]HV
hand by	^UDIK>
hand in	ONS?ER
hand it	B?cX=D
hand out	V8H;?^
hand over	bRJ<BD
hand the	S]?BFL
hand your	CaW=E8
handl	XB8a<<
handy	PaY5B:
hang	?RPM6^
hannah	>GS6De
happen	bFAU6G
happen .	O;SXEP
happy	OfPO#A
happy .	aAAZG=
happy birthday	<a>:7Z
happy to	aHCD@L
happy with	MC@XDW
har	>N5c9@
harbottle	@BW[S>
harbour council	ZXH@H@
harbour court	RUYBJ<
harbour office	@J=aBM
harbourmaster	T<@XEB
harcourt	OZHTH=
hard	d?7T=K
hardship	WIGXK>
hardware	OD=YY:
harold	X>?BE_
harriet	?W@DHa
harrogate	A:[aU;
harrow	=J>:Eg
hart	;[[=EK
hart ⏎	?ZYCKC
hartley	UW=WH8
has a	I/T0Lk
has already	S-MGCh
has arriv	X?_BH?
has been	?@KhKM
has chang	5P<YFY
has chosen	GSSZJ:
has days	EcGDL@
has expir	?[JAVE
has gone	7_;^D;
has not	eQM4C5
has now	M?YUCH
has pass	Ba[CH@
has reach	@GFTXP
has set	IFWYG<
has to	mP2"RC
has your	@VBaK<
hasn't	eaA+9,
hasn't been	[a88@8
hasta	WJ'SXF
hasta el	QL2XIK
hat	N8Z_0A
hat sich	;BBeB=
hatch	_9FREN
hatch ⏎	Y>KXKK
hatchback	LbHKJ.
hatchback ⏎	V_EFB;
hate	Nk>1F4
hate to	OgE:C?
hauptuntersuchung	<i=?@8
hauptzollamt	U>9VAU
haus	7X<TQR
hausratversicherung	CU?UGP
hausverwaltung	Q/aN5/
haute	DdGEF:
have .	IUaBL5
have a	II"MdQ
have agre	6U_BFO
have already	V@FRLZ
have award	<VQ]J@
have been	6VLdSG
have come	SFW>ES
have found	^PBHG?
have gb	@IECUZ
have gone	:hFEE:
have had	KU<WDM
have it	Z_O-5D
have left	?e?DB<
have moved	VYQFD;
have no	aY<:@F
have not	k><@?G
have noth	>TVaJ<
have paid	P?^1AP
have receiv	H6_[B7
have that	bJGLE<
have the	Q>XDAT
have this	mQ9;D7
have to	MX@KHP
have told	EAFg>5
have two	?LHF]I
have until	^K<DZ5
have won	<CZE]A
have you	ND<Ya7
have your	a42UEa
have ¤	T1Y5:U
haven't	cZ9'DK
haven't been	S]HBE@
haven't had	O<E@aT
haven't paid	cAFJLA
haven't seen	OSB@RQ
haven't used	?RHI=a
having	RURO8F
hay	i>=>B:
hb	VA]5;H
he	R/XJJT
he is	U=A>WV
he'll	,PQP?]
he's	NVOK3P
head	c[?HG1
head .	cBA?X4
head up	1k<T76
headteacher	aCGHKJ
health	9YI>.e
health care	G>HKJb
health coverage	>R]@KO
health form	H:??Ed
health fund	I@XRFR
health insurance	NbEGL=
health medical	=M9SG_
health plan	[H>:HZ
health ⏎	XRC@FQ
healthy	WN@WH;
healthy pet	WN@WH;
hear	8XDIXY
hear about	@?LTJ]
hear from	@Y=3M]
hear noth	>^XEF;
hear test	HBGKaB
hear ⏎	=OBHXT
heard	IaN3OJ
heard from	NaT8?=
hearse	U@BZHC
hearth	REB;SZ
heat ⏎	aMO;H<
hebben	U24a:J
hebt	KOKT@Q
hectar	JI^>KA
hector	9UCbCD
hedge	KT@VAT
hedgehog	@SBcC9
heeft	LINS4S
heer	:VLQWJ
height	P]COF?
held	M6R,_a
held in	:=BFVe
held on	89V<Od
held until	a:A7^5
hello	>WXW,K
hello mrs	GR^QA;
hello ⏎	U=AJBa
help .	La>:@S
help you	BQ@CUU
help ⏎	4WMbD4
hem	=UW9?U
hemi	AaASF=
hemo	<;?i>9
hemo tramitado	B<Fe?;
hendrick	>;[=E]
hendrick ranch	<D^@FU
her	WVN?<M
her by	:_HHAO
here	cJFA_3
here .	]MIDY5
here by	r97<E6
here is	GWRYG7
here's	C(Sa^?
here's a	@<@]]@
here's how	>=aSG>
here's what	@CEaMM
hereby	J?A7Gi
hereby given	T@E@Ka
heron home	UGQSH>
herr	WZSC#?
herr adomeit	@^T?IA
herr yıldız	aK:MFQ
herrn	PaOP<4
herzlich	=@I?Jd
herzliche	C@BaIL
herzliche grüße	C@BaIL
hester	>U@II^
het	gDF>"T
het bedrag	d3X1?5
het niet	aFG>JC
heur	dCF?HA
hey	XZGIB?
hh	@XTUM=
hh ⏎	DWIWO?
hi	UIOa.M
hi !	Pc<Q;:
hi all	cNB<AJ
hi anneli	^a2:8K
hi bronwyn	?XSVEA
hi gwen	JEYXG@
hi its	S<COFY
hi margaret	ND>^JE
hi mrs	IP>XDS
hi mum	@@FB[Z
hi priya	@?IRLa
hi rosa	ZFGXJ;
hi tanvi	aU=:@;
hiermit	LR7ZCL
hiermit bestätigen	G4BcJS
high	SD8IR[
high commission	WQSMD7
high school	K;GSHa
high street	:ALJTa
higher	aED@JM
hija	UUW>J8
hill	aK.GNQ
him	V8IXJL
him a	V<@^?:
him by	8D[B[U
hire	ge(#D7
hire of	cTD@B7
hire purchase	3eA7Ha
hire ¤	g7<;Q6
his	QL9a=N
history	V?<VES
hiya	MWRSK4
hm	FHG-Uc
hm revenue	MBF7YZ
ho	FbICAC
hoa	]7@RBO
hobart	HP;MaE
hoeft	(%Re<W
hoeft niet	;1:aEa
hoeft u	?;EaHN
hoekstra	La?ZB6
hoekstra ⏎	:^A[E:
hof	YO<CY:
hoi	SP6N7U
hold	SEU;XJ
hold .	A>AaOZ
hold a	JK:_@R
hold an	aEH?KN
hold for	BJEFBa
hold it	WNN9QJ
hold the	bPK7?D
hold until	GWHGV?
hold your	l?G89?
hold ⏎	QINE@[
holder	;^a0PG
holder :	?gTG3>
holder of	LHM9aJ
holder ⏎	;;dB=Q
holder's	GQ_JI<
holiday	R5n:E?
holiday .	a2_2=K
holiday :	GWAZT?
holiday pay	BV^BI@
hollin	=:5AAn
hollow	^BIP9H
hollow homeowner	QHCZI>
holloway	@eWAK6
holy	G@JKH^
home	Y<>aLJ
home .	G0YPHY
home and	aOFAH:
home by	@RLLGZ
home help	8FJcH@
home in	5OWYBP
home insurance	VUNVC/
home january	L<JD?d
home loan	WaS6;7
home on	cD97@W
home ⏎	YG+V4U
homeowner	TPHUZ4
homeowner association	ZDQVD0
homeowner ⏎	K?HG]T
homestead	>S]FTG
hon	aU8P5E
hon .	aU8P5E
honda	KK>6G_
honour	[a>:@:
hook	T]KEF@
hooray	D;S>?a
hoov	@]JYE=
hope	GSVR2Q
hope the	TSJXL;
hope to	;JZ>E]
hope you	<OZ=KY
hoping	aD;V;9
hora	7PBWCX
hospice	_AH:?S
hospital	M79^-d
hospital ⏎	U/.S<_
host	]aA?@=
hostel	Y7RU>9
hot	3bT9SB
hotel	H>cJCP
hotel ⏎	P3Z@RW
hour	BO^7MV
hour .	>MG@[]
hour at	L?U]EE
hour before	C@HBIa
hour free	Dc@9QE
hour late	@McHLA
hour of	JZYCU5
hour ¤	oBB/D8
hour ⏎	cNEIC=
hous benefit	bBK8FA
hous payment	TTCSM@
house	WOP5^@
house .	UO0CYH
house has	T>^JD>
house is	AK>aFL
household	L0V-Hg
householder	;7ECaV
householder ⏎	DBKIb@
how	HNQO<U
how long	@]E@CS
how many	ACFKIa
how much	H[<_H4
how we	B;DDBg
hr	"[d3RG
hr shar	@aVDG=
hr ⏎	>QU;WM
hrs	=E]I@X
hrs ⏎	MEb5AL
hst	aBF>R@
hst ¤	cFG?FC
hugh	:ZGGIV
hugo	A>W=Ca
hui	R=:OYO
hui min	P=;PZP
hull	A[CQU:
human	=[=?F[
human resourc	@]>BIU
hundr	<7Gb>Z
hurry	V4O8c1
husband	<cBBKH
hut	RS8X;M
huur	V5=QBY
huurcontract	@]BBIM
hx	:]RBHV
hydro	]F7SJ9
hydro ⏎	PI?[KB
höhe	P=XCY5
höhe von	P=XCY5
i	gJV?E5
i .	?aIGFT
i am	1OT6_U
i can	DdECU:
i can't	_QHHB;
i come	h:=?F>
i do	_W<=Q2
i don't	]SEHF?
i e	bI6JS8
i go	aHEECE
i got	aBE?GS
i have	KC=?]S
i know	a@HFKM
i must	CaXBI>
i need	^J>Z<2
i owe	9JgA@F
i shall	U]IHK=
i will	QFX9BT
i'd	lLI06?
i'd be	cBACDG
i'll	N)mIE<
i'll be	aIBJDB
i'll put	=AdGEC
i'm	^>aO%:
i'm afraid	RaWEH6
i've	ZGKY(L
i've been	>eHKI=
i've got	JZEVH@
iban	Q8VICR
ich	_O>>3T
ich bitte	VFF@LY
ich den	AfD<J=
ich die	N>AZDT
id	+RMM?g
id .	Y;KO?T
id :	:1P2Hp
id card	SWC>CP
id ending	HHGaOA
id ⏎	9_P6CV
identification	>QEAC[
identity	@Q?>@^
idioma	W>@OX<
if	aa4*XL
if a	9IVYLY
if any	4MP]=R
if it	JRZN-G
if it's	UdE=A;
if not	a88*g1
if noth	YUY=C8
if paid	q=<.J:
if receiv	QG=?I]
if she	@NKJLa
if that	_KU7@>
if that's	Y<D?F]
if the	aW>K3H
if this	u2'*R=
if we	Va=9OB
if you	AbA"_W
if you'd	LSC,Cb
if you're	[D9U-V
if you've	GH:aW5
if ¤	_DDUJ<
ignatiu	G;a>=Z
ignore	@2CnU/
ignore if	dKG;LF
ignore the	,A<tG6
ihn	bUA/?J
ihnen	6<pHEP
ihnen am	BBZWM@
ihnen bis	4>k:@<
ihnen ¤	3@jAKB
ihr	'cV7ZQ
ihr anteil	V<ORG>
ihr konto	@2b2X6
ihr vertrag	>H@_ES
ihre	DXYA:N
ihre abschläge	WG<YHD
ihre bestellung	?>[PDV
ihre kündigung	/Y6^BG
ihre rente	7@j;HE
ihre vorauszahlungen	ZDU:GC
ihre zahlung	[>>SDB
ihrem konto	O:U]91
ihren gunsten	7EgBEE
ihrer	"QTbZ7
ihrer kündigung	FKA_H<
ii	VGM6Ca
ii ⏎	XIQ=JO
iii	Y?GTLM
ik	_??@?S
iker	>^DXDA
il	TQ@I?Q
il .	K7OW@W
il aprile	G=?XI[
il febbraio	>Q7fB1
il ne	?YC<VP
il reste	^V@;G?
il sera	8GS7]V
il tuo	=aETD9
il vous	UaDEI<
il ⏎	T4MR?U
illnes	?HVDaB
im	FRK@WK
im auftrag	>UC]K7
im jahr	8WaDFM
im monat	DbP9A;
im neuen	JEaAFB
im vereinsheim	^>QL;;
imag	ADHDKc
immediately	M@G@]L
immer	CQOU<N
immigration	K?81@m
immobilière	[VK@LC
immunisation	D>HFFb
imogen	=QcBBI
impayé	i?@4C@
impfung	>=ABFd
import	]Y>BE=
import vat	dI@DGA
important	NN;=aQ
important notice	DXDFa?
importe	a%HQ3K
importe :	a<Q9D;
importe total	:E?aLR
impos	gKG=MD
impound	_>@a>:
impuesto	MG@SEW
impôt	b>L3<P
imran	XF>=SY
in !	G<a[A1
in .	XA<UTM
in :	_N<O8K
in ?	TCWBa9
in a	]H<J[B
in accordance	J=ONOb
in advance	ka2<>3
in all	dU8<=G
in an	aG8@a3
in and	]E/^DH
in any	OQ;BaQ
in april	DfGEL<
in arrear	h84REB
in at	YJL5DU
in before	Z?ATML
in bremen	I=ZBFU
in by	o9>FT7
in cash	EMQaP0
in court	aGMELC
in credit	K4eSB7
in days	]MH9X>
in de	2U2RYR
in der	F<P@7b
in die	Pa;>FG
in drei	HHa;CR
in england	@FLBOd
in for	JTA4J]
in force	4a7N:S
in four	YEDXH<
in full	7LKo??
in good	YT;S;I
in hand	MX>ZD8
in höhe	P=XCY5
in it	[]@9B9
in january	eN42KN
in march	QZ<SDA
in monthly	U:Y6JY
in my	cD:::T
in october	W<LUHN
in on	13HlPP
in one	lA<O;3
in open	?ADWGX
in our	ODX'NU
in place	9YBBVT
in re	O@a<FI
in so	X[FCK@
in solidarity	E84a@[
in store	8=;QaT
in term	WaMEM?
in the	KAKLDb
in them	RSY=>N
in there	PYGXI@
in this	[]L>B>
in three	Z6ROGD
in total	hA?AF:
in touch	A>a]H9
in tre	V9UOF9
in twee	W@R@FC
in two	WTPMI9
in with	;]WBX8
in writ	-X8<?d
in yet	aWBD?=
in your	"N~"WI
in ¤	G:R4Q]
in ⏎	ZER0:Y
inc	??JQbK
inc .	@MNZIR
incasso	C6=dAL
inch	G@HGbB
incl	a>>KRO
includ	KaZNX#
includ .	KZTOV0
includ ;	XXF@KD
includ feb	?VIRY;
includ in	F@cNI<
includ ¤	WB_?K:
includ ⏎	@ZJFYA
income	P*PJD^
income tax	C8KTF_
income ¤	HFcPH:
income ⏎	@EDGJe
inconvenience	>EZBL]
increas	W><ZIO
increase	5P_JAS
independent	VZHOH@
index	<X@YEU
individual	>CCAKe
ines	W=;R:Z
ines ⏎	XBJ[J=
infant	?CaDLU
infirmary	M;IEHa
infirmary ⏎	P?JFL]
inform that	V_IGL7
inform you	?MOEWX
informamo	WZ:KA>
informamo de	WZ:KA>
information	6=.K=t
information .	C;BADg
information only	?JC]LT
information ⏎	H:=;Ei
infringement	U;9cB6
infringement ⏎	S=;aB<
ingreso	MCa6G:
ingreso en	RGX<G>
ingrid	:S[GUM
injury	;PaELE
ink	GbIEP9
inkl	9:=[Gb
inkl .	9:=[Gb
inkomstenbelast	SCW=CC
inmobiliaria	@R<QIZ
inner	PW?VA<
inner harbour	ZXH@H@
innerhalb	Y?:RER
innert	YBUBD=
innert tagen	YBUBD=
inps	S<_;E<
ins	L=Q@aI
inscription	^OB=Z;
inside	@Y8RYL
inside .	?CA?^Z
inspect	/VLU=X
inspect on	@XZ@IL
inspection	FVK08]
inspection ⏎	?OZGBT
inspector	?^?=AZ
install	6b>5]D
installation	=9Q]WM
installer	Z]N8G9
installment	o0*X>%
installment .	aMMDNF
installment agreement	]A>VK<
installment of	g@A<K?
installment ¤	a@7TB;
instalment	r04b9"
instalment :	KII>Ma
instalment is	j>9?K=
instalment may	dIH<HC
instalment of	QLH[M7
instalment on	[C>VMG
instalment premium	]?HTNC
instalment ¤	[;W@>@
instalment ⏎	c?=BCC
instead	5GOGMe
instead of	5NQCR]
institute	W9a?HJ
institute of	bAFEJF
institution	BaF?YN
instruct	f4TS<5
instruction	-UQc6I
instruction :	BFA]@S
instrument	V:B@Gb
insur	Hr;'N7
insur .	QMLC[@
insur :	2a:;HX
insurance	HrF/LC
insurance .	=TEBSY
insurance :	GaLKO@
insurance broker	JX?OW9
insurance company	Ea@FLP
insurance ends	?TF?DY
insurance for	FaIFHB
insurance paid	TFQSK0
insurance policy	AaHGMB
insurance renewal	CaMHO?
insurance ¤	OKZ8DT
insurance ⏎	IgR</A
insure	<GMI]V
insurer	@aD_7:
insurer .	:JD^FO
intend	?Ta@FK
intend to	A[aCI9
interest	fCa">J
interest %	VPVGI=
interest .	ZYM>P1
interest added	CHA;Jd
interest at	WZCED?
interest free	[VFBR:
interest from	VAY>DL
interest of	T>_OF6
interest on	OQZ<>O
interest paid	BA;>Jg
interest rate	eR6LH>
interest runs	mA:DF:
interest to	;;b=CR
interest ¤	Z5T5DV
interest ⏎	?W>@K^
interim	SD]@F;
interim dividend	?GaHHE
internacional	@SEC[G
international	GN6XaD
internet	DWVaM+
interruption	KAG=Hc
interruption ⏎	@BIEIc
interviewer	@@EI>d
into	CVp0C8
into a	XRK=M=
into your	,4}'=,
introductory	<^E<[<
inv	N9Fd9/
inv ⏎	SD8^E<
investment	=M;BVa
investor	B>]=Y<
investor ⏎	H?aBB=
invit	6?U>Mf
invit to	B=HJU_
invitation	I49SdR
invoic	X?FGOW
invoice	d(%t/)
invoice .	9PSJXS
invoice :	U??a>8
invoice date	k>7/FK
invoice dated	?MaSNF
invoice dr	H>E_GD
invoice due	6A:nD6
invoice for	j<5MA5
invoice no	a>=?JX
invoice number	BJE3Lf
invoice of	^FETA>
invoice receipt	@MHaL@
invoice ⏎	p4*98J
inès	@I[P9Q
inès ⏎	DT^>G?
iqbal	D[SXH=
ireland	PaJ7S=
ireland ⏎	SbK9@?
iron	TP>TAK
iron shed	>WIYFA
irs	OH>II_
is	QTLO9Y
is .	L4P59k
is a	USIO9K
is about	?jXEE0
is added	dBPHB1
is all	WF9_?=
is and	S>GG[R
is approv	G?M?_U
is at	bD88NJ
is attach	A]Q]A4
is back	=VD@[K
is being	"NaOSQ
is book	SR346^
is by	YFQ>CO
is cancell	977oC<
is chang	1K<jC?
is clear	h>@MG<
is clos	5^9^:O
is collect	_TE>@<
is complete	7>SU<]
is cover	Na88DQ
is dated	NaXEA;
is december	i>CAC;
is down	W8CZ<M
is due	TJV&(b
is enclos	]M2M@R
is expir	[TG@A?
is february	_OFM2C
is finish	=PDcE:
is for	6GPWDa
is free	=8:0]g
is fully	=JEaKC
is fund	FbHJL=
is gett	JS<@RX
is going	LJaU<2
is gone	;RVVAP
is good	0u:03E
is guarante	P?Ab>:
is held	G<CGZa
is hereby	;RGHL^
is in	6TWGQP
is includ	MAaSC8
is january	58VRQ[
is late	_H>CFT
is leav	=X=DZW
is left	7dAZF:
is lost	Ub=8;8
is made	PXJ?HP
is march	Z;?Y<I
is nearly	-rN4I+
is need	:>Va<Z
is no	DQWL9P
is not	9TOVNT
is noth	(,]UCg
is now	N@PT5V
is off	a_R>??
is on	2.QaeR
is only	Pd?;K1
is open	JKD@:a
is order	WES>HL
is over	Lj;EM&
is owed	5EU[GT
is paid	KUPF=Q
is payable	A6aPH]
is r	_=9ZD:
is ready	I.4L<l
is receiv	o9<DH7
is register	HcL@EG
is replac	]EK:KR
is requir	LV7S>N
is right	3MZ8Ca
is set	?P?I@^
is spent	Re9DD7
is still	YEK#G^
is switch	EiK9B>
is taken	TBH<L]
is that	QXIIW?
is the	EaHQL?
is therefore	8U^CEJ
is to	aDMD8W
is unpaid	^<FCIY
is until	XYFJL@
is up	Id.IKE
is used	VM>ZJ@
is valid	5qAQ;5
is verwerkt	>9VWGX
is very	>aCQGI
is void	XOGWH;
is wait	:>W=ZX
is what	YN?VK@
is withdrawn	KEAaEB
is your	(SiUO5
is ¤	~1N9,%
is ⏎	a@?:JV
ish	QK=<PS
isidro	G@XAFY
island	=?EB_P
isle	:[ZLHJ
isn't	WMU"MT
isn't here	dCEFMC
isn't paid	fIACLA
isn't there	9FgFH?
isn't with	JCVD]=
iss	G_JKK?
issu .	F9>dDV
issu :	KT@5G^
issu at	H;JHMf
issu by	QO]>KE
issu december	]ABSG@
issu for	5UAEcF
issu in	>XAaDB
issu on	V_V6C<
issu ⏎	Ya<M>B
issue	Gb8KAJ
issue a	RT?EHW
issue date	WaR3FB
issue feb	HaMKK>
issue of	6P@WUS
issue ⏎	AkGGI4
ist	YFFa4I
ist .	XD>>GZ
ist am	aB(W=L
ist bei	F5aaD=
ist bis	V[J:>H
ist damit	:CS]C?
ist der	W:H8FZ
ist die	[C@TIF
ist nicht	@Q.cCJ
it	fYS;5G
it !	U=?O=^
it .	HXUA1Y
it :	^QA;HJ
it ?	UJQJW6
it again	9^MY?I
it all	OKW?AQ
it and	aWI18J
it arriv	fG<>JJ
it as	BCVaI;
it at	^RW4S/
it back	1STN8_
it before	MXEUT(
it but	ZOC?Y<
it by	]:Q'.d
it came	8Mf=B>
it can	AaN6],
it can't	?YZFHH
it come	aIN:=N
it cost	KaB;CS
it could	i>?EK?
it does	7Va>HL
it doesn't	S;W[FQ
it expir	KbMGM?
it february	gA@=B>
it finish	>GC4Bg
it for	AaLJOH
it goes	HL_R1B
it has	PXOP<D
it hasn't	SaP?E@
it if	NGZ?FU
it in	SIOR,R
it into	AWc:I9
it is	[PBE;Y
it isn't	:Yl4;;
it just	FV[?G>
it look	U:@_E=
it may	LF@EJc
it must	a?CWH?
it no	]>CJKS
it now	<GE8Eg
it off	aM:Z?;
it on	FEfS'I
it once	ST[HG=
it online	QVH?AQ
it open	=TIESP
it out	ZCPS:M
it over	;ZYW>1
it replac	W=HTIS
it right	QLVWG7
it run	<S;@Jb
it runs	BkKBG5
it should	I@h=?;
it so	lI<;C;
it stay	>K[aC7
it stop	?cJ;KB
it the	XOC=?V
it through	dMD@>@
it to	[PY/)O
it until	J[V/KH
it up	]FR&<Z
it was	LNMZ5M
it wasn't	LWX?KD
it we'll	d<:=DT
it with	WZX6?5
it without	L[=[C0
it won't	XNL-DW
it yourself	^GD=KU
it ¤	XNWFD?
it ⏎	XNJHS?
it'll	>I]UNF
it'll be	?DhKO=
it's	QdK0EI
it's been	<TT=XM
it's due	XVRBI9
it's free	YAC@:a
it's good	FEGKaD
it's the	N^HB?K
it's your	(J^bO<
it's ¤	YZJ7N/
ita	ZLYAN9
ita notice	ZLYAN9
item	G>VN-a
item :	GHZVI?
its	5a^C>S
its door	G?FDSa
its end	7mAAA8
its way	;JjU4)
itself	Y;"a3Z
itself .	PF9a?O
iturralde	A[[AF<
iv	S<A>B[
iva	J@;SBa
iva %	8FEVFa
j	OULK@J
jaar	1X[5@U
jaarabonnement	]X9:B6
jaarkaart	?e@;C:
jab	=O:Q>]
jab is	B=HZJ[
jackdaw's	WXH?HC
jackdaw's nest	WXH?HC
jahr	XZGC-G
jahr .	<YEAGU
jahr ⏎	a@Q@H;
jahre	:WAS:Y
jahren	>YBEIV
jahresabrechnung	WEWAC?
jahresbeitrag	a70a83
jahresbeitrag von	JCCa@A
jan	]<D_7L
jan .	[BSP8F
jan :	T1@S;W
jan ?	hCFAD<
jan am	J=[9:[
jan and	<IDXaN
jan at	Z7L7JZ
jan feb	XA@MAR
jan if	Q@>aIA
jan is	RU<YB8
jan jan	6?aCJ^
jan mar	hFB:GA
jan so	I67eAM
jan to	F7GJaP
jan will	ZD=:H^
jan ¤	U8PXF%
jan ⏎	PND^F>
jannik	UO;VE>
jannik ⏎	UO;VE>
januar	R+OGXT
januar .	WKAYG=
januar :	T[=@RB
januar auf	=?_?=X
januari	FSJ=RT
januari .	<kPD6-
januari op	9Bf<IC
januari tot	P?S>a=
januari ¤	5Oa?CQ
januari ⏎	OUMMB;
january	N0MOXZ
january !	C>GBZT
january ;	TJAK9]
january ?	sDF34:
january am	><DG@g
january and	=UEFaK
january are	WWB@IK
january at	NF53Sc
january between	8WR>CX
january by	M>BZSP
january february	F?K;T_
january for	GKQ6aD
january has	9SNeF7
january if	I<=V;a
january in	U?:6?e
january january	ECE@Ec
january no	<?DJZV
january on	<RBVXN
january or	J67ZUT
january otherwise	WNHBX?
january pay	UFZFF>
january please	bG>@DK
january pm	Q>@<L]
january r	VGBZD;
january so	T),NeH
january that	K]BUC@
january the	K'IVKb
january then	VBS?Y=
january till	K@LMUa
january to	=GKBcU
january was	7CQN@a
january we'll	L?FXFY
january when	NV@FJR
january whether	L@QFGa
january will	_>A]B=
january you	;E9WAb
january you'll	<W[ECK
january ¤	_+DVI=
january ⏎	DBKLFe
january's	NOZ;U=
janvier	>EAVVW
janvier .	EWB_%L
janvier :	YG[>L?
janvier au	L9:2^U
janvier sur	BFBaID
janvier ¤	aBQ<HE
janvier à	bFA?W4
janvier ⏎	NQ0PMS
japan	[UNGG=
jardin	ZSC;W?
je	9UUEJM
je hebt	=VWSF@
je hoeft	?>@eF=
je kilowattstunde	>YCCJU
je kunt	[Y8PC:
je opzegg	?:AfE<
je reken	?=_TIA
je vous	Z9U;DV
jeder	RK=6YK
jeevan	V<RVMB
jeudi	JTU:CT
jie	YCC>IX
jim	ZOB?BS
jo	8aR[CG
joan	J<N^;P
joanna	C;BWZQ
job	YOXB5J
job .	;MY[I?
job :	NQR9<X
job sheet	aCCUK:
jobseeker's	EOaBK@
joe	U>=@<^
join	'5KGoW
join fee	F9D>i9
joinery	=TMLAZ
joinery ltd	QGYSH?
joint	>WV<CS
jona	KX8a<I
jonah	UFC[C@
jonna	T[W7D2
jonte	RC=ZAM
joseph	@7YEHa
joshi	?FHRLa
jour	SC-HYP
journey	O?UK7X
journey .	Q>HAAa
judg	:@_=AZ
judgment ⏎	MKE^J=
judith	X@PBGK
juin	Da=:9N
jul	WFX4FV
jul to	aOMDPE
jule	U:@?Ga
jullie	8NA=Ac
july	QKSA(a
july .	a;TI7Q
july to	b9XJAB
july ⏎	IIFJ7d
jump	@SCFWT
jun	Be9?/U
jun ⏎	OV@QIM
june	<H>=Ho
june .	LM4LPV
june ;	W=GBC_
june and	IKN3Q^
june for	B@@GEb
june the	=FG?Jd
june to	<YHAGY
june ¤	M5RLXI
june ⏎	DR2==h
juni	_N<9TI
juni .	VCB?aF
juni ¤	]AN>AB
junio	XZ<;GJ
junior	m6CNG3
junior ⏎	cGCBKB
juniper	OA=GCc
junta	i83P=/
junta del	VCAZH8
juror	5@]BDe
jury	46]6=j
jury service	99U9Ag
jury summon	BBHKGb
jusqu'au	;Y"7_U
jusqu'au .	K?CAI^
jusqu'au décembre	LI<9b;
jusqu'au février	K_F=@N
jusqu'au janvier	CX<G_3
jusqu'au ⏎	V8AXV<
jusqu'à	HMG@WT
just	8Z;YXG
just a	PdJCD9
just after	JD>_IA
just as	A:JaL^
just to	>aDDAJ
just ¤	=ADFe@
k	F_WO/E
k .	JRV8;V
k is	KWAYD<
k l	G]LKM@
k ⏎	Mb]==:
ka	7c>9CP
kaap	SG=S?Q
kaap mutual	SG=S?Q
kaltmiete	<CXXGR
kamau	@aJIX@
kan	aL3.9X
kann	V<E;UQ
kanoma	HHGaOA
kanoma department	HHGaOA
karte	?b5aS.
kassel	?OCOTS
kassenwart	VAAXG:
kassenzeichen	kC94C<
kassenzeichen ⏎	aHACHF
kaution	Q:a9D<
kaution von	T<];G?
kaylee	MX@HEW
kd	AaJZ@?
kd ⏎	GX@aEA
ke	WMX@EG
keene	I@LIMa
keep	W^/ODI
keep .	:2WYWX
keep insurance	>^G>EV
keep it	W_>FBC
keep them	>SGCAZ
keep this	,NN]OQ
keep using	DMI_N=
keep you	KhS==2
keep your	bN,5UN
keeper	HLCDFb
keepsafe	GT?_H=
keer	UCY@GD
kein	TOS/[1
kein lastschriftmandat	dCBCHC
kein sepa	cHD?GD
keine	NU=NGP
ken	eDHC>@
kennel	RU=V?L
kennel ⏎	HE@ZGX
kennzeichen	a==:CV
kept	GT4I1_
kept until	=9@K=h
ker	bDB;EQ
ker voaz	bDB;EQ
kes	]ANFY:
kestrel	HCVW9P
kestrel bank	=AY]J@
kettl	VD;SR=
kettle	QELT6W
kev	;RBYaG
key	IS(ZBP
keys	Ol0SH4
keys .	>[ETW<
keys are	R_KCK?
keys on	=fIFJ>
kfz	YMSL><
kg	(BKca7
kg ⏎	5IXTZ;
khumalo	aI;AKO
khumalo ⏎	aI;AKO
kia	8MRLZM
kia ora	8MRLZM
kick	aAF<NC
kick off	aAF<NC
kid	]T;@<K
kids	?D1ScH
kies	LK8Y:U
kiln	PXQVH>
kilowattstunde	>YCCJU
kilowattstunde .	>YCCJU
kim	aCH?JH
kind	NPVN4K
kind regard	?L@ZEU
kinder	G@DcB@
kinderen	J76:Ya
kindergarten	;GJJIb
kindergeld	9Ch>;?
kindertagesstätte	RDD[I?
kindly	nJ<Q/6
kindly let	k>@>F8
kindly pay	aKL>KL
kindly remit	aBGEKF
king	a=?:LP
kiosk	A[HEX?
kirti	aZADG8
kirti mandir	aZADG8
kit	@FIWVQ
kita	]R7Q@9
kitchen	=LHIaO
kitchen ⏎	CP:4ZY
kite	QKI[H>
kittiwake	[aD9E<
kl	aM6E;V
kl ⏎	QU=RBK
klaar	:PV=BZ
klaar .	>R>BI]
klasse	HT8:Aa
klasse b	Q=@EG]
km	d;:N1L
km h	c??R?/
km ⏎	_EERK@
knee	U9=^CO
knock	]RJ4U0
know	ATNC:b
know .	U@SFUQ
know by	"W5;7o
know that	=JDaDM
know where	DAB@Kd
know you	A]Y>R;
know your	[I>YP9
kofi	O>YTCF
kombi	EcFBH:
komen	638Z8f
kommt	;LfH5E
komt	URS2BN
konto	T"k?G"
konto .	42z/53
kontoauszug	>A>9Ee
kontoauszug ⏎	DB?;Eb
kosten	VBHQ7T
kosten ¤	V?NRC<
kostenrechnung	aC?TDB
kowalchuk	HUaYA%
kowalchuk m	JE_AF>
kowalchuk ⏎	UX=[80
kowalczyk	EIa?=T
kowalski	WFA?DZ
kowhai	FIA@Ka
kq	=D=aBX
kr	kAOA+,
kr .	a;RDA@
kr ⏎	g.N452
krankenkasse	FAe,;R
krankenkasse ⏎	T;U=LW
krei	YVJCJ=
krijgt	"NfFPI
krijgt u	6a4X>O
krijgt ¤	@AbCFB
ksh	p%VST"
ksh .	W=;^Q8
ksh per	WRC@AM
ksh ⏎	f-LEY&
kt	?cRLI:
ktr	RKD@KW
kulkarni	5<_UFT
kundennummer	HX9V?D
kundennummer ⏎	HX9V?D
kundenservice	SaJ>K>
kunt	aZ1@>E
kunt u	UTE=IT
kvp	aRIBHA
kw	B:>O_U
kwabena	=VK?G^
kwame	YD]7@S
kwh	fQC:M2
kwh ¤	ZH?:KW
kwh ⏎	cQ=N9+
kx	M@RSCV
kxd	<cGRK=
kyc	?>C=^W
können	@_9TQD
können sie	<V@_6M
kündigen	Ql63B*
kündigen .	;kACH3
kündigung	"a"k3G
kündigung ist	9O;[CQ
kündigung vom	DaBTH9
kč	]5W777
kč ⏎	]5W777
l	BB=Y<c
l .	E;VMQW
l ¤	L><a<<
l ⏎	OP8C?]
l'abbonamento	<5C]DV
l'accueil	GbJDH?
l'année	L>U7YO
l'échéance	RCDZH@
la	G[LE1]
la box	EX@<Ea
la calle	<X;XEM
la carte	AUF=CX
la comunidad	fE<<H>
la cotisation	aFJAJD
la cuenta	a8^/?-
la encina	R<:QDZ
la galette	cBD<Z8
la haute	DdGEF:
la junta	a?9WD3
la oficina	;b[@J8
la plaza	^M>=BQ
la signature	b??TB6
la somme	I>>dE:
la sua	KML]=@
laat	8R9<>b
laatste	?_@<HL
lab	UKE>CX
label	L]O9@L
labor	I?B8Ee
laboratory	JDJ>Lc
labour ¤	KCBS@[
lachlan	OFE]I@
lad	P?YCYA
ladi	YN:8TI
ladle	:a@=[:
ladle ⏎	:a@=[:
lads	a>=;9W
lady	W?GZQ?
lag	Q=STHA
lagoon	SGLaR@
lake	OP4RKQ
lakeshore	J@IVAW
lakeside	HM;NXW
lakshmi	[DQNR>
lamb	EQ;8YS
lamp	J8W2P[
lancaster	CI==Nh
land	JQSS2N
land on	=PF@N^
land registry	C>H]IU
landlady	OSGYD@
landline	>AB[A^
landlord	2a[Q2J
landlord :	?[>VGL
landlord and	?YXHKF
landlord is	?^NMMK
landlord mr	>_ZEL:
landlord's	Ke<6=E
lane	W8=&3o
lane allotment	HLF4Gb
lane surgery	?@GIIb
lane ⏎	ZOQ0?R
lang	;[8:a;
lange	7cCWF<
lantern	7K9TaM
lantern bank	>H@:Ta
laps	Zh4?O"
laps if	Z<HD^?
laps on	V_@NI/
lapse	Dh5;??
lapse on	BW>SHL
laptop	LO4@c<
larch	9[MQNK
larchfield	9CFbJR
larchfield residential	>EJ^MT
large	N7A<X]
larkfield	UaP?B5
las	RD:BAd
las :	8QACA_
lassen	Q_B@DD
lassen sie	U[DGE<
last	R_*YID
last .	BTEOa:
last chance	SYF:[8
last date	p7789A
last day	EMUN]>
last days	SaFBB>
last instalment	X@>ZIA
last lesson	SSD=AY
last month's	@IF[HX
last of	BaHUG;
last on	XEEWH?
last one	WW9X64
last repayment	U;?O<W
last service	ChK>H7
last test	>aIBDP
last time	NE8XFX
last two	_X=:F:
last until	6b?8;P
last will	=>GHKf
last winter	IaLKFF
last work	@[_@L:
last year	bM2L6M
last year's	C_<65^
last ⏎	eBGCC=
lastschrift	.>4r?;
lastschriftmandat	dCBCHC
lastschriftmandat erteilt	dCBCHC
late	a,JDQV
late .	T=Z<KK
late fee	MM9_U5
late night	@WKZT?
late payment	[EJPE9
latecomer	NFBV>V
later	gWK(=A
later .	OZO=>E
later is	QSG=IU
later than	iCQ+HD
latest	q#L"VC
latest .	g3a/2:
latest by	Y@ABHU
latest february	W@:=a<
latest jan	XJ@AXE
launch	Q=?>]B
laundry	:[F<?b
laut	PA]9CO
lave	9U:U[4
lave vaisselle	?E>Ya:
law	JaQ);Q
law and	VVJKM@
law to	=V;?J_
lawn	@N:^Y=
lawn care	BG@[VG
le .	KaS?HG
le :	NYCWF>
le avril	PZa4;4
le confirmamo	<=;aH[
le décembre	a2RG/J
le er	eF0D>S
le est	9?AcDR
le février	UI9FZJ
le informamo	WZ:KA>
le janvier	5FORHa
le mai	DJ@>Ha
le mars	PZK73R
le novembre	a<;PF>
le service	@Z@>DZ
le sur	=E@=eB
le virement	>@dAH?
le à	W>DW?F
le ⏎	ASOC'b
lead	J7BRaH
lead to	MD?<aF
leaf	JP;YNJ
leaflet	I;BAf=
league	]M>RN8
leak	LXGZ8E
leanne	KGETY>
learn	G.6QdQ
learn to	9CEZa<
lease	.~&4.5
lease begin	RaD?A<
lease is	S^GCJ@
leaseholder	dDACMB
least	HW?OKT
least days	?UKMNX
leav you	@YOYI<
leav your	nG.D;2
leav ¤	cDDELB
leave	D_PI'R
leave .	<h?3Aa
leave a	YA=EK_
leave begin	>8c>EO
leave canada	TYKLN@
leave it	i>OC7D
leave the	HR9=UX
leave to	<a?_K?
leave us	:FdS@<
leave your	7I1a?[
leave ⏎	U[LBJ<
leaver	<ZWBJP
leclerc	a]0E5>
leclerc luc	]MF>IQ
leclerc ⏎	Ja<T:8
ledger	MDDaH9
lee	W><L;Z
leed	8_LQ;O
left	<nKOD8
left .	1^3N]/
left :	Hg7@8B
left after	SPE>EX
left behind	NaIDG=
left for	kA8=KR
left in	[;FJHY
left on	8jGK=7
left over	5=^[HR
left the	JQ<_G:
left to	+IH]@]
left us	9]XII=
left with	MMa>G?
left your	hD;GI?
left ¤	]EV;KA
left ⏎	HrH270
legal	QHC2YY
legen	8g@CE:
leiden	b;?DAS
leider	V_1.AP
leider nicht	:^<6GW
leisure	:GB_BU
leisure centre	B@EWI[
lemaire	PDN>F]
lemaire ⏎	PDN>F]
lemon	DDZE@Z
lend	Ga=@CT
lend llc	EHKFNa
lender	FQ<9Cd
lens	Q^AQN6
lent	_@GDGO
leo	aCQ?A=
leonie	NMR?MV
leopold	:__;EA
lerato	V^API@
les	]?>=WP
les frai	9XE@b>
les glycin	TBY?HB
les petit	OA@_B;
lesen	A?BEbD
less	N6UTa/
less .	?EET]R
less deposit	hJ=;GG
less than	7Z^9SN
lessee	Ca@?CN
lesson	Z=';bJ
lesson :	dDA@FB
lesson of	WEC=GX
let	KeB4-X
let it	MS45;a
let the	HGT]=J
let us	Z_R*/A
let you	Fk@>=>
let's	hRBB>7
lets	6jMM7?
lets you	:kDC@8
lett	1]CaAA
letter	O0'i@a
letter .	_7-GO_
letter of	9;:eAZ
letter will	IQI^K=
letter ⏎	C<=[WS
letting	QP^J;;
lettre	B]@UV3
lettre recommandée	LaIGJ<
letzte	aT9M?9
letzte frist	e??;GF
letzten	=WB:E]
level	OZD50Z
levi	a96WAK
levy	f@7TC8
levy for	b@<P>?
levy statement	aJHWI<
levy ¤	]X;J==
levy ⏎	M?NQFU
liability	V^7N@9
liable	l?>:G;
librari	LL;R=X
librari ⏎	WN@XA;
library	PB<M:b
library ⏎	_7DK<R
libro	93S:@d
licenc	FbHHD?
licence	H~*G=)
licence .	M^EPB<
licence fee	[N>OGC
licence for	=fJEE<
licence has	D=X;YZ
licence is	TSG9A[
licence key	CbHBG@
licence no	XGDU@N
licence number	YJU<EO
licence ⏎	T_4RL+
licens	Ta7M7E
licens ⏎	XN?H@U
license	Te<5P8
license ⏎	BiEE@4
lichtbild	EbHGL>
lichtbild und	EbHGL>
lido	>QIXHN
liebe	THVN*K
liebe eltern	R>=XER
liebe familie	ZRMH@@
liebe frau	IZQ4DR
liebe mitglieder	Y@AUG;
lieber	@caB:&
lieber herr	RWRCF;
lieferung	I68[a<
liegt	ZLG3>X
liegt bei	WDI8E[
lien	aF=/QQ
lien on	EALFNa
lien sale	eAF?A>
lieu	O85aRO
lieu le	S9?[=O
life	;EYCU[
life .	C1JERk
life assurance	T@GLNU
life cover	ZaA@E9
life ⏎	8aOLQL
lifeboat	<AUXFX
lift	a+3>Gg
lift a	Z5BaCK
lift ⏎	b;HCAS
light	NL@XV:
lighthouse	TD<V@V
ligne	QO<VCP
like	WB"DKg
like .	L871^a
like a	5NDaW?
like it	TI<U<U
like last	aCC=A[
like the	^?VCH@
like to	JY=4<a
like your	V8HE[W
lim	RCNQ=S
lime	S?QCLX
limit	UX;,eB
limit .	UL;5_M
limit ⏎	QLZ<KQ
limite	fZ83@6
lindau	V@@DJ]
linde	WT<8AS
linde ⏎	YM<:BW
lindenau	[BS@LQ
lindenhof	aC:PIA
lindenweg	I=;bFB
lindgren	;>S>Hb
lindgren ⏎	?DWBIZ
lindqvist	SM6TRM
lindqvist ⏎	EF?]IX
line	KH;HR_
line will	LZ@ZC:
line ⏎	CU<>:[
ling	>bXKC8
linge	O[A9W=
link	DAC"nN
link .	KYA>^<
linkway	dBH>GF
lion	H>;9Oe
lion city	GOH@JZ
lion ⏎	R?CFGa
lisbon	JAWI9Y
list	V9#YKZ
list .	aDB_M4
list for	N*>T5h
list of	9Z<BG_
list will	ISE]J9
list ⏎	:DC9Oc
litr	K:BVTU
litr at	aEBEV@
litre	TH>CXT
little	R6OCKa
little .	FKaFL@
little acorn	M9MR9[
littoral	>CRSYQ
littoral ⏎	@HSUGV
live .	?ME=Da
live in	AZWJK@
live with	X>IXHO
living	7Ga?NV
livraison	U<W4]7
llc	LZR0?P
llc ⏎	NSP8AT
llp	UKU>FJ
llp ⏎	NEX@HR
ln	?VGDIZ
lo	TW3Q<D
load	a9Y6AK
loan	J??WEa
loan :	CWFA?[
loan a	K?;bGB
loan date	F>^PJ@
loan ending	W>6^B;
loan from	C=:ZaL
loan is	6E[aH<
loan number	UTA>MT
loan of	JW:>b9
loan was	[J:XNR
loan ⏎	U>SQ;L
local	G?FYe7
local property	?D?cLB
locataire :	Q[G:ID
location	Sd:3>@
location :	PaG@GB
lock	]b+GS"
lock .	S@DZJC
lock in	J];;a6
locker	B]4aF4
locker and	8]GWD;
lockridge	[dQ',<
lockridge state	XW;7GS
lodg	^1NVR:
lodg :	aEJZK:
lodg by	k@9HF<
lodg with	F>?XaD
lodge	OaJL2@
lodge ⏎	Z[HGH9
loft	T8JPaC
loft ⏎	UGPQJ=
log	K]<Q<I
log in	K^ATA8
logement	W7QTAJ
logg	QQE[F<
logistic	=4YPGV
loire	Y6@[?V
lone	CSWGY=
lone pine	CSWGY=
long	MM'JM^
long as	KA8X7a
long term	JAIHMa
longer	AjAaI+
longer .	LY<X@F
longer appli	=AHaGX
longer be	GeJGG<
longer valid	GaMDGD
look	KPRG?X
look after	P^KUA3
look again	G@HVHa
look at	1]PFE[
look for	QSZ<H:
look out	X=^7I<
loopt	1a5D^;
loopt af	@dCKG:
lorraine	U>=YKL
lorry	QT@>LS
los	B4U?Y]
lose	DR1G3c
lose you	;a=Z@;
loss of	W?OFKX
lost	Rl.3<H
lost .	Xf65:.
lot	b;CUK;
lot .	P8S7a@
lot ⏎	g96K8I
lote	D=aAKV
lots	d786XE
lottery	AC@FbG
lou	;K;a=W
lourd	cBCF>>
love	Q@VOPH
love to	aF=BX7
lovely	_=KY7J
lover	83C>n9
lover ⏎	?:DCg?
low	S6S@OY
lower	YQR08S
lowther	6TcJHO
loyer	UX2R=0
loyer de	c:@LE<
lp	;O]JCR
lp ⏎	<D^@FU
lr	;gGQG8
lr kxd	<cGRK=
ltd .	WL@SGN
ltd ⏎	O@cKGA
luc	_XJ3?D
luc ⏎	aDR?G@
luca	JTEaJ9
lucia	DCKJMa
luck	7>^XEL
lucky	8CU@e:
lump	E7_V>K
lunch	IF4?Sa
lund	?L8RP^
lund ⏎	IA@VGa
luz	VOA;IV
lycée	M:7VA^
lyle	<@CZVZ
lyon	=PFKIb
lyon ⏎	9JHMLb
läuft	>h,09R
läuft am	WUB=BO
m .	QZCWC=
m december	W:85a:
m pesa	O9bX92
m ¤	TC=6;d
m ⏎	DYZR5B
ma	VGF<Ga
maak	dQ?:F>
maak dan	]SJ@LH
maak het	aDCEIA
maand	H]U/<D
maand .	6Za=A8
maar	<9U[@S
maart	GRTN.O
maart .	KSAL3X
maart ¤	RAZ=DH
maart ⏎	TAX:GC
mabel	AOFaHC
machin	D_H>Y:
machine	8O9Q9c
machine was	A?GWKa
madam	BjP<S/
madam ⏎	QWU>U=
madame	NPIK6Y
madame monsieur	MU>:EW
madame ⏎	:S@[EP
made .	^I@RE@
made before	N;IEW[
made for	9QM[TL
made on	2XXY<U
made to	RBQA]@
madrid	AX<9IY
mag	VENWC4
magistrat	Y5:X=R
magistrat court	R;>YCQ
mahnung	a.2[<3
mahnung ⏎	m>@0CA
mai	<?JKSa
mai .	HMD@K]
mail	A[nCC0
mail .	SDN^D:
mail by	5CbPEQ
mail it	N<_<DJ
mail to	a99O?Y
mail ⏎	I[a::6
mailbox	YPTFF?
main	BR*ALg
maintain	Y>:SEV
maintain sufficient	aC;UGD
maintenance	l2L%/T
mairie	KJ9C/a
mairie de	PO>I5X
maison	F;D@e8
make	gNEA@G
make a	OcG@>=
make it	a5U;SJ
make model	GbKGM>
make payment	aHGEIE
make sure	cR6P@1
make this	_=GDBU
make your	f;B=CT
make ¤	Q?RZ@;
maken	Q9]0>Q
maker	8X=S^9
making	DL;;cM
malabar	>Z>DIV
male	RBD=Hd
malerbetrieb	dF?DBE
mall	BaCC@C
mam	@SA>>a
mama	b@X5<D
man	a>C.KY
man was	JY@BJX
manage	aN@<FH
manage it	cDICOB
management office	TD>[JJ
management ⏎	^RL:T=
manager	=PDIUa
manager :	?<NHIf
mandat	WU>TB9
mandate	3H9aDT
mandate for	AS@KGY
mandir	cX?BC3
mandir college	aZADG8
manor	[:C@aD
manque	b992:^
manufacturer	>LGOLa
manufacturer's	<PEFaA
many	HJ/[PZ
many of	@CHKJc
many thank	F@E_@R
maple	VU7KTG
maple harbour	YR?<SR
mar	QS7;VV
mar :	AZG?GS
mar at	XOH<CU
mar to	J>RRWM
mar ⏎	Ra18VO
march	NW67Qa
march !	LX645^
march .	QZ>8WO
march :	H>:PAc
march ;	JXS8;Q
march ?	e=BCBD
march and	.aGEgC
march are	VXKJK<
march at	]2K7:a
march bring	J>AaAQ
march has	=U?BF]
march if	X9EEC^
march is	2T<d?J
march or	UF;@E^
march so	TRV=EJ
march that	NaKIL@
march the	KSU;V@
march to	UN/=UV
march unles	a^:?D6
march when	:S_BL<
march will	]ATHW5
march ¤	Q8ZX94
march ⏎	C](EC]
marchetti	@RB]BE
marco	?SBFHX
marcu	JI<4:g
mardi	P6<;;d
margaret	SaCX)9
margaret kowalchuk	<V>bIF
margaret your	UZDBH>
margaret ⏎	HVVVA4
marguerite	MR8bGB
marina	NI;1Wa
marine	6XDDE[
marisol	QgG2AC
marisol ochoa	8i@BAG
marisol's	KY[G<>
marisol's cake	KY[G<>
mark	;aW?=N
mark :	IaMIN=
market	WXNDR:
market ⏎	_;>?W?
markt	@ZEEIR
marri	5CT@Bk
marriage	L48XA_
marriage certificate	TB>aFF
marrickville	aVCG@A
mars	YMa?%=
mars .	RWMR8;
mars kr	R6a=<9
mars ⏎	Ob@DJ=
marsh	RXP7QJ
marsh ⏎	MTW<BO
mart	U/[;RC
marta	X;>PGW
martin	=QZ>IY
marzo	XJNU*@
marzo .	I=0b<U
marzo de	L]PO:8
marzo ¤	]<R;B<
massage	7hEAT3
master	]?>SC;
mastercard	Z0<dC6
mat	D=ATQa
match	V0aDGK
match on	Y@SWFE
mate	FD9QYV
mateo	S[8P;J
mateo ⏎	<_AJHU
mateo's	cVDC@6
material	QJHT=I
material ¤	RDO=BY
maternity	EPj1>5
maternity leave	FaDDNJ
maternity pay	85g<BM
math	/JR7Y^
matrícula	SX?9W;
matter	],8QVN
matter goes	aEJFGD
matter is	NFF^L@
mattres	=H9ZHX
matur	?ab8:+
matur on	6aa@A2
maturity	@c^@:9
maturity .	[NTGF9
maturity date	7YZ<GP
maturity value	@PVEJQ
maureen	ScWG6-
max	O;ISYO
may	RY16Fd
may !	O^GCB@
may .	Ol/DI@
may and	6<@YX_
may ask	KOU<>V
may at	R?HIH]
may be	[B*&Pb
may concern	A?GFLf
may follow	fFH;KA
may have	O_>K<O
may i	TZEIJ@
may lead	bJHBHE
may need	>G:<]Z
may not	R]H@EH
may pay	bBD;CP
may so	:HRBDa
may start	>;GFY]
may stay	E@HGJb
may take	SaLCK=
may we	[7RWB:
may ¤	a=TGD6
may ⏎	IGT2Ta
mayo	JQ7NBX
mayor	7JAE^X
mazda	[>@UW:
mazda hatch	Y>KXKK
mazda ⏎	XHEBY=
maître	m<<:A7
mbbs	D=LJMb
mcst	RCS:Ea
mcst ⏎	VDS<GV
mdm	RTUJ7J
mdm brandt	SZEUI=
me	yE";IC
me !	?TF[CG
me .	VW><BM
me a	RK>O?V
me before	_:B>VK
me by	e<,1QK
me on	b@?AHP
me the	;RFaEQ
me till	[FARB@
me ¤	g?A?DC
meal	L:QH]K
mean	acE;/A
mean you	UQaGI;
meanwhile	XAX@DN
measur	T?HJ_>
measure	?=Z9aK
measure your	BH]>GO
med	OR5U3T
med .	TB;Y:R
medical	Ha/HG]
medical aid	RA:UKS
medical card	YaCHL7
medical center	^>BQKC
medical centre	@GKFJa
medical ⏎	E=EY[F
medicare	Y5C68g
medico	>[@9EW
medien	M;<FAa
medifirst	CFZ>KW
medifirst health	CFZ>KW
mee	YJ<4B]
meer	FA2e;O
meer te	BCBbH>
meet	Y&?2Bn
meet january	?MHLNa
meet of	WF<<G[
meet on	^7=A@a
meet you	:;BSY[
mega	RHHIa>
mehr	/a5gAB
mehr .	CcDGI=
mehr offen	@BBbKB
mei	S2KL5a
meine	a6Z<@4
melden	5N<WF^
member .	A:B>?h
member :	.Qa?>Z
member are	DB[@DS
member id	B@KCJa
member mrs	ED^VJ?
member no	?UIDGW
member of	O7LVAW
member since	?]BFBO
member statement	@F@GHb
member who	RWUQF<
member ⏎	J>JWHX
membership	Dm%U"E
membership card	FfKG:A
membership is	HPC2Db
membership will	?bIELA
membership ⏎	;^CDAW
memo	^K9N@H
memorial	RAVWC:
mend	X6OD6X
mend .	QFZ@KM
meneer	CYIH?V
meneer de	EPB>J[
meneer hoekstra	TVDUG<
menon	?CSDI_
menu	W<<MSO
merci	F/KdAQ
merci de	]?EKLR
meridian	@H>ZH]
merlion	9ZV=DY
merry	@BQe>:
merry christma	NJ=bF@
mes	U]PH95
mes .	;aDWH?
mes de	@]GDLL
mese	HJT9aI
mess	SC;[I?
message	@P>c=L
messr	WS;WKC
met	4IIUTY
met by	9G;jK?
met de	NB]:ID
met december	_?S;B;
met februari	?SBO[;
meter	fGFN1G
meter .	YYAUD8
meter read	Y@Q-E[
method	LXQC>T
method :	AG^WK@
metro	B@E[Ca
mevrouw de	4U5^>T
mevrouw terpstra	aOO9IB
mevrouw vroom	TMB;@Y
mews	NV>aG:
mews ⏎	IW@]G<
mg	7SR<@a
mh	JbDCJB
mick	4AV<Bd
mid	G@BXHZ
middle	TJW@FM
midnight	ET8AiF
midnight .	=PF?=e
midnight on	VYB=Z=
miete	BJ'Z:c
mieter	L1XPAS
mieter :	D=RWGW
mietverhältni	>d=LD:
might	aZ=@?=
mijn	_28:?[
mila	GK[@@S
mile	9cBG*X
mile .	@YGXFN
mile ⏎	5T=T<a
mileage	FSd.CP
mileage ¤	LEe7F;
milk	k=C1HM
mill	VLU.GR
mill lane	_L=@HJ
mill road	T@JILX
millbrook	FUXTD>
millbrook public	BI[ZJ=
million	1GKIgG
milner	[G<P@J
min	ZT*GUJ
min .	T[C?Q@
mind	_S-R4=
mind ?	SKJ[L;
mine	KRP@;Y
mini	C5<S^Q
minimum	hV,3@L
minimum payment	iE6CG9
minimum term	4g@7:T
ministry	=VZ9CN
ministry of	>UZ:CP
minut	&GFBGs
minut .	TO=?NU
minut before	A>DUFY
minut of	2C??Sh
minute	4RBAWZ
mir	d2J3;U
mir das	aB<@JR
mirador	:DWXV<
miriam	dD<?GN
mise	MSa5?F
mise en	KVW7@I
mismo	VaFBI=
mismo día	VaFBI=
miss a	ZEE9E[
miss payment	eCD=HC
miss the	OP_6U;
miss you	GM6[SK
miss your	?HaTLI
mit	7aSKP>
mit .	NIU@IT
mit dem	4Za>EO
mit der	2B@eD[
mit ihrer	>QD^IA
mit verwarnungsgeld	gECCH6
mitbringen	VS>AJU
mitgli	<cCOC;
mitglieder	KZWN>3
mitglieder ⏎	P<[SB7
mithin	^END@A
mitte	XBU>IC
mitte ⏎	XBU>IC
mitteilung	8BbQE=
mittwoch	>UZADP
mitzi	XWDAG?
mixed	FDDGaB
ml	NHBaB=
mme	EKT@/a
mme solène	>V=<@a
mo	=aCRT:
mobil	PKX<JG
mobil ⏎	PKX<JG
mobile	HJ@W%^
mobile :	9XCa>H
mobile ⏎	T?2X9U
mode	ISHdJ1
mode :	MAHdK7
mode of	F[NSN?
model	=RC5YQ
modem	=AAhJA
moet	^a8=F6
moira	@VF@LY
mois	1bMNJI
mois de	ADX]I:
mokoena	]MIT5B
mokoena n	cH@FL?
moment	WMA=?Y
mon	J=B,Ng
mon dec	JCB=M[
mon feb	>BaBCa
mon jan	W7C6;e
mon to	C>?IY[
monat	aX=H7-
monat .	Z8T;LD
monat möglich	aFADIG
monate	HbO/?L
monatlich	KAa5;V
monday	]C0JIY
monday .	dEHID=
monday april	;KGRM_
monday february	>>GJUb
monday january	m463FJ
monday th	dIGAG?
money	p/[BH7
money .	<MSOaL
money back	LWP=@O
money before	_LH?GD
money by	n5GE?2
money in	YK1KVQ
money is	[7S6RF
money no	g??@<@
money on	fK;99G
money order	gAAM@<
money out	?QBBBb
money should	CDLcH=
money stay	H@HIJa
money to	RA^B@=
monitor	XYPJ80
monsieur	R]D04V
monsieur lemaire	PDN>F]
monsieur ⏎	WT7E?Q
montant	S-B[5N
montant :	I:T]C6
month	RnJ=M2
month .	AbKB[=
month :	RQB4QX
month after	a6]?B=
month and	Wc*E@E
month as	CHKaM=
month at	Fa9R>E
month deal	BbKDEB
month end	s1V+6/
month for	@?>6gT
month free	OFDAa=
month is	PK[QM2
month notice	<hFBI;
month of	NhWA;2
month on	P?HBaV
month payable	?^GGMM
month so	1Va=W:
month taken	DXI8I[
month the	DZW?KF
month to	<aW.4X
month until	MXCXF=
month ¤	iE6FJ5
month's	N.-b=[
month's notice	G:DbJN
monthly	JNEB9h
monthly amount	QBZQH:
monthly contribution	aS:BFL
monthly direct	PF;cB5
monthly payment	NFMO@Y
monthly premium	]OI@J9
monthly rent	;aMHLM
moon	K:=;Wa
moor	_U9S=8
moorline	>QAYDU
moorline ⏎	>QAYDU
more	D^KW=H
more .	La:S9B
more from	L@;^W;
more to	@<YaI>
moreno	B@JWM]
morn !	9>F[c:
morn .	@[Y7MO
morn of	eBAGIB
morning	mGB=E;
mortgage	L](a0G
mortgage account	@MDWJW
mortgage company	KIDgF2
mortgage ⏎	P[C;@R
moss	:/SQSa
most	NXT5GQ
mot	MeAP88
mot runs	BaKFGD
mot test	XXKKF@
mother	R6@FWa
mother's	L5GFYY
mother's name	J;MJMa
motion	BKIMMa
motor	RW9KQL
motor finance	R??XKV
motor insurance	UUQ6DK
motor vehicl	JOA9F]
motor vehicle	<TGWJS
motor ⏎	XW>J=F
mount	DCGXa7
move	3aZ6AX
move from	<U^GCH
move in	[T>=:P
move out	;h@UD5
move to	2YSQ<O
move two	<IYB]<
moved	UJS(,_
moved in	bW9:EH
moved out	HPa;I9
moved to	UN:O>Y
moving	.cDKSJ
moving !	@>CHU_
mph	Q?JIJ_
mr	M[KM?O
mr .	8MEFbW
mr a	GdKFB<
mr achebe	BDGGLb
mr and	LYNPL?
mr b	AKC@[U
mr desmond	NGVXJ<
mr e	aFJ?CT
mr leclerc	cHBDIF
mr mokoena	XM?XF:
mr mrs	AY2RXO
mr osei	SCT:Ia
mr p	JI8aMO
mr r	:ab:K<
mr rawcliffe	aI?@T<
mr s	PXNTC6
mr stanley	V@HCIa
mr t	PKLR?O
mr van	RXBUI<
mri	BCIHLb
mrs	IJU]L@
mrs .	KRCZ;P
mrs a	OD7aCR
mrs b	ZFDZG=
mrs c	NE?WNT
mrs d	H@CScC
mrs e	QK>aLC
mrs f	7ODaGK
mrs j	[ZLEM=
mrs l	>?CCKe
mrs mulhearne	YA_;E>
mrs p	?CKYF[
mrs rawcliffe	RI[7Y7
mrs winifr	;[M_E:
mrs ⏎	GJLaMB
ms	AYCY2Z
ms a	kD?;G<
ms daniel	bN<?G<
ms r	BCJBLc
mt	BW?YGD
much .	aL8ZH:
much tax	DLY@MU
mud	X;<XHJ
muddy	DC:XVV
mulhearne	^V[>/0
mulhearne ⏎	Y[O<6>
multi	=aEAFW
multi trip	GaKIH?
mum	DX/VOL
mum of	GZEZB:
mumbai	DY>QGP
mumbai ⏎	>[HGMS
municipal	f]8@5=
municipal de	RP=ACW
municipale	UAEZC@
municipale de	UAEZC@
municipality	aI;OFK
municipality of	X;>OGX
municipality ⏎	WZLFN@
museum	BcPBE@
museum ⏎	9XX=RE
music	PH;B8a
musikschule	aD:MB>
muss	[_<D>E
muss bis	aY;EG?
must	rg'"V6
must ask	]V?LMA
must be	oU"1J?
must come	:_J@HP
must end	ABJFc?
must get	aCEGGK
must go	DQLGa@
must have	SVK87R
must leave	MaONN@
must not	@ZEEHP
must pay	Q?XDa9
must reach	jD6;BM
must take	?bGFEI
must tell	C_WBK=
mutual	OfIH5C
mutual bank	LW><BW
mutual insurance	CaJJMC
mutual ⏎	=eCRH;
mutuelle	LSSR3E
mutuelle des	@[TP@I
mutuelle du	XK7MBS
mwst	b=O9;K
mwst .	aDP;=B
my	fV,6OJ
my account	l<8;D:
my card	bFIGKH
my daughter	?ZFCKU
my last	@aC>DT
my son	@RLLI[
my wife	a=GIFR
myself	WQVBD;
más	G2:]ST
mängel	<aVBF<
märz .	PKRVD;
märz im	TCWNF@
möbelhau	MCDSZ>
möchten	Jh9<@3
möchten sie	<f@FI=
möglich	YVF/<O
möglich .	^SL;>;
mühlgasse	QCM=CY
müssen	8DO^HW
müssen nicht	9=O^IX
n	LaCJ'Q
n .	^FOJ9;
n a	9EQdKJ
n mulhearne	JC@YJT
n ⏎	Y]6;4T
n'a	a@A;U>
n'a pas	a@A;U>
n'avez	K13f@T
n'avez aucune	T9=SH^
n'avez rien	;GDdKA
n'est	>b?UCE
na	TRWO-,
naar	UII1UT
naar de	^?;:a<
nach	Na6NCP
nach dem	MUF.AX
nachzahlung	U6_@44
nachzahlung ¤	Y<OI:?
nada	,5[i:3
nada .	7>aU@>
nada pendiente	;B?fGA
nadia	NH5SB]
nagar	OWEXG@
nagpur	O?SQMV
nair	9B>KQe
nair ⏎	@H@MIa
nairobi	a.Y2PH
nairobi ⏎	a7]8<5
naissance	GbJJK<
nakagawa	7VEaFG
nakamura	aABFHM
namaste	Zb9879
name	5d39Ie
name .	[^JCG6
name :	1XAN9b
name and	W:@8@c
name for	=@DE^V
name has	aYG?D=
name in	8V=BDc
name is	?bMFIH
name on	^E:8NT
name to	=EKLKc
name will	Q=MYMT
named insur	CaHHKB
nashik	@=aPFT
nashik ⏎	B@]RHI
nata	TAX=GJ
national	JR]4GN
nationality	FaIFGC
natural	gV:2?>
natural gas	cJLCO?
nature	];T?DP
nct	RcEDA=
nd	[<P9RI
nd february	VAXAS?
nd half	fI@BE?
ne	Ah(Z>A
ne pourra	M^DDH?
ne vous	CHFaA>
near	J4R36i
near you	=5<;=n
nearly	-kG)YB
nearly over	CfMLAB
nearside	X=HFEa
nebenkosten	R<TCIU
necessary	;DCaZ>
necessary .	;DCaZ>
need	IJ?[OP
need .	'7Ya_O
need a	SV3A^B
need before	LSCa??
need by	[M>OAM
need do	B<UMIa
need it	n<66AM
need not	3DJb=V
need the	cL96WI
need this	LD>>Fc
need to	2OPb%Z
need your	VT73[B
need ⏎	=N[BIU
needn't	"&Za;a
needn't do	5:<MJh
neft	@IbAKE
neighbor	R?HFCa
neighbor ⏎	N@IGC_
neighbour	O-P*pC
neighbour of	^:HCUM
neighbour ⏎	^@DIVA
neither	h<;9@K
neo	dGI14O
neo ⏎	_VS>?8
nest	WXH?HC
net	V+u:.%
net pay	EDi?E2
net to	<HfFEA
net ⏎	a@a7@7
nether	_I@ILN
netto	K5i5:7
network	5X;NYJ
neu	SF5;WW
neue	2[*B9e
neuen	PbQ->A
neuer	CFPH>^
neuer saldo	;A:RCa
neuter	aFD=HX
never	TCP(SY
never ask	AE_@BS
never came	Kc;E@B
new	EN6I[]
new account	JEWCY=
new addres	E>ITIa
new amount	/9]a@M
new balance	TA7]F2
new card	+YIV:S
new certificate	CaGZH5
new customer	C=ECe?
new day	>HG@Ed
new deal	Ng;:9E
new home	[ZC<C>
new monthly	@CYUJN
new one	NaGK=C
new ones	;cG7<V
new payment	e>@FLF
new place	><YSIV
new plan	D^JSI=
new price	GL@a?N
new rate	P8e8DB
new season	EaFCU8
new year	P82,jN
new year's	V[CFI;
newcastle	@FAIaX
news	C=cLES
news !	7QWV]6
news about	FF^VJ<
news from	NYQH=N
next	FF:NCg
next :	X>JDLa
next bill	DRL_>2
next check	>a?TCH
next clean	AJ?bE@
next day	:UF>BW
next draw	AJaGCH
next due	9BSJJ^
next in	>aHEFV
next inspection	B6BCEe
next instalment	gAE<G>
next meet	IFCGGb
next on	FWF[F8
next one	KUS:TL
next payment	S6[DBH
next person	[BHH[@
next season	9?I]FZ
next service	6Z?LCT
next three	SHV<VB
next twelve	@LIBH]
next visit	BGHJLa
next year	[TGEL@
next year's	S<IAHa
next ⏎	<>?BEe
ngozi	=V[KU7
nguyen	J_QJC;
nibbl	QDA<L[
nicely	N^@AT=
nicht	5OBp%K
nicht .	>21hBT
nicht bis	a[<3G9
nicht mehr	1V:eCG
nicht nötig	CTO<KW
nicht tun	;@?aK[
nicht von	?fEDF7
nicht zu	9;[YKT
niemand	K9Y?EY
niet	>T5S"b
niet meer	8K;aAM
niet te	.([^AU
nieuw	=eE=F>
nieuwe	KK;YBT
night	JO@N_?
night .	QXBTN>
night :	=ZD_J;
night from	EDLK_@
night of	_6:AUI
night ⏎	SNOX7G
nil	">H}5B
nil .	3=6gGV
nil ⏎	;PPk9&
nine	EOIM@[
nine month	?UW@IK
nine year	AR<SFV
ninety	aI>GG@
nl	LLY<T@
no	:UC]Ba
no .	EaQP7O
no action	0;PeCT
no balance	DD<f?7
no card	_LB;W7
no cash	aa<5P3
no change	Ga>>Q@
no charge	>@T/Xa
no child	dGFHF>
no claim	V@@<Ga
no court	;GC_GT
no direct	hMG7KB
no exception	j<A:G:
no exit	CRC_G<
no fee	M>AXCW
no fees	D<B@Be
no form	BAa@JX
no further	RRMa?,
no gap	SYKKF@
no good	:KEME_
no health	FaKGL>
no hurry	a?YAG8
no join	9<D@j:
no later	eHW"?D
no longer	=eNc14
no medical	DYJB[5
no money	Z8X.>Y
no more	OX4^<3
no need	0K^T>V
no new	;Jc:DN
no obligation	77>9cV
no payment	F86a@R
no penalty	9CEhKE
no play	SDJC?[
no problem	;<?YaQ
no puede	Z7DEDZ
no refund	Ma6K8G
no rehearsal	?EIFEb
no rush	Z;BCFa
no se	0A<dF[
no signature	RZJUJ;
no tax	XTXCJ;
no te	=9FZ>Y
no tiene	98RaDV
no valid	X[HLI;
no water	AGKKKa
no ⏎	MYaK<=
noah's	:XG>Lc
noah's place	:XG>Lc
nobody	@HMaUD
nobody will	6aYY@9
noch	l_1274
noch bis	>d,JNH
nog	dW+Q4:
nom	<gD>?D
nombre	c>6BIV
nome	9MY>IX
nome name	?IIEM_
nominat	CLbDL>
nominat account	DNaGM@
nomination	BTEDEa
nominee	>_CELQ
non	SX+Z-F
none	E(1dHb
none .	A@IODa
none ⏎	@ADUYV
noon	MK"2[]
noon .	;T?8YX
noon on	PQ5K]E
noon ⏎	W=@=OX
noor	9aB;VU
nor	^4<WEJ
nord	QL_GB<
nord ⏎	MMaIB=
nordlicht	F_T0<K
nordlicht versicherung	FYE;KT
noreen	TaQ91H
noreen mulhearne	Xa;@G:
noreen ⏎	QN]87I
normal	@"DNNm
normal day	<D@?W_
normally	;9e:a=
norman	PD=W<W
north	8HC[>a
north ⏎	?KJXFU
northern	a6W2;P
northgate	CWNI[>
northline	BOHaK@
northmoor	[HEU=E
nosotro	7_ETFA
not	UV9KW@
not .	^<HBLR
not a	.FSVHc
not affect	BBIBJa
not attend	L>?TDX
not be	CJ4VZS
not been	hP<5@:
not cover	]VT6DN
not drive	E;JEMe
not enroll	dRI8J?
not even	=cMKJC
not for	Nd95M4
not had	aTECI>
not have	:7W9Hi
not hear	@aTFKK
not in	e=WA;9
not includ	T^GDI=
not later	YRF;VF
not make	6?XSH]
not need	8PVa>I
not paid	|1J%1%
not pay	1=JvC<
not reach	b@P@K@
not renew	6kET?,
not reply	?JE[HV
not return	fHH@E:
not send	F@C]IY
not take	:FXSMW
not taken	>hDCH9
not the	ZQW=C5
not this	=SDaAJ
not to	PNB]S0
not transferable	EbGCA>
not valid	3V?9^J
not you	7QdCAB
nota	V>U9FV
notarial	W=EYFH
notary	6PU?O[
note	Ff+a)L
note .	U>B>G_
note cn	DFEaKD
note that	MaHFK?
noted	?9IaKU
noted that	?9IaKU
noth	"AB{Db
noth .	(OAaUV
noth and	@aEP@M
noth else	@SEaE:
noth for	0/?b]V
noth further	;E=bIQ
noth has	A__;B;
noth is	9IPa:R
noth left	@9EGIh
noth more	E=FeL?
noth owing	=EB^GT
noth to	"&LgHh
noth will	=a8LET
noth you	@7aGI]
notic	GcEL>K
notic that	B[MWI9
notice	[B9S:Z
notice .	JJ7P?a
notice :	;K;PaW
notice about	JbHFKA
notice cp	cK;AMP
notice date	S:FOIY
notice for	_>DIMY
notice in	IK@_EJ
notice no	SUAXF8
notice of	Z-R<;a
notice on	7dGSE@
notice that	]]99CD
notice to	OAAS6a
notice you	?I@aDJ
notice ⏎	_GQ,,X
notifi	BfHHN;
notre	S^5S:.
notre part	ZC@VGD
nous	GXL_%B
nous avon	C7[T>U
nous faire	aIH=JG
nous vous	EUZ2BS
nouveau	CE?=Ad
nouvelle	BP?A[P
nouvelle carte	BP?A[P
nov .	S=PFPR
nov :	aF8PC;
nov and	XGPTE5
nov to	U:GE^F
nov ¤	i88R9(
november	ZA^A>G
november :	Q=VU?P
november and	L*bJ2a
november at	>=HIU_
november is	^ZEDF<
november ist	N:S@Ka
november to	?U^EFB
november was	YAV?I?
november ¤	e@5AU@
november ⏎	PT<R3W
novembre	_HNP-:
novembre .	aYPB@1
novembre :	T?;YB?
novembre ¤	Y@S;@:
novembre ⏎	]>@OHC
noviembre	c5337a
noviembre .	T??E@]
noviembre de	e=<7?R
now	HL:aaF
now %	>b@BCQ
now .	VXBR@C
now :	?P:gG8
now and	<RKI^Q
now clos	:E;iI>
now due	kA8?EI
now have	HA;[PW
now on	H<]>BW
now paid	>GJ[LS
now pay	X?ED[A
now runs	BQH9J[
now so	;UaUA?
now ¤	=S4NbB
now ⏎	gK=<HB
nowak	RJ8]HQ
nr	:a^M,>
nr .	;W^M,B
nr :	WWYBL8
nric	GXZCL@
nsw	aTE=JB
nsw ⏎	[XG?K@
nu	9g=5=N
nudge	[TC@EJ
nuevo	6QTWV9
number	CLA.Ui
number .	?AI6eV
number :	5]7;Dl
number and	GV=<XM
number by	aSICC7
number has	V?@:Bc
number in	W?LLMX
number of	HbZ?B6
number on	LLa3X1
number will	=SATa7
number ⏎	ZIH2>b
numero	;[CWE6
nummer	U_81>J
numéro	=YE?G[
nur	1[((r"
nur noch	4i?>T2
nur ¤	<8;?fB
nuria	_CCPE:
nurs	gb=0@/
nurs council	FdLDM>
nurs home	aWI=JA
nurse	6QJ?Ba
nursery	DZ-^8P
nursery ⏎	DJ7Z=^
nutzungsrecht	AS@aL:
nwosu	[<8TQU
nwosu ⏎	U?:XCa
nº	OQ>NBW
nächste	2CG4;g
nämlich	W_??J7
née	@>J@Id
née le	@>J@Id
nötig	7Q^:HV
nötig .	7Q^:HV
número	;<<CbP
o	UXF<<M
o .	a=KECU
o b	D:IFLe
o por	iAD3HD
o'clock	a>JHHD
oak	NK=7Id
oake	SYTJK@
oakfield	KOJ@JZ
oath	KAIINb
objection	dYA>I:
objekt	R;9ZCH
objet	[L9MBQ
objet :	^O;9CS
oblig	_J>CDP
obligation	?G9EbN
obligation .	9;ANXZ
obligation to	DBHHa@
obra	C<B^EU
och	;O=V7X
och med	;O=V7X
ochoa	[]G14G
ochoa :	gF=:A8
ochoa ⏎	@VEKJa
oct	WWGH?G
oct to	SGU7IV
oct ⏎	aVCNK4
october	LAQF%h
october .	EMYI2V
october and	S;H??b
october to	QXG[;D
october ⏎	V/H:Af
octobre	]DS9BO
oder	rR-*51
odometer	B?HAIf
oduya	1Z[:EZ
oduya ⏎	5a^EJ<
oe	AAE@b@
of %	WVM+PG
of .	WLQK6L
of :	V]8W?6
of a	P_D:IJ
of account	NB>[KO
of addres	HXK[N?
of america	L_NMM@
of an	K=MLM^
of application	LaOLO>
of april	BAHKNc
of assessment	X7[KGF
of august	X:XBMV
of benefit	AC_<NR
of birth	4Z@6Ga
of busines	^MN@@@
of cancellation	SGA^K:
of certificate	I;NKKd
of charge	9HXL2^
of claim	^H=GLU
of course	a<L;IT
of cover	8dEXF5
of date	3sHOB(
of dec	@K]TJB
of december	P6MSKY
of deposit	:BZGZX
of each	FT>_@H
of employment	C7>EKl
of enrolment	?;DC]Z
of eur	a=<AZ4
of euro	OB=[W<
of every	M^KGI@
of examination	a@FDHH
of expiry	>uG@F(
of feb	]9D:Kc
of february	QEZH9P
of gbp	=?ACf?
of grace	jA@=KA
of her	E[JHW>
of india	I?ROJZ
of insurance	5p>AF6
of interest	4a6;Fa
of issue	8]AHEU
of it	aVP)7L
of january	OJ<T5]
of june	DDNMKa
of kanoma	HHGaOA
of ksh	a:RNA5
of land	H;^>KX
of legal	L>OMNb
of life	<^GUEG
of maturity	KNXVL>
of may	7LVM>]
of motor	AU=OFW
of my	Y@@EG]
of november	HIWY;L
of one	S3A8gE
of our	C3UGZ]
of payment	GJSc<?
of policy	UEW9LX
of port	QCO^E:
of r	aBO[O&
of registration	>NH=Gb
of rent	;FANJ_
of revenue	IRX[J8
of rs	^6XY.;
of s	]RR:?<
of secondary	T;A?>[
of service	R9:ZHO
of shar	a<T=A;
of six	QOJGX@
of social	BMa?J<
of st	d;=O?H
of statement	L>KKOb
of stay	GhIID7
of student	=[aHJB
of tea	^?BCVA
of ten	G=EZ[?
of term	EbHFKD
of that	aNPTJ5
of their	=BSIHa
of them	^F7KNR
of these	D_RQC9
of this	FM)KWa
of those	aWFBJ;
of title	D>LIJd
of two	ACIGLa
of unit	OcB@F=
of up	DP<KL_
of us	S-aO4J
of usd	8J:8h:
of which	]M>9HT
of work	Q6;S?Z
of year	9W>WGV
of you	WGG5;]
of your	DDSaIK
of ¤	i2@Qc.
of ⏎	VT=9NV
off	B@,Jv>
off :	Z?=B=a
off a	9J;Eg:
off and	NaD8?J
off auto	Z6Ac?:
off by	aC=YB>
off for	Z=K&Sa
off from	@>WESZ
off if	WCHEY@
off on	HC'PaW
off so	JY[8GA
off the	KE6^OH
off to	UH=_8C
off until	OOKH^;
off your	N*6Y_L
off ¤	@H_EW@
off ⏎	8O>Wb0
offen	i51R<7
offen .	Y@;XF@
offence	Ya:N@G
offence .	CdFGEF
offence :	aGKGLC
offer	5>E:wC
offer .	;E[E_<
offer of	K5REGc
offer to	dB3R3Q
offer you	Pa;>?S
offert	E>D@d:
offerte	9H=6bN
office	PGYL1X
office .	Qh>=<G
office :	CaOEIJ
office by	TH<O6a
office clos	e@A<CL
office notarial	WBFYG>
office of	QFWM?L
office on	7B]aF;
office or	hIG@K>
officer	C7/Fha
official	:O>_TG
official receipt	EHFaJ>
offre	A@;WaD
oficina	0cP,AS
oficina de	BW>=JX
og	O=a5GS
ogunleye	=PYEQO
oh	GT>M9_
oh ⏎	J@IYKZ
ohne	al0"E)
ohne abzug	i@:9;A
oil	9;8dSN
ok	S/VQOJ
ok ?	W>]:V6
okafor	?]7:@a
okafor ⏎	@aEFJP
okonjo	7aGWB9
okonjo ⏎	>cLIF=
okoro	?]F>DS
okoro ⏎	J^NLK?
oktober	;Me:=M
ola	LGF>Lb
old	8UYDFX
old .	JYLKY@
old card	A1CBEo
old cloth	X@BX;Q
old direct	XEY9JW
old one	5AaS4[
old phone	A>XBa:
olga	A@XWKL
olivar	=?>eIR
olivar ⏎	=?>eIR
oliver	9?X7Gd
olmo	AFQH=c
olmo ⏎	J?W3Da
oluwaseun	K9;UKa
om	/N3CSb
om uur	=b@?CL
on .	CTMb>D
on :	5TV]?M
on a	DaG>JL
on account	c=D;>U
on all	:>O8i@
on an	V^JHL?
on and	>FTH8e
on any	DX?B]@
on anyth	M9V<YS
on apr	7V]IKJ
on april	8abFP?
on as	W4DWGS
on at	H:FTNa
on august	1aRVFB
on auto	Z=GaD:
on board	?FRDYU
on by	D:QZHT
on collection	dI=;GE
on dec	JDO]%P
on december	T:aR%K
on everyth	G@FE[W
on feb	HR;JRT
on february	QaBE>R
on file	M_A2<S
on for	PWJ_<,
on friday	IWZX</
on from	D=E>Yc
on hold	3?;>dZ
on in	>XCaC=
on is	>MCVNU
on it	D[2PGO
on its	(WjX0%
on jan	HVaUD+
on january	@HQa?U
on july	KG]M<N
on june	NZ:3PS
on loan	7W<=Ha
on mar	XP7K7V
on may	"T>bFW
on me	ZBERD?
on monday	PQ8P<V
on my	Y]IAE<
on new	M[FIT>
on november	Z0aAAJ
on october	WAP/:a
on or	WBd7;E
on our	OL-VMQ
on sale	aK31^?
on sat	L6a84X
on saturday	?Eb5QQ
on sept	OH?WDU
on september	R[83AY
on st	LSYX=-
on sunday	a>;7JX
on that	]LW<>@
on the	_K>H9W
on their	ZK=BEQ
on this	?]Ba@7
on thur	LB7LDa
on thursday	OBWK7S
on time	P?S>G^
on to	BaRT?>
on trust	f@ABD:
on tuesday	HD[77^
on two	9DHWXX
on unles	Z]<9IA
on until	?KAdI8
on us	*-JSv2
on wednesday	JGJ<Ad
on with	U?E:Ec
on without	=LC][:
on work	@O?WCV
on your	Lb_I;,
on ⏎	T,a?6c
once	]cHE<8
once .	;GdDHD
once a	PI=WBT
once it	bWD@C9
once more	:DW[FT
once the	NZE/XL
onder	fB<>DB
onder vermeld	dD>?EF
one	_W+E]>
one !	]QJ>T>
one ?	A=B7Bh
one and	H_>HZ6
one come	K[A<EW
one coupon	G?KI]I
one dead	dDACID
one free	FLI]P<
one from	<bCPEG
one go	^GAXG7
one in	SfE>B5
one is	KR]:=E
one month's	F=JYLY
one of	DUa/^7
one on	K<:d=P
one payment	YV=VGC
one per	D<FBcC
one photograph	CDIEKa
one runs	BHIXa?
one stop	V;A7Jc
one the	QXJ>GQ
one to	kA=3F@
one way	CAIHaC
one will	H<L[KW
one with	_F?BKR
one year	E^MUS-
one ¤	KFEaD@
one ⏎	W:=NWN
one's	ZC4U;S
ones	Ge,FME
ones are	EcMBEA
online	Re6>HF
online .	O_;7BQ
online at	OdIGL?
online by	^:;8ZG
online from	LGaER<
online or	EdA>DO
only	7L14uM
only .	;7+Kf]
only good	CbJDE@
only hold	>TGFVS
only if	^J@U>M
only need	<CABeD
only the	M<AYJ^
only till	AVD@]=
only until	;aH@SM
only ¤	<9;:m7
only ⏎	B::WVV
ons	OOI<4]
ontario	PaU=D:
onto	BRR>HZ
ontvangen	J=6_X>
ontvangt	;=aZCA
onward	U<>AaJ
onze	Y];@GC
ook	WOA>HU
oost	ZEP=@E
oost ⏎	ZEP=@E
op	:PaR-L
op .	>dT6FC
op :	><OXX=
op april	SFV6AL
op de	OM5_9I
op december	E-Cc5V
op februari	PSWG*F
op januari	ATQM*V
op maart	DTFH:Z
op on	aJDBQ=
op onze	[Z<BHD
op tijd	AjC:H8
op uw	5;dUE:
op zaterdag	?;V=aP
op ¤	IW9aBD
op ⏎	aB:9CW
open	TF"%_f
open .	p:?A:<
open :	?IKEEa
open again	EUB5@a
open at	?@J[NT
open balance	H<4B=h
open day	ZS?D<L
open february	bQHJP4
open on	MA8KVX
open the	NcC<X3
open until	Y<FDE]
open ⏎	a];/OG
operation	TWB>EQ
operative bank	>SQUIN
opt	K:Q;aL
opt out	L<D=aN
optical	>Ma?G]
optician	AW7[SA
option	cIT;@B
opzegg	7,8k?K
opzegg is	D8F[GW
or	o_9"PK
or a	aGS:;Q
or about	76a<?_
or after	/JG=Pi
or ask	fDEDG>
or at	O]:TO+
or before	iHa"1(
or by	a<]6@3
or call	H]H?AR
or cancel	XQGTI@
or card	[;A;TQ
or cash	fGKCE?
or check	eH@EFA
or february	?@KEeA
or give	AeHGD=
or go	<eMMI@
or it	X746^L
or jan	9@UCVa
or january	;=ABNf
or just	IB>^EN
or km	9KDDBd
or leave	;YB;Ka
or more	C@JIaJ
or no	aL>B?N
or not	IW@GDY
or on	UVHD=P
or online	JfH@C:
or pay	dKHEHA
or phone	bFEEK@
or ring	QN?BXR
or set	fFH>LC
or the	aKJ7V;
or to	@Z?HH[
or transfer	fDDJA@
or we	ZPA?DU
or you	SaHWJ3
or you'll	AhH>?;
or your	WV:6^:
or ¤	[6VF[5
ora	3LPIZT
ora hemi	BcASG8
orchard	O<3RRY
orchid	aN@BGL
order	?.>clB
order .	<BAJ]X
order :	RXWF:H
order a	Nb?7V6
order by	3Q;>j?
order date	V@>_??
order for	LG>aA<
order from	<>b>Z>
order in	U>GDaG
order of	;FD^JV
order on	Z=<=@]
order or	cIK?GE
order plac	@>GDaK
order that	]B8=DV
order the	^DBDV?
order to	FBUb>9
order ¤	QH:UT@
order ⏎	b6>Y5K
ordinary	L0f4TP
ordnungsamt	R<:a@M
ordnungsamt ⏎	cBC>C=
original	0UIa@R
original ⏎	OMJaN?
orla	LW<<PR
orlando	]Z@@F:
orme	@D^BLZ
ortega	?KOEL^
orthodontic	_<9SD/
orthodontic ⏎	a=;OD0
orthopedic	aGT@L<
osei	LJRF>X
ostertor	H?LYER
ostheim	U9SK99
ostheim ⏎	U9SK99
ostrowski	@OIYHT
ot	?Ka?JU
other	lSA6B?
other half	aFNCHB
other ¤	g3MJ1K
otherwise	wV#"<6
otherwise .	iD>8CB
otherwise the	a:@=WK
otherwise we'll	WaCA?@
otherwise you	YQ?DIO
otieno	@@OYLW
otis	bIDKG?
otp	[IU=FG
otra	;YE?AX
otro	QW@:UN
ottawa	YUNDM=
ottawa on	YUNDM=
otter	C@YODW
ottilie	H?aFHR
ottoline	KPE@KZ
ou	o73*@S
ou en	dK?CJI
ou par	^B?7GU
ouder	[@CEJS
our	EEEDuA
our account	t;'R<*
our agent	@G<DdA
our agreement	Y[EFE>
our assessor	?HVGTV
our bank	_?;DYA
our best	LD]PJ@
our book	TNAZ<@
our client	mE2=AF
our fee	bCAEPD
our fees	>AUMGa
our file	@TDDKX
our invoice	VEFYD>
our last	<RC^FK
our member	PETJX>
our new	D?EDbA
our office	PZYCF8
our record	OR>R?W
our standard	AiDGD;
our team	Z>V7BR
our term	_H>2@]
our van	BB[F]?
our variable	BbEHFC
our warehouse	?De=@D
our year	E=NaK@
our ¤	X=E=^?
ours	FYHE[=
out .	Ca@V4Q
out :	AGT<Na
out and	XUG6Z6
out at	I6aT9O
out by	9iUT6@
out december	@Ke:HC
out for	RN[Q@4
out in	7E>PVa
out of	1W:p6M
out the	A;<^:b
out to	SXN<FM
out your	O>RJFU
out ¤	aFB?DS
out ⏎	WC=<A_
outpatient	C>LHMd
outside	e-18[U
outside your	aH>>^=
outstand	[&XaP"
outstand .	SHC[L>
outstand :	=HYVJC
outstand ¤	dE5PC@
outward	@a@4=a
oven	CaVBR@
over .	8dRPFA
over and	=>IHVa
over at	6^aAC7
over by	@^D=JX
over christma	aD<;Ca
over for	2A_dB9
over from	RE;XCT
over on	JX7UEF
over s	B@QAaS
over te	^A;;FV
over the	RJ4E;_
over to	h?9K?V
over ¤	I34Xf4
overdraft	WRQ3EN
overdue	bF2Q9H
overdue :	cHEDLB
overleaf	]PL:LH
overmaken	m;4==7
overnight	VFE@D[
overpaid	>?]^B5
overpayment	^C4aG9
overstay	]WHBE=
overtime	G@^@FL
owe	b,XX:5
owe us	LCPYU>
owe you	*Du-<J
owe ¤	y6"Q:)
owed	W-Kb2G
owed .	:H?gEA
owed to	>JdCK@
owed ¤	XJJ?KU
owen	AFE@Kg
owing	R7-i98
owing .	CRAbC9
owing :	eH:HL@
owing on	N=CWJV
owing ¤	jKD<L=
own	Cg::TI
own .	A]D[D:
own cost	GeMJM;
owner	RRCa9?
owner :	=^R.CW
owner has	=DKWMa
owner name	C]EUN@
owner of	MM<[EP
owner ⏎	bA8NBR
ownership	G:MHMf
oyelaran	SSOT@B
oyelaran ⏎	PVNTC@
p	GWH8Ka
p .	9OQJBb
p a	Om.L92
p m	[A<5<^
p o	O:SLJZ
p per	DaWFG@
p ⏎	ILK8R[
pa	>S;UHa
paciente	V:?LCY
paciente :	V:?LCY
pack	Lf%HNA
pack of	=WEXU>
pack to	MW@[J<
packag	@Za?L;
package	8a4[]/
package ¤	>]EZH?
packet	AEIJaC
padlock	KDCcE;
pads	BCLaFJ
paga	K4NOWQ
pagado	B66iAH
pagar	e=@3AQ
pagare	_7=RBK
page	8H/86u
page of	HIDBMb
page ⏎	?OCCJa
pago	[4PN3E
pague	bE>:Y<
paid	J'[~"4
paid .	U@AG=[
paid :	SMH]G9
paid at	m87MC8
paid before	fHI:K?
paid by	Q%Ek>9
paid for	ZFCW-Q
paid in	>LE[BY
paid into	CEcCMC
paid it	WULQK<
paid jan	:CAbKR
paid january	=cTV@/
paid off	Cb@R==
paid on	@-d_5?
paid out	FGd<EA
paid r	_?9UD6
paid the	V9JaD9
paid to	HCaY;5
paid too	@K^>MP
paid up	9POf3C
paid with	*CWo:)
paid within	N?Q=E[
paid you	O:aH:I
paid ¤	S7PV-W
paid ⏎	BSJ]-L
paiement	M6SLZ/
paiement en	aIBEHH
paiement ⏎	>CVaC=
pain	M=MMOc
paint	G:RVUL
painter	>EIFFb
pair	3OUOUI
pair of	EVGTV>
paket	:>U>a=
palestra	8R@S@Q
palestra ercole	;WAJBU
palm	cCJHE@
pancak	>FHHDc
panda	RJ;ZFC
panel	3hT7Z5
panel on	CaIKW:
panto	T@@ETR
papadaki	>P?]CS
papadaki ⏎	:XEaEA
paper	GK(RCd
par	<IM[KQ
par .	BFBaID
par chèque	^?4UA:
par mois	AcM<EA
par virement	K=c5=;
para	L]#E^A
para el	SN5YPC
parade	HC;?;f
paragraph	EI_IJ?
parcel	F;ISQa
parcel is	;EFYa@
parcel ⏎	VHTVA.
parent	a9=X(U
parent :	W;FUHM
parent de	JBAaC<
parent even	M>EC@a
parent of	^@>VGH
parent ⏎	P2MR=Z
pargeter	DbHLK@
parish	V<O7PV
parish of	bQABE>
park	E^,aR:
park badge	JN]GL<
park charge	U<?[F=
park is	DELKIb
park office	Y=?VJ>
park on	Q>KEAa
park servic	;OQ>L]
park ⏎	]U<M7J
part	a;PE/Z
part .	MO:T<Z
part is	:8]?Ia
part la	ZC@VGD
part of	Y>U6=V
part on	K?^@JH
part time	AX_FK=
part timer	@DRVGT
part ¤	aB8W?7
part ⏎	HKHO=_
parte	MX:ZD:
participant	IaHDLE
particular	O@LYMR
partir	1HPRaO
partir de	A?G@W[
partir del	7QSWV9
partner	R<R<Ca
partner lp	<D^@FU
partner ⏎	YG>@DX
party	kM.D8G
party may	@NLKM]
party ⏎	aGKFLG
parvenir	dMC8F@
pas	gZ.JD"
pass	0vI@Q1
pass .	RQW6HR
pass has	FN@aH>
pass is	=YD:VQ
pass no	JaJGGA
pass on	F_TA@:
pass to	ZX5SS3
pass ⏎	9q:63?
passe	7a=L7Q
passenger	F;U80j
passenger :	W7@K?Z
passenger ⏎	A9TBCc
passeport	AgDBB8
passport	Hk>6-O
passport is	@_C[H7
passport office	AHB>Jd
passport ⏎	B]KXL>
passé	GX1YLB
passé ce	TU;5SP
passé cette	T]GCJ>
past	LnL#;F
past due	lL92EF
past that	BdJDK>
pastor	P>YACW
pat	FG>UNW
patente	:^><FP
path	T7C@Eb
patience	=S@=aX
patient	VA6R;]
patient .	F?WHM_
patient :	FU0MA[
patient account	fBC>L?
patient name	AIM=Nb
patient ⏎	BQF>Eb
patio	Z>BAUa
patrol	>WEB<]
patron	Q<?cB<
pavilion	F:SDLa
paw	AeKDG@
paws	RO4aA?
pay	u"_LY#
pay %	AR;[GQ
pay .	7HMa6Y
pay :	T@GSDR
pay a	IX:XIJ
pay at	q>>?U*
pay before	a.3Fc.
pay by	|/"Y;"
pay date	7AcAFL
pay for	3X?1_P
pay in	h;K*UF
pay it	g6Y=;H
pay no	]?DBYA
pay noth	O8F=d=
pay on	^1H^:=
pay online	s9==C7
pay or	aHGDKF
pay period	<DfDH;
pay r	BA_WE@
pay the	_MO<["
pay them	D@]@H[
pay this	e?EGCB
pay to	HB_9GP
pay today	?ODFVX
pay until	;;TW]A
pay when	GB@6?g
pay with	bGa8I;
pay within	[?U:DQ
pay you	"?nZUD
pay ¤	_2LQLE
pay ⏎	@6X[RH
payable	R+rP*3
payable .	7>WcBH
payable after	TC=SGX
payable at	QFA_H:
payable by	X86^?O
payable february	IDVX?=
payable in	WTR1>L
payable january	@IaEFG
payable now	TN?PLJ
payable on	_LR%:O
payable r	iH9;H>
payable to	,2v0:N
payable with	K@e:D=
payable ¤	SDF_G4
paybill	hCC<@B
payday	SA^;C>
paye	<<d=FQ
paye ⏎	DFaEJD
payee	KEN?I[
payer	_6#Q+M
payer :	B>9WDa
payer ¤	iCA6E@
payer ⏎	cG@BFG
payez	T<?>a9
payg	LEL>G[
paying	SB@_W?
paying %	DaFLKG
paying by	^?LSK?
paying for	ZGBaB9
payment	m"jc7"
payment .	S1Ef7I
payment :	ZBH_:,
payment and	eOABND
payment are	XTVCE?
payment at	EGbIM@
payment before	e@C?CA
payment by	^88Y;A
payment card	cDG>JI
payment date	4Gm8K;
payment due	g;]=="
payment february	BIDaHI
payment for	iU1>A1
payment is	>KaTEE
payment method	WZP;@D
payment must	bICAKE
payment of	T,GPUW
payment on	X<VUE1
payment plan	g;.QC/
payment receiv	MCG_J3
payment schedule	V8[FEG
payment term	fGB>IH
payment thank	WO@:MW
payment to	5MjG>6
payment was	e;@8Z@
payment will	1K^[F0
payment would	CeEF?@
payment ¤	Y6@X6N
payment ⏎	VJ^;6C
paynow	]8XS5+
payout	3;r2:4
paypal	7WV[;:
paypal on	:aWT;<
paypoint	t:@1E:
paypoint .	dGJ=LF
payroll	M:aM:I
payroll ⏎	ZUQ@G@
pays	EGaJQA
pays ¤	V?U:a@
payslip	,Ex@:%
payslip ⏎	::i<H9
payé	H>]T;:
pb	JEFaG?
pc	8a?QRB
pcc	_TKLJ>
pcn	<>KQ_N
peak	;aM:CU
peanut	b=CAER
pecan	bU??;F
peco	aB@AFW
peco mutual	aB@AFW
pelican	b?<WC;
pen	?FKG^Q
penalti	Wa@OG8
penalty	h=2TH<
penalty .	ICG?]S
penalty is	Z@CUC=
penalty of	o6>=><
penalty ¤	]><NEO
pencill	XJ<>=Y
pencill in	aMAEBJ
pencill you	?KFFG_
pendant	YXFHH=
pendiente	L:.eB2
pengarna	T@W@AE
penhale	^;?9IW
penhallow	:Ya8US
penny	W^DC;A
pensez	Pg>2@6
pensez à	W_C7D>
pension	&"t%La
pension forecast	@>=BDf
pension fund	DCaJKF
pension goes	DEaKK@
pension statement	=C<BIf
pension was	SGL[L<
pension ⏎	.8iC=Q
pensioner	K7^LQF
people	MMR1aI
people in	CB>NbC
per	UQHL[3
per child	jFFGE4
per kwh	Z_G8IA
per lastschrift	1?8o@=
per maand	4]U;BM
per month	PGN7La
per person	A?HJe;
per scout	aFJELE
per share	FBbEE=
per week	@X>CJ[
perderá	V^D<E<
pereira	R=]?DL
performance	=PKB@a
period	AmO*>V
period december	<WP:Ga
period ending	<Sa;KX
period from	?e@CFB
period of	7iCQY,
period to	J;N8>a
period ⏎	ZWN7BB
periode	P9e3<:
periode :	SB]>H@
periodo	X(NY5?
periodo :	<5_YBK
permanent	6LV6XV
permi	IdLKL;
permission	Ie=;AJ
permit	Lv,7/;
permit expir	U[JGC@
permit holder	BU?CIX
permit zone	?aDPD?
permit ⏎	7kGEG7
permitt	JK2Z9Y
permitt .	BV>aD=
person	IHBBiI
person discount	OFH[I?
person who	R=@FF]
persona	?QFEK]
personal	RU4CYM
personal loan	KM6Z:V
personalauswei	BgJEJ8
pesa	L8a^9/
pet	TF2]PC
pet :	R^JEN@
pet cover	dDEMH8
pet insurance	DVL:NZ
pet plan	TV@WG9
pet policy	X@EJJa
petal	_B??S@
peter	8@DWAc
petersen	;^=;AX
petersham	XL?LDS
petit	M>=]>L
petrol	bHJGGC
pf	@De?@9
ph	G<LJMd
pham	[@BQHF
pharmacy	HZ8I6[
pharmacy ⏎	JH>Q>a
philippa	B]>YV7
philippin	KaMLMA
philomena	[K=:EY
phon	U=@<Ac
phone	OKU<XL
phone .	TITP7O
phone by	KB[@UI
phone call	D<A[FY
phone in	G]CBS>
phone on	aCP=V>
phone or	bQG?H>
phone us	DEa@KV
photo	NY?6LZ
photo id	X8L?@[
photocard	<dAUB4
photocopi	b>CDV?
photograph	IT8J>Z
physio	R>a?EW
physiotherapy	[AD;BZ
piano	XV49;V
piano lesson	aCEVH@
pick	AIdE@N
pick a	<eBCM;
pick it	LP^E=?
pick up	J+eE:U
pickle	JL>[BS
pickup	=MOVUM
picture	U<Z<OR
pier	XYB>IK
pies	>HABQ_
pike	aR<SD=
pillow	SDJH[@
pine	DOQ;TU
pink	_QN7>K
pipe	M0TN8a
pipe ⏎	GDXaJ;
piped	RE@VGU
piso	WX=U?3
pitch	^UU8J,
pizza	<7?Qe;
pk	?@AbBK
pl	HKFDFa
plac	QPE/g.
plac on	HbKKJ?
place	IWF5@a
place !	X?AV<S
place .	H[QE:Q
place has	<>HFJf
place in	L_<9=P
place of	;OCBR^
place on	_:86WP
place ⏎	<UBEH]
plain	Z[E:?C
plakette	@d@BB>
plan	Z[4Q5L
plan :	iE/PEF
plan and	AMI@[Q
plan at	@TI^M<
plan before	HaKFK@
plan by	FaCEGD
plan carri	]QF:GS
plan for	TJ8QAV
plan is	OEAZW6
plan no	CaMIIC
plan on	YPE?>Q
plan paid	MD@@L^
plan renew	U8>RJY
plan will	XR>VG9
plan ¤	aa7A<6
plan ⏎	DV?YOF
plann	%6,a)z
plann for	>4?a;^
plann ⏎	DEKMJa
plant	VZ5WM0
plas	i?9DE;
plaster	IGB_B?
plate	]RNE0B
plate ktr	RKD@KW
platinum	ZHH>]F
platinum card	ZHH>]F
play	=b<X7L
player	;^@GV;
playhouse	CT?U^9
plaza	[I-ASQ
plazo	T:7]97
plc	<WXRIL
plc ⏎	<UUUIN
pleas	DPWE?V
pleas to	DPWE?V
please	kE1=7c
please !	YC;?B^
please .	aH-@0a
please accept	;aa>F9
please apply	CiKGJ6
please be	?RJGM_
please book	<OACAa
please bring	aP@=HJ
please by	fEG<GF
please check	LF6SI[
please clear	Fa>9EY
please collect	T>G=B^
please disregard	DG@fI<
please do	=>LXD_
please don't	H@Jf=H
please fill	BDLLKa
please hand	^U@AGG
please have	K>IEUY
please ignore	;CVdL<
please leave	]PA8FU
please let	]I1?F[
please lodge	T>UCAU
please measure	BH]>GO
please pay	~0&,1"
please put	KEC_I>
please remit	iG<@H?
please reply	?AILYX
please settle	fGH?I>
please sign	4U<=Df
please take	@Z]>AG
please tear	>EGdMD
please tell	;WHGF[
please wear	]LKRK=
pleasure	9K:QCd
pleasure to	BN??Jb
pledg	c=8X97
pledg ¤	bA;S<;
pledge	e<7S8:
plot	YM(X,R
plot :	DDKAMa
plot b	_Z<M<9
plot goes	NRI[L=
plot no	J>ONOb
plot that	IFJ@M]
ploumazec	UTA<ZG
pls	mK+95G
plug	;;AZ>d
plumb	KZAZD>
plumber	^9=?HQ
plus	YUR0L?
plus r	_HI>RG
plus rien	:M?aDT
plus tard	XNU#GG
plus vat	aHCHGH
plus ¤	^=P8T<
plus ⏎	J]B>V@
pm	J-+OCr
pm .	J#1XN^
pm and	?[JHFL
pm at	aFIDLE
pm on	OKA(Ld
pm to	aAECAN
pm ⏎	B:E[F^
pnr	B?B;He
pnr :	DDF@Ia
po	RQ57Bb
po box	RU:CIZ
pocket	YR@CBT
podrá	AZCW>@
point	JN@IYM
point .	I_EGB>
pointe	[A^<D<
polderzeker	CaB=KR
poli	WY65@W
police	?Y=XJM
policy	MdEU1:
policy .	>aRAEM
policy hh	DVJXO?
policy laps	a<GUKG
policy no	TaNXF-
policy number	8h75HO
policy period	>fGEK;
policy schedule	@gFEI<
policy will	YE?SJQ
policy ⏎	R[ONE4
policyholder	KaIHAC
poll	7Da;I_
polo	ZT?9GR
polytechnic	BOG@Ia
pont	N@OTCV
pontoon	DYH<GS
pool open	ZA>WE<
pop	aLR;9R
pop it	kO=;>6
popcorn	>WD?Z?
por	HYDYQ4
por bizum	i=>8@;
por su	MS:QX8
por transferencia	V;AUE@
por ¤	>aC@TA
porch	PT8QDP
port	EN/RVQ
port ⏎	@M;8<a
portal	PS9?@X
porter	F[GGY;
portfolio	;FC>Ed
portion	[DSPH3
porto	T8B<<c
portrait	LA=VVO
position	8CEAHl
position of	IEGKNa
possession	CpA<C3
post	2GSXVS
post .	E1Pa:^
post by	REa@JD
post it	::C[Ca
post of	ASAX[@
post office	PXT8;R
post on	Y:QUCL
post to	@YaB?9
postage	9EWLa8
poster	J@?K@]
postmark	iE<@F@
postmark by	cM@FJE
pot	KK-QMa
potato	@EEFVV
pots	TG?6L_
pots example	LON<KX
pottery	CcM[.D
pound	Y9@Q]D
pour	>H7GcU
pour la	POZ:R<
pour le	V+GM4a
pour toute	CNB:a9
pour un	LPA=G[
pourra	Q]CCF>
pouvez	YTB;BQ
pp	>BFB_Q
pq	ABHBKc
practice	bV3>:I
practis	@iD@D7
practise	CbMHMB
prairie	M][G8<
praxi	>BAB?d
pre	4J9NdK
pre select	@AFCd>
preciou	eX8>F7
prei	5G8:^T
prei .	?YFFZ:
premie	:V<YFM
premier	U5ISW3
premis	?f7KDI
premis :	SYC@JK
premium	jPCL:7
premium :	HUQYL8
premium is	YI?VJA
premium notice	f;GDMC
premium of	g1<NDU
premium receipt	@GJbOD
premium ¤	cVK/>=
premium ⏎	AaJIMC
prend	Ld?9B>
prend fin	AcC>DB
prepaid	*kIU)B
prepaid card	?Y_<>@
prepar	_T85NN
prepar for	ZDC?KX
prepare	I<X@XG
prepayment	aE<W;G
prepayment meter	bAIEID
pres	T:^=@;
prescription	Ba7N7T
prescription ⏎	GcIEJ?
presence	==EFGh
presence of	BAJIKb
present %	GaILFE
present .	>QDaJG
present cover	RKHG[@
present ⏎	A@JBXX
presentation	@FELUa
president	KABAbB
president day	KDBAb>
pressure	3E<TAf
previou	j7M6ET
previou balance	cL?GM5
previou read	fHLDO<
pric	)I8@iL
pric .	<SEA9d
price	%:30~M
price .	8e>:a+
price :	W4>BRa
price for	LN:Ma<
price good	;>FDe?
price held	A@?Ad?
price is	C7TdSC
price of	?BK8n+
price ¤	D9R-Rf
price ⏎	;C>UZP
prieto	>^[<H<
primary	W5-S5a
primary school	N@>^JM
primary ⏎	P<CO@^
prime	D5]M<U
prime d'activité	<A]ACZ
primer	O?VOJO
prince	IFEaF>
prince regent	IFEaF>
principal	YY,K<M
principal and	W[?BE@
pringle	QDCU]9
pringle born	>HHW^?
print	=N;BPh
print and	D7aDJ_
print on	RR?TFH
print ⏎	a>IIJU
prior	a@A=BZ
pris	[FT>JE
private and	FaEDKF
prix	TWA?W>
priya ⏎	=LHQJa
prize	O1jCN6
pro	iH6JA*
probate	YAX7BC
problem	:;?YaS
problem at	C>H[ES
proces	_CT;H<
process	9NS.Ya
process .	AAY;H]
prochain	E6BU>_
product	,WUa>J
product :	>ICaV<
product recall	AD]@GX
prof	DUI@=[
prof .	DUI@=[
professional	aWC;BJ
profile	=G=[X>
profit	;?X6Y[
program	-]KaHE
program ⏎	D]VBA<
programm	?]A;ET
programme	7=B<8k
project	?Y=C[L
promis	bO=O9C
promise	0cKSSE
promise to	>]KHF[
promoción	:=>@g>
promoción válida	@@ABbD
promotion	60:;r5
promptly	9?]_G?
proof	CYGF2Z
proof of	/VRM@X
propane	YC=NTA
propane ⏎	WC>PTB
property :	KMS9H[
property id	A?RcI@
property partner	^QCQG7
property rate	aNMBPD
property tax	D<^^>/
propietario	O93[@T
propietario calle	U<5OBW
proprietor	:hH?FB
propriétaire	@KCWGW
prosecution	U9G>XZ
prosser	I[ZFK=
protea	IF:PTZ
protect	Ic1GO?
protect .	]PDOD6
protect up	@YCAGX
protection	;aEGSD
protection is	?ZB:D[
provid .	QUUY:-
provident	<DX<ZU
provider	9TW4Fa
provider .	FRJ>JZ
provision	c9KPB>
provision sur	YCEWE@
pryce	WCYEK?
préfecture	A]C=@M
préfecture de	CYE@DP
prélevé	?GAbID
prélèvement	j95O>3
prénom	EeHEC:
présentation	BPBAa:
prévu	I:e-9U
prévu le	E@g2AC
próxima	WRATB;
pta	1>5;Wg
pty	9NVIZL
pty ltd	9NVIZL
public	VXGLO>
public .	gQ<:?8
public auction	dFF?LC
public library	K@RaB5
publiqu	WG?DFW
publiqu ⏎	WG?DFW
publish	]P>BDM
puede	eI2E;J
pugh	YAE@[I
pull	RU:ZD;
pump	[D1@0a
pune	LWPO?L
pupil	M4<;Vc
purchas	N[.U2K
purchas .	KQ=Q<W
purchas ¤	aNIINB
purchase	ARN<WZ
purchase of	dW8DG9
purpose	La9ACR
purse	W?Y?AN
put	SOT@JI
put in	[LS=EG
put it	OB_T9D
put on	aEZ4JA
put right	C_II@O
put the	6UPD[R
put you	VH>9?_
put your	<OX=?Y
put ¤	Q^87<>
px	?KVaN@
på	SXB_3,
période	S@XOF=
période du	NDYPG?
póliza	T]:O=7
póliza de	XJ=SC@
q	>G^.aL
q :	MARE[?
q ⏎	I>M<XX
qn	BZD>KM
qt	J@IENa
qty	H8885o
quai	ICG_D@
quai des	ICG_D@
qualify	:PPQPR
quarter	n"GP@6
quarter :	NID[J@
quarter ¤	^G[:C9
quarter ⏎	Z?6W>P
quarterly payment	>dQ>L=
quarterly ⏎	DXF>WC
quatre	aFC@XE
quaye	aFDJIB
quayside	a;5?Ba
que	QVWX"1
que el	RL7NFU
que hacer	9;_W@;
que se	7<[WHW
que su	Ja<UB>
queda	V6-c<7
queensland	O@KZVH
queri	Q=H^H;
question	?IJQAa
question :	_M?ALQ
questionnaire	<;DGEi
queu	BeFDG>
qui	:ZD]A>
quick	Fd9DIK
quid	SBSYD>
quiet	ML:TXL
quiet word	bGIIJ?
quill	XR@VAC
quill ⏎	SJG[L=
quillfeather	NZVEL=
quiroga	<^EZG=
quispe	LB[@FP
quit	VG?TAN
quittance	L>BaF=
quittance .	aELAMJ
quittance de	=DDdI@
quittung	;>:gA;
quiz	8IBaGW
quot	R?V>YC
quotation	/5<;f]
quotation for	:?DB]Y
quote	L;J-kE
qx	U>T1=d
r	c6X^H*
r .	PaI<,M
r a	W<GFUP
r before	^@R>G=
r by	a@@TH>
r cr	;MFdNA
r for	d8TGB9
r in	VKJXT3
r l	6>^MCU
r on	i@F?F6
r r	S=ZC=P
r receiv	HFCaJ>
r to	[SA>IL
r will	aFZ<HC
r ⏎	i'@bK)
ra	M:R_D4
rabi	=^@B?V
race	S=?_@B
rad	P>VBFX
radiology	PAG<M^
raffle	J?L:9d
rag	ZB9TCD
rag .	ZB9TCD
rahman	?JUEL[
rail	<SLQVQ
rail ⏎	EQ@YZ?
railcard	?h?9:U
rain	K6S?UW
rais	VICH;Y
raise	X@[CK@
ramp	@>GD@e
ranch	:@aRET
ranch partner	<D^@FU
rappel	SOY5;O
rata	L=a8HM
rate	fW^%:<
rate %	YH309a
rate :	VVJOI@
rate amount	UFL7K]
rate at	GaILFE
rate clearance	DOUZL=
rate is	=bCWJ;
rate notice	^@S@H8
rate now	HaHIHD
rate of	Da<:SH
rate on	BcGJDC
rate p	?_VAG@
rate ¤	e<V1=/
rate ⏎	ZPN:ER
raten	aCA@S>
rather	WGY"BT
rather than	YPS79I
rating	_?JDFX
rattle	CaLKFC
ravensberger	=XR?HW
ravensberger volkskasse	=XR?HW
rawcliffe	e]H"ID
rawcliffe ⏎	Rc9"ON
ray	eQW@3.
ray :	ZCWAD;
ray ⏎	WRW=F?
raymond	RZ@;<P
rc	GIIaK?
rd	YD&CMa
rd ⏎	LC?<Oe
re :	FOSf59
reach	W9UJIP
reach its	>XDAFW
reach the	CJ4W;c
reach us	s-"O2K
reach you	/<n?Z=
reach your	9?bXT3
read	VL7CIa
read by	[=C>J]
read current	bJMGO@
read on	W=RUF:
read the	;BB?Ub
read your	A@aUIK
read ⏎	NPA:Fa
reader	)FKc]7
reader ⏎	2T:^KG
ready	Y;2XBU
ready .	JK2G2d
ready for	RPX8BJ
ready on	OK>aI@
ready to	WA9@VU
real	?V5O>a
real estate	S]AUK5
real tree	BIHEFa
really	WOK?[6
rear	EM4^WB
reason :	;WRRHR
reason for	FEK@Nb
rebate	:1nTG%
rec'd	MA<_:<
recall	_1M-=a
recall :	@;V@Ib
recargo	YC>TC?
receipt	""B~CT
receipt .	9N9U<[
receipt date	>BJaNP
receipt for	99K_>W
receipt from	AJAd@@
receipt no	1;RsC)
receipt of	T7?TGY
receipt ⏎	"+#~6U
receiv	B"C~1<
receiv .	a8[)VU
receiv :	I=@eFD
receiv after	iH@<L@
receiv by	P/0h6J
receiv dec	EK>_GD
receiv from	%80l>U
receiv in	O?T[B>
receiv jan	C<;iFF
receiv january	;CYZ9[
receiv november	YH<EHZ
receiv on	3@NkC6
receiv rs	EGAeMB
receiv thank	gH@GK8
receiv with	M?7d?4
receiv within	eD@?NC
receiv your	I4IaAa
receiv ¤	P8SS?L
receiv ⏎	S6WR<K
receive	@FbKXB
receive a	E@FHaC
receive your	MM?PUR
receive ¤	A9g=KB
reception	aQ48HU
recevoir	?Q5=^X
recevrez	@Bf:B>
recharge	Jc45SM
rechnung	Y%#l'#
rechnung vom	?;8j9:
rechnung ⏎	Q67^;9
rechnungsbetrag	]B6T=?
rechnungsbetrag ¤	gF?6@G
recht	ZEV5HB
rechtsanwältin	X?QDIB
rechtsanwältin dr	X?QDIB
rechtsschutz	@WDXL8
rechtzeitig	No86C+
recibido	eC8GH:
recibirá	9RW>DV
recibo	@#9n.P
recibo de	E4KX>Z
recipient	9bU=?G
reckon	d48TV6
recliner	BIW=[E
recommandée	LaIGJ<
recommend	@LJ^KN
reconduit	?VA;GY
reconduit automatiquement	FDEAKa
reconnection	bFHAFH
record	1^PIIT
record .	5OZ^AJ
record date	?HcBKB
record for	@YH[LB
record of	>GZFJa
record show	IM:>V^
record ⏎	Ig6A=B
recordamo	T@:XKP
recouvrement	^@W:H?
recover	=7[aC9
recovery	_J[6E6
red	IU8^HG
redeem	5_0Kc6
redeem by	8=7PfA
redirection	KcDPH:
reds	BBBGbA
reduc	V;QH^@
ref	L8<[?_
ref :	LN;LSZ
ref ⏎	Q4UJ@X
refer	bBAPHB
reference	7A?HIu
reference .	PR:bC1
reference :	1:>8Xm
reference k	?BY>K[
refill	5P9a<W
reflect	RBZRG9
reflect in	aGIGLB
refresher	T]F=?H
refrigerator	>_GZA>
refund	"@~BB>
refund .	8]5U>F
refund :	;=h=JC
refund by	?Id=KC
refund due	>JXDMX
refund for	AJcFEC
refund is	?ERGM_
refund of	44Ha_P
refund or	>SFXET
refund the	YBa@IA
refund to	=Bh:E>
refund ¤	9:nIB5
refund ⏎	<CaOFD
refundable	BFRbV4
refundable .	F>AdHA
refus	QaAQH>
refuse	X^>RA0
refuse r	XKIRM?
reg	[WNDK?
reg .	NU=:TS
regard	OORY@@
regard ⏎	>SBPOT
regd	S]MGM?
regd .	S]MGM?
regent	IFEaF>
regent hospital	IFEaF>
regional medical	aJLGM=
regione	G?[TE>
register	6^;C1h
register .	Q[ITM>
register addres	J>KZLU
register by	79XC<g
register in	<GHQMb
register office	=VHHHY
register to	HfK@EH
register ⏎	AQQS@S
registrar	;GESGa
registration	Mg0KJ?
registration :	W8MEK[
registration expir	?aKVJ>
registration mark	I^MMN@
registration officer	MANLMa
registration renewal	cCEVD=
registration ⏎	=XEQDR
registry	X3DZ;[
registry ⏎	VN=XCF
rego	]N?T<9
regret	T:UUDI
regular	9Q]YK@
regular ⏎	AGaLN@
regulation	Z@KKNW
regulator	>]HVG?
rehearsal	S8<;8g
reihe	<S>aJI
reimburse	W?a7W:
reimbursement	BbYDJ6
reject	SYYFB7
reken	N<cR4)
reken .	39jLE;
relation	[EPME<
releas	=3Xi2>
releas .	@@ZaJ7
releas on	G;XVEL
releas to	RPZ<GE
release	J5YD_E
relevé	>5QV8a
relevé de	??O:?b
relief	2PeJQ?
relight	GAEJGa
relight your	GAEJGa
remain	]U%S?C
remain balance	Y?ASEB
remain in	P^F<FK
remain ¤	XY4D94
remainder	fQA>I:
remark	EcGFBE
remboursement	:<n0?7
remboursé	9If5R7
remedio	:RBSEV
remember	dU>59K
remember the	_YFA?:
remettre	_>C;GT
remind	fX;:A5
remind you	Z[@AH<
reminder	aY,N.G
reminder .	SaE6DN
reminder :	T@CBMa
reminder dated	;KAdIE
reminder notice	aNK@OJ
reminder of	U<V=IZ
reminder that	;UEdE;
reminder ⏎	aa85?C
remise	=N@?Gd
remit	r=5DC7
remit by	kG<>LA
remitt	K;Va?5
remittance	B?h5GD
remittance advice	8Fi8I@
remov	DT:d>/
remov .	7ZAaL=
remov from	Q[HPN@
removal	V=:>a:
remove	CeI?F=
renault	BSD=IY
render	^>LGMU
rendez	DS=>Aa
rendez vous	DS=>Aa
rendre	I?T13b
renew	2u"M+S
renew .	TR>SDK
renew :	LPN<KW
renew and	ZPHXD1
renew at	:mJC?9
renew before	>aLBY;
renew by	RS;E>S
renew for	;TE[AO
renew is	ClJ<A7
renew it	De6FAJ
renew on	>?7@Uf
renew online	8]B@KW
renew principal	?VBFHV
renew soon	Z;C[K=
renew your	=_EZE6
renew ⏎	ARKaD7
renewal	Jb(^4A
renewal .	U]FDI;
renewal :	<gFQD7
renewal date	6]C9GS
renewal for	BLC^A:
renewal invitation	YDB;B[
renewal is	@aI9FV
renewal notice	HcEQJ3
renewal of	XEJ>LY
renewal on	La:SFB
renewal premium	PSBZK>
renewal ⏎	kDD<C;
renouveler	HaJAED
renouvellement	=]C<EO
renovarla	:eFBJ@
renovarlo	=^<8GT
rensburg	LRTTJ@
rent	q?=K%K
rent .	OQ=8H[
rent :	7_CRKN
rent a	a>X7E9
rent account	R7SIEV
rent book	GJ@_F<
rent demand	aCHEIB
rent for	Z27Z>I
rent is	jH<0@G
rent of	SM4g=-
rent receipt	=G>[JT
rent stay	96B?Il
rent will	CIICNa
rent ¤	cP4O9@
rent ⏎	QW@AFV
rental	RPJ[3>
rental agreement	=K<WJ^
rental ⏎	fBE;GA
rente	G:f2B;
rentenkasse	VAX;HB
rentenkasse mitte	XBU>IC
renter	:g>=WH
reopen	7>;?Yg
rep	QCQ=B[
repa	eCG<IF
repaid	V:?SFX
repair	<WH.Me
repair .	=NCEYT
repair ⏎	aD@XBB
repay	a3H[=H
repayment	s=6BB>
repayment of	m>:;?5
repeat	BMC7Ra
replac	hK,=2V
replac .	URB=DV
replac by	]FH:NR
replac the	R7DRE^
replace	OX;0GX
replacement	^PJ>/M
replacement cost	cII@N>
reply	3;O=ce
reply .	@PV4N[
reply by	;>EGaa
reply to	H<B]CZ
reply y	;FHD][
reply yes	@RIHUT
report	=F:@+s
report and	b:<YH7
report to	@M>EKa
report ⏎	:5E:Hj
representative	?ULJaC
republic	FXI3RS
republic day	=>=>Za
republic ⏎	MZXCL=
request	7%Jt)]
request .	8APYCX
request for	69ORBh
request of	LAKGNa
request the	>F@ZG[
request to	R=8c<O
request ⏎	RITXL;
requir	CTXYM:
requir .	4BYW[I
requir to	SP<ZGJ
rescue	QT;]>B
rescue ⏎	E[C_D7
reserv	]/<7RY
reservation	a:X6BU
reserve	@86GeW
reserve fund	QI?OKX
reserve your	@HFIbA
residence	;SA:CZ
residence permit	MaMMM@
resident	<]?>?b
resident :	L_CXG6
resident of	>6>@Gn
resident permit	C]UCI>
resident ⏎	=KS?D_
resident's	UN@TH@
resident's permit	UN@TH@
residential	BVJF<a
residential home	>EJ^MT
residential tenancy	>VD@Ia
resignation	>6Bl@6
resolv	aCAVI=
resort	@AGGbM
resourc	>]H?IT
respect	SROUC9
respect sir	?YSTK@
respond	CCDDaC
respondent	H;[>;[
responsibility	TE=9Ea
rest	j58K@K
rest by	dJ@AHB
restbetrag	ZE7Y:C
reste	O]#Q-H
reste dû	S?8ZE:
reste ¤	^V@;G?
reste à	T:@VD<
restrict	cDHEKD
result	:DO9;o
result of	BEJJNa
result will	<@EFGe
result ⏎	@F]VLB
retail	^KV3HQ
retail park	b@IEPD
retailer	@5E?[d
retainer	eB;OD9
retest	MPBC>V
retir teacher	[QAIS?
retirement	+KH3?q
return	DCSJ5b
return .	JMKB6a
return :	XAC>LX
return by	PPKO?R
return for	@@L[@X
return it	D9]QFT
return of	6DY?Ic
return submitt	TFW?NJ
return the	=HY7Pa
return this	U:@C[T
return to	9VWO[@
return your	HE@aLB
return ¤	kE8ED8
return ⏎	?aH:9M
revenu	9AV;Bd
revenue	Q5WLVO
revenue custom	OLI9J]
revenue service	QDU>MQ
revenue ⏎	LYVVE:
revers	=BaUEB
review	CDQA4k
review .	XES?MO
review of	WYQGL;
review your	EGYYL9
review ⏎	=FV[JM
revis	MBZ=KS
revoke	?@IIKd
reye	hQ<<@?
reye ⏎	^P?ABN
reçu	9,?r4L
reçu votre	B@X]I>
reçue	7L@gC8
rhiannon	;aV>GJ
rhône	EFV:KZ
rice	@DOGB_
ride	8XS7WN
ridge	W36[@J
ridgeway	U@FFPS
riding	BBGbG@
rien	,V7g;F
rien à	48>gFR
right	RTQ@(V
right .	AL8ZBY
right for	ZL>VG>
right to	aX71@L
ring	@Y95Xa
ring .	:P[HGV
ring before	L_9DV9
ring by	CHEFb>
ring the	LYAA<V
ring to	>=BXC]
ring us	[XG38M
ring you	R=>@[X
rink	PCE@E^
rinnovata	:^><FP
rise	QVKMU:
rise ⏎	7aAV@G
risk	_MC>GM
river	HI5FAe
riverside	<XGUFM
rm	:U;gJ;
rm ⏎	:U;gJ;
rn	A]U:AM
rn ⏎	L_I@HH
road	>W#QGd
roadside	;_RJBB
roadside rescue	F^HMH?
roast	YEH@CX
rod	JbHJCA
rod licence	JbHJCA
rohan	BL^>JC
rois	L=>9XY
rok	X5a7:7
rok ⏎	b8M9>:
roll no	Z<IGMT
roll over	/]V[Q1
roll ⏎	V[HGS?
roman	:ACDYY
rond	DL_L;H
roof	E?DA[a
roof .	e@>M<C
roof ⏎	@QPJYM
rooftop	_W;CY;
room	VS9DDU
room from	YCHJW>
room ⏎	HK9e@C
rope	QN@TFS
rosa	_E9MDT
rosalind	:^XU>?
rosalind ⏎	CSHaE=
rosalinda	AaHACM
rosalinda d	FeJLH;
roscarra	XUQDJ8
roscarra county	_@VFK=
rose	V66;ZO
rota	6:;Z;e
rotterdam	@AIJaB
round	W]OFU2
roussel	VAV7B?
route	Q183Ye
route :	>=HC_U
router	IP>a=O
rover	<O_XC;
row	GWD^5L
row f	aTCR?5
row k	6RC_AO
rowan	P^9:8T
rowe	?_BHKS
royal	Ma9Z?C
royalty	;JdBF@
royalty statement	;JdBF@
rr	=B??Af
rs	~-Y?K"
rs .	q=TEB,
rs for	bGF@HB
rs ⏎	i8S>J1
rue	1<4RPi
rue des	:8?IUe
rufen	@cADI@
rufen sie	@cADI@
rufu	[TCC>O
rugby	8OGYVK
rui	^D>TI:
ruiz	_SD>FH
rule	jT,?3E
rule .	XVATG9
run	QNP6@[
run of	>Kd?JA
run out	GV[2@V
rundfunk	[D<XE<
rundfunk ⏎	[D<XE<
runn	<ZYBJT
runner	QCU@OU
runs	Au+KB@
runs from	WO9X5R
runs out	)z4>E.
runs to	@Q2SXN
runs until	IO@U@U
rupe	7QP]KO
rupe twenty	FWMaM?
rupert	VSUDE?
rush	VPAA>V
ruth	:JOTTV
räumungsverkauf	B>BCc@
règlement	k9;D==
réception	S?A^I;
régie	a@;QF;
régie des	YF>UH?
régler	i//UJ*
régler avant	d@?R?<
régler par	cJACDE
réglez	XA97]@
réglé	9=I_W6
réglée	K<=^E=
régulariser	h@D8H=
république	?RHFG[
république française	?RHFG[
résidence	CXUQB>
résidence secondaire	J[>TED
résiliation	B5<dBQ
résilié	T3XT;6
résilié .	eB>:CF
s	JLNM9]
s .	AWDL8[
s a	IE>MWX
s d	SKGZK=
s l	PAW3ZO
s p	Q6<XGP
s ¤	YHVX&9
s'élève	^G>UG>
s'élève à	^G>UG>
sa	JPKaE2
sacco	f;P6<=
sad	JE>aCG
safe	6JUf;F
safe .	H4OcF@
safe travel	?QFaK?
safely	?@]BFZ
safety	9n1)GK
safety check	G<E>Hd
safety record	;kDAF8
sage	RIT?LQ
sahyadri	>RZMAN
sahyadri bank	?XZ?EC
sahyadri co	?ERWJT
said	q:@Q&5
said .	V<SU@6
said no	aQFCK@
said you'd	RYDP?>
sail	NV4BaM
saint	a9-D5[
saisie	Y;GVAF
sala	@_BMGG
salari	;C[EIP
salary	6?h?7[
salary on	Q:_LI6
salary ⏎	<DV?Ga
saldo	V%MU2Q
saldrá	;<8aB^
sale	>"^?w6
sale .	ZEX<;:
sale deed	CCIHLa
sale of	JBa:@Q
sale tax	7HPZCW
sale ⏎	H99I^O
salina	HEE<Nc
salt	>SF8T^
salt road	HB;@W[
saltmarsh	_OB@@Q
saludo	2SaTBD
same	LN?A8f
same .	>=TNI^
same account	W<Z6JW
same as	OaBQF7
same date	CdG=K;
same day	Z]:QB7
same on	d>FGHF
same term	JALKOa
samira	;_D9FS
sampl	E?UDJa
sample	P@G@]L
san	Q=M-;f
san isidro	G@XAFY
sanction	A[^@KC
sander	O:Q7>b
sandhu	@^XGJ=
sandy	WX;RJ?
sanjay	;K[??X
sanjeevani	NEL@N^
sankt	XXS.:4
sanne	@MMC=]
sanne ⏎	NZVBJ<
sans	VW,DTF
sans frai	L=C@N[
santé n	?XGFLS
sanz	?NZ9LV
saoirse	TR=SP@
saoirse ⏎	W>ABTO
sarojini	J@HEI]
sars	bE>EMK
sarà	0<eTE?
sat	JEGGHa
sat april	Y<?YH=
sat dec	S?AZAM
sat feb	O=Z?=T
sat jan	Q;R2H]
sat january	?FX>XO
satisfaction	?K?dI@
satisfi	MSD^I=
saturday	J*LOWZ
saturday december	a9L:9Q
saturday february	9@ACTa
saturday january	@EKLM]
saturday march	LSAAc=
sauer	U<W4=<
sauer ⏎	U<W4=<
sauf	cRC9D9
sauf erreur	f@E<GA
save	85-@y;
save %	?<D@h9
save a	J@GNb?
save ¤	I=AMb=
saved	2OXRPJ
saved card	@JO^J<
saver	2UW8;^
saving	EBZ;aO
saving bank	TYP@@N
saving ⏎	3XM=La
say so	2a]?>Q
say that	;MTbB@
say yes	HBKNaC
saying	DB=gE;
says	[>KG)a
sc	GIB<Cc
sc ⏎	GCIAMb
scadenza	Ta/I>A
scadenza :	R[8SD;
scaffold	/?:8Tm
scale	FEW]I>
scan	GFR*Oa
schade	8P<]DJ
schade dass	=T?^F7
schaden	N<a:I>
schaden nr	N<a:I>
schedul	F5F_<W
schedul for	E=RT>Y
schedule	YUQ3/M
schedule of	XST?A:
schedule ⏎	aUK8@C
scheme ⏎	IFcN:F
schicken	=9@;Ih
schlussrechnung	O?XUB?
scholarship	2JXYGX
schon	I9Y9SW
school	K*CSOb
school :	=BJYL]
school clos	?FJILa
school office	a>;ZAI
school ⏎	X,>T,a
schreiben	L?@^JO
schreinerei	MC4^9U
schriftlich	<STCBV
schrijven	N8;i@5
schule	OV?@LT
science	WE;9>_
scolaire	c?ALAI
scor	QR6@C^
score	EFEDJa
scout	_9@P?N
scout ⏎	cDGDCG
scratch	XRPU92
scrutineer	>=BIGf
scrutineer by	>=BIGf
se	4M[Q"]
se cargará	T:>XCA
se terminant	?@?dE?
sea	DF9VVP
sea view	=?CQI[
seal	?6Ja?a
search	C4<8Ye
season	BX-]PB
season .	YI:]L2
season on	;PEZDP
season park	TUFRD<
season ticket	7bE[42
season ⏎	JO@K9a
seat	_B3LWD
seat .	aEZ=G;
seat for	cF=L@C
seat ⏎	6RBEWX
second	r.V,MB
second half	g;UG8,
second part	PD[:EP
second payment	nK7>K7
second year	<[RCEO
second ¤	ZJC@IT
secondaire	J[>TED
secondary	W8?I=X
secondary examination	V=B@>W
secret	@W@Ha>
secret .	BE@JaH
secretary	aW.%7W
secretary of	FaKKKB
section	_<3T/V
section ⏎	c;/Q1R
secur	f>DAK=
secure	J@GAb?
security	0ZWRSE
security deposit	=TVa@/
security ⏎	AO?=Cc
sede	M;<[EQ
see him	YGG<J[
see it	NHhG<.
see that	aIIAKC
see the	OCQNa>
see this	]CT?D?
see us	KP>UAU
see you	CL9jJC
see your	I]=SCD
seed	2OUNTW
seeing	?aJIKI
seen	?DMFRb
seen on	NP@=I[
seguir	<QGaF>
segunda	S]:9N?
segundo	j7*1SS
seguridad	<Ba=W>
seguro	AU0TaJ
seguro la	SUARD?
sehr	IPPU<L
sehr geehrte	:LXTFQ
sehr geehrter	YOHQ3F
sein	jUB18(
sein .	a[F4=-
seine	FbGAM=
seine gültigkeit	FbGAM=
seit	QHQO:S
seit dem	;AYVJP
selbst	JI72Rb
selbst .	DM>=VZ
selbstbeteiligung	Q?];K?
selbstverständlich	BaGOH>
select	B7:;o4
select for	@B@Bf?
self	T:ASIZ
self assessment	XKL>GR
self storage	^<?YBI
sell	6X?:aQ
sell .	PcECF<
sell it	TQJHV=
sell the	>^>SGP
sell you	<RT?BW
seller	0MbI3Z
semester	YI6<AX
semesterbeitrag	^BT;BB
send	G<]@ZR
send back	=9XYGU
send by	KAT>WQ
send her	^UCIE?
send in	@<@c@R
send this	QFP=LW
send us	^-BG@a
send you	38e1[Z
send ¤	cEW>B4
sender	N94=^T
sender .	[>8DVN
sendung	JA@>ZX
senior	Ba@CPO
sennestadt	HAAW>[
sense	YaJIH<
sent	T1MU9Z
sent back	ZWDHJ@
sent by	@FiFK@
sent it	GTT]E8
sent to	G8PV;Z
sentinel	EXTVC;
sep	Ka;F7I
sepa	YB@TE@
sepa mandat	YB@TE@
separately	FWY<DR
sept	DPFQ;[
september	KMP//h
september .	?X^?6R
september and	WF<AKa
september to	Q<DFU[
september ¤	Y3[.:E
september ⏎	BY'LAa
sera	P7RQPR
sera reconduit	ALC@I^
sera résilié	b>:QB>
serangoon	=IU=?a
serial	Hh>84C
serial ⏎	DaB?>V
seront	HIU2RS
seront suspendu	X>@@Z?
serv	GN>2Kc
serv .	J<>@Cg
serve	:^DAJN
servic	<Z@F2e
servic ⏎	=]UA8V
service	QZ<<=[
service .	TB9IUV
service :	HS;OTS
service addres	eNK@P=
service charg	bLJ@OE
service charge	i72KBF
service conservancy	FLH^M@
service des	B]Z@E:
service due	:eG8FF
service from	QMGWM>
service on	P<S6;a
service will	EBEeI8
service ⏎	L=VCIZ
será	9]W9AL
será el	;VZ<EP
ses	L=DAVY
session	kGD;/N
session ¤	cDIFCE
session ⏎	bFJEEE
set	R3(LWc
set aside	7IYZKV
set the	JB>ZIV
set to	A[@<CX
set up	d?+PMO
sets	M<a>QO
settl	K6NpC*
settl .	KAAcG;
settl before	fGC6IG
settl by	_>>SI?
settl the	=IYaIA
settle	{0:1KC
settle up	l:@?>>
settlement	Z:_6M?
settlement administrator	TIX=I?
settlement date	^JJ@BD
settlement ⏎	=Sa:IP
seven	LLO-VV
seven year	Ra@<V=
severn	J==aDa
sewer	dMA?D@
sewerage	^CEVK?
sex	=[FBFT
sex m	L_MKL@
sex sexe	K_MLN@
sexe	K_MLN@
señora	VZW:?3
sg	>L@SA[
sgd	Z8LX:@
sgd ⏎	M@B[DN
shah	_DP@NB
shaker	ADEAd>
shall	YfY813
shall be	FJh?=I
shall i	T]BJJ>
shall pay	^><GIU
shall remain	DaJFLH
shane	B@Z>GZ
shanice	^[BAJ>
shannon	?EUOJX
shanti	Z<GRKO
shar	B@q#KC
shar servic	@aVDG=
sharda	T@<aH@
sharda girl	T@<aH@
share	a*m22%
share of	aAWAD/
share ¤	iBI:G7
share ⏎	QG_<E@
shareholder	9DcCJS
sharma	@:GA^W
sharp	Y@FEHV
shaw	KSX7AW
shaz	aKT@>?
she is	?b?;FR
she'll	I@7c<O
she's	ZY6R>A
shed	2fPX:A
shed and	;cFBFP
shed ⏎	AaD>IH
sheet	C=9A0r
sheet :	;<DWA_
sheet ⏎	>BA:Hj
sheila	JOL=La
shelf	GR@a?;
shelter	@FIF[W
shield	@QH[LG
shieldfox	FPD;F^
shift	MUG7RO
shipp	8Ud6U:
shire	^@UGT,
shire council	WIaJO;
shire of	a<R:E;
shirt	TD6aA4
shoe	D4WFUZ
shop	ReD=Q;
shop .	Rd84[3
shop by	La@GB:
shop for	cDEIE@
shop with	a[I?H@
shop ⏎	9PMXBV
shopp	JNP]K1
shopp with	=CW^A;
shopper	RSY7QH
shopper corner	WQH>JS
short	GATF<_
short .	aP;ACR
short sleev	==IECe
shortfall	g?;BHD
shorthold	?aGELG
shorthold tenancy	?aGELG
shot	;bC;@P
should	>Ek:BV
should a	SXAZF<
should arrive	AIaGMC
should be	94eL3a
should go	@]CJGQ
should have	bHE0:R
should see	=Hg@H:
should we	9YKC=]
should you	YRK@X0
shout	AX?R;Z
shout .	@AGUG]
shout if	E_MUL@
show .	NEUYI=
show a	IWCMY>
show it	@aFUH>
show no	eII=EA
show on	N3p/:0
show the	A=IVMd
show this	;=>Di?
show up	<OaUB;
show you	J99SXT
show your	=U<TPT
show ¤	K>BOD]
shown	VE;[>E
showroom	?XGJaA
shut	UGLN+U
shut at	Z<[8CH
shut from	?FBXFa
si	Re#5BS
si no	KR=6@]
si paga	eB>@H@
si te	:^C@Z=
si vous	R^B;CI
sibl	eJE=ID
sich	YZ/F0S
sich bitte	S;C=Fa
sich eine	]>S<J;
sich nicht	CdFEF8
sich um	@jG:I:
side	?AF3Nm
side .	DIGAMd
sido	;?WT[:
sie am	^SHM96
sie an	]X=EHC
sie bei	aR:QH<
sie bis	46^/_Z
sie bitte	G_Z9G9
sie den	eK1(<X
sie die	W^.8Y9
sie erhalten	6:l2R8
sie es	]a@8E9
sie haben	?QY0a3
sie ihn	QcECI9
sie ihre	<@:?_[
sie mir	aB<@JR
sie monatlich	<HcFJB
sie müssen	9=O^IX
sie nicht	4[=bCI
sie rechtzeitig	CbGHH=
sie sich	IS85A]
sie spätesten	iG2IJF
sie uns	VIK6DY
sie ¤	e;H;>B
siew	CZX@DL
sig	Q5XQ:8
sig .	O@VN?E
sig ra	S<URE<
sign	2P36Sv
sign .	JR<OBY
sign :	I[E>HO
sign and	J;@DAg
sign before	B>G>Kb
sign by	&CR3Vi
sign for	S@X9;Y
sign in	8_?P?Q
sign on	[4PPQL
sign the	J]J6FW
sign up	=J>:o/
signature	PJ/MHZ
signature .	R6>MFd
signature :	;<MIOh
signor	5W9:B[
silver	?MOEQa
sim	1e8P[)
simon	Nb3>6U
simon rawcliffe	Ca=>FX
simple	O:DCZX
simply	=I7QCb
sin	ZTN;T0
since	K[;4=d
since .	XLE>QO
since january	@9BCFh
since last	?SGVHW
since march	@^KJJL
since november	RT@D@S
since september	C<IHMc
since you	WaFT<+
since your	I;RGX[
since ⏎	>@C>@l
sincerely ⏎	?EPUH[
sind noch	Y<B?H[
sing	Q>CCVZ
singapore	6>KAPj
singapore ⏎	99PGDe
singapur	fGE=DA
singer	a@A?=S
singh	ANHBKc
single	NR0_;J
single person	OFH[I?
single trip	=SIBJZ
sink	iC<:IF
sink fund	hEA=J?
siobhan	T:[4F[
sir	QbFHY,
sister	NEVZ>H
sit	_G?VM3
site	5]B.SY
sitt	]U1EW7
six	BYY4TK
six .	a8[=S>
six month	,_a3ON
six monthly	?<JFKe
six week	P[@EY6
sixty	N<BaGP
size	HTD?RU
ski	aQ97RA
skill	A[GGa@
skip	^I1QS4
skoda	HeNAO<
skonto	bE@B?G
sl	>GJXKT
slate	UBCRX@
sleep	FB4KaR
sleev	==IECe
slide	aHDC<R
slip below	J[F>GS
slip in	BXAA^>
slip ⏎	<LZ>WN
slipp	bQ=8?J
slot	KF32Lg
slot .	E@BFT^
slx	LcGEG>
slx b	LcGEG>
small	TA^CR@
small busines	DX[=SD
small claim	AGaHCI
smart	];A=F]
smell	O^NGJ?
smil	S>CYG@
smile	a;:1=b
smoke	?=EBIc
smoke alarm	?=EBIc
sms	@C=aP[
smt	K8QOBa
smt .	N:RPCa
sn	>GKDMc
snap	aMEAS<
snip	SZE=X8
snow	K?ONVS
so	]O[M2@
so .	W[Q@B5
so a	@KAcL?
so by	D<aABT
so can	h??>@@
so could	eIH?FD
so don't	_C@=FT
so far	g<>=AN
so give	?aTHI@
so i	TPY8R6
so if	V_FIF<
so is	RV[E?>
so it	VVSG?E
so it's	KQTVE<
so jan	T@?ZG@
so let's	aUGE>=
so look	AIaBME
so no	85XHAc
so noth	GVD:HV
so part	UIUFL<
so please	aW.V86
so send	WC=CZB
so sorry	<BbQI=
so that	]IK"7]
so that's	jK69C:
so the	@WVR>P
so there	:SZ=A^
so there's	==6W:d
so this	SX;X=9
so we	FQS(I]
so we're	ECLaD?
so we've	SJL=]<
so you	E^/V3R
so you'll	Y^G?I7
so you're	:C[WHJ
so your	JTIF8[
so ¤	_?K9CQ
so ⏎	aMM<EC
social	<Bm*CO
social security	?>W@B_
social ⏎	7Ei=:?
society	D_HU@F
society ⏎	@VPTCO
socio	5[Ya;8
sock	C59S?g
sofa	R/IEQ]
sofa .	?DLJR^
soft	MND[I?
soin	;Cg>D=
soit	n2K-9N
soit ¤	_@V=F=
sola	a<<@LV
sola health	a<=@MV
solar	1EMZe2
solar ⏎	7RKbP9
sold	&'qYNU
sold .	2Ne9GU
sold at	UBZ=GA
sold the	;KZWO?
solde	HFSH8[
solicitor	cJI8;H
solidarity	?7Sa;Y
sollte	i?>:J=
solo	TZALA>
solène	7N;S=_
some	BSI@8_
somebody else	YG9<AZ
somebody over	FCBFFb
someone	=X1H6a
someone else	=b<TBG
someth	-]RFJW
somewhere	>IAbLD
somit	NaR7A8
somme	[..d9(
somme de	<ABeF?
sommersemester	Y@V?H?
son	UPP8FP
son .	><d>DG
son terme	EcECG=
sonderumlage	iB7DK?
sonntag	><@A]Y
sonntag .	@>BDYZ
sons	]S7VJ6
sonst	9T69bL
sont	:C@cYC
soon	GX6_M?
soon .	HaCa@0
soon ⏎	@LC_M>
sooner	WG:BaJ
sorry	7;nY6I
sorry !	:KVaT=
sorry .	WWS7;E
sorry about	CAaOBL
sorry for	7:QTB_
sorry to	6PXY;H
sorry we	f;<;DR
sorry you're	EEV]L;
sort	gGNI3A
sort it	m;?;E6
souhaitez	AaJJM>
souhaitez pas	AaJJM>
soup	:=?PCd
sous	^UA>G?
souscrit	@^D?GT
souscrit le	@^D?GT
south	?Q[HHT
south african	TFW?NJ
spa	4d67RH
spa ⏎	<[A?TO
space	JX=YJ0
spanish	?XF<]?
sparbank	<ZDBG[
spare	5<>[Q_
spark	;U[QBP
sparkasse	9Eb;AY
sparkle	CB<^W<
sparrow	;YOYKA
speak	T]B?Z3
speak to	YVD@V9
spec	WLa=D?
special	O(JGeK
special assessment	eB3?BU
special levy	ZC>^G8
specialist	A@SCIa
speed	Y@DRMI
spell	:NHX=a
spend	%UL"eW
spend it	4W^<;R
spend ¤	2268r@
spent	HqM87,
spent on	YXBHH@
split	X:^7C9
sponsor	aF?]A/
sport	EX7MZ@
sporten	AZCVG=
spot	T[;FFM
spot .	RLCVR=
spread	k3/KT/
spread it	i=>DH=
spread the	JFAZY=
spring	T<FO]H
spring .	FYNEX?
spring concert	BIMHGa
spring number	DVG>ZB
spring term	W0NX6K
spring ¤	SHBVH>
spring ⏎	YCN6MT
spätesten	YYZ"82
spätesten .	OZZ4D3
spätesten am	TXX6D.
spätesten zum	aGECIE
sq	9WEA@_
squad	[=EaE8
squad fees	N@G^J@
squar	IA=dK;
square	QH8d@6
square .	?@FbL>
sr	O.a77K
sr .	N/c/8O
sra	NMTN<J
sra .	NMTN<J
sri	QK=RMR
ssn	;Ka?II
st	[;>O@a
st .	TK7UCO
st february	;JVX7W
st half	aKGEK@
st january	WUKBJ@
st march	:]I<ZF
st ⏎	MH=PUT
staan	^>A9EY
staat	X8]D-M
staat klaar	>R>BI]
staat op	::]TEQ
staat uiterlijk	;Bd>IC
staat und	YBUBD=
stack	H>HFFa
stadt	SH/X3Q
stadtbücherei	H=6B;b
stadtbücherei wangenfeld	QLF@JX
stadtwerke	_46[<N
staff	2_Z>0W
staff ⏎	=Sa<BH
stage	b75QLE
stair	-BG.>s
stairlift	E[CA[;
stall	H92SaU
stamp .	:@W[X8
stamp duty	VB>7W[
stamp ⏎	Z@DOHO
stand	G[=Y5M
stand .	;>;MFi
stand at	F?W[FJ
stand charge	WZE>KL
stand in	I[MUM@
stand order	T=@WAT
stand until	Z[BAF@
standard	-oPI:A
standard rate	?gQEA<
stanley	V@HCIa
star	VF@WX6
start	7G=PY^
start .	aTB:@T
start :	/QQG8a
start again	MC<MA_
start at	><GZZU
start by	?QAAGa
start date	@R?^JG
start jan	7cAPH?
start january	R5SI;Y
start march	Ga<a<8
start on	R;HI,e
start your	7G[Ec8
start ¤	BAB@Y[
start ⏎	>XGAFW
stat	>ROEZM
stat of	L_NMM@
stata accolta	V9TSE;
state	N[M;;T
state bank	XW;7GS
state board	UDA@>V
state pension	<@XBJa
statement	P'LI,n
statement .	bKEGMB
statement as	:DOMK_
statement balance	FMCaMJ
statement date	]7P=EP
statement for	A9P=Cf
statement is	IJe:NB
statement no	?JOQL[
statement of	UM>@<_
statement period	K>76Hf
statement will	@C>SBc
statement ⏎	S0P#8r
station	@_.OFS
stationnement	BC8M3a
statistic	CAFI@c
statt	@/QR^M
statt .	89ULYU
statt euro	P@GYJO
statu	;9K^aQ
statu :	/GRZ[B
statu ⏎	RG:UH>
stavro	YO@;<Y
stay	>^;G:[
stay .	8oL<K7
stay as	58VCBi
stay at	61U4Gl
stay in	1aJ:XS
stay on	6]6h87
stay protect	_GGQF;
stay the	D:HVEa
stay where	=5CTCd
stay with	Jc?-<W
std	Q<D_FB
steady	JVS?DT
steel	G>_TBA
steel pipe	GDXaJ;
steht	HMa:H=
steht ihnen	<T_DKA
steigt	?N8T?[
steigt ihr	CQ:<E]
stellen	6R>U>Z
stellen sie	BaJII?
step	_/CBOW
steuer	@>:X<_
steueramt	[9KT=3
steueramt ⏎	a?4VD7
stick	W@85TY
sticker	Qj9J;)
still	]^(BBF
still be	BEB^@N
still come	CJFbG=
still got	PYFA:S
still have	XY?UD4
still haven't	NUG?LU
still in	XY?<AD
still need	@S@;Df
still open	bVC@E9
still owing	aSAAHA
still to	YA@MW:
still unpaid	m<F8A=
still want	=aNGIO
still your	<BU]GR
stipend	6<hAG=
stitch	U;>PEW
stock	ISO>[C
stok	FFCINa
stone	RZAXC;
stonebridge	=Z]JOD
stop	Kh"[R/
stop .	:ZBS]7
stop at	ZU>Q<1
stop by	dCE>AC
stop on	Bo&?P>
stop that	S^FAG=
stop to	TNG<];
stop using	@>P@Fc
stop work	[^AC=B
stop your	Q?Db<;
stopp	VY4R8H
stopp .	>SA_K<
stopp the	W:EODW
stopp ⏎	EcJIM@
stor	:WQPVJ
storage	iP(GJ@
storage unit	RT@WI=
store	E<+W^Q
store .	NEHYW>
storm	V=Z:HO
storniert	3>?kF9
storniert .	?DEbL@
story	M?_BF>
stove	;U?VCZ
straight	@FYaR=
straight away	PZOCT8
straight to	?EcDIA
strait	MZ?:HV
strait bank	E[A?IX
strand	>RM9Ua
strap	RCTX@B
strata	]B8UB6
strata plan	SD>aE:
streak	<hH:E>
street	;@%Bdk
street !	AJGEaB
street .	42>TQi
street addres	GGLKNa
street on	@CDJ]N
strict	@VHVNN
strictly	JB;TV[
strike	ED[R?V
string	XIS>>S
strip	:;@?bU
strip and	?@ECa[
strom	NW75@X
struck	^?D?FT
struck off	bBKEHF
struggl ?	cCHFIC
stub	NET6CX
student award	T>LZKL
student loan	<DG;Dg
student ⏎	YDU;JB
studi	_=H@GR
studierendensekretariat	^BT;BB
studierendensekretariat ⏎	^BT;BB
studio	T[LQK%
study	8_=:BW
study permit	J_JLN>
stump	bHJGID
su	GQaPL/
su cuenta	D7V^D?
su póliza	R=CZHG
su tarjeta	S^@9DI
sua	KJXV:<
sua patente	:^><FP
sub	IXU<EQ
sub :	=_ZAL?
subject :	FIQcN9
subject to	L;U?aU
submit	?JRCaM
submitt	NLL/@]
subs	m,0Q+D
subs are	hBFAA:
subscrib	[A<LJY
subscriber	XW:P:B
subscription	bJ"b=?
subscription .	9V:a?J
subscription ¤	T?F?IZ
subscription ⏎	UUE9CQ
subsidy	:BIjE9
succeed	=YAbH@
successful	D;Uc<E
such	W>CEM]
sue	JEA[W=
sufficient	XA:ZFA
sufficient balance	TB;aGB
suit	R0*R1c
suite	LXPWH0
suite à	S=]?F@
suite ⏎	5[>aC=
sul	@@aM<C
sum	dEOTG*
sum assur	:VTSFN
sum insur	?fGDK<
sum is	^AT>E@
sum of	Z/6aYA
sum to	]DLDI?
sum ¤	X?NY@@
summary	1A+CAy
summary ⏎	9M:7Gj
summe	Y=Z28;
summe ⏎	QDZ9AB
summer	OU?RTF
summer .	LR:]MB
summer school	K<@@ZU
summit	>H;aQS
summon	Q46NQ_
summon to	XAE:WO
summon ⏎	=AEKEf
sums	F@VYBR
sun	7*KH^a
sun feb	A:DBBh
sun jan	K<W5L^
sunday	a+0TbD
sunday december	YG@XE>
sunday february	KDD>ZW
sunday january	J1R;WY
sunday morning	cLKBNE
sunita	TA@NFW
sunny	SCTFW<
sunnyside	?TZ@XA
sunrise	<DEMKb
suo	=IRd=3
suo conto	0>YbCA
super	@UMCBZ
superintendent	G=NLLa
superior	9<=N^Y
supervisor	?ZOHIU
supper	N>N3R]
supplement ¤	RXKSN?
supplementary	[>TBK>
suppli	E[C9YG
supplier	Q<U^H:
supply	T<?UKR
supply ⏎	]<A>UI
support	0LlFQ(
support agency	=Sa=D>
sur	9;NRgF
sur frai	YCEWE@
sur le	H<SHRZ
sur les	Y?9:aM
sur présentation	BPBAa:
sur votre	=4W]9N
suraksha	TPIYN@
surcharge	b<6Z;3
surcharge ¤	MLEaG@
sure	aP6P?>
sure there's	SA?XG@
surf	O:B?ZS
surgeon	[B?SJB
surgery	9LG(2q
surgery :	@BIFDb
surgery ⏎	Y:=?Ea
surname	>RDBRX
surplu	6Hi;J@
surrender	:SIbI:
survey	B)-4^k
survey ⏎	=:>J[Z
suspend	V66GaF
suspend .	]>CA^=
suspend on	IEA<]S
suspendu	X>@@Z?
swap	:L5ZE]
swapp	T8C@Dc
sweep	DU=S]7
sweet	ITaAI>
sweet marisol's	KY[G<>
swept	XT;SA:
swim	@a8Y8F
swimm	YEC?;_
swimmer	XXE@@Q
switch	/Y;H_N
switch is	B=ZXBU
switch off	=d;FPC
switch to	;02PiO
sydney	UL6>QW
sympathy	O@TYI?
syndicate	:Gf?CF
system	VJ/^=F
szymanski	TRWBD>
séjour	Jb<Q@7
t	:FKUPT
t .	=PL[BQ
t cs	FIHFaB
t m	P23AaO
t ⏎	;7[<?a
ta	SV.a-,
ta licence	SNFT@D
tab	]8:SER
tab .	X>G?L]
tabby	;TCBAb
table	],B=^H
table .	CAWF[>
tablet	=XAJBZ
tag	Ae;HJF
tag frau	JX0a>B
tag herr	NCZ4AX
tag ⏎	NQGZB>
tage	SD:8UX
tagen	XDP=@O
tags	@XD[B>
take	NX?QPF
take about	BXF@DV
take any	H=IeN@
take away	?_KWK>
take care	H@GbF?
take five	GaDGFF
take it	QS)JKX
take notice	_O>AEL
take out	7KDAc=
take over	@:Z_H?
take place	Q3M3WZ
take the	?YLMOO
take them	WaJIF<
take this	FNA]U8
take two	EfJJD;
take up	CaXEG=
take you	_IL5AV
take your	IPOF9Y
take ¤	<T7^8Q
take ⏎	fAA>L@
taken	=G.l<[
taken .	=VCaGI
taken by	1Y:aAQ
taken from	I-NKCe
taken off	T9PaAF
taken on	Na3O7U
taken out	?];cJ8
taken over	<ACN]T
taken up	Y]G@F>
taken you	?@YbG5
taking	Pa2K8M
talk	Ek31AN
talk about	>YGDLY
talk to	NgCEE7
taller	F_>SAK
tamarack	OAP]E<
tamika	DaUWL9
tan	SO<CM]
tandartspraktijk	W;:X?6
tandartspraktijk de	W;:X?6
tank	JB1OWZ
tanneur	J<CSYP
tanneur ⏎	L?FTHZ
tannie	a@@=@S
tanvi	RTaO=9
tanvi deshkar	@XGYKD
tap	LN6SPS
taps	?cG=BP
tard	XNU#GG
tard le	PPW*IJ
tarde	aN8;@N
tarif	:W2/4c
tariff	Eh>B8C
tarjeta	Ea/W6L
tarjeta de	<fE>E<
tarrant	>DT>aP
tast	dFEE?D
tast is	dFEE?D
tax	P'XM>a
tax .	aTZ.@=
tax :	XOPMH>
tax and	A>R>Gd
tax assessment	hL;=K@
tax bill	WG8MHT
tax code	B?Y<Ha
tax credit	HXZAG?
tax deduct	;>L7Gg
tax id	AZX?LK
tax invoice	Z@7XBD
tax it	=_HSMC
tax notice	SLH[M=
tax office	6cX;HE
tax on	aMP<JD
tax return	P;DFDd
tax to	ZFL@KN
tax withheld	;DC?Ii
tax year	U4H;?c
tax ¤	L@GE7b
tax ⏎	V2OS<O
taxable	VDP8KT
taxe	d4GSP:
taxe d'habitation	eED=GA
taxed	F=_[I;
taxpayer	hGJSA2
taxpayer :	fBP3KB
taxpayer id	LHE_M@
tb	aX8R=7
tds	:Wa@HJ
te	X3=aJJ
te betalen	g7)[65
te doen	4/LcCR
te maken	^A;;FV
tea	dK1&EX
tea .	cJ>B?J
tea and	:BGFYa
tea for	JbF?C<
teacher	D2a1TW
teacher pension	BEcFIA
team	=SQSNN
tear	.5;mZE
tear up	3<>nF9
tech	OVJ?>T
technician	[@?THL
ted	ZD?_B=
teilen	M;a6?8
tel	@=JRLa
telecom	HCBaK?
telephone	DCZ=ZK
television	WANLa9
tell	([OK5f
tell me	WJ::<a
tell the	;XZ[B6
tell us	-aSR>P
teléfono	WE<WL<
temporary	RY?BDI
ten days	Y;Q@IS
ten instalment	[6A^C=
ten minut	KN?GSX
ten year	7]=a4G
tenancy	)eCg:?
tenancy agreement	9V?>J_
tenancy at	SQK[I<
tenancy deposit	?MWaM;
tenancy ends	EZDaJ7
tenancy is	:eIWJ2
tenancy start	H=FgK7
tenant	9cGN4V
tenant .	:WABF^
tenant :	;Z8PBV
tenant of	WDB;K[
tenant ⏎	AdEBMA
tenant's	TQ<XJF
tender	E=]WB@
tendrá	?dC@D<
tenner	L>BWa9
tenni	UE<MZ;
tenni club	V5>O[<
tenth	b;<=WH
teresa	TVX=G:
term	Xm6I6A
term .	LQQ.@W
term :	Za(N5E
term are	gBC?D?
term due	RIBUL=
term ends	Z=LEKY
term is	GjGDD6
term january	QGY>I>
term of	NXE=HQ
term on	<h=>GH
term which	[W@FD>
term ¤	fBA>F?
term ⏎	>a4[;M
terme	>hA;D:
termin	UI436Z
termin :	@;B@Gc
termina	3O=Z@P
termina el	>_CPF>
termina il	:5D[FW
terminal	U5?UG]
terminant	?@?dE?
terminant par	?@?dE?
terminat	:j@OG2
terminate	Si>9E3
terminate on	@gAAJ;
termine	FaF?J;
terminée	A?X?E[
terpstra	aOO9IB
terpstra ⏎	aOO9IB
terrace	IV6:[T
terrace ⏎	Y_CFJ;
terrier	CYK@LZ
terug	-?mG6D
terug .	:MaTC2
test	Cd:"IZ
test :	CgIEH;
test centre	HgKKH9
test due	=TC@DX
test from	CgIJE8
test on	:CaAA_
test ⏎	IC@:>b
texa	Eg>==F
texa ⏎	=YFFEX
text	%RHIaY
th .	@<.e8Y
th and	6FRMNa
th day	0YEAF]
th dec	hAEBA<
th december	M?;XTP
th feb	YGF?EY
th february	FJ[JX<
th floor	=XCFIX
th jan	M?[BSI
th january	a@IEJL
th march	TaSE<:
th october	GGHJMa
th of	SQ2^?>
th so	[<a8@;
th ⏎	I=EFJa
than	eRR&L;
than .	UJYBK@
than december	b;A>AX
than february	]ML7MN
than january	R4Z>a3
than march	[XDGL@
than that	ZRDNJ?
than you	d6>X<F
than your	Z]L7C@
thandeka	JbEPH:
thandi	d627>]
thandi ⏎	V:C9D^
thank	;,:~1H
thank !	VF>X>=
thank .	7]QXB.
thank for	<QE^ER
thank from	7EBlG9
thank to	AAD;<j
thank you	B"8z<R
that	Zp<O89
that .	UfKM."
that and	DaKKJD
that are	MdKFJ:
that come	Ii@7A=
that date	aX54BO
that day	NgK01J
that has	APGJaB
that i	5WB[IQ
that is	cNH*8O
that it	]X6/BP
that leav	F:Z>Ja
that make	UHA?WP
that night	QaKBE@
that one	TSBPU?
that our	OaC@C@
that price	<?GHeB
that take	U:@Y=U
that the	OIOa4J
that time	Hc>B@G
that unles	aICFJ?
that was	C1FcYH
that will	<eBTB;
that without	HaMLN>
that would	]K@TF<
that you	HQQaB?
that you'd	Ua@@GA
that you're	=TH]K?
that you've	FIGcH6
that your	DeAPEB
that ¤	j6R8A7
that ⏎	>YRDAP
that's	ZGPa?4
that's a	P@[Q?<
that's all	C7Ae@M
that's the	V]EAH?
that's you	9CAgD=
that's ¤	W:a9K3
the above	F_:VFJ
the account	W&V^4D
the agm	cSA=@@
the agreement	Dh6HE=
the amount	CHcKZ=
the annual	VD;>Fa
the assessment	FFS_H:
the autumn	DXV<AS
the baby	=aX?T9
the back	T6=KQa
the balance	aT<R;2
the bank	V3N^KB
the bar	^68E8U
the barn	aQCEA@
the bill	G8Rc@1
the bin	G=VYIW
the blood	?@JIId
the blue	TEV:@W
the board	E@PPMZ
the boiler	O:C?Eb
the bond	INOSY;
the book	q8=L2B
the bottom	=aK]J>
the bowl	?@A]OT
the box	CGU6;a
the branch	RW:=WH
the budget	SK<]LF
the build	IdF<E=
the buyer	5<;VcL
the captain's	YFFU?C
the car	8ZEZRI
the card	;aaG:A
the case	FV:ENW
the cash	TSMRK;
the certificate	@QDTXM
the charge	k6;QB>
the check	CD]VG?
the cheque	EHaEF@
the christma	L9aR;N
the claim	R=L=C^
the claimant	a>ON?E
the climb	KWA[>=
the clinic	A>KFJc
the club	aP:@S9
the co	I>JaN9
the code	POQ<TO
the collection	9WaUA9
the committee	HA8IAf
the community	OE?HEa
the company	CPQ3:a
the concert	;<SWBZ
the content	cPB9I>
the contract	XB=]EG
the copper	Ga9Y<2
the corn	H9V:YT
the cost	Z6OSS=
the cottage	aLW?@;
the council	>Y99B]
the council's	Ya@ED;
the counter	TESE<W
the country	Ha<?[7
the county	PN.a;P
the courier	>;DcX>
the course	Q7?;Ab
the court	Z3Na:D
the cover	VJG]K<
the credit	<[Lb9.
the crown	D?K_JL
the current	=]WGG<
the daily	>bER@@
the date	>X6aQF
the day	NT;R4W
the debt	g@@@C>
the defendant	ZKQHI=
the delivery	@JXCaD
the deposit	bHKWM"
the desk	CfGWD7
the difference	M=aQE:
the dinner	IA;SF^
the direct	WI<ZGD
the director	8GeDEL
the disc	?aLIIC
the district	@IIKN^
the door	K0/Eaa
the draft	^AA>EX
the draw	RM]8M5
the driver	@>j5FH
the drum	Y;W??[
the due	MD@cI:
the earliest	XWKGL?
the embassy	SC>aFF
the enclos	;VSNQM
the end	OaCQD@
the estate	S?_<DD
the even	]A@CDR
the executor	;JY[LR
the extra	9WTMAT
the factory	;YCX>T
the february	XB?T@O
the fee	k8<L-M
the file	ZTFOH>
the final	8MPWXF
the fire	;OT9E^
the first	g@YIL2
the fixed	B]HH?R
the fjord	RBJG]?
the flat	D]R/>U
the flood	=^XKL?
the floor	Z>TE@K
the flower	BJILKa
the follow	<L:5Td
the food	aEDMGC
the form	HJ>UYM
the free	0S5UZA
the friday	hI8>G:
the fridge	Q>R<FV
the friend	:]GaED
the full	ZSZ;5@
the gate	Ig@,TD
the grand	G>TKUX
the gravel	bDHDAA
the green	QQ?[K<
the greenhouse	Z?BRIQ
the gutter	@GIUMZ
the half	WGX9AR
the hall	bA??DP
the harbourmaster	O?CZGD
the health	=^MJIO
the hear	^@8JWH
the heat	@DVHXQ
the hill	U?HTDT
the holiday	[4PLJJ
the home	DQUDZ?
the hospice	XFL?CT
the hospital	LRXQ>?
the hotel	_?JEIT
the hour	=aW@?J
the house	CTFUa9
the hut	aIC<BQ
the instalment	=74pD3
the insurer	AdY7B9
the interest	FB@JCc
the invoice	GADaGB
the irs	PI?JJ]
the issue	7N<aAL
the january	;LcHKF
the judgment	:J;dIR
the keys	Oh=NO*
the kitchen	D>=VF^
the lads	ZA@@;X
the land	F?I]JQ
the landlord	Ib9/=R
the last	Y^Fa5%
the late	U5aKL;
the latest	o.W.3=
the law	YZC5CK
the lease	@rA9B.
the library	X7>9Q[
the licence	PdHBC:
the lifeboat	<BVVFY
the lift	7>78^b
the lighthouse	@FIQE^
the line	TaDEI:
the link	@^A=b@
the list	YD5UUE
the little	@QIK^A
the loan	@_@WB?
the lock	Hb>W<9
the long	WFJ=TT
the lot	I=;]^7
the magistrat	eHHDK=
the mail	;DbVE6
the main	?^D>BU
the management	KI@[KP
the marriage	GDGFIb
the matter	f8=RBE
the meet	JFABFa
the minimum	X=GCKa
the money	aVZ>M"
the month	bAVDN7
the month's	T>AaJS
the monthly	BaFVK;
the morn	d5V;NB
the mud	Z<=Y?K
the museum	OE@VBY
the name	RaOZE.
the new	;LNEAh
the next	9NZKIU
the night	aQ6H7N
the notice	U7=aEH
the number	caE;I'
the offer	I9a?Y>
the office	KDSD-_
the old	5La>4b
the one	REDO2^
the online	PU?BCX
the open	bID?@K
the original	>UOSHQ
the other	mJR?,6
the owner	JX6O?T
the pack	FQ=dD6
the paper	]H1TV>
the pass	;aF;CP
the pay	>@VXDQ
the payment	<1eFBV
the period	KO<VFT
the person	M?SKHa
the phone	[TY.4G
the pink	_RA=II
the place	ZOVFI>
the plan	*hPJ:G
the plant	TG>XAA
the playhouse	GVAWU>
the plot	@YD]E:
the police	;ZE;SR
the policy	WIG[K?
the pool	[E=U?J
the porch	=V;SFU
the portal	BY@EFW
the position	CBBJLe
the post	7;]^MS
the premium	SEV<MV
the presence	BAJIKb
the price	>C;Nl3
the promotion	@7DEh=
the property	@Y>VJO
the pta	9GFGaS
the public	PY@OP;
the quarter	ECDaKF
the r	P@AaID
the red	;SGWEZ
the reference	@^GCES
the register	:YDOGS
the registrar	CBLKMb
the remain	lS3=90
the reminder	7D>cCX
the renewal	<TH]D5
the rent	Q8Y0Db
the republic	^CXEH9
the respondent	J?]D>Q
the rest	a>=PEM
the result	==GB@f
the right	Z7X.GW
the road	S^H;B?
the roof	A:OP?a
the router	L?F]@T
the said	XG>FLZ
the salt	B<G;Ua
the same	FPDD@b
the scaffold	;M@BSa
the scheme	PZR0DL
the school	a9<X6N
the season	TE>NOT
the second	f-Y<7C
the secretary	6fDEGN
the sender	^B:C>[
the settlement	aHDIKD
the shed	F^DZG5
the shelter	@FIF[W
the shop	bI7>BK
the sign	<ATNGa
the sim	DdIFA?
the site	JaFEIC
the slip	PZ?O@H
the small	^FIDW:
the spot	K^CRB9
the spring	aN:VO5
the st	bCO5<P
the stair	1E66Dp
the standard	@fHAG@
the start	CC@SI]
the statement	KE=aJE
the sticker	AiD=I9
the stone	UFCZK>
the sum	Z3AVSJ
the summer	NjD=@;
the surgery	?cH@@G
the system	b@BEHM
the table	X?YFBJ
the tax	_?2VIJ
the tenancy	;aHUIE
the tenant	8f;@DT
the term	=nEAK1
the test	bS>9BG
the th	PQ:T?W
the third	T5aQ?G
the three	S]:X85
the ticket	E_UVB5
the till	G5B?Za
the time	N]7:?U
the title	Z@=SFM
the top	N>KHB^
the town	MHF=Q[
the treasurer	W@A_D0
the treasury	ZM>HNW
the truste	O?c;B?
the undersign	D?LKMc
the unit	HPS6OY
the usual	QTV;=P
the validity	EbHML@
the value	L:^BQ?
the van	ZAA@UO
the vehicle	PL@FI]
the very	^A@=CY
the wait	]V9J5G
the wash	ALIF>^
the weekly	?SKWNS
the western	R=?D[S
the whole	NR]a7'
the winter	:JCBS_
the work	Q>68Te
the wrong	@G[WJA
the year	_7N>CW
the yellow	UFA<H[
the ¤	a'Zg9'
the ⏎	e/Y34L
theatre	ETDWY8
theft	=HUAC_
their	LB^4+a
their name	J>HIM_
their own	8[EDHX
theke	Z]>BA8
them !	CR[OF?
them at	C@NMXa
them by	>T_=EO
them for	PT[=Q<
them on	f<=<>P
them over	@aJJKD
them to	JFY@<a
them up	QbD>@;
then	Jo7<>G
then .	N]Q:;D
then and	_G:;LV
then every	?XXC@V
then if	W_D<C;
then it's	@FEX>^
then on	aX>IJ8
then or	^RHEE=
then the	:b?@EX
then to	<eFEAA
then your	ALD_@;
then ¤	BQ<U^9
theory	Z<KFDZ
there	,JfL[K
there by	?TcDDG
there is	<AeLEV
there was	L>]YJ<
there will	=a<?FX
there'll	0ITSM[
there'll be	0ITSM[
there's a	Va>A?L
there's enough	bA@DKF
there's no	Ja^;FF
there's noth	'%:b2n
there's ¤	Ca5SGP
thereafter	cYCEN1
thereafter .	PPMYH>
therefore	cNPI95
these	?]FA2a
they	AbHD3V
they are	N:8O:e
they vanish	?dCAA=
they were	[?J9A[
they will	OaMFJ:
they'll	DYNT4M
they'll be	LVTW<;
they're	dM5/[+
thing	LIRS2W
thing .	?9MSGb
think	4MN*eT
think of	:HDEh;
think we've	?DYJKV
third	[GY=CH
third instalment	c?CDIF
thirty	RaG:QG
thirty days	]XB>F@
this	DS6UeL
this account	eHI;JC
this agreement	AgC8CL
this amount	c>R.GF
this bill	GG<cF7
this book	[CHJ@T
this by	lA:I:;
this card	=d:/QL
this certificate	=CGUCb
this clear	MC@_J@
this copy	9@AT@a
this date	CaIHT>
this deal	A<GDbB
this for	W6;YB]
this form	=PA?Eb
this house	BcG>DD
this is	K<ANNd
this isn't	QC4:Wa
this letter	M6IPLd
this matter	=FIT[O
this month	^@TJG9
this month's	YD9TFJ
this must	dJAKO>
this notice	LP:MBa
this on	:EVYFV
this one	[^RS;%
this page	?^?>LT
this period	6Q_AKQ
this plan	O^E>IM
this plot	9TDZKN
this policy	FaLFKC
this price	75B>m5
this receipt	;?AaVK
this statement	DIa@NS
this sum	f;L>G;
this term	ONW[C5
this text	?PLE]B
this th	8OHFIc
this time	P]R0:N
this to	F=V>D_
this up	]BANW;
this week	CG?>cK
this year	TNTV.B
this ⏎	=CGCJd
thistle	=H@WYT
thoma	GY@TGL
thornaby	RGM@CZ
thornbury	P@RK=Z
those	gOP%-H
those who	a7[@;H
though	_Z?B;9
thousand	/HU]YE
three	a]J.^7
three days	]MW>E<
three month	IE<XaD
three week	]a=76>
three year	,qOI77
threlkeld	AOI[Y;
thrissur	EBECMb
through	8ZBP[G
through .	<aCRMN
through :	O^B<V9
through a	S]HDE:
through february	7a@ULB
through jan	>:Ca<a
through march	>cKE?M
through on	P7UU@N
through the	gCM*TA
through to	>g?FB:
through your	+G[ZTJ
through ⏎	9U8;Va
throw	:;;J[a
throw in	CQIEa=
thrown	@>JHd@
thrown in	@>JHd@
thru	DX(/fK
thru .	G;APQ^
thru feb	;TIB^=
thru ⏎	BaC>AR
thu	M@8EYZ
thur	?*RPDc
thur feb	;@]7AZ
thur jan	C89JEg
thursday	a3Q@GR
thursday .	YaE=M7
thursday december	VB^=BE
thursday february	b7:7=Z
thursday january	K1WUCU
thursday june	BJC?Ka
thursday march	T8SYRD
tick	]CCW1P
ticket .	LR<XDT
ticket :	T@D^@@
ticket are	ZM=8XL
ticket for	?;B[WU
ticket from	CPZDY<
ticket number	AFW?J_
ticket receipt	@CDaIQ
ticket will	WRUQD8
ticket ¤	N;M7aN
ticket ⏎	TAN6L^
tidewater	La;HNK
tidwell	fQZ58%
tidwell fence	[M[?H4
tidwell ⏎	SUXE@<
tidy	Y8ATHU
tie	U?@=A^
tien	7aWN?9
tiene	SLHS<O
tiene que	S8NTBR
tierarztpraxi	VT>SIC
tietjen	MPY@LA
tietjen ⏎	MPY@LA
tijd	8o:3A<
tijd .	@a@>FI
tijd een	CeEDI:
til	7VBAEa
tile	NT35K]
till	AP5Fm>
till .	5>:1]_
till dec	<F>=e?
till december	X@BE[?
till feb	HMBN[@
till february	6VFEd4
till jan	W<BZDH
till march	PXBWR5
till noon	UAJC=Z
till och	;O=V7X
till the	RRT:PF
till we	9=h=I;
till ⏎	EVFVW;
tilleul	CXG<G[
timber	NDPWH@
time	RPHB;Y
time !	XHZ<DD
time .	F?CNMc
time :	J5?AFi
time before	;PEaCZ
time for	a?Z;@7
time in	UMCaC0
time of	X@IKSM
time on	TaGT@1
time so	U^GEJ>
time to	ObM7=E
tin	^U79X<
tip	OS8a:I
tips	7GeFCO
tire	FEaK@=
title	W5<C/o
title .	HFJE@b
title number	D?LIJd
titre	=Z?SAJ
titre de	DdEDF:
titular	9U2c?L
titular :	Ea:XAI
to	JL^<NW
to %	?>BE^U
to :	B[XK<M
to a	VVS-OC
to account	8EVWJU
to add	[<EAGZ
to agree	cF@FLA
to all	;VC6Ne
to am	A?IAAh
to and	U^1AKD
to another	4S:^RN
to answer	C@FFXZ
to any	NaF;CJ
to appear	V=B9VU
to apply	STRM;G
to apr	^BJ=MX
to april	*,-VOn
to arrange	@GCYBW
to arrive	i?7BA=
to attend	BEHIHa
to august	FOC;Ea
to avoid	aK3Ka%
to award	EEcFE?
to be	jNQ.<E
to book	4??>Pk
to borrow	AUD>XH
to bring	CaKKLH
to buy	MDYHW>
to call	4LWSUS
to cancel	K>LQ?a
to carry	KUD>@Y
to certify	BEE>Dg
to change	:S;OAd
to charity	?JKIB_
to check	Z8]19X
to choose	<YBE@a
to claim	2=^Q[K
to close	:T[FJG
to come	G_WM<G
to confirm	3[3K?b
to continue	;bA:Z3
to court	aDH@KX
to cover	@a@WLA
to date	P2CWCY
to days	][@?IL
to debt	bEECHE
to dec	^<@JOL
to december	BUVLW>
to distribute	>JcIKB
to do	<2PeIX
to drive	N^95UJ
to end	DMI9Va
to every	O9N?^Q
to everyone	=bGECK
to extend	?iDFD5
to feb	BPS7]F
to february	+cSZU9
to fill	DFaYJ:
to find	VLGNa9
to finish	<JEbAF
to follow	aE@CFP
to get	VW3:NQ
to give	aKL3RC
to go	V@"GPf
to hand	UQ=aK<
to have	Z]GDQ,
to hear	=KCMLb
to hold	pEC/3>
to holder	P?_FB;
to how	DBHIEa
to inform	?MOEWX
to issue	aFIJKC
to it	dN94CL
to its	Gm9<B5
to jan	EH<bX0
to january	6SZ7aQ
to join	BBJHKc
to july	Z0WU@L
to june	PUG=?X
to keep	Sz;??"
to late	bLDFL@
to leave	6f;Z?7
to live	>MUVV?
to lose	;a=Z@;
to make	dQ5G>C
to march	2U;=cT
to me	p<=?>6
to measure	I@IF]K
to meet	C<AEZa
to member	@>ZEJ_
to midnight	ZTE:X:
to miss	dVDGK9
to month	0dB<?V
to mr	^C17A]
to my	M;CGEa
to november	B^ZED@
to offer	NV8=@a
to on	?@DILc
to other	f=??CF
to our	GNK.]O
to pay	U'?rF:
to pm	L=83Ej
to put	OcT<=8
to r	_M@?IG
to reach	VBZ'OP
to receive	A@i8W-
to relight	GAEJGa
to remain	RaB@HM
to renew	Md2F:L
to repay	j<9RB:
to reply	H9H@Kg
to return	dC8UI=
to ring	:MX^B;
to run	DXHIY<
to say	8_WW9:
to school	VFHC@W
to see	XaCM*H
to sell	?bR>Z0
to send	=@]Y[0
to sender	=CGId?
to september	TEY>PF
to show	?V_CHA
to sign	IOS9@Z
to somebody	]@>EDS
to someone	Y<HXCO
to spend	C>Y>KY
to spread	a<CSF?
to st	UOC?EX
to start	aFD@:X
to stay	Nn=F9%
to stop	DZ3a;I
to take	QLQPa.
to tell	MdW=I:
to tenant	N7_:HU
to that	OFaOK9
to the	gANC@J
to this	57U[C_
to those	aA?HFK
to thursday	D>GKaS
to turn	P>XVEF
to twelve	KaLJIB
to us	ZV?/]>
to use	@aD?EJ
to vacate	@OAcF8
to visa	<EWY?Q
to whoever	AcIIE?
to whom	A@GFLf
to work	:aaPG3
to year	>B>BFf
to you	";~"2:
to your	(6~OAG
to ¤	W=QTNG
to ⏎	DW93S^
tobia	9[UX==
tochter	WOC?Z:
today	KI.R_H
today !	P9C<c@
today .	;K7a2Z
today and	;L;_]5
today ⏎	YD9<[>
together with	9@SWQY
token	K]MZ98
told	<AGm4O
told .	FB@VHY
told us	IBUZ:P
told your	>CCdI@
toll	R6?XTK
tollgate	ShD<G4
tom	ZQ?1@V
tom ⏎	RZF?IM
tomasz	R7UXCD
tomasz ⏎	b>PEGI
tomato	Q=DT[K
tomorrow	U>;@[F
ton	X9:^;B
tonight	U]V8=7
tonn	<RE^DN
too !	RaA;?@
too high	_EDVF>
too little	7JgCM>
too low	:I^WJA
too many	aD=DHX
too much	c27GYV
took	C]KN/T
took out	DeEGG@
tool	7HSYQR
tool library	?MZ@GU
top	T:-LS^
top it	_AE?V?
top of	V>[:HS
top up	PP/X1U
torch	PB?E>b
tot	>O"]VK
tot en	OI>LQU
totaal	NE=[EB
totaal ¤	NE=[EB
total	f-7b2L
total :	A:4k@>
total amount	]A>LKM
total charg	:E;UJb
total deduction	BHbGL?
total due	_=SM<<
total now	TMEUM@
total of	JJCDNa
total paid	B]JWK:
total r	@NMaOF
total rs	]:@IGU
total security	@^HRIA
total tax	GF@?Ja
total to	MEP9I]
total ttc	bB<=BT
total ¤	V%=a3W
total ⏎	M3=_>O
totale	]27OCK
touch	JCSW@R
touch .	AX_DH?
tour ⏎	UFBRT@
tourist	B_XBK:
tournoi	Y:GVBF
tout	G<TEZR
toute	>U@7a6
tow	_[;75G
toward	YASLY*
toward the	e:SG84
towed	_RFC@E
towel	Y9GEKW
tower	OWS@RH
town	GHB@Ne
town council	TK5QDV
town hall	FRE7Ca
town of	U<I??_
town ⏎	D?GUZM
toy	OA=:Da
toyota	CYI?IS
tr	7RJTXY
trad	Ua=:BH
trade	AX0/WX
trade in	O??Da>
trader	[G9>_;
traiga	UY=?BI
trail	@H?ZYC
trailer	ZVCB;T
train	7]RP3S
train on	A8S^=R
train ⏎	VaA=OC
trainieren	@FGaG@
tram	CMAGBa
tramitado	B<Fe?;
tran	TO?CDW
transaction	P79DFd
transcript	C?KLKa
transcript ⏎	C?KLKa
transfer	O"fJY8
transfer .	cFA>EU
transfer :	TL<HLZ
transfer before	OA[9UC
transfer for	<=AVVZ
transfer it	]?WFA;
transfer of	6AGbIX
transfer on	B>i;C:
transfer the	a:E8Y3
transfer this	NEa8A>
transfer to	HB]<[9
transfer ⏎	:GGeK?
transferable	EbGCA>
transferable .	EbGCA>
transferencia	T9<ZD<
translation	V@WDKS
transport	QV<X7D
tranter	CCQLa?
tratamiento	Y@BSG?
tratamiento de	Y@BSG?
travaux	RFD:Aa
travel	/t@HM<
travel .	GdM@K@
travel card	@^CZE6
travel cover	7VD;WS
travel insurance	A_CDS@
travel ⏎	Q^EUH8
tray	GBFECa
tre	V9UOF9
tre parti	P;VUG;
treasurer	e6Ga,3
treasurer ⏎	UJ=^I;
treasury	SCR?KT
treat	HT4(aP
treatment	C[.IPU
treatment ¤	NHBSV;
tree	K58EY]
trelawny	?XKQMW
trench	AfHIL=
treppenhau	aIBFCH
tres	KX?OU>
trevanion	LIZ:ET
trevor	?CcCFH
trial	SV3&QS
tribunal	N<_E?H
tried	dP@6>J
tried to	^UC9?M
trim	jD;:@E
trimestre	V-Ad4?
trimestre ⏎	bIEBIG
trip	Qh;3%R
trip date	;bELK<
trip to	bV==F@
trip ⏎	LK?7>a
trish	>YWB@Q
troi	SQY0<I
troi fois	^>U6@;
truck	[N6/aA
truck ⏎	TaEAZ:
trust	WdM:B?
trust ⏎	Ma5>>T
truste	WFa0=G
truste of	?C[GJU
try	NC@9l0
try again	_9OM<K
try the	?>JKdC
trägt	=;?>Ch
trésor	k<=9DA
trésor public	k<=9DA
tsv	CORW<M
ttc	e=9A@Q
ttc :	dB@GI@
tu	Lb,?GM
tua	?3E[DY
tuck	YP@A[>
tucson	ZCX9GE
tue	Q8<W@X
tue jan	<EEaJO
tues	j664:T
tuesday	T3K"X]
tuesday .	SS<DBW
tuesday february	<<aACV
tuesday from	a?@D9Q
tuesday january	;?BECc
tuition	h;MQ61
tuition fee	@B]TGM
tuition is	[GRHI@
tuition ¤	]DS8J@
tuition ⏎	W=6aF;
tun	88[aGS
tun .	29a]HW
tunde	RS[@M>
tuned	UC>YCD
tuo	=aETD9
tuo abbonamento	=aETD9
turkey	7NXL[;
turn	UAMT>N
turn away	LG?AD^
turn into	[M>?QB
turn off	W68b7N
turn on	P9[:?[
turn up	73aZPW
tussen	=49>^b
tv	OA2@aY
tv licens	a8H8Ea
tva	W@=KEX
twee	]LN5?G
twee delen	W@R@FC
twelfth	SS4[>I
twelfth night	[FBVA;
twelve	A^O4QG
twelve bottl	CCJGaE
twelve month	MaM79L
twelve week	QdG<>;
twenty	E^BT?J
twenty year	DeMGN>
twice	8CJk<D
twice .	:?GaLU
twin	a>?<AX
twist	?U?>UV
two	Hf;JMF
two .	Q9NCTY
two days	N/JRYS
two direct	<IYB]<
two flue	Z:BWC<
two halv	[S<;@T
two hour	?HCFAa
two minut	Y[JGC5
two month	EV@WZ2
two more	@aUCG>
two night	I;YO:W
two part	G?[XD?
two payment	THRXC:
two seat	=aZMH>
two week	RFMZE=
two wheeler	YPBWF>
two year	.s/"KL
two ¤	U8=USB
tx	Q[R6FW
tx ⏎	CWH;Ma
txt	V[>>Z>
tyne	PR];IM
type	:w8'F4
type :	:aD:UC
typed	D=JIHc
tyre	OJ3NXM
u	YJNL7N
u een	FcD@I:
u hebt	XIA;IZ
u heeft	OEW[:+
u het	]?D6GY
u hoeft	41YPF^
u krijgt	13m59P
u niet	5Z;WBN
u ontvangt	;=aZCA
u s	Z;87Od
u ¤	]:95?a
uhr	M0."Ey
uhr .	V4M9Aa
uhr statt	>GKILa
uhr ⏎	O6=<Xa
uitbetaald	6?iBE@
uiterlijk	k?P#1H
uiterlijk december	_[?@B;
uiterlijk februari	a>O=C?
uiterlijk januari	T@^9C@
uiterste	EB=bAE
uiterste betaaldatum	EB=bAE
uk	>VIQZC
um	cOA91R
um :	WK>@FT
um ausgleich	bFEFJA
um uhr	OFP6?_
um überweisung	bG?>HF
umhlanzi	<>H]EX
umhlanzi health	<>H]EX
un	;[V7YI
un an	?TA=F[
un saludo	5UUVDH
una	AiT3N(
unable	BdHDMC
unable to	BdHDMC
unclaim	QBB=]R
uncle	8K[KSR
und	NVH>VH
und .	H=?B]R
und der	YXAFK?
und gemeindesteuern	YBUBD=
under clause	ZFQAJ?
under s	VUAWF=
under the	TJJX4F
under your	IDa@ID
undersign	D?LKMc
understand	^;KVBI
une	KA5<Tb
union of	@@^YD@
union ⏎	R6>SVT
unique	>AAFJf
unit	aV6QAE
unit :	a9BOHM
unit b	aVC?C:
unit c	QLB^=>
unit stat	L_NMM@
unit strait	E[A?IX
unit ¤	Q=TP=W
unit ⏎	W^CPA=
universal	?GXVMK
university	a?@+=c
university of	bOB5AQ
university ⏎	D?CHLe
universität	^BT;BB
unles	d~5";"
unles it	]XE:KA
unles the	]LX3>9
unles we	XPT?L@
unles you	/~4"L:
unles you'd	bN=EG?
unlimit	>bB_?7
unlock	PI4MWT
unpaid	p+(KR1
unpaid .	a;ERBM
unpaid after	aDHBED
unpaid on	fCF<GA
unregister	UWFSJ=
uns	JKGP)]
uns angekommen	M:XXEB
uns eingegangen	LE:eG6
uns kein	gA@>E?
unser	OG2aV=
unsere	49E[aN
unserer	8X;9=[
unsubscribe	A>EDe<
unten	dB:>HT
unter	F8[;E^
unterricht	WE@BEW
until	6l%CfI
until :	5b<C?O
until april	5N=MIa
until august	AOZ9FS
until dec	@OF>ZR
until december	MW>RHN
until feb	MYXEF?
until february	Bi=%e'
until it	PM;WLU
until jan	]?VVC3
until january	TV"XNG
until june	JR:3^K
until march	8h%?TO
until may	5W<K<a
until november	3UU7SW
until september	=WC?CX
until the	PD-WXQ
until then	J*MaAe
until we've	i?;<P9
until you	7[X5CT
until you've	YZHGI?
until ⏎	6^HSf"
unus	3k^-6.
unverändert	J<T<D]
up	IZ:XQH
up !	B[J?=U
up .	A2ElNL
up :	H:WUFV
up a	Z@XBAO
up after	B@FBV^
up again	MaG><K
up and	Sa?3Z7
up before	^9N8]3
up by	aRE;X=
up for	G:7IRj
up from	2QX]9A
up front	[@RIZ)
up in	NJaQ;6
up is	:PEFFa
up on	IpEEO0
up the	;@.l4V
up to	Al7KS@
up until	>DWQC[
up with	d9>9ON
up your	XMP6=Z
up ¤	a><TG6
up ⏎	^N?0FW
updat	1IJUAc
updat our	E;G>Kg
update	K=V%Z]
update your	X8:5d9
update ⏎	?@Y=>c
upgrade	XV:3]4
upi	@VKd<;
upkeep	dD?EGD
upload	IH8<Sa
upload your	>B@EHh
upon	b723Gc
upon the	aFGGLE
upper	O@;ZBX
upright	@S7X=Z
ups	MTRTL<
upto	YQ4JX@
us !	7NTVPR
us .	SQVLQ=
us :	I>MHMb
us a	PWK59V
us about	P<DVCY
us again	SaFFK;
us and	CRZ;YG
us any	D@AaGO
us before	^M68MS
us by	gQ>4&Y
us for	1tM14=
us have	s6I8<,
us if	9]N:QO
us in	=GEYAc
us is	<F]KMX
us know	0^WN6R
us no	I?FJIb
us noth	>GGaYD
us on	LQUN-J
us or	T_KGH=
us so	MX8]D>
us that	Q3@eAL
us the	aJ/HUI
us until	LdCBD=
us what	DT@JJ[
us will	@^BUL?
us within	cJHEK@
us you	39VTLa
us your	O<G>XZ
us ¤	a9SJB7
us ⏎	3BW;[[
usa	>a?GEM
usage	eWB6GD
usd	=E7Sk3
use	Eb"8Cd
use .	=J=XJ[
use by	:L>WXO
use it	0f03HZ
use the	i15@4c
use them	=gEA?:
use ⏎	[Y??CG
used	AiZF.?
used .	=[d;HA
used by	9_aBD<
used up	XU5Q?K
used ¤	>FQ[EG
user	C5=]U=
using	N=?V9_
using the	W[J@HD
usted	<RW8FZ
usual	NH[1:d
usual .	K9X5@c
usually	B:CFYb
utr	OOR@MV
utr ⏎	OOR@MV
utrecht	EZ>:LY
utrecht ⏎	<^G?NY
uur	*LA(Th
uur .	BQA@Aa
uw	@WXOK9
uw abonnement	@OA]F>
uw nieuwe	NO<RCV
uw opzegg	A6@_FV
uw reken	G;_RA;
uw verzeker	CPC<I]
v	<RKMUN
v .	EYURN5
v ⏎	CT<>]=
va	=MK?D]
vacate	@OAcF8
vaccination	=C?8<m
vaccine	Y4D;Ad
vaisselle	?E>Ya:
val	7@FSRa
valable	4[4.aK
valable du	?a?=[H
valable jusqu'au	?M?7[T
vale	GN=ZX>
valentine	RBEG]@
valentine's	I@@Cc;
valid	"l53k9
valid after	9eD8L:
valid for	7V@@TX
valid from	=R@TNQ
valid thru	BaGDS;
valid till	IW5RGN
valid to	0UPBCP
valid until	9gI5a'
valid up	IdNLM<
valid without	CDMLJa
validity	AgEDJ@
valle	Z@9RG?
valle ⏎	Z@9RG?
vallé	@WTCJQ
vallé ⏎	@WTCJQ
valt	KQ?SIQ
valu	=EaCRH
valuation	O5KLNX
value	;KS"[]
value of	M?a=WB
value rs	@SQGJS
value ¤	YC37:a
value ⏎	RF?BJX
van	MP@YT?
van de	R0OM=[
van der	O[E?HO
van je	Da9a:8
van ons	;7O<Ad
van rensburg	LRTTJ@
van uw	WQ3]:7
van will	>WZDU>
van wyk	WAQ]I?
van ¤	X?SXK"
vanaf	?4VCJc
vane	@aFFER
vanish	Ag?==6
vanterpool	@^XBJA
vanterpool ⏎	@^XBJA
vanzelf	9X=S@Q
varga	:HEAKd
variable	6iBBT8
variable rate	>hDD@>
varifocal	J=Z[=8
varifocal are	MB[TB<
vasseur	XD@VD<
vat	t39BOD
vat %	aGIWJ<
vat .	CILZX<
vat at	PKK=H]
vat return	HF8KG_
vat ¤	qB4CA4
vat ⏎	k7S5U6
vault	>aXIMD
vaut	XAIBa@
vecino	aK=9>Q
vecino :	XPA<DS
veel	:XVWF4
veg	T7:[PM
vehicl	C];.9a
vehicl ⏎	HVB<EV
vehicle	Fl;P?:
vehicle :	UY9>AS
vehicle is	SQ=GJV
vehicle no	GaLINB
vehicle register	FaOMOE
vehicle registration	OYESB?
vehicle tax	JPB_J;
vehicle ⏎	<ONVFW
vence	aV@9A9
vence el	bKB<D>
vencimiento	^a5??3
vencimiento :	b]92E9
vendor	EFa@W?
vendredi	N=@W=W
venir	Z5C;@a
vente	QMB@WQ
venue	CGIBIb
verbrauch	]=T7G;
vereinsheim	^>QL;;
verfahren	FE?aIB
verfällt	9f6;M5
verhoeven	PD[@GB
verification	<B@CLh
verify	@O?AaW
verkauf	D?ZDYA
verlengd	CaCQF8
verlengd .	GbEBF:
verlengen	:g=6EG
verliert	FbGAM=
verliert am	FbGAM=
verlängern	6e<7@N
verlängert	0_3K:U
verlängert sich	<k@2C?
verlängerung	?iB>F6
verlängerung bitte	BaJII?
vermeld	dD>?EF
vermeld van	dD>?EF
vermieter	DaO6EM
vers	N8QW:R
vers le	A;TZ?U
versare	k=74F@
versement	M9bG95
verser	h9<<DA
versichert	7e:2>T
versichert .	:^=8AX
versicherung ag	OYO4HO
versicherungsnummer	U@Y;F>
versicherungsschutz	W^CAK?
version	9P=T;[
versé	C6j.9M
versé le	K=h5@2
versée	=@g>@C
vertrag	*[-f::
vertrag zum	AaAQK=
vertragsende	;WUX?5
vertragsende :	>OWZA:
vervaldatum	?==bGW
verwarnung mit	gECCH6
verwarnungsgeld	[:6[>D
verwarnungsgeld ⏎	eGDEI9
verwerkt	>9VWGX
verwerkt .	A;XQIY
very good	@aAZCD
very latest	cKDFEC
very patient	O?VJL[
very sorry	<]RTFG
verzeker	CPC<I]
verzekeringen	;f>?B<
vessel	J^@Q?C
vessel :	F[DZF=
veterinary	JR4hB*
veterinary clinic	GIHaM@
vets	Z1-U;W
vets ⏎	W<:TAO
veuillez	VIZ:BK
vi	F56f=L
via	_N@U0/
viajar	@dC@G?
vicarage	T@FGG]
victoria	JTC@]C
video	D:??ZZ
viel	<>bVF;
viel entrichtet	CKaHLK
viele	?aGHGH
vielen	G=>_DS
vielen dank	JDC_F>
vier	AO=<aG
viern	aMBD@?
viern de	aMBD@?
view	=H.]XR
vigor	:YEaD6
vijay	?XDOa>
village	R1>3Gd
village hall	U>C;=Z
vin	0]<*9k
vin :	<aF8IT
violation	Z@>XD8
violation ⏎	fIG:KB
virement	51s>1,
virement .	aHS@CA
visa	>OJb6O
visa ending	@IFPH^
visa has	RWXBK:
visa on	UC=ZE>
visa ¤	6G[FBa
visa ⏎	ZM8[>3
visit	Bd=M7R
visit .	9SDZHW
visit jan	XGAVJ;
visit of	W@NJFT
visit on	MDBcE:
visit ⏎	HaU66?
visita	S7?VBW
visitor	KbA3:M
visser	>XGNLU
vito	QB=^FE
vivienda	MVYAF=
voaz	bDB;EQ
vodalink	@_FWE@
void	+b?Y_'
void after	0hI7P6
void ⏎	>IGbLD
volgende	88K8Qb
volkskasse	=XR?HW
vollständig	A?AaIW
volunteer	LHDE@a
volunteer ⏎	BDHIBb
vom	=7EaRV
vom .	?4I]ZU
vom bis	;W0CZR
vom ⏎	M/I_*T
von	B0P^_H
von bis	U<P>OQ
von eur	M6Q+aJ
von euro	R7GT]0
von ihrem	[>.a>4
von selbst	<M;6Ua
von ¤	T&aRK#
von ⏎	<GZ?La
voor	DT@LUQ
voor de	IX>RCP
voor het	a<=SE:
vor .	LN>SEU
vor ablauf	@SBBJZ
voraussichtlich	4Tb5<S
voraussichtlich am	;D_@FV
vorauszahlungen	e1FK80
vorauszahlungen ¤	S;QT?7
vorbei	9SXAJW
vorgemerkt	>TFGHZ
vorher	ZJW8?E
vorliegt	MZFUJ?
vos	ND[4HW
vote	W5=V7X
vote by	@EKKK_
vote on	VFBZ??
voted	F=^R=L
votre	+Q[_U=
votre abonnement	<h=D=8
votre carte	7cUO1+
votre charge	^a>6H;
votre chèque	UDSRC<
votre coli	@@B?]X
votre compte	78Jf<U
votre contrat	WR/R<L
votre cotisation	^@9UBD
votre demande	A=AbFT
votre facture	<ET]JC
votre fils	FU[BJ>
votre lave	ANC>_?
voucher	:jSFH%
voucher .	XDFTS@
voucher a	=FaVIF
voucher are	eW<8D?
voucher for	AQaBAD
voucher no	:_?A8T
voucher ¤	7b@_@:
voucher ⏎	Q[TK<5
vous	>aXKHC
vous appartient	UaDEI<
vous avec	D[E>FQ
vous avez	IJ=[@S
vous disposez	bFFCJD
vous le	SWM>D=
vous n'avez	K13f@T
vous ne	<eCTF6
vous pouvez	YTB;BQ
vous recevrez	DEb>E@
vous sera	N9O_S6
vous seront	?@^ADT
vous êtes	<Y@JaB
voyage	QN=A=]
vroom	_NB?KL
vroom anneli	WNXPH6
vroom ⏎	]Q4-5X
válida	9><Y_=
vóór	Ab47SP
vóór december	6d4U1U
vóór februari	86:7eV
vóór maart	cGF=LH
w	U_?@O:
w .	ZWO@DD
w ⏎	_;Q7GO
wage	37r<.X
wage on	NAh6A2
wage ¤	DDT@K^
waggington	_9H>WK
wait	URT;QB
wait .	@LJXVK
wait for	SMa-6M
wait list	a[<L87
waiv	L6O]:F
wake	RNBaF@
wale	@ZI>YI
walk	;NLcX<
walk in	7<@bWK
walk ⏎	<ZBVGO
wall	MU9UQD
wall .	V:?[B>
wallet	K>KLd>
walt	G@A^DV
wangenfeld	QLF@JX
wangenfeld ⏎	QLF@JX
wanjiru	T[FGJ?
want	aT"RM;
want a	IHBB>d
want by	iG<@><
want it	aO=TB7
want its	dCF@K@
want paying	aKFJBH
want the	XZ98PN
want them	TT@@>S
want to	5X6ba5
war	64Pe<U
ward	.MYG7a
ward ⏎	<U:9@e
warden	KfD;DB
warehouse	BBb&aF
warehouse jan	=B[<B]
warm	JZ8TAL
warmth	DIaFKB
warrant	aU:IM7
warranty	;c5]A<
warranty :	O>GWDR
wartet	BT@Da>
was	:;Xo>M
was .	V?GAJa
was a	]4OZ6A
was approv	DMe7DF
was bought	:YF=AU
was cancell	OBa3GY
was deduct	<>bQJE
was due	A.Mo@6
was for	;iBJ?:
was grant	TcR;A4
was issu	W^;=AE
was not	_[FCM6
was on	6>P[Ea
was paid	X9+T<a
was payable	MD<ZNZ
was taken	IV>Ra8
was to	=?FfLH
was too	<BR_K9
was work	]HJPE<
was ¤	K&O@_S
wash	6R7FMa
wash machine	6RDRCY
wasn't	mSA4A1
wasser	a7J78U
waste	HO/g=C
waste co	WAEWL@
watch	)ULdFF
water	i#3Y(U
water .	^:?X?7
water kl	bNL?NC
water on	<@JGId
water refuse	CFHbLB
water will	A@H@De
water ¤	[O<VB>
waterschap	UBLT><
wattle	MG8PBa
wave	I^JKP>
way	NLbO??
way !	C?9dV>
way .	JaD[;;
way and	@Bf;EK
way ⏎	I8X9SW
ways	cQ=AAI
we accept	CBPaFA
we agre	mV23F3
we all	EcEGJ@
we are	J]R0JP
we ask	wE5-D.
we bill	VHFZK@
we can	b.=*Z[
we can't	Fw7)/E
we cannot	SWN4V3
we charge	^OK?EC
we check	@VF@Fa
we collect	?9WVa3
we confirm	4=;lFH
we could	BJK6aN
we couldn't	cS@7E<
we count	^SBGE?
we do	Ia8J;R
we don't	5s3P5C
we expect	b?CFIQ
we gave	@gHGJ:
we get	X9?YW5
we give	Z=>;>_
we got	0RcVCB
we had	XG<[G@
we have	M;LlE=
we haven't	a[80Z-
we hear	7VWE[8
we hereby	A:JDMh
we hold	REU,:^
we hope	?RRR=X
we inspect	:RHHM[
we keep	aSD>AM
we know	VK<;WV
we like	a:FBBU
we look	a:G6A_
we may	V^A>[2
we miss	P>?@YX
we must	oBI6>.
we need	gO:"GU
we never	^IN2;U
we notic	EOOYM?
we only	>BPDS[
we owe	3Gl3GM
we paid	gA4<EQ
we pay	9>n5:<
we receiv	>7HbFX
we said	POYQE8
we say	aHEEKC
we shall	WUMV>.
we should	NH98VZ
we start	FVVP:L
we still	EAA;Hi
we take	i>81@Z
we tried	aRA8@M
we were	IJVa@>
we will	0=aeEM
we wish	[6TR;O
we won't	ET*h6=
we would	EX?ARW
we write	<]>GBV
we wrote	]OCSD<
we'd	^T:DNG
we'd be	^=?@X9
we'd hate	Qh?7>7
we'd like	KG=?Lc
we'd love	R?[HP9
we'd need	aC<A=Q
we'd rather	VOGEX>
we'll	>)Z^Ja
we'll add	[>AG^;
we'll be	6><a?a
we'll charge	,G3q<L
we'll collect	EW7a?L
we'll give	F5>OdG
we'll have	_<O5<X
we'll keep	c85^A2
we'll look	VDM>HW
we'll move	CEFBAc
we'll pay	*Po/RI
we'll post	K<B]@V
we'll put	WYRCD=
we'll renew	=IDVHU
we'll ring	>A>VZT
we'll send	I/^FRR
we'll set	L<A<Je
we'll stop	CR>Ya8
we'll take	BZ/_ME
we'll try	Z;QR=L
we're	K5OSAa
we're chang	:7=:=o
we're clos	?aYW>4
we're in	@D@E^V
we're sad	@HCdG=
we're sorry	IIbQD7
we're work	?=CCaY
we've	N@ChMC
we've been	Vk<;<5
we've cancell	?8?eIR
we've given	UJAC^<
we've got	T7OVBP
we've had	LJU9PW
we've heard	VUE?UB
we've look	9Da;YJ
we've not	][DCG<
we've put	?V5aQG
we've stopp	TZD2G]
we've told	>EBbKC
wear	U39A2h
wear short	@BKIEa
weather	LO7^>N
weather permitt	DG@bEB
web	>ICZaC
webb	XaCBK@
website	Vf>.6I
website .	ZNE9AU
website and	FaJEGH
wed	I6,V;k
wed feb	Q>C=?b
wedd	ZTNIM5
wedd on	VAAZJ?
wednesday	O8A*Ml
wednesday february	9BKJHe
wednesday january	S>BEN_
weds	[DQ<@R
week .	;MgOAD
week :	S=XHUJ
week ahead	[I;U=J
week and	Eh4P>I
week at	WTNES8
week before	h;3R7>
week for	W@@Fa>
week from	Y]NDC8
week in	C>DH[Z
week is	HfEDF:
week left	EcHBE@
week of	?YKXFK
week only	B>GFbB
week so	JTX9BT
week start	L8I<?d
week to	PY>VP9
week ¤	JZ;ZD7
week ⏎	KM_F:I
weekday	;??XXY
weekend	J?-HcN
weekend .	TA?XLL
weekly	IBhDBI
weekly rate	TKZEL@
wegen der	JZYCE5
wei jie	YCC>IX
weigh	=?aJ=_
weiter	BZBM8U
weitere	<TEcA5
weiß	RW@8KS
weken	:^A@BS
welcome to	:UY>BU
weld	[NY>F8
weld llc	_NTDI5
well	<7eJQU
well .	I:W7:c
well done	=?eQ:F
well soon	R<FaI:
welli	H<>T<c
wenn	dZ51@.
wenn sie	RbAAE6
went	D7BW6d
went out	E=UaIO
went through	?[A_F?
went to	@9?MEf
wer	i693CQ
werden	L2IKG_
werden .	LI@XUK
werden sie	XB9?@a
were	Q0Pd&R
were out	SGM[G=
were so	>CW]J<
werkstatt	JUJ6>X
weserland	FIT:F[
weserland ⏎	G;U;Ha
west	V8PQCT
west ⏎	Q?VDGX
western	R0NFZR
wet	KKBU@T
weten	::<A@i
wharf	OI9VWI
wharfside	>O?REV
what	8OM_3[
what is	LaNKOB
what it	BR@_F6
what the	SW?BDS
what we	Q;4RC]
what you	?EAU:i
what you'll	<QcFIC
what's	VS3?IR
whatever	@b6N8O
whatever is	:fG@EF
whatever you	=XHGKX
wheel	[E?RQ;
wheeler	YPBWF>
when	]DI,VX
when :	@?TXGa
when i	n:6=E9
when it	@U89WY
when it's	>?FS]T
when the	XZ+=QO
when we	iM<=?8
when you	a81"Zf
when your	XN?VLJ
whenever	8@Q0^_
whenever you	<A87_^
where the	P_;CHF
where they	=EDUCZ
where to	?XaFH>
whether	86L8<q
which	kICJG;
which a	aHDEMF
which by	@YaHI;
which is	_@;V>J
which leav	aSDGI=
which mean	aY7C?H
which the	bU=>F?
which we	JM@_GJ
which will	77G=^[
which would	<EGaJU
which you	>ICDU^
whichever	8HD[YK
while	Bk,0[A
while it's	CbKIFA
while the	QXHB?R
while we	K;@6=i
while you	Fa<<]3
whisker	AdJBR;
whitby	QV:OGT
whitby ⏎	UV<PIG
whitcombe	aMEAIB
white	@a4I/c
white ⏎	=_CWHC
whitlock	@Q:[GU
whitlock ⏎	?OFaJG
who	NFI3]X
who has	a=EABW
who haven't	aEERJ@
who is	@bF>IG
whoever	<_HGBN
whole	GF_XR6
whole life	K=GFMa
whole of	GaHUM9
whole sum	bK@CIE
whole ¤	UA_9HA
whom	89C=Fp
whom it	A@GFLf
whose	sE;2>1
why	6?>_ZS
why :	?EEaJW
wi	aMDGKN
wie	D:Q^TH
wie gewohnt	CFWaJ@
wie gewünscht	DODaK>
wie immer	L=T[C8
wieder	IJP8>]
wife	BG>aQR
wife ⏎	=?H[B^
wij	O-E^MI
will	4Ji^:N
will .	_N@9JM
will accept	dFE@IF
will adjust	B?BMEc
will be	;DYYAZ
will bring	M8e6=H
will call	H8NC@e
will collect	IB5fII
will come	-MTMVO
will drop	P9TWDW
will expire	<D?CAf
will follow	9C6hBP
will get	?EfDD=
will hand	<EeAD>
will have	LaT,4F
will keep	]W>PK<
will leave	5R9[HT
will need	DdIXI5
will no	WgA5?<
will not	XY5V7B
will pay	;NfS8D
will reach	<3eVDI
will receive	?=:ZGc
will renew	I5AaFY
will ring	QPA>AZ
will see	AVa;C@
will send	5>eHFS
will show	@7iMA3
will simply	DFKaL?
will start	<7aX^7
will still	DaF?FM
will stop	5l8LBA
will take	VN9NCS
will then	SZ<SG;
will therefore	BaDPJA
will transfer	:?aEYA
will you	O6NDVY
will ⏎	U=_>GC
willen	9;A<Dh
willow	<_9PPP
wilma	=YG@DW
wilt	C_<;>T
wilt u	?a==?T
win	A=[9aA
wind	HUW6VD
wind up	CaCCW?
window	a0"aRF
window done	RF;[@=
windscreen	CeK6I@
wine	5ON9f6
wing	?LU<YS
winifr	;W][A8
winn	UG;C]@
winner	49R<dR
winston	:Y<YCM
winter	>4@QiP
winter .	@JDCWZ
winter berth	O?CZGD
winter storage	^SKB?B
wiped	,^1ZDW
wiped on	<]=4KZ
wir	IHJW8V
wir am	GL_3AP
wir bestätigen	:L9g@5
wir bitten	m4+RA3
wir den	CZ8_A7
wir ihn	VIC?HZ
wir ihnen	.Pa5UV
wir ihren	WN;7Z@
wir wie	>OI_KC
wir ziehen	NG8aH@
wir überweisen	+=s3D?
wird	*HcUHW
wird am	.R>_<a
wird bis	6GaCAY
wird der	VT@?ER
wird ihnen	:=j9B>
wird nicht	;Y<RFQ
wird wie	C>XMFX
wireles	JO@ZSE
wirrabeen st	LYGVI?
wish	ILVT1O
wish .	L@GaL@
wish to	Me@MB@
wish you	_48L9Z
wish ⏎	7EZKGa
wit	ISS-<W
wit ⏎	ISS-<W
with a	IRHQb8
with any	D=IEb@
with best	;>aRJV
with children	DQF=HZ
with code	EFEGa=
with days	K:KHJb
with dr	L<P;Eb
with effect	;OUTER
with fine	cGMEMA
with him	OF@BZQ
with interest	P>aFLA
with it	Tu-.4%
with kind	ZE?YIB
with me	dI:=>N
with no	DaQ=S7
with one	A=EIZY
with our	1YK7f?
with payment	a>@S?=
with photo	ZVZBI8
with thank	67-y8'
with the	<NTP4_
with their	@EJIHa
with them	]>F?Da
with this	@A5QeB
with us	S_:AFK
with you	7R[JIN
with your	?=dMTP
with ¤	^B[:>9
withdraw	G[4AUW
withdraw the	YOG=NW
withdrawal	;AL9Th
withdrawal ⏎	=B>XG]
withdrawn	:/EvM#
withdrawn .	@C=lE;
withdrawn and	?IEaGE
withdrawn on	YA:YD>
withdrawn ⏎	<ICbGC
withheld	Y:=5Ga
withhold	<FFAMc
within	G7c=Ia
within a	I>XKAV
within days	UK@<-e
within hour	FHcCM:
within ten	@MaELD
within the	ENV<_8
within two	?=OQBa
without	jo+%99
without a	Nf;9>H
without any	L@VBIb
without fine	eBLAK>
without further	fJB;J=
without insurance	?cHDLA
without it	En94<F
without one	>iKCE:
without the	RQFFY<
witnes	BBKKJb
witness	?ZJIKU
wochen	QY1MX9
wohnung	YQNC8K
wohnung .	K>CEE_
women	R@IFIW
women ⏎	R@IFIW
women's	a@BBHQ
won	*7j5a1
won !	;IeCCA
won't	BZ;d6L
won't be	JM:hDB
won't have	SCG?M_
won't open	?bIDHL
won't pay	T^@B>F
won't renew	aKH;IQ
won't take	;H?^EU
won't work	8c>=CR
wood	MK;7=b
wood ⏎	LEI@Da
wooden	RB>?TV
woohoo	XBVP?:
word	D6R0<k
wordt	M[L#2T
wordt niet	F]C<EN
wordt op	[2O>@U
work	6U]C?Y
work .	:MQN.a
work after	@QDaE<
work days	?QcV;<
work for	Ya<<F9
work in	9PTC_F
work is	VR:XDP
work on	ID]6N[
work out	]6W@@A
work permit	GcLMM;
work with	>W<NGU
work ¤	QL@WMI
work ⏎	K]NGR>
worker	9VPYT@
worker :	BYX>GK
worker branch	;A<aGY
worker ⏎	DOTaA:
workshop	MP@X;V
worry	A:9OOh
worth	8XQ1eC
worth a	FYIGW<
worth ¤	.VV;aL
would	fR5DDM
would be	_Z651L
would cost	Y>>JJa
would go	CeEF?@
would have	879fEW
would suit	cHEBKC
would you	aLS<A7
wrap up	=SF?UV
wren	=QVQDV
wrist	NZT8DJ
writ	-aMQ1P
writ by	6aDAEZ
writ to	AP9ZEQ
write	SFLD4]
write again	I>KKMd
write to	MXF;7Y
written	Ea8c?9
written notice	8^LKMV
written off	IECeK5
written on	SXCWH?
wrong	CE^[O;
wrote	RF@_C:
wunsch	9=;WLa
wurde	B"IdXP
wurde am	B6NZ?a
wurde die	]DM@CC
wurden	U?X<EB
wyk	WAQ]I?
wäre	U:AbK=
x	VGDY8H
x cm	@BGEYZ
x l	CFK@Ma
x ¤	dKLI24
x ⏎	MM>e@1
ximena	^>:8G_
xmas	WG:WDD
xx	L<SZOF
xxx	F<UMF]
xxxx	ZLMQA<
y	C>KHEi
y .	8BQZFV
y el	OJS6@Y
y la	_7:9Aa
y'all	ZDXG?=
ya	MP)a1M
ya está	V@<WK?
yann	_=E:I[
yard	^AGR0N
yd	kGC;>>
yd kvp	aRIBHA
year	Do1B:Z
year !	ZTIG=M
year .	3aEOER
year :	L=TSOV
year and	RgI+GA
year are	KVG@BW
year as	BbLGLB
year at	:aFFa7
year end	R<UWH:
year ending	GR5/Ae
year ends	?DD<Fc
year from	X]G@I@
year guarantee	>UCX:P
year have	EbIFGA
year in	Z^A=D;
year is	YSD?BS
year of	MJMa8L
year old	<eS?R3
year on	AF[^G>
year or	@]]MN;
year protection	APIGZ@
year runs	C<GZ<_
year so	<_A>HX
year thank	MEFADa
year the	bGMBH;
year to	7[H78a
year warranty	CKGaS>
year we	:eALDI
year which	FcLMJ;
year with	?;@a=X
year ¤	IX5c;)
year ⏎	OT5DTR
year's	dV+3*R
year's day	N]GIK@
year's price	^SHE?=
yearly	OPS<5Z
yellow	UV66<Y
yellow fever	V?KLLa
yes	CP9+gL
yes by	A?HK]R
yet	iW-.QC
yet .	^a;5@J
yo	iF>;:E
yoga	BZFB[<
york	PBG?Ha
you	3Nf]IC
you .	FP[QM=
you :	=Qh/8J
you ?	M^S+T+
you accept	:=^F[N
you all	@C[K?[
you and	[7I]MJ
you another	AgEAB9
you are	8:SRSd
you as	BPKS^@
you ask	>ETERY
you asked	S;PJ4a
you at	*<aII^
you back	@EX@b9
you before	PGZUJ=
you book	.G=PiE
you both	c?BGCP
you bought	2ZKS6S
you by	23u5IW
you can	<R<O-o
you can't	7Y53_O
you change	@BHaKO
you choose	DYGIV@
you chose	X>TO:N
you could	?V:8aJ
you cr	VOA<NV
you didn't	]CQBK?
you disagree	Q=M@@a
you do	VCIW,O
you don't	GH]S9N
you down	QU@S=K
you drop	eBFHG:
you earn	Y>R;EV
you fancy	7RUCAZ
you fetch	VEB@HY
you fly	KU6W6S
you for	:;Oq<H
you from	MQ>Y?6
you gave	1IX_2M
you get	R/i2=K
you give	@RIB[N
you go	6SS]=G
you got	>R?Q=a
you had	L=AJPb
you have	aO:FLO
you haven't	Qb835Q
you hold	?NT_@I
you if	RbGJM<
you join	6<E^S[
you keep	NaB<G;
you know	OUM+FZ
you last	?B^EIU
you leave	K??6?f
you left	WSU=B@
you let	eJLGA8
you like	LC-B]Y
you may	1fCJRT
you miss	cDL9OA
you moved	Ega6B-
you mr	BI>hI8
you must	Ql@+V8
you need	Aa@R4Q
you needn't	"&Za;a
you no	?_DXG7
you now	C=8dDR
you of	K=YOKT
you off	==UdA@
you on	6DvE6I
you order	EI6:dN
you overpaid	>JYYID
you owe	j3"bG2
you owed	ZM?XL?
you paid	+?_o=6
you pay	:UBa*]
you pick	e<M@@D
you put	aEW>DC
you r	7Da[I<
you return	MZDTA?
you ring	[I?B^2
you said	jI4O3.
you say	:VS<ZJ
you see	WGEXD:
you sell	@MEYFV
you send	GZB8]=
you settl	<EX]JH
you should	XIQ.TG
you sign	UZ(A^9
you so	ZL?SEB
you sort	aFHDJH
you start	9]bIC3
you stay	MZBW@F
you still	Xg6G9:
you take	WQC@OM
you tell	.Wa3BW
you that	GPU9TR
you the	B>fKGJ
you then	>@a@a=
you think	FKM5<c
you this	8YKS[?
you through	2_S6_,
you to	N[5]:L
you took	.fBW9R
you transfer	iE<@BD
you travel	[VFBF=
you turn	??Ac>R
you two	XaCB>6
you until	aLTP:.
you up	XaB7T4
you use	NXF;?T
you used	U7fAE7
you very	XFC[D=
you wait	4][:Y5
you want	WO2RJK
you were	lC:]5/
you when	6<Y?>d
you will	=SaO1J
you wish	<aA^F:
you with	MR=<AY
you would	FeX=J8
you write	D_WEI>
you ¤	;6}-E<
you ⏎	P>VLIT
you'd	FcL>DQ
you'd be	:[A?PP
you'd have	<gUAG7
you'd like	:Y:VGY
you'd rather	WEL57Z
you'll	"ms:"J
you'll be	9ag%5I
you'll find	=@];@^
you'll get	ELj+6E
you'll have	+GYW<^
you'll need	Rj>;G=
you'll pay	OaDLF@
you'll receive	>VaJF@
you'll see	=?eQG7
you're	NTUX3G
you're a	IVLL>U
you're all	;3WTA[
you're away	S?BCEa
you're cover	<aDUD@
you're entitl	@_V:E=
you're in	ES^KB?
you're leav	GER^M>
you're not	c8BPAS
you're on	dO0U1*
you're out	Y@?[H>
you're pre	DDHEaA
you've	GXLa1C
you've already	FKA9Ie
you've asked	CBIbIA
you've cancell	=dHHA=
you've chosen	@7>ZHb
you've given	MKGaI@
you've got	aHJT<F
you've had	_c9266
you've paid	S/XDC^
your	8aaVCB
your .	K(hTP"
your acces	aYBHI?
your account	@@rJ;?
your addres	5XR@VR
your agreement	2hAXD1
your alarm	RKI]H<
your annual	WM1VAV
your application	SLK=@Y
your appointment	=<;>Hl
your area	=L;If;
your autopay	<F:JEc
your award	BU^<H?
your badge	AaW@D3
your balance	5]PY98
your bank	<9w_9"
your bill	KG@_EI
your birthday	DJ@;cK
your boiler	4S98<e
your book	T=@YAQ
your borrow	SD>_H;
your breakdown	>eGEI@
your car	OQ@CJV
your card	U@aV@2
your case	R4aCFO
your certificate	HcLPI7
your check	W6^AAG
your cheque	c>8JQ9
your child	W>Y9CO
your child's	TCX@CO
your claim	6.q0MO
your clean	>DBOEb
your code	EbAAUA
your college	;Rc9C8
your company	aB==DZ
your computer	FbL?MG
your contact	@[DBY:
your contract	7c<ZF:
your course	VKM@DR
your cover	OLR?@W
your coverage	aTEIH=
your credit	I24^?_
your current	ZAW,?W
your date	E=JIX[
your day	I]@2<U
your debit	BVE?EV
your deposit	XC^Q50
your detail	?eSDI>
your direct	V88VET
your doctor	AOD:G_
your domain	LFN?M^
your door	M?XQ])
your doorway	BH]>GO
your driv	>XIC]7
your e	:V:OWX
your electricity	]=S2BW
your employer	4DMaCW
your employment	B_;>HV
your energy	;cJAAT
your entitlement	Wc>AD7
your estimat	[U8CJN
your extra	=CaaEC
your faithfully	J=DVMZ
your family	ZK;WR9
your father	]=@RKR
your favour	>WaHI@
your feet	LE]KG=
your file	L;?IHc
your final	T8J[@K
your first	=7?/mX
your fixed	4V>SAU
your flat	a=EFKN
your flight	]MQ??D
your form	>@OXLZ
your free	0q5'4N
your freeze	YIET??
your friend	=RAdE?
your gas	[O>V;G
your gb	SGA8Fa
your gift	QJ<aBP
your half	d[7:79
your health	FB?T>a
your holiday	??b:HW
your hour	?bYDL;
your hous	VWU@L;
your household	@EDH>c
your id	=gA?=M
your information	=@@[G^
your installer	aIO@J=
your installment	U@BaN?
your insurance	TJ>9G^
your insurer	ZU7JFF
your interest	NUDYL?
your is	XNX;B>
your job	;<YVGW
your landlord	6>_UCZ
your last	HL5YNS
your late	FZ>^J?
your lease	Dj8UB0
your letter	1H7h@M
your library	@N[?GT
your licence	ZOH2QR
your line	^?ACIT
your list	:O?a>O
your loan	:G,UXc
your locker	9YATW9
your maternity	=<aFHP
your medical	9D;VGd
your membership	@_/P0U
your mind	aT8P<;
your minimum	L_IPC@
your money	=VP<8_
your month	3w:234
your monthly	PPNX:G
your mortgage	JG8g@F
your name	DH*9b]
your neighbour	DEVA_?
your new	O7%t-N
your next	P<=DY_
your nominat	CLbDL>
your normal	M>;AK_
your note	^QB:ER
your notice	/ETZBW
your number	ZB2PPV
your old	EUa&MU
your on	KJa>N8
your one	>W^GIC
your order	O6ZK5U
your ordinary	aAX@E>
your own	PbH1PG
your package	9LFUa?
your parcel	699NZb
your part	U>ZBH<
your passport	B]TC8Q
your pay	75VbAJ
your payment	Z68cY.
your paypal	:ZYS?>
your pension	U.aJ9M
your permanent	C@]?HU
your personal	=RCB_G
your pet	H?DWI[
your phone	E=W[KE
your photo	[PX@>=
your pin	7aWCDS
your place	aFB<KG
your plan	d<HL1K
your policy	aNFIFD
your polo	ZT?9GR
your post	GcC@J@
your premium	B:YSFW
your present	XG9SVK
your pric	DbHFEA
your price	;Y?XTF
your profile	=G=[X>
your protection	WKC9C]
your purchase	NM?]HC
your railcard	CWG>E]
your rate	ARaGI7
your receipt	8<K;Y_
your record	@4EX;e
your refund	<Ea<MW
your register	Y?@YMA
your registration	9N@GZX
your rego	?MK^IC
your renewal	@6F[Gc
your rent	TL@]B:
your rental	AZVFH;
your request	.*Ge:^
your resignation	@:CiB9
your return	J9a6?T
your right	FdGFJC
your road	=EEBV]
your roof	?VACXJ
your room	PhABA3
your salary	S<VTBA
your saved	@JO^J<
your saving	9>^ZP?
your say	=RHCA]
your scan	X@R?IL
your season	<P>cI>
your seat	dF3QV2
your second	S>SDKW
your settlement	K@[OMF
your share	]5a6:&
your shed	=ZZ@EN
your sim	<R>Q_7
your sister	=Q_UC;
your slot	cFEI?A
your sofa	YDI??X
your son	P@LELa
your start	A=@ZKZ
your state	>@UBJ]
your street	5>>7o;
your student	:RWFJY
your subscription	[P3a6:
your switch	:BXAaR
your tablet	FaHELF
your tax	I0AQ<i
your tb	AfJ=E<
your tenancy	/X6dEB
your thing	UaFEI;
your three	NcE>=<
your ticket	BO[P;P
your till	>[BWG=
your time	7WMSSD
your to	P6_aP-
your travel	@^N>TA
your trip	?[EC>V
your tv	:PLYZB
your two	Mb=T<C
your until	;SCTDY
your upi	BaRCCC
your varifocal	MB[TB<
your vehicle	fRDE?8
your visa	N;XQQA
your wage	C;^N5U
your wallet	?G;:eM
your water	PU:2O[
your way	N==@Ec
your website	JaMGI@
your week	[D?>a:
your will	TT@FGT
your windscreen	S[DEP>
your winter	TVWBH@
your work	?NX;EX
your year	AaBX=<
your yearly	ODP=Ea
your ¤	:Fa_?A
your ⏎	B9Ua7W
yourself .	O;aFFT
yourselv	N@EXEM
yr	:XNd:8
yrs	=XDDJY
yusuf	MY];8,
yıldız	aK:MFQ
yıldız ⏎	aK:MFQ
z	aDA1@R
z ⏎	OPH9La
za	a3T,CM
zahlbar	X.PS>*
zahlbar bis	V:(_N6
zahlbar ohne	bHB?BF
zahlen	R<aIN;
zahlen .	LD@_GB
zahlen sie	MMM6XP
zahlen wir	5@i>I@
zahlen ¤	cK=EJK
zahlschein	[?S8H@
zahlung	S'KbH)
zahlung ist	;DRaHD
zara	TSJ=GV
zaterdag	?;V=aP
zeit	QKP>CV
zeitraum	B4FX8[
zeitraum bis	E?=M?_
zero	_O+YU)
zero .	[<;[N5
ziehen	N<2h@6
ziehen wir	NAB_E=
zijn	?UR6BZ
zimmer	@SBBFa
zinsen	>FbCGD
zo	=NA7[U
zoe	AXH>H[
zoll	IE9XVE
zona	aQB<EP
zonder	?cB>GD
zone	OjFJ(9
zone c	AO=QIa
zone k	EaHCG@
zone ⏎	aS<Q;8
zu	d0IMW8
zu %	B>BCc@
zu .	FXS4AT
zu berechnen	b@@ILC
zu entrichten	]>7<X?
zu haben	NC?XDR
zu ihren	GCb<DB
zu zahlen	e:0W:9
zum auf	NG]>DC
zum halben	?EAAb<
zum ⏎	f=><?A
zur	>Ba@QW
zurück	0>GK8e
zurück .	3LMP?a
zwei	UD=*Ia
zwei wochen	bP:<O;
zweite	VR@<FT
zweite halbjahr	WUA=FP
zweiten	<[a<EI
zwischen	:[@DAW
zł	a/Y041
zł ⏎	X5a7:7
¤	~"hU["
¤ !	.4@1qI
¤ .	~1L4Q5
¤ :	v5P':(
¤ ;	RIa:HE
¤ a	OTJGY>
¤ after	M<;T[N
¤ al	Qa@=FA
¤ all	P]D?B?
¤ altogether	f@JAF@
¤ and	p/[<;3
¤ appli	a[@9B2
¤ april	eECDI:
¤ are	eU?6>9
¤ arriv	D9VaE6
¤ as	iD@<K=
¤ at	_*V0]?
¤ avant	YA@:ZA
¤ back	S>f570
¤ before	[QN6R7
¤ beginn	_>C:KR
¤ behind	^6a;D:
¤ between	TEZAB>
¤ bis	N:T?Y?
¤ bitte	k89=?>
¤ by	|"H=N9
¤ cash	BB=d:M
¤ charg	:a=ZB8
¤ come	W*K[:K
¤ cost	[E;MIQ
¤ cr	AChKJ1
¤ credit	;Y[SA?
¤ day	bEDN==
¤ de	><K>[[
¤ december	j?4I@7
¤ deliver	CMBCa@
¤ deposit	X1a-ON
¤ down	jC;8I@
¤ due	IHMh4'
¤ each	j;N"["
¤ en	T8aF=6
¤ est	YB=;YF
¤ fall	cCDEJB
¤ feb	QZATC8
¤ fee	[C>RD?
¤ fell	e=BFK@
¤ first	aG<CEV
¤ fitt	G<76bS
¤ for	b0XSH8
¤ from	a/FXMK
¤ gets	kB?7B=
¤ goes	?Cl?=E
¤ has	b&6YW:
¤ have	E=9iA;
¤ if	Q(40kK
¤ im	FbP8C7
¤ in	Z0[JP6
¤ inc	T>B>a>
¤ incl	[KHWH9
¤ includ	QUIXN;
¤ instead	9[@?WT
¤ interest	QF[?MJ
¤ into	Z<_CD<
¤ is	k4]4@?
¤ ist	aA8UDB
¤ jan	ZFBTK>
¤ january	p;B2<+
¤ last	==G^CW
¤ le	e9R3<@
¤ left	G6MaDQ
¤ less	O?ZEW=
¤ make	RA@]G@
¤ march	d@>EJ>
¤ million	=SS?SU
¤ month	UW<V<4
¤ more	aMG3Z-
¤ must	p@<9>5
¤ n'a	aGF?HJ
¤ need	eJB@M@
¤ no	a<OFFA
¤ not	O;]:SY
¤ now	[FB9a=
¤ of	hEO/E6
¤ off	-"E,~%
¤ on	M<KrA(
¤ op	Z:T5?9
¤ open	s;<0A9
¤ or	WP9;b0
¤ over	b=<FRJ
¤ paid	?@Jr%>
¤ par	S^T5>3
¤ payable	a<PE<?
¤ penalty	fEJ>HD
¤ per	Xj(0O@
¤ please	kMG5H@
¤ plus	u4L.71
¤ por	d@A=G=
¤ pour	T;=]<7
¤ pp	AGHFaC
¤ que	G=S_C8
¤ reach	CWI]E>
¤ receiv	0--j8_
¤ remain	aDQ?DD
¤ should	]@Y;E9
¤ si	dDEBF@
¤ so	cDD;FH
¤ taken	5AU[GR
¤ terug	>CbACC
¤ that	Q:9Y]3
¤ this	^<X2U;
¤ till	;B;:i9
¤ to	d)O[-E
¤ too	hBH9B3
¤ total	HO6R=[
¤ toward	gC;???
¤ until	G2>=i6
¤ vat	d@IEIG
¤ voor	SDRVG@
¤ voucher	>5]>a;
¤ vous	5=k7?:
¤ was	H('bZM
¤ water	hBH?F7
¤ which	88_VET
¤ will	<7xT1"
¤ wird	;?fG>=
¤ with	MCe5S0
¤ within	M?YDV;
¤ wurde	@A@[DY
¤ y	^>Z9G;
¤ you	AFY[F=
¤ zu	V>VDF?
¤ ¤	n<JM=3
¤ à	l>;6B<
¤ ⏎	k/cPG"
ª	IT?VFN
º	V<2S?Z
à	[W,IBT
à défaut	aEHCIG
à faire	55U_AZ
à h	V-1H1e
à l'accueil	GbJDH?
à la	^Q+*NY
à partir	A?G@W[
à payer	]-)X2=
à régler	f00WK+
à son	EcECG=
à verser	d>>=FI
à votre	TRXLA2
à vous	A^W>F<
à ¤	[G+Ea+
à échéance	8_:O@R
änderung	IJ?BC]
è	UCL[<A
échéance	=b,^9F
échéance :	_YA;IA
échéance le	8Z<RDU
étranger	GaHGJ?
étude	e@D@G@
étude de	e@D@G@
été	K)V^6O
été réglée	cBCAHB
êtes	<Y@JaB
être	WAA=]=
ó	BZ_@M;
özdemir	NOZ<H>
özdemir ⏎	NOZ<H>
öztürk	8b=S<?
último	JdC<D;
über	EXQU;C
über den	O?O<a?
über die	BV?OFV
über einkommensteuer	QC[AE@
über eur	O@SYA:
über ¤	@^;a43
übergabe	Ea@:[<
übergeben	>FbCGD
übergeben .	>FbCGD
überweisen	["[PK"
überweisen ihnen	<GdAKG
überweisen sie	{+#BR"
überweisung	T0f90-
überweisung bis	i@89AA
überweisung erfolgt	=CdCCC
überwiesen	6=o4C?
überwiesen .	?KaGKI
⏎	?aIEQa
⏎ %	M4M2h>
⏎ .	Q<Q0"j
⏎ :	M-*o33
⏎ a	HYi.@E
⏎ aanslag	^B8PAD
⏎ ab	?9@2d]
⏎ abgabenbescheid	Y@P=GD
⏎ ablesung	T>X7FC
⏎ abonnement	[V>JEA
⏎ abrechnung	KB^M;:
⏎ abrechnungszeitraum	]CQ7G@
⏎ acces	?SEVAM
⏎ account	S9:[4[
⏎ acct	UA>^G7
⏎ acompte	hFD6FA
⏎ add	aT?@R?
⏎ addres	BaCMFH
⏎ admission	SCL@M^
⏎ admit	T[B>;K
⏎ admitt	H>FBHf
⏎ advance	;@a7Ga
⏎ after	NaN"SB
⏎ agent	>DY]A=
⏎ agm	V<J@>W
⏎ agre	];_>C5
⏎ agreement	QSIR7J
⏎ aktenzeichen	E?S]A;
⏎ all	8SS^GN
⏎ alle	I8Y8?_
⏎ already	<EaBZ;
⏎ also	ZUDWJ;
⏎ am	?L<<]T
⏎ amount	X4Gf6=
⏎ an	[VNB3F
⏎ and	V0.KHk
⏎ anke	NT>28d
⏎ anneli	M::QQ[
⏎ annual	P@@M4d
⏎ any	3S@NTY
⏎ anyone	V>HB<^
⏎ appartement	[C?RDE
⏎ applicant	1B[><j
⏎ application	MEG>Sa
⏎ apply	QZIBZ:
⏎ approv	;LKRIa
⏎ apr	TATC?V
⏎ april	a2GTBE
⏎ arrear	V3^T<0
⏎ arriv	E7ZH6V
⏎ ask	EaB<QR
⏎ assignment	;ZV:FZ
⏎ at	UHV3TF
⏎ attestation	BFY>FZ
⏎ au	L;RR>W
⏎ aucune	<F]ZD=
⏎ august	Z8DEFU
⏎ ausgestellt	?f?C@;
⏎ auszahlung	(:u479
⏎ authoris	?XHEKW
⏎ auto	E[8Y>M
⏎ autopay	LE8cB9
⏎ autumn	N@XPF7
⏎ average	DaZA@A
⏎ avis	iG8+>S
⏎ award	=]BC<O
⏎ b	^T*>=M
⏎ back	2HX7>d
⏎ balanc	aNCFL?
⏎ balance	I@:f3L
⏎ bank	a>JJAL
⏎ base	[X=@GA
⏎ basic	BTs.A'
⏎ because	BM_X?=
⏎ before	SKZ<BC
⏎ beginn	H=K5@d
⏎ bei	_3T4;F
⏎ beitrag	Ga=VE7
⏎ beitragsnummer	a@:TD7
⏎ beitragsrechnung	VA=YC:
⏎ benefit	:KXSES
⏎ berth	VRC:=S
⏎ bescheid	L?d8@:
⏎ best	:^R;ET
⏎ beste	SS9PIG
⏎ betrag	3;:gV>
⏎ betreft	HF@BFa
⏎ betriebskostenabrechnung	GBUXH>
⏎ between	OHR;Aa
⏎ big	OaGCW9
⏎ bill	W3I[>B
⏎ bird	B@ZWBR
⏎ birth	J5MJMf
⏎ bis	RE>O]=
⏎ bitte	WF"L*e
⏎ boat	L>CU[B
⏎ boiler	:LCPH[
⏎ bolletta	U9>ZG;
⏎ bond	:3WVFa
⏎ bonjour	>UaA.O
⏎ book	DXBPa4
⏎ borrower	N=BaFP
⏎ both	OIa<FM
⏎ bought	=h646O
⏎ box	H8TIWL
⏎ bpay	aLIBMI
⏎ branch	G8]XS<
⏎ break	BaLIIF
⏎ bremen	BGDDIa
⏎ brother	dC@;?N
⏎ building	?dCIKB
⏎ bursary	HCaAE@
⏎ busines	IR?FLZ
⏎ buy	:SR<WQ
⏎ by	JNMI/a
⏎ c	LX<3@[
⏎ call	KO@<[T
⏎ calle	QDD@YS
⏎ camp	WBGXL?
⏎ can	_LX37L
⏎ can't	J7Y<;a
⏎ cancel	=UIJY?
⏎ cancell	V@CaI>
⏎ capital	OD5WGV
⏎ car	Oa=[?1
⏎ card	OZ1g./
⏎ cardholder	DaCZK>
⏎ care	XPFNK@
⏎ cargo	]C@QH;
⏎ carry	;U@?]N
⏎ case	?QG[9Z
⏎ cash	6<9g?Y
⏎ category	JaMIG?
⏎ censu	aEFEME
⏎ centre	KYD=IL
⏎ certificate	)_2INX
⏎ chambre	P?AVEW
⏎ chang	>S=VCY
⏎ change	Y8<OAT
⏎ charg	E;aD?U
⏎ charge	]2MS?C
⏎ chargeable	OMJaN?
⏎ chassi	I_LFM@
⏎ check	GO^D9P
⏎ cheer	@JTTTN
⏎ chequ	[AT9AN
⏎ cheque	Y@X:@@
⏎ cher	aN4S8?
⏎ chief	W<HDK^
⏎ child	A?GXGX
⏎ christma	aEOGH@
⏎ chère	;_ETC=
⏎ ciao	MMB^@9
⏎ city	CYEYH>
⏎ civil	GaMHNE
⏎ claim	C7g,OT
⏎ clas	CcP=OC
⏎ clear	f@B>I=
⏎ clearview	^=ALTF
⏎ client	G5JJ4j
⏎ clos	@3>>Np
⏎ co	HaY:F<
⏎ coach	S8;_@H
⏎ code	:8<6hT
⏎ cognome	=QZ@KP
⏎ col	aVCAE:
⏎ colin	WMYCE?
⏎ collect	F9Lf6B
⏎ come	AHFbVB
⏎ comme	]BQ@HD
⏎ commencement	CbMILA
⏎ commission	=VbB>?
⏎ complet	?aGX?;
⏎ conference	?EQVHU
⏎ confirmation	<<EQCc
⏎ congratulation	E:aV:S
⏎ consideration	?:GEKh
⏎ consommation	aD?KGC
⏎ consumer	aDBLI=
⏎ content	<aRIIB
⏎ contract	FaUM7@
⏎ contrat	B];PFM
⏎ contribution	NK7X?V
⏎ copy	=JCAHc
⏎ cost	SPNX;=
⏎ cotisation	aDJ?EA
⏎ could	fU<:J?
⏎ council	P93WCX
⏎ coupon	;/ALl4
⏎ course	FO8T?[
⏎ cover	NR5V6U
⏎ coverage	TO>aI=
⏎ credit	)7pZ=4
⏎ cross	RGCZH@
⏎ current	PT1RCP
⏎ customer	FERH4a
⏎ cut	;=?Va>
⏎ d	BWN9?Z
⏎ da	_K:OD7
⏎ dagteken	T=NUC=
⏎ daily	dJE@JA
⏎ danach	[S6;6V
⏎ das	9W^X6>
⏎ data	K[6ICM
⏎ date	=MGL:i
⏎ dated	AM9:Hh
⏎ days	NcJAF?
⏎ de	RU9R.P
⏎ deadline	H:>DWZ
⏎ death	@AVJJ^
⏎ debit	+91p>N
⏎ debtor	L?BaHA
⏎ dec	R1LP)^
⏎ december	S2^RCB
⏎ decision	:FNREa
⏎ declan	Y_@9<H
⏎ deductible	@]ZAIB
⏎ deduction	KFaVJ<
⏎ default	eGA8HC
⏎ defendant	XC<XGG
⏎ dein	Q;TTC@
⏎ deine	:;[[AT
⏎ del	X<V>U=
⏎ delinquent	eG;A>F
⏎ deliver	Z>9[N:
⏎ delivery	W@LQ8S
⏎ der	R3N^+Q
⏎ derrama	]>8V@<
⏎ dhr	R?VDGR
⏎ did	TEZ=QI
⏎ didn't	>?^<=[
⏎ die	KGSS>P
⏎ dies	9RAS[Q
⏎ dinner	6cP;=K
⏎ direct	*:aoC2
⏎ disconnection	aLK?ND
⏎ discount	b=>:S?
⏎ do	WJGVP9
⏎ dob	>TGDHY
⏎ dogs	TG?WXB
⏎ don't	WPU1BM
⏎ door	9:AAaa
⏎ double	H9?SZS
⏎ draft	aCO<B=
⏎ driv	?bJGJ@
⏎ drive	;=]?Aa
⏎ driver	aKQI8H
⏎ drop	OM7UAT
⏎ du	?>><a[
⏎ due	_*?P/Q
⏎ dues	H@>bD=
⏎ duty	XTBQB7
⏎ e	M:LCZY
⏎ each	/PaOCW
⏎ early	3V;8bL
⏎ earning	4?k>FJ
⏎ effective	8iDNB4
⏎ eft	W?WJG:
⏎ eight	W?DDKS
⏎ ein	Tb>CF9
⏎ einlösbar	;d6:K>
⏎ el	MGOS3T
⏎ electoral	GDF@Ja
⏎ electricity	U[S7BD
⏎ emergency	dT=1AI
⏎ emil	cFFEIB
⏎ employee	.;hQ?N
⏎ employer	1UA8@h
⏎ employment	=QaFJN
⏎ en	TG10YX
⏎ enclos	@FWHIY
⏎ end	PK?:>a
⏎ ending	?VC<H_
⏎ ends	:Z<9c0
⏎ energy	]=VLKL
⏎ engine	ZWDDJ@
⏎ engineer	AR@OHV
⏎ english	D?IGKa
⏎ enjoy	;KYO?X
⏎ enter	;a@XTB
⏎ entitlement	<RCCDX
⏎ entri	YU@BDM
⏎ er	a8JL6M
⏎ es	S7Fa=I
⏎ estate	W@[<DF
⏎ estimada	YTDR;@
⏎ estimat	GWY6<R
⏎ eur	W4Z/7.
⏎ euro	Y8U1FQ
⏎ exam	a>DD:P
⏎ exces	FYWDF?
⏎ exigible	aJD@JF
⏎ exp	;_=8W9
⏎ expect	37g;>V
⏎ expir	Di5-a"
⏎ expiration	K_ONN@
⏎ expiry	=c>B:J
⏎ extra	gH038[
⏎ factura	LA=YDQ
⏎ facture	R51_6C
⏎ factuur	L=5c><
⏎ fahrzeug	CfDAF6
⏎ fair	?RKDKY
⏎ fall	O6VT=M
⏎ familia	T@Z?G:
⏎ family	S]ES2G
⏎ fare	A5:_<Y
⏎ father's	H6KQKa
⏎ fd	?ROEJV
⏎ feb	g=E2JQ
⏎ februari	Z2[156
⏎ february	V*JJE]
⏎ fecha	OQ=E8a
⏎ fee	Y3Ca.F
⏎ fees	a@5S>L
⏎ field	h@><GI
⏎ file	:_T?GR
⏎ filing	aFBFKD
⏎ fin	;S[S=:
⏎ final	T/M]T)
⏎ financial	ZAU>EA
⏎ fine	d.5a9+
⏎ fire	W?FGD]
⏎ first	P"QTWV
⏎ five	<a]@CA
⏎ fixed	NZ=EKL
⏎ flat	[ZCGP9
⏎ flight	:KY9A_
⏎ food	JQQT>P
⏎ for	9P8ZRY
⏎ form	WGMF9T
⏎ four	bRC=>;
⏎ fram	MD?_A?
⏎ frau	XCC->]
⏎ free	07;9rD
⏎ friday	>IECGb
⏎ from	4KTM8e
⏎ front	YHA:AW
⏎ full	N5=TYP
⏎ fully	KCJ@H_
⏎ fund	DZR/;W
⏎ further	N5YQAV
⏎ fällig	g8(Q:/
⏎ fälligkeit	Y>-Y=>
⏎ février	NBa>@D
⏎ für	[4RF0U
⏎ g	MTE>EY
⏎ g'day	:]@KNN
⏎ garage	S@GaLA
⏎ garden	@>CM=d
⏎ gas	ZU@/UN
⏎ gate	T6H]DS
⏎ gaz	P>HRJa
⏎ geachte	ZJFO4N
⏎ gebühr	dE@?A=
⏎ gebührenbescheid	bIBBHG
⏎ gegen	PCSC[:
⏎ geht	eE>=L@
⏎ general	aRE@IM
⏎ gentile	O8[A;W
⏎ gesamt	eF>=BC
⏎ get	a5<U_6
⏎ gift	:eMU34
⏎ give	5^?FHa
⏎ given	>dFDAH
⏎ go	J>JXLX
⏎ going	FaUFD>
⏎ good	-iK>MD
⏎ grant	.We4Y*
⏎ grave	Y^BBH<
⏎ groet	;aW=E;
⏎ groetj	Y88<=a
⏎ gros	DAb=@Q
⏎ ground	f>A@I@
⏎ gst	fP=IJ<
⏎ gstin	POJ;LZ
⏎ guarantee	@cEF?N
⏎ guest	UC=NJS
⏎ gute	?R?VBU
⏎ guten	HSNN:R
⏎ guthaben	4Dm5GB
⏎ gültig	8m95E0
⏎ h	e<H>IR
⏎ half	a8Q1TC
⏎ hallo	PaY&4+
⏎ hand	OPZCF@
⏎ happy	?a:_:5
⏎ hausratversicherung	FYE;KT
⏎ have	J;?>We
⏎ he's	c?>?BQ
⏎ hello	RUCS,L
⏎ here	W[S?I9
⏎ here's	?@@T[R
⏎ herr	KWX45@
⏎ herrn	U<W=JE
⏎ herzlich	?BI?Jc
⏎ herzliche	C@BaIL
⏎ het	<6i4EO
⏎ hey	YU>GP6
⏎ hi	aFHT7G
⏎ hiermit	;W=TFO
⏎ hire	r<>;?/
⏎ hiya	[X@BH;
⏎ hola	1Z4XQH
⏎ hold	KCVWB>
⏎ holder	@l^44&
⏎ holder's	H]WLN?
⏎ holiday	MO[=>N
⏎ home	M:;ZA_
⏎ hon	a>A>GY
⏎ hour	ETON@U
⏎ hous	QDa?K@
⏎ house	X=STGC
⏎ household	a=N;GY
⏎ how	RZ=YU8
⏎ hr	2V_KDF
⏎ hurry	@@>BeC
⏎ i	bC64;a
⏎ i'll	VFa:A;
⏎ i'm	bQ?2;Q
⏎ i've	^SBDG?
⏎ iban	V>=LEU
⏎ ich	a:6SCG
⏎ id	VaQHI;
⏎ if	XKV45X
⏎ ignore	SGB[G=
⏎ ihr	3YZ7*]
⏎ ihre	IW[7/R
⏎ il	GaKH8D
⏎ im	7a:XEI
⏎ importe	a6KG=T
⏎ income	VI[AN@
⏎ ingreso	RGX<G>
⏎ inspect	IO??E[
⏎ inspector	E@GKJa
⏎ install	?WH>WR
⏎ instalment	vN)%:A
⏎ instruction	AV?JIU
⏎ instrument	P=LIMa
⏎ insur	8mE0;D
⏎ insurance	_=LLDD
⏎ interest	d7R"AV
⏎ inv	Q@4a=7
⏎ invoice	a17U9I
⏎ iron	>LIZFS
⏎ is	J;XEUT
⏎ issu	Q[0LJK
⏎ issue	M_ZBK6
⏎ it	IDhIED
⏎ it'll	>Yd=@=
⏎ it's	G6DN[a
⏎ item	E4aA9Q
⏎ iva	8FEVFa
⏎ j	U>WXG<
⏎ jan	a(C;Fb
⏎ january	P;WH>R
⏎ je	@ZUD2O
⏎ job	bTIH6>
⏎ join	C=Y:dA
⏎ july	]OQ8HJ
⏎ jun	>CYTGP
⏎ june	L/QUXG
⏎ juror	:ATFFg
⏎ just	TZ:IGJ
⏎ k	;RX_ND
⏎ keep	6CQMMa
⏎ kennzeichen	a==:CV
⏎ keys	OS?MAS
⏎ kia	EIIHa8
⏎ kind	<NFRHX
⏎ kindly	h2EJ;I
⏎ kitchen	SWFZH?
⏎ kl	;NH=Lb
⏎ kosten	LH^8IG
⏎ kowalchuk	GUaEE?
⏎ ksh	dD8TC9
⏎ kundennummer	HX9V?D
⏎ kč	]5W777
⏎ la	A]Q;<Z
⏎ labour	[H@QFD
⏎ lancaster	CI==Nh
⏎ land	NS@VJI
⏎ landlord	C^I]C;
⏎ laps	@aKJJ@
⏎ large	?CJET]
⏎ larkspur	C>CW]B
⏎ las	H95U@c
⏎ last	PZ<IRC
⏎ late	N43YGY
⏎ le	HYVC"V
⏎ learn	<AFDbO
⏎ lease	WbA:@6
⏎ leav	R@?6Vb
⏎ leave	aDT4:N
⏎ leclerc	WPD=IX
⏎ left	Ua5a=1
⏎ les	];R6T2
⏎ less	ZBD_9-
⏎ let	3M<_<a
⏎ letter	TA9:Ae
⏎ letzte	^XB<F>
⏎ levy	dDBWC7
⏎ licence	Te8K4;
⏎ license	L_LJI?
⏎ liebe	VPDQ2O
⏎ lieber	4__F?3
⏎ lien	aFI?KS
⏎ life	DSW;GV
⏎ lift	]7A=@^
⏎ line	OD=R=W
⏎ list	TAC><a
⏎ litr	NFBHa@
⏎ loan	=PNb>G
⏎ location	URC?IT
⏎ lost	aDDBKJ
⏎ lot	RESW=8
⏎ love	JN=ZOL
⏎ lovely	SH>WLQ
⏎ loyer	Ra5K@6
⏎ m	NQL?TL
⏎ maart	RAZ=DH
⏎ madame	WHNH,Q
⏎ mail	IWa9II
⏎ main	a=>:Ha
⏎ maintenance	]??;HX
⏎ make	USC@IS
⏎ manager	>NFSLZ
⏎ many	KFB[?T
⏎ march	SEa67O
⏎ marcu	N?GCBa
⏎ margaret	^T7O;<
⏎ mars	N;a:9@
⏎ marzo	]<R;B<
⏎ material	MNCW?M
⏎ math	BA?@Rc
⏎ matrícula	YAC@Z?
⏎ maturity	5_Z<BI
⏎ may	a/OM6L
⏎ medical	PX:SGI
⏎ meet	_CR?@@
⏎ member	FNb<?T
⏎ membership	adA34=
⏎ menu	aEDGDI
⏎ merci	@5V[KQ
⏎ met	>[ECIS
⏎ meter	[KSF<J
⏎ mieter	D=RWGW
⏎ min	bHG<SA
⏎ minimum	lN5CC-
⏎ miss	R78]?U
⏎ mit	6jD>LA
⏎ mme	PQSRE<
⏎ mobile	AB=;Ii
⏎ mode	ATNcL8
⏎ model	@SG=WO
⏎ mokoena	PH@@F^
⏎ mon	[?>J=V
⏎ money	VCMN?L
⏎ monitor	aZC:D>
⏎ monsieur	TXHG?J
⏎ montant	S/EX8O
⏎ month	YSP9PC
⏎ monthly	W[B32S
⏎ mortgage	FW7G;^
⏎ mot	[]F>?9
⏎ mother	L@NMOa
⏎ mother's	M7GGYV
⏎ motor	AgJAJ8
⏎ move	2NT;I_
⏎ mr	HMQ5Oa
⏎ mrs	_KK?>Q
⏎ ms	FP:W3]
⏎ municipal	a[NEO=
⏎ must	Ma=?T4
⏎ mwst	[FU@BD
⏎ my	^2@><b
⏎ nach	Q.EM:[
⏎ nachzahlung	aD@OEA
⏎ name	.pCA,Q
⏎ named	@TFEHW
⏎ nationality	JiKJL5
⏎ nd	h;5E?K
⏎ need	dCFHA=
⏎ net	H2tC4,
⏎ nett	DF[XJ=
⏎ netto	48m:@9
⏎ neuer	8>TN@^
⏎ new	^.CND[
⏎ next	JFQO4X
⏎ night	L5N8ZU
⏎ no	+HN[Kb
⏎ noch	S[AF=D
⏎ nomination	DEGFFc
⏎ nominee	>_CELQ
⏎ noreen	K[OIL@
⏎ normal	N;J7Ta
⏎ nos	9V[==T
⏎ not	M[F"[;
⏎ note	d7>>PS
⏎ noth	"4:qK[
⏎ notic	bCHILE
⏎ notice	VBCM8a
⏎ notre	LXDXC<
⏎ nous	2BW_>P
⏎ nov	G6-QKd
⏎ november	T8a7AQ
⏎ number	PVY;AK
⏎ nur	89=@j>
⏎ nächste	6D76=g
⏎ o	=[?@?T
⏎ objection	aMGEND
⏎ objekt	M<<[GH
⏎ october	OA=DJ_
⏎ of	aSHL4D
⏎ off	?T>Q;^
⏎ offence	a?ANHL
⏎ offer	-,45sA
⏎ office	X:?;Cd
⏎ ohne	Ua8;;;
⏎ old	KEUA<_
⏎ on	iKH&HK
⏎ one	WU3PNC
⏎ online	WULYD@
⏎ only	b::=Y9
⏎ op	+-B^T^
⏎ open	6BA<Xm
⏎ option	f<GCEF
⏎ or	Q1=<Bc
⏎ order	3G]Pf1
⏎ ordinary	@AaCRQ
⏎ original	DLS]I>
⏎ otherwise	WYHGG:
⏎ our	Y0>HeT
⏎ out	G25Y=]
⏎ outstand	M9U^A2
⏎ outward	@a@4=a
⏎ over	^C;8];
⏎ overdue	ZD@XG8
⏎ overtime	:BaCIO
⏎ owed	YHI<HY
⏎ owing	?BL^GQ
⏎ owner	IUJb?2
⏎ p	HC_E?U
⏎ paciente	V:?LCY
⏎ pack	[U@G@K
⏎ page	B:?>Cf
⏎ pague	bE>:Y<
⏎ paid	)?Gx>B
⏎ paper	ALDBGa
⏎ par	PAa>HD
⏎ para	a=<:Z;
⏎ parent	I>CUE[
⏎ parish	:BII[X
⏎ park	M?6VQX
⏎ part	Y6SD9a
⏎ pass	?d?A>I
⏎ passenger	U5;E?_
⏎ passport	Ma;F@M
⏎ passé	PV<8UQ
⏎ past	a>::DW
⏎ patient	NH6OD]
⏎ pay	y&a"A=
⏎ payable	X1j-/1
⏎ paye	DGaFJB
⏎ payment	[5bO04
⏎ paynow	;EPaCG
⏎ payout	AEcACB
⏎ payroll	Q<I[HK
⏎ payslip	BCeEI<
⏎ penalty	WK6W?N
⏎ pengarna	T@W@AE
⏎ pension	9FjAFA
⏎ pensioner	RB_9;O
⏎ per	=9SaDI
⏎ period	Ba<CQZ
⏎ periodo	I-R^8I
⏎ permit	GnI580
⏎ peter	@AJBDc
⏎ photo	Y^=8BG
⏎ pick	=?_VP=
⏎ plac	U@GG^;
⏎ plate	]T@A<F
⏎ plazo	L@?]BA
⏎ please	bCGE3X
⏎ plot	Ea=Z;@
⏎ pnr	B?C=Hd
⏎ po	aW@3JJ
⏎ policy	Lj>?<C
⏎ policyholder	H^?@BN
⏎ pop	U@X@;[
⏎ por	<TB<ZS
⏎ porto	Y=HAEa
⏎ position	K@SLMa
⏎ pour	9K>HdP
⏎ premis	?aBCJN
⏎ premium	iD1PAA
⏎ prepaid	D]8SB?
⏎ present	[<@DWN
⏎ previou	e=QAIH
⏎ pric	?@FEc?
⏎ price	G=NBbQ
⏎ principal	_J3N@R
⏎ print	>NEaQ?
⏎ private	C_P@KH
⏎ pro	^>TAFB
⏎ probate	=LbHNL
⏎ process	KUZDI@
⏎ product	6^<aE5
⏎ promoción	:=>@g>
⏎ proof	W;EEC_
⏎ property	PLSX??
⏎ proprietor	BaJCLF
⏎ protection	=bB;U7
⏎ provider	E>YCN[
⏎ provision	aELAMJ
⏎ prélèvement	WF?TGA
⏎ próxima	MWFWK>
⏎ pupil	Z@CFGU
⏎ purchas	J_DXE3
⏎ put	JY=QCP
⏎ póliza	YZ>J@:
⏎ qty	^D@9AV
⏎ quarter	i;:4>K
⏎ quarterly	Q<ZRF9
⏎ queri	[AIVK>
⏎ question	QNSO@L
⏎ quotation	9<GCh>
⏎ quote	QCL9_9
⏎ r	W&ZW?H
⏎ rate	]_YC5"
⏎ ray	TQc/;0
⏎ raymond	@]LJMJ
⏎ re	V_JY6)
⏎ reach	>BWaHS
⏎ read	[E9F:[
⏎ ready	[::Y84
⏎ real	MG>OBa
⏎ rebate	8B[YHC
⏎ receipt	=/Er04
⏎ receiv	(6Pu;C
⏎ rechnung	_6/Y41
⏎ rechnungsbetrag	fGD:BH
⏎ recibo	5ASSCa
⏎ record	>>bAEW
⏎ redeem	=Z;=]@
⏎ ref	@H8YRW
⏎ reference	WGHZU2
⏎ refill	CY?]F<
⏎ refund	'<w@::
⏎ refuse	dKI:M@
⏎ reg	TOZ???
⏎ regard	J^YBA:
⏎ regd	S]MGM?
⏎ register	2YOK8W
⏎ registration	Rc?@;E
⏎ registry	H@MMN]
⏎ regular	AFaJNF
⏎ rehearsal	?CIGEd
⏎ relevé	V?OLBS
⏎ remain	D[6X@;
⏎ remark	HcIIE=
⏎ renew	FtB5:)
⏎ renewal	XP4F<R
⏎ rent	ZPHH7K
⏎ repa	eCG<IF
⏎ repair	R<D;Va
⏎ repayment	YTK>EA
⏎ replacement	WL3Q=V
⏎ reply	E@=:aX
⏎ report	@15T3h
⏎ request	;AZ@Ca
⏎ reserve	OCDR^?
⏎ resident	Gb@U8F
⏎ respect	MRWNJ>
⏎ reste	Q42a?4
⏎ result	GKI8Lb
⏎ retailer	B>FD]X
⏎ retainer	]I>QH@
⏎ retirement	@C=CLe
⏎ return	AHI?Kc
⏎ review	;KGDGb
⏎ right	LYA??S
⏎ ring	CB?DZZ
⏎ road	>=@ZG]
⏎ roll	b<C?SG
⏎ roof	NPDB?Z
⏎ room	K]:G:T
⏎ round	NN@YBN
⏎ route	Z5<:ZY
⏎ rue	>GE>[X
⏎ runs	=ZD;SP
⏎ rupe	>HSRMV
⏎ safe	DPE[J?
⏎ salary	99_@FZ
⏎ saldo	J4ZW=6
⏎ sale	56cJXL
⏎ sans	<XGA^?
⏎ sat	B>EE^R
⏎ saturday	4<@SVa
⏎ sauf	aFKCKE
⏎ scadenza	R[8SD;
⏎ schade	8S=XEN
⏎ schaden	N<a:I>
⏎ schedule	WTV@>8
⏎ school	Y7=]@H
⏎ se	:Cc>=V
⏎ seal	:BB[Ea
⏎ season	Q^EQA:
⏎ seat	TUQ4[>
⏎ second	l=AC2C
⏎ secretary	b@A<JL
⏎ security	IS_P@6
⏎ see	59JY^T
⏎ seen	WYKIK@
⏎ sehr	JJSR-T
⏎ self	JDR?L]
⏎ send	K2X2I[
⏎ senior	LNV=UQ
⏎ september	QPZ<EF
⏎ serial	@nA>90
⏎ serv	]UEEK@
⏎ servic	DPA2Fd
⏎ service	a_8O8=
⏎ session	P;S<A]
⏎ settle	hD?>=>
⏎ settlement	]CP=>K
⏎ sewerage	aNLDND
⏎ shall	@bMJJA
⏎ shar	=FY@EW
⏎ shop	?WE?D]
⏎ should	GJTV:U
⏎ show	?IH1eP
⏎ si	ZV42BT
⏎ sibl	eJE=ID
⏎ sie	8Xl?P(
⏎ sig	J?c5C@
⏎ sign	)D3=Pr
⏎ signature	F=GLC_
⏎ simon	?ZAPFW
⏎ sincerely	>PGCJa
⏎ single	O^HLI9
⏎ sink	bIICMB
⏎ sir	LeFFF8
⏎ sister	NB;a@G
⏎ site	HFQ:?b
⏎ six	e;A7PP
⏎ sleep	FXAXN@
⏎ so	K>aXA9
⏎ social	RDX?DS
⏎ sold	;AOXI[
⏎ solde	H9[PAN
⏎ somme	bIG=IE
⏎ son	;T>;Ia
⏎ sorry	A/aT8Y
⏎ special	?@NW[<
⏎ spend	8dA8X2
⏎ spring	U+TDOO
⏎ sr	VFPK@A
⏎ st	W6QE>V
⏎ staff	=QWTAQ
⏎ stamp	]CO0A[
⏎ stand	b<@7Aa
⏎ start	"bB;d;
⏎ statement	R'IP<Y
⏎ station	?YLEJS
⏎ statu	0VRbH6
⏎ stay	?_VQF9
⏎ still	]63V8N
⏎ stop	a;R;AN
⏎ strip	?@ECa[
⏎ struggl	cCHFIC
⏎ student	]KISG8
⏎ su	H[dE7(
⏎ sub	<aGDJT
⏎ subject	H4VFXW
⏎ subs	aDHUF>
⏎ subscription	bA4K:O
⏎ suite	Y8a=CD
⏎ sum	NVMU:C
⏎ summe	_DQ??B
⏎ summer	K3TLPU
⏎ sun	<8=X^O
⏎ sunday	RDKXR<
⏎ supplementary	[>TBK>
⏎ swap	BBC?L_
⏎ ta	YWAO98
⏎ tag	A^D>VA
⏎ take	R]GG8J
⏎ taken	GS<^@N
⏎ talk	>_FJFP
⏎ tariff	>cHIA=
⏎ tax	Q'RT5Y
⏎ taxable	>L]@MY
⏎ taxe	m?<.SG
⏎ taxpayer	h8NMG7
⏎ tds	>F_BIQ
⏎ te	kW:/<;
⏎ tea	L?HB@a
⏎ tell	8YYA=U
⏎ ten	bWA@@>
⏎ tenancy	JQMfC-
⏎ tenant	FaNMDB
⏎ test	@_CCCP
⏎ text	9;Z:YU
⏎ th	VI@9UQ
⏎ thandi	WKDTS>
⏎ thank	6CVi>H
⏎ that	N<5gA6
⏎ that's	T:^LIA
⏎ the	SKXH;U
⏎ then	TR:NQI
⏎ there	=LaX9G
⏎ there's	KQWX?=
⏎ thereafter	bBGCMH
⏎ these	3AXB>g
⏎ they	7fF5?G
⏎ third	]TG@AI
⏎ this	)H-_Qk
⏎ those	^@V?HA
⏎ three	RH:;ZQ
⏎ thursday	aUGDG@
⏎ ticket	&OLfW=
⏎ time	GaX?=E
⏎ tip	N?DX?V
⏎ title	;EF<Gg
⏎ titular	DX9VAP
⏎ to	^SQ<:F
⏎ top	T8<[9V
⏎ tot	UU;[>7
⏎ totaal	NE=[EB
⏎ total	_/<d8G
⏎ totale	]27OCK
⏎ tow	fCDI;?
⏎ town	2M]@>Z
⏎ trade	=WCATW
⏎ transfer	>?WXLV
⏎ transport	UNC_E5
⏎ travel	;R^AYF
⏎ treat	@@F?T_
⏎ trial	EPC=SY
⏎ trip	Qd57<O
⏎ try	CBFEd;
⏎ tu	Qa56?M
⏎ tuition	c6*[CC
⏎ tva	SB>MFZ
⏎ twelve	AFIHaE
⏎ two	QE:P?]
⏎ type	:fA>R9
⏎ u	E+aFE^
⏎ uiterste	QD?ZBG
⏎ un	*I[L;[
⏎ under	F>UT>[
⏎ une	KCG=:a
⏎ unit	V5LbK=
⏎ unles	cY@:E:
⏎ unser	TV8W@H
⏎ until	<JFD]V
⏎ up	W;AESW
⏎ usage	aaH<I=
⏎ use	AR3G^P
⏎ uw	HVY>3K
⏎ vaccine	H;LIJa
⏎ valable	Ac@=a4
⏎ valid	"W6Fh@
⏎ valuation	]9PPF6
⏎ value	3KW<@a
⏎ vat	f@>BAJ
⏎ vehicle	Ar/E4A
⏎ vencimiento	Ud?4C8
⏎ versicherungsnummer	U@Y;F>
⏎ vertragsende	;WUX?5
⏎ verwarnungsgeld	]@A=BN
⏎ vessel	L_AVA6
⏎ veuillez	VIZ:BK
⏎ vielen	?GEaHB
⏎ vin	7WD1Hd
⏎ virement	<Dg7BA
⏎ visa	3_;e>?
⏎ visit	W=P4C]
⏎ void	6bE9S>
⏎ voor	^U?>E<
⏎ vorauszahlungen	UC?^D:
⏎ votre	1bYV=A
⏎ voucher	AZ>>NR
⏎ vous	[JFS4J
⏎ vroom	HQYTK=
⏎ want	8Q<Wd0
⏎ ward	>?M<Kb
⏎ warranty	?WG]FJ
⏎ was	I>4e?K
⏎ waste	LG?aJM
⏎ water	X-/UDX
⏎ we	R;XU6T
⏎ we'd	V?N3IY
⏎ we'll	+,cd"]
⏎ we're	M>LSKU
⏎ we've	B?U_JP
⏎ wear	>@IEHd
⏎ wedd	a[@<?<
⏎ week	M@BaJK
⏎ weekend	@_HHRA
⏎ weekly	S<bJG6
⏎ wegen	=Y>@Ea
⏎ welcome	@?aCSU
⏎ wer	a>B@IO
⏎ what	8V]R:M
⏎ when	<_aJ6H
⏎ where	OKF@Ia
⏎ who	<ZIAC[
⏎ why	;CBbGU
⏎ wij	U=KU<7
⏎ wilt	O^DJK=
⏎ winter	P11OaW
⏎ wir	7BMa+X
⏎ with	R4MfW4
⏎ withdrawal	Z>:9Fa
⏎ without	dB@<IP
⏎ work	@>>N>g
⏎ worker	@]V=EH
⏎ x	N1XW=O
⏎ year	[@UJAO
⏎ you	RBN[:M
⏎ you'd	DIaHIG
⏎ you'll	>?iG3S
⏎ you're	ZHTF7Q
⏎ you've	:^RO:M
⏎ your	UTXJ"T
⏎ zahlbar	a2S0A3
⏎ zahlung	?EHaBC
⏎ zeitraum	?8F[:]
⏎ zum	OG@CD[
⏎ zł	X5a7:7
⏎ ¤	k(YM31
⏎ à	_[A"E>
⏎ échéance	Q[<RE6
⏎ ⏎	N4DL2w
令和	;;Z66a`,
};
