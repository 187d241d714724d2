// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.061, 0.442, 0.065, 0.005, -0.094, -0.059, 0.78, -0.024, 0.071, 0.042, -0.004, 0.032, 0.375, -0.103,
    0.052, -0.017, -0.204, 0.421, 0.285, -0.121, -0.544, -0.066, -0.053, 0.056, -0.149, 0.273, 0.389, -0.145,
    0.167, 0.137, -0.357, -0.145, -0.131, 0.228, -0.303, 0.069, 0.386, 0.69, 0.11, -0.108, -0.071, 0.162,
    -0.149, 0.412, -0.107, -0.122,
  ],
  [
    0.27, 0.196, 0.702, -0.112, -0.224, -0.172, 0.13, 0.017, -0.12, 0.976, -0.29, -0.161, -0.192, 0.854,
    -0.059, -0.081, 0.091, 1.173, 0.287, 0.049, -0.259, -0.666, -0.116, 0.666, -0.041, -0.356, -0.219, 0.106,
    0.287, 0.037, 0.165, 0.296, 0.187, 0.507, -0.296, -0.325, -0.519, 0.553, 0.92, -0.411, -0.545, -0.308,
    0.266, -2.197, -2.007, 0.095,
  ],
  [
    0.73, -0.062, -0.138, 0.509, -0.027, -0.078, -0.025, 0.433, 0.081, -0.087, 0.283, -0.14, -0.194, -0.053,
    0.642, -0.089, -0.084, -0.109, -0.195, 0.344, -0.008, -0.154, -0.032, 0.025, 0.478, 0.075, -0.244, -0.05,
    -0.203, -0.015, -0.042, 0.42, -0.279, 0.299, 0.193, -0.004, 0.549, -0.045, -0.143, 0.762, -0.081, -0.408,
    -0.915, 0.575, -0.215, -0.462,
  ],
  [
    -0.252, -0.098, -0.175, 0.047, 0.552, -0.082, -0.057, 0.079, 0.029, 0.034, 0.153, 0.21, -0.347, -0.009,
    -0.162, 0.43, -0.245, 0.192, -0.289, 0.052, 0.16, 0.056, -0.033, -0.35, 0.239, 0.603, 0.001, -0.577,
    0.201, -0.09, 0.421, -0.001, -0.041, 0.324, 0.306, -0.163, 0.626, 0.043, -0.211, 0.021, 0.313, -0.076,
    -0.068, -2.072, 0.468, -0.167,
  ],
  [
    -1.27, -0.116, 0.108, 0.011, -0.064, 0.19, -0.191, -0.031, 0, -0.045, -0.069, 0.039, -0.017, 0.018, -0.02,
    -0.098, 0.293, -0.166, 0.099, -0.013, -0.028, 0.284, 0.025, 0.134, 0.026, -0.246, 0.1, 0.056, -0.317,
    -0.093, 0.026, -0.185, 0.036, -0.548, 0.13, -0.032, -0.807, -0.149, 0.24, -0.016, 0.009, 0.209, 0.333,
    0.101, -0.398, 0.223,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05158,
  lines: `a:!	-/1E~
a:#	H@-I|
a:$	^IE3T
a:%	NAS2V
a:.	M?HNh
a::	7:PKk
a:;	G8TLU
a:?	~9-A8
a:a	ACT9b
a:aa	ELGLd
a:aan	<IMWP
a:ab	j+M4@
a:abbuchen	?IJKb
a:abgebucht	?_JLE
a:ablauf	MOBOa
a:about	?DYGW
a:abzug	oKAD1
a:accept	aKIEF
a:acces	aL;DK
a:ach	/@JLr
a:acros	=M@Hf
a:action	T?>XR
a:actual	GJIFd
a:add	eJRC=
a:added	LF8B^
a:addres	EIdAB
a:adjust	COKOa
a:adult	BNBHb
a:af	aa:AB
a:affect	=NBMg
a:afresh	GNeG:
a:after	NDkI=
a:afterward	<<b5N
a:again	A?J*g
a:against	RI;VN
a:agency	iIV@7
a:agent	GJaDJ
a:agre	N?UGP
a:agreement	FFZ=U
a:ahead	,aI<Z
a:al	4K@Bu
a:all	99F;o
a:alle	8F.bL
a:allergi	BNFc=
a:allow	ND+>o
a:along	JJ;@e
a:already	1C(5|
a:als	9ICGi
a:also	aMDV:
a:altri	BH:Be
a:alway	iLE?9
a:am	%@UTa
a:amazon	BLKMc
a:amende	DJJIa
a:among	GO=Ld
a:amount	c>9=K
a:an	U=TTB
a:annual	;D;^N
a:another	<>tM6
a:answer	AM>Ci
a:any	P>XIJ
a:anyone	bNA@B
a:anyth	A>R?b
a:app	WCaO=
a:appear	FK@Ga
a:appli	=L@=l
a:application	MJSe9
a:apply	'EmDC
a:appointment	>NJ[X
a:approv	6C2?s
a:april	?NBMd
a:are	?;YaG
a:aren't	@N>Ac
a:arrear	RbLK=
a:as	W;FPS
a:ash	KON=e
a:asked	9Ca?S
a:assessment	=MZIQ
a:assistance	aOIMB
a:at	:?QWZ
a:atm	?IGIj
a:attend	ZOD7X
a:au	OBQ2Z
a:auction	cM=Z4
a:auf	M7I,a
a:auntie	:BAaI
a:aus	4>UMU
a:authority	DJfI<
a:auto	<LPJX
a:automatic	AOJLa
a:avoid	KCbY=
a:award	COEKb
a:away	<HSFa
a:b	N?H;X
a:baby	BG?Ba
a:back	I<MTQ
a:badge	UF<DX
a:bag	THW;M
a:balance	C3M>j
a:band	[J=3T
a:bank	PK>+]
a:base	=K?Jj
a:batch	<B8;n
a:battery	ELdE?
a:be	V@SLK
a:bear	9K6>k
a:because	;UeKJ
a:become	5M_BM
a:been	?=A>q
a:beendet	HIP@U
a:before	R?Z4O
a:began	bIDLC
a:begin	GBb^7
a:beginn	9BGLk
a:beglichen	@NBEd
a:behind	CNb@C
a:bei	a8HGF
a:being	e@]<6
a:beitrag	:IJKg
a:belastung	FJJJa
a:below	fN@??
a:berlin	DLGCd
a:beschlossen	HN@Mb
a:betalen	CN?Fh
a:betrag	OGBaB
a:between	HH7Pe
a:beyond	DOjE7
a:bezahlt	@LAFc
a:bij	7F7[[
a:bill	;<RWW
a:birthday	@La>V
a:bis	Q?F3]
a:black	<FB[S
a:bleibt	KMEIa
a:bles	^^:B<
a:blue	^K@:K
a:board	9KA?l
a:bond	:M^?O
a:bonu	8M9Kk
a:book	R?Wa>
a:borrow	CM;La
a:both	AHbd3
a:bought	UK?[N
a:box	'^]QO
a:branch	LKQ@X
a:bras	GKIBb
a:break	BIB>d
a:breakdown	ENjI6
a:bridge	FKAId
a:bring	L6KAZ
a:build	HNHKa
a:burst	CKCLc
a:buse	FMAIb
a:busines	fJBB>
a:but	GH-6u
a:buy	AFW:P
a:buyer	9ME@i
a:by	9KG6o
a:c	%>@'y
a:ca	@LFLe
a:cake	aMJBE
a:call	J@B5c
a:came	-L=@w
a:can't	ZDWa2
a:cancell	)<I6r
a:cannot	AKdDB
a:capital	AIGJb
a:captain's	aMKIA
a:card	bJU*C
a:care	4MaAP
a:caretaker	DN=Jg
a:carri	=JXa>
a:carry	7IcSF
a:cash	I9--i
a:ce	?G=Ak
a:centre	:HD=j
a:chang	?Fa4W
a:change	W=:CZ
a:channel	;CaEB
a:chapel	FOJLa
a:charg	9b]5I
a:charge	[0a-G
a:charity	5M?hA
a:chat	<OKAh
a:check	UC=HW
a:cheer	7A@=m
a:chequ	_D=[;
a:chf	BLFIc
a:chp	@IFFe
a:christma	NEA7e
a:chèque	bE;:B
a:ci	;^EGX
a:cidre	IMIHa
a:city	6JEHm
a:claim	0AqF<
a:clas	7G=YW
a:clause	[M:F^
a:clean	aN;HV
a:clear	SI8@V
a:client	aMW<@
a:clinic	<L4;p
a:clos	:AA[c
a:close	aL30d
a:clubhouse	=MJ]K
a:coach	B@4UY
a:code	3DT[Y
a:collect	R_O:H
a:collection	UF9SQ
a:colour	<F_:T
a:com	HMCLb
a:combo	GLFJa
a:come	R:W^?
a:coming	aHTf)
a:commission	=K@Kf
a:community	=EE>f
a:company	=KBOd
a:complete	;M>QW
a:completion	DNbO@
a:compte	Je=;A
a:concert	JLCDa
a:condition	COCGe
a:confirm	aMCEE
a:cont	BNKMa
a:contact	4J9?q
a:content	aLBHH
a:continue	ALaLD
a:contract	5Gn:;
a:corner	HL?Ja
a:cost	VGF4V
a:could	5I;=q
a:council	DN@^H
a:count	QJ6]H
a:counter	_LZG>
a:county	4IR=c
a:course	<Kac8
a:court	XE3TO
a:courtroom	>NDDi
a:cover	RCV3N
a:coverage	CNdD>
a:cr	69HFo
a:credit	(<[Dc
a:cross	<L?Ej
a:crown	DLAJd
a:cuenta	aAB:J
a:current	5K3Kr
a:currently	LN;Mf
a:customer	;KDBa
a:cut	cK6FM
a:cylinder	XL=?Z
a:d	=F9=k
a:da	@MaMT
a:daily	5M>ae
a:damit	:M?Rc
a:danach	HH[5N
a:dann	dA==?
a:dark	?KRIW
a:das	iBM;<
a:dass	aJXE=
a:date	XET@K
a:days	@:LQ^
a:de	4K3_d
a:dead	<HhK<
a:deadline	HJA>a
a:debit	/j-4Q
a:debt	]NH_4
a:december	:H>Hg
a:deductible	>LXIQ
a:del	_GK6L
a:delay	<J9Ik
a:delet	9K^JY
a:deliver	XLWa9
a:delivery	YG:9[
a:dem	^C62Q
a:den	Q:YOF
a:dental	?M_ID
a:deposit	<BL:i
a:depot	FNGKa
a:der	Q%.Ma
a:derrama	BNJLa
a:design	BIGDa
a:desk	KE_8J
a:destroy	@LMf6
a:detail	HJE<a
a:did	<L2?t
a:die	3>M>j
a:direct	,k4AE
a:disappear	?FMFX
a:discharg	@KLJa
a:disconnection	fNMK:
a:disregard	7MGJf
a:doctor	DLY[@
a:document	DK:YW
a:does	KJd:M
a:dog	GJDHa
a:don't	X?HMM
a:done	7CTTX
a:door	9F<7s
a:down	EGd<A
a:dr	c:-AI
a:drink	AH>=g
a:driv	NK^5K
a:drive	FF^7P
a:driver	fK=>?
a:droit	<GB?h
a:drop	FK;:g
a:dropp	ZL>HM
a:dry	1DC:l
a:du	QJQ;V
a:dublin	CNEFf
a:due	YB51Y
a:duty	?OJKe
a:dwarka	GLJLa
a:día	]MaC>
a:e	4=%Nr
a:each	iTDD>
a:earlier	ZDO@Q
a:early	3FP]Q
a:easter	ZN<9T
a:een	+=LVV
a:effect	FM?Kd
a:eft	bMLN>
a:ein	]aD:C
a:eine	6DJaP
a:einen	9KRE]
a:eingeht	iH@<8
a:eingezogen	U_:A>
a:el	NA"Db
a:electric	EOIJa
a:electricity	@JAIe
a:electronic	>K=aH
a:else	aHRU:
a:email	=LX[G
a:emergency	;D<Hp
a:emi	DKKKa
a:employee	FJCGe
a:empty	ALiBD
a:en	R0USI
a:enclos	5FQOW
a:end	BHc9F
a:endet	7J7Dr
a:ending	?6LIa
a:endorsement	FNFNb
a:ends	0EXLQ
a:engineer	@KUHS
a:enjoy	AJ;Ag
a:enough	RWD?O
a:enter	fM=D@
a:entfällt	:CDbN
a:entre	BLC@e
a:entri	:FVGR
a:entry	:J=Bj
a:envelope	TI^a2
a:equal	[DBa5
a:er	;IR6_
a:erhalten	9HYCR
a:error	7L8Co
a:es	<GWCV
a:est	+C.7y
a:estimat	KL=Hf
a:et	]>["H
a:eur	W52SM
a:euro	dD;?C
a:even	=CAhH
a:ever	KG26h
a:every	>iE=G
a:everybody	,KWHh
a:everyone	=KDGe
a:everyth	AG6Ef
a:exam	aMXC>
a:example	#@86~
a:exception	oMA_+
a:execution	DNILb
a:exit	>EaFK
a:expect	[FG?Q
a:expir	:Im;9
a:expiration	BLIKa
a:expiry	8LCJh
a:extend	>LcFA
a:extension	=NZj1
a:extra	VH=9Z
a:f	,<?Io
a:fail	aCRL=
a:fall	TGb=?
a:family	SAXZ>
a:fancy	4JbAM
a:fare	jJ2BC
a:faute	XMG^;
a:fee	CWA>b
a:fees	'EN7k
a:female	??=?d
a:fetch	9NRBa
a:fifty	=L;Hj
a:file	n@L-@
a:final	;Dc:J
a:find	bGB8L
a:fine	lG5?=
a:finish	3J5Bv
a:fire	?G<<h
a:first	=YKA]
a:fish	>J=X]
a:fitt	8NEFj
a:five	4MPFb
a:flat	NJ@XN
a:floor	GF<XS
a:fob	6MdHC
a:follow	PAM.Y
a:for	CE@>i
a:force	EO<Fd
a:forfeit	WMc:6
a:forget	bMJBD
a:form	0FEaP
a:forward	;F@Ak
a:found	VHQ=M
a:four	1HQ;a
a:free	"8AJz
a:fresh	=MfE>
a:fri	ZKa;>
a:friend	3JN]L
a:from	NIaEG
a:full	HZRd<
a:fully	@LAIb
a:further	a>Y8O
a:fällig	i=VX+
a:für	M?XKI
a:g	=H5<i
a:gal	DLGHf
a:gap	WN=ZQ
a:garanti	bLF=C
a:gas	V@;?[
a:gate	KBR5Z
a:gave	JODOa
a:gb	=BR>Y
a:gebühr	EMCFb
a:gelten	ILCLa
a:general	CMBFe
a:geschlossen	GM<Ei
a:get	8@A@p
a:gets	;MW@]
a:getyourguide	DLGCd
a:gift	2H>?q
a:giro	dJKL<
a:give	:B[D[
a:given	0H_UP
a:glas	JH6<b
a:goes	V=Jf7
a:going	bESB@
a:gold	<KZBO
a:gone	8ETbD
a:got	HG6XY
a:grab	ZMG:R
a:gracia	QC7=Y
a:grade	;H=[Z
a:green	>F^:S
a:ground	=NEX]
a:guarantee	=KHF_
a:gültigkeit	HIaI>
a:h	*8E[Z
a:ha	5J2<q
a:haben	7D.=s
a:had	<DG^R
a:half	UC+NW
a:hall	G@4^N
a:hand	[DG9O
a:happen	TG:7a
a:has	L>8Ak
a:hasta	<J8@g
a:hate	ZL]I8
a:have	d<LT:
a:having	VL;A[
a:hcp	GLFJa
a:hdfc	ELKKa
a:he	?JDU[
a:hear	BJa;M
a:heard	ENDOa
a:held	8MJKh
a:help	bMAKA
a:hence	>KNHa
a:her	aHIT?
a:here	CGK3f
a:het	@GWZB
a:him	;K?Kl
a:hire	5HQ?_
a:his	ZJ3<Z
a:hold	>G/Za
a:hope	KF4>h
a:hospital	6L?cG
a:hotel	aLE>F
a:hour	1EVaN
a:house	3JP<a
a:how	cG6PA
a:hrs	SA)6g
a:html	KKI@_
a:hut	JMGa@
a:höhe	7HKJi
a:i	bEIP@
a:i'll	eH16Q
a:i'm	gFP6A
a:i've	QN:J^
a:ich	UH@QM
a:id	<JX?W
a:if	a>MT?
a:ignore	^J;FM
a:ihnen	CMDJa
a:ihr	E<MHa
a:ihrem	MW=NN
a:ii	NOANa
a:il	U?FYF
a:im	OU5ZG
a:importe	a:HGL
a:inc	FLFLf
a:includ	*Ga<X
a:include	ENJBb
a:income	;HMBa
a:increase	kMLL8
a:instead	V:6PS
a:instruction	IOaNA
a:insur	?KnF3
a:insurance	L8R>U
a:interest	RDa6J
a:internet	CMNOa
a:into	SKk6;
a:invitation	=MFEe
a:invoice	]J>CL
a:is	=EP>f
a:isn't	,Ia7^
a:issue	dO>P<
a:ist	0<;Np
a:it	6;aYP
a:it'll	AM?Xa
a:its	_FV/G
a:j	?KEHe
a:jan	:J?Ep
a:january	9MB9p
a:je	[@K1L
a:joan	;MKFf
a:job	@N[=Z
a:join	6H5?r
a:just	-EN:]
a:k	LG9?a
a:keep	T<SAM
a:key	=CRJU
a:kg	AJFFd
a:kinderen	AK;U[
a:kindly	GIE@a
a:kitchen	HK<Be
a:km	7@=Q^
a:knee	BMEHd
a:knock	<O^EQ
a:konto	OQ4;Y
a:kontostand	:F?Ee
a:kr	f1,.B
a:kwh	1BNDg
a:können	ZF?7T
a:kündigen	VK_?:
a:kündigung	BFaa6
a:kč	c;7;?
a:l	=HR?_
a:l'amende	d@:2T
a:la	ZQA[=
a:land	7J@Em
a:landlord	fFWE9
a:lange	9Mh:=
a:laps	;J>Jh
a:las	UFS3O
a:last	Y;-Bf
a:lastschrift	1oAF5
a:late	_=3LK
a:later	_EaU8
a:lawn	ZN@KX
a:le	S]9<O
a:lease	<D]@K
a:leav	SDB7Z
a:leave	^CP7K
a:left	"AaRP
a:less	,K[Af
a:lesson	7I>Ii
a:letter	SEO4T
a:letting	8LIHi
a:levy	DLDLa
a:library	eI?:G
a:licence	WHW?D
a:licens	8649l
a:life	8B;@n
a:lift	@KGR^
a:light	8]>AW
a:like	5B[Q[
a:lindqvist	DJhF8
a:line	MK]5N
a:link	-HP@p
a:lisbon	BMEEe
a:list	a?Z"H
a:litr	FMJDa
a:little	]L>BM
a:live	UH6;Z
a:loan	@KEJh
a:lock	YGd:9
a:lodge	7CT=a
a:long	UKV;I
a:longer	ECo9:
a:look	@IW4Y
a:lose	QKb>9
a:lost	DFr-6
a:lot	5J<Ji
a:love	YGA@U
a:lovely	BM?Fd
a:ltd	@ILIa
a:lunch	=IE>h
a:m	'AKTa
a:made	[D86X
a:mail	>OG:k
a:main	HNEGa
a:maine	VMD<O
a:maintenance	>KZJK
a:make	fTVW,
a:maken	eKH@:
a:male	?=7>g
a:man	aL>;W
a:manage	bCAJD
a:manor	?MLDe
a:mar	:IBFl
a:marri	=@9?g
a:mate	T=OCM
a:matter	kL8@<
a:maturity	>MNaP
a:may	Q@??c
a:mean	aLBCH
a:meer	BHa?J
a:mehr	>KIEe
a:member	TFP<O
a:mend	<I^GI
a:menu	FM@Hb
a:meridian	_L_J9
a:met	@HS;a
a:midnight	IGO@Y
a:miete	97JGk
a:mile	>GX<W
a:min	YAC@S
a:mind	9DXWP
a:minorée	@NMNb
a:minut	=KK6k
a:mit	A-HJg
a:mon	NG]'M
a:monatlich	@M]LG
a:monday	KLA@b
a:month	VUaE:
a:more	MAW5R
a:morn	HE89c
a:mortgage	SCb@B
a:move	#E[/X
a:moved	WMK5a
a:mr	-?N0h
a:mrs	LGY>L
a:ms	7?:8m
a:mum	aLA<M
a:must	RAc??
a:my	TE83a
a:möglich	>I5bL
a:n	a?%9T
a:naar	5I=g@
a:name	<Kf/O
a:named	PGQ8W
a:nationality	INCLa
a:nd	;G?cF
a:ne	TM_H:
a:need	72U^R
a:neft	DLKKa
a:neighbour	JOJDa
a:neue	ILCLa
a:new	D@V1Z
a:next	BAYbF
a:nicht	-BZXR
a:niet	/Ba.U
a:night	,EO7f
a:nil	"E8<~
a:nine	<JNVW
a:no	C)QJa
a:nobody	UN8Ff
a:noch	eIAL>
a:non	=F>?i
a:none	?AZ;Q
a:noon	">GZg
a:northbound	?KGK_
a:not	U6T<Q
a:noth	-4TGh
a:notice	eHaU.
a:now	T?</[
a:number	YBZ/K
a:o	WE8;a
a:o'clock	TA:8Z
a:oct	GLGKa
a:oder	hE;4D
a:of	R:VPJ
a:off	K4M9]
a:offert	HLEHc
a:office	a:L9R
a:officer	;NHIg
a:ohne	dEV==
a:old	+A_9U
a:om	QF[9J
a:on	fCGBG
a:once	NJX=S
a:one	A7KL^
a:ones	?I@VZ
a:online	aEB-a
a:only	P=@]K
a:ons	9I;_P
a:ontvangen	:H@Dh
a:onward	THDaD
a:op	F:]#Z
a:open	n65(I
a:operation	FLFHa
a:option	5IMCk
a:or	aEZa#
a:ordinary	@KaLJ
a:original	:KNPX
a:ort	CIFHe
a:other	eHTP5
a:otherwise	[BYX/
a:ou	dJF@D
a:our	HAZ'V
a:out	W@7gD
a:outside	aH8Y?
a:outstand	5D;Fk
a:over	F@8Te
a:overdraft	EKCKb
a:overleaf	PL><^
a:owner	0Fc>Q
a:p	CB(]W
a:pack	9H<Fn
a:pagado	;MMMd
a:page	O>69a
a:paid	9;"C~
a:paint	=LB]O
a:pancak	HMHDc
a:paper	oF86G
a:par	1]R6[
a:parent	2J=dJ
a:park	DJ:^M
a:part	&IPeG
a:pas	aF@CI
a:passport	KCC3e
a:pay	n:#FJ
a:payable	OHcCE
a:payer	_[:2M
a:paying	@NDU_
a:payment	X-G^F
a:paynow	DLFMb
a:penalti	XMC_<
a:penalty	[I:>Q
a:penny	eMCJC
a:pension	9L>aa
a:per	:k9/X
a:permission	:Ns>/
a:permitt	BFN:a
a:pet	b?PI@
a:ph	FNHLa
a:phone	P?gE:
a:photo	>JbFE
a:pick	;Ke=D
a:pin	DKAJb
a:pipe	CK@Lf
a:plac	SKY@L
a:place	aJ6ML
a:plan	U9aK<
a:plann	<JDaK
a:platinum	DNCLb
a:play	LLbBB
a:plaza	VG;=Y
a:please	f<B_8
a:pls	l;Ca)
a:plus	g6P7;
a:pm	2A:Xd
a:point	9KYCZ
a:policy	9JgQ=
a:pop	_NSF@
a:por	]E=;J
a:port	>H8Al
a:pound	8NIHj
a:pp	?LNJc
a:pr	@LD9m
a:prei	AKL<a
a:premium	9?P@e
a:present	P@>@_
a:pric	<L3Bm
a:price	*B_:Y
a:principal	EKDMc
a:print	?FX7T
a:prix	AHGCa
a:pro	HLEDa
a:proceeding	gOCC<
a:promise	>NAKe
a:property	WCbB>
a:provid	.GT9b
a:pt	IMHLa
a:pub	BOICc
a:public	eL>CB
a:pump	:J6Ek
a:pupil	TM@@X
a:purchase	0a@Aa
a:pursuant	DLaL@
a:put	RFaK>
a:qualify	aL<@Y
a:questrade	DLJLb
a:quoi	XMG^;
a:quot	bNHEB
a:r	UXY1@
a:rabi	JMEb@
a:rahul	KKI@_
a:rail	BMMOa
a:rain	CL>;f
a:rate	UEaE=
a:rather	XH]6G
a:rd	>HEGe
a:re	R@IDT
a:reach	1K]6Z
a:read	DH>Qe
a:ready	cNBDB
a:reapply	CLo@0
a:reason	DMCLc
a:receipt	LD3bK
a:receiv	0B@Bv
a:receive	>J^FF
a:reception	EJJ?_
a:recharge	]FcK4
a:record	DKACj
a:red	4A89p
a:reduc	DM@Ha
a:refund	8BM@d
a:register	;EaZE
a:rehearsal	@KADe
a:reken	O[=@M
a:releas	_I8DM
a:release	ZC9BR
a:remain	f;S=;
a:remov	DN^>H
a:renew	"Bv49
a:renewal	?JkE5
a:rent	A2caJ
a:renter	@JZGK
a:reopen	8OLGk
a:repaid	@MJKb
a:repair	=KM@a
a:replac	=JWDS
a:replace	<LNMa
a:report	8Ga9R
a:request	AM:Hj
a:requir	;?9bO
a:requirement	CNEJd
a:resident	GOBMc
a:rest	_F7d/
a:result	aAR4E
a:return	@BL?d
a:revis	AMBKd
a:rewe	FKHKa
a:ring	RF;-l
a:rise	ZN=DY
a:rm	GNH:i
a:road	GHJ:a
a:room	;D7aa
a:root	JLI>e
a:rover	>GY<Z
a:rs	aH,>T
a:rt	CJHId
a:run	@H>h=
a:s	EET@X
a:safe	FN?Ja
a:safely	GL@Ib
a:said	3I84z
a:salary	8EBGl
a:sale	SH?9a
a:same	ND?<_
a:sat	HNMBa
a:saturday	;L<]T
a:save	9I7=l
a:say	@GRZN
a:says	YI;=_
a:schautag	CKCGa
a:school	HGRl6
a:schriftlich	=JP_;
a:schrijven	6a;BN
a:se	6^DFQ
a:season	;L:Ek
a:seat	XB@ZG
a:seattle	ADFHb
a:second	ODA=Y
a:security	GNha3
a:seen	CK@Sa
a:sein	aI]?8
a:seine	HIaI>
a:selbst	CG@_R
a:sell	XOaI9
a:sender	GK=VV
a:sense	HPNa@
a:sent	AG8Sc
a:sera	]Vc,/
a:seront	ZJ?WC
a:serv	7I]b=
a:service	:BcGI
a:session	@JV@S
a:settl	3F?:n
a:settle	aHC@K
a:seven	7JDFg
a:sgd	_K;EF
a:shall	aIIU;
a:shar	aMFa<
a:sharma	KKI@_
a:sharp	IM>?h
a:she	dE[2<
a:she'll	ZNBZ=
a:sho	GKGGc
a:shop	TGcZ/
a:short	9K9]]
a:should	DGMFa
a:show	:D=7p
a:shown	VJ;?a
a:shut	6G];L
a:side	XK=DS
a:sie	NAm/:
a:signature	C@1d[
a:silver	8J[CO
a:singapore	DMBDc
a:single	>=;@e
a:sister	7C7@p
a:sit	gJED>
a:site	<K[CL
a:six	?JOaR
a:size	FMAGf
a:skonto	jNJK6
a:slot	YK?FU
a:small	PK?Ia
a:smt	MO?Nc
a:snowdrop	DNJJa
a:so	G@@][
a:sofa	>L;[S
a:sold	aL7a<
a:some	?K@Dg
a:somebody	WNEZ7
a:someone	MK<aG
a:somme	O[C=L
a:soon	7GC=f
a:sooner	9KG;i
a:sorry	PI;@a
a:sort	ZKT6G
a:space	<KHY[
a:speed	MN;Le
a:spent	CMEKa
a:sport	AIfc2
a:spring	3I:>n
a:st	7IA=s
a:staff	<I:?h
a:stamp	MF5Q[
a:stand	f?a25
a:standard	<J^DN
a:start	g>K,L
a:stat	?La[C
a:state	7NFGk
a:statement	DH=Cj
a:station	SKT;O
a:statt	=GDBh
a:statu	9?U5Z
a:still	EEdBL
a:stock	=J@;j
a:stopp	6<Ba]
a:storage	WGY?E
a:store	WJ>JP
a:storniert	=IHHc
a:straight	PNI=c
a:straße	EFCEa
a:street	<I3;r
a:student	=J=Eh
a:su	7J1_T
a:subject	=L8Cp
a:subscription	?McKA
a:suit	lJ9<9
a:sum	o?.=:
a:summer	FK:ZW
a:sun	?M@@n
a:sunday	?HAAi
a:suo	?KPBY
a:support	?KDGb
a:sur	Cd>;L
a:surgery	CM??e
a:surveyor	HJ<Hg
a:suspend	hMAG8
a:suspendu	^LE9I
a:switch	WOaK?
a:system	cNABC
a:t	7?-:w
a:ta	UL?MO
a:tablet	?IJG]
a:take	I>TUM
a:taken	E-@Tg
a:taking	hE?D@
a:talk	INeI=
a:tank	GN<g;
a:tap	aMEHM
a:tax	BBIOa
a:taxpayer	GNDGd
a:te	UA1QQ
a:tea	S?:9]
a:team	9JGEb
a:tell	@HFO_
a:ten	NE7XV
a:tenant	IK?Gb
a:terminat	FMCNb
a:terminate	AMDNd
a:test	FK_W?
a:text	<JWEU
a:th	X:F>R
a:than	LGaU>
a:thank	J?:3h
a:that	Q@lN6
a:that's	aB3KL
a:the	a=KHO
a:their	aIV8D
a:them	<F?Pe
a:then	[FnB/
a:there'll	<MUDX
a:there's	@E:aZ
a:thereafter	Ra^H6
a:therm	CIEIb
a:they	QFBaL
a:they'll	=K]7O
a:they're	1LSBa
a:think	;NaIN
a:third	>M@Ki
a:this	L4L"a
a:those	qN=H/
a:three	;>E8i
a:through	9D"9~
a:throw	?KEBf
a:thru	FKIEc
a:thursday	KL@5f
a:ticket	SBG/^
a:tijd	?Jd@@
a:till	"EGgQ
a:time	Q9X=P
a:timer	=IDGc
a:title	[LGa8
a:to	NAAOa
a:today	8J=En
a:together	BfEAH
a:toll	DLAGc
a:top	]:S7H
a:tot	AI8Bk
a:total	V=J8S
a:tout	:F;T]
a:town	BIG9g
a:train	;DA>f
a:tran	_K]H9
a:transfer	6HHGr
a:travel	>N0cL
a:trust	:K<Fj
a:tue	GMLFa
a:turn	3A@Aq
a:tussen	;I@^J
a:tv	BL>Kc
a:twelve	:JG@f
a:two	":>Zd
a:u	J>O(^
a:uhr	F<&Mb
a:um	9GC>k
a:un	>aa<?
a:una	;MJ>i
a:und	d?E/N
a:under	OFW9Q
a:une	HN>Hf
a:unit	KAX8P
a:unles	Y3}/"
a:uns	K<JA_
a:unten	_NNM@
a:unter	OLE[@
a:until	SD"Jv
a:up	P@?I[
a:update	9HZGa
a:upi	5@aDS
a:upon	aK_F:
a:upstair	BNK?g
a:us	O:V"a
a:use	SF1Wa
a:used	?Da:S
a:using	RI3fB
a:usted	0JU@^
a:usual	P=W=P
a:utc	<GNA]
a:uur	1F:[T
a:uw	WZ-8J
a:vaccine	EJDHc
a:valable	JM5Ek
a:valid	>JNGZ
a:value	DM6Mh
a:van	[aR0>
a:variable	:LjK9
a:vat	>LCKa
a:vehicle	aBM=O
a:vereinsheim	aIIIC
a:verifi	IMAJa
a:verification	IOGMa
a:verlängert	BJO?Y
a:very	[D?:V
a:via	PG:B_
a:vier	HN>TX
a:visa	&[/>j
a:visit	=KR_D
a:void	7K;Fk
a:vollständig	CM@Bd
a:von	PQ-O]
a:voor	5a5AX
a:vor	>KGDh
a:vos	QH=4a
a:vote	iOG><
a:votre	bM5NC
a:vous	^@RP:
a:w	=K]CO
a:wage	_O??_
a:wait	dJ[49
a:waiv	>MMGc
a:walk	;KV^I
a:wall	FNFAa
a:want	UF5L^
a:war	8ZHK^
a:warden	BNeI=
a:warm	HLDb?
a:was	;D@7p
a:wasn't	?NDIe
a:water	6FI;k
a:way	YL8B]
a:wdl	FLJLa
a:we	J6L^O
a:we'd	XJN9N
a:we're	aD4<T
a:we've	DGH>c
a:weather	7BK9f
a:web	EO@Hd
a:wednesday	>M<4p
a:week	7YH*b
a:weekend	FNDAb
a:weekly	4GUEZ
a:wegen	CI@Ba
a:weiter	>KHKb
a:welcome	EC+>r
a:well	EJ8<i
a:went	ENGKc
a:werden	5H<[Z
a:were	<K/@z
a:what	+Db@W
a:whatever	;Jab0
a:when	X=a5F
a:where	@OKaO
a:whether	HL+cK
a:which	aETDB
a:whichever	/DQ2e
a:while	AK>Bj
a:white	;JGaU
a:who	nJ6O8
a:whole	fKAB@
a:why	=M8Va
a:wieder	_?>DH
a:wij	3b?BU
a:will	UKcH9
a:window	mL7>B
a:winner	AMEGb
a:wiped	7M]:S
a:wir	G>P5]
a:wird	3B(Tl
a:wire	FLLNa
a:wish	:JMKZ
a:with	-HI^]
a:withdrawal	3EHGm
a:within	;H5Ep
a:without	C@]UG
a:won't	E3f@J
a:wordt	<Kj:9
a:work	*TSL]
a:worth	=LCAm
a:would	mEQ0=
a:write	)EN4o
a:written	FOV^=
a:wurde	DL<Ke
a:x	=??Dl
a:xxx	HNHNa
a:y	PC%NZ
a:year	6:cDP
a:year's	]M[D?
a:yet	qKXH,
a:you	6@aOT
a:you'll	7BpW9
a:you're	F?OIX
a:you've	Y?M8M
a:zahlen	BJFDa
a:zapato	?OGbA
a:ze	ALAaB
a:zero	SG8D]
a:zijn	X>N[:
a:zu	TA,6Y
a:zum	<HF7e
a:zurück	1J=gJ
a:zwei	9C9?k
a:zł	]593J
a:{x}	FB"C~
a:£	V[@0Q
a:à	EL-Ah
a:été	8G<Fo
a:über	@KLHb
a:überwiesen	@JGLc
a:€	nI2,B
a:₹	CCaHC
a:⏎	];O.N
aa:! !	4AATa
aa:# #	44:Lu
aa:# $	9;:>s
aa:# %	Y?Q7O
aa:# .	T;7dM
aa:# :	"?S_a
aa:# a	H9^LI
aa:# am	%@ZVX
aa:# and	MD4J_
aa:# at	7L>ZT
aa:# b	7H8Eq
aa:# bis	aIFDD
aa:# by	Xa5]2
aa:# c	;EME]
aa:# cr	79HFo
aa:# day	>JbHB
aa:# days	G;O@_
aa:# de	BLDKe
aa:# direct	EaKMA
aa:# done	,HKLu
aa:# dr	UCD9U
aa:# dwarka	HLJLa
aa:# e	<KHLh
aa:# each	aA_@3
aa:# en	;I@^J
aa:# eur	W;4,S
aa:# euro	dE<?B
aa:# f	7BOP[
aa:# for	eC4e3
aa:# from	WH7BU
aa:# gal	DLGHf
aa:# gb	=BR>Y
aa:# h	"8"a]
aa:# hour	>LSJX
aa:# hrs	EB*8o
aa:# im	aIGIC
aa:# in	iA5[5
aa:# is	SF=@W
aa:# k	PK@CY
aa:# kg	AJFFd
aa:# km	;DESW
aa:# kr	_:26F
aa:# kwh	<I1Fw
aa:# kč	c;7;?
aa:# l	DMELd
aa:# litr	FMJDa
aa:# m	BHD>d
aa:# mile	@IX=U
aa:# month	YD9@U
aa:# n	FH:Ee
aa:# nd	<G@[O
aa:# no	GOKg;
aa:# o'clock	ZH@=L
aa:# of	R?99[
aa:# off	>NDEf
aa:# on	S;FJT
aa:# open	s=?>/
aa:# or	;MGaa
aa:# p	8F3]T
aa:# page	@NLOb
aa:# paid	"=FD~
aa:# per	PC_9I
aa:# ph	FNHLa
aa:# please	CNJFd
aa:# plus	aJ@LB
aa:# pm	3@;Za
aa:# pp	?LNJc
aa:# pr	AMD9m
aa:# r	AFGJc
aa:# receiv	3FJKo
aa:# return	FMLHa
aa:# seat	GLEbA
aa:# service	<K[JK
aa:# sho	GKGGc
aa:# slip	KNHHb
aa:# the	DOILb
aa:# then	Y<8cB
aa:# therm	CIEIb
aa:# till	*I2dT
aa:# to	5B#Mo
aa:# tot	DMKNa
aa:# toward	aLHIB
aa:# u	CKHJa
aa:# uhr	H<)N_
aa:# utc	<GNA]
aa:# uur	4G=3s
aa:# was	CNLLc
aa:# will	bF2a=
aa:# with	3I3_V
aa:# x	CHEDa
aa:# year	@Ga:H
aa:# you	4LUJ[
aa:# zł	]593J
aa:# {x}	MD8C[
aa:# £	4IBHs
aa:# €	iJ.*G
aa:# ⏎	_T/7P
aa:$ #	aK58Z
aa:% #	2HBJn
aa:% .	?M?Le
aa:% of	GO>Jf
aa:% p	aNILC
aa:% skonto	jNJK6
aa:. #	T@FGU
aa:. after	aNhG3
aa:. ask	8IN>a
aa:. bles	M_=EK
aa:. come	?MZHN
aa:. don't	;NDDe
aa:. if	CMP;a
aa:. ignore	lMJK3
aa:. it	>Ma?M
aa:. no	Q9G:a
aa:. pay	aN=GA
aa:. please	8Le:U
aa:. renew	EMbI>
aa:. sum	_G@GE
aa:. thank	aD@IO
aa:. this	eGAJA
aa:. we	=LBCg
aa:. you	L@>(h
aa:. you'll	CKaDE
aa:. your	I>O;Z
aa:. £	.KCMs
aa:: #	B?MUZ
aa:: $	eBN9?
aa:: a	@HVCT
aa:: cancell	>H;Cg
aa:: it	FOHHa
aa:: no	YI?9P
aa:: none	AFeG;
aa:: pass	BG?Dd
aa:: {x}	iG9]6
aa:: £	1Bb<W
aa:; after	GMSZ9
aa:; from	IKN>V
aa:; if	GMX8Y
aa:; it's	AN9^W
aa:; no	5I9Bk
aa:; otherwise	aN[:5
aa:; pay	aN:LJ
aa:; please	YMP?K
aa:; the	XGT;J
aa:; we	7L3[g
aa:; we'll	6HQ:e
aa:; you	AG[3W
aa:; you're	7L>Gj
aa:; your	KH>?[
aa:? #	7NIKh
aa:a #	QD17d
aa:a .	RIQ:S
aa:a cheque	QK;JY
aa:a collection	hK?F9
aa:a day	cNKa.
aa:a free	7I=Ii
aa:a las	WGU6J
aa:a m	;HXIP
aa:a month	f9d=0
aa:a new	ABr78
aa:a penalty	bOKH@
aa:a period	JN8Ng
aa:a week	1D8?u
aa:a été	=MFMf
aa:ab #	:K@Br
aa:ab .	j0_A/
aa:acces to	cNAHB
aa:account .	EI]Z@
aa:account :	8>:>m
aa:account ending	;ENOi
aa:account goes	dOJ@A
aa:account is	7aBDS
aa:ach deposit	5HKMl
aa:added no	:I>Gc
aa:af .	eE>CI
aa:after #	JF;>a
aa:after due	kNMH6
aa:after that	LGaR=
aa:after the	dJ_F4
aa:after which	MJ^5M
aa:after you	=H<Hi
aa:after {x}	WK@JO
aa:again .	)E4:w
aa:agre .	P@;JX
aa:ahead .	;CYDa
aa:ahead of	>ONNc
aa:al {x}	4K@Bu
aa:all #	COaMA
aa:all day	DN;Gg
aa:all paid	?G9Fh
aa:allow .	HL=Gd
aa:already paid	aNHGF
aa:alway .	iLE?9
aa:am #	RH4;a
aa:am $	IMk?7
aa:am .	0G,nA
aa:am at	JO@Lg
aa:am policy	JNbI?
aa:am to	FK>3p
aa:am {x}	4J3Fw
aa:amazon pay	CMMMa
aa:amount #	aEGJB
aa:amount by	cOMM?
aa:amount due	bOOO?
aa:an .	6JaAZ
aa:an end	@McL?
aa:and #	TE>YK
aa:and a	0DNXU
aa:and all	=OKLe
aa:and are	=LVD]
aa:and between	JMGLa
aa:and bring	XK]I;
aa:and come	>NALf
aa:and continue	JN8Ng
aa:and end	IN9Nh
aa:and ending	HO@Nd
aa:and ends	KO?Md
aa:and from	?NoM1
aa:and get	0I6:w
aa:and have	HM>XR
aa:and i'll	bK1<L
aa:and if	TKA;Y
aa:and is	WI2<a
aa:and it's	CN8Fj
aa:and ms	LOL?d
aa:and must	@MVBS
aa:and no	UGlE1
aa:and not	aN_@0
aa:and noth	YKbE8
aa:and open	@MGMa
aa:and our	4K9Jm
aa:and pay	GI@9c
aa:and reopen	COMGc
aa:and save	?J?@e
aa:and so	dL_E4
aa:and that	<NHKc
aa:and the	eCT%E
aa:and then	7D]^C
aa:and there	=N7Ij
aa:and there'll	<MUDX
aa:and there's	NM:aE
aa:and we'll	K=.Mg
aa:and we've	;K<Fk
aa:and will	<Ha<Q
aa:and you	EBc)T
aa:and you'll	9KX]D
aa:and you're	CNS>b
aa:and your	I9S>X
aa:and {x}	SG?:c
aa:and £	dMALB
aa:another year	BL^Y<
aa:any branch	aNYC@
aa:apply .	DNGLb
aa:apply for	FNfL9
aa:are coming	DOBaC
aa:are given	9O]Y@
aa:are not	4M2Es
aa:are on	BM=>d
aa:are still	?NHGb
aa:are to	HNB@a
aa:as a	DN8Ll
aa:as it	@OaHB
aa:as its	]KeI7
aa:as the	[JM[@
aa:as usual	_C>EJ
aa:as you	=?)Oy
aa:as your	DN>Fe
aa:at #	#?T^V
aa:at all	4LCBh
aa:at any	^L[=@
aa:at noon	5H:][
aa:at the	U@KWD
aa:at £	@NGLg
aa:atm wdl	FLJLa
aa:atm withdrawal	DKLLb
aa:au {x}	?F,Ar
aa:auf das	bHA>F
aa:auf dem	aG=>F
aa:auf ihr	3FCJm
aa:auf ihrem	4KFHk
aa:aus .	5?VNR
aa:avoid a	TI=GU
aa:away .	;JWMX
aa:away with	JNAGb
aa:back .	2K8^c
aa:back in	?LLV_
aa:back into	GOaHC
aa:back on	eF:5K
aa:back the	8OaIN
aa:back to	[HC];
aa:balance #	0HEKo
aa:balance $	.<CLt
aa:bank holiday	]NZN=
aa:bank home	ELKKa
aa:bank statement	DKCIc
aa:bank transfer	CKJEb
aa:base $	DM@Ld
aa:be $	:JCMj
aa:be asked	KNcFF
aa:be charg	/gT:D
aa:be clos	BNBf=
aa:be cover	7MMLZ
aa:be credit	@OKaL
aa:be made	:LQBa
aa:be off	CNBIe
aa:be offer	BN]Q?
aa:be out	<M>Eh
aa:be releas	NO@Ma
aa:be sold	]M9a6
aa:be stopp	9L>dJ
aa:be taken	M1PO^
aa:be £	9KHMi
aa:because of	8I4Eq
aa:because the	_Gh:1
aa:because you	:IUHc
aa:because your	9aUKN
aa:been cancell	>IJGe
aa:been waiv	@NNHa
aa:before .	XM8JZ
aa:before that	?MIF[
aa:before then	UKc>9
aa:before you	RJba/
aa:before {x}	RN;Ea
aa:begin .	KN<b>
aa:begin at	GObH@
aa:beginn balance	:DIMi
aa:beglichen .	@NBEd
aa:bei der	^KFS@
aa:bei uns	V@O6Q
aa:berlin de	DLGCd
aa:beschlossen .	HN@Mb
aa:between #	SE7XO
aa:bij ons	9I;_P
aa:bill .	<N9Rb
aa:bis #	aIFDD
aa:bis {x}	;?J6h
aa:bles you	M_=EK
aa:board #	=LFCg
aa:book .	UF>@U
aa:borrow .	INE>^
aa:both days	@Ka^9
aa:bring it	YN@?U
aa:bring the	aM>S>
aa:bring your	ODG@W
aa:brought forward	BIJIa
aa:burst pipe	DKDLb
aa:busines check	CMNOa
aa:but your	?M?Hi
aa:by #	ENFDa
aa:by a	<L?[V
aa:by and	JMCKe
aa:by bank	?MLGd
aa:by direct	5g=KB
aa:by phone	QJ>J^
aa:by the	%HK=o
aa:by then	qJTB(
aa:by visa	AGLOa
aa:by your	=NEKc
aa:by {x}	HEP&d
aa:c #	<MHGh
aa:c .	=J7Bn
aa:came in	:NNMc
aa:can be	4IWXS
aa:can you	5LEaY
aa:can't come	?K5Qh
aa:cancell .	>NEKe
aa:cannot be	IOaJ;
aa:car will	[OZJ?
aa:card detail	@LQE]
aa:card on	EOaOB
aa:card will	AaTFA
aa:carry on	@LUaC
aa:cash #	6BC;k
aa:cash to	VJ<CN
aa:chang .	PJ;>[
aa:chang the	CMcJ>
aa:charg .	7^a:G
aa:charge .	dFJC>
aa:check #	?JII]
aa:check $	CMNOa
aa:check out	BNKMa
aa:check the	@KDEe
aa:cheque #	<KIKg
aa:chf #	BLFIc
aa:city tax	?KFJc
aa:clos .	NJZc4
aa:code #	@LDaT
aa:code s	DNuM+
aa:colour :	<F_:T
aa:combo vaccine	GLFJa
aa:come and	9Kd6H
aa:come first	8JUVP
aa:come off	aHJJ=
aa:come out	>MK^L
aa:come to	-IeFL
aa:come with	GMADa
aa:community centre	?IHFb
aa:content will	cOKL>
aa:continue for	JN8Ng
aa:could not	>NIJe
aa:cover by	9NHL_
aa:cover for	FNaJ@
aa:credit #	>DGHa
aa:cut off	JNAMa
aa:d #	BK=Ic
aa:das unten	_NNM@
aa:date .	TK7@V
aa:date :	FM@Lh
aa:date due	8OONi
aa:date subject	LNAOa
aa:date {x}	ZFa?>
aa:day .	ZE?6Y
aa:day and	cNKM=
aa:day before	FN6Gl
aa:day for	5FQ>^
aa:day of	?NSHY
aa:days .	YL@DO
aa:days before	YI;CR
aa:de #	3X;SX
aa:de la	]K<=L
aa:de quoi	XMG^;
aa:de visa	EIDHe
aa:dem konto	bKBFA
aa:deposit $	5HKMl
aa:desk for	YMX?D
aa:did not	HO=If
aa:direct debit	1n;B9
aa:disappear from	?FMFX
aa:do not	NJ3XS
aa:do noth	:K89k
aa:do the	?KEaR
aa:does not	9NfLM
aa:don't make	fKB]2
aa:done .	^NR;C
aa:dr .	ELFCc
aa:due :	8OONi
aa:due date	]H?=M
aa:e #	ILGJb
aa:e m	<KHLh
aa:each month	_^KO6
aa:easter .	[O>=Q
aa:effective date	GM>Li
aa:ein .	]^7?@
aa:eingegangen .	7LDKg
aa:eingeht .	iH@<8
aa:eingezogen .	U_:A>
aa:el {x}	eF3?G
aa:en #	[?>]A
aa:end of	LLk:1
aa:end on	IN4Nl
aa:ending balance	9EHNh
aa:ending {x}	EN7Mj
aa:ends .	3IV>Q
aa:ends on	JN=Mf
aa:erhalten sie	>LaKI
aa:et le	YMJ<Q
aa:eur #	N>BaG
aa:even if	UN=_;
aa:exist .	:OMMf
aa:expir on	JOcM?
aa:expir {x}	LL@Id
aa:expiration date	FM5Ml
aa:expiry date	BO>Ne
aa:expiry {x}	DODOc
aa:f #	AK=Al
aa:fail .	]I<HJ
aa:fail which	[K]O)
aa:fall away	0L]GQ
aa:faute de	XMG^;
aa:fee #	@MLNa
aa:fee :	>GaHH
aa:fee for	7KGKl
aa:fee of	>NKLd
aa:final day	4F[?T
aa:find us	JOCJb
aa:first come	?LDYS
aa:first month	8M<Go
aa:first of	gJMO:
aa:first serv	?LDYS
aa:first three	@M>@c
aa:follow .	YK@DR
aa:for #	@LGeA
aa:for $	m?2K8
aa:for .	9LFXa
aa:for a	8FY<a
aa:for another	:HU;U
aa:for christma	PI9Bc
aa:for delivery	=JCEd
aa:for free	CK>@d
aa:for good	9LKD]
aa:for next	dLXc-
aa:for one	_K9KP
aa:for sale	9LQB_
aa:for the	U9J&V
aa:for two	<M<Eh
aa:for you	FFaa5
aa:for your	P^42X
aa:for {x}	JOJaA
aa:forward #	=GIGg
aa:free .	0H3_Z
aa:from #	&=(dZ
aa:from $	=M>Jf
aa:from the	H?f=D
aa:from then	EKY>M
aa:from your	3>SA[
aa:from {x}	CNbKD
aa:from £	CMBLg
aa:full .	9J<Lm
aa:fällig .	uAa;"
aa:gal #	FLLJa
aa:gelten neue	ILCLa
aa:geschlossen .	GM<Ei
aa:get a	6KA<o
aa:get the	5L7>p
aa:get your	AK<]K
aa:get £	CMIJc
aa:getyourguide ticket	DLGCd
aa:give it	5MZZU
aa:give you	6GP7e
aa:go ahead	9a;>R
aa:go on	;JQSS
aa:go to	QLQa=
aa:go up	FM:Lf
aa:goes back	WIKY@
aa:goes from	5K:Hn
aa:goes to	gJ-]+
aa:goes up	;NKMh
aa:gone .	:J;hO
aa:gracia .	QC7=Y
aa:grade #	@NL_F
aa:gültigkeit .	HIaI>
aa:h #	&D5"~
aa:h .	;D;dE
aa:h à	GLI>b
aa:haben wir	BI9Gf
aa:hall .	8JC9r
aa:has been	(=J5{
aa:has come	<NQE_
aa:has to	dL]A6
aa:have a	YNG@U
aa:have been	VI1PY
aa:have not	]N[H;
aa:have paid	aM;GK
aa:have the	6KAbV
aa:have to	UI>c;
aa:have your	_J8P@
aa:hcp combo	GLFJa
aa:hdfc bank	ELKKa
aa:holiday .	RI:GV
aa:home .	dH<X;
aa:home loan	DKKKa
aa:hope to	;LFCd
aa:house is	?NNFX
aa:höhe von	7HKJi
aa:if it	?IUQL
aa:if paid	bMIG?
aa:if that	bNBEC
aa:if the	OL8=]
aa:if you	WEMh/
aa:if you're	WI7EW
aa:if your	JNSb<
aa:ignore the	:OJOg
aa:ihr konto	3FCJm
aa:ihrem konto	VY@DD
aa:im vereinsheim	aIIIC
aa:importe :	a:HGL
aa:in .	MFYZ=
aa:in a	[J9OM
aa:in by	PL;YM
aa:in credit	:IADi
aa:in der	1D6Nm
aa:in full	@DVBT
aa:in höhe	7HKJi
aa:in maine	VMD<O
aa:in on	;OOOe
aa:in the	&>PW_
aa:in your	aF*6S
aa:inc .	DLFLf
aa:instead .	<JE9g
aa:instead of	jFLK7
aa:insurance #	b>YD<
aa:insurance payment	?DJJa
aa:interest party	:I>Gc
aa:internet transfer	CMNOa
aa:is #	bMDK@
aa:is cancell	?NGKd
aa:is coming	>N[[>
aa:is enclos	@K<Jj
aa:is for	UG@AX
aa:is gone	8I^VE
aa:is good	IO>Fd
aa:is in	5GX?_
aa:is left	<MZa5
aa:is lost	:Lm@5
aa:is no	;L:Bk
aa:is not	VK@>R
aa:is noth	CN?Mc
aa:is now	HJ;Cd
aa:is off	AOa?N
aa:is on	1H6?v
aa:is taken	FKBJa
aa:is the	aGRB<
aa:is void	=MFGc
aa:is your	gI>=H
aa:issu on	MOfO:
aa:ist nicht	;ES]H
aa:it !	fLNH9
aa:it .	T8*If
aa:it and	BO:^Q
aa:it as	=NCGd
aa:it back	/LQWc
aa:it for	7KUFf
aa:it goes	8I:nA
aa:it in	5N<Xc
aa:it is	;Jn<<
aa:it on	XO?GV
aa:it or	BOdJ>
aa:it to	]LC[>
aa:it up	6MXDR
aa:it was	<MTES
aa:its last	^L]K>
aa:j #	CLHLa
aa:join fee	>LKGa
aa:keep borrow	INE>^
aa:keep it	IL1Ya
aa:keep the	ULT]7
aa:keep your	JKS?S
aa:konto .	3EAFp
aa:konto ab	g:JM:
aa:kr #	^=@;G
aa:kr .	VE@CM
aa:kwh #	=JHLi
aa:l #	JMHEa
aa:la somme	L[E?N
aa:las #	0IW6T
aa:last .	aK?FP
aa:last day	VGT=J
aa:last one	WLA;Z
aa:late .	BNHMb
aa:late fee	BECGb
aa:later .	_L=DK
aa:latest .	aG-8S
aa:le {x}	GJ25m
aa:let us	SNB=X
aa:life insurance	?DJJa
aa:like to	>NaKA
aa:live in	VMD<O
aa:loan emi	DKKKa
aa:lock .	_JaA:
aa:lock in	BOGNb
aa:longer appli	>NGFf
aa:longer be	?MiK8
aa:longer exist	:OMMf
aa:look at	WLD:Z
aa:lost .	:Kj:8
aa:m #	?IE>l
aa:m .	,CXTQ
aa:maine you'll	VMD<O
aa:make sure	ZVKH>
aa:marri licens	@B@Ab
aa:matter goes	fOHE;
aa:may be	hJa=-
aa:midnight .	aL_J9
aa:mon #	;M;9p
aa:mon {x}	GMMAc
aa:monatlich #	@M]LG
aa:money in	2K?[a
aa:month .	TK>Ma
aa:month after	WHfK4
aa:month are	AMBCa
aa:month to	?Oh7:
aa:morn .	>NI?h
aa:must be	9G_7P
aa:must have	[M]V0
aa:möglich .	>I5bL
aa:n #	hJ3H?
aa:n page	)DAEy
aa:need .	5@7Xl
aa:need do	:K89k
aa:need not	VOJ>S
aa:need to	I9eV?
aa:neft hdfc	ELKKa
aa:net #	<MLNd
aa:net pay	2JJMp
aa:new one	;G[AL
aa:new year	KOAMa
aa:next one	@MNM[
aa:niet meer	BHa?J
aa:night at	CNGGa
aa:no change	9H:Bg
aa:no charge	CNGIa
aa:no exception	eOMJ;
aa:no extension	=NZj1
aa:no further	B?_@X
aa:no longer	"Dq4D
aa:no more	^H^L=
aa:no need	_<<ZD
aa:noon .	,I[RS
aa:normal .	ANAEe
aa:not .	4OECi
aa:not a	jMS?2
aa:not be	%@3cj
aa:not need	4N?Cl
aa:not take	ZNG;U
aa:not the	lJWE1
aa:noth .	,J6=t
aa:noth to	4JCiA
aa:now .	1J9Lu
aa:now clos	>NKNd
aa:number .	YL7B]
aa:number of	@N@Kk
aa:of #	_<H6J
aa:of $	^J76L
aa:of it	QO:J_
aa:of the	WE9YK
aa:of this	;ICIe
aa:of unit	DOALf
aa:of your	0Ha5X
aa:of {x}	iF1ID
aa:of £	8NDFq
aa:off .	,A_@g
aa:off your	>MX]?
aa:offer to	ZN[O6
aa:ohne abzug	fLCF:
aa:on .	1D;^Z
aa:on a	9OYM]
aa:on date	MOfO:
aa:on file	=OcJ@
aa:on for	>FaOQ
aa:on it	?NFHf
aa:on our	=KAJf
aa:on the	^49#a
aa:on this	:LACj
aa:on top	iNGK8
aa:on us	4J:=q
aa:on you	bLWL7
aa:on your	.C@Sm
aa:on {x}	[@#H]
aa:one .	>K2Jj
aa:one year	aJ4JY
aa:online .	aKJJC
aa:only .	@NHF^
aa:ontvangen .	:H@Dh
aa:op .	>I^9N
aa:op uw	8HEHe
aa:op {x}	JN:Ki
aa:open .	GH=?d
aa:open again	8M<Hh
aa:open the	PMaB@
aa:or ask	lNI@6
aa:or at	VN^J=
aa:or by	:LHYX
aa:or it	@GC]U
aa:or no	jNG@7
aa:or ring	aNEGJ
aa:or the	QYPc2
aa:or we	OK5k)
aa:or you'll	:L[^8
aa:or {x}	8LG<t
aa:order the	JNI^>
aa:otherwise we'll	UK]F@
aa:our client	gN[>4
aa:our counter	SN^N@
aa:our new	AM=Nd
aa:our standard	LO6Nl
aa:out .	OLY@K
aa:out of	>MIAg
aa:over .	?M^a4
aa:over te	eKH@:
aa:over to	6NEIg
aa:p .	@LDXQ
aa:p a	aNILC
aa:p m	=L;eD
aa:page #	Q>69^
aa:paid for	NK8@^
aa:paid in	@IFJe
aa:paid on	=OMMd
aa:paid thank	9NNOf
aa:paid up	aN@KA
aa:paid {x}	7NONi
aa:paid £	@LJLb
aa:part of	9N>aM
aa:party added	:I>Gc
aa:pass .	KOeL:
aa:pass to	9NXJS
aa:passport office	@FPDZ
aa:pay #	7F=Gn
aa:pay for	9M=aJ
aa:pay in	aM??D
aa:pay noth	<NADg
aa:pay now	aI=HD
aa:pay purchase	CMMMa
aa:pay the	tI245
aa:pay your	;MHJd
aa:pay £	aM@KH
aa:payable by	bOLN?
aa:payable {x}	;NNLf
aa:payment #	9IKKf
aa:payment .	^C=_;
aa:payment credit	?DJJa
aa:penalty .	fNIL:
aa:per lastschrift	2oDG2
aa:period of	JN8Ng
aa:permitt .	>K@?h
aa:please .	aD)VA
aa:please pay	hMHH9
aa:plus £	8MMOh
aa:pm #	;GGUW
aa:pm .	HI1bH
aa:pm and	FNa7J
aa:pm at	ZNM]<
aa:pm no	>OLaD
aa:pm or	BOM@g
aa:pm rm	GNH:i
aa:pm upstair	CNM?e
aa:premium rule	LNAOa
aa:price is	;L_MH
aa:purchase upi	BLLMc
aa:pursuant to	DMbM@
aa:questrade inc	EMKNa
aa:r #	S[4<I
aa:rate .	WL_K9
aa:reach us	EOMHb
aa:reach you	;NCHf
aa:receiv thank	6MNNh
aa:reken .	8HEFf
aa:renew .	@KrH-
aa:renew it	>KJB^
aa:renew or	DOcO?
aa:rent :	5MlK7
aa:renter insurance	@JZGK
aa:reopen on	COMHc
aa:report {x}	IHJDb
aa:republic day	JNGLa
aa:result :	<F@If
aa:return to	FG83h
aa:ring us	gOMH:
aa:room #	<I;aY
aa:rs #	;K9Jl
aa:rs .	gMDB>
aa:rt #	CJHId
aa:runn .	]M=GS
aa:s $	QG=GU
aa:sale .	VK@FS
aa:saturday {x}	JNMaB
aa:seat #	BKEbA
aa:see you	<K7?k
aa:sein .	aI]?8
aa:seine gültigkeit	HIaI>
aa:send it	6OGDl
aa:send the	_Ja<5
aa:send you	9N>Ah
aa:serv .	?LDYS
aa:service code	<K[JK
aa:settl .	=MGJc
aa:shall have	PN?[L
aa:should be	5L@<k
aa:sie monatlich	@M]LG
aa:sign .	BMO>[
aa:single licens	>=;@e
aa:six month	<Ma_D
aa:slip .	]NHW?
aa:small busines	CMNOa
aa:so come	8J<Gk
aa:so does	^M[H=
aa:so don't	aIB@D
aa:so ignore	=NANg
aa:so it's	7L@Hj
aa:so no	8N;bO
aa:so please	aAf20
aa:so that	[J.b1
aa:so the	/F5Yp
aa:so there's	6J@Jo
aa:so we	JODBe
aa:so you	SMC?a
aa:so you're	?NDHc
aa:sort it	TNT@L
aa:stand .	^KA<I
aa:start {x}	iBFL=
aa:statement .	9MIMg
aa:statement will	?MCKf
aa:statt .	BHFBd
aa:stay until	GNCKc
aa:stop .	HMdD:
aa:stop using	>OIaK
aa:stop work	]MaD:
aa:storniert .	?IHIa
aa:subject to	=L8Cp
aa:suit me	cNJL=
aa:sum :	gI?F;
aa:sun #	BMAEj
aa:t #	AG@Df
aa:take it	LN8aT
aa:take place	ZNG;U
aa:taken .	:GHKi
aa:tax #	.G@Ft
aa:te maken	eKH@:
aa:tell us	<LPXR
aa:term ends	FMZ1e
aa:thank .	3LFLo
aa:thank you	F?D;c
aa:that day	GJ<Da
aa:that is	2LV@f
aa:that the	CLa[?
aa:that there	bJXK:
aa:that we	NN:f;
aa:that you	8KeKE
aa:that's when	@F:Wa
aa:the #	oH7C4
aa:the $	oL:I5
aa:the addres	KO@Me
aa:the advance	bLLI@
aa:the amount	cNUM9
aa:the app	DHc@@
aa:the balance	]IW?7
aa:the bill	]NK[>
aa:the book	eM><D
aa:the card	YMiL4
aa:the clas	<NE^J
aa:the club	5L7^e
aa:the clubhouse	?NL^G
aa:the content	fOJK;
aa:the cost	ZK?:Q
aa:the day	dI36U
aa:the desk	2IcCI
aa:the door	YK3BY
aa:the due	cMEJ?
aa:the end	LLj:3
aa:the fee	aL>IK
aa:the first	iY2]4
aa:the follow	MLaCF
aa:the full	MMaGA
aa:the gate	0M^DO
aa:the hall	DMHBe
aa:the holiday	JK@Ja
aa:the house	:LJ>a
aa:the last	aCA5U
aa:the law	:N<Il
aa:the letter	?JIHc
aa:the library	aI?=L
aa:the list	SL67^
aa:the lock	PMdE:
aa:the matter	oNEB2
aa:the money	IKScA
aa:the morn	COK@e
aa:the new	?GHIa
aa:the next	:HaVN
aa:the old	:GVDR
aa:the paper	dM9;T
aa:the phone	8KjN2
aa:the premium	KN=Nd
aa:the pump	>M?If
aa:the register	9NfJF
aa:the rest	aJ9Z7
aa:the sender	RMH[;
aa:the slip	cMHD@
aa:the sum	bLBM?
aa:the third	?MCLg
aa:the tin	aNKH@
aa:the two	?OR]G
aa:the very	eNLK9
aa:the wait	aM_A7
aa:the weekly	5GUFX
aa:the whole	fKAB@
aa:the {x}	QN=K]
aa:then .	rEE04
aa:then be	DO;Lh
aa:then it	HMZY6
aa:then on	PIR>N
aa:then the	,Gj:D
aa:then you	aLcG2
aa:there is	QV:TX
aa:there will	:M]HO
aa:there'll be	<MUDX
aa:there's no	QMR@S
aa:there's noth	9KEcH
aa:thereafter .	ZaRO5
aa:therm #	CIEIb
aa:this time	HK;Ab
aa:three month	?L:@f
aa:through the	cOIH>
aa:through {x}	1G)E{
aa:throw in	?KEBf
aa:thru {x}	FKIEc
aa:ticket berlin	DLGCd
aa:till #	4I3eH
aa:till noon	8OGCl
aa:till {x}	6N]JU
aa:time .	[H6OQ
aa:time :	9H74x
aa:to #	8D%Bu
aa:to a	dEC@J
aa:to an	VLaA>
aa:to answer	FOBGb
aa:to avoid	KCbY>
aa:to be	bD?RH
aa:to claim	DOIFa
aa:to come	gJML7
aa:to do	V>5UQ
aa:to go	MLeC9
aa:to have	QJa;L
aa:to hold	5MGbR
aa:to keep	cHm6&
aa:to month	?Oi79
aa:to noon	=ND=i
aa:to offer	?ODaH
aa:to other	iJ<V4
aa:to our	>LG?f
aa:to pay	mB,W;
aa:to say	>NDXU
aa:to school	?K@k6
aa:to see	;O?Bj
aa:to send	^N??L
aa:to sender	DNA;a
aa:to somebody	QOB]?
aa:to stay	YNVT>
aa:to stop	WNV@F
aa:to the	aBXU0
aa:to thursday	ENH@h
aa:to you	VI.-h
aa:to your	*G@@y
aa:to {x}	%F&B~
aa:to £	9OILj
aa:today .	=KEIf
aa:together with	2gJJK
aa:tot kwh	DMKNa
aa:total #	cD3>V
aa:transfer to	=MMHf
aa:treat as	fME^2
aa:turn up	@NEIb
aa:tussen #	;I@^J
aa:twelve month	JO:Lh
aa:two year	=NWCW
aa:u #	AJDBf
aa:uhr .	AMBGg
aa:um #	<JDBl
aa:under the	@MT?[
aa:unit #	^DB<I
aa:unles the	eJNL8
aa:unles you	&>~A(
aa:unpaid .	?NFLe
aa:unten genannte	_NNM@
aa:until then	?JHJ_
aa:until {x}	2H%Wq
aa:up #	IKGb?
aa:up .	AJS?Y
aa:up by	AN?Jf
aa:up for	KO=Md
aa:up on	EODIb
aa:up to	8LMEb
aa:upi #	:IDHj
aa:upi amazon	CMMMa
aa:upstair at	BNKEc
aa:us .	PG;7f
aa:use the	PI;aR
aa:using it	>OIaK
aa:using the	_J@b7
aa:usual .	aD@HF
aa:uur .	:I@9m
aa:uw reken	R@CGU
aa:vaccine #	EJDHc
aa:valid until	LM;Me
aa:van uw	ZaFJ;
aa:very latest	eNLK9
aa:visa b	FKDId
aa:visa card	>HAMh
aa:von #	PE;7[
aa:von ihrem	aZFI2
aa:von selbst	CG@_R
aa:vor .	CKIDd
aa:votre compte	?YIJO
aa:wait list	WNaD9
aa:want .	IL<E]
aa:want a	;NKaT
aa:warm up	JLFd<
aa:was the	;NMMc
aa:was £	8KJNk
aa:we are	QL]X8
aa:we can't	EKYf/
aa:we give	FN<aZ
aa:we have	+=5am
aa:we hope	6H9An
aa:we know	KOL_@
aa:we need	gLPA:
aa:we shall	aKT6L
aa:we won't	<LQL[
aa:we'd hate	]MRK?
aa:we'll add	@MGDf
aa:we'll forget	dNNJ=
aa:we'll give	5J77r
aa:we'll have	cN>P;
aa:we'll leave	dM?U9
aa:we'll post	gK]?2
aa:we'll put	WJaA:
aa:we'll send	VM?;W
aa:we'll take	7Cca6
aa:we'll throw	EMIEa
aa:weather allow	HL>Gd
aa:weather permitt	;F<>k
aa:week .	7HLDg
aa:well done	CNFLa
aa:werden .	;I=aT
aa:when she	<M]JI
aa:when the	eDK2E
aa:when we	OI:[K
aa:when you	XLG?R
aa:when your	FLhL:
aa:which is	^M]G:
aa:which mean	6NDEh
aa:which the	^M_:1
aa:which we	QMB?Y
aa:will come	RK4G_
aa:will go	FaDKE
aa:will need	@NqB/
aa:will no	BJmJ3
aa:will not	G6SWO
aa:will stop	GMY@O
aa:will then	=LcJA
aa:will write	8M99l
aa:wird die	>KGGc
aa:with a	9cATN
aa:with all	7I[FT
aa:with dr	AJ;Sa
aa:with it	ZJ^C<
aa:with no	GM9Jh
aa:with thank	9KJKg
aa:with the	7GJaP
aa:with this	3C5@q
aa:with us	HHF5c
aa:with your	OFiDE
aa:withdrawal #	BJJJa
aa:without a	FHD:c
aa:without any	HN?aB
aa:won't be	F7a9Z
aa:work .	QK>?_
aa:work days	7F7Bj
aa:worth £	DNGDf
aa:would be	gK=A?
aa:would suit	kNFE3
aa:write to	8M99l
aa:x #	HNGFa
aa:xxx #	HNHNa
aa:year #	6KXaB
aa:year .	6GC>j
aa:year start	dCCOE
aa:year {x}	IM=Md
aa:you !	CLEIc
aa:you $	CNMOa
aa:you .	j6DC=
aa:you a	CM:<g
aa:you are	JI]c:
aa:you asked	8E;Ln
aa:you can't	INfK9
aa:you do	QL8D[
aa:you don't	9Ge>Q
aa:you for	W]N5A
aa:you get	<N<Kg
aa:you keep	aMWD<
aa:you live	VMD<O
aa:you may	1L^?O
aa:you must	JMmA1
aa:you on	8MeGA
aa:you paid	LL:Ba
aa:you pay	XD)@[
aa:you should	KNcM<
aa:you the	0G39v
aa:you to	]If93
aa:you use	KO>Mb
aa:you want	KLNa@
aa:you were	AL2Gs
aa:you will	4Gq>7
aa:you would	.JX>U
aa:you £	,IHEv
aa:you'd like	7KXa<
aa:you'd rather	aLB:M
aa:you'll be	7Ja^=
aa:you'll get	GMHJa
aa:you'll need	>MU?S
aa:you'll owe	'OGFy
aa:your #	8M[BY
aa:your .	VH2:R
aa:your account	#[E3j
aa:your bank	'::Cz
aa:your bill	:M[KQ
aa:your card	]_"3N
aa:your current	BM@Nf
aa:your deposit	VN<Ga
aa:your first	2a,:h
aa:your is	<N?Jj
aa:your last	BK@Hd
aa:your licence	ZMaF6
aa:your money	?KaSF
aa:your monthly	8JELk
aa:your name	;N]=V
aa:your new	BN3Do
aa:your next	8K4Xa
aa:your number	@NfC<
aa:your old	5Ha@M
aa:your own	>MQFY
aa:your phone	WIF>Q
aa:your plan	^I9IK
aa:your seat	?OULQ
aa:your to	;MaKM
aa:zero .	VH9FY
aa:zurück .	1J=gJ
aa:{x} $	8HKHk
aa:{x} .	eC"JZ
aa:{x} :	DNNMa
aa:{x} as	GOg@<
aa:{x} at	^O>IL
aa:{x} both	GN8Mk
aa:{x} for	5NIaO
aa:{x} if	rNG@1
aa:{x} is	COKOa
aa:{x} page	8OONi
aa:{x} renter	FM,Jt
aa:{x} total	@L"J~
aa:{x} unles	IN9Nh
aa:{x} you	MOfN;
aa:{x} {x}	gGDC@
aa:{x} ⏎	/IAFs
aa:£ #	Xa65P
aa:à #	CD:0o
aa:überwiesen .	AJGLb
aa:€ #	hI*/D
aa:€ .	MaaC=
aa:€ pagado	;MMMd
aa:€ zu	;LLOf
aa:₹ #	CCaHC
aa:⏎ #	aUU);
aa:⏎ $	f[6<5
aa:⏎ amount	dGHI=
aa:⏎ net	0KMOo
aa:⏎ no	A>QA_
aa:⏎ paid	KJF<Y
aa:⏎ pay	eMII<
aa:⏎ result	<F@If
aa:⏎ storage	VGY?F
aa:⏎ total	EG4Hi
aa:⏎ £	cILI?
b0:!	5BV9a
b0:#	R;:8h
b0:.	WNC1U
b0:;	@JZJZ
b0:a	9G:8o
b0:ab	57,>z
b0:abono	BJKLa
b0:about	;@J'l
b0:accident	?C7Cf
b0:account	F71Ah
b0:acompt	nELJ2
b0:added	7EABi
b0:admitt	AG:Fg
b0:after	K@b+M
b0:again	UDA6]
b0:agm	8DAAh
b0:am	NJN:V
b0:and	>E"A~
b0:angegeben	CDGGa
b0:appointment	BJ@5m
b0:approv	7C@Fh
b0:around	,=G.t
b0:arriv	;GA?j
b0:arrive	?F9@k
b0:as	?MjD7
b0:assessment	EMIMb
b0:at	8@:8v
b0:au	H<F.b
b0:automatically	LNAOa
b0:autumn	CHLMa
b0:award	;C1:m
b0:b	5DD7g
b0:back	)>.?t
b0:balance	&9?D|
b0:bank	2298u
b0:be	IBV@Q
b0:before	76aaJ
b0:began	<E@Eg
b0:begin	-@(-~
b0:beginn	R71:a
b0:betaaldatum	Z=?DK
b0:between	9IDBn
b0:beyond	9LgB>
b0:bhd	IIGFa
b0:bill	YH@HM
b0:birth	GKCKf
b0:bis	C-XaG
b0:book	aI.<U
b0:born	9@6:n
b0:bought	2@/>x
b0:busines	gNGG<
b0:by	a:Dl9
b0:call	VF=?X
b0:card	-DDJs
b0:cash	;ILMf
b0:ceas	EGeC<
b0:charg	B/9Bh
b0:charge	4^6CZ
b0:check	0>6?q
b0:clas	YGE?V
b0:clean	?KGCb
b0:clear	3@=<m
b0:clos	O1NJS
b0:collect	;?D:k
b0:collection	_W@@:
b0:come	0IS?f
b0:coming	2G>?j
b0:commenc	?B-@r
b0:commencement	HJAIb
b0:complet	GG8Gf
b0:completion	YE>@N
b0:concedida	BHHIa
b0:concert	<JD=i
b0:confidential	=>:;g
b0:contract	HKhI7
b0:corporation	BDCDa
b0:credit	9C>An
b0:crouch	HJDGb
b0:dal	INELa
b0:date	O<@.g
b0:dated	G>76k
b0:day	N)H4a
b0:days	kKHJ6
b0:deadline	Y63OL
b0:debit	Hr;4&
b0:del	K9?QV
b0:deliver	?FB8m
b0:delivery	9F:;j
b0:dem	N>U=Q
b0:den	P+),b
b0:departure	HJDCa
b0:deposit	4KBMp
b0:dienstag	_GAS>
b0:discharg	@J@Ef
b0:dnia	4@a9O
b0:do	FC]0K
b0:dob	=>4<p
b0:done	2@.8x
b0:dtap	CKHJa
b0:du	":%1~
b0:due	X%%n=
b0:día	C>XEX
b0:e	3=b[5
b0:effective	%="9~
b0:einddatum	>El@4
b0:el	F8R2a
b0:electricity	?H^HF
b0:em	8EXAS
b0:end	09O7a
b0:ended	4F2Ft
b0:ending	P.Y4M
b0:ends	*5d>L
b0:even	AJF=f
b0:exp	25d2D
b0:expect	Y;9AN
b0:expir	.0a,S
b0:expire	H;k24
b0:expiry	0:j:@
b0:famill	aHJLA
b0:fernfest	>>;g9
b0:fine	nI?I0
b0:finish	2>a3J
b0:first	G?5Dc
b0:fitt	AJ;Fi
b0:for	FZ"Df
b0:freiburg	DJBFb
b0:fri	[:)b8
b0:friday	J<OaK
b0:frist	aCCDD
b0:from	"?'(~
b0:full	8MLKf
b0:fällig	WJ=]@
b0:gebühren	^9FFF
b0:generat	CKC?f
b0:given	3A34t
b0:gone	7IVDX
b0:grant	6A);y
b0:hall	;LJ?k
b0:has	=MmH3
b0:hear	XLD[?
b0:held	DLJGa
b0:here	2MI?o
b0:home	CE89f
b0:i	EKDId
b0:il	D1SJT
b0:in	]E-0W
b0:inspect	AG?Df
b0:inspection	BE7aO
b0:install	@G<Ch
b0:instalment	i%;?@
b0:invoice	BCD@h
b0:is	KJ3:h
b0:issu	.?&=~
b0:it	eE6<D
b0:jan	?J?Ge
b0:jusqu'au	L"WOK
b0:kč	cD:C@
b0:l	CKFEd
b0:laps	CGm=2
b0:latest	iF?<=
b0:le	I<OBa
b0:leav	7JHEj
b0:leave	AJJEe
b0:left	KN9Bk
b0:lesson	FHC<a
b0:lift	BNFLa
b0:lodg	7ED=l
b0:m	<<b:B
b0:made	6FA4r
b0:mail	2?..{
b0:make	NDQ@R
b0:mar	6?=>i
b0:me	3IA@n
b0:med	>FTCR
b0:meet	HA;&j
b0:midnight	[G=9T
b0:mon	JB5m4
b0:montenegro	?IJIc
b0:month	@LKE[
b0:mulhearne	?HJId
b0:name	?B84k
b0:notice	@G-Ct
b0:of	4HC-{
b0:off	M>M/X
b0:on	KNM4f
b0:once	CNhB8
b0:one	FE@Ac
b0:op	JCS%Z
b0:open	,AF(z
b0:or	%C(Wx
b0:order	<ADFe
b0:ordinarie	gEKI9
b0:out	P.V(T
b0:over	8@H<g
b0:paid	/;+Fx
b0:part	a76?K
b0:party	6LD>l
b0:pass	7@)6v
b0:past	UFaC=
b0:pay	aB;DJ
b0:payable	a405H
b0:payment	IK,:a
b0:per	0>7Cu
b0:period	GF"F~
b0:plac	BBGDa
b0:place	DLBCa
b0:plazo	2CFGn
b0:pm	:IaES
b0:post	9JGEh
b0:prepar	;G=@o
b0:prestaçõ	h@KK:
b0:print	3A4<q
b0:purchas	?I:Ci
b0:purchase	BKANa
b0:q	DKB?h
b0:rate	cEAL@
b0:rd	aECDA
b0:read	2=W+a
b0:ready	AIHAa
b0:receipt	CIG:h
b0:receiv	"397~
b0:record	EJ=Bh
b0:reg	DKFEh
b0:register	4>9,s
b0:registration	8G<Jn
b0:reopen	FE<Eb
b0:repayment	r:>?0
b0:report	GIACa
b0:request	BGD8k
b0:result	EGCCa
b0:return	<G5VY
b0:rev	ED@Ad
b0:review	=E>6m
b0:rond	VB?AU
b0:run	^J=AH
b0:runs	9a>IG
b0:sat	J8"cH
b0:saturday	^:8XF
b0:say	mHA75
b0:says	2Cg<@
b0:scadenza	BLbJ?
b0:schedul	5a@GM
b0:school	CL@<k
b0:seit	;F=@k
b0:servic	AB9@g
b0:service	7BNWK
b0:settl	8MJNi
b0:ship	9K<Gk
b0:sign	9F:8o
b0:since	)B"0~
b0:so	kF?=F
b0:sonntag	AKBCc
b0:spring	c>LJ?
b0:spätesten	IHX:X
b0:start	7<"H~
b0:statement	>;<9r
b0:submitt	EID:g
b0:sun	5@1_O
b0:sunday	h9-JK
b0:taken	AB=?l
b0:teilbetrag	K;DDW
b0:term	WA8=S
b0:terminat	?Cm;5
b0:terminer	iCFB7
b0:test	CF);n
b0:that's	nCF30
b0:the	[<AHN
b0:this	%?.-~
b0:through	"9e4R
b0:thru	/6b5M
b0:thur	FB33f
b0:thursday	a=7WD
b0:till	V8Z2K
b0:time	JC1/r
b0:to	">y2Q
b0:today	JI:Fe
b0:tot	.5J%f
b0:travel	>KZHM
b0:trip	@E8Bg
b0:tue	:D9fF
b0:tues	^D6aA
b0:tuesday	ED3cL
b0:uiterlijk	a5FO?
b0:und	MM<La
b0:unpaid	:MNJg
b0:until	>7jKI
b0:up	)Aa5^
b0:upto	^Aa89
b0:us	MG=;[
b0:ut	?A>@c
b0:utbetalinger	5EGDh
b0:utrecht	BF=@d
b0:valid	CH0Ar
b0:validity	=ER@S
b0:van	.C,3~
b0:versement	=BIHf
b0:visa	>WFMT
b0:visit	3B93t
b0:vom	;C"?~
b0:voor	I?6g;
b0:vóór	>0Vh3
b0:was	7NFGi
b0:wed	O@1g<
b0:wednesday	YA>WI
b0:weds	TG=bB
b0:when	-?Z@e
b0:year	PEbCA
b0:you	M>+4]
b0:your	MG7>a
b0:zahlungsziel	d?CE<
b0:zaterdag	@HD>e
b0:zeitraum	AJJJa
b0:{x}	W8d4B
b0:€	sECL0
b1:$	lTLB1
b1:.	89i[?
b1::	G9VXK
b1:;	<NEIh
b1:a	&?1Pm
b1:aais	EI?@f
b1:ab	Nb2@C
b1:abc	AI(Gw
b1:accept	PDBbC
b1:acces	@I^CE
b1:account	W_>"Q
b1:active	:F_;I
b1:added	=IEHc
b1:addres	>K6S]
b1:admitt	IMFJa
b1:advance	eLJG<
b1:af	BFaEC
b1:after	HKeA=
b1:again	PO*TV
b1:agm	TG;4V
b1:agre	COaLC
b1:agreement	4EQ;b
b1:ahead	bJECE
b1:all	7]<?Z
b1:allow	<M9Dj
b1:also	bCY98
b1:am	?BYTN
b1:amount	a>??H
b1:and	J;RHS
b1:annual	>JG<j
b1:ante	U9IUE
b1:anyth	=MXF[
b1:appeal	7F@Gc
b1:appear	7M@Do
b1:appli	A@_RI
b1:application	;I<VY
b1:apply	6J<9p
b1:appointment	@L=Ki
b1:aprè	?JfC;
b1:are	YILU@
b1:arrear	LDC?[
b1:arriv	IF2=i
b1:arrive	KA5Kc
b1:as	&D>E~
b1:asked	]L>IL
b1:assessment	PF9KY
b1:at	>>&'y
b1:attend	HMGCa
b1:auction	:K?@i
b1:aus	5E]IT
b1:australia	@NPDa
b1:auszahlung	8IHJj
b1:automatically	YE:JU
b1:autopay	;cGKA
b1:available	1CJ<f
b1:avant	I3K^H
b1:away	A1M8b
b1:b	-@_'R
b1:back	P=RVG
b1:balance	U<3;[
b1:bank	U^,DI
b1:bay	HMDb?
b1:bedrag	gD@6?
b1:been	>OLGb
b1:before	OF3SW
b1:befristet	<ET4U
b1:began	?I3Ao
b1:begin	-F*@~
b1:beginnt	CG7Ej
b1:begleichen	eKKF>
b1:bekommen	<MMMd
b1:below	X^GP8
b1:bescheid	<GFEd
b1:betaal	aFCC?
b1:betal	?KEGd
b1:betalen	bC@>D
b1:betrag	ZXFG>
b1:bill	JBB9c
b1:birth	HLEGk
b1:bis	X9TTA
b1:bitte	.I5r6
b1:bizdate	GIFHa
b1:board	7J@aO
b1:boiler	@H4Bj
b1:book	6>H:o
b1:booster	CL@YP
b1:born	BJAFh
b1:both	VI?;_
b1:bought	<J7Lp
b1:break	7LAaL
b1:bridge	CI8Gf
b1:build	=ICGa
b1:busines	[CP@F
b1:buy	=K=?g
b1:by	[<PJH
b1:c	6I/<z
b1:caduca	-?c<J
b1:call	1HP0k
b1:camp	;JA?h
b1:can	^NC[=
b1:canada	OHc?7
b1:cancel	@IZU8
b1:cancell	GL>Hh
b1:cancellation	CI;Bh
b1:card	RHD;Z
b1:cargo	GZ@=Q
b1:case	]MaE<
b1:cease	;A]GI
b1:centre	<LBYT
b1:ceremony	=J>8n
b1:certificate	@CK8]
b1:chang	SHS=L
b1:change	:GUYJ
b1:charg	Kd.@I
b1:charge	L;I<^
b1:check	h@D8F
b1:christma	OE<;a
b1:claim	4a7bI
b1:clas	BHa>C
b1:class	>H<@k
b1:clear	oF71F
b1:client	XE>?M
b1:clinic	:E[UM
b1:clos	9;_FP
b1:close	ADYh6
b1:club	XC98U
b1:coach	PHI>X
b1:code	AL5Eo
b1:collect	>i3,R
b1:collection	aH@IM
b1:come	_8"CX
b1:coming	MH<D]
b1:commenc	BK1Lo
b1:commence	CJ,Iv
b1:complaint	?IB@f
b1:complet	4Je<L
b1:complete	;MO?b
b1:compte	J[=2I
b1:concert	UK?>T
b1:conclud	8Ek@:
b1:confirm	FOIj6
b1:constaté	>MIJf
b1:continu	;KS?X
b1:contract	:LD<f
b1:contribution	=NCDe
b1:correct	;KCDg
b1:council	BI>Gb
b1:counter	FL9_M
b1:coupon	AE6Fi
b1:course	=L]EM
b1:cover	C9Y;S
b1:coverage	<DGCe
b1:credit	DB64o
b1:cross	@LIIe
b1:cuenta	VbAA3
b1:current	EMlF5
b1:d	5BeA?
b1:d'expiration	IMbM>
b1:d'ici	fI:[4
b1:dagteken	@G@Eg
b1:daily	EK;;g
b1:dan	;GYY<
b1:data	HLBJa
b1:date	TGH@X
b1:dated	E@N<_
b1:datum	=F:Aq
b1:days	E=H8c
b1:dd	=G:@n
b1:de	F>)4r
b1:deadline	HE>f<
b1:deal	?HZCN
b1:debit	RO3QR
b1:decision	;FAXV
b1:declaration	CI,Vh
b1:delinquent	fA6G?
b1:deliver	EJ<UV
b1:delivery	8G@>j
b1:department	?NDaP
b1:deposit	IC??b
b1:depot	ENA<e
b1:der	4=c@G
b1:description	?JKLa
b1:desk	SK>OQ
b1:detail	3Idg2
b1:dies	LBi99
b1:diesmal	@YEKM
b1:direct	?eGC?
b1:disappear	4@a[@
b1:discharg	aI:;P
b1:discharge	ENEFd
b1:do	aBc35
b1:dob	EHBDg
b1:does	bHB@L
b1:done	;@UWR
b1:door	SH6E_
b1:dose	:HDWU
b1:down	"AJ6h
b1:draw	4K@Cn
b1:drop	OG8c@
b1:dt	dIE@=
b1:du	HYd@2
b1:due	gMIO5
b1:e	ZZ/?I
b1:early	:J?Kh
b1:ee	FKHHa
b1:effect	.Ba:M
b1:effective	aG5DO
b1:eingegangene	5EIJk
b1:einlösbar	;Fa<I
b1:el	_;O?D
b1:electric	ZLF?O
b1:emisión	AIDBd
b1:empiezan	FKABa
b1:empty	MK<?^
b1:en	R:QBU
b1:end	9@l6A
b1:ended	5EI9f
b1:endet	3;W7S
b1:ends	";a+U
b1:energy	eB38E
b1:engineer	INIIa
b1:enrol	=MBSZ
b1:entitl	?M?Ke
b1:entre	BMI<h
b1:entro	aAPa*
b1:entry	8GY@P
b1:envelope	eMGS9
b1:er	KA>Aa
b1:erfolgt	9KEGf
b1:erlischt	BFiE7
b1:es	^D2CK
b1:estimat	HJCCa
b1:estudio	BHHIa
b1:et	MJ?b@
b1:even	_L@U?
b1:ever	?K[HM
b1:exam	0E<hF
b1:examination	6J4aY
b1:example	@HlH4
b1:exercis	EMAGb
b1:exigible	eC:G?
b1:exp	7<g>@
b1:expect	kI@C;
b1:expir	;;l1>
b1:expiration	=Dt:.
b1:expire	(8Y^E
b1:expiry	3?g8A
b1:extraction	ELEKc
b1:f	SF8Ba
b1:fall	c;':K
b1:far	@NfF;
b1:fecha	^?<?I
b1:fee	U?6-Y
b1:fees	dD8AB
b1:fest	aGLMC
b1:file	/^EAZ
b1:filed	<J5fJ
b1:fill	0E;<s
b1:fin	5>[7O
b1:final	S9a:A
b1:findet	GIHEa
b1:finish	"8m/K
b1:first	M["%a
b1:fiscal	EMLKa
b1:fitt	L>48b
b1:fixed	,EL9b
b1:flat	=LXCU
b1:fly	HIR7W
b1:flying	YH=?S
b1:follow	AB24j
b1:food	;MBDh
b1:for	L3MOS
b1:force	8G]8M
b1:form	FB.ZQ
b1:fortnight	UG>RN
b1:forward	DKLGc
b1:free	W@*N]
b1:frist	aK?GB
b1:from	H>#2l
b1:full	^B5CO
b1:fund	AF[5Z
b1:fällig	Q1Kb=
b1:fälligkeit	aCACK
b1:gas	XK?HY
b1:gate	>MLEa
b1:gave	BMGKd
b1:geb	EJAGf
b1:geboren	AF=Ef
b1:geldig	=BNBZ
b1:gilt	9HY9S
b1:given	[J6:R
b1:go	b?05V
b1:gone	8FQ?]
b1:good	=;])R
b1:goodbye	6G]CO
b1:got	aN=a=
b1:grace	gFDH2
b1:grant	>HRFU
b1:gst	GMJCe
b1:guarante	;Bd=B
b1:guarantee	JLeJ;
b1:gültig	4?O.a
b1:h	ZJ69T
b1:had	CM>W]
b1:half	WG?<P
b1:hall	DJ=4i
b1:hand	Q@;NY
b1:happen	__CD8
b1:has	%J)a]
b1:hasta	R8LQJ
b1:have	sGB-:
b1:hear	@KBZV
b1:heard	IKCLa
b1:held	aH1?O
b1:here	lGD2A
b1:het	>K:X[
b1:him	LJE=Z
b1:hire	=KSFU
b1:hold	>Ea/O
b1:home	WG2UO
b1:honour	aHS=?
b1:hour	IKQ>W
b1:house	;M@=g
b1:hrs	?HSaD
b1:ihnen	:ICGg
b1:in	N>"Vc
b1:increase	;LJMe
b1:inspection	BK/fH
b1:instalment	LX6BU
b1:insurance	;=A>k
b1:interest	S@6DV
b1:inv	DNGLa
b1:invoice	"F=E~
b1:is	OJ?NW
b1:iss	GN>Nf
b1:issu	=G>@n
b1:issue	&ENCd
b1:ist	_:61U
b1:itself	NCB@Y
b1:january	<LPEa
b1:join	;IABi
b1:journey	BJa@J
b1:judgment	BMJMb
b1:junta	=IBEe
b1:just	OP1A_
b1:keys	@JdAG
b1:kitchen	<L:Ta
b1:know	0JHm<
b1:konto	h<8@;
b1:ksh	kG@K6
b1:kündigung	KK;Je
b1:lady	UM9DS
b1:laps	/<Z9T
b1:lapse	=GXEO
b1:last	MF7"g
b1:late	CE=Ae
b1:later	P@TTH
b1:latest	RJ@[D
b1:le	aB9VB
b1:lease	2>SRR
b1:leav	/I8=v
b1:leave	4CQ;g
b1:left	MGd=>
b1:lesson	[IX9C
b1:letter	0E6Rh
b1:lieu	<H=0n
b1:lift	9NEHj
b1:like	HNaF@
b1:live	BI=Gg
b1:loan	KB17i
b1:lock	3ASa9
b1:lodg	NI;aK
b1:lost	@HdFF
b1:läuft	9Aa=K
b1:m	/CaBP
b1:made	?C0Wa
b1:mail	2G0Mr
b1:make	GLCEc
b1:match	8N?Kl
b1:matur	8JfF@
b1:maturity	,DaAH
b1:mckinnon	BDCDa
b1:mean	;MJZY
b1:meet	YC>)T
b1:member	?Ce9D
b1:met	>L?aF
b1:meter	;BTPU
b1:midnight	ICc8E
b1:minimum	0NNMo
b1:minut	AKDHg
b1:miss	ELFAd
b1:moira	>@L>[
b1:monday	[H<<[
b1:money	aCB0O
b1:month	E4>5o
b1:more	3J]QS
b1:mortgage	=K_DJ
b1:move	TFY0K
b1:moved	6J:Y]
b1:must	bL8?I
b1:möglich	>GWSO
b1:n	cGFJ@
b1:nacimiento	FKECd
b1:name	/@OOd
b1:nd	CV=D[
b1:need	I:bQ6
b1:new	=GYFY
b1:next	ZL7WG
b1:nicht	a@P=I
b1:night	7I<<m
b1:no	>J=En
b1:noch	2EFQ[
b1:noon	MCT]?
b1:not	aD.0g
b1:noth	5MDLk
b1:notic	AGE?d
b1:notice	(CXQU
b1:now	OF<<Z
b1:nur	FN;Cc
b1:nämlich	aL^J9
b1:née	EJCFb
b1:o	GM:Gg
b1:och	>FTCR
b1:of	RH93b
b1:off	S9eA<
b1:offence	BNFNa
b1:offer	FI8;k
b1:office	RC9aN
b1:officer	EMRa:
b1:on	W;3qB
b1:one	BYB<_
b1:online	VC5[C
b1:only	1DY5Y
b1:op	,?+dO
b1:open	TA.Ka
b1:opt	HLKGa
b1:order	=PO6^
b1:out	<6i6M
b1:outstand	kJ=?7
b1:over	0)d*T
b1:page	]LEb5
b1:pago	=F@Dg
b1:paid	_<Q1G
b1:paiement	bJCI@
b1:paper	AI::j
b1:parent	XKA;X
b1:parish	KOKCa
b1:part	YG7BO
b1:parte	:LEJf
b1:partir	AMABf
b1:party	XD;8V
b1:pass	KNAMa
b1:passport	@I7Va
b1:pate	GJB>c
b1:pay	^V7,K
b1:payable	l?39=
b1:paying	bLB>D
b1:payment	pC/,D
b1:pays	[JC@I
b1:penalty	VMG=R
b1:pension	9]BIR
b1:period	0>B?s
b1:periodo	FMJLa
b1:permit	LLaJ@
b1:phone	=K?;n
b1:pick	CFFIb
b1:place	0II8j
b1:plan	RaaM+
b1:plann	Db8DN
b1:play	3EU:Z
b1:please	SGcA'
b1:point	BK?VW
b1:policy	1>7=r
b1:pool	=DU?X
b1:post	TD/2^
b1:postmark	LAA>Z
b1:pour	Z?5X@
b1:premis	>L_GG
b1:premium	7M9Hp
b1:prepar	CKDGc
b1:prescription	CDJ@Z
b1:present	SA>FW
b1:price	([N?Z
b1:print	WE./_
b1:produc	CMINc
b1:property	a?7?T
b1:prélevé	7kEJ6
b1:prélèvement	X9=DS
b1:public	BNHHa
b1:purchase	9F;Lj
b1:quarter	T@:<[
b1:quarterly	8@[FZ
b1:quote	aCBFC
b1:r	1<R@c
b1:ran	GM9If
b1:rate	ICj9?
b1:raty	jBDA7
b1:read	/C/ba
b1:ready	Q?36c
b1:receipt	7I9Ob
b1:receiv	TB6RP
b1:rechnungsdatum	@CACe
b1:record	9E9?n
b1:redeem	DBI5b
b1:refresh	CJe>9
b1:refund	;IDKh
b1:register	6B.b_
b1:registration	DFK@a
b1:releas	PF?EW
b1:reminder	>IFAd
b1:remit	eIDA;
b1:ren	FM,Jt
b1:renew	@6X-[
b1:renewal	.?a6P
b1:rent	Y3Y:K
b1:reopen	?M@Ci
b1:repair	?KfG>
b1:replac	BMaAD
b1:reply	9G;Id
b1:report	9J:>q
b1:requir	N9g1=
b1:resolv	=NHKf
b1:respond	>I@?d
b1:rest	NHP3Y
b1:restart	7JD?n
b1:retir	DJ?Gd
b1:return	0?4[[
b1:review	3B<Zd
b1:ring	AMD;f
b1:road	9HR9a
b1:roof	;LDBf
b1:room	2G7Tj
b1:round	UIC=V
b1:run	RI8F]
b1:runs	"3N(d
b1:s	7H>Yl
b1:sail	YG=BU
b1:salary	OX:FO
b1:sale	6F6Cr
b1:same	MOI_9
b1:saving	>A<Ci
b1:say	bOXB:
b1:says	@L>>d
b1:scadenza	[;Q?E
b1:scan	>E9P]
b1:schedul	[P55K
b1:school	5N9dL
b1:sdn	IIGFa
b1:season	8CRYN
b1:second	eKFC>
b1:secretary	MMDf6
b1:security	DLDFa
b1:see	-C=:t
b1:seen	=JBCg
b1:seit	HL>Jc
b1:send	NI46a
b1:sent	:HB?i
b1:servic	9I6Ub
b1:service	8ALQX
b1:será	<JRAW
b1:session	K;4^K
b1:set	ZD;=P
b1:settl	zI98)
b1:settle	[IA?N
b1:settlement	aFCKB
b1:shift	?HS=Y
b1:ship	?<>Eg
b1:shoe	=BE^R
b1:shop	EFY=U
b1:shout	ALCe<
b1:show	?MBKg
b1:shut	E<IQ[
b1:side	=KCHc
b1:sie	D8=Nd
b1:sign	TC(]M
b1:skip	?MFUZ
b1:slot	9I=Je
b1:so	V:?]F
b1:soit	jI=97
b1:sold	:H<<k
b1:somit	LHeA>
b1:souscrit	EMAIc
b1:spent	T@k:-
b1:spätesten	[>RNB
b1:st	AABFd
b1:staat	6IHGg
b1:stand	PCB8Z
b1:start	=A"H{
b1:stay	3Fi6?
b1:stop	/8o(E
b1:store	>MCXZ
b1:street	BH8=m
b1:sunday	8MFbK
b1:supper	:D><h
b1:support	BHAHc
b1:surcharge	aJEI@
b1:surgery	XJD>R
b1:suspend	?I9Cg
b1:switch	EMDGf
b1:t	@DACd
b1:take	eA9:H
b1:tank	>G?XV
b1:tard	R?NQM
b1:tax	NCU:Q
b1:tb	CLHKb
b1:teacher	@M:aN
b1:tenancy	CDH@a
b1:tenant	;Ia:S
b1:term	B@[.R
b1:termin	YA:>P
b1:termina	MAT9Q
b1:terminat	5Bd=H
b1:terminate	>ElB9
b1:test	.A?a]
b1:th	aLJKD
b1:that	C:JUX
b1:the	M=<"h
b1:them	4DU^H
b1:there	;CL2g
b1:this	gY+J:
b1:three	f@IK>
b1:through	5?c4P
b1:thursday	BLEBe
b1:ticket	:EgT<
b1:till	LK;^N
b1:time	cU=HD
b1:to	H9DAb
b1:took	?G<9g
b1:town	MKA?]
b1:train	7HV@T
b1:transfer	F@0?k
b1:transport	@H>Fk
b1:travel	[FO7O
b1:treasurer	nNA<3
b1:treatment	@JSZF
b1:trip	=J5?o
b1:two	OKA@Z
b1:u	3JZDe
b1:uiterlijk	]G<]6
b1:uiterste	W>?DM
b1:unit	7I_<Z
b1:unpaid	^C4?L
b1:until	I@POP
b1:up	D/XKS
b1:upi	BNFHb
b1:us	X<8[I
b1:usd	^KKK@
b1:use	,APBb
b1:used	6Ej8C
b1:v	6B<5p
b1:vacat	9Kh9B
b1:vaccination	<D4W^
b1:valable	:AO7_
b1:valid	;9a*Q
b1:validity	@Eb@A
b1:validité	=Gg<<
b1:value	0F<bQ
b1:vence	HFn<1
b1:vencimiento	a?Y<9
b1:verliert	HIaI>
b1:verloopt	<CX=P
b1:vers	9D=X[
b1:versammlung	HOL?d
b1:versé	>DDEg
b1:vertrag	?FhG:
b1:vertragsende	?FR@S
b1:visa	S?GFV
b1:visit	WB>WM
b1:void	2@m;>
b1:voraussichtlich	;IGJd
b1:vos	M<:9Z
b1:voucher	GLBLa
b1:válida	:BjA6
b1:wage	[<5;Q
b1:wait	_M8XD
b1:want	aG.RI
b1:war	WF@EP
b1:ward	=HABh
b1:warranty	@GiD8
b1:was	4G7=v
b1:watch	=KO>W
b1:water	?N?Ic
b1:way	;G>Bk
b1:we	<C<5l
b1:we're	4G>8l
b1:wedd	?J>ZP
b1:week	H</Ck
b1:when	ba?<:
b1:which	SL4cL
b1:will	RAS:P
b1:window	XG39X
b1:winter	@KDJa
b1:wiped	:G^DK
b1:wir	M-7:c
b1:wird	RRQ4J
b1:with	R<-UW
b1:withdraw	>F=bE
b1:without	eJDE=
b1:wordt	[B;CP
b1:work	0AKSa
b1:writ	4LbU0
b1:written	[H;FO
b1:wrote	BNJMa
b1:wurde	=G=Gh
b1:wypłaty	5EGDj
b1:y	=K>@k
b1:year	J89.p
b1:yes	=K=7h
b1:you	a=+<[
b1:your	]?V*G
b1:yourself	iKD=@
b1:zahlbar	O?48[
b1:zahlung	mH<@7
b1:zeit	IOCOb
b1:zeitraum	BL>Lh
b1:zone	ENJIb
b1:{x}	2@Y7g
b1:£	d+:FA
b1:échéance	U;Y<G
b1:überweisung	kI>>4
b1:€	aX:?@
b2:#	O?KKX
b2:$	@](7b
b2:%	>G^EL
b2:.	M@K:Z
b2::	95^[M
b2:;	I?0T_
b2:a	Q;UFO
b2:ab	;CTGY
b2:abc	FMmL3
b2:abonará	=KGFd
b2:abrechnungszeitraum	GM@Gb
b2:accept	[J<YB
b2:account	LUQ:N
b2:admission	CLF>b
b2:admit	;E5Gm
b2:after	hF.6E
b2:again	:OHdB
b2:against	ZJaC8
b2:agre	4@P;h
b2:agreement	=IgC=
b2:all	iHM7G
b2:allow	]M6EU
b2:am	4HP^W
b2:amount	_>D6K
b2:an	=CVNQ
b2:and	UOo44
b2:angebot	?I7@h
b2:annual	*D8aY
b2:any	7@McO
b2:are	X;IAS
b2:arrival	FKA=h
b2:arrive	BMBGe
b2:as	EUR>R
b2:asked	II;9_
b2:at	Q>OCR
b2:aura	BLI=e
b2:auto	P]YI?
b2:avise	<LBe<
b2:award	dJf@-
b2:b	a>D?O
b2:back	=MDS]
b2:balance	SY9?M
b2:bank	Ue3[9
b2:bar	:JEGg
b2:becom	_K@MV
b2:bedrag	HB>=a
b2:been	YD5&b
b2:before	U?9<]
b2:begin	aOKNB
b2:bei	RB1<Y
b2:being	aKdH2
b2:betrag	RT;<P
b2:between	=K<Co
b2:bill	8F;C{
b2:bite	fJJL;
b2:bitte	kG7O3
b2:blood	AKAe>
b2:bond	aNZC>
b2:booking	FND<e
b2:bought	@MAJd
b2:box	_>>DK
b2:brandt	ELFMa
b2:brought	=IG^M
b2:buchen	TeBF3
b2:by	MQW%X
b2:c	CLfI=
b2:calendar	dJ=EB
b2:call	DF0_T
b2:came	SI<=]
b2:can	>E3bR
b2:car	BKcCA
b2:card	M-XIL
b2:carri	;JW9R
b2:case	:K8Yb
b2:cash	CKF@b
b2:certificate	EJcAD
b2:change	DMBPa
b2:charg	ZV8GM
b2:charge	a?JWB
b2:check	0Yj/E
b2:christma	7LFEk
b2:claim	>CH7j
b2:clas	6H^WD
b2:clear	vJ;92
b2:clinic	EL=;i
b2:clos	CDE/j
b2:close	jNEA<
b2:code	TJW?H
b2:collect	aW6K:
b2:collection	?D[HW
b2:columbu	BDCDa
b2:come	D=J)f
b2:commenc	?LeMA
b2:committee	aJH?F
b2:company	bOKLC
b2:complet	HOCNb
b2:concert	ALEGe
b2:contract	9FZ?M
b2:counter	l@A?:
b2:course	=K<Ck
b2:court	GI=YR
b2:cover	3CW7T
b2:coverage	EH=Fg
b2:current	@AKHc
b2:cut	cK>DH
b2:cycle	@HCLg
b2:dal	@M_ID
b2:das	aEADE
b2:data	?DG@a
b2:date	V@ILR
b2:day	Q:HMT
b2:days	fBR;9
b2:debit	aP4AO
b2:deduction	jFEH8
b2:del	YD*aG
b2:delivery	BJ[=T
b2:den	Bab=9
b2:depart	FOCKd
b2:deposit	aDMZ5
b2:des	ZI3>R
b2:description	BDMNd
b2:desk	FMU>X
b2:die	S<3O_
b2:direct	%K8Pj
b2:discharge	KJ>@c
b2:discount	4LaAO
b2:dit	cKLM=
b2:do	T@0WS
b2:document	EJ@Df
b2:door	8I4Bo
b2:dose	>G>YW
b2:down	4NBS]
b2:draw	AL>Di
b2:drop	4CLY^
b2:du	MA];G
b2:due	T9'dD
b2:e	99VPW
b2:each	A4?Fg
b2:easter	CMHCb
b2:eerste	?MKLd
b2:effective	<HaGJ
b2:electricity	;IA[_
b2:end	S<Z4F
b2:endet	YEZ?@
b2:enter	@MBCh
b2:es	3FNXQ
b2:est	NF[<K
b2:estimat	>LS^D
b2:euro	BE;Ae
b2:even	=MB:h
b2:every	@G8bU
b2:exam	HLHCa
b2:exchange	FNJHa
b2:exhibit	FJ?Ld
b2:expect	7JRA^
b2:expir	7HmE6
b2:expiration	:EqD1
b2:expiry	;C^BF
b2:extra	hEEW5
b2:facture	AJFEa
b2:fall	[FL8K
b2:farm	DIIAa
b2:fecha	<HE?d
b2:fee	WE<:R
b2:fell	;MA>g
b2:final	e5-5L
b2:finish	?M?@c
b2:firm	aLMHB
b2:first	SI<JV
b2:five	=NJLf
b2:fixed	]LcF2
b2:flat	:KW<S
b2:flight	ELEIa
b2:for	YP=LK
b2:force	;JZ>M
b2:form	oMIa'
b2:free	(AY,Y
b2:fri	AMH?h
b2:from	W?W]>
b2:full	TN_a3
b2:fund	gGH@6
b2:für	<IEEd
b2:garage	aIHLB
b2:get	WDG4W
b2:gets	f<;@F
b2:give	oH;4<
b2:given	GMQ9Z
b2:go	V9Y'L
b2:goes	K?a1O
b2:good	UGa;@
b2:got	OJB=[
b2:had	HaC<P
b2:half	FD:ZR
b2:hall	<D6aP
b2:hand	NJ>YO
b2:has	bN[F8
b2:hauptuntersuchung	;Fd5J
b2:have	:EXTW
b2:haven't	JIQa6
b2:hear	?K@?g
b2:her	QBB0Z
b2:het	aC95K
b2:him	>L?cD
b2:hire	3FLKY
b2:his	YA/QR
b2:hold	^F3aJ
b2:home	@IE9f
b2:hotel	HIC>a
b2:hour	>L>=j
b2:house	aK9ID
b2:hygienist	CH>[O
b2:i	Ta'CH
b2:i'm	9KEDh
b2:if	^?1b7
b2:ihn	UK^C;
b2:ihnen	BFBGd
b2:ihr	;G1Co
b2:ihre	I;DK]
b2:ihrer	HJ?Fd
b2:im	;HCDg
b2:in	L<XMI
b2:information	DH>Lg
b2:inspection	EJK>_
b2:insurance	<H>Fj
b2:interest	6H9Im
b2:international	IIGFa
b2:into	8J9Ep
b2:invoice	V?26T
b2:is	OQUW@
b2:isn't	fJM5E
b2:issu	KN.Kr
b2:issue	3I-Ew
b2:ist	JG^X8
b2:it	YLO@K
b2:it's	IDj2=
b2:its	F=TGS
b2:jahresbetrag	dGJH<
b2:jour	XJ>C[
b2:jubilación	BJKLa
b2:k	FNFIc
b2:keep	]L><X
b2:kindly	DKIe9
b2:know	FL[X@
b2:konto	AJHKb
b2:kontoauszug	EKKKa
b2:kündigung	9JTEW
b2:la	]AA1Q
b2:land	;MDIe
b2:landlord	^K9=L
b2:last	C7_&Q
b2:late	8D@Fl
b2:lease	V@:;d
b2:leav	JAa]>
b2:leave	R<O6[
b2:ledger	?LIJd
b2:left	6G2Fs
b2:lesson	NH>>X
b2:licens	:K[QF
b2:like	jKE@:
b2:link	^JMY3
b2:list	BK6^[
b2:llu	_D>CD
b2:loan	6HXGT
b2:loopt	?CTAT
b2:lot	BMAMe
b2:machine	@EI<_
b2:made	=LCAg
b2:mail	8Igd-
b2:make	WLC4_
b2:me	qJ7M)
b2:medical	EM:WZ
b2:membership	8G^BL
b2:menu	DK;Ef
b2:meter	FJ;=i
b2:mile	<IaFD
b2:minimum	eJfK)
b2:miss	-F?Zb
b2:mon	DK>aR
b2:money	rK>55
b2:month	NR@WM
b2:monthly	i<96?
b2:mot	>J_9R
b2:move	:JC3j
b2:moved	7KTYN
b2:mr	S>,VR
b2:mrs	4G<Ta
b2:must	F@GSY
b2:my	_G8QM
b2:n	6I:Cp
b2:name	WIXa5
b2:need	OK8YT
b2:net	aLI@D
b2:new	"eX(K
b2:next	aMY[+
b2:nicht	:]a;H
b2:night	<L[^>
b2:no	F@PLX
b2:noch	>Lb8G
b2:nominat	=JJKd
b2:normally	BMBAa
b2:not	B:UEa
b2:notice	3H]7l
b2:now	_FQR@
b2:number	^JB2R
b2:nur	@JRAW
b2:of	:IIGe
b2:offer	>I4=q
b2:office	DH8^V
b2:old	QFL<Z
b2:on	TD8TY
b2:one	b?NCE
b2:online	YNCV>
b2:only	3HXYK
b2:op	9IDAk
b2:open	6FKIb
b2:openstaande	SIE?V
b2:order	.^JKO
b2:original	?KBBd
b2:other	7LECj
b2:out	a=P.M
b2:owe	OG>Aa
b2:own	>J@ZR
b2:package	WFaI:
b2:paga	gKA><
b2:page	,IESn
b2:paid	a@R3I
b2:par	NC<?a
b2:parent	AGY=[
b2:park	4GCQf
b2:part	PJ:J[
b2:participation	aHJLA
b2:pass	DHhI5
b2:passport	>GYSM
b2:past	^J9DR
b2:pay	a<81S
b2:payable	>LKLb
b2:payer	RG6<W
b2:payment	J_15X
b2:pension	QE6Ba
b2:per	aIXI?
b2:period	FDR>W
b2:periodo	CNALg
b2:photo	>I@8i
b2:piano	XG:>R
b2:pick	8F:aV
b2:plac	@KDWT
b2:place	9I[FM
b2:plan	6AGR_
b2:plazo	cNKN=
b2:please	WDM'Y
b2:pls	aMJD@
b2:plus	R?SNJ
b2:pm	?ME[O
b2:point	HJBHa
b2:policy	6AS6Y
b2:poll	BK@=g
b2:post	XK><S
b2:premium	ZL_K=
b2:prend	=DZ?M
b2:present	GJeI:
b2:previou	DMBLd
b2:pric	DI4Cl
b2:price	D;LBa
b2:print	>JAYU
b2:protect	>NhG;
b2:protection	XM_J;
b2:próxima	;DX=U
b2:put	aNIKA
b2:quarter	?OHOd
b2:quote	>L6Gl
b2:r	W>,5W
b2:rabi	=FMaH
b2:ran	BK:Ih
b2:rata	bLFF@
b2:read	GMDDd
b2:real	dGHG=
b2:receipt	<MDT]
b2:receiv	,JKHi
b2:rechnungsbetrag	GFE?a
b2:record	=L=El
b2:register	]CXE@
b2:registration	_IcG5
b2:reiseversicherung	@EW@O
b2:relevé	?HHBd
b2:remain	IDi>;
b2:ren	CLeI>
b2:renew	<K[BP
b2:renewal	=GP9b
b2:rent	^A7SG
b2:rental	XJbC=
b2:reply	@NGc@
b2:report	CL>WT
b2:request	<MBf>
b2:return	9HWYI
b2:ring	VK<j1
b2:road	TJO9Q
b2:roof	CMT>]
b2:room	UI@@W
b2:rota	:HA8f
b2:round	FJ@TW
b2:rs	dJA<A
b2:run	*AbVJ
b2:runs	S9_7B
b2:régler	aE:;H
b2:s	1Ay5-
b2:sale	BI2Co
b2:saving	Qa@HI
b2:saw	DL=Ig
b2:say	6J9fT
b2:says	UDF=T
b2:scheme	CMDHa
b2:school	aF8:U
b2:se	0;U3a
b2:season	2HM6l
b2:second	HC=2d
b2:see	WI7@S
b2:send	aD0>V
b2:sent	BK<YY
b2:sera	6^64W
b2:seront	;LECg
b2:service	AAX)]
b2:set	G=EIa
b2:settle	jL<@7
b2:settlement	iMKI7
b2:shall	DBa@M
b2:shar	:L>aN
b2:shed	:M=Xa
b2:shop	WKJ@X
b2:should	TD44^
b2:show	AMAFi
b2:shut	5JaAF
b2:sign	-G1Gp
b2:sind	^M>?Q
b2:so	WI<:T
b2:solde	?KFHd
b2:sort	dMH@;
b2:spend	5E[NQ
b2:spring	>KGG_
b2:st	aDV]4
b2:stand	GKZ=U
b2:start	K=bZ;
b2:state	BGEIc
b2:statement	5IDGs
b2:stay	9GA>f
b2:still	mD4>=
b2:stop	@IbDC
b2:storage	IK<Ke
b2:store	[KbB7
b2:street	6G8aV
b2:student	9I>Ei
b2:su	WW7CI
b2:subscription	AIgJ:
b2:such	UJ=FT
b2:summer	BL6fA
b2:switch	<HRJU
b2:tagen	XK>DR
b2:take	g9(:V
b2:taken	K]5CR
b2:tax	L@X8N
b2:te	ZFA=M
b2:tell	.HTm)
b2:tenancy	IM9Li
b2:tenant	@LV@W
b2:term	:CHYZ
b2:terrace	@LLaC
b2:test	8D]?U
b2:text	DN@<g
b2:than	VL:Z<
b2:that	KDUe9
b2:their	KH6XY
b2:them	QLS;Q
b2:they	:Jc>F
b2:this	V6BRS
b2:through	_L?JF
b2:thursday	7KB=l
b2:ticket	EO?Kf
b2:till	TBU;L
b2:time	_H?CK
b2:to	K@BSZ
b2:top	8[[AI
b2:total	/F<Bw
b2:transaction	;L@Cg
b2:travel	@LBGc
b2:trial	=HEJa
b2:trip	@K-Ds
b2:truste	=OJCi
b2:turn	8L6;n
b2:two	NCaKI
b2:u	Z>ORC
b2:under	9IVBU
b2:unit	@I;XY
b2:uns	?Ji>6
b2:until	-FY:P
b2:up	T@O-U
b2:us	0DSAn
b2:use	1Fq0A
b2:used	?MNLZ
b2:uw	0>)Vn
b2:valid	7B[WE
b2:validity	9Ag6<
b2:valuation	<F;XT
b2:van	7IfEB
b2:virement	AHFJa
b2:votre	AY33[
b2:voucher	MNdN>
b2:vous	UA8X@
b2:válida	=HFC_
b2:want	WH?QM
b2:was	@D5Eq
b2:we	I?LEZ
b2:we'll	a:N5N
b2:week	_=YU:
b2:went	AD;Gk
b2:were	MF::b
b2:when	WMI?S
b2:which	aE*]E
b2:who	8H:Qc
b2:will	>ORYJ
b2:wind	;FYAN
b2:window	XJ@FS
b2:wir	KV>DU
b2:wird	1A:Bq
b2:with	?;OAc
b2:without	^G;SN
b2:won't	?MLJa
b2:work	@IPDa
b2:would	UJB;X
b2:written	>OZHN
b2:year	;B[<P
b2:yearly	=J@Hh
b2:you	T>HNP
b2:you're	8G;Th
b2:you've	>L][@
b2:your	TH=@a
b2:zahlung	6LCHi
b2:ziehen	a8JIE
b2:zone	>NDKh
b2:{x}	K8MGX
b2:£	ZF32T
b2:ª	:LEJf
b2:à	G;NYI
b2:été	<;8@m
b2:€	O3)0e
b:!	SaH;I
b:#	cCNCO
b:$	iY.3G
b:%	U@Q2S
b:?	6K:a_
b:aa	<EQ@a
b:aais	EI?@f
b:aan	IH=;a
b:ab	AZ83a
b:abara	ENGIa
b:abbonamento	=GW:R
b:abbuchung	k;?D6
b:abc	<FaDK
b:able	JKa7L
b:ablesung	DGBFd
b:aboard	FM?d?
b:abonar	aK;>D
b:abonnement	GWQ;N
b:about	.>=ca
b:above	WD^2B
b:abrechnung	:JHHg
b:abrechnungszeitraum	BI8Bl
b:abroad	RC@ZS
b:abschlag	WFF@Q
b:accept	T:Va8
b:acces	6Do77
b:accident	:ABAf
b:accord	DJSb?
b:account	aL8@P
b:accreditation	?KEH^
b:acct	<^BIP
b:ach	7LJNh
b:acompt	nELJ2
b:acquitter	lNBI3
b:acros	dLCK>
b:actie	>C(<u
b:action	7a>DU
b:active	:Fa;G
b:activity	:H;Ci
b:actual	EKGHe
b:add	TG4RS
b:added	4<49x
b:additional	]I>FL
b:addres	6BLL_
b:adeyemi	Ge9AB
b:admission	OE;7b
b:admit	0@a5I
b:admitt	FB@>h
b:adopt	BMHGb
b:adult	EJ^<R
b:advance	Z>3=O
b:af	BFaEC
b:after	T>b2G
b:again	LJ"T_
b:against	WHa=B
b:age	?I=@i
b:agent	CD<S]
b:agm	J@3,f
b:ago	XObE;
b:agre	VRT/L
b:agree	NOHaA
b:agreement	3Ft:E
b:ahead	f@/EI
b:aid	'BZaI
b:airline	>KA=e
b:airport	>L8@j
b:al	_<CTF
b:alarm	:J=Yb
b:all	YUL9L
b:alla	9?d8B
b:alle	;H^=N
b:allen	=_CFM
b:allotment	RH]?E
b:allow	OAY3I
b:allowance	8KBJl
b:along	SFC6Z
b:already	;I:Ln
b:als	_CM?G
b:also	K?Me@
b:alter	GIJIa
b:ambulance	PG?D]
b:amende	iLFH8
b:amount	gB40M
b:ams	ENDGf
b:amy	;K=Ci
b:an	B:KaP
b:and	RBWa>
b:angebot	>I6@h
b:angegeben	CDGGa
b:anneli	9E;Ao
b:announc	DK9Ki
b:annual	T:La=
b:annuity	:LSD^
b:anos	;CfD=
b:another	W?^R8
b:answer	4D3=s
b:ante	Q8IaB
b:antiviru	?H_AH
b:antrag	FM?XU
b:anträge	<M@aB
b:any	H</dW
b:anyone	HI9eE
b:anyth	dDIY4
b:app	RM<]F
b:appeal	670qE
b:appear	IK4XU
b:appli	N?OHU
b:applicable	KN<Lg
b:applicant	5K<@n
b:applicant's	=LHMe
b:application	GD&Lk
b:apply	FF.Sa
b:appointment	+>IYZ
b:appreciate	]MD:Y
b:approv	F=D;e
b:approval	<Id:D
b:apr	YD<AP
b:aprè	?JfC;
b:apt	>OBKj
b:arbeiten	CFCFa
b:are	a>PMD
b:around	8=B*u
b:arr	IMCHd
b:arrangement	gIT=:
b:arrear	@64.m
b:arriv	HA'3t
b:arrival	9D1Z[
b:arrive	M9M8a
b:as	NK_<J
b:ash	>K=7l
b:aside	XKL5O
b:ask	^>?k*
b:asked	S?@&a
b:asking	HJ:<a
b:asks	WJU>F
b:assembly	=G>Md
b:assess	5K<Gq
b:assessment	KD(YW
b:assistant	LO@Na
b:assurance	;Gc>B
b:at	[>DTM
b:atm	<JKJg
b:attend	5H)aX
b:attestation	CJEHb
b:attorney	JNfM:
b:au	T9MBS
b:auction	5J?@l
b:audition	BL@Be
b:auditor's	LL=Ma
b:auf	.?ZQP
b:aunt	]M;IP
b:aus	1BeFL
b:ausgeführt	@F@Ed
b:ausgleich	eKE:E
b:australia	@NPDa
b:auszahlung	%=57}
b:author	ILE<c
b:authoris	@LeHG
b:authority	YLaN;
b:auto	M^d65
b:automatic	-j1AG
b:automatically	QP1Ha
b:autopay	)nJD>
b:autumn	LAR?S
b:available	K>K8a
b:avant	N3I^F
b:ave	aK[D?
b:avez	UC2UK
b:avis	CG@>c
b:avise	<LBe<
b:avoid	ZJ86U
b:avon	EIB@c
b:award	E<G.c
b:away	L2P@W
b:b	E4^NK
b:baby	?>-Io
b:bachelor	HPFMa
b:back	1;EkV
b:badge	2Ch<G
b:bag	@LTaL
b:bags	EM?He
b:bail	6C_:K
b:bakery's	:JEGf
b:balance	aJS/I
b:ballot	/H3hM
b:banco	dLFJ;
b:bank	Pa)MT
b:bank's	=G^FH
b:bar	aF9:J
b:barcode	7M>Dk
b:barn	BLN@^
b:based	LNAKa
b:bath	EMaCE
b:bay	>FE^Q
b:beach	?NWFT
b:bean	;H7aU
b:bear	^H=IG
b:beca	BHHIa
b:because	VFa?C
b:become	?H_ZH
b:bedrag	a96.P
b:bedroom	BNCLd
b:been	RC?QX
b:bees	MKBi8
b:before	Z<NYA
b:befristet	<ET4U
b:began	2@,:{
b:begin	;@=.v
b:beginn	EbF9N
b:beginner	?E?<h
b:beginnt	@GFD_
b:begleichen	iIC?9
b:behandlung	@LAKf
b:bei	QZC0Q
b:beim	VCG?T
b:being	X:T*O
b:beitrag	<R=Hd
b:beitragsrechnung	FLDFa
b:bekommen	<MMMd
b:bell	aK?8L
b:below	E[8ZH
b:bench	SG>AX
b:benefit	I<[6O
b:bereit	BHDGb
b:berth	iEHA;
b:bescheid	WC4TO
b:beschreibung	9B@<g
b:best	<F?<f
b:beste	>KZJV
b:bestätigen	:EQXR
b:betaal	aFCC?
b:betaald	<ICJf
b:betaaldatum	W9<AO
b:betaalt	eD56A
b:betal	>H>De
b:betalen	a@=<G
b:betalplan	gJKJ9
b:betrag	YZ2/K
b:between	CH4Il
b:beyond	1Ja8M
b:bezahlt	9HELh
b:bezwaar	CK>c>
b:bhd	IIGFa
b:bicycle	5HFYZ
b:bien	XG:>W
b:bike	=>Y_E
b:bill	a?*5_
b:bin	:C[7W
b:binnen	gK<5@
b:bins	7J<Gp
b:bird	5F9@n
b:birth	BI<Dr
b:birthday	EF78l
b:bis	J2a^@
b:biscuit's	@GICb
b:bit	_:cC7
b:bitte	h<"r"
b:bitten	[B8]1
b:bizdate	GIFHa
b:block	(B]XM
b:blood	3?.]X
b:blue	?AURT
b:board	=='eU
b:boiler	;:M:d
b:bond	J9MAZ
b:bonu	:CNZR
b:book	T=AC]
b:booking	=M<UW
b:bookkeeper	fIFM;
b:booster	:G9fE
b:borehole	UL^@B
b:born	7B2:v
b:borrow	aJUI@
b:both	nD>E>
b:bottl	?L?R^
b:bought	H=?3e
b:bowl	MH=B[
b:box	8+VKa
b:boxe	7E<^T
b:branch	BA0Za
b:brandt	UJ@EV
b:break	CCNo1
b:breakdown	EMaLB
b:breakfast	TI8TN
b:bremen	AIBEe
b:bridge	9CE>e
b:bring	n:"CJ
b:broadband	EYH7^
b:brought	MH9ZS
b:buchen	haAE'
b:budget	>K?Hd
b:build	S>V4O
b:builder	PK0=i
b:built	BK8Dg
b:burial	AMbLA
b:burn	HLFGb
b:burst	BNCFe
b:bus	L5I;[
b:busines	[BI>L
b:buy	2D-?w
b:buyer	YB2aJ
b:by	_:Ae?
b:cad	DLJNb
b:caduca	-?c<J
b:café	TG>AX
b:cake	LF88d
b:calendar	hG8=@
b:california	DLA@g
b:call	Z:VND
b:calle	6Ia?O
b:came	GE07q
b:camp	3B7jA
b:can	R88WW
b:can't	3;lWE
b:canada	JDY6Q
b:canal	AKMa?
b:cancel	)FLk8
b:cancell	>IPPY
b:cancellation	CI<Ag
b:cannot	TLa:>
b:cantine	JJ>B^
b:car	:8_HR
b:caravan	YLO@F
b:card	CR[=L
b:care	G?]OI
b:cargará	UW<CF
b:cargo	Jb=8D
b:carnet	>LbZ6
b:carol	ALHCc
b:carpet	@L>SZ
b:carri	<<DT_
b:carry	SHb:A
b:cars	>I5dI
b:carte	.?aIS
b:case	MB=J_
b:cash	n<4"E
b:cashback	7K<Ml
b:cashier	YG77Z
b:castle	AJ[>M
b:catch	DNFMa
b:cb	IOJKa
b:ce	@XWZ8
b:ceas	9Aw;*
b:cease	.<u70
b:cemetery	DHC?c
b:cent	<LIFa
b:centrale	>Ka6H
b:centre	HI2Y^
b:ceo	GLGGa
b:ceremony	:F9]O
b:certifi	VN^I=
b:certificate	"<uJ@
b:certify	9INAa
b:cessera	@JjA5
b:cette	bAO5B
b:chair	LH7YN
b:chance	iMHA:
b:chang	:>=fX
b:change	"?Gw>
b:channel	ZE3HV
b:charg	Hl"6T
b:charge	id6D5
b:charity	>G;Fh
b:che	PD/F^
b:check	@HU5a
b:chemistry	GNFDa
b:chequ	S]@?G
b:cheque	cR*DK
b:ches	=FGBa
b:chez	AH5?m
b:child	aC8CL
b:childcare	EMcFA
b:chimney	9LDAi
b:chk	ELFEe
b:choic	<F:i<
b:choir	QBY9M
b:choos	dJIN>
b:choose	*DNp8
b:chosen	aJ9KP
b:christma	Oa,0V
b:church	YK;@M
b:cinco	:Hc>B
b:cineplay	=ATK^
b:cita	:J4Ep
b:citizen	UJ?aA
b:city	HF9Cc
b:claim	2M"da
b:claimant	GJF>^
b:clas	?7UBW
b:class	]F4;W
b:clean	JCL:a
b:clear	r;;>>
b:clearance	8DC>e
b:clerk	XI?-]
b:client	[A46O
b:clinic	.AAaU
b:clock	EG9]Q
b:clos	R7JCY
b:close	P8Xc5
b:cloth	EOKHa
b:cloud	>Cf=A
b:club	C9[FW
b:club's	@KYGN
b:clubhouse	UK=CU
b:co	T;JVK
b:coach	TB1.]
b:code	5@OOa
b:colin	EG<:h
b:collect	Rh"[;
b:collection	]]73H
b:college	TEa=B
b:columbu	BDCDa
b:com	LCV:Q
b:come	OOV<M
b:coming	9A>0p
b:commenc	*>@=l
b:commence	7H?>o
b:commencement	8G3Dk
b:comment	3E-vA
b:commission	>DBBc
b:commissioner	NF>aH
b:committee	RE<WN
b:community	?NC_J
b:company	CD/5q
b:compensation	9NDIi
b:competition	@LCIc
b:complaint	EF<<h
b:complet	/BU7c
b:complete	OH9aD
b:completion	VB5<Y
b:compte	JZ2PI
b:compteur	AGACa
b:con	[@O.J
b:concedida	BHHIa
b:concert	8>2%{
b:conclud	4Aq;5
b:conferr	=C;9j
b:confidential	=?:;h
b:confidentiality	JLFLa
b:confirm	?C"i^
b:connection	>JICe
b:consular	ZILY8
b:consultation	OI4;c
b:consumer	=NAaS
b:contact	EKV_?
b:content	2EQA]
b:continu	;KS?X
b:continue	RKg?8
b:conto	8F?Gk
b:contract	-=l:I
b:contractor	8I24q
b:contrat	MCM<X
b:contrato	4Fw=*
b:contravention	FNJKa
b:contribute	>MB_K
b:contribution	fB.1S
b:control	;LYHP
b:contrôle	:DW8V
b:convict	FMBFg
b:cook	CG?^K
b:copi	MH9f@
b:copper	]HXa3
b:copy	4ALZV
b:corn	AMHGd
b:corner	SEL:T
b:corporate	CFBDa
b:correction	*I;m=
b:cost	YR)PO
b:cotisation	IJ?H_
b:cough	dNVK8
b:could	lB#CH
b:council	1=Q+n
b:count	a>/JS
b:counter	c;?];
b:country	CNaCA
b:county	XG?<]
b:coupon	PB"9v
b:coupée	JLCGb
b:courier	6J;=m
b:cours	=LIDg
b:course	+B;Xf
b:court	L9NRR
b:cover	8:o.E
b:coverage	9=gK@
b:crack	RLbD>
b:crat	;M<aJ
b:creat	CACBa
b:credit	./FAu
b:cross	>KFFi
b:crouch	GIAFe
b:crown	4H[a=
b:cs	BMDIi
b:cuenta	Ya93<
b:cuota	eJ58C
b:current	??d<M
b:customer	L?[AK
b:cut	g;"LO
b:cutt	8OOLh
b:cycle	;D9Gh
b:d	E=a7I
b:d'expiration	=EWAP
b:d'ici	fI:[4
b:da	g6D/D
b:dacosta	FN9aK
b:dagteken	<E9@m
b:daily	@J::k
b:dal	8EU@U
b:damag	aNIHB
b:damage	6FG_V
b:damit	AL@T[
b:dan	5DTd4
b:dance	?CABa
b:dann	=I>^K
b:das	DMJ0]
b:dass	MH=]H
b:dat	YGQP>
b:data	6@Q6a
b:date	T@J>a
b:dated	HC8;o
b:datum	9D5=w
b:daughter	QD8?a
b:day	M:L[O
b:days	hNQ5;
b:dc	dNNH?
b:dd	Y=9?[
b:de	V9VDL
b:dead	9Kd;F
b:deadline	^2)^<
b:deal	0:Z3W
b:dear	6>ZB[
b:debe	nJ<45
b:debit	Y{)='
b:debt	eK5=E
b:dec	CK?Bi
b:deceas	6I>Cj
b:december	OK:I[
b:decide	BK8:h
b:decision	)B8Jo
b:declan	WLK9X
b:declaration	;HO_J
b:deduct	Xc:D8
b:deduction	b:/6J
b:deed	5D>Hj
b:defence	8I6Sa
b:defendant	6H>8o
b:degree	<D4]^
b:dein	@M?Dd
b:del	I*KTQ
b:delinquent	f>4>B
b:deliver	0>.Xb
b:deliveri	=LBFd
b:delivery	5<C)s
b:delle	PC<CY
b:dem	M8J8a
b:demand	^D:>M
b:demande	<J53p
b:den	VXLL@
b:denpasar	FMF8g
b:dental	CG;@o
b:dep	EEGLa
b:depart	@M>Bm
b:department	8C5Te
b:departure	<F9=j
b:deposit	d<69P
b:depot	>M?WZ
b:derrama	hIIE9
b:des	A6SNU
b:description	6CFJj
b:detail	?>KaP
b:deux	WKaC=
b:development	=JWDU
b:devez	mN>D2
b:devic	<FPAX
b:device	;=^NK
b:devolución	.B4aV
b:di	[?^2@
b:diary	?N9[]
b:did	-J4Au
b:didn't	;L:@k
b:die	NEJ?Z
b:died	ELFGa
b:dienstag	_GAS>
b:dient	aKB:G
b:dies	IAkJ4
b:diesem	:YLMX
b:diesmal	;_DIH
b:difference	K^A>O
b:digital	DL@Ci
b:dinner	=A:Wa
b:direct	"c*Fe
b:directly	BNFIc
b:disappear	4<cY@
b:disc	GKeF=
b:discharg	]F37]
b:discharge	ZD2HV
b:disclosure	GMGKb
b:disconnect	>GVKP
b:disconnection	hNHJ8
b:discount	[?B3U
b:dishwasher	=I@@f
b:disposez	Z=?[<
b:disregard	+LH@u
b:district	8J<1o
b:dit	TB@8X
b:dividend	%HA?z
b:diwali	;K>eD
b:dnia	4@a9O
b:do	a5XZ-
b:dob	8=-9z
b:doc	<MHMi
b:document	6C;]X
b:does	aHH@I
b:doesn't	eN>d0
b:dollar	cD++S
b:domain	=IX>Q
b:don't	#EcHh
b:donation	>C@7k
b:done	<8LLa
b:door	J=I*a
b:dos	kNF?6
b:dose	):3aZ
b:double	.?*a]
b:down	P=MBW
b:download	?M_^3
b:dr	<A.-t
b:draft	W@0NQ
b:draw	I?IOW
b:drawn	e??HB
b:drink	:LR?^
b:driv	5GR_N
b:drive	8A]KM
b:driver	AI9[a
b:drop	X5>bA
b:dt	]B@:J
b:dtap	CKHJa
b:du	;CKO^
b:due	a7:k8
b:dues	X_30G
b:duty	aFA;N
b:dy	INDLa
b:déposer	VM>ZE
b:día	?;a>M
b:dû	aLIMA
b:dürfen	aMNO@
b:e	RN]M?
b:each	Wa(ZE
b:earlier	=JUWP
b:earliest	6H6Z^
b:early	"B7Cw
b:earn	3HB=i
b:east	WKF@Q
b:easter	'HRaY
b:easypayment	eJLO<
b:eat	=J<9j
b:edition	AEDDb
b:ee	AFC@i
b:eee	HMHGa
b:eerste	=LJKf
b:effect	;=b-N
b:effective	GA=>g
b:effectué	:J=@h
b:eft	NG@9]
b:eight	MG7;d
b:ein	ZTVT,
b:einddatum	?Bn?-
b:eine	YAW9G
b:einen	XJ>JX
b:einer	aIW:9
b:eingegangene	5EIJk
b:einlösbar	;F_<L
b:einspruch	CKAd<
b:el	U4LCR
b:election	3HN9a
b:electric	RII?W
b:electrical	EKT=W
b:electricity	1A^QK
b:eleven	@KOGV
b:elle	7WN<T
b:elternabend	<F@YT
b:em	8EXAS
b:email	9IT^G
b:embassy	QJC9[
b:emisión	?FB?c
b:empiezan	FKABa
b:employer	%E07}
b:employment	>EQBY
b:empti	YI>HK
b:en	IKEeF
b:enclos	@K.aR
b:end	H7g4C
b:ende	L?^<B
b:ended	9AK4h
b:endet	F2dM@
b:ending	IGe8D
b:ends	,4n1F
b:energy	a@?5L
b:engag	>LXFP
b:engineer	/C?Tc
b:enjoy	-Gc5^
b:enrol	KK=RT
b:enter	6HNYX
b:entgelt	>HDKd
b:entitl	6JSBc
b:entre	7I<V[
b:entri	oKN64
b:entro	d@M_%
b:entry	U@_J@
b:envelop	PL>;^
b:envelope	tL<@1
b:er	W>MUG
b:erfolgt	8KDFh
b:erhalten	1>;;o
b:erlischt	BFiE7
b:error	YNGZ:
b:es	E;^KJ
b:essensgeld	=bHCG
b:est	Q:KHU
b:estate	HH<=^
b:estimat	2BC[Z
b:estimate	7H3;q
b:estudio	BHHIa
b:et	1><jP
b:eur	k</*E
b:euro	OY*2Y
b:eve	WMD@P
b:even	U=NCR
b:evening	?NGaD
b:event	>IPaE
b:ever	?K[GN
b:every	X<<OT
b:everybody	ZJ=?T
b:everyone	JG77e
b:everyth	YI78a
b:ex	4F:>n
b:exam	B@.dK
b:examin	>IKE^
b:examination	FE*gL
b:example	2Bp<4
b:exces	aH6EK
b:exchang	=F8Bi
b:exchange	6I2=u
b:exclusive	>NN>a
b:execut	AIAAe
b:executor	RL?BX
b:exemption	;FeM=
b:exercis	:J8Bo
b:exhibit	;G:?l
b:exhibition	>G/=s
b:exigible	iA9F;
b:exit	@MDYT
b:exp	(-l-@
b:expect	P60"f
b:expens	<JLMe
b:expir	43r*D
b:expiration	.;x1/
b:expire	6/lU6
b:expiry	"6~/)
b:export	DLBLa
b:extend	RDZ6F
b:extension	aN>LU
b:extinguisher	GMbI=
b:extra	R=PVL
b:extraction	ELEKc
b:eye	=H1fV
b:f	[<U3H
b:faciliti	@LL;c
b:factory	7Lc@E
b:factura	7K@aI
b:facturación	ALCGd
b:facture	HA,7j
b:factuur	DJBKb
b:factuurdatum	<@@Ae
b:fahrzeug	>HR8[
b:fail	1J9Du
b:fair	LG5W]
b:faire	cHY:5
b:fait	;E86l
b:faktura	=H<Ak
b:fall	e8S,A
b:famill	aHJLA
b:family	P@N5X
b:fancy	aN:TQ
b:far	9Ka>Q
b:fare	GGY4V
b:fargo	@CGJc
b:farm	?ECNc
b:farmer	UF=@R
b:faro	IM>Df
b:fast	7I9[]
b:father	ALHLa
b:favour	YLW:P
b:favourite	>GIA^
b:fax	;KICi
b:february	cHT9;
b:fecha	UH1SQ
b:fed	>KFJc
b:fee	nI%*I
b:feed	cK>HA
b:fees	};A&+
b:fell	9EK9j
b:fence	8F::k
b:fermée	FDCJa
b:fernfest	>>;g9
b:ferry	TK7:d
b:festival	NK:Gc
b:fetch	?EXaH
b:few	?LNE]
b:fibre	aA9CU
b:field	8L[<Q
b:fifty	GNfN>
b:figur	@GIUZ
b:figure	V]<CE
b:file	5QDfR
b:filed	6HJbN
b:filing	KD2j6
b:fill	MB3aI
b:film	7J?>k
b:fin	C5TVL
b:final	cLJAA
b:finance	KD?Dc
b:financial	<JNN^
b:finanzreport	DJCLc
b:find	BHY:]
b:findet	BHFBd
b:fine	k>%'C
b:fingerprint	5L>eL
b:finish	25m"N
b:fire	;Ee5E
b:firm	NED=[
b:first	]S0:T
b:fiscal	ALAId
b:fish	OIfM:
b:fit	TI]:D
b:fitnes	?KED_
b:fitt	I:,/m
b:fitter	OK8Ba
b:fix	aGk7)
b:fixed	>>l0@
b:flat	:>WQT
b:flight	5G.4}
b:floor	7H0Hr
b:flower	?L;aV
b:flu	=K7cO
b:fly	4CV]O
b:flyer	?L?De
b:flying	YG:<T
b:follow	U?&KX
b:food	4GEMh
b:force	.C_.P
b:forderung	<LLNc
b:forget	0JR7l
b:form	7A.pH
b:fortnight	Va2IA
b:forward	FG8cH
b:found	]B3=R
b:four	L=SAU
b:fr	>J@dB
b:frai	DF:aV
b:fram	6C^>K
b:frame	ELiI8
b:free	0=RKa
b:freiburg	CJBFd
b:fresh	@FYAU
b:fri	Y:(a=
b:friday	J9MUR
b:friend	7Hg5G
b:frist	f=P:8
b:from	TI<<a
b:front	aIC:S
b:fuel	LGJ9Z
b:full	f-a0B
b:fully	5K]DO
b:function	BMVa?
b:fund	X6Y&N
b:funeral	@D<;f
b:further	VB6SS
b:fällig	Y-Df4
b:fälligkeit	W?=BT
b:fälligkeiten	aFIJE
b:für	XDQ?K
b:g	G@W6V
b:ga	FM@[I
b:gala	MKA?a
b:game	4IBAk
b:gaps	?NCFd
b:garage	X?J3Q
b:garanti	9EaFM
b:garantie	/>}.%
b:garantía	5Kp;/
b:garden	1:F,k
b:gas	>EKK]
b:gate	IB^'P
b:gave	:A]1W
b:gaz	DOIMa
b:gb	;Em;7
b:gbp	>MBEd
b:geb	EJ@Gg
b:geben	@LZX@
b:geboren	?A;?g
b:gebühren	^9FFF
b:geld	h=4@B
b:geldig	8<X9R
b:generat	@JA>j
b:get	a>CHM
b:gets	t4N/4
b:gett	:BH[Q
b:gibt	>J9Sa
b:gift	9Z&*l
b:gilt	RAY2K
b:girl	DI?<f
b:give	[;UN@
b:given	W=J"]
b:giving	<HV;W
b:glas	EJ^?E
b:go	WQH?P
b:goes	L3E"d
b:going	O;R:U
b:gold	=JM@a
b:gone	&Ba4V
b:good	B<bCH
b:goodbye	2F[AS
b:got	F7QPV
b:gp	FMACd
b:graag	bE6a6
b:grace	vC;7%
b:grand	GOJDa
b:grant	.7d*W
b:gras	KM>B[
b:grateful	iLF?8
b:gravel	RH>BT
b:great	@LADe
b:green	6I^YE
b:gros	:F:Gh
b:ground	X^0;H
b:group	8IK<b
b:grove	LOFJa
b:gst	6I@;u
b:guarante	)?v/3
b:guarantee	0?z9.
b:guest	6HC>o
b:guilt	bNGG@
b:guitar	ON?Ia
b:guthaben	1EAIo
b:gutschrift	7D==k
b:gym	>VaDC
b:générale	BH<:g
b:gültig	/=[+U
b:haben	DDW:[
b:had	)W(Gz
b:half	v<(DB
b:hall	C<LLa
b:hamburg	DL@Bf
b:hammer	<JGLf
b:hamper	1a;B^
b:hand	P9BOU
b:hang	WMC]@
b:happen	i]<B1
b:harbour	U6Q8T
b:harbourmaster	VKH@T
b:hard	>M>Dh
b:harold	@IDGa
b:harvest	5>>9o
b:hasn't	mL91M
b:hasta	Q6TOE
b:hauptuntersuchung	5Dl-B
b:have	T=R_A
b:haven't	LBdH=
b:having	SKBbA
b:he	UC*HT
b:he'll	GH[5T
b:he's	gJ>U<
b:head	PGA7a
b:health	*RBgP
b:hear	A>4dV
b:heard	8KY@T
b:heat	XBJ6R
b:heater	=^EGT
b:hector	<LILg
b:hedge	4C6Sf
b:heeft	@CM;[
b:held	X?#Fa
b:hello	,HbAU
b:help	eEF8D
b:her	O90Bi
b:here	]CJ@M
b:hereby	HK_@I
b:hereof	XL;H[
b:heritage	:HY:]
b:het	X4:PR
b:hexavalent	<EE>f
b:hi	F6TPP
b:hiermit	SG6ZL
b:hill	>JA@h
b:him	DB8Ta
b:hire	Y7X.H
b:his	G>HWS
b:history	6B>@o
b:hiya	4DL<b
b:hm	]K>CK
b:hold	O8aV8
b:holder's	DFeB:
b:holiday	aL*,a
b:holli	EN@Me
b:home	<?ALi
b:honour	PFa7D
b:hope	QL96_
b:hospice	HD=^N
b:hospital	^Da0=
b:host	LIC:a
b:hot	>AV>R
b:hotel	Y<*TM
b:hour	6D5Nt
b:house	S?[@G
b:how	?LOYM
b:hrs	:FY_C
b:hurry	UB?9^
b:hut	ULX;L
b:huurcontract	@HeA=
b:hygienist	CH>[O
b:i	KQ84e
b:i'd	zI7I'
b:i'll	NA10b
b:i'm	#F21~
b:i've	TK5<]
b:ich	gC2IA
b:id	6HGaT
b:ie	>C<>j
b:if	S@Ed@
b:ignore	"G57~
b:ihn	aV[99
b:ihnen	B;3:n
b:ihr	"4sBD
b:ihre	E&fJI
b:ihrer	?GZ?P
b:ii	EK>Bd
b:il	G1VGR
b:ill	8MFWa
b:im	SE>@W
b:immer	UX?BG
b:important	MObF?
b:importe	P_:3O
b:impos	?H?Ah
b:in	U=G[O
b:inc	CGCCd
b:inception	WE9Aa
b:includ	P8MOO
b:increase	3G;Io
b:indemnison	:LLMf
b:indemnity	KLaJ>
b:inform	9MKW[
b:informamo	@LaHC
b:information	RXZ@<
b:ingresaremo	3NJDn
b:ins	FLGOa
b:inscription	=GHAb
b:inside	EMY@M
b:inspect	4C3@u
b:inspection	&5XJZ
b:install	;E3Aq
b:installment	O76HZ
b:instalment	nJ&1@
b:instead	8J-cc
b:insur	;AT5Z
b:insurance	"9r1H
b:insurer	1EN4n
b:intend	4NSGg
b:interest	U7H3Y
b:internet	;HAAm
b:interview	=G,_U
b:into	>;>Jm
b:introductory	5EhC@
b:inv	:IAFq
b:invit	>J;VY
b:invitation	BK4Uk
b:invoic	UK>?T
b:invoice	O=*3f
b:inès	DKEJa
b:ip	CMMOa
b:is	ZJU:M
b:isn't	dBSC?
b:issu	#@F1|
b:issue	@?Q1b
b:ist	W3RRD
b:it	cBXL9
b:it'll	4aLPQ
b:it's	U=eY1
b:item	7@<jD
b:its	4NX5^
b:itself	UY>JJ
b:jab	=IA[Z
b:jahr	ZTY8<
b:jahresbeitrag	Nj<<1
b:jahresbetrag	dGJH<
b:january	R<@NX
b:je	H8ZUC
b:jo	ACL<^
b:joan	RH@[J
b:job	:JUAZ
b:john	FNFLc
b:join	>A*-v
b:jonna	aKaE>
b:joseph	:L@S]
b:jour	aC;9[
b:journey	=H_VD
b:jubilación	BJKLa
b:judg	CLDDe
b:judge	XI==S
b:judgment	9LFIm
b:jullie	<FRVM
b:junior	aDA@D
b:junta	QE?B[
b:juror	>KB?f
b:jury	8EO9e
b:just	LM?^M
b:k	KB^7J
b:kan	:E9g>
b:kann	EJAc=
b:karim	WK<IW
b:karte	EH8Ed
b:kaution	aG<?N
b:kayak	;HVFX
b:keep	h<UF=
b:keeper	VL?JY
b:kept	SF5SX
b:kerb	@Ja]8
b:kes	bD<EC
b:kettle	@K6aM
b:key	PDaJ=
b:keys	@CkN>
b:kick	ZD>?U
b:kids	JC@A^
b:kindly	k?KZ(
b:kl	VH9BW
b:klasse	>G5aT
b:km	AMHLb
b:knock	aH7CK
b:know	-Dbi7
b:known	?MaKK
b:kommt	;>:8j
b:komt	_I9WA
b:konto	a95>G
b:kontoauszug	DJGIe
b:kosten	bNHC@
b:kr	aI?HG
b:krijgt	9G:Cf
b:ksh	aC42M
b:kundennummer	CIAHb
b:kunt	aKDDJ
b:kw	<IMLf
b:kwh	8D^GP
b:kx	?KLHa
b:können	7IeW5
b:kündigung	2Fg;F
b:kč	cD:C@
b:l'échéance	ZI?IN
b:la	S@S9T
b:laat	<J?f>
b:laatste	EMCEa
b:labour	3Bb2K
b:lady	ZL9BO
b:lake	BM@Bc
b:lamb	[J7>V
b:lamp	:H9WY
b:land	QC,Ha
b:landlord	Q;-0f
b:lane	KB?5h
b:lantern	AK>Cb
b:laps	08o-A
b:lapse	8Bh<=
b:laptop	eHQG<
b:larch	MNaM@
b:las	1F-Za
b:last	JJc>H
b:lastschrift	:[DFS
b:late	]7>"T
b:later	a8OV<
b:latest	p@4P5
b:launch	<G4Do
b:law	WLK>Q
b:lawyer's	IJ;@d
b:lbs	DJCDd
b:le	E;MDa
b:leaflet	FL9Ih
b:league	@KBDe
b:leak	9IWC]
b:learn	?M:aH
b:lease	:MfJB
b:leav	J3@N[
b:leave	CUTd=
b:lebensmonate	BMIKa
b:lectur	>KJKc
b:ledger	_J>DG
b:leed	?L=Ej
b:left	G>_:M
b:leistungsdatum	=FBHg
b:lent	=M>Gi
b:leo	>LHFf
b:les	WB+CV
b:less	WK8UO
b:lesson	I8I^Q
b:let	H?^g.
b:let's	mH@65
b:lets	9LnA5
b:lettre	<Lj:9
b:letzte	cC>DD
b:letzter	a;H;<
b:level	BJ]>L
b:levy	lC2=?
b:lhr	CI=n3
b:library	0@LVa
b:licence	,>x%@
b:licens	5I_NG
b:lieu	:G8TY
b:life	ML_a0
b:lift	T?50d
b:light	_@=JT
b:ligne	X<5TQ
b:like	pCJZ+
b:likely	CMGLa
b:limit	K=I7Z
b:limite	l?M@1
b:line	*<Y6Y
b:lis	CI=n3
b:list	+=>_a
b:listen	BO<bB
b:litr	:NE4k
b:little	;EX4f
b:live	I@O8Z
b:llu	_D>CD
b:load	H@D2f
b:loan	bA>QG
b:location	dGaI8
b:lock	"9[d?
b:locker	/CbPO
b:lodg	@5EaU
b:lodge	XI3aK
b:log	?NBWX
b:logg	8I6Hj
b:longer	MDcL?
b:look	986aa
b:loopt	6=[0P
b:lorry	KFT<W
b:los	@J:>h
b:loss	9IGCi
b:lost	S@O>Q
b:lot	eF9;E
b:love	YK>XB
b:lovely	JOJe;
b:low	@LSAZ
b:lower	?Lf@@
b:loyalty	CD59m
b:loyer	aS:BE
b:ltd	KN<Ef
b:lucky	8J=Dj
b:lump	XJ<HQ
b:luna	DNeK=
b:lunch	;FADd
b:läuft	4=i8=
b:límite	fBAB=
b:m	>6e*F
b:maak	_J?W<
b:machine	;EHK]
b:madame	GJAIa
b:made	A@7Qh
b:mahnung	DK@Ic
b:mail	?9KSZ
b:main	>N?Bg
b:maintenance	Y=6DS
b:mairie	]C@BP
b:maison	=J?>d
b:make	g<?HC
b:maken	IH>[P
b:man	WG=9S
b:management	[D8WF
b:manager	?DTAX
b:mandate	5?@Wg
b:manufacturer's	HK@Ic
b:mar	R?9?X
b:margaret	WGc8=
b:marina	<IRBU
b:marine	BMCHe
b:mark	CG?=h
b:market	UH[@E
b:marri	>E:9j
b:mars	YE:@Q
b:mart	AK@=i
b:match	;H77t
b:maternity	:JOJa
b:math	9IQ>a
b:matrícula	gE?.H
b:mattres	:I:=j
b:matur	PB[;I
b:maturity	>8l3;
b:max	ALDIh
b:may	F=L^I
b:mckinnon	BDCDa
b:me	b>%LM
b:meal	]KM[;
b:mean	cVaY%
b:med	>FTCR
b:medical	/CNlE
b:meet	J<(Na
b:member	^SP2G
b:membership	"<l/E
b:mend	?LR>[
b:menu	4@0Qk
b:merci	]E4g-
b:met	B<KSV
b:meter	3A=Il
b:mi	J?51a
b:mick	KMG@]
b:mid	JNBHa
b:midnight	S?]1H
b:miete	fW<E0
b:mietverhältni	@H]IG
b:might	eJ@;H
b:mile	7@_BK
b:milk	6JBFj
b:mill	SDG<Y
b:mine	>MEaE
b:mini	@JDMf
b:minimum	IDoC;
b:minorée	fNJI;
b:minut	4C7Ya
b:minute	9L=Sa
b:mir	aJ>Y7
b:mise	:D==l
b:miss	n<4IA
b:mit	'X_XC
b:mm	HMAHa
b:mo	>MAKj
b:mobile	L:S8[
b:module	>I>cC
b:moet	aH9[;
b:moira	>@L>[
b:mois	<J[a@
b:mon	N?,lC
b:monday	V>3SX
b:money	{:2"@
b:montant	2nDE9
b:montenegro	?IJIc
b:month	Oa[A>
b:month's	V;7<f
b:monthly	fLP0;
b:more	/C[I^
b:mortgage	Q8N,S
b:most	DM>^N
b:mot	/Co-H
b:motion	?JAaJ
b:motor	-GYER
b:motorway	8]QGP
b:move	6=D_Y
b:moved	%?8Yk
b:mr	K;-W]
b:mrs	J<5Cg
b:much	7IT[O
b:mulhearne	;E:Eo
b:multa	ZJ>=Q
b:mum	@GCDc
b:mumbai	ILIFa
b:museum	9FGLb
b:muss	YD]9=
b:must	Y<ZP9
b:mustermann	GLKJa
b:mv	IN@La
b:my	S=ENT
b:möchten	LKRY6
b:möglich	>GWSO
b:müssen	S^GI9
b:n	W>T6K
b:n'est	_HWD8
b:na	SE_?:
b:nach	S>ZU>
b:nacimiento	FKECd
b:name	36DlP
b:named	fMG;@
b:namely	bNKIA
b:national	@LJD]
b:nationality	HKFJa
b:natural	DNiB9
b:nct	ENcG?
b:nd	H]:HS
b:ne	&Ca7a
b:near	EM=Df
b:nearly	<LcKH
b:need	b9Ob/
b:needn't	7K>Bi
b:neft	BLLLb
b:neighbour	8K<@m
b:neighbour's	CK2Co
b:net	_=8;I
b:nets	UH7?T
b:netto	eKCI<
b:neue	UHXO=
b:new	:SCNa
b:nicht	RTU?H
b:niet	7Ka;X
b:night	Q@>MW
b:nine	DF8Ce
b:no	?:BHk
b:noch	G@[BM
b:nog	PHU=Q
b:nominat	<IIKf
b:nomination	5G:fG
b:non	PH9?^
b:noon	XAP[<
b:normal	RDU7[
b:normally	9K8:l
b:northbound	IMHGa
b:nos	@J;?h
b:not	N9VNN
b:nota	FL<Ed
b:note	G?:/j
b:noth	?=F'k
b:notic	?Fd;P
b:notice	4=TNa
b:notre	[IaC:
b:nov	AKCJg
b:november	CNFHb
b:now	Y=O@M
b:nr	4DYDU
b:number	[;EaD
b:nummer	FMEIa
b:nur	8>T-a
b:nurs	^NQD@
b:nurse	6IIJ^
b:ny	dFMK=
b:nächste	8;U]@
b:nämlich	aL^J9
b:née	EJCFb
b:o	CBJ9_
b:oa	BMJKd
b:objection	*I6z/
b:oblig	FNB@_
b:obra	>MaCG
b:occupy	ENfI<
b:och	>FTCR
b:ochoa	]K5FT
b:oder	]KC[=
b:oduya	CMXa;
b:oe	DMIKa
b:off	QHa?I
b:offence	1H8Au
b:offer	%@%P~
b:offert	ZC3:X
b:office	R=2bP
b:officer	4JO^S
b:offre	7E;Bk
b:ohne	^FV8B
b:oil	LE=XP
b:old	,:J9i
b:olmo	@MUGR
b:oluwaseun	EE=Bd
b:once	^FaO8
b:one	dET?A
b:one's	4E><n
b:online	U9=c?
b:only	:<aPN
b:oom	FLDEa
b:op	E@PEW
b:open	<><Xe
b:openstaande	SIE?V
b:operation	OJ?RY
b:opt	8F7g@
b:optician	EMaFC
b:or	]?GGN
b:orchard	?LICf
b:order	JR<7b
b:ordinarie	gEKI9
b:ordinary	7H7;r
b:organ	FI?>e
b:original	6I:Se
b:originally	8KJJf
b:orlando	HNYa8
b:other	W?SHE
b:otherwise	aa^8(
b:ou	RMAb6
b:our	L?";~
b:ours	;GOAa
b:out	6OaLP
b:outage	EJ4Aj
b:outside	5KU4X
b:outstand	dE3Q?
b:outward	BIF:i
b:over	KSY?J
b:overdraft	6FeFN
b:overdue	RK:4d
b:overpaid	TN=J[
b:overpayment	Ga?;P
b:overtime	2KAb[
b:owe	a='/T
b:owed	]?33L
b:owes	2K=?m
b:owing	aDCGE
b:own	6G@V_
b:owner	a?,KP
b:p	?ASaM
b:package	QCf@9
b:paga	bF<_-
b:pagamento	@FDHd
b:pagar	nLB>1
b:pagará	WJ;>Q
b:page	P=A_M
b:pago	_826L
b:paid	U<J-^
b:paiement	aC>BE
b:paint	XH38b
b:painter	=G88m
b:pair	AK?Bi
b:pan	FMAJa
b:panel	AN<Dj
b:panto	HG;8g
b:paper	/AaUP
b:par	F;,Xc
b:para	UB=[F
b:parade	?J<Cd
b:paragraph	=NE_H
b:parcel	?E.Mj
b:parent	Q=Q"]
b:parish	cJQ7A
b:park	M=FdH
b:parkeervergunn	GHeD9
b:part	k/8"H
b:parti	OFN=X
b:participation	aHJLA
b:partir	Ja>@R
b:party	5A2Xi
b:parvenir	aHS7=
b:pas	HBZ2P
b:pass	'4v*A
b:passenger	ANJGb
b:passport	"<CkR
b:password	?BS>T
b:past	ZAe59
b:pate	GJB>c
b:patient	T@D0a
b:pawn	aM@DE
b:pay	~A("J
b:payable	k5"'M
b:payer	aCK6C
b:payez	e975G
b:paying	d=-AG
b:payment	f_""S
b:paynow	gE@4B
b:payout	1HAIn
b:payroll	6B?Pk
b:pays	M9,-d
b:peak	<HCFm
b:penalty	aD:4I
b:pencill	?MD2o
b:penhallow	DHCGa
b:pensión	AJGKb
b:people	5BQVY
b:per	[UI4G
b:period	@BZ@Y
b:periode	BL5Hp
b:periodo	LE,8h
b:permanent	JN>Ge
b:permission	5HVOV
b:permit	/@~J(
b:permitt	<MQCb
b:person	IE@[T
b:personal	?FAAc
b:pfizer	@BC>d
b:pharmacy	BDCFd
b:phil	>OMa>
b:phone	RB=UV
b:photo	C?5cP
b:photograph	2J9nA
b:piano	SFG9V
b:pick	6a@W]
b:piece	ALGLb
b:pink	bMG]9
b:pitch	TInB0
b:pizza	?I@Ge
b:plac	9=1Xa
b:place	I>bCI
b:plakette	<Lk?4
b:plan	EJsO1
b:plann	=a3=a
b:plant	?I;8j
b:plate	3Da:U
b:play	LET8T
b:plaza	=KFDf
b:plazo	Q>5aI
b:please	a=Ma-
b:pledge	m>:B8
b:pls	cH@O9
b:plumber	EFA>b
b:plus	U<VGG
b:po	<CPA[
b:point	&;1Ro
b:police	>ORa<
b:policy	%@pFD
b:poll	:E67o
b:pool	/AO5b
b:por	_@E[D
b:port	@FJ:_
b:portal	7F4eM
b:portion	fI7;S
b:porto	]E5@M
b:portrait	@IB=e
b:pos	BLBGh
b:position	=JXHV
b:possession	6CgAC
b:possible	jNBC=
b:post	D><W]
b:postal	BL_W?
b:poster	CIZa?
b:postmark	a=60O
b:pot	VEA<Y
b:potato	TJF=X
b:pound	aJ@9F
b:pour	>8V]K
b:pouvez	>K]V<
b:power	J@a0J
b:practice	VAW<K
b:practis	DKcF@
b:pre	/CRdL
b:premier	dIIG?
b:premis	-Ep9=
b:premium	o4D4@
b:prend	=C]?I
b:prepaid	J?PWS
b:prepar	1D5<x
b:prepayment	_L<FO
b:prescription	>BV<S
b:present	CTt55
b:presentation	ENJd=
b:president	=I@Bf
b:pressure	AL?Ce
b:prestaçõ	h@KK:
b:previou	+C,A~
b:pric	2E81s
b:price	DH8"r
b:primary	ANBFf
b:primer	8KDEf
b:principal	WM6XJ
b:print	J;@;a
b:printemp	AK@[M
b:prior	_L>IK
b:private	GJ>Cc
b:prize	.G47w
b:pro	i<7?H
b:probation	EN:Gh
b:process	1C5?x
b:prochain	E94aJ
b:produc	ALGMf
b:product	0Fh;@
b:professional	KLaJ>
b:project	RB<B[
b:promis	PA0-a
b:promise	>Ln<2
b:promo	=J7Jl
b:promoción	5I2Cp
b:promotion	@G/Dp
b:promptly	;NaXI
b:proof	5H3m<
b:property	Y<,:]
b:protect	0Gl5@
b:protection	GFq=/
b:provid	hMHG<
b:prélevé	4pCG0
b:prélevée	9cFGB
b:prélèvement	jS5@7
b:prélèveron	[UH@4
b:prévu	H@:WV
b:próxima	8BN:_
b:public	1[9@c
b:publish	>@=:l
b:publisher	;J@Af
b:puede	QG:l-
b:pump	H@YQK
b:pune	LOFJa
b:purch	CNMNa
b:purchas	PCF?[
b:purchase	>>R>a
b:purchaser	gJ@D<
b:put	a2(aL
b:période	?JTJQ
b:póliza	5BL:a
b:q	WH::Y
b:qty	=LEJf
b:quarter	U=;2[
b:quarterly	?>YDX
b:quay	9I?Cf
b:que	b=EKC
b:question	?MVSO
b:questionnaire	9K;p1
b:qui	:I]AU
b:quid	eJ=6F
b:quimper	CJBDa
b:quiz	:HDEg
b:quot	8N?Gh
b:quotation	8F4<p
b:quote	WA2@b
b:r	X@+?]
b:rabi	4@QbF
b:race	UD52]
b:raffle	9K<b[
b:railcard	CGeF>
b:rain	:J8>m
b:rais	-C:Yn
b:ramp	FNELc
b:ran	=I/Dq
b:rata	TH;AT
b:rate	W8[,L
b:rather	PKZS8
b:rating	aL<IL
b:raty	jBDA7
b:ravi	PMC8X
b:rawcliffe	WJ@AW
b:raymond	[F7CP
b:rd	VU37P
b:re	IA1La
b:reach	R:MUM
b:read	3;9ae
b:reader	AGc;B
b:ready	5Q%Ue
b:real	^A<Y?
b:rebate	DD59i
b:recall	?I9>h
b:receipt	SA-N^
b:receiv	D6*Fk
b:receive	HAM-a
b:reception	aNH?P
b:recevrez	?KGBe
b:rechnung	RH<EW
b:rechnungsbetrag	NFE?a
b:rechnungsdatum	6B@Cm
b:recibido	4E@Ej
b:recibirá	<NGDg
b:recibo	X237Z
b:reckon	HKK=]
b:reconfirm	@Nb<K
b:record	E@KHZ
b:recover	[D@MI
b:recovery	]M>@O
b:red	?Naa7
b:redeem	AAQ2^
b:reduc	UI^C@
b:reducción	cICD@
b:redundancy	@K[HK
b:ref	7DSB]
b:reference	OG?XR
b:refill	=KN>_
b:refresh	<Hm;1
b:refresher	6FW<X
b:refund	#:*1~
b:refundable	;POOe
b:refus	YGh=1
b:reg	:H@=s
b:regatta	OH@@]
b:register	:4>dW
b:registrar	VKAP@
b:registration	[9X0F
b:registry	QK>VO
b:rego	B?f4I
b:rehearsal	OF:NX
b:reimburse	QI1@a
b:reimbursement	8L?Ai
b:reiseversicherung	@EW@O
b:reken	6K>?o
b:releas	@@,8m
b:release	FI<@d
b:relevé	5=;5n
b:remain	Z]U*?
b:remainder	kLK>5
b:remboursé	8K<?i
b:remind	TLcE8
b:reminder	*F3Rk
b:remit	jA)*K
b:remitt	XD?=P
b:remov	>CSHZ
b:ren	=IXEP
b:rendez	QL><[
b:rendre	MA4h0
b:renew	IMc6E
b:renewal	35e"R
b:renouvellement	?L<YR
b:rent	dK56M
b:rental	DX_K@
b:reopen	;D5>j
b:repaid	^H@FH
b:repair	+DC4m
b:repay	^H8:N
b:repayment	{3)31
b:repeat	DGY?V
b:replac	6DP8j
b:replace	YDN6T
b:replacement	^E/9W
b:reply	#@%[a
b:report	@>CY[
b:request	Y6"eM
b:requir	S7k%<
b:reserv	8MLSX
b:reserve	<M@=h
b:residence	EH]=J
b:resident	2DR4]
b:respect	@OaMJ
b:respond	>I@?d
b:rest	m@H%B
b:restart	7JD?n
b:result	0AD0r
b:resume	CKDAc
b:resurfac	HLFEa
b:retail	ELFJb
b:retest	?MYh1
b:retir	AI<@k
b:retirement	?GDJd
b:return	'8%pX
b:rev	AC>Ag
b:revenue	XG;<T
b:review	"8"Xy
b:reward	FIDJb
b:reçu	2?B>p
b:reçue	7JX>U
b:ridgefield	<LfK<
b:riding	PJ??W
b:rijbewij	FHl@2
b:ring	PF0bF
b:rink	XNH@O
b:rise	H;@Jc
b:river	:IYWJ
b:road	=>OLZ
b:roll	>HAZR
b:roman	@LHEe
b:rond	VB?AU
b:roof	9>LJb
b:roofer	ZKA@P
b:room	S>SVC
b:rota	4H<V^
b:round	O?.Dh
b:route	FK6Ik
b:row	ZIR=D
b:rs	YJ,DS
b:rsvp	4A4iF
b:rt	AIDGe
b:rue	eNIM<
b:run	P1ULM
b:runn	9JRG]
b:runs	?K^)M
b:règlement	lC5>>
b:régler	pB/2;
b:régulariser	cMFI>
b:réparation	bLLM;
b:résilié	9E=Eg
b:rückzahlung	6KKLj
b:s	S4ba7
b:sa	>LTI[
b:sacco	kF>E6
b:safe	W=Z:F
b:safety	<Hi?<
b:said	fH5MA
b:sail	;>]8N
b:salari	CMCMa
b:salary	:T,>h
b:saldo	ZD7>S
b:sale	5A"9~
b:salt	=K:Z^
b:same	QJ5O[
b:sampl	EI?<f
b:sample	@G;Z_
b:sans	bCDa:
b:santé	?L7a]
b:sarà	5H;Cm
b:sat	@8:bL
b:saturday	[::ZH
b:save	7HBFk
b:saved	7ZCGZ
b:saver	8HgA>
b:saving	?[B6[
b:saw	8L<Hp
b:say	TaA^6
b:saying	9NGGi
b:says	Y6RY?
b:scadenza	V8a3>
b:scaffold	2F99s
b:scan	1B-We
b:schedul	V]-0J
b:schedule	4E@fR
b:scheme	4DK7i
b:school	>:RF_
b:school's	VL<AV
b:scout	MIN?X
b:scrap	UK;CQ
b:screen	7EQXU
b:scrutineer	:M<k4
b:sdn	IIGFa
b:seal	1@WHU
b:search	=H9?j
b:season	C9aKO
b:seat	mF4W<
b:second	}:&":
b:secretary	SCIb<
b:security	JIJ?]
b:see	a8H"Q
b:seed	HA@4e
b:seen	HF8;l
b:seguro	IEN3[
b:seit	6D3=t
b:self	aM=CW
b:sell	9DN6g
b:seller	@E9:h
b:semester	NL>]J
b:send	F7:iF
b:senior	XBU8L
b:sent	2=)Yn
b:separately	HNKFa
b:sera	#h#"a
b:seri	BLFGd
b:seront	NIC;[
b:serv	*CASj
b:servic	->QL]
b:service	F1VBW
b:será	8IQ?Y
b:session	M:FaI
b:set	a42+Y
b:settl	S@1&e
b:settle	~@&"+
b:settlement	m@7=9
b:setzen	aGLMC
b:seven	^GJ?J
b:sewer	NI8?[
b:sg	LO@Mc
b:shall	BPX3X
b:shar	9B/Zi
b:share	R=J4T
b:she	'JQNa
b:shed	/KeGS
b:sheet	:H:gM
b:shelf	5J5eN
b:shelv	@NJKa
b:shift	NGP=V
b:ship	_90<L
b:shoe	<BE^T
b:shop	P8S%a
b:shopp	TL@=W
b:short	=MWK[
b:should	E=@XZ
b:shout	8J<bK
b:show	NC;Cc
b:shown	>?9>o
b:showroom	HO;Lg
b:shut	T<LFR
b:si	P5AbD
b:sich	-FXaC
b:sick	>MZNW
b:side	1H88t
b:sie	SDLa?
b:sig	AKCGb
b:sign	<<>dV
b:signature	*;JHb
b:signé	>LB]M
b:sim	?LMJY
b:simply	KO>Mc
b:sin	aD;;H
b:since	"A7C~
b:sind	^I7XE
b:sing	;KA@j
b:singapore	2H9aL
b:single	@[WJF
b:sit	aL68]
b:site	DGh9B
b:sits	QJA6^
b:six	G;@aO
b:skip	@@U9_
b:skonto	cMEK>
b:slip	MFXn#
b:slot	+E4[g
b:small	5H9Du
b:snow	MN=C^
b:so	gEWE9
b:social	4G@Fm
b:sofa	SG:A_
b:sofern	OKV?Q
b:soin	HJFHa
b:soit	sD1Q(
b:solar	=J6Hj
b:sold	)B0.~
b:solde	?KFHd
b:solicitor	6D76q
b:some	@LB>f
b:someone	>NAIe
b:someth	4L[MS
b:somit	LHeA>
b:somme	XZ76L
b:son	7Ef8K
b:sonntag	@JAAe
b:sont	FKCBa
b:sorry	TE:=W
b:sort	SI<7a
b:sous	ZLYI>
b:souscrit	EMAIc
b:south	]I@>K
b:space	GNgG9
b:spare	8G:7m
b:special	<I1?r
b:specimen	??=?c
b:speed	IK7Fa
b:spend	&>dFU
b:spent	Q?h46
b:split	aMKN?
b:sponsor	<F:a^
b:sport	HE=8h
b:spot	WM[=H
b:spread	d=@HF
b:spring	T8;2[
b:spätesten	Q:[BJ
b:squar	KJE@]
b:square	RKE=T
b:sr	ZN=LT
b:staat	.F7:t
b:staff	8<>Mg
b:stair	ANEbD
b:stairlift	?JUER
b:stairwell	9FN@_
b:stall	.IQ?a
b:stamp	Z=]5?
b:stand	R8KMS
b:start	A99Kk
b:state	HBa=O
b:statement	0B-L~
b:station	.H:Zf
b:stationnement	<IGIe
b:statu	:Ee@H
b:stay	F:X,V
b:steigt	?HBDd
b:step	WI:^?
b:sticker	;>e7J
b:still	a=;NK
b:stitch	5F;<n
b:stock	=G5Eg
b:stood	@M?^T
b:stop	J6kN5
b:stopp	.D[IY
b:storage	4@hX>
b:store	@G]ZE
b:storey	LN@Lb
b:street	"?FQe
b:strike	2A3Av
b:string	;HZIL
b:stub	^KMS;
b:student	87Z*[
b:studio	UD]5D
b:study	HNdF>
b:su	CGlAA
b:submission	?I:j5
b:submit	9J;eM
b:submitt	AD5cN
b:subs	ZC[=B
b:subscription	EYt00
b:such	UJ=FT
b:suite	8KAIl
b:sul	8F?Gk
b:sum	nZ7%:
b:summary	8A7Gp
b:summer	O9+aX
b:summon	:L=ZZ
b:sun	5@1_O
b:sunday	a8%RR
b:supper	4B7Nk
b:suppli	FMdF>
b:supplier	FI>9c
b:supply	7J69u
b:support	=De:G
b:sur	BZAe;
b:surcharge	aF:>F
b:sure	pLB68
b:surgery	RH52b
b:survey	AJ?cO
b:suspend	8HHBd
b:svwz	EKEHa
b:swap	MC4ZR
b:sweep	:LG@h
b:swim	CLR?W
b:swimm	<IL=_
b:switch	#;aUS
b:syndicate	KDH@Z
b:séjour	AEY@O
b:t	RAW@L
b:tab	kKAB8
b:table	DD4ZU
b:tablet	=DYa;
b:tag	.^d?@
b:tagen	XK>DR
b:take	bZ5>K
b:taken	Ka59W
b:taking	Y>7aF
b:talk	)EM:m
b:tank	YA^N<
b:tanvi	>IZEO
b:tap	QGG@X
b:tard	V?MPJ
b:tarif	:FCFg
b:tariff	5Ac:H
b:tarjeta	P@jA-
b:tarn	;I@_K
b:tast	5E<=o
b:tate	LNIEa
b:tax	T<N8V
b:taxi	KE[:S
b:tb	<JZGW
b:te	a<1+W
b:tea	DH;YX
b:teacher	3HLVW
b:technician	=G;@j
b:technique	@La>B
b:tee	EM>Jd
b:teilbetrag	K;DDW
b:telephone	J?9=_
b:tell	"EYu7
b:temporary	4Hc8L
b:ten	C:S3_
b:tenancy	7=f9G
b:tenant	6:FZZ
b:tenant's	;G];Q
b:tenth	iJ7?<
b:term	N<a:L
b:terme	FJiE7
b:termin	Y;2/U
b:termina	MAT9Q
b:terminat	/<u37
b:terminate	4BlR:
b:termine	>>Y>P
b:terminer	iCFB7
b:terrace	:I=WT
b:teruggaaf	<MMOd
b:test	"<JOg
b:tetanu	EHT>[
b:text	7KWUO
b:than	X@IXF
b:thank	F>0:l
b:that's	g=aD(
b:theatre	6EP>[
b:their	L@)Y[
b:them	H<[TD
b:then	K0(_a
b:there	>>OCd
b:there's	BH05p
b:therefore	^CJ@K
b:these	]<Z>?
b:they	A;dIA
b:they'll	7INk5
b:they're	dIQZ4
b:thing	?IRe>
b:think	;L5q?
b:third	nB0S5
b:thirty	XH^>;
b:those	bBQBB
b:three	d:J+C
b:through	J7j2E
b:throw	@NDHd
b:thru	15a3O
b:thu	?E?[S
b:thur	IB30e
b:thursday	[;FSF
b:tick	^N?Z:
b:ticket	-<YPV
b:tiene	SFT=K
b:til	8IaAQ
b:tile	>NZ<S
b:till	N7a=M
b:time	hG>IF
b:timesheet	=GA_P
b:timetable	6E4;n
b:tin	XMKX?
b:tine	JMGIa
b:title	=I:=t
b:titre	<GT<V
b:to	L=WXM
b:tod	HO?Mc
b:today	JCU3Z
b:together	PPa:B
b:told	CH1Ll
b:toll	9[OVO
b:tomorrow	PG=:]
b:too	PC:aG
b:took	-C^6]
b:top	NcF1K
b:tot	<1OIZ
b:total	Z476V
b:tour	4F2:u
b:tourist	OL_J>
b:tournoi	6F;?i
b:toward	5JVcI
b:town	MC3Fa
b:toy	WK>WH
b:tractor	aG:ME
b:trade	?Ea7K
b:train	7C].W
b:tram	:INFa
b:tran	7D8@p
b:tranche	fF7H?
b:transaction	JB6=f
b:transfer	_:N*P
b:transferr	CG=Ce
b:transport	EZ?CR
b:travaux	EMEFa
b:travel	:;aGS
b:travell	BH<=e
b:treasurer	]>L1L
b:treat	0ID>j
b:treatment	7EP]L
b:tree	8E?ZV
b:trial	K:W6Q
b:tried	>MKMe
b:trimestre	N@ADV
b:trip	=>YGR
b:trout	MK7>e
b:truck	8G8Aj
b:trust	NIa;G
b:truste	XLB>P
b:try	a897N
b:tt	7;i98
b:tu	GGt<+
b:tue	9D8bK
b:tues	bD5[?
b:tuesday	G;>aR
b:tuition	fIC=B
b:tun	@^FTB
b:tuned	6JHKk
b:tuo	=GW:R
b:turn	VAW-N
b:tv	9J;Cl
b:twelfth	S^YA4
b:twelve	?HdDG
b:twenty	OK^=K
b:twice	9MKLg
b:type	4>5?t
b:typed	EMFAe
b:u	b5<DL
b:uhr	CO<^L
b:uitbetal	4E>Dn
b:uiterlijk	e2AV6
b:uiterste	U:<AQ
b:um	YA[L0
b:umlage	eMNN9
b:un	CJZ@L
b:und	V>T8N
b:under	U9X)M
b:une	>MA[R
b:unfit	NOANa
b:unihakka	IIGFa
b:union	CDRHa
b:unit	?>bIH
b:university	5D^AO
b:unles	vaa%"
b:unpaid	i7)4G
b:uns	<CZg-
b:unser	DIX>T
b:until	?7hKJ
b:unus	<J?_a
b:updat	4BVB[
b:update	JA+WY
b:upi	JKBAa
b:upkeep	NK@EW
b:upload	.K3w?
b:upon	]KZE@
b:upper	DJDEa
b:upto	a?c63
b:ur	D=j8B
b:us	P<HbB
b:usage	DL=Ei
b:usd	WEO>P
b:use	>6jBI
b:used	">f+a
b:user	FK=Ce
b:using	4Jb;S
b:usted	gCC8F
b:usual	_?>DK
b:usually	AME?c
b:ut	?A>@c
b:utbetalinger	5EGDh
b:utbetalningsplan	1IJHm
b:utrecht	BF=@d
b:uw	"(nRF
b:v	E@?XX
b:va	9EJZM
b:vacacion	8K<8h
b:vacat	9Jh9C
b:vacate	<NdP:
b:vaccination	1=Wh?
b:vaccine	>KEJh
b:valable	6@[5T
b:vale	>F@WS
b:valentine's	BKDCb
b:valid	*9e7P
b:validity	15pF3
b:validité	=Gg<<
b:valuation	3C4^Y
b:value	9=F[Z
b:van	=7SKZ
b:van's	<M]GK
b:vehicle	9?iL@
b:vence	VDk;.
b:vencimiento	_<a:5
b:vente	CLBEd
b:verification	KNGJa
b:verliert	HIaI>
b:verloopt	9A_;I
b:verlängert	=J]=R
b:vers	9D=X[
b:versammlung	@NGWQ
b:versare	gJAG:
b:versement	L<>7]
b:verser	iKAH9
b:versicherungsbeiträge	bIJJ?
b:versé	8CADl
b:vertrag	9?Z?O
b:vertragsende	:B^=F
b:very	KA;h5
b:verzoeken	bKJE=
b:vest	EOEMa
b:vi	=F8=p
b:vier	RJ[G@
b:view	6IA<k
b:vigor	<DK<]
b:village	4F[RL
b:virement	0>8>r
b:visa	NJK0Y
b:visit	5:IDo
b:void	6>iMC
b:vom	7D@=s
b:von	TON3N
b:voor	S2CbA
b:vor	UC6>Z
b:voraussichtlich	7G]CP
b:vorauszahlungen	nHIB2
b:vos	Q93aJ
b:vote	%F8oT
b:voting	:G7Dm
b:votre	3PjBI
b:voucher	1C9Oo
b:vous	J-UVL
b:voyage	=LUHW
b:válida	0>a8M
b:vóór	>0Vh3
b:w	J;JeB
b:wage	V15RS
b:wait	QD<Ja
b:waiv	SNHa5
b:walk	/Jb;I
b:wallet	]BH=P
b:want	h=NX.
b:war	WF>DR
b:ward	8E6>r
b:warehouse	CNHGb
b:warranty	&:u(9
b:was	%B3A~
b:wash	;ES;a
b:washington	<LfK<
b:waste	A<I>e
b:watch	;BH7c
b:water	TVS/K
b:wattle	CK;@g
b:way	<Z3P]
b:we	aK1:Y
b:we'll	Pn"EN
b:we've	8@QWW
b:website	PMdD9
b:wed	T?/i8
b:wedd	MB:J^
b:wednesday	Q@:UR
b:weds	TG=bB
b:weekend	2D,6x
b:wegen	IMCNa
b:weight	=JDCh
b:welcome	=I0]Z
b:well	7aV8R
b:wenn	hEV8,
b:went	5@,?x
b:wer	PD8XO
b:were	;F:4w
b:what	Sj%]7
b:when	{I1?=
b:whereof	CMGGb
b:which	UPIaB
b:while	6MQC[
b:whitlock	<H=Hk
b:whole	TJV7P
b:whose	oK@@1
b:wie	GUN4S
b:wij	e<)X=
b:will	<ZP2^
b:wind	:EY?O
b:window	F>N.a
b:windscreen	TJh=6
b:winter	S==4]
b:wiped	8G]CN
b:wir	P_D>J
b:wird	?aD/T
b:wire	aJLN@
b:wish	[MaR0
b:with	VJQS@
b:withdraw	KC<aD
b:withdrawal	eB<FB
b:withdrawn	I>UAR
b:withhold	JLY:X
b:within	M>.Oa
b:without	a;-^K
b:witnes	?KCEg
b:woche	bL>>B
b:wochen	eE[7.
b:wohnung	<JXEQ
b:won	>MAGk
b:won't	@<Q)a
b:wordt	T=-8c
b:work	+:a-d
b:worker	<JTDY
b:workshop	;I>Ae
b:world	CLD@c
b:worm	CD;ZT
b:would	^@5NM
b:wren	HI;@e
b:writ	-J[a7
b:write	(JOm>
b:written	E??X[
b:wrong	3K8kK
b:wrote	3K:Bs
b:wurde	:E:Bk
b:wurden	@KEBf
b:wypłaty	5EGDj
b:x	3EW:Z
b:xx	SVF?O
b:y	A=NUV
b:yard	GL5Hm
b:year	IIh<?
b:year's	?;OST
b:yearly	X<S7N
b:yellow	=K[]B
b:yes	9K:Hc
b:yet	:NURO
b:yo	;CM?^
b:york	dFMK=
b:you	J?fIN
b:you'll	/<T)r
b:you're	N<[d8
b:you've	TY:aH
b:your	<DzGD
b:yourself	aG;a<
b:yr	HPbQ<
b:za	:G9aJ
b:zahlbar	j8%(F
b:zahlen	^B72V
b:zahlung	eC08K
b:zahlungsziel	g?BC9
b:zaterdag	@HD>e
b:zeit	ZJXK?
b:zeitraum	NF3De
b:zero	_K^G9
b:ziehen	Rg>@4
b:zinsen	=NHEe
b:zone	=E[4Z
b:zu	lC17?
b:zum	I>KXQ
b:zur	8?5Wd
b:zusätzliche	CMMOa
b:zwei	mGG:0
b:{x}	R@aAO
b:£	iQ0-L
b:ª	VI>BS
b:º	JMCb>
b:à	eBXX+
b:è	RGO9S
b:échéance	V5N7Q
b:été	;<7>o
b:über	2EFCi
b:überweisen	Y<4*^
b:überweisung	^B4.P
b:überwiesen	D=INf
b:€	gF++R
b:₹	@KEId
bb:# #	6AN=n
bb:# $	R:@EV
bb:# %	QBS3T
bb:# .	=6aVJ
bb:# :	^:l;4
bb:# a	ZZX0@
bb:# abc	<FaDK
bb:# abono	BJKLa
bb:# al	5L=aF
bb:# am	7>ga?
bb:# and	a@6MN
bb:# are	WLcB6
bb:# as	SM?KW
bb:# at	UFT>L
bb:# b	"<aQM
bb:# back	?F<)m
bb:# becom	aNLM@
bb:# before	cA#WB
bb:# bill	1IXIW
bb:# bis	=MDXV
bb:# bought	<LCMi
bb:# by	xK"<7
bb:# cad	DLJNb
bb:# can	SMfG3
bb:# card	8FUJW
bb:# cash	;KKMg
bb:# charg	+3AJx
bb:# check	8KHLg
bb:# clos	aOKM@
bb:# come	WY8JF
bb:# credit	5HEKm
bb:# date	:I7Fy
bb:# dated	:NJMf
bb:# days	^:WJ>
bb:# de	<KALf
bb:# debit	8aHNP
bb:# delinquent	bJHM?
bb:# direct	aGNO@
bb:# dob	CL9Kk
bb:# dollar	jH12G
bb:# drop	:K?Ai
bb:# du	?LGLe
bb:# due	S90VO
bb:# e	O;E_H
bb:# each	KAD@Z
bb:# easypayment	eJLO<
bb:# ends	>MmI6
bb:# eur	f?55D
bb:# euro	Pa-2T
bb:# exp	?EAJa
bb:# expir	6FdIC
bb:# fall	aCaH:
bb:# fecha	>J@@h
bb:# finish	HNaNA
bb:# first	;MDMg
bb:# fitt	FN@K_
bb:# for	WNC.Q
bb:# freiburg	EJFIa
bb:# from	QjE<@
bb:# gb	?KaBD
bb:# goes	N<3F^
bb:# guest	IMIGa
bb:# h	aHP2J
bb:# has	[K55O
bb:# have	<NQFX
bb:# hour	?IT]K
bb:# hrs	:FY_C
bb:# i	4JEHm
bb:# if	^I<4M
bb:# in	GH3[X
bb:# interest	5LINl
bb:# is	~R@8&
bb:# issu	7LVF]
bb:# issue	<OJOf
bb:# john	HNHNa
bb:# km	BNIMa
bb:# ksh	hF<J;
bb:# kwh	BKBJc
bb:# kč	cD:C@
bb:# l	LG7B_
bb:# last	FG9Ia
bb:# leav	cI[I4
bb:# left	PH:Ia
bb:# mile	?MZIK
bb:# month	>2u68
bb:# more	>M]IT
bb:# must	UF20W
bb:# nd	G_B<R
bb:# need	gMJH:
bb:# next	X;dD;
bb:# no	aK;:K
bb:# not	@NEKb
bb:# notice	BNILa
bb:# now	eLGO<
bb:# o	FOILb
bb:# of	PWO.M
bb:# off	WI5EU
bb:# on	Zq?N7
bb:# order	:KAJm
bb:# out	f:<I@
bb:# p	BHa9M
bb:# paid	7D4Hn
bb:# payable	HB=?]
bb:# payment	lAKJ8
bb:# per	aBVF@
bb:# please	hMMJ9
bb:# pos	DNEJd
bb:# post	=MCHi
bb:# pound	eMH@>
bb:# r	8KQHZ
bb:# rd	DZ@CX
bb:# reach	=FZD^
bb:# receiv	%GHHy
bb:# reg	FMJJa
bb:# rent	4MHLl
bb:# return	DMFJd
bb:# room	9KFKi
bb:# s	QD-XS
bb:# sat	QFA<W
bb:# setzen	aGLMC
bb:# shall	@DSH^
bb:# should	@J@ZZ
bb:# so	J_R3H
bb:# st	LX9[H
bb:# stand	NN6Ia
bb:# start	<M]HK
bb:# still	KJ<J[
bb:# tagen	XK>DR
bb:# taken	0ALLr
bb:# th	L[%7a
bb:# that	-KFGt
bb:# the	PG<[K
bb:# this	3H=Gp
bb:# through	aJ05J
bb:# till	:I;Hm
bb:# to	q6"FE
bb:# total	@LMKb
bb:# toward	:NMaI
bb:# until	CJ4Ah
bb:# up	nM?C2
bb:# usd	^KKK@
bb:# valid	GM:Jf
bb:# vom	DJBJg
bb:# want	eMOL=
bb:# was	K?7Ed
bb:# week	OEIe?
bb:# went	=K=Mf
bb:# were	/LLKq
bb:# which	MB:<_
bb:# will	O[A;Q
bb:# with	NCK@X
bb:# within	;L<>j
bb:# wordt	oJFL0
bb:# x	=JWGU
bb:# year	"Ci=F
bb:# your	;KfK?
bb:# yr	=9iB8
bb:# {x}	9?m?G
bb:# £	^8@IG
bb:# ª	VI>BS
bb:# º	JMCb>
bb:# €	cC.(U
bb:$ #	iU80E
bb:% #	9MCLk
bb:% $	7LaNI
bb:% fixed	?NWLN
bb:% for	CN@Kc
bb:% from	GO=Nf
bb:% off	OI4Da
bb:. #	N<aAE
bb:. bis	;N9aN
bb:. by	SMB_;
bb:. date	CK?Gd
bb:. on	WMc@;
bb:. €	aNLLB
bb:: #	RCY9L
bb:: $	Y0;CN
bb:: clos	6IeCB
bb:: date	9LYJS
bb:: del	WJ?<P
bb:: friday	4LB<p
bb:: from	6IgA?
bb:: in	YLbE:
bb:: invoice	1MJHo
bb:: it	<MnG3
bb:: last	1@FGn
bb:: mr	FMEEg
bb:: mrs	ELG@c
bb:: must	KK]U5
bb:: next	R?URF
bb:: no	0I94t
bb:: on	<HEHd
bb:: our	>NEDc
bb:: pay	VH;AP
bb:: saturday	6H:ZR
bb:: the	JZH(X
bb:: thursday	CNFBf
bb:: to	@Ka];
bb:: town	=LKBf
bb:: tuesday	aMGE@
bb:: we	AXG;Y
bb:: you	eBX,;
bb:: your	f7aM*
bb:: {x}	NDt95
bb:: £	YY2=G
bb:; pay	gOIL9
bb:; the	V?_3B
bb:; we	VJ=>R
bb:; your	BMGDb
bb:? #	@MIEc
bb:a #	JFY3N
bb:a $	U?FLQ
bb:a c	a=@FE
bb:a card	dOH9N
bb:a check	dJ74L
bb:a cheque	mH>3?
bb:a copy	BNXd6
bb:a free	JM9Fi
bb:a friend	>Mb=H
bb:a head	aLAGH
bb:a little	6KU>f
bb:a m	9La?P
bb:a month	M_YH=
bb:a new	FAQ7Z
bb:a partir	AMABf
bb:a payment	n>CB6
bb:a photo	?N<i9
bb:a review	;MC^O
bb:a table	BNIe<
bb:a ticket	BLP>Z
bb:a week	fFFD?
bb:a year	AMaJE
bb:a été	<;8@m
bb:aais :	EI?@f
bb:aan m	<MMOd
bb:ab #	=E7Hk
bb:ab :	2gTC<
bb:ab dem	;D9Gl
bb:ab {x}	XF>JU
bb:abc #	<FaDK
bb:able to	LL]7K
bb:abonará ante	=KGFd
bb:about the	1LC]R
bb:abrechnungszeitraum :	HN?Jh
bb:abrechnungszeitraum {x}	INAHa
bb:abzug bis	aJCFB
bb:accept by	:MdT7
bb:accept until	^M=]9
bb:acces to	FNiD9
bb:account #	@CHKc
bb:account :	5F;Fw
bb:account and	Ka@IF
bb:account are	:LJ^N
bb:account as	FNJOa
bb:account balance	CMLOa
bb:account before	QLT:U
bb:account by	U6P#W
bb:account ending	J=KM^
bb:account for	K?;@a
bb:account no	BNb?>
bb:account number	kLGJ6
bb:account of	?MKNa
bb:account on	Z]*>I
bb:account to	aH9BJ
bb:account was	@ELNc
bb:account will	AHYb4
bb:account with	]=AJJ
bb:ach deposit	9MNOg
bb:add it	eMGI;
bb:added on	>KJOb
bb:added to	ID@Ha
bb:admitt :	GLCIc
bb:af op	BFaEC
bb:after #	?O;Dj
bb:after your	9HEEb
bb:again from	CLG:h
bb:again on	YS.&X
bb:agm :	?MLGc
bb:agm on	ZLB?O
bb:agreement come	GMjJ6
bb:agreement dated	EKAJh
bb:agreement for	DMdK;
bb:agreement is	CJ@Il
bb:agreement made	JNF@g
bb:agreement sign	;I9Dp
bb:agreement you	3LYFT
bb:ahead of	bIAAG
bb:ahead which	QNC]?
bb:all on	BCFHb
bb:allow until	=M>Eg
bb:along with	UIG<S
bb:also bis	eMC@>
bb:alter saldo	GIJIa
bb:am on	ABSaD
bb:amount :	AJJNc
bb:amount due	]CD:I
bb:amount on	aHJNA
bb:amount will	AMLKa
bb:an die	NKD^<
bb:an end	7Ga;M
bb:an extra	YN?WE
bb:and #	6J9Fp
bb:and a	7K3Pk
bb:and all	>OaIJ
bb:and come	[MaC>
bb:and confidential	CE??a
bb:and content	EKAJb
bb:and coverage	MObF?
bb:and end	INgK:
bb:and ending	@MiM8
bb:and ends	FMcM@
bb:and file	BNK?c
bb:and from	?NNFY
bb:and has	fOMM;
bb:and i	_K;GF
bb:and is	oAFZ,
bb:and it	NJE;_
bb:and it's	QOcE;
bb:and labour	<M[EJ
bb:and let	8OLiB
bb:and must	FM?Aa
bb:and no	lNBB6
bb:and now	9Mi@T
bb:and on	jLLF1
bb:and open	GNIIa
bb:and pay	jH34C
bb:and payable	bJLK>
bb:and post	?ODe>
bb:and reopen	DNCGf
bb:and return	@MEVP
bb:and runs	KNjK6
bb:and send	1K6u0
bb:and should	PM9;c
bb:and tell	HO@cB
bb:and the	V;b_1
bb:and time	HNHIb
bb:and two	9J=Tb
bb:and we'll	aA;a5
bb:and when	<aKLC
bb:and will	%CQ=o
bb:and work	JOcK?
bb:and you	VLU>I
bb:and £	lLJM5
bb:annual meet	8KG4s
bb:another #	?MXBX
bb:ante del	P8IaC
bb:any branch	XL>UH
bb:any day	SJ<7_
bb:any shop	hJ><:
bb:any time	[F9QN
bb:anyth not	TLW;K
bb:appeal by	>KGOX
bb:appear on	6LFEm
bb:appli from	DF5Ko
bb:appli until	:Ih?@
bb:apply by	=LBAe
bb:apply from	JNGHa
bb:apply to	CNADd
bb:apr #	;H?Cg
bb:aprè le	?JfC;
bb:apt #	KOCMa
bb:are #	bMCFE
bb:are as	ALKNa
bb:are due	KD3[N
bb:are entitl	?M?Ke
bb:are in	>HK8b
bb:are made	@ONGa
bb:are off	BOJDd
bb:are on	.IO^L
bb:are open	>M=_I
bb:are over	YNZJ;
bb:are paid	cO];3
bb:are those	RM@IX
bb:are to	=L?Z[
bb:are up	PLpD/
bb:arrear by	jMHA4
bb:arriv by	PJ>IW
bb:arriv on	5K=Hp
bb:arrive by	Q@*LY
bb:arrive à	8Fc?E
bb:as a	FHrZ(
bb:as at	1G.D~
bb:as far	@NfF;
bb:as follow	?LJMc
bb:as from	7A[IM
bb:as of	0G7H~
bb:as on	DL;Jh
bb:as you	KJ]?L
bb:ask for	UG=c:
bb:asked for	SA24X
bb:asked to	EO]@W
bb:asked you	8OLMg
bb:at #	SApU-
bb:at :	HMGCf
bb:at any	ZG8^>
bb:at close	:J_IK
bb:at it	<KDYX
bb:at its	EOKMa
bb:at least	?GWMX
bb:at midnight	LGaAA
bb:at mine	>MEaE
bb:at noon	^GI2K
bb:at number	>OREU
bb:at our	1M[OV
bb:at the	fL=W;
bb:at your	I?DC_
bb:au plus	V?MPJ
bb:auction on	?NBDg
bb:auf den	8DeC?
bb:auf ihr	@KBHd
bb:aus :	<JGLf
bb:auszahlung im	@ILIa
bb:automatic top	:a8HN
bb:automatically on	YE:KT
bb:autopay schedul	7gEI<
bb:autumn term	UIaF@
bb:available from	GJ/Ft
bb:available through	aKaL6
bb:available until	>KKD^
bb:avant le	F3K^J
bb:avez jusqu'au	YE<W5
bb:avise ante	<LBe<
bb:away from	7?AHl
bb:away on	O@_DD
bb:b #	KIGh9
bb:b .	;IcCB
bb:b :	aME=K
bb:b exp	DMlI3
bb:b f	8IILh
bb:baby is	9HC2l
bb:back :	9HFYa
bb:back at	4K[a@
bb:back by	@D+aW
bb:back for	LMb>C
bb:back in	XLK[?
bb:back on	]9ICK
bb:back the	@K2kC
bb:back to	>G=cS
bb:back up	:MJEg
bb:back with	@LBZS
bb:balanc payment	cINN>
bb:balance #	[8=?U
bb:balance as	=JGNk
bb:balance at	6MDKn
bb:balance b	?LLOb
bb:balance by	]8FFM
bb:balance due	jIG>6
bb:balance is	S_HL>
bb:balance on	%A?H~
bb:balance transfer	BNmN4
bb:balance £	T?LMQ
bb:bank account	5Y[:X
bb:bank by	JB?Na
bb:bank holiday	a??BH
bb:bank it	qLKC0
bb:bank on	a^5@7
bb:bank transfer	DF:=e
bb:bank will	t>6H0
bb:bank within	8KKaX
bb:based on	LNAKa
bb:be able	LL]7K
bb:be added	JB=Da
bb:be asked	cDDFA
bb:be at	GGS8Y
bb:be back	MJ/Md
bb:be bill	m=;N5
bb:be by	aKG@D
bb:be cancell	ALlL4
bb:be charg	Wt"?1
bb:be claim	=aMUB
bb:be clear	pL@>1
bb:be clos	5GFEd
bb:be collect	,U:6f
bb:be credit	P8:Ce
bb:be debit	_W>I?
bb:be draft	@MLNa
bb:be drawn	c@CLB
bb:be exercis	EMAFb
bb:be finish	=H??h
bb:be for	IM;Ne
bb:be given	lNG?9
bb:be grateful	cMIE>
bb:be hand	>F<aZ
bb:be heard	IKCLa
bb:be held	:HF]O
bb:be here	eLC@@
bb:be honour	aLLC;
bb:be in	^?M"V
bb:be includ	6@CKp
bb:be left	YM:GT
bb:be lodg	WD.f1
bb:be made	UE9LR
bb:be mail	7K><o
bb:be no	JMGIa
bb:be off	7FX9_
bb:be on	?67lI
bb:be out	1A]/X
bb:be paid	i?"1O
bb:be post	BL=Fh
bb:be postmark	aNHJA
bb:be present	Z>?LS
bb:be produc	BMHNd
bb:be put	L>X]A
bb:be ready	=C;aM
bb:be receiv	dI5N=
bb:be refund	<NFKf
bb:be releas	=JFLg
bb:be renew	6HcBI
bb:be replac	BMaAC
bb:be return	9JBaQ
bb:be sent	BE;aV
bb:be settl	gL95B
bb:be shut	>K;Kk
bb:be sold	BNDCb
bb:be spent	4Ii?@
bb:be submitt	FL;g5
bb:be taken	Jj6IH
bb:be there	NFB=^
bb:be transferr	CG?Cd
bb:be used	0?i4J
bb:be with	FB%Ne
bb:beca de	BHHIa
bb:bedrag staat	9JJJc
bb:bedrag uiterlijk	aLID?
bb:bedrag vóór	eJG<8
bb:been due	>N;Em
bb:been on	EL8Bj
bb:been paid	VNC]:
bb:been receiv	lOLB4
bb:before #	aNGX8
bb:before christma	:JEDe
bb:before i	fLGH:
bb:before it	>L?Aj
bb:before the	qD-"A
bb:before then	iNJD9
bb:before we	^L;RD
bb:before you	xG,/4
bb:befristet bis	<ET4U
bb:began on	>H:Ak
bb:begin :	IK?Jb
bb:begin on	1HLBk
bb:beginn balance	@LMOa
bb:beginnt am	@GFD_
bb:begleichen .	aMNO@
bb:behandlung vom	HOENb
bb:beitrag #	;JGNh
bb:beitrag von	I@NN[
bb:bekommen :	<MMMd
bb:below by	aKFU9
bb:best before	=GJ=a
bb:bestätigen wir	KK?Ja
bb:betalen vóór	^C@>H
bb:betalplan för	gJKJ9
bb:betrag bis	_C@<I
bb:betrag wird	2aGIL
bb:between #	BLAHf
bb:between {x}	@L=Fm
bb:bill :	FMGHd
bb:bill around	EKCKb
bb:bill by	aL>@L
bb:bill cycle	>HDLg
bb:bill date	@EOBc
bb:bill dt	@MKLd
bb:bill due	9MGDh
bb:bill for	CNELc
bb:bill is	5I>Ik
bb:bill period	3IAJp
bb:bill to	u@;F.
bb:birth :	IMEKg
bb:birth date	DJAGf
bb:bis #	BMIKa
bb:bis :	bEQ*G
bb:bis spätesten	IHX:X
bb:bis zum	O=J]H
bb:bite #	fJJL;
bb:bitte bis	RD,l+
bb:bitte zahlen	hJE:>
bb:bitte überweisen	hIF<<
bb:bitten um	QG:_9
bb:bizdate :	GIFHa
bb:blood test	BM>d<
bb:book #	BM:Em
bb:book :	@J9<m
bb:book a	DO;;l
bb:book before	+L92y
bb:book by	%Gf;a
bb:book day	DLEAa
bb:book for	MC-ZU
bb:book in	@M;l9
bb:book on	nI488
bb:book open	HOIFb
bb:book with	>O]9W
bb:book your	DM?aE
bb:booster on	CL@YP
bb:born :	LLEJb
bb:born on	DMELc
bb:bought on	CKBOe
bb:box #	3AP;a
bb:box is	=MiI7
bb:branch by	WNIX;
bb:bring it	:KD]V
bb:bring this	OJ<9i
bb:brought forward	DKLGc
bb:buchen ab	6gGG<
bb:buchen den	a@MN@
bb:buchen wir	e@IM;
bb:bus pass	>LbJA
bb:busines on	[CP@F
bb:but only	;LaY>
bb:by #	UEai#
bb:by :	lE-IC
bb:by bank	CI=@d
bb:by card	>;:?l
bb:by close	aI8AL
bb:by direct	.dH:P
bb:by fri	bLEDD
bb:by friday	QJS[;
bb:by half	cOJF=
bb:by midnight	aKBGM
bb:by monday	PNh75
bb:by our	aMCED
bb:by paying	rKA<.
bb:by phone	jOJ;6
bb:by sat	fOK?;
bb:by saturday	cNFJ<
bb:by sunday	dOLJ<
bb:by telephone	M@>?Y
bb:by that	>PKaJ
bb:by the	^7T7J
bb:by thursday	HN^K?
bb:by us	3FO7e
bb:by wednesday	^MTK7
bb:by you	~G/.)
bb:by your	;MDKi
bb:by {x}	5E,Hu
bb:c #	TDS7L
bb:cad account	DLJNb
bb:caduca el	-?c<J
bb:call for	^HZ;@
bb:call on	SK?ZJ
bb:call us	9NXg1
bb:came in	]LA@N
bb:can ask	AOEc<
bb:can be	;8UHZ
bb:can do	1G5Rc
bb:can get	FMDHb
bb:can give	WOK>W
bb:can go	@OaFN
bb:can have	=N9@j
bb:can hold	eK99K
bb:can keep	>MM<Z
bb:can only	4NTYO
bb:can pay	aN@JG
bb:can u	jNLC6
bb:can vote	=MHBd
bb:can you	XKXT*
bb:can't be	7Hr:2
bb:canada by	>Jd?=
bb:cancel by	@IZU8
bb:cancell on	LMALd
bb:cancell with	LKaM?
bb:cannot pay	aOMH?
bb:car park	LMACb
bb:card #	^C1Ia
bb:card :	7EiC=
bb:card again	a?;FH
bb:card and	EOIGc
bb:card by	N3"Jb
bb:card ending	TYTG>
bb:card for	8ZNJS
bb:card from	>BPHX
bb:card in	<MIK^
bb:card is	CMfBJ
bb:card on	dJ(?K
bb:card payment	Ra@E@
bb:card runs	GNdN?
bb:card says	>D^EG
bb:card until	<FY>L
bb:card valid	IJlH3
bb:card will	[cJN3
bb:card you	6IQ^L
bb:care of	[I??N
bb:cargará en	UW<CF
bb:cargo :	GZ@=Q
bb:carri on	UJN4R
bb:carri out	@GHA]
bb:carte de	>HT:U
bb:cash on	:NIMg
bb:cash or	gKDE:
bb:cashier :	EMB@j
bb:cb :	IOJKa
bb:ceas on	INdM;
bb:ceas to	FKgH7
bb:cease on	;A]GI
bb:cease to	7Hv<)
bb:certificate for	>HXFN
bb:certificate is	DKf=?
bb:certificate laps	JMfG:
bb:certificate valid	IMkI4
bb:certificate will	?L@<f
bb:cette somme	YC<>P
bb:chang on	WK]I<
bb:chang to	<K6>o
bb:change due	DK=c=
bb:change on	@LE9j
bb:change your	:N^a5
bb:charg due	kKOM5
bb:charg for	9GEIg
bb:charg from	ACELh
bb:charg on	Ph6H:
bb:charg payment	EEOOa
bb:charg to	Ic-IH
bb:charge $	=_LMG
bb:charge for	cA;BJ
bb:charge of	=B9=k
bb:charge on	BLDNb
bb:charge the	]_@H:
bb:charge up	<N^Z8
bb:charge {x}	>MANh
bb:check #	ZaJN7
bb:check $	=IINg
bb:check account	ALKNa
bb:check at	dOJB@
bb:check by	oN>B2
bb:check date	=H>Kh
bb:check for	9K;>n
bb:check in	JJ9?k
bb:check on	hK9H>
bb:check out	1CX@R
bb:check up	;H7][
bb:check will	:IAGj
bb:chk #	ELFEe
bb:choir is	<HT@Y
bb:choose a	>M9^N
bb:christma :	;JECd
bb:christma do	4LHFl
bb:claim for	>LN[H
bb:claim of	?IHIe
bb:claim on	AaKNH
bb:claim process	KI>Ic
bb:clas #	6Jl@8
bb:clas teacher	AM<]J
bb:class start	FKAFe
bb:clear by	zI501
bb:clear fund	bOCIB
bb:clear it	SOEZ<
bb:clear on	:ICDm
bb:clear the	YNF^3
bb:clerk by	bOJ7V
bb:clos :	9K=?u
bb:clos for	LE51l
bb:clos from	DNAJj
bb:clos its	gL9C=
bb:clos on	6:dJL
bb:clos to	XK08e
bb:close of	XDX6E
bb:close on	9DYh8
bb:coach leav	:MGFg
bb:code #	AN>aB
bb:collect #	]9E?I
bb:collect :	=AF>n
bb:collect from	G;;?i
bb:collect it	?<BbT
bb:collect on	@l@?=
bb:collect the	fKHZ5
bb:collect this	:fKD;
bb:collect your	5;BZ_
bb:collect £	Ia@MM
bb:collection plann	CDKJd
bb:columbu mckinnon	BDCDa
bb:come and	5JTN[
bb:come back	UKP>M
bb:come by	dJ<-Z
bb:come down	YK5IV
bb:come for	MI;I[
bb:come home	aLA?H
bb:come in	ZKD>P
bb:come off	U;m37
bb:come on	"A)Yb
bb:come out	ZU:=H
bb:come to	8A_QG
bb:coming up	ZN^H=
bb:commenc on	<JJJ]
bb:commenc {x}	GNgN9
bb:commence on	;J@Ii
bb:complet by	8Me=K
bb:completion is	COHLc
bb:compte :	5dF?K
bb:compte le	TPC=L
bb:concert is	=LHId
bb:conclud on	8Ek@:
bb:confidentiality agreement	ILFLa
bb:confirm by	FN=^N
bb:confirm that	<L?Di
bb:confirm your	8L;Oe
bb:constaté le	>MIJf
bb:content will	ANMNa
bb:contract clos	DMbG?
bb:contract end	@KbM@
bb:contract for	HMbM@
bb:contract is	>MkF:
bb:contract runs	KN8Fh
bb:contract with	6GNAa
bb:contribute another	FNCJa
bb:contrôle technique	@La>B
bb:correct at	>MEFc
bb:cough up	eOHL<
bb:could be	hMA>;
bb:could i	hONH;
bb:could you	hJ>6F
bb:count #	aMIFC
bb:county on	@NHFd
bb:coupon expir	DJ=Jb
bb:coupée le	KMDHa
bb:course is	IM<Gc
bb:course on	CNaMG
bb:court at	_O@AI
bb:court fee	CHH5a
bb:court on	6J3aU
bb:cover :	>IVEO
bb:cover effective	FN>Oe
bb:cover from	>ICFc
bb:cover on	N>]GJ
bb:cover start	KL6Jk
bb:cover stop	ENiK7
bb:cover to	<LmA5
bb:cover will	JMbK@
bb:cover you	>LCCa
bb:cover {x}	@M]NH
bb:coverage begin	LM?Ka
bb:coverage information	MObF?
bb:credit $	T?GO[
bb:credit card	WH6GU
bb:credit eur	=JJJ]
bb:credit on	:GEKj
bb:credit to	U>4:^
bb:crown court	FN<YP
bb:cs #	BMFIi
bb:cuenta el	TW?DF
bb:current account	G>FJa
bb:current charg	dNON<
bb:current licence	LNaO?
bb:current month	@KDMi
bb:current until	INfH:
bb:cut off	fG<AA
bb:d #	4@a;H
bb:d .	?KJKa
bb:d o	DK1Io
bb:d'ici au	fL?F<
bb:dagteken :	@G@Eg
bb:daily until	EK;;g
bb:dal {x}	@M_ID
bb:das geld	YC7FR
bb:das guthaben	@JIMa
bb:das jahr	fAGI<
bb:data :	HLBJa
bb:date and	FNFHe
bb:date by	jO>F7
bb:date de	@I:Bf
bb:date description	7BGJh
bb:date due	yB.Q"
bb:date filed	DLDHc
bb:date for	{CU@"
bb:date is	1DN=d
bb:date issu	FM@Mg
bb:date limite	mB6E3
bb:date mail	>L?Ih
bb:date of	4DPJc
bb:date on	=F]DF
bb:date prepar	HO@Lc
bb:date s	3H_CH
bb:date term	<M=Nl
bb:date time	AMIJe
bb:date transaction	9HJIg
bb:date without	eMIM;
bb:date {x}	MIbIG
bb:dated :	8B8?s
bb:dated as	IMCKe
bb:dated this	DKKKa
bb:datum :	CG<Bm
bb:day :	"CR)g
bb:day after	Jb1DS
bb:day at	?L<8n
bb:day before	jK;6F
bb:day for	d<Jd+
bb:day from	HOEDc
bb:day in	=ODEf
bb:day is	NBd7B
bb:day of	-8_0S
bb:day on	;N?[T
bb:day to	eLDa4
bb:day up	[M@AT
bb:day with	8JP5a
bb:day work	IM@La
bb:day you	=NUEV
bb:days :	lBAF6
bb:days ahead	_IA?J
bb:days and	8K_TK
bb:days before	Dc7AQ
bb:days by	<JLKe
bb:days of	UGK1U
bb:days so	PM:A[
bb:dc #	dNNH?
bb:dd :	S>ABa
bb:de #	Y9U6G
bb:de $	kJ=J8
bb:de cargo	UW>:I
bb:de emisión	@FB?c
bb:de estudio	BHHIa
bb:de facturación	ALCGd
bb:de jubilación	BJKLa
bb:de la	JD]3N
bb:de nacimiento	FKECd
bb:de nous	JIXZ8
bb:de pago	eF=A?
bb:de paiement	bJCI@
bb:de validité	=Gg<<
bb:de votre	SH_H@
bb:deadline :	REC]>
bb:deal on	;J=Kg
bb:deal with	GO@Fe
bb:dear sir	CL<Je
bb:dear tenant	XM?QO
bb:debit :	4TKHY
bb:debit balance	?DJJa
bb:debit card	X<^L>
bb:debit credit	EGLLa
bb:debit date	O^GJ@
bb:debit from	a9KMH
bb:debit of	]<JJJ
bb:debit on	bR7<A
bb:debit order	TeBH5
bb:debit so	c<HIG
bb:deduct from	^bCK-
bb:deduction date	lHEJ6
bb:del #	NK9aA
bb:del {x}	JH3_K
bb:delinquent after	fA6G?
bb:delinquent if	lLHG4
bb:deliver on	EKBf=
bb:delivery on	BJ@Gd
bb:den rechnungsbetrag	_MLI@
bb:depart date	GOCLb
bb:deposit back	:OJCg
bb:deposit date	7LCLj
bb:deposit of	SK><U
bb:deposit on	=JELe
bb:deposit receiv	:LNLg
bb:der betrag	Y^:;?
bb:der rechnungsbetrag	<HGCf
bb:des famill	aHJLA
bb:description amount	?JKLa
bb:description charg	CEMNd
bb:detail about	MObF?
bb:detail bill	LOENa
bb:detail by	:NZb9
bb:die lebensmonate	BMIKa
bb:dies on	LBi99
bb:diesmal am	@YEKM
bb:direct debit	"g6I]
bb:direct deposit	<ELJf
bb:direct pay	aGNO@
bb:disappear on	4@a[@
bb:discharg :	ELACe
bb:discharg by	dKB@:
bb:discharge :	ENEFd
bb:discharge date	8J?Di
bb:disregard the	;NKKd
bb:do it	6L:aX
bb:do not	<N?XZ
bb:do on	fL=@=
bb:do so	aKZR+
bb:do the	:LXRP
bb:dob :	AG:Bn
bb:doc no	<MHMi
bb:done :	]M9EP
bb:done by	JK2ZU
bb:done on	9Dj@?
bb:door by	ZNB>Q
bb:door is	?M7Jj
bb:door m	cNNN:
bb:door on	BJ@Lg
bb:door open	DOJKa
bb:dose #	<LE^M
bb:down as	FNaLA
bb:down for	aK5HJ
bb:down on	/D]EQ
bb:draft on	@MLNa
bb:draw is	8MGFl
bb:draw of	DOIMa
bb:drop in	@NL7k
bb:drop it	PM;[L
bb:drop off	JGa:N
bb:dt .	eIFA;
bb:du #	4JBIm
bb:du {x}	IGR?S
bb:due #	mKIL3
bb:due :	WVLe(
bb:due after	eKAI?
bb:due around	AK<;f
bb:due at	eK<;K
bb:due back	2G;l;
bb:due before	;Hh%V
bb:due by	C]d2S
bb:due date	|1"=5
bb:due dt	_DC;F
bb:due for	8AXDV
bb:due in	=B9Od
bb:due no	CM_9U
bb:due on	Y3"ST
bb:due the	iNKE7
bb:due to	"<T6x
bb:e #	GKELa
bb:e .	V_O@=
bb:e f	YH9DU
bb:e mail	4EXUU
bb:each month	<^9FU
bb:each to	aMF=H
bb:early bird	<LCGa
bb:early on	:J@Lh
bb:easypayment for	eJLO<
bb:ee ee	FHFBb
bb:effect from	9FXCS
bb:effect on	8HaEI
bb:effective :	EL=Hn
bb:effective date	]G"GS
bb:effective from	FL9Mh
bb:effective {x}	KMuK+
bb:eingegangene gebühren	5EIJk
bb:einlösbar bis	;Fb<H
bb:el día	G?ZFR
bb:el importe	Na>9K
bb:el recibo	DKCKa
bb:electoral roll	GLD@e
bb:electric meter	LOENa
bb:emisión :	AIDBd
bb:empiezan el	FKABa
bb:en la	FI:aP
bb:en ligne	a?AWB
bb:en su	YV:BC
bb:en vigor	<DK<]
bb:end :	9HKC[
bb:end date	,At?1
bb:end of	k=^61
bb:end on	@D[?N
bb:ended on	9F/>r
bb:endet am	3;W7S
bb:endet mit	CGa_4
bb:endet somit	?KiI6
bb:ending at	DNfM:
bb:ending balance	@KIOd
bb:ends :	BFP;T
bb:ends at	:J[;L
bb:ends on	"=a/O
bb:ends with	CNjL7
bb:enter into	KNILa
bb:entitl to	>M>Kg
bb:entre le	9J?VW
bb:entro il	aAPa*
bb:envelope by	aMGS;
bb:erfolgt bis	<NFHc
bb:erhalten für	BMIKa
bb:erlischt am	BFiE7
bb:est valable	GLeE;
bb:estimat delivery	DH=>d
bb:estudio concedida	BHHIa
bb:et le	SK>XK
bb:eur #	aNJHC
bb:even is	CNIHa
bb:even with	CL[;R
bb:every day	FODKb
bb:exam :	HMEf=
bb:exam is	4JD9m
bb:examination :	INEIb
bb:example is	IOkH3
bb:example was	MO@La
bb:exchange rate	;K6El
bb:exhibit d	HLAMa
bb:exigible le	dC:G@
bb:exp .	:?PBW
bb:expect by	aNEFE
bb:expect it	FLA<_
bb:expect to	+I46y
bb:expens claim	?KMMa
bb:expir #	6HaFI
bb:expir :	V@_8=
bb:expir at	6MaMF
bb:expir end	HNgO9
bb:expir on	">i5F
bb:expiration :	AFm<4
bb:expiration date	6Bg?>
bb:expire le	AIP;U
bb:expire on	-:XaA
bb:expiry :	8AI5^
bb:expiry date	7A{A'
bb:expiry of	CLlK3
bb:extraction on	ELEKc
bb:f r	?LLOb
bb:f €	@MLMa
bb:facturación :	ALCGd
bb:facture n	?LGLe
bb:factuur #	DKDLa
bb:faire parvenir	dJDA?
bb:fait à	>F:8h
bb:fall away	2K_KP
bb:fall due	rGO4/
bb:fall on	b?,?G
bb:far as	@NfF;
bb:fare #	TK=KY
bb:february and	:N_HK
bb:fecha :	:JBEl
bb:fecha de	CN<XV
bb:fecha límite	jCFF5
bb:fee #	aMCFC
bb:fee due	5I@:k
bb:fee for	?M@Ch
bb:fee from	SKG?U
bb:fee letter	<NLNf
bb:fee must	iNGA7
bb:fee period	;MEMi
bb:fees on	[F=GJ
bb:fell due	>G:;h
bb:fest :	aGLMC
bb:file #	@KFI_
bb:file :	<GIH]
bb:file form	VMD<O
bb:file your	@MIRW
bb:filed :	DLDHc
bb:filing statu	GMFNa
bb:fill in	AOGe<
bb:fill on	9LKOg
bb:fin le	5>[7O
bb:final balance	]_FD6
bb:final bill	:MJGf
bb:final date	lKAJ4
bb:final day	E@X9P
bb:final instalment	OE<IY
bb:finanzreport nr	DJCLc
bb:findet am	BHFBd
bb:fine of	iMCB8
bb:finish by	:C'8v
bb:finish on	@>o;;
bb:finish up	;MTDU
bb:first aid	?JIFa
bb:first collection	JfJM5
bb:first day	EB)Ue
bb:first dose	EKMGa
bb:first instalment	fHON;
bb:first lesson	=GB^W
bb:first match	9KG;l
bb:first of	dZ>F<
bb:first on	Jc=GK
bb:first one	fHG@@
bb:first payment	U0=BT
bb:first register	@EEFa
bb:first time	OY:HQ
bb:first £	O?BN[
bb:fiscal year	GNBMa
bb:fixed for	EN@Fg
bb:fixed term	EKcI@
bb:fixed until	9KUFQ
bb:flat #	=KJDb
bb:flat on	<MFLe
bb:flight from	JODLa
bb:flower rota	EOJc<
bb:flu clinic	HPKg:
bb:fly home	AN8aN
bb:fly on	;L8Bk
bb:follow .	ALKNa
bb:follow by	8J=9k
bb:for #	;;YQR
bb:for $	<LCJj
bb:for :	.GWi;
bb:for all	<aZI?
bb:for an	7NDVe
bb:for another	7La>S
bb:for anyone	<JBAg
bb:for beginner	HLC>d
bb:for by	AMC;d
bb:for collection	;AYCa
bb:for delivery	7K<>k
bb:for detail	MObF?
bb:for fees	fOKL;
bb:for four	CKBAb
bb:for free	?JgX4
bb:for good	bDFBF
bb:for his	YNG<S
bb:for it	hX,)C
bb:for more	CNCFa
bb:for new	>D-Ft
bb:for one	:JNHZ
bb:for our	8L^AU
bb:for over	GOHBb
bb:for payment	m<;=8
bb:for period	HNELa
bb:for renewal	8D];M
bb:for service	?K@Hc
bb:for stay	?M9Gh
bb:for that	aM<DD
bb:for the	^U37X
bb:for this	R9EaH
bb:for three	CNcI@
bb:for travel	@J[JJ
bb:for two	5JcCM
bb:for until	ANY5V
bb:for which	[LaE:
bb:for year	<J:Ll
bb:for you	@B]r3
bb:for your	X5aCE
bb:for {x}	[E.SS
bb:for £	HC<;a
bb:force until	CKT?Q
bb:force up	;LTAT
bb:forecast if	FNCJa
bb:forget about	6NHAh
bb:form #	PKB9W
bb:form back	?OMk6
bb:form by	NJ<UI
bb:form of	?JHIh
bb:form to	8MG[N
bb:forward to	KNEaG
bb:four week	MF7XT
bb:frame to	IMfL9
bb:free cancellation	EM?Gc
bb:free delivery	GJ8Jh
bb:free entry	7EV9S
bb:free for	BM;@h
bb:free on	ELIHb
bb:free trial	CFbID
bb:free until	_D3TL
bb:fri {x}	JMIEa
bb:from #	"A"ai
bb:from :	>J6Ir
bb:from last	?MM]E
bb:from monday	7KCGo
bb:from sunday	7LEFi
bb:from the	3TDaY
bb:from us	PFO4U
bb:from you	~=<U&
bb:from your	va62&
bb:from {x}	DBnI9
bb:fuel payment	3MFFk
bb:full amount	jMEH7
bb:full by	fLAC@
bb:full on	JF@Jb
bb:full payment	gJCL8
bb:fund by	WK97V
bb:further to	;I;El
bb:fällig :	4EbV8
bb:fällig am	Y9%aA
bb:fällig zum	KGD=Z
bb:für #	bFJLA
bb:für das	d@FH?
bb:für den	;YFFQ
bb:für die	*FSQZ
bb:für sie	=JEEc
bb:g #	9HVFR
bb:garden waste	=<=>k
bb:gas used	GN9Nf
bb:gate on	?M>Ej
bb:gave on	HOEIb
bb:gave your	=N]HM
bb:geb .	EJ@Gg
bb:geboren am	DH@Gd
bb:geldig tot	<AW>P
bb:get it	TK,OX
bb:get the	_LZ;<
bb:get to	UOEU<
bb:get your	LK=bB
bb:get £	mNJB5
bb:gibt es	>L;<i
bb:gift card	5E:Co
bb:gilt bis	7HU9X
bb:give it	NO9aW
bb:give you	fJK2D
bb:given :	EM>Cg
bb:given to	cMHAA
bb:given until	aOFMB
bb:go back	/H66w
bb:go by	YNI?T
bb:go into	GDKNc
bb:go off	hA9L<
bb:go on	Y?I9O
bb:go out	L]N7P
bb:go to	SC2QW
bb:go up	6;AGp
bb:goes back	6LABm
bb:goes from	UK<JY
bb:goes on	/IS;a
bb:goes out	a8'FL
bb:goes up	.KAGm
bb:going to	Q>TDP
bb:gone on	?KTCU
bb:good after	;KhF?
bb:good for	6KfCJ
bb:good on	aDKAD
bb:good through	9D[AL
bb:good thru	>JWEN
bb:good till	?MIHa
bb:good to	9IL?a
bb:good until	&FR5[
bb:good up	;KaCJ
bb:goodbye on	6G]CO
bb:got it	aNF?D
bb:got your	-C?Bt
bb:grace period	eHH?6
bb:grant on	JJ=Lf
bb:grant to	ZL]K;
bb:grant up	@NXKM
bb:grateful for	aMKE@
bb:grateful to	cOJF?
bb:green on	=N[BW
bb:ground rent	cHAHA
bb:guarantee on	?FrH0
bb:gültig ab	DE3Io
bb:gültig bis	5DZ-R
bb:h #	[K>@P
bb:had been	GO9Lj
bb:had the	5IBIo
bb:had your	RF9=^
bb:half $	lHLK3
bb:half price	.G8An
bb:half term	GK88e
bb:half was	>ONMa
bb:half year	^I:FI
bb:hall for	9NHBi
bb:hall on	=M?XW
bb:halv :	fJML;
bb:hand by	WLWY8
bb:hand in	DK^b8
bb:hand it	EK@;h
bb:hand on	]L=;N
bb:hand out	SG6>_
bb:hand over	WE8<]
bb:hand the	cJaI0
bb:has been	ZE7VQ
bb:has not	MNC>[
bb:has promis	6NGDi
bb:has until	%J)a]
bb:hasta el	<:PUP
bb:have been	<HLAc
bb:have effect	GMeG:
bb:have it	FF<Lc
bb:have left	9Mk78
bb:have not	TM]>?
bb:have paid	;K@Ih
bb:have the	7>LBf
bb:have this	dNG>@
bb:have to	VFD]@
bb:have until	wI@/2
bb:have you	<OWEN
bb:have your	fEaX"
bb:haven't had	WI=:a
bb:health form	AMIe6
bb:hear from	PF0]N
bb:hear on	HLE>c
bb:heard from	<OaCD
bb:heard on	IKCLa
bb:heat in	?K<Ce
bb:held at	7ICEm
bb:held on	7LGEl
bb:held until	gK4CB
bb:here by	tK:5.
bb:het bedrag	eB=6D
bb:het openstaande	SIE?V
bb:hiermit bestätigen	KK?Ja
bb:him by	=GCQ^
bb:hire :	XM:FP
bb:hire date	?J^KE
bb:hire of	?MhC<
bb:hire £	lLKK4
bb:history :	HKBGc
bb:hold for	>MgD<
bb:hold good	7M:@h
bb:hold it	aK=NJ
bb:hold on	AHW9Y
bb:hold until	4IV4[
bb:hold with	FMdH;
bb:holder's signature	DFeB:
bb:holiday year	IN@Nb
bb:holiday your	aFHMC
bb:home on	]J3ZE
bb:hope to	XM>7U
bb:i do	hMFE8
bb:i e	YaWC.
bb:i have	qLI>;
bb:i will	VE7HS
bb:i'd like	bNCR<
bb:if it	[K*JU
bb:if it's	aNFI@
bb:if paid	^E;>G
bb:if receiv	XKH[>
bb:if the	ZLUU=
bb:if we	XF]]/
bb:if you	/CC?u
bb:if you'd	TLCc6
bb:if your	9M@Jc
bb:if £	XL9=S
bb:ignore the	,LCCs
bb:ihr konto	@KBHd
bb:ihr vertrag	EHBDc
bb:ihre kündigung	=K]CN
bb:ihre reiseversicherung	DJjF0
bb:ihre zahlung	^G9?M
bb:im jahr	@ILIa
bb:in #	cIZ?9
bb:in :	@MHEk
bb:in a	_L>6T
bb:in advance	hI?D=
bb:in and	XNCX@
bb:in any	2K<Gl
bb:in at	RK@aA
bb:in balance	DLHJa
bb:in before	[MGa:
bb:in book	INDKa
bb:in by	pD"[/
bb:in der	CODGb
bb:in for	UI8-a
bb:in force	/C^-Q
bb:in from	DOGg9
bb:in full	SC0<^
bb:in my	@MbU6
bb:in office	JOE=f
bb:in on	R?)+d
bb:in one	jI>C:
bb:in order	AId=@
bb:in our	hJ>:C
bb:in the	OB1hK
bb:in this	=L<Ef
bb:in three	6NENl
bb:in use	HN;Ce
bb:in writ	.Jab%
bb:in your	"7aUe
bb:inc .	CHDDc
bb:includ in	S??FV
bb:indemnison de	:LLMf
bb:information as	DH>Lg
bb:information on	WZEI<
bb:information section	MObF?
bb:inspection :	LNCJb
bb:inspection due	AKcL3
bb:inspection on	IN?Cf
bb:inspection sticker	NMfN9
bb:install on	NO@Na
bb:installment $	fJFK<
bb:installment due	AJNNa
bb:instalment #	]9D@I
bb:instalment of	aD@ID
bb:instalment on	7^?J[
bb:instalment will	0aEE[
bb:instead of	BK2Dl
bb:insurance :	BLhD;
bb:insurance for	MObM?
bb:insurance you	DLfJ<
bb:insurer must	5N::m
bb:interest certificate	GM7Kf
bb:interest free	@JkH4
bb:interest from	fKIL;
bb:interest on	5GSKc
bb:interest paid	9L=Mo
bb:interest rate	3HTKZ
bb:interest was	>KJLb
bb:international sdn	IIGFa
bb:into a	_LNI>
bb:into the	WJ3DW
bb:into your	&4AA~
bb:inv #	=LFKg
bb:inv no	JNJJa
bb:invoice #	2HD>r
bb:invoice :	SM>LX
bb:invoice date	JA9Da
bb:invoice number	cNIN>
bb:is #	VL<AO
bb:is $	MD9JY
bb:is accept	>Ng9>
bb:is asked	tKAG+
bb:is at	<MDaD
bb:is available	aOaK5
bb:is back	EOKGb
bb:is being	3IF>e
bb:is book	+C;Nl
bb:is by	SG+e:
bb:is clear	kL?C6
bb:is clos	(E,-|
bb:is coming	DHU?Y
bb:is dated	4JcIK
bb:is done	?IbCE
bb:is effective	6IBFk
bb:is expect	FG?L_
bb:is expir	@MlN6
bb:is fixed	FOFIa
bb:is free	;B9@l
bb:is from	>M[JP
bb:is geldig	CEU@P
bb:is going	=MNL[
bb:is good	2Gg:B
bb:is grant	<LgI=
bb:is guarante	>NfC<
bb:is held	hI7>?
bb:is in	CCJ(b
bb:is left	fLUF1
bb:is made	WI<GW
bb:is need	VC*ZU
bb:is no	>JPFX
bb:is not	4@L>c
bb:is now	aG3ZF
bb:is on	.V"Xl
bb:is only	;JW8P
bb:is op	6F7aZ
bb:is open	UK?ZJ
bb:is over	"W]6M
bb:is owed	jIFH7
bb:is paid	kH[A1
bb:is payable	dA3>I
bb:is receiv	HI=J_
bb:is register	LOfH<
bb:is requir	<CSB^
bb:is schedul	aBBKH
bb:is shut	:N3An
bb:is spent	^FXE5
bb:is still	QK@HV
bb:is terminat	GNbL?
bb:is the	<LaJQ
bb:is to	vE6-6
bb:is under	@LbDC
bb:is until	ZOeA3
bb:is up	/:u/<
bb:is valid	.HV<U
bb:is want	bKEJ@
bb:is with	RMN9X
bb:is your	CEn6?
bb:isn't here	cOGBB
bb:isn't with	GM>XT
bb:issu :	AJ=Dm
bb:issu by	=EU:V
bb:issu on	GK+Jn
bb:issue :	;JKIa
bb:issue date	*HCGn
bb:issue of	>JVEP
bb:ist am	_>&3X
bb:ist bis	BLW]<
bb:ist fällig	aL]88
bb:it :	_N[H6
bb:it again	7_DAU
bb:it arriv	hNCJ6
bb:it at	aJ[7>
bb:it before	W@KGO
bb:it by	T67SV
bb:it can	4Mm9>
bb:it come	EOcFA
bb:it could	hMA>;
bb:it ends	DKjK3
bb:it expir	JNgI:
bb:it finish	IL6Kk
bb:it from	U;-4_
bb:it has	[Na;9
bb:it into	>KHV]
bb:it is	bA]N0
bb:it isn't	PN8TR
bb:it must	aN7@M
bb:it no	^M:T:
bb:it off	cIWW*
bb:it open	>NTCZ
bb:it out	OJ7WS
bb:it reach	iOG:>
bb:it replac	CKCHa
bb:it runs	9LkI8
bb:it should	RL==a
bb:it so	bOHP7
bb:it stop	1J^HP
bb:it to	N;H[M
bb:it until	OHAiA
bb:it up	jHH<;
bb:it was	7MM@j
bb:it we'll	fCEI:
bb:it will	*:O9d
bb:it'll be	"a3W^
bb:it's gone	>IMC]
bb:it's good	>N<Ig
bb:its close	@IK?Z
bb:its door	8L=In
bb:its end	DMfK>
bb:its final	<M?Ki
bb:its natural	FOeF<
bb:its term	CNeM:
bb:jahresbetrag #	dGJH<
bb:john smith	HNHNa
bb:join fee	ANGHa
bb:jubilación #	BJKLa
bb:judg on	FMGEb
bb:junta del	@MEJd
bb:jury service	@LZHK
bb:k #	JO=Ne
bb:kaution von	cLEK@
bb:keep it	QJ][+
bb:keep the	aJY;D
bb:keep your	qK5;0
bb:kept until	3K<Y]
bb:keys on	KKeB9
bb:kindly pay	iMKG8
bb:kindly remit	bNDCA
bb:kl #	DNAHg
bb:know by	*JSh:
bb:kontoauszug #	EKKKa
bb:ksh #	cE:7F
bb:kundennummer #	CIAHb
bb:kwh on	BKBJb
bb:können sie	7IeW5
bb:kündigung vom	KK;Je
bb:l #	GM?Lg
bb:la calle	ANeI=
bb:la cuenta	YNG>M
bb:la devolución	4KA7p
bb:la junta	@MEJd
bb:lady day	UM9DS
bb:laps if	NKa@I
bb:laps on	.=Y:V
bb:lapse on	=GXEO
bb:las clas	DJ7Dg
bb:last #	GL>B]
bb:last date	vDMC(
bb:last day	T5aP<
bb:last done	CK?Dh
bb:last instalment	0CBGs
bb:last look	HNBKa
bb:last on	]<@LH
bb:last pay	;LJMe
bb:last payment	-9>Ju
bb:last premium	_K9HF
bb:last servic	DE9Fg
bb:last service	<JIH_
bb:last test	GK9Hi
bb:last until	+Fo8;
bb:last updat	AH<Kd
bb:last used	EM;Kf
bb:last year	^KBZ8
bb:late fee	7JFIk
bb:late on	PJ@AX
bb:later than	Z@LWB
bb:latest by	VMCa2
bb:lbs #	IMGLa
bb:le {x}	QK_Z;
bb:lease expir	MOfO:
bb:lease is	2aKDL
bb:lease on	AH@aU
bb:lease term	:JIK_
bb:least #	4M]<a
bb:leav on	5KAJm
bb:leav the	*G]<]
bb:leav us	6J6;q
bb:leav your	~:3A(
bb:leave begin	HLDLc
bb:leave canada	OHc?7
bb:leave it	nJ@=2
bb:leave to	;J[CR
bb:leave your	Vc>D>
bb:lebensmonate #	BMIKa
bb:ledger unit	?LIJd
bb:left the	;Mf:A
bb:left your	4G?Nn
bb:lesson on	bKCHB
bb:lesson with	8JFcK
bb:let me	@M<h;
bb:let the	RL>b;
bb:let us	[IbC/
bb:let you	2J^1Z
bb:lets you	HOfM:
bb:letter of	4K?Iv
bb:letzte frist	dE@F=
bb:level #	EK<>n
bb:library card	NNdM=
bb:licence for	7HMHZ
bb:licence is	IMeM:
bb:licence to	?MnF3
bb:lieu le	;H;TW
bb:like to	aNEW@
bb:limite de	^FVC<
bb:line rental	:GUFT
bb:list for	8J:YV
bb:live until	DNCIa
bb:loan was	DM>Kf
bb:loan xx	HGBIa
bb:lock in	<N_?N
bb:lodg at	aIZ56
bb:lodg by	IM?g4
bb:lodg with	HH;P_
bb:long as	dNE@?
bb:longer be	;KTDR
bb:look again	=IJZP
bb:look at	)F6_g
bb:look for	QJA;a
bb:look forward	KNFaF
bb:look out	JC:6a
bb:loopt af	BFaEC
bb:loopt tot	?FY6N
bb:lot #	7I@Ij
bb:lovely you're	JOJe;
bb:lump :	?OEOc
bb:läuft am	:AX=N
bb:m .	IDa<H
bb:made by	GJHbF
bb:made on	OCL=X
bb:mail by	8J:Pe
bb:mail date	IOEGb
bb:mail you	:LJEg
bb:make a	TM?@Y
bb:make payment	bLJF?
bb:make sure	gOKF<
bb:make your	GL;ZZ
bb:manufacturer's guarantee	LN?Lc
bb:match on	8N?Kl
bb:maternity pay	:KDJe
bb:matur on	5H^@L
bb:maturity date	)BaBJ
bb:max mustermann	GLKJa
bb:may be	CHCaO
bb:mckinnon corporation	BDCDa
bb:me before	eNE;C
bb:me by	iJMH9
bb:me have	IOJa<
bb:me know	@M?aJ
bb:me on	>KG?e
bb:me your	RL@b4
bb:meet :	=LJ8n
bb:meet itself	EMHKa
bb:meet on	cJF@B
bb:membership expir	JM_K@
bb:membership will	MObO>
bb:merci de	MMDd9
bb:met by	NJ;?_
bb:meter detail	LOENa
bb:meter read	=FC7m
bb:mid term	JNBHa
bb:midnight of	JOiL7
bb:midnight on	LC]>H
bb:minimum term	;JpK.
bb:minut of	;IACm
bb:mise en	:D==l
bb:mit dem	?K_HI
bb:mit der	9aA_C
bb:moet uiterlijk	aH9[;
bb:monday {x}	>OKDi
bb:money by	bH04L
bb:money in	nMH=2
bb:money is	aLAAF
bb:money on	cI?@@
bb:money should	6NX;[
bb:month :	3HTJc
bb:month and	@LlI4
bb:month commenc	9HWJQ
bb:month end	dH1BN
bb:month ending	AGaIB
bb:month of	?M?Hd
bb:month so	7MbFN
bb:month start	gMFG9
bb:month this	LNAOa
bb:month to	;K;Hk
bb:month until	8;L?f
bb:month will	:BHOi
bb:morn of	YIA?N
bb:mot runs	JMkK5
bb:move in	[K?8Q
bb:move out	<GS6X
bb:move to	VK90b
bb:moved in	GNCGb
bb:moved out	CLV@V
bb:moved to	@F:_M
bb:muss bis	aMWH8
bb:must arrive	OL?g/
bb:must be	a>[X+
bb:must clear	bMLI@
bb:must come	UMM_5
bb:must decide	<LA<f
bb:must end	<J=De
bb:must get	oMG=1
bb:must go	<K;Ua
bb:must have	RJjI"
bb:must leave	>Jd?=
bb:must not	?MOHV
bb:must reach	NG.YP
bb:must receive	fNHE=
bb:must refund	XM@?O
bb:must tell	BOeBG
bb:my account	TKa:3
bb:n #	WCF<T
bb:nacimiento :	GKEDb
bb:name :	:I<>r
bb:name for	JODc<
bb:name on	_OC^:
bb:national insurance	DNBKb
bb:nd half	iJMI7
bb:nd installment	7JMNj
bb:nd payment	AdON:
bb:need before	CIX1V
bb:need by	H?[^"
bb:need it	hNF;=
bb:need not	)L<Ev
bb:need the	iM[I.
bb:need to	?EVZK
bb:net pay	=NLOd
bb:new amount	9FJMi
bb:new car	KJ@Ia
bb:new card	<B=?i
bb:new deal	CLbI>
bb:new lease	FE;Kf
bb:new one	QH?C]
bb:new plan	?gCJ8
bb:new policy	NNfN;
bb:new price	L^a<4
bb:new rate	=G:Lp
bb:new tariff	DI>Ie
bb:new year	EN/aJ
bb:next :	a=-a?
bb:next bill	E?T;V
bb:next check	-Ag.U
bb:next clean	?KGCb
bb:next draw	INHFa
bb:next due	3H8_Z
bb:next inspection	3?dOB
bb:next meet	-D=ZV
bb:next meter	AJH?c
bb:next on	][AI;
bb:next payment	X19;P
bb:next read	KN@Ae
bb:next schedul	>ABBm
bb:next service	4?[YC
bb:next statement	A;E@l
bb:next test	<Eq,6
bb:next three	f@HL<
bb:next £	cFKK@
bb:nicht bis	^A_:6
bb:night :	YI@a?
bb:night of	;L:Bm
bb:no .	3GL=l
bb:no :	EMEGi
bb:no good	@L[ZE
bb:no join	ANGHa
bb:no lesson	=OJHc
bb:no longer	9HjA<
bb:no payment	3@;Gm
bb:noch bis	,DPJY
bb:nominat account	=IIKd
bb:nomination for	;J?k4
bb:noon on	^CUa2
bb:not after	kIDF0
bb:not be	1Cg4T
bb:not been	_L@DH
bb:not have	FN=@c
bb:not paid	~L7@"
bb:not taken	=Lb?E
bb:noth is	3G3=p
bb:noth to	3LHJm
bb:notic that	LNeH:
bb:notice :	9ANcJ
bb:notice date	?K8Hn
bb:notice of	EKCJd
bb:notice on	>NdEC
bb:notice to	7N^;[
bb:nous faire	aJGBD
bb:nous prélèveron	[UH@4
bb:now on	@MIMa
bb:nr .	<F_GK
bb:number #	aGS<G
bb:number :	%H7@{
bb:number and	9M:_Z
bb:number by	TMAa@
bb:number on	JLF9a
bb:nur noch	<Ja=N
bb:ny #	dFMK=
bb:née le	EJCFb
bb:o #	?N=Ij
bb:o b	DK1In
bb:oa #	BMKLb
bb:och med	>FTCR
bb:of #	X]96L
bb:of $	W1PAL
bb:of account	?I>Hm
bb:of any	IOCaA
bb:of assessment	ELDKc
bb:of birth	GKBIn
bb:of busines	QEQ>P
bb:of contract	HKhI7
bb:of cover	?KTGQ
bb:of date	DLjL6
bb:of discharge	BMFLb
bb:of each	8f8FL
bb:of examination	FNCGe
bb:of expiry	8C{B)
bb:of grace	nF=B-
bb:of hire	HNCLd
bb:of issue	VE=EX
bb:of it	ULVV9
bb:of membership	7GH<_
bb:of notice	LOBMa
bb:of one	<ODOh
bb:of our	<K8_X
bb:of registration	?M9Ml
bb:of rs	[H>DK
bb:of service	=JPDW
bb:of ten	AHJLe
bb:of term	aNaL8
bb:of the	>:ZTQ
bb:of these	W@aM<
bb:of this	MCX<Q
bb:of travel	=KaHF
bb:of use	JNaKB
bb:of which	CJgI;
bb:of work	DL5Lm
bb:of your	cVQS7
bb:of {x}	UJO>O
bb:of £	ES6?a
bb:of €	BJBEb
bb:off a	AM=Jc
bb:off by	PM@ZK
bb:off for	_L<EL
bb:off from	?K4Io
bb:off in	>L_>J
bb:off on	F:l,?
bb:off the	5@hY@
bb:off to	JN::a
bb:off your	jaGC/
bb:offer ends	LM<Jd
bb:offer of	IN>Jc
bb:offer valid	MO>Kb
bb:office :	WLB=V
bb:office by	DJZj2
bb:office clos	]J9/Q
bb:office is	[L19_
bb:office not	aNBX<
bb:office of	:G@:h
bb:office on	.LEBt
bb:office until	]LZ/B
bb:officer by	FNGb;
bb:ohne abzug	cIBE?
bb:old one	IM:Mf
bb:old passport	LN?La
bb:on #	9MEFj
bb:on :	(8O"p
bb:on account	kAFM;
bb:on all	DJ;Cg
bb:on anyth	_M=AG
bb:on as	[M6AX
bb:on friday	dKQ5A
bb:on from	?LBJi
bb:on it	ZLa3F
bb:on loan	@KBaG
bb:on monday	TG-RT
bb:on new	AJ<Ee
bb:on order	GMJAb
bb:on our	RIZ9J
bb:on sale	<J;Aj
bb:on sat	JJ8bE
bb:on saturday	LCEk:
bb:on sunday	aE>a<
bb:on the	T,XVC
bb:on their	WJ??R
bb:on this	1H^>U
bb:on thur	=NHFj
bb:on thursday	IF/lB
bb:on till	6KY6S
bb:on to	1IQVQ
bb:on tuesday	PE3WS
bb:on until	3LL@_
bb:on wednesday	JH3n>
bb:on your	3ZlO=
bb:on {x}	S38S]
bb:once more	COPc8
bb:one and	ALJFb
bb:one by	UL?DY
bb:one go	gI=@?
bb:one in	=M]@N
bb:one on	Q_<FH
bb:one with	aKF^9
bb:one year	<KVFS
bb:online before	bLGW7
bb:online by	]F:QE
bb:online from	BMI>j
bb:only if	ROY]2
bb:only till	@KVFT
bb:only until	;Jc?I
bb:only up	=NN?Y
bb:op on	?NEHg
bb:op zaterdag	@HD>e
bb:open :	SL?G[
bb:open again	ENJEd
bb:open balance	5JHIp
bb:open date	DNHId
bb:open day	XK@UH
bb:open for	-II9o
bb:open from	TK3_K
bb:open hour	LNGCa
bb:open late	8MHFe
bb:open on	*I4'~
bb:open the	@KlH4
bb:open to	cMAAB
bb:open until	^I9ZC
bb:open {x}	<NCbF
bb:openstaande bedrag	SIE?V
bb:or about	:K>=p
bb:or after	5H5Er
bb:or before	fAPQ5
bb:or by	aMA5J
bb:or on	WMaJ;
bb:or this	BNK?c
bb:or transfer	kID?8
bb:order $	eJLO<
bb:order :	O@XGN
bb:order before	7H9=n
bb:order by	5DMJe
bb:order date	2a@JI
bb:order for	HNK<c
bb:order from	FLKMa
bb:order of	?NJIf
bb:order plac	:DCS[
bb:order until	AG^=F
bb:order your	?LCBf
bb:other driver's	UM=<Y
bb:other half	fOLD<
bb:other party	;MF]P
bb:our #	=OcLA
bb:our account	mKCG5
bb:our client	dJAE@
bb:our engineer	HONaC
bb:our invoice	bNMM>
bb:our new	IMBKa
bb:our office	=LaJR
bb:our reference	CNKKa
bb:our showroom	HO;Lg
bb:our £	YE@ML
bb:out :	BHo<2
bb:out at	-KTGe
bb:out by	(XWQX
bb:out for	K@23c
bb:out in	<K;][
bb:out of	NXEl9
bb:out on	S8V0M
bb:out to	7JS>b
bb:out {x}	XM4IZ
bb:outside your	@KV<R
bb:over #	6M]@X
bb:over at	:K]DT
bb:over on	'+a6Y
bb:over the	RHB?_
bb:over to	ZM?<R
bb:owe the	_J?CH
bb:owes you	2K=?m
bb:owner ledger	?LIJd
bb:p #	6HAaS
bb:p a	[M;LQ
bb:paga hasta	eKAB;
bb:page #	K?1LY
bb:pago :	XG=AP
bb:paid $	:MNOg
bb:paid :	DLIMb
bb:paid at	kMDC7
bb:paid back	aNDFE
bb:paid before	oMJ?4
bb:paid by	X>"2a
bb:paid for	LGd?B
bb:paid on	V@)@Y
bb:paid out	1J3Hv
bb:paid the	0K@Jq
bb:paid to	6EY=V
bb:paid until	iLTF,
bb:paid up	XKt>%
bb:paid with	.I=Hu
bb:paid within	pMDB1
bb:paid you	OJ9>a
bb:paid £	=MCNe
bb:paid €	?OMNb
bb:paint :	_K?AO
bb:para el	AG>@h
bb:parent even	3I<.{
bb:parish hall	BNIAg
bb:park permit	HMaIB
bb:part #	FJ:Eb
bb:part and	:LQGY
bb:part £	gMMO:
bb:parte il	:LEJf
bb:participation des	aHJLA
bb:partir del	AMABf
bb:party on	^F@DJ
bb:pass is	GKfJ2
bb:pass on	AL@Lf
bb:passport expir	FJ>:e
bb:passport runs	?LPCV
bb:past due	dKAI@
bb:patient :	?JCIg
bb:pay #	aIS=E
bb:pay $	gJKM9
bb:pay and	iLJE8
bb:pay at	lMJ>8
bb:pay before	]B45M
bb:pay by	~B8)(
bb:pay date	/B>Lu
bb:pay for	XKb:>
bb:pay in	hGDE;
bb:pay increase	;LJMe
bb:pay it	U:C6[
bb:pay no	cNJH>
bb:pay noth	5MDLk
bb:pay of	@bFMJ
bb:pay on	a[H@B
bb:pay online	vKA:-
bb:pay out	/FDJq
bb:pay period	3H4Ku
bb:pay the	c@5/J
bb:pay until	2L[Ga
bb:pay up	iN@K5
bb:pay within	iNNL8
bb:pay without	bLFH<
bb:pay you	"HC@~
bb:pay your	^<99N
bb:pay £	sIEJ2
bb:payable by	_B87J
bb:payable on	bC4@F
bb:payable to	"F66~
bb:payable with	DDCCb
bb:payer pour	bKGJ=
bb:paying the	aG;8G
bb:payment #	a?DGE
bb:payment $	5lNO;
bb:payment :	e[?A9
bb:payment and	MObF?
bb:payment by	wD?51
bb:payment date	4;FMo
bb:payment due	G(6&d
bb:payment is	=a0:h
bb:payment must	ZG@0W
bb:payment of	:U66k
bb:payment on	C_9DR
bb:payment plan	a?3BM
bb:payment receiv	%AKLx
bb:payment to	:I?9l
bb:payment £	Z[IN@
bb:pays by	[JC@I
bb:pays the	3KBEl
bb:penalty by	fOLD;
bb:pencill in	DNJ:f
bb:pencill you	HOKEa
bb:pension on	:]DJQ
bb:pensión de	BJKLa
bb:per person	DNLKa
bb:period :	;FN?_
bb:period beginn	EH:Ii
bb:period cover	>MLLZ
bb:period end	;N;Nh
bb:period ending	C9HDa
bb:period from	JMdK?
bb:period is	DKdK>
bb:period of	aF^E;
bb:period {x}	1HaHK
bb:periode :	HN=Kh
bb:periodo :	<L>Cr
bb:periodo de	ALCGd
bb:permanent resident	LN@Lb
bb:permit expir	KNaK@
bb:permit for	FKdG=
bb:phone by	RNG=[
bb:phone call	FNGGb
bb:phone line	>LG@^
bb:phone on	ENHKa
bb:photo of	<N:l6
bb:photograph at	>NDi;
bb:piano lesson	aJ<?M
bb:pick up	=_*^U
bb:plac on	>NF;k
bb:place at	CMBGe
bb:place on	1I=Ev
bb:plan :	=caAE
bb:plan by	]L;a?
bb:plan end	FHbI;
bb:plan ends	KJiJ7
bb:plan for	FJfa3
bb:plan is	9KdKG
bb:plan of	aNGOC
bb:plan on	aIDFJ
bb:plann for	Dd5'T
bb:plazo hasta	cNKN=
bb:please by	FLdB2
bb:please clear	ENIa=
bb:please collect	@NHc?
bb:please do	dM>H>
bb:please let	UMCW<
bb:please make	aOIFD
bb:please pay	zFE<%
bb:please remit	jJDB;
bb:please send	aH>ME
bb:please settle	aNFBG
bb:please sign	>LFVR
bb:please tell	DNFc<
bb:please transfer	eNB@?
bb:plot #	BFP>[
bb:pls pay	aNLM?
bb:plus tard	V?MPJ
bb:po box	=DQAZ
bb:policy effective	BL-Ks
bb:policy inception	AF;Bg
bb:policy number	NO:Jh
bb:policy period	@EpB6
bb:poll day	BJD>b
bb:pop round	?NFaL
bb:pos :	DNEJd
bb:post by	RK<;X
bb:post dated	lNLM4
bb:post it	>OGf=
bb:post on	CK@Eh
bb:post the	WNH6a
bb:post to	BMCEd
bb:postmark by	hMHD9
bb:pour le	X>4a8
bb:premis on	7Kh>@
bb:premium of	jK@I6
bb:prend fin	=DZ?M
bb:prepaid card	>GFGc
bb:present cover	INhO9
bb:present on	UD@MW
bb:previou balance	2GNNo
bb:previou inspection	JNCIa
bb:pric valid	LM:Me
bb:price good	FM9Mg
bb:price held	8LBLk
bb:price is	a]<B@
bb:price until	3ISD^
bb:print :	JLA<i
bb:print date	<LEFf
bb:print on	bLEEB
bb:prior read	dNON<
bb:pro is	<JWLP
bb:prochain relevé	9?@;i
bb:produc on	BMHNd
bb:promis for	]GA>M
bb:promis to	7N?Ak
bb:promoción válida	BL?Gf
bb:proof of	:K;l5
bb:protect you	ENfI<
bb:protection is	>NXLO
bb:provid the	cNKN=
bb:prélevé le	7kEJ6
bb:prélèvement le	P<>EZ
bb:prélèvement à	W]DI9
bb:prélèveron sur	8eKE?
bb:public on	BNHHa
bb:purchase date	9F;Lj
bb:put it	YNE>Q
bb:période du	AK:Ld
bb:q #	CMEJa
bb:quarter to	ZF=>Q
bb:que su	@LaHC
bb:quote ordinarie	gEKI9
bb:r #	fO&1H
bb:rabi #	=K4aF
bb:ran out	CL;Jf
bb:rata entro	bLFF@
bb:rate #	eHJJ?
bb:rate of	:KWJU
bb:rate on	9FjH>
bb:rate shown	?L9Ih
bb:raty :	jBDA7
bb:re :	9L>>o
bb:reach the	PIHc=
bb:reach us	aE.UB
bb:reach you	%I.2~
bb:reach your	1:FBr
bb:read by	BOCg<
bb:read date	CNGMb
bb:read on	:HBAm
bb:read period	NO=Md
bb:read your	IKBGd
bb:ready by	=H7;j
bb:ready for	=BHcG
bb:ready from	IMFLa
bb:ready on	aKJHC
bb:receipt #	DLICh
bb:receipt :	GKGCd
bb:receipt date	HOHLa
bb:receiv $	9KOOg
bb:receiv :	<LKIk
bb:receiv by	dI3d#
bb:receiv from	?LKKZ
bb:receiv on	;KGKh
bb:receiv £	<LOOe
bb:receive it	fNFAA
bb:receive the	BLELa
bb:rechnungsdatum :	@CACe
bb:record date	7K@Hl
bb:record up	LNAKa
bb:redeem by	8I9>j
bb:ref :	>I:Fm
bb:refer to	JOCMa
bb:reference :	CNKKa
bb:reflect in	dOLI=
bb:refund to	5LCKk
bb:register by	?N@n2
bb:register on	HL>Df
bb:register through	LOeI=
bb:register to	NPaKB
bb:registration as	HLbK=
bb:registration expir	>MVLM
bb:releas on	IG>F]
bb:relevé de	>BA?d
bb:remain in	JNdL>
bb:remit by	eIDA;
bb:ren #	=IXEP
bb:rendez vous	9LG@j
bb:renew automatically	@J8Ml
bb:renew before	=JLE^
bb:renew by	4Gm/A
bb:renew on	Z@;E[
bb:renew so	8IPKU
bb:renew your	8JND_
bb:renewal date	=HiG8
bb:renewal notice	MK3Jl
bb:renewal on	7D]<M
bb:rent $	aMNM@
bb:rent for	7KEEj
bb:rent is	Ra<AJ
bb:rent to	dNWC7
bb:reopen on	@MCDf
bb:repay your	aNBDB
bb:replac the	?J:Fi
bb:reply by	9G;Id
bb:reply to	6I;?g
bb:report date	JOHJa
bb:report on	<K>Al
bb:report period	NOALa
bb:report to	@H:[V
bb:request on	LOH=i
bb:requir by	TEe50
bb:requir to	7KY3]
bb:resident park	AMW=R
bb:resolv on	=NHKf
bb:rest by	^OK@K
bb:rest on	0JWDX
bb:retir on	EJ?Hd
bb:return :	;D>QZ
bb:return by	DLDe;
bb:return for	>K:X_
bb:return is	>NH[N
bb:return on	@LC_F
bb:return or	BNK?c
bb:return the	>MHYM
bb:return to	0J;gJ
bb:review your	FJ;Ic
bb:ridgefield washington	<LfK<
bb:right to	6JF[P
bb:rijbewij is	HIiD5
bb:ring by	IOMBa
bb:ring us	6N@k7
bb:road clos	DM;Gf
bb:road is	@MHD^
bb:road tax	NJi::
bb:roll :	@JA]I
bb:roof on	>LF=f
bb:room #	4J@Dm
bb:room from	COA=i
bb:round on	LH?UU
bb:row f	aK@@M
bb:royalty statement	AMDFf
bb:rs #	Q9>3[
bb:rs .	nE:Y.
bb:rt #	AIDGe
bb:run of	8LIKi
bb:run out	[Ii<+
bb:runs from	;G?Gj
bb:runs on	[I3EW
bb:runs out	J:y<-
bb:runs to	.@M1^
bb:runs until	4CB0e
bb:runs up	@MEG]
bb:régler avant	_G;<J
bb:réparation de	bLLM;
bb:s $	hG5E>
bb:s :	6IZEL
bb:safe deposit	9LeBD
bb:safety certificate	LOdL;
bb:sail on	;K?Ci
bb:salary on	OX:FO
bb:sale of	GM>Mb
bb:salt road	CMIEb
bb:same day	JOU_8
bb:sans règlement	gIDJ8
bb:sat {x}	FM>=f
bb:saved card	8ZFIX
bb:saving account	VW<HH
bb:saving on	@HFEd
bb:saw you	HO?Kc
bb:say so	:KCh?
bb:scadenza :	[;Q?E
bb:scaffold goes	BN@Jd
bb:schedul for	NU>?S
bb:schedul read	@FEHg
bb:school by	=O=gB
bb:school clos	COCEb
bb:school office	cOFM7
bb:scrutineer by	BODe=
bb:sdn bhd	IIGFa
bb:se cargará	UW<CF
bb:season on	5KM>a
bb:season open	;KBAe
bb:second half	eIHH>
bb:second on	aMLM@
bb:second payment	jJMM6
bb:secretary by	OOFb9
bb:section #	IL=Ld
bb:section for	MObF?
bb:see it	LK?D]
bb:see you	=HC3m
bb:seen on	CLHKa
bb:seit dem	DL<If
bb:send a	KLa[3
bb:send back	@NCg:
bb:send by	LJ47a
bb:send in	aNAZ>
bb:send me	RL@b4
bb:send the	YMCa8
bb:send this	MJJ@Y
bb:send us	UI=a)
bb:send you	5NKKk
bb:send your	4E>>m
bb:sent by	;LHEf
bb:sent to	WI@UL
bb:sera fermée	FDCJa
bb:sera prélevé	AhEH5
bb:sera versé	AFFKb
bb:serv by	GN@=h
bb:server #	CMMOa
bb:service :	9HS;V
bb:service charge	h=5FN
bb:service date	(Dc<H
bb:service due	5EjM;
bb:service from	GN:Mk
bb:service period	GL8Ln
bb:service will	HK7Li
bb:será el	8IQ?Y
bb:session #	>@9g>
bb:set for	aHDDC
bb:set up	a=6:X
bb:settl at	bM<@E
bb:settl before	mMGD4
bb:settl by	lL>?7
bb:settle by	aH<<I
bb:settle up	fN@B>
bb:settle your	gLDI8
bb:settlement date	fFCL;
bb:setzen wir	aGLMC
bb:shall be	8VS5^
bb:shall commence	BKCMc
bb:shar b	@MLMa
bb:share of	IMC>a
bb:sheet #	4IGHn
bb:shop by	UIe@,
bb:shop for	aM@AD
bb:shop until	9NDCc
bb:should arrive	PE;:^
bb:should come	[N>CY
bb:should have	6M@:o
bb:should reach	3J9]]
bb:should see	<MFKe
bb:should the	aL]?2
bb:show on	SK?HX
bb:shown are	>K9Hh
bb:shut at	aOF@A
bb:shut for	[M@IQ
bb:shut on	P>aWB
bb:shut to	DN?Fg
bb:si no	6M9ZY
bb:sich bitte	<MGbC
bb:sie #	eNGB=
bb:sie am	SA/8a
bb:sie bis	4CHaV
bb:sie den	fD8X/
bb:sie ihre	7N<]X
bb:sie sich	@LAaG
bb:sie sind	CNACa
bb:sie so	?LKNa
bb:sie spätesten	eIHH9
bb:sight test	JMCGa
bb:sign :	LM=Fe
bb:sign and	ALDaC
bb:sign before	@L>TZ
bb:sign by	5K;a[
bb:sign for	CJT=X
bb:sign on	UK4CY
bb:sign up	2J44s
bb:since {x}	GMdM=
bb:six month	6C5hE
bb:slip back	@ODd=
bb:slot on	BMFBd
bb:small busines	@LKKf
bb:so aus	?LKNa
bb:so before	_L@T9
bb:so by	EI0aL
bb:so is	KNP_7
bb:so it	mM@87
bb:so look	4LFAk
bb:so on	:MaDI
bb:so that	RM=]F
bb:so the	SFL6R
bb:so we	UN^R:
bb:so your	1EQ@e
bb:sofern sie	CMW@V
bb:son terme	JMbJ=
bb:sort it	iLF>6
bb:souscrit le	EMAIc
bb:spare part	;JCCf
bb:spend it	2EbKM
bb:spent on	^FXE5
bb:spätesten am	W?ROE
bb:spätesten zum	bMML?
bb:st dose	AEEaI
bb:st installment	gNNO:
bb:staat op	?NLMb
bb:staat uiterlijk	;LJHc
bb:stand expir	HNdM=
bb:stand order	NL=UR
bb:start :	AK7@q
bb:start again	SC@9W
bb:start date	.ED>j
bb:start from	<M]IK
bb:start of	FK3Hm
bb:start on	HCE3a
bb:start with	dIFG>
bb:start your	ENHGd
bb:start {x}	LMuE,
bb:state pension	FHFKa
bb:statement clos	DLCIc
bb:statement date	7JFHt
bb:statement ending	FH=Gb
bb:statement for	@K9Jk
bb:statement is	BNFJe
bb:statement period	IM6Li
bb:statement to	IN>Fe
bb:statement will	@KGMh
bb:statement {x}	9MEKn
bb:stay date	MOaO@
bb:stay in	@MUAR
bb:stay on	ZM6Ca
bb:stay up	DN6Gj
bb:still be	8KQSO
bb:still unpaid	jLFF3
bb:stop on	A9j.D
bb:stop open	BLeG<
bb:stop work	8Gf@B
bb:street on	GIDEc
bb:strike on	JM?Hc
bb:student account	@NFLa
bb:su contrato	;HhC8
bb:su cuenta	TW?DF
bb:su póliza	;HR@Z
bb:su tarjeta	TAdD3
bb:suite à	8KAIl
bb:sum must	dOMG<
bb:sum not	bOGD@
bb:summer term	MJI;Z
bb:summon to	BNFGe
bb:sur votre	D[3PK
bb:switch off	<HRJU
bb:switch to	;H;XV
bb:t m	BDBCc
bb:table for	@JAbG
bb:take effect	<KRJV
bb:take it	YF=b<
bb:take place	)F5<~
bb:take the	O@;<a
bb:take this	W5ZCI
bb:take until	;N<<j
bb:take your	4Ga?F
bb:taken away	@BFFd
bb:taken by	):aVR
bb:taken from	=ZDMX
bb:taken off	[^HN<
bb:taken on	aR27G
bb:taken out	?a@NI
bb:tard le	U?MPJ
bb:tariff finish	NN?Ob
bb:tarjeta de	EKbH=
bb:tast is	9KF@h
bb:tax #	-K=Ev
bb:tax expir	LNcO=
bb:tax for	;LWJO
bb:tax invoice	=MEIn
bb:tax of	fJ6J>
bb:tax on	OL_;E
bb:tax return	:MAXX
bb:tax to	_MbI5
bb:tax year	3H(Iz
bb:tb #	DLIKa
bb:teilen aus	=KJMd
bb:teilen begleichen	aMNO@
bb:teilen bekommen	<MMMd
bb:teilen überweisen	eMNN9
bb:tell me	;MVa@
bb:tell the	6LYJY
bb:tell us	/HVq"
bb:ten year	>O^LE
bb:tenancy began	HIBGa
bb:tenancy is	AMmK4
bb:tenancy start	DL<Ji
bb:term #	GFN@Y
bb:term :	G?VaL
bb:term and	ENgK9
bb:term are	eNIM:
bb:term begin	BNFJe
bb:term ends	?IJ=a
bb:term is	<L[HM
bb:term of	:LCEa
bb:term on	9KmJ5
bb:term start	IOFFb
bb:term {x}	JO?Kd
bb:termin :	8H@Eh
bb:termina el	REZ>D
bb:termina il	?J;Ce
bb:terminat on	7Ba>J
bb:terminate on	>ElB9
bb:test :	?L8[Z
bb:test due	<EaZ0
bb:test from	DN=Ff
bb:test on	?J79p
bb:th ave	JN3Mn
bb:th of	6aHJL
bb:th st	@NIOc
bb:than #	;M;Va
bb:than the	aOLCA
bb:thank for	2GDBm
bb:thank you	[G?BO
bb:that come	HOjN7
bb:that fell	=NE>e
bb:that is	T?H]A
bb:that it	gNER7
bb:that make	AFP;Y
bb:that mean	TE>[;
bb:that take	^I>?I
bb:that the	7I?>m
bb:that you	aFa7<
bb:that your	<Ka?I
bb:that £	bNLK@
bb:the #	WQ@(Q
bb:the $	EKB?e
bb:the account	k?=C;
bb:the agm	OI;7Z
bb:the agreement	1KaHW
bb:the airline	BMEAb
bb:the amount	bONM?
bb:the annual	<MHaM
bb:the arrear	eNIC;
bb:the assessment	aOJJB
bb:the baby	QHB=W
bb:the back	^KGQ@
bb:the balance	aK@BF
bb:the ballot	;M@=j
bb:the bank	W7.QR
bb:the blood	FNFc>
bb:the board	3I<][
bb:the boiler	7J2Co
bb:the book	_HVc0
bb:the box	;NC^Z
bb:the car	NGa;B
bb:the card	"dHMW
bb:the cash	@J8:k
bb:the claim	BNGe=
bb:the clerk	SNH4a
bb:the clock	JH?_F
bb:the close	ZMU@E
bb:the clubhouse	UK=CU
bb:the collection	CDKJd
bb:the college	QH^@B
bb:the committee	MG@ZM
bb:the company	EHW@X
bb:the concert	NI=/_
bb:the consultation	SL>HW
bb:the corn	DMKHa
bb:the council	ABT8]
bb:the counter	FGDbK
bb:the courier	=MEEd
bb:the court	aB.BM
bb:the date	bG=;G
bb:the day	oa%N4
bb:the deadline	XM?;V
bb:the deposit	_LY=?
bb:the desk	OIU6V
bb:the difference	M^B>M
bb:the draw	>MEFk
bb:the driver	WNG]<
bb:the election	CM:Eg
bb:the embassy	=NH>h
bb:the enclos	>N@VR
bb:the end	]Hd>5
bb:the fee	[F=<X
bb:the final	/_TFO
bb:the flat	7Ia1T
bb:the flood	DI:Gi
bb:the follow	<LGaO
bb:the form	bK:9V
bb:the free	:Cd=E
bb:the full	aLE9M
bb:the garage	VIU=K
bb:the gate	1JZ7]
bb:the green	?NIAi
bb:the half	0OHNp
bb:the hall	1J;:r
bb:the harbourmaster	VKH@T
bb:the hear	UI6KV
bb:the heat	bM:GD
bb:the hedge	7L8Y_
bb:the holiday	YJ?8O
bb:the hospice	JF@Cd
bb:the house	XI3?R
bb:the hut	[N>EP
bb:the instalment	aEABE
bb:the insurer	7JYB^
bb:the issue	?JWEO
bb:the judge	aLDEC
bb:the keys	KKeB9
bb:the kitchen	LNC_@
bb:the landlord	RJ=C[
bb:the last	JWi&@
bb:the late	6KGFj
bb:the latest	pIA76
bb:the lease	:JVZH
bb:the library	SLS7T
bb:the lift	6JDCg
bb:the lock	;MIaJ
bb:the lot	aNH@J
bb:the mail	1Ka1X
bb:the money	wCJ'3
bb:the month	kC@3C
bb:the morn	WIA?O
bb:the new	*aYMO
bb:the next	ND&-n
bb:the night	6JU9]
bb:the notice	SN@TO
bb:the offer	>L?Eg
bb:the office	OH/]F
bb:the old	HAT<S
bb:the one	%aT7c
bb:the online	ZNDY9
bb:the open	aL58Z
bb:the original	<NGaS
bb:the other	_BJX=
bb:the panto	LG<>b
bb:the parish	fLTA6
bb:the parti	MIT@S
bb:the pay	;cEKE
bb:the payment	HBC<a
bb:the penalty	bLECB
bb:the phone	HNKHa
bb:the plan	4Ca:M
bb:the policy	@LR[K
bb:the pool	:Ha:K
bb:the portal	DM>aG
bb:the post	2L@Qg
bb:the practice	gDHB<
bb:the premis	7Mi<@
bb:the present	>MdL=
bb:the price	9MHMc
bb:the public	:K<Bk
bb:the publisher	;JBBe
bb:the rate	_N8>S
bb:the register	^N[A9
bb:the registrar	VKAP@
bb:the rent	HM>aO
bb:the rest	aI82L
bb:the result	DNICc
bb:the revenue	LM?>]
bb:the right	>L^CJ
bb:the roman	@LHEe
bb:the roof	;NGaB
bb:the room	cJ^;6
bb:the sale	@NDLb
bb:the same	hMD1G
bb:the scheme	9K]EU
bb:the scrutineer	;M>h8
bb:the season	*IL8e
bb:the second	qJEC1
bb:the secretary	SMZa3
bb:the shar	OL<aE
bb:the shed	8LXVX
bb:the shelf	5J5eN
bb:the shop	PK1Oa
bb:the sign	>NKXQ
bb:the slip	;NC_K
bb:the snow	;N?Ji
bb:the statement	CNbKF
bb:the sum	kCDB:
bb:the summer	FNP?]
bb:the tenancy	6LeJE
bb:the tenth	mK<F3
bb:the term	XHbA<
bb:the test	@OHFe
bb:the third	ZL>^<
bb:the three	]K<II
bb:the time	VKfT3
bb:the treasurer	UK:9Y
bb:the trout	MK7>e
bb:the two	;F9?k
bb:the van	TJN;P
bb:the wedd	VJ>7V
bb:the week	ZIC3P
bb:the whole	]MaE;
bb:the will	ZG5GM
bb:the winter	AL@Ja
bb:the work	@LF<d
bb:the year	^?C4Q
bb:the £	OA>5Y
bb:the €	HKJ;]
bb:them in	aODU:
bb:them to	UI@?Y
bb:there are	AOHKc
bb:there by	AN3:i
bb:there is	7LMIg
bb:they'll be	;K=e@
bb:thirty days	YIaC6
bb:this agreement	?JPIZ
bb:this amount	JHH=a
bb:this bill	SK9Da
bb:this by	na>M#
bb:this card	CHD?a
bb:this certificate	KOeK;
bb:this date	<NDAf
bb:this estimate	;J;@i
bb:this flyer	?L?De
bb:this form	:MDAe
bb:this from	a7HML
bb:this invoice	>N>Mg
bb:this is	_J=AJ
bb:this isn't	VLE?O
bb:this letter	PK_K<
bb:this month	GB8Da
bb:this must	gN?F;
bb:this notice	EL9Fj
bb:this office	>N=_U
bb:this one	[Lh<4
bb:this period	9FJJh
bb:this policy	CLbGC
bb:this price	*H5Au
bb:this section	IM=Lc
bb:this sum	fL<@B
bb:this to	JFA?a
bb:this up	dLB;G
bb:this will	9]WJE
bb:this year	eJ8GL
bb:this year's	[M<Fb
bb:those of	VI<GT
bb:three days	PL>>a
bb:three lump	?OEOc
bb:three payment	k@IM6
bb:three year	CMgI:
bb:through :	3Fj=?
bb:through on	OE/H^
bb:through the	aK]<>
bb:through to	>MUFO
bb:ticket #	9MUE[
bb:ticket is	?LDEb
bb:ticket on	?MUBX
bb:ticket to	[M^?=
bb:till #	2IaBJ
bb:till och	>FTCR
bb:time :	6K@@p
bb:time and	?MQFY
bb:time between	?NI?f
bb:time limit	kHEI5
bb:time on	aX[65
bb:time to	aJ>_4
bb:time until	=NJ_A
bb:time up	cMGL5
bb:title date	GMGLa
bb:title title	FMFLa
bb:to #	CEM"c
bb:to :	OGa8@
bb:to a	/DZ5T
bb:to akela	VMHV@
bb:to an	<IS@T
bb:to any	SL:YD
bb:to appear	AN@Ei
bb:to arrive	lNB4=
bb:to be	u9Ja%
bb:to change	?OGe;
bb:to clear	kOG9;
bb:to come	]GR7F
bb:to date	nL[?-
bb:to do	BN^M?
bb:to drive	WMeI2
bb:to finish	5K*<r
bb:to follow	HND@[
bb:to give	PKN4[
bb:to have	aJ^H5
bb:to hold	[OI=J
bb:to its	0Fa7L
bb:to keep	[GXS=
bb:to leave	5>b;S
bb:to look	=L>cK
bb:to make	IJ>Ba
bb:to me	sMAO,
bb:to midnight	ZNfI4
bb:to mr	YL9g/
bb:to our	AK>Ek
bb:to pay	T@%'a
bb:to play	DOCGa
bb:to reach	gI0W4
bb:to remain	KLbB>
bb:to renew	:M0Mg
bb:to repair	EN8Ge
bb:to run	@Me=?
bb:to say	_NWG;
bb:to see	iL>B<
bb:to send	JF96j
bb:to start	?OF@c
bb:to stay	RMn?,
bb:to stop	[H<9W
bb:to take	?NAAg
bb:to the	a:;c<
bb:to this	9N8k<
bb:to those	eNDU5
bb:to us	hF7]4
bb:to visa	@FEMc
bb:to work	MOcL<
bb:to you	"?O9~
bb:to your	(R->~
bb:to £	=IJHf
bb:today and	aM^M:
bb:took out	JNgK9
bb:top it	gNAD=
bb:top up	A_T6K
bb:total amount	aKIIC
bb:town hall	RLI@U
bb:trade in	:OFDh
bb:train #	SN7Dc
bb:train on	HK9Ef
bb:transaction date	;MKMb
bb:transfer it	]O@AK
bb:transfer on	IFCJa
bb:transfer the	XMG>N
bb:transfer this	<FJMf
bb:transferr to	ANCMa
bb:travel cover	IMbG@
bb:travel insurance	>LMFZ
bb:treasurer by	nNA<3
bb:trial of	?IsK,
bb:trip date	:IbED
bb:try again	UGI?S
bb:try your	hE?H7
bb:tuesday {x}	@ODaO
bb:turn #	<KbFB
bb:turn into	aMOJ;
bb:twelve #	IM;Ne
bb:twelve month	KOeM;
bb:two days	Gc7@I
bb:two part	?MCMd
bb:two week	GLD:b
bb:two year	8JwD,
bb:u het	MJA<^
bb:u krijgt	;G;Ce
bb:uiterlijk op	]G<]6
bb:uiterste betaaldatum	eAAC=
bb:um ausgleich	eKE:E
bb:under guarantee	KNaL>
bb:under the	W?78X
bb:under your	FKgN9
bb:unfit for	NOANa
bb:unihakka international	IIGFa
bb:unit #	3IRYT
bb:unles you	BKo08
bb:unpaid after	LG8C]
bb:unpaid on	lJCH2
bb:until #	/MP;a
bb:until :	9F]2I
bb:until after	CL1?k
bb:until the	YKD6U
bb:until {x}	FN:aP
bb:up :	dJ=>D
bb:up at	4MT=a
bb:up before	TM:B]
bb:up by	gAE6P
bb:up for	?KSIT
bb:up from	ANAJd
bb:up is	>J<_P
bb:up on	0)q%J
bb:up till	=LUCT
bb:up to	L=YQF
bb:up until	DI,c^
bb:up with	c?70K
bb:update your	OG;?a
bb:us a	=M<m3
bb:us before	SH"jB
bb:us by	[AYY,
bb:us have	lK9J,
bb:us in	JN8Sa
bb:us is	9J_;M
bb:us know	7MhDC
bb:us no	TN@[G
bb:us of	IOCaA
bb:us on	K:@"g
bb:us the	[L5YB
bb:us to	]L;a/
bb:us until	2J<Pc
bb:us what	GO@d@
bb:us will	DL_>H
bb:us your	?K;bK
bb:usd due	^KKK@
bb:use by	2C=Ik
bb:use code	7K7aP
bb:use it	0Ef3S
bb:use them	@Mj<7
bb:used by	;Lg>B
bb:used for	6F^DO
bb:used until	DLnB0
bb:used up	9M^>N
bb:using the	FNbD>
bb:utbetalningsplan för	1IJHm
bb:uw betal	DI?Eb
bb:uw parkeervergunn	GHeD9
bb:uw rijbewij	HIiD5
bb:v #	=KQTT
bb:valable jusqu'au	<DN9]
bb:valid #	@MaIK
bb:valid :	IK[@H
bb:valid after	CKaIC
bb:valid for	8HXDS
bb:valid from	EF>Gd
bb:valid on	?GNGV
bb:valid only	>NR@U
bb:valid through	DJcL?
bb:valid thru	D=[BJ
bb:valid to	@Fa8E
bb:valid until	5AQ'W
bb:valid up	CMjF6
bb:valid upto	@J]IG
bb:validité :	=Gg<<
bb:value date	YI<@U
bb:value of	BIBGg
bb:van de	:I7aL
bb:van {x}	aJQ3G
bb:van €	EB8:a
bb:vence el	WFcC2
bb:vencimiento :	d?Z=5
bb:verliert am	HIaI>
bb:verloopt op	<CX=P
bb:vers le	9D=X[
bb:versicherungsbeiträge für	bIJJ?
bb:versé le	>DDEg
bb:vertrag läuft	LMBMa
bb:vertragsende :	?FR@S
bb:verzoeken u	bKJE=
bb:visit :	BK6Cl
bb:visit of	eH@>B
bb:visit on	DLCDe
bb:void after	2@j<B
bb:von #	RI6=Y
bb:voor de	:JX_<
bb:voraussichtlich am	<HDJd
bb:vos acompt	nELJ2
bb:vos versement	,EMKs
bb:vote by	=ODf;
bb:votre abonnement	5Y[?H
bb:votre carte	AEd9E
bb:votre compte	E[:SF
bb:votre contrat	=I_DG
bb:vous avez	VE8VC
bb:vous disposez	Z=?[<
bb:vous est	8J@Ah
bb:vous le	TKa<=
bb:vous seront	>LIHd
bb:válida del	DMEHb
bb:válida hasta	:CV<S
bb:w e	YH9DU
bb:wage on	_>8<K
bb:want by	ZG0QK
bb:want it	cLCa/
bb:want the	]NXM7
bb:ward #	AHBEf
bb:warranty ends	HKjK3
bb:warranty on	;GO=]
bb:was cancell	NN9Nh
bb:was due	HI90e
bb:was install	NO@Na
bb:was issu	MNBMa
bb:was last	KM?Na
bb:was on	:K>Ln
bb:was paid	/LEKo
bb:was payable	7NMNj
bb:was taken	>CBJm
bb:was to	@O>If
bb:was work	HOCLa
bb:wash machine	AJ^>V
bb:washington #	<LfK<
bb:water from	?MMLX
bb:water on	KNDKa
bb:we are	PK<>a
bb:we ask	aNLFA
bb:we can	aI/PR
bb:we confirm	ENBLb
bb:we could	NK@]C
bb:we don't	?LWaC
bb:we expect	fLJF>
bb:we get	aN?AJ
bb:we got	3HEEn
bb:we had	2a>FZ
bb:we haven't	WJ]6A
bb:we hold	aK>UM
bb:we hope	aNJ>I
bb:we keep	fNXC3
bb:we last	IMBGd
bb:we must	gNQ;=
bb:we need	aJ:c(
bb:we receiv	.HJIu
bb:we renew	ALBJb
bb:we shall	d^R58
bb:we start	RM=Aa
bb:we want	FM=A_
bb:we will	UOR5I
bb:we won't	6LHNk
bb:we wrote	<L?Li
bb:we'd be	aMJGA
bb:we'll charge	1mEI8
bb:we'll collect	SbJ@5
bb:we'll have	i?18J
bb:we'll keep	YJR[0
bb:we'll look	U=@7W
bb:we'll pay	,<IEu
bb:we'll send	5A67q
bb:we'll take	XX<JC
bb:we'll transfer	8KLIj
bb:we'll try	b=@=G
bb:we're clos	;J[<S
bb:we're open	DPKLa
bb:we've had	aNHFA
bb:wedd of	8J=>h
bb:wedd on	BJ>aL
bb:week #	BJ5Ya
bb:week :	XLGa=
bb:week ahead	dH;W:
bb:week and	TN_I=
bb:week before	jI<:;
bb:week ending	>D=Ig
bb:week from	ANKKc
bb:week of	.I<7{
bb:weekend :	FM;Ke
bb:well fargo	@CGJc
bb:went through	:LCNg
bb:went to	JNDJa
bb:what will	<aKLC
bb:what you	aI9[C
bb:when :	]Z3OB
bb:when it	aH_O7
bb:when the	aJW:<
bb:when we	dIJM?
bb:when you	mA*4F
bb:which by	@M@g>
bb:which is	aEM5F
bb:which should	eNK@=
bb:which was	FOBKd
bb:which we	JVP@P
bb:which will	5]2bH
bb:which you	LJa]9
bb:who will	IMCMa
bb:wie immer	UX?BG
bb:will arrive	9I=El
bb:will be	"YO:m
bb:will bring	9IA<h
bb:will call	5ITYO
bb:will cease	;B_BF
bb:will close	4FKAb
bb:will collect	NdKD;
bb:will come	D:E:h
bb:will commence	DNEJa
bb:will do	aMWA:
bb:will expire	2=MdF
bb:will go	ab3D;
bb:will have	0GX/f
bb:will leave	&hDJG
bb:will no	;IaCF
bb:will not	2D>Bo
bb:will pass	DNKNa
bb:will pay	.=^Fb
bb:will reach	5G9Ir
bb:will renew	aF6NI
bb:will send	3HHFm
bb:will show	<LGMg
bb:will stop	@IhH:
bb:will take	h?KL:
bb:will telephone	DNFKa
bb:will terminate	IKgJ:
bb:will therefore	;EQIa
bb:will work	MM@Kb
bb:wind up	;FYAN
bb:window clos	dJ@>D
bb:wiped on	:G^DK
bb:wir am	T39?Z
bb:wir bitten	cHEB?
bb:wir buchen	^bDF-
bb:wir fest	aGLMC
bb:wir ihnen	8KGKi
bb:wir in	@LBGe
bb:wir zahlen	?LKNa
bb:wir überweisen	/DGJq
bb:wird am	UKS8K
bb:wird bis	<LCFf
bb:wird ihnen	@KLLa
bb:with a	]J<PG
bb:with code	ENBHa
bb:with effect	9FXCS
bb:with fine	hLAF7
bb:with me	mOH=7
bb:with our	6H;Bo
bb:with thank	;LJLg
bb:with this	9H<cU
bb:with us	G?a*T
bb:with you	#CQ)w
bb:with your	:RO^S
bb:withdraw :	AHMMc
bb:withdrawal date	iIBM8
bb:withdrawal deposit	@MLLa
bb:withdrawn on	WKaJ<
bb:within #	bD0b3
bb:within the	_JG4I
bb:without a	9G6ZV
bb:without fine	gNEH:
bb:without hot	HL;He
bb:without it	QM?>X
bb:without surcharge	bKEH>
bb:won't be	-G2>w
bb:wordt op	^I>DL
bb:work :	<ILB[
bb:work at	@NXHQ
bb:work day	>DfHA
bb:work days	9J;:l
bb:work in	6L=<m
bb:work on	?GS>V
bb:work out	CM;Kj
bb:world book	DLEAa
bb:would have	.I8@r
bb:would like	gOG??
bb:would you	[NBZ9
bb:writ by	4LgM4
bb:write to	3MUe?
bb:written off	;MEIh
bb:written on	BJBKe
bb:wrote on	?MHMd
bb:wurde am	?J?Ke
bb:wypłaty :	5EGDj
bb:x #	=J<Ag
bb:year #	b=*4Y
bb:year and	8Kw?(
bb:year before	=L=Hf
bb:year clos	=LkH5
bb:year ended	9H9Hn
bb:year ending	"?LCc
bb:year ends	IJ5Ll
bb:year from	'K'L~
bb:year guarantee	DNiK8
bb:year on	7HYGa
bb:year start	9N]ML
bb:year to	GEB9c
bb:year {x}	=K'J|
bb:year's cover	NO=Nd
bb:yes by	=M<Q^
bb:york ny	cGMK>
bb:you #	2H:;q
bb:you :	aC67K
bb:you a	]KN@D
bb:you and	UM6_D
bb:you are	7Dd%P
bb:you as	UMhH1
bb:you at	*Ji7P
bb:you back	1MCAn
bb:you book	2LMNb
bb:you bought	6JWCW
bb:you by	7??@o
bb:you can	?>?jN
bb:you can't	;LCdR
bb:you cannot	XN]E;
bb:you collect	gNLF<
bb:you come	9MUCa
bb:you contribute	FNCJa
bb:you could	aLA?M
bb:you do	bJ86I
bb:you fly	MK/^T
bb:you for	=BC=j
bb:you gave	=LYHT
bb:you had	;MCDh
bb:you hand	NL;<Y
bb:you have	VAo>5
bb:you haven't	3J_SH
bb:you hold	(G}7-
bb:you in	<K7aW
bb:you is	:JYFP
bb:you join	ELBEb
bb:you last	?H8Ei
bb:you left	JNDIa
bb:you let	PMNZ8
bb:you may	-HUYO
bb:you moved	BL<Ee
bb:you must	HFlY"
bb:you needn't	7K>Bi
bb:you no	9NY>X
bb:you on	U@#Fa
bb:you order	SI29^
bb:you owe	^E57P
bb:you paid	"IG?}
bb:you pay	xFLP%
bb:you pick	eKDJ=
bb:you say	:bAIK
bb:you sent	AOJGa
bb:you settl	0LCJp
bb:you settle	gLGH9
bb:you should	*I[3e
bb:you sign	-IbPJ
bb:you sort	aOIH@
bb:you stay	?M[>T
bb:you tell	6LcS<
bb:you the	"H84~
bb:you through	8LZCO
bb:you told	IN=Ff
bb:you took	JNgK9
bb:you transfer	eOIH;
bb:you travel	dNO>8
bb:you until	dGK^6
bb:you up	YM]95
bb:you used	?O=Hf
bb:you were	JJ1?e
bb:you will	TAM9S
bb:you with	IN@E[
bb:you work	BN>Lb
bb:you £	BLCKa
bb:you'd like	UMI]@
bb:you'll be	;L8Xd
bb:you'll have	*HM2u
bb:you'll see	aH<?J
bb:you're in	JOJe;
bb:you've been	JMCGa
bb:you've got	aLBZ>
bb:your #	bD[4?
bb:your account	aC5*Z
bb:your addres	7J[MQ
bb:your agreement	HNcN>
bb:your application	KK<@d
bb:your appointment	?J3Cs
bb:your balance	,BeMM
bb:your bank	FbC@S
bb:your benefit	]A;?O
bb:your bill	SH<HX
bb:your blue	LMaN@
bb:your boiler	O?FGY
bb:your by	cLDA?
bb:your car	<FE=c
bb:your card	_N9"V
bb:your case	RH5:a
bb:your check	YG9?S
bb:your cheque	j]?;1
bb:your child's	2FUOY
bb:your claim	=D?@m
bb:your clos	>L^IJ
bb:your complaint	?IB?g
bb:your contract	9In@;
bb:your course	MO?Jb
bb:your cover	@LWJL
bb:your delivery	FNfO?
bb:your deposit	QM;A]
bb:your door	1GN4_
bb:your driv	OOdO<
bb:your electricity	?L=]Y
bb:your employer	<IHFe
bb:your favourite	>GIA^
bb:your fees	ZJ?KJ
bb:your final	O>_AB
bb:your firm	WJ:CR
bb:your first	+DDZd
bb:your flat	3IB?h
bb:your flight	IM@Ka
bb:your form	:LA_O
bb:your free	]FMa<
bb:your gym	DLdG<
bb:your health	BN=aH
bb:your holiday	MD?HY
bb:your home	MJcG>
bb:your instalment	bIBGA
bb:your invoice	8KLOi
bb:your is	FLdLD
bb:your kitchen	?JA=c
bb:your landlord	?NDLd
bb:your last	3CEAk
bb:your late	[JM=L
bb:your lawyer's	IJ;@d
bb:your lease	7BWCP
bb:your letter	IMCMc
bb:your library	KNcM;
bb:your long	IL<Ne
bb:your membership	>ICGb
bb:your money	WO[K:
bb:your name	:Lie.
bb:your new	-_%Xe
bb:your next	aG'SP
bb:your nominat	<IIKf
bb:your number	OH7ZV
bb:your old	JFP:V
bb:your on	TF8=Y
bb:your order	eJLO<
bb:your own	ALUa>
bb:your parcel	;J;;i
bb:your part	hMCB7
bb:your passport	8HWf:
bb:your password	?BS>T
bb:your pay	3i@FL
bb:your payment	k0+7H
bb:your phone	?MYHS
bb:your place	]NA<L
bb:your plan	;K[EN
bb:your policy	9GWCN
bb:your post	CLaG@
bb:your premium	iMEK7
bb:your prepaid	aJaJ9
bb:your present	FKmH3
bb:your previou	JO5Lk
bb:your record	LO@Ka
bb:your registration	CKaJC
bb:your rent	c;I>E
bb:your replacement	?MB?c
bb:your request	BM;ZX
bb:your return	;LA3s
bb:your road	<I>>g
bb:your salary	/X;Fa
bb:your saved	8ZFIX
bb:your saving	+W?Bc
bb:your scan	EMHBd
bb:your season	EMfH<
bb:your seat	bME_1
bb:your share	aE<=K
bb:your shop	YKYB>
bb:your spring	IJ7>b
bb:your start	AL<X[
bb:your state	FHFKa
bb:your statement	eM=J?
bb:your storage	FMcJ=
bb:your street	@K7Bm
bb:your tab	GMFKd
bb:your tax	NK1dD
bb:your tenancy	CFBBb
bb:your ticket	LL^=G
bb:your till	<NaGG
bb:your to	lIF<;
bb:your trial	BMfL=
bb:your two	:JgFF
bb:your until	8LrD0
bb:your van	GLeH>
bb:your vehicle	KGa:?
bb:your wage	d=7[=
bb:your wallet	dKP>@
bb:your wash	LLaK?
bb:your water	bI4IO
bb:your way	;G>Bk
bb:your will	6ER[P
bb:your work	:Ik>@
bb:your £	LG>F[
bb:yourself by	mLF?2
bb:zahlbar bis	^?02N
bb:zahlen sie	gG@5H
bb:zahlen wir	AJHLa
bb:zahlung bis	fLAC<
bb:zeit vom	MPBOa
bb:zeitraum :	JNBLb
bb:zeitraum {x}	?M;Kl
bb:ziehen wir	KdBC=
bb:zone #	EMEGc
bb:zwei wochen	hIJ<6
bb:{x} #	V=[.D
bb:{x} .	J7JEc
bb:{x} :	gJT<;
bb:{x} ;	TEQb<
bb:{x} a	=L7Il
bb:{x} al	WHX4G
bb:{x} annual	ILFBd
bb:{x} at	ZM[c1
bb:{x} au	5HaEL
bb:{x} bis	-Gb6H
bb:{x} date	jKFF?
bb:{x} e	FKaFB
bb:{x} ending	JNgO9
bb:{x} expir	NOdO=
bb:{x} for	8L7Gp
bb:{x} in	YL>KR
bb:{x} is	UO9Je
bb:{x} issu	NP:Og
bb:{x} lift	AM=Hg
bb:{x} not	<K:Lk
bb:{x} on	dMAJB
bb:{x} or	LK9UU
bb:{x} paid	WLaLA
bb:{x} payable	<OMOd
bb:{x} please	<MJCf
bb:{x} r	;LKLg
bb:{x} report	KLCJa
bb:{x} rt	EKIKb
bb:{x} so	XJ:7U
bb:{x} the	XE:@Q
bb:{x} through	-DBBg
bb:{x} thru	DL3Hp
bb:{x} till	FN9Ni
bb:{x} to	,DZ9a
bb:{x} tot	CMY?L
bb:{x} until	)EaZ@
bb:{x} will	?MDEj
bb:{x} with	HNCGb
bb:{x} y	XL4CX
bb:{x} your	HN@Kc
bb:{x} {x}	dF4CG
bb:{x} £	_66?F
bb:£ #	eY-.M
bb:ª parte	:LEJf
bb:ª rata	bLFF@
bb:à la	dI@@A
bb:à payer	aD28J
bb:à rendre	EC7i2
bb:à régler	_C7;J
bb:à son	JMbJ=
bb:à votre	DLDIc
bb:à échéance	8HUBT
bb:échéance :	b@]G4
bb:échéance le	;IWDP
bb:über #	6H;Fl
bb:überweisen ihnen	;LMMe
bb:überweisen sie	kF>2A
bb:überweisen wir	8KIKg
bb:überweisung bis	nG<;1
bb:€ #	QW1-a
bb:€ am	QaFL5
bb:€ au	NN?GV
bb:€ bitte	gLF<=
bb:€ fällig	fMHI;
bb:€ jusqu'au	iLGK8
bb:€ le	wHFJ*
bb:€ si	dMLD>
bb:€ vous	?MJLb
bb:€ wird	=<HKj
bb:₹ #	AMHJa
f:!	/2[[V
f:#	EDDFn
f:$	SDL?W
f:%	_>TGC
f::	F:MKd
f:;	]:L]B
f:?	TiVE8
f:aan	DM^^8
f:ab	56aSN
f:able	bIY:=
f:about	"<Y?h
f:above	QA[7J
f:abschnitt	BMCGd
f:accept	>GFaX
f:acces	8N:ZZ
f:account	S^?@R
f:accountant	=KXA[
f:accru	dL;BC
f:ach	;JLMg
f:act	>MAGf
f:action	]A5D[
f:add	_Ca26
f:added	gB6AG
f:addres	JEc=E
f:adds	IH>@c
f:adeyemi	HMALa
f:adjust	=L;In
f:admin	=K@Hj
f:administration	?IABh
f:admitt	DNHMa
f:adult	DJ?>e
f:advance	4IVSP
f:advice	YN>DX
f:ae	JN@La
f:affect	8MC^X
f:afraid	BNa>P
f:afresh	?Nj@7
f:after	i>j;-
f:afterward	IKY<O
f:again	>Pi2G
f:against	GEhK=
f:age	8LVC_
f:aged	MOANa
f:agency	FEM@Y
f:agent	TG1Ca
f:agre	_K@EI
f:agree	QJ@C[
f:agreement	TW6=V
f:agréer	TMK<T
f:ahead	>GUOT
f:aid	8BTB_
f:akela	^LG@K
f:al	UDJ=U
f:alarm	;N]KK
f:all	L94Dl
f:alle	5GW:W
f:along	=LEAk
f:already	P9+.t
f:also	fTNS9
f:alter	WNaK;
f:alway	aG-E[
f:amount	NLM*Z
f:ams	@MIGg
f:amt	aGC>J
f:an	;McOD
f:andernfall	_K6Z?
f:annual	]BWW<
f:another	KUoD5
f:answer	/EBab
f:ante	cBT6>
f:antrag	?I_EG
f:anybody	?LW=Y
f:anyone	TC@OX
f:anytime	=N;Bh
f:apk	CL@Dc
f:apologi	0JHFr
f:appeal	hKB7O
f:appli	REc1F
f:applicant	FMAKc
f:application	DG[[@
f:appointment	0FFkF
f:approv	>H4;r
f:apr	9H>Hj
f:april	:FJCa
f:aprè	aH4:Q
f:apt	GNFMa
f:arbeiten	^ORI@
f:are	aK]E9
f:aren't	EMdI>
f:around	@Kp6<
f:arrang	aM=<X
f:arrange	BK^_8
f:arrangement	ELcAJ
f:arrear	cY8;B
f:arrest	8M<aM
f:arriv	8H<XZ
f:arrival	KMEKa
f:arrive	,[G]S
f:as	4=9bf
f:asked	BDKaL
f:asking	CJ?Fh
f:asks	EN_[8
f:assessment	?H1?n
f:assessor's	DN@Ld
f:assur	WHZ9E
f:assurance	@M_@H
f:attach	ZF=@R
f:attend	.EIRa
f:attestation	CK@Je
f:attract	cK6U5
f:au	J>QXH
f:auch	>KFaA
f:aucun	AJ6Aj
f:aucune	BL<Hi
f:auf	O;]4L
f:authority	KIY@L
f:auto	==a4K
f:automatiquement	HM7Li
f:autopay	X:IGS
f:available	fVIW8
f:avant	B=_SH
f:avec	9G[?O
f:avis	eaA=4
f:avoid	ZY?>I
f:award	4KADr
f:away	aWe;1
f:b	=>T/_
f:back	M9R-b
f:bag	ENQ;a
f:bags	;L=X_
f:bail	aH57N
f:bal	6DhM>
f:balance	-ED?v
f:balie	GLdD=
f:ball	PN;a@
f:band	AKN@b
f:bank	LK47d
f:bar	fG9?@
f:barclay	CLKLa
f:barn	6J9cI
f:base	<IM@_
f:basic	6HQI]
f:battery	NNaL@
f:bay	DM=Eg
f:baz	cH:9D
f:because	G@X<T
f:bed	ED:6f
f:bedrag	2I9:s
f:before	QNX@J
f:beforehand	2RaCM
f:begin	l?D:A
f:beglichen	CK>Ke
f:behalten	>LaHN
f:bei	e>E0K
f:beim	WEc<7
f:being	W?96b
f:beitrag	K;S8V
f:beiträge	EJ;Eh
f:bell	9KA?l
f:belong	ALCLb
f:below	8EY8V
f:ben	UB;T:
f:benefit	"a84n
f:best	GF0Va
f:betaald	FL;Aj
f:betalen	LLAFa
f:betrag	H?H8^
f:better	RKg>8
f:between	2B'Wa
f:beyond	:Ja=L
f:bezahlt	VJ=IO
f:bien	KM?F^
f:big	1HGdC
f:bij	VFV=G
f:bike	ANFFc
f:bill	aC+<W
f:biller	jIG>7
f:bin	QF9Fa
f:bis	KMX)O
f:biscuit	@JMLX
f:bit	=MRYK
f:bite	gIBA@
f:bitte	^.O"Q
f:bitten	?L<Ee
f:bizum	QB:FV
f:black	7F4iA
f:bleibt	WV=BK
f:bles	2eEHQ
f:blijven	7@o76
f:blind	HMFIa
f:blood	?IM=a
f:board	<GW<[
f:boat	_L]G8
f:body	HMBDd
f:boiler	9JFbK
f:bon	CMBaB
f:bond	YI4UM
f:book	A4AoE
f:booklet	<H>^J
f:borrow	:LKAe
f:borrower	JN?Ne
f:both	;IEaN
f:bowl	DOJKa
f:box	3BFRf
f:boxe	>H88o
f:boy	GLDDh
f:bpay	cGE7C
f:branch	:CXSR
f:break	6Jj9?
f:breakdown	9JOL^
f:brief	>JYf5
f:british	UaNI9
f:broken	>LEIf
f:brought	8HZAQ
f:build	GJ]X@
f:builder's	9I=Fi
f:building	MNcN>
f:bus	CH:Sd
f:buse	HNA@e
f:busines	[GE<P
f:but	N?TNL
f:buy	J>XUJ
f:c	GAY/U
f:ca	9K;2r
f:cabin	PNM_=
f:cachet	IKbI@
f:café	=L=8h
f:cake	LKGd7
f:call	75XfD
f:came	YI>TF
f:can	;XWMM
f:can't	A<p].
f:canal	DKI=a
f:cancel	V[T]5
f:cancell	XD5Aa
f:candl	>LEGg
f:cannot	OBda2
f:capital	ENKJa
f:car	CGgGF
f:card	USTZ:
f:care	5B_DU
f:carpet	;L@=g
f:carry	<FhBA
f:cars	:J8;m
f:carte	OH]?E
f:cash	aTRW1
f:cashier	6G<<~
f:cat	BMBEd
f:caus	2^@H_
f:cent	CEa>F
f:centre	YATa5
f:certificat	:KI9b
f:certify	CL8Ik
f:cette	KC]@J
f:chair	dMLI@
f:chairman	^G:;Q
f:chambre	CK=Ef
f:chang	<[S:U
f:change	?Ma>S
f:charg	NZ^/E
f:charge	@NMTS
f:chat	YL=@U
f:check	Q9FWH
f:cheer	BGO)j
f:chequ	iKEF9
f:cheque	Z[G3I
f:chf	HL9Ij
f:child	GC-An
f:chocolate	=MECc
f:choose	2=kN>
f:chosen	LO5Bn
f:chp	EKJHb
f:christma	-J@1{
f:chèque	eIFJ;
f:ci	YC^>@
f:ciao	LK>D_
f:claim	CFK/g
f:claimant	DMEJd
f:class	aKZ>@
f:clean	OHJ?[
f:clear	K>[@T
f:clearance	=NNOd
f:clerk	LI:>f
f:clinic	OC4N[
f:clos	8?GXa
f:close	TEL2X
f:cloth	UK>SP
f:club	SK=CY
f:clutch	IM;Hl
f:coach	3E@XT
f:code	Y<PFL
f:coffee	BITa=
f:cold	[M;WJ
f:collect	(VYLX
f:collection	aKaC?
f:com	bLB8M
f:come	SL>WO
f:comment	AM;^L
f:commission	:D;VT
f:committee	F@8hM
f:como	GLaK@
f:company	OA^6K
f:complete	FMcGA
f:compte	F>D[T
f:con	8BU7^
f:concern	>J<Hi
f:concert	UF4GW
f:concession	9D;<k
f:condition	6DaBO
f:confidential	4B9@p
f:confirm	2J;At
f:confirmation	:@::j
f:consumo	9a;CI
f:consumption	EM<Kj
f:contact	8A6Xb
f:continue	AKkI8
f:continuou	DL>Fe
f:contract	.@Y9T
f:contrato	9JTAU
f:contribute	fL@C:
f:contribution	1K:_W
f:contrôle	CMAGe
f:copi	LID6a
f:copy	Q>C0a
f:corner	<N[<Q
f:corporation	_I>9Q
f:corrigan	EMBEa
f:cost	NOaLB
f:costume	aJ9?S
f:cottage	TJ@[H
f:council	1FF;p
f:count	[IJ:R
f:country	LJX?M
f:county	?EP;e
f:coupon	FM@Dd
f:cour	^K>BO
f:course	RGi;:
f:court	bC1/W
f:cover	U:a8F
f:coverage	PF]8H
f:credit	"?LKx
f:cross	aHL:C
f:crown	AMbIB
f:cs	;NIFf
f:cuenta	QF8E_
f:current	/EY:a
f:customer	]AM,P
f:cut	6IM?a
f:d	C=S/a
f:da	DCc4L
f:daarna	aDj,/
f:dahin	cCP@A
f:daily	bER?<
f:dal	AC??c
f:dan	UCa7<
f:danach	i?e,-
f:dank	<C7?k
f:dann	?LcCB
f:das	Z;MOD
f:data	9[c>=
f:dated	HJ1;l
f:daten	@KKJa
f:day	L=fN@
f:days	[OR-L
f:de	@QkU8
f:deadline	7CAKm
f:deal	BL;=i
f:dear	"00c^
f:death	?K6Ip
f:debit	@^%Br
f:debt	kL<=9
f:december	hI7@:
f:decision	KI:aE
f:declan	CH<Eb
f:deduct	CF:Eh
f:deductible	9G_CH
f:deduction	WK7LW
f:default	eKDL>
f:del	O8*P_
f:delay	TK;8a
f:delight	^NKb4
f:delinquent	jKIL6
f:deliver	KH-Ap
f:deliveri	AO@Dj
f:delivery	*E/Hy
f:delà	_JaA:
f:dem	^<Z8@
f:demande	=E]>K
f:den	Q4d"I
f:departure	BK@Id
f:deposit	2>3Uj
f:depot	[LD_:
f:der	J4MZM
f:des	D>DSZ
f:desc	CNGGf
f:description	a@E5P
f:desk	SCf+B
f:despué	dAH^6
f:deux	8IDHg
f:di	/AHgB
f:diagnosi	BKEGa
f:dial	ZNcM6
f:did	QJ:>a
f:didn't	AFECf
f:die	FSh+E
f:dies	BJ?Hb
f:diesem	XE]F;
f:dieser	?NFLd
f:difference	MNBMa
f:different	=aFME
f:dinner	4GYc=
f:direct	S:'Ft
f:director	AGFJa
f:disc	>IQQV
f:discharg	[I=9R
f:discharge	BL?Ik
f:display	;CnD8
f:disregard	@O?Mf
f:distingué	TMK<T
f:district	@HH@a
f:diversion	DJ<TZ
f:do	"LPTh
f:doctor	HIk?@
f:documento	>KGB_
f:doe	NObO>
f:doen	@K:Jk
f:does	ACb2P
f:doesn't	LC=6e
f:dogs	:OKGk
f:doing	2LS_E
f:dollar	FMHJb
f:don't	:<iLF
f:donc	;LCKi
f:done	:CFfN
f:door	BC'Rg
f:dose	7DB7p
f:double	?MJHd
f:down	9a^RK
f:dr	<F;1v
f:draft	bHD<F
f:draw	OJR?U
f:drink	@L@Ee
f:driv	UJh68
f:drive	<G]UH
f:driver	cFBSF
f:drop	OE8XR
f:du	R3XHF
f:due	^:*;_
f:duration	HMeJ<
f:duty	aKU98
f:défaut	gMFJ:
f:démarche	GM=Ig
f:día	P?Y;K
f:días	@MJ@d
f:dû	7FKMh
f:e	=8TWR
f:each	LF[a;
f:earlier	1Hr9>
f:earliest	ZLaH9
f:early	9:K2f
f:earning	JM9Jd
f:easter	BI[1Z
f:easy	BINd9
f:eat	?A]8M
f:economy	=G92p
f:education	@JaAO
f:ee	BFABb
f:een	5Cf.J
f:eens	bFAED
f:eigen	CEX=O
f:eight	5_NZA
f:ein	T5a-F
f:einbehaltene	8L:Hl
f:eine	QFf<9
f:einen	>JbIJ
f:einfach	7JL_E
f:eingegangen	^K>KF
f:either	RI;SR
f:el	O5a"L
f:electoral	JMHKa
f:electric	9MGJm
f:electricity	aCY@?
f:eleven	CMBDc
f:else	2DUWP
f:elsewhere	BMcFA
f:email	*CLYg
f:emergency	<MB[Q
f:employee	CJ7Hk
f:employer	9GJCd
f:employment	8CM:a
f:empti	KOBKc
f:empty	4LiU=
f:en	bNOJ?
f:enclos	CC[8V
f:end	CWA2c
f:endet	AH:Aj
f:ending	?W>SY
f:ends	U;IRN
f:energy	^E8CQ
f:engineer	<F%fS
f:enjoy	:KaaD
f:enough	abM;4
f:enroll	XG3Bk
f:enrollment	AJHHa
f:enrolment	dD<DF
f:enter	>MI<h
f:entfällt	^J@GI
f:entitl	IOBJa
f:entri	MKbZ6
f:entro	OF/aF
f:entry	1GKZY
f:entstehen	ELBDc
f:envelope	JF<Pa
f:equipment	DMH?f
f:eras	FMi>8
f:erhalten	0C-=y
f:erhoben	hLBG8
f:erledigt	>KFKc
f:error	@J]AI
f:es	I62_a
f:ese	AId@>
f:este	2MCEo
f:et	@=aWH
f:eur	Q;DJT
f:euro	PCF4]
f:even	EA1V_
f:evening	?MBCi
f:event	GOCKc
f:everybody	4I>Qg
f:everyone	8_Q7U
f:everyth	_G<NM
f:exactly	HOAKa
f:exam	ZF08Z
f:examination	cFG:F
f:example	5IYHT
f:except	JcCJ>
f:exces	?K:Gl
f:exchange	:Ia>V
f:excit	8MKCh
f:excus	IODBd
f:exmatrikuliert	ZG>JJ
f:expect	8DRPa
f:expens	9M?aR
f:expir	A;<_T
f:expiration	@L;Kn
f:expire	NMa;@
f:expiry	/BL>j
f:explain	=MACg
f:extend	5Hb9G
f:extension	R[U:D
f:extra	OCY<R
f:f	:@QaH
f:face	]N8Ia
f:factura	M:?B[
f:facture	UP^@<
f:fail	iI[<4
f:fair	?Nc7Z
f:faire	=J:Em
f:fait	@L^GE
f:faithfully	bNGLA
f:fall	aEN6C
f:fallen	HM:Hf
f:famili	dJXO5
f:family	:DFh=
f:fancy	WFZ@A
f:fare	4GSST
f:farm	aHDDC
f:fast	9KZSP
f:father	ZMJY?
f:fault	@LJ?a
f:fecha	@G<?m
f:fee	NJ7aP
f:feet	6K[aD
f:female	AL@Jh
f:fergal	aN@MW
f:festgesetzt	GKGLa
f:fetch	>LWDU
f:field	@DD<a
f:file	eFQM=
f:fill	&Dc;]
f:final	Y^O=F
f:finance	MEX;M
f:financial	aJA=F
f:find	4HFPi
f:fine	gABMA
f:fined	=NDg9
f:finger	GK>Jg
f:finish	D?a0J
f:fiona	]M5Kf
f:first	P>d[7
f:fish	BHGBa
f:fit	_N=FJ
f:fitt	>JSTT
f:five	MMXa<
f:fix	aK@JF
f:fixed	8J<Co
f:flat	YG1]E
f:flight	^HRV<
f:floor	8KLaN
f:flower	DNB<i
f:fly	QMa@E
f:flyer	=KEMc
f:fob	ZL=HT
f:fois	]I>KH
f:folder	CNIIb
f:folio	NO?Ob
f:follow	mAVM4
f:food	dEAY5
f:for	?ES]N
f:force	CL>Jk
f:forecast	EMBKb
f:forget	9M]EL
f:fortnight	?MRA[
f:forty	<M]CP
f:forward	6J>Do
f:found	GG^9L
f:four	YASV>
f:fr	8B=g>
f:frai	=CW4W
f:frau	K>7=f
f:free	F9@If
f:fresh	2HWA^
f:freundlichen	>LYJV
f:fri	8E.^X
f:friday	UF29b
f:fridge	:K>:j
f:friend	=Ia>Q
f:frist	>IVFS
f:fristgerecht	[J]C8
f:from	>CVJW
f:front	3FH=q
f:ft	FMGGa
f:fuel	=ET@V
f:full	%:QJr
f:fully	?LGaJ
f:fund	I@LUS
f:further	bB:8Y
f:future	DNHMa
f:fällig	AH>Ej
f:für	N@g9>
f:g	>CO2a
f:gaat	YK<8S
f:game	UNY;C
f:gap	GNjM7
f:garanti	UN@MT
f:garantie	=I5Fn
f:garden	AKDBf
f:gardener	;JFMi
f:gas	A_@CV
f:gave	=]FFZ
f:gb	:[iE7
f:geben	aF8AI
f:geehrte	@B=Ae
f:geehrter	@A<Be
f:geen	8F4:q
f:gegen	aMCJC
f:gegenstandslo	ZF;DP
f:geht	^D2a<
f:gelöscht	:JBDh
f:general	;K^YC
f:generat	AN]@J
f:gern	QLcV2
f:get	B@]7V
f:gets	SFNl3
f:gibt	[I?FJ
f:gift	2CQ9a
f:give	0E^:[
f:given	IEc3H
f:giving	;L4ZZ
f:glas	^GbB4
f:glass	8K6cO
f:goes	]>MQC
f:going	RC_M@
f:gone	=YOQM
f:good	I8cGF
f:got	MEcN>
f:grab	9I[CO
f:grace	dEQA5
f:gracia	XH_9>
f:grant	MEO0d
f:grati	8E9=n
f:green	aDI1E
f:groetj	_C3[:
f:gros	TG(=l
f:ground	>M?Dk
f:group	>KGQ]
f:gruß	XD^9>
f:grüße	@KCCd
f:grüßen	>LYJV
f:gst	;J:<q
f:guarante	IKa9D
f:guarantee	8JC>n
f:guest	FF9_J
f:gute	8Ib;O
f:gültig	KFAMb
f:h	VC/1]
f:haben	TG^?A
f:hacer	>MEGe
f:had	@F0bQ
f:half	X>OLJ
f:hall	/G9Of
f:hand	]AaL;
f:hang	9MOI^
f:happen	;Bc:J
f:happy	,FXRb
f:harbour	VJ@CS
f:hard	nL8:9
f:hasta	PBQ?Q
f:hat	[V-c:
f:hate	QObH=
f:haven't	dI2QO
f:having	CMI@a
f:he	UAYe5
f:he'll	2I<Sf
f:he's	;Jc=M
f:head	SIQ/]
f:health	E@LOY
f:hear	#G_YM
f:heat	?H1^Y
f:hebt	AL=Gi
f:height	HNHJa
f:held	G@CWU
f:hello	AL@5n
f:her	IEPaE
f:herr	T=S1T
f:het	]6COK
f:hi	:<3cE
f:high	aKVY>
f:highest	8NIZ[
f:him	YG9QO
f:hire	8Iaa@
f:history	=MJLd
f:hoa	dH?@L
f:hoeft	7G/=v
f:hold	N=KMT
f:holiday	MA='d
f:home	<ADaX
f:hon	fIUR3
f:hope	5Lg=S
f:hora	9a78O
f:hospice	]M<V@
f:hotel	DL>Ff
f:hour	5CR4b
f:hous	4DY@[
f:house	^DM7I
f:how	@W;SX
f:hr	.[VCW
f:hui	^D@KI
f:hut	DI@_I
f:i	I9KIZ
f:i'd	XHT?H
f:i'll	9I8Ul
f:i'm	;J]*a
f:i've	LHVd:
f:id	=aLV@
f:identification	?LaDF
f:if	mJfI&
f:ignore	WI@VI
f:ihn	ZM8D[
f:ihnen	/A@aa
f:ihr	:DUHS
f:ihre	M5KGZ
f:ihrem	>IFHf
f:ihren	_H;HJ
f:il	79a[D
f:im	>]WCJ
f:immediately	IL@Kd
f:importe	<J4Eq
f:inc	CICHb
f:incl	[M<KU
f:includ	I]k/9
f:include	AJ<Ih
f:income	Z=*/f
f:increase	5JSJ_
f:information	&?G5u
f:innerhalb	[K?BS
f:inside	@Lb=B
f:inspect	KN:Jh
f:inspection	bHVDB
f:inspector	;La9J
f:installation	DM<>f
f:installment	jJLM8
f:instalment	c579K
f:instead	;KT8a
f:instruction	1HO@e
f:insur	BG_;K
f:insurance	(=dBQ
f:insurer	9A[7U
f:interest	q=X-2
f:internet	=G_GN
f:into	-ET=b
f:invit	CKFJa
f:invoice	1XB>g
f:iron	8F?El
f:is	<DZQU
f:isn't	ZC)D^
f:issu	EBO6_
f:issue	3Gd?F
f:ist	?QILY
f:it	>?]DY
f:it'll	cHVA<
f:it's	SSaG?
f:item	OC>@a
f:its	1ZF9i
f:itself	PBN.W
f:j	6Ha?I
f:jahr	=I^FH
f:january	JGS=V
f:je	B:c"M
f:join	6HH9k
f:joint	>LaGD
f:jour	E>]IM
f:july	4=>Er
f:jun	<DFEa
f:jusqu'au	XEX1G
f:just	S@WLF
f:k	.@JHf
f:kan	fIaE0
f:kann	QJ??V
f:karte	/HiAN
f:kaution	HMCMa
f:keep	MHfAD
f:kein	gE[@4
f:keine	TIY:I
f:kept	:K^ZB
f:kettle	4KW9^
f:kev	:KbFV
f:key	hLJV5
f:keys	6KZ6W
f:kg	AJ?>h
f:kind	PJ=ZE
f:kinderen	BK4_K
f:kindly	CFU:[
f:kit	UMB<]
f:kitchen	<L[TI
f:kl	LIDAb
f:km	9B.q3
f:know	V?S/S
f:kommt	>H[8X
f:konto	P;4>Z
f:kost	?K:_I
f:kosten	UH2>a
f:kr	a:;7E
f:ksh	eBE4E
f:kunt	XJcB6
f:kwh	aBL+Q
f:können	:G^<M
f:kč	a@CAA
f:l	7EA=o
f:la	6Ig^?
f:laat	AKU?U
f:labour	GKa@C
f:lads	aMFEC
f:lag	HJCHa
f:lamp	>KONc
f:land	OII:[
f:landlord	EFa0S
f:lane	U>:QG
f:laps	fD@U:
f:large	=K@[Z
f:larkspur	=J>Ub
f:las	a_/Y8
f:late	g5"d2
f:later	]?o8-
f:latest	+J5aU
f:law	=IQCW
f:le	a]R%A
f:lead	gOHL:
f:leak	<M]FL
f:learn	=NHHe
f:lease	TDR8N
f:lee	UC@>W
f:left	HMK,_
f:leider	?JgG9
f:leisure	aGAAC
f:lens	AM?Gg
f:less	8;a<[
f:let	7B[CZ
f:letter	OB:[U
f:letting	>MNMc
f:lettre	?JkG5
f:levy	@NXJL
f:liability	IG?F^
f:library	;L;@n
f:licence	QD^U?
f:liebe	<@7]Y
f:lieferung	DMCEa
f:lieu	[H/B^
f:life	GK6Hi
f:lift	R:11h
f:light	CL?Le
f:like	A?KP[
f:limit	ZH4Cd
f:line	W8@JR
f:link	<KIIh
f:lion	CNDMd
f:liste	9J?aH
f:little	AM7^N
f:live	6GY:Z
f:load	=LDKf
f:loan	7ERaI
f:location	=HMFa
f:lock	4Gc7L
f:lodg	_IR8F
f:log	@M]KN
f:long	>DI8_
f:longer	PCf;B
f:look	1Y^IQ
f:lose	=JLk7
f:lot	QH>h:
f:lower	aEPa3
f:loyer	?JiC:
f:ltd	EIdGC
f:luck	<L>Df
f:lunch	9KMaM
f:m	B:RNV
f:maand	?MaHC
f:machine	9KSEa
f:madame	3E?ZZ
f:made	E8LEa
f:mahnung	:KCHh
f:mail	M>UMP
f:main	BNAIi
f:maintain	Ze?F8
f:maker	GNDLa
f:making	=KbCH
f:male	CLELa
f:manage	aI=DO
f:management	Ha9ER
f:manager	:Lb;N
f:mandat	VH:DP
f:mandate	<MWK[
f:many	.JhVK
f:maple	AIa?N
f:march	<M>aG
f:marcu	JH9Cd
f:margaret	aNWI?
f:mark	NF5aQ
f:match	OLB@[
f:material	EMELc
f:maternity	=NaLD
f:maureen	EF_X?
f:may	_5TCG
f:me	J;@Fa
f:mean	aJcB4
f:meanwhile	aOKHA
f:measure	CKGEe
f:medical	7>^,a
f:mee	VHAa@
f:meer	7EC>j
f:meet	S:CSR
f:mehr	3Db:M
f:melden	JM:Mf
f:member	SG_:H
f:membership	<JX;U
f:memorial	aMFGD
f:menb	IOGJa
f:mend	QK@RR
f:menu	cMDZ6
f:merci	%?IHm
f:merry	8IHBj
f:mes	MLaHE
f:messag	c:aF?
f:message	VL:DY
f:met	J@*m;
f:meter	fC_27
f:method	:LMLg
f:midnight	OF'3q
f:midwife	?NDBc
f:miete	=IMG[
f:mietverhältni	LMCKa
f:mijn	aI?BH
f:mile	0>eNC
f:mileage	<D>Gi
f:milk	aMD;P
f:mill	UA:T>
f:mind	^EJ<M
f:mine	>K;:i
f:minimum	MCY^4
f:minut	CE=aR
f:minute	BOP<b
f:miss	fAaH4
f:mistake	LPDLa
f:mit	N;a>@
f:ml	=I>Ch
f:mo	DNJMa
f:model	GKbM?
f:modem	HL?Nb
f:mois	:Jh<<
f:mon	5D/bK
f:monat	_IL?I
f:monday	1J>=u
f:money	K7JaO
f:montant	]D8EH
f:month	kIc20
f:monthly	D@^8O
f:more	M8K)^
f:morn	VI<MX
f:most	2Ka5T
f:mot	aKWE>
f:motor	IHX?O
f:move	5Gc3T
f:moved	aC2PT
f:moving	?MIG]
f:mr	D55>q
f:mrs	U=+'e
f:ms	8G9?s
f:much	7^6C^
f:mud	WK]E@
f:mump	@KBEh
f:mushroom	JM<Jc
f:must	6=b]C
f:mutual	:G8Sd
f:my	GCd*T
f:möchten	LGhD9
f:möglich	aDO?F
f:n	5BZYJ
f:n'avez	DG8Gj
f:naar	]LA;J
f:nach	5aRFP
f:nachzahlung	?LaLH
f:nada	,I<Fv
f:name	P@AbL
f:named	<JL=a
f:nd	S[>=J
f:ne	:?l0E
f:near	;NPBf
f:nearly	AJLaA
f:need	2?RHb
f:needn't	5A5Gw
f:neither	qL;59
f:net	6H1Iq
f:neue	1Jp<6
f:neuen	8Hf8I
f:neuer	6JYFc
f:never	?GO<a
f:new	<HfBI
f:next	5VVBZ
f:nicht	=5]*X
f:niemand	QJ:_@
f:niet	E3^JJ
f:nieuw	AKl@3
f:night	V@EZG
f:nil	24M>q
f:nine	Q:8@_
f:no	<<f2a
f:noch	OC9=_
f:nominate	oMC<3
f:non	W9YV:
f:none	8H3Jw
f:noon	M>]IG
f:nor	iM=8F
f:normal	IK?Af
f:nos	0Ha7N
f:not	ADa=U
f:notary	9L9^P
f:note	5FKAg
f:noth	"MKEx
f:notic	HOX_?
f:notice	B>HLa
f:nous	#=YZN
f:now	5I_DY
f:nr	BM@[M
f:nt	bMFHA
f:number	d+Q?C
f:nurse	8K9gR
f:o	R@XNG
f:objection	dOaM7
f:oct	DMLKa
f:oder	cEbC2
f:oe	EH9Dg
f:of	PBT>X
f:off	W9a0I
f:offen	EKCJa
f:offence	7FRYO
f:office	DaKNN
f:officer	=JK[N
f:official	KOCIb
f:oficina	;Hb@I
f:ohne	YHbA<
f:ok	aF5>M
f:oktober	?McI?
f:old	ODb<F
f:om	>H+bL
f:once	i=TZ0
f:one	Y1RMF
f:ones	>Ii<@
f:online	Q>gR:
f:only	U:"Pc
f:ons	;JaFV
f:op	D5SSN
f:open	P?EC[
f:operat	CMb=B
f:operation	DMDDc
f:opt	AMIFb
f:or	f8Z[/
f:order	K_<1Z
f:ordinary	TI=CV
f:original	?K>Gk
f:orla	>L]HI
f:other	SEY+M
f:otherwise	rIVG%
f:ou	cKHK<
f:our	;B]IX
f:out	C:aPQ
f:outside	SG6:]
f:outstand	5F=>u
f:over	7RmM<
f:overall	FJ@Id
f:overdue	jNKF7
f:overleaf	AG:?l
f:overtime	BNAJe
f:owe	4<6@|
f:owed	IA*Nk
f:owing	2BI>r
f:own	&FcSH
f:owner	MAaDF
f:ownership	JO;Of
f:p	E7XWL
f:package	BNHIa
f:pagar	[J@FL
f:pagare	AL>Gd
f:page	7A<Qf
f:paid	7=<=z
f:pancak	?HE7j
f:paper	D:5aU
f:par	P?X3M
f:para	-Fd9I
f:paragraph	5OMNl
f:parcel	^K@BN
f:parent	5G;gP
f:park	0I<Nj
f:part	]1O?J
f:parte	4K^IN
f:partner	UHQb6
f:party	aJR8E
f:pas	YDg;3
f:passe	?LIB]
f:passenger	GM?Je
f:passport	aC)[H
f:passé	K@ZNL
f:past	8FZWG
f:patience	;N[HU
f:patient	<B23s
f:patrick's	INDIa
f:paulo	DKCAc
f:payable	L=E,g
f:payer	ND@K[
f:paying	PaH3S
f:paynow	CL??d
f:paypal	HMDNa
f:paypoint	gJJI:
f:payroll	/a3Wb
f:pays	2JW[H
f:payslip	;K[IT
f:penalti	AMaJH
f:pencill	aNUB@
f:pendiente	3JAKo
f:pensez	EKjG3
f:pension	@G4@n
f:pensioner	QM??a
f:per	_5PVA
f:performance	>JBGj
f:period	aDE5V
f:periodo	@H9Dg
f:permanent	@NFGf
f:permission	[OC>T
f:permitt	JMbCH
f:person	S@?5[
f:personal	>IU=a
f:pesa	aNFGC
f:pets	=KFBd
f:phone	I;RXN
f:photo	b=_a*
f:photocard	INdE?
f:pick	0IK>j
f:pin	<MLGa
f:pint	DOKGa
f:plac	SFa_7
f:place	L>NRP
f:plan	VSbB9
f:plann	JI@De
f:plaza	lD8Y5
f:plenty	COIGd
f:plot	MM@aF
f:pls	eB<BF
f:plus	0A^6^
f:pm	5B5Ph
f:point	YK]7A
f:policy	T?O9Q
f:policyholder	IM<Kf
f:pool	gK><D
f:pop	;LmD8
f:popcorn	EMaLB
f:por	H]i08
f:port	<HJ7e
f:pos	ELEBg
f:post	I<VFT
f:pot	8JGLk
f:potato	FL8?e
f:pour	2;bNG
f:practise	FOW]=
f:premium	>Bn8=
f:prepar	_NZ@@
f:prepayment	[O<HS
f:prevail	8M^MJ
f:previa	@LaGB
f:previou	bDOBF
f:pric	5D94u
f:price	TTL#T
f:primary	?K8Lj
f:principal	VDN<O
f:print	KE?8l
f:prior	ZIbK9
f:private	=M:[a
f:prize	SL;f:
f:probably	dNA]9
f:prochain	La>DA
f:product	=MCHj
f:program	<JdHC
f:programm	EObFA
f:promis	]L<_B
f:promise	BM:=g
f:proof	7HW7X
f:properti	COHOb
f:property	QXdO6
f:propos	CNGHd
f:proprietor	9LaHJ
f:protect	@BL7a
f:protection	?LBMf
f:provision	:M?Ji
f:prélèvement	WD=HX
f:public	W>[BI
f:puede	TaU?5
f:pump	?G9>h
f:pupil	CKC@b
f:purchas	=I6Hp
f:purchase	6]1?i
f:purple	ULX;N
f:qty	_HA>G
f:quarter	[GE?N
f:que	U]H2F
f:queda	3MCMm
f:queri	^]?M<
f:question	5_FVU
f:questionnaire	IOF9l
f:quiet	aMPA@
f:quill	^L=@M
f:quit	?NBIb
f:quota	GMP@Y
f:quote	ANEMd
f:r	HT=J[
f:rabi	=HQc>
f:rail	IMBLd
f:rain	JOCGe
f:range	GIHEb
f:rata	[J9DV
f:rate	J;Z6R
f:rd	K[?AP
f:re	5B<Al
f:reach	-AOR^
f:read	aAAe7
f:ready	LDT2[
f:real	;I=6q
f:reason	JEa.L
f:recargo	ZaCE9
f:receipt	R>>Da
f:receiv	9:F[a
f:receive	0JQBd
f:recharge	?KZBP
f:rechnung	<JCIf
f:rechnungsbetrag	9IBMi
f:rechtzeitig	LEf=>
f:recibo	8a;JW
f:reconduit	:HTDR
f:reconnection	bOFI@
f:record	7?LU^
f:red	<JbEF
f:reducción	ELGKa
f:ref	HC:9c
f:reflect	6LSJY
f:refresher	DLo?2
f:refund	6@T+^
f:refundable	AKX8S
f:refuse	DJhL<
f:reg	CF>@b
f:regard	a@GMD
f:register	6H29|
f:registrar	CNFKc
f:rehearsal	BHA7g
f:reken	XB47W
f:releas	@JN;^
f:release	DO@Jc
f:rely	DMH?f
f:remainder	WM]I@
f:remark	DMgK?
f:remboursé	?IRBa
f:reminder	DG=Ag
f:remit	JM?K]
f:remitt	>JH=c
f:remove	RMa=>
f:rendez	?JXaB
f:renew	"<t]5
f:renewal	3CoE;
f:renouveler	HLfJ6
f:renouvellement	:F]DJ
f:renovarla	CLcG>
f:renovarlo	AJcG@
f:rent	??[/Z
f:rental	IM=aE
f:reopen	=NKIf
f:repaid	;EEX^
f:repair	8DB7j
f:repay	7KBLk
f:repayment	YCO_;
f:replac	MG_R@
f:reply	?K1Lm
f:report	DCFdG
f:republic	DNY]>
f:request	:YGSa
f:requir	4@YMa
f:require	NO?Mb
f:reserv	;L?[R
f:reserve	ENHKa
f:rest	i>Sa1
f:reste	2C4Du
f:result	,EGaX
f:retail	9I=@m
f:retest	FHN=Y
f:retirement	CKDMc
f:return	FS3XW
f:review	mEU74
f:reçu	FI9Gf
f:rien	7DR@a
f:right	Q@7S[
f:ring	G>T]G
f:rise	NMC9^
f:risico	CEX=O
f:rn	JM@Kc
f:roll	8Gr2;
f:ron	:I@<m
f:roof	<G3Qh
f:room	T@WGJ
f:rota	AM6Y^
f:round	RGf(@
f:row	<HBSS
f:rs	=RXMU
f:rule	=ADKh
f:run	SBR9R
f:runn	<MC_P
f:runs	^CM2P
f:régler	QI:GY
f:s	,@FX^
f:sad	8K7=t
f:safe	=VG:d
f:safety	TKa=<
f:said	aH:KH
f:sail	aJUL>
f:salary	:KSGa
f:saldo	S_._:
f:sale	K=FK[
f:salesperson	IMILa
f:saludo	8MFCg
f:salutation	TMK<T
f:same	BBAPe
f:sample	BH7Ag
f:san	aMDJB
f:sans	O@h0:
f:sat	8GQWS
f:saturday	8J<?n
f:save	UDG=V
f:saving	9JMI^
f:say	*GWGd
f:scan	@MGcL
f:scheme	HM<Ie
f:school	JA<VW
f:scratch	LN=Jd
f:se	L?JWO
f:seal	<CZWI
f:search	ELCBg
f:season	:LhY;
f:seat	a=Ma=
f:second	e<6GP
f:secretary	bKYN=
f:section	aM=TD
f:security	%aR1Q
f:see	2CWNY
f:seen	6GJbL
f:sehr	9:3:n
f:sein	ZI^G9
f:seit	BI<Fi
f:selbst	SKK[?
f:sell	9ZUGL
f:seller	<M^CO
f:send	V5=VS
f:senior	YHV5L
f:sent	]]E1E
f:sepa	VH:DP
f:separately	COaLB
f:sept	8NCbD
f:september	YL?BW
f:sera	c7=%V
f:seront	XM^E=
f:serve	>Ma?I
f:server	AM;Eo
f:servic	DE.Ya
f:session	BLO:d
f:set	@>IKb
f:settl	VF1AZ
f:settle	FMZ?R
f:sex	?HOBZ
f:sgd	FK@Jf
f:shall	TDaP<
f:shar	=A:7s
f:share	YF2=U
f:she	;HZRP
f:shed	?Ff>G
f:sheet	CLDFb
f:shift	<MaYB
f:ship	UET>O
f:shoe	@G=Fj
f:shop	^?Z;B
f:shopp	7IZB^
f:should	4AUF^
f:shout	IK@WT
f:show	?:S,c
f:shown	<KHGa
f:shut	RKV=O
f:si	&>gYB
f:sich	YRT3E
f:side	DK@]J
f:sie	P6T?V
f:sight	KNFEb
f:sign	3KNdP
f:signature	2CaVG
f:sin	8Gc8Q
f:sincerely	6L9XW
f:sind	+?VQa
f:singapore	8AFcA
f:single	?KUJS
f:sister	>HZRN
f:six	<Hl7G
f:skip	gG>D?
f:sleev	DOBbB
f:slip	gFX1?
f:slot	@HA]S
f:small	<HB;h
f:smell	9KaHR
f:sms	]IF@V
f:smt	JN<Nf
f:so	M<QHT
f:society	6LaUJ
f:sofern	=KMb9
f:soft	cIL>>
f:software	aME=D
f:soit	IN?Jc
f:sold	=JZTK
f:solicitor	gMTI5
f:solidarity	:F6Ta
f:solo	[E_==
f:someth	1He+Q
f:somewhere	@YEKQ
f:somme	UC:JV
f:son	7JGaK
f:sonntag	LNAMb
f:soon	6Ff4V
f:sooner	aM6:S
f:sorry	0WL<i
f:sort	aCV-C
f:soup	AMHFc
f:spare	AK7Hn
f:spend	5GGLi
f:sport	<MET^
f:spot	>L_AL
f:spread	Y<EJZ
f:spring	PC5RY
f:spätesten	8BUCW
f:st	p?>1B
f:staat	:J>cG
f:staff	6KL7j
f:stall	QC;c=
f:stamp	gGV89
f:stand	-FaQW
f:standard	DKiB<
f:stat	JNaLB
f:state	4E[>T
f:statement	9^@F[
f:station	MHY4O
f:statt	AR@H[
f:statu	'A93|
f:stay	"AaDW
f:step	]M?DL
f:steuer	BL4Hq
f:sticker	O[H>N
f:still	AOm6A
f:stitch	aLF>K
f:stop	MXO4R
f:stopp	BI6Dp
f:storage	IM8Gi
f:store	3a;?j
f:strand	8JBaJ
f:straße	IN?Ld
f:street	7G24w
f:stub	?JGGc
f:su	4_L[O
f:sua	=J7<l
f:subject	XE:UR
f:submitt	KNALa
f:subs	KMH=a
f:subscription	8I7Nl
f:successful	:NKDi
f:sufficient	]eBL3
f:sum	eAZ7:
f:summer	Z=Y2H
f:summon	XO<BX
f:sun	H@2TZ
f:sunday	cIL<A
f:sur	a=(6O
f:sure	Va?AE
f:surgery	9HVXM
f:surveyor	ZM>HT
f:suspend	aa?A<
f:swap	2<ABo
f:swimm	NM@;c
f:switch	E]K@P
f:system	=MGaV
f:t	;B>0o
f:ta	UF8:S
f:table	6I4_a
f:tag	6CiA>
f:tags	>cVJ;
f:take	V7aR=
f:taking	9Ka_9
f:talk	<La4J
f:tan	BM@Fe
f:tank	JIL4a
f:tanker	=K:<i
f:tap	0M@Ya
f:tard	<LSKa
f:tariff	LNgJ:
f:tarjeta	dIY^2
f:tast	dNFE>
f:taste	4M<Tb
f:tax	R=7I^
f:te	5>X,Y
f:tea	bE=TA
f:teacher	7K8gF
f:team	BH:Q]
f:tear	4G=9s
f:telephone	NIN7X
f:tell	.^P;]
f:tenant	NGW:O
f:tenth	RN?HZ
f:term	[<=IS
f:terminat	HNEMb
f:test	P>ZMG
f:text	<F:Xa
f:th	JIX9R
f:than	OCmC7
f:thank	H8,Wa
f:that	X=tG0
f:that's	a7SJC
f:them	W?nE0
f:then	aKy-#
f:there	?;?An
f:there'll	=L?Cm
f:thereafter	rCL<)
f:therefore	=M=Em
f:these	6NQ6g
f:they	QDR#Y
f:thing	TG8TV
f:think	@>IYZ
f:third	=NNMe
f:thirty	BO^Z@
f:this	=HE@j
f:those	hFH2B
f:though	?IlF5
f:three	X@=CY
f:through	_PHQ=
f:thu	AG6i<
f:thur	ANH@e
f:thursday	XHa0G
f:thx	BLF@d
f:ticket	1>McN
f:tie	HKAg<
f:tien	?L>He
f:tiene	=LCGe
f:till	E<-/v
f:tin	gMR<;
f:title	XH8@T
f:to	GMa@Q
f:today	6FPST
f:together	J_+8k
f:token	>N@Dg
f:toll	=L4=t
f:too	ga]21
f:tooth	;LAFg
f:top	_DK;K
f:torch	RL>;a
f:tot	H?[/P
f:total	P;KIU
f:totale	DMAKg
f:touch	AM:Dk
f:tour	CNX]?
f:tout	FMP<a
f:toward	WN@IX
f:towel	YM;CY
f:town	@LT7[
f:trade	]ND>M
f:traiga	XGS^<
f:tran	FLAJb
f:transaction	4J<Du
f:transfer	Q<,)h
f:transferable	JKdI?
f:transferr	KO<Oe
f:transport	<Ca@C
f:travel	3FbJJ
f:treasurer	JH4[S
f:treat	TMK<X
f:treatment	HNbMC
f:tree	@IA;o
f:trent	AMLLb
f:trial	IL?aJ
f:trimestre	NF?GV
f:trip	XKjB5
f:truck	RL@?Z
f:truste	^MGa:
f:try	TB/Ac
f:trésor	kE@G6
f:trésorier	BKCHd
f:tuesday	XF55^
f:tun	VK8J^
f:turn	ND9Q_
f:tv	ANG=j
f:twelve	?M]VA
f:twice	,IAcc
f:two	"NdaF
f:tx	EMHNa
f:type	>JiH>
f:tyre	:K9>n
f:u	:OZ9R
f:uhr	ET?ZN
f:uiterlijk	?L?Gh
f:um	-WG>b
f:un	-VZUN
f:una	:Ih;=
f:und	5;eCL
f:understand	FM@;f
f:underwritten	NNhN9
f:unique	<NBbA
f:unit	I=a'M
f:unles	EFk7@
f:unlock	=GS?Y
f:unpaid	hZ;>9
f:uns	=>R6a
f:unser	HJ:aL
f:unter	WK??W
f:until	W?F5a
f:unus	@LZDM
f:updat	6]aLL
f:update	_IX?<
f:upi	=LY_A
f:upload	LMTc4
f:upto	RM?L^
f:us	@T[MJ
f:usa	[K^B?
f:usd	5EXGP
f:use	a<?YE
f:used	FAA;i
f:user	DMEKf
f:usual	VFH>S
f:uur	;C2[S
f:uw	[C2RK
f:v	BM;_G
f:vaccination	>KZl0
f:vaccine	AGCBe
f:valable	BL:Di
f:valid	M>9Id
f:validity	BGZ@K
f:valley	HJ9He
f:valuation	_K=KG
f:value	aEa96
f:van	T:)aN
f:vanaf	KL:Dh
f:vanzelf	<FX@R
f:variable	AMcE>
f:vat	;E/?w
f:vehicl	:IaCJ
f:vehicle	/Zj;;
f:verbrauch	5H6@r
f:verlengen	:Ae=?
f:verlängern	:Gaa3
f:verlängert	:GV:V
f:verlängerung	CJeG>
f:vermieter	FI=Dd
f:vers	NbGL8
f:versé	?KFLc
f:vertrag	BJa>E
f:verwarnungsgeld	CJ<Jk
f:very	:GlF@
f:vets	]D;[6
f:veuillez	RIG5[
f:via	aF=W@
f:viajar	GMdJ<
f:viel	GK>Fc
f:vielen	?JDWU
f:view	O[O8O
f:village	8NF>k
f:virement	RG<HX
f:visa	SCM@R
f:visit	EE]a=
f:voice	?OEOc
f:void	>_RGG
f:vollständig	?LEKd
f:vom	8X4Bg
f:von	,;L3g
f:voor	PaW<?
f:vorauszahlungen	<G4Ds
f:vorgang	MI?G[
f:vorher	YFS=J
f:vorliegt	NJ6D[
f:vos	QHV=N
f:vote	VNH^?
f:votre	97a"Y
f:vous	0*gTF
f:vóór	<JP=a
f:wage	[I@:S
f:wait	]AT=F
f:waiv	]I:=W
f:walk	8HFaQ
f:wall	>J=Cl
f:want	9To/J
f:ward	?JQ]F
f:warden	FNiM6
f:warm	UGC_>
f:warrant	gN=H=
f:was	+>7E~
f:wash	?KBAg
f:wasn't	^Ka;?
f:watch	=I]CJ
f:water	HD0-p
f:way	P[R;J
f:ways	VMH?U
f:we'd	8HF>m
f:we'll	EP4Hn
f:we're	M;?MY
f:we've	MB=aO
f:wear	cHAPD
f:weather	VNG:V
f:web	>a@EC
f:website	h@Z-:
f:wed	AI:Fn
f:wednesday	FOCFg
f:week	3>aCY
f:weekend	TJc:<
f:weekly	GMFKe
f:wegwerfen	@NAHe
f:wei	EMBHa
f:weight	^I?AL
f:weiter	:En>8
f:weitere	>J=Hg
f:welcome	BJ89l
f:well	A9IU[
f:wenn	BLdG>
f:went	9M=Wh
f:wer	bE>JB
f:werden	Q?5G]
f:were	/HB8t
f:werkstatt	=EeB=
f:wet	RJ:=^
f:what	X?]O>
f:what's	aL?9O
f:whatever	PJfF8
f:wheel	IX?KU
f:when	U;<JY
f:whenever	<N>Gj
f:where	/FJ5d
f:whether	DGEbI
f:which	HEhBE
f:while	BBdGD
f:who	e>K(L
f:whoever	CMcAA
f:whom	?I:Ei
f:whose	AJ<Xa
f:why	8Z@:Z
f:widerspruch	[J@CJ
f:wie	AL:Kf
f:wieder	7K?^R
f:wife's	@NAMg
f:wij	;AE;c
f:wilt	>EbDD
f:wind	@Ne8V
f:window	;C/9x
f:windscreen	LNaN@
f:wine	ANI>g
f:wir	A4]NN
f:withdrawal	AJDGc
f:withdrawn	>NKLd
f:without	V>mH2
f:wochen	9FVGT
f:wohnung	BG=Fe
f:won't	M?[EL
f:word	^L:>Q
f:wordt	SDa7D
f:work	/@R[]
f:world	FL7?i
f:worldwide	KMbIA
f:worri	=M][@
f:worth	=JM;a
f:would	MF_R?
f:writ	8JZXL
f:write	T=5VV
f:written	9LNHZ
f:wrong	NM8@]
f:wurde	>HZCN
f:x	P>C-h
f:xmas	>IKMc
f:xx	DI=[W
f:y	O9=j?
f:yard	fMIJ7
f:year	B@QB^
f:year's	@LjC9
f:yes	IH_a?
f:yet	8MUBa
f:york	?LK?e
f:you	6MTFb
f:you'd	4?c[G
f:you'll	#:mVD
f:you're	Z0QFI
f:you've	9Ea0T
f:your	9@J[a
f:yourselv	QK?QQ
f:zahlschein	eJGK=
f:zahlung	L@/<^
f:zazzl	?LFDh
f:zinsen	JNAJa
f:zolang	=J@Bh
f:zone	9JdAD
f:zu	L:K2^
f:zum	J?R:X
f:zurück	?K<Ih
f:zwei	;JFKf
f:zł	^=B=G
f:{x}	LF9Fn
f:£	EH>Qb
f:à	J/c*M
f:è	[I/:W
f:échéance	8J>Hg
f:été	IN?Lc
f:überweisen	a?G>M
f:überweisung	]I?FH
f:€	VDU4S
f:₹	INCLd
ff:! !	SKR?N
ff:# !	?L^?S
ff:# #	TCG-]
ff:# $	Y9GBQ
ff:# %	]>TGD
ff:# .	?TVDT
ff:# :	HB>eK
ff:# a	5<P.i
ff:# am	T>*_L
ff:# and	@C6aS
ff:# appli	iM?D?
ff:# as	>LGaE
ff:# at	UJ0aN
ff:# b	MJaAF
ff:# before	=MGMf
ff:# bis	MO=Od
ff:# book	GK;Mg
ff:# c	@EP:a
ff:# cash	SK;_@
ff:# charge	bNGLB
ff:# clos	LN:Ii
ff:# credit	HKGJa
ff:# d	@FZ=L
ff:# day	SN8B^
ff:# days	MU^-H
ff:# deposit	1G3Od
ff:# e	R@YDK
ff:# each	aI>8O
ff:# eur	L<G1[
ff:# euro	PCF4]
ff:# fee	gFEA<
ff:# for	C>L[R
ff:# from	6F1E{
ff:# gb	:[iE7
ff:# goes	FN?Lf
ff:# gst	HMCDd
ff:# h	SE54^
ff:# has	HJ.Za
ff:# hour	BJ]>K
ff:# if	SJ7@_
ff:# in	2G4/~
ff:# instalment	?LMMe
ff:# is	DHSaD
ff:# issu	:G_NX
ff:# k	?J1Es
ff:# kg	AJ?>h
ff:# km	9B.q3
ff:# kr	YAA>K
ff:# ksh	dI?G?
ff:# kwh	DD"6~
ff:# kč	a@CAA
ff:# l	DK?Am
ff:# left	<K8Fo
ff:# m	AGO2a
ff:# mile	8EWPQ
ff:# minut	?J=Cm
ff:# month	I>WOK
ff:# nd	S[>=J
ff:# of	QEN<T
ff:# on	e_MV0
ff:# one	P?QHS
ff:# or	F=M.a
ff:# over	AKAIg
ff:# p	O?aN?
ff:# paid	#CeQP
ff:# payable	BNJNa
ff:# payment	mNML3
ff:# per	[>o@,
ff:# plus	<LBGk
ff:# pm	5B5Ph
ff:# point	_NSG?
ff:# r	=LXMQ
ff:# receiv	8IAaM
ff:# room	FJ@Fa
ff:# san	bMEL@
ff:# seat	DK@YL
ff:# shall	7MCLm
ff:# sharp	<MC^I
ff:# single	DLAMf
ff:# st	hFLG>
ff:# statt	ILEKa
ff:# surcharge	HLJJa
ff:# t	LN?Mc
ff:# tax	IN>Bj
ff:# th	JIX9R
ff:# this	2JKUl
ff:# total	DL>=p
ff:# trip	KODLa
ff:# u	IKIIa
ff:# uhr	ET?ZN
ff:# unit	AMAJc
ff:# until	KOCKa
ff:# usd	;GSKS
ff:# uur	;C2[S
ff:# was	HM>Gh
ff:# water	FNJLa
ff:# week	9I_ZE
ff:# which	GMFGa
ff:# will	A](V[
ff:# with	=Ga9a
ff:# x	.D6<~
ff:# year	KIS<U
ff:# zł	^=B=G
ff:# {x}	dSV@8
ff:# £	g95V=
ff:# €	QKM3[
ff:$ #	QDL?X
ff:% #	8K=Do
ff:% .	OIQ?N
ff:% and	XN^D<
ff:% appli	RNfM8
ff:% less	HNY@U
ff:% of	fKN;;
ff:% off	_I79L
ff:% on	bNH@D
ff:% p	fH>BE
ff:% penalty	TNL^6
ff:% per	_L7FJ
ff:. #	R=]JE
ff:. accru	cNFJ?
ff:. by	=LJaF
ff:. on	[NI[>
ff:. {x}	:E;Ar
ff:: #	@=NQY
ff:: $	O?]a:
ff:: a	UM9]G
ff:: cashier	IMIJa
ff:: dr	CIDBg
ff:: it	KN8Mh
ff:: k	JO8aF
ff:: m	KNGKa
ff:: mrs	=KFDj
ff:: n	JMbM=
ff:: nil	3JHLn
ff:: no	;Gc>C
ff:: none	<I:Jp
ff:: noth	CJ;Li
ff:: off	KMlI4
ff:: one	=N;Ik
ff:: payroll	A^?MI
ff:: please	8MC_N
ff:: r	@WEGW
ff:: s	IMDJb
ff:: see	aKDCE
ff:: send	R?<?a
ff:: the	cKJB=
ff:: yes	]MaL;
ff:: you	TG7]G
ff:: your	NOEJa
ff:: {x}	[<LDP
ff:: €	2Fd?E
ff:; it	;NQHa
ff:; the	XM:_Q
ff:; you	_H=LM
ff:a $	eC;X:
ff:a .	]@17T
ff:a better	_O_M6
ff:a bill	:EC=l
ff:a charge	=M;Kl
ff:a check	4GUg7
ff:a cheque	;NGJf
ff:a copy	UFA=]
ff:a corner	LPaLA
ff:a day	1FTLS
ff:a deposit	HNEf@
ff:a different	>aGNC
ff:a fine	aN]I9
ff:a free	LM>?c
ff:a full	DH]=L
ff:a head	:LD@n
ff:a kettle	EMZ<P
ff:a las	9G<]O
ff:a late	kMLI7
ff:a look	@Md=B
ff:a m	DLW^@
ff:a member	HNK@a
ff:a month	RWV8G
ff:a name	CODGd
ff:a new	*:pC?
ff:a pagar	@LDHf
ff:a penalty	fKQ=3
ff:a place	CGDAf
ff:a prepayment	[O<HS
ff:a quiet	cNDD@
ff:a register	WN@NY
ff:a request	5MLFl
ff:a review	iLS>5
ff:a second	dK?HT
ff:a short	<LOST
ff:a sign	OJ;>c
ff:a slot	FMCaA
ff:a towel	]N<EU
ff:a very	@MCCe
ff:a warrant	hN=H;
ff:a week	3D=>u
ff:a year	7HSBW
ff:a £	KaILB
ff:a été	IN?Lc
ff:ab #	P>6^G
ff:ab .	9H[DZ
ff:able to	bIY:=
ff:about #	BJ><g
ff:about $	BNiM7
ff:about a	ANY[=
ff:about the	-K;Mr
ff:about {x}	;H6?p
ff:accept that	>NHKe
ff:account .	HdWA@
ff:account :	QG8K]
ff:account by	DMFFh
ff:account is	0K6Aw
ff:account number	o5<@=
ff:account of	NNJ]=
ff:account on	8V=Aj
ff:account open	FMMMa
ff:accru daily	fOMK:
ff:added to	cMGLA
ff:addres :	^I4GL
ff:admin fee	ENFJe
ff:after #	TG5KY
ff:after .	dIMR4
ff:after due	nONL2
ff:after five	aMWL9
ff:after that	aCoJ*
ff:after the	BKW>X
ff:after {x}	aAA3U
ff:afterward .	PN:B_
ff:again .	RA_1H
ff:again before	<_dI5
ff:again by	9HHLi
ff:again from	CNGHc
ff:again this	?K>Lf
ff:aged #	MOANa
ff:ahead .	8JR<b
ff:all !	6DK[^
ff:all .	WLPZ=
ff:all at	bK>?G
ff:all day	FKI?a
ff:all of	]N>:P
ff:all paid	9MDBk
ff:all right	?MKJe
ff:all the	aJ79T
ff:all your	;N7Dk
ff:allowance £	EOKNa
ff:along with	ENJIb
ff:already paid	aNEIF
ff:am on	AJFKe
ff:am {x}	<Q]EQ
ff:amount $	VF1Dd
ff:amount :	>J/Bx
ff:amount due	rE8<5
ff:amount you	BMNOa
ff:amount £	)A;9{
ff:an .	ZDX7D
ff:an account	XE_A@
ff:an extra	:JaIN
ff:an hour	7K:=p
ff:an offence	=LR_H
ff:and #	OF6j9
ff:and a	^FXY7
ff:and all	aN=JK
ff:and any	VNV_<
ff:and bring	6L]5U
ff:and come	MO@Oa
ff:and cost	aN=[A
ff:and email	>IJFa
ff:and get	?LE@d
ff:and i'll	>NDNg
ff:and in	JOCKa
ff:and includ	IN@Df
ff:and is	WK8UQ
ff:and it	7Ma8P
ff:and it's	ULeF9
ff:and keep	SLa>?
ff:and mail	XN?HY
ff:and night	BOLLa
ff:and no	RH^Z3
ff:and noth	HL8Ik
ff:and other	?KIMa
ff:and paid	BMKFa
ff:and pay	=HU?X
ff:and pin	GOCKa
ff:and return	9L:;n
ff:and send	DKdFF
ff:and tell	<KIKg
ff:and the	]CF/V
ff:and we	^J3[P
ff:and we'll	aGR3L
ff:and will	0JU2h
ff:and you	JEV.W
ff:and your	<DNZS
ff:and {x}	AF4:t
ff:annual rent	KNaMB
ff:annual review	dKIN=
ff:annuelle :	JNBMa
ff:another one	HN?Jc
ff:ante del	UH3;X
ff:antrag auf	DLcH@
ff:any .	_M?GF
ff:any more	MN7Ki
ff:anyone .	AOIEb
ff:anyone wish	INGGa
ff:anyth .	EG5Ei
ff:app .	8ZC[N
ff:appli .	QLI@X
ff:appli for	AL?Hb
ff:appli to	_L]H=
ff:application .	MOaKA
ff:apply .	7L=Ua
ff:apply for	GI@9e
ff:apply to	LOaNA
ff:appointment .	BL9bF
ff:appointment {x}	FMFCd
ff:are .	YL0>o
ff:are free	0HQ7c
ff:are includ	TLf>3
ff:are no	9ILDd
ff:are not	aDNO>
ff:are on	cNIAD
ff:are over	=MBKh
ff:are request	>^WMB
ff:are sorry	=_INK
ff:are still	8MXIa
ff:are welcome	ZN@EV
ff:around {x}	8LVC]
ff:arrear will	eNLI<
ff:arriv on	MOMaA
ff:arriv {x}	BKJGe
ff:as a	+IISg
ff:as agre	GO=Mf
ff:as before	QN/Io
ff:as it	<N>[W
ff:as per	EBINa
ff:as the	_LB@G
ff:as this	IONf;
ff:as usual	SG<AY
ff:as we	>OeE@
ff:as well	TF5;g
ff:as you	CJF>a
ff:ask again	;JTKT
ff:ask us	?^=CV
ff:asked for	AJ=Wa
ff:asking for	ELKNa
ff:asks for	HObE?
ff:assessment no	JOBNb
ff:at #	UA8RY
ff:at a	VJT=K
ff:at all	XMPY?
ff:at any	L]W1H
ff:at home	KM;8j
ff:at no	WN]C>
ff:at noon	;Lc?G
ff:at once	ZJ;WI
ff:at six	GOAMb
ff:at the	Q?JOR
ff:at your	^CJ2O
ff:at {x}	]K:GM
ff:at £	LH9YZ
ff:attach .	dH<FB
ff:attend .	ANCbE
ff:attract a	gL=:<
ff:au delà	_JaA:
ff:au plus	<LSKa
ff:au {x}	:LFGh
ff:aucune démarche	GM=Ig
ff:auf dem	cAQC>
ff:auf ihrem	BLLMa
ff:auto renew	=Fc;C
ff:automatically .	;IZIO
ff:autopay is	N;JMZ
ff:avant le	E>QXO
ff:average daily	aI@GG
ff:away .	aGaH9
ff:b $	[K7K]
ff:b .	BK?Gd
ff:back .	HFd5D
ff:back by	fJM;E
ff:back for	CNE8j
ff:back from	=LO;b
ff:back in	CJ[<P
ff:back on	HL8>f
ff:back the	KOdF?
ff:back to	CC:Tb
ff:back {x}	[IC>J
ff:back £	HM:Ji
ff:balance #	T<JFR
ff:balance $	CH6Hj
ff:balance :	<K2Mr
ff:balance is	ZL@GQ
ff:balance nil	7AEBk
ff:balance of	aM:CK
ff:balance on	<KEaI
ff:balance s	LNcM>
ff:balance to	9_JNI
ff:balance £	5==Hr
ff:bank .	^@^:C
ff:bank account	K[9FU
ff:bank by	AMHKa
ff:bank on	UM>LV
ff:base #	DLFDf
ff:basic #	<KKOd
ff:bay #	FN@Fc
ff:be able	aJH;K
ff:be allow	BNeM<
ff:be at	YM>ET
ff:be back	>NY7W
ff:be carri	DLZY8
ff:be charg	?B^DR
ff:be claim	KOcN=
ff:be collect	I^:>T
ff:be credit	8M@Fp
ff:be empti	KOBKc
ff:be empty	CNeZ6
ff:be given	7NeEK
ff:be hand	XMIa>
ff:be in	aHAb@
ff:be issu	ZM?GO
ff:be made	2?TBe
ff:be moved	DJJ@]
ff:be no	?MPG_
ff:be off	ENCAg
ff:be offer	VN^E@
ff:be on	8L6cI
ff:be out	<Oaa>
ff:be paid	YFPe8
ff:be pick	>NEAh
ff:be put	aN=Z@
ff:be refund	:K==p
ff:be renew	>JWUM
ff:be return	8JQ^V
ff:be seen	?JSYM
ff:be sent	Ta@FB
ff:be serv	VN?VF
ff:be turn	dOKM>
ff:be used	BL?Ff
ff:be with	+IA8z
ff:because the	EOeM=
ff:because you	8GRHZ
ff:been paid	XM7G_
ff:before .	V?D4a
ff:before send	aO?KU
ff:before that	PKz@"
ff:before then	NRb9?
ff:before we	:JV<a
ff:before you	NKC8a
ff:before {x}	HZ"Df
ff:beforehand .	>TTJQ
ff:begin :	ENGBf
ff:begin {x}	n@8F8
ff:beglichen .	CK>Ke
ff:behind .	]_DK:
ff:behind the	?N@If
ff:bei der	[L8IQ
ff:bei uns	7ISCY
ff:beitrag #	?KZHL
ff:benefit $	JH8Fc
ff:between #	7L;fC
ff:between {x}	BMEDf
ff:bill #	HNAGf
ff:bill $	aM8LH
ff:bill .	W3>GS
ff:bill is	8J=]S
ff:bill period	cLGA>
ff:bill to	mC83=
ff:bill will	8NaNV
ff:bill you	@MBLf
ff:biller #	jIG>7
ff:bins will	^O>IJ
ff:bis #	JM;Mh
ff:bis dahin	cCP@A
ff:bis zum	NA5=g
ff:bis {x}	;Ue-C
ff:bite :	GLGCd
ff:bitte bis	Z?YAD
ff:bitte geben	[J@DM
ff:bitte überweisen	VH=IR
ff:blood count	HN@Fd
ff:book .	BJOa;
ff:book before	>M9]X
ff:book by	ALDGi
ff:book day	GL;Be
ff:book on	=MNHe
ff:book with	;J:eL
ff:bought {x}	BG=Dh
ff:box #	7J:Es
ff:bpay biller	jIG>7
ff:bring a	^]/HJ
ff:bring her	BOMOa
ff:bring it	8LV>[
ff:bring the	@K[aC
ff:bring this	1C@cK
ff:bring your	HHaND
ff:build society	9M]DL
ff:but the	AKT_?
ff:but you	_LOD<
ff:by #	>HHaS
ff:by :	CGADn
ff:by card	a;>7M
ff:by cheque	aM[F?
ff:by direct	PB1Bj
ff:by eft	AONOa
ff:by giro	LO=Jd
ff:by itself	?JLEX
ff:by mistake	LPDLa
ff:by our	?MBIe
ff:by paying	bM@9J
ff:by phone	XIQ9M
ff:by post	dNBE@
ff:by that	ZNKa4
ff:by then	sFa7"
ff:by us	FLEKd
ff:by {x}	?J8We
ff:c #	NFK:a
ff:c $	CNAKf
ff:c .	4HXFZ
ff:ca #	FM?:i
ff:cachet et	IKbI@
ff:call .	BIU;Z
ff:call our	CNKGc
ff:call out	@L?Di
ff:call the	BN?XY
ff:call to	SG7^G
ff:call us	aCaW2
ff:call {x}	BLAFe
ff:can ask	V_W@8
ff:can be	4ZbKK
ff:can do	>I^?N
ff:can keep	>M=Jj
ff:can only	aN?IC
ff:can pay	jJ@==
ff:can stop	;bEFH
ff:can take	VLI=V
ff:can you	PB5:_
ff:can't be	0D]d5
ff:can't come	:L<ZW
ff:can't keep	]K@JM
ff:can't let	@OX]A
ff:can't make	=J7Va
ff:can't manage	aK=EN
ff:can't renew	LMmK3
ff:cancell it	OP?Na
ff:cancell on	?MGKe
ff:cannot be	>L^RE
ff:card .	_>9FP
ff:card :	jF9J8
ff:card and	AND<c
ff:card as	WF:J^
ff:card holder	HMBBa
ff:card is	@NWJM
ff:card on	4FN?j
ff:card or	eJa@0
ff:card will	?LVCP
ff:card you	;aA:b
ff:carri forward	=MNMc
ff:carri on	VFJ:U
ff:carri over	>KQVN
ff:carry on	ALdED
ff:cash .	aGFME
ff:cash in	:]]N=
ff:cash or	XI?ZF
ff:cashier :	CKBBm
ff:cashier user	FNHMb
ff:caus .	;_AKL
ff:ce jour	KM^J@
ff:certificate .	IN5Ll
ff:certificate is	<IXYH
ff:certificate no	MNcM;
ff:certify that	CL8Ik
ff:cette date	?JaBE
ff:chang .	?H]GL
ff:change given	@L^@F
ff:change the	;MMHa
ff:charg #	^J:EJ
ff:charg .	FDJ@_
ff:charg and	MNBMa
ff:charg on	7NDMm
ff:charg {x}	?JdI>
ff:charge .	*CNdW
ff:charge :	?NG_H
ff:charge for	FNFLc
ff:charge is	jNHK6
ff:charge you	ANL?]
ff:charge {x}	bNYJ:
ff:charge £	?K9Iq
ff:check #	;KIKh
ff:check .	]KD<V
ff:check or	cMSI<
ff:check our	aNJDC
ff:check to	7MZaB
ff:check your	DMae5
ff:check {x}	QNH>_
ff:chequ to	iLHG8
ff:chf #	HL9Ij
ff:choose a	KMiN8
ff:claim :	KO=Ne
ff:class begin	aLGIB
ff:clear .	dL>BH
ff:clear fund	?NDLe
ff:clearance is	>NNOb
ff:clos #	?LDDh
ff:clos balance	INEJa
ff:clos for	TKD:R
ff:clos on	:KAcG
ff:clos the	=LZGV
ff:clos {x}	UGUW?
ff:coach leav	BNHaB
ff:collect .	DMLOa
ff:collect from	;@_>K
ff:collect £	HLAJa
ff:come .	UJQ0S
ff:come back	<K]=J
ff:come first	DOJLa
ff:come home	FL>[P
ff:come in	^MNe3
ff:come off	gIKH;
ff:come on	>L[9[
ff:come out	GK/<u
ff:come to	SaC7P
ff:come with	=MIAf
ff:coming back	CKQ>]
ff:company .	ZIcI6
ff:company will	ENDEg
ff:compte .	?KUJ[
ff:con el	VKbH:
ff:concert {x}	bMIL?
ff:confirm that	ENALa
ff:confirmation of	>B?Ad
ff:consumption #	HNGLc
ff:contact us	GBHNc
ff:copy of	?MCFh
ff:cost $	L]:=Y
ff:cost .	A=^EY
ff:cost noth	4K>[[
ff:cost of	>LBKh
ff:cost you	[[[H4
ff:cost £	UB7XY
ff:could you	aG;=M
ff:cover .	LNhN5
ff:credit .	FKEMd
ff:credit of	@LJBd
ff:credit to	9MAGn
ff:customer name	gMG<<
ff:customer only	CLFAb
ff:d #	?FV:Q
ff:d .	SJ>@X
ff:da pagare	AL>Gd
ff:da uns	OK<EV
ff:dahin können	FMBEc
ff:damit ist	>MGMa
ff:danach verlängert	AM_@E
ff:das mietverhältni	LMCKa
ff:date .	@Fab8
ff:date :	GE<9i
ff:date of	JFB=b
ff:date rs	jOOL6
ff:date {x}	8@"Ez
ff:dated {x}	LK4=f
ff:day .	JEaQB
ff:day :	TM@BW
ff:day after	PMlG3
ff:day and	;I]9S
ff:day at	KO?Ic
ff:day for	GEM9^
ff:day is	<N@Ej
ff:day or	?MX]C
ff:day weekend	aMFGD
ff:day {x}	7GJ:e
ff:days .	PaO<K
ff:days and	?LBKf
ff:days before	;COJY
ff:days of	SGZU?
ff:days so	aN>ZB
ff:days £	DLBEh
ff:de #	4kO<@
ff:de la	D0XVM
ff:de votre	NDd3A
ff:dear mr	1<I6f
ff:dear mrs	=C:=j
ff:death benefit	FM:Mi
ff:debit order	7aKOI
ff:decision by	7LNbG
ff:del {x}	,FN7d
ff:delinquent after	iMJM8
ff:dem {x}	@HaBJ
ff:den antrag	DLcH@
ff:den {x}	GLeL;
ff:deposit $	AJAJi
ff:deposit is	@NT9a
ff:deposit of	5H:aM
ff:deposit £	BJa9Q
ff:der beitrag	TF:GT
ff:desk .	PGS5T
ff:detail are	cOLZ8
ff:di €	:J4aI
ff:die mahnung	:KCHh
ff:direct debit	W:,Gn
ff:discharg :	IMFEb
ff:discount £	DLAMf
ff:distingué .	TMK<T
ff:do .	993Ix
ff:do anyth	=KCDd
ff:do it	EJhB<
ff:do not	(6FWi
ff:do noth	>Jd?G
ff:do that	@LaDL
ff:do the	YKZA=
ff:do write	=LLMd
ff:doen .	GL=Lf
ff:does .	FOENa
ff:does not	.H[>g
ff:doesn't suit	FOFDc
ff:don't have	=FPNX
ff:don't hear	JNfC?
ff:don't need	1J9Co
ff:don't want	aG:[B
ff:done !	9M>T]
ff:done .	EM6aR
ff:done the	HO=Ne
ff:done {x}	JNIIb
ff:door .	TI4QV
ff:down .	:MeDG
ff:dr .	@IL@e
ff:driver :	aLKCD
ff:driver will	=NDIh
ff:drop it	XJ<=X
ff:du {x}	OL?EY
ff:due $	dH>JB
ff:due :	FH?Bb
ff:due around	DNFFa
ff:due by	1KHIq
ff:due date	OB<F[
ff:due on	_JP_8
ff:due to	:MDHh
ff:due {x}	Z;(1Z
ff:démarche à	GM=Ig
ff:dû :	<HKMd
ff:e mail	ENR@a
ff:e oe	JM;Hd
ff:e transfer	CLB:f
ff:each .	8MGaM
ff:each month	cHZD=
ff:each time	SFB6]
ff:earn #	_NRI?
ff:een nieuw	JLgF8
ff:eigen risico	CEX=O
ff:ein .	^I@@N
ff:eine monat	bKHCB
ff:einen neuen	JLcK=
ff:el contrato	;JUCR
ff:el recibo	EM=Kf
ff:el {x}	ACZ/V
ff:employ by	KOCMa
ff:empty .	<M]YE
ff:en #	ELBKe
ff:en la	T^LV;
ff:en met	UI;CX
ff:enclos .	TJ_<D
ff:end of	GEK8_
ff:ending {x}	DMEIe
ff:ends #	EKIa@
ff:ends on	FN>Lf
ff:ends {x}	9?T-]
ff:energy bill	_MLK@
ff:enough .	FODHb
ff:enough for	aNFIC
ff:enough in	^d>I4
ff:enroll in	aJ5Ff
ff:entitlement to	JOdH>
ff:entri #	HNeI<
ff:entro il	XH:@W
ff:erhalten .	ANACa
ff:erhalten sie	EK@Kc
ff:es am	DLIJb
ff:es ist	FK:Jf
ff:et le	:ISE]
ff:et signature	IKbI@
ff:euro .	TK6EX
ff:even if	NNK=V
ff:every four	CMFLd
ff:every month	TK_I?
ff:excit !	8MKCh
ff:exmatrikuliert .	ZG>JJ
ff:expir :	JMEHa
ff:expir on	YH4UZ
ff:expir {x}	6?)cT
ff:expiration date	BL?Li
ff:expiry date	:HIFa
ff:expiry {x}	=EJBb
ff:extend .	@MaDL
ff:extension #	:^VLC
ff:f seat	>IJ^F
ff:fail which	aN_G8
ff:fair wind	@Ne8V
ff:faire .	=J:Em
ff:fall away	4NbLO
ff:fall due	aM<LE
ff:famili who	aKFGB
ff:fecha de	6J;Co
ff:fee $	7GGAi
ff:fee .	Ma6=[
ff:fee :	=H>l7
ff:fee is	bI/3R
ff:fee of	VANaA
ff:fee rs	aLPa6
ff:fee £	AEX5W
ff:fees and	eO@EA
ff:festgesetzt werden	GKGLa
ff:file .	aLQ[;
ff:fill a	DM=@h
ff:fill in	5HP8e
ff:fill up	;MgO4
ff:final bill	IM4Ml
ff:final payment	=abA9
ff:find it	GKDLb
ff:fine .	:MQLa
ff:fine £	8I?Bp
ff:finish {x}	4CY>T
ff:first .	[K<[A
ff:first day	9LHaJ
ff:first half	CNEFg
ff:first of	bKYG9
ff:first one	eMZE7
ff:first payment	5JdFD
ff:first repayment	GM<aC
ff:five minut	DNLi8
ff:five year	@KUDS
ff:fixed rate	@NFMe
ff:flat #	GKELd
ff:flower rota	FND=f
ff:follow .	9La^=
ff:follow without	dOMM:
ff:for #	7CIX^
ff:for $	A>^GL
ff:for .	dK2@R
ff:for :	<JX<Q
ff:for a	K8OYI
ff:for another	8J_X>
ff:for cash	?L4_X
ff:for each	RLT:R
ff:for everyone	GaJEC
ff:for everyth	bIN??
ff:for free	DMAHb
ff:for information	AG>Hd
ff:for it	8K9Ya
ff:for money	=H?Ei
ff:for more	HMCIa
ff:for now	>N[HN
ff:for one	?ORZI
ff:for payment	4LKFm
ff:for renewal	@KMAZ
ff:for shopp	CI8Fg
ff:for some	IOGDa
ff:for ten	aJG?D
ff:for that	IKT;S
ff:for the	5>abG
ff:for this	fIXE<
ff:for those	ANDEg
ff:for three	BL;Cj
ff:for two	@KaBD
ff:for up	DJFDa
ff:for which	aNWF=
ff:for your	NFE6a
ff:for {x}	HI6XX
ff:for £	UKk:5
ff:for €	LOANa
ff:force until	DM?Kh
ff:forget it	>N^GH
ff:form back	bOJDC
ff:form by	:M>Sa
ff:form to	QJ@Db
ff:form you	8NGIk
ff:free .	TG]W>
ff:free for	FM5a[
ff:free if	DJ;9k
ff:free of	LFOaE
ff:free until	>MGBf
ff:fresh water	GL@Gi
ff:freundlichen grüßen	>LYJV
ff:fri {x}	9E6_P
ff:friday {x}	8ID<m
ff:from #	;M[<Q
ff:from :	AM9Hl
ff:from all	aNB>K
ff:from midnight	FMCDe
ff:from month	IN>Mc
ff:from mr	JNEHa
ff:from smt	JN<Nf
ff:from the	ZAWV=
ff:from then	4Ha<Q
ff:from you	SJdO9
ff:from your	J1I7a
ff:from {x}	@SXPL
ff:from £	1FGYW
ff:full amount	aNMKB
ff:full year	HMB@c
ff:fund $	<L8Hl
ff:fund .	HKTaB
ff:fund by	@OEMc
ff:further to	BMKNb
ff:fällig {x}	HICEc
ff:für die	>LbFB
ff:gap .	HOeO<
ff:gate .	YKUW8
ff:gate on	QN=I[
ff:geben sie	[J@DM
ff:geehrte frau	@B=Ae
ff:geehrter herr	@A<Be
ff:gegenstandslo .	ZF;DP
ff:gelöscht .	:JBDh
ff:get in	JO=Lg
ff:get on	:IJJe
ff:gibt es	ELFHc
ff:give it	@MbCG
ff:give you	GM>Jf
ff:given .	5MWF]
ff:given out	WOcB9
ff:given {x}	HLCFg
ff:go .	9LS@c
ff:go ahead	<NAMe
ff:go on	VB]>C
ff:go out	VC:]C
ff:go to	MJK?[
ff:god bles	=NHId
ff:goes on	4I^HM
ff:goes out	DL=TT
ff:goes to	jHDH:
ff:going home	UKYZ<
ff:good enough	FODHb
ff:good for	@LU?S
ff:good luck	<L>Df
ff:good through	:JWYG
ff:good until	YLcI5
ff:got your	aLYY4
ff:grace .	]JMK4
ff:grace are	DNEJb
ff:grant {x}	?LIKd
ff:gst #	AMAFf
ff:guest .	@MJZN
ff:gültig bis	KFAMb
ff:h .	bJ=EE
ff:hacer nada	@NIIb
ff:had your	WN@<a
ff:half $	gLNN9
ff:half of	=NHMf
ff:half off	HOEJb
ff:half £	BMNLa
ff:hall .	@OHaH
ff:hand in	VNK=R
ff:hand it	UO_F<
ff:hand over	eM=?A
ff:happen .	?J[EM
ff:happy with	7I<Im
ff:has a	;K7Bq
ff:has already	VJ4Ai
ff:has been	4HBHo
ff:has chang	;a]I>
ff:hasta el	]DaH;
ff:have a	LFa4O
ff:have been	SM8aL
ff:have gone	:Ia]9
ff:have it	:GU[I
ff:have noth	;LYIW
ff:have the	QDa6J
ff:have to	+STCa
ff:have until	IOAMb
ff:have your	TBZb6
ff:have £	KOEMa
ff:haven't had	VO?ZG
ff:he is	YNBa:
ff:he's coming	ALABg
ff:health form	TMA>S
ff:hear from	?Lg[0
ff:held the	JNEKa
ff:help .	SMc?<
ff:her blanket	BOMOa
ff:here by	CNIaB
ff:het bedrag	9LHIh
ff:het niet	gJCC:
ff:him a	YJ88W
ff:hire £	FMJIa
ff:history continu	ANLMa
ff:hoeft niet	=J9@k
ff:hold an	cHBJD
ff:holiday .	CM>Fg
ff:home .	GK?Gc
ff:home on	RO@]F
ff:hon .	fIUR3
ff:hour .	:MW@a
ff:hour ahead	GODLb
ff:hour rate	IL7Ki
ff:house .	WL]?C
ff:how much	ELGLc
ff:how you	;[ILT
ff:hui min	^D@KI
ff:i am	HNG?a
ff:i'm afraid	BNa>P
ff:id .	ZL;^A
ff:id :	FLBGf
ff:if it	9@VaQ
ff:if it's	UJU:K
ff:if paid	eOMK<
ff:if that	bM=@H
ff:if the	kEMI8
ff:if this	gM4<F
ff:if we	ZG^M9
ff:if you	PCnN5
ff:if your	K]K3R
ff:ignore the	>NIaL
ff:il sera	9HJEa
ff:il {x}	PA&aN
ff:in #	=I3Bu
ff:in .	PB/V]
ff:in a	BJY;V
ff:in and	=JZGP
ff:in arrear	aaBD8
ff:in by	eGU>9
ff:in cash	_MX6>
ff:in credit	KNaMC
ff:in for	NJP7Y
ff:in force	DM?Kh
ff:in full	*E=Oo
ff:in it	cJP<6
ff:in my	7K;?o
ff:in no	;KYYL
ff:in one	hG3F<
ff:in our	+EU;_
ff:in person	XIO>L
ff:in solidarity	JL9TR
ff:in the	Oe>IM
ff:in three	FLJHa
ff:in time	:MWH]
ff:in touch	ENBGc
ff:in two	5][EE
ff:in your	W;G]I
ff:inc .	CICHa
ff:incl .	[M<KU
ff:includ .	2_a=J
ff:includ {x}	IN@Df
ff:income $	GMDMa
ff:information .	@G<Fh
ff:instalment of	=GXG[
ff:instead .	?MW;a
ff:instruction :	EM;Le
ff:insurer has	HHBFd
ff:interest #	OM9L]
ff:interest .	6MaFY
ff:interest added	?MNOb
ff:interest of	bNGK>
ff:interest paid	FOIOa
ff:interest party	?LXHR
ff:interest runs	gNDM9
ff:into a	;LaMR
ff:into your	8J<Hq
ff:invoice #	FLDJb
ff:invoice .	?MNLW
ff:is $	CM@Ii
ff:is .	BN?]S
ff:is a	HAL<a
ff:is added	qKDF/
ff:is at	aLR??
ff:is attach	4M>Ip
ff:is clos	>LGaE
ff:is coming	HKGdA
ff:is due	NK_[=
ff:is enclos	=KbEL
ff:is fixed	CL=Gf
ff:is for	8H9Bl
ff:is free	?MTWM
ff:is going	^MLS8
ff:is in	?NBFk
ff:is issu	QO?KV
ff:is need	FL6Ae
ff:is no	7Fa?O
ff:is not	-CW2m
ff:is noth	;M6Hr
ff:is now	9MREa
ff:is off	[Hc[0
ff:is on	6:aSR
ff:is over	]LVM>
ff:is owed	?EE]R
ff:is paid	aL,DT
ff:is payable	XHC1b
ff:is requir	?ETLX
ff:is right	AM=^O
ff:is still	@NWTJ
ff:is switch	JNjL6
ff:is the	6L^DM
ff:is your	9MJ]T
ff:is {x}	S?Q3U
ff:is £	UGG0^
ff:issu .	GNAHa
ff:issu :	CL@Ci
ff:issu on	GNBGd
ff:issu {x}	6F]L^
ff:issue date	IM?Kf
ff:ist am	La9BG
ff:ist damit	BKFKa
ff:ist nicht	:HPG_
ff:it .	P:Z2S
ff:it ?	aHD<G
ff:it a	@MCLb
ff:it again	@Jc<F
ff:it and	kJaH2
ff:it at	CM@Hf
ff:it back	9K^=N
ff:it before	XEU>I
ff:it but	@ORIX
ff:it by	6E;Xc
ff:it can	EMbZ8
ff:it cost	AHaFL
ff:it does	:J]@a
ff:it for	><^8L
ff:it from	@ITHU
ff:it has	VM?B]
ff:it is	@GWBW
ff:it isn't	1JHAo
ff:it last	DOB=f
ff:it may	;I;Gj
ff:it out	QM<Ea
ff:it right	IMCJa
ff:it ring	[M@a@
ff:it the	HN?c@
ff:it then	:M<Oj
ff:it to	[Hb6=
ff:it was	MJ=Ee
ff:it will	*HD=o
ff:it with	aKaG8
ff:it without	BMaEF
ff:it won't	XCjD7
ff:it's free	RL=]L
ff:it's the	YN8Q[
ff:it's your	8^_H@
ff:itself is	fONG<
ff:j .	;KcDC
ff:je hoeft	ALBGc
ff:join fee	<MDAe
ff:join us	KOEJa
ff:jusqu'au {x}	XEX1G
ff:k #	GK5Jk
ff:k .	AM4aP
ff:keep #	aNR><
ff:keep it	5Kb>H
ff:keep the	EGhN=
ff:keep work	?OVN^
ff:keep you	9K9Ep
ff:keep your	@GX3c
ff:kein sepa	iKCF7
ff:kl #	DNIFf
ff:know by	<HK>a
ff:know your	_OYO?
ff:konto .	L@9@a
ff:kosten #	JNFNa
ff:ksh #	eBE4E
ff:kwh #	6L@Ek
ff:kwh £	KN<Id
ff:können sie	<IP>a
ff:la plaza	hG9^3
ff:la sua	AJ8<i
ff:landlord is	?MX:T
ff:last day	.B>4r
ff:last one	Y?9IO
ff:last until	?N@Lg
ff:last year	aJR@B
ff:last year's	HLcHA
ff:late ?	aMGCA
ff:late fee	aEB@K
ff:late payment	OE1SW
ff:later .	_Da55
ff:latest .	6MAX[
ff:le trésorier	BKCHd
ff:le {x}	X[W7A
ff:lead to	gOHL:
ff:leav at	BNHaB
ff:leave at	AIE=j
ff:leave it	dHG>C
ff:leave the	?IAZR
ff:left #	DI6Il
ff:left to	.D@Gs
ff:left {x}	KMJJa
ff:leider nicht	?JgG9
ff:less than	JNjH5
ff:lesson on	aOLIA
ff:let us	4IK8j
ff:let you	LOdN;
ff:letter .	GM;Ig
ff:letter of	>NNOb
ff:licence .	NNcI:
ff:life .	IK7Ih
ff:lift a	EK=Lg
ff:lift b	@M>If
ff:like .	PF3aM
ff:like to	2JLDg
ff:link .	?LKId
ff:list of	>NSFV
ff:location :	FNAJf
ff:lodg by	aOSEB
ff:look after	8JVMb
ff:look again	7_B[P
ff:look at	9EaSG
ff:loss of	WN>F_
ff:lost .	WL=LZ
ff:m #	HLGKb
ff:m .	I?UKP
ff:m pesa	aNFGC
ff:maand .	?MaHC
ff:made to	@OIJa
ff:mail addres	LOAKa
ff:mail it	5L:aW
ff:mail {x}	dNIJ?
ff:maintain sufficient	]eBL3
ff:make it	;I4Ud
ff:make sure	XaCL>
ff:make them	BOIOc
ff:manage it	aMFLC
ff:mandat vorliegt	OK<EV
ff:maternity pay	=NaLD
ff:maturity .	fK6Z9
ff:maturity :	8M[MO
ff:maturity value	<M[MJ
ff:may apply	<MZXO
ff:may ask	KIL@W
ff:may be	T?3?_
ff:may concern	AJ<Hf
ff:may follow	gNMK9
ff:may have	[HaB6
ff:may lead	gOHL:
ff:may renew	FJL_=
ff:may tear	:OMMf
ff:me .	bJU?@
ff:medical aid	@EGJe
ff:medical equipment	DMH?f
ff:meer te	EMCHa
ff:meet on	BK@^O
ff:mehr .	FNgJ9
ff:memorial day	aMFGD
ff:menu tast	cNFE?
ff:merci de	6HZ1a
ff:met {x}	UI;CX
ff:meter .	WI[B?
ff:method :	:LMLg
ff:midnight .	JLB>g
ff:midnight on	[L;GP
ff:minut .	OJ6Pd
ff:miss payment	dNML>
ff:miss you	<KaKL
ff:mit .	XJ<FP
ff:mit diesem	^K@MD
ff:mit freundlichen	>LYJV
ff:mon #	JLIb>
ff:mon {x}	8G=XS
ff:monday {x}	;L:?q
ff:money .	1H^UT
ff:money is	;MK^R
ff:money no	fNHD8
ff:money on	<H?cJ
ff:money order	aNIIB
ff:money to	BN@Hc
ff:month .	b@fL-
ff:month and	aK5HZ
ff:month as	FN;Lg
ff:month on	SN7Me
ff:month to	TGS?M
ff:month until	hOHI9
ff:more .	aIW?D
ff:more than	DL9Dk
ff:more to	KO@Nb
ff:morn !	9M<Em
ff:morn .	=MPSW
ff:mot runs	IMBIb
ff:moved in	MOANa
ff:mr .	.=O;a
ff:mrs c	aNKMA
ff:ms .	FNCKe
ff:must be	YBaN;
ff:must have	1LQaP
ff:must not	@KIL_
ff:must reach	>LNMc
ff:must tell	BK=Of
ff:möglich .	]H?BJ
ff:n #	9E[CO
ff:naar de	]LA;J
ff:nada pendiente	6LCKk
ff:name :	TE[3F
ff:name in	@NVDV
ff:name of	bL>>F
ff:name to	HOECe
ff:name will	^M8WY
ff:nd half	bLNN>
ff:nd installment	gNNO:
ff:ne #	=MFNe
ff:need .	%A9Rl
ff:need not	9MaKP
ff:need to	"=]+f
ff:net #	=J>Le
ff:neuer saldo	8LIIj
ff:new amount	<MIOg
ff:new balance	EJ=Jf
ff:new card	1Dh<C
ff:new customer	CLCAd
ff:new glass	EM7h=
ff:new monthly	IO?Oe
ff:new one	8G^@L
ff:new ones	HOiK7
ff:new plan	KMdN=
ff:new price	LOW@_
ff:new rate	JNEMa
ff:next bill	7LYIZ
ff:next check	RG?Aa
ff:next draw	DKJJa
ff:next statement	TaLN?
ff:nicht .	1H7>v
ff:nicht mehr	:EY@T
ff:niet meer	9HO@_
ff:niet te	>I5Co
ff:night .	VNaZ6
ff:night before	_GE=F
ff:nil .	=OMNe
ff:no .	ZD>1^
ff:no :	WJK<S
ff:no action	5CHJk
ff:no cash	FGb?A
ff:no change	2Db<M
ff:no charge	@NZaB
ff:no child	TLC@W
ff:no es	;L@Gi
ff:no extension	JNBKa
ff:no fee	YM6<c
ff:no fine	KOAMb
ff:no form	@J9Ub
ff:no further	aGL=M
ff:no hurry	AOENd
ff:no join	<MDAe
ff:no longer	PEgBG
ff:no money	aMFY:
ff:no more	SI[?D
ff:no need	4HQ;b
ff:no obligation	CNHMa
ff:no payment	LK=]K
ff:no refund	WJjK3
ff:no rehearsal	DHA<e
ff:no tiene	=LCGe
ff:no use	GNCKa
ff:nobody will	9NcHF
ff:noch bis	aI:FQ
ff:nomination for	YNJa?
ff:noon on	=MbBF
ff:not .	dNHDC
ff:not a	*H>:{
ff:not affect	ANHGa
ff:not attend	EOEMa
ff:not be	ZKW@F
ff:not for	GaaD4
ff:not have	>L5Hq
ff:not in	fJ@9?
ff:not later	=LSD^
ff:not need	E>aIL
ff:not paid	RJ7>c
ff:not pay	9D;>q
ff:not receive	CNNMa
ff:not renew	IKsJ-
ff:not send	;KE^T
ff:not the	[P@MK
ff:not to	9LK:a
ff:not transferable	JKdI?
ff:not valid	=H88l
ff:noth .	*AYUY
ff:noth else	;F[NT
ff:noth for	?a5BR
ff:noth further	:K<Mn
ff:noth is	.B3H|
ff:noth left	JMAHa
ff:noth more	ID?Ig
ff:noth to	-@0F~
ff:noth will	9LgC>
ff:noth you	?@@[b
ff:notice .	]F-<e
ff:now #	BOaNB
ff:now .	1KTVV
ff:now :	ZVYG?
ff:nr :	JNDLb
ff:number #	RI8?a
ff:number :	^68AT
ff:number amount	jMJC8
ff:number of	ALaFC
ff:number stay	<HHaJ
ff:o #	CNLNb
ff:o por	^M<NI
ff:obligation .	CNHMa
ff:of #	W>I=U
ff:of account	?G@Ie
ff:of any	=MAFg
ff:of birth	=HPDa
ff:of busines	[LVD;
ff:of clearance	>NNOb
ff:of date	JMbJ?
ff:of each	aIWFB
ff:of enrolment	ENGHa
ff:of entri	HNeI<
ff:of examination	aK<GJ
ff:of expiry	<J7Hk
ff:of grace	ZFUA@
ff:of it	SLR;O
ff:of leav	FOCKc
ff:of payment	?MBOh
ff:of rs	Ka/=Y
ff:of s	IO=]M
ff:of that	HL<Jd
ff:of the	L=HG[
ff:of this	aVO@J
ff:of up	aLIA@
ff:of what	CNGKb
ff:of your	BIK7g
ff:of {x}	FF.Mn
ff:of £	a9UKG
ff:of €	DN<Ii
ff:off .	XFeJ9
ff:off a	?NaCQ
ff:off at	GOKDa
ff:off for	iFBA=
ff:off on	HN@Lb
ff:off the	cK9X<
ff:off your	;IBFj
ff:offence .	?LR_F
ff:offer to	[MN;H
ff:offer you	MOaNA
ff:office .	^HS?I
ff:office by	6aMFL
ff:office clos	?I<aS
ff:ok ?	UJ<EU
ff:old phone	INEMa
ff:om #	FM<c@
ff:on #	XbTJ9
ff:on .	1;K2m
ff:on :	:KeCH
ff:on a	7LWAY
ff:on account	cGBW<
ff:on any	MMa@?
ff:on anyth	DM<SU
ff:on as	_N<MN
ff:on file	7JZYF
ff:on from	EN;cN
ff:on it	KIR8W
ff:on medical	DMH?f
ff:on saturday	BOIJa
ff:on that	jLBD3
ff:on the	bNJHF
ff:on this	6JQIX
ff:on thur	BOLHa
ff:on time	aNCGC
ff:on us	>KCYT
ff:on work	<KgK?
ff:on {x}	9PH[Z
ff:once .	7L?Cj
ff:once a	]M@MJ
ff:one .	MIQ:R
ff:one ?	GA77d
ff:one a	P?6^J
ff:one and	FNFIa
ff:one come	IObK@
ff:one day	YGSa<
ff:one go	bJ<H@
ff:one in	ZKaH<
ff:one miss	gOKM9
ff:one of	aNRHB
ff:one the	TMB^>
ff:one {x}	M?ZFM
ff:ones are	HOgL9
ff:online .	=KW_G
ff:online by	iLID;
ff:online or	ENbH?
ff:only .	8C9[]
ff:only if	XM9LS
ff:op de	=LC[S
ff:op tijd	JLeE;
ff:op {x}	O:%Ua
ff:open .	RN<F]
ff:open day	XN^C?
ff:open memorial	aMFGD
ff:open the	7NaKR
ff:open {x}	KK;[O
ff:option agreement	GOENa
ff:or #	:E;l6
ff:or a	RL>9c
ff:or about	BMGFc
ff:or ask	ZNaI=
ff:or at	hGZ@5
ff:or before	CE9YZ
ff:or card	WNI^>
ff:or give	GNaI@
ff:or in	WLbM:
ff:or not	OO[X;
ff:or online	^MWF>
ff:or return	PP?Oa
ff:or the	JD@>d
ff:or two	DLAHa
ff:or you'll	MOeN;
ff:or {x}	XL<=V
ff:or £	<LABc
ff:order a	FMgM:
ff:order by	DL<Cn
ff:other half	aOLHC
ff:other £	HO>Hh
ff:our bank	]NJ]:
ff:our company	CN>Li
ff:our driver	CM=Jf
ff:our engineer	FOIIa
ff:our standard	MOdO<
ff:out .	YBU;H
ff:out and	MOd?<
ff:out at	=K?SZ
ff:out by	8GaAW
ff:out from	INCCe
ff:out in	?FE]K
ff:out of	BDcNF
ff:out on	[J'W[
ff:out to	aNC?Q
ff:outside the	COHIa
ff:outstand $	DMGHa
ff:outstand :	2JMNm
ff:over #	3a][:
ff:over .	7Ha7K
ff:over from	aOFDC
ff:over to	^L7Lc
ff:owe $	?KHMe
ff:owe us	C>FBi
ff:owed #	JM?Kb
ff:owed .	;EEKj
ff:owing .	?LRK[
ff:own .	?MMK_
ff:ownership transferr	KO<Oe
ff:p .	6JYbC
ff:p a	eG[;:
ff:p m	YD.VU
ff:pack to	@N]MQ
ff:page #	GD3=k
ff:paid #	EMEHe
ff:paid $	7IYPP
ff:paid .	aLCEC
ff:paid by	MG;aT
ff:paid in	9HA>o
ff:paid on	"GDD|
ff:paid to	<L:^O
ff:paid up	7K9:r
ff:paid with	;NBTa
ff:paid within	^M:GY
ff:paid you	:NIDf
ff:paid {x}	3H^;a
ff:paid £	KNJCa
ff:par chèque	bKIK=
ff:par mois	;Lj=7
ff:par virement	SI=IV
ff:para el	<M<Ei
ff:park .	?OGLd
ff:part b	HL?Kd
ff:part is	aM@OG
ff:part of	MN>La
ff:part {x}	S=BFQ
ff:pass {x}	JN>Me
ff:passport expir	EJ?[O
ff:passé cette	XH_E7
ff:patient :	AMCAe
ff:pay $	5<=It
ff:pay .	3YIXa
ff:pay :	;M=Tb
ff:pay a	=aTMA
ff:pay at	]G?8M
ff:pay by	^;78a
ff:pay date	FNANd
ff:pay for	>M^BL
ff:pay in	qDCC0
ff:pay it	d@<GG
ff:pay the	KE[?L
ff:pay this	HMKEa
ff:pay when	<LJ^K
ff:pay you	7LEaa
ff:pay £	9GbIF
ff:payable .	AM6Lj
ff:payable by	OLB8d
ff:payable in	bJOG@
ff:payable now	>JNOb
ff:payable to	GH@Ka
ff:payer :	GNDMb
ff:payment #	bAHDD
ff:payment .	B?0Ko
ff:payment :	OI8Ja
ff:payment by	eL<D?
ff:payment due	4KHMn
ff:payment for	GI?Hd
ff:payment is	INaJD
ff:payment of	SHaY>
ff:payment on	iHJG<
ff:payment plan	fNFC<
ff:payment {x}	<KWJW
ff:payment £	Za[H6
ff:penalty $	:HH@j
ff:penalty is	TN?KS
ff:penalty of	cL:@C
ff:penalty £	IOBLa
ff:pensez à	HLfJ6
ff:per month	dLFE=
ff:per week	BOcL>
ff:period {x}	dI<AB
ff:person .	ZL=BN
ff:person discount	DLAMf
ff:phone .	IMS@W
ff:phone by	GONCa
ff:phone or	iLWH3
ff:photo id	WI8b>
ff:pick up	5KA>p
ff:pinch .	aOIKB
ff:place !	DMEIa
ff:place .	>LeEA
ff:place of	@IEEd
ff:place on	eNGF;
ff:plan .	:FCAc
ff:plan before	IMfJ;
ff:plan carri	aN[N;
ff:plan £	>LXLU
ff:plann .	8KEKj
ff:please !	aH>2V
ff:please .	cIN8B
ff:please check	aKAHC
ff:please clear	AK[?[
ff:please come	6M>Bn
ff:please do	9DEhF
ff:please don't	6EE@n
ff:please fill	DM>Fg
ff:please have	YLL_=
ff:please keep	UI:DX
ff:please leave	HN?Ge
ff:please pay	aAZ7C
ff:please send	CMHAc
ff:please sign	7LQ7h
ff:please take	?J_FG
ff:please tear	>ONNb
ff:please tell	?G=WY
ff:plus rien	DK?Hc
ff:plus tard	<LSKa
ff:pm .	PL:2j
ff:policy laps	]GII:
ff:policy number	BNHNc
ff:policy period	>M@Lj
ff:pool open	dLFG@
ff:post it	KNDKa
ff:post office	OA9;^
ff:pour un	JFN>U
ff:premium :	?NZLJ
ff:premium is	NKaK9
ff:previou balance	bLFMA
ff:previou read	EMDMf
ff:pric .	:LC7k
ff:price $	>N8Dj
ff:price .	CI_=O
ff:price :	KN5Ml
ff:price is	HN=Mg
ff:primary account	?K8Lj
ff:principal and	^IPJ?
ff:prior to	aIXM@
ff:proof of	=Kc<I
ff:provid .	]NW?C
ff:public .	]J[C:
ff:put in	WP^^8
ff:put it	@LQAY
ff:put the	?JT[D
ff:put your	?NJZQ
ff:que hacer	>MEGe
ff:question ?	;a;7]
ff:quiet word	cNDD@
ff:r #	MW87_
ff:r .	AI>Bj
ff:rabi #	@K5dA
ff:rail £	IMBLc
ff:rate #	3DR@a
ff:rate appli	?MaIC
ff:reach us	;Ea>M
ff:reach you	AKEIa
ff:read #	EMDMe
ff:read by	bMIKB
ff:ready .	>Ma?U
ff:real tree	GMFBg
ff:receiv .	IK;^L
ff:receiv after	dMKD=
ff:receiv from	BN<Lk
ff:receiv with	>NKIb
ff:receiv within	LLaG=
ff:receiv {x}	1E3_V
ff:record show	aMFLD
ff:ref :	IMDMa
ff:refund .	<JcMA
ff:refund :	GN<Mf
ff:releas .	GOCIa
ff:rely on	DMH?f
ff:remain balance	9MHLc
ff:remain in	AMHIb
ff:remain £	ZNG^=
ff:reminder dated	@OONa
ff:rendez vous	?JXaB
ff:renew at	?NjF7
ff:renew automatically	JKaEE
ff:renew before	LN_M@
ff:renew by	=IS<S
ff:renew is	KMkE6
ff:renew principal	4KSLZ
ff:renewal is	JNgN9
ff:rent $	?NQIU
ff:rent is	3OJNb
ff:rent of	aOWD>
ff:rent stay	JO?Ib
ff:rent to	>OOL]
ff:rent £	7BaKJ
ff:reply to	FN9Hi
ff:request .	FO?Lb
ff:request for	@KFBd
ff:request to	<]TJH
ff:requir .	1C>Fr
ff:reserv .	>L@Ch
ff:reste dû	7FKMh
ff:result :	HMAIc
ff:return it	BN8Kk
ff:return the	@J9:n
ff:return to	@Ia_8
ff:review {x}	bIBHB
ff:rien à	=KBHf
ff:right reserv	DMKJb
ff:right thing	HO=Ne
ff:right to	cFG@E
ff:ring road	CN>Ld
ff:ring to	;J@_O
ff:ring us	cIWK9
ff:roll over	=LoH0
ff:room #	HL>Jg
ff:room .	QL_I?
ff:rota for	FO>]N
ff:rs #	:X68j
ff:rs .	L?_TA
ff:run out	?KbDH
ff:runs from	[J:IU
ff:runs out	YMT<L
ff:runs until	@NDJc
ff:runs {x}	@KCGc
ff:s #	GJAHf
ff:s $	2CRST
ff:s .	<H=Nd
ff:s :	IMAKa
ff:salary #	BMELc
ff:saldo :	6J@Co
ff:salutation distingué	TMK<T
ff:same .	:HBJk
ff:same account	=NDFh
ff:same day	aMUY6
ff:same term	JN;Me
ff:same week	ZOZE@
ff:sat {x}	<GDXT
ff:saturday {x}	9K?Bk
ff:save #	YN9CT
ff:saving account	AMBLf
ff:say so	ALM?_
ff:schedul for	;LDKi
ff:school {x}	HNHKa
ff:search :	FLFDd
ff:seat #	3B9TU
ff:second payment	jJMI7
ff:see it	@IYIQ
ff:see the	[JS7M
ff:see you	<DIT_
ff:sehr geehrte	@B=Ae
ff:sehr geehrter	@A<Be
ff:sein .	]JUG?
ff:selbst .	TL8]G
ff:sell you	BM@Kf
ff:send a	4LNcH
ff:send back	LO<Gg
ff:send money	8KD^W
ff:send the	N>G:b
ff:sent to	HaBBL
ff:sepa mandat	VH:DP
ff:sera reconduit	<IKEZ
ff:server :	ENGId
ff:service due	EI;Ii
ff:service {x}	@JGAe
ff:session #	EMKDc
ff:settl .	XO=FV
ff:settl by	]N@KF
ff:settl {x}	>MMNc
ff:sex :	KMDHa
ff:sgd #	FK@Jf
ff:shall be	ZH;BQ
ff:shall we	3MhFO
ff:share #	BN@Kf
ff:share of	dOMO<
ff:she is	EN]a8
ff:shed and	HMbJ@
ff:shop .	JIbGA
ff:short sleev	DOBbB
ff:should be	5KI:n
ff:should take	?NVAU
ff:should we	CNYa;
ff:should write	LOFKa
ff:shout .	:MFWY
ff:show the	EODNc
ff:show this	9HCGi
ff:show up	;E@Ef
ff:show week	CNDJe
ff:si vous	TLeI7
ff:sich bitte	XH8KV
ff:sie #	7Hb?H
ff:sie bitte	<J]JR
ff:sie den	_GQ>E
ff:sie es	]IXG<
ff:sie exmatrikuliert	ZG>JJ
ff:sie nicht	;KeGB
ff:sie pünktlich	aKEL@
ff:sie uns	AM<Kf
ff:sign .	1JWSY
ff:sign :	aC?SB
ff:sign before	GNDd@
ff:sign by	9J;^Z
ff:sign up	:JJ?a
ff:signature .	BN7^T
ff:since {x}	BHU?Q
ff:sind noch	LODNa
ff:singapore #	DMJJc
ff:single person	DLAMf
ff:six .	GOAMb
ff:six month	<KpE5
ff:slip below	LOaLA
ff:slot .	YM=?Y
ff:slot on	LOBLa
ff:smt .	JN<Nf
ff:so forget	EOBIb
ff:so no	?K<9l
ff:so please	gHT]1
ff:so that	=IXaL
ff:so the	LOBNa
ff:so there's	=CWBa
ff:so this	;LALh
ff:so we	>K^CK
ff:so you	9Ga?K
ff:so you're	CNKKa
ff:so your	XJ=BX
ff:soit #	IN?Jc
ff:some hour	HN^?G
ff:somebody over	MNJaA
ff:someone else	EMT?S
ff:soon .	6Gi6R
ff:sorry !	;LSAa
ff:sorry for	9^?DR
ff:sorry to	;MeJG
ff:sort it	]I@@H
ff:spend it	:KCFg
ff:spring term	UK>KS
ff:spätesten am	<EPF[
ff:st patrick's	INDIa
ff:stand .	=OHBg
ff:start :	GOCMd
ff:start on	_L0=a
ff:start £	MO;Lg
ff:statt #	ILEKa
ff:statu :	4KC6n
ff:stay as	DN:aU
ff:stay at	EMBFd
ff:stay on	8IgW?
ff:stay the	AHFLe
ff:stay where	IM5Nl
ff:stay with	YOc@?
ff:steuer #	BL4Hq
ff:still to	CMEKd
ff:still unpaid	YJ@JR
ff:stop on	3H1@w
ff:store .	7]>@c
ff:straight away	8JYYT
ff:street .	EJ?Cd
ff:sufficient balance	ZfCM1
ff:sum assur	]La=9
ff:sum of	LO;Of
ff:summer term	PK@DX
ff:sur le	aDCEI
ff:sur votre	EG=Fb
ff:surcharge £	EKHJd
ff:sure there's	:_HMH
ff:swap it	@?FIf
ff:switch off	>MeEH
ff:switch to	W^NM:
ff:system .	?NLbQ
ff:t #	FL<Kk
ff:t .	AME;e
ff:table .	HN<Bg
ff:table of	FMGaB
ff:take #	VNcH9
ff:take any	KN3Lm
ff:take away	AKbMD
ff:take five	UMaa5
ff:take place	eNGF;
ff:take the	KKa>M
ff:take your	YGO_>
ff:take £	KO<Kf
ff:taken from	PN>K^
ff:talk to	JNdD<
ff:tan wei	EMBHa
ff:tard le	<LSKa
ff:tariff which	MOdJ<
ff:tast is	dNFE>
ff:tax #	SH5IZ
ff:tax .	aN;>G
ff:tax deduct	AMEMe
ff:tax year	FMKLa
ff:te betalen	FLAGb
ff:te doen	@K:Jk
ff:tea .	gHF2B
ff:tear up	5OLMk
ff:tell the	:M[LS
ff:tell us	#aVDV
ff:ten instalment	<M[LN
ff:ten work	=M<YT
ff:term #	,H-B}
ff:term :	aMIMB
ff:term due	aKLGB
ff:term so	BOHFb
ff:than {x}	PIV>M
ff:thank from	@NJMa
ff:thank you	N=1[W
ff:that .	?Gj9@
ff:that and	HOaF?
ff:that come	VG_H=
ff:that date	dKPa0
ff:that day	aCb<,
ff:that is	BNCIh
ff:that it	]LaR/
ff:that night	SN_B?
ff:that the	<J<@o
ff:that there	KOaOC
ff:that was	;M=Io
ff:that we	KJ7Eh
ff:that you	;KCYZ
ff:that you'd	?NaAH
ff:that your	@IObC
ff:that £	]M@NO
ff:that's all	6DK[^
ff:that's £	>NG=h
ff:the #	OG_4I
ff:the $	@K;Dn
ff:the above	<JVGU
ff:the account	Uh6B<
ff:the addres	?OOLX
ff:the agreement	Q_JK@
ff:the annual	eNKL<
ff:the back	ZMX<G
ff:the balance	[La>=
ff:the bank	UC39b
ff:the best	5H7@o
ff:the bill	aIHEF
ff:the bin	?N=Ki
ff:the board	RL@Aa
ff:the boiler	@NGd@
ff:the book	cI/b8
ff:the bowl	DOJKa
ff:the branch	>HUAU
ff:the car	?OdJM
ff:the card	:bFSR
ff:the case	ILEIa
ff:the charge	iNFH8
ff:the claim	@NH>i
ff:the coach	BNHaB
ff:the committee	JD?k<
ff:the company	CMEBj
ff:the cost	@<GHj
ff:the council	6LX@^
ff:the counter	PK:YU
ff:the country	MJX?M
ff:the date	:J]DS
ff:the day	MGd4F
ff:the deposit	gNCB?
ff:the desk	JEa2K
ff:the director	AGFKa
ff:the door	6K7aP
ff:the draft	hLE<>
ff:the driver	=L?^N
ff:the enclos	8IP2f
ff:the end	5IN>a
ff:the envelope	:HCEe
ff:the even	FNGCd
ff:the family	=MQKa
ff:the fee	[H1TJ
ff:the first	X@S&Q
ff:the flower	ENC@f
ff:the form	7MVEa
ff:the free	BL?Fd
ff:the friday	aM?JC
ff:the fridge	:K>:j
ff:the full	HHH=a
ff:the green	aLCH?
ff:the hall	?MFZL
ff:the hospice	]M<V@
ff:the hospital	MOKaC
ff:the house	YJR?K
ff:the hut	?OMNc
ff:the keys	@M]=J
ff:the lads	aMFEC
ff:the landlord	;LK;b
ff:the last	iFJ5=
ff:the latest	9M=W[
ff:the league	[LYG@
ff:the lease	:Kj@9
ff:the lift	@MICa
ff:the link	2NLOo
ff:the list	:L<]c
ff:the lock	=N_JR
ff:the money	@ARYO
ff:the monthly	HGfM=
ff:the mud	WK]E@
ff:the name	aGG@S
ff:the new	'EYIa
ff:the night	cGD;C
ff:the number	AEZ?X
ff:the office	;FM:h
ff:the old	]KH>R
ff:the one	dJ2:H
ff:the original	FOHKb
ff:the other	FK_@H
ff:the pack	>LVKW
ff:the payment	ALCHf
ff:the period	AOJMc
ff:the permit	EM;ZZ
ff:the plan	?JCGc
ff:the policy	bM9FM
ff:the porch	@NPJX
ff:the price	=J7Al
ff:the program	<KeIA
ff:the public	=Ja>E
ff:the record	BN<Y[
ff:the remain	ZMB^@
ff:the reminder	@OMMa
ff:the rest	eEZA9
ff:the result	7NBfH
ff:the right	]E3@a
ff:the road	JMdL=
ff:the roof	FM<T[
ff:the scheme	HM<Ie
ff:the school	bOHV=
ff:the second	HI=Bc
ff:the secretary	CN][@
ff:the slip	QMb?A
ff:the start	MO;Lg
ff:the sum	KOANa
ff:the summer	HLgC>
ff:the tax	fL;;@
ff:the tenant	>KP>Y
ff:the term	@M>If
ff:the test	bJ[A8
ff:the treasurer	INAMa
ff:the unit	?KYIR
ff:the van	<NHNe
ff:the wait	^J[2?
ff:the wash	BLEDe
ff:the week	CJZ9W
ff:the work	JN?Ib
ff:the yard	fMIJ7
ff:the year	KJT;X
ff:the {x}	fD@8E
ff:them .	-Ja:Z
ff:then .	TBk67
ff:then if	_GUK;
ff:then on	SGP<S
ff:then or	aNPK;
ff:then to	KNcO=
ff:then you	A[eL8
ff:there is	1GL?d
ff:there'll be	=L?Cm
ff:there's a	<Lc>G
ff:there's no	0CT^M
ff:there's noth	59AWh
ff:they are	ZL@>a
ff:they can't	DOJFa
ff:thing .	4J4@t
ff:this book	CL>:k
ff:this booklet	=H?aG
ff:this card	WKR?N
ff:this certificate	DJ6Fk
ff:this date	EOaKF
ff:this flyer	=KEMc
ff:this is	9;8Tj
ff:this letter	ZG4UU
ff:this month	iG3;9
ff:this one	WCR;M
ff:this sum	aNEOD
ff:this summon	EO?Fd
ff:this time	BJB:i
ff:this up	=EANk
ff:this week	IM9Fh
ff:this year	>GXZI
ff:those days	HNHJa
ff:those who	_J?9K
ff:three year	@J7@k
ff:through :	<IQAW
ff:through the	<HC^R
ff:through {x}	PW3OP
ff:thu {x}	CH7j;
ff:thur {x}	ANH@e
ff:thursday {x}	XM;9Z
ff:ticket bought	NOO]>
ff:tiene que	?NIJb
ff:till #	BO:Kl
ff:till .	ENAIa
ff:till {x}	XIH>R
ff:time #	@LY@P
ff:time .	G<G8g
ff:time :	AK?@p
ff:time before	HO@Mb
ff:time of	FNDKd
ff:time on	FbHJ@
ff:time to	>L[KT
ff:to #	<Di&L
ff:to :	8K=Gp
ff:to a	cGK:G
ff:to account	5aJLS
ff:to add	^I;DL
ff:to akela	XMH@Q
ff:to and	IN@Df
ff:to another	@_KMF
ff:to any	aGeC/
ff:to avoid	bZEG:
ff:to be	;@NZV
ff:to book	=E7fB
ff:to change	?[GFR
ff:to claim	BMDGe
ff:to collect	DMLOa
ff:to come	?L_DP
ff:to contact	GBLNa
ff:to continue	DLoK2
ff:to date	?M=Lk
ff:to do	"Y<8l
ff:to drive	JMiH9
ff:to eat	JNG@c
ff:to extend	FMaKA
ff:to find	:MPTW
ff:to go	,ZW3]
ff:to her	AN?Ee
ff:to hold	bKYK<
ff:to keep	;F~<%
ff:to late	cLMN>
ff:to look	8_e<D
ff:to make	:MYIR
ff:to month	=JTAS
ff:to mr	QJ5;d
ff:to our	FOaNC
ff:to pay	O[,C[
ff:to previou	@LKG^
ff:to put	HOdL=
ff:to reach	?LE]K
ff:to renew	BLpH0
ff:to repay	>LCLd
ff:to see	8E]@V
ff:to send	GO?Lc
ff:to sign	@IZ:R
ff:to stay	AMqE0
ff:to stop	EMaKC
ff:to the	c:4LT
ff:to this	DL7Fm
ff:to those	ZKF@K
ff:to us	FF^<N
ff:to whom	CK?Id
ff:to work	CIaEM
ff:to you	=AL7f
ff:to your	HB.-x
ff:to {x}	S52:h
ff:to £	aIF:M
ff:together with	>a3Ha
ff:toll $	?MJ@f
ff:top up	aFMI?
ff:tot en	UI;CX
ff:total #	:I:Ik
ff:total $	PC;A]
ff:total a	@LDHf
ff:total amount	kMGK8
ff:total charg	AK=Ih
ff:total due	JMDIa
ff:total rs	MO?Nc
ff:total £	KME?g
ff:totale #	GMELa
ff:train on	NJC;X
ff:transaction :	DMGIc
ff:transaction history	>MKLd
ff:transfer the	;H>Lg
ff:transferable .	JKdI?
ff:transferr from	KO<Oe
ff:tree will	INJEa
ff:try your	=J;Mj
ff:trésor public	kE@G6
ff:tun .	EM:Li
ff:turn away	[NE?P
ff:turn up	:M>]U
ff:two days	cD:8O
ff:two more	@LcGC
ff:u hebt	HM>Id
ff:u het	dI@BA
ff:u hoeft	?I4Bp
ff:uhr .	O>6]J
ff:un an	;HP?X
ff:un recargo	PaEHA
ff:under the	_IEZ=
ff:underwritten by	NNhN9
ff:unit #	aK>;Q
ff:unit option	GOENa
ff:unles you	<JiE>
ff:until :	CK8Hp
ff:until then	>G:Fj
ff:until {x}	RBL"c
ff:up !	@A^<I
ff:up .	/CNKh
ff:up and	;N]IS
ff:up at	HM6Ya
ff:up before	aN;KL
ff:up by	[@N>M
ff:up for	?MI[O
ff:up from	@MGG_
ff:up front	BMJJa
ff:up on	DND@g
ff:up the	LMAFc
ff:up to	Q>ZMG
ff:up until	9M>@m
ff:up {x}	eNNJ<
ff:update your	dKYB4
ff:us .	;;]NP
ff:us :	NOAOa
ff:us a	jI@X<
ff:us at	IXY@S
ff:us before	WN]L=
ff:us by	;aMCT
ff:us for	FM[a<
ff:us how	=LLMd
ff:us if	@ISJ[
ff:us know	7JZ<^
ff:us on	VG^?B
ff:us that	JOANb
ff:us to	RZU7F
ff:us £	G>BAi
ff:use ring	GNEMa
ff:use the	fF:a?
ff:used #	=HCKl
ff:usual .	;JIHi
ff:valid from	NOANa
ff:valid to	FK9Ji
ff:value rs	?M[MI
ff:van €	;K:El
ff:verbrauch #	8L?Ej
ff:verlängert sich	DK]@I
ff:vers le	NbGL8
ff:very good	@M_CO
ff:veuillez agréer	TMK<T
ff:visa #	bHHL@
ff:visit .	DM@cD
ff:voice .	?OEOc
ff:vom {x}	:X6Dd
ff:von #	?GREY
ff:vorauszahlungen #	BK;Im
ff:votre compte	8I=@l
ff:vous n'avez	DG8Gj
ff:vous ne	@HhA;
ff:vous sera	QI8?c
ff:vóór {x}	=K6?l
ff:wage on	DMBKa
ff:wait .	6H3Kn
ff:wait list	aJ_2=
ff:want a	AC@=f
ff:want it	cFTD;
ff:want to	6ai>4
ff:ward #	@K@]K
ff:warm up	aIDa6
ff:was a	AI<Gg
ff:was due	ANEKh
ff:was to	DNFKa
ff:was £	aJDa6
ff:water $	FMGKd
ff:water £	EJ?Fj
ff:way .	DMHAb
ff:we are	Wa_=8
ff:we ask	@NC]N
ff:we can	UE&4f
ff:we can't	PFfM6
ff:we certify	EN@Kc
ff:we do	?LfD=
ff:we don't	HGmI6
ff:we haven't	VM;B^
ff:we hold	5JPGe
ff:we hope	6Ld=Y
ff:we look	AI>Ae
ff:we may	aNZ;C
ff:we must	:LRIa
ff:we need	8IZXE
ff:we never	BOaLC
ff:we will	VH39p
ff:we wish	CN4aa
ff:we won't	RE9>g
ff:we would	:MFIb
ff:we'd hate	QObH=
ff:we'd like	KO@Oa
ff:we'd love	9ONMh
ff:we'll charge	A]=I_
ff:we'll pay	@MCXW
ff:we'll post	INGMa
ff:we'll put	KMY=M
ff:we'll renew	NN.Ls
ff:we'll ring	>M?Ci
ff:we'll send	?M9Ii
ff:we'll take	^MUG@
ff:we'll try	>JCKg
ff:we'll write	FN:Kg
ff:we've cancell	OP?Na
ff:we've got	aKAZ;
ff:wear a	UMR9Y
ff:weather allow	VNG:V
ff:website .	dHVA;
ff:website and	<I[EL
ff:wed {x}	BK<Ik
ff:week #	KNEKa
ff:week .	CHV;V
ff:week :	DK>Bf
ff:week before	TKT@N
ff:week from	LOcM>
ff:week is	EK]>L
ff:week of	@LTEZ
ff:week start	DNHHe
ff:weekend .	aLABI
ff:wegwerfen .	@NAHe
ff:well done	3K<aQ
ff:well soon	>HFFg
ff:wenn sie	CLgG8
ff:went out	9M=Wh
ff:werden #	GKGLa
ff:werden sie	WF8CQ
ff:what it	XL_K;
ff:when i	jNHL5
ff:when it	QLD@a
ff:when you	DB7U_
ff:whenever you	<N>Gj
ff:whether you	JOLDa
ff:which you	>NU@X
ff:who has	VL<Ma
ff:whom it	CK?Id
ff:will call	PNAJa
ff:will come	=JX7R
ff:will go	@MYKP
ff:will have	aJ^A:
ff:will not	aGq>,
ff:will only	<LFKd
ff:will renew	LL,Jt
ff:will ring	;MZAR
ff:will show	BLKLb
ff:wilt u	>EbDD
ff:wir .	BL;]L
ff:wir am	@K]UB
ff:wir bitten	?L<Ee
ff:wish to	BL^=J
ff:wish you	^D3aL
ff:with a	VZ[R8
ff:with by	KOE@e
ff:with fine	aNFI@
ff:with kind	XOI@Q
ff:with thank	3IF6n
ff:with the	;CLYY
ff:with this	cH;X8
ff:with us	?ICJa
ff:with you	:I[Ca
ff:with your	GD5/q
ff:withdrawal #	CMMKa
ff:within #	NHG=c
ff:without a	GFaQ@
ff:without any	GO9Mh
ff:without further	kLEG6
ff:without it	<Mk_,
ff:won't ask	?K>Lf
ff:won't charge	GNAKa
ff:won't open	ANcK>
ff:won't renew	LNbLB
ff:won't take	ENCMa
ff:work .	7MCGh
ff:work :	DNAJe
ff:work again	FN<Ng
ff:work days	2TT^L
ff:world book	GL;Be
ff:worth a	EMI;a
ff:would be	MOeN<
ff:would love	]M[F:
ff:would you	BNKOa
ff:writ by	IN]_;
ff:write again	HO?Lc
ff:write and	=LLMd
ff:write to	fENDG
ff:wrong with	LOAIb
ff:x #	9F8Br
ff:x £	=KAIj
ff:year #	<I;@l
ff:year .	?BX,X
ff:year at	GNaJA
ff:year old	LMfM;
ff:year to	GMaLE
ff:year £	TK:?b
ff:you $	?HKNd
ff:you .	:ab@I
ff:you ?	Z_c@,
ff:you and	=M(=}
ff:you are	DZW9O
ff:you as	INW]>
ff:you ask	AM>Kd
ff:you asked	?JEHd
ff:you at	AN:Ml
ff:you book	=DMJh
ff:you by	QGZ=J
ff:you can	A^Sa?
ff:you can't	NEbM@
ff:you do	J=KS[
ff:you don't	1DXTR
ff:you earn	WJ?FR
ff:you for	.C7Xi
ff:you get	9K6Xk
ff:you go	3E=Bq
ff:you had	:L<]N
ff:you have	7C65z
ff:you in	;JQ=d
ff:you know	cKBHE
ff:you let	dMGG>
ff:you like	IE9=g
ff:you may	A:TPR
ff:you must	GFS@V
ff:you need	0<g@N
ff:you needn't	5A5Gw
ff:you now	HOFMa
ff:you on	8GBY^
ff:you owe	9=DDt
ff:you paid	^ILM>
ff:you pay	.VVRM
ff:you ring	aNZ;9
ff:you said	dJ=K>
ff:you send	[OaL:
ff:you should	9IF?d
ff:you sign	0H^=P
ff:you start	:KUI_
ff:you stay	KM?Kb
ff:you still	8ZYFL
ff:you take	9KM7e
ff:you the	RFK^@
ff:you then	CN<Mf
ff:you to	.aU5O
ff:you told	MN?Mb
ff:you used	DM8Gi
ff:you wait	:HUAU
ff:you want	RFI:[
ff:you will	KFR@S
ff:you with	NO?Na
ff:you won't	ZIR?I
ff:you write	DN@La
ff:you £	?JHFa
ff:you'd be	?MPMW
ff:you'd have	;MgZ3
ff:you'd like	>K^EK
ff:you'd rather	3L:aY
ff:you'll be	<HK_I
ff:you'll get	:NUJY
ff:you'll need	FNfX4
ff:you'll see	DMENa
ff:you're all	?N9Ki
ff:you're not	aKE?B
ff:you're on	P?Z9N
ff:you've already	=NGHa
ff:you've done	ENBIb
ff:you've paid	XL8Ca
ff:your #	^NT>E
ff:your .	E]:<Y
ff:your account	A:Q;^
ff:your addres	:MbHL
ff:your average	aI@GG
ff:your badge	ILfJ=
ff:your balance	>G[LM
ff:your bank	+YPAa
ff:your bill	>KCaO
ff:your borrow	?ONMb
ff:your car	;NX[J
ff:your check	bNEBG
ff:your child	GJBHa
ff:your contract	HG;Lk
ff:your deposit	CNX8Y
ff:your direct	AKKLb
ff:your doctor	JMaJ@
ff:your employment	IOFHa
ff:your entitlement	JOdH>
ff:your faithfully	bNGLA
ff:your feet	>L@^I
ff:your final	KN5Nl
ff:your first	?M<_M
ff:your id	GJh@<
ff:your information	<MCHf
ff:your insurer	BCI@b
ff:your lease	EN;Mg
ff:your letter	=NZNR
ff:your licence	WLG^>
ff:your membership	<JX;U
ff:your money	;LXFa
ff:your monthly	TLH@W
ff:your name	8JEdG
ff:your new	Q[:<^
ff:your number	[J7@b
ff:your old	BMoB2
ff:your ordinary	aOFCB
ff:your own	8K[TG
ff:your passport	>MEcC
ff:your payment	;?LAe
ff:your permanent	AOEIf
ff:your plan	=IWCW
ff:your present	]N:FN
ff:your record	ANJLb
ff:your right	>MaJM
ff:your saving	DNBNd
ff:your share	GNBMe
ff:your sincerely	?M?ZN
ff:your ticket	?KAbD
ff:your visa	>NJLd
ff:your voice	?OEOc
ff:yourself .	ZI;^E
ff:zolang de	=J@Bh
ff:zu .	^DO>@
ff:zum {x}	L@4=i
ff:zurück .	?K<Ih
ff:zwei wochen	;JFKf
ff:{x} !	:GhX4
ff:{x} #	gF"7K
ff:{x} $	W37?U
ff:{x} .	PI9Jb
ff:{x} :	/G8>w
ff:{x} ;	NABaJ
ff:{x} ?	=B?Wa
ff:{x} a	AG8;l
ff:{x} after	=M@Cf
ff:{x} all	<GW1Z
ff:{x} an	ENBMd
ff:{x} and	4CDLl
ff:{x} are	7L@Hk
ff:{x} as	=N^CL
ff:{x} at	RC"Jh
ff:{x} auf	BF>Jf
ff:{x} bring	^C>4X
ff:{x} ein	aMEAB
ff:{x} et	;KYKT
ff:{x} for	8LX=S
ff:{x} free	;MBaP
ff:{x} from	=KaAZ
ff:{x} home	@HE]H
ff:{x} if	:ZILX
ff:{x} im	:a=WH
ff:{x} in	MEa:K
ff:{x} is	:KAW^
ff:{x} ist	@JBGe
ff:{x} it	BMDMc
ff:{x} late	=GGDg
ff:{x} mon	FKJ<h
ff:{x} no	<I8Al
ff:{x} now	=NILd
ff:{x} on	8KX[M
ff:{x} or	GG,1s
ff:{x} page	9ONOh
ff:{x} payment	=LLLh
ff:{x} please	KH:;a
ff:{x} r	8[>@T
ff:{x} remain	YN@OR
ff:{x} rent	2BJJo
ff:{x} rest	CMDaB
ff:{x} so	/CSP^
ff:{x} through	KZ>@P
ff:{x} to	a;22U
ff:{x} und	GFAIb
ff:{x} up	JNDNa
ff:{x} was	_IA_<
ff:{x} we	@K?Ig
ff:{x} whether	PJ=;f
ff:{x} which	FOZY@
ff:{x} will	_J=DJ
ff:{x} with	7L>Fk
ff:{x} without	GNCIa
ff:{x} y	FN;Fh
ff:{x} you	AKeK=
ff:{x} you'll	?NWHT
ff:{x} your	@NUEW
ff:{x} {x}	@?M1e
ff:{x} £	ff+O0
ff:{x} à	^N<GM
ff:{x} €	l56;<
ff:£ #	EI>Qb
ff:à #	^J]E:
ff:à défaut	gMFJ:
ff:à faire	=J:Em
ff:à la	,HX>c
ff:à payer	ND@K[
ff:überweisen sie	dCN?>
ff:€ #	V6YDI
ff:€ .	GaO<N
ff:€ bitte	HNDNb
ff:€ jusqu'au	aMJIB
ff:€ par	;Lj=7
ff:₹ #	INCLd
first	8'*({
last	10[5~
n:!	P=T4S
n:#	W@FB_
n:$	eW::A
n:%	KCX@O
n:.	OFM<U
n:;	D-+Nj
n:a	H2KD_
n:aa	AG@Bg
n:aais	EI?@f
n:ab	>a75^
n:abc	<FaDK
n:able	AMiC;
n:ablesung	GJDHa
n:abonará	=KGFd
n:abono	6IHKk
n:about	2@AOe
n:above	FL?Ed
n:abrechnung	:JHHg
n:abrechnungszeitraum	BI8Bl
n:abzug	aJCFB
n:accept	b?7d7
n:acces	:Eh=>
n:accident	:ABAf
n:account	MW<?Z
n:acompt	nELJ2
n:active	:Fa;G
n:activity	=I=Df
n:actual	EKGHe
n:added	-A<?s
n:addres	9F-Jk
n:adeyemi	6fACB
n:admission	>G?:i
n:admit	3@a9M
n:admitt	>D5Bm
n:adult	EJ^<R
n:advance	OC>DV
n:af	BFaEC
n:after	P?a5J
n:again	NK"XZ
n:against	TI_A@
n:agent	MG6TV
n:agm	J@3,f
n:agre	J<L6]
n:agreement	<ER:a
n:ahead	_A4RH
n:aid	;J;VW
n:akela	VMHV@
n:all	^[N%J
n:allow	LCS:P
n:also	eCWG3
n:alter	GIJIa
n:amount	^8=7R
n:ams	ENDGf
n:an	8?QUU
n:angebot	?I7@h
n:angegeben	CDGGa
n:annual	B>.ZX
n:another	HEO6a
n:answer	*I<8s
n:ante	W9IUD
n:any	S;7SV
n:anyone	=JCCe
n:appeal	+@6ZY
n:appear	4M?@r
n:appli	@@ZNP
n:application	1G.Si
n:apply	6J;8q
n:appointment	1AS5f
n:approv	4AL>j
n:apr	ZD=@N
n:aprè	?JfC;
n:are	c9BMJ
n:around	1=E-u
n:arrangement	YN[?B
n:arrear	KDA?a
n:arriv	DB-7s
n:arrival	=E57q
n:arrive	?;HCf
n:as	0GQDg
n:aside	]MT@;
n:ask	<N?aP
n:asked	MF23_
n:asking	;NLHf
n:assembly	?G>?i
n:assess	BNJKd
n:assessment	LE4J^
n:assurance	?Ia@B
n:at	J;:;n
n:attend	HMGCa
n:au	N9KCY
n:auction	5J?@l
n:auf	4BaSC
n:aus	5E]IT
n:ausgeführt	@F@Ed
n:australia	@NPDa
n:auszahlung	+@@=u
n:authoris	HMfJ:
n:authority	[N?PJ
n:auto	IcWH;
n:automatic	8a:II
n:automatically	WD3Ia
n:autopay	6gDH?
n:autumn	MAR@R
n:available	/CP:a
n:avant	L3J^F
n:avez	YE<W5
n:avis	CG@>c
n:avise	<LBe<
n:award	R>D3[
n:away	O2JEW
n:b	F2SHV
n:baby	JA8*j
n:back	E;=[Y
n:balance	OJB6^
n:ballot	;LAZ[
n:banco	dLFJ;
n:bank	Ng"FP
n:bar	8IDDk
n:bath	EMaCE
n:bay	HMDb?
n:beca	BHHIa
n:becom	bK@LT
n:bedrag	a<7/U
n:bedroom	BNCLd
n:been	SD>F]
n:before	A6T^O
n:befristet	<ET4U
n:began	4B.<x
n:begin	4@".~
n:beginn	L70<f
n:beginner	HLC>d
n:beginnt	CG7Ej
n:begleichen	fKEC<
n:begun	<NaFS
n:behandlung	@LAKf
n:behind	.EST[
n:bei	QAM6T
n:beim	VCG?T
n:being	O?[8L
n:bekommen	<MMMd
n:below	H[=SJ
n:benefit	K?W?Q
n:bescheid	;GEDe
n:best	=GJ=a
n:betaal	aFCC?
n:betaald	<ICJf
n:betaaldatum	W9<AO
n:betal	>H>De
n:betalen	eB?=A
n:betalplan	gJKJ9
n:betrag	XT56L
n:between	6I=@y
n:beyond	9LgB>
n:bhd	IIGFa
n:bike	UFF<U
n:bill	CA;<s
n:birth	FKAFr
n:bis	J2a_@
n:biscuit	=JWI[
n:bitte	cB)e&
n:bizdate	GIFHa
n:block	AJ7_P
n:blood	8@7XW
n:board	(?,b_
n:boiler	G<O?Z
n:bond	FGN<]
n:bonu	<EX[F
n:book	==V?a
n:booking	?N?8k
n:booster	<H;bH
n:born	7A3:u
n:both	YI<:]
n:bought	7<.4|
n:bowl	FMMJa
n:box	D6M-d
n:boxe	;F<_Q
n:branch	FG>^Q
n:brandt	ELFMa
n:break	MJ9f>
n:breakfast	^LCY=
n:bremen	BIDGb
n:bridge	CI@Gb
n:bring	TF:3a
n:broadband	;MYI[
n:brought	:IE]Q
n:buchen	TeBF3
n:budget	?KDLa
n:build	;H>Fe
n:built	BK8Dg
n:bulb	>MHGf
n:busines	]DK>I
n:but	]I^7>
n:buy	=K=?g
n:by	[;Eh<
n:c	M@ITO
n:caduca	-?c<J
n:cake	PH;CY
n:calendar	dJ=EB
n:california	DLA@g
n:call	D<D]T
n:came	KE39l
n:camp	6B9i@
n:can	@5-Xa
n:can't	4Id5L
n:canada	JDW6S
n:cancel	9GQc3
n:cancell	2:OU^
n:cancellation	CI<Ag
n:car	@?YGS
n:care	HCY7T
n:cargo	Jb=8D
n:carol	FMIEa
n:carri	.AR/[
n:cash	WA92W
n:cashier	>I><m
n:ceas	>Cl@7
n:cease	8>c@C
n:centrale	>Ka6H
n:centre	;L@XX
n:ceremony	:F9]O
n:certificate	9AUMS
n:cette	QD@@V
n:chang	LAC-b
n:change	1D^PP
n:charg	Gf":U
n:charge	Eb:DS
n:check	XM^"H
n:chequ	X^GJ9
n:cheque	EY?RS
n:child's	?KCDd
n:chk	ELFEe
n:choic	>F:j:
n:choir	=J_FJ
n:choose	@Ia_6
n:christma	E?64i
n:claim	FX9QY
n:clas	C>_KG
n:class	>H<@k
n:clean	?EL>c
n:clear	e:%9R
n:client	aE>?J
n:clinic	0@C[X
n:clock	0I>^_
n:clos	Q6PFS
n:close	G9Uf8
n:cloth	EOKHa
n:club	M@LRQ
n:clubhouse	UK=CU
n:co	:?RZR
n:coach	ND86a
n:code	FCT+V
n:collect	Vf#BC
n:collection	aSF:?
n:college	AKa?C
n:columbu	BDCDa
n:com	WEP<M
n:come	L2D1f
n:coming	AB/8k
n:commenc	/?2=w
n:commence	@I,Ay
n:commencement	8G3Dk
n:commission	DECBa
n:commissioner	?K?aK
n:committee	[GE7O
n:complaint	?IB?g
n:complet	0CX8_
n:complete	<KKT[
n:completion	VD8>V
n:compte	H[<TD
n:compteur	AGACa
n:con	PD;DX
n:concedida	BHHIa
n:concert	BA31o
n:conclud	4Aq;5
n:conferr	?C;:h
n:confidential	=>:;g
n:confirm	JI/hB
n:constaté	>MIJf
n:continu	;KS?X
n:conto	8F?Gk
n:contract	'@Y0Z
n:contrat	FL:Hf
n:contribution	UH77c
n:contrôle	AG<Ce
n:cook	CG?^J
n:copy	5GJL_
n:corner	YH@BR
n:correct	;KCDg
n:correction	/K>hD
n:cost	<E;Za
n:cottage	BN?Kh
n:council	BCW=W
n:count	DG5Sc
n:counter	X;GVG
n:county	HJEAa
n:coupon	8C)?w
n:coupée	KMDHa
n:courier	=LCDf
n:course	6FF:j
n:court	P<JIR
n:cover	@9a2M
n:coverage	1>V9X
n:creat	CACBa
n:credit	44N-l
n:cros	CNJJb
n:cross	>LHHg
n:crouch	GIAFe
n:crown	AI>d?
n:cs	BMEIh
n:cuenta	Sa=>;
n:current	H?aAJ
n:customer	GK7Kj
n:cut	dD15O
n:cycle	;D9Gh
n:d	,=W8V
n:d'ici	fI:[4
n:da	YC39W
n:dagteken	<E9@m
n:daily	@J::k
n:dal	9EWAR
n:dan	9DW^9
n:dance	?CABa
n:dann	?K?_G
n:das	[:B8T
n:dat	^H9RD
n:data	8@=7m
n:date	RAK?_
n:dated	KB8:m
n:datum	;D6>u
n:daughter	FG@E^
n:daughter's	9ILI]
n:day	R=OBR
n:days	^6W<C
n:dd	RF:@_
n:de	M<AG^
n:deadline	Z2,a>
n:deal	2C_BQ
n:debit	Wm"@9
n:december	?MCJe
n:decide	;K?<i
n:decision	0C:Og
n:declaration	?HPaL
n:deduction	u=9@0
n:deed	=FC9h
n:del	H8QRQ
n:delinquent	c>4AF
n:deliver	2?0][
n:deliveri	?MFIa
n:delivery	;=J+l
n:dem	R:P9R
n:dep	EEGLa
n:depart	AM>Bl
n:department	=J?YX
n:departure	DG;=f
n:deposit	M=8M^
n:depot	AM?WY
n:des	J9W,T
n:description	9CJKi
n:detail	%?SeR
n:devolución	7E6]K
n:did	4K8Dn
n:didn't	;L:@k
n:die	M3;Ei
n:died	ELFGa
n:dienstag	_GAS>
n:dies	IAkJ4
n:diesmal	;_DIH
n:digital	GMAFe
n:dinner	@D<XX
n:direct	.X5Ka
n:disappear	5>^ZD
n:discharg	]F37]
n:discharge	^E54W
n:discount	ZEC>T
n:dishwasher	BK=Jd
n:disregard	>OLLa
n:district	1LF8n
n:dit	WC@8T
n:dividend	<JIId
n:dnia	4@a9O
n:do	[3WL<
n:dob	:=/9x
n:document	?E<S^
n:does	bHB@L
n:dollar	HK;?d
n:donation	>C@7k
n:done	I8CS[
n:door	;B%5|
n:dose	):3aZ
n:down	@@KBa
n:dr	NE8<^
n:draft	PC3:^
n:draw	)G17~
n:driv	9I:bQ
n:drive	3B_ML
n:driver	VNGa>
n:drop	I;=aK
n:dropp	BM=Ij
n:dt	]B@:J
n:dtap	CKHJa
n:du	=FMOZ
n:due	^88j:
n:dues	GbBEA
n:dy	INDLa
n:délivré	HM4Kl
n:día	B<T?]
n:e	SQSU>
n:each	WO58R
n:earlier	DKW[>
n:earliest	<J@]O
n:early	3D8?o
n:earn	CM=Cf
n:east	>KGHe
n:easter	6K=Wb
n:eat	RJ<B^
n:edition	BEEFa
n:ee	BFCAg
n:eerste	=LJKf
n:effect	3>^0U
n:effective	HA?>d
n:eft	;IGGh
n:eight	CKDFd
n:ein	OWHa;
n:einddatum	?Bn?-
n:eingegangene	5EIJk
n:einlösbar	;F_<L
n:einspruch	CKAd<
n:el	L6Q,[
n:election	JNFDa
n:electric	VJE?S
n:electricity	2AVST
n:elle	DabG6
n:em	8EXAS
n:email	=M>Ya
n:emisión	?FB?c
n:empiezan	FKABa
n:employer	ENEMb
n:empty	>G-Pg
n:enclos	<MFQX
n:end	76h.I
n:ende	L?^<B
n:ended	(AK7k
n:endet	G4g'B
n:ending	PCa7E
n:ends	"6j4K
n:energy	eB38E
n:engineer	6E:=m
n:enrol	=MBSZ
n:enter	CHR=]
n:entitl	=LUCY
n:entre	BMI<h
n:entro	aAPa*
n:entry	WCS5K
n:envelop	4MBDl
n:envelope	eMGS9
n:er	Y?S=I
n:erfolgt	8KDFh
n:erhalten	7?>=j
n:erlischt	BFiE7
n:es	M=ONO
n:est	XDY6H
n:estimat	7CGT[
n:estimate	;J;@i
n:estudio	BHHIa
n:et	IE3aU
n:eu	HNCKb
n:eur	a>41N
n:euro	U@2;X
n:eve	WMD@P
n:even	TC1D_
n:evening	?NGaD
n:event	AK>bG
n:ever	?K[GN
n:every	GB2a[
n:everyone	>J:>j
n:everyth	>J;Bh
n:ex	DGFFa
n:exam	'A4dT
n:examin	?I7Fj
n:examination	/G0eY
n:example	>Fm@4
n:exchang	>F;Bg
n:exchange	=J?Bm
n:exercis	AK<Bi
n:exhibit	@H=Dh
n:exhibition	EKBDa
n:exigible	eC:G?
n:exp	)-g-E
n:expect	]7?/R
n:expir	-3v*B
n:expiration	2=~5"
n:expire	6/nU3
n:expiry	#7~1/
n:extend	9Kd>G
n:extension	KN>Lc
n:extra	VA:RL
n:extraction	ELEKc
n:eye	>H<fH
n:f	S>I<W
n:faciliti	@LL;c
n:facture	6C:@m
n:factuurdatum	<@@Ae
n:fahrzeug	>HR8[
n:fail	=J?Gi
n:fair	=JIYU
n:faire	UMaC=
n:fait	=F:9i
n:fall	f:>0J
n:famill	aHJLA
n:far	9Ka>Q
n:fare	<KLHa
n:farm	=FH@f
n:faro	IM>Df
n:fast	<J?<i
n:february	fJ?>>
n:fecha	MM:VQ
n:fee	_:+"U
n:fees	r?293
n:fell	EL==b
n:fermée	FDCJa
n:fernfest	>>;g9
n:fest	aGLMC
n:fetch	AEYaD
n:figur	@GIUZ
n:file	NT<OU
n:filed	8I-dX
n:filing	2G9m7
n:fill	SB66[
n:fin	H5U(S
n:final	TNN&O
n:financial	@JOH]
n:findet	BHFBd
n:fine	[@.4O
n:finish	"6n"T
n:fire	?G]7N
n:first	XQ"@Z
n:fiscal	ALAId
n:fit	3JW?Z
n:fitt	D:-0o
n:fitter	TK<HX
n:five	TDJ@S
n:fix	XKb=7
n:fixed	<AX2U
n:flat	-FR/a
n:flight	9I4;v
n:flood	EKEGa
n:fly	4CV]O
n:flying	XG:<V
n:follow	PB02]
n:food	8KBCh
n:for	FL8Sa
n:force	.C_.P
n:form	HA(iA
n:fortnight	TG9RQ
n:forward	:I?[a
n:four	@CL3d
n:fr	>J@dB
n:fram	<CbBB
n:free	>7HBb
n:freiburg	DJBFb
n:fri	Y:(a=
n:friday	O:QYI
n:frist	h@8>=
n:from	;L=6u
n:front	dLEBA
n:fund	Q@W.R
n:funeral	;F>?e
n:fällig	V,Ef6
n:fälligkeit	W?=BT
n:fälligkeiten	aFIJE
n:für	b203R
n:g	9G+As
n:gala	OLD@]
n:game	4IBAk
n:gaps	?NCFd
n:garage	_GU;D
n:garantie	BIf8=
n:garden	8JL6a
n:gate	WIT9K
n:gave	PG<@[
n:geb	EJAGf
n:geboren	@A;@f
n:gebühren	^9FFF
n:geldig	8<X9R
n:generat	@JA>j
n:get	U@VJH
n:gets	a;C:I
n:gett	<EJaM
n:gibt	AL?UZ
n:gift	LB>:_
n:gilt	RAY2K
n:give	cB>/M
n:given	M?>#m
n:glas	EJ^?E
n:go	f2N"M
n:goes	Z<[-E
n:going	LIP@V
n:gold	DM>Cd
n:gone	)BW9_
n:good	@;_&O
n:goodbye	6G]CO
n:got	UF1QV
n:graag	aE8^8
n:grace	nCE;(
n:grant	D==7k
n:green	:K[ZG
n:gros	?H=Jc
n:grove	LOFJa
n:gst	GMJCe
n:guarante	2Au51
n:guarantee	@GXBO
n:guthaben	@JIMa
n:gutschrift	=F??f
n:gym	@WgE8
n:gültig	1=Z,T
n:h	PEL2Z
n:had	C]/B]
n:half	e='OJ
n:hall	+?LTa
n:halv	aDHID
n:hamburg	DL@Bf
n:hand	L>6Sa
n:happen	e]=B4
n:harbour	>DRCY
n:hasta	Q6TOE
n:hat	ENT;X
n:hauptuntersuchung	;Fd5J
n:have	aA_<B
n:he'll	OI@<Z
n:head	@LELc
n:health	7V=fQ
n:hear	L@&bQ
n:heard	HKBLb
n:hedge	8C94o
n:held	bC,2S
n:her	N>,T[
n:here	ZDV,P
n:hereof	XL;H[
n:het	U;>XJ
n:hexavalent	<EE>f
n:him	?C7Xa
n:hire	L?N9U
n:his	Y@,WN
n:history	7BA@m
n:hold	W>NSF
n:holiday	R:D3X
n:home	@?=Ig
n:honour	XHR=F
n:hospice	:JA_G
n:hot	>@X>P
n:hotel	;D:XZ
n:hour	DF?Nd
n:house	SFP:R
n:hrs	:FQ_I
n:hurry	FI?Ia
n:hygienist	CH>[O
n:i	HaK5W
n:i'm	6JCCm
n:i've	_N>EJ
n:ich	_I<@I
n:id	<LXe;
n:ie	>C<>j
n:if	Y=0SM
n:ignore	2I>Fn
n:ihn	]VV9:
n:ihnen	6C:?q
n:ihr	-7d1S
n:ihre	74YTY
n:ihrer	GI>Ff
n:ii	@NBEb
n:il	C1WJR
n:ill	8MFX[
n:im	;HCDg
n:impos	?H?Ah
n:in	B=?Qe
n:inc	CHDDc
n:inception	AF;Bg
n:income	9JB_U
n:increase	:KFLg
n:information	TY8GD
n:inspect	<C8An
n:inspection	3=9a]
n:install	;E9Al
n:instalment	p@*5=
n:insur	2BO7_
n:insurance	-;L7f
n:interest	H;F>_
n:international	IIGFa
n:internet	GK@Af
n:interview	;J5dG
n:into	6>M>l
n:inv	>ICIi
n:invoice	B</4n
n:iss	BG9Fh
n:issu	-B+<~
n:issue	B@N2d
n:ist	[8OKF
n:it'll	R^U>=
n:it's	Y?iJ2
n:its	L:]CJ
n:itself	U@;;W
n:jab	>J=aa
n:jahresbetrag	dGJH<
n:jan	]E:CL
n:january	RDF;W
n:je	.>YaG
n:joan	SH@[H
n:job	IMBGa
n:john	HNHNa
n:join	.D2:x
n:jour	XJ>C[
n:journey	@Ha=L
n:jubilación	BJKLa
n:judg	CLDDe
n:judgment	BMIMc
n:junta	QE?B[
n:jusqu'au	L"VRJ
n:just	MO/X[
n:k	:B^<L
n:kann	EJAc=
n:keep	WA@LV
n:key	^Ib42
n:keys	@JdAG
n:kick	]E@AQ
n:kindly	[ICe-
n:kl	_J>EK
n:knock	^M@GJ
n:know	,Gce/
n:kommt	@DA:e
n:komt	_I9WA
n:konto	a95>G
n:kontoauszug	DIIIc
n:kowalchuk	FH7Hg
n:krijgt	;G;Ce
n:ksh	dE:9E
n:kwh	?J_IK
n:können	?KZZ<
n:kündigung	2Eg;F
n:kč	cD:C@
n:l	?JDDk
n:l'échéance	ZI?IN
n:la	V9F7Y
n:laatste	EMCEa
n:labour	:Di8A
n:lady	UM9DS
n:lake	FM@D_
n:land	QG48c
n:landlord	V?>8W
n:laps	,:n2@
n:lapse	8Bh<=
n:las	DJ@@b
n:last	M;O"_
n:lastschrift	;aEHP
n:late	V9G-T
n:later	S?QXD
n:latest	p@4P5
n:launch	@I7Hk
n:le	G<ND]
n:leaflet	GM=Jd
n:league	7KBDk
n:lease	@2QGY
n:least	cHC9P
n:leav	J4OPQ
n:leave	;IL)r
n:lectur	>KJKc
n:ledger	?LIJd
n:left	2?U.j
n:leistungsdatum	=FBHg
n:les	aKD<I
n:lesson	P<G"a
n:let	@JSe5
n:letter	WA1MR
n:letzte	dE@F=
n:letzter	a;H;<
n:level	EL_?H
n:lhr	CI=n3
n:licence	=Bi5C
n:licens	6I_NF
n:lieu	:G9TY
n:lift	IG<8a
n:like	fG[W*
n:limit	T@;?X
n:limite	l?M@1
n:line	.EIHa
n:link	NHKaH
n:lis	CI=n3
n:list	;>BU^
n:little	AIHEb
n:live	AI6Em
n:llu	_D>CD
n:load	QL>;a
n:loan	R2@XS
n:lock	*<ag.
n:lodg	A@4Qd
n:lodge	YJ7@[
n:longer	LNdN<
n:look	OB0SW
n:loopt	6=[0P
n:loss	;JGDg
n:lost	9D_BQ
n:lot	WH==Y
n:low	CN@Ec
n:lump	?OEOc
n:lunch	?IDEa
n:läuft	8>c;C
n:límite	fBAB=
n:m	57g-C
n:machine	<EIKa
n:made	5?*Qv
n:mahnung	DK@Ic
n:mail	":NNk
n:maintenance	=G>Jh
n:make	a@G%Q
n:man	SID=U
n:management	aE;XB
n:manager	BF@Ca
n:manufacturer's	KL5Lk
n:mar	S>;>V
n:marri	DH>@d
n:mart	AK@=i
n:match	2I::t
n:matur	QBZ;J
n:maturity	?;l3:
n:may	IEaIJ
n:mckinnon	BDCDa
n:me	]>0NN
n:mean	TA<_@
n:med	>FTCR
n:medical	?HEP]
n:meet	O</"j
n:member	EXU4P
n:membership	-<a9L
n:menu	;C47q
n:met	E@TVJ
n:meter	9AEFd
n:mid	JNBHa
n:midnight	SA^1G
n:mile	<IaFD
n:mill	]L]E9
n:mind	SL]S6
n:mine	>MEaE
n:minimum	GFeDI
n:minut	>E?>j
n:minute	@NCUT
n:mir	_LDS=
n:mise	:D==l
n:miss	G@2Ra
n:mit	-ZZa=
n:moet	aH9[;
n:moira	>@L>[
n:mon	O?-m@
n:monday	U>:VT
n:money	q?7#D
n:montenegro	?IJIc
n:month	IaKAL
n:month's	O<EE^
n:monthly	h674C
n:more	1I^KX
n:morn	ZH>=N
n:mortgage	*IXAa
n:mot	4Fl1G
n:motorway	8]QGP
n:move	A?FO[
n:moved	*EA[_
n:mr	N='Lb
n:mrs	2C9Rf
n:mulhearne	;E:Eo
n:mum	@GCDc
n:mumbai	ILIFa
n:music	NOA_@
n:muss	^DR=B
n:must	Q;YFH
n:my	aC.OV
n:möglich	>GWSO
n:müssen	S^GI9
n:n	V@3>W
n:nach	XEH]>
n:nacimiento	FKECd
n:name	85L]S
n:namely	bNKIA
n:natural	KNbI?
n:nd	D_;=U
n:ne	;KADe
n:need	O8PLJ
n:neft	CMLMa
n:net	c=8<D
n:new	.]L*_
n:next	SB^Q:
n:nicht	QYY1E
n:niet	9L_=T
n:nine	>K?Ee
n:nominat	=IIKd
n:non	UJ??S
n:noon	PBRa@
n:normal	aE=EL
n:normally	>L>;g
n:northbound	IMHGa
n:not	L8I@a
n:notary	JIjH8
n:noth	@D+5o
n:notic	AGE?d
n:notice	"?aAo
n:now	a>MGF
n:nr	:F/Gt
n:number	RB)fG
n:nur	0BM1i
n:nurse	@KRKV
n:nächste	1>JaG
n:nämlich	aL^J9
n:née	EJCFb
n:o	EDP=W
n:och	>FTCR
n:oe	DMIKa
n:of	AGABm
n:off	R0c@E
n:offence	5I<Dq
n:offer	.C"U|
n:office	I?G^N
n:officer	<KRaG
n:ohne	_H>DH
n:old	DBC8i
n:on	NJHAb
n:once	2LeVD
n:one	TO:3^
n:one's	4E><n
n:online	P>+dC
n:only	">YNZ
n:op	C@O<a
n:open	7=7Qn
n:openstaande	SIE?V
n:operation	ZMB?Y
n:opt	AK<^M
n:orchard	?LICf
n:order	5YD4e
n:ordinarie	gEKI9
n:ordinary	?K8Jm
n:organ	HMH@a
n:original	;I<>j
n:originally	8KJJf
n:other	ME5TX
n:out	A1h"W
n:outstand	jI=?9
n:outward	BIF:i
n:over	5(a"Y
n:overdraft	FMFLb
n:owe	PE8<^
n:own	<I:YX
n:owner	SF=8_
n:p	<FTf?
n:pack	<HE[S
n:package	RCh@6
n:paga	pH=:1
n:pagamento	@FDHd
n:page	R=BZM
n:pago	S;48X
n:paid	X=J2W
n:paiement	aC>BE
n:paper	;H63q
n:par	YAJ3S
n:para	)ILaf
n:parade	?J<Cd
n:parcel	WL<FW
n:parent	OBO/Z
n:parish	XMF<W
n:park	0CGaS
n:part	d2<6H
n:parti	RFR>Q
n:participation	aHJLA
n:partir	Ja>@R
n:party	>B6.o
n:pass	-<O0d
n:passport	1AAQf
n:password	BDI@]
n:past	[BY;D
n:pate	GJB>c
n:patient	=EQ>a
n:pay	rK*,I
n:payable	l6%-F
n:payer	QEN9S
n:payez	aF<CG
n:paying	[D>=L
n:payment	aT"+T
n:paynow	ZGB@M
n:payroll	9B?Sj
n:pays	YD35T
n:penalty	dF<8C
n:pencill	CNI9g
n:penhallow	DHCGa
n:pension	PQ=9]
n:people	@LHCa
n:per	R9H?X
n:period	ECFAi
n:periode	FL<Ii
n:periodo	.I9D{
n:permission	JNIGa
n:person	ELHJc
n:personal	?FAAc
n:pfizer	@BC>d
n:pharmacy	BDCFd
n:phone	PH59h
n:photo	RH??]
n:piano	XG:>R
n:pick	79/]d
n:plac	'=5aa
n:place	F?R'a
n:plann	?a6B[
n:plate	BHCGa
n:play	3ET9[
n:plaza	=KFDf
n:plazo	;ABaY
n:please	X>UAD
n:plot	AI^:J
n:pls	kKF?6
n:plus	S>QLJ
n:point	6C0^X
n:policy	)=^5V
n:poll	>H?;g
n:pool	<DR=[
n:por	XG:aK
n:port	@FJ:_
n:portal	7F4fL
n:portrait	@IB=e
n:pos	EMFJc
n:position	>KYHT
n:post	V?%C[
n:postmark	a=71P
n:pour	V@4VI
n:pre	BHBcA
n:premis	3Gk=?
n:premium	NDQ:U
n:prend	=C]?I
n:prepar	5D7<u
n:prescription	CDL?Z
n:present	EZk;8
n:prestaçõ	h@KK:
n:previou	/E8C|
n:pric	:F76q
n:price	JR=+c
n:print	B;C=d
n:printemp	AK@[M
n:prior	MN>K_
n:process	<C7Bp
n:prochain	OB;c=
n:produc	ALGMf
n:project	UB=DX
n:promis	gD<;@
n:promotion	AG4Hk
n:property	X=2<Z
n:protect	4Hj8A
n:protection	RHiB4
n:prélevé	7kEJ6
n:prélèvement	_6<DL
n:próxima	;DX=U
n:public	>MFGc
n:publish	@A?Ci
n:pump	NA2VV
n:purchas	/DH@j
n:purchase	0CKFh
n:purchaser	gJ@D<
n:put	_HL5N
n:période	AK:Ld
n:q	@I@=k
n:quarter	O>,:d
n:quarterly	8@[FZ
n:que	aF7W=
n:questionnaire	?K@i8
n:quid	^K?:L
n:quiz	:HDEg
n:quotation	EK=If
n:quote	[A4@^
n:r	G8;2g
n:rabi	4CEaH
n:race	9KBFk
n:railcard	MLkI4
n:rais	4FEHn
n:ramp	INGMa
n:ran	=I/Dq
n:rata	VH@DQ
n:rate	^8U3H
n:rating	aL<IL
n:raty	jBDA7
n:rawcliffe	EKEFc
n:rd	UU47P
n:reach	R9T=V
n:read	%;ETf
n:ready	F//)q
n:real	dGHG=
n:receipt	,D3Mn
n:receiv	863Bw
n:receive	PFY8P
n:recevrez	@KHEc
n:rechnungsbetrag	GFE?a
n:rechnungsdatum	6B@Cm
n:reconfirm	DNb=F
n:record	O?G-a
n:redeem	CBI3c
n:reduc	PNbK<
n:reference	PF?YO
n:refresh	<Hm;1
n:refresher	6FW<X
n:refund	)?<Ax
n:reg	<H@=r
n:register	<3,ab
n:registration	H=S9T
n:rego	>Ij:4
n:rehearsal	:H@Sa
n:reiseversicherung	@EW@O
n:releas	IC8B_
n:relevé	5=;6p
n:remain	ICa:F
n:reminder	9IE?h
n:remit	jC01G
n:ren	=IXEP
n:rendre	MA4h0
n:renew	O/Q4Z
n:renewal	#=X,a
n:rent	ZU9JI
n:rental	VFiB6
n:reopen	=D6?h
n:repaid	^H@FH
n:repair	3GY:V
n:repayment	m858=
n:replac	9GW;e
n:replacement	_H:LI
n:reply	,E.Tb
n:report	K@:?j
n:request	:E6eO
n:requir	Z7h03
n:reserve	<M@=h
n:resident	CJCFc
n:resolv	=NHKf
n:respond	>I@?d
n:rest	SDP4V
n:restart	7JD?n
n:result	@E==h
n:resume	CKDAc
n:retir	BI<Di
n:retirement	CHGLa
n:return	":,mX
n:rev	AC>Ag
n:revenue	QM?=Z
n:review	&9-Yq
n:reçu	3@GEm
n:reçue	<Ka@N
n:right	OG.YX
n:ring	MG4aJ
n:road	:Ba,S
n:roll	@JAaJ
n:rond	VB?AU
n:roof	6IFWW
n:room	R?3VT
n:rota	7H?Na
n:round	YB:LQ
n:row	?KSHT
n:rs	QC76Z
n:run	R8WOG
n:runs	9L[*Q
n:régler	iC8;@
n:s	2?iNE
n:said	HKF>_
n:sail	G@a;D
n:salary	FX6AY
n:saldo	CEEEc
n:sale	-B%:~
n:same	VM:XG
n:sampl	EI?<f
n:sample	IIHAe
n:sans	ZFS^1
n:sat	J8"cI
n:saturday	]:5]D
n:save	?JJKa
n:saver	@J[DK
n:saving	HU5>]
n:saw	DL<Hh
n:say	aB>Z4
n:says	C8X)W
n:scadenza	W8f69
n:scaffold	BM@Kd
n:scan	>D8P^
n:schedul	W]-.G
n:school	K@"?m
n:screen	=Ja]B
n:scrutineer	:M<k4
n:sdn	IIGFa
n:se	#9R-i
n:seal	<CZQH
n:search	?J=@f
n:season	'@JRc
n:seat	8L];S
n:second	j=4&G
n:secretary	AFNc=
n:section	AK[X@
n:security	NK>@a
n:see	I@<2f
n:seed	8CB7i
n:seen	EF9<m
n:seit	8D4>r
n:send	W<J@T
n:senior	:GM?a
n:sent	,A5Mr
n:separately	HNKFa
n:sera	5]53X
n:seront	;LECg
n:serv	8F/6y
n:servic	.>CMg
n:service	*<FHg
n:será	<JRAW
n:session	H:.]O
n:set	Z723Z
n:settl	YC'1a
n:settle	tC247
n:settlement	oD@E3
n:setzen	aGLMC
n:shall	L9_8I
n:shar	:K>aP
n:shed	8LXVX
n:sheet	3IBWi
n:shift	NGP=V
n:ship	_90<L
n:shoe	<BE^T
n:shop	G<T1^
n:should	<=I+q
n:shout	ALCe<
n:show	OE>7a
n:showroom	HO;Lg
n:shut	>;SLX
n:si	[L77S
n:sich	<MGbC
n:side	4I9>n
n:sie	O3GQS
n:sight	JMCGa
n:sign	9;BFm
n:signature	1<QNX
n:signé	?LD]I
n:since	)B"0~
n:sind	YJ8ZH
n:singapore	:JAcD
n:sit	UM:Da
n:site	>IGCb
n:sits	<JB8j
n:six	[@8]?
n:skip	>LEU[
n:slip	LJcK<
n:slot	7H;Ra
n:small	:J@Bh
n:so	f9AN@
n:sofa	FJGLa
n:soin	HJFHa
n:soit	hF8S3
n:sold	2E91v
n:solde	?KFHd
n:solicitor	BG@Bd
n:some	BMB>d
n:someth	:N^QC
n:somit	LHeA>
n:somme	QD@@V
n:son	<LVCY
n:sonntag	@JAAe
n:sorry	ZG?AM
n:sort	ZJ>9U
n:souscrit	EMAIc
n:space	GNgG9
n:spare	<J<9j
n:special	JM=Md
n:specimen	??=?c
n:spend	/AfDM
n:spent	S@o8(
n:sport	<KACf
n:spring	a:>?K
n:spätesten	Q:[BJ
n:staat	3G9;p
n:staff	5I<Qd
n:stairlift	?JUER
n:stamp	cH6=F
n:stand	F;J.a
n:standard	DIEGa
n:start	B;:Kg
n:statement	<A9Dr
n:station	0IG[Z
n:stationnement	<IGIe
n:stay	%@T'a
n:steigt	?HBDd
n:step	KI@_G
n:sticker	?@S>[
n:still	bA%YJ
n:stitch	?LGFd
n:stop	F6u":
n:stor	HNHHa
n:storage	;I<Vg
n:straight	ANHMa
n:street	0A*Uj
n:strike	IM?Id
n:student	,E1?x
n:study	INbG?
n:su	OPO3R
n:submitt	IE9]Q
n:subscription	O]dA0
n:such	UJ=FT
n:sum	iF9@?
n:summary	:E@Hi
n:summer	T9,aP
n:summon	@NEaP
n:sun	5@1_O
n:sunday	a7&TS
n:supper	5C;Og
n:supply	ELBKb
n:support	@EK?^
n:sur	Pa@4C
n:surcharge	eICG;
n:surgery	WI>:W
n:suspend	8HHBd
n:switch	4DaBO
n:t	:CRBU
n:table	LH<7e
n:tablet	AEMaA
n:tag	9DaCQ
n:tagen	XK>DR
n:take	aR5"V
n:taken	LT@EW
n:talk	3GS>c
n:tank	4D7Va
n:tard	V?MPJ
n:tariff	?Da@N
n:tast	9KF@h
n:tax	O<W/P
n:tb	@J[FR
n:te	b=4.Q
n:tea	HH<@_
n:teacher	>K6ZV
n:team	BLac2
n:technician	=G;@j
n:teilbetrag	K;DDW
n:telephone	7@=>k
n:tell	(G^l"
n:ten	3EVDc
n:tenancy	7?D:e
n:tenant	4CaMQ
n:term	5:JDi
n:terme	HKeG;
n:termin	T=78X
n:termina	MAT9Q
n:terminat	0<v33
n:terminate	:CmS5
n:terminer	iCFB7
n:terrace	:I=WT
n:test	%;FJm
n:text	CM>O^
n:th	VE>@R
n:than	T@JVI
n:thank	9KHDl
n:that	MNX[=
n:that's	qBI/,
n:the	O@B[S
n:their	KD.Ah
n:them	;BVZH
n:then	SH66d
n:there	7BV2d
n:they	-<e.K
n:they're	ZJY>D
n:thing	9N[a8
n:third	OJE=Y
n:this	YF.G^
n:those	FE@RZ
n:three	i<K8<
n:through	@7h'N
n:thru	15b4L
n:thu	@F8[V
n:thur	JB32c
n:thursday	[;3SM
n:ticket	-C[LR
n:tiene	4HW@R
n:til	8IaAQ
n:till	R6[>K
n:time	_M6EP
n:timetable	6E4;n
n:tine	JMGIa
n:title	EJCDh
n:to	A<cLQ
n:today	:HQEa
n:toll	BMGKc
n:tomorrow	PG=:]
n:took	>G:9j
n:top	CYN7W
n:tot	<1OIZ
n:total	a=6?P
n:tournoi	6F;?i
n:toward	9Ma^<
n:town	XI>:U
n:trade	CHCGa
n:train	<FY:T
n:transaction	RC:>]
n:transfer	Z9E0T
n:transport	8Z?CW
n:travel	JBZ/Q
n:treasurer	]A66W
n:trial	2@J>d
n:trimestre	N@ADV
n:trip	(>J1h
n:trout	MK7>e
n:truck	9G9Bi
n:trust	@LZGP
n:truste	:LE@m
n:try	a<<<J
n:tue	:D9fF
n:tues	cD6[>
n:tuesday	P<)^N
n:turn	AJE6h
n:two	a=U?D
n:typed	EMFAe
n:u	b9NCC
n:uiterlijk	e2AV6
n:uiterste	U:<AQ
n:um	hIA9B
n:und	:EF?g
n:under	2BL:j
n:unihakka	IIGFa
n:unit	,?dEH
n:university	@IUHS
n:unles	dMHE>
n:unpaid	c;*6K
n:uns	6G^W8
n:unser	HIDAa
n:until	;7kJJ
n:updat	5BWCX
n:update	cM9BH
n:upper	DJDEa
n:upto	a@e75
n:ur	LAV@R
n:us	J;?ZU
n:usage	EL>Fh
n:use	>7b8S
n:used	-Bc5S
n:using	5Kd;Q
n:usted	cFG=G
n:usual	XA?DS
n:ut	?A>@c
n:utbetalinger	5EGDh
n:utbetalningsplan	1IJHm
n:utrecht	BF=@d
n:uw	*4_PK
n:v	-@1Zb
n:va	9EJZM
n:vacat	9Jh9C
n:vaccination	3@IbO
n:valable	6@V5Y
n:vale	>F@WS
n:valentine's	BKDCb
n:valid	19d5N
n:validity	,5i)?
n:validité	=Gg<<
n:valuation	:D6VZ
n:value	-E5aV
n:van	F:JG[
n:vehicle	@Hb;E
n:vence	VDk;.
n:vencimiento	_<a:5
n:verliert	HIaI>
n:verloopt	9A_;I
n:vers	9D=X[
n:versammlung	HOL?d
n:versement	D<>7e
n:versé	>DDEg
n:vertrag	<BaBE
n:vertragsende	:B^=F
n:vigor	<DK<]
n:village	<H=VY
n:virement	?FEJb
n:visa	DML@[
n:visit	E:ALd
n:void	2@m;>
n:vom	;D;?v
n:von	e9YE8
n:voor	U:Jb8
n:vor	VE:?V
n:voraussichtlich	;IEJe
n:vos	M;76[
n:vote	7ME^U
n:votre	DW*F[
n:voucher	@JSIS
n:vous	F8JZO
n:válida	0>a8M
n:vóór	>0Vh3
n:w	K@:ZT
n:wage	R<49Z
n:wait	eJ4TB
n:walk	DN8Cl
n:wallet	VHF@Y
n:want	i?"HF
n:war	WF@EP
n:ward	9G7Ap
n:warehouse	CNHGb
n:warranty	7@h2@
n:was	1D)@~
n:wash	=FX<[
n:watch	=KO>W
n:water	5H7@o
n:way	6A:@q
n:we	TR;MS
n:we'll	QM@SL
n:we're	IDW4X
n:wed	T?/i8
n:wedd	YG6UL
n:wednesday	YA=VJ
n:weds	TG=bB
n:week	J4BPa
n:weekend	BK7Ii
n:well	2_a?J
n:went	6A.Du
n:were	IF99g
n:what	PH=aG
n:when	[R>DL
n:which	U5AaF
n:whitlock	@HEJf
n:who	CD.Sa
n:will	BMR;Z
n:wind	:EY?O
n:window	P@<4a
n:windscreen	CLk@6
n:winter	1E5>v
n:wiped	:G^DL
n:wir	@dF/Q
n:wird	ANI0a
n:withdraw	>F=bE
n:withdrawal	^C>FJ
n:within	XD7/V
n:without	bA5UK
n:won't	8GRAa
n:wordt	X>1=a
n:work	-@TLZ
n:workshop	LK>Hb
n:world	CLD@c
n:worm	CD;ZT
n:would	5C0.w
n:writ	4LbU0
n:write	;M@l7
n:written	M?A8a
n:wrote	@MILa
n:wurde	=G=Gh
n:wurden	@KEBf
n:wypłaty	5EGDj
n:x	GNILa
n:xx	LE;Ga
n:y	LFa4J
n:year	E:P-a
n:year's	=LSAY
n:yearly	:ECBg
n:yes	;K:Ib
n:yet	>NU>S
n:you	R>6Ef
n:you'd	?M=;h
n:you'll	"D^2t
n:you've	TKXV?
n:your	SS@EV
n:yourself	iKD=@
n:yr	0U_;H
n:z	_H5DK
n:zahlbar	_;,0O
n:zahlen	hI?B<
n:zahlung	]E4:R
n:zahlungsziel	g?BC9
n:zaterdag	@HD>e
n:zeitraum	7H4Eu
n:ziehen	Z[BD=
n:zone	3IT?b
n:zu	gI<@=
n:zur	<D9ZZ
n:{x}	Q<b2R
n:£	e;33M
n:ª	VI>BS
n:à	SHaK8
n:échéance	V5N7Q
n:été	<;8@m
n:überweisen	O@?=]
n:überweisung	^B5.P
n:überwiesen	D=INf
n:€	lE%1I
p:!	36=Un
p:#	eDDCV
p:$	vX%,F
p:%	==W+d
p:;	M92N_
p:?	(2LiV
p:a	;>ZPZ
p:aa	@JQC]
p:aan	TG_@>
p:aanslag	DI?YU
p:ab	+;YQX
p:abbiamo	XI3:W
p:abc	<KdF@
p:abernathy	aGa<A
p:abgegeben	BIFEa
p:abgerechnet	eJB2A
p:abiodun	ROdJ9
p:ablauf	BN=Be
p:able	@NJaD
p:abonnement	=KWER
p:about	"=IsM
p:abrechnungsstelle	BNKNa
p:abroad	/Na]R
p:abschlag	NK?Aa
p:academic	^C<>H
p:acc	GaFGC
p:accept	NC;%o
p:acceptance	GO@]H
p:acces	>NF^L
p:accident	AG=Cg
p:accolta	QH=CY
p:account	RK5J^
p:achebe	GI:U]
p:acknowledge	JODFa
p:acorn	aKD@I
p:action	@L<>l
p:activa	JO<Oe
p:active	DKcJA
p:activity	CNKLa
p:add	MC5O]
p:added	Z:>=T
p:addres	FDT0^
p:adebayo	>_9IT
p:adjust	;F8^a
p:adjustment	AKEKb
p:admin	dHHAB
p:administrator	FOJ=f
p:admission	XG0%g
p:admit	>LVHT
p:admitt	DJBCd
p:adopt	FMH?f
p:adopter	Z>AFO
p:adult	GDg9C
p:advance	WG/'Z
p:advice	7F?Io
p:ae	AKU=U
p:aeaf	kMHN4
p:aed	[J@GI
p:affect	<NCWa
p:afraid	]NE>K
p:afterward	:GaZ@
p:afvalstoffenheff	CLFJc
p:again	S>?cB
p:against	BH_7S
p:age	3?2Tf
p:agency	ZE]<?
p:agent	6Hg9M
p:agm	aK5ME
p:ago	GNeH;
p:agreement	9AIaU
p:ahead	'@CnM
p:ahoy	>MR?a
p:aid	=>Zj0
p:air	?MZAP
p:aktenzeichen	BMIJa
p:al	UIX3J
p:alarm	=CRa<
p:all	FL3Ub
p:alle	aD?BJ
p:allotment	WK:]J
p:allow	aBaI8
p:allowance	;LaOG
p:almost	53[B]
p:along	2EW7^
p:already	+Fa/o
p:alter	BLMFa
p:alto	ENH?d
p:am	.?PmL
p:amahle	CNGGa
p:amount	NX8IU
p:amt	V@DBO
p:an	2H]<b
p:and	R<BIa
p:angekommen	>KNZJ
p:angela	@KPLV
p:angepasst	<LJMf
p:angestellt	<N?WU
p:anke	/BKXa
p:anneli	U9aOB
p:annika	7ZDaD
p:anniversary	CJk>6
p:another	N@QDU
p:answer	SL9K]
p:ante	>JDAd
p:antrag	>KHFb
p:anx	HN<Me
p:any	"@:D~
p:anybody	@KFQZ
p:anyone	9KN9b
p:anyth	<NU]F
p:appeal	3KA3q
p:appear	QL8SZ
p:apple	DOLKa
p:appli	QGM.a
p:applianc	XM?@[
p:applicant	3FJXZ
p:application	M@7aT
p:apply	9J=Qe
p:appointment	OBC5c
p:appreciate	aOMH?
p:approv	/P4Mr
p:apr	DK4Gm
p:april	La>BD
p:aprobó	hMEA8
p:archivist	GO@YV
p:area	CKPAb
p:around	8J>cN
p:arrang	FOgH<
p:arrear	q@/5:
p:arreglar	hMEA8
p:arriv	5^CIa
p:arrival	GI>Da
p:arrive	P;a(L
p:arrivée	CMGFd
p:as	NN%Pc
p:ascensor	Za>?<
p:ash	CNMKa
p:asked	a0EOL
p:asks	COX=Z
p:assess	iHJA8
p:assessee	[O>MO
p:assessment	q=(E@
p:assignment	9HcY=
p:assistance	:MRXS
p:association	BN@Ja
p:assur	6GZHP
p:at	H=MfF
p:attend	0H2^]
p:attestation	CI<Ff
p:au	O9ENT
p:auction	DG=6k
p:aucune	;K:Aj
p:auf	RW&JY
p:aunt	UCa6B
p:authority	9W=C]
p:auto	W3Q2Q
p:autodraft	aMFGD
p:autohau	GK=Ld
p:automatic	<r<=2
p:automatically	Oa4EU
p:autopay	>a9FT
p:autumn	7IK>j
p:aux	ELEIe
p:avant	8A)fO
p:ave	VH<>Y
p:average	DMAMc
p:avi	GKBHe
p:avis	F[9AY
p:avoid	3IGcW
p:avon	FA9^R
p:award	"@c;e
p:b	B>]YA
p:baby	9Md[;
p:back	E;3Ni
p:bad	@Ka8W
p:badge	HCh6E
p:baggage	gHEH>
p:bags	3^L>Z
p:baja	AM;Ff
p:bal	cE>CC
p:balanc	VH;GW
p:balance	J;I2d
p:balcony	;J:Aj
p:ballot	=JBRX
p:band	UK>8[
p:bank	D]/M_
p:bankverbindung	@J=^I
p:barclay	:LC>g
p:barn	KGfJ>
p:barnaby	GEMOa
p:based	INDKa
p:basic	BJ;Kj
p:batch	DJ;=i
p:bate	LNGJa
p:battery	a?MMG
p:bay	LJ4;j
p:be	:SIkE
p:bea	^G@FG
p:beach	FNCBf
p:bear	<D=Bf
p:beaten	:Na?N
p:beatrix	HM=h;
p:becom	^LA@L
p:become	<MEAj
p:bedankt	DLHCc
p:bee	<?d6@
p:been	@;k?G
p:before	c8E8N
p:begin	a;>HN
p:beginn	@JaaG
p:begun	9O=Hj
p:behind	fFHS<
p:bei	96MYR
p:beitrag	ac:>+
p:beitragsrechnung	FK@Ec
p:bell	PLD1a
p:belong	aaF?8
p:below	aF3NT
p:beneficiary	>L6Jo
p:benefit	==8Eu
p:bent	;K@YZ
p:berechnen	mG9^,
p:bereit	8K@Di
p:bergsig	ANW6c
p:berlin	ILHKa
p:berth	QI2?l
p:bescheid	DIADc
p:bescheinigung	DL@Gg
p:best	aLIBE
p:beste	>XLVK
p:bestätigen	5EB7p
p:betaald	MIa=J
p:betalen	kC>=:
p:betrag	>9B^[
p:betriebskosten	JNBLb
p:beträgt	fG:9D
p:better	>MV@a
p:between	>X>S[
p:bewoner	?I?;k
p:bezahlt	NB:@_
p:bic	?IGIg
p:bid	i@DC<
p:bien	DF=<h
p:big	BIU0^
p:bij	HD4dH
p:bike	<Kdf0
p:bill	nX"2J
p:bin	=]EHV
p:bins	EM=Cd
p:binti	GKBAa
p:bird	9L>_P
p:birth	5EQ^O
p:birthday	:IQ9d
p:bis	0PLQ]
p:biscuit	DC<aW
p:bit	K]B9L
p:bite	mEEI5
p:bitte	Ga0XM
p:bk	GMaKC
p:bleibt	W@>FX
p:block	RF<MY
p:blood	-BD_X
p:blue	NEi:=
p:board	bZ%IF
p:boat	:KaDS
p:body	<NLMg
p:boerewor	BNIFa
p:boiler	@FgX6
p:bolletta	XL;GR
p:bond	T8@UQ
p:bonjour	)AaaG
p:bonu	3D:Nl
p:book	L;-W]
p:boot	@OILe
p:born	5C:Ta
p:borrow	hL>A;
p:borrower	ZN=KM
p:bosh	@JYHL
p:both	YK<TL
p:bought	G={')
p:bowl	VHUd2
p:boxe	9LVMR
p:boxing	GN@Nb
p:braai	FM=Mg
p:brackley	4JOOl
p:bramble	JLf@7
p:branch	-HS[S
p:brandt	@?Y+W
p:bras	=L@^I
p:breach	CNHDa
p:break	lGa3,
p:breakfast	AL;_T
p:bridge	d;7@E
p:brigade	BKCFf
p:bright	@MI[N
p:bring	=@8aU
p:bristol	=LXKP
p:broken	MC?<a
p:bronwen	;LHGh
p:brother	cE:8J
p:brought	JGX;S
p:budget	Ya<_6
p:build	>JdDC
p:builder	_NXJ;
p:builder's	^KVH;
p:built	KNGBb
p:bundle	?K^a3
p:bureau	GLD:b
p:burial	jHL@3
p:burn	@OH>h
p:bursary	"GS9y
p:burst	@NLJa
p:bus	aC_2:
p:busines	^CaI<
p:but	y<@F3
p:buy	7C#E}
p:buyer	1Y;=e
p:by	V;@MT
p:c	=6PO]
p:ca	=ALV[
p:cabin	ZK?BO
p:cable	KNABa
p:cactu	IN>Cf
p:cad	aLHLB
p:cada	8MHDg
p:cadeau	6GZET
p:caduff	IMEIa
p:cake	;ISFa
p:calendar	2_AKM
p:callum	8K]CP
p:came	T=aCB
p:camera	?NA>h
p:camille	HLGJa
p:camp	aI=GE
p:can	C:SQS
p:canada	>L_@G
p:canal	;KZ[C
p:cancel	7GNaR
p:cancell	*62-~
p:cantine	cLJM<
p:cap	JNHd?
p:capital	aEF:F
p:captain's	RI>AT
p:car	[[;6U
p:card	FBv2?
p:carer	=K_a8
p:carol	NK5T_
p:caroline	EN9Oh
p:carpet	>L?^W
p:carri	;CV]F
p:carrowbeg	?MMYM
p:carry	gJ@O9
p:carte	#:mS<
p:case	*AT1q
p:cash	W=@EY
p:cashier	8I:3~
p:casual	AOKOa
p:category	JLcH>
p:cbc	CNKLa
p:cctv	HOHJa
p:cd	LD?De
p:ce	>G55n
p:cease	@MBUV
p:cellar	8Mc8[
p:center	HM>Ih
p:centre	8HDWZ
p:century	<N^]<
p:ceremony	IMLCb
p:cert	DMd==
p:certifi	cLI?C
p:certificate	"9bLY
p:certify	AMFDg
p:challan	8NLKj
p:chance	VH@DV
p:chang	QX):_
p:change	D?]:Q
p:chapel	<MBGi
p:charg	aE<9Q
p:charge	nU(B=
p:checkout	LNBEc
p:cheese	COEMb
p:cheque	k[(N-
p:chf	]HM=G
p:chief	HLEJa
p:child	d>;Z;
p:child's	QI<XN
p:children	8ILYZ
p:chip	CIeI;
p:choos	5_<GY
p:choose	6K2fQ
p:chose	Z_3BE
p:chosen	H^A<W
p:chowdhury	MOHaC
p:christma	aFC?P
p:church	iG55A
p:chèque	:MIHh
p:chère	GKaGB
p:ciao	6GU7Y
p:circulation	FO=Ig
p:citation	aNF;G
p:city	9H-Bz
p:civic	IM=Ig
p:claim	";4fw
p:claimant	BK:Rb
p:clas	9:fW?
p:class	EL]9O
p:clause	EO^5V
p:clean	=F)Uj
p:cleaner	ANJaM
p:clear	i:@;D
p:clearance	aKN;K
p:clerk	?MAdK
p:client	^GJ@L
p:clinic	3E?TY
p:clos	8;Da^
p:close	cAE,I
p:closure	KNANc
p:club	T4AOV
p:cm	3F?bZ
p:co	FVN6Z
p:coast	KMDMa
p:coat	MJ9<l
p:coche	1Ja9Y
p:code	:?(A~
p:cold	aI8^?
p:cole	@L?Ee
p:collect	FVG<]
p:collection	dC;5B
p:college	?FW6]
p:collision	EM:Lj
p:colour	>GA[S
p:com	aE2@I
p:come	bW/NJ
p:comedor	SD?CX
p:comme	@L;aS
p:commenc	8LaXC
p:commencement	9HFDb
p:comment	@LCZU
p:commission	-<G4v
p:committee	QI>VS
p:common	9_aF=
p:commuter	KNBNa
p:company	<DTH]
p:compensation	0F<Du
p:complaint	:J;Ih
p:complet	+;X6d
p:complete	>C^:I
p:completion	YJ^@>
p:compte	OI;@d
p:comunidad	^M:CK
p:con	HD[4S
p:concern	FOBJf
p:concert	aO@S?
p:concession	aF=AI
p:condition	DI:;l
p:confidential	?IRCX
p:confirm	"5XCk
p:confirmation	;H36x
p:congratulation	6I=Sn
p:connection	aJ=GG
p:consent	HIY>Q
p:conservancy	fJKB@
p:constaté	cNJK?
p:contact	7K]@U
p:continuou	GMCFa
p:contoso	<NKLg
p:contract	L7i,C
p:contrat	8Ca.U
p:contributie	fFFJ;
p:contribution	SfM0B
p:cook	FO>Af
p:cooker	bIaD5
p:coolabah	AJGBe
p:copper	>K]@V
p:copy	>GU6^
p:corn	]K73U
p:corner	Q]=<K
p:corporation	GNANf
p:correction	CLBId
p:cort	DL@Df
p:cost	pP0C>
p:costume	hJE=8
p:costó	;MMMd
p:cotisation	wS27,
p:cottage	SJa=C
p:could	^>2AW
p:couldn't	dIPG:
p:council	baH==
p:count	aL7ZH
p:counter	jD?>?
p:country	:M=Yb
p:county	KD?UV
p:coupon	OD*:r
p:coupée	<K>_I
p:course	Z:AZC
p:court	a>:?S
p:courthouse	COGaA
p:cover	TMm(;
p:coverage	RGo83
p:cr	/DB3r
p:crane	ENB@f
p:credit	JMG"e
p:creditor	MaGH?
p:cros	<H[CR
p:cross	?J@Di
p:crown	^@MGD
p:cs	>I?Cp
p:cuenta	;LFGd
p:cuesta	cNKN=
p:cuota	Z3;=O
p:current	GDO7[
p:currently	?Na[<
p:curti	EK>Jc
p:custom	HI>9d
p:customer	d@;(V
p:cut	RC9,i
p:d	U=c+C
p:d'activité	5E@]_
p:d'un	9LW?a
p:da	NAP<T
p:dagteken	EOHKb
p:damage	GMD:b
p:danach	PIX;P
p:dance	_L?Y=
p:daniel	C_X:G
p:danke	HKBFa
p:dann	fI?7E
p:darnell	LN?Kd
p:das	WT/NU
p:dass	JF1>g
p:dat	9H8;n
p:data	)@]8d
p:date	oGO;<
p:dated	JD=:f
p:datum	7>+3s
p:daughter	<LR5[
p:day	T5%Z_
p:days	P8dK=
p:dc	oMGB2
p:de	=IBVZ
p:deadline	<M@Gg
p:deal	?EIW[
p:dear	-EJXa
p:debit	"~HG8
p:debt	kE2T6
p:dec	EJA>b
p:december	LaH0U
p:declin	aJH9O
p:deduct	AZ=@a
p:deduction	XJ?[D
p:deine	AKO:]
p:del	m.EY0
p:delay	>J?Bi
p:delight	9K@Kg
p:delinquent	AKGCg
p:deliver	@DCDc
p:delivery	IG97f
p:delorme	;K8Ik
p:dem	V6T[4
p:demand	rG:@4
p:demande	AI3<n
p:dental	PEI:Z
p:denver	IND@c
p:dep	EMDAh
p:department	:K/Hy
p:departure	eF<<B
p:deposit	e58CM
p:depositor	CMALa
p:depot	RK=Ia
p:der	CFBLb
p:dermot	?NFdA
p:derrama	Ua<8E
p:des	H=6dM
p:description	FKKLb
p:deshalb	TB9^E
p:deshkar	YK<<V
p:designation	BNALe
p:desk	O>GZN
p:desmond	ILaa?
p:destination	MOdM=
p:detail	9FL]T
p:development	]KA@K
p:deze	FMC9g
p:dezember	YYBK?
p:dhr	EL@Ie
p:di	]>VW5
p:diallo	GOFKa
p:diaz	<aKLC
p:did	VFX8J
p:didn't	aIPJ:
p:diese	<J:^S
p:diesel	HMZ9Y
p:different	;MEj6
p:digital	aLK=U
p:dinner	2F_:_
p:dir	PB9^H
p:direct	0rDQF
p:directly	=MHCf
p:director	.I;al
p:disc	>MgIE
p:discharge	XJ?B]
p:disclosure	DLEKd
p:discount	:G[EU
p:disdetta	9H4>k
p:distribution	=LGNd
p:district	CE:X[
p:dit	ZF:SB
p:divid	HMC8a
p:dividend	&A9Vw
p:dlamini	>OEKh
p:do	60)i^
p:dob	:@b5L
p:doc	BKBJc
p:dock	>O=bF
p:doctor	IH3YY
p:doe	IJBBa
p:does	5JQE]
p:doesn't	g=2R:
p:dog	FA_8O
p:doing	7NSaD
p:dollar	?AU7[
p:domain	3Aa8E
p:don't	e9V5A
p:door	4B:Iq
p:dose	,;4No
p:dossier	[K9YA
p:dot	WF?>R
p:double	QN=ZQ
p:dove	=O_GG
p:down	aBH*T
p:dozen	IM9Le
p:dr	@825s
p:draft	f=1YE
p:drain	RI<:X
p:drainage	]@?<J
p:dram	COJIa
p:draw	BD84q
p:drawn	ME9XR
p:dres	OH;Jb
p:driv	VIS@K
p:drive	1FChH
p:drop	]I;?Q
p:dropp	FK7Ya
p:drove	UO?JR
p:drum	JM@Nc
p:dry	MJN;Z
p:du	RG;;c
p:due	bH.DL
p:dues	X@4TJ
p:during	Q]P;I
p:duty	rE:37
p:dwayne	=GaED
p:décembre	ZJ=BO
p:día	3I<Re
p:días	[IWB@
p:dû	aD@GL
p:e	G4Q"c
p:earn	1FUYP
p:earning	:HALi
p:east	KJ7If
p:easter	6KBLg
p:easy	EH4[U
p:eat	=NY<^
p:ee	BLFKb
p:eee	ALDGe
p:een	IG>=f
p:eens	DJ?aA
p:eerste	?G>?f
p:effect	6HI=k
p:effective	;>m+@
p:eggs	BME<e
p:ein	UO>.Y
p:eine	D9PDa
p:eingegangen	EM;Df
p:eingestellt	8L_DP
p:einkommensteuer	FKDKc
p:either	BK;8l
p:el	_2A:O
p:election	?M<f@
p:electoral	IM?Hc
p:electric	*JQCl
p:electricity	^L@AM
p:electronic	FNDKb
p:eleven	=JcUH
p:eligible	5JHFl
p:elm	?J@Cg
p:else	0KXBW
p:emi	FMCDb
p:emil	aDY3@
p:employ	MK4T_
p:employee	/G#B~
p:employer	,AIcV
p:employment	*DDUg
p:empti	TI:DY
p:empty	WN@AW
p:en	T29JX
p:enclos	Y<"VZ
p:encore	XI?CQ
p:end	IRi<8
p:ende	=HX[:
p:ended	=K;Sd
p:endet	3B9Il
p:ending	8aaOA
p:endorsement	KOeL:
p:ends	W3aC@
p:endur	CICEe
p:energy	)ZX:^
p:enfant	FN?Lf
p:engineer	ZG5UQ
p:enjoy	<b2J^
p:enough	:M>Gi
p:enroll	aLDFF
p:enrolment	TK?>[
p:entitlement	ULZ9F
p:entro	UG77]
p:entry	VDK2T
p:envelope	RH^U@
p:equipment	ENc]8
p:er	R@:MV
p:erhalten	>HG<f
p:erreur	cK;9E
p:error	<K>@i
p:erstattung	9KEFg
p:es	K92Ii
p:essay	4KAgB
p:essensgeld	aX@I:
p:essential	bOHN?
p:est	J>D3_
p:estimada	/EX=Z
p:estimado	.HYA^
p:estimat	iI8=?
p:estimate	VF0:b
p:está	WI:?O
p:están	;MMMd
p:et	;/TRV
p:etwa	BIFEa
p:eur	jI"?I
p:euro	]P")Z
p:europe	BIaEB
p:even	NG>aI
p:evening	_G>DJ
p:event	3JECd
p:every	2BD>r
p:everybody	:NBaO
p:everyone	3K[K[
p:everyth	[K@RI
p:examin	UMVX7
p:examination	pH41<
p:example	,9g2J
p:exception	ANKBd
p:exces	AHB=g
p:exchange	_K:IG
p:excit	fMEJ;
p:executive	GKDKa
p:exemption	:M_LF
p:exigible	QH;:a
p:exp	?HX<Q
p:expect	AL?u)
p:expens	6_;A^
p:expir	P9c&F
p:expiration	CFcBA
p:expire	:L_Y?
p:expiry	&3p)<
p:extend	'@s,D
p:extension	dIB@B
p:extra	aAK:N
p:eye	EMJ<i
p:eyes	6G>T^
p:f	8?L3k
p:face	=MnL3
p:factory	@Mb>A
p:facture	_J=DL
p:fahrzeug	BBW>P
p:fail	]MWR<
p:fairbairn	HO=Ne
p:fall	T=9BW
p:fallen	?Y:FX
p:famili	aF0UL
p:familie	O@a9G
p:family	R8[e3
p:fancy	7L<S_
p:far	fLR::
p:fare	FE:[Q
p:farm	KEc4E
p:fast	1F]<U
p:favorable	>FL>_
p:fd	=MVLT
p:featherstonehaugh	ENFHa
p:feb	kMJ<7
p:february	BD=Y[
p:fecha	=Cb0H
p:fed	DLCMd
p:federation	JO;Nf
p:fee	o6G7=
p:fees	jX14D
p:feet	CJAd>
p:fehlen	MK@VO
p:fell	aL=IL
p:female	KKIHa
p:femi	@LG=g
p:fence	]I[:@
p:fenland	:CA<l
p:ferreira	2MOJa
p:ferri	aF:FJ
p:fetch	aM>[@
p:fibre	HL;Fe
p:field	QI:a:
p:fiesta	LO=Md
p:file	RIQ3T
p:filing	]K?FY
p:fill	YL4-f
p:fin	LNaM@
p:final	2WH>h
p:finance	f:<8D
p:finanzamt	HMFLa
p:finch	=^Q;M
p:find	YKM>Q
p:findet	<H8T_
p:fine	s=7I8
p:fire	.=c^:
p:firm	POJ?_
p:first	aH1PQ
p:fish	5F[8X
p:fitnes	<Ih<G
p:fitt	>DH<f
p:five	a@]+B
p:fix	=MbKF
p:fixed	T?nC/
p:fk	>KDBf
p:flat	S;aZ8
p:flexible	;M:gC
p:flight	BA,Km
p:flood	:FL5l
p:flower	RL@_@
p:flown	ZGaB:
p:flue	TK<IY
p:flush	ILHKa
p:fly	BKDbB
p:follow	H?CTZ
p:food	6GY]E
p:for	WJ?MU
p:ford	@MUIQ
p:forecast	KNBKa
p:forgiven	CNFKa
p:form	D83oA
p:fortnight	eJ^?2
p:foster	@GU>a
p:found	JIb9E
p:four	YBN/Q
p:fourth	bMIGB
p:fr	BI?^K
p:frai	eNJL=
p:frau	F>[JK
p:free	4=*;~
p:freeze	O8>:b
p:freezer	BLI@c
p:fresh	:J<[R
p:fri	BB=^M
p:friday	AC2Ej
p:fridge	8DV[N
p:friend	X9N1S
p:frist	YIE<P
p:from	3F[K^
p:front	EAAHb
p:frozen	[LG?J
p:fuel	aG;ET
p:full	J?^;N
p:fully	2I?Xa
p:fund	_[>?B
p:funeral	hMHB9
p:furniture	AEBDg
p:further	5JEUa
p:fällig	=JC@h
p:g	PDV;M
p:g'day	<IIaQ
p:gafa	BL?Gf
p:galette	=LC=l
p:garage	aBS<H
p:garden	'Z?Xb
p:gas	<FWVM
p:gate	H@OaE
p:gavin	?K?Gj
p:gb	G<KTS
p:geachte	aJF@B
p:geb	EMBFf
p:geboren	=K=Dj
p:geehrte	FBR>X
p:geehrter	:B]>N
p:geld	FM=>g
p:gemeente	@MW=S
p:gender	CGF?l
p:general	2DR<h
p:gentile	)CJTZ
p:gentle	^OZA:
p:gesamt	dBBBC
p:get	+9L1t
p:gethin	;NUMY
p:gets	bH3EF
p:gett	0JaTM
p:gift	%:j&L
p:giro	bGD]8
p:given	L;J]G
p:giving	%_:X_
p:glad	DNO>^
p:glas	<Ia<G
p:glass	FN=RY
p:glycin	HL<Jc
p:gmbh	:>:@i
p:goes	N;1Ia
p:going	)Ac*a
p:gold	@L1Dp
p:golden	BKBEc
p:gone	I?<0e
p:good	D:dGH
p:got	=EAX^
p:gov	;K:;k
p:govern	:NHLh
p:gr	<LWEY
p:grade	TIYW?
p:graduada	EMBLa
p:graduation	FMJaC
p:grant	;DQ3d
p:grati	6BDPa
p:grave	KNaLC
p:green	;?hDC
p:gros	8JaG^
p:ground	aJ7QI
p:grove	RLA<[
p:grower	AILJd
p:grupo	9NA:j
p:gst	aF:2[
p:guarante	<Lc=B
p:guarantee	9Ia[=
p:guest	:J9Z_
p:gunsten	II;C_
p:guten	;HT?W
p:guthaben	%>4Vr
p:gutter	QF=?[
p:gwen	9GLD^
p:gym	aF[H<
p:gültig	5Ck:@
p:h	[<,^H
p:ha	<F=-m
p:haben	I>Z(U
p:had	^X_<7
p:hale	_K?CJ
p:half	p772L
p:hall	O>Hj:
p:hallo	ODfC;
p:halv	nLHG2
p:hand	ZD9KU
p:handl	T>EHU
p:hang	YGU>I
p:hannah	HJ9Cj
p:happen	]a=KC
p:happy	aH[E=
p:har	<ETAT
p:harbour	8EVPX
p:hard	BI=;g
p:hart	=OZKS
p:has	NMR6X
p:hasn't	QKi:7
p:hasta	>CQ3c
p:hat	4TLQV
p:hatchback	<Ia?F
p:hauptkarte	HKILa
p:have	1DUdQ
p:haven't	FBlR3
p:having	;La@Q
p:hb	:HSFR
p:he'll	=MGaR
p:he's	]OGV@
p:head	o?S81
p:health	3>^^A
p:hear	9FDaY
p:heard	LKdX6
p:heat	=@^6Z
p:hebben	[J7E]
p:hebden	KNY]<
p:hebt	>L;@h
p:hedge	JET<W
p:heeft	YH56Q
p:held	[I/OU
p:hello	5>ni/
p:help	.?]Ea
p:hemo	;L:Ci
p:her	bGO?F
p:here	Q@UEQ
p:here's	?aYZ;
p:hereby	XODf7
p:herr	2?o4<
p:het	f;PS3
p:hi	;LTgE
p:hiermit	5FT?W
p:high	Ra5[D
p:him	SI41_
p:hire	X<E@U
p:his	aD6<P
p:history	CL?Hh
p:hiya	EHa<O
p:hoa	gHAT:
p:hobart	?_;@a
p:hobb	INHLa
p:hola	'Fh;F
p:hold	b9;IQ
p:holder	9Aa2K
p:holiday	ZC([S
p:holli	@MH_G
p:home	J@HfH
p:honda	GN4Nn
p:hook	IGC=c
p:hope	=AbAN
p:hospital	Y^H-G
p:host	9JWHT
p:hotel	8G56v
p:hour	:VFVZ
p:hous	XC*?_
p:house	TUF7S
p:household	U82SX
p:how	Aad:B
p:hr	7J;>m
p:hrs	=]ZGB
p:hull	HJABb
p:husband's	?OGKd
p:hut	BA:_M
p:huur	YI;RH
p:huurcontract	?KUCU
p:huésp	>NENd
p:hx	CMbIF
p:hyde	MM>Ke
p:hydrant	ILHKa
p:i	E9bCO
p:i'd	aI>6M
p:i'll	]FU3G
p:i'm	eJ=IF
p:i've	aJ^U5
p:iban	?G?Ek
p:ice	aMB<O
p:ich	a<]3@
p:id	6<a[I
p:if	Z9(L]
p:ignore	@LE@f
p:ihn	=Z@?W
p:ihnen	#?^KZ
p:ihr	>2XC]
p:ihre	B3VDZ
p:ihrem	3[QNQ
p:ihren	B=a7X
p:ihrer	8FX<T
p:ik	aE><C
p:il	G:_II
p:important	ANALf
p:importe	Z0.^D
p:impos	[OEY<
p:in	I;JO]
p:inc	>R8Cm
p:inch	?N=Lj
p:incident	DK@Je
p:incl	hK;JI
p:includ	[H^8>
p:income	:C5Te
p:increase	>M@^Q
p:inform	eMXB7
p:information	/?S3c
p:infringement	KLAGb
p:ink	KOaLB
p:inkl	/e?EM
p:inspect	5FYOK
p:inspection	=GMQ[
p:install	2F[;Y
p:installment	^GP:J
p:instalment	~&M/%
p:instead	/JaTN
p:instruct	GI9Hh
p:instruction	9XG>^
p:instrument	CMDMb
p:insur	/=a>T
p:insurance	<?s,?
p:insurer	dH?VD
p:int	3I<Hm
p:intend	DOZ_<
p:interest	I?A;e
p:interim	8J@Gi
p:international	LNaLA
p:internet	7>WKa
p:interview	aMGT:
p:interviewer	?NCd@
p:into	UGNe7
p:inv	QE><Z
p:investment	BE8Hj
p:invit	7K_ZD
p:invitation	?MU;a
p:invoice	f<")S
p:ip	BLJMb
p:iqbal	JN@Jd
p:iron	]KA=J
p:ironbark	>MNCa
p:is	]EI@R
p:island	BL;Kl
p:issu	e<YE9
p:issue	S<c-F
p:ist	T1GMS
p:it	V?XZ:
p:it'll	?KYGO
p:it's	J:Wm6
p:item	H;S]E
p:its	<@6=u
p:itself	MM:Na
p:iturralde	CGHCa
p:j	.@U+a
p:jaarnota	JM;Lf
p:jab	7N<=k
p:jahr	cGW>8
p:jahre	=JWEV
p:jahresabrechnung	KNCMa
p:jahresbeitrag	_CA>I
p:jame	@JYHL
p:jan	pGGD1
p:januar	cHGD>
p:january	YZ,.Q
p:janvier	RDD=U
p:je	52EIi
p:jean	AMHKb
p:jess	?ELMh
p:jeweil	[K@WC
p:job	4F@<n
p:john	4K;Fu
p:join	+F1ab
p:jona	^MB?Q
p:jone	?BZFM
p:jonna	PL?G^
p:joseph	;G>Ag
p:journey	DJ8Hj
p:judgment	YN?CO
p:julie	LL=Me
p:jullie	:G1^U
p:july	8L:ae
p:june	MI6<f
p:junior	bH0a?
p:junta	eK@9?
p:juror	BL@_I
p:jury	8J-ba
p:jusqu'au	GEe6>
p:k	I>X/U
p:ka	DK3Il
p:kaap	?aIHE
p:karte	3@h;B
p:katz	GKBHe
p:keep	PUX@J
p:keeper	[NE^<
p:kein	OY[D<
p:keine	;G@Ji
p:kennel	9IL>d
p:kenneth	INEFd
p:kennzeichen	CLaIC
p:kenteken	HM?Cb
p:kes	aNCEH
p:kestrel	FK?Ic
p:kettl	WND<X
p:kettle	BOF?j
p:key	EJbNG
p:keys	SM]W@
p:kia	>KBaV
p:kids	=I8[a
p:kind	KGa6O
p:kindly	>_SJL
p:kit	9KWUS
p:kitchen	JE=+i
p:kl	4F[:O
p:klaar	1DBXa
p:klantnummer	aM>KF
p:km	aIDZ:
p:knee	?O@Kd
p:know	9FKO^
p:kommt	?HT8W
p:konto	DZ2NV
p:kowalchuk	VES?J
p:kr	Z>a><
p:krankengeld	@IMNa
p:krijgt	'A6Xi
p:ksh	r=,"F
p:kundennummer	?FSCQ
p:kw	>M;Am
p:kwabena	COAGf
p:kwh	aGaA;
p:kyc	>K?cL
p:kyle	KJEJa
p:küche	[LZF=
p:kündigen	BLfH7
p:kündigung	1BA,n
p:l	%AYL^
p:l'année	BJ@?d
p:la	e6;XA
p:label	GKa=D
p:labour	5M^KZ
p:ladi	dHE8A
p:lady	7MKHj
p:laid	dKa:5
p:lakeshore	@NNOb
p:lakewood	HOFOa
p:lakshmi	BL<Jh
p:lamb	CMCJc
p:lamp	CK9_N
p:land	]I>VE
p:landline	[L@@X
p:landlord	DFeJH
p:lane	QD6[Q
p:lantern	:I=5p
p:laptop	?BA<g
p:large	9F:aR
p:larkspur	EJFJc
p:las	CE.dH
p:last	JNaLD
p:late	X63VL
p:later	/I)Uo
p:latest	3B8Qp
p:law	>JOC^
p:lawn	AE<?g
p:ld	DOHOa
p:le	S1@dC
p:league	ANHJc
p:leak	VNUT@
p:learn	?LDAi
p:lease	/7m&K
p:least	>La@O
p:leav	2UZIS
p:leave	=>K_N
p:leclerc	WHc<>
p:lee	CNFIb
p:leed	@JAf?
p:left	4W}>0
p:legal	;Ha>W
p:leider	XGOY:
p:lender	RH7<b
p:lens	CLcH@
p:leo	[MG_<
p:les	a;+TK
p:less	Ga/1m
p:lessee	6NENk
p:lesson	jB&1F
p:let	gC_+4
p:lets	;MdBE
p:lett	5KV@Y
p:letter	X=,QX
p:letting	<K4Gq
p:lettre	AJ:;i
p:levy	i>/.B
p:lhr	EM@d>
p:liability	aMUI=
p:liable	nM>A3
p:liam	CMGNc
p:library	Q@Mc<
p:licence	?8f:H
p:licens	=KeY:
p:lidl	CJDFb
p:liebe	Ka'aC
p:lieber	>=SE]
p:liegt	@@S@a
p:lieu	NH?VP
p:life	:CdKG
p:lifetime	HJdE=
p:lift	a=HJF
p:light	8GS<a
p:lighthouse	@OHYU
p:like	?e[]4
p:lime	HNCCa
p:limit	ZAQ6T
p:lindgren	EMIDc
p:lindqvist	GDG3d
p:line	D;*En
p:ling	AGDGb
p:link	aMBV@
p:lion	?M>[O
p:lis	CL?c?
p:lisbon	IN>Cb
p:list	&A<kb
p:litr	^KD@M
p:litre	?M<Ei
p:little	Y>(+_
p:ln	=KAEj
p:loan	T4E_I
p:local	8I:>n
p:location	JEe=>
p:lockridge	?MXFP
p:lodg	?MJbB
p:lodge	BNJHc
p:loft	IMAKb
p:log	=JG=g
p:logement	aM;CM
p:london	YNbA=
p:long	8[TXG
p:longer	OA]X;
p:look	BAgKE
p:los	<MCaO
p:lose	UM=@]
p:lot	aA8-Y
p:lots	bMF_4
p:love	DFcPC
p:lovely	1KSbI
p:lover	:NCIh
p:low	A<S>]
p:lowe	CLJJa
p:lower	RC5TR
p:loyer	LB<Aa
p:ltd	0X6=p
p:lucia	DNKNa
p:luck	AML<e
p:lucky	;MDBi
p:lump	;MFFh
p:lunch	KH:Md
p:lund	K=O2[
p:läuft	KIfA7
p:m	<IRXT
p:ma	VI<GU
p:maand	XFB@O
p:macht	SLA<Z
p:madame	W>Z+G
p:mahnung	VK@DT
p:main	VK1WU
p:maintenance	sC)0>
p:make	D@GCc
p:making	SL5XS
p:male	BF8>p
p:malik	FLdE?
p:man	NLN8b
p:management	<J@Em
p:manager	MO=Ke
p:mandat	7FdDA
p:mani	KN;Je
p:manoel	DL@Df
p:many	3C6gL
p:maps	XBS]=
p:mar	aE<>F
p:march	e]B@8
p:marco	;I7<m
p:mardi	VJ=:Y
p:margaret	D@]9U
p:marisol	?Gl==
p:marital	CE;8i
p:mark	4Ia?Z
p:market	HH<Y]
p:marta	V@FDU
p:mary	;LG=h
p:masern	GNFIa
p:mastercard	_E7BZ
p:mat	3J>]f
p:match	ZJ=5_
p:mateo	[I@>R
p:material	:F?Cn
p:maternity	1ISV_
p:math	7JCaR
p:matrícula	CMEFc
p:matteo	aFIH@
p:matter	YN6[G
p:matur	-MUcH
p:maturity	4LaIR
p:maximum	BNK?c
p:may	J<SSN
p:maëlle	FI@Ad
p:md	EN@Hc
p:mdm	RMQ:Y
p:me	X>6IU
p:mean	WM?XC
p:measure	EMDaF
p:medical	>CHBc
p:meet	F?%{/
p:mehr	BH^<X
p:mei	AKCcC
p:member	BS7bW
p:membership	b>Z6@
p:memo	DOJMa
p:menb	7I;f=
p:mend	CJDi7
p:mendez	DL@Df
p:meneer	EDO@W
p:menon	NO7Oj
p:mention	UM@BT
p:merci	9F8YV
p:mes	TFY>G
p:mess	?KFJe
p:message	<L9Ho
p:met	/FTZQ
p:meter	UX-NP
p:mevrouw	6aS>F
p:mick	BN@Ed
p:microsoft	NNANa
p:midnight	JH.bJ
p:miete	;L;cD
p:mieter	@KFId
p:mileage	@LAHe
p:milk	ZD>=M
p:mill	YK;]C
p:millbrook	=JEFj
p:million	2LBEo
p:milner	@OD>f
p:min	mHDE8
p:minimum	a/Z,D
p:minorée	eNKM;
p:minut	)G>Az
p:minute	DNH>f
p:mir	NIG?a
p:mise	HO?Md
p:miss	I<.Ik
p:mit	*@GZ_
p:mme	1DUST
p:mobile	UfZ97
p:mode	aKA;G
p:mois	9L;ZX
p:mokoena	cIJCE
p:mon	6B2aX
p:monat	VVI?G
p:monate	MIaAF
p:monday	>HN;i
p:money	_@H<M
p:monsieur	=Aa0O
p:montant	LO8BY
p:month	[9R,U
p:month's	WI9<a
p:moor	aL[=A
p:more	b>b89
p:morn	1DS^J
p:mortgage	6KROX
p:moss	2H]CM
p:most	TK<NT
p:mot	MG<VS
p:mother	ENCEf
p:mother's	MODMa
p:motor	:;_8W
p:mouse	aMIFA
p:move	HHQ7_
p:moving	%@a?_
p:mr	%KOR^
p:mrn	BK<Ck
p:mrs	?aRPL
p:ms	"RFWd
p:much	SfM:>
p:mulhearne	KFd6D
p:mum	8JQdI
p:mumbai	GM7El
p:mump	GNFIa
p:museum	HJcG=
p:music	>L[ZE
p:muss	@HDFg
p:must	d?^M5
p:mutual	;^>CQ
p:mutuelle	ZC28a
p:my	U@=NT
p:möglich	3Ga9U
p:n'a	eI=>D
p:n'est	<JdBF
p:na	?DO>a
p:naar	OGXW<
p:nach	dBN6>
p:nachname	HKILa
p:nachzahlung	X4<AW
p:nadia	FOJCb
p:nair	JNJaB
p:nairobi	@MCTT
p:name	,AZ@c
p:nashik	aMFCC
p:national	9Ja@R
p:nd	QU45T
p:ne	KBF9^
p:nearly	O:u30
p:nee	<FEJh
p:need	-;VcT
p:neft	>MH]M
p:neighbour	LG1Qa
p:neo	?LUKW
p:net	QV'([
p:netto	2@<Cp
p:network	=JU@T
p:neue	<@?Pd
p:neuer	?GEKe
p:neuter	ILQ@Z
p:never	fJa2/
p:new	FJ:Je
p:news	)CX]S
p:newsletter	EM?Ld
p:nexgen	7?h,@
p:next	<[DdF
p:nf	4;98m
p:ngozi	?OaLE
p:nguyen	ILaKA
p:ni	8B=<j
p:nicht	aP5h/
p:niet	Y;&_F
p:nieuwe	9HAJi
p:night	L@LTO
p:nil	L5?0g
p:nimbusbox	>J_IE
p:nine	JLaU>
p:ninety	ZN@JJ
p:no	%MaOV
p:nobody	]JV@<
p:noch	_:TL;
p:nog	aD].8
p:non	OG.2a
p:none	VH6DW
p:noon	CH9Lc
p:noreen	UMh?5
p:normal	CJB<h
p:normally	BMFFf
p:northern	;J>aa
p:nos	QJ::a
p:not	L7Y3Z
p:notary	2I6To
p:note	XCNY@
p:noth	23G:s
p:notic	2aD3a
p:notice	P<1Ne
p:notre	ZHa2<
p:nous	8=EbR
p:november	iD?>;
p:novembre	dC:@C
p:now	cMOP:
p:nowak	KN>]Q
p:nr	.?c6S
p:nudge	TNS]:
p:number	X=Z5K
p:numéro	;FoC2
p:nur	3D/Lo
p:nurs	>L_a;
p:nursery	dMH=D
p:nächste	BJ@P^
p:o	U>;4b
p:ob	=I<Hh
p:october	^]:?C
p:oe	JMGEa
p:off	G>(3~
p:offen	l>46<
p:offence	JE3Sa
p:offer	3FGFn
p:offerte	:IV;U
p:officer	CJ?Wa
p:oh	<MYCW
p:ohne	VJP@K
p:oi	;NUMY
p:oil	@DIDh
p:okafor	?HPAY
p:okonjo	:IbGE
p:okoro	@M[>V
p:oktober	II>B]
p:old	?<O[S
p:oluwaseun	:NaEH
p:once	RG8-f
p:online	]F.]=
p:only	A:8.u
p:ons	<LHaI
p:oops	kJ>A9
p:op	9;VCa
p:open	S8"ZZ
p:operation	bNOM?
p:operator	?F]BL
p:optician	:JMbB
p:option	PKK?]
p:optional	EE;Eb
p:opzegg	?D-<r
p:or	A?)_d
p:ora	>KBaV
p:order	Fg"<c
p:ort	<J8Cr
p:ortega	@MSMa
p:osei	UBE?S
p:other	XB..d
p:otherwise	BH7:o
p:ours	;OWaP
p:out	JbEON
p:outage	DOGGe
p:outside	UZ_7<
p:outstand	[:"RT
p:outward	MNd7B
p:overdraft	VIY=G
p:overdue	iE24E
p:overnight	aMFGC
p:overpaid	9^>AZ
p:overstay	BM;Ie
p:owe	h>I<H
p:owed	BK>=f
p:owes	cLFCC
p:owing	a>.9X
p:own	CCG;j
p:owner	eB=;O
p:ownership	ANDKa
p:oyelaran	EN@Gf
p:pa	2<u>.
p:paciente	LJ:F^
p:pack	T>^-G
p:package	4L^Fa
p:paga	ZF59R
p:pagado	.I]H_
p:page	]?"OY
p:pago	^a>?7
p:paid	T7S/^
p:paiement	MZ@;R
p:paint	BNHKb
p:paket	9HCAj
p:panel	7Jl@:
p:papadaki	CMHEf
p:paper	eB*QB
p:par	Q?V%Q
p:para	aC00N
p:parade	>NYIN
p:parcel	GE8Fc
p:parent	O<"kH
p:parfitt	LL=Me
p:parish	FMGOa
p:park	"W_HQ
p:part	g6D^4
p:parte	VKA<S
p:parti	=MFIj
p:participat	CICEe
p:partir	5L@7p
p:pas	a??0R
p:pass	:*pE>
p:passenger	>@EaG
p:passport	>=dEJ
p:passé	FLA>c
p:past	]H>KM
p:patience	?OMKc
p:patient	A<1Ud
p:patient's	VC>@T
p:patron	=L:5o
p:paul	BM@Jd
p:pavilion	JOIc=
p:pax	DLGGj
p:pay	b>"JZ
p:payable	E-#a]
p:payer	dB1U>
p:payment	iwC@#
p:paynow	:CQZO
p:payout	3EAEn
p:payroll	AN@]Z
p:payslip	7LKNi
p:peak	EKeDB
p:pedi	KN;Je
p:penalty	RC%QV
p:pennine	9I=Gm
p:pension	+Q&5~
p:people	^H>WD
p:per	[4UDF
p:perform	6E<_Z
p:performance	LObNA
p:permanent	MP>Oc
p:permission	ELcI>
p:permit	J8nG6
p:person	ED.-t
p:personen	@KXEN
p:pesa	:KW<]
p:pest	MOaN@
p:pet	X>G3Z
p:peter	=LA:o
p:petersen	?Lb<A
p:peugeot	GNBLc
p:phone	OT>TM
p:photo	3GIdC
p:photocard	HNlL5
p:photograph	;KCaX
p:physiotherapy	@LH=i
p:piano	kFA;>
p:pick	GB3aW
p:pickersgill	aOKNA
p:pink	bMKH@
p:pizzeria	EN;Ce
p:pk	DMHIc
p:plac	GL>>e
p:place	CCEcK
p:plan	CWiS8
p:plann	RK>>e
p:plate	KFnR2
p:platinum	CLAIe
p:play	7HS;d
p:plaza	GI>bE
p:plazo	I<99c
p:pleas	8EOX]
p:please	H?3kL
p:pleasure	>J68s
p:pledg	bF=?I
p:pls	gKEA=
p:plug	;MBaa
p:plumb	DNLNa
p:plumber	QL?=]
p:plus	;X&Jf
p:pm	.=CmL
p:pnr	HMCLa
p:po	cHTD;
p:pocket	gNX66
p:point	IA[?L
p:policy	D@jGB
p:policyholder	=JGFa
p:poll	9NEaJ
p:polo	_B]Y1
p:pool	<E83s
p:poor	@ONKa
p:por	[>X-H
p:port	9MZAR
p:portal	^M>WA
p:portion	YF=5V
p:pos	@LC9t
p:position	>LPAd
p:possession	@MZ[B
p:post	:>aaB
p:postpon	IN?Ic
p:pottery	@KO[I
p:pound	lG6Q.
p:pounder	>M=Dk
p:pour	j;*DZ
p:pp	;JCEj
p:practice	EMBFc
p:practis	IMfV7
p:prairie	=CZ?R
p:pre	=J64p
p:premier	;V@?a
p:premis	@Kk@9
p:premium	n@W"9
p:prepaid	3?h9E
p:prepar	TLdA9
p:pres	VLB>T
p:prescription	4I_LT
p:present	2ICKf
p:presentation	GOMAa
p:president	AKBGh
p:pressure	?K>[R
p:previou	0DCKx
p:price	<:@"t
p:primary	@NDMe
p:prime	CD;XZ
p:principal	7J^XF
p:prior	[NK@L
p:private	aMR:K
p:priya	>KLEa
p:prize	PG:>[
p:process	3IaEW
p:produc	7KFJj
p:product	><_;R
p:program	8F7;n
p:programme	BJ><m
p:promptly	aMJ@H
p:proof	=MIYK
p:propane	FMIHa
p:property	b?Y8A
p:propos	FK=XU
p:proprietor	8NcJH
p:protect	>NaIF
p:protection	M?L;W
p:provid	XK>HT
p:provider	8GdDB
p:provision	dNJL=
p:pruitt	WJ?AO
p:prämie	<JXIZ
p:préstamo	d87e1
p:pt	@GFKf
p:pta	^NFS:
p:pte	EMGKa
p:pty	GJ@Hb
p:public	9F1Ye
p:pugh	CLIKf
p:pump	5HR[N
p:pune	<NaHM
p:purchas	?Ja8T
p:purchase	IAL>Z
p:purpose	8I=Bj
p:put	H?KYO
p:pvt	GN<Ig
p:póliza	N<]5L
p:qn	GNBLc
p:qty	GMKBa
p:qualify	<LZLU
p:quarter	k<00@
p:quarterly	T6a9H
p:que	G;f(I
p:queda	aLAJE
p:question	5F7Rb
p:questionnaire	?I6d[
p:quick	ZFa5>
p:quintero	GN8Ni
p:quiz	9L>;h
p:quot	?LKIf
p:quote	@I>?d
p:qx	UIV=N
p:r	dc55D
p:ra	CH=>i
p:rabi	3?<lC
p:rack	DLB9f
p:rahul	FMGKc
p:rais	dMG@?
p:ramsbottom	<aKLC
p:random	=NEVS
p:rao	KNDLa
p:rappel	aK<W:
p:rate	Y6c2B
p:ratenkauf	:LA>h
p:rather	R^7c2
p:rawcliffe	TF[;H
p:ray	:CJW[
p:raymond	IL]a=
p:rd	_FD<O
p:reach	U<T<K
p:read	JA2Rb
p:reader	6HA8n
p:ready	aY@g)
p:reason	6C)Rn
p:rec'd	dF@BD
p:recall	3I5dY
p:receipt	:@,Wh
p:receiv	J9G3d
p:reception	ZO>[7
p:rechnung	L?*5i
p:rechnungsbetrag	gICG:
p:rechnungsnummer	@H=Ki
p:recibo	bG?;B
p:recipient	@Lf;>
p:reckon	CF<Hh
p:reconduit	;K^8O
p:record	4TOM]
p:recordamo	aHB^;
p:red	>K]>V
p:reds	EOAGd
p:redundancy	MNBJa
p:ref	4EEBg
p:refer	aOGJB
p:reference	UAE=R
p:refill	DMhL6
p:refund	0=+Ou
p:refundable	gN>?I
p:refuse	aAFZ>
p:reg	8GZ=P
p:regal	CM@Ef
p:register	@=DV^
p:registration	_=e29
p:registry	TMG=a
p:regret	VHF:T
p:regular	SaCF:
p:rehearsal	4I5Fl
p:reimbursement	JKfK=
p:releas	9L>@k
p:release	@N>;h
p:relevé	BKAHh
p:relief	8LGMj
p:remain	c9MR:
p:remainder	>KZa=
p:remboursement	:@BAh
p:remedio	BE8>k
p:remember	;LQ[V
p:remind	eNHB?
p:reminder	pDM/8
p:remittance	?HDKd
p:remov	9J9Bo
p:removal	>I>Ig
p:renew	ZMY(M
p:renewal	^=O.O
p:renshaw	KJEJa
p:rent	|<@72
p:rental	C@b[<
p:rente	;EBAj
p:renter	ELeB?
p:reopen	AOLaB
p:repa	kGBF6
p:repaid	aCBGB
p:repair	Z>5WT
p:repartido	cNKN=
p:repay	fL99C
p:repayment	o9886
p:replac	@JiP9
p:replacement	LI:9a
p:reply	7?;.q
p:report	6F0gS
p:representation	BLMKa
p:representativ	ANHDd
p:republic	>K?@n
p:request	N:"Si
p:requir	<MACf
p:reserv	kH/^-
p:resident	0B_6S
p:residential	FMDAf
p:resignation	>M.Er
p:resolv	^LE>H
p:resort	CM@Jf
p:respect	?aNFQ
p:respondent	;KECh
p:rest	L>9YN
p:restart	cM;8F
p:reste	m8g1)
p:retain	ENc:A
p:retention	aLCFD
p:retir	;LR]F
p:retta	aFIH@
p:return	][<OA
p:revenue	_K=BM
p:reward	FL?La
p:reçu	TA26b
p:ridzuan	EJFGe
p:right	G@GKa
p:ring	MJ<WR
p:rise	REU]@
p:river	:I5:l
p:riverside	KNO@Y
p:rm	LF<>a
p:road	@=NZS
p:roadside	KMcG>
p:roam	]:^;>
p:rod	@LbBA
p:roll	DCK4a
p:roof	cB<=R
p:room	Q:Sa6
p:root	BNEJb
p:rosalind	DM_?K
p:rota	9NDY^
p:rotten	ALHHd
p:rout	DNBJa
p:route	CK7Gk
p:row	7JPUV
p:rowan	<MjD;
p:roy	HLBIe
p:rs	k6<9F
p:rue	GG6Sa
p:rule	oDU8.
p:runs	]R=[C
p:rush	FM>=f
p:règlement	@H>>f
p:réception	BK@Hb
p:régler	PJB@V
p:réglé	>K>5n
p:réglée	^J=EJ
p:régulariser	GMF;b
p:résiliation	CI2An
p:röteln	GNFIa
p:s	78X@a
p:s'élève	a^JL6
p:sa	BH@@j
p:sacco	<JKGf
p:safe	<J<?g
p:safety	5EaRD
p:sagt	AJ=Ec
p:said	j;]&6
p:salary	9F1?r
p:saldo	ZA-@R
p:sale	QB"Oa
p:salina	FL>He
p:salt	HD>c;
p:salty	EN9Oh
p:same	9DIZa
p:samira	EMaHB
p:san	XGO_8
p:sander	ZH9ET
p:sans	DK>YQ
p:sanz	BL?Hh
p:saoirse	JI?8d
p:sat	R:0MZ
p:satisfactory	AM=5o
p:saturday	DD2[X
p:sauf	dJ42L
p:save	XC-3]
p:saved	QKL@X
p:saver	9MTG^
p:saving	+EACv
p:say	3F[OQ
p:saying	aLE@K
p:says	TB,K[
p:sc	WFR6Q
p:scaffold	7JC:k
p:scan	WK9YB
p:schedul	?I7Ya
p:schedule	[VK;G
p:scheme	gH81D
p:schlussrechnung	PL>EY
p:scholarship	2<McH
p:schon	=MD[Y
p:school	G:9Df
p:schule	CJ]=K
p:science	aJ=6Y
p:scout	[K>[=
p:scrap	:OMMf
p:screen	AMI>c
p:sdge	aLC@E
p:se	9>NKe
p:sea	=MCZS
p:seal	JJa<D
p:season	P>e%F
p:seat	S?bJ@
p:second	X8<b>
p:secondary	FMCEe
p:section	TG+4c
p:secure	DM?Ed
p:security	AMF=c
p:see	@@@>k
p:seeing	?NCWa
p:seen	2JI[_
p:sees	@ND^H
p:segundo	cGDDB
p:sehr	=<^7Q
p:seit	VDQ7P
p:selangor	9JD@l
p:selbstbeteiligung	<JGBj
p:select	=M:>n
p:self	_B:?K
p:sell	5HC2n
p:seller	CMHa@
p:semester	ZHV>E
p:semesterbeitrag	RE<FT
p:send	PAO7Z
p:sent	aV,QH
p:separate	CLFHc
p:september	@MI>f
p:sera	-@=^U
p:serial	:Da@L
p:serv	[I2@V
p:serve	BOIf>
p:server	7KILk
p:service	:7TNZ
p:session	jME>;
p:set	WX"UN
p:settl	CDW.g
p:settle	OG8D[
p:settlement	aK>DM
p:seven	3K[JT
p:sewer	hJ?H8
p:sex	=DL<_
p:señora	CNaKA
p:shall	ADkK;
p:shar	P?8OY
p:share	U9.JV
p:sharma	GMGLb
p:she	8I8aW
p:shed	;KXOU
p:sheet	2G@2u
p:shift	9K8Cr
p:ship	WH=GS
p:shop	D@bBO
p:short	UE/RV
p:shot	IO_;Q
p:should	G?Lk9
p:show	KA%@t
p:shown	DL9@d
p:shri	7JMFh
p:shut	-KC[a
p:si	]D_64
p:sich	]8:a=
p:side	:KQLa
p:sie	K2:Aj
p:sig	AK>?j
p:sign	?7Rm<
p:signature	e@,FL
p:signor	2HQ[K
p:silver	7E3Z_
p:sim	5Fa:W
p:simply	IIHFa
p:since	]>iB1
p:sind	XB3JT
p:singapore	aF<[>
p:single	Pa;a@
p:sink	^@7:R
p:siobhan	=L?Mi
p:sir	>]SUN
p:sister	CE38t
p:sit	ENHHc
p:site	>Dj-G
p:siti	GKBAa
p:sitt	[Ia:;
p:situé	DNBKd
p:sk	<?f4?
p:skiing	BODAf
p:slat	GMM?a
p:sleep	2G_<N
p:slip	RBS=T
p:slipp	QIR;T
p:slx	KOcL<
p:smallest	]_H:A
p:smith	:MAIl
p:smoke	;K_N:
p:smt	9J5Fo
p:so	IN9TZ
p:society	aGH[9
p:socio	9MJCi
p:sock	8LDe@
p:sofa	3];Ua
p:software	AM=Ji
p:softwork	HN?Kc
p:soit	RK?VK
p:sold	(@B^_
p:solde	:G:?j
p:solicit	BMGbA
p:solène	BKJIa
p:somebody	BNDHb
p:someone	<K@h;
p:someth	.J7fW
p:somme	RE7VP
p:son	SBQd:
p:sons	2I7Zf
p:soon	@a]>J
p:sooner	@O<h<
p:sorry	PZ)1f
p:sort	LI8=c
p:soup	?NJQ_
p:souscrit	;KU<S
p:spa	<K_BM
p:special	DC0Xg
p:spectacular	KNY]<
p:speed	:JCYa
p:spend	/E,a]
p:spent	DLeQA
p:split	_C;AH
p:sport	XJWY;
p:spread	s]6X%
p:spring	YA@OS
p:spätesten	:HCYZ
p:squad	iOFB7
p:square	FM=X^
p:sr	5F5Cr
p:sra	;JME_
p:st	YZ<?M
p:staat	L@POQ
p:stadtwerke	>C<Ch
p:staff	0a[HC
p:stage	YI>>O
p:stair	7M[VD
p:stall	cK@FC
p:stamp	NIG4c
p:stand	b8AMG
p:standard	1CU6]
p:start	I:O?Z
p:stata	MGW=L
p:state	IH6?m
p:statement	YL"6m
p:station	.GF^Q
p:stationnement	[MYa6
p:statt	IG4XW
p:statu	>:R*d
p:stay	]DUc1
p:steht	2FZF]
p:step	VJ<a?
p:sticker	DL_@F
p:still	p@HN2
p:stoke	DOHLa
p:stop	E<<ZY
p:stopp	aCB0U
p:storage	Z^S36
p:store	FFS<Z
p:storytime	COBaB
p:straight	;JE?g
p:strand	CMaGA
p:strata	_HI@G
p:strike	aJ>IH
p:strom	DNe><
p:student	iCDIE
p:studio	_K7BR
p:su	D:K_M
p:sua	JDR9U
p:sub	WHbD:
p:subject	THO-a
p:submitt	TL:WM
p:subs	ZKY6I
p:subscription	o@[&5
p:succeed	>OYLW
p:successful	AMADc
p:such	CJ:Ah
p:suit	AB=W]
p:suite	a^A?=
p:sum	S?EKR
p:summary	5F=Fq
p:summe	aE<DM
p:summer	aB^W5
p:summon	SN@^E
p:sun	7G6[a
p:sunday	MG3P[
p:super	;EDLi
p:supper	IMG@_
p:supply	TI@>a
p:support	^La=>
p:sur	E=AAc
p:surcharge	cNCK@
p:sure	GK?ZT
p:surf	?I8Hi
p:surgery	WH7-a
p:survey	8I2Ng
p:surveyor	SKF@T
p:susan	DMJLa
p:suspend	UL=]E
p:svwz	6D2@t
p:swap	:MEV^
p:swim	CJU>a
p:swimmer	aNXO8
p:swing	>OF_G
p:switch	8B>Ok
p:sydney	>G;X_
p:system	IJF;f
p:szymanski	KLAMb
p:séjour	?L[YA
p:t	.SVH[
p:tab	_I99N
p:table	cA,AO
p:tacitement	;Mg?<
p:tag	5:_-[
p:tage	AJAHf
p:take	Q51XV
p:taken	>CdNM
p:taking	9Ka?H
p:talk	;J4Xj
p:tamil	COBaB
p:tan	8E->v
p:tandartspraktijk	FLAJa
p:tank	IIcU3
p:tanner's	ALBNe
p:tanvi	Y?[8D
p:tap	9@2@m
p:tard	6DA5n
p:tare	<CO?a
p:tariff	MG58h
p:tarjeta	=J8V^
p:tax	^=78X
p:taxable	FMGNa
p:taxe	aF?BK
p:taxed	7NHFl
p:taxpayer	@LBKa
p:tb	?KNFa
p:tds	5DGDm
p:te	cA7<I
p:tea	>K8<m
p:teacher	;J@]P
p:team	QFQ7R
p:tel	YK@FQ
p:television	BNDId
p:temporary	FLfH8
p:ten	a6dA6
p:tenancy	CDa=L
p:tenant	5AkOH
p:term	a6a?A
p:termination	=FWER
p:terrace	GMV>W
p:terug	.D=<s
p:test	2@a_@
p:th	^WIb-
p:than	AWN:^
p:thandeka	ZNcI6
p:thandi	@N?Jj
p:thank	/Q7It
p:that	AG9[^
p:that's	PA6"s
p:their	3Y_Z9
p:then	2CA5t
p:theo	GOHaB
p:there	5A5Qr
p:thereafter	=LBHd
p:therm	FMIId
p:thesi	UG?WG
p:thing	9NGZ[
p:think	5K7Rl
p:thirty	?N@Ng
p:this	L>KOY
p:thistle	=_FEQ
p:thornbury	CMB<i
p:three	WWh"<
p:through	+?]XR
p:throw	FN@Cd
p:thru	;LN>a
p:thu	8G8l7
p:thur	;L7]g
p:thursday	bDEME
p:tick	XM5<]
p:ticket	>;aAX
p:tidwell	dKVA8
p:tiene	OH5<b
p:tijd	9I^>L
p:till	i>"<]
p:time	IRaS@
p:tin	VHM4X
p:titl	CICEe
p:title	8B0-x
p:titre	>LXXF
p:titulaire	HJaGA
p:titular	4GY;X
p:to	=DE]a
p:tobia	KNaKA
p:today	X=>MV
p:todmire	=LDGg
p:together	LJ=4f
p:told	H[=ST
p:toll	XOF;K
p:ton	CG>@c
p:too	BY;VT
p:took	2JZ<Y
p:top	J:SPQ
p:tot	KE99c
p:total	Xd"?N
p:touch	LHR=Y
p:tour	RH:a@
p:tourer	IMfL9
p:tout	BJ<Cc
p:toward	II;5a
p:towing	CH=Dc
p:town	8H4?v
p:trade	2IOFf
p:trader	KN9Hi
p:traffic	ENI=h
p:traiga	6I?Ta
p:train	4B@Sa
p:tramitado	AM;Ff
p:tran	GNIJa
p:transaction	3F/6v
p:transfer	7D9Jp
p:travaux	[G@:M
p:travel	&>nU;
p:treasurer	NKY0U
p:treat	AC'4o
p:treatment	BLFIe
p:tree	PI=EX
p:trial	aZWX/
p:tried	mHH6?
p:trim	lMGJ4
p:trimestre	^R7<F
p:trip	T4T+S
p:troi	JI@D_
p:truck	CHj29
p:trust	[EUb0
p:try	;GT*h
p:ttc	]S@CA
p:tu	LE@3b
p:tucson	LODJa
p:tue	4J:W[
p:tuesday	RI4aE
p:tuition	[BL8K
p:turn	>CQ-b
p:tv	E<GaM
p:tva	VaGG6
p:twelve	6CSE[
p:twice	%HP@s
p:twin	HJ@PX
p:two	<U_>N
p:type	#5dSA
p:tyre	[C4;U
p:tyrecredit	lI>M5
p:u	H7?N]
p:uhr	IB(XY
p:um	UA.QS
p:un	)?UPa
p:una	ZI>>N
p:unable	aIgH3
p:uncle	9EG>_
p:und	GN=>a
p:under	8ANOe
p:understand	BE9Bi
p:une	SM<@a
p:union	aH[>@
p:unit	]WW)A
p:university	DKa_?
p:unles	.H*eV
p:unpaid	_@.(T
p:uns	NA3U[
p:unser	5H6Hj
p:unsere	@GFHe
p:unserer	AI9@i
p:unter	;K@Pd
p:unus	;GiI8
p:upcom	BaJIB
p:updat	1I3i[
p:update	8I/Ya
p:upi	?LcF@
p:upkeep	^MB?G
p:upper	WM]?A
p:upright	<G[BR
p:ups	CLa^7
p:upstair	ZLD=V
p:upto	@MKMc
p:ur	ZM=b;
p:urn	FLDBc
p:ursina	IMEIa
p:us	PJP)_
p:usage	Q@I?Z
p:usd	KA<5[
p:use	C?(Eu
p:used	A=SQT
p:using	IKa=Y
p:usual	UI5SW
p:uw	E83Fk
p:v	?BMK[
p:vacat	CN2Hp
p:vacate	CM6ZW
p:vaccination	;AEk:
p:vaccine	1B97z
p:val	?KFCf
p:valable	HMBBb
p:vale	@MHDf
p:valid	7CL[T
p:valley	<K;Fi
p:valu	6LA<q
p:value	E:2aQ
p:van	D3FWV
p:vanaf	1KAYY
p:vat	tK"UD
p:vehicl	BMdBA
p:vehicle	<9^-V
p:vente	aO?JG
p:veos	DJEFf
p:vereinbart	ENCFa
p:vereinskonto	=aCAE
p:verlängerung	BJHIc
p:versement	jJHD9
p:version	EL:Ki
p:vertrag	<JaPL
p:verwarnungsgeld	kH9?7
p:very	)B0^Z
p:vet	bMAAG
p:vets	GLBJc
p:vi	^IV6F
p:vicarage	?J?Af
p:vice	EMDKe
p:vier	GLAAb
p:view	>LHXU
p:village	WND@W
p:villanueva	;N<Hk
p:villier	DLEf>
p:vin	>HdG?
p:visa	D;RPO
p:visit	;Cd7P
p:visitor	EL^c4
p:visser	EM:Mh
p:vivienda	QIC;[
p:vo	DMEJc
p:vom	@<ACi
p:von	RP6=Z
p:voor	X6O*P
p:vor	cGX,=
p:vorname	GKHKa
p:vos	3Aka*
p:voted	DGDKa
p:votre	1DWVW
p:voucher	S@a,D
p:vous	C8PFZ
p:vroom	2Ca<P
p:vóór	JMA?e
p:w	8B^HI
p:wage	&A#Y|
p:wait	Z>S>K
p:waiver	bKIJ@
p:walk	>E9cK
p:want	A;OaM
p:war	=I;Qb
p:ward	:IX6^
p:warehouse	GM]?I
p:warm	=L[^>
p:warrant	9Ja8N
p:warranty	;Jh?=
p:wartet	<L[?U
p:wasn't	}LN2%
p:wasser	WC5QP
p:watch	@JbBI
p:water	Y@'#j
p:wattle	HK_a;
p:way	UFR5R
p:ways	jMBD9
p:we	V=M^E
p:we'd	QEhJ5
p:we'll	9<@Et
p:we're	P=6UZ
p:we've	N<M<[
p:wed	PL>b@
p:wedd	VDZP=
p:wednesday	4KEXZ
p:weds	MN=ZK
p:wee	COJIa
p:week	8aWaC
p:weekend	NI1^N
p:weekly	SD7UO
p:wegen	?Ea6U
p:wei	?F7Cj
p:welcome	AJ;Yc
p:well	(CCNh
p:went	aF@0X
p:werden	<G=_T
p:were	Y^N(H
p:wharf	?NMN]
p:what	aX9%Y
p:what's	OJK.a
p:when	D8J/h
p:whether	FM9>k
p:while	3B85p
p:whitby	=H<@h
p:white	DIdF?
p:who	.ECWf
p:whole	DC*Kj
p:whom	FN>Pd
p:why	?M66m
p:wick	]OM6^
p:wie	9G?Qf
p:wieder	7LXUJ
p:wife	JN?He
p:wij	JG8Pa
p:will	-SDnO
p:wilt	<Ja:K
p:window	bDQDA
p:windscreen	8L]:[
p:winifr	=KEDi
p:winner	6NEJk
p:winter	JA7,q
p:wir	?OOXO
p:wird	O;E_A
p:wish	?KT7^
p:wit	CAI?^
p:with	;TMPY
p:withdrawal	1H7Qh
p:withdrawn	'K;:}
p:without	R>DTP
p:witnes	AI@WY
p:wochen	@LCBc
p:wohnung	FLE>c
p:won	6G4Ol
p:won't	e:HFH
p:wood	@NQDY
p:word	6J@gB
p:work	H;<Me
p:worker	6FS=b
p:worry	JNAAa
p:worth	0KaVG
p:would	A<KaN
p:wrist	@IT@W
p:writ	:JRBX
p:write	SH77a
p:written	EJc0N
p:wrong	5GBLj
p:wrote	^NM=F
p:wunsch	>HACd
p:wurde	=C52p
p:www	?JHEe
p:x	bLF*L
p:xx	JDL>Z
p:y	M5>J[
p:ya	QF[;J
p:yard	INFKb
p:year	GG~N#
p:year's	fF_])
p:yearly	cIW4<
p:yes	XF00Y
p:yet	bEY7?
p:yilmaz	BNeF<
p:york	UMJ?W
p:you'd	F[W[@
p:you'll	?6*Gn
p:you're	K5ZGN
p:you've	=YjR9
p:your	=Va^>
p:yourself	CJ@cB
p:yr	I==8b
p:yusuf	XMfD6
p:zahlen	N>8XS
p:zahlung	:H=;k
p:zara	?N[CU
p:zero	aL7;L
p:ziehen	>]DAQ
p:ziffer	XN@CQ
p:zone	a8b49
p:zoo	X@]CA
p:zu	a.>DT
p:zum	SZQU6
p:zur	=H.:t
p:zusätzliche	BLKNa
p:zwei	?MZFU
p:zürich	=@7=i
p:{x}	?=XeO
p:£	zQ1"I
p:à	lBQA9
p:è	QGW<J
p:échéance	CJk71
p:été	aE2SL
p:über	Z:Q4I
p:übergeben	=NHEe
p:€	~S)"?
p:₹	S?5<X
p:⏎	:CQSj
s:! #	W^>YB
s:! biscuit's	GN;Ej
s:! book	BMGEc
s:! by	^G>?O
s:! can	AM^>S
s:! day	>GV=W
s:! for	aHBDH
s:! it	EJ4:e
s:! last	KC(ZZ
s:! our	JN@^F
s:! saving	?E8Cj
s:! we're	aLGd3
s:! your	9JV<[
s:! {x}	EN:Lj
s:! £	]K:MJ
s:! ⏎	7G<YY
s:# $	W:I6W
s:# .	Y2S2U
s:# :	I9Rk8
s:# ;	CAFBe
s:# a	M@,5f
s:# aan	<MMOd
s:# after	eB?T<
s:# ahead	=FWNV
s:# all	NGG<Z
s:# am	M]a55
s:# ams	ENDGf
s:# and	U;L]G
s:# ante	JKE?Z
s:# any	:H9Ij
s:# applicant	GNDNa
s:# appointment	CKC?g
s:# apr	BM<Li
s:# are	hF=:C
s:# arriv	?KLJa
s:# arrival	@H7>l
s:# arrive	KL8Ff
s:# asked	4OKGk
s:# at	dE,:P
s:# au	HK;B_
s:# auf	NI2=e
s:# auszahlung	:M>Ei
s:# autopay	AaIJA
s:# ave	NGU<O
s:# b	a@9DW
s:# back	TK<8U
s:# band	HNBNe
s:# bank	XF<;R
s:# be	b_I+=
s:# before	WB1XH
s:# betalen	lLKL0
s:# bezahlt	9FAKj
s:# bis	;H*Zc
s:# bitte	gLF<=
s:# bizdate	GIFHa
s:# bond	jAFE7
s:# book	@K[TG
s:# both	hLKK9
s:# bought	=IEHe
s:# bring	iKFM5
s:# by	c6"+W
s:# c	AJS;W
s:# call	WM@^<
s:# card	=1-8o
s:# cash	kJFY1
s:# change	BLI@f
s:# charg	U=[EG
s:# charge	l9>H8
s:# check	PJ=EY
s:# chhaya	>OELd
s:# claim	=LPF[
s:# clear	aLKK?
s:# clos	(F6^a
s:# close	dOLH@
s:# code	PF7Ee
s:# collect	.jCDE
s:# com	cNJB?
s:# come	X?=7V
s:# commenc	3HXHQ
s:# contract	cHJ<I
s:# could	=LFY]
s:# cover	=IdJ@
s:# credit	7>gEI
s:# dagteken	GKCHb
s:# data	@ISHS
s:# date	RL8>d
s:# dated	4JFJn
s:# datum	FLEJc
s:# day	EGL@a
s:# days	)ba;O
s:# de	+FZQ^
s:# deal	@JLKZ
s:# debit	We:=/
s:# delinquent	lG<I4
s:# deliver	BJHGa
s:# depart	FOBKd
s:# deposit	CFC?k
s:# des	aL;HF
s:# discount	jK9K9
s:# dl	CH=De
s:# dose	9<>ZU
s:# down	.J]KS
s:# draft	gECJ;
s:# drive	DM?^K
s:# du	DNILa
s:# due	aK1ID
s:# e	>HLMd
s:# each	d@B=D
s:# effective	6H9Kr
s:# ending	3CgIA
s:# ends	GMkJ5
s:# entry	KNDLa
s:# et	?ME[Q
s:# exp	>GqC0
s:# expect	dG?EA
s:# expiration	DIhH8
s:# expiry	9GkG8
s:# f	DMLOa
s:# fall	dNJL=
s:# fecha	S@8=W
s:# fee	WF><P
s:# fees	lMHK5
s:# file	=I>_K
s:# filed	HMGGa
s:# final	oDYI(
s:# finish	DMbBB
s:# first	V^5@E
s:# fixed	<MVIP
s:# floor	?JFbG
s:# for	G;@_Q
s:# free	IE4>n
s:# freiburg	CJBFd
s:# friday	ANEHa
s:# from	F@=:j
s:# full	dL;FB
s:# fund	OFZ?G
s:# fällig	RG:9Z
s:# für	?K>Ij
s:# gas	FM@La
s:# gift	:IIHh
s:# given	DMDAg
s:# go	Vc35H
s:# goes	GJ6?b
s:# good	0B[BR
s:# guarantee	CLkJ6
s:# gültig	HJbK?
s:# h	>KBFj
s:# half	a@><I
s:# has	YKO;L
s:# have	UL::e
s:# head	eE79P
s:# holiday	EM?Md
s:# house	gL@G:
s:# i'd	dOKD=
s:# if	_F5LF
s:# in	S=HJS
s:# includ	8NLLh
s:# information	DLCLd
s:# instalment	R<EFT
s:# interest	[H9FN
s:# invoice	fGBJ>
s:# ip	BLLNa
s:# is	U<Q3Q
s:# iss	@KSJT
s:# issu	CJ5Kp
s:# issue	7LAMm
s:# ist	bD;@E
s:# it	dCJ%N
s:# it'll	W_HF:
s:# it's	dM<EK
s:# je	EFDEa
s:# jeweil	aKEL@
s:# john	HNHNa
s:# jusqu'au	cK;@F
s:# kindly	rEB64
s:# last	Y<M;M
s:# late	CIMNa
s:# later	LK88]
s:# le	iCH>>
s:# lease	CKCLb
s:# leave	[=ADO
s:# left	/DaXA
s:# lodg	QIB?Z
s:# m	=<VVQ
s:# march	?MHMg
s:# maturity	UGcC8
s:# member	jL>E7
s:# meter	CNKFc
s:# minimum	TNdN9
s:# minut	DLFHa
s:# mise	BMAGe
s:# miss	TG<CT
s:# model	MO>Nd
s:# money	gNC?=
s:# month	LYW>G
s:# move	CNCIc
s:# mr	BNKLa
s:# mrs	FK@If
s:# must	dK:7L
s:# nanganallur	DKGGb
s:# nd	DF?Ge
s:# need	aM>>R
s:# net	N=><Y
s:# new	eEDFA
s:# next	>W)/h
s:# night	CKEJa
s:# no	C7I0g
s:# not	SHE2W
s:# notice	9I2>p
s:# now	TE>CV
s:# nur	DN@Ib
s:# o	?L:Hj
s:# off	L>"2{
s:# offence	BNFNa
s:# offer	BK<Fg
s:# office	?LCFe
s:# on	N:SLQ
s:# only	CK8Eh
s:# op	NI;JX
s:# open	OJ8Aa
s:# or	R^Lc*
s:# order	OZ:@O
s:# our	aKIID
s:# out	dT0F<
s:# outstand	[LE@R
s:# owed	bMJI@
s:# paid	I>G;_
s:# parade	@MZKK
s:# part	W5:AO
s:# parte	:LEJf
s:# pass	>ISHY
s:# past	jI<E:
s:# pay	sN-7:
s:# payable	a<67K
s:# payment	Mj;6E
s:# per	CBW>T
s:# period	-DkDA
s:# periodo	<L:Jo
s:# person	;JEDl
s:# plan	1>Y?b
s:# please	mERP"
s:# pls	fMK;<
s:# pm	BMGGd
s:# policy	5H[FP
s:# postmark	fKGD;
s:# premium	@J99h
s:# prepaid	;FDJj
s:# price	?L@Me
s:# print	AMFJh
s:# prior	dNON<
s:# prélèvement	O]MM>
s:# put	TJ8c5
s:# quarter	cCBJC
s:# que	@MH?d
s:# r	n9K?9
s:# rata	bLFF@
s:# rate	sA^F#
s:# rd	aMLMA
s:# reach	=J;>m
s:# read	BLBJf
s:# ready	8^IIa
s:# rebate	aJKMB
s:# receipt	9KBbF
s:# reg	IMJFb
s:# register	?M_IG
s:# registration	aHaI6
s:# renewal	?M_MD
s:# rent	6A[Lb
s:# return	XI4.l
s:# review	@KC@d
s:# rise	=IEGc
s:# road	8Ja?K
s:# room	@NEl4
s:# row	GK=Ig
s:# rs	bKJM>
s:# s	IF;Eb
s:# sat	=HAXU
s:# saving	GH<Kf
s:# schedul	X4>ET
s:# school	AMFIc
s:# seat	8LBLi
s:# send	>MIV[
s:# sent	=MJEd
s:# sera	=[>AZ
s:# settl	aM<>]
s:# settle	nJG?3
s:# share	bLCEE
s:# si	YFA_3
s:# since	@NGNb
s:# singapore	@NFHg
s:# skonto	cMEK>
s:# smith	HNHNa
s:# so	MFD9]
s:# spätesten	bMML?
s:# st	2HNJl
s:# start	XHd@;
s:# statement	AKCJc
s:# statt	CJDHb
s:# stay	KOaMA
s:# step	HMDMa
s:# still	WM[B3
s:# stop	TMfJ6
s:# street	SG'cJ
s:# sunday	BMH=i
s:# sur	^/>?^
s:# t	<K=Ji
s:# take	^L@?I
s:# taken	Y>:DV
s:# tax	8LAFn
s:# tb	<LHNg
s:# teilbetrag	K;DDW
s:# term	N@]5L
s:# terminate	IM=Lc
s:# th	:MMOg
s:# that	FIEcD
s:# the	ca>3E
s:# therefore	DGFGa
s:# they	??lE3
s:# this	UBY1L
s:# through	1JCHp
s:# till	XL>=X
s:# to	^:5;[
s:# total	eC;8F
s:# trimestre	K@DIW
s:# u	DKCEa
s:# uiterste	H=@F]
s:# until	QIa8E
s:# up	:Jm<>
s:# update	;JKLf
s:# us	SLB=W
s:# use	:FY4X
s:# v	ALEHd
s:# valid	.A?=j
s:# van	7=66l
s:# visa	@EAGj
s:# voucher	RI:=d
s:# vous	<LCGg
s:# was	RK=CT
s:# way	ZH;CU
s:# we	n4,)I
s:# we'd	[KC6P
s:# we'll	6o3UT
s:# wednesday	<O=?m
s:# week	QY-6T
s:# when	a877R
s:# which	a>03X
s:# whole	kLCJ6
s:# will	<]Y=N
s:# wir	aGLMC
s:# wird	/X[EI
s:# with	4E]Wa
s:# withdrawal	pH@M0
s:# work	CMaKB
s:# would	DNFFa
s:# yard	KM6Oj
s:# year	_G4=T
s:# you	S>D8X
s:# you'll	4JXGg
s:# your	XMF&S
s:# zahlbar	cJ<;C
s:# zu	aJ69H
s:# {x}	9LCY^
s:# £	T)a1K
s:# à	GB+cK
s:# €	MB4>c
s:# ₹	aNELD
s:# ⏎	VGY<L
s:$ !	DMFJa
s:$ #	)BWLl
s:$ $	2A<Is
s:$ .	cN=8E
s:$ :	gGIK<
s:$ a	UIS;N
s:$ after	bMFLA
s:$ and	NK9^H
s:$ are	YMG>Q
s:$ at	dLEG=
s:$ by	Q>;2Z
s:$ cad	BLGMf
s:$ cash	BMMMa
s:$ come	_ZAL7
s:$ cr	;MJDe
s:$ delinquent	bLLO@
s:$ deposit	UMI<Q
s:$ due	;BA<i
s:$ for	L;5=b
s:$ from	Xa@N9
s:$ gets	gNDG;
s:$ has	@JA9g
s:$ if	kLJI5
s:$ in	TF7_H
s:$ is	]a>@:
s:$ late	=NOMd
s:$ of	TK;JU
s:$ off	=F/Jp
s:$ on	0d)7e
s:$ so	QNL@X
s:$ statement	@OHOd
s:$ that	BONMa
s:$ through	QN>8V
s:$ till	AMIIa
s:$ to	l@?:@
s:$ was	[I6?O
s:$ will	F^K;N
s:$ within	AMAAc
s:$ you	:JMCg
s:$ your	?MIMe
s:$ {x}	<^UZN
s:$ ⏎	TNC,Z
s:% %	MNcN>
s:% .	BLcG@
s:% added	8JCJj
s:% new	>LeLC
s:% on	SJeC=
s:% until	<MUIQ
s:% you	aO7EQ
s:% ⏎	OH>Bc
s:. #	JGV=R
s:. $	a=.RH
s:. .	>:m.A
s:. :	La=AW
s:. a	5EjBJ
s:. account	mI98I
s:. agm	<KIEc
s:. agreement	AMkK6
s:. all	YM>?R
s:. am	>IBDd
s:. amount	V@FHN
s:. and	FBfN<
s:. annual	DMK?f
s:. any	@NDFc
s:. appreciate	]MD:Y
s:. are	PIQ,V
s:. arrangement	:OMMf
s:. as	DN<aJ
s:. at	PI9ZT
s:. avoid	8N=Co
s:. be	Oa*XA
s:. before	RE-WP
s:. begin	/HWB[
s:. bill	IJ8G^
s:. bis	8MU=^
s:. bitte	=I=j5
s:. bitten	gIFC:
s:. book	CLP5a
s:. born	HL?Kd
s:. by	Q9bH?
s:. call	WL7:_
s:. can't	;IiV2
s:. certificate	FMaD<
s:. charge	O]@@I
s:. check	2D9?p
s:. clean	?KGCb
s:. clear	@OKaF
s:. clos	4I8<q
s:. collect	UK@a6
s:. come	NFW1R
s:. concert	FMF=f
s:. counter	=K<<i
s:. course	LN@Hc
s:. cover	>M[IM
s:. credit	>N^LJ
s:. current	ENeJ<
s:. date	a?G%L
s:. dated	>JF<m
s:. daughter	DJ]9M
s:. day	aaK>/
s:. de	dH6<C
s:. delivee	@F[AJ
s:. den	NB>@]
s:. deposit	2K>jD
s:. die	QA55_
s:. do	eIC@M
s:. done	8E88n
s:. drop	8JEaC
s:. due	[A?+R
s:. el	XI?BP
s:. elle	;YOBQ
s:. en	AK88j
s:. ends	?HmC8
s:. es	FNEFa
s:. exam	RIB9Z
s:. expect	SN?@U
s:. fait	BKBAb
s:. fee	aLDEC
s:. file	LOaLA
s:. final	:FIIf
s:. first	D]E9Y
s:. free	=F[<T
s:. from	aB9>L
s:. geboren	DF@Ca
s:. geld	RE=HX
s:. given	4JHHj
s:. go	9JX?R
s:. good	9L@Ff
s:. got	_NX><
s:. had	:IDJi
s:. half	IMECb
s:. has	.KVcF
s:. have	><YaI
s:. health	@MJ[Q
s:. het	MJ?B]
s:. hold	]NBY<
s:. i	aC73N
s:. in	]HT>J
s:. insurer	:KgK<
s:. is	jQ5"P
s:. ist	3GTYM
s:. it	Q>[c0
s:. jeevan	>OELd
s:. join	HOJCa
s:. keep	XEf58
s:. la	8Hc:D
s:. landlord	M?>8_
s:. last	V?VPB
s:. le	^@82L
s:. lease	=EIH]
s:. leave	aF<]7
s:. lesson	SG;_C
s:. let	OMT[:
s:. letter	ELGAd
s:. lift	CMKKa
s:. look	SKC9[
s:. mail	EK=:g
s:. make	OCI-X
s:. maturity	4KcAF
s:. may	5IO>f
s:. me	[J7a4
s:. meet	7IG6o
s:. menu	?MH[K
s:. money	pMDA.
s:. month	[L?NM
s:. more	<MBEg
s:. must	[FdD0
s:. name	JPL_@
s:. need	dG*>N
s:. needn't	:L@Cg
s:. new	/DY8[
s:. next	U2K"]
s:. no	KK6R^
s:. not	_I'ZH
s:. notice	;MABg
s:. now	aLKEK
s:. of	p=?:E
s:. off	fH;>?
s:. offer	JMADb
s:. office	?MC6k
s:. old	GM6Ik
s:. on	A7M%d
s:. one	nG@C4
s:. only	=M@^U
s:. open	@N:YR
s:. or	QLa;:
s:. order	3a?<N
s:. other	hMGE8
s:. out	CD6^S
s:. owe	eND?<
s:. owed	6IDAl
s:. pay	IF=4a
s:. payment	n=:6:
s:. period	bI.HR
s:. plac	GIGBa
s:. policy	HJeC?
s:. present	>LcAD
s:. promotion	EM:Hg
s:. put	bNCS>
s:. r	<MBJi
s:. race	:JFKh
s:. receiv	9KLMi
s:. replac	CKCHa
s:. result	@NF?e
s:. room	@Lh8?
s:. runs	[L[D;
s:. règlement	hJCJ8
s:. said	qK=I.
s:. says	WNOb1
s:. section	IM=Lc
s:. send	KB6aQ
s:. service	3IT<[
s:. set	;KADg
s:. settle	fOD@B
s:. shall	@aA=]
s:. share	S>>?U
s:. should	1I<Oi
s:. show	DOIEa
s:. sie	aGL+L
s:. sign	9H5@q
s:. sind	_M>?O
s:. start	SH66[
s:. stay	WM<GW
s:. still	THN9Q
s:. stop	:Eaa=
s:. sunday	IK@@_
s:. swap	RDD9Y
s:. take	dK4Z?
s:. tell	HOBd@
s:. th	^Y?A:
s:. that	W]Q9G
s:. the	nHK;>
s:. them	LMc<?
s:. this	UF?9[
s:. till	>LcF=
s:. time	SH[7I
s:. to	TBDi7
s:. toward	3LBY^
s:. transfer	bL?;D
s:. trial	BIdJA
s:. two	fKXK5
s:. u	IJaU8
s:. until	9MCIj
s:. up	kK.4Q
s:. upload	6NAbT
s:. upto	TI5G[
s:. us	ML,l2
s:. use	DNFGa
s:. valid	BK:_X
s:. vertrag	IK1Hm
s:. visit	=N]GV
s:. vous	[GR]3
s:. was	;LaDN
s:. we	a[CP=
s:. we'll	Eh4VA
s:. we're	=KGCe
s:. we've	GOA6m
s:. when	aJ=CI
s:. who	PMaB@
s:. will	NET#T
s:. winter	=MUG[
s:. wird	>@>Bi
s:. work	DNaDG
s:. would	NK@_E
s:. year	9I<=n
s:. you	fBMM;
s:. you're	cK=K>
s:. your	N5CE]
s:. zahlen	8LJJh
s:. £	QA22a
s:. ⏎	E=a8R
s:: #	TT<;[
s:: $	jZ=F2
s:: %	LG.<h
s:: .	;4dDO
s:: :	5H+2~
s:: a	7GDPa
s:: am	LHoR/
s:: and	+FgW>
s:: are	ANSa=
s:: at	DI4[X
s:: away	DMHMb
s:: b	?JLD^
s:: be	GK8k2
s:: bill	AL?Kk
s:: bis	=JaDE
s:: blood	FHG>g
s:: by	RAQ)S
s:: cashier	FMGEe
s:: corporation	NNANa
s:: d	<Gc?D
s:: date	XEI>P
s:: day	>MLD^
s:: days	cDYA1
s:: e	IL?Ec
s:: en	9KHIf
s:: eur	cE<CD
s:: euro	aE>=H
s:: example	>LfI;
s:: f	FNFLb
s:: father	CLHKc
s:: fee	TFA>[
s:: first	jG?H;
s:: for	CLAIi
s:: free	]HM@J
s:: from	aH<GD
s:: glas	DMHKa
s:: hatchback	BKaDC
s:: head	GNFMa
s:: hrs	9F^^>
s:: in	JN<Jd
s:: is	UJ0=a
s:: j	CJ=?j
s:: k	GO>Me
s:: katz	JLEJa
s:: kropp	GLBKb
s:: la	<LbGC
s:: le	aCVa6
s:: left	9C=Kj
s:: lop	=NIOd
s:: m	ZJ:a>
s:: month	WBI8V
s:: n	FN?Ic
s:: need	hLA_,
s:: next	QG;K]
s:: of	J2Th4
s:: off	WM:EQ
s:: office	>NEDc
s:: on	S;RZB
s:: order	>baA;
s:: out	>KNK[
s:: p	:HaAI
s:: pay	aI=>E
s:: payment	P5:GY
s:: pays	eE>:?
s:: piece	DJHKa
s:: pm	=E]EO
s:: president	DMCKd
s:: r	R[?HJ
s:: roy	HLGJa
s:: shall	<E;@h
s:: smith	HNDKb
s:: studio	?JaGA
s:: su	>I_CG
s:: t	@FVCN
s:: tax	_L;>J
s:: term	?IX@R
s:: the	hK?AF
s:: uhr	DN=Ai
s:: until	>Ke[7
s:: up	9Ka?I
s:: visit	GNZ@Q
s:: w	KMAKb
s:: week	;J_AF
s:: with	YK@[E
s:: x	jH>L8
s:: year	NEpA3
s:: you	FI>;b
s:: {x}	X@h'=
s:: £	dDBG@
s:: €	Wb"HH
s:: ⏎	G3[WI
s:; #	EH?Ba
s:; by	YNF^>
s:; is	Ua3@L
s:? by	YJaE7
s:? can	DM:i6
s:? dan	=FZV=
s:? free	GI=ZS
s:? in	8L@SW
s:? it	3IOaM
s:? on	HOIIa
s:? sie	=M:h<
s:? statement	MN=Ne
s:? the	AN<eH
s:? us	6KgI8
s:? you	CKP;b
s:a #	E8)Tf
s:a .	U7RWE
s:a ?	?MNUW
s:a abc	=KYEL
s:a and	UB^5H
s:a at	ZH2-a
s:a before	^J,?Y
s:a bill	WLE;X
s:a brandt	UI9Ba
s:a by	bHPa"
s:a cheque	5OKj9
s:a clos	EOHLa
s:a date	AL5Eo
s:a deal	BLaIB
s:a debit	B=MMd
s:a del	AMABf
s:a fee	cKFX;
s:a for	"FEaX
s:a from	@HN/k
s:a if	8M>;l
s:a in	5KD][
s:a of	<?Zl=
s:a off	aN;FT
s:a on	3AXOT
s:a one	TJ]:F
s:a or	8LaVM
s:a payment	bLNO>
s:a period	cMVB1
s:a plan	eM6a9
s:a so	hOD=<
s:a term	JNfJ:
s:a until	5LQ:Z
s:a up	<IMVX
s:a will	ZY94L
s:a with	SF;XJ
s:a without	<L;bC
s:a xx	]YBK=
s:a year	7Jo93
s:a you	GNcA@
s:a zone	^I@EI
s:a {x}	:JdFA
s:a ⏎	?@R0d
s:aan .	<MMOd
s:ab cd	DG>Jf
s:ab gültig	IO@Kb
s:ab €	>G:Kg
s:abbiamo la	=J9=h
s:abc {x}	9IoD5
s:abonará del	=KGFd
s:about .	?MBaJ
s:about the	AMB=d
s:abrechnung betriebskosten	JNBLb
s:abrechnungszeitraum bis	GL?Gc
s:abrechnungszeitraum {x}	JO@Ld
s:abschlag €	FG=H^
s:abschläge #	aKEL@
s:academic #	XC?EL
s:acc creditor	BaJIB
s:accept your	LLaM?
s:accept {x}	?OE;e
s:accident used	GIBDb
s:account #	]<0?a
s:account :	4F;_Q
s:account a	?N[GL
s:account account	>JIEh
s:account as	;JIMh
s:account be	cI^<6
s:account date	cLHJ@
s:account from	JODLc
s:account later	QNa;6
s:account on	_YBH6
s:account or	];DHR
s:account the	gR-8@
s:account to	TL=[K
s:account when	<aKLC
s:account your	4aaE;
s:account {x}	T13;g
s:account ⏎	_T<(M
s:acct #	AMHLe
s:ach $	9MNOg
s:achebe ⏎	LLJ<h
s:activity to	;J@Dc
s:added your	a8>?R
s:added ⏎	?LEKd
s:addres #	[K8CR
s:addres date	>K@Id
s:addres ⏎	GJ?Ca
s:adeyemi {x}	KMCLb
s:adjust .	LG=Kd
s:admission :	?MDKc
s:admission guilt	bNGG@
s:admit :	>K<Gh
s:admitt {x}	FLCHa
s:advance #	[M=HM
s:advice ⏎	=IFMf
s:ae se	JL><i
s:aeaf ⏎	kMHN4
s:after :	CM?Ff
s:after on	mJ:C7
s:after the	aMaE5
s:after wednesday	BMDIc
s:again {x}	ALG5n
s:again ⏎	@NE_H
s:age #	FNGLa
s:agency ⏎	EKaAB
s:agre the	9HJNh
s:agreement :	LM;Eg
s:agreement agreement	ELGIf
s:agreement made	CJAHj
s:agreement on	:LaJE
s:agreement sign	RL=KV
s:agreement terminate	CL;Mi
s:agreement the	DMeJ>
s:agreement this	ILEKa
s:agreement to	HNhJ9
s:agreement {x}	K@9^J
s:agreement ⏎	TJ:F_
s:air ⏎	HNEMa
s:all .	aE25a
s:all :	?OFMc
s:all by	tM=:-
s:all from	;M=Ag
s:all off	@LfF>
s:all seat	cNJL>
s:all ⏎	5K6Ar
s:allow ⏎	7GF_T
s:am #	3E6Uc
s:am .	-DFOc
s:am {x}	_N=DN
s:am ⏎	2?dZ9
s:amount #	QDD)Y
s:amount $	eJU-<
s:amount :	H^;'X
s:amount be	@]BCP
s:amount by	bGC6E
s:amount owe	eLEH?
s:amount paid	1LLLk
s:amount pay	eKJL;
s:amount usd	NGL?T
s:amount {x}	>LKOf
s:amount £	BIFFa
s:amount ⏎	fGFI>
s:an #	:D?Jh
s:an by	^KXO8
s:an fee	JJ<Be
s:an is	fME<A
s:an on	1GR8X
s:an with	]N8AY
s:and !	EI6>j
s:and #	Z?G'R
s:and $	EIDGa
s:and .	5FTQ[
s:and :	P]A/V
s:and a	;HNA^
s:and after	aNSM<
s:and again	AMH?j
s:and agreement	:L=Hl
s:and are	ZJd3B
s:and as	IMEMa
s:and ask	dOIB?
s:and at	KMa_:
s:and back	DMAd>
s:and be	DE4.r
s:and before	=II/h
s:and bill	gL<H:
s:and by	^F^89
s:and can	JKb9G
s:and clear	GPFNa
s:and day	SNAa>
s:and due	lJR52
s:and first	hACL=
s:and hand	6K>?m
s:and have	QN9<_
s:and in	8LZ_?
s:and information	MObF?
s:and into	aMFJC
s:and is	^K^?7
s:and it	KF%t5
s:and last	aJbF1
s:and later	lNBB6
s:and like	gMD<<
s:and me	6MIh?
s:and must	]M@ID
s:and not	FOBaI
s:and noth	@JFKd
s:and notice	HO@Nb
s:and off	OM:BZ
s:and on	A=mU=
s:and one	JK=h?
s:and return	GOKAb
s:and runs	GLdG?
s:and short	TND?^
s:and should	:N=Ai
s:and spent	aHHG>
s:and that	IOcD@
s:and the	?A'Do
s:and this	WOE[=
s:and to	HIcBI
s:and two	@M8Cn
s:and until	MKr9+
s:and up	cK99Q
s:and us	=NIaK
s:and you	0aa8H
s:and your	<JO5e
s:and {x}	SHR>M
s:and £	@OIKb
s:and ⏎	R6BcF
s:andheri mumbai	IL9Gi
s:andrea ⏎	DLBKd
s:angebot bis	?I7@h
s:angela ⏎	@KPLV
s:annual cover	DKcHA
s:annual for	_MUJ;
s:annual is	?KQaF
s:annual meet	8H>YU
s:annual notice	BOEMf
s:annual statement	HJ>Ee
s:annual to	WJB<a
s:annual {x}	BLIKc
s:annual ⏎	@HOE[
s:another .	;HY;P
s:another on	XJ:GT
s:another year	=L=Hf
s:ante {x}	7IEaR
s:any .	LNaH@
s:any after	1IW7a
s:any between	?NI?f
s:any by	QJ7f3
s:any in	WK5QQ
s:any on	YO]K=
s:any or	<LD?j
s:any to	<OECg
s:any until	OLT]9
s:any up	gI4CO
s:any with	WK@XC
s:any you've	?M^UE
s:appli your	BK:Ij
s:application #	BIBIc
s:appointment the	CK@aJ
s:appointment {x}	IOHIa
s:approv #	0FADp
s:approv ⏎	R>=VR
s:apr #	<G=@h
s:apt ⏎	IN>Kg
s:are !	AM>>k
s:are #	ZK>6V
s:are .	h?b"8
s:are at	3L@^a
s:are be	7L?Xg
s:are by	NKU;U
s:are days	iMAF<
s:are fit	KOcL?
s:are follow	ALKNa
s:are for	^D.-X
s:are from	SJ5YM
s:are in	ZK<EQ
s:are on	QEiO:
s:are out	OGV<N
s:are returnable	FNGCc
s:are the	:ITCb
s:are through	@LMJW
s:are till	VMeF9
s:are to	NAX,V
s:are until	ZF=%a
s:are up	RMUY<
s:are us	FN9;h
s:are with	9MB>i
s:are your	NL]W9
s:arrangement pay	:OMMf
s:arrear #	k;EG:
s:arriv #	KN;Bi
s:arriv {x}	7HN7e
s:arrive :	?N7Co
s:arrive échéance	7G^=K
s:as .	<Z:aQ
s:as :	bL;DJ
s:as and	[M^H9
s:as as	=ah=/
s:as asked	_H>HL
s:as like	CbWE9
s:as on	Q?SGP
s:as this	HLEMa
s:as with	X^?LA
s:as {x}	JL<Gk
s:as ⏎	[LF@U
s:ask a	QL?g1
s:ask it	VME>U
s:ask the	aFCAD
s:ask to	VMYX0
s:asked by	@NFBd
s:asked the	QM@LW
s:asking to	DN?Da
s:asking £	bNMK@
s:assessment #	aMFNB
s:assessment ⏎	?KKCd
s:assur #	>LSMW
s:at #	U=P"R
s:at %	aJQ>D
s:at .	9B2_W
s:at :	WEf57
s:at a	GN@SY
s:at addres	AJ]@N
s:at am	YIP4M
s:at and	DOCCe
s:at back	>MGZV
s:at bank	SNJa;
s:at christma	6LIIi
s:at corn	DNJIc
s:at cottage	BN?Kh
s:at counter	eMOZ.
s:at desk	ME33f
s:at end	[JU;G
s:at home	TN@K[
s:at is	LN7Eg
s:at latest	aG?JE
s:at new	U^EH@
s:at of	IJ[_9
s:at office	2LaWH
s:at old	dMLK<
s:at on	B?O"b
s:at open	TLC:U
s:at post	ZL>[C
s:at price	KK9=a
s:at request	@K@Fi
s:at shop	[K=HR
s:at street	BM<^J
s:at ⏎	gBK.C
s:attend #	ENBDe
s:attend crown	FN<YP
s:au .	AN@=f
s:au tard	S=IKR
s:auf konto	;E>?k
s:aunt ⏎	aE]@=
s:auszahlung jahr	@ILIa
s:author with	ILE<c
s:auto ⏎	;GZDN
s:automatic up	:a8HN
s:automatically your	8<<Jn
s:autopay for	:WSIT
s:avant {x}	HKD?^
s:average use	HN@Nb
s:avi ⏎	INELa
s:avis contravention	BNKMa
s:avise del	<LBe<
s:avon le	EKGGa
s:award on	eKaJ2
s:b #	_AW2D
s:b .	DM=aD
s:b on	Q@9]J
s:b r	?LLOb
s:b €	>KZJU
s:b ⏎	5HWAU
s:baby due	9HBS]
s:back .	FN>XU
s:back old	CNHLa
s:back our	?Ob;F
s:back the	7HQcI
s:back us	@N@]M
s:back you	JFc9P
s:back your	?E,Rf
s:back {x}	=JZ=Z
s:back ⏎	FJ7=m
s:badge :	[I<FU
s:badge ⏎	JM@Kd
s:baggage #	DJHKa
s:balance #	G(ZJW
s:balance $	F@RA[
s:balance :	ZL[M>
s:balance by	aOLGD
s:balance due	^LL>G
s:balance f	?LLOb
s:balance forward	ELKIa
s:balance of	FLJOa
s:balance on	V^DI@
s:balance pay	aKJLB
s:balance the	aNFJE
s:balance £	Q@W6O
s:balance ⏎	DF+Ax
s:band ⏎	HNBNe
s:bank #	;KD]W
s:bank .	V^@Y6
s:bank account	ALMIa
s:bank be	R<3aL
s:bank by	>?=aW
s:bank no	gJDD;
s:bank or	c7CHP
s:bank the	?LZMV
s:bank ⏎	7J<=q
s:barcode the	9NILi
s:based your	LNAKa
s:bd #	NO;Of
s:be #	=dS@@
s:be .	KEF6a
s:be :	V@3>[
s:be ;	=LaMD
s:be after	@D_7S
s:be along	YMH<N
s:be and	1Jq19
s:be around	UIaM>
s:be as	fMSA9
s:be at	a@Z#@
s:be automatically	;=5Gr
s:be away	?BCHe
s:be back	ZK8]B
s:be before	B=SKX
s:be between	GMB=h
s:be by	H-VVN
s:be deduct	P[LN>
s:be for	M/D]P
s:be from	mMB?@
s:be in	a85e:
s:be me	cONEB
s:be no	aMF?E
s:be of	1CW9[
s:be on	QS46b
s:be once	ZNbD7
s:be online	NLH:a
s:be our	oMD@3
s:be out	4a4Gb
s:be over	VI9aJ
s:be that	>LE<c
s:be the	Q4>YN
s:be through	fE8E@
s:be twelve	IM;Ne
s:be until	aDO_5
s:be up	ZGYU<
s:be us	ZF11V
s:be with	H@]SH
s:be within	_M?Z6
s:be you	-GP7n
s:be your	0@O3m
s:be {x}	CM>Qa
s:be ⏎	.ZRF_
s:beca estudio	BHHIa
s:becom on	_K@MV
s:been .	9>[.X
s:been at	cMS;;
s:been by	PIL5Y
s:been for	DFdTD
s:been from	LO?Ma
s:been in	[M<WG
s:been on	bKRC@
s:been out	=O?Mj
s:been since	:K^@J
s:been the	TN=Ba
s:been to	CF9Td
s:been with	@NELe
s:been you	VNZ?F
s:before $	cIH@E
s:before .	E@FAd
s:before :	7H:@j
s:before agm	aJ?SA
s:before and	?NTa=
s:before day	aNb?5
s:before fly	OL?EW
s:before leave	XJ^?A
s:before on	SD=UN
s:before pm	aNGX8
s:before start	lOH;5
s:before ⏎	LHa<I
s:begin .	aK>_5
s:begin {x}	ELN@Y
s:bei bis	TE5FS
s:being .	6JODb
s:being by	FI=?a
s:being for	8MSL_
s:being on	[LcK7
s:being to	]NXH@
s:beitrag #	I@NN[
s:beitrag €	SC>JU
s:benefit #	-FEJo
s:berth #	aG7AM
s:beschreibung teilzahlung	=C@Bd
s:besprochen sie	aMNO@
s:beste de	5_Q>K
s:beste ⏎	3F)fL
s:betalen m	cNNN:
s:betalplan signe	gJKJ9
s:betrag #	a@IHC
s:betrag am	@WGJU
s:betriebskosten zeitraum	JNBLb
s:between and	LH31k
s:bien votre	FH?Hb
s:big on	COF=f
s:bill #	Y:9RL
s:bill $	a]DK6
s:bill :	LG(@o
s:bill for	DMAMe
s:bill from	LOENa
s:bill invoice	?LKNb
s:bill make	9NILi
s:bill ready	;MELe
s:bill rs	eLGF>
s:bill the	aK@LG
s:bill your	d>2EL
s:bill {x}	]7U8K
s:bill £	G:BBd
s:bill ⏎	8F>Vf
s:bird €	?NKLb
s:birth {x}	HM4Hn
s:bis #	UF;CU
s:bis :	BMIKa
s:bis {x}	5H7Y]
s:bis ⏎	>DSAZ
s:bite :	fJJL;
s:bite ⏎	aIKLA
s:bitte sie	Z?+k.
s:bitte zum	aK>R9
s:block will	;JJ@a
s:board ⏎	KODLa
s:boiler {x}	HNJa?
s:bolletta .	AM>Lh
s:bond #	7IQYX
s:bond $	DLHAd
s:bond on	:LOYV
s:bonfanti il	GJACa
s:book #	9LaRK
s:book .	@L;^P
s:book :	?MCJh
s:book for	HM=Ie
s:book free	DO=?f
s:book from	CODi8
s:book in	<M6ad
s:book midnight	EMDFd
s:book on	KHR7V
s:book the	UMA0a
s:book {x}	[F5MQ
s:book ⏎	UJ9aA
s:born {x}	CK<@j
s:born ⏎	;E6[U
s:bought ⏎	RHi<3
s:braai r	CL<Mh
s:brackley ⏎	4JOOl
s:branch {x}	JOELa
s:brandt .	AMKNa
s:brandt ⏎	BHa@L
s:bring account	iNBF8
s:bring on	8KB_Q
s:buchbar noch	GNEKa
s:buchen :	6gGG<
s:buchen am	e@IM;
s:bundle ⏎	CLaa4
s:bursary year	.IFJq
s:busines $	BLLNc
s:busines ⏎	_I=II
s:but do	gNJD:
s:buy pay	?M>Ke
s:by #	ZH:@O
s:by $	aBKKC
s:by .	2;SMb
s:by :	TG97Y
s:by ;	TLB4a
s:by ?	8NLBj
s:by am	3JQh=
s:by bank	KH=8f
s:by before	WMA<R
s:by board	:K;7o
s:by by	pMBA1
s:by council	DLBEa
s:by debit	,c?8V
s:by eve	WMF:Q
s:by in	_LE<K
s:by month	jMBJ8
s:by no	gNI<=
s:by of	WH4BR
s:by on	>5JCk
s:by or	[D:FL
s:by parti	ANFJc
s:by please	;LHDh
s:by pm	]J1^:
s:by registry	VLI<U
s:by so	7LGFi
s:by term	aLG>L
s:by the	eOJ@=
s:by to	dMF@B
s:by transfer	<H<Ak
s:by until	LMK;[
s:by validitesvalidity	@F[AJ
s:by you	bO:b=
s:by your	=K]X@
s:by {x}	TEI*W
s:by ⏎	S9)9g
s:c #	dP<8B
s:c date	HOFJc
s:c period	KOCNa
s:c the	@OEKf
s:c ⏎	AJ=aN
s:cad :	DLJNb
s:caduff .	HKCHb
s:call #	NL]=E
s:call .	>KCCc
s:call before	?N<N^
s:call by	7NG_Z
s:call it	[I<>N
s:call the	gJZA2
s:calle #	>NWIP
s:came on	'I?C{
s:camille ⏎	HLGJa
s:can and	CNp>0
s:can be	8KLUQ
s:can collect	UHD<[
s:can exercis	?MCMc
s:can from	:NHFk
s:can get	aMC>N
s:can have	gNH?;
s:can off	]O@CO
s:can on	6Je:O
s:can paid	jM9I6
s:can put	8NZ^A
s:can seen	CLFBc
s:can send	aNG=F
s:can spent	@NQCV
s:can the	LIH/_
s:can this	8KAaO
s:can until	>M;[U
s:can used	,AV4a
s:can without	;NRI]
s:can you	8L_BK
s:can your	ZG>CW
s:can't it	AM?aY
s:can't them	@MJ?a
s:cancel #	:LMDa
s:cancell direct	R:HI_
s:cancell you	>N5=n
s:cannot this	aOMH?
s:car ⏎	DF7Hi
s:card #	AVZ6K
s:card .	WM[D=
s:card :	DHjJ6
s:card be	_^LH7
s:card by	1B9ae
s:card card	NO<Nd
s:card file	ZZAJ<
s:card is	bI>JJ
s:card no	]N[@>
s:card on	dA>EI
s:card the	Z?ZEE
s:card three	?OEOc
s:card to	OL[9N
s:card until	MMaM=
s:card you	PKdB>
s:card {x}	:CZ7X
s:card ⏎	<L^GL
s:cargará su	UW<CF
s:carol candlelight	CLA<g
s:carry baggage	DJHKa
s:cash card	^J@>L
s:cash no	GNHMb
s:cash on	>L<Dg
s:cash receipt	FKGIc
s:cease be	=LkD5
s:certificate #	<Hb>G
s:certificate be	=LaY;
s:certificate in	MNeL:
s:certificate valid	ILcF@
s:certificate your	@HrB0
s:certify the	?LYFX
s:chang #	>L?aW
s:chang on	MOG?h
s:chang the	AN@ZS
s:chang ⏎	UK@A^
s:change #	/G:5y
s:change you	]L<TM
s:change your	CM>XY
s:charg #	Jd==D
s:charg .	=KMKd
s:charg :	3IE<o
s:charg by	hJOM9
s:charg credit	dOON<
s:charg on	a];K=
s:charg the	/E:Fs
s:charg your	2^TAK
s:charg {x}	W?;D[
s:charg ⏎	a9,[E
s:charge #	Mb67G
s:charge .	DL?Da
s:charge card	1dFKQ
s:charge for	DOFCc
s:charge the	jGDa,
s:charge to	;NeM8
s:charge £	a:DKH
s:charge ⏎	YJ:C[
s:check #	:HGLk
s:check :	QGcH<
s:check are	ALKNa
s:check be	:IAGj
s:check is	BC.aV
s:check on	6_>IV
s:check out	VHS@K
s:check room	BIDFf
s:check the	OLH<Y
s:check to	HNIDa
s:check {x}	cH2:W
s:check ⏎	>G[TA
s:cheque #	=aHFE
s:cheque .	>NELe
s:cheque {x}	dLEM=
s:cheque £	AMMKb
s:chf ⏎	ZJ>CP
s:chief officer	FLEKb
s:chk guest	IMIGa
s:choose new	?ILe;
s:chp ⏎	AJGGc
s:christma on	=NIYY
s:circulation {x}	HO?Md
s:claim #	1C5<}
s:claim .	MO@Nb
s:claim :	DJP?[
s:claim the	;LC@i
s:claim your	<>NaK
s:claim {x}	ECEAj
s:claim ⏎	INHIa
s:clas :	5Mf?E
s:class {x}	COJGb
s:clear #	_J<BQ
s:clear by	rJ;95
s:clear {x}	7NDLk
s:client #	UL=LU
s:clinic ⏎	BJAaD
s:clos #	NI56k
s:clos :	;J3_Q
s:clos book	vK89*
s:clos for	TF>a<
s:clos on	1IVH[
s:clos the	[K<<P
s:clos {x}	8K8[c
s:clos ⏎	KF@Ba
s:close busines	QEQ>P
s:club the	OL?CX
s:co #	a:V<G
s:coburg #	<OIOg
s:code #	5E'3~
s:code until	MN<Jd
s:code ⏎	TG<I_
s:collect #	UT?LJ
s:collect by	<V@]O
s:collect on	Z[GB:
s:collect the	@aIAO
s:collect you	7F>]U
s:collection for	=BCHe
s:columbu corporation	BDCDa
s:com #	]LA@K
s:come $	iOKE8
s:come .	KNBFb
s:come a	7H[ZC
s:come an	=IRAU
s:come by	MJH>[
s:come for	^G>WC
s:come its	4Fa9I
s:come of	Oe9F:
s:come on	N=M1W
s:come the	EAe,J
s:come thursday	aK:<H
s:come to	WMa?B
s:come you	iNDG8
s:come your	bE4?J
s:come £	;JKIg
s:commenc ending	JNgO9
s:commenc {x}	?LlK5
s:company the	;LAGg
s:compensation #	3KDFo
s:con #	dLIN<
s:concert the	AKL7h
s:confirm the	<MKFc
s:confirm ⏎	;BAIj
s:connection is	aJ=LF
s:consent the	BI@Cg
s:content be	ANMNa
s:contract #	=JhF:
s:contract :	EKeM;
s:contract date	<EaGD
s:contract due	eJ?=@
s:contract for	>MiH9
s:contract it	?MeK<
s:contract the	CK>Kd
s:contract to	_N7]F
s:contract your	@KlJ3
s:contract {x}	KN6Mk
s:contrat #	INCMb
s:contrat n	AL4Jk
s:contribute #	FNCJa
s:contribution #	aaCC0
s:convenu réglez	bLLM;
s:convenu vous	:LLMf
s:copy #	GNENa
s:copy the	BOF:i
s:copy your	ENWa=
s:corner ⏎	IMGCd
s:corporation service	NNANa
s:cost #	T;J5U
s:cost .	a@=ZF
s:cost this	<aKLC
s:cost £	;aJLJ
s:could be	DMBHe
s:could have	BMG?d
s:could it	fN==L
s:could on	9MELg
s:council #	mGCL8
s:count receiv	YLKY:
s:coupon that	fOIH;
s:course on	FO@Je
s:course physiotherapy	@LH=i
s:court its	>NLKc
s:court ⏎	>IRCY
s:cover #	D^aN9
s:cover :	@Ge<A
s:cover at	=MIJ[
s:cover bill	<LFJf
s:cover frame	IMfL9
s:cover out	BNEMa
s:cover the	_MZG;
s:cover this	=MaLJ
s:cover to	:LhB<
s:cover was	EO9Nh
s:cover your	3HcDI
s:cover {x}	@LIF[
s:coverage :	=F[DL
s:coverage section	MObF?
s:cr #	<HH=e
s:credit #	A=:Ej
s:credit $	@GaIY
s:credit .	]JWF?
s:credit on	QJ:LW
s:credit the	iOEC9
s:credit you	BMDGd
s:credit your	4@BGp
s:credit ⏎	@G>Gg
s:creditor amount	BaJIB
s:crouch mrs	JL@Le
s:crown #	FLHNa
s:cs date	@LDIi
s:cs ⏎	@JACm
s:current :	?JTLX
s:current due	gMON:
s:current statement	ILFMa
s:customer #	eJ[<8
s:customer .	aN=ME
s:customer :	>M9Ln
s:customer for	AOMOa
s:cut and	]I5:c
s:cut on	AK>Ie
s:d #	?KK8b
s:d b	@J(Cy
s:d pringle	HM@Lc
s:d shall	IM=Lc
s:d ⏎	:EP@[
s:d'expiration de	AHCDb
s:da entro	]I9=N
s:dagteken ⏎	EOHKb
s:daily #	DL?Je
s:dal al	@M_ID
s:das #	D^1?S
s:das am	=HaHB
s:das ist	HJDGa
s:das von	4LLNl
s:das wird	=EBJh
s:data :	FL>Je
s:data of	BC=Ce
s:date #	N>Y9O
s:date .	WH7HO
s:date :	[@R)O
s:date amount	0HILp
s:date birth	CJ6Ft
s:date charg	DENNb
s:date commencement	CL4Km
s:date date	GG@J^
s:date de	bJCI@
s:date debit	EGLLa
s:date discharge	BMFLb
s:date délivrance	AGADa
s:date employment	HOFMa
s:date examination	FNCGe
s:date expiration	=HUDQ
s:date expiry	6B~B"
s:date fine	bNJN>
s:date hire	HNCLd
s:date issue	YA?<[
s:date maturity	8KYFN
s:date notice	LOBMa
s:date offence	AMEMc
s:date on	ANHMa
s:date paid	cLC;A
s:date payment	kA?H:
s:date registration	=M1Ls
s:date service	@L:Kr
s:date statement	CMJLb
s:date the	WJ?ZE
s:date this	IJa@B
s:date time	?LCCk
s:date to	=J;@l
s:date your	:L@Dn
s:date {x}	WAf<>
s:date ⏎	pPQ@1
s:dated .	UJ;@a
s:dated amount	;NLOg
s:dated for	dNMW7
s:dated of	IMCKe
s:datum toelat	GLBDc
s:day .	6J4;t
s:day :	=K2Ds
s:day a	@M<dG
s:day day	AGF;g
s:day fri	HLL=f
s:day payment	LD=@a
s:day saturday	DOJ;f
s:day school	DNCKc
s:day the	]AG.T
s:day to	[M@AT
s:day travel	=KaHF
s:day us	5INQW
s:day we	?OHbC
s:day which	JL=]J
s:day {x}	4J>Sa
s:day ⏎	KCHDa
s:days #	8KYIU
s:days .	@Ie7C
s:days :	cNaK7
s:days grace	cHHC9
s:days it	>OKJc
s:days out	_L7HL
s:days pay	_MC]1
s:days so	cMGM>
s:days that	bJJ??
s:days the	0K^>W
s:days this	iLBH8
s:days to	eOJL?
s:days you	PLSW9
s:days your	JK=aP
s:days {x}	bF.;O
s:dc aeaf	mLGL3
s:de #	V?B[F
s:de %	VK8HV
s:de ?	DI?UU
s:de anos	;CfD=
s:de avant	OL6RR
s:de calle	=M_HD
s:de concedida	BHHIa
s:de de	3H:_Y
s:de del	ZI]H;
s:de est	;HVTL
s:de faire	dKGC>
s:de le	bFZ39
s:de n	>KU;X
s:de op	6Ia@K
s:de par	@F[AJ
s:de sr	EMBMd
s:de su	@LaHC
s:de van	B<Pf?
s:de €	ML#._
s:de ⏎	@UA#c
s:deal on	ALcL@
s:dear and	<HF_K
s:dear bill	AOMOa
s:dear of	=MU?^
s:dear parfitt	LL=Me
s:dear the	?K<Cj
s:dear your	8FpH7
s:dear ⏎	(F;Rj
s:debit #	KfHJ;
s:debit :	XVFa:
s:debit cheque	BaJIB
s:debit date	?bGLA
s:debit runs	7aPBD
s:debit the	aeFI3
s:debit we	<YLLO
s:debit your	MeC>@
s:debit £	CCHLd
s:debit ⏎	.l[90
s:december ⏎	BJZ;X
s:declaration your	MOANa
s:declaration {x}	NOcM=
s:deduct your	^bCK-
s:deduction amount	kJMN5
s:deduction the	JM<<a
s:del #	dKIE?
s:del .	/F1Uc
s:del :	a<9=H
s:del al	QG+^H
s:delivee issu	@F[AJ
s:delivery #	ALDNc
s:delivery of	@OMNa
s:den .	RH>=X
s:den am	AaFHD
s:den bis	H@c<A
s:den ihrer	KK=Jc
s:deposit $	^A@9N
s:deposit :	IE0:e
s:deposit be	<HD=h
s:deposit is	?MWBS
s:deposit the	fNFC>
s:deposit {x}	>MC^K
s:deposit £	OI@<V
s:deposit ⏎	bJAD@
s:der am	YV<c6
s:der bis	VI>=U
s:der für	@ZHHM
s:der ist	kF=C4
s:der kommt	<A75l
s:der vom	?L9Ai
s:der von	cJFGA
s:der wird	2aGIL
s:der wurde	DHCBc
s:der ⏎	IMIJa
s:dermot lovely	JOJe;
s:des date	iMII8
s:des de	FGC?_
s:des le	<LD@g
s:des ⏎	HJ;Cf
s:description payment	EEOOa
s:detail date	KNELa
s:detail in	CLEGd
s:detail period	LOENa
s:detail ⏎	FNAIa
s:device #	BLaOB
s:di ferri	aFIH@
s:die #	>=DIk
s:die am	;=6Pf
s:die ihre	HNeJ<
s:die ist	TC_9A
s:die vom	FN;Gj
s:die wurde	DMHNa
s:die über	@NLM^
s:diese bis	SK8XK
s:difference #	RJB@S
s:direct .	U?@B_
s:direct :	=SKGV
s:direct by	BFGaM
s:direct from	M@LM]
s:direct of	6=IKo
s:direct on	4WC[U
s:direct ⏎	VaaG2
s:discharge :	8J?Di
s:dividend #	8NKFi
s:do .	HL?[T
s:do before	QL6c9
s:do by	dK<C=
s:do have	6N>@k
s:do three	BNGId
s:do ⏎	^NK?H
s:dob {x}	HMaKB
s:dob ⏎	<@K7g
s:doc .	CLDKb
s:document #	DNKOa
s:document :	AI5]W
s:domain expir	;EbCA
s:don't it	=M_<K
s:don't the	:NEZa
s:don't to	?G9:i
s:done the	4JgCA
s:door #	;LR<_
s:door .	cNNN:
s:door the	DOFKa
s:dose #	DI@Ce
s:dose :	?L>d>
s:down #	cOG:C
s:down the	dIM==
s:dr .	:B<:l
s:dr retir	HL@Ia
s:draft {x}	CNMOa
s:draw on	9MB]P
s:drei bekommen	<MMMd
s:drei überweisen	eMNN9
s:drop your	>J[JM
s:du :	JaY@C
s:du soit	dLAFA
s:du ⏎	cEX6<
s:due #	aL+GI
s:due $	DdICA
s:due .	R?<8[
s:due :	q:"c(
s:due be	7H79q
s:due by	?NLG^
s:due later	CM_9U
s:due of	2KDBo
s:due receipt	oMF73
s:due renewal	:E^<K
s:due rs	pMNB1
s:due total	0NNMo
s:due you	9B40q
s:due your	2@3Nk
s:due {x}	3<Lfa
s:due £	R-E2U
s:due ⏎	Z::4M
s:dues #	_F>EF
s:dû la	aLIMA
s:dürfen die	aMNO@
s:e .	V@.9]
s:e by	VMCa;
s:e until	2HUJa
s:e ⏎	DJD=g
s:each .	RFQ;T
s:each on	=HDFe
s:each the	X[<AF
s:each ⏎	_WED=
s:ee ee	>GAAi
s:eerste :	?KACh
s:effective :	4GHCi
s:effective to	LNpK1
s:effective ⏎	DEf:<
s:ein ⏎	CJFEg
s:eingang kündigung	KK=Jc
s:einspruch bis	EKCaA
s:el .	UH0:a
s:el ante	VL>7U
s:el de	5@V;a
s:el del	P:?aD
s:el se	Da7AW
s:el y	SL3>]
s:el ⏎	UAZ0H
s:electoral :	GKAAf
s:electric detail	LOENa
s:employee :	HM?Mc
s:employee this	IM=Lc
s:employment ⏎	:F]BN
s:en :	La7]?
s:en cuenta	WV95L
s:en el	7B4:n
s:en le	VJ>AQ
s:enclos and	>OFe=
s:enclos so	aOKJ?
s:end :	1E^EH
s:end january	gOCK9
s:end the	bJ5BT
s:end your	CLfN:
s:end {x}	5Lo@7
s:end ⏎	]@h9/
s:endet am	WDO;M
s:ending is	GMfN;
s:ending midnight	DNfM:
s:ending on	VX1GK
s:ending will	>QTNQ
s:ending ⏎	[J]G=
s:ends #	4Ie9D
s:ends {x}	^A==O
s:ends ⏎	Z>aD;
s:energy ⏎	ANFKc
s:enough the	?N>Ie
s:entre {x}	?L?[P
s:entro {x}	UG77]
s:epotnt #	9D2Do
s:erhalten die	BMIKa
s:es .	6J<Nc
s:es bis	4GIXT
s:est .	2H<:p
s:est au	@LBGa
s:est jusqu'au	GLeE;
s:est pour	FNHFb
s:estimat :	AJT<^
s:estimat voucher	aLGG@
s:están en	;MMMd
s:et ⏎	>K:Il
s:eur .	aF?@G
s:eur am	=LEGe
s:eur by	aOKIC
s:eur die	WG>IM
s:eur wir	G@IK_
s:eur ⏎	aD49M
s:euro wir	WZHF=
s:euro ⏎	FD4Lb
s:even with	KMJ:f
s:every .	@MA?e
s:every from	FOCKd
s:every you	]MA:M
s:example register	JMR=a
s:exces #	CI;Jb
s:exhibit #	FJ?Ld
s:expect in	;MDCf
s:expir :	?MGLa
s:expir of	HNgO9
s:expir the	1KaDH
s:expir {x}	FN8Lh
s:expir ⏎	RH[?H
s:expiration .	DGfC9
s:expiration :	<EkD8
s:expiration d'expiration	AHCDb
s:expiry :	7Cf@>
s:expiry {x}	;E0Dn
s:f #	4HGKl
s:f :	aK[D:
s:f judge	BM@Jd
s:f ⏎	CKAIf
s:factura #	:I>Fl
s:facturación del	DNIJa
s:factuur #	=GAGf
s:fahrzeug kombi	B@Q<W
s:fake triddel	cNJB?
s:fall be	bNXI7
s:fall on	cFU=;
s:familie #	?IWEP
s:familie ⏎	AI>Jd
s:family #	CMH?f
s:family .	KNJAe
s:family ⏎	YB;9S
s:farm ⏎	GMaEB
s:fax #	9IEKl
s:fecha cargo	UW>:I
s:fecha emisión	@FB?c
s:fecha la	9MDIk
s:fecha nacimiento	@I>:m
s:fee #	N7J,[
s:fee .	^I6GN
s:fee be	bJ9Y6
s:fee clos	dLFK<
s:fee due	LKJ<Y
s:fee of	hKAI:
s:fee the	AM?Eh
s:fee you	=HD@i
s:fee ⏎	^A8AK
s:fees #	kIGE9
s:fees .	8MBHk
s:fees effective	IMEJc
s:fees payable	dNMM=
s:fees the	F]=<M
s:fest wir	@IMNa
s:fiesta register	JN>Me
s:file #	UMB<P
s:file return	9KDYP
s:filing d	JL?Na
s:fill the	BOHf;
s:final :	aKAFE
s:final for	fH@Z4
s:final is	a]XG2
s:final on	SB8BY
s:final £	<aDE[
s:final ⏎	BLHJe
s:finanzreport .	DJCLc
s:fine #	RE;>S
s:fine to	aIACE
s:finish on	;MTDU
s:finish the	[H[D>
s:finish {x}	bb5I=
s:fire on	AJ8?k
s:firm on	aLMHB
s:first #	gS6H=
s:first $	nKNM2
s:first :	g;@;@
s:first at	Ua52P
s:first certificate	AIc>?
s:first cover	?LDNg
s:first due	AIOLa
s:first expect	2IKbO
s:first free	@@RBY
s:first given	GLJAb
s:first in	BIC;g
s:first is	EI?Dd
s:first of	T:H;W
s:first on	]UI7J
s:first payable	aNMM@
s:first to	>NHKe
s:first with	@IAEf
s:first {x}	[VB/J
s:fitt #	<MG=h
s:fitt ⏎	@L@XY
s:five .	PLgB:
s:five and	?NQa@
s:fix up	aNFAD
s:fixed ends	NNfM;
s:fixed on	EKbN>
s:flat until	@JF_K
s:flat you	ZGA5W
s:flight #	BJA>g
s:flight to	EMGFc
s:fois ⏎	aMJKD
s:for !	BDEIe
s:for #	=8_CZ
s:for .	J?OHX
s:for :	lW3T3
s:for ?	<FURI
s:for a	aMA@X
s:for about	MObF?
s:for after	AMBKa
s:for and	fE7W=
s:for before	_L<_:
s:for book	;N^d5
s:for by	=A-Em
s:for christma	aLJHA
s:for council	=MX=[
s:for damage	=KC]X
s:for days	?IF7f
s:for due	RL=VK
s:for favourite	>GIA^
s:for final	>_ILG
s:for first	RU5YI
s:for fixed	IMeK<
s:for flat	VGU]:
s:for free	@J:Ij
s:for fridge	CIY^>
s:for from	?FFAb
s:for gift	<J?@h
s:for half	eG?C=
s:for house	9GWFU
s:for in	cND^7
s:for is	fBDNB
s:for late	PLeE?
s:for leave	JOFJa
s:for loft	FM=Ec
s:for made	>ODHc
s:for month	?9l*M
s:for new	9H5cO
s:for notice	GM9Ji
s:for of	cHJ?A
s:for pay	cMHA?
s:for period	3FN@_
s:for price	?K3Cq
s:for quarter	[G@BL
s:for rent	BOIOb
s:for review	LL;g0
s:for roof	mLJN4
s:for runs	aH=DN
s:for school	XJlB-
s:for season	:Ia[?
s:for service	CM9?o
s:for so	IKACc
s:for spring	aCIEC
s:for tax	:MBFh
s:for term	>LH^K
s:for that	AJ>Sa
s:for the	ZG.ZN
s:for this	UNF_?
s:for time	<M]DS
s:for to	SD<VS
s:for until	TCXZ<
s:for up	6KN9a
s:for week	aJ_>7
s:for who	7H?<j
s:for winter	AL@Ic
s:for year	<:dKH
s:for you	=NdH?
s:for {x}	1D(Tc
s:for £	UH;?U
s:for ⏎	W88ZF
s:force to	AMfE=
s:ford first	JN>Me
s:forecast you	EMCIb
s:forgiven the	BMJKa
s:form #	=K?Te
s:form interest	VMD<O
s:form later	]MBU@
s:form the	>OKCb
s:form to	FNLb:
s:fr #	>KBJj
s:frai #	8NIIi
s:frau caduff	HKCHb
s:frau ⏎	1CP=_
s:free for	EMJGb
s:free gb	9Ho<2
s:free is	3ZaH>
s:free of	1HW@T
s:free on	@GS7Y
s:free the	;NA9l
s:free until	:Jc@E
s:free week	IM>Je
s:free with	6<H8c
s:free you	aLE@D
s:free {x}	>N_X?
s:free ⏎	AJ1>p
s:fri .	>LHO_
s:fri mon	FHF>h
s:friday .	8KB>i
s:friday monday	GMHEa
s:friend the	9BZ?N
s:from #	:?hHK
s:from $	?MKJb
s:from .	dDFID
s:from :	gBB3F
s:from account	n,:E<
s:from am	9H;Ij
s:from and	>Ib;N
s:from bank	MfIE:
s:from by	YEN[?
s:from card	cR2GD
s:from date	5I]IN
s:from finish	ANAIe
s:from is	aKeA/
s:from on	n>)6?
s:from pm	?M<VY
s:from through	>IODX
s:from till	@J4Mo
s:from to	@B^]C
s:from until	-GJXX
s:from up	[M^B<
s:from year	?MM]E
s:from {x}	=LJ5h
s:from ⏎	W=c&?
s:front .	<MDaM
s:frozen ⏎	bM<EG
s:full #	IMH=a
s:full :	<K=Di
s:full by	N9BaS
s:full must	kNFF5
s:full {x}	bNLL@
s:full ⏎	;MZIO
s:fund #	bCEBB
s:fund :	b@;KE
s:fund arrive	DJ;Ea
s:further our	FOGKa
s:für :	aKEL@
s:für jahr	fAGI<
s:für lebensmonate	BMIKa
s:für setzen	aGLMC
s:garage #	cGEM?
s:gas check	JM:Hg
s:gas {x}	KODNa
s:gas ⏎	IMJEb
s:gave is	ALfL:
s:gave {x}	KOAKa
s:geb {x}	FMEFc
s:gender male	INFKa
s:general ⏎	AIK:d
s:gesamt €	fHIL;
s:get #	IC6=c
s:get by	UI66]
s:get free	FM:Hg
s:get from	SK=KS
s:get on	[J_L;
s:get to	_K:ND
s:get us	UOEU<
s:get £	QOI<X
s:gets on	j;;@?
s:gets the	eK?<=
s:give back	VL?GQ
s:give from	CMJBc
s:give the	8NPPY
s:give until	hN9=C
s:given ⏎	PD@RU
s:go on	S5M*V
s:go the	eE79F
s:go to	1H7Hr
s:go {x}	bOMM>
s:goes by	DD@Fd
s:goes on	UAT6L
s:goes the	YJ74b
s:goes to	7EO4g
s:goes until	8MVDT
s:goes your	7E8Fp
s:good #	9M6Fl
s:good .	=LS=a
s:good are	TM@?[
s:good one	DNaKF
s:good to	?ET>U
s:good {x}	LI]5K
s:got on	0LIKo
s:grade ⏎	?ME^H
s:graduada #	EMBLa
s:grant the	FLpJ/
s:grant to	3Lf;S
s:grant we	YF7JO
s:grant you	BLhF9
s:green #	HMdK=
s:green ⏎	JIc6=
s:gst #	@M@Me
s:guarante to	<MeK@
s:guarantee your	?FsH/
s:guten frau	EL1Gp
s:guthaben #	5JFKk
s:guthaben €	/E?Go
s:gültig {x}	BIkA8
s:h #	@K[YC
s:h date	<MCKh
s:h m	BNBLf
s:h ⏎	6H;g@
s:had #	JCY<S
s:had for	FaMLB
s:half #	Z?A_;
s:half .	NM>J_
s:half from	NK?I[
s:half in	fMaB3
s:half on	1IVD[
s:half service	_O@MG
s:half the	_F:2O
s:half until	9L?Ed
s:half {x}	HJF>a
s:hall #	@MFHf
s:hall {x}	YOG>Y
s:hand #	aMJ@C
s:hand at	>M?fL
s:hand on	SL@BU
s:hand out	<MCFe
s:hand to	aM?>L
s:hand {x}	CMD=d
s:has be	oD>^%
s:has been	kNAE4
s:has cancell	CN>Mf
s:has extend	ALfE<
s:has for	4MCYa
s:has free	>NZ^@
s:has in	JI[?N
s:has made	MPIaA
s:has pay	6NEHj
s:has reach	EMF<b
s:has receiv	dJA5D
s:has to	CK89g
s:has told	<NDWa
s:has up	aFBKB
s:has us	JG=>c
s:has withdrawn	HNBJa
s:has you	fLIK<
s:has your	PLfJ6
s:hauptkarte vorname	GKIKa
s:have #	LF..e
s:have .	^LF=O
s:have be	NJtH'
s:have been	9I=Ik
s:have by	?GKZW
s:have check	hMC=@
s:have cheque	fMF:B
s:have clear	eNCC<
s:have due	>OLGb
s:have for	NO>>e
s:have money	JM:9^
s:have on	=GIVY
s:have out	YF_9=
s:have outstand	FM7S[
s:have pay	]L34R
s:have payment	aMEFH
s:have the	Y?m11
s:have this	ELCGb
s:have to	lNU<4
s:have with	ZNG@S
s:have you	<MDJh
s:have your	5G:>s
s:haven't by	JIQa6
s:head strategy	GNFMa
s:head to	>M;Jg
s:health to	@NSa?
s:hear at	MOFHa
s:hear for	DNGGe
s:hear us	aI;?G
s:hear you	8JSeJ
s:heard you	6MhA=
s:held {x}	FNFGa
s:hello !	ENGc>
s:hello .	OOdN<
s:hello ⏎	0DSq3
s:hemo su	7E>Ei
s:her on	NG/6f
s:here {x}	WNdL9
s:here's we	I^OL@
s:hereby that	ANFLb
s:herr ⏎	9AZ@Q
s:het bedrag	RHD?X
s:het op	aD44S
s:het staat	@MLK^
s:hi ⏎	:FNYN
s:hiermit wir	KK?Ja
s:him the	DM>Ah
s:hire #	aE9DS
s:hire the	:KcEC
s:his on	KF6YV
s:ho #	INcM?
s:hold on	1Kh?D
s:hold the	:La:S
s:hold to	7Md>D
s:hold until	XJ)cR
s:hold us	DLeH:
s:hold you	?H6:m
s:holder you	HNhJ7
s:holiday :	KC:Kc
s:holiday runs	GM<Nf
s:holiday {x}	IOG?d
s:home #	_N==I
s:home book	@MbCA
s:home is	>LFBb
s:home on	:KP[T
s:home your	:J=X^
s:home ⏎	AINaC
s:hospital #	ZL=BK
s:hospital ⏎	GNFEe
s:hour #	>IFGg
s:hour ⏎	AYK?X
s:house #	<IEKd
s:house the	[DX>B
s:house ⏎	TJ9SS
s:höhe #	MIE@Z
s:i .	Z^R=6
s:i have	PODa6
s:i it	_MF@G
s:i my	aNFED
s:i need	?Mb=P
s:i on	VL@HW
s:i the	PL@D_
s:i to	9NCIi
s:i you	.KU@h
s:i your	VI;;_
s:i ⏎	7Dc[>
s:i'd it	nM?;7
s:i'll it	>NIIc
s:i'll the	>NGFe
s:ich um	cME;F
s:id #	*HJ<o
s:id de	EJ>Dg
s:id ⏎	VBWS@
s:if #	aK7:K
s:if after	WE<CP
s:if before	aLJKE
s:if book	6KB:m
s:if by	VF?g4
s:if can't	=N;k<
s:if cannot	aNJ@G
s:if come	cOI?B
s:if contribute	FNCJa
s:if could	uL;6,
s:if do	GM7aN
s:if don't	2LkQ8
s:if haven't	KGbED
s:if is	ZEU=D
s:if look	DM?d<
s:if need	AP?eI
s:if order	;L5:p
s:if out	gLC=?
s:if pay	fNGA:
s:if rather	TO^D;
s:if ring	AONFb
s:if sign	COG@c
s:if think	HOFd;
s:if want	8NcM<
s:if £	pOMF0
s:ihnen €	2LGLl
s:ihr #	[LXH@
s:ihr :	9G:>j
s:ihr endet	?B]Y>
s:ihr ist	DMdB:
s:ihr steht	@IMNa
s:ihr vom	LO=Lb
s:ihr überwiesen	AHGCd
s:ihre #	MKhF8
s:ihre .	?K;bV
s:ihre am	bJ<IC
s:ihre für	m:;F3
s:ihre ist	2I[[G
s:ihre vom	=JLB_
s:ihrer vom	KK=Jc
s:il abbonamento	=GW:R
s:il ⏎	OE3:b
s:im #	BHEFd
s:important and	MObF?
s:importe #	b;5@F
s:in #	&C;Zb
s:in $	fNLE:
s:in :	gA2+G
s:in account	>CX3a
s:in and	OIjU3
s:in area	JNHCa
s:in at	CMD<f
s:in ballot	>KILa
s:in bank	,<95|
s:in before	8NY?X
s:in begleichen	aMNO@
s:in bite	gIKL;
s:in by	pEa@/
s:in card	OOJ=Z
s:in case	RKQ?P
s:in client	aOON@
s:in draw	>LFJf
s:in empty	^MC@I
s:in envelope	cMFR:
s:in from	;N:Is
s:in go	jI<?;
s:in hall	DNX8Z
s:in hand	ZLC_8
s:in house	QNYZ8
s:in hut	bNHCA
s:in is	?MbEB
s:in library	JOM?_
s:in lump	aNBIE
s:in mail	6MF;l
s:in month	ZLD?P
s:in name	ALj]3
s:in of	PJV6Z
s:in office	[L<OK
s:in old	EOBJa
s:in on	>A09u
s:in part	VE8FR
s:in phone	OOI?[
s:in post	5MD?o
s:in road	HM6Gj
s:in shop	^KUF?
s:in so	S=MOT
s:in street	BL:Cm
s:in the	lJ38L
s:in time	;M@;j
s:in tin	^NKX7
s:in to	=LFSY
s:in uk	LOM<d
s:in until	'AULS
s:in up	:KP<Y
s:in von	XFA>R
s:in wage	8MKMh
s:in week	[KG9R
s:in whereof	CMGGb
s:in will	ZLbA7
s:in with	;MZXG
s:in year	?N8Jo
s:in your	aCR:B
s:in zone	>N<Cg
s:in {x}	RHA-_
s:in ⏎	O=6Gb
s:inc ⏎	ALEJc
s:incident ⏎	DK@Je
s:income ⏎	CLDMc
s:indemnison #	:LLMf
s:informamo que	@LaHC
s:information for	MObF?
s:information of	DH>Lg
s:inkomstenbelast te	cNNN:
s:inkomstenbelast teruggaaf	<MMOd
s:installment #	e;?JD
s:instalment #	j5?G=
s:instalment $	qEIL2
s:instalment be	*ZCEd
s:instalment date	cJMN>
s:instalment of	MC>DW
s:instalment on	=NLLe
s:instalment £	a;CIL
s:instead {x}	UM<JZ
s:insur us	CNFBa
s:insur ⏎	FOEKa
s:insurance at	3H_DI
s:insurance page	HMBLc
s:insurance your	IMnJ1
s:insurance {x}	KNqL/
s:interest #	_IaI<
s:interest %	aJWK7
s:interest added	?NHFc
s:interest file	VMD<O
s:interest for	GM7Kf
s:interest to	;L8Hn
s:international bhd	IIGFa
s:internet #	AMEJd
s:into account	'C@aj
s:into bank	?HKEd
s:into on	:L<Jn
s:into pay	GEKOc
s:inv :	DLDIj
s:inv ⏎	^EE<G
s:invoice #	a?1:I
s:invoice :	aC;5N
s:invoice cb	IOJKa
s:invoice date	@LDJj
s:invoice due	-KHAq
s:invoice for	>NLKc
s:invoice on	aJKNA
s:invoice {x}	[L::R
s:invoice ⏎	;B?8m
s:ip server	ALKNc
s:is !	GE-6l
s:is #	~+"(:
s:is .	UX;_B
s:is :	a@=6P
s:is ;	%a5Pb
s:is a	:D^4]
s:is after	2FaR[
s:is again	KL>PT
s:is and	LY<6^
s:is as	XHaH>
s:is at	kEW2-
s:is back	NG4aG
s:is be	~E,,)
s:is before	MC)3c
s:is by	baRJ%
s:is clos	8ME>k
s:is due	bLIJ?
s:is for	H3a+U
s:is force	>KS@T
s:is from	_:(0a
s:is good	aED<R
s:is here	>LXJT
s:is if	YMA=S
s:is in	a?>?T
s:is its	;HA?j
s:is off	3N=Jo
s:is one	7LiH<
s:is only	>NR@U
s:is or	XM=FV
s:is paid	dLDK?
s:is place	?MUGQ
s:is say	_NWG;
s:is so	iL[63
s:is the	_E=GL
s:is through	WKfE7
s:is till	PKU<N
s:is to	?>^"]
s:is tot	9AI3b
s:is unpaid	cOFJ=
s:is until	G?WHM
s:is up	E@r88
s:is will	<aKLC
s:is with	PC?<_
s:is within	hMAE>
s:is your	9B?<k
s:is ⏎	1AU3a
s:isn't by	jM55H
s:issu expiry	OP<Od
s:issu valabdilitate	@F[AJ
s:issu {x}	gGOF;
s:issu ⏎	dER7D
s:issue :	<IGIa
s:issue de	>G=Dd
s:issue {x}	]JWE@
s:issue ⏎	OFa<H
s:ist zum	FLQ_?
s:ist {x}	5Kd;E
s:it .	BI9bQ
s:it a	]Ma7C
s:it an	^MC@I
s:it arrive	?NGGb
s:it at	OK;ZJ
s:it be	J;["V
s:it before	gLa22
s:it by	bA%TF
s:it due	FME@b
s:it for	]Jb:9
s:it from	<MW?Z
s:it good	@MR?b
s:it here	eOEA@
s:it i	@N[IT
s:it later	hM7Q6
s:it made	cLZJ6
s:it me	nND49
s:it monday	EN?>d
s:it no	EM6;i
s:it now	ZM=a<
s:it on	4UY,a
s:it or	ZNC2Q
s:it paid	hOIK:
s:it take	ME;XX
s:it the	IB*Z]
s:it to	TGV5P
s:it two	IOaJB
s:it until	PL[9K
s:it us	MK0aJ
s:it we	aL:^6
s:it you	jN??=
s:it your	O+>SY
s:it {x}	7BOZW
s:it ⏎	^@Y1D
s:it'll in	;GB=i
s:it's by	eOCH=
s:it's in	aMGAE
s:it's on	6Hd>F
s:it's until	8LW>R
s:its .	>MaER
s:its and	BLGKa
s:its by	GK:SX
s:its co	GMGLa
s:its on	I=T3S
s:jahresbeitrag #	JaHJ=
s:jahresbetrag eur	dGJH<
s:jan #	dLHI>
s:jasmin geboren	IJFHa
s:je is	:G26p
s:je ⏎	8EHLg
s:john ⏎	:MAIl
s:jubilación abono	BJKLa
s:julie ⏎	LL=Me
s:jury on	LOBKa
s:jury ⏎	DM7bM
s:just #	>LGIb
s:just nudge	GOeE=
s:k ⏎	:H[:R
s:katz :	ELAHc
s:katz date	INELa
s:kein erteilt	aKHED
s:kg r	@LEOc
s:kids free	GK@Aa
s:kindly by	IKHd8
s:kindly it	fOKK<
s:kindly payment	aLKDB
s:kindly that	WO]E@
s:kindly this	_LEU4
s:kl ⏎	<J_DF
s:know number	RM=]H
s:konto .	>]D@Q
s:kontoauszug #	DJIJc
s:krankengeld fest	@IMNa
s:krijgt #	8JECg
s:ksh .	FN:@e
s:ksh receiv	AOMKa
s:ksh {x}	eKDL<
s:ksh ⏎	^B36Q
s:kundennummer #	<BP@X
s:kyle born	GHAFf
s:können bis	?KZZ<
s:kündigung am	=KNIa
s:l #	ILDLb
s:l d	JNCMa
s:la .	8IUWL
s:la :	2K?Ar
s:la ante	YK:QH
s:la de	e<aL5
s:la del	?I/<n
s:la disdetta	:I7;k
s:la el	dJ8AC
s:la le	aJZJ>
s:la olmo	@MUGR
s:la patente	HM/In
s:la que	>NCHc
s:la se	UH<;[
s:la sera	6[96^
s:landlord the	NHV@O
s:landlord until	CM=Fc
s:landlord you	AOBNd
s:lane :	AOKLb
s:lane view	HN9Ng
s:lane ⏎	WK;]G
s:las empiezan	FKABa
s:last #	KbDL;
s:last .	POcJ<
s:last :	F?S1X
s:last at	EM:Eh
s:last by	XG:5T
s:last day	E>j:?
s:last for	j6NQ5
s:last increase	;LJMe
s:last is	NIbBA
s:last of	N=a-E
s:last payment	BaWN>
s:last receiv	6H>Lo
s:last was	8H5Dp
s:last with	7JaXD
s:last without	eMIM;
s:last work	CL1Cr
s:last year	>L_CJ
s:last you	VN_F9
s:last your	6Da<J
s:last {x}	SGeE;
s:late :	bNF?F
s:late of	cIFJ?
s:later .	FNFFb
s:later the	fNH?<
s:later {x}	>MATa
s:latest .	7IF@k
s:lawn ⏎	CE>?d
s:le .	U>R?O
s:le de	STW4E
s:le el	8L:=j
s:le et	MJ>ZM
s:le la	0LB8s
s:le que	_N>;E
s:le sera	;F:_O
s:le versement	@LF@e
s:le ⏎	I=OQK
s:lease :	@KJJZ
s:lease be	IM;Ne
s:lease commence	JN8Ng
s:lease is	;KaHG
s:lease on	CLhI>
s:lease the	<IQEW
s:lease up	@I[DJ
s:lease your	CKhJ8
s:lease {x}	UK1_G
s:lease ⏎	GJ5Jm
s:leav account	tA?J,
s:leav bank	eBBW9
s:leav on	,GW9a
s:leav {x}	IMB=f
s:leave :	BLEEg
s:leave by	>Jd?=
s:leave in	fL=8F
s:leave on	WGU6K
s:leave remain	DLaDB
s:leave {x}	<NaIE
s:lebensmonate bis	BMIKa
s:ledger #	?LIJd
s:left #	DMdJ?
s:left from	WJ9^H
s:left it	@NSIU
s:left the	ZMbC4
s:left your	EMcF@
s:left ⏎	5Fa4T
s:les de	[G85O
s:less #	<NR]J
s:lesson on	QMX>K
s:let have	UG"[I
s:let know	%Ica6
s:let office	BOAaB
s:level at	aK>9L
s:levy #	iIFE:
s:liam .	CMGNc
s:lic anx	GM;Mf
s:licence #	;Gi8>
s:licence b	HNaJ?
s:licence be	EKaG?
s:licence from	ML>Ma
s:licence hold	ENeL;
s:licence occupy	ENfI<
s:licence since	GLAJa
s:licence the	4GUEU
s:licence you	HNfC=
s:licence your	GLcK>
s:liebe ⏎	KFDEe
s:lift ⏎	ZG23Z
s:limite paiement	bJCI@
s:line #	4ATDb
s:list ⏎	5H;[e
s:loan #	V>/AX
s:loan c	bZDM6
s:loan on	:JXHT
s:loan paid	<NGMf
s:lodg the	_D3NG
s:look .	ENZ@N
s:look for	J@>3a
s:look it	RE8IW
s:look the	AL>=i
s:look to	KNEaG
s:look your	5GE8h
s:loopt op	BFaEC
s:lop :	=NIOd
s:lot {x}	BMAMe
s:lot ⏎	SF=8a
s:lovely in	JOJe;
s:límite pago	aG?@J
s:m #	GMCCe
s:m .	ENFEe
s:m m	UZBG?
s:m on	WMc@;
s:m verhoeven	DF@Ca
s:m ⏎	RC-dG
s:madame ⏎	9JPJa
s:made you	YJ>]B
s:made {x}	>L^JN
s:mail a	ZMA>Q
s:mail later	@MHDd
s:maintenance ⏎	aHIJA
s:make #	=NHGe
s:make by	RMJ[<
s:make payment	hMED9
s:mandate cineplay	=ATK^
s:manufacturer's on	MNaN?
s:marble cookware	@D9Cm
s:martha example	?JDJb
s:masern röteln	GNEIc
s:material ⏎	@OMNa
s:matteo ⏎	aFIH@
s:maturity ⏎	7L]JO
s:may be	ANDGb
s:may have	aOKE@
s:may in	PM<VT
s:may the	<LN^I
s:may ⏎	@LVJP
s:me #	SK=]H
s:me by	XL=[8
s:me it	IOJa<
s:me sat	GOL>_
s:me {x}	DJA<e
s:medical ⏎	LME>e
s:meet the	HL?Ce
s:member #	BHEGb
s:member the	8NfJH
s:member {x}	DLcY:
s:membership on	XI:<a
s:merci nous	YH=a6
s:message ⏎	EOGOa
s:meter #	YHD=U
s:meter bill	LOENa
s:meter ⏎	>LB^K
s:mevrouw wit	JK4Il
s:microsoft ⏎	NNANa
s:mid {x}	GNAHd
s:mile date	HL7Ki
s:mileage #	DNEKc
s:mill ⏎	BM>_H
s:minimum #	UHR=P
s:minimum $	A:KKb
s:minimum is	HNgN9
s:minimum £	aNJDB
s:minorée €	aMJM@
s:minut the	CMKGb
s:mise circulation	BMAGe
s:miss of	iLKM6
s:mois décembre	CMACe
s:mon thu	AL=^N
s:mon ⏎	IIHBc
s:monat wir	?LKNa
s:monday .	9NBAi
s:monday ⏎	JNJGa
s:money #	fNHG:
s:money be	9MILf
s:money by	kNC?7
s:money in	dOMD=
s:money on	AKEHc
s:money the	iLZ<1
s:money your	aNG^7
s:money {x}	8K?Cj
s:monsieur la	HNAKb
s:month #	VC>@P
s:month $	=LFDd
s:month :	9@X[E
s:month be	a?;EI
s:month first	)h>HS
s:month from	eKZH8
s:month go	<LbGI
s:month of	QcGJ9
s:month over	Ba9MX
s:month policy	LNAOa
s:month so	jM?@<
s:month the	1Ea2a
s:month your	9FZHY
s:month {x}	dFjK)
s:month ⏎	ZD%4a
s:monthly #	c7=@D
s:monthly $	L=9KZ
s:monthly fee	;MEMi
s:monthly parasite	GJDHa
s:monthly pass	AIO>X
s:moodley dob	JIIFa
s:more a	FOHEa
s:motion reach	ENKc;
s:motor {x}	@IVA[
s:motor ⏎	=IUHa
s:move by	ALO6[
s:moved on	;L:En
s:mr .	B7Q9a
s:mr by	@NGe9
s:mr mrs	;EJE_
s:mr the	aN:DO
s:mr your	?Ib[<
s:mr ⏎	:HP9^
s:mrn #	IM=Ff
s:mrs !	?K@Eg
s:mrs .	Nc:8H
s:mrs by	9MF[V
s:mrs your	XH@LN
s:mrs ⏎	5HPB]
s:mump #	GNDHd
s:mun de	@F[AJ
s:must back	aNQE:
s:must be	kNXD0
s:must canada	>Jd?=
s:must done	ZN>XB
s:must in	wK=7.
s:must left	9Mj4C
s:must lodg	>Laa3
s:must monday	EMAHa
s:must out	;KP6[
s:must paid	fI17D
s:must postmark	aNHJA
s:must receiv	aI6R@
s:must renew	EMbH<
s:must replac	ALcC>
s:must the	6F#fY
s:must this	YK;PK
s:must with	FG8G_
s:must you	/KW6o
s:my by	hLEW-
s:my on	BNGGc
s:n #	JE??d
s:n .	IN@Lc
s:n date	AL=Ld
s:n nachname	GKIKa
s:n osei	XC?EL
s:n ⏎	]@X6@
s:na #	FN@Le
s:nach :	<J[HM
s:nachzahlung €	U5<@[
s:name microsoft	NNANa
s:name the	FPKb<
s:natural on	FOeF<
s:nct is	ENcG?
s:nd $	=eHGM
s:nd ⏎	b?@@E
s:ne pas	2CE@k
s:nearly .	?NOJY
s:need #	|F>4&
s:need $	fMEA<
s:need be	4KeRM
s:need by	jNC<:
s:need pay	@J;?h
s:need ⏎	MO>Md
s:net #	'AEKz
s:net .	hHG9:
s:net ⏎	jA85?
s:new #	WH5B[
s:new .	>LCCg
s:new :	=d2QO
s:new by	MD^:K
s:new expir	A@JE[
s:new for	6_=KQ
s:new from	]E;WP
s:new in	9E]1b
s:new is	Ua;8S
s:new ny	hFLF:
s:new of	CN>Nh
s:new on	N:29i
s:new start	=G[CN
s:new will	+?8@}
s:new ⏎	AG;:l
s:next #	iBBD>
s:next .	@FBaM
s:next :	YG65U
s:next around	EKCKb
s:next come	0F6eK
s:next date	X@VAD
s:next day	bH:2H
s:next due	,8nU6
s:next is	;B4Ya
s:next of	<>]UJ
s:next on	OJ58a
s:next payment	n67FA
s:next read	6A=9q
s:next to	WK>5Z
s:next will	GI?Le
s:next {x}	@L<U^
s:next ⏎	YN<Ka
s:ni #	@KDJe
s:niagara trip	<HIFg
s:nicht .	JZ3_A
s:niet .	kH@:7
s:night £	@LCIe
s:no !	>LEXZ
s:no #	DB^6T
s:no .	bC/5Z
s:no :	jI8C<
s:no after	>IhC>
s:no be	;KTDR
s:no cs	HMIJc
s:no date	iEIL8
s:no debit	abG=9
s:no fee	9M@@j
s:no fees	FLDKa
s:no for	RL>Ga
s:no h	HNLEa
s:no in	9NAW]
s:no need	:MDY[
s:no on	HGE8i
s:no to	6L?Zb
s:no up	>MRF[
s:no will	=CBCh
s:no ⏎	PJ8aU
s:noch zum	AL^<K
s:normal date	?MEMd
s:normally #	AOCLf
s:nos #	HNDCc
s:not !	?NBDb
s:not :	XJbC:
s:not after	-Ga@K
s:not bill	DKCCb
s:not deliver	9NKJf
s:not for	]KdA5
s:not in	cOKa4
s:not on	AJ.?r
s:not receiv	cOLI>
s:not renew	@MdK>
s:not so	VN[L>
s:not to	EL09p
s:not until	KB9Cc
s:not you	7I_T<
s:not ⏎	5?ACr
s:note the	WN@JO
s:noth pay	0JD?q
s:noth the	:M^GL
s:notice #	BJ9Dm
s:notice .	HN>Lf
s:notice :	FK1Br
s:notice annual	BK?=k
s:notice for	CNBNd
s:notice the	3IJ<g
s:notice vacate	CNZ@O
s:notice you	AMV>a
s:notice your	?HRFV
s:notice {x}	FO<Lg
s:notice ⏎	NH:8e
s:nous indemnison	:LLMf
s:nous le	8E7dE
s:nous parvenir	eIF@>
s:nous sur	8eKE?
s:now #	kBTX,
s:now $	3Z?Ja
s:now .	CLE=e
s:now by	KL<;a
s:now it	DLe?;
s:now noth	ENAMa
s:now on	aL?JL
s:now until	bLT=;
s:nr #	2BaBS
s:number #	aBQ<G
s:number b	>NCOg
s:number be	DDFFc
s:number date	WGA6O
s:number dc	kMHN4
s:number deposit	@OHOd
s:number {x}	SMa;D
s:nummer rond	=L^=I
s:nur bis	;Ha9K
s:nur €	9G5@k
s:nurs ⏎	BLbL?
s:ny #	bFNN?
s:o #	aH5@K
s:o :	TM?KT
s:o box	DL@Ib
s:objection the	?KCf;
s:of #	ZHJ3P
s:of $	ALHKb
s:of %	PKO=U
s:of :	GAbKG
s:of account	][>J:
s:of are	aK.8]
s:of award	^G6JN
s:of back	CNIHa
s:of bank	[?XDC
s:of bill	8NIKj
s:of by	QK9]G
s:of card	EMgL<
s:of charg	BKKNb
s:of company	@MI:j
s:of date	/>_7P
s:of deposit	aO[G8
s:of due	3KJCn
s:of employment	JO=Ke
s:of euro	bG<?D
s:of expir	8FaBI
s:of flat	;KaIJ
s:of for	WK@GR
s:of form	GMVZ@
s:of goes	KCaJG
s:of half	@NFMa
s:of holiday	JF@=e
s:of is	bDR=>
s:of ksh	dLFN=
s:of last	;LJMe
s:of letter	>NbN?
s:of library	_H7:X
s:of month	S_>4N
s:of new	;H=aF
s:of old	INcK@
s:of on	Maf28
s:of parti	>KDHg
s:of passport	IOX^=
s:of pay	6cCY@
s:of pension	:^DKL
s:of per	dNLM=
s:of period	[K9K[
s:of premium	?MgL:
s:of rate	>NCNg
s:of season	;NGH^
s:of security	AMBId
s:of to	CEa>Q
s:of until	EL=Ef
s:of was	7?HKn
s:of we	CNhG:
s:of wedd	QJ@GU
s:of will	H?*[f
s:of you	dOLK:
s:of your	7M=Hk
s:of {x}	W=b6@
s:of ⏎	a1^@;
s:off #	@HR<X
s:off :	9J;Fh
s:off card	N81>c
s:off cheque	X^JO:
s:off direct	AHMMc
s:off electricity	DNFJc
s:off from	@N@@g
s:off monday	IO=Ag
s:off on	PK^L@
s:off the	aLBAJ
s:off you	VH;8_
s:off your	FN=aP
s:off {x}	4J18z
s:off ⏎	:KPQU
s:offer on	JOCMa
s:office later	aNBX<
s:office on	TN_B?
s:office the	QI98_
s:office to	IN=_J
s:office your	UH:[=
s:office {x}	5KA=n
s:office ⏎	AL=Gg
s:ohne bis	aJCFB
s:old #	IO9Mh
s:old :	8H+>y
s:old is	aL9AQ
s:on !	Pa3WE
s:on #	5XQST
s:on .	H@PNU
s:on :	I?K9]
s:on ;	bC-NK
s:on about	:K>=p
s:on account	J9b8J
s:on after	.FH8s
s:on and	PVU.M
s:on as	FOCKc
s:on back	aKC?G
s:on before	_?GMF
s:on but	eE;3K
s:on by	[H9VH
s:on card	39Y2f
s:on day	jH>:?
s:on equipment	DOGcA
s:on first	c?8Y:
s:on for	UIY7J
s:on green	9I>Bf
s:on if	:L?^M
s:on is	GLM@a
s:on it	9FIYS
s:on last	*>LDl
s:on list	<N^CH
s:on morn	MJA@[
s:on new	9eF:I
s:on next	XZ6=K
s:on not	RI=BY
s:on of	]6<?T
s:on or	@MCKd
s:on phone	CMKFc
s:on roof	?Ia_5
s:on saver	@LaFC
s:on so	cKa17
s:on statement	[J@_;
s:on term	MLX;U
s:on that	fO?F=
s:on the	0BPaO
s:on two	4GAAj
s:on until	)CI0e
s:on van	RK0[L
s:on way	4^@=a
s:on we	FM9Fh
s:on window	;LVMU
s:on with	5J^BM
s:on year's	UL2e>
s:on you	MK6_T
s:on your	aKY9B
s:on {x}	2DKW]
s:on £	oIIF5
s:once know	]MD@I
s:one .	6LQEg
s:one :	bJ=:J
s:one a	dKAC;
s:one and	CFBe<
s:one by	pLFQ,
s:one from	cL;@D
s:one get	VM?F]
s:one is	bNGGD
s:one month	GG@F^
s:one on	F?X@R
s:one start	;LbID
s:one the	9DVaW
s:one to	aMVL=
s:one you	KNcI;
s:one your	<L_@M
s:one ⏎	PL;Ab
s:online ⏎	FNGGb
s:only #	-KJ;s
s:only a	=LLHd
s:only month	:H>aG
s:only the	aNdA1
s:only up	=LgF>
s:only {x}	?K;@j
s:op #	?LaBU
s:op .	ZMCZ?
s:open #	NI9J_
s:open :	<K@aM
s:open at	9LVDV
s:open on	>ISZK
s:open the	5L2Th
s:open until	BMC<d
s:open {x}	NI;k9
s:optician ⏎	JMWa@
s:or #	DF5_M
s:or a	aOFJB
s:or barcode	AONMa
s:or by	GE]Z6
s:or form	BNK?c
s:or in	_OHO<
s:or it	fNCI=
s:or the	UK;OM
s:or up	UMc96
s:or without	?NFZQ
s:order :	4aBBK
s:order acc	BaJIB
s:order be	W;8=X
s:order by	;JDP[
s:order date	BMFMd
s:order noon	BMJEc
s:order set	UN?ER
s:order the	;KF[a
s:order to	FM>Kc
s:order your	AIdH@
s:order {x}	ABA;l
s:order ⏎	GJHJa
s:original date	CJ??d
s:other #	^D?@K
s:other are	aM[H8
s:other has	<NHCg
s:our #	WE:MP
s:our .	HFX3T
s:our :	0FBBs
s:our account	jNMM6
s:our and	AOJEd
s:our at	HK6Bf
s:our by	[I[W/
s:our clinic	GOKh9
s:our for	3J;ZZ
s:our from	:LGBg
s:our in	EOaMA
s:our of	RMAAa
s:our on	EGM9]
s:our open	FNCJa
s:our says	>O@Gh
s:our to	;Lj=:
s:our will	5H?@q
s:our with	AM<Hg
s:our ⏎	BM:_K
s:out #	8FOm8
s:out .	S]R=G
s:out date	>GoD3
s:out it	BJB8j
s:out on	@JUHR
s:out order	HM<Mh
s:out the	GB=j@
s:out your	a]"<H
s:out {x}	bF;JC
s:out ⏎	:H5Nn
s:outside .	ANbD@
s:outside door	DMV<P
s:outstand #	YI;7Q
s:over #	6KO]R
s:over last	<K[Z9
s:over s	:NEAk
s:over the	dNMCA
s:over us	PNA=Z
s:over ⏎	BMF@c
s:overdraft effective	FLDKa
s:overdue :	BNG9f
s:owe #	_B:@K
s:owe service	=JWFO
s:owe £	7KFLi
s:owes #	FJ<<b
s:owing #	aHLJ8
s:owner pay	cNNJ<
s:owner unit	?LIJd
s:oyo resort	DKGGb
s:p #	gJ@D=
s:p .	J;CVZ
s:p a	IObL>
s:p ren	@JZGK
s:pack #	LM<Ne
s:paga el	gG??:
s:pagado tres	;MMMd
s:page #	3GDEn
s:page of	a=";S
s:page ⏎	;H;]R
s:paid #	N9.5a
s:paid $	CMNNa
s:paid .	UB8>W
s:paid :	,F_HP
s:paid after	kN?M7
s:paid by	[I-4Q
s:paid card	+>2B{
s:paid for	?OKNb
s:paid full	JJdED
s:paid midnight	eM?L:
s:paid off	_NcD5
s:paid on	aL1NR
s:paid or	eNEE@
s:paid thank	=KHEg
s:paid the	^F+[B
s:paid to	DKfD?
s:paid too	:MG>g
s:paid you	VF+UT
s:paid your	1B?Dr
s:paid {x}	@H]7U
s:paid £	lNLF7
s:paid ⏎	^AC5L
s:painter on	DNA>d
s:pan #	FMAJa
s:paper the	]N?a:
s:par .	KJ@A]
s:par avant	eNID<
s:par by	@F[AJ
s:par le	XG@6Z
s:paragraph the	DOIa@
s:parent :	DK<?h
s:park #	CIM:b
s:park a	FNCAc
s:park at	>L_;I
s:park is	?MW@V
s:park on	?IHC^
s:park ⏎	=LAGe
s:part labour	7M^DI
s:part paid	:MNNf
s:part the	WK9[D
s:part ⏎	X:C<M
s:participation famill	aHJLA
s:parvenir le	[K?@N
s:pass #	SDX@J
s:pass .	?NMEW
s:pass to	BMFIe
s:pass £	a8>KG
s:pass ⏎	=GP9[
s:passport :	aH[;=
s:passport on	BKO>W
s:past after	dKAI@
s:patient #	RJA<T
s:patient :	EMDMc
s:patient kavitha	JIIFa
s:patrick's clos	GNIFa
s:pax ⏎	IMIKb
s:pay #	h3*/L
s:pay $	P@>EY
s:pay :	8G3Dt
s:pay amount	lJCA7
s:pay before	OM;;Y
s:pay bill	aOMH?
s:pay by	fD?7E
s:pay claimant	iNLH6
s:pay date	eOOO<
s:pay for	aJ:[C
s:pay instalment	eOLM;
s:pay later	cNJH>
s:pay of	2HGKn
s:pay off	AHMMc
s:pay on	EC:Bb
s:pay or	ZG@BM
s:pay penalty	bNKF<
s:pay sdge	cMHA?
s:pay the	YH>.Q
s:pay this	@N]MI
s:pay to	c?=HE
s:pay until	8MUG^
s:pay you	PJ?FX
s:pay your	2]?<a
s:pay {x}	&J:bo
s:pay £	OCD@V
s:pay ⏎	a>6DQ
s:payable #	]77TP
s:payable :	LKE?_
s:payable advance	bNKEA
s:payable full	hOJL8
s:payable or	XJ?AO
s:payable the	TJ>?P
s:payable you	RH=AW
s:payable your	5DAHi
s:payable {x}	/MFIr
s:payer le	RG6<W
s:payment #	al315
s:payment $	M9BGY
s:payment .	j@6I?
s:payment :	1178u
s:payment account	rAKF2
s:payment be	D]54Z
s:payment by	rG?B+
s:payment clear	bMLI@
s:payment coverage	MObF?
s:payment date	a2:=F
s:payment due	Lb?>H
s:payment for	>JGMd
s:payment on	,fFHP
s:payment reach	JJG7a
s:payment the	HA?>_
s:payment to	SC?:V
s:payment you	KB97]
s:payment your	LfZG.
s:payment {x}	C>5S^
s:payment ⏎	d657J
s:payout #	1C?Fp
s:penalty {x}	>LC]S
s:penalty £	hODK:
s:pencill in	FOH@f
s:pennine bank	DF=Bg
s:pension #	6LMOj
s:pension up	HN@Lc
s:pensión jubilación	BJKLa
s:people .	aN=KC
s:per .	cEaR.
s:per ⏎	SE^<F
s:period :	AL1Mq
s:period amount	<KJMh
s:period charge	DLAMf
s:period lot	?LAKh
s:period on	^KTJ;
s:period the	JH9Hh
s:period to	T>^>F
s:period {x}	ESe>B
s:period ⏎	>H^[=
s:periodo :	UJ>CR
s:periodo del	DNJFd
s:periodo facturación	ALCGd
s:periodo {x}	YM<GQ
s:permit the	?LgD<
s:permit to	KMnJ0
s:permit ⏎	aN9aA
s:person nur	GNEKa
s:personal .	aM=EC
s:pesa show	XLH?Q
s:pet ⏎	YC??V
s:phone is	TNaM;
s:phone on	@EBBi
s:phone the	@N>Q_
s:physiotherapy session	@LH=i
s:pick from	?J9@j
s:pick until	<L>fA
s:pick up	OK9>[
s:piece #	DJHKa
s:plac {x}	ENGGb
s:place the	SLbV8
s:place to	RK=a:
s:plan #	LRb0G
s:plan .	FLaHC
s:plan :	H68XT
s:plan be	aKDGD
s:plan by	C>3Rb
s:plan next	e=DL>
s:plan on	VCJ=S
s:plan you	GM=[T
s:plan your	JKhH7
s:plazo el	cNKN=
s:plazo ⏎	I<99c
s:please $	kLLK6
s:please and	;MZIW
s:please before	UKa;9
s:please by	YE84X
s:please in	SNEb5
s:please it	HB.j%
s:please or	UIB4]
s:please sure	bOIHD
s:please that	bM=<I
s:please the	4@>vK
s:please this	cJT9>
s:please us	uE18A
s:please your	=D]g<
s:please £	YKJ=K
s:plot :	GK=aU
s:plot b	DK7Bj
s:pls by	aMJD@
s:plus .	=K9?g
s:plus le	S?KMP
s:pm to	KNk?5
s:pm {x}	4L9]P
s:pm ⏎	>K?XR
s:po #	OBX>N
s:point #	>H9Am
s:policy #	:FPFY
s:policy $	FJcI>
s:policy .	7KZGQ
s:policy :	>FgAA
s:policy date	=IPDY
s:policy on	;HSAS
s:policy renew	KP@^N
s:policy {x}	ZKwJ%
s:policy ⏎	FLFGd
s:pop and	VJ@>Z
s:por ante	aNHa4
s:pos #	ENG>i
s:pos ⏎	HNMGb
s:post back	;OCi=
s:post by	>NFSW
s:post message	FOFNa
s:post you	AKZ:X
s:post ⏎	]L@WD
s:postmark later	aND@C
s:power attorney	EMeL?
s:power be	QL?BY
s:power ⏎	GMCMa
s:premis #	HN>Me
s:premium #	]C_>=
s:premium date	aNGMB
s:premium due	TN?DT
s:premium the	UO@MY
s:premium £	aEGNC
s:premium ⏎	a:3CK
s:prend le	=DZ?M
s:prepaid #	=ECEi
s:present runs	IOfO;
s:president title	EMDKc
s:previou #	BLNNa
s:previou $	=JOPd
s:previou {x}	MOBKa
s:previou £	8HOOi
s:pric until	FM@Ib
s:price #	8HKG_
s:price due	qIC;/
s:price on	;H6Jk
s:price one	BN@De
s:price to	MK<Fa
s:price until	=FOJV
s:print :	AK@;n
s:prior :	dNON<
s:pro buchbar	GNEKa
s:promis pay	AOHAb
s:promoción del	DMEHb
s:promptly if	aOMH?
s:prélèvement #	_aFL1
s:prélèveron votre	8eKE?
s:próxima :	;DX=U
s:pump ⏎	AL9]Q
s:purevax vaccine	HLEBe
s:put on	^E0QG
s:put right	cNF?D
s:période {x}	DM:Ll
s:qty ⏎	GMKBa
s:quarter {x}	^N:HS
s:que están	;MMMd
s:queda en	cNKN=
s:quote until	?L7Gj
s:r #	mF=1@
s:r .	aMFCC
s:r adeyemi	6iHD<
s:r paid	@N@Le
s:r ⏎	RJ:4Y
s:ra bonfanti	GJACa
s:ra ⏎	EJ?Ag
s:rabi #	HLEBe
s:rabi :	=K4aF
s:rabi given	CIJ:a
s:ran on	BK:Ih
s:rata il	bLFF@
s:rate #	I=IDa
s:rate are	?L9Ih
s:rate from	@N?Ng
s:rate the	aNaN9
s:rate your	6ImF7
s:rate €	iJBN8
s:rate ⏎	3KPAd
s:rather it	DJ<j9
s:raúl sanz	CL>Fg
s:re invoice	;OMHe
s:reach .	aJADC
s:reach bank	@HHBf
s:reach by	YC'PR
s:reach in	@OJHc
s:reach on	:HQ=b
s:reach treasurer	EMBBf
s:reach ⏎	SEf97
s:read #	dKHEA
s:read .	^N_D8
s:read :	DM;Jj
s:read {x}	RL:B^
s:read ⏎	BG;?j
s:ready collection	a;@7H
s:ready ⏎	@OaHG
s:rebate #	jJGK7
s:recall ⏎	CL=Dc
s:receipt #	?MHEk
s:receipt :	CMCIj
s:receiv #	LC?6a
s:receiv thank	BMJIa
s:receiv the	ZL@^6
s:receiv you	dLKLB
s:receiv {x}	JM=Be
s:receiv ⏎	9GSFY
s:receive #	CGDHa
s:rechnung #	;E6Am
s:rechnungsbetrag €	bKHI>
s:rechnungszeitraum {x}	ILCHa
s:recibo #	4KHLl
s:record to	LNAKa
s:record your	=MMaF
s:record {x}	KO:Lh
s:ref #	6EMD_
s:reference #	lC5A:
s:reference :	BMILd
s:reference ⏎	FK>Hf
s:refill #	>K]CL
s:refund #	:F<8n
s:refund :	DKDGa
s:refund the	XL=@P
s:refund {x}	>KE@h
s:refund £	BMHIa
s:reg no	HOGKa
s:register #	;ND]^
s:register you	NPaKB
s:register your	OO>Jd
s:registration #	@MXKT
s:registration .	ON1Fe
s:registration on	aJOH>
s:registration {x}	bJgI-
s:reiseversicherung am	@EW@O
s:releas {x}	0M?Dr
s:relevé compte	CFAEe
s:relevé compteur	AGACa
s:rely medical	DOGcA
s:remain #	WGb>0
s:remain .	aL:X=
s:remain force	JNdL>
s:remain until	8KWFR
s:remainder #	MKIa7
s:remedio ⏎	IL@Fd
s:remind that	RLaE<
s:reminder {x}	:LLHc
s:remit #	bMNJA
s:remittance #	AKMOa
s:ren {x}	GMgL9
s:renew it	:ITGT
s:renew the	bKZB>
s:renew your	=E_HE
s:renew ⏎	aa>M?
s:renewal policy	LN@Na
s:renshaw {x}	KJEJa
s:rent #	f>5@E
s:rent flat	EOEKb
s:rent for	eKB>D
s:rent not	JB=;b
s:rent the	_G<;J
s:rent we	CMIJb
s:rent you	fMVK6
s:rent {x}	CNKKb
s:rent ⏎	ANJNa
s:rental #	<^=KS
s:rente €	?LKNa
s:repartido tres	cNKN=
s:replacement should	?MB?c
s:reply by	@OFj5
s:reply this	GOFa>
s:report :	DL@Aj
s:request you	aM?AP
s:request ⏎	;F;?l
s:requir pay	aOMNA
s:reserv you	GPBKc
s:residence .	LNAOa
s:resident the	AM8Hk
s:resort ⏎	DM@Ke
s:rest be	ANJEb
s:restart {x}	dM=B@
s:restmüll {x}	HM=Lh
s:result be	@HECi
s:result the	aOHMA
s:retail #	IM?Mc
s:retta matteo	aFIH@
s:return #	gJIA:
s:return by	@KCf?
s:return christma	BMDIc
s:return the	RJ8M[
s:return this	BNK?c
s:return to	BH@>g
s:return you	8GA9n
s:return ⏎	BJX>P
s:ridgefield #	<LfK<
s:ridzuan ⏎	EJFGe
s:right the	QLT9S
s:right use	@MLAZ
s:rijbewij geldig	JKfG:
s:ring by	>OFbH
s:rm ⏎	NF=?^
s:road #	fJBW6
s:road be	AG:Ai
s:road on	QMY=J
s:road ⏎	?KU[G
s:roll #	aNMMB
s:roll .	9INH^
s:roof your	jMMN5
s:room #	=JX=a
s:room .	=J<Wc
s:room the	DMB@f
s:round on	;MCEh
s:round the	AK@Dd
s:roy date	HLGJa
s:rs #	gR#Y9
s:rs .	aJDCD
s:rs due	oNJB1
s:rs is	dKGI;
s:rs ⏎	a@2.N
s:rue ecol	iMII8
s:runs :	KMjN5
s:runs midnight	WObO;
s:runs on	Y<j>1
s:runs to	TG=A]
s:runs {x}	aA;PY
s:régler le	YC89R
s:réglez réparation	bLLM;
s:réparation #	bLLM;
s:röteln :	GNDHd
s:rückzahlung #	<MMMd
s:s #	V52XO
s:s date	CLADj
s:s katz	ENAJc
s:s montenegro	?IJIc
s:s {x}	?LvJ*
s:s ⏎	IKCId
s:sa #	@LKKb
s:safety ⏎	ELV@U
s:said .	fJPC9
s:sale .	@NFMa
s:sale :	CK>Je
s:sale the	@L>Kd
s:sale {x}	<M:@n
s:sat #	:J@5q
s:save #	?LDIh
s:save %	;J:?h
s:saving ⏎	>L<Gj
s:saw on	DL=Ig
s:say by	6J9fT
s:say the	YJ8AW
s:says can	aNP@F
s:says on	XDI@M
s:scaffold up	BN@Jd
s:schedul date	SB>XP
s:school .	cLEJ@
s:school at	CMF=g
s:school ⏎	N?SBV
s:se ante	4ICAl
s:se el	4BL:a
s:se en	NW:CP
s:se le	?DW?Q
s:season on	:NCDg
s:season £	=OLNd
s:seat a	IJ9YR
s:seat ⏎	<LYBV
s:second #	pLGD3
s:second $	HML_?
s:second due	CLK;b
s:second of	QG>DV
s:second on	fFAA?
s:second payment	gJMK9
s:second £	eJNN<
s:second ⏎	dDW:9
s:secondary ⏎	FMCEe
s:section d	IM=Lc
s:section detail	MObF?
s:see by	aIA>G
s:see important	MObF?
s:see on	SE4;Y
s:sehr frau	5BQ>a
s:semesterbeitrag #	WF>IN
s:send #	dIE3S
s:send a	>N>j7
s:send back	1LaDK
s:send before	RK;9^
s:send by	cG3FF
s:send on	BMHHa
s:send photo	>OBf<
s:send the	INDaC
s:send to	SE7G]
s:send your	QKRa3
s:send £	aJH?I
s:sent on	GOHIa
s:sent the	aMDDI
s:sent your	8H<?o
s:sera .	BJ>]K
s:sera au	>MALd
s:sera le	8^8;R
s:sera sur	4e9UE
s:serial #	?HXEN
s:seront le	>LIHd
s:server #	ALKNc
s:service #	aLVD@
s:service .	FN?cD
s:service :	1C],Z
s:service be	[K1Lb
s:service bill	>K@Id
s:service date	HN1Kp
s:service for	mHKM3
s:service next	RLC^>
s:service s	3H_CH
s:service will	;J?Lh
s:service {x}	7J^=N
s:service ⏎	,Af0N
s:set on	K=D@a
s:settl the	iMD@9
s:settle with	aOGCF
s:setzen fest	aGLMC
s:sex ⏎	IJ@Fa
s:sg #	LP@Ob
s:shall credit	=DGIg
s:shall for	aK9FQ
s:shall in	ZOZM?
s:shall on	5BaBJ
s:shall the	aDZB<
s:shall your	d<9EC
s:shar f	>KKLb
s:share #	fIGI=
s:share the	HH=<_
s:sheet of	4IGHn
s:sheet the	UN=VN
s:should by	YF25Y
s:should come	5NIGk
s:should finish	FN@Ga
s:should here	]L>LC
s:should in	UKA2Y
s:should it	1J@@p
s:should the	3NDaT
s:should to	?O>bS
s:should with	HK9P[
s:should you	7L><m
s:show #	<L7_V
s:show the	aLJAI
s:show your	<KEIi
s:shut #	_M@;H
s:shut {x}	FNECf
s:si ante	ILJa=
s:si payez	f@GB>
s:sich bis	<MGbC
s:sie #	=G;9k
s:sie .	CJ;>f
s:sie am	WD?VI
s:sie aus	?LKNa
s:sie betrag	aHFCE
s:sie bis	>IWLX
s:sie bitte	^K?U9
s:sie das	WG>OO
s:sie für	BMIKa
s:sie nicht	8]V@M
s:sie rechnungsbetrag	_MLI@
s:sie zum	EJ7gA
s:sie €	_F<BI
s:sig teresa	GJACa
s:sign and	:K;WY
s:sign before	;N@VX
s:sign by	4J6Am
s:sign send	HOJ^@
s:sign the	;I99k
s:sign {x}	WL;BV
s:signature du	DFeB:
s:since .	FKgZ0
s:since and	>MR]H
s:since ⏎	9FP:a
s:small check	BLLNc
s:so #	eEBBC
s:so .	WIR<J
s:so as	cOIBA
s:so can	:KGBf
s:so come	=M[AZ
s:so do	eLa<0
s:so i	_NBa6
s:so is	JK><c
s:so it	jMCS4
s:so need	[Ia;3
s:so to	]ND9Q
s:so we	^L;T>
s:so will	=KdGD
s:so you	aKTJB
s:so your	aNH@H
s:soit plus	dOBA@
s:sold not	FMD@g
s:sold your	=MVHW
s:solde au	?KFHd
s:sorry the	CLFMc
s:sort by	gMG?7
s:souscrit {x}	;KU<S
s:special for	aMKNA
s:specimen :	>DFBf
s:spend #	:K?Fk
s:spend before	=I^>P
s:spätesten {x}	;ICZX
s:sr %	AM;Il
s:st #	JNCMa
s:st $	DfKM6
s:st due	jNNM6
s:st hospital	CKC>k
s:st notic	FJKDa
s:st scout	ILFEb
s:staat .	8HGIi
s:stall the	<LDHa
s:stamp your	?EX@M
s:stand on	RLaK?
s:stand ⏎	<M:Do
s:start #	FNP=T
s:start .	WI:Gc
s:start and	COeM<
s:start on	RB3^K
s:start your	@K7Jj
s:start {x}	8JWDP
s:start ⏎	<Ca<M
s:state statu	JL?Na
s:statement :	MJ2El
s:statement account	5L=Hs
s:statement be	?KGKj
s:statement for	?LAIi
s:statement from	MN=Ne
s:statement the	?NEaK
s:statement this	IOEMa
s:statement to	IL?Ed
s:statement your	DM7Jj
s:statement {x}	?I3Eq
s:statu #	AK<Mg
s:statu active	FKeK;
s:statu approv	=GDEd
s:statu ⏎	DG7;h
s:stay h	DOGNb
s:stay until	7K5@p
s:stay {x}	cH?EB
s:steht .	@IMNa
s:still .	aNACE
s:still after	[L?EL
s:still claim	?MNUM
s:still come	aOKMA
s:still on	cJDG@
s:still the	ZN@a:
s:stop at	@NXHQ
s:stop on	CKdE@
s:stop the	>J_II
s:stop ⏎	IN@Hc
s:straight the	9MFEg
s:street #	HO@Je
s:street date	aNJKC
s:street on	?K<_K
s:street {x}	HO>>j
s:student :	GK;Ke
s:student is	JJR6V
s:student ⏎	HMaM=
s:su de	EDh<A
s:su el	VU3@M
s:submission open	EM?]G
s:subs £	eNIJ;
s:subscription on	CJeJ<
s:such .	@H:Bh
s:sum be	cOLC?
s:summon appear	BNFGe
s:sunday thursday	COFCb
s:supply be	IN<De
s:sur compte	E[8PI
s:surgery flu	GOHBb
s:svp of	GNFMa
s:svwz #	DLGKc
s:switch on	<HRJU
s:t d	aM]L8
s:t ⏎	8I[GQ
s:table #	ELFd?
s:take #	6l9KC
s:take from	]2FMQ
s:take on	X969a
s:take to	cK:P>
s:take up	=MBRa
s:taken of	^aCD<
s:taken on	:^=MS
s:taken the	ND?D[
s:taken your	Oa8OC
s:tan ling	BBAAb
s:tan ⏎	<KCFg
s:tard {x}	FNH>a
s:tax #	S?6>Y
s:tax %	:MFMh
s:tax :	GFX>P
s:tax ended	>MDKe
s:tax ending	@J7Mi
s:tax file	BNK?c
s:tax for	:K4<q
s:tax on	ZNaN9
s:tax rd	aMCJC
s:tax the	VLP<L
s:tax to	3J_DE
s:tax your	5MFDh
s:tax ⏎	T?N8T
s:tb #	ALHNd
s:te door	cNNN:
s:te vóór	ZFA=M
s:tel #	BMAJj
s:tell by	*GZl&
s:tell of	IOCaA
s:tell what	GO@d@
s:ten days	5M;Ph
s:tenancy #	^LaG7
s:tenancy date	@KaJI
s:tenancy on	HM8Ji
s:tenancy the	9JhE;
s:tenancy ⏎	AK<Hf
s:teresa nata	GJACa
s:terhoeven am	IJFHa
s:term #	u<PI2
s:term :	3KB?i
s:term for	UL]C@
s:term from	;NbKA
s:term on	:MbCJ
s:term open	GOFKa
s:term to	QLZ@I
s:term {x}	<EO2e
s:term ⏎	WIV8M
s:termination employee	IM=Lc
s:terug ⏎	>JCCd
s:teruggaaf m	<MMOd
s:test on	EK;@j
s:test ⏎	?KGWX
s:th .	[MH^:
s:th each	4dGHH
s:than #	O_HG@
s:than .	UL<KW
s:than on	IM>a>
s:than paid	eGKH?
s:thank !	?GE<j
s:thank .	RK7RS
s:thank choos	bHAKF
s:thank for	BE9=l
s:thank mr	=MKNd
s:thank the	FMaJE
s:thank your	;LE^R
s:thank ⏎	GI;8a
s:that #	gFB9E
s:that .	UM]R?
s:that arriv	[NIV@
s:that be	<M9Hj
s:that by	WG&c9
s:that can	6MQ/d
s:that due	OM>:[
s:that have	RMQa;
s:that hold	SLQ5T
s:that is	ZMaJ7
s:that on	?NT^J
s:that passport	INpE0
s:that the	7JXaD
s:that third	eNEJ<
s:that to	ALO9_
s:that until	[O[C;
s:that us	eM;>B
s:that will	CMJMa
s:that work	KN@aH
s:that you	=NiGH
s:that your	9KGIj
s:that {x}	dNE=@
s:the !	<F9ZY
s:the #	S1Q6U
s:the $	g;6;A
s:the %	SO_K?
s:the .	Z2CBW
s:the :	a9PKF
s:the ;	ZMW;H
s:the ?	XK?BW
s:the a	aMH]2
s:the about	3K6aa
s:the account	rF6a+
s:the after	]aXL/
s:the and	JAUaC
s:the are	HD3*h
s:the as	YNZ@E
s:the asking	3MGCk
s:the assessment	FOLKa
s:the at	nEA'C
s:the back	GDl6C
s:the bank	^E=>I
s:the before	qA'T7
s:the begin	]M^I=
s:the being	QBa=H
s:the below	PJ5P[
s:the board	[MF[<
s:the bond	?MNZO
s:the book	iI6<@
s:the box	[>T?K
s:the by	W=Ee:
s:the call	^LFX<
s:the card	6Cp8;
s:the centre	8I77s
s:the certificate	AJcDB
s:the claim	bMHN>
s:the clas	JN>Bb
s:the clos	kGNY/
s:the come	YH^7<
s:the company	aL6ET
s:the contract	OJD3a
s:the cost	hMF<=
s:the coupon	]N@HP
s:the course	9J:aV
s:the court	ZI<8P
s:the cut	BL:Jg
s:the date	?J7Og
s:the dated	OH1Ca
s:the day	XCaO:
s:the days	eJ/8Q
s:the debit	5aECV
s:the deposit	LJD@^
s:the desk	WL=YA
s:the driver's	UM=<Y
s:the due	7G8)t
s:the ended	=K?Ig
s:the ending	UXU<B
s:the ends	]LaE;
s:the family	FKaED
s:the fee	c@07I
s:the fees	@M_IP
s:the figure	X^IE>
s:the finish	:KmH6
s:the fixed	=LZGP
s:the flat	9L9Dj
s:the follow	aNIFB
s:the for	P:APZ
s:the form	4MCl;
s:the from	9FQU[
s:the front	EMLDb
s:the fund	aJA=M
s:the gate	;JEFg
s:the gave	OHI>U
s:the gets	aG8:K
s:the give	_H6:L
s:the go	HF?3i
s:the goes	WLJ>P
s:the grant	@NZEO
s:the group	GMD@e
s:the half	kMJA8
s:the has	G@;"r
s:the hold	MM?Aa
s:the holiday	NE?Ba
s:the home	KN>Cb
s:the house	YI6JQ
s:the i	8M?Fk
s:the if	4MHMc
s:the in	@BUNS
s:the insurance	GKrJ-
s:the interest	8HgI=
s:the is	O7G?^
s:the isn't	mNEC3
s:the itself	RIW@L
s:the know	:L:bQ
s:the last	<JCFd
s:the law	=L0Jp
s:the lease	8aR;H
s:the leav	NG?DZ
s:the lesson	VFW:G
s:the letter	eLIH=
s:the library	CN^Z>
s:the licence	=JZ:U
s:the list	3IEZU
s:the loan	fG]M5
s:the man	[HA?L
s:the market	7LRG[
s:the match	8IJ>k
s:the matur	=Nd[9
s:the meet	aJE=E
s:the money	_G>DG
s:the month	7J^EN
s:the must	:A59o
s:the night	BOCJc
s:the not	WL91T
s:the notice	@OFId
s:the number	CMa>H
s:the of	UJV9N
s:the off	CMGGb
s:the office	iE>g*
s:the officer	CMRd7
s:the one	QAR8R
s:the open	9H94q
s:the or	gMU7:
s:the orchard	<KGBi
s:the out	[L4SI
s:the pack	[NR;M
s:the park	JL:?d
s:the part	:H2<n
s:the payment	JXZ4L
s:the period	XA;A^
s:the person	=IJ>d
s:the plan	;Jj?:
s:the plann	BCKJe
s:the please	WLI?W
s:the pot	WLG?R
s:the premis	LNAOa
s:the price	Q]c77
s:the r	]K?=K
s:the rate	RFbH@
s:the rent	bE2FG
s:the report	*M^aJ
s:the road	CB>bD
s:the roof	QL8@d
s:the rota	?OJe=
s:the run	8GCaL
s:the runs	(CJ:b
s:the said	eJEE<
s:the says	YKY<A
s:the season	YO:Ca
s:the service	[MU[9
s:the shall	DB<Bd
s:the shop	aM@DE
s:the should	/JJSb
s:the show	^L@EH
s:the shown	?CMNd
s:the shut	WGT<J
s:the side	7L>Al
s:the since	DNCHe
s:the sits	<JB8j
s:the slip	ZI?e6
s:the st	cKDH@
s:the start	WKD-X
s:the station	AJ8?k
s:the stop	7Fd=F
s:the sum	YE9>U
s:the tax	fI4G?
s:the team	UI?YI
s:the term	FCH4^
s:the th	W]76J
s:the that	DB,Ti
s:the the	b6/5M
s:the three	aN>ES
s:the ticket	?Kh=;
s:the till	kMF?8
s:the to	U?OJI
s:the trip	JPBKa
s:the two	_JaI4
s:the under	FNcJ?
s:the until	7?U[M
s:the want	LKV7V
s:the was	"GRT^
s:the water	;I>Bi
s:the we	iGE?>
s:the week	7LfH@
s:the were	@OLLb
s:the which	dNF?@
s:the will	8*0?}
s:the with	UA-fD
s:the within	CMHaF
s:the would	MKG;Z
s:the year	SCa;C
s:the you	J@U/T
s:the {x}	ZLM@N
s:the £	Vd95B
s:the €	bLFFA
s:the ⏎	W7>JV
s:their #	OML?W
s:their to	TK9TZ
s:them on	@NGF^
s:them the	aNGX?
s:then #	a6GJP
s:then it	GNCEa
s:there be	>J?@m
s:there noth	<MKJf
s:therefore on	_KYG;
s:they on	FKbE?
s:they'll on	;J3m8
s:third the	aOI@C
s:this #	?KQF^
s:this $	O:DG[
s:this .	c@,]D
s:this :	FBS7[
s:this ?	;JYTA
s:this agreement	ILDIc
s:this are	DM@Ic
s:this back	fNE9H
s:this be	NaS>F
s:this cover	8M1Ju
s:this direct	CeMH7
s:this for	@KaDK
s:this is	B@]1W
s:this not	BI<U^
s:this price	KNaOC
s:this shall	3Fa>K
s:this since	DKAHc
s:this so	HJP?Z
s:this taken	bLFDC
s:this the	VFV;H
s:this to	GIDGb
s:this until	PDQ4R
s:this what	8aIKG
s:this you	UK>XJ
s:this your	GY<FW
s:this ⏎	CI=De
s:three .	SDP4S
s:three :	GE<C_
s:three and	JH^>G
s:three for	;NCGi
s:three of	XKF@M
s:through .	GM[?O
s:through {x}	gL>E;
s:ticket #	<LVCa
s:ticket .	<L>Ij
s:ticket :	aJ;>L
s:ticket be	?JAaH
s:ticket the	OHW;R
s:ticket to	<KKd<
s:ticket you	?NaFJ
s:tiene hasta	=KaCN
s:till med	:EP9Y
s:time compliance	XH9@[
s:time lifetime	<H]?M
s:time pay	kMCN5
s:time sunday	>NKIb
s:time the	UIVW@
s:time to	bMEL9
s:time ⏎	CKD<h
s:title :	GMGLa
s:title date	GMGLa
s:title svp	GNFMa
s:to !	ODa?M
s:to #	QaXH@
s:to $	8VJ@f
s:to %	AL8Fl
s:to .	R;BZM
s:to :	Q/>"^
s:to a	A=6pD
s:to account	'[4Am
s:to again	:MAcK
s:to all	8L>?i
s:to am	>J=?n
s:to and	NJZ=M
s:to any	9NZ@]
s:to anyth	IM@A]
s:to as	?NEbC
s:to away	8NPI^
s:to back	aM<QA
s:to bank	?5<Se
s:to before	IG2P]
s:to bill	a<ICD
s:to by	L@<UV
s:to card	GI>4g
s:to check	@LWMT
s:to clear	lNGB3
s:to close	=IS=S
s:to court	EN;l2
s:to debit	>^Fa:
s:to door	DLHBb
s:to effect	DKcAB
s:to end	,Fa8L
s:to ends	BL>aI
s:to for	?_UY@
s:to form	SMD<R
s:to from	OD/QZ
s:to given	aK?]/
s:to hand	KI@aI
s:to here	eOGD=
s:to in	aD9IL
s:to is	>M[EL
s:to issu	FO:Ld
s:to it	k="3T
s:to last	CLBKa
s:to lodg	XK;U@
s:to member	6N^FT
s:to mrs	cHFMB
s:to natural	FOeF<
s:to of	EMaHD
s:to off	:L[;X
s:to office	;OGe=
s:to on	K?C@b
s:to our	-H]XK
s:to out	2Fc7N
s:to paid	cC=5H
s:to pm	=Nb^:
s:to public	>N<Ch
s:to renew	CMiH7
s:to rent	nHAD3
s:to return	8JF]Y
s:to road	]N<>T
s:to saving	;aFLO
s:to settl	zJ94)
s:to shop	bLW=<
s:to should	ONaa0
s:to sign	hJ?=<
s:to so	8MaQD
s:to start	8MD@j
s:to submitt	8L:j:
s:to summon	GOFa>
s:to that	LJK7]
s:to the	G8KI[
s:to their	gKF>=
s:to them	7LRc>
s:to there	_MXL>
s:to this	fG83G
s:to to	jLWX-
s:to under	HMbKB
s:to until	"BZk:
s:to up	':X^H
s:to us	[H9TK
s:to visa	SW>IK
s:to who	?OAWU
s:to with	^IMK?
s:to within	MME;[
s:to you	"F?T~
s:to your	g1L8H
s:to {x}	/HaEW
s:to £	U41/a
s:to ⏎	?Y9^N
s:told pay	RMJ>T
s:toll #	;NNOf
s:toll :	Ea4]B
s:top of	7cALF
s:top on	C=@Lf
s:top up	iG=D<
s:topical contr	GJDHa
s:tot met	K@UVD
s:total #	Rb:/K
s:total $	B>?aZ
s:total .	eJGB@
s:total :	A4D=g
s:total due	gUC>:
s:total kg	DJHKa
s:total £	:gI>P
s:total €	bAAKB
s:total ⏎	eJHEA
s:totale €	UB1ET
s:toward due	7ME=j
s:town by	cMHGC
s:tramitado baja	AM;Ff
s:tran #	8F8@n
s:transaction {x}	6L==k
s:transaction ⏎	GOEOc
s:transfer small	DLLOa
s:travel ⏎	>GR]D
s:trial on	a?PCK
s:triddel fake	cNJB?
s:trip :	9JbFD
s:trip the	fGC<J
s:troi ⏎	:JADj
s:trust ⏎	aKSF@
s:try card	j@?H5
s:tuition year	qIFJ.
s:turn a	aMOJ;
s:turn by	;NB<g
s:turn on	HN=Lf
s:turn so	XMaJ6
s:twelve month	@KaLI
s:two #	JJ9Jb
s:two .	>Fp=<
s:two :	kEKK6
s:two and	4JRUV
s:two be	aK@;P
s:two before	Nc8C7
s:two by	[MJW@
s:two for	2J<aR
s:two from	GNBHd
s:two of	TI;JY
s:type .	?I?5q
s:u de	ZIM9K
s:u het	QL:>a
s:u op	a@19P
s:ueber vom	FMFJa
s:uhr .	8G=?k
s:uhr ⏎	@NFaI
s:uiterste :	aI@^7
s:um bis	fIA8E
s:um uhr	?IBEe
s:umlage #	eMNN9
s:un .	<HU6Z
s:un de	:MaEF
s:und :	CKGIa
s:und ⏎	>J:Dk
s:under #	;JIIa
s:under s	WF9CV
s:unihakka sdn	IIGFa
s:unit s	?IJIc
s:unit ⏎	4aY:C
s:unles #	jM<H;
s:unles is	jM:I9
s:unles tell	<Mg8E
s:uns .	CK1<m
s:until .	2]DF_
s:until :	;NjF9
s:until pm	9N<Aj
s:up #	G^J2P
s:up $	I:AOd
s:up .	JKC:]
s:up book	FNCDc
s:up date	^M]B;
s:up due	9D8l7
s:up friday	9MLC]
s:up level	cMHA?
s:up midnight	aOYL;
s:up payment	M_MM@
s:up the	dDT0A
s:up you	[H?FI
s:up your	YLaH>
s:up {x}	7@"/~
s:up £	0CEaX
s:up ⏎	aIX;E
s:upcom order	BaJIB
s:upi ⏎	@LcF?
s:ursina geb	HKCHb
s:us #	a;E[=
s:us any	HOBa?
s:us by	PMXL7
s:us in	HNi:=
s:us later	TN@[G
s:us look	@NFbA
s:us on	@IG@a
s:us or	QNaC>
s:us that	>K9Fi
s:us the	eIO2B
s:us this	hMD:=
s:us you	FN5gH
s:us your	TK7Oc
s:us {x}	.GV1k
s:us £	aHIJ@
s:us ⏎	VG9;Y
s:usd #	DLJNb
s:use #	>NAaC
s:use before	=KZ=Q
s:use by	7Hj6E
s:use days	HN@Nb
s:use the	BNfY3
s:used #	DK=Ie
s:used accident	GE;Da
s:used the	:FOJ[
s:used to	>NL?^
s:usual new	EIHBa
s:utbetalningsplan signe	1IJHm
s:uw is	?C[<Q
s:uw op	>F1<k
s:uw van	9I9;o
s:uw verloopt	CGeC:
s:v #	>K0=p
s:v ⏎	KM=Md
s:vaccination ⏎	BD=ZR
s:vaccine year	HLEBe
s:valabdilitate festisieniiiicikestt	@F[AJ
s:valid #	;LUKT
s:valid :	8C^7H
s:valid to	=KX;P
s:valid until	LN9Kh
s:valid {x}	>Fa7H
s:validity your	ENdF>
s:value #	7G_c:
s:van #	77E.n
s:van .	<K6aY
s:van tot	FMY@K
s:van ⏎	XI7]N
s:vat #	[T9FY
s:vehicle #	6GY>W
s:vehicle for	?LaKJ
s:veos ridzuan	EJFGe
s:versement #	oJKM/
s:versicherungsbeiträge das	bIJJ?
s:vic issue	ENFNb
s:view ⏎	JNICa
s:vigor el	=MYGO
s:virement le	AHFJa
s:visa #	=JTHX
s:visa a	FLEIc
s:visa you	LOeM;
s:vom bis	@ITAV
s:vom ist	KO<Me
s:von eur	K:?C^
s:von euro	S_?@C
s:von konto	S]DH<
s:von €	T158[
s:vorname ⏎	HKILa
s:vote the	@MFZV
s:vote your	DKCAa
s:votre :	Qd>_1
s:votre a	:B9<h
s:votre avant	aIF]8
s:votre de	LWW5J
s:votre du	>E?Fe
s:votre est	DD8>e
s:votre le	NO;5V
s:votre santé	EM8Kg
s:votre sera	FF@Cb
s:voucher #	?KEIf
s:voucher ⏎	_LVF;
s:vous #	5KCGl
s:vous avant	^M:@X
s:vous de	_FN4C
s:vous jusqu'au	[B6^1
s:vous la	aKJID
s:vous le	=Ma=H
s:válida el	=HFC_
s:wage #	9HRNa
s:wage be	ALILa
s:want #	gK@>?
s:want by	aOJY9
s:want money	RK@BV
s:ward #	EODNc
s:ward {x}	FMCLb
s:was #	4IK@i
s:was and	KOcL@
s:was before	JN:Kf
s:was by	;E4Km
s:was for	1KgGM
s:was from	@MQLV
s:was in	:L;In
s:was on	JDL=_
s:was out	FN=Kg
s:was to	Q?0<c
s:was under	JNENa
s:was with	BNALg
s:was {x}	SL@?Y
s:was ⏎	:JAAh
s:washington next	<LfK<
s:water :	RI@JZ
s:water be	FJ:Mi
s:water ⏎	aHADE
s:we !	KO?Ci
s:we #	^?U<E
s:we .	[LaZ2
s:we :	?MONc
s:we a	=NG_F
s:we about	EK=:g
s:we after	cIS?F
s:we ask	bIa92
s:we asked	9OJJe
s:we at	WL==W
s:we book	8KB=i
s:we by	MW>BR
s:we debit	iZEL/
s:we for	gCG.B
s:we hold	aJ6VD
s:we in	MG3UZ
s:we keep	dM_F4
s:we look	dMJE@
s:we need	FO_Z:
s:we off	RJC;Y
s:we on	TG3LZ
s:we only	<Od^6
s:we pass	DNKNa
s:we pay	5IHKl
s:we put	.IACq
s:we receive	aOIFD
s:we send	7IGHl
s:we that	HLS?X
s:we the	b?6DG
s:we them	9OaAQ
s:we to	G>-Ji
s:we you	.@[4i
s:we your	V:)Ie
s:we £	NA@BZ
s:we ⏎	W>d27
s:we'd grateful	bMIE@
s:we'd to	=LZ.d
s:we'll again	RBH7Z
s:we'll it	J-OTU
s:we'll on	W<Pe9
s:we'll the	TW72P
s:we'll them	9H9=l
s:we'll this	1eFAN
s:we'll to	aC;3b
s:we'll you	.H7Gw
s:we'll your	We01D
s:we'll £	,nCLT
s:we're .	;NFCf
s:we're from	@MHKa
s:we're on	QKA9a
s:we're our	8MaJP
s:we're the	[L;JN
s:we're to	_KDa8
s:we're your	?KF>c
s:we've on	BMJHb
s:we've the	KK=MY
s:we've you	7MWMR
s:we've your	:C)Eu
s:wedd is	dNF@D
s:wednesday ⏎	:N[;Q
s:week .	ZCD]8
s:week hour	>MNNc
s:week in	aNGGD
s:week is	FL?:d
s:week on	da_['
s:week the	FJcDK
s:week to	UM=G^
s:week which	[L>a=
s:week you	LE27c
s:week {x}	<KX3^
s:week ⏎	WGB?P
s:weekend {x}	BNBAb
s:weekly from	JLFHa
s:went on	AD;Gk
s:were for	YN<FW
s:were on	HG?Db
s:were to	BNDLa
s:were until	_N@BJ
s:what leave	<aKLC
s:what owe	kL??6
s:what paid	4KJ;m
s:what will	I^OL@
s:wheeler xx	8LEJi
s:when be	7CNLh
s:when fetch	aKJIA
s:when file	VMD<O
s:when spend	FMDMa
s:which #	7GjG9
s:which be	]a49J
s:which due	<MP@a
s:which on	aH1ZG
s:which to	dL5@J
s:which you	XNa?C
s:who by	9KDCg
s:who on	ENFGa
s:who up	AMDAb
s:whole paid	[N:NZ
s:wij het	WG=?R
s:wij u	jI?W0
s:will #	AFCHf
s:will :	AHMMc
s:will a	;KAHk
s:will added	XC=DU
s:will asked	[A>a;
s:will at	9Ea8W
s:will automatically	IaDLA
s:will back	:KF@j
s:will be	O6F:_
s:will between	HLFJa
s:will bill	n=EN3
s:will by	3a?Bb
s:will cancell	<MgK=
s:will charg	"uF=8
s:will claim	@YDCP
s:will clos	:HWGU
s:will collect	9aF@N
s:will credit	9=ALp
s:will debit	kI1BF
s:will deduct	3_ENW
s:will done	<IVBV
s:will draft	@MLNa
s:will drawn	c@CLB
s:will for	O=]:H
s:will from	^_;F<
s:will hand	5IAHm
s:will heard	IKCLa
s:will held	;HF]N
s:will in	A=R7a
s:will includ	6@CKp
s:will into	GDKNc
s:will it	S<,-e
s:will longer	8Hh@?
s:will made	4IHIm
s:will mail	<I=aN
s:will off	a;D?M
s:will on	ZCKY@
s:will open	XH]?C
s:will out	FVJ8X
s:will outside	GOJHa
s:will paid	;=5Go
s:will post	?L=Dh
s:will present	Z>?LS
s:will produc	BMHNd
s:will put	d<9?E
s:will ready	=C;aM
s:will releas	=I>Ck
s:will return	<LGDi
s:will sent	PE>D[
s:will shut	7J7Cq
s:will taken	_c7A;
s:will the	LVT0Q
s:will to	C=kX5
s:will with	?H_FK
s:will you	;Aa1b
s:will your	R[I3M
s:will £	MY=HP
s:wind on	;FYAN
s:winifr ⏎	FMIKc
s:winter at	FN@Jb
s:winter payment	1KFDn
s:winter {x}	AL8Ik
s:wir #	f:BA?
s:wir ab	3fAEB
s:wir beitrag	@[HJL
s:wir ihre	aI2?V
s:wir um	QE9^<
s:wird am	?GCT]
s:wird bis	8GAFi
s:wit uw	CBJ@a
s:with #	L<aUE
s:with .	ZH<a?
s:with :	_L6BP
s:with before	aL4WI
s:with by	^?L=H
s:with card	JFO7[
s:with check	^IZI<
s:with due	9NKGg
s:with employer	LNBMb
s:with for	EJT8a
s:with from	0DTAa
s:with is	>KSLW
s:with january	EFEHa
s:with money	dOHJ?
s:with on	[Bf09
s:with one	;_]L<
s:with salary	:BFJf
s:with this	9]>HO
s:with until	>L>2j
s:with wage	-D=6t
s:with will	>If]6
s:with ⏎	DK9dF
s:withdrawal #	>NL@d
s:withdrawn you	5NIIj
s:within days	Z@']I
s:within hour	?MFZY
s:within week	DL?3e
s:within work	5KC>l
s:without .	LM?Cb
s:without until	TL:aS
s:without up	ONQa6
s:wohnung #	@LRKU
s:won't on	GN?Kb
s:won't you	@M]@M
s:work #	NI>=a
s:work .	]F6TH
s:work :	>Jg<@
s:work days	DMDLa
s:work issu	MM>Cd
s:work of	@FcLG
s:work on	LOANa
s:work the	:LE@c
s:work your	CK:Hi
s:work {x}	?H:^a
s:world day	<I=ZT
s:worth #	8JaLF
s:would been	7NKFi
s:would grateful	bOLF@
s:would let	HOEa>
s:would to	aMJAC
s:writ {x}	BM:?j
s:write the	BODc>
s:write us	=O_Y:
s:wrong us	BNEc>
s:wurde .	;ND>h
s:x #	aYWB=
s:x issu	MNdK?
s:y #	?LHGe
s:ya pagado	1JGLn
s:yard ⏎	INFKb
s:year .	:GjY1
s:year and	HNeN;
s:year clos	@MaLD
s:year date	FLFOb
s:year for	TKPa9
s:year it	<LfG;
s:year n	XC?EL
s:year on	OEY<K
s:year rate	IOBNa
s:year the	1a]EB
s:year those	QM_I<
s:year to	;IYVH
s:year up	<MhK<
s:year we	8K]HP
s:year you	CNiF<
s:year your	>GZCL
s:year {x}	aH@BK
s:year ⏎	C<SYK
s:year's £	HNbOB
s:york #	hFLF:
s:you !	XH;=Q
s:you #	";Z&~
s:you $	@?94m
s:you .	XBa-E
s:you :	dENS9
s:you ;	2JP;h
s:you a	"CPKg
s:you after	DJJ=a
s:you and	ML@Ea
s:you another	<L=Ah
s:you as	=NfLA
s:you ask	<NFaK
s:you at	/KO=n
s:you be	+ChS@
s:you been	XLK>Q
s:you before	8E+Rh
s:you book	=OaGN
s:you by	RE*NU
s:you canada	XJ^?A
s:you cancel	>ISa7
s:you change	BN=i6
s:you come	2KE_X
s:you cover	A]_H<
s:you do	9K6hO
s:you drive	=OQBV
s:you entitl	?M?Ke
s:you for	H@SIQ
s:you from	[KZA@
s:you full	>Ma9T
s:you get	JI26l
s:you given	aOANG
s:you had	GN>?e
s:you have	:CV"h
s:you her	aJ=a=
s:you home	=N7aP
s:you in	YFn/0
s:you is	7LsZ'
s:you it	x@S@"
s:you it's	LOaa8
s:you keep	>MM<Z
s:you later	4MV<a
s:you leave	ENN?]
s:you look	:NFMd
s:you make	ZM7^=
s:you me	_GJ;J
s:you month	IKS@U
s:you no	:K_;a
s:you not	+BQOe
s:you noth	0LPEl
s:you on	Y;:MU
s:you one	cM@CB
s:you our	aM<?F
s:you out	>Kd>E
s:you owe	fLEH6
s:you paid	NE8>]
s:you pay	kE1.D
s:you requir	ULb@>
s:you return	gOKB:
s:you see	/ACFt
s:you send	5JX0f
s:you settl	<MJEg
s:you sign	AO_S:
s:you spend	?MSh3
s:you stay	;NgDC
s:you still	IM67f
s:you stop	cLU96
s:you tell	AN^P<
s:you that	YO^K;
s:you the	m;KR8
s:you to	VAgS/
s:you tuesday	EOHGa
s:you two	4HZ=a
s:you under	CN@Ib
s:you until	^aJ,=
s:you up	XG<GW
s:you us	EB[?X
s:you use	@JVAW
s:you we	;M^XF
s:you will	;]aB;
s:you with	/DaDU
s:you you	2KTYT
s:you you'd	dIEI:
s:you your	ZAE?T
s:you {x}	AF[9Z
s:you £	2@<9r
s:you €	>OJMe
s:you ⏎	aE/OM
s:you'll #	4LA?m
s:you'll be	AMa@J
s:you'll it	8MREd
s:you'll paid	1ADJp
s:you'll the	0KVBk
s:you'll to	kNSC2
s:you'll your	8K5;l
s:you're !	INX^>
s:you're .	OD6IX
s:you're by	JMH]@
s:you're on	=MH:c
s:you're the	XL;a@
s:you're to	%GPaV
s:you've #	FJ<Cc
s:you've it	[OF^:
s:your !	9J<hA
s:your #	W3X)N
s:your $	SZ<;I
s:your %	EOiO7
s:your .	G1aFK
s:your :	].FUH
s:your ;	MB?WO
s:your ?	=I=cN
s:your account	IaJGK
s:your again	d??BD
s:your amount	DHKKa
s:your are	7Ko78
s:your as	HZQ:N
s:your at	aCX_4
s:your back	cC1<G
s:your badge	LMaN@
s:your balance	<LaNF
s:your before	BDaV@
s:your begin	JN@Kf
s:your bill	YB1;[
s:your by	22%M|
s:your can	;I:>l
s:your car	5EY<[
s:your check	X?UW?
s:your claim	?KMMa
s:your come	:H[DM
s:your company	=MB>g
s:your count	HGJ:]
s:your cover	P?PGQ
s:your credit	>DeC>
s:your daily	HN@Nb
s:your date	SH:9Y
s:your dated	,GELx
s:your day	1AIS^
s:your deal	@NXJL
s:your deposit	6LSBY
s:your detail	2H3iR
s:your direct	3j?DA
s:your due	9H^9X
s:your ends	T;q61
s:your expir	>HVDO
s:your eye	?LBc@
s:your finish	BIiG8
s:your for	7/WTU
s:your free	ILhH8
s:your from	R>(_X
s:your get	[HaE>
s:your goes	?ISGS
s:your has	D;OA_
s:your in	?>P[P
s:your indemnity	BLaK@
s:your insurance	?IlE:
s:your is	?4aKU
s:your laps	dKNE@
s:your lease	?D_HF
s:your licence	9H^CJ
s:your machine	LLaK@
s:your mandate	=ATK^
s:your may	6K99m
s:your medical	BKea3
s:your membership	?GiF;
s:your meter	?J9WY
s:your must	]G(ZQ
s:your no	9H_RL
s:your number	FL?Ra
s:your of	<-a3a
s:your on	bTFI?
s:your one	CK=Jg
s:your or	LMG<c
s:your order	N>3UZ
s:your park	ALn?5
s:your pass	0@XTO
s:your passport	AGW;V
s:your pay	HE6Ic
s:your payment	EW94_
s:your pension	:@5Fn
s:your phone	?J?Qd
s:your plan	]c4PF
s:your policy	;KB]^
s:your promptly	aOMH?
s:your protection	IKbC<
s:your rate	9HYKQ
s:your reach	=CXDa
s:your read	EO@d>
s:your registration	MIgH3
s:your renew	]Hc>7
s:your return	0G;fT
s:your runs	9?R@V
s:your said	^NRK?
s:your says	:CX>N
s:your seat	QM>D_
s:your service	5G/Jy
s:your should	aLEGC
s:your signature	9K?[[
s:your start	=J*Gv
s:your statement	[E:AW
s:your stop	>LjI=
s:your storage	CFY@O
s:your subscription	RGW8O
s:your switch	GJTa=
s:your term	DLfL<
s:your test	GL@;l
s:your that's	aMSE@
s:your the	^>J:K
s:your three	^?FLG
s:your ticket	QKW:S
s:your to	;>j2M
s:your travel	INaIA
s:your trial	FIkK6
s:your until	ZHT1G
s:your up	VKI<W
s:your valid	GM@Na
s:your visa	[Bj;2
s:your wage	HC:Ae
s:your was	;DE>m
s:your we'll	;EKCj
s:your week	[b_G0
s:your will	UNa(C
s:your with	*]aX=
s:your within	4H>=o
s:your work	JLgJ6
s:your year	aBbA7
s:your yearly	COFJd
s:your you	PKQ<S
s:your {x}	AJ4Qc
s:your £	N;>5a
s:your ⏎	G3EaO
s:zahlen so	?LKNa
s:zahlen spätesten	ZKEZ<
s:zahlung am	;J@Bi
s:zeitraum {x}	LOBMa
s:ziehen zum	T>LJS
s:zone for	WGYF@
s:zone runs	KMaNA
s:zu #	aGA@K
s:zu %	8H9Ek
s:zuiveringsheff #	aHNNA
s:zusätzliche #	ALKNc
s:{x} #	bDP=E
s:{x} $	ca/=/
s:{x} .	=:=Kg
s:{x} :	2@TOX
s:{x} aais	EI?@f
s:{x} account	GIDAb
s:{x} after	8HZJc
s:{x} all	=MC@f
s:{x} am	7E,Xc
s:{x} amount	TGH@Q
s:{x} and	^EG<L
s:{x} annual	HLI@b
s:{x} application	GNLa?
s:{x} are	MLY<R
s:{x} asked	;NMKe
s:{x} b	ELiK9
s:{x} back	AMBCa
s:{x} balance	eH>9D
s:{x} be	dA/5L
s:{x} been	?N]a9
s:{x} bill	@M:Ii
s:{x} bis	:M5cJ
s:{x} book	BN@>f
s:{x} by	3L?;o
s:{x} c	=LiE9
s:{x} can	fM=C>
s:{x} ceas	IJcG<
s:{x} charge	KJEGa
s:{x} check	?K:Il
s:{x} clos	FN@@g
s:{x} collect	V=9XR
s:{x} concert	@LGIe
s:{x} das	=ZXED
s:{x} date	ZDJ0P
s:{x} day	0H58u
s:{x} de	?Lf;=
s:{x} departure	GI>Da
s:{x} deposit	cJ<GD
s:{x} die	EJ?Bb
s:{x} direct	A=GEj
s:{x} discharg	DJBCd
s:{x} due	e?-P@
s:{x} en	<L:>p
s:{x} end	BKpI/
s:{x} ending	UKhM4
s:{x} ends	<JjZ6
s:{x} even	FMH2o
s:{x} expect	BNEGa
s:{x} expir	EIqD.
s:{x} expiry	LLbI>
s:{x} fecha	YH<:R
s:{x} first	[76,[
s:{x} for	:N5Et
s:{x} fri	GMJDb
s:{x} friday	FMGDa
s:{x} from	1a*F_
s:{x} good	DNiI7
s:{x} have	dM<4H
s:{x} he	cMHD?
s:{x} home	FOJJa
s:{x} i	.JECs
s:{x} i'll	@OHJb
s:{x} if	AC?bN
s:{x} in	@GAMa
s:{x} instalment	gMMM:
s:{x} is	PLS>P
s:{x} it	8F<Mg
s:{x} july	<L<Kk
s:{x} l	JL@Le
s:{x} la	NHW8O
s:{x} last	eU73D
s:{x} m	QH+Eh
s:{x} mar	aLEK@
s:{x} max	GLKJa
s:{x} may	SN;Kc
s:{x} member	WO=?a
s:{x} mile	GJ4Ij
s:{x} must	INZ?R
s:{x} new	ZF3@a
s:{x} next	@.]RJ
s:{x} no	6HR/d
s:{x} not	2M;bV
s:{x} notice	GM;Gf
s:{x} of	>KaGF
s:{x} off	=L9Bj
s:{x} on	UC9:a
s:{x} op	BK7Di
s:{x} open	ALFAa
s:{x} our	:LFEg
s:{x} out	AN=Kg
s:{x} paid	aK/>P
s:{x} pass	GL7Kj
s:{x} passport	BM8Z^
s:{x} pay	qHL;1
s:{x} payment	h?:@B
s:{x} period	DL8Mm
s:{x} pm	DK>8k
s:{x} pressure	GKEHb
s:{x} print	=LFGe
s:{x} rabi	CK=]L
s:{x} reach	FONGa
s:{x} real	HIJ?e
s:{x} receiv	=NHEh
s:{x} register	KM>@g
s:{x} reopen	DNCGf
s:{x} return	CMcIB
s:{x} s	9M@Hi
s:{x} second	bCD3M
s:{x} send	cMA[1
s:{x} service	2G^4S
s:{x} should	;L^3Q
s:{x} sign	AM^9P
s:{x} spend	@Ik84
s:{x} stand	dNIN>
s:{x} start	>L@Fe
s:{x} statement	BNGMd
s:{x} stay	>JGB^
s:{x} summer	HO@Ce
s:{x} term	AM7Cn
s:{x} thank	ZI<JM
s:{x} that	4Ld@P
s:{x} the	[V=8Q
s:{x} there	@KWJU
s:{x} three	hMIM8
s:{x} through	@M?Ij
s:{x} ticket	GL@Ei
s:{x} to	37pW9
s:{x} travel	EM:Fh
s:{x} two	OM]G@
s:{x} u	;L?Ak
s:{x} unpaid	7KCKl
s:{x} until	GNoF1
s:{x} up	?MPBU
s:{x} us	>NEDd
s:{x} valid	;Dt90
s:{x} valuation	BI=<e
s:{x} we	a?M%K
s:{x} we'll	X0.aH
s:{x} we're	OIA>^
s:{x} we've	NOCIa
s:{x} wir	aE@FM
s:{x} with	SL@DQ
s:{x} you	b@HHG
s:{x} you're	[LI=M
s:{x} your	M<3Z^
s:{x} {x}	N6)?q
s:{x} £	c;-@O
s:{x} €	J;@=a
s:{x} ⏎	5>1]h
s:£ !	CMFFc
s:£ .	^I7"W
s:£ :	cKDK?
s:£ a	ObK4K
s:£ and	]C?8Q
s:£ are	eNFEB
s:£ back	?LG9g
s:£ cash	:J]FN
s:£ come	<G:Ml
s:£ deposit	?OOJb
s:£ due	G@A1a
s:£ each	YDC=M
s:£ fitt	CNJBc
s:£ for	^7-PJ
s:£ from	N]@DL
s:£ goes	a@9JL
s:£ has	pMHA4
s:£ if	ZG;3Q
s:£ in	X:?SL
s:£ is	_[94B
s:£ must	oMIA5
s:£ now	eLGO<
s:£ of	:M]CV
s:£ off	;MAGh
s:£ one	aI?LH
s:£ or	eME<C
s:£ paid	7HBEl
s:£ please	oMKD2
s:£ pp	@LJJd
s:£ reach	CGIFc
s:£ receiv	3MLMn
s:£ settl	6KKIk
s:£ this	aJ<?Y
s:£ through	dMCL>
s:£ to	dBU,?
s:£ total	;NNLf
s:£ was	<KHMj
s:£ when	aJIMA
s:£ will	H^3?U
s:£ with	UI=GQ
s:£ within	YM?KL
s:£ you	9MINf
s:£ {x}	f?;Z9
s:£ £	IZ4CV
s:£ ⏎	YP?'W
s:ª entro	bLFF@
s:ª il	:LEJf
s:à #	_H<]7
s:à au	RJ=DV
s:à avant	H?c"M
s:à de	JH*P_
s:à du	Ea>DY
s:à h	LL=g8
s:à le	B>R[G
s:à pour	VB3WH
s:à terme	JMbJ=
s:à à	iJDB8
s:été le	;<7>o
s:überweisen bis	5KDCj
s:überweisen den	gJF<A
s:überweisen ihnen	<MKMe
s:€ #	[<BFI
s:€ .	mX-/?
s:€ abbuchung	f@=a2
s:€ am	=2^?S
s:€ auszahlung	;HCBf
s:€ bitte	hGE=:
s:€ by	dJD5B
s:€ clear	>NNOb
s:€ das	HE;Ja
s:€ der	8TDCa
s:€ die	O@BCZ
s:€ el	Ra4HG
s:€ exigible	hDFK7
s:€ fecha	W/D@S
s:€ for	S^6AH
s:€ from	SX@JG
s:€ fällig	]E9BI
s:€ ihnen	@KKJa
s:€ in	1K;>r
s:€ is	BKCCb
s:€ la	?C==h
s:€ le	UF;DR
s:€ noch	iK>=:
s:€ paga	MGHa;
s:€ per	8KcDG
s:€ plus	WM;BO
s:€ prélèvement	f:EK=
s:€ receiv	?KXKM
s:€ se	]C@CH
s:€ until	SL;DX
s:€ voor	:MIJf
s:€ votre	a/A?X
s:€ vous	dMIG>
s:€ want	LJIa8
s:€ will	6H=Kl
s:€ wir	U:=BV
s:€ wordt	oJFL0
s:€ zahlbar	VD;BQ
s:€ zum	eH=@@
s:€ {x}	dA9DE
s:€ à	cX<:8
s:€ échéance	k>:J6
s:€ €	?ICLk
s:€ ⏎	YT:"N
s:₹ ⏎	<ECGh
s:⏎ #	aC[D?
s:⏎ $	_.49M
s:⏎ %	aJ/@M
s:⏎ .	=3V*^
s:⏎ :	5FULZ
s:⏎ a	=:d;Q
s:⏎ ab	DE7Hm
s:⏎ about	JLB@b
s:⏎ above	bNBAE
s:⏎ accept	2Cf6N
s:⏎ after	g7M;?
s:⏎ agreement	-L[Ea
s:⏎ alarm	DMAIe
s:⏎ am	C%F'f
s:⏎ amount	iGGG<
s:⏎ and	I:Z,X
s:⏎ annual	3LD=r
s:⏎ any	[NMV@
s:⏎ application	:M?;k
s:⏎ appointment	KNCaC
s:⏎ as	9GAEl
s:⏎ attend	DMHKa
s:⏎ auf	7Ee@@
s:⏎ away	9MCLg
s:⏎ b	DFt8/
s:⏎ back	8L?cM
s:⏎ balance	Q>:Da
s:⏎ bank	c_JN2
s:⏎ be	H?F>b
s:⏎ bedrag	;NLLc
s:⏎ before	N=kI6
s:⏎ begin	=H?El
s:⏎ beginn	FJDHa
s:⏎ betaaldatum	eEFI:
s:⏎ bill	DH=Ai
s:⏎ bis	H6bEC
s:⏎ blood	GKBEa
s:⏎ book	UH-aE
s:⏎ bought	>HEJe
s:⏎ break	KNIIa
s:⏎ by	E3a.^
s:⏎ c	;J;Wa
s:⏎ call	@F?;i
s:⏎ camp	ILFEb
s:⏎ can	TA:aN
s:⏎ card	?bJ;J
s:⏎ carte	CLjE5
s:⏎ change	>MBh9
s:⏎ charg	e3EJB
s:⏎ charge	Ab5CO
s:⏎ check	-D_=S
s:⏎ cheque	9MMJg
s:⏎ cita	>K<Gh
s:⏎ clear	>D<=f
s:⏎ clos	)B2Y]
s:⏎ code	6K1=t
s:⏎ collect	LdD7B
s:⏎ collection	]ZDJ5
s:⏎ com	;HUFR
s:⏎ come	5L><o
s:⏎ committee	]KG=J
s:⏎ concert	@NK>j
s:⏎ confirm	4LF>p
s:⏎ council	YL=DT
s:⏎ court	6K@Dp
s:⏎ cover	?JDFc
s:⏎ day	Q;OWI
s:⏎ days	hJCL9
s:⏎ de	8Og[=
s:⏎ deadline	NBA5]
s:⏎ debit	2lP?@
s:⏎ del	[KY9D
s:⏎ dem	EL;Kg
s:⏎ den	@><@f
s:⏎ der	]6[Z3
s:⏎ des	<J/Er
s:⏎ di	>H2Bo
s:⏎ die	6J[JM
s:⏎ disc	HLdE>
s:⏎ disregard	@NMJ_
s:⏎ do	ML=MX
s:⏎ dob	CL9Kk
s:⏎ dose	8F>Mc
s:⏎ double	CNLf<
s:⏎ draw	GNFHd
s:⏎ drop	>IKEf
s:⏎ du	@TRSN
s:⏎ due	U-^O?
s:⏎ e	S>@HP
s:⏎ effective	>J+Kt
s:⏎ el	.FGcQ
s:⏎ en	6aCCW
s:⏎ end	-BO;a
s:⏎ ended	KM@Lc
s:⏎ ending	>CMF]
s:⏎ ends	=Cv;2
s:⏎ energy	gC8@:
s:⏎ even	=J?RY
s:⏎ expect	aEE@G
s:⏎ expir	<@a8K
s:⏎ fee	SJG:T
s:⏎ fine	fMCD:
s:⏎ finish	JL:Jh
s:⏎ first	AI5Do
s:⏎ follow	:LDaU
s:⏎ food	:KTC_
s:⏎ for	";:Xu
s:⏎ force	IIb?B
s:⏎ form	RL@fA
s:⏎ free	aI2UK
s:⏎ friday	KMGFa
s:⏎ from	XOF9Q
s:⏎ fällig	9G:[T
s:⏎ für	=MFWW
s:⏎ get	=NDAe
s:⏎ girl	KMG>_
s:⏎ guarante	;Fm@4
s:⏎ guarantee	HL@Lc
s:⏎ had	COJDa
s:⏎ half	]D@?I
s:⏎ hall	@MF:l
s:⏎ hand	aMBT>
s:⏎ has	aM9JH
s:⏎ have	_GA9N
s:⏎ hear	INDFf
s:⏎ held	;L@Ij
s:⏎ hire	?J^KE
s:⏎ hold	YMOa4
s:⏎ holiday	9LFLj
s:⏎ home	;H@Dl
s:⏎ hope	=OMAg
s:⏎ if	[FZP>
s:⏎ il	CM6?l
s:⏎ in	E@'P]
s:⏎ informamo	@LaHC
s:⏎ inspection	8C&Y[
s:⏎ instalment	WN@AN
s:⏎ invoice	)@=?{
s:⏎ is	M^2KT
s:⏎ issu	?J;Ei
s:⏎ issue	:J[HK
s:⏎ ist	RK;UQ
s:⏎ item	7K?YW
s:⏎ jan	aKXK?
s:⏎ ksh	cJGL>
s:⏎ la	mH6=6
s:⏎ laps	LMfJ:
s:⏎ last	_gCD2
s:⏎ late	aMAJH
s:⏎ later	sJ55/
s:⏎ le	O-I"Z
s:⏎ lease	5D_CM
s:⏎ leav	ENJCa
s:⏎ leave	WA_;A
s:⏎ left	GNDHa
s:⏎ lesson	2KIGn
s:⏎ let	aM>Z7
s:⏎ licence	BIhD:
s:⏎ lift	aK?BG
s:⏎ like	aNAFE
s:⏎ limite	eKEL=
s:⏎ lodg	>JI?g
s:⏎ look	]B:a=
s:⏎ love	TNJa<
s:⏎ m	=GLF]
s:⏎ made	AKC=h
s:⏎ mail	1G;8t
s:⏎ make	aNKIC
s:⏎ mar	<A=>e
s:⏎ may	>HBfE
s:⏎ mean	f[B@8
s:⏎ meet	0E9WX
s:⏎ month	GK<Ih
s:⏎ monthly	[HB?Q
s:⏎ move	=K5aP
s:⏎ must	iCBl"
s:⏎ n	WI0KZ
s:⏎ nach	>KR^A
s:⏎ nd	M_B=K
s:⏎ need	XFa+H
s:⏎ new	KDQ:X
s:⏎ next	XE<<Q
s:⏎ night	?K^AK
s:⏎ not	KI>^X
s:⏎ notice	KJ;Db
s:⏎ nr	BI:Ki
s:⏎ number	-L9E}
s:⏎ o	DJ9Fk
s:⏎ off	7H9Fo
s:⏎ old	FOBMc
s:⏎ on	]:4AY
s:⏎ one	XG4VO
s:⏎ online	7FaMZ
s:⏎ only	EL;=g
s:⏎ op	3?Q7a
s:⏎ open	2I<-~
s:⏎ or	PI8YM
s:⏎ other	[N^G:
s:⏎ our	eL=D?
s:⏎ out	M=V0Q
s:⏎ paid	<F9Hk
s:⏎ paper	?M>7p
s:⏎ part	lJCK3
s:⏎ pass	YHQ?K
s:⏎ pay	p=>;;
s:⏎ payable	XK@IP
s:⏎ payer	kI@D4
s:⏎ payment	L"<<_
s:⏎ paynow	kMK:8
s:⏎ pension	BMCLd
s:⏎ period	9H]FQ
s:⏎ plan	@Hia/
s:⏎ policy	8FkD;
s:⏎ post	BNF>h
s:⏎ prepar	7J=Eo
s:⏎ price	S:/Gc
s:⏎ print	FLBGc
s:⏎ process	CJHKb
s:⏎ property	cEBCB
s:⏎ prévu	?FHJb
s:⏎ put	7NKKi
s:⏎ q	BKDAf
s:⏎ rate	7LTLX
s:⏎ reach	iIa08
s:⏎ read	ZJ::Z
s:⏎ ready	9CEYS
s:⏎ receiv	>EHAl
s:⏎ reducción	cICD@
s:⏎ registration	UD<A]
s:⏎ reminder	=JLIa
s:⏎ remit	hKCA>
s:⏎ renew	;KfF=
s:⏎ rental	ALDLg
s:⏎ repayment	cIDF?
s:⏎ report	UK=RN
s:⏎ request	DJ<VY
s:⏎ resolv	>OMJd
s:⏎ return	@KAO_
s:⏎ review	EJ?;h
s:⏎ room	KNFaB
s:⏎ rs	?ONKb
s:⏎ runs	?FmG8
s:⏎ régler	lG@A4
s:⏎ safety	GL_@F
s:⏎ saldo	DFFEb
s:⏎ sale	AMCGc
s:⏎ schedul	<aFIH
s:⏎ school	LOGBa
s:⏎ second	[K<DL
s:⏎ send	/J?XY
s:⏎ servic	JK>Gb
s:⏎ service	7DYHP
s:⏎ set	=NJDg
s:⏎ shall	LaELE
s:⏎ shar	DNIEc
s:⏎ should	<M=Rb
s:⏎ show	BMEJd
s:⏎ shut	ZM@EN
s:⏎ sign	EK8fB
s:⏎ signature	GNBKc
s:⏎ sold	HNHJa
s:⏎ st	K_><L
s:⏎ start	&GB/x
s:⏎ statement	@=;<v
s:⏎ stay	ZK;D^
s:⏎ still	<M;Ih
s:⏎ sub	SG8<W
s:⏎ sunday	/F<aM
s:⏎ take	>YC@_
s:⏎ tarjeta	CLhH9
s:⏎ tax	>MB<k
s:⏎ term	O=G<Z
s:⏎ test	?CaNB
s:⏎ that	ONW@K
s:⏎ this	e>R*I
s:⏎ through	(Bi=A
s:⏎ thru	=HiB;
s:⏎ thursday	@L@_G
s:⏎ till	4EV]G
s:⏎ time	MC3/j
s:⏎ tine	JMGIa
s:⏎ titre	@JNFY
s:⏎ to	LI=PY
s:⏎ told	HNAEc
s:⏎ total	^C=MI
s:⏎ transfer	EJEIe
s:⏎ tree	<F@[P
s:⏎ tuesday	@ICaG
s:⏎ tuo	=GW:R
s:⏎ turn	YKZF@
s:⏎ two	_MaJ7
s:⏎ typed	EMFAe
s:⏎ und	DJAIc
s:⏎ until	M?a.C
s:⏎ up	X@WR<
s:⏎ us	:G?fU
s:⏎ used	JL@Kb
s:⏎ v	HJ:Ak
s:⏎ valable	EK9Hb
s:⏎ valid	>Gg9?
s:⏎ value	CM>@i
s:⏎ vertrag	JL<Lg
s:⏎ visit	<JDEe
s:⏎ vos	4L:aV
s:⏎ vous	]@C;M
s:⏎ válida	BL?Gf
s:⏎ w	IH>[Q
s:⏎ war	XF@EP
s:⏎ was	:K:Cm
s:⏎ we	YHYM>
s:⏎ wedd	DMCAk
s:⏎ week	TE0_E
s:⏎ were	ZM9AT
s:⏎ who	cL:DH
s:⏎ will	6k".f
s:⏎ window	dJ@>D
s:⏎ wird	;D?@m
s:⏎ with	g;,Z=
s:⏎ within	eLLM=
s:⏎ witnes	FNIJa
s:⏎ work	[JS@H
s:⏎ wrote	CNHKb
s:⏎ year	hB,;X
s:⏎ year's	YN;Ia
s:⏎ yes	?M=8j
s:⏎ you	,CCa_
s:⏎ you're	BN:o3
s:⏎ your	;REn;
s:⏎ zahlung	OJ?GX
s:⏎ {x}	F?i+H
s:⏎ £	aX=C>
s:⏎ ª	VI>BS
s:⏎ à	a>36U
s:⏎ überweisen	EJGEa
s:⏎ €	aHCGD
s:⏎ ⏎	bbRL.
t:! ! ⏎	<G@ZT
t:! $ #	bLHDB
t:! thank for	eJLO<
t:! the last	QI;FZ
t:! we last	KMDHa
t:! you can	GNS@a
t:! £ #	<fI@P
t:! ⏎ #	;HBcG
t:! ⏎ book	BMGEc
t:! ⏎ last	DM?@g
t:! ⏎ our	JN@^F
t:! ⏎ we're	aLGd3
t:! ⏎ your	9JV<[
t:# ! ⏎	CNAGg
t:# # #	4DJ?t
t:# # $	6GIMk
t:# # .	@CMAb
t:# # :	KII8a
t:# # band	HNBNe
t:# # before	aMBa6
t:# # bill	8KFKi
t:# # debit	8aHNP
t:# # direct	aGNO@
t:# # freiburg	CJBFd
t:# # issue	<MKOe
t:# # john	HNHNa
t:# # m	>CD=c
t:# # on	eC.9N
t:# # open	FNLHa
t:# # payable	bOMN=
t:# # pm	BMGGd
t:# # r	5ITGW
t:# # t	=L?Lg
t:# # tb	<LHNg
t:# # th	:MMOg
t:# # visa	FIDId
t:# # will	:JaNL
t:# # {x}	;CUBZ
t:# # €	TE:CW
t:# # ⏎	N<c2N
t:# $ #	C75Ci
t:# % #	eIZG9
t:# % .	7IbED
t:# % auf	@J6>i
t:# % fixed	=NWJN
t:# % for	CN@Kc
t:# % from	GO=Nf
t:# % off	=D.8y
t:# % on	JGQ>W
t:# % penalty	CJBGe
t:# % rate	=OhN7
t:# % skonto	cMEK>
t:# % to	]OF@R
t:# % ⏎	[CV:I
t:# . #	AJn?2
t:# . bis	;N9aN
t:# . could	;MFZ_
t:# . date	0CQ2i
t:# . due	eFE8D
t:# . free	BMAHe
t:# . if	ZNH[:
t:# . it's	_N=GQ
t:# . kindly	oMH<2
t:# . lease	IN9Nh
t:# . miss	WI@GN
t:# . next	TD@<V
t:# . no	<L;?j
t:# . pay	UF=:S
t:# . please	XI7c+
t:# . rate	rC9K/
t:# . teilbetrag	K;DDW
t:# . that	UM>Ea
t:# . the	Va&3S
t:# . we	bA>9I
t:# . we'd	bNII@
t:# . we'll	ADKLb
t:# . when	fFED:
t:# . you	NH74a
t:# . your	6DS>b
t:# . ⏎	MK8_M
t:# : #	R=ZTC
t:# : {x}	VDEk3
t:# : £	^K>JF
t:# a #	GN=Le
t:# a .	5KiF>
t:# a head	hK>>D
t:# a iss	@KSJT
t:# a m	9Jfa6
t:# a month	@]a9F
t:# a week	aa3;G
t:# a year	>LCLe
t:# a ⏎	<IWWL
t:# abc #	5Dd?D
t:# aeaf #	mLGL3
t:# am .	DM8[X
t:# am on	BCTbB
t:# am to	@L^^>
t:# am ⏎	=FYRG
t:# and #	HK;XX
t:# and must	?NA@c
t:# and the	_JS?A
t:# and we'll	U@;^C
t:# and you	aM6DM
t:# arriv on	9MFJf
t:# at the	VD9]F
t:# b #	CMBaJ
t:# b .	RIiD5
t:# b :	<E5eB
t:# b exp	BKiG7
t:# b ⏎	GLN<^
t:# back by	7MJ<l
t:# band c	KOCNa
t:# bill period	?LcKB
t:# bis #	5J;[V
t:# book before	@OKJa
t:# by close	dOLH@
t:# by {x}	+I=Yn
t:# c #	?MH@e
t:# c .	DNbL?
t:# cad account	DLJNb
t:# can be	RMfG4
t:# cashier :	FMFCg
t:# charg to	L@ENa
t:# clear on	>NNOb
t:# cm ⏎	9G@Bk
t:# come off	ZJ=GQ
t:# come out	^Z;K;
t:# cr ⏎	8KKBi
t:# creditor date	BaJIB
t:# current charg	dNON<
t:# current month	JKDLa
t:# d #	@HaFK
t:# date :	0K;F}
t:# date of	ANENf
t:# days .	dJ7[7
t:# days :	aOIHA
t:# days after	JNW>Y
t:# days ahead	OJ^7K
t:# days and	;L]VL
t:# days left	EIaI@
t:# days so	TK;DW
t:# days which	eMGBB
t:# dc #	mLGL3
t:# delinquent after	bJHM?
t:# deposit $	@OHOd
t:# direct pay	aGNO@
t:# dob :	HOFOa
t:# due date	}I97*
t:# due {x}	BGGDb
t:# e #	IKCLa
t:# each .	lLC>7
t:# eur .	U;8<W
t:# eur fällig	=LEGe
t:# eur ⏎	kV%-;
t:# euro .	ZD5.U
t:# expir on	ENfO9
t:# f #	GNFNa
t:# fake com	cNJB?
t:# fall on	_D?KE
t:# fk #	FM8Jj
t:# for #	L@;2g
t:# for the	aU((M
t:# for your	L<8G^
t:# from the	I_D_7
t:# from you	sJ;E/
t:# from your	fVTA2
t:# g dl	DI@Ec
t:# g ⏎	CL>Ed
t:# goes back	COHKb
t:# goes out	b:>LD
t:# h #	F>CVW
t:# h .	=K@aF
t:# h ⏎	7E;9m
t:# has to	ZNF;K
t:# hour of	<NLLe
t:# if it	fPLH<
t:# if we	hNHI8
t:# if you	0I86v
t:# in credit	?HLLb
t:# instalment will	3aLNW
t:# interest ⏎	VMD<O
t:# is being	8K^HX
t:# is due	|92.4
t:# is on	^K@AI
t:# is paid	iL9H?
t:# is still	RO[B9
t:# is to	aL=7G
t:# is valid	INiM6
t:# issue date	MK>J[
t:# jeevan chhaya	>OELd
t:# john smith	HNHNa
t:# k #	=J/Aq
t:# k ⏎	IMDLa
t:# kg ⏎	>FXHP
t:# km h	ALGGf
t:# kr .	KG?EX
t:# ksh #	hF<J;
t:# kwh on	BKBJb
t:# l mrs	JNCMa
t:# l ⏎	DNBMd
t:# leav your	gKBM9
t:# liam r	CMGNc
t:# lop days	=NIOd
t:# m ⏎	=D9@k
t:# mile ⏎	;D_9L
t:# month $	aMGHD
t:# month and	IOcM>
t:# month commenc	3HZHO
t:# month contract	eJ?=@
t:# month ending	BHaK@
t:# month this	LNAOa
t:# month ⏎	9GZHW
t:# must be	aE1)P
t:# must reach	fOGE:
t:# n .	^B<AH
t:# nd dose	BDDAb
t:# nd installment	7JMNj
t:# nd instalment	5IMLj
t:# nd part	S>>ER
t:# nd payment	<iNN4
t:# need to	cPNJ?
t:# net #	iLBN8
t:# next bill	:LfK<
t:# no later	dL<:F
t:# o #	FOILb
t:# of #	iTH.<
t:# of your	V:K6Q
t:# of {x}	DOBOc
t:# off a	?M=Fe
t:# off when	FMDMa
t:# on all	LN>Ld
t:# on or	Ya:]/
t:# on sat	9LHaJ
t:# on the	a7DAS
t:# on your	)X^Bf
t:# on {x}	ZaCO>
t:# one way	DM@Id
t:# ort ⏎	KNDJa
t:# out of	e[DL2
t:# outstand .	eNIJ=
t:# over #	@LNOa
t:# p #	:JDIk
t:# p per	:IcHQ
t:# paid by	FN@La
t:# paid on	>OMNb
t:# paid with	@NKNb
t:# paid {x}	hM[L3
t:# pax s	FLHHg
t:# payable to	6MMOi
t:# per person	@MHFf
t:# piece total	DJHKa
t:# pm .	BD6Gc
t:# pm to	IMHHa
t:# pm ⏎	3EaRI
t:# policy number	LO?Oc
t:# policy period	HLaKA
t:# pos :	DNEJd
t:# pp ⏎	@LJIc
t:# r #	1GKKd
t:# rate #	YL3KV
t:# receiv on	8NNMf
t:# receiv {x}	@JWHQ
t:# resort nanganallur	DKGGb
t:# runs from	JO?Nb
t:# s $	hHDJ8
t:# s .	?IJIc
t:# server #	ALKNc
t:# setzen wir	aGLMC
t:# shall be	7[ACb
t:# shall terminate	IM=Lc
t:# should be	iI9X2
t:# so the	LLO@V
t:# st dose	AEEaI
t:# st installment	hLMN9
t:# st part	K?CFY
t:# st payment	9kNN5
t:# statement date	?NHOe
t:# stop work	EMbL@
t:# t #	:IaII
t:# t ⏎	9J?^P
t:# tb #	BMJOb
t:# te betalen	lLKL0
t:# teruggaaf aan	<MMOd
t:# th ave	ZKaG@
t:# th of	2dDGJ
t:# th so	ULJ@P
t:# th st	:MCMl
t:# that was	<ONLe
t:# the whole	aOGNA
t:# this year	cL?AN
t:# ticket no	BM?Jh
t:# to #	;C%a^
t:# to be	j:,-C
t:# to pay	d[MJ7
t:# to the	lMHH4
t:# to you	3NGNo
t:# to your	5HHFl
t:# total £	;NNLf
t:# toward premium	7ME=j
t:# uhr .	PL>YK
t:# uhr statt	CJDHb
t:# uhr ⏎	INIEc
t:# up to	nM?C2
t:# usd $	DLJNb
t:# usd due	^KKK@
t:# v #	BMF@a
t:# vos :	)Ek-?
t:# w #	KNDLa
t:# week #	IOHIa
t:# will be	KcM2I
t:# will go	PdCKD
t:# will leave	4?KOo
t:# with the	eFID>
t:# within #	bL;BE
t:# x #	O;Q6W
t:# x r	lI>M5
t:# x £	/D_NV
t:# year .	=M]FR
t:# year before	FNCJa
t:# year from	?L4Nn
t:# year to	>NVMN
t:# year {x}	IM7Dn
t:# year ⏎	>LZBR
t:# you :	gH99A
t:# zusätzliche ip	BLLNa
t:# zürich ⏎	=@7=i
t:# {x} #	SC1AY
t:# {x} $	PI=KX
t:# {x} march	?MHMg
t:# {x} to	KO?Md
t:# {x} {x}	/Ga=P
t:# £ #	YQE>L
t:# ª parte	:LEJf
t:# ª rata	bLFF@
t:# € .	[J"%X
t:# € am	W_DK1
t:# € au	NN?GV
t:# € bitte	gLF<=
t:# € fällig	fMHI;
t:# € ist	aE@BF
t:# € jeweil	aKEL@
t:# € jusqu'au	iLGK8
t:# € le	wHFJ*
t:# € que	@MH?d
t:# € sera	=[>AZ
t:# € si	TGFa5
t:# € vous	>LGKe
t:# € wird	;REH_
t:# € zu	RL=@U
t:# € ⏎	h^%"G
t:# ⏎ #	GaG0W
t:# ⏎ account	UZBI?
t:# ⏎ arrival	@H7>l
t:# ⏎ at	FOJLa
t:# ⏎ autopay	?aIJB
t:# ⏎ bill	KK7La
t:# ⏎ bizdate	GIFHa
t:# ⏎ bought	CJ@La
t:# ⏎ by	gC<2?
t:# ⏎ card	<CFOg
t:# ⏎ charg	4BGLn
t:# ⏎ check	<KCKe
t:# ⏎ clear	cMMK>
t:# ⏎ clos	-H=_X
t:# ⏎ collect	<ZJHR
t:# ⏎ credit	CFINa
t:# ⏎ dagteken	GKCHb
t:# ⏎ data	EL=Jg
t:# ⏎ date	JD0Hp
t:# ⏎ dated	8KILi
t:# ⏎ dd	EJFGe
t:# ⏎ debit	Pf@C2
t:# ⏎ delinquent	iH>J6
t:# ⏎ depart	GOCLb
t:# ⏎ deposit	6HEIp
t:# ⏎ die	@MILb
t:# ⏎ direct	2THJZ
t:# ⏎ discount	nMCM2
t:# ⏎ draft	gECJ;
t:# ⏎ due	RQ"HR
t:# ⏎ effective	8H9Kp
t:# ⏎ ending	@KIOd
t:# ⏎ entry	KNDLa
t:# ⏎ exp	GKcJ<
t:# ⏎ expect	7LEHi
t:# ⏎ expiration	DIhH8
t:# ⏎ expiry	FLfM9
t:# ⏎ fecha	VA<@S
t:# ⏎ fee	iJFK5
t:# ⏎ file	=I>_K
t:# ⏎ final	hFZJ.
t:# ⏎ first	VV:CK
t:# ⏎ for	?L[b7
t:# ⏎ from	CK:Lk
t:# ⏎ fund	OFZ?G
t:# ⏎ good	:HYGN
t:# ⏎ gültig	HJbK?
t:# ⏎ if	PHD@V
t:# ⏎ in	QGa;G
t:# ⏎ information	DLCLd
t:# ⏎ invoice	gGBJ<
t:# ⏎ issu	EKIMa
t:# ⏎ issue	FNDNa
t:# ⏎ it	?NBGe
t:# ⏎ kindly	fGGA>
t:# ⏎ last	X<O?K
t:# ⏎ left	KN;Bi
t:# ⏎ maturity	<HeD<
t:# ⏎ must	dNHB@
t:# ⏎ net	5@D=r
t:# ⏎ new	iFHH8
t:# ⏎ next	9Y/9e
t:# ⏎ not	jLO;2
t:# ⏎ offer	ELAKa
t:# ⏎ on	UK=Ha
t:# ⏎ only	DK:Gf
t:# ⏎ open	>L=Hf
t:# ⏎ order	RD?D[
t:# ⏎ paid	#D1H~
t:# ⏎ pay	nC:D;
t:# ⏎ payable	X;=?O
t:# ⏎ payment	ST=6O
t:# ⏎ period	4EWFR
t:# ⏎ periodo	<L:Jo
t:# ⏎ please	mFY4'
t:# ⏎ policy	@JVIQ
t:# ⏎ price	ALAMc
t:# ⏎ print	GNFJc
t:# ⏎ prior	dNON<
t:# ⏎ receipt	FMFKd
t:# ⏎ reg	IMJFb
t:# ⏎ renewal	FMaMA
t:# ⏎ return	GKE7h
t:# ⏎ schedul	S7AEW
t:# ⏎ settle	dMHJ<
t:# ⏎ statement	ELFLa
t:# ⏎ tenancy	LOCNa
t:# ⏎ term	NGd?F
t:# ⏎ the	BaE=a
t:# ⏎ to	SEI6V
t:# ⏎ uiterste	O=@GU
t:# ⏎ use	<H[7S
t:# ⏎ valid	1B?@h
t:# ⏎ we	a944P
t:# ⏎ we'd	PMH9X
t:# ⏎ we'll	'tE@R
t:# ⏎ when	K?@?a
t:# ⏎ wij	CIDGa
t:# ⏎ withdrawal	iIBM8
t:# ⏎ you	@H3Va
t:# ⏎ your	QR@Aa
t:# ⏎ zahlbar	iLBF6
t:# ⏎ {x}	Q>"@f
t:$ # !	DMFJa
t:$ # #	)BWLl
t:$ # $	2A<Is
t:$ # .	bO=8F
t:$ # :	gGIK<
t:$ # a	UIS;N
t:$ # after	bMFLA
t:$ # and	NK9^H
t:$ # are	YMG>Q
t:$ # at	dLEG=
t:$ # by	Q>;2Z
t:$ # cad	BLGMf
t:$ # cash	BMMMa
t:$ # come	_ZAL7
t:$ # cr	;MJDe
t:$ # delinquent	bLLO@
t:$ # deposit	UMI<Q
t:$ # due	;BA<i
t:$ # for	L;5=b
t:$ # from	Xa@N9
t:$ # gets	gNDG;
t:$ # has	@JA9g
t:$ # if	kLJI5
t:$ # in	TF7_H
t:$ # is	]a>@:
t:$ # late	=NOMd
t:$ # of	TK;JU
t:$ # off	=F/Jp
t:$ # on	0d*7d
t:$ # so	QNL@X
t:$ # statement	@OHOd
t:$ # that	BONMa
t:$ # through	QN>8V
t:$ # till	AMIIa
t:$ # to	l@?:@
t:$ # was	[I6?O
t:$ # will	F^K;N
t:$ # within	AMAAc
t:$ # you	:JMCg
t:$ # your	?MIMe
t:$ # {x}	<^UZN
t:$ # ⏎	TNC,Z
t:% # #	CNDJh
t:% # %	MNcN>
t:% fixed until	>NVJP
t:% off on	HNDIa
t:% off ⏎	FLCHa
t:% penalty added	8JCJj
t:% until {x}	]M@OL
t:. # #	8DZ@W
t:. # .	WL:@V
t:. # :	QF69[
t:. # for	FC?Ba
t:. # is	hLRG7
t:. # jeevan	>OELd
t:. # month	LNAOa
t:. # of	[K]L:
t:. # shall	+]FGh
t:. # to	WM@CW
t:. # toward	3LBY^
t:. # {x}	GMDJa
t:. # ⏎	V:W+M
t:. $ #	_T?DD
t:. : #	8NFKl
t:. box #	DL@Ib
t:. c #	HMDJa
t:. can you	aNa95
t:. could i	hONH;
t:. could you	_J;KD
t:. das geld	RE=HX
t:. de delivee	@F[AJ
t:. end of	]K;Ka
t:. expect it	6MD?j
t:. if it	^N>U.
t:. if we	JK^Z9
t:. if you	EIeY4
t:. if you're	cK=K>
t:. ihr vertrag	IK1Hm
t:. in your	aMSE@
t:. it can	BNbGG
t:. it ends	EKhK6
t:. it expir	JNgI:
t:. it is	ZLL?O
t:. it replac	CKCHa
t:. it runs	DNaK@
t:. it should	@NIGa
t:. it was	CNeFD
t:. it will	3=WCT
t:. it'll be	&d9YL
t:. kindly let	aOH@H
t:. last date	aMaJ7
t:. last day	bKXD7
t:. lease term	IN9Nh
t:. let us	EN4iF
t:. m th	UZBG?
t:. merci de	fMEE;
t:. next clean	?KGCb
t:. no .	8JaJE
t:. no :	HOGKa
t:. p .	CMAKe
t:. pay at	gNLG:
t:. pay by	dLDU.
t:. period to	<KJMh
t:. please do	dM>H>
t:. please pay	iMK?8
t:. please transfer	eNB@?
t:. pringle born	HM@Lc
t:. rate #	iJBN8
t:. rs #	^I?EG
t:. sie sind	CNACa
t:. tell us	FNCf;
t:. that make	BFO;Y
t:. the $	7LCCl
t:. the arrangement	:OMMf
t:. the first	"c@F_
t:. the insurer	:KgK<
t:. the last	KF_]7
t:. the lease	>MaKL
t:. the new	7Ha@J
t:. the next	OI:<]
t:. the other	hMGE8
t:. the promotion	EM:Hg
t:. the second	aNON@
t:. there is	cOJN=
t:. this is	PaBH@
t:. this section	IM=Lc
t:. to avoid	8N=Co
t:. update your	JF>E^
t:. use it	CFa8L
t:. use them	CNeA<
t:. verhoeven geboren	DF@Ca
t:. we can	iO?A6
t:. we have	RBZ_1
t:. we hold	]NBY<
t:. we keep	_NYE:
t:. we must	eO@AE
t:. we receiv	>MMNd
t:. we will	N:GG]
t:. we'd be	cNKG@
t:. we'd like	>NH[R
t:. wir bitten	gIFC:
t:. wir zahlen	?LKNa
t:. wir überweisen	1FIKn
t:. would you	gNC><
t:. you are	QMV=L
t:. you have	[LaI8
t:. you may	9KU@_
t:. you must	2MlJ3
t:. you need	YK;NL
t:. you needn't	:L@Cg
t:. you owe	eND?<
t:. you said	mK?J3
t:. you will	<HVHW
t:. you'll have	4JP>j
t:. your #	DOlK6
t:. your bill	?OLMa
t:. your check	;KEBh
t:. your cover	GOlM5
t:. your is	=IdHL
t:. your landlord	@MDCd
t:. your next	?=CBg
t:. your payment	jGC@7
t:. your will	<GQBV
t:. {x} #	ENhL7
t:. {x} ⏎	?KNMZ
t:. £ #	bAL@C
t:. ⏎ #	GF[^?
t:. ⏎ a	6LGEn
t:. ⏎ agm	<KIEc
t:. ⏎ all	dNCB?
t:. ⏎ am	>IBDd
t:. ⏎ annual	DMK?f
t:. ⏎ at	BOLMb
t:. ⏎ balance	AMKFd
t:. ⏎ bitte	@J?h6
t:. ⏎ book	<NCAi
t:. ⏎ by	]I]6H
t:. ⏎ call	AN;?k
t:. ⏎ can	YM@]1
t:. ⏎ concert	FMF=f
t:. ⏎ date	[H-7]
t:. ⏎ dated	?JF<n
t:. ⏎ de	[J<DJ
t:. ⏎ die	KC98d
t:. ⏎ due	OKG7Z
t:. ⏎ el	XI?BP
t:. ⏎ fait	BKBAb
t:. ⏎ first	W=:<S
t:. ⏎ free	LNCBc
t:. ⏎ from	9LHLm
t:. ⏎ half	9NKIh
t:. ⏎ het	7LEHj
t:. ⏎ i	aH:?K
t:. ⏎ if	VHUV>
t:. ⏎ in	YLE@Q
t:. ⏎ join	HOJCa
t:. ⏎ kindly	^OHa9
t:. ⏎ la	8Hc:D
t:. ⏎ last	7L7Dr
t:. ⏎ le	[LB;M
t:. ⏎ letter	ELGAd
t:. ⏎ mail	EK=:g
t:. ⏎ menu	?MH[K
t:. ⏎ name	JPL_@
t:. ⏎ new	KMLEa
t:. ⏎ next	W?T"R
t:. ⏎ no	CNGEe
t:. ⏎ office	?NE7i
t:. ⏎ old	LO<Kd
t:. ⏎ on	YHb?=
t:. ⏎ open	GNC<i
t:. ⏎ order	=JECj
t:. ⏎ pay	=M?Fh
t:. ⏎ payment	5LLKk
t:. ⏎ period	NO:Mg
t:. ⏎ send	YNCc5
t:. ⏎ sie	aKA?L
t:. ⏎ sign	AL=:j
t:. ⏎ start	MOEJa
t:. ⏎ the	jN?2J
t:. ⏎ this	aI3AK
t:. ⏎ time	LN@D[
t:. ⏎ to	DM=j8
t:. ⏎ use	DNFGa
t:. ⏎ vous	VK8a=
t:. ⏎ we	a])MB
t:. ⏎ we'll	Eh4VA
t:. ⏎ we're	=KGCe
t:. ⏎ you	TG"Y[
t:. ⏎ your	7@E.o
t:. ⏎ £	/HJBr
t:: # #	4?<4x
t:: # %	LG.<h
t:: # :	9I/2~
t:: # a	>LYAO
t:: # am	LHoR/
t:: # by	ZL?>N
t:: # cashier	FMGEe
t:: # days	cDYA1
t:: # eur	cE<CD
t:: # euro	aE>=H
t:: # first	>LDMf
t:: # hrs	9F^^>
t:: # lop	=NIOd
t:: # month	WBI8V
t:: # on	KAV6O
t:: # order	BMFMd
t:: # piece	DJHKa
t:: # pm	=E]EO
t:: # to	QO:Ja
t:: # uhr	DN=Ai
t:: # x	jH>L8
t:: # year	0EmB;
t:: # €	Ub"HJ
t:: # ⏎	^64E]
t:: $ #	YTO&F
t:: a ⏎	ENDIe
t:: andrea kropp	GLBKb
t:: annual bill	LNDMa
t:: anx #	GM;Mf
t:: approv ⏎	=GFFd
t:: avi katz	JLEJa
t:: b #	?OKOc
t:: c #	:K3Kt
t:: camille roy	HLGJa
t:: co president	GMGLa
t:: cs #	FMGIc
t:: de #	EJ>Dg
t:: del {x}	aMBFD
t:: frame to	IMfL9
t:: from {x}	LNjL6
t:: h .	>M>8o
t:: invoice date	8OLOi
t:: it can	>NZCM
t:: j .	FOAMa
t:: john smith	HNDKb
t:: m .	DJaFD
t:: microsoft corporation	NNANa
t:: mr .	@HDLf
t:: o #	MOCNa
t:: our office	>NEDc
t:: r #	GE@Da
t:: ridzuan #	EJFGe
t:: rs #	^@EIJ
t:: rs .	eMJB;
t:: svp head	GNFMa
t:: the first	jMHL7
t:: the glas	DMHKa
t:: you have	LNM>W
t:: you pay	fKCH:
t:: {x} #	PH]O@
t:: {x} .	/C/Xi
t:: {x} and	BM?@e
t:: {x} bis	=JaDE
t:: {x} date	jKWE5
t:: {x} to	0IT:W
t:: {x} {x}	0F+=~
t:: {x} ⏎	J6_ME
t:: £ #	N^K<M
t:: € #	l3":@
t:: ⏎ #	aA>DD
t:: ⏎ $	^^GL4
t:: ⏎ date	:MELm
t:: ⏎ la	<LbGC
t:: ⏎ le	@M:Kh
t:: ⏎ su	>I_CG
t:? account statement	MN=Ne
t:? tell us	IN@[K
t:a # abc	=KYEL
t:a # zone	FNFHe
t:a # ⏎	AI>Hj
t:a $ #	V989Z
t:a . brandt	UI9Ba
t:a . {x}	CNeK<
t:a . ⏎	:J[DM
t:a c #	BNJJc
t:a c xx	]YBK=
t:a cheque for	2LJ@o
t:a deposit of	cOLI?
t:a direct debit	B=MMd
t:a late fee	iNJL7
t:a m .	7I^_?
t:a month .	BGY=W
t:a new deal	BLaIB
t:a partir del	AMABf
t:a photo of	?N<i9
t:a place in	@NFcB
t:a second payment	bLNO>
t:a vroom ⏎	CNAKc
t:a week ahead	BGDaD
t:a week ⏎	<L?Fk
t:a year and	DNbJ@
t:a £ #	AMDEc
t:a ⏎ clos	EOHLa
t:aan m .	<MMOd
t:ab # cd	DG>Jf
t:ab # €	>G:Kg
t:ab ⏎ gültig	IO@Kb
t:abc # {x}	9IoD5
t:abonará ante del	=KGFd
t:about {x} .	KOGd>
t:abrechnung der betriebskosten	JNBLb
t:abrechnungszeitraum : {x}	JO@Ld
t:abrechnungszeitraum {x} bis	GL?Gc
t:abschlag # €	FG=H^
t:abschläge für #	aKEL@
t:academic year #	XC?EL
t:acc # creditor	BaJIB
t:accident {x} used	GIBDb
t:account # #	?C>Lj
t:account # ⏎	>OMOc
t:account . ⏎	@^aE<
t:account : #	@KDMi
t:account and when	<aKLC
t:account are as	ALKNa
t:account ending #	J=EMa
t:account for :	HLFIa
t:account for the	V?>IS
t:account number :	@MILf
t:account number ⏎	_HD9F
t:account on or	X;DHZ
t:account on {x}	C2FMi
t:account open {x}	>LFFf
t:account statement ⏎	CJ6Js
t:account summary ⏎	@JEMc
t:acct # #	AMHLe
t:ach deposit $	9MNOg
t:add it to	iMFD9
t:added to your	a8>?R
t:addres : #	[K8CR
t:addres bill date	>K@Id
t:admission date :	?MDKc
t:admission of guilt	bNGG@
t:admit date :	>K<Gh
t:admitt : {x}	FLCHa
t:advice # ⏎	AKMOa
t:aeaf # ⏎	kMHN4
t:after christma wednesday	BMDIc
t:again at the	FOJHa
t:again from {x}	GMKCa
t:agreement come to	HNhJ9
t:agreement is made	CJ@Ij
t:agreement sign :	LM;Eg
t:agreement you sign	RL=KV
t:agreement ⏎ this	ILEKa
t:air zone ⏎	HNEMa
t:am . ⏎	DM8[X
t:am to #	@L?^N
t:am {x} .	-D5Ph
t:am {x} ⏎	8Bn;8
t:amende minorée #	aMJM@
t:amount $ #	m2T<9
t:amount due #	?II8c
t:amount due $	i=I9?
t:amount due :	K_A(P
t:amount due by	OHI<W
t:amount due usd	NGL?T
t:amount paid on	<KJMh
t:amount rs #	CLBHc
t:amount to pay	aOJM?
t:amount will be	=MKJe
t:amount you owe	jMEI6
t:amount £ #	+UCDm
t:amount ⏎ #	h@EJ<
t:amount ⏎ {x}	>LKOf
t:an empty by	^MC@I
t:an end on	4Ha>M
t:and # on	9K?Ki
t:and come to	LOfM:
t:and coverage information	MObF?
t:and credit $	dOON<
t:and ends on	FMcM@
t:and file your	BNK?c
t:and has to	fOMM;
t:and is spent	aHHG>
t:and it will	BL?Gd
t:and let me	>PMcE
t:and no later	lNBB6
t:and open again	FNJAe
t:and ought to	?N@Eg
t:and reopen on	ENDId
t:and return it	aNJS=
t:and send back	HOJ^@
t:and send it	;N@i?
t:and should be	VL49b
t:and should clear	GPFNa
t:and the first	hACL=
t:and the last	aKUL8
t:and when :	<aKLC
t:and will be	7J>Kp
t:and your return	GOKAb
t:and {x} .	;H>Lc
t:and {x} ⏎	>K99m
t:and £ #	pLD;7
t:andheri east mumbai	IL9Gi
t:andrea kropp ⏎	DLBKd
t:annual bill ⏎	LNDMa
t:annual general meet	@JA[O
t:annual meet :	HNLCc
t:annual statement ⏎	FLBLa
t:another # year	FNCJa
t:ante del {x}	7IEaR
t:any branch by	bONDC
t:any sunday to	COFCb
t:any time between	?NI?f
t:any time up	eN>N3
t:appointment with the	EKB6k
t:approv $ #	:IDIg
t:apt # ⏎	IN>Kg
t:are # days	iMBG<
t:are as follow	ALKNa
t:are entitl to	?M?Ke
t:are invit to	KNEDa
t:are moving !	EN@Gf
t:are not fit	KOcL?
t:are not returnable	FNGCc
t:are off to	BOJDd
t:are open from	EM?]G
t:are over on	YNZJ;
t:are requir to	ULb@>
t:are to be	7L?Xg
t:are up on	QMnE0
t:are £ #	[LC:P
t:arrangement to pay	:OMMf
t:arrear £ #	a=JMI
t:arriv on {x}	@IYIO
t:arriv {x} #	KN;Bi
t:arrive date :	DN@Hh
t:arrive à échéance	7G^=K
t:as agre with	X^?LA
t:as far as	@NfF;
t:as follow .	ALKNa
t:as of this	HLEMa
t:as you asked	_H>HL
t:as you like	CbWE9
t:ask for a	QL?g1
t:ask for the	aFCAD
t:ask us to	@NFbA
t:ask you to	ZO^:5
t:asked for by	@NFBd
t:assur £ #	>LSMW
t:at # %	aJQ>D
t:at # .	:H4Gk
t:at # :	VJh;3
t:at # a	GN@SY
t:at # am	YIP4M
t:at # on	.J<?t
t:at # ⏎	IL;Bi
t:at any branch	bONDC
t:at any shop	[K=HR
t:at close of	:J_IK
t:at least #	4M]<a
t:at midnight on	-HbGF
t:at noon on	^FI3K
t:at number #	>OREU
t:at the back	>MGZV
t:at the christma	6LIIi
t:at the corn	DNJIc
t:at the counter	_MO[3
t:at the desk	OE<6_
t:at the latest	fG@2F
t:at the new	U^EH@
t:at the office	?MDYX
t:at the old	dMLK<
t:at the open	TLC:U
t:at train on	EMGDa
t:at your addres	CK_@L
t:at your home	TN@K[
t:at your request	@K@Fi
t:at £ #	aMCLB
t:at ⏎ #	3HZEM
t:au plus tard	S=IKR
t:auf ihr konto	;E>?k
t:auszahlung im jahr	@ILIa
t:automatic top up	:a8HN
t:autopay mandate for	=ATK^
t:avant le {x}	HKD?^
t:average daily use	HN@Nb
t:avi katz ⏎	INELa
t:avis de contravention	BNKMa
t:avise ante del	<LBe<
t:b # #	UG>GY
t:b # ⏎	CK<Ji
t:b $ #	hKGB=
t:b a #	FLEIc
t:b f r	?LLOb
t:b f €	@MLMa
t:baby is due	9HBS]
t:back . ⏎	<NBCk
t:back on your	OI:;Z
t:back to us	@N@]M
t:back to you	-K?<v
t:back to your	;NCEf
t:back your old	CNHLa
t:baggage : #	DJHKa
t:balance # ⏎	HF+Eu
t:balance $ #	35U?l
t:balance : $	;DBFh
t:balance as of	FLJOa
t:balance as on	INIMa
t:balance b f	?LLOb
t:balance brought forward	ELKIa
t:balance due £	MDI;V
t:balance £ #	U5:TP
t:band c ⏎	KOCNa
t:bank account by	8DHBk
t:bank on or	c7CHP
t:bank said no	gJDD;
t:bank will be	_>7a9
t:barcode on the	9NILi
t:based on your	LNAKa
t:bd # #	NO;Of
t:be able to	JKa7L
t:be asked for	[A>a;
t:be at the	>LDJd
t:be automatically deduct	P[LN>
t:be back on	DNCDe
t:be back with	?NF^M
t:be bill $	TAH]@
t:be charg on	6b;IJ
t:be charg to	IfU@8
t:be clos for	?M7Kj
t:be collect from	FJDDe
t:be collect on	8aELH
t:be credit to	aB<=P
t:be debit on	U/6Gc
t:be done by	MK2[Q
t:be draft on	@MLNa
t:be finish by	=K.>q
t:be for twelve	IM;Ne
t:be given to	ULA_:
t:be grateful for	aMKE@
t:be grateful to	cOJF?
t:be hand in	WMDa2
t:be heard on	IKCLa
t:be in by	TJ9,a
t:be in our	nMDB5
t:be in the	eK>/J
t:be in your	7BR9f
t:be includ in	6@CKp
t:be lodg at	aIZ56
t:be lodg by	ANBh5
t:be lodg with	^M>R9
t:be off for	LO@Kb
t:be on the	LK=e:
t:be out by	=Ld9H
t:be out of	6CR:_
t:be paid by	HDI4^
t:be paid in	tLEH,
t:be paid on	eE-FE
t:be paid to	NH>F[
t:be paid until	lM7I4
t:be paid with	=NLMc
t:be paid within	kNGF6
t:be paid ⏎	7CNLh
t:be post to	<KY7a
t:be produc on	BMHNd
t:be receiv by	fM>N3
t:be releas on	CLCEf
t:be renew .	aKSF9
t:be renew automatically	LNAOa
t:be return by	FMFa>
t:be return to	@JJDa
t:be settl by	dNEF>
t:be shut on	@LCNf
t:be shut to	DN?Fg
t:be start from	DNDFf
t:be taken by	9GLaX
t:be taken off	a^DV6
t:be taken on	[XEF@
t:be used for	:FSIY
t:be used until	DLnB0
t:be used up	@NX?R
t:be with me	cONEB
t:be with the	5I=aS
t:be with us	aK:9H
t:be with you	.H6:x
t:beca de estudio	BHHIa
t:bedrag staat uiterlijk	@MLK^
t:been paid .	^O?HG
t:been told to	RMJ>T
t:before # pm	aNGX8
t:before the agm	aJ?SA
t:before then .	;IACf
t:before you leave	XJ^?A
t:before {x} .	-GPHf
t:before {x} ⏎	LHa<I
t:begin : {x}	>M9Ek
t:begin on {x}	UOcG?
t:begin {x} .	aK>_5
t:bei zahlung bis	cMGL=
t:beitrag # €	SC>JU
t:beitrag von #	I@NN[
t:beschreibung fälligkeit teilzahlung	=C@Bd
t:besprochen dürfen sie	aMNO@
t:beste mevrouw de	9aHGF
t:betalen door m	cNNN:
t:betalplan för signe	gJKJ9
t:betrag von #	a@IHC
t:betriebskosten ⏎ zeitraum	JNBLb
t:between # and	@LCHg
t:between {x} and	>K>Al
t:bien reçu votre	FH?Hb
t:big day on	COF=f
t:bill $ #	I@G]O
t:bill : #	<NDFl
t:bill date :	KG2Cf
t:bill date {x}	jI>B?
t:bill for your	AOMOa
t:bill is ready	;MELe
t:bill is £	fFFF<
t:bill no #	:KFAo
t:bill no .	2MBLp
t:bill of $	W^EM:
t:bill of due	DMLOa
t:bill of £	<<KJl
t:bill period :	FM5Mr
t:bill period from	LOENa
t:bill period {x}	a=cF:
t:bill promptly .	aOMH?
t:bill to make	9NILi
t:bill to your	mAFO3
t:bill ⏎ for	FMBMd
t:birth : {x}	KN=Ih
t:bis # :	BMIKa
t:bis zu #	<J>He
t:bis zum {x}	CK=]L
t:bis {x} ⏎	>DSAZ
t:bite # :	fJJL;
t:bitte bis zum	aK>R9
t:bitte überweisen sie	iHE<<
t:bolletta n .	AM>Lh
t:bond matur on	>LOYR
t:bond of $	FLHAa
t:bonfanti nata il	GJACa
t:book by midnight	EMDFd
t:book for {x}	aMEZ9
t:born : {x}	HNDGa
t:born {x} ⏎	;E6[U
t:bought {x} ⏎	@Ji=8
t:brackley pension ⏎	4JOOl
t:bring it on	8KB_Q
t:bring the account	eOLF<
t:brought forward #	ELKIa
t:buchbar nur noch	GNEKa
t:buchen ab :	6gGG<
t:buchen wir am	e@IM;
t:bursary academic year	.IFJq
t:busines check $	BLLNc
t:buy now pay	?M>Ke
t:by # :	aOCIC
t:by # am	3JQh=
t:by # pm	]J1^:
t:by bank transfer	?I=Bf
t:by card on	@M@Me
t:by close of	ZI8DN
t:by direct debit	,c?8V
t:by friday {x}	7LB?m
t:by half term	aLG>L
t:by midnight on	hNLO9
t:by the board	?NMGc
t:by the council	DLBEa
t:by the parti	ANFJc
t:by the registry	VLI<U
t:by us until	<ML;_
t:by valabdilitate validitesvalidity	@F[AJ
t:by you on	tKAA.
t:by you ⏎	aF5FM
t:by {x} .	"=IRr
t:by {x} ;	TLB4a
t:by {x} ?	8NLBj
t:by {x} and	TJ7NT
t:by {x} or	TJ?MP
t:by {x} please	;LHDh
t:by {x} so	7LGFi
t:by {x} ⏎	"BE?|
t:by £ #	<LBIj
t:by ⏎ $	fDLM;
t:c # #	ZF.DN
t:c # ⏎	GKDGd
t:c xx #	]YBK=
t:c ⏎ period	KOCNa
t:cad account :	DLJNb
t:caduff geb .	HKCHb
t:came in on	2LEHq
t:camille roy ⏎	HLGJa
t:can be collect	AIF>f
t:can be exercis	?MCMc
t:can be paid	jM9I6
t:can be put	8NZ^A
t:can be seen	CLFBc
t:can be spent	@NQCV
t:can be used	,AV4a
t:can hold it	fNIB6
t:can i have	fNJB<
t:can spend it	?MSh3
t:can still be	?MNUM
t:can't make it	SN<X<
t:cannot pay this	aOMH?
t:card again on	^D<GK
t:card in three	?OEOc
t:card on file	ZZAJ<
t:card on {x}	DGY;U
t:card valid until	MMaM=
t:card will be	b_8I:
t:card you paid	CN@Id
t:card £ #	7DU?Z
t:cargará en su	UW<CF
t:carol by candlelight	CLA<g
t:carry on baggage	DJHKa
t:cash or card	^J@>L
t:cash ⏎ receipt	FKGIc
t:cease to be	=LkD5
t:certificate for your	DJdI?
t:certificate is in	MNeL:
t:certify that the	?LYFX
t:charg # ⏎	g:E>=
t:charg $ #	S^HA?
t:charg and credit	dOON<
t:charg due by	dNON<
t:charg for the	>HEJd
t:charg to your	4_T@J
t:charge . ⏎	<L;Cj
t:charge for the	jGDa,
t:charge of #	XH>BV
t:charge up to	<N^Z8
t:check $ #	<HINh
t:check account are	ALKNa
t:check by {x}	cOIK=
t:check in {x}	HL;Lf
t:check out room	BIDFf
t:check out to	HNIDa
t:check up is	<H8dG
t:check will be	:IAGj
t:cheque acc #	BaJIB
t:cheque account on	X^JO:
t:cheque for £	AMMKb
t:cheque no .	>NELe
t:chf # ⏎	ZJ>CP
t:chief executive officer	FLEKb
t:chk # guest	IMIGa
t:claim : #	DM=Ii
t:clear by {x}	<OEMg
t:client # #	UL=LU
t:clos : #	>MBCq
t:clos balance on	=LJOf
t:clos date for	bKEHA
t:clos from {x}	JNCEg
t:clos on {x}	<MH_P
t:clos the book	jNEA7
t:close of busines	QEQ>P
t:co # #	Z;X?J
t:coburg vic #	<OIOg
t:collect it by	8@AaY
t:collect £ #	Ia@MM
t:collection plann for	CDKJd
t:columbu mckinnon corporation	BDCDa
t:com triddel #	cNJB?
t:come down on	<M<Mi
t:come in on	=NIIb
t:come off on	8MbIP
t:come off the	8Ej=<
t:come off your	cE8@G
t:come out of	Oe9F:
t:come out on	aEH>F
t:come to a	7H[8O
t:come to an	=IRAU
t:come to its	6G^9K
t:come to £	4KLJl
t:commenc on {x}	BMhL8
t:commenc {x} ending	JNgO9
t:confirm that the	<MKFc
t:connection # is	aJ=LF
t:content will be	ANMNa
t:contract end date	=FbIA
t:contract for your	ALkK4
t:contract with the	CK>Kd
t:contract ⏎ due	eJ?=@
t:contribute another #	FNCJa
t:convenu nous vous	:LLMf
t:convenu vous réglez	bLLM;
t:corporation ⏎ service	NNANa
t:cost $ #	;G[Fa
t:cost . this	<aKLC
t:cost £ #	ZB4:P
t:could i have	iOMG:
t:could not be	>NBNg
t:council tax #	nGCM7
t:coupon so that	fOIH;
t:course of physiotherapy	@LH=i
t:cover : frame	IMfL9
t:cover start :	LN9Kh
t:cover you until	DN9Hh
t:coverage information section	MObF?
t:credit $ #	W?GNX
t:credit note #	7MKJi
t:credit to the	iOEC9
t:credit to your	=BGJi
t:creditor date amount	BaJIB
t:crouch {x} mrs	JL@Le
t:cs # date	@LDIi
t:cs # ⏎	@JACm
t:current account statement	ILFMa
t:current charg due	dNON<
t:current month :	@KDMi
t:customer bill for	AOMOa
t:customer name :	KNANc
t:customer no .	aN=ME
t:d # b	HN:Hg
t:d # shall	IM=Lc
t:d # ⏎	?IFGa
t:d . pringle	HM@Lc
t:d o b	DK1Ip
t:dagteken {x} ⏎	EOHKb
t:daily use #	HN@Nb
t:dal {x} al	@M_ID
t:das jahr #	bIJJ?
t:date # #	CMCLa
t:date : #	@KVFT
t:date : ⏎	8J]HJ
t:date amount ⏎	l^CE-
t:date and time	HNHIb
t:date de délivrance	AGADa
t:date description amount	?JKLa
t:date description charg	DENNb
t:date due :	vLG@+
t:date expiration #	CGeC:
t:date filed :	DLDHc
t:date for payment	nFCI1
t:date for the	EKFaD
t:date issu :	INDNa
t:date limite de	bJCI@
t:date of birth	CJ6Ft
t:date of commencement	CL4Km
t:date of discharge	BMFLb
t:date of employment	HOFMa
t:date of examination	FNCGe
t:date of expiration	?HMDX
t:date of expiry	6B~B"
t:date of hire	HNCLd
t:date of issue	YA?<[
t:date of maturity	8KYFN
t:date of notice	LOBMa
t:date of offence	AMEMc
t:date of registration	=M1Ls
t:date of service	@L:Kr
t:date of statement	CMJLb
t:date of this	:KaAG
t:date of your	=LDFj
t:date prepar :	FNJNa
t:date s :	6IZEL
t:date time :	DOLNa
t:date without fine	bNJN>
t:date {x} to	GOEOa
t:date {x} ⏎	e:OF?
t:date ⏎ {x}	eJ_M0
t:dated as of	IMCKe
t:dated chequ for	cOOX9
t:dated due amount	;NLOg
t:dated {x} .	UJ;@a
t:datum eerste toelat	GLBDc
t:day . ⏎	ZL>TJ
t:day for payment	LD=@[
t:day for the	cLE<E
t:day in the	<N@Di
t:day new day	AGF;g
t:day of school	DNCKc
t:day of travel	=KaHF
t:day up to	[M@AT
t:day with us	8JP5a
t:day work :	HL3Hn
t:day {x} ⏎	>I67q
t:day ⏎ fri	HLL=f
t:days . ⏎	[NUU9
t:days : #	:K[KR
t:days of grace	cHHC9
t:dc # aeaf	mLGL3
t:de # %	VK8HV
t:de # €	ML#._
t:de $ #	kJ=J8
t:de cargo :	GZ@=Q
t:de delivee par	@F[AJ
t:de estudio concedida	BHHIa
t:de facturación :	ALCGd
t:de jubilación #	BJKLa
t:de nacimiento :	AI?;l
t:de nous faire	dKGC>
t:de pago :	Va69B
t:de que su	@LaHC
t:de validité :	=Gg<<
t:de wit ⏎	CAI?^
t:dear customer bill	AOMOa
t:dear customer your	=H]KH
t:dear customer ⏎	GNFMb
t:dear famili ⏎	CNHKc
t:dear julie parfitt	LL=Me
t:dear parent and	CNEb@
t:debit . we	AHMMc
t:debit of £	=KKNd
t:debit order cheque	BaJIB
t:debit order runs	8aCCG
t:declaration effective {x}	NOcM=
t:declaration ⏎ your	MOANa
t:deduct from your	^bCK-
t:deduction date amount	kJMN5
t:del # al	5L=aF
t:del {x} .	9I<6m
t:del {x} al	[J48R
t:delivee par issu	@F[AJ
t:den beitrag von	I@NN[
t:den eingang ihrer	KK=Jc
t:depart date :	GOCLb
t:deposit of #	1NBBp
t:deposit of £	]JA@I
t:deposit to your	ALKNa
t:deposit £ #	gFJG;
t:der betrag bis	eJGC=
t:der betrag wird	2aGIL
t:der betriebskosten ⏎	JNBLb
t:der klasse #	>G8aR
t:dermot ⏎ lovely	JOJe;
t:des ecol date	iMII8
t:description charg payment	EEOOa
t:detail bill period	LOENa
t:detail ⏎ date	KNELa
t:di matteo ferri	aFIH@
t:die hauptuntersuchung ist	<IbAC
t:die lebensmonate #	BMIKa
t:die zeit vom	MPBOa
t:direct debit .	U?@B_
t:direct debit :	=SKGV
t:direct debit from	M@LM]
t:direct debit of	<>JMk
t:direct debit on	7XJ<Y
t:discharge date :	8J?Di
t:dividend of #	8NKFi
t:do not have	6N>@k
t:do so before	ZN@T?
t:dob : {x}	HMaKB
t:dob {x} ⏎	<@K7g
t:doc no .	CLDKb
t:don't have to	7N?Bi
t:door m .	cNNN:
t:draft on {x}	CNMOa
t:draw is on	<MC^L
t:drei teilen bekommen	<MMMd
t:drei teilen überweisen	eMNN9
t:drop off your	AMaKC
t:du {x} ⏎	^J]>9
t:due # ⏎	BEB:b
t:due $ #	iS=4;
t:due : $	@dJDE
t:due : £	R-E2U
t:due amount ⏎	;NLOg
t:due back by	?NLG^
t:due by {x}	;LEJh
t:due date :	p;#Z.
t:due date amount	cJMN>
t:due date of	6MDBn
t:due date total	0NNMo
t:due date {x}	3B-ak
t:due for renewal	:E^<K
t:due in the	@NIU[
t:due in your	2IF>q
t:due no later	CM_9U
t:due on {x}	aLF_=
t:due receiv amount	DMLOa
t:due to be	;M7:m
t:due to you	*F<5w
t:due {x} .	-DBBr
t:due £ #	F@@9_
t:dürfen sie die	aMNO@
t:e . by	cNGL@
t:e . until	2HUJa
t:e f .	YH9DU
t:each . ⏎	eNGF<
t:ee ee ee	>HDGe
t:eerste toelat :	GLBDc
t:effect from {x}	IOFLa
t:effective date :	4GHCi
t:effective {x} to	LNpK1
t:effective {x} ⏎	DEf:<
t:ein . ⏎	DKIEd
t:eine rückzahlung von	<MMMd
t:eine umlage von	eMNN9
t:eingang ihrer kündigung	KK=Jc
t:el recibo de	EI?Da
t:el {x} .	7L6Dl
t:el {x} y	SL3>]
t:el {x} ⏎	XES6I
t:electoral roll :	GKAAf
t:electric meter detail	LOENa
t:employee . this	IM=Lc
t:employee name :	IM@Mb
t:en la cuenta	YNG>M
t:en su cuenta	PW=@M
t:enclos coupon so	aOKJ?
t:end date :	2F_EG
t:end of january	gOCK9
t:end of the	cK:EN
t:end on {x}	7Ng@?
t:endet somit am	5H_?O
t:ending # is	GMfN;
t:ending # on	XY2GI
t:ending # will	>QTNQ
t:ending # ⏎	INaN@
t:ending at midnight	DNfM:
t:ends at #	<Le;A
t:ends on {x}	^A==O
t:ends with the	CNjL7
t:ends {x} ⏎	b@IHJ
t:entro il {x}	UG77]
t:epotnt expiry #	9D2Do
t:erhalten für die	BMIKa
t:est valable jusqu'au	GLeE;
t:estimat tax voucher	aLGG@
t:están pagado en	;MMMd
t:eur # by	aOKIC
t:eur . ⏎	^I<CH
t:eur fällig am	=LEGe
t:euro . ⏎	II8M]
t:exhibit d #	HLAMa
t:expect it in	;MDCf
t:expir end of	HNgO9
t:expir on {x}	FN8Lh
t:expiration date :	<EkD8
t:expiration date d'expiration	AHCDb
t:expiry date :	=FfE=
t:f # :	aK[D:
t:f # ⏎	HNGNa
t:f . judge	BM@Jd
t:f r #	?LLOb
t:f € #	>KKLb
t:factura # #	:I>Fl
t:facturación : del	DNIJa
t:factuur # #	=GAGf
t:fahrzeug : kombi	B@Q<W
t:fake com triddel	cNJB?
t:fall away on	2K_KP
t:fall due on	oI:?6
t:fall to be	bNXI7
t:fecha de cargo	UW>:I
t:fecha de emisión	@FB?c
t:fecha de la	9MDIk
t:fecha de nacimiento	@I>:m
t:fee must be	gMF@9
t:fee of #	aL@CE
t:fee r #	9KUK_
t:fees are payable	dNMM=
t:fees £ #	hMLH8
t:fees ⏎ effective	IMEJc
t:fest . wir	@IMNa
t:fiesta first register	JN>Me
t:file form #	VMD<O
t:file your return	9KDYP
t:filing statu d	JL?Na
t:fill in the	DOIg<
t:final date for	]IB[<
t:final payment £	=]NOT
t:finanzreport nr .	DJCLc
t:finish on {x}	cb6L:
t:finish up on	;MTDU
t:fire station on	AJ8?k
t:first aid certificate	AIc>?
t:first check cover	?LDNg
t:first dose given	GLJAb
t:first half $	fLOO;
t:first payment :	hENN9
t:first payment on	cKOL?
t:first time on	PZ;HO
t:first £ #	S;?MW
t:five year .	@MgB;
t:fixed rate on	EKbN>
t:flat # #	DN@Lg
t:flat at #	SO@K^
t:food hygiene certificate	JNaJA
t:for # #	_MaM7
t:for # .	^NAT?
t:for # days	-IM@e
t:for # month	.@g@M
t:for # on	;KBbC
t:for # to	bOD>D
t:for # year	@MEEc
t:for # ⏎	>M;Fj
t:for $ #	6E6;r
t:for a fixed	IMeK<
t:for a free	@J:Ij
t:for a new	CMC>f
t:for a review	9MDj6
t:for a term	?NTF[
t:for a year	CLdH<
t:for another year	DL8El
t:for detail about	MObF?
t:for good on	dCD:J
t:for it .	:NH[Z
t:for it by	HJC5a
t:for it on	Y]BC?
t:for jury service	MOCBc
t:for level pay	cMHA?
t:for one year	9LfGA
t:for over #	GOHBb
t:for payment :	hD@A@
t:for payment by	CLLHa
t:for renewal on	:D^<L
t:for six month	>N[AQ
t:for the final	>_ILG
t:for the first	RU5YI
t:for the flat	KJ>]I
t:for the fridge	EKFaD
t:for the month	GKDEa
t:for the period	6GG@f
t:for the price	?K3Cq
t:for the roof	mLJN4
t:for the spring	aMKGB
t:for the tax	>MFKc
t:for the time	?NaHF
t:for the winter	AL@Ic
t:for the year	a?B3Q
t:for this month	SK=HW
t:for three year	4IeBH
t:for twelve month	LOeJ;
t:for two year	8JqC/
t:for which you	=NdH?
t:for year #	@M<Mh
t:for you .	;KC?g
t:for you ?	>IVSD
t:for you on	8M=bN
t:for you to	ZJ=[F
t:for you until	aL^Z'
t:for you ⏎	>IF]J
t:for your favourite	>GIA^
t:for your flat	aLaK5
t:for your house	@MXGN
t:for {x} and	eKAP;
t:for {x} to	7J=YY
t:for £ #	4<(Oq
t:ford fiesta first	JN>Me
t:forecast if you	FNCJa
t:form # by	VMD<O
t:form # interest	VMD<O
t:form back by	BONaD
t:frai de #	8NIIi
t:frau ursina caduff	HKCHb
t:free # gb	9Ho<2
t:fri {x} .	>LHO_
t:fri {x} mon	FHF>h
t:friday {x} .	8KB>i
t:friday {x} monday	GMHEa
t:friend of the	9BZ?N
t:from # :	;KH?_
t:from # am	9H;Ij
t:from # pm	?M<VY
t:from # to	;L?h=
t:from $ #	2J1Cv
t:from last year	?MM]E
t:from r #	;MBDj
t:from the date	8K]NJ
t:from to ⏎	BKaIC
t:from us on	aJ;HD
t:from you by	pGP_"
t:from you on	aH:GD
t:from your account	g2<GB
t:from your bank	MfIE:
t:from your card	h+4GH
t:from {x} #	HMs;.
t:from {x} .	cF?JJ
t:from {x} and	>Ib;N
t:from {x} finish	ANAIe
t:from {x} till	FN9Ni
t:from {x} until	6HOYN
t:from {x} ⏎	]>]&A
t:from £ #	0DYA^
t:full . ⏎	>OMNc
t:full amount by	bOKJ?
t:fund $ #	aCFCC
t:further to our	FOGKa
t:für # :	aKEL@
t:für # setzen	aGLMC
t:für das jahr	fAGI<
t:für die lebensmonate	BMIKa
t:gas safety check	JM:Hg
t:gave on {x}	KOAKa
t:geb . {x}	FMEFc
t:gender : male	INFKa
t:gesamt # €	fHIL;
t:get $ #	;I@If
t:get it to	]M@S;
t:get one free	GM;He
t:get to us	UOEU<
t:get £ #	[LH@L
t:give again from	CMJBc
t:go off on	dI9L@
t:go out on	OF3;^
t:go to your	<FCAj
t:goes back to	<NECg
t:goes on until	8MVDT
t:goes out on	eH+HC
t:goes up by	>NHNe
t:good for #	<N9Jh
t:good sold are	FMD@g
t:good up to	8ET?V
t:grade # ⏎	?ME^H
t:grant for the	JNeN<
t:grant to you	FNaK?
t:grant up to	@NXKM
t:gst $ #	ANCOb
t:gst reg .	HOGKa
t:guarante up to	?M_MG
t:guarantee on your	?FsH/
t:guten tag frau	EL1Gp
t:guthaben # €	4GAHk
t:guthaben von #	5JFKk
t:gültig vom {x}	ILaJA
t:h # m	BNBLf
t:h # ⏎	<J@aM
t:half of the	XF;2V
t:half price .	FM>Jc
t:half price on	>J?He
t:hall on {x}	YOG>Y
t:hand in at	@O?gI
t:hand over {x}	CMD=d
t:has been cancell	CN>Mf
t:has been extend	ALfE<
t:has been made	MPIaA
t:has been receiv	dJA5D
t:has been told	<NDWa
t:has been withdrawn	HNBJa
t:has not been	kNCE3
t:has promis us	9MGBf
t:has to be	oD>^%
t:has to pay	6NEHj
t:hauptkarte n vorname	GKIKa
t:have been due	>OLGb
t:have it by	AJ+Sa
t:have left the	<Ng:=
t:have not been	ANELd
t:have the #	DK=@d
t:have the money	EMC<a
t:have to be	PMlI-
t:have to pay	]L34R
t:have your #	aM>>P
t:have your check	jNGD7
t:have your cheque	aNH@D
t:have your payment	dOIJ=
t:have £ #	8MF@h
t:head of strategy	GNFMa
t:health form to	DOJb>
t:hear from us	aI;?G
t:hear from you	9L4fP
t:heard from you	6MhA=
t:hello dermot ⏎	JOJe;
t:here's what we	I^OL@
t:hereby certify that	BNHMa
t:het bedrag staat	@MLK^
t:het openstaande bedrag	SIE?V
t:hiermit bestätigen wir	KK?Ja
t:hire £ #	eHDG?
t:ho # #	INcM?
t:hold it until	TL7RS
t:hold with us	DLeH:
t:holder : you	HNhJ7
t:hour . ⏎	AYK?X
t:house ⏎ the	^M?CH
t:höhe von #	MIE@Z
t:i do my	aNFED
t:i e .	W_VB3
t:i got your	@KE?d
t:i have it	eONK>
t:i owe you	<MKKc
t:i'd like it	jN?>9
t:id # #	>N]OJ
t:id # ⏎	]DA<L
t:id : #	EMDLe
t:id : de	EJ>Dg
t:if it could	hMA>;
t:if it is	cLZD5
t:if the £	pOMF0
t:if this is	jMFE6
t:if this isn't	TKD=S
t:if unpaid after	dKGJ=
t:if we don't	6LX]G
t:if we haven't	WJ]6A
t:if you book	6KB:m
t:if you can't	=N;k<
t:if you cannot	aOMH?
t:if you contribute	FNCJa
t:if you do	IM9ZU
t:if you haven't	;M[MO
t:if you order	;L5:p
t:if you pay	fNGA:
t:if you ring	AONFb
t:if you sign	COG@c
t:if you think	HOFd;
t:if you want	8NcM<
t:if you'd rather	TO^D;
t:if you're out	gLC=?
t:if £ #	XL9=S
t:ihnen # €	2LGLl
t:ihr konto überwiesen	AHGCd
t:ihr krankengeld steht	@IMNa
t:ihr vertrag läuft	LMBMa
t:ihre abschläge für	aKEL@
t:ihrer kündigung vom	KK=Jc
t:il tuo abbonamento	=GW:R
t:il {x} ⏎	OE3:b
t:im jahr #	@ILIa
t:important payment and	MObF?
t:in . ⏎	cLC?C
t:in : {x}	KN1Ao
t:in a #	FNDGg
t:in advance ⏎	eL>G@
t:in an empty	^MC@I
t:in at the	_N?GV
t:in by the	cNEBA
t:in by {x}	JL<7d
t:in force until	CKT?Q
t:in force up	;LTAT
t:in from #	DN>g>
t:in full by	lL@B:
t:in full on	HE@He
t:in höhe von	XFA>R
t:in office until	JOE=f
t:in one go	jI<?;
t:in order until	AId=@
t:in our account	aOMM?
t:in our client	aOON@
t:in respect of	@OaMJ
t:in teilen begleichen	aMNO@
t:in the ballot	>KILa
t:in the draw	FOJLa
t:in the hall	INE:i
t:in the hut	bNHCA
t:in the last	[J9ER
t:in the library	JOM?_
t:in the mail	6MF;l
t:in the post	5MD?o
t:in the shop	_N7QN
t:in the tin	^NKX7
t:in the uk	LOM<d
t:in the week	:LI<o
t:in the year	FNBJd
t:in three lump	?OEOc
t:in time we	7NGKi
t:in use until	HN;Ce
t:in witnes whereof	CMGGb
t:in writ by	0KaKO
t:in your account	#D8>~
t:in your area	JNHCa
t:in your bank	)<96~
t:in your case	RKQ?P
t:in your name	ALj]3
t:in your road	KN<Le
t:in your street	KNCKa
t:in {x} ⏎	EI/:m
t:inc . ⏎	DMIKb
t:incident detail ⏎	KNELa
t:indemnison de #	:LLMf
t:informamo de que	@LaHC
t:information as of	DH>Lg
t:information section for	MObF?
t:inkomstenbelast # te	cNNN:
t:inkomstenbelast # teruggaaf	<MMOd
t:installment $ #	e;?JD
t:instalment # $	cNON>
t:instalment # of	NC?EV
t:instalment due date	cJMN>
t:instalment of £	X@HKM
t:instalment will be	*ZCEd
t:instead of {x}	UM<JZ
t:insur . ⏎	FOEKa
t:insurance policy page	HMBLc
t:interest # %	aJWK7
t:interest certificate for	GM7Kf
t:interest rate #	XN_N=
t:interest rate on	:IRKW
t:interest ⏎ file	VMD<O
t:international sdn bhd	IIGFa
t:into your account	-DA]c
t:into your bank	?HKEd
t:inv # ⏎	^EE<G
t:inv no :	DLDIj
t:invoice # #	:MKEj
t:invoice # due	4LKAj
t:invoice # ⏎	;B>7m
t:invoice : #	?NJLd
t:invoice date :	bD=;D
t:invoice date {x}	cOLG>
t:invoice dated due	=NLOe
t:invoice no .	DOHNd
t:invoice no :	,LHJx
t:invoice number #	nJ@K4
t:invoice number :	bKEL@
t:invoice ⏎ cb	IOJKa
t:invoice ⏎ date	BLDJi
t:ip # server	ALKNc
t:is # .	aLF6H
t:is $ #	M>,5_
t:is about to	DNbH@
t:is back from	DOIBf
t:is book for	PC0/f
t:is clear by	iMAF9
t:is clos on	8J87n
t:is done on	?IbCE
t:is due .	?Lac8
t:is due at	_KF<G
t:is due back	:LA]I
t:is due by	7b]V/
t:is due on	L5+aM
t:is due to	:Ic8Q
t:is effective from	FL9Mh
t:is enclos .	_J:EW
t:is expir on	JNeO;
t:is fixed for	FOFIa
t:is for a	ELiG9
t:is for one	;LbID
t:is for the	?NYJS
t:is free for	8L:7o
t:is geldig tot	CEU@P
t:is going to	=MNL[
t:is good for	@MqF/
t:is good until	@MWGL
t:is grant up	@NXKM
t:is here .	VM=VK
t:is in force	>KS@T
t:is in place	?MUGQ
t:is made on	ZI=HP
t:is need before	WN:JV
t:is not a	@J?8i
t:is noth to	<MKJf
t:is now clos	8ME>k
t:is now due	bLIJ?
t:is now on	@MIMa
t:is on its	;HA?j
t:is on {x}	EI;QY
t:is open until	=ME^L
t:is over on	J-Z<M
t:is owed to	cKDDC
t:is paid by	lL;L:
t:is paid for	?M[JK
t:is paid up	BOjL8
t:is payable on	GK?I_
t:is payable to	dNFJ>
t:is ready .	8_Db:
t:is register to	NPaKB
t:is schedul for	aBBKH
t:is set to	@OTNR
t:is spent on	^FXE5
t:is still unpaid	cOFJ=
t:is to be	~E,,)
t:is to say	_NWG;
t:is up on	%<l5D
t:is valid only	>NR@U
t:is valid till	<NiM8
t:is what will	<aKLC
t:is your to	ZL]C9
t:is your until	;MmI3
t:is {x} .	9KCIc
t:is {x} and	cLF=B
t:is £ #	u014:
t:is € #	fNMK;
t:isn't here by	cOGBB
t:issu : {x}	aJ8P;
t:issu by valabdilitate	@F[AJ
t:issu on {x}	LOaLA
t:issu {x} expiry	OP<Od
t:issu {x} ⏎	eFR7C
t:issue date :	@M?Li
t:issue date de	>G=Dd
t:issue date {x}	]JWE@
t:issue {x} ⏎	XI]A?
t:ist am {x}	9LX@W
t:ist bis zum	FLQ_?
t:it . ⏎	JK68d
t:it arriv by	[NIV@
t:it back by	JJ@SV
t:it before we	cM@A@
t:it by {x}	:KF@k
t:it can be	2Kg6H
t:it could be	hMA>;
t:it ends on	HLfM8
t:it expir on	JNgI:
t:it finish on	IL6Kk
t:it has to	POM:[
t:it in an	^MC@I
t:it in the	SN?Z:
t:it in your	4L?@n
t:it into your	?KLFc
t:it must be	^N8BO
t:it no later	aM9S=
t:it on or	TOG7T
t:it on {x}	9M^:U
t:it reach us	iOG:>
t:it replac the	CKCHa
t:it should arrive	?NGGb
t:it should be	?OHHb
t:it stop on	3LYJU
t:it to me	kNE7:
t:it to the	BM=Nd
t:it to us	KM:g/
t:it to your	O==F]
t:it up by	lL98@
t:it was due	3NHFm
t:it will be	0<N<b
t:it'll be in	;GB=i
t:its : co	GMGLa
t:its close on	@IK?Z
t:its door on	HMBMa
t:its end on	DMfK>
t:its money on	9PEKi
t:its term on	CNeM:
t:jahresbeitrag von #	JaHJ=
t:jahresbetrag # eur	dGJH<
t:jasmin terhoeven geboren	IJFHa
t:john smith ⏎	:MAIl
t:jubilación # abono	BJKLa
t:julie parfitt ⏎	LL=Me
t:jury service on	LOBKa
t:just a nudge	GOeE=
t:k # ⏎	CNGCb
t:k . ⏎	IOJHa
t:katz ⏎ date	INELa
t:kein lastschriftmandat erteilt	aKHED
t:kindly let us	kMC6?
t:kl # ⏎	<J_DF
t:know your number	RM=]H
t:kontoauszug # #	EJKJa
t:krankengeld steht fest	@IMNa
t:krijgt € #	8JECg
t:ksh # .	FN:@e
t:ksh # receiv	AOMKa
t:ksh # {x}	eKDL<
t:ksh # ⏎	^B36Q
t:kundennummer # #	>BQ@W
t:kyle renshaw born	GHAFf
t:können sie bis	?KZZ<
t:l # #	ILDLb
t:l mrs d	JNCMa
t:la calle olmo	@MUGR
t:la junta del	@MEJd
t:la réparation de	bLLM;
t:la sua patente	HM/In
t:la tua disdetta	BK?>d
t:lane mountain view	HN9Ng
t:last bill $	;LNPf
t:last date :	VM>KN
t:last date for	jJYG0
t:last date without	eMIM;
t:last day :	/GUAU
t:last day for	a7DSE
t:last day is	;KjL8
t:last day of	"Ad4L
t:last day with	<LI;e
t:last day work	HL3Hn
t:last look at	HNBKa
t:last pay increase	;LJMe
t:last payment receiv	=JMOd
t:last service :	=JY>O
t:last time on	WK[G?
t:last work day	<DeDE
t:late fee of	aKGJC
t:later than the	aOLCA
t:later than {x}	>MATa
t:lawn care ⏎	5GBHg
t:le informamo de	@LaHC
t:le {x} ⏎	I=OQK
t:lease : {x}	JM6In
t:lease begin on	JOaMA
t:lease expir on	MOfO:
t:lease on the	=K]JI
t:lease shall be	IM;Ne
t:lease shall commence	JN8Ng
t:lease term is	;LbID
t:lease term ⏎	HK7Lk
t:leav us on	6J6;q
t:leav your account	tA?J,
t:leav your bank	eBBW9
t:leave canada by	>Jd?=
t:leave canada on	XJ^?A
t:leave it in	gL@9A
t:leave to remain	DLaDB
t:lebensmonate # bis	BMIKa
t:ledger unit #	?LIJd
t:left # ⏎	>Kg?:
t:left . it	ENbM?
t:left . ⏎	>JG>a
t:left : #	GNdJ<
t:let me have	NOI^:
t:let me know	@M?aJ
t:let the office	BOAaB
t:let us have	lI3O(
t:let us know	4LdBS
t:level pay at	cMHA?
t:levy $ #	cNKL>
t:liam r .	CMGNc
t:lic : anx	GM;Mf
t:licence for the	@LJLZ
t:licence for your	GLbK?
t:licence to occupy	ENfI<
t:licence valid from	MM;Na
t:licence you hold	ENeL;
t:limite de paiement	bJCI@
t:list . ⏎	8L>>n
t:loan # #	bLFLA
t:loan a c	bZDM6
t:loan number :	ENGMb
t:loan xx #	HGBIa
t:lodg with the	KI<TX
t:look at the	CM?>g
t:look at your	;J><s
t:look for it	QJA;a
t:look forward to	KNEaG
t:look out for	J@93a
t:loopt af op	BFaEC
t:lop days :	=NIOd
t:lot # {x}	BMAMe
t:lot . ⏎	EOLEc
t:lovely you're in	JOJe;
t:límite de pago	aG?@J
t:m # ⏎	UH?AX
t:m . m	UZBG?
t:m . on	WMc@;
t:m . verhoeven	DF@Ca
t:m . ⏎	<N@h:
t:made on {x}	?L_ML
t:mail no later	@MHDd
t:mandate for cineplay	=ATK^
t:manufacturer's guarantee on	MNaN?
t:marble coat cookware	@D9Cm
t:march ⏎ #	?MHMg
t:martha quilt example	?JDJb
t:masern mump röteln	GNEIc
t:material . ⏎	@OMNa
t:matteo ferri ⏎	aFIH@
t:me by sat	GOL>_
t:me by {x}	6KEAk
t:me have it	IOJa<
t:me know by	@M?aJ
t:member # #	HK=If
t:member since {x}	GMdI=
t:merci de nous	YH=a6
t:meter detail bill	LOENa
t:meter read {x}	aNKHE
t:mevrouw de wit	JK4Il
t:microsoft corporation ⏎	NNANa
t:mid term {x}	GNAHd
t:minimum payment #	RJF?X
t:minimum payment $	A:KKb
t:minimum payment £	aNJDB
t:minimum term is	HNgN9
t:minorée # €	aMJM@
t:minut of the	CMKGb
t:mise en circulation	BMAGe
t:mois de décembre	CMACe
t:mon {x} ⏎	IIHBc
t:monat . wir	?LKNa
t:monday {x} .	9NBAi
t:monday {x} ⏎	JNJGa
t:money in by	bOKF?
t:monsieur ⏎ la	HNAKb
t:montant : #	EACJa
t:month $ #	aMGHD
t:month . ⏎	PI-?c
t:month and the	@LVGW
t:month commenc on	:KSJU
t:month commenc {x}	GNgN9
t:month contract ⏎	eJ?=@
t:month this policy	LNAOa
t:month will be	:BHOi
t:month ⏎ from	fMHI;
t:monthly amount $	dKIN=
t:monthly service fee	;MEMi
t:monthly topical parasite	GJDHa
t:moodley kavitha dob	JIIFa
t:move out by	ALO6[
t:mr b .	<JBGh
t:mr s .	@C[HT
t:mr t .	HJIKb
t:mrn : #	IM=Ff
t:mrs a .	LM:Jh
t:mrs d .	_G?LJ
t:mrs f .	IMDKa
t:ms r .	KHAKb
t:mump röteln #	GNDHd
t:mun . de	@F[AJ
t:must arrive by	OL?g/
t:must ask you	OOaA;
t:must be done	ZN>XB
t:must be in	sMA?.
t:must be lodg	>Laa3
t:must be paid	fI17D
t:must be postmark	aNHJA
t:must be receiv	aI6R@
t:must be renew	EMbH<
t:must be replac	ALcC>
t:must be with	FG8G_
t:must clear by	bMLI@
t:must end monday	EMAHa
t:must have left	9Mj4C
t:must have the	^NIa3
t:must have your	VMD]7
t:must leave canada	>Jd?=
t:must pay the	CNDDa
t:must reach the	BL8aO
t:must reach us	RG9SQ
t:must tell us	HOe@E
t:n # #	6JFFb
t:n # ⏎	aC^98
t:n . #	VJ8FY
t:n . osei	XC?EL
t:n vorname nachname	GKIKa
t:nach kanada :	<J[HM
t:nachzahlung # €	U5<@[
t:name : microsoft	NNANa
t:need . ⏎	MO>Md
t:need it by	eOH>?
t:need the $	dONE?
t:need to be	ALhS3
t:need to pay	OK<A[
t:net # .	hHG9:
t:net # ⏎	kA95>
t:net pay #	:KGLg
t:new amount will	@MLNa
t:new balance #	VK=Ka
t:new day ⏎	FKK<e
t:new lease :	LNBIc
t:new plan :	?gCJ8
t:new rate #	KO@Ob
t:new rate will	DIKMb
t:new year's day	WM8ZI
t:new york ny	hFLF:
t:next bill around	EKCKb
t:next bill date	VIaE:
t:next meter read	AJH?c
t:next schedul read	<B?Bm
t:next service due	<HUGW
t:next three payment	e@KM=
t:next £ #	aCGHG
t:niagara icewine trip	<HIFg
t:night from £	DMHKd
t:no # #	?KBIh
t:no . #	M?e1D
t:no . :	7MCJp
t:no . date	iEIL8
t:no : #	7J:Fy
t:no : cs	HMJJb
t:no charge .	FM<Df
t:no cs #	DLHMa
t:no earlier than	<MW:a
t:no join fee	?NC@e
t:no longer be	;KTDR
t:no overdraft fees	FLDKa
t:noch bis zum	AL^<K
t:nos . #	HNDCc
t:not a bill	DKCCb
t:not be deliver	9NKJf
t:not be renew	@MdK>
t:not fit for	KOcL?
t:not have to	6N>@k
t:not paid by	aMAID
t:not paid for	lODL4
t:noth to pay	0JD?q
t:notice . ⏎	JI;9e
t:notice date :	GMBJc
t:notice given :	CN7Gk
t:notice no .	KN?Md
t:notice to vacate	CNZ@O
t:nous faire parvenir	eIF@>
t:nous prélèveron sur	8eKE?
t:nous vous indemnison	:LLMf
t:now $ #	@NGbA
t:now : $	CKNOa
t:now clos .	8ME>k
t:now due $	?[MLN
t:now due on	dLJK?
t:now pay noth	ENAMa
t:now £ #	TI]L@
t:nr . #	2BaBS
t:number # #	bEZA:
t:number # dc	kMHN4
t:number # deposit	@OHOd
t:number $ #	oONN1
t:number . ⏎	HNHMa
t:number : #	VH@CU
t:number : ⏎	=NANk
t:number will be	DDFFc
t:number ⏎ #	BIGDc
t:nummer valt rond	=L^=I
t:nur # €	9G5@k
t:nur noch bis	;JZ;Q
t:ny # #	bFNN?
t:o # #	cH:BF
t:o . box	DL@Ib
t:o b .	DK1Ip
t:of # %	PKO=U
t:of # :	^H5DM
t:of # euro	bG<?D
t:of # is	XK5IS
t:of # ksh	dLFN=
t:of # must	FNF@]
t:of # on	7c:LL
t:of # per	dNLM=
t:of # was	A@IMg
t:of # will	PC8G^
t:of # ⏎	m?L/=
t:of $ #	U[D6J
t:of birth :	HL:Hr
t:of date on	ELiL7
t:of due receiv	DMLOa
t:of each month	:b9EQ
t:of employee .	IM=Lc
t:of eur #	aOKIC
t:of examination :	INEIb
t:of expiration date	AHCDb
t:of expiry :	LMiM8
t:of expiry date	@EmA1
t:of expiry ⏎	;?l:4
t:of grace are	hM8G>
t:of issue :	;JKIa
t:of issue date	>G=Dd
t:of issue {x}	YH]@?
t:of it by	[NAZ9
t:of ksh #	GM8Fd
t:of notice :	MODNa
t:of physiotherapy ⏎	@LH=i
t:of r #	]G@DI
t:of registration {x}	KO<Ne
t:of rs #	PEJ?W
t:of rs .	Ra:a>
t:of service :	HMdJ>
t:of term :	EOe@?
t:of the month	bDF=G
t:of the old	INcK@
t:of the parti	>KDHg
t:of the season	;NGH^
t:of the wedd	QJ@GU
t:of this bill	9NILi
t:of this lease	IM;Ne
t:of usd #	WH:CS
t:of your account	^aEK8
t:of your passport	IOX^=
t:of your pension	:^DKL
t:of {x} #	DOBOc
t:of {x} .	IJ9H_
t:of {x} to	INhN9
t:of £ #	W>:5Y
t:of € #	AAM7a
t:off . ⏎	BNM@c
t:off by direct	AHMMc
t:off to the	BOJDd
t:off when you	FMDMa
t:off your card	Q<7@]
t:off your cheque	X^JO:
t:office not later	aNBX<
t:office of the	:J=<k
t:ohne abzug bis	aJCFB
t:old lease :	KL7Ll
t:on . ⏎	CGDFf
t:on : {x}	MNI8]
t:on account £	dKLGA
t:on baggage :	DJHKa
t:on file :	<GIH]
t:on its way	1^@?a
t:on medical equipment	DOGcA
t:on new year's	WM8ZI
t:on or about	:K>=p
t:on or after	5GJAm
t:on or before	a?ON>
t:on the #	Ca<TL
t:on the back	aKC?G
t:on the first	kA<==
t:on the last	*>LDl
t:on the list	<N^CH
t:on the morn	MJA@[
t:on the night	AMDFe
t:on the van	SM;aG
t:on the {x}	RO<E]
t:on to it	;G>[R
t:on to you	DNKNa
t:on tuesday {x}	?NCaQ
t:on us .	>MEFc
t:on your account	7:e;S
t:on your card	69Z3c
t:on your new	?gCJ8
t:on your roof	CIeE@
t:on {x} !	BMBbE
t:on {x} #	AM?9e
t:on {x} :	FHW?V
t:on {x} ;	OD/NZ
t:on {x} and	PVS.N
t:on {x} for	ZM8=W
t:on {x} is	CMIAb
t:on {x} or	@MCKd
t:on {x} so	aK]3=
t:on {x} that	aOFIC
t:on {x} the	BGFKc
t:on {x} with	8K^CJ
t:on {x} ⏎	NX[N?
t:on ⏎ #	6EPG[
t:one cheque by	aONL@
t:one go by	jOMD8
t:one in your	=M]@N
t:one way ⏎	GNCLa
t:one weekend :	@NDAb
t:one year start	;LbID
t:only if the	bO[D4
t:only up to	=NN?Y
t:op {x} .	ZMCZ?
t:open balance #	>LJJg
t:open date :	DMEHf
t:open from {x}	aL4_I
t:open late on	5MD^P
t:open until #	=N=Bh
t:open {x} ⏎	WGTV@
t:or before the	fOFH;
t:or before {x}	VE:7V
t:or the barcode	AONMa
t:or this form	BNK?c
t:or transfer it	aOIED
t:order # :	DONEa
t:order # ⏎	GJHJa
t:order by noon	BMJEc
t:order cheque acc	BaJIB
t:order date :	=bEKB
t:order you set	UN?ER
t:other £ #	dMIH?
t:our account by	lMFH4
t:our client account	aOON@
t:our office by	JNbN4
t:our record show	WMW[;
t:our reference :	CNKKa
t:our term are	bOKM=
t:our £ #	XE:MP
t:out for it	5KE=l
t:out for the	RJ>GX
t:out of date	AHoF1
t:out of order	HM<Mh
t:out of the	1HPm6
t:out of your	^a(GA
t:out on {x}	cHDO;
t:outside your door	DMV<P
t:over # month	@LNOa
t:over # s	:NEAk
t:over to us	PNA=Z
t:overdraft fees effective	FLDKa
t:owe $ #	dJCDE
t:owe you £	7KFLi
t:owe ⏎ service	=JWFO
t:owed to you	>MIIb
t:owing $ #	_IMK:
t:owner ledger unit	?LIJd
t:oyo # resort	DKGGb
t:p o .	DL@Ib
t:p ⏎ ren	@JZGK
t:paga hasta el	gG??:
t:pagado en tres	;MMMd
t:page # of	a=";S
t:page # ⏎	>J@_K
t:paid $ #	(CG>x
t:paid . ⏎	cK9D@
t:paid by card	,>3Bz
t:paid by the	0LCDr
t:paid by you	aMFLA
t:paid by {x}	EJZ<S
t:paid days :	=NIOd
t:paid for #	COJNa
t:paid for .	AGAJe
t:paid in full	JJdED
t:paid into your	:GGLg
t:paid on or	eNEE@
t:paid on {x}	AMFGe
t:paid on ⏎	<KJMh
t:paid to the	hNJD7
t:paid to you	1K2Fw
t:paid to your	AIGJb
t:paid up by	hOCH8
t:paid up to	=NiG:
t:paid with thank	=KHEg
t:paid £ #	4L>In
t:paid € #	?OMNb
t:paid ⏎ #	Z?AFJ
t:painter start on	DNA>d
t:par issu by	@F[AJ
t:part and labour	7M^DI
t:part {x} ⏎	[=:BJ
t:part £ #	gMMO:
t:part ⏎ paid	:MNNf
t:participation des famill	aHJLA
t:pass on to	BMFIe
t:pass {x} #	GJ4Ij
t:pass {x} ⏎	GJDBa
t:past due after	dKAI@
t:patient id :	EMDMc
t:patient moodley kavitha	JIIFa
t:patrick's day clos	GNIFa
t:pax s ⏎	IMIKb
t:pay # ⏎	@LILb
t:pay $ #	^GC>H
t:pay at sdge	cMHA?
t:pay at the	lNK=7
t:pay by :	dNLK=
t:pay by {x}	3MIdS
t:pay by ⏎	fDLM;
t:pay date :	=NIOd
t:pay it by	kHIC<
t:pay it off	AHMMc
t:pay no later	cNJH>
t:pay on or	aHFIE
t:pay online before	gNJJ:
t:pay period {x}	?M=Nh
t:pay the claimant	iNLH6
t:pay this amount	lJCA7
t:pay this bill	aOMH?
t:pay this by	fNLL9
t:pay you #	9NMLg
t:pay you the	1LKKp
t:pay £ #	a786L
t:payable $ #	XGA:R
t:payable by you	rMKI.
t:payable by {x}	8NMKg
t:payable in advance	bNKEA
t:payable in full	hOJL8
t:payable on or	XJ?AO
t:payable to the	SN?AQ
t:payable to you	,J?Dt
t:payer pour le	bKGJ=
t:paying your bill	aOMH?
t:payment # $	iGMN7
t:payment # ⏎	h@H@>
t:payment $ #	:i;FP
t:payment : {x}	CGDCc
t:payment and coverage	MObF?
t:payment date :	/HKNr
t:payment due $	jLOO6
t:payment due :	2;B;p
t:payment due date	S3:=U
t:payment due on	8NMKh
t:payment is due	McCB5
t:payment must clear	bMLI@
t:payment must reach	JJG7a
t:payment of #	gGHI:
t:payment of $	0CEJr
t:payment on account	rAKF2
t:payment on your	?gCJ8
t:payment term :	jKIM8
t:payment to you	2E>;q
t:payment will be	;_=>Y
t:payment £ #	^Y@9C
t:pencill you in	FOH@f
t:pensión de jubilación	BJKLa
t:period # ⏎	OM9V]
t:period . ⏎	<MZ[E
t:period : {x}	@IbCF
t:period from {x}	KNmL4
t:period of charge	DLAMf
t:period to amount	<KJMh
t:period up to	JOaBC
t:period {x} to	T>[DH
t:period ⏎ lot	?LAKh
t:period ⏎ {x}	9F4Bp
t:periodo : del	DNJFd
t:periodo : {x}	HOBMc
t:periodo de facturación	ALCGd
t:periodo facturado :	:MCIh
t:permit for the	ELcF?
t:person buchbar nur	GNEKa
t:physiotherapy ⏎ session	@LH=i
t:pick it up	AL;?f
t:pick up from	?J9@j
t:pick up until	<L>fA
t:piece total #	DJHKa
t:place in the	>M^Z>
t:plan : #	8JhC=
t:plazo hasta el	cNKN=
t:please disregard the	@NMJ_
t:please ignore the	;OFFg
t:please let us	jNG7@
t:please make sure	bOIHD
t:please note the	9K:@n
t:please pay before	]MKM@
t:please pay by	^IHS=
t:please pay the	qNMH0
t:please pay £	VKK@M
t:please remit by	aLKHE
t:plot # b	DK7Bj
t:plus tard le	S?KMP
t:pm . ⏎	@MG^H
t:pm on {x}	;M>>q
t:pm to #	IMHHa
t:pm ⏎ to	KNk?5
t:po box #	OBX>N
t:point : #	HK?Gd
t:policy # #	KNBMa
t:policy bd #	NO;Of
t:policy declaration ⏎	LN;Jg
t:policy effective date	@L+Ju
t:policy expir on	LOcJ=
t:policy no .	>MFLc
t:policy number :	:HMD[
t:policy page #	HMBLc
t:policy period .	BMaJC
t:policy period :	IHiE;
t:policy period {x}	INtM,
t:policy premium $	FJcI>
t:policy to renew	KP@^N
t:pop in and	VJ@>Z
t:pos : #	ENG>i
t:post to you	AKZ:X
t:postmark no later	aND@C
t:power of attorney	EMeL?
t:power will be	QL?BY
t:premis . #	LNAOa
t:premium $ #	YEaC;
t:premium fees ⏎	IMEJc
t:premium of £	aEGNC
t:prend fin le	=DZ?M
t:present cover runs	IOfO;
t:previou balance $	>JOPc
t:previou balance £	8HOOi
t:price is due	nIC<2
t:price of #	CJBHb
t:price of one	BN@De
t:print on :	INIMa
t:prior read :	dNON<
t:pro person buchbar	GNEKa
t:promoción válida del	DMEHb
t:promptly . if	aOMH?
t:prélèveron sur votre	8eKE?
t:purevax rabi vaccine	HLEBe
t:put it right	cNF?D
t:put you on	PM?XL
t:période du {x}	DM:Ll
t:que ya están	;MMMd
t:queda repartido en	cNKN=
t:r # #	mF>0@
t:r # .	aMFCC
t:r # paid	@N@Le
t:r # ⏎	MLE5X
t:r . adeyemi	6iHD<
t:r . ⏎	:K<Jq
t:ra teresa bonfanti	GJACa
t:rabi # :	=K4aF
t:rabi vaccine #	HLEBe
t:ran out on	CL;Jf
t:rata entro il	bLFF@
t:rate # €	iJBN8
t:rate of #	?LLK[
t:rate on your	7KdJA
t:rate shown are	?L9Ih
t:raúl prieto sanz	CL>Fg
t:re : invoice	;OMHe
t:reach the treasurer	EMBBf
t:reach us .	aJADC
t:reach us by	eD1T<
t:reach us no	XOIZ?
t:reach us on	?J>Ai
t:reach you by	0J59v
t:reach you on	>NEKb
t:reach your bank	@HHBf
t:read : #	aMOMA
t:read date ⏎	DIDHa
t:ready . ⏎	@OaHG
t:ready for collection	a;@7H
t:receipt date :	HOHLa
t:receipt no :	EMCJg
t:receiv $ #	RJJ@U
t:receiv thank you	iNLO8
t:receiv with thank	BMJIa
t:receiv within #	WLH@R
t:receiv {x} ⏎	=ITFV
t:rechnung # #	.H;Bs
t:rechnungsbetrag # €	bKHI>
t:rechnungszeitraum : {x}	ILCHa
t:recibo de #	5LJNj
t:record up to	LNAKa
t:ref : #	DK@Kd
t:reference : #	FNDMa
t:refund $ #	@GF;f
t:reg . no	HOGKa
t:register to you	NPaKB
t:registration as a	EKeK;
t:releas on {x}	0M?Dr
t:relevé de compte	CFAEe
t:rely on medical	DOGcA
t:remain $ #	KI^J:
t:remain in force	JNdL>
t:remain £ #	eNNC?
t:remind you that	MMbG<
t:remittance advice #	AKMOa
t:ren # {x}	GMgL9
t:renshaw born {x}	KJEJa
t:rent for the	dI=<B
t:rent that we	DNKNa
t:rente # €	?LKNa
t:repartido en tres	cNKN=
t:reply to this	GOFa>
t:report date :	JOHJa
t:requir to pay	aOMNA
t:residence premis .	LNAOa
t:resident ⏎ the	KODLa
t:restmüll : {x}	HM=Lh
t:result will be	HJGJa
t:retta di matteo	aFIH@
t:return after christma	BMDIc
t:return for the	>MB>h
t:return is due	>NH[N
t:return or this	BNK?c
t:return to you	:HB:k
t:ridgefield washington #	<LfK<
t:ridzuan # ⏎	EJFGe
t:right to use	@MLAZ
t:rijbewij is geldig	JKfG:
t:ring us by	EOGb<
t:rm # ⏎	NF=?^
t:road tax on	QMY=J
t:road will be	AG:Ai
t:roll over .	:JVHX
t:roy ⏎ date	HLGJa
t:rs # .	aJDCD
t:rs # due	oNJB1
t:rs # is	dKGI;
t:rs # ⏎	a@2.N
t:rs . #	gR#Y9
t:rue des ecol	iMII8
t:runs from {x}	_F:TQ
t:runs out on	KAa@D
t:runs until midnight	WObO;
t:runs up to	@MEG]
t:régler avant le	WE8:S
t:réglez la réparation	bLLM;
t:réparation de #	bLLM;
t:röteln # :	GNDHd
t:rückzahlung von #	<MMMd
t:s # #	AN:Jj
t:s $ #	_9ARD
t:s . montenegro	?IJIc
t:s : {x}	@MuL+
t:s avi katz	ENAJc
t:s ⏎ date	HMHIc
t:safety certificate for	LOcN=
t:said no .	fJPC9
t:sat # #	=LCLe
t:save # %	;J:?h
t:save r #	@MEKe
t:saw you on	HO?Kc
t:say so by	:KCh?
t:scaffold goes up	BN@Jd
t:schedul read date	>IBGg
t:se abonará ante	=KGFd
t:se cargará en	UW<CF
t:seat # a	IJ9YR
t:second payment on	bILJA
t:second £ #	kMON6
t:section # d	IM=Lc
t:section for detail	MObF?
t:see it by	NKC@a
t:see the important	MObF?
t:see you on	4H>>l
t:sehr geehrte frau	5BQ>a
t:send back the	AOGcA
t:send it back	1LaDK
t:send it before	RK;9^
t:send me your	RL@b4
t:send us a	>N>j7
t:sent to your	<K?Dj
t:sera prélevé le	GbGK<
t:server # #	ALKNc
t:service addres bill	>K@Id
t:service charge for	mHKM3
t:service date :	8HXBO
t:service date s	3H_CH
t:service from {x}	JO;Ng
t:service period :	JM8Lk
t:service period ⏎	?LAKh
t:service start date	KO8Mi
t:service will be	[K1Lb
t:service ⏎ next	RLC^>
t:setzen wir fest	aGLMC
t:sg # #	LP@Ob
t:shall be credit	=DGIg
t:shall be for	GM:Nf
t:shall commence on	BKCMc
t:shar b f	@MLMa
t:share $ #	gKNL;
t:sheet # of	4IGHn
t:should arrive by	VG=;X
t:should be finish	FN@Ga
t:should be in	OLC6]
t:should be with	HK9P[
t:should clear by	GPFNa
t:should reach the	7NHdL
t:should reach you	7L><m
t:should see it	;LGIf
t:show in the	aLGBC
t:show on your	FMHIa
t:shut at #	_N@;G
t:si vous payez	f@GB>
t:sich bitte bis	<MGbC
t:sie # €	_F<BI
t:sie bis zum	HK8_J
t:sie den betrag	aHFCE
t:sie den rechnungsbetrag	_MLI@
t:sie erhalten für	BMIKa
t:sie mir das	[G?OK
t:sie so aus	?LKNa
t:sie spätesten am	WD?VI
t:sig ra teresa	GJACa
t:sign and send	HOJ^@
t:sign for the	DJ>>d
t:sign on {x}	ZN?HO
t:sign up before	?NBEc
t:sign up by	9K:8l
t:since {x} .	ILa[5
t:since {x} and	>MR]H
t:since {x} ⏎	;GF;d
t:small busines check	BLLNc
t:so aus :	?LKNa
t:so could you	dNIE=
t:so if you	XOP;X
t:so that it	^NEU?
t:so that we	UM=XE
t:so you can	>MIDc
t:so £ #	fGDF>
t:soit au plus	dOBA@
t:sold are not	FMD@g
t:sort it by	gMG?7
t:souscrit le {x}	;KU<S
t:spend $ #	FNGMa
t:spend £ #	@MHIa
t:spätesten am {x}	;ICZX
t:sr # %	AM;Il
t:st patrick's day	GNIFa
t:staat klaar .	8HGIi
t:stand . ⏎	<N:Dn
t:stand expir on	HNdM=
t:start date :	;KIE]
t:start on the	<OKaK
t:start on {x}	?M[OI
t:start {x} #	GNP>S
t:start {x} .	WI:Gc
t:start {x} ⏎	=Ef>A
t:state filing statu	JL?Na
t:statement date :	NJ9Fe
t:statement of account	FL=Hi
t:statement period :	OOBOa
t:statement period {x}	HN:Mk
t:statement will be	@KGMh
t:statement ⏎ for	DMDMa
t:statement ⏎ from	MN=Ne
t:statement ⏎ this	IOEMa
t:statu : active	FKeK;
t:statu : approv	=GDEd
t:statu d #	FK<Md
t:stay # h	DOGNb
t:steht fest .	@IMNa
t:still be claim	?MNUM
t:still to come	aOKMA
t:still unpaid after	bOIJ<
t:still unpaid on	bLKK<
t:stop work at	@NXHQ
t:stop work on	DKbGA
t:su cuenta el	TW?DF
t:su tarjeta de	HK^I@
t:submission are open	EM?]G
t:sum assur £	>LSMW
t:summon to appear	BNFGe
t:sunday to thursday	COFCb
t:sur votre compte	E[8PI
t:surgery : flu	GOHBb
t:svp head of	GNFMa
t:switch off on	<HRJU
t:t # ⏎	=KZJQ
t:take effect on	<KRJV
t:take place on	1I=Ev
t:take this from	:=KOl
t:take £ #	&iANL
t:taken care of	bLFDC
t:taken off your	Ua@SA
t:tan wei ling	BBAAb
t:tard le {x}	FNH>a
t:tariff finish on	NN?Ob
t:tax # %	:MFMh
t:tax # rd	aMCJC
t:tax # ⏎	gGMK;
t:tax and file	BNK?c
t:tax expir on	LNcO=
t:tax invoice ⏎	)H;A}
t:tax on the	QMY=J
t:tax parcel #	>LMLd
t:tax voucher #	aLGG@
t:tax year ended	>MDKe
t:tax year ending	@J7Mi
t:tax year to	JN8Mh
t:tb # #	BMJOb
t:te betalen door	cNNN:
t:teilen begleichen .	aMNO@
t:teilen bekommen :	<MMMd
t:teilen überweisen :	eMNN9
t:tel : #	BMAKi
t:tell me by	<OYZF
t:tell us by	6JaX5
t:tell us of	IOCaA
t:tell us what	GO@d@
t:ten work days	5M;Ph
t:tenancy of the	>LkL5
t:tenancy start date	EM<Kg
t:teresa bonfanti nata	GJACa
t:terhoeven geboren am	IJFHa
t:term # :	@N?Jg
t:term # open	GOFKa
t:term # {x}	AN:Gi
t:term : #	mAT68
t:term are #	lNDL2
t:term begin :	CM9Gj
t:term begin on	BNJFc
t:term is for	;LbID
t:term {x} to	DN<Gi
t:term £ #	AKIKb
t:termination of employee	IM=Lc
t:terug . ⏎	>JCCd
t:teruggaaf aan m	<MMOd
t:th of each	4dGHH
t:than you paid	eGKH?
t:than {x} .	@MAU]
t:thank for choos	bHAKF
t:thank for the	AOKMa
t:thank for your	;LE^R
t:thank you !	@HG@g
t:thank you .	RK7RS
t:thank you for	BE9=l
t:thank you ⏎	JKH=Z
t:that fell due	=NE>e
t:that is by	RG+d<
t:that is until	[O[C;
t:that it arriv	[NIV@
t:that was to	EP?Ld
t:that we have	XOB]7
t:that we will	DNKNa
t:that £ #	eLDJ<
t:the # %	SO_K?
t:the # st	cKDH@
t:the # th	W]76J
t:the $ #	8H85s
t:the agreement is	>MGJg
t:the agreement you	RL=KV
t:the annual meet	CONHb
t:the arrangement to	:OMMf
t:the bank holiday	NE?Ba
t:the bank said	eJEE<
t:the bank will	gICK;
t:the barcode on	9NILi
t:the book for	COJe=
t:the card on	8^;JS
t:the card you	:M5Do
t:the close of	gJP=9
t:the collection plann	CDKJd
t:the content will	ANMNa
t:the contract for	@MiK9
t:the court gave	@MRGa
t:the date :	aMHLA
t:the date of	YK_J=
t:the day after	Mb3?P
t:the day before	nM=67
t:the day you	DOBKa
t:the desk by	MMF;]
t:the direct debit	5aECV
t:the draw is	>ND_I
t:the enclos coupon	aOKJ?
t:the end of	]Fa8?
t:the even of	mNIA3
t:the fire station	AJ8?k
t:the first deposit	=KFCf
t:the first of	iZ?F4
t:the first payment	P>DIV
t:the first time	PZ;HO
t:the first £	_=ENH
t:the flower rota	?OJe=
t:the form by	aMD>T
t:the free #	9Ho<2
t:the fridge ⏎	EKFaD
t:the full sum	dMBH@
t:the gate on	<MUEY
t:the heat in	?K9Cg
t:the important payment	MObF?
t:the instalment that	dOML<
t:the insurer has	AMCGa
t:the keys on	KKeB9
t:the last #	GL>B]
t:the last day	0Gea<
t:the last on	]<@LH
t:the last time	WK[G?
t:the lease begin	JOaMA
t:the lease on	AOUg4
t:the lease shall	JN8Ng
t:the lease term	6J^HK
t:the lot .	XNJ?R
t:the mail by	?LE:g
t:the meet itself	EMHKa
t:the money by	TLA>T
t:the money in	aOKFB
t:the money is	bMHI?
t:the money on	mIAA4
t:the money should	<NY>V
t:the morn of	YIA?N
t:the new amount	6EHMm
t:the new one	aK9HP
t:the new price	L_b=3
t:the new rate	IIJLa
t:the next one	OL?EY
t:the night of	[I<;S
t:the office by	WNIY6
t:the old one	IN:Mf
t:the other driver's	UM=<Y
t:the other half	fOLD<
t:the other side	>MFId
t:the other £	dMIH?
t:the pawn shop	aM@DE
t:the payment of	0GG>s
t:the period :	?L2Et
t:the period ending	YK[M?
t:the post by	8ME@k
t:the post of	JOHHa
t:the premis on	;Mj@9
t:the price of	6I-Cy
t:the public on	BNHHa
t:the registry on	9LD]Y
t:the relevant law	=L0Jp
t:the remain £	eNNC?
t:the reminder dated	<NMJc
t:the residence premis	LNAOa
t:the rest by	^OK@K
t:the right to	<NS]G
t:the roof .	hMJN9
t:the salt road	CB>bD
t:the school office	bNEM;
t:the season on	8KX@Q
t:the secretary by	EOJc<
t:the shop .	^N^G8
t:the sum of	aCFHG
t:the tax and	BNK?c
t:the tax year	>MFKc
t:the tenancy is	BNhL9
t:the term of	=MaID
t:the treasurer by	nNA<3
t:the two year	GLbK>
t:the validity of	EN^[:
t:the week of	5MGAq
t:the year #	nHAH6
t:the year .	fJ<CB
t:the year ending	1GSEW
t:the year to	VK-@a
t:the £ #	T91,[
t:the € #	OHC9Z
t:their £ #	OML?W
t:then £ #	S<LMV
t:there is noth	<MKJf
t:there will be	>J?@m
t:this agreement is	EKEKd
t:this bill by	aOMH?
t:this bill to	7MGBj
t:this by direct	CeMH7
t:this coupon .	DM7Bj
t:this form by	@NIOZ
t:this from your	a7HML
t:this is not	@JAAg
t:this is what	<aKLC
t:this letter .	NNBb=
t:this month .	aNDKC
t:this office by	CN@WY
t:this policy will	LNAOa
t:this price is	<JLGa
t:this section #	IM=Lc
t:this up by	fNGA=
t:this will be	@^XL@
t:this year .	_H8LM
t:this year's cover	LO<Ne
t:three lump :	?OEOc
t:three week .	UJ=AT
t:three year .	8J[FT
t:three year and	AIeI;
t:through on {x}	hL@I8
t:through your door	:LLGa
t:ticket for the	TJY=K
t:ticket no .	<L>Ij
t:till och med	:EP9Y
t:time : #	DNDJb
t:time for compliance	XH9@[
t:time up to	cMGL5
t:title : svp	GNFMa
t:title date :	GMGLa
t:title title date	GMGLa
t:to # %	AL8Fl
t:to # :	<Na@L
t:to # am	>J=?n
t:to # on	8K<@m
t:to # pm	=Nb^:
t:to # ⏎	?G?XV
t:to $ #	UK@CS
t:to amount paid	<KJMh
t:to an end	3G[;N
t:to avoid a	JM=Dc
t:to be clear	lNGB3
t:to be given	aK?]/
t:to be hand	KI@aI
t:to be here	eOGD=
t:to be in	kL=1=
t:to be lodg	XK;U@
t:to be on	aNAX<
t:to be out	>MM>a
t:to be paid	eE=5F
t:to be renew	CMiH7
t:to be settl	wJ97+
t:to be submitt	8L:j:
t:to be with	QK5^G
t:to clear by	gOH=>
t:to do so	@N_V6
t:to end on	8JXCS
t:to file form	VMD<O
t:to finish on	GO<Me
t:to have effect	DKcAB
t:to have it	oMD?1
t:to hear from	DM@aR
t:to hold the	gNHJ:
t:to its close	@IK?Z
t:to its end	HNiM6
t:to its natural	FOeF<
t:to keep the	VKa=I
t:to keep your	dD>9H
t:to me before	_NI@J
t:to me by	aK>LI
t:to midnight on	aOYL;
t:to pay .	iKDA;
t:to pay :	lDAA8
t:to pay anyth	;NABf
t:to pay before	>NIGc
t:to pay by	JKC=[
t:to pay it	aHA<J
t:to pay r	:OMMf
t:to pay the	SK:7W
t:to pay until	AOIHa
t:to pay without	^MKL?
t:to pay you	%MCD}
t:to pay £	a9==J
t:to reach us	aK;Y6
t:to reach you	9NC?i
t:to run out	DNhF8
t:to say that	@L7Ai
t:to send it	aMB=M
t:to tell you	LPU?[
t:to the card	6M5Ap
t:to the court	IOHc8
t:to the end	?LJF[
t:to the office	>OI_E
t:to the public	>N<Ch
t:to this summon	GOFa>
t:to us by	aHJX0
t:to use the	@MLAZ
t:to you .	=MJFe
t:to you :	"BB>~
t:to you and	AODHb
t:to you by	'KB6~
t:to you for	>OUMU
t:to you in	DNKNa
t:to you on	9DO2h
t:to you until	@NVa5
t:to you up	@OaGI
t:to you £	5LKLi
t:to you ⏎	9FAGl
t:to your account	)[8Fe
t:to your bank	F:A?e
t:to your card	EKN:^
t:to your check	ALKNa
t:to your door	DLHBb
t:to your saving	;aFLO
t:to your visa	SW>IK
t:to {x} :	iL=G:
t:to {x} ⏎	^8-'[
t:to £ #	.a^[G
t:told to pay	RMJ>T
t:top it up	iG=D<
t:top up of	7cALF
t:topical parasite contr	GJDHa
t:tot en met	K@UVD
t:total # #	AMDKe
t:total # kg	DJHKa
t:total # €	bAAKB
t:total # ⏎	gJHE=
t:total $ #	NYD8N
t:total : #	:aGGN
t:total amount due	aHHGA
t:total rs .	fMJL:
t:total tax $	AJNNa
t:total £ #	K<@G]
t:toward premium due	7ME=j
t:transaction # ⏎	GOEOc
t:triddel # fake	cNJB?
t:trip date :	9JbFD
t:try your card	hE?H7
t:ttc : #	bRGJ:
t:tuition academic year	qIFJ.
t:turn into a	aMOJ;
t:twelve # month	@KaLI
t:two bags of	JL=M_
t:two halv :	iHLK8
t:two part ⏎	:MNNf
t:two year .	>LnG3
t:type number .	HNHNa
t:ueber internetbank vom	FMFJa
t:uhr . ⏎	@NFaI
t:uhr statt .	CJDHb
t:uiterste betaaldatum :	aI@^7
t:um # uhr	?IBEe
t:umlage von #	eMNN9
t:under # s	WF9CV
t:under the plan	RH=FX
t:unihakka international sdn	IIGFa
t:unit # s	?IJIc
t:unit # ⏎	9a2GN
t:unles it is	aOBLB
t:unles you tell	<Mg8E
t:unles £ #	dN?NB
t:uns eingegangen .	EM;Df
t:until # :	?O_IG
t:until # pm	9N<Aj
t:until {x} .	3]EH]
t:up by {x}	6LD=n
t:up for level	cMHA?
t:up for the	=NJLe
t:up front .	JKC:]
t:up to #	8L]CN
t:up to date	^M]B;
t:up to midnight	aOYL;
t:up to {x}	TE+?b
t:up to £	0DGaV
t:upcom debit order	BaJIB
t:ursina caduff geb	HKCHb
t:us $ #	T@FJO
t:us . your	NM=Mc
t:us by #	DOGcB
t:us by {x}	0G[3g
t:us have this	hMD:=
t:us know by	;NYUC
t:us know that	EN9Gh
t:us no later	TN@[G
t:us of any	IOCaA
t:us on or	QNaC>
t:us to look	@NFbA
t:usd $ #	DLJNb
t:use # days	HN@Nb
t:use it before	?LTCV
t:use it by	9Id<N
t:use of the	GNkL5
t:used up to	>NO?a
t:used ⏎ accident	GE;Da
t:usual day new	EIHBa
t:utbetalningsplan för signe	1IJHm
t:uw rijbewij is	HIiD5
t:v # #	?K2=n
t:v # ⏎	KM=Md
t:vaccine # year	HLEBe
t:valabdilitate validitesvalidity festisieniiiicikestt	@F[AJ
t:valid from {x}	EJa>F
t:valid up to	CMjF6
t:validity of your	ENdF>
t:value £ #	7G_c:
t:van {x} tot	FMY@K
t:van € #	A@48g
t:vehicle tax for	?LaKJ
t:veos : ridzuan	EJFGe
t:versicherungsbeiträge für das	bIJJ?
t:vic # issue	ENFNb
t:vigor hasta el	=MYGO
t:visa b a	FLEIc
t:vom {x} bis	@ITAV
t:vom {x} ist	KO<Me
t:von # eur	K:?C^
t:von # euro	S_?@C
t:von # €	T158[
t:von ihrem konto	S]DH<
t:vorname nachname ⏎	HKILa
t:votre compte :	8eKE?
t:votre compte le	TP@7O
t:votre contrat santé	EM8Kg
t:voucher # ⏎	aLGG@
t:vous avez jusqu'au	YE<W5
t:vous indemnison de	:LLMf
t:vous réglez la	bLLM;
t:válida hasta el	=HFC_
t:w e f	YH9DU
t:wage will be	ALILa
t:want its money	9PEKi
t:was $ #	BM:Fb
t:was cancell on	NNANa
t:was declin .	[JI@R
t:was due by	COMGa
t:was due on	^NI=G
t:was due to	LO<Ke
t:was install on	NO@Na
t:was paid in	BNINa
t:was taken on	CLGLd
t:washington # next	<LfK<
t:water will be	FJ:Mi
t:we ask for	iH@7=
t:we can hold	fK88J
t:we can only	<Od^6
t:we confirm that	ANBMd
t:we gave you	8K_CF
t:we got your	7IFEj
t:we had your	@JANf
t:we have it	AM@aU
t:we have your	hKK?@
t:we hold it	aOR:@
t:we hope to	[NE<M
t:we look at	HOBEf
t:we must ask	OOaA;
t:we must have	^MOV2
t:we must receive	aOIFD
t:we need it	bOJD@
t:we need the	eNFU6
t:we need to	QNG[>
t:we owe you	0IBKq
t:we pay you	9NIIh
t:we receiv :	?MONc
t:we receiv your	=KLLf
t:we set off	TKE@T
t:we will collect	UcDH6
t:we will pass	DNKNa
t:we will pay	5IHKl
t:we will send	7ILHj
t:we wrote on	@MIMb
t:we'd be grateful	bMIE@
t:we'd like to	HOJ=e
t:we'll charge your	2cFJR
t:we'll collect this	>bKE>
t:we'll have the	BE=Ac
t:we'll keep it	KKX_3
t:we'll take the	a7LND
t:we'll try again	UGI?S
t:we're chang our	?NGMe
t:wednesday {x} ⏎	:N[;Q
t:week # in	IOHIa
t:week . ⏎	]KB?I
t:week before you	^L><K
t:weekend : {x}	BNBAb
t:went through on	CLDOa
t:what we will	I^OL@
t:what will leave	<aKLC
t:what you owe	kL??6
t:what you paid	5KJ;l
t:wheeler loan xx	8LEJi
t:when to file	VMD<O
t:when you fetch	aKJIA
t:when you spend	FMDMa
t:when you'll be	7CNLh
t:which was due	FOBKc
t:which will be	9]<LT
t:wij verzoeken u	bKJE=
t:will be a	?LFJe
t:will be added	XC=DU
t:will be asked	[A>a;
t:will be at	7I[BY
t:will be automatically	JaKM<
t:will be back	AMKIc
t:will be bill	n=EN3
t:will be cancell	<MgK=
t:will be charg	"uF=8
t:will be claim	@YDCP
t:will be clos	;HWHT
t:will be collect	9aF@N
t:will be credit	9=ALp
t:will be debit	dL3CN
t:will be deduct	3_ENW
t:will be done	<IVBV
t:will be draft	@MLNa
t:will be drawn	c@CLB
t:will be hand	5IAHm
t:will be heard	IKCLa
t:will be held	;HF]N
t:will be in	)BX/h
t:will be includ	6@CKp
t:will be made	4IHIm
t:will be mail	<I=aN
t:will be off	<HJ@g
t:will be on	%7AZ^
t:will be out	DEHEa
t:will be outside	GOJHa
t:will be paid	;=5Go
t:will be post	?L=Dh
t:will be present	Z>?LS
t:will be produc	BMHNd
t:will be put	d<9?E
t:will be ready	=C;aM
t:will be releas	=I>Ck
t:will be renew	HM;Mg
t:will be return	<LGDi
t:will be sent	PE>D[
t:will be shut	7J7Cq
t:will be taken	_c7A;
t:will be with	AKJIc
t:will bring it	>LF=h
t:will cease on	@EVIO
t:will cease to	GLcG=
t:will collect by	I^OL@
t:will collect £	^ZEN:
t:will come on	DMJDd
t:will expire on	2<JdH
t:will go into	GDKNc
t:will go off	bB>MD
t:will go to	PE?AZ
t:will have the	9LFFg
t:will leave your	MfBH?
t:will no longer	8Hh@?
t:will pass on	DNKNa
t:will pay the	:LHFg
t:will pay you	>LILb
t:will reach you	8M:Jm
t:will show on	<LGIh
t:will stop on	HLeM:
t:will take £	/UNP]
t:will withdraw :	AHMMc
t:wind up on	;FYAN
t:winter fuel payment	2MFFl
t:wir bitten um	QE9^<
t:wir buchen ab	6gGG<
t:wir buchen den	a@MN@
t:wir fest :	aGLMC
t:wir zahlen sie	?LKNa
t:wir überweisen :	@IMNa
t:wir überweisen ihnen	;LMMe
t:wird ihnen bis	@KKJa
t:wit ⏎ uw	CBJ@a
t:with $ #	X>@;W
t:with effect from	8EVBV
t:with me by	mOH=7
t:with thank .	@N5Cm
t:with the employer	LNBMb
t:with the one	;_]L<
t:with us before	UM4XN
t:with us by	gI[4'
t:with us is	<KT=Z
t:with us on	TNdD8
t:with us will	DL_>H
t:with you by	-G21{
t:with you on	DNGFa
t:with your salary	;BGJe
t:within # days	dA(a:
t:within # hour	?MFZY
t:work : {x}	NO9Lh
t:work on the	AM8Ci
t:world book day	<I=ZT
t:would be grateful	bOLF@
t:would have been	7NKFi
t:would like to	aMJAC
t:would you let	HOEa>
t:write to the	BODc>
t:write to us	=O_Y:
t:x r #	lI>M5
t:x £ #	*[]NO
t:ya están pagado	;MMMd
t:year # n	XC?EL
t:year . it	<LfG;
t:year . the	?NaJN
t:year . those	QM_I<
t:year . you	INdM=
t:year . your	@HRFS
t:year . ⏎	/F4Kt
t:year fixed rate	IOBNa
t:year {x} to	EM3Lo
t:york ny #	hFLF:
t:you # by	=ONJc
t:you $ #	(H7?x
t:you . the	aL]?<
t:you . your	?ODNf
t:you . ⏎	OG5PX
t:you : #	VK==Q
t:you are entitl	?M?Ke
t:you are requir	ULb@>
t:you are to	aOA<Q
t:you at the	)JQZb
t:you book before	BMGEa
t:you book by	6MAT_
t:you by {x}	>LDS]
t:you can ask	GOI_?
t:you can get	FMDHb
t:you can give	WOK>W
t:you can have	YN:<_
t:you can keep	>MM<Z
t:you can pay	aN@JG
t:you can send	:Oa9V
t:you can spend	?MSh3
t:you can still	NN<9_
t:you can't make	AOEaE
t:you cannot pay	aOMH?
t:you contribute another	FNCJa
t:you do not	1N6_d
t:you don't have	<OBFf
t:you down for	?NUQO
t:you fly home	AN8aN
t:you for settl	<MJEg
t:you for your	PI9H^
t:you gave on	HO@Id
t:you have #	QIj?0
t:you have been	^LL>K
t:you have not	SO_@<
t:you have the	LJG4a
t:you have to	RM8b:
t:you have until	iKH2=
t:you hold for	BMiF5
t:you hold with	DLeH:
t:you in #	DNKNa
t:you in for	HOKEa
t:you leave canada	XJ^?A
t:you let us	WNSR;
t:you like until	7bWG<
t:you must have	7Ln0;
t:you must tell	BNcHB
t:you need not	5NIIj
t:you need to	jJB['
t:you no later	9NY>X
t:you on tuesday	EOHGa
t:you on {x}	=La9Q
t:you order by	ANGBc
t:you owe $	dJCDE
t:you paid $	7GK>j
t:you paid for	4G8]k
t:you paid on	7MKIj
t:you paid with	CN@Id
t:you pay the	iMJK9
t:you rs #	@NMMb
t:you said you'd	dIEI:
t:you set up	UN?ER
t:you should see	:KFIh
t:you sign on	RL=KV
t:you sign up	@NE@f
t:you sort it	bMDC@
t:you tell us	?LaJF
t:you that the	RMA=a
t:you through to	=LSCR
t:you to pay	MJ>;]
t:you to stay	=OhG=
t:you told us	HNAEc
t:you took out	JNgK9
t:you up to	YM]95
t:you will be	AHaEG
t:you will have	=MZGa
t:you will not	@HPFZ
t:you will see	9DKNk
t:you won't be	;L7Gj
t:you £ #	0C5>u
t:you'll be paid	1ADJp
t:you'll have it	>NTF_
t:you'll have the	6MWBf
t:you're in the	JOJe;
t:you're on the	]M@=P
t:your # %	EOiO7
t:your # month	>LlI4
t:your $ #	MF:;]
t:your . ⏎	<MHCf
t:your account .	EKeA7
t:your account and	9aAJJ
t:your account by	,F<Cw
t:your account on	bO2@H
t:your agreement for	FMjK6
t:your annual statement	DJBId
t:your appointment with	EKB6k
t:your autopay mandate	=ATK^
t:your average daily	HN@Nb
t:your bank account	3aY:R
t:your bank by	1EB7u
t:your bank on	a^6A6
t:your bank within	=JCDf
t:your bill of	Z;EMV
t:your bill promptly	aOMH?
t:your blue badge	LMaN@
t:your card .	9KTAb
t:your card again	^D<GK
t:your card by	L:38a
t:your card ending	YVNL?
t:your card in	?OEOc
t:your card on	]GF9M
t:your card says	>D^EG
t:your card will	a_@I9
t:your case that's	aMSE@
t:your check account	ALKNa
t:your check by	fOIH;
t:your check up	HNDDb
t:your cheque account	X^JO:
t:your cheque for	cNICB
t:your claim for	LNBKb
t:your claim on	@LKLa
t:your cloud storage	CFY@O
t:your course of	@LH=i
t:your debit card	Z=YMB
t:your deposit of	AOIHa
t:your door by	AOB>g
t:your driv licence	NOeM;
t:your employer has	:N>Fg
t:your energy bill	BNMNa
t:your expens claim	?KMMa
t:your final bill	?NJKa
t:your first day	6J8aa
t:your fixed term	MOgN:
t:your form of	FOGJb
t:your free month	aH+Ec
t:your free trial	FIkK6
t:your in by	aOEBC
t:your invoice dated	=NLOe
t:your june payment	Ta=<F
t:your last day	CO3Kl
t:your letter of	JN>Mf
t:your maternity pay	EN?Ne
t:your moor at	:MKGZ
t:your move :	BKCGc
t:your name on	9N<cJ
t:your new car	KJ@Ia
t:your new card	<B=?i
t:your new deal	CNaLB
t:your new plan	?gCJ8
t:your next bill	9GEIh
t:your next three	e@KM=
t:your nominat account	=IIKd
t:your old passport	LN?La
t:your old phone	FL?WY
t:your pay on	5_KOL
t:your payment by	eOJJ<
t:your payment of	DCAGb
t:your payment on	1<FLn
t:your professional indemnity	BLaK@
t:your registration as	FLaL?
t:your return is	GOKAb
t:your return on	@LC_F
t:your return or	BNK?c
t:your right to	CNkF5
t:your salary on	5[<GZ
t:your saved card	8ZFIX
t:your saving account	XX=JE
t:your share of	IMC>a
t:your state pension	CGDIc
t:your student visa	HOiH8
t:your subscription .	DNFLa
t:your tax return	3J>bX
t:your trial of	aLVL0
t:your wage on	jD>?=
t:your wash machine	LLaK@
t:your £ #	Y;5=S
t:your € #	aM]G8
t:zahlen sie so	?LKNa
t:zahlen sie spätesten	ZKEZ<
t:zeitraum : {x}	LOBMa
t:zu # %	8H9Ek
t:zuiveringsheff € #	aHNNA
t:zusätzliche ip #	ALKNc
t:{x} # #	IC5>_
t:{x} # :	C?XPL
t:{x} # am	>F7YZ
t:{x} # b	ELbK@
t:{x} # mile	GJ4Ij
t:{x} # pm	DK>8k
t:{x} # through	DOBOc
t:{x} # to	HL<TS
t:{x} # €	M=CAX
t:{x} # ⏎	<V4P]
t:{x} $ #	Z72>O
t:{x} . balance	aNECE
t:{x} . first	_::6K
t:{x} . from	:b;JI
t:{x} . if	0I.gT
t:{x} . it	LKL9^
t:{x} . la	8M?Eh
t:{x} . no	:MC@k
t:{x} . on	/J]FX
t:{x} . pay	fLGB:
t:{x} . to	aE>EK
t:{x} . we	VIX7H
t:{x} . we'll	6D6Z]
t:{x} . we're	SKD@Y
t:{x} . you	dFABQ
t:{x} . your	U?:4a
t:{x} . ⏎	%?3ei
t:{x} : #	[I@;V
t:{x} : $	bMAIB
t:{x} : £	UI5KX
t:{x} ; the	dHVA8
t:{x} ach deposit	9MNOg
t:{x} after #	BNFHb
t:{x} and ending	UKhM4
t:{x} and ends	IOlM4
t:{x} and have	eM?D?
t:{x} and open	GNKDd
t:{x} and reopen	DNCGf
t:{x} and should	@L<?i
t:{x} and the	VG,2^
t:{x} and we	aKD?B
t:{x} and your	?N2^e
t:{x} and {x}	(E.Dz
t:{x} and £	eNKM<
t:{x} at #	8C_SN
t:{x} at the	UJB:X
t:{x} blood pressure	GKHHa
t:{x} date :	BM?Lg
t:{x} date due	nNKI3
t:{x} date of	HMaL@
t:{x} for #	ANDOd
t:{x} from #	BMELa
t:{x} march ⏎	?MHMg
t:{x} mon {x}	IIHBc
t:{x} monday {x}	JNJGa
t:{x} mrs l	JL@Le
t:{x} paid ⏎	oK??1
t:{x} please .	DMIGa
t:{x} purevax rabi	HLEBe
t:{x} r #	:K@Jm
t:{x} rt #	EKIKb
t:{x} so that	9N]GW
t:{x} so the	:NJHi
t:{x} to {x}	e88ML
t:{x} tot en	>M<Dm
t:{x} um #	CJDHb
t:{x} used ⏎	GIBDb
t:{x} {x} #	EMIKc
t:{x} {x} july	<L<Kk
t:{x} {x} {x}	XK:CY
t:{x} {x} ⏎	O<M+X
t:{x} £ #	c3HS>
t:{x} ⏎ #	aY_"0
t:{x} ⏎ $	Vc<G/
t:{x} ⏎ aais	EI?@f
t:{x} ⏎ account	GIDAb
t:{x} ⏎ application	GNLa?
t:{x} ⏎ balance	eKF@=
t:{x} ⏎ bill	@M:Ii
t:{x} ⏎ book	CNABc
t:{x} ⏎ check	GL;Lg
t:{x} ⏎ collect	[=;>X
t:{x} ⏎ concert	@LGIe
t:{x} ⏎ date	XEH7W
t:{x} ⏎ departure	GI>Da
t:{x} ⏎ deposit	eL>HB
t:{x} ⏎ die	EJ?Bb
t:{x} ⏎ discharg	DJBCd
t:{x} ⏎ due	S?.QR
t:{x} ⏎ end	FLbJ<
t:{x} ⏎ expir	EIqD.
t:{x} ⏎ expiry	LLbI>
t:{x} ⏎ fecha	YH<:R
t:{x} ⏎ first	;J?<k
t:{x} ⏎ for	<N6Er
t:{x} ⏎ fri	GMJDb
t:{x} ⏎ friday	FMGDa
t:{x} ⏎ in	DLI<^
t:{x} ⏎ instalment	gMMM:
t:{x} ⏎ last	jV84>
t:{x} ⏎ new	[G4Aa
t:{x} ⏎ next	D/_UB
t:{x} ⏎ notice	GM;Gf
t:{x} ⏎ on	EK=Fd
t:{x} ⏎ paid	:M8Fp
t:{x} ⏎ pass	GL7Kj
t:{x} ⏎ passport	BM8Z^
t:{x} ⏎ pay	aM?HI
t:{x} ⏎ payment	hBGE=
t:{x} ⏎ period	DL8Mm
t:{x} ⏎ real	HIJ?e
t:{x} ⏎ receiv	>NKFf
t:{x} ⏎ second	ZDE3T
t:{x} ⏎ service	7J_8M
t:{x} ⏎ start	CNBKe
t:{x} ⏎ statement	BNGMd
t:{x} ⏎ summer	HO@Ce
t:{x} ⏎ tax	FNbMB
t:{x} ⏎ term	AM7Cn
t:{x} ⏎ the	IHa@O
t:{x} ⏎ to	6DqG6
t:{x} ⏎ u	>N@Dg
t:{x} ⏎ valid	>Eu:.
t:{x} ⏎ valuation	BI=<e
t:{x} ⏎ we	4HC>m
t:{x} ⏎ we'll	h6@<@
t:{x} ⏎ you	PF/XW
t:{x} ⏎ your	<KK7_
t:{x} ⏎ {x}	KMGDa
t:{x} ⏎ £	V?EIP
t:£ # !	CMFFc
t:£ # .	^I7"W
t:£ # :	cKDK?
t:£ # a	ObK4K
t:£ # and	]C?8Q
t:£ # are	eNFEB
t:£ # back	?LG9g
t:£ # cash	:J]FN
t:£ # come	<G:Ml
t:£ # deposit	?OOJb
t:£ # due	G@A1a
t:£ # each	YDC=M
t:£ # fitt	CNJBc
t:£ # for	^7-PJ
t:£ # from	N]@DL
t:£ # goes	a@9JL
t:£ # has	pMHA4
t:£ # if	ZG;3Q
t:£ # in	X:?SL
t:£ # is	_[94B
t:£ # must	oMIA5
t:£ # now	eLGO<
t:£ # of	:M]CV
t:£ # off	;MAGh
t:£ # one	aI?LH
t:£ # or	eME<C
t:£ # paid	7HBEl
t:£ # please	oMKD2
t:£ # pp	@LJJd
t:£ # reach	CGIFc
t:£ # receiv	3MLMn
t:£ # settl	6KKIk
t:£ # this	aJ<?Y
t:£ # through	dMCL>
t:£ # to	dBU,?
t:£ # total	;NNLf
t:£ # was	<KHMj
t:£ # when	aJIMA
t:£ # will	H^3?U
t:£ # with	UI=GQ
t:£ # within	YM?KL
t:£ # you	9MINf
t:£ # {x}	f?;Z9
t:£ # £	IZ4CV
t:£ # ⏎	YP?'W
t:ª parte il	:LEJf
t:ª rata entro	bLFF@
t:à # h	LL=g8
t:à payer pour	bKGJ=
t:à régler avant	WE8:S
t:à son terme	JMbJ=
t:à échéance le	<IXDP
t:überweisen sie #	eNGB=
t:überweisen sie den	gJF<A
t:überweisen wir ihnen	<MKMe
t:€ # .	gY13D
t:€ # by	dJD5B
t:€ # clear	>NNOb
t:€ # for	S^6AH
t:€ # from	SX@JG
t:€ # in	3M@Bn
t:€ # is	BKCCb
t:€ # per	8KcDG
t:€ # receiv	?KXKM
t:€ # until	SL;DX
t:€ # voor	:MIJf
t:€ # want	LJIa8
t:€ # will	6H=Kl
t:€ # wordt	oJFL0
t:€ # €	?ICLk
t:€ # ⏎	NUE"S
t:€ . das	LH?K[
t:€ . ⏎	cR.2F
t:€ am {x}	aJIMA
t:€ au plus	NN?GV
t:€ ist am	=NHNd
t:€ jeweil zum	aKEL@
t:€ le {x}	fMKL;
t:€ si paga	MGHa;
t:€ si vous	aOKJ@
t:€ wird ihnen	@KKJa
t:€ ⏎ #	Q@GJQ
t:€ ⏎ auszahlung	;HCBf
t:€ ⏎ bitte	hGE=:
t:€ ⏎ der	4TDC^
t:€ ⏎ exigible	hDFK7
t:€ ⏎ fecha	W/D@S
t:€ ⏎ fällig	]E9BI
t:€ ⏎ la	HD@C^
t:€ ⏎ prélèvement	f:EK=
t:€ ⏎ zahlbar	VD;BQ
t:€ ⏎ à	nDAB1
t:€ ⏎ échéance	k>:J6
t:₹ # ⏎	<ECGh
t:⏎ # #	(B4F~
t:⏎ # %	aJ/@M
t:⏎ # .	#=75~
t:⏎ # :	3HZEM
t:⏎ # b	>KoB3
t:⏎ # dob	CL9Kk
t:⏎ # e	T?GIN
t:⏎ # ksh	aJHL@
t:⏎ # n	JN3Mn
t:⏎ # nd	M_B=K
t:⏎ # st	K_><L
t:⏎ # week	5H4cJ
t:⏎ # {x}	dD(ED
t:⏎ # ª	VI>BS
t:⏎ $ #	qc&4+
t:⏎ a check	@MGJd
t:⏎ a cheque	9MMJg
t:⏎ a second	aNLM?
t:⏎ aais :	EI?@f
t:⏎ ab #	EHDKc
t:⏎ abrechnungszeitraum :	HN?Jh
t:⏎ account :	@LBLg
t:⏎ admitt :	GLCIc
t:⏎ agreement #	LOEJa
t:⏎ all on	BCFHb
t:⏎ amount due	FHH=]
t:⏎ annual meet	BLI;j
t:⏎ as we	FOMKa
t:⏎ at the	5NHIn
t:⏎ autopay schedul	?aIJB
t:⏎ balanc payment	cINN>
t:⏎ balance on	AIMNd
t:⏎ bei zahlung	aNIM@
t:⏎ bill date	KG8Fb
t:⏎ bill dt	@MKLd
t:⏎ bill period	?M*L~
t:⏎ bill to	kMDI6
t:⏎ bite #	fJJL;
t:⏎ bitte überweisen	aNLFD
t:⏎ bizdate :	GIFHa
t:⏎ book #	FN?Jf
t:⏎ book by	>JZ:S
t:⏎ book for	JNGBe
t:⏎ book on	BNFLa
t:⏎ book open	HOIFb
t:⏎ born :	LLFKa
t:⏎ can you	PNAa7
t:⏎ card expir	JJhM7
t:⏎ cb :	IOJKa
t:⏎ certificate valid	NObL=
t:⏎ charge for	AKHJf
t:⏎ check date	@K@Mg
t:⏎ check in	ELGIb
t:⏎ clas #	?KeC?
t:⏎ clos :	:L>@u
t:⏎ clos date	?MCJf
t:⏎ clos for	GNGAd
t:⏎ come and	GNA9j
t:⏎ could you	cOLC=
t:⏎ cover effective	FN>Oe
t:⏎ coverage :	=Kd=A
t:⏎ d #	<Gc@?
t:⏎ dagteken :	GKCHb
t:⏎ date :	"C"J~
t:⏎ date and	HNHIb
t:⏎ date due	iG3Z&
t:⏎ date issu	HNDMb
t:⏎ date limite	eKEL=
t:⏎ date mail	AMEKd
t:⏎ date of	IG>T]
t:⏎ date prepar	HO@Lc
t:⏎ date time	AMIJe
t:⏎ dated :	8B8?s
t:⏎ datum :	DH=Dl
t:⏎ dd :	?HBBm
t:⏎ delinquent after	nE8I0
t:⏎ delinquent if	eLJK;
t:⏎ depart date	GOCLb
t:⏎ deposit receiv	;NOOf
t:⏎ der betrag	=aCGL
t:⏎ direct debit	/VGEX
t:⏎ discharg :	GMDDb
t:⏎ dob :	HJ?Dg
t:⏎ doc no	<MHMi
t:⏎ du {x}	JN?Md
t:⏎ due :	]a"o"
t:⏎ due by	TCF-Y
t:⏎ due date	V4)TM
t:⏎ due for	IL[=S
t:⏎ due in	OHH<Z
t:⏎ due on	kMFF5
t:⏎ due to	7JJ>k
t:⏎ effective :	HM>Ik
t:⏎ effective date	?K6Jn
t:⏎ effective {x}	MNiM7
t:⏎ ending balance	@KIOd
t:⏎ exp .	>DSFR
t:⏎ expiration :	DIi@8
t:⏎ expiration date	HNaL?
t:⏎ facture n	@MIMd
t:⏎ factuur #	DKDLa
t:⏎ fait à	@J<:h
t:⏎ fall due	dNBF@
t:⏎ fecha :	:JBEl
t:⏎ fecha de	DV%^M
t:⏎ file form	VMD<O
t:⏎ final date	cLFN=
t:⏎ final day	VL@JQ
t:⏎ final payment	C?JM_
t:⏎ finanzreport nr	DJCLc
t:⏎ first day	;K@=l
t:⏎ first lesson	8MLKg
t:⏎ first payment	Y6GJL
t:⏎ flat #	[F.9V
t:⏎ for the	>M/Iv
t:⏎ forecast if	FNCJa
t:⏎ fri {x}	JMIEa
t:⏎ from {x}	:Ia:D
t:⏎ fällig am	ZB27P
t:⏎ für die	6J[JM
t:⏎ good for	;MMH]
t:⏎ good until	GMjK4
t:⏎ gültig ab	EF8Ik
t:⏎ gültig bis	BKM?V
t:⏎ gültig vom	KLcL@
t:⏎ health form	HOJd:
t:⏎ het bedrag	;NLLc
t:⏎ hiermit bestätigen	LL@Ja
t:⏎ if it	KM7F^
t:⏎ if we	[N^Q1
t:⏎ if you	/KTVU
t:⏎ if your	GO@dA
t:⏎ ihr vertrag	JL<Lg
t:⏎ il tuo	=GW:R
t:⏎ in force	IIb?B
t:⏎ in witnes	FNIJa
t:⏎ in your	BIGDd
t:⏎ instalment #	h@KK;
t:⏎ instead of	@N?Lf
t:⏎ interest rate	<NIOe
t:⏎ invoice #	:LGEh
t:⏎ invoice date	]C;BJ
t:⏎ issu :	LNHJa
t:⏎ issu {x}	IOcO?
t:⏎ issue date	PJ8G^
t:⏎ it is	>N@aH
t:⏎ it was	IN@Ic
t:⏎ it will	HNCMa
t:⏎ it'll be	EJFJa
t:⏎ la signature	GNBKc
t:⏎ last date	mH8I6
t:⏎ last day	T?V,K
t:⏎ last service	CK.Is
t:⏎ le informamo	@LaHC
t:⏎ lot #	?LAKh
t:⏎ lovely you're	JOJe;
t:⏎ mail date	IOEGb
t:⏎ maturity date	:KaFF
t:⏎ merci de	PJAd8
t:⏎ meter read	KNIEa
t:⏎ move in	BMFBe
t:⏎ net #	8JHKi
t:⏎ net pay	>NMOc
t:⏎ next :	eB4f-
t:⏎ next bill	<LFKe
t:⏎ next due	7K<Ya
t:⏎ next inspection	>F,aP
t:⏎ next meet	:I@^K
t:⏎ next payment	L9B?Y
t:⏎ next service	AIeL:
t:⏎ next statement	D=JCf
t:⏎ not later	oL8:3
t:⏎ not valid	HNbFB
t:⏎ notice date	BL;Ik
t:⏎ notice of	JMFMa
t:⏎ office clos	8KB4o
t:⏎ on thursday	ANDaE
t:⏎ open balance	CNMOa
t:⏎ order by	?MGGf
t:⏎ our record	FMWa?
t:⏎ our term	cOMO=
t:⏎ owing to	=OMOe
t:⏎ page #	0JAKu
t:⏎ paid by	3LILl
t:⏎ paid in	9NMMg
t:⏎ paid to	BO@Lb
t:⏎ parish hall	BNIAg
t:⏎ patient :	GMGLa
t:⏎ pay by	yKIJ'
t:⏎ pay date	/JFMq
t:⏎ pay on	cMJM>
t:⏎ pay period	9L9Lp
t:⏎ pay this	bONN>
t:⏎ pay £	eOKN=
t:⏎ payable by	qLKH.
t:⏎ payable in	jOIL6
t:⏎ payable on	oKGL1
t:⏎ payable to	/KHHo
t:⏎ payment #	fGKN;
t:⏎ payment date	6ILOk
t:⏎ payment due	X2=4P
t:⏎ payment must	qLL@1
t:⏎ payment receiv	<HOOf
t:⏎ payment term	jKIM8
t:⏎ period :	EK=Hf
t:⏎ period ending	HK:Lf
t:⏎ period of	;HVEQ
t:⏎ period {x}	?K&K}
t:⏎ periode :	HN=Kh
t:⏎ periodo :	<L>Cr
t:⏎ pick up	BH<;k
t:⏎ please disregard	@NMJ_
t:⏎ please let	UN>^;
t:⏎ please pay	qJHF*
t:⏎ please remit	iKDB<
t:⏎ please send	>NGUR
t:⏎ please sign	IOK_>
t:⏎ policy effective	BL2Lm
t:⏎ policy period	HIeE@
t:⏎ price held	@MDMd
t:⏎ print :	LNI@e
t:⏎ print date	<LEFf
t:⏎ print on	INIMa
t:⏎ prior read	dNON<
t:⏎ promoción válida	BL?Gf
t:⏎ purchase date	ELFNa
t:⏎ période du	KN<Ng
t:⏎ r #	a=7CI
t:⏎ re :	@OKIb
t:⏎ real tree	@HAaM
t:⏎ receipt #	GMKJa
t:⏎ receipt :	GKGCd
t:⏎ receipt date	HOHLa
t:⏎ record date	<NFMi
t:⏎ ren #	=IXEP
t:⏎ renew by	<Ik<3
t:⏎ renewal date	>IjI7
t:⏎ rent for	:MIMg
t:⏎ return to	CNDe<
t:⏎ scadenza :	[;Q?E
t:⏎ see the	GNaCB
t:⏎ see you	<LF>i
t:⏎ serv by	GN@=h
t:⏎ service charge	7JDNl
t:⏎ service date	*Dd<E
t:⏎ service from	HN:Mj
t:⏎ service period	HM;Mk
t:⏎ session #	@LH=i
t:⏎ sheet #	@NMMb
t:⏎ sign by	GOEGa
t:⏎ start :	INCHf
t:⏎ start date	>L=Ik
t:⏎ start your	ENJGc
t:⏎ start {x}	ELvH*
t:⏎ statement date	>JFIl
t:⏎ statement period	MN?M^
t:⏎ statu :	FKdI?
t:⏎ su tarjeta	IMaK?
t:⏎ suite à	8KAIl
t:⏎ summer term	PJ>FW
t:⏎ tax invoice	COKNa
t:⏎ tax year	IN4Lm
t:⏎ term #	;JKCb
t:⏎ term start	IOFFb
t:⏎ thank for	8JGKi
t:⏎ thank you	;KBJl
t:⏎ the agreement	4NENo
t:⏎ the committee	]KG=J
t:⏎ the concert	@NK>j
t:⏎ the council	ZM@HO
t:⏎ the court	8LADn
t:⏎ the last	_M@JD
t:⏎ the lease	?KUKS
t:⏎ the new	HM6Jm
t:⏎ the next	CMKHa
t:⏎ the other	[N^G:
t:⏎ the payment	>KMMc
t:⏎ the tax	BNK?c
t:⏎ this certificate	LObL>
t:⏎ this is	;MMJc
t:⏎ this price	=L?Mf
t:⏎ this year's	LO<Ne
t:⏎ to be	CGM@a
t:⏎ to change	?OGe;
t:⏎ to reach	dLG:H
t:⏎ total #	bLLN=
t:⏎ total amount	rMNK-
t:⏎ trip date	:IbED
t:⏎ uiterste betaaldatum	eEFI:
t:⏎ use by	;HI5d
t:⏎ use code	DNFGa
t:⏎ v #	CLG>f
t:⏎ valid :	JLf@=
t:⏎ valid thru	KMeK<
t:⏎ valid till	>JNaI
t:⏎ valid to	EI[@H
t:⏎ valid until	DHH;[
t:⏎ valid {x}	GKaKA
t:⏎ vertragsende :	?FR@S
t:⏎ void after	<ESJV
t:⏎ vom {x}	LOALb
t:⏎ votre carte	DMgI9
t:⏎ ward #	DLFKb
t:⏎ was due	CMLCf
t:⏎ we are	LL=>f
t:⏎ we can	[L=]@
t:⏎ we have	CNDEf
t:⏎ we hope	=OMAg
t:⏎ we need	mMC=4
t:⏎ we shall	LaELE
t:⏎ we will	AmEBH
t:⏎ we'll be	KNKDc
t:⏎ we'll collect	PeKB4
t:⏎ we'll drop	?ILJc
t:⏎ when :	WF9TM
t:⏎ wir überweisen	<LJMd
t:⏎ withdrawal date	iIBM8
t:⏎ you are	=Ma-R
t:⏎ you can	VF5[O
t:⏎ you have	aKI?D
t:⏎ you may	:LIdB
t:⏎ you must	TM6h7
t:⏎ you paid	1O@Lm
t:⏎ you told	HNAEc
t:⏎ you were	aN<ML
t:⏎ you will	:DEJi
t:⏎ your #	=KPJT
t:⏎ your balance	7FGOk
t:⏎ your bill	DMDKc
t:⏎ your card	WZXF>
t:⏎ your first	LL9Gi
t:⏎ your last	<hBJ=
t:⏎ your lease	BMcMD
t:⏎ your licence	EMaIC
t:⏎ your new	XI^J@
t:⏎ your next	AMIJc
t:⏎ your two	HNaJA
t:⏎ zahlbar bis	ZB5;N
t:⏎ zeitraum :	JNBLb
t:⏎ zeitraum {x}	GN>Me
t:⏎ {x} #	3KmJ8
t:⏎ {x} through	4JKK]
t:⏎ {x} to	>JE@a
t:⏎ £ #	f85;F
t:⏎ à payer	kI@D4
t:⏎ à régler	lG@A4
t:⏎ € #	^C9EJ
w:!	7I2Ir
w:#	ZDCEa
w:$	rY7.E
w:%	S@I4^
w:.	N?KNf
w:?	}9*D:
w:aa	8CN>g
w:aadhaar	=LE^P
w:aais	EI?@f
w:ab	aS>)R
w:abara	:KOHZ
w:abbiamo	ENEBb
w:abbonamento	=GW:R
w:abbuchen	?IJKb
w:abbuchung	k;?C6
w:abc	:FaCM
w:abgebucht	9]DJM
w:able	>JW0V
w:ablesung	DGBFd
w:aboard	FM?d?
w:abonar	[I9;M
w:abonnement	@V[7L
w:about	(@M]]
w:above	TCY-L
w:abrechnung	:JHHg
w:abrechnungszeitraum	@H8An
w:abroad	RC@ZS
w:abschlag	WFF@Q
w:abzug	pF9>3
w:accept	T;Na:
w:acceptance	RJ=A^
w:acces	PDk39
w:accommodation	3H^RP
w:accord	BIXa<
w:accordance	VM:Ma
w:account	gL6GK
w:accreditation	?KEH^
w:acct	<^BIP
w:ach	,?GKu
w:achat	EI;Hh
w:achetée	<H7Jj
w:acompt	nELJ2
w:acquitter	nL@F1
w:acros	XI;DT
w:act	=NLLc
w:actie	>C(<u
w:action	Da6TV
w:active	7C^8M
w:activity	:I;Dj
w:actual	DIFCi
w:add	eD<MA
w:added	8;,5w
w:additional	ZI=CR
w:addres	0C_HV
w:adeyemi	Ge5<E
w:adjust	AOJNd
w:adjustment	;ECIk
w:administration	NK=EW
w:administrator	?M?]R
w:admission	ND56h
w:admit	0@a5I
w:admitt	FC?=h
w:adopt	BMHGb
w:adult	<HU8a
w:advance	k:A3?
w:advise	^O_D<
w:ae	FLGCb
w:af	V]X;=
w:affect	8G7Fo
w:afresh	GNeG:
w:after	Q<m6C
w:afterward	:<a3P
w:again	CD@Hf
w:age	>J<@l
w:agency	bGXU6
w:agent	>BSPX
w:agm	N?2VV
w:ago	XObE;
w:agre	aMX)F
w:agree	SM?YJ
w:agreement	.Ep<L
w:ahead	V[4?S
w:aid	A=aa@
w:aids	>KbDF
w:aim	=H@=i
w:airline	>KA=e
w:airport	>L8@j
w:aiss	CMGNc
w:al	[<ARL
w:alarm	PH:aT
w:alegacion	7G<n3
w:all	EHB=i
w:alla	9?d8B
w:alle	.AK]M
w:allen	=_CFM
w:allergi	:NCj6
w:allotment	RH]?E
w:allow	L<V,P
w:allowance	8KBJl
w:along	PB6/e
w:alquiler	VKdH7
w:already	+@"4~
w:als	X@H;R
w:also	X?Ie5
w:alter	EIHGf
w:alto	6JZ=Y
w:altri	BH:Be
w:alway	bLX:7
w:amazon	BLKMc
w:ambulance	VG>Aa
w:amend	GNGLe
w:among	9K:Jl
w:amount	d?02T
w:ams	ENDGf
w:amy	;K=Ci
w:an	K;PaH
w:ancora	=NCBd
w:angebot	>I6@h
w:angegeben	BDFFc
w:angel	aOIKA
w:anneli	-aI?Q
w:annika	DMGGf
w:announc	;K7In
w:annual	QaDd3
w:annuity	:LSD^
w:anos	;CfD=
w:another	J:lQ6
w:answer	1D-;y
w:ante	Q8IaC
w:antiviru	?H_AH
w:antrag	FM?XU
w:anträge	<M@aB
w:anual	I@BH_
w:any	F<CfO
w:anybody	TLc?<
w:anyone	WH2e:
w:anyth	[8KSD
w:apartment	UN5Eh
w:apk	CKL;]
w:app	R@RVE
w:appeal	<7.qD
w:appear	OG-SW
w:appli	G>VAV
w:applicable	KN<Lg
w:applicant	5K<@n
w:applicant's	=LHMe
w:application	EA?T]
w:apply	1AbMO
w:appointment	8>K[V
w:appreciate	]MD:Y
w:approv	D:-6v
w:approval	<Id:D
w:apr	VD:AU
w:april	TJ8WQ
w:aprè	HIeA:
w:apt	;GR<_
w:arbeiten	CFCFa
w:are	S=VXF
w:area	?MD=m
w:aren't	;MN?a
w:around	7=A)w
w:arr	IMCHd
w:arrangement	jHQ>8
w:arrear	HW2,^
w:arriv	MB-2p
w:arrival	T@/ZS
w:arrive	Q9K7a
w:artikel	FN=Mg
w:asbesto	;MZJR
w:ash	8K:Fk
w:aside	WKK5Q
w:ask	]=Ji.
w:asked	M;L"_
w:asking	QJ8:Y
w:asks	^JU:A
w:assembly	=G=^Q
w:assess	WJ;@S
w:assessment	FD;WX
w:assistant	IM:Jh
w:assurance	9Gg><
w:at	O>OPT
w:ate	BKB?c
w:atm	5FFFr
w:atss	CMGNc
w:attend	BH&][
w:attestation	CJEHb
w:attorney	QMfI6
w:attract	iLBA9
w:au	R:R:W
w:auction	PH4RY
w:audition	BL@Be
w:auditor's	LL=Ma
w:auf	C6M9e
w:auffrischung	?L=aE
w:aug	JNFMa
w:auntie	9@@aL
w:aus	%8aIQ
w:ausgeführt	@E@Ee
w:ausgleich	eKE:E
w:australia	<MNCa
w:auszahlung	"734~
w:author	8KD<m
w:authoris	@LeHG
w:authorisation	HN^a4
w:authority	QHlK2
w:auto	Eaa0E
w:automatic	'i,@Q
w:automatically	VO1FX
w:autopay	"ta=/
w:autumn	J@N>X
w:available	K>K8a
w:avant	M0H]H
w:ave	aIaB7
w:avec	?IT=U
w:average	=IHNd
w:avez	UC2UK
w:avis	QG@>a
w:avise	<LBe<
w:avoid	]CTK@
w:avon	6F8Ya
w:award	?<KP[
w:away	I5Q>[
w:b	K6]IK
w:baby	;=(Eq
w:bachelor	ALABc
w:back	1;EiX
w:bacs	<KD@h
w:badge	D@e9H
w:bags	7L:;p
w:bail	AA]2M
w:bailiff	;KV;a
w:bakery's	:JEGf
w:balance	cEP2K
w:ballot	6G.hN
w:banco	cK<JA
w:band	jH50B
w:bank	VY6@R
w:bank's	=G^FH
w:bar	TD66Y
w:barauszahlung	ALGJd
w:barclay	:KC>g
w:barcode	7M>Dk
w:bargeldauszahlungsgeb	ALGJd
w:barn	EHC7c
w:barnsley	HO<Lh
w:barrier	@HJ>a
w:base	4F[DZ
w:based	YM<GY
w:basi	>NAHe
w:batch	9B69p
w:bath	:G^:R
w:batik	@M@^G
w:bay	5]BYM
w:bb	BNCJe
w:be	aJVFA
w:beach	?NWFT
w:bean	;H7aU
w:bear	ZD1<a
w:beca	BHHIa
w:because	EWeCE
w:becom	[GS;I
w:become	4FdUJ
w:bedrag	_84-S
w:bedroom	BNCLd
w:been	B@EJg
w:beendet	HIP@U
w:bees	MKBi8
w:before	[;RSC
w:beforehand	aLUG:
w:befristet	9DW0U
w:began	R>*9l
w:begin	7=NGe
w:beginn	=_C9Y
w:beginner	?E?<h
w:beginnt	@GFD_
w:begleichen	nH@<4
w:beglichen	@NBEd
w:begun	REM@R
w:behandlung	@LAKf
w:behind	LCePC
w:beim	N@98e
w:being	b5a"?
w:beitrag	9P<Fh
w:beitragsrechnung	FLDFa
w:bekommen	<MMMd
w:belastung	BJHHf
w:bell	aK?8L
w:below	WZ3UB
w:bench	SG>AX
w:benefit	C=Z5S
w:bent	;GY_?
w:bereit	BHDGb
w:berlin	DLGCd
w:berth	kEM?7
w:bescheid	TB/_F
w:beschlossen	RI>IW
w:beschreibung	9B@<g
w:best	9F?<g
w:beste	<KTFa
w:bestätigen	:EQXR
w:betaal	aFCC?
w:betaald	YG76W
w:betaaldatum	W9<AO
w:betaalt	dA-,J
w:betal	>H>De
w:betalen	^?47N
w:betalplan	gJKJ9
w:betrag	YZ.NE
w:between	FI4Pk
w:bev	;LHF_
w:beyond	-Jj4B
w:bezahlt	3E;Dp
w:bezwaar	8F4^V
w:bhd	IIGFa
w:bic	9IMKi
w:bicycl	;NDf?
w:bicycle	5HFYZ
w:bien	QD7;_
w:big	8L:Od
w:biggest	@MDHb
w:bij	2C4Yb
w:bike	;VX]C
w:bill	f?*:X
w:billet	=I;]N
w:bin	LAZ6S
w:binnen	aD2b4
w:bins	8J;Dp
w:bird	PE8=a
w:birth	8J:Os
w:birthday	4CE&o
w:biryani	>NDJh
w:bis	I4W[J
w:biscuit	EGR@_
w:biscuit's	@GICb
w:bit	SXaP7
w:bite	aHHDB
w:bitte	l:"q"
w:bitten	]B7a0
w:bizdate	GIFHa
w:black	9E>YZ
w:bleibt	@I79k
w:bles	^^:B<
w:blind	MM>Db
w:block	9AaaH
w:blood	2?.aY
w:blue	Q>MFS
w:board	:=%b]
w:boat	RJ[;P
w:boathouse	GNaKA
w:body	OI?G_
w:boiler	L:E6a
w:bond	G8I7b
w:bonu	.AEYa
w:bonus	=JCLf
w:book	U=HTN
w:booking	:M7]Q
w:bookkeeper	fIFM;
w:booster	8GLeA
w:borehole	UL^@B
w:born	7B2;w
w:both	aBRc2
w:bottl	<H=Nd
w:bought	H3LH[
w:bounc	KE;Cd
w:bound	;N]ZF
w:bowl	MH=Ba
w:box	"JkQP
w:boxe	3DS]I
w:boys	AMOaA
w:branch	;><Si
w:brandt	UJ@EW
w:bras	AJC@h
w:break	;?@q@
w:breakdown	;HoF4
w:breakfast	MG5RW
w:bremen	@HAEf
w:bridge	5A@;j
w:bring	e54EQ
w:british	9CMaV
w:broadband	@b[6H
w:brochure	AN;Ie
w:broke	MH?Fa
w:broken	CL>VV
w:broker	a;?FU
w:brokerage	@NNO_
w:brother	8MC<j
w:brought	MC6VZ
w:buchen	haAE'
w:budget	>K?Hd
w:build	W=T2M
w:builder	LJ.;l
w:built	BK8Dh
w:bureau	aMGBF
w:burial	PLcJ=
w:burn	?KCCj
w:burnley	EOEKb
w:burst	:J<Co
w:bus	L3F7]
w:buse	>GD=e
w:busines	jDC:@
w:but	VC<?_
w:buy	5>I6j
w:buyer	O>.^S
w:by	V=C_M
w:c'est	bI;?A
w:ca	aHNAD
w:cabin	cJB>E
w:cad	DLJNb
w:caduca	,>a;N
w:café	SF<<[
w:cake	GE60g
w:calendar	fF69E
w:california	CL?@j
w:call	U8PFQ
w:calle	4H[>Q
w:came	;E*/~
w:camp	@A5i>
w:campsite	DOEHa
w:can	U;C[L
w:can't	G;l^3
w:canada	JDY7Q
w:canal	;GDaM
w:cancel	D?Hl3
w:cancell	ADBGe
w:cancellation	CI<Ag
w:candidat	UL?BS
w:candlelight	=E>9h
w:cannot	WGk32
w:canteen	DDD;b
w:cantine	JJ>B^
w:cap	GMZd<
w:capital	KGDCa
w:car	/WeHL
w:caravan	[LO?E
w:card	J][5D
w:care	?>dKJ
w:caretaker	HL7_S
w:cargará	RW;CL
w:cargo	Jb=8D
w:carico	BMAGb
w:carnet	>LbZ6
w:carol	7D:Hj
w:carpet	@L>SZ
w:carri	6;GaV
w:carry	ECmJ@
w:cars	>I5dI
w:carte	/>bGN
w:case	JA27m
w:cash	m5%"R
w:cashback	6K;Ln
w:cashier	VG56_
w:cast	@MCCb
w:castle	@I[=O
w:cat	>D@Cf
w:catalogue	<C8=k
w:catch	DNFMa
w:category	GL?@c
w:cb	IOJKa
w:ce	7VLWK
w:ceas	8Av;-
w:cease	-<x6-
w:cell	EKCGa
w:cellar	AOEHc
w:cemetery	FHC=b
w:cent	9JACf
w:centrale	>Ka6H
w:centre	>E/Tk
w:ceo	GLGGa
w:ceremony	:F9]O
w:certifi	[NaE;
w:certificate	"=uHA
w:certify	7I><n
w:cessera	?Ic@@
w:cette	^>IV;
w:chair	IG4aN
w:chance	iMHA:
w:chang	8<KcV
w:change	69=qJ
w:channel	T;Z?F
w:chapel	FOJLa
w:charg	=v=,N
w:charge	laH73
w:charity	=D3fZ
w:chat	<OKAh
w:che	]BL<I
w:check	CFQ5b
w:cheer	7A@=m
w:cheese	CA:aV
w:chemistry	DMC=g
w:chequ	_[4T:
w:cheque	bO0MI
w:ches	=FGBa
w:chez	7C.6r
w:chicken	8JKXX
w:child	_B3BP
w:childcare	ZLaC<
w:children	8JWAY
w:chimney	9LDAi
w:chinese	COBaB
w:chk	ELFEe
w:choic	<F:i<
w:choir	WAV7K
w:choos	dJIN>
w:choose	&AXn3
w:chosen	_J8FR
w:chp	@IFFe
w:chrg	ELJKa
w:christma	NY-)a
w:church	UG::V
w:chèque	_?33K
w:ci	1a6aO
w:cidre	IMIHa
w:cinco	:Hc>B
w:cineplay	=ATK^
w:cita	:J4Ep
w:citizen	SI>_E
w:city	:D5@o
w:claim	(JMgT
w:claimant	FF;VW
w:clas	C6PKU
w:class	aE3;Y
w:clause	PF?@^
w:clean	PCC7^
w:clear	k:9<G
w:clearance	5DC=g
w:clerk	ZE6*^
w:client	e@I+F
w:clinic	'?9]_
w:clock	GG:]O
w:clos	L9EN[
w:close	X8Q]:
w:cloth	DNIEd
w:cloud	>Cf=A
w:club	G7UJU
w:club's	<JbGE
w:clubhouse	OH:XP
w:co	Z7IVI
w:coach	S:*K[
w:coal	4I7<n
w:coat	WFI>V
w:code	9?OSZ
w:coffee	AH6Dl
w:cold	;NCDi
w:colin	EG<:h
w:collect	Tl'V8
w:collection	[Z.@O
w:college	aD]4?
w:colour	5EX6a
w:columbu	BDCDa
w:com	HEQ<X
w:combo	GLFJa
w:coming	G>TVN
w:comme	UF2aH
w:commenc	*>@=l
w:commence	7H?>o
w:commencement	5G0Dn
w:comment	3E-vA
w:commission	4BC@f
w:commissioner	NF>aH
w:committee	JB4T^
w:community	CE<VX
w:company	HF+:r
w:company's	AO>Hd
w:compensation	9NDIi
w:competition	=JAFf
w:complaint	EF<<h
w:complet	.CS8d
w:complete	RF1cD
w:completion	YBQ;K
w:complimentary	<M:;h
w:compte	De)HF
w:compteur	AGACa
w:comunidad	aJ?9I
w:con	Z?M+L
w:concedida	BHHIa
w:concern	9LDEg
w:concert	9=.Ds
w:conclud	4Aq;5
w:conferr	=C;9j
w:confidential	<@:<i
w:confidentiality	HKDJd
w:confirm	EB"f_
w:confirmamo	DNCMb
w:congratulation	GN>Md
w:connection	JHS>Z
w:consent	7I^_;
w:constaté	eHD@A
w:consular	aIKX3
w:consult	=JVDV
w:consultation	NH4;e
w:cont	BNKMa
w:contact	2GFXa
w:content	MCN=W
w:contest	AN9]a
w:continu	;JS@W
w:continue	JHl=8
w:continuou	>J>Hf
w:conto	8F?Gk
w:contr	DIFFc
w:contract	'<s6E
w:contractor	7I13q
w:contrat	[AL8Q
w:contrato	/Et^%
w:contravention	ENIKd
w:contribute	IK@]J
w:contribution	kA-/N
w:control	7LFGd
w:contrôle	:DW8V
w:convict	CMAEj
w:cook	@E=aQ
w:copi	DH6lB
w:copy	1@FZa
w:corn	QKD@[
w:corner	QEE;a
w:corporate	MF@D]
w:corporation	WD@CW
w:correct	RI=RU
w:correction	NH:l3
w:cost	aO3FM
w:cotisation	IJ?H_
w:cottage	bIH?H
w:cough	aNSY4
w:could	iA"<R
w:council	4=S@e
w:counsel	@NJKb
w:count	_;(WO
w:counter	h:D[5
w:counterbalance	8Fa>E
w:countersign	@C:Gf
w:country	?M_BM
w:county	JCB2f
w:coupon	BB"9{
w:coupée	GJABe
w:cour	:KD=h
w:courier	4I39s
w:cours	NLB<d
w:course	"ANaU
w:court	S9FTP
w:courtroom	>NDDi
w:cover	=:q0B
w:coverage	6=lH;
w:cp	?IDMe
w:cr	69HFp
w:crack	RLbD>
w:crag	@OJLc
w:crat	;M<aJ
w:creat	CACBa
w:credit	'/V>s
w:cricket	WI9BQ
w:cros	aLK?J
w:cross	3H:?u
w:crouch	GIAFe
w:crown	0EW_D
w:cs	9K2Bt
w:cuenta	_^3);
w:cuisine	BJ:?f
w:cuota	eJ58C
w:current	EAU=[
w:customer	S:S8Q
w:cut	l:"GP
w:cutt	IMB?a
w:cycle	:D9Gh
w:cylinder	UK=?^
w:d	>:b0M
w:d'expiration	=EVAQ
w:d'ici	fI:[4
w:da	g5I.D
w:dacosta	FN9aK
w:dagteken	<E9@m
w:daily	-H4Su
w:dal	/=S6a
w:damag	SMC>U
w:damage	6FG_V
w:damit	4J7Uf
w:damp	>M]CO
w:dan	-Cbc+
w:dana	@H=Dj
w:danach	>Fd0I
w:dance	>C;Ad
w:dankend	DABEa
w:dann	a=4ZA
w:dans	bJ<CR
w:dark	2Ei??
w:das	RJJ*V
w:dass	XEPY>
w:dat	YGQP>
w:data	4?N5a
w:date	T@K>a
w:dated	IC8:o
w:datum	7CL<k
w:dauer	6H;Fk
w:daughter	DD7?g
w:dave	RG3<a
w:day	U=JWL
w:dc	dNNH?
w:dd	X=9?a
w:de	N5MRT
w:dead	/Dp9;
w:deadline	[2&aC
w:deal	.:V3a
w:dean	[GE@O
w:dear	CMR;Z
w:death	<L_GI
w:debe	nJ<45
w:debit	R~"9,
w:debt	hH1X7
w:dec	BI=@l
w:deceas	6I>Cj
w:december	DF1Cj
w:decid	AOCaE
w:decide	BK8:h
w:decision	(>JGj
w:declan	eLJ8J
w:declar	HNEMa
w:declaration	;HO_J
w:declare	BNOa;
w:deduct	Xc:D8
w:deductible	<LVHT
w:deduction	_8.4N
w:deed	CD>Fb
w:defaulter	cNH?A
w:defence	8I6Sa
w:defendant	?H94k
w:degree	<D4]^
w:dein	:K3=n
w:del	J*JSR
w:delay	5I8Wl
w:delet	6DYG_
w:delhi	FKHKd
w:delinquent	f<2:D
w:deliver	4=KYZ
w:deliveri	=LBFd
w:delivery	=:>#v
w:della	@MRDU
w:delle	PC<CY
w:dem	W6B)Z
w:demand	cD:>G
w:demande	8I3Qa
w:demandé	IM@Ga
w:demeure	gMGJ:
w:den	ZWHM?
w:denn	AMc>C
w:denpasar	FMF8g
w:dental	;FY=U
w:dep	ABCDg
w:depart	:KNAc
w:department	LC4S^
w:departure	7E6:n
w:deposit	a==4U
w:depot	;L;Tc
w:der	]T8RG
w:derrama	eHEC?
w:des	@7QLY
w:description	5CFJk
w:deshkar	1^GKS
w:design	@I?@f
w:desk	aA]<A
w:destroy	>G=eK
w:detail	<5G[a
w:determination	@L?[[
w:deux	QKaBC
w:deuxième	UKE?U
w:development	=JWDU
w:devez	mN>D2
w:devic	:DT>U
w:device	;=]NM
w:devolución	.A3[W
w:dex	HIEIa
w:di	R9Xh2
w:diary	RM7M]
w:did	#H&6~
w:didn't	9L9@l
w:die	IBJ<a
w:died	CLDAf
w:dienstag	_GAS>
w:dient	aKB:G
w:dies	GApH0
w:diesem	:YLMX
w:diesen	HMWa=
w:difference	S]=:I
w:digg	MM:Ac
w:digital	=GP@]
w:dinner	=?4Ta
w:direct	"l"Pb
w:direction	=LBIe
w:directly	?NFIe
w:disability	@N@Nf
w:disabl	HOiL9
w:disagree	?MAi4
w:disappear	-7^WH
w:disc	EKhE:
w:discharg	WD36d
w:discharge	SD,aN
w:disclosure	FKFIe
w:disconnect	9GMHa
w:disconnection	sMAB.
w:discount	[?G3R
w:dishwasher	=I@@f
w:dispatch	=EDCg
w:display	>IO;d
w:disposez	V[<Y6
w:dispute	OOIa:
w:disregard	"KB>{
w:district	4D4+x
w:dit	SB=7Y
w:diversion	AN8Mj
w:dividend	%HA?z
w:diwali	:K>eE
w:dnia	4@a9O
w:do	U=R];
w:dob	8=-9z
w:doc	<MHMi
w:doctor	:JNYQ
w:document	/A8aX
w:doe	INHKa
w:does	ZC_/B
w:doesn't	^MMa9
w:dog	@EO?]
w:doing	ZN;Ja
w:doit	YNV?C
w:dollar	cD;+Q
w:domain	=IX>Q
w:don't	I;YDS
w:donate	@MDEb
w:donation	4a=5b
w:done	87LOa
w:door	E=A#l
w:dos	dL:6J
w:dose	*82hO
w:dossier	,I<ea
w:double	-?)_a
w:down	R;UEN
w:download	>La]1
w:dr	P73?]
w:draft	^>-QH
w:draw	U@KKP
w:drawn	b=;DH
w:dres	;G=>h
w:drink	4EJ5k
w:driv	=EbUF
w:drive	5=d@N
w:driver	ZF3XK
w:droit	<GB?h
w:drop	U6:]J
w:dropp	U?L?Q
w:dry	/DV9^
w:dt	[B@:L
w:dtap	CKHJa
w:dublin	<M7Dq
w:due	_78h>
w:dues	d]/&B
w:during	=N?Dj
w:duty	UFH6R
w:dwarka	FKHKd
w:dy	INDLa
w:délai	ZaZ:4
w:déposer	aL<Y>
w:día	N:f7@
w:dû	aLIMA
w:dürfen	_K_>4
w:ea	DMEGf
w:each	aZ>Q?
w:earlier	@ANOa
w:earliest	6H6Z^
w:early	"@;Ur
w:earn	)DU:]
w:earning	:LCaV
w:east	NJN>W
w:easter	=GLXY
w:easy	ILEb?
w:easypayment	eJLO<
w:eat	;J;Mg
w:ed	aKFDC
w:edition	>B?Cg
w:edwin	CMHEb
w:ee	?FA?k
w:eee	HMHHa
w:een	+<IUY
w:eerste	=LJKf
w:effect	8=a-R
w:effective	CBA?g
w:effectué	:J=@h
w:eft	]E>8L
w:eight	@EVCZ
w:ein	]aMI2
w:einddatum	?Bn?-
w:eine	O:PTK
w:einem	GK>Gc
w:einer	aG^:7
w:eingegangen	@JMFa
w:eingegangene	5EIJk
w:eingeht	iH@<8
w:eingezogen	Sc9@;
w:einlösbar	;F_<L
w:einspruch	AJ>g:
w:el	P4KCW
w:election	1GN8b
w:electric	KI?<c
w:electrical	DKW<U
w:electricity	E<WMQ
w:electronic	:JMaJ
w:eleventh	7LDHj
w:elle	0V_8G
w:else	XG]P6
w:elternabend	<F@YT
w:em	7DX@U
w:email	)EZbN
w:embassy	^JB6K
w:emergency	5BCBn
w:emi	^T:BF
w:emisión	?FB?c
w:empiezan	FKABa
w:employee	=I?Em
w:employer	"E<6~
w:employment	;ER@Z
w:empti	aH>GI
w:empty	ACaAS
w:en	NMKh<
w:enclos	=ED^U
w:end	C9k4B
w:ende	L?^<B
w:ended	9A@4q
w:endet	A1aKE
w:ending	@Mc:I
w:endorsement	AI>Hd
w:ends	(5o3G
w:endur	DL@Df
w:energy	aL<6N
w:engag	>LXFP
w:engineer	)BRP[
w:enjoy	+CY/j
w:enough	RWC>P
w:enrol	KK=RT
w:enrolment	]KBX>
w:entfällt	NB>^K
w:entgelt	<HBJg
w:entitl	.If;O
w:entre	2G6Qe
w:entri	jDT2<
w:entrichten	aKA@D
w:entro	d@M_%
w:entry	W=VDJ
w:envelop	BL>5i
w:envelope	qGYQ#
w:equal	aE?^3
w:er	S;QKN
w:erfolgt	8KDFh
w:erhalten	*;M6j
w:erlischt	BFiE7
w:erneuert	CNJOa
w:erreur	NL=KX
w:error	AI5b]
w:es	@:bHK
w:essensgeld	=bHCG
w:est	76R>f
w:establish	>I8Ik
w:estará	CM<Gf
w:estate	RH:<V
w:estimat	.@8Ze
w:estimate	2G-Um
w:estudio	BHHIa
w:et	K6L]K
w:eur	g5&DH
w:euro	]V&,N
w:evaluation	<MFHj
w:eve	WMD@P
w:even	K9J[N
w:evening	?NGaD
w:event	4HKaM
w:ever	ECA1g
w:every	JcAPM
w:everybody	CFN<a
w:everyone	KE44f
w:everyone's	bNDDB
w:everyth	OD*5m
w:evidence	>M?[[
w:ex	3E7?q
w:exam	N@=aD
w:examin	>IEDc
w:examination	YC3d>
w:example	"7h'c
w:except	QL6Fh
w:exception	SK>[J
w:exces	_>/>P
w:exchang	=F8Bi
w:exchange	6H1=u
w:exclusive	=NQ>Z
w:exe	8<i;9
w:execut	/GJ>l
w:execution	BLDJe
w:executor	OL?B[
w:exemption	:EkL9
w:exercis	8J5Bs
w:exhibit	IG6=j
w:exhibition	TG.9j
w:exigible	iA9F;
w:exit	6CWTO
w:exp	(.k-A
w:expect	R40"g
w:expens	;JJLf
w:expense	ZI[G=
w:expir	04w'A
w:expiration	+;w22
w:expire	5/kU8
w:expiry	"7~0+
w:export	DLBLa
w:expres	>HBEf
w:extend	KCf4<
w:extension	GLPj6
w:extinguisher	GMbI=
w:extra	S:AJU
w:extraction	ELEKc
w:eye	FH6hN
w:f	M6O=[
w:faciliti	@LL;c
w:factory	LKc:B
w:factura	7K@aI
w:facturación	?LCGf
w:facture	HA,7j
w:factuur	DJBKb
w:factuurdatum	<@@Ae
w:fahrzeug	>HR8[
w:failure	=L<Ci
w:fair	8B.Uo
w:faire	ZERY2
w:fait	;E86l
w:faktura	=H<Ak
w:fall	f8a);
w:fallen	aK:DQ
w:famili	aK@8Q
w:famill	aHJLA
w:family	R8VML
w:far	4H^<Y
w:fare	dCH/J
w:fargo	?DGKd
w:farm	?ECNc
w:farmer	UF=@R
w:faro	IM>Df
w:fast	2EGX^
w:father	ALHLa
w:fault	:NUAa
w:favour	aFT8J
w:favourite	>GIA^
w:fax	;KICi
w:feb	cJCAF
w:february	aGT6@
w:fecha	UH1SQ
w:fed	>KFJc
w:fee	sP"#J
w:feed	bK>HB
w:fees	y:A"6
w:fell	7EFPc
w:female	??<?d
w:femi	LF@?a
w:fence	8F::k
w:fermée	FDCJa
w:fernfest	>>;g9
w:ferry	BI/7p
w:festival	IJ1Am
w:fetch	7CVaT
w:fever	ELFaA
w:few	8JJAd
w:fh	<I]BP
w:fibre	[@2A[
w:field	8L[<Q
w:fifty	8JZGT
w:figur	;DDTa
w:figure	V]<CE
w:filed	0HWaH
w:filing	KD2j6
w:fill	EAHm<
w:film	7J?>k
w:fin	@4TUM
w:financial	<JNN^
w:finanzreport	DJCLc
w:find	TBN2X
w:findet	BHFBd
w:fine	m<5"@
w:fingerprint	5L>eL
w:finish	.6j"T
w:fire	4@a,R
w:firm	MEM<W
w:first	YU65W
w:fiscal	ALAId
w:fit	UCaB@
w:fitnes	>JDCa
w:fitt	@;)&w
w:fitter	EJ6Xa
w:fix	]Fi41
w:fixed	E>o>8
w:fixture	=K9Hj
w:flat	?>fMB
w:flight	2FNWW
w:flood	;GI?b
w:floor	;@)Tg
w:flower	;K8Va
w:flu	=K7cO
w:fly	7?_aD
w:flyer	?L?De
w:flying	YG:<T
w:fob	@F_DH
w:follow	T?5<_
w:food	8@KZW
w:force	+C]+U
w:forderung	<LLNc
w:forecast	QK;CY
w:forfeit	PFb7?
w:forget	LHH.b
w:forgiven	CMMLa
w:form	1@-tJ
w:formaliti	PP?Oa
w:fort	@LA>h
w:fortnight	MaXD>
w:forty	7LY7e
w:forward	<C3aV
w:found	^:?-S
w:four	G:[FR
w:fr	=J?cD
w:frai	LF2YT
w:fram	6C^>K
w:frame	aKhB2
w:frankfurt	=IGDi
w:free	#PJHj
w:freiburg	CJBFd
w:freight	_KC@E
w:freitag	VLY?F
w:fresh	4Ej;@
w:fri	[9J_6
w:friday	N9JTQ
w:friend	&DdSE
w:frist	e>P:9
w:from	TLF?X
w:front	iFJ1G
w:frostline	GMAId
w:fuel	SAE0Y
w:full	ZE[L>
w:fully	/HL@^
w:function	ALNaE
w:fund	d,X%F
w:funeral	GB66d
w:further	Z:MCQ
w:future	WMDW8
w:fx	ALILe
w:fällig	j*Ji"
w:fälligkeit	W?=BT
w:fälligkeiten	aFIJE
w:für	[@XCE
w:g	<?O/e
w:g'day	8GB@d
w:ga	[F9V>
w:gal	9I@Bp
w:gala	MKA?a
w:game	3HA?m
w:gap	aM1WP
w:gaps	?NCFd
w:garage	W?J/R
w:garanti	UCX8G
w:garantie	/>}.%
w:garantía	5Kp;/
w:garden	<8C,j
w:garside	IMEAc
w:gas	I3HCb
w:gate	S<]"P
w:gave	9B[2Z
w:gb	3=f4I
w:gbp	=MADe
w:geb	EJ@Gg
w:geben	TKYU:
w:geboren	?A;?g
w:gebühr	JI?B_
w:gebühren	^9EFG
w:geld	m93?<
w:geldig	8<X9R
w:gelten	ILCLa
w:gemeente	HH<^K
w:genau	_LaE6
w:gender	AE99h
w:general	>KPZN
w:generat	JI?<g
w:gentlemen	<KdFA
w:geschlossen	GM<Ei
w:get	N><@b
w:gets	r3[)/
w:gett	D=TaG
w:getyourguide	DLGCd
w:gibt	=J9Sb
w:gift	3V"<s
w:gigoptix	GNGLb
w:gilt	O?Y0O
w:girl	HI><c
w:giro	[@BGL
w:give	X8aIA
w:given	L=L>]
w:giving	.]S9U
w:glad	]N>G[
w:glas	GCU3P
w:goes	W6DTM
w:going	W7R4O
w:gold	3GU8X
w:golf	]K[H>
w:gone	"=aWM
w:good	T=d=@
w:goodbye	1Fa=N
w:goodwill	ALLJa
w:got	;WMSX
w:graag	bE6a6
w:grab	MK;4a
w:grace	yB:4"
w:gracia	QC7=Y
w:grade	8F6Wg
w:grange	:K8@r
w:grant	18d+V
w:gras	KM>B[
w:grateful	gLA:A
w:gravel	RH>BT
w:green	1BdJI
w:grey	?KFHb
w:gros	6D8Gm
w:grote	;F=?j
w:ground	Y]*FI
w:group	3HE9i
w:grove	LOFJa
w:gst	GH?:f
w:guarante	)@v03
w:guarantee	)>w65
w:guichet	bNIG>
w:guilt	aNFFC
w:guitar	ON?Ia
w:gunroom	OP?Na
w:guthaben	1EAIo
w:gutschrift	8E=>l
w:gwen	OM<Ra
w:gym	>SaEL
w:générale	BH<:g
w:gültig	/=]*S
w:gültigkeit	FIfG8
w:h	A9@_T
w:ha	2HX9X
w:haben	8?E2q
w:had	"T<Rq
w:halben	@IE;a
w:half	t;"PB
w:hall	@9BZ[
w:hamburg	DL@Bf
w:hammer	<JGLf
w:hamper	1a;B^
w:hand	Y8?KS
w:handl	;Ia?E
w:happen	ia01F
w:happy	^J59W
w:harbour	X6N6T
w:harbourmaster	VKH@T
w:hard	>M>Dh
w:harold	@IDGa
w:harvest	5>>9o
w:has	G@E:g
w:hasn't	kK70P
w:hasta	P6SOG
w:hate	ZL]I8
w:hattie's	BOMOa
w:hauptuntersuchung	5Dl-B
w:have	V;J[J
w:having	aI6]D
w:hcp	DKDIe
w:hdfc	DKKKa
w:he	KA3L^
w:he's	dH7V@
w:head	PGA7a
w:health	'QBfS
w:hear	<=H^V
w:heard	,IE;l
w:heat	U@F3X
w:heater	=^EGT
w:hebben	=H>W^
w:hebt	6FU=W
w:hecho	;LGHe
w:hector	<LILg
w:hedge	3C5Sg
w:heeft	<>J4a
w:held	R>=E^
w:hello	ID];O
w:help	^AV4B
w:henrik	>JCJf
w:her	]9@FS
w:here	W@J3Y
w:here's	KcDFE
w:hereof	aL8DM
w:heritage	:HY:]
w:hers	2M=Gp
w:het	V3CXJ
w:hexavalent	<EE>f
w:hiermit	SG6ZL
w:high	FGC<e
w:hill	>JA@h
w:him	=@1Sf
w:hire	SWW'G
w:his	I?MOU
w:history	3B9?t
w:hiya	4DL<b
w:hm	aI=AO
w:ho	ILeF<
w:hoa	=I@=g
w:hold	T9]Y:
w:holder's	DFeB:
w:holiday	_I.*X
w:home	=?DSa
w:honour	OFa7E
w:hook	QNY=N
w:hope	LD,/m
w:hospice	Y?:aE
w:hospital	W@XVB
w:host	LIC:a
w:hot	6@T;Y
w:hotel	d:'QH
w:hour	,DHYf
w:house	Q>ZPF
w:household	=M=?i
w:how	[dEW9
w:hr	;JJcE
w:hrs	D<NUQ
w:htm	HIEIa
w:html	KKI@_
w:http	<NKNd
w:hull	DMEEb
w:hundr	,JK;k
w:hurry	ZC>8[
w:huurcontract	@HeA=
w:hygienist	<HXYI
w:höhe	KB@>a
w:i	TMC/[
w:i'd	nGCI5
w:i'll	W?#'d
w:i'm	M@5"o
w:i've	MH?2d
w:iban	4HECr
w:ich	j>+L>
w:id	*EMaT
w:ie	>C<>j
w:if	[@Hl1
w:ignore	7D.5t
w:ihn	ZU^79
w:ihnen	@;08q
w:ihr	#1v?G
w:ihre	E&eHL
w:ihrer	;B_:M
w:ii	DK7Bj
w:ik	RJD>Z
w:il	K-VUF
w:ill	>LCVa
w:im	TR/VL
w:immer	OW[><
w:important	MObF?
w:importe	GW4VS
w:impos	<E<;m
w:in	N?GWX
w:inc	AJGFl
w:incasso	YL=aB
w:inception	aE8@^
w:incident	GKCEa
w:includ	J9QKS
w:include	<NFAk
w:incom	CLMOb
w:increase	VF;GV
w:indemnison	:LLMf
w:indemnity	KLaJ>
w:informamo	F?aDO
w:information	NXV>D
w:ingegaan	JK4Il
w:ingresaremo	3NJDn
w:ingrid	CNIHa
w:inr	]?DMI
w:inscription	=GHAb
w:inside	HJX>Q
w:inspect	4C3@u
w:inspection	#5[HZ
w:inspector	DNEaD
w:install	9D@@l
w:installation	>NJ@c
w:installment	O7RDT
w:instalment	sI%0<
w:instead	T:%aW
w:instruct	lK;A7
w:insur	6@j3G
w:insurance	53s-G
w:insurer	1CX.i
w:intend	3N_FZ
w:interest	aET-L
w:interim	_IaJ9
w:internet	6H@Cq
w:interruption	9G_FY
w:interview	=G,_U
w:into	=:S?e
w:introductory	2DhCB
w:inv	9HAFr
w:inventory	DKDFc
w:investment	@LHLf
w:invit	9IGSX
w:invitation	7I3Ms
w:invoic	UK>?T
w:invoice	U=&0b
w:inès	DKEJa
w:ip	BMLMc
w:is	RLW=S
w:ish	9GSA]
w:isn't	X?a8I
w:iss	@GPEW
w:issu	*AL1r
w:issue	H?L@^
w:ist	L2ITV
w:it	a?aM6
w:it'll	,gHTQ
w:it's	N;[W@
w:item	2B;gP
w:its	DK],U
w:j	8G<;q
w:jaarabonnement	XHh<1
w:jab	<ID[X
w:jahr	VSX5B
w:jahresbeitrag	Nj<<1
w:jahresbetrag	dGJH<
w:jan	LC==a
w:january	K<:Cd
w:january's	aOKL@
w:je	[4RLD
w:jo	:CL<b
w:joan	LE=XU
w:job	/IT6f
w:john	FMELd
w:join	6T5(v
w:jonna	[KaE?
w:joseph	:L?S^
w:jour	^?5UN
w:journey	=H_VD
w:jubilación	BJKLa
w:judg	CLDDe
w:judge	XI==S
w:judgment	4KBZf
w:jullie	;FRUO
w:jun	VB79X
w:june	2a?GK
w:junior	aDA@F
w:junta	QE?B[
w:juror	>KB?f
w:jury	7ENZ[
w:k	A@a3M
w:kan	:E9g>
w:kann	BJ@e;
w:karim	WK;IW
w:karte	MF7Bd
w:kartenzahlung	CJDIe
w:kaution	aG<?N
w:keep	l7SC>
w:keeper	UK=A^
w:kein	aME=N
w:kennel	:NIUZ
w:kept	PF5S^
w:kerb	@Ja]8
w:kes	mB:C6
w:kettl	@J<Jg
w:kettle	OG4^N
w:key	U;[I?
w:keys	9BlSB
w:kfn	FMAId
w:kg	YG?AP
w:kick	ZD>?U
w:kids	E=?=c
w:kind	YMVW>
w:kinderen	9J;Tb
w:kindly	e?A^2
w:kit	jMDA7
w:kita	7aFHL
w:kl	VH9BW
w:klasse	>G5aT
w:km	;?:Pa
w:knee	@KADi
w:knock	YHN<L
w:know	4D^h:
w:known	5LXHU
w:kommt	9=:Ig
w:komt	_I9WA
w:konto	aK)5R
w:kontoauszug	@IFHi
w:kontostand	3C9Bl
w:kosten	aJR=:
w:kowalchuk	=F_EI
w:kr	l1+-<
w:kreiskasse	bKJL>
w:krijgt	6E88l
w:ksh	aD42M
w:kundennummer	?F?Ee
w:kunt	aKDDJ
w:kw	<IMLf
w:kx	=EI>c
w:können	NB^Q=
w:kündigen	OJd<8
w:kündigung	)?nR4
w:kč	c;7;?
w:l	JEM;^
w:l'amende	]?70Z
w:l'échéance	ZI?IN
w:laat	<J?f>
w:laatste	EMCEa
w:lab	YN?>X
w:label	MH8h9
w:labour	,A_.S
w:ladi	]JcB9
w:lady	WL9AR
w:lake	@L?Ad
w:lamb	[J7>V
w:lamp	4H7U_
w:land	C@;Ej
w:landlord	a8>-U
w:landlord's	XK3HY
w:lane	MBI4a
w:lang	?KCBh
w:lange	5Lg:D
w:lantern	8H9<j
w:laps	,7m+I
w:lapse	5?g<?
w:larch	MNaM@
w:large	BGA?a
w:lastschrift	(r;@<
w:late	a64,U
w:later	e7RW5
w:latest	o?=J;
w:launch	<G4Do
w:lave	=GG;c
w:lawn	ZN@KX
w:laws	IO@Gd
w:lawyer	ZM>FP
w:lawyer's	IJ;@d
w:lbs	DJCDd
w:le	E=MDa
w:leaflet	FL9Ih
w:league	?KQC_
w:leak	GHN<^
w:learn	>L3_R
w:lease	<KmG=
w:leaseholder	_IB]=
w:leav	Q1AJW
w:leave	UYW]0
w:lebensmonate	BMIKa
w:lectur	>KJKc
w:ledger	_J>DG
w:leed	<J5@q
w:left	::hEJ
w:legal	]H?DK
w:leider	>INF_
w:leistungsdatum	=FBHg
w:leisure	MOGGa
w:lena	@LEHb
w:lens	<Ig<C
w:lent	9M<Cl
w:leo	=KBEj
w:les	W=8MP
w:lesson	F7BaY
w:let	L?^h+
w:let's	gH?V/
w:lets	NJe=>
w:letter	J@AK]
w:letting	8LIHi
w:lettre	7Ln75
w:letzte	cC>DD
w:letzter	a;H;<
w:level	<GX9W
w:levi	cMGI?
w:levy	oA-9@
w:lhr	CI=n3
w:liability	@KhE;
w:liable	VM9CV
w:library	@=IQ]
w:licence	=6z";
w:licens	-4S@c
w:license	9LaJT
w:licensee	_MVJ?
w:lien	cGH=B
w:lieu	JF7SW
w:life	HACcI
w:lifeboat	9LFBf
w:lift	P@:8d
w:light	KY4>Y
w:ligne	W[3QH
w:like	b?RY6
w:likely	CMGLa
w:limit	O?P7V
w:limite	l?M@1
w:lindqvist	MJhF7
w:line	;=Y&a
w:link	<BGVf
w:lis	CI=n3
w:lisbon	LLO?Z
w:list	C9LMZ
w:listen	BO<bB
w:litr	6KB/q
w:little	HCV-_
w:live	M<B-b
w:livraison	BK@@d
w:llc	9HMGa
w:llu	_D>CD
w:ln	?N[MO
w:lo	VJ9@W
w:load	H@D2f
w:loan	d?:PG
w:location	aFWH?
w:lock	88ca6
w:locker	,AaNS
w:lodg	@5EaU
w:log	>M@V[
w:logement	EJaIA
w:logg	8IFGa
w:longer	Q>u>/
w:look	99EZ]
w:loopt	6=[0P
w:lorry	KFT<W
w:los	GHN3[
w:lose	NHX<L
w:loss	RHE=V
w:lost	D;l'E
w:lot	ZB(5d
w:lots	XNE9[
w:lottery	eBIJ<
w:love	_D;TJ
w:lovely	>M<dM
w:low	<JS;^
w:lower	MJa;E
w:loyalty	CD59m
w:loyer	[S5AN
w:ltd	=H8Bo
w:lucky	8J=Dj
w:ludlow	IM;Hj
w:lump	KJ;A^
w:luna	DNeK=
w:lunch	2B<8p
w:läuft	2<k7;
w:límite	fBAB=
w:m	/:cGN
w:maak	_J?W<
w:maar	@H>Ce
w:machine	7DDJd
w:madame	SI>HW
w:made	D@3Pi
w:mahnung	DK@Ic
w:mail	>;PNa
w:mailbox	ZHaG;
w:main	8KI9i
w:maine	VMD<O
w:maintain	a@HJD
w:maintenance	R;K>U
w:mairie	]C@BP
w:maison	=J?>d
w:make	pH?L6
w:maken	XD;TH
w:maker	IOgI9
w:maker's	BOeH@
w:male	==5<j
w:malta	SM>Ga
w:mam	DN@]N
w:man	]E42W
w:manage	cC>X<
w:management	_=5SG
w:manager	3@M>b
w:mandate	U==Va
w:manor	?MLDe
w:manque	_I8c2
w:manufacturer's	DK=Gg
w:manuscript	@MFVQ
w:mar	M=5;_
w:march	ODa?I
w:mardi	AMCEf
w:margaret	JFaW?
w:marina	<IRBU
w:marine	BMCHe
w:mark	GF=7i
w:market	PEZ=M
w:marquee	PL@H^
w:marri	4:.1u
w:marriage	@NDMd
w:mars	YE:@Q
w:mart	ZJ;9]
w:mastercard	f[5L6
w:match	MHH5_
w:mate	W;U>H
w:material	OJ:?]
w:maternity	:JOJa
w:math	8IP;d
w:matrícula	gE?.H
w:matter	iL7?@
w:mattres	4IK;g
w:matur	OBZ;K
w:maturity	<8lL9
w:maureen	<N[PM
w:max	=I>Vg
w:may	N?<ZV
w:mayor	?MLZM
w:mbeki	@KTIV
w:mckinnon	BDCDa
w:me	l>)JE
w:meal	]KM[;
w:mean	eTdS'
w:meanwhile	6L>fV
w:measl	8F;aL
w:med	>FTCR
w:medical	'BMlR
w:mee	aI=W=
w:meer	=FYVF
w:meet	J=(Mb
w:mehr	>KIEe
w:melden	9JS_A
w:member	]OO%O
w:membership	D5l/?
w:men	BGC;i
w:mend	3F]:R
w:menu	1?+Pp
w:merchant	@H=>h
w:merci	]@,e6
w:meridian	]JaH?
w:merit	;F>?g
w:merry	8IEGe
w:messr	>OZMM
w:met	9;MO]
w:meter	FB5Fl
w:mi	J?Q1[
w:mick	KMG@]
w:mid	JNBHa
w:middle	@OKMc
w:midnight	Q>]/K
w:miete	_M:@G
w:mietverhältni	@H]IG
w:might	eJ@;H
w:mijn	DK@<f
w:milan	?NMk6
w:mile	/:b5P
w:mileage	EIBKa
w:milk	<=<Dl
w:mill	RDG:[
w:million	=NFMf
w:min	WAW?H
w:mince	CMIGa
w:mind	G=]OJ
w:mine	9LA^L
w:mini	@JDMf
w:minimum	FEmC@
w:minorée	aLFGC
w:minut	0A9Qm
w:minute	9L=Sa
w:mir	fB8W4
w:mise	BC<;j
w:miss	m:5KC
w:mit	/I[UR
w:mm	BM>Ef
w:mo	UK=HU
w:mobile	J4S7Y
w:model	EOHNa
w:module	>I>cC
w:moet	YFYY2
w:moira	>@L>[
w:mois	8HZ[E
w:mon	N<GeB
w:monat	aI?CD
w:monatlich	@M]LG
w:monday	R>,Qa
w:money	q:=3E
w:money's	?NMHc
w:moneylink	=KMNd
w:monitor	TLh;3
w:montant	1r@C6
w:montenegro	?IJIc
w:month	ZZg?0
w:month's	Z:1:a
w:monthly	bBU0A
w:mooring	]L>FG
w:more	8;[=_
w:morn	WA:DU
w:mortgage	R2W'O
w:most	9J@Yb
w:mot	/Co-H
w:mother's	7LYBY
w:motion	?JAaJ
w:motor	*DT?V
w:motorway	8]QGP
w:move	&<SYY
w:moved	<;=Sg
w:moving	>K^FH
w:mph	KOIHa
w:mr	G94Od
w:mri	JNCCd
w:mrs	I9<Ma
w:ms	6=I>k
w:much	6HR^N
w:mulhearne	;E:Eo
w:multa	ZJ>=Q
w:mum	VE:9Y
w:mumbai	ILIFa
w:mump	ALAGf
w:museum	6FHGe
w:muss	]@Z4;
w:must	_<aQ-
w:mustermann	AIEHh
w:mutual	@LULW
w:mv	IN@La
w:my	X=C>X
w:möchten	LKRY6
w:möglich	4BGbK
w:müssen	S^GI9
w:n	d;JSA
w:n'est	[DT>C
w:na	P@c;:
w:naar	+G:fN
w:nach	S>ZU>
w:nacido	DM;Jh
w:nacimiento	FKECd
w:nairobi	FMEHa
w:name	>8QgH
w:named	XER-U
w:namely	aNKIB
w:nationality	DH<Fc
w:natural	<Mc=F
w:nature	DKFJb
w:nct	ENcG?
w:nd	Ea2^L
w:ne	&>nOJ
w:near	>J9Ub
w:nearly	AKcJG
w:need	X4Sc;
w:needn't	6H<@k
w:neft	<IIIi
w:neighbour	6K:9r
w:neighbour's	CK2Co
w:net	X;5;Q
w:nets	UH7?T
w:netto	gJBH;
w:never	VG<<T
w:new	9RVCZ
w:news	[HK>M
w:ni	BKCId
w:niet	#@dFU
w:night	C?EEc
w:nil	"ET;z
w:nine	<ADOd
w:nitrom	JNEIc
w:no	D5HMd
w:nobody	PM7@j
w:noch	Y=YAE
w:nog	ADM6_
w:noise	@M7Dl
w:nominat	7GFHl
w:nominate	MN@_<
w:nomination	5G9gF
w:non	DC:8l
w:none	<@Y;S
w:noon	;;JaP
w:normal	OAR?Z
w:normally	9K8:l
w:northbound	<IAEf
w:nos	<G6<k
w:not	S9YAN
w:nota	FL<Ed
w:notarial	aNAER
w:note	>?F.m
w:noth	.0N9v
w:notic	?Fd;P
w:notice	A=_RJ
w:notify	GNFJa
w:notre	QG_>D
w:nous	QARa>
w:nov	@J@Ij
w:november	BMEHd
w:now	^6B4U
w:nr	2CWAY
w:number	X>IPM
w:nummer	BMDHd
w:nur	8>T-a
w:nurs	^NQD@
w:nurse	6HFGb
w:nursery	YAb?=
w:ny	aGKKB
w:nz	Cc9GL
w:nächste	69T]C
w:nämlich	aL^J9
w:née	CJBEd
w:o	a>HEO
w:o'clock	TA:8Z
w:oa	BMJKd
w:oak	=IYGO
w:oakhanger	?N=Ci
w:object	FN<cB
w:objection	"H1~.
w:oblig	SLG;W
w:obra	9LW?U
w:occupancy	DJHIc
w:occupy	CNiH9
w:och	>FTCR
w:ochoa	]K5FT
w:oct	ELDKe
w:oder	lB5F:
w:oduya	BM>aV
w:oe	DMIKa
w:off	JBZ6V
w:offence	CH8Al
w:offer	0@/S{
w:offert	XA07a
w:offerte	AJ@Bd
w:office	X97_N
w:officer	+IL^a
w:offre	7E;Bk
w:ogunleye	CF=>c
w:ohne	b?[0?
w:oil	ID5VW
w:ok	@K>Hg
w:old	05R1d
w:olmo	>LTET
w:oluwaseun	EE=Bd
w:om	HDU1Y
w:one	^>V?G
w:one's	3E8Ug
w:ones	JH=SX
w:onion	BOFFa
w:online	Y98]F
w:only	;;WXL
w:ons	8G5]X
w:onto	7JWKZ
w:ontvangen	;D=>k
w:onward	SHCaD
w:oom	FLDEa
w:op	D<W<W
w:open	X99OY
w:openstaande	SIE?V
w:operation	Y@:OS
w:opt	8F7g@
w:optician	EMaFC
w:optionholder's	@N@Nf
w:or	c?KV;
w:orchard	:I@=k
w:order	RO;:^
w:ordinarie	gEKI9
w:ordinary	1DN9e
w:oregon	@I?Gc
w:organ	FI?>e
w:original	#D@Qo
w:originally	8KJJf
w:orla	aMR=@
w:orlando	HNYa8
w:ort	CIFHe
w:other	eARJ7
w:otherwise	c[aQ"
w:ou	^H;_2
w:ought	=OOGa
w:our	O?)1}
w:ours	TFK:T
w:out	>MZUK
w:outage	EJ4Aj
w:outstand	a>*NP
w:outward	BIF:i
w:overdraft	2CaCV
w:overdue	bH9/O
w:overleaf	VK=BZ
w:overmaken	aKG?B
w:overpaid	VL7CY
w:overpayment	<a=2[
w:oversea	=MIZa
w:overtime	1I9aa
w:owe	c>*/S
w:owed	[>02S
w:owes	+I8;t
w:owing	dB9X<
w:owner	Y2OEM
w:p	B>GaQ
w:pack	L@@TX
w:package	OBe;=
w:packet	SGD7b
w:paga	ZD4aB
w:pagado	ND@@Z
w:pagamento	@FDHd
w:pagar	kJ=::
w:pagará	VJ;=S
w:page	O<?TU
w:pago	e5.1H
w:paid	O<<0p
w:paiement	ZA=?N
w:paint	OE.T^
w:painter	:G7Ua
w:pair	;F3<q
w:paket	@NFHa
w:pan	[L@<Z
w:pancak	GMHBe
w:panel	9HN6b
w:panto	HG;8g
w:paper	I=_MK
w:paperles	:MEMf
w:par	3X8Qd
w:para	R@8WQ
w:parade	?J;Be
w:parasite	DIFFc
w:parcel	@C-Li
w:parent	U<LRM
w:parish	aAG0Q
w:park	J=BgI
w:parkeervergunn	GHeD9
w:part	a29JN
w:parti	JHQ=Z
w:participat	DL@Df
w:participation	aHJLA
w:partir	Ha:YG
w:partner	QL=GX
w:parvenir	[ELX9
w:pas	S<a*J
w:pass	34y->
w:passenger	ANJGb
w:passport	=9BdR
w:password	?BS>T
w:past	W?k16
w:pate	GJB>c
w:path	<OA[[
w:patient	P@A,b
w:patio	;N@_S
w:paul	4F?Dk
w:paulo	;I;ZT
w:pawn	aM@DE
w:pay	~@"-?
w:payable	j8/'J
w:payer	hV>(D
w:payez	aY41D
w:paying	d<7BG
w:payment	kX"0P
w:paynow	eC;3G
w:payout	1HAIn
w:paypoint	jJCE8
w:payroll	9@9Ze
w:pays	H9+,i
w:payslip	[E<KL
w:payé	7JGFl
w:peak	:G:Eo
w:penalti	aMA^5
w:penalty	XA/SM
w:pencill	>L@1r
w:pend	9GWA^
w:penhallow	DHCGa
w:penny	aKaG;
w:pension	?M=W_
w:pensión	AJGKb
w:people	:CSXR
w:people's	@HAHd
w:per	Pj62N
w:perform	BKCEa
w:period	?Ca@Y
w:periode	BL5Hp
w:periodo	WB,7a
w:permanent	HM=Gg
w:permission	.FnQ7
w:permit	@@xH-
w:permitt	7DN4g
w:person	JD=_N
w:personal	<E@?e
w:pesa	SIB?W
w:pet	];MAJ
w:peter	@OWIO
w:pfizer	@BC>d
w:ph	?M=Hj
w:pharmacy	ICBEa
w:phil	5LIaY
w:phone	W9TOF
w:phone's	UK^?C
w:photo	;;VaE
w:photograph	1J6q<
w:physiotherapy	>JVHR
w:pick	1ZNSZ
w:piece	ALGLb
w:pies	CMIGa
w:pillow	@NL_E
w:pink	bMG]9
w:pipe	>K?Fk
w:pitch	GIm@=
w:pizza	=I?Gg
w:plac	<<=U^
w:plakette	<Lk?4
w:plan	PHpJ,
w:plann	6ZFJa
w:plant	:F86o
w:plate	8@W5a
w:play	CB^2O
w:plaza	OC88c
w:plazo	T=5_G
w:pleas	CL>Gi
w:please	i=Ja'
w:pleasure	>NFJe
w:pledge	l>7:<
w:pls	s89W#
w:plumber	EFA>b
w:plus	b4Y@<
w:pm	8A@dW
w:pneumococcal	<GA]L
w:po	N@W:P
w:pocket	aOEII
w:point	"9AMp
w:police	3NH[X
w:policy	*@rHA
w:poll	:E67o
w:pool	)@ROZ
w:pop	bDNN@
w:por	a6@VH
w:port	5AC2j
w:portal	3E3eQ
w:portion	aH6:Y
w:portland	;@;Bi
w:porto	]E5@M
w:portrait	@IB=e
w:portugal	QM=D^
w:pos	ALBGh
w:position	;JUF[
w:possession	6CgAC
w:post	><=Y_
w:postal	;L]UF
w:postmark	b=6/N
w:pot	TE?<a
w:potato	SIE;Z
w:pound	VI=6T
w:pour	7IQaN
w:pouvez	;IZa4
w:power	>Ya/F
w:pp	?LNJc
w:pr	=L@7q
w:practice	U?P9O
w:practis	DKcF@
w:praxi	BN>?j
w:pre	/CRdL
w:prei	>G>8g
w:premier	dIIG?
w:premis	-Ep9>
w:premium	a2I2P
w:prend	=C]?I
w:prepaid	N?XVL
w:prepar	ED3:p
w:prepare	BNEDc
w:prepayment	aL;EM
w:prescription	<BY;S
w:present	LPf,A
w:presentation	ENJd=
w:president	9I:;n
w:pressure	<K;@l
w:prestaçõ	h@KK:
w:prev	@MKMc
w:previou	9F+E~
w:pric	&B*,~
w:price	6EL"n
w:primary	?MACi
w:prime	LK=KY
w:primer	8KDEf
w:principal	TI1WR
w:print	E:P4a
w:printemp	AK@[M
w:prior	XL;HV
w:pris	IMFJa
w:private	7HZBL
w:prize	JC04n
w:pro	g:B8G
w:probation	EN:Gh
w:proceeding	gOCC<
w:proces	]M?FL
w:process	.A5>{
w:prochain	E94aJ
w:produc	ALGMf
w:product	-Dg9B
w:professional	]KaC5
w:program	UKU@K
w:project	RB=B[
w:promis	MAE-a
w:promise	7Jj:I
w:promo	=J7Jl
w:promoción	5I2Cp
w:promotion	@G/Dp
w:prompt	<MEFh
w:promptly	9MYXM
w:proof	3GTl3
w:proper	@NZYF
w:property	W8RGL
w:propos	:NJBi
w:protect	0Gk6A
w:protection	DEw<+
w:provid	MEP4Y
w:provision	cLJ:A
w:prélevé	4pCG0
w:prélevée	Lh@=:
w:prélèvement	jS5@7
w:prélèveron	[UH@4
w:prévu	H@:WV
w:próxima	8BN:_
w:pt	GLGJc
w:pub	@OHBe
w:public	TYD7R
w:publish	>@=:l
w:publisher	;J@Af
w:puede	ZF8k(
w:pump	@>ENa
w:pumpkin	=NaID
w:pune	LOFJa
w:pup	=J?;f
w:pupil	PL==^
w:puppy	ZJ;DR
w:purch	AMKNc
w:purchas	WBA9Z
w:purchase	NTG1Y
w:purchaser	aH<AI
w:purevax	GKFJa
w:purpose	COGNa
w:pursuant	UHaI?
w:put	X2=aJ
w:putt	YaLM?
w:période	?JTJQ
w:póliza	5BL:a
w:q	QD86a
w:qty	=LEJf
w:qualify	XJ5?e
w:quarter	[<6-Y
w:quarterly	?9V]K
w:quay	6H>Ag
w:que	]0ELI
w:queda	DGDEa
w:question	2INPa
w:questionnaire	9K;u,
w:questrade	DLJLb
w:qui	:I]AU
w:quick	YJXZ9
w:quid	kI=2@
w:quimper	AJACb
w:quiz	:HDEg
w:quot	RL<?^
w:quotation	8F4<p
w:quote	UA/<f
w:r	[L@6S
w:rabi	2?Nk=
w:race	UD52]
w:raffle	3I7Xe
w:rahul	HKH?b
w:rail	BMMOa
w:railcard	CGeF>
w:rain	4G34t
w:rais	+B8Ws
w:raise	@MCHd
w:ramp	FNELc
w:ran	6G-Bv
w:rata	TH;AT
w:rate	Q=]4M
w:rather	[BeF5
w:rating	aL<IL
w:raty	jBDA7
w:ravi	LJB5^
w:rawcliffe	VJ@AX
w:ray	=HZAU
w:rd	TS/4T
w:re	T84Ga
w:reach	O9OPR
w:read	%=7[q
w:reader	4EaUJ
w:reader's	HKbHD
w:ready	@P"aa
w:real	^?9WB
w:reapply	CLo@0
w:reason	2ITaM
w:rebate	DD59i
w:recall	?I9>h
w:receipt	O=2YX
w:receiv	=6*Dt
w:receive	D>Z9V
w:reception	THG5^
w:recevoir	4JG]a
w:recevrez	?KGBe
w:recharge	]FcK4
w:rechnung	VD9@X
w:rechnungsbetrag	LED?^
w:rechnungsdatum	6B@Cm
w:recibido	4E@Ej
w:recibirá	;MECi
w:recibo	U,,4a
w:reckon	HKK=]
w:recommandée	=Lj98
w:reconfirm	@Nb<K
w:record	C>MD^
w:recover	Z^>L?
w:recovery	aL;>G
w:red	,AaTT
w:redeem	AAQ2^
w:reduc	NHY@N
w:reducción	cICD@
w:redundancy	?KZGN
w:reduziert	=L?Jd
w:ref	GCQ@Z
w:reference	LD:RZ
w:refill	=KN>_
w:refresh	<Hm;1
w:refresher	4DZ9W
w:refund	"91.~
w:refundable	@NLGc
w:refus	Z9f;9
w:refuse	2L9lE
w:reg	PF<8h
w:regatta	OH@@]
w:register	63GfR
w:registrar	SI?NL
w:registration	f5W*?
w:registry	UG8^E
w:rego	B?f4I
w:regret	OBJa7
w:regular	SaA:D
w:rehearsal	KC4K_
w:reimburse	QI1@a
w:reimbursement	8L?Ai
w:reiseversicherung	@EW@O
w:reject	>NAeB
w:reken	J[38U
w:releas	O=%4f
w:release	RA09^
w:relevé	5=;5n
w:remain	hUX%4
w:remainder	sJI=/
w:remboursement	?D=Ai
w:remboursé	8K<?i
w:remettre	QM?FW
w:remind	UJo:.
w:reminder	2FEQd
w:remise	9KVaA
w:remit	jA)*K
w:remitt	WC><Q
w:remov	:B_;W
w:ren	=IXEP
w:rendez	LK:XQ
w:rendre	MA4h0
w:renew	:Ix,8
w:renewal	36m8F
w:renouvellement	?L<YR
w:rent	g=EFC
w:renter	@JZGK
w:reopen	.D4;q
w:rep	OLG_?
w:repaid	WF=CU
w:repair	2BE.l
w:repay	^H8:N
w:repayment	~-%/0
w:repeat	DGY?V
w:replac	/BU5f
w:replace	P@K4_
w:replacement	aAD7K
w:reply	6<"Z]
w:report	5>J]Z
w:request	P5"e[
w:requir	M3aK>
w:require	iHV@0
w:requirement	>NDIj
w:reserve	>H88m
w:residence	EHa>K
w:resident	0CP3a
w:residential	GOCLg
w:resign	cOIK=
w:resourc	HO_@G
w:respond	8G8>j
w:respondent	?NM_L
w:rest	s>?S/
w:restart	7JD?n
w:reste	bI<DL
w:restriction	>GW@R
w:result	N:G;a
w:resume	TJA?]
w:retainer	MCB@Y
w:retest	?LQg:
w:retir	AI<@k
w:retirement	?GDJd
w:return	&9'o^
w:rev	AC>Ag
w:revenue	_C5:M
w:review	*8+Us
w:revis	=J@Hd
w:reward	FIDJb
w:rewe	FKHKa
w:reçu	/?9=t
w:reçue	7JX>U
w:riceverà	7C>aL
w:ridgefield	MJeF:
w:riding	PJ??W
w:rien	1Ib@K
w:right	YATP@
w:rijbewij	FHl@2
w:ring	WA0NV
w:rink	XNH@O
w:rise	W;8Aa
w:river	:IYWJ
w:riverside	>B?Bd
w:rm	ENH:k
w:road	A5OG]
w:roast	=D5Bl
w:roebuck	KNY]<
w:roll	CE?^U
w:roman	8F=;m
w:rond	VB?AU
w:roof	F?KI]
w:roofer	ZKA@P
w:room	K>P[I
w:root	JLI>e
w:rota	2HJN^
w:rotaviru	?ICCg
w:round	O>2Jc
w:route	FK6Ik
w:rover	=FS;_
w:row	RGM8Q
w:rs	bP"=R
w:rsvp	4A4iF
w:rt	?HDFi
w:rue	cMFH@
w:rule	JLY^?
w:run	N/S_D
w:runn	EHP?[
w:runs	>K_8J
w:rupe	SM@IT
w:rush	]NG@K
w:règlement	lC5>>
w:régler	qB.2:
w:régulariser	cMFI>
w:réparation	aLUK:
w:résilié	ZB:@W
w:rückzahlung	6KKLj
w:s	N:]VD
w:sa	<KRHa
w:sacco	kF>E6
w:safe	S<O7S
w:safely	EL@Ee
w:safety	6Hb=J
w:said	[C79[
w:sail	7=]XJ
w:salari	CMCMa
w:salary	.P)=t
w:saldo	YD6<U
w:sale	<@"2~
w:salt	;K:Za
w:same	XB.E]
w:sampl	EI?<f
w:sample	>G:Ya
w:san	9IMaA
w:sans	U?AZK
w:santé	NK6aW
w:sarà	5H;Cm
w:sat	@8>aK
w:saturday	Y:2YO
w:sausag	DNHHb
w:save	,D-:{
w:saved	7ZCGZ
w:saver	2Gf@A
w:saving	=[H5Z
w:saw	5KYCU
w:say	LYRc5
w:saying	6MDGm
w:says	[6J[C
w:scade	GKbAA
w:scadenza	V8a3>
w:scaffold	,F98u
w:scan	/B*Yf
w:schautag	CKCGa
w:schedul	]a,0D
w:schedule	)B3cg
w:scheme	/Aa4^
w:school	>:RYQ
w:school's	VL<AV
w:schriftlich	:JOb:
w:schrijven	aa:AB
w:schwab	@NNO_
w:score	CL9YU
w:scout	FEM6a
w:scrap	SJ5AY
w:screen	6DVWQ
w:scrutineer	8L8j;
w:sdn	IIGFa
w:seal	1@WHU
w:search	?H8>g
w:season	E8ZFR
w:seat	o>4a8
w:seattle	ADFHb
w:second	z8#"@
w:secretary	SCGa@
w:section	5HUUR
w:secure	:JIGg
w:security	@H_QG
w:see	a:E-X
w:seed	EA>+m
w:seen	JD2Aj
w:segundo	bMHGC
w:seguro	HEM3]
w:sein	fAT80
w:seine	HIaI>
w:seit	6D3=t
w:seizure	HO=Ne
w:selbst	OD;]U
w:selbstbeteiligung	9LMNg
w:self	VD8=a
w:sell	<BZ4b
w:seller	@E9:h
w:semester	ML>]L
w:send	C88dP
w:sender	CK;U[
w:senior	WCU8L
w:sense	EOYa<
w:sent	+<"Yw
w:sep	DLHMd
w:separate	2LXDb
w:separately	HNKFa
w:september	8IZOK
w:sera	BiQ"I
w:seri	BLFGd
w:serial	=Fa@B
w:seront	UD7RO
w:serv	"@V_Q
w:serve	FOILb
w:servic	,>RH_
w:service	=3X@a
w:será	8IQ?Y
w:session	J8K[J
w:set	b57+W
w:sets	@NDCc
w:settl	E>,%u
w:settle	~>""1
w:settlement	j>-9?
w:setzen	aGLMC
w:seven	UCE:Y
w:sewer	VGU9M
w:sex	HMAJd
w:sf	>MNOb
w:sg	LO?Md
w:sgd	bJ:BD
w:shall	QMX?L
w:shar	P5,cP
w:share	Y=C-R
w:sharma	GKH?b
w:sharp	FM>>i
w:she	OBaGI
w:she'd	VOY?B
w:shed	/KeGS
w:sheet	8G8fS
w:shelf	2IGdI
w:shelv	5I:Cj
w:shift	GGJ;]
w:ship	V90<T
w:shipper	aKA9K
w:sho	GKGGc
w:shoe	:AC]Y
w:shop	T7Y6O
w:shopp	PKU;Q
w:short	.HNZa
w:should	O?CTV
w:shout	=HJaH
w:show	N@5<j
w:shown	H=05t
w:showroom	FO:Ki
w:shut	P9SAQ
w:si	NTYe0
w:sich	@@aa>
w:sick	9LYN]
w:siddiqui	FOFKb
w:side	EF/3l
w:sie	QAaa9
w:sig	?KCGe
w:sign	=<KjK
w:signature	*4<ah
w:signé	>LB]M
w:silver	/FZ9V
w:sim	8KR@X
w:simply	EO>Y^
w:sin	aD;;H
w:since	)>JDo
w:sind	[H4VJ
w:sing	;KA?k
w:singapore	.F3^Q
w:singer	aMGFE
w:single	KRA<Y
w:sink	@H_JF
w:sister	8C=?k
w:sit	oF-/K
w:site	BDd3F
w:sits	VJ@5Z
w:six	@:EdO
w:sixty	7IJIf
w:size	SL@E_
w:skin	CKEKa
w:skip	B@Y/^
w:skonto	qKAH0
w:slat	BN@Ld
w:slip	QBUj(
w:slipp	aK@ME
w:slot	;C-Ve
w:small	QG2Af
w:smt	KO>Me
w:snow	MN=C^
w:snowdrop	<MFIh
w:so	]?KPI
w:social	NA=C_
w:sofa	FD/V^
w:sofern	OKV?Q
w:soin	HJFHa
w:soit	sD/P*
w:solar	=J6Hj
w:sold	@B%Pt
w:solde	TJ@DS
w:solemniz	FNCHa
w:solicitor	aA/3V
w:solicitor's	bLGG>
w:solo	BI<Lb
w:solution	DO;Lg
w:some	5H9Fq
w:somebody	JM=W[
w:someone	<IWZO
w:someth	1GYSW
w:somit	LHeA>
w:somme	T_2.L
w:son	3Dd8O
w:sonntag	<I;aP
w:sont	CJA?e
w:soon	6GE=c
w:sooner	2JXOZ
w:sorry	XAC.W
w:sort	]FL*P
w:souhaitez	5Lo80
w:sous	ZLYI>
w:souscrit	CL@Gf
w:south	]I@>K
w:space	;JOXU
w:spare	5ERG^
w:speak	LL]>M
w:special	EI/?p
w:specimen	??=?c
w:speed	GI0Bl
w:spell	;H:X_
w:spend	%?hES
w:spent	N?c3?
w:splash	;M;?j
w:split	bMJM>
w:sponsor	GF:X[
w:sport	D@Y[H
w:spot	YLY<I
w:spread	^==EK
w:spring	T74,a
w:spätesten	Q:[BJ
w:sq	?IBaI
w:squar	JIB?a
w:square	UF;;U
w:sr	TL8D_
w:sri	ANCKa
w:st	QO=KT
w:staat	6C58t
w:staff	E94Fi
w:stage	gL@D<
w:stair	=L9aQ
w:stairlift	>JUDT
w:stairwell	PFN@T
w:stall	>GP;[
w:stamp	S8QCP
w:stand	a3PEG
w:standard	8G]AR
w:star	;KHIh
w:start	O76If
w:stat	:La[E
w:state	9CX9a
w:statement	0B+O~
w:station	7EESa
w:statt	8F=>m
w:statu	/<f0O
w:stay	L:[6P
w:steigt	>G=Bg
w:step	SH7aK
w:sticker	6>n0E
w:still	b>MGD
w:stitch	5F;<n
w:stock	3D.6t
w:stood	@M?^T
w:stop	KIlP.
w:stopp	/8PaZ
w:storage	G<kO6
w:storey	LN@Lb
w:storniert	6G>Aj
w:straight	RI98^
w:straße	EFCEa
w:street	"?EMl
w:stretch	MJY@N
w:strictly	dNIJ;
w:strike	2A3Av
w:string	5FaBN
w:strom	2G=?l
w:struck	NIG@T
w:stub	^KMS;
w:student	:7JHa
w:studio	QDa/G
w:study	ENfF<
w:su	>FjQA
w:sua	9FI>b
w:subject	IJN?a
w:submission	?I:j5
w:submit	8J;dO
w:submitt	=C4bV
w:subs	]C[7A
w:subscription	?Wx-1
w:subsidy	1HCae
w:subtotal	@NKOa
w:such	CI0An
w:suffer	NO@Lb
w:suit	iGEM:
w:suite	6K?Fo
w:sul	8F?Gk
w:sum	{V""8
w:summary	7A7Gq
w:summer	L8-cX
w:summon	UL:YI
w:sums	GJ@]N
w:sun	/@,]V
w:sunday	]8"OX
w:sunset	@GBMe
w:suo	;IK?_
w:supper	4B7Nk
w:suppli	<FeBF
w:supplier	FI>9c
w:supply	<H55z
w:support	G@a6M
w:sur	Md8a5
w:surcharge	aF:>F
w:sure	mU?15
w:surgery	TF4+g
w:surplu	NI=Ba
w:survey	?H5b[
w:surveyor	HJ:Gi
w:surybk	8LEJi
w:suspend	_FA=K
w:suspendu	^LE9I
w:svwz	EKEHa
w:swap	A@RUT
w:sweep	:LG@h
w:sweet	@IKA_
w:swim	CLR?W
w:swimm	<IL=_
w:switch	&<cTO
w:syndicate	KDH@Z
w:system	RF;VQ
w:séjour	AEY@O
w:t	<:P4a
w:ta	MGaEC
w:tab	^I9=I
w:tabl	?MaT@
w:table	DC2YW
w:tablet	4@T^G
w:tabs	SF^;G
w:tag	,]b>F
w:tagen	XK>DR
w:take	ZU>FK
w:taken	HT2Bc
w:taking	o62X6
w:talk	DD]6U
w:tan	@CDCa
w:tank	V@Ze3
w:tanvi	4]YEG
w:tap	YF@<U
w:tard	X=JMJ
w:tarde	YL_E9
w:target	GLHIa
w:tarif	9EXE_
w:tariff	5Ac:H
w:tarjeta	P@jA-
w:tarn	6I=_N
w:tast	5E<=o
w:taste	=N?Ai
w:tate	LNIEa
w:tax	a>I<S
w:taxe	HJD>^
w:taxed	PN8Ed
w:taxi	KE[:S
w:taxpayer	GNDGd
w:tb	<JZGW
w:te	_78DQ
w:tea	K;1Q_
w:teacher	.GHbM
w:team	S=B]M
w:tear	;MA]Y
w:technician	:G;?l
w:technique	<I^<J
w:tee	EM>Jd
w:teilbetrag	K;DDW
w:telephone	I>7;b
w:television	aIdL6
w:tell	"CXrD
w:telly	@NJLb
w:temporary	3He7K
w:ten	G8XNQ
w:tenancy	8=j8C
w:tenant	B9J^R
w:tenant's	;G];Q
w:tenth	fJ5;C
w:term	O>cEE
w:terme	FJiE7
w:termin	W:0.Y
w:termina	MAT9Q
w:terminal	[JMa:
w:terminant	=_?FK
w:terminat	-=p3?
w:terminate	.AhQB
w:termination	PM=Ha
w:termine	>>Y>P
w:terminer	iCFB7
w:terrace	9H8WV
w:terug	/G>_Y
w:teruggaaf	<MMOd
w:test	"<NQc
w:tetanu	EHT>[
w:text	)[YRN
w:than	Z@QW>
w:thank	C>,2v
w:that	T@mG:
w:that's	m8PD6
w:theatre	3BZ=S
w:their	N>/S[
w:them	R=MUI
w:then	]?eJ5
w:there'll	8L[BS
w:there's	=9>Jj
w:therefore	ZCI@N
w:therm	AIDGf
w:these	V9Z=E
w:they	?T[V@
w:they'll	2Fac;
w:they're	_ERU<
w:thing	AHQaD
w:think	*FKw<
w:third	q@*Q6
w:those	qAMO3
w:thousand	3LNHa
w:three	X7B7W
w:through	B;]0Y
w:throw	8I==o
w:thru	.5_0Q
w:thu	=E>gE
w:thur	IB30e
w:thursday	Z;CQJ
w:tick	UL<b<
w:ticket	8;WI[
w:tidy	PL?VN
w:tie	:G@YV
w:tiene	NEQ9S
w:tier	<GJ=^
w:tijd	?Jd@@
w:til	7I^OP
w:tile	6MYWO
w:till	F8ZRL
w:time	b@LBK
w:timer	=IDGc
w:timesheet	=GA_P
w:timetable	1@39q
w:tin	gJAT6
w:tine	JMGIa
w:titl	CL?Ch
w:title	IG4[R
w:titre	<GT<V
w:to	R>NXS
w:tod	HO?Mc
w:today	@@N-g
w:together	Hb]7B
w:token	^K[J?
w:told	:B6At
w:toll	5ZMTV
w:tomorrow	PF;9_
w:too	IBAaK
w:took	L=V4S
w:tooth	@IOGZ
w:top	X^H'J
w:topical	DIFFc
w:topp	5E?Il
w:tot	84KFb
w:total	X9B7Z
w:touch	2NL:b
w:tour	IE04k
w:tourism	DJHJb
w:tourist	OL_J>
w:tournoi	AF:>g
w:tout	3E8aO
w:toute	;IC5f
w:toward	R<P]B
w:towel	BMI>a
w:town	G@/7o
w:toy	UJ<UL
w:track	;K6Bo
w:tractor	_D9JI
w:trade	=D]7R
w:train	/<T)e
w:tram	8HNE^
w:tran	O@L<V
w:tranche	fF7H?
w:transaction	EC5:l
w:transfer	Z<K+W
w:transferr	CG=Ce
w:transport	OZ?BM
w:travaux	EMEFa
w:travel	6<[YP
w:travell	QH;9d
w:treasurer	h=I+D
w:treat	?C<Qd
w:treatment	5DT]K
w:tree	5E>Y[
w:trial	CYV6N
w:tribunal	>L?:g
w:tried	>MKMe
w:trimestre	N@ADV
w:trip	M>]@I
w:trout	LKC>a
w:truck	@EM8a
w:trust	LAa0P
w:truste	RK>[F
w:try	_876P
w:tt	N9h72
w:tu	AEv9*
w:tue	6B7aO
w:tues	bD5[?
w:tuesday	G;>aR
w:tuition	dI?;F
w:tun	=^BSJ
w:tuned	6JHKk
w:tuo	=GW:R
w:turn	V8R)U
w:turnhalle	>H=XT
w:tussen	4D;]Q
w:tv	=G@=h
w:twee	[L?KT
w:twelfth	S^YA4
w:twelve	3EW9[
w:twenty	JIW;V
w:twice	1L_BX
w:two	=HUVN
w:tx	OI?FZ
w:txt	^LI9I
w:type	3>2?x
w:typed	DLD?h
w:tyre	BFP@[
w:u	[2EDO
w:uhr	E<%Lf
w:uitbetal	4E>Dn
w:uiterlijk	e2AV6
w:uiterste	U:<AQ
w:uk	?JLKc
w:um	S?QGM
w:umlage	eMNN9
w:un	1[^3G
w:una	8L^;O
w:uncle	9J=aW
w:und	a7P'M
w:under	O;Y'R
w:understand	BNIJb
w:undertaker	QO>E[
w:une	;K6Xa
w:unfit	NOANa
w:unihakka	IIGFa
w:unit	?<eDI
w:university	OBc@C
w:unles	qX~""
w:unpaid	lQ'4A
w:uns	H8U[F
w:unser	DIX>T
w:unsere	@Y9Ca
w:unserer	9L^KI
w:unten	aNLW<
w:unter	OLE[@
w:unterricht	^D?CG
w:until	A7aGS
w:unus	8I][Q
w:up	W?SIK
w:updat	0?[AX
w:update	G?>UZ
w:upgrade	>J:Ah
w:upi	;?Y<Z
w:upkeep	NH49a
w:upload	.K3w?
w:upon	dFa:7
w:upper	@F@Ac
w:upstair	9K79q
w:upto	a?c63
w:ur	D=i@A
w:us	S<PWH
w:usa	aLCW;
w:usage	AL;Dm
w:usd	VDL>S
w:use	G8bFI
w:used	0<i&W
w:user	BI<=i
w:usted	[@H1O
w:usual	Z4P7N
w:usually	AMD?c
w:ut	?A>@c
w:utbetalinger	5EGDh
w:utbetalningsplan	1IJHm
w:utc	<GNA]
w:utrecht	BF=@d
w:uur	1F:[T
w:uw	;HfME
w:v	M>=Ma
w:va	5DGZS
w:vacacion	8K<8h
w:vacat	0Hm7A
w:vacate	DNcN9
w:vaccination	/=RaJ
w:vaccine	:G>Do
w:vaisselle	AIK=^
w:valable	5?W5X
w:vale	LG@UP
w:valentine's	BKDCc
w:valid	(:g6R
w:validity	15pF3
w:validité	=Gg<<
w:valley	6I3@r
w:valuation	3C4^Y
w:value	4<;Ye
w:van's	<M]GK
w:vanish	A=n51
w:variable	:LjK9
w:varifocal	?MF^I
w:vat	JG>@b
w:vehicle	P9aDC
w:vence	VDk;.
w:vencimiento	_<a:5
w:vente	CLBEd
w:vereinsheim	aIIIC
w:verfällt	:Fh8=
w:verifi	FMAGb
w:verification	FMAHi
w:verlengd	BLa<I
w:verliert	HIaI>
w:verloopt	9A_;I
w:verlängert	3E_0U
w:vers	6D<V^
w:versammlung	@NGWQ
w:versare	gJAG:
w:versement	L<>7]
w:verser	pK<D2
w:versicherungsbeiträge	bIJJ?
w:versicherungsschutz	Y>I@S
w:version	;E@Ge
w:versé	2B<@s
w:vertrag	4>Y4S
w:vertragsende	:B^=F
w:very	T:5a?
w:verzoeken	bKJE=
w:vest	<M>Li
w:vet	>INH^
w:vi	<F8=r
w:via	_E6?T
w:view	AC>5k
w:vigor	;DI<_
w:villa	@LFJc
w:village	4F[RL
w:virement	/=6:t
w:visa	9XH/c
w:visit	3<JOe
w:visita	8K/aO
w:visitor's	aK8EJ
w:vivienda	>KaKK
w:vj	FMAId
w:vk	8LEJi
w:void	+<fJR
w:volgende	2D8f@
w:vollständig	CM@Bd
w:vom	1D?Ds
w:von	ST9@W
w:voor	EW;_I
w:vor	PA38d
w:voraussichtlich	7G]CP
w:vorauszahlungen	oHH@2
w:vos	Q7-XR
w:vote	=F6nK
w:voting	YFB;V
w:votre	EPhD@
w:voucher	.C=Hq
w:vous	SDVZ=
w:voyage	=LUHW
w:válida	0>a8M
w:vóór	>0Vh3
w:w	C9VcC
w:wage	]2/HR
w:wait	W@PDN
w:walk	.Fc[E
w:wallet	]BH=P
w:want	o?<R:
w:war	EW;A[
w:ward	5D5<u
w:warden	HNeH<
w:warehouse	ANFFd
w:warm	HLDb?
w:warn	IOHKa
w:warranty	47r';
w:was	%C;<~
w:wash	;EN:d
w:washington	5HfG@
w:wasn't	:MBEk
w:waste	J;X:Y
w:watch	:BK6a
w:water	VSN'P
w:wattle	?J;@i
w:wave	BLcCB
w:way	AY>Gb
w:wdl	FKJKa
w:we	TB=Ab
w:we'd	gDK@B
w:we'll	Sn'LK
w:we're	cD;IL
w:we've	E9BOa
w:weather	->M5g
w:web	BMJAa
w:website	NMhB5
w:wed	R?=l4
w:wedd	JB:J_
w:wednesday	M@2S[
w:weds	TG=bB
w:weekend	/C+0}
w:weekly	/Fa>W
w:wegen	AH<Bc
w:weight	8FA?m
w:welcome	:@"Xp
w:well	7ZJ1b
w:wellnes	JMIDa
w:wenn	kEU6)
w:went	2@6=y
w:wer	KD7]M
w:werden	8F7Ya
w:were	2F21~
w:wet	=JM:_
w:weten	<J?f>
w:what	JhHT@
w:what's	ZLWR8
w:whatever	7I^f-
w:wheelchair	]H:I]
w:when	pCO3@
w:whenever	TJ79a
w:where	9N]UI
w:whereof	;LCAj
w:whether	FL+eK
w:which	ZJR[<
w:whichever	/DQ2e
w:while	IHH6c
w:white	8F>Z^
w:whitlock	<H=Hk
w:whole	cGJ1J
w:whose	qJ8=1
w:why	<L@V_
w:widerspruch	DM?c?
w:wie	MTM4P
w:wieder	a>8@S
w:wife	MM?<^
w:wij	WX%VC
w:wildlife	BL:l5
w:will	@ZX<Q
w:win	8J9Ap
w:wind	:EY?O
w:window	a=B&S
w:windscreen	PDf6<
w:winner	8ICEg
w:winter	W=A-Y
w:wipe	@OGaP
w:wiped	+Ed4P
w:wir	M]B8R
w:wird	5]5Ec
w:wirksam	aL@KJ
w:wish	MHV^<
w:withdraw	EBWa<
w:withdrawal	X>:BR
w:withdrawn	G=Z:S
w:withheld	bDFGB
w:withhold	FLX:a
w:within	G=%Y_
w:without	Y;>^I
w:witnes	2J=Za
w:woche	bL>>B
w:wochen	eE[7.
w:wohnung	3IWBW
w:won	>MAGk
w:won't	@-g0U
w:wordt	N:V.R
w:work	&BX/i
w:worker	<JTDY
w:workshop	WI>?^
w:world	>KMUS
w:worm	CD;ZT
w:worth	IEY4V
w:would	k@DBD
w:wren	HI;@e
w:writ	*HRaJ
w:write	"CVbQ
w:written	>?I_T
w:wrong	-K8kR
w:wrote	-CH;n
w:wurde	EB1@l
w:wurden	@KEBf
w:www	INILa
w:wypłaty	5EGDj
w:x	2<L=l
w:xx	PUD<U
w:xxx	HNHNa
w:y	E:ASZ
w:ya	2H?Dk
w:yard	@HJ<a
w:year	KDm?=
w:year's	L:QOP
w:yearly	V<PNL
w:yellow	;JLh8
w:yet	lJ[N0
w:yo	QBL>U
w:york	_DF8P
w:you	E?eIS
w:you'll	.=lFW
w:you're	K9[]@
w:your	FGxE>
w:yourself	[G;a>
w:yr	XM_Q4
w:z	]FA>L
w:za	:G9aJ
w:zahlbar	h8%(H
w:zahlen	Y?3/_
w:zahlung	dB/8L
w:zahlungsziel	g?BC9
w:zapato	?OGbA
w:zaterdag	@HD>e
w:zazzl	BKBId
w:ze	ALAaB
w:zeit	ZJXK?
w:zeitraum	NF3De
w:zero	eCQ;?
w:ziehen	Rg>@4
w:zijn	W>M[;
w:zinsen	:N@?j
w:zone	@Da4W
w:zu	e>%.Q
w:zum	I>KWR
w:zur	4>2Tj
w:zurück	,I:lC
w:zusätzliche	CMMOa
w:zwei	h>:2J
w:zwischen	;MAJk
w:zł	e321C
w:{x}	EB8D}
w:£	lZ4/G
w:ª	UE;9Z
w:º	IMCb?
w:à	b9RV7
w:änderung	DLJLb
w:è	QGM8U
w:échéance	V5N7Q
w:établie	BH@Fe
w:était	6K8Em
w:été	.70:{
w:être	TL@CT
w:über	-BE>o
w:überweisen	_<3*X
w:überweisung	[A4-T
w:überwiesen	::CKo
w:€	uG('I
w:₹	8@^CM
w:⏎	];O.N`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05261,
  lines: `!	,9OQwF
! !	PEQJf"
! $	a<RMV6
! .	VOW=>G
! a	A8Z8SW
! deinen	B>HUJY
! if	>M@>:h
! it's	IV_AA7
! our	>>A@e?
! thank	aH?IFH
! the	aHRU@=
! to	kJ;:5@
! tu	ZLC7:[
! valid	F;a>W:
! we	RQ-,ZX
! we'll	9?C[MW
! x	KG?AB]
! you're	BaGB@R
! your	YUD]9.
! £	O<WUL:
! €	]>VBE>
! ⏎	.L[Bs=
$	}"aS_"
$ !	DDXE[@
$ $	dTP>M:
$ %	PYSPK@
$ .	l?EKS-
$ after	Q;?C]O
$ and	ePY.2/
$ annual	HOF[T?
$ appli	Q_HCI<
$ at	l=99Q1
$ before	^O?6U:
$ beginn	a>C9LR
$ by	h2=PS3
$ cash	JD?a<T
$ charg	8W?bC=
$ come	a78S?8
$ cr	GGVZK9
$ day	dJEK=<
$ deposit	L=dEA;
$ down	kA:7I?
$ due	CNXa<4
$ each	_=D1c*
$ feb	X[DDF<
$ fee	a@=SC<
$ for	a@VEA@
$ from	Q;^T93
$ gets	l?>7@<
$ has	T,'_]I
$ if	^DI>HS
$ in	[&K,aO
$ interest	SG^AN=
$ is	a;]H5D
$ january	k<:<C5
$ late	DKIAaQ
$ left	;@MaG[
$ million	<RU@UR
$ month	7cA[?6
$ now	[EG;a>
$ of	a;P7JF
$ off	3*U4o4
$ on	A)IuJ"
$ paid	YQ-Q;M
$ payable	aF]7F:
$ per	NR/PTO
$ plus	h:U3>8
$ receiv	PM=PL[
$ that	[AAXM<
$ this	S:SBX<
$ to	d"FU)Z
$ usd	BcNBOH
$ was	TH3Pa0
$ which	BDc>V:
$ will	QHeH30
$ with	SB_DH?
$ you	9JTbLH
$ ⏎	n-[LD*
%	EAE3~/
% $	R^G3?S
% .	>k?EY*
% and	Xf9>=5
% appli	EbEDBE
% apr	9?E?^W
% auf	?.8=m5
% fixed	@RECIa
% gst	ILMaMA
% includ	CLJaHD
% is	RPYBF@
% less	=>A@h<
% of	[OTY=)
% off	+32+~#
% on	M:<@_N
% p	Io84<:
% penalty	gGC=GD
% per	aJQ=<E
% skonto	eC?A=E
% to	?=BFaX
% vat	>LZRHP
% £	PJS;JZ
% €	=?DP?h
. $	eGKES3
. %	IES:[P
. :	=HCNBf
. ab	3JOS@]
. abernathy	ON>SCT
. accru	fGIALF
. achebe	@JYZNA
. add	bDGDI@
. after	VcS<D7
. all	?6Raa;
. allow	@HaAFJ
. already	Y<GBaB
. also	aJMKM?
. am	Ja69DO
. an	CPOQ<X
. and	>WWR]7
. any	VN0N7W
. anyth	;cKHIJ
. april	D;[-2_
. as	cXB=Q6
. ask	[DG>ZC
. auf	ZE48=^
. august	T6=XAW
. auto	GnI9B5
. b	R?Y:D]
. balance	4XChE:
. because	V:<^GT
. before	KH@F[R
. bei	W@E;Ga
. bis	gI:Q@1
. bitte	I?"MZa
. book	=X;;]Q
. box	M:]KKU
. brandt	IYL<?P
. bring	U)PP5^
. by	ZN0U5Q
. call	:i72WH
. can	aJ/;=a
. card	:<=ZXO
. cash	g;:7a2
. castellano	J[RCG=
. check	V4RG;W
. chequ	aGHEHN
. choose	@hE>;<
. claim	=CdIJ=
. clos	OCR[D9
. code	>]GJZ<
. collect	;?OYCY
. com	GKMaKB
. come	?)KT-n
. could	t1366F
. credit	BBOaX>
. customer	VE<6Gb
. cut	eCEB@?
. daarna	J^W>C6
. damit	@aAXE:
. danach	[d?/L'
. das	DWLW9M
. date	U9KOHV
. de	@JJX5[
. deadline	SB>OSB
. december	]>U@T:
. der	O1NN=b
. deshkar	Q:a<H;
. dezember	RJc2F>
. dial	<Q]65S
. die	6QXaJ5
. diese	PVSEF?
. do	1b@Pb1
. don't	.VaV1S
. du	:bZ6>4
. due	_B?U?5
. e	bU;8AJ
. eine	>a>XJ?
. either	6XHIGa
. el	[G-Z5N
. ends	AAGBf8
. enjoy	<>>cLV
. er	=OB@Fa
. es	;O;fD7
. f	KeA>H8
. failure	<LDEbG
. fast	EAJDDb
. februar	LCX;ZF
. fee	H;@[DW
. fees	S<CaH;
. fill	PA=FFc
. free	:49bRR
. from	LY8B.a
. für	RaN>J?
. get	YE99VX
. give	5SAg85
. god	=@CEfB
. good	;=KbR@
. gracia	N9AaB>
. half	lM85C2
. hand	QV8@HV
. happy	;I^J;T
. have	PO:@=a
. he	T:XLVF
. he'll	9<AXE_
. her	WA=GKa
. here's	:=R]U=
. het	VXH:CK
. his	4W:N@d
. i	KO.U_A
. i'd	iJ<?==
. i'll	H<a8<Y
. i'm	IHl58.
. i've	;PKZ6U
. ich	UEZJJ=
. if	Ig7D>W
. ihr	GXFRU8
. ihre	IET^D7
. il	KMMG7Z
. interest	YNQ6AL
. iqbal	@aITJ;
. is	d<QAD;
. it	=fC5%c
. it'll	/PaU1O
. it's	ZS5?=[
. jalan	KMNhN9
. jan	PD<ZP<
. januar	J3ALY[
. je	DFQg6,
. juli	>aP9HO
. juni	aSC=U;
. just	GKA;Kb
. k	PW?AKQ
. keep	<9.WaU
. kindly	mT51<7
. kowalchuk	OMUYL0
. kowalczyk	OOY7?Q
. kulkarni	?FXQNZ
. la	7SF_4V
. landlord	;Y]ELB
. last	a<7DTR
. late	aBD?CO
. le	U2MQ=Z
. leave	I:W::a
. les	9Q<ZHX
. let	7@H/Qj
. lindqvist	[K?WD;
. look	OLa7I9
. los	]@G?KS
. lunch	V@KKG[
. m	U<QHDZ
. mahnung	j>B5C@
. mai	0<8P[_
. mail	e[:7C6
. make	ia6A7-
. many	K^HCU;
. maureen	8U]YC9
. med	]ZCHE=
. member	WTF;EQ
. merci	V=9^?3
. merry	BH<gD>
. miss	SWNJ:G
. mr	W>?>Fa
. mrs	a7aK<3
. mulhearne	PQXKA5
. my	Cg3@UC
. n	SBG[K=
. name	>RJDKZ
. need	bDDB@O
. new	DL7c[*
. next	F7-o6E
. no	9M'jMV
. nobody	8SY]A=
. non	3I8g?:
. not	MSV4SF
. noth	&G[aHG
. nous	WT=9ET
. november	OGXPP:
. number	aSO;B2
. ochoa	[9@>B^
. of	R:KYBQ
. og	R=]5GQ
. on	Gj?AKE
. once	C[?WEF
. one	:,6FkR
. only	<?a?UX
. op	<^BTEI
. or	_DB=SH
. order	Aa;9^1
. osei	LXY;F7
. other	Y@HIJ[
. otherwise	j7<AFI
. our	Y>)a]3
. p	JXa2EO
. paid	<a=UDN
. para	AdDDH;
. park	?UEHA]
. passé	T^G?E=
. pay	q(-%g%
. pensez	CaIAH>
. per	]LW:@<
. pick	;^VAM<
. please	EM2LJe
. pls	_R=MB>
. pour	?aC9QP
. pric	?;GCRa
. price	H@LQXT
. pringle	RGCT]9
. print	ZYC=FH
. pued	;QGNBX
. question	>DF^HT
. r	d6RQ>5
. rate	iA9@CA
. receipt	@IBaLC
. receiv	=DRUEZ
. register	F@LFLc
. registration	NVHEW?
. renew	0zA,;+
. rent	HZG7GV
. reply	7LA8_Y
. return	U89<?l
. ring	KVK4RT
. rs	eQ3S=0
. rupe	EYL[N@
. s	UQPYF6
. same	QAR3C_
. sans	jQ5)N3
. security	8P9a^5
. see	6,;gQR
. send	F4:=eX
. september	_>F7@T
. shall	5SdOG9
. she	:Z:YIV
. she's	UA@aDA
. shop	>S@@L[
. should	[cB;?,
. show	ac?7L7
. si	Ia:4:V
. sie	93Vd7U
. since	;KOaFP
. so	b*.JI^
. somebody	>CB[DY
. son	VDDZI;
. sorry	5:aX4a
. spend	=CT?aA
. st	aOM?NP
. standard	HaMLNB
. start	M=B]@M
. stay	?g@@DA
. stock	U:RFSS
. student	KU?CIX
. sunday	<YC=WO
. ta	SW?W?6
. take	QDSU?N
. tax	AXaMK@
. te	:C^QEZ
. tell	+N0ZL^
. text	H];=^:
. thank	D%=_Ga
. that	AbMH](
. that's	V><[WD
. then	?eI?FM
. there	UN?NNQ
. there's	+UX]?J
. thereafter	XZ@<JD
. they	SMOT0Q
. they're	aYCD>@
. this	>YIYIK
. thoma	>DGZLU
. those	e]99>.
. threlkeld	BO=_Z=
. ticket	LC<Z>V
. to	WM%8bO
. together	aJGGJB
. total	U>VOF<
. travel	C^HHT?
. treasurer	^L9X;5
. u	I5.g>U
. under	aFMPA9
. unit	=gFA??
. unles	eS<>E=
. unpaid	lF:;A9
. unser	C9C]aA
. until	XSE:_<
. up	YTIBI=
. update	S>B=_B
. use	Kl/)BC
. uw	W;=UJY
. v	;:=c@Q
. van	:YY-DP
. vat	K?8OUZ
. verhoeven	QBa@FC
. visit	Ia@[@2
. vom	S:>_B<
. votre	@P8W?X
. vous	;VP]<.
. vroom	]TF>D?
. was	RC[@PI
. we	cLNI5F
. we'd	UW97:U
. we'll	>%c]A]
. we're	C7WP/a
. we've	]<0dT6
. wear	V7AC6c
. well	0MhE<F
. wenn	aP;:B9
. wer	aBA:HP
. what's	YYJFC=
. wij	VBZ,=Y
. will	Y8_CD>
. wilt	:WB>@[
. wir	T7ZOO2
. with	dCEBE@
. without	Ca=:>U
. worth	GZHGW;
. would	hQ9:A8
. x	RASZG@
. xx	8AB__;
. year	ALMBMa
. yes	PWGDU@
. you	=AKa(i
. you'll	,Cba3C
. you're	@_KR6J
. your	=WRe@8
. £	a'K_9;
. €	U9UQU/
. ⏎	aDS>C^
:	TRHN7]
: $	UNY^(/
: %	F1;@iP
: .	I*R2Lq
: :	<8A[En
: a	CJ;GLe
: all	8FWMC^
: am	JC5aAZ
: an	DaGTX8
: and	@?[GHW
: annual	7MDaM[
: approv	CSb=<A
: april	<FaP4[
: ask	bNJDOB
: at	=DGDIe
: august	=O=:Kc
: auto	F@HMMb
: bank	EY[HM?
: between	@IPDJ^
: bis	R[?I<I
: biscuit	a[D?I7
: c	FRF:Lg
: cancell	::@iE<
: car	@EG]HS
: cash	CLNBNa
: check	M?XXLD
: chf	KXTB@H
: claim	H^]CO<
: customer	QAJ_L>
: d	Fa6Y@?
: date	?]G>IX
: days	eXI6;;
: de	f2:F@P
: dear	@V=bE9
: dec	[7RB7Q
: december	LH[7VI
: del	J@aP@3
: dr	78TKDg
: e	TFI@L]
: en	FAIHLa
: er	6iF=I=
: es	TD;5Ke
: eur	I.TIDa
: euro	]XC;;7
: expiry	NaNNO>
: f	9MBPI]
: familie	?aRRC9
: feb	[@/9XS
: february	W9_==T
: first	A<G[BU
: flat	:[VCIK
: free	L7?>cK
: from	6aF:CX
: full	IX<AEX
: février	FL>[BN
: g	BZJ_H?
: gb	=[C[G<
: h	H:MWFZ
: half	aGEIKF
: health	FaJ^N6
: hi	QHKZ7K
: home	aAEDMC
: hr	C>aFIM
: hrs	:OJTDZ
: i	Q<GYIV
: if	N?H^GD
: it	7?aE]F
: j	K_CN=F
: jan	a[PFL3
: januari	T5JN[4
: january	?LSK6c
: july	=MNWCW
: jun	CKI=Mb
: june	5]=NCU
: kitchen	JZZ@C=
: ksh	WX>UD6
: kwh	U;C7K]
: l	^E>CFS
: m	Fa6H?O
: main	_VNJO=
: male	L@OMNa
: mar	:EBK[W
: march	BG-P"n
: margaret	UaJBG>
: mateo	<XKWLQ
: may	UE5G<_
: miss	RX=DIT
: mme	OaD:F=
: month	LQS=HV
: mr	GOJO1Z
: ms	UY9NCH
: mulhearne	X<UCIR
: must	YXMHI@
: new	aTDFBC
: nil	2STe=:
: no	KSU<9T
: none	,E9^Pa
: noreen	M[@WG@
: not	dQH>K?
: noth	WB<]C=
: nov	8AM[JX
: november	5aOaH>
: oct	[Z:IB@
: october	A7SGHg
: of	DaJCIH
: off	CeJ<CJ
: on	^M=6@W
: one	@XJH^?
: order	DGLGJa
: p	;SR=C[
: page	?LCAKb
: paid	<C>aLP
: passport	AIF>Mb
: payment	n><0CH
: payroll	CQTVL<
: personal	ZXBML>
: pm	CH;c3V
: post	?ECHV[
: r	QLM[4B
: re	=9PiH;
: receipt	?BFfO<
: refund	>C^?MT
: remedio	7T@SDX
: rent	WHBaJ>
: rm	FXMaM7
: rosalind	<b]@I9
: rs	[S[G<4
: s	RU0M?Y
: saturday	Y:?b;>
: see	[Z9SD7
: send	^WGFL@
: september	<b;DGV
: service	aNNKO@
: shri	U=GUNS
: sipho	];IGLY
: small	ROW@IJ
: statement	5HE[Lb
: su	a;BDZ>
: t	BaSRCB
: tan	[LQ?KN
: ten	DH>e>A
: th	R[AXG8
: the	eY=8=F
: tidwell	[KXCL;
: tuesday	X?CE:Z
: uhr	X:24:c
: us	aEJDMD
: user	MNOCOa
: utc	<_H=DX
: visa	W?DaH>
: votre	>A<;^X
: w	NK@SOa
: wash	M[EYC4
: we	0XRLSS
: whitsun	PHUSM@
: with	IBB?Da
: x	d7?5AV
: year	H_B;EH
: your	7lAQH?
: £	k9ZN*6
: €	VB^Z"-
: ⏎	DLES4f
;	X^?R,L
; after	NaTBD6
; and	IAOOOa
; from	YZG@EB
; if	QeECJ5
; it	>@g=AJ
; march	XYT:IC
; otherwise	_T@HD9
; the	MaIW;"
; you	KGV_B4
; ⏎	@CSTLZ
?	jA),iO
? a	H@TJIZ
? ask	SHEYE?
? call	N4RNHX
? cancel	[a@<7;
? dann	CS?a><
? i've	aHGCIE
? just	H[L;VC
? let	6a@CDV
? no	;Y=_^1
? reply	YI?ZI8
? switch	OZB>>S
? tell	L:AGAg
? thank	eII:DA
? the	^N@9OM
? then	Q:D]AM
? we	a6B:_>
? we'll	[ZG<H<
? we've	4c:?SU
? yes	7YFEYN
? you	YM@QCM
? your	DcII@?
? ⏎	B56<}O
a	@NBLaX
a $	Z/V[I/
a %	dBO=X5
a .	=j9H0Q
a :	O8?7Bl
a a	GSLaL?
a balance	cM@HLA
a battery	?YHKY=
a better	_IJJG@
a bill	'=SS[a
a bit	CRW9@[
a blue	;c@XI=
a book	:QC][:
a brandt	aHDEJI
a busines	@Jb>HE
a c	HCY[6H
a call	[c<;91
a car	TVX8B=
a card	e<6,8a
a case	5:>?l9
a certificate	E@GFId
a chara	PfL=B-
a charge	]LA=EQ
a check	LDi2KD
a cheque	VCm&6&
a claim	7j8Q<@
a close	JeDJD:
a collection	jGBBL>
a computer	@YI_J=
a copy	GG[;@V
a court	cEEFLC
a courtesy	9J>VYS
a credit	6UbW?*
a current	>iJFG7
a day	SRY,LH
a debt	hCE@I:
a deposit	b7?@SK
a different	FU<aEN
a direct	MD=aE7
a doctor	>PYHKT
a ee	I=KaMX
a es	PXNVN>
a fee	D]>=QR
a few	TE7NMZ
a fine	[IF<WF
a finger	a7B^F9
a first	@D_@CS
a fixed	YYIFL@
a flight	=DBA]Z
a form	<MYHJX
a fortnight	YS2Q7K
a free	FM5Lb5
a fresh	9e9KBP
a friend	6B=aa5
a further	Pa<SG;
a gap	UEH]A4
a gift	?KAX@Y
a good	]CE?9W
a half	DSHAa9
a head	eH6OS(
a house	g<EH;?
a iss	KdMLN;
a jalan	LNNcO?
a k	K@TJN^
a las	JIS98Z
a late	XYEMC;
a licence	NaLDE>
a lien	T@LDMZ
a list	FH?JMc
a little	2IO6aX
a look	3_?XPF
a lovely	O<XaD=
a m	CZ2GE^
a man	XBFGW?
a medical	:^D[C?
a month	5lASU4
a name	;DJIXa
a new	Fn;'@Q
a nudge	?aJGJQ
a one	LUTWH=
a pagar	[@B;DU
a paid	NMDaB?
a partir	6RSWX9
a payment	c<;I?P
a penalty	e^A2:2
a penny	VaBC:?
a personal	aF@?IJ
a photo	LI@B@a
a place	a14:0^
a plan	LXEBV?
a pleasure	EI>VK[
a prepayment	i=FB?<
a private	RXNNW@
a public	V]IJJ<
a pumpkin	Ca@DWB
a quarter	P?IRZD
a quick	=hDQ>9
a quiet	aDFFW;
a r	E=YQEW
a reference	DV?aL:
a refund	5@1cWZ
a register	V?HFJa
a renewal	?OE>L]
a request	6LEaM^
a return	]=Y@I:
a review	ZXD7@L
a scratch	=CGeC=
a second	THN9YD
a security	CaJII@
a short	=LZDBX
a sign	Y>FE?Z
a slot	CBHAKa
a small	gQ99H:
a special	YGSED>
a statement	>GYIJW
a student	[HG?IY
a summon	cHL>HC
a table	PBE@VU
a tax	S@><aU
a tenner	J=AV_8
a thing	<WOXIK
a van	U;@T?U
a very	LFH_E?
a vroom	R?>LXQ
a warrant	kAB7>I
a week	>B_FJV
a year	"i:UUL
a zone	VBHXC@
a £	MCYFb*
a été	<.Ta;W
a €	AO9Ra<
a ⏎	EH7UBc
aa	6PUTBR
aa ⏎	@[FDHM
aad	D?FCFa
aadhaar	S;BDEc
aan	AWaD4I
aan de	Bb>PBD
aanslag	_<4W?;
ab	?[">_Z
ab .	PZ>LOB
ab :	/S<^?O
ab dem	-]/K=Z
ab uhr	?25:Rg
ab €	666<l7
ab ⏎	=_FBDR
abara	OBZ8GV
abbey	P;SCD[
abbiamo	Q2;aBU
abbonamento	<]DUC8
abbuchung	j<6G?5
abernathy	XM<RCQ
abernathy ⏎	SH?UFV
abernethy	P>b;F?
abgebucht	3T2WAa
abgebucht .	586aFd
abgerechnet	b<OCB9
abiodun	R]IJH?
ablauf	8[79BY
able	RaO;M>
able to	SaO6M>
ablesung	X;V4D@
abn	VCORI<
abn ⏎	VCORI<
abonar	a;3LY4
abonnement	Km'S."
abonnement €	aD?MGG
abono	KU_655
about	"UNT6p
about $	@dJH?A
about any	D?IGDc
about april	QZ?>CP
about february	;>:d=X
about it	TBY@FQ
about january	EAaFHN
about march	?AVCXV
about our	_PJLM@
about the	(E_L5d
about to	4]U>8O
about two	BCDECb
about your	:pU@9.
about £	8LDGRa
above	QY#GUM
above the	VE6;TY
abrechnung	T4aF6F
abrechnungszeitraum	_AQ6FE
abrechnungszeitraum :	aDCDJH
abroad	8aQ>UH
abschlag	[>BUGE
abschläge ⏎	QH<YGS
abschnitt	?GLILa
abzug	m6N358
abzug bis	iC?;=B
ac	ZB@CEZ
acacia	>X@;ZH
academic	L/W7Ab
academic year	O5X8CV
academy	VMRF;I
academy ⏎	SAZOD?
acc	VL>aB8
accept	Y*e^A<
accept .	RPa;KD
accept our	:?hDF;
accept that	@BaZL@
accept the	AP?bI<
accept this	@HAAaW
accept your	>9VdB;
accept £	gED>EA
accept ⏎	MCZUC:
acceptance	C>Y?^S
acces	Vc@D8E
acces until	BaDT;6
accolta	U8UTD:
accolta .	U8UTD:
accommodation	ZTB<JN
accord	PMD>F[
accordance	D<NMNi
accordance with	E:NNNi
account	X'aZ:I
account .	<W[d&-
account :	T:TOAP
account activity	JHGBAa
account and	4?O]aO
account are	>Xa@BH
account at	DFG=La
account balance	>E@[L]
account before	XV>6XA
account bill	^K:OL<
account by	ZEv","
account card	UD8;^Q
account clos	E@ObF;
account ending	W?YIDB
account for	bE4M:Q
account from	Vd7:87
account goes	gD<@K@
account has	:@TR^:
account holder	K><8Ch
account in	?BK[];
account is	8)EuR:
account jan	AIb?M?
account name	:@@WId
account no	]ZA2EP
account number	KE=,Il
account of	@9/_<_
account on	B6ZjH/
account statement	BD?<Kh
account summary	SIF@N]
account term	ZZG>LJ
account that	BT^BI?
account to	j:B8@D
account up	aGSHJ=
account we	B;VYNX
account with	N>A[KS
account within	MFR>MY
account £	lFBD@.
account ⏎	NHHA1d
accru	a?S7DI
accru daily	hJ;JLB
acct	W:2f;)
acct ⏎	WH=YE;
achebe	MRL[:G
achebe ⏎	O;:]EY
achetée	6]89Z4
achieng	a?<DVJ
achterberg	KfCFQ/
achterberg ⏎	LaJK?9
acknowledgement	=G@]Ja
acknowledgement ⏎	:JA^Ka
acompte	iCC6FA
acorn	W5LS4S
acorn nursery	H=7a@Y
acquitter	bFB@FF
acre	Xd<<G:
acros	X<BEaD
act for	>ADBaY
action	B.WaJV
action .	^D@VK@
action is	;A=WF_
action need	:DYeJ5
action ⏎	ACN>Md
active	:f?M?E
activity	R8>>Qa
activity ⏎	<FFNBa
acts	H@ORO_
actual	_PV.EJ
ad	7[:VNI
add	sJ+1Q6
add $	fDEAG?
add a	C=HLb@
add it	hB:GJ=
added	g<V@<B
added .	eEH<II
added for	>R_KMH
added to	fAQ8E?
added £	DID@Ma
addition	CMDJMc
additional	XK9SCT
addres	1f@7R[
addres :	SGE>Jb
addres has	JXDIY@
adebayo	5a>TFU
adeleke	UW>XE<
adj	PMMgN<
adj ⏎	KNNdOB
adjust	:3Wa<Q
adjust .	H@^7GV
adjustment	>>JhFL
adjustment :	@OM_OH
adjustment ⏎	BMJcNI
adm	NILaM>
admin	[<QSD9
admin fee	aHZ;IH
administration	>@>@Wi
administrator	R>]SF3
administrator ⏎	;Da[N=
admission	R.8OQa
admission :	FGNCOa
admission of	WFGXJ?
admit	Sa;97M
admit card	W8E?=Y
admitt	I7=XA^
adomeit	<][;H;
adomeit ⏎	<][;H;
adopt	>GGC>c
adoption	F@KXKY
ads	8[DZ@:
adult	>aGKLL
adult education	LE[GV=
adult ⏎	?WC>SS
advance	_NZ>18
advance of	]BM>I<
advance ⏎	aFIHJD
adverse	J@LKOa
advice	,Pu28D
advice ⏎	&Kv,=E
advise	I]B<GN
adviser	AXEVU?
ae	;N?aBY
ae ⏎	?OFWGV
aed	GZG?LX
aes	LMOaOE
af	DT4e;8
af op	?eCIG7
affair	DIDAEc
affect	099@Bs
affect .	86<AFl
affect by	DAJLIb
afraid	TaVCH5
afraid .	QRZFJ>
afresh	DcHMI?
afresh .	EaIMIC
african	QMX>LK
african revenue	SGX?MK
after	em02L5
after .	IY2JOU
after all	B=CUKc
after and	a[IBD?
after april	Pa::<V
after days	@@^KLR
after december	_NU<S.
after deduction	NDZFF@
after due	eEA<K>
after feb	SWBTE@
after february	M[6ASM
after five	ZaGGL>
after it	dLDALB
after january	UH94h,
after march	][.LU4
after that	Wv:+D7
after this	^S8FQ@
after which	SaDDF<
after year	<aE>YL
after your	KSVN>L
after ⏎	G[:TW'
afternoon	KU518a
afternoon tea	>]@:<T
afterward	AZ76JW
afterward .	MJ==>b
afvalstoffenheff	KA?_H?
ag	TAJR8X
ag ⏎	XGBU=Q
again	OK>Y/_
again .	NaSR>7
again because	VEWBL=
again before	7aDXKF
again by	;<MPFb
again from	9:97Ok
again in	G8KHLf
again on	P0?JHh
against	ZS<JGN
against invoice	;[E_J>
against the	8YCGK^
against you	eFCBI?
age	7B?DQm
aged	aAICEK
agence	;HRCP]
agence du	8S9;;e
agence immobilière	[XJ?LA
agency	EJRI7_
agency .	a@BTLA
agency ⏎	HSUS9E
agent	APLUa6
agm	eFE43O
agm on	aPA<9J
agnieszka	@GE]IP
ago	IeGD;B
agre	RFf:/N
agre .	2IWUIV
agre on	c;U:FT
agre the	^CR=L?
agre to	8aWPFN
agre with	a@JVH:
agre ⏎	>CbJHE
agree	c?N5MQ
agreement	6v6J-R
agreement .	ZGH?Ma
agreement and	BGNMOb
agreement come	:jECK<
agreement ends	CbJIH=
agreement is	;QBcIL
agreement made	>FEZJa
agreement no	=S?:Fa
agreement sign	8TF>Ca
agreement will	V;EZML
agreement ⏎	9m3>9V
agriculture	;Pa@KP
agua	>BYWHJ
ahead	WD;LCZ
ahead .	7SNSJW
ahead of	W7;ODY
ahead which	aJHHI@
ahmed	?aHEZ4
ai	JS>VEK
aid	FU>Z>Q
aid at	HmEG@1
aids	@^EQT:
air	GU:SIU
air zone	U>@[EA
aircon	]W>AH@
aircon servic	]W>AH@
airlin	OTT?IQ
airtime	aZ=7A<
aisha	X=8XGU
akela	_I>?>S
aktenzeichen	;=Ta>Q
aktenzeichen ⏎	GAWX?:
al	B[J;OS
al de	O5Z,aM
al ⏎	H<YQHR
alarm	Ca.P/Q
alarm ⏎	IZ?>>X
alder	cI>8=U
alder ⏎	aHH?GE
aldou	[TP>BF
alejandro	=>CCBe
alert	@?DUaE
alert :	C@KC_K
alf	CX<cA7
alignment	]@FCUG
all	4FH]TU
all !	>?EaEP
all .	TBHB0a
all amount	D[[>NL
all at	OIW]>0
all day	@QIGF[
all member	H>9UC]
all of	H-VIFb
all on	U?JEJ[
all paid	.UX]9@
all payment	:^FBM[
all resident	A>;>Eg
all right	X:CaEN
all set	F:AFGd
all sort	@@aOKF
all staff	7[^<AL
all your	NF0aV3
alla	/e3G;T
alle	7S;7Ig
alle gute	:;^=E]
allen	cCCPJ<
allergi	MAIDDa
allgemeine	:D<^DW
allocation	=CdAD@
allotment	OZ0Q;V
allotment association	JKI]L>
allotment society	>aEPFH
allotment ⏎	GFJ=Ga
allow	;c]?3H
allow until	?@h9B=
allowance	?MvA:'
allowance £	?LZZOD
allowance ⏎	K<]VG@
almendro	P9=<Dc
almendro ⏎	R<@AF]
almost	Aa9^?6
aloi	SST<L?
along	YaX3H.
along with	L[a9H:
alpina	SS9@HT
alpina krankenkasse	SS9@HT
alquiler	UW@KDL
already	87SXNa
already .	=dIDW;
already been	I<UWKR
already paid	MYVD?H
als	NU0+P^
also	q@IK48
also bis	d=@FGA
alte	QSW:I?
alter	?QATHY
alto	QEHE@]
altogether	g>I?ED
altogether .	g?J@F@
altri	:H=MC_
alumna	6@X^GR
alway	RJ:D8_
alway .	T8DGBa
am	DSJK<a
am .	SJGU9R
am and	9@:=?n
am auf	=CcEJC
am bei	=VG]JD
am fällig	WZAHG?
am in	<<?FGd
am ist	:;<YG[
am now	?MaLNP
am on	DZ0ETS
am pleas	;RRNGY
am pm	OVaBE5
am seine	EdG@L<
am the	BDJMaD
am to	?6I4Kn
am um	[PM5@K
am von	C:5eTF
am wurde	TA6aI=
am ⏎	HV4G7V
ama	IEKGLb
amalgamat	V:5]9N
ambulance	]M@SH<
amende	XA@=X@
amende minorée	aEGDDB
america	@UFHWO
america ⏎	JaMLL@
amex	O:<cF<
amount	a9bZ<4
amount $	USTC9F
amount :	5CXaBP
amount by	jAS6=7
amount due	rP6FC.
amount from	@G_DKN
amount is	>>UfH6
amount payable	[@TSJ3
amount receiv	6G:mJ=
amount rm	HLMeLA
amount rs	XTGSF8
amount statu	WE>PJ?
amount tax	KMN_M@
amount to	R:GQEW
amount you	IW9bJ>
amount £	3;^W?[
amount ⏎	]?XCCM
amt	^=PIR1
amt ⏎	IMNaM>
amtsgericht	aB=P=C
an	DhJ;FH
an .	FcMW02
an account	XR;<[@
an additional	_MBIC?
an appeal	_E:KKW
an appointment	>YGDFZ
an den	:>SXIW
an der	XP8VBB
an die	U4A35b
an empty	aU@A@@
an end	IZGL4N
an engineer	AXCE>X
an entry	J?LLMb
an envelope	aO[EI6
an extension	[XGEI>
an extra	6aZ@S6
an hour	7AR4^]
an ihrem	@ZY=H=
an inspection	CfHLG<
an interviewer	A@DH=d
an invoice	W=AXZ9
an offence	FgDECH
an ⏎	U[MUM@
analysi	C?]EMV
anchor	?GH]GS
and	GR<JW[
and $	O>aDID
and %	ESIH[@
and .	R1TL:Y
and addres	FCGIHd
and again	S@BaB:
and all	@BZ[;K
and am	@F<?Bg
and an	BdHIC>
and april	]?;1WU
and as	CaLGLE
and back	M??OXR
and be	5D><>l
and benefit	<BO?Ge
and between	G>OOOe
and bring	B_F48X
and by	@[IFTF
and clos	T@JIC]
and collect	??D_LV
and come	YH6Q=S
and complete	B?KELc
and content	?L]TK;
and cost	J?XPBW
and december	K3KK4e
and don't	V:CXV;
and e	HaMHKA
and each	KJ>_NN
and ends	<iFU@6
and expir	CDGIJa
and february	#>4Nae
and final	aLSMB>
and for	B?HXHa
and found	8SF[EH
and get	99.6rD
and go	aCC[I:
and has	c?:9EU
and have	[RA5PL
and help	Ca?E[@
and i	YN[;A6
and i'd	O[Y;E<
and i'll	I6fLV7
and i'm	iM@CD7
and if	[CB]?7
and in	Y@JKHX
and includ	Vd2AK:
and insurance	:UACXW
and interest	_[:@F<
and is	dAW%3V
and it'll	LLT>^9
and it's	TXS<K:
and jan	[D:;^=
and january	K+H3Tf
and july	8UCZNT
and keep	LY@<a9
and last	J[F=IS
and let	6^VLLU
and lock	9EDa]D
and look	V?EGYM
and mail	KcD<GK
and march	6/*VQq
and money	]GIEW?
and mr	_T13=N
and ms	AfGIJC
and must	;O[KZ9
and need	Z66<?c
and never	eUA:IA
and night	QaHES>
and no	J[/XHD
and nobody	Q??R]@
and not	Tb472T
and noth	[FSP:J
and november	M6TXCQ
and on	H>a4?_
and only	R:ZBF[
and open	<AG=Ah
and other	FBIILg
and paid	:B:iEE
and pay	a>,*d=
and payment	aWHB@K
and phone	@bDE@L
and pin	;8=Y]I
and place	J?NMNb
and pm	AGIJIc
and post	U?FHD_
and print	HDIDNa
and re	K=C=ZW
and receive	F_KBV=
and reopen	>FCFUb
and return	JI;?De
and save	BEGBb>
and say	:]CR@P
and send	/]3O6]
and should	,6qO8:
and sister	YCGC@Z
and so	Z^SG;+
and somebody	LbNIKE
and someth	<<GE@i
and stop	8VC[8M
and take	9]^PO-
and tax	GGGKKb
and tell	7DU<>d
and that	MD>W@]
and that's	;ZSa<-
and then	A^4Z1M
and there	C:C^BV
and there'll	:J?ZSM
and there's	=??QU_
and time	aFF8I[
and turn	IDG]U?
and two	C]GZI<
and was	^?8OMX
and water	[@?;@[
and we	XURIF>
and we'd	X]C=L:
and we'll	L9C'wE
and we've	RL;Y9M
and when	5WF^KS
and will	*EaZMT
and with	BdJIG>
and work	G]HJY=
and would	e<QHI;
and you	Ta=TR3
and you'd	?a<>?T
and you'll	BX?0Cb
and you're	A]^5;E
and your	Ea.^BD
and £	jB]0=6
and ⏎	aC=I?X
andernfall	a]>@@8
andheri	WaEHC>
angebot	5H97bX
angekommen	KMVTC;
angekommen .	KMVTC;
angel	[>HADZ
anil	TT;RBK
animal	Tc8/6J
animal servic	<bHDEC
anke	WYU"2Q
anke brandt	CVF;B[
anneli	ba>=8K
anneli !	YXA;AU
anneli your	SNE>Ga
anneli ⏎	TZPK7F
annika	N[<@0[
annika brandt	Z?@CJX
annika ⏎	aOO>AD
anniversary	BcJIJ=
announc	T=GCTT
annual	Ba.L;b
annual assessment	iHBBJ<
annual benefit	FFAGLb
annual fee	f48PV8
annual general	<GGMJe
annual leave	B[[GL:
annual meet	J>8;Af
annual multi	GaKJH>
annual pass	HcGD<>
annual percentage	?INLOa
annual season	@VGaF@
annual service	SEHZL@
annual statement	7C87Hm
annual travel	7QG=WV
annuelle	S]FCG9
annuity	8Hf>JN
annulée	15?o:0
another	Bk5X2@
another $	eAG@E>
another insurer	8SG_G:
another one	>LCcF;
another plan	BbIHED
another twelve	BbLJL?
another year	US:M8N
ans	8j8?S/
anselm	YWU=?6
answer	@7H5Ql
answer by	9D]FJY
answer to	ABFHDa
ante	QSW"LF
ante de	_WHCM:
ante del	KGW"PK
anteil	Q8L^D5
anti	=aED]E
antonia	=RIFI[
antrag	/XaF8L
antrag auf	7dPTB1
anual	a=FKIS
any	8K9OnP
any branch	vH?+>0
any city	BLJHOa
any error	?FB??f
any further	X<JDMa
any liability	LGaNOB
any longer	=a;]E>
any more	AE:]?a
any payment	;FXWLU
any paypoint	l=D9H<
any post	]a?6GF
any repair	GdKFC=
any service	MaMHL@
any shop	SOGC[?
any stand	B?EeH?
any time	NF)WWR
anybody	Ih@48R
anyone	J9G=cS
anyone .	>HUXZA
anyone who	L8F@[V
anyone wish	CIILJa
anyth .	8%Ga@h
anyth and	F?Z?Na
anywhere	@_GARN
anzahlung	m@:4;>
ao	;<]LB]
aoife	Z[?DJB
août	M[V8=<
apartment	JP@;UY
apartment ⏎	RWB<BT
apologi	9EaRFM
app before	EdJFG?
app store	C@GbM?
appartement	[:9Y=;
appartient	S]DEH:
appartient de	S]DEH:
appeal	@9"kPS
appear	S33XNW
appear on	[:9_A5
appearance	=HCcIC
appel	[H@PGA
appel de	aIB?JE
appli	Ge6QV;
appli .	WL0=ZL
appli after	DdCFH>
appli if	DbIHFD
appli to	HY@M]4
applianc	BPB6VW
applianc ⏎	9GG=Y^
appliance	9c>aD5
applicant	(AS1Hs
applicant :	1Ba2;k
application	DTK8Cd
application for	fD7KGF
application ful	F>EGJb
application is	C@[:E^
application ⏎	RQ9@@_
apply	CaE/[K
apply .	1>VKaR
apply for	TgU,0=
apply from	HJF>aT
apply to	?REHEa
apply ⏎	K@MONa
appoint	ACJKIc
appoint my	ACJKIb
appointment	49,)Tv
appointment .	<=CDDi
appointment ⏎	D?HGHb
approv	;=r>RG
approv $	<Ce@C=
approv .	>6T>Zc
approv :	ZFV<LC
approv on	NPZ<JL
approv ⏎	7GmJ6;
approval	LYRLW<
apr	P?N?TZ
apr $	YGSJI>
apr .	.HYM@[
apr jun	]HDLJ@
apr ⏎	WS4PUA
april	7WNC:a
april $	M<X[G?
april .	<aPF3T
april :	<C:?Jg
april ;	b=ACa@
april and	F8*c[J
april as	C]AZI7
april at	BELKLa
april but	N;GBGe
april if	I?IHTY
april in	<N?9V]
april kr	S7a@?3
april to	8IU2Ta
april you	DbILKD
april your	K>X9C[
april £	Q9TFAU
april ⏎	>SX0?^
aprile	V6;TGT
aprile ⏎	Z<@VJ<
aprobó	bFFCI@
aprè	Qd7M<-
aprè le	;iA?E5
apt	]Y<VG?
apt c	XaHBK<
apt ⏎	X?BXKL
ar	E>JPK_
ara	KbLRK;
arbeitsprei	G_8:@M
arbeitsvertrag	@h=DG5
arcade	AKa>]A
archive	V]BHH=
are	VSB@FZ
are .	T>MO>Y
are a	>J;>aa
are about	BLHF?a
are asked	^a?GJ>
are at	5XDEUa
are available	aMKMN>
are below	aOHADA
are chang	@U><I]
are coming	@CHILc
are days	dFE@C@
are delight	?WUGIV
are due	B0T/3j
are eligible	?AVAa@
are enclos	hC9DB@
are entitl	5W]CJW
are free	3S?6Cd
are given	XI=[CB
are giving	8RDUIV
are going	<XHDb:
are hereby	a@I@JU
are in	I5a[C@
are includ	FQBaW;
are left	<_Y@AA
are no	6W7a8Q
are not	JJM^<L
are now	aDCEHO
are on	Y16TC^
are only	<A@CX_
are out	[ZHFL=
are over	Dc;T<@
are paid	QR:TAP
are payable	d7Q4;G
are protect	>[BBEV
are ready	UK7R8Y
are requir	SRY;DK
are return	XI<aD9
are send	98c?XI
are sorry	7STXKH
are still	DQK[Z1
are taken	WDH@KW
are the	;@[CHa
are to	IHi7C@
are unable	CaHDMG
are up	PhJ@I6
are very	?HaH]B
are wait	:W>BNY
are welcome	^=FEEW
are you	6PF=aF
are your	XI;OGW
are £	dA1UL/
area	:MO8][
area :	?MDFKa
area ⏎	H@KLG]
aren't	C_BT:I
around	8EKQHd
around .	VPN@CR
around february	G?ZVIJ
arr	=<C]HT
arrang	aR7<BO
arrange	<]<R=R
arrangement	IFAaU7
arrangement .	A?G_Y>
arrear	p"WX5"
arrear of	@CLcJ@
arrear will	]JXDL:
arrear £	bGV6I?
arrear ⏎	gHBDM?
arreglar	bFFCI@
arreglar el	bFFCI@
arrest	@;EC_V
arriv	>AhM"U
arriv by	L?E5?b
arriv on	:PaR8L
arrival	>;a5Fc
arrive	DYW<MH
arrive by	U6a<@3
arrive à	9d>0>Q
arrivée	AUE?ZL
art	JM==A^
as	T6Ee<W
as a	F<QdIK
as agre	RUUA=H
as at	F9.2<p
as before	S-8i@J
as ever	DILHFa
as far	?fKIG=
as follow	I5cIMM
as from	>YBYIG
as is	FFI??e
as it	T,[K:X
as last	?aIWK:
as long	<J8W5c
as normal	=<@?Kl
as of	VD8YQJ
as on	?>DaKX
as one	FCHHb>
as per	^W6R>?
as request	J36nD6
as the	]FU>Y7
as they	=GBAGd
as this	cCARC=
as to	?_HHMP
as usual	M8W>>^
as we	PWS2AQ
as well	J>aDXB
as you	<4PjHS
as you've	NEC^F?
as ⏎	?T>?Ha
ascensor	[=4]B.
ascensor .	bFFCI@
aside	L3SROY
ask	cJN;FF
ask again	<V;aJ>
ask at	KXDWD>
ask for	pEC%G=
ask the	KY[BI;
ask us	K>PS>W
asked	I6=l&a
asked .	MNJX@H
asked for	D,Lc5]
asked to	VZ6cA.
asked us	WH3NAY
asked you	;J?eKD
asking	>D<g6T
asking for	>GCe<P
asks	Se@<<D
asks for	UbGAI9
assessment	i.FGDM
assessment :	U=FSHZ
assessment on	;IM[KT
assessment original	LKIaN?
assessment statement	]LJ9IP
assessment year	:C[QLV
assessment ⏎	gDNCC=
assessor	@>X@Ra
assessor's	TH[EL?
assignment	6aR6CY
assignment :	9[T8F[
assistance ⏎	V]FKJ@
assistant	HMT>EW
association	a6JXN?
association ⏎	WGPW:;
assur	<[UUCC
assur :	MDYWJ<
assur shorthold	?bFHLD
assur £	=N[TIC
assuranc	IVVVD:
assurance	@_ONAF
assurance habitation	Q]GDJ?
así	L:ZUE:
at	NJ?;Tf
at $	MTHaP4
at %	^YLDM5
at .	I61/<s
at :	XC.@Cf
at a	baG)L>
at again	:TW?EV
at all	J<>]JT
at am	EH03Fl
at any	YR0JRG
at december	AT<@@b
at every	DXIGa;
at h	^GB?DO
at half	:MTE]L
at home	P;;=Nb
at it	XGW=GK
at least	?UCOMV
at maturity	Y8[BH@
at midnight	(eNH^3
at milner	=MB[ET
at mine	8DFGEi
at no	MA:8jF
at noon	PW<LXB
at number	@AGHaO
at on	HD@ED_
at once	O<]QB8
at our	AaT.X@
at p	PGJ@YO
at pm	EE+]<a
at present	4h;]AB
at public	fEF?LB
at reception	ZYG?X3
at six	A=^AWI
at the	b=N9IS
at this	@9JFaO
at train	7>VcF4
at with	>ED@If
at work	AlTC;.
at you	aY@@GB
at your	DUUC*Y
at £	MW9DGX
at ⏎	H1BMCm
ate	@CGHDd
atención	?dB@F@
atla	OLYY;6
atm	7AD>Gm
att	C?DcG=
attach	eQKH;5
attach .	lE1B@5
attend	G5SACh
attend .	:<@QCc
attendance	A7?GGk
attention	9RAAd>
attention :	@CFIbD
attestation	?FZ=E]
attorney	TI=MVP
attract	aC7L9K
attract a	^EDVA<
au	QAO7ZQ
au delà	[aD=>8
au décembre	Y>a4AH
au février	87=5^^
au janvier	g7;BX0
au lieu	=CFB^U
au mars	N><bG9
au novembre	TEZ?GB
au plus	XNW"HE
au ⏎	KS87;_
aubrac	ZWFBJ>
auch	>O>TCZ
auction	UKT5Y@
auction on	U;X;ES
aucun	A8Gc@R
aucune	B5V]?W
aucune démarche	N6YPAZ
aud	@ZSVB:
audition	VAD?B]
auf	?0lAYC
auf das	^<X1B5
auf dem	fFF33I
auf ihr	-@p9<=
auf ihrem	3EgCEL
auf ihren	B6>X[W
auf verlängerung	?eEFF;
auf ⏎	T=Z<H=
aufbewahren	9;?V<a
aufbewahren .	9;?V<a
aufenthaltserlaubni	?eEFF;
auftrag	DN9WDU
aug	JU48:_
aug ⏎	Qc=CBE
august	?D=Q&o
august .	:CGQ4h
august :	XI=XL;
august and	NSYUD.
august at	8UDYJX
august ⏎	JH089m
aunt	5UV4:a
auntie	Ya;P98
aura	[<CLCT
aura lieu	[<CLCT
aurora	F7@9_c
aus	7]^AND
aus .	/_W8@S
aus der	_D>WC:
ausgestellt	>h=C?8
ausgleich	cECDI@
ausländerbehörde	@cHIH=
australia	7TV=a9
austritt	<WCPET
auswei	ZS98?R
auszahlung	"5x+Q6
auszug	=?SEMa
author	:B^BST
authoris	7d?MFN
authority	@eQKBG
authority for	EeIDK<
authority ⏎	OMUUF?
auto	P["c;:
auto debit	@FFeHD
auto finance	<XEZCI
auto insurance	XaKKH;
auto loan	a?7MCI
auto policy	cIC>N>
auto renew	SN=U5M
auto renewal	NIAa?7
autohau	0e0V4H
automatic	BQ:ZNK
automatic renewal	9ZD5BX
automatically	ODQY<M
automatically .	1X;QAW
automatically on	T<FaI;
automatiquement	?Fa4C[
automatisch	aH65Y5
automatische	H8>bBO
automatische incasso	H8>bBO
automobile	HgNKK;
autopay	@H&l2S
autopay is	VC@X?=
autopay mandate	?U@LG[
autumn	CMaS6M
autumn .	<TVCDX
autumn term	M=Z<FS
aux	:8KZNZ
available	WUBRN8
available .	bHIFNG
available from	UeHC?6
available until	AICaR@
avant	BR>8XV
avant cette	EaJDK>
avant le	FAA<ZY
ave	NLJ1Fd
ave ⏎	Q<JBJe
avec	9VLW2M
avec le	IZE;GT
avenue	FK<LRX
average	?WQ6<_
avez	FJ=[?S
avg	cMK?NF
avis	mC1#6R
avis aux	BHHDDa
avis d'échéance	hQC5F9
avis de	o>>7A3
avise	86CEEi
avise ante	86CEEi
aviso	85A?af
avoid	XG4Ed<
avoid a	P8EUa8
avoid being	@aNGCM
avoid disconnection	bKJAFG
avoid return	<EFZ^B
avoir	;@AfFB
avon	A3WQ;[
avon bien	A=XZHL
avril	JaZ.5B
avril .	KbR2<D
award	&RtBGD
award a	<X_DIB
award of	U=@D@^
award you	5?bYBF
award ⏎	;@dRLB
away	VI6KTS
away .	USM8EP
away and	@QHUKP
away for	a@DE[=
away from	SC:aJ>
away on	T^B??I
away with	BG>AY[
axis	EXK<LW
axs	aUJ;HC
aydın	VE=[G<
aydın ⏎	VE=[G<
ayuntamiento	JVa0:D
ayuntamiento de	MYa3<0
az	RZIXL@
b	UX=@9[
b $	iGBAK9
b :	BF;8;c
b b	DaHGV:
b f	=P<WGY
b is	RM]@E:
b on	<aHIJN
b v	=Ca>FM
b ⏎	HQGU@X
ba	DXD8Ba
baby	ISO*HZ
baby is	NC:>@_
bachelor	FDJKMa
back	3DaHK]
back !	MK8ZS;
back .	8dQKKB
back :	B;?aTT
back and	7NPORY
back at	?Q_W@0
back by	[KM'NR
back door	I:AGZW
back for	J]P;IM
back from	7YA?]I
back in	OPGR4V
back into	SRY@A>
back january	^DP@>O
back of	O4T8@d
back on	=Ae<OX
back pain	M=LKNd
back so	9YDaEG
back the	?Ve67A
back to	HKv1(D
back up	L@DB_P
back with	FNV>;Y
back your	T@=^HT
back £	c=KP>1
back ⏎	E@[C@Y
bacon	@UaDE<
bacs	9;i<HS
bad	2a2PaA
badge	<dEWG:
badge .	=gA@W5
badge is	?9Y]IV
bag	0XLXa?
bag .	<TF];P
bag ⏎	BIXC[@
baggage	:>X;Ra
bags	H@42Ve
bags are	?CI@@d
bail	BaA4Ea
bailiff	[XD>V<
baja	8D@^8V
bake	?@DC>d
bakery	TVLDW<
baking	@>@HEd
bakker	YL;>EU
bakker ⏎	@REEJa
bal	IaN7@@
bal .	U[AAG@
balanc	aA53QS
balanc payment	^N9:IR
balance	T>1m/K
balance $	D/Hg9M
balance .	=JO]4P
balance :	9_G_:F
balance after	aGF>GO
balance at	?WIEB^
balance brought	PE_JI:
balance by	]GCVJ:
balance carri	@GKAJb
balance due	wA2/DD
balance for	dJG=MD
balance forward	>AARCa
balance in	N>DLI^
balance is	g2KU?/
balance nil	<EEfM;
balance of	YL7SM2
balance on	A@+X<e
balance owing	dLG@M@
balance to	PJ<]DH
balance £	P2EM9^
balance ⏎	76/YEk
balcony	_?E>_7
balie	AdA>F<
ball	W>GPFX
ballarat	>M@O_E
balloon	HV<@a:
ballot	=459?p
ban	A@KT_>
banco	g=:.FX
band	a5>WLD
band ⏎	RG?WBI
bandar	HKMeKD
bank	P:bMOB
bank .	GXQ^::
bank :	HZWP@5
bank account	*=aiA5
bank ag	B>D?Je
bank by	9<m7PD
bank card	=TH?WT
bank credit	[MCMM@
bank detail	T8e9T,
bank has	ZXI=MN
bank holiday	FPa<FH
bank ltd	=?PVJa
bank on	n0FK>1
bank or	JALLNb
bank said	bFFCLA
bank statement	9>M>Ai
bank terrace	ZT??Y9
bank transfer	VEZPO&
bank will	a:78a4
bank within	@FTaF>
bank ⏎	'YDFYe
banksia	@EOeB<
bankverbindung	5@AbBY
baobab	^IGQ;5
bar	UFBcC/
bar ⏎	HY@Y=F
barbecue	VHZCK@
barcode	HBHGaA
bare	U<9@ZO
barn	aV-G[.
barn ⏎	XA@VN?
barnaby	HRa=G;
barrier	PWFR>K
baru	MNOaOB
base	PNV4NM
base rate	aDAHNG
basic	7Qt&<G
basic pay	AEbEKB
basic salary	KFcLO=
basin	DaAZJ9
bastien	W_=8;:
batch	T:U>SV
batch ⏎	@E^ELR
batteri	IcC;<J
battery	WT9:XI
bay	J=9_9Z
baz	_A<KS=
bb	D@H^FI
bd	<8EQHh
be $	<K:WG[
be a	HaG<>Q
be able	QYD:RF
be added	IFbBI?
be allow	<]AAHX
be announc	W>HETP
be appli	?aHaL<
be asked	[O=JDT
be at	@6[78h
be auction	XZEEC?
be back	N5X;:a
be bill	TU5J>R
be block	Q><Z^=
be call	XJD@HW
be cancell	gN87I9
be carri	>WA?DZ
be charg	KX"g5B
be claim	EW=_K?
be clear	fDCAH?
be clos	FD7SCc
be collect	Q/VX7S
be cover	ZOMMM?
be credit	:,lD9N
be cut	cFFGIA
be debit	354vD3
be deduct	:DHdMG
be delet	5^<8a9
be deliver	2JM/aa
be disconnect	HU?^B:
be done	HE?DJa
be driv	BdLIID
be empty	5pD?A/
be extend	BaFKMB
be finish	CEGGIa
be for	IaMJO@
be given	TVN4NI
be grateful	k>?@F:
be had	>JGJc:
be hand	WDC6<_
be held	W@=BRY
be here	a><@IW
be in	^=W3DU
be includ	HFd9KC
be issu	J8aSAK
be kept	RE>WAY
be left	aLDEJ<
be levi	G?BDId
be lodg	s;C:@5
be look	V_GHK:
be made	CEaZ==
be mail	I/_W<N
be no	2IX==d
be oblig	fA=GHA
be off	3E;67p
be offer	L^?=AL
be on	<NPGUY
be out	0Z345h
be paid	[0w%>"
be pick	>9XBFd
be post	<?b[@:
be present	@CaaG;
be put	cHQ'Z1
be read	]N<RK9
be ready	TRA[L=
be receiv	a>EGX<
be refund	+7jSBD
be releas	D:^YCN
be remitt	W>ZDF>
be renew	GH6X:[
be replac	?RCBG_
be return	>Te5GP
be seen	>M[HOQ
be sent	]5aG?D
be settl	e@?8Y>
be shut	;>C@Hh
be sold	UCE>]@
be suspend	WG?Aa:
be switch	@PBWBU
be taken	BN"k@L
be there	18]Y=X
be turn	bC==FV
be used	0g47FU
be with	X'bG2L
be withheld	dFCAM=
be your	Qc?N?8
be £	Q>9WWT
be ⏎	>H]UJR
beach	_V947Q
beacon	.N;SB_
beagle	RXG6LY
bean	5P39W]
bean ⏎	Cc@8J:
beantragen	?WCA@X
beantragen sie	FaHFL>
bear	SC57]T
bear the	L;?HXa
beatrix	JSWD@O
beatriz	Tb9WE1
beaver	[H<PE@
beaver valley	[H<PE@
because	N]^UD"
because of	1Re0[B
because the	aY6M?5
because you	95TkCL
because your	Lda3>-
becom	DaP9VD
become	JOK?TU
bed	ZTA@AP
bedankt	;29_;_
bedankt voor	;29_;_
bedd	<]CaV8
bedrag	_/cM0"
bedrag staat	7Ah;HA
bedrag uiterlijk	i@8?J@
bedrag €	M>SX?A
bedroom	RL>RY<
beds	@X?BZ>
been	CQJjM9
been .	]GF@CT
been a	3FK[TQ
been accept	QHa<KF
been approv	aHBM@H
been award	7>k?H;
been cancell	;>UeH<
been credit	5>:XBa
been due	;ACgH>
been forgiven	>HEcK?
been grant	?jT9J5
been in	a>EZC;
been inform	JBHINa
been made	aBAHCQ
been on	UaKML=
been paid	c,PO;E
been paying	EdGF@A
been receiv	d?;<[3
been remov	BL?bNF
been renew	PM=H@a
been select	>EBDg?
been sold	7@hCIA
been taken	7E_QGW
been told	<M9VFZ
been withdrawn	<BTeI5
been written	QII^N7
been your	NeC9=:
beendet	:I<eB9
beer	X?EGYN
bees	MFW?FU
before	lR02l0
before .	N+KcLQ
before and	:9?aa:
before april	L>1W8c
before christma	QGUFV>
before dec	MGZ>VC
before december	Pa8GME
before feb	JR?@^D
before february	P1E=s8
before i	l;@;6;
before it	CY?XX0
before jan	A>QVWN
before january	T6K?aN
before june	CeG>DB
before march	L^B)^7
before me	F@NNLd
before midnight	AQ>Nb9
before on	eCF=GH
before or	PL<ATT
before send	bMAJJB
before september	E]ZIL<
before tax	6YR9Da
before that	.|<8<2
before the	aQ-/XF
before then	Zd*32L
before this	<YDZGK
before to	W?>=TV
before we	Z5ZFO8
before you	b:?P3T
before your	O9DcD7
before ⏎	YZ;3Y:
beforehand	Na2E1R
beforehand .	JN:S?Y
befristet	=]CGGP
began	?]8T7S
began on	4QE?=g
begin	S8KFJa
begin .	V4ZV@B
begin :	FFGGNb
begin february	gC?>=E
begin in	VE=aJ<
begin march	WAX?BM
begin on	8IR5bW
begin ⏎	?QUGE[
beginn	Y??P7W
beginn balance	6C><Ko
beginn february	e=A;LJ
beginn with	>FCbGF
beginner	LUO:FS
beginnt	=b??R?
beginnt am	=b??R?
begleichen	r924;5
beglichen	<;AfIC
beglichen .	<;AfIC
begun	2Hab>6
behandlung	dDCBIA
behind .	^:EUF<
behind the	7CRS^Q
bei	a=EJLR
bei .	aLK9FP
bei allen	eFE@K=
bei der	I2aM?L
bei mir	a=;?HT
bei uns	RO<a8I
bei zahlung	aHEDBF
beim	]^6<FG
being	N^YB<C
beitrag	_P"U7M
beitrag €	OY2TAI
beitragsnummer	bA9SC7
beitragsnummer ⏎	bA9SC7
beitragsrechnung	Y@<VBG
beitragsservice	bA9SC7
beitragsservice rundfunk	[D;XD<
beiträge	_;1eE2
bekommen	2Ab?=Y
bel	@ZBUBJ
belastingkantoor	P?_8?@
believe	DaMLIB
bell	NUHI4V
bellerive	L_DOG<
bellweather	>VFBI]
bellwood	=YaGGC
bellwood ⏎	?T]HIF
belonging	JaLLK@
below	L;BK^Z
below .	YP5Aa3
below and	QA@FD_
below by	]:A9H_
ben	Y?Y<CK
benali	[K=7;Y
benali ⏎	aTC?H9
benavid	P?[6FN
benavid ⏎	P?[6FN
bend homeowner	SKYHI=
beneficiary	>H_@EY
benefit	:EiL3P
benefit $	5:j>DP
benefit .	=@eBMB
benefit amount	=GaGHM
benefit centre	VGTCL>
benefit statement	EE<EKc
benefit was	aDR<L8
benefit ⏎	I?a1F_
bent	A1EXVW
bent u	XAG6I]
berechnen	hM28G9
berechnen .	^R<EJ=
bereit	ECNaV8
bergsig	^J?86U
berth	WY4L7H
berth d	RKJ?FZ
berth licence	;^H>HO
bescheid	U6cI6-
bescheid über	NB^?F=
beschlossen	^<U:<8
beschlossen .	]APBC>
beschreibung	DIICMb
best	AKaG>W
best .	eD=:GL
best wish	1R[IJX
beste meneer	EXIF>V
beste mevrouw	=aEZ5C
beste ouder	[@BDJS
beste sanne	RZW?H:
bestellen	B?AFbC
bestellen sie	B?AFbC
bestellung	<?[ODV
bestätigen	180r<O
bestätigen wir	D1AfIS
bestätigung	D4CeJK
betaald	80gK,I
betaaldatum	C=Ra=?
betaalt	[8;WGP
betaalt u	W:?WGQ
betalen	n):QM'
betalen .	AAEbG?
betalen :	a:7QA?
beth	^V>98F
betrag	[=:eA7
betrag bis	i=O5D5
betrag eur	P@AWJR
betrag von	aHI;EC
betrag wird	1BIiEH
betreft	HE?@Ea
betreft :	HE?@Ea
betrieb	LLT5?W
betriebskostenabrechnung	?@_UF;
beträgt	aRKMA)
bets	[>KCBZ
better	M_IE4N
between	46Y'Qs
between :	@O[HEN
between am	:B:>@m
between and	I)S?8h
between december	@AC?Pd
between february	7:=?Pg
between january	==AHaY
between march	==Z@[K
between november	EKaEHD
between the	aP<DDI
bev	L==M?c
beware	COW=GV
beware of	COW=GV
bewoner	849N]X
beyond	P{-49'
beyond the	Xg:DF8
bezahlt	NKRS8I
bezahlt .	R:Q<GZ
bezwaar	cFH:JG
bhd	EJLdKI
bhd .	MNOaOA
bhd m	OOPaLC
bhd ⏎	FJLcME
bho	MNN=Oe
bho ⏎	MNN=Oe
biarritz	KWBXH>
biarritz ⏎	KWBXH>
biblioteca	/SV8?[
bic	BBB9Ij
bicycle	8N]<AW
bid	aQA8CJ
bielefeld	YBLSD>
bien	N/Jg;>
bien reçu	A=XZHL
bientôt	BaBWG<
bij	[@?AM]
bike	'RJcMK
bill	f6+l>=
bill $	S6SABa
bill :	FYQV=L
bill again	OSGTG<
bill amount	TJATN<
bill at	aILFOD
bill date	cH+NCD
bill due	BJAbI=
bill for	c;9UN3
bill information	VSNUP@
bill is	I51_AZ
bill no	HABfL@
bill of	;,SePJ
bill payment	bLHGMA
bill period	fXB0M4
bill to	fJ12NU
bill will	D]<XB<
bill you	8h=Z>>
bill £	YK@TL;
bill ⏎	a0?<7d
bill's	bJB?HD
billet	YAa35W
bin	@@<V<g
bin .	8HWcL?
bind	LdMNM<
binnen	mJ278<
bins	a<6I3W
bins will	S>DYKM
biology	>CHILd
birch	[FGNK@
birchmount	T?;[GO
birchmount garden	T?<aGK
bird	B)ECnE
bird of	HDaZI;
birth	6]@6Fc
birth :	8XB>F[
birth certificate	a6IEL]
birth date	JbMKLA
birth lieu	M^NMM?
birth ⏎	HWD@FU
birthday	O^0.MM
birthday .	HXLJX?
birthday ⏎	_XEHE;
bis	HZ60kJ
bis .	BJH7_Y
bis :	6cTK3F
bis bei	];9TI?
bis dahin	aL:WF5
bis einschließlich	SSY>AA
bis spätesten	RZ[3D/
bis uhr	:8A?Qe
bis zu	998:i@
bis zum	[ID.]H
bis ⏎	0j'CUN
biscuit	ER*SJU
biscuit .	A>GCW]
biscuit ⏎	?REUJT
biscuit's	IG@eA7
bit	E]IT5K
bite	t<;6A1
bite :	hC@@E9
bitte	[>"<Ao
bitte beantragen	FaHFL>
bitte bis	Y<(A,e
bitte geben	YDF<JX
bitte zahlen	Q@-?aX
bitte überweisen	k4)Y8)
bitten	s5'Q=.
bitten um	c:7XB8
bizum	Y88X<7
bj	Ia?VC>
bj ⏎	T<?YCE
black	LA;D6h
black tie	FEGFFa
blanket	@UW_E7
blatt	PC@7Ga
blazer	QB??aN
bleiben	;N:S@a
bleibt	R8PO<U
bleibt die	D@@ZFW
bles	R21Z_2
bles you	R66S^;
bless	8I<<dR
blijft	>KD:Gc
blijven	Cf1P79
blk	WJ?ZB=
block	_:4WOR
blood	,N:37r
blood test	CAHHKa
blowout	?BBDd@
blowout ⏎	BECEaF
blue	LQOH=Q
blue badge	9Y>TCR
bluebonnet	UWE=]:
bluefinch	YMFY@@
blvd	G?R@Gd
board	JCP>XX
board has	CENcE:
board of	XR246X
board ⏎	3L^?GV
boat	_V1SN0
bodily	GbNMOA
body	]E7XT>
body corporate	bD>WE8
boete	<_>a@8
boiler	CT5G:a
boiler care	?PE?Ka
boiler plan	?PE?Ka
boiler ⏎	[KD;NN
boise	XN?LGS
bolletta	]5;UE8
bolletta n	V8=YJ=
bon	7344eZ
bond	BJg,MK
bond at	CdALCC
bond matur	?^UGFA
bone	ACaCZ@
bonjour	>VaI#P
bonjour inès	@RVX@:
bonne	>>Q;ZX
bonu	=+k/QW
bonu of	DE[IY@
bonu ⏎	B;[?I_
book	A=7R^Z
book .	<OKO<a
book :	^>A>CR
book a	9QB?g=
book and	9a;W;K
book before	4>>:jO
book by	'U3:w*
book club	Z@F@?V
book confirmation	UKLZM>
book for	VJQN%V
book form	KCAbJ<
book in	D?IFT^
book of	HEZJZ?
book on	aZQ5;5
book online	<LINFa
book show	_?>X;8
book the	QOE;TR
book with	F;C@Pa
book ⏎	NFDQ6Z
booking	G^A?];
bookkeep	ZY;>E=
booklet	BDJJKc
bookworm	7YBEFb
boon	@H@VJZ
boon keng	BLE@La
booster	Y075T]
boot	S7PBYS
booth	cCCCT=
born	-@[.Im
born august	D[C;HT
born may	:DDP[X
born on	?<GDNh
born ⏎	;CX9Cb
borough	FPSY>I
borough council	W<T?LQ
borrow	KL2bS<
borrower	U-9T>[
borrower :	R3A^EL
bos	=V?[B?
both	bLL%=Q
bottl	29VY]L
bottle	<@CEW]
bottom	L^HYH<
bought	C}".4I
bought .	i<;>B9
bought a	>eJICE
bought by	?f?@=?
bought on	;XF?DY
boulangerie	3CNaUL
bounc	XD<WEB
bounce	hHC1BN
bounce charg	jDE2ED
bowl	NN7YFQ
bowl club	X>BP=U
box	8TOEXU
box .	Nd5O::
box :	Y;6^D=
box and	>[GAUO
box for	JFaCD<
box is	8[?aC:
box office	T9T>ZH
box ⏎	_L@?TM
boxe	-EBaSZ
boxing	[=E;a<
boy	S<Ia?J
bp	G8F7In
bpay	W@>UHA
braai	OAC<a<
brace	]?G@[A
brackley	WJa:G?
brak	@LM^KA
brake	=MDWKS
bramble	TeC:B?
branch :	@@B?Ke
branch by	aDG9JP
branch to	?g@@G8
branch treasurer	8@VYFR
branch ⏎	PDPZ3H
brand	C;]9L]
brandt	a]75%Q
brandt rawcliffe	ZZH-5H
brandt ⏎	Ua@B1H
brannigan	@HE?Ga
brannigan ⏎	@HE?Ga
bras	;?DAFg
brauchen	>KZWEL
brazo	KBY[J;
brazo steel	KBY[J;
break	OZFYL5
breakage	aBUDE=
breakdown	6jVJB4
breakdown cover	;^EZE8
breakfast	RNIM8Y
breast	D?IKMa
breeze	N]CQH@
bremen	E;a39a
bremen ⏎	R<V?GY
brenda	aJWCJ@
brian	WUKSK;
bridge	Y.7P1a
bridge street	c<GBFK
bridge ⏎	R@AWBV
bridget	QSTN<H
brief	6^8P@P
brightmoor	[T@UI;
brightmoor energy	[T@UI;
brightwater	IDPcN6
brightwell	aa9:MC
brindle	aLTFJ;
brindle water	aLTFJ;
bring	R=HFI]
bring it	T@WK4T
bring the	hCI0TD
bring this	G5;4ca
bring water	I=AcA<
bring your	QZ7JKI
bristol	<UEEYU
bristol bs	@XGHNY
bro	HeMUK6
broadband	=a<aO/
broadband ⏎	HbCTB;
broken	G3_=[L
broker	[X6KS/
broker ⏎	L_>P@<
brokerage	BHGDBa
bronwen	:I[EG]
bronwyn	9VJQBX
bronwyn ⏎	@XLXEB
brother	c//UBM
brother and	LHHGBa
brother sister	YFCYH>
brought forward	G=aEAZ
brought to	OZAHa8
brown	LT;8=]
brown bin	UW=:?S
bruto	65m;A9
brutto	9:_:DZ
bs	9a>?D[
bsb	@KXBN[
bsc	CDKKNa
bst	MMOaO>
buchen	a=2X7.
buchen wir	VL@ZH7
buchung	X:<7Ca
bucket	>BE^JU
budget	O<QUET
bueno	>Z[PG7
build	7dKG,S
build society	4ZTU3M
builder	8DC>?h
builder's	EWYEG@
building	8^WPG3
building and	?M]TK:
built	FBIHJa
buiten	<R==C_
bukit	8QB^CY
bukit serai	?VEWET
bulb	WFEA^=
bulletin	@SX@HS
bundle	9GBZ@^
bunk	dDECFB
bureau	OKMT8R
burial	iS,N<1
burn	H>9TaQ
bursar	aDUEB=
bursar's	KGT]D3
bursar's office	KGT]D3
bursary	/LsR;.
bursary of	9Vd@I>
burst	:Aa>Ea
bus	bV&?AQ
bus .	KP@?FZ
bus pass	Ab>]?9
buse	758A6q
busines	QKa.SP
busines !	aLK;MS
busines .	WLA?[E
busines day	@EbELE
busines on	W<TCHJ
busy	FhB?A5
but	tO:"0V
but i	c?B<FR
but not	WIF=K^
but only	9^KABT
but the	nG24CA
but you	ZV?.AW
but your	Ja@XE8
butcher's	I@^>W?
butter	L1>:]Z
button	aG?<>U
buy	5VE2t*
buy a	EcHFG<
buy now	S=CB_?
buy the	U[IBQ;
buy two	D<DBc@
buyer	*8FV]Y
buying	;h??X5
bx	G=>WM_
by	h4]3QO
by !	AcE@E?
by %	A;XaW9
by .	j1a55F
by :	]IJW<A
by ;	LPHaM?
by a	<GVKQ[
by am	9>;R]V
by and	P:TJTW
by apr	J<@>He
by april	[VE"LR
by august	L/cQ?O
by bank	MFZOR0
by candlelight	=GD?Ce
by card	=+"o,W
by cash	eKKDKA
by cheque	7Z_8BR
by close	eGO?>4
by credit	DFEKMe
by dec	g+d'#C
by december	?5j4SS
by direct	0@;x>E
by either	EEMNIa
by email	?J^ILO
by employee	I?E_NE
by feb	_=N5Y6
by february	a"M"be
by fri	_9=;;Z
by friday	[>E-MZ
by giro	[7DVHS
by if	ODD@K[
by instalment	gI?CL@
by itself	J<4[=a
by jan	l<L:O<
by january	b"N2cN
by jul	cLMIO>
by july	GF_:@T
by june	PP[/7O
by law	7R<CEh
by mail	U_GEH:
by mar	RRD5DX
by march	aBG"Sa
by may	YaA%GB
by midnight	]A@?_:
by mistake	aG;TK=
by monday	[c>F?3
by noon	9O<>_U
by nov	A8Y:YU
by november	Ih;/3R
by october	X?T;AO
by on	9e<Z@6
by or	oI52@B
by our	a=>VAH
by paying	i<ICG=
by phone	nEF2;G
by pm	WF8Y<N
by post	VO>A@U
by sat	gFBE>B
by saturday	ZA?KGV
by september	@WZE@I
by st	<>A^E_
by sunday	dBDECB
by telephone	GEaII?
by th	_8W/RG
by that	Ja97FR
by the	[:>J=a
by then	hk#"=0
by this	bSM?N<
by thursday	]SA>GN
by to	lDC7@<
by transfer	PFE7XY
by upi	JBBcF;
by us	@UOYCJ
by visa	6^GaH:
by wednesday	aKBFBH
by you	eW*C7L
by your	3CVm??
by £	QO^IJ5
by ⏎	j>KDA7
bye	ZSMKM@
c	ENHR<a
c $	dEK<IU
c .	I^>C?W
c :	=8R_HS
c a	D=L@X^
c c	NNP@Pb
c d	J@WKN[
c o	_?DAIW
c to	CGIDHa
c xx	G?ZXEA
c ⏎	@WJL7]
c'est	[W::AM
ca	GP^T;G
ca $	:>eT@?
ca ⏎	UaBBGD
cabin	Y=<9XT
cabinet	i;=7HC
cable	;Z@^DM
cable ⏎	7^BaGA
cactu	a9X6C=
cade	K?MONa
cadeau	5g/RP4
caduca	2j64Y1
caduca el	2j64Y1
café	FQDBa8
caisse	Q2^+LP
caisse d'allocation	Q<X9AU
cake	MKOM>S
cake .	^?<VO8
cake ⏎	HPZD6R
calculat	<HX?M_
calculation	=@Z;[S
calculation for	@L]?MT
calder	/QFJ[]
caldera	;WA^GG
caldershaw	JaJDIA
calendar	YIE42_
calendar year	bBABKB
call	@W2/^f
call .	BJaO9K
call :	dI:MMI
call for	SN?G@Y
call in	cC?AU?
call me	7d@@^8
call off	4gN7<9
call on	aD1<Ab
call or	]WJLI>
call our	FFFHa>
call out	o>=;:4
call the	J)4b>Y
call to	GGL[=T
call us	C[2%1e
call your	?^XEH>
calle olmo	@ETH<a
calloway	Qd9?BC
calloway county	Da>DES
callum	KY)S4]
callum ⏎	WY9A@S
came	TJlV""
came back	a:[=;9
came from	GBe8G@
came in	J.+p<<
came out	]PY?A:
came to	hEN0<H
came up	7VcDAB
camera	R485Z^
camille	;WFDJ_
camp	d;2NMN
camp ⏎	b<AQQB
campu	aQF<HV
can	Ja;3H_
can apply	WaGDH9
can ask	UX@ZG5
can be	3aO=YD
can change	98ATHc
can claim	BAGJGd
can come	L=[GGT
can do	J[?<ZH
can get	7O;WA_
can go	EQ_1WK
can have	F?RAP]
can hold	b9<A[9
can i	eBHCBD
can keep	XB;dB/
can leave	IaF[F:
can only	QS>>NQ
can pay	a:938]
can renew	>FE;Mb
can see	?Z@SDU
can send	;_<89_
can spend	=MFCCa
can spread	eGD@KB
can still	QZF1XJ
can stop	RH=]V/
can switch	EaIXE<
can take	BBR79f
can u	eCBAG>
can use	KaHFI@
can vote	TABZ>K
can you	QJ;.N_
can't	O~7"?C
can't be	PuC%.9
can't carry	SaEED9
can't come	N?CADa
can't do	>_DCEV
can't extend	EaKKHF
can't keep	VaGFJ@
can't let	@VMLMX
can't make	M5ZC>[
can't refund	EaLMJE
can't renew	=fJGJ;
can't sell	FaLKEB
can't take	5?EIY_
canada	LHZ8BS
canadian	FAJHDa
canal	6a6UQD
canal road	BdASD6
cancel	]H2XBG
cancel .	M0?YFb
cancel any	ZO?U=?
cancel in	>hH;??
cancel your	^;<VEK
cancell	/6V~'5
cancell .	F7:mB6
cancell and	^9:_H7
cancell on	G=_WIH
cancell with	>POZHC
cancell your	M6;eCH
cancell ⏎	.;[hEJ
cancellation	A1Kl5D
cancellation ⏎	DAEeL;
candidate	VO?B<U
candidate ⏎	P>CIEa
candlelight	=GD?Ce
cannot	IeA*TG
cannot be	8aC?NT
cantine	d=5O:6
caoimhe	?R[BHC
cap	KSO<@Y
cape	ODRQY>
capital	U:MP?Q
capital credit	OJ5QH[
capt	QODYA@
capt .	QODYA@
captain	TR=Z<C
captain's	aABT<?
car	RN8RQM
car .	?G[ZJ<
car insurance	];A7Na
car loan	aD?TF=
car or	AcKHF=
car park	YC>WSB
carbon	^KM>NV
card !	R:@UA[
card $	4X738j
card .	]<OLDP
card :	bW?AC6
card and	MFT2M]
card as	G3?OGh
card at	FaDYB<
card by	C'j%_J
card card	H<LGNf
card detail	9Y85f:
card ending	N[@]):
card expir	CXI@FT
card for	TW8a::
card from	Y?E@IO
card has	=b>WF7
card holder	XRAGW=
card in	6WAS@R
card is	Q=[N4S
card need	CIFC^?
card no	XZPA=;
card number	ZX>2a0
card on	PVTQ'F
card or	VU>MS7
card payment	9H?iHG
card runs	EcMEHA
card statement	YK@TJ7
card that	?]J=GW
card to	aHF=KL
card was	WXa><7
card when	;XG^HR
card will	X@*Z:a
card won't	GhJCL9
card work	EC?RF^
card you	%LrE:A
card £	TE7[52
card ⏎	Io"H;G
cardholder	>c?XG8
care	II?cMI
care .	?WIaD;
care home	?OP<H]
care of	h=*QB1
care plan	<X@a;G
care ⏎	HT@VLO
carer	XT]3;<
carer ⏎	aAJHKG
carer's	@HcEGB
caretaker	a?<=HS
cargará	U8<XB?
cargará en	U8<XB?
cargo	V><WFG
carlo	aKE=LL
carmen	P_99;O
carnet	8b<<=M
carol	2?R,9q
carol by	=GD?Ce
carpark	>OGYBU
carpet	A8MMf@
carri	>U"T*d
carri forward	4FA[H_
carri on	KN1O2]
carri over	9I=BFg
carrowbeg	>J9;Vb
carry	Da(NKR
carry on	Ob:2EF
carry them	@aJJKD
cars	JBD<Nb
carte	*s6FJ.
carte de	;S;WTB
casa	YS9V;9
cascade	U@<VJX
case	0QHEa[
case .	C<A<Vb
case is	KJ@O_<
case no	?BKHMc
case of	@U[FVD
case the	@>HAEe
case you	FcHHA<
case ⏎	=UNUSL
cash	D:FpNE
cash .	TLIWM<
cash in	IS;c=6
cash on	:EBZ@]
cash or	d73?Y?
cash receiv	EHGa@S
cash rm	HKLhJ6
cash sale	9GAj@@
cash to	a@U6Q?
cash withdrawal	:ZDAF_
cash ⏎	BGJcKQ
cashier	AJLnL<
cashier :	AIJeKD
cashier ⏎	HLNbNC
castellano	?[V:BL
castellano ⏎	=H^=GW
castle	7X235k
casualty	?kJHM4
casualty company	DdLJN:
cat	]Q2B3S
cat .	bDCBKB
cat ⏎	VaKBJ?
catalogue	UEAUS>
cataract	V>FDJY
category	Cj@@A9
category ⏎	LcMNN<
caterer	]>H@BT
cats	;aGSD=
caus	9QYWLE
cavendish	@NAbG=
cb	Z;BaC=
cb ⏎	X<BaCB
cd	YZFMB>
ce	;JS;ZU
ce délai	VK<8UR
ce jour	DdEAD<
ceas	5lO7C4
cease	8n;BA2
cease to	8n;BA2
cedar	cMN->F
cee	IFLdLB
cellar	PN<<ZL
cello	WIO:9W
cemetery	cPECE=
censu	dBECKC
censu date	dBECKC
cent	<RSZ:J
cent je	=ZAAIU
center ⏎	TKXOJ@
central	QN8;?^
centrale	:aB7GZ
centre	D]B9NZ
centre .	>[IIKR
centre ⏎	NdMPJ7
centro	NXA<ER
ceramic	^E=BGT
ceremony	??[ILa
cert	W_>?B?
certifi	YL9;=[
certifi copy	J?LLMb
certificado	;L^;GU
certificado de	=S_>GF
certificat	.g44ET
certificate	"s74>_
certificate .	G5FUHf
certificate holder	GZLYL<
certificate is	;aV8=K
certificate no	9eA8FO
certificate number	L8DYC_
certificate of	(]&+Ci
certificate will	CPK^L=
certificate ⏎	6b;L?S
certification	a@B@MW
certify	97O;Bo
certify that	98P;Bn
ces	T@FaH;
cess	SHG^M>
cessera	BfD>F;
cette	[Y5T;%
cette date	>aDSE3
cette somme	d9<MA7
cf	C@LTN]
chair	b61+1c
chairman	bF<Q=?
chamber	WR@LT>
chambre	H:YRAT
chance	YS>DZ6
chang	I2NRFd
chang .	QPS'^B
chang on	a?DEJL
chang our	;G=<=h
chang the	HFB@Ib
chang to	BJ888l
chang your	TIXWH:
chang ⏎	6OFUA[
change	9B?f3d
change .	X9LV<T
change :	KNNeNA
change due	>CCADc
change from	>DE@Ad
change given	>^CDU;
change it	@AE^IQ
change or	U=CLIX
change rm	KLMaK?
change the	GZ;T@R
change to	a?DHJU
change you	LFU@KV
change your	OW8K>R
change ⏎	MOAbF@
channel	YJ9W4O
channel will	[L:R4R
chapel	H@>VC]
chara	PfL=B-
chara ⏎	SaR@D1
charg	T>Ge0G
charg $	VIKN@N
charg .	VA=b@G
charg :	S::aGH
charg a	UUARA?
charg and	a>JAL[
charg for	EW>ZEN
charg on	[R3TBH
charg rs	UC[=HK
charg to	9@,q9>
charg you	D<i;D5
charg £	A?].Da
charg ⏎	I3?ZFa
charge	cA"a<G
charge $	VK8]=G
charge .	FAGEPe
charge :	b99VH7
charge for	WC;JBZ
charge has	I@C]CQ
charge if	WSF==V
charge is	a96VDJ
charge kwh	aNOLPA
charge notice	f<G=FM
charge of	eM69[6
charge the	=RFcD;
charge up	8IFaFW
charge you	>_GYK5
charge your	CI8kA8
charge £	[9NRR0
charge €	U96dC7
charge ⏎	P7VF<S
chargeable	KXGZH;
chargeable income	LKIaN?
charity	5GEN;g
chart	?=JEJe
chassi	GeLBM>
chassi no	HdLCN=
chat	aT?3YA
che	TMV0?F
check	T<iC/S
check .	]Q6WM7
check :	a=JUMS
check account	;CcCMI
check at	bD9KKK
check by	mE<5B;
check date	[E[?J@
check for	J=dLA5
check in	Y2/WCU
check no	J;]AGU
check on	UE[Q<0
check or	mHFDD1
check our	eK<LKF
check out	S0LZ;S
check payable	aLEBNF
check this	AFNMLa
check to	iQ5;?4
check up	G344ac
check will	4?o9J7
check your	9Xa5@P
check ⏎	?62RAl
cheese	6>BKeJ
chemical	aZCEE7
chemist	CPD>XT
chemistry	Q:TREU
chennai	?[HZGG
chennai ⏎	@RI[HN
chequ	aFMR6@
chequ to	eCV:@4
cheque	a5t=5%
cheque .	ZN9;?X
cheque by	a?T;B>
cheque for	79pA>1
cher	^M3V5;
cher monsieur	YaC9C;
cher parent	V69]=F
chera	JMNcN>
chera ⏎	KNOaOB
chest	bIGFNE
chez	;I>6aX
chf	ZOO:?G
chf ⏎	a3R;BK
chi	@[F@GQ
chiara	VN@>ET
chicken	=LDPA_
chief	X<GFK_
child	c/S5-Z
child :	B;GFGf
child benefit	Q@Y2FT
child's	GLaQ?L
childcare	F]E^C=
childcare account	Hc?KHE
children	AQ<5?f
children's	TQU;TE
chimney	DS<9c=
chiropody	RABaE?
chocolate	6;CEIf
choir	aF=FAN
choos	Pa=QD@
choose	(tG-HH
choose a	9dA;RM
chop	D=KTR_
chose	T4VQ;O
chosen	7-=VCq
christma	T0[ARK
christma .	[RRH?C
christma do	LCc>?=
chs	dCBBK?
chua	[B<_I3
chur	:S>AHa
church	k?9;:E
chèque	^0;Ma)
chèque .	iF=6D?
chèque ou	kF98GC
chère	9eCQ?7
chère madame	>ZHZE?
ci	<?9X=a
ciao	DM<e:.
cif	=KJ;Mf
cinco	;cX48<
cinema	@VGEZ>
cineplay	?U@LG[
circle	Y<A?>a
circular	TD>?EZ
circulation	:W?SFO
cita	BT<RAY
citation	_TLHJ?
citizen	GBCEFh
citizen ⏎	E?DGHg
citizenship	@BC@Jh
city hospital	YFJ>KT
city ⏎	Ca@?WL
civic	LEB<Fa
civil	>KQJJ^
ck	?GGeD<
ck ⏎	?GGeD=
claim	%B~7Q;
claim .	Ia^36B
claim :	=>^BH^
claim and	CUCaM?
claim bonu	Y8C>Hb
claim for	88m0?Q
claim from	>FEaML
claim it	@GO?^H
claim no	S@V<JS
claim number	;JQUZK
claim on	B?LbHH
claim receiv	CDa7DU
claim was	EBd?HM
claim ⏎	NCiM;(
claimant	I6gB:J
claimant :	EDa?KT
claimant £	fK?HL;
clarion	GBFGaD
clas	FlQ-:M
clas .	>O_EGE
clas :	/aJN@S
clas c	GbJKL?
clas is	XPGI]9
clas ⏎	M7G[EZ
class begin	L@QYQ:
clause	TaN?G2
clean	M4aMDZ
clean .	<?^KGV
clean air	U>@[EA
clean and	UbH??=
clean £	JCaAHD
clean ⏎	JDTZF=
cleaner	TB?aC?
clear	mF,XB4
clear .	ZQ<TA:
clear by	m=S0>7
clear fund	o8;BC9
clear on	AGHcJ>
clear the	MO.R6[
clear this	fLH=J@
clear £	OB=@b;
clearance	<[LYS;
clearview	^;AMTE
clerk	N=[>RQ
click	J8=8eQ
client	^<86Ta
client :	bX:>@E
client account	hE8KIC
client ⏎	aRI<LI
cliente	CVXT?9
climb	Jd6Y::
clinic	EB*M3i
clinic .	CDLFLc
clinic ⏎	WT4N?M
clinique	OU@XH=
clio	CUE=IW
clio ⏎	CUE=IW
clock	a=U6M7
clos	3E:VXg
clos .	<K,v56
clos :	A>FLJc
clos and	VPXBJ@
clos at	NCB@[Q
clos balance	F</C>k
clos date	YFH?LU
clos down	7QK>f>
clos feb	>X;L[<
clos february	dB@=>H
clos for	<Q0JXX
clos from	ACGD@d
clos on	9aa>LL
clos the	WTD@AP
clos ⏎	IA5_OM
close	^aM"BB
close of	bRM:=7
close on	BgV8P0
close the	R=AB?a
close your	8e>?AM
close ⏎	RLL@MT
closure	9=:YaT
cloth	R9/QPU
cloth .	Q?=X7X
cloud	I>B<aS
club	cO0TJ9
club account	^];C;<
club de	GI7d:;
club ⏎	lO(CM0
club's	KYA]F9
clubhouse	XFT?DJ
clutch	aKG@EE
clémence	aHFS>=
clínica	a6;J=T
clínica dental	b=<LA:
cm	O38:Of
cm ⏎	Q9?4Af
cn	=J@^GT
cn ⏎	BREaJ?
co .	MUT^R-
co op	F8cOGI
co operative	HIUa@E
co ⏎	aR@5G[
coach	O8EQVT
coal	R@@@F[
coast	K=XNQP
coast ⏎	cDK@T;
coat	TQOB[8
cobbler's	@ZHYDH
cobra	UJ=?IW
coche	USA;[<
cod	C?aGYE
code	LHA=pF
code .	KBICMa
code amount	YKGZM<
code at	EEFGDa
code chang	g<ICC=
code for	JBB=Lc
code on	X>GFUT
code stop	aTKAK<
codice	@]YAH=
codice fiscale	@]YAH=
coffee	=?LWWW
cognome	=QZ?KO
cognome e	>>aAMW
coimbatore	LCE>aS
coin	R?@UY:
col	bWDEF8
cold	R:<KaQ
cole	8I]RX6
coli	K>@<aU
colin	M@KU<Y
colleague	F@DZLX
collect	J)Hp7N
collect :	8DZ^MO
collect by	OI?aJ@
collect from	NOW[>;
collect it	8>ZVD[
collect on	WK4[CG
collect the	<K9dTM
collect this	.G?eHa
collect your	9UR:F_
collect £	QK4d=(
collection	bTFJ)=
collection agency	fJDIN@
collection at	?LG]ES
collection ⏎	VV>9AY
collector	jDL=B6
collector ⏎	gHDEI?
college	POc9B?
college of	]YEHH@
college ⏎	LGa@4K
collin	XWJIN@
colorado	9UK<La
colour	=XCOXI
colour .	EaFTH@
com	QU@PAT
come	ODDh7Q
come .	@QbF<P
come again	HMNjN7
come and	9U,VKX
come back	=[NXQ>
come by	Y5R2:]
come down	VDB;?_
come first	;<E]WL
come home	M?UW:O
come in	]KZD.F
come into	=_BDLO
come off	dM3X2(
come on	>=SZ1_
come out	M>;kB5
come through	8>W[HP
come to	aY8<OK
come up	]>CADV
come with	JOR7SV
comedor	HAX<EX
comfort	LIH?XS
coming	W9B9Qa
coming back	9[_;EM
coming on	U>;B@[
coming to	?>AaBa
coming up	aFC@CK
comme	NCFa6M
comme convenu	Y;O[>=
comme vous	;S=YAS
commenc	/eBVU8
commenc on	?ZPFLN
commence	W?EBHX
commence on	?FKEKa
commencement	;jAQG0
comment	<1A=;q
commercial	;aFCJQ
commission	3Ej2HX
commission %	<IcFAE
commission consular	B[UOK;
commission expir	AQHE>a
commission ⏎	>LBDGb
commitment :	LXVCG?
committee	T-H=-k
committee .	SBF=IX
committee ⏎	Y4X98V
common	Ca=RCI
community	NLUF-T
community college	a<S9BM
commuter	BIAa[:
como	U[84>U
compact	BdEID9
company has	GaLKI@
company reg	ILNaNB
company that	?8A>]a
company will	>CdGKB
company ⏎	IM5I?a
compensation	BDd8@X
competition	?>YFF_
complet	.d0XMH
complet by	>aEMIJ
complete	2BCVKi
complete .	99?]H[
complete ⏎	4H?mC@
completion	HPV3:X
compliance	SD]EA?
composition	a;FAFU
comprehensive	aUG?F8
compris	KaG>JN
compte	<0Gh&_
compte .	:Xc?E;
compte de	P?DaKG
compte se	=F>dHA
compulsory	<[ILKV
computer	FR8aSB
computer generat	@YI_J=
comunidad	VI-Y9N
comunidad de	VI-Y9N
con	^X"OG?
con el	HY;W@E
con la	V8DAI]
concern	:BaLLX
concern ⏎	?LZDLS
concert	U4FL,f
concert is	BHKGFa
concession	XQAUC>
conclud	7pAAD3
conclud on	<gCIH<
condition	MT>?Eb
condition :	GaKILB
condition report	E<EKMb
condominio	[A:VCC
condominio via	[A:VCC
condominium	d>2UBC
condominium corp	QC?[GM
cone	U@FAZN
conference	G@KUFW
conferr	A?ILJd
confidential	DaG<ZI
confidential .	>FGI_M
confidential ⏎	P^L<IF
confirm	#9SrKN
confirm .	9AWW@S
confirm by	<XCDB]
confirm that	+4Qm=R
confirm your	-PUVZF
confirm ⏎	;Iac92
confirmamo	;<;]G[
confirmamo que	;<;]G[
confirmation	%8=^6o
confirmation of	;K@YIW
confirmation ⏎	90IZAd
congratulation	1&hO@a
congratulation !	-=aQSV
congratulation mr	D@V[O@
congratulation on	M?XPBT
connect	Y>HEWR
connection	ZK8R9Q
connor	?@GBEe
consent	L[J@FU
conservancy	UH>ZI:
conservancy charg	UH>ZI:
conservatory	a;=>]?
consideration	9AFCBl
consideration ⏎	BCKIBb
consommation	bC>KF<
constabulary	NQB;GW
constaté	W?CY>;
constaté le	W?CY>;
consular	UREI5U
consular section	a03N7[
consult	OYXBK:
consultant	?USFKT
consultation	G=YKDU
consultation ⏎	=GWOHU
consum	aIIDOO
consumer	eMN2FB
consumer name	dHIKO>
consumer no	aC@9IR
consumption	U8CPJT
contact	@LGNXW
contact lens	BeKHC?
content	OaVD??
content cover	?M]TK:
content will	aFJGLE
conti	Y>?UIA
conti ⏎	Y>?UIA
continu	GZ;ZEH
continu on	M^O]O:
continue	/g<HW>
conto	98aa;9
contract	Fi9N+O
contract .	U^@>S?
contract ends	<UFBAY
contract is	@cBGEH
contract runs	@7K]G^
contract with	;[<8B[
contract ⏎	SZS;CE
contractor	bGQ<DD
contrat	FXIU.D
contrat arrive	CQH?LY
contrat de	LcD9G=
contrat habitation	EOH@MZ
contrat santé	QS:RCM
contrato	1c8/=Z
contrato de	;a=9DP
contravention	a@ECBL
contravention ⏎	aGJFFE
contribute	c8=<DT
contributie	k<58DB
contribution	b:KTEE
contribution $	Q=FV?P
control	0a@aUC
control room	;KDdE>
controller	Y@FHJY
convenience	dJLHO=
convenu	Y;O[>=
convert	8_?TCQ
conviction	L:HaJU
cook	OFD:B^
cooker	UYFRI>
coolabah	aB<<EY
coolabah bank	aIA@HS
cooperative	YK;PLK
cooperative ⏎	YK;PLK
copay	KD>>Ca
copi	W6Y1KR
copi £	RLYAE>
copper	GW4W5M
copperline	;FHVKa
copy	)3BRKx
copy .	9FBVC^
copy is	??BYD^
copy of	8=Y@Bd
copy to	CAH>Jf
cordles	DGCYY=
cork	RP7W^5
corkscrew	;TEDXS
corn exchange	U8;8YX
corner	GWOX:F
corner pharmacy	OO@X?K
corner sofa	F?XXKD
corp	RC?XFR
corp .	NA>ZFT
corporate	aN?TE:
corporation	aBRDDG
corporation ⏎	aMHJHC
correct	;NABQc
correction	@?B=Va
correspondence	cEHHMA
corsa	:^=SBL
cost	e_=4<H
cost $	_M8S;D
cost %	BeLLL=
cost .	?X6XOR
cost :	E]@1BZ
cost noth	8SEBBa
cost of	R6a2PG
cost you	N_>PR5
cost £	p<+FC?
cost €	:fLDHF
cost ⏎	aVLBKB
costa	UL8ISR
costume	l7:71M
cot	:?[<A]
cotisation	j(>V/*
cottag	]CTDU9
cottage	_TKMM)
cough	aL=;;O
cough up	j>>>B;
could	kC"(g?
could be	_T?DQ9
could get	WQA@<Y
could have	K;GCdD
could not	0M6NfO
could you	yH*'1@
couldn't	jJ:1A6
couleur	M<NMNc
council	NZ0R-Z
council of	U[G@HE
council tax	W5?V=R
council ⏎	RVBO5N
council's	Za@EC;
count	a?&5Ge
count .	VIA?Aa
count the	e?BDH=
count ⏎	F>K^L^
counter	c6H]4@
counter by	f>HBEE
counterbalance	BaJEY9
countersign	CEIDJb
country	NU81RX
county	ENFT7_
county .	?aGIMF
county council	SON;ES
county court	U@4PWO
county emergency	@QXFIW
county government	COFaJ?
county of	M;AWI]
county treasurer	QGYQG8
county ⏎	TMT:?U
couple	BIKHaA
coupon	9*01z'
coupon expir	A@GGaH
coupon per	E@IG_G
coupée	<A?=Bg
coupée le	EDBAIb
cour	T@[;X7
courier	->4abE
courrier	R?aWB3
cours	IL<AaO
course	JK2T>]
course .	YM><BW
course fee	FG9TDa
course of	BCIIHa
course on	PUNaJ3
court	Z8GV6N
court .	aHR>BG
court :	Z<EAJZ
court at	^4C.5b
court management	aGBIKD
court on	=:G>Gi
court ⏎	JPIT?Q
courtesy	;S<UVO
courthouse	FDDFIb
cover	Na;a3=
cover .	UW6V:F
cover :	0aLZ@B
cover by	IC:aHL
cover ceas	?]Y<J@
cover ends	RTY/>P
cover for	^Y<S<&
cover from	BFHDEa
cover is	]N=XD.
cover it	YH9]C:
cover on	=[YOH>
cover start	CZMWK?
cover stop	T^L;G=
cover the	KFE;Ib
cover this	;I>hH?
cover to	CcIGJ>
cover will	?WE[L>
cover ⏎	SU[IM7
coverag	HfOMO;
coverage	BsJM=/
coverage and	KdJKO<
coverage for	[QJMM?
coverage is	?gKIG:
coverage ⏎	G]D@KP
covey	SHBZG@
covey ct	SHBZG@
covid	B<IDFg
cowl	MXCUG>
coût	VB@=<[
cp	aD:?KZ
cpf	CKa@LF
cr	C@Y]E@
crack	a5UNHL
crane	W=DFWS
cream	[?:V7L
credit	"QuV>A
credit $	M<P6Ia
credit .	.LCITc
credit :	5^WADO
credit balance	4CVeKE
credit by	O=b=A8
credit card	d7HKY@
credit file	aABNG@
credit is	KV>WDI
credit limit	aL>RN<
credit note	-g3f70
credit notice	;HfALB
credit of	&dUR9N
credit on	18iDHQ
credit so	AJg<K9
credit to	8'qT4B
credit union	Z;3GNa
credit ⏎	6VK]5M
cres	Q:=[EL
crew	Na6Q=O
criminal	K>MLM_
criminal record	L:MLNa
cros	NT.J9[
cross	FL;dR9
cross with	OB>a<=
crown	T?/OXR
crown court	@=EKDh
cruis	OHA;aG
cruise	Z>;7e@
crèche	O::];O
crèche les	M;;^;O
crédit	@UC?WR
ct	GZ8Q>S
cu	a_FAD7
cuenta	T#a]3"
cuenta de	XCY6E9
cuenta el	J:B_GF
cuesta	m>>1D:
cuisine	E?GEaA
cum	=ZDWHI
cuota	G-(h4Q
cuota de	XF9VH?
cup	aAFOHB
curlew	YDJ<LY
current	McP=0I
current .	OQKZG>
current account	)Ae.=c
current charg	_J:NLF
current licence	R[KEG>
current plan	_<D:H^
current read	fGMHO;
current year	a=VAJ@
currently	9WWECV
curry	?SDaCK
curso	[=;NCS
custom	N@9KT[
custom ⏎	LDB4Dc
customer	GM=<aY
customer :	3ITU@[
customer care	=A]@]B
customer id	M]J;LM
customer no	_EK>NK
customer number	PJJ>N[
customer only	CEGDaA
customer reference	5:[<Kb
customer relation	IJR>MZ
customer without	fF@;IF
customer your	Ba6K_5
customer ⏎	=X'SKY
cut it	:5A=Cl
cut off	[Ga(4J
cx	XUQGI?
cy	N=MPL]
cy ⏎	N=MPL]
cycle	@MUe:3
cycle :	A:DdJA
cylinder	S>NJAV
cylinder ⏎	WC@NCR
czech	SaMIM@
d	;a8Q=Z
d c	K@MMOa
d o	C5ICLj
d ⏎	KG=WC]
d'activité	;@^BBX
d'allocation	Q<X9AU
d'allocation familial	?FTAGZ
d'armor	VWA;BT
d'armor ⏎	VWA;BT
d'habitation	eFA=GC
d'habitation sur	bGF?HE
d'ici	aT<+7O
d'un	NW@TV2
d'une	E:?=aQ
d'échéance	hQC5F9
d'échéance ⏎	eBI:KF
da	_X8GI=
da .	Z>>@H[
da pagare	_7<SBG
da sie	TYJFF?
daarna	RbLK8+
dach	iB4CJA
dacosta	A9JJKf
dad	AXKX3O
dadurch	S<S;KX
dafür	b@P<F:
dag	?[>>AV
dagteken	V;OUB=
dagteken :	TA?WID
dahin	aL:WF5
daily	fUEC:?
daily charge	gJD?J>
dak	?AQ>a<
dal	=a-]:G
dale	OHZ0VJ
dale motor	ZEX?MA
damage	@[^?CG
damansara	INNaNE
damit	5ME_TL
damit ist	>@BcIC
damp	CcEDGF
dan	Sf1+'W
dana	<UB[FK
danach	aa1K:6
danach verlängert	CcIDG>
danforth	MXEI>Y
daniel t	N7TRCW
dank	881i;P
dankend	>=?f??
dann	L_)SQ8
dans	T>B;WY
dans la	ZHD?Y=
darf	JP@WFQ
dark	7_CHBX
dart	aBU:G?
dart dale	ZEX?MA
das	JN];"U
das geld	_4TLE-
das guthaben	4Ck;G@
das mietverhältni	=d<LD9
das nutzungsrecht	@U@]K8
das verwarnungsgeld	FB=cI?
dass	TOB[3<
dass sie	SE<[EN
dat	SP,X5M
dat je	;L?aC;
data	5Wa5QT
date	SW=Q7[
date .	5a7a7L
date :	?PKWB[
date account	aMKHM?
date amount	Z8XDD=
date and	^GIH?Q
date august	OFE?F^
date by	aCECMN
date dec	FD=aD7
date december	aaT7>/
date description	ND=;Md
date feb	H@9eFC
date for	sC/+;I
date in	B=JXJ]
date is	C<6<Do
date issu	;[A?EW
date jan	P6RUCF
date january	DU^T=D
date july	YMG?JS
date jun	jUK>N8
date june	G?HBMe
date limite	k<96@5
date mar	R_MKM?
date march	XMI<KR
date nov	YK;QLB
date of	EU?H@b
date on	>J;GCb
date rs	cGB@MA
date the	ZGWCH?
date to	gDHBI>
date transaction	HIB<Md
date without	f@B=GD
date you	VaKHM:
date ⏎	TEQR:I
dated	?@Ih4W
dated :	DFJKNa
dated december	4QMYFY
dated january	=?5kBJ
dated november	U>D[IB
daten	6@N>^P
datum	KSIC;X
datum :	H6TQBY
dauer	7@:<Bf
dauerauftrag	c><>GM
daughter	REJL:W
daughter funeral	eG@GIC
dawn	M7CBEh
day	O^6-UV
day .	HSV<:X
day :	CBZ3YS
day after	V]?=;I
day and	S^9.OO
day april	?[GI@U
day before	TF9a9B
day blowout	ADCEaC
day december	b@A>OD
day feb	Q@I<ZP
day february	NOGH[?
day for	aL.HMH
day in	:;9]?a
day is	VV17LS
day march	Z7BW?Q
day new	>HF>Dd
day of	#^RGF^
day or	=YTFJM
day spa	A[KIX=
day to	[YAAT5
day trial	@YFFYB
day with	8T=SHW
day you	@_P=>P
day your	T]KHJ>
day ⏎	Y:74Ra
days	b]A8@G
days .	BO"^YS
days after	]<>DEY
days ahead	dX?;G9
days and	M]]:;B
days before	AR?f>4
days for	@CFJFc
days from	YM9<TM
days holiday	UV@JMQ
days i	V@AOW@
days in	S^HFJ;
days later	RVWCF@
days left	7s>6;4
days of	WNV3NL
days prior	Y?HHNW
days so	j:=?BJ
days that	YaO<C1
days to	?DSA]S
days which	_HJ?MC
days written	>WNLOV
days x	KHB]I=
days £	_GT=G<
days ⏎	@aQ/[F
dazu	B<DBUa
db	>OFRZC
dd	Q_O@@K
dd k	ZEX?MA
dd ⏎	HaRPL;
de	>OKRQS
de $	eBEAD;
de .	ChHUM"
de :	=7XK?_
de a	@W[DKB
de alquiler	PZDSK=
de bic	>HH@Mg
de compte	>><;@e
de contravention	aEGDDB
de diciembre	O&aU-L
de décembre	a?VQB0
de electricidad	:FA_KR
de emisión	PCH=M[
de enero	S:UBNQ
de euro	Gd9Q:6
de febrero	MLH@aH
de fin	RRY?D=
de fond	aIB?JE
de garantie	B__2=7
de h	98;7Sj
de idioma	X<>NY:
de janvier	Z?DSGA
de junio	ZZ;9FI
de kies	R><aB:
de l'année	SC<<[Q
de la	UKRK"O
de linde	[M97CV
de loyer	;CBfG?
de m	E>AcC>
de ma	[<HDKX
de marzo	WRFG1O
de mayo	TW=8GT
de maître	d@FCG@
de naissance	DiGFI:
de notre	[@@VGB
de nous	[aB4G8
de noviembre	a634;b
de pago	J>=ZBW
de paiement	WDG^G4
de propietario	P90a>T
de que	VZ9J@=
de résiliation	E7BgC<
de saint	QE9G:[
de salud	BIFDGa
de santé	;L?>[W
de su	TSY:E=
de séjour	DeDBB7
de temasek	KEA]G?
de votre	IS[SK3
de vous	VTD;DT
de wit	JRW-:X
de y	U/9TYK
de zzz	@EBaJR
de €	X"SWb"
de ⏎	P:aDBU
dead	Qa9H;F
deadline	H-.a_?
deadline .	>CDZFZ
deal	-JD"vD
deal by	BcIGB?
deal on	CKG@[Q
dealer	4O?9La
dear	MWU?TD
dear anke	^VD<IB
dear anneli	_UCBH<
dear brother	aBGTH:
dear callum	V@8_BP
dear customer	Ga#LYI
dear declan	ZT?<CM
dear dr	6Wf;FG
dear famili	J9>FCe
dear friend	W@9T^=
dear hannah	?TG<Mc
dear homeowner	CVEHa9
dear investor	I@SA]A
dear margaret	_GMMC4
dear mdm	NSR;:W
dear member	RMD^8D
dear miss	+FaRFa
dear mr	ShI?2C
dear mrs	E^fN02
dear ms	=VNO,a
dear neighbour	V.57iK
dear noreen	aND>AL
dear oluwaseun	aD?DPS
dear owner	TO=]E=
dear parent	^?XX69
dear reader	0X9[NL
dear resident	L5RCYX
dear sir	T<=CaE
dear subscriber	[P;V;6
dear tanvi	OCBbE=
death	HSP?AW
death benefit	?>WIJ^
deb	P;EaJ:
debe	ZK0PV6
debit	1-"~.:
debit .	_77QPG
debit :	AB>eIH
debit card	?X>/=a
debit credit	@IB^NO
debit date	E@BcL<
debit for	>C8aJX
debit from	G?:jD2
debit is	?EGbFC
debit of	a;@PA@
debit on	@=6p@6
debit order	+<9sA5
debit so	TS<XG2
debit the	<U<gK7
debit went	?@aNKU
debit your	aF@FIO
debit ⏎	1WTf8?
debt	xA.H5(
debt and	aLEKMA
debt recovery	bEFCHE
debt to	_WIAI:
debtor	LABaHA
dec	S#PXHR
dec $	[<JV;)
dec .	M.XV2V
dec :	79:a:a
dec ?	mA<9;:
dec and	I94ea1
dec dec	P=a=AO
dec is	_C:VA0
dec or	ZC9>=[
dec to	V@8Z:R
dec £	RF<aI;
deccan	NX<CDZ
deccan bank	QT?GGY
deceas	E?bDGJ
december	W5_<MP
december !	P<I>QZ
december $	@?O^=T
december .	W(iEGE
december :	E3QO<a
december ;	d:Q7B@
december ?	iBH;=:
december and	i3A3MZ
december at	7AUAN^
december between	?A[GHS
december december	:FY>@a
december for	YAN9Z5
december has	CG>_MU
december if	GKAFDa
december in	^;?J>V
december op	WZW;?1
december or	C2b7:a
december so	l5BK60
december through	XADB=_
december to	;Qc:BU
december unles	SYTAH:
december with	Qc4G<B
december £	RDBR5Z
decid	1W9WSR
decid to	>YG_E<
decision	65]M;c
decision ⏎	DGKMOa
declan	cV>(;N
declan mulhearne	[WCCG@
declan ⏎	TZD@IJ
declar	QPU>CJ
declaration	?gHGKH
declaration ⏎	DjKLM:
declin	^Q>DV8
declin .	TMJ@YH
decreas	HaEEMF
deduct	79RV<e
deduct from	EP=aOO
deduct ⏎	IE@DKd
deductible	?hX9ED
deductible $	:dX=GE
deduction	K+ja:*
deduction of	;Dg<HF
deduction ⏎	G:cTF;
deed	G:8aB^
deed ⏎	AAGFKd
default	nD:/C=
defaulter	h?>:I;
defendant	Z6IT@R
defendant :	T==PGY
deferr	_G@BJN
degree	G>GIJf
dei	J5?XH_
dein	Q4Q_?8
deine	4OYX?O
deinen	Z:<OEU
deinen austritt	B>HUJY
del %	eD?@CA
del .	F0V;@d
del al	C:hJ>1
del de	G"_<_R
del segundo	b>6<DW
del valle	[@9QF?
del ⏎	_>W=C:
delacroix	L_R>G?
delaware	LAONNb
delay	0:fF^:
delay compensation	ANaJHI
delet	3b:B_5
delet .	:dE?T?
delete	[??=G[
delgado	VQQPF6
delight	PMR<?Z
delight to	PHT>CZ
delinquent	oA47;;
delinquent after	gD<@@<
deliver	A9E[^M
deliver :	MDD^@D
deliver on	R<4Z7[
deliver to	@8SXUP
deliver ⏎	UCPAX@
deliveri	=DPDb@
delivery	M=>P[Q
delivery .	=>=K>c
delivery is	E[e;C4
delivery on	??FAf:
delivery ⏎	[>:W:P
della	JaT-@K
delle	N3Z7B]
delorme	^VC=G;
delphine	FWQ;AX
delà	[aD=>8
dem	SPH?"^
dem .	<lNK?1
dem konto	_6X6<2
demand	a9.SMI
demand ⏎	j>@=H:
demande	5R5]UF
demandé	99=d>W
demandé .	A=@]@[
demeure	eAEAGC
den	XM@W.M
den .	8VZBHK
den antrag	=hBBF7
den betrag	aSDT9-
den eingang	GOE[I?
den zeitraum	XGNPI@
denise	JR8Q:Y
denn	;aC9FV
dental	[;=Y.N
dental and	GUI]L@
dental plan	9WCOEX
denuncia	cCBBFD
dep	8:?YF]
depart	=I@aZ>
department	?W[9NP
department of	GZ^7JF
departure	5>B@Gi
dependant	<BQbGB
deposit	[8y7E/
deposit $	[IZ6AF
deposit .	cJAELB
deposit :	YZC?L=
deposit advice	9[WCFL
deposit are	=DBDa[
deposit at	XC]AF1
deposit by	HFbBE?
deposit date	:WcGL6
deposit held	@?[BJY
deposit is	@HR9]W
deposit of	g0H]R"
deposit on	==YaC<
deposit paid	LTOK6T
deposit receiv	qC<2?7
deposit rs	XMWJI@
deposit the	>GZAZD
deposit to	JDd?D7
deposit £	uBQ&5&
depositor	@UPHKR
depot	=C8EMg
depot .	LDDFCa
dept	[/U>[M
dept .	a8H=YN
der	a+TN(^
der .	_BM<GC
der beitrag	V5<KGa
der betrag	b/@Y;1
der jahresbeitrag	a?3Y@8
der rechnungsbetrag	<I@aJL
der unterricht	XD@BFW
der vertrag	?i@>J6
dermot ⏎	KESRZ<
dernier	:38Ha]
dernier jour	97>P^S
derrama	T6/Z:S
des	HEP9Cd
des deux	?ARYCV
des eaux	T?9NCZ
des financ	UF>EEY
des impôt	cGB?ID
des rois	J<<8ZZ
des tanneur	I?BS[L
des tilleul	DXG<Fa
des troi	MWQ<FR
desc	VMMaN:
description	LOF<Hf
description amount	Ea@<L[
description charg	aJHWN?
description rate	NJI>O]
descuento	BA?>bE
desert willow	=QIYKS
deshalb	Q[U5F9
deshkar	GJZV5J
deshkar ⏎	<WV?FS
deshpande	LJYTL=
deshpande ⏎	MKYQM=
designation	DDZ?LZ
desk	TdLQ42
desk .	8Vaa=D
desk by	TS89QY
desk or	V[I?LD
desk ⏎	T8_VF=
desmond	CQS]B?
despué	bO96?Q
destination	AaJDLF
destroy	?>@QGf
detail	RRG:aH
detail .	JYTXJ8
detail are	a[=UC-
detail by	U[UGC;
detail to	TG;GVU
detail ⏎	FIEMKa
determin	>THIaK
deutsche	J=W>Ba
deutschland	AbIIIE
deux	NY>[5@
deux fois	TB<[CB
dev	8?dR=>
development	R<OEGa
devi	[9C[EC
devic	P]7QT/
device	QWPK9I
devolución	M6^-5a
devolver	CFb>JA
deze	2/:Maa
deze brief	>:DVGa
dezember	WGd,C;
dezember .	U=g4<*
dezember bei	LDY<HT
dezember ⏎	7[[@@A
dhr	S@VDGQ
dhr .	S@VDGQ
di	PeN4*D
di €	Z<@VJ<
dia	OD_:F?
diagram	AJDFJa
dial	:U[4KN
dial to	?J^:8T
diary	O=C]BL
diciembre	O&aU-L
diciembre .	b=69FV
diciembre de	1=a_EL
did	ZEMN?P
did it	REXWG=
did not	g>==JL
did you	N=Z:OZ
didn't	^FX+5T
die gebühr	P;7Y];
die hauptuntersuchung	?e?@A<
die kaution	V>X?KB
die lieferung	><<Xa<
die mahnung	8DAgI=
die monate	V@TCHB
die plakette	?e?@A<
die rechnung	??@hH;
die sie	QVR@D>
die wohnung	9TaNC;
die überweisung	=BeBCA
died	Z@AIZL
dienst	9<j=E>
dienstag	RF9?WT
dienstag .	S6:AXV
dies	=[=SWH
diese	RBUJ=P
diesel	eF;KD;
diesem	Ga;OKJ
dieser	;SSAa>
diesmal	L:Q];7
diesmal am	:@W[DB
difference	U8^K><
different	EU=[FS
dig	S@H^JB
digital	EJL4Xa
digital ⏎	CYJ>Z<
dining	K]?AMA
dinner	9]MJJP
dinner money	>>aYIQ
dinosaur	HS<6@f
diploma	B7TGJb
dir	J9d7C;
dirección	;]@>FU
direct	:/Ex8K
direct debit	B3&~;<
direct deposit	2?q3D?
direct ⏎	>FRAIa
direction	SM9@B]
direction des	aA@EFN
directly	=CYYGI
director	O<U=A_
disability	=CVIL[
disabl	<aYBE4
disabl park	ET]FJ9
disagree	V:N=?]
disappear	3K9,[b
disappear from	;VC3<^
disappear on	A8BD_]
disc	GY:c=<
disc ⏎	E_J[K7
discharg	Y;8QCY
discharge	V0T2>a
discharge summary	FCIBKa
disclosure	?VY@LS
disclosure ⏎	CQ^@NM
disconnect	HU?^B:
disconnect on	AYDYC?
disconnection	nB?>A9
discount	OcBCS@
discount $	aaGBN:
discount ⏎	UaMXM7
disdetta	3D7cAM
dishwasher	BSEKa8
dismiss	@ECbJ=
display	?_?OCK
disposal	bHJAFJ
disposez	bEGBJE
dispute	VD@[I?
disregard	-4/sAE
disregard the	/B?pJ7
distribute	<FcHKG
distribution	G=Y=LZ
district	U;J<2i
district council	GQ@I>_
district ⏎	[7M;AT
dit	W1^)8P
dit bedrag	W=a6D;
dit jaar	=@a?EW
ditt	+af:;A
diversion	?DEAGc
dividend	'2v4<H
dividend .	@K]JIK
dividend ⏎	?CbEEA
dl	9eGGIK
dlamini ref	SGX?MK
dlamini ⏎	JNAbLF
do	CL0jDT
do .	I'B^=d
do :	dB@=GH
do anyth	@0WX@^
do it	Q]9PR>
do my	bDGG@@
do not	.1ClaT
do noth	2aOR;L
do so	aUK1Q>
do that	:fZAF5
do the	?^;M7V
do this	?ZL:JZ
do ⏎	[38a:;
dob	>S6@?c
dob ⏎	GO<GB_
dock	T>7O:c
doctor	B[CF8Y
doctor's	>aB?HW
document	?OBL<d
document .	>G@QH_
document :	@NJDM^
documento	8S>9F_
doe ⏎	KXF@IV
doen	1AId?T
doen .	82Q^EV
does	K[[@DE
does not	0aeMCK
doesn't	_+ES2b
doesn't suit	ABIDFd
dog	(R5[VN
dog ⏎	@ADbGC
dogs	JP7Q]I
doing	<SAVMX
doit	YLEAX?
dollar	8M5Lj9
dollar in	B<CAe?
domain	:ZCNSK
domain name	EaH?Z=
domestic	[_FCH4
don	XCGKX>
don't	GUSZ"P
don't be	]CD?IT
don't have	KKaMM;
don't hear	A]=A?S
don't let	6UX>ER
don't make	^@?MDP
don't miss	ZTIEW=
don't need	>,]c:U
don't pay	FN7WOW
don't want	NAEW=a
don't worry	W>HDK^
donation	;<=G?i
donc	7TGc=7
done	a@HV.R
done !	M4aZ8B
done .	NL9[=Q
done :	HVG@LY
done by	EE@FIb
done today	_F@NA?
done ⏎	h?=6DS
donkey	>CE=Y_
door	K57Gga
door .	OJ-Lg>
door by	=G^;]9
door on	E>Y@Ia
door open	B<G=V^
door ⏎	?R7ORX
doorway	>G^=EP
doreen	a@a<I;
dorothy	@FZEKY
dos	_486ZO
dose	F4:1;p
dose due	<CB@Be
dossier	T09MYQ
dossier de	:>CA][
dot	[=ZAC;
double	;+AWfD
down	aO"MOG
down .	Ie;PO*
down and	aYFBC=
down for	_J=O8H
down on	_:C=FX
down the	<RGZHN
down to	:J@gA9
download	G_@=QI
downstair	SEH>L]
dozen	,I6ThB
dozen for	A8B@aT
dozen ⏎	<MG^S?
dr	P=TE)d
dr .	]HP1/V
dr f	JDaOL?
draft	Z4G[;J
drain	ZA8B=_
drama	bBGOF=
draw	EFb-d6
draw is	[WMB>>
draw of	<EaIYH
draw ⏎	O;Z>[:
drawing	IQGa?C
drawn	h5P&a+
drei	DMY5WG
drei teilen	N@]?D<
dres	V=AU7R
drie	<P;YZ<
drill	@^GDY8
drink	DJTDbA
driv	6xI;M"
driv licence	?tD?@*
driv without	CdKGGC
drive	JZB5OT
driver	ORZ;8N
driver :	RHY?CR
driver will	:@e6BU
driver's	GcE@@L
droit	M:X=[?
drop	O?NQ&b
drop in	UR?>CV
drop off	>U=_9T
dropp	_*=a9?
drum	U7_;9W
drury	GE]TJ?
drury ⏎	GE]TJ?
dry	JSPH@X
dry .	=NIDCa
dry fork	QF[BG?
dt	d=8I=C
dt .	_B>P@;
du	<L@h>O
du au	RM/;YS
du décembre	;<aXC9
du er	D7Y<VW
du janvier	)10h]O
du littoral	>FTUGU
du novembre	N>TYC<
du port	4[48Pa
du premier	Y>?VGD
du rhône	BEW;KZ
du val	=EJW@]
du ⏎	ERUW<:
dublin	??VCI^
duches	gC@<BA
duck	@YLDBW
due	P"=P"~
due $	~@54G4
due .	XL&M7T
due :	R@G;1c
due after	dFADHA
due amount	TDWLJ;
due and	eBBPG5
due around	@;M<Bd
due at	U:9Z>O
due back	:9=5<l
due before	=dHCG@
due by	eOKB<@
due date	o*%a=(
due dec	JG?aA:
due december	H8H^DO
due dt	iB;8C9
due feb	964@6j
due february	M1%_1P
due for	*ZSTJM
due from	XDP9GQ
due in	@4b#.g
due jan	K3#l<D
due january	Z<*a2D
due july	OMH[N>
due march	AW0V1T
due may	Y5@QBT
due nov	QA5VDQ
due on	h3Z=7H
due r	GLF^N?
due to	0Dt"0U
due upon	gMKAO<
due usd	AaHWN<
due £	aD_47G
due ⏎	N""b/]
dues	f##g-2
dues ⏎	LFDaH9
dunmarrow	DPFaG=
dunmore	QJO]8>
dunmore ⏎	EQ:fE6
duration	<hHGF=
durban	P[@VD9
durban ⏎	QWAWD<
durch	=^?@[B
dust	5X;U;a
duty	aS:DOF
duty $	W>GWJF
duty to	E^MMK@
dwell	7kDAH>
dy	DK?OK^
dye	DUK]@E
dès	BL9[7V
décembre	Z)g?N8
décembre .	EGaN4N
décembre :	bHGCII
décembre ⏎	SE[KC8
défaut	cBGBHE
délai	WQ:6TM
délivré	EcGGG9
délivré le	EcGGG9
démarche	N6YPAZ
démarche à	N6YPAZ
déposer	^aC?G8
dépôt	>?e;E>
día	Sa):0T
día de	OT7M@U
días	GZ]*9O
dû	P;QY@6
dû :	=F<fIC
dürfen	VaG9?6
e	<KG]LQ
e .	a56gC9
e bike	=Z9^FD
e book	>_^@D6
e c	CMEDNa
e f	^@GALS
e mail	-VQaKJ
e nome	>>aAMW
e non	a5CNFV
e oe	BAD=c=
e ticket	99=QAa
e transfer	ND;d<6
e trimestre	TEW=@<
e v	QVQS=3
e ⏎	PRO;DW
ea	@^EKGP
ea ⏎	M[O]O=
each	cJZAC9
each .	k.T)Q9
each and	TC]AB?
each flat	MJ[HM?
each month	JUBa:J
each one	VYG>IA
each time	T_A@@J
each week	DNaFK>
each year	LT7TDR
each ⏎	cI@>C?
ean	MNObO<
ear	9:FSBg
earlier	Hi69:J
earlier .	Q_CDA=
earliest	Bg<96U
early	"QZOdF
early .	?=[DC[
early bird	?349q1
early learn	=IN[IW
earn	;aa5;Q
earning	.7pE>N
earning $	@GTFH]
earning statement	:FkFL6
east	JB5dHR
easter	7U4OK^
easter .	aOICD?
easy	_CIN8H
eat	;V<A5e
eaux	P73W=Z
eaux du	S?8VAV
eb	?_C<GJ
ec	;>?b=Y
economy	a>@B@Z
ed	=OICIb
edition	@ZUBGP
education	:YT@WJ
education ⏎	B?IJWa
edwin	@DIWKa
ee	=CFKCl
ee ae	NOOaOB
ee ea	NBNGNa
ee ee	IILcLO
ee eee	H@K]LT
eee	>BEYFa
eee ee	JLNaMF
eek	[AB?DX
een	@hH"UG
een nieuw	@bGBH@
een ⏎	MDNDOa
eens	[>C6F]
eerste	1Mh1;K
ees	G>LJKb
effect	4iSI9@
effect .	OYWBI?
effect from	7LTTDT
effect on	;i@CE8
effective	EaKC@J
effectué	A>h:C9
eft	W9]L@0
eftpo	AC>iB;
eg	:KbO:G
eg ⏎	<LcN9D
eggs	g;89>Q
ei	GARHNa
eichenrode	D<]V>F
eigentümerversammlung	Y=:B@[
eight	NSaWG2
eight .	:ScCF@
eight week	PY8TP;
eighteen	X7c8@8
eighty	AFLBMc
ein	OX7c@=
ein .	X71_;M
ein guthaben	>HaDJH
einddatum	5m97?3
eine	P]F<T@
eine monat	fB9?C@
einem	?aGDEL
einen	<WN+[O
einen neuen	FfG=H9
einer	Ic=7<O
einfach	=a:YEN
eingang	TM>YDE
eingang ihrer	GOE[I?
eingegangen	M>3jC.
eingegangen .	:;EiI?
eingegangen sein	bR:>K;
eingeht	bIEHK=
eingeht .	bIEHK=
eingestellt	7]8bE8
eingetragen	B>HUJY
eingetroffen	7R=A[T
eingezogen	27-t<5
eingezogen .	485p>7
einkommensteuer	b=P6?4
einkommensteuer ⏎	aCM=B9
einlösbar	9e48K<
einschließlich	SSY>AA
einspruch	^BR@C=
einspruch ist	cE;GIE
either	KM76Dh
either party	>FKKLd
either side	C;FAGi
el	NQ:UEO
el .	Rd.C8D
el ascensor	hD@:H<
el contrato	:g<6@J
el de	BZOV3K
el día	_5<CEY
el importe	I<=bHB
el recibo	^,-]<3
el y	6Oa4BU
el ⏎	JVJ_9*
eleanor	@ZUHKN
elect	>WEFKa
election	007Y<l
election ⏎	ABILFb
electoral	A>C>Ef
electric	N;aI2W
electric cooperative	YK;PLK
electric service	dMOKO>
electric ⏎	X@aE9;
electrical ⏎	@UM^NF
electricidad	QB=RIN
electricity	]SV"?W
electricity bill	lB62LJ
electricity kwh	SKH:Oa
elektro	MSV<@<
eleven	X[FP6?
eligibility	M_IH]4
eligible	L>XH_:
elle	C_6Z3,
elm	PQS2FR
elm court	@YH?HO
elphin	k;<>C<
elphin ⏎	g<BDE?
else	IV7WFK
else .	b9O=>M
else can	@OIJL]
elsewhere	7a9>BX
elsewhere .	?Q>FK_
eltern	Q<=XER
elternabend	@ILJM_
em	7[YX82
email	?JRRQT
email your	C@F?Hc
embassy	]R9Y>9
embassy of	aI;[?1
emeka	6^777a
emergency	_OI:;N
emergency contact	LAJFNa
emi	[J7W?;
emi of	a@CTCB
emil	lWO-7#
emisión	KAG7Mb
emission	FaLJMA
employ by	JCLLNa
employee	(2nJ?Q
employee :	4>_QCU
employee name	AFcFLD
employee no	GFfHO=
employee ⏎	B:K[LS
employee's	DDIGLe
employer	%MJR;m
employer .	@X[BIJ
employer :	9^;TGM
employer contribution	=CRDFb
employer has	HA>@Le
employer to	>DBeH>
employer's	BADGGi
employment	EXB6@e
employment tribunal	aB4GGV
employment with	GZ?CJW
employment ⏎	G<@FKk
empti	f:A>FF
empty	?h0SAF
empty .	6ZD]C8
empty by	WaABB;
en :	FAIHLa
en el	HPa9;D
en espèc	RD9aFC
en la	N6WQ-T
en ligne	^ZE?I;
en met	OK>KNV
en recepción	K@DWFV
en su	M1WZA:
en troi	a@W8A<
en vigor	;_FRF=
en zona	aEDDHF
en ⏎	:=WaH9
encina	Q;9QB[
encina ⏎	Q;9QB[
enclos .	gT*F<I
enclos certificate	B>B]JY
enclos form	?[<F[I
encore	aO@6?R
end	Nm>EF5
end .	Z[B?F9
end date	,cD^<F
end of	[^7H7C
end on	Oe.Q68
ende	JM9PEW
ended	<?P];Y
ended on	?:QAKc
endet	<b*Jc2
endet am	6Z7G_.
endet mit	@^;>FO
endet somit	@hC:I;
ending	DaHR"S
ending .	ZSEE@I
ending :	HETaO;
ending april	DF>@Mc
ending balance	6C<:Kp
ending in	?F:gEC
ending march	<T>6Fe
ending on	_QGS91
ending ⏎	KaXK6@
endorsement	@^EIIO
endowment	?@bMG@
ends	*i"@g?
ends .	;aFFTD
ends and	E^FVK;
ends at	?[[=S9
ends december	IXD<>Z
ends jan	IF>^J5
ends january	<QAQa7
ends march	6H65Te
ends nov	FbGCD=
ends on	=a2VCE
ends ⏎	JKD?7c
ene	KCMfMJ
energie	_KDH?J
energie ⏎	g;3NC8
energy bill	XDD?XO
energy ⏎	MCLS>T
energía	:FA_KR
enero	R9Z?MN
enero .	M)_(N[
enero al	@C?Fb@
enero de	NJSTK=
enero y	;:<CYb
enforcement	ZK?VHE
eng	Z??LLU
engagement	PCFB]<
engine	U]A=Y6
engineer	,OE=Jm
engineer :	>4BUKd
england	9WBVJS
england no	?LNGOc
english	L2<:Ck
enjoy	CXMO/U
enjoy the	KALaBJ
enjoy your	AA[5Dd
enough	aCULK=
enough .	?CdHIA
enough in	PCC^L>
enquiry	>>CU[S
enrol	SFGD^=
enroll	SH>aCL
enroll in	TC<SCV
enrollment	G:JGMg
enrolment	]5:<VT
enter	NQ?YPH
enterprise ⏎	INN_N@
entfällt	V?NUB@
entitl	Fc[3A@
entitl to	Baa7CD
entitlement	L^67;Q
entitlement to	@h?@I>
entity	^@JNNH
entre	ECd/?S
entri	XY224X
entrichten	_=5<W=
entro	p@,":R
entro il	iD.";W
entry	NZGTN;
entry of	I@KKNb
entsprochen	@GYWFA
entsprochen .	@GYWFA
entstehen	F@?YEZ
envelop	P8UY=N
envelope	cUX,?:
envelope .	S^GBQ;
ep	?UGLCW
eqk	UaICD@
eqk v	UaICD@
equal	XU:OHB
equipment	7S=;Va
er	KHAH9i
er février	NT=9WQ
er janvier	a@:PE>
er mars	XY?7DK
er trimestre	R?PV=5
eras	;lD7?E
ercole	:WAKAU
ere	HKMjM8
erf	^TBNE:
erfolgt	D:j9;>
erfolgt bis	@?dBBB
ergibt	Y9]3ED
ergibt sich	d<Q:H3
erhalten	-"_r;8
erhalten .	H1OaAX
erhalten sie	/:ca<1
erhoben	f>0;@R
erledigt	AASaA7
erledigt .	<EVaC=
erneuert	VD>=B[
err	OMObO@
erreur	Z:;WBI
erreur de	b;>RE;
error	2HB[7^
erst	<;@XP[
erstatten	M@OXDO
erstatten wir	:BTZHR
erstattung	6DhBCA
erste	S=a?S:
ersten	d=JBD:
erteilt	cCBCH?
erwachsene	SCDZJ@
es	7KML?f
es am	YX;=EL
es bitte	dSE:CA
es ihnen	J8^;DY
es ist	<?BfJ;
escrow	>GaVI3
escrow account	<IdFK>
escuela	V75^<6
escuela de	^=CPD=
ese	N]@D@I
ese mismo	X]E@H:
esplanade	><G[CU
esposito	;NC@H_
espèc	RD9aFC
essay	6DQ8Fg
essensgeld	f66Q98
essential	F?IJAd
est	A9O_WI
est donc	?@:fC@
est valable	E[E@AQ
est à	La>@I<
establish	^WB=?L
estacionamiento	BZ@ADW
estacionar	e@;CGC
estacionar en	e@;CGC
estate	WAZR9<
estate account	;G_JLV
estate of	P<g4=@
estate tax	WKDXK<
este	8=?YaE
esther	>C^CFP
estimada	U[@T8:
estimada señora	A][>H<
estimada sra	XT7UA6
estimado	?UVNRB
estimado sr	:4d;GU
estimado vecino	]UCAG?
estimat	V]N#6V
estimat tax	bR4>GC
estimat ⏎	[[NNN?
estimate	@@GGaY
estimate of	U]OOP@
estimate ⏎	9DD?cO
está	OP4G<Z
et le	RLQ7AY
et nous	MRE?BY
etwa	0Fb7AS
eu	CV>XDP
eur	i"_@C.
eur .	U3^)WC
eur ⏎	b1aF".
eure	_8WP=2
euro	[<DXj"
euro .	ZDG:b-
euro ⏎	^8TJA4
eve	J8:>^[
even	W>7GL]
even .	VB?U?H
even for	WSQA@F
evening	R87a8O
event	L>Y4^C
event :	aBG?Z<
ever	=4M@Y_
ever .	74R4]Z
evergreen	a<9MaB
every	2Q@DmJ
every day	T>DF_J
every four	@DeJF?
every month	Kb?Q:D
every thursday	^TBEH@
everybody	UJL*3a
everyday	@TCCG]
everyone	Fb=MSD
everyth	I.DNda
everywhere	K:Y>B^
everywhere .	K:Y>B^
ew	U<KLM]
ewan	9H[AE]
exactly	AC@MMa
exam :	EELKIa
examin	GSA@H[
examination	]0V"/]
examination form	a?HBKJ
examination ⏎	V8=><a
example	"O&K}H
example .	>?H<^]
example pay	HEKBc@
example ⏎	(X9U[M
excel	@>AEYY
excellent	aIGEKF
exception	g8?6EK
exces	OSh,;+
exces of	R@^?JD
exces £	U[=EJA
exchang	H<Ma=R
exchange	?H5Z]N
exchange on	>U?@L^
excit	a@W>@7
excl gst	LNObL?
exclusion	LdOOP<
excus	A<ANCc
execut	;WEDJa
executor	G=aQBB
exemption	T=;SFZ
exigible	fB?;FA
exit	8^:T9L
exit fee	9g?L=6
exp	*aKDTC
exp .	;?AZ];
exp ⏎	BaD=HO
expect	L>s"+J
expect it	PVZCL2
expect to	=<Z>Dc
expens	=HeG>P
expens claim	=Md@ME
expens for	>NV]H>
expense	MX@^DE
experience	>]?ZN9
expir	5~""c#
expir .	WD@=ZK
expir :	0c@9a-
expir feb	<^CQ;N
expir jan	=aIAQE
expir meter	f>LGIE
expir on	<~0%/5
expir ⏎	Ba<Pa+
expiration	/c>6TN
expiration date	3X>:VV
expire	)p""SO
expire le	?T<?_9
expire on	5Y656a
expiry	,~8H93
expiry .	IdIDM:
expiry :	CdJIL?
expiry date	2a?D=O
expiry feb	LbOMM?
expiry of	O]JBH@
expiry ⏎	?gEYE/
explanation	GI[8NR
explanation of	EIa8NT
expo	??JHd@
export	2ak3>4
expres	BCD_W<
extend	Bs.=7C
extend .	:kCFH5
extend for	HaLGL@
extend it	@jBDC9
extension	IhI?<E
extension .	W[IPB3
extra	;GURaC
extra .	P<GBa<
extra to	MJY<GW
extract	?LGIIa
extract from	AAHKJc
extraction	R>9bF5
extraction on	QDDaL@
eye	E47O=l
eyes	QbL=AA
ez	7WD9Cb
f	:^.T4a
f .	XQGX>5
f :	c?;AGM
f o	WZNKN?
f ⏎	2O=aBV
fa	6QDGBb
fa ⏎	@[JCKV
face	EX=DVO
facial	?4CCaV
fact	>BJEEe
factory	9[CV>S
factura	H0P]6L
factura de	:FA_KR
facture	B<<n,;
facture du	HB9cD>
facture n	VA@XE9
factuur	P;2d>:
fahrt	ZNA@FP
fahrzeug	9d<8AJ
fahrzeug :	<gB=C=
fail	tKG'6@
fail which	nS=4C.
failure	HA>;dJ
failure to	IB>;dG
fair	(>c5Kb
fair wind	>UJBJY
faire	N9RW:W
faire .	44Xa@Z
faire parvenir	gEF8FB
fait	<K5CN_
faithfully	J;CVM^
faithfully ⏎	E>JJNb
fall	kAIPD1
fall away	8aVaC,
fall due	o;6LB0
fall on	g3K2RB
fall to	cL@AJ=
fall ⏎	B>GRA_
fallen	O7>aEQ
false	VSGYL;
famili	cGC*,Z
famili of	VCXFJ@
famili who	g>DDG>
famili ⏎	H4C@=h
familia	X6V8DO
familial	7?a;AT
familial du	;@a>DU
familie	UgJI)%
familienkasse	=Ef>B<
famill	cF@BGE
famille	ERE_J=
family .	Q6AaTX
family assistance	6R[>GV
family court	BFFEFd
family portrait	FG?ZZA
family ⏎	L^Q:J=
fancy it	:RVCBX
far	aX<=<F
far as	?fKIG=
far £	cII@JG
fare	T96]RL
farm	aS/RJJ
farmer	NTW=?Q
faro	R=>NB[
farouk	J>QDA_
farrier	P@GIF_
farrow	YF>BHQ
farrow ⏎	GH?EHa
fast	/_65ZZ
fast .	>SJIA]
father	^B:KEZ
father :	K<MLLc
father ⏎	Z7JHJb
father's	P5GOId
father's name	F8KRKc
fatima	8@W=Dc
fault	5j;X4?
favor	]A<:EZ
favour	6XfFE=
fax	<JETJ[
fax :	=GIVLY
fay	LaKNL<
fay ⏎	HaLNM<
fd	=VMWJN
fdic	DJHBLa
fe	96ETDc
featherstonehaugh	E^[MG7
featherstonehaugh ⏎	Iba;K=
feb	TI<>aL
feb $	g@:MC3
feb :	V6;96i
feb ?	lN:8<1
feb am	Y@a>B8
feb and	OQP7^<
feb as	L=DAFa
feb at	KCE@Cb
feb for	T:^8?Q
feb is	M8BCGf
feb or	RU><:X
feb please	hGEAE7
feb pm	S;AKQT
feb thru	O?HA_>
feb to	EEX._K
feb £	cEQ2R<
feb ⏎	dFAI^"
febbraio	F^'a9+
febrero	PJQ<_E
febrero .	KN517c
febrero de	NOEId"
februar	TGV3VE
februar .	?LJ6ZU
februar auf	HDb@K?
februar kr	S7a@?3
februar und	D>CGc<
februar ⏎	FS@TXC
februari	X<K,c6
februari .	U]CP3/
februari kr	^7O;9:
februari €	K9b9>>
februari ⏎	a425]7
february	QFB=aS
february !	NCCXV@
february $	^@VHF4
february :	I(PRKb
february ;	MYF-NU
february ?	sH055B
february after	=:^;XY
february am	5@CFAi
february at	E8M'Cq
february between	C@=?Dh
february fees	PIA[C7
february for	MaSAX7
february from	Z4C89f
february has	>JCcLB
february in	OY[DE;
february is	NC:ZUM
february or	mC6@V/
february pm	S783YX
february so	L[PS5B
february the	PP59>a
february then	4[7:aB
february to	P6A%cW
february unles	PcC?C>
february until	?CKJWZ
february we	R[ACS=
february we'll	QX7PMK
february will	[643=a
february with	;>E@g@
february without	@aYKHA
february you'll	CR?DCa
february your	;SOONP
february £	a2FQU"
february ⏎	NI;JI^
fecha	LR6T/U
fecha :	K];SB7
fecha de	J?AN;_
fed	;CcFLH
federal	P6AJPi
federal income	DJKGMa
fee	f.6bb+
fee $	l,.XH'
fee .	T:%^YG
fee and	@>GZaT
fee due	6BWe=7
fee for	J;<K]S
fee in	EaIHJA
fee is	f/3WIK
fee of	Z?@5eD
fee r	[9@H?Y
fee receipt	?QFaL>
fee rs	aAT/9K
fee waiv	4HWcA:
fee will	aNJEOH
fee £	^GKQH'
fee €	M@D_A?
fee ⏎	8=aVY=
feed	K;]PBL
feel	[DHE[?
fees	z40Y"9
fees $	_E9V?D
fees .	BQ?YFT
fees :	Q_?UB4
fees and	Q9TXCL
fees for	f91V8%
fees of	aDCILF
fees £	gW8=>7
fees ⏎	a>5T?6
feet	GO[IY0
fehlen	P7X?CR
fehlt	i:<=I=
feld	?V@]K8
feldman	U;Y4BX
feldman ⏎	^CC?FU
fell	h@:9BM
fell due	h:CAL>
fellside	5Xa@a6
felt	>RE?WX
female	LVH?ET
femi	HDU16i
femi ⏎	DGQAAa
femke	DaFXI>
fen	HaIIL>
fenc	^@@EW?
fence	TN_OG&
fence weld	^Ma>H5
fenland	a=9D9_
fenn	CW?<?X
fennel	AU[RA=
fenwick	G>XCFZ
fernhill	D=B]FX
ferrante	MIX@MR
ferreira	>SUX=I
ferreira ⏎	7WZ^A3
ferri	a:8V=N
ferry	GaN9BG
fest	a?I;[8
festgesetzt	X@Z>@7
festgesetzt werden	WBUBG@
fetch	AaD0E]
fetch it	8<RBPc
fever	P:IIHe
few days	c<DVJ@
few hour	?>XCD^
few week	EZJLX?
fiat	Y;8[C@
fibre	>J4XaA
fibre has	D>KFdC
field	aX0@6P
field ⏎	9[<<FW
fiet	6HN7f3
fifth	;QXH^@
fifty	;YBP_D
fifty year	GaFHJ@
figure	OIaWC3
file	Ta2.=Z
file .	dJ<2BV
file stay	=KF<Ia
file ⏎	IQP:HX
filed	NP9@XU
filiale	C?EHX]
filing	h>L9AD
fill	?L?DSe
fill a	AAIFEd
fill in	/LV;U_
fill on	RBE@D[
fill up	7ZJITQ
film	5VBSVR
filter	9B?9Dj
fin	5jS>T"
fin de	J]U:?7
fin le	1Y7C]0
fin ⏎	GdHEI>
final	M1RfU7
final bill	28Dj?F
final date	jED9I>
final day	AL<@_M
final demand	NE:aF@
final notice	Q=E;c;
final payment	X>6^B:
financ	IA>COd
financ publiqu	UF>EEY
finance	bDW8T@
finance desk	dE@IIA
finance ⏎	Y1SWC@
financial aid	WIV:KA
finanzamt	N2W*4Y
finca	ME;XET
finch	Sa23JU
finch ⏎	OZ:<AU
find	C9ZFSZ
find a	6@QEMb
find it	9:]RY@
find us	R;DGHa
findet	9:TMXU
findet am	9:TMXU
finding	GFMJNa
fine	o1"Z8@
fine $	JB@a=9
fine .	XCB:<_
fine and	[@?Z?;
fine of	iGC??9
fine rs	aDIBKF
fine so	dBB?LA
fine £	LID_F?
fine ⏎	aMIMIA
finger	[6N]F8
fingerprint	B<IDKe
finish	"w"Ka@
finish by	:NA9?f
finish on	0r"A;O
finish up	9bCW@9
finish ⏎	=UDTX>
finkwik	dDAEI=
fino	70@f@S
fiona	T8DMHa
fire	DaG@6O
fire alarm	AbGDHC
firearm	C_G<GK
firm	]N@=HN
firma	A7VLXU
first	R5WCZQ
first $	Ya<5AR
first .	C^KO@Q
first aid	?a6Q2O
first being	^>WFBB
first come	@?IJWZ
first day	=Q73Lc
first deposit	8?j@F6
first half	WCAX:O
first instalment	LCGUZ>
first is	f?>EID
first lesson	XUGEP=
first match	V?Z>T<
first month	V/T7f2
first of	oM0@;0
first on	<Y6Y>R
first one	eD6T:>
first part	F<?@Kd
first payment	W.jFB0
first prairie	>JYZEA
first prize	KFZDX<
first repayment	QBA<RY
first serv	;>CEUa
first three	M@HE_A
first time	8BSeE8
first £	T7V[B6
first ⏎	TN?GJW
fiscal	F9@=Za
fiscal year	VDI>KY
fiscale	@]YAH=
fish	HQJ<GY
fish or	>@EDSa
fit	^_7P;=
fit a	dAIDIC
fitnes	TX8SQ<
fitnes ⏎	Z[?TA7
fitt	B0"TmO
fitt .	I;8MYW
fitter	X;DE]@
five	>fZC"M
five days	XQV?F@
five minut	>QHGG^
five year	-pO98C
fix	cS91KC
fixed	Bv0=/N
fixed deposit	@UPHKR
fixed for	M@LGH^
fixed penalty	b@JKKC
fixed rate	4]<>RT
fixed term	7kA>H?
fixed until	;ID?<h
fjord	F?DCd;
fk	M?SVAC
flat	H[P<AU
flat %	GCHHaC
flat at	FO=CC^
flat rope	SR@YIA
flat ⏎	ESZ6MQ
flexible	@TAZAO
flight	S@R"Pc
flight from	U>T@XG
flood	.FZ==c
floor	DFODGf
floor ⏎	<=ILVa
flow	AaEAT;
flower	K=WB@Z
flower rota	AJIIIa
flown	Yd=<>5
flu	5H>=<i
flue	SM;U@M
flue swept	V>CXE@
fluid	?FNAOe
fly	Ch*RF@
fly on	=[IaC@
fly or	>dEGB>
fly to	JRELa;
flyer	;RBDa;
flying	SM;;a<
fo	CN>BA^
fob	ZA>[CA
fog	@HWLI]
fois	[GNKN1
fois .	DB]UF@
fold	SFC<D_
folder	8LXWAP
folio	1<PSJa
folk	OYBVT?
follow	]=IW=K
follow .	[;OPBG
follow :	H1ZFZU
follow by	F@^SA:
follow in	>ACaFQ
follow on	ZU>SJ=
follow without	bKJ@NI
fond	j>53AG
fond er	aIB?JE
food	J^@K<V
food and	@JIPHb
food for	OA@[IO
food ⏎	RN?DG[
foot	I@ZDHX
for $	:FX@j;
for %	<<B@h:
for .	_6?T/T
for :	?WFdK?
for a	6c2F]M
for about	>>>A@i
for an	CR<9<d
for another	XP0>,W
for any	@MMXIT
for anyone	:>FEj8
for apply	@GEIEc
for april	::FW8a
for beginner	LUO:FS
for bill	?MKUMZ
for biscuit	DVIaM9
for by	I9Qa6J
for cash	>7TAZY
for choos	R^>NEE
for christma	PDZEW<
for cineplay	?U@LG[
for collection	I[Z7BH
for coming	T<>:_Q
for days	EV:0cH
for december	]>8YDJ
for delivery	6=:PaX
for detail	_SOMO>
for each	]^B=J9
for easter	@aLNIF
for every	SG?5QZ
for everyth	SWLRI?
for feb	a:Y8>=
for february	S..h5T
for fees	dGDCFA
for four	VI@HCX
for free	WL?<_?
for giving	=89K]V
for good	aW?R<2
for has	KBQ^F=
for her	HdHJD<
for his	P[D?EN
for home	K>FBaR
for income	AB?aIZ
for information	B698Ap
for is	i:B=AF
for it	Y1m>1-
for jan	a6P?:Q
for january	Y.3aHH
for june	PDTVB?
for jury	BDGKHc
for keep	VFF=Ha
for lett	8ODaFK
for life	B2IFRj
for lr	;dHRJ<
for march	e28M=L
for me	^7=DEa
for money	P5MRC^
for month	-jCFV1
for more	Maa;I@
for mr	]Q9>LP
for new	1M7MgH
for next	X9A:=a
for night	CMEaT>
for nine	Eb;SF:
for non	HaNMOB
for noth	6VAWTM
for now	WK=6?a
for october	aIFWL7
for on	E275m6
for one	Da5T],
for only	>9A?g>
for order	BARU]>
for our	WBHE[?
for paying	3L@mM@
for payment	Z5'a9B
for plot	NDD?Ka
for re	GUK@Ka
for renewal	%_5WRI
for rent	QQIZL@
for return	?E;_LX
for rs	>XV@IT
for shopp	:8SbBL
for six	=XPCCS
for spring	V@DAUT
for stay	;IC0aX
for taking	a[D?F;
for tax	M8?@^V
for ten	RPCaI<
for that	BLaQ9S
for the	V:QIHY
for this	VaW@I9
for those	?9U<Ch
for three	EfVS7*
for to	KFM?Ja
for twelve	9fT:>B
for two	.{FCD#
for up	BOZ:>U
for us	OJRaB9
for week	=XA@A^
for which	dU:GH=
for work	8ec5E<
for year	7N>97h
for you	UDYT?C
for your	aA9UFS
for £	=W<Go%
for €	S4POYS
for ⏎	M;FPaQ
force	2^4N8V
force until	>Z:2>Y
ford	QLC>XR
forecast	M:<@@g
forecast ⏎	@<<@Ch
foreign	;iDII@
forfeit	N[48_0
forget	*L0s8F
forget about	??CiD5
forget the	EBFaK>
forgiven	9A;m<1
forgivenes	?WM^OE
forgot	ZNWAF@
form	=DE@<t
form .	?<YHKa
form a	ElICH6
form and	A<E]G^
form at	R@NHK]
form by	;6VEEc
form i	DCCAMd
form no	@;Y=Fb
form of	F9M^JR
form to	?SU<E]
form with	CNYF[9
form ⏎	PY=HAS
fort	7[CAXU
forty	7bGSX8
forward	;8TN4h
forward $	9E?YEY
forward to	OPS?JS
forward £	BHa9IY
forward ⏎	?CBAKe
foster	CW[DJ@
fotal	LNObO?
found	VaKPF-
found .	SWDVK:
found a	fC??E?
found no	AEfAHA
four	VGQ9LQ
four hour	?BWHHa
four of	XYG@C@
four week	O>h77R
four year	9m@GC3
four ⏎	>BHA@g
fourteen	c=GPC<
fourth	_RL?F=
foyer	cAA?G?
fr	*?:W<p
fra	?SD>FV
frai	G;)ObQ
frai de	SG3Fc.
fram	M<>^W8
frame	S>>^@S
francaise	DSF>HS
francaise ⏎	DSF>HS
france	CC@XDZ
france ⏎	P6G@Ha
franchise	bBILN>
francisco	BGFHLc
frankfurt	CFH@Kc
française	?WGGGZ
frau	FXQU8B
frau aydın	VE=[G<
frau brandt	A_LG8L
frau dr	Zb?DL4
frau petersen	?a?>DV
fraud	8OCF^R
free	"B.*~U
free .	GH(OXa
free advice	aSDCG>
free childcare	K[=NIN
free entry	>WFWQ1
free for	H,9:^e
free gb	BhI@D;
free hear	@AEId<
free month	6j914M
free of	7EX0.g
free on	8_DBLW
free plan	bDDFMD
free to	2^==]E
free until	??J??g
free with	GAGCaA
free ⏎	B199o7
freehold	d@?@KN
freeze	UHDRT:
freezer	;:K?Ch
frei	CZDXC>
freiburg	=FGYKW
freiburg ⏎	=>GYLY
freitag	]ZA@?6
fresh	?kRH:F
freundliche	P>U=KW
freundliche grüße	P>U=KW
freundlichen	@WM?LU
freundlichen grüßen	@WM?LU
freya	m@>=?C
fri	H+'W"p
fri dec	UC>H?]
fri feb	G=Aa:S
fri jan	V==A>b
fri ⏎	DIIEFa
friday	VAdF+E
friday december	U=[4>R
friday february	>RaU<1
friday march	TRY7AF
friday th	]?X>DA
fridge	>7RF9d
fried	JNOaOB
friend	GI/SdC
friend .	bJA?:K
friend of	+D(Y][
friend ⏎	PZ?AXH
friendly	_HA<OJ
frist	cV-?8J
fristgerecht	La9[E2
from	2KAPaa
from $	051RkP
from %	E@CHYU
from .	P3R0Jh
from account	;V]EII
from all	O;ZE@R
from am	7I@5:l
from and	?[HJLU
from april	FVQ<+Y
from august	PB4RFa
from aunt	?]C;@S
from check	UE?WE@
from date	>?DHLh
from dec	VRFVC>
from december	SIK8ZK
from feb	?ATBXV
from february	7S>PTY
from home	?TAEZT
from jan	8O]UUC
from january	LVU1[E
from july	D@T<L_
from june	>UG?K]
from last	UD[9@S
from mar	T?S=[L
from march	V6<BKf
from may	>D[BVT
from me	TH@a?5
from midnight	A>F?Ae
from month	GELINa
from mr	SG@bH<
from mrs	<ADaZ=
from ms	>LGcKA
from nov	=?TS]<
from november	17hQ<S
from october	;R^:AN
from our	;UXDXH
from pm	7>F=>k
from r	8P<?fC
from september	O7SVGR
from sunday	8@YXBT
from the	RQ1R8^
from then	Ka?NN1
from this	UWF>DN
from to	HQ.AO^
from us	X6WTHP
from you	a]??@E
from your	SL"q"G
from £	"M2SxB
from ⏎	<aAR:O
front	^AT2KQ
front .	OFA@a:
front and	QTAOY:
front back	fH?>A@
front desk	NRYK?J
front tyre	?<FD@g
frost	YKT>EJ
frostline	>BWGVW
frozen	SG[9X=
fruit	B?HE^U
ft ⏎	AYK]L>
fuel	YMQ@Z+
ful	F>EJJa
ful ⏎	F?FKKa
full	;RHaTC
full .	%C<^_U
full amount	jJD8?E
full by	t8=1L6
full days	IKB^J<
full fare	EdIED@
full fibre	A9HDcR
full on	GE;aJK
full payment	^DX=J@
full price	VMH>YE
full time	JBNNNb
full year	A<<@Vb
full ⏎	>[;N;U
fully	/FJjU?
fully insur	RAJE_=
fully paid	7SLg>6
function	NN>E?]
fund	OTaC.E
fund $	S?B_<6
fund .	VH5ODZ
fund has	@U[?V?
fund hour	^KAUJ=
fund in	REC]G=
fund ⏎	>:kA>P
funeral	c;/_R2
funeral director	kE7CF@
funkwerk	RKX;JF
funkwerk mobil	RKX;JF
furniture	LGP4ZZ
further	S@Ed2I
further notice	aMA8BT
further payment	Q?Q[F9
further to	9>W[HS
future	R@ICVX
fällig	Y9:Q%a
fällig .	kU0.D1
fällig am	N/EZ4M
fällig zum	R<TR=B
fälligkeit	M?0aAN
fälligkeiten	YGC@HV
février	MO<DWL
février .	DU"RFU
février au	@]FCZ9
février à	O7=7<e
février €	P<a587
février ⏎	KV3VR>
fête	ES>AWT
för	W9K[>=
füllen	;NACEa
füllen sie	;NACEa
fünf	?aEXC>
für	UTB%PV
für das	UC>-3[
für den	UO8U=O
für die	RGZ(3R
für ihr	<BeDE=
für ihre	aUL;G@
für sie	7aA@YM
fürs	ZAB=JW
fürs zweite	ZAB=JW
g	EQ;ERa
g .	VJ;8Ma
g ⏎	6PPVLR
g'day	0WTUGL
ga	ZJAG9T
ga ⏎	G>QLG]
gaat	Y;:Z[2
gafa	??@AcB
gal	i95@Q4
gal $	WDA?aB
gal ⏎	aECP@A
galette	H62WaM
galette des	J<<8ZZ
gallery	PCCIDa
galway	UVP3RB
galway ⏎	PCX9TM
game	Qa63NB
gannet	;GJdYB
ganz	EGFBKa
gap	VL=^;0
gap .	^OJHE>
gaps	R8AIXW
garag	>ZIHFY
garage	XT"O,R
garage ⏎	MR9P=T
garanti	=*U]7R
garantie	.bOf&'
garden	IEDd/S
gardener	]S;P>:
gardener ⏎	VV=SB;
garside	HH?]EP
gas	Ma(PBW
gas bill	RE?^L4
gas safety	Gf>9AF
gas used	bIKCNH
gas ⏎	^Z:I;K
gate	NaLH@D
gate .	XYS:5E
gate code	Z0Da@I
gate on	NNUC<W
gate will	V_FDI=
gave	%OY[?V
gave on	@;>[C^
gave us	8OWRPR
gave you	:lGDH7
gavin	DL?aGA
gaz	T9?R?[
gb	6WKZOG
gb plan	SK@aG5
gb ⏎	FlG@G4
gbp	R9?Nh2
geachte heer	@UNQV2
geb	BX@=EZ
geb .	BX@=EZ
geben	cP63EM
geben sie	YDF<JX
geboren	EOV::W
geboren am	:QR?>Z
gebühr	_6/RX8
gebühren	^?9L>K
gebühren ⏎	_B:M?=
gebührenbescheid	dE;@D@
geehrte	8MYSGR
geehrte frau	8KaUIM
geehrter	YQFQ0D
geehrter herr	YQFQ0D
geen	T,+JWd
geeta	@CG>Ke
gegen	a?L8[3
gegenstandslo	O@=aG<
gegenstandslo .	O@=aG<
gehalt	8767Bk
geht	[9R8HU
geld	k,JB?2
geldig	4c74_7
geldig tot	6Y:9a=
gemeente	>XHT:T
gemeinde	Z?=<BZ
gemeindesteuern	ZAVAC=
gemeindesteuern ⏎	ZAVAC=
genau	V^<CE>
general	5gCOOK
general insurance	;YVRD=
general meet	<GGMJe
general rate	dJKCL<
generat	X_=PG5
generat receipt	EEKcK>
gennaio	WYHF=4
genoeg	WT8UA<
gent	AA@_FT
gentile	HOTF4U
gentile sig	H=9cIA
gentile signor	5Y67Ba
gentle	^QFCJ=
geprüft	T<RUH<
geraghty	a;ZDKA
gern	Ia=PCC
gesamt	fC<;AG
gesamt €	fE<<A?
geschlossen	@=<XA^
geschlossen .	@=<XA^
geschäftsführer	GMJDNa
geschäftsführer :	GMJDNa
gestoría	f:H;?7
get	C3^/z6
get $	=>bDY=
get a	FCJHm8
get from	fCA?B@
get in	==[?;c
get it	c?APNL
get on	8Ma6TQ
get the	EWO&aC
get them	>8TDWX
get to	P@EDKa
get you	:gKJHB
get your	aE@FWI
get £	D1k4Z;
gethin	6aESBL
gets	r?P.K5
gets you	OVUV>7
gett	@YS-SP
gett your	GdLIK<
gewohnt	BDV[I@
gewünscht	BPC]J>
geyser	OADaG;
gezahlt	H;b89<
gf	Q@JJK]
gg	=^G>@S
gh	>bMNIG
gh ⏎	DbMNI?
gibt	H?9;Y[
gibt es	9GBA[X
gift	"m3SMJ
gift card	(dJFSD
gift subscription	CWE;DX
gift voucher	7i99M8
gilt	Bh5/;R
girl	a./a5A
girl hostel	V>:^G=
giro	V?.aCM
give	P_<@PI
give a	CNE@F]
give blood	CFJHFa
give it	>ZPK6Y
give me	7[BPD[
give the	U^B7:N
give us	2rD@A3
give you	^>SD_,
given	QW=EFN
given .	SQ?CY>
given :	=MZEGR
given in	@CTMIZ
given name	GlJHJ6
given out	T[BZA0
given that	>EGLMe
given to	U99:bN
giving	">]R_Q
giving notice	C<DWGV
giving up	>CGVLX
giving you	@bW?O6
glad	MP>XCM
glad to	P??ZDR
glas	KMTWO@
glass	N246Ol
glov	;?H?Od
glycin	S;TM@M
glycin ⏎	O;VOAO
gläubiger	?EB[JT
gmbh	HIDN@_
gmbh ⏎	LN8RAW
go	bN.EUK
go !	aL3V;:
go .	QL3JaD
go ahead	:NBa]<
go back	aGI-WK
go by	VYEHS9
go in	@UZ?[;
go into	W?V=XB
go off	g27N1R
go on	XW*1KX
go out	MGR/VX
go through	bR>;G>
go to	OBSB7a
go up	FTH^R;
go ⏎	;EDYNY
god	I:;Vb;
god bles	B;?Yc7
goes	K7hMKE
goes back	B6ZDaD
goes from	515Y;k
goes in	X?UESB
goes into	F]PMK@
goes on	)MOi>I
goes out	a:IPAH
goes to	t+_6+5
goes up	8@d@TL
going	9e^G^"
going back	<@e@BB
going to	aHOIE8
going up	>DDaX?
gold	[=8ZLF
golden	PJ@QZ9
golf	Hc;Y=2
golf club	Z:A^@>
gone	2^LTUD
gone .	<GMW:a
gone by	?fFFD>
gone on	?aFDP<
gone ⏎	>CbCUA
good	8qCCHD
good .	BeAQ?<
good :	:bKGMI
good after	BaGJEB
good and	a>HNMS
good day	=KE]XC
good for	0q;-VA
good news	L=dKOC
good on	dOBEA9
good sold	EJImK8
good through	2[:N]=
good till	8OIC[T
good time	?V>X;N
good until	>l3)JD
good up	CTEE[@
good ⏎	<BXJL]
gorse	:[Q>B[
got	<LSg(L
got a	EG.MN_
got it	W:6d?3
got this	>U_HH@
got your	GLDa3O
gov	F=KG^N
govern	IaETL>
government of	;YAQEP
govt	IALJNa
govt .	IALJNa
gp	KP9:Db
gpa	FBIFKb
graag	j443;P
grab	R^47]A
grace	qJ6-9?
grace .	f;H?KG
grace are	d=DEMD
grace period	PaJJJ@
grace ⏎	aTJHJ?
gracia	PF:d82
gracia por	8QDcE@
grade	gCVB6;
grade ⏎	W9SMCP
graduand	cFB@KA
graham	YGJ;MV
grand	@,JZcM
grandad	X?F@SU
granite	R^B>GP
grant	9ja*N<
grant .	Gk6:B@
grant of	^;F?VR
grant on	MYWDI=
grant ⏎	E_J?EN
gras	X84GWZ
grateful	k>?@F:
grateful for	cFFFKA
grateful to	aDFHJF
grati	'GC+nM
gratuita	UH@=[N
gratuite	:5B7Ud
grave	X]BAG;
gravel	h?D@?<
gravy	Y?O@GX
great	MX2QaH
green	Na*XH;
green ⏎	@?BMR_
greenhouse	Y=PPHM
grey	7HUP<_
grid	ACP]E@
groet	GaQ6@F
groetj	a65;<_
gros	?Ag<>R
gros earning	HJaJNB
gros pay	NG_CF9
ground	b:+:L^
ground rent	v560>3
group	QX)=NX
group ⏎	f8<;HQ
grove	D??FPe
grow	XD:XS:
grower	6<g:>L
grown	Y6S:8U
grown ups	V?WB@J
growth	=DR@Ha
grundschule	F@AV@a
grundschule am	IADAEa
grupo	P=<>aU
gruß	Sj51C4
gruß ⏎	Ch@:J<
grüße	6XLaAJ
grüße ⏎	9CGYLY
grüßen	=XKLJQ
gst	a;DfS/
gst $	SC;QY:
gst %	QPLcK8
gst .	[JJPM<
gst :	HFLlM>
gst id	JMMkL8
gst summary	IMNaMG
gst ⏎	W9HSRO
gstin	LMI9La
guarante	2U.gJC
guarante until	:a@M=Q
guarantee	"a*a0X
guarantee ends	DaGCI<
guest :	J@=QJY
guichet	_VC?E=
guild	_?BCEN
guildhall	;BMYCX
guilt	WFGXJ?
gulf	DS^>GA
gull	YH>KKT
gun	WZ>]E8
gunsten	JAa>@@
gut	a<C[C=
gute	1GWQ:^
guten	LQJU6M
guten tag	LQJU6M
guthaben	"8uZ:5
guthaben von	:GcCIG
guthaben €	1Aaa@>
gutschrift	57i:=G
gutter	E:9GdO
guy	ePBBC;
guys	aDEBJA
gwen	5ITK6a
gwen ⏎	@X[JOD
gym	GU8Pa2
générale	TC?AH[
göttingen	W]MJL<
göttingen ⏎	W]MJL<
gültig	%p*7R<
gültig ab	BaC?>P
gültig bis	6d8JS+
gültig vom	=a<7V3
gültigkeit	@c?<HM
gültigkeit .	BaB>JP
h	X%HM2h
h $	H]XQF=
h .	X5PG)[
h in	HEEY[;
h m	aBCSG@
h on	WD<RJO
h à	CB?>@e
h ⏎	N@G14q
ha	0P_UX6
ha sido	9=XV[:
habe	_;::Fa
habe ich	TBC>G^
haben	IQVFV@
haben .	MR=WBO
haben sie	HCc6=M
haben wir	LT/N@Y
habitation	TU:3DX
hacer	::_X@<
hacer nada	=@bKC@
had	aJ7BRR
had a	TL=>XM
had been	URORD<
had it	XU?CFQ
had moved	M@HDL^
had no	aUD=BB
had to	?EaAFO
had your	W2VOVG
had £	aC:BJU
haddad	ATF;Fb
haftpflicht	VOS:DL
haggi	>ECCaP
hail	=J_ADT
hair	_aFDC7
hairdresser	P<>ZAS
halben	?C@Ac:
halben prei	?C@Ac:
halbjahr	WV@<FO
hale	G;A_TL
hale ⏎	G<B_UI
half	o(:Ah3
half $	kGD<D8
half board	SBEDa=
half hour	BQC_V=
half is	bFCIGD
half now	YCGFZ6
half of	R?HW8T
half off	A@HEd>
half on	P?^8BO
half price	/L4-u*
half term	XC9SWE
half was	gI?@E@
half year	j158;[
half yearly	aEW?D;
half £	aLDIED
halfway	<X_??;
halfway through	<X_??;
halifax	TSR;FK
haliford	[RCBV<
halina	RRV<;9
hall	QQJ0?^
hall .	Z<]9?D
hall on	JDEMEa
hall ⏎	Ya45BH
hallo	OWXR)"
hallo frau	8R^SD?
hallo herr	Y]<BG<
halv	eQ74<O
halv :	VI@DE[
hamburg	BACCJb
hamish	[>DECZ
hammer	XLON3G
hamper	6;Q8[a
hand	aLGK0J
hand .	_U?;EH
hand back	=S=_GV
hand by	_WCIK=
hand in	RLV<EP
hand it	D?cU<D
hand out	W6J9=]
hand over	bRL<AB
hand the	R^?@EJ
hand your	CbW<D5
handel	=EBB[a
handl	Y@6[;<
handy	QaX5A:
hang	<RTR;Z
hannah	>FV4De
happen	e?=U4K
happen .	P>SXEN
happy	KdRO#H
happy .	a?AZF<
happy birthday	?e>:6V
happy to	aIAD>L
happy with	JE?[CT
har	>S5_8C
harbor	A?ITK_
harbottle	?@XZT>
harbour council	ZWH?H@
harbour court	QUZCI<
harbour office	<K=c?M
harbour row	@]KUK?
harbourmaster	U>@ZDA
harcourt	N[GWH9
harcourt letting	SR@YIA
hard	e@7R;H
hardship	[HFXI;
hardware	QCBZX9
hardware ⏎	YKIXL@
harold	X?>BD^
harriet	?X@BG^
harrogate	>:aaU;
harrow	=K>9De
hart	:YZ@BM
hart ⏎	@YXAJC
hartley	XV?WG5
harvest	B[J>NW
has a	G-R/Km
has already	O*LH@i
has arriv	W>aFH>
has been	?>NkMI
has chang	5T:ZEW
has chosen	ETSZH9
has come	I=DXO[
has days	DbHDK@
has expir	<_J@WC
has given	^?CBFT
has gone	6^9_A@
has not	aRO1CF
has now	K>ZTAH
has paid	OI@aEE
has pass	BaYCH@
has reach	;GDVaR
has set	KDYXE:
has to	lS."Q@
has your	=UBbK;
hasn't	g_A*6*
hasn't been	Yb68>6
hasta	VK"QWI
hasta el	PM-ULN
hat	O9Z_0?
hat sich	;BAfB<
hatch	_9FTDM
hatch ⏎	Y=KZKK
hatchback	McJJJ-
hatchback ⏎	W^DEC=
hate	On=/C3
hate to	NhD9A?
hauptuntersuchung	;k<=>7
hauptzollamt	V>7TBU
haus	7V<UPT
hausratversicherung	@U=UFP
hausverwaltung	S0bK4-
haut	PRaEH;
haute	DeGDF9
have $	e>F=CI
have .	IVaAK4
have a	JH#IbU
have agre	2Wc@FO
have an	@[MD[F
have award	<XR^J>
have been	3UMdTG
have both	@KZJYC
have come	UEX=DR
have coverage	DaEIMC
have found	^PAHH=
have gb	=IAAWZ
have gone	9jEED8
have had	KW<WBN
have it	Z_P*2B
have left	>g>CA9
have moved	UZQEC>
have no	a]:?>H
have not	j>?@@H
have noth	=VV]K:
have paid	S@^1AN
have receiv	D6aSCG
have that	bLFLD8
have this	jO9;B5
have told	E?Cj<0
have two	?NHF]E
have until	_M;C[3
have won	;B[C_?
have you	LE:Za;
have your	a45SG_
have £	K9Z??R
haven	QXJBa@
haven't	b^6#CM
haven't been	U_G@E=
haven't had	N<D@]U
haven't paid	d@EJK@
haven't seen	RRB@RO
haven't used	>UHH;a
having	NWOM9K
hawthorn	P@WTLA
hay	i<;=A9
haya	]GHQG?
hb	V@a47Q
hdb	WaFBB=
he	Q6VQHV
he is	W<@>VT
he'll	-ORQ=]
he's	PPQK1O
head	cY=NJ-
head .	cBA=X4
head up	/l;T62
headteacher	aBFHLH
health	7WM<-h
health card	@aGBCQ
health care	B<D]HX
health coverage	>Q^@KM
health form	D9<?Dg
health fund	K>XTFP
health insurance	OcFEL<
health medical	:M6UE^
health plan	[F<7Ga
health ⏎	VR@?ET
healthcare	JFNMOa
healthy	UP?YH:
healthy pet	UP>XH;
hear	3UEKXV
hear about	?=MTI^
hear from	@X=0Ma
hear noth	<aWEF9
hear ⏎	=SBHXR
heard	JdO1NF
heard from	OaU6>;
hearth	RF@8SY
hearthstone	DSJZP>
hearthstone home	DSJZP>
heat ⏎	dPR;F;
hebben	V03b8H
hebt	IPLS?Q
hecho	aEDDHF
hecho :	aEDDHF
hectar	LF]>JE
hector	6UBcAE
hedge	KSAW@S
hedgehog	>S@cB9
heeft	OHKP1S
heel	NVB?RP
heer	:UMNVH
held	G2S0_^
held in	;;AEUe
held on	87W<Od
held until	a<C6^5
hello	@VXV)M
hello dermot	PHUSM@
hello mrs	GSaQB9
hello ⏎	V:BIBa
help .	Ma>6@W
help you	NQ?BWP
help ⏎	2VObC2
hem	<UX9?U
hemi	?c@UC;
hemo	;9?k<8
hemo tramitado	B;Eg=;
hendrick	@<a=EZ
hendrick ranch	;C_@FR
her	XWO=<K
her by	7_GH?R
here	cII>a2
here !	XC>ATQ
here .	ZNGEa9
here by	r:6;B5
here is	HTUYF8
here's	A*T_a>
here's a	?<?]^>
here's how	;>aTF=
hereby	L@D;In
hereby given	T?DAK_
herein	G@RLNb
hereinafter	@QIJMa
heritage	@O@VI[
heron home	TESSH=
herr	Z[T@"<
herr adomeit	?_U=I?
herr yıldız	]K8LEP
herrn	LZKP:E
hers	@[LWFJ
herzlich	<@H>Ie
herzliche	A?AbIL
herzliche grüße	A?AbIL
hester	=V@IH^
het	gGC;"W
het bedrag	g1X/>3
het niet	dEG=JC
heur	f@G>GC
hey	YaEIG9
hh	@TSWKH
hh ⏎	BWIZO<
hi	UFQa+L
hi !	Oa<Q;9
hi .	>JD_HP
hi all	eLA:AH
hi anneli	aa.73K
hi bronwyn	?XSVEA
hi gwen	FF[XG?
hi its	S<AOFY
hi margaret	QD;_ID
hi mr	U=CaDN
hi mrs	DP;XAU
hi mum	@@DA[[
hi priya	?>HRKa
hi rosa	ZHFVK;
hi tanvi	aT;9?9
hier	OD<T_8
hiermit	LP6aBL
hiermit bestätigen	D1AfIS
high	OA6HTa
high commission	YSRKD7
high school	H:FSG^
high street	:AKKUc
highland	?UEF_B
hija	TVZ;J8
hill	_K-EOT
hilux	EQN_L<
him	W:FXJJ
him .	G@GZJZ
him a	X;>_>8
him by	8BZ@[T
hin	H?HRL]
hinge	aB@=AR
hire	ff""C:
hire of	[UFGG@
hire purchase	2e?6H^
hire £	o?=9:3
his	OMC_;J
history	W=8QEV
history ⏎	XLF>LQ
hiya	LYQTI2
hl	P[SLI@
hm	CII.Ua
hm revenue	NBF6ZY
ho	@]GT@N
hoa	[9@QAR
hoa ⏎	[ACTF<
hobart	FO9M]A
hobb larder	HJJ^S@
hoeft	)"Ri;W
hoeft niet	;.8aD[
hoeft u	@;DbHO
hoekstra	N[=XA2
hoekstra ⏎	;^?[D5
hof	XP<EX7
hogar	ZWDHD>
hogar ⏎	WWDHD@
hoi	SQ2O6V
hold	UBT8YK
hold .	B>@]NY
hold a	LH7a?Q
hold an	aGG>KN
hold and	=BL=Nf
hold for	DKEGBa
hold it	WLP7RK
hold on	@WM[IF
hold the	bPJ7>B
hold until	FZGGV=
hold your	n?F58=
hold ⏎	QHMF>[
holder	8]]0NG
holder :	=gOD2?
holder of	MK[8a=
holder ⏎	=;aD=T
holder's	DWaFH:
holder's signature	MdNKO=
holding	=IbGHE
holiday	S5q6F?
holiday .	Z2^3<K
holiday :	DV@[U@
holiday pay	AWaAI?
hollin	;<6AFl
hollow	b?JN5F
hollow homeowner	TFAZG>
holloway	@eVAK6
holy	E?JJFa
home	X@>ZLN
home .	H-YNHZ
home affair	D?KKJc
home and	bPFBH:
home by	?RKMDa
home help	5DKdF>
home in	4QWY@P
home insurance	TUNYC+
home january	I<JC<e
home loan	UbT3:8
home on	cD76>V
home owner	MAMLNa
home phone	>FKaIH
home with	EYLZM@
home ⏎	XI+X3P
homeowner	XSHVa"
homeowner association	^BQTA/
homestead	=O_FWE
hon	]T7P5C
hon .	]T6P4C
honda	LD>4Df
honour	[_>:?7
hook	U^JGF=
hooray	B:V<>c
hoov	@^IXD<
hope	HTTQ1Q
hope the	USJXL;
hope to	;JY<D]
hope you	>NY=JY
hoping	bD<W;8
hora	5R@WAX
hospice	a@I8=S
hospital	L47b,b
hospital ⏎	U-.Z=[
host	Qc@8>;
hostel	]4PW:5
hot	4bS?S?
hotel	ID]O@O
hotel ⏎	N1Y?Qa
hour	BNa4RX
hour .	<NH<aa
hour amount	:GG]GY
hour at	I?V]EE
hour before	A@HCId
hour free	Db=7SF
hour late	@LdFL?
hour of	L[XBV3
hour or	EBLNKa
hour £	qE=/G:
hour ⏎	eLPFBC
hous	UBa2MH
hous benefit	b@L7E?
hous payment	RTBUL>
house	RSF5aE
house .	XO/EWE
house has	X=^JB>
house is	@J>aGM
household	J3U/Kf
householder	;6DCaV
householder ⏎	CAJIb?
how	JQTK>U
how long	>^E?CQ
how many	?CEIHd
how much	LZ<aG.
how we	?;CCAh
howard	IWaBJ@
hr	"Vj-RM
hr .	HCHN^@
hr shar	>^UDG<
hr ⏎	GOS9XK
hrb	SHH@K^
hrs	@CaI<X
hrs ⏎	OBa6AM
hst	cAE>TA
hst $	gEF@DC
hub	aEBSC=
hugh	6^EGGS
hugo	><Z<Ca
hui	R=;PYO
hui min	O=<QYQ
hull	@]ATT6
human	;X<?Fa
human resourc	>Z=AJZ
hundr	:6L_<a
hurry	W1P7e-
husband	=eABKC
hut	RQ7X9O
huur	Y4=QCW
huurcontract	?^CAHM
hx	;]SAHV
hydro	^C5RH7
hydro ⏎	PH>ZJB
höhe	N9ZDZ8
höhe von	N9ZDZ8
i	dNTHC7
i am	2NS7_Y
i can	CeDBU9
i can't	aQHFA:
i come	l7:<D:
i do	_V<<R/
i don't	aSEFD=
i e	dH6GS4
i go	bHDDDE
i got	a@E=FU
i have	JG<?_Q
i know	]@HEKN
i must	CaX@H;
i need	_K=];/
i owe	5Ih??E
i saw	@aATKJ
i shall	W[JHK<
i will	RFY7AU
i'd	oHI+1<
i'd be	gA@BCF
i'll	K(qJB?
i'll be	dFAJB?
i'll put	:AeFEB
i'm	]@aM":
i'm afraid	TaVCH5
i'm writ	VD?]II
i've	ZELX#O
i've been	>fGJJ<
i've got	K[CVG?
ib ⏎	IeRJL6
iban	U6RF@W
iban :	ZGH>LW
ic	IBNHKa
ich	bL@<2Q
ich bitte	WFE>KX
ich den	@hC:I;
ich die	M>@[CU
id	*VHU?d
id .	WFMR@P
id :	5BKHHk
id card	R_B>BG
id ending	HFFaO@
idea	@UIRGZ
identification	@QFAC_
identity	;L=<>d
identity card	CDDBBe
idioma	X<>NY:
if	_a4)XM
if a	8MVYLX
if any	0OM]?V
if it	NM_M+B
if it's	ThC<?5
if not	a:5*e2
if noth	YVW=C8
if paid	q<;-K=
if payment	aNMGOA
if receiv	PE=@G_
if she	@MKIK]
if that	aJU5>=
if that's	[:B<D_
if the	aS=J1J
if there's	CYLGa=
if thing	aJJIMB
if this	v1'*RH
if we	Vb?:Q@
if you	Ad>"_X
if you'd	MQC+Eb
if you're	^D:T+Q
if you've	HH7bY5
if £	_DDVH<
ignatiu	J:a<;Y
ignore	>3FqS*
ignore if	fKG<MD
ignore the	(?:vE5
ihn	bX=->J
ihnen	47rGHQ
ihnen am	ABZYL@
ihnen bis	6?k9A=
ihnen wird	]D@AHM
ihnen €	1=m@J@
ihr	(dT7XO
ihr anteil	X;OSG=
ihr konto	@1e0W4
ihr vertrag	>J@]DS
ihre	FYYC:M
ihre abschläge	YG;WGB
ihre bestellung	=?[PEU
ihre kündigung	-Z5_BF
ihre rente	5Bk:FB
ihre vorauszahlungen	[DS9GB
ihre zahlung	[>?TC?
ihrem	@AZXLG
ihrem antrag	?DYVFI
ihrem konto	P:T]80
ihren	O@M>ZS
ihren gunsten	3FhBEC
ihrer	"NYbX6
ihrer kündigung	CL@aG;
ii	VCP9D^
ii ⏎	VIT<IM
iii	T;EPJY
ik	b<;?>Q
iker	<^BXC@
il	YP=I@N
il .	G5OW@Z
il aprile	G<>XI[
il febbraio	<P3g@/
il ne	;^C;WM
il reste	^T@:G?
il sera	5KR4]V
il tuo	<]DUC8
il vous	S]DEH:
il ⏎	T6NS>T
illnes	=;UB[Y
illnes .	A@XD]B
im	LMJ@^I
im auftrag	;XB]K5
im jahr	5W]ACO
im monat	EcN;A8
im neuen	JDaAGA
im vereinsheim	a=RN9:
imag	?CFAJg
immatriculation	@dF?G@
immediate	=SKGI^
immer	@TMU9N
immigration	N<7-?n
immobilière	[XJ?LA
immunisation	C<FFEe
imogen	;Pd?@I
impayé	j=?4C>
impfung	@<AAEc
import	a[=AD:
import vat	dH@CF@
important	KT>;YY
important notice	CYDGa>
importe	c%HU37
importe :	a<P7C>
importe total	:D=aMR
impos	fLH>MF
impound	]@AZ><
impuesto	OF?SEU
impôt	a?L4<O
imran	ZET<RG
in !	E<a[@/
in .	Z>9XSJ
in :	aM;P7J
in ?	TCWB]6
in a	[L<IXD
in accordance	D=NNOh
in advance	ia2>=1
in all	dV8==E
in an	aH8A_3
in and	aE.aAK
in any	IS:?[T
in april	AgFEK;
in arrear	i93QDC
in at	XLJ4EU
in august	aKBKME
in autopay	bML@MC
in balance	BFGGLa
in before	[<?TOL
in bremen	G<aBFU
in by	o9=FU8
in cash	CMPaS.
in court	aGMELB
in credit	K0gQA6
in days	^LF9YD
in de	/V1PYR
in der	C<Q>7e
in die	Ma:<EM
in drei	IGa:AQ
in effect	JaNMN>
in england	=GLBNf
in error	@BU_H=
in for	KSB3NY
in force	3_3O7S
in four	YDCZF:
in from	QBD^@J
in full	2KHq>?
in good	VP;M9S
in hand	KX>[D5
in höhe	N9ZDZ8
in ihrem	DAEHLa
in it	_]?7@8
in its	>dCAD@
in january	fK31IM
in march	Q];SCD
in monthly	V:Y5JY
in my	dD99:S
in october	X=LUGN
in on	1/DoPN
in one	l?<P:;
in open	@CEXFV
in our	OGW'OX
in place	7YBBWV
in re	O@^9EJ
in return	?@D?Cf
in so	ZaD@K?
in solidarity	D62a?Z
in statement	ZFY>C@
in store	8><QaQ
in term	X]MEN>
in the	H>JKEd
in them	SSY<<N
in there	QZFWG?
in three	d6HRI.
in total	f@@KF:
in touch	C=a^H;
in tre	W8VOD8
in two	ZPQLJ7
in with	9^XAW7
in witnes	CHLLNa
in writ	+Y8=@g
in yet	aWAC=<
in your	"O~"ZD
in £	==V5T_
in ⏎	ZCO;<^
inc	E;IL^Y
inc gst	@@IJbA
incasso	D5<f@L
inception	[=LFKW
inch	G?HFcA
incl	]<B]PA
incl .	QACaSE
incl gst	_?LLKD
includ	LYTQT3
includ .	NYUOU3
includ ;	WXF>KA
includ a	_AEHY<
includ feb	>VHQY7
includ in	LKaUJ1
includ ⏎	=_IGXM
inclusive	CMLdLI
inclusive gst	JLNhN>
inclusive of	IMNcNJ
income	V/THE[
income $	IG^WK:
income tax	D7OTG_
income ⏎	ECMHJd
inconvenience	=C[@J^
increas	WC;[HJ
increase	6SaHAT
incur	OIG@I[
index	9U@YEY
individual	OAB@Ka
ine	<L=8Be
ines	U=@]<Q
ines ⏎	V@K^I>
infant	=A]DLW
infirmary	O;HAGa
infirmary ⏎	R=IBLa
info	>VDCT[
inform that	U]GGJ8
inform you	=MQDWX
informamo	VZ9J@=
informamo de	VZ9J@=
information	9B<IGw
information .	J>FDGh
information against	M@MMO_
information only	=GC_LS
information ⏎	K@B>Ij
infringement	W;8c@5
infringement ⏎	U<;bA:
ingreso	PBa4F8
ingreso en	TGY;G=
ingrid	:Q^GWN
injury	7SaDLJ
ink	AaFGOC
inkl	38<XEf
inkl .	38<XEf
inkomstenbelast	TBW=CC
inmobiliaria	AS?aJ;
inner	PW?VA;
inner harbour	ZWH?H@
innerhalb	Z=9QDS
innerhalb eine	aF@EHF
innert	ZAVAC=
innert tagen	ZAVAC=
inps	R=a:E<
inr	YAF<N]
ins	FFU>^G
inscription	[QB>X7
inside	?Z6RXL
inside .	?CA=^Z
inspect	*VLT:[
inspect on	?XZ?HL
inspection	ISN39]
inspection ⏎	@MZHBT
inspector	@_<>@Z
install	?c<1]E
install on	FaHCIF
installation	C5QP[W
installer	[^M7H5
installment	q5&W=%
installment $	aA5T?;
installment .	aPNCNC
installment agreement	_?<UK;
instalment	u*&e9"
instalment $	hFHBH9
instalment .	[VC@IB
instalment :	HHI>Mb
instalment is	k=:>K<
instalment may	fGI:GA
instalment of	VG+aO8
instalment on	ZC>WLF
instalment premium	^>GRNB
instalment £	M=YL>M
instalment ⏎	i>=AB=
instant	?<U?^B
instead	4FQLLg
instead of	6LQESa
institute	Y6[=FH
institute of	b?EDHE
institution	CaG>YP
instruct	d1UT;4
instruction	-SNc8H
instruction :	AB@^?V
instrument	X=A?Fa
insur	Is<'P6
insur .	RNKB[=
insur :	/e99GT
insur ⏎	LbOOO@
insurance	LlI+NH
insurance $	N=[;FW
insurance .	7bDBSQ
insurance :	FaLJN>
insurance and	FCABLa
insurance broker	HY=PW7
insurance company	E_@GLN
insurance ends	=SE?DZ
insurance for	FaJFHA
insurance from	GbMIMD
insurance paid	SCSSI0
insurance payment	>NBHaL
insurance policy	@aGFML
insurance renewal	CdMIO<
insurance ⏎	JdV;0B
insure	:JMH]T
insurer	>[Eb5D
insurer .	8LC]EP
insurer has	R?HWNR
int	cDAGKL
intend	;VaBFK
intend to	>aaEH9
interest	j>b";J
interest $	a7Y<GJ
interest %	URVGJ<
interest .	ZWN>Q4
interest added	AGA;Ke
interest at	[YCDD=
interest earn	EJbFK>
interest free	^YEAS8
interest from	Z=Z:AF
interest of	T<^NF4
interest on	TOZ;=N
interest paid	<>9=Jl
interest rate	cV6KH=
interest runs	jC:EG=
interest to	;;b=BO
interest ⏎	DS=AK^
interim	PC]@E=
interim dividend	?F_HHE
internacional	?TEAaG
internal	HGGLNc
international	GP7YZC
internet	HVU[K.
interruption	DAG=Fe
interruption ⏎	@BICHa
interval	@IMZMR
interviewer	A@DH=d
into	GZn0A7
into a	ZRK=P=
into your	)7~%=.
introductory	8_D;a8
inv	S;Bf<7
inv ⏎	aD7[D1
investment	:K;BUe
investor	A=^<Y=
investor ⏎	F?aBA=
invit	5:W;Me
invit to	B<GHV_
invitation	L17TeP
invitation code	FEIGaD
invoic	X@GHOW
invoice	e3/t:.
invoice .	>ORGXT
invoice :	^;@a>1
invoice date	mP2#BH
invoice dated	=K[TMD
invoice dr	H<BaEA
invoice due	6@:lC4
invoice for	m<5PA.
invoice inv	@IXWLB
invoice no	^=>CJV
invoice number	TBB,Hb
invoice of	_DET@;
invoice receipt	?MIdL?
invoice ⏎	mD:PF@
inès	>HaQ8O
inès ⏎	DT_>G=
ip	GIJKMa
iqbal	DYTXG@
ireland	S[K4UG
ireland ⏎	V_N8?J
iron	VQ=U@I
iron shed	;]HWE@
ironbark	@ONIaD
irs	RE@KJa
is	RSLK9[
is $	bIb7F"
is .	N0P48k
is a	XSIM>L
is about	>kXEE.
is added	e?THB1
is all	WD9]?>
is almost	PZCWE@
is an	@YJMOR
is and	S=GG[R
is approv	G=M@_T
is at	aG67LL
is attach	AaR^B4
is available	fLMIJ=
is back	:UC@aK
is being	"L_PTO
is book	QW015]
is by	YDQ>BM
is cancell	666sA<
is chang	2M;kC;
is clear	k>?LE:
is clos	4_5a6M
is collect	bUE;@;
is complete	4@TV9Z
is confirm	[B@<FX
is cover	Rc77CO
is dated	N]XEB;
is december	iABAB;
is down	W7Ca<L
is due	TJa'&^
is effective	>N]FLP
is enclos	]K2N?S
is expect	YMY>IF
is expir	YWF=A?
is february	bNGK-@
is finish	;OBcD;
is fixed	MQTYH=
is for	=DO[D[
is free	;56/^i
is fully	=IDbKB
is fund	CgFHK9
is geldig	BaHEIA
is gett	DU9?TY
is going	JJaU:1
is gone	:SWS@O
is good	/v9/2D
is grant	IbIGK=
is guarante	Q@@d;9
is held	B>BFZ]
is hereby	;OGIMa
is in	4XVFQO
is includ	KEaUC6
is january	75YQQY
is late	_F>CET
is leav	<W<DZV
is left	7h?ZD9
is liable	_IGJN@
is lost	Sc;88B
is march	W;>[=G
is more	<XLGL^
is my	9DEHaY
is nearly	*uO4K'
is necessary	=HCcID
is need	<8W^9X
is no	DQZN7O
is not	4VKZMT
is noth	"+^SBf
is now	Q>NU1U
is off	_bS;=?
is on	/1N[fW
is one	CdLCAA
is only	Of>:K.
is open	ILB?8a
is order	UET<GN
is over	Ll9IL%
is owed	7BUZFR
is paid	LWUC;O
is payable	C3]SFZ
is r	a@8YC8
is ready	H,1L:n
is receiv	k9;CH@
is register	HdJ?DE
is replac	]DJ:JR
is request	bEBEKB
is requir	EW4R>S
is right	3LY7Ab
is runn	?[GXDM
is set	@P?KA]
is spent	Rg7BC5
is still	XFK"Gb
is switch	ChI8@=
is taken	TCH9L]
is that	RWHGU@
is the	@cJTMD
is therefore	7V]BEI
is to	]EPA7Q
is unpaid	a=EBIZ
is until	WWFKL@
is up	Gf-EKI
is used	VP>XI=
is valid	2u?O:6
is verwerkt	=8VWFW
is very	=aBPFH
is wait	9<Y=ZV
is what	ZO>VJ=
is withdrawn	HB@eD?
is your	%UmWM2
is £	~&79"/
is €	q84J>3
is ⏎	X=@HJa
isd	a@CDBX
ish	PJ<:OX
isidro	F?Z@FY
island	O:C=aJ
isle	6][JFJ
isn't	[IZ"LO
isn't a	JB@?Dc
isn't here	dCCFLC
isn't paid	fHABL@
isn't there	7EgFF?
isn't with	LEUD[<
iss	EdHLKG
issu	NaJBN@
issu .	F8=dCV
issu :	KaB8GS
issu at	F;EHKh
issu by	LVa=HG
issu for	1WACdE
issu in	>V?]DD
issu on	UbT4A8
issu to	SJFG[@
issu ⏎	Z_:I=B
issue	He<K?H
issue :	GaEJJL
issue a	TR@FIV
issue date	XZU3FE
issue feb	HfMLK;
issue of	5O?WUT
issue ⏎	PlF>H-
ist	ZGDa.G
ist .	YF<=FY
ist am	a@%W=K
ist bei	D5ZcC<
ist bis	T[I8=J
ist damit	9ATaB<
ist der	W7H6D[
ist nicht	AO,fBE
ist ⏎	<WHVKQ
it	fZS83E
it !	V?<O:]
it .	DVUA3[
it :	^Q@9GH
it ?	TLSJU5
it a	SUP:DS
it again	9^KV>M
it all	QJY>?N
it and	aVK17I
it arriv	hF;;JJ
it as	CBUbJ=
it at	]SW3T+
it back	0QVR1^
it before	RV?TT&
it but	[OB?X<
it by	];O'*b
it came	7Nh<A=
it can	?aQ4_*
it can't	=XZDGH
it come	cFL:=N
it cost	K_?9@O
it could	fD?EJ<
it does	5Xb=HL
it doesn't	U:X[EN
it ends	HcLGMB
it expir	IdLFL>
it february	hB?=B<
it finish	<IA2?h
it for	=bJIPI
it goes	HO^P-E
it has	JXOS<H
it hasn't	RaQ>D>
it in	SHSP'Q
it into	DXf8I5
it is	[O@H=U
it isn't	9Vl3;:
it just	HU]>G=
it last	@THJXL
it look	V:@_D=
it must	b>CVG=
it no	^=CHKT
it now	:EE7Ei
it off	[O;X?8
it on	GGdP%D
it once	PSZHG>
it online	PXH>AP
it open	>VIERQ
it out	[BOQ8L
it over	:][W?0
it reach	dDCFIF
it replac	W<HVHN
it right	PMUXG7
it run	;Q9?Ib
it runs	@mJBG5
it should	I<l;>=
it so	mJ:9B:
it stay	<Ja]B3
it stop	>gI:J@
it the	TOA<>Y
it through	eMB@>=
it to	^Ma-%N
it until	LZW.JF
it up	]GS#9[
it was	GNNa3K
it wasn't	JYW>KD
it we'll	d=9=BU
it will	;CBZVa
it with	YaY7>1
it without	Na:[@/
it won't	ZLK*BY
it would	aHJHJ@
it yourself	_GC<JT
it'll	@GbSN@
it'll be	<BkKN=
it's	TeJ,BJ
it's $	]W?J@D
it's been	9RU:YN
it's due	YVSBI9
it's free	ZAB@8_
it's gone	=MBATY
it's good	EFGKaC
it's the	MaHA>K
it's your	(M]_N=
it's £	XMT8V4
ita	[DYAN@
ita notice	[LZAN8
item	HASZ:V
item :	HE[[H7
item count	NOOaOB
item description	gVNAO6
its	5^aA;T
its door	F=EDU^
its end	5p@@A7
its way	=ImU1%
its ⏎	=ECIFe
itself	^9#Z3[
itself .	PB8_?R
itself and	G<JUN^
iturralde	@][@E9
iva	M@9TAa
iva %	8EDWFa
j	MVKO@L
jaar	2V^4?R
jaarabonnement	]Y8:B5
jaarkaart	=g?;@7
jab	:O6R=]
jab is	@<HaJ]
jack	CJMGAb
jackdaw's	XWH>IA
jackdaw's nest	XWH>IA
jahr	[XF@*J
jahr .	;[C>DW
jahr ⏎	a=O;FG
jahre	:Y@S9X
jahren	=ZBEHU
jahresabrechnung	VDXAC;
jahresbeitrag	_7-a7.
jahresbeitrag von	MCBa?=
jalan	GKKnL?
jam	MB[>GO
jan	a8Fb5I
jan $	a=MR;'
jan .	a?ON8M
jan :	S29V:X
jan ?	iBE?B;
jan am	H<[89]
jan and	;JDV[N
jan at	X5J4J]
jan feb	]DE@EP
jan if	SAAaH?
jan is	QU:[A6
jan jan	2L]EGX
jan mar	iEB;F?
jan payment	KOT@NX
jan so	I45g?N
jan to	?5LLdH
jan will	ZC=8H^
jan £	=>@dU;
jan ⏎	PMJYG>
jannik	UN;VE>
jannik ⏎	UN;VE>
januar	R-KFUX
januar .	YIBYI;
januar :	Ta<=QB
januar auf	;=a=<Y
januari	FVJ8OS
januari .	;lPA3+
januari op	8Bh;IB
januari tot	R<T>a<
januari €	4Mc?CQ
januari ⏎	RUMN@9
january	O/OQYY
january !	D?E@ZW
january $	K>PVAM
january ;	TK<K7^
january ?	vEB037
january am	==CF?g
january and	7UJ@cN
january as	=PMS@[
january at	JH32Sc
january between	9TP=BX
january by	N7EYRS
january february	<CNAYY
january for	JGS5aB
january has	8TLeF7
january if	H9<W9a
january in	U?;6?e
january january	EBC>Af
january no	:=CJYY
january on	:SBXZM
january or	M76YVS
january otherwise	ZMGAX=
january pay	UD[DE<
january please	cG==BL
january pm	O>>;L_
january r	VF@aC:
january so	X&)MgE
january that	JaAUA>
january the	J%HVKe
january then	YAR?Z;
january till	K@KMUa
january to	4KK>aa
january was	6BTM?a
january we'll	M?FXEX
january when	OV@FJR
january whether	F?TDF^
january will	a=@aA:
january with	NK@[RE
january won't	KEGaJ@
january you	;F7U@b
january you'll	:V[DBM
january your	PBX@DV
january £	^*EWF<
january €	^GG@WD
january ⏎	?EDOLd
january's	MPa:U;
janvier	@BCVUY
janvier .	EWAb#H
janvier :	YFa>L=
janvier au	N::1]T
janvier sur	@GAaID
janvier à	bE?=X3
janvier €	a?R;GB
janvier ⏎	OP2PLT
japan	[VOGG<
jardin	YTA9X=
jaya	EJKdJH
jaya ⏎	GMMoK8
je	/UTIMQ
je hebt	=VVSF?
je hoeft	?;@fF<
je kilowattstunde	=ZAAIU
je kunt	NZBSE;
je opzegg	?7AgD;
je reken	>;aSI?
je vous	]8V:DU
jean	SLY@BH
jeder	SJ;5ZH
jeevan	V=RVMA
jersey	aFFLJB
jetzt	Ra@<BD
jeudi	IRW9AU
jie	XCC@IZ
jim	ZQB=@Q
jl	?;D8Hj
jo	7[T[BH
joan	K;N^:O
joanna	DDA>WZ
job	XL[@4M
job .	9L[]I<
job :	LQQ8:Y
job sheet	aBCVJ8
jobseeker's	EO]BK>
jochen	ADH<Lc
joe	UA=?<a
john	CMFAFf
john smith	FLN=Mb
join	"3IHoY
join fee	D9C>g8
join the	=HFD]W
join us	@PQEFZ
joinery	>UJO@Z
joinery ltd	QFXVH=
joint	=VW=DU
jona	LW7^:D
jonah	TEC[C@
jonna	VYZ5D1
jonte	TB:Z@K
joseph	=6YDFa
joshi	@DFOL_
jour	TE)FVN
journey	K@VN5Y
journey .	Q=GA@a
juan	??DAGf
judg	9>a<?[
judgment	M?Fa@K
judgment ⏎	NJDaJ=
judith	W>PAFH
juin	Da;86P
jul	a?V1CX
jul $	aKYEM=
jul to	bOMCPD
jule	T:@@F_
juli	EYKI@Q
jullie	6O@<@d
july	UITD'X
july .	_:UD5P
july to	b7XI?B
july ⏎	JKCK7^
jump	@SCFXS
jun	KdE83S
jun ⏎	[T>MHJ
june	=H?8Ls
june $	U9TV?C
june .	MK3KTU
june ;	X;FBCa
june and	GLN4Q]
june for	C?AHFc
june the	=EF?Ke
june to	:aG?EZ
june £	F<V;]M
june ⏎	EN47?m
juni	aL=6UH
juni .	UBA?aE
juni €	_@O<@B
junio	ZZ;9FI
junio de	SWF?HO
junior	p6?MG4
junior ⏎	dEAAJA
juniper	O?;K@e
junta	i91R=.
junta del	WBAaG8
juror	5>aABf
jury	.3_5;o
jury service	76T7@k
jury summon	@?GLEg
jusqu'au	7Y"1cV
jusqu'au .	K=B@J]
jusqu'au décembre	GI:9c6
jusqu'au février	K_F=?P
jusqu'au janvier	BW<Ea.
jusqu'au ⏎	T=AZV9
jusqu'à	GMG?XT
just	8a;ZYF
just after	GC>cG@
just as	A7I]K^
just for	JNMNa@
just get	KYB@AU
just to	=cCB@N
just £	?EGGb@
k	9bQC/W
k .	KSW6:S
k e	KaMJNA
k is	K[AWC;
k ⏎	Fc]:;B
ka	5d=DBK
kaap	TK<Q>P
kaap mutual	TK<Q>P
kaltmiete	9CXWFR
kamau	@]IGW@
kan	_L3-;W
kann	W<D9TS
kanoma	HFFaO@
kanoma department	HFFaO@
karte	:c0[Q6
kassel	?RCMTQ
kassenwart	UA@ZG9
kassenzeichen	mB62B9
kassenzeichen ⏎	aG?BGC
kaution	O9b9D<
kaution von	R;]<G?
kaylee	MW@HDX
kd	AaL[@<
kd ⏎	GXAaE>
keene	G?ICIa
keep	Sb-LGJ
keep .	81VZWW
keep for	WEP?JV
keep insurance	>^G>DV
keep it	[a<4AH
keep them	=UGB@Y
keep this	-MJ^OW
keep using	FIJ_N>
keep you	LlR<</
keep your	bM+5WP
keeper	HKBGEa
keepsafe	HT>aG:
keepsafe self	P@IZME
keer	VCZ>GE
kein	XQO.W+
kein lastschriftmandat	cCBCH?
kein sepa	bID@G@
keine	MT>NDT
ken	eEG?=?
keng	BLE@La
kennel	PU<W=L
kennel ⏎	FE?ZGX
kennzeichen	^<<5BY
kept	GY4E0a
kept until	>8@K=h
ker	a?BADR
ker voaz	aBB9DR
kes	aBMFZ9
kestrel	EHV];H
kestrel bank	>AZaI?
kettl	WD;UR;
kettle	TDLS1V
kev	6S@YaF
kevin	N_HJM?
key	HP(aBO
keys	Pp0UH"
keys .	>aDWW:
keys are	T]JBK?
keys on	;fHEG=
kfz	VMRJ<I
kg	(FNac<
kg ⏎	4LYPZ=
khumalo	aG;AKO
khumalo ⏎	aG;AKO
kia	5ORKaL
kia ora	6MRKaN
kick	c?G<LA
kick off	c?G<LA
kid	_T;?:I
kids	>F.PgF
kies	MK6W9U
kiln	MXSWH=
kilowattstunde	=ZAAIU
kilowattstunde .	=ZAAIU
kim	aEH?JI
kimberly	I@LMVa
kin	ATGWZ>
kind	MRWK4I
kind regard	;J=ZCZ
kinder	G@DdB>
kinderen	G66:Y_
kindergarten	=GIJIa
kindergeld	7@j<:<
kindertagesstätte	TCC[I=
kindly	oH>T-6
kindly let	l?@>F7
kindly pay	cKL:LL
kindly remit	d@EDKE
king	a;<<NO
kiosk	@_GCY<
kirti	]Z@DF9
kirti mandir	]Z@DF9
kita	]V4P@6
kitchen	;KIHaN
kitchen ⏎	CO93Za
kite	RMIYH=
kittiwake	[^C:E;
kk	J@LWMZ
kkk	=>>ACd
kl	[I7W<L
kl ⏎	RT=[A?
klaar	9OV<C[
klaar .	>Q>AH_
klang	LMNbOA
klasse	ES78A]
klasse b	P=@DG^
kloofnek	PD@SHV
km	e8<N0N
km h	e?>S@/
km ⏎	]CFWJ<
knee	T4<^DL
knock	ZUN3W.
know	BSMA7e
know .	U>UFVN
know by	"V3:6q
know that	8JAcEN
know where	C@B>Ke
know you	=aZ;R9
know your	]H>ZN8
known	@UQIMT
kofi	N<ZVBA
kombi	DdEAG8
komen	328Y8f
kommt	9NfG2D
komt	WPV2AL
konto	T"l=C(
konto .	73x076
kontoauszug	=A>:Ef
kontoauszug ⏎	CC@;Eb
kosten	W@JO5P
kosten €	Y?JRD;
kostenrechnung	]C?TD@
kowalchuk	KR[[C"
kowalchuk m	NE^AF;
kowalchuk ⏎	VV:a5.
kowalczyk	FHZ><V
kowalski	YE?=DZ
kowhai	DG>?La
kq	>D=aBY
kr	hAM='.
kr .	[9RA?A
kr ⏎	f,N11.
krankenkasse	EAg)9R
krankenkasse ⏎	V;U<LW
krei	[VJDI<
krijgt	"JhEPG
krijgt u	5]2X;P
krijgt €	?@bBEB
ks	R>GAMb
ksh	n%RUV"
ksh .	T=9]R7
ksh by	VD[II@
ksh per	YRA@@M
ksh ⏎	e-MGY%
kt	>ePKH7
kto	?G]EIU
ktr	SGD?K[
kulkarni	3;^UEV
kundennummer	DY5T<L
kundennummer ⏎	FZ7V=E
kundenservice	T_IAJ;
kunt	W]8F>D
kunt u	UUE=IU
kurrajong	<[JHDV
kvp	]THAH?
kw	@;>PaV
kwabena	:XL=F]
kwame	YC]4@Q
kwh	eOH3MD
kwh used	aMMKND
kwh ⏎	aO@G;F
kx	N>SSCU
kx ⏎	B@DWJ[
kxd	;dHRJ<
ky	RaN?JR
kyc	??B>]X
können	<a8TOH
können sie	8W@_5P
kündigen	Rm51A'
kündigen .	9o?AF/
kündigung	"]"k2@
kündigung ist	7N:]CQ
kündigung vom	@]@UG7
kč	]3W554
kč ⏎	]3W554
l	CC;a=]
l .	H8WSSO
l €	PC?]?A
l ⏎	RQ9D>a
l'abbonamento	:5BaCR
l'accueil	G_KEH?
l'année	L=V8YQ
l'eau	?HIDFa
l'eau sera	?HIDFa
l'échéance	OCEZH@
la	G^GA3[
la box	CZ?;E]
la calle	;Y;VFP
la carte	AVF<CX
la comunidad	hE:9H=
la cotisation	cDI>IB
la cuenta	a7_->-
la encina	Q;9QB[
la factura	DC_9FW
la galette	cCC:Z5
la haute	DeGDF9
la junta	_?9XD4
la oficina	;cY?J7
la plaza	^M>;AP
la signature	b;?V@5
la somme	K<=eC5
la sua	HOL_;?
laat	6S8;>a
laatste	=a?<GM
lab	RP>;Aa
label	M]NI@G
labor	ODB9Fb
labor ⏎	>KNBNa
laboratory	JEJ?Lb
lachlan	LFC^I?
lad	P?YAY?
ladi	aO76SJ
ladi and	<[JJKW
ladle	9_><[8
ladle ⏎	9_><[8
lads	d;:96U
lady	W;EZR@
lady day	V?HaGC
lag	S;PTF>
lake	LO2QKX
lakeshore	N<JR?a
lakeshore hydro	DLBaLG
lakeside	FM:OYS
lakeview	ZCT@BH
lakshmi	]COLS;
lamb	CQ98]Q
lamp	M>U1QX
lancaster	@F=;Nj
land	HPSV8O
land on	;MFANa
land registry	B=H]HV
landlady	PTGXC?
landline	=>@a?^
landlord	0c[C2O
landlord :	?a?KGM
landlord and	;aYIJ<
landlord mr	=aaDK9
landlord ⏎	@_JMLI
landlord's	Ii:5<B
lane	Z9>&4l
lane allotment	?MF3He
lane surgery	=>FHIc
lane ⏎	WKN4<W
lang	9[7:a8
lange	6dCYE;
lantern	8L8W[M
lantern bank	=J@8Ta
laps	_e0<M"
laps if	Z<GC]>
laps on	Ua=NH+
lapse	@j3:>?
lapse on	CX>RHM
laptop	SK3=d4
larch	;aKNPL
larchfield	8AEcIS
larchfield residential	>EJ^MT
larder	SJIXS>
large	N5?>Z]
large print	@GJEEb
larger	Z=BHYF
larkfield	W^P=A3
las	SB;>Ad
las :	8QAC@_
lassen	PaA?CB
lassen sie	UaBGD:
last	Qc)XHD
last .	ASCPa:
last chance	SVC:[<
last date	t:6>80
last day	DNRP^=
last days	TbEA@=
last direct	?AB[LZ
last instalment	Z?<[I?
last lesson	PQC;?[
last of	BcGVH:
last on	XBDWH?
last one	VT7[40
last repayment	T:>Q<Y
last service	AiI=G7
last test	:cIACO
last time	NE7XIV
last two	]X;9E;
last until	4c=77P
last will	<=GGJg
last winter	IaKKFF
last work	?Ya>K8
last year	eL0J5J
last year's	Ca<64]
last ⏎	gAGBBA
lastschrift	-<1r>>
lastschriftmandat	^AA?GR
lastschriftmandat erteilt	cCBCH?
late	a)JBQT
late .	W>[:LK
late fee	OK8aR5
late night	>VJ[W<
late payment	aGLND;
latecomer	PFBW<U
later	mUN'<?
later .	U[L<=A
later is	PQE;HX
later than	n@T,GB
latest	r"K"VC
latest .	g0d-/5
latest by	X@?AGV
latest february	X<9<c9
latest jan	VK@BZF
launch	N<?;a@
laundry	7aF<>a
laut	PA_7BM
lave	8X9T[3
lave vaisselle	>G>Ya9
law	JbR/>P
law to	>W=@Ja
lawn	@L8]YE
lawn care	DF?[VF
lawyer	@AEIaB
lbs	F@RKM_
lbs ⏎	GAJMMa
ld	<RGHLc
le .	JXU>KH
le :	MYAXE<
le avril	QaU;A2
le compte	^CEWJ=
le confirmamo	;<;]G[
le décembre	e-RJ.I
le er	fB0@=Q
le est	8=?eBP
le février	TK"GYJ
le informamo	VZ9J@=
le janvier	6HNTDa
le mai	CL?>Gb
le mars	P^L42R
le novembre	b:8PE=
le service	L[?<DU
le sur	;C>;e@
le virement	=@e@H>
le à	V<CX>F
le ⏎	AOPH&]
lead	N8E9^V
lead to	RA?;aC
leaf	QR9XMD
leaflet	E:A?e<
league	aJ=QP6
leak	KZH[5D
leanne	LEEUZ=
learn	G06PfL
learn hub	aKIEID
learn to	8AE[a<
leas	DbJEKD
lease	1~'6-0
lease agreement	@[MLLO
lease begin	U_C@@:
lease expir	CaMMNF
lease is	RaHCI?
lease ⏎	=fJEJ;
leaseholder	dE@DL@
least days	=XKLMV
leav	O@NNRR
leav at	IHIDGa
leav the	JbFGG?
leav you	@XOYJ<
leav your	oH,H90
leave	?_RE%Y
leave .	8h<1?Y
leave a	VA>GK]
leave begin	=9d>EP
leave it	j;QA5A
leave the	FS8>WW
leave to	<]>aK?
leave us	9EeO?:
leave your	9I1d>Z
leave ⏎	UaHAJ@
leaver	;YWBIS
leclerc	d[-F1;
leclerc luc	^LE<GQ
leclerc ⏎	Ja;W86
ledger	NCBaH6
lee	T:<Q<[
leed	7_N8;X
leed ls	HJ@AOb
left	=pJNG9
left .	0a2M[+
left :	Hj4<4B
left after	RQC>DW
left behind	OaHCF<
left for	l@4<JQ
left in	^:DGFZ
left on	5mFM;7
left over	6<^aGS
left the	IQ<aD9
left this	B=ZSLN
left to	,KI_<_
left us	:_WKH>
left with	LNa?F@
left your	iF8GI>
left ⏎	HsH161
legal	KMF6YZ
legally	IaMIHD
legen	7j>?C9
legend	^@IJDF
leiden	c:>D@T
leider	Wb1-@M
leider nicht	:_<5GX
leisure	7I?c@S
leisure centre	@?CXH]
lemaire	PBN=E]
lemaire ⏎	PBN=E]
lemon	GBYD?Z
lend	Ga=@BT
lend llc	EEKGNa
lender	GO>7Be
lens	Qa@QO5
lent	a@FDEQ
leo	a<R<@C
leonie	OLQ>LW
leonie strand	KOT@NX
leopold	:_a:E?
lerato	WZ@RG>
les	_8@>UM
les frai	6WC?c<
les glycin	TBY>GB
les petit	MB@_C9
lesen	B?AFbC
less	M<ZN]+
less .	<ADW]P
less deposit	jI<8FC
less than	7X^8SJ
lessee	B^A?BO
lesson	a>'BbC
lesson :	dEC>E?
let	KfC.-X
let it	OQ258b
let the	JGTa<H
let to	YYCB?C
let us	[aQ+.@
let you	Em@=<=
let's	fOBA=7
lets	;mOO5>
lets you	8pCA?6
lett	1^A]@B
letter	R/%fB_
letter .	a7*=Na
letter is	?BU[IS
letter of	998g?Y
letter will	GRG_J:
letter with	B@[AI^
letter ⏎	C;:aXT
letting	TP^E98
lettre	?^?WW0
lettre recommandée	KaIFI:
letzte	bT7N>7
letzte frist	f?>9GE
letzten	<VC:F^
leur	I@FBH_
level	MZD=0a
levi	Z75TAQ
levi .	aIGBKG
levy	k;0Z?7
levy $	_X;L=:
levy for	d?;Q<>
levy statement	]JGVI<
levy ⏎	O?MQET
liability	XhOND)
liability $	EdMKN>
liability on	UG_NO?
liable	kI@:F4
librari	LO:T<V
librari ⏎	VQ?X?9
library	Q>:J6d
library ⏎	_:DJ9O
libro	81R9@f
licenc	EdGGB?
licence	E~*H<'
licence .	LaDQ?:
licence fee	aM>PGB
licence for	;kIDB:
licence has	D=X:Y[
licence is	TRF7?^
licence key	AdGBE>
licence no	VE@X>N
licence number	XLV:DO
licence renewal	FaLGLE
licence ⏎	Ve2QL)
licens	M_4M5E
licens ⏎	VR>G>U
license	Ta:2KE
license ⏎	?aBB=K
lichtbild	FaHFL>
lichtbild und	FaHFL>
lido	>SHZGN
liebe	UGXO'H
liebe eltern	Q<=XER
liebe familie	YTMF@@
liebe frau	JXP3BT
liebe mitglieder	]@@UG:
lieber	Ae_=9%
lieber herr	SWOCF:
lief	ADHFFa
lieferung	I68Z^8
liegt	aND2<W
liegt bei	ZBH6D]
lien	aF<0SP
lien on	FBLGMa
lien sale	f@F>A>
lieu	OD4ZRK
lieu de	?^E@]=
lieu le	R6?a<N
life	;GZEQa
life .	@/HERn
life assurance	T>FNNX
life cover	X_@@D9
life insurance	DN?UN[
life ⏎	=[OJPJ
lifeboat	9?W[EY
lift	c+,;Jg
lift a	Z5A]BL
lift ⏎	c:HB?R
light	LNAZX@
lighthouse	SC;V?U
ligne	VP:W@M
like	UB"IJk
like .	N44/_b
like a	3OC_YC
like it	SJ:V9U
like last	ZBB=@[
like the	^=WAH>
like to	FY=2=d
like your	U9GD[V
lim	R@PV<R
lima	BaE?GY
lime	O?UNKT
limit	UPD1bJ
limit .	VN83_H
limit and	FaMKM?
limit of	KaONOB
limit ⏎	RGZ9JS
limite	iX62=2
limite de	Z^D>J;
linda	WSWAC<
linde	ZT95BS
linde ⏎	[M97CV
lindenau	Z?SCLO
lindenhof	aC8OHA
lindenweg	M=9bE@
lindgren	:;R=Gf
lindgren ⏎	?AXBIa
lindqvist	[F2JSS
lindqvist ⏎	G><SHc
line	KN;@S[
line will	LZ@[B9
line ⏎	MW>C@T
ling	?bXOC8
linge	Ja@8X:
link	FDB"oM
link .	L[@>]:
link to	C=G@cF
linkway	d?G;DD
lion	D<:9Pe
lion city	HNF@H[
lion ⏎	Q@BEFa
lisbon	H@VK9Z
list	S<%XI^
list .	aF=aG3
list :	[IP@EJ
list for	K&<S2k
list of	9a<AHa
list will	JRC^H6
list ⏎	:@@8Og
liste	=ECHKc
litr	J:>TVT
litr at	]FCDW>
litre	QG=OVR
little	M6RDN[
little .	DKcEL@
little acorn	K6MU7[
littoral	=ASS[M
littoral ⏎	>FTUGU
live .	ANE=B_
live in	H[XJK=
live with	Z=IYGM
living	6Ka>NR
livraison	U;W2]4
ll	FED=Og
llc	R[M3@M
llc ⏎	NUP9BR
llp	UOT=EH
llp ⏎	OFX@GQ
ln	>RENIa
lo	PR1X:H
load	a9a4@I
loan	H>9WIb
loan .	;AI=Ch
loan :	EWGA>[
loan a	L>;cG@
loan date	H>^QI@
loan ending	V<5aB=
loan from	C=9]aL
loan is	5CacG:
loan of	LV:=a6
loan was	aI8XMQ
loan xx	V?GaG>
loan ⏎	V<QR9K
local	H;Fac<
local property	>B?dLD
local tax	@KJZ]?
locataire	P[DIH>
locataire :	TaG:IB
location	OiA2?@
location :	GcF@EG
lock	Yf)IS%
lock in	I^:;]5
locker	=^4^E3
locker and	7^FVD;
lockridge	]fT&*7
lockridge isd	a@CDBX
lockridge state	aV:7GQ
lodg	c.NNQ>
lodg :	aFHHKK
lodg by	m?6HG;
lodg with	C>@ZaA
lodge	UcJ63B
lodge ⏎	[aHHG8
loft	T8IN_D
loft ⏎	VFQOJ9
log	Hb<P:N
log in	J_@U@;
logement	X6SS@H
logg	RQDZE8
logistic	=7WRFW
logs	aLJCIC
loire	X5AZ?V
lomax	G@LIMb
london borough	=[MMKR
lone	CRXGZ;
lone pine	CRXGZ;
long	LM'NK]
long as	HC8W5c
long term	LAHHMa
long ⏎	a@AMFU
longer	@h?bD'
longer .	LZ:W?F
longer appli	9@HaFZ
longer be	FgJFF9
look	KQT??W
look after	O^LV@1
look again	E?HWF^
look at	-_OBG]
look for	QQ];H7
look out	W;_5I;
loon	^CYGJ=
loop	R?FCXV
loopt	,_5Ba8
loopt af	?eCIG7
lorraine	T<<XJP
lorry	MW>=LS
los	B;V=W^
lose	EV,G,d
lose you	;^=Z?9
losing	OaJHE?
lost	Pq-28H
lost .	Zi447*
lost property	R??FM[
lot	a8HZL=
lot .	N8S<aB
lot :	UJ@RGQ
lot ⏎	k<7J94
lote	B;a=HV
lots	e656YD
lots of	cDDAGB
lottery	CC>EbD
lou	:J:a=S
lourd	eABG>=
love	Q>XLRH
love .	^XAGB@
love from	TUED@R
love the	]GE?XB
love to	aD;CX8
loved	@NcGF=
lovely	_;LY7G
lover	81A=n8
lover ⏎	?9DBh=
low	S1UAPX
low .	a<G<?Q
lowe	ONI?G]
lower	aT988S
lowther	5TeIGJ
loyalty	@[VRE?
loyer	Y[/Q:-
loyer de	c8@MD:
lp	4H[F@[
lp ⏎	;C_@FR
lr	9hGRF6
lr kxd	;dHRJ<
ls	EP@CNa
lt	G[KYJ;
ltd .	ZG?OGS
ltd ⏎	Q?cEEE
luc	aXL1=C
luc ⏎	c@S>GB
luca	OTE]J7
luck	6=_WEL
lucky	6AS?f9
lugar	BAEBFg
lugar de	GCIGLc
lump	D5bW=O
lump sum	>J[JN[
lumpur	CILaLH
lunch	HF4>Ta
lund	8K7VR_
lund ⏎	BB@ZG^
luz	SP@9IX
lycée	N:8V=[
lyle	;?D[WY
lyon	=ODOHa
lyon le	PTJVL@
lyon ⏎	8HFSKc
läuft	=j*,7O
läuft am	XU@<@O
m $	fME>HD
m .	QZDXF8
m december	Z966c9
m k	;@<;Bg
m pesa	Q9bY9.
m ⏎	FZWU7?
ma	P>C9Af
maak	iN=7D;
maak dan	^SI?LH
maak het	dAACG@
maand	I^V/=B
maand .	3Z^<B:
maar	;7V]?P
maart	FYLK)O
maart .	KVCI/T
maart €	R=];AE
mabel	DNEbH@
mac	;HDAEc
machin	C^F=a9
machine	5Q3T6a
machine was	??GXK^
madam	CkO<T-
madam ⏎	OYT>W;
madame	NQII8U
madame monsieur	KX>9DW
madame ⏎	7R?aEP
made .	aJ>SD=
made before	P:HEW]
made for	;ON]SJ
made in	@SQCIZ
made on	1PYZ:X
made the	[PD[G>
made to	QDRB]?
made ⏎	MGNDNa
madrid	<U94B_
madurai	?BJDKa
mag	SHNYB4
magazine	]PGQ@>
magistrat	W57Y=V
magistrat court	Q:<[AS
mahnung	a-1^;0
mahnung ⏎	o<@.A=
mai	=CKHUa
mai .	GNC@J^
mail	>[lDE2
mail .	UDM_C8
mail by	5BaPDK
mail it	Q:a:BH
mail payment	?MMaPW
mail to	c88K=Y
mail will	LaMILB
mail ⏎	IZc991
mailbox	]QVCD<
mailbox by	[JWEF?
main	HV(=Fb
main street	K^D?PL
main ⏎	BKBGKa
maintain	WE:SGX
maintain sufficient	]D:VGB
maintenance	g:F%0X
maintenance ⏎	LGKBLb
mairie	JI8D/d
mairie de	PO=J5Z
maison	A9A<fD
make	gMBFED
make a	SdG@>7
make it	[9V:OJ
make sure	aU6Q>,
make this	b=ECBU
make your	h:B<DT
make £	P?TY@:
maken	a9T1?R
maker	6a<V^5
making	IL<=bJ
malabar	=[<CIS
male	P;E<Gi
male ⏎	GCLILc
malerbetrieb	cE>EBD
malik	>^HDEN
mall	AbEJ?<
mam	?V?<;c
mama	c;X4:D
man	]<C)N^
man was	IW@BH[
manag	?UFUMS
manage	bK?;FM
manage it	aDIDNA
management	aE@DON
management office	RC=aIJ
management ⏎	]QL9V;
manager	<ORKSY
manager :	?9MHIg
mandat	[U=RB6
mandate	3J9aCV
mandate for	?U@LG[
mandir	dV=AB3
mandir college	]Z@DF9
mani	F>IQ_D
manor	Z:A>_F
manque	d872:^
manufacture	Y@IDE[
manufacturer	=JGNLc
manufacturer's	;QEFaE
many	EM-YSY
many of	@CGIIc
many people	?DHK[Y
many thank	G?Da?R
maple	WU7LSD
maple harbour	XQ?9SS
mar	LY86XU
mar at	WNG<BU
mar mar	H?LGNa
mar to	J@SQWN
mar ⏎	S^.8SG
march	QV55T_
march !	MV463a
march $	W=[:@?
march .	QZ:8TS
march :	J>8Q<c
march ;	JYT9;R
march ?	g<BBBD
march and	-aHEk@
march are	WZKKK<
march as	SPEYM@
march at	]2L56^
march bring	K>A^?N
march by	;Q[AM]
march has	;U>CF]
march if	Y7DBAa
march is	/T;e>H
march on	GaIHGK
march or	TG;?D]
march so	UOW<DK
march that	PaIIK=
march the	IUU8W@
march to	SI-?TY
march unles	[a;=B3
march when	;V]CK;
march will	]@XIW2
march with	@]BDCS
march £	O=WZ=9
march ⏎	9d#HCa
marchetti	CT@[AH
marco	>TBHGW
marcu	KK:48h
mardi	P4:8:e
margaret	SaDY%8
margaret kowalchuk	;T<bIF
margaret your	U]EBG>
margaret ⏎	KRXV?2
marguerite	LU6cGB
maria	IhJGI6
marina	UK=3[O
marine	4[BCD_
marisol	PfH5F?
marisol ochoa	7i@C@D
marisol's	JXZG9>
marisol's cake	JXZG9>
marital	WZNDL?
marital statu	WYNDL@
mark	:aZ;BO
mark :	HeMHN:
market ⏎	_9<>W=
markt	?[CCHS
marlowe	ZWCQA;
marri	2BTCBk
marriage	N57Y?a
marriage certificate	U@=]EC
marrickville	bUBF?>
mars	YI_=":
mars .	SUNS99
mars kr	R5_<;5
mars €	GCa?BD
mars ⏎	OcBBJ9
marsh	SWO6PJ
marsh ⏎	ORX;BO
mart	U-YDSA
marta	W:;OBZ
marta ⏎	?ED:Ge
martha	:CJSIa
martin	7VW5DW
mary	S?YCDM
marzo	ZLNT(>
marzo .	H?/a:T
marzo de	K_QM89
marzo €	a<S9B=
mask	YHLXH@
massage	6hEBR3
master	a><XB7
mastercard	a.;gA.
mastercard ⏎	TDIaL:
mat	FG?SM[
match	W.dGIE
match on	Y>UYDB
mate	FA9SYV
mateo	RX7M;N
mateo ⏎	=_@IFU
mateo's	eUCC>7
material	MFLS>U
maternity	DPm/?6
maternity pay	95h<BN
math	.IO1ac
mathematic	M@]@EK
matrícula	QZ>9X:
matter	a.9VVI
matter goes	aEJFGC
matter is	NEFaL=
mattres	AF9ZIV
matur	?da78+
matur on	5ba?@2
maturity	Ac^F83
maturity .	[QUGF9
maturity date	5Za>FK
maturity value	?TVEJP
maureen	VdYD4*
max mustermann	AJLGNa
may	T]48Ga
may !	O_FBA?
may $	a9TJC>
may .	Ph2DID
may also	[YONO?
may and	;;?YW_
may ask	JOW:<X
may at	Q=HHFa
may be	YF2/Pd
may cancel	@LJIN[
may concern	>8YCKa
may enter	@PIaJH
may follow	hEH9J?
may have	Ma?I=V
may i	VYDHJ@
may lead	cJIBGE
may need	AH8:]W
may not	MbG=DH
may pay	e@D:DP
may so	8GS@Ec
may start	?<GHX_
may stay	E?HGIc
may take	LcL@KI
may the	@FH]KR
may to	[NON@H
may we	a8RVB9
may ⏎	FES8U_
mayo	KK6a@L
mayor	3G>@]^
mazda	Y?AWV8
mazda hatch	Y=KZKK
mazda ⏎	XIF@W:
maître	n:<7@7
mb	JZC?XJ
mbbs	C>JIMc
mcst	QBU:Da
mcst ⏎	VDU<FV
md	EKF;Fd
mdm	NVUL5J
mdm brandt	RYDTH=
mdm lim	VOZEB>
me	xH"BK@
me !	>SE]BE
me .	[V=<@L
me a	QK=N>Y
me before	_;@=VN
me by	g<,.XG
me on	b>?AGR
me the	;RFaFN
me till	]G@N@?
me £	f?A=DD
me ⏎	AFLIMa
meadow	_DBQL?
meal	H8QDaT
mean	XdB:3H
mean a	XG@XFJ
mean you	UR]FJ9
meanwhile	XAZ>CP
measur	S>IJ^A
measure	A;[9aL
measure your	>G^=EP
med	MQ:S1U
med .	TB;Z8R
medical	Da7BCa
medical aid	RB7UJU
medical card	[aAGK5
medical center	_=ASJD
medical centre	AGKEJa
medical insurance	H?TKNa
medical payment	JcOOO>
medical record	EEOEOa
medical scheme	PEMJ@Y
medical ⏎	D;B[[E
medicare	V:E56f
medico	=a@5DU
medien	O9;D?[
medifirst	BF[=KW
medifirst health	BF[=KW
mee	YK:KBR
meer	DC/g:M
meer te	BB@cG=
meet	Z+>0Dn
meet january	<KGKNd
meet of	UD;;E]
meet on	]6<@?[
meet you	:9AU[a
meeting	>?[GIX
mega	SHHIa<
mehr	,]4f@C
mehr .	BaFFIC
mehr offen	<ABdJA
mei	T4JL3^
meine	a7Z<?4
melden	0N:TDd
member .	?:A=>i
member :	*Oa@>^
member are	CBa?DT
member fdic	DJHBLa
member id	@VM@IU
member mrs	GG[TK@
member no	=UHDHX
member of	P7MUAY
member since	@[BEAR
member statement	?F?HHc
member who	RXVSD:
member ⏎	L=MUGV
membership	Dn"W"F
membership card	FfKF:A
membership is	JPA0Ba
membership will	>eIEM=
membership ⏎	:]BD@Y
memo	aI8L?M
memorial	SCUWA:
mend	Y5NA4]
mend .	QDZ>JP
meneer	EXIF>V
meneer de	BRA=I]
meneer hoekstra	TUCTG:
menon	=CSAIa
menu	X=:LTQ
mer	C@HaG:
merchandise	<b::;[
merci	H(Jf>P
merci de	^<EJKQ
meridian	AG@ZH[
merlion	8YX=CX
merrion	BOCPa@
merry	=CPd>8
merry christma	LJ=bG@
mes	UaRF85
mes .	9aCWG>
mes de	?_HCKJ
mese	HJS8aH
mess	UD9aH@
messag	VaF:GR
message	@NAb<L
messr	VS:YJB
met	4GIVRY
met by	8H:iK?
met de	O?]9HA
met december	a>R:B=
met februari	@TAO[:
meter	eMBE1J
meter .	YZ@WC4
meter read	W>S.FZ
method	KRRF?W
metro	G:CYD^
mevrouw de	/S4a>T
mevrouw terpstra	aNQ8IA
mevrouw vroom	TMA:?X
mews	NW=]G:
mews ⏎	IW?^G<
mg	8QT<?^
mh	IfDFJ:
mi ⏎	@QVJOZ
mia	K@CUJV
mick	2AU<Ad
mid	?@A^Ga
midland	?PMBa=
midnight	AW49gJ
midnight .	<LE?;e
midnight on	TZ@;a<
miete	BL%[9a
mieter	M2WQAS
mieter :	C=TWGU
mietverhältni	=d<LD9
might	aZ<??B
mijn	a18:?]
mila	GH[??T
mile	6bCF*W
mile ⏎	3T<U9^
mileage	>Yg.DM
mileage $	WGYDL=
mileage ⏎	@UXAMU
milk	k<C6HH
mill	TGW,EW
mill lane	aJ<>GL
mill road	R@IJKY
millbrook	HVZRB;
millbrook public	CHaYJ<
million	0DLHiF
milner	[H:Q?H
min	YU*CWG
min .	TZB=Q>
mind	aR+Q3;
mind ?	TIJaL:
mine	KUR>7Y
mini	C3<SaM
minimum	mW,0<O
minimum payment	lC6@E6
minimum term	0h?56Q
ministry	7Xa9AP
ministry of	7U]:AR
minorée	aEGDDB
minut	)II@Kp
minut .	RQ:=OS
minut and	EFKJLa
minut before	?<AXBW
minut late	EMaAKD
minut of	/A<>Si
minute	3RAIXX
mir	c0J19U
mir das	bA:?JS
mirador	;CVXW=
miriam	dC;>GK
mirror	BbJDEF
mise	MQ_5=D
mise en	KUY7>I
mismo	X]E@H:
mismo día	X]E@H:
miss .	H_UDJ@
miss a	aCE8D]
miss payment	gBC<GA
miss the	LN_6T;
miss you	MM6XRM
mistake	aA:ZEB
mit	.dQRL?
mit .	MIT=IU
mit dem	2Wa>DS
mit der	/CCeC[
mit freundlichen	@WM?LU
mit ihrer	=PE_I@
mit verwarnungsgeld	iFBBH4
mitbringen	VS<@JT
mitgli	:dBQB9
mitglieder	M[WN=/
mitglieder ⏎	S<[RA6
mithin	aDLC?@
mitte	WAU<HI
mitte ⏎	WAU<HI
mitteilung	5BdSE:
mittwoch	<TZ@CP
mitzubringen	EaJIL@
mitzubringen sind	EaJIL@
mixed	CACFcF
ml	MECbBC
mm	>YIWHQ
mme	DQO=-a
mme solène	:V;:?_
mn	ELIGIa
mn ⏎	8PKGKc
mo	2aARRJ
mo ⏎	AcFEH@
mobil	RKX;JF
mobil ⏎	RKX;JF
mobile	HJGY'^
mobile :	7WA^>L
mobile ⏎	V=1V8U
mode	FSHaJ>
mode of	DYPWN>
model	BPC6[U
modem	=@@hIA
moet	aa7=E5
moin	IUJH[?
moira	?VF?LX
mois	4aPJOD
mois de	?CZ]H8
mokoena	^HIQ5F
mokoena n	aHAFJA
mokoena ⏎	TJ?[AH
moment	VN@;<X
mon	I<C.Kl
mon dec	K@A9P_
mon feb	=A]?B^
mon jan	V5C6:f
mon to	@>=GZ]
monat	bY;E5/
monat .	a9S<KA
monat möglich	aD@CIE
monate	GbP.=F
monatlich	ICa4;U
monday	[C/JMW
monday .	dBHHD@
monday april	:JEQKb
monday february	??GHUa
monday january	l663DL
monday march	DN>Y?V
monday th	fHFAG>
monetary	@K_HLJ
money	p/a@K7
money .	9NSPaK
money and	aJJHHD
money back	P[O<>M
money by	k4JH>2
money in	^D1IYK
money is	a7T4RE
money no	i>?=<?
money on	fL:88I
money order	n?@KA5
money out	<NBCAc
money stay	E?IHIc
money to	RA^CA=
money's	PCN@aJ
monitor	]YOH70
monsieur	OaE11T
monsieur lemaire	PBN=E]
monsieur ⏎	UW8G>P
montant	V.CZ4K
montant :	H;T^B7
month	RoH?N1
month $	l3>LK:
month .	>aRC[<
month :	URC3SV
month after	_4]<A>
month and	Tg'CAD
month as	CJKaL<
month at	Ic7R;E
month deal	@dKCEA
month end	t/V&5/
month for	?=<3iQ
month free	PHB@a<
month is	PHaQK1
month notice	;jFCI9
month of	FgY@95
month on	S?GBaT
month payable	?^GJML
month so	1Vb;X7
month taken	AYI7I[
month the	EYW?KF
month to	>aW.3T
month until	MWCYE?
month's	S*)d:U
month's notice	E7BeIL
monthly	MIK@4f
monthly account	MEF@Ca
monthly amount	PAZTG7
monthly contribution	]T:BEK
monthly direct	NI9cA3
monthly payment	OHKP>V
monthly premium	aHG?JJ
monthly rent	8cLHKJ
monthly salary	LV_LO>
moon	I9<;X_
moor	_W7Q<6
moorline	<Q@[CT
moorline ⏎	<Q@[CT
moose	aQIBKA
more	AaMW:K
more .	Ic9P9@
more days	HaJIH?
more from	NA;_V;
more on	S_OJM@
more to	B;[aH@
morn !	8<E[d7
morn .	?[Y5MN
morn of	fAAFJA
morning	kGA<D:
mortgage	L['a0K
mortgage account	@NBXIX
mortgage company	KFCiG/
mortgage statement	aMJEPG
mortgage ⏎	P[C:?T
moss	5-RRRa
most	MWU7FS
mot	Mf@S5;
mot runs	?eJEE@
mot test	Y]KKF=
mother	S5?DY^
mother's	O5HJZZ
mother's name	J:NKNh
motion	AKINMa
motor	OX;FSK
motor finance	QA?YJT
motor insurance	VSS3BK
motor vehicl	JOA8E^
motor vehicle	<aHTJN
motor ⏎	X[>K:D
motorist	GdMLJ;
motorist ⏎	K]NNM@
mount	HJHWa4
mountain	_MGSL<
mouse	aIGDHC
move	1a]<AX
move from	;T_FCF
move in	aV<<8M
move out	:h@WC2
move to	0[SP9P
move two	;GY@^:
moved	UKU%(^
moved in	bV78DJ
moved out	CPd;I7
moved to	RQ7Q<[
moving	1bBIUL
moving !	>=BGW_
mph	O?IKIa
mr	KZNL@L
mr .	>LQP^I
mr a	FfIFA8
mr achebe	ACFFLd
mr and	LYQNJ;
mr b	?M@=aU
mr desmond	NDVXI;
mr e	]FI>BW
mr j	HQT@FS
mr k	aRDCLB
mr leclerc	fG@AIC
mr lee	UIHXG?
mr lim	@BCYJY
mr mokoena	XO?WF9
mr mrs	?a/NWP
mr mulhearne	R>aDFC
mr osei	U>U7Ha
mr p	HJ6^NP
mr r	:]b9K:
mr rawcliffe	bH?@T;
mr s	QTOUB5
mr stanley	VAGDGa
mr t	T=PW@P
mr van	QWAWI=
mri	@BGFLd
mrs	JIX^G<
mrs .	LQAV:U
mrs a	OI6_BP
mrs adeyemi	DSJZP>
mrs b	[GEXG>
mrs c	NF?WMU
mrs d	FBCPcC
mrs e	PK=^LB
mrs f	6NCaFM
mrs j	[[KEL>
mrs l	;?@BKg
mrs mulhearne	X@a:E<
mrs p	?CJYDa
mrs rawcliffe	OIZ7Z5
mrs s	@RIAG^
mrs winifr	8aM^C8
mrs ⏎	EJLaLC
ms	A^@T1X
ms a	lA>8F:
ms daniel	bP<>G;
ms leonie	KOT@NX
ms r	ACJBKb
mt	>c<YE7
much .	_M7ZF:
much tax	CK]>NT
mud	Y9;ZIJ
muda	IaJMO@
muddy	CB9[WW
mulhearne	eO[A,*
mulhearne ⏎	aXL?59
multi	;aDCET
multi trip	GaKJH>
mum	CY-UKP
mum of	EYCaA;
mumbai	BW<QEX
mumbai ⏎	<WFDKa
municipal	h^3;2=
municipal court	X?GUFN
municipal de	QO<?BY
municipale	T@DZB=
municipale de	T@DZB=
municipality	ZH;OFP
municipality of	V;>PFV
museum	@gO@D>
museum on	P@XKIO
museum ⏎	;YV>PF
mushroom	DEaEW?
music	VE<D7a
musikschule	aC7NA;
muss	]]9D?C
muss bis	aY8EG=
must	th("V3
must ask	^V?LL?
must be	oW"6L<
must come	<_I>GP
must end	@CIGa>
must get	dBEGEK
must go	@PMEa@
must have	SYG66Q
must not	>ZCCHQ
must pay	QAYCa7
must reach	kB37AJ
must send	DE;MJc
must take	<aFEDM
must tell	A_YBK<
mustermann	?SG?I[
mustermann ⏎	?XIBLY
mutua	>SEBDa
mutual	PeID9E
mutual bank	LZ><AW
mutual ⏎	:fBSG9
mutuelle	NOSS0G
mutuelle des	BXVO>G
mutuelle du	WK5M@V
mv	@WHMaE
mwst	d<O7:G
mwst .	bDP:<?
my	gU,<JH
my account	q=6:D5
my daughter	?ZFDKT
my last	A]A=CU
my wife	a<HHFN
myself	XQX?C;
más	H.:^SR
mängel	<aWAE;
märz .	QHTWA7
märz im	SCWOD?
märz ⏎	<<CB]Y
möbelhau	NACQ];
möchten	Mh8;?0
möchten sie	;h?FH<
möglich	XYD,:S
möglich .	^QL9=>
mühlgasse	QBL;B[
müssen	6DN_HT
müssen nicht	7;OaIW
n	P_?O.P
n .	]RPH95
n a	6MQdLM
n mulhearne	JB>ZIQ
n th	;ZHUMP
n ⏎	][4D2M
n'a	d=?8W;
n'a pas	d=?8W;
n'avez	J01f@U
n'avez aucune	T8<TH_
n'avez rien	;FDeJ>
n'est	;e>XAC
na	QZXM-%
naar	VEN/VR
naar de	a<97a;
nach	L]4RCN
nach dem	KVE-?[
nachzahlung	V6^@40
nachzahlung €	X=QH9@
nacional	DP?=J]
nada	*3Ym92
nada .	6=aV?=
nada pendiente	:A=gGA
nadia	QH4SBa
nagar	NYDYG=
nagpur	P>SQMW
nair	8@=KRe
nair ⏎	@F@NIa
nairobi	a/W2PF
nairobi ⏎	c8]8;7
naissance	DiGFI:
nakagawa	5XBaEI
nakamura	bABEGK
namaste	[d8897
nambiar	CIBHKa
name	:f78Gf
name .	]_IBF3
name :	0[EG<c
name a	H?NLOb
name and	V=B;Be
name are	DGCGKa
name for	;<BBaW
name has	]VE>C;
name in	8U=CEc
name is	>bLFHH
name of	T@AVAV
name on	aB89OQ
name to	<EKLKd
name will	P>LZLS
nana	B?IKYX
nashik	>=]QEU
nashik ⏎	A?^SHH
nat	D@W=Jc
nata	SAY=GH
nathan	@HC@Ma
national	HNd2FN
nationality	FgIEH?
natural	pY6/?:
natural gas	gHLCO;
nature	_9S?FQ
nature of	R@LIO_
nc	cMODP?
nct	UdBEA8
nd	Z9NGTF
nd dose	GBLHLa
nd february	UBW@S>
nd half	eHABD?
nd instalment	@I_>HV
ne	=a0Z=L
ne pourra	N^DCG>
ne souhaitez	FaLJN@
ne vous	BFGb?;
near	J4R57i
near you	>4;;<m
nearly	+kH'[?
nearly over	@hLK?@
nearside	V=GFC_
nebenkosten	T<SFIU
necessary	8KBYVQ
necessary .	;CBaW?
nee	CMOaOP
need	JM=UMV
need .	(5ZZaO
need a	SU0B^?
need an	FaEJJE
need before	MQCa?9
need by	[N=Q@L
need do	?:VLI]
need for	GBFHMa
need it	n954@O
need more	ZVHEI@
need not	2HFb<T
need the	eK:"TO
need this	IB=>Ed
need to	1MOe'a
need your	VS4BZA
need ⏎	=MaAIV
needn't	"%[b7c
needn't do	39;OIj
neft	?HaAKM
negative	DEIFEd
neighbor	V=HDB[
neighbor ⏎	P?IEB_
neighbour	N.P(oH
neighbour of	]8F@SM
neighbour ⏎	^>CHW?
neither	i:>;AO
neo	aIK04R
neo ⏎	_WS=>4
nest	YTG<HK
net	W-v92*
net loft	PHUSM@
net pay	E@n<E0
net to	9HdEEA
net ⏎	^=_6?@
netball	VA?WEJ
nether	_H?IKK
netto	J1i-8A
netto €	;Da?DO
network	1Y7K[P
network .	GcNML?
network ⏎	C>KJEb
neu	TD3:YX
neue	4^(?9c
neuen	PcN*;C
neuer	CDNI>_
neuer saldo	;@;RCd
neuter	]AB;Fa
never	UHR)SZ
never ask	ABa>AU
never came	Kd9D@B
new	HM7M[X
new addres	C>HTH_
new agreement	FaNNNA
new amount	-8_^=N
new balance	U?9]E7
new boiler	aHKHY?
new card	&XIW6X
new certificate	?aD[G0
new customer	F9FBg:
new day	>HF>Dd
new deal	Lg978G
new document	=>H^FY
new home	Z[B=B=
new monthly	;A[TJQ
new one	LdDH>D
new ones	:aG79T
new payment	g??DJD
new place	=:[SHU
new plan	?fJVH9
new price	FM?Z>Q
new rate	N6g7CA
new season	CcGAT6
new window	BFJGaD
new year	S90*jP
new year's	Y[CEH9
new york	aJLCMM
new ⏎	;CKNHd
newcastle	@F?H]Z
news	DAeH@Q
news !	5SXUa2
news about	GE_WK9
news from	MYPG:P
next	BH;O?i
next :	X=ICL]
next bill	?[Ka?*
next check	<d?UDG
next clean	BH?cD?
next day	9VF>BY
next draw	AHbEBE
next due	8@TJJ^
next in	<]HDEW
next inspection	@5?CCg
next instalment	gAEBG>
next meet	HECEFa
next month	VVA?GS
next on	FXCaE5
next one	HVQ:TM
next page	KaOaO7
next payment	Y4aDB?
next person	ZAGGa@
next season	9?J]GZ
next service	5W=KCV
next term	G[D@GN
next three	VEX;W>
next time	YKZ@F?
next twelve	<KHAG^
next visit	BHIHKa
next year's	T<HAGb
next ⏎	;>?AEf
ng	WRC?GW
ngozi	<T[HU6
nguyen	KaRHA5
ni	A9VAJh
ni ⏎	JFSBNa
nibbl	OB>=M[
nicely	Ma@BS<
nicht	4RBq"H
nicht .	@01g@V
nicht bis	bY<2G6
nicht mehr	0W8hAC
nicht nötig	ASO;KY
nicht tun	9>?aKZ
nicht von	>gEDE5
nicht zu	6;aYJU
niemand	L9[>DX
niet	AS1P"d
niet meer	8M9b@J
niet te	/&[a@W
nieuw	<gD<E<
nieuwe	LL9XBU
night	KQ>Nc=
night .	OXAUO?
night :	9YCaI;
night before	PFC@E_
night from	DCKKa?
night of	a58@VG
night ⏎	TPOV2C
nil	"9L~3A
nil .	1:5gFZ
nil ⏎	=LSm7%
nine month	>VX@HI
nine year	@R;UET
ninety	cJ<GG>
nl	IGY=UJ
no	;VD]DZ
no .	G]QQ7J
no a	P^NRK>
no action	,7QiAV
no balance	CE<e>7
no card	aM@:W6
no cash	a];?O/
no change	Eb=<S?
no charge	C=T.Wa
no child	fFFHD>
no claim	UD?;G_
no court	;EAaFR
no direct	jLG5J@
no earlier	FaGKIA
no exception	j;@8E:
no exit	@QAaF;
no extension	?MCAQa
no fee	M=?WBZ
no fees	B<A>Bf
no form	>?^?HX
no further	PQMc<+
no gap	UWJJF@
no good	:HDKCb
no health	DbIFK<
no hurry	b?Z@F6
no interest	XW@AXC
no join	9<DAh8
no later	j@a"?C
no longer	9eMc00
no medical	CZHA]6
no money	Y7[-<[
no more	LV3a=/
no need	+L_O=W
no new	9Ie:CN
no obligation	44=9gW
no payment	E84d>S
no penalty	5CCiJD
no play	VBIB?Z
no problem	;:>Z]P
no puede	a7EEEY
no refund	Ua4M5A
no rehearsal	=DIEDc
no rush	[:ADDa
no se	.@;dE[
no signature	Q[IUI>
no tax	XTZBJ<
no te	=7F[<Y
no tiene	:7R]CW
no valid	YYFMG9
no water	@EJIIa
no ⏎	FWWU?B
noa	bGBCLL
noah's	;XG<Kc
noah's place	;XG<Kc
nobody	=JNdT>
nobody will	4ZYWA;
noch	ka,079
noch bis	=c+JNK
nog	eV'P24
noise	<EFFEd
nom	DgB9>H
nom ⏎	LcMLM<
nombre	c;4?HZ
nome	7MX>IW
nome name	=EHDMc
nominat	CLaCK=
nominat account	DM_FL?
nomination	@TCBDc
nominee	>aBDLR
non	XX*V1A
none	BC-bE[
none .	?>HJCd
none ⏎	9V?OUP
noon	LG"/[a
noon .	7P=9[[
noon on	PQ4I^F
noon ⏎	W@A=NX
noor	8aA<TV
nor	[2<XBU
nord	SK^G@9
nord ⏎	ML_J@;
nordlicht	DaV.:J
nordlicht versicherung	CZD:JU
noreen	TaT8/H
noreen mulhearne	Yb9AG7
noreen ⏎	QL^76J
normal	A#CKPm
normal day	<E?=V_
normally	;7g:_<
norman	NB<X<W
north	KLAH:^
northern	f1Y0:G
northgate	BVMHa?
northline	AKGbJ>
northmoor	^GET;D
nosotro	5aDSDA
not	VW=JYA
not .	];L@KT
not a	/LOWEb
not affect	BCIDJb
not attend	P==VCV
not be	FL3S]S
not been	gP<3@I
not change	@TJHIW
not cover	ZTT0DP
not drive	B;HCMh
not enroll	eSH7IA
not even	=dLKIB
not for	Qi63O2
not get	OSIDY@
not had	bTEDI<
not have	77U7Hm
not hear	>^UDKK
not in	f=Y@99
not includ	WaGDH:
not later	ZQE9UD
not make	8=YTGa
not need	6SVb<E
not paid	~/K%/"
not pay	.?IyB,
not reach	d>Q?L?
not refundable	BGEdHB
not remove	DdI?E=
not renew	5lDU>&
not reply	@LD[GW
not requir	T@HZKF
not return	fHG?D:
not send	G@C[IY
not take	8TZSLP
not taken	>hCDH5
not the	YRXBC3
not this	;R@]?I
not to	UNA[P:
not transferable	BiFB><
not valid	2V<9aG
not with	J@LIaG
not you	8ReCCC
not your	C@IBMc
nota	V:T8EY
notarial	U:EZEL
notary	6RU?QY
note	Ph-T2F
note .	T=@<Ga
note cn	CCEaJC
note no	XWGEM@
noted	=:I]KY
noted that	>7H]KX
noth	">E|Ba
noth .	(S?]TW
noth and	@aDO?L
noth else	=REbD9
noth for	/.>a]W
noth further	:D;cIQ
noth has	B^^;B:
noth is	8JS]6S
noth left	>8DGIj
noth more	F<DfL>
noth owing	:C@_FU
noth to	""PhIk
noth will	8c6JCP
noth you	?9[GI]
notic	GdFJ?K
notic that	?]LWI8
notice	^>=S=Y
notice .	IG3R=b
notice :	<L9QaW
notice about	IcGHKA
notice cp	cI;ALP
notice date	U7KOHU
notice in	GL@bCE
notice is	WD@CF[
notice no	UU@YF7
notice of	a4S@9U
notice on	6dEUCA
notice that	a]8:CD
notice to	MA@O4d
notice you	>H>cCF
notice ⏎	bHR0)Z
notifi	BeHHM@
notification	LQJI[?
notre	S]6T9,
notre part	[@@VGB
nous	EWM^"@
nous avon	E5aS=U
nous faire	bIG<JF
nous vous	?T[0AT
nouveau	@F=;@d
nouvelle	BN@@aO
nouvelle carte	BN@@aO
nov	[;FNEQ
nov $	Y?GZA.
nov .	R>SEPR
nov :	bE8PB9
nov and	XKNVE4
nov to	W:DC_C
nov £	lC72>=
november	a:a?7H
november .	DOXGQ@
november :	I:RH;]
november and	H)cJ1[
november at	@=GIW_
november is	]YDDF:
november ist	P8R?Ka
november so	LCa@GL
november to	>UaDG?
november was	ZAT=J=
november you	bH@CDK
november £	XGB?[H
november ⏎	OU@W0S
novembre	aCJO,7
novembre .	YWS@?/
novembre :	U?8ZB>
novembre €	[?U:@8
novembre ⏎	]?>OGC
noviembre	c3115^
noviembre .	P>?E@_
noviembre de	f;:6>S
now	FK2]_G
now $	GWDCZ@
now %	>c@ABP
now .	UY@N?D
now :	@L9iE8
now and	;RKH_P
now clos	:D:jH>
now due	mB7ADJ
now have	KC;[PT
now on	G;]<@X
now paid	=EH]KT
now pay	X>DD[@
now runs	AQG8H]
now so	9W]S@>
now to	T]G?EC
now £	?R8R]E
now ⏎	hK<<HA
nowak	SH7^GQ
nr	:^[J,G
nr .	<[aL,E
nr :	RVY<IB
nric	EZaBL>
nsw	bVD=J@
nsw ⏎	aaG?K=
nu	8e;8<R
nudge	]TC?DH
nuestro	^=:>AZ
nuevo	5QTWY8
num	<BDLAc
number	JRB)Ve
number .	?=I7eX
number :	8X?6Fm
number and	FW<:WQ
number by	bTDCA7
number has	U<@7@e
number of	DhW?C<
number on	QF_2X0
number stay	?AHZG^
number will	9WAVa=
number ⏎	dFK6AZ
numero	=]AWC3
nummer	S]80<M
numéro	EaE<FS
nun	_FEWJ<
nur	/X"'v%
nur noch	3j?>T0
nur €	::8@gC
nuria	bBAPC9
nurs	ie9/=-
nurs council	GdLEM>
nurs home	aWG?I>
nurs ⏎	aNHGJB
nurse	5QK>@d
nursery	CZ(]4P
nursery ⏎	BK4Z;^
nutzungsrecht	@U@]K8
nwosu	[A7=P^
nwosu ⏎	VB8@Be
nz	J<IEMf
nº	NS<MAX
nº ⏎	UF@VF@
nächste	1CF39i
nämlich	Va=>I7
né	GJH@F_
née	>>K?Hd
née le	>>K?Hd
nötig	5Q_7GX
nötig .	5Q_7GX
número	<<<BdO
o	NZA?<U
o .	_9VCES
o b	N7ICLe
o por	k>B0FB
o ⏎	H@GXJ^
o'clock	a>JFGG
oa	??WZMR
oak	XL;5I_
oakfield	GLI>J^
oat	DEKCIa
ob	G?CIBd
objection	fY@<H9
objekt	U:8YCD
objet	ZI6J@V
objet :	aN;8BR
oblig	bI<CDO
obligation	?F?IbU
obligation .	9;AOZZ
obligation to	C?HHcA
obra	C:A^DU
obuya	BaGDHL
occupancy	:VHEYX
occupational	DaCJIF
och	9O:U5X
och med	9O:U5X
ochoa	ZZC/1H
ochoa :	gG>8@7
ochoa ⏎	@VDLJa
oct	TOJB>T
oct to	RGT8HV
october	JDOK%j
october .	IKXK1S
october and	U?E>?b
october to	STDZ:F
october ⏎	P1J9Ak
octobre	aGS7BP
od	gB0???
oder	oR+'3?
odometer	D?ICIe
oduya	/Za;Ca
oduya ⏎	3b_GJ<
oe	8;BRaZ
of $	^<6LeA
of %	YVL,QH
of .	UMRL6J
of :	U[6W>9
of a	M]F=JO
of account	PA;[KM
of action	EDDBNc
of admission	CCJJKa
of an	HBLLMa
of any	CLJGLb
of application	LaNLO>
of april	CBGLNa
of assessment	W7aJFI
of august	Z=XAMR
of benefit	>Oa9MN
of birth	5]A8Fa
of busines	_MP??@
of cancellation	TEA_K9
of certificate	I=NLKc
of charge	6IYM1a
of claim	^J=HLU
of course	a;O9HT
of court	>FaELT
of cover	7dEWE6
of coverage	AjEBM5
of date	2rJPB'
of dec	?K^TJA
of december	R5NSIU
of deposit	8?[GZX
of each	GX@a?B
of employment	D7>GKp
of enrolment	@>CB]Y
of eur	^==C[6
of euro	P@;aW;
of every	N^KDI>
of examination	c>FCFI
of expiry	<~F<G"
of feb	^9B9Jb
of february	RB]I8M
of gbp	;>BDf>
of grace	j;@<K>
of gst	INNeNA
of guilt	WFGXJ?
of hear	AHGNLa
of her	CaIGY<
of home	D?KKJc
of insurance	5v>AF/
of interest	3a3:Fa
of invoice	GHHAMb
of issue	AaBDER
of it	]YO%6G
of item	ILNaK?
of january	OF<V4_
of judgment	RFA_J@
of kanoma	HFFaO@
of ksh	c9QM>2
of land	J;]>JX
of legal	M>ONNb
of life	<^FTEE
of maturity	LLYVK>
of may	4MTM>a
of medical	JdJKJ;
of motor	BT=MEY
of mr	NWAB@R
of ms	V@MIJY
of my	[J?CHX
of notice	O?C[KO
of november	FFUZ:M
of nurs	CbLEIC
of october	OQL>HX
of one	R0A8iH
of our	B9UHXZ
of paper	DZK?JU
of payment	1QHhAJ
of policy	UDW6LW
of port	SCO]E:
of premium	GbEBMD
of purchase	I?LOIa
of r	_ALaM%
of register	GDMINa
of registration	=KH?Gc
of rent	:J>NIa
of revenue	JP[ZI2
of rs	_3VZ+7
of s	^SS9?:
of secondary	V9=><Z
of service	Q56aFR
of shar	a;T=@;
of six	QNJEZ>
of social	AOa?J;
of st	c<=U=?
of statement	L>KJOd
of stay	GjINE3
of student	<a[EJA
of tea	_?CCVA
of ten	F:EaaA
of term	AdFFJD
of that	]NNUH3
of their	<>TGFe
of them	aF4JMR
of these	DaSOB=
of this	IP.MTZ
of those	[XFAI8
of time	aDJHMI
of title	D@MIKc
of two	>GHELc
of unit	ObA;FJ
of up	LR?NQU
of us	Q+cM2I
of usd	7J88h9
of which	]T?8HN
of work	W7;U?U
of year	;X=XFW
of you	UNH39[
of £	r+IQZ"
of €	N:N^SB
of ⏎	SM?ALZ
off	D>/L|@
off :	Y>=C<]
off a	5E:Al4
off and	NcC7=H
off auto	Z4Ac>:
off by	]@=XAB
off for	W>N&Wa
off from	?>XFRa
off if	YBFC[?
off on	FE%NaZ
off peak	RaGAC>
off so	I^_7F;
off the	PA5_QF
off to	UIE_6B
off until	NOKHa;
off when	EBHHa@
off your	N,5[aL
off ⏎	5P<Yd-
offen	k3/S;5
offen .	Z?:ZF?
offence	Z]7Q>D
offence .	AiEGCF
offence :	bHJGLB
offener	aDG<MN
offer	5?C7{>
offer .	:G[I]:
offer of	K6TDGc
offer to	fB3O2O
offer you	P^8>>R
offert	D>E@d9
offerte	8F=5cN
office	SHYI1U
office .	Kk=;:I
office :	>bOBIP
office by	RK8O4]
office clos	i?@:AJ
office notarial	V?F[E=
office of	SIWO?K
office on	5A_aE8
office or	hFH>K>
office will	;NDVJa
office with	?aYHLE
officer	?6/Gea
officer .	JBJLHa
official	8P<_VK
official receipt	DFDdJ<
offre	=>9W]Q
oficina	/eO)@T
oficina de	AW?>IV
og	Q=a1GY
ogunleye	?MXESO
oh	GW=J8^
oh ⏎	L>IVKa
ohne	_m,"H3
ohne abzug	o=978?
oi	9VI_E=
oil	8:9eRL
oil club	YJ@ULE
ok	S=VTLI
ok ?	X?_8W3
okafor	D]79?^
okafor ⏎	?^EEJQ
okonjo	5bIWA4
okonjo ⏎	<dNGE=
okoro	<]C>BS
okoro ⏎	JaNKK>
oksana	@SEHL]
oktober	;Nd9<I
ola	HFE=Le
old	8Q[EE[
old .	JYKJY?
old card	?.A@Dq
old cloth	Y>@X9Q
old direct	YD[7JV
old one	6@_R2a
old phone	>=XB_<
olivar	9><eIT
olivar ⏎	9><eIT
olive	R@GaA>
oliver	8?aNEZ
olmo	@ETH<a
olmo ⏎	K?X2CZ
oluwaseun	N59XIb
oluwaseun ⏎	aDELIO
om	+R0?Qa
om uur	=c@>BL
ome	LLOaN>
on .	AQLb>@
on :	3^Ta?F
on a	AcECCT
on account	c<B<;W
on all	7<O9l=
on an	U_JHL=
on and	BASF4g
on any	HU?B]>
on anyth	N6U;XS
on apr	9W^JJI
on april	4[cFL>
on as	V4CZER
on at	D:DTOb
on august	9^TTEC
on auto	]=HZD;
on by	G:SXHS
on collection	gG=9FB
on dec	HDOa"N
on december	U;aS"M
on ee	MYNUN@
on everyth	F@FDaV
on feb	EP9FPY
on february	S]AF=S
on file	Oa@/=V
on foot	B@ZEGZ
on for	LWF_:*
on friday	JV[X<*
on from	C6E=[e
on her	YK@IMX
on hold	3>;<dZ
on in	=[CaC>
on is	>NAVNV
on it	BY/RGT
on its	'WmZ."
on jan	LUaVE'
on january	;FPa<[
on july	LIaL<N
on june	RZ;7SS
on late	[HP?JA
on loan	6W:;He
on mar	XN5L6U
on march	@aDUEL
on may	"V<bEY
on me	aBENC?
on monday	QN6P9U
on my	^WHAE@
on new	O[FHT=
on next	=dGEJE
on november	]+b=AH
on october	UDP/9a
on or	VAi69F
on our	PM+UPL
on receipt	hAC@E9
on sale	[G1.c?
on sat	J5a62Z
on saturday	>Fb4QR
on sept	NH?XCU
on september	Q^7/@X
on st	MTXZ=+
on sunday	a=;3LW
on th	>Q^VKC
on that	]MV===
on the	aKBO:Q
on their	ZL>CET
on this	Da@aA5
on thur	L@6LCa
on thursday	S>WN4T
on time	N:P=Fb
on to	C]UU<>
on top	[Ha<N>
on trust	i@@BC9
on tuesday	EF[55^
on unles	Z_<;I@
on until	@JAdI7
on us	'(HRw.
on wednesday	IFK;@e
on with	V=D7Ec
on without	<MB][8
on work	AO@WCU
on your	LcaG<-
on ⏎	S8ZB9[
once	aaHI96
once .	9FeBHB
once a	PM=WBS
once it	bXD@C7
once more	:CX[ES
once the	KZG/XP
onder	h@:<D@
onder vermeld	eC==DE
one	aV*CaA
one !	]RJ=S>
one $	JEFaC?
one ?	;?A@Dg
one and	Ia=G[8
one come	Ia@:EW
one coupon	E@IG_G
one day	QOG?]B
one dead	dC@@IC
one free	DKF]R<
one from	;cBOCH
one go	_E@XF6
one in	TgD=A4
one is	LR]9<E
one month's	D:IaK[
one of	>V]/^=
one on	H89f;O
one payment	XV<XFB
one per	B;DAeB
one photograph	CDIEKc
one runs	AHHVa?
one stop	V;A5Ic
one that	GALIOa
one the	RXI=FP
one time	^RMDM@
one to	m@=4EB
one way	BAHIbC
one will	E:J^IZ
one with	aB?@JP
one year	>aNTT+
one ⏎	X3<NZO
one's	UB3X8X
ones	Fe-FOE
ones are	EcLBE?
online	Le5<NJ
online .	La96AQ
online at	GcHELL
online bank	>FFE]V
online by	a9:7YI
online from	KCaCR:
online or	Kd@<DJ
online ⏎	aUNON@
only	<K18wO
only .	87+JgZ
only as	JaNMO@
only good	@eJCD=
only hold	<WEEWS
only if	]K?U>J
only need	:CACeC
only the	K8?YH_
only till	;YA>a;
only until	:^H>SO
only £	<BFIf@
only ⏎	>;E[UU
ons	COQ;5^
ontario	T^T<B<
onto	BSQ=G[
ontvangen	L<5]Y<
ontvangt	9<]ZBA
onward	V;>@]I
onze	Y^:@F?
oo	:PCRCa
ook	YN>=GT
oon	LXOZN?
oost	ZDP<?C
oost ⏎	ZDP<?C
op	9RaW-N
op .	>eV4FA
op :	;9PX[:
op de	QM3^7H
op december	E+Fc4U
op februari	PWOH,I
op januari	@UTK(T
op maart	?V0I;[
op on	cIC@R<
op onze	aZ;CGA
op tijd	?lC9H5
op uw	5:eUD8
op zaterdag	>9W<aQ
op €	LW8[BC
op ⏎	_?98BU
open	VB""bg
open .	q7=A79
open :	<EJEDb
open again	DW@4<b
open at	>?HaOT
open balance	H;5B<j
open day	WR=C9P
open february	aPHJO3
open from	^B@>YG
open on	L@8JW[
open the	MdC:V3
open until	[;FDD^
open ⏎	d]9/KE
operation	RVC@GV
operative	HIUa@E
operative bank	>VPVIO
operator	BNJQ@Y
opt	F<R;^W
opt out	L=C<aL
optician	@V6_PE
optician ⏎	MW@YDF
option	dMT;@A
opzegg	6)8m>I
opzegg is	C6FaGT
or	q^9"OL
or a	]MS7<O
or about	85b>@^
or after	0HJ>Pj
or ask	eCEDG=
or at	S^;OP1
or before	lHe"/'
or by	d:^5B0
or call	KaH?BN
or card	Z;A8UQ
or cash	dFKDD>
or check	gI?DE>
or exchang	@FH[ES
or february	AAKEbA
or give	BeFGD<
or go	=dLMH@
or if	BKFNFa
or it	X721_N
or jan	:@UBV]
or january	8=>?Jh
or just	FB=bCO
or km	9IDDBd
or leave	:YB<Ka
or make	OaKHI@
or money	eGIJD?
or more	FFIJbH
or no	^P=A=K
or not	DV>GCa
or on	WSHC=Q
or online	LfG@C8
or pay	cJHDH;
or phone	fDCDJ<
or ring	RN>BWP
or send	bAFCKS
or set	hFH<LA
or shop	M^E@BD
or the	aQF8V<
or through	aKLKK@
or to	B[?II[
or transfer	hCEJA=
or two	C@VLH]
or we	YOB>DV
or you	OaGWI5
or you'll	>lG;=7
or your	VV:5]<
or £	]:YFY5
ora	2LQIaS
ora hemi	AdAUE7
orchard	S;1QRX
orchid	]N?AFJ
order	?2?blE
order $	cJ@FG@
order .	J>=B_R
order :	OYWF8I
order a	La>8X8
order by	/Q9;k>
order date	S<=^>C
order for	KF=aA:
order from	=<c=Y=
order in	W>GDaC
order of	4@A^F^
order on	[::<@^
order or	cGK>GK
order plac	>=EDcJ
order that	^@6<DW
order the	]DADV>
order to	I>Ta??
order ⏎	a5<]3J
ordinary	K/g4TO
ordnungsamt	R:7^=M
ordnungsamt ⏎	dAB<A=
ore	;IX?GW
org	UCa@M@
organ	KbNJM>
original	4QFa@T
orla	MX9;OQ
orlando	aX?>D9
ort	EAICJd
ortega	?HREL_
orthodontic	_:9VB-
orthodontic ⏎	_;;SC/
orthopedic	[BY;K8
os	<<]BEa
oscar	MQIYH>
osei	JLSF;T
osei ⏎	KLWI@L
ostertor	I>NXDR
ostheim	V9RM86
ostheim ⏎	V9RM86
ot	8PYDBX
other	iQ@@AG
other $	]PY;A7
other .	b@EEKJ
other half	bDPAG@
other party	]?FHKO
other £	_=4Q9S
otherwise	xV&%<?
otherwise .	nC>6@9
otherwise the	a;?<XL
otherwise we'll	X_C@?>
otherwise you	ZP>DJO
otieno	?@OZLW
otis	cIDKG=
otp	[IS@FF
otra	8ZD=AY
otro	TY@7UJ
ottawa	ZSNCM>
ottawa on	ZSNCM>
otter	B@YPCW
ottilie	G?]GHR
ottoline	KQE?KZ
ou	n9/&>Y
ou en	dJ=CIH
ou par	[C?6FW
ouder	[@BDJS
our	DEECvE
our account	v:&T:+
our agent	=K;Ce@
our agreement	YYEFE>
our assessor	>GVGUV
our bank	c?8DY;
our book	UP@Y<=
our client	nG2<AC
our fee	cB@CPC
our fees	=AULGa
our file	?UBCJW
our hand	aIJMLA
our invoice	XCEXA<
our last	<RB^EM
our member	RETKX>
our new	A=BAdD
our office	K[ZEE@
our privacy	BGGELa
our record	KSBQ@Y
our ref	SOB=I^
our reference	BFFJNa
our standard	ChCFC8
our team	X<X8AR
our term	cA;0;]
our van	ACYE]>
our variable	@dEGEC
our warehouse	=Dg<@B
our website	P?FFIb
our year	D=MaJ>
ours	EZGEZ=
out .	@a>Y0T
out :	?CU5Md
out and	XUI5a6
out at	H5aQ8N
out by	:kRR2>
out december	=Jf9GA
out for	QPaS>/
out in	5F>QVc
out of	0U?r1K
out on	TRNP?D
out the	@<;^9d
out to	SXN;EP
out your	L=VIFV
out ⏎	V?=?@_
outer	eEF;LC
outpatient	A>LFMf
outside	e,08aT
outside the	W@HHVO
outside your	^F=>^;
outstand	Z#U]L"
outstand $	YDAZC>
outstand .	THCaK=
outstand :	;GYVG@
outward	?^>2=a
oven	KaU@R:
over	Ha:KSH
over .	6gQTA9
over and	=?IHUa
over at	4^bAB4
over by	@^C<JX
over christma	[E;9C]
over for	3A_fA8
over from	NH8YAU
over on	JX5VCG
over s	??R?_Q
over so	@UJGKV
over te	a?;:EV
over the	RJ5H;]
over to	e?:K>T
over £	>98^a4
overdraft	XNS2DR
overdue	aH1P8I
overdue :	aIEELC
overleaf	[RN:LI
overmaken	j=9A>5
overnight	UJE>BY
overpaid	;=aa@3
overpayment	_B2bG9
overstay	^VHAD9
overtime	E=a>ET
owe	d,[T85
owe $	m9.PA0
owe noth	@BCaHT
owe us	I@O[V9
owe you	%Dx+;E
owe £	p@/O>3
owed	U)Ma.G
owed .	;G?gD?
owed :	]BCRJ?
owed to	=IgAL>
owen	@FC?Kh
owes	RA^AH?
owing	T74l59
owing $	fKEAN@
owing .	CS?cB8
owing :	hH;@K>
owing on	L<@XIX
own	Fi<<TI
own .	?aB[C8
own cost	FgMIM9
owner	TPCa6D
owner .	9>@aEX
owner :	;aT-CY
owner has	<CIXK[
owner name	CaFWM9
owner of	JO;]CN
owner ⏎	a@7OAR
ownership	E;MIMh
oy	D@LZMa
oyelaran	RRLS@G
oyelaran ⏎	QVKUC@
p	@WE<Ed
p .	:TRJC[
p :	AFEFJa
p a	Jk*I7=
p m	aA=5<^
p o	Z4aEIT
p per	C]WEF=
pa	3a9OD[
pa ⏎	:VCQDU
paciente	W7=MAZ
paciente :	W7=MAZ
pack	Oc#JOC
pack :	RNHYC@
pack of	<VDXV>
pack to	MW?aI:
packag	=Y_KK;
package	4c1Z]=
packet	AFIOa?
padlock	MABdD9
pads	>@N_DI
paediatric	T[@BHM
paga	M3LOYN
pagado	A53j@I
pagar	f<?/@Q
pagare	_7<SBG
page	EE8=;n
page :	CEFGMa
pago	a/NK1E
pago :	F>ZLEU
pague	dD>9X:
paid	L']~"3
paid .	S?BB<a
paid :	QSHaF:
paid at	n87MB6
paid before	hMG:I<
paid by	N%Fq<:
paid for	WDDV+Q
paid in	?KC[AW
paid into	BCbCMD
paid it	XULPJ:
paid january	?dVR=0
paid off	Ha>Q;<
paid on	CCaX4A
paid out	GFf:E?
paid r	a=8UC4
paid s	YEOTN@
paid the	W9H^B6
paid this	]LU<NO
paid time	JMaVO@
paid to	EAaW;7
paid too	=Jc<MO
paid up	8PKj1C
paid with	&BWn7<
paid within	P=P;D^
paid you	P9_G9C
paid £	a&OK1V
paid €	H:UY;P
paid ⏎	IWMV*B
paiement	O4SOY9
paiement ⏎	;CW^B9
pain	K;LKMh
pain ⏎	M?MOOb
paint	I7PTVP
painter	;DHFFc
pair	0PUPXH
pair of	BWEUW>
paket	7<V=c;
palestra	7S?V?P
palestra ercole	:WAKAU
palm	cCIGD>
pan	HKFIEa
pancak	<GIGEd
panda	RI:[FC
pane	aDFGJD
panel	8hQ7W5
panel on	C_HJW9
panto	TA@EUQ
papadaki	=P=_BS
papadaki ⏎	:WDaDB
paper	HJ%V=f
par	@CLZHS
par .	@GAaID
par chèque	_@2W@:
par mois	=cN;D?
par virement	N:e4<7
para	Ma"DY@
para el	SM2XPG
parade	IB;B;e
paragraph	CGaJJF
parcel	B8ITNa
parcel is	9CEYa>
parcel ⏎	TFWV@.
parent	_1;Z'W
parent :	Z;EVGM
parent de	JCBaE:
parent even	J=CB=c
parent of	]@=VFG
parent or	]?MLLT
parent ⏎	R/LP;[
pargeter	CcGLK?
parish	X?O6QR
parish of	aRB@C=
park	Bc0^N;
park .	IOF@P[
park badge	IN]GL;
park charge	U<>]E<
park in	T@JI]A
park on	O<JD?a
park servic	9PR=L]
park ⏎	YU9N7L
part	^ASG1V
part .	KK:T<]
part :	>A[CKa
part is	:7]=Ha
part la	[@@VGB
part of	^FV2?M
part on	L@_?KJ
part timer	>CQVHS
part £	gD?9HA
part ⏎	IGEM<b
parte	NV9YD9
parti .	XAY5G@
participant	HaGBMG
participat	I<JH^X
participation	cEDEGH
particular	N?KYMT
partir	9JPQaL
partir de	?>G@Xa
partir del	6RSWX9
partner	T9R=D_
partner lp	;C_@FR
partner ⏎	YB<>Ba
party	kF5?;N
party may	?GKKMc
party of	a@EDIE
party on	aGIMJA
parvenir	gLB6E>
pas	i]*HA"
pass	.{J7O.
pass .	ROW4GR
pass has	BP?dG<
pass is	<[A9VP
pass on	EbU?>6
pass to	ZW5SU1
pass ⏎	:p:82>
passe	6a;K6S
passenger	D>U:/h
passenger :	V7BL>X
passenger ⏎	A8U@Ad
passeport	<aA:@S
passport	DhF9,V
passport .	LaNMLD
passport is	?aCYG7
passport no	DbYEJ?
passport number	LbONN@
passport office	AK@>Ib
passport passeport	IcLHI<
passé	KY0XL@
passé ce	UT:4SP
passé cette	U^GAI<
past	KoM%9I
past due	kH92DG
past that	CeIFK>
pastor	O=Y@BX
pat	EG<VNU
pat ⏎	AQD_E<
pate	M[OYN?
patel	WF@LLV
patente	:a<:EO
path	V5C?Db
patience	>S=<]V
patient	WA5M=]
patient .	C=XGLa
patient :	GQ/P>_
patient account	i?B=K<
patient name	>CK;Nh
patient ⏎	@NE?Df
patient's	M?NMOb
patio	]=@:Ua
patrol	=YC@<]
patron	P;=dA;
paul	A[A<@S
paulo	D?FXGZ
pavilion	I:TEL_
paving	ZCG>E_
paw	AcJBFA
paws	PP1b?<
pax	LNOaO?
pax s	NNOaOA
pay	v"^PW%
pay $	Y;NOTB
pay %	AU;aFP
pay .	7FL[2a
pay :	H>MWFZ
pay a	J]9XGB
pay all	aJJXK:
pay any	^[HFD;
pay at	t=?>U%
pay before	_-3Ia+
pay by	~."R:"
pay date	5Ae>EG
pay electronically	aMGIND
pay for	/X?/aP
pay in	h;O)VD
pay is	IUYGK?
pay it	f7[>;E
pay no	^=CBYA
pay noth	O6E<f9
pay off	fJA:LB
pay on	a0I^88
pay online	w6;=A2
pay or	bEFCJD
pay period	7?k?F:
pay r	>A_YC@
pay the	_JSMZ"
pay them	F=aAHZ
pay this	c@GKBA
pay to	C8_6Fa
pay today	<NACXX
pay until	:=UV]C
pay up	XIG<aA
pay when	E?>5<g
pay with	dG^6J9
pay within	Z=U:CR
pay you	"CjXVC
pay your	cOJKLB
pay £	a9PR5@
pay €	<HR>a[
pay ⏎	9.[[QU
payable	S,uN*3
payable $	QD6_H5
payable .	6=YfAG
payable after	VC;TGW
payable at	TDA_G7
payable by	Z66Z>P
payable february	GDXY>>
payable in	VTV3>H
payable january	?HaDEF
payable now	SM>SLH
payable on	VKV":S
payable r	iG:8H>
payable to	13x/<K
payable with	M?g:E=
payable ⏎	GLLANg
paybill	iCB=@@
payday	TA^9C<
paye	>=c;FO
payee	LBN?H[
payer	b6"Y(B
payer :	B=7YDa
payer €	kC@7D;
payer ⏎	bF@@EE
payez	S<??a:
payg	MCM=FZ
paying	TA=_W?
paying %	DbCKJF
paying by	^<IOIJ
paying for	YGAaA<
paying the	aMEFGA
payment	m"hg;"
payment $	LW<V<P
payment .	O7Cm;C
payment :	ZCHa9,
payment and	_PA?NR
payment are	ZRUBE<
payment at	EDaJLC
payment before	g?C>BA
payment by	c:7R9@
payment card	cBG<JN
payment date	6Dm5I8
payment detail	@JMRZN
payment due	l7a<;"
payment february	BHDaHF
payment for	mV/9?5
payment made	:GZ]CB
payment method	WVM:@N
payment must	cG@<JO
payment of	O'MRXQ
payment on	Z;XTC0
payment plan	k:-RA+
payment receiv	R@F^J>
payment schedule	F:^JGV
payment term	kEA<I;
payment thank	SL?8M[
payment to	4ZiHB@
payment was	e:?7Z?
payment will	0J_aD/
payment would	BeDE??
payment £	a1OU;<
payment ⏎	I[aA;G
paynow	a3ZU2(
payout	-9v/9/
paypal	7UV[7=
paypal on	8[XT7:
paypoint	u7?.E=
paypoint .	fFI9KE
payroll	K9aK:L
payroll ⏎	XUR?G=
pays	BLeFLD
payslip	+Jy<9"
payslip ⏎	9:m;G5
payé	I;[R9I
pc	7]@US?
pcc	aWLLJ;
pcn	;>JQ_M
pd	=CFZD^
peak	:bK9BU
peanut	a=BECQ
pecan	eR?@8E
peco	aA@AFW
peco mutual	aA@AFW
pelican	a>:XC;
pen	=EJM^P
penalti	Y]?NG:
penalty	m@4VB7
penalty .	FFF>]Q
penalty charge	]XFKE?
penalty is	[>@VB:
penalty of	r4>>>:
penalty £	fDD>F@
penalty ⏎	^AV@E?
pencill	YJ;><Z
pencill in	aMAEBI
pencill you	<KEEFa
pendant	XXFHH;
pendiente	K8,fA4
pengarna	S>W=?B
penhale	]>=6IV
penhaligon	?GUNGY
penhallow	5Z^7UT
penny	VaBC:?
pensez	Qg>1@3
pensez à	W^B5D=
pension	%"x'Qd
pension forecast	@<<@Ch
pension goes	FH_KK@
pension is	FFbLN>
pension on	GJOaM@
pension statement	<D<BIg
pension was	TGM[M<
pension ⏎	-7kE<K
pensioner	I6_OQI
people	KOQ.aJ
people in	=>;McE
people to	@WFGWR
per	SQKKa5
per child	lDEED5
per day	TWB?GN
per kwh	aaC7G;
per lastschrift	1=6p@:
per maand	3^T:CM
per month	RLL8LZ
per person	>GFIf8
per scout	bFJEKB
per share	HBaEE>
per week	?Z>GJX
per year	R[@AFN
percentage	>BMKOe
perderá	TaC:D<
pereira	Q?a>CQ
perfect	aAHGHG
perform	Q>EDEb
period	CmO-?T
period .	>TRCLY
period :	ZUTHF@
period december	:YM8F[
period ending	:SZ9Ja
period from	CeAEF?
period of	5hBQZ5
period to	F9N;?f
period will	S_HGF?
period ⏎	aUO9DF
periode	R7f4;6
periode :	S@_?G=
periodo	X%NX2B
periodo :	<4aXBH
perma	IVNaOA
permanent	5QV4YW
permi	EeEAGB
permi de	GfHGI:
permission	Gh<:@I
permission to	DaNNNB
permit	H{.+.?
permit expir	U_JIB:
permit holder	BW=BHY
permit no	GcMMN>
permit zone	=cDRB<
permit ⏎	6mDDE6
permitt	JM3W9[
permitt .	BV>aC<
perrin	@KYEIW
pers	=;a>DS
persian	^VA>H>
person	KKEHgE
person .	XP@BUK
person discount	OGH[J@
personal	RY9DYJ
personal liability	HcNMO@
personal loan	KM5a9X
personal property	CdLJMA
personal ⏎	aHN?NM
personalauswei	BfIDJ7
pesa	M8a_9,
pet	TB-]PG
pet :	U^HDM=
pet cover	dADMH4
pet insurance	COK9Ma
pet plan	QX=XF8
pet ⏎	DFNGOa
petal	YBAaQ0
petal jaya	HLMkK:
peter	7AAV@c
petersen	:_=;AW
petersham	XL<KBS
petersham property	ZP>NDK
petit	KK>_>H
petrol	cCJWF9
pf	?Ci>A9
ph	H=KPMa
pham	]?AQGE
pharmacy	J_9H6T
pharmacy ⏎	IO>O=Y
philippa	B^;YT5
philippin	KcMMN@
philippin ⏎	LaNMNC
philomena	YM;;CZ
phon	T=?:@e
phone	MEX;VP
phone .	TLTQ6J
phone by	KA[@VE
phone call	E:AZFY
phone in	G^B@R<
phone on	[CP<U?
phone or	dQE>G=
phone the	X@UBKR
phone us	AE]@JV
photo	ISB1K^
photo id	X7P??a
photocard	:hAUA4
photocopi	b>DDU>
photograph	GU6H>[
photography	aJDC?P
photography ⏎	aJDC?P
physio	Q?];EW
physiotherapy	aAC<BZ
piano	SU4<8]
piano lesson	[EFUG?
pick	CJhCBK
pick a	<e@AO9
pick it	LPaD=>
pick up	K'iD6T
pickle	JN=aAQ
pickup	<IOXUL
pictur	?FHBDb
picture	T:[9QQ
pie	A>JLaQ
piec	^[C@G@
pier	[ZB<IB
pies	=HACS_
pike	aP;UB=
pillay	RUHTN@
pillow	RDIHa@
pink	_RN4;M
pinnacle	VNMUK>
pipe	L0VQ7^
pipe ⏎	KBY[J;
piped	UC?VFS
piso	WZ;U?1
pitch	_SW8L)
pizza	:5?Pf8
pk	<?@d@H
pkw	JGCBHb
pl	GOFBEa
pl ⏎	?VMHN[
plac	NSD.j0
plac .	AaLIKC
plac for	Q@WFYB
plac on	GaKJJ?
place	LYE1>a
place !	X<?W:T
place .	JYUD:R
place has	;<FEIh
place in	La:8<P
place of	8RCARa
place on	a;75WO
place ⏎	<YABGX
plain	bZE<@<
plakette	?e?@A<
plan	ZX8N4L
plan .	PM@GHa
plan :	hH.UK>
plan and	@OHA[R
plan at	@QI_M<
plan before	GcIEJ?
plan by	GaBDEC
plan carri	[RF9FR
plan discount	Z]LJO?
plan for	SK7O@V
plan is	OD>aY5
plan no	EaLIIC
plan on	ZOE@=O
plan paid	M>>=Ka
plan renew	V8?SHV
plan will	[Q=VF5
plan year	GER?La
plan £	db?1==
plann	"3(_%~
plann for	<3=f:^
plant	Ta5VM'
plas	fCDIG=
plaster	FG?cA>
plastic	H>GTTa
plat	[TC@JP
plate	[TOI/B
plate ktr	SGD?K[
platinum	aJH<aA
platinum card	ZGH;aF
play	=a9V4Q
player	<_>EW9
playhouse	BU?U_5
plaza	ZI,BUP
plazo	U64^74
plc	4WYAHZ
plc ⏎	6RVDIa
pleas	ANZD>U
pleas to	ANZD>U
please	hI/B6a
please !	XA8?@a
please .	aJ(@-^
please accept	:a^<F7
please apply	ChJGI4
please ask	BbJAKE
please be	@QIGL^
please book	<M@A@c
please bring	cP>;FH
please by	iEF;EB
please call	GMGCIa
please check	LF5JJa
please clear	E[98B]
please collect	R=F<Aa
please come	HNKeS8
please disregard	BF>gJ:
please do	D<KYC]
please don't	G=Kf=J
please fill	>BKKJe
please hand	aW>@EC
please have	M=HDUZ
please ignore	:CWcK<
please leave	[M@5DW
please let	]H1?F[
please lodge	W@UCAS
please make	XCFWI@
please measure	>G^=EP
please move	@EIILc
please pay	~,%*/"
please put	JCBcI<
please read	AaOKNK
please remit	jE:?F=
please reply	>AHKZY
please send	R?PMVJ
please settle	fGH>I<
please sign	3U:<Be
please take	AX[=@I
please tear	<FHcMC
please tell	:UGFD^
please wear	]KLSK<
please ⏎	>PNLO_
pleasure	7O9QCa
pleasure to	@O>=Ic
pledg	f95W52
pledge	h:4R56
plenty	V@IGRU
pllc	MDX?JU
pllc ⏎	MDX?JU
plot	WK,U+V
plot :	DEKAMa
plot b	[^;M;;
plot goes	PRI[K;
plot no	J>WKNY
plot that	JFJ?L]
ploumazec	UTB:ZE
plow	aJHIGB
pls	nH)B2H
plug	78>a<h
plumb	UaCWE6
plumb heat	aNJFME
plumber	^9<?GS
plus	WYX.JC
plus r	_HH?RE
plus rien	9J?^DS
plus tard	XNW"HE
plus vat	cGAGFG
plus £	ZGYBG?
plus ⏎	L[A>TC
pm	F.+QHv
pm .	N"/XQa
pm and	>aIGEM
pm on	LP@&Lh
pm to	aADC@N
pm ⏎	D9F^Ea
pnr	C>C;Hf
pnr :	ECG@Ja
po	PV83Ca
po box	L]=>IX
po ⏎	ZIF@JV
pocket	ZS>BBU
podrá	BaBV<@
point .	HbDD@<
point ⏎	SJG]G<
pointe	[?a<C9
polderzeker	@_A=JR
poli	V[63@Y
police	?V<[GN
policy	QeDS4:
policy .	;dT@EF
policy dd	ZEX?MA
policy for	XUJAJ@
policy hh	CUJZO;
policy laps	a;GTJF
policy no	QZKUF8
policy number	5n98IL
policy period	=qIEL2
policy schedule	AiEEI;
policy will	YI>VJM
policy ⏎	M_SKE8
policyholder	HdIHA>
poll	5B^<Hd
poll day	AGKMLa
polo	XT>6GT
polytechnic	AME@H^
pont	L@PTBW
pool open	a?<VB:
poor	<WX?a;
pop	aIQ8>R
pop in	N@VFIX
pop it	lN;<=4
popcorn	?YD?[=
por	KWFVT4
por bizum	j>>7@:
por su	MS8SX7
por transferencia	W9?WB?
por €	?aA?V@
porch	SV6PBN
port	EO-XWO
port ⏎	BO;9<b
portal	MX7<>U
porter	F]GGY8
portfolio	9CA<Cf
portion	_BPNI:
portion with	gLOLO9
porto	U7B<<d
portrait	L@<XTN
portugal	YZFBE>
pos	>SHfHF
pos :	EZM_I>
position	3ACAGq
position of	JFGLNa
possession	DnC?D9
possession of	GfKFJ;
post	8?T[ZQ
post .	E0P^8^
post a	TEC@C_
post by	SC_@J@
post it	78AaAc
post of	?RAYa>
post office	WUU5;M
post on	V9SUBM
post the	@TABR[
post to	8Yc=>C
post ⏎	MXKVM?
postage	<CZKa8
postal	8DZ?Ic
poster	I<=L=]
postmark	iF;>F?
postmark by	bL>EIE
pot	HN,TKa
potato	?DDITV
pots	SD>4Oa
pots example	KMN;K[
pottery	DcJY-F
pound	X:>O_C
pour	<E;CdY
pour la	NO[8U=
pour le	S+HN0a
pour toute	LOB9b3
pour un	LP@:F[
pour vous	_SICH<
pourra	S]CAD=
pourriez	X@D:B]
pouvez	YRB:AR
power ⏎	GDFaEI
pp	<FCF_S
pq	@BHAJf
practice	cX1C8E
practis	>jC?C6
practis certificate	FbLFJ@
practise	CbLIMB
practitioner	FJ@CK_
prairie	NZaH69
pram	@VTB@U
praxi	<A?@?f
pre	4NCRbD
pre select	BBECc=
preciou	gY7=E5
prefer	ZE?LBY
prei	2D58aY
prei .	>aEFa9
premie	:V;ZEN
premier	[5KOV/
premio	=?=CdC
premis	@i8PCE
premium	kP@O77
premium $	_RA=GH
premium :	HWSWL:
premium due	EMVZN?
premium is	ZH>WI?
premium notice	f:FCMA
premium of	h/:LCU
premium receipt	?PI_OD
premium £	T]P7C<
premium ⏎	?iKHM@
première	>VFEFY
prend	Oe>8A=
prend fin	?fB=DA
prenom	LbLKL;
prepaid	%jFW'E
prepaid card	>Ya;=?
prepar	aN;9OR
prepar for	ZEB?JZ
prepare	H;Z?XG
prepayment	dC:X9F
prepayment certificate	WK@]DB
prepayment meter	dAIDIC
pres	V;^=?;
prescription	A]6P3R
prescription ⏎	FdIDJ?
presence	<<EEFi
presence of	A@IHKb
present .	;RBbJG
present cover	RKFFa>
president	FMBCa@
president day	HAAAb=
pressure	8A=NAj
prestige	BGICMb
prevail	BbGMKA
previou	g;M8FW
previou bill	bNNEOE
previou read	hGMGN9
pric	/H7@fN
pric .	;TD@7e
price	+;78~G
price $	T7<5Qd
price .	5f<6_)
price :	W2=@Sa
price amount	aHLUM:
price for	HR9P^9
price good	8>ECg=
price held	?A>?d>
price is	?5TgSB
price of	BCE5p+
price €	>:C>Vb
price ⏎	9=?UaT
prieto	>_[:H;
primary	W9.T6_
primary school	NA>]IO
primary ⏎	N=AQ?^
prime	D3_M:R
prime d'activité	;@^BBX
prime de	PCSXF?
primer	M?XQJK
prince	JEFbE<
prince regent	JEFbE<
principal	[W,G<O
principal $	V[HDM@
principal and	[[>CE=
pringle	RGCT]9
pringle born	>KHV^>
print	>P:FKh
print and	C5aCJ^
print on	TR?TGA
print ⏎	Z=GFIX
prior	^BE@Ga
prior to	aBICHP
priority	KII_F9
pris	ZGS>KF
privacy	HBFELd
privacy notice	GAJIMa
private and	GaDCJE
prix	YV@=X8
priya ⏎	;MFQJa
prize	O-lAP4
pro	kF3KA3
probate	YAY6@D
problem	79>YaX
problem at	B<GaCT
proces	_CR>IG
process	>QW,XZ
process .	@@Y:Ha
prochain	C4AT<_
product	(SQW@a
product :	<JBbU;
product recall	?Da@HV
prof	FUH?:a
prof .	FUH?:a
professional	a[@;AF
profile	=D>[XF
profit	<=Y4Y^
program	9ZMaFB
program .	BLJaNF
program ⏎	F^VCA=
programm	;a?9DW
programme	8@CC<i
project	SX=@[F
promis	bN=P7D
promise	.cMRSD
promise to	=[KHF[
promoción	;<>?g;
promoción válida	??@AcB
promotion	3-:Nq4
promptly	7DaaHD
proof	CZHI1Z
proof of	.XSN@W
propane	a@=NT?
propane ⏎	Z@=PT@
property	LaS;DO
property $	FbLJMA
property :	JMS<HX
property id	>;QdIA
property management	TXC:ZE
property partner	_Q@RE6
property rate	aMMCPA
property tax	G8^^=-
property ⏎	QI@CLa
propietario	P90a>T
propietario calle	V;2RAV
proprietor	9iH>FD
propriétaire	=LBXGV
prosecution	V9F=XZ
prosser	J[[FK<
protea	ID9PS[
protect	Fb49QK
protect .	[PBPB3
protect up	>[BBEV
protection	8cF:TK
protection is	>]B9D[
protection ⏎	@TIGEX
provid .	RWWY9,
provid that	A?L_JK
provident	<EW<YR
provider	@SVHDS
provider .	@TF;G]
provision	aFMLD=
provision sur	Y@EXC>
provisional	AEKJJa
pryce	UAYEI@
prämie	6a[HJI
préfecture	A]C=?M
préfecture de	BZE@DP
prélevé	=F@cIB
prélevée	XEB[I=
prélèvement	l63N=/
prélèvement :	TGHWK>
prénom	A_G?BJ
présentation	@PA@a7
prévu	H7e-7R
prévu le	D?g2?@
próxima	WU@SB:
ps	>IHQF[
pt ⏎	MYTMM@
pta	-=48Wn
pte	VNYC?G
pte ltd	QNXF@K
pty	7KXHZI
pty ltd	7KXHZI
pub	>HHIFc
public .	gR;:>6
public auction	fEF?LB
public library	J>Tc@2
publiqu	UF>EEY
publiqu ⏎	UF>EEY
publish	[G=ADY
pued	TODE?W
puede	gE2D9I
puff	CDaEGD
pugh	YED>[H
pull	RT;ZD8
pump	YC0C0_
pumpkin	Ca@DWB
pune	LZQL=H
pupil	M1:9Ve
purchas	O^-a3D
purchas .	LT=N<X
purchas ⏎	ADIaLK
purchase	=RN>ZW
purchase .	]D^9B8
purchase of	cZ6DF9
purpos	?VEQIW
purpos ⏎	H_IVK@
purpose	MX>SHP
purse	X?X>AN
put	PSY:EF
put $	f?D=HD
put in	[LT?EE
put it	OBbT7A
put on	bEZ3IA
put right	BcHI>L
put the	3WOCaQ
put you	SH;8>c
put your	:M[=>Y
pvt	S=P@Ma
pvt .	E@IHOf
px	=IVZML
pym	aUK?F>
på	Q^A]0*
période	T>ZQE;
période du	MB[RF>
póliza	R^8P;6
póliza de	WG<VB?
q	I@W2aR
q :	MBREa?
q ⏎	K8JDYX
qn	@ZD?JN
qt	G=HILa
qty	T?FR@Y
qty price	?IGUBZ
qty rate	PEL=La
qty u	JLOaOD
qty ⏎	]KM]L3
quai	HAFaC=
quai des	HAFaC=
quail	SHBZG@
qualify	=POPQU
qualify for	E[IWH@
quantity	hEKJM;
quantity ⏎	cINHO=
quarry	EW?aIH
quarter	m"NQD-
quarter :	RHB[G@
quarter ⏎	Z=4X=R
quarterly	NaPKI>
quarterly payment	=eQ=K:
quarterly ⏎	EZF=WC
quatre	[DB@XC
quay	DaCNDI
quaye	aHBJIA
quayside	a94=B_
que	RUVY".
que el	SI7OEV
que hacer	::_X@<
que se	6;aXHV
que su	Ia:VA=
queda	T4+f:4
queensland	M>KaWI
queri	O?G_HB
question :	aL>@LU
question ?	DPO]E@
questionnaire	=9BFEi
queu	CcGDH?
qui	9]B]?:
quick	Hd7HGL
quid	SBUYB=
quiet	JO8SYL
quiet .	?BBRWa
quiet word	dHIHI>
quill	XR?W?C
quill ⏎	TKF]K;
quillfeather	O[VFK=
quiroga	=^D[G<
quispe	KBZ?FS
quit	VH?TAM
quittance	I:>aCK
quittance .	cAK@LH
quittance de	;CBfG?
quittung	;=7i@9
quiz	3HBcFW
quot	W?V:Y>
quotation	08=5ga
quotation for	9?EA^Z
quote	J:L,k=
qureshi	EEHINa
qx	V<T.;d
qz	UI@UJP
r	d6U]G3
r .	RaK;+G
r a	U;FDVS
r before	_?O<G;
r by	[@AVG=
r cr	8MEeNA
r for	c8UFA7
r in	WKKYS1
r l	9>_]B;
r on	j@E?E4
r payable	>BaCBS
r r	T;ZE<P
r receiv	HCAcI<
r to	aS??IJ
r will	ZEa<GB
r ⏎	j'>dP/
ra	JCTaD8
rabi	;_?E=R
race	R<?_?B
rad	K;UKEY
radiology	U@FULP
raffle	G>N88d
rag	[A:VCC
rag .	[A:VCC
rahul	G?SB]H
rahul sharma	G@SB^G
rail ⏎	DP==aV
railcard	=l>:8U
rain	I7S>UW
rais	UIBH:Z
raise	Y>[CK>
rajesh	_OEAW?
ram	HA?KMa
ramp	>>FD?f
ranch	7=^UDP
ranch partner	;C_@FR
rappel	SNZ5:P
rar	LMOaNB
rata	O=b5GJ
rate	iV_"9=
rate $	e@[:F3
rate %	^I3/8^
rate amount	WBO5KZ
rate and	bID@NE
rate clearance	DLU[K<
rate is	=aBWJ:
rate notice	b>U>G7
rate now	HaGHGC
rate of	Fc;9QF
rate on	BaFJDE
rate p	<bY@F=
rate €	b?I8?A
rate ⏎	WNO?CX
rather	XGY"BT
rather not	N@aDJU
rather than	ZOR79N
rattle	BcLKE@
ravensberger	<YS>HU
ravensberger volkskasse	<YS>HU
rawcliffe	iZC"G=
rawcliffe ⏎	Ud9"LK
ray	eNXG.%
ray :	ZAY>C<
ray ⏎	YNX;D=
raymond	Pa>::O
rd	ZL%GLZ
rd ⏎	WC=NNY
re	HLMc@F
re :	ENQk47
re ⏎	>WF^JI
reach	T4UFGX
reach its	;]B?FU
reach the	BK2W:b
reach us	r+"O1K
reach you	*:r?a:
reach your	7>aLUH
read	TJ4GF]
read by	a>B>Ia
read current	dIMIO=
read date	cJLBNA
read on	X<RVE6
read the	;?A?Va
read your	@?aUIL
read ⏎	OOA9E[
reader	&EJg^7
reader ⏎	1T9_GH
ready	X>.aCT
ready .	IN/H0d
ready for	RPY8BJ
ready on	LJ>_H?
ready to	YC8?UT
real	CV5J<[
real estate	RZAVK=
real tree	AIGCEa
really	QLL=aI
rear	EM2^Y?
reason :	9SR]FE
reason for	DGK?Mc
rebate	5-rWB%
rebate ⏎	AJe>J@
rec'd	P>:_8:
recall	a2N,<[
recall :	?;U?Hc
recargo	YB=TB>
receipt	"%E~BK
receipt .	7O:V=]
receipt :	GMJbK=
receipt and	[@QDGS
receipt date	>AIbON
receipt for	8;Kf=P
receipt from	BHAd@C
receipt no	.9QvA1
receipt of	V6>SG[
receipt ⏎	"4%~8N
receiv	D"K~3<
receiv $	_CHWD4
receiv .	a7Z'VU
receiv :	H;@dFI
receiv after	eMA<JH
receiv at	9GXYJJ
receiv by	T2/i5D
receiv dec	DK=aEA
receiv from	%70q=W
receiv in	L=RaAF
receiv jan	=;:lDD
receiv january	7CZY9[
receiv november	[H;DI[
receiv on	7>MnC3
receiv rs	EF?eMB
receiv thank	fGAIK3
receiv the	aED?HR
receiv with	M>6g>2
receiv within	fB??MA
receiv your	I4H]@a
receiv £	C?[KDV
receiv ⏎	R4XT=J
receive	>HcNW=
receive a	CCGHbF
receive your	QQ>OWK
receive £	KEaES9
recepción	K@DWFV
reception	YQ31HV
reception .	Q?AMXS
recevoir	>P5=aV
recevrez	=@h:B;
recharge	Hc1:RN
rechnung	a#"j#-
rechnung vom	@96k96
rechnung ⏎	U75]:4
rechnungsbetrag	a?3Q;A
rechnungsbetrag €	kE<2>D
recht	[CV5GA
rechtsanwältin	[?PCJ@
rechtsanwältin dr	[?PCJ@
rechtsschutz	?WCXK8
rechtzeitig	Mr63@(
recibido	g?7FH;
recibirá	8TW=BW
recibo	A"9r0C
recibo de	F2La=M
recipient	9aRE>M
recipient of	BMa=O[
recital	FFMLIa
reckon	f47TV3
recliner	AGW<aC
recommandée	KaIFI:
recommend	?II^KR
reconduit	=XA9FY
reconduit automatiquement	EDE>Kb
reconnection	^FG?FR
record	1_MJHY
record .	<JZ^AH
record at	a@FBKS
record date	?GdBK@
record for	;ZH]MB
record of	<EZFJ]
record show	NL85V[
record ⏎	Fk6C=A
recordamo	S?8ZKP
recouvrement	_@V:E=
recover	>5]dA6
recovery	^Ia6F9
red	DT5fKA
redeem	3^.Lc6
redeem by	8:6Rf?
redirection	IcCQG7
reds	ABAFd?
reduc	R;NI^H
ree	FHHEFb
ree ⏎	J@KHKc
ref	P:?W>^
ref .	YR@FIO
ref :	IMI5R]
ref ⏎	S5RMAV
refer	bMBPI<
reference	5?=KIv
reference .	PR8cA0
reference :	.8?6Wr
reference k	@=a<KX
reference ⏎	Q;HRMZ
refill	3R9X<^
reflect in	aMIGK@
refresher	VaE==G
refrigerator	=_FZA<
refund	"8~@><
refund $	:BjHD<
refund .	3]4V<M
refund :	9=h<IC
refund by	?Id<JB
refund due	=IYCN[
refund for	>JcHE@
refund is	?ESHM^
refund of	32JaaQ
refund or	=QFaER
refund the	W@]>IF
refund to	:Ai:C?
refund £	CCY:NX
refund ⏎	:BaOHG
refundable	IEP_T=
refundable .	J?BdG=
refus	RZAPI?
refuse	W_=QA+
refuse r	[KHQN=
reg	YRKYJ7
reg :	STJWI>
reg ⏎	G[I^K9
regal	DWGAX>
regard	SMPY@C
regard to	a?LKJH
regard ⏎	;T?POV
regd	S^MGM@
regd .	S_MGM>
regent	JEFbE<
regent hospital	JEFbE<
regional medical	bJKGN<
regione	D=aUC<
register	6^@D+h
register .	S[HTM<
register addres	I=JaKU
register authority	FaOMOC
register before	MTMHY@
register by	7;XE=d
register in	;JGRMb
register keeper	XCG@KZ
register no	HaNFOD
register office	6WEEFa
register to	EfI?DE
register ⏎	AUST?O
registrar	:DBSFd
registration	Ml.KJ9
registration :	X9MDJ[
registration district	JANNNa
registration expir	=[KXI>
registration mark	IaMMM<
registration renewal	aADYC:
registration ⏎	@YDTBP
registry	X.A[8Z
registry ⏎	VN<ZBD
rego	_L@T96
regret	S8VUCM
regular	BRaWJ8
regular ⏎	OI_LN=
regulator	8^EIDW
rehearsal	S8<:6g
reid	FDIJIa
reihe	=T>aJG
reimburse	Y?]4U;
reimbursement	<]]@IC
reject	TYXKB:
reject the	Ea[NB9
reken	N:fP/#
reken .	37kIE9
relai	T@B>I_
relat to	IDONNa
relation	[DN:EW
relationship :	IbLMNB
relay	MMO@Pb
releas	93Vn2;
releas .	?A[aI7
releas on	C8ZXDK
releas to	PRa<GB
release	N4ZB^F
relevé	>3NV6_
relevé de	<=O9>c
relief	3PdJQI
relight	GAFKHa
relight your	GAFKHa
remain	_W)S:C
remain $	Qa:E@:
remain balance	W=ASEL
remain in	O^E<FK
remain £	fG@FD?
remainder	cSA>H<
remark	CbH@DQ
remboursement	9:o0>4
remboursé	5Fh6R4
remedio	7T@SDX
remember	aV<3:K
remember the	_ZD?>7
remettre	c<B9FS
remind	eY9:A3
remind you	[Z>AH;
reminder	aW.O+F
reminder .	SaB5DM
reminder dated	<JAdJD
reminder from	[YIBK>
reminder notice	]ML@NJ
reminder of	V;V;HZ
reminder that	:RCeD8
reminder ⏎	ca64=A
remise	>L??Ge
remit	q93DA:
remit by	hE:?K?
remitt	M:W^<5
remittance	A:i1EO
remittance advice	2Cl7GC
remov	ES9h=+
remov .	6[@bK;
remov from	O]HRN?
removal	Y99;]6
remove	DgG>E=
renault	CUE=IW
rendez	EV==@a
rendez vous	EV==@a
rendre	G<T22d
renee	CHa@KW
renew	.x"P(R
renew .	RQ<TBJ
renew :	LPN:JX
renew and	YPFWC2
renew at	:lJB>9
renew before	>aKBV:
renew by	VT9?;R
renew for	;XDZ?P
renew from	JcJHHA
renew in	@ZJGGQ
renew is	AoI;A4
renew it	Be5F@J
renew on	?=8BSh
renew online	8ZA>JX
renew principal	?XAHIT
renew soon	Z9DZJ<
renew your	<_DZE1
renew ⏎	BQJ^C9
renewal	Nc*]1<
renewal .	SdFCI8
renewal :	9jCQD3
renewal date	3]B6GV
renewal for	BMC_A9
renewal invitation	[CB9AZ
renewal is	=_H9DV
renewal notice	JaDPI1
renewal of	Z@K<MZ
renewal on	Na8TFA
renewal premium	OVAWJ?
renewal team	DSJZP>
renewal ⏎	jGD<C4
renouvellement	;_C:EP
renovarla	8eFBIB
renovarlo	<a<8GR
renovation	QG_>C:
rensburg	KRTTJ@
rent	v=;K#B
rent $	T6AUHU
rent .	QU=8GV
rent :	7bD?JQ
rent a	a;Y7D8
rent account	P5QKDV
rent book	JIA]E=
rent demand	bCHEIA
rent for	[26Z<H
rent is	lF<0>C
rent of	UR4a?2
rent receipt	;D=lJ5
rent stay	84@>Hn
rent to	MXEXL?
rent will	CHICNa
rent £	fV6L;6
rent ⏎	LU@@FZ
renta	DX?[F>
rental	SPLW1A
rental agreement	=I;YH^
rental of	OaBDI@
rental ⏎	h@D9F=
rente	G:i1A:
rentenkasse	U@Z9G@
rentenkasse mitte	WBV=HA
renter	8l>>XC
reopen	5<:>Yh
rep	UEP;BX
repa	dDF<HD
repaid	W<AUFW
repair	>_K-L[
repair .	:SADYS
repair or	V]OMO>
repair ⏎	YN@WCD
repay	a4I]=I
repayment	u?3CC9
repayment of	o>9<>6
repeat	BTF;SY
replac	iI-@3T
replac .	TP@=BY
replac by	^EG:MR
replac the	P7DSD]
replace	Z];0IP
replacement	aQO?0I
replacement $	TWH@FQ
replacement cost	cZH@N6
reply	3?J?ea
reply .	>PV2P[
reply by	;=FEa]
reply to	H?B^BX
reply y	:DFB_a
reply yes	?SIGUR
report	:J<E1v
report and	b>=XH9
report for	CAFELb
report to	>O>GJa
report ⏎	;2CIGo
republic	J[G1OP
republic day	9:;=[a
republic of	DZC?AV
republic ⏎	LaWAJ6
republique	BPD;FY
request	8%Lx.Z
request .	7=PZBZ
request :	a>D^K<
request and	IEGaM?
request for	9:NQCj
request of	J@JFNb
request the	=C>[Ga
request to	N:8d<V
request your	V?<_JF
requir	8TXZMH
requir .	/BXX]N
requir :	IaTLM?
requir to	VO<[HH
resale	?XEH[G
rescue	PV9]=B
rescue ⏎	CaAaD7
reserv	_7;7QW
reserv .	G?ICEb
reserv for	a=HEY?
reservation	[:Y4@U
reserve	@54IeT
reserve fund	OI>RJX
reserve your	?FFHc@
residence	:TA=Ca
residence permit	LaLMM?
residence ⏎	HCMJMa
resident	@^C9:_
resident :	LaA[E7
resident of	>6<?Gm
resident permit	?bW@G;
resident since	MaNNN>
resident ⏎	<OS?C]
residential	IVKF=U
residential home	>EJ^MT
residential lease	@cLJK=
residential tenancy	?XDDIX
resignation	<5@o@5
resolv	[IAXI9
resort	=>GFaT
respect sir	?ZTSK@
respond	@DDDaD
respondent	G;Z=9Z
responsibility	TC;8Db
rest	j:<L>K
rest by	hH>?F@
restaurant ⏎	GKaOL@
restauration	^CCPD@
restbetrag	XD5Y8A
reste	PY#V,B
reste dû	T?6ZE;
reste à	V9?XD=
reste €	^T@:G?
restrict	cCGDKH
restrict without	aFIENE
restriction	7BIHAh
result	8KM9@m
result in	MaLLLF
result of	GEKJNa
result will	<?CFFe
result ⏎	=NaUKE
retail park	a@IEPD
retailer	?4D?Zd
retainer	gB<NC7
retard	aES=DQ
retest	KPAC=Y
retir teacher	]S?HU<
retirement	)MF2@r
return	BHUF9d
return $	cK>GGC
return .	MJID3a
return :	X@CAKX
return by	TPMN?N
return it	D7]TET
return of	7CW@Hd
return on	?E_GKR
return submitt	SFX?MK
return the	;JZ8RX
return this	a:@C[M
return to	4VWQ[E
return your	DB<[KZ
return ⏎	>bH88K
returnable	KLMaMD
rev	F=AU?a
revenu	5?W;Bg
revenue	U4YGRL
revenue custom	PLI9Ja
revenue service	RDT?LT
revenue ⏎	MWWVE3
revers	;@aVEA
review	EKMF6c
review .	WES?MQ
review of	V[REM;
review your	HNXYL5
review ⏎	9IWaIK
revis	NDY<KT
revok	?BC<Hf
revoke	>>IHJe
reye	iQ;;@?
reye ⏎	_N=ABM
reçu	7*?s3I
reçu votre	B>ZaI<
reçue	5M@gB7
rhiannon	:]W=HJ
rhône	BEW;KZ
rice	?CNaCX
ride	<ZS4XI
ridge	W37a@J
ridgefield	GaK:MU
ridgeway	X@EEOT
riding	CCGbG>
rien	,W6h9C
rien à	48>iEQ
riesl	NMB]F>
right	QUJ;+[
right .	@K3Z?a
right away	^KFEK>
right for	YM=VG=
right to	aZ<3AP
ring	?Y47aa
ring .	7Q[HGV
ring before	Ma9CU7
ring by	BIDFb<
ring road	B=JDaW
ring the	LY@@9T
ring to	=;@YB_
ring us	WWC35Q
ring you	U<>@[W
rink	SBD>C_
rinnovata	:a<:EO
rise	PYILV6
rise ⏎	5d>X?F
rising	P_NMO?
risk	_NB?GL
rit	B?EPE^
river	HH3Q>^
rivera	<FMZN_
rivera ⏎	<FMZN_
riverside	;ZEUEP
rk	C>I_GM
rm	7J@vJC
rm tax	KNNeN@
rm ⏎	8L@rK@
rmo	KLN^K@
rmo ⏎	NOOaLD
road	AV(GKf
road .	PXDM?N
road tax	=aH]J>
roadside	9cQIAA
roadside cover	BLZ>HU
roadside rescue	EbGKH?
rod	IbHMBA
rod licence	IcHJBA
rohan	BGa>KD
rois	J<<8ZZ
rok	U3]685
rok ⏎	a7N9=9
roll	@XDIPQ
roll no	[:HGMW
roll on	>TKAJZ
roll over	2_UXS/
roll ⏎	VXGKR>
roman	8?BBZ[
rond	CL_N:G
roof	D?CAa^
roof .	i<9M7C
roof and	G[IC?S
roof ⏎	<QQLYL
rooftop	aV8BX9
room	PV<DHS
room .	M_@BAL
room :	QED6Nc
room and	BcLFI@
room charg	@HM@Oc
room from	YBHIW=
room is	K_@DJF
room ⏎	DI6aFJ
rope	OO?VES
rope walk	SR@YIA
rosa	XD?PGT
rosalind	7aWV><
rosalind ⏎	BRHbF<
rosalinda	@aFACM
rosalinda d	FfJLG9
roscarra	XVPCI8
roscarra county	_AUGJ>
rose	Y358]K
roster	@PDCB^
rota	3;9]7e
rotten	B@XBH[
rotterdam	??IIcA
round	O[NTO5
round .	ENMW[>
round adj	KNNgO?
round adjustment	IKNdN<
roussel	Y?W7B<
route	S-71[f
route :	;<GAaT
router	GP=]<P
rover	<LaZB8
row	LWC^6H
row f	^UBR>3
row k	6SCa@N
row whitby	@]KUK?
rowan	Q_;<5T
rowe	@a@IKQ
roy	aKHGMI
royal	La9[?B
royalty	;JfAD>
royalty statement	;JfAD>
rp ⏎	BTC;Ga
rr	<A>P@b
rs	|-a>H"
rs .	nCU?F0
rs for	aGF?HD
rs ⏎	i2S>F7
rsp	OPP@Pa
rt	Q=XWAL
rue	741OOm
rue des	>8;IVe
rue du	O@DYHP
rufen	?d@CH>
rufen sie	?d@CH>
rufu	[TDA>N
rugby	7PGWXK
rui	_B>TH8
ruiz	^RD>GG
rule	jU/G4C
rule .	ZX@UF9
run	QJR9C[
run of	<Je?J?
run out	HSZ0?W
rundfunk	[D;XD<
rundfunk ⏎	[D;XD<
runn	=_XBHQ
runner	RBU>QT
runs	Cw-LC=
runs from	XN8Y2Q
runs out	%~2<G-
runs to	BT3RZL
runs until	GQ>U?U
rupe	7QN]JN
rupe twenty	FWLaM>
rupert	XUUBD:
rush	WR?@<U
ruth	7JQTUS
rx	@SGDC]
rx ⏎	BEMJIa
ry	K]NVN=
räumungsverkauf	B>ACb?
règlement	n78B<=
réception	T?A_I9
régie	aA;PF<
régie des	YF>UH@
régler	h/-WK%
régler avant	a>>Q=8
régler par	cJ@DDB
réglez	Z@74^?
réglé	6>JcV4
réglée	M;;aD<
régulariser	gAD9H;
république	?WGGGZ
république française	?WGGGZ
résidence	CWVRB=
résidence secondaire	KZ=UEC
résiliation	@4;e@Q
résiliation est	F@ATGa
résilié	U1UV92
résilié .	g?=8BD
rückzahlung	5?h@EK
s	GKHQ:c
s $	^CXW#4
s .	CTEP<Z
s a	L<8OS_
s l	Q@W3ZS
s p	T5;XGK
s'élève	^H>TF=
s'élève à	^H>TF=
sa	?OGiCD
sa ⏎	Y@PKMM
sacco	f;O6;?
sad	KE=aBG
safe	4QQ_:K
safe .	H1S^DQ
safe travel	>REaI?
safely	@@_BEZ
safety	:n0,HI
safety check	E:C>He
safety record	9mDAF5
sage	QIU=KS
sahyadri	9TZOBO
sahyadri bank	>Z[?EB
sahyadri co	?ERXJU
sai	cJKHM;
said	q>CJ#2
said .	W<SW@3
said no	aQEBK?
said you'd	UYDP=;
sail	JX1@aL
saint	^5,G3_
saint aubrac	ZWFBJ>
saisie	Y:GVAF
sal	AZJ?GU
sala	>aANFG
salari	9A_BHO
salary	88p96X
salary :	CZ@JKR
salary is	AKbBIF
salary on	N=_NI6
salary £	CLCGLb
salary ⏎	:AV>Ga
saldo	Y"JT0R
saldo :	9?9gGF
saldrá	;;8[B_
sale	D%aEw0
sale .	ZEX7:I
sale and	Z[F>KA
sale deed	BBHGKc
sale inclusive	KMNdNB
sale no	AHKaFC
sale of	M@a8?P
sale tax	M@OYCL
sale ⏎	H9:K_M
salina	FDE9Me
salt	;RI:R]
salt road	GB9?Va
saltmarsh	_OA@?P
salud	BIFDGa
saludo	2S_RBE
same	ON=@9f
same .	=:WOHa
same account	X<Z4JV
same as	RaBMF7
same date	CfF>J9
same day	[_9OA6
same on	e=EFGE
same term	J@LLOb
samira	;aC7EP
sampl	G@TDJ_
sample	AZ?3TS
sample ⏎	<aE;>O
san	O8L1:l
san francisco	BGFHLc
san isidro	F?Z@FY
sander	Q:Q5>c
sandhu	?b[FI;
sandra	eJ=>EE
sandy	XX9RI=
sane	MMOiO8
sanjay	7IZ=?a
sankt	^YF1:3
sanne	ENNB<^
sanne ⏎	RZW?H:
sans	WX)BUD
sans frai	L<B?La
santé n	=ZGCLT
sanz	>N[7LU
saoirse	UR9SQ@
saoirse ⏎	Y;=?VO
sars	aF=FMK
sarà	0;dVD>
sas	aNOUO@
sat april	Y;?[H:
sat dec	S=A[@M
sat feb	O<[?<V
sat jan	P6W/F_
sat january	=CX<XQ
satisfaction	=H>eIC
satisfi	OSC_I=
satisfy	AcLALC
saturday	G-LJSa
saturday december	d:K:7M
saturday february	8>AAVa
saturday january	@DKQIa
saturday march	LS@Ab9
sauer	V9X3;:
sauer ⏎	V9X3;:
sauf	eSB9C7
sauf erreur	h>D;G>
save	<9.<z3
save $	@BGHaG
save %	?;C?g6
save a	M>GMa;
save £	UBFOX?
saved	0PZSRG
saved card	@IO_K>
saved you	@aFEY>
saver	.UV18c
saving	CGX=[R
saving .	YM@ZL@
saving account	F?YQKR
saving bank	TYP=?K
saving on	E<LB_A
saving plan	X:]=?O
saving ⏎	7aI?JX
saw	?[@SKN
say so	1a]>=U
say that	9LSdA?
say yes	HBIMaC
saying	FA=hD:
says	]>OD&]
sc	>GXMBZ
sc ⏎	?D]FMR
scadenza	Rb,H;@
scadenza :	Qa6RB8
scaffold	-<89Sn
scale	HQVaH;
scan	GCV)Nd
schade	4Q;_CH
schade dass	:T>_E5
schaden	M:c8H;
schaden nr	M:c8H;
schedul	I9Cc;O
schedul for	J:OW=S
schedule	LZQ54Q
schedule :	XB<?KV
schedule ⏎	aYP7@5
scheme	F@ZCSS
scheme ⏎	HDbM8I
schicken	;9@;Gi
schlussrechnung	N=YVA=
scholarship	9QY[IA
schon	K9Z8US
school	L.?SR^
school :	9AI[Ja
school clos	>GIHLa
school of	Ma@GGO
school office	_@:X@I
school photography	aDDC?S
school ⏎	]-CX.U
schreiben	M@@^JN
schreinerei	LC0^6U
schriftlich	<SUBAW
schrijven	M59j@2
schule	MV=>KV
scienc	cCIEIB
science	VD8:;a
scolaire	b>AKAF
scor	PT4ACa
score	DEDDJd
scout	_6>R<O
scout .	aGKGLC
scout ⏎	dBFDAE
scratch	VQRV40
scrutineer	==BHGf
scrutineer by	==BHGf
sdn	FJLdKH
sdn bhd	FJLbKK
se	0LYU'b
se cargará	U8<XB?
se terminant	<@=gE<
sea	BB6YXM
sea view	7<?TJ[
seal	A3I_?b
search	E3;7Xg
season	F[&UVA
season .	YJ9^M/
season on	9QD[CQ
season park	WRFUC<
season ticket	4dDW2F
season ⏎	QVBO;T
seat	]B3TWA
seat .	bD[:E:
seat and	XLBV@C
seat for	bG=K@D
seat ⏎	6TAEVX
sec	MVES@M
sech	@BDUKa
second	y(V(I8
second half	e;WHB'
second instalment	YKCSE@
second notice	bIFALG
second part	NB[:DR
second payment	jJ8=J;
second year	:aQCEO
second £	aKBFHE
secondaire	K^=TD?
secondary	Y;<J:X
secondary examination	V<??<W
secret	?S@IaD
secret .	@C>IaI
secretary	aW.&6X
secretary of	EbJKJ@
section	^E3R6W
section ⏎	c=/T2M
secur	f>DBJ>
secure	LDFAd<
security	1YWQWC
security deposit	:VX[?;
security ⏎	>Q@=Bc
sede	I9;_DQ
see him	XGF=Ka
see it	QCiE:*
see that	cGGAJ@
see the	QGPM[@
see this	_ES>D=
see us	KQ=T@U
see you	BN7jED
see your	Ja<SB?
seed	2LVNPX
seeing	?aIGKI
seen	<DHBSd
seen on	MP><Ha
sees	;b@ZB?
seguir	:QFbE=
segunda	U_97L>
segundo	k4)0RR
seguridad	9Ab;W=
seguro	@V-S]I
seguro la	RW@RB@
sehr	HQQS=J
sehr geehrte	8MYSGR
sehr geehrter	YQFQ0D
sein	kSA/8*
sein .	baE3=+
seine	EdG@L<
seine gültigkeit	EdG@L<
seit	PESP8U
seit dem	:AZUJR
selangor ⏎	HKLaMG
selbst	MG51Qc
selbst .	FM<<U[
selbstbeteiligung	M<_6IP
selbstverständlich	A]GPG=
select	E19:nF
select for	=B@Af=
self	U5@YHU
self assessment	XIN>FS
self storage	]:>a@D
sell	4X=;aT
sell .	NcEFF=
sell it	SPIFZ;
sell the	?a?TGN
sell you	9TX=@T
seller	-IdI2V
sem	dEEOH;
semester	aM6>CM
semesterbeitrag	]AU9BA
send	F:_EXP
send an	CAHeK=
send anyth	aK@LLE
send back	<8Y[FU
send by	J>T<VS
send her	aXCHD<
send in	><>d>S
send the	@PMFaH
send this	QDO<LX
send us	a-BH=a
send you	39e.a[
send your	HPX?OT
sender	O84<aT
sender .	[=8CVM
sendung	J>?=aX
senior	EaABNM
sennestadt	J@?X=Y
sense	XaJJI;
sent	M0RS:_
sent back	aYBHI?
sent by	=FfEJB
sent it	ITTaD7
sent to	E9SQ:]
sentinel	DWVXC8
sep	Rd=@6<
sep ⏎	aWMGN?
sepa	Y@=QCR
sepa mandat	]C?SE<
separately	L[X:DJ
sept	APGN9]
september	LNM&-i
september .	=[]@5Q
september and	TF;@K]
september to	P;>DV]
september £	Y;]4A.
september ⏎	@X#AAa
ser	=TD?Hb
sera	S7QRNP
sera coupée	?HIDFa
sera prélevée	aHGUL?
sera reconduit	@OB=H^
sera résilié	c=9P@<
serangoon	;HT><b
serial	Jl=30D
serial ⏎	C]C=<V
seront	BFV1WV
seront suspendu	Y>@@]>
serv	DO:BHb
serv .	J<=MBd
serv by	HYL]J>
serv on	bHHEM@
serve	8[B?JU
server	D?IUF^
servic	?[CD7c
servic ⏎	>^WE9P
service	R]A>=U
service $	aPNKO;
service .	SC7JSX
service :	HZ9MTO
service addres	iKL@O>
service centre	BaNKME
service charg	gIJ>O@
service charge	k52SB>
service conservancy	FIHaL>
service date	WSSYM6
service des	@a[BE9
service due	:fD8EJ
service fee	FIHBLa
service from	QKFXL;
service on	T9S39b
service period	bMOKO?
service plan	HBJGLa
service will	EDDfH6
service ⏎	M>TAF^
será	8aX8?L
será el	9WZ<CO
ses	J?BLTX
session	jGD8,N
session £	dDHDDE
session ⏎	bEICCB
set	Q-)OXd
set aside	7G[[KU
set the	LB<ZGU
set to	B]@;DX
set up	g;*RJN
set ⏎	>G@FZX
sets	L<]<RL
settl	I9MsE&
settl .	G@>eF;
settl before	jGB4FE
settl by	b;<SI>
settl the	<IXaG?
settl ⏎	@GRYGK
settle	~.8/G>
settle by	YBBXF>
settle up	l:@?==
settlement	_:_3L7
settlement administrator	SGZ:H>
settlement date	_HJ=AC
settlement ⏎	<Ta9HN
seven	MMO.WV
seven year	S]?;Y9
severn	N9<aDZ
severn vale	N@C_GH
sewer	cMA?C<
sewer $	cGCDHF
sewerage	^CDUK>
sex	;]D=CZ
sex sexe	JeKIK<
sexe	HdJDJB
señora	U[W8>4
sf	[DD=ES
sg	FH?WAY
sgd	]7LY8<
sgd ⏎	P?@aCK
shaker	AED@d=
shall	WdZ;66
shall be	FJf?@Q
shall i	U_AKI<
shall pay	^B<FHW
shall we	PaJGI?
shane	B<a=FX
shanice	_ZB@K>
shannon	=AVOIY
shannon western	?DWPJU
shanti	X?GQKR
shar	E>s"IC
shar servic	>^UDG<
shar ⏎	@E_CXA
sharda	V>:^G=
sharda girl	V>:^G=
share	a2o42"
share $	mE9?L<
share of	]AY?D,
share ⏎	QR_;E:
shareholder	:CcCHR
sharma	=7P@]Z
sharp	V?EDMU
shaw	JRW5@W
shaz	^JTA<<
she	@XENFY
she has	@WEJKZ
she is	=d=:EP
she will	CMK?L^
she'd	[TGGE@
she'll	IA6d=M
she's	]W5T=;
shed	0iRX?A
shed and	:eFAEM
shed ⏎	>bC>FJ
sheet	<<<E.t
sheet :	<;AW?a
sheet of	@K=XMa
sheet ⏎	>AM9Gf
sheila	GOL=K[
shelf	GS>b?9
shell	LXO^O>
shield	>PFaLD
shieldfox	ERE:G_
shift	JXG;SR
ship to	aIJ<KO
shipp	FQb0T@
shipp via	aONGOB
shire	_@XFT*
shire council	VG]IO;
shire of	c;T;D9
shirt	]D6a@0
shoe	C2XCTZ
shop	ShF:S0
shop .	Rd62a.
shop by	Mb>E@:
shop for	eCDGE@
shop with	]XGCG<
shop ⏎	7RNZCR
shopp	FNNaK;
shopp with	:FUcA9
shopper	RQX5PI
shopper corner	XRG<IR
short	EAQE;c
short .	aO;@BS
short sleev	=<IFCe
shortfall	f><CHD
shorthold	?bFHLD
shorthold tenancy	?bFHLD
shot	7cB<>R
should	?Ek5@^
should a	RX?ZE:
should arrive	@LdDM>
should be	46gM2]
should go	@_BJGN
should have	aGI09N
should reach	EBV;E]
should see	:HhAI9
should the	DT]GJ=
should we	8aLA=a
should you	[PK@X0
shoulder	_QECH?
shout	=a=R:a
shout .	??EWE_
shout if	C_MUL@
show	?NNE[S
show .	OBWZH=
show a	IWBH[@
show in	cG??GO
show it	@aFVH=
show no	fGH<E?
show on	Q1p,:/
show that	PKFE@]
show the	<@IVMf
show this	<<=Bi<
show up	9ObV>9
show you	K68SZQ
show your	;S9UPS
show ⏎	NTM[M;
shower	JRUHX?
shown	TG>aCE
showroom	?YGIa?
shut	TKJI'W
shut at	X:[6BL
shut from	=FAUD^
shut to	@NIAHa
si	Nh"3BN
si no	KR;5>^
si paga	g?;>G@
si te	;_B@Z<
si vous	PaB:CK
sibl	fHE>HB
sich	X[,H-S
sich bitte	U9C=F^
sich eine	_=S;J9
sich nicht	CeFDE6
sich um	?kF9I>
sick	=RPAL]
sick pay	DU@FL]
side	?AE5Mn
side .	BHGALc
sido	9=XV[:
sie am	]SJM82
sie an	]X=EHC
sie bei	[S9QH;
sie bis	0;[.]a
sie bitte	D^Z5EG
sie den	iJ0(:R
sie die	T^*4ZK
sie erhalten	59j4U5
sie es	_c@6B4
sie eur	]ES?C>
sie haben	AP[/a/
sie ihn	QdDBH7
sie ihre	:?9=_a
sie mir	bA:?JS
sie mit	>Q@@^M
sie monatlich	=FcEJ@
sie müssen	7;OaIW
sie nicht	4a>bBE
sie rechtzeitig	BdEFG:
sie sich	JY65?[
sie spätesten	lE1HID
sie uns	RIK1Ba
sie €	g:J:=>
siew	CZW?EL
sig	P4YT:<
sig .	P@VP?D
sig ra	P;WTE<
sight	UWF@JK
sign	2O66Vv
sign .	MS7N@Z
sign :	IaC=FO
sign and	L<>C@h
sign before	@>E>Lb
sign by	%IS5Vg
sign for	Q?W7:a
sign in	6a=P=P
sign of	E;IFKc
sign on	]3PQPK
sign the	M[H4EW
sign up	>I>?o4
signature	KO1MF^
signature .	Q3<MEf
signature :	9PMJNa
signor	5Y67Ba
silver	DJQ?Pa
silver ⏎	BR@@[N
sim	2i5PY(
simon	Ld2;5V
simon rawcliffe	A^==FY
simple	Z;D@[Q
simply	;D5REf
sin	aSM7U1
since	LaC6Aa
since january	@9AAFi
since last	>RFVIX
since march	?aIJIL
since november	PV>C@T
since september	B;HHMh
since the	RaIBED
since then	QG_HJ<
since you	T[HU;*
since your	H:RDYa
since ⏎	;?A=?m
sincerely	WEH=D_
sincerely ⏎	:EPJGe
sind noch	Z;B=H[
sing	O<DBW[
singapore	;?K=Pi
singapore ⏎	?8SACe
singapur	eFD;D@
singer	a@@<;U
singh	@MFBJc
single	OU2]>I
single person	OGH[J@
single trip	<TH@I[
sink	pA<:H@
sink fund	jC@=J<
siobhan	U;Z3FZ
sir	TcDDY+
sit	aI>WL2
site	4]B>OZ
siti	?VXAIQ
sitt	^U/AV6
situation	bCHFL>
six	CYT5VH
six .	^7];R?
six month	+aa2OP
six monthly	=<IFJg
six week	N[?EZ3
sixty	Q9O]FK
ski	_T87T>
skill	?ZFFa>
skip	]H1PT1
skipp	N?LHO_
skoda	EfN@N<
skonto	eC?A=E
sky	BaMMNB
sl	:aEXHE
sleep	CE1R^P
sleev	=<IFCe
slide	dGDB;M
sligo	WS@CW@
slip below	H]E=FU
slip in	AYAA^>
slip ⏎	?MX?VM
slipp	cQ;5;L
slot	EH31Lh
slot .	F>@DTa
slx	McHDF>
slx b	McHDF>
small	Q>aCSC
small busines	JXY<RD
small claim	BFcFBG
smart	c?A:GV
smell	P]MFI@
smil	V=AXE>
smile	a880:a
smith ⏎	GVP>LY
smok	=;BBa]
smoke	;DDAHe
smoke alarm	<;DAGg
sms	@B<]PZ
smt	K4P3Am
smt .	O7R6Bg
sn	>?IILf
snap	^PEAR=
snip	UZE;W6
snow	M@ONUS
so	^SXJ1@
so .	X[R@A4
so a	?G@dL=
so before	_=CDCT
so by	A;b@AT
so can	n;=<??
so could	fHH=FC
so do	LXBTS@
so don't	bA>=ER
so far	f;><AO
so give	=bUIH?
so i	TOZ7R4
so i'm	>LZ[G@
so if	Y_FHE9
so is	PW[C=<
so it	WRRF?G
so it's	LPWVC;
so jan	V@?YF>
so let's	_SHE=>
so look	@IaBLD
so no	53XI>e
so noth	GWC9FW
so on	YHD@KV
so part	THXEL9
so please	YZ-S62
so send	YD=CZC
so someone	@OIJL]
so sorry	;AcRI;
so that	[FL"6a
so that's	kK57B8
so the	AVUP=R
so there	8Q];@_
so there's	><3W7g
so this	VY:W;5
so we	EQQ'Ka
so we're	EDLaE=
so we've	QFM;_:
so you	A_,V2W
so you'll	Z_G>J6
so you're	9>]YHF
so your	IUIB5a
so £	_@A<DU
so ⏎	eJN9AW
social	B?n(EP
social security	A;X>Cb
social ⏎	5Ek<:=
society	AaEX=C
society ltd	aEMRN?
society ⏎	>VNVBN
socio	3]X]97
sock	F58S>f
soe	LLOgN:
sofa	R.KCSa
sofa .	>CKHT^
sofern	IFB?Ga
soft	LMC]I?
soin	;Bg>C<
soit	m1H,8M
soit €	_@V>E=
sola	c<;?KU
sola health	b<;@LV
solar	1ALYf.
solar ⏎	6OKbP6
sold	&(ocMM
sold .	.Ne8EV
sold are	DIHhJA
sold at	XB[=F?
sold by	EAaF]>
sold the	9K[XQ;
sold ⏎	XAYJN?
solde	FEVF7Z
solicitor	dLH79H
solidarity	>4T]:W
sollte	j>=8I:
solo	T[?N@>
solène	3O:S=^
some	>YIH5a
somebody else	[H89?Y
somebody over	DDBEEe
someone	<W0F6e
someone else	<c:TAH
someth	&bSDMW
somewhere	;JAgH=
somewhere safe	>NEbLB
somit	KdQ5@5
somme	].-c7%
somme de	:?@gF=
somme à	eJH>K@
sommersemester	Z?U>G<
son .	<=dLDD
son bhd	LLMoO3
son terme	EdFAG;
sonderumlage	iB4CJA
sonntag	>:?A^X
sonntag .	@=BDZZ
sons	_T5UI1
sonst	:T6:cM
sont	6B@eYD
soon	FZ7aL@
soon .	HaCZ?/
soon ⏎	@MDaL<
sooner	TE8A[J
sorry	95pX6M
sorry !	9HW]V<
sorry .	WWR8<E
sorry about	>?cOAJ
sorry again	MCa@J?
sorry for	78RVA^
sorry to	4OXa:I
sorry we	c><;CT
sorry you're	BCV^J:
sort	eAME1H
sort it	l;?;E5
souhaitez	@dJHM:
souhaitez pas	@dJHM:
sound	aCEIMK
soup	6<=T@c
source	IBTCMa
sous	^RA=GG
souscrit	>_B<FT
souscrit le	>_B<FT
south african	SGX?MK
south ⏎	@?KYI[
soy	e<@>AF
sp	:aJERZ
spa	4e3@QE
spa ⏎	:a?;SO
space	IV<YK5
space .	G?EaHJ
spain	N<KFJa
spain ⏎	N<KFJa
spanish	=VB:a<
sparbank	;[CAGZ
spare	5:>[S_
spark	8W^Q@K
sparkasse	7Ba:@a
sparkle	FB;]V>
sparrow	:YQZK?
speak	Ra?=Y1
speak to	YXB?U8
spec	WLa<D<
special	O.HIfD
special assessment	i@1=AR
special levy	YE=aG6
specialist	??T@Ia
specific	EcCJM?
speed	]?CTME
spell	:PHA<f
spend	"VK-lP
spend $	=;BCbR
spend it	2Xa98S
spend £	:@<>j8
spend €	C>IIc>
spent	ErM45(
spent on	ZZAGG=
split	]6a7@4
split .	G@aILD
sponsor	aF=]A.
sport	Ja4IZ<
sporten	@YAWE<
spot	V]9EDJ
spot .	QNCWR=
spott	@U_AIA
spread	o/-IU.
spread it	i=?EG?
spread the	JF@[[:
spring	S?IK_?
spring .	DaMDZ=
spring number	EWG?YD
spring term	S/NY0Q
spring ⏎	XER?TG
spätesten	W^Z"73
spätesten .	RZ[3D/
spätesten am	SXX4C+
spätesten zum	aFDBIC
sq	7WDP?[
squad	^;DZD6
squad fees	N?F^J=
squar	F><fM7
square	VJ8fD-
square .	>AGbM=
square ⏎	RLLYK?
sr	O4ZNCE
sr %	LNNcNA
sr .	U,a27J
sr :	KOO<Oe
sra	NMUM;L
sra .	NMUM;L
sri	OJ=^LL
ss	?PIZEU
ss a	K=M_I[
ssn	?La@IG
ssn ⏎	B?aDKG
st	Y<;IDa
st .	QF7VAV
st april	J?K]LR
st dose	IBMKMa
st february	<ITX9Y
st half	aJGDI@
st installment	dLGFIA
st january	XWKCJ@
st march	9]H;YG
st st	@JMHO^
st ⏎	MS?GSU
staan	_:@8DZ
staat	X7^C*M
staat klaar	>Q>AH_
staat op	::^SDP
staat uiterlijk	:Ae=IB
staat und	ZAVAC=
stack	G>HEDc
stadt	RG+W1Q
stadtbücherei	H=4B9d
stadtbücherei wangenfeld	RLE?HW
stadtwerke	c14]<H
staff	0a[B.R
staff ⏎	;Ub>BE
stage	b84RKH
stair	.BG,=t
stairlift	EaD@a9
stall	E8/R_S
stamp .	@@X[W4
stamp duty	WC=6WZ
stamp on	SdH?<@
stand	J]<W1M
stand .	<?:LFh
stand at	A>W[FJ
stand charge	UYD=JM
stand order	V:>X@U
stand until	Y[C@E>
standard	0nPH>K
standard rate	>eQ>@K
standard time	GcKKMB
stanley	VAGDGa
star	PK=Z[5
start	.F>H[i
start .	]V@9@R
start :	,QRJ9_
start again	M@<MAa
start at	>:FZZU
start by	?TBBHa
start date	7U>4Ie
start jan	7c@PF@
start january	S6SK9V
start march	J^;a:5
start on	N>JI+f
start the	W@FBG]
start your	7K[Cc4
start £	@@A?[[
start ⏎	;[F?ES
starter	U[KOM@
stata	NNRO?I
stata accolta	U8UTD:
state	IYL9=Y
state bank	ZV:7GS
state board	VC?><W
state pension	:@ZAIa
statement	O'QI0m
statement .	aLFFMI
statement as	:EQKJa
statement balance	?JAcLU
statement date	^5M>CS
statement for	C8P<Bf
statement is	GKf:NE
statement no	=KPRK[
statement of	RO??<_
statement period	O<85Hf
statement to	;H;AIf
statement will	>B=RBf
statement ⏎	Q0T&:q
station	;a*RET
station approach	DaJJLG
stationnement	@D6P3b
statistic	CAFI?c
statt	?/NRaL
statt .	9:TMXU
statt euro	Q?FYJO
statu	6>N[]T
statu :	+FPZ^I
statu ⏎	QV9VG;
stavro	YP?8;Y
stay	:^7I;_
stay .	:mK;J6
stay as	26U@Aj
stay at	44V4Jl
stay in	._K:VT
stay on	5]5l69
stay protect	^GFQD:
stay the	D:HVCb
stay where	;3CWCb
stay with	Ic>-<W
std	Q;DaD@
steady	KVQ>CU
steel	I<aS@?
steel pipe	KBY[J;
steht	GLa:G:
steht ihnen	;TaCJA
steigt	AP6S?a
steigt ihr	DR8<E^
stellen	4S;V<a
stellen sie	@cHIH=
step	^0DBNY
step .	YQDZN?
steuer	B=9W;a
steueramt	a8OX<3
steueramt ⏎	[>8ZD7
steve	aDYAC@
stick	V=65U[
sticker	Nl8M:%
still	]]%HHD
still be	AFB_?N
still come	BKDcF:
still got	N[E@9R
still have	Va@TB4
still haven't	NUE=LV
still in	YY=9>F
still need	<R@:Dg
still open	bUB?C7
still owing	aUBBG@
still right	DSJZP>
still to	a@?MV8
still unpaid	j<E6@<
still want	<^NFHP
still your	9@W_FO
still ⏎	cFCC@A
stitch	U:<RCX
stock	FRN@aI
stock last	AEHJaC
stone	Pa@XB7
stonebridge	=Z^JNC
stop	Ig"]W0
stop .	8ZASa?
stop at	aV<R:.
stop being	DeKCL?
stop by	cEF@@C
stop on	Br%>N<
stop that	U_F?F<
stop to	ROE;a;
stop using	?<Q?Ec
stop work	a]?B;C
stop your	R>Cb:9
stopp	VW3R7I
stopp .	?U@aJ:
stopp the	W8CNCX
stopp ⏎	EaJML?
stor	8UPXU@
storage	iU%HJ;
storage unit	SU?XI<
storage ⏎	SK@[@F
store	H8,[]S
store .	VCIYX9
storm	W9Z8LL
storniert	0;>pE5
storniert .	>CEdK?
story	P>_BD?
stove	9V?=Ce
straight	AHX[R>
straight away	PYQCT6
straight to	>DfCH?
strait	S[?:HV
strait bank	Ea@?IY
strand	;SI7U^
strand utr	KOT@NX
strap	TATY?@
strata	]A6YA3
strata plan	SB<_D7
streak	=hF:D=
stream	;DFC_W
street	:B)5bp
street !	=IEEe?
street .	31;>Rq
street addres	T9IFLc
street on	?BCI^P
strictly	JG;WSX
strike	ADZO=^
string	XKR==S
strip	79?EdT
strip and	=@E@aZ
strom	NU57?Z
struck	a<B=ER
struck off	a@JEGF
structural	DbJDG?
struggl	^@FEUD
struggl ?	bCHFGC
stub	TEP8CU
stub if	JK]JN@
student award	U=KZJM
student loan	;CH;Eg
student ⏎	ZET9JD
studi	_=IBHS
studierendensekretariat	]AU9BA
studierendensekretariat ⏎	]AU9BA
studio	S[JTI"
study	8^=:CY
study permit	IaILM>
stump	aIIDHE
style	MLKXS?
su	IVaLF/
su cuenta	C5Y_C>
su póliza	R;B]HF
su tarjeta	Ra=8DJ
su ⏎	;PaHG<
sua	KLWX7;
sua patente	:a<:EO
sub	9]POEU
sub :	=aa?L>
sub total	;YIPLX
subject :	EFPeL<
subject to	OMR@[P
submission	@L]>CS
submit	@VRC[H
submitt	KII->b
subs	o.,P(B
subs are	hBF>?8
subscrib	_A<MJZ
subscriber	Va:Q9:
subscription	]O"_A@
subscription .	7W8a>H
subscription £	T=E>H[
subscription ⏎	DcD1@P
subsidy	<BGkD6
subtotal	e<ENEI
subtotal $	iDKMK5
subtotal ⏎	gBG>HL
succeed	:ZAaI=
successful	B:Td9G
sue	JMA^W8
sufficient	WG:aFB
sufficient balance	VB:]FA
suit	T.*S0_
suite	MTSNF@
suite à	S<_?E?
suite ⏎	BZE[@E
sul	@?aO<>
sum	iGOPG'
sum $	WD?YBC
sum assur	8UVQFQ
sum insur	>jEAK8
sum is	b@R>C?
sum of	Z12_[<
sum to	aCJBH>
summary	2H=VJl
summary amount	HMNfN>
summary for	9F9AHj
summary ⏎	>QHCIe
summe	^DR>>A
summer	MS;SSH
summer .	KR8[NC
summer camp	bGHEFI
summer school	L:@?YV
summer term	L>WW>M
summit	@J8cPM
summon	S34NPa
summon to	XAE:WP
summon ⏎	<?CKCj
sums	F?VVBS
sun	5)JM^a
sun feb	=9A@?j
sun jan	M:X4K_
sunday	])0RcF
sunday december	aF@XC?
sunday january	K.T7Sa
sunday morning	bLK@ME
sunil	?RHEM_
sunita	SA=LEZ
sunny	YAUCX8
sunnyside	?UZAW?
sunrise	D@BIJc
suo	:KSe=2
suo conto	0=YcC?
superintendent	H>LLK]
superior	9<=M]U
superior court	?EFXIW
supermarket	BVVLW@
supper	O;P3Qa
supplementary	_;U@J=
suppli ⏎	HIL6Nk
supplier	O:V^G:
supply	S>@ULU
supply and	KFI^K@
supply ⏎	a<A@WQ
support	:NmDV%
support agency	=Ta=E>
support ⏎	W?UJEO
sur	<9MTfD
sur frai	Y@EXC>
sur la	CaECGD
sur le	M;TGRU
sur les	[>79[H
sur présentation	@PA@a7
sur votre	?5Ta8H
suraksha	UPHZN>
surcharge	d>3[:.
surcharge £	NHD]F>
sure	dR7P?3
sure the	T_JGM;
sure there's	SA?WF@
surf	O9A>ZR
surgeon	YA>WJ?
surgery	7IF'/r
surgery .	JJJDKa
surgery :	?BIGCa
surgery ⏎	X;=?E^
surname	>WFDSS
surplu	5Hk:I=
surpris	?Z^>>=
surrender	7TH[HO
survey	@&,F]j
survey ⏎	<8=VZW
surya	MAHaJ@
surya bank	MAHaJ@
surybk	MAHaJ@
surybk :	MAHaJ@
suspend	Y63GaC
suspend .	]>BBa=
suspend on	KDA;]R
suspendu	Y>@@]>
svc	bBCKI;
swap	;L4ZD^
swap it	?YGGBX
swapp	T6@<Cd
sweep	FQ=S]8
sweet	IUaBD;
sweet marisol's	JXZG9>
swept	YQ9RB:
swim	@c5Z7F
swimm	WFB>8^
swimmer	XWE>?Q
switch	1a9DaL
switch is	@;[X@T
switch off	<g8DQA
switch to	:14PjN
sx	<GP^E@
sydney	UM5=QV
sympathy	Q>WYI<
syndicat	KDE@I^
syndicat des	KDE@I^
syndicate	6Gi=DD
system	^EIa?<
szymanski	SRWAE>
séjour	Lb<Q?3
t	5BEQT_
t .	:LL^AS
t m	T03CbJ
t o	F:=eF?
t ⏎	88WA>k
ta	TU/d.,
ta licence	UNES?C
tab	]8;RDS
tab .	Z=F=K]
tabby	:UCBAa
tabl	O@BTVQ
table	a1DL^F
table .	@@YD^=
tablet	>ZBKBU
tack	C?DaG@
tae	MNOdO=
tag	@f:GLE
tag frau	LY.a>>
tag herr	PA[3@Y
tag ⏎	OQDX@E
tage	QD:7T]
tagen	VFS;?O
tags	<[C^C;
take	La8NNG
take any	G;HfNA
take away	=_LUJK
take care	ICFbD>
take five	FbCGFG
take it	SO(IKa
take notice	_O=AEK
take out	8JCFd;
take over	?8[aH<
take place	R2P2XZ
take them	VZKIF<
take this	EO@aW7
take two	DfJJC;
take up	=aXEGI
take you	^IL3@W
take your	JOQC8[
take £	2F:h>T
take ⏎	g@A=LA
taken	@J"o8W
taken .	8WC_GH
taken away	<^JFKW
taken by	/X:c@P
taken from	M/8LCg
taken off	P7Q_?E
taken on	O[1O5T
taken out	?Z9dJ9
taken over	=@CO^R
taken up	Z[H@E9
taken you	<>[dE3
taken ⏎	>[A]JB
taking	M^3M9R
tal	FIMaLG
talk	El20AM
talk about	>[FCLY
talk to	RgABE7
taller	Da=R?K
tama	K=LLEc
taman	ILMiM7
tamarack	N>R^C8
tamika	B[VWL8
tamsin	W?CDGa
tan	PL@HP[
tandartspraktijk	Z:8X=5
tandartspraktijk de	Z:8X=5
tank	K?+PXZ
tanneur	I?BS[L
tannie	a@@=AS
tanvi	QRaO99
tanvi deshkar	?YEZIC
tap	JM4TOU
taps	?aG<BR
tar	FKNfN=
tard	XNW"HE
tard le	OQZ'JH
tarde	aO4;?N
tare	GaLELA
tarif	@U/.3e
tariff	Jj<36M
tariff ⏎	FeH>A=
tarjeta	A^,V4K
tarjeta de	;fE?E:
tarn	NGW@SK
tarrant	<ET?^R
tast	dGEE?D
tast is	dGEE?D
taste	N?CDaD
tate	ADFNEa
tax	V2TV@R
tax $	e9U<9H
tax %	KaGFLF
tax .	[Sa>?;
tax and	D@T>Hb
tax assessment	hI9=K@
tax bill	WD8LGT
tax calculation	@L]?MT
tax code	@@XJIa
tax collector	cJIFJB
tax credit	GVY@GG
tax deduct	7;L5En
tax due	eI@IM=
tax id	AXUaK8
tax invoice	QGGaIG
tax it	=^ISMC
tax notice	PJHaM=
tax office	9bW:HH
tax on	aLP:JE
tax receipt	DTKaM<
tax reference	GHDDNa
tax return	P;CGEd
tax rm	IMNdND
tax statement	PG@YKP
tax to	WEP@LL
tax withheld	:CE?Im
tax year	Z0G=>c
tax you	YM=DNW
tax ⏎	^7OUCE
taxable	O@SJJT
taxe	d2RTO3
taxe d'habitation	eFA=GC
taxed	F;_YI<
taxi	@JaBKG
taxpayer	hGJSA4
taxpayer :	gCP3JC
taxpayer id	NFDaM?
tb	XW3P:D
td	IbKQK>
tds	8Wa;HR
te	U87eLI
te betalen	i4%Z63
te doen	4-NfAS
te maken	a?;:EV
tea	dG1FFP
tea .	eM<@<E
tea and	:AFDX_
tea for	KcE>A=
tea ⏎	HKOcN?
teacher	A/b.Sa
teacher pension	DGaEIA
teal	D]E[G9
team	<TOLPS
tear	*>:lYG
tear up	0<>oE:
teas	FDH@aS
tech	PWG;<Z
technician	a?WTH=
technique	@YD?JP
ted	YM=[>F
tee	QHJaJ=
teh	AEICJa
teilen	O9b4=5
tel	:AHcJV
tel :	@CIaJR
tel ⏎	?CG[LS
telecom	HBAbK=
telecom ⏎	IGC_M@
telefonisch	?RE<K_
telephone	=Ba@[T
telephone :	@GLMOc
television	X<QM^6
tell	#[PH3j
tell me	VM:8;]
tell the	9X[aB6
tell us	*bSO;U
teléfono	VD;WK:
temasek	KEA]G?
temporary	P^<BCD
ten	IUDbBA
ten days	a8R>HP
ten instalment	a5@]C;
ten minut	JL<FUZ
ten year	2^9b0F
tenancy	(hBa7E
tenancy agreement	9Y?AIZ
tenancy deposit	>OYIMS
tenancy is	9fHXI/
tenancy start	K>GWJY
tenant	9eF@2Y
tenant .	9[@CD[
tenant :	<a6FBY
tenant and	EOE_L=
tenant may	?dLNM?
tenant of	WFA<JW
tenant ⏎	>hDBK;
tenant's	OV<[IA
tender	A<a^E=
tendrá	@fA>C;
tenner	J=AV_8
tenni	WF;LX5
tenni club	U6>PZ:
tenth	b:;=XE
teresa	QSX=F;
term	^k7D:?
term .	IVO-?T
term :	^Z'L2C
term are	jAA>A:
term assurance	?]CRKC
term due	ZF@SK7
term ends	Y>KEKY
term is	EmFCC5
term january	PEZ<H>
term of	HTF>I[
term on	;j<>GF
term visit	IBDFMa
term which	aU@ED?
term £	hCA>G=
term ⏎	Mb2Q<B
terme	;gC?E@
termijnen	SAZ?HB
termin	TN535[
termin :	;:A>Eg
termina	3N;a>P
termina el	?aAQE=
termina il	;5D^EW
terminal	R2>UE^
terminant	<@=gE<
terminant par	<@=gE<
terminat	8i?QG:
terminate	Qf?9D<
terminate on	BhBAI7
termine	DeE=I9
terminée	??Z?E[
terpstra	aNQ8IA
terpstra ⏎	aNQ8IA
terrace	FT5<aR
terrace ⏎	X^BKJ8
terrier	CXJ?LZ
terug	*=pG5?
terug .	:JbTB1
tes	AbD8CO
test	Cc1"K]
test :	?gGAGC
test centre	HgKJG7
test certificate	LaONO@
test due	?LEBEa
test from	AiHKC5
test ⏎	H>?<=b
texa	Ci=<=B
texa ⏎	>ZFFEW
text	%SGKcR
text me	AOHD@]
tf	WC?FH[
th .	E9+c6Z
th and	4DSNLa
th ave	>[I;M]
th day	1ZEAF[
th dec	fADBA=
th december	N=9YUP
th feb	YGF?EX
th february	DI]JY=
th floor	8Y@@H^
th jan	O>ZARG
th january	a@JDOK
th march	T]SE;8
th october	GGGJNa
th of	VO1a=:
th so	]9]5@:
th ⏎	G;E[Ia
than	bUS*K=
than .	TJ[CJ?
than a	?ZXDJL
than april	NTaDE<
than december	d9A<?X
than february	^NM7PJ
than january	W5Z;[1
than march	[ZCDL?
than that	WVCNI;
than you	e8;W;H
than your	O]=EFS
than ⏎	aIGJKD
thandeka	GfBNG9
thandi	g506=]
thandi ⏎	U:B7Aa
thank	>/:~4F
thank !	VG=Y<;
thank .	3aQ[A.
thank for	;SEaEO
thank from	5DAoF7
thank to	B@C:<j
thank you	C">{?S
thank ⏎	DQHaI@
that	Vr>H8:
that .	SgJN+"
that :	[:KFN_
that and	BaJJKC
that are	OdJEJ;
that come	Il>6?<
that date	aZ43BO
that day	PhG,-H
that has	BKEIaD
that have	K^JJM@
that i	4WAZHR
that is	bNI,:M
that it	^T80BU
that leav	F;[=Ka
that make	TK@=WP
that morn	YMP?BQ
that night	OcKAD=
that one	TT@NV>
that our	NbC?B=
that price	;>GHfA
that take	U;>Z;T
that the	TLHT8P
that time	Gd<A@G
that unles	eHBEK>
that was	C/FeYF
that will	;gATA8
that without	FcLLM@
that would	aJ?SE;
that you	GPQ[>D
that you'd	U]@AF@
that you're	=UI^K:
that you've	DGFeG6
that your	DeDNAG
that £	f8U<E=
that ⏎	=]NEBQ
that's	XHQcA0
that's a	Q?aO><
that's all	A6Ae@O
that's the	U^D@H@
that's you	7D@iC;
that's £	]>_9=5
the $	a=Wa-"
the %	BaHLFD
the above	?a8REN
the account	V%X^2A
the advance	MI[CD?
the agm	dU@=?=
the agreement	Dg7HEB
the amount	MHaKW6
the annual	TA9;E_
the applicant	@EZGD]
the assessment	HEPaE;
the autumn	BZW<@U
the baby	?[W?T7
the back	W1>LP]
the balance	bW9T7+
the bank	W1NaLA
the bar	e8:M>N
the barn	aPBD@=
the barrier	AZGU@L
the benefit	@V]GLE
the bill	P7TcA+
the bin	C=W[IW
the bins	I?FYJV
the blood	?AIHFd
the blue	TEV:@W
the boiler	O9B?Dd
the bond	DOQ?[H
the book	t7=J/>
the bottom	;aJ]J<
the bowl	>A@aOS
the box	BFT69c
the branch	SU:<WH
the budget	PK;^KC
the build	FfF<D<
the buyer	5;<UcI
the captain's	]CEV>B
the car	6ZFYRH
the card	8eb>8F
the case	BS8@O^
the cash	UTMQL9
the certificate	@TCUYJ
the change	UDR@JV
the charge	o4:NA:
the check	M@]RGF
the cheque	EFcDF?
the christma	M6aQ:M
the claim	Q>N<Ca
the claimant	^=ON>D
the climb	MVA]>:
the clinic	?>KFJf
the close	XY?DKF
the club	dP:>T5
the clubhouse	UGV@EL
the co	J>JaM7
the code	POP:UO
the collection	<TaVA8
the committee	G?6I>g
the community	PD=HD^
the company	ALZ4;[
the concert	99TY@Z
the content	gQA9G;
the contract	aF;aE@
the copper	Gb7Z:.
the corn	I9U7YU
the cost	a6PTS:
the cottage	_NX>?8
the council	=[79A]
the council's	Za@EC;
the counter	VATH:R
the country	La<;[;
the county	RL,^:N
the courier	;9CdY=
the course	O8>;@c
the court	Z5N]9C
the cover	UHHaK:
the credit	;aMc7.
the crown	E>I_HJ
the current	;aVEH@
the daily	<cES?@
the date	BV8^NJ
the day	TU8S3L
the debt	fAA@B?
the defendant	YJSFH>
the deposit	cLJ0LC
the desk	EgGYC7
the difference	MBaPE4
the dinner	HB<UFa
the direct	YI<XGF
the director	8DeBDL
the disc	<gLHHA
the district	?HGJLb
the door	L++C_d
the draft	_AA?EW
the draw	RMa8N4
the driver	<=l4DH
the drum	X9Y>=Z
the due	LH@dI?
the earliest	YYKGL=
the embassy	TA=]EE
the employee	JHEMNa
the enclos	7[TKRL
the end	LaARA<
the estate	T>_:CE
the even	^@?CCU
the executor	:JYZLQ
the extra	<TSJAV
the factory	9ZCV>T
the february	[?>Q?P
the fee	p4:M+L
the fence	UD[C@D
the file	ZUEPG;
the final	5NNXXH
the financial	>]GDNW
the fine	cHKDIC
the fire	:QV7E^
the first	e<]DO1
the fixed	A^GG?S
the fjord	PAIG]@
the flat	C]O0@Y
the flood	<aXJL>
the floor	Y>SE@N
the flower	AHGKJa
the follow	;N;NUa
the food	bBBLEI
the form	IH=VWP
the free	/T2WZC
the friday	eK7=FF
the fridge	O=P<FX
the friend	8_G]DC
the full	[Q]=4B
the gate	GhA+P@
the glas	NDY?EW
the grand	F=UKVW
the gravel	dCGC@?
the green	QT?ZK9
the greenhouse	[>CQIO
the gst	IFUB[@
the gutter	@FHVMa
the half	WDX9?R
the hall	b@>>BO
the harbourmaster	O@CaHD
the health	=^MKHO
the hear	a>7KWF
the heat	>BWF[N
the hill	S?IWCT
the holiday	a2PKLI
the home	@OVD[E
the hospice	XEN=AV
the hospital	KRWQ<?
the hotel	[@IGIS
the hour	?]W?=K
the house	FRLY[6
the hut	dDB9@S
the instalment	=54qB2
the insurance	I[@HKP
the insurer	DaX5@D
the interest	EA@JCc
the invoice	L?BcFH
the irs	UF@LK[
the issue	7N;a@M
the january	<KeFJD
the judgment	9I;dIP
the keys	Ok;NM'
the kitchen	E=<UE]
the lads	]>=?9W
the land	E?H^IQ
the landlord	If81=N
the last	WaG]6#
the late	V4^KK:
the latest	o+Y-2;
the law	W[I6CH
the lease	<u?8A2
the letter	?KJ_MI
the library	S7<9P]
the licence	PcHBC:
the lifeboat	9@WWE[
the lift	4?57^c
the lighthouse	>FIQD_
the limit	T^HEH>
the line	SaCEI8
the link	?^A<a?
the list	[C3SVD
the little	@RHH_@
the loan	Aa@WC>
the lock	Fb<U;B
the long	TEI:VW
the lot	H=9]^3
the magistrat	gIHDJ<
the mail	;BaWD7
the main	;]C=AT
the management	LH>[JN
the manufacturer's	FaMNEE
the marriage	HDGFGa
the matter	h7=SBD
the meet	HD?ACb
the meter	>D>]HW
the minimum	Y>HBKa
the money	_S^6P"
the money's	QEOCa=
the month	eBXBK2
the month's	T<>aHR
the monthly	AaFVJ?
the morn	c6U:OB
the mud	Z:<Z<L
the museum	LE?V?[
the name	TaPPE:
the net	PHUSM@
the new	:MOC@h
the next	5SZQJT
the night	_R5C4O
the notice	Q9=bDI
the number	b_D=I*
the offer	K6]=a;
the office	OEVG-Y
the old	7M[<4d
the one	VBHR2Y
the online	MS>CCZ
the only	DBJGJa
the open	aJC??N
the order	>DIWM]
the original	?SPVHR
the other	oDQ>-9
the owner	J[5M<U
the pack	DP<dD5
the paper	]J/TU9
the pass	:bE:BR
the past	BeCIJ@
the pay	?@UXDS
the payment	A1dFCR
the period	OO=TGP
the person	K=TKH]
the phone	]SY-2E
the pink	aQ@;GK
the place	ZPVFH=
the plan	%oPI7B
the plant	TG=ZA?
the playhouse	EX@WW<
the plot	B[B]D9
the police	;^E;RP
the policy	VSGZK5
the pool	[C;S=K
the porch	9X9RET
the portal	@[>DDV
the position	BCAJLf
the post	:8a]JS
the premis	@cNONA
the premium	QKV;MU
the presence	@@IHKb
the price	=D9In/
the product	HCLMLa
the promotion	?6CDh<
the property	>^?WJI
the pta	:FEE]W
the public	NX@POD
the quarter	GDBaKE
the r	Q>A]HD
the rate	YTKKU<
the record	>MGYIS
the red	;SEWDY
the reference	@]FBET
the register	8[BOGW
the registrar	C@JJMe
the registry	_?REED
the remain	pP1<9/
the reminder	8B=cBX
the renewal	9XH_C4
the rent	S4X/Ba
the republic	^LXDG6
the respondent	J>]B=O
the rest	_>AKDO
the result	<=G?@g
the reverse	bHHGKA
the right	Z=W1HW
the road	T_G:A?
the roof	@7NR<d
the room	ZT@B?N
the router	K=D]?U
the said	YG=EKY
the salt	?<J9Sb
the scaffold	:L>BSa
the scheme	PXS/DL
the school	b69Y4N
the season	TC=POT
the second	c.Y>AA
the secretary	4hDEFM
the sender	^A9A>Y
the settlement	aFEFJE
the shar	SEZFH>
the shed	F_B[E1
the shelter	?GIGZU
the shop	cH4=DJ
the sign	=ATPEa
the sim	DdID@?
the site	GbEEIF
the slip	Ra>O?F
the special	B@JHaX
the spot	JaCTA;
the spring	ZP8WP6
the st	bDN6;O
the staff	KCBGJa
the stair	0D45Cr
the standard	?eG>FC
the start	CD@SJ^
the statement	HC=aJN
the sticker	@iD<H8
the stone	TEC[J<
the sum	[7>XRG
the summer	NhD<>=
the surgery	>dI?>F
the system	b??DGP
the table	X?YCAJ
the tax	a<2UIL
the tea	]DE>@S
the tenancy	:aHWHE
the tenant	3k8ABP
the term	=hGELG
the test	eQ=9AF
the th	UK9R?T
the third	T1ZP>G
the three	Ta9X74
the ticket	DaVWA3
the till	G6A?[_
the time	Na6:BX
the title	Z?<PEL
the top	L>JHA_
the total	_F@<NW
the tour	aDVEI?
the town	LEE=S^
the transfer	>YPKXA
the treasurer	X?@_C,
the treasury	YJ?IMZ
the truste	M>e9AA
the two	>JaVAI
the undersign	C>LKMf
the unit	DPS6Q[
the usual	TTU:<N
the validity	FaHMKB
the value	M:_AR>
the van	a>?>WP
the very	]@?=BX
the wait	]W7H2I
the wall	YQ@AX@
the wash	@JHE>a
the website	?PIGK_
the week	^?LAFO
the weekend	aIIAFG
the weekly	@SKXNS
the western	N:>C[Y
the whole	OTYZ4+
the will	B@SYIV
the winter	8IBBTa
the work	U<26Tc
the wrong	=G[ZI@
the yard	aEEEAG
the year	_7O?DV
the yellow	WD?9Ga
the £	X"X_A6
the ⏎	]<VD:W
theatre	BUDYZ8
theft	=OUBDX
their	MD[2,d
their name	H<GILa
their own	8]CAHX
theke	[^>AB7
them	EaH>DQ
them !	@R]NE<
them :	C]WEM>
them and	[F>VK@
them at	C?MLWZ
them by	@Ua;EM
them for	ORY>S=
them on	f;;<>S
them over	@aJJKD
them to	IHX@<]
them up	RaC=@:
then	Kr8C=D
then $	RaHI?E
then .	O_V;<A
then and	aB99NV
then every	=XZA@X
then if	Y^C:A8
then it's	?GDW<^
then on	aX>HI5
then or	]TGCE@
then the	8e>?CW
then to	;fED@@
then you	@VAWHO
then your	BMD_@:
theory	a9IFCa
there	(IeL_J
there by	?RcCBE
there is	:>fMDU
there was	L=^YJ:
there will	;a;>Ea
there'll	,GTTL[
there'll be	,GTTL[
there's $	PQ@=PV
there's a	Tb<A=P
there's enough	d@@BJD
there's no	I]a8ED
there's noth	%"6d.r
thereafter	_W>DN;
thereafter .	MQMaH?
therefore	aKQK;;
these	<[E@4f
they	BcD?2W
they are	M<7P:e
they vanish	=eC@?=
they were	]<E7?a
they will	McMEJ9
they'll	BaLS3M
they'll be	MWSY=8
they're	cM31a)
thing	JIOS/Z
thing .	=<KRFc
thing are	aOJIM?
think	7PO(cT
think about	FGDFaB
think of	:JCEh9
think we've	=@[HKX
third	YDY=>N
third instalment	a?CFIG
third off	D]MJV@
thirty	QWC6QT
thirty days	_P@>EN
this	CP:SdN
this .	<_OWGC
this :	hL>9G=
this account	iFH<JC
this agreement	@dE;FQ
this amount	g;P-FG
this as	?bEHMD
this bill	JF<dF0
this book	]CGJ?T
this by	l??M87
this card	:_9.SS
this certificate	>CW>Ca
this clear	MD@aJA
this copy	9@BW?a
this date	BcIHT;
this deal	=;GBd@
this for	V79ZA^
this form	<N@?Ef
this from	@MKbLB
this house	CdF>DB
this in	>EZTMR
this invoice	eBJ<FI
this is	IBDPHa
this isn't	QA28X^
this letter	N6IHNe
this matter	>GITZP
this message	A_KQJ@
this month	e=SHF5
this month's	[B7TEH
this must	fIAKO<
this notice	NK8KA^
this on	6DUYFW
this one	]dRT9#
this order	PE@_FB
this page	L_>=MM
this period	7O_@KU
this plan	NaD;HK
this plot	8UAZKM
this policy	@eKEKI
this portion	aKLJNA
this price	73@=m6
this receipt	9>AaXG
this statement	SE]@NL
this sum	g;K?F9
this summer	JZDYH=
this summon	DAIMGc
this tax	DGHGEb
this term	MPWaC4
this text	?PMC]B
this th	:NHGIb
this time	Q]P/8O
this to	E;W<B_
this up	]A@NW7
this voucher	=Ea@VW
this week	CF;:eI
this will	?NL[KL
this year	TLWX*>
this ⏎	BMHBKb
thistle	;F@WYU
thoma	LW@TGK
thornaby	QGN@CZ
thornbury	U@QI<X
those	gOS&0J
those who	a4a>:G
though	a]>@97
thousand	(JX]XG
thousand three	@EJUL^
three	a]C.]4
three days	aLY<D;
three hundr	=FIOKa
three lesson	UILLW@
three month	EG:Ya@
three part	K@ZBGV
three week	Yb=56?
three work	IAaJJA
three year	*sMI4:
threlkeld	AMJ]Y;
thrissur	FDEALa
through	4[DMZJ
through .	7X@SOR
through :	M_ACV6
through a	W]GCD;
through february	2^=UMA
through jan	>8Ab:a
through january	SK@?VQ
through march	?aJE?P
through on	P7TV?L
through the	iCN+TE
through to	=h@FC;
through your	)FYaUG
through ⏎	6S:?Wa
throw	9::G^d
throw in	CSIDa;
thrown	?>JFe?
thrown in	?>JFe?
thru	DX'3hG
thru .	E9@SPa
thru feb	<VHC_=
thru ⏎	AaB>@N
thu	EA6GY]
thur	?*ROHa
thur feb	9>^8@]
thur jan	B78HGg
thursday	b0ODMR
thursday .	a[D=Q6
thursday december	UB^<AF
thursday february	b697;[
thursday january	G/XV@[
thursday june	AJA>Jb
thursday march	V4S[TA
thyroid	F>EZKT
tick	^ABW.Q
ticket	B[?^DB
ticket .	MQ9=Ca
ticket :	UAEa@?
ticket are	aN<7WJ
ticket for	;:AaXU
ticket from	DO[CY:
ticket no	FMKaND
ticket number	AEY=Hb
ticket receipt	>AB^GP
ticket to	UGYIP@
ticket will	VRUSC4
ticket £	UAR8QR
ticket ⏎	X;O:Ha
tidewater	Ka:JML
tidwell	hRZ28%
tidwell fence	^Ma>H5
tidwell ⏎	NV[D@;
tidy	a7@TGS
tie	UN=3>_
tien	8aYO>8
tiene	RMFU;N
tiene que	T8LUBT
tierarztpraxi	XT=THA
tietjen	NQZ@L>
tietjen ⏎	NQZ@L>
tiger	VH[E??
tijd	7p:2@=
tijd .	?a@=EK
tijd een	BgECI8
til	6S@@Dd
tile	NX12K]
till	CS7Cl;
till .	/?60_a
till dec	9D=;h?
till december	Y>AFa>
till feb	FLAP[>
till february	3SDCg5
till jan	X;BXCH
till march	PXAWS3
till noon	S@IC<[
till och	9O:U5X
till the	SQT9RE
till we	8=i<N:
till ⏎	FUDXY9
tilleul	DXG<Fa
time	RUHB9Z
time !	XM[:C@
time .	G<@KLf
time :	J4ACGl
time before	9QCaBZ
time for	a=a:?6
time in	TMBbC0
time on	R_DUC5
time so	S_GFK=
time to	RbL6?F
time with	<GJ[L]
time £	[EAXL@
timer	M@PTGP
tin	aR96XA
tip	PU6a:H
tip :	X?IYMC
tips	7EfDCN
tire	G@aO>B
title	T3CA0r
title .	GEID@d
title number	D?LIKd
titre	;a>S@K
titre de	DeEDF8
titulaire	FbJEF?
titular	;V0a>I
titular :	Ea8X@E
to	LKa<NU
to %	@=?B_U
to :	FXVE<T
to a	UTT4QG
to account	5LXVIQ
to add	VAC?G[
to agree	eE@FL>
to all	;VC4Od
to am	@>H@@g
to and	Ua3AJB
to another	3T:aQJ
to answer	?CEFYZ
to any	O]G>FQ
to appear	W>B9UT
to apply	XUQM:?
to apr	aBI<LZ
to april	%/.WPr
to arrange	@IBW@X
to arrive	i=6>?F
to attend	ACGIFd
to august	EL=:Dd
to avoid	[K4Ga1
to award	DFcFF?
to be	jNQ/8E
to book	5A==Qk
to borrow	@UD=YG
to buy	MBZFZ;
to call	1LYUVO
to cancel	J>JT=^
to carry	JXC>@X
to certify	?AU<Ca
to change	9W;KAd
to charity	?JJIB_
to check	Z6^/7Y
to choose	<Z@DAa
to claim	0:aP[J
to close	:T]DIE
to come	F_WK;F
to confirm	1a1J=b
to continue	:g@9Y5
to court	[CF>JW
to cover	?a@WL?
to date	S2DXCY
to days	aa@?HH
to debt	bEFCHE
to dec	_<GCPH
to december	BXVIU>
to distribute	<KcGKA
to do	<1QfMX
to drive	T_:7W2
to end	CLH8T_
to every	N8L<]T
to everyone	;bFCAK
to extend	>lBEC2
to feb	CQR4^D
to february	"gS]U<
to fill	@E^XI:
to find	ULHQZ9
to finish	>IEbAD
to follow	aGACDQ
to get	^V49NL
to give	aIN2PC
to go	U>"JQb
to hand	VQ=aK:
to have	Z]GGR*
to hear	:KENIc
to her	;AfDC=
to hold	pCD.0@
to holder	P@^FC;
to how	BBGGDc
to inform	=MQDWX
to issue	aEIJKD
to it	fJ;4CP
to its	Dk:@CP
to jan	GH?bY/
to january	4VZ3[P
to join	BCHGJc
to july	[.TU=N
to june	RTF>=W
to keep	Uz==>"
to landlord	IH^EL@
to late	cLAEK@
to leave	3g:Y=7
to live	?MWXW>
to lose	;^=Z?9
to make	gS6LAA
to march	(U9?aZ
to me	p<=>>8
to measure	I@HF]M
to meet	A<AE[^
to member	>@[FJ^
to midnight	aRC9W:
to miss	cTDHJ9
to month	/cB<?U
to mr	_F-5>^
to my	P8CEDb
to november	<b[DDA
to october	OaCEFA
to offer	L[6=?Y
to on	>>DHLf
to order	@EF@_P
to other	dN@?E?
to our	JLM1]R
to pay	Q):uJ:
to pm	K;73Am
to put	PdS=;5
to r	aP@@HG
to reach	UBZ(MQ
to read	CGIKGa
to receive	@Dl5T+
to relight	GAFKHa
to remain	R^?>GH
to renew	Oa2G:L
to repay	j=9TB;
to reply	F9F>Kh
to return	cH7UG:
to ring	:NX_C:
to run	DYFHY;
to say	1aWX6<
to school	VFHC>Y
to see	VaCM'H
to sell	>aT?a1
to send	=<_Va-
to sender	<BGIe=
to september	UEX=QE
to ship	aNNEOA
to show	;YaCG<
to sign	NKR:A[
to somebody	^?=CBS
to someone	X:GXCP
to spend	D=Z=MX
to spread	b9BRE?
to st	SMB?EZ
to start	bFC?:U
to stay	Jr<F6"
to stop	B[1^AF
to switch	V@DZJK
to take	QNPOa,
to tell	JeZ9I;
to tenant	J5b9GS
to th	SNLIZ@
to that	LF^OK7
to the	iAM@BN
to this	6?RZE_
to those	a??FFP
to three	@?YKH[
to thursday	@<DK_T
to turn	Q>XUDD
to twelve	KcKKIA
to us	WZ=.ZA
to use	C^K@EO
to vacate	?N?eD6
to visa	:GXZ<O
to whoever	?eGHD>
to whom	>9YDL[
to work	;]ZPG5
to year	?A>AEe
to you	":~"4?
to your	+4~NBH
to £	X1UUNB
to €	h8V9H6
to ⏎	JY=4O]
tobia	6ZTW<=
tochter	XMB>[8
tod	]RO?J<
today	GJ0RaI
today !	R=C?d6
today .	6I4a/]
today and	9N<]]6
today ⏎	YC8;aI
toeslagen	JA_@CC
toeslagen ⏎	JA_@CC
together with	:=UVSX
token	IaMT8C
told	9@In1N
told .	E?=SG^
told us	GAVZ8O
told your	>DBeH>
toll	P2EYRN
toll $	NFGXT@
tollgate	TiC<F3
tom	XP<8?W
tom ⏎	Q[C<IO
tomasz	T7UWBE
tomasz ⏎	c>NDGI
tomato	R;DS]M
tomorrow	U<9>]E
ton	Y9:_:@
tonight	T]V8=6
tonn	;TC_CL
too	[>OIWC
too !	RaB;=?
too high	_FEVG=
too little	4JhBM=
too low	:H]VJA
too many	[E<DHY
too much	b15GYV
took	C]JO.S
took out	CeCFF?
tool	<HW[PK
tool library	;M[?EW
top	S@0MSa
top it	b>D>W?
top of	WBZ:HQ
top up	WN-V.S
topp	D@GSK[
torch	N@>C=b
toronto	FGBaKI
tot	?L"[TR
tot en	OK>KNV
tot ⏎	[X@>CD
tota	UKMYN?
totaal	MC<]C@
totaal €	MC<]C@
total	e29b9O
total $	bH@K4I
total .	aACMGA
total :	:@8qEJ
total amount	c>C;LV
total charg	9A:TIe
total deduction	BGeEL=
total due	d<QJ:<
total gst	SHNaNB
total inc	AHJXa?
total incl	CFM_Y=
total inclusive	MNObNC
total now	WLEUM@
total of	EEBBNg
total paid	@^K[L9
total pay	IFHIMa
total premium	DgMJN<
total qty	HLMdM;
total r	=NMcOF
total rm	HIMdM9
total rs	^7>-Fa
total sale	JKNlM:
total tax	MC@BJa
total to	NER9Ia
total ttc	c?:<AR
total £	X92bF@
total à	eCLBMB
total €	F)SY1[
total ⏎	K7;eES
totale	a/6NBF
tote	FaHHW>
touch	JCUV?T
touch .	AZ^CH=
tour ⏎	SCASW>
tourist	B_VAK;
tournoi	Y9GVCF
tout	D>XEZN
toute	HW@5a1
tow	aa:51I
toward	Z>VKX)
toward the	g9SF40
towed	aSEC?D
towel	Y9FDLW
tower	PYQ>RH
town	GKD=Kf
town council	SJ5QDV
town hall	FRD7Ac
town of	[;G=>a
town ⏎	A=GUaM
toy	M@;7Cb
toyota	E]I?IP
tq	EJHaM@
tr	9PITWV
trad	S_<DBM
trade	DT10YZ
trade in	O:=Be=
trader	[D7=b8
traffic	HO@LFa
traiga	UW>?BG
trail	?K>ZZ@
trailer	[VA@9T
train	5cIJ2T
train and	QFG]L@
train on	A8S];P
train ⏎	VZA<NB
trainieren	@EGaF@
tram	AM@GAb
tramitado	B;Eg=;
tran	PT?IAV
transaction	Q<<HGd
transcript	@>JJJc
transcript ⏎	@>JJJc
transfer	R"fGa9
transfer .	eFA>DR
transfer :	RK<HK[
transfer before	PA[6UC
transfer for	;>AUV[
transfer it	_@VG@:
transfer of	6AHcIV
transfer on	C:i<@8
transfer please	cMCEIE
transfer the	a:E8a2
transfer this	PDb6?=
transfer to	NG[;[:
transfer ⏎	7HGgKA
transferable	BiFB><
transferable .	BiFB><
transferencia	T6:aA;
transit	KC?WIU
translation	W?WDKQ
transport	Q[:X5C
transport ⏎	@ZLIJV
transportation	KZ_MO;
tranter	AEQK^=
tratamiento	Y?ATF?
tratamiento de	Y?ATF?
travaux	RDB9?_
travel	1vBFL7
travel .	FeL?K@
travel card	@^BZD4
travel cover	6VD:WT
travel document	]QGFF>
travel insurance	>bADU>
travel ⏎	PaDUH7
tre	U7UMCE
tre parti	O:XUE:
treasurer	j2Ha)/
treasurer by	bMMDME
treasurer ⏎	UH<^H8
treasury ⏎	aM?IOP
treat	IV5*YV
treat as	dGFDHC
treatment	ER/MQZ
tree	G46H[a
trelawny	=XKQLX
trench	?gGIK;
trente	aGDAHG
trente jour	aGDAHG
treppenhau	aHBGBG
tres	LX>LV<
trevanion	KIa9DV
trevor	<AdBCI
trial	UW1'QT
tribunal	L;_B>I
tried	dQ>7<L
tried to	^V@:?N
trim	hH<:?I
trimestre	V/Ad4>
trimestre ⏎	aHCAHF
trip	Uk82#Q
trip :	WXB?KM
trip date	9dDMK:
trip to	cV<;E?
trip ⏎	TOC;BX
trish	<[YA?P
troi	VM[/<G
troi fois	_=V5@;
truck	]J4/a@
truck ⏎	T[DAY4
trust	]aJ8??
trust ⏎	Q_5?>T
truste	ZGa/;E
truste of	@CZGJV
trx	?UG@Ia
try	LD>:n3
try again	a8MK:L
try the	?=IKcC
trägt	<9?=Bi
trésor	i<=9B>
trésor public	i<=9B>
tsv	BPQV:K
ttc	f:7A>K
ttc :	c@>GG>
tu	Ma)=JN
tua	>2E^CZ
tuck	WO@G[:
tucson	V>YJE>
tue	M:;R>]
tue jan	:DDdKQ
tues	i7338U
tuesday	W0L"Ya
tuesday .	ST:D@U
tuesday february	:=b@BX
tuesday from	b<>C8Q
tuesday january	<:=B>i
tuesday ⏎	@B]JYA
tuition	_=SS76
tuition $	aDT7J>
tuition fee	>>aTFO
tuition is	]ESGH>
tuition ⏎	AGAdMD
tulsa	@C@YF]
tun	78[^FP
tun .	/8[^GT
tunde	RR[?M=
tune	?QF@@_
tuned	WA>YCD
tuo	<]DUC8
tuo abbonamento	<]DUC8
turkey	;PVKa8
turn	V?L[<O
turn away	NG@CDa
turn into	]K=>U?
turn off	T65e5O
turn on	Q9Z;?Z
turn up	81[ZPX
turner	@<AY>^
turnpike	VHI[M;
tussen	;38<]a
tutor	@@X@Ha
tv	VA2;^U
tv licence	AN@TaL
tv licens	a7G6Cc
tva	Z?<KCW
tva %	SHH>JW
twee	aP=:CK
twelfth	TS4]=G
twelfth night	]EBUA<
twelve	AaS2RH
twelve bottl	BBIGcD
twelve month	K_N77N
twelve week	RdF<=9
twenty	C^@S?J
twenty year	CeLFM>
twice	4CJo9F
twice .	6=EcKW
twice a	A>K_IM
twin	X==@AZ
twist	>V??TY
two	Hi?KKA
two .	Q:OAVY
two and	9E@?]Z
two days	a5KU[/
two direct	;GY@^:
two extraction	PEGaJ@
two flue	Z:AWC>
two halv	^S<;>R
two hour	<FAD>d
two minut	XaIHB4
two month	GV@W[/
two more	?aTCG?
two night	G7YR7U
two part	I?[XD>
two payment	NJTXD?
two seat	<]ZNG=
two week	SBL]D;
two wheeler	XOAWF;
two year	,u-"KL
two £	S9>XU?
two ⏎	AfE>A8
txt	UW<<YA
tyne	OS^;IM
type	8wB,FH
type :	8jB8WD
type p	NcNNN;
typed	D=JHHb
tyre	RP0KWH
u	YHMT=L
u .	:AEhJK
u een	DeD?G9
u hebt	WJ?;H[
u heeft	RCVZ8*
u het	_>C4FY
u hoeft	4/ZODa
u krijgt	/3m59M
u niet	4a:VAM
u ontvangt	9<]ZBA
u price	LOOaOD
u s	a982Lh
u €	_763>]
u ⏎	RWD_H6
uhr	K*-"C|
uhr .	U6M9@^
uhr im	aFEEKH
uhr ⏎	M298V_
uiterlijk	o=N".G
uiterlijk december	aZ;@B8
uiterlijk februari	b<N<C>
uiterlijk januari	T=_7A>
uiterste	GA<bAE
uiterste betaaldatum	GA<bAE
uk	;VGOXO
um	bNG63S
um :	YJ;>EU
um ausgleich	cECDI@
um uhr	OIO6?a
um überweisung	eH>=HC
umhlanzi	:<H]CZ
umhlanzi health	:<H]CZ
un	;[R4VN
un an	>UB;F[
un saludo	5UXSDI
una	@kS2N%
unable	AcHCLF
unable to	AcHCLF
unclaim	S@B<aP
uncle	8J[JSR
und	MW@=SK
und .	J<@B]R
und der	ZYAFJ>
und gemeindesteuern	ZAVAC=
und verlängert	C[D@GQ
und ⏎	a@BEED
under clause	ZFPBJ?
under our	MFDaHA
under s	TV@YD;
under section	U>GUIV
under the	TJNL7P
under which	@[IGJW
under your	HGb>IE
undersign	C>LKMf
une	IA4@Ua
uni	AbJLI=
uninsur	?[IFLO
union of	<A_ZC<
union ⏎	R5>RUR
unique	=?CEIi
unit	gV8G@E
unit .	eFF>HG
unit :	_<ADGX
unit b	_XB=C9
unit c	PLA_;;
unit price	fGGFHD
unit stat	MaIHJB
unit strait	Ea@?IY
unit ⏎	V]@NBE
university	[>>*<e
university of	bN?4@R
university ⏎	C;CFLh
universität	]AU9BA
unles	c~6"="
unles it	aYC8J?
unles the	aPY3>7
unles we	XOTAM@
unles you	/~3"L8
unles you'd	cP=DF?
unlimit	:aLa>7
unlock	NI1KYU
unpaid	v0&DR,
unpaid .	]9BS@K
unpaid after	eCIBC@
unpaid on	cCE<FC
unpaid toll	CKMCaI
unregister	WUFUJ<
uns	LJDT(]
uns angekommen	P9XXDB
uns eingegangen	LD9eG6
uns kein	eBA?E<
unser	LI3_VB
unsere	17FY[S
unserer	5X97<]
unsubscribe	?>BBh:
unten	dB7=GS
unter	G5W7Cc
unterricht	XD@BFW
until	3m"?hG
until :	2h9A=L
until april	3L:PGc
until august	AP[8FV
until dec	@MF;aQ
until feb	M[ZEC;
until february	?m=#i)
until it	TG;WKV
until jan	^?TVD3
until january	OS"XSI
until june	LQ95aL
until mar	JGGGHa
until march	7i">WG
until may	4X;I;a
until november	2UV6SX
until september	<VB>B[
until the	OB*ZUO
until then	G*J]Ag
until we've	i@<<Q9
until you	6aX2AQ
until you've	Y]HEH;
until ⏎	5^HNb"
unus	/k^-5.
unverändert	K:S=D]
up	HY:WTI
up !	DaJA9S
up $	R?JaI@
up .	A3DlOK
up :	J9WTFV
up a	Y?WDAN
up after	@>DAXb
up again	NaE?;L
up and	V[?2a3
up before	^;N7^1
up by	[TE<W8
up for	K;7FSh
up from	/Q[^9?
up front	]=PIZ&
up in	NGcQ77
up is	8MCEDc
up on	GqEHL/
up or	SOXDC>
up the	:>*o2V
up to	An2FV>
up until	<DWOA]
up with	e6>7NQ
up your	ZLN7;[
up £	hJ>=L<
up ⏎	]O?+GV
upcom	BJEaDB
updat	0JJX@c
updat our	E;F=Jg
update	N>T%XY
update our	O^MJJ@
update your	Z>94c4
update ⏎	9@Z<<a
upgrade	XU73^4
upi	>UGe;B
upkeep	gB<EGA
upload	JA6=Ra
upload your	?D@DGf
upon	aDI4HT
upon receipt	bLEENC
upon the	aAGHLJ
upper	QB;W@V
upright	>Q3Z;Y
ups	NVORK:
upto	YP1LZ<
upto ⏎	RPH@EZ
ur	QCB>?b
urząd	R8X9AK
us !	7LTUSP
us $	Q8XSD=
us .	ORTLP=
us :	L;LGMe
us a	NYJ36X
us about	W?DAC_
us again	QdCCK:
us and	DN[;XJ
us any	A?>dFO
us anyth	D@FZNa
us before	_N45KR
us by	iM93#Y
us for	0vN/4<
us have	u6G7;*
us if	:^M7QP
us in	9EDY@f
us is	8F^IM[
us know	,^WM6R
us no	C@DJId
us not	CaKLME
us noth	=FE^ZB
us on	JRTN+K
us or	T]JGH=
us since	^F_IN:
us so	LZ6[C@
us that	R1?e@O
us the	bH/IUI
us until	MdB@C:
us what	DT?IJZ
us will	>^@WK>
us with	gEEBI=
us within	dIFDK?
us you	48XULb
us your	O<I>Y[
us £	gGC@G=
us ⏎	;@WBZV
usa	HS78:a
usa ⏎	UaBBHF
usage	dSC7GE
usd	:R2Qh:
usd $	IaN=OB
use	Ad#:Ae
use .	?G;WI^
use by	9N>WWQ
use it	0i10IX
use the	g52?4f
use them	<jD?>8
use ⏎	^Y?ICB
used	AiYF0B
used .	?ae:F<
used by	9_a@C>
used up	YV3O;H
used ⏎	XJPWL@
user	F3=aTF
using	Q>@Z<[
using it	T>BBEa
using your	K?U]LC
ust	IA>9Z^
ust .	DGA=aa
usted	;RW7F[
usual	JF[,9f
usual .	H8X4?c
usually	>:AD[c
ut	KF>XCP
utama	HKNaM@
utama ⏎	HKNaNA
utc	<_H=DX
utility	aMKD@R
utopia	E_F@EJ
utr	NOR>MX
utr ⏎	NOR>MX
utrecht	F[<9KY
utrecht ⏎	=_F?NX
uur	)LF&Uh
uur .	AR@?BZ
uw	DXRNK>
uw abonnement	>OA]F<
uw nieuwe	NO:QBW
uw opzegg	?5@aEX
uw reken	G:_S@9
uw verzeker	@PA;I^
v	:RPLPQ
v .	GYXJM>
v :	@@DOBa
v ⏎	BX<DZ?
va	;SI8Ba
vacat	LQD_H;
vacate	?P@eD4
vaccination	;E=8;l
vaccination card	FDJEBa
vaccination record	I@JFNb
vaccine	X5D:@g
vaisselle	>G>Ya9
val	6BGSPa
valable	2]3.aG
valable du	<a><]F
valable jusqu'au	?P?8ZQ
vale	FJ?a[>
valentine	U@EG]?
valentine's	IA@@c9
valid	"s42h7
valid after	9fC:K:
valid for	1X>?SZ
valid from	9Z>SQJ
valid thru	A^GCQ:
valid till	HW2OLP
valid to	.RSCFV
valid until	;lG2_"
valid up	IcMLM=
valid without	ACLLJb
validity	BiDAI<
valle	[@9QF?
valle ⏎	[@9QF?
valley	RI6JUY
vallé	@WUBIR
vallé ⏎	@WUBIR
valt	KS>RHR
valu	;EaEQM
valuation	P5MKNZ
value	<MT"[b
value $	e7@>FT
value of	J<aLW?
value rs	@UPHKR
value £	FX8>?a
value ⏎	SJ@CIY
van	KT:[S?
van de	U1NL=Y
van der	PZC?GN
van je	F]7[96
van ons	:6P:Ad
van rensburg	KRTTJ@
van uw	XP1_96
van will	=XYDV=
van wyk	X@PaI@
van €	QDOaQ"
vanaf	=4ZAJa
vane	=]EEDR
vane ⏎	BHIHGa
vanish	>i=<:6
vanterpool	>aXBJ>
vanterpool ⏎	>aXBJ>
vanzelf	7[:R=O
varga	8HD?Kf
variable	6hB@U;
variable rate	=jDC?;
varifocal	I<Y[=8
varifocal are	L@aSA;
vasseur	XB@WD;
vat	t-=9OJ
vat %	^EG>IT
vat .	DGLZY;
vat at	RJK=Ga
vat return	GG7KEa
vat £	pC87@6
vat ⏎	h3Q6U>
vault	<[YJLD
vaut	Z=IA^?
vecino	_M;9=R
vecino :	WP@<DT
veel	;VXWE2
veg	W69XOR
veh	aUJLE?
vehicl	Bb:.8a
vehicl ⏎	HWB;DW
vehicle	Hm5R=>
vehicle :	XV9A?P
vehicle is	QU?JIT
vehicle licence	CaMGOC
vehicle registration	QXESC>
vehicle tax	ITBaI9
vehicle ⏎	<TKTGW
vence	aVA8@8
vence el	cIC;C<
vencimiento	^a2=>3
vencimiento :	aa70D:
vendor	GDa@U@
vendredi	L=@X<Y
venir	Y5D;@a
vente	UKA<XQ
venue	BGH@Ie
ver	CbI=HJ
verbrauch	_:U7E5
vereinsheim	a=RN9:
verfahren	EC=cI@
verfällt	6h48K4
verhoeven	QBa@FC
verification	CB>BKf
verification of	DFBKNb
verify	AT?CaT
verkauf	D>[CZ?
verlengd	AcBQD5
verlengd .	EfD@D7
verlengen	8j<7CE
verliert	EdG@L<
verliert am	EdG@L<
verlängern	2f;8?K
verlängert	/a3G9W
verlängert sich	:n?0AA
verlängerung	<lA=F5
verlängerung bitte	@cHIH=
vermeld	eC==DE
vermeld van	eC==DE
vermieter	FaN6EK
verrechnen	6Dd=JW
vers	O8QV;P
vers le	@:TZ?V
versare	m=51E=
versement	P7bC84
verser	e:B?G@
versichert	8f90=S
versichert .	8^>7AY
versicherung ag	PYO2GP
versicherungsnummer	X?Z:F=
versicherungsschutz	WaEAK>
version	6N;S9_
versé	G5k.9J
versé le	K=j6?/
vertrag	"])g7?
vertrag zum	>b@PJ<
vertragsende	<WWX=1
vertragsende :	>PXY@7
vervaldatum	<:<bFX
verwarnung	]D@AHM
verwarnung mit	iFBBH4
verwarnungsgeld	]84[;D
verwarnungsgeld ⏎	fGCDI7
verwerkt	=8VWFW
verwerkt .	@:WQHY
very good	>a@[CD
very latest	cJCGEB
very patient	P=WILa
very sorry	:^TTEG
verzeker	@PA;I^
verzekeringen	;e=?B;
vessel	G^?R@F
vessel :	B]DZG;
vet	JVD?>[
veterinary	LS2jA(
veterinary clinic	EIGaL>
vets	VE-T9T
vets ⏎	X:;TAO
veuillez	UGa8CM
vi	E47h<P
via	bNAW2*
viajar	@eCAG>
vicarage	T?EFE]
victoria	MUB@aA
video	<<@=[]
viel	7;bVEI
viel entrichtet	AJaFLI
viele	=cGFEF
vielen	F<=aCR
vielen dank	ICBaE=
vier	?M;9dE
viern	bJBC@=
viern de	bJBC@=
view	DC-[ZP
vigor	8[DaC6
vijay	;UBP^<
village	O8@@Mb
vin	.a?.9k
vin :	:_H:IT
violation	XN@[E4
violation .	aNNFNF
violation ⏎	dGF:IB
virement	5.u<.9
virement .	^GR@C>
visa	3YJc4L
visa $	3E]EA^
visa card	<_DUMH
visa ending	<FGOH_
visa has	RXVBJ:
visa on	UC<[C=
visa ⏎	YO8a?1
visit	Gd:R>H
visit $	YHFXF?
visit .	8QDWGZ
visit jan	UICWJ>
visit of	XDSNI:
visit on	NCAbD:
visit pass	IBDFMa
visit the	KdIIM<
visit ⏎	FdT95<
visita	T5?WBW
visitor	LbB38L
visser	?XGKLX
vito	RC<_ED
vivienda	LVZ?E=
vk	MAHaJ@
vk surybk	MAHaJ@
vo	TBY?GB
voaz	aBB9DR
vodalink	>bEXE=
voice	X@EZI=
void	(cD[]&
void after	.hL5Q2
void if	?9B>cO
void ⏎	=IDbKC
vol	A<=NaD
volgende	53J6Qa
volkskasse	<YS>HU
vollständig	=<?aIZ
volunteer	ICAB>e
volunteer ⏎	@BGHBd
vom	;7EaOa
vom .	?1I_aW
vom bis	<S,A[S
vom ⏎	L/Ha)S
von	B4Q]aD
von bis	S:O=QT
von eur	Q1S&^H
von euro	O5GV_,
von ihrem	^<.a=4
von selbst	9J95Wb
von €	U"aSL"
von ⏎	9QUGJZ
voor de	IY<QBN
voor het	c;=SE9
voor uw	GAR]F?
vor .	KN<TCX
vor ablauf	?TABIZ
voraussichtlich	2Ta4=U
voraussichtlich am	<E^?GV
vorauszahlungen	i/DJ6-
vorauszahlungen €	T;QU@7
vorbei	8PYAIV
vorgemerkt	;UEFHW
vorgeworfen	]D@AHM
vorgeworfen am	]D@AHM
vorher	ZIW8>D
vorliegen	PTRDM@
vorliegt	QYFRJ>
vos	MK[0KQ
vote	Z3;W6W
vote by	?CIKJb
vote on	XCAZ>=
voted	I:]R;J
votre	&UU[T?
votre abonnement	:i=F<5
votre carte	6aVP0&
votre charge	aa=4G:
votre chèque	VCRQB;
votre coli	>@A?]W
votre compte	17Fh9Y
votre contrat	WR.R:N
votre cotisation	VD?WEF
votre demande	?9@dDS
votre facture	ADT^I=
votre fils	FV]CJ=
votre lave	@MC?_>
voucher	7qT=L&
voucher .	[AD:UW
voucher a	>D]XHC
voucher are	cT<9D=
voucher for	;RcN?;
voucher no	:_>@7V
voucher £	5b@_?:
voucher ⏎	Q[U6<E
vous appartient	S]DEH:
vous avec	D[E>ER
vous avez	FJ=[?S
vous disposez	bEGBJE
vous le	UYL=C<
vous n'avez	J01f@U
vous ne	;dCRF3
vous pouvez	YRB:AR
vous recevrez	ACd=D=
vous sera	O8QaT3
vous seront	=@aACR
vous êtes	:W?L]A
voyage	PS>@;Z
vroom	^NB9IM
vroom anneli	XMVPG4
vroom ⏎	[Q0+2Y
vu	>>Z?@_
válida	6=;[]>
vóór	Ba23SO
vóór december	2c3U0T
vóór februari	6596fV
vóór maart	cFF;LG
w	VW;FMD
w .	XUO?BG
w e	^@GCLS
w ⏎	[;OKHI
wa	YEF@F^
wa ⏎	QRH@GX
wage	02r?0Y
wage on	J?k5B2
wage ⏎	=CbIHJ
waggington	^9F=YM
wait	RVU4TD
wait .	<NIWXI
wait at	=??B@g
wait for	TLc+4L
wait list	a]:J66
wait until	aCYBQ>
waiv	O5N^9D
waiv .	UGDWJ@
wake	RPB[F@
wale	=YI?ZJ
walk	7RLdZ8
walk in	79?cYI
walk ⏎	;[@XFO
wall	PU8VPB
wall .	X:>aA=
wallet	J9LNe>
walnut	?9BaAW
walt	E@A_CV
wanderwell	?PDFK]
wangenfeld	RLE?HW
wangenfeld ⏎	RLE?HW
wanjiru	V]EEI?
want	_Z"SN>
want a	KJBA=b
want by	iH;?>;
want it	]Q;R?9
want its	fBF?J>
want paying	cJDIBF
want the	[Z87RJ
want them	SW@@=R
want to	8W4a^:
war	75Mf>V
ward	*NWG3b
ward ⏎	;S88=g
warden	KeC:C?
warehouse	@Cd%aE
warehouse jan	;EZ=C[
warehouse on	DHaACF
warm	I[7TAN
warmly	UCD@WU
warmly ⏎	UCD@WU
warmth	DJaELB
warrant	aX;HO9
warranty	>e5^=?
warranty :	R?GUDR
wartet	>U=B^<
was	8<Wq9M
was $	G2=Mc=
was .	T>FAJa
was a	W8Q[5@
was approv	CLg6BB
was bought	9YE<@X
was cancell	O@c0GX
was declin	MWEKX@
was deduct	;<cQJC
was due	C,Ks?2
was for	;iAFA:
was grant	QeR:B1
was issu	Ta7<?E
was not	^XGBM9
was on	6>O[Fa
was paid	SR-Q;[
was payable	LB=XMX
was receiv	>EaZGA
was taken	IT?RZ8
was the	aDHGKE
was to	;@FgLH
was too	=CU]K:
was within	9H_TNH
was work	ZEMOE<
was £	Q0V;MY
was ⏎	>FEaEM
wash	7T3CLb
wash machine	8SAP@Y
washington	;ZL?Ma
wasn't	lUB3@1
wasser	Z5J77W
waste	HI-i9I
waste co	Y>CYK=
watch	#VNdDD
water	i,0]-R
water .	c7?Y<5
water kl	dNK?N@
water refuse	BFIbLB
water scheme	aFCUF@
water will	@AG?Be
water £	UQ?YB>
water ⏎	ZQAK?H
waterschap	XAJU==
wattle	MJ7R@_
wattle creek	K@GEKb
wave	HaIKN<
way	TMaI<A
way !	D@8eW<
way .	IaE]7:
way and	@Cf:EL
way to	Z[ADI?
way ⏎	K5Y9SV
wayne	aKMHIA
ways	gR?ABF
ways to	eHHIKD
wb	MVJXN@
we accept	AAOaFD
we agre	nS31E3
we all	GbDEI?
we are	J]T2IQ
we ask	}D2,E*
we can	e.?)ZW
we can't	Ez9',H
we cannot	SZM4X1
we charge	aNK>ED
we check	@WE@F[
we collect	<:YOa4
we confirm	2:9oFF
we couldn't	dT?5D;
we count	aUAEC<
we cut	ICUa@@
we do	Ja8J:Q
we don't	9s1N5D
we expect	b>DDIP
we gave	?hHGK:
we get	Z:>aY3
we give	Y==:=_
we got	-TeWB>
we had	YE:aG>
we have	O:MgGD
we haven't	]^6/Z,
we hear	5XVD[7
we hereby	?;ICMj
we hold	OAW+8_
we hope	;POQ<[
we inspect	9TGFNa
we keep	aTB<@M
we know	UH;;VU
we last	>UC@Da
we like	a>FBAS
we look	_:A5A^
we may	U_?>[0
we miss	R>>@ZX
we must	r?I2<1
we need	jR5"KO
we never	_KO/:W
we notic	EPMYM@
we only	>CPDSa
we owe	0Go0FI
we paid	iA4:EP
we pay	9;o38?
we receiv	>7FbFX
we said	RNYNE7
we say	cFDCKA
we shall	YROX?,
we should	LK88VY
we start	GVWO5K
we still	A?@9Hj
we take	h>73@[
we tried	cQ?8?N
we were	FHU]@=
we will	2@]eEL
we wish	[6TS:O
we won't	IR'k69
we would	CY>@SW
we write	:^>GAV
we wrote	]QCSD:
we ⏎	BI?aMJ
we'd	aS:ALG
we'd be	a<>?Z7
we'd hate	Qh?6<8
we'd like	KG;=Nb
we'd love	Q=]GO7
we'd need	_A=@<R
we'd rather	VNED[<
we'll	:*V[Rb
we'll add	[<@H^:
we'll be	4=;]=d
we'll charge	*C2t:I
we'll collect	EV7a<F
we'll give	G3?OdG
we'll have	b:O4:Y
we'll keep	e74_?2
we'll knock	PECFa?
we'll look	VAN;GY
we'll move	DED@?c
we'll pay	)Nn,NH
we'll post	I;@]=X
we'll put	WZRBC<
we'll refund	FI]@LQ
we'll renew	<JBYHU
we'll ring	<A=XZT
we'll send	H/[FSU
we'll set	J;?;Ig
we'll stop	AO>[a5
we'll take	@X/aNE
we'll try	[9OP<M
we're	I4PP=c
we're chang	84;9;q
we're clos	>aYX=2
we're in	?D>CaV
we're sad	=IBeG;
we're sorry	LIdND2
we're work	<<AA_W
we've	RACkI>
we've been	Uk<:;3
we've cancell	=9=gHT
we've given	VF?A_9
we've got	U4ST?M
we've had	JJT6PX
we've heard	WUC=W?
we've look	7Gb9ZG
we've not	]^DCF8
we've put	9Z5]SH
we've stopp	T[C0G^
we've told	>FAcJA
wear	T88@0g
wear short	@BKIEa
weather	OM7a<K
weather permitt	DF@bCB
webb	U^B@JI
website	Of?18U
website .	ZMF9AZ
website and	GbIDGD
wed	J6)V>j
wed feb	S<B;>b
wedd	YPLJO3
wednesday	J3B&Kr
wednesday february	6@JIGh
wednesday january	R;@CN_
weds	ZAR8?V
wee	<FDPcI
week !	@IGI_M
week .	7OiNDE
week :	O=XFVM
week ahead	[G:W<J
week and	Dg2P>H
week at	XWNET6
week before	d:5U7B
week for	W=?Eb:
week from	[]LE@5
week in	D<DH[[
week is	JeCCF:
week left	CcHBE@
week of	@WLVIL
week only	>;DDe?
week so	KRY9BU
week start	P;I==b
week to	NX<VR8
week £	MH>^F:
week ⏎	EMaJ9I
week's	XDAXA?
weekday	;??XVX
weekend	L@*EeG
weekend .	V?=XNH
weekly	H@h3?P
weekly rate	SIZEK?
weer	D^IPM@
weg	RaBGI@
wegen	<RLOJV
wegen der	JY[BD3
wei jie	XCC>IZ
weigh	<>aJ=a
weir	KGU@JY
weiter	BZCN7T
weitere	9TDd@2
weiß	PVA7KU
weken	8_@@AU
welcome	?PMVUN
welcome to	8U[F?S
weld	^PZ=E4
weld llc	aNSDI7
well	<3aJVT
well .	I3Y:8b
well done	>@gR9B
well soon	R>F^I:
welli	I:>T;c
wenn	dY4,?:
wenn sie	Pa?<CD
went	F3BX3c
went out	C;T]IN
went through	BZAaE=
went to	=:<KBh
wer	e360=Y
werden	G-HMDi
werden .	OE?WTM
werden sie	[A7=?a
were	Q.Mh)R
were out	SHO[G=
were paid	]B;aC>
were so	<BW^J:
were ⏎	G@H^MH
werkstatt	HVI5>Y
wes	C=@I@c
weserland	DJS9FZ
weserland ⏎	F:V:Fa
west	X;N9Ca
west ⏎	R?TIHW
western	R+MC]S
western bank	?DWPJU
wet	LRAV>O
weten	89<A@i
wharf	OJ7SUK
what	7NJd2Z
what it	@U?aF;
what the	TY?@CQ
what we	O;4SC_
what you	?E@V8i
what you'd	@MZCWL
what you'll	;SbFIB
what's	UV2AMR
what's left	JaHDFB
whatever	>f4L7N
whatever is	7hE@CD
whatever you	=XHGJX
whatsapp	CEDEaC
wheel	[L>QP7
wheeler	XOAWF;
wheeler loan	Y?DYG>
when	^BE"XY
when :	=>TWE^
when i	q74=E7
when it	@U8:WZ
when it's	=<EQ_W
when the	WX(=RL
when we	iL<??5
when you	a;0"Za
when your	YP@?LW
whenever	9<O.]c
whenever you	?>66a^
where the	Qa9CGC
where they	<FCVBZ
where to	JZ[FH6
whereof	CHLLNa
whereof the	HCNNOa
whether	/=J;Au
which	jLEJF7
which a	bHDDME
which by	AYYIJ>
which includ	CLa@O?
which is	]A;VAO
which leav	bOCEH;
which make	aEHIID
which mean	_[5B>H
which the	bT=>DB
which we	GN?aGJ
which will	98H>aX
which would	>DFaJU
which you	=I@FV^
which you'll	?Jd@K?
whichever	9LBZZF
while	>k,2]C
while it's	EbKIF?
while the	QWHB=T
while we	K7@4;j
while you	Fb;<]2
whisker	BbH@T<
whit	D8EEa_
whitby	OU9MEU
whitby ⏎	VV<PHG
whitcombe	cMD?IA
white	@^5O0]
white ⏎	>_C]HB
whitlock	=O8ZEY
whitlock ⏎	=MEaJJ
whitsun	PHUSM@
whitsun week	PHUSM@
who	MJG.aZ
who has	a;CAAW
who haven't	aACTJ?
who is	>cE?HE
who's	@UMMMX
whoever	:aFEAP
whole	HGaTR9
whole life	M;GGLa
whole of	FaFXL9
whole sum	dJ?BGD
whole £	_BX=KA
whom	63V<Fh
whom it	>9YDL[
whose	uC9/<1
why	;=>_YQ
why :	?DEaHX
wi	aPBJJJ
widerspruch	a?P@E@
widerspruch ist	Y@QBGC
widow	C>GJ]S
wie	B3RaRG
wie gewohnt	BDV[I@
wie gewünscht	BPC]J>
wie immer	L<SaA6
wieder	FIQ5<^
wife	DF?]RR
wife ⏎	:@H[A]
wij	O+I_NF
will	7Hj^7N
will .	aN@9IK
will accept	cGFAJF
will adjust	@>BOEb
will be	:C[Z@[
will bring	M6h6=F
will call	F7NA>e
will collect	I?4iIG
will come	+MUOVO
will deliver	F@[YJB
will drop	Q8TXDW
will end	A[DVM>
will expire	;D?B>h
will follow	9@6iAO
will get	@DeDE=
will give	U_I@CA
will hand	;Dg@D<
will have	FeT-2G
will help	XF>CDa
will keep	]W<QJ<
will leave	2T7aHT
will need	BcIDJE
will never	>IbFND
will no	Tj?4>;
will not	YY5W:C
will pay	?LaV9B
will reach	80hWBH
will receive	B<:ZHa
will renew	I4@aFX
will ring	SR?=@Z
will see	@Td8A>
will send	1>iJFQ
will show	@6iN@4
will simply	CCJcL>
will start	;6]Z^6
will still	@dD=DN
will stop	5n7L@>
will take	YM:MCQ
will then	RZ;TG;
will therefore	CaDQIA
will transfer	:?bDZ?
will you	P5NEW[
will ⏎	V?a=FF
willen	7:A:Ck
willow	@a8OOL
wilma	>ZG?DV
wilt	A_::=T
wilt u	?a:;>T
win	B:[Ja5
wind	HUX5VE
wind up	C]BCU=
window	a3"aTD
window .	aFGJS>
window done	TE;[><
windscreen	CfH5IA
wine	3OQ9h3
wing	;NS;ZP
winifr	8V_Y?5
winn	UF:B]?
winner	15SNcI
winston	8[:YAL
winter	:6CLmL
winter .	@JCCXX
winter berth	O@CaHD
winter sport	DSMKY@
winter storage	]TKD>A
wiped	+_/ZCX
wiped on	<_=3IZ
wir	JDJY;Z
wir am	DOa2?N
wir bestätigen	8L7h@5
wir bitten	q2)R?1
wir den	EY6_@3
wir haben	>LC[JQ
wir ihn	VGD?GY
wir ihnen	,PZ4WX
wir ihren	WN95a?
wir wie	=OH_KI
wir ziehen	ME8cH=
wir überweisen	'>t3C<
wird	%FcSEZ
wird am	*Q7b:]
wird bis	5GaDAY
wird der	WT@>FS
wird ihnen	<<i7B=
wird nicht	:Y<SEP
wird vorgeworfen	]D@AHM
wird wie	B<WOEX
wireles	EM>^SA
wirksam	WATEL?
wirrabeen st	NZHVH=
wish	KHVU/T
wish .	K>DeK<
wish to	Kd?NBE
wish you	]68N7Z
wish ⏎	6EaJFa
wit	JRW-:X
wit ⏎	JRW-:X
with $	i;D<B?
with a	JQJRb7
with all	UZV;FD
with an	SaLIL?
with any	C<HDdF
with best	:>]SJT
with by	CCaBOI
with children	CPE=Ga
with code	CFDFb:
with days	M:KHHb
with dr	I<Q7Cd
with effect	7MUTDS
with her	a@DGGP
with him	OC?B[Q
with interest	P<bDK=
with it	Qx*-2%
with kind	YD>[IA
with me	gF9;>M
with no	DaS<U9
with one	?=DH[Z
with other	G>HHbF
with our	0aL5i8
with payment	d<>R=;
with photo	YUaBI8
with receipt	IKJaK@
with thank	35*}5"
with the	:SQO:^
with their	?DJIGc
with them	^?D>C]
with this	A:3QhG
with us	PdDBDC
with you	2RaPLO
with your	>=cHWQ
with £	J@aJJD
withdraw	I[2AUW
withdraw the	ZLF=MX
withdrawal	=@L6Ti
withdrawal deposit	AMGDNa
withdrawal ending	AKFLOa
withdrawal ⏎	9@<WHa
withdrawn	21GyN"
withdrawn .	:A<lD:
withdrawn and	<HDcHD
withdrawn on	X@8WC@
withdrawn ⏎	:JBeF@
withheld	TBK6G_
withheld $	EFX@JT
withheld ⏎	GHHLMa
withhold	<HMAMd
withhold tax	>HREN]
within	C9dAJa
within days	YN@H/Z
within hour	FFd?LF
within ten	@LaDKF
within the	FIVI_<
within three	DYZSK;
within two	A9OQAb
without	np1";5
without a	Hj98>K
without any	N=bAHR
without charge	9<I]Ga
without fine	d?K@I?
without further	lK@:J9
without insurance	>eGDLC
without it	Cm749G
without one	>lJCC6
witnes	@CJIJe
witnes whereof	CHLLNa
witness	?[IHJU
wks	aJ@GEF
wo	ABJDLb
wochen	UY/GZ6
wohnung	YOQA6K
wohnung .	K=DGDa
women's	[?A@HR
won	)5l4a/
won !	:HfBB?
won't	?];b1I
won't be	LJ:hB>
won't go	RHG[K>
won't have	SCF?Ma
won't pay	Va?A<D
won't renew	]JH:JQ
won't take	<I>^DV
won't work	8e<;AR
woo	XaKLI=
wood	RL75;_
wood ⏎	NBI?Ca
wooden	S><=WV
woohoo	WAYQ=:
word	E4R1:k
wordt	Xa?#/U
wordt niet	BaA;CK
wordt op	[0T=AU
work	6WaD?X
work $	QL@XLG
work .	;LSO/a
work :	?DXBLa
work after	?ODcD:
work day	AW_MI<
work days	?LdN9E
work for	Wa<;FA
work in	8PTC]I
work is	ZO6VCP
work on	HB]7P[
work out	a6Y>@A
work permit	HdLLM7
work with	?W:PFV
work ⏎	J]ROQ3
worker	4YQTS>
worker :	BZX=FJ
worker branch	9>:]GZ
worker ⏎	ANT]A7
workmanship	LaNNG?
workshop	KQ?W:V
worldwide	<YDGXL
worri	@aHCPI
worry	B:8NPi
worth	4]T-f;
worth $	@ZEFZ@
worth a	GZHGW;
worth £	.TU@aM
would	fQ5?FL
would be	b[541G
would cost	X>>IJa
would go	BeDE??
would have	878gEX
would like	TBO@F[
would suit	dGDAJB
would you	aMS<?5
wp	HaNWO>
wrap	OO@NQP
wrap up	<TE>UW
wren	7RVQCY
wrist	LaT7DL
wrist .	@VXAEP
wrist ⏎	UZI@MI
writ	.aJQ3X
writ by	4_C@CY
writ of	;MbLFI
writ to	LM7[EO
write	QEK@=a
write again	G<JJMd
write to	LYE:6Y
written	D^>^D@
written notice	4^KJKX
written off	IFDeK3
written on	RXCXH?
wrong	GE]ZN;
wrote	QE@aD8
wrote on	^@DTGC
ws	=4CSAf
wt	CaLNM@
wunsch	8=:XNa
wurde	C"JbWR
wurde am	G3L[?a
wurde die	_DL@CA
wurden	W>Y=EA
ww	@ODRJY
www	JBHKKd
wyk	X@PaI@
wäre	V9@cK<
x	UFEZ7P
x $	aA<TE;
x cm	?CGKWX
x l	BEKCMb
x £	]QSJ25
x €	gGE9GD
ximena	_;96E[
xmas	YG:VCD
xp	HaLXI<
xx	I8RZNO
xx ⏎	>DVUH[
xxx	F8XPE]
xxxx	WMLS>9
xxxxxx ⏎	TPNYM@
y	B<IHEl
y .	7ATaET
y el	NLR3?Y
y la	a487?a
y ⏎	FBL<Li
y'all	YB[F=;
ya	LN&b/L
ya está	W>:VI=
yann	a<C:H[
yard	_?GO.O
yd	iGC;=:
yd kvp	]THAH?
year	Bp5D:Z
year !	[SHF<L
year $	@cDDFB
year .	4dINCN
year ago	HaJHBE
year and	LlG(IA
year are	IVE>AY
year as	>dKFKB
year at	<eED]4
year cost	XWLIC?
year end	P>VXI8
year ended	L?QJJX
year ending	BT3-?h
year ends	?EC<Eb
year fixed	BbCLKE
year for	I@KDLa
year from	XaG@IB
year guarantee	<S?Y8P
year have	DeHEF?
year in	[aA<C:
year is	TSDB@T
year of	GPIZ7M
year old	:^T<SD
year on	>Ea_E<
year or	G]]MM6
year paid	>FR>L^
year protection	ARIF[@
year runs	C<Ga;^
year so	;^@=GY
year thank	MEF@Ca
year the	bHMAHA
year to	.WI85h
year warranty	BNEaU<
year we	:g@LDF
year which	FdLLK:
year with	?>=a<Z
year £	RD:bA4
year ⏎	LU8BSR
year's	^[+2(V
year's day	O]FIJ?
year's price	^UFD=:
yearly	PNR>3[
yellow	UV5A;W
yellow fever	V?KLKa
yes	ES9,dP
yes by	@?GJ^S
yet	lZ++RA
yet .	a[;5?I
yildiz	PCQWG?
yo	iD<<;H
yoga	?[CBa:
york	_CF7H^
york ny	bVMGO:
you	3Nh_JB
you $	;4pI9E
you .	@P]SMB
you :	=Vh.7J
you ?	P_R+W4
you accept	9;_D[Q
you all	=B[I?[
you and	W;E_MN
you another	@iD@A7
you are	7>TOUd
you as	GTJR^<
you ask	<FSBQ[
you asked	S>RF1a
you at	(9cGJa
you back	>C[>d5
you be	PaBLV@
you before	RJZUJ8
you believe	DaMLIB
you book	-F=SjH
you both	e>@EAO
you bought	,^JV3T
you by	/1w5IX
you call	I@DB_D
you can	9U=L-m
you can't	3a44^R
you change	@AGaJQ
you check	>F^GNM
you choose	DaFIX>
you chose	V;XT<5
you come	HBIO@^
you could	@V9D]G
you cr	VO?<NW
you did	MBC_?P
you didn't	]CQBJ>
you disagree	T;N=?^
you do	WBIZ,P
you don't	EIaT9M
you down	NW?R<L
you drop	hADFF9
you earn	Y=V9DS
you fancy	7SUB?[
you fetch	UDB?HY
you fly	GU8V6W
you for	<:Sl8O
you from	HV=Y=7
you gave	3EZ_2O
you get	S0h1<L
you give	>SGBYO
you go	1TR]<I
you got	AS@P>Z
you had	M=?GOe
you have	WT;KLM
you haven't	Pa953R
you hold	BMU_>G
you if	OaFILB
you in	FAATaP
you join	5<C^T[
you keep	NbB>E:
you know	PUM'DZ
you last	=B^EIU
you leave	L<=3=g
you left	VVU:A@
you let	gFKFA6
you like	PA+@aW
you made	Q@H^HE
you may	0i>LIS
you miss	cCI7Q?
you moved	Ah_6A,
you mr	@J<iI5
you must	Qo>)S7
you need	<a;R4T
you needn't	"%[b7c
you no	>aCYF6
you now	C;7fBO
you of	J=ZNKU
you off	:;Wf>@
you on	9AwG1K
you only	cPIHJ=
you order	FC56gN
you out	QRaAL?
you overpaid	<IaXHC
you owe	n/"dE/
you owed	XL>XK>
you own	AFBV[?
you paid	&8bq:A
you pay	>XAa(V
you paying	BBMMaD
you pick	g;M??A
you please	[IG]L:
you purchas	EaIDDB
you put	]CV?CA
you qualify	GBY@Ia
you r	5Fa]I<
you return	NaCV@=
you ring	ZF>B^1
you said	jG4O1,
you say	;RR<ZL
you see	XHCWC9
you sell	@MFZFU
you send	Ia?7]9
you settl	;EY]JF
you should	[JQ/SE
you sign	WZ&C^5
you so	[K>TD@
you sort	bFJDJF
you spend	C?FGc?
you start	7^dHB1
you stay	M[AW?D
you still	Vk5E68
you take	WRD>NN
you tell	+[]2?V
you that	KPW8SM
you the	A@fMGI
you then	>@a?a>
you think	GJK39e
you this	6YKUZ@
you through	.^U5_,
you to	NY0_9M
you took	,gAV9P
you transfer	jF;?BC
you travel	aWFBD?
you turn	=;@e=S
you two	[]CC=4
you until	_OUN8+
you up	XbA8Q1
you use	OYF:?R
you used	W2g?D2
you very	aDA[A7
you wait	3][9[5
you want	YN2TIM
you were	m;<_4.
you when	4=Z?=f
you will	@YaI3F
you wish	Ca>aE:
you with	OQ=:Ba
you work	V@?ILZ
you would	FeY<I8
you write	B_XEH<
you £	F6z-B2
you'd	GcF:CU
you'd be	7[?>PS
you'd have	;hTAF5
you'd like	8Z8UKX
you'd paid	@KcFMD
you'd rather	XGN55X
you'll	%pt8"F
you'll be	8cf#4G
you'll find	;B^;@a
you'll get	CLm)5H
you'll have	*I[V;^
you'll need	Sk<;F1
you'll pay	O_BME?
you'll receive	BSaHE;
you'll see	=BeQH3
you're	JWPZ3D
you're a	LVKK=T
you're all	:1XXAW
you're away	S<AACb
you're cover	:aCVC?
you're entitl	A_V:E<
you're in	AWaJA;
you're leav	DER^L>
you're not	c:AR?R
you're on	eP/T0)
you're out	]=>[F8
you're pre	EDGE_?
you're still	?]VGHK
you've	FXLa.C
you've already	LJ?9Hd
you've asked	CBGbH@
you've cancell	<dFJ@:
you've chosen	@5=[Ga
you've given	LIFaI?
you've got	]GJT;G
you've had	ae9155
you've paid	U.W@B^
you've still	?ZIF@W
your	8a_XAC
your $	R5fD?2
your .	L%hXO"
your acces	aYAGI>
your account	AEoG=E
your addres	5]R?XK
your agent	C_]FG<
your agreement	4i@TD2
your alarm	SKH]G<
your annual	[N3VAR
your application	VIM>?Z
your appointment	<;9;Gl
your area	<N;Hg8
your autopay	8F:KDd
your award	CV[<H@
your badge	AbW@C1
your balance	1aUY7;
your bank	68xa9"
your bill	MGAbIB
your birthday	EH>=dM
your boiler	2R76;h
your bond	T>aDA>
your book	S<?Z@R
your borrow	QF?aG8
your breakdown	<hFBI=
your building	DSJZP>
your busines	RGD4[W
your car	KS?GIT
your card	Y=aX?2
your case	U6cBDL
your certificate	GgKPH4
your check	^6^@B@
your cheque	f:6HR5
your child	X;Z6AO
your child's	TBY?BQ
your claim	1.t.NL
your clean	=CBNDc
your code	Bb=<YB
your college	<Pd8C9
your company	^B;;D[
your complaint	?JaLME
your computer	DcK>LE
your contact	:YC@aD
your contract	4h;[D8
your contribution	AISHLa
your course	VIL?BU
your cover	RJSA?W
your coverage	_VEHF7
your credit	G23_?a
your current	ZBa*>T
your date	D=IIX]
your day	K]?3;V
your debit	AXD?DU
your delivery	LKaCL:
your deposit	ZA_P4-
your detail	=eRAH?
your direct	W:9UDS
your discount	;gE?>@
your doctor	@SF>HZ
your document	]QFEF?
your domain	KIM>L]
your door	K?XPa'
your doorway	>G^=EP
your driv	>XGB[5
your e	9W:NWV
your electricity	a9Q3@V
your employer	5BK^BZ
your employment	Ba:>HV
your energy	FaIAAM
your entitlement	Ud=?C7
your estimat	aS7BJH
your extra	>Ca]DA
your faithfully	J;CVL^
your family	[J9XR3
your father	^=?SKR
your favour	;YaGI?
your feet	KC_JE;
your file	J;?IGf
your final	S8L]@J
your first	;6>-nY
your fixed	1Z<V>S
your flat	a<DFKN
your flight	]MR>>C
your form	=ANXL[
your fourth	[W@GJA
your free	1q4%6N
your freeze	XKFS?>
your friend	<QAdC?
your full	IPLL[@
your gas	[Q;W<C
your gb	VH?7Ga
your gift	RK;]@Q
your glass	UFC?D^
your half	eZ5978
your hand	T?aHJD
your health	G==U<d
your holiday	>>d9HV
your home	TQJH[@
your hour	>bXBL:
your hous	UUU?L=
your household	@FCG=d
your id	=dA=<S
your information	;@?]G]
your installer	_FO>J;
your installment	W=AaN=
your insurance	QS>;HZ
your insurer	aX6FED
your interest	KWC[L=
your is	XP[:@:
your january	aHOHD?
your job	;;WWFW
your landlord	3>aVCV
your last	KL3ZKS
your late	Da=_J=
your lease	Gj6UB.
your letter	1E6k?K
your library	=N[=FT
your licence	[PI-OS
your line	]>@BIU
your list	8O>a<O
your loan	:H*RZd
your locker	8Y@UV8
your maternity	><aEHP
your medical	5C8UGf
your membership	Da,L/V
your mind	aU6P;:
your minimum	MbINB>
your money	9VQ;7_
your month	0y81.2
your monthly	OOLX7H
your mortgage	JH8i?D
your mother	aBBHLS
your name	FI(9d[
your neighbour	CEW@a<
your new	K;&t)O
your next	R5?C[^
your nominat	CLaCK=
your normal	M?;BJa
your note	aPA9DS
your notice	,GTa@X
your number	XB/RPW
your old	DVa%NU
your on	MI_<P7
your one	<W^FHB
your order	O4[L3R
your ordinary	aBXAF@
your own	NbI,PG
your package	6LEUc>
your parcel	396MZc
your part	X;[@G:
your passport	A_VF6P
your pay	35Vb@N
your payment	[63bY2
your paypal	8ZYQ=:
your pension	T,aI7N
your permanent	A@_>HR
your personal	;QBB_N
your pet	K?BVIZ
your photo	ZOX?=:
your pin	6]WACT
your place	aFB;KF
your plan	d=GN0I
your polo	YT>6GS
your post	DhB>J=
your premium	?AYQGS
your present	YF8RWJ
your pric	BcGEDA
your price	9W>YTF
your profile	=F>aX>
your protection	VLC8E]
your purchase	KP=_FA
your railcard	AaG>C^
your rate	CUbDI2
your receipt	7:L<Za
your record	B3LX>a
your refund	<Fb;MV
your register	Y?>[L?
your registration	9M@JYW
your rego	=KKaHB
your renewal	<3C[Ee
your rent	XKBXE<
your rental	@^VGG:
your request	,*Dd9a
your resignation	>9BkB8
your return	N5d4=Q
your right	GeHFJA
your road	<DCBU_
your roof	?X@BXK
your room	Ph@DA1
your salary	S;WS@<
your saved	@IO_K>
your saving	6:^[R<
your say	>RHC>]
your scan	X?P=JM
your school	=S_CFA
your season	<O9[HW
your seat	fD1PV2
your second	U=TCKX
your settlement	M?[NME
your share	^@c3:&
your shed	<Y[@DO
your sim	<V<Q^6
your sincerely	^?KBGW
your sister	<Q_TB:
your slot	eEFH?@
your sofa	[DI=>V
your son	O?NFK]
your start	@>@ZLX
your state	;CWBJ[
your stay	_JIGL?
your street	/?;4s>
your student	9QYDJY
your subscription	aP1^5:
your switch	8?X>]O
your tablet	EaHEKE
your tax	K.;M;k
your tb	AiJ=C9
your tenancy	1Z4aCG
your thing	T^FEH8
your three	NeE?<<
your ticket	<P]T6O
your till	<^@VG=
your time	5WOTUE
your to	O7aZM*
your travel	>]K>U?
your trip	=aED>Y
your tv	9QL[Z@
your two	Mb;U;>
your until	:SBQDX
your upi	?bSAB?
your varifocal	L@aSA;
your vehicle	dUEE@7
your visa	L8YTQ=
your wage	?9aN5R
your wallet	>E8:fL
your water	NS91QY
your way	M;<?Ec
your website	HfMEI=
your week	^A>=[9
your will	TT>CGU
your window	NZHHW?
your windscreen	T[CDQ;
your work	>OW:DY
your year	AaAX<:
your yearly	OEP<E_
your £	"NReIK
your ⏎	@AU[8V
yourself .	O<^GGS
yourselv	O@DXEN
yr	5YOd7<
yrs	=YCCIY
yt	LYNZN=
ytd	;DfTM<
ytd ⏎	BHbKOA
yusuf	Ka]<9*
yıldız	]K8LEP
yıldız ⏎	]K8LEP
z	X:=B=b
za	a3R.BM
zahlbar	Z)MS;'
zahlbar bis	T5&aK3
zahlbar ohne	cHB?CE
zahlen	P:aHO:
zahlen .	OC=_G?
zahlen sie	MKN5WP
zahlen wir	4@j>H>
zahlschein	_;Q5E=
zahlung	T%JbC4
zahlung ist	9ETaIC
zahnärztliche	aHHGKF
zahnärztliche abrechnungsstelle	aHHGKF
zara	UUI;FV
zaterdag	>9W<aQ
zeit	SGR=BU
zeitraum	F3IW6V
zeitraum bis	E=;M>^
zelle	XCACX@
zero	[L*UV>
zero .	X88aN<
ziehen	M:2j?7
ziehen wir	N?@aDA
zijn	?QU5AZ
zimmer	@UCCD[
zinsen	:BcAGP
zo	<P@5aS
zoe	@XF>G]
zoll	IA6[VA
zona	ZRA<DQ
zonder	>eA<EC
zone	OjEL#<
zone c	BR=PIZ
zone k	CcGBF=
zone ⏎	]W=S:2
zorgtoeslag	JA_@CC
zou	^8@C@Y
zu	a.KNX9
zu %	B>ACb?
zu .	GWU2?R
zu berechnen	c??ILB
zu entrichten	_=5<W=
zu haben	PD>YDP
zu ihren	FCc;C?
zu viel	>B[ZGF
zu zahlen	c92X:8
zum	YHE?[H
zum auf	PGa=CA
zum halben	?C@Ac:
zum ⏎	g;=:?@
zur	;=Z:Oa
zurück	-=GL5i
zurück .	3LNQ>^
zwei	UG?,G[
zwei wochen	cM:<N9
zweite	UR?;EU
zweite halbjahr	WV@<FO
zweiten	:[];EG
zwischen	9]?C@W
zzz	@EBaJR
zł	^-Z14.
zł ⏎	U3]685
£	~"_]Z"
£ !	4>99gR
£ .	~0=4G@
£ :	s974@2
£ a	I[MI]2
£ altogether	cAJAJK
£ and	b+^KC;
£ arriv	C7VbD6
£ as	hDB<K<
£ at	M2a6XM
£ back	ZA_=81
£ behind	i;G@E<
£ between	ZGWBB@
£ by	x&P3QA
£ cash	CIGaK@
£ come	51V_BX
£ cost	XI<RIN
£ december	dH9LC=
£ deposit	c4K,WW
£ due	N?=e7(
£ each	aMW1G-
£ fall	aHJGLG
£ fitt	H>76bU
£ for	[1^Z>2
£ from	]#ISEW
£ goes	BFhA=H
£ has	o4AI<+
£ have	D>9i@;
£ if	M*66nA
£ in	UFZZ>"
£ inc	UCD@[@
£ instead	;aA>SX
£ into	[:aAC:
£ is	g;X/GD
£ january	iFM4?5
£ last	A@KUI]
£ left	V=PXG;
£ less	ME]>T@
£ make	PB?aG>
£ march	h?<CH>
£ more	dW55[/
£ must	pH<:B7
£ no	a?PEGF
£ not	==_8X[
£ of	cMN7?4
£ off	55;>p0
£ on	]KQ]<"
£ or	]D>Bc.
£ over	aD=MBS
£ paid	4>Ju-/
£ penalty	aGKJKF
£ per	_d./M0
£ please	kMF2GA
£ plus	i@FA@:
£ reach	FCR_C@
£ receiv	.64d=a
£ should	UE]?G:
£ so	eDE;FG
£ that	MD>Da=
£ this	cBX5P;
£ to	]:SX?7
£ too	cFK=C:
£ total	SF;P>X
£ vat	d@IDHD
£ was	66.gMY
£ water	dCJAG@
£ which	?CScE<
£ will	*&te?"
£ with	JHa8Z1
£ £	h4QP/"
£ ⏎	m)^TC"
ª	IU=UFO
º	T?/Q>a
º b	CC@UJ_
à	XY*F@R
à défaut	cBGBHE
à faire	44Xa@Z
à h	V-.F.e
à l'accueil	G_KEH?
à la	aU*(MT
à partir	K=F?XW
à payer	a,([0:
à régler	e0.XK&
à son	EdFAG;
à votre	URXK@,
à vous	B_W<E9
à échéance	6^<L@S
à €	]C*Fb)
änderung	HG>ACa
è	V@Ma9A
è stata	ONRN?J
é	>[?F>Q
échéance	<a,^8E
échéance :	^Z@;G@
échéance le	7Y>RDV
énergie	ZCTHC?
était	F?X[C?
étranger	GaHGJ>
étude	f>D?F@
étude de	f>D?F@
été	L&X^4M
été réglée	f@A>F@
êtes	:W?L]A
être	W@@;^<
ó	AZ^@M:
özdemir	OOY;G;
özdemir ⏎	OOY;G;
öztürk	7e<T<=
último	OdC9A9
über	C[HX<H
über den	O<P:a=
über die	@W>MEU
über einkommensteuer	RAa>C=
über eur	JDCaE?
über €	@Y<c33
übergabe	D_A:[;
übergeben	<EdCGC
übergeben .	<EdCGC
überweisen	a"YUI"
überweisen ihnen	;Ee@KD
überweisen sie	|'"@S,
überweisung	a0a:17
überweisung bis	iA78@?
überweisung erfolgt	=BeBCA
überwiesen	3;p3A=
überwiesen .	;JdEKG
€	z%lLJ"
€ !	@???d@
€ .	l6_)V*
€ a	a.CL;X
€ al	Qa><D@
€ and	g=?F@;
€ avant	[>>;a?
€ bis	P:T>[<
€ bitte	j:9<?>
€ by	b8L>V2
€ de	==L=[Y
€ die	SBSSC@
€ each	^>WKGB
€ en	F9eJ>9
€ for	Z9GK[4
€ from	PR5YV7
€ im	FbP9A6
€ in	O8c<?<
€ incl	YJHZH9
€ is	W=bAD7
€ ist	a>4WC>
€ jusqu'au	aEGDDB
€ le	j?98A?
€ off	K<<?g9
€ paid	;==n:1
€ par	HaX3>5
€ per	=iC4P@
€ por	eAA=H>
€ pour	];AT<:
€ pro	Y<=@WN
€ que	B;UbC8
€ si	cCEBFB
€ terug	=Bc?CC
€ until	S6=Ae9
€ voor	RBSWG?
€ vous	=@g;C9
€ which	ECCF?a
€ will	ACcFMH
€ wird	8=fJ><
€ wurde	???]EX
€ zu	V;VDE?
€ à	k<;5A;
€ €	o95-9P
€ ⏎	g'YPL"
₹	ZA^@S5
₹ ⏎	L:XNW@
⏎ $	_IAM9D
⏎ %	O8OOg<
⏎ .	Q@L7,o
⏎ :	E04l8P
⏎ ;	MHD@I_
⏎ a	FZc:AN
⏎ aa	E:YEJV
⏎ aanslag	a@6P@B
⏎ ab	B7J4dT
⏎ ablesung	X;V4D@
⏎ abonnement	^U=KD;
⏎ above	B<IIaU
⏎ abrechnung	J?_M:9
⏎ abrechnungszeitraum	_AQ6FE
⏎ acces	?SDX?P
⏎ account	P58T8d
⏎ acct	T@=^F8
⏎ acompte	iCC6FA
⏎ actual	IN^@OB
⏎ add	^S>AR>
⏎ additional	?OAZLV
⏎ addres	E_D6FV
⏎ admin	Z?SMF=
⏎ admission	SCL?M_
⏎ admit	Ra@<8M
⏎ admitt	H;DAGf
⏎ adult	@RDKA[
⏎ advance	==c4F_
⏎ after	LbM#PG
⏎ age	JBMLNa
⏎ agent	>IX_C:
⏎ agm	X<J@=X
⏎ agre	]C^>B4
⏎ agreement	SSHS9I
⏎ aktenzeichen	C?U^?8
⏎ al	<5A9Co
⏎ all	;OTaHK
⏎ alle	F7Z6@^
⏎ already	BCb>]6
⏎ also	Y]CXI6
⏎ am	=T;;^O
⏎ amende	aEGDDB
⏎ amount	W;Kf79
⏎ amt	aDACF<
⏎ an	ZPP@2J
⏎ and	S-3OJj
⏎ andrea	;_NVOI
⏎ anke	MV</7d
⏎ anneli	N99QPY
⏎ annual	NKAI4_
⏎ anti	JaONP@
⏎ any	/P@SSa
⏎ anyone	U=GC;^
⏎ appartement	[B=RCD
⏎ applicant	-BX8:m
⏎ apply	R[I@[<
⏎ approv	;KLQJ^
⏎ apr	RDT?=[
⏎ april	a,IU@D
⏎ apt	YaMDK<
⏎ area	?QDEH]
⏎ arrear	W0]V;,
⏎ arriv	D5aI3V
⏎ arrival	;FH8Lh
⏎ ask	CaB>RQ
⏎ assignment	9ZT8F]
⏎ at	UGW5SK
⏎ attestation	?FZ=E]
⏎ au	P9RQ<R
⏎ aucune	<C]aC9
⏎ ausgestellt	>h=C?8
⏎ auszahlung	';u57?
⏎ authoris	>ZFCKY
⏎ auto	Da8Z>G
⏎ automatic	X[MCJ>
⏎ autopay	JB8e@7
⏎ autumn	N=WRE6
⏎ average	EXZA?O
⏎ avis	iG4)<Q
⏎ avoid	>DJEZ[
⏎ award	=]>D9R
⏎ b	_a,MB<
⏎ back	.HZ6;f
⏎ bag	HN[QK@
⏎ balanc	cMCDKB
⏎ balance	M@8h0G
⏎ bandar	JNNcO>
⏎ bank	W9KG?Z
⏎ base	YT;?FJ
⏎ basic	>Sw-@"
⏎ battery	?QGBSZ
⏎ because	DN_[>9
⏎ bedrag	SBW@CB
⏎ before	TJ]7@M
⏎ beginn	N@M8Be
⏎ bei	_4T/9O
⏎ beitrag	La=SD4
⏎ beitragsnummer	bA9SC7
⏎ beitragsrechnung	Y@<VBG
⏎ benefit	8QYRDN
⏎ berth	]YF?B<
⏎ bescheid	M<f5>5
⏎ best	9_Q<ET
⏎ beste	XR7PHE
⏎ betrag	499hU;
⏎ betreft	HE?@Ea
⏎ betriebskostenabrechnung	GATZH=
⏎ between	PJR:@Z
⏎ bh	HCKDMa
⏎ bic	BHGALb
⏎ big	P]FHV7
⏎ bill	aAFV@D
⏎ bird	E?ZYAQ
⏎ bis	QD=O^9
⏎ bitte	ZE"Q&d
⏎ bo	I>JML]
⏎ boat	I;AWa?
⏎ boiler	@QCRHT
⏎ bolletta	W7>YG;
⏎ bond	:5YBFb
⏎ bonjour	CTaE-K
⏎ book	CQDOe4
⏎ borrower	Q9B[EN
⏎ both	MH^=EN
⏎ bought	;j434P
⏎ box	G;VIVN
⏎ branch	F8[YRB
⏎ break	AbKHHF
⏎ bremen	AICCIa
⏎ bring	CL?JPa
⏎ brother	f@?8?L
⏎ bst	MMOaO>
⏎ building	AdCHK@
⏎ bursary	HAb?C>
⏎ buy	8SS>[P
⏎ buyer	CIMENa
⏎ buying	FaIMJC
⏎ by	HGNJ0b
⏎ calendar	aJCDL=
⏎ call	JN<=]Y
⏎ calle	NCC=[T
⏎ camp	YAFXK=
⏎ can	aFY14R
⏎ can't	L6X<:[
⏎ canada	@B]GKS
⏎ cancel	=VHLZ>
⏎ cancell	W?D]H?
⏎ capital	NE1XFW
⏎ car	OZ:a<4
⏎ card	N^/g+(
⏎ cardholder	B^A[J<
⏎ care	[NEKK?
⏎ cargo	^CARG9
⏎ carol	BIHJGa
⏎ carry	9V@?aM
⏎ case	:UHW6]
⏎ cash	4?Aq@V
⏎ cashier	AKKhLC
⏎ category	IdMIG<
⏎ censu	dBECKC
⏎ centre	IW@<FR
⏎ certificate	%a/CJ]
⏎ chambre	O?@VDW
⏎ chang	@V=XDT
⏎ change	N@FbHN
⏎ charg	GCbB<R
⏎ charge	a5LS?>
⏎ chargeable	LKIaN?
⏎ chassi	GdLBN?
⏎ check	IJaG:O
⏎ cheer	:GWTVL
⏎ chequ	]AT8@M
⏎ cheque	V?Y:?G
⏎ cher	[M5W7?
⏎ chief	Y=GEK^
⏎ child	=>DXGZ
⏎ christma	bCQEI>
⏎ chère	;cDSA:
⏎ ciao	NLA_>8
⏎ cif	=KJ;Mf
⏎ citation	aCNIKG
⏎ civil	HdMGNE
⏎ claim	D:g6SI
⏎ claimant	KG]?LQ
⏎ clas	9fVBS6
⏎ clear	iAB<H<
⏎ clearview	^;AMTE
⏎ client	F2ME2k
⏎ clos	B3<>Oo
⏎ coach	T69_>G
⏎ code	94;RgJ
⏎ cognome	=QZ?KO
⏎ col	bWDEF8
⏎ cold	VWNUM?
⏎ collect	H@Ni57
⏎ come	BKEdUA
⏎ comme	^AQ>GC
⏎ commencement	BbLIL@
⏎ commission	8Re?=C
⏎ complet	>aFY>:
⏎ concert	aF@ACM
⏎ conference	<DOVHV
⏎ confirmation	;<D9Bl
⏎ congratulation	D9aU9R
⏎ consideration	>;GDKi
⏎ consommation	_C>LGB
⏎ consumer	gI?8IG
⏎ contact	@OBaIY
⏎ content	8_QDHT
⏎ continu	EUJZZ:
⏎ contract	DcTL5A
⏎ contrat	A];NEM
⏎ contribution	QJ4Z=T
⏎ copy	8J@QHd
⏎ cost	WXKW:7
⏎ cotisation	bCK>D?
⏎ could	fV97L4
⏎ council	P:3UCY
⏎ coupon	7/@Fn2
⏎ course	FS<VBU
⏎ cover	MU3T5S
⏎ coverage	Qb?[J/
⏎ credit	'4qa=7
⏎ cross	PDC[F>
⏎ customer	LAN@5e
⏎ cut	:<>Wa<
⏎ d	@^H9>V
⏎ da	bK9MD6
⏎ dagteken	V;OUB=
⏎ daily	hHC>JB
⏎ danach	]R4:4W
⏎ das	2Y_W5@
⏎ data	I^6JAH
⏎ date	=IJJ?o
⏎ dated	BM7:Fh
⏎ datum	OVCI>T
⏎ day	A@GP@d
⏎ days	QfI=F>
⏎ dd	GbIKLF
⏎ de	UM4M*]
⏎ deal	G?HEa@
⏎ death	>GWHJ[
⏎ debit	*4/q=M
⏎ debtor	LABaHA
⏎ dec	S1JO'a
⏎ december	U-aOE@
⏎ decision	8FMQDb
⏎ declan	Y^>8;I
⏎ declaration	KbNMOA
⏎ deductible	<]Y>GM
⏎ default	gF@8H@
⏎ defendant	ZB:ZFG
⏎ dein	T:STC;
⏎ deine	8;[]@T
⏎ del	Y<W=W:
⏎ delinquent	dD<A=E
⏎ deliver	[<8ZO7
⏎ delivery	[<LJ7S
⏎ demand	??LLNa
⏎ denuncia	aEDGHG
⏎ departure	DCHAJa
⏎ deposit	^LSA?F
⏎ der	S-J_)U
⏎ derrama	a@7VA:
⏎ device	[DZ=CG
⏎ dhr	S@VDGQ
⏎ did	PBa;PN
⏎ didn't	>@a;=a
⏎ dies	:R@UZQ
⏎ diese	9DYUGK
⏎ diesel	aJ<NI=
⏎ dinner	5dN;:M
⏎ direct	&5]pA?
⏎ director	?KCJJb
⏎ disconnection	cLK=NC
⏎ discount	dLCATB
⏎ dividend	@@aBJS
⏎ dl	IeLRJ9
⏎ dob	@]GCFN
⏎ doctor	XKC@LT
⏎ document	<ZDCJY
⏎ doe	L^NLN@
⏎ dogs	SH>WW@
⏎ don't	WRU1CL
⏎ door	78@@cY
⏎ double	H9?VXS
⏎ draft	cAR;A;
⏎ driv	AeJGJ=
⏎ drive	@<a<Aa
⏎ driver	WNOG8N
⏎ drop	PM5U>U
⏎ du	==<;a[
⏎ due	a%@N,S
⏎ dues	GA=dD<
⏎ during	VDNZN=
⏎ duty	ZSCQ@6
⏎ dwell	DaLHL@
⏎ e	J7OEXa
⏎ ea	GaGFIJ
⏎ each	5OaNDS
⏎ early	2Z<7bK
⏎ earn	AbSRC;
⏎ earning	4?l;DH
⏎ effective	6gBN@C
⏎ eft	Y?YIF8
⏎ eight	X>BELS
⏎ ein	R_?DF:
⏎ einlösbar	9e48K<
⏎ el	PMOO0N
⏎ electoral	EDE@Ia
⏎ electricity	X[T%AN
⏎ elle	AYBWD@
⏎ emergency	cU=1@G
⏎ emil	aEEDHB
⏎ employee	)8iO?N
⏎ employer	/QHJ@g
⏎ employment	;N[GJU
⏎ en	SG12XX
⏎ enclos	@EXIIX
⏎ end	RK<:>a
⏎ ending	:VA:Hg
⏎ ends	8R><c2
⏎ energy	Z>U>KY
⏎ engine	[[EBI=
⏎ engineer	FT?OHS
⏎ english	@>GDKg
⏎ enjoy	=MXP>U
⏎ enroll	cPL@MB
⏎ enrolment	aCDEEN
⏎ enter	9a?XUB
⏎ entitlement	;TCCCW
⏎ entri	ZT?BCL
⏎ er	^2JK4Q
⏎ es	O0DH;e
⏎ estate	W?a;AD
⏎ estimada	XUDQ9>
⏎ estimado	?UVNRB
⏎ estimat	JaY5;O
⏎ estimate	bNBFLG
⏎ eur	Z1[*63
⏎ euro	Z7T/DQ
⏎ exam	a>BC8R
⏎ exces	IWWDF>
⏎ exchange	@RCQa<
⏎ exclud	JIF>^T
⏎ exigible	aIB?JE
⏎ exp	5a;6Y9
⏎ expect	64f;=S
⏎ expir	Dh4,[%
⏎ expiration	HfNMM8
⏎ expiry	=c>D8I
⏎ extension	GbF@D@
⏎ extra	dD/97[
⏎ f	BCLLGb
⏎ fa	BAJDKa
⏎ factura	L@<XDR
⏎ facture	Q31a5?
⏎ factuur	M<3e><
⏎ fahrzeug	<gB=C=
⏎ failure	XBE?XL
⏎ fair	>UJBJY
⏎ fall	L3VR:W
⏎ famili	WFXEF@
⏎ familia	U>[>G:
⏎ family	Q^DO0J
⏎ fancy	ZCINW@
⏎ fare	?18a9[
⏎ father's	H6KTLb
⏎ fax	EJLFMa
⏎ fay	HaLNM<
⏎ fd	=TMWJO
⏎ feb	hAE2IM
⏎ februari	[.]/15
⏎ february	W.HQFS
⏎ fecha	QQ=H7W
⏎ fed	BIaKOB
⏎ federal	R:I?Ie
⏎ fee	]0Ab*D
⏎ fees	^B0V9N
⏎ festgesetzt	WBUBG@
⏎ field	h@?;FI
⏎ file	@]S?GP
⏎ filing	aEAFLG
⏎ fill	?RFDGa
⏎ fin	6ZYS:3
⏎ final	R0QaU'
⏎ financial	ZAU<DB
⏎ fine	e.3^7+
⏎ first	T"PPWZ
⏎ five	;a]@B>
⏎ fixed	L^;FKJ
⏎ flat	Z]BGS:
⏎ flight	9HX9?b
⏎ food	MRQP<O
⏎ for	<O:YSY
⏎ form	]CQH=N
⏎ four	cRC<=9
⏎ fram	MD>_@@
⏎ frau	YIG.?W
⏎ free	4687v>
⏎ freundliche	P>U=KW
⏎ fri	LDDT?X
⏎ friday	?IDAGb
⏎ friend	O@@AYT
⏎ from	9KSB2g
⏎ front	_M@8?T
⏎ fuel	PGTYG>
⏎ full	P6<Q[J
⏎ fully	MBH?G^
⏎ fund	GXT.8U
⏎ further	P3[NAR
⏎ fällig	a:-U<1
⏎ février	N?]=?B
⏎ für	Z0PE-V
⏎ g'day	5a>NNM
⏎ garage	TAFaK?
⏎ garden	>;AM;f
⏎ gardenia	NNO=Oc
⏎ gas	^S>7UI
⏎ gate	S4G_BR
⏎ gaz	P>HPI[
⏎ geachte	ZKKL3K
⏎ gebühr	cD>?AB
⏎ gebührenbescheid	bGABHC
⏎ gegen	QBRBa9
⏎ geht	gC=<K>
⏎ general	aRE@HH
⏎ gentile	O<Y@8W
⏎ gesamt	fC<;AG
⏎ get	[8<T_;
⏎ gift	<fMR11
⏎ give	2d>CFR
⏎ given	>dEEBK
⏎ go	M?JXLV
⏎ going	E_UGD=
⏎ good	+mLCJD
⏎ granite	X_CCG@
⏎ grant	-Ye2[%
⏎ grave	X]BAG;
⏎ groet	<bW=D9
⏎ groetj	a65;<_
⏎ gros	ACe<@I
⏎ ground	d=AGHO
⏎ gst	QJIhK=
⏎ gstin	LMI9La
⏎ guarantee	>bCH>O
⏎ guest	R>=VHQ
⏎ gute	=Q>X@U
⏎ guten	GTON9R
⏎ guthaben	3Dl5FA
⏎ gutschrift	?:d@>D
⏎ gültig	4r72E/
⏎ h	^>D@H[
⏎ hairdresser	N>?ZAT
⏎ half	c5S/QC
⏎ hallo	SaY'2(
⏎ hand	ONaBD=
⏎ happy	8]7^8S
⏎ hausratversicherung	CZD:JU
⏎ have	D<BDUg
⏎ he's	c@=<AP
⏎ head	@XE@H]
⏎ health	S:CCFb
⏎ hear	I@>KHb
⏎ heat	fHDFK>
⏎ hecho	aEDDHF
⏎ held	?PFIGa
⏎ hello	QTHS)N
⏎ help	cGFABH
⏎ here	SYUBI<
⏎ here's	=@>T^M
⏎ herr	L[X05@
⏎ herrn	S:T9HZ
⏎ herzlich	@BI?Jc
⏎ herzliche	A?AbIL
⏎ het	:6k2DN
⏎ hey	ZW>CP5
⏎ hi	aBJY7B
⏎ hiermit	7W<VFP
⏎ high	GBMLLa
⏎ hire	i@A@C7
⏎ hiya	ZY?BH9
⏎ hola	0[3XQF
⏎ hold	OBTX@9
⏎ holder	BoZ33"
⏎ holiday	LN^;=M
⏎ home	M5<Y?a
⏎ hon	Z>@@GY
⏎ hour	GTQL>S
⏎ hous	Q?h?K7
⏎ house	Z=TTFB
⏎ household	[AM<GX
⏎ how	Ma?UU=
⏎ hr	2UiIE6
⏎ hurry	==;@gA
⏎ i	cK6A:W
⏎ i'll	WC]9@9
⏎ i'm	bT<1;P
⏎ i've	aSABF>
⏎ iban	W;9KBZ
⏎ ich	b:5SBG
⏎ identification	KaNMNB
⏎ if	WNS0=Z
⏎ ignore	QF@aF9
⏎ ihnen	]D@AHM
⏎ ihr	6[Y6&]
⏎ ihre	NTZ9/Q
⏎ ihrem	@GYWFA
⏎ il	LbMF7A
⏎ im	5]8WDJ
⏎ importe	]5JS<?
⏎ in	AFTCGd
⏎ income	TFZ@MH
⏎ increase	?IcDH?
⏎ ine	=O>7Cd
⏎ ingreso	TGY;G=
⏎ inspect	GO=AD^
⏎ inspector	D@ELJd
⏎ install	IXG:UP
⏎ installation	V@GDJa
⏎ instalment	yK'"8A
⏎ instruction	?U?JIY
⏎ instrument	P>LIN_
⏎ insur	;rG0:<
⏎ insurance	_MMJB<
⏎ interest	b:Y":Z
⏎ inv	OA7f?2
⏎ invoice	d?3S<F
⏎ iron	=OI[FT
⏎ is	F8VFS_
⏎ issu	Wa-HKH
⏎ issue	Na[BJ2
⏎ it	GDhKGG
⏎ it'll	>Xc<?=
⏎ it's	G5ELZ^
⏎ item	N@]OAK
⏎ iva	8EDWFa
⏎ j	PNU[F5
⏎ jalan	BIKaJM
⏎ jan	a#@6Cf
⏎ je	1[]F0P
⏎ job	aRKE4F
⏎ join	?;X;fD
⏎ jul	@D_@GZ
⏎ july	aPU9J@
⏎ june	N+ULVM
⏎ juror	9?TEDh
⏎ just	SZ8HHK
⏎ k	8QSSK[
⏎ keep	0DQHNh
⏎ kennzeichen	a==8CS
⏎ kia	EMJIa4
⏎ kind	:LCRF]
⏎ kindly	i1GL;I
⏎ kitchen	QWDaH=
⏎ kl	9KGOJ_
⏎ kontoauszug	DCA?Fa
⏎ kosten	LH^8HG
⏎ kowalchuk	GUZFF?
⏎ kr	RF@_H>
⏎ ksh	cB7UA8
⏎ kuala	FKMbMF
⏎ kundennummer	EZ6U=H
⏎ kw	@FMI[W
⏎ kwh	VDTBZ?
⏎ kč	]3W554
⏎ la	C]M:@Y
⏎ lake	@NNLO_
⏎ lancaster	@F=;Nj
⏎ land	GT?WIM
⏎ landlord	GaIKCH
⏎ landlord's	>YDKHW
⏎ laps	@bKJJ@
⏎ laptop	QSA?]:
⏎ large	?DIKT^
⏎ larkspur	D>BYaA
⏎ las	G74T>e
⏎ last	RU=HSH
⏎ late	N50ZGU
⏎ le	HVY<"Y
⏎ learn	<?GDcM
⏎ lease	Wg@;?1
⏎ leav	OC?4Vc
⏎ leave	_DS47S
⏎ leclerc	[MD<HY
⏎ left	Ua4];,
⏎ les	_:R4T.
⏎ less	a=Ha60
⏎ lessee	;aDFDJ
⏎ let	.N;_<Z
⏎ letter	SC9:Bc
⏎ letzte	aY@:E=
⏎ level	BbAP?=
⏎ levy	bCBWB7
⏎ licence	Vf4L/:
⏎ liebe	YPCS0L
⏎ lieber	0caC>1
⏎ lien	^CI?JQ
⏎ life	ASW<GW
⏎ lift	_8A<?a
⏎ line	PA<R:Z
⏎ lis	_GLTJ;
⏎ list	SHA<:a
⏎ litr	MFAGa?
⏎ lo	<SD4Ha
⏎ loan	>SMb=F
⏎ local	YFKF[=
⏎ locataire	P[DIH>
⏎ location	TRI>GS
⏎ lost	aBCAKL
⏎ love	MO<[QG
⏎ lovely	RH=WKQ
⏎ loyer	V^2J=3
⏎ maart	R=];AE
⏎ madame	XDNL*Q
⏎ madrid	@N<:Db
⏎ mail	PQ[;IG
⏎ main	ZZ;7DQ
⏎ maintenance	^<>:GX
⏎ make	URD?IV
⏎ manager	>NESL]
⏎ many	MEB[=R
⏎ march	RE[E6L
⏎ marcu	O=EBBb
⏎ margaret	eR5M96
⏎ market	?cIDGE
⏎ mars	M:a88>
⏎ martha	;LL[JS
⏎ marzo	a<S9B=
⏎ material	JHCX=T
⏎ math	?@<=Sf
⏎ matrícula	Z@B?[?
⏎ maturity	6aZ=BC
⏎ may	aHNZ@9
⏎ me	_?ACIQ
⏎ medical	LW8NFX
⏎ medicine	C>GWHX
⏎ meet	^AS>?E
⏎ member	DSb;?Q
⏎ membership	]e@24;
⏎ menu	aFDGDI
⏎ merci	@1XaIQ
⏎ met	?ZDCIU
⏎ meter	^JP>;L
⏎ michael	aPRFL?
⏎ mid	=FJTJa
⏎ mieter	C=TWGU
⏎ mile	JaJJL=
⏎ min	bHG<R?
⏎ minimum	pL5A@+
⏎ miss	Q56a=Q
⏎ mit	1j>>LG
⏎ mme	PRSRE:
⏎ mo	@]KHMP
⏎ mobile	HD@@Ih
⏎ mode	@TObL5
⏎ model	=SF>WQ
⏎ mokoena	OEA?E_
⏎ mon	[<<N<V
⏎ money	ZFIQ=G
⏎ monitor	]YA:CF
⏎ monsieur	RYHH>H
⏎ montant	W/EX7M
⏎ month	ZUN9P@
⏎ monthly	YXA62V
⏎ mortgage	BZ7E:^
⏎ morwenna	PHUSM@
⏎ mot	]]F===
⏎ mother	LANMOa
⏎ mother's	P7HLZW
⏎ motor	?kJ=J3
⏎ move	3OUCHa
⏎ mr	KOM5N[
⏎ mrs	aGJ=?R
⏎ ms	HN9W2]
⏎ multi	@UHGN[
⏎ municipal	^ZMFO:
⏎ must	Ib;JT4
⏎ mwst	[EU>AA
⏎ my	_0BE<a
⏎ n	=ZEPBV
⏎ nach	P.DN;^
⏎ name	3tAF0Q
⏎ named	?NGFI[
⏎ national	F@[KH]
⏎ nationality	JkLJL5
⏎ nd	i;5H=K
⏎ need	dFF?@H
⏎ net	H5tE6+
⏎ nett	DFZXI=
⏎ netto	48n6@9
⏎ neuer	8=SN@_
⏎ new	_/<REX
⏎ next	KIPM4V
⏎ ni	F>NOMc
⏎ night	M3N5ZT
⏎ no	.HK[Hb
⏎ nobody	V_EDH@
⏎ noch	Ua?E=C
⏎ nombre	H?IHMb
⏎ nomination	CDFEFf
⏎ nominee	>aBDLR
⏎ none	7V@^BO
⏎ noreen	KaOHL?
⏎ normal	I;I;S^
⏎ north	@<HFBd
⏎ nos	9VYJ<Q
⏎ not	LYG"_F
⏎ note	k?<2OK
⏎ noth	"59qJa
⏎ notic	aCGHKE
⏎ notice	WDGR7T
⏎ notre	KYDYD<
⏎ nous	/?Wa<O
⏎ nov	J9,MKb
⏎ november	U8a:BQ
⏎ number	QZV;AH
⏎ nur	68:>l<
⏎ nächste	5E65<h
⏎ o	7Z=E<]
⏎ ob	BDHBJd
⏎ objection	bLFCND
⏎ objekt	P<;aFE
⏎ objet	aDIDIE
⏎ october	L@=AIc
⏎ oe	@AGaDR
⏎ of	TMEH5a
⏎ off	AW>T:a
⏎ offence	a>@NHM
⏎ offer	)+24uB
⏎ office	R8=9Ai
⏎ ohne	Xa89:9
⏎ old	HEV?9b
⏎ on	gDC&HT
⏎ one	[P:QO=
⏎ online	]UKXC>
⏎ only	c:8?Y9
⏎ op	))AaTa
⏎ open	6D><Wm
⏎ operat	^RKKK=
⏎ option	g<HBDE
⏎ or	Q=@<Aa
⏎ order	4DaPf6
⏎ ordinary	@@aBRN
⏎ otherwise	WYHHG?
⏎ our	X5A@cT
⏎ out	I03Z9]
⏎ outstand	L7Ta=-
⏎ outward	?^>2=a
⏎ over	aA;8_:
⏎ overdue	ZC?XE7
⏎ overtime	:A]BHS
⏎ owed	ZHJ;GY
⏎ owing	>AN_EO
⏎ owner	HYMd>,
⏎ p	DSV;@Z
⏎ paciente	W7=MAZ
⏎ pack	[V>E?K
⏎ page	HDJ=Da
⏎ pague	dD>9X:
⏎ paid	(@Ox<7
⏎ pan	S@MQHX
⏎ paper	>KCAGa
⏎ par	P@^=GC
⏎ para	b::8Z;
⏎ parent	J;BTDa
⏎ parish	;@IJ[Y
⏎ park	N>4UQY
⏎ part	X6TC9]
⏎ pass	>b>@=N
⏎ passenger	T@=G?[
⏎ passeport	G9ICKi
⏎ passport	JZ8><Z
⏎ passé	QT<9TP
⏎ past	a;;;CT
⏎ patient	OJ6NE[
⏎ patient's	M?NMOb
⏎ pay	w&Z"=B
⏎ payable	X.l,-/
⏎ payment	V:dS4:
⏎ paynow	9DTaAG
⏎ payout	<Bg@B;
⏎ payroll	O9D[FS
⏎ payslip	BCdEI;
⏎ penalty	YG5T?N
⏎ pengarna	S>W=?B
⏎ pension	7Eh@EE
⏎ pensioner	PCa7;S
⏎ per	<?ScCF
⏎ periodo	H*Ra6L
⏎ permission	UaAFDD
⏎ permit	LrK46%
⏎ personal	T[BTD=
⏎ petal	GLMhJ9
⏎ peter	@BJ@Dd
⏎ phone	KFFDJa
⏎ photo	Ze<8?@
⏎ pick	=>aUP<
⏎ plac	U?FH_:
⏎ place	JDIIKc
⏎ plan	QJNT<L
⏎ plann	@PCED[
⏎ plate	_W>F9B
⏎ plazo	K=>^A@
⏎ please	_@HH7a
⏎ plot	EaGY:>
⏎ plus	FGa>PN
⏎ pm	ZOITM?
⏎ pnr	D?D=Id
⏎ po	cSAGJB
⏎ point	KLNeO>
⏎ policy	Ln?B>B
⏎ policyholder	Ed>=BH
⏎ poll	?FILLc
⏎ pop	U?[>8Z
⏎ por	<TA;aU
⏎ porto	a=G@E[
⏎ pos	>VH]GJ
⏎ position	I>RLL_
⏎ pour	9I<FfM
⏎ premis	>dBEJJ
⏎ premium	gI/QB>
⏎ prepaid	C^6S?<
⏎ present	[F@AWJ
⏎ previou	g?QCGH
⏎ pric	?>EDf=
⏎ price	F:NHaN
⏎ principal	_K1J@Q
⏎ print	@LFeQ=
⏎ private	BaO@KG
⏎ pro	^>U@F@
⏎ probate	;LcGNK
⏎ process	KaZCI:
⏎ product	0];YDO
⏎ program	?ZGFDS
⏎ promoción	;<>?g;
⏎ proof	W;DDAa
⏎ proprietor	@dJALF
⏎ protect	>aFDBQ
⏎ protection	;aA:X9
⏎ provider	EMW@MV
⏎ provision	bAK@LK
⏎ prélèvement	XD?RF?
⏎ próxima	MXFWJ=
⏎ pt	DBK?Mf
⏎ pupil	[?BFGV
⏎ purchas	LaCWD1
⏎ put	LY<PAQ
⏎ période	aDIGKE
⏎ póliza	Xa<K?:
⏎ q	@EHJIb
⏎ qty	aBCPBE
⏎ quarter	l?=6B?
⏎ quarterly	S<ZQD7
⏎ queri	ZCIWJ=
⏎ quick	bBJHGB
⏎ quotation	9<HAh=
⏎ quote	OBK8a6
⏎ r	T/ZW@H
⏎ rate	]a^E5"
⏎ ray	VOe-8/
⏎ raymond	@^LJMI
⏎ rd	K>ATD[
⏎ re	WaHW4/
⏎ reach	<BW]GR
⏎ read	aD8G8]
⏎ ready	Y9;]71
⏎ real	SE=LBZ
⏎ reason	RaJG@M
⏎ rebate	6BaXGB
⏎ receipt	B3Iu35
⏎ receiv	(5Nq=N
⏎ rechnung	a3,W24
⏎ rechnungsbetrag	dGD:CG
⏎ recibo	3@T_CS
⏎ recipient	CcAC>A
⏎ record	??aAFU
⏎ redeem	<[:@^@
⏎ ref	:HP_QN
⏎ reference	VGIXT9
⏎ refill	C[=]F9
⏎ refund	#:x88B
⏎ refuse	iJH:N=
⏎ reg	WJVO?>
⏎ regard	Pa[@@2
⏎ regd	S^MGM@
⏎ register	2ZPJ:V
⏎ registration	Xd><9<
⏎ registry	H@MMNb
⏎ rego	^DFT@A
⏎ regular	@HcIND
⏎ rehearsal	>BJGCe
⏎ reimbursement	@VaDKH
⏎ relationship	LaMNPA
⏎ relevé	U=NNBR
⏎ relief	?FZZLB
⏎ remain	CaAX?6
⏎ remark	EcIBFK
⏎ remember	M_KLE?
⏎ remittance	7Da=Ha
⏎ renew	FrA49(
⏎ renewal	[N3G;O
⏎ rent	XNHN4D
⏎ repa	dDF<HD
⏎ repair	RGC=UW
⏎ repayment	YUK=D>
⏎ replace	hCI<G=
⏎ replacement	XM2Q<T
⏎ reply	D>>9aV
⏎ report	A-5P3l
⏎ request	6@Z?Cc
⏎ reservation	aFF=FJ
⏎ reserve	NDCS]<
⏎ resident	Bf=T6D
⏎ respect	QQWLJ?
⏎ rest	aRE?E=
⏎ reste	S40_?6
⏎ result	EGJ8Ke
⏎ retailer	B=FCaY
⏎ retainer	_H>QG?
⏎ retirement	?D=BLe
⏎ return	AGF>Md
⏎ rev	K<F]GV
⏎ review	;OFDFa
⏎ ridgefield	DaL:NX
⏎ right	NYB@>S
⏎ ring	EC?CX[
⏎ rn	UTJXJ@
⏎ road	9G?ZF[
⏎ roll	b<B@SG
⏎ roof	VNC:>Y
⏎ room	Ga8G8V
⏎ round	HJKbIJ
⏎ route	[4=:ZY
⏎ rue	LBC;[V
⏎ runs	:aC:TR
⏎ rupe	>FSQMX
⏎ s	G@NYFZ
⏎ safe	GVDZI8
⏎ salary	56g?EP
⏎ saldo	L2[T;<
⏎ sale	>2dLWA
⏎ sample	QcGAFA
⏎ san	XEC@HY
⏎ sans	9ZF?a=
⏎ sat	?9BP]N
⏎ saturday	4<HSV^
⏎ sauf	aEKCKC
⏎ save	WCFBZ>
⏎ saving	F[<INW
⏎ scadenza	Qa6RB8
⏎ scan	C^HES>
⏎ schade	6S=ZDL
⏎ schaden	M:c8H;
⏎ schedul	XLPWC:
⏎ school	Y6<^?K
⏎ screen	@QBaHF
⏎ se	8<aF9]
⏎ seal	8A@aDc
⏎ season	O^CQ?8
⏎ seat	QVQ4a=
⏎ second	o9H@-D
⏎ secretary	b>A<IK
⏎ security	JR_8?G
⏎ see	78H[^V
⏎ seen	YaJHK?
⏎ sehr	JLTQ*R
⏎ selangor	INMfNA
⏎ self	HDR>M_
⏎ send	H/X2H^
⏎ senior	MMW=VQ
⏎ september	ROa:B?
⏎ serial	Dr@96,
⏎ serv	aTEaG5
⏎ servic	CM>-Fg
⏎ service	a[9T:8
⏎ session	R<R;@]
⏎ settle	hE@@=>
⏎ settlement	^AO9<K
⏎ seven	]CCA[?
⏎ sewer	aLIGME
⏎ sewerage	aMLDNB
⏎ sex	>JE@Bb
⏎ shall	@bLLKE
⏎ shar	:>Y>D]
⏎ ship	aHI@KO
⏎ shipp	PTJ?FW
⏎ shoe	@AJTL^
⏎ shop	<WFDD[
⏎ should	GJUV:S
⏎ show	@FH/dL
⏎ si	WX24@S
⏎ sibl	fHE>HB
⏎ sie	;Uh=O1
⏎ sig	I@c5C@
⏎ sign	)J37Ro
⏎ signature	@DEUB_
⏎ simon	=[APGW
⏎ sincerely	;SFCIa
⏎ singapore	aMLAON
⏎ single	MaFMH6
⏎ sink	hFHBM<
⏎ sir	KfDFF7
⏎ sister	NA:a?H
⏎ site	FEQI>^
⏎ six	f<@6LQ
⏎ sleep	FW@YM?
⏎ so	I@_aA6
⏎ sold	5@NYKZ
⏎ solde	G8aN@P
⏎ somme	hHG;H?
⏎ son	9N>SG]
⏎ sorry	?-bS6Z
⏎ special	>GLXa:
⏎ spend	5cA4Z1
⏎ spring	W+SEPO
⏎ st	T7RJ=X
⏎ staff	>QVVAP
⏎ stamp	]DQ.?Y
⏎ stand	aN>4>U
⏎ start	"h=<f8
⏎ statement	U(FP<a
⏎ station	?ZKGJU
⏎ stationnement	QBF[B>
⏎ statu	/WTgJ.
⏎ stay	9bURF4
⏎ steve	aDYAC@
⏎ still	a82V7K
⏎ stop	b9T;?K
⏎ stopp	aAI@EH
⏎ street	=CHADg
⏎ strip	=@E@aZ
⏎ struggl	bCHFGC
⏎ student	]HLTC5
⏎ su	G]cD6(
⏎ sub	6aEXIR
⏎ subject	L5S@V[
⏎ submission	AL]>CR
⏎ subs	aCGUE=
⏎ subscription	^A7Q7O
⏎ subtotal	f=EODC
⏎ suite	T:^:CL
⏎ sum	RVOO9C
⏎ summe	^ER>>?
⏎ summer	J1TNQX
⏎ sun	:8;Z^L
⏎ sunday	Q@K^P<
⏎ supplementary	_;U@J=
⏎ support	aaJEI6
⏎ surgery	AFLAMa
⏎ survey	GGJBDb
⏎ swap	ABB>Jb
⏎ ta	YU@S93
⏎ table	XGJbJ8
⏎ tag	@^E>V@
⏎ take	R]CQ5E
⏎ taken	IQ<^?N
⏎ talk	>_FJFR
⏎ taman	KMNbN>
⏎ tariff	=dG:AQ
⏎ tax	T9M]DN
⏎ taxable	9I[JK[
⏎ taxe	j=S/Q?
⏎ taxpayer	h7PLF9
⏎ tds	=EaBIQ
⏎ te	iU759=
⏎ tea	H>G[>a
⏎ tel	@FIdKM
⏎ telephone	?HLOOb
⏎ tell	6XX?<U
⏎ ten	aW@J=:
⏎ tenant	CbNBCF
⏎ tender	GMHaJA
⏎ test	@RACA]
⏎ text	<@[<aK
⏎ th	WG<7WR
⏎ thandi	VMDTR=
⏎ thank	;BSk@J
⏎ that	K=6hA=
⏎ that's	U<aIGC
⏎ the	RLVD<W
⏎ then	VP8NTF
⏎ there	?MaU7K
⏎ there's	IQWZ=<
⏎ thereafter	bAFBLF
⏎ these	5FWE=e
⏎ they	5iF5<E
⏎ third	]UF@?I
⏎ this	/L5ZJk
⏎ those	a@V@IF
⏎ three	RH89[O
⏎ thursday	_UGCF>
⏎ ti	CVG:IY
⏎ ticket	#NPbV>
⏎ tie	aIDCFJ
⏎ time	G]YF=K
⏎ tip	L>DZ?V
⏎ title	9EE<Hj
⏎ titular	DY8V@M
⏎ to	YRTA>J
⏎ token	;?B_NR
⏎ toll	T>NOBS
⏎ top	T4:]6S
⏎ tot	PT9P=Q
⏎ totaal	MC<]C@
⏎ total	a7>c<N
⏎ totale	a/6NBF
⏎ tow	eCDH;@
⏎ town	1L_?=a
⏎ toyota	NaONO@
⏎ trade	:VA?YU
⏎ trader	ROBGa@
⏎ transaction	HA@MLb
⏎ transfer	A=TWKX
⏎ transport	WRAaD/
⏎ travel	CP^=Y@
⏎ treat	@?E?Sa
⏎ trial	HMB>SZ
⏎ trip	Ph389O
⏎ try	@BDJg:
⏎ tu	Pa36=M
⏎ tuition	a1(^@E
⏎ tv	V@GAFa
⏎ tva	UA=ODT
⏎ twelve	@FHHcC
⏎ two	TH?R=W
⏎ type	6d>DSG
⏎ u	?*aEF_
⏎ uiterste	SC>YBF
⏎ un	(F]J6_
⏎ under	EFVV?W
⏎ underwritten	GaNLO?
⏎ une	JAF@:a
⏎ unique	GEKHKa
⏎ unles	aV?:EB
⏎ unser	QX8X?J
⏎ unsere	?B3X^D
⏎ until	9GIFaV
⏎ up	T>@ESV
⏎ usa	H8A>@i
⏎ usage	bXH<I<
⏎ use	@U2K_L
⏎ user	[IOYN>
⏎ uw	OZO>0L
⏎ vaccine	E=KIId
⏎ valable	>b?=a2
⏎ valid	"Y6Hj?
⏎ validity	JaIHKA
⏎ valuation	a9SQD5
⏎ value	/NZ9@c
⏎ van	AVAAa<
⏎ vat	h><3?M
⏎ vehicle	Au2I6>
⏎ vencimiento	Ve>3B6
⏎ versicherungsnummer	X?Z:F=
⏎ vertragsende	<WWX=1
⏎ verwarnungsgeld	^?@:?M
⏎ vessel	IaAVB3
⏎ vet	?OGBAa
⏎ veuillez	UHa8BL
⏎ vi	CKLBLa
⏎ via	HGaOM@
⏎ vielen	<FDcGA
⏎ vin	6UF5Ge
⏎ virement	9Di7@>
⏎ visa	1a?h@G
⏎ visit	VNS>BQ
⏎ void	5aI9T9
⏎ vom	<D;S[V
⏎ voor	^V=<D;
⏎ vorauszahlungen	UA@_C7
⏎ votre	'eUZ;?
⏎ voucher	?YE;OS
⏎ vous	[FGS1K
⏎ vroom	DPYUK<
⏎ want	5S:Xe.
⏎ ward	=>M<Jc
⏎ warmly	UCD@WU
⏎ warranty	=RFaFP
⏎ was	IC4i>E
⏎ washington	<DMKNe
⏎ waste	MJ>]HK
⏎ water	V/.VGa
⏎ ways	aIHIKL
⏎ we	U?VV1S
⏎ we'd	R=O3L[
⏎ we'll	.)df"^
⏎ we're	M?LROS
⏎ we've	A>VcHO
⏎ wear	?BIFHa
⏎ wedd	bZ?;>8
⏎ week	N=>cNG
⏎ weekend	=bHGS<
⏎ weekly	S:b5EA
⏎ wegen	=X=?Ea
⏎ welcome	?A]CTS
⏎ wer	a=@@IP
⏎ what	9SaV9J
⏎ when	BaaI6F
⏎ where	OKE@G_
⏎ who	;ZG7Bb
⏎ why	<BCbET
⏎ wie	INJY?R
⏎ wij	V:JV;8
⏎ wilt	O_BJK:
⏎ winter	N./S]Y
⏎ wir	;?Ma)T
⏎ with	R2NdU:
⏎ withdrawal	Z<88Fb
⏎ without	cE?<HQ
⏎ work	D;=Q<f
⏎ worker	@^W<EE
⏎ www	PEKBMa
⏎ x	N2U^=R
⏎ y	<7VDFb
⏎ yellow	K?MRL]
⏎ you	T@Pa;N
⏎ you'd	BIaFID
⏎ you'll	AChF1P
⏎ you're	aISE5O
⏎ you've	=_SN8M
⏎ your	TTVL#U
⏎ ytd	DKbJNA
⏎ zahlbar	d-T2>0
⏎ zahlung	>CGa@A
⏎ zeitraum	A7IX9Y
⏎ zrl	KNN_N?
⏎ zu	I@USBT
⏎ zum	OE?CDa
⏎ zł	U3]685
⏎ £	p'BaB"
⏎ à	aWC"E=
⏎ échéance	R[;SC5
⏎ €	^"d1,T
⏎ ⏎	I:?L7}
令和	@2464j`,
};
