// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [[0.934,0.471,0.042,-0.039,-0.063,-0.054,0.819,-0.03,0.018,0.178,-0.009,0.059,0.438,-0.081,0.109,0.108,-0.071,0.44,0.354,-0.223,-0.132,-0.094,0.021,0.069,0.094,0.386,0.06,0.117,0.358,0.082,-0.326,-0.002,0.05,0.24,-0.252,0.146,0.362,0.736,0.328,-0.276,-0.096,0.229,-0.24,0.455,-0.035,-0.178],[0.296,0.2,0.633,-0.123,-0.212,0.041,0.371,-0.031,-0.251,0.794,-0.04,0.198,-0.092,0.821,-0.045,-0.152,-0.292,1.335,0.31,0.011,-0.252,-0.582,-0.045,0.375,-0.099,-0.22,0.645,0.183,0.37,-0.113,0.021,-0.013,0.591,0.308,-0.137,-0.324,-0.264,0.228,0.791,-0.048,-0.238,0.511,-0.168,-2.111,-1.459,0.14],[0.532,-0.036,-0.133,0.549,0.008,-0.021,-0.099,0.583,0.147,-0.093,0.315,-0.082,-0.229,0.027,0.469,0.044,-0.301,0.071,-0.01,0.21,0.177,-0.044,0.13,0.247,0.264,0.091,0.038,0.251,-0.081,-0.04,-0.145,0.949,-0.066,0.391,0.04,0.11,0.844,0.077,-0.201,0.762,-0.09,-0.386,-0.795,0.395,0.166,-0.247],[-0.253,-0.049,-0.088,-0.016,0.551,0.021,0.056,0.077,0.102,0.08,0.08,0.13,-0.251,0.083,-0.122,0.529,-0.208,0.138,-0.028,0.063,0.349,0.167,0.165,-0.196,0.178,0.933,0.037,-0.563,0.213,0.163,0.414,-0.317,0.032,0.219,0.276,0.037,0.658,0.024,-0.237,-0.036,0.414,-0.109,0.042,-2.284,0.325,-0.112],[-1.12,-0.058,0.172,-0.04,0,0.252,-0.109,-0.095,0.083,-0.007,-0.035,0.029,0.002,0.11,0.02,-0.062,0.48,-0.043,0.221,-0.058,0.06,0.415,0.252,0.254,0.088,-0.151,0.204,0.092,-0.304,-0.037,0.143,-0.441,0.09,-0.369,0.092,0.008,-0.873,-0.191,0.235,-0.036,0.069,0.234,0.498,-0.008,-0.222,0.245]];
export const DATE_TABLE: LearntTable = {
  scale: 0.05179,
  lines: `a:!	-/5G~
a:#	DB/K}
a:$	]FE3S
a:%	N@R1W
a:.	L?FOj
a::	8:QLi
a:;	H9WNS
a:?	}:0A7
a:a	CBU;b
a:aa	GLHLa
a:aan	;IMYP
a:ab	g3N5B
a:abbuchen	>IJKb
a:abgebucht	@_JLE
a:about	@D[DU
a:abzug	nKBD2
a:accept	bLGCE
a:acces	aM>DH
a:ach	2@KLn
a:acros	=M>Hi
a:action	S?<WQ
a:actual	GJIEg
a:add	dJRC?
a:added	KF;B]
a:addres	IHaAE
a:adjust	@OKNc
a:adjustment	AGIKb
a:adult	DNBHb
a:af	]a9@B
a:affect	:NBLh
a:afresh	FNfG8
a:after	NCjI;
a:afterward	>=b6P
a:again	@?G*i
a:against	UJ<XJ
a:agency	hISA6
a:agre	P?TGP
a:agreement	EF[=U
a:ahead	)_G=Z
a:al	7KICg
a:all	88G>n
a:alle	5E1bH
a:allergi	AOFd=
a:allow	LE*=s
a:along	JK<Ae
a:already	1C(7|
a:als	:KCGm
a:also	^MCW;
a:altri	@H=@f
a:alway	jLD?7
a:am	'@VS_
a:among	FO=Lc
a:amount	k@:=A
a:an	W=TUA
a:annual	8C:_N
a:another	9?sM8
a:answer	?M>Bh
a:any	N>aHJ
a:anyone	dNA?@
a:anyth	B?Q?c
a:appear	DKAFa
a:appli	DL?=h
a:application	JJRe<
a:apply	,DmFE
a:appointment	>NIYY
a:approv	7B4>q
a:april	?MBMc
a:are	>;a_I
a:aren't	=N>Af
a:arrear	PbLK>
a:as	R<LRN
a:ash	KOM=d
a:asked	;C_>S
a:assessment	=MYHS
a:assistance	aOIMA
a:at	<?LW]
a:atm	BIHIh
a:attend	YOD7X
a:au	UCH4Z
a:auction	bM=Z3
a:auf	P9*-f
a:auntie	9B?aJ
a:aus	4=TNV
a:authority	DKfI<
a:auto	<LPIW
a:automatic	@OKLb
a:avoid	MCbY:
a:award	COGKa
a:away	:HSHa
a:b	S?D:Y
a:baby	@G<@d
a:back	G=CWY
a:badge	VF<CX
a:bag	THX:L
a:balance	>3P>j
a:band	]JA2P
a:bank	RN7+]
a:base	=K?Ji
a:batch	<C9;m
a:be	W@OKL
a:bear	:K5>l
a:because	9W[IO
a:become	5L]AO
a:been	<><=s
a:beer	BMGKa
a:before	P?a6N
a:begin	KCf_1
a:beginn	8AELk
a:beglichen	?NADg
a:bei	]8FHH
a:being	d@^<5
a:beitrag	8HIKh
a:belastung	GIKJa
a:below	gNA??
a:berlin	EJECa
a:beschlossen	JN@Mb
a:betalen	CN?Fh
a:betrag	OGFaB
a:between	HH8Na
a:beyond	BOjD6
a:bezahlt	ANBGb
a:bij	9E7[]
a:bike	Q@HFY
a:birthday	@L^>V
a:bis	XB%8a
a:black	=FB[S
a:bles	^]7B=
a:blue	_KC:J
a:board	8KA>o
a:bond	9N_>M
a:bonu	8M7Kk
a:book	O?V]>
a:borrow	GM:Ia
a:both	AHcc3
a:box	,^PZT
a:branch	MLQ>W
a:bras	GKIAa
a:break	BJA@e
a:breakdown	ENjJ6
a:bridge	AICKe
a:bring	Q6AEa
a:burst	DJCKb
a:buse	FM@Ib
a:busines	bJAAB
a:but	HH/7t
a:buy	AFW9N
a:by	8NB8q
a:c	%=B&u
a:ca	ALFLd
a:cake	cNMG?
a:call	G@?4f
a:came	,L@?x
a:can't	XDVa5
a:cancel	]E@Y@
a:cancell	)<H5s
a:cannot	?KdDC
a:captain's	aMKJ@
a:card	_HU)F
a:care	5M]@N
a:caretaker	DN>Ie
a:carri	7JXa@
a:carry	8IbSF
a:cash	I9**k
a:ce	@H;Aj
a:centre	8HE<k
a:chang	AF^6X
a:change	W?=DX
a:channel	CJaLB
a:chapel	EOJKa
a:charg	5ba6H
a:charge	]0]+D
a:charity	5MAfD
a:chat	<OLBg
a:check	RC?JZ
a:cheer	8@@=k
a:chequ	^D>[<
a:chf	>KCHi
a:chp	AJFFe
a:christma	PF@6e
a:chèque	eF;:@
a:ci	;^FFT
a:cidre	IMJIa
a:city	>JEId
a:claim	0BoE>
a:clas	6H=YX
a:clause	aM9F]
a:clean	]N;GV
a:clear	TI9@U
a:client	aLW<A
a:clinic	=K4:o
a:clos	3@AZg
a:close	ZL10g
a:clubhouse	<MJ]K
a:coach	A@3UZ
a:code	6CSXY
a:collect	S^M;J
a:collection	RF8TR
a:colour	<F_:W
a:com	FNCLe
a:come	Q:JaE
a:coming	aITg-
a:commission	=KAKf
a:communication	_MIH@
a:community	;EF>f
a:company	>K@Oc
a:complete	;L@QY
a:completion	ENaO@
a:compte	Md?;B
a:concert	JKBDa
a:condition	DOCHd
a:confirm	aMDDE
a:consult	AJCHe
a:cont	DNKMa
a:contact	6K5>u
a:content	aKCHI
a:continue	?MaME
a:contract	5Hk:>
a:corner	HM=Ic
a:cost	THI3W
a:could	3I>;r
a:count	UI5aF
a:counter	_LXF>
a:county	5IU=a
a:course	>K^b9
a:court	WE1TN
a:courtroom	=NDDi
a:cover	QBZ3K
a:coverage	ANeE?
a:cr	59IGu
a:credit	*:XHf
a:cross	=L@Eh
a:crown	BLCJg
a:cuenta	]?A:J
a:current	<M9Lm
a:currently	LN<Lf
a:customer	;LABe
a:cut	dK3EL
a:cylinder	YL>A[
a:d	=F9>o
a:da	@N^MT
a:daily	7M@ae
a:damit	<M=Rc
a:danach	MHc::
a:danke	IIIIa
a:dann	dC==@
a:das	iBP:=
a:dass	aIXD>
a:date	ZEV@H
a:day	aKQGB
a:days	C9IQ_
a:de	3F3af
a:dead	<GiK;
a:deadline	FJB>a
a:debit	.i.3S
a:debt	[NI_5
a:december	:H?Gi
a:deductible	=LXHQ
a:del	aGM6G
a:delay	<K9Ij
a:delet	7K^IZ
a:delight	GOJJa
a:deliver	YKWa9
a:delivery	ZG:8W
a:dem	_C82P
a:den	Z>;PL
a:dental	=NcI@
a:dep	EKIHb
a:deposit	ACJ;f
a:depot	GNGJa
a:der	R'-Jc
a:derrama	FMJLa
a:design	AIFEa
a:desk	JEa8I
a:destroy	?LKg5
a:detail	HJG;_
a:did	9L3?t
a:die	7>G:i
a:direct	.l5@F
a:discharg	ALLKb
a:disconnection	fOMK<
a:disregard	9NEIi
a:document	CK8YW
a:does	LJc9L
a:dog	GJDHa
a:don't	W?HRJ
a:done	<BRTW
a:door	<E<6p
a:dr	d9/CH
a:drink	>HA=g
a:driv	LL_7J
a:drive	EG]6P
a:driver	gK???
a:droit	=IEAf
a:drop	EJ?;g
a:dropp	[L=HK
a:dry	3EH;g
a:du	QKP=W
a:dublin	HNFEd
a:due	aB5/W
a:dues	RD@<W
a:duty	?OIKe
a:dwarka	FKJLa
a:día	aLZB?
a:e	8=-Oo
a:each	jTAD>
a:earlier	ZDM@O
a:early	3GQ]N
a:easter	XN;9U
a:een	,<KXW
a:effect	EM?Kc
a:eft	aMKM?
a:ein	WbC5G
a:eine	2DL]P
a:einen	;KSEa
a:eingeht	jIA=9
a:eingezogen	U]7@@
a:el	R@#F_
a:electric	EOIIa
a:electricity	DKFKa
a:electronic	:I;aM
a:else	aHSS8
a:email	?LWaF
a:emergency	<B=Go
a:emi	EKLLc
a:employee	EICFb
a:empty	@MiAF
a:en	T/PTK
a:enclos	4FONX
a:end	AGa:H
a:endet	8J8Ep
a:ending	>9NI^
a:endorsement	ENENc
a:ends	/FRJV
a:engineer	?LXGP
a:enjoy	@J<@h
a:enough	QXC?R
a:enter	dL?DD
a:entfällt	:BFbQ
a:entre	@LB=g
a:entri	;GWFS
a:entry	:J<Bk
a:envelope	UI^a0
a:equal	WEBa8
a:er	>HR5a
a:erhalten	7GYBT
a:error	:L8Cn
a:es	=FWAT
a:est	*C.5|
a:estimat	KL;Gh
a:et	Z?Z"M
a:eur	SB5[L
a:euro	aG>AD
a:even	=DBfI
a:ever	JG46h
a:every	=hB=K
a:everybody	,KWHg
a:everyone	?JCGg
a:everyth	CH9Ee
a:exam	^MWC>
a:example	%A:6}
a:exception	oM@_*
a:execution	DNIMa
a:exit	9C]FN
a:expect	aFG@R
a:expir	:Ik;=
a:expiration	BLIKa
a:expiry	8LCJg
a:extend	<MeF@
a:extension	=N[k0
a:extra	ZH>9V
a:f	/=CIl
a:fail	_DUJ:
a:fall	PGa=B
a:family	SCZZ=
a:fancy	5IbAM
a:fare	jK2BC
a:fast	HLCEa
a:faute	WMG]<
a:fee	@VA@c
a:fees	+DV;b
a:female	?>=?d
a:fetch	:NTBa
a:fifty	=K<Ij
a:file	m@K,D
a:final	;Fd:K
a:find	aGB;N
a:fine	mH4><
a:finish	3J7Cv
a:fire	@H@<i
a:first	9]ID]
a:fish	>I?X^
a:fitt	8NFGg
a:five	6MPGb
a:floor	IE?VT
a:fly	KH_Z=
a:fob	7MdHD
a:follow	SCO1V
a:food	SCGaD
a:for	GEACg
a:forfeit	UMb<7
a:forget	cMJBC
a:form	1FGaN
a:forward	6F>@q
a:found	XIO=N
a:four	9H:@p
a:free	"9=M~
a:fresh	@MbEB
a:fri	ZK_;?
a:friend	6JO]M
a:from	IJaFH
a:full	KZPa=
a:fully	@LEH_
a:further	a>Z8P
a:fällig	i<WW,
a:g	;G5<j
a:gal	EKGHf
a:gap	XN<ZQ
a:garanti	aMG=C
a:gas	bI>AL
a:gate	IBQ6Z
a:gb	;BT;V
a:gebühr	HMCEa
a:general	DNCFe
a:geschlossen	GL:Ef
a:get	9A@Ap
a:gets	<LWA]
a:getyourguide	EJECa
a:gift	1G>=q
a:giro	eJKL=
a:give	=CaDW
a:given	3H]TR
a:glas	HH:=c
a:go	@XEVT
a:goes	U>Jd;
a:going	bESAB
a:gold	=LYCP
a:gone	2FTaH
a:got	DG7Y]
a:grab	XLH9S
a:gracia	SC9=X
a:grade	;H=Z[
a:green	?G_:S
a:ground	>NFUa
a:guarantee	@MRHV
a:gültigkeit	GIbI>
a:h	.9HZW
a:ha	6J6<o
a:haben	7D/>q
a:had	BC?]S
a:half	WB/NT
a:hall	E@6^Q
a:hand	aGU=C
a:happen	SG99a
a:has	N>6Aj
a:hasta	?J7Bg
a:hate	ZLaI9
a:have	e;LS<
a:having	VL:@_
a:hdfc	ELLLb
a:he	?JEU[
a:hear	AKb<N
a:heard	EMFOa
a:held	:MJJd
a:help	cNAJA
a:hence	?LNG[
a:her	aIFT@
a:here	DHN2b
a:het	>GY[B
a:him	8K>Km
a:hire	5HP>_
a:his	]J6<X
a:hold	>F/[_
a:home	P@LWK
a:hope	JG3>h
a:hospital	6K>dE
a:hotel	^LF?I
a:hour	/F[aI
a:house	:JO>a
a:how	aG:QE
a:hrs	TC-6g
a:html	LLJAc
a:hut	PLG_>
a:höhe	8HLJh
a:i	cEJPA
a:i'll	cH/7S
a:i'm	fFQ5B
a:i've	NN;Ia
a:ich	TI>QP
a:id	=JW>V
a:if	a>MR<
a:ignore	]K;FN
a:ihnen	BLCIa
a:ihr	A>OE]
a:ihrem	OY>NL
a:il	S?I[F
a:im	QU5[E
a:importe	]9FEL
a:inc	EMGLe
a:includ	)Fa;Z
a:include	ENIBa
a:income	;HIBb
a:increase	iMLL9
a:instalment	aHIMC
a:instead	X<4NT
a:insur	@KmF4
a:insurance	V6S=I
a:interest	VDa8E
a:internet	CMNOa
a:into	SKl59
a:invitation	?MGEc
a:invoice	YI>BQ
a:is	?FL>h
a:isn't	-Hc7a
a:issue	eO>P;
a:ist	7?DQc
a:it	:<dXK
a:it'll	BM@W[
a:its	aGK8P
a:j	@JGIf
a:jan	:I@Dm
a:january	FMB9j
a:je	[BR6E
a:joan	;MKFc
a:job	BNZ<[
a:join	9H7>n
a:just	,D[:S
a:k	NG:?a
a:keep	T<PBQ
a:key	=DRJS
a:kg	BJFFc
a:kinderen	?K=TZ
a:kitchen	FJBAd
a:km	9@@RZ
a:knee	DMEHe
a:konto	PR7:X
a:kontostand	<F?Ed
a:kwh	1ANDd
a:können	ZG?7R
a:kündigen	UM^@;
a:kündigung	?Ea^6
a:l	=EU>[
a:l'amende	aA82W
a:la	]Q1YA
a:land	7ICEl
a:landlord	fFVF9
a:lange	;Mg;A
a:las	TEP3Q
a:last	Z</Ad
a:lastschrift	2nAF8
a:late	]=4KL
a:later	_F_8>
a:le	W[9;Q
a:lease	<E^@J
a:leav	TDE7W
a:leave	]BN<L
a:left	#BaSX
a:less	-KZAh
a:lesson	;H<Ki
a:letter	QFM2Y
a:level	JKKIa
a:levy	AJELa
a:library	eI?:H
a:licence	XIY?C
a:licens	8659k
a:life	9B:?n
a:light	8a?AW
a:like	4B[Q[
a:lindqvist	EKhG6
a:line	NL^6O
a:link	/HP@o
a:lisbon	FMFEd
a:list	aER(L
a:live	SI8<a
a:loan	AKFKh
a:lock	ZGf;9
a:lodge	9CT>^
a:long	[LH?Q
a:longer	BCo=:
a:look	?JX4W
a:lose	RKa=7
a:lost	EGs-2
a:lot	6J=Jh
a:love	VH?AX
a:lovely	BM>Ff
a:ltd	<@LIi
a:lunch	?JE?d
a:m	'@NT_
a:made	[D;7U
a:mail	=OG:m
a:main	HNFGb
a:maine	UMD=P
a:maintenance	=KZJK
a:make	dTTW.
a:maken	dKG@;
a:male	>>6>i
a:man	ZK?:X
a:manor	@MKDd
a:mar	:H@Fk
a:marri	?@:@e
a:mate	V>ODN
a:matter	oL9@;
a:maturity	>MLaQ
a:may	RA=Bb
a:mean	aLDBG
a:meer	@G]?J
a:mehr	=KJEd
a:member	RFQ:R
a:mend	<H^GI
a:menu	GM>Hc
a:meridian	_M_J:
a:met	AGU:]
a:mile	@GA?j
a:mind	7DXWO
a:minorée	?NLMc
a:minut	>KL8j
a:mit	=.KKh
a:mon	OEZ(R
a:monday	JK@Aa
a:more	NBX7Q
a:morn	HE::b
a:mortgage	SBaAA
a:move	)Fa.S
a:moved	XMJ7[
a:mr	1DR9e
a:mrs	JGY>N
a:ms	7?=7l
a:mum	^LA;J
a:must	PBcAA
a:my	RD:0^
a:möglich	AK6aO
a:n	a?'9Q
a:naar	7J>g?
a:name	9Ke/S
a:named	OFP8V
a:nationality	INDLa
a:nd	<G@aG
a:ne	VM^I:
a:need	72VaR
a:neft	ELLLb
a:new	F@Y-W
a:next	DAZaD
a:nicht	/CZWQ
a:niet	.Ba0Y
a:night	/DP7c
a:nil	"F;<~
a:nine	=KWVP
a:no	C*SK]
a:noch	fJ?L=
a:non	<E?=i
a:none	=Aa:N
a:noon	"?IXb
a:northbound	>JFJd
a:not	U6U<P
a:noth	05ILo
a:notice	fIb=3
a:now	W@=.Y
a:number	ZBX0K
a:o	]H7>U
a:o'clock	UB98X
a:oct	GLHLa
a:oder	fF<4E
a:of	U;SNM
a:off	J3Q>[
a:offert	HMDIc
a:office	^;I:V
a:officer	:MIHg
a:ohne	dDX<;
a:old	(A]9U
a:om	PFY7L
a:on	gDLEE
a:once	PKa=M
a:one	@7NM]
a:ones	;IAV]
a:online	ZFG/X
a:only	L>BZL
a:ons	;H<_Q
a:ontvangen	9H?Eh
a:onward	VHCaB
a:op	F;]%Z
a:open	g78,O
a:option	7JPCh
a:or	aFZa"
a:ordinary	@JaKK
a:original	:KPPV
a:ort	DHHIf
a:other	cHGP<
a:otherwise	YBZY1
a:ou	bJF@E
a:our	GAY'X
a:out	WA;fE
a:outside	aH9X>
a:outstand	6E;Fi
a:over	E?DT_
a:overdraft	FKDKa
a:overleaf	OL@<_
a:own	THU@L
a:owner	2Ec>P
a:p	@C-_T
a:pack	:H<Ek
a:page	R=5:]
a:paid	:9"B}
a:paint	;LB^P
a:pancak	HMICa
a:paper	nF<5E
a:par	5]S5X
a:parent	3J>dI
a:park	CI;]N
a:part	&IOfG
a:pas	aGADK
a:passport	MC=4f
a:paws	W;KNO
a:pay	r:"ID
a:payable	NGcAE
a:payer	]Z92P
a:paying	?NDTa
a:payment	a-F[F
a:paynow	DLELb
a:penalti	UMD_;
a:penalty	[H:<P
a:penny	dMCJC
a:pension	=L<]a
a:per	9j:/[
a:permission	;Mr>/
a:permitt	CFJ;a
a:pet	^?OID
a:ph	GNILa
a:phone	S?aO=
a:photo	>JcED
a:pick	<Lf>B
a:pin	FK@Jd
a:pipe	DJ?Kd
a:plac	RKX?L
a:place	aJ6LO
a:plan	V<aI>
a:plann	>JFaK
a:play	LLdAB
a:plaza	XF;=X
a:please	g<B]6
a:pls	l<C[,
a:plus	g6P8<
a:pm	3A5Ye
a:point	9JYBY
a:policy	8JgO@
a:por	_C=;H
a:port	@H:Ch
a:pound	:NHHh
a:pour	@RQRQ
a:pp	AINJb
a:pr	@LD8o
a:prei	AKM;[
a:premium	J?MA[
a:present	P@A?]
a:pric	>L4Bl
a:price	'Bc8V
a:principal	EKCMb
a:print	<GV7X
a:proceeding	gOCC=
a:promise	<MFKf
a:property	XCcB?
a:provid	4H>@m
a:pub	COICe
a:public	cL>CD
a:pump	<K=Fh
a:pupil	UM=?[
a:purchase	/Y?Aa
a:pursuant	DLaM@
a:qualify	YL=?Z
a:que	K@TQN
a:questrade	CLJLb
a:quoi	WMG]<
a:quot	bNIEC
a:quote	JNCJa
a:r	QeL8@
a:rabi	JMFbA
a:rahul	LLJAc
a:rail	FHJOb
a:rain	DL>=e
a:rate	XEaE=
a:rather	ZH]7G
a:rd	>HEFh
a:reach	3Ka5[
a:read	AH?Qb
a:ready	cMBDA
a:reapply	BLpA0
a:reason	CLCLb
a:receipt	LC2cJ
a:receiv	2=ABs
a:receive	AJcFB
a:reception	EJH?_
a:recharge	^GbJ5
a:record	DKBBg
a:red	4@:9q
a:reduc	DMCHa
a:refund	:CMAa
a:register	9E][E
a:rehearsal	@KCDc
a:reken	P[=@N
a:releas	_I9EQ
a:release	XC<CT
a:remain	e<U=9
a:remov	EM]?J
a:renew	#Bv48
a:renewal	@KoE3
a:rent	T<aa1
a:reopen	5OLFm
a:repaid	AMJKa
a:repair	<KP@Y
a:replac	@IYCS
a:report	7Ga:Q
a:request	BMCJd
a:requir	=><bN
a:requirement	CNFJa
a:resident	GOCNc
a:rest	_F7c2
a:result	aBT4D
a:return	B@K@d
a:revis	AMDKa
a:ring	RF9-i
a:rise	YN>EZ
a:rm	GNI:j
a:road	GHI:c
a:room	=A8[Z
a:root	LJL>g
a:rover	=GZ;Z
a:rs	aH/?P
a:rt	FKJKb
a:run	@I>h>
a:s	EET@X
a:safe	CN@Ka
a:safely	HL@Ia
a:said	0I;4x
a:salary	7D@Hp
a:sale	TH<<]
a:same	MEA=_
a:saturday	;L;]U
a:save	8I8=m
a:say	@HPZP
a:says	WI;=a
a:schautag	CLDHa
a:school	JGTk4
a:schriftlich	>JQa<
a:schrijven	5a:AO
a:se	7^CGP
a:season	=L?Fg
a:seattle	ADGHa
a:second	TDB>V
a:security	FNf]5
a:seen	CK?Ta
a:sein	aJ^=:
a:seine	GIbI>
a:seite	FKHMb
a:selbst	AH?^S
a:sell	WO^I9
a:sender	GK@VV
a:sense	HPNa@
a:sent	@F7Sa
a:sera	aX^01
a:serv	;J_X>
a:servic	DJaHG
a:service	>B_IJ
a:session	AJU?S
a:settl	/G>;p
a:settle	]IE@K
a:seven	7KDFi
a:sgd	^H:CH
a:shall	aIJT8
a:shar	aMEa=
a:sharma	LLJAc
a:sharp	IN??j
a:she	eF_37
a:she'll	ZNBZ<
a:sho	GIFFa
a:shop	TG_Z0
a:short	8K:^a
a:show	@C<5n
a:shown	PJ=>^
a:shut	6G];K
a:side	WK=ET
a:sie	PCk/9
a:signature	C?0cZ
a:silver	;JZCQ
a:singapore	EMDEa
a:single	?=;@d
a:sister	7D4@p
a:sit	hJDD=
a:site	=L[CP
a:six	>JO]S
a:size	EL@Fe
a:skonto	jNKK5
a:slot	XK?GV
a:smt	MO?Mc
a:so	E@?aa
a:sofa	AL<YS
a:sold	WL7_;
a:somebody	UMKY8
a:someone	MK;aG
a:somme	PZE=L
a:soon	5GC@e
a:sooner	8KJ;h
a:sorry	TI;@X
a:sort	[KT5H
a:space	?MHaW
a:specialist	LLCFa
a:speed	PM:Lb
a:sport	GOYd:
a:spring	4I<=l
a:st	9HA=m
a:staff	;I7@j
a:stamp	LE4R[
a:stand	e>a25
a:standard	;I^CM
a:start	e=L-M
a:stat	>M][D
a:state	7NDGj
a:statement	AH<Bi
a:station	TLU>P
a:statt	>HCBh
a:statu	9?U6a
a:still	=EdCI
a:stock	=J?;l
a:stopp	8=Caa
a:storage	ZGZ?C
a:store	ZJ>JL
a:straight	PNI?a
a:straße	DFCDa
a:street	<I2:s
a:student	>J?Ee
a:su	6J3aR
a:subject	>K9Cm
a:subscription	@McJA
a:suit	kJ;<9
a:sum	q@/=6
a:summer	GK;ZW
a:sun	?M@@n
a:sunday	DHBAi
a:supply	XL<G_
a:support	@KEGb
a:sur	Ed@;J
a:surgery	AL?@d
a:surveyor	IJ=Gc
a:suspend	hMAF8
a:suspendu	aLG;K
a:system	dNACC
a:t	7B/<u
a:ta	XL>MM
a:tablet	9GJH_
a:take	H@UTN
a:taken	D.DRg
a:taking	iD;C>
a:talk	INgI;
a:tank	DN>h;
a:tax	ABFJd
a:taxpayer	FNDFb
a:te	XA2RK
a:tea	Q@9:]
a:team	;IKE_
a:tell	@HGMa
a:tenant	IK?Ha
a:terminant	AaHKC
a:terminate	ANENb
a:text	<JUEX
a:th	Z;F=Q
a:than	QGa9E
a:thank	I>=5d
a:that	Q@lI3
a:that's	a@0KK
a:the	d>KIN
a:their	^JV:B
a:then	aEnC,
a:there's	?E;aZ
a:thereafter	QaaI7
a:they'll	?K[9R
a:they're	1LTC_
a:think	=O_IQ
a:third	@M@Jh
a:this	L5N"_
a:those	qN>H/
a:three	6>F7j
a:through	>D":~
a:throw	AKEBc
a:thru	GKJFb
a:thursday	KKB6g
a:ticket	SAF3^
a:tijd	>Jd?@
a:till	"EFgS
a:time	T:T<Q
a:timer	=HCGc
a:title	YKGb;
a:today	6I=Fo
a:together	CfEAJ
a:toll	CLBGd
a:top	];T8H
a:tot	?H9?m
a:total	X<I7S
a:tout	9F9T]
a:town	AIF9g
a:train	;EC>e
a:tran	_J]H;
a:transaction	COMJa
a:transfer	5GIGs
a:travel	=N1bM
a:trust	:K=Fj
a:tuition	EMHJd
a:turn	6CICk
a:tussen	;IA^K
a:tv	BL>Jd
a:twelve	;KE?j
a:two	%:<[d
a:u	J?Q*]
a:uhr	I<&La
a:um	;GE?g
a:un	>a^<@
a:una	=MJ>i
a:und	b?E/P
a:under	OEV9S
a:une	HN?He
a:unit	JAZ9P
a:unles	Y4}/"
a:unpaid	Z[@HC
a:uns	I<HE_
a:unten	cNOM=
a:unter	SLFZ@
a:until	RD"Jq
a:up	V?>GX
a:update	:IXG[
a:upi	7@YDT
a:upon	^KaG8
a:upstair	CNK?h
a:us	N9U"^
a:use	PF0Wa
a:used	;Da;T
a:using	SI8f=
a:usted	0JXAa
a:usual	O>V=S
a:utc	:GN@a
a:uur	1G<ZT
a:uw	YY1:K
a:vaccine	EJDGb
a:valable	JM4Ek
a:valid	=JPFZ
a:value	CM5Mk
a:van	ZZT0@
a:variable	;MjL:
a:vat	AMCKc
a:vehicle	[CL<Q
a:vereinsheim	aJKID
a:verifi	IMAJa
a:verlängert	BJR?V
a:very	aD<9S
a:via	OG;Bb
a:vier	GN?UY
a:view	UKC@T
a:visa	'Y2=g
a:visit	=KR_E
a:void	6L=Fm
a:vollständig	CMBBe
a:vom	@OHaN
a:von	TR)La
a:voor	4a4AV
a:vor	=JFBf
a:vos	QI<3^
a:vote	iOG=;
a:votre	bP9MA
a:vous	a@UP9
a:w	>K^CP
a:wage	_O?@a
a:wait	fJM7>
a:waiv	;MNHe
a:walk	<KV_K
a:wall	GMFAa
a:war	6ZHK^
a:warden	CNcH=
a:warm	ILFc?
a:was	:CC7q
a:wasn't	?NFIg
a:water	;E:;q
a:way	XK9B^
a:wdl	ILKMa
a:we	E6J^R
a:we'd	WJM9O
a:we're	aD1<S
a:we've	AFE?g
a:weather	5AM:e
a:web	CO>He
a:wednesday	>L<4n
a:week	5WF,f
a:weekend	HNDBa
a:weekly	7HUEX
a:wegen	AJ@Bc
a:weiter	>KEKe
a:welcome	GC.>o
a:well	EJ7<i
a:werden	6J=a[
a:were	:K1Cx
a:what	,EfCT
a:whatever	<JYb8
a:when	V;a1F
a:where	@OK]O
a:whether	GL+gP
a:which	aFWA@
a:whichever	2EC3l
a:while	AL@Ci
a:white	<JGaV
a:who	nK6O:
a:whole	fK?B?
a:why	>N8Uc
a:wieder	^@>EI
a:wij	/a@BU
a:will	VK_J<
a:window	mL:=C
a:wiped	CNaDD
a:wir	F?Q4]
a:wird	6A(Sm
a:wire	FLLNa
a:wish	;JJLa
a:with	4IH]a
a:withdrawal	0DFFp
a:within	BJ;Ei
a:won't	I4eAH
a:word	ROH@^
a:wordt	?Lf=;
a:work	/WNM^
a:worth	@LBBh
a:would	lER/<
a:writ	FNCDa
a:write	-EO2n
a:wurde	CL<Kj
a:x	9@FDl
a:xx	BNIIa
a:y	TC(NY
a:year	9;ZGW
a:yet	qIYH-
a:you	:?bOU
a:you'll	5BqT>
a:you're	C?OHZ
a:you've	a?L6K
a:zahlen	AKEDb
a:zapato	AOHb@
a:zero	RG9Da
a:zijn	X>N[:
a:zu	U@,6Z
a:zum	<HG7d
a:zur	GLHFa
a:zurück	4K<gK
a:{x}	HB"C~
a:£	KeF1L
a:à	DM3Cf
a:été	9H?Fm
a:über	AKKHb
a:überwiesen	AIFLa
a:€	nRB29
a:₹	EDaHC
a:⏎	_<O0N
aa:! !	6A;Sb
aa:# #	"@?Mx
aa:# $	=48>o
aa:# %	Y?R6O
aa:# .	W;7gJ
aa:# :	"?U_^
aa:# ;	KNGJa
aa:# a	G8YLN
aa:# actual	ILKLa
aa:# am	'@[VW
aa:# and	ME8L[
aa:# at	6K=aU
aa:# b	7H8Dq
aa:# by	Sa5]3
aa:# c	:ERDY
aa:# consult	BNKOa
aa:# cr	59IGt
aa:# credit	IODGa
aa:# day	>KbHB
aa:# days	H;J?a
aa:# de	DLEKe
aa:# direct	FaKL@
aa:# done	,ILMt
aa:# dr	VDD9V
aa:# e	<EGKi
aa:# each	b@_@3
aa:# en	;IA^K
aa:# eur	]I66S
aa:# euro	bHABC
aa:# f	8BNQY
aa:# for	cB3d4
aa:# from	YH:BR
aa:# gal	EKGHf
aa:# gb	;BT;V
aa:# h	"7"b^
aa:# hour	?MWKP
aa:# hrs	DC.8q
aa:# im	aIEHC
aa:# in	l?6Z4
aa:# is	TE<?X
aa:# k	RJ@CX
aa:# kg	BJFFc
aa:# km	=DFTS
aa:# kwh	<H1Ex
aa:# l	ELDKc
aa:# m	@HC=m
aa:# mile	FJA?e
aa:# month	[E;@R
aa:# n	DG:Bh
aa:# nd	=GAZP
aa:# new	aNGLC
aa:# no	GOLg:
aa:# o'clock	aH@<K
aa:# of	U>8:X
aa:# off	>NDCi
aa:# on	V<EIQ
aa:# open	p=AA3
aa:# or	;MH[X
aa:# p	;G6^R
aa:# page	BMLNa
aa:# paid	"<HF~
aa:# per	OB_9J
aa:# ph	GNILa
aa:# please	DNKFc
aa:# plus	bJ@LA
aa:# pm	4@6Zc
aa:# pp	AINJb
aa:# pr	@LD8n
aa:# r	ECHKd
aa:# receiv	5BJJl
aa:# seat	HMEb?
aa:# service	<K[IK
aa:# sho	GIFFa
aa:# slip	KNHHa
aa:# th	aKKDD
aa:# the	FOHLa
aa:# then	X=8bB
aa:# till	,I5dU
aa:# to	4@"No
aa:# tot	ELKNa
aa:# toward	aLHIC
aa:# u	CLHJa
aa:# uhr	K=)N]
aa:# utc	:GN@a
aa:# uur	4H?3r
aa:# was	DNKLa
aa:# will	aF2a<
aa:# with	9I;aM
aa:# x	BHEEc
aa:# year	?Gb:G
aa:# you	3KSJa
aa:# {x}	G:7Cb
aa:# £	3CBGv
aa:# €	tR:"5
aa:# ⏎	]R+6U
aa:$ #	YH67Y
aa:% #	4HBJi
aa:% .	>N@Mj
aa:% of	HO>Jf
aa:% skonto	jNKK5
aa:. #	M@KHW
aa:. $	YIE@N
aa:. after	aNiF0
aa:. ask	7JO=_
aa:. bles	L^;EL
aa:. come	>MaGL
aa:. don't	<NBCg
aa:. if	CMO;a
aa:. ignore	kMKK3
aa:. it	@Ma@Q
aa:. no	P9G:^
aa:. pay	aN<FB
aa:. please	;Le9T
aa:. renew	ELdI<
aa:. see	@NQAZ
aa:. sum	_G?EE
aa:. thank	^D>IM
aa:. this	dGAIB
aa:. we	=L?Cj
aa:. you	HAA,k
aa:. your	I?M;Z
aa:. £	/K@Mt
aa:: #	B>NUY
aa:: $	aBM:B
aa:: a	;GW?X
aa:: cancell	>H>Be
aa:: it	HOGIa
aa:: no	YI@;Q
aa:: none	BGdH;
aa:: pass	AGBCc
aa:: {x}	lH9Z6
aa:: £	>@Z<X
aa:; after	KMPZ9
aa:; from	IKL>Y
aa:; if	MNa;K
aa:; it's	BN:]W
aa:; no	5J:Bk
aa:; otherwise	aNY:5
aa:; pay	^N<KI
aa:; please	ZMM@L
aa:; the	WHS:K
aa:; we	<L5[b
aa:; we'll	6HQ8d
aa:; you	?GX6[
aa:; your	LH?@[
aa:? #	9MIKi
aa:a #	QC04b
aa:a .	QIP8V
aa:a collection	gK>F<
aa:a day	bMMa0
aa:a free	:JAGe
aa:a las	VGS6M
aa:a m	;H[HO
aa:a month	d9d=1
aa:a new	BBm5<
aa:a penalty	aOKGA
aa:a period	IN8Oh
aa:a week	2B7?w
aa:a year	IM>Ld
aa:a été	>MFMf
aa:ab #	;LBBp
aa:ab .	h9aB3
aa:acces to	cNBG@
aa:account :	8><>m
aa:account ending	9DMOj
aa:account goes	aOIAB
aa:account is	8aDDT
aa:ach deposit	6HKMg
aa:added no	:IAGb
aa:af .	fD>BH
aa:after #	KE<>^
aa:after .	V_FB@
aa:after due	cNLI>
aa:after that	MG_S:
aa:after the	aJ]F5
aa:after which	LJ]4M
aa:after you	>H=Ii
aa:again .	+E2:w
aa:agre .	Q@<JW
aa:ahead .	9CYEa
aa:ahead of	>OMNc
aa:al {x}	7KICg
aa:all #	COaMA
aa:all day	CN>Fg
aa:all paid	AG8Eg
aa:allow .	GL>Fd
aa:alway .	jLD?7
aa:am #	RH4;a
aa:am $	HMi?:
aa:am .	.G/nC
aa:am at	JO@Lf
aa:am policy	JNcJ?
aa:am to	EL?2u
aa:am {x}	4J3Fu
aa:amount by	aOMMA
aa:amount due	aOOO@
aa:an .	6K[@W
aa:an end	AMcL?
aa:and #	SE>ZJ
aa:and a	5FTXN
aa:and all	<OLLf
aa:and are	=LYD^
aa:and between	JMHLa
aa:and bring	^LDT?
aa:and come	?NCLb
aa:and continue	IN8Oh
aa:and cost	CNFNa
aa:and end	JM8Og
aa:and ending	GOANd
aa:and ends	KO>Ne
aa:and from	=NqN0
aa:and get	3J::r
aa:and has	]NSJ@
aa:and have	GM?[Q
aa:and i'll	aJ3;O
aa:and if	RKB<Z
aa:and is	VJ8<]
aa:and it's	BN:Gg
aa:and must	>NXBU
aa:and no	THnE0
aa:and not	^Na?,
aa:and noth	YKaF<
aa:and open	@NGNc
aa:and our	5K9Jn
aa:and pay	GJB7c
aa:and reopen	COMGc
aa:and save	@J@@f
aa:and so	dK]F5
aa:and that	?NFKa
aa:and the	hCJ'H
aa:and then	2Ej^8
aa:and there's	MM;aE
aa:and we'll	G=0Qg
aa:and we've	:J<En
aa:and will	<Ha<R
aa:and you	BCa+V
aa:and you'll	9LaaB
aa:and you're	BNR>c
aa:and your	I:Q=[
aa:and {x}	UH?;c
aa:and £	iNMM7
aa:another year	CL^Y>
aa:any branch	_OZC?
aa:apply for	FNgL7
aa:are coming	COCbD
aa:are given	8O_Y?
aa:are not	5M4Er
aa:are on	DM>>c
aa:are still	>NKG_
aa:are to	IN?A_
aa:as a	DO6Lm
aa:as it	@OdG?
aa:as its	[LgI5
aa:as usual	aD=DI
aa:as you	?@%Qy
aa:as your	FN>Gd
aa:at #	%@K_Z
aa:at all	6MCBl
aa:at any	^M^=@
aa:at noon	4H8[]
aa:at the	W@TTD
aa:at £	AOHLe
aa:atm wdl	ILKMa
aa:atm withdrawal	FKLKa
aa:au {x}	@G/@u
aa:auf das	bIE=G
aa:auf dem	bH?=D
aa:auf ihr	7EDJi
aa:auf ihrem	4KGHj
aa:aus .	5>UOT
aa:avoid a	TJ=HT
aa:avoid disconnection	aONMA
aa:away .	<JWNW
aa:away with	JN@Gc
aa:back .	1K9_d
aa:back in	=KLWa
aa:back into	GOaHC
aa:back on	eG<6I
aa:back to	YHGa9
aa:balance #	2HCLo
aa:balance $	-?CMu
aa:balance carri	?MKLc
aa:balance £	?LMOd
aa:bank home	ELLLb
aa:bank statement	BKCHc
aa:bank transfer	BKKEc
aa:base $	DLALb
aa:be $	;JDMi
aa:be asked	KMdEF
aa:be charg	/gU;C
aa:be clos	@NBh;
aa:be cover	9MOKY
aa:be made	;LRBa
aa:be offer	BN]Q@
aa:be out	<MCDd
aa:be paid	@JCZ[
aa:be releas	OO@Ma
aa:be sent	YM@EW
aa:be sold	XM9a3
aa:be stopp	9L<dP
aa:be taken	J1SM_
aa:be £	9JGMi
aa:because of	7J8Fo
aa:because the	[Gh;2
aa:because you	9HTHd
aa:because your	9aVKN
aa:been cancell	>IJGd
aa:been waiv	>NNHb
aa:before .	XM5JZ
aa:before that	@MNFY
aa:before then	VKb<8
aa:before you	OK^]1
aa:before {x}	VN;Ca
aa:begin .	KN;c<
aa:begin at	EOcI@
aa:beginn balance	9CFMi
aa:beglichen .	?NADg
aa:bei der	^KGS?
aa:bei uns	V@P4Q
aa:berlin de	EJECa
aa:beschlossen .	JN@Mb
aa:between #	SE8XM
aa:bij ons	;H<_Q
aa:bill .	@N:Rb
aa:bis {x}	EC):u
aa:bles you	L^;EL
aa:board #	=LFCh
aa:book .	TF??U
aa:borrow .	LNE>a
aa:both days	@Jc^5
aa:bring it	XOA?T
aa:bring the	_M@T>
aa:bring your	RDH@V
aa:brought forward	AJIIc
aa:burst pipe	EJCLa
aa:busines check	CMNOa
aa:but your	?L?Hi
aa:by #	ENEDc
aa:by a	=L@YX
aa:by and	IMDLd
aa:by bank	@MLGd
aa:by direct	7g>JB
aa:by itself	@ORLU
aa:by phone	OJ>J^
aa:by the	%HL;t
aa:by then	rJUB(
aa:by visa	@GMOb
aa:by your	=NEKg
aa:by {x}	EEN&h
aa:c #	<MFFh
aa:c .	=K:Am
aa:came in	:ONMd
aa:can be	4IXXO
aa:can have	BN@^U
aa:can you	7LFaX
aa:can't come	?K3Pi
aa:cancell .	<OGKf
aa:cannot be	IO_I;
aa:card on	FOaOC
aa:card will	BaUEB
aa:carri forward	?MKLc
aa:carry on	@LW^B
aa:cash #	5BA9j
aa:cash .	CKMNa
aa:cash to	VJ>CO
aa:chang .	OI;=]
aa:chang the	BMcK>
aa:change .	@NC[T
aa:charg .	8]a;G
aa:charge .	dEMD>
aa:check #	<JKJe
aa:check $	CMNOa
aa:check out	ANKMd
aa:check the	?LEDi
aa:chf #	>KCHi
aa:clos .	PJ[d3
aa:clos balance	=KKNf
aa:clos {x}	ILIDa
aa:code #	?LC]S
aa:code s	CNuM+
aa:colour :	<F_:W
aa:come and	@LSDX
aa:come first	=K?WZ
aa:come off	dGNI:
aa:come out	>MK^K
aa:come to	-IeEK
aa:coming back	ANaRB
aa:community centre	=HIFc
aa:compte se	AaHKC
aa:consult servic	BNKOa
aa:contact us	KOCNa
aa:content will	bOKL>
aa:continue for	IN8Oh
aa:could not	>MHJe
aa:cover by	:MJL^
aa:credit #	<CGHj
aa:cut off	JNALa
aa:d #	CL?Kg
aa:das unten	cNOM=
aa:date .	QK9@Z
aa:date :	FL?Kh
aa:date due	7OONi
aa:date subject	KNANa
aa:date {x}	aF_??
aa:day .	ZE85^
aa:day and	cNKM>
aa:day for	5GQ>a
aa:days before	YI<BQ
aa:de #	2W9S[
aa:de la	_K><K
aa:de quoi	WMG]<
aa:de visa	DIDHh
aa:dem konto	aKDEB
aa:deposit $	6HKMg
aa:desk for	XM[?@
aa:did not	IO>Hf
aa:direct debit	2m;B;
aa:disconnection .	aONMA
aa:do not	NJ4XT
aa:do noth	;K;;k
aa:do the	>KF[Q
aa:does not	8NfLP
aa:don't make	gLB^0
aa:done .	^NR<E
aa:door #	IKMDa
aa:dr .	CLFCc
aa:due :	7OONi
aa:due date	aH?>L
aa:e #	ILDHf
aa:e m	<EGKi
aa:each month	^]KO6
aa:easter .	[O=<Q
aa:effective date	GM>Li
aa:ein .	X_7:F
aa:eingegangen .	9LDJh
aa:eingeht .	jIA=9
aa:eingezogen .	U]7@@
aa:el {x}	fF4BF
aa:en #	Y==aC
aa:enclos .	@HYFM
aa:end of	JLk;6
aa:end on	HM0Nn
aa:ending balance	9JKOi
aa:ending {x}	FN3Mk
aa:ends .	4JO>Y
aa:ends on	IN<Mg
aa:erhalten sie	=KaIJ
aa:et le	YMJ<R
aa:eur #	3EFcK
aa:eur .	XM@IP
aa:even if	RO=_;
aa:exist .	<ONNd
aa:expir on	HOdM>
aa:expir {x}	LL@Ja
aa:expiration date	FM4Mm
aa:expiry date	BO?Nd
aa:expiry {x}	DOCOd
aa:f #	AJ<@n
aa:fail .	ZI<GK
aa:fail which	ZK^M(
aa:fall away	2L]GQ
aa:faute de	WMG]<
aa:fee #	9ILNh
aa:fee :	@HaGH
aa:fee for	8KGJj
aa:fee of	?NKKb
aa:final day	5Ha?T
aa:find us	JODKa
aa:first month	:M?Gj
aa:first three	AM?@c
aa:for #	?LFf>
aa:for $	n?0I7
aa:for .	9MFWa
aa:for a	9Fa<^
aa:for another	:HT;W
aa:for christma	QI8Bc
aa:for delivery	<KDEc
aa:for free	@LA?e
aa:for good	;MIEa
aa:for next	dLWc-
aa:for one	_K7JN
aa:for sale	9LOEa
aa:for the	X9I)V
aa:for two	=M@Eg
aa:for you	CG_[5
aa:for your	O_32W
aa:for {x}	KOKaA
aa:forward #	5FFFm
aa:free .	3I5_[
aa:from #	%=)eY
aa:from $	>M>Ie
aa:from the	F>e=G
aa:from then	CKW>P
aa:from your	8GOIa
aa:from {x}	AMbKE
aa:from £	DLBLg
aa:full .	8J<Lo
aa:fällig .	uAa:"
aa:gal #	GLKJa
aa:geschlossen .	GL:Ef
aa:get a	8LF=m
aa:get the	6L7>o
aa:get your	AL<aL
aa:get £	DMIIb
aa:getyourguide ticket	EJECa
aa:give it	5LZYW
aa:give you	9HN7e
aa:go ahead	8a;?S
aa:go on	<KNSV
aa:go up	FN<Lg
aa:goes back	WIL[=
aa:goes from	7K9Gl
aa:goes to	fJ.^(
aa:goes up	=MJLa
aa:gone .	9J<fQ
aa:gracia .	SC9=X
aa:gültigkeit .	GIbI>
aa:h #	%C5"~
aa:h .	:D9cG
aa:h à	INKCc
aa:haben wir	AI;Gd
aa:hall .	8JC9q
aa:has been	'=C7~
aa:has come	<ORD^
aa:has to	cM_B5
aa:have a	YNH?U
aa:have been	SI1OY
aa:have not	aNZH<
aa:have paid	ZN<HL
aa:have the	5JAaT
aa:have to	UIAd=
aa:have your	bJ4N?
aa:hdfc bank	ELLLb
aa:holiday .	SI=GV
aa:home .	cH<Y;
aa:home loan	EKLLc
aa:hope to	;LGCd
aa:hour $	BNKOa
aa:house is	>NNJX
aa:höhe von	8HLJh
aa:if it	CIW9V
aa:if paid	bMIH@
aa:if you	XFKj0
aa:if you're	UI9FW
aa:if your	JNR_>
aa:ignore the	9NJNh
aa:ihr konto	7EDJi
aa:im vereinsheim	aJKID
aa:importe :	]9FEL
aa:in .	MGYY>
aa:in a	ZJ:MN
aa:in by	QL=YK
aa:in credit	9JCDh
aa:in der	0D5Ln
aa:in full	>CWBV
aa:in höhe	8HLJh
aa:in maine	UMD=P
aa:in on	;OONf
aa:in our	aJ?GD
aa:in the	,>OYa
aa:in your	fF+5P
aa:inc .	DLFLe
aa:instead .	<JD:i
aa:instead of	iHKK8
aa:insurance #	a=WD=
aa:insurance payment	>CJKf
aa:interest party	:IAGb
aa:internet transfer	CMNOa
aa:is #	bMDKB
aa:is cancell	=OHKg
aa:is coming	?Naa;
aa:is enclos	AK>Ig
aa:is for	WG>CX
aa:is gone	7I_VE
aa:is good	JO>Gb
aa:is in	5HW?]
aa:is lost	8Mm?5
aa:is no	:L:Al
aa:is not	WK:>U
aa:is noth	CNAMc
aa:is now	FK=Cc
aa:is off	BO_?N
aa:is on	4H7@p
aa:is paid	?LEIe
aa:is taken	EKEJa
aa:is the	_HSE?
aa:is void	<NFGe
aa:is your	jH@>E
aa:is £	aI@KE
aa:issu on	LOeO<
aa:ist nicht	<FS^J
aa:it !	gLKH7
aa:it .	S9/He
aa:it and	BO;_Q
aa:it as	<N@Ge
aa:it back	1LRXa
aa:it for	7KVEd
aa:it goes	9I;o@
aa:it in	6N=Xa
aa:it is	>Jn<:
aa:it on	XO@GV
aa:it or	ANcI?
aa:it to	aL>Y@
aa:it up	6MYDR
aa:it was	9MTDS
aa:its last	]M^K;
aa:j #	DKJLa
aa:join fee	>KJFa
aa:keep borrow	LNE>a
aa:keep it	GL1Wa
aa:keep the	ULR]7
aa:keep your	IKR?T
aa:konto .	1EDEp
aa:konto ab	gAIM:
aa:kwh #	?JHLh
aa:l #	KLFEd
aa:la somme	N[F?N
aa:las #	3IV5S
aa:last .	]K>EP
aa:last one	VLA<Z
aa:late .	CNHMa
aa:late fee	DCEHa
aa:latest .	aG-;Q
aa:le {x}	JI47k
aa:leave it	ZM@CU
aa:let us	QNB>X
aa:life insurance	>CJKf
aa:like to	=NbIB
aa:live in	UMD=P
aa:loan emi	EKLLc
aa:lock .	_J[B8
aa:lock in	DOJNa
aa:longer appli	=NHFf
aa:longer be	@MhK8
aa:longer exist	<ONNd
aa:look at	VMG;X
aa:lost .	<Kj;7
aa:m #	BIF?d
aa:m .	-A[SR
aa:maine you'll	UMD=P
aa:make sure	[VJG>
aa:marri licens	AB@Aa
aa:matter goes	gOHD;
aa:may be	hJa=,
aa:mon #	=L;:o
aa:mon {x}	FMMAc
aa:money in	4JAaZ
aa:month .	UJ=Ma
aa:month after	WHbK6
aa:month are	BMBBa
aa:month to	>Ng8<
aa:morn .	>NJ@i
aa:must be	8Gb8M
aa:must have	ZM_V1
aa:möglich .	AK6aO
aa:n #	gJ4GA
aa:n page	/CADp
aa:need .	5?8Wk
aa:need do	;K;;k
aa:need not	WOJ>S
aa:need to	K:gRA
aa:neft hdfc	ELLLb
aa:net #	;MLNe
aa:net pay	2JJMp
aa:new one	;HcGA
aa:niet meer	@G]?J
aa:no change	8H<Be
aa:no charge	BNGJa
aa:no exception	cOLK=
aa:no extension	=N[k0
aa:no further	@?a?V
aa:no longer	"Dq4D
aa:no more	^HaL@
aa:no need	]<=YF
aa:noon .	+I[QP
aa:normal .	AN@Ef
aa:not .	6OEAi
aa:not a	gMR?3
aa:not be	(A5bg
aa:not need	4N=Bn
aa:not take	ZNG;X
aa:not the	lKWF.
aa:noth .	.J8>v
aa:noth is	QKaE@
aa:noth to	4JCiC
aa:now .	3K;Kq
aa:now clos	?OKNb
aa:number .	YL8B[
aa:number of	?O@Kj
aa:o #	FMKMa
aa:of #	b<M7G
aa:of $	^K96M
aa:of it	PN:K^
aa:of the	TE?[G
aa:of this	;IBJc
aa:of unit	DOAKf
aa:of your	4Ga6U
aa:of {x}	iG0IC
aa:of £	8MCDs
aa:off .	+Aa@i
aa:offer to	VN[Q7
aa:ohne abzug	dLDF<
aa:on .	2E;aV
aa:on a	8OZM]
aa:on date	LOeO<
aa:on file	=ObJC
aa:on for	>F]NP
aa:on it	@MIGd
aa:on our	<LCJd
aa:on the	Y6<"]
aa:on this	<LACh
aa:on top	iMHL9
aa:on us	5I;=m
aa:on you	bMTL8
aa:on your	)C>Sq
aa:on {x}	Y@%MX
aa:one .	>K1Hj
aa:one year	aJ1JU
aa:online .	aLKKB
aa:only .	@NJF]
aa:ontvangen .	9H?Eh
aa:op .	?I^9N
aa:op uw	8HDIg
aa:op {x}	JN=Kf
aa:open .	FG=?c
aa:open again	9M>Hg
aa:open the	OMaC@
aa:or ask	kNJ@7
aa:or by	:KLYW
aa:or no	kNH@6
aa:or ring	aNGHK
aa:or the	N[Oc3
aa:or we	OK5k'
aa:or you'll	9La_7
aa:or {x}	9LG<r
aa:order the	INH_=
aa:otherwise we'll	TJ]G>
aa:our client	hOa>2
aa:our new	AM=Nd
aa:our standard	LO1Oo
aa:out .	NLY@L
aa:out of	=MNAb
aa:over .	<M]_6
aa:over te	dKG@;
aa:over to	5N^Ja
aa:p m	?L>eB
aa:page #	T=5:[
aa:paid for	NL6?]
aa:paid in	9HGKk
aa:paid on	=OLMd
aa:paid thank	9NNOg
aa:paid up	aNBKB
aa:paid {x}	8NONh
aa:paid £	?KHLd
aa:par #	AaHKC
aa:part of	:N>_N
aa:party added	:IAGb
aa:pass .	KOeL;
aa:passport office	@GMDa
aa:pay #	<E>Gj
aa:pay for	9M>aI
aa:pay in	aM??F
aa:pay noth	>NCCe
aa:pay now	aI<GC
aa:pay the	tI444
aa:pay your	<MHJe
aa:pay £	aM@KH
aa:payable by	cNLN=
aa:payable {x}	=MNLb
aa:payment #	5FIIm
aa:payment .	^C?^<
aa:payment credit	>CJKf
aa:penalty .	dNHL<
aa:per lastschrift	4nEG3
aa:period of	IN8Oh
aa:permitt .	=J??g
aa:please .	_D*UE
aa:please pay	fMHG;
aa:plus £	:MMNh
aa:pm #	>GHUU
aa:pm .	KI7aI
aa:pm and	KO?<j
aa:pm at	aON^<
aa:pm no	>OMb@
aa:pm or	CON@f
aa:pm rm	GNI:j
aa:pm upstair	DNM?f
aa:premium rule	KNANa
aa:price is	;LaNH
aa:pursuant to	DMbM@
aa:questrade inc	EMKNa
aa:r #	Mg58D
aa:rate .	WLaK7
aa:reach you	;NCIg
aa:read week	ANNOa
aa:receiv thank	6MNOk
aa:reken .	8HDFf
aa:renew .	?KoH2
aa:renew or	CObO@
aa:rent :	5MfJ?
aa:reopen on	BOMGc
aa:report {x}	IIJDa
aa:result :	=G?Hd
aa:return to	GG:3f
aa:ring us	fOMI<
aa:room #	;I;[Y
aa:rs #	@J9Jh
aa:rs .	gMEC=
aa:rt #	FKJKb
aa:runn .	ZL=HR
aa:s $	PH?FV
aa:sale .	UK?FT
aa:same as	NM]K@
aa:se terminant	AaHKC
aa:seat #	CLDbD
aa:see the	QL4ZX
aa:see you	<L8>k
aa:sein .	aJ^=:
aa:seine gültigkeit	GIbI>
aa:seite #	FKHMb
aa:send it	6OGEl
aa:send the	_Ja;4
aa:send you	9N@Ag
aa:servic #	BNKOa
aa:service code	<K[IK
aa:settl .	;MHKd
aa:sgd #	@IHHg
aa:shall be	ON>]B
aa:shall have	RN@[G
aa:should be	7MA>k
aa:sign .	AMQ?Y
aa:single licens	?=;@d
aa:six month	=M^_B
aa:small busines	CMNOa
aa:so come	:K@Hd
aa:so does	_LZI=
aa:so don't	aI@?D
aa:so ignore	>NANh
aa:so it's	8L?Hk
aa:so no	9N<bM
aa:so please	aBf20
aa:so that	]K5b'
aa:so the	-G8Zl
aa:so there's	6J@Ip
aa:so we	KOFBe
aa:so you	RME?[
aa:so you're	>NDHf
aa:someone else	TO@XE
aa:sort it	SNV@O
aa:stand .	aLA=F
aa:start {x}	hBFL?
aa:statement .	:LHLd
aa:statement will	<LCJd
aa:statt .	BHFBf
aa:stay until	FNAJe
aa:stop .	FNhE7
aa:subject to	>K9Cm
aa:suit me	eNKL;
aa:sum :	gI>D;
aa:sun #	BMAEj
aa:t #	BGADh
aa:take it	KN7aS
aa:take place	ZNG;X
aa:take the	@NXHU
aa:taken .	9GGKj
aa:tax #	.EAEq
aa:te maken	dKG@;
aa:tell us	=LQXR
aa:term ends	FM[2g
aa:terminant par	AaHKC
aa:thank .	5MHMl
aa:thank you	E<F;d
aa:that day	FJ<Ea
aa:that is	3LTAd
aa:that the	JMYa:
aa:that there	cKXK8
aa:that we	NN9h9
aa:that you	?L^MI
aa:that's when	AE8Z[
aa:the #	nI9B6
aa:the $	kL9I:
aa:the addres	KO@Md
aa:the advance	aLLIA
aa:the amount	cNTM:
aa:the app	AHa>B
aa:the balance	^IV?7
aa:the bill	ZNKX?
aa:the book	cM?=G
aa:the card	YLgL2
aa:the clas	<ND]M
aa:the club	6L9_b
aa:the clubhouse	?NK^G
aa:the content	eOJK:
aa:the cost	[L@:P
aa:the day	_J?9O
aa:the desk	1IdCH
aa:the door	WK2AX
aa:the due	aMEIA
aa:the end	JLj;7
aa:the fee	aM=JJ
aa:the first	e[1_3
aa:the full	JMaHD
aa:the gate	0M]DO
aa:the hall	DNHBc
aa:the house	@LH@a
aa:the last	[EE8P
aa:the law	;N;Hk
aa:the letter	?JJHc
aa:the library	aI@=L
aa:the list	WM?8X
aa:the lock	PMeE9
aa:the matter	rNEA0
aa:the money	EKRcD
aa:the morn	DOLAd
aa:the new	@GJHa
aa:the next	<I[VM
aa:the old	9FYCO
aa:the paper	eM9:S
aa:the phone	>KaY9
aa:the premium	IN<Me
aa:the price	@KQIX
aa:the pump	>M>Ie
aa:the register	:MdIG
aa:the rest	aJ:[9
aa:the road	BOJKa
aa:the sender	PMI[=
aa:the shop	aILCF
aa:the slip	cMGD@
aa:the sum	bLBL?
aa:the third	@MDLe
aa:the tin	aNJGD
aa:the two	?OU^H
aa:the very	eNKK:
aa:the wait	dNGG?
aa:the weekly	8HUFW
aa:the whole	fK?B?
aa:the £	GIE@a
aa:then .	sEK1/
aa:then be	BO7Lk
aa:then it	HN[[5
aa:then on	PIQ>P
aa:then the	*Hf>I
aa:then you	aLcG5
aa:there is	RW;TW
aa:there will	:MaGP
aa:there's no	PMT@S
aa:there's noth	:KFdH
aa:thereafter .	YaQO6
aa:this time	HJ9Ba
aa:three month	@L;?e
aa:through the	eOJH>
aa:through {x}	6G*E|
aa:throw in	AKEBc
aa:thru {x}	GKJFb
aa:ticket berlin	EJECa
aa:till #	5I6eH
aa:till noon	9OICl
aa:till {x}	5M[JW
aa:time .	[H4PP
aa:time :	:H85x
aa:to #	:D&Av
aa:to a	bEG@J
aa:to an	ULaC<
aa:to answer	FNBFa
aa:to avoid	JDcY<
aa:to claim	COIFa
aa:to come	fHNM:
aa:to do	U?5VQ
aa:to go	MLdC:
aa:to have	OK^=N
aa:to hold	5NHbQ
aa:to keep	aHj6(
aa:to month	?Nh8:
aa:to noon	?NE=i
aa:to offer	?OD_H
aa:to other	gI=U5
aa:to our	=LD@k
aa:to pay	jB,W<
aa:to return	CNFDa
aa:to say	>NDYW
aa:to school	?K@j7
aa:to see	:OACh
aa:to send	]NB?N
aa:to sender	ENB:a
aa:to somebody	QODa@
aa:to stay	WNWV<
aa:to stop	YNU?D
aa:to the	aBSW3
aa:to thursday	CNHAh
aa:to you	PI,*j
aa:to your	,G=@v
aa:to {x}	&F"B~
aa:to £	;OILj
aa:today .	<JFIg
aa:together with	2fJJL
aa:tot kwh	ELKNa
aa:total #	aD4=U
aa:transfer #	?MNNb
aa:transfer to	>MMHf
aa:treat as	gMD^2
aa:turn up	>NFHb
aa:tussen #	;IA^K
aa:twelve month	JO9Kh
aa:two year	=MUC[
aa:u #	BKDCg
aa:uhr .	CMDHg
aa:um #	=JDCi
aa:under the	<MU@[
aa:unit #	[CB>L
aa:unles the	dJMK:
aa:unles you	)@~A'
aa:unpaid .	=NELe
aa:unten genannte	cNOM=
aa:until then	?KIK[
aa:until {x}	1H"Xt
aa:up #	IKHb@
aa:up .	AIU?U
aa:up by	@N>Ji
aa:up for	JO<Lf
aa:up on	DODHa
aa:up to	:KHDd
aa:upi #	<GEHd
aa:upstair at	CNKEc
aa:us .	OG97g
aa:use the	OI<^Q
aa:using the	_J?c8
aa:usual .	bE?HE
aa:uur .	:IB:k
aa:uw reken	R@BHU
aa:vaccine #	EJDGb
aa:valid until	KN:Ng
aa:van uw	Z_EJ;
aa:very latest	eNKK:
aa:visa b	EKDIg
aa:visa card	?A?Mj
aa:von #	PD<5[
aa:von ihrem	baFJ1
aa:von selbst	AH?^S
aa:vor .	AJHBb
aa:votre compte	@ZJKN
aa:want .	JM:D[
aa:want a	;NKaU
aa:warm up	JLFd=
aa:was #	KNFLa
aa:was the	;NMNe
aa:was £	9JINl
aa:we are	RLaY9
aa:we can't	GKYf,
aa:we have	)<5am
aa:we hope	5H:Am
aa:we know	KOL^@
aa:we need	eLQB;
aa:we shall	[KV7K
aa:we won't	:LSL[
aa:we'd hate	]MPK@
aa:we'll add	AMGCe
aa:we'll forget	dNNJ<
aa:we'll give	5I97o
aa:we'll have	bN=Q:
aa:we'll leave	cN@S9
aa:we'll post	gK]?4
aa:we'll put	WJaA9
aa:we'll send	XN?<V
aa:we'll take	8Db_5
aa:weather allow	GL>Fc
aa:weather permitt	9F:?k
aa:week .	8HKDd
aa:well done	CNDMa
aa:werden .	<J=aT
aa:when the	eEG3H
aa:when we	RH:[J
aa:when you	VLG?T
aa:when your	FLfM;
aa:which is	_NaG;
aa:which mean	4NEDf
aa:which the	]M_:3
aa:which we	OM@>Z
aa:will come	SJ5E^
aa:will go	FbHLB
aa:will need	?NpD0
aa:will no	CImI4
aa:will not	F7TUO
aa:will stop	CL]@O
aa:will then	=LcIC
aa:will write	:M78k
aa:wird die	@KFGd
aa:with a	;c?SP
aa:with all	9GaES
aa:with dr	?J<Sa
aa:with it	YJ]C?
aa:with no	EN8Jj
aa:with thank	>KJK[
aa:with the	6HLaM
aa:with this	4D5@q
aa:with us	HHI4a
aa:with your	QFfDF
aa:withdrawal #	?HHIf
aa:without a	FHF:b
aa:without any	HN?aB
aa:won't be	C8];]
aa:work .	SKC?[
aa:work days	7G8Bj
aa:worth £	DNFDg
aa:would be	fK>@>
aa:would suit	jMGE4
aa:write to	:M78k
aa:wurde die	IOCMa
aa:year #	5KXa@
aa:year .	7GC>i
aa:year start	cCDOF
aa:year {x}	JM=Mf
aa:you !	DMEJb
aa:you #	CMIBc
aa:you $	>MMOe
aa:you .	k8@D?
aa:you a	DM;=e
aa:you are	HIac=
aa:you asked	9E<Lm
aa:you can't	HNeK:
aa:you do	QM>DV
aa:you don't	9G_>V
aa:you for	T^Q4C
aa:you get	<N;Kg
aa:you keep	bMXC<
aa:you live	UMD=P
aa:you may	3LcCI
aa:you must	JMkA4
aa:you need	JKP<a
aa:you on	8MdGC
aa:you paid	LK8B]
aa:you pay	WD.AZ
aa:you should	JNcN=
aa:you the	0G7:t
aa:you to	aIe:3
aa:you use	KO?Mc
aa:you want	LMO_8
aa:you were	>L2Fs
aa:you will	7Hr?5
aa:you wish	KN?Q^
aa:you would	1JZ?U
aa:you £	-CHEw
aa:you'd like	:LYa>
aa:you'd rather	aLC;N
aa:you'll be	5Ke^;
aa:you'll need	?NUAS
aa:you'll owe	'OGGx
aa:your #	7MZBa
aa:your .	WH59Q
aa:your account	%ZB4i
aa:your bank	(9:Cz
aa:your bill	<M[KQ
aa:your card	a_#2I
aa:your current	AN@Ne
aa:your deposit	XN=G[
aa:your first	3a/7f
aa:your is	;N>Ij
aa:your licence	ZL_F9
aa:your money	>L]TE
aa:your monthly	9IDLh
aa:your name	<N]=V
aa:your new	FO8Jf
aa:your next	9K7Wa
aa:your number	?NeB=
aa:your old	5H_AN
aa:your own	<MOEa
aa:your phone	UII>R
aa:your plan	ZJ:IO
aa:your seat	?OTLR
aa:your to	9MaKL
aa:zero .	WH:FX
aa:zurück .	4K<gK
aa:{x} $	3IJIo
aa:{x} .	fC"KW
aa:{x} and	LLDEa
aa:{x} as	GOd@?
aa:{x} at	_O>IJ
aa:{x} both	GN7Mk
aa:{x} for	6NJaO
aa:{x} if	rNG@0
aa:{x} is	AOKOb
aa:{x} page	7OONi
aa:{x} renter	GL.Jq
aa:{x} total	AL"J~
aa:{x} unles	JM8Og
aa:{x} you	LOeN>
aa:{x} {x}	cGECC
aa:{x} ⏎	+HAEy
aa:£ #	Pg96J
aa:à #	@C8/v
aa:überwiesen .	BIFLa
aa:€ #	ZR*2N
aa:€ .	O[aA?
aa:€ zu	8JHNg
aa:₹ #	EDaHC
aa:⏎ #	aUS):
aa:⏎ $	h[6<3
aa:⏎ amount	aGHIA
aa:⏎ net	0KNOp
aa:⏎ no	?>U@^
aa:⏎ paid	IIF;[
aa:⏎ pay	eLII<
aa:⏎ result	=G?Hd
aa:⏎ storage	WH[?E
aa:⏎ total	HF5Hg
aa:⏎ £	dFKH>
b0:!	4AW9a
b0:#	LG1:k
b0:.	VH?2a
b0:a	7F86s
b0:ab	4D.@u
b0:about	<AL&m
b0:accident	?B5Cg
b0:account	J62@c
b0:added	5EBBl
b0:admission	EKFEa
b0:admitt	@G<Gg
b0:after	KBc-M
b0:again	VDB4Z
b0:agm	9EBAf
b0:al	PE.aL
b0:am	PKN<U
b0:and	BE"A~
b0:angegeben	BEHHc
b0:appointment	AHA6i
b0:approv	9C>Eg
b0:around	,<E,s
b0:arriv	<GB?f
b0:arrive	AG:@g
b0:as	?NiD8
b0:at	5@87x
b0:au	J;I-^
b0:automatically	KNANa
b0:autumn	GGLLb
b0:award	;B4:k
b0:b	1EE6f
b0:back	(=.Dr
b0:balance	(8?D~
b0:bank	64<9s
b0:be	JBY>L
b0:before	66^aK
b0:began	;E@Ef
b0:begin	->&.~
b0:beginn	R82;a
b0:betaaldatum	Y=?DL
b0:between	:JFCp
b0:beyond	7LgB?
b0:bhd	IJGFa
b0:bill	ZI@IM
b0:birth	GKDKe
b0:bis	B-X]I
b0:book	aH.;T
b0:born	:?8:n
b0:bought	1B/<y
b0:busines	cNGF@
b0:by	[9Fk7
b0:card	+DEJv
b0:cash	9IKMg
b0:ceas	EFeB;
b0:charg	V7;DT
b0:charge	8_:CY
b0:check	2=4=q
b0:clas	VGD>U
b0:clean	>KGBc
b0:clear	3A?=l
b0:clos	N1NJT
b0:close	OHCaB
b0:collect	;@E:l
b0:collection	aXAA9
b0:come	3HT>d
b0:coming	1G??j
b0:commenc	AB/Bp
b0:commencement	IKBIa
b0:complet	HF8Eh
b0:concert	=JF=e
b0:confidential	>?;:g
b0:contract	GKkI5
b0:corporation	CECDa
b0:cr	>JNNc
b0:credit	9E?Dk
b0:crouch	HJCFc
b0:date	N:B0e
b0:dated	G?95m
b0:day	O*F6a
b0:days	nMKK2
b0:deadline	[54OJ
b0:debit	Gq<3%
b0:del	K9DNX
b0:deliver	@GC9k
b0:delivery	9G;:i
b0:dem	NDV;Q
b0:den	P+5+a
b0:departure	IJEDa
b0:deposit	6KCNn
b0:dienstag	_HAT=
b0:discharg	BJBFe
b0:do	YL@:R
b0:dob	<?4;p
b0:done	V=07a
b0:dtap	CLHJa
b0:du	":+/~
b0:due	T%)s>
b0:día	D>WFX
b0:e	5>cZ6
b0:ee	KLJIa
b0:effective	'="9~
b0:el	D9V3[
b0:electricity	>F]FH
b0:end	.:Q8a
b0:ended	5F1Fv
b0:ending	P0U5P
b0:ends	*4c@L
b0:even	BJG<d
b0:ex	FJGIa
b0:exp	24a3J
b0:expect	^:7@J
b0:expir	,0a+T
b0:expire	G;l25
b0:expiry	/;f<B
b0:fernfest	=>=h9
b0:fine	oJ@H1
b0:finish	4@b2L
b0:first	K=8Ba
b0:fitt	@K<Gi
b0:for	EY"@g
b0:freiburg	EJAEa
b0:fri	a9*b5
b0:friday	K<I[L
b0:frist	aBCDE
b0:from	"@%(~
b0:full	9MLKf
b0:fällig	WJ=]=
b0:generat	CKB?f
b0:given	2A42w
b0:gone	7ISCZ
b0:grant	7A':z
b0:hall	>MJ?i
b0:has	=MnG1
b0:hear	VLD[@
b0:here	1MI@p
b0:home	BF<:f
b0:i	EKEHc
b0:il	F0LNY
b0:in	]F./V
b0:inspect	BH@Dd
b0:inspection	BF9[N
b0:install	AG=Ce
b0:instalment	S(>AU
b0:invoice	BEE@h
b0:is	NL18f
b0:issu	2?&<~
b0:it	gE8;B
b0:jan	:I=Fj
b0:join	IKGKa
b0:jusqu'au	P"UOJ
b0:l	BJEDf
b0:laps	CFp=0
b0:latest	iF@=>
b0:le	H>OB]
b0:leav	6GHDm
b0:leave	BJLEc
b0:left	MN9Bk
b0:lesson	DGD:d
b0:lift	BNGMa
b0:limit	BEAEb
b0:lodg	8ED=j
b0:m	9<f9?
b0:made	6FB6y
b0:mail	/>./}
b0:make	OES@P
b0:mar	3@>>n
b0:me	3IA>o
b0:meet	JB=&h
b0:midnight	YG>9T
b0:mon	JB7m6
b0:monday	P@EVL
b0:month	>LNDZ
b0:name	>B86k
b0:notice	@G,Fu
b0:o	EMJKb
b0:of	7HE-v
b0:off	Q@/1a
b0:on	HLN5f
b0:once	DNhB8
b0:one	EFA@c
b0:op	KCS(Z
b0:open	.C1)~
b0:or	#B(Yp
b0:order	=BDFd
b0:out	L0T*U
b0:over	:>G9c
b0:owe	>NJOd
b0:paid	08-Fx
b0:party	7LF?l
b0:pass	7@)5v
b0:past	TFaC=
b0:pay	aB;EI
b0:payable	_316J
b0:payment	QO0<T
b0:per	2A:Er
b0:period	GF"G~
b0:place	ELCDa
b0:pm	;I]DP
b0:post	9KHFj
b0:prepar	>H=@k
b0:print	5B6<s
b0:publish	GHFFa
b0:purchas	@H;Ci
b0:purchase	BK@Na
b0:q	EKA?g
b0:rd	aEDDA
b0:read	3=X,]
b0:ready	@IHBa
b0:receipt	DHG9f
b0:receiv	"3:7~
b0:record	EI<Ak
b0:reg	EKFEi
b0:register	4?5,t
b0:registration	9G<Jk
b0:reopen	GE>Fa
b0:repayment	o8D@1
b0:report	GJBCf
b0:request	BGD6j
b0:result	EFDAa
b0:return	<G7UW
b0:rev	ED?Ac
b0:review	;E?8m
b0:run	aJ>AL
b0:runs	9a?IH
b0:sat	L7"eH
b0:saturday	_:5YD
b0:say	mGA85
b0:says	2Bg=A
b0:scadenza	AKeI<
b0:schedul	5a@GL
b0:school	JMH<d
b0:seit	;D=?i
b0:servic	CC6Ah
b0:service	6AMWM
b0:settl	9LKNi
b0:ship	<K>Gg
b0:sign	8E9;p
b0:since	(B"/~
b0:so	hF@?G
b0:sonntag	BKCDc
b0:spätesten	JHY9X
b0:start	5="F}
b0:statement	;<?:o
b0:submitt	EJE:g
b0:sun	7@2aM
b0:sunday	j:+JI
b0:taken	?D>?n
b0:terminat	ACk:7
b0:test	AE(9s
b0:than	O@MQL
b0:that's	nDH33
b0:the	[<0NQ
b0:this	&>0-~
b0:through	"8f5P
b0:thru	/7a8O
b0:thu	>HHaE
b0:thur	EA11h
b0:thursday	a>:WC
b0:till	T7[2K
b0:time	JB2/p
b0:to	"=z3O
b0:today	?J<Gj
b0:tot	07L)d
b0:travel	>JYHP
b0:trip	BG<Cd
b0:tue	:F;gB
b0:tues	^D9^A
b0:tuesday	CD1bO
b0:uiterlijk	^6JNA
b0:und	LL=La
b0:until	?7hJI
b0:up	L?a3O
b0:upto	_BX<=
b0:us	MG>;]
b0:utrecht	@E<@f
b0:valid	BH2Ap
b0:validity	<DT@Q
b0:van	.B-/~
b0:visa	<VFMX
b0:visit	3B72w
b0:vom	:B">~
b0:voor	H?8g=
b0:vóór	?.Xi3
b0:was	;MGFd
b0:wed	M>3g>
b0:wednesday	YA<UJ
b0:weds	TG>bA
b0:when	/?XAh
b0:year	SFdC<
b0:you	K;(/b
b0:your	OF7=^
b0:zahlungsziel	d=CE=
b0:zaterdag	AID=g
b0:zeitraum	CJKJa
b0:{x}	_3b4<
b0:€	z?AL)
b1:$	eGHD?
b1:.	<8gY<
b1::	89XaN
b1:;	<NGIg
b1:a	#>8Pn
b1:aais	GJ?@d
b1:ab	ZG6FS
b1:abc	AH(Fv
b1:accept	QC?c?
b1:acces	CJcG>
b1:account	Ra="T
b1:active	>Ha<D
b1:actual	JLIJa
b1:added	>HEId
b1:addres	<K5S_
b1:admitt	JMHJa
b1:advance	dLJG>
b1:af	AEaDB
b1:after	IJeA<
b1:again	OO*UW
b1:agm	TG<4W
b1:agre	BOaKC
b1:agreement	4ER:a
b1:all	7]@?[
b1:allow	<L8Dl
b1:also	aCZ97
b1:am	:CYSR
b1:amount	]>>@J
b1:and	I<QNR
b1:annual	AJF:j
b1:ante	V:MVF
b1:anyth	?NUFa
b1:appeal	5F@Hc
b1:appear	8MBCk
b1:appli	BAaRH
b1:application	;I9VX
b1:apply	:J<7m
b1:appointment	@J;Hj
b1:aprè	<JhB9
b1:arrear	MDD?Y
b1:arriv	LE2=e
b1:arrive	KA6Ib
b1:as	&E=F~
b1:assessment	RF9LW
b1:at	B>%&w
b1:auction	:K@Ai
b1:australia	?NQD]
b1:auszahlung	7HGJj
b1:automatically	XE:IV
b1:autopay	<cGK@
b1:available	2CH=g
b1:avant	H3J_J
b1:away	@3N8c
b1:b	.@a(P
b1:back	K=RWH
b1:balance	X;3;X
b1:bank	T^.CG
b1:bay	IMDb?
b1:bedrag	jC>5?
b1:been	?OLHa
b1:before	PF5RW
b1:befristet	=EV5U
b1:began	EI8Ek
b1:begin	+F)@~
b1:beginnt	CG5Ek
b1:below	aMJQ:
b1:bescheid	<HFEg
b1:betaal	cFBB>
b1:betalen	bB@=D
b1:betrag	YXIG=
b1:bill	JBD7d
b1:birth	IMEGj
b1:bis	Z9MTA
b1:bitte	0I:p6
b1:bizdate	GIFHa
b1:board	;J?aL
b1:boiler	?I7Cg
b1:book	=>M:j
b1:born	CJAFk
b1:both	VIB<a
b1:bought	=I8Kk
b1:break	8LCbG
b1:bridge	DI9Gf
b1:build	;JAGg
b1:busines	ZCO@G
b1:buy	@K>?d
b1:by	a=QE?
b1:c	6H2<z
b1:caduca	,?a=I
b1:call	1GO.j
b1:camp	=KA?h
b1:can	^NDZ>
b1:canada	LIb?9
b1:cancel	@I[T7
b1:cancell	HL?Ib
b1:cancellation	CH=Ae
b1:card	QL@>Z
b1:cargo	F[@=Q
b1:case	aMaE=
b1:cease	=B[GJ
b1:centre	?LBXT
b1:ceremony	<J=7n
b1:certificate	<AH6b
b1:chang	THS=L
b1:change	9GYXH
b1:charg	He0@J
b1:charge	N;4>a
b1:check	cBD8K
b1:christma	OE:;]
b1:claim	7]7aH
b1:clas	EIa?B
b1:class	>G>@f
b1:clear	nF71F
b1:client	WE?>N
b1:clinic	9F[UL
b1:clos	9<_GP
b1:close	HESj8
b1:club	WC<8T
b1:code	AL5Dm
b1:collect	;h1.N
b1:come	_8"HU
b1:coming	VF9CS
b1:commenc	CL0Mq
b1:commence	CJ,Jt
b1:complaint	AIC>e
b1:complet	5Kd<M
b1:complete	<MPAa
b1:compte	MY?5M
b1:concert	WL@@P
b1:conclud	6El?:
b1:confirm	COIk6
b1:constaté	>LHJf
b1:continu	<KQ?Z
b1:contract	:LC<f
b1:contribution	=NDEc
b1:correct	;JCEg
b1:counter	EL8_O
b1:coupon	@E6Fh
b1:course	>LaEO
b1:cover	B9Y;R
b1:coverage	=CEDe
b1:credit	HC54o
b1:cross	@LIJe
b1:cuenta	Wa?A6
b1:current	EMnF3
b1:d	4@e@B
b1:d'expiration	IM_M@
b1:d'ici	dJ;Z4
b1:dagteken	@GBEe
b1:daily	FK::h
b1:dan	=GWY;
b1:date	WII<U
b1:dated	D@M<^
b1:datum	=F;Ao
b1:days	F=J9a
b1:dd	=G;@m
b1:de	OA+4m
b1:deadline	GE>f;
b1:deal	<HaBK
b1:debit	TO1QN
b1:decision	9E>WW
b1:declaration	BJ.Wi
b1:delinquent	h@6G=
b1:deliver	DJ=VT
b1:delivery	5G=>r
b1:department	?NC]O
b1:deposit	EEBBa
b1:depot	ENA;f
b1:der	2;c?J
b1:description	BJMNa
b1:desk	QK?OR
b1:detail	3Idg5
b1:dies	KCi:9
b1:diesmal	?XEJN
b1:direct	DbHCB
b1:disappear	5@a[?
b1:discharg	aH9=P
b1:discharge	GNFHa
b1:do	aIU9=
b1:does	cH?AM
b1:done	;@RXS
b1:door	TH7E]
b1:dose	8HEWU
b1:down	#AK8i
b1:draw	6K?Bn
b1:drop	PH<c@
b1:dt	eIE?;
b1:du	HXd@2
b1:due	cMIE<
b1:e	da/@>
b1:early	;JAKh
b1:effect	-Bc:K
b1:effective	aG3ER
b1:einlösbar	:Ec;F
b1:el	^:N@E
b1:electric	[LG@M
b1:emisión	AJDBd
b1:empiezan	EJBAa
b1:employment	EIAHa
b1:empty	MK=>a
b1:en	P>UCR
b1:end	5@l7B
b1:ended	5EL9c
b1:endet	3:X4T
b1:ends	";[*S
b1:energy	bD69H
b1:engineer	INIIa
b1:enrol	<NBTa
b1:entre	BMJ<g
b1:entro	[@U^(
b1:entry	5GY?P
b1:envelope	eKHS8
b1:er	HB@Ca
b1:erfolgt	:KEGf
b1:erlischt	CFhE7
b1:es	_E1CK
b1:et	LI@a@
b1:even	aLAT?
b1:ever	>KaGL
b1:exam	0E<jH
b1:examination	7J3aV
b1:exchange	FNJHa
b1:exercis	EMCGb
b1:exigible	eC<G?
b1:exp	9>h=<
b1:expect	jI=A<
b1:expir	=<k1?
b1:expiration	>Es;-
b1:expire	(8Z]D
b1:expiry	2;f4C
b1:extraction	FLEJb
b1:f	VF7A[
b1:fall	c;'7I
b1:far	ANgF:
b1:fee	V@6-Z
b1:fees	eD9CB
b1:fermée	GDHIa
b1:file	2^EDZ
b1:filed	?J3eK
b1:fill	0E;>p
b1:fin	4=X5Q
b1:final	W<^;A
b1:findet	FJIFb
b1:finish	"8m/F
b1:first	TQ%#X
b1:fitt	L?78b
b1:fixed	,EL9b
b1:flat	<LXDU
b1:fly	HIS7V
b1:flying	WI<>S
b1:follow	CE34f
b1:food	;MDDg
b1:for	M2PHS
b1:force	;G[:O
b1:form	HC/ZT
b1:fortnight	UG?UN
b1:forward	AHKFi
b1:free	W@,P]
b1:frist	aK@FA
b1:from	L=%0l
b1:full	[C5CQ
b1:fund	AFa6[
b1:fällig	P/Ka>
b1:fälligkeit	_B@BL
b1:fälligkeiten	aJJL@
b1:gas	ZK@HZ
b1:gate	=MKEc
b1:gave	BMIMc
b1:geb	FJBGa
b1:geboren	BF=Ef
b1:geldig	>AMA[
b1:gilt	:H[:R
b1:given	ZJ8;R
b1:go	_@05Y
b1:gone	9GR?a
b1:good	=;_+P
b1:goodbye	6G]CN
b1:got	aN>[;
b1:grace	fGFH4
b1:grant	>HWFR
b1:gst	ILJBc
b1:guarante	9Ga=E
b1:guarantee	JLeJ=
b1:gültig	4?S.]
b1:h	[J6;S
b1:had	CM=X_
b1:half	WF?;Q
b1:hall	BJ?5k
b1:hand	Q@=MX
b1:happen	_^EC9
b1:has	&J-a_
b1:hasta	S8JTK
b1:have	sFA+:
b1:hear	?KCZY
b1:held	_H3>P
b1:here	kGA0D
b1:het	>K;YW
b1:him	MJE<X
b1:hire	9KUFU
b1:hold	>E^1N
b1:home	WG3VL
b1:honour	ZHT=C
b1:hour	JKO>W
b1:house	;L>?f
b1:hrs	?HQaB
b1:ihnen	<LDGf
b1:in	Q="Ua
b1:increase	=LJMd
b1:inspection	EK/eF
b1:instalment	LZ7CT
b1:insurance	;?;>l
b1:interest	SA:EV
b1:inv	EMJMa
b1:invoice	"G<E~
b1:is	OI@OX
b1:iss	EN>Nf
b1:issu	<G@Ao
b1:issue	(EOCb
b1:ist	]<80T
b1:january	:LQDa
b1:join	<HABg
b1:journey	AJ^?M
b1:junta	?ICEe
b1:just	MO0Bb
b1:keys	@KdAJ
b1:kitchen	>L9Sa
b1:know	1JJm8
b1:konto	h=?A;
b1:ksh	lEBJ5
b1:kündigung	JL9Ih
b1:laps	.=a9Q
b1:lapse	<GXEN
b1:last	NE3"i
b1:late	BD>Ae
b1:later	N?SRH
b1:latest	PK@[F
b1:le	cF:Y;
b1:lease	4?U>W
b1:leav	0I><t
b1:leave	2CR;h
b1:left	MHe:;
b1:lesson	aIX9B
b1:letter	/E4Rk
b1:library	HNKa@
b1:lieu	=I<1p
b1:lift	9NFIi
b1:live	CI?Hd
b1:loan	IB08g
b1:lock	5BTd1
b1:lodg	OI;]H
b1:lost	?HbFE
b1:läuft	;@Z;K
b1:m	2AJCe
b1:made	=C1Yb
b1:mail	2G1Lq
b1:make	HLBDa
b1:match	8N?Kk
b1:matur	<KgF=
b1:maturity	2GiB>
b1:mckinnon	CECDa
b1:mean	;MKYY
b1:meet	VC?+U
b1:member	CDc9E
b1:met	;L>aG
b1:meter	>E?Sc
b1:midnight	ICd8D
b1:minimum	1NNMn
b1:minut	@KCHg
b1:miss	DKEAf
b1:moira	?@L>[
b1:monday	]I<=[
b1:money	_CC-M
b1:month	C@95p
b1:more	5K^RP
b1:mortgage	=K_DJ
b1:move	UEZ/H
b1:moved	7J<[[
b1:must	aL9?I
b1:möglich	=HYPO
b1:nacimiento	DIDAb
b1:name	2?TM_
b1:nd	5XHI[
b1:need	K:aM8
b1:neft	CMKMa
b1:new	?HXGY
b1:next	]D9TF
b1:nicht	]ER>G
b1:night	6J;>s
b1:no	?J>Ej
b1:noch	1EFM^
b1:noon	MCV^?
b1:not	]E/2c
b1:noth	5MDKm
b1:notic	@HE?g
b1:notice	)CZTQ
b1:now	RG<<X
b1:nur	FN>Da
b1:nämlich	ZMaJ:
b1:née	EJCFc
b1:o	GL=Fe
b1:of	OJ:4f
b1:off	V:fC;
b1:offence	BNFNc
b1:offer	FI9<h
b1:office	RC9]K
b1:officer	ENSa9
b1:on	Y;.qE
b1:one	C[@>^
b1:online	VB4aC
b1:only	1CY3V
b1:op	2@-eL
b1:open	RA-Ia
b1:opt	ILKIa
b1:order	>MM6b
b1:out	<6i7N
b1:outstand	kI=?6
b1:over	5*b,T
b1:page	aKDa0
b1:pago	8FADl
b1:paid	b;M0H
b1:paiement	aJCI@
b1:paper	AI;:j
b1:parent	VJB;X
b1:parish	LOKBa
b1:part	WF:BR
b1:parte	<LFIe
b1:partir	AMAAh
b1:party	VD<8W
b1:pass	LN?Nd
b1:passport	BI6V_
b1:pate	HKB>d
b1:pay	]W;,N
b1:payable	l?2:>
b1:paying	bLA>C
b1:payment	fD0*K
b1:pays	[JC?I
b1:penalty	VMH>S
b1:pension	8aBHS
b1:period	2>F@o
b1:periodo	FMJKb
b1:permit	KMcK=
b1:phone	@L@9k
b1:pick	EFGId
b1:place	0IG7l
b1:plan	TaeO-
b1:plann	Ec8BM
b1:play	9EW9X
b1:please	TFaC(
b1:point	EL=UY
b1:policy	6=9=o
b1:pool	<DR=Y
b1:post	RD26^
b1:postmark	MBA>Y
b1:pour	[>8Y@
b1:practice	^EVJ@
b1:premis	>L^HF
b1:premium	5M8Gr
b1:prepar	BKDGc
b1:present	P@BFZ
b1:previou	JMGFa
b1:pric	DMGGa
b1:price	*]N=a
b1:print	VE0.^
b1:property	]>8=U
b1:prélevé	7jCJ9
b1:prélèvement	V8>DT
b1:public	ANFHb
b1:publish	HGENa
b1:purchase	:G;Kk
b1:quarter	R@;<a
b1:quarterly	:BaFX
b1:quimper	FKCFa
b1:r	4:T>e
b1:ran	FM;Hg
b1:rate	JCi9<
b1:read	2D0b]
b1:ready	O?35c
b1:receipt	<I8Ob
b1:receiv	SC5UO
b1:rechnungsdatum	ADADd
b1:record	:JBEh
b1:redeem	C@L5a
b1:refresh	AKf=9
b1:refund	:IDJe
b1:register	6C3cX
b1:registration	EEK?Z
b1:releas	QF=CV
b1:reminder	>JG@f
b1:remit	gICA:
b1:ren	GL.Jq
b1:renew	@7X-[
b1:renewal	/@[7O
b1:rent	U1W9R
b1:reopen	@MACj
b1:repair	@KeF?
b1:replac	AMaCE
b1:reply	:G<Jc
b1:report	;J;@k
b1:requir	O:g4>
b1:resolv	<NIKf
b1:respond	>I??d
b1:rest	LHO2[
b1:restart	6KD?n
b1:retir	EK>He
b1:return	1?1[Y
b1:review	4C<[d
b1:ring	BME;f
b1:road	:HT;a
b1:room	6I@Ya
b1:round	UJC=U
b1:run	RI7E]
b1:runs	"5P+d
b1:s	9H<Xk
b1:sail	YH=AU
b1:salary	QY:GN
b1:sale	5G5Dt
b1:same	NOJa;
b1:saving	>@;Cj
b1:say	aNUA>
b1:says	?L??d
b1:scan	<E8Q_
b1:schedul	aO54K
b1:scheme	QJ@KV
b1:school	6M:bO
b1:sdn	IJGFa
b1:season	1CUXK
b1:seawell	BEBFa
b1:second	hKGB:
b1:secretary	MMDf8
b1:security	BMDFd
b1:see	0C=9r
b1:seen	>JCDe
b1:seit	GL>Ic
b1:send	OI24^
b1:sent	9H@>k
b1:servic	9I6Ub
b1:service	:AOQX
b1:será	:IT@V
b1:session	N98aI
b1:set	YE>>P
b1:settl	{I:9(
b1:settle	ZIB?M
b1:settlement	aGEJC
b1:sgd	CKKKb
b1:shift	?GT=W
b1:ship	?>>Ef
b1:shoe	=@D^P
b1:shop	DEY=W
b1:shout	BLCe<
b1:show	ALBJi
b1:shut	D<IQX
b1:side	=LCHf
b1:sie	><?Mf
b1:sign	RB,_O
b1:since	KLCIb
b1:skip	?LFSZ
b1:slot	=I?Lc
b1:so	R;=]F
b1:soit	kH<98
b1:sold	:G=<i
b1:somit	MGcA@
b1:souscrit	ELAHc
b1:spent	UAg<0
b1:spätesten	a>QNA
b1:st	ICFHa
b1:staat	6HGGf
b1:stand	SCA8X
b1:start	=A"I|
b1:stay	3Fk5>
b1:stop	/9k)H
b1:store	?MCWY
b1:street	CG:>i
b1:sunday	:MIbJ
b1:supper	;C>>i
b1:support	AHAGb
b1:surcharge	bJDH?
b1:surgery	VJD>S
b1:suspend	@I8Dh
b1:switch	EMGFd
b1:take	dC::J
b1:tank	<GCWV
b1:tard	Q@KQN
b1:tax	MBT9Q
b1:tb	CMJLa
b1:teacher	BM=aP
b1:tenancy	FE8Ag
b1:tenant	;Ia;P
b1:term	?A]1R
b1:termin	>EADc
b1:termina	NAQ7R
b1:terminat	4Cb=I
b1:terminate	BEiD<
b1:test	1BA[X
b1:that	D<LTX
b1:the	P?2"j
b1:them	7DT[K
b1:there	:DM3f
b1:this	f[.N:
b1:three	c?LL?
b1:through	4?_3T
b1:thursday	CKEBa
b1:ticket	?EfS:
b1:till	ML?^N
b1:time	cV=JF
b1:timetable	HKAFa
b1:to	K9@<a
b1:took	=G;7j
b1:town	JKC?^
b1:train	8GX@S
b1:transfer	F@0?j
b1:transport	@I?Gj
b1:travel	[FL7O
b1:treasurer	kMA=4
b1:trip	>K?Ag
b1:u	5JWDd
b1:uiterlijk	aF;]4
b1:uiterste	V=@DN
b1:unit	9Ia=R
b1:unpaid	aD6?L
b1:up	G/YHQ
b1:upi	AMFFc
b1:us	W=;ZM
b1:usd	aLLKA
b1:use	1AR>c
b1:used	4Ei9B
b1:v	5C>5r
b1:vacat	7Jh:A
b1:vaccination	;D6V^
b1:valable	:AM7a
b1:valid	;8a)O
b1:validity	?Ed?@
b1:validité	<Gh;;
b1:value	4F<_T
b1:vence	KEo<.
b1:verliert	GIbI>
b1:verloopt	<B^;J
b1:vers	:D>X[
b1:versammlung	IOM@c
b1:versé	=CDCf
b1:vertrag	=FgF;
b1:visa	S?GFV
b1:visit	VB?UM
b1:void	2?k<?
b1:voraussichtlich	;IGJf
b1:voucher	HL@La
b1:válida	BFa@B
b1:wage	Y<7;R
b1:wait	^M9VE
b1:want	aG-PI
b1:war	YF@EN
b1:ward	=GBBh
b1:warranty	BIiD9
b1:was	1G8=z
b1:water	?M>Id
b1:way	<G@Ai
b1:we	<E?7m
b1:we're	2G=7o
b1:week	I;-@k
b1:when	a^A<6
b1:which	TL5]K
b1:will	R@W9M
b1:window	XG49Y
b1:wiped	:G]BL
b1:wir	M27:b
b1:wird	NRS3K
b1:with	R<-VU
b1:without	dJDE=
b1:wordt	[@9AP
b1:work	1BMUY
b1:writ	2LaU1
b1:written	ZI<HP
b1:wrote	BNJNa
b1:wurde	@F;Hh
b1:y	>J>@j
b1:year	B::.t
b1:yes	>L=3m
b1:you	^=-<[
b1:your	PHY+O
b1:yourself	gKD=A
b1:zahlbar	M>38]
b1:zahlung	lH=@8
b1:zeitraum	CL@Le
b1:zone	DNIHe
b1:{x}	6BY8e
b1:£	dg7C+
b1:échéance	W;[<D
b1:überweisung	jI??5
b1:€	SY9>K
b2:#	M>LLY
b2:$	D_)7[
b2:%	>G_EM
b2:.	L?D>_
b2::	76ZaO
b2:;	I>/T[
b2:a	O<WIN
b2:ab	8ITGV
b2:abc	FLmL3
b2:abonará	<KGGe
b2:abrechnungszeitraum	FL?Ed
b2:accept	ZI=Y@
b2:account	OUN9M
b2:admission	@MF@b
b2:admit	;E7Gi
b2:after	gF/7E
b2:again	9OHdB
b2:against	[KZD=
b2:agre	4@Q:g
b2:agreement	>IfC>
b2:all	lI79O
b2:allow	aM6DU
b2:am	5EQ]V
b2:amount	_<D7I
b2:and	YRr2/
b2:angebot	@I7@g
b2:annual	-D8aW
b2:any	7?NcN
b2:are	T;LIP
b2:arrival	FKB;g
b2:arrive	CMBGd
b2:as	KAP=X
b2:asked	KI;9^
b2:at	S>Q@P
b2:aura	DMJ>d
b2:auto	PaXI@
b2:avise	<LAd?
b2:award	bJeA-
b2:b	]=D>P
b2:baby	]KC@K
b2:back	=MCT^
b2:balance	SW7>N
b2:bank	Ta5ZC
b2:bar	9IDFi
b2:be	@JRIa
b2:becom	aK@MU
b2:bedrag	FD@=d
b2:been	[D4&a
b2:before	W?=<Y
b2:bei	SA4<W
b2:being	aKcI2
b2:betrag	TS<;O
b2:between	<K?Ct
b2:bill	7F;Cz
b2:bite	fJIL;
b2:bitte	lF8N2
b2:blood	@K@e?
b2:bond	[M[C?
b2:book	OF0Na
b2:booking	FNE>e
b2:bought	@MBJc
b2:brought	@IH^I
b2:buchen	eFHN;
b2:by	OMW(W
b2:c	CMcLA
b2:calendar	cJ=DC
b2:call	CF.^V
b2:came	RH==a
b2:can	=E1bS
b2:car	EKbC@
b2:card	P/WKK
b2:carri	;JS9W
b2:case	9K;Vc
b2:cash	CKF@e
b2:certificate	EJaBD
b2:charg	UU7HO
b2:charge	e?AYA
b2:check	/Ye1F
b2:christma	7LFEl
b2:claim	7CG7l
b2:clas	8H]XC
b2:clear	uI<82
b2:clinic	EJ>:i
b2:clos	BEI.d
b2:close	fNF@@
b2:code	UJ[>D
b2:collect	bZ7M<
b2:collection	?DZHW
b2:columbu	CECDa
b2:come	E=M(c
b2:commenc	@MeM?
b2:committee	^JH?H
b2:company	aNKLD
b2:complet	IODNa
b2:concert	@KFFd
b2:contract	;FXCM
b2:counter	n?B?8
b2:course	=K<Bl
b2:court	EI=YU
b2:cover	3Da7M
b2:coverage	DHBFc
b2:credit	MEX@L
b2:current	@AHGe
b2:cut	cK=DM
b2:cycle	CIELd
b2:data	=BI=a
b2:date	X?JLR
b2:day	O9HNT
b2:days	iBO:9
b2:debit	bM5@P
b2:deduction	cJEIA
b2:del	RG6]G
b2:delivery	DHY=T
b2:den	O^FD@
b2:depart	FNBKa
b2:deposit	b@LZ6
b2:des	YH2;S
b2:desk	EMS>Y
b2:die	O;3Pd
b2:direct	&H9Pk
b2:discharge	IJ>@b
b2:discount	4La@P
b2:dit	cKLM<
b2:do	TA8UR
b2:document	GK?Fb
b2:door	:J:Fk
b2:dose	@F=YS
b2:down	5NCS^
b2:draw	@L>Ch
b2:drop	4DKXa
b2:du	RAP>Q
b2:due	a8"e:
b2:dues	<aIHB
b2:e	>6IOd
b2:each	/D@Hq
b2:easter	DMHDa
b2:ee	FJIEa
b2:eerste	?LJJb
b2:effective	=HaGJ
b2:eight	HLIJa
b2:electricity	9E5ae
b2:end	T=[4D
b2:endet	ZG^@9
b2:enter	@LACg
b2:es	3GPXS
b2:est	NGY<N
b2:estimat	>KS_E
b2:euro	BD9Ae
b2:even	<LB:f
b2:every	>H:cR
b2:exam	GLHBd
b2:exhibit	FH?Kc
b2:expect	6KR@]
b2:expir	7HkF7
b2:expiration	<EoC3
b2:expiry	>EbDA
b2:f	5FXGS
b2:facture	AJFEa
b2:fall	WGL;P
b2:farm	BHI>d
b2:fecha	:GC?g
b2:fee	VE<9R
b2:fell	:MA>h
b2:final	d6,6M
b2:finish	>M=?e
b2:first	GJ;Ia
b2:five	=NJLf
b2:fixed	aLdG2
b2:flat	=KZ<S
b2:flight	DLEHa
b2:for	WQ?TG
b2:force	<KY?M
b2:form	nMI^%
b2:free	*@[.W
b2:fri	ALH>h
b2:from	T?U]@
b2:full	RMa[3
b2:fund	gHK?5
b2:für	>IEDb
b2:gas	HNUa@
b2:get	XEL2T
b2:gets	d=>?F
b2:give	oI;6>
b2:given	FLO:[
b2:go	Y<F*V
b2:goes	M?Z1N
b2:good	TGa;A
b2:got	PJC=[
b2:grant	XMZJ@
b2:guarantee	FJ@Gd
b2:had	EaD;P
b2:half	JC7[Q
b2:hall	=E6aR
b2:hand	MJ=YO
b2:has	bOaF8
b2:hauptuntersuchung	;Hd4J
b2:have	9ESUZ
b2:haven't	KJQa5
b2:hear	@JA?e
b2:her	RCB1Y
b2:het	_C92N
b2:him	;L=cE
b2:hire	3FHKa
b2:his	XB/OP
b2:history	FGHDa
b2:hold	_F1aK
b2:home	@JE8g
b2:hotel	HJC>b
b2:hour	?L>=j
b2:house	_K9HF
b2:hygienist	CH?[N
b2:i	Sa'BJ
b2:i'm	9KDEh
b2:if	^=4d9
b2:ihnen	CF@Gb
b2:ihr	AK5Dh
b2:ihre	dCEM>
b2:ihrer	IK?Ga
b2:in	M<UQH
b2:information	FJ>Ld
b2:inspection	DJK>_
b2:insurance	:H=Fk
b2:interest	3F;Ju
b2:international	IJGFa
b2:into	7K;Fr
b2:invoice	T>27U
b2:isn't	bJO5E
b2:issu	LO0Mq
b2:issue	4H0Fx
b2:ist	HFaX=
b2:it	WNT?K
b2:it's	NDi1;
b2:its	J=SGR
b2:jour	TJ>C[
b2:k	HNEJc
b2:keep	]ME;Q
b2:kindly	IKGa8
b2:know	BL[V=
b2:kündigung	9JWDW
b2:la	[?A.R
b2:land	=MFId
b2:landlord	]J;<P
b2:last	C7a%R
b2:late	9C@Fl
b2:lease	XA8Ab
b2:leave	P<N6a
b2:left	7H3Gr
b2:lesson	PI?=W
b2:lift	aKPBB
b2:like	jIF@:
b2:link	aKOY5
b2:list	BK6^a
b2:llu	aD?CA
b2:loan	4HYGR
b2:loopt	=CW@Q
b2:lot	AMAMd
b2:läuft	JIaI@
b2:machine	BEJ;a
b2:made	=MCCh
b2:mail	<Ifa-
b2:make	ZLC4b
b2:me	rK6M*
b2:medical	FM;VY
b2:membership	9G^BK
b2:menu	BL<Di
b2:meter	GK??j
b2:mile	=IaFD
b2:minimum	eJaK,
b2:miss	/G=[b
b2:mon	EK?aR
b2:money	pKA66
b2:month	N7IXL
b2:monthly	f=;8A
b2:mot	=I_9T
b2:move	:KC4k
b2:moved	9KSZO
b2:mr	T?-WU
b2:mrs	5H<Va
b2:my	^H:RN
b2:n	CKGIb
b2:name	ZM_f*
b2:need	MK8YV
b2:net	cLI@B
b2:neuer	EKHIa
b2:new	"a[*N
b2:next	[JZa-
b2:nicht	@L^>P
b2:night	>L[^>
b2:no	E@NL[
b2:noch	?Mj@5
b2:nominat	;IJKe
b2:normally	ANBBb
b2:not	B:SD[
b2:notice	/GY7i
b2:now	aEQR=
b2:number	aKC2P
b2:nur	@ISAV
b2:o	QI5E_
b2:of	9IKGd
b2:offer	AH4>l
b2:office	CH8^V
b2:old	PFJ;[
b2:on	SH2TX
b2:one	_>MDH
b2:online	YNCT>
b2:only	4HWWN
b2:op	9GCAk
b2:open	7FNJc
b2:openstaande	RIE?V
b2:ord	HMJKa
b2:order	1_JLN
b2:original	@K?Ag
b2:other	8LFCg
b2:out	a=R.G
b2:owe	aK@BG
b2:own	@J?YT
b2:package	VF_I<
b2:paga	gJ>=>
b2:page	2ICRk
b2:paid	^@T2E
b2:parent	?GX<[
b2:park	9FDQc
b2:part	NJ6Ja
b2:pass	EHgI5
b2:passport	>GZSL
b2:past	_J:FR
b2:pay	];70T
b2:payable	?KKLa
b2:payer	RF7;V
b2:payment	H[26Z
b2:payroll	CBBXa
b2:pension	RE9Ca
b2:per	^IWH>
b2:period	GEO>X
b2:periodo	CMAKf
b2:photo	=I?8j
b2:piano	ZF:=Q
b2:pick	:F:aX
b2:place	:J[FN
b2:plan	4>IQa
b2:please	YEP*a
b2:pls	cMJE>
b2:plus	T?NPJ
b2:pm	?MF[M
b2:policy	5AQ6Y
b2:poll	BLA>f
b2:post	XKA=S
b2:premium	YK_K=
b2:prend	=D[?J
b2:present	FJiH6
b2:previou	GNBLa
b2:pric	EJ7Fj
b2:price	B?CCd
b2:print	=JBYV
b2:property	ALBIb
b2:protect	?NhG;
b2:próxima	;DZ<R
b2:put	aNJKB
b2:quarter	>NHNc
b2:quote	CK8Gh
b2:r	Q605a
b2:rabi	=ENaI
b2:ran	CL:Jg
b2:rata	bKFF?
b2:reach	TD=Ba
b2:read	GMDEb
b2:real	fGJH;
b2:receipt	<LER]
b2:receiv	2JLHp
b2:rechnungsbetrag	GFF@_
b2:record	<L;En
b2:register	_BZC=
b2:registration	^IdF3
b2:reiseversicherung	>EW?Q
b2:relevé	?GICb
b2:remain	DEh>>
b2:ren	DKgI:
b2:renew	=JYAR
b2:renewal	=GQ<g
b2:rent	^C9QH
b2:rental	WJ]E:
b2:reply	COIc>
b2:report	GL>VU
b2:request	<LAe@
b2:return	:HZYE
b2:ring	VL;m3
b2:road	QIS7O
b2:roof	?MU=^
b2:room	QG@>]
b2:rota	7H@7m
b2:round	HJ@TW
b2:rs	cJC<A
b2:run	,AaUK
b2:runs	U:]7C
b2:régler	bD:;G
b2:s	/Ay5+
b2:salary	?MMIb
b2:sale	CI4Cl
b2:saw	CL=Gf
b2:say	6J:eS
b2:says	VCG>Q
b2:school	aE48U
b2:se	/:U4Z
b2:season	5HJ8k
b2:second	FB;1g
b2:see	TI9?U
b2:send	^F0AU
b2:sent	CK<YW
b2:sera	8_9:T
b2:seront	:KFBg
b2:service	FBX+W
b2:set	J=BIa
b2:settle	iL=A:
b2:settlement	jMJH6
b2:shar	;L>aQ
b2:shed	9M>X_
b2:should	SC54[
b2:show	@MBEg
b2:shut	4J_@H
b2:sie	SF?aG
b2:sign	/G1Ep
b2:sind	_M>@O
b2:so	ZJ=:Q
b2:solde	=JEIf
b2:sort	iNGA;
b2:spend	7FZNQ
b2:spring	DKAIa
b2:st	aDU^5
b2:stand	FJY<S
b2:start	K=[aA
b2:state	GHEJa
b2:statement	5JCGx
b2:stay	:GA>e
b2:still	kC6=@
b2:stop	?HdC?
b2:storage	IK<Jf
b2:store	aLcA7
b2:street	6G9ZV
b2:student	;J<Ei
b2:su	UV9BM
b2:subscription	@IhJ9
b2:such	VK>FU
b2:summer	FK:eA
b2:switch	=HSJT
b2:table	BLIGd
b2:tagen	XJ>EO
b2:take	g:.<Q
b2:taken	WE5DW
b2:tax	NAY8K
b2:te	^D?:J
b2:tell	.HSl(
b2:tenancy	IM;Lh
b2:tenant	ALT@X
b2:term	<BCW_
b2:terrace	ALKaD
b2:test	4CZ=V
b2:text	FN@;i
b2:than	UL9[=
b2:that	MEPe9
b2:their	JH7XW
b2:them	OLU=O
b2:therefore	LMdM<
b2:they	;J_<L
b2:this	W6=RS
b2:through	^L?JH
b2:thursday	5KB=m
b2:ticket	CO@Je
b2:till	^IZD=
b2:time	aHEDH
b2:to	I@?UY
b2:top	6[YAI
b2:total	0F;Av
b2:transaction	>L?Cd
b2:travel	@LBHc
b2:trial	>HGJ^
b2:trip	DM;Gh
b2:truste	=NJDj
b2:turn	9M:<i
b2:two	7GaKN
b2:u	Z>MTA
b2:under	9IVAW
b2:unit	?I<YU
b2:uns	=Jh?9
b2:until	.FX:Q
b2:up	XAL.O
b2:us	@DRBa
b2:use	1Fr/9
b2:used	?MQLY
b2:uw	8A,Wg
b2:valid	8CWXI
b2:validity	;Bg8;
b2:valuation	;G<WT
b2:van	7JiB@
b2:votre	DX34a
b2:voucher	MNdM>
b2:vous	WC9Z8
b2:válida	<HIB^
b2:was	CD8Fm
b2:we	I@MA[
b2:we'll	[;J3O
b2:week	^<WS=
b2:went	?D>Gk
b2:were	OF;:a
b2:when	WMI?S
b2:which	aE+]A
b2:who	9I<Rc
b2:will	:PTXH
b2:wind	:FYAN
b2:window	XK?ET
b2:wir	@ZDGS
b2:wird	2C<Bp
b2:with	E:O<b
b2:won't	>MMJ_
b2:work	?IUCV
b2:would	UJ?;[
b2:written	>N[JO
b2:year	@BZ=O
b2:yearly	=J@Gd
b2:you	Q=GRP
b2:you're	;H=Ve
b2:you've	>L[[?
b2:your	SH=A_
b2:zahlung	7LCHi
b2:ziehen	a9IIE
b2:zone	@MCKh
b2:£	W@20X
b2:ª	<LFIe
b2:à	@=OXJ
b2:été	;=6@r
b2:€	N7'/e
b:!	TaJ;G
b:#	aELCP
b:$	gY.4H
b:%	T@T0O
b:?	5K;]]
b:a	LGFaJ
b:aa	;DR?a
b:aais	GJ?@d
b:ab	J;?6f
b:abbonamento	=FZ8O
b:abbuchung	m<BD3
b:abc	;E]DI
b:able	NK[7L
b:ablesung	EGBGb
b:aboard	GM?cA
b:abonar	bJ==C
b:abonnement	IVN<P
b:about	-?=d^
b:above	SE_2D
b:abrechnungszeitraum	BG;Ag
b:abroad	SC;ZT
b:abschlag	TGF@T
b:accept	O:Wa6
b:acces	6Eu7,
b:accident	8@FAe
b:accommodation	>AYIZ
b:accord	DJTbA
b:account	eL5=L
b:accreditation	?LCHa
b:acct	=^CIO
b:ach	9LKNi
b:acquitter	jMEI4
b:acros	dLCJ>
b:actie	>C*;s
b:action	6a;CV
b:active	=Gc<C
b:activity	:H<Bg
b:actual	FJGHb
b:add	VH6RP
b:added	2;5:y
b:additional	aH?EM
b:addres	6CRP[
b:adeyemi	UG=GS
b:admission	PE:;b
b:admit	3@a7J
b:admitt	EC<>k
b:adult	HJZ=O
b:advance	^>5>L
b:ae	GMJHa
b:af	AEaDB
b:after	T?c3F
b:again	LI%T]
b:against	[IV>D
b:age	?I=@j
b:agm	GA4-g
b:ago	YOeD9
b:agre	VVO/L
b:agree	LOHa?
b:agreement	6Ft:E
b:ahead	c@0EH
b:aid	)A]aJ
b:airline	@K@>d
b:airport	?L9@h
b:al	_=*VF
b:alarm	:JMZS
b:all	YUA<P
b:alle	FNDBa
b:allen	=_EFI
b:allotment	QH^>E
b:allow	LB[3J
b:allowance	8JDKi
b:along	QEC8Z
b:already	<I8Kn
b:als	_DN@G
b:also	M?Nd?
b:amende	iKFG8
b:amount	hF2-J
b:ams	GNBFe
b:amy	;K=Di
b:an	A:L]O
b:and	QDQa@
b:angebot	?H6@h
b:angegeben	BEHHc
b:anke	INaGE
b:anneli	9D<Ap
b:announc	BK8Kj
b:annual	T9Mc;
b:annuity	=LSD]
b:another	[?[S8
b:answer	4E4>r
b:ante	R8M]D
b:antiviru	=G]?L
b:anträge	>LCb@
b:any	G<,cW
b:anyone	HI:eF
b:anyth	dDIX6
b:app	QM=aF
b:appeal	:7-pD
b:appear	JJ5XT
b:appli	M@NHV
b:applicable	LN<Lf
b:applicant	7L=Aj
b:applicant's	?MHMc
b:application	HC'Nh
b:apply	GF3Ta
b:appointment	)=GXX
b:appreciate	]MB:Y
b:approv	F=F=b
b:approval	<Ie9C
b:apr	XD=AQ
b:aprè	<JhB9
b:apt	?OAKj
b:arbeiten	CFCGa
b:are	d=OMC
b:around	7<A(s
b:arr	INBHc
b:arrangement	eIV=;
b:arrear	B43/m
b:arriv	J@*4o
b:arrival	:D1Za
b:arrive	K:L7b
b:as	OGb<J
b:ash	@KC7k
b:aside	XLK5O
b:ask	^@@i.
b:asked	S@F([
b:asking	EJ9;c
b:asks	ZJT@F
b:assembly	@G@Na
b:assess	4L=Fr
b:assessment	JD'ZV
b:assistant	KO?Mb
b:assurance	<H_>G
b:at	Y?HUL
b:attend	1H)aZ
b:attorney	INbM=
b:au	S8N?S
b:auction	6J?@l
b:audition	@LAAd
b:auditor's	KM=Ma
b:auf	9E6Sh
b:aunt	aM<IP
b:ausgeführt	?E@Ed
b:ausgleich	fKD<C
b:australia	?NQD]
b:auszahlung	*?78w
b:author	HLE;e
b:authoris	>LeHE
b:authority	YLaN;
b:auto	Maf64
b:automatic	/i0AI
b:automatically	OP1Ga
b:autopay	(nIC>
b:autumn	@CU?T
b:available	N>I9Z
b:avant	M3I_H
b:ave	]K[E@
b:avec	?J^DJ
b:avez	SC2TL
b:avis	CH@>f
b:avise	<LAd?
b:avoid	ZJ@9O
b:avon	DKC>d
b:award	H:H._
b:away	M4PCV
b:b	C3]OK
b:baby	?@.Hl
b:back	3;HhU
b:badge	5Ch=F
b:bag	>LTaL
b:bags	EN?Hf
b:bail	:EW>V
b:bakery's	9JCHg
b:balance	bIT,E
b:ballot	*H4hN
b:banco	eLHJ;
b:bank	RX)MT
b:bank's	<G^FH
b:bar	_E<9K
b:barcode	7M<En
b:based	LN?Ka
b:bath	DMaCE
b:battery	IL@WV
b:bay	@FG^P
b:beach	@NVGU
b:bean	;G6aT
b:bear	_I>IH
b:because	UF^?A
b:bedrag	b95,N
b:bedroom	@MBKd
b:been	UB@RT
b:bees	LKBh9
b:before	Y;NY@
b:befristet	=EV5U
b:began	5@/=y
b:begin	9?@.r
b:beginn	DcE:N
b:beginner	@E@:h
b:begleichen	gJE?<
b:begun	WK^C=
b:behandlung	@KAKi
b:bei	R]E2N
b:beim	XCH@P
b:being	R>T*R
b:beitrag	AU>H]
b:beitragsrechnung	FLDFb
b:bell	YJ@7N
b:below	KG<aO
b:bench	TG=AX
b:benefit	G=^5N
b:bereit	BHEGa
b:berth	iEMB;
b:bescheid	UD2TO
b:beschreibung	:B?<f
b:best	=G?=g
b:beste	>KWIV
b:bestellen	DNDEa
b:bestätigen	8FNWV
b:betaal	cFBB>
b:betaaldatum	W9<AP
b:betaalt	cD66D
b:betal	>G>De
b:betalen	W@=;R
b:betrag	[[1.J
b:between	CI8Jl
b:beyond	0J_7M
b:bezahlt	9GELh
b:bezwaar	EK>a?
b:bhd	IJGFa
b:bicycle	8HGZ[
b:bien	WH;=X
b:bike	<@X_G
b:bill	c?*4_
b:bin	;CZ6Z
b:binnen	iK;7>
b:bins	7J>Ho
b:bird	5E4@t
b:birth	CJ=Du
b:birthday	EE68m
b:bis	M1Y^?
b:biscuit's	@FIBb
b:bit	a:bC8
b:bitte	d<"p"
b:bitten	ZD8]/
b:bizdate	GIFHa
b:blind	IODNa
b:block	+AVWU
b:blood	4@1]X
b:board	?=(fU
b:boiler	>;H;g
b:bond	L9NAa
b:bonu	9CPYR
b:book	Q=AF[
b:booking	<M=VV
b:bookkeeper	fHGM;
b:booster	<G7fB
b:borehole	TL]?D
b:born	7B4:u
b:borrow	aJUH?
b:both	mE>G>
b:bottl	AM?Q^
b:bought	K<B0c
b:bowl	OI?BY
b:box	;.[JZ
b:boxe	6E;^T
b:branch	@A/Yd
b:brandt	TI@DV
b:break	LD5m6
b:breakfast	TI8SO
b:bremen	@GCDd
b:bridge	;DH?c
b:bring	o;"?J
b:broadband	BWK7[
b:brought	QG;[N
b:brown	EMU@W
b:buchen	t<EM-
b:budget	>K?Hh
b:build	S>W2L
b:builder	NK1?g
b:built	CJ9Eg
b:burial	@MeL=
b:burst	CNEFc
b:bus	M5G;Z
b:busines	ZCI>N
b:buy	5D,At
b:buyer	VB2bM
b:by	_:Be=
b:ca	aLUI>
b:cad	CLJNa
b:caduca	,?a=I
b:café	UH>AU
b:cake	KF68c
b:calendar	jH9?;
b:california	DLB@g
b:call	X:VNE
b:calle	>IbDE
b:came	JE08n
b:camp	.@6iB
b:can	T88WX
b:can't	3<nTD
b:canada	IC[7O
b:canal	?JPa>
b:cancel	(EMj8
b:cancell	<HMRZ
b:cancellation	CH<Af
b:cannot	VKb:?
b:cantine	MI?BZ
b:car	<9^FQ
b:caravan	[LN@F
b:card	ERa=L
b:cargará	WV=DF
b:cargo	Jb=8G
b:carnet	>McY8
b:carol	AKHCc
b:carpet	@M?S[
b:carri	==EU_
b:carry	RHb:B
b:cars	<J6cJ
b:carte	*>aFM
b:case	IB<Ia
b:cash	l<:"E
b:cashback	8K<Lk
b:cashier	ZH67Y
b:castle	AJa>K
b:catch	BNCMd
b:ce	?YX[7
b:ceas	;Bv<)
b:cease	-<v60
b:cemetery	EHB=a
b:cent	=NJEi
b:centre	GH2W]
b:ceremony	:F9^O
b:certifi	VOaJ:
b:certificate	";sJ@
b:certify	9HOAa
b:cessera	>Ik?5
b:cette	aCQ6A
b:chair	LH;ZL
b:chance	gMI@:
b:chang	7=?eX
b:change	"@:yB
b:channel	ZE7HT
b:charg	Om"3P
b:charge	fd3E9
b:charity	=G9Hj
b:check	CJU8]
b:chemistry	HNGDa
b:chequ	RaB?G
b:cheque	bQ'DJ
b:ches	:GHBa
b:chez	AH5@k
b:child	bB7?N
b:childcare	ELbEA
b:chimney	9LEAi
b:chk	GKGDe
b:choic	>E:j:
b:choir	PAY8M
b:choose	)DOn7
b:christma	N])/W
b:church	ZJ=AK
b:cineplay	>ATK^
b:cita	=K5Dm
b:citizen	TJ>aB
b:city	GF8Be
b:claim	2O"ca
b:claimant	IIG>a
b:clas	A7WBU
b:class	aF6<W
b:clean	GCN;]
b:clear	q;=<=
b:clearance	6DE>c
b:clerk	XI?/[
b:client	aA45M
b:clinic	+@@aV
b:clock	CH=^Q
b:clos	R7HDX
b:close	Q9Xf6
b:cloth	EOJHa
b:cloud	=Cd=C
b:club	C7ZGW
b:clubhouse	VK?DV
b:co	Q>LVK
b:coach	[F52U
b:code	8@KR]
b:colin	HI>:e
b:collect	Ud"Z?
b:collection	a^72F
b:college	UF]>A
b:columbu	CECDa
b:com	NEM=X
b:come	SN[>K
b:coming	C@=1i
b:commenc	+?>>m
b:commence	7GA?l
b:commencement	=H7Eo
b:comment	6G-uB
b:commission	=BD?c
b:commissioner	LF=aE
b:committee	SE;UN
b:community	@NG_G
b:company	DD05r
b:compensation	8NDIh
b:complaint	EG;<g
b:complet	/BU7d
b:complete	NH;_D
b:completion	aF6@R
b:compte	MX4SM
b:compteur	BHACa
b:comunidad	VLB@P
b:con	TAU.Q
b:concert	:>3#w
b:conclud	3Bq:4
b:conferr	=D<:j
b:confidential	>@:;i
b:confidentiality	JLELa
b:confirm	=C"h]
b:connection	>KIDd
b:consent	?KYZH
b:consular	aILZ6
b:consultation	JF3<i
b:consumer	=N@aR
b:contact	CKU_@
b:content	5ET@[
b:continu	<KQ?Z
b:continue	RKe?<
b:contract	+<k;H
b:contractor	8I44p
b:contractor's	?MWCO
b:contrat	MDN=X
b:contrato	3Ex=)
b:contravention	ENJKa
b:contribute	?LB_J
b:contribution	eC-2S
b:contrôle	<DY8U
b:convict	HMCGe
b:cook	CG?^I
b:copi	MH:f@
b:copper	]IWa5
b:copy	8BNWW
b:corn	AMIGe
b:corner	WEN:Q
b:corolla	@GQGX
b:correction	,I=m<
b:cost	e5-QJ
b:cotisation	HI@G_
b:cough	dNVJ9
b:could	lB%CI
b:council	.=O-o
b:count	_@0HW
b:counter	d:@a:
b:country	ANbEA
b:county	ZGA>Z
b:coupon	QB"9t
b:coupée	JLCFc
b:courier	6J:=n
b:cours	=LLDf
b:course	+B:Zf
b:court	L9PSO
b:cover	8:m,I
b:coverage	8<gJ@
b:cr	>JNNd
b:crat	=M=aM
b:creat	CBCBb
b:credit	/-J?v
b:cros	@NYGO
b:cross	?KGGi
b:crouch	FJAFd
b:crown	<HPbA
b:cs	BLDHd
b:cuenta	Y_73>
b:cuota	hH59A
b:current	??e;L
b:customer	J>[@L
b:cut	f:"LP
b:cutt	8OMLf
b:cycle	;D8Gm
b:d	F<a7G
b:d'expiration	=EWAQ
b:d'ici	dJ;Z4
b:da	f7F.B
b:dacosta	FN8aL
b:dagteken	=E<@k
b:daily	BI98l
b:dal	CE:Fe
b:damage	6FF_W
b:dan	7ESc4
b:dance	?B@Bb
b:dann	>I?_I
b:das	EQ@5c
b:dass	LH;aJ
b:dat	ZFSQ;
b:data	9@Q6a
b:date	T@J?_
b:dated	JC:;o
b:datum	;C5=t
b:daughter	QD:?^
b:day	N:LZN
b:days	eMQ7;
b:dc	dMNH>
b:dd	X<:>a
b:de	Z8RHJ
b:dead	;LW?[
b:deadline	]1*^=
b:deal	0:Z4X
b:dear	8>YC[
b:debe	pI=33
b:debit	[|'>%
b:debt	eK6>F
b:dec	CJ@Ah
b:deceas	6I=Ch
b:december	QK=IY
b:decide	BK7;f
b:decision	-A6Jl
b:declan	VLJ9X
b:declaration	:HOaK
b:deduct	Zd;D5
b:deduction	_<05M
b:deed	1E?Jk
b:defence	:I4Qa
b:defendant	6H>9o
b:degree	<E3a_
b:dein	@M>Eb
b:del	H*MVP
b:delinquent	h>3>@
b:deliver	/=/Wa
b:deliveri	>LDFb
b:delivery	0;G*t
b:dem	P>N8W
b:demand	^D:>L
b:demande	;J72p
b:den	UZ=NE
b:denpasar	HME8f
b:dental	HF;An
b:dep	ECGLb
b:depart	@L>Bj
b:department	8C6Tf
b:departure	9F:<o
b:deposit	d;79Q
b:depot	?M?WZ
b:der	[U@OB
b:des	C;ORU
b:description	8EFKo
b:desk	aGUEB
b:detail	F=KbL
b:development	>IWEV
b:devez	oM@D/
b:devic	?GNBY
b:devolución	-C5aV
b:di	aBW5C
b:did	,K3Ax
b:didn't	>L<@h
b:died	DLEGd
b:dienstag	_HAT=
b:dient	dKB;C
b:dies	IBlH4
b:diesem	9YJMY
b:diesmal	:_CII
b:difference	K^A>N
b:digital	DL?Ci
b:dinner	>>:Y[
b:direct	"a,Hg
b:directly	CNFIa
b:disappear	1=dZ>
b:disc	GLeF<
b:discharg	]D3:a
b:discharge	XD2IV
b:disclosure	GMFKa
b:disconnect	>GTJR
b:disconnection	jNII7
b:discount	a?B3T
b:dishwasher	>JB@g
b:disposez	X>?[?
b:disregard	+MHAv
b:district	7J<1p
b:dit	SB?8Y
b:dividend	%GA?v
b:diwali	;K?fC
b:do	b<J]5
b:dob	8?.9v
b:doc	;MHMi
b:document	6B@[V
b:does	cHE@J
b:doesn't	eN>b0
b:dollar	aD**V
b:domain	>I]?M
b:don't	%E_Hg
b:donation	>D@7j
b:done	H6NNV
b:door	A?I-f
b:dos	jNF?7
b:dose	)92bX
b:double	.>(__
b:down	P=OBU
b:download	>Ma]3
b:dr	=?3*s
b:draft	X@1MP
b:draw	L@HQV
b:drawn	h=<G>
b:drink	;LQ?a
b:driv	1GTaJ
b:drive	8AaHJ
b:driver	AI:[]
b:drop	W5@cA
b:dt	]A@9I
b:dtap	CLHJa
b:du	6FSSa
b:due	a7:h8
b:dues	Wa51I
b:duty	ZED<P
b:décembre	>K@aM
b:día	@<c?L
b:dû	aKIM@
b:each	WT'ZH
b:earlier	>JYVP
b:earliest	4H3Za
b:early	"C4E}
b:earn	3HE<j
b:east	WKG@S
b:easter	)HP^X
b:eat	BI<7h
b:edition	CEDDa
b:ee	@FC?f
b:eerste	>KIJd
b:effect	:=a,R
b:effective	EA=>g
b:effectué	:I<@k
b:eft	JED9a
b:eight	NG7<b
b:ein	XVZX,
b:einddatum	@?n<1
b:eine	YD[9@
b:einer	aIY;7
b:einlösbar	:Eb;I
b:einspruch	DKBe9
b:el	R5P?R
b:election	3HM9a
b:electric	SJI>W
b:electrical	CKU=W
b:electricity	/>ZPR
b:eleven	>KPGV
b:elle	8XD>[
b:elternabend	=F@YR
b:email	7HU_J
b:embassy	SJD8Z
b:emergency	?KQG[
b:emisión	>F@?g
b:empiezan	EJBAa
b:employee	DMIMc
b:employer	&E16~
b:employment	<ERAY
b:empti	XI@HK
b:en	FOKgA
b:enclos	?K/_R
b:end	H8e5E
b:ende	O?];@
b:ended	:AK4f
b:endet	G1cO?
b:ending	KFe8E
b:ends	-4n1D
b:energy	_@B5K
b:engineer	.D?Tb
b:enjoy	-Gc4^
b:enrol	MK>RV
b:enter	8HLWY
b:entitl	4KTBb
b:entre	7H=TZ
b:entri	oKO52
b:entro	c?R]%
b:entry	W@_L?
b:envelop	PL?<[
b:envelope	sJ=?2
b:er	O?NWJ
b:erfolgt	9KDEh
b:erhalten	8?=>j
b:erlischt	CFhE7
b:error	[NG[;
b:es	G=_LH
b:essensgeld	BaHDD
b:est	Q;GJW
b:establish	BK<Kf
b:estate	GH==_
b:estimat	3BAYZ
b:estimate	9H2<q
b:et	/<9iO
b:eur	k?.+D
b:euro	Na)1W
b:eve	VME@P
b:even	Z=NAQ
b:ever	>K[FN
b:every	U==NV
b:everybody	WI=?T
b:everyone	MH7:d
b:everyth	WI69a
b:ex	5F:>l
b:exam	?@-eL
b:examin	?JNFa
b:examination	EE)eL
b:example	9Fe?E
b:exces	_H7DL
b:exchang	>F8Bl
b:exchange	9H1>t
b:exclusive	>NO=a
b:execut	BIABc
b:exemption	:GfK?
b:exercis	8J:Bn
b:exhibit	<F:?i
b:exhibition	;G->u
b:exigible	i@;F:
b:exit	5FAZ_
b:exp	).j-@
b:expect	N65"h
b:expens	=JLMd
b:expir	43r)B
b:expiration	.;x10
b:expire	7.lS6
b:expiry	"6~/'
b:extend	TE]7C
b:extension	aM=KV
b:extinguisher	FNfH:
b:extra	<APX]
b:extraction	FLEJb
b:eye	>H5dI
b:f	X>Y3G
b:faciliti	@LI:c
b:factura	5J>aJ
b:facturación	@MEGf
b:facture	JA,7i
b:factuur	DKCKe
b:factuurdatum	>@?@e
b:fahrzeug	AHU9[
b:fail	4H;Cr
b:fair	NF6XX
b:faire	bIY:7
b:fait	;E87m
b:fall	d9Q+A
b:family	MAR5X
b:fancy	_N:TQ
b:far	7Jc>Q
b:fare	FGY3V
b:fargo	@BFJa
b:farm	CGCLa
b:farmer	SF<AS
b:faro	JN?De
b:fast	8I9[^
b:father	@LILb
b:favour	YLX:N
b:favourite	>GIA^
b:fax	<JICg
b:february	bGX9<
b:fecha	WI6TN
b:fed	DLILa
b:fee	oI)*I
b:feed	bL>HB
b:fees	~=+'1
b:fell	:EP:e
b:fence	6F<;k
b:fermée	FCDIb
b:fernfest	=>=h9
b:ferry	UK7;b
b:festival	MK;Fc
b:fetch	@EWaF
b:few	>KQCa
b:fibre	[@ABR
b:field	8M]<O
b:fifty	HNeN=
b:figur	?IHUY
b:figure	W_<DF
b:file	5RIgP
b:filed	<IRbC
b:filing	HD3j6
b:fill	PB4aJ
b:film	7J@>i
b:fin	C3VSI
b:final	cLLDB
b:finance	LF>Dc
b:financial	@LAQe
b:finanzreport	CJCLg
b:find	DHW:^
b:findet	BHFBf
b:fine	j>&'B
b:fingerprint	6L>dL
b:finish	25m"O
b:fire	=Ga7O
b:firm	PEF=X
b:first	^P06T
b:fiscal	CL?If
b:fish	PIfM8
b:fit	TIa;E
b:fitnes	@JHBa
b:fitt	L;,/k
b:fitter	PJ;A_
b:fix	bFi5)
b:fixed	@>l/@
b:flat	=?ZSO
b:flight	3F13~
b:floor	9I5Jn
b:flower	BL9_V
b:flu	7L8cQ
b:fly	5CTZQ
b:flyer	?L@Df
b:flying	XG:;T
b:follow	T@%NY
b:food	4FIMg
b:force	1C_/N
b:forderung	;JKNd
b:forecast	YL@EN
b:forget	1JR5m
b:form	6A1rK
b:fortnight	Va4JB
b:forward	HF8aI
b:found	^B5<L
b:four	M<QBT
b:fr	>JAd?
b:frai	EF;ZT
b:fram	;IUBU
b:free	0?QGb
b:freeze	OJ?L_
b:freiburg	EIAEb
b:fresh	@GXAX
b:fri	Z9)a:
b:friday	K;LUP
b:friend	<Hf6I
b:frist	f=Q;8
b:from	VHA:a
b:front	bIE:T
b:fuel	JGL9[
b:full	d.X3C
b:fully	7L]CP
b:fund	X7[%K
b:funeral	@A<8h
b:further	VH8RU
b:fällig	W+De5
b:fälligkeit	W?>BS
b:fälligkeiten	dDHI?
b:fünf	AJaCD
b:g	F@X7V
b:g'day	@HGGa
b:gala	MK@?^
b:game	6JEBl
b:gaps	?NCGc
b:garage	KCR7U
b:garantie	:Et;.
b:garden	39G-k
b:gas	>EKK^
b:gate	NBa'K
b:gave	9A_/V
b:gaz	COIMa
b:gb	<El;:
b:gbp	=MBDe
b:geb	FJAFb
b:geben	?L[X@
b:geboren	>B9?l
b:gebucht	EOLMa
b:gebühr	=LIIc
b:geld	f>4?B
b:geldig	8<Z8Q
b:generat	@JA=j
b:get	a>FLK
b:gets	s4K06
b:gett	:BG[Q
b:gibt	<K8T_
b:gift	:Z%+l
b:gilt	PBY2O
b:girl	BI@<g
b:give	[;TN@
b:given	U<M"[
b:giving	<HV:W
b:go	YPC=S
b:goes	L3H"d
b:going	M;R:V
b:gold	<JN@Z
b:gone	&Aa2U
b:good	D;cCH
b:goodbye	2F[AS
b:got	E6ORW
b:gp	GMBDc
b:graag	eC5Z4
b:grace	vC=7%
b:grand	FOJDa
b:grant	29c-[
b:gras	KM<Aa
b:grateful	iLG>:
b:gravel	SI>@T
b:great	?LACf
b:green	5I_XE
b:gros	@JDGc
b:ground	W]1<J
b:group	<IL;a
b:grove	KOFJa
b:gst	9HA;s
b:guarante	2Ek4>
b:guarantee	.>x81
b:guest	7HC=n
b:guilt	aNHFA
b:guitar	ON?Ia
b:guthaben	0EAIr
b:gutschrift	7E>=n
b:gym	7^aC@
b:générale	AH=:g
b:gültig	/?a*T
b:haben	DET8Z
b:had	%W'Fz
b:half	u;-D@
b:hall	E<NJ[
b:hamburg	EL@Bd
b:hammer	<JFLf
b:hamper	1a<B^
b:hand	N9ENU
b:happen	i]>@1
b:harbour	U8R7R
b:harbourmaster	VKH@U
b:hard	<M<Dh
b:harold	AIDGa
b:harvest	4>=8o
b:hasn't	mM92N
b:hasta	R4URD
b:hauptuntersuchung	7Fj-D
b:have	S=RZB
b:haven't	JBfG?
b:having	SJ@aB
b:he	XD+HT
b:he'll	DHZ3V
b:he's	fJ?V<
b:head	PGE7a
b:health	(ZEgL
b:hear	B>5cW
b:heard	7JY@S
b:heat	XBI6S
b:heater	>^DFS
b:hebben	BJGEa
b:hedge	9D6Rf
b:heeft	@CN;Z
b:held	W>*F]
b:hello	-HbAT
b:help	bEF8G
b:her	P:3Df
b:here	]CI?N
b:hereby	IK]@K
b:hereof	XM=GZ
b:heritage	9HZ:a
b:het	W29NS
b:hexavalent	?HH?i
b:hey	@JU[I
b:hi	K6QRS
b:hiermit	TH6ZK
b:him	C@9T^
b:hire	Z6[-F
b:his	H>MXP
b:history	5A??o
b:hiya	6EN=c
b:hm	aK>CL
b:hold	J9bU=
b:holder's	DFeB9
b:holiday	ZL+,a
b:home	?@>Ki
b:honour	QF^6D
b:hope	QK;5a
b:hospice	IB<^L
b:hospital	aD^0?
b:host	MIB;_
b:hot	=AX?Q
b:hotel	a8-PO
b:hour	6D4Nt
b:house	U@_=B
b:hrs	:FVaB
b:hurry	VC=;_
b:hut	TMY;K
b:huurcontract	@He@>
b:hygiene	DMaBD
b:hygienist	CH?[N
b:höhe	TG@@T
b:i	MQ;6a
b:i'd	{J7L'
b:i'll	NB20a
b:i'm	#G11~
b:i've	UK7=a
b:ich	gC2JB
b:id	5HGaT
b:ie	BB:<i
b:if	S@EcD
b:ignore	"G87~
b:ihn	VV[9<
b:ihnen	<;18r
b:ihr	"3qAA
b:ihre	Q%fK<
b:ihrer	AGY?Q
b:ii	FK;Bd
b:il	H0SKU
b:ill	8MIWa
b:im	WJ@CR
b:immer	UW?AH
b:important	MObF?
b:importe	Q_92N
b:impos	?H@Af
b:in	T=F[Q
b:inc	CICDe
b:inception	VE7@a
b:includ	N8ONQ
b:income	JHNaG
b:increase	5H=Io
b:indemnity	KLcK;
b:inform	7MMWZ
b:information	QYZ@>
b:ingresaremo	3MJCn
b:inscription	>HGAb
b:inside	BLZ?L
b:inspect	4C5@t
b:inspection	(6YLX
b:install	=E4An
b:installment	Q77HY
b:instalment	jH&1E
b:instead	<J,aa
b:insur	9@V5Y
b:insurance	":r0J
b:insurer	1GM2n
b:intend	5NSHg
b:interest	S8G3[
b:internet	?HDAi
b:interview	=G-^S
b:into	<:=In
b:introductory	4EiC?
b:inv	5HCFl
b:invit	>J;XW
b:invitation	CK5Ri
b:invoice	P=*4e
b:inès	FJEIa
b:ip	CMLNa
b:is	ZIU9M
b:isn't	bBQD>
b:iss	@GQEV
b:issu	#AE2~
b:issue	??R1c
b:ist	U3OVE
b:it	c>UJ>
b:it'll	5aMQR
b:it's	V=eX2
b:item	6@;kD
b:its	5NW7_
b:itself	Ua=HN
b:jab	=I@ZY
b:jahr	ZXa<7
b:jahresbeitrag	Qj=<1
b:january	S<@PU
b:je	H9ZXE
b:jo	BBO;a
b:joan	PG?ZM
b:job	:JW@a
b:john	FMGLb
b:join	;?*-v
b:jonna	]KaD?
b:joseph	;LATa
b:jour	^G=BT
b:journey	>H^VB
b:judg	BLDDg
b:judge	WJ;=S
b:judgment	9KFIk
b:jullie	<EQUN
b:jun	aGEFG
b:junta	?ICEe
b:juror	?KB?f
b:jury	<EN9b
b:just	NM;]P
b:k	IA^6K
b:kan	:C7g@
b:kann	DKAd:
b:karim	XJ;IY
b:karte	BI5Ej
b:kaution	aG:>M
b:kayak	;JUEW
b:keep	g9aE1
b:keeper	TL=J]
b:kept	UG8VS
b:kerb	@Ja^7
b:kes	cD<DB
b:kettle	?J6aL
b:key	REcM:
b:keys	?CmO=
b:kick	YD=?U
b:kids	NB@Aa
b:kindly	h?La,
b:kitchen	@EHaN
b:kl	UG9BW
b:klasse	>F4[T
b:km	AMHLc
b:knock	aH:CH
b:know	/Dag2
b:known	>M]KJ
b:kommt	9=98n
b:komt	^I:WB
b:konto	d:<>A
b:krijgt	8G;Bj
b:ksh	aB61K
b:kundennummer	DIAHa
b:kw	=INLe
b:kwh	9E_HN
b:kx	@JKG^
b:können	9JeV4
b:kündigung	2Ef9H
b:la	TAM;U
b:laat	<JAf>
b:labour	:FY;U
b:lake	DNADa
b:lamb	[K:CS
b:lamp	;K:YW
b:land	RC+Ja
b:landlord	XB20^
b:lane	MBA6d
b:lantern	AK?Af
b:laps	18o.B
b:lapse	7Bf<?
b:laptop	cHPG>
b:las	2F1a_
b:last	JKa>K
b:lastschrift	:aEEQ
b:late	a9@"T
b:later	_8MU9
b:latest	mA4N8
b:launch	=G7El
b:lawyer's	GJ:?d
b:lbs	DICCd
b:le	F<NC_
b:leaflet	HL9Ih
b:league	?LCDd
b:leak	:I@Eh
b:learn	?N;aF
b:lease	?Mg1D
b:leaseholder	UKCaA
b:leav	M3?L[
b:leave	EYRd;
b:leclerc	?JaFI
b:lectur	>KJKb
b:ledger	aJ?DE
b:leed	?L<Fk
b:left	C>a<M
b:leistungsdatum	>GBIi
b:lent	=M>Gf
b:leo	>LIGf
b:les	XC*CV
b:less	VK:UK
b:lesson	M9FaP
b:let	G?Zg.
b:let's	mH@86
b:lets	?MoF0
b:lettre	;Lj9:
b:letzte	dEAF=
b:letzter	b<H;;
b:level	@H]>N
b:levy	h>2=D
b:lhr	DJ>n3
b:library	2?JV_
b:licence	.=v#@
b:licens	6LaME
b:lieu	:G7S[
b:life	NLaa5
b:lift	R?4.d
b:light	aA=JQ
b:ligne	Y>;UJ
b:like	sBAZ)
b:likely	AMHLb
b:limit	L=K7[
b:limite	l?M?2
b:line	.>Y:X
b:lis	DJ>n3
b:list	)>A[a
b:listen	CO<bC
b:litr	9ND4m
b:little	9DV4c
b:live	I@P8Z
b:llu	aD?CA
b:load	I@D4d
b:loan	cB@QG
b:lock	%=OgH
b:locker	-DcRL
b:lodg	B5IaT
b:lodge	XI2ZL
b:log	?NAWX
b:logg	:I7Hk
b:longer	ODaI?
b:look	981_b
b:loopt	:>a1Q
b:lorry	KFT=W
b:los	>I>>j
b:loss	8JFBi
b:lost	S@Q<N
b:lot	iE:=A
b:love	aK>YA
b:lovely	JOKe;
b:low	?LQ@a
b:lower	>Lg@>
b:loyalty	CD6<m
b:loyer	aU<BG
b:ltd	DFAKh
b:lucky	9J=Dj
b:lump	YJ<IO
b:luna	BNeJ=
b:lunch	:F@Df
b:läuft	4<i6=
b:límite	eA@A>
b:m	=5e)I
b:maak	^JBV;
b:machine	=EJL]
b:made	>@:Pi
b:mahnung	DKAId
b:mail	:9OTa
b:main	=M>Ag
b:maintenance	Z=8BR
b:mairie	aB@AN
b:maison	<K?=h
b:make	g<<IC
b:maken	GH>aQ
b:man	XG>:Q
b:management	XD;UJ
b:manager	=DUAW
b:mandate	:??Ve
b:manufacturer's	HKBJa
b:mar	U?:?W
b:margaret	WGc8<
b:marina	=ISCS
b:marine	ANDHe
b:mark	?GA=g
b:marri	=C;9k
b:mars	ZE:?P
b:mart	BL@=j
b:match	;H96r
b:maternity	:KQI^
b:math	9IQ>_
b:matrícula	hE?/G
b:mattres	:I;<h
b:matur	SD];C
b:maturity	?9n59
b:max	CKHJd
b:may	F>OZJ
b:mckinnon	CECDa
b:me	c>%NL
b:meal	ZKMZ?
b:mean	bV^X%
b:medical	1COmD
b:meet	J=)Ma
b:melden	AMBaF
b:member	^SM2I
b:membership	"<l.E
b:mend	?LT@Y
b:menu	4@1Qj
b:merci	YF6g/
b:met	H<HUT
b:meter	6C/Lu
b:mi	J>30a
b:mick	IMF?_
b:mid	JNCHc
b:midnight	Q?^0I
b:miete	gW8D1
b:mietverhältni	AIdI=
b:might	dK?;I
b:mile	8?aCJ
b:milk	6JBEl
b:mill	RCF<Z
b:mind	UH<RN
b:mine	?ME_E
b:mini	@IDMe
b:minimum	JEjD=
b:minorée	eMJH<
b:minut	2C7Ya
b:minute	<L<Q]
b:mir	_K@X7
b:mise	=H?>i
b:miss	n=0IB
b:mit	-WYYF
b:mm	HMAHc
b:mo	>LAJk
b:mobile	I=U8^
b:module	<J?cB
b:moet	YF:Y9
b:moira	?@L>[
b:mois	:Ja[@
b:mon	P?,mA
b:monday	U>3QX
b:money	{:1"?
b:montant	4nBD;
b:month	UR_C:
b:month's	U;7>d
b:monthly	gOQ07
b:more	/D_La
b:mortgage	Q:K/W
b:most	EM?[P
b:mot	0@p-I
b:motion	?JBaI
b:motor	0HUGW
b:motorway	8]RHM
b:move	6=@_Y
b:moved	'@8[l
b:mr	L;/X^
b:mrs	M>:Ae
b:much	7IXaN
b:mulhearne	=E9El
b:multa	YI<<R
b:mum	>HCEf
b:mumbai	JMJGa
b:museum	8FGJb
b:muss	ZD_8<
b:must	]<]Q7
b:mv	IN@La
b:my	P=DPV
b:möchten	QKR[5
b:möglich	=HYPO
b:n	OAU<Q
b:n'est	]HYD7
b:na	IOELb
b:nach	YCYU:
b:nacimiento	DIDAb
b:name	67FmL
b:named	gNH;>
b:namely	cMJH?
b:national	?LIEa
b:natural	DMgA:
b:nct	FNcH>
b:nd	Aa@LV
b:ne	&C_7^
b:near	DL9Bd
b:nearly	<KeJG
b:need	a9Kc/
b:needn't	5L>Bl
b:neft	BLKLb
b:neighbour	6K;?m
b:net	_>:<H
b:nets	WH:?T
b:netto	bKDI>
b:neue	THYN:
b:neuer	EKHIa
b:neuter	CL@^F
b:new	:QFKa
b:newsletter	DN@]M
b:nicht	U=UAM
b:niet	5K]<X
b:night	R?<M[
b:nine	JF@Ca
b:no	B:EIj
b:nog	?HV<U
b:nominat	:IIKg
b:nomination	2H;eF
b:non	PG:@a
b:noon	WBQa=
b:normal	RE=8a
b:normally	6K:;o
b:northbound	?IHHd
b:nos	@J;>i
b:not	N9SNQ
b:nota	FM=De
b:note	H><,j
b:noth	>?I'i
b:notic	>Gb:N
b:notice	5=VGa
b:notre	ZIaC:
b:nous	Y'WU@
b:nov	CIDIc
b:november	DNHIa
b:now	Y=NCK
b:nr	5DZCR
b:number	[<C]E
b:nur	7>S.c
b:nurse	9IHKa
b:ny	cGLK=
b:nächste	:=T^@
b:nämlich	ZMaJ:
b:née	EJCFc
b:o	HEB<b
b:objection	+I6y1
b:oblig	HNA@]
b:occupy	ENeI=
b:ochoa	[K5GS
b:oder	aKDZ;
b:oduya	CN^e2
b:oe	DLIJa
b:off	QH[@J
b:offence	2G7@u
b:offer	%@&N~
b:offert	XD49X
b:office	R=4bO
b:officer	7JN]T
b:offre	7D9Ak
b:ohne	_FX9A
b:old	,:P9e
b:oluwaseun	FE>Ad
b:once	YE[N<
b:one	eHP@>
b:one's	3F><r
b:online	T9<c?
b:only	;;]SL
b:oom	ELCDa
b:op	D@LB[
b:open	=>9Xd
b:openstaande	RIE?V
b:operation	QJ=PY
b:opt	:F6gA
b:optician	FMaEC
b:or	a?FFP
b:orchard	?LJCe
b:ord	HMJKa
b:order	CQ@4f
b:ordinary	5GA;n
b:organ	FJ??f
b:original	7I8Ug
b:originally	9LKJf
b:orlando	IOXa8
b:other	V@SKH
b:otherwise	aaa8,
b:ou	QMAa4
b:our	M?"=~
b:ours	;GPAa
b:out	6PaKO
b:outage	EJ6@k
b:outside	3KT4X
b:outstand	fD4P=
b:outward	AID9g
b:over	LUX@I
b:overdraft	5EdFO
b:overdue	RK:4f
b:overpaid	TM=JZ
b:overpayment	I_@=N
b:overtime	2J@ba
b:owe	h>'0L
b:owed	a?33O
b:owes	0K=>n
b:owing	aDCHE
b:own	9GBTa
b:owner	c>-PL
b:p	@@SaK
b:package	OCg@8
b:paga	cE:^.
b:pagar	nLB=1
b:pagará	XJ>=O
b:page	ABFaW
b:pago	[957Q
b:paid	V;F/_
b:paiement	hG@D8
b:paint	YI38^
b:painter	;F:8k
b:pair	AKBBi
b:pan	FM@Jb
b:panel	AN<Dk
b:panto	HF>7f
b:paper	/AbTO
b:par	L?9UX
b:parade	?K=Bh
b:paragraph	>ME_H
b:parcel	?F1Nh
b:parent	P>N"[
b:parish	eIQ6@
b:park	O<FeG
b:part	o2;"D
b:parti	LHR>V
b:partir	Ia>?R
b:party	8A5Vf
b:parvenir	aIU6;
b:pas	IA[1O
b:pass	+3u'A
b:passenger	@NIFc
b:passport	"=GjR
b:password	?BS?T
b:past	^Ba8:
b:pate	HKB>d
b:patient	S?I2Z
b:pawn	aMADF
b:pay	}A)"J
b:payable	j5"'P
b:payer	bBH5B
b:payez	b985I
b:paying	c=.DH
b:payment	ja""O
b:paynow	fEB6C
b:payout	3IAHm
b:payroll	4@=Op
b:pays	L90/d
b:peak	=IDGk
b:penalty	cD96J
b:pencill	=ND2p
b:penhallow	FICHa
b:people	;D=Wb
b:per	[VJ2F
b:period	?B]@X
b:periode	CL:Hl
b:periodo	OE38b
b:permanent	JN@Gc
b:permission	;KTST
b:permit	*@}H,
b:permitt	=MRDb
b:person	IE?aT
b:personal	=EE?a
b:pesa	XME@O
b:pet	@HMDZ
b:pfizer	BBC>d
b:phil	>OQa>
b:phone	PA?VT
b:photo	B?9cP
b:photograph	3K:mB
b:piano	TEG9V
b:pick	7]AX[
b:piece	ALGLa
b:pin	JI8WY
b:pink	bNG[8
b:pitch	RJkC1
b:pizza	@H@Fd
b:plac	:>/Y_
b:place	G?aGK
b:plakette	<Mk>4
b:plan	OFrR3
b:plann	=a0:a
b:plant	=H:8i
b:plate	7Fb?I
b:play	IEW7P
b:plazo	N=:aK
b:please	Y=Md/
b:pledge	l?6B9
b:pls	aHAO<
b:plumber	EGC?b
b:plus	U<SGH
b:po	>ESAX
b:point	(</Op
b:police	>OSa<
b:policy	'@rHB
b:poll	:E67o
b:pool	.@O2d
b:por	_?GZD
b:port	AFK:_
b:portal	:G4dL
b:portion	fI7<T
b:porto	]D7?O
b:portrait	?KB=e
b:pos	CLCHg
b:position	>JWGV
b:possession	5CeAE
b:possible	iNAC9
b:post	F?;T^
b:postal	ALcV@
b:postmark	c>70N
b:pot	VEB<Z
b:potato	TKF=W
b:pound	aJ=9H
b:pour	A6M_J
b:power	I@^1J
b:practice	UAY;J
b:practis	FKbEA
b:pre	2CRdN
b:premis	1En<;
b:premium	l5F5A
b:prend	=D[?J
b:prepaid	I?OVR
b:prepar	4E5<v
b:prepayment	_K=EP
b:prescription	CDU@V
b:present	FRu65
b:presentation	FNJc>
b:president	=H@Bd
b:pressure	AI>Da
b:previou	0B(?~
b:pric	1E;1q
b:price	GK6"p
b:primary	CNBFf
b:primer	7LFEf
b:principal	XM4XK
b:print	L<B9b
b:printemp	AK@ZO
b:prior	]K@IL
b:private	GJ?Bb
b:prize	/F57u
b:pro	eA=BI
b:probation	EN<Hh
b:process	3C5?y
b:prochain	E94_K
b:produc	@KGLa
b:product	6Ha>G
b:professional	KLcK;
b:program	FOEFa
b:project	TB=Ba
b:promis	PB11a
b:promise	=Ln=1
b:promo	=J8Ik
b:promoción	4H7Cm
b:promotion	?G0Cq
b:promptly	<NXWJ
b:proof	7H2o:
b:property	Y;-7a
b:protea	;aKJD
b:protect	0Gm6=
b:protection	JFoA1
b:provid	jMJG:
b:prélevé	2oAG3
b:prélevée	9cGGA
b:prélèvement	kS6?8
b:prévu	G?9XV
b:próxima	7BP8]
b:public	1[ADZ
b:publish	:@<=m
b:publisher	;KACf
b:puede	OF8k,
b:pump	I@ZPK
b:pupil	FNJKa
b:purchas	LCI?[
b:purchase	>=T>a
b:purchaser	iJ@C:
b:put	]1+[K
b:période	?JYHN
b:póliza	5AK:a
b:q	WH:;X
b:qty	>KEJe
b:quarter	U<?2Z
b:quay	8I>Cf
b:que	e=GIA
b:questionnaire	7J:p2
b:qui	<JYBZ
b:quid	eJ=5F
b:quimper	DJBDa
b:quiz	:HEEh
b:quot	9NAGf
b:quotation	7E5;p
b:quote	5I5Cn
b:r	Y9*=Z
b:rabi	4@SbE
b:race	RD32a
b:raffle	8K;cZ
b:railcard	CHeE?
b:rain	9J:>n
b:rais	-A;Xo
b:ramp	GNFMa
b:ran	=J/Dr
b:rata	PG;?X
b:rate	S8Y+N
b:rather	PK[S9
b:rating	aK=IK
b:ravi	OMD8X
b:raymond	[F6BQ
b:rd	QT::S
b:re	K@1L_
b:reach	T:MWI
b:read	3<<]c
b:reader	JGa<A
b:ready	4O#Te
b:real	aB=Y>
b:rebate	BE6;i
b:recall	?I9>i
b:receipt	SA*Ma
b:receiv	I4+Hk
b:receive	D@O,c
b:reception	]NI@Q
b:recevrez	BNIEa
b:rechnung	UH;CV
b:rechnungsbetrag	LFF?[
b:rechnungsdatum	5C?Cm
b:recibido	5EBEh
b:recibirá	;MGEg
b:recibo	X247Y
b:reckon	IKN=a
b:reconfirm	@Na<L
b:recovery	[M>@Q
b:red	@Naa5
b:redeem	B@Q1_
b:redirection	JNaLA
b:reduc	VIaB=
b:reducción	cIED=
b:redundancy	?KaHK
b:ref	6DSBa
b:reference	PI@XP
b:refill	=JS=[
b:refresh	;Fn:0
b:refresher	7GU>Z
b:refund	%<+1~
b:refundable	;POOe
b:refus	ZHi>1
b:reg	=IB=v
b:regatta	MHB@]
b:register	>3BcU
b:registration	^8Y.D
b:registry	PK<WN
b:rego	D?e2I
b:rehearsal	PG;MX
b:reimburse	SJ2Aa
b:reimbursement	8L?@k
b:reiseversicherung	>EW?Q
b:releas	?@3=j
b:release	GI<@c
b:relevé	4=:5o
b:remain	[aW)=
b:remainder	jLJ=7
b:remind	SLeF7
b:reminder	*G4Sk
b:remit	jA)*L
b:remitt	WD?=Q
b:remov	?BRHY
b:ren	?HWDP
b:rendez	QL><Z
b:rendre	NA5g1
b:renew	JNd9D
b:renewal	25g#O
b:renouvellement	?L>YQ
b:rent	cI86O
b:rental	HXaM8
b:reopen	:D7<l
b:repair	%CC3l
b:repay	]I::P
b:repayment	x2)34
b:repeat	CHZ?T
b:replac	4ER<i
b:replace	ZDO6U
b:replacement	]E/9W
b:reply	%@%Zb
b:report	@>CW^
b:request	Y7"eF
b:requir	T7m(=
b:reserv	:MKRZ
b:reserve	>MA=g
b:residence	CI^=I
b:resident	9EU5Y
b:respect	@OZMK
b:respond	>I??d
b:rest	nCG'A
b:restart	6KD?n
b:result	0@E1q
b:resume	BKCAd
b:retail	FLFJc
b:retest	?MYh2
b:retir	AJ;Al
b:retirement	=GFIf
b:return	,8(pX
b:rev	AB>@f
b:revenue	WG:=T
b:review	"7"Xy
b:reward	FJDJc
b:reçu	1?C=q
b:reçue	6JY=U
b:ridgefield	<LeK<
b:riding	OJ@?Y
b:rijbewij	EHl@3
b:ring	NG/bI
b:rink	XNG@P
b:rise	G<@Jf
b:river	8JZYJ
b:road	=?NMa
b:roll	>HAZQ
b:roman	@LHDc
b:roof	:?IJb
b:roofer	ZJA?P
b:room	Q=TUD
b:roscommon	KOIFa
b:rosslare	KNGCd
b:rota	5G<W]
b:round	P@.Ef
b:route	FJ4Ik
b:row	[JR>E
b:rs	YI.EQ
b:rsvp	5A3gF
b:rt	AHAGj
b:rue	eNJM<
b:run	P2[LG
b:runn	;KTFZ
b:runs	BK]*P
b:règlement	kC9>=
b:régler	o@029
b:régulariser	fNEH:
b:résilié	;F>Fe
b:s	T4a[7
b:sa	=KSH[
b:sacco	lE=D4
b:safe	X>Y:G
b:safety	;Hh@=
b:said	fH9O?
b:sail	=>]7M
b:salari	CMDMa
b:salary	=T+@k
b:saldo	ZD9>S
b:sale	3A"9~
b:salt	>L<[]
b:same	RJ3OZ
b:sampl	BI><h
b:sample	?H<Za
b:sans	cBEZ9
b:santé	@M6[]
b:sat	A7>dL
b:saturday	Z::YG
b:save	8GBFk
b:saved	7aBFW
b:saver	6HeA@
b:saving	E^C6W
b:saw	8K<Fm
b:say	T]Aa7
b:saying	:NGHg
b:says	Z7SW>
b:scadenza	Q<Z=I
b:scaffold	2F;8p
b:scan	0B,We
b:schedul	Va-0J
b:schedule	5E?fP
b:scheme	8BM9g
b:school	;:TF_
b:school's	UL>BW
b:scout	PGN>W
b:scrap	UL;CQ
b:screen	:GBW_
b:scrutineer	:M=j6
b:sdn	IJGFa
b:seal	5F8Lh
b:search	AM;Ei
b:season	@9aGO
b:seat	oG7X3
b:seawell	BEBFa
b:second	{9#":
b:secretary	TCKa=
b:security	KIL?Z
b:see	e9H"N
b:seed	GA@5e
b:seen	EF::l
b:seguro	KEP4[
b:seit	7C3<r
b:self	_M:BY
b:sell	3DL7i
b:seller	@E<:h
b:semester	MK>[M
b:send	F7>kI
b:senior	YBS8J
b:sent	3='Zn
b:sera	%j)%a
b:seri	CLGIb
b:seront	KHD<a
b:serv	0EF0{
b:servic	->SKa
b:service	<1XDX
b:será	6IS>X
b:session	O8GZI
b:set	]42,Z
b:settl	T@0'c
b:settle	~@'#+
b:settlement	mA7<:
b:seven	aI:?O
b:sewer	MJ9?[
b:sg	OPAMa
b:shall	DQV2T
b:shar	:B-Yg
b:share	T?L3R
b:she	+JQNa
b:shed	/KeGS
b:sheet	;H9iJ
b:shelf	6J9eO
b:shelter	AMaAO
b:shift	OFR;U
b:ship	_:3<K
b:shoe	;?C^T
b:shop	N9T'a
b:shopp	SMA<X
b:short	:MXFZ
b:should	H=9Ya
b:shout	8J=bL
b:show	NC8Dc
b:shown	?>9>n
b:showroom	HO?Lc
b:shut	T<JCR
b:si	R4Hd?
b:sich	/HYbC
b:sick	?MaOX
b:side	3I98u
b:sie	P8Ma@
b:sig	BKDGe
b:sign	>;CeU
b:signature	-<JGa
b:signé	?LA]M
b:sim	?N[LL
b:simply	KO=Le
b:sin	aD@:F
b:since	"A:B}
b:sind	^I7WE
b:sing	;KC@h
b:singapore	4G:aI
b:single	@[UIG
b:sit	ZL78_
b:site	EFi8A
b:sits	QKE6a
b:six	F;>bQ
b:skip	ABU<^
b:skonto	bLEK?
b:slip	PG?v)
b:slot	-F5Ze
b:small	5H:Du
b:snow	MN=C^
b:so	gEXC6
b:social	7G@Ei
b:sofa	[K:AU
b:sofern	OLV?Q
b:soit	rD1Q*
b:solar	=J9Hi
b:sold	*C..~
b:solde	=JEIf
b:solicitor	/E98u
b:some	>KB=i
b:someone	>NAIh
b:someth	5MZPQ
b:somit	MGcA@
b:somme	Xa74I
b:son	:Ig@D
b:sonntag	@JBBe
b:sorry	VE9;V
b:sort	VJ;9[
b:sous	ZLaH9
b:souscrit	ELAHc
b:south	^IA>J
b:space	GNgG:
b:spare	5H:9m
b:special	5H5>r
b:specimen	>>=>d
b:speed	HK7Ec
b:spend	(>fIO
b:spent	S@e68
b:sponsor	=G;[]
b:sport	GEF9b
b:spot	VL[>J
b:spread	f>CJH
b:spring	R>;5a
b:spätesten	S:a@H
b:squar	LKG?^
b:square	QIF=U
b:sr	WN;LT
b:staat	5GA?k
b:staff	7>BLh
b:stair	ANFcB
b:stairlift	@JVER
b:stairwell	8EM@b
b:stall	0IR?a
b:stamp	X>a5B
b:stand	M9NNR
b:start	A94Hl
b:state	MCb>F
b:statement	1A.K~
b:station	/H>Zc
b:statu	:Fe@I
b:stay	I7W,Y
b:step	YI>^:
b:sticker	:?c6H
b:still	_;ANL
b:stitch	7F;;n
b:stock	;G4Eh
b:stood	>M@^U
b:stop	M6iP6
b:stopp	/E[I[
b:storage	2@gY>
b:store	@G[[E
b:storey	LNBKa
b:street	%?HOc
b:strike	1B1Ay
b:string	:GaIJ
b:stub	^JLT9
b:student	;8])Y
b:studio	YIU7H
b:study	GNfF<
b:su	DFkAD
b:submission	?I8j6
b:submit	9J<eM
b:submitt	DD5cL
b:subs	ZAZ=D
b:subscription	JYr/2
b:such	VK>FU
b:suite	9K?Il
b:sum	m[9%;
b:summary	6@6Fq
b:summer	C>0a_
b:summon	8M<aY
b:sun	7@2aM
b:sunday	^9"SS
b:supper	5A7Ok
b:suppli	FMcF>
b:supplier	FI=8c
b:supply	9J17s
b:support	<Cc9G
b:sur	JWDg<
b:surcharge	aF9<F
b:sure	mLC6:
b:surgery	QH72b
b:survey	>I?dM
b:suspend	9IJCd
b:svwz	FKFHb
b:swap	NC4ZR
b:sweep	9KGBe
b:swim	BLS>V
b:swimm	=IL=a
b:switch	"=_TT
b:syndicate	KCJ@Z
b:séjour	@Fa@L
b:t	TBP@Q
b:tab	hKAC<
b:table	HD4XS
b:tablet	9Daa>
b:tag	/]d@@
b:tagen	XJ>EO
b:take	fa3>J
b:taken	QZ77Y
b:taking	Z><aE
b:talk	-F8:v
b:tank	aB9RE
b:tanvi	>HZEP
b:tap	RHG?Y
b:tard	U?JQK
b:tariff	6Ae9G
b:tarjeta	S@jA.
b:tarn	:J@aI
b:tast	4E?=n
b:tate	MNJEb
b:tax	U<R<S
b:taxi	JEY9Q
b:tb	>IVH[
b:te	W<2+]
b:tea	GG;ZV
b:teacher	6HNVX
b:technician	>F<?g
b:technique	ALa>B
b:tee	DL>Jd
b:telephone	E?9<b
b:tell	"EWs:
b:temporary	3Ha9O
b:ten	D=Q0a
b:tenancy	:>d8J
b:tenant	9:GU]
b:tenant's	:G[=T
b:tenth	iJ9@<
b:term	N<b:J
b:terme	JLaJ>
b:termin	Q@93a
b:termina	NAQ7R
b:terminat	2=s26
b:terminate	6BjT<
b:termine	>DY?O
b:terrace	:H<XU
b:test	";HOe
b:tetanu	EHT>Z
b:text	5KWVM
b:than	V?GWD
b:thank	@</8s
b:that's	i=cC'
b:theatre	6FO?[
b:their	K@"aZ
b:them	I<ZQH
b:then	E<*]b
b:there	9?QCc
b:there's	EH15k
b:therefore	aCK@G
b:these	]<^==
b:they	F=gM4
b:they'll	7IOk3
b:they're	eHT[2
b:thing	CJMeB
b:think	;L4p?
b:third	mB.S8
b:thirty	YI^><
b:those	aBQDC
b:three	h8J+D
b:through	J7i3E
b:throw	>NDGf
b:thru	27_6Q
b:thu	9EAaR
b:thur	KA1.d
b:thursday	[<GRG
b:tick	^N@Z;
b:ticket	.<YSU
b:tiene	REU;K
b:til	:J_BR
b:till	O7]@J
b:time	gH?IF
b:timesheet	<FA^P
b:timetable	9E2;q
b:tin	XMKX@
b:tine	KMFJa
b:tip	@MUFQ
b:title	=H9=p
b:titre	<GU<U
b:to	K=WXM
b:tod	DN=Mg
b:today	ZBK4S
b:together	SRa:<
b:told	BH3Ll
b:toll	9ZOUO
b:tomorrow	PF<:]
b:too	PC9aI
b:took	-C^5a
b:top	MbG1M
b:tot	?3NKZ
b:total	Y4:7U
b:tour	6G3:s
b:tourist	NK]I=
b:tournoi	8F;?h
b:toward	5JWbH
b:town	MC6Ea
b:toy	VK>VI
b:tractor	cF;MC
b:trade	?Ea6L
b:train	9BY-Y
b:tram	:IOG[
b:tran	:C6An
b:tranche	fG8G=
b:transaction	KB8=b
b:transfer	_9L+O
b:transferr	EI@Db
b:transport	FZ@DR
b:travaux	DMEEa
b:travel	9;]EU
b:travell	AH><h
b:treasurer	aAM3G
b:treat	3IC>i
b:treatment	5EO^K
b:tree	9E?ZW
b:trial	L;W6P
b:tried	>LLMe
b:trip	>@WFV
b:trout	NL8>d
b:truck	9F9Ah
b:trust	LI_;L
b:truste	XLC?P
b:try	f:79E
b:tt	6:i9:
b:tu	NHo;-
b:tue	:E;cH
b:tues	dD7a>
b:tuesday	I;=aP
b:tuition	aJC<N
b:tuned	7IHKj
b:tuo	=FZ8O
b:turn	WBR1S
b:tv	;K8Co
b:twelfth	S^aB4
b:twelve	CIfCD
b:twenty	NKa=K
b:twice	9MKMg
b:type	4>7@r
b:typed	EMFAe
b:tyre	@GQAX
b:u	a3>CJ
b:uhr	CO<_K
b:uiterlijk	b3DV7
b:uiterste	U:=AR
b:um	XB[K/
b:und	TBD9W
b:under	T9a*K
b:une	=NBZS
b:unfit	NO@Nb
b:unihakka	IJGFa
b:unit	D?[LO
b:university	5E]@N
b:unles	xaa'"
b:unpaid	i6*4F
b:uns	;DZc.
b:unser	DIW<V
b:until	?8hJI
b:unus	:J?]]
b:updat	5AWB[
b:update	LA-WW
b:upheld	aMAED
b:upi	JJC@a
b:upkeep	OJ@DV
b:upload	-K3w=
b:upto	b@^95
b:ur	E<m:C
b:us	R=Id@
b:usage	CJ=De
b:usd	UFQ=P
b:use	<7gGJ
b:used	">e+[
b:using	3Ka;V
b:usted	eBA8H
b:usual	_@>DJ
b:usually	CMF@a
b:utrecht	@E<@f
b:uw	&%mPC
b:v	E@@XY
b:va	9FLZM
b:vacacion	8J;6i
b:vacat	7Jh:A
b:vacate	>NdP8
b:vaccination	2?Wh@
b:vaccine	=KFIg
b:valable	6@a4S
b:vale	@GAWS
b:valentine's	CKECb
b:valid	*9d6Q
b:validity	26pE4
b:validité	<Gh;;
b:valuation	2D6aY
b:value	:>GYa
b:van	D7PMX
b:van's	=M]HK
b:vehicle	:?hP?
b:vence	WCk:-
b:vencimiento	]B[B<
b:vente	BLDEd
b:verification	KNGJa
b:verliert	GIbI>
b:verloopt	9@b9F
b:verlängert	>L[>S
b:vers	:D>X[
b:versement	UA?8W
b:verser	fNDI:
b:versé	8BBCk
b:vertrag	7?Y=O
b:vertragsende	:Ba?D
b:very	LA;h5
b:verzoeken	cKIE<
b:vest	DOCMc
b:vi	=F;=n
b:vier	SJ[H@
b:view	1G?>l
b:vigor	;CK;^
b:village	4FaRL
b:virement	0@>?q
b:visa	MGJ0[
b:visit	6;KDn
b:void	5>hLD
b:vom	9DC>r
b:von	PQT0O
b:voor	P2:cG
b:vor	TE6>[
b:voraussichtlich	7F^BO
b:vos	PE5aF
b:vote	&G9oR
b:voting	:H5Cn
b:votre	7Hn?F
b:voucher	0B9Nn
b:vous	J-PWN
b:voyage	<JVHU
b:válida	2AX7R
b:vóór	?.Xi3
b:w	M=Qd<
b:wage	U12RS
b:wait	PD=Ha
b:waiv	TMHa:
b:walk	.Jb<I
b:wallet	]BE=Q
b:want	h=KU/
b:war	YF>DO
b:ward	8F8?r
b:warehouse	CNHGd
b:warranty	,<n*A
b:was	%B1A~
b:wash	=ER9a
b:washington	<LeK<
b:waste	B<I>e
b:watch	:EJ8e
b:water	VTW1G
b:way	:[5Q[
b:we	bK.=[
b:we'll	Pm"BP
b:we've	>@RWT
b:website	OMeD8
b:wed	U>0h8
b:wedd	OD:KZ
b:wednesday	QA:SQ
b:weds	TG>bA
b:weekend	:D05t
b:weight	=IDBh
b:welcome	=J1]a
b:well	6[T6T
b:wenn	gFV7-
b:went	2@.?x
b:wer	SE9XL
b:were	=F<2u
b:what	Wa&_;
b:when	xL5<;
b:where	@N_AI
b:whereof	DMFHa
b:which	VKHa?
b:while	6MTBX
b:whitlock	?L@Ig
b:whole	RIW6Q
b:whose	nLB?2
b:wie	FTP2T
b:wij	e;*W@
b:will	;[P/^
b:wilt	MLCZ@
b:wind	9EX?O
b:window	I>O.]
b:windscreen	RIl>2
b:winter	U=>4Y
b:wiped	8G]BN
b:wird	?]H.T
b:wire	aILNA
b:wish	[NbQ.
b:withdraw	KG<bA
b:withdrawal	gD=I>
b:withdrawn	I>UAT
b:withhold	KLX:W
b:within	M>/N]
b:without	a:&_L
b:witnes	@KBFf
b:woche	bL?>B
b:wochen	cF_:1
b:wohnung	:JaFH
b:won	=L@Fj
b:won't	C>L+c
b:wordt	S;-6c
b:work	,;[.g
b:worker	>KTEY
b:workshop	;I<Ah
b:world	BLE@e
b:worm	BE<ZR
b:worth	VGN@P
b:would	a@7PL
b:writ	.JYb5
b:write	)JQk>
b:written	GAB>_
b:wrong	5L:kK
b:wrote	3K9Bv
b:wurde	=E9Ck
b:wurden	@KFAd
b:x	8FJ;g
b:xx	TVD>N
b:y	@=VQS
b:yard	GL5Hl
b:year	LHi>=
b:year's	>:QST
b:yearly	Z=F8T
b:yellow	>JZ[E
b:yes	:L9Ig
b:yet	;NURP
b:yo	<AK=^
b:york	cGLK=
b:you	K?eKM
b:you'll	.;W0n
b:you're	O<Xc7
b:you've	UY<aF
b:your	;CyHC
b:yourself	[G:^<
b:z	@KLE_
b:zahlbar	i8&(E
b:zahlen	gF93J
b:zahlung	cA08K
b:zahlungsziel	f=BB:
b:zaterdag	AID=g
b:zeitraum	NE6Dc
b:zero	_K^G9
b:ziehen	Rg?@2
b:zinsen	<NHDe
b:zone	>Da3Z
b:zu	iC09D
b:zum	I?LVP
b:zur	:B3Xb
b:zusätzliche	CMLNa
b:zwei	lGF;3
b:{x}	OB[@R
b:£	k^/-F
b:ª	WH?BR
b:à	cB[X,
b:échéance	Y5O7O
b:été	:=5=t
b:über	3ELCg
b:überweisen	O@3*f
b:überweisung	aC60S
b:€	eK*'S
b:₹	BIFIc
bb:# #	8?P?q
bb:# $	L:@E]
bb:# %	OBS1S
bb:# .	@4aUD
bb:# :	K:p<=
bb:# a	aBV3C
bb:# abc	;E]DI
bb:# al	4LEcB
bb:# am	7=ga@
bb:# and	b@6NL
bb:# are	YLaB;
bb:# arriv	DLDJa
bb:# as	TM>JZ
bb:# at	SFU=N
bb:# b	"<aOM
bb:# back	BG;+j
bb:# before	bA%WB
bb:# bill	0IXIV
bb:# bought	=JAMg
bb:# by	wJ"9:
bb:# cad	CLJNa
bb:# can	SLfG4
bb:# card	8ESJa
bb:# cash	9JJMi
bb:# charg	5>CMl
bb:# check	:KIKg
bb:# clos	aNKMB
bb:# come	XX8IG
bb:# cr	>JNNc
bb:# credit	5IEKn
bb:# date	8H7Eu
bb:# dated	:MIMh
bb:# days	a:UJ>
bb:# de	@J?Ld
bb:# debit	8ZIOR
bb:# delinquent	bJIL?
bb:# deposit	LON@[
bb:# direct	bGNO>
bb:# dob	CK:Kh
bb:# dollar	gH01I
bb:# drop	:J@Ch
bb:# du	CLGLa
bb:# due	T6.[L
bb:# e	R=Ja=
bb:# each	K@F?Z
bb:# ends	>MnI5
bb:# eur	_C67K
bb:# euro	Ja,1Y
bb:# exp	BECJa
bb:# expir	6FeHB
bb:# fall	aEXH;
bb:# fecha	;J>>m
bb:# first	;MEMg
bb:# for	ZLE.N
bb:# from	ZhB;:
bb:# gb	@J^CH
bb:# goes	M<3Fa
bb:# guest	JMJGa
bb:# h	YGR3J
bb:# has	]K44P
bb:# have	9NPJY
bb:# hrs	:FVaB
bb:# i	4JDHm
bb:# if	aH=5M
bb:# in	HG3YY
bb:# interest	<MKOe
bb:# is	~TC8'
bb:# issu	;LWF[
bb:# issue	>OJOd
bb:# km	BNIMa
bb:# ksh	gD=J<
bb:# kwh	CKBKd
bb:# l	KG8A_
bb:# last	HF9Ia
bb:# leav	gJBL:
bb:# left	RI:Ja
bb:# mile	?MZJK
bb:# month	A6q7:
bb:# must	UF3.X
bb:# nd	>^E>Y
bb:# need	hMJI:
bb:# next	W<dC;
bb:# no	aJ<;L
bb:# not	ANFKa
bb:# notice	@MGK_
bb:# now	fLGO:
bb:# o	EOJLa
bb:# of	IXQ1R
bb:# off	YH4CT
bb:# on	[p;N5
bb:# order	<KBJm
bb:# out	g;=J>
bb:# p	CHb:K
bb:# paid	4@4Hs
bb:# payable	IA>?a
bb:# payment	fFLK=
bb:# per	bCWF=
bb:# please	hLMI9
bb:# pos	DNEJc
bb:# post	>NFIi
bb:# pound	hMG@;
bb:# previou	BOMNa
bb:# r	8JRHZ
bb:# rd	<[KIa
bb:# reach	<E[Da
bb:# receiv	*EIGy
bb:# reg	GMJKa
bb:# return	HLFJa
bb:# room	:JFKh
bb:# rt	HMCKa
bb:# s	TD1XO
bb:# sat	REA=V
bb:# shall	?CUG_
bb:# should	?I@ZZ
bb:# so	M_Q4F
bb:# st	PW;aE
bb:# start	ANLIc
bb:# state	ENGNa
bb:# still	KI=J[
bb:# tagen	XJ>EO
bb:# taken	4BKKo
bb:# th	P@%8a
bb:# that	,JFGu
bb:# this	5F=Gn
bb:# through	_I35K
bb:# till	;H>Ji
bb:# to	n5"IF
bb:# total	>LMKc
bb:# toward	7NMaH
bb:# until	DI4@h
bb:# up	lM?C5
bb:# usd	aLLKA
bb:# vom	DJAId
bb:# want	bLOL?
bb:# was	L@6Ec
bb:# week	MBNe<
bb:# went	<K>Mf
bb:# were	/LMKq
bb:# which	NC8;_
bb:# will	LYC;Q
bb:# with	OCJ@X
bb:# within	=L<>g
bb:# wordt	qIGL.
bb:# x	AL:Gi
bb:# y	HMGKa
bb:# year	%Ch@F
bb:# your	9KeJC
bb:# {x}	4<o@I
bb:# £	])?GI
bb:# ª	WH?BR
bb:# €	dC/&P
bb:$ #	hS81G
bb:% #	9LALl
bb:% $	8LaNI
bb:% fixed	@NULO
bb:% for	BNBKb
bb:% from	GO=Ne
bb:% off	SH3D]
bb:. #	M;cAC
bb:. bis	;M7aN
bb:. by	TMC^8
bb:. date	BL=Hf
bb:. €	bNMM@
bb:: #	FDV>V
bb:: $	[7=CK
bb:: clos	8JeC@
bb:: date	:LYIR
bb:: del	YJD<O
bb:: friday	7LB<m
bb:: from	3IfA@
bb:: in	ZLbD9
bb:: invoice	3MJHn
bb:: it	;MlG6
bb:: last	1AFFo
bb:: mr	HNFFd
bb:: mrs	FLGAc
bb:: must	HK^T6
bb:: no	2J<5s
bb:: on	@KFJf
bb:: our	>NDCg
bb:: pay	WH:AN
bb:: saturday	:JA[K
bb:: the	K[F'V
bb:: thursday	DNEBe
bb:: to	BKZa>
bb:: town	=LJBe
bb:: tuesday	bMGEA
bb:: we	EZD<X
bb:: you	dBW*<
bb:: your	j7bK*
bb:: {x}	T@q96
bb:: £	_55<J
bb:; pay	fOJM:
bb:; the	V>_4D
bb:; we	UJ>>S
bb:; your	@MFBc
bb:? #	@MHEb
bb:a #	KDZ1O
bb:a $	W?GLO
bb:a c	a=AFG
bb:a card	fOJ9K
bb:a check	fI72I
bb:a cheque	jH?2A
bb:a copy	ANXc8
bb:a free	JL7Fk
bb:a friend	AL_>K
bb:a little	6KT=d
bb:a m	9MVES
bb:a member	RK_@B
bb:a new	DBS5Y
bb:a partir	AMAAh
bb:a payment	m@EC6
bb:a photo	?O>h8
bb:a review	;NC_O
bb:a table	BNIe>
bb:a ticket	@LP;a
bb:a week	dHGC@
bb:a year	@NbJE
bb:a été	;=6@r
bb:aais :	GJ?@d
bb:ab #	;K6Il
bb:ab dem	:K:Gj
bb:ab {x}	ZI?JP
bb:abc #	;E]DI
bb:able to	NK[7L
bb:abonará ante	<KGGe
bb:about the	2LC]T
bb:about to	AObJ@
bb:abrechnungszeitraum :	INEHa
bb:abrechnungszeitraum {x}	IN@Ha
bb:abzug bis	aJDFA
bb:accept by	8LdT8
bb:accept until	_M=a8
bb:acces to	FNgC9
bb:account #	C@IKc
bb:account :	5G;Fu
bb:account and	BaAJG
bb:account as	ENJOa
bb:account before	RLS:S
bb:account by	O6Q#[
bb:account ending	J=KL^
bb:account for	M@;@^
bb:account no	ANa@@
bb:account number	iLHJ7
bb:account of	@LKNa
bb:account on	Y]*>G
bb:account to	^G;@N
bb:account up	aN@FP
bb:account was	>CKNc
bb:account will	AGYb5
bb:account with	Z=BIN
bb:account £	aMNM@
bb:ach deposit	;MOOf
bb:add it	eMGH;
bb:added on	@JKOa
bb:added to	KC@H^
bb:admitt :	GLEIa
bb:af op	AEaDB
bb:after #	?N=Cj
bb:after your	:HHE_
bb:again from	CLH;i
bb:again on	ZS/&U
bb:agm :	?MMGb
bb:agm on	ZMB?O
bb:agreement come	INhJ9
bb:agreement dated	EL@Jk
bb:agreement for	DMcJ=
bb:agreement is	CK@Jl
bb:agreement made	KNG@f
bb:agreement sign	<I;Cm
bb:agreement you	5LXFS
bb:aid course	DMEKa
bb:all on	BCGIa
bb:allow until	<M=Eh
bb:along with	VHH<S
bb:also bis	eMC>>
bb:am on	BATbB
bb:am to	@LaDK
bb:amount :	@KJNc
bb:amount due	aBC<I
bb:amount on	aHINB
bb:amount will	AMLKa
bb:an end	8F[;M
bb:an extra	_N@W@
bb:and #	6I;Ep
bb:and a	3K2Qj
bb:and come	[LcB>
bb:and confidential	CF?>b
bb:and content	GLDIa
bb:and coverage	MObF?
bb:and end	HMfK:
bb:and ending	=MkM6
bb:and ends	EMdM>
bb:and file	CNK>b
bb:and from	>MRFT
bb:and has	aOMM>
bb:and i	_K;FF
bb:and is	pCGZ,
bb:and it	OJJ:Z
bb:and it's	POdF<
bb:and labour	?MaDI
bb:and let	;NKeB
bb:and must	HM>A_
bb:and no	jNDC6
bb:and now	9Mh@T
bb:and on	iKNF0
bb:and pay	hH74C
bb:and payable	iJMM9
bb:and post	?ODe=
bb:and reopen	DNDGf
bb:and runs	KOeK<
bb:and send	2K8u.
bb:and should	OM9;c
bb:and the	V;ab/
bb:and time	HNIHa
bb:and two	;J=Ta
bb:and was	GOHNa
bb:and we'll	[A<a7
bb:and will	%BU<k
bb:and work	JObK?
bb:and you	UL@@T
bb:and your	DZ4XY
bb:and £	hKKN8
bb:annual meet	7KF4t
bb:another #	@MX@Y
bb:ante del	Q9M]D
bb:any branch	YL@TH
bb:any day	SK:6^
bb:any time	^F7SJ
bb:anyth not	VMX;I
bb:appeal by	<KHQW
bb:appear on	8LFEj
bb:appli from	DG6Kl
bb:appli until	:Hi??
bb:apply by	@LB@c
bb:apply from	JNFHa
bb:apply to	BMBEb
bb:appointment #	CHaJC
bb:apr #	>H@De
bb:aprè le	<JhB9
bb:apt #	LOCMa
bb:are #	aMDFD
bb:are cover	@NUFT
bb:are due	LC3]N
bb:are in	AIJ8a
bb:are made	?OMGa
bb:are off	COJDa
bb:are on	-JM_K
bb:are open	=M=_G
bb:are over	YNZK>
bb:are those	QM?HZ
bb:are to	:L?[_
bb:are up	MLmD3
bb:arrear by	hMJB6
bb:arriv by	OJ=GX
bb:arriv on	8K?Jm
bb:arrive by	PA*KZ
bb:arrive à	:GcAD
bb:as a	FIqY)
bb:as at	4H2Ew
bb:as far	ANgF:
bb:as from	7C[JK
bb:as of	/H6H~
bb:as on	CL<Jg
bb:as you	9NYGW
bb:ask for	SH<c>
bb:asked for	X@46S
bb:asked to	GO]@V
bb:asked you	9OMMg
bb:at #	YAtT)
bb:at :	FMFCf
bb:at any	TI9aA
bb:at close	9J_HK
bb:at it	=KEYW
bb:at least	@HVLX
bb:at midnight	PHaAB
bb:at mine	?ME_E
bb:at noon	]GF2M
bb:at number	>OPHX
bb:at our	1MaOT
bb:at the	fLAV;
bb:at your	G?EAb
bb:au plus	U?JQK
bb:auction on	@NDDf
bb:automatic top	:a7IM
bb:automatically on	YE:KU
bb:autopay schedul	7gFI>
bb:available from	GK0Fp
bb:available through	WJ_L7
bb:available until	?LGE_
bb:avant le	F3J_K
bb:avez jusqu'au	XE<W9
bb:avise ante	<LAd?
bb:away from	7>AHl
bb:b #	KIFh8
bb:b .	<IfC@
bb:b :	aMD<M
bb:b exp	ELlH3
bb:baby is	8IC1m
bb:back :	:GFZY
bb:back at	2Kaa?
bb:back by	@D)[V
bb:back for	LMb>D
bb:back in	XLKa?
bb:back of	aJC@D
bb:back on	[9FFJ
bb:back the	>K2lB
bb:back to	<G?bQ
bb:back up	9MJEg
bb:back with	=MB[P
bb:balanc payment	aHNM@
bb:balance #	[9>@S
bb:balance as	>KGNg
bb:balance at	2MDJq
bb:balance by	]9EFM
bb:balance due	gJF?:
bb:balance is	SaHM;
bb:balance on	"?=H~
bb:balance transfer	@NnM3
bb:balance was	@ONOb
bb:balance £	^=LMI
bb:bank account	9X[:R
bb:bank by	KC?L[
bb:bank holiday	aA@BI
bb:bank it	oMJD1
bb:bank on	a^2?5
bb:bank transfer	@G<>h
bb:bank will	t=9I1
bb:bank within	8KLaY
bb:based on	LN?Ka
bb:be able	NK[7L
bb:be added	LA>E_
bb:be asked	dCDF?
bb:be at	FFR8Z
bb:be back	LJ/Mc
bb:be bill	m=;N5
bb:be by	bKG?D
bb:be cancell	CKkM5
bb:be charg	Vt"?2
bb:be claim	>aKUD
bb:be clear	rK@?/
bb:be clos	3EHDb
bb:be collect	+V<6d
bb:be credit	O79Cc
bb:be debit	]T=IB
bb:be draft	@MKNa
bb:be drawn	e?AK?
bb:be exercis	DLBFb
bb:be finish	<G@@g
bb:be for	IN;Of
bb:be given	iME?;
bb:be grateful	dLIF>
bb:be hand	=E<aY
bb:be held	;HE^N
bb:be here	eLB@C
bb:be honour	_LMB?
bb:be in	^?P"W
bb:be includ	7@CKn
bb:be left	XM;HS
bb:be lodg	WD3e1
bb:be made	WE:KQ
bb:be mail	7J>=n
bb:be off	6EV8a
bb:be on	?5:mG
bb:be out	5A]0T
bb:be paid	i>"2N
bb:be post	AK=Fk
bb:be postmark	aNGIA
bb:be present	Z>BLS
bb:be produc	@KHM_
bb:be publish	HGENa
bb:be put	K=W]C
bb:be ready	AC=aM
bb:be receiv	gI6N<
bb:be refund	;NFKf
bb:be releas	AIGKa
bb:be renew	8HcDI
bb:be replac	AMaCD
bb:be return	;IAaP
bb:be sent	AD9ZW
bb:be settl	gK:4B
bb:be shut	=J:Jj
bb:be sold	BNDEb
bb:be spent	5Hi@>
bb:be submitt	HK;h6
bb:be taken	Mh6JJ
bb:be there	NGB=^
bb:be transferr	EIADa
bb:be used	+?h4I
bb:be with	HA%Lc
bb:bedrag staat	9JIJd
bb:bedrag uiterlijk	cLGE<
bb:bedrag vóór	fKE;:
bb:been due	?N;Fk
bb:been on	EL7Al
bb:been paid	SMD]<
bb:been receiv	lNKB2
bb:before #	aNHY8
bb:before christma	;JCEf
bb:before i	kLHG6
bb:before it	;L>@l
bb:before the	tE."=
bb:before then	gNJC:
bb:before we	]L>QE
bb:before you	wH0/3
bb:befristet bis	=EV5U
bb:began on	CH<Dg
bb:begin :	IK>Ja
bb:begin on	-HNAj
bb:beginn balance	>KLN_
bb:behandlung vom	JOENa
bb:below by	^MIV8
bb:best before	>HK>a
bb:bestellen sie	DNDEa
bb:bestätigen wir	KL@J_
bb:betalen vóór	bB@=D
bb:betrag bis	aCB;G
bb:betrag wird	/aHJL
bb:between #	CMCHf
bb:between {x}	AL@Fo
bb:bill :	FMGHd
bb:bill around	DKDKa
bb:bill by	[M>@L
bb:bill cycle	@HELf
bb:bill date	@DNBa
bb:bill dated	BOFKc
bb:bill dt	@LKLd
bb:bill due	;NHEf
bb:bill for	BNELe
bb:bill is	5H=Il
bb:bill period	4I>Jn
bb:bill to	t?<E/
bb:birth :	JMEKf
bb:birth date	DKAGe
bb:bis :	cF;/R
bb:bis spätesten	JHY9X
bb:bis zum	P=M^@
bb:bite #	fJIL;
bb:bitte bis	SD1k+
bb:bitte zahlen	gJE:>
bb:bitte überweisen	cJH@?
bb:bitten um	NH;_7
bb:bizdate :	GIFHa
bb:blood test	CN?d=
bb:book #	AL;Dp
bb:book :	BJ8;k
bb:book a	DN<;j
bb:book before	,K90|
bb:book by	%Ge>a
bb:book day	CMEAd
bb:book for	ND,XV
bb:book in	AM<k=
bb:book on	pJ684
bb:book open	HNKGa
bb:book with	>O]:V
bb:born :	MMGKa
bb:born on	DNFLb
bb:bought on	DJFOa
bb:box #	6BS;_
bb:box is	<NhI9
bb:branch by	WNJW;
bb:bring it	9KE[U
bb:bring this	PJ:8g
bb:brought forward	CILGf
bb:buchen den	bFMO@
bb:buchen wir	eFHN;
bb:bus pass	ALbJ@
bb:busines on	ZCO@G
bb:but only	:LaZ?
bb:by #	RDRj*
bb:by :	pF+JB
bb:by bank	?J?Af
bb:by card	?;;@k
bb:by close	^J8AJ
bb:by direct	.cH:R
bb:by fri	aLFDD
bb:by friday	QKPa>
bb:by half	eOJD;
bb:by monday	NOi64
bb:by our	aMEEB
bb:by paying	rKB=-
bb:by phone	lOK;5
bb:by post	@MERW
bb:by sat	gOJ?:
bb:by saturday	dNEJ:
bb:by sunday	bOLJ>
bb:by telephone	H@>>]
bb:by that	=PKaJ
bb:by the	c8G;L
bb:by thursday	FN^J@
bb:by us	3GO9g
bb:by wednesday	^MVK6
bb:by you	}G./)
bb:by your	<LCKh
bb:by {x}	@E.Gk
bb:c #	WCS8K
bb:cad account	CLJNa
bb:caduca el	,?a=I
bb:call for	aH[:A
bb:call on	QK@YK
bb:call us	:NXh1
bb:came in	[KB@O
bb:came on	COIKa
bb:can ask	BODc=
bb:can be	>8VIV
bb:can do	1G7Qb
bb:can give	XOK=V
bb:can have	<N8@j
bb:can hold	eK99L
bb:can only	4NUXM
bb:can u	jNKC7
bb:can vote	=NHCf
bb:can you	XLZT*
bb:can't be	7Hq:1
bb:canada by	>Jc@?
bb:cancel by	@I[T7
bb:cancell on	KM@Ld
bb:cancell with	LKaMB
bb:cannot pay	bOMI?
bb:car park	LMACc
bb:card #	]C1I[
bb:card :	6FgB@
bb:card again	b?:FG
bb:card by	M4#L_
bb:card ending	SZUH?
bb:card for	8ZOJQ
bb:card from	@DQIW
bb:card in	<MIK_
bb:card is	AMcBI
bb:card on	cH*?L
bb:card payment	SaAE9
bb:card says	=DaFI
bb:card until	=E[>L
bb:card valid	HJoG3
bb:card will	YcKN3
bb:card you	5JR_K
bb:care of	aJA?M
bb:cargará en	WV=DF
bb:cargo :	F[@=Q
bb:carri on	XKU9J
bb:carte de	=HU:U
bb:cash on	;MHMf
bb:cash or	hKCE9
bb:cashier :	GMD@i
bb:ceas to	GKgH8
bb:cease on	=B[GJ
bb:cease to	6Gx;(
bb:certificate is	BKd<A
bb:certificate laps	IMeF:
bb:certificate valid	JMjH3
bb:certificate will	AKC=d
bb:cette somme	XE>>P
bb:chang on	YKaI=
bb:chang to	;K5>p
bb:change due	DLAb=
bb:change on	@LG:j
bb:charg due	hJNM8
bb:charg for	=HFIc
bb:charg from	@CGMf
bb:charg on	Kh8H;
bb:charg to	Gc-IJ
bb:charge $	=_LME
bb:charge for	:G<El
bb:charge is	aMEKE
bb:charge of	=B9=k
bb:charge the	aaAH8
bb:charge {x}	>MBNg
bb:check #	ZaHN:
bb:check $	<HINh
bb:check at	bNJAB
bb:check by	oM>@/
bb:check date	>H=Ji
bb:check for	9J==m
bb:check in	KJ:?i
bb:check on	jM8F:
bb:check out	6DXBP
bb:check up	8H7^X
bb:check will	:IBGj
bb:chk #	GKGDe
bb:choir is	<IR@Y
bb:choose a	?M:]P
bb:christma :	=KDCf
bb:christma do	6KIFl
bb:claim for	>LNZI
bb:claim of	>IHJg
bb:claim on	@aKNE
bb:claim process	KI?Ic
bb:clas #	9Jk@8
bb:clas teacher	BM?]L
bb:class start	FKBFa
bb:clear by	xI603
bb:clear fund	cOCJA
bb:clear it	ROEZ<
bb:clear on	7ICEm
bb:clear the	ZNG^2
bb:clerk by	fOJ8V
bb:clos :	;J?=u
bb:clos for	LE8/k
bb:clos from	DNBIg
bb:clos its	hK7A;
bb:clos on	=;eLG
bb:clos to	VJ2;a
bb:close of	YEX6D
bb:close on	=ESi:
bb:co #	>K^FF
bb:coach leav	8LEGh
bb:code #	FN@aB
bb:collect #	a:E@I
bb:collect :	=DG>m
bb:collect from	E=;@k
bb:collect it	B=BcR
bb:collect on	?kA@=
bb:collect the	fLHZ6
bb:collect this	9gKD:
bb:collect your	5<Ba]
bb:collection plann	CDKJe
bb:columbu mckinnon	CECDa
bb:come and	5JVNa
bb:come back	UKT=J
bb:come by	dJ>,[
bb:come down	VL8HX
bb:come for	MI;IY
bb:come home	aLD>F
bb:come in	YKB>R
bb:come off	T;m48
bb:come on	"A+[^
bb:come out	WU>;L
bb:come to	9A^OH
bb:coming up	cKaG8
bb:commenc on	<KFLb
bb:commenc {x}	FMiN7
bb:commence on	:JBJg
bb:complet by	9Mc>M
bb:completion is	CNJKa
bb:compte le	P[A:F
bb:concert is	:LHGh
bb:conclud on	6El?:
bb:confidentiality agreement	ILELa
bb:confirm by	BO>aL
bb:confirm that	=L@Ch
bb:confirm your	7L;Ld
bb:constaté le	>LHJf
bb:contract clos	CMdE>
bb:contract end	AJaM@
bb:contract for	IMaNB
bb:contract is	@MfE=
bb:contract with	@G;Eh
bb:contrôle technique	ALa>B
bb:correct at	@MEFb
bb:cough up	eOHK<
bb:could be	gMA?<
bb:could i	fNMG;
bb:could you	hK?7D
bb:county on	>NHEf
bb:coupon expir	DJ<Jb
bb:coupée le	KMDGa
bb:course is	HM>Gc
bb:course on	CNaMG
bb:court at	]O?@L
bb:court fee	EHF5a
bb:court on	7K4aU
bb:cover begin	LK>Ka
bb:cover effective	HN@Oc
bb:cover from	>IAFe
bb:cover on	N>aGG
bb:cover start	KM6Jk
bb:cover stop	DNgJ9
bb:cover to	<LmA5
bb:cover you	;MDBa
bb:coverage begin	LM>Kb
bb:coverage information	MObF?
bb:credit $	Q@GO]
bb:credit card	UH6GW
bb:credit on	:GDLj
bb:credit to	R>:<a
bb:crown court	DN;YQ
bb:cs #	CLFHg
bb:cuenta el	UW>DI
bb:current account	H?HL^
bb:current charg	dNON<
bb:current licence	LNbN>
bb:current month	@KCLh
bb:current until	INgH;
bb:cut off	iF<@>
bb:d #	2>a:I
bb:d .	?KKKZ
bb:d o	CK7He
bb:d'ici au	fM?E<
bb:dagteken :	@GBEe
bb:daily until	FK::h
bb:das geld	UD8FU
bb:das guthaben	AKJMa
bb:date and	GMGHd
bb:date by	hO>F:
bb:date de	>H:@k
bb:date description	:EHLk
bb:date due	|B.U"
bb:date filed	BLCFf
bb:date for	yCV>%
bb:date is	.DO<f
bb:date issu	EL@Ld
bb:date limite	nB5E4
bb:date mail	AK?He
bb:date of	7DQKc
bb:date on	>F[DJ
bb:date prepar	HN@Kb
bb:date s	4H^CJ
bb:date term	=L<Mk
bb:date transaction	?KLMd
bb:date without	dMIL=
bb:date {x}	gHcK.
bb:dated :	;B:?l
bb:dated as	IMCKh
bb:datum :	CG>Bj
bb:day :	"DN+l
bb:day after	Jb3CS
bb:day at	@M>:m
bb:day before	iK97E
bb:day for	d<Je,
bb:day from	HOGDb
bb:day is	MBd6B
bb:day of	,;a0R
bb:day on	;N?aR
bb:day to	dLEa4
bb:day up	ZM?BT
bb:day with	;JG:e
bb:day work	IM?La
bb:day you	;NTFW
bb:days :	kC?E9
bb:days ahead	_IA@J
bb:days and	9K_TL
bb:days before	Gc6AN
bb:days by	<ILKe
bb:days of	TGO0Q
bb:days so	ML9A^
bb:dc #	dMNH>
bb:dd :	T=BA_
bb:de #	^<D5J
bb:de $	jI<I9
bb:de cargo	SW?:K
bb:de emisión	?F@?e
bb:de facturación	@MEGf
bb:de la	IE[2S
bb:de nacimiento	DIDAb
bb:de nous	HKXZ8
bb:de pago	eF?@>
bb:de paiement	aJCI@
bb:de validité	<Gh;;
bb:deadline :	QFD]>
bb:deal on	;K=Kh
bb:deal with	HO>Fe
bb:dear sir	DL<Je
bb:dear tenant	VM@RP
bb:debit :	5SLJ[
bb:debit balance	>CJKf
bb:debit card	Y<^L@
bb:debit from	_:KMH
bb:debit of	a<IIK
bb:debit on	^Q8;C
bb:debit order	VbCH8
bb:debit so	b=GHF
bb:deduct from	^cBK,
bb:deduction date	eKFK=
bb:del #	NK?a<
bb:del {x}	JG;^J
bb:delinquent after	h@6G=
bb:delinquent if	hLHG8
bb:deliver on	DLBf=
bb:delivery on	CJ?He
bb:den rechnungsbetrag	aMMJ?
bb:deposit at	aNIGD
bb:deposit back	;OJCg
bb:deposit date	:MFMh
bb:deposit of	TK>=S
bb:deposit on	;JFLh
bb:deposit paid	AMOPa
bb:deposit receiv	@LMKY
bb:der betrag	Y^;;@
bb:der rechnungsbetrag	=HGCe
bb:description amount	BJMNa
bb:detail about	MObF?
bb:detail by	9NZa:
bb:dies on	KCi:9
bb:diesmal am	?XEJN
bb:direct debit	"f3I]
bb:direct deposit	=ELKe
bb:direct pay	bGNO>
bb:disappear on	5@a[?
bb:discharg :	ELBDc
bb:discharg by	hL?B7
bb:discharge :	GNFHa
bb:discharge date	9J?Di
bb:disregard the	=NKJd
bb:do it	6K<aU
bb:do not	=N@XZ
bb:do on	fK@@<
bb:do so	^J]P*
bb:do the	;LZRO
bb:dob :	BG;Cd
bb:doc no	;MHMi
bb:done :	aM7DX
bb:done by	NL4[P
bb:done on	5Dh?B
bb:door #	:KEHf
bb:door by	aOD>O
bb:door is	@M7Kk
bb:door on	CJ@Ld
bb:dose #	=LD_I
bb:down as	HNaLA
bb:down for	cK5GJ
bb:down on	0E[DS
bb:draft on	@MKNa
bb:draw is	9MHEi
bb:draw of	DNHMa
bb:drop in	>NK6k
bb:drop it	MM=[N
bb:drop off	LG_9J
bb:du #	7JAIn
bb:du {x}	IEU>Q
bb:due #	mKIK3
bb:due :	OZXU9
bb:due after	fKBJ>
bb:due around	AK=8g
bb:due at	eK;;J
bb:due back	4F8n:
bb:due before	<Gg%V
bb:due by	D[b6R
bb:due date	}1"<2
bb:due dt	_CB:F
bb:due for	:BXGU
bb:due in	=B7Me
bb:due no	DMa9T
bb:due on	X4"WT
bb:due the	kNJF5
bb:due to	"<W.|
bb:e #	CICIc
bb:e .	V_O?;
bb:e f	YH8CU
bb:e mail	5DZVR
bb:each month	@D=Kf
bb:each to	^LG=I
bb:early bird	>LAGf
bb:early on	;KALg
bb:ee ee	EHFBb
bb:effect from	7EYDQ
bb:effect on	:IaFO
bb:effective :	FL=Il
bb:effective date	ZG"HW
bb:effective from	HM9Ni
bb:effective {x}	JLuJ*
bb:einlösbar bis	;Ec;F
bb:el día	H?XGR
bb:el importe	Pa<8K
bb:el recibo	BKCKa
bb:electoral roll	HLD@e
bb:emisión :	AJDBd
bb:empiezan el	EJBAa
bb:employment :	FLBJd
bb:en la	FH9ZP
bb:en ligne	Z?BWE
bb:en met	P@SXB
bb:en su	ZU;CD
bb:en vigor	;CK;^
bb:end :	;HMDZ
bb:end date	.Bs?1
bb:end of	k>^81
bb:end on	BD[?M
bb:ended on	:G/=s
bb:endet am	3:X4T
bb:endet somit	?JgI9
bb:ending at	DNgM9
bb:ending balance	?LIOe
bb:ends :	BFQ;S
bb:ends at	=JZ;M
bb:ends on	"=]/P
bb:entitl to	?N>Mf
bb:entre le	:I@UW
bb:entro il	[@U^(
bb:envelope by	aLHS<
bb:erfolgt bis	?NGHb
bb:erlischt am	CFhE7
bb:est valable	HMaFA
bb:estimat delivery	EI>>c
bb:et le	RJ?XL
bb:even with	CL[;Q
bb:every day	ENELa
bb:exam :	IMEf<
bb:exam is	3IC8m
bb:examination :	JNFHa
bb:example is	IOkH5
bb:example was	NOALa
bb:exchange rate	>J4Ek
bb:exhibit d	HKALb
bb:exigible le	dC<G@
bb:exp .	<@R@T
bb:expect it	FLC=_
bb:expect to	/H16v
bb:expens claim	?KNMb
bb:expir #	5G^EG
bb:expir :	WAa9;
bb:expir at	7MbME
bb:expir end	GNaN>
bb:expir on	">g5I
bb:expiration :	BGm=3
bb:expiration date	7Ae>@
bb:expire le	AIO<V
bb:expire on	,:Za?
bb:expiry :	9BG6a
bb:expiry date	7@~?%
bb:expiry of	ELqK/
bb:extraction on	FLEJb
bb:eye test	JL=[N
bb:facturación :	@MEGf
bb:facture n	CLGLa
bb:factuur #	DKDLc
bb:faire parvenir	cKF@A
bb:fait à	=F:8j
bb:fall away	3LaLQ
bb:fall due	qGN60
bb:fall on	cA,?F
bb:far as	ANgF:
bb:fare #	TK>LY
bb:february and	:M^HJ
bb:fecha de	HN>XR
bb:fecha límite	iCEE7
bb:fee due	3I@:m
bb:fee for	?MCDf
bb:fee from	UKF=V
bb:fee letter	=NLNd
bb:fee must	fNGB9
bb:fee period	:MDLk
bb:fees on	[G?HJ
bb:fell due	?H5;h
bb:file #	@JFI^
bb:file :	=FHH^
bb:file form	UMD=P
bb:filed :	BLCFf
bb:fill in	BOGf<
bb:fill on	7KJOh
bb:fin le	4=X5Q
bb:final balance	Z_FD:
bb:final bill	<MIGd
bb:final date	kJAJ6
bb:final day	DBV;T
bb:final instalment	OE;GY
bb:financial year	EMCMa
bb:finanzreport nr	CJCLg
bb:findet am	BHFBf
bb:fine of	hMCB:
bb:finish by	8D&5y
bb:finish on	><p;7
bb:first aid	@JIFb
bb:first collection	JfJL3
bb:first day	EB,Sc
bb:first lesson	?GE_Q
bb:first match	:LG:j
bb:first of	c[?G:
bb:first on	Q:BIV
bb:first one	fIF@@
bb:first payment	F5?Cd
bb:first register	@FBFc
bb:first repayment	^?HEF
bb:first time	P[<HP
bb:first £	O?AN^
bb:fiscal year	IMAMa
bb:five year	LOaM@
bb:fixed for	EMADg
bb:fixed term	EKaHB
bb:fixed until	:KVHO
bb:flat #	=KKD_
bb:flat on	9MGMf
bb:flower rota	GOJa=
bb:flu clinic	HPKg9
bb:fly home	AO7aN
bb:fly on	=L8Bj
bb:follow by	:J>9i
bb:for #	>:aPR
bb:for $	<LCHk
bb:for :	-HZi9
bb:for all	<a[I=
bb:for an	:NCWc
bb:for another	8MQAb
bb:for anyone	<KCAh
bb:for beginner	ILD>c
bb:for by	CMB<b
bb:for collection	<AWDa
bb:for delivery	8K==i
bb:for detail	MObF?
bb:for fees	dNKL<
bb:for five	LOaM@
bb:for four	AKBAc
bb:for free	?JgW3
bb:for good	bEEAE
bb:for his	ZNG;R
bb:for it	fZ.)D
bb:for more	ANBEb
bb:for new	>F/Fq
bb:for one	9IPGW
bb:for order	ENDDc
bb:for our	8La@U
bb:for over	HOIBb
bb:for payment	m;;>8
bb:for renewal	9Fa?M
bb:for service	AL@Ie
bb:for stay	@L9Gg
bb:for that	aM>DD
bb:for the	WV8;[
bb:for this	R9F_I
bb:for three	BNbJA
bb:for two	3HaEP
bb:for until	ANW4V
bb:for which	XLZE@
bb:for year	=J;Lh
bb:for you	AA_q4
bb:for your	S6aBH
bb:for {x}	[D2SP
bb:for £	I?<;_
bb:force until	CKZ?K
bb:force up	=LMBX
bb:forget about	4NHAk
bb:form #	PKB:W
bb:form back	@OMh8
bb:form by	PJ=UJ
bb:form of	>JHHi
bb:form to	:MG[M
bb:forward #	EJLIe
bb:forward to	KNFaE
bb:found on	fKGD;
bb:four week	OG6VQ
bb:free cancellation	EL>Gb
bb:free delivery	HJ5Kj
bb:free entry	5FW9S
bb:free for	CM9?h
bb:free trial	CFaJE
bb:free until	]E6UM
bb:fri {x}	IMIDa
bb:from #	"B"ai
bb:from :	?K4Jn
bb:from last	@MM]E
bb:from monday	8LDFl
bb:from sunday	8KFFi
bb:from the	3UFaZ
bb:from us	OGP3U
bb:from you	~;:V#
bb:from your	xa13'
bb:from {x}	DAkJ;
bb:fuel payment	3MEEl
bb:full amount	gMFH:
bb:full by	eLCCA
bb:full on	LF?I_
bb:full payment	gKDL9
bb:fund by	VK97Y
bb:further to	;I<El
bb:fällig :	6FaX7
bb:fällig am	X7"a@
bb:fällig zum	JGD=[
bb:für den	<YIEP
bb:für die	-FWSQ
bb:für sie	@IEDa
bb:g #	:HWFP
bb:garden waste	;<>>l
bb:gas used	FN7Ni
bb:gate on	>M=Fj
bb:gave on	HOBId
bb:gave you	YJ^A>
bb:gave your	=NZIO
bb:geb .	FJAFb
bb:geboren am	DH?Gc
bb:geldig tot	>AX>R
bb:get it	VL/OS
bb:get the	bLY<=
bb:get to	TOEV>
bb:get your	LJ=bC
bb:get £	lNJA6
bb:gibt es	>L:<j
bb:gift card	4D:Cr
bb:gilt bis	8HW9W
bb:give it	OO<ZT
bb:give you	hJL4B
bb:given :	FM@Cd
bb:given to	bMHAB
bb:given until	aOEMB
bb:go back	0I96s
bb:go by	YNJ@T
bb:go into	GCJNc
bb:go off	hA?L=
bb:go on	Y@M9N
bb:go out	MaP8N
bb:go to	SD4OW
bb:go up	79CFn
bb:goes back	6LAAm
bb:goes from	SK>JZ
bb:goes on	/IS;a
bb:goes out	a8.GM
bb:goes up	1JBGl
bb:going to	Q>SCP
bb:gone on	@LUCU
bb:good after	<KfF>
bb:good for	6JeCH
bb:good on	aELAC
bb:good through	7CZAM
bb:good thru	>JXDN
bb:good till	@NGG^
bb:good to	9JL>a
bb:good until	'FS8X
bb:good up	=KaCK
bb:goodbye on	6G]CN
bb:got it	aNG?D
bb:got your	0@?Bq
bb:grace period	eHH@3
bb:grant for	JNdM<
bb:grant on	IJ=Lc
bb:grant to	[M]K:
bb:grant up	?NZJL
bb:grateful for	bMLD@
bb:grateful to	cOJG@
bb:green on	<NXBV
bb:ground rent	cH?HA
bb:guarantee on	>EpG3
bb:gültig ab	FK5Im
bb:gültig bis	6C^.L
bb:h #	aK?AO
bb:h on	aNCHC
bb:had been	GO9Li
bb:had the	4IDJj
bb:had your	TF:=_
bb:half $	mGMJ4
bb:half price	0F8@o
bb:half term	IK96c
bb:half was	=ONMc
bb:half year	_I:CG
bb:hall for	8NICj
bb:hall on	;MAXW
bb:hand by	WLXX7
bb:hand in	CK^a8
bb:hand it	EL@:e
bb:hand on	]L<<N
bb:hand out	QH9?_
bb:hand over	WD7=a
bb:hand the	aJ[M/
bb:has been	aE8SO
bb:has not	MMA?a
bb:has promis	4NFCj
bb:has until	&J-a_
bb:hasta el	::PXS
bb:have been	;HMAb
bb:have effect	GMfH9
bb:have it	FF?Ma
bb:have left	9Mk7:
bb:have not	VMa?@
bb:have paid	<KAIi
bb:have the	8?KFe
bb:have this	fOI@?
bb:have until	tIA/7
bb:have you	;OUEQ
bb:have your	fE_X"
bb:haven't had	ZI?:[
bb:health form	AMGg9
bb:health plan	@GUZN
bb:hear from	PF0aP
bb:hear on	GLE?c
bb:heard from	;ObCD
bb:heat in	?K<Ce
bb:held at	6HADn
bb:held on	8LFEn
bb:held till	AMHMa
bb:held until	eK6BE
bb:here by	sK:40
bb:het bedrag	eA=4D
bb:het openstaande	RIE?V
bb:hiermit bestätigen	KL@J_
bb:him by	=GBQa
bb:hire :	XM<FP
bb:hire date	>K_KE
bb:hire of	?MgC<
bb:hire £	lJKK4
bb:history :	JKCGa
bb:hold for	@MfD<
bb:hold good	9N7Ak
bb:hold it	aK?OL
bb:hold on	@HV:X
bb:hold until	6HV5X
bb:hold with	FMcH<
bb:holder's signature	DFeB9
bb:holiday year	HN@Nb
bb:holiday your	aGFLB
bb:home on	]J2[C
bb:hope to	XL@6S
bb:höhe von	bHDIA
bb:i do	gMGD9
bb:i e	W_VB.
bb:i have	mLJ?=
bb:i will	UF7HR
bb:i'd like	aNER>
bb:if it	aL,>[
bb:if it's	eNFI=
bb:if paid	bD>>D
bb:if receiv	YKH[=
bb:if we	XF]a,
bb:if you	-CG<u
bb:if you'd	ULCc3
bb:if your	:N@Ha
bb:if £	UK;=W
bb:ignore the	.LFDr
bb:ihr vertrag	EH@Dd
bb:ihre kündigung	<KaBQ
bb:ihre reiseversicherung	BJiF6
bb:ihre zahlung	YG;@Q
bb:in #	eK[?6
bb:in :	HOLIa
bb:in a	^L?7U
bb:in advance	kKHG6
bb:in and	XNCX;
bb:in any	5K>Fk
bb:in at	OK>cA
bb:in before	aLH[:
bb:in book	IOGKa
bb:in by	rE"X,
bb:in date	CND@a
bb:in for	XI9+a
bb:in force	2C_.O
bb:in from	EOHg9
bb:in full	SD0=]
bb:in my	AMaT7
bb:in on	R@(+b
bb:in one	hI?B<
bb:in order	BIe=>
bb:in our	hKA<A
bb:in store	CNMAa
bb:in the	SB5gJ
bb:in this	=M=Ff
bb:in three	4MFNn
bb:in use	GN=Ae
bb:in writ	/J^c&
bb:in your	"7aSi
bb:in £	?LNOc
bb:inc .	DIDDc
bb:includ in	S??FV
bb:information as	FJ>Ld
bb:information on	W[GJ=
bb:information section	MObF?
bb:inspection :	KNCJb
bb:inspection due	@KcM5
bb:inspection on	IM>Cf
bb:inspection sticker	MMeM:
bb:install on	NO@Na
bb:installment $	gIEK<
bb:installment due	AKMNa
bb:instalment #	b5C@B
bb:instalment :	T>NOQ
bb:instalment of	aCAIC
bb:instalment on	7_>JV
bb:instalment will	1aEF[
bb:instead of	GK1Ch
bb:insurance :	ALgC<
bb:insurance for	MObN?
bb:insurance you	CLfJ:
bb:insurer must	4N89n
bb:interest certificate	IN9Kg
bb:interest free	?JoI2
bb:interest from	eKIL;
bb:interest on	7HRJc
bb:interest paid	;L=Ll
bb:interest rate	8HRLX
bb:interest was	=LILe
bb:international sdn	IJGFa
bb:into a	_MPH?
bb:into the	WJ3FU
bb:into your	%3AA~
bb:inv #	9LILk
bb:invoice #	5FE>q
bb:invoice :	TM>LY
bb:invoice date	GA7Db
bb:invoice number	aNJM@
bb:is #	VL;AO
bb:is accept	;Mg9?
bb:is asked	uKAG*
bb:is at	<MDaF
bb:is available	aNaK3
bb:is back	EOJFb
bb:is being	7HH>d
bb:is book	)D<Nl
bb:is by	QG/d;
bb:is clear	lLAD5
bb:is clos	&F+-~
bb:is coming	AIU?]
bb:is dated	;LeJF
bb:is done	=I_BI
bb:is due	WPJZ?
bb:is effective	8J@Fl
bb:is expect	FG?Ka
bb:is expir	@NjN7
bb:is fixed	GNGHa
bb:is free	=B9@k
bb:is from	?MXJP
bb:is going	?LOLZ
bb:is good	3Hf;A
bb:is grant	:LgI>
bb:is held	gI5=@
bb:is in	@CM'd
bb:is left	dLWF3
bb:is made	VI<GY
bb:is need	VD)ZT
bb:is no	>KNFX
bb:is not	3?L?b
bb:is now	aG0[E
bb:is on	/U"Wi
bb:is only	>IY7O
bb:is op	5F5aZ
bb:is open	UL@[H
bb:is over	"Z]3P
bb:is owed	iIFH8
bb:is paid	iIY?6
bb:is payable	cA2?I
bb:is plann	ZD@DR
bb:is receiv	FI>J^
bb:is register	KObG?
bb:is requir	=DQB]
bb:is schedul	aBAKG
bb:is shut	:N5@l
bb:is spent	aHUF7
bb:is terminat	FNbL?
bb:is the	<L[JS
bb:is to	uE7-7
bb:is under	?LdCC
bb:is until	XNe>3
bb:is up	.;r/<
bb:is valid	0IT;Y
bb:is want	dKEI>
bb:is with	SMN8W
bb:is your	DEq87
bb:isn't with	GM>XS
bb:issu :	CJ<Fk
bb:issu by	<FU;X
bb:issu on	FK,Kq
bb:issue :	=KKIa
bb:issue date	+HDGn
bb:issue of	<JVDP
bb:ist am	^>*3V
bb:ist bis	BLW]<
bb:ist fällig	aL^88
bb:it :	[N]I7
bb:it again	7_EBU
bb:it arriv	hNBJ5
bb:it at	YN]:A
bb:it by	T85RU
bb:it can	5Mk:@
bb:it come	EOcGA
bb:it could	gMA?<
bb:it ends	HLhM7
bb:it expir	JNfJ;
bb:it finish	IL6Kk
bb:it from	U</4]
bb:it has	YOa;9
bb:it into	<LHVa
bb:it is	dAaQ,
bb:it isn't	ON8UP
bb:it must	_N7@N
bb:it no	^N9U9
bb:it off	bIYW+
bb:it open	>NWDW
bb:it out	QK9WS
bb:it reach	lOH<9
bb:it replac	BLCHb
bb:it runs	;LdI?
bb:it should	OL=;a
bb:it so	dOHP7
bb:it stop	.KaHO
bb:it to	O<I[J
bb:it until	MH1jJ
bb:it up	mIH>8
bb:it was	6MKAk
bb:it we'll	eEFI<
bb:it will	%<N9d
bb:it'll be	%a6W_
bb:it's gone	?ILC^
bb:it's good	AN9Jh
bb:its close	>IM>X
bb:its door	8L>Ik
bb:its end	FNcK?
bb:its final	<M>Ji
bb:its natural	FOdF<
bb:its term	BNiN7
bb:its way	CKIMb
bb:january £	@OPOa
bb:join :	KKHMa
bb:judg on	FMGEd
bb:junta del	CLFJa
bb:jury service	@LZHJ
bb:just after	PP?FS
bb:k #	IO;Nf
bb:kaution von	fLDK;
bb:keep it	SK[].
bb:keep the	^JT:K
bb:keep your	rJ6;/
bb:keys on	LLdC:
bb:kindly make	aMMIA
bb:kindly pay	jMKG8
bb:kindly remit	aNEE@
bb:kl #	DN?Hf
bb:know by	*JVi6
bb:ksh #	bC;6F
bb:kundennummer #	DIAHa
bb:kwh on	CKBKc
bb:können sie	9JeV4
bb:kündigung vom	JL9Ih
bb:l #	KM@Mg
bb:la comunidad	VLB@P
bb:la cuenta	ZMH>M
bb:la devolución	3KB7n
bb:la junta	CLFJa
bb:la période	CMJNa
bb:landlord has	CNCEa
bb:laps on	.>W:W
bb:lapse on	<GXEN
bb:las clas	DJ8Cg
bb:last #	GM?B]
bb:last date	tEPC)
bb:last day	T5aP>
bb:last done	?I=Bl
bb:last instalment	5CAGo
bb:last look	GNBKa
bb:last pay	=LJMd
bb:last payment	+9?Kv
bb:last premium	_K8GE
bb:last servic	DE9Gh
bb:last service	=JHH_
bb:last test	GJ<Ha
bb:last until	.Fo7;
bb:last updat	AG:Ke
bb:last used	FM9Jf
bb:last year	]LBZ9
bb:late fee	6HFHl
bb:late on	SK?AW
bb:later than	Y@IUA
bb:latest by	TMC_0
bb:lbs #	IMGKa
bb:le {x}	QH_Y:
bb:lease expir	MOdO<
bb:lease is	8aKHJ
bb:lease on	CIBMa
bb:lease term	;IHKa
bb:least #	6M^=b
bb:leav on	3KBKn
bb:leav the	-JRAh
bb:leav us	3J8<p
bb:leav your	~:<G"
bb:leave begin	HLDLc
bb:leave canada	LIb?9
bb:leave it	lJA=5
bb:leave to	;K^DT
bb:leave your	Rd@E?
bb:left the	<Ng<A
bb:left your	5F>Nn
bb:lesson on	bKBHB
bb:let me	?M;i;
bb:let the	SL?_9
bb:let us	TIcG*
bb:let you	4KT3b
bb:lets you	HOeL;
bb:letter of	5K@Hs
bb:letzte frist	dEAF=
bb:level #	CJ:>p
bb:library card	NNbM>
bb:licence for	9HNGX
bb:licence is	INdM<
bb:licence to	@MjF5
bb:lieu le	<H:TX
bb:like to	]NFY@
bb:limite de	]GVB;
bb:list for	7I9XX
bb:loan was	EMAKd
bb:lodg at	ZJY78
bb:lodg by	KM?g4
bb:lodg with	HH;Q_
bb:long as	iOGA9
bb:longer be	<JTDS
bb:look again	>JIZP
bb:look at	)F5]i
bb:look for	RJB;Z
bb:look forward	LNGaD
bb:look out	KC<7a
bb:loopt af	AEaDB
bb:loopt tot	CGX8P
bb:lot #	9J@Jl
bb:lovely you're	JOKe;
bb:lump :	?OFOb
bb:läuft am	;AW;O
bb:m .	JDL@a
bb:made by	GKIbE
bb:made on	LCP=X
bb:mail by	6J;Pe
bb:mail date	JNEFc
bb:make a	SMA@[
bb:make payment	eLKF;
bb:make sure	fOKG=
bb:make your	EL<YY
bb:manufacturer's guarantee	MNAMa
bb:match on	8N?Kk
bb:maternity pay	;KCJh
bb:matur on	7H^?L
bb:maturity date	-DhC@
bb:may be	BHDaL
bb:mckinnon corporation	CECDa
bb:me before	cNH;C
bb:me by	kJLI7
bb:me have	IOIa;
bb:me know	?N?bJ
bb:me on	=KG>f
bb:me your	TLBa5
bb:meet :	>MJ8n
bb:meet itself	EMHKb
bb:meet on	aJF?E
bb:melden sie	AMBaF
bb:member until	@L_ED
bb:membership expir	JM_L?
bb:merci de	LMFd9
bb:met by	MJ;@a
bb:meter read	>GF9o
bb:mid term	JNCHc
bb:midnight of	JNfL:
bb:midnight on	MC^>G
bb:minimum term	>IjK2
bb:minut of	9IACo
bb:mise en	=H?>i
bb:mit dem	?J^II
bb:mit der	9aD_D
bb:moet uiterlijk	YF:Y9
bb:monday {x}	=OKCi
bb:money by	bH02M
bb:money in	lMI=3
bb:money is	aLAAF
bb:money on	cJA@?
bb:money should	9NX;a
bb:month :	3ITId
bb:month and	?MlH3
bb:month commenc	7IXJQ
bb:month end	bI2BP
bb:month ending	?H_HD
bb:month free	AKIJa
bb:month of	AN>Hd
bb:month so	8NaEP
bb:month start	iNEG8
bb:month this	KNANa
bb:month to	:L=Gj
bb:month until	<I<Bj
bb:month will	9BIOh
bb:mot runs	JMiK6
bb:move in	YLD:Q
bb:move out	;GV5W
bb:move to	UJ;0a
bb:moved in	EOCGd
bb:moved out	EMX@T
bb:moved to	AG;aN
bb:muss bis	aMXH9
bb:must arrive	OM>g/
bb:must be	_=[X-
bb:must come	SNN]7
bb:must decide	<L?<f
bb:must end	=J<De
bb:must get	nME;4
bb:must go	>K:T^
bb:must have	OKjM"
bb:must leave	>Jc@?
bb:must pay	KM@@[
bb:must reach	VJ/a@
bb:must receive	gNHE=
bb:must refund	XMA@O
bb:must tell	?Of@G
bb:my account	VKa93
bb:n #	9HMC]
bb:nacimiento :	EKDBd
bb:name :	<J>>p
bb:name for	JODb=
bb:name on	^ODa<
bb:national insurance	CNCLc
bb:nd half	qGMG0
bb:nd installment	=JLNd
bb:nd payment	GcON9
bb:need before	CIW1V
bb:need by	J@][#
bb:need it	jOG=;
bb:need not	,L<Et
bb:need the	jM[H.
bb:neft on	CMKMa
bb:net pay	=NMOd
bb:new amount	8GINj
bb:new car	KK>Ja
bb:new card	CD;@d
bb:new deal	BMbI>
bb:new lease	DF<Me
bb:new one	QH@C_
bb:new policy	NNgN:
bb:new price	J^a=4
bb:new rate	?F:Ml
bb:new tariff	FI<Ic
bb:new year	EM0_J
bb:next :	]?/a>
bb:next bill	E?V<T
bb:next check	,@i1T
bb:next clean	>KGBc
bb:next draw	HNHDc
bb:next due	2I7_Y
bb:next inspection	3@bMC
bb:next meet	.D>YV
bb:next meter	BKJ@f
bb:next payment	X1:<P
bb:next read	JMAAc
bb:next schedul	?CCBm
bb:next service	6@ZXB
bb:next statement	<<GAk
bb:next test	9Ep,7
bb:next £	aFJKC
bb:nicht bis	]Ea:2
bb:night of	:L9Cm
bb:no .	5FM@i
bb:no :	FLEFa
bb:no good	=LZ[D
bb:no later	W@KWB
bb:no lesson	=OJHe
bb:no longer	9HgA?
bb:no payment	4B:Gm
bb:no rehearsal	GLFFa
bb:noch bis	,DUJV
bb:nominat account	:IIKf
bb:nomination for	;J@j6
bb:noon on	aCU]4
bb:not after	kIBG/
bb:not be	/Cd4X
bb:not been	aLADI
bb:not have	HN=@c
bb:not paid	~M:@"
bb:not taken	<Mb?F
bb:noth is	1H4?o
bb:noth to	4LGJl
bb:noth until	BNIMa
bb:notic that	KNbH>
bb:notice :	5AMcI
bb:notice date	>J6Hj
bb:notice of	EJBJc
bb:notice on	@NeE@
bb:notice to	7O_;Y
bb:now due	]JF@H
bb:now on	?MILb
bb:nr .	;F_GJ
bb:number #	[GS=H
bb:number :	'H7?z
bb:number and	8M:aY
bb:number by	RMAa@
bb:number on	IKH:c
bb:nur noch	=JV=U
bb:ny #	cGLK=
bb:née le	EJCFc
bb:o #	?MAIj
bb:o b	DK8He
bb:oa #	EMLKa
bb:of #	X_=6L
bb:of $	V2S@N
bb:of account	>G>Hk
bb:of assessment	EKDKb
bb:of birth	GLCIm
bb:of busines	REP=O
bb:of charge	?G8aV
bb:of contract	GKkI5
bb:of cover	?KXFO
bb:of date	ELmL4
bb:of discharge	CLEKa
bb:of each	;^<JU
bb:of employment	GMCKb
bb:of examination	FNDGe
bb:of expiry	7ByA+
bb:of grace	nF?B1
bb:of hire	GNBLe
bb:of issue	VF=FX
bb:of it	TLVW9
bb:of its	EOaO@
bb:of membership	7GI;_
bb:of notice	MOBMa
bb:of one	>NDOg
bb:of our	8K7^Y
bb:of registration	>M8Mm
bb:of rs	aH?DL
bb:of service	?JTCS
bb:of ten	CJJKa
bb:of term	cN[L9
bb:of the	>;TXS
bb:of these	Y@aM9
bb:of this	QCU;L
bb:of travel	=KaHG
bb:of which	AJiI8
bb:of work	CL4Lo
bb:of your	aUOU3
bb:of {x}	WIQ?M
bb:of £	EP6@a
bb:of €	AIAEd
bb:off a	>M<Ig
bb:off by	PM@YI
bb:off for	aL;CI
bb:off from	=J7Hm
bb:off in	=K]>L
bb:off on	K;l->
bb:off the	7AfY>
bb:off to	IN<9a
bb:off your	iaIC.
bb:offer ends	LM;Kc
bb:offer of	HN=Jd
bb:offer valid	LN?J_
bb:office :	YLC=T
bb:office by	DJZk2
bb:office clos	^J8/S
bb:office is	[L28^
bb:office not	aNCX8
bb:office of	;G?9h
bb:office on	-LGBt
bb:office until	^Ma87
bb:officer by	FNHb;
bb:ohne abzug	dJCE>
bb:old one	IM;Lf
bb:old passport	LN?Lb
bb:on #	:MEEk
bb:on :	5:A#s
bb:on account	f@MM<
bb:on all	DK>Cg
bb:on anyth	aM>BE
bb:on friday	hMT<9
bb:on from	>MCKh
bb:on it	^ML4Q
bb:on its	DKJNa
bb:on loan	=KBaI
bb:on monday	SG.SV
bb:on new	>J>Ff
bb:on order	GMJAd
bb:on our	QHY9J
bb:on sale	>K;Bj
bb:on sat	KJ<dD
bb:on saturday	KCFk:
bb:on sunday	[FBa=
bb:on the	W5VTB
bb:on their	VJ?>S
bb:on this	3Ha?U
bb:on thur	<MHFj
bb:on thursday	FF1kC
bb:on till	7LX5V
bb:on to	4JTTO
bb:on tuesday	OF3XR
bb:on until	3LKB_
bb:on wednesday	HH5m=
bb:on your	4UoS=
bb:on {x}	X=6TY
bb:once more	DONc:
bb:one by	TL@FX
bb:one go	dI>?@
bb:one in	=M^@N
bb:one on	R_>EF
bb:one year	9JUEU
bb:online before	eLFW7
bb:online by	^F:RD
bb:online from	AMJ?i
bb:only if	QOZa3
bb:only till	?KUDT
bb:only until	:Hd=G
bb:only up	>NO?X
bb:op on	>NEHg
bb:op zaterdag	AID=g
bb:open :	TL@GY
bb:open again	ENKEa
bb:open balance	3IHJq
bb:open date	CMIHd
bb:open for	,HK9q
bb:open from	QJ3_M
bb:open hour	MOIDb
bb:open late	6NHFk
bb:open on	+I8)~
bb:open the	AKmH4
bb:open to	dM@A@
bb:open until	aH7ZB
bb:open {x}	<MEbF
bb:openstaande bedrag	RIE?V
bb:or about	:K>=r
bb:or after	3H4Ev
bb:or before	d?QP6
bb:or by	_LB6O
bb:or just	PP?FS
bb:or on	WN^J;
bb:or this	CNK>b
bb:or transfer	lIE@5
bb:ord #	HMJKa
bb:order :	9GZKU
bb:order before	7H9>l
bb:order by	6DMId
bb:order date	4aAJF
bb:order for	JNJ<a
bb:order of	@NJHf
bb:order plac	>D@Ta
bb:order until	BH^<F
bb:order your	BLCBc
bb:other driver's	TM=:Y
bb:other half	gOME:
bb:other party	;MGaP
bb:our #	=NcLA
bb:our account	mKDH6
bb:our client	fJBD=
bb:our engineer	HONaD
bb:our invoice	aNMM@
bb:our office	=L^LP
bb:our reminder	BOKHa
bb:our showroom	HO?Lc
bb:our £	WD@NN
bb:out :	CIk<7
bb:out at	.KUGh
bb:out by	'WTPa
bb:out for	N@64a
bb:out in	<L;]a
bb:out of	NVBl8
bb:out on	U8[1I
bb:out to	7IU>b
bb:out {x}	XL8IW
bb:outside your	@KU;R
bb:over #	8L]?V
bb:over at	<K]FR
bb:over on	-,Z8Y
bb:over the	QHC?^
bb:over to	]M@<O
bb:owe the	[K=CO
bb:owes you	0K=>n
bb:p #	6GCaR
bb:p a	YM9LT
bb:paga hasta	fK>A=
bb:page #	"D;N~
bb:pago :	ZG?@O
bb:paid $	7LNOi
bb:paid :	CLKMc
bb:paid at	kNFB6
bb:paid back	aNEFE
bb:paid before	oLJ@4
bb:paid by	X>"2[
bb:paid for	MGc@C
bb:paid on	UA+@Y
bb:paid out	3K6Ht
bb:paid the	3KCJm
bb:paid to	5DU<Y
bb:paid until	gKWF/
bb:paid up	WKs>(
bb:paid with	2I>Gr
bb:paid within	oLEB1
bb:paid you	OK8?Z
bb:paid £	BMANd
bb:paid €	>NMNd
bb:paint :	_K>BM
bb:para el	/K=Bs
bb:parent even	7H>.s
bb:parish hall	DNI@g
bb:park permit	GLbIB
bb:part #	FI;Ec
bb:part and	:LPGY
bb:part £	hKMO8
bb:parte il	<LFIe
bb:partir del	AMAAh
bb:pass is	EKkH7
bb:passport expir	FJA;c
bb:passport runs	?LPCW
bb:past due	eKBJ?
bb:patient :	@IBHf
bb:pay #	^IS>D
bb:pay $	oJKM3
bb:pay and	lLJE7
bb:pay at	qMK?3
bb:pay before	[A55N
bb:pay by	~A8(+
bb:pay date	,A<Lx
bb:pay for	YKa9=
bb:pay in	aLGGB
bb:pay increase	=LJMd
bb:pay it	V;C6a
bb:pay no	jNJH8
bb:pay noth	5MDKm
bb:pay of	CaFMG
bb:pay on	[ZJ@B
bb:pay online	tKC:-
bb:pay out	0FDKq
bb:pay period	2G7Lt
bb:pay the	c@50J
bb:pay until	4L_F[
bb:pay up	hNAL8
bb:pay within	hNMK7
bb:pay without	bKFH<
bb:pay you	"GB@~
bb:pay your	_=89L
bb:pay £	qEEJ4
bb:payable by	]A87M
bb:payable on	bB5@E
bb:payable to	"F97~
bb:payable with	EDBCb
bb:payer pour	aJGI>
bb:paying the	_G=8H
bb:payment #	V7DDP
bb:payment $	7kNO:
bb:payment :	[^?@>
bb:payment and	MObF?
bb:payment by	vCA62
bb:payment date	1;ELq
bb:payment due	O)8)]
bb:payment is	?]0:f
bb:payment must	qKE45
bb:payment of	;S85h
bb:payment on	CZ:ET
bb:payment plan	X@4AQ
bb:payment receiv	%CKLy
bb:payment to	<J?:j
bb:payment £	aWIN@
bb:pays by	[JC?I
bb:pays the	2KAEl
bb:penalty by	fNKD;
bb:pencill in	CNJ;f
bb:pencill you	HOLEa
bb:pension on	9aBHR
bb:per person	DNLKb
bb:period :	;FP@^
bb:period beginn	FI9Ih
bb:period cover	?MULP
bb:period end	;L9Mf
bb:period ending	D:GDa
bb:period from	ILcK?
bb:period is	DLdK>
bb:period of	ZF_E:
bb:period {x}	0G^GM
bb:periodo :	;L@Bq
bb:periodo de	@MEGf
bb:permanent resident	LN@La
bb:permit ends	KMAKa
bb:permit for	FKeG?
bb:phone by	TNH=Z
bb:phone line	=LH@^
bb:photo of	<N;k6
bb:photograph at	?NFi:
bb:piano lesson	]J<>M
bb:pick up	;_,_V
bb:plac on	=NF:l
bb:place at	CMCGc
bb:place on	2I?Eq
bb:plan :	@_aCF
bb:plan by	]M;];
bb:plan end	DIdI;
bb:plan ends	JJhJ9
bb:plan for	DKja0
bb:plan is	7LeKG
bb:plan of	aNGOC
bb:plann for	Dc6'T
bb:please by	DLcD2
bb:please clear	FNI_<
bb:please collect	DMGcA
bb:please do	bM?G=
bb:please let	XNCR8
bb:please pay	~FE;"
bb:please remit	iJEB<
bb:please send	aG?KF
bb:please settle	aNCAG
bb:please tell	CMGaA
bb:please transfer	fNB@=
bb:plot #	DFR=Y
bb:pls pay	fNLM;
bb:plus tard	U?JQK
bb:po box	?ETBW
bb:policy effective	CL,Lv
bb:policy expir	OObK?
bb:policy inception	@F9Bi
bb:policy number	NO:Ji
bb:policy period	?DpA5
bb:poll day	BJD?c
bb:pop round	>NG[N
bb:pos :	DNEJc
bb:post by	RK<<Y
bb:post dated	lNMM4
bb:post it	>OGf<
bb:post on	FLDGc
bb:post the	WOH7^
bb:post to	AMCDg
bb:postmark by	iLGD8
bb:pour le	Y>7a8
bb:premis on	8Kh>@
bb:premium of	kK@I6
bb:prend fin	=D[?J
bb:prepaid card	>FEGd
bb:prepar :	FLEHa
bb:present cover	JNeO;
bb:previou balance	=GONg
bb:previou inspection	INEIb
bb:pric valid	LM9Lf
bb:price for	DKAKa
bb:price good	FM=Me
bb:price held	8KEKd
bb:price is	_]@A=
bb:price until	4ISC_
bb:print :	KLA<c
bb:print date	;LCEi
bb:print on	aLFFB
bb:print time	INLEa
bb:prior read	dNON<
bb:pro is	>JXLO
bb:prochain relevé	8@@:i
bb:produc on	@KHM_
bb:promis for	^HA>K
bb:promis to	8N@Aj
bb:promoción válida	CKAGa
bb:proof of	;K:l5
bb:protect you	ENeI=
bb:protection is	>NYKN
bb:provid the	dNLN<
bb:prélevé le	7jCJ9
bb:prélèvement le	N<?FZ
bb:prélèvement à	XaDI9
bb:public on	ANFHb
bb:publish on	HGENa
bb:purchase date	:G;Kk
bb:put it	YNG?R
bb:période du	AL;Ll
bb:q #	FMHJa
bb:quarter to	XF?>S
bb:quimper le	FKCFa
bb:r #	dG+/J
bb:rabi #	=J3aE
bb:ran out	DL:Jf
bb:rata entro	bKFF?
bb:rate #	gFFJ=
bb:rate of	:KSIX
bb:rate on	9FjH:
bb:rate shown	@L:Ih
bb:re :	;L??m
bb:reach the	MIEd=
bb:reach us	kG0X,
bb:reach you	(I.4}
bb:reach your	.:ECt
bb:read by	EOBc>
bb:read date	DMFMc
bb:read on	<IDBf
bb:ready by	>H7:j
bb:ready for	=BHcH
bb:ready from	HMGLa
bb:ready on	aKKID
bb:receipt #	GMLBf
bb:receipt :	GKGCd
bb:receipt date	GNHLb
bb:receiv $	:KOOf
bb:receiv :	BNLJe
bb:receiv by	fI4d%
bb:receiv from	;NKMe
bb:receiv thank	aNOO@
bb:receiv £	?KOOb
bb:receive it	fNF@A
bb:receive the	@KFKd
bb:rechnungsdatum :	ADADd
bb:record date	4J?Fo
bb:record up	LN?Ka
bb:redeem by	9I9=k
bb:ref :	=I;En
bb:reflect in	eOLH<
bb:refund to	6KCJk
bb:register by	?N?m3
bb:register on	GL>Bf
bb:register through	LOeG<
bb:registration as	GMaL@
bb:registration expir	=MZLI
bb:releas on	IF?F^
bb:relevé de	>C?>e
bb:remit by	gICA:
bb:ren #	?HWDP
bb:rendez vous	8MG@l
bb:renew automatically	AJ8Mk
bb:renew before	>JKE^
bb:renew by	1Gn0C
bb:renew on	[B7C_
bb:renew so	;JOKW
bb:renew your	<KNCc
bb:renewal date	>HhE:
bb:renewal notice	MK2Km
bb:renewal on	8F]AL
bb:rent $	aMNN@
bb:rent account	DEHHa
bb:rent for	:KDEg
bb:rent is	Oa9CL
bb:rent to	eNXC8
bb:reopen on	AMCDh
bb:replac the	AKBGc
bb:reply by	:G<Jc
bb:reply to	7I:>j
bb:report date	JOGIa
bb:report on	<K?Am
bb:report period	NOAMa
bb:report to	;H;]T
bb:request on	KOH=h
bb:requir by	WEe8-
bb:requir to	9K[3]
bb:resident park	BMV=U
bb:resolv on	<NIKf
bb:rest by	[NK?M
bb:rest on	0JVDZ
bb:retir on	EK>He
bb:return :	9E;QY
bb:return by	DKCe@
bb:return for	AK9Wa
bb:return is	>OH[N
bb:return it	@NJTX
bb:return or	CNK>b
bb:return submitt	IMKCa
bb:return the	<MIXO
bb:return to	0J9gJ
bb:review your	EJ;Hf
bb:ridgefield washington	<LeK<
bb:right to	6JI[N
bb:rijbewij is	GIiD5
bb:ring us	5N@m6
bb:road clos	FL9Fe
bb:road tax	LJg:<
bb:roll :	AJ@]H
bb:room #	7L?Ei
bb:room from	BO@<i
bb:round on	JH>TV
bb:row f	aK?@L
bb:royalty statement	@LEEa
bb:rs #	R9=2[
bb:rs .	oD9Y/
bb:rt #	AHAGj
bb:run of	7LIKi
bb:run out	ZIh?)
bb:runs from	@I@If
bb:runs on	]J5FV
bb:runs out	I;{<+
bb:runs to	1AL1_
bb:runs until	7DC6d
bb:runs up	?NFGa
bb:régler avant	aF;<H
bb:s $	gG:E>
bb:s :	7IZEM
bb:safe deposit	:LfBB
bb:safety certificate	LOeK;
bb:sail on	:K?Ci
bb:salary on	QY:GN
bb:sale of	HM?Mc
bb:salt road	DNIGa
bb:same day	IOVa:
bb:sans règlement	hIDJ8
bb:sat {x}	FM?=i
bb:saved card	7aFIU
bb:saving account	TV>GI
bb:saving on	@HFFe
bb:saw you	HO@Jb
bb:say so	9LCh>
bb:scaffold goes	ANCJb
bb:schedul for	NV>?S
bb:schedul read	AFEGh
bb:school by	<O<gB
bb:school office	dOGM6
bb:scrutineer by	BOEb?
bb:sdn bhd	IJGFa
bb:se cargará	WV=DF
bb:season on	6KM>a
bb:season open	;KB@i
bb:seawell limit	BEBFa
bb:second on	bNLM>
bb:second payment	kIML4
bb:secretary by	POFd8
bb:section #	IL=Md
bb:section for	MObF?
bb:see it	IL?Da
bb:see you	;HE2m
bb:seed potato	AMIBa
bb:seen on	CMGKa
bb:seit dem	DL=He
bb:send a	KL[Z7
bb:send back	ANCh7
bb:send by	KJ26a
bb:send in	aNBY>
bb:send me	TLBa5
bb:send the	[MC]6
bb:send this	NJJ@X
bb:send us	VI;a.
bb:send you	7NJJi
bb:send your	6F<=n
bb:sent by	;KHEd
bb:sent out	LMAKc
bb:sera fermée	FCDIb
bb:sera prélevé	>jDH6
bb:sera versé	AFGKa
bb:serv by	HN@@f
bb:server #	CMLNa
bb:service :	<IV;S
bb:service charge	TF9Ha
bb:service date	(Db;H
bb:service due	6EhO<
bb:service from	GN;Mi
bb:service period	GL7Ln
bb:será el	6IS>X
bb:session #	>>:g@
bb:set for	aHFFD
bb:set up	[=3:Z
bb:settl at	cM=?D
bb:settl before	lMIE4
bb:settl by	kL>@8
bb:settle by	aH<<H
bb:settle up	eN>B@
bb:settle your	fLEH8
bb:settlement date	eFEL=
bb:shall be	5UR6_
bb:shall commence	AKDMb
bb:share of	GMC>^
bb:sheet #	:JHHj
bb:shop by	UIe@*
bb:shop for	aN@BD
bb:shop until	8MEBc
bb:should arrive	NE<;a
bb:should come	aN?CY
bb:should have	6MA:m
bb:should reach	3J:]a
bb:should see	:MGKf
bb:should the	^L^?/
bb:show on	UK>GW
bb:shown are	?K9Hh
bb:shut at	aNG@A
bb:shut for	[M?JR
bb:shut from	FNGLa
bb:shut on	N>YWB
bb:shut to	EN@Gf
bb:si no	5M<[W
bb:sich bitte	=NGcA
bb:sie am	UD38a
bb:sie bis	3DJaU
bb:sie den	eD>X/
bb:sie ihre	4N<^[
bb:sie sich	?M?cD
bb:sie sind	CN@Cb
bb:sie spätesten	gJGI7
bb:sie uns	LLWV>
bb:sight test	JMCFa
bb:sign :	LM?Fd
bb:sign and	BMCaB
bb:sign before	AL>UZ
bb:sign by	7L=]X
bb:sign for	AKT=X
bb:sign on	SK8B[
bb:sign the	EOKa?
bb:sign up	5J52r
bb:since :	LLEIa
bb:since {x}	FLaLA
bb:six month	3C4hF
bb:six week	YMU@I
bb:slip back	>OEf<
bb:slot on	DMGBd
bb:small busines	ALKKd
bb:so before	_NBR4
bb:so by	EI1aM
bb:so is	KMS^9
bb:so it	nM?85
bb:so look	2LFAm
bb:so on	9MbEG
bb:so that	TL?ZB
bb:so the	UFL5P
bb:so we	UN]R8
bb:so your	1GO@h
bb:son terme	JLaJ>
bb:sort it	mME?7
bb:souscrit le	ELAHc
bb:spare part	8JDCf
bb:spend it	3EbJL
bb:spent on	aHUF7
bb:spätesten am	V?RPF
bb:spätesten zum	aLLJ@
bb:st dose	@DE_J
bb:st installment	cNNO=
bb:staat uiterlijk	=KIHa
bb:stand order	NL<VR
bb:start :	DL:Bo
bb:start again	UC@8T
bb:start date	/EG<j
bb:start from	<M]JL
bb:start of	FK8Hh
bb:start on	HDJ3a
bb:start with	bIGG@
bb:start your	DMHFc
bb:start {x}	HLqF1
bb:state pension	FGEJb
bb:statement clos	DMDIh
bb:statement date	6JEHu
bb:statement ending	EI8Ho
bb:statement for	AL;Kg
bb:statement is	BNFKe
bb:statement period	KM7Ll
bb:statement to	HN:Dk
bb:statement will	>JGLc
bb:statement {x}	CMFKg
bb:stay date	MOaN?
bb:stay on	YM9Da
bb:stay up	CN8Fi
bb:still be	8KNRQ
bb:still unpaid	nKEF1
bb:stop on	@:h.D
bb:stop work	7Gj??
bb:street on	EICEf
bb:strike on	IMAIb
bb:student account	@MFLb
bb:su contrato	;GiC8
bb:su cuenta	UW>DI
bb:su póliza	;HPA[
bb:su tarjeta	VAcD3
bb:suite à	9K?Il
bb:sum must	bOMG>
bb:sum not	eNFC=
bb:summer term	LON>a
bb:summon to	ANFGf
bb:sur votre	HY5TM
bb:switch off	=HSJT
bb:switch to	<H;XU
bb:table for	=KBbF
bb:take it	WG@a=
bb:take place	*F9=z
bb:take the	NA<=a
bb:take this	R6]CI
bb:take until	;N<<j
bb:take your	9Ha@F
bb:taken away	AFEGb
bb:taken by	*=_VS
bb:taken from	BCENb
bb:taken off	[^IN;
bb:taken on	_U06G
bb:taken out	>a?NG
bb:tard le	T?JQL
bb:tariff finish	MN=Oc
bb:tarjeta de	CKcF=
bb:tast is	8LG?i
bb:tax #	,H<D|
bb:tax amount	BNKOa
bb:tax expir	LNeO;
bb:tax for	<LYJM
bb:tax invoice	?MEIm
bb:tax of	dJ6IA
bb:tax on	ML_<H
bb:tax return	;M?XY
bb:tax year	1H(Hx
bb:tell me	9MVc>
bb:tell the	4LYIZ
bb:tell us	,HVm%
bb:tenancy is	BNjL7
bb:tenancy start	DL=Jj
bb:term #	MEP@T
bb:term :	F?Z[G
bb:term and	DMiJ8
bb:term are	bNIL<
bb:term ends	@IL?a
bb:term is	<L_HG
bb:term of	9LCEa
bb:term on	8JlK8
bb:term start	IOFEb
bb:term {x}	JO?Kc
bb:termin :	AKAGc
bb:termina el	SEU=H
bb:termina il	>J@Bc
bb:terminat on	6C_>K
bb:terminate on	BEiD<
bb:test :	AL:YZ
bb:test due	<E^[1
bb:test from	DN?Fd
bb:test on	@J8;q
bb:th ave	JO3Mm
bb:th st	=OHOf
bb:than #	<L<Ta
bb:than the	aOLDA
bb:thank for	2GBAp
bb:thank you	ZC=AQ
bb:that come	EOlM5
bb:that fell	<NF?f
bb:that is	V@M^=
bb:that it	dNFR8
bb:that make	<GU;Z
bb:that mean	UD?[:
bb:that take	^J??I
bb:that the	:I6@r
bb:that you	aHa8<
bb:that your	=Ka?H
bb:that £	eNLJ=
bb:the #	Z=E+Q
bb:the $	GKC?b
bb:the above	FOaKB
bb:the account	j?=C<
bb:the agm	PI;7Z
bb:the agreement	3KVHa
bb:the airline	CMDBa
bb:the annual	:LF[L
bb:the arrear	cNJB=
bb:the assessment	bOIJB
bb:the baby	TIB=S
bb:the back	aJDQ?
bb:the balance	bKACE
bb:the ballot	:M@=k
bb:the bank	V9.RQ
bb:the blood	FNEc?
bb:the board	5K>bR
bb:the boiler	7J3Bm
bb:the book	cH8d4
bb:the box	:NC_[
bb:the car	RG_=@
bb:the card	#dMMT
bb:the cash	@K9:m
bb:the claim	ENHe;
bb:the clerk	TNG6_
bb:the clock	JIBaF
bb:the close	ZMS@G
bb:the clubhouse	VK?DV
bb:the collection	CDKJe
bb:the committee	NG@YN
bb:the company	DIW@[
bb:the concert	OJ?1]
bb:the consultation	UM>HT
bb:the corn	DNKHa
bb:the council	@BR8a
bb:the counter	DGFbJ
bb:the courier	>MEFd
bb:the court	aC1CN
bb:the cover	ALcIA
bb:the date	YH;:S
bb:the day	ma&N7
bb:the deadline	WM><V
bb:the deposit	^MX>@
bb:the desk	NJT7V
bb:the difference	M^B>K
bb:the draw	=MEFi
bb:the election	CM=Fe
bb:the embassy	>NH<i
bb:the enclos	?OCUQ
bb:the end	^Gc?6
bb:the fee	aH==X
bb:the final	/_QFQ
bb:the flat	3JX1V
bb:the flood	DI;Gh
bb:the follow	=LGaQ
bb:the form	cJ<8W
bb:the free	;Cc=E
bb:the full	^LE9L
bb:the garage	YIW>G
bb:the gate	2J[6^
bb:the green	>NIAi
bb:the ground	aI@HJ
bb:the half	/OGNq
bb:the hall	/J99t
bb:the harbourmaster	VKH@U
bb:the hear	TI6KV
bb:the heat	cM:GB
bb:the hedge	<L8Za
bb:the holiday	ZK@:N
bb:the hospice	JD?Da
bb:the house	WI3@T
bb:the hut	[N?EO
bb:the instalment	aDDCE
bb:the insurer	6L[CZ
bb:the issue	@JXFL
bb:the judge	bMDEB
bb:the keys	LLdC:
bb:the landlord	SK>Ba
bb:the last	HYf&D
bb:the late	6KGFi
bb:the latest	oIA87
bb:the lease	:KUHT
bb:the library	ULT6T
bb:the lift	8KCDf
bb:the link	>MGW[
bb:the lock	=MAaR
bb:the mail	1Ka2X
bb:the money	wDH&1
bb:the month	iED4D
bb:the new	+^WLO
bb:the next	LC#-n
bb:the night	6KT:]
bb:the notice	RN?VO
bb:the offer	=L=Fk
bb:the office	OH/]H
bb:the old	GCU?V
bb:the one	#]R7d
bb:the online	ZNEW7
bb:the open	[L59Z
bb:the original	=NG[S
bb:the other	_CJX@
bb:the panto	LG?=a
bb:the parish	hLU@7
bb:the parti	NIT?R
bb:the pay	:bFKE
bb:the payment	ABC:e
bb:the penalty	cLEDB
bb:the period	LGDBa
bb:the plan	9GW<W
bb:the pool	9H_:L
bb:the portal	FM<cD
bb:the post	3LARf
bb:the practice	gEGB;
bb:the premis	;Mj?:
bb:the present	@MgL:
bb:the price	;MIMb
bb:the public	=LEGf
bb:the publisher	;KCCe
bb:the rate	]N;?S
bb:the register	aNaA;
bb:the rent	LNL^>
bb:the rest	fI=5E
bb:the result	ENJDa
bb:the revenue	LM?>a
bb:the right	<LbAI
bb:the roman	@LHDc
bb:the room	bJ_;3
bb:the sale	AOELc
bb:the same	iMB3I
bb:the scheme	7JaET
bb:the scrutineer	;M?g9
bb:the season	*IL8c
bb:the second	sJFC-
bb:the secretary	SMZ[5
bb:the shar	OL<aF
bb:the shed	6KVUW
bb:the shelf	6J9eO
bb:the shop	QL0Qa
bb:the sign	?OLXQ
bb:the slip	8ODbK
bb:the snow	;N>Ij
bb:the stand	VN?GS
bb:the statement	@MaKG
bb:the sum	jDCB;
bb:the summer	LNS?W
bb:the survey	AL@ZX
bb:the tenancy	9MaLK
bb:the tenth	lK<F4
bb:the term	XHeA9
bb:the test	AOIGc
bb:the third	YK>^=
bb:the three	]K;IJ
bb:the time	TKcT7
bb:the treasurer	TJ=;[
bb:the trout	NL8>d
bb:the two	<G;?h
bb:the van	QJN<S
bb:the wedd	VJ=5V
bb:the week	ZJD3O
bb:the whole	]MZE>
bb:the will	XH6GP
bb:the winter	@LAJb
bb:the work	DLF<b
bb:the year	OCL4X
bb:the £	O?<3Z
bb:the €	JJJ;]
bb:them in	aODU<
bb:them to	UI@?Y
bb:there are	?OHJe
bb:there by	AN39i
bb:there is	5KKIe
bb:they'll be	;K>f>
bb:thirty days	YI_C8
bb:this amount	DII=b
bb:this bill	PK:Ec
bb:this by	ma@Q#
bb:this card	DHF>a
bb:this certificate	KOeK;
bb:this date	<MA@i
bb:this estimate	=J:Bi
bb:this flyer	?L@Df
bb:this form	<MCBf
bb:this from	a7GMK
bb:this invoice	>N>Mh
bb:this is	aJ=@I
bb:this isn't	TLF?Q
bb:this letter	NK^J>
bb:this month	GC9D_
bb:this must	gN@F<
bb:this notice	FL9Gj
bb:this office	>M>^T
bb:this on	LaIBF
bb:this one	aLj<0
bb:this period	7GIJj
bb:this policy	CLbFB
bb:this price	+I7Bu
bb:this section	IL=Md
bb:this sum	aM@CL
bb:this to	ME>>_
bb:this up	gLC:C
bb:this will	9]VJF
bb:this year	dJ:GI
bb:this year's	[M=Fb
bb:those of	WI;GS
bb:three days	ML>=]
bb:three lump	?OFOb
bb:three year	BMfI<
bb:through :	4Gg=B
bb:through on	QE3HZ
bb:through the	]K]=B
bb:through to	>LYEN
bb:through your	aC5^C
bb:ticket #	<MYIU
bb:ticket is	>LECc
bb:ticket on	BMU@a
bb:ticket to	aM_@>
bb:till #	3HbCI
bb:time :	6KB@l
bb:time and	>MQFY
bb:time between	?NK@d
bb:time limit	kHEI5
bb:time on	cZZ75
bb:time to	aJ=a4
bb:time until	=NHaD
bb:time up	aMJL8
bb:title date	FMFLa
bb:title title	EMFKa
bb:to #	EEK"e
bb:to :	SIc9?
bb:to a	/D]4T
bb:to akela	VMHX@
bb:to an	<IQ@U
bb:to any	TK9WD
bb:to appear	@NADi
bb:to arrive	mMC3:
bb:to be	v9IZ&
bb:to change	@OJd<
bb:to clear	kOG:>
bb:to come	]GW9D
bb:to date	pLY=*
bb:to drive	UMbJ7
bb:to finish	:K*:p
bb:to follow	JNB?Z
bb:to give	NKO5^
bb:to have	aJ_I2
bb:to its	/F_6L
bb:to leave	6>b<Q
bb:to look	>M<bJ
bb:to make	JJ=B_
bb:to me	sM?P-
bb:to midnight	YNeH6
bb:to mr	YL:i1
bb:to our	?L@Fm
bb:to pay	U="&]
bb:to play	BNCGa
bb:to reach	dJ/Y6
bb:to remain	KLgC9
bb:to renew	>M/Me
bb:to repair	DN<Gd
bb:to run	AMf=>
bb:to say	]NUG?
bb:to see	kL>A:
bb:to send	KH85g
bb:to start	>OF?e
bb:to stay	QMn@-
bb:to stop	ZG?8U
bb:to take	@NEBe
bb:to the	a;?b<
bb:to this	8N7k<
bb:to those	cNFT6
bb:to us	kF;]3
bb:to visa	BDDMa
bb:to work	MObL>
bb:to you	"?Q8~
bb:to your	(S+<}
bb:to {x}	TH@AY
bb:to £	?FJHc
bb:took out	IMfK8
bb:top it	eNAE>
bb:top up	B_T6M
bb:tot en	P@SXB
bb:town hall	RLH?T
bb:trade in	;OFCi
bb:train #	QM8Ca
bb:train on	JK9Eg
bb:transaction date	:MLMc
bb:transfer on	EGCIb
bb:transfer the	XMH>N
bb:transfer this	>GKMd
bb:transferr to	ANCMa
bb:travel cover	IMaFA
bb:travel insurance	>LTGV
bb:treasurer by	kMA=4
bb:trial of	AItL+
bb:trip date	?KaHE
bb:try again	SGI?U
bb:try your	iD>H6
bb:tuesday {x}	@OCaM
bb:turn #	?NYIN
bb:turn into	_MQI=
bb:twelve #	IN;Of
bb:twelve month	IOeL;
bb:two days	Jc6@J
bb:two part	ALCLc
bb:two week	GLE:a
bb:two year	8KuC/
bb:u het	IJ@9a
bb:u krijgt	:G<Ch
bb:uiterlijk op	aF;]4
bb:uiterste betaaldatum	gAAB;
bb:um ausgleich	fKD<C
bb:under guarantee	JNbM?
bb:under the	VA<9V
bb:under your	DKgN9
bb:unfit for	NO@Nb
bb:unihakka international	IJGFa
bb:unit #	2HW[O
bb:unles you	?Kp29
bb:unpaid after	MG:C^
bb:unpaid on	nJCH1
bb:until #	0LP;c
bb:until :	9G_3F
bb:until after	DL0?j
bb:until the	[KR6H
bb:up at	4MT<a
bb:up before	TN:B[
bb:up by	fAE5M
bb:up for	?KQIU
bb:up from	ANBJe
bb:up front	bMIIA
bb:up in	GOJKa
bb:up is	<J<aM
bb:up on	/+o(G
bb:up till	=LXCT
bb:up to	K<XQJ
bb:up until	AH0b_
bb:up with	f?72J
bb:update your	NH<>a
bb:us a	?N=k3
bb:us before	SH"jA
bb:us by	aBXZ(
bb:us have	jK:L.
bb:us in	IN:P]
bb:us is	9Ka:K
bb:us know	6MgEA
bb:us no	RO?ZF
bb:us on	K<A"e
bb:us the	[L5YB
bb:us to	ZL;a0
bb:us until	/J<Qc
bb:us what	GOAd>
bb:us your	>K:eK
bb:usd due	aLLKA
bb:use by	5C<Dm
bb:use code	=K8]O
bb:use it	/Fi2O
bb:use them	DMf;9
bb:use until	BMJ?Z
bb:used by	9Lf>A
bb:used for	6FaDO
bb:used until	FMoE1
bb:used up	6L^=M
bb:uw betal	DI?Fb
bb:uw rijbewij	GIiD5
bb:v #	?KQVR
bb:valable jusqu'au	<DI9b
bb:valid #	@M[HK
bb:valid after	ALbJB
bb:valid for	8G[DQ
bb:valid from	EE;Gi
bb:valid on	>HPFU
bb:valid only	?NQ@V
bb:valid through	BJeK>
bb:valid thru	E>]CH
bb:valid to	?Ed6C
bb:valid until	5AS(W
bb:valid up	DMnF4
bb:valid upto	@J^HF
bb:validity :	IIaBB
bb:validité :	<Gh;;
bb:value date	XH;@U
bb:value of	BIBHe
bb:van de	:I7aL
bb:van {x}	aIT1D
bb:van €	HB:;_
bb:vence el	XEcC2
bb:verliert am	GIbI>
bb:verloopt op	<B^;J
bb:vers le	:D>X[
bb:versé le	=CDCf
bb:verzoeken u	cKIE<
bb:visit :	BL4Co
bb:visit of	dH@>B
bb:visit on	CLCCh
bb:void after	2?h=B
bb:von #	QM3;Y
bb:voor de	;JZ^>
bb:voraussichtlich am	<HDJf
bb:vote by	=ODe>
bb:votre abonnement	6XX@L
bb:votre carte	@Fd9D
bb:votre compte	IZ<WI
bb:votre contrat	@I^EI
bb:vous avez	TD8UE
bb:vous disposez	X>?[?
bb:vous est	:KAAf
bb:vous seront	>LJHd
bb:válida hasta	7C[:L
bb:w e	YH8CU
bb:wage on	^>:<L
bb:want by	[G/PK
bb:want it	dLC]/
bb:want the	[NWN8
bb:ward #	AHEFf
bb:warranty ends	MKhK6
bb:warranty on	:HT=X
bb:was cancell	MN9Ng
bb:was due	EH80g
bb:was grant	KNaLA
bb:was install	NO@Na
bb:was last	JL<Ma
bb:was on	9K@Lm
bb:was paid	7LDKj
bb:was payable	8NLMg
bb:was taken	>GBJn
bb:was to	AO<Jh
bb:was written	MN?Mb
bb:wash machine	BJ]=V
bb:washington #	<LeK<
bb:water from	?MMLX
bb:water on	JNEKa
bb:way and	CMJMa
bb:we are	RK<>[
bb:we can	aI/QS
bb:we confirm	DNALc
bb:we don't	?LW[C
bb:we expect	cLKFB
bb:we get	_M@AK
bb:we got	5FEEk
bb:we had	1_>EX
bb:we haven't	XI^6@
bb:we hope	aMJ>I
bb:we keep	fNWC5
bb:we last	JMCGb
bb:we must	gNR;;
bb:we need	_K9c'
bb:we receiv	2JJJm
bb:we receive	cNNM>
bb:we renew	CLBJb
bb:we shall	d^Q79
bb:we start	SM>BX
bb:we want	FM=A^
bb:we will	VQW4H
bb:we won't	7LINh
bb:we wrote	<L?Lm
bb:we'd be	aMKGA
bb:we'll charge	1nDI7
bb:we'll collect	X_J@7
bb:we'll have	j?04I
bb:we'll keep	YJPa1
bb:we'll look	T=@7Y
bb:we'll pay	-=JFu
bb:we'll send	5A46r
bb:we'll take	VY>KE
bb:we'll transfer	8KKHi
bb:we'll try	a<?=H
bb:we're clos	;Ja<R
bb:we're open	COKKa
bb:wedd of	9J>=g
bb:week #	DI9XY
bb:week :	XLI_>
bb:week ahead	aG=U<
bb:week and	SMaH=
bb:week before	hI<:<
bb:week ending	;D=Ih
bb:week from	AMKKc
bb:week of	-H:8w
bb:week start	@M]DJ
bb:week to	ALQ?Z
bb:weekend :	EM=Kd
bb:well fargo	@BFJa
bb:went through	7LDNi
bb:went to	INAIc
bb:what you	_J;YA
bb:when :	[]5Q?
bb:when it	aJXO=
bb:when the	aJY;;
bb:when we	dIJN>
bb:when you	kA(4I
bb:which by	CMBaB
bb:which is	aFN4J
bb:which should	eNK@=
bb:which was	GOAKa
bb:which we	MLS@R
bb:which will	5]5aG
bb:which you	JJ]a:
bb:who will	JMCMa
bb:wie immer	UW?AH
bb:will arrive	8I=Em
bb:will be	"ZJ8n
bb:will bring	8IB>g
bb:will call	4IWZL
bb:will cease	<BaBF
bb:will close	4GH@f
bb:will collect	OdMF>
bb:will come	E;J<e
bb:will commence	DNGJa
bb:will do	aL[@9
bb:will expire	0<LcF
bb:will go	ca5C9
bb:will have	1HO7f
bb:will leave	(hEJG
bb:will no	;H_BG
bb:will not	6D>@m
bb:will pay	.=^Fc
bb:will reach	5G;Ho
bb:will renew	aF6MJ
bb:will send	1HGEo
bb:will show	?LHMf
bb:will stop	>IgG;
bb:will take	g@KL=
bb:will telephone	ENFKa
bb:will terminate	HKhI9
bb:will therefore	:FOJa
bb:wilt u	MLCZ@
bb:wind up	:FYAN
bb:window clos	bJA>E
bb:wiped on	:G]BL
bb:wir am	S78>Z
bb:wir bitten	eIGB<
bb:wir buchen	kCJO5
bb:wir ihnen	;LFKg
bb:wir überweisen	8KJLg
bb:wird am	QJT7L
bb:wird bis	<MDEe
bb:wird ihnen	AKLLa
bb:with code	BNDGc
bb:with effect	7EYDQ
bb:with fine	gL?F8
bb:with me	jOI>:
bb:with our	CL;Ff
bb:with thank	BLKLa
bb:with the	JZRZ?
bb:with this	<H;bR
bb:with us	G?Z/a
bb:with you	"BP'z
bb:with your	<SP[R
bb:withdrawal date	gIBM;
bb:withdrawn on	WKaI=
bb:within #	bD1a2
bb:within the	_JF4J
bb:without a	;G5ZW
bb:without fine	fMFH;
bb:without hot	IL<Gd
bb:without it	QM@>X
bb:without surcharge	aJEH>
bb:won't be	-G3>u
bb:wordt op	_H<CK
bb:work :	<JNBZ
bb:work at	?NYGQ
bb:work day	>IeHB
bb:work days	:J=9l
bb:work in	6L>;k
bb:work on	<GT=V
bb:work out	CL<Ki
bb:work until	HOJaD
bb:world book	CMEAd
bb:would have	/H5?u
bb:would like	gOH>?
bb:would you	YNEY:
bb:writ by	3LeM6
bb:write to	5MWd=
bb:written off	<MFJe
bb:written on	AJBLf
bb:wrote on	?MHMe
bb:wurde am	BJ=Lf
bb:x #	>I?Bf
bb:y last	HMGKa
bb:year #	DB-6y
bb:year and	8Lw@*
bb:year clos	@LmH2
bb:year ended	;H9Ho
bb:year ending	*BCDh
bb:year ends	IJ6Lk
bb:year from	-L-M|
bb:year guarantee	GNaM@
bb:year on	6I[F[
bb:year start	9M]ML
bb:year to	HDI7]
bb:year until	^MUH9
bb:year {x}	?K'J}
bb:year's cover	NO>Nd
bb:yes by	>M<Q^
bb:york ny	bGLK>
bb:you #	4G9:r
bb:you :	aC56N
bb:you a	ZLM?G
bb:you and	UM5aD
bb:you are	7Da#U
bb:you as	SMhG4
bb:you asked	<NRGY
bb:you at	+Ji7Q
bb:you back	0MCAm
bb:you before	aNDAH
bb:you book	1KLOa
bb:you bought	5JWCV
bb:you by	5>C@q
bb:you can	@?=iQ
bb:you can't	9LCdU
bb:you cannot	YN]E<
bb:you collect	fNKF;
bb:you come	;MXC_
bb:you could	aL@?M
bb:you do	bJ;5G
bb:you fly	ML._S
bb:you for	>B:=l
bb:you gave	=MYJQ
bb:you get	XM]A<
bb:you had	:MDDg
bb:you hand	NL=<Z
bb:you have	TAo@5
bb:you haven't	5K]TI
bb:you hold	)G~6+
bb:you in	@L9_S
bb:you is	:KXEP
bb:you last	@H7Ek
bb:you let	OLNY:
bb:you may	.HVXP
bb:you moved	CM;Ei
bb:you must	IGmX"
bb:you needn't	5L>Bl
bb:you no	;OZ>X
bb:you on	S@"Fb
bb:you order	TJ2:^
bb:you owe	mH48=
bb:you paid	"JH?z
bb:you pay	xEIP%
bb:you pick	fJDJ<
bb:you say	;bBJK
bb:you sent	AOKFa
bb:you settl	0LCJn
bb:you settle	fLGI9
bb:you should	+J]3b
bb:you sign	*JaQJ
bb:you sort	aOIGB
bb:you stay	@MZ<T
bb:you tell	4LdP<
bb:you the	"H=7~
bb:you through	6L^AM
bb:you told	JN=Gf
bb:you took	IMfK8
bb:you transfer	eNJH;
bb:you travel	cNQ<:
bb:you until	fGK[6
bb:you up	[M_86
bb:you used	AO=Hf
bb:you were	FK.>k
bb:you will	PBP9T
bb:you with	JM?D[
bb:you £	@EDKc
bb:you'd like	UMH]>
bb:you'll be	;L9Vb
bb:you'll have	*HO3q
bb:you'll see	[H<>K
bb:you're in	JOKe;
bb:you've been	KMBGd
bb:you've got	YLCZ>
bb:your #	bDW5B
bb:your account	[D1+Z
bb:your addres	:J]MQ
bb:your application	IK@Ba
bb:your appointment	?J4@t
bb:your balance	+CdMJ
bb:your benefit	aD;?P
bb:your bill	TH<IV
bb:your blue	KMaN@
bb:your boiler	O@JGW
bb:your by	dLE@@
bb:your car	=FC>e
bb:your card	_P8"R
bb:your case	SG9:[
bb:your check	]H;>P
bb:your cheque	k]<;1
bb:your child's	1GVPY
bb:your claim	?D<@k
bb:your clos	BMLOa
bb:your complaint	@HB>f
bb:your contract	9Hj?<
bb:your course	MO>Ic
bb:your cover	?LVIN
bb:your deposit	QM:@_
bb:your door	:IK8a
bb:your driv	NObO>
bb:your electricity	@L<^X
bb:your employer	=IHFe
bb:your favourite	>GIA^
bb:your final	O?aAB
bb:your firm	WJ:CT
bb:your first	*DGVd
bb:your flat	5ID@f
bb:your flight	IM?Jc
bb:your form	<LA^P
bb:your free	]FK]<
bb:your gym	EKdG<
bb:your health	DN=aJ
bb:your holiday	NC@GX
bb:your home	NJfH:
bb:your hotel	HHBEa
bb:your house	?NBYa
bb:your invoice	7KLOi
bb:your is	GLeLF
bb:your kitchen	@JB=a
bb:your landlord	?NEKc
bb:your last	1BF?h
bb:your late	[JM>K
bb:your lawyer's	GJ:?d
bb:your lease	=CXFN
bb:your letter	JMELa
bb:your library	KNgM9
bb:your long	IL@Na
bb:your membership	?IDGa
bb:your money	WO[K:
bb:your mortgage	aIFFB
bb:your name	<Ljd-
bb:your new	3Y"Zi
bb:your next	aG%RP
bb:your nominat	:IIKg
bb:your number	RH;[N
bb:your old	JFO9W
bb:your on	TF:>X
bb:your own	CLU_?
bb:your parcel	;K;=h
bb:your part	kMC?6
bb:your passport	8HWf9
bb:your password	?BS?T
bb:your pay	6h@EJ
bb:your payment	h1,7L
bb:your place	[N?<M
bb:your plan	=LgK<
bb:your policy	8HaDK
bb:your post	AMbG?
bb:your premium	hMCK8
bb:your prepaid	aJ]H9
bb:your present	EJkG6
bb:your previou	IO4Ll
bb:your record	LN=Ka
bb:your registration	ALaKD
bb:your renewal	MM@Ja
bb:your rent	a<H>G
bb:your replacement	@MB@c
bb:your request	CM<YX
bb:your return	<LA0s
bb:your road	<I;>h
bb:your salary	.Y:Fa
bb:your saved	7aFIU
bb:your saving	)V9@h
bb:your scan	GNHBe
bb:your season	FMcI?
bb:your seat	bME_1
bb:your share	fJ>=?
bb:your shop	ZKYB>
bb:your spring	HJ6=d
bb:your start	>L;[^
bb:your state	FGEJb
bb:your statement	dL>I@
bb:your storage	EMdJ<
bb:your street	AJ5Bk
bb:your tab	HMGKa
bb:your tax	OK1cE
bb:your tenancy	BFDCa
bb:your ticket	KL_=G
bb:your to	mID<<
bb:your trial	CMeK?
bb:your two	:JgDG
bb:your until	6KrE0
bb:your van	INiH6
bb:your vehicle	LGa<@
bb:your wage	d>7[=
bb:your wallet	eLQ?=
bb:your was	GMFId
bb:your water	dG7HN
bb:your way	<G@Ai
bb:your will	6FRZQ
bb:your work	:Ih=A
bb:your £	KC?F]
bb:yourself by	mLF?3
bb:zahlbar bis	]?12O
bb:zahlen sie	mIB6:
bb:zahlung bis	eMCD>
bb:zeit vom	NOANa
bb:zeitraum :	KNCKa
bb:zeitraum {x}	@L=Ki
bb:ziehen wir	LcCC<
bb:zone #	GMDFf
bb:zwei wochen	gJK=8
bb:{x} #	Y;a4A
bb:{x} $	Z"8FL
bb:{x} :	iJU<8
bb:{x} ;	QDSa>
bb:{x} a	>L:Hl
bb:{x} al	ZI=8O
bb:{x} annual	DIE@e
bb:{x} at	YM^c1
bb:{x} au	6G_DH
bb:{x} balance	CLMNb
bb:{x} bis	/Eb5I
bb:{x} date	kJFG>
bb:{x} december	INELa
bb:{x} direct	E?OOa
bb:{x} ending	INgO9
bb:{x} expir	NOcN=
bb:{x} for	;L=Gj
bb:{x} in	ZL>KQ
bb:{x} interest	;KLMf
bb:{x} is	TO7Jc
bb:{x} issu	NP9Og
bb:{x} late	9KGMf
bb:{x} lift	AM=Hg
bb:{x} not	;I8Km
bb:{x} on	cMBJA
bb:{x} or	NI;TR
bb:{x} payable	<OMOb
bb:{x} payment	SC9Me
bb:{x} please	;MJDf
bb:{x} r	5EJMn
bb:{x} report	KLDJa
bb:{x} rt	EJJKc
bb:{x} so	VI<8W
bb:{x} through	/AFBa
bb:{x} thru	DK5Gm
bb:{x} till	EN:Mh
bb:{x} to	,C_9Y
bb:{x} tot	BLZ<L
bb:{x} until	-FX[H
bb:{x} will	@LDFd
bb:{x} y	YL:GP
bb:{x} your	GN@Kc
bb:{x} {x}	^F9DO
bb:{x} £	Zn2;)
bb:£ #	ea*,I
bb:ª parte	<LFIe
bb:ª rata	bKFF?
bb:à la	cG>?A
bb:à payer	aC38H
bb:à rendre	EB8j3
bb:à régler	_B7;I
bb:à son	JLaJ>
bb:à votre	ELEIb
bb:à échéance	9HVCS
bb:échéance :	b@]H4
bb:échéance le	<IXEP
bb:über #	7G9Fm
bb:überweisen sie	gH>4E
bb:überweisen wir	;KHKf
bb:überweisung bis	nG=<1
bb:€ #	KU1,c
bb:€ am	TaEL4
bb:€ bitte	eLF=>
bb:€ fällig	dLGJ<
bb:€ jusqu'au	jKGK7
bb:€ le	rHFI.
bb:€ si	bMKD@
bb:€ vous	?MLLb
bb:€ wird	<:GKk
f:!	20^[S
f:#	<EFFs
f:$	OCK>Y
f:%	_=RHD
f::	H;GLc
f:;	Y9Ta>
f:?	QiXE8
f:aan	DM^^7
f:ab	88aUL
f:able	aIW:?
f:about	#<X9j
f:above	SAY6J
f:abschnitt	BMCGc
f:accept	?FF[X
f:acces	9N9ZZ
f:account	W]>>N
f:accountant	<KX@Y
f:accru	eK;CB
f:ach	@JLMd
f:act	?M?Ie
f:action	Z:<FQ
f:add	bD[47
f:added	fC8AJ
f:addres	JEc<G
f:adds	IG?Ac
f:adjust	>LINf
f:adjustment	?JZGO
f:admin	=KCJf
f:administration	?IABg
f:adult	DKA>g
f:advance	0HPTU
f:advice	WN?EU
f:advise	EMEMb
f:affect	?OPaG
f:afraid	BNa>O
f:afresh	@Oj@8
f:after	j=f81
f:afterward	HJZ;M
f:again	APo3B
f:against	DFiP9
f:age	9KRCa
f:aged	MOANa
f:agency	DDK?]
f:agent	XF5@]
f:agre	aK=FI
f:agreement	aB@<L
f:agréer	TML<T
f:ahead	?FWPQ
f:aid	<=TB^
f:akela	[KG@N
f:al	XDO=O
f:all	A96Ir
f:alle	6GY9T
f:along	>LE@j
f:already	N933r
f:also	fULP9
f:alter	a<^I;
f:alway	bF-DY
f:amount	RLQ*R
f:ams	CNJGf
f:amt	^GB<H
f:an	:O]TH
f:and	K@L_P
f:andernfall	_K8Z;
f:annual	ZBXV;
f:another	MVlF5
f:answer	3F@[b
f:ante	eAI5B
f:antrag	@IaEG
f:anybody	>KW<Y
f:anyth	R5KIZ
f:anytime	9N;?i
f:apk	DMAEe
f:apologi	1JGFp
f:appeal	dKB7O
f:appli	REa1L
f:applicant	GM@Le
f:application	CG]a<
f:appointment	/EHkF
f:approv	@G3;o
f:apr	8H?Hj
f:april	;EMB_
f:aprè	aI29U
f:arbeiten	^ORI@
f:are	aL_F7
f:aren't	DMfH<
f:around	BJn5?
f:arrang	aM<;Z
f:arrange	FL__3
f:arrear	gX9;>
f:arrest	9N;aO
f:arriv	:H>W[
f:arrive	*]I]P
f:as	0;HdY
f:ask	?TUOR
f:asked	>BMbK
f:asking	DJ@Fh
f:asks	EN][<
f:assessment	=H2@m
f:assessor's	FNALd
f:assur	VIZ:F
f:attach	^F=?N
f:attend	/FITW
f:attestation	DJ?Ic
f:attract	eJ6T3
f:au	I=VXG
f:auch	>KJa>
f:aucun	@J6Ak
f:aucune	AK;Hi
f:auf	P:a3I
f:authority	KIZ@K
f:auto	;=_2M
f:automatic	KIaDB
f:automatiquement	IM6Li
f:autopay	W:HGT
f:available	]^LV6
f:avant	C<^RG
f:avec	>IW@S
f:average	?LYKN
f:avis	daB>6
f:avoid	ZYB>G
f:award	6KADo
f:away	aVe=0
f:b	B>V/]
f:back	J8Q*b
f:badge	@J^GI
f:bag	FNR;a
f:bags	:L>W_
f:bal	8EgM>
f:balance	(DC@{
f:balie	GLaD@
f:ball	RN<_?
f:band	@KJ@d
f:bank	PG8:c
f:bar	dG;?A
f:barn	6J:cJ
f:base	>J:Ap
f:basic	5HSJX
f:battery	ONaK?
f:baz	bH:9E
f:be	E?c]A
f:because	J@Y:S
f:bed	FD=8f
f:bedrag	2J98t
f:beforehand	4Z_CF
f:begin	lAL>=
f:beglichen	CJ>Kf
f:behalten	@L[IN
f:bei	c>H.L
f:beim	XDa?:
f:being	XAA:[
f:beitrag	N>K<X
f:beiträge	FJ9Dh
f:bell	8LB?l
f:belong	@LDLb
f:below	;ET9Z
f:benefit	"]=1q
f:best	JG1Va
f:betrag	F?J8_
f:better	RKi>8
f:between	+C)Uc
f:beyond	:Jb>K
f:bezahlt	VK>IP
f:bien	LM?E[
f:big	3HFeC
f:bij	VEV=F
f:bike	BNGFb
f:bill	c/++W
f:biller	kIF>6
f:bin	VG8EW
f:bins	aMMFD
f:bis	KNa'L
f:biscuit	@JIH]
f:bit	<MQXN
f:bite	hICC@
f:bitte	Z.V"P
f:bitten	>M;Ef
f:bizum	N?=FW
f:black	9E5hC
f:bleibt	WV>CI
f:bles	1eEHP
f:blijven	8@n85
f:blood	>IO=^
f:board	?GW;Z
f:boat	aM_F7
f:body	HLCEa
f:boiler	;JNaG
f:bon	AMAaC
f:bond	YI6YN
f:book	D5CoE
f:booklet	=EA]J
f:borrow	9LJAi
f:borrower	JN?Ne
f:both	1IFaN
f:bowl	DOKLa
f:box	5BJS_
f:boxe	?I:;k
f:boy	GLDEf
f:bpay	dGE9A
f:branch	9CXRT
f:break	:Je;B
f:breakdown	;JOL]
f:brief	=KZg5
f:bring	NP;YP
f:broken	=KEIg
f:brought	:Ha@P
f:building	MNcO=
f:bus	BI8Sf
f:buse	GNB@f
f:busines	^GI;K
f:but	N?WJL
f:buy	J>YVG
f:by	K@>Pa
f:c	M@X0S
f:ca	<L<3q
f:cabin	RNM_=
f:cachet	IJcH?
f:café	>L=7j
f:calendar	CKaHF
f:call	2:UeD
f:came	ZI>RH
f:can	;ZZRK
f:can't	?;rY-
f:canal	BLG;j
f:cancel	UZSa4
f:cancell	VD6@a
f:candl	@LEGc
f:cannot	PBb[4
f:car	AGbJG
f:card	SUM]=
f:care	5BaEW
f:carpet	<L??i
f:carri	A@J]S
f:carry	=FeBD
f:cars	;J>;h
f:carte	PH^?C
f:cash	dOSX.
f:cashier	6G<;~
f:cat	BMDEc
f:caus	3^AHa
f:cent	EEa>F
f:centre	XAT]9
f:certificat	;JL:a
f:certify	CL9Gj
f:cette	MBa>I
f:chair	aLKHB
f:chairman	^G:<S
f:chambre	AL>Dh
f:chang	<ZS9V
f:change	ANT>Y
f:charg	QZC1W
f:chat	YL<?W
f:check	Q:JYL
f:cheer	CHQ-m
f:chequ	jLFE;
f:cheque	[aK5D
f:chf	HM9Hl
f:child	HB-Ar
f:chocolate	=LFBd
f:choose	3=nN:
f:chp	HLJIa
f:christma	+IA1|
f:chèque	aLHL@
f:ci	XBa>@
f:ciao	OK>E_
f:claim	CGI.l
f:claimant	DLFJb
f:class	]KZ>=
f:clean	QJN?W
f:clear	J>aBQ
f:clearance	=NNOc
f:clerk	GH=?d
f:client	KH@Ce
f:clinic	OD3Oa
f:clos	8?ITc
f:close	QEM3Y
f:cloth	TK>PS
f:coach	7GEYQ
f:code	X<MGM
f:coffee	BJT_>
f:cold	XJ<YO
f:collect	,U[JW
f:collection	]K^C<
f:com	aLA7J
f:come	Q=CZP
f:comment	?N;_J
f:commission	;E=VU
f:committee	C@;gN
f:company	OA]5I
f:complete	EMbFB
f:compte	M@FYJ
f:con	7@Z4[
f:concern	@JAIg
f:concert	UE5CY
f:concession	7D;=n
f:condition	7DaAO
f:confidential	5B:?o
f:confirm	3I<Au
f:confirmation	:@::k
f:consumption	EM=Ki
f:contact	8B6Xb
f:continue	AKjH8
f:continuou	CL>Fe
f:contract	,?Z7V
f:contribute	fL?D=
f:contribution	.J;_^
f:contrôle	BLDGd
f:copi	LHF6e
f:copy	H?E0g
f:corner	?NA>o
f:corporation	^H?9S
f:corrigan	DMBDb
f:costume	aJ;@S
f:cottage	SJ?aF
f:could	K@OVP
f:council	1FF9q
f:count	YJI:R
f:country	IJZ?M
f:county	>DR;d
f:coupon	FLADb
f:cour	dJ>BM
f:course	RGi;9
f:court	bC5.X
f:cover	V;^7H
f:coverage	OFa8E
f:cr	<EJJj
f:credit	%?SKt
f:cross	bHK9B
f:crown	AMaIC
f:cs	=NIFe
f:cuenta	HM<Md
f:current	2EW<_
f:customer	^AN/N
f:cut	<I9An
f:d	C=U.X
f:da	FAd1K
f:daarna	aCj).
f:dahin	aCN@C
f:daily	aJYD@
f:dal	CDB@a
f:dan	UBa7;
f:danach	f?g/.
f:dank	:D8@l
f:dann	?LbAD
f:das	[=NOD
f:data	8Za<B
f:dated	IJ5<j
f:daten	?KJIa
f:day	S<_KA
f:days	PYV4I
f:dd	EIGFa
f:de	BTkQ8
f:deadline	6BCJl
f:deal	BL:=j
f:dear	".0b_
f:death	@K6Jp
f:debit	Ba"Bl
f:debt	lM==7
f:december	lD8A4
f:decision	PJ;aC
f:declan	FH=Dc
f:deduct	87;Fq
f:deductible	8GaCH
f:deduction	XK@MM
f:default	dKEM>
f:del	G94Ta
f:delay	UK;8]
f:delight	[NOb6
f:delinquent	mKKL3
f:deliver	KH.Aq
f:deliveri	BO?Ei
f:delivery	0D/Hu
f:delà	aI[@:
f:dem	a<Y8@
f:demande	:D^<I
f:den	Q6^"M
f:departure	BL?Ig
f:deposit	0<;Yf
f:depot	XLH]=
f:der	F3QVO
f:des	G>HQW
f:desc	DNHGe
f:description	^?E5P
f:designation	LOFJa
f:desk	HGd3I
f:despué	c?H]5
f:deux	8JHHb
f:di	/@MfA
f:diagnosi	AKDHd
f:dial	[NbM6
f:did	PJ:=a
f:didn't	?EDCh
f:die	GTf,F
f:dies	AJ?Hc
f:dieser	>MGLc
f:different	>aEMD
f:dinner	:DY_?
f:direct	I9#Gx
f:director	@HFKa
f:disc	>IOOW
f:discharg	]I>:Q
f:discharge	BK>Hk
f:display	<EfDB
f:disregard	@O@Lf
f:distingué	TML<T
f:district	@HG?a
f:diversion	DJ=TZ
f:do	"KRSh
f:doctor	KHl>@
f:document	DHaBL
f:doe	MNaOA
f:doen	?J9Jj
f:does	=9d2T
f:doesn't	JCG9a
f:dog	EMaCL
f:dogs	;NKHh
f:doing	2LU_E
f:dollar	FMHIb
f:don't	92rOC
f:donc	>LBKf
f:done	@CEeK
f:door	BB%Qe
f:dose	8DB5o
f:down	A]_6J
f:dr	:G<4v
f:draft	bHC<D
f:draw	NKT?X
f:drink	?LAEe
f:driv	TJh85
f:drive	?G^SG
f:driver	aGDRC
f:drop	LE8YS
f:du	X>(TS
f:due	]9-:_
f:duration	ILbJ>
f:dust	ANGGd
f:duty	bKU:7
f:défaut	gMGJ:
f:démarche	GL<If
f:día	U>Z;G
f:días	=MO>c
f:dû	7DKMk
f:e	B6SZL
f:each	NPRe;
f:earlier	5In9E
f:earliest	[L_G7
f:early	8<=4r
f:earning	IL8Kd
f:easter	BHa0Z
f:easy	@JMd:
f:eat	@B^6N
f:economy	=F:1o
f:education	?J]@K
f:ee	@C>?g
f:een	7Db/O
f:eerste	BLKKa
f:eigen	ADZ;J
f:eight	3_M[C
f:ein	Z6a-A
f:einbehaltene	<J=Fk
f:eine	QEf<9
f:einen	>IaIL
f:einfach	5JJaH
f:eingegangen	^J?KG
f:either	QJ<UR
f:el	I3c"M
f:electric	?LHJe
f:electricity	cE;EF
f:eleven	@M=Cg
f:else	9EVXN
f:elsewhere	FOeJJ
f:email	*ANZe
f:emergency	;MA[O
f:employee	DJ7Hk
f:employer	>ILE_
f:employment	7BN:_
f:empti	JOBJc
f:empty	5LmW6
f:end	L@@2e
f:endet	BJ:@i
f:ends	V?%US
f:energy	ZF<@W
f:enforcement	eOIH@
f:engineer	<F#eR
f:enjoy	9K_aD
f:enough	XfN;4
f:enroll	XG6Bi
f:enrollment	BHFFa
f:enrolment	aE=DF
f:enter	<MI<k
f:entitl	HNBHc
f:entri	MKbZ7
f:entro	PF2]E
f:entry	2GLZX
f:entstehen	GKBDa
f:envelope	JF=R]
f:equipment	CMH?d
f:er	:FOAd
f:eras	FNg>=
f:erhalten	0D->x
f:erhoben	jLCG5
f:erledigt	?JFLd
f:es	P54aT
f:ese	BIe@=
f:este	2MDEo
f:et	?<_WE
f:eur	<@JPY
f:euro	NDK3[
f:even	E@*Vb
f:evening	HNHEa
f:event	FOBJc
f:everybody	5H?Rb
f:everyone	5]P7V
f:everyth	aG<ON
f:exactly	GO@Kb
f:exam	YF/8[
f:examination	cG@9H
f:example	8M<Lp
f:except	IbCI?
f:exces	@L8Gl
f:exchange	=J]?R
f:excit	9MKBg
f:excus	HODBe
f:exmatrikuliert	YG?JJ
f:expect	8DRP[
f:expens	;N?aO
f:expir	E;8aS
f:expiration	BL=Ll
f:expire	PMa:A
f:expiry	1DC?q
f:explain	<NABj
f:extend	6Hb8H
f:extension	R[Z9A
f:extra	OCZ:O
f:f	:?UaE
f:face	]N7IY
f:factura	L;GEZ
f:facture	WPa>:
f:fail	fI_<4
f:fair	?Nc7X
f:faire	:I:En
f:fait	?L_FF
f:faithfully	cNIM>
f:fall	dEN7B
f:fallen	GL9Gg
f:famili	fIBR:
f:family	6CGj=
f:fare	3FSRV
f:farm	aHDCC
f:fast	;LZSM
f:father	ZMJ[>
f:fault	@LM@a
f:fecha	BF@?i
f:fee	NK1bO
f:fees	>DRLW
f:feet	7K[]F
f:female	BMBJf
f:fetch	?LWCX
f:field	?CE<a
f:file	eETN;
f:fill	)EfAW
f:final	]^,GP
f:finance	KEZ:L
f:financial	aKB>D
f:find	;GGOd
f:fine	k?=IB
f:fined	<NEg9
f:finger	FL<Ih
f:finish	HAa1L
f:fiona	_N5Kc
f:firm	DN@_E
f:first	P>]Z=
f:fit	_N@EI
f:fitt	?JTVP
f:five	LWV_;
f:fix	aK@IE
f:fixed	9KABj
f:flat	YH2]G
f:flight	aHSU<
f:floor	9KRaH
f:flower	FNA;i
f:flyer	>LEMd
f:fob	YK<HU
f:fois	]I?KG
f:folio	MO?Ob
f:follow	iAXP7
f:food	dD<X8
f:for	<DVaK
f:force	EM<Lh
f:forget	9MaFL
f:forty	=M_CO
f:forward	8J>Dp
f:found	HGa:I
f:four	YAUX=
f:fr	8B>h=
f:frai	;BY3Y
f:frau	L=9=a
f:free	E:;Hj
f:fresh	3GXAa
f:freundlichen	=LYKW
f:fri	8D2^V
f:friday	TF69a
f:fridge	8K>:i
f:friend	<Ia>R
f:frist	@IXFR
f:fristgerecht	ZJ^D8
f:front	4GM=q
f:ft	IMGGc
f:fuel	@K:Bl
f:full	";QKr
f:fully	>LHaK
f:fund	J;KWS
f:further	];97a
f:fällig	BH?Di
f:für	KBg9?
f:g	>CP3_
f:gaat	[K:8R
f:game	TNY=F
f:gap	GNkN5
f:garanti	VN?MR
f:garantie	BI5Gj
f:garden	?KDBi
f:gas	6GBFm
f:gave	<aGEZ
f:gb	<ZgF7
f:geben	bE7@J
f:geehrte	AB?Ac
f:geehrter	@A<Ae
f:geen	8F5:p
f:gegen	aMCJB
f:gegenstandslo	YF<EQ
f:geht	^D2a<
f:general	:L_YA
f:gern	QMbV6
f:get	@>^:W
f:gets	REOl4
f:gift	1BU:a
f:give	+Eg9U
f:given	KFc3I
f:giving	=L2ZY
f:glass	8J8aP
f:go	aMJ?L
f:goes	^=OS@
f:going	JAaLG
f:gone	<YOSM
f:good	H:ZIN
f:got	LEaOB
f:grab	8H]BN
f:grace	eEOA6
f:gracia	aI_::
f:grant	IEO0c
f:grati	9D==l
f:green	fEI3@
f:groetj	[C5[<
f:gros	XG-<f
f:ground	?MBCh
f:group	?KCP^
f:gruß	VE^9?
f:grüße	BKDDa
f:grüßen	=LYKW
f:gst	<I:=r
f:guarante	?Lb;F
f:guarantee	6IG=l
f:guest	GG9aH
f:gute	9Ja<P
f:gwen	@NDaL
f:gültig	KLANa
f:h	WB00_
f:haben	UF_@@
f:hacer	;LFHg
f:had	<F3aV
f:half	Z=QMG
f:hall	0F9Mk
f:hand	]AaK8
f:hang	8NYKZ
f:happen	9Cb9I
f:happy	*FXRa
f:hard	pM9;6
f:hasta	JB=@d
f:hat	aV.d:
f:hate	QOaH@
f:have	E>TLW
f:haven't	dH1QN
f:having	DMI@a
f:he	VAYe7
f:he'll	1H;Tg
f:he's	:Jc<M
f:head	UIQ.[
f:hear	'G^XN
f:heat	@F1]W
f:hebt	@K=Fj
f:height	INHJa
f:hello	ELC8h
f:herr	U=T2R
f:het	]7DTI
f:hi	;=3bG
f:high	cHTW7
f:highest	@NJZT
f:hill	WNA@V
f:him	WG?QM
f:hire	<IY_@
f:history	AMKLa
f:hoa	bH??L
f:hoeft	8F/=t
f:hold	Q<<NW
f:holiday	NA?&d
f:home	>AH[U
f:hon	hJ6U8
f:hope	5Ld<T
f:hora	:a99N
f:hospice	aM<VB
f:hospital	@HX]E
f:hotel	DL?Ee
f:hour	2BW4^
f:hous	5D_GQ
f:house	[BR5J
f:how	>V<SZ
f:hr	0]HF[
f:hui	aC@KL
f:hut	FI?_J
f:i	G8NKY
f:i'd	XFQ?M
f:i'll	;I;Ui
f:i'm	;J_(a
f:i've	KHUa9
f:iban	Q]BA@
f:id	@aEY=
f:identification	?LaDF
f:if	pLaJ%
f:ignore	RH>VM
f:ihn	ZM<DW
f:ihnen	1BD^[
f:ihr	;DTEU
f:ihre	L4KEa
f:ihrem	<IEGe
f:ihren	aJ;GH
f:il	A9P^K
f:immediately	HK@Kd
f:importe	=K6Er
f:incl	aL?KQ
f:includ	G]k09
f:include	CJ>Id
f:income	X=..l
f:increase	6KRJb
f:information	'?F5v
f:inside	@Lc=B
f:inspect	LNBLa
f:inspection	aHWDA
f:inspector	?Lb:G
f:installation	BM<>g
f:installment	gHMM;
f:instalment	b/::M
f:instead	:JV9a
f:instruction	0HL?h
f:insur	DH]<M
f:insurance	0>]DP
f:insurer	:C]7S
f:interest	n;M/9
f:internet	>GaFL
f:into	1CX=b
f:invit	BLFJa
f:invoice	5Y3@g
f:iron	:G?Fl
f:is	<D[QU
f:isn't	aD,D[
f:issu	BAT7]
f:issue	2Gf>D
f:ist	=TDNa
f:it	C<UB[
f:it'll	bHUB9
f:it's	RQeE;
f:item	SB=@_
f:its	/EA:w
f:itself	RCO/U
f:j	5F]>M
f:jahr	<I^FG
f:january	NGR=T
f:je	C:i"E
f:join	5IG8l
f:joint	?LaGF
f:jour	E?]IM
f:july	4>@Es
f:jun	<CFEb
f:jusqu'au	XD[1G
f:just	S?aLG
f:k	/?GJe
f:kan	gIaE1
f:kann	QJ?@W
f:karte	0Hh@N
f:kaution	HMCMb
f:keep	IRe=B
f:kein	dE[@7
f:keine	VIZ;F
f:kept	<K_WB
f:kettle	8LDBl
f:kev	9IaGV
f:key	hMDX6
f:keys	9KW7Z
f:kg	BLB=h
f:kind	PJ?[F
f:kinderen	AK5aJ
f:kindly	EEU9Z
f:kit	TMD;]
f:kitchen	>KYUG
f:kl	NIEAa
f:km	7C/p5
f:know	R>T0W
f:kommt	CJ]8R
f:konto	]>8BK
f:kost	AK<]J
f:kosten	UH5?Z
f:ksh	gA24F
f:kunt	XJaA7
f:kwh	^D"1Z
f:können	=Ga<M
f:kündigung	@D[CM
f:l	9DC?l
f:la	<J^^@
f:laat	BKX>S
f:labour	HMDJc
f:lads	aMFDC
f:lamb	aM[N;
f:land	PIM9W
f:landlord	EE^0Q
f:lane	GKIAc
f:laps	dDFS<
f:large	=KA[X
f:larkspur	=K>Wd
f:las	a_0X7
f:lastschrift	ELMMa
f:late	a5"_?
f:later	^?m82
f:latest	)I4aV
f:le	a]X%>
f:lead	gNHM9
f:leak	=M]EM
f:learn	=OHHf
f:lease	XFO<N
f:least	>[G@X
f:lee	VC@>V
f:left	LLJ+]
f:leider	=IiF8
f:leisure	aGA@D
f:lens	AMAFe
f:less	9=a;U
f:let	5BaAY
f:letter	RA5[V
f:lettre	AJjH6
f:library	=MCAh
f:licence	SD[U@
f:liebe	?@9[[
f:lieferung	DMCEa
f:lieu	aH0A_
f:life	GK7Hi
f:lift	X<01c
f:like	;?ORY
f:limit	WG3Ce
f:line	X87KT
f:link	;KIIg
f:lion	CNEMa
f:liste	9JAaI
f:little	DL8]O
f:live	6GX:Z
f:load	>LDJf
f:loan	8FJaN
f:location	=HLFa
f:lock	5LW?]
f:lodg	aIS6I
f:lodge	CMZ@P
f:log	>M_KL
f:lomax	FOHNa
f:long	;DM8]
f:longer	OAi;@
f:look	/]aIN
f:lose	DNSe9
f:loss	VN@G]
f:lot	OG>i9
f:lower	bESa2
f:ltd	EFeGB
f:luck	=M>De
f:lunch	9KQaE
f:m	B9WLU
f:maand	?LcG@
f:machine	;JTCb
f:madame	1EAXa
f:made	J9GD^
f:mahngebühren	QN@Ha
f:mahnung	:KBHh
f:mail	H>VOS
f:main	BNCIh
f:maintain	^d@F1
f:making	=LaBH
f:male	CLFLb
f:manage	[H:BQ
f:management	4a;EV
f:manager	9Lb;K
f:mandat	VH:EP
f:mandate	>MUK[
f:many	.JiWI
f:march	?M?aG
f:marcu	JH9Bc
f:margaret	_NVH?
f:mark	YH:GT
f:mastercard	aHFMB
f:match	RLD@Y
f:material	FMELb
f:maternity	=NaLD
f:maturity	YFUW>
f:may	b5TCC
f:me	G;AFd
f:mean	YJcA6
f:meanwhile	cOKIA
f:medical	6<[-a
f:mee	VHBa=
f:meer	:EC>h
f:meet	R<EQQ
f:mehr	6E_;P
f:melden	JM;Ld
f:member	VIa;E
f:membership	<KY<W
f:memorial	aLGGD
f:mend	RI@PS
f:menu	eMDY4
f:merci	&@CDs
f:merry	8IHBk
f:mes	QLaH@
f:messag	d8^FC
f:message	WM;Ea
f:met	LA-m9
f:meter	iH98B
f:method	8KMLi
f:midnight	PF'1q
f:midwife	>NCAe
f:miete	>KQHW
f:mijn	aH?BI
f:mile	.>dPG
f:mileage	=D>Gi
f:milk	aME<P
f:min	X@YFE
f:mind	^FC:R
f:mine	@K=:i
f:minimum	OE?^?
f:minut	EE?aS
f:minute	CON=d
f:miss	j?aK2
f:mistake	LPDLa
f:mit	S;e;=
f:mitteilung	BIIMa
f:ml	=G>Ch
f:mm	CFBEe
f:mo	CNJMb
f:model	HKaMA
f:modem	IL?Nc
f:mois	<Kc=@
f:mon	6D2aO
f:monat	_IO@D
f:monday	0I>=t
f:money	L7SaH
f:montant	bC4CD
f:month	hFc-0
f:monthly	R@W7O
f:more	E8N._
f:morn	SI:NY
f:most	4J_4T
f:mot	^KWE@
f:motor	GHY?Q
f:move	5Fe3R
f:moved	]C3QU
f:mr	G43<m
f:mrs	T=,&d
f:ms	7F9>s
f:much	5^7Ea
f:mud	WK]D@
f:mump	BGCEg
f:mushroom	IL<Ic
f:music	CJCKa
f:muss	@JZGM
f:must	@3c_A
f:mutual	:H8Sf
f:my	@Dc*Z
f:möchten	BGhC;
f:n	?C^YD
f:n'avez	EG7Hi
f:nach	7]RFN
f:nada	+H?Fs
f:name	O?K_H
f:named	<IM<a
f:nd	X[C=B
f:ne	=@p1@
f:near	:NOBd
f:nearly	BJLa?
f:need	5=QMa
f:needn't	5B:Hs
f:neither	qL;59
f:net	8F@Im
f:neue	3Ip;5
f:neuen	9He:I
f:neuer	6KXGb
f:never	AGN<a
f:new	<GhEJ
f:next	1VSD]
f:nicht	A4a*X
f:niemand	RJ9_>
f:niet	E2aLG
f:nieuw	@Jl@3
f:nil	54M=n
f:nine	T:0B^
f:no	>9a2^
f:noch	NC@>]
f:nominate	nMD<6
f:non	]8FYB
f:none	:H2Jt
f:noon	L>aHJ
f:nor	iM=8E
f:normal	HJ?@f
f:nos	/Ha7N
f:not	?AY>Z
f:notary	:K:^P
f:note	5EN@f
f:noth	"LUGn
f:notic	IOX_>
f:notice	F>CJa
f:nous	#<^[H
f:now	:VaGP
f:nr	CM@[M
f:nt	aMFIA
f:number	e+S;E
f:nurse	7J9gR
f:o	O?YPE
f:objection	cO^M7
f:oct	FMLKa
f:oder	bDaA3
f:oe	DJ<Ck
f:off	Z8a1J
f:offence	9FSYP
f:officer	@KNZK
f:official	KOAIe
f:ohne	[HaA8
f:ok	aF7>N
f:oktober	?MbHB
f:old	OEb?F
f:om	DJ3bI
f:once	i<VY1
f:one	^0OPB
f:ones	?Ii=B
f:online	Q>gS;
f:only	W9"Ma
f:ons	;J[EV
f:op	H4YOJ
f:open	P>HB[
f:operat	HLa=C
f:operation	GNEEc
f:opt	DLIFa
f:or	j7XV,
f:order	SV91a
f:ordinary	RI=BY
f:original	;J=Gp
f:ort	FIHIc
f:other	VES.O
f:otherwise	tHVI%
f:ou	aLHL@
f:our	=CQJ_
f:out	@9YTR
f:outside	TJ;;Z
f:outstand	8E?>q
f:over	6QkL=
f:overall	GKAIa
f:overdue	kNKG6
f:overleaf	:G;>r
f:overtime	CNBJd
f:owe	3;8@{
f:owed	O@2La
f:owing	0?M>o
f:own	-HYWM
f:owner	KAaDE
f:ownership	IN<Nd
f:p	I7[YE
f:package	COHHa
f:pagare	ALBFa
f:page	4BBRf
f:paid	6;/A}
f:pancak	?IF7j
f:paper	H;6]Q
f:par	MGf5<
f:para	-Ff8F
f:paragraph	7NNNi
f:parent	2H>fO
f:park	1IBLe
f:part	_:OBF
f:parte	@MKJa
f:partner	VISa8
f:party	bJT8D
f:pas	WDh<3
f:passe	>KKA]
f:passenger	GM?Ic
f:passport	^@*]E
f:passé	H?aMK
f:past	;GYXL
f:patience	;M]HT
f:patient	;>24t
f:patrick's	INEJa
f:paulo	CJDAd
f:payable	I<@-m
f:payer	QC@JY
f:paying	PaJ2Q
f:payment	MW;QU
f:paynow	BL@>e
f:paypoint	fJJJ;
f:payroll	1]:WY
f:pays	2JYZH
f:payslip	>LJOc
f:penalti	@M_JI
f:pencill	aNWB>
f:pendiente	1HBJm
f:pensez	DLjH5
f:pension	BF5?k
f:pensioner	RLA>a
f:per	^6NY@
f:performance	@JDHd
f:period	[EH6V
f:periodo	AI<Dd
f:permanent	@NHFf
f:permission	[OD>U
f:permitt	JMaBI
f:person	R@@6a
f:personal	?IT=U
f:pets	AGGBc
f:phone	K<IVV
f:photo	b=a^,
f:pick	3JM>f
f:pin	<LLG_
f:pint	DOKFa
f:plac	VEab2
f:place	F=TQP
f:plan	[TYF>
f:plann	JI@Ce
f:plaza	nC>Y1
f:plenty	COIFe
f:plot	LM@aG
f:pls	gB<CC
f:plus	.A]5_
f:pm	5C5Rg
f:point	aK_8@
f:policy	T@J9W
f:policyholder	IK;Kd
f:pool	fK><C
f:pop	;LlC9
f:popcorn	DNaKB
f:por	H]i.7
f:port	;HN6a
f:pos	GMGCi
f:position	DM@VX
f:post	K<UGR
f:pot	8HGLk
f:potato	DM9?g
f:pour	,9dLF
f:practise	EOW]<
f:premium	ECo98
f:prepar	aN[??
f:prepayment	ZO>FS
f:prescription	KNaGC
f:pressure	CIS@V
f:prevail	8M^LK
f:previa	?KaFB
f:previou	aDMAG
f:pric	5C93s
f:price	XTM%T
f:primary	GL=Mf
f:principal	TDP:O
f:print	LEB7h
f:prior	ZI_K;
f:private	>M;X^
f:prize	UM9f:
f:probably	cNB]9
f:prochain	Na>C@
f:product	=MDGl
f:program	;IcHE
f:programm	EOcF@
f:promis	_MFa7
f:promise	DM;>f
f:proof	8HX6X
f:properti	BOHNa
f:property	OWaP;
f:proprietor	;L[HM
f:protect	?AN7a
f:provision	;M?Kg
f:prélèvement	ZB<HX
f:pt	GNHIa
f:public	X<]?E
f:puede	TaU?1
f:pupil	CLEAa
f:purchas	=I8Hl
f:purchase	5]2?d
f:purple	ULY;L
f:put	@BT]F
f:qty	cG@=D
f:qualify	UNcGB
f:quarter	aGD?O
f:que	R^+2O
f:queda	4LDNl
f:queri	_]?M;
f:question	3aEVU
f:questionnaire	IOG:l
f:quick	?MU@[
f:quiet	bLNB@
f:quill	_L>@K
f:quit	?N@Jd
f:quota	HMS@a
f:quote	@NHMe
f:r	CbAGN
f:rabi	<FRc?
f:rail	GGBLg
f:rain	KOFHc
f:range	GHHDd
f:rate	J:[8S
f:rd	1[FGk
f:re	4===n
f:reach	4D0Ui
f:read	dCGW?
f:ready	QCU1X
f:real	:G?5o
f:reason	LEZ.P
f:recargo	a_DD:
f:receipt	O>7B^
f:receiv	=9CZ[
f:receive	0JRBd
f:rechnung	CKFMc
f:rechnungsbetrag	;HCMf
f:rechtzeitig	PDg=>
f:recibo	8a:IW
f:reconduit	<HVDP
f:reconnection	gOEI;
f:record	5@QVa
f:red	=I^EJ
f:ref	IB::i
f:reflect	:LSJX
f:refresher	DLm?4
f:refund	4Aa,T
f:refundable	FK?:e
f:refuse	DIaKA
f:reg	AG>@c
f:regard	^@EMF
f:register	:H::w
f:registrar	DNEJd
f:rehearsal	AGA6k
f:reken	BL8<k
f:releas	>Ka=O
f:release	COAIc
f:rely	CMH?d
f:remark	ELdJB
f:reminder	AE?@j
f:remit	IM>La
f:remitt	>JG=d
f:remove	QLa>A
f:rendez	>JY[@
f:renew	"<x_1
f:renewal	/CkD?
f:renouveler	HMhK7
f:renouvellement	:F]EJ
f:renovarla	BLcG?
f:renovarlo	AJdG?
f:rent	ME_2N
f:rental	JM?aD
f:reopen	=NKHf
f:repaid	<8EWa
f:repair	9DH8c
f:repay	7JCLi
f:repayment	]?Pa7
f:replac	MF_Q?
f:reply	DK2Mh
f:report	ACDbL
f:republic	ENY]>
f:request	?XGQW
f:requir	2@[Na
f:reserv	>MA]P
f:resident	?JS[K
f:rest	]ER[;
f:reste	2B6Dw
f:result	.EHbT
f:retail	<J@Bf
f:retest	EHT:T
f:retirement	BKDMc
f:return	CR8ZU
f:review	kEU86
f:reward	ZL^H@
f:reçu	EI:Gg
f:rien	8FXDW
f:right	SE?G^
f:ring	D=IaN
f:rise	KMF;a
f:risico	ADZ;J
f:roll	6Hn2=
f:ron	<I?>k
f:roof	<E8Rb
f:rota	BM6X_
f:round	RFe(B
f:row	=HBST
f:rs	@QTNU
f:rule	>@CJg
f:run	SBJ:X
f:runn	>MDaO
f:runs	ZCP1Q
f:régler	>K;Je
f:s	/?IW^
f:sad	8LE=l
f:safe	6_G;a
f:safety	RJc=>
f:said	aG:KF
f:sail	_KTL?
f:salary	5HKGk
f:saldo	Ua4_7
f:sale	K=GLX
f:saludo	8MFBj
f:salutation	TML<T
f:same	CBAOd
f:sample	AG8@k
f:san	bLDIA
f:sans	N?i/;
f:sat	8GRWQ
f:saturday	8J>>l
f:save	UDG=X
f:saving	@IQIW
f:say	+HZK_
f:says	KGa@N
f:scan	?MCdN
f:scheme	GL=Hd
f:school	JA?TW
f:se	N?KWM
f:seal	AJ<aS
f:search	FLBBg
f:season	>KcX:
f:seat	]=K[?
f:second	a;4FU
f:secretary	cK[N=
f:section	ZL>UF
f:security	&aU2P
f:see	5FbKT
f:seen	9GJbK
f:sehr	9:59m
f:sein	YGaG<
f:seit	AH>Eg
f:selbst	UKLa?
f:sell	8[ZGG
f:seller	=M^CQ
f:send	W7@OW
f:senior	XHV5N
f:sent	a[D1D
f:sepa	VH:EP
f:sept	9MCbF
f:september	aF@CK
f:sera	c7C%R
f:seront	YL_E;
f:serve	GNBDc
f:server	BL<Dl
f:servic	GH1An
f:service	aPNAC
f:session	@LM5m
f:set	C>FLc
f:settl	[G2AU
f:settle	FMZ>Q
f:sgd	@IAGj
f:shall	UDaM<
f:shar	;>96s
f:share	YG2>U
f:she	=H[RN
f:sheet	CKCGd
f:shift	<Ma[B
f:ship	TFT@O
f:shoe	AG?Gh
f:shop	a@H<H
f:shopp	7GYB_
f:should	8BRFb
f:shout	JK>WT
f:show	A9T.c
f:shown	;JIGa
f:shut	PJU>O
f:si	(=eXB
f:sich	XSV3E
f:sie	H6V?U
f:sight	KNFDa
f:sign	4KFcU
f:signature	2B_WD
f:sin	;H^8W
f:sincerely	7L<XU
f:sind	/?VP^
f:singapore	9@Hc?
f:sister	@IYRN
f:six	;Fh7E
f:skip	hG>D>
f:sleev	DODb@
f:slip	eH]3<
f:slot	?HE]R
f:small	<HA<l
f:smell	:K[HR
f:sms	^HG@V
f:smt	IN<Nd
f:so	G<PBX
f:society	:NHYZ
f:sofern	>KOb9
f:soft	cHK?>
f:software	^ME?F
f:soit	JM@Ja
f:sold	>KFUZ
f:solicitor	gLUH5
f:solidarity	8G;U^
f:solo	aDa=<
f:someth	.Hf*P
f:somewhere	:bFLI
f:somme	VB:JV
f:son	5JEaN
f:sonntag	LNCNa
f:soon	7Fh4U
f:sooner	cN:=K
f:sorry	/VL<g
f:sort	aBY.C
f:soup	ALIGa
f:south	HJHHa
f:southbound	EJFGa
f:spare	@K9Hl
f:spend	6HJLd
f:sport	>MDU^
f:spot	?L^BL
f:spread	[<FJU
f:spring	OE7Sa
f:spätesten	5AVBX
f:st	p<>/?
f:staat	:J<dD
f:staff	8IN7f
f:stall	XG<aE
f:stamp	dGU8;
f:stand	@8aQR
f:standard	DKhA=
f:state	9ES>Z
f:statement	9^AEW
f:station	MGX3O
f:statt	@P@H[
f:statu	)?92~
f:stay	"BhBQ
f:stellen	@JSVN
f:step	aM?DN
f:steuer	EL5Ho
f:sticker	OaI=M
f:still	FQn7=
f:stitch	aLG>K
f:stop	JXT3P
f:stopp	BI>Ej
f:storage	IM9Gf
f:store	8[<?f
f:strand	8JAcF
f:straße	JM@Ld
f:street	8G35v
f:stub	AJBHb
f:su	5^I[Q
f:sua	BJ::h
f:subject	VB:UU
f:submitt	KN?Lc
f:subs	LMK=b
f:subscription	:I9Of
f:successful	;NKDh
f:sufficient	adCK-
f:sum	kBY86
f:summer	a>a3E
f:summon	WO=AZ
f:sun	G@5SZ
f:sunday	cIK;A
f:sur	h=(6I
f:sure	M^@AG
f:surgery	8HWWN
f:surveyor	[M>HU
f:suspend	[_@A<
f:swap	2<CAr
f:swimm	NM@:c
f:switch	G]bB;
f:system	<NGaR
f:t	:AB.n
f:ta	XE8;P
f:table	4I4]a
f:tag	?GbFI
f:tags	=cUJ<
f:take	Z+bQ;
f:taking	7Ka_;
f:talk	GL_3J
f:tan	CM@Fc
f:tank	NJX5U
f:tanker	>L;=h
f:tap	0MAWb
f:tard	>KQKa
f:tariff	MOeJ<
f:tarjeta	cIW^1
f:tast	gNED:
f:taste	4N=Sc
f:tax	O1>Ic
f:te	;>N-b
f:tea	aDBS?
f:teacher	;J8eG
f:team	BH9Oa
f:tear	4G=:u
f:telephone	PIM8W
f:tell	(bH>b
f:ten	a?MRD
f:tenant	SGU<N
f:term	X=;MT
f:terminat	HOEMa
f:test	P<ZRD
f:text	@G:V_
f:th	UJQ;U
f:than	SDfF<
f:thank	I6-Ta
f:that	V=wE/
f:that's	]6SJD
f:them	W@lE2
f:then	_Lw0&
f:there	<:D:l
f:there'll	>KBDi
f:thereafter	qDP<,
f:therefore	>M>Fl
f:these	;SS6a
f:they	SEW(P
f:thing	RF<SW
f:think	G>OBa
f:third	=ONMd
f:thirty	CO]Y@
f:this	9PEDi
f:those	fFI2C
f:though	>IlE5
f:three	S><C^
f:through	^PGQ<
f:thu	DG8h?
f:thur	@MI@e
f:thursday	XH[/G
f:thx	ALFAd
f:ticket	1=JbQ
f:tie	IJ@e>
f:tien	=LBHd
f:tiene	=LCGd
f:till	FD96n
f:time	@OMRT
f:tin	hNO=<
f:title	YH8@R
f:today	2FQUS
f:together	N^)7e
f:token	?N>Df
f:told	?JJF^
f:toll	@M:?q
f:too	f]c1/
f:tooth	;KAFe
f:top	_DN:H
f:torch	RLA>^
f:tot	H?^/M
f:total	J=BJ_
f:totale	FMGKa
f:touch	BL?Cg
f:tout	FLP=[
f:toward	WM?HX
f:towel	YM=CX
f:town	?LT8[
f:trade	aND?P
f:traiga	YFR_;
f:tran	FLBJc
f:transaction	9I>Do
f:transfer	T?/+o
f:transferable	JKeH=
f:transferr	JN=Oc
f:transport	;DbAE
f:travel	4FeKH
f:treasurer	OH6ZO
f:treat	VML=V
f:treatment	HNbMA
f:tree	?HA9n
f:trent	CGLLa
f:trimestre	?MDJd
f:trip	ZMhD3
f:truck	QLA?[
f:truste	^MH_<
f:try	RC/Be
f:trésor	kEAG5
f:trésorier	BKCGc
f:tues	JOIGa
f:tuesday	ZF76[
f:tun	ZL:Ja
f:turn	JD>Q]
f:tv	@NG>j
f:twelve	>MZWE
f:twice	*I@be
f:two	"Oh]I
f:tx	EMGNa
f:type	=IgG>
f:tyre	<L<>k
f:u	CPY?P
f:uiterlijk	@LBHe
f:um	.WG>_
f:un	+XaQJ
f:una	<Ik;:
f:und	;:cDN
f:understand	FM>:h
f:underwritten	NNgN9
f:unique	<NBbC
f:unit	N@b(M
f:unles	IFh;?
f:unlock	=GT?Z
f:unpaid	hZ:?6
f:uns	<?S6a
f:unser	AK:[O
f:unter	XK??T
f:until	Z?I7X
f:unus	?KaDF
f:updat	4a[MM
f:update	_I[>9
f:upi	>LY_@
f:upload	NMTa5
f:upto	RM?LW
f:us	@YOHR
f:usd	6EXGP
f:use	V=CaM
f:used	GAG;a
f:user	EMFKg
f:usual	UEH=U
f:uur	<D5aS
f:uw	LF0UZ
f:v	DM>_J
f:vaccination	>K]l0
f:vaccine	?FBAf
f:valable	BM=Dh
f:valid	L>=Eb
f:validity	AFZ?K
f:valuation	aMDMB
f:value	cF]:9
f:van	G<*aa
f:vanaf	KK:Ei
f:vanzelf	:EV?R
f:variable	ANgK<
f:vat	=D;?p
f:vehicl	8HaBH
f:vehicle	.Zj;;
f:verbrauch	7G8>o
f:verlengen	9Ad<A
f:verlängern	:Gaa4
f:verlängert	8FW9T
f:verlängerung	BJeF=
f:vermieter	HJ=Ea
f:vers	PaGL;
f:versé	CNHNa
f:vertrag	BJ_>F
f:verwarnungsgeld	FJ<Ie
f:very	:FlF@
f:vets	[D9]3
f:veuillez	QJH5a
f:via	_E=WB
f:viajar	FMdJ=
f:view	MZM9Q
f:village	8NE>l
f:visit	BEa^?
f:voice	?OFOb
f:void	W_RH:
f:vollständig	@KEKb
f:vom	;W5Bd
f:von	1=L4e
f:voor	PaS;B
f:vorauszahlungen	@G;Dk
f:vorgang	MH?FZ
f:vorher	XFW<F
f:vorliegt	PJ6EY
f:vos	QGU<O
f:vote	UNH^?
f:votre	78Z"[
f:voucher	aLKMB
f:vous	/*eSI
f:vóór	<IS<[
f:wage	[JC;Q
f:wait	[@T<H
f:waiv	ZE;=a
f:walk	8HD[R
f:wall	=KEEh
f:want	9Ww/F
f:ward	>JR]E
f:warden	GNgM8
f:warm	UHDa@
f:warrant	gN>H>
f:warranty	HKaIB
f:was	2?8Hz
f:wash	=JBBl
f:wasn't	^K^;=
f:watch	?IaCK
f:water	BA2-w
f:way	S[I:N
f:ways	XMH?S
f:we	G<ZKR
f:we'd	6HF?o
f:we'll	EK7Lj
f:we're	L;LOR
f:we've	KB=aQ
f:wear	cH=QD
f:weather	WOH9U
f:web	=b@DC
f:website	[B]6A
f:wed	>H<Fo
f:wednesday	EOCFf
f:week	6<aBU
f:weekend	RJd:;
f:weekly	HMFLa
f:wegwerfen	?M@Gf
f:wei	EMBHa
f:weight	]I?AL
f:weiter	:Fk=:
f:weitere	EL=Kd
f:welcome	CJ98l
f:well	@8LTY
f:wenn	ALcF?
f:went	9M>Wh
f:wer	bECJA
f:werden	O?8H[
f:were	1H?>q
f:werkstatt	>FeC>
f:wet	QJ;;_
f:what	_@W3F
f:what's	_J<:P
f:whatever	PKfF:
f:wheel	E_@JH
f:when	Z9;HY
f:whenever	<N=Gk
f:where	3FI7g
f:whether	FHKbE
f:which	JEgBA
f:while	ABeH@
f:who	c>N*M
f:whoever	BMdA@
f:whom	AH=Gh
f:whose	@K>Y[
f:why	6a?9X
f:wie	@L:Jh
f:wieder	7KA]S
f:wife's	@NAMg
f:wij	<@I;a
f:wilt	>DbEE
f:wind	@Nd7U
f:window	<C18u
f:wine	CNJ>g
f:wir	A6^KQ
f:withdrawal	@HDGj
f:withdrawn	@OKLb
f:without	W?iM4
f:wochen	9FUFV
f:won't	M?aIJ
f:word	^J:?T
f:wordt	RC^5F
f:work	.MWZX
f:world	FL7>j
f:worri	=Maa?
f:worth	>JN=a
f:would	NF_R@
f:writ	6J[XJ
f:write	W<6;^
f:written	<LFLa
f:wrong	KX9@X
f:wurde	?GYCP
f:würden	BLHKa
f:x	P=D,c
f:xmas	>IJMd
f:xx	DI?Z[
f:y	J88jH
f:yard	gMIJ9
f:year	B?QD]
f:year's	?KmB7
f:yes	JHa]<
f:yet	3LUAZ
f:york	@LK?f
f:you	7OUB^
f:you'd	3>eZE
f:you'll	#;lWA
f:you're	_/NEH
f:you've	6D^/T
f:your	8@GYd
f:yourselv	QK?RS
f:zahlen	@EUBQ
f:zahlschein	aIGKA
f:zahlung	N@0<[
f:zazzl	@KECc
f:zolang	=IACi
f:zone	9JdBD
f:zu	P;H2^
f:zum	L?U:R
f:zurück	@K;Ih
f:zwei	;JEKf
f:{x}	IH6Ho
f:£	?O?Oc
f:à	E/b)Q
f:è	ZG38X
f:échéance	7J<Gp
f:été	IN?Ld
f:über	?ISFX
f:überweisen	YAK?M
f:überweisung	ZK?GM
f:€	SAR;U
f:₹	IMCLa
ff:! !	RKT>M
ff:# !	AK]?Q
ff:# #	ENO0b
ff:# $	W6F@P
ff:# %	^=RHE
ff:# :	ACCcP
ff:# a	;;V-]
ff:# am	V>+aI
ff:# and	@C8bS
ff:# appli	iM@F@
ff:# as	>MFaH
ff:# at	VI3[M
ff:# b	NJaAG
ff:# before	>MELg
ff:# bis	MO=Oe
ff:# book	HK9Lh
ff:# by	@DPLY
ff:# c	@FT;a
ff:# cash	VK@a@
ff:# cent	JGaGB
ff:# charge	cNFL@
ff:# clos	LM9Jd
ff:# cr	>EKJh
ff:# credit	HKHJa
ff:# d	BF[<K
ff:# day	SN<Cb
ff:# days	AUa.M
ff:# deposit	3H6Pc
ff:# each	]H>8N
ff:# eur	-@M7a
ff:# euro	NDK3[
ff:# fee	iFEB8
ff:# for	K?NNT
ff:# from	6H5Fw
ff:# gb	<ZgF7
ff:# goes	HNGLa
ff:# gst	IMBEf
ff:# h	TE42^
ff:# has	MK3[S
ff:# hour	DJ[=M
ff:# if	VI7?a
ff:# in	2F4/~
ff:# instalment	ELNMa
ff:# is	.IIaP
ff:# issu	:D_NX
ff:# k	?I1Ev
ff:# km	7C/p5
ff:# ksh	fHFG<
ff:# kwh	JF%;r
ff:# l	KLGDa
ff:# left	=K8Go
ff:# m	DIU4Z
ff:# mile	9FRRS
ff:# minut	AJ=Dm
ff:# month	N?NMR
ff:# must	CMGDf
ff:# nd	X[C=B
ff:# of	TBQ<P
ff:# on	e_IV.
ff:# one	Q=QGQ
ff:# or	G<L-b
ff:# over	AJAIf
ff:# p	P?bM=
ff:# paid	'C^TR
ff:# payable	BNKNb
ff:# payment	mNML3
ff:# per	b@i?,
ff:# plus	>LCGi
ff:# pm	6C5Rg
ff:# point	_NUG>
ff:# r	@JWMQ
ff:# rd	4aNLc
ff:# room	HLAGe
ff:# san	bMEL@
ff:# shall	7MCKl
ff:# sharp	=MC^H
ff:# single	ELCMd
ff:# st	hBNF;
ff:# t	LM@Ma
ff:# tax	LOKBb
ff:# th	UJQ;U
ff:# this	2HLSf
ff:# total	HMI>i
ff:# unit	AMAJd
ff:# until	LPDIa
ff:# usd	<GUKR
ff:# uur	<D5aS
ff:# was	HN?Hg
ff:# week	8I]ZF
ff:# when	aGMOA
ff:# will	A]0VT
ff:# with	<G[:a
ff:# x	1C8;}
ff:# year	OIR?S
ff:# {x}	tLQ=,
ff:# £	h/5T>
ff:# €	NIM-a
ff:$ #	NCK?Z
ff:% #	;J>Dm
ff:% .	PIR>O
ff:% and	YMaC7
ff:% less	HNY@T
ff:% of	fKM:<
ff:% off	aI78K
ff:% on	bNG@D
ff:% p	aH@BG
ff:% penalty	TMK]8
ff:% per	cM8EG
ff:. #	R:YKF
ff:. :	@MTFS
ff:. accru	bMGK?
ff:. by	>LJ_G
ff:. {x}	<F=Ao
ff:: #	I=HRX
ff:: $	Q@^]<
ff:: a	UM9]E
ff:: dr	CICBg
ff:: f	LNDKa
ff:: it	JN8Li
ff:: k	JO9aH
ff:: mrs	<KEDk
ff:: n	JMbM>
ff:: nil	1IIKn
ff:: no	=Gg>>
ff:: none	=I:Km
ff:: noth	BI:Ki
ff:: off	KMoH1
ff:: one	<N;Hk
ff:: payroll	@^?MH
ff:: please	9MD_N
ff:: r	9_@FI
ff:: s	IMDKc
ff:: send	S@<A[
ff:: the	aJKB>
ff:: yes	]MaL;
ff:: you	VG9^E
ff:: {x}	Z;QGJ
ff:: £	[F@]H
ff:: €	?J8Go
ff:; it	;MRH_
ff:; the	YNKa<
ff:? #	CMKMa
ff:a $	dA;Y;
ff:a .	^@/6Q
ff:a better	^O]M9
ff:a bill	:FD>l
ff:a charge	=M;Kl
ff:a check	:MYa>
ff:a cheque	<NGIf
ff:a copy	VFA=]
ff:a day	.DRPT
ff:a deposit	JNEcB
ff:a different	>aFNC
ff:a fine	_N]I:
ff:a free	LL??c
ff:a full	CH]<K
ff:a head	;LE@l
ff:a kettle	GNEBb
ff:a las	8F:]O
ff:a late	jMKK7
ff:a look	@La>E
ff:a member	GNK@a
ff:a month	UUZ9?
ff:a name	COFGd
ff:a new	(:sB=
ff:a pagar	BMDHf
ff:a penalty	gKT>4
ff:a place	BEE@f
ff:a prepayment	ZO>FS
ff:a quiet	dLDD@
ff:a register	UN@N[
ff:a request	7KLGj
ff:a review	hLQ>8
ff:a second	aK>HZ
ff:a short	;KPQW
ff:a sign	OJ=?b
ff:a slot	DNCbA
ff:a table	FKDaE
ff:a time	YMF[@
ff:a towel	]N>FR
ff:a very	AMDCc
ff:a warrant	gN>I>
ff:a week	5BA>p
ff:a year	5FTAW
ff:a £	JaILD
ff:a été	IN?Ld
ff:ab #	R>6^G
ff:ab .	:H[D[
ff:able to	aIW:?
ff:about #	BJ?<f
ff:about $	BNgM9
ff:about a	AN[[=
ff:about the	.K:Iv
ff:about {x}	;H8?o
ff:accept that	>NGKd
ff:account .	BcY@F
ff:account :	SF:J^
ff:account balance	aOLMA
ff:account by	ELEEg
ff:account ending	[;KKL
ff:account is	3J4@w
ff:account number	m5<B>
ff:account of	RMKa>
ff:account on	5]>Af
ff:accru daily	dNLK;
ff:added to	fLGL>
ff:addres :	]I5FM
ff:after #	UH8KX
ff:after .	dJNR:
ff:after due	lONL4
ff:after five	aLWM9
ff:after that	aBjI.
ff:after the	EKZ=T
ff:after this	EOaND
ff:after {x}	^AE3Q
ff:afterward .	NN<Aa
ff:again .	QCn4;
ff:again before	:_cI7
ff:again by	4HIKi
ff:again from	ANCGg
ff:again this	>K?Kf
ff:against the	EKbFA
ff:aged #	MOANa
ff:ahead .	8IS<_
ff:all !	5CK[^
ff:all .	XLQZ=
ff:all at	bK==G
ff:all day	GKM?[
ff:all of	aN=9R
ff:all paid	9LEBi
ff:all the	NM8=g
ff:allowance £	FNJOa
ff:along with	GNJIa
ff:am on	>HGJj
ff:am {x}	?QXCR
ff:amount $	XH>DQ
ff:amount :	@I/@x
ff:amount due	nE7=9
ff:amount payable	AIMOb
ff:amount you	@MNOa
ff:amount £	/@:9v
ff:an .	aCZ6B
ff:an account	YDa@>
ff:an extra	:J_HI
ff:an hour	7J:<r
ff:an offence	?LS^F
ff:and #	RG6j7
ff:and a	_GR[7
ff:and all	]N>JI
ff:and any	UOV_;
ff:and bring	8MW6[
ff:and come	NO?Ob
ff:and cost	aN<ZB
ff:and email	<HKDa
ff:and get	>ME@g
ff:and i'll	>NOOb
ff:and in	JOAJb
ff:and includ	IN@Ed
ff:and is	WK9TS
ff:and it	8M^7P
ff:and it's	UKfF8
ff:and keep	VL[??
ff:and mail	YN@HX
ff:and night	@OLMb
ff:and no	VIX^8
ff:and noth	HM@Kc
ff:and other	?LJMa
ff:and paid	BMKGb
ff:and pay	<GV@V
ff:and return	5M:<r
ff:and send	BLfGB
ff:and tell	<GJKf
ff:and the	[DC4Z
ff:and there's	HM>Ad
ff:and we	aJAZB
ff:and we'll	a?T4L
ff:and will	-JU1i
ff:and you	IEX-V
ff:and your	=EU[K
ff:and {x}	CE5:q
ff:annual review	bKJN?
ff:annuelle :	IMBMa
ff:another one	FM@Hb
ff:ante del	WG59X
ff:antrag auf	CLcG?
ff:any .	_L?GG
ff:any more	LN7Kk
ff:anyone .	AOJDb
ff:anyone wish	INGGa
ff:anyth .	C72Es
ff:app .	7ZBZO
ff:app or	@MTLY
ff:appli .	PM@?b
ff:appli for	BM>Hf
ff:appli to	aLZI?
ff:apply .	9L<Va
ff:apply for	IHJ9]
ff:apply to	LOaNA
ff:appointment .	AL8cF
ff:appointment {x}	FLFAg
ff:are .	YM3>j
ff:are cover	EObIC
ff:are free	.FT6a
ff:are includ	TLg@3
ff:are no	:IODc
ff:are on	aLIBE
ff:are request	>aTME
ff:are sorry	:^IMK
ff:are still	8MYHa
ff:are welcome	YN@EV
ff:around {x}	=KVB]
ff:arrear will	dMLH=
ff:arriv {x}	AKJFc
ff:as a	-IKTf
ff:as agre	JO>Od
ff:as before	QO5Ji
ff:as it	<NB^R
ff:as of	KNBMa
ff:as per	EBJNa
ff:as the	^L@?K
ff:as this	KONd;
ff:as usual	TG<@X
ff:as we	>OeEA
ff:as well	UF6;e
ff:as you	DIG?_
ff:ask again	:JRJW
ff:asked for	>H>W_
ff:assessment :	JODKb
ff:assessment no	JNCNa
ff:at #	WA8SX
ff:at a	^IS=D
ff:at all	XMQZ>
ff:at any	P]S3I
ff:at home	LL<8i
ff:at least	>[G@X
ff:at noon	=Lc?G
ff:at once	[I;WG
ff:at six	FNALa
ff:at the	J@NRR
ff:at your	^BI1O
ff:at {x}	aMAGD
ff:at £	MH:[Y
ff:attach .	eH=E@
ff:attend .	@NCaE
ff:attract a	gL=;=
ff:au delà	aI[@:
ff:au plus	>KQKa
ff:au {x}	:MFGk
ff:aucune démarche	GL<If
ff:auf dem	aATC?
ff:auf ihrem	@KJKa
ff:auto renew	:Ec9C
ff:automatically .	:IZHM
ff:autopay is	M;IM[
ff:avant le	F>RWN
ff:away .	^GaH<
ff:b $	]K7KX
ff:b .	DL?Fd
ff:back .	EFc6H
ff:back by	gJQ;A
ff:back for	CND7i
ff:back from	;LO:a
ff:back in	EJa=O
ff:back on	KL8>d
ff:back so	@NVFW
ff:back {x}	YGC>L
ff:back £	IM:Ki
ff:bailiff get	aOON@
ff:balanc payment	ILMJa
ff:balance #	T8GDT
ff:balance $	BH9Hl
ff:balance .	@][LL
ff:balance :	;K5Lr
ff:balance is	NK@H]
ff:balance nil	7CEBi
ff:balance of	VM?CZ
ff:balance on	=JGaH
ff:balance s	MNcM?
ff:balance £	13BKz
ff:bank .	_@];A
ff:bank account	XV8FO
ff:bank by	@NJLe
ff:bank on	WM@LU
ff:bank transfer	@LMNb
ff:base #	ELHEe
ff:basic #	7JKMa
ff:be able	aJK<K
ff:be allow	COdM<
ff:be at	ZM=EV
ff:be back	>NY8W
ff:be carri	ALYY<
ff:be claim	JOgM9
ff:be collect	Ia=<S
ff:be credit	:MGEj
ff:be empti	JOBJc
ff:be empty	DOf[4
ff:be given	8NfDL
ff:be hand	XMIY@
ff:be in	]H?aB
ff:be issu	VM>GT
ff:be lodg	^MY@E
ff:be made	/?VBf
ff:be moved	DJJ@]
ff:be no	@MRHa
ff:be off	ENDAf
ff:be offer	UMaE<
ff:be on	6L4bN
ff:be out	=Oaa=
ff:be paid	FFPdD
ff:be pick	>ODAg
ff:be put	bN>ZA
ff:be refund	=LB?k
ff:be return	8JR^T
ff:be sent	a^@E?
ff:be turn	dOKL?
ff:be used	BL=Fj
ff:be with	+JB8z
ff:because of	FLFLa
ff:because the	DOgL;
ff:because you	8HRHX
ff:been paid	UL7F_
ff:been told	GNEMa
ff:before .	V>H5X
ff:before send	ZO>KU
ff:before that	NJx?#
ff:before then	PTg89
ff:before we	:JV=]
ff:before you	LLM8Z
ff:before {x}	C])Eb
ff:beforehand .	=[WIH
ff:begin {x}	o@9I6
ff:beglichen .	CJ>Kf
ff:behind .	Y_EK<
ff:behind the	?NAIe
ff:bei der	aL7IR
ff:bei uns	5HVBX
ff:below and	CLFKc
ff:benefit $	KG7El
ff:between #	8L;eD
ff:between {x}	BMFDe
ff:bill #	JNAHe
ff:bill $	aM5LH
ff:bill .	T7>LR
ff:bill is	@MBLg
ff:bill period	dMHB?
ff:bill to	kE:5<
ff:bill will	=M[MR
ff:bill you	AMBLd
ff:biller #	kIF>6
ff:bins will	_N=HI
ff:bis #	JM;Mg
ff:bis dahin	aCN@C
ff:bis zum	PA7=d
ff:bis {x}	=Uf,A
ff:bite :	HLGFb
ff:bitte bis	Y?Z@E
ff:bitte geben	^J>DJ
ff:bitte überweisen	ANJNa
ff:blood count	HO@Fd
ff:book .	@KMa<
ff:book before	?L;]X
ff:book by	BLFGg
ff:book day	GL;Bf
ff:book on	;MPHa
ff:book the	ALW]?
ff:book with	;J<dM
ff:bought {x}	GJ=Dg
ff:box #	9J8Ds
ff:bpay biller	kIF>6
ff:bring a	d^2HE
ff:bring it	<LX>X
ff:bring the	?KX[E
ff:bring this	2AAbM
ff:but the	@LV_>
ff:but you	aLPD=
ff:by #	<GI]P
ff:by :	DHBEo
ff:by cheque	aN[I>
ff:by direct	OB1Bk
ff:by giro	KO;Jg
ff:by mistake	LPDLa
ff:by our	?NDHd
ff:by paying	bL=9K
ff:by phone	ZJQ9M
ff:by post	dNCE?
ff:by that	ZNNa4
ff:by then	qGU5*
ff:by us	GMELa
ff:by you	b;CMF
ff:by {x}	:J8Yf
ff:c #	QGK<W
ff:c $	ANCKf
ff:c .	2IZFX
ff:ca #	GM@:j
ff:cachet et	IJcH?
ff:call .	FHU<X
ff:call our	CNLGb
ff:call out	FL@Dg
ff:call the	BN?XX
ff:call to	SG8]H
ff:call us	JMa];
ff:can ask	UaW@9
ff:can be	3XcOJ
ff:can do	?Ia@L
ff:can keep	<L>Ih
ff:can leave	HLY^?
ff:can only	_M?GE
ff:can pay	jIA=<
ff:can stop	<aDFH
ff:can take	WMG<W
ff:can you	Q@59_
ff:can't be	/D_e4
ff:can't come	:L;[W
ff:can't keep	[J?IP
ff:can't let	@OZ^A
ff:can't make	;J9W^
ff:can't manage	[I=CN
ff:can't renew	LNjL6
ff:cancell it	OP@Ma
ff:cancell on	?MIKe
ff:cannot be	>L]RE
ff:card :	jF;J8
ff:card and	@M>;i
ff:card as	WF<M^
ff:card ending	@GH[S
ff:card holder	GLFCa
ff:card is	@NTJQ
ff:card on	5HK?k
ff:card or	gI[A1
ff:card will	=LWBQ
ff:card you	<aK:Y
ff:carri forward	?MMNc
ff:carri on	VEH9V
ff:carri over	<KRWM
ff:carry on	AKcEF
ff:cash in	:[^N?
ff:cash or	ZI?YD
ff:cashier :	DKCAn
ff:cashier user	FNHMc
ff:caus .	;^CKN
ff:certificate .	GN4Km
ff:certificate is	=HYYH
ff:certificate no	NOcM=
ff:certify that	CL9Gj
ff:cette date	>JaAG
ff:chang .	?H^HJ
ff:change given	@Ma@D
ff:change the	;MOG]
ff:change your	]M7KO
ff:charg #	_J=GG
ff:charg .	GDM@[
ff:charg on	8NGMk
ff:charge .	)BLdZ
ff:charge :	@NF_H
ff:charge for	HNDKe
ff:charge is	iNGK6
ff:charge {x}	^MXJ>
ff:charge £	AK;In
ff:check #	9IIHk
ff:check .	_KH<S
ff:check or	^MSJ?
ff:check our	dNIDA
ff:check out	_M@GU
ff:check to	6MZaB
ff:check your	DLad5
ff:check {x}	UMG>_
ff:chequ to	jNJH7
ff:chf #	HM9Hl
ff:child benefit	HJDLa
ff:choose a	NNeO9
ff:claim :	LO=Ne
ff:class begin	bMHI@
ff:clear .	eK<AI
ff:clear fund	@NELe
ff:clearance is	?NNOb
ff:clos #	@LEDg
ff:clos balance	BLFKg
ff:clos for	UKD;P
ff:clos on	9KBdF
ff:clos the	;MXGY
ff:clos {x}	RGXW@
ff:coach leav	BNHaB
ff:collect .	CMKNa
ff:collect from	<@_=L
ff:come .	TIQ0R
ff:come back	?KP=W
ff:come first	DOKLa
ff:come home	EL>aR
ff:come in	]NNe4
ff:come off	iFIH9
ff:come on	=LZ9]
ff:come out	EL.;v
ff:come to	ZFA6U
ff:come with	=NLAa
ff:coming back	DKQ>^
ff:company .	[JbH6
ff:company will	EMEEe
ff:con el	UKcH:
ff:concert {x}	aKJLA
ff:confirm that	ENALb
ff:confirmation of	=A@Ae
ff:consumption #	HNGLc
ff:contact us	GDGMc
ff:contribution $	;MMOg
ff:copy of	?LBFh
ff:cost $	I];>Z
ff:cost .	@=]EW
ff:cost noth	@OD[K
ff:cost of	@LDKf
ff:cost you	VZ]K8
ff:cost £	@J<Bj
ff:could you	aG==K
ff:cover .	LNhN7
ff:cover this	BMMFa
ff:credit .	FKDMb
ff:credit card	HNFNa
ff:credit of	@LIBe
ff:credit to	;NHFh
ff:customer name	gLF=@
ff:customer only	ELHAa
ff:d #	@FX:O
ff:d .	PI>@Y
ff:da pagare	ALBFa
ff:da uns	PK=EU
ff:dahin können	GM?Ee
ff:damit ist	AMGMa
ff:danach verlängert	AMa@C
ff:date .	<F[a;
ff:date :	HF9:h
ff:date of	IFE=c
ff:date rs	lOOM4
ff:date {x}	B?"Do
ff:dated {x}	NK8>c
ff:day .	LDaMB
ff:day after	LMjH4
ff:day and	;I^:V
ff:day at	LO@Ic
ff:day for	GDJ8a
ff:day is	=NBFi
ff:day or	>MX]A
ff:day weekend	aLGGD
ff:day {x}	7GO:b
ff:days .	KdJ:J
ff:days before	;BJIa
ff:days of	UFWT@
ff:days so	]M=ZA
ff:days £	?GBDl
ff:de #	*kR<B
ff:de la	A2QYS
ff:de votre	NEa6E
ff:dear mr	4:I3e
ff:dear mrs	<D>>g
ff:dear ms	AKIFb
ff:death benefit	FM;Mi
ff:debit order	5aKNM
ff:decision by	:LObD
ff:del {x}	-EN4d
ff:delinquent after	gMKM9
ff:dem {x}	@H[BJ
ff:den antrag	CLcG?
ff:den {x}	GLdK<
ff:deposit #	HKILb
ff:deposit $	AJAJj
ff:deposit is	ANQ:c
ff:deposit of	=JC_J
ff:deposit £	EK]:O
ff:der beitrag	TF;GS
ff:desk .	;M<Bl
ff:detail are	_MKX8
ff:di €	9J7aG
ff:diagnosi :	CLFIa
ff:die lieferung	DNDEa
ff:die mahnung	:KBHh
ff:diese mitteilung	BIIMa
ff:direct debit	Y;(Hl
ff:direct deposit	9HMNi
ff:discharg :	KNHFc
ff:discount £	ELCMd
ff:distingué .	TML<T
ff:do .	99:Jr
ff:do anyth	<=BEj
ff:do it	EJjC;
ff:do not	&7BXl
ff:do noth	=Ie=D
ff:do so	@NXFT
ff:do the	[KZ@>
ff:do write	=HLMd
ff:doen .	FL=Le
ff:does .	EOENb
ff:does not	.;V>l
ff:doesn't suit	FOFDe
ff:don't have	;GQQV
ff:don't hear	INdD@
ff:don't need	4=FDm
ff:don't want	_H8]?
ff:done !	;M?UZ
ff:done .	EM6aS
ff:done the	IO=Ne
ff:done {x}	KNIHa
ff:door .	TI5OU
ff:down .	9M[HT
ff:dr .	@IMAb
ff:driver will	=MEIg
ff:drop it	XK;=[
ff:due $	bH=JE
ff:due :	IG=@b
ff:due by	6JHHn
ff:due date	LA:F]
ff:due on	^KR^:
ff:due to	:MBGj
ff:due {x}	V<*/_
ff:démarche à	GL<If
ff:dû :	;HKMg
ff:e mail	FNT@]
ff:e oe	JM>He
ff:e transfer	FLC<d
ff:each .	:LH[L
ff:each month	gDTC>
ff:each time	SBF7[
ff:earn #	^NRI@
ff:ee ee	EFBCa
ff:een nieuw	JLhE8
ff:eigen risico	ADZ;J
ff:ein .	^ID>L
ff:eine monat	bKID@
ff:einen neuen	JLdK<
ff:el recibo	FM<Je
ff:el {x}	>CU.a
ff:empty .	=N_a<
ff:en #	FLAKf
ff:en la	OaTY7
ff:en met	XJ=DV
ff:enclos .	XJR>L
ff:end of	HEJ8_
ff:ending {x}	CNGIe
ff:ends {x}	8E63u
ff:energy bill	cNML=
ff:enough .	EOEIb
ff:enough in	Tg?H3
ff:enroll in	aJ7Gd
ff:entitlement to	KOcH?
ff:entri #	IMcJ=
ff:entro il	XH<?T
ff:erhalten .	ANADb
ff:erhalten sie	FK@Ka
ff:es am	CKIJa
ff:et le	:ISD^
ff:et signature	IJcH?
ff:euro .	SJ6EZ
ff:even if	NNL>W
ff:every four	CMFLe
ff:every month	TKaI>
ff:excit !	9MKBg
ff:exmatrikuliert .	YG?JJ
ff:expir :	KMEHb
ff:expir on	[H4US
ff:expir {x}	6@*cR
ff:expiration date	DMBMh
ff:expiry date	;IDFj
ff:expiry {x}	>H6Dp
ff:extension #	:^WLB
ff:f seat	=IJ^F
ff:fail which	[N_G;
ff:fair wind	@Nd7U
ff:faire .	:I:En
ff:fall away	7NcKN
ff:fall due	cN@M?
ff:february £	@OPOa
ff:fecha de	6I<Ap
ff:fee $	7FFCl
ff:fee .	K^;>X
ff:fee :	>H?l8
ff:fee is	cI02T
ff:fee of	YBAaF
ff:fee rs	aLCa8
ff:fee £	FLC8i
ff:fees and	dOAE@
ff:file .	aKI[<
ff:fill a	GNEBb
ff:fill in	7HO5e
ff:fill up	<NfQ5
ff:final bill	JM4Nm
ff:fine .	9MSLd
ff:fine £	9H?Co
ff:finish {x}	:F>@j
ff:first .	ZKAa@
ff:first day	:MKbJ
ff:first half	CNFFe
ff:first of	aIYH;
ff:first on	LM@La
ff:first one	fMBE>
ff:first payment	3IeEB
ff:first repayment	GM=aB
ff:five minut	DMNg8
ff:five year	>KWCS
ff:fixed rate	@NHMe
ff:flower rota	HNC=e
ff:follow .	9L[]?
ff:follow without	hOMM8
ff:for #	7CDY^
ff:for $	B?_GJ
ff:for .	dK9BF
ff:for :	:KX<S
ff:for a	L8RZI
ff:for another	7J_W?
ff:for cash	@L4_W
ff:for each	ULU:S
ff:for everyone	EaIED
ff:for everyth	aIN?@
ff:for free	EMBGa
ff:for it	7K:Za
ff:for money	<H>Ek
ff:for more	HMAHa
ff:for now	;MZHP
ff:for one	>ORYK
ff:for payment	7KLGk
ff:for renewal	@KO@W
ff:for shopp	BH:Gf
ff:for some	IOHCa
ff:for ten	_IF?E
ff:for that	JLU<S
ff:for the	8>W_L
ff:for this	cHWD?
ff:for those	@NDEf
ff:for three	BM;Bj
ff:for two	BKcAA
ff:for up	DJDCa
ff:for which	_OXF=
ff:for your	PFH5a
ff:for {x}	GI3X[
ff:for £	VKk;6
ff:force until	GM=Ne
ff:forget it	>N^HF
ff:form back	cOJDA
ff:form by	9M>Qd
ff:form to	IJAEb
ff:form you	:NJJi
ff:free .	SG^V<
ff:free for	FM5aW
ff:free if	EJ<9k
ff:free until	=LFAf
ff:fresh water	HLAHh
ff:freundlichen grüßen	=LYKW
ff:fri {x}	8E8_O
ff:friday {x}	8IE<k
ff:from #	?MU<T
ff:from :	?L7Go
ff:from all	aNB=J
ff:from midnight	FMBCh
ff:from month	IN>Mc
ff:from smt	IN<Nd
ff:from the	]8[Y7
ff:from then	=IXDQ
ff:from you	QIdN9
ff:from your	E2H8f
ff:from £	6JJ?c
ff:full year	IMC@b
ff:fund $	>L:Ik
ff:fund .	JFUa<
ff:fund by	AOFMc
ff:further to	BMJNb
ff:fällig {x}	HICEc
ff:für die	?LbEB
ff:gap .	HOgO:
ff:gate .	YKUV>
ff:gate on	QN=G_
ff:geben sie	^J>DJ
ff:geehrte frau	AB?Ac
ff:geehrter herr	@A<Ae
ff:gegenstandslo .	YF<EQ
ff:get in	KN<Ke
ff:get on	:FKKh
ff:gibt es	DLFHe
ff:giro .	[O@KX
ff:give it	>McBF
ff:give you	GNCKb
ff:given .	6MXFZ
ff:given out	WOdB8
ff:given {x}	IMDFf
ff:go .	9JQAd
ff:go ahead	>NBMe
ff:go on	VA[>C
ff:go out	XC:aB
ff:go to	MIH?^
ff:god bles	<NIIe
ff:goes back	SNP_<
ff:goes on	3H_GK
ff:goes out	BK=TW
ff:goes to	lHAJ6
ff:going home	UKXY=
ff:good .	RNU@T
ff:good enough	EOEIb
ff:good for	BMV>S
ff:good luck	=M>De
ff:good through	;JXYH
ff:good until	XKbI5
ff:got your	aKY[4
ff:grace .	aJOK6
ff:grant {x}	?LJKb
ff:gst #	BMCGe
ff:gültig bis	KLANa
ff:h .	bJ>EE
ff:hacer nada	=MIJc
ff:had your	VNA<[
ff:half $	cLNN=
ff:half of	?NJMd
ff:half off	HOEJc
ff:hand in	XNJ<Q
ff:hand it	XOaG=
ff:hand over	eM??C
ff:happen .	=J[EL
ff:happy with	7I;Gl
ff:has a	9K:Ao
ff:has already	XK9Ga
ff:has been	7HBIo
ff:has chang	:a^I>
ff:has to	UE]T@
ff:have a	KEa5Q
ff:have been	TL9aJ
ff:have gone	:Ha];
ff:have it	9FWYJ
ff:have noth	;KVGZ
ff:have the	QEa6J
ff:have to	.MQFd
ff:have until	INBNa
ff:have your	SBZb9
ff:have £	JODMa
ff:he is	XNBb;
ff:he's coming	ALCAh
ff:health form	WM@=P
ff:hear from	>LfX2
ff:here by	CNJaC
ff:het bedrag	:LIIg
ff:het niet	cKDD=
ff:him a	YK>9R
ff:hire £	HMJHa
ff:hoeft niet	>I8@j
ff:hold an	cFCJD
ff:hold it	LOCGa
ff:holiday .	CN@Fe
ff:home and	VOaM@
ff:hon .	hJ6U8
ff:hour .	:LX?^
ff:hour ahead	GNBKb
ff:hour rate	JL5Kl
ff:house .	XKa>@
ff:how much	DKILa
ff:how you	;ZILU
ff:hui min	aC@KL
ff:i am	GNF>a
ff:i'm afraid	BNa>O
ff:id .	YL>]B
ff:id :	GLCFi
ff:if any	>[QEM
ff:if it	6@PaV
ff:if it's	SIW9L
ff:if paid	fONK;
ff:if that	cM=@E
ff:if the	lDIK4
ff:if this	fM6;F
ff:if we	YGaM:
ff:if you	UCkI5
ff:if your	N^:4W
ff:ignore the	;LI[N
ff:ihnen #	GNCMb
ff:il sera	;HMEY
ff:il {x}	T@)WL
ff:in #	?I6Ap
ff:in .	OA2Wa
ff:in a	BIY;U
ff:in and	>KYHR
ff:in arrear	a_CD7
ff:in by	eGW=7
ff:in cash	aMX7?
ff:in for	MJR5X
ff:in force	GM=Ne
ff:in full	(G?Rq
ff:in it	cJP<8
ff:in my	9L<@m
ff:in no	<K[YJ
ff:in one	iG3E;
ff:in our	0F9;w
ff:in person	VIN@M
ff:in solidarity	HL=UR
ff:in the	Mg@JL
ff:in them	UNG@X
ff:in three	CLJIc
ff:in time	:MVH]
ff:in touch	DN@Fe
ff:in two	7]ZHF
ff:in writ	?MS^F
ff:in your	W:J^F
ff:incl .	aL?KQ
ff:includ .	/_b>I
ff:includ {x}	IN@Ed
ff:information .	=F=Gh
ff:instalment #	aCLKA
ff:instalment of	/GXGa
ff:instalment {x}	B<HKd
ff:instead .	>MX<a
ff:instruction :	DM;Mf
ff:insurer has	JKDGc
ff:interest #	OL9Ka
ff:interest .	:NGLg
ff:interest added	=MNOd
ff:interest of	dNHK<
ff:interest rate	=LMOd
ff:interest runs	eNEM;
ff:into a	<LaMT
ff:into your	9G?Hn
ff:invoice #	HLFKb
ff:is $	CM@Ij
ff:is .	@NEaG
ff:is a	D@H=e
ff:is added	uKDG.
ff:is at	_LQ>@
ff:is attach	3M>Jo
ff:is back	@NREZ
ff:is by	MNFJa
ff:is clos	=LFbG
ff:is coming	HKIdA
ff:is due	MK_Z=
ff:is enclos	>KVI]
ff:is fixed	DM?Fe
ff:is for	7H9Bm
ff:is free	>LRUO
ff:is going	]MLR<
ff:is in	?MBFk
ff:is issu	PO>KV
ff:is need	FM7Bd
ff:is no	8F^@M
ff:is not	/CY4l
ff:is noth	>M9In
ff:is now	7MPDe
ff:is off	[Ia[/
ff:is on	6:_QR
ff:is owed	>ED]S
ff:is paid	aK-BS
ff:is payable	UHE2d
ff:is requir	=ETL[
ff:is still	@NYTI
ff:is switch	JNeK:
ff:is the	4L_CM
ff:is your	9MJaU
ff:is {x}	V?P3S
ff:is £	WFI1[
ff:issu .	CNBIb
ff:issu :	EK?Cb
ff:issu on	FNDGc
ff:issu {x}	6D]Ka
ff:issue date	IM=Kg
ff:ist am	H_;BI
ff:ist damit	@JFLc
ff:ist nicht	<JLIa
ff:it .	O:]4P
ff:it ?	aGB;K
ff:it a	>MDLc
ff:it again	@Jc=F
ff:it and	k@ZG1
ff:it at	BM@Gd
ff:it back	<K^>N
ff:it before	VCU=I
ff:it by	7D=Xb
ff:it can	CMbZ:
ff:it does	9<^@a
ff:it for	;=f8G
ff:it from	?ITHV
ff:it has	VM?Ba
ff:it isn't	5IJAl
ff:it last	CN?=i
ff:it may	=JAHi
ff:it out	PL<F_
ff:it ring	aL@]>
ff:it the	IO?eB
ff:it then	;K<Nj
ff:it to	]Hb7<
ff:it up	aIDKK
ff:it was	KL?Eg
ff:it will	0I;?u
ff:it with	_K_F8
ff:it won't	XDbE?
ff:it's free	TL>]K
ff:it's the	YN9QY
ff:it's your	6^aHD
ff:itself is	dONG=
ff:j .	:KcCB
ff:je hoeft	AK@Fc
ff:join fee	<NEBe
ff:jusqu'au {x}	XD[1G
ff:k #	EK6Jl
ff:k .	CL4_P
ff:keep #	bNS><
ff:keep it	7Ja>I
ff:keep the	HIgO=
ff:keep this	6^MAX
ff:keep work	>OVM]
ff:keep you	6K8Dq
ff:keep your	@GX5_
ff:kein sepa	hKBG8
ff:kl #	HNJFd
ff:know by	<GK>a
ff:konto .	aC=DJ
ff:ksh #	gA24F
ff:kwh #	9KACj
ff:können sie	?IP>Y
ff:la plaza	hG:^2
ff:la sua	BJ::h
ff:landlord is	@MU;V
ff:large print	GLGKa
ff:last day	/@B4q
ff:last one	Z=<HP
ff:last year	aJSBC
ff:last year's	GLcGA
ff:late ?	dNEB@
ff:late fee	U?B@P
ff:late payment	LE4TW
ff:later .	^Db58
ff:latest .	4LAYZ
ff:le trésorier	BKCGc
ff:le {x}	V[Y7B
ff:lead to	gNHM9
ff:leav at	BNHaB
ff:leave at	FNF>f
ff:leave it	dHH>B
ff:leave the	@IAYR
ff:left #	GJ4Jk
ff:left on	@K[NR
ff:left to	5CAFn
ff:left {x}	LMJJa
ff:leider nicht	=IiF8
ff:less than	KMgH8
ff:lesson on	aOMIB
ff:let us	5IQ8d
ff:let you	LOeO;
ff:letter .	JM;Hf
ff:letter of	?NNOb
ff:licence .	NNbI<
ff:life .	IK7Ih
ff:lift a	EK<Lh
ff:lift b	AM@Ig
ff:like .	OF2_O
ff:like to	2JMDd
ff:link .	>LJJe
ff:list of	>OTFU
ff:list will	QOF?Y
ff:location :	HNCJd
ff:lodg by	cOVE?
ff:look after	8JVMa
ff:look again	6^CZK
ff:look at	;D[RK
ff:lost .	UK@L[
ff:m #	JMHLa
ff:m .	H=WLM
ff:maand .	?LcG@
ff:made to	>NGKc
ff:mail addres	KNAJa
ff:mail it	6L9aW
ff:mail {x}	dNIJ>
ff:maintain sufficient	adCK-
ff:make it	:I7Va
ff:make sure	QaCM=
ff:make them	BOJOc
ff:manage it	aLGLB
ff:mandat vorliegt	PK=EU
ff:maternity pay	=NaLD
ff:maturity .	eK6Z9
ff:maturity :	8M[MN
ff:may apply	:MZXL
ff:may ask	LIM@W
ff:may be	U?3=^
ff:may concern	CJBId
ff:may follow	hNMK9
ff:may have	[IaC6
ff:may lead	gNHM9
ff:may need	INAGa
ff:may renew	EJN^?
ff:may tear	<ONNd
ff:me .	aJS?E
ff:medical aid	D@HKf
ff:medical equipment	CMH?d
ff:meer te	EMBGa
ff:meet on	AK@^O
ff:meet {x}	aHCX@
ff:mehr .	ENgI8
ff:memorial day	aLGGD
ff:menu tast	eNEE<
ff:merci de	9IU3c
ff:met {x}	XJ=DV
ff:method :	8KMLi
ff:midnight .	ILA=f
ff:midnight on	[L:GP
ff:minut .	OI9Qa
ff:miss payment	dMNL=
ff:miss you	;K]JN
ff:mit .	ZJ=FO
ff:mit freundlichen	=LYKW
ff:mon #	KLIb?
ff:mon {x}	9G=VU
ff:monday {x}	:K:?p
ff:money .	0HaRR
ff:money is	;MK^S
ff:money no	eNIE8
ff:money on	<H>aK
ff:money order	aNIJB
ff:month .	b@gK+
ff:month and	aL4Ja
ff:month on	SN7Mf
ff:month to	RGQ>Q
ff:month until	iOGI7
ff:more than	DL:Dj
ff:morn !	9M=Dl
ff:morn .	>LLSY
ff:moved in	MOANa
ff:mr .	2=R;]
ff:mrs c	bNLN>
ff:ms .	GMEJb
ff:must be	Y7bL>
ff:must have	0MT]Q
ff:must tell	AK>Og
ff:n #	@FZEM
ff:nada pendiente	5KCKi
ff:name :	REZ4I
ff:name in	?NYCU
ff:name of	cK==D
ff:name to	IOGCe
ff:nd half	aLONA
ff:nd installment	cNNO=
ff:ne #	>MFOe
ff:need .	'B3Th
ff:need a	UJ?La
ff:need not	;NFLg
ff:need to	"0a,f
ff:neuer saldo	9NJJi
ff:new amount	=MHNf
ff:new balance	BDCJh
ff:new card	1Gg;F
ff:new charg	aNOOA
ff:new customer	EL@Ae
ff:new glass	DL:f@
ff:new monthly	IO?Nc
ff:new one	7FY?Q
ff:new ones	GOgL9
ff:new plan	NNaO@
ff:new rate	INCLb
ff:next bill	;LYHW
ff:next check	TG?@b
ff:next draw	DLJIa
ff:next statement	TaLO>
ff:nicht .	3H4>u
ff:nicht mehr	=GVAV
ff:niet meer	<HNA_
ff:niet te	<H5Bo
ff:night .	XN][4
ff:night before	aHE>F
ff:nil .	=NLNb
ff:no .	XCD2]
ff:no :	WIQ;M
ff:no action	4DIJl
ff:no cash	DIc@@
ff:no change	4FZ<Z
ff:no charge	>NZZF
ff:no child	TMC@X
ff:no es	<LAGh
ff:no fee	XL5<c
ff:no fine	JNBLa
ff:no form	?I;Ua
ff:no further	a=P<N
ff:no hurry	AOGNd
ff:no join	<NEBe
ff:no longer	NDiAF
ff:no money	dNFW:
ff:no more	WIZ?B
ff:no need	6IN;c
ff:no obligation	BNIMc
ff:no payment	LK>aL
ff:no refund	WJjK3
ff:no rehearsal	BGA;g
ff:no tiene	=LCGd
ff:no use	IOEKa
ff:nobody will	:NcHF
ff:noch bis	aI;EO
ff:nomination for	[NJa@
ff:noon on	>LbCG
ff:not .	aMIDD
ff:not a	-G?<w
ff:not be	YKW?H
ff:not for	GaaD6
ff:not have	==6Gq
ff:not in	fJ@9?
ff:not later	>MUDZ
ff:not need	D@^IM
ff:not paid	UJ7>a
ff:not pay	:C:@s
ff:not renew	ILpJ0
ff:not send	;KEaW
ff:not to	9ML;_
ff:not transferable	JKeH=
ff:not valid	<H:8l
ff:noth .	/CaVH
ff:noth and	DNb@H
ff:noth else	<FZMS
ff:noth for	?a8@U
ff:noth further	:J=Mm
ff:noth is	1B5Hz
ff:noth left	JMAFa
ff:noth more	HDLJb
ff:noth to	+@9Ey
ff:noth will	<KfCB
ff:noth you	@@BWc
ff:notice .	aK/<^
ff:now #	AOdN>
ff:now .	2K[YQ
ff:now :	W^XH8
ff:nr :	INCKd
ff:number #	TH6@a
ff:number :	_55@R
ff:number amount	hMJF8
ff:number of	BLaGC
ff:number stay	<LFaK
ff:o #	ENLNa
ff:obligation .	BNIMc
ff:of #	V<I=V
ff:of account	@FAIc
ff:of any	=MAFh
ff:of birth	>HME^
ff:of busines	aLVC=
ff:of clearance	?NNOb
ff:of date	JMaIA
ff:of each	eENFC
ff:of entri	IMcJ=
ff:of examination	]K<FI
ff:of expiry	>J9Hk
ff:of grace	aFSA@
ff:of it	RLW:K
ff:of payment	CMBOg
ff:of rs	H[1=a
ff:of s	IN>aM
ff:of that	IL=Hc
ff:of the	Q=DF[
ff:of this	U[K?H
ff:of up	aLGA@
ff:of what	CNHKb
ff:of which	LMFLa
ff:of your	DIJ5f
ff:of {x}	GE0Kj
ff:of £	X:HOQ
ff:of €	DN;Gi
ff:off .	YF[J@
ff:off a	@NaCP
ff:off and	XM_J;
ff:off at	GOJCb
ff:off for	gFE@@
ff:off on	HOBMd
ff:off the	dK;Y<
ff:off to	?NUMX
ff:off your	;JCFj
ff:offer to	aMM:I
ff:office .	ZHS@K
ff:office by	6aNFI
ff:office clos	=I=_U
ff:ok ?	UI=DU
ff:old one	GKDJa
ff:om #	EM?cB
ff:on #	YaTJ:
ff:on .	29W9a
ff:on :	=KeCE
ff:on a	9KaBR
ff:on account	fEGY7
ff:on any	OM_A>
ff:on anyth	EN<RT
ff:on as	^N;LO
ff:on file	8JXZG
ff:on from	DN:cM
ff:on it	KGP6Z
ff:on medical	CMH?d
ff:on saturday	AOIIa
ff:on that	jLBE4
ff:on the	dMIHG
ff:on this	6IOH]
ff:on thur	ANLHa
ff:on time	cOHI>
ff:on work	;JfKA
ff:on {x}	<NAZ]
ff:once .	7L@Bi
ff:once a	[M?MM
ff:one .	NKV>L
ff:one ?	J@78a
ff:one a	R=9^I
ff:one and	DNEGc
ff:one day	YJIb9
ff:one go	bJ=GA
ff:one in	ZKaG;
ff:one miss	gNKM9
ff:one the	aKA]8
ff:one year	>MTDT
ff:one {x}	O=[DK
ff:ones are	HOfL;
ff:online .	?KU^F
ff:online by	gLJE;
ff:online or	DNbI@
ff:only .	8C4Ya
ff:only if	XM:LR
ff:op tijd	ILdE=
ff:op {x}	N9%Q^
ff:open .	RN<F_
ff:open day	WN]C>
ff:open memorial	aLGGD
ff:open the	7NdKR
ff:open {x}	PK=[K
ff:option agreement	FOENa
ff:or #	:F5l9
ff:or a	SL?:a
ff:or about	CMIGa
ff:or ask	YN^J=
ff:or at	hFZA5
ff:or before	?C8Ya
ff:or card	XMH^@
ff:or in	XL_N<
ff:or online	^MWG=
ff:or return	PP@Pa
ff:or the	CCC>g
ff:or two	ELAHb
ff:or you'll	MNgN:
ff:or {x}	YL>>R
ff:or £	;KAAh
ff:order by	CL;Cl
ff:other £	HN>Gh
ff:our bank	^NJ[:
ff:our company	EN@Jg
ff:our engineer	FOJIa
ff:our standard	LOdO<
ff:our variable	BOaKC
ff:out .	YCU;J
ff:out and	IOd@<
ff:out at	=J?P[
ff:out by	5FaAV
ff:out from	JNECc
ff:out in	@FG^K
ff:out of	BCeNC
ff:out on	YI*WZ
ff:out to	[OB?T
ff:out {x}	AI@aN
ff:outside the	COIIa
ff:outstand $	ENHIa
ff:outstand :	4ILMl
ff:over #	3][[<
ff:over .	9Kb>E
ff:over to	aL7Ld
ff:overall assessment	JODKb
ff:owe $	>KIMd
ff:owe us	B>GCj
ff:owed #	ILAJa
ff:owed .	9DBJj
ff:owing .	?MTLW
ff:ownership transferr	JN=Oc
ff:p .	5J[dB
ff:p a	aGZ;<
ff:p m	[E0WQ
ff:page #	GE1=o
ff:paid #	FMFHe
ff:paid $	:JZSM
ff:paid .	aKCEB
ff:paid by	CG>^Y
ff:paid in	3H@=u
ff:paid on	-JGDr
ff:paid to	<L<^O
ff:paid up	9J;9p
ff:paid within	_L8GX
ff:paid you	8MICh
ff:paid {x}	7Gb=S
ff:paid £	LNKCa
ff:par chèque	aLJLA
ff:para el	?N@Ff
ff:park .	AOHMd
ff:part b	GLAJc
ff:part is	[L?OI
ff:pass {x}	KN>Md
ff:passport expir	DJ?YO
ff:passé cette	XG^E8
ff:patient :	ALCBc
ff:pay $	4=>Ju
ff:pay .	7YLWU
ff:pay :	:M=Wd
ff:pay a	=aTLA
ff:pay by	PB9Ch
ff:pay date	GN?Nc
ff:pay for	=M_BK
ff:pay in	lJGE5
ff:pay it	c=?GG
ff:pay the	QEa@H
ff:pay this	JNLDb
ff:pay until	FMHJb
ff:pay when	@KK^K
ff:pay you	6LEab
ff:pay £	;FaIE
ff:payable .	AM9Mi
ff:payable by	9LE9n
ff:payable in	bIPG>
ff:payable now	<IOPe
ff:payable to	@J@Kf
ff:payer :	HNDMb
ff:payment #	[?HCL
ff:payment .	G>-Kj
ff:payment :	<L7Jp
ff:payment and	aNGLG
ff:payment by	dL<CA
ff:payment due	3JGKo
ff:payment for	IJCHa
ff:payment is	HNaKB
ff:payment on	jEJG<
ff:payment plan	gNHC;
ff:payment {x}	:IXHU
ff:payment £	Y^aI6
ff:penalty $	<HG?h
ff:penalty is	VN<JQ
ff:penalty of	eL9AC
ff:penalty £	KOCLa
ff:pensez à	HMhK7
ff:per month	lL8F<
ff:per week	?NeL=
ff:period {x}	fKCG<
ff:person .	XK<BP
ff:person discount	ELCMd
ff:phone .	HMT@Y
ff:phone by	FONCb
ff:phone or	gLXI4
ff:photo id	WJ:a?
ff:pick up	6L@>p
ff:pinch .	bOIKB
ff:place !	DMEJb
ff:place .	?LdFA
ff:place of	BIGFc
ff:place on	eNGG=
ff:plan .	9EA@e
ff:plan before	KNbK?
ff:plan carri	aNYM;
ff:plann .	8LFKi
ff:please !	]G=3V
ff:please .	XKS8L
ff:please check	bK@HB
ff:please clear	CL[=Z
ff:please come	7M=Cp
ff:please do	:DFgG
ff:please don't	8FF@l
ff:please have	YML^<
ff:please keep	VJ:EY
ff:please leave	IN@Ge
ff:please send	DMHAc
ff:please sign	6MS8f
ff:please take	>K_GH
ff:please tear	>NNNc
ff:please tell	?F?VW
ff:plus tard	>KQKa
ff:pm .	OL;1l
ff:policy laps	^GKH<
ff:policy number	DNHNb
ff:policy period	AMALg
ff:pool open	bKFGA
ff:post office	VA8:Z
ff:pour un	IER>T
ff:premium :	>M^LE
ff:premium is	MKaJ?
ff:price $	?M9Di
ff:price .	CH^>Q
ff:price :	KN6Mk
ff:price is	JN<Mf
ff:primary account	GL=Mf
ff:principal and	^IPJ@
ff:proof .	EODJa
ff:proof of	>Kc<I
ff:provid .	[NW?E
ff:public .	[LaD=
ff:put in	VOa^:
ff:put it	@OTDV
ff:put the	<IVaC
ff:put your	>NK[Q
ff:que hacer	;LFHg
ff:question ?	;a:=[
ff:quiet word	dLDD@
ff:r #	Hc51R
ff:r .	DMIJa
ff:rabi #	@J5dA
ff:rail £	GGBLg
ff:rate #	-BV@d
ff:rate appli	@M_IC
ff:rate now	MO_O@
ff:rate £	JMCKa
ff:reach you	AKFIe
ff:read #	CMBMf
ff:read by	aMILA
ff:read {x}	cJEEJ
ff:ready .	>M]?W
ff:real tree	FLFAc
ff:receiv .	GL<^O
ff:receiv after	fLJE;
ff:receiv from	@M<Kk
ff:receiv with	?NJJc
ff:receiv within	LL]F?
ff:receiv {x}	2E2aS
ff:receive the	GNENa
ff:ref no	LODKa
ff:refund .	=JbLA
ff:rely on	CMH?d
ff:remain balance	9NJMi
ff:remain £	aNH^=
ff:reminder dated	@OOMa
ff:rendez vous	>JY[@
ff:renew at	=NkG8
ff:renew by	=JUBP
ff:renew for	KLcE?
ff:renew is	JMiC8
ff:renew it	DJdDA
ff:renew principal	4KRK[
ff:rent $	=MWHP
ff:rent is	2NKMc
ff:rent of	_OXD?
ff:rent stay	JO@Ib
ff:rent £	<LbKC
ff:reply to	EO:Gi
ff:request .	EO?Lb
ff:request to	<aQIK
ff:requir .	0D?Fr
ff:reserv .	AMBFf
ff:reste dû	7DKMk
ff:result :	IMDIb
ff:return it	BN9Ki
ff:return the	?J7:n
ff:return to	AIZ^<
ff:review {x}	aHDHC
ff:rien à	<JCHe
ff:right thing	IO=Ne
ff:ring before	aISC@
ff:ring road	DM>Lb
ff:ring us	cIWL8
ff:roll over	>MjH6
ff:room .	QLaJ?
ff:rota for	FN?]P
ff:rs #	<X:7h
ff:rs .	P?^UA
ff:runs from	YJ<IU
ff:runs out	XLW;K
ff:runs {x}	?JBGd
ff:s #	HI@Hf
ff:s $	3DRSU
ff:s .	<H=Le
ff:s :	INCKc
ff:safe .	<aIMI
ff:salary #	:IFKk
ff:saldo :	9NJJi
ff:sale .	PME@W
ff:salutation distingué	TML<T
ff:same .	:K@Jk
ff:same account	=MDFg
ff:same day	bMVY5
ff:same term	IN9Mg
ff:sans frai	SI@Aa
ff:sat {x}	<HDXT
ff:saturday {x}	9JABi
ff:save #	ZN:DU
ff:say so	@LL>a
ff:schedul for	<LDJi
ff:search :	GLFCc
ff:seat #	3B;TW
ff:second payment	oDMH3
ff:see it	@HYHO
ff:see the	XIR7P
ff:see you	<EVVX
ff:sehr geehrte	AB?Ac
ff:sehr geehrter	@A<Ae
ff:selbst .	VL:]D
ff:send a	3LOcH
ff:send back	LO=Gf
ff:send money	9KEaX
ff:send the	N?L<_
ff:send us	[CG8R
ff:sepa mandat	VH:EP
ff:sera reconduit	>IMEW
ff:sera versé	CNHNa
ff:server :	GNHHd
ff:service due	GI>Ha
ff:service {x}	>LHAg
ff:session #	BML=i
ff:settl .	WO>FV
ff:settl {x}	CLMNa
ff:sex :	KMDGc
ff:sgd #	@IAGj
ff:shall we	4MgHQ
ff:share #	BN@Kg
ff:share of	bOMN?
ff:she is	FN_[:
ff:shed and	HMbJ@
ff:short sleev	DODb@
ff:should be	4JI:o
ff:should take	?OTAX
ff:should we	ANZa<
ff:should you	DNaLD
ff:shout .	:MEXZ
ff:show the	DOCNd
ff:show this	:ICGh
ff:show up	>D?Df
ff:show week	CNEIb
ff:si vous	SLdJ;
ff:sich bitte	YH;JT
ff:sie #	>JbAC
ff:sie bitte	:I]IS
ff:sie den	_FP=F
ff:sie die	@JYIM
ff:sie es	aI[F9
ff:sie exmatrikuliert	YG?JJ
ff:sie nicht	=KfG>
ff:sie rechtzeitig	LN_K@
ff:sie uns	CL<Kd
ff:sign .	6JVTX
ff:sign :	^H?R?
ff:sign before	HMGc>
ff:sign by	9K:_V
ff:sign up	<JM?[
ff:signature .	BM7^U
ff:since {x}	:FV=T
ff:singapore #	FLJIb
ff:single person	ELCMd
ff:six .	FNALa
ff:six month	=KkE9
ff:slip below	LOaLB
ff:slot .	YM?@X
ff:slot is	@OWWI
ff:slot on	LOBKb
ff:smt .	IN<Nd
ff:so forget	FODJa
ff:so give	@NWGX
ff:so no	@K<;l
ff:so please	eER]5
ff:so the	KOAMb
ff:so there's	>BW@^
ff:so this	?LCLc
ff:so we	>L^BK
ff:so you	8HXAX
ff:so you're	DNKKa
ff:so your	YJ=BX
ff:soit #	JM@Ja
ff:some hour	HN]>I
ff:somebody over	MOJaB
ff:soon .	7Gj6S
ff:sorry !	:MVA[
ff:sorry for	9^>DS
ff:sorry to	:LbII
ff:sort it	ZHA@K
ff:spend it	;KBFg
ff:spätesten am	;DRFZ
ff:st of	ZH[M@
ff:st patrick's	INEJa
ff:stand .	;OHBi
ff:stand order	b<IMC
ff:start :	GOFMb
ff:start date	GOGKb
ff:start on	_L/<_
ff:statu :	4JD4q
ff:stay at	EM?Fg
ff:stay on	8JlX8
ff:stay the	BKDLd
ff:stay with	YOb@<
ff:steuer #	EL5Ho
ff:still to	DMDKd
ff:still unpaid	[J?JR
ff:stop on	2H2@x
ff:stop work	aGa@@
ff:store .	=]?@]
ff:straight away	:JZXQ
ff:street .	DK@Cc
ff:sufficient balance	XeCL2
ff:sum assur	^M_><
ff:sum of	KO;Ng
ff:summer term	CODEe
ff:sur votre	PJ<G]
ff:surcharge £	FKHKc
ff:sure there's	;bJNG
ff:swap it	@?HIe
ff:switch off	>McCG
ff:switch to	V^MM<
ff:system .	>NLaN
ff:t #	GL=Kh
ff:t .	ALD;e
ff:table .	GN<Af
ff:table of	GLFaB
ff:take #	XNbH:
ff:take away	AKdMC
ff:take five	UMbZ4
ff:take place	eNGG=
ff:take the	HK^>P
ff:take your	YFL_?
ff:talk to	ONcC<
ff:tan wei	EMBHa
ff:tard le	>KQKa
ff:tariff which	MOeJ<
ff:tast is	gNED:
ff:tax .	aM<>F
ff:tax deduct	9:FMk
ff:te betalen	GLBGa
ff:te doen	?J9Jj
ff:tea .	gGJ2A
ff:tear up	7OMNi
ff:tell the	;MaKR
ff:tell us	"dMHX
ff:ten instalment	>MaKK
ff:ten work	;L;ZU
ff:term #	/G1By
ff:term :	aMJL@
ff:term so	EOIFa
ff:th of	CO9Ji
ff:than #	LMaJA
ff:than {x}	QJP@R
ff:thank from	@NIMb
ff:thank you	K:1WZ
ff:that .	CGg:B
ff:that date	cKQa/
ff:that day	^Ca?.
ff:that is	CNCIi
ff:that it	^LPU6
ff:that night	UO_B@
ff:that the	;I;?p
ff:that there	LNaOA
ff:that was	:L>Hn
ff:that we	LJ6Di
ff:that you	=KAZZ
ff:that you'd	?OaAJ
ff:that £	_J?MO
ff:that's all	5CK[^
ff:that's £	@MH>g
ff:the #	QE^6J
ff:the $	BL=Dn
ff:the above	=JYFU
ff:the account	Oi9C;
ff:the agreement	aLFLA
ff:the annual	fNKL:
ff:the back	XMY:I
ff:the bailiff	aOON@
ff:the bank	]937Z
ff:the best	5I7An
ff:the bill	aJHHD
ff:the bin	>N<Ji
ff:the board	TMA@Y
ff:the boiler	ANGbA
ff:the book	bI2b9
ff:the bowl	DOKLa
ff:the branch	<HUAW
ff:the card	;bHUP
ff:the case	HLFIa
ff:the charge	gNFH9
ff:the claim	>NH=l
ff:the coach	BNHaB
ff:the committee	JDAk;
ff:the company	CMGBg
ff:the cost	@<HIk
ff:the council	6LZ>_
ff:the counter	PK;ZV
ff:the country	IJZ?L
ff:the date	<M^JN
ff:the day	OGa7J
ff:the deposit	gNCA>
ff:the desk	2Jc;M
ff:the director	@HGKa
ff:the door	8K7_N
ff:the draft	hLF<>
ff:the driver	;L>]N
ff:the enclos	7IR3c
ff:the end	5IM>b
ff:the envelope	;HCEe
ff:the even	FNHBd
ff:the family	=MRJa
ff:the fee	]H0SI
ff:the file	aOON@
ff:the firm	DN@_E
ff:the first	Z@W'L
ff:the flower	FNB@f
ff:the form	:MWEa
ff:the free	BL@Fc
ff:the friday	bMAJA
ff:the fridge	8K>:i
ff:the full	FIG<d
ff:the hall	?MGZM
ff:the hear	ENGIb
ff:the hospice	aM<VB
ff:the hospital	NOKa@
ff:the house	YHS>J
ff:the hut	AOMNa
ff:the keys	AM[=K
ff:the lads	aMFDC
ff:the landlord	;LJ;e
ff:the last	fDP5>
ff:the latest	8M<XZ
ff:the league	[LZG?
ff:the lease	=KfA=
ff:the link	4NLOl
ff:the list	:L;]e
ff:the lock	<N[IP
ff:the lot	?NLaI
ff:the monthly	HFfM?
ff:the mud	WK]D@
ff:the name	aGZ@A
ff:the new	'DYGZ
ff:the night	cGD<C
ff:the number	?HY@X
ff:the office	<GP:g
ff:the old	[KN@M
ff:the one	cI49J
ff:the original	FOGKc
ff:the other	HKa?D
ff:the pack	?LVKW
ff:the payment	BLBGe
ff:the period	COKOa
ff:the permit	EM;YZ
ff:the plan	>KCGd
ff:the policy	aM9FM
ff:the post	NJ@OY
ff:the price	>I7@k
ff:the program	;IdIB
ff:the public	>Ia@D
ff:the record	BN=YY
ff:the remain	[MD]@
ff:the reminder	@ONMb
ff:the rest	bHXC<
ff:the result	8NCeG
ff:the right	YK5Aa
ff:the road	JMaL@
ff:the scheme	GL=Hd
ff:the school	_OHV>
ff:the second	BI?Bh
ff:the secretary	CN]Z@
ff:the slip	QLa?C
ff:the sum	KO>Nc
ff:the summer	FLgA=
ff:the tax	eL<;A
ff:the tenant	DL;@g
ff:the term	@M?He
ff:the test	bJX@;
ff:the unit	>KZIR
ff:the van	=NHNe
ff:the wait	]J[3?
ff:the wash	AKFDg
ff:the week	EIX8W
ff:the yard	gMIJ9
ff:the year	JKS;a
ff:the {x}	bDA7J
ff:them .	+Ke9U
ff:then .	TEf68
ff:then if	_GUK=
ff:then or	_NQJ=
ff:then to	LNcO>
ff:then you	?afL:
ff:there is	3GN@b
ff:there'll be	>KBDi
ff:there's a	;Lf>D
ff:there's no	+C]aE
ff:there's noth	58AVh
ff:they are	[N6?g
ff:they can't	COIFc
ff:thing .	4I6Au
ff:this amount	LNLDa
ff:this book	CK?;g
ff:this booklet	?FBaG
ff:this card	VKQ>N
ff:this certificate	BJ4En
ff:this flyer	>LEMd
ff:this is	7;2Rk
ff:this letter	[F4VT
ff:this month	jG7:8
ff:this one	YBQ>I
ff:this summon	DO?Ee
ff:this time	DJB;g
ff:this up	=D?Om
ff:this week	HM7Di
ff:this year	@G[YE
ff:those who	^J?8L
ff:three year	?K9?n
ff:through :	;IR@W
ff:through the	9GD]Q
ff:through {x}	QW2PN
ff:thu {x}	EH9h=
ff:thur {x}	@MI@e
ff:thursday {x}	XM;9Z
ff:ticket bought	NOOa?
ff:tiene que	@NIJa
ff:tijd een	KNaFB
ff:till #	CN:Kk
ff:till .	CNAIb
ff:time #	BLY@O
ff:time .	G9D7k
ff:time :	CK@Am
ff:time before	GO@Mc
ff:time of	INDKb
ff:time on	HaHKB
ff:time to	>LYKQ
ff:to #	=Dg&K
ff:to $	MHaLF
ff:to :	4K>Ht
ff:to a	cGK:G
ff:to account	5_JKT
ff:to add	^J<EL
ff:to akela	WMH@T
ff:to and	IN@Ed
ff:to another	?_NLD
ff:to any	cEfA-
ff:to avoid	bZFG9
ff:to be	;7RVV
ff:to book	<F6gA
ff:to change	>[HFO
ff:to claim	DNEFf
ff:to collect	CMKNa
ff:to come	?L[DO
ff:to contact	FDLNa
ff:to continue	DLnJ2
ff:to date	?L?Lh
ff:to do	"UB7j
ff:to drive	JMgH;
ff:to eat	JMF?c
ff:to extend	ELaJB
ff:to find	8MOUY
ff:to go	*ZU2[
ff:to have	W@a@D
ff:to it	V@[KI
ff:to keep	<G}>)
ff:to late	cLMN>
ff:to look	6^c<C
ff:to make	@NFKg
ff:to month	<JS@T
ff:to mr	PJ5:e
ff:to our	ENaNA
ff:to pay	@]/I_
ff:to previou	?KIF_
ff:to put	FOcL>
ff:to reach	@LG]L
ff:to renew	BLoH2
ff:to repay	>KDLc
ff:to see	9FlAJ
ff:to send	GOALb
ff:to sign	@JX:T
ff:to stay	AMpE1
ff:to stop	CMdKB
ff:to the	a;8JT
ff:to this	CL8Dl
ff:to us	HE^;M
ff:to whom	EKDJa
ff:to you	J@S7W
ff:to your	HB/-v
ff:to {x}	V5"8i
ff:to £	_IB;K
ff:together with	?a3H^
ff:told .	GNEMa
ff:toll $	CNLBd
ff:top up	aFPJ@
ff:tot en	XJ=DV
ff:total #	;J;Jr
ff:total $	FF=Ca
ff:total a	BMDHf
ff:total amount	jMGK9
ff:total charg	BKAIi
ff:total due	IMDJb
ff:total £	LMF@f
ff:train on	OJE<W
ff:transaction :	EMGGb
ff:transaction history	BMLMa
ff:transfer the	9G@Lg
ff:transferable .	JKeH=
ff:transferr from	JN=Oc
ff:try your	?J>Ng
ff:trésor public	kEAG5
ff:tues {x}	JOIGa
ff:turn away	[NE?R
ff:turn up	<M=]V
ff:two more	ALdFB
ff:u hebt	HL>He
ff:u het	bIABB
ff:u hoeft	>I5Bn
ff:uhr .	P>7^I
ff:un an	<HR?U
ff:un recargo	RaHGA
ff:under the	_IJa;
ff:underwritten by	NNgN9
ff:unit #	[KC;P
ff:unit option	FOENa
ff:unles you	=JbGF
ff:until #	DLPaB
ff:until :	HL8Km
ff:until then	<F;El
ff:until {x}	TBM"^
ff:up !	@B_<J
ff:up .	1DMKf
ff:up and	<N]HS
ff:up at	CM9Y^
ff:up before	_N<KM
ff:up by	Y?Q?K
ff:up for	?MF[P
ff:up front	AMJJb
ff:up on	EOG@f
ff:up the	JM@Ge
ff:up to	S<YKF
ff:up until	9M=>n
ff:up {x}	dONJ=
ff:update your	cJ[A4
ff:us .	=;YOT
ff:us :	NO?Oa
ff:us a	jI@W?
ff:us before	WNaL<
ff:us by	FaLCL
ff:us for	FM[a=
ff:us how	=HLMd
ff:us if	?HUKY
ff:us know	8I[<[
ff:us noth	EMMJa
ff:us that	HOANc
ff:us £	H>A@j
ff:usage #	aJIFE
ff:use ring	HOFMa
ff:use the	hD;]A
ff:used #	=HEKg
ff:used .	BNDHb
ff:user time	HNIMa
ff:usual .	8JIHj
ff:valid from	NO@Ma
ff:valid to	EK9Ij
ff:van €	=K:Ek
ff:variable rate	BOaNB
ff:verbrauch #	:K?Ci
ff:verlängert sich	BJ^?H
ff:vers le	PaGL;
ff:veuillez agréer	TML<T
ff:visa #	cIIM>
ff:visit .	ELAaH
ff:voice .	?OFOb
ff:void after	JMFNa
ff:vom {x}	=X7Da
ff:von #	@GQEY
ff:vorauszahlungen #	CJ=Hh
ff:votre compte	;K<Am
ff:vous n'avez	EG7Hi
ff:vous ne	AHhA<
ff:vous sera	VK;Ba
ff:vóór {x}	>K8?m
ff:wage on	DNCKc
ff:wait .	2I5Go
ff:wait list	aJa3<
ff:want a	AAB=f
ff:want it	bFVD<
ff:want to	8ah?6
ff:ward #	@J@^I
ff:warm up	aIEa8
ff:was a	?I>Gf
ff:was due	AMEKf
ff:was to	CNEKc
ff:was £	_JEa8
ff:water £	FJ?Gk
ff:way .	DMI@b
ff:we are	Waa=6
ff:we ask	@MC[P
ff:we can	XC+1c
ff:we can't	QFgN6
ff:we do	>LeE>
ff:we don't	GGnI6
ff:we had	@MCQ[
ff:we haven't	VM;Aa
ff:we hold	5JNFh
ff:we hope	5Lb<X
ff:we look	CH=@c
ff:we may	[M]:A
ff:we must	:LQH_
ff:we need	7JZXF
ff:we take	c<;MO
ff:we will	RH7:o
ff:we won't	SF@>a
ff:we would	;MII^
ff:we'd hate	QOaH@
ff:we'd like	MO@Na
ff:we'd love	<NNMe
ff:we'll charge	Aa<Ia
ff:we'll pay	?MDXX
ff:we'll post	HNFLa
ff:we'll put	IMY<P
ff:we'll renew	NO6Mk
ff:we'll try	>KEKg
ff:we'll write	EN9Jh
ff:we've cancell	OP@Ma
ff:we've got	aKA[;
ff:wear a	UMT:W
ff:weather allow	WOH9U
ff:website .	dHV@:
ff:website and	;H[DM
ff:wed {x}	@I=Hl
ff:week #	KNFKa
ff:week .	@GX9T
ff:week :	EL>Bf
ff:week before	RJS?P
ff:week from	MObM?
ff:week of	?LTD[
ff:week start	CMHFa
ff:wegwerfen .	?M@Gf
ff:well done	6K=_O
ff:well soon	>HFFf
ff:wenn sie	BMhG8
ff:went out	9M>Wh
ff:werden sie	YG?JJ
ff:what you	RIS?S
ff:when i	jNHL5
ff:when it	NLC=a
ff:when you	EA:Ua
ff:whenever you	<N=Gk
ff:whether you	KOLCb
ff:which you	>NS?Y
ff:while you	@HZAM
ff:who has	YL>Ma
ff:whom it	EKDJa
ff:will come	;JR6W
ff:will have	]JVB@
ff:will not	_Hm=0
ff:will only	<LBLh
ff:will reach	CKELc
ff:will renew	LM,Lt
ff:will ring	CNBCf
ff:will show	ALKNb
ff:wilt u	>DbEE
ff:wir .	BL;]N
ff:wir am	@K^VB
ff:wir bitten	>M;Ef
ff:wish to	AL_<J
ff:wish you	]D9aD
ff:with a	W[NR>
ff:with by	KOE?e
ff:with fine	aNGI@
ff:with kind	XNJ?P
ff:with our	COLKa
ff:with thank	4IE8o
ff:with the	3BMV]
ff:with this	cG;Y:
ff:with you	;IaC^
ff:with your	FD4.r
ff:withdrawal #	CILJc
ff:within #	MGE;d
ff:without a	HFbQ?
ff:without any	GN=Le
ff:without further	jLGG8
ff:without it	;Mja0
ff:without one	KNbM?
ff:won't ask	>K?Kf
ff:won't open	ANfL;
ff:won't renew	LNcL@
ff:won't take	ENCLb
ff:work .	8NJJd
ff:work :	FN@Kf
ff:work again	DN<Nh
ff:work days	1[R^F
ff:world book	GL;Bf
ff:worth a	EMJ=^
ff:would love	aM[H<
ff:writ by	HN]_;
ff:write again	GO>Kd
ff:write and	=HLMd
ff:write to	dEMFJ
ff:wrong with	LNBHb
ff:x #	=F9Cl
ff:x £	=KBHf
ff:year #	=G;?j
ff:year .	9B^*T
ff:year at	HNaJ@
ff:year old	LO_M@
ff:year £	VK;?b
ff:you $	3HLNn
ff:you ?	Z_b?-
ff:you and	?N<@n
ff:you are	=YY8Q
ff:you ask	BMAKc
ff:you asked	<HFHe
ff:you book	=CMJf
ff:you by	SFX=K
ff:you can	@aT]?
ff:you can't	OCcNA
ff:you do	J?KRY
ff:you don't	48aVM
ff:you earn	WJ?FR
ff:you for	.A0Yj
ff:you get	;H7Vj
ff:you go	3EIEh
ff:you had	:L=aP
ff:you have	8C55|
ff:you if	WMU@G
ff:you in	EEL<a
ff:you know	aKBHH
ff:you let	eNJH=
ff:you like	HE8=k
ff:you may	A:PNZ
ff:you must	GFT@X
ff:you need	1=YB_
ff:you needn't	5B:Hs
ff:you now	ENGMb
ff:you on	9H@Z_
ff:you owe	8<EEr
ff:you paid	]GPL>
ff:you pay	+UVTL
ff:you ring	aNZ<8
ff:you said	cH>K?
ff:you send	[O]M<
ff:you should	9JG>e
ff:you sign	8IT?^
ff:you start	:KTI_
ff:you still	5[WGN
ff:you take	:LL6e
ff:you tell	AI9Cm
ff:you then	CN=Md
ff:you to	0_L:S
ff:you told	MN@Nb
ff:you used	CNFIa
ff:you wait	9HWAT
ff:you want	SER<R
ff:you will	LEO@V
ff:you won't	ZIT@G
ff:you write	EN@La
ff:you'd be	?MNKY
ff:you'd have	;Mf[7
ff:you'd like	<K]EK
ff:you'd rather	2K9a[
ff:you'll be	<HL]I
ff:you'll get	;NUJZ
ff:you'll need	GNfW8
ff:you'll see	DMDNa
ff:you're all	@N:Jh
ff:you're not	_KG?B
ff:you're on	SAZ>J
ff:you're still	DOaHD
ff:you've already	<NHHa
ff:you've done	FN@Ic
ff:you've paid	ZL9Aa
ff:your #	_NS>D
ff:your .	Ga<<W
ff:your account	88S;c
ff:your addres	<McHP
ff:your badge	HMeI<
ff:your balance	7FYMX
ff:your bank	(YTAa
ff:your borrow	@OMMa
ff:your car	;N[[I
ff:your check	bNDDF
ff:your child	GJAIc
ff:your contract	FF<Ki
ff:your deposit	CNW8[
ff:your direct	ALKLa
ff:your doctor	IMaK@
ff:your employment	HOFGd
ff:your entitlement	KOcH?
ff:your faithfully	cNIM>
ff:your feet	>LA_J
ff:your final	LN6Nj
ff:your first	@N>_L
ff:your id	ILjJ9
ff:your information	=MBHf
ff:your insurer	BFM@_
ff:your last	EN;Wa
ff:your letter	>MZNS
ff:your licence	WMG^>
ff:your membership	<KY<W
ff:your money	:KTF]
ff:your name	8KDcG
ff:your new	Na8<^
ff:your number	ZK7Aa
ff:your old	DNiD8
ff:your own	9KQWP
ff:your passport	=MDcB
ff:your payment	<>N@f
ff:your permanent	AOGJf
ff:your present	]N;FM
ff:your record	@NJLc
ff:your right	>M]JM
ff:your share	HNCMa
ff:your sincerely	@MB[L
ff:your ticket	@KCbD
ff:your visa	>OILd
ff:your voice	?OFOb
ff:yourself .	XG:]H
ff:zolang de	=IACi
ff:zu .	^DQ>@
ff:zum {x}	O@6=f
ff:zurück .	@K;Ih
ff:zwei wochen	;JEKf
ff:{x} !	9GhV5
ff:{x} #	[6'A]
ff:{x} $	[,4>L
ff:{x} .	QH9Ma
ff:{x} :	3H<>u
ff:{x} ;	OA<_M
ff:{x} ?	@@BW]
ff:{x} a	HF6:i
ff:{x} ach	CLMNa
ff:{x} after	>MCCg
ff:{x} all	<HY/a
ff:{x} an	FNDMa
ff:{x} and	'BCNu
ff:{x} are	8M?Gq
ff:{x} as	;N^BL
ff:{x} at	VC"He
ff:{x} auf	@E@Ig
ff:{x} bei	@KOGY
ff:{x} bring	ZDB7X
ff:{x} ein	aMG@C
ff:{x} et	<KYKU
ff:{x} for	9LX=U
ff:{x} free	;MCaP
ff:{x} from	=Ka@[
ff:{x} home	?GE_G
ff:{x} if	@[;N[
ff:{x} im	;Z?VK
ff:{x} in	KD]9K
ff:{x} interest	DKEHc
ff:{x} is	:KCWa
ff:{x} ist	AIBGe
ff:{x} it	ANFLe
ff:{x} late	1AICo
ff:{x} mon	FKK<g
ff:{x} no	;G7@r
ff:{x} now	<MILg
ff:{x} on	7KXZO
ff:{x} or	GG-2p
ff:{x} page	;ONOh
ff:{x} paid	AMLMb
ff:{x} payment	3FLKo
ff:{x} please	QF:;[
ff:{x} r	1eHCB
ff:{x} rest	DMCaB
ff:{x} salary	<KLMg
ff:{x} so	3CSP]
ff:{x} through	MZ=?M
ff:{x} to	a:52V
ff:{x} und	FFBHc
ff:{x} was	^IB^<
ff:{x} we	CMFMd
ff:{x} we'll	@LaHK
ff:{x} whether	RI?;f
ff:{x} will	_J=DK
ff:{x} with	7L@Fm
ff:{x} without	FNDHa
ff:{x} y	HN<Gf
ff:{x} you'll	?NVHV
ff:{x} your	@NYDQ
ff:{x} {x}	A>L1d
ff:{x} £	Sq*V,
ff:{x} à	_M>EJ
ff:{x} €	f>?E?
ff:£ #	?O>Oc
ff:à #	_J^D:
ff:à défaut	gMGJ:
ff:à faire	:I:En
ff:à la	+HV<g
ff:à payer	QC@JY
ff:überweisen sie	aFRA>
ff:€ #	O5UJP
ff:€ .	IaQ<M
ff:€ jusqu'au	aMJIA
ff:€ le	WH@MN
ff:₹ #	IMCLa
first	;*+)x
last	00a5~
n:!	P;T4S
n:$	hS9;A
n:%	NBY?L
n:.	SAN>T
n:;	G-"Ji
n:a	J4KF^
n:aa	@F?Ah
n:aais	GJ?@d
n:ab	G=<9h
n:abc	;E]DI
n:able	@MhB<
n:abonará	<KGGe
n:abonnement	@BUAS
n:about	3@CRf
n:above	FL?Fc
n:abrechnungszeitraum	BG;Ag
n:abschlag	RIF@V
n:abzug	aJDFA
n:accept	a?5e4
n:acces	:Fm>4
n:accident	8@FAe
n:accommodation	>AYIZ
n:account	N[;=U
n:active	=Gc<C
n:activity	>H>Cd
n:actual	FJGHb
n:added	+@<?v
n:addres	9I2Pg
n:adeyemi	GLFJb
n:admission	9H=>i
n:admit	4@a:N
n:admitt	=E8Cl
n:adult	HJZ=O
n:af	AEaDB
n:after	O@a6J
n:again	OJ"XZ
n:agent	LG6RV
n:agm	GA4-g
n:agre	I;N6a
n:agreement	:EV9a
n:ahead	[A5QI
n:aid	=J<WV
n:airport	IMCJa
n:akela	VMHX@
n:al	OB,YR
n:all	^ZA'M
n:allow	JCT:Q
n:also	eBWI3
n:amount	a7<5K
n:ams	GNBFe
n:an	5=QSV
n:angebot	@I7@g
n:angegeben	BEHHc
n:annual	?=.aX
n:another	LFR7V
n:answer	+I;:t
n:ante	W:MVE
n:any	V<5RU
n:anyone	=JDCf
n:appeal	,@7ZY
n:appear	6LA@n
n:application	/F/Ri
n:apply	:J97n
n:appointment	/@S2d
n:approv	6AM>g
n:apr	YD>AO
n:aprè	<JhB9
n:are	c9GMG
n:around	2=C+r
n:arrangement	ZNa?A
n:arrear	KDA?]
n:arriv	FA/7m
n:arrival	=E55p
n:arrive	A;HAe
n:as	.CTFg
n:aside	]MT@<
n:ask	>NBZQ
n:asked	BI53k
n:asking	;NKHe
n:assembly	AG@?h
n:assess	CNJKb
n:assessment	OE3Ka
n:assurance	?Ia>D
n:at	I;;?o
n:au	M8LAY
n:auction	6J?@l
n:auf	?I?U]
n:ausgeführt	?E@Ed
n:australia	?NQD]
n:auszahlung	3CA@n
n:authoris	HMfJ:
n:authority	]N@OI
n:auto	HbWH=
n:automatic	8a;HK
n:automatically	WD3H^
n:autopay	6fEI@
n:available	0CM;a
n:avant	K3J_H
n:avec	@K_EI
n:avez	XE<W9
n:avis	CH@>f
n:avise	<LAd?
n:award	T<G3X
n:away	Q3JGV
n:b	E2XFR
n:baby	HB8)j
n:back	B;AaV
n:balance	RH@4a
n:ballot	8LAZZ
n:banco	eLHJ;
n:bank	Q^"FT
n:bar	8GABl
n:bath	DMaCE
n:bay	IMDb?
n:becom	_J@LR
n:bedrag	]=7-U
n:bedroom	@MBKd
n:been	TD<Ca
n:before	A6S^N
n:befristet	=EV5U
n:began	8B1?t
n:begin	5?"-~
n:beginn	L81=f
n:beginner	ILD>c
n:beginnt	CG5Ek
n:behandlung	@KAKi
n:behind	-ESSa
n:bei	RAN9S
n:beim	XCH@P
n:being	QD]8I
n:benefit	KAW@P
n:bescheid	;HEEh
n:best	>HK>a
n:bestellen	DNDEa
n:betaal	cFBB>
n:betaaldatum	W9<AP
n:betal	>G>De
n:betalen	eA?<A
n:betrag	YT75L
n:between	7J@A|
n:beyond	7LgB?
n:bhd	IJGFa
n:bike	UGG<V
n:bill	@A;;v
n:birth	FKBFp
n:bis	L1Y_?
n:biscuit	>KXIX
n:bitte	_B-d'
n:bizdate	GIFHa
n:block	BJ9_O
n:blood	9A8WW
n:board	,@-c_
n:boiler	I?>@c
n:bond	GFL;]
n:bonu	=FX[F
n:book	>=U@a
n:booking	?N@9k
n:booster	>G9cE
n:born	8A6:t
n:both	YI?:a
n:bought	8<31z
n:box	E8M-f
n:boxe	;E<_O
n:branch	EG>^P
n:break	RJ?a@
n:breakfast	_LDW@
n:bremen	BHFFa
n:bring	TG93Y
n:broadband	;MYI^
n:brought	=HE]L
n:buchen	eFHN;
n:budget	?LDLb
n:build	:H9El
n:built	CJ9Eg
n:bulb	=MHGg
n:busines	aDJ>J
n:but	]Ha7>
n:buy	@K>?d
n:by	[;Eg<
n:c	P@@TW
n:caduca	,?a=I
n:cake	PH=CY
n:calendar	cJ=DC
n:california	DLB@g
n:call	C>JaS
n:came	KE29j
n:camp	4B:i@
n:can	B6-Xb
n:can't	4He6K
n:canada	JCY7R
n:cancel	9HQb1
n:cancell	2;QU^
n:cancellation	CH<Af
n:car	E?XGP
n:care	LF>;a
n:cargo	Jb=8G
n:carri	0AO/a
n:cash	XA83W
n:cashier	?I><n
n:ceas	@ElA3
n:cease	9?c@C
n:centre	>K@WW
n:ceremony	:F9^O
n:certificate	6?VKR
n:cette	SF@@U
n:chang	MAC-b
n:change	4ESUS
n:charg	Sh":L
n:charge	Gd,JU
n:check	VOa"H
n:chequ	X^HJ9
n:child	bFAP@
n:child's	>LCCd
n:chk	GKGDe
n:choic	?F:k7
n:choir	<JaEL
n:choose	?Ia_8
n:christma	F?43k
n:claim	GY8RW
n:clas	E=aKG
n:class	>G>@f
n:clean	;EN>c
n:clear	c;%;R
n:client	]E?>I
n:clinic	/@BZX
n:clock	0IB_]
n:clos	P6OGT
n:close	I:Qi<
n:cloth	EOJHa
n:club	L>JSS
n:clubhouse	VK?DV
n:co	:?RXP
n:coach	ZI@;Q
n:code	GCN.[
n:collect	Ye"@B
n:collection	bUF:;
n:college	AKa@B
n:columbu	CECDa
n:com	YGU?G
n:come	N2E:c
n:coming	JA-9c
n:commenc	1?3?t
n:commence	@I+Ax
n:commencement	=H7Eo
n:commission	BDD?a
n:commissioner	@J=aJ
n:committee	ZGD8P
n:complaint	@HB>f
n:complet	1CV7a
n:complete	:KNS[
n:completion	ZH=AP
n:compte	KY=VG
n:compteur	BHACa
n:con	;F@Ff
n:concert	CC60k
n:conclud	3Bq:4
n:conferr	@D=;h
n:confidential	>?;:g
n:confirm	JH/hC
n:constaté	>LHJf
n:continu	<KQ?Z
n:contract	*@Y2W
n:contrat	GK<Hc
n:contribution	TH68b
n:contrôle	BG<Bf
n:cook	CG?^I
n:copy	8GMK_
n:corolla	@GQGX
n:correct	;JCEg
n:correction	0K>iB
n:cost	;G>[Z
n:cottage	AN@Kh
n:council	@CR>[
n:count	CG6Sc
n:counter	Y;JWF
n:county	FJE@a
n:coupon	7C*>u
n:coupée	KMDGa
n:courier	>LCEe
n:course	7FD9k
n:court	O<KHT
n:cover	@:a2N
n:coverage	1=W9U
n:cr	>JNNc
n:creat	CBCBb
n:credit	73Q,l
n:cros	BNJJc
n:cross	?LHHg
n:crouch	FJAFd
n:crown	@I@dA
n:cs	BLEHc
n:cuenta	U_;??
n:current	H?b@J
n:customer	FK9Kf
n:cut	eC25Q
n:cycle	;D8Gm
n:d	.>W9Q
n:d'ici	dJ;Z4
n:da	[D38U
n:dagteken	=E<@k
n:daily	BI98l
n:dan	;EU]9
n:dance	?B@Bb
n:dann	AK@aF
n:das	Q>H;[
n:dat	_G9TA
n:data	;@A7h
n:date	SAK?^
n:dated	LB::l
n:datum	<D6>r
n:daughter's	:ILJ_
n:day	R<QEP
n:days	]7V=B
n:dd	QF:?_
n:de	P=?G^
n:deadline	[1-a=
n:deal	0BaAM
n:debit	Wl"@6
n:december	?MEJf
n:decide	;K=<g
n:decision	1B9Oh
n:declaration	=HP^L
n:deduction	r@:A4
n:deed	:GD:h
n:del	F7ORR
n:delinquent	e=3AD
n:deliver	1?1[[
n:deliveri	@MGI_
n:delivery	8<K+n
n:dem	R>Q9R
n:demand	XF@CO
n:den	NW.DV
n:dep	ECGLb
n:depart	AL>Ci
n:department	=J=ZX
n:departure	EH==h
n:deposit	O;7M]
n:depot	AM>WX
n:des	S@U/N
n:description	?GKMf
n:detail	%?VgP
n:devolución	8E7]M
n:did	5L9Do
n:didn't	>L<@h
n:die	N48Dl
n:died	DLEGd
n:dienstag	_HAT=
n:dies	IBlH4
n:diesmal	:_CII
n:digital	GM@Gf
n:dinner	@C=ZW
n:direct	.T7Ld
n:disappear	3?_ZA
n:discharg	]D3:a
n:discharge	aE44W
n:discount	aEC>S
n:dishwasher	BK@Jb
n:disregard	>OMKc
n:district	3KH8n
n:dit	XC@8T
n:dividend	<IHHb
n:do	e=:OD
n:dob	:?09s
n:document	?E;S_
n:does	cH?AM
n:dollar	JK9>f
n:donation	>D@7j
n:done	T6CTP
n:door	>C)9|
n:dose	)92bX
n:down	?@RA[
n:dr	PC8:^
n:draft	MD4;a
n:draw	)F26~
n:driv	5J9dN
n:drive	1BaJJ
n:driver	VNG]:
n:drop	F;>aK
n:dropp	DLAIg
n:dt	]A@9I
n:dtap	CLHJa
n:du	4GNSa
n:due	_9<g9
n:dues	CaFDF
n:délivré	IM7Ki
n:día	C=SA]
n:e	TRUS=
n:each	Q969Z
n:earlier	DK[Y?
n:earliest	;J@aN
n:early	4D6?s
n:earn	CL<Ce
n:east	?LHHc
n:easter	7K=Wa
n:eat	TJ<A]
n:edition	DEEGa
n:ee	AFC@h
n:eerste	>KIJd
n:effect	1>a.T
n:effective	FA?>e
n:eft	6HIGl
n:eight	BKDGf
n:einddatum	@?n<1
n:einlösbar	:Eb;I
n:einspruch	DKBe9
n:el	J6U-Z
n:election	JNECb
n:electric	XJF?R
n:electricity	1>TRY
n:email	;M=a^
n:emergency	CNFIa
n:emisión	>F@?g
n:empiezan	EJBAa
n:employer	ENEMa
n:employment	CIIEa
n:empty	>G.Qd
n:enclos	>MFPY
n:end	57i.J
n:ende	O?];@
n:ended	)AL7i
n:endet	H3g'B
n:ending	QEa7E
n:ends	"5k5I
n:energy	bD69H
n:engineer	5F:<n
n:enrol	<NBTa
n:enter	DHQ<a
n:entre	BMJ<g
n:entro	[@U^(
n:entry	XCQ4M
n:envelop	5MCCk
n:envelope	eKHS8
n:er	S@U?L
n:erfolgt	9KDEh
n:erhalten	8?=>j
n:erlischt	CFhE7
n:es	N>QPN
n:est	YDW5J
n:estimat	8DES[
n:estimate	=J:Bi
n:et	GC2aT
n:eu	INDKa
n:eur	WA42V
n:euro	V>0;X
n:eve	VME@P
n:even	UD3B]
n:event	CK>aH
n:ever	>K[FN
n:every	DB4a[
n:everyone	;I:?j
n:everyth	@J:Bh
n:exam	(A3eS
n:examin	@J9Fi
n:examination	1G0dW
n:exchang	?G:Ch
n:exchange	>J>Bl
n:exercis	@K>Ch
n:exhibit	@G<De
n:exhibition	EKACa
n:exigible	eC<G?
n:exp	).g-D
n:expect	a6B,R
n:expir	.2t)B
n:expiration	4=~5"
n:expire	7.nT4
n:expiry	"6~1.
n:extend	8Lb?J
n:extension	JN=Kc
n:extra	/K=Wn
n:extraction	FLEJb
n:eye	>H5dI
n:f	I@N<[
n:faciliti	@LI:c
n:facture	9D9?o
n:factuur	FLHLa
n:factuurdatum	>@?@e
n:fahrzeug	AHU9[
n:fail	=I?Eh
n:fair	@IJZR
n:faire	VM[B>
n:fait	=F:9l
n:fall	e:;/J
n:family	FJEDa
n:far	7Jc>Q
n:fare	;LNG_
n:farm	BHI>d
n:faro	JN?De
n:fast	;I?=h
n:february	gIC?=
n:fecha	SO?WJ
n:fee	^;-"V
n:fees	oB5=8
n:fell	FL;=b
n:fermée	FCDIb
n:fernfest	=>=h9
n:fetch	CFXbA
n:figur	?IHUY
n:file	QV<OS
n:filed	?J3eK
n:filing	4G9l7
n:fill	VB89W
n:fin	I3V&Q
n:final	WMQ(M
n:financial	BLBJe
n:findet	BHFBf
n:fine	[@14O
n:finish	"6l"U
n:fire	AIS9a
n:first	ZH">a
n:fiscal	CL?If
n:fit	2JU?^
n:fitt	F:-0n
n:fitter	TK?GX
n:fix	ZKc<6
n:fixed	;A[3S
n:flat	/GQ0a
n:flight	7I5:w
n:flood	FKFGa
n:fly	5CTZQ
n:flying	VG:;V
n:follow	QD02[
n:food	8KCBj
n:for	CL5Nb
n:force	1C_/N
n:form	HB'kE
n:fortnight	TG;UQ
n:forward	6G>ac
n:found	LI@G[
n:four	CDM3e
n:fr	>JAd?
n:free	:6K@e
n:freiburg	EJAEa
n:fri	Z9)a:
n:friday	O;NYI
n:frist	i?9><
n:from	;LA7t
n:front	dLDBB
n:fund	R@Y0P
n:funeral	;D?=g
n:fällig	V+De6
n:fälligkeit	W?>BS
n:fälligkeiten	dDHI?
n:für	X3.3Y
n:g	8G,Bu
n:gala	MKC@a
n:game	6JEBl
n:gaps	?NCGc
n:garage	NLU=S
n:garden	:JP7]
n:gas	LH@XV
n:gate	YIW:H
n:gave	QG8@^
n:geb	FJBGa
n:geboren	?B:@j
n:geldig	8<Z8Q
n:generat	@JA=j
n:gets	a:F:I
n:gett	<DJaM
n:gibt	@L>UY
n:gift	NB;;a
n:gilt	PBY2O
n:give	_B@2P
n:given	L??"k
n:go	b4@"V
n:goes	Z<Y,E
n:gold	DMACb
n:gone	)BX7^
n:good	A:a'O
n:goodbye	6G]CN
n:got	SF2QW
n:graag	aD7a7
n:grace	oDF:(
n:grant	B>B7g
n:green	:K[YF
n:grove	KOFJa
n:gst	ILJBc
n:guarante	3Fr55
n:guthaben	AKJMa
n:gutschrift	=G@?g
n:gym	9_eD9
n:gültig	0>a,T
n:h	QEN3U
n:had	@^.@^
n:half	a;&NM
n:hall	,?KRc
n:hamburg	EL@Bd
n:hand	J>8Ra
n:happen	f]>A4
n:harbour	?ERDZ
n:hasta	R4URD
n:hat	FMV:U
n:hauptuntersuchung	;Hd4J
n:have	ZAa<D
n:he'll	OI?;[
n:head	FKEKa
n:health	7]>eI
n:hear	L@&aR
n:hedge	=D97l
n:held	aC,1R
n:her	M>,U[
n:here	aDU*N
n:hereof	XM=GZ
n:het	U9?YI
n:hexavalent	?HH?i
n:high	CKHHa
n:him	@B5W]
n:hire	N>N9U
n:his	X@+VN
n:history	5AB?m
n:hold	M?QRK
n:holiday	P;D3[
n:home	??>Jg
n:honour	XHT=G
n:hospice	8JB_I
n:hot	=AZ?N
n:hotel	:C;S]
n:hour	DF;Mg
n:house	RFP;R
n:hrs	;FNaH
n:hurry	EJ@Ja
n:hygienist	CH?[N
n:i	G[J4W
n:i'm	4KACm
n:i've	]M?EL
n:ich	aH;?L
n:id	:KWc?
n:ie	BB:<i
n:if	Z=3RO
n:ignore	1JBGn
n:ihn	XWX9>
n:ihnen	9D8?o
n:ihr	/8e0M
n:ihre	E6ZVJ
n:ihrer	HK?Ga
n:ii	@M>Ed
n:il	E1PNW
n:ill	8MIX[
n:impos	?H@Af
n:in	D=<Qd
n:inc	DIDDc
n:inception	@F9Bi
n:income	<JCaU
n:increase	<KFLg
n:information	TY9HF
n:inspect	<C9An
n:inspection	4=<a[
n:install	=E;Ai
n:instalment	gG,6E
n:instead	EOKLa
n:insur	-AN7a
n:insurance	,<K7f
n:interest	H;H>^
n:international	IJGFa
n:internet	LKCAb
n:interview	<J7cE
n:into	6>N>k
n:inv	?HFIg
n:invoice	A=/5n
n:iss	AG9Fh
n:issu	-B3<~
n:issue	A@O2d
n:ist	Y9NKF
n:it	aFK@O
n:it'll	R^T@;
n:it's	Z?iF3
n:its	M:]BI
n:itself	UA<<X
n:jab	>I=[Z
n:jan	^D:BK
n:january	UCG:S
n:je	3?[aB
n:joan	QG?[K
n:job	ILBGc
n:join	1C29w
n:jour	TJ>C[
n:journey	?Ha<K
n:judg	BLDDg
n:judgment	BMJMa
n:junta	?ICEe
n:jusqu'au	O"URI
n:just	LO.Ya
n:k	9B_<J
n:kann	DKAd:
n:keep	U?CLO
n:key	]Jf9+
n:keys	@KdAJ
n:kick	aE?AP
n:kindly	[HBa,
n:kl	^J=DL
n:know	*Gab(
n:kommt	?C?:h
n:komt	^I:WB
n:konto	d:<>A
n:kowalchuk	GI<If
n:krijgt	:G<Ch
n:ksh	cC;8D
n:kwh	?JaJJ
n:können	?LZ[9
n:kündigung	2Eg9G
n:l	BJFDe
n:la	T8M3W
n:lake	DNADa
n:land	TG57e
n:landlord	aHE9K
n:laps	,:m3A
n:lapse	7Bf<?
n:las	CJB>b
n:last	O9N"_
n:lastschrift	;aFHN
n:late	T:I.V
n:later	R?PXC
n:latest	mA4N8
n:launch	@I:Hi
n:le	G=OEa
n:leaflet	HL<Ie
n:league	8LCEg
n:lease	D3R5X
n:least	dHA9P
n:leav	M5GMW
n:leave	=JN(l
n:lectur	>KJKb
n:leed	INFIa
n:left	1>W.g
n:leistungsdatum	>GBIi
n:les	_LE=I
n:lesson	P<K"]
n:let	@KUf4
n:letter	VA/MS
n:letzte	dEAF=
n:letzter	b<H;;
n:level	CKa>I
n:levy	BHLNb
n:lhr	DJ>n3
n:licence	:Bi5C
n:licens	8LaMB
n:lieu	:G7SZ
n:lift	LG<8^
n:like	hETW.
n:limit	V@9>W
n:limite	l?M?2
n:line	3GGI_
n:lis	DJ>n3
n:list	;?DS]
n:little	AIGEc
n:live	AH7El
n:llu	aD?CA
n:load	PL>;a
n:loan	P3@VU
n:lock	0?Uk-
n:lodg	B@5Sc
n:lodge	ZJ8@[
n:longer	LNdN:
n:look	NB0SX
n:loopt	:>a1Q
n:loss	;KADh
n:lost	9D_AP
n:lot	YI>>X
n:low	BM@Ec
n:ltd	EFJNa
n:lump	?OFOb
n:lunch	?HDEa
n:läuft	9=b8D
n:límite	eA@A>
n:m	85e.G
n:machine	=EJLa
n:made	4?*Px
n:mahnung	DKAId
n:mail	"9OPi
n:maintenance	<F?Ig
n:make	_@H%Q
n:man	QID=V
n:management	[E>WF
n:manager	@F@Bd
n:manufacturer's	LL7Li
n:mar	V?<>T
n:marri	DF?@d
n:mart	BL@=j
n:match	3I;9r
n:matur	SDa;C
n:maturity	A<p55
n:may	HEcGG
n:mckinnon	CECDa
n:me	_>0NL
n:mean	T@;^?
n:medical	@HDPa
n:meet	M=1"j
n:member	GVV4P
n:membership	.<a9N
n:menu	;D48q
n:met	E?QWL
n:meter	;C6Is
n:mid	JNCHc
n:midnight	RA_0H
n:mile	=IaFD
n:mill	]M^F;
n:mine	?ME_E
n:minut	>E?>j
n:mir	^LER>
n:mise	=H?>i
n:miss	HA1R_
n:mit	/ZPaC
n:moet	YF:Y9
n:moira	?@L>[
n:mon	Q?-m@
n:monday	T>:SR
n:money	n@9"B
n:month's	O<EE^
n:monthly	g895D
n:more	2JaLV
n:morn	YI@>M
n:mortgage	,IWAa
n:mot	5En0G
n:motorway	8]RHM
n:move	@?IJ[
n:moved	,FB]_
n:mr	O=(Mb
n:mrs	2D:Rg
n:mulhearne	=E9El
n:mum	>HCEf
n:mumbai	JMJGa
n:music	OO@^A
n:muss	aEQ=A
n:must	J:YIO
n:my	aD/QW
n:möglich	=HYPO
n:n	?CBFj
n:nach	YHP]6
n:nacimiento	DIDAb
n:name	>6MbN
n:namely	cMJH?
n:natural	KNaH@
n:nd	6_D@]
n:ne	=KBDe
n:need	N8TLJ
n:neft	CLKMa
n:net	b>:=C
n:neuer	EKHIa
n:new	,YQ+_
n:next	T<aT;
n:nicht	TBa4J
n:niet	6L_>U
n:noch	@B]DM
n:nominat	:IIKf
n:non	UI??S
n:normal	[E?DK
n:normally	<M>=g
n:northbound	?IHHd
n:not	M7I=a
n:notary	JIgH9
n:noth	@E,5n
n:notic	@HE?g
n:notice	">^5q
n:now	^=MJE
n:nr	;G3Fp
n:number	PA)gF
n:nur	0AL1j
n:nächste	0?IaG
n:nämlich	ZMaJ:
n:née	EJCFc
n:o	HEE=_
n:oe	DLIJa
n:of	AGCAm
n:off	O1a@H
n:offence	5I;Dp
n:offer	/C"Sy
n:office	I?H]M
n:officer	<KS_G
n:ohne	aH>CI
n:old	CB@8i
n:on	OIHAb
n:once	3LdVE
n:one	VQ96^
n:one's	3F><r
n:online	O>+dC
n:only	"=ZNZ
n:op	EAP>Y
n:open	8=3Sn
n:openstaande	RIE?V
n:operation	[LB?Z
n:opt	BK<_L
n:orchard	?LJCe
n:ord	HMJKa
n:order	-XD3i
n:ordinary	>J9Jm
n:organ	IMGAa
n:original	=I:>m
n:originally	9LKJf
n:other	LF8SX
n:our	ZB<GS
n:out	A/h"Y
n:outstand	jH=>9
n:outward	AID9g
n:over	6%a"Z
n:owe	aI:>K
n:own	>I:XZ
n:owner	XF>8a
n:p	>FWg=
n:pack	?HF[Q
n:package	QCi@4
n:paga	oG;92
n:pago	R;79Y
n:paid	Y;K1V
n:paiement	hG@D8
n:paper	:G73r
n:par	_DQ7G
n:para	(GMac
n:parade	?K=Bh
n:parcel	VL>FW
n:parent	NCM/Y
n:parish	[MD;V
n:park	4CJbO
n:part	k<D9?
n:parti	NIU?P
n:partir	Ia>?R
n:party	@B8/l
n:pass	,;O.d
n:passport	2ABSc
n:past	[A[<A
n:pate	HKB>d
n:patient	ADS?Z
n:pay	qK.*F
n:payable	l6%-G
n:payer	RDL8S
n:payez	_F<CH
n:paying	]D>@J
n:payment	cU"*Q
n:payroll	7A@Tl
n:pays	ZE87S
n:penalty	dF<9D
n:pencill	BNI9g
n:penhallow	FICHa
n:pension	OR=9a
n:people	?LHBc
n:per	P<I@X
n:period	EBJAh
n:periode	EL;Ij
n:periodo	-H7C}
n:permit	@GZAK
n:person	ELIJc
n:personal	=EE?a
n:pfizer	BBC>d
n:phone	NH19m
n:photo	SH>CZ
n:piano	ZF:=Q
n:pick	9:0^c
n:plac	)>4]a
n:place	D?Q'b
n:plan	;RaKF
n:plann	?a3>a
n:play	9EW8X
n:please	Z>UCE
n:plot	FIX>N
n:pls	iLF@7
n:plus	V>LMI
n:point	9D/[[
n:policy	,=Z4X
n:poll	>H>;h
n:pool	;DQ<[
n:por	XG6aL
n:port	AFK:_
n:portal	:F4eL
n:portrait	?KB=e
n:pos	EMEJc
n:position	?KXGT
n:post	U@)Ca
n:postmark	a>82O
n:potato	CMHCa
n:pour	Y>7XD
n:power	AJ:Ch
n:pre	DIAbD
n:premis	5Gh=B
n:premium	KCR:V
n:prend	=D[?J
n:prepar	8E7<s
n:present	BXj;;
n:previou	8D7Bu
n:pric	:F<6n
n:price	GT4*i
n:print	A<E<d
n:printemp	AK@ZO
n:pro	5HNE[
n:process	;C6Br
n:prochain	P@;c<
n:produc	@KGLa
n:project	WB=DX
n:promis	hE<==
n:promotion	AH5Hl
n:property	Z;4:[
n:protea	;aKJD
n:protect	4Hl8=
n:protection	UIdD6
n:prélevé	7jCJ9
n:prélèvement	]5=DM
n:próxima	;DZ<R
n:public	=MDGg
n:publish	@A>Dj
n:pump	OB5VU
n:pupil	FNJKa
n:purchas	1CJ?f
n:purchase	1CMEh
n:purchaser	iJ@C:
n:put	_HK7O
n:période	AL;Ll
n:q	BI?>j
n:quarter	O=.:b
n:quarterly	:BaFX
n:que	aE5V=
n:questionnaire	=K>i9
n:quid	_K>:K
n:quimper	FKCFa
n:quiz	:HEEh
n:quotation	FK=Id
n:quote	;I7Dk
n:r	B3:-m
n:rabi	5BFbH
n:race	9KBEj
n:railcard	MLhI8
n:rais	4DEIn
n:ran	=J/Dr
n:rate	T9Y3J
n:rating	aK=IK
n:rawcliffe	FKFGc
n:rd	OU;:T
n:reach	X9S;Q
n:read	)<HTf
n:ready	C1.*q
n:real	fGJH;
n:receipt	0C3Ln
n:receiv	332Cx
n:receive	NEZ7S
n:rechnung	ZI@DM
n:rechnungsbetrag	GFF@_
n:rechnungsdatum	5C?Cm
n:reconfirm	DNb=E
n:record	OCG-]
n:redeem	C@K3b
n:reduc	NNcK:
n:refresh	;Fn:0
n:refresher	7GU>Z
n:refund	+B;At
n:reg	>HB=u
n:register	:22__
n:registration	H<T8U
n:rego	<Hk:4
n:rehearsal	9H@S^
n:reiseversicherung	>EW?Q
n:releas	JC7A_
n:relevé	5><6m
n:remain	GC^9I
n:reminder	9JE>k
n:remit	kC02I
n:ren	?HWDP
n:rendre	NA5g1
n:renew	L0O7[
n:renewal	#=Z.Z
n:rent	TT8KQ
n:rental	UHbD5
n:reopen	=D9>j
n:repair	/GY:U
n:repay	EJEJa
n:repayment	i778B
n:replac	8HZ=a
n:replacement	_I;KG
n:reply	.F0Sc
n:report	N@:Af
n:request	;D5dO
n:requir	Z8g46
n:reserve	>MA=g
n:resident	DICFb
n:resolv	<NIKf
n:respond	>I??d
n:rest	PFO2Y
n:restart	6KD?n
n:result	@E==i
n:resume	BKCAd
n:retir	CJ;Dj
n:retirement	AHHLb
n:return	":/mV
n:rev	AB>@f
n:revenue	QM?=X
n:review	(:-Xq
n:reward	IKEKa
n:reçu	3?GEm
n:reçue	;K[?O
n:right	OG0XV
n:ring	LG4_M
n:road	9Ca-T
n:roll	@J@aJ
n:roof	:IIWT
n:room	T><UP
n:roscommon	KOIFa
n:rosslare	KNGCd
n:rota	5H=Nc
n:round	YC9LP
n:row	>KSHU
n:rs	VC96T
n:run	O8WMJ
n:runs	:K[+T
n:régler	iB8;>
n:s	5>iMC
n:sail	F?a;E
n:salary	HX5BY
n:saldo	BEEEb
n:sale	/B&;~
n:same	WM<WH
n:sampl	BI><h
n:sample	IJHBd
n:sans	[ESa2
n:sat	K7"eJ
n:saturday	a92^A
n:save	AIJKa
n:saver	>J]DH
n:saving	JT4=a
n:saw	CL=Gf
n:say	aB@X5
n:says	D8Y+U
n:scadenza	S=]CD
n:scaffold	BMBKb
n:scan	<E8Qa
n:schedul	Xa..G
n:school	K@">l
n:screen	@KO]J
n:scrutineer	:M=j6
n:sdn	IJGFa
n:se	"8R.g
n:seal	>I?UX
n:season	#@NO^
n:seat	:KZ:X
n:seawell	BEBFa
n:second	i;1&H
n:secretary	>FPa@
n:section	AL]Y@
n:security	NL=@a
n:see	F@=0g
n:seed	8CB9i
n:seen	CF;;k
n:seit	8C4<q
n:send	[=K=T
n:senior	9FM?^
n:sent	,A4Ns
n:sera	7_99V
n:seront	:KFBg
n:serv	:G4;t
n:servic	/?DLf
n:service	+<NHd
n:será	:IT@V
n:session	K83[L
n:set	Y704Z
n:settl	XB*2a
n:settle	qC257
n:settlement	oEAE4
n:sgd	CKKKb
n:shall	I9_:J
n:shar	:L>_S
n:shed	6KVUW
n:sheet	7IBXe
n:shift	OFR;U
n:ship	]:3;M
n:shoe	;?C^T
n:shop	I<R3]
n:should	;=J,n
n:shout	BLCe<
n:show	ME?7b
n:showroom	HO?Lc
n:shut	>;PKU
n:si	[K;7Q
n:sich	=NGcA
n:side	5I:=p
n:sie	P7HPO
n:sight	JMCFa
n:sign	7:?Jm
n:signature	3>PNX
n:signé	@MC^I
n:since	(B"/~
n:sind	XJ9YH
n:singapore	>HBcC
n:sit	TM:Da
n:site	>HGCb
n:sits	>KE8i
n:six	Z@6_A
n:skip	>LES[
n:slot	<H=R_
n:small	;J?Ci
n:so	f9BM@
n:soit	hF6S5
n:sold	4E72t
n:solde	=JEIf
n:solicitor	CH@Be
n:some	AMB=g
n:someth	;N]TB
n:somit	MGcA@
n:somme	SF@@U
n:son	<KVAX
n:sonntag	@JBBe
n:sorry	[G>?M
n:sort	^K=;R
n:souscrit	ELAHc
n:space	GNgG:
n:spare	9J;:j
n:special	BL>Lh
n:specimen	>>=>d
n:spend	1AfDK
n:spent	UAl9,
n:sport	;KCCe
n:spring	_C=DM
n:spätesten	S:a@H
n:staat	6HC@i
n:staff	5J=Qf
n:stairlift	@JVER
n:stamp	cH7>E
n:stand	@<J/c
n:start	C<7Lg
n:statement	;A;Ep
n:station	2IJ[W
n:stay	&>W&_
n:sticker	?@R=X
n:still	aA'YM
n:stitch	@MHGd
n:stop	E6t":
n:storage	:I:Wh
n:straight	@NIMd
n:street	2A*Sg
n:strike	IM@Ib
n:student	-E0>{
n:studio	@LJBZ
n:study	INdG=
n:su	PPH3T
n:submitt	KE:ZN
n:subscription	O]aA4
n:such	VK>FU
n:sum	gG;BD
n:summary	9EAHi
n:summer	J?1aV
n:summon	>ND]P
n:sun	7@2aM
n:sunday	]8%UQ
n:supper	5B;Pg
n:supply	DMBId
n:support	>DL?^
n:sur	WZA9D
n:surcharge	dICG;
n:surgery	UI@;W
n:suspend	9IJCd
n:switch	4EaAP
n:t	AECCa
n:table	MI<6e
n:tablet	<DPaC
n:tag	:EaDR
n:tagen	XJ>EO
n:take	[V>&U
n:talk	7HA?k
n:tank	3D=U_
n:tard	U?JQK
n:tariff	>Ca?M
n:tast	8LG?i
n:tax	P;W/O
n:te	c=6.N
n:tea	JG<A]
n:teacher	@L9ZW
n:team	?L_d5
n:technician	>F<?g
n:telephone	7@<>k
n:tell	(G^j"
n:ten	4E]B]
n:tenancy	9@>;k
n:tenant	0C^RN
n:term	.;KDj
n:termin	7B==k
n:termina	NAQ7R
n:terminat	3=t24
n:terminate	;CmV5
n:terrace	:H<XU
n:test	":CHj
n:text	@M>O^
n:th	XJ??P
n:than	S@IUI
n:thank	;EIBl
n:that's	qCL0.
n:their	HE1Cf
n:them	;BVXL
n:then	II74h
n:there	6DV1a
n:they	6?i7?
n:they're	aJ[>@
n:thing	8N]a8
n:third	PJE>V
n:this	XH'Ga
n:those	EE;R^
n:three	i;O9<
n:through	>6g&N
n:thru	27a7O
n:thu	:E8aV
n:thur	LA10b
n:thursday	[<5RM
n:ticket	2CaLN
n:tiene	2GX?Q
n:til	:J_BR
n:till	S6aAH
n:time	aN9FN
n:timetable	9E2;q
n:tine	KMFJa
n:title	EJBDg
n:to	D<aNR
n:today	7I<Fo
n:toll	ENJMa
n:tomorrow	PF<:]
n:took	=G97k
n:top	FYK6T
n:tot	?3NKZ
n:total	Z=5?Q
n:tournoi	8F;?h
n:toward	7Ma^=
n:town	WHA:W
n:trade	CGBGc
n:train	<EY;S
n:transaction	QD;>[
n:transfer	a6D.R
n:transport	9[@DV
n:travel	LAU.T
n:treasurer	cF99L
n:trial	3@K>a
n:trip	.A(4z
n:trout	NL8>d
n:truck	;G:Cf
n:truste	:LFAk
n:try	_<;<L
n:tue	:F;gB
n:tues	dD8a=
n:tuesday	O=&^P
n:turn	?JF9g
n:two	[@XAH
n:typed	EMFAe
n:u	a8MBB
n:uiterlijk	b3DV7
n:uiterste	U:=AR
n:um	hIB:A
n:und	8EK?f
n:under	7CM;h
n:unihakka	IJGFa
n:unit	/BZHX
n:university	@JTGT
n:unles	aNIEA
n:unpaid	c:,6K
n:uns	5H[X<
n:unser	HIC?c
n:until	;7iIJ
n:updat	6AXCX
n:update	dM:BE
n:upi	MLC@]
n:upto	]@a:8
n:ur	MAX@R
n:us	K=D[S
n:usage	CK=Eg
n:use	>8g9P
n:used	*Ba6U
n:using	5Kc;R
n:usted	bEE>I
n:usual	WB?ET
n:utrecht	@E<@f
n:uw	-3dOA
n:v	/@4[d
n:va	9FLZM
n:vacat	7Jh:A
n:vaccination	5AHbP
n:valable	6@W4X
n:vale	@GAWS
n:valentine's	CKECb
n:valid	19c6P
n:validity	-6j*=
n:validité	<Gh;;
n:valuation	8D8UZ
n:value	1E4^Y
n:van	K:PGW
n:vehicle	AHb=E
n:vence	WCk:-
n:vencimiento	]B[B<
n:verliert	GIbI>
n:verloopt	9@b9F
n:vers	:D>X[
n:versammlung	IOM@c
n:versement	UA?8W
n:versé	=CDCf
n:vertrag	:BaAF
n:vertragsende	:Ba?D
n:view	CJ:Ag
n:vigor	;CK;^
n:village	<H>U[
n:virement	@FGJa
n:visa	@LM@Z
n:visit	F;BLd
n:void	2?k<?
n:vom	:D=?w
n:von	d=YD:
n:voor	U:Ka8
n:vor	VF:?V
n:voraussichtlich	:IDJh
n:vos	9I::n
n:vote	9ME_S
n:votre	GU)J]
n:voucher	>ITGR
n:vous	N9EaK
n:válida	2AX7R
n:vóór	?.Xi3
n:wage	Q;68[
n:wait	dJ5QB
n:walk	GN9Ck
n:wallet	UID@[
n:want	g>"GF
n:war	YF@EN
n:ward	9G9Ap
n:warehouse	CNHGd
n:warranty	<Bc4G
n:was	2D*A~
n:wash	>GU;]
n:water	3H9Ao
n:way	7@<@q
n:we	TT9JS
n:we'll	RP=SK
n:we're	MEX3U
n:wed	U>0h8
n:wedd	[I9VH
n:wednesday	XA;TJ
n:weds	TG>bA
n:week	L3BNa
n:weekend	?K:Ih
n:well	4][>L
n:went	5A2Dt
n:were	JF:9f
n:what	QH<[E
n:when	[V=FH
n:which	S6;bE
n:whitlock	CLILa
n:who	ED.S]
n:will	APQ:Z
n:wind	9EX?O
n:window	Q@:4a
n:windscreen	CLlA4
n:winter	6E7?p
n:wiped	9G]BM
n:wir	HZL0R
n:wird	@MK0_
n:withdrawal	aE>IE
n:within	SD91a
n:without	cA-WL
n:won't	6GRAa
n:wordt	X<2<a
n:work	-@YMV
n:workshop	KK=Id
n:world	BLE@e
n:worm	BE<ZR
n:would	7C.-x
n:writ	2LaU1
n:write	:MCi;
n:written	KAB?]
n:wrote	@NIMd
n:wurde	@F;Hh
n:wurden	@KFAd
n:x	DNKLb
n:xx	ME:H_
n:y	OFc7@
n:year	F;S,^
n:year's	=LTBY
n:yearly	9FDBd
n:yes	;L:Je
n:yet	>NU>T
n:you	Q>2Fg
n:you'd	=M>;j
n:you'll	"D^1t
n:you've	SKXW<
n:your	NT?FZ
n:yourself	gKD=A
n:yr	5[PBV
n:zahlbar	^;-/P
n:zahlen	eH>B?
n:zahlung	ZD5;S
n:zahlungsziel	f=BB:
n:zaterdag	AID=g
n:zeitraum	8G6Et
n:ziehen	Y[CE<
n:zone	2IU>d
n:zu	gH=>=
n:zur	>C7Z[
n:{x}	SCa3N
n:£	d]20@
n:ª	WH?BR
n:à	RIbJ6
n:échéance	Y5O7O
n:été	;=6@r
n:überweisen	:IB@g
n:überweisung	aC71Q
n:€	mD"0G
p:!	17:Vr
p:#	eECBX
p:$	vY,+E
p:%	@<M(k
p:;	K;*SZ
p:?	&2RgR
p:a	=>WPY
p:aan	RG^@C
p:ab	-=RQa
p:abbiamo	YH97V
p:abc	<KdE?
p:abernathy	aGa<A
p:abgerechnet	fJC2@
p:abiodun	QObI;
p:ablauf	CN>Cb
p:able	@NJaH
p:abonnement	=KUFT
p:about	"=LsK
p:abroad	/N]_Q
p:abschlag	OK?@Y
p:accept	QB8%l
p:accident	AG<Dc
p:account	TK3I]
p:achebe	GJ9U[
p:acknowledge	IOBFb
p:acorn	aKC?K
p:act	NK?E^
p:action	@LN>b
p:activa	IN=Nd
p:active	DLaJD
p:activity	DNJLa
p:add	MD7O]
p:added	Y:@=V
p:addres	HDT3Z
p:adebayo	GN:Kf
p:adjust	;F7^a
p:adjustment	AKEKc
p:admin	bIKBC
p:administration	JLEIa
p:administrator	DID:k
p:admission	YG2%d
p:admit	?LVHT
p:admitt	DKDCc
p:adopter	Z@AFR
p:adult	IEg9E
p:advance	ZF3)V
p:advice	:H<Iq
p:ae	>KV<W
p:aeaf	lNGN4
p:aed	aJ@FI
p:affect	?NDWa
p:afraid	aND?L
p:afterward	9GaZ>
p:afvalstoffenheff	BLHIa
p:again	T>BaD
p:against	EH]6O
p:age	3@3Sh
p:agency	YD[=?
p:agent	5Hg9N
p:agm	bK8NC
p:ago	GNdH;
p:agreement	<ANaO
p:ahead	)@DoN
p:ahoy	?NR?^
p:aid	A?[h0
p:air	?MZBP
p:al	XKB3V
p:alarm	:CSa<
p:all	J>(Qi
p:allotment	]K;]J
p:allow	aBbF8
p:allowance	=LaPI
p:almost	55aC[
p:along	5EX7a
p:already	)F^/m
p:alter	ALMGb
p:alto	DOH?g
p:am	*@OhP
p:amahle	@NHGc
p:amount	L[:LS
p:amt	V@ECP
p:an	-H_>c
p:and	R=BJ_
p:angekommen	AKY[?
p:angela	@LQLU
p:angestellt	=MCXR
p:anke	0ALYa
p:anneli	N=^QF
p:annika	6[AaE
p:anniversary	@Il=7
p:annual	_LPM@
p:answer	TL9I^
p:ante	>JFBc
p:antrag	=KGFh
p:anx	IN<Md
p:any	"@;@~
p:anyone	:LN7d
p:anyth	<MW^D
p:appeal	5KA3q
p:appear	QK8U[
p:apple	DOMLa
p:appli	RGM/^
p:applianc	XM>>_
p:applicant	6GGY]
p:application	K?3[V
p:apply	9J@Pc
p:appointment	LCC3f
p:appreciate	bOMI?
p:approv	,Q5Or
p:apr	BK7Hl
p:april	NaAAA
p:aprobó	hLGA8
p:apt	?LPJZ
p:around	<I?dI
p:arrang	EOeG>
p:arrear	m@06<
p:arreglar	hLGA8
p:arriv	6aCHa
p:arrival	HJ@Db
p:arrive	O<Z)S
p:arrivée	CMFEe
p:as	IM+Ta
p:ascensor	aa@>;
p:ash	CNLKa
p:asked	b1JND
p:asks	EOY;V
p:assess	kHCA9
p:assessment	g?)HH
p:assignment	?Le??
p:assistance	;MRVV
p:assur	9J_HF
p:at	E;PfD
p:attend	2H4]]
p:attestation	CI;Fh
p:au	P8GOS
p:auction	>F=7m
p:aucune	;K;Aj
p:auf	LZ&I[
p:aunt	WBa6A
p:aus	<XaG?
p:authority	7Y>Ca
p:auto	W4G4U
p:autodraft	aLGGD
p:autohau	FM=Kd
p:automatic	>r>?5
p:automatically	Ob4EV
p:autopay	B_9ES
p:autumn	SBK>S
p:aux	CKEIf
p:available	YK]I?
p:avant	9@*eP
p:ave	VH<?Z
p:average	BM>Me
p:avi	GKAHc
p:avis	EZ:A[
p:avoid	4IGcV
p:avon	OI<cG
p:award	'?a5g
p:b	==[RB
p:baby	;Na^>
p:back	F;.Oi
p:bad	@KT8c
p:badge	ICe5G
p:baggage	eHEG?
p:bags	2]K>Z
p:bal	aD>BE
p:balanc	WG;FW
p:balance	L9C4e
p:balcony	7J<Bn
p:ballot	=JDQX
p:band	SL>8^
p:bank	C]9Na
p:bankverbindung	BI=_H
p:barclay	;LD=g
p:barn	NIgJ;
p:based	HMBJe
p:basic	AK:Ll
p:batch	HK<=h
p:battery	]>OMH
p:bay	MI5<g
p:be	<QNjC
p:beach	FNDBg
p:bear	;D>Bf
p:beaten	:Na>L
p:beatrix	KM=h=
p:becom	^L?AM
p:become	<MDBg
p:bee	=?e6?
p:been	A<lDJ
p:before	f8G;H
p:begin	a:<IL
p:beginn	>JZaF
p:begun	:O?Hi
p:behind	hF=T<
p:bei	9:6]a
p:being	BDaNJ
p:beitrag	]e;>1
p:beitragsrechnung	FKBFc
p:bell	RLE1a
p:below	^G4OS
p:beneficiary	?L5Ip
p:benefit	;;5Dy
p:bent	<KAWZ
p:berechnen	jH;^+
p:bereit	:K?Dh
p:bergsig	BNY5a
p:berlin	ILGKa
p:berth	RI1@m
p:bescheid	EH?Ae
p:bescheinigung	FL@Gf
p:beste	?YQYF
p:bestätigen	:GI8i
p:betalen	lC@>6
p:betrag	=;F][
p:betriebskosten	KNCKa
p:beträgt	jL>9;
p:better	=MXA]
p:between	=X:Sa
p:bewoner	@IA;i
p:bezahlt	LC9@a
p:bic	?HFHd
p:bid	fAEDB
p:big	BHT3a
p:bij	GD5fC
p:bike	AMMf8
p:bill	nW".L
p:bin	=^DHS
p:bins	GM=Cc
p:binti	GKCAa
p:bird	;L?_O
p:birth	7FS]O
p:birthday	=IO9c
p:bis	0TJR]
p:biscuit	HC:cT
p:bit	KaB8L
p:bite	lDFH7
p:bitte	@]1UR
p:black	CODaA
p:bleibt	VB=FX
p:block	SE:MY
p:blood	,BA_Z
p:blue	QFg:;
p:board	c[%KE
p:boat	9KaCO
p:body	=NLMe
p:boerewor	ANJFc
p:boiler	AHaY?
p:bond	X8CUN
p:bonjour	(@^[H
p:bonu	1E;Pl
p:book	P95Va
p:boot	@OIKc
p:born	4C?W[
p:borrow	gL>?<
p:borrower	[N>KL
p:bosh	@JYGK
p:both	[K<TI
p:bought	I>z(%
p:bowl	WHUf0
p:boxe	:LVOR
p:boxing	GOBOc
p:boy	aMCDE
p:braai	FL?Md
p:bramble	MMcA;
p:branch	)HTYT
p:brandt	>?[,W
p:bras	>L?]J
p:breach	CNHDa
p:break	lH]3-
p:breakfast	>M:^U
p:bridge	c:6?F
p:brigade	BJDGe
p:bring	CA?cO
p:bristol	=I[KP
p:broken	NB@=[
p:bronwen	;LGFh
p:brother	dE;=I
p:brought	JHa;L
p:brow	?M[KK
p:bs	?MZKN
p:budget	aa>_5
p:build	?I_GJ
p:builder	]NYI>
p:built	KNFAd
p:bundle	?Kaa3
p:bureau	FMD:e
p:burial	kGK?4
p:burn	@OI=i
p:bursary	4LX<f
p:burst	?NLJa
p:bus	[Ca19
p:busines	_=ZI@
p:but	x=CE0
p:buy	9D%Gz
p:buyer	1Y<=c
p:by	R;ATU
p:c	:8YMV
p:ca	:AMVa
p:cabin	[K@BN
p:cable	IN@Ba
p:cactu	IM=Ce
p:cada	4MGCk
p:cadeau	9G[FS
p:cake	<HSE[
p:calendar	5aENL
p:callum	3K^BP
p:came	V<_D?
p:camera	@OB=f
p:camille	HLGJa
p:camp	bI>HD
p:can	D;SSS
p:canada	>L_@F
p:canal	:KZZE
p:cancel	5FL[V
p:cancell	(7@-~
p:cantine	dNLM<
p:cap	NOJe>
p:capital	aFF:E
p:captain's	PI@BV
p:car	XZ87X
p:card	>Fu5@
p:carer	=K_a9
p:carol	MK5Tb
p:caroline	FN9Oi
p:carpet	?L?^T
p:carri	=BR]I
p:carrowbeg	>LMYN
p:carry	hJ@P8
p:carte	%;kR?
p:case	+@V0q
p:cash	W<ACZ
p:cashier	8I;1~
p:casual	AOKPa
p:category	ILdH>
p:cd	OC>Cd
p:ce	<G44o
p:cease	?MAUX
p:cellar	7Mc9^
p:center	HM?Ig
p:centre	8GIWX
p:century	;Na]:
p:ceremony	JMLCb
p:cert	CMc=>
p:certifi	bLJAC
p:certificat	@JQC[
p:certificate	":aKa
p:certify	AMFDd
p:challan	7MLJf
p:chang	LY-:a
p:change	D?W7V
p:chapel	>LEHg
p:charg	^C?:T
p:charge	pW,C=
p:check	?RPIV
p:checkout	LNDEb
p:cheese	CNFLa
p:chequ	@HGK]
p:cheque	mZ*M0
p:cher	VGRa>
p:chf	]FK=I
p:chief	HMEJb
p:child	b>;[<
p:child's	QI=XM
p:children	9IOYT
p:chip	BKdJ<
p:choos	Ba?JI
p:choose	7K4dP
p:chose	Za7CB
p:chosen	B_Z>B
p:church	gI;5A
p:chèque	:MIHi
p:chère	HKaGB
p:ciao	?H[;L
p:circulation	GO@Ig
p:citation	dNF<E
p:city	:H1Bw
p:civic	GM<If
p:claim	"=6ez
p:claimant	CK;Od
p:clas	;:gY=
p:class	EL_8M
p:clause	FO^7U
p:clean	>F+Uk
p:cleaner	@NJaL
p:clear	f:C>G
p:clearance	]JO;K
p:clerk	BMCdH
p:client	_FN>I
p:clinic	3DAT[
p:clos	8;BZa
p:close	fB5.G
p:closure	LNANc
p:club	T4APV
p:cm	2E?ba
p:co	GSR7W
p:coat	LI9<l
p:coche	1K]9X
p:code	<C"D~
p:cold	[I8_A
p:colin	FOJHa
p:collect	HTJ9[
p:collection	eC=5A
p:college	@F[7W
p:collision	EM:Lj
p:colour	>HB[T
p:com	aE4?J
p:come	eW2OD
p:comme	@M;ZT
p:commenc	9MaWI
p:commencement	<GCDg
p:commission	/<H5t
p:common	8__F?
p:company	<BLCe
p:compensation	2F>Ds
p:complaint	;J<Ig
p:complet	/:a5]
p:complete	@HX?O
p:compte	PI>@a
p:comunidad	aM:AH
p:con	JDa5P
p:concern	HOGKa
p:concert	aO?Q?
p:concession	_E=BJ
p:condition	DH:;k
p:confidential	DJ>Fd
p:confirm	'3_Df
p:confirmation	=H67o
p:congratulation	;HCQh
p:consent	IIZ>S
p:conservancy	fJKC?
p:contact	7K]@T
p:continuou	GM:Fg
p:contoso	;NKMg
p:contract	Q7j-<
p:contrat	7Cd-P
p:contribution	SeO0@
p:cook	GOFGd
p:coolabah	AJFAh
p:copy	>GW7a
p:corn	[K71T
p:corner	R]=<K
p:corporation	GN@Mf
p:correction	BLCJe
p:cort	DLBDe
p:cost	uT0A5
p:costume	iJG=7
p:cotisation	nU475
p:cottage	TJd<?
p:could	[>/?[
p:couldn't	cIRG<
p:council	Xa9>M
p:count	aL8ZI
p:counter	gC@=@
p:country	:L<Xc
p:coupon	PC(9q
p:coupée	;K@^J
p:course	a>F]5
p:court	a>=@O
p:courtesy	?ORGZ
p:courthouse	APHe<
p:cover	TQn)=
p:coverage	QGm86
p:cr	+CC2v
p:crane	DNCBf
p:credit	GOI"g
p:creek	?JA_H
p:cros	?GaCS
p:cross	@J?Dj
p:crown	c@4JH
p:cs	>H>Bp
p:cuenta	<MHGb
p:cuota	O6@AX
p:current	KET6V
p:currently	@Na[<
p:curti	GK?Jd
p:custom	JI;;d
p:customer	e@8+W
p:cut	QC<.h
p:d	T?d)B
p:d'activité	5GDa_
p:d'un	:K[?_
p:da	8GV?[
p:dagteken	EOGIb
p:damage	HLE9b
p:danach	QHY<O
p:dance	aLBW=
p:daniel	B_V8J
p:danke	IKCGc
p:dann	fI>5H
p:darnell	LN@Jb
p:das	VW.PQ
p:dass	IF1?g
p:dat	=JABg
p:data	*BP>n
p:date	rEO::
p:dated	?FI>i
p:datum	6?-4s
p:daughter	AM<>i
p:day	Y3&V]
p:days	R7dK=
p:dc	oMFB2
p:de	6GHXZ
p:deadline	;NBHj
p:deal	@CLWX
p:dear	/GH[c
p:debit	"~(F?
p:debt	mE1Q4
p:dec	BIA>e
p:december	L[J0U
p:declin	bJG9N
p:decorrenza	ENEJa
p:deduct	@[;@^
p:deduction	XJ@aB
p:default	AIaFG
p:del	o/"Y3
p:delay	>J?Ch
p:delight	7LAMc
p:delinquent	5FDBr
p:deliver	<ECDh
p:delivery	DI=9f
p:delorme	<K8Ii
p:dem	Y;JZ;
p:demand	pG=A4
p:demande	EJ6@k
p:den	@KRBa
p:dental	PDK:[
p:denver	JNE?d
p:dep	GLB@j
p:depart	JOEDa
p:department	;J1Ho
p:departure	dF>;A
p:deposit	f58>L
p:depot	TL>Ia
p:der	EG;Lb
p:dermot	?NFd@
p:derrama	Wa?9A
p:des	N<0dI
p:description	ALMNb
p:deshalb	RD<aI
p:deshkar	XJ=<V
p:designation	CM?Le
p:desk	O=FXP
p:destination	MOeM;
p:detail	5FJaV
p:deux	@KDFe
p:development	]KA@J
p:deze	HNC7j
p:dezember	YYDL?
p:dhr	FLBId
p:did	UGa:G
p:didn't	bJ>L>
p:die	V4MJK
p:diese	=K;^R
p:diesel	IMY9X
p:difference	H^@DL
p:different	:MEj7
p:digital	[LJ=S
p:dinner	1Fb6^
p:dir	OD=]J
p:direct	6q+NG
p:direction	GNGJa
p:directly	=MJBg
p:director	6L<a^
p:disc	?MgIF
p:discharge	YK@BZ
p:disclosure	FLFKc
p:disdetta	>J@Bc
p:distribution	<LGNf
p:district	EF<WX
p:dit	ZF;RB
p:divid	HMD7a
p:dividend	0A:Vk
p:dlamini	>OFKi
p:do	715hV
p:dob	9?f3G
p:doc	BJBJe
p:dock	@O>aF
p:doctor	MG3YW
p:document	H?aSD
p:doe	HJA@d
p:does	9JSDa
p:doesn't	i@8W4
p:dog	CAa;O
p:doing	7NUaC
p:dollar	ACX8Z
p:domain	3CX9Q
p:don't	b9X7A
p:door	1BDHj
p:dose	+<5Pm
p:dossier	]J:X@
p:dot	UE==S
p:double	ON>ZN
p:dove	>O_IF
p:down	]BD+S
p:dozen	IL8Le
p:dr	A716t
p:draft	b?2XI
p:drain	SJ=:Y
p:drainage	]A@<J
p:dram	BOKIa
p:draw	CE:3q
p:drawn	ME9WR
p:dres	QH=Ia
p:driv	RHT?J
p:drive	0FEhF
p:drop	^J=?P
p:drove	UO>IQ
p:dry	LKO;[
p:du	YK9?Z
p:due	^J1EN
p:dues	[A5VE
p:during	R^P;I
p:duty	tD;56
p:dwayne	?GaED
p:décembre	ZJ>BO
p:día	0I:Pi
p:días	]HW@?
p:e	I6K"f
p:early	TH;>Y
p:earn	2FUWQ
p:earning	:H@Kl
p:east	PI7H_
p:easter	6KDKf
p:easy	KF9ZN
p:eat	=NX>a
p:eb	GNCKc
p:ee	AKGKb
p:eee	@KEEf
p:een	LH@>^
p:eens	DKAa@
p:eerste	@H?@g
p:effect	6GI=l
p:effective	>>n+=
p:eggs	EMG<b
p:ein	X9E2W
p:eine	A<QBa
p:eingegangen	DL<Cg
p:einkommensteuer	GKCKa
p:either	BK:8m
p:el	b2@9P
p:election	;M<g?
p:electoral	IM@Hd
p:electric	)IQDk
p:electronic	INFKa
p:eleven	>KdVE
p:eligible	5IGFl
p:elm	?J@Ch
p:else	3K_FN
p:emergency	BHJHb
p:emi	FMBEc
p:emil	eFJ7E
p:employ	LK9TZ
p:employee	2H)D~
p:employer	/D2dZ
p:employer's	GNbFC
p:employment	,CCWg
p:empti	TI;EZ
p:empty	XN@@X
p:en	O0=MY
p:enclos	P?"Xb
p:encore	YI@DO
p:end	JQj<8
p:ende	=HZZ9
p:ended	@L<Ua
p:endet	2F<Gk
p:ending	<XdTA
p:endorsement	KNdL<
p:ends	a2]H:
p:endur	BIBEg
p:energy	+[W:_
p:enfant	GM@Lf
p:engineer	XG4VQ
p:enjoy	;b4J_
p:enough	@NJJb
p:enrolment	UK@>Z
p:enter	XFV@I
p:entitlement	RMZ9G
p:entri	WN@VF
p:entro	UG98a
p:entry	VCJ2R
p:entsprochen	DLKKa
p:equipment	ENca9
p:er	U?<NT
p:erhalten	?GH<g
p:erreur	dK;9D
p:error	;K>?j
p:erstattung	9JFFg
p:es	G:5Ki
p:esposito	CKO@X
p:essay	9NJbH
p:essensgeld	aXCJ9
p:essential	bOGN?
p:est	O?+<_
p:estimada	0DY=W
p:estimado	.HZA^
p:estimat	jI9<>
p:estimate	YG/9a
p:está	QI<?U
p:et	<2XRR
p:eur	jJ"CI
p:euro	^P".X
p:even	MG>]H
p:evening	fLDJ<
p:event	4JBCh
p:every	4BA<t
p:everybody	:NCaN
p:everyone	1KYIZ
p:ex	JHEIa
p:examin	TMVW:
p:examination	qI719
p:example	/@[5T
p:exception	@NJBc
p:exces	AHD>i
p:exchange	^K9KH
p:excit	dMEH>
p:exclusive	aNRHC
p:executive	HLELb
p:exemption	;LaLE
p:exigible	QH=;a
p:exp	DK=Gh
p:expect	@LAu)
p:expens	7a;B]
p:expir	T;a*L
p:expiration	BFeA=
p:expire	8L]XB
p:expiry	,1s+<
p:extend	&Ar+D
p:extension	cIA@B
p:extra	_@K9L
p:eye	FMN<g
p:eyes	9G>Sa
p:f	:>O2f
p:facture	]I>DK
p:fahrzeug	B@Y=M
p:fail	^MXT=
p:fairbairn	IO=Ne
p:fall	X=<@T
p:fallen	@ZAGU
p:famili	]F0XI
p:familie	SAZ;H
p:family	N:Th8
p:fancy	8L;S_
p:far	eLR9<
p:fare	HE9[N
p:farm	CK^<L
p:fast	0F_=U
p:favorable	=FL>a
p:fd	=MTLW
p:featherstonehaugh	ENFFa
p:feb	iMJ<9
p:february	CE>Y[
p:fecha	HEY3Q
p:fed	ELDMc
p:federal	<OHGh
p:federation	KO<Ne
p:fee	t6@9>
p:fees	gW2.G
p:feet	BJAd@
p:fehlen	PK@WM
p:fell	^K=IJ
p:fellside	AJVAa
p:female	LLJHa
p:femi	@LG<f
p:fence	]HW9@
p:fenland	;DD<j
p:fenn	OOBNa
p:ferreira	5LPIa
p:ferri	MN@Mb
p:fetch	_M=Y?
p:fibre	FL=Ef
p:field	NJ:_>
p:fiesta	MO>Md
p:file	QIQ3T
p:filed	CMJJa
p:filing	ZK=EZ
p:fill	XM5,i
p:fin	LN_M@
p:final	5TI=f
p:finance	g;>7B
p:finanzamt	IMFKa
p:finch	EKV;Q
p:find	ZKM<R
p:findet	<H9V^
p:fine	k=>K?
p:fire	.?[]D
p:firm	QOI@_
p:first	aH)PQ
p:fish	9F[7[
p:fitnes	=Jc?F
p:fitt	BDA?g
p:five	U@]+C
p:fix	;MaJG
p:fixed	V@n@.
p:fk	@JEBb
p:flat	U:a[:
p:flexible	9M<gA
p:flight	G?*Jg
p:flood	9FO5j
p:flower	SL@_?
p:flown	YIaB;
p:flue	PJ=H[
p:fly	BKCbB
p:follow	J@DSX
p:food	3F[_D
p:forgiven	BNHKb
p:form	G84o=
p:fortnight	gKTB7
p:foster	AGT>Y
p:found	QJX9Q
p:four	WCQ/P
p:fr	CH>]M
p:frau	G?SNQ
p:free	5<2<|
p:freeze	O8=9c
p:fresh	;H>ZS
p:fri	AB=_K
p:friday	AD2Fm
p:fridge	9ES[L
p:friend	]9H0T
p:frist	[KE=O
p:from	4GaLY
p:front	HA@Ec
p:frozen	[LD>L
p:fuel	_H8DS
p:full	N?W>R
p:fully	3IAYc
p:fund	bZ7AD
p:funeral	hMIB8
p:furniture	=JFFe
p:further	7K6We
p:fällig	@JDAe
p:für	NFT<R
p:g	ODV;O
p:g'day	<IJ]O
p:gafa	CKAGa
p:galette	=KC>l
p:garage	^DL@K
p:garden	'[?Z_
p:gas	;EZTL
p:gate	SD4bC
p:gavin	?K?Gh
p:gb	G>KWQ
p:geachte	aIE?C
p:geb	GNEFd
p:geboren	@J?Dh
p:geehrte	GCX=Q
p:geehrter	<BX?U
p:geld	FL??f
p:gemeente	BNDAh
p:gender	DHG@j
p:general	0BOBi
p:gentile	0C?W^
p:gentle	^OYA;
p:gesamt	dADAB
p:get	,;K,t
p:gethin	<NSMX
p:gets	eH4HE
p:gett	4J^UK
p:gift	):j(O
p:giro	bHDa7
p:given	M:MaC
p:giving	%_>W]
p:glad	ENQ>a
p:glas	=NKHe
p:glass	FN>QY
p:glycin	GM>Jf
p:gmbh	:>>@g
p:go	VR;RM
p:goes	K;-La
p:going	)Bb,a
p:gold	AM4Em
p:golden	AKCDd
p:gone	G@91g
p:good	F:eDH
p:got	;EFU]
p:gov	;K<<i
p:govern	;MGLk
p:gr	=LXD[
p:grade	UIXV?
p:graduada	EMCLa
p:graduation	GMKaC
p:grant	=DN8e
p:grati	6CDR_
p:green	ADaFC
p:gros	;KaHZ
p:ground	ZJ;RH
p:group	YID@O
p:grove	RLB=a
p:grower	AJMIc
p:grupo	7MD:j
p:gst	aE91W
p:guarante	@MKKa
p:guarantee	7Iba;
p:guest	;J:Ya
p:gunsten	HI<C_
p:guten	<HR?X
p:guthaben	%?7Sq
p:gutter	RG=>Z
p:gwen	:GJD_
p:gym	aEIJB
p:gültig	3Dk:>
p:h	a;1aE
p:ha	?I:.l
p:haben	EAa(U
p:had	^Xb>4
p:haggi	@NBO_
p:hale	_L?BJ
p:half	n73/N
p:hall	L>Ki<
p:hallo	OCfB<
p:halv	nLGF1
p:handl	a?GID
p:hang	[GW>G
p:hannah	GJ;Ci
p:happen	[_=KD
p:happy	bGYC<
p:harbour	>ETOX
p:hard	?J>;h
p:hart	=OXKR
p:has	SNR5V
p:hasn't	QLi;7
p:hasta	AD86m
p:hat	6WKPV
p:have	5=PeR
p:haven't	DBmQ5
p:having	<L[@T
p:he	NL@A]
p:he'll	:MG]Q
p:head	mAR51
p:health	-[a^7
p:hear	7FHZX
p:heard	LKfW3
p:heat	<A]6a
p:hebben	aI7D]
p:hebden	KNX]>
p:hebt	>L;@h
p:hedge	HEU<X
p:heeft	aH65O
p:held	aI/PM
p:hello	4>nk/
p:help	)?XEf
p:hemo	;K7Cj
p:her	bGP;J
p:here's	@_aX:
p:hereby	VOEe7
p:herr	6Ag:E
p:het	c=QV-
p:hi	:LWfF
p:hiermit	7GZ?P
p:high	O^7YF
p:him	TI92Y
p:hire	W<C?V
p:his	_E6>O
p:history	CM@Gf
p:hiya	HHb;I
p:hoa	kHBT6
p:hobart	>_;@b
p:hobb	IMHKa
p:hola	,Ha;M
p:hold	a;0PS
p:holder	9A_2L
p:holiday	aD)YT
p:holli	@MH_F
p:home	L?H^H
p:honda	EN5Ml
p:hook	MFA=d
p:hope	>AaCM
p:hospital	V^J,H
p:host	8JVGU
p:hotel	7F48w
p:hour	;XEZY
p:hous	WB,?a
p:house	OUI6T
p:household	S83UT
p:how	FXbBD
p:hr	8J<>k
p:hrs	=]YGC
p:husband's	?OFKd
p:hut	?@<_O
p:huur	[I9TD
p:huurcontract	?KWCS
p:huésp	?NGNd
p:hx	DMbIE
p:hyde	LM>Ja
p:i	D:bDP
p:i'd	aI?7K
p:i'll	]GU3G
p:i'm	bJCIF
p:i've	aJ^T6
p:iban	@GBEf
p:ice	]MB<Q
p:ich	[>]3@
p:id	4<aYK
p:if	a:'Ka
p:ignore	@LGAf
p:ihn	?[@?V
p:ihnen	&@aMW
p:ihr	?2[Aa
p:ihre	56[Ea
p:ihrem	6IUOW
p:ihren	B@^9U
p:ihrer	:Ga=O
p:ik	aE<<D
p:il	E9dBH
p:im	QC^>I
p:important	@M@Li
p:importe	Q1;aK
p:impos	]OBZ9
p:in	I;DQ_
p:inc	>R7Bk
p:inch	?N>Mi
p:incident	CK>If
p:incl	eJ<JJ
p:includ	^JO7L
p:income	8C4Rj
p:increase	@MB]N
p:inform	dMZC5
p:information	0@K3i
p:infringement	LLAGa
p:inkl	/d@EK
p:inspect	9EZMK
p:inspection	6FKOa
p:install	5F_:T
p:installment	ICQ:Z
p:instalment	~"T/%
p:instead	.J[TP
p:instruct	MJ<Hb
p:instruction	<WG@[
p:instrument	?MCLh
p:insur	<H]?N
p:insurance	@=s+?
p:insurer	cHCX9
p:int	4H=Gl
p:interest	H?>?f
p:interim	9J?Fh
p:international	LOaM?
p:internet	6>XL_
p:interview	_MFS=
p:interviewer	@NFd?
p:into	QGOe8
p:inv	QD=<Z
p:investment	AE7Hi
p:invit	8KaZC
p:invitation	=NU;a
p:invoice	m:"(L
p:ip	BLKMb
p:iqbal	JN?Ke
p:iron	]K@<K
p:ironbark	?MNCa
p:is	aEF@T
p:island	BK>Ki
p:issu	c>aG7
p:issue	T=d.C
p:ist	U5OLM
p:it	T:XY=
p:it'll	=KYCQ
p:it's	K:Wm1
p:item	K@;]M
p:its	:A7;w
p:itself	OL=M^
p:j	0?M0g
p:jab	8N;<j
p:jahr	eGH?>
p:jahre	<LZET
p:jahresabrechnung	LNEMa
p:jahresbeitrag	]EC=J
p:jame	@JYGK
p:jan	oGFC2
p:januar	cHGE=
p:january	Y[./P
p:january's	@LWHS
p:janvier	RFD=U
p:je	<4LMa
p:jean	AMIJb
p:jess	?CKMh
p:job	0GD;s
p:john	5J;Ds
p:join	)G@_[
p:jona	aLC@Q
p:jonna	SL@GZ
p:joseph	;F?Ah
p:journey	FK8Hk
p:julie	KL>Md
p:jullie	8G3^T
p:july	9K9^e
p:june	LJ9;h
p:junior	bH/b<
p:junta	fJB9=
p:juror	EL?^H
p:jury	8J/_[
p:jusqu'au	KCe5>
p:k	G=W-W
p:ka	DK5In
p:katz	GKAHc
p:keeper	^NB]:
p:kein	C[aG?
p:keine	<GAJh
p:kelpie	@K[LJ
p:kennel	<HM>c
p:kenneth	INFFc
p:kennzeichen	FKbHA
p:kenteken	HM@Bb
p:kestrel	FKDIb
p:kettl	XNF<X
p:kettle	DOG?g
p:kg	PCU@Q
p:kia	=JB[V
p:kids	<I7a]
p:kind	MFa6N
p:kindly	?_6MT
p:kit	9KXTS
p:kitchen	FED+h
p:kl	8Ea9K
p:klaar	2CBZ^
p:klantnummer	aL>KH
p:km	aII[7
p:know	:FYPR
p:kommt	>IT8U
p:konto	HA5N^
p:kowalchuk	WEV?I
p:kr	[@EAG
p:krijgt	*A9Vf
p:ksh	r=##G
p:kulkarni	MNCNa
p:kundennummer	=EUBP
p:kw	AL?Ak
p:kwabena	BODGd
p:kyc	>K@bM
p:kyle	KJEIc
p:küche	ZLYD=
p:kündigen	@LfH;
p:kündigung	1CI3g
p:l	,DDPk
p:l'année	CJ?>e
p:la	g56YA
p:label	GKa=A
p:labour	4M]J[
p:ladi	cHF7B
p:lady	9MKHg
p:lakeshore	@NNOa
p:lakewood	FNENa
p:lamb	CMCId
p:lamp	BJ;]P
p:land	ZI@VF
p:landline	[L?AW
p:landlord	EGaJL
p:lane	KE5aV
p:lantern	=JH6n
p:laptop	CBA;e
p:larch	EMbKA
p:large	6F;aV
p:larkspur	FKFKb
p:las	*I2fM
p:late	Z6,TO
p:later	*I+Tm
p:latest	1C9Po
p:law	;JP?_
p:lawn	@D<=i
p:ld	EOHOa
p:le	R/If>
p:league	AMIJb
p:leak	VNUV?
p:learn	;LDAk
p:lease	"9f*X
p:least	@LaCP
p:leav	4VVIX
p:leave	A>T^G
p:leclerc	WGf<9
p:lee	DNGHb
p:leed	:KBgC
p:left	8WtC8
p:legal	<J?@i
p:leider	YINZ:
p:lender	SI8<a
p:lens	DLbH?
p:leo	[LG_<
p:les	a?*UH
p:lesen	DNDEa
p:less	I[10f
p:lesson	gB'7F
p:let	hEX+9
p:lets	=MgBB
p:lett	9KWCS
p:letter	X>5PT
p:letting	>K2Fq
p:lettre	AK:<i
p:levy	h<2-F
p:lhr	ELAd>
p:liable	pM=B1
p:library	Q?Le;
p:licence	87h:E
p:licens	DNW[>
p:lidl	CJCFf
p:liebe	J]%_C
p:lieber	?;SE_
p:liegt	@AV?Z
p:life	;CaKN
p:lifetime	IJgD:
p:lift	_<JJH
p:light	;FT=a
p:lighthouse	?OHYV
p:like	?d^_/
p:lim	[LRS@
p:lime	FMABa
p:limit	YAX4O
p:lindqvist	@JK4f
p:line	><*Ir
p:ling	AGDGd
p:lion	>M?YP
p:lis	DL@c?
p:lisbon	JM=Cb
p:list	*B-je
p:listen	KNFDa
p:litre	@M<Gj
p:little	X=&,_
p:llc	aNWB@
p:ln	=KADh
p:loan	T2:aL
p:local	8I<>m
p:location	@Gd>B
p:lock	ZELY@
p:lockridge	@MYFO
p:lodg	?MJcA
p:lodge	BNIHd
p:log	?JE<f
p:logement	aL;BO
p:longer	PBa[9
p:look	@BfLC
p:los	;MCaN
p:lose	SM??^
p:lost	UI:DU
p:lot	_@6+V
p:lots	cMG_4
p:love	GGdNB
p:lovely	3KRaL
p:lover	9NDHh
p:low	H;S?Y
p:lowe	CMKJa
p:lower	RD6UT
p:loyer	JD=@_
p:ltd	0Y0=q
p:lucia	DNKNa
p:luck	CML<d
p:lucky	;MCBi
p:lump	:MFGi
p:lunch	OH@Ja
p:lund	8BN1e
p:läuft	PIh=5
p:m	>HJXW
p:ma	VI>FU
p:maand	UFC@P
p:macht	QLC;Z
p:madame	V?T,P
p:mahnung	XK@DS
p:main	UL6XT
p:maintenance	vB+0<
p:make	DAL=b
p:making	RL8YR
p:male	AH9?q
p:malik	FMfD<
p:man	KKN7a
p:management	BLDDg
p:manager	MO;Kf
p:mandat	:FdF?
p:mani	KM;Jd
p:manoel	DLBDe
p:many	3C9hM
p:maps	VBS^>
p:mar	_E>>I
p:march	d]>B8
p:marco	;J9;k
p:mardi	XJ?9Y
p:margaret	E@a:U
p:marisol	BGh=A
p:marital	CE;:h
p:mark	8J^?S
p:market	FI=W_
p:marta	W?GCT
p:mary	:LF=j
p:masern	HNFIb
p:massage	LNCLa
p:mastercard	_E7CX
p:mat	5I>af
p:match	YJ?5^
p:mateo	aIA=S
p:material	AD?Ci
p:maternity	0IRV]
p:math	>NGBh
p:matter	WM7[J
p:matur	-MXcE
p:maturity	2L]IQ
p:maximum	CNK>b
p:may	?<SQT
p:mbeki	KNCJa
p:md	GNAHd
p:mdm	SLQ9V
p:me	[=8FT
p:measure	EMBaF
p:medical	>CH@c
p:meet	E?&{/
p:mehr	AK[<V
p:mei	AKDbC
p:member	CR>cR
p:membership	a>b58
p:memo	DOJLb
p:menb	7J=f=
p:mend	CLEh:
p:mendez	DLBDe
p:meneer	DDP?V
p:menon	NO7Oi
p:merci	9H7YU
p:mes	]H?>M
p:mess	?LGJf
p:message	AM;Jk
p:met	0E;^Z
p:meter	TZ.BU
p:method	E^2ZJ
p:mevrouw	7aN>I
p:mick	CNDEc
p:microsoft	NNANa
p:midnight	IH0_N
p:miete	<M;dB
p:mileage	?LAHg
p:milk	[D?=L
p:mill	ZJ;]C
p:millbrook	=JDEk
p:million	2LCEo
p:milner	AOE?f
p:min	nFDE5
p:mini	JNDIa
p:minimum	a0I4I
p:minorée	bNKM?
p:minut	,G><x
p:minute	EOJ?g
p:mir	NIH>_
p:mise	IOBLc
p:miss	J;*Gi
p:mistake	_J?JE
p:mit	'AFSc
p:mme	9GaVH
p:mo	>KZCP
p:mobile	Uf_<0
p:mode	aLB<G
p:mois	8L<YZ
p:mokoena	cGGBF
p:mon	5B3aZ
p:monat	XXJ@E
p:monatlich	?LGLb
p:monday	@HL4l
p:money	]AA=Q
p:monsieur	A@b/O
p:montant	OO:CW
p:month	Z@I-W
p:month's	WI<<Z
p:moor	]M]>>
p:more	c>a=8
p:morn	,BU]J
p:mortgage	8KTPW
p:moss	;J7Fs
p:most	TK;OS
p:mot	LH?VS
p:mother	DNCCf
p:motor	:=a:T
p:mouse	aMIFB
p:move	JIF;i
p:moving	&?a>^
p:mr	'HXTY
p:mrn	CL=Cj
p:mrs	E=WQR
p:ms	"TB[c
p:much	Pg4;I
p:mulhearne	LFd5C
p:mum	8JRdI
p:mumbai	HM9Dl
p:mump	HNFIb
p:music	?LaZC
p:muss	BLEGc
p:must	c@_N6
p:mutual	=]@DM
p:mutuelle	YC27_
p:my	R@<KY
p:möglich	6JZ7V
p:n'a	cI??E
p:n'est	=IdAF
p:naar	PHXW=
p:nach	aFE:D
p:nachzahlung	W4?BX
p:nair	JNJa@
p:name	/BTCe
p:nashik	aMHCD
p:national	9IZ@Q
p:nd	NT;9U
p:ne	HBI8_
p:nearly	N>u31
p:nee	<FFJh
p:need	/;VaY
p:neft	>MH^L
p:neighbour	KG2P[
p:neo	@LUKT
p:net	LT&'_
p:netto	0@>Br
p:network	=KS@T
p:neue	?AAQc
p:neuer	@ICJc
p:neuter	HLS?]
p:never	eJ]31
p:new	CL-Lj
p:news	-DV[T
p:newsletter	FMAKd
p:nexgen	:@h-?
p:next	C_=[N
p:nf	3;;7o
p:ngozi	>NaLF
p:ni	8A?=j
p:nicht	ZR4g2
p:niet	Z<*aF
p:nieuwe	9G@Hi
p:night	H?NRQ
p:nil	N5<0f
p:nimbusbox	?K_JE
p:nine	ILaU<
p:ninety	[N@JI
p:no	%PbPV
p:nobody	]JY?<
p:noch	^<XN6
p:nog	aD]-7
p:non	UH66X
p:none	UH7IY
p:noon	BI8Lb
p:noor	@JTBZ
p:noreen	VMh>6
p:normal	CIC<e
p:normally	ANGGf
p:northern	:J>aZ
p:nos	TL@BV
p:not	K7]7Z
p:notary	3J7Vn
p:note	WCO]>
p:noth	14J7t
p:notic	1aG2[
p:notice	U;/M_
p:notre	aHa1;
p:nous	=CIcJ
p:november	jD@=<
p:novembre	cC;AE
p:now	gKLP6
p:nowak	KN?^P
p:nr	-?a8U
p:nudge	TNS]8
p:number	Z=[2J
p:numéro	:DoB2
p:nur	6E1Ho
p:nurse	@NFZV
p:nursery	cMLAD
p:o	T?C7^
p:ob	>I>Gg
p:ochoa	BI]@H
p:october	^^:>A
p:oe	LNHEd
p:off	E>(1~
p:offen	n>67:
p:offence	ME4T[
p:offer	1FGHm
p:offerte	;JX;U
p:official	@HUJY
p:oh	?OIFg
p:ohne	XJP?K
p:oi	<NSMX
p:oil	@EJFg
p:okafor	AJCCe
p:okonjo	9IhI=
p:okoro	@L]=Q
p:oktober	JI>Ca
p:old	@<M[U
p:oluwaseun	;NaCI
p:once	VGA.[
p:online	YG.^@
p:only	B:>.p
p:ons	=LG_J
p:oops	kI=A9
p:op	7<QEd
p:open	T4*WY
p:operation	cNON>
p:operator	AHbCB
p:optician	9ILaE
p:option	MKN?a
p:optional	KD<Da
p:opzegg	>C,;r
p:or	??.ab
p:ora	=JB[V
p:order	Gf"?b
p:ort	<I8As
p:ortega	>MRM]
p:osei	DLEFa
p:other	XC0/_
p:otherwise	>G88p
p:our	VV@NK
p:ours	;OV[P
p:outage	FOHFd
p:outside	[H]6?
p:outstand	Y;"ST
p:outward	MNb7C
p:overdraft	SI[=H
p:overdue	iD14D
p:overpaid	:^>B[
p:overstay	AN<Ig
p:owe	f>I=H
p:owed	?I><k
p:owes	fMGC<
p:owing	a<*7Z
p:own	?DH8l
p:owner	eCJ@E
p:ownership	@MBJb
p:oyelaran	EN>Fi
p:p	9KYNQ
p:pa	5<u?.
p:paciente	QI8G[
p:pack	V@a-G
p:package	3L^EY
p:paga	[F68R
p:page	c?"=Y
p:pago	]a>>5
p:paid	Y5I1[
p:paiement	RaA=I
p:paint	DNHKa
p:paket	:KEAh
p:panel	<Jk?:
p:papadaki	BMHCg
p:paper	fA*TB
p:par	R@W%P
p:para	aD41L
p:parade	=M[HL
p:parcel	CE8Ig
p:parent	K="mB
p:parfitt	KL>Md
p:parish	DMFNb
p:park	"WcFR
p:part	k<Ma*
p:parte	UKC=T
p:parti	>MFHg
p:participat	BIBEg
p:partir	5LA8q
p:pas	_>@0R
p:pass	7+qD?
p:passenger	EAFaH
p:passport	;=^CN
p:passé	ELA>d
p:patience	?OMKc
p:patient	B:1Xc
p:patient's	UCA@T
p:patron	=L;4m
p:paul	BM?Id
p:pavilion	JOJc=
p:pax	ELFGj
p:pay	bA"KZ
p:payable	B.%^a
p:payer	aA5W@
p:payment	er??)
p:paynow	<D9[Y
p:payout	3FCDo
p:payroll	?ND^Y
p:payslip	7KKNi
p:pedi	KM;Jd
p:penalty	VB%RR
p:penhallow	@L^JG
p:pennine	8H>Fl
p:pension	9S%5z
p:pensione	CIDHb
p:people	ZH>XF
p:per	a4SAF
p:perform	6F=_Y
p:permanent	MP>Oc
p:permission	DLeJ;
p:permit	H8mH8
p:person	FD0/s
p:personal	[JC@N
p:pesa	=KF=k
p:pest	MOaNA
p:pet	[=>7]
p:peter	>L@;n
p:peugeot	GNCKc
p:phone	QU<UM
p:photo	2HFfC
p:photocard	HNjL6
p:photograph	:K>aa
p:piano	hFD<D
p:pick	HA1^W
p:pink	aMJG@
p:pizzeria	EN=Cc
p:plac	FMB>d
p:place	FEFdE
p:plan	DUgU6
p:plann	SLB>a
p:plate	IFlP3
p:platinum	EMAJd
p:play	6GT;d
p:plaza	JI=bC
p:pleas	=K:Yc
p:please	O?"hM
p:pleasure	=J48v
p:pledg	aF=>L
p:plot	aGHRC
p:pls	fKEC=
p:plumber	RLA=Z
p:plus	=X'Le
p:pm	)=HlL
p:po	bHTE;
p:pocket	hNZ64
p:point	FA[;P
p:policy	EAjGA
p:policyholder	:IIGa
p:poll	;NF[K
p:pool	;F:3t
p:poor	AONKa
p:por	bB.0P
p:port	CMBLg
p:portion	YF=5V
p:portrait	aKCMC
p:pos	@LB8u
p:position	?LPAd
p:possession	>LYaA
p:post	C@QaI
p:postpon	HN?Ic
p:pottery	>KP]I
p:pound	lF6O-
p:pounder	?M>Dg
p:pour	h:*@a
p:pp	;GDDl
p:practice	DMCFd
p:practis	HMdV8
p:prairie	?D^AL
p:pre	=L85t
p:premier	3WB?c
p:premis	?KhA<
p:premium	mB]"5
p:prepaid	3>i9@
p:prepar	VKdC9
p:pres	VLB<U
p:prescription	5JbLQ
p:present	4HDIf
p:presentation	GPNBa
p:president	CKBHf
p:pressure	>K>[T
p:previou	0DBJw
p:price	=8="v
p:primary	?MDMe
p:prime	@E>Wa
p:principal	6J^[F
p:print	HA3U^
p:prior	[MJ@N
p:private	^MS:G
p:priya	=JPDa
p:prize	NG<=Z
p:pro	TJaFA
p:process	/I_FV
p:produc	:KEJj
p:product	:<^:T
p:program	;F9<n
p:programme	AJ@=n
p:proof	:MB]J
p:propane	GMJIc
p:property	_?a8>
p:propos	FJ?ZU
p:proprietor	<NbIG
p:protea	T_YJ8
p:protect	>N^II
p:protection	M@N;V
p:provid	XJ?HU
p:provider	:HaEC
p:provision	gNJK9
p:pruitt	WJ@@O
p:prämie	:HVH^
p:prélèvement	Z[CB<
p:préstamo	a87e2
p:pt	AGGJe
p:pta	]OET<
p:pty	HK@Hc
p:public	4F2Yg
p:pugh	CKMKb
p:pump	4HV]H
p:pune	>O^IP
p:purchas	>Ja7S
p:purchase	IAL=[
p:purpose	<J0Ds
p:put	E@OXO
p:pvt	GN;Hg
p:póliza	O<a6M
p:qn	GNCKc
p:qty	HNLCd
p:qualify	=K[LT
p:quarter	k=41?
p:quarterly	U6]:F
p:que	N=j(>
p:question	3F6Qa
p:questionnaire	CI5aW
p:quick	[F]5B
p:quickborn	FKHMb
p:quintero	HM8Mf
p:quiz	<L@;i
p:quot	?LKIf
p:quote	DJ>>e
p:qx	VIW?K
p:r	h]&8F
p:ra	DHB>f
p:rabi	4>@jC
p:rack	HLC;c
p:rahul	FLGJb
p:rais	dMG@A
p:random	<OEWS
p:rappel	_L=V9
p:rate	S4f2E
p:ratenkauf	;LB=h
p:rather	R^8c1
p:rawcliffe	SF]<F
p:ray	5DHX]
p:raymond	ILa[>
p:rd	cGE>I
p:reach	T<T;M
p:read	GD8Kh
p:reader	6HB9m
p:ready	]X1g+
p:reason	8D/Rh
p:rec'd	dE?AC
p:recall	2I7eU
p:receipt	=?"Uk
p:receiv	M997j
p:reception	XN>X;
p:rechnung	N?)6f
p:rechnungsbetrag	gIEG9
p:rechnungsnummer	CI@Lf
p:recibo	]F@;G
p:recipient	?Ma;E
p:reckon	EF<Hf
p:reconduit	<L^9N
p:record	5UQOZ
p:red	@K]?U
p:reds	BN?Ff
p:ref	6CHBd
p:refer	aOHJ@
p:reference	W@G<P
p:refill	ELeL:
p:refund	1=-Ou
p:refundable	eN>?I
p:refuse	aBFZ=
p:reg	:Ga>Q
p:regal	CNAFg
p:register	@=IUZ
p:registration	^=g2:
p:registry	UMF=[
p:regret	QHE;V
p:regular	RaDF:
p:rehearsal	4J7Ds
p:reimbursement	KLfK=
p:releas	:L?@k
p:release	>M>;i
p:relief	8MGMj
p:remain	a9IT:
p:remainder	<KXa>
p:remboursement	8BDBi
p:remedio	CE9=l
p:remember	;LQ[T
p:remind	dNHC?
p:reminder	oDO19
p:remittance	JMELa
p:remov	7I:@n
p:removal	?H>Ie
p:renew	ZL^,F
p:renewal	_=R0K
p:renshaw	KJEIc
p:rent	x:A55
p:rental	F?ba=
p:reopen	?OLaB
p:repa	jFBE7
p:repaid	cCCGA
p:repair	a>6XQ
p:repay	fL;:C
p:repayment	s8:81
p:replac	GKaSC
p:replacement	MH<8^
p:reply	6A=/q
p:report	:F1iQ
p:representation	CKNLa
p:representativ	CNHEc
p:republic	?K>?l
p:request	O:"Xf
p:requir	AMCDd
p:reserv	kH/_,
p:resident	2Ca7X
p:residential	EMDAk
p:resignation	AM4Gm
p:resolv	_KG?F
p:resort	DM@Jc
p:respect	=ZKFT
p:respondent	9LFCi
p:rest	M<8XN
p:restart	bM;9H
p:reste	j8i/(
p:result	VC@XJ
p:retain	CNd;@
p:retir	<LP]H
p:return	]X:PC
p:revenue	^J=CM
p:reward	EK@La
p:reçu	UC2<a
p:ridzuan	DJFFa
p:right	F@OJW
p:ring	MJ=XR
p:rise	XI]_5
p:river	9I3:n
p:riverside	KNN?a
p:rm	MF>>a
p:roam	]:a<>
p:rod	@LaCC
p:roll	CDN4^
p:room	U:T_7
p:rosalind	EMaDC
p:rota	:NFY_
p:rotten	BLKHd
p:round	aINJD
p:rout	CNBKd
p:row	6KTVS
p:rowan	<MiC<
p:roy	HLBIe
p:rs	j6>:D
p:rue	KH7SX
p:rule	lDV8.
p:runs	a5AaB
p:rush	DM=>g
p:règlement	@I@>d
p:réception	ALAHb
p:régler	PIB?X
p:réglé	=K<3p
p:réglée	^J>EJ
p:régulariser	FNE:f
p:résidence	]LXK=
p:résiliation	IJ7Di
p:röteln	HNFIb
p:s	58YCc
p:s'élève	a]JL5
p:sa	EKBId
p:sacco	9KKFi
p:safe	;J=?h
p:safety	6EaRD
p:said	j9a&9
p:salary	8F0@w
p:saldo	FG9Bd
p:sale	OB(O_
p:salina	FK=Ga
p:salty	FN9Oi
p:same	4FL[a
p:sample	GKM?Z
p:san	VFR];
p:sander	XG;ES
p:sans	DJ?WR
p:sanz	AL?Gh
p:saoirse	JK@;b
p:sat	Q:2MY
p:satisfactory	AM<5p
p:saturday	ED2[X
p:sauf	dJ32M
p:save	WB64a
p:saved	QJO@V
p:saving	,E?Bv
p:say	2GbRJ
p:saying	aMG@J
p:says	SA.J[
p:sc	XEQ5R
p:scan	XK:ZB
p:schedul	?I8Ya
p:schedule	]VM<D
p:scheme	eH;1F
p:schlussrechnung	PL?EX
p:scholarship	1=NcH
p:schon	?MFYX
p:school	J;1Ah
p:schule	CL^<I
p:science	aJ=7V
p:scout	]K?a=
p:scrap	<ONNd
p:screen	AMK?a
p:sdge	aKC?G
p:se	=@OJa
p:sea	>MCZT
p:season	P=g&E
p:seat	Q?cJ?
p:second	W4@b@
p:secondaire	]LXK=
p:secondary	GMCDe
p:section	XG+3e
p:secure	FM@Fa
p:security	@MF>d
p:see	HB;Dg
p:seeing	?ODV^
p:seen	1IKY_
p:sehr	;<b7N
p:seit	SFT9O
p:selangor	;IFCj
p:selbstbeteiligung	:HDAl
p:select	<M<>n
p:self	bB9?I
p:sell	4IC4n
p:seller	DMIb>
p:semester	_HZ<A
p:semesterbeitrag	TE>FR
p:send	NBV7V
p:sent	[W,QH
p:separate	CLGHa
p:september	=MI?f
p:sera	.@>]V
p:serial	:Ba?I
p:serv	YI0CV
p:serve	AOHe>
p:server	7KILi
p:service	8:UG]
p:session	eIA1K
p:set	WA%ZK
p:settl	GEU0e
p:settle	NG8D[
p:settlement	]M@DI
p:seven	2KZHV
p:sewer	iJ>I7
p:sex	=DL<a
p:señora	BNaK@
p:sgd	^OB@K
p:shall	CDdGB
p:shar	P>2Q[
p:share	S90JX
p:sharma	GMHKa
p:she	7I8Z[
p:shed	<JYPU
p:sheet	3GB2s
p:shift	7J8Bq
p:ship	XH=HO
p:short	WE/TS
p:shot	IO^<O
p:should	L@Nj7
p:show	QA#Go
p:shown	DL9Ad
p:showroom	ANbBF
p:shri	8I?Hm
p:shut	-JC]_
p:si	^Da41
p:sich	U9=b@
p:side	9KSLa
p:sie	F4:Dk
p:sig	BKC@h
p:sign	C86oC
p:signature	e@.FM
p:signor	:IG]N
p:silver	7G6[a
p:sim	5Fa:V
p:simply	HIHGb
p:since	[?k@4
p:sind	TC3JV
p:singapore	bF<Z<
p:single	Pb:a>
p:sink	^@9:R
p:siobhan	?L=Lg
p:sir	?aRTO
p:sister	@E89q
p:sit	DNHGe
p:site	?Ek,G
p:siti	GKCAa
p:sitt	[I^;?
p:situé	DNBJc
p:sk	>?e4?
p:ski	[@TCG
p:skiing	BODBe
p:slat	ILN@Y
p:sleep	/Ha;M
p:slip	T@T>Q
p:slipp	QHS:T
p:slx	KNcL=
p:smallest	]_I:?
p:smith	;LAHk
p:smoke	:KaP:
p:smt	<J7El
p:so	EN9T]
p:society	aFH[:
p:sock	8LEf?
p:sofa	4]=U]
p:software	BM<Ih
p:softwork	HN>Jc
p:soit	SK?SM
p:sold	)AIaZ
p:solicit	CLHbB
p:someone	?KCi8
p:someth	1J:eV
p:somme	RD7UP
p:son	SASe:
p:sons	3I7[h
p:soon	=a^<K
p:sorry	PZ"4f
p:sort	IJ9<h
p:soup	>NJPa
p:source	INAMa
p:souscrit	7KX9O
p:spa	=L^CQ
p:special	AF2Yi
p:spectacular	KNX]>
p:speed	;JBZa
p:spend	/F,a[
p:spent	DLcOB
p:split	bA>@C
p:sport	TJUY>
p:spread	n_8Y%
p:spring	[;?OO
p:spätesten	7FCX^
p:squad	iNGC7
p:square	EM=Wa
p:sr	9F6Cm
p:sra	=IMD_
p:st	FV?C_
p:staat	O?RMN
p:stadtwerke	?C>Cg
p:staff	4aSLE
p:stage	XI@?Q
p:stair	7MZWB
p:stall	dLAG=
p:stamp	LJK4b
p:stand	f7KK=
p:standard	0DX6a
p:start	L7Q;X
p:state	GH5?m
p:statement	a="6m
p:station	2GI]Q
p:stationnement	YMWa5
p:statt	JG5XU
p:statu	=9V*a
p:stay	ZDTc3
p:steht	8KZGX
p:step	TI;a@
p:sticker	?LaAE
p:still	n@MP2
p:stop	D<=]V
p:stopp	aBD/R
p:storage	ZaU72
p:store	LHT<V
p:storytime	CODaA
p:straight	:KD?g
p:strand	EMaGB
p:strata	_IH?E
p:street	>EYSR
p:student	iCDJG
p:studio	_K:BU
p:su	G9I_O
p:sub	XHaF;
p:subject	THO,b
p:submitt	UL;UN
p:subs	ZKX5H
p:subscription	l?['7
p:succeed	>OYLW
p:successful	EMBCa
p:such	CI;Ag
p:suit	@A>Ya
p:suite	c_??;
p:summary	6F?Gp
p:summe	[D>CN
p:summer	_B_V6
p:sun	<G7^_
p:sunday	MG4QZ
p:super	:ECLk
p:supper	MMI@[
p:supplement	CNLNa
p:supply	QIB?]
p:support	aL[=?
p:sur	E<E>c
p:surcharge	aNCKD
p:sure	GJ>ZS
p:surf	?I9Gh
p:surgery	XH7,b
p:survey	9I3Md
p:surveyor	SKH?V
p:susan	EMKMa
p:suspend	TL>[G
p:svwz	6D4@s
p:swap	<MDX^
p:swim	@JW@[
p:swimmer	]NXN<
p:swing	@OG_H
p:switch	4B@Qj
p:sydney	>G:Yc
p:system	DJH;h
p:szymanski	KLBMa
p:t	3TVJY
p:tab	_I::M
p:table	d@,AN
p:tacitement	:Mh>:
p:tag	3<a,a
p:tage	AJAHc
p:take	O90YV
p:taken	BDdJK
p:taking	:Ja?I
p:talk	9I5Wi
p:tamil	CODaA
p:tan	7F/?x
p:tandartspraktijk	FMAKd
p:tank	KJWY>
p:tanvi	Z?a8B
p:tap	:A5>m
p:tard	8CB6m
p:tare	:CN?a
p:tariff	QG66a
p:tarjeta	<J:Va
p:tax	d=4=V
p:taxe	ZG@CN
p:taxed	6NGFm
p:taxpayer	@LAKa
p:tb	?KRGY
p:tds	3DGDl
p:te	h@7;D
p:tea	?K:<k
p:teacher	:JA^O
p:team	OFL7W
p:technique	HNGIa
p:television	CMEHc
p:temporary	FLeH:
p:ten	_4d?8
p:tenancy	HD_@L
p:tenant	6EiQI
p:term	d6T9F
p:termination	=FVFT
p:terrace	HLV=T
p:terug	-D><r
p:test	2BaaC
p:th	^ZAe)
p:than	FXL<Z
p:thandeka	[McI6
p:thandi	BNBJg
p:thank	0S7Hq
p:that's	TAK"f
p:their	1Y]]<
p:then	-DF5p
p:there	7A5Nr
p:there's	GaS[?
p:thereafter	=LCIc
p:therefore	KMYT@
p:therm	EMHHd
p:thesi	TG?XF
p:thing	9MGX[
p:think	6K5Qj
p:thirty	?NANf
p:this	Q>LNT
p:thistle	;aHEQ
p:thornbury	CLC<h
p:three	WVk"7
p:through	)@^WT
p:throw	ENBBb
p:thru	9LM=_
p:thu	7G8m7
p:thur	=K7]f
p:thursday	cDHKD
p:tick	[N<BO
p:ticket	?;b?U
p:tidwell	dJW@9
p:tiene	QH8<_
p:tijd	6I^=K
p:till	mA(CQ
p:time	KT]T?
p:tin	THM2X
p:titl	BIBEg
p:title	7B0-x
p:titre	>KZWE
p:titulaire	IJaGA
p:titular	<Ja?O
p:to	=GC^]
p:today	^>+QW
p:todmire	?LEGd
p:together	LJ;4f
p:toll	YPE<L
p:tomato	ENEDb
p:ton	DG>@b
p:too	@Y2YV
p:took	3J[<X
p:top	G<PNV
p:tot	[JE:S
p:total	^g"?D
p:tour	RI=_C
p:tout	@J;?e
p:toward	FI<6b
p:towing	FI@Db
p:town	8H5?s
p:trade	:IRFa
p:traffic	FNJ=i
p:traiga	4I?Rb
p:train	3A@Ua
p:tran	INJJa
p:transaction	5E15t
p:transfer	4D@Nm
p:travaux	^HD>I
p:travel	,?pR=
p:treasurer	LKX0V
p:treat	AD)1n
p:treatment	FLFId
p:tree	OH?EY
p:tregear	JLDFa
p:trial	^YXX.
p:tried	kGH5?
p:trim	lMHJ4
p:trimestre	fW;>7
p:trip	Z>Q0O
p:troi	MH@Ca
p:truck	CHj1:
p:trust	]EXb-
p:truste	3LDLn
p:try	9FU,k
p:ttc	_T@DA
p:tu	IEB3d
p:tue	8J;WY
p:tuesday	QH5aF
p:tuition	?DS:b
p:turn	>CQ,b
p:tv	JA9bJ
p:tva	UaFF;
p:twelve	:DVDX
p:twice	*IJAu
p:twin	GJ>RY
p:two	>T_FO
p:type	%5cV@
p:tyre	ZE6;V
p:tyrecredit	mEBL4
p:u	D8EQa
p:uhr	IA*YX
p:um	WB2PP
p:un	'?TM_
p:una	aI?=K
p:unable	]JeH5
p:uncle	;EG=a
p:und	JN%;h
p:under	7BJPg
p:understand	BE7Bk
p:une	RL:?a
p:union	^J]?=
p:unit	cY@.D
p:university	AKa]@
p:unles	1H/Rl
p:unpaid	_@1*T
p:uns	HD?ZU
p:unser	7H6Hj
p:unserer	BI<@f
p:unter	9KBPe
p:unus	;GjI8
p:up	OJR@O
p:updat	0H6hX
p:update	9H0Yb
p:upkeep	^MD?F
p:ups	DKa^7
p:upstair	[LC=W
p:upto	BMLMb
p:ur	ZN>a<
p:urn	GMECd
p:us	QDJ'f
p:usage	P@K@W
p:usd	NA<4W
p:use	B?(Gt
p:used	E<PNU
p:using	HK[@Z
p:usual	WI5RW
p:uw	D88Hh
p:v	>ALK]
p:vacat	FN:Lh
p:vacate	BN>aN
p:vaccination	>AFk9
p:vaccine	7C:7w
p:val	AIECi
p:valable	HMBBb
p:vale	@MHDf
p:valid	7CTaK
p:valu	7LB=m
p:value	[B6GT
p:van	F4ISW
p:vanaf	2KBZX
p:varifocal	BLX[?
p:vat	qM"VD
p:vehicl	CMdC>
p:vehicle	?8d0P
p:vente	aOAJF
p:veos	CJEFc
p:vereinskonto	@aDAD
p:verification	KNFHb
p:verlängerung	CMGIa
p:vertrag	=JZNN
p:verwarnungsgeld	iG:?:
p:very	)A.[]
p:vet	_MA@K
p:vets	HLAJd
p:vi	aMa99
p:vicarage	=K@Af
p:vice	ELDKf
p:vier	FMCAb
p:villanueva	;N;Gl
p:villier	BMEf=
p:vin	<HeG>
p:violation	DMEIb
p:visa	G<SRM
p:visit	@Bc7L
p:visitor	HL]b5
p:visser	GM;Mf
p:vivienda	RHB;Z
p:vo	BMDHe
p:vom	B>E@g
p:von	V7*=^
p:voor	W5N(R
p:vor	cGZ,=
p:vos	1>n_+
p:voted	=MHMe
p:votre	4JTXU
p:voucher	LBb.F
p:vous	C9UCX
p:vroom	4Da<M
p:vóór	JMC>_
p:w	=ISNU
p:wage	(@#Xy
p:wait	Y>T<L
p:waiver	aLIJA
p:walk	?E=bK
p:want	B;MXR
p:war	;J<R^
p:ward	?IW7[
p:warehouse	GL^@F
p:warm	>LE^H
p:warrant	=J_<J
p:warranty	<Ji>=
p:wartet	<L[?R
p:wasn't	|KL3"
p:wasser	VD9SN
p:watch	@JcBI
p:water	[?'%f
p:wattle	KKZ^;
p:way	YFQ6P
p:ways	iMCC8
p:we	W<LaB
p:we'd	REhI5
p:we'll	==>Dq
p:we're	O<9XV
p:we've	O<Q<Y
p:wed	NL>cA
p:wednesday	1JGZX
p:weds	JN?ZK
p:wee	BOKIa
p:week	8aV_D
p:weekend	MI1]N
p:weekly	UC8UN
p:wegen	@Ea6V
p:wei	?F8Dl
p:welcome	BJ:Xc
p:well	,D>Ll
p:went	XF@/Z
p:werden	9K>_U
p:were	Z^Q(D
p:what	XW='W
p:what's	RJM/]
p:when	J7M3a
p:whether	GNA>f
p:which	bAV=A
p:while	3C85o
p:whitby	=G8?k
p:white	DIcE?
p:who	1F/Zn
p:whole	CD+Lj
p:why	?L94l
p:wick	]OM7]
p:wie	;G@Qd
p:wieder	9LYUI
p:wife	HN>Gd
p:wij	KG8SZ
p:will	+SFnO
p:wilt	=J_9N
p:window	dI6FL
p:windscreen	9La;Z
p:winifr	?KDCi
p:winner	7MEJk
p:winter	MA7+r
p:wir	F9Q[I
p:wird	S='bC
p:wish	=LZ8W
p:wit	C@J?]
p:with	6URN[
p:withdrawal	4I:Se
p:withdrawn	)K<:z
p:withhold	JOLEa
p:within	BB+]Z
p:without	S=GSN
p:witnes	BI@U[
p:wochen	AMCBc
p:wohnung	GME>b
p:won	5G8Nm
p:won't	d;KGG
p:word	<MGaG
p:work	I:>Na
p:worker	6ET;a
p:world	@KBWS
p:worry	JNAAa
p:worth	1LaUH
p:would	C>KaJ
p:wrist	?HS?W
p:writ	:JX>T
p:write	QH;6a
p:written	EJa.R
p:wrong	6HDIh
p:wrote	]MN=F
p:wurde	;C50s
p:www	>IFCe
p:x	_LE*O
p:xx	JDM=Z
p:y	G4AK^
p:ya	VIA=O
p:yard	INGKa
p:year	L>~O"
p:year's	iEa^(
p:yearly	dIW5<
p:yes	UF30[
p:yet	aEZ7>
p:yilmaz	ANfE<
p:york	SMJ@W
p:you'll	F:+Di
p:you're	J6YIO
p:you've	>[pM2
p:your	<Wd]=
p:yourself	BJ@bE
p:yr	K=>8a
p:yusuf	WMfC7
p:zahlen	I>8VV
p:zahlung	;H@:i
p:zara	@N[BV
p:zero	aL:;L
p:ziehen	DLIEc
p:zone	_9c29
p:zoo	YA^C?
p:zu	Z0BAR
p:zum	F]VS:
p:zur	>H0:s
p:zurück	@LYFR
p:zusätzliche	CLKNa
p:zwei	@MYFU
p:zürich	>@9>h
p:{x}	@>SeQ
p:£	{Q-&I
p:à	iFKC<
p:échéance	EMg<6
p:été	]E3QK
p:über	[;Q3E
p:übergeben	<NHDe
p:überwiesen	@HEWU
p:€	~S&"@
p:₹	R?6<Y
p:⏎	=CNTk
p:期	9MIGg
p:第	9MIGg
s:! #	S_=ZA
s:! biscuit's	HN:Ej
s:! book	BMHEa
s:! by	^G=?N
s:! can	AM[?P
s:! day	?HR=W
s:! it	DK49g
s:! last	JD,ZZ
s:! our	JN@]H
s:! we're	aLGc4
s:! your	:JY=Y
s:! {x}	EL=Kf
s:! £	[J;MM
s:! ⏎	8G>ZU
s:# $	^9J7O
s:# .	W5R1W
s:# :	P7Mi7
s:# ;	;AGBk
s:# a	R@*3_
s:# after	gA?T:
s:# ahead	<FXOW
s:# all	OGK=V
s:# am	Lab58
s:# ams	GNBFe
s:# and	U>N^D
s:# ante	KKD?Y
s:# any	;H9Hh
s:# applicant	HNENa
s:# appointment	CIC>h
s:# apr	EL=Le
s:# are	gF@;E
s:# arriv	>KKIb
s:# arrival	@H8=l
s:# arrive	ML8Fg
s:# asked	5OLHk
s:# at	gE/:M
s:# au	IK>C]
s:# auf	LH4=c
s:# auszahlung	:L@Dg
s:# autopay	DaIJA
s:# ave	LGV=P
s:# b	[?9DZ
s:# back	RJ>8V
s:# band	INCNb
s:# bank	XH=;R
s:# be	^aG,>
s:# before	SA.ZL
s:# bezahlt	:E@Ki
s:# bis	9G*[b
s:# bitte	eLF=>
s:# bizdate	GIFHa
s:# bond	j@GE7
s:# book	;K[TE
s:# both	fLKK;
s:# bought	;HGHf
s:# bring	hLGO7
s:# by	d7")V
s:# c	@IT:W
s:# call	YLA^:
s:# card	=3/8q
s:# cash	mJEY2
s:# change	BLIAe
s:# charg	S<YEK
s:# charge	n9@G7
s:# check	SJ>DW
s:# chhaya	=NCLe
s:# claim	?KPF[
s:# clear	eLKK:
s:# clos	)F8]b
s:# close	aOLHC
s:# code	YK7D_
s:# collect	1eFHL
s:# com	bNKC@
s:# come	W>87W
s:# commenc	2HaGN
s:# contract	cGJ?F
s:# could	>LFX]
s:# credit	6@fEJ
s:# date	RK;=c
s:# dated	3IEJo
s:# datum	GKEJd
s:# day	DGKBa
s:# days	*bb<P
s:# de	*FYQ_
s:# deal	@JKK]
s:# debit	Ub9;4
s:# delinquent	iG=I7
s:# depart	FNAKa
s:# deposit	DE@>j
s:# des	bJ?GA
s:# die	BNILa
s:# discount	mJ9K6
s:# dl	CH=De
s:# dose	:<>ZV
s:# down	0K]JT
s:# draft	iFDJ9
s:# drive	EL?^K
s:# due	aM/JE
s:# e	;FLMi
s:# each	b@A<E
s:# effective	7H9Kt
s:# ending	5E]JM
s:# ends	FLlJ6
s:# entry	KNDLa
s:# et	>LE[O
s:# exp	?FqB2
s:# expect	hG>E=
s:# expir	ICa@C
s:# expiration	DJiI8
s:# expiry	>GkG8
s:# fall	cNJL>
s:# farmer	_M@EE
s:# fecha	XC=BO
s:# fee	VF@>Q
s:# fees	kMHJ5
s:# file	<H?_J
s:# filed	HMGGa
s:# final	oD[J*
s:# finish	DMbA@
s:# first	V^7AD
s:# fixed	;MVIQ
s:# floor	@LFaG
s:# for	D?%bV
s:# free	JF4>n
s:# freiburg	EIAEb
s:# friday	?NEHc
s:# from	D@=:j
s:# full	fL<FA
s:# fund	NFZ?H
s:# fällig	SF9:W
s:# für	AK?Ik
s:# gas	EM?Ld
s:# gift	:HHGj
s:# given	DMD@h
s:# go	Yb76D
s:# goes	GJ7?b
s:# good	/C]BO
s:# guarantee	BLmI3
s:# gültig	HMcK?
s:# h	>KBEn
s:# half	d>@;E
s:# has	WJP;M
s:# have	SL:9f
s:# head	cF77P
s:# holiday	EM?Md
s:# house	gL@F9
s:# i	M@J?[
s:# i'd	gOJD:
s:# if	_E6KG
s:# in	R=MJP
s:# includ	8NLLi
s:# information	FMCMd
s:# instalment	G4GGa
s:# interest	^I<GJ
s:# invoice	iFBI;
s:# ip	CLLNa
s:# is	VAS5P
s:# issu	DI6Kh
s:# issue	7KAMn
s:# ist	bB<@E
s:# it	gEO'K
s:# it'll	W_GG8
s:# it's	cM:EK
s:# je	9FCFi
s:# jusqu'au	eJ=?D
s:# kindly	nEC7:
s:# last	X:P;L
s:# late	1@KMq
s:# later	KJ9:^
s:# le	iCH>?
s:# lease	DKALc
s:# leave	a;CDM
s:# left	/Cea@
s:# lodg	PIB>Z
s:# m	@9RWQ
s:# march	@MILf
s:# maturity	THbC9
s:# me	BOBaD
s:# member	hL?E8
s:# meter	ENLGc
s:# mise	BLCFf
s:# miss	UG:BS
s:# model	MO=Ne
s:# money	hNF?<
s:# month	ODa=K
s:# move	DNDIa
s:# mr	CNKLb
s:# mrs	FL@If
s:# must	bK:6M
s:# nanganallur	DKGGb
s:# nd	HHFHb
s:# need	]M?=R
s:# net	R>><U
s:# new	fECF>
s:# next	;V,.h
s:# night	=KFKh
s:# no	?7A1n
s:# not	UHD2V
s:# notice	XH6>U
s:# nur	AM?Gc
s:# o	>L>Hl
s:# off	J>"3{
s:# offence	BNENa
s:# offer	CJ>Fc
s:# office	?MEFe
s:# on	Q9ULM
s:# only	CK9Ch
s:# op	OH>KW
s:# open	NJ9B_
s:# or	S]Oe'
s:# ord	HMJKa
s:# order	SX;BQ
s:# our	dJHIB
s:# out	eT2E=
s:# outstand	]LE@P
s:# owed	bLJI@
s:# paid	K=*=b
s:# parade	>M[KJ
s:# parte	<LFIe
s:# pass	<IVHU
s:# past	jI<E:
s:# pay	sL/8;
s:# payable	a;68I
s:# payment	Kf;8J
s:# per	CBV?U
s:# period	-DnD>
s:# periodo	BMBKg
s:# person	<ICDl
s:# plan	6JY>V
s:# please	mERR"
s:# pls	gNL=;
s:# pm	BMGGc
s:# policy	8I]GL
s:# postmark	hKFE:
s:# premium	BJ:8e
s:# prepaid	<FFIh
s:# price	;LAMg
s:# print	=MFKl
s:# prior	dNON<
s:# prélèvement	R]MM<
s:# put	SH<b3
s:# quarter	cCCJC
s:# que	BMHAb
s:# r	f.P><
s:# rata	bKFF?
s:# rate	kFaH)
s:# rd	aMKNB
s:# reach	;I;=n
s:# read	AKFJa
s:# ready	7^HH]
s:# rebate	aHKM@
s:# receipt	:LEbG
s:# receiv	JBA@]
s:# rechnungszeitraum	KNFKa
s:# refund	CKHKa
s:# reg	JMKGb
s:# register	@MaJF
s:# registration	^G_H9
s:# renewal	?M^MF
s:# rent	6?YKc
s:# return	VI2-l
s:# review	AKDAc
s:# road	8Ja?N
s:# room	BLFk4
s:# row	IMAMb
s:# s	IF=Db
s:# sat	>GAYV
s:# saving	GG=Kg
s:# scadenza	S?UFJ
s:# schedul	V5>EV
s:# school	CMFHa
s:# seat	9LBKf
s:# send	@MIW]
s:# sent	=NJEf
s:# sera	>a>A[
s:# settl	aM?@a
s:# settle	qJF?1
s:# share	aLDEF
s:# si	ZEA^3
s:# since	ANGNd
s:# singapore	EMHIe
s:# skonto	bLEK?
s:# so	LGD9]
s:# souscrit	IOFLa
s:# spätesten	aLLJ@
s:# st	3IQJe
s:# start	[H_A<
s:# statement	?LDKk
s:# statt	BIGHb
s:# still	YLZA4
s:# stop	UMdI7
s:# street	MF)cL
s:# sunday	HMH<b
s:# sur	Z/=>W
s:# t	>LAJi
s:# take	_L>>H
s:# taken	VD;EX
s:# tax	<KAEl
s:# tb	=KINe
s:# term	MAa7J
s:# terminate	IL=Md
s:# th	:NMOg
s:# that	DIJcC
s:# the	d_/5F
s:# therefore	EIGGa
s:# they	@AjD5
s:# this	S?[.I
s:# through	1JDIr
s:# till	XK==W
s:# to	]889Y
s:# total	fB:9D
s:# two	aIILB
s:# uiterste	G=@F^
s:# until	XF[=C
s:# up	UIiC4
s:# update	:JLLg
s:# us	YKC<R
s:# use	;FZ7V
s:# v	BLEHd
s:# valid	.@B<h
s:# van	9=86i
s:# visa	=EBFk
s:# vom	GMGLa
s:# voucher	PI7<d
s:# vous	<LCFh
s:# want	bHBCH
s:# was	QJ?DS
s:# way	ZG=CV
s:# we	p40*D
s:# we'd	YKD6Q
s:# we'll	6k3WR
s:# we've	CNLNa
s:# wednesday	?O>?l
s:# week	NY17V
s:# when	]868P
s:# which	[>13V
s:# whole	iMCJ8
s:# will	<a]=L
s:# wird	.WaEI
s:# with	8EaWU
s:# withdrawal	nH@M3
s:# work	CLbJB
s:# would	CNGEb
s:# yard	JM6Nj
s:# year	aH7;R
s:# you	S>L3Y
s:# you'll	3JYGf
s:# your	WJI%T
s:# zahlbar	bJ>;B
s:# zu	aJ69H
s:# {x}	7JJT_
s:# £	U1[7M
s:# à	@A+fN
s:# €	a;4?S
s:# ⏎	XJT:N
s:$ !	DMEIa
s:$ #	*AXLn
s:$ $	7D>Jp
s:$ .	eO>>C
s:$ :	gDEJ=
s:$ a	TJT;N
s:$ after	aLGLB
s:$ and	PK:^H
s:$ are	ZMG>O
s:$ at	cLFE>
s:$ by	O=:2[
s:$ cad	BLFMe
s:$ cash	@MMMb
s:$ come	_ZBK6
s:$ cr	<MJDe
s:$ delinquent	cKKN?
s:$ deposit	UMI=Q
s:$ done	bJLN?
s:$ due	;A@;i
s:$ for	J;8>e
s:$ from	X]@N;
s:$ gets	fMEG<
s:$ has	?JA9i
s:$ if	kLJI6
s:$ in	VF8_G
s:$ is	^a>@:
s:$ late	=NNMc
s:$ of	WK<JT
s:$ off	>E/Jo
s:$ on	-d(8e
s:$ so	TMK@V
s:$ statement	=OGOe
s:$ that	AONMa
s:$ through	PM?7W
s:$ till	BLHIa
s:$ to	k@@9@
s:$ was	[I4?N
s:$ will	F_L;L
s:$ within	ALA@b
s:$ you	;JLGf
s:$ your	?MJMd
s:$ ⏎	TL?-Y
s:% %	MNbN>
s:% .	GNaJB
s:% added	:JDJh
s:% new	=LeM@
s:% on	SKhD7
s:% until	<MTJS
s:% you	aO8EQ
s:% your	@LSNS
s:% ⏎	NHACa
s:. #	QHO7V
s:. $	]=/UF
s:. .	=<n,@
s:. :	OZ0BV
s:. a	:EfEI
s:. account	mI88I
s:. agm	=LJFb
s:. agreement	HNaK=
s:. all	YM@@Q
s:. am	>IBDf
s:. annual	DNL?f
s:. any	BNEEb
s:. appreciate	]MB:Y
s:. are	WIV2L
s:. arrangement	<ONNd
s:. as	DN;_I
s:. at	SH9XR
s:. avoid	:OJHg
s:. balance	GMKEa
s:. be	Qa+X@
s:. been	MOCHa
s:. before	SE.VP
s:. begin	1GUA[
s:. bill	FJ8Ga
s:. bis	:LU<a
s:. bitte	?J;l6
s:. bitten	gJHC9
s:. book	RMB@a
s:. born	IM>Ke
s:. by	S;^HC
s:. call	YM9;a
s:. can't	<IgT5
s:. certificate	GMfC8
s:. charge	RaB@D
s:. check	1D8>t
s:. clean	>KGBc
s:. clear	@OKaG
s:. clos	:J@<l
s:. collect	SK?a7
s:. come	JFZ1P
s:. concert	EMG<g
s:. counter	;L=;k
s:. course	NN@Gb
s:. cover	?NhJ>
s:. credit	>N_KI
s:. current	ENdJ=
s:. date	^?M%N
s:. dated	<JE=l
s:. day	aaK>.
s:. de	cH7<D
s:. dem	BNELa
s:. deposit	1L>kF
s:. die	SB74a
s:. do	eHE?I
s:. dob	JLHGc
s:. done	9H:9l
s:. drop	7KEaD
s:. due	]@>+S
s:. elle	=Y:EZ
s:. en	@K97k
s:. ends	BHgD?
s:. es	FNFDb
s:. exam	QIE9[
s:. expect	RN@AV
s:. fait	CLCBa
s:. fall	@J^FN
s:. fee	cLDE@
s:. file	KNaK@
s:. final	8HIJh
s:. first	>_F8a
s:. free	>FZ<V
s:. from	^B9>I
s:. geboren	DH@Cf
s:. geld	NH?IZ
s:. given	3JGHk
s:. good	<KDFd
s:. got	_NX>>
s:. had	9IDJi
s:. half	JMFEf
s:. has	/KUdE
s:. have	><SbN
s:. hold	]NDY9
s:. i	^C62R
s:. in	^I9>T
s:. is	fS4"P
s:. issu	GNHIa
s:. ist	4HW[H
s:. it	Q?Yd4
s:. jeevan	=NCLe
s:. join	FOKBd
s:. keep	ZEc5;
s:. la	GLCDc
s:. landlord	WJ?;V
s:. las	GLDAb
s:. last	W>NTE
s:. le	_?82K
s:. lease	<EGI^
s:. leave	aF<]7
s:. lesson	TG=_B
s:. let	OMUZ8
s:. letter	EMGAd
s:. look	TKC9Z
s:. love	]OI@O
s:. mail	EK<;j
s:. make	NDJ+X
s:. maturity	4KbBH
s:. may	6IP?d
s:. me	aI9Z5
s:. meet	7IH7m
s:. menu	?MH[M
s:. money	rMEA.
s:. month	[L>NM
s:. more	>MBEf
s:. moved	IN@Gb
s:. must	YFfF/
s:. need	cG,@N
s:. needn't	8M@Bi
s:. new	1EX9^
s:. next	W2L"[
s:. night	?MGaC
s:. nomination	>NFK]
s:. not	aI+ZG
s:. notice	<M@Bf
s:. now	aMJDK
s:. of	p=?9E
s:. off	eH>>A
s:. offer	JMADb
s:. office	>MD6l
s:. old	GM5Il
s:. on	G:J%b
s:. one	iJBD:
s:. only	=N@^U
s:. open	@M<XS
s:. or	TL_;9
s:. order	:a@;M
s:. other	iNGE7
s:. our	^H>UB
s:. out	EE>^N
s:. owe	cNDA>
s:. owed	4IDAm
s:. pay	HF@5c
s:. payment	n>969
s:. period	bI,HP
s:. policy	HJjC:
s:. present	@Ld@D
s:. promotion	FN8Gg
s:. put	bNEO?
s:. r	;LCIi
s:. race	9KGJg
s:. receiv	7KLMj
s:. replac	BLCHb
s:. result	@NGAd
s:. room	@Mg9>
s:. runs	]LZD<
s:. règlement	iJDJ7
s:. said	pI@I.
s:. says	ZNNd2
s:. section	IL=Md
s:. send	LB5aQ
s:. service	5IS<a
s:. set	;KCCd
s:. settle	eOE@B
s:. shall	>Z@=^
s:. share	WCC@R
s:. should	2J?Ph
s:. show	DOJFa
s:. sie	aHL)M
s:. sign	<I5Cp
s:. sind	_M=@P
s:. stand	LOeH9
s:. start	SH85Z
s:. still	UHN8R
s:. stop	9F]a<
s:. subscription	DNbL@
s:. sunday	JK>?_
s:. swap	SDE:X
s:. take	dM9[5
s:. tell	JOC_?
s:. th	aZ?@<
s:. that	U]T:E
s:. the	lGO<=
s:. them	NMa=?
s:. this	RHC<a
s:. till	;KfD;
s:. time	UHa6F
s:. to	XA@k/
s:. toward	5LBYa
s:. transfer	cL?;D
s:. trial	CIeI>
s:. two	dKWJ8
s:. u	GJ]T9
s:. until	9MDIj
s:. up	iK14M
s:. upload	6NAbT
s:. upto	VH7FY
s:. us	NL-n4
s:. use	DOFGb
s:. valid	@L8_X
s:. vertrag	IK0Hn
s:. visit	<N^FT
s:. vous	[GR[6
s:. was	:LaDK
s:. we	^[FR<
s:. we'll	Eh3VC
s:. we're	=LIDf
s:. we've	GOB6m
s:. when	bK?DG
s:. who	OMcA=
s:. will	S%N"X
s:. winter	>MTGZ
s:. wird	AA?Cg
s:. work	DNaDF
s:. would	LKAaH
s:. year	;I?=m
s:. you	bBPM=
s:. you're	dK<H=
s:. your	R5;J_
s:. £	Q>43^
s:. ⏎	@;c9R
s:: #	WO=4Y
s:: $	j[>E2
s:: %	MG.<g
s:: .	@6bDL
s:: :	7H,2~
s:: a	;GDR_
s:: am	MHpU-
s:: and	&GdWC
s:: are	CNSa<
s:: at	EK4aS
s:: away	CMHMb
s:: b	>JKC_
s:: be	DK9k0
s:: bill	AK?Jf
s:: blood	FIG=f
s:: by	SBa)I
s:: cashier	HMIEe
s:: corporation	NNANa
s:: d	:Hf>@
s:: date	XDJ>P
s:: day	?LLCa
s:: days	bDaC.
s:: due	SJ?SM
s:: e	JL?Fd
s:: en	8KGGl
s:: eur	dF=CC
s:: euro	aE==H
s:: example	>LgI:
s:: f	EMELe
s:: fee	SGC>Y
s:: first	kH@G:
s:: for	ELBIf
s:: free	_GM?H
s:: from	aG<GE
s:: head	GNFMa
s:: hrs	9E]a>
s:: in	IM;Ie
s:: is	XJ1=Y
s:: j	DK<?j
s:: kropp	GMBKc
s:: la	=LcEA
s:: lbs	HMGKa
s:: le	[CVa4
s:: left	9D=Kj
s:: lop	<NIOd
s:: m	[J:a>
s:: month	XCH:T
s:: n	HN@Ic
s:: need	gLAa,
s:: next	QG:Ja
s:: of	M7Sd:
s:: off	XM<EP
s:: office	>NDCg
s:: on	X<T]>
s:: order	>baA9
s:: out	=KPJZ
s:: p	:G_DG
s:: pay	bI;>E
s:: payment	J7;G^
s:: pays	eE>;A
s:: piece	DJIKa
s:: pm	@E_BM
s:: president	CLCJe
s:: print	INLEa
s:: roy	HLGJa
s:: shall	;D<Ai
s:: smith	GMCKb
s:: su	>HbCE
s:: tax	aL=@I
s:: term	=IY?R
s:: the	bK@AI
s:: to	@CPRV
s:: uhr	FN=Ah
s:: until	=KdX9
s:: up	:Ka=H
s:: visit	HO[@N
s:: w	LNAKa
s:: week	;JaAD
s:: with	ZK>^@
s:: x	lDBL5
s:: year	WHcD:
s:: you	DI><c
s:: {x}	^@l'7
s:: £	o;DG5
s:: €	Va"DI
s:: ⏎	C2YWK
s:; #	DH@Bc
s:; by	ZNH^=
s:; is	Pa7BG
s:? by	XJaG6
s:? can	DN;i6
s:? dan	?GXV=
s:? free	DI?[P
s:? in	5MBSW
s:? it	4HM_O
s:? sie	?M=d>
s:? statement	MN>Nc
s:? the	BN=eH
s:? us	4KhH0
s:? you	AKS?c
s:a #	G7&Tf
s:a .	V7Na@
s:a ?	>MLT[
s:a abc	=IYDL
s:a and	QC_;H
s:a at	YH4,a
s:a before	aJ,=V
s:a bill	VMC<Y
s:a brandt	VI9A[
s:a by	^HPa%
s:a cheque	5OKk7
s:a clos	DNJLa
s:a date	=K4Eq
s:a deal	AMaI@
s:a debit	C<MMd
s:a del	AMAAh
s:a fee	dKFX;
s:a for	"FJ][
s:a from	<IQ/i
s:a in	7KF]Z
s:a of	?@Yl>
s:a off	aN=ES
s:a on	4AXQS
s:a one	TJ_:D
s:a or	<L[XI
s:a period	bNVA3
s:a plan	eN4^6
s:a so	fOE>>
s:a until	4LO9a
s:a up	;JMVW
s:a will	ZZ:3K
s:a with	_K;[>
s:a without	<M:aE
s:a xx	aYCK=
s:a year	5Jq92
s:a you	FNdA>
s:a {x}	<IdFB
s:a ⏎	>@Q4a
s:ab cd	CK>Je
s:ab gültig	JOAKa
s:ab €	>H9Kg
s:abbiamo la	<J><f
s:abc {x}	9HoC4
s:abonará del	<KGGe
s:about .	AMEaI
s:about the	AMA=d
s:abrechnung betriebskosten	KNCKa
s:abrechnungszeitraum bis	FL?Gd
s:abschlag €	EF=H_
s:accept your	LMaN@
s:accept {x}	?OE:f
s:account #	^;2?[
s:account :	4F;_R
s:account account	FMKHa
s:account be	cH]<7
s:account date	cNJM=
s:account from	INCLc
s:account later	PNa<7
s:account on	^ZDH7
s:account or	[;EIS
s:account the	k4/9C
s:account to	RK;[L
s:account your	3aaE;
s:account {x}	]=88Y
s:account ⏎	_U*(Q
s:acct #	CLILd
s:ach $	;MOOf
s:achebe ⏎	LLI<h
s:activity to	;I>De
s:added your	^8>?N
s:added ⏎	>LGKe
s:addres #	aJ7CO
s:addres date	?K?If
s:adeyemi {x}	KMEKa
s:adjust .	LG;Kf
s:admission :	@MDJc
s:admission guilt	aNHFA
s:admit :	?J<Fg
s:admitt {x}	GLDGa
s:advance #	[L=HL
s:advice ⏎	AMFNc
s:ae se	IL=<k
s:aeaf ⏎	lNGN4
s:after $	5IJHl
s:after :	DM@Fc
s:after on	lJ;D8
s:after the	[MbD5
s:after wednesday	CMEIb
s:again {x}	ALG6l
s:age #	ENILa
s:agency ⏎	EJaCB
s:agreement :	LM>Eg
s:agreement agreement	FLFIf
s:agreement as	KNHLa
s:agreement dated	IMGMa
s:agreement made	DJAHi
s:agreement on	<LaJJ
s:agreement terminate	DM<Mg
s:agreement the	DLdI@
s:agreement this	JMFKa
s:agreement to	KOfK;
s:agreement {x}	N@8^F
s:agreement ⏎	VJ<Ea
s:air ⏎	INDMa
s:all .	aF89U
s:all :	>OHMc
s:all by	rMB<-
s:all from	<M?Be
s:all seat	cNJM>
s:all ⏎	7L7Bp
s:allow ⏎	:HF^S
s:am #	1D6Vf
s:am .	/DIP_
s:am {x}	_N<DN
s:am ⏎	0>eW:
s:amount #	QHE)W
s:amount $	fMW+9
s:amount :	Qa:.N
s:amount be	@]BBQ
s:amount by	hGE8A
s:amount on	H=HHa
s:amount owe	dMDI>
s:amount paid	6MMMj
s:amount pay	cKIL<
s:amount to	DJKFa
s:amount usd	PGL?Q
s:amount {x}	BLJNb
s:amount £	BIFGa
s:amount ⏎	fFEG>
s:an #	9F?Ij
s:an by	aJXN9
s:an fee	IK:@h
s:an is	fME<?
s:an on	3GY:Q
s:an with	^N:AZ
s:and !	FI6<l
s:and #	YBJ(Q
s:and $	DIDHa
s:and .	8FZPV
s:and :	O^30[
s:and a	9IN@a
s:and after	cNSM8
s:and again	BMI?i
s:and agreement	:M>Il
s:and are	VJd2A
s:and as	IMFMa
s:and ask	cOI@A
s:and at	LL]^<
s:and back	DMBb?
s:and be	GE5.m
s:and before	=IL.e
s:and bill	gM<H;
s:and by	^E^9:
s:and can	KLU:S
s:and card	B]@IQ
s:and day	SNCa=
s:and due	lJQ33
s:and first	hCEK=
s:and hand	6K?@k
s:and have	WO@IP
s:and in	7L[a>
s:and information	MObF?
s:and into	aNEJD
s:and is	]L]>;
s:and it	JF&w2
s:and last	aJcF1
s:and later	jNDC6
s:and like	gME<<
s:and me	6NIh?
s:and not	FOBaI
s:and noth	?JFKe
s:and notice	HO?Nd
s:and off	SL<BU
s:and on	A=fX@
s:and one	GJ>fB
s:and other	aMKFB
s:and return	GOKAc
s:and runs	GMbHA
s:and should	:N=@j
s:and that	IOaCB
s:and the	BB.Ii
s:and this	XOD[=
s:and to	MIb=G
s:and two	DM8Ck
s:and until	MKs8*
s:and up	dK:8Q
s:and you	0aa8G
s:and your	6JM4i
s:and £	>NIJe
s:and ⏎	O5CcE
s:andheri mumbai	IL;Gi
s:andrea ⏎	DLBJf
s:angebot bis	@I7@g
s:angela ⏎	@LQLU
s:annual #	FKELd
s:annual cover	EKaGA
s:annual for	_MTI=
s:annual is	@LPaG
s:annual meet	8I>XU
s:annual notice	CNDMd
s:annual statement	HK=Ee
s:annual to	TJD:]
s:annual ⏎	>HLE^
s:another .	<I[<O
s:another on	XK;HR
s:ante {x}	7HGaQ
s:any after	1IX8^
s:any between	?NK@d
s:any by	QJ6d4
s:any in	XL5QR
s:any on	YO^K=
s:any or	=LD?f
s:any to	<OGDf
s:any until	MLU]9
s:any up	gJ1CN
s:any you've	?L]TD
s:appli your	AK:Ij
s:application #	BHBIb
s:approv #	1GBEr
s:approv ⏎	R?>VR
s:apr #	=G=Ag
s:apt ⏎	HN@Kd
s:are !	BM?@l
s:are #	WK@5T
s:are .	dAa"<
s:are :	AF@[Y
s:are at	4L?]a
s:are be	8L>Xe
s:are by	NLW:S
s:are days	hLBF:
s:are fit	JOcL?
s:are for	aE2,Z
s:are from	TI6[J
s:are in	aK=DN
s:are on	PEgR;
s:are out	NGU=P
s:are returnable	HNGCe
s:are the	:KGEm
s:are through	@LIJ[
s:are till	WNiE4
s:are to	OA]/P
s:are until	ZG@+Y
s:are up	QMYX:
s:are us	GN8;g
s:are with	9LA>i
s:are your	QL[V8
s:arrangement pay	<ONNd
s:arrear #	h9EH=
s:arriv #	MN;Bi
s:arriv {x}	6HL6g
s:arrive :	>L7Bl
s:arrive échéance	=IXEO
s:as .	EG<]O
s:as :	aL<BM
s:as and	ZM^I:
s:as as	9bf?,
s:as like	DcNI9
s:as this	IMFMa
s:as with	W^?LA
s:as {x}	HK;Fl
s:as ⏎	[LF?S
s:ask a	PL@f4
s:ask it	TMF?S
s:ask to	SMYX2
s:asked by	ANFBc
s:asking to	DN?Ea
s:asking £	dMMK>
s:assessment #	aMGNC
s:assessment {x}	cKCCF
s:assessment ⏎	@KKCe
s:at #	W>Y"L
s:at %	aGT>C
s:at .	<B5_W
s:at :	XFh34
s:at addres	AJ]?O
s:at am	YHM3N
s:at and	BNCAe
s:at back	>NHZX
s:at bank	UNIa;
s:at bridge	aMAIC
s:at christma	8LJJi
s:at corn	DNJIb
s:at cottage	AN@Kh
s:at counter	dLQY-
s:at desk	MF34e
s:at end	ZJW;F
s:at is	KN8Ef
s:at latest	bG=MB
s:at new	T^EH@
s:at of	JJaa8
s:at office	1LaXH
s:at on	A?Q"a
s:at open	SLC:U
s:at post	YL@[E
s:at price	IJ:=b
s:at request	BLCJc
s:at street	BL=]K
s:at ⏎	eAI,F
s:attend #	ENABe
s:attend crown	DN;YQ
s:au .	ANB=f
s:au tard	S>GIR
s:auf konto	:FA<h
s:aunt ⏎	^D^@;
s:author with	HLE;e
s:auto ⏎	;FZCO
s:automatic up	:a7IM
s:automatically your	6;;Kn
s:autopay for	;WQHW
s:autumn £	aELM@
s:avi ⏎	INDLa
s:avis contravention	BMJMa
s:avise del	<LAd?
s:award on	cK[J3
s:b #	a@Y1A
s:b .	EM=aC
s:b on	O@9]J
s:b €	@L]JK
s:b ⏎	5HXAU
s:baby due	8IBT]
s:back .	CN@XS
s:back old	CMIMa
s:back our	?Ob<E
s:back the	4HNfH
s:back this	aJCBC
s:back us	;OA[N
s:back you	LGa;T
s:back your	>D,Qh
s:back {x}	:K]<U
s:back ⏎	CJ4>m
s:badge :	[I=GS
s:badge ⏎	IM>Jf
s:baggage #	DJIKa
s:balance #	F(TL[
s:balance :	ZMaM>
s:balance by	bOLFD
s:balance due	aLL?H
s:balance of	FMJOa
s:balance {x}	AHGGd
s:balance £	SBV:K
s:balance ⏎	U>)Bl
s:band ⏎	INCNb
s:bank #	<JD^W
s:bank .	V^AZ7
s:bank account	AMMKa
s:bank be	S<5]K
s:bank by	<A<aY
s:bank no	fJCD<
s:bank or	b9BGM
s:bank the	=LXMR
s:bank your	]B@BN
s:bank ⏎	9I<<n
s:barcode the	9NILg
s:based your	LN?Ka
s:bd #	NO<Oe
s:be #	<eU@?
s:be $	NN?_H
s:be .	LEF6a
s:be :	UB4=]
s:be ;	=LdN@
s:be after	DC]8Q
s:be along	ZMI<M
s:be and	0Jq0:
s:be around	UI^M@
s:be as	eMSB9
s:be at	a@Y%B
s:be automatically	8=6Hr
s:be away	AFBHc
s:be back	YK9]C
s:be before	C=ULS
s:be between	FND<i
s:be by	E-aRN
s:be deduct	N[KN>
s:be for	Q.@^Q
s:be from	pAB>B
s:be in	_97d;
s:be me	aONFD
s:be no	aMF@F
s:be of	7CS:]
s:be on	UR57^
s:be once	ZMbD6
s:be online	OLI:a
s:be our	oME@3
s:be out	6a2Fa
s:be over	VI:[L
s:be that	AKF>b
s:be the	R8;VR
s:be through	fD8E@
s:be twelve	IN;Of
s:be until	cBM^5
s:be up	ZF[V:
s:be us	aE12W
s:be with	F@]VF
s:be within	_L@Y7
s:be you	+GS8n
s:be your	2@Q3l
s:be {x}	CL=Qa
s:be ⏎	3]TGW
s:becom on	aK@MU
s:been .	<>a3W
s:been at	bMU:>
s:been by	TIL4V
s:been for	IFdTC
s:been in	ZM<WH
s:been on	aKPBB
s:been out	=N>Lj
s:been since	:Ka?L
s:been the	UN<Ca
s:been to	CF8Rb
s:been with	ANELc
s:been you	VN[@C
s:before $	aIH?G
s:before .	DAM=a
s:before :	9H9@l
s:before agm	aJ?TB
s:before and	@NU_?
s:before day	bNb?3
s:before fly	NM@FX
s:before leave	WJ^@A
s:before on	SC>VQ
s:before pm	aNHY8
s:before ⏎	MG[;J
s:begin .	ZK<_8
s:begin {x}	ELO@W
s:bei bis	SE9FT
s:being .	5KPCa
s:being by	FJ=@_
s:being for	7LRK^
s:being on	[LdJ6
s:benefit #	2DDIq
s:berth #	aG6AN
s:beschreibung teilzahlung	=CABb
s:beste de	6^O>L
s:beste ⏎	6F+eH
s:bestellen bis	DNDEa
s:betrag #	bAIHC
s:betriebskosten zeitraum	KNCKa
s:between and	MI60k
s:bien votre	FI<Hd
s:big on	DOF=f
s:bill #	R=9UR
s:bill $	aaCK7
s:bill :	LG)Ao
s:bill for	DMBMf
s:bill invoice	@LLNa
s:bill make	9NILg
s:bill period	IOCMa
s:bill ready	9MDMf
s:bill rs	dKHF?
s:bill the	YK@LK
s:bill your	e=4FL
s:bill {x}	a7T9G
s:bill £	J9BCa
s:bill ⏎	>HFV[
s:bird €	@NKKa
s:birth {x}	HM6Hm
s:bis #	YG;CP
s:bis {x}	9H9Ya
s:bite :	fJIL;
s:bite ⏎	aJMLC
s:bitte sie	RA,j0
s:bitte zum	aK?R8
s:block will	;JLA_
s:board ⏎	LODLa
s:boiler {x}	INJa@
s:bond #	9IT[T
s:bond $	BLG@f
s:bond on	9KLYX
s:bonfanti il	GJCDa
s:book #	:K[PM
s:book .	?L:aO
s:book :	=LCIh
s:book for	HM>Id
s:book free	CN>>g
s:book from	DOEh9
s:book in	?N8ac
s:book is	SND@Z
s:book january	@OPOa
s:book midnight	ELFFb
s:book the	UMB1_
s:book {x}	[D6NP
s:book ⏎	SI9aF
s:born {x}	EK?Bk
s:born ⏎	;E5[W
s:bought ⏎	SHf=5
s:braai r	CL?Le
s:brandt ⏎	@Ga@H
s:bring account	kNCF6
s:bring on	8KD]R
s:bristol #	=MVKQ
s:bs #	=MVKQ
s:buchen am	eFHN;
s:bundle ⏎	CL]a4
s:busines $	BKLNc
s:busines ⏎	a?<IK
s:but do	bNKC?
s:buy pay	@M?Kc
s:by #	WE7<U
s:by $	bBKJA
s:by .	7<BNj
s:by :	TH76Y
s:by ;	RKA4]
s:by ?	9NK@i
s:by am	5HSh:
s:by bank	LI<:d
s:by before	XMA=R
s:by by	oMD@1
s:by company	BOKMa
s:by council	FMCFa
s:by debit	*bB8W
s:by eve	WMG:Q
s:by in	aLG<K
s:by month	kMAH8
s:by no	iNJ<;
s:by of	YI5BQ
s:by on	?7NCf
s:by or	[D;GL
s:by parti	ANEIa
s:by please	:LHDi
s:by pm	[J1^<
s:by registry	TLJ<W
s:by so	6MJGi
s:by term	]LG=K
s:by the	gOJ@;
s:by to	eME@E
s:by transfer	6I>Bl
s:by until	JMM;a
s:by you	bO9b=
s:by your	?LaX?
s:by {x}	PDI-[
s:by ⏎	O9::_
s:c #	eP>7A
s:c date	GNGJb
s:c the	@OFKe
s:c ⏎	>J;aO
s:ca #	>GSKV
s:cad :	CLJNa
s:call #	PM]=C
s:call .	=LECc
s:call before	?N:Na
s:call by	7NF^[
s:call it	^I=>L
s:call the	gJ[B4
s:calle #	>NZHK
s:came on	(I?Cw
s:camille ⏎	HLGJa
s:can and	CNo=1
s:can be	8KKUR
s:can collect	THE<[
s:can exercis	?NCMc
s:can from	9NHFk
s:can get	bMD>M
s:can have	mNH?4
s:can it	aGGLG
s:can off	^P@AN
s:can on	9LY<a
s:can paid	jM9I8
s:can put	6NZ^@
s:can send	^NF=H
s:can spent	>NQAV
s:can the	OIH/]
s:can this	7KBaO
s:can until	=M;[Q
s:can used	+AV4a
s:can without	;MRK[
s:can you	7L^AN
s:can your	ZH=CU
s:can't it	?MF[W
s:can't them	AMK?a
s:cancel #	:JOD_
s:cancell direct	R:HH]
s:cannot this	bOMI?
s:car ⏎	DG7Hi
s:card #	?Ua9M
s:card .	WMaB<
s:card :	EHeI8
s:card be	_^IH8
s:card by	1B7]e
s:card card	NO;Ne
s:card file	X[@J=
s:card is	bH>JL
s:card no	]Na@=
s:card on	eA9DH
s:card paid	?NQH[
s:card three	?OFOb
s:card to	@M]:S
s:card until	NNdM;
s:card you	OLfA>
s:card {x}	:C[7W
s:card ⏎	>L]GI
s:cargará su	WV=DF
s:carol candlelight	EL@<f
s:carry baggage	DJIKa
s:cash #	HGBCb
s:cash card	^J?=P
s:cash no	GNGMa
s:cash on	=L<Dg
s:cash receipt	EKGHc
s:cease be	<KkD6
s:cease have	GMaDF
s:centre ⏎	@LCQ[
s:certificate #	;Ge=F
s:certificate be	>L]X=
s:certificate in	NOfL:
s:certificate valid	IMgG=
s:certificate your	@HuB.
s:certify the	=MZFV
s:chang #	?K=aV
s:chang on	MOF>h
s:change #	0G>5z
s:change you	[M=TR
s:change your	AM>Z[
s:charg #	Hd<?D
s:charg :	1HF<q
s:charg by	gKOM9
s:charg credit	gOPO9
s:charg on	_a=K=
s:charg the	.D;Er
s:charg your	/_U@L
s:charg {x}	Y>=EY
s:charg ⏎	b9/ZE
s:charge #	Ne57H
s:charge .	DL@Da
s:charge card	1dDLQ
s:charge for	DOFBe
s:charge paid	bIFGF
s:charge to	DO^P=
s:charge £	b;EKF
s:charge ⏎	XJ:DU
s:check #	7GGLo
s:check :	WHcG:
s:check be	:IBGj
s:check is	@B/bU
s:check on	5_7JX
s:check out	SHV@L
s:check room	DKGHd
s:check the	MLG;a
s:check {x}	cG2:X
s:cheque .	=NDMh
s:cheque {x}	dLDL=
s:cheque £	AMMJb
s:chf ⏎	YJ?DO
s:chief officer	FMFKa
s:chk guest	JMJGa
s:choose new	AIMb<
s:chp ⏎	BKGGc
s:christma on	=NIXX
s:circulation {x}	IOBLc
s:claim #	4C4@w
s:claim .	MO@Na
s:claim :	DJQ@Y
s:claim the	<MEAg
s:claim your	=@O_M
s:claim {x}	EEFBg
s:claim ⏎	INHHa
s:clas :	8Mf?D
s:clear #	cJ<AP
s:clear by	vJ<90
s:clear {x}	9NGLj
s:client #	WM<MU
s:clinic ⏎	BJBaG
s:clos #	PH75j
s:clos :	:J2^R
s:clos book	vK77+
s:clos for	SF>a;
s:clos on	0JaIS
s:clos the	]KE?G
s:clos {x}	:K:]g
s:close busines	REP=O
s:club the	NL@CX
s:co #	a=X=D
s:coburg #	=OHOe
s:code #	0E%1~
s:code ⏎	_K<IY
s:collect #	VM@LM
s:collect by	:Y@aL
s:collect on	[]HC:
s:collect you	7G>^V
s:collection for	;ADGf
s:columbu corporation	CECDa
s:com #	^LA@J
s:come $	iOKE8
s:come .	INCFe
s:come a	5H^ZB
s:come an	=JPAV
s:come by	LKI>]
s:come for	_H@WB
s:come its	3Fa7G
s:come of	Ne:F:
s:come on	N=M/X
s:come see	DOHKa
s:come the	EBh.H
s:come thursday	aK:<G
s:come to	UM[?D
s:come you	gNCF9
s:come your	bD6?I
s:come {x}	OL@ZK
s:come £	:JKIh
s:commenc ending	INgO9
s:commenc {x}	>LiL9
s:company the	;MBFg
s:compensation #	3LEGn
s:concert the	@IL7i
s:confirm the	<MKFc
s:confirm ⏎	9CBIk
s:consent the	BI@Cd
s:contract #	=IiF8
s:contract :	FKfL:
s:contract date	=EaFD
s:contract due	eJ=@?
s:contract the	CK@Kc
s:contract to	^M>aC
s:contract your	ALnJ1
s:contract {x}	LO8Mi
s:contrat n	CL3Kl
s:contribution #	baBD/
s:copy the	DOE;g
s:copy your	DNZ^=
s:corner ⏎	IMGCd
s:corporation service	NNANa
s:cost #	T=J5T
s:cost .	aA>ZD
s:could be	FMCHc
s:could have	AMG?e
s:could it	dN><J
s:could on	8LHLi
s:count receiv	ZLLY;
s:coupon that	eOIH:
s:course on	FOCJa
s:court its	=NKJe
s:cover #	C^aN:
s:cover :	BIh><
s:cover at	@MNJW
s:cover bill	=MFJe
s:cover the	aMYF;
s:cover this	=MZLK
s:cover to	9Li@=
s:cover was	EO;Mg
s:cover your	3IfDF
s:cover {x}	?LRFS
s:coverage :	=EXEN
s:coverage section	MObF?
s:cr #	;II=f
s:credit #	B=9Fo
s:credit $	@GaIX
s:credit .	[JWE?
s:credit of	HOELa
s:credit on	QK:MW
s:credit the	hOFC:
s:credit you	BMDId
s:credit your	1?BHs
s:credit ⏎	AG?Hf
s:crouch mrs	IL?Lc
s:crown #	EKINa
s:cs date	AKDIh
s:cs ⏎	@JACl
s:current :	?KVLW
s:current due	fMON:
s:customer #	fK[=8
s:customer .	aN?MD
s:customer :	=M:Km
s:customer for	AOMOa
s:cut and	aI7:c
s:cut for	DLGEa
s:cut on	@M?Jd
s:d #	>KK7a
s:d b	@J+Bq
s:d pringle	IM?Ld
s:d shall	IL=Md
s:d ⏎	9FN?Z
s:d'expiration de	@HDCb
s:da entro	_H;=M
s:dagteken ⏎	EOGIb
s:daily #	DK>Je
s:das #	/a6A[
s:das von	;NNNe
s:das wird	CFEKc
s:data :	EL;Jh
s:data of	AD=Cg
s:date #	K?]9N
s:date .	VI:IQ
s:date :	]AO*O
s:date amount	4HJMo
s:date birth	DK7Fw
s:date commencement	BL2Jn
s:date de	aJCI@
s:date discharge	CLEKa
s:date examination	FNDGe
s:date expiration	<GUCR
s:date expiry	6B~A"
s:date fine	aNKM@
s:date hire	GNBLe
s:date issue	YA<<[
s:date maturity	6KYEP
s:date notice	MOBMa
s:date offence	@MDMe
s:date on	DNHMa
s:date paid	fNE>;
s:date payment	gCAH@
s:date registration	<L1Kr
s:date service	@L6Ip
s:date statement	DLIKc
s:date this	GKaBC
s:date time	@MDDj
s:date to	:I;@n
s:date your	;L@Bl
s:date {x}	[Ab:>
s:date ⏎	qOV@.
s:dated .	CL=Ci
s:dated for	fONW8
s:dated of	IMCKh
s:datum toelat	GLBDd
s:day .	8J3:t
s:day :	>K3Dr
s:day a	?M:eG
s:day day	AGF;e
s:day fri	GKL=e
s:day payment	MC;>a
s:day saturday	EOI:f
s:day the	]A@/W
s:day to	ZM?BT
s:day travel	=KaHG
s:day us	7IESa
s:day we	@OHaF
s:day which	GL=aM
s:day work	@MVGO
s:day {x}	6J@U^
s:day ⏎	JCFDa
s:days #	8KYHT
s:days .	@Ie7D
s:days :	bNbL8
s:days grace	cHJC8
s:days it	ANKKa
s:days out	aM8HH
s:days pay	^MC^/
s:days so	aMHM?
s:days that	cKN?=
s:days the	1L^>Y
s:days this	kLBH7
s:days to	bOJL@
s:days you	RLUU;
s:days your	LK<aO
s:days {x}	_E0;R
s:dc aeaf	nLFK3
s:de #	ZBJa=
s:de %	VM7IW
s:de ?	EI@UV
s:de avant	ML8QT
s:de b	ILGJa
s:de calle	=MbHA
s:de comunidad	VLB@P
s:de de	5G<_X
s:de est	9GZSI
s:de faire	dLHC@
s:de le	bHa48
s:de n	@JU:Y
s:de op	3Ib?N
s:de van	H<CdF
s:de €	LM(-^
s:de ⏎	EVD"a
s:deal from	INEIa
s:deal on	AKcL@
s:dear and	>HI^L
s:dear bill	AOMOa
s:dear of	>MS?^
s:dear parfitt	LL>Mc
s:dear the	>K9Bk
s:dear your	:FoH7
s:dear ⏎	(F@Sg
s:debit #	JeII9
s:debit :	TYFZ8
s:debit date	@aGK?
s:debit runs	8aRBD
s:debit the	[dEH5
s:debit your	LdE>@
s:debit £	EBILb
s:debit ⏎	1o:A6
s:december .	ENKKa
s:december ⏎	@IY<Y
s:declaration your	MN@Ma
s:declaration {x}	NOcL=
s:decorrenza ⏎	ENEJa
s:deduct your	^cBK,
s:deduction the	KM=<^
s:del .	1F6Sd
s:del :	b<;=H
s:del al	SG7^E
s:deliver your	HKICa
s:delivery #	BJBMa
s:delivery of	@OMNa
s:den .	SH?=Y
s:den am	AaGHC
s:den ihrer	KM<Jd
s:depart :	FNBJa
s:deposit #	Y=IWC
s:deposit $	[@@9O
s:deposit :	JE1:e
s:deposit be	;HE>i
s:deposit the	hNFB=
s:deposit {x}	>MB_K
s:deposit £	FHA>_
s:deposit ⏎	eJAD>
s:der am	ZV@a7
s:der ist	kF=B3
s:der kommt	<A85n
s:der vom	?L8Bj
s:der von	aHFHC
s:der wird	/aHJL
s:der wurde	DHCAb
s:dermot lovely	JOKe;
s:des date	gMJK9
s:des du	LNEJa
s:des le	=LF?g
s:des ⏎	HJ>Cf
s:detail in	ELIIb
s:detail on	eJ?A@
s:detail ⏎	EMCIa
s:die #	G=INd
s:die am	@<9Rc
s:die ihre	HMcJ<
s:die ist	WG^9?
s:die vom	FM7Fj
s:die über	@OLNb
s:diese bis	QK8XL
s:difference #	RJC?S
s:direct :	>RKHX
s:direct by	BFIaN
s:direct of	9=IKl
s:direct on	3XAZS
s:direct ⏎	V^LJ4
s:discharge :	9J?Di
s:dividend #	8NKFk
s:dividend ⏎	CJJLa
s:do .	IL>ZT
s:do before	SL:_4
s:do by	bL=D;
s:do have	8N>Ai
s:do three	BOHId
s:do ⏎	^NK>I
s:dob {x}	FMcI>
s:dob ⏎	;@K7j
s:doc .	BLDKd
s:document :	?I5]U
s:don't it	=Na<I
s:don't the	9NEZ]
s:don't to	@G9:g
s:done the	4JgDC
s:door #	;LU<]
s:door the	COGKb
s:dose #	CHABf
s:dose :	?L<e=
s:down #	dNG9D
s:down the	fIM=>
s:dr .	8B?:l
s:dr retir	GL?Ic
s:dr ⏎	DNIJa
s:dram #	ENKMa
s:draw on	:MCaQ
s:drop your	>KZIM
s:du :	Ma<DQ
s:du au	NDU@M
s:du soit	fKAE>
s:du ⏎	bBW4;
s:due #	_K.LD
s:due .	U@<8W
s:due :	k9"c+
s:due be	6H5:s
s:due delinquent	>KMNc
s:due later	DMa9T
s:due of	0LDAs
s:due receipt	oMG84
s:due renewal	;H^AJ
s:due rs	rMMC0
s:due total	1NNMn
s:due you	:B60r
s:due your	1@2Ll
s:due {x}	;:IfS
s:due £	Z/D9L
s:due ⏎	Y8:0O
s:dues #	_D?DH
s:dû la	aKIM@
s:e .	]=2?T
s:e by	XMDa9
s:e until	4GWIb
s:e ⏎	BJF<h
s:each .	8IY:W
s:each on	AIBGb
s:each the	aE>CK
s:each ⏎	ZZEC<
s:ee ee	<FBAf
s:eerste :	@JABi
s:effect {x}	FM?De
s:effective :	6GJCf
s:effective to	LMoJ1
s:effective ⏎	DEh:;
s:eight from	HLIJa
s:ein von	aCFGE
s:ein ⏎	CLFEf
s:eingang kündigung	KM<Jd
s:einspruch bis	FKCa?
s:el .	XH6:W
s:el ante	VL<5U
s:el de	8?R:_
s:el del	R:;aD
s:el se	F_8BV
s:el y	TL8@X
s:el ⏎	XES7J
s:electoral :	HKBAg
s:employee :	HM>Lf
s:employee this	IL=Md
s:employment ⏎	:F^BL
s:en :	L[6a@
s:en cuenta	WV85K
s:en el	7A4;n
s:en le	VH??T
s:enclos and	>OGg:
s:enclos so	dOLJ<
s:end :	4F_EF
s:end january	fODK;
s:end the	cK'EZ
s:end your	DKfN;
s:end {x}	4Ln@6
s:end ⏎	^?f9/
s:endet am	XFY;C
s:ending midnight	DNgM9
s:ending on	TX0GN
s:ending ⏎	^KbJ7
s:ends #	9Lh;@
s:ends {x}	aA<;M
s:ends ⏎	a@_A:
s:energy ⏎	BNFJb
s:entre {x}	@J@ZO
s:entro {x}	UG98a
s:entry {x}	GNKKa
s:epotnt #	;A5Dm
s:es .	7I>Md
s:es bis	4HLZT
s:est .	3ID=m
s:est au	@LBFb
s:est jusqu'au	HMaFA
s:est pour	ENIEb
s:estimat :	AJT=a
s:estimat voucher	aMGFA
s:et ⏎	>L;Il
s:eur .	bH>?D
s:eur am	<LFHf
s:eur by	aOLHA
s:eur die	WG?IN
s:eur ⏎	_F68K
s:euro wir	VZJF=
s:euro ⏎	FD6Ma
s:even with	LMJ;g
s:every .	@MB>f
s:every from	FNEKb
s:every you	^M@:L
s:example register	JLU=W
s:exces #	DI;Kb
s:exhibit #	FH?Kc
s:expect be	FOIGa
s:expect in	<MEDe
s:expir of	GNaN>
s:expir the	3KbFF
s:expir {x}	GN8Mh
s:expir ⏎	QH]@E
s:expiration :	=EkD7
s:expiration d'expiration	@HDCb
s:expiry :	;EmB6
s:expiry {x}	=C4Ek
s:f #	9HIKi
s:f judge	BM?Id
s:f ⏎	BJAIg
s:facturación del	DNKJa
s:factuur #	<FAGg
s:fahrzeug kombi	B>T;S
s:fake triddel	bNKC@
s:fall be	bNXI8
s:fall on	aHU?>
s:familie ⏎	BI>Je
s:family #	EMG=e
s:family .	KNI@d
s:family ⏎	VC<9V
s:farm ⏎	GMaEA
s:fax #	9HEKk
s:fecha cargo	SW?:K
s:fecha emisión	?F@?e
s:fecha la	9MFHj
s:fecha nacimiento	=H>7j
s:fee #	M7N/Z
s:fee .	^J5FP
s:fee be	bJ9Y5
s:fee clos	cLFK=
s:fee due	MKK<W
s:fee of	hJBI:
s:fee the	EMBEc
s:fee you	<IE@h
s:fee ⏎	_A:AK
s:fees #	iHFF:
s:fees .	8MBIl
s:fees effective	JMDKd
s:fees payable	bNMM>
s:fees the	E]>;N
s:fiesta register	KN>Md
s:file #	TMC=Q
s:file return	;KCZR
s:filing d	JL=M_
s:fill the	AOHh:
s:final :	aLCKB
s:final for	gH@[4
s:final is	c_WG.
s:final of	aMKNB
s:final on	RB8A[
s:final £	<ZGG[
s:final ⏎	CJGJa
s:finanzreport .	CJCLg
s:fine #	TE9?Q
s:fine to	aJBDD
s:finish {x}	ba5H<
s:fire on	@J9?i
s:first #	fS8H=
s:first $	nJNL2
s:first :	WAA=Q
s:first at	W]82K
s:first certificate	AId>@
s:first course	DMEKa
s:first cover	ALDMe
s:first due	>IMJd
s:first expect	4ILbJ
s:first free	@ASCY
s:first in	DJE:f
s:first is	GI>Ca
s:first of	S;G<X
s:first on	aWD7G
s:first payable	aNMNA
s:first with	?ICDd
s:first {x}	aV>/I
s:fitt #	;MG=g
s:fitt ⏎	@LAWW
s:five .	AMfB;
s:five and	=NPaA
s:fix up	aNE@B
s:fixed ends	LN_L@
s:fixed of	@LJMZ
s:fixed on	FKfN;
s:flat until	@JG]K
s:flat you	XHC3W
s:flat your	EMaJA
s:flight #	AIB>i
s:flight to	FMJEd
s:for !	HCJKc
s:for #	58_H]
s:for .	G@QDY
s:for :	kX6T5
s:for ?	=GURJ
s:for a	ZMA@R
s:for about	MObF?
s:for after	BL@Jb
s:for and	gE;T=
s:for before	^L=_;
s:for book	;M]c6
s:for by	=B.Am
s:for cheque	GLH@^
s:for christma	bLKGA
s:for council	>MW=Z
s:for damage	<KA]X
s:for days	>GI4e
s:for due	OL=WL
s:for favourite	>GIA^
s:for final	=aIME
s:for first	OV6YK
s:for flat	UGV[;
s:for free	AI8Im
s:for fridge	EIV^=
s:for from	?FGBc
s:for gift	:J>?l
s:for half	dI?C?
s:for house	=HSFU
s:for in	cND]7
s:for is	hAHM=
s:for late	NKcE?
s:for leave	KNGIa
s:for made	?OEIc
s:for month	=:h-P
s:for new	4H3dO
s:for notice	GN8Ji
s:for of	bHMAB
s:for pay	cMHA?
s:for period	3FM?_
s:for price	>K4Dq
s:for rent	BOINb
s:for review	KM<h2
s:for runs	aH?DL
s:for school	YKlB/
s:for season	5J_[?
s:for service	DM9?n
s:for so	IKBCa
s:for tax	:M@Ei
s:for term	?MNaC
s:for that	BI@T[
s:for the	[G3[J
s:for this	TNI]>
s:for time	;M[DR
s:for to	TC=VQ
s:for until	WBXY:
s:for up	7JN9]
s:for week	aJa>7
s:for who	8I><k
s:for winter	@LAJc
s:for year	%<jGE
s:for you	>NbGC
s:for {x}	4B'Td
s:for £	VH=?U
s:for ⏎	a8)YE
s:force to	FMaFD
s:ford first	KN>Md
s:forecast you	FMBHa
s:forgiven the	@MKKb
s:form #	;K?Uf
s:form interest	UMD=P
s:form the	=OLEa
s:form to	DNLe;
s:fr #	AKCJd
s:frai #	8NKHh
s:frau ⏎	1CP<a
s:free charge	AI;[V
s:free for	FMIFd
s:free gb	9Hp=1
s:free is	3[_H>
s:free of	2IY@T
s:free on	?HR7W
s:free test	NN@Ia
s:free the	:MA8m
s:free until	;JaBH
s:free week	JM>Jb
s:free with	4<I8c
s:free you	aLE@C
s:free {x}	?N_X?
s:free ⏎	BK/?r
s:fri .	<LINa
s:fri mon	FHG>h
s:friday .	8KA>l
s:friday monday	GLGEa
s:friend the	9BZ@M
s:from #	;>hIH
s:from $	BMJJa
s:from .	cBFHB
s:from :	gBF2E
s:from account	l.=E;
s:from am	4H:Hm
s:from and	>Ka=N
s:from bank	RaKD8
s:from by	XFM[@
s:from card	aT2HF
s:from date	8J]HN
s:from finish	ANBHe
s:from is	_KfB-
s:from on	m?)7B
s:from pm	>L?VX
s:from so	_J@FK
s:from through	?IPDX
s:from till	>I5Ln
s:from to	<B^aD
s:from until	.FJXX
s:from up	[MbC9
s:from year	@MM]E
s:from {x}	;LK5i
s:from ⏎	X>_&D
s:front .	;MCaO
s:front by	aOJCG
s:frozen ⏎	aM=DH
s:full #	GNH=_
s:full :	<K=Di
s:full by	M9D[S
s:full must	lNFF6
s:full {x}	dNLL>
s:full ⏎	>NJKc
s:fund #	aCFDC
s:fund :	aC:KE
s:fund arrive	EJ;Fa
s:further our	FOIKa
s:gas check	JM8Gf
s:gas will	OO?Nb
s:gas ⏎	IMIEd
s:gave is	@MgM9
s:geb {x}	HNHFb
s:gender male	INGJa
s:general ⏎	AIJ9g
s:gesamt €	dIJL=
s:get #	KC8;b
s:get by	TI56a
s:get free	FM9Gg
s:get from	RL<KV
s:get to	aK=OC
s:get us	TOEV>
s:get £	QNI;Y
s:gets on	i<>@@
s:gets the	fK@<=
s:give back	VL?GQ
s:give from	CMJCd
s:give the	:NRPW
s:give until	hN:>E
s:go into	CMMLa
s:go on	T7)-_
s:go the	fE79E
s:go to	4F8Fr
s:go your	?[ABY
s:go {x}	aOMMA
s:goes by	FE@Fc
s:goes on	XAQ8M
s:goes the	YK;4a
s:goes to	8EP3g
s:goes until	7MTEU
s:goes your	:F9Fm
s:good #	:L7Fl
s:good .	=KU<_
s:good are	VM??_
s:good to	>FV>S
s:good {x}	JI^6L
s:got on	1KJLo
s:graduada #	EMCLa
s:grant :	aNFOE
s:grant the	FLpJ0
s:grant to	4Lf<W
s:grant we	XG7JN
s:grant you	BMiF7
s:green ⏎	JIb7=
s:gst #	@L@Me
s:guarante to	?MbMC
s:guarantee your	?FrG.
s:guten frau	EK2Gn
s:guthaben #	5IFKk
s:guthaben €	/FAGn
s:gültig {x}	AHk@8
s:h #	@KZXC
s:h date	=MAJh
s:h m	DNALf
s:h ⏎	4H;gA
s:had #	LCZ=Q
s:had for	FaLKB
s:half #	a=C_<
s:half .	MM@I^
s:half in	fM[A5
s:half on	1IWB^
s:half service	aO@LF
s:half the	bF;3K
s:half until	:L?De
s:half {x}	EHE=a
s:half ⏎	bLADH
s:hall #	?NEIg
s:hall {x}	YOI@V
s:hand #	cMK@C
s:hand at	?MIg>
s:hand on	SL?BW
s:hand out	<MBFf
s:hand the	HIZ@S
s:hand to	aM@=M
s:hand {x}	@LC<g
s:has be	pD?a#
s:has been	lNAD6
s:has come	HN_A@
s:has extend	AMgD;
s:has for	5MBYa
s:has free	=N[^A
s:has in	LJ[?L
s:has pay	7NEGh
s:has reach	CME:d
s:has receiv	dKC7E
s:has the	aM9GS
s:has to	DK89e
s:has told	<NEV_
s:has us	GH>?d
s:has withdrawn	GNBIa
s:has you	fMIK;
s:has your	QLeJ7
s:hasta {x}	RH<D[
s:have #	LF./d
s:have .	^LG>N
s:have be	LKoJ(
s:have been	9I>Hj
s:have by	>GMYV
s:have check	fMD=C
s:have cheque	kNF:=
s:have clear	fOCE:
s:have due	?OLHa
s:have for	NO>=f
s:have money	HM<:a
s:have on	>HJVY
s:have out	XG^9>
s:have outstand	FM9Sa
s:have pay	aL24S
s:have payment	aMEGH
s:have the	Y?m45
s:have this	EMBHe
s:have to	jNV;8
s:have until	^O@EK
s:have you	>MEJe
s:have your	6G<>o
s:haven't by	KJQa5
s:head strategy	GNFMa
s:head to	?M;Jg
s:health on	HLEGb
s:hear at	MOGIa
s:hear for	DNHGc
s:hear us	aI:?I
s:hear you	7KTdH
s:heard you	4MiA;
s:held {x}	ENGGd
s:hello !	FNHcA
s:hello .	NOcN=
s:hello ⏎	1DSq3
s:hemo su	8D@Fg
s:her on	OG.7g
s:here {x}	VNdM9
s:hereby that	@NHMc
s:herr ⏎	:A[?Q
s:het bedrag	QHD?X
s:het op	_D45R
s:hi ⏎	:GRYJ
s:hiermit wir	KL@J_
s:hire #	aD<DT
s:hire the	:LcFC
s:his on	JF6XQ
s:ho #	INbM@
s:hold on	2Li@C
s:hold the	8La;Q
s:hold to	7Md=D
s:hold until	WJ,dR
s:hold us	DMeG;
s:holder you	GMaJ>
s:holiday :	HB:Jd
s:holiday runs	EM<Mf
s:holiday {x}	HOF>f
s:home #	]N?=L
s:home book	?NcB@
s:home is	>MDCc
s:home on	9KNZV
s:home your	:J?Y]
s:home ⏎	?HOb?
s:hospital #	YL<BK
s:hospital ⏎	HNGEd
s:hour #	@IGHf
s:hour ⏎	@ZL>V
s:house #	:FCJe
s:house the	]EW?A
s:house ⏎	TJ9RS
s:höhe #	NID@Y
s:i .	V^P=9
s:i have	OOEa6
s:i it	aMG@H
s:i my	aNGDE
s:i need	@Na=Q
s:i the	PL@F]
s:i to	9NBHi
s:i you	-KV?j
s:i your	SI=:a
s:i ⏎	8CbZ?
s:i'd it	nN><6
s:i'll it	;NIHe
s:i'll the	=NIFg
s:ich um	dMF<D
s:id #	+FI;m
s:id de	GK>Fg
s:if #	]K9:O
s:if after	VE>CQ
s:if book	4LA:p
s:if by	XE?g5
s:if can't	<N<k<
s:if cannot	aNI?I
s:if come	bOJ?C
s:if could	tL<7,
s:if do	FM8_L
s:if don't	2LiP:
s:if haven't	KGcGD
s:if is	YFW=E
s:if look	CM?f:
s:if need	@P?fI
s:if order	=L6;p
s:if out	fLB<@
s:if pay	iNFB7
s:if rather	TO^E>
s:if receive	cNNM>
s:if ring	AOMGb
s:if sign	DOF@d
s:if think	HOFe9
s:if want	8NcL;
s:if £	oOME1
s:ihnen €	3KFLl
s:ihr endet	<CaZ>
s:ihr ist	FN_D@
s:ihr vom	LO=Lc
s:ihr von	AKHMa
s:ihr ⏎	GKIGa
s:ihre #	FJhH8
s:ihre .	@K:aT
s:ihre am	aJ8HF
s:ihre ist	4I[[K
s:ihre vom	@INFZ
s:ihrer vom	KM<Jd
s:il abbonamento	=FZ8O
s:il ⏎	OE7;_
s:important and	MObF?
s:importe #	]?CAI
s:in #	"A8Xi
s:in $	cNLE>
s:in :	j>2(G
s:in account	<CY5a
s:in and	LIkV1
s:in area	JNIBb
s:in at	DME<e
s:in ballot	?LJKa
s:in bank	/=95z
s:in bite	eHLL<
s:in by	nEaC.
s:in c	@KLB]
s:in card	OOK=[
s:in case	RKT?O
s:in draw	>LFIg
s:in empty	^MD@I
s:in envelope	bKGS:
s:in from	;N9Ir
s:in go	hH=>=
s:in hall	FNW9a
s:in hand	YLB_8
s:in house	PNW[9
s:in hut	bOHC@
s:in library	JPN?d
s:in mail	6ME<l
s:in month	XLE@Q
s:in name	BLka2
s:in of	QKU6W
s:in office	aL>OI
s:in old	DOAJc
s:in on	=B08q
s:in part	UE9FS
s:in phone	NOJ>Z
s:in post	8MD@k
s:in road	KN:Hf
s:in shop	aLWH<
s:in so	R>LOU
s:in street	CL7Bm
s:in the	kK78E
s:in time	<MB;k
s:in tin	^NLX7
s:in to	<LMSU
s:in uk	LON<e
s:in until	(@YPM
s:in up	;LJ<a
s:in von	XF?=R
s:in wage	8MKMf
s:in we	aMGBD
s:in week	[LH9Q
s:in whereof	DMFHa
s:in year	BNBJh
s:in your	cCQ:A
s:in zone	>N<Bg
s:in {x}	UII0W
s:in ⏎	M=;G_
s:inc ⏎	AKDIe
s:incident ⏎	CK>If
s:income ⏎	DKDLb
s:information for	MObF?
s:information of	FJ>Ld
s:installment #	f<?JC
s:instalment #	l6FI;
s:instalment $	rDIL0
s:instalment be	)[DEd
s:instalment of	U>=CP
s:instalment on	;NLLf
s:instalment {x}	m<MN4
s:instalment £	L/BHZ
s:instead {x}	TM<JX
s:insurance at	6I^DG
s:insurance your	JMsI-
s:insurance {x}	KNrK/
s:interest $	@NNPa
s:interest %	aJVK;
s:interest added	>MIFd
s:interest file	UMD=P
s:interest for	IN9Kg
s:interest to	;K:Hi
s:interest {x}	BMFKa
s:international bhd	IJGFa
s:internet #	BMIKd
s:into account	(C?ak
s:into bank	?ILFc
s:into on	9L=Jn
s:into pay	GDKOa
s:introductory on	DLaMB
s:inv :	CKCGe
s:inv {x}	?ONPb
s:inv ⏎	]DD<H
s:invoice #	^=3:M
s:invoice :	_C;7K
s:invoice date	@KEIe
s:invoice due	,KH@t
s:invoice for	>NKKe
s:invoice on	aIKNB
s:invoice {x}	ZL;=R
s:invoice ⏎	7B?7o
s:ip server	ALKNb
s:is !	HF05k
s:is #	~."%5
s:is .	VZ@^<
s:is :	aA<5N
s:is ;	%_6Rd
s:is a	;EY4a
s:is after	3FaRX
s:is again	LL?PV
s:is and	KY@7a
s:is as	YI_I<
s:is at	iEW21
s:is back	NG3aI
s:is be	~E+,+
s:is before	JD+1e
s:is by	cZTN#
s:is clos	7MF?k
s:is due	cLIJ@
s:is for	K3_/T
s:is force	<KY?N
s:is from	_;%1a
s:is good	YEF<R
s:is here	?L[JR
s:is if	XMB>V
s:is in	_>>=R
s:is its	<IA@i
s:is off	6N<Hk
s:is one	8KiI<
s:is only	?NQ@V
s:is or	YM=FV
s:is paid	bLEKA
s:is place	=MVFR
s:is say	]NUG?
s:is so	hLX63
s:is through	UKeE:
s:is till	QLY>G
s:is to	?>c"Z
s:is tot	6@L1b
s:is unpaid	dNFI:
s:is until	H?ZEK
s:is up	EAt:7
s:is with	QCA<]
s:is within	gMBE?
s:is your	9C@=k
s:is {x}	CHaNM
s:is ⏎	5C>4s
s:isn't by	gL56I
s:issu expiry	OP=Oc
s:issu {x}	bL=5H
s:issu ⏎	eDR6E
s:issue :	=HHH_
s:issue de	>G?Dc
s:issue {x}	]JWD@
s:issue ⏎	OG^<E
s:ist zum	GLM_?
s:ist {x}	6Jc=F
s:it .	EK;bO
s:it a	^Ma6@
s:it an	^MD@I
s:it arrive	@NHG_
s:it at	PK<XI
s:it be	L<^"R
s:it before	eLa25
s:it by	bC%QC
s:it due	CMCAe
s:it for	]Jd:7
s:it from	;MW?a
s:it good	@NS?a
s:it here	bOFBD
s:it later	gM6Q6
s:it made	cL[J7
s:it me	mND5<
s:it monday	BN>>f
s:it no	EM7;g
s:it now	[N=a<
s:it on	:WW,W
s:it or	]NE2N
s:it paid	iOJK9
s:it so	EOIa@
s:it take	LH<XV
s:it the	GC)[a
s:it to	NHZ2R
s:it until	QLX9N
s:it us	KL2bH
s:it we	ZM;^5
s:it with	VG@YF
s:it you	jN@?<
s:it your	L,?O[
s:it {x}	1CMZX
s:it ⏎	^@Y2H
s:it'll in	<GB=i
s:it's by	dODG?
s:it's in	aNGAE
s:it's on	6Id>G
s:it's until	9KS?U
s:its .	@MaFT
s:its and	@LHKa
s:its by	HK>SV
s:its co	FMFLa
s:its on	L>T1R
s:jahresbeitrag #	MaHJ>
s:jan #	eKIH=
s:je is	9F16q
s:john ⏎	;LAHk
s:julie ⏎	LL>Mc
s:jury ⏎	FM9^K
s:just #	@MGIc
s:just nudge	GOgE;
s:k ⏎	9H[7S
s:katz :	FLBHb
s:katz date	INDLa
s:keep the	MJa@F
s:kg r	CMFOa
s:kids free	DKBBb
s:kindly by	LKGa6
s:kindly it	fOJK=
s:kindly on	aOMLC
s:kindly payment	dLLE>
s:kindly that	VO]E<
s:kindly this	aMFS2
s:kl ⏎	BJaDC
s:kraftfahrtversicherung .	JMFJb
s:krijgt #	9JDBe
s:ksh .	HN;@c
s:ksh receiv	AONKa
s:ksh {x}	dIFL=
s:ksh ⏎	_C78R
s:kundennummer #	<AS?U
s:kwh #	BIJMd
s:kyle born	GHCFd
s:können bis	?LZ[9
s:kündigung am	=KQHZ
s:l d	JNCMa
s:la .	9J?ZR
s:la :	0J@>r
s:la ante	XK9QK
s:la de	b;[M6
s:la del	EH1;j
s:la disdetta	:I<:i
s:la el	aJ9@E
s:la patente	IM1Ip
s:la sera	6[;6a
s:landlord the	NH@AX
s:landlord until	AM>De
s:landlord you	AOBNd
s:lane :	COKLa
s:lane view	HN4Ni
s:lane ⏎	BL;aN
s:las empiezan	EJBAa
s:last #	JbDL:
s:last .	QObJ<
s:last :	J?Q1W
s:last at	EM;Fg
s:last by	ZH<5R
s:last day	CAk9>
s:last debit	@_EJH
s:last for	g5NS9
s:last increase	=LJMd
s:last is	NIbA@
s:last of	X>[,D
s:last on	@BZ[F
s:last payment	CaUN@
s:last receiv	7G>Kk
s:last was	9I5Eo
s:last with	:KXaD
s:last without	dMIL=
s:last work	CK2Cq
s:last year	>M^CK
s:last you	UNaF=
s:last your	5Dd<F
s:last {x}	RGbD=
s:late :	cNG@F
s:late of	dIFJ@
s:late {x}	>IC_R
s:later .	EOFFc
s:later the	gNH?;
s:later {x}	<MAS_
s:latest .	6IH@j
s:lawn ⏎	AD>>f
s:lbs y	HMGKa
s:le .	U>T<M
s:le de	VT]4>
s:le el	:K:=j
s:le et	LH>YN
s:le la	1KB8q
s:le que	aN?<D
s:le sera	<H<_P
s:le versement	@LFBc
s:le ⏎	G=ORM
s:lease :	@JKK[
s:lease be	IN;Of
s:lease commence	IN8Oh
s:lease is	;KaIG
s:lease on	BLgJ=
s:lease the	<JQGV
s:lease up	?IXGM
s:lease your	DKeL<
s:lease {x}	ZK9JV
s:lease ⏎	GK5Kj
s:leav account	sBAJ,
s:leav bank	fBCY7
s:leav on	+HX:_
s:leave :	ALDCh
s:leave by	>Jc@?
s:leave in	eL?8D
s:leave on	TGV5M
s:leave remain	DMeD>
s:leave to	HOGKa
s:leave {x}	<M_IG
s:left #	FMdJ?
s:left from	XK9^F
s:left it	>NTIS
s:left the	ZMaC7
s:left your	FMaFB
s:left ⏎	8F]5T
s:les de	aH84N
s:less #	=NV[K
s:lesson on	RNW=M
s:let have	TG#YI
s:let know	%Ib_5
s:let office	AOBbA
s:level at	aK=9L
s:levy #	cDFEA
s:levy r	ANMNa
s:lic anx	HM;Me
s:licence #	:Ge6B
s:licence b	IN_J@
s:licence for	aNFOD
s:licence from	MM=Nc
s:licence hold	ENbL>
s:licence occupy	ENeI=
s:licence the	5FUDV
s:licence you	HNiC<
s:licence your	GLaK?
s:liebe ⏎	JEBEd
s:lift ⏎	ZH14[
s:limite paiement	aJCI@
s:line #	6BWCa
s:list ⏎	7G<^a
s:loan #	V>4BV
s:loan c	aZEM7
s:loan on	9JZHP
s:loan paid	<NGMi
s:lodg the	aD8PE
s:look .	ENa@L
s:look for	L@>3^
s:look it	RF:JV
s:look the	?L><j
s:look to	KNFaE
s:look your	7GH8g
s:loopt op	AEaDB
s:lop :	<NIOd
s:lot {x}	AMAMd
s:lot ⏎	SE>7^
s:lovely in	JOKe;
s:ltd #	@BMMd
s:límite pago	[GA@J
s:m #	HNCEg
s:m .	FNHDd
s:m verhoeven	DH@Cf
s:m ⏎	RB/cF
s:madame ⏎	;JOJ_
s:made you	XK=]C
s:made {x}	>L]IN
s:mail a	XM@<R
s:mail later	BNIDa
s:maintenance ⏎	aGIJ@
s:make #	<NJGg
s:make by	RMKa?
s:make payment	gMGD:
s:mandate cineplay	>ATK^
s:manufacturer's on	MOaN@
s:marble cookware	@C;Cf
s:martha example	@JGH_
s:masern röteln	HNFHa
s:material ⏎	ANNOa
s:maturity ⏎	6L]IO
s:may be	BNFGa
s:may have	aNKG=
s:may in	QM;ST
s:may the	8LSTP
s:may ⏎	@LWJN
s:me #	SJ<^G
s:me by	YL<Z9
s:me it	IOIa;
s:me sat	GOL?]
s:me {x}	?JB=j
s:medical ⏎	LME>g
s:meet the	HL>Bh
s:melden sich	AMBaF
s:member #	EHCGa
s:member the	8NeJG
s:member {x}	DLbY=
s:membership on	VI9;a
s:merci nous	YJ=[5
s:mevrouw wit	KJ3Ik
s:microsoft ⏎	NNANa
s:mid {x}	FN@He
s:mile date	HM8Kg
s:mileage #	ENFJa
s:mill ⏎	@L?_I
s:min #	YH]D@
s:minimum #	UIR=Q
s:minimum $	?;MLc
s:minimum is	HMdN<
s:minimum £	aNKCB
s:minorée €	cMJM?
s:minut the	BMJFc
s:mise circulation	BLCFf
s:miss of	jLLM5
s:mois décembre	BM@Ag
s:mon thu	AL>aO
s:mon ⏎	IIICd
s:monday .	9NDAk
s:money #	iNIG8
s:money be	9MILg
s:money by	lNE?6
s:money in	cOMD?
s:money on	EKFHa
s:money the	lLF=3
s:money your	aNH_7
s:money {x}	:KADg
s:month $	<LEEg
s:month .	ZDO@H
s:month :	8AW]F
s:month be	a?<EJ
s:month first	3ZAI_
s:month from	dKYH8
s:month month	EJAQa
s:month of	QcHJ7
s:month policy	KNANa
s:month so	iN?@=
s:month the	/FX1g
s:month your	9FZHX
s:month {x}	cHmK'
s:month ⏎	[D&5^
s:monthly #	d7>@A
s:monthly $	M>:JY
s:monthly fee	:MDLk
s:monthly parasite	GJEIc
s:monthly pass	BIO>Y
s:more a	FNIEa
s:motion reach	EOLf9
s:motor ⏎	=IUG^
s:moved on	<L<Em
s:mr .	18T:d
s:mr by	;NFh9
s:mr mrs	=JJF[
s:mr the	aN=DQ
s:mr your	@Id[9
s:mr ⏎	7GO6]
s:mrn #	IM>Fe
s:mrs !	?L@Fe
s:mrs .	^D@<U
s:mrs by	8MF[W
s:mrs ⏎	4IRAZ
s:ms ⏎	@HIB_
s:mump #	HNEHb
s:must back	aOOH<
s:must be	hMTE6
s:must canada	>Jc@?
s:must done	ZN>XE
s:must in	tL>61
s:must left	9Mi5A
s:must lodg	=L]a2
s:must out	:LQ7]
s:must paid	cI17E
s:must postmark	aNGIA
s:must receiv	bI6R?
s:must renew	ENaI<
s:must replac	?LdF<
s:must the	6F"fZ
s:must this	WK:RI
s:must us	aIWP+
s:must with	FF8G_
s:must you	+KW9p
s:my by	hLFW-
s:my on	BNGGc
s:n #	JF@Ad
s:n .	JNAKd
s:n ⏎	X@X5G
s:na #	HOELc
s:nachzahlung €	V5>?Z
s:name microsoft	NNANa
s:name the	EOKb<
s:natural on	FOdF<
s:nct is	FNcH>
s:nd $	>dHGK
s:nd ⏎	aAAAG
s:ne pas	5C6Aq
s:nearly .	?MNJa
s:need #	{F?3'
s:need $	eMF@=
s:need be	8KeRL
s:need by	kNC<;
s:need pay	@J>@f
s:need ⏎	MO?Md
s:net #	)BFKy
s:net .	kIF:9
s:net ⏎	mA94;
s:new #	WH4BX
s:new .	>KEDc
s:new :	B_5RT
s:new and	GLK^?
s:new by	LE];L
s:new day	TLQ[?
s:new for	6_?KQ
s:new from	YF9TR
s:new in	5Ga2d
s:new is	T]77T
s:new ny	gFLF9
s:new of	CN>Mf
s:new on	N>/9i
s:new start	>HZDL
s:new will	*>7@~
s:new ⏎	@F::m
s:next #	g@BDA
s:next .	?ED[J
s:next :	ZH95R
s:next around	DKDKa
s:next come	1G3eI
s:next date	XAW@E
s:next day	aI92J
s:next due	,9kX6
s:next is	=B4Va
s:next of	AC^<T
s:next on	PJ69a
s:next payment	j79ED
s:next read	7A=:v
s:next to	YK>6X
s:next will	EH=Ke
s:next {x}	@I?V[
s:next £	W@EKN
s:next ⏎	ZN;K_
s:ni #	AJEJd
s:nicht .	PE3bF
s:niet .	jH@99
s:night £	>KEHg
s:no !	?LGVX
s:no #	DB^6T
s:no .	cC06[
s:no :	iG9B<
s:no after	=IhC<
s:no be	<JTDS
s:no debit	_aG=:
s:no fee	:NA?j
s:no for	TK>Fa
s:no h	INLEc
s:no in	:NCV^
s:no need	;NE[a
s:no on	IGI9d
s:no than	U@LTE
s:no to	6L?Yc
s:no up	>MREZ
s:no will	;EADj
s:noch zum	CNdF;
s:normal date	>NGMd
s:normally #	AOEMd
s:not !	@NBDc
s:not :	UJdC9
s:not after	/Fa@M
s:not bill	CKBCb
s:not deliver	9MKJg
s:not for	]KaA9
s:not in	bOJa4
s:not on	DI-@p
s:not receiv	bOLH>
s:not renew	AMcL@
s:not so	WO]M9
s:not to	GL.9m
s:not until	JA7Dd
s:not you	;I]S@
s:not ⏎	6@REj
s:note #	BLJKb
s:note the	VN>IQ
s:noth pay	1KD@o
s:noth the	:L^FO
s:notice #	YH9DU
s:notice .	HN=Kh
s:notice :	FK/Dq
s:notice annual	BK>;l
s:notice the	3II<j
s:notice you	AMU>a
s:notice your	=GRGU
s:notice {x}	FN<Lg
s:notice ⏎	JI:7h
s:nous parvenir	cKG@@
s:now #	jBTZ1
s:now $	6Z>J^
s:now .	ELF>d
s:now by	LK<;]
s:now it	DMd?=
s:now noth	ENBMa
s:now on	_L@JK
s:now until	dLT=:
s:nr #	2B]BP
s:number #	bAK<H
s:number b	>NCOg
s:number be	CDFFb
s:number date	ZE@7L
s:number dc	lNGN4
s:number deposit	=OGOe
s:number page	BMMMb
s:number {x}	SMc<B
s:nummer rond	?L^=K
s:nur bis	;Ha:P
s:nur €	<H8@g
s:ny #	dGNN<
s:o #	bG4@L
s:o box	EK?Ib
s:objection the	>LCf;
s:of #	WJL3T
s:of $	@KIKd
s:of %	PKO=S
s:of .	OR@DT
s:of :	DAcMH
s:of account	aa@J:
s:of are	cK-7[
s:of award	_G5JK
s:of back	CNHGa
s:of bank	Z?YDC
s:of bill	9NHLi
s:of by	UK9ZF
s:of card	FMcL>
s:of charg	AKKNc
s:of company	?MJ:j
s:of date	0>a7P
s:of deposit	_O[H9
s:of due	3KICn
s:of employment	IO>Jd
s:of euro	bF=?E
s:of expir	8D[BJ
s:of finish	HLaMC
s:of flat	8K_HL
s:of for	WK=FR
s:of goes	JCaKI
s:of half	ANFMb
s:of holiday	HGB>e
s:of is	aDP=@
s:of ksh	dKGN<
s:of last	=LJMd
s:of letter	?NbN?
s:of library	_G6:Y
s:of month	TUD5Q
s:of new	<I>aG
s:of notice	CN@]K
s:of on	J^e3:
s:of parti	>KEId
s:of passport	IOX]=
s:of pay	6cCYA
s:of payment	JaIKB
s:of pension	:]DJM
s:of per	dNLL=
s:of period	[K9K]
s:of premium	?MfL;
s:of receiv	@LJNb
s:of season	;NHI^
s:of security	@MBJe
s:of test	LOHKa
s:of to	EDa?O
s:of until	IL1Gn
s:of was	6@HKo
s:of wedd	QJ?FU
s:of will	H>0Ya
s:of with	THWU@
s:of you	bOKK>
s:of your	9M=Hk
s:of {x}	Y<a7A
s:of £	P<JNT
s:of ⏎	c3a?;
s:off #	AH8<o
s:off :	:K;Eh
s:off card	L84>e
s:off cheque	V]JN;
s:off electricity	DNHJc
s:off from	?M@Ag
s:off monday	HO;@j
s:off the	aLA@I
s:off you	WI;8^
s:off your	EM>aQ
s:off {x}	3J48v
s:off ⏎	:KKQ[
s:offer on	KOAMa
s:office #	BKFHc
s:office later	aNCX8
s:office on	SNaA?
s:office the	OI<:^
s:office to	HN>aJ
s:office your	VI;]>
s:office {x}	5LC<m
s:office ⏎	BM>Hh
s:ohne bis	aJDFA
s:old #	HO9Mi
s:old :	9H/Au
s:old is	bL:CR
s:on !	Ra7YC
s:on #	66RVY
s:on :	G?H9a
s:on ;	bB1OH
s:on about	:K>=r
s:on account	I8d9I
s:on after	*GI<u
s:on and	OWQ4R
s:on as	FODKa
s:on back	cJB=C
s:on before	_=JLB
s:on but	dE;3J
s:on by	[H9SH
s:on can	VNF@W
s:on card	38Z3f
s:on day	hH=;>
s:on equipment	DOFdA
s:on first	dC9X7
s:on for	YIa6C
s:on if	@LFEe
s:on it	7FIXS
s:on just	OP?CU
s:on last	-DPEi
s:on new	<aI<L
s:on next	TY6<N
s:on not	SH>AX
s:on of	]5>>Q
s:on or	AMFHe
s:on phone	DMJEb
s:on roof	>IXa;
s:on saver	>KcE@
s:on so	bJX1;
s:on statement	XJ?a:
s:on term	MLX;U
s:on that	gO@E=
s:on the	4CLdN
s:on two	4GD@j
s:on until	,C?3n
s:on van	SM;aH
s:on way	=^@?X
s:on we	FM:Fh
s:on window	<LVMU
s:on with	7I_CJ
s:on year's	SL4e?
s:on you	OM8aN
s:on your	aKW:C
s:on {x}	3DIX_
s:on £	nCGE:
s:once know	^MC@J
s:one .	:LRDd
s:one :	cK=:I
s:one and	CHCe>
s:one by	nLFR,
s:one from	bL=@D
s:one get	TL>F[
s:one is	aNHGE
s:one on	D@V@X
s:one start	;LcJC
s:one the	:DP[W
s:one to	aMXK<
s:one you	FNdI;
s:one your	<Ma@M
s:one ⏎	NK>@b
s:only #	*KS=p
s:only a	=LMGd
s:only month	;H?aE
s:only the	_Nd@.
s:only up	>LiG<
s:only {x}	>K;@j
s:op .	[MEY?
s:open #	LI9Ia
s:open :	<KAaN
s:open at	:MVFU
s:open on	>IW[I
s:open the	5L3Tg
s:open until	CMA=f
s:open {x}	FHCk<
s:or #	AF7aK
s:or .	<JBZ[
s:or a	bOFJ@
s:or after	OP?CU
s:or barcode	@OMMa
s:or by	HC^[/
s:or form	CNK>b
s:or in	bOGM;
s:or it	gNCH;
s:or the	SJ<PN
s:or up	WM]:;
s:or without	?MEYS
s:ord reg	HMJKa
s:order #	@HDGk
s:order :	6aBBH
s:order be	[;7?W
s:order by	?JEPY
s:order date	CMFMd
s:order noon	CNJFa
s:order set	UN>ES
s:order the	;JFa_
s:order to	FM=Jc
s:order your	CKbHA
s:order {x}	?DB;l
s:original date	CJ=?f
s:other #	^C@AL
s:other .	NL@C^
s:other are	^N]H9
s:other has	<NJCf
s:our #	TC;MT
s:our .	HG:7m
s:our :	:JBFk
s:our account	gNMM9
s:our and	AOJEd
s:our at	IJ8Dc
s:our by	YIaV5
s:our clinic	GOKg:
s:our for	1K;aW
s:our from	9LHBi
s:our in	DOaMB
s:our is	XLU@H
s:our of	QMCBg
s:our on	BGP9a
s:our open	HNEKa
s:our says	>OAGh
s:our will	3I@Br
s:our with	>M=Hi
s:out #	8E?o6
s:out .	S]O?K
s:out date	>GpD3
s:out it	CKC8j
s:out the	HC@j?
s:out your	aa":K
s:out {x}	bG;KC
s:out ⏎	:I6Om
s:outside .	ANbCA
s:outside door	DMV;P
s:outstand #	[I;7O
s:over #	7IR^N
s:over last	=Ka[9
s:over month	ALOOa
s:over s	;NFAj
s:over the	cMLC@
s:over us	RNA=Y
s:over ⏎	?ME>f
s:overdue :	ENF9d
s:owe #	rE8@3
s:owe service	>JWEN
s:owe £	7KGLj
s:owes #	IK<<a
s:owing #	hGMK8
s:own .	GKFDa
s:owner pay	gNNJ9
s:oyo resort	DKGGb
s:p #	hI?E=
s:p .	G<HWW
s:p a	IOcK>
s:pack #	LM>Mc
s:paga el	gG=>;
s:page #	4EDGn
s:page of	R@#?d
s:page ⏎	EL@Hg
s:paid #	S:05Z
s:paid .	VB9>T
s:paid :	*G_IK
s:paid after	kNBM5
s:paid by	ZI.4S
s:paid card	/>3Bz
s:paid for	@OJNa
s:paid midnight	gN?L:
s:paid off	_NcC4
s:paid on	aL0NU
s:paid or	bMGFA
s:paid the	^F-XB
s:paid to	BLfDA
s:paid too	;MH?g
s:paid you	YG/VS
s:paid your	3BADp
s:paid {x}	CHV8X
s:paid £	dGLF@
s:paid ⏎	a<J3K
s:painter on	BOB?g
s:pan #	FM@Jb
s:paper the	[N>[>
s:par .	KJ@@a
s:par avant	aMHDA
s:par le	VF?7]
s:paragraph the	EOKb@
s:parent :	CK>?g
s:park #	HHO8]
s:park a	ENB@e
s:park at	>L_;J
s:park is	=MU?U
s:park on	@IHD^
s:park ⏎	?KAFf
s:part labour	9L_BI
s:part the	XL9[B
s:parvenir le	]K@?J
s:pass #	QC[@G
s:pass £	a7=KG
s:pass ⏎	<GR:Z
s:passport :	aJa;<
s:passport on	BKQ>V
s:past after	eKBJ?
s:patient #	TJA<S
s:patient :	FMCLd
s:patrick's clos	FNIHb
s:pax ⏎	IMIKb
s:pay #	i3+.M
s:pay $	N@?FZ
s:pay :	<G1Ds
s:pay amount	hKDA;
s:pay before	NL<;Y
s:pay bill	bOMI?
s:pay by	eD@8D
s:pay claimant	hMLH8
s:pay date	eONN;
s:pay for	[J;YB
s:pay later	jNJH8
s:pay of	2HHJn
s:pay on	ED8A_
s:pay or	aG?@L
s:pay penalty	gNLF9
s:pay sdge	cMHA?
s:pay the	WG?.R
s:pay this	@NaKJ
s:pay to	c@>HD
s:pay until	6MVG_
s:pay your	7]=<_
s:pay {x}	&I@bm
s:pay ⏎	]=9DP
s:payable #	a87TL
s:payable :	OKE@Z
s:payable advance	cNKF?
s:payable full	kOJL3
s:payable or	VJ?@P
s:payable the	TJ?@Q
s:payable you	WH<@R
s:payable your	7DAHi
s:payable {x}	0LFHn
s:payer le	RF7;V
s:payment #	aj615
s:payment $	M;CFX
s:payment .	k>6J<
s:payment :	417<u
s:payment account	m>KF8
s:payment be	EV75^
s:payment by	rG@B+
s:payment coverage	MObF?
s:payment date	g3;>?
s:payment due	M_@>I
s:payment for	>IHKb
s:payment on	+fGHQ
s:payment the	IA??^
s:payment to	VB>:R
s:payment you	FA86b
s:payment your	TbaJ1
s:payment {x}	DA5R]
s:payment ⏎	a776J
s:payout #	3EAFn
s:penalty {x}	?LD]S
s:penalty £	eNEJ>
s:pencill in	FOH@g
s:pennine bank	BF<Bg
s:pension up	IMALb
s:pension ⏎	IMGLa
s:people .	_N@LC
s:per .	bFWS5
s:per ⏎	SE_>E
s:period :	DL6Le
s:period charge	ELCMd
s:period insurance	EIaFB
s:period lot	>KAKg
s:period on	]KWJ:
s:period the	JJ9Ii
s:period to	U?_=D
s:period {x}	CRd=C
s:period ⏎	=G^YA
s:periodo :	WI>CP
s:periodo del	DNLFe
s:periodo facturación	@MEGf
s:periodo {x}	XL<GS
s:permit the	>LfE?
s:permit to	JMoJ/
s:permit ⏎	ZN9[D
s:personal .	_M=CH
s:pesa show	ZMH>O
s:pet ⏎	YA@@V
s:phone is	SO]M>
s:phone on	@EBBg
s:pick from	>J:@j
s:pick until	<L?fB
s:pick up	PK:>Z
s:piece #	DJIKa
s:plac {x}	EOHFb
s:place the	RLaV7
s:place to	SK?a:
s:plan #	N9d1I
s:plan .	EKaGB
s:plan :	^?:YE
s:plan be	aKCGF
s:plan by	E>9VZ
s:plan next	e=EL>
s:plan on	TDH<V
s:plan you	CN?aQ
s:plan your	JKeI8
s:please $	mKLK4
s:please and	>M[LT
s:please before	UL]=8
s:please by	aF75Z
s:please in	TNFc/
s:please it	LD-h%
s:please or	VID5a
s:please sure	aOKHE
s:please that	aM<=J
s:please the	4@>vM
s:please this	dJT:=
s:please us	rE2<A
s:please your	;Dag;
s:please £	YKJ>K
s:plot :	HK=]T
s:plot b	EJ:Bh
s:pls by	cMJE>
s:plus .	=K9>h
s:plus le	S?ILO
s:pm to	JNj?6
s:pm {x}	4L;]N
s:pm ⏎	=K@XS
s:point #	?H9An
s:policy #	:FQGW
s:policy $	GKdI=
s:policy .	6JVHW
s:policy :	=Eh@?
s:policy date	=JOD[
s:policy on	:HUAR
s:policy renew	KO@ZO
s:policy {x}	ZIxJ%
s:policy ⏎	FLHFa
s:pop and	UJ?=[
s:por ante	bMFa4
s:pos #	DNH>i
s:pos :	KNHLa
s:pos ⏎	INMFb
s:post back	=ODh;
s:post by	<NGTU
s:post you	BK[9V
s:postmark later	dNF@?
s:pour période	BMILb
s:power attorney	DMaLA
s:power be	TL?B[
s:premis #	HN>Me
s:premium #	[Ca?A
s:premium due	RN=DU
s:premium £	cFGNA
s:premium ⏎	b;4CJ
s:prend le	=D[?J
s:prepaid #	<EDEi
s:present runs	JNdO<
s:present ⏎	ANJLb
s:president title	DLCKd
s:previou $	=KOPd
s:previou {x}	MOCJa
s:price #	7HMGa
s:price due	sIC;-
s:price on	9H9Kk
s:price one	BN?Eg
s:price to	LK=F^
s:price until	?L<Lf
s:print :	@KA;t
s:prior :	dNON<
s:promis pay	>OHAd
s:promptly if	bOMI?
s:prélèvement #	b[FK1
s:próxima :	;DZ<R
s:pump ⏎	@K9^R
s:purevax vaccine	ILEBe
s:put in	FNHAa
s:put on	]E1QI
s:put right	cNH@A
s:période {x}	DM<Ki
s:qty ⏎	HNLCd
s:quarter {x}	aN:GM
s:quickborn finanzreport	FKHMb
s:quote until	DL8Hg
s:r #	iZ&3?
s:r .	bMGDA
s:r paid	@N@Mh
s:r ⏎	UJ63X
s:ra bonfanti	GJCDa
s:ra ⏎	FJCAf
s:rabi #	ILEBe
s:rabi :	=J3aE
s:rabi given	DIJ:a
s:ran on	CL:Jg
s:rata il	bKFF?
s:rate #	D?IBa
s:rate are	@L:Ih
s:rate from	AN?Ne
s:rate the	aNaN6
s:rate your	4ImE9
s:rate €	iIAN8
s:rate ⏎	6LTBa
s:rather it	CJ<h8
s:raúl sanz	BL@Ef
s:re invoice	<NNId
s:reach .	bKCEB
s:reach bank	@HHBe
s:reach by	YD)PP
s:reach in	@OKGc
s:reach on	7HO<c
s:reach treasurer	EMBCf
s:reach ⏎	TDe89
s:read #	eLIE?
s:read .	^N]E9
s:read :	EM9Il
s:read {x}	TL<B]
s:read ⏎	BH;@j
s:ready collection	a;B7H
s:rebate #	iHHK7
s:recall ⏎	DL?Eb
s:receipt #	>LHDl
s:receipt :	BLBHc
s:receiv #	LAA7a
s:receiv thank	BMKIb
s:receiv the	ZMA^8
s:receiv you	dJKM?
s:receiv {x}	UM>B]
s:receiv ⏎	9FVET
s:receive #	@FDIc
s:rechnung #	=D7Ak
s:rechnungsbetrag €	bKII=
s:rechnungszeitraum {x}	JMCIc
s:recibo #	6KINi
s:record to	KN?Kc
s:record your	>NLaC
s:record {x}	JO9Lh
s:ref #	8DPC]
s:reference #	mA6@:
s:reference ⏎	FK=He
s:refill #	>J^CH
s:refund #	:F<9n
s:refund :	AKFGa
s:refund the	YLA@O
s:refund {x}	@KE?e
s:register #	<NG]_
s:register your	NO>Id
s:registration #	@MWKT
s:registration .	ON0Gh
s:registration a	@KXHO
s:registration on	aJNG?
s:registration {x}	cJeJ/
s:reiseversicherung am	>EW?Q
s:releas {x}	1LBCq
s:relevé compteur	BHACa
s:rely medical	DOFdA
s:remain #	WGb=.
s:remain .	^L;Y=
s:remain until	;MdFG
s:remainder #	QKIa7
s:remedio ⏎	JMBGd
s:remind that	PMcF9
s:reminder {x}	:MMHf
s:remit #	bMMI>
s:ren {x}	HLhK5
s:renew it	;JQGX
s:renew the	aLZD=
s:renew your	=F]GG
s:renew ⏎	_[<M>
s:renewal policy	LM?Nc
s:renshaw {x}	KJEIc
s:rent #	c>6?F
s:rent for	fKA>B
s:rent not	GA=<b
s:rent paid	<MHLe
s:rent the	aG;;H
s:rent you	fMWJ7
s:rent {x}	=GJJf
s:rent ⏎	?NLNd
s:rental #	?^GLI
s:replacement should	@MB@c
s:reply by	COFi3
s:reply this	EOEb?
s:report :	DL@@j
s:request you	[L>AT
s:request ⏎	;G=?k
s:reserv you	GOBId
s:residence .	KNANa
s:resident the	INCJa
s:resort ⏎	DM@Jc
s:restart {x}	cN<BB
s:restmüll {x}	HM=Kg
s:result be	AHEEf
s:result the	aOHMA
s:retail #	IM?Md
s:return #	iJIA9
s:return by	@LDe@
s:return christma	CMEIb
s:return sign	FONaC
s:return the	SK=OT
s:return this	CNK>b
s:return to	@I@=h
s:return you	6H@9p
s:return {x}	IMJKa
s:return ⏎	AJZ>M
s:ridgefield #	<LeK<
s:ridzuan ⏎	DJFFa
s:right the	PMU8Q
s:right use	BMM@Y
s:rijbewij geldig	IJaF>
s:ring by	<OGcI
s:rm ⏎	OF>?^
s:road be	@G;Ah
s:road on	OMY=L
s:road ⏎	ALZa?
s:roll #	bNMMA
s:roll .	:INH]
s:room #	8GV:e
s:room .	<J=Wc
s:room the	END?f
s:round on	:MEFi
s:round the	?K@Dd
s:roy date	HLGJa
s:rs #	eS%X7
s:rs .	aJCDB
s:rs due	mMJB3
s:rs is	gLHI9
s:rs ⏎	a?3/O
s:rue ecol	gMJK9
s:run :	GOaJ?
s:runs midnight	WNbO;
s:runs on	Z=p>+
s:runs {x}	aB8PW
s:régler le	YA89Q
s:röteln :	HNEHb
s:s #	V6"[Q
s:s date	DLBDl
s:s katz	ENAJc
s:s {x}	?LvJ+
s:s ⏎	IKBHa
s:sa #	ALLJa
s:safety ⏎	EKU@U
s:said .	eJNC:
s:sale :	HM@Ja
s:sale the	AL?Ld
s:sale {x}	<L<@l
s:sat #	:IB4o
s:saturday and	ZNF[@
s:save #	=KGHf
s:save %	=K9@f
s:saving ⏎	>L=Fh
s:saw on	CL=Gf
s:say by	6J:eS
s:say the	XJ9BV
s:sc ⏎	?ISGR
s:scaffold up	ANCJb
s:schedul date	RB>WQ
s:school at	BME=i
s:school by	WNJ@X
s:school ⏎	6DSDc
s:se ante	4IDBm
s:se el	2AL:a
s:se en	PV;CP
s:se le	@DX?Q
s:season on	<NEEf
s:season £	=OMNe
s:seat a	HJ9XS
s:seat ⏎	>LXBX
s:second #	pIGD4
s:second $	NLL]<
s:second due	=LL;g
s:second of	NF?BX
s:second on	dFBBA
s:second payment	gIMK9
s:second £	oHON1
s:second ⏎	cCX:<
s:secondary ⏎	GMCDe
s:section d	IL=Md
s:section detail	MObF?
s:see by	bJB>F
s:see important	MObF?
s:see on	WI8<Q
s:sehr frau	5CP=]
s:semesterbeitrag #	WE>IM
s:send #	aIE1S
s:send a	@N?h7
s:send back	6L_FP
s:send before	SK<9^
s:send by	cH5GF
s:send on	BMHHa
s:send photo	>O@e>
s:send to	SE8G]
s:send your	SKSa3
s:send £	]HJ?K
s:sent on	GOGIb
s:sent the	bMDDG
s:sent your	8H<>o
s:sera .	DJ>aM
s:sera au	?MDMb
s:sera le	8_99U
s:sera sur	2f:UE
s:serial #	=GZCM
s:seront le	>LJHd
s:server #	ALKNb
s:service #	aMVD@
s:service .	GOAbC
s:service :	5Ca.T
s:service be	]J6L[
s:service bill	?K?If
s:service date	HN2Ko
s:service next	TKB^>
s:service s	4H^CJ
s:service will	:KBLd
s:service {x}	5Ja>M
s:service ⏎	-Af1L
s:session {x}	BML:i
s:set on	M=A@a
s:settl the	iMEA8
s:settle with	aODDF
s:sex ⏎	IK@Fb
s:shall credit	=CGIg
s:shall for	aK9FO
s:shall in	YOYL@
s:shall on	4BbDG
s:shall the	bDZA<
s:shall your	c==FD
s:share #	gHGH<
s:share the	HH<<^
s:sheet of	:JHHj
s:sheet the	TN=WP
s:should by	WF56V
s:should come	7OIGi
s:should finish	FNBGa
s:should here	^L<IE
s:should in	UKB2Z
s:should it	1KAAo
s:should the	6NE_T
s:should to	>O?dS
s:should with	JK9QY
s:should you	8L>=j
s:show #	7L9_Z
s:show your	;KEHk
s:shut #	_MA;H
s:shut {x}	FNECe
s:si ante	IKIb<
s:si payez	e@GB?
s:sich bis	=NGcA
s:sie #	?I<9j
s:sie .	CK;>h
s:sie am	TD?VJ
s:sie betrag	aHHBE
s:sie bis	;JVNZ
s:sie bitte	aL?T;
s:sie das	VG?ON
s:sie nicht	>LZCT
s:sie rechnungsbetrag	aMMJ?
s:sie zum	DJ7hC
s:sie €	aF=BG
s:sig teresa	GJCDa
s:sign and	9K=YX
s:sign before	<NBWY
s:sign by	7J8@l
s:sign send	GOJa>
s:sign the	9I:9o
s:sign {x}	UM=BW
s:signature du	DFeB9
s:since .	CKlZ.
s:since and	>MUaG
s:since ⏎	;GO<[
s:small check	BKLNc
s:so .	XJQ<L
s:so as	fOJC=
s:so by	_M@BI
s:so can	9LHCi
s:so come	:M]AX
s:so do	eM^=2
s:so i	aNCa8
s:so is	JL><e
s:so it	iNDR4
s:so need	[Ha:1
s:so to	]NC:O
s:so we	]K=S=
s:so will	=LcGE
s:so you	aKQHB
s:so your	bNH@F
s:soit plus	eOCA?
s:sold not	GMC@i
s:sold your	=MVGX
s:solde au	=JEIf
s:sorry the	CMIMb
s:sort by	kMF@8
s:souscrit {x}	7KX9O
s:specimen :	@EEBc
s:spend #	;KAGm
s:spend before	>Ha<Q
s:spätesten {x}	9GDZZ
s:sr %	BL:Im
s:st #	KNCNa
s:st $	EfLM5
s:st day	aMDCE
s:st due	hMNL8
s:st hospital	DLD=l
s:st notic	HLLCb
s:st scout	KLGFb
s:st {x}	6ZOMV
s:staat .	8GFIi
s:stall the	>KDHa
s:stamp your	?GW@N
s:start #	ENP=T
s:start .	WI:Gc
s:start again	GOLGa
s:start on	RB4_K
s:start the	ZIG]@
s:start your	?K6Jl
s:start {x}	7ISCU
s:start ⏎	7C_=H
s:state statu	JL=M_
s:statement :	JK3Fm
s:statement account	5K>Hq
s:statement be	=IGJd
s:statement date	FOKMa
s:statement for	?LAIh
s:statement from	MN>Nc
s:statement the	@NFaI
s:statement this	IODMb
s:statement to	IL?Ed
s:statement your	DM7Jh
s:statement {x}	II3Gm
s:statu #	BJ:Le
s:statu active	FLdK=
s:statu approv	=FCDf
s:statu ⏎	CG6;i
s:stay h	EOGNa
s:stay until	7L3@p
s:stay {x}	bH>ED
s:still .	aNBDC
s:still after	aL>CI
s:still claim	@MLVO
s:still come	aOLMA
s:still on	eJCG?
s:still the	[NE^9
s:stop at	?NYGQ
s:stop on	BKgE<
s:stop the	<J]HL
s:straight the	8MHEh
s:street #	GO?Jh
s:street on	@J=^M
s:street {x}	HO?>j
s:street ⏎	_MPE@
s:student :	GK<Kd
s:student is	IKQ6W
s:student ⏎	JNaM?
s:su de	CDi==
s:su el	RS5@R
s:submission open	DM@]G
s:subs £	cMIK<
s:subscription on	BJeJ;
s:such .	@H<Bh
s:sum #	QB?DW
s:sum be	eOKC=
s:summon appear	ANFGf
s:sunday thursday	COGDb
s:supplement #	CNLNa
s:supply be	HN<Bh
s:sur compte	IY:SL
s:surgery flu	HOIBb
s:svp of	GNFMa
s:svwz #	DLHKc
s:switch on	=HSJT
s:t d	_M^K8
s:t ⏎	;I[GT
s:table #	DLFdA
s:take #	Gm<L3
s:take from	Z5FMP
s:take on	V:,:f
s:take to	aK;Q>
s:take up	>NBSa
s:taken of	^aCC9
s:taken on	DJ?Nf
s:taken the	NF?DY
s:taken your	TZ9PJ
s:tan ling	BC@Ab
s:tan ⏎	;KDFf
s:tard {x}	FNG>a
s:tax #	d>7>H
s:tax %	9MEMj
s:tax :	?F[?T
s:tax ended	=MDJe
s:tax ending	@K6Lh
s:tax file	CNK>b
s:tax for	=K7;m
s:tax of	CNIIa
s:tax on	ZNaM9
s:tax the	VLP<M
s:tax to	4J]DI
s:tax your	6MEDh
s:tax ⏎	<BL7g
s:tb #	AKIMb
s:te vóór	^D?:J
s:tel #	CLBKj
s:tell by	)GZk%
s:tell what	GOAd>
s:ten days	8M<Pi
s:tenancy #	]L]F7
s:tenancy date	@K]JH
s:tenancy on	HM9Ji
s:tenancy the	9JeF>
s:tenancy ⏎	?K:Gk
s:teresa nata	GJCDa
s:term #	s<PL,
s:term :	9JE@b
s:term for	UK^D>
s:term from	8MaKD
s:term on	?MYET
s:term to	VL[>G
s:term {x}	%FS3n
s:term ⏎	WHV8N
s:termination employee	IL=Md
s:terug ⏎	=JCCd
s:test on	EJ9@j
s:test {x}	LNaJA
s:test ⏎	@JJUS
s:th .	YMH_9
s:than #	MaHH?
s:than .	UL<KT
s:than on	IM>a=
s:than paid	dGKH@
s:thank !	;GF=k
s:thank .	PL;QU
s:thank for	CD8=k
s:thank your	=LG]S
s:thank £	fFMO;
s:thank ⏎	FJ;8b
s:that #	iFA9C
s:that agreement	LOaNB
s:that arriv	]NHV>
s:that be	;N:Hi
s:that by	VG*b:
s:that can	4MO.e
s:that due	QM;;Y
s:that have	PMRa=
s:that hold	RKS4S
s:that is	YMbI7
s:that on	@NB_R
s:that passport	INjD5
s:that the	7JZaC
s:that third	bNDJ?
s:that to	BLR9[
s:that until	ZO[A:
s:that us	aM<>F
s:that work	KNBaH
s:that you	;NiGH
s:that your	9JFHi
s:that {x}	hNF>=
s:the !	DJ;aM
s:the #	J1W:Y
s:the $	h;6:@
s:the .	V2>D]
s:the :	R=TNK
s:the ;	ZMU;I
s:the ?	XJ?AY
s:the a	aNI^3
s:the about	4K7^[
s:the account	pF5[/
s:the after	aaTO.
s:the and	IARaF
s:the are	EH8,i
s:the asking	3MFCl
s:the assessment	FOLKa
s:the at	lEC%E
s:the back	HEg8H
s:the balance	[T@GF
s:the bank	_E@>G
s:the before	oB-V5
s:the begin	^M_J:
s:the being	RH]>E
s:the below	QL7PY
s:the board	]MEa:
s:the bond	?MNXR
s:the book	iI7<?
s:the box	a?R>I
s:the by	V=Ec<
s:the call	aLHW>
s:the card	5Cr9:
s:the centre	8I87q
s:the certificate	AJeDB
s:the claim	bMIP=
s:the clas	IN>@b
s:the clos	iFKY0
s:the come	YIX7E
s:the committee	DNKHa
s:the company	^M7DR
s:the contract	MJC3c
s:the cost	fMG=>
s:the coupon	aN@HQ
s:the course	9I:]V
s:the court	ZI=8O
s:the cut	AL9Ih
s:the date	=K7Jl
s:the dated	LI3C^
s:the day	WDaR9
s:the days	eJ/7O
s:the debit	6[ECU
s:the deposit	LID@^
s:the desk	WL<XA
s:the driver's	TM=:Y
s:the due	5H7*u
s:the ended	?K@Jh
s:the ending	YX[?;
s:the ends	ZL^E=
s:the family	FKaED
s:the fee	eA27G
s:the figure	Y_IF>
s:the finish	>LiI:
s:the fixed	>LXFO
s:the flat	@MFMc
s:the follow	aNJGA
s:the for	S9BPV
s:the form	7NCl9
s:the from	7EOV]
s:the front	CMKFa
s:the fund	_JA=K
s:the gate	8IDFg
s:the gave	NII>X
s:the gets	^G:9O
s:the give	_H8:L
s:the go	IGC7e
s:the goes	UMJ=Q
s:the group	HMC>c
s:the half	lNLD6
s:the has	K@="p
s:the holiday	NF@BZ
s:the home	KN?Ed
s:the house	ZH8KR
s:the i	5M?En
s:the if	4NGMc
s:the in	>CSPT
s:the insurance	GKuI+
s:the interest	7HfI?
s:the is	P7??a
s:the isn't	jNFC5
s:the know	>L;_Q
s:the last	<JAGf
s:the law	@M1Jo
s:the lease	:aQ>I
s:the lesson	VGX9F
s:the letter	dLIH>
s:the library	EN[Y@
s:the licence	:JV8W
s:the list	4IFWX
s:the loan	eH^N4
s:the man	]IA>J
s:the market	9LRHY
s:the match	8IJ>j
s:the matur	<Nea7
s:the may	FKV<V
s:the meet	aIE=K
s:the money	]G=DH
s:the month	8K[ER
s:the must	8A87p
s:the night	AOAJd
s:the not	TK:2W
s:the number	AMa?I
s:the of	XKP7N
s:the office	lE?e&
s:the officer	CMRd5
s:the one	RAO7S
s:the open	9I<6n
s:the or	iMS7:
s:the orchard	<KHBi
s:the out	^L3QK
s:the pack	aNO;N
s:the park	FL=?e
s:the part	=H5=l
s:the payment	HXW5O
s:the period	VB;Aa
s:the person	<HI?d
s:the plan	9Ji?<
s:the plann	BCKJe
s:the pot	WMI?R
s:the premis	KNANa
s:the price	O]^88
s:the r	aL@=K
s:the rate	QEbHA
s:the rent	aF1FG
s:the report	,Ma^N
s:the roof	PL8@d
s:the rota	@OJd>
s:the run	8GDaM
s:the runs	,CU;V
s:the safety	HO^V@
s:the said	eJDF=
s:the says	YK[<A
s:the season	YO;C[
s:the service	aMVY7
s:the shall	HB.Ef
s:the shop	aMADF
s:the should	1KJRa
s:the show	]L@DJ
s:the shown	<BLNe
s:the shut	UGT<J
s:the side	8M?@l
s:the since	ENDIc
s:the sits	>KE8i
s:the slip	aGDd8
s:the st	aLDIC
s:the stand	aLDMA
s:the start	WKD-a
s:the station	@J9?i
s:the stop	5Gf<E
s:the sum	XF9>V
s:the tax	fI5F@
s:the team	WI?YG
s:the term	<DK4a
s:the th	]C:9O
s:the that	CB/Si
s:the the	b8/8O
s:the three	aN=FS
s:the ticket	?Lk<7
s:the till	kMD=6
s:the to	Y@'PQ
s:the two	^KcI4
s:the under	EObJA
s:the until	7?VZJ
s:the want	KKB7a
s:the was	%GTT[
s:the water	9H>Bi
s:the we	iGI?>
s:the week	8LdHC
s:the were	@OLLb
s:the which	dNH?@
s:the will	;)2>y
s:the with	V@,eB
s:the within	BMHaE
s:the would	KKG;a
s:the year	UCY;F
s:the you	H@V/U
s:the £	Vc:6B
s:the €	aLGGB
s:the ⏎	S8=MU
s:their #	PMM?V
s:their to	TK:R]
s:them the	aNGX?
s:then it	GNDEa
s:there be	=J?@n
s:there noth	<MKIe
s:therefore on	_KaH4
s:they on	ELaDB
s:they'll on	;J4m6
s:third the	aNK@A
s:this #	@JQG[
s:this $	P:DGa
s:this .	c@+aH
s:this :	GAR;Z
s:this agreement	ILCJb
s:this are	CMCIa
s:this back	eNF9K
s:this be	MaS>J
s:this by	H@OTQ
s:this cover	:L3Jr
s:this direct	AdMG9
s:this for	?KbBF
s:this from	aOIGE
s:this is	GAT2_
s:this not	EI<Ta
s:this price	LNaO@
s:this shall	2F_@N
s:this since	ELAHc
s:this so	HJO?Z
s:this taken	cMFDA
s:this the	UFZ;G
s:this to	EIGHb
s:this until	RDH9V
s:this what	8bJLH
s:this you	WK<YI
s:this your	HY;ET
s:this ⏎	aF:CZ
s:three .	SDS5Q
s:three and	LJa?H
s:three for	:NAFj
s:through .	IMa?L
s:through door	]M@MM
s:through {x}	gK@F<
s:ticket #	<LWCZ
s:ticket .	<L>Ij
s:ticket :	]J;>N
s:ticket be	>J?_H
s:ticket the	OIV:S
s:ticket to	;KNb?
s:tiene hasta	;J^BJ
s:time compliance	ZI:?W
s:time lifetime	=I_?K
s:time pay	lMCN5
s:time sunday	?OLKd
s:time the	UJUW?
s:time to	aMJK:
s:time we	aOLGC
s:time ⏎	CKD=i
s:title :	FMFLa
s:title date	FMFLa
s:title svp	GNFMa
s:title ⏎	KNBIa
s:to !	PD]>L
s:to $	6WK@e
s:to %	AL8Gl
s:to .	V=.^M
s:to :	S/A"Z
s:to a	>==oA
s:to account	%Z3An
s:to again	<MAaJ
s:to all	:L?@g
s:to am	?J=Ai
s:to and	PI]@I
s:to any	<NZ@^
s:to anyth	HM>A]
s:to as	?NEbG
s:to away	9NMJa
s:to back	bM<PA
s:to bank	@69Se
s:to before	MH2L[
s:to bill	a=IDC
s:to by	M@>SU
s:to card	II?3d
s:to clear	lNHC3
s:to close	9HW;P
s:to court	EN;k2
s:to debit	>^Ga;
s:to door	EKHBb
s:to effect	DKdA@
s:to end	,F_8L
s:to ends	AL=aJ
s:to for	C^SZ>
s:to form	TMD<Q
s:to from	PE4RX
s:to given	aK?]0
s:to hand	JH?aI
s:to here	eOID<
s:to in	aE:HK
s:to is	>MaEJ
s:to issu	FO9Ld
s:to it	k@"7Q
s:to last	CLCKa
s:to lodg	YK;TA
s:to member	6N]GS
s:to mrs	aKFMC
s:to natural	FOdF<
s:to off	:L[<Z
s:to office	=OGf<
s:to on	I?ADc
s:to our	0G^XK
s:to out	4Fc:N
s:to paid	bA@5F
s:to pm	>Nb^:
s:to public	ANFHb
s:to renew	CMhH8
s:to rent	nHAD3
s:to return	7KEaV
s:to road	_N<=T
s:to saving	;[FLQ
s:to settl	xI;3*
s:to shop	cLW=9
s:to should	MNb]0
s:to sign	fJ?>>
s:to so	9MaQD
s:to start	;LG@d
s:to submitt	;K:j9
s:to summon	EOEb?
s:to that	IJT9W
s:to the	<9LLe
s:to their	gJE==
s:to them	7LRaC
s:to there	^MWL@
s:to this	hF<4E
s:to to	kK[Z,
s:to under	HMaLC
s:to until	"CZl7
s:to up	):Z]G
s:to us	WH>OJ
s:to visa	RW>HK
s:to with	aIMI=
s:to within	NME;[
s:to you	"F?U~
s:to your	d1N/N
s:to {x}	3K:Hq
s:to £	X35/X
s:to ⏎	<V@[P
s:told on	KOFGa
s:told pay	SMK>R
s:toll #	:MMOg
s:toll :	Fa4]D
s:too ⏎	GOILa
s:top of	7cALE
s:top on	C=@Lf
s:top up	jG<E;
s:topical contr	GJEIc
s:tot met	L>RWF
s:total #	Qa>/J
s:total .	bKHDB
s:total :	B4E>g
s:total due	cUC>>
s:total kg	DJIKa
s:total £	:fICL
s:total €	b@BJA
s:total ⏎	eJHEC
s:totale €	a?4EK
s:toward due	9ME<h
s:town by	gMHGA
s:tran #	:E8?k
s:transaction {x}	8L<=j
s:transaction ⏎	FOENb
s:transfer small	ELLOa
s:travel ⏎	=GQ]E
s:trial on	]?NDJ
s:triddel fake	bNKC@
s:trip :	<LbID
s:troi ⏎	8IACj
s:try card	l?=G4
s:turn a	_MQI=
s:turn by	<NC=e
s:turn on	GNALc
s:turn so	YMbI6
s:twelve month	?L_LF
s:two #	JI9Ia
s:two .	BFm<=
s:two :	fKMN9
s:two and	3JRUV
s:two be	aK@;Q
s:two before	Nc8B:
s:two by	[MKT@
s:two for	2I;aR
s:two from	GNBGb
s:two of	UJ<JZ
s:type .	>IA5n
s:u de	ZIM8J
s:u het	SM;?_
s:u op	^@39P
s:ueber vom	EMGJb
s:uhr .	7G@?l
s:uhr ⏎	?NI]H
s:uiterste :	]I@]9
s:um bis	gJB:D
s:um uhr	<HDEf
s:un .	<HS5[
s:un de	:MaFD
s:und :	ELHJa
s:und ⏎	=I;Ci
s:under #	9III_
s:under s	VF:CV
s:unihakka sdn	IJGFa
s:unit ⏎	6b3EN
s:unles #	iM=F;
s:unles is	kN;I7
s:unles tell	;Mh;E
s:uns .	DL<Cg
s:until .	2]GF_
s:until :	=NiG9
s:until pm	9N<Ak
s:up #	)^N;U
s:up $	F9AOg
s:up .	ILE:_
s:up book	FNDCb
s:up date	]N]A7
s:up level	cMHA?
s:up midnight	aOaL:
s:up on	BKCIa
s:up the	eEU4C
s:up you	^H@DG
s:up your	YLaH:
s:up {x}	7@(2{
s:up £	4BEaW
s:up ⏎	]IY;D
s:update ⏎	DMMNa
s:us #	f>4^9
s:us any	HOBa@
s:us by	QMZL;
s:us in	HNg;=
s:us later	RO?ZF
s:us look	@NGbB
s:us on	?HD>c
s:us or	QN]B:
s:us that	=K9Fl
s:us the	dIN3D
s:us this	eME=?
s:us you	GN6cJ
s:us your	UL<OW
s:us {x}	>HU3a
s:us £	aGIJA
s:us ⏎	VH<<V
s:usd #	CLJNa
s:use #	DNAaB
s:use before	@J[=N
s:use by	6Il6A
s:use the	ANgX2
s:used #	FK>Hc
s:used accident	GE:Da
s:used the	;GOJZ
s:used to	=MN>a
s:usual new	DJGBc
s:uw is	>C[<Q
s:uw op	<E2:n
s:uw van	9I9:m
s:uw verloopt	BFiB7
s:v #	?J2>n
s:v ⏎	KM=Nd
s:vaccination ⏎	DE=[Q
s:vaccine year	ILEBe
s:val ⏎	GMHFb
s:valid #	;JVIV
s:valid :	9D^6H
s:valid to	=KY9P
s:valid until	KM=Kc
s:valid {x}	?GZ9N
s:validity your	FNeE;
s:value #	AMaKC
s:van #	97A.n
s:van .	<K7aX
s:van tot	EL[=K
s:van ⏎	[K;]G
s:vat #	YT:FY
s:vehicle #	7FW=X
s:vehicle for	@L[JJ
s:veos ridzuan	DJFFa
s:vic issue	DNFNb
s:view ⏎	KNKDb
s:vigor el	=LZEM
s:visa #	:HZGR
s:visa a	FKFIc
s:visa you	LOdM<
s:vo {x}	ENEJa
s:vom bis	?HUAU
s:vom ist	LO=Md
s:von bis	XK^B@
s:von eur	N=?C[
s:von euro	S_@@B
s:von €	P458^
s:vote the	=MFZT
s:vote your	DKEAa
s:votre :	_L@a6
s:votre a	:D7;j
s:votre avant	]JF]9
s:votre de	HUY4L
s:votre du	>H?Fk
s:votre est	AE:?e
s:votre le	IY:5T
s:votre santé	GM8Kh
s:votre sera	FI@Ca
s:voucher #	?JCIf
s:voucher ⏎	_LWF=
s:vous #	6KFGk
s:vous avant	]M:?V
s:vous de	kIO40
s:vous jusqu'au	WB6^3
s:vous le	;Ma:K
s:vous versé	FNFEa
s:válida el	<HIB^
s:wage #	;HSNb
s:wage be	ALJLa
s:want #	fJA>A
s:want by	aOLX=
s:ward #	EODNc
s:was #	5IN@e
s:was and	KOcM?
s:was before	KN;Je
s:was by	=F3Ll
s:was for	4KeHN
s:was from	?MRLU
s:was in	8L<Io
s:was on	QDB<c
s:was out	FN>Kg
s:was to	P?/<a
s:was with	DMAKe
s:was {x}	QL?@[
s:was ⏎	>I@?g
s:washington next	<LeK<
s:water :	QI@J]
s:water be	CH:Lf
s:water ⏎	aG@DF
s:we !	KO@Bj
s:we #	^AT;F
s:we .	ZLaY2
s:we a	?NJ_H
s:we after	aIQ?F
s:we ask	cJ]:1
s:we asked	9OJJe
s:we at	TL>=Y
s:we book	8KC<j
s:we by	RM=CS
s:we debit	iZFK0
s:we for	hDG.@
s:we hold	^K6XC
s:we in	OH5UX
s:we it	_E1GP
s:we keep	dL]E4
s:we look	bMKEB
s:we need	GO_Y9
s:we off	QJD;X
s:we on	RH6L[
s:we only	<Of]7
s:we pay	4HGKn
s:we put	.IBBp
s:we receive	bOIFC
s:we review	HKAMa
s:we send	6JGGk
s:we take	b>CAG
s:we that	GKS?W
s:we the	a@8CH
s:we them	9O]AQ
s:we to	I?/Eg
s:we you	0@U6m
s:we your	R9,Gf
s:we £	GBBAa
s:we ⏎	T>d39
s:we'd grateful	bMJE@
s:we'd to	>MZ.c
s:we'll again	PCH7[
s:we'll it	G.NWU
s:we'll on	W=Oe;
s:we'll the	TY5.Q
s:we'll them	8H9=m
s:we'll this	0eFAM
s:we'll to	[C<2b
s:we'll you	/I5Gw
s:we'll your	Wd30D
s:we'll £	.iDLT
s:we're .	<NFCf
s:we're for	HNKJa
s:we're from	@MJLc
s:we're on	QLC:X
s:we're our	@MGLb
s:we're to	aKCa9
s:we've on	@MJGf
s:we've the	KK>LY
s:we've you	5MXLS
s:we've your	;B*Fv
s:wedd is	fOE?C
s:wednesday ⏎	:N];P
s:wee £	ENKMa
s:week .	[CA[<
s:week in	aNHFD
s:week is	GM@:c
s:week on	ca^['
s:week the	DIdEK
s:week to	UL=Fa
s:week which	YL@Z=
s:week you	SG68]
s:week {x}	;J[3Y
s:week ⏎	XHC?Q
s:weekend {x}	CNDAb
s:weight #	HMGKa
s:went on	@D>Hj
s:were for	YN;FT
s:were on	JG?Ea
s:were until	aNJAF
s:what owe	kM@?8
s:what paid	3LI<l
s:wheeler xx	8LEJh
s:when fetch	aKKIA
s:when file	UMD=P
s:when spend	ENCNa
s:which #	7EkG9
s:which be	]a59I
s:which due	;MP@b
s:which on	aH2YE
s:which to	gL6>I
s:which you	WNZ?E
s:who by	:KEBh
s:who on	FNEGa
s:who up	BMBAa
s:whole paid	[N:NZ
s:wij het	XG?@Q
s:wij u	kI=Y0
s:will #	?HCHj
s:will a	<JAHi
s:will added	YB?ET
s:will asked	]@>a:
s:will at	;E[8V
s:will automatically	FaCLA
s:will back	=JE>h
s:will be	O6D:a
s:will between	HLFJd
s:will bill	n=EN2
s:will by	1Y?Cd
s:will cancell	=LfJ=
s:will charg	"uG<9
s:will claim	>ZCDO
s:will clos	8GXFS
s:will collect	:]GAM
s:will credit	9=ALo
s:will debit	jE2BI
s:will deduct	1_ENV
s:will draft	@MKNa
s:will drawn	e?AK?
s:will for	Q>]:G
s:will from	]_:F=
s:will hand	6IBIm
s:will held	<HF^M
s:will in	@=R9a
s:will includ	7@CKn
s:will into	GCJNc
s:will it	P>-.f
s:will longer	9Ge@B
s:will made	3JIIp
s:will mail	<I=aN
s:will off	a9C>M
s:will on	YEK[@
s:will open	XG_?A
s:will out	IVG:Z
s:will outside	GOJHa
s:will paid	8<8Gq
s:will post	=K=Ck
s:will present	Z>BLS
s:will produc	@KHM_
s:will publish	HGENa
s:will put	c;;@E
s:will ready	AC=aM
s:will releas	@IACf
s:will return	>KHDd
s:will sent	QE?DZ
s:will shut	8I6Cq
s:will taken	a_5B>
s:will the	IWU1S
s:will to	C>fZ:
s:will with	@H]FM
s:will you	9A]0b
s:will your	R_O5G
s:will £	UY>HI
s:wind on	:FYAN
s:winifr ⏎	HLHKa
s:winter at	EM@Ja
s:winter payment	1KEDo
s:winter {x}	MNAMa
s:wir #	cDBAA
s:wir ihre	_J2@Z
s:wir um	PF9^;
s:wird am	>GCSa
s:wird bis	9GBFh
s:wit uw	DAJ@a
s:with #	N;[UG
s:with .	aIDa;
s:with :	eL6BK
s:with before	[L5XJ
s:with by	a?M7H
s:with card	KFO6Y
s:with due	9MLHh
s:with employer	LNCMa
s:with for	LK<:b
s:with from	.CUAZ
s:with is	:LSFW
s:with january	DGEIa
s:with on	_Da2:
s:with one	;^aL=
s:with salary	8CGJg
s:with this	9^=HO
s:with until	;LB1g
s:with wage	-B=7t
s:with will	@Ib_8
s:with ⏎	BK7eD
s:withdrawal #	=LK>g
s:withdrawn you	7NIIi
s:within days	[@&YG
s:within hour	>MHZa
s:within week	DL@3e
s:within work	7KC>k
s:without .	MM>Cc
s:without until	RL:aS
s:without up	UN=b:
s:won't on	FN?Ke
s:won't you	AM]@N
s:work #	OJ==[
s:work .	^F5UH
s:work :	=Jf<A
s:work issu	LM>Bd
s:work of	@LbLG
s:work on	LO@Nb
s:work the	;LECc
s:work your	DK5Hg
s:work {x}	>H=][
s:world day	:I>YV
s:worth #	9JaLE
s:would be	aND@O
s:would been	8NKGh
s:would grateful	aOLEB
s:would to	bNK@C
s:writ {x}	BM;>j
s:write the	DOEb=
s:write us	=O_X<
s:wrong us	CNFc>
s:wurde .	:NC<k
s:x #	^X8CC
s:x canterbury	9KNOh
s:x issu	MOeK<
s:y #	>KHHg
s:y done	HMGKa
s:yard ⏎	INGKa
s:year .	9GlW0
s:year date	FMEOb
s:year for	TJSa:
s:year it	=MdG@
s:year on	PFZ;I
s:year rate	HO@Nb
s:year the	2a[EB
s:year those	QN]J>
s:year to	>I^WA
s:year up	;MfI>
s:year we	7K_GO
s:year you	CNdE@
s:year your	=GaDJ
s:year {x}	dI/DK
s:year ⏎	F?LVP
s:year's £	HMaOB
s:york #	gFLF9
s:you !	YI:=P
s:you #	"9a&~
s:you $	>@92n
s:you .	XBa-D
s:you :	_GPR<
s:you ;	1KR;h
s:you a	%CPKf
s:you after	=JI<a
s:you and	OL@EY
s:you another	EMCDc
s:you as	=NdLC
s:you ask	:NFcL
s:you at	.JO<n
s:you be	+ChS@
s:you been	YLI?Q
s:you before	=F,Qe
s:you book	=NZFP
s:you by	NE*OT
s:you canada	WJ^@A
s:you cancel	=JQa7
s:you change	AO>i7
s:you come	1KE]X
s:you cover	@]^H=
s:you do	:K5hN
s:you drive	=OOCX
s:you for	M@TKN
s:you full	=Ma8R
s:you get	KI15k
s:you had	GN@>f
s:you have	<DW"e
s:you her	^J=a@
s:you home	<N6aP
s:you in	]Fg88
s:you is	7LsW)
s:you it	uBUG"
s:you it's	KO[a<
s:you later	5MW=a
s:you leave	ENP>^
s:you look	:NFLc
s:you make	[M6^>
s:you me	^GJ<L
s:you month	FLQ?X
s:you no	:K_<Z
s:you not	*BNPg
s:you noth	/LODm
s:you on	X;BPP
s:you one	bL@CD
s:you our	^M=@I
s:you out	?Kf>A
s:you owe	fMFH:
s:you paid	MF9=_
s:you pay	iC./E
s:you requir	TKa>?
s:you return	hOKB9
s:you see	,CDFu
s:you send	9KU.f
s:you settl	:MJDf
s:you sign	BO_V<
s:you spend	=MSf4
s:you stay	:OeEF
s:you still	GM56h
s:you stop	cLU98
s:you tell	=N_L;
s:you that	YOaL;
s:you the	j=KT6
s:you to	UAeV/
s:you tuesday	DOHHc
s:you two	6IZ<]
s:you under	CN@Ha
s:you until	^aH.B
s:you up	XF8JZ
s:you us	LDW;Y
s:you use	?KW?V
s:you we	9M]ZF
s:you will	;]cC9
s:you with	3E^IT
s:you you	3KUZU
s:you you'd	eJEI:
s:you your	[BG<T
s:you {x}	=GY9]
s:you £	>B=:g
s:you €	>OIMf
s:you ⏎	[D2NN
s:you'll #	6LB?l
s:you'll be	AMZ?L
s:you'll it	7MQEd
s:you'll paid	6FEKm
s:you'll the	1KWAj
s:you'll to	gMTD2
s:you'll your	:L6<j
s:you're !	JNY^=
s:you're .	OE5H[
s:you're by	JMHa>
s:you're for	_LJR@
s:you're on	>M@:h
s:you're the	WK>a@
s:you're to	%HRaS
s:you've #	EK<Ce
s:you've it	aOG^:
s:your !	:I;hB
s:your #	W2X(O
s:your $	L[=:O
s:your %	FNiN7
s:your .	F3_IM
s:your :	^+ISE
s:your ;	MC>UQ
s:your ?	<IAbJ
s:your account	IbHEH
s:your again	c@AAD
s:your amount	DGJKa
s:your and	R[:WM
s:your are	7Lo78
s:your as	KFP:T
s:your at	aBVa6
s:your back	bC0<G
s:your badge	KMaN@
s:your balance	<L_MF
s:your before	>DaTA
s:your begin	JN@Jf
s:your bill	aA0;[
s:your by	52"Nz
s:your can	:J:>k
s:your car	5FX=[
s:your claim	?KNMb
s:your come	9H^CI
s:your company	<MB?f
s:your count	JHK<[
s:your cover	P@QFQ
s:your credit	?EeC=
s:your date	RH:8Z
s:your dated	-HDLu
s:your day	.BOR[
s:your deal	?MYJJ
s:your deposit	6LVBY
s:your detail	1H5iU
s:your direct	4iBDB
s:your due	;I^<V
s:your ends	T:l55
s:your expir	>HZDM
s:your eye	@LAbC
s:your finish	CIgI9
s:your for	:0WPY
s:your free	JLlG5
s:your from	R@*^Z
s:your get	[I[D>
s:your goes	?IQGV
s:your has	L:MBY
s:your in	>;V]L
s:your indemnity	CLdL>
s:your insurance	?IgE=
s:your is	;7aGR
s:your laps	cKOEA
s:your lease	=E_KF
s:your licence	9HZBM
s:your mandate	>ATK^
s:your may	7K8;l
s:your medical	BLea3
s:your membership	@HgF=
s:your meter	@K>XZ
s:your must	ZG%XQ
s:your no	:H^RO
s:your of	5-a1g
s:your on	eT<GA
s:your one	BJ>Jg
s:your or	MNG;_
s:your order	R>2VW
s:your park	ALm?6
s:your pass	0AXTP
s:your passport	AGX<T
s:your pay	JE5Ia
s:your payment	GX22a
s:your pension	9@3Dq
s:your phone	?I@Pd
s:your plan	a]6QJ
s:your policy	<K>^a
s:your promptly	bOMI?
s:your protection	GKeE<
s:your rate	9IWKR
s:your reach	<CWC]
s:your read	GO@d;
s:your registration	KJeH9
s:your renew	^Ha>9
s:your return	1H;eT
s:your runs	<BPAX
s:your said	^NRK=
s:your says	:CY>M
s:your seat	OM=Ea
s:your service	3G0Jw
s:your should	aLFFC
s:your signature	9KCY[
s:your start	>K*Hv
s:your statement	WD;@Y
s:your stop	<KmI:
s:your storage	DEX@O
s:your subscription	OGX7P
s:your switch	GJVa=
s:your term	ELcL?
s:your test	EKA9i
s:your the	^CI;J
s:your ticket	PKT:V
s:your to	=>j1K
s:your trial	FImL4
s:your until	YGb09
s:your up	TKI;X
s:your valid	FM?Ob
s:your visa	[Bg;3
s:your visit	HOHIa
s:your wage	IC<Ac
s:your was	<ED<l
s:your we'll	:DJCj
s:your week	aa^F1
s:your which	GOBMc
s:your will	WOa)D
s:your with	,]^W@
s:your within	5G?=n
s:your work	JLgJ9
s:your year	_C_?:
s:your yearly	COFJc
s:your you	QLO<S
s:your {x}	AK?P^
s:your £	>>BEi
s:your ⏎	L4FUT
s:zahlen spätesten	YKEY:
s:zahlung am	:JBBh
s:zeitraum {x}	LOCLa
s:ziehen zum	U?KJS
s:zone for	XHaF>
s:zone runs	JMbN?
s:zu #	ZF@@M
s:zu %	9I:Ej
s:zusätzliche #	ALKNb
s:{x} #	a_K::
s:{x} $	W_/>B
s:{x} .	;;BNe
s:{x} :	8@TNW
s:{x} aais	GJ?@d
s:{x} account	BHC@g
s:{x} after	5FXHd
s:{x} all	=NFAh
s:{x} am	0C-Uf
s:{x} amount	dIJDA
s:{x} and	^DI;H
s:{x} annual	HLH?c
s:{x} application	ENKa@
s:{x} are	NLZ;P
s:{x} asked	<ONJd
s:{x} b	FKgK<
s:{x} back	AMBEa
s:{x} balance	cG=:G
s:{x} be	^A15P
s:{x} been	?N_a9
s:{x} bill	?M:Hl
s:{x} bis	:L6dI
s:{x} book	BNA>g
s:{x} by	2J?;n
s:{x} c	>LhE9
s:{x} can	iM<C>
s:{x} check	?J;Hd
s:{x} clos	GNCAc
s:{x} collect	W=:YN
s:{x} concert	?LHHc
s:{x} cover	LNaL@
s:{x} credit	BNNOa
s:{x} das	A[aG8
s:{x} date	YBI.R
s:{x} day	1G68{
s:{x} de	ALe<<
s:{x} departure	HJ@Db
s:{x} deposit	[J?HN
s:{x} die	EK@Bb
s:{x} direct	D>GFh
s:{x} discharg	DKDCc
s:{x} due	aC8PA
s:{x} en	=J:<n
s:{x} end	@JqI/
s:{x} ending	RKkL3
s:{x} ends	<JkZ5
s:{x} even	GLI2o
s:{x} expir	DHpD1
s:{x} fecha	YH>8R
s:{x} final	bHHE>
s:{x} first	]87-W
s:{x} for	;M4Ep
s:{x} fri	FMJCd
s:{x} friday	ELGCb
s:{x} from	2a)G^
s:{x} good	DMfI8
s:{x} have	aM?3J
s:{x} he	bMIE@
s:{x} home	FOJJa
s:{x} i	-KECt
s:{x} i'll	@OJJc
s:{x} if	CCAcL
s:{x} in	<EHJb
s:{x} instalment	dKLM<
s:{x} is	SMR@Q
s:{x} it	9GA-s
s:{x} join	MNGJa
s:{x} july	=J<Kk
s:{x} l	IL?Lc
s:{x} la	LEW6Q
s:{x} last	fU>2?
s:{x} m	TH/Fc
s:{x} mar	aLGL@
s:{x} may	TN:Lc
s:{x} meet	FNMFa
s:{x} member	WO?>a
s:{x} mile	GJ6Ih
s:{x} must	INZ?P
s:{x} new	VH3Ba
s:{x} next	@1aSI
s:{x} no	:GR0d
s:{x} not	2M;aU
s:{x} notice	GM<Ie
s:{x} of	>KaGG
s:{x} off	=L;Ak
s:{x} on	SB=;a
s:{x} op	AJ7Dj
s:{x} open	?MHAj
s:{x} our	;MHEh
s:{x} out	6JBMn
s:{x} paid	aK1@O
s:{x} pass	HL8Kg
s:{x} passport	AL7Z]
s:{x} pay	uIQ<*
s:{x} payment	f?=@E
s:{x} period	EK8Mm
s:{x} pm	>J>4q
s:{x} print	;LEGf
s:{x} rabi	CK>]K
s:{x} reach	EONGa
s:{x} real	IJJ@d
s:{x} receiv	8LIDk
s:{x} reopen	DNDGf
s:{x} return	BMbGC
s:{x} room	;JEKg
s:{x} s	7MBHl
s:{x} second	fCE3K
s:{x} send	aMAZ1
s:{x} service	4G[4S
s:{x} sgd	CKKKb
s:{x} she	ENFDb
s:{x} should	@L>>i
s:{x} sign	GNDFd
s:{x} spend	@Ik84
s:{x} stand	cMJN?
s:{x} start	;MCFi
s:{x} statement	CNJMa
s:{x} stay	=JJA]
s:{x} summer	JM?D^
s:{x} tax	@J_JJ
s:{x} term	AL9Cl
s:{x} thank	PE;FX
s:{x} that	4L_AY
s:{x} the	[VA2R
s:{x} there	?KVIT
s:{x} three	hMIL7
s:{x} through	BL@Ii
s:{x} ticket	EK@Ei
s:{x} to	67kW>
s:{x} travel	EM;Gg
s:{x} u	<L?@m
s:{x} unpaid	:KDKi
s:{x} until	GMoF1
s:{x} up	@KSAQ
s:{x} us	>NGDf
s:{x} valid	<Ds90
s:{x} we	^@M%L
s:{x} we'll	W0,_I
s:{x} we're	QIA=^
s:{x} with	XL@CM
s:{x} withdrawal	CLLMa
s:{x} you	cAAHL
s:{x} you're	]MH=L
s:{x} your	M</a]
s:{x} {x}	M5+?o
s:{x} £	]95DS
s:{x} €	a8??G
s:{x} ⏎	/=/_h
s:£ !	EMGGa
s:£ .	_J6"V
s:£ a	XXN4G
s:£ and	aD@:R
s:£ are	dNEEB
s:£ arriv	AKEIb
s:£ back	@LG:g
s:£ by	R?APO
s:£ cash	8I^EM
s:£ come	<F<Lk
s:£ deposit	@OOIa
s:£ due	D<A2d
s:£ each	ZCD=K
s:£ fitt	CNJBc
s:£ for	a7-QI
s:£ goes	^@;JI
s:£ has	lMHA9
s:£ if	YF<4R
s:£ in	O9>QW
s:£ is	_[:4B
s:£ must	lLIB6
s:£ now	fLGO:
s:£ of	9NaDU
s:£ off	:MCFk
s:£ open	bGLI?
s:£ or	fMG<A
s:£ paid	B8ACc
s:£ please	pLKC1
s:£ pp	AHKId
s:£ reach	FGJFa
s:£ settl	7JKIj
s:£ this	]G==S
s:£ through	cLCL?
s:£ to	aBT,E
s:£ total	>MMKf
s:£ was	<KGMj
s:£ when	aJHMC
s:£ will	H]3@S
s:£ with	VF<FQ
s:£ within	XM=KL
s:£ you	9NJNg
s:£ {x}	e6?Z:
s:£ £	MY9CR
s:£ ⏎	TP;"a
s:ª entro	bKFF?
s:ª il	<LFIe
s:à #	bH>a7
s:à au	SI@DU
s:à avant	I>e"J
s:à de	KJ2N[
s:à du	F[<DV
s:à h	IL>g7
s:à le	C>RYE
s:à pour	WA6XG
s:à terme	JLaJ>
s:été le	:=5=t
s:überweisen bis	8LDDf
s:überweisen den	gIG:A
s:überweisen ihnen	=MKMc
s:überweisung freitag	JMEFa
s:überwiesen ⏎	@HEXT
s:€ #	dGFG?
s:€ .	dY4.E
s:€ abbuchung	gABa/
s:€ am	;9a@Q
s:€ auszahlung	;GDBf
s:€ bitte	gGF=:
s:€ by	eJD5B
s:€ clear	?NNOb
s:€ con	bNGG@
s:€ das	LE=I]
s:€ der	7SFC^
s:€ die	T?BBV
s:€ el	Q_2GH
s:€ exigible	iDGJ6
s:€ fecha	X/F?P
s:€ for	R]7AJ
s:€ from	MZ>JK
s:€ fällig	aE<CI
s:€ ihnen	AKKJa
s:€ in	3K=?p
s:€ is	BKCBc
s:€ la	AB?<g
s:€ le	RE?ET
s:€ noch	iJ?=:
s:€ paga	MGIa;
s:€ paid	=L]JL
s:€ per	7KdDF
s:€ plus	UL?BO
s:€ prélèvement	f9FK>
s:€ se	aAACD
s:€ total	eNMO<
s:€ until	TK;CW
s:€ voor	<LHJd
s:€ votre	[0A=T
s:€ vous	cMIG?
s:€ want	PJIa8
s:€ will	5G=Lm
s:€ wir	U<=CW
s:€ wordt	qIGL.
s:€ zahlbar	VD>CO
s:€ {x}	eD=FC
s:€ à	dY<;8
s:€ échéance	k==J5
s:€ €	AHDKi
s:€ ⏎	aU9"K
s:₹ ⏎	=FCGj
s:⏎ #	eCZB<
s:⏎ $	^079M
s:⏎ %	aJ/AM
s:⏎ .	=3V&]
s:⏎ :	3HOIa
s:⏎ a	?:]HV
s:⏎ ab	BJ6Hm
s:⏎ about	JLA@e
s:⏎ above	aNB@G
s:⏎ accept	2Df7M
s:⏎ after	i9Q::
s:⏎ agreement	2LNKe
s:⏎ alarm	EMBIf
s:⏎ am	@%I&e
s:⏎ amount	eGGH@
s:⏎ and	H?Q=a
s:⏎ annual	8LC<n
s:⏎ application	<MB>g
s:⏎ appointment	KNEaC
s:⏎ as	9IGGf
s:⏎ away	9MDLh
s:⏎ b	GEu8,
s:⏎ back	@K>aF
s:⏎ balance	P@;D^
s:⏎ bank	b^KN2
s:⏎ be	G?DDa
s:⏎ bedrag	=NLLc
s:⏎ before	L<lG2
s:⏎ begin	<H?Dk
s:⏎ beginn	EJEIc
s:⏎ benefit	ENaHB
s:⏎ betaaldatum	gFGI8
s:⏎ bill	HI>Bf
s:⏎ bis	J5aEH
s:⏎ bitten	aKIIA
s:⏎ blood	GKBEb
s:⏎ book	WH.aE
s:⏎ by	G3Z)]
s:⏎ c	;J=Xa
s:⏎ came	LNHJa
s:⏎ camp	KLGFb
s:⏎ card	<bP;G
s:⏎ carte	DLkD5
s:⏎ change	?MFg9
s:⏎ charg	c2FJC
s:⏎ charge	;d9AQ
s:⏎ check	.C]AU
s:⏎ cheque	:MMJf
s:⏎ cita	@K>Fe
s:⏎ clear	@E@<d
s:⏎ clos	*B1[[
s:⏎ code	6L9=q
s:⏎ collect	TaD7?
s:⏎ collection	^[EJ4
s:⏎ com	:GUDU
s:⏎ come	4MA<p
s:⏎ committee	]KH=I
s:⏎ concert	?NJ>i
s:⏎ confirm	4LG>p
s:⏎ contract	DN=Ki
s:⏎ council	ZL=DU
s:⏎ court	6LACm
s:⏎ cover	@LHJa
s:⏎ day	K<SWI
s:⏎ days	eIDK;
s:⏎ deadline	MAB6^
s:⏎ debit	.nS><
s:⏎ del	aL@:G
s:⏎ delivery	FMDGa
s:⏎ dem	AM:Ki
s:⏎ den	?>B@d
s:⏎ der	Z8Y[6
s:⏎ des	@J4En
s:⏎ die	8I[IM
s:⏎ disc	HLcF?
s:⏎ disregard	AONJa
s:⏎ do	OL@NV
s:⏎ dob	CK:Kh
s:⏎ dose	7F>Na
s:⏎ double	DMKe<
s:⏎ draw	FNGFe
s:⏎ drop	>HKDf
s:⏎ due	P._TC
s:⏎ earn	GNEMa
s:⏎ effective	@K,Lx
s:⏎ el	.EHbN
s:⏎ en	6aCA[
s:⏎ end	.BS<V
s:⏎ ended	KM?Kc
s:⏎ ending	<DNGa
s:⏎ ends	:Bw;/
s:⏎ even	=JARX
s:⏎ expect	_FD@I
s:⏎ expir	<@^8K
s:⏎ facture	JLFHa
s:⏎ fee	RKG9U
s:⏎ fine	hMBE8
s:⏎ finish	KL;Kf
s:⏎ first	>I5Dp
s:⏎ follow	:MEaV
s:⏎ food	:LXB^
s:⏎ for	";7Xq
s:⏎ force	GJh>:
s:⏎ form	PL@cC
s:⏎ free	[I3VL
s:⏎ from	XQJ9M
s:⏎ fällig	;F;aU
s:⏎ für	=LHWU
s:⏎ get	?MD@e
s:⏎ girl	JMI?^
s:⏎ guarantee	JMBLa
s:⏎ had	DOKEc
s:⏎ half	[C@?K
s:⏎ hall	ALG;m
s:⏎ hand	aMBV>
s:⏎ has	aN:JF
s:⏎ have	_GA7O
s:⏎ held	;KAIe
s:⏎ hire	>K_KE
s:⏎ hold	YMOa3
s:⏎ holiday	:KFLj
s:⏎ home	:IBEk
s:⏎ hope	>NMAb
s:⏎ id	FMGMa
s:⏎ if	ZFYP>
s:⏎ il	DL=@d
s:⏎ in	C@'P_
s:⏎ inspection	:C'Ya
s:⏎ instalment	_9>AG
s:⏎ invoice	,A@?{
s:⏎ is	R[8LP
s:⏎ issu	<K<En
s:⏎ issue	:JaIK
s:⏎ ist	QK<VO
s:⏎ item	9I@ZW
s:⏎ jan	aJVK>
s:⏎ ksh	cIIL>
s:⏎ la	nH8<5
s:⏎ laps	LMgJ9
s:⏎ last	ag9E4
s:⏎ late	dM?JC
s:⏎ later	qJ88,
s:⏎ le	N-K"W
s:⏎ lease	:EcFF
s:⏎ leav	CMJAb
s:⏎ leave	YB^;B
s:⏎ left	GNCHb
s:⏎ lesson	2KIHp
s:⏎ let	]M>Z4
s:⏎ licence	BIiC:
s:⏎ lift	aLAAE
s:⏎ limite	aJEL>
s:⏎ lodg	?JJ@h
s:⏎ look	aB:_@
s:⏎ love	XNKa9
s:⏎ m	?HOGY
s:⏎ made	AKC>l
s:⏎ mail	4G;4s
s:⏎ make	bNLIC
s:⏎ mar	9B>>j
s:⏎ may	:ICiC
s:⏎ mean	e[C@:
s:⏎ meet	0E9TZ
s:⏎ month	GK@He
s:⏎ monthly	aGB>Q
s:⏎ move	>J5aP
s:⏎ must	bDCl"
s:⏎ n	VI0J[
s:⏎ nd	U]D>E
s:⏎ need	WF_-L
s:⏎ new	LET9T
s:⏎ next	XD<<S
s:⏎ not	IJ<][
s:⏎ notice	JJ>Ec
s:⏎ nr	AI;Kh
s:⏎ number	/L;E|
s:⏎ o	AJ<Eg
s:⏎ off	7I9Go
s:⏎ old	GOANc
s:⏎ on	_<4EX
s:⏎ one	YG4WQ
s:⏎ online	7F]N[
s:⏎ only	EL;=g
s:⏎ op	2<V5Z
s:⏎ open	4I?-~
s:⏎ or	OF8XM
s:⏎ other	^N_G9
s:⏎ our	dK@EA
s:⏎ out	K?M4Z
s:⏎ paid	AE:Hg
s:⏎ paper	CMH8i
s:⏎ part	hHBJ6
s:⏎ pass	YGR>K
s:⏎ pay	o<=9@
s:⏎ payable	WK@IR
s:⏎ payer	iHAD6
s:⏎ payment	F"<=g
s:⏎ paynow	hML;:
s:⏎ pension	BMDLd
s:⏎ period	9H_GP
s:⏎ plan	?Iga3
s:⏎ policy	9FnF7
s:⏎ post	BNG>h
s:⏎ prepar	;J=Ek
s:⏎ price	W91G^
s:⏎ process	BIHKd
s:⏎ property	eEAC@
s:⏎ prévu	=FIJd
s:⏎ put	9NLKg
s:⏎ q	EKDBd
s:⏎ rate	<KTLT
s:⏎ rd	@aNOW
s:⏎ reach	gIa-;
s:⏎ read	ZJ<:X
s:⏎ ready	;CGXT
s:⏎ receiv	;DG?n
s:⏎ record	@KUZH
s:⏎ reducción	cIED=
s:⏎ registration	TE=@]
s:⏎ reminder	=KMId
s:⏎ remit	kKDB;
s:⏎ renew	>KcDA
s:⏎ renewal	MNBMa
s:⏎ repayment	fCEE;
s:⏎ reply	@KEVS
s:⏎ report	UK=SO
s:⏎ request	DJ<UZ
s:⏎ resolv	>OMJe
s:⏎ return	?LCPa
s:⏎ review	DI>;h
s:⏎ room	KNGaA
s:⏎ runs	EHlI6
s:⏎ régler	jG@A6
s:⏎ saldo	CFEEa
s:⏎ sale	DMCIa
s:⏎ schedul	<aGJG
s:⏎ second	aJ;CK
s:⏎ seit	CKKMb
s:⏎ send	4J@V[
s:⏎ servic	IK>Gb
s:⏎ service	9E[FN
s:⏎ set	>NIDf
s:⏎ shar	CNHEe
s:⏎ should	;M?Qa
s:⏎ show	>LFIf
s:⏎ sie	ELFIb
s:⏎ sign	DK;gD
s:⏎ signature	INDKb
s:⏎ st	M_B<G
s:⏎ start	)HG0v
s:⏎ statement	<=<<u
s:⏎ stay	aJ<D_
s:⏎ still	:M<Hh
s:⏎ sub	TD9;W
s:⏎ sum	7NJMk
s:⏎ sunday	3G?^P
s:⏎ take	:XE@_
s:⏎ tarjeta	BLdG=
s:⏎ tax	@MB<i
s:⏎ term	ECJ?_
s:⏎ test	:D_LC
s:⏎ that	MNX@K
s:⏎ this	f<O)F
s:⏎ through	0Bd>C
s:⏎ thru	=GkA9
s:⏎ thursday	@L@_F
s:⏎ till	3DVaI
s:⏎ time	KC20i
s:⏎ tine	KMFJa
s:⏎ titre	@JPFW
s:⏎ to	HH9UY
s:⏎ told	GNAEe
s:⏎ total	]B<MJ
s:⏎ transfer	DKFIe
s:⏎ tree	=G@aQ
s:⏎ tuesday	>IDaF
s:⏎ tuo	=FZ8O
s:⏎ two	_MaI7
s:⏎ typed	EMFAe
s:⏎ und	FKDJb
s:⏎ until	O@f0=
s:⏎ up	W@VQ>
s:⏎ us	CNBaC
s:⏎ v	GJ<Ai
s:⏎ valable	DK9Gb
s:⏎ valid	<Gh8?
s:⏎ value	BM>Aj
s:⏎ vertrag	JM;Lf
s:⏎ visit	=KDFg
s:⏎ vos	6J:ZU
s:⏎ vous	[@C9Q
s:⏎ válida	CKAGa
s:⏎ war	YF@EN
s:⏎ was	7L:Cv
s:⏎ we	ZH[L<
s:⏎ week	UD1^H
s:⏎ were	YL7@W
s:⏎ who	aL;EI
s:⏎ will	2f".k
s:⏎ window	bJA>E
s:⏎ wird	;D?@k
s:⏎ with	g;,a<
s:⏎ within	bLLL>
s:⏎ without	YLC@R
s:⏎ work	]JV@E
s:⏎ wrote	BMHLc
s:⏎ x	DNLMa
s:⏎ year	gC%:a
s:⏎ year's	ZN;J_
s:⏎ yes	?N?9i
s:⏎ you	+C@a^
s:⏎ you're	CN:o4
s:⏎ your	6RHm>
s:⏎ zahlung	PJ?GU
s:⏎ {x}	=;h*K
s:⏎ £	aW=BB
s:⏎ ª	WH?BR
s:⏎ à	_=47X
s:⏎ €	bDBED
s:⏎ ⏎	^bOK.
t:! ! ⏎	=HA[P
t:! $ #	aLIDC
t:! the last	RI=FY
t:! £ #	;eI@T
t:! ⏎ #	?FAbG
t:! ⏎ book	BMHEa
t:! ⏎ last	FMAAf
t:! ⏎ our	JN@]H
t:! ⏎ we're	aLGc4
t:! ⏎ your	:JY=Y
t:# ! ⏎	CMDGd
t:# # #	3CM?q
t:# # $	7GJMk
t:# # .	>CMBb
t:# # :	OJL8a
t:# # band	INCNb
t:# # before	[LC_6
t:# # bill	9KFKg
t:# # debit	8ZIOR
t:# # direct	bGNO>
t:# # freiburg	EIAEb
t:# # issue	<MKOe
t:# # m	>CE=b
t:# # on	dB-7P
t:# # open	ENMHa
t:# # payable	bOMN>
t:# # pm	BMGGc
t:# # r	5HWFW
t:# # souscrit	IOFLa
t:# # t	?LBLf
t:# # tb	=KINe
t:# # th	:NMOg
t:# # visa	GIEHc
t:# # vom	GMGLa
t:# # will	=I]NK
t:# # {x}	19VBc
t:# # £	Y@JML
t:# # €	ND=Ca
t:# # ⏎	OJ]4L
t:# $ #	C:7Di
t:# % #	gGaG6
t:# % .	;KVHS
t:# % auf	>J8>h
t:# % fixed	=MXJM
t:# % for	BNBKb
t:# % from	GO=Ne
t:# % off	BD+9u
t:# % on	IGQ?X
t:# % penalty	DJBGc
t:# % rate	=OgN;
t:# % skonto	bLEK?
t:# % until	[IaL>
t:# % ⏎	SAX8H
t:# . #	@In=1
t:# . bis	;M7aN
t:# . could	;LGY_
t:# . date	2DM3m
t:# . due	cFE9C
t:# . free	BNBHc
t:# . if	aNG]3
t:# . it	fITE:
t:# . it's	^N<FO
t:# . kindly	lMJ?2
t:# . lease	JM8Og
t:# . miss	WJ?FN
t:# . next	TD@<T
t:# . no	=K;?h
t:# . pay	SF@:T
t:# . please	WI7a,
t:# . rate	iIAN8
t:# . that	WN?D^
t:# . the	U[+2Q
t:# . we	aCA9J
t:# . we'd	cNJI>
t:# . we'll	AEKLb
t:# . when	dFFD;
t:# . you	QG85Z
t:# . your	5DQ=c
t:# . ⏎	OK<^K
t:# : #	?>^SI
t:# : {x}	WCGl0
t:# a #	FN=Le
t:# a .	5KiE>
t:# a head	eK?<E
t:# a m	<Jbb5
t:# a month	CDd8J
t:# a week	]a6<D
t:# a year	<LDLf
t:# a ⏎	=IYXI
t:# abc #	5Ce>B
t:# aeaf #	nLFK3
t:# am .	@L8aW
t:# am on	CBUb@
t:# am to	@La^@
t:# am ⏎	;EZQI
t:# and #	EK;YX
t:# and must	BN@@b
t:# and the	aJR?@
t:# and we'll	T@;aC
t:# and you	aN9DN
t:# arriv on	9LEJh
t:# at the	TD<]F
t:# b .	OJkE5
t:# b :	9E7eA
t:# b exp	CJjF9
t:# b ⏎	EKI<b
t:# back by	6MH<m
t:# bill period	>LbKB
t:# book before	?NKJb
t:# by close	aOLHC
t:# by {x}	%H>Zs
t:# c #	>MI?f
t:# c .	ENaLB
t:# cad account	CLJNa
t:# can be	SLfG5
t:# cashier :	GMHDh
t:# charg to	I?EN^
t:# clear on	?NNOb
t:# cm ⏎	:GBCj
t:# come off	YJ>FQ
t:# come out	]Y<J<
t:# cr ⏎	7JJ@j
t:# current charg	dNON<
t:# current month	JKDLa
t:# d #	@H^FI
t:# date :	1J<E|
t:# date of	ANEMe
t:# days .	bJ5Z9
t:# days :	eOJI>
t:# days after	KNW?W
t:# days ahead	NJ]8M
t:# days and	<L]VK
t:# days left	DJbI?
t:# days so	UK9CU
t:# days which	bMHCB
t:# dc #	nLFK3
t:# delinquent after	bJIL?
t:# deposit $	=OGOe
t:# direct pay	bGNO>
t:# dob :	FNENa
t:# due date	|I97)
t:# due {x}	@FGDd
t:# each .	mLC=6
t:# eur .	S>9=X
t:# eur fällig	<LFHf
t:# eur ⏎	kV%.:
t:# euro .	ZE7/U
t:# expir on	FNdO;
t:# f #	ENENc
t:# fake com	bNKC@
t:# fall on	aG?KD
t:# fk #	EL9Jg
t:# for #	N@33j
t:# for the	cU&'L
t:# for your	N<8F[
t:# from the	H_C_6
t:# from you	qK:D2
t:# from your	pQUA(
t:# g dl	DHAEc
t:# g ⏎	DL>Fd
t:# goes back	CNIKa
t:# goes out	b:?LC
t:# h #	D=DVY
t:# h .	=KB_F
t:# h on	aNCHC
t:# h ⏎	7E99n
t:# has to	[ND;K
t:# hour of	;OLMe
t:# if it	fPLJ<
t:# if we	lMII5
t:# if you	1H88v
t:# in credit	>IKLc
t:# in debit	a>JML
t:# in the	CLEDa
t:# instalment will	2]MOX
t:# interest ⏎	UMD=P
t:# is being	7L[FW
t:# is due	~70.3
t:# is paid	hL<G>
t:# is still	SOZB7
t:# is to	aL;7F
t:# is valid	INbM=
t:# issue date	MK>J[
t:# jeevan chhaya	=NCLe
t:# k #	=J0?s
t:# kg ⏎	>FXGQ
t:# km h	ALEFj
t:# ksh #	gD=J<
t:# kwh on	CKBKc
t:# l mrs	JNCMa
t:# l ⏎	ENCNc
t:# lbs #	HMGKa
t:# leav your	jJCM6
t:# lop days	<NIOd
t:# m ⏎	>D;@i
t:# mile ⏎	>Ea8J
t:# month $	dLGIC
t:# month commenc	2H^HL
t:# month contract	eJ=@?
t:# month ending	AIaJA
t:# month free	BKHKa
t:# month this	KNANa
t:# month ⏎	8F]HR
t:# must be	^E1(O
t:# nd dose	DDCAb
t:# nd half	aAEAG
t:# nd installment	=JLNd
t:# nd instalment	5;LLm
t:# nd payment	AiNM4
t:# need to	aPNKB
t:# next bill	:LeJ=
t:# no later	cK<;G
t:# o #	EOJLa
t:# of #	dWJ->
t:# of your	V:K6Q
t:# of {x}	HNDNa
t:# off a	<L<Fj
t:# off when	ENCNa
t:# on all	LN?Ld
t:# on or	[_<a-
t:# on sat	:MIbJ
t:# on your	)W_Ab
t:# on {x}	aaCS:
t:# one way	DMAIc
t:# open ⏎	gDKC=
t:# ort ⏎	JMDJb
t:# out of	eaEL1
t:# outstand .	cNIK>
t:# over #	ALOOa
t:# p #	:IFIj
t:# p per	;IbHR
t:# paid by	FN@Lc
t:# paid {x}	_H]K<
t:# paid ⏎	]?KJE
t:# pax s	FMHHh
t:# payable by	DJDFa
t:# payable to	6LLOg
t:# per person	@MHFe
t:# piece total	DJIKa
t:# pm .	DD6Hb
t:# pm ⏎	/CbPK
t:# policy number	LO@Ob
t:# pos :	DNEJc
t:# pp ⏎	AILHd
t:# quickborn ⏎	FKHMb
t:# r #	0EOKf
t:# rate #	YK2KX
t:# receiv {x}	?JYHM
t:# resort nanganallur	DKGGb
t:# rt #	HMCKa
t:# runs from	KOANa
t:# s $	hHFJ9
t:# server #	ALKNb
t:# shall be	5YACd
t:# shall terminate	IL=Md
t:# should be	gI=W3
t:# so the	LLN?U
t:# souscrit le	IOFLa
t:# st dose	@DE_J
t:# st installment	fMMN;
t:# st instalment	<9NMi
t:# st payment	;kOM4
t:# statement date	=NGOe
t:# stop work	EMdL>
t:# t #	<IcIG
t:# t ⏎	9J?^Q
t:# th of	9ZHKW
t:# th st	9MCMl
t:# that was	<ONKe
t:# the whole	aOFOB
t:# this year	aLA@N
t:# ticket no	BM>Jh
t:# to #	7C'^X
t:# to be	k:,-A
t:# to pay	caMJ6
t:# to the	mMII3
t:# to you	3NFNn
t:# to your	5IHGl
t:# total £	>MMKf
t:# toward premium	9ME<h
t:# uhr .	QK?YI
t:# uhr statt	BIGHb
t:# uhr ⏎	INHFc
t:# up to	lM?C5
t:# usd $	CLJNa
t:# usd due	aLLKA
t:# v #	BLH@_
t:# vos :	*Al+=
t:# w #	LNDLa
t:# will be	JbL2I
t:# will go	QcBKC
t:# will leave	5=LNo
t:# with the	fCKD<
t:# within #	aL:BD
t:# x #	V?U6P
t:# x r	mEBL4
t:# x £	4GINk
t:# y last	HMGKa
t:# year .	=M[FQ
t:# year from	AM5Nk
t:# year to	<NXML
t:# year {x}	JM8Dn
t:# year ⏎	?MNDa
t:# you :	hH:9A
t:# zusätzliche ip	CLLNa
t:# zürich ⏎	>@9>h
t:# {x} #	O=4SU
t:# {x} $	fB<I@
t:# {x} march	@MILf
t:# {x} r	1@JNq
t:# {x} rechnungszeitraum	KNFKa
t:# {x} to	LO?Ld
t:# {x} {x}	+D^=O
t:# {x} €	iAKM7
t:# £ #	ZKI=K
t:# ª parte	<LFIe
t:# ª rata	bKFF?
t:# € #	@HUKY
t:# € .	aJ"%W
t:# € am	YaBK2
t:# € bitte	eLF=>
t:# € fällig	dLGJ<
t:# € ist	aD@CF
t:# € jusqu'au	jKGK7
t:# € le	rHFI.
t:# € que	BMHAb
t:# € sera	>a>A[
t:# € si	UFF_6
t:# € vous	>LILd
t:# € wird	:PDH^
t:# € zu	QL>@U
t:# € ⏎	f]""L
t:# ⏎ #	QXG/O
t:# ⏎ arrival	@H8=l
t:# ⏎ autopay	>aJKD
t:# ⏎ bill	HK;La
t:# ⏎ bizdate	GIFHa
t:# ⏎ book	<LaAM
t:# ⏎ bought	CJAMc
t:# ⏎ by	hE@4>
t:# ⏎ charg	9AHLh
t:# ⏎ check	:LDKj
t:# ⏎ clear	bLMK=
t:# ⏎ clos	-G>^X
t:# ⏎ collect	<ZJIR
t:# ⏎ cover	JO:Oh
t:# ⏎ credit	AGJOb
t:# ⏎ data	GM@Kc
t:# ⏎ date	DC4Fo
t:# ⏎ dated	8JILj
t:# ⏎ dd	DJFFa
t:# ⏎ debit	Pd@B4
t:# ⏎ delinquent	fH>J:
t:# ⏎ deposit	2FDHs
t:# ⏎ die	BNILa
t:# ⏎ direct	1UHIY
t:# ⏎ discount	oLCM2
t:# ⏎ draft	iFDJ9
t:# ⏎ due	QS'GT
t:# ⏎ effective	9H:Kq
t:# ⏎ ending	?LIOe
t:# ⏎ entry	KNDLa
t:# ⏎ exp	GKbJ=
t:# ⏎ expect	9LEHg
t:# ⏎ expir	?HOFU
t:# ⏎ expiration	DJiI8
t:# ⏎ expiry	FLiM7
t:# ⏎ fee	iKGL5
t:# ⏎ file	<H?_J
t:# ⏎ final	iF[J/
t:# ⏎ first	VV;CJ
t:# ⏎ from	AJ;Lj
t:# ⏎ fund	NFZ?H
t:# ⏎ good	;HYGP
t:# ⏎ gültig	HMcK?
t:# ⏎ if	QGE@T
t:# ⏎ in	OH]:H
t:# ⏎ information	FMCMd
t:# ⏎ invoice	eGCI>
t:# ⏎ issue	GMDNa
t:# ⏎ it	@NCHe
t:# ⏎ kindly	bGGAC
t:# ⏎ last	U:QAM
t:# ⏎ late	;CMMg
t:# ⏎ left	MN;Bi
t:# ⏎ maturity	>IeD=
t:# ⏎ must	bNJBC
t:# ⏎ net	7AD=p
t:# ⏎ new	hGGH8
t:# ⏎ next	7X49e
t:# ⏎ not	mLO<0
t:# ⏎ only	DL:Ef
t:# ⏎ open	;K?In
t:# ⏎ ord	HMJKa
t:# ⏎ order	RE?E[
t:# ⏎ paid	"B7H~
t:# ⏎ pay	nB:E9
t:# ⏎ payable	Y;>@M
t:# ⏎ payment	PR>7S
t:# ⏎ period	6EYGO
t:# ⏎ periodo	BMBKg
t:# ⏎ please	oEZ3%
t:# ⏎ policy	@JVIP
t:# ⏎ price	=LANf
t:# ⏎ print	GNGKd
t:# ⏎ prior	dNON<
t:# ⏎ read	HMGLa
t:# ⏎ receipt	HNILa
t:# ⏎ refund	CKHKa
t:# ⏎ reg	JMKGb
t:# ⏎ return	GLE7j
t:# ⏎ schedul	S7AFW
t:# ⏎ settle	gLHI;
t:# ⏎ statement	ELFLe
t:# ⏎ term	OFe?C
t:# ⏎ the	F[E=Y
t:# ⏎ to	QEH3W
t:# ⏎ uiterste	O=AGV
t:# ⏎ use	=Ha9R
t:# ⏎ valid	0@A>h
t:# ⏎ we	d:65J
t:# ⏎ we'd	MMH9Y
t:# ⏎ we'll	'oC=P
t:# ⏎ we've	CNLNa
t:# ⏎ when	G?A@a
t:# ⏎ wij	BJFHa
t:# ⏎ withdrawal	gIBM;
t:# ⏎ you	BI2Wa
t:# ⏎ zahlbar	hLCF6
t:# ⏎ {x}	O;#Ad
t:$ # !	DMEIa
t:$ # #	*AXLn
t:$ # $	7D>Jp
t:$ # .	eO>>D
t:$ # :	gDEJ=
t:$ # a	TJT;N
t:$ # after	aLGLB
t:$ # and	PK:^H
t:$ # are	ZMG>O
t:$ # at	cLFE>
t:$ # by	O=:2[
t:$ # cad	BLFMe
t:$ # cash	@MMMb
t:$ # come	_ZBK6
t:$ # cr	<MJDe
t:$ # delinquent	cKKN?
t:$ # deposit	UMI=Q
t:$ # done	bJLN?
t:$ # due	;A@;i
t:$ # for	J;8>e
t:$ # from	X]@N;
t:$ # gets	fMEG<
t:$ # has	?JA9i
t:$ # if	kLJI6
t:$ # in	VF8_G
t:$ # is	^a>@:
t:$ # late	=NNMc
t:$ # of	WK<JT
t:$ # off	>E/Jo
t:$ # on	.d)8c
t:$ # so	TMK@V
t:$ # statement	=OGOe
t:$ # that	AONMa
t:$ # through	PM?7W
t:$ # till	BLHIa
t:$ # to	k@@9@
t:$ # was	[I4?N
t:$ # will	F_L;L
t:$ # within	ALA@b
t:$ # you	;JLGf
t:$ # your	?MJMd
t:$ # ⏎	TL?-Y
t:% # #	CMEJf
t:% # %	MNbN>
t:% fixed until	>NTKQ
t:% off on	HNEJa
t:% off your	EMBOa
t:% off ⏎	FLDHa
t:% penalty added	:JDJh
t:% until {x}	^J@OK
t:. # #	:DaAR
t:. # .	VK9?Y
t:. # :	TF68X
t:. # for	KC?B]
t:. # is	gLPF8
t:. # jeevan	=NCLe
t:. # month	KNANa
t:. # of	[K^M9
t:. # shall	,[EGi
t:. # toward	5LBYa
t:. # {x}	GMDJe
t:. # ⏎	X;X*J
t:. $ #	aS?EB
t:. : #	7LGKn
t:. ab dem	BNELa
t:. box #	EK?Ib
t:. c #	GMEJa
t:. can you	aNa87
t:. come to	@OIXW
t:. could i	fNMG;
t:. could you	bK:LD
t:. cut off	aKCED
t:. das geld	NH?IZ
t:. end of	^L=K[
t:. expect it	5MF?j
t:. if it	]N?W/
t:. if we	HL^Z7
t:. if you	BIf[/
t:. if you're	dK<H=
t:. ihr vertrag	IK0Hn
t:. it expir	JNfJ;
t:. it is	ZLH>R
t:. it replac	BLCHb
t:. it should	@NJFa
t:. it was	BNdFB
t:. it will	3?TEV
t:. it'll be	*d:YL
t:. last date	aM]J7
t:. last day	aKZC7
t:. lease term	JM8Og
t:. let us	FN5fJ
t:. merci de	fMFE;
t:. next clean	>KGBc
t:. no .	9K_KH
t:. pay at	iNLH9
t:. pay by	bLFU-
t:. please do	bM?G=
t:. please pay	iLK?3
t:. please transfer	fNB@=
t:. pringle born	IM?Ld
t:. rate #	iIAN8
t:. rs #	aH@EI
t:. sie sind	CN@Cb
t:. tell us	ENAf<
t:. that make	=GR:[
t:. the $	6LCBk
t:. the arrangement	<ONNd
t:. the first	"c?Ea
t:. the last	ME[]9
t:. the lease	=MaLL
t:. the new	8I^AO
t:. the next	NI6<^
t:. the other	iNGE7
t:. the promotion	FN8Gg
t:. the second	aOON?
t:. there is	bOJN>
t:. this section	IL=Md
t:. to avoid	:OJHg
t:. update your	JG?D^
t:. use it	8Ib;O
t:. use them	CNdA>
t:. verhoeven geboren	DH@Cf
t:. we can	jO?@6
t:. we have	RAZ_2
t:. we hold	]NDY9
t:. we keep	_NYE;
t:. we must	eO@AE
t:. we will	K>GHa
t:. we'd like	>NH[S
t:. wir bitten	gJHC9
t:. would you	gND><
t:. you are	NMV<O
t:. you have	]LYJ<
t:. you may	:KWB^
t:. you must	2MlK4
t:. you need	XK<OL
t:. you needn't	8M@Bi
t:. you owe	cNDA>
t:. you said	lIBK3
t:. you will	;IUGV
t:. you'll have	4JP>i
t:. you've been	MOCHa
t:. your bill	@OLMa
t:. your check	:KECi
t:. your cover	HOkM6
t:. your is	<IeHI
t:. your landlord	?MBBf
t:. your new	ENGOa
t:. your next	@;BBi
t:. your payment	kHC@7
t:. your subscription	DNbL@
t:. your will	=HQBW
t:. {x} #	ENhK8
t:. {x} ⏎	CL?Od
t:. £ #	_@M@F
t:. ⏎ #	LG7VV
t:. ⏎ a	9LHEk
t:. ⏎ agm	=LJFb
t:. ⏎ all	cMEC?
t:. ⏎ am	>IBDf
t:. ⏎ annual	DNL?f
t:. ⏎ at	COMMa
t:. ⏎ balance	@MLGc
t:. ⏎ bitte	?K>i8
t:. ⏎ book	;NEBk
t:. ⏎ by	^I]6E
t:. ⏎ call	BN<?l
t:. ⏎ can	[M@a5
t:. ⏎ concert	EMG<g
t:. ⏎ date	WI-6a
t:. ⏎ dated	>JE<j
t:. ⏎ de	aJ<DI
t:. ⏎ die	LC;7e
t:. ⏎ due	QJF7Y
t:. ⏎ fait	CLCBa
t:. ⏎ fee	@NKLd
t:. ⏎ first	S<:<W
t:. ⏎ free	LNEBa
t:. ⏎ from	:KGKn
t:. ⏎ half	7NLHk
t:. ⏎ het	8LFIh
t:. ⏎ i	ZI=>L
t:. ⏎ if	XHSV;
t:. ⏎ in	XLF@R
t:. ⏎ issu	HNHIa
t:. ⏎ it	SMN^@
t:. ⏎ join	FOKBd
t:. ⏎ kindly	ZOH[:
t:. ⏎ la	GLCDc
t:. ⏎ las	GLDAb
t:. ⏎ last	6L8Ds
t:. ⏎ le	aKC;L
t:. ⏎ let	FOAeA
t:. ⏎ letter	EMGAd
t:. ⏎ mail	EK<;j
t:. ⏎ menu	?MH[M
t:. ⏎ new	LMMFa
t:. ⏎ next	X?V"P
t:. ⏎ no	BNHEh
t:. ⏎ nomination	>NFK]
t:. ⏎ office	?NE7k
t:. ⏎ old	MO<Ke
t:. ⏎ on	aL]B=
t:. ⏎ open	HNE<h
t:. ⏎ order	BKFCd
t:. ⏎ our	ZI>VG
t:. ⏎ pay	>MAGf
t:. ⏎ payment	5LMKl
t:. ⏎ period	NO:Lh
t:. ⏎ send	WNCa5
t:. ⏎ sie	aLC@J
t:. ⏎ sign	@M<8n
t:. ⏎ the	hM=4H
t:. ⏎ this	_K6CM
t:. ⏎ time	MN@CZ
t:. ⏎ to	BM?k6
t:. ⏎ use	DOFGb
t:. ⏎ vous	TJ7_A
t:. ⏎ we	]^-MC
t:. ⏎ we'll	Eh3VC
t:. ⏎ we're	=LIDf
t:. ⏎ you	QH"X]
t:. ⏎ your	6@F/p
t:. ⏎ £	0GJCq
t:: # #	3>@4w
t:: # $	>NKNe
t:: # %	MG.<g
t:: # :	;I/2}
t:: # a	>La?K
t:: # am	MHpU-
t:: # by	aL><L
t:: # cashier	HMIEe
t:: # days	bDaC.
t:: # eur	dF=CC
t:: # euro	aE==H
t:: # f	FNFNa
t:: # first	>LDMe
t:: # hrs	9E]a>
t:: # lbs	HMGKa
t:: # lop	<NIOd
t:: # month	XCH:T
t:: # on	OBX4L
t:: # order	CMFMd
t:: # p	=MWIS
t:: # piece	DJIKa
t:: # pm	@E_BM
t:: # to	TO;J^
t:: # uhr	FN=Ah
t:: # x	lDBL5
t:: # year	5IdDC
t:: # €	Ta"DK
t:: # ⏎	Z56Ca
t:: $ #	[US*B
t:: a ⏎	FNFId
t:: andrea kropp	GMBKc
t:: anx #	HM;Me
t:: approv ⏎	=FEFe
t:: b #	@OLOa
t:: c #	:J3Ks
t:: camille roy	HLGJa
t:: chf #	RJ<EV
t:: co president	FMFLa
t:: cs #	GMGIe
t:: de #	GK>Fg
t:: del {x}	aLGFD
t:: from {x}	LNjL6
t:: h .	?M=7m
t:: invoice date	8OLNh
t:: it can	=N[CN
t:: j .	GOAMa
t:: john smith	GMCKb
t:: m .	DKaED
t:: microsoft corporation	NNANa
t:: o #	MOBMa
t:: our office	>NDCg
t:: r #	DECEa
t:: ridzuan #	DJFFa
t:: rs #	a@FIM
t:: rs .	aMJCB
t:: svp head	GNFMa
t:: the first	lMIL3
t:: you have	KNQ@V
t:: you pay	hKAH9
t:: {x} .	0D3Ui
t:: {x} and	BMA?d
t:: {x} date	kJWF3
t:: {x} to	/HT9V
t:: {x} {x}	/F,>~
t:: {x} ⏎	I5[SF
t:: € #	o1%:=
t:: ⏎ #	kEII7
t:: ⏎ $	a^JK3
t:: ⏎ date	8MDLm
t:: ⏎ la	=LcEA
t:: ⏎ le	@M:Ki
t:: ⏎ print	INLEa
t:: ⏎ su	>HbCE
t:? account statement	MN>Nc
t:? tell us	HO>cI
t:a # abc	=IYDL
t:a # zone	EMFGf
t:a # ⏎	@H?Gk
t:a $ #	[989V
t:a . brandt	VI9A[
t:a . {x}	CNfJ;
t:a . ⏎	;L_EG
t:a c #	BNJJc
t:a c xx	aYCK=
t:a cheque for	3LJ@o
t:a direct debit	C<MMd
t:a late fee	kMJL5
t:a m .	9J[b=
t:a month .	EIQ?]
t:a new deal	AMaI@
t:a partir del	AMAAh
t:a photo of	?O>h8
t:a place in	ANFbC
t:a vroom ⏎	CNAKb
t:a week ahead	FGEaE
t:a week ⏎	<J>Gj
t:a year .	FLS@V
t:a year and	EOcJ?
t:a £ #	AMFDc
t:a ⏎ clos	DNJLa
t:ab # cd	CK>Je
t:ab # €	>H9Kg
t:ab ⏎ gültig	JOAKa
t:abc # {x}	9HoC4
t:abonará ante del	<KGGe
t:about {x} .	KOIb?
t:abrechnung der betriebskosten	KNCKa
t:abrechnungszeitraum {x} bis	FL?Gd
t:abschlag # €	EF=H_
t:account # #	>A=Kl
t:account # ⏎	=NLNb
t:account : #	@KCLh
t:account ending #	J=KL^
t:account for :	HLGIa
t:account for the	ZA?IQ
t:account number :	>MHLg
t:account number ⏎	bID:B
t:account on or	T;EI]
t:account open {x}	=KEEf
t:account statement ⏎	CK8Jm
t:account summary ⏎	?JFMe
t:account up to	aN@FP
t:acct # #	CLILd
t:ach deposit $	;MOOf
t:add it to	hMFD9
t:added to your	^8>?N
t:addres : #	aJ7CO
t:addres bill date	?K?If
t:admission date :	@MDJc
t:admission of guilt	aNHFA
t:admit date :	?J<Fg
t:admitt : {x}	GLDGa
t:aeaf # ⏎	lNGN4
t:after christma wednesday	CMEIb
t:again at the	EOIIa
t:again from {x}	FNKBb
t:agreement come to	KOfK;
t:agreement dated as	KNHLa
t:agreement is made	CJAIi
t:agreement sign :	LM>Eg
t:agreement ⏎ this	JMFKa
t:air zone ⏎	INDMa
t:am . ⏎	@L8aW
t:am to #	@L?_O
t:am {x} .	0D7Qd
t:am {x} ⏎	9An=7
t:amende minorée #	cMJM?
t:amount $ #	m1V<7
t:amount : $	VH_F>
t:amount due #	>HH9e
t:amount due $	h:H9?
t:amount due :	T^@/F
t:amount due by	SHJ?U
t:amount due usd	PGL?Q
t:amount rs #	BLCIb
t:amount to pay	aNIM?
t:amount will be	=LKKd
t:amount you owe	gMDI9
t:amount £ #	&VEHn
t:amount ⏎ #	aBHKB
t:amount ⏎ {x}	BLJNb
t:an empty by	^MD@I
t:an end on	4HZ>N
t:and # on	9J@Kj
t:and come to	LOgL9
t:and coverage information	MObF?
t:and credit $	gOPO9
t:and ends on	EMdM>
t:and file your	CNK>b
t:and has to	aOMM>
t:and it will	AL?Ge
t:and let me	>PMbF
t:and no later	jNDC6
t:and open again	GNKAd
t:and ought to	AN@Ef
t:and reopen on	ENEHd
t:and return it	aNJS=
t:and send back	GOJa>
t:and send it	=O@h;
t:and should be	TL69b
t:and the first	hCEK=
t:and the last	aKWL8
t:and the other	aMKFB
t:and will be	8I=Jm
t:and your card	B]@IQ
t:and your return	GOKAc
t:and {x} .	<I>Lf
t:and {x} ⏎	?L;:m
t:and £ #	mKF=:
t:andheri east mumbai	IL;Gi
t:andrea kropp ⏎	DLBJf
t:annual benefit statement	KLAGa
t:annual general meet	@JAZO
t:annual meet :	HNMCb
t:annual statement ⏎	DKCLa
t:ante del {x}	7HGaQ
t:any allergi by	<OLaG
t:any branch by	aONEC
t:any sunday to	COGDb
t:any time between	?NK@d
t:any time up	eN<N6
t:appointment with the	EKE6j
t:approv $ #	9IFIi
t:apt # ⏎	HN@Kd
t:are # days	gLCH;
t:are invit to	JNECe
t:are moving !	ENAIf
t:are not fit	JOcL?
t:are not returnable	HNGCe
t:are off to	COJDa
t:are open from	DM@]G
t:are over on	YNZK>
t:are requir to	TKa>?
t:are to be	8L>Xe
t:are up on	PMjD4
t:are £ #	XLD:P
t:arrangement to pay	<ONNd
t:arrear £ #	_:JMI
t:arriv on {x}	@JZIP
t:arriv {x} #	MN;Bi
t:arrive date :	EN?Hc
t:arrive à échéance	=IXEO
t:as agre with	W^?LA
t:as far as	ANgF:
t:as of this	IMFMa
t:as of {x}	HMFLa
t:as you like	DcNI9
t:ask for a	PL@f4
t:ask us to	@NGbB
t:ask you to	ZO^:6
t:asked for by	ANFBc
t:at # %	aGT>C
t:at # .	:G3Fj
t:at # :	XIj9/
t:at # am	YHM3N
t:at # on	/J:?t
t:at # ⏎	IK;Bg
t:at any branch	aONEC
t:at close of	9J_HK
t:at least #	6M^=b
t:at midnight on	/HbGF
t:at noon on	]GG3M
t:at number #	>OPHX
t:at the back	>NHZX
t:at the christma	8LJJi
t:at the corn	DNJIb
t:at the counter	^MQZ1
t:at the desk	OF<7_
t:at the latest	gH>1C
t:at the new	T^EH@
t:at the office	>MEYX
t:at the open	SLC:U
t:at train on	DMHCb
t:at your addres	BK_@K
t:at your request	BLCJc
t:at £ #	aLDKD
t:at ⏎ #	6I[DJ
t:au plus tard	S>GIR
t:auf ihr konto	:FA<h
t:automatic top up	:a7IM
t:autopay mandate for	>ATK^
t:avi katz ⏎	INDLa
t:avis de contravention	BMJMa
t:avise ante del	<LAd?
t:b # #	SF@HY
t:b # ⏎	AK=Jm
t:b $ #	hKFA<
t:b a #	FKFIc
t:baby is due	8IBT]
t:back . ⏎	<NACi
t:back of this	aJCBC
t:back on your	PI;;X
t:back to us	;OA[N
t:back to you	.K?=s
t:back to your	:MCEh
t:back your old	CMIMa
t:baggage : #	DJIKa
t:balance # ⏎	EF+Fs
t:balance $ #	48AAp
t:balance : $	<FEGf
t:balance as of	FMJOa
t:balance due £	QEJ>R
t:balance £ #	S2<VR
t:bank account by	6EHBl
t:bank holiday the	BONOa
t:bank on or	b9BGM
t:bank said no	fJCD<
t:bank will be	a=8a9
t:barcode on the	9NILg
t:based on your	LN?Ka
t:bd # #	NO<Oe
t:be able to	NK[7L
t:be asked for	]@>a:
t:be at the	>LDJe
t:be automatically deduct	N[KN>
t:be back on	DNEEf
t:be back with	@NFaL
t:be charg on	8b;IJ
t:be charg to	IfU@7
t:be clos for	@M8Ji
t:be collect from	FKEFd
t:be collect on	8aFLJ
t:be credit to	XA<>U
t:be debit on	T07Gc
t:be done by	SL4[K
t:be draft on	@MKNa
t:be finish by	<K,>r
t:be for twelve	IN;Of
t:be given to	ULA^:
t:be grateful for	bMLD@
t:be grateful to	cOJG@
t:be hand in	VMBa1
t:be in by	VJ5-[
t:be in our	jMFB8
t:be in the	dK>1L
t:be in your	8BR9f
t:be includ in	7@CKn
t:be lodg at	ZJY78
t:be lodg by	CMAi7
t:be lodg with	]M>S8
t:be made in	@MHSa
t:be off for	LO@Jc
t:be on the	KK=e8
t:be out by	@La;H
t:be out of	7CS:]
t:be paid by	HDK5]
t:be paid in	nLGI2
t:be paid on	cE.FG
t:be paid to	OG@FZ
t:be paid until	lL7I5
t:be paid with	>NLMb
t:be paid within	jMGG5
t:be post to	>Ja6Z
t:be produc on	@KHM_
t:be publish on	HGENa
t:be receiv by	hM>O3
t:be releas on	CLEEc
t:be renew .	aKQF=
t:be renew automatically	KNANa
t:be return by	FMEaB
t:be return to	>KJEd
t:be settl by	dMEE>
t:be shut on	?KCNc
t:be shut to	EN@Gf
t:be start from	DNGFe
t:be taken by	9IL]U
t:be taken off	]^EX8
t:be taken on	ZZCF@
t:be used for	;FRIW
t:be used until	FMoE1
t:be used up	?MX>Q
t:be with me	aONFD
t:be with the	7I>aV
t:be with us	dK:9F
t:be with you	,H7:z
t:been paid .	_O>GG
t:been told to	SMK>R
t:before # pm	aNHY8
t:before the agm	aJ?TB
t:before then .	;I?Be
t:before you leave	WJ^@A
t:before {x} .	-HUDe
t:before {x} ⏎	MG[;J
t:begin : {x}	>M8Dj
t:begin on {x}	TOcH=
t:begin {x} .	ZK<_8
t:bei zahlung bis	dMHK<
t:beschreibung fälligkeit teilzahlung	=CABb
t:beste mevrouw de	;aEGG
t:bestellen sie bis	DNDEa
t:betrag von #	bAIHC
t:betriebskosten ⏎ zeitraum	KNCKa
t:between # and	ALCIh
t:between {x} and	@K@Ao
t:bien reçu votre	FI<Hd
t:big day on	DOF=f
t:bill $ #	I@F_N
t:bill : #	>NEGk
t:bill date :	JG2Cg
t:bill date {x}	hI<C?
t:bill for your	AOMOa
t:bill is ready	9MDMf
t:bill is £	fEFF=
t:bill no #	=JEAm
t:bill no .	4NDMo
t:bill no :	FMJMa
t:bill of $	Y^DL9
t:bill of due	CMKNa
t:bill of £	==KKj
t:bill period :	EM6Mp
t:bill period {x}	Z>aF=
t:bill promptly .	bOMI?
t:bill to make	9NILg
t:bill to your	mAFO3
t:bill ⏎ for	HMBMc
t:birth : {x}	KN?He
t:bis zu #	=K?He
t:bis zum {x}	EK?^I
t:bite # :	fJIL;
t:bitte bis zum	aK?R8
t:bitte überweisen sie	cIHAA
t:bond matur on	<LMZU
t:bond of $	ELG@c
t:bonfanti nata il	GJCDa
t:book by midnight	ELFFb
t:book for {x}	_MFY;
t:book ⏎ january	@OPOa
t:born : {x}	KNGJa
t:born {x} ⏎	;E5[W
t:bought on {x}	IObK=
t:bought {x} ⏎	AIg>9
t:bring it on	8KD]R
t:bring the account	eOLF<
t:bristol bs #	=MVKQ
t:brought forward #	GKMIa
t:bs # #	=MVKQ
t:buchen wir am	eFHN;
t:busines check $	BKLNc
t:buy now pay	@M?Kc
t:by # :	bOCIB
t:by # am	5HSh:
t:by # pm	[J1^<
t:by bank transfer	;J?Ch
t:by card on	BM@Md
t:by card {x}	@LHIc
t:by close of	aJ9DL
t:by direct debit	*bB8W
t:by friday {x}	9LB?l
t:by half term	]LG=K
t:by midnight on	fNMO;
t:by the council	FMCFa
t:by the parti	ANEIa
t:by the registry	TLJ<W
t:by us until	;MM;^
t:by you on	sK@@/
t:by you ⏎	dG;D?
t:by {x} .	"?DRs
t:by {x} ;	RKA4]
t:by {x} ?	9NK@i
t:by {x} and	SJ<NT
t:by {x} or	UI@NM
t:by {x} please	:LHDi
t:by {x} so	6MJGi
t:by {x} ⏎	"AC?{
t:by £ #	=LBHi
t:by ⏎ $	fCML;
t:c # #	]F.CL
t:c # ⏎	GKCGb
t:c xx #	aYCK=
t:ca # #	@MTLR
t:cad account :	CLJNa
t:came in on	2LEHl
t:camille roy ⏎	HLGJa
t:can be collect	AIG?g
t:can be exercis	?NCMc
t:can be paid	jM9I8
t:can be put	6NZ^@
t:can be spent	>NQAV
t:can be used	+AV4a
t:can hold it	hOHB8
t:can i have	hNKC:
t:can spend it	=MSf4
t:can still be	@MLVO
t:can't make it	RN;Y<
t:cannot pay this	bOMI?
t:card again on	^D;GJ
t:card in three	?OFOb
t:card on file	X[@J=
t:card on {x}	CGY:U
t:card valid until	NNdM;
t:card will be	a_9I:
t:card you paid	ANAHd
t:card £ #	9CX?Y
t:cargará en su	WV=DF
t:carol by candlelight	EL@<f
t:carry on baggage	DJIKa
t:cash or card	^J?=P
t:cash ⏎ receipt	EKGHc
t:cease to be	<KkD6
t:cease to have	GMaDF
t:certificate for your	DJeI>
t:certificate is in	NOfL:
t:certify that the	=MZFV
t:charg # ⏎	f:E@>
t:charg $ #	R_GB>
t:charg and credit	gOPO9
t:charg due by	dNON<
t:charg for the	=HFIc
t:charg to your	1_V@J
t:charge . ⏎	?L;Dj
t:charge of #	ZH?BQ
t:check $ #	;HINj
t:check by {x}	bOJJ=
t:check in {x}	IK<K^
t:check out room	DKGHd
t:check up is	:H8eF
t:check will be	:IBGj
t:cheque account on	V]JN;
t:cheque for £	AMMJb
t:cheque no .	=NDMh
t:chf # ⏎	YJ?DO
t:chief executive officer	FMFKa
t:chk # guest	JMJGa
t:claim : #	EL=Ih
t:clear by {x}	=OGMe
t:client # #	WM<MU
t:clos : #	BLCAn
t:clos balance on	:LIOi
t:clos date for	aKFHC
t:clos from {x}	JNDDe
t:clos on {x}	>OGaK
t:clos the book	hNFA8
t:close of busines	REP=O
t:co # #	T>Z@G
t:coburg vic #	=OHOe
t:collect it by	7AAaY
t:collection plann for	CDKJe
t:columbu mckinnon corporation	CECDa
t:com triddel #	bNKC@
t:come and see	DOHKa
t:come down on	=M?Md
t:come in on	=NGIe
t:come off on	8MaHR
t:come off the	8Fk><
t:come off your	dE8@F
t:come out of	Ne:F:
t:come out on	_EJ=F
t:come to a	6H_7M
t:come to an	=JPAV
t:come to its	5G_7I
t:come to £	3KLJm
t:commenc on {x}	CMeM=
t:commenc {x} ending	INgO9
t:confirm that the	<MKFc
t:contract end date	?FaHA
t:contract for your	ALmK3
t:contract with the	CK@Kc
t:contract ⏎ due	eJ=@?
t:corporation ⏎ service	NNANa
t:cost $ #	<GaE_
t:cost £ #	[D8;P
t:could i have	hNMG:
t:could not be	?NDNe
t:coupon so that	eOIH:
t:cover start :	LO:Kh
t:cover you until	DM7Hi
t:coverage information section	MObF?
t:credit $ #	T@GO[
t:credit note #	7MKKi
t:credit to the	hOFC:
t:credit to your	<AFIi
t:crouch {x} mrs	IL?Lc
t:cs # date	AKDIh
t:cs # ⏎	@JACl
t:current charg due	dNON<
t:current month :	@KCLh
t:customer bill for	AOMOa
t:customer name :	LNANc
t:customer no .	aN?MD
t:d # b	HN9Gh
t:d # shall	IL=Md
t:d . pringle	IM?Ld
t:d o b	DK7Hf
t:dagteken {x} ⏎	EOGIb
t:date # #	BLCLc
t:date : #	@KVGS
t:date : {x}	HCX>Q
t:date : ⏎	7J[HM
t:date amount ⏎	e]IH4
t:date and time	HNIHa
t:date description amount	BJMNa
t:date due :	vLFC)
t:date expiration #	CGeB:
t:date filed :	BLCFf
t:date for payment	kEDI5
t:date issu :	INDMa
t:date limite de	aJCI@
t:date of birth	DK7Fw
t:date of commencement	BL2Jn
t:date of discharge	CLEKa
t:date of examination	FNDGe
t:date of expiration	?HNCX
t:date of expiry	6B~A"
t:date of hire	GNBLe
t:date of issue	YA<<[
t:date of maturity	6KYEP
t:date of notice	MOBMa
t:date of offence	@MDMe
t:date of registration	<L1Kr
t:date of service	@L6Ip
t:date of statement	DLIKc
t:date of this	8KaCJ
t:date of your	=LCDi
t:date s :	7IZEM
t:date without fine	aNKM@
t:date {x} to	DODNb
t:date {x} ⏎	d9RE@
t:date ⏎ {x}	fJaN1
t:dated as of	IMCKh
t:dated chequ for	dOOX9
t:dated {x} .	CL=Ci
t:datum eerste toelat	GLBDd
t:day . ⏎	ZL@TG
t:day for payment	MC;>[
t:day for the	bLD;F
t:day in the	CODJb
t:day new day	AGF;e
t:day of travel	=KaHG
t:day up to	ZM?BT
t:day with us	;JG:e
t:day work :	HL4Hm
t:day {x} ⏎	?H76p
t:day ⏎ fri	GKL=e
t:days . ⏎	aNVW:
t:days : #	:KZKQ
t:days of grace	cHJC8
t:dc # aeaf	nLFK3
t:de # %	VM7IW
t:de # €	LM(-^
t:de $ #	jI<I9
t:de cargo :	F[@=Q
t:de facturación :	@MEGf
t:de la comunidad	VLB@P
t:de nacimiento :	>I>8n
t:de nous faire	dLHC@
t:de pago :	Ua98A
t:de validité :	<Gh;;
t:de visa b	ILGJa
t:de wit ⏎	C@J?]
t:deal on from	INEIa
t:dear customer bill	AOMOa
t:dear customer your	?H]KH
t:dear customer ⏎	FNFLa
t:dear famili ⏎	EMGLd
t:dear julie parfitt	LL>Mc
t:dear member ⏎	@L[IN
t:dear parent and	ENHb@
t:debit of £	=KKNd
t:debit order runs	9aECF
t:declaration effective {x}	NOcL=
t:declaration ⏎ your	MN@Ma
t:decorrenza {x} ⏎	ENEJa
t:deduct from your	^cBK,
t:del # al	4LEcB
t:del {x} .	9I@7m
t:del {x} al	[I=8O
t:den eingang ihrer	KM<Jd
t:deposit of #	1NCAp
t:deposit £ #	f?JG<
t:der betrag bis	eJGC<
t:der betrag wird	/aHJL
t:der betriebskosten ⏎	KNCKa
t:der klasse #	?G8aQ
t:dermot ⏎ lovely	JOKe;
t:des ecol date	gMJK9
t:die hauptuntersuchung ist	<Lb@B
t:die zeit vom	NOANa
t:direct debit :	>RKHX
t:direct debit of	<>JLj
t:direct debit on	6YI<Y
t:direct deposit on	GJDaD
t:discharge date :	9J?Di
t:dividend of #	8NKFk
t:do not have	8N>Ai
t:do so before	[NBR;
t:dob : {x}	FMcI>
t:dob {x} ⏎	;@K7j
t:doc no .	BLDKd
t:don't have to	:N>Ah
t:down for the	aLTF?
t:dram £ #	ENKMa
t:draw is on	=ND]M
t:drop off your	BMaLB
t:du {x} ⏎	[Ga<8
t:due # ⏎	BDB7c
t:due $ #	dT=4?
t:due : $	FbIGC
t:due : £	Z/D9L
t:due by {x}	7IBDj
t:due date :	k:%Z1
t:due date of	5MDBo
t:due date total	1NNMn
t:due date {x}	DC-][
t:due for renewal	;H^AJ
t:due in the	>NIV[
t:due in your	1IF?p
t:due no later	DMa9T
t:due on {x}	[KG_>
t:due receiv amount	CMKNa
t:due to be	;M6;p
t:due to you	)G;6z
t:due {x} #	9MIGg
t:due {x} $	;GNMg
t:due {x} .	.ECBr
t:due {x} delinquent	>KMNc
t:due £ #	IAD;a
t:e . by	cNHLA
t:e . until	4GWIb
t:e f .	YH8CU
t:each . ⏎	eOHE=
t:ee ee ee	=GEFc
t:eerste toelat :	GLBDd
t:effective date :	6GJCf
t:effective {x} to	LMoJ1
t:effective {x} ⏎	DEh:;
t:ein . ⏎	DLIEc
t:eingang ihrer kündigung	KM<Jd
t:el recibo de	EH@Db
t:el {x} .	7K;Dj
t:el {x} y	TL8@X
t:el {x} ⏎	ZF99R
t:electoral roll :	HKBAg
t:employee . this	IL=Md
t:employee name :	IN>Me
t:en la cuenta	ZMH>M
t:en su cuenta	RV<AM
t:enclos coupon so	dOLJ<
t:end date :	5G_FE
t:end of january	fODK;
t:end of the	dL+GU
t:end on {x}	6MgA?
t:endet somit am	5G_?N
t:ending # on	VY1GK
t:ending # ⏎	KNcN?
t:ending at midnight	DNgM9
t:ending {x} ⏎	aMNKA
t:ends at #	=Le;B
t:ends on {x}	aA<;M
t:ends {x} ⏎	cC9HM
t:entro il {x}	UG98a
t:epotnt expiry #	;A5Dm
t:est valable jusqu'au	HMaFA
t:estimat tax voucher	aMGFA
t:eur # by	aOLHA
t:eur . ⏎	aK=DJ
t:eur fällig am	<LFHf
t:euro . ⏎	JI;NZ
t:exhibit d #	HKALb
t:expect it in	<MEDe
t:expect to be	FOIGa
t:expir end of	GNaN>
t:expir on {x}	GN8Mh
t:expiration date :	=EkD7
t:expiration date d'expiration	@HDCb
t:expiry date :	AHqG/
t:f # ⏎	FNFMb
t:f . judge	BM?Id
t:facturación : del	DNKJa
t:factuur # #	<FAGg
t:fahrzeug : kombi	B>T;S
t:fake com triddel	bNKC@
t:fall away on	3LaLQ
t:fall due on	nJ8A7
t:fall to be	bNXI8
t:fecha de cargo	SW?:K
t:fecha de emisión	?F@?e
t:fecha de la	9MFHj
t:fecha de nacimiento	=H>7j
t:fee must be	eMEA;
t:fee r #	:IWKa
t:fee £ #	=LLMf
t:fees are payable	bNMM>
t:fees £ #	hMMI9
t:fees ⏎ effective	JMDKd
t:fiesta first register	KN>Md
t:file form #	UMD=P
t:file your return	;KCZR
t:filing statu d	JL=M_
t:fill in the	DOIe=
t:final date for	^JBa;
t:final payment £	?[MNS
t:finanzreport nr .	CJCLg
t:fine $ #	AHIHa
t:finish on {x}	ca7L:
t:fire station on	@J9?i
t:first aid certificate	AId>@
t:first aid course	DMEKa
t:first check cover	ALDMe
t:first half $	dKOM=
t:first payment on	eKNL<
t:first time on	Ra<IN
t:first £ #	S<@MY
t:five year .	AMfB;
t:fixed rate on	FKfN;
t:flat # #	CN?Lh
t:food hygiene certificate	INaIA
t:for # #	aL^M8
t:for # .	aN@T?
t:for # days	,HQ?g
t:for # month	2@cCO
t:for # on	:KCcD
t:for # to	bOE>C
t:for # ⏎	=M;Fj
t:for $ #	4F99s
t:for a free	AI8Im
t:for a new	CMA=g
t:for a review	7MDk6
t:for a year	CLeH;
t:for another year	DM9Ek
t:for anyone who	BKHDb
t:for detail about	MObF?
t:for five year	KNcM>
t:for good on	cCD:I
t:for it .	9MHZ[
t:for it by	HKC6a
t:for jury service	MODBe
t:for level pay	cMHA?
t:for one year	<LeH@
t:for over #	HOIBb
t:for payment :	iD>>?
t:for payment by	ELMGa
t:for renewal on	;G]AJ
t:for six month	>OZ@V
t:for the final	=aIME
t:for the first	OV6YK
t:for the flat	LJ<]I
t:for the month	BKDEb
t:for the new	@LE]N
t:for the period	6FF?e
t:for the price	>K4Dq
t:for the tax	>MFKd
t:for the time	@N^IG
t:for the winter	@LAJc
t:for the year	MDJ5]
t:for this month	SK>HV
t:for three year	4IfCG
t:for twelve month	KOeJ;
t:for two year	8KrC0
t:for which you	>NbGC
t:for year #	BM>Mf
t:for you .	;KCAg
t:for you ?	?JVSE
t:for you on	7M=cN
t:for you to	YJ;XH
t:for you until	_L]Y)
t:for you ⏎	?IF]L
t:for your favourite	>GIA^
t:for your flat	ZLbJ7
t:for {x} and	cKBO>
t:for {x} to	=J>YU
t:for £ #	4:+Nq
t:ford fiesta first	KN>Md
t:form # by	UMD=P
t:form # interest	UMD=P
t:form back by	CONaD
t:frai de #	8NKHh
t:free # gb	9Hp=1
t:free . ⏎	JODLa
t:free of charge	AI;[V
t:fri {x} .	<LINa
t:fri {x} mon	FHG>h
t:friday {x} .	8KA>l
t:friday {x} monday	GLGEa
t:friend of the	9BZ@M
t:from # :	>KK>[
t:from # am	4H:Hm
t:from # pm	>L?VX
t:from # to	<L@h>
t:from $ #	4J2Bu
t:from last year	@MM]E
t:from r #	;LFCh
t:from the date	:L]MJ
t:from us on	bJ;HD
t:from you by	nHO_%
t:from you on	aH<GG
t:from your account	f4?HA
t:from your bank	RaKD8
t:from your card	d.5HJ
t:from {x} #	GMr:.
t:from {x} .	aE<IH
t:from {x} and	>Ka=N
t:from {x} finish	ANBHe
t:from {x} till	EN:Mh
t:from {x} until	8GOYN
t:from {x} ⏎	[?a&@
t:from £ #	+DT@a
t:full . ⏎	?OMMa
t:full amount by	aOKJA
t:further to our	FOIKa
t:gas safety check	JM8Gf
t:geb . {x}	HNHFb
t:gender : male	INGJa
t:gesamt # €	dIJL=
t:get $ #	:IBIe
t:get it to	[M@T=
t:get one free	GM:Hf
t:get to us	TOEV>
t:get £ #	^LG?J
t:give again from	CMJCd
t:go off on	dJ?L@
t:go out on	OE8=a
t:go to your	;FCBl
t:goes back to	<NFCg
t:goes on until	7MTEU
t:goes out on	fH0IF
t:goes up by	@NHNc
t:good for #	<M:Ki
t:good sold are	GMC@i
t:good up to	8EV?T
t:grant for the	JNdM<
t:grant to you	FNcL=
t:grant up to	?NZJL
t:gst $ #	AMCNb
t:guarante up to	?MbMC
t:guarantee on your	?FrG.
t:guten tag frau	EK2Gn
t:guthaben # €	6GBHh
t:guthaben von #	5IFKk
t:gültig vom {x}	HKaIB
t:h # m	DNALf
t:h # ⏎	:I>[N
t:half of the	[G;4R
t:half price .	FM@Ja
t:half price on	>J?Ge
t:hall on {x}	YOI@V
t:hand over {x}	@LC<g
t:has been extend	AMgD;
t:has been receiv	dKC7E
t:has been told	<NEV_
t:has been withdrawn	GNBIa
t:has not been	lNCD4
t:has promis us	7MHBg
t:has to be	pD?a#
t:has to pay	7NEGh
t:hasta el {x}	RH<D[
t:have been due	?OLHa
t:have effect on	GLaCC
t:have it by	AJ.Sa
t:have left the	=Ng<<
t:have not been	@MELa
t:have the #	CL=@e
t:have the money	BMD<c
t:have to be	ONeL1
t:have to pay	aL24S
t:have your #	bM>?N
t:have your check	iNHC6
t:have your cheque	dNH@@
t:have your payment	cNIK>
t:have £ #	:MG@g
t:head of strategy	GNFMa
t:health ⏎ on	HLEGb
t:hear from us	aI:?I
t:hear from you	:L4eO
t:heard from you	4MiA;
t:hello dermot ⏎	JOKe;
t:hereby certify that	ANKNa
t:het openstaande bedrag	RIE?V
t:hiermit bestätigen wir	KL@J_
t:hire £ #	fGEG?
t:ho # #	INbM@
t:hold it until	TL8ST
t:hold with us	DMeG;
t:holder : you	GMaJ>
t:hour . ⏎	@ZL>V
t:house ⏎ the	_M@DF
t:höhe von #	NID@Y
t:i do my	aNGDE
t:i e .	U_UA4
t:i got your	@KE>e
t:i have it	eOOK>
t:i owe you	;MKKf
t:i'd like it	iN?>:
t:id # #	>N]NI
t:id # ⏎	[EA>M
t:id : #	ELBJd
t:id : de	GK>Fg
t:if it could	gMA?<
t:if it is	cLZD7
t:if the £	oOME1
t:if this is	jMGE7
t:if this isn't	TKD=S
t:if unpaid after	bKGJ=
t:if we don't	7MXaG
t:if we haven't	XI^6@
t:if we receive	cNNM>
t:if you book	4LA:p
t:if you can't	<N<k<
t:if you cannot	bOMI?
t:if you do	HM:ZS
t:if you have	@LWRO
t:if you haven't	;MZOP
t:if you order	=L6;p
t:if you pay	iNFB7
t:if you ring	AOMGb
t:if you sign	DOF@d
t:if you think	HOFe9
t:if you want	8NcL;
t:if you'd rather	TO^E>
t:if you're out	fLB<@
t:if £ #	UK;=W
t:ihnen # €	3KFLl
t:ihr guthaben von	AKHMa
t:ihrer kündigung vom	KM<Jd
t:il tuo abbonamento	=FZ8O
t:il {x} ⏎	OE7;_
t:important payment and	MObF?
t:in . ⏎	fOGB>
t:in a #	EMDFh
t:in advance ⏎	eL?F>
t:in an empty	^MD@I
t:in by the	bNHAC
t:in by {x}	LK>8a
t:in force until	CKZ?K
t:in force up	=LMBX
t:in from #	DN@h=
t:in full by	kLBC;
t:in full on	IF?Hb
t:in höhe von	XF?=R
t:in one go	hH=>=
t:in order until	BIe=>
t:in our account	aONN@
t:in respect of	@OZMK
t:in the ballot	?LJKa
t:in the draw	EOILa
t:in the hall	IOF;i
t:in the hut	bOHC@
t:in the last	ZK8EP
t:in the library	JPN?d
t:in the mail	6ME<l
t:in the post	8MD@k
t:in the shop	aN8QM
t:in the tin	^NLX7
t:in the uk	LON<e
t:in the week	9MI<p
t:in the year	FNBJe
t:in three lump	?OFOb
t:in time we	7NHKj
t:in use until	GN=Ae
t:in witnes whereof	DMFHa
t:in writ by	/K_KN
t:in your account	%D=?z
t:in your area	JNIBb
t:in your bank	(=96}
t:in your case	RKT?O
t:in your name	BLka2
t:in your road	OO@Na
t:in your street	KNAJa
t:in {x} ⏎	AI5:l
t:in £ #	9JKMj
t:inc . ⏎	CLGJc
t:information as of	FJ>Ld
t:information section for	MObF?
t:installment $ #	f<?JC
t:instalment # of	V??DO
t:instalment will be	)[DEd
t:instead of {x}	TM<JX
t:interest # %	aJVK;
t:interest certificate for	IN9Kg
t:interest rate #	ZN_O:
t:interest rate on	9JRLV
t:interest ⏎ file	UMD=P
t:international sdn bhd	IJGFa
t:into your account	-D@ac
t:into your bank	?ILFc
t:inv # {x}	?ONPb
t:inv # ⏎	]DD<H
t:inv no :	CKCGe
t:invoice # #	9LLEk
t:invoice # due	6LK@k
t:invoice # ⏎	7B>7o
t:invoice : #	>NIKe
t:invoice date :	bD=<D
t:invoice date {x}	bNLH?
t:invoice no .	COGNf
t:invoice no :	+KGJz
t:invoice number #	mJ@K6
t:invoice number :	aKELC
t:invoice ⏎ date	AKEId
t:ip # server	ALKNb
t:is # .	^LF7K
t:is $ #	HC.3g
t:is about to	FNcH?
t:is back from	DNIAf
t:is book for	QD//e
t:is clear by	iMBF8
t:is clos on	7J95p
t:is done on	=I_BI
t:is due .	=K]c9
t:is due at	_KF<G
t:is due back	7LAaJ
t:is due by	=aZW7
t:is due on	L8+cO
t:is due to	5Je9O
t:is effective from	HM9Ni
t:is enclos .	ZN?J]
t:is expir on	KNcO=
t:is fixed for	GNGHa
t:is for a	ELdG=
t:is for one	;LcJC
t:is for the	@NXKP
t:is free for	:L87n
t:is going to	?LOLZ
t:is good for	AMlG3
t:is grant up	?NZJL
t:is here .	VM<VI
t:is in force	<KY?N
t:is in place	=MVFR
t:is made on	ZJ=HQ
t:is need before	XN;IU
t:is not a	AJ?8h
t:is noth to	<MKIe
t:is now clos	7MF?k
t:is now due	cLIJ@
t:is now on	?MILb
t:is on its	<IA@i
t:is on {x}	FI;RX
t:is open until	;MF_J
t:is over on	K.[<L
t:is owed to	cKEDA
t:is paid by	nL<K6
t:is paid for	?M[JK
t:is paid up	BOeL<
t:is payable on	GL@I^
t:is payable to	cNEJ@
t:is ready .	9^Cc9
t:is schedul for	aBAKG
t:is set to	@OUMR
t:is spent on	aHUF7
t:is still unpaid	dNFI:
t:is to be	~E+,+
t:is to say	]NUG?
t:is up on	"=j6C
t:is valid only	?NQ@V
t:is valid till	<NgL;
t:is valid up	MOaMA
t:is your to	YLZC;
t:is your until	:LnI3
t:is {x} .	8KFHe
t:is {x} and	cLF@@
t:is £ #	v0545
t:issu {x} expiry	OP=Oc
t:issu {x} ⏎	fES6C
t:issue date :	BL>Ki
t:issue date de	>G?Dc
t:issue date {x}	]JWD@
t:ist am {x}	:KWBZ
t:ist bis zum	GLM_?
t:it . ⏎	JK68e
t:it arriv by	]NHV>
t:it at the	aOLDC
t:it back by	IJ@UW
t:it before we	cMAB@
t:it by {x}	9KG@k
t:it can be	1Lg7I
t:it could be	gMA?<
t:it ends on	HLhM7
t:it expir on	JNfJ;
t:it finish on	IL6Kk
t:it has to	NOM:[
t:it in an	^MD@I
t:it in the	SN@X;
t:it in your	3LAAm
t:it into your	=LLGd
t:it must be	]N8CO
t:it no later	aN8T<
t:it on or	WOH8Q
t:it on {x}	8M]:T
t:it reach us	lOH<9
t:it replac the	BLCHb
t:it should arrive	@NHG_
t:it should be	@OHHa
t:it stop on	0LZJS
t:it to me	kOE8=
t:it to the	DM=Oc
t:it to us	LN;g3
t:it to your	O=<Fa
t:it up by	lL:9?
t:it was a	JNBLa
t:it was due	3NHGm
t:it will be	,=O;a
t:it'll be in	<GB=i
t:its : co	FMFLa
t:its close on	>IM>X
t:its end on	FNcK?
t:its money on	:OGLi
t:its term on	BNiN7
t:its way and	CMJLa
t:jahresbeitrag von #	MaHJ>
t:john smith ⏎	;LAHk
t:julie parfitt ⏎	LL>Mc
t:just a nudge	GOgE;
t:k # ⏎	BNHAb
t:katz ⏎ date	INDLa
t:kindly let us	fME6B
t:kindly make payment	aMMIA
t:kl # ⏎	BJaDC
t:kraftfahrtversicherung nr .	JMFJb
t:krijgt € #	9JDBe
t:ksh # .	HN;@c
t:ksh # receiv	AONKa
t:ksh # {x}	dIFL=
t:ksh # ⏎	_C78R
t:kundennummer # #	=AS?T
t:kyle renshaw born	GHCFd
t:können sie bis	?LZ[9
t:l mrs d	JNCMa
t:la junta del	CLFJa
t:la période du	BMIKc
t:la sua patente	IM1Ip
t:la tua disdetta	@KB=f
t:landlord has until	CNCEa
t:lane mountain view	HN4Ni
t:last bill $	;MNPf
t:last date :	[M>KH
t:last date for	iJ[G1
t:last date without	dMIL=
t:last day :	1GRBZ
t:last day for	Z7CTH
t:last day is	;KhK:
t:last day of	#Bd5M
t:last day with	@M5Bj
t:last day work	HL4Hm
t:last direct debit	@_EJH
t:last look at	GNBKa
t:last pay increase	=LJMd
t:last payment receiv	=IMNb
t:last service :	>KX>N
t:last time on	WLaH>
t:last work day	;HdDE
t:late fee of	aKFJD
t:later than the	aOLDA
t:later than {x}	<MAS_
t:lawn care ⏎	6GBHj
t:lbs # y	HMGKa
t:le {x} .	M?V?P
t:le {x} ⏎	G=PRK
t:lease : {x}	JM:Jj
t:lease begin on	IObN?
t:lease expir on	MOdO<
t:lease is up	@KOJU
t:lease on the	=K]KH
t:lease shall be	IN;Of
t:lease shall commence	IN8Oh
t:lease term is	;LcJC
t:lease term ⏎	HL7Lh
t:leav us on	3J8<p
t:leav your account	sBAJ,
t:leav your bank	fBCY7
t:leave canada by	>Jc@?
t:leave canada on	WJ^@A
t:leave it in	fMB9A
t:leave to remain	DMeD>
t:left # ⏎	?Lg@9
t:left . it	DNdM=
t:left . ⏎	BJH@_
t:left : #	HNeJ9
t:let me have	MOI^:
t:let me know	?N?bJ
t:let the office	AOBbA
t:let us have	iI4O+
t:let us know	3LdDT
t:level pay at	cMHA?
t:levy $ #	aNKLA
t:lic : anx	HM;Me
t:licence for the	?LKKY
t:licence for your	HMaK?
t:licence to occupy	ENeI=
t:licence valid from	NN<Od
t:licence you hold	ENbL>
t:limite de paiement	aJCI@
t:list . ⏎	9L>?j
t:loan # #	aLGLA
t:loan a c	aZEM7
t:loan number :	ENHNa
t:lodg with the	KI=UW
t:look at the	@M@>g
t:look at your	<I?<n
t:look for it	RJB;Z
t:look forward to	KNFaE
t:look out for	M@:3_
t:loopt af op	AEaDB
t:lop days :	<NIOd
t:lot # {x}	AMAMd
t:lot . ⏎	DOLEb
t:lovely you're in	JOKe;
t:límite de pago	[GA@J
t:m # ⏎	UGA@V
t:m . verhoeven	DH@Cf
t:m . ⏎	>NAh:
t:made on {x}	?L_MJ
t:mail no later	BNIDa
t:mandate for cineplay	>ATK^
t:manufacturer's guarantee on	MOaN@
t:marble coat cookware	@C;Cf
t:march ⏎ #	@MILf
t:martha quilt example	@JGH_
t:masern mump röteln	HNFHa
t:material . ⏎	ANNOa
t:me by sat	GOL?]
t:me by {x}	7KFBl
t:me have it	IOIa;
t:me know by	?N?bJ
t:melden sie sich	AMBaF
t:member # #	GK=Ig
t:member since {x}	GLcI@
t:merci de nous	YJ=[5
t:mevrouw de wit	KJ3Ik
t:microsoft corporation ⏎	NNANa
t:mid term {x}	FN@He
t:minimum payment #	PJG>Y
t:minimum payment $	?;MLc
t:minimum payment £	aNKCB
t:minimum term is	HMdN<
t:minorée # €	cMJM?
t:minut of the	BMJFc
t:mise en circulation	BLCFf
t:mois de décembre	BM@Ag
t:mon {x} ⏎	IIICd
t:monday {x} .	9NDAk
t:money in by	bOLG@
t:montant : #	HACKa
t:month $ #	dLGIC
t:month . ⏎	JI.>j
t:month commenc on	7KXJO
t:month commenc {x}	FMiN7
t:month contract ⏎	eJ=@?
t:month this policy	KNANa
t:month will be	9BIOh
t:month ⏎ from	fMHI<
t:monthly amount $	bKJN?
t:monthly service fee	:MDLk
t:monthly topical parasite	GJEIc
t:mr b .	=JAGh
t:mr t .	LIJKa
t:mrn : #	IM>Fe
t:mrs d .	_I?LJ
t:mrs f .	INCKa
t:ms r .	JMCKa
t:mump röteln #	HNEHb
t:must arrive by	OM>g/
t:must ask you	PO_B<
t:must be done	ZN>XE
t:must be in	oNC@3
t:must be lodg	=L]a2
t:must be paid	cI17E
t:must be postmark	aNGIA
t:must be receiv	bI6R?
t:must be renew	ENaI<
t:must be replac	?LdF<
t:must be with	FF8G_
t:must have left	9Mi5A
t:must have the	^NIa2
t:must have your	WMD^8
t:must leave canada	>Jc@?
t:must reach the	CM7aP
t:must reach us	[J=V=
t:must tell us	FOf=D
t:n # #	8IEFd
t:n # ⏎	[Da8@
t:nachzahlung # €	V5>?Z
t:name : microsoft	NNANa
t:need . ⏎	MO?Md
t:need it by	gOI>>
t:need the $	bONEB
t:need to be	CLiS1
t:need to pay	PK?BZ
t:net # .	kIF:9
t:net # ⏎	mA95;
t:net pay #	;LHLh
t:new amount will	@MKNa
t:new balance #	QK?L]
t:new day ⏎	FJK<a
t:new lease :	LNDKa
t:new rate #	JO@Ob
t:new rate will	CIJMb
t:new year's day	VN:aG
t:new york ny	gFLF9
t:next bill around	DKDKa
t:next bill date	VIaE;
t:next meter read	BKJ@f
t:next schedul read	<C>Cn
t:next service due	>HTGY
t:night from £	DMIJb
t:no # #	@KCIh
t:no . #	M?e1D
t:no . :	6KCJr
t:no : #	8I9Et
t:no charge .	FM;Ef
t:no cs #	DKGLa
t:no earlier than	>Ma:Z
t:no join fee	@ND@e
t:no longer be	<JTDS
t:noch bis zum	CNdF;
t:not a bill	CKBCb
t:not be deliver	9MKJg
t:not be renew	AMcL@
t:not fit for	JOcL?
t:not have to	8N>Ai
t:not paid for	lOFL3
t:noth to pay	1KD@o
t:notice . ⏎	IJ;9g
t:notice date :	HMAKf
t:notice given :	AN5Hk
t:notice no .	KN>Le
t:nous faire parvenir	cKG@@
t:now $ #	?NHaC
t:now : $	AKMOb
t:now clos .	7MF?k
t:now due on	aLJKB
t:now pay noth	ENBMa
t:now £ #	TI]L?
t:nr . #	2B]BP
t:number # #	bD[A:
t:number # dc	lNGN4
t:number # deposit	=OGOe
t:number $ #	mNNM3
t:number : #	VH?CW
t:number : ⏎	<N@Nk
t:number will be	CDFFb
t:number ⏎ #	BHGDd
t:number ⏎ page	BMMMb
t:nummer valt rond	?L^=K
t:nur # €	<H8@g
t:nur noch bis	<JT;Y
t:ny # #	dGNN<
t:o # #	cG7BH
t:o . box	EK?Ib
t:o b .	DK7Hf
t:of # %	PKO=S
t:of # :	ZI8DP
t:of # euro	bF=?E
t:of # is	WK4IU
t:of # ksh	dKGN<
t:of # on	7c:LK
t:of # per	dNLL=
t:of # was	AAIMh
t:of # will	QC9G]
t:of # £	Q<JNS
t:of # ⏎	n=N/:
t:of $ #	T]G5I
t:of birth :	IM;Ho
t:of date on	ELjL6
t:of due receiv	CMKNa
t:of each month	;Y<Ha
t:of employee .	IL=Md
t:of employment :	GMCKb
t:of eur #	aOLHA
t:of examination :	JNFHa
t:of expiration date	@HDCb
t:of expiry :	MNdM<
t:of expiry date	?Ek@3
t:of expiry ⏎	:@m;3
t:of grace are	iL7F=
t:of issue :	=KKIa
t:of issue date	>G?Dc
t:of issue {x}	[H^@?
t:of it by	YN@Y9
t:of ksh #	KM9Ea
t:of notice :	MOCNa
t:of registration :	HOEOa
t:of registration {x}	JN=Nd
t:of rs #	QEJ@X
t:of rs .	RZ:_>
t:of service :	INcI=
t:of term :	EOeA@
t:of the month	aGG=G
t:of the parti	>KEId
t:of the season	;NHI^
t:of the wedd	QJ?FU
t:of this bill	9NILg
t:of this lease	IN;Of
t:of this notice	CN@]K
t:of usd #	UI:CU
t:of your account	]aEK7
t:of your passport	IOX]=
t:of your pension	:]DJM
t:of {x} #	HNDNa
t:of {x} .	KK:F_
t:of {x} to	INgM9
t:of £ #	O?<5b
t:of € #	D?J7c
t:off . ⏎	BNM@c
t:off to the	COJDa
t:off when you	ENCNa
t:off your card	O<8@^
t:off your cheque	V]JN;
t:office not later	aNCX8
t:office of the	;J@;h
t:ohne abzug bis	aJDFA
t:old lease :	JL:Mi
t:on . ⏎	EGEFd
t:on : {x}	NNH7a
t:on account £	hJLG=
t:on baggage :	DJIKa
t:on file :	=FHH^
t:on its way	2_@@Z
t:on medical equipment	DOFdA
t:on new year's	VN:aG
t:on or about	:K>=r
t:on or after	1HKBr
t:on or before	_=NM@
t:on or just	OP?CU
t:on the #	II?VY
t:on the back	cJB=C
t:on the first	mD<?9
t:on the last	-DPEi
t:on the night	BMEGe
t:on the van	SM;aH
t:on the {x}	RO=F[
t:on to it	:H?[R
t:on tuesday {x}	?NCaN
t:on us .	>NEFb
t:on your account	79f<R
t:on your card	69[4c
t:on {x} !	BMCbJ
t:on {x} #	BL>:f
t:on {x} :	GHV?U
t:on {x} ;	OC5PW
t:on {x} and	PWM4U
t:on {x} for	]N>=Q
t:on {x} or	AMFHe
t:on {x} so	ZKY3A
t:on {x} the	CHFKa
t:on {x} with	9J_DH
t:on {x} £	aFILD
t:on {x} ⏎	GX]O@
t:on ⏎ #	8BQHZ
t:one cheque by	aNNL?
t:one go by	jOND8
t:one in your	=M^@N
t:one way ⏎	FMCLa
t:one weekend :	ANEAb
t:one year start	;LcJC
t:only if the	aO[D4
t:only up to	>NO?X
t:op {x} .	[MEY?
t:open balance #	?LKLf
t:open date :	CMEHf
t:open from {x}	ZK4^I
t:open late on	3MC_N
t:open on {x}	GOEaD
t:open until #	<N=Bi
t:or before the	hOHH:
t:or before {x}	SD<8[
t:or just after	OP?CU
t:or the barcode	@OMMa
t:or this form	CNK>b
t:or transfer it	aOJFA
t:ord # reg	HMJKa
t:order # :	EONFa
t:order by noon	CNJFa
t:order date :	?aEJ@
t:order you set	UN>ES
t:original hire date	AMCJe
t:other £ #	dLII>
t:our account by	lMGI5
t:our office by	JNbP7
t:our record show	YMZ[9
t:our ref :	DMGMa
t:our term are	dOKM=
t:our £ #	VC;NR
t:out for it	4KE>l
t:out for the	SJ@GX
t:out of date	BHrF/
t:out of the	2HQm6
t:out of your	]a*DB
t:out on {x}	bHDP;
t:outside your door	DMV;P
t:over # month	ALOOa
t:over # s	;NFAj
t:over to us	RNA=Y
t:owe $ #	cKDED
t:owe you £	7KGLj
t:owe ⏎ service	>JWEN
t:owed to you	>NJHc
t:owing $ #	hHOL9
t:oyo # resort	DKGGb
t:p o .	EK?Ib
t:paga hasta el	gG=>;
t:page # of	R@#?d
t:paid $ #	*CF>w
t:paid . ⏎	bK8BC
t:paid by card	0?4By
t:paid by the	2LEDp
t:paid by you	hNGM8
t:paid by {x}	HJZ=O
t:paid days :	<NIOd
t:paid for #	EOKNa
t:paid for .	@GAJf
t:paid into your	:FHLh
t:paid on or	bMGFA
t:paid on {x}	BLFFa
t:paid to the	gNJE8
t:paid to you	,K5Gz
t:paid to your	AIGJa
t:paid up by	jOCH6
t:paid up to	<NhF=
t:paid £ #	8L=Jm
t:paid € #	>NMNd
t:paid ⏎ #	dADF>
t:painter start on	BOB?g
t:part and labour	9L_BI
t:part £ #	hKMO8
t:pass {x} #	GJ6Ih
t:pass {x} ⏎	GIFCa
t:past due after	eKBJ?
t:patient id :	FMCLd
t:patrick's day clos	FNIHb
t:pax s ⏎	IMIKb
t:pay # ⏎	@MIMc
t:pay $ #	_GC=I
t:pay at sdge	cMHA?
t:pay at the	kNK>9
t:pay by :	bNLL>
t:pay by {x}	4MIdT
t:pay by ⏎	fCML;
t:pay date :	<NIOd
t:pay it by	lHHC;
t:pay no later	jNJH8
t:pay noth until	BNIMa
t:pay online before	hNJJ9
t:pay period :	LNBNa
t:pay period {x}	;MFNh
t:pay the claimant	hMLH8
t:pay this amount	hKDA;
t:pay this bill	bOMI?
t:pay this by	eNMM<
t:pay you #	9NLKg
t:pay you the	0KKKp
t:pay £ #	a686M
t:payable $ #	ZG?:P
t:payable by you	nMLH2
t:payable by {x}	6MKId
t:payable in advance	cNKF?
t:payable in full	kOJL3
t:payable on or	VJ?@P
t:payable to the	SM@CR
t:payable to you	*J=Ew
t:payer pour le	aJGI>
t:paying your bill	bOMI?
t:payment # $	lHNN4
t:payment # ⏎	gAI@>
t:payment $ #	:j=FP
t:payment and coverage	MObF?
t:payment date :	.GKNs
t:payment due :	2<B?p
t:payment due date	Y4;>N
t:payment due on	7NNKi
t:payment is due	MaCC<
t:payment of #	hGHI:
t:payment of $	1BEIs
t:payment on account	m>KF8
t:payment term :	gKJL;
t:payment to you	2F==q
t:payment will be	;W=>_
t:payment £ #	aUA8B
t:pencill you in	FOH@g
t:period # ⏎	PL;V[
t:period . ⏎	=MXZH
t:period : {x}	@IdCC
t:period from {x}	JNlL5
t:period of charge	ELCMd
t:period of insurance	EIaFB
t:period up to	IOaBA
t:period {x} to	V?[DG
t:period {x} {x}	XF@LM
t:period ⏎ lot	>KAKg
t:period ⏎ {x}	8D4Bm
t:periodo : del	DNLFe
t:periodo : {x}	GNCLa
t:periodo de facturación	@MEGf
t:periodo facturado :	:MBIi
t:permit for the	ELbFA
t:pick it up	@M<?f
t:pick up from	>J:@j
t:pick up until	<L?fB
t:piece total #	DJIKa
t:place in the	=M_Z>
t:plan : #	8KhC<
t:please disregard the	AONJa
t:please ignore the	>OFGd
t:please let us	lNG7>
t:please make sure	aOKHE
t:please note the	5K:?n
t:please pay before	bNKN>
t:please pay by	aJIT>
t:please pay the	gMLG2
t:please pay this	aOOMB
t:please sign the	EOKa?
t:plot # b	EJ:Bh
t:plus tard le	S?ILO
t:pm . ⏎	?MH^H
t:pm on {x}	;M@>q
t:pm ⏎ to	JNj?6
t:point : #	IK?Hd
t:policy # #	KNBMa
t:policy bd #	NO<Oe
t:policy declaration ⏎	LN;Jg
t:policy effective date	AL+Kx
t:policy expir on	MOeI<
t:policy no .	<LGLa
t:policy number :	;HID^
t:policy period :	HGjD9
t:policy period {x}	IMuM,
t:policy premium $	GKdI=
t:policy to renew	KO@ZO
t:pop in and	UJ?=[
t:pos : #	DNH>i
t:pos no :	KNHLa
t:post to you	BK[9V
t:postmark no later	dNF@?
t:pour la période	BMILb
t:power of attorney	DMaLA
t:power will be	TL?B[
t:premis . #	KNANa
t:premium $ #	XEaC=
t:premium fees ⏎	JMDKd
t:premium of £	cFGNA
t:prend fin le	=D[?J
t:present cover runs	JNdO<
t:previou balance $	>KOPc
t:price is due	pID<0
t:price of #	AJBGb
t:price of one	BN?Eg
t:print time :	INLEa
t:prior read :	dNON<
t:promptly . if	bOMI?
t:purevax rabi vaccine	ILEBe
t:put it right	cNH@A
t:put you on	PM?XL
t:période du {x}	DM<Ki
t:qty : ⏎	INLEa
t:quickborn ⏎ finanzreport	FKHMb
t:r # #	iZ&2?
t:r # .	bMGDA
t:r # paid	@N@Mh
t:r # ⏎	QLD6W
t:r . ⏎	;L>Im
t:ra teresa bonfanti	GJCDa
t:rabi # :	=J3aE
t:rabi vaccine #	ILEBe
t:ran out on	DL:Jf
t:rata entro il	bKFF?
t:rate # €	iIAN8
t:rate of #	=LLK[
t:rate on your	7KcKC
t:rate shown are	@L:Ih
t:raúl prieto sanz	BL@Ef
t:re : invoice	<NNId
t:reach the treasurer	EMBCf
t:reach us .	bKCEB
t:reach us by	iF4V0
t:reach us no	WOIZ>
t:reach us on	@K?@h
t:reach you by	1J4:t
t:reach you on	=NFKc
t:reach your bank	@HHBe
t:read : #	aMOM@
t:read date ⏎	DJEIa
t:ready for collection	a;B7H
t:receipt date :	GNHLb
t:receipt no :	ELCIa
t:receiv $ #	NIK@X
t:receiv thank you	fKLO;
t:receiv with thank	BMKIb
t:receiv {x} ⏎	<HWEQ
t:rechnung # #	/F;Bt
t:rechnungsbetrag # €	bKII=
t:rechnungszeitraum : {x}	JMCIc
t:recibo de #	6KINi
t:record up to	LN?Ka
t:ref : #	DI?Kc
t:reference : #	ENDMa
t:refund $ #	>GF<g
t:registration as a	DLdK>
t:releas on {x}	1LBCq
t:rely on medical	DOFdA
t:remain $ #	KI_I8
t:remain £ #	eMND>
t:remind you that	LMdH:
t:ren # {x}	HLhK5
t:renshaw born {x}	KJEIc
t:rent # paid	<MHLe
t:rent book ⏎	@OPOa
t:rent for the	fI<;A
t:rent £ #	aJGK@
t:rental $ #	?^GLI
t:reply to this	EOEb?
t:report date :	JOGIa
t:residence premis .	KNANa
t:restmüll : {x}	HM=Kg
t:result will be	HJGJa
t:return after christma	CMEIb
t:return for the	@M@>h
t:return is due	>OH[N
t:return or this	CNK>b
t:return the sign	FONaC
t:return to you	8IB:m
t:ridgefield washington #	<LeK<
t:ridzuan # ⏎	DJFFa
t:right to use	BMM@Y
t:rijbewij is geldig	IJaF>
t:ring us by	COGd>
t:rm # ⏎	OF>?^
t:road tax on	OMY=L
t:road will be	@G;Ah
t:roll over .	;JWHV
t:roy ⏎ date	HLGJa
t:rs # .	aJCDB
t:rs # due	mMJB3
t:rs # is	gLHI9
t:rs # ⏎	a?3/O
t:rs . #	eS%X7
t:rue des ecol	gMJK9
t:runs from {x}	_G9SO
t:runs out on	JAi@<
t:runs until midnight	WNbO;
t:runs up to	?NFGa
t:régler avant le	VC99S
t:röteln # :	HNEHb
t:s # #	CN=Ji
t:s $ #	^:*PK
t:s : {x}	?MuL+
t:s avi katz	ENAJc
t:s ⏎ date	IMHHe
t:safety certificate for	MOdN=
t:said no .	eJNC:
t:sat # #	=KFLb
t:save # %	=K9@f
t:save r #	?LIKc
t:saw you on	HO@Jb
t:say so by	9LCh>
t:sc # ⏎	?ISGR
t:scaffold goes up	ANCJb
t:schedul read date	?IBHg
t:se abonará ante	<KGGe
t:se cargará en	WV=DF
t:seat # a	HJ9XS
t:second half $	ILM^@
t:second £ #	iKOM8
t:section # d	IL=Md
t:section for detail	MObF?
t:see it by	OKC?a
t:see the important	MObF?
t:see you on	:ME@i
t:sehr geehrte frau	5CP=]
t:send back the	EOHa@
t:send it back	6L_FP
t:send it before	SK<9^
t:send me your	TLBa5
t:send us a	@N?h7
t:sent to your	<K>Dj
t:sera prélevé le	GbFK=
t:server # #	ALKNb
t:service addres bill	?K?If
t:service date :	8HY@N
t:service date s	4H^CJ
t:service from {x}	HN;Mg
t:service period :	JM8Lk
t:service period ⏎	>KAKg
t:service start date	KO8Mh
t:service will be	]J6L[
t:service ⏎ next	TKB^>
t:session # {x}	BML:i
t:shall be credit	=CGIg
t:shall be for	GM:Nh
t:shall commence on	AKDMb
t:share $ #	gKNL;
t:sheet # of	:JHHj
t:should arrive by	SG=<W
t:should be finish	FNBGa
t:should be in	NLC6^
t:should be with	JK9QY
t:should reach the	:NIbM
t:should reach you	8L>=j
t:should see it	:LHIf
t:show in the	aLHAC
t:show on your	FNHHb
t:shut at #	_MA;G
t:si vous payez	e@GB?
t:sich bitte bis	=NGcA
t:sie # €	aF=BG
t:sie bis zum	FK8aL
t:sie den betrag	aHHBE
t:sie den rechnungsbetrag	aMMJ?
t:sie mir das	ZG@PJ
t:sie spätesten am	TD?VJ
t:sig ra teresa	GJCDa
t:sign and send	GOJa>
t:sign for the	CK?=h
t:sign on {x}	YN@IO
t:sign up before	ANCEc
t:sign up by	;K:7l
t:since {x} .	FKe[3
t:since {x} and	>MUaG
t:since {x} ⏎	=GD=c
t:small busines check	BKLNc
t:so could you	dNJD>
t:so if you	XOP<W
t:so that it	^NFT>
t:so that we	TM?WE
t:so you can	=NIEe
t:so £ #	dFDF?
t:soit au plus	eOCA?
t:sold are not	GMC@i
t:sort it by	kMF@8
t:souscrit le {x}	7KX9O
t:spend $ #	EMGMa
t:spätesten am {x}	9GDZZ
t:sr # %	BL:Im
t:st patrick's day	FNIHb
t:staat klaar .	8GFIi
t:start : {x}	IM?Fd
t:start date :	:KKD[
t:start from {x}	FNaHE
t:start on {x}	?M]OG
t:start up again	GOLGa
t:start {x} #	FNP>S
t:start {x} .	WI:Gc
t:start {x} ⏎	=Ej?;
t:state filing statu	JL=M_
t:state pension on	GHEJa
t:statement clos date	FOKMa
t:statement date :	KK9Gf
t:statement of account	DL>Hf
t:statement period {x}	LN:Nh
t:statement will be	>JGLc
t:statement ⏎ for	EMDMa
t:statement ⏎ from	MN>Nc
t:statement ⏎ this	IODMb
t:statu : active	FLdK=
t:statu : approv	=FCDf
t:statu d #	GK:Lb
t:stay # h	EOGNa
t:still be claim	@MLVO
t:still to come	aOLMA
t:still unpaid after	cOJJ;
t:still unpaid on	fLIJ:
t:stop work at	?NYGQ
t:stop work on	CKeG>
t:su cuenta el	UW>DI
t:su tarjeta de	GK^H@
t:submission are open	DM@]G
t:summon to appear	ANFGf
t:sunday to thursday	COGDb
t:sur votre compte	IY:SL
t:surgery : flu	HOIBb
t:svp head of	GNFMa
t:switch off on	=HSJT
t:t # ⏎	?K[JP
t:take place on	2I?Eq
t:take this from	;=JOj
t:taken care of	cMFDA
t:taken from your	Q?CKU
t:taken off your	V]@UA
t:tan wei ling	BC@Ab
t:tard le {x}	FNG>a
t:tariff finish on	MN=Oc
t:tax # %	9MEMj
t:tax $ #	aMLN>
t:tax and file	CNK>b
t:tax expir on	LNeO;
t:tax invoice ⏎	,G>@|
t:tax on the	OMY=L
t:tax parcel #	;LNLf
t:tax voucher #	aMGFA
t:tax year #	HNEKa
t:tax year ended	=MDJe
t:tax year ending	@K6Lh
t:tax year to	JN8Mi
t:tel : #	DMBKi
t:tell me by	=OYZD
t:tell us by	2JaV7
t:tell us what	GOAd>
t:ten work days	8M<Pi
t:tenancy of the	=LmM4
t:tenancy start date	EM=Kh
t:teresa bonfanti nata	GJCDa
t:term # :	CO=Ki
t:term # {x}	BN;Gj
t:term : #	l@X:3
t:term are #	iMEK5
t:term begin :	DL8Fh
t:term begin on	ANKFc
t:term due {x}	9MIGg
t:term is for	;LcJC
t:term {x} to	CN<Gj
t:term £ #	?KJLc
t:term ⏎ the	@KPMV
t:termination of employee	IL=Md
t:terug . ⏎	=JCCd
t:than you paid	dGKH@
t:than {x} .	=MBU]
t:thank for your	=LG]S
t:thank you !	=IH@i
t:thank you .	PL;QU
t:thank you for	CD8=k
t:thank you £	fFMO;
t:thank you ⏎	HKH=[
t:that fell due	<NF?f
t:that is by	QG/c=
t:that is until	ZO[A:
t:that it arriv	]NHV>
t:that was due	]N?FK
t:that was to	EPALd
t:that we have	UND]6
t:that £ #	dLGJ<
t:the # st	aLDIC
t:the # th	]C:9O
t:the $ #	<G95o
t:the agreement is	;MGJj
t:the annual meet	BONGc
t:the arrangement to	<ONNd
t:the back of	aJC@D
t:the bank holiday	NF@BZ
t:the bank said	eJDF=
t:the bank will	gICK<
t:the barcode on	9NILg
t:the book for	DOJe=
t:the card on	9^=JU
t:the card you	9M7Dn
t:the close of	fJO=;
t:the collection plann	CDKJe
t:the contract for	AMhK9
t:the date of	YK_I<
t:the day after	Mb4?P
t:the day before	nN=79
t:the day you	DPBLa
t:the desk by	NMF<a
t:the direct debit	6[ECU
t:the draw is	?NF^J
t:the due date	IMEBa
t:the enclos coupon	dOLJ<
t:the end of	]Ea9?
t:the even of	nNJC3
t:the fire station	@J9?i
t:the first deposit	>KFDe
t:the first of	i[?G3
t:the first payment	Q>GHV
t:the first time	Ra<IN
t:the first £	^=ENJ
t:the flower rota	@OJd>
t:the form by	]ME?R
t:the free #	9Hp=1
t:the full amount	aOMK@
t:the full sum	eMBH?
t:the gate on	;MUEX
t:the ground rent	]I@HI
t:the heat in	>K9Ch
t:the important payment	MObF?
t:the instalment that	dOML=
t:the insurer has	@MBGb
t:the issue of	@JXFL
t:the keys on	LLdC:
t:the last #	GM?B]
t:the last day	3Hda=
t:the last time	WLaH>
t:the lease begin	IObN?
t:the lease shall	IN8Oh
t:the lease term	6I^IJ
t:the lot .	XNJ?S
t:the mail by	=ME<h
t:the meet itself	EMHKb
t:the money by	SLC=T
t:the money is	cMII@
t:the money on	mJBA4
t:the money should	>OY>W
t:the new amount	5FHMn
t:the new one	]L=HM
t:the new price	J_a=2
t:the next one	LL?DZ
t:the night of	ZI<;S
t:the office by	WNI[7
t:the old one	HN:Mf
t:the other driver's	TM=:Y
t:the other half	gOME:
t:the other side	>MGHd
t:the other £	dLII>
t:the pawn shop	aMADF
t:the payment of	-GH=v
t:the period :	BL3Eo
t:the period ending	[KaM<
t:the post by	9MDAj
t:the premis on	;Mj?:
t:the price of	6I,Cz
t:the public on	ANFHb
t:the registry on	;LCaX
t:the relevant law	@M1Jo
t:the remain £	eMND>
t:the reminder dated	<ONIe
t:the residence premis	KNANa
t:the rest by	[NK?M
t:the right to	<NV]E
t:the school office	bNFK<
t:the season on	9KWAR
t:the secretary by	AOJg<
t:the shop .	^N^F6
t:the tax and	CNK>b
t:the tax year	>MFKd
t:the tenancy is	DNdM>
t:the term of	<MdJA
t:the treasurer by	kMA=4
t:the two year	GMaJ@
t:the validity of	BN^a9
t:the week of	3MI@s
t:the year .	cI=DD
t:the year ending	=JYIL
t:the year to	YK1?^
t:the £ #	T7.-]
t:the € #	PHB:Y
t:their £ #	PMM?V
t:there is noth	<MKIe
t:there will be	=J?@n
t:this agreement is	ELELg
t:this bill by	bOMI?
t:this bill to	6NGBl
t:this by direct	AdMG9
t:this coupon .	CM9Bh
t:this from your	a7GMK
t:this is not	@JAAf
t:this letter .	KNCb:
t:this office by	BN?WY
t:this policy will	KNANa
t:this price is	<JNH^
t:this section #	IL=Md
t:this up by	dNGA>
t:this will be	?^XLA
t:this year .	_H8LM
t:this year's cover	LO=Ne
t:three lump :	?OFOb
t:three week .	TK>@V
t:three year .	8JaFR
t:three year and	BKeK=
t:through on {x}	gLAJ:
t:ticket for the	TJY<L
t:ticket no .	<L>Ij
t:time : #	FNDKa
t:time for compliance	ZI:?W
t:time up to	aMJL9
t:title : svp	GNFMa
t:title date :	FMFLa
t:title title date	FMFLa
t:to # %	AL8Gl
t:to # :	?Ma?L
t:to # am	?J=Ai
t:to # on	9K=?m
t:to # pm	>Nb^:
t:to # ⏎	=GDYP
t:to an end	3GZ<O
t:to be clear	lNHC3
t:to be credit	aNFHF
t:to be given	aK?]0
t:to be hand	JH?aI
t:to be here	eOID<
t:to be in	kL91>
t:to be lodg	YK;TA
t:to be on	cN?V;
t:to be out	@MO@]
t:to be paid	cE@6E
t:to be renew	CMhH8
t:to be settl	uJ<7-
t:to be submitt	;K:j9
t:to be with	TK5_C
t:to clear by	hOI=@
t:to do so	AN^U:
t:to end on	8KZCQ
t:to file form	UMD=P
t:to finish on	NOANa
t:to have effect	DKdA@
t:to have it	nME>3
t:to hear from	DM@[R
t:to its close	>IM>X
t:to its end	KOgN7
t:to its natural	FOdF<
t:to keep the	UKV=O
t:to keep your	fD=9H
t:to look after	HMaKC
t:to me by	]K=LI
t:to midnight on	aOaL:
t:to pay .	iLEA:
t:to pay :	pD@E1
t:to pay anyth	<M?Be
t:to pay before	>NIFb
t:to pay by	FLD=a
t:to pay it	bKB<F
t:to pay on	]IRJ@
t:to pay r	<ONNd
t:to pay the	VK98S
t:to pay until	AOIHc
t:to pay without	^MLK@
t:to pay you	%MCC|
t:to pay £	d9>=H
t:to reach us	aJ;V=
t:to reach you	;NC?j
t:to run out	ENhH7
t:to send it	_MB<K
t:to tell you	KOV>a
t:to the card	7M7Ap
t:to the court	IOHc8
t:to the end	?LMFX
t:to the office	@OHaC
t:to the public	ANFHb
t:to this summon	EOEb?
t:to us before	@OEQU
t:to us by	aIMW1
t:to use the	BMM@Y
t:to you .	>MJEc
t:to you :	"BB>~
t:to you and	BODHb
t:to you by	%KB7}
t:to you for	>OSM[
t:to you on	:DQ2i
t:to you until	@NWa5
t:to you up	>OaFK
t:to you £	6LLLj
t:to your account	+[7Fe
t:to your bank	F:A?e
t:to your card	EKQ9a
t:to your door	EKHBb
t:to your saving	;[FLQ
t:to your visa	RW>HK
t:to {x} .	KC%[U
t:to {x} :	iMDH7
t:to {x} ⏎	a8,*[
t:to £ #	.[[ZJ
t:told to pay	SMK>R
t:told us on	KOFGa
t:top it up	jG<E;
t:top up of	7cALE
t:topical parasite contr	GJEIc
t:tot en met	L>RWF
t:total # #	CLDJe
t:total # kg	DJIKa
t:total # €	a@CKB
t:total # ⏎	fKIE?
t:total $ #	PXD9M
t:total : #	=aGGJ
t:total qty :	INLEa
t:total rs .	cMKK>
t:total £ #	M;AG]
t:toward premium due	9ME<h
t:transaction # ⏎	FOENb
t:triddel # fake	bNKC@
t:trip date :	<LbID
t:try your card	iD>H6
t:ttc : #	cRGJ:
t:turn into a	_MQI=
t:twelve # month	?L_LF
t:two bags of	JL>Ma
t:two year .	=LmH5
t:ueber internetbank vom	EMGJb
t:uhr . ⏎	?NI]H
t:uhr statt .	BIGHb
t:uiterste betaaldatum :	]I@]9
t:um # uhr	<HDEf
t:under # s	VF:CV
t:under the plan	RJ=GX
t:unihakka international sdn	IJGFa
t:unit # ⏎	9b6GJ
t:unles it is	eOBK>
t:unles you tell	;Mh;E
t:unles £ #	eNAN@
t:uns eingegangen .	DL<Cg
t:until # :	AOaID
t:until # pm	9N<Ak
t:until {x} .	3]HH]
t:up by {x}	8LD=k
t:up for level	cMHA?
t:up for the	;NJLg
t:up front .	ILE:_
t:up to #	9L^BL
t:up to date	]N]A7
t:up to midnight	aOaL:
t:up to {x}	TD.?a
t:up to £	2CHaU
t:update {x} ⏎	DMMNa
t:us by #	@OGaC
t:us by {x}	AHZ5V
t:us have this	eME=?
t:us know by	9N[VE
t:us know that	DM9Fg
t:us no later	RO?ZF
t:us on or	QN]B:
t:us to look	@NGbB
t:usd $ #	CLJNa
t:use it before	@LUCV
t:use it by	9Jd;L
t:use of the	FNjK5
t:used up to	=MO>[
t:used ⏎ accident	GE:Da
t:usual day new	DJGBc
t:uw rijbewij is	GIiD5
t:v # #	@K3>m
t:v # ⏎	KM=Nd
t:vaccine # year	ILEBe
t:valid from {x}	EIb>D
t:valid up to	DMnF4
t:validity of your	FNeE;
t:value £ #	AMaKC
t:van {x} tot	EL[=K
t:van € #	D@7:e
t:vehicle tax for	@L[JJ
t:veos : ridzuan	DJFFa
t:vic # issue	DNFNb
t:vigor hasta el	=LZEM
t:visa b #	HLHLa
t:visa b a	FKFIc
t:vo decorrenza {x}	ENEJa
t:vom {x} bis	?HUAU
t:vom {x} ist	LO=Md
t:von # eur	N=?C[
t:von # euro	S_@@B
t:von # €	P458^
t:votre compte le	NZ?7K
t:votre contrat santé	GM8Kh
t:voucher # ⏎	aMGFA
t:vous avez jusqu'au	XE<W9
t:válida hasta el	<HIB^
t:w e f	YH8CU
t:wage will be	ALJLa
t:want its money	:OGLi
t:was $ #	BM;Fc
t:was cancell on	NNANb
t:was declin .	[JG@Q
t:was due on	[MI>I
t:was due to	KO9Kh
t:was install on	NO@Na
t:was paid in	ANINa
t:was taken on	BMGLe
t:washington # next	<LeK<
t:water will be	CH:Lf
t:we ask for	gI@7>
t:we can hold	gK98J
t:we can only	<Of]7
t:we confirm that	@NBMc
t:we expect to	CMMEc
t:we gave you	6KdAB
t:we got your	9FFEh
t:we had your	@JANg
t:we have it	AMBaT
t:we have your	hKM>B
t:we hold it	bOR9?
t:we hope to	[MG<L
t:we look at	HOCEd
t:we must ask	PO_B<
t:we must have	]MPU4
t:we must receive	bOIFC
t:we need it	aOKGA
t:we need the	eNGS8
t:we need to	RNHY=
t:we owe you	/IAKr
t:we pay you	:NJIg
t:we receiv your	<KKLe
t:we will collect	WcFJ8
t:we will pay	4HGKn
t:we will send	6ILHj
t:we will take	hAMO:
t:we wrote on	@MINd
t:we'd be grateful	bMJE@
t:we'd like to	IOJ=d
t:we'll charge your	2cEIP
t:we'll collect this	=bKE?
t:we'll have the	@F=?g
t:we'll keep it	LLUa7
t:we'll take the	_9JNF
t:we'll try again	SGI?U
t:we're chang our	@NGMc
t:wednesday {x} ⏎	:N];P
t:wee dram £	ENKMa
t:week . ⏎	aKC?K
t:week before you	]L><L
t:weekend : {x}	CNDAb
t:weight : #	HMGKa
t:went through on	ALEOa
t:what you owe	kM@?8
t:what you paid	4LJ<k
t:wheeler loan xx	8LEJh
t:when to file	UMD=P
t:when you fetch	aKKIA
t:when you spend	ENCNa
t:which was due	GOBKa
t:which will be	:^>LR
t:wij verzoeken u	cKIE<
t:will be a	>KEKd
t:will be added	YB?ET
t:will be asked	]@>a:
t:will be at	6HYB[
t:will be automatically	GaJM<
t:will be back	CMKIa
t:will be bill	n=EN2
t:will be cancell	=LfJ=
t:will be charg	"uG<9
t:will be claim	>ZCDO
t:will be clos	9GXGR
t:will be collect	:]GAM
t:will be credit	9=ALo
t:will be debit	bH3DQ
t:will be deduct	1_ENV
t:will be draft	@MKNa
t:will be drawn	e?AK?
t:will be hand	6IBIm
t:will be held	<HF^M
t:will be in	%BY0j
t:will be includ	7@CKn
t:will be made	3JIIp
t:will be mail	<I=aN
t:will be off	;GI?g
t:will be on	%6F[Z
t:will be outside	GOJHa
t:will be paid	8<8Gq
t:will be post	=K=Ck
t:will be present	Z>BLS
t:will be produc	@KHM_
t:will be publish	HGENa
t:will be put	c;;@E
t:will be ready	AC=aM
t:will be releas	@IACf
t:will be renew	GM:Lh
t:will be return	>KHDd
t:will be sent	QE?DZ
t:will be shut	8I6Cq
t:will be taken	a_5B>
t:will be with	BKJJa
t:will bring it	=LF?d
t:will cease on	@EUHQ
t:will cease to	GLdG<
t:will collect £	aaFN;
t:will come on	BMJDe
t:will expire on	0<IcH
t:will go into	GCJNc
t:will go off	aBALE
t:will go to	PF?A[
t:will have the	:MHFf
t:will leave your	IfDH?
t:will no longer	9Ge@B
t:will pay the	;LHFg
t:will pay you	<LILe
t:will reach you	9M<Ik
t:will show on	?KGHh
t:will stop on	GMfL9
t:wind up on	:FYAN
t:winter fuel payment	3MEEl
t:wir bitten um	PF9^;
t:wir buchen den	bFMO@
t:wird ihnen bis	AKKJa
t:wit ⏎ uw	DAJ@a
t:with $ #	X>@;X
t:with effect from	7EWBT
t:with me by	jOI>:
t:with the employer	LNCMa
t:with the one	;^aL=
t:with us before	TL5YO
t:with us by	iI]5%
t:with us is	;LT<Y
t:with us on	SNcE:
t:with you by	)G30~
t:with you on	COGHd
t:with your salary	:CGJf
t:within # days	eB'a8
t:within # hour	>MHZa
t:work : {x}	NN:Kf
t:world book day	:I>YV
t:would be grateful	aOLEB
t:would have been	8NKGh
t:would like to	bNK@C
t:write to the	DOEb=
t:write to us	=O_X<
t:x r #	mEBL4
t:x £ #	/[CN]
t:y last done	HMGKa
t:year # ⏎	TGMa@
t:year . it	=MdG@
t:year . the	>M]JP
t:year . those	QN]J>
t:year . you	HOaL@
t:year . your	@HTER
t:year . ⏎	.H9Kr
t:year fixed rate	HO@Nb
t:year {x} to	GN2Lp
t:york ny #	gFLF9
t:you # by	>ONIb
t:you $ #	(H7?{
t:you . the	XL_@;
t:you . your	?OFMd
t:you . ⏎	OH7OW
t:you : #	VK==R
t:you are requir	TKa>?
t:you are to	bOA;O
t:you at the	)ITZa
t:you book before	ANGEb
t:you book by	5LBS_
t:you by {x}	@LGQ[
t:you can give	XOK=V
t:you can have	VN9<_
t:you can send	:NY8W
t:you can spend	=MSf4
t:you can still	NN:8a
t:you can't make	@OFbF
t:you cannot pay	bOMI?
t:you do not	4M7]b
t:you don't have	>OCFc
t:you down for	<NWQP
t:you fly home	AO7aN
t:you for settl	:MJDf
t:you for your	PH9F^
t:you have #	NIh>0
t:you have been	_LJ?J
t:you have not	SO^A<
t:you have the	MJF4_
t:you have to	QM:b9
t:you have until	iKJ2?
t:you hold for	EMgF8
t:you hold with	DMeG;
t:you in for	HOLEa
t:you leave canada	WJ^@A
t:you let us	VNSQ>
t:you moved out	JNCIa
t:you must have	7Ln1;
t:you must tell	>NdDA
t:you need not	7NIIi
t:you need to	lJBY(
t:you no later	;OZ>X
t:you on tuesday	DOHHc
t:you on {x}	=La8S
t:you order by	CNHCd
t:you owe $	cKDED
t:you paid $	:HJ>h
t:you paid for	3G;aj
t:you paid on	5MLIi
t:you paid with	ANAHd
t:you pay the	eMJJ<
t:you said you'd	eJEI:
t:you set up	UN>ES
t:you should see	7LGHh
t:you sign up	@ND@g
t:you sort it	dMCC=
t:you tell us	<MbFF
t:you that the	QMB=a
t:you through to	=LVBS
t:you to pay	NJ;<[
t:you to stay	=OgG?
t:you told us	GNAEe
t:you took out	IMfK8
t:you up to	[M_86
t:you will be	AHaEH
t:you will have	<MYGa
t:you will not	>GMDa
t:you will see	9FKNi
t:you won't be	:L6Fk
t:you £ #	0=8>v
t:you'll be paid	6FEKm
t:you'll have it	>NTE^
t:you'll have the	7MXBd
t:you're in the	JOKe;
t:you're on the	[LA=N
t:your # %	FNiN7
t:your # month	:LnI4
t:your $ #	NF9;]
t:your . ⏎	;MICg
t:your account by	,F?Ct
t:your account on	bB3@J
t:your agreement for	GMkK5
t:your annual statement	CJCHc
t:your appointment with	EKE6j
t:your autopay mandate	>ATK^
t:your bank account	6aY9L
t:your bank by	1EB7s
t:your bank on	a_4@5
t:your bank within	=JCDg
t:your bill of	Y;DMT
t:your bill promptly	bOMI?
t:your blue badge	KMaN@
t:your card .	9KTBb
t:your card again	^D;GJ
t:your card by	J;57a
t:your card ending	XWOM@
t:your card in	?OFOb
t:your card on	aGI9J
t:your card says	=DaFI
t:your card will	a_FH9
t:your check by	eOIH:
t:your check up	GNFDb
t:your cheque account	V]JN;
t:your cheque for	bNICC
t:your claim for	LNAKc
t:your claim on	>LKMc
t:your cloud storage	DEX@O
t:your debit card	a>[M@
t:your deposit of	ANHGb
t:your door by	AOD?h
t:your employer has	:N>Ge
t:your expens claim	?KNMb
t:your final bill	@NHKa
t:your first day	5I;aa
t:your form of	EOGJd
t:your free month	aG+Ec
t:your free trial	FImL4
t:your in by	aOHBD
t:your june payment	Va?<C
t:your last direct	@_EJH
t:your letter of	JMALc
t:your maternity pay	FN>Nd
t:your moor at	9MKGa
t:your move :	AJBGd
t:your name on	8N>aM
t:your new car	KK>Ja
t:your new card	CD;@d
t:your new deal	BNaMA
t:your next bill	5GDIk
t:your nominat account	:IIKf
t:your old passport	LN?Lb
t:your old phone	FL?V[
t:your pay on	5_JON
t:your payment by	cOKK=
t:your payment of	DCAGb
t:your payment on	/=HLq
t:your professional indemnity	CLdL>
t:your registration as	EMcL>
t:your return is	GOKAc
t:your return or	CNK>b
t:your right to	DNeF;
t:your salary on	4a<HY
t:your saved card	7aFIU
t:your saving account	UV?IG
t:your share of	GMC>^
t:your state pension	BGBHf
t:your student visa	HOiH8
t:your tax return	3J>aX
t:your trial of	bLXL0
t:your two year	EOaKC
t:your wage on	jD>?<
t:your £ #	Z96=T
t:your € #	cM[G8
t:zahlen sie spätesten	YKEY:
t:zeitraum : {x}	LOCLa
t:zu # %	9I:Ej
t:zu zahlen #	aHDJ?
t:zusätzliche ip #	ALKNb
t:{x} ! ⏎	aLET@
t:{x} # #	/A9A~
t:{x} # $	?DFMe
t:{x} # :	J@XPJ
t:{x} # am	6E6V^
t:{x} # b	FLbKA
t:{x} # mile	GJ6Ih
t:{x} # pm	>J>4q
t:{x} # through	HNDNa
t:{x} # to	GK>TT
t:{x} # €	h;BB=
t:{x} # ⏎	+V3Vi
t:{x} $ #	_"/?M
t:{x} . balance	aNDCE
t:{x} . first	b;?7H
t:{x} . from	:a>JJ
t:{x} . if	.J.hS
t:{x} . it	JKO<a
t:{x} . la	7L?Dj
t:{x} . no	:MD@k
t:{x} . on	0J]FU
t:{x} . pay	iMHC6
t:{x} . we	XIW7H
t:{x} . we'll	4D5Z]
t:{x} . we're	RJD?Z
t:{x} . you	eGACQ
t:{x} . your	V@:4_
t:{x} . ⏎	#?.dj
t:{x} : #	ZH@;W
t:{x} : $	cMCK?
t:{x} : £	ZK>LP
t:{x} ; the	eGTC9
t:{x} ach deposit	;MOOf
t:{x} after #	AMFGb
t:{x} and ending	RKkL3
t:{x} and ends	HNlM4
t:{x} and have	cMADB
t:{x} and open	HNLDb
t:{x} and reopen	DNDGf
t:{x} and should	@L>>i
t:{x} and the	VG04]
t:{x} and we	bKE>B
t:{x} and your	>N3]a
t:{x} and {x}	*F/C{
t:{x} at #	7?aSO
t:{x} at the	TJB:X
t:{x} date :	BL?Lf
t:{x} date due	oNKK1
t:{x} date of	GMaL@
t:{x} delinquent after	>KMNc
t:{x} from #	?LDKa
t:{x} march ⏎	@MILf
t:{x} mon {x}	IIICd
t:{x} mrs l	IL?Lc
t:{x} paid ⏎	oKB@1
t:{x} please .	DNJFa
t:{x} purevax rabi	ILEBe
t:{x} r #	&f<EH
t:{x} rechnungszeitraum :	KNFKa
t:{x} rent #	@JKLb
t:{x} rt #	EJJKc
t:{x} so the	:MJHg
t:{x} to {x}	c8<LK
t:{x} tot en	>L<Bm
t:{x} um #	BIGHb
t:{x} up to	AMaKB
t:{x} {x} july	=J<Kk
t:{x} {x} {x}	VJ;CZ
t:{x} {x} ⏎	R;Q*W
t:{x} £ #	ai.O0
t:{x} € #	g>FF<
t:{x} ⏎ #	aSf",
t:{x} ⏎ $	Wc>H2
t:{x} ⏎ a	aLZH@
t:{x} ⏎ aais	GJ?@d
t:{x} ⏎ account	BHC@g
t:{x} ⏎ amount	fLLF<
t:{x} ⏎ annual	JMIAa
t:{x} ⏎ application	ENKa@
t:{x} ⏎ balance	eKG@<
t:{x} ⏎ bill	?M:Hl
t:{x} ⏎ book	COBBd
t:{x} ⏎ check	HK<K_
t:{x} ⏎ collect	a><=U
t:{x} ⏎ concert	?LHHc
t:{x} ⏎ date	VEE6Y
t:{x} ⏎ departure	HJ@Db
t:{x} ⏎ die	EK@Bb
t:{x} ⏎ discharg	DKDCc
t:{x} ⏎ due	JD;RU
t:{x} ⏎ end	DMdJ<
t:{x} ⏎ expir	DHpD1
t:{x} ⏎ fecha	YH>8R
t:{x} ⏎ final	bHHE>
t:{x} ⏎ first	=J?<i
t:{x} ⏎ for	>N5En
t:{x} ⏎ fri	FMJCd
t:{x} ⏎ friday	ELGCb
t:{x} ⏎ instalment	dKLM<
t:{x} ⏎ last	kV>48
t:{x} ⏎ new	WH5Ca
t:{x} ⏎ next	D2]UC
t:{x} ⏎ notice	GM<Ie
t:{x} ⏎ on	FK<Gd
t:{x} ⏎ paid	:M9Fq
t:{x} ⏎ pass	HL8Kg
t:{x} ⏎ passport	AL7Z]
t:{x} ⏎ pay	dNJI>
t:{x} ⏎ payment	eBHEA
t:{x} ⏎ period	EK8Mm
t:{x} ⏎ real	IJJ@d
t:{x} ⏎ receiv	;NKEf
t:{x} ⏎ second	]DF4T
t:{x} ⏎ service	9J]8M
t:{x} ⏎ start	DNEKb
t:{x} ⏎ statement	CNJMa
t:{x} ⏎ summer	JM?D^
t:{x} ⏎ tax	ENaLB
t:{x} ⏎ term	AL9Cl
t:{x} ⏎ the	LGbBE
t:{x} ⏎ to	3CqE8
t:{x} ⏎ u	>M@Cj
t:{x} ⏎ valid	?Et:-
t:{x} ⏎ we	5JF@l
t:{x} ⏎ we'll	f7?=C
t:{x} ⏎ you	QF3XV
t:{x} ⏎ your	<JJ6a
t:{x} ⏎ {x}	KMGDb
t:{x} ⏎ £	W;EIO
t:£ # !	EMGGa
t:£ # .	_J6"V
t:£ # a	XXN4G
t:£ # and	aD@:R
t:£ # are	dNEEB
t:£ # arriv	AKEIb
t:£ # back	@LG:g
t:£ # by	R?APO
t:£ # cash	8I^EM
t:£ # come	<F<Lk
t:£ # deposit	@OOIa
t:£ # due	D<A2d
t:£ # each	ZCD=K
t:£ # fitt	CNJBc
t:£ # for	a7-QI
t:£ # goes	^@;JI
t:£ # has	lMHA9
t:£ # if	YF<4R
t:£ # in	O9>QW
t:£ # is	_[:4B
t:£ # must	lLIB6
t:£ # now	fLGO:
t:£ # of	9NaDU
t:£ # off	:MCFk
t:£ # open	bGLI?
t:£ # or	fMG<A
t:£ # paid	B8ACc
t:£ # please	pLKC1
t:£ # pp	AHKId
t:£ # reach	FGJFa
t:£ # settl	7JKIj
t:£ # this	]G==S
t:£ # through	cLCL?
t:£ # to	aBT,E
t:£ # total	>MMKf
t:£ # was	<KGMj
t:£ # when	aJHMC
t:£ # will	H]3@S
t:£ # with	VF<FQ
t:£ # within	XM=KL
t:£ # you	9NJNg
t:£ # {x}	e6?Z:
t:£ # £	MY9CR
t:£ # ⏎	TP;"a
t:ª parte il	<LFIe
t:ª rata entro	bKFF?
t:à # h	IL>g7
t:à payer pour	aJGI>
t:à régler avant	VC99S
t:à son terme	JLaJ>
t:à échéance le	=IXEO
t:überweisen sie den	gIG:A
t:überweisen wir ihnen	=MKMc
t:überweisung bis freitag	JMEFa
t:überwiesen . ⏎	@HEXT
t:€ # .	]Z81H
t:€ # by	eJD5B
t:€ # clear	?NNOb
t:€ # for	R]7AJ
t:€ # from	MZ>JK
t:€ # in	5MCBl
t:€ # is	BKCBc
t:€ # paid	=L]JL
t:€ # per	7KdDF
t:€ # until	TK;CW
t:€ # voor	<LHJd
t:€ # want	PJIa8
t:€ # will	5G=Lm
t:€ # wordt	qIGL.
t:€ # €	AHDKi
t:€ # ⏎	TUB"M
t:€ . ⏎	^S11J
t:€ am {x}	aKHMA
t:€ ist am	=MFNd
t:€ le {x}	gLJK9
t:€ si paga	MGIa;
t:€ si vous	aNKI@
t:€ wird ihnen	AKKJa
t:€ ⏎ #	cIMN>
t:€ ⏎ auszahlung	;GDBf
t:€ ⏎ bitte	gGF=:
t:€ ⏎ con	bNGG@
t:€ ⏎ der	4TFC_
t:€ ⏎ exigible	iDGJ6
t:€ ⏎ fecha	X/F?P
t:€ ⏎ fällig	aE<CI
t:€ ⏎ prélèvement	f9FK>
t:€ ⏎ total	eNMO<
t:€ ⏎ zahlbar	VD>CO
t:€ ⏎ à	oDAB1
t:€ ⏎ échéance	k==J5
t:₹ # ⏎	=FCGj
t:⏎ # #	*A6F~
t:⏎ # %	aJ/AM
t:⏎ # .	">A3|
t:⏎ # :	6I[DJ
t:⏎ # a	HKaFG
t:⏎ # b	?JoA2
t:⏎ # dob	CK:Kh
t:⏎ # e	cHLM>
t:⏎ # ksh	aIIL?
t:⏎ # n	JO3Mm
t:⏎ # nd	U]D>E
t:⏎ # rd	@aNOW
t:⏎ # st	M_B<G
t:⏎ # week	5G5dK
t:⏎ # {x}	^=)CI
t:⏎ # ª	WH?BR
t:⏎ # €	bHFMC
t:⏎ $ #	uc*3'
t:⏎ a check	DMHJa
t:⏎ a cheque	:MMJf
t:⏎ a second	bNKL>
t:⏎ aais :	GJ?@d
t:⏎ ab #	ELDKa
t:⏎ abrechnungszeitraum :	INEHa
t:⏎ account :	?MBLg
t:⏎ admitt :	GLEIa
t:⏎ all on	BCGIa
t:⏎ amount due	KGH@Z
t:⏎ annual meet	BLH:i
t:⏎ as we	EOMJa
t:⏎ at the	6NHIm
t:⏎ autopay schedul	>aJKD
t:⏎ balanc payment	bINN>
t:⏎ balance on	BHLNc
t:⏎ bei zahlung	bMIL=
t:⏎ bill date	IF7Ec
t:⏎ bill dt	@LKLd
t:⏎ bill period	=L-Kw
t:⏎ bill to	kMCH6
t:⏎ bite #	fJIL;
t:⏎ bizdate :	GIFHa
t:⏎ book #	FM@Jh
t:⏎ book by	:J[:S
t:⏎ book on	?NGLe
t:⏎ book open	HNKGa
t:⏎ can you	QNAa:
t:⏎ card expir	JIiL6
t:⏎ charge for	HKIKa
t:⏎ check date	@K?Mh
t:⏎ check in	GKHHa
t:⏎ clas #	@LfC<
t:⏎ clos :	>KA?s
t:⏎ clos date	@MDJf
t:⏎ clos for	GNGAe
t:⏎ come and	HNC9j
t:⏎ con reducción	bNGG@
t:⏎ could you	dOLC<
t:⏎ cover effective	HN@Oc
t:⏎ coverage :	<Jd>A
t:⏎ d #	;Ed??
t:⏎ date :	"B"H~
t:⏎ date and	HNIHa
t:⏎ date due	jF2a(
t:⏎ date issu	HMDMa
t:⏎ date limite	aJEL>
t:⏎ date mail	CMDKb
t:⏎ date prepar	HN@Kb
t:⏎ dated :	;B:?l
t:⏎ datum :	DH>Di
t:⏎ dd :	?HBAh
t:⏎ delinquent after	lE8I4
t:⏎ delinquent if	bLJJ=
t:⏎ deposit paid	AMOPa
t:⏎ deposit receiv	>MONb
t:⏎ der betrag	=_DHL
t:⏎ direct debit	/VGEY
t:⏎ discharg :	HMEEa
t:⏎ dob :	HI@E^
t:⏎ doc no	<MIMh
t:⏎ due :	Za*V3
t:⏎ due by	TBG/X
t:⏎ due date	W3'TL
t:⏎ due in	OII;Z
t:⏎ due on	hMFG9
t:⏎ due to	8JJ?j
t:⏎ effective :	HM>Jj
t:⏎ effective date	@K6Jo
t:⏎ effective {x}	LMkM5
t:⏎ ending balance	?LIOe
t:⏎ exp .	=DUDQ
t:⏎ expiration :	DIjA8
t:⏎ expiration date	HMaK?
t:⏎ expiry of	INaL@
t:⏎ factuur #	DKDLc
t:⏎ fait à	AJ=;g
t:⏎ fall due	gMBH;
t:⏎ fecha de	IV,]I
t:⏎ file form	UMD=P
t:⏎ final date	bLEO?
t:⏎ final day	XL@JR
t:⏎ final payment	I=KM[
t:⏎ finanzreport nr	CJCLg
t:⏎ first day	?K@=g
t:⏎ first lesson	8MMLh
t:⏎ first payment	H;HK^
t:⏎ flat #	XF-7[
t:⏎ for the	DN6Kl
t:⏎ fri {x}	IMIDa
t:⏎ from {x}	>Ha<C
t:⏎ fällig am	ZA27O
t:⏎ für die	8I[IM
t:⏎ good for	;MNI]
t:⏎ good until	GMlK3
t:⏎ gültig ab	GK9Ii
t:⏎ gültig bis	BKO>T
t:⏎ gültig vom	KLdL=
t:⏎ health form	IOKa=
t:⏎ het bedrag	=NLLc
t:⏎ hiermit bestätigen	KL@J_
t:⏎ if it	MM8Ga
t:⏎ if we	ZNaQ2
t:⏎ if you	.KSVT
t:⏎ if your	FOBd=
t:⏎ ihr vertrag	JM;Lf
t:⏎ il tuo	=FZ8O
t:⏎ in force	GJh>:
t:⏎ in your	BJHCd
t:⏎ instalment #	g?KL;
t:⏎ instead of	?N?Lg
t:⏎ interest rate	ANJOa
t:⏎ inv #	=NLOe
t:⏎ invoice #	=LIFf
t:⏎ invoice date	aC<BJ
t:⏎ issu {x}	GNaOA
t:⏎ issue date	PJ6Gb
t:⏎ it is	>O?aG
t:⏎ it was	IN?Jd
t:⏎ it will	HNCMa
t:⏎ it'll be	DKFIb
t:⏎ january £	@OPOa
t:⏎ la signature	INDKb
t:⏎ last date	kH9H7
t:⏎ last day	Q@Z/J
t:⏎ last service	CK-Ip
t:⏎ lot #	>KAKg
t:⏎ lovely you're	JOKe;
t:⏎ mail date	JNEFc
t:⏎ maturity date	;K_FH
t:⏎ merci de	PKDc9
t:⏎ minimum term	GMaN>
t:⏎ net #	5KHKk
t:⏎ net pay	=NMOc
t:⏎ next :	eD4f-
t:⏎ next bill	<MGLi
t:⏎ next due	7K;Xa
t:⏎ next inspection	>G,aQ
t:⏎ next meet	9IA^K
t:⏎ next payment	M8B@X
t:⏎ next service	CIfJ9
t:⏎ next statement	A?KDh
t:⏎ not later	lK:;1
t:⏎ not valid	GNbFD
t:⏎ notice date	@K8Io
t:⏎ office clos	9KB4p
t:⏎ open balance	ANNOa
t:⏎ ord #	HMJKa
t:⏎ our term	bOMN>
t:⏎ owing to	=OMOd
t:⏎ page #	=KDLl
t:⏎ paid by	1KKLn
t:⏎ paid in	9NMMf
t:⏎ paid to	<NBMf
t:⏎ parish hall	DNI@g
t:⏎ patient :	HMHLa
t:⏎ pay by	xKIK+
t:⏎ pay date	,JFMu
t:⏎ pay on	aNKN@
t:⏎ pay period	:L?Ml
t:⏎ pay this	bONN?
t:⏎ pay £	aOJN@
t:⏎ payable by	pKKI.
t:⏎ payable in	nNJL1
t:⏎ payable on	oKGL1
t:⏎ payable to	/KHHp
t:⏎ payment #	hHLN:
t:⏎ payment date	4ILNm
t:⏎ payment due	T3>4S
t:⏎ payment is	FaJFD
t:⏎ payment receiv	:HOOg
t:⏎ payment term	gKJL;
t:⏎ period :	GKBIa
t:⏎ period ending	HK7Ld
t:⏎ period of	<HVEQ
t:⏎ period {x}	@K%K~
t:⏎ periodo :	;L@Bq
t:⏎ pick up	CI?<j
t:⏎ please disregard	AONJa
t:⏎ please let	SN>_9
t:⏎ please pay	rKIG0
t:⏎ please remit	hKEC=
t:⏎ please sign	HOKb=
t:⏎ policy effective	DM3Mq
t:⏎ policy period	FHeD?
t:⏎ price held	?LEMb
t:⏎ print :	MNI@f
t:⏎ print date	;LCEi
t:⏎ print time	INLEa
t:⏎ prior read	dNON<
t:⏎ promoción válida	CKAGa
t:⏎ purchase date	DKFMa
t:⏎ période du	LN>Mc
t:⏎ r #	b;;BD
t:⏎ re :	AOLIa
t:⏎ real tree	@IAaM
t:⏎ receipt :	GKGCd
t:⏎ receipt date	GNHLb
t:⏎ record date	:MFLk
t:⏎ ren #	?HWDP
t:⏎ renew by	9Ik<4
t:⏎ renewal date	>IiG9
t:⏎ rent for	<MIMi
t:⏎ return to	DMCd=
t:⏎ see the	GNaBC
t:⏎ see you	<LE=g
t:⏎ serv by	HN@@f
t:⏎ service date	+Dc;G
t:⏎ service from	GN;Mh
t:⏎ service period	HL:Lj
t:⏎ session #	>LJ4o
t:⏎ sheet #	?LJJe
t:⏎ sign by	GOHGa
t:⏎ start date	?L=Ik
t:⏎ start your	DNKFb
t:⏎ start {x}	FLqK.
t:⏎ statement date	=KFIm
t:⏎ statement ending	IMFMa
t:⏎ statement period	NNANa
t:⏎ statu :	GLdI<
t:⏎ su tarjeta	IMaK?
t:⏎ suite à	9K?Il
t:⏎ tax year	HN4Ln
t:⏎ term #	:IRC]
t:⏎ term start	IOFEb
t:⏎ thank for	8JHKh
t:⏎ thank you	:JDJn
t:⏎ the agreement	5NGNo
t:⏎ the committee	]KH=I
t:⏎ the concert	?NJ>i
t:⏎ the court	9LBDk
t:⏎ the last	aMAJA
t:⏎ the lease	>KUKR
t:⏎ the new	GM8Jn
t:⏎ the next	AMKGb
t:⏎ the other	^N_G9
t:⏎ the payment	<KMLd
t:⏎ the tax	CNK>b
t:⏎ this agreement	LNANb
t:⏎ this certificate	LObK?
t:⏎ this is	<MOIa
t:⏎ this price	>MANd
t:⏎ this sum	>OKMd
t:⏎ this year's	LO=Ne
t:⏎ to be	@GKAb
t:⏎ to change	@OJd<
t:⏎ to reach	cLH8L
t:⏎ total #	gMMN:
t:⏎ total amount	lMMK3
t:⏎ trip date	?KaHE
t:⏎ uiterste betaaldatum	gFGI8
t:⏎ use by	?HI7e
t:⏎ use code	DOFGb
t:⏎ v #	BLG>l
t:⏎ valid thru	KMfJ;
t:⏎ valid till	>JOaI
t:⏎ valid to	DH^?G
t:⏎ valid until	DHJ<[
t:⏎ valid {x}	GKaK@
t:⏎ validity :	IIaBB
t:⏎ void after	=DSJU
t:⏎ vom {x}	LOALa
t:⏎ votre carte	EMgI9
t:⏎ ward #	EKHKa
t:⏎ was due	DMLEe
t:⏎ we are	KL?<f
t:⏎ we can	[L=]A
t:⏎ we have	CNDEf
t:⏎ we hope	>NMAb
t:⏎ we need	lMC=6
t:⏎ we will	@gDBO
t:⏎ we'll be	KNKCd
t:⏎ we'll collect	UbJB6
t:⏎ we'll drop	?HLJd
t:⏎ when :	VF9UM
t:⏎ wir bitten	aKIIA
t:⏎ wir überweisen	;LLMe
t:⏎ withdrawal date	gIBM;
t:⏎ you are	=Ma,R
t:⏎ you can	VG@[H
t:⏎ you have	cKL@B
t:⏎ you may	7LLf?
t:⏎ you must	TM5i7
t:⏎ you paid	2NBLl
t:⏎ you told	GNAEe
t:⏎ you were	ZN:MO
t:⏎ you will	8FCJl
t:⏎ your #	=KMJW
t:⏎ your balance	6IGOl
t:⏎ your bill	EMDLd
t:⏎ your card	VZXF@
t:⏎ your first	IK:Fg
t:⏎ your last	;gCI>
t:⏎ your licence	EMaHC
t:⏎ your new	XJ_J=
t:⏎ your next	ANKId
t:⏎ your policy	KMcL?
t:⏎ your two	INaJA
t:⏎ zahlbar bis	[B8<L
t:⏎ zeitraum :	KNCKa
t:⏎ zeitraum {x}	HM?Mc
t:⏎ {x} #	6JlJ8
t:⏎ {x} through	;KOLW
t:⏎ {x} to	<HF>_
t:⏎ £ #	a38<K
t:⏎ à payer	iHAD6
t:⏎ à régler	jG@A6
t:⏎ € #	^C7EM
w:!	7J4Gs
w:#	[DCEa
w:$	s[9.?
w:%	R?K2]
w:.	N?INg
w:?	|:-E8
w:aa	8BN>g
w:aadhaar	?LF_M
w:aais	GJ?@d
w:ab	]1D+V
w:abara	@LPJW
w:abbiamo	DNGBc
w:abbonamento	=FZ8O
w:abbuchen	>IJKb
w:abbuchung	m;AC4
w:abc	:F[CM
w:abgebucht	?_JLE
w:ablauf	LOBNa
w:able	CIS1W
w:ablesung	EGBGb
w:aboard	GM?cA
w:abonar	]H:9K
w:abonnement	DTX6L
w:about	)@P[^
w:above	ODa,L
w:abrechnungszeitraum	AG;Ah
w:abroad	SC;ZT
w:abschlag	TGF@T
w:abzug	pF;>3
w:accept	N;Nb9
w:acceptance	TJ:@]
w:acces	RDo30
w:accident	P@DAa
w:accommodation	7@ZTT
w:accord	BIYa=
w:accordance	WN:NX
w:account	gL5II
w:accreditation	?LCHa
w:acct	=^CIO
w:ach	/?HKr
w:achat	GI:Hi
w:achetée	>H9Ki
w:acquitter	lLCG2
w:acros	YI8DT
w:act	:NLMf
w:actie	>C*;s
w:action	Fa2TT
w:active	;Ea:H
w:activity	:H;Ch
w:actual	EHFCf
w:add	eE?MA
w:added	7;.6u
w:additional	ZH>CQ
w:addres	5DaIR
w:adeyemi	SF:BX
w:adjust	>OJNb
w:adjustment	9BBHn
w:administration	OJ?EW
w:administrator	?N@aS
w:admission	OD::i
w:admit	3@a7J
w:admitt	DC;>l
w:adult	BIV:Y
w:advance	m:@2>
w:advise	_O^D;
w:ae	FLHDf
w:af	V]Z:;
w:affect	6G6Dp
w:afraid	NNZ@Q
w:afresh	FNfG8
w:after	P=n6A
w:afterward	<=a5S
w:again	BDCGf
w:against	cDKK@
w:age	=I<?m
w:agency	cGXS6
w:agent	@BUMV
w:agm	L@3UW
w:ago	YOeD9
w:agre	ZPT)I
w:agree	TM>YK
w:agreement	3Er?I
w:ahead	V[5@O
w:aid	A;^aA
w:aids	=KeDA
w:aim	<JA=h
w:airline	@K@>d
w:airport	?L9@h
w:al	Z=)SK
w:alarm	QHIaF
w:alegacion	9F:m5
w:all	GJ<:g
w:alle	3D-]P
w:allen	=_EFI
w:allergi	6NDm6
w:allotment	QH^>E
w:allow	H=W+T
w:allowance	8JDKi
w:along	OB62c
w:alquiler	VKfG5
w:already	,@"6~
w:als	YAL;O
w:also	W>Jf7
w:alter	EGGEa
w:alto	8K[=W
w:altri	@H=@f
w:alway	dLW95
w:ambulance	VG@BZ
w:amend	FNFLe
w:among	8K9Jm
w:amount	jB2/M
w:ams	GNBFe
w:amy	;K=Di
w:an	K;Q_F
w:angebot	?H6@h
w:angegeben	ADGGf
w:anke	INaGE
w:anneli	-aL?O
w:annika	DLGGe
w:anniversary	GNDDc
w:announc	;K7In
w:annual	PZGh3
w:annuity	=LSD]
w:another	K;kN9
w:answer	2D-;y
w:ante	Q9MaD
w:antiviru	=G]?L
w:anträge	>LCb@
w:anual	J@AH]
w:any	A=BfQ
w:anybody	SLd>;
w:anyone	[H2d<
w:anyth	[9KSE
w:apartment	RN4Fe
w:apk	CKQ;Z
w:app	P@OVG
w:appeal	?7*oA
w:appear	OG0RX
w:appli	H?RAX
w:applicable	LN<Lf
w:applicant	7L=Aj
w:applicant's	?MHMc
w:apply	3AaNR
w:appointment	8=K[T
w:appreciate	]MB:Y
w:approv	D914r
w:approval	<Ie9C
w:apr	WD;BS
w:april	RJ9VS
w:aprè	IIg@8
w:apt	=HRBa
w:arbeiten	CFCGa
w:are	T=TVH
w:area	>ME<m
w:aren't	7MQ>c
w:around	6<A&t
w:arr	INBHc
w:arrangement	hHQ>9
w:arrear	HX1-^
w:arrest	ELJHa
w:arriv	N@.3k
w:arrival	V@0ZP
w:arrive	N:J6a
w:artikel	GM@Md
w:as	X@VFK
w:asbesto	;M[KR
w:ascensor	CLFJa
w:ash	<K?Gj
w:aside	WLJ5Q
w:ask	_>Fg0
w:asked	L;R%_
w:asking	OI7:a
w:asks	_JS;A
w:assembly	@G?]N
w:assess	XJ;?T
w:assessment	DE=YW
w:assistant	HL9Ii
w:assurance	:Hc>B
w:at	P?OQU
w:ate	ALB?c
w:atm	BHGIj
w:attend	BG%[[
w:attorney	RMeI8
w:attract	iLA@8
w:au	T9N8V
w:auction	MI4Q[
w:audition	@LAAd
w:auditor's	KM=Ma
w:auf	G75Ak
w:auffrischung	>L=aG
w:aug	JNFMa
w:auntie	8@=aM
w:aus	.7bLG
w:ausgeführt	>E?Ee
w:ausgleich	fKD<C
w:australia	<MOCb
w:auswei	VK^?@
w:auszahlung	(:65{
w:author	:KE;n
w:authoris	>LeHE
w:authorisation	HN_a4
w:authority	SHmJ1
w:auto	EZa0C
w:automatic	*i,@O
w:automatically	QO8FX
w:autopay	"ta</
w:autumn	9AP>[
w:available	N>I9Z
w:avant	L0H^J
w:ave	aIaC8
w:avec	=IV=U
w:average	<JJOf
w:avez	SC2TL
w:avis	PG@>a
w:avise	<LAd?
w:avoid	aC]L:
w:avon	4G7W^
w:award	C:KOX
w:away	I6QA[
w:b	H5aKL
w:baby	7<(Ds
w:bachelor	@K@Af
w:back	3;EgZ
w:bacs	<LEAi
w:badge	B@f9F
w:bags	8L;;p
w:bail	@CT5Y
w:bailiff	>KW=Y
w:bakery's	9JCHg
w:balance	bCU/I
w:ballot	-G/hN
w:banco	dK>I@
w:band	kH:/@
w:bank	WW7@R
w:bank's	<G^FH
w:bar	SC85Y
w:barclay	:KD=g
w:barcode	7M<En
w:barn	IHD7_
w:barnsley	HO<Lf
w:base	6F[DW
w:based	VM:GY
w:basi	?NBHb
w:batch	9B99o
w:bath	=Ha<T
w:battery	GK>T[
w:bay	6]DZN
w:baz	QFE@V
w:beach	@NVGU
w:bean	;G6aT
w:bear	WE/;a
w:becom	^GS;F
w:become	6FcUI
w:bedrag	a73*R
w:bedroom	@MBKd
w:been	B@CHh
w:bees	LKBh9
w:before	Z;QSA
w:beforehand	_LUG:
w:befristet	:DX2T
w:began	O>+<m
w:begin	;<SE_
w:beginn	;aA:Y
w:beginner	@E@:h
w:begleichen	jIC<6
w:beglichen	?NADg
w:behandlung	@KAKi
w:bei	aU<OD
w:beim	P@8:a
w:being	a8a#A
w:beitrag	>S>Fb
w:beitragsrechnung	FLDFb
w:belastung	CIIHf
w:bell	YJ@7N
w:below	YF4WI
w:bench	TG=AX
w:benefit	B=]4S
w:bent	:G[a?
w:bereit	BHEGa
w:berlin	EJECa
w:berth	iDO@9
w:bescheid	SC._H
w:beschlossen	JN@Mb
w:beschreibung	:B?<f
w:best	;G?<g
w:beste	<JTGZ
w:bestellen	DNDEa
w:bestätigen	8FNWV
w:betaal	cFBB>
w:betaald	YE:7X
w:betaaldatum	W9<AP
w:betaalt	aA/,M
w:betal	>G>De
w:betalen	U@46X
w:betrag	YX0OD
w:between	FI5Ni
w:bev	:LGFa
w:beyond	+Ji3C
w:bezahlt	5E;Dn
w:bezwaar	8F5_T
w:bhd	IJGFa
w:bic	:HMKh
w:bicycl	;NEe?
w:bicycle	8HGZ[
w:bien	SE8:^
w:big	8L:Pd
w:bij	4C4Ye
w:bike	:UW]E
w:bill	h?/;V
w:billet	:I9]N
w:bin	IBY6W
w:binnen	[D2b3
w:bins	:J=Em
w:bird	SD3=a
w:birth	9J<Mv
w:birthday	5CD&o
w:biryani	?MEIg
w:bis	K4S[J
w:biscuit	FGS@a
w:biscuit's	@FIBb
w:bit	QX]P8
w:bite	aHGEB
w:bitte	h:"o"
w:bitten	aC7a-
w:bizdate	GIFHa
w:black	:E?YX
w:bleibt	?I4:l
w:bles	^]7B=
w:blind	LM=Dd
w:block	:AUaO
w:blood	3@0aZ
w:blue	T>LIR
w:board	<=%b^
w:boat	SJ[;P
w:boathouse	GNcL?
w:body	QI=G^
w:boiler	O;>6b
w:bond	N8I8_
w:bonu	-BGXb
w:book	T<FTL
w:booking	9M8]P
w:bookkeeper	fHGM;
w:booster	:FNe<
w:borehole	TL]?D
w:born	8B5;v
w:both	[BRd4
w:bottl	>H>Mb
w:bought	J2NHZ
w:bounc	IF<Cd
w:bound	;NaZF
w:bowl	OI?BZ
w:box	&MfWU
w:boxe	3CWaH
w:boys	BMOaD
w:branch	;>9Rj
w:brandt	TI@DW
w:bras	AJC?g
w:break	G@2kJ
w:breakdown	9GmE7
w:breakfast	LH7RV
w:bremen	@GCDe
w:bridge	4@C=j
w:bring	c5*JR
w:broadband	>a[6I
w:brochure	AN=Jd
w:broken	DL?TX
w:broker	[;=FV
w:brokerage	@NOOa
w:brother	8LC;j
w:brought	OC7WW
w:brown	EMU@W
w:buchen	t<EM-
w:budget	>K?Hh
w:build	X=T0J
w:builder	JK1=j
w:built	CJ9Dg
w:burial	QLfJ:
w:burn	?JECg
w:burnley	COGJc
w:bursary	ILG@a
w:burst	<I=Bl
w:bus	M3F6^
w:buse	?GD>f
w:busines	gDB:D
w:but	VC;<_
w:buy	3>F8l
w:buyer	L?.^W
w:by	V<B^L
w:c	UFI=V
w:c'est	bI;>B
w:ca	aHOBC
w:cabin	aJB>I
w:cad	CLJNa
w:caduca	*>^<M
w:café	SG<>Z
w:cake	KE53d
w:calendar	iG6:@
w:california	CK@@j
w:call	R8QER
w:calle	<HaBF
w:came	>E+/{
w:camp	=@5hA
w:campsite	COEIa
w:can	U<D[M
w:can't	E<n]3
w:canada	IC[7O
w:canal	:EHaI
w:cancel	C?Kl3
w:cancell	>C@Hg
w:cancellation	CH<Af
w:candidat	VL>BR
w:candlelight	=D=9i
w:cannot	VGk42
w:canteen	EEE<a
w:cantine	MI?BZ
w:cap	GMZc9
w:car	/VdFL
w:caravan	^LN?D
w:card	Jaa5F
w:caretaker	GL8aS
w:cargará	TV<CJ
w:cargo	Jb=8G
w:carnet	>McY8
w:carol	9C:Jj
w:carpet	@M?S[
w:carri	4<IaV
w:carry	BDlK@
w:cars	<J6cJ
w:carte	1>aFL
w:case	MB4>e
w:cash	j5)"T
w:cashback	7K<Km
w:cashier	XG45^
w:cast	ANDBa
w:castle	@I[>L
w:cat	>D?Bh
w:catalogue	;B7<m
w:catch	BNCMd
w:category	FLE@_
w:ce	7WNVL
w:ceas	;Bv<)
w:cease	,<x6-
w:cedar	GNLJa
w:cell	FJDGa
w:cellar	@OFGb
w:cemetery	FHB<a
w:cent	9LBAm
w:center	CMLJb
w:centre	=D/Th
w:ceremony	:F9^O
w:certifi	aN_E8
w:certificate	"<tH?
w:certify	6H>;m
w:cessera	=Hd>@
w:cette	a?LU:
w:chair	HG7[N
w:chance	gMI@:
w:chang	;<K_U
w:change	8;3pM
w:chapel	EOJKa
w:charg	AwB+H
w:charge	i]H67
w:charity	>C/eY
w:chat	<OLBg
w:che	aJQ>B
w:check	EHR8a
w:cheer	8@@=k
w:cheese	BE;aV
w:chemistry	FMD=g
w:chequ	]Y7U<
w:cheque	aN2LG
w:ches	:GHBa
w:chez	5B-3u
w:chf	[H@GL
w:chicken	;JKWa
w:child	aB2>S
w:childcare	WKaC=
w:children	:JTAY
w:chimney	9LEAi
w:chinese	CODaA
w:chk	GKGDe
w:choic	>E:j:
w:choir	U@W7J
w:choose	&AYl2
w:chp	AJFFe
w:chrg	FKJKb
w:christma	N[,'^
w:church	YF9;Q
w:chèque	c@44I
w:ci	0]8]M
w:cidre	IMJIa
w:cineplay	>ATK^
w:cita	=K5Dm
w:citizen	SJ=_E
w:city	=D4@p
w:claim	(MRgT
w:claimant	IE;TW
w:clas	C5TLT
w:class	aF5<X
w:clause	QG;A_
w:clean	NCG8_
w:clear	k:69H
w:clearance	3DD=e
w:clerk	[E8,^
w:client	d@I*G
w:clinic	&?8aa
w:clock	GH=^O
w:clos	L8DN[
w:close	Y9Pa;
w:cloth	CNHEe
w:cloud	=Cd=C
w:club	H5NNW
w:club's	DLcI@
w:clubhouse	OI<YR
w:co	V9KUI
w:coach	U<2LV
w:coal	4I9<n
w:coat	UFJ@W
w:code	8?MVa
w:coffee	AH5Dl
w:cold	8LDBk
w:colin	HI>:e
w:collect	Vh&S=
w:collection	X[-CM
w:college	aEa4?
w:colour	6EZ5c
w:columbu	CECDa
w:com	HGF?c
w:coming	H>VUO
w:comme	WK4]C
w:commenc	+?>>m
w:commence	7GA?l
w:commencement	:H2Ds
w:comment	6G-uB
w:commission	3@F=e
w:commissioner	LF=aE
w:committee	HB.Sa
w:community	BE@WV
w:company	EF*:u
w:company's	AO?Ic
w:compensation	8NDIh
w:competition	?IBEb
w:complaint	EG;<g
w:complet	.CU7d
w:complete	NF4aG
w:completion	_EU?D
w:compliance	?MTBa
w:complimentary	>M;:h
w:compression	9CJLj
w:compte	He,JK
w:compteur	BHACa
w:comunidad	^K@9J
w:con	SAT+S
w:concern	9LDDi
w:concert	9=/Do
w:conclud	3Bq:4
w:conferr	<D<:k
w:confidential	=A9;k
w:confidentiality	GKCJc
w:confirm	EB"fa
w:confirmamo	FNCNa
w:congratulation	HN?Mc
w:connection	JHW?V
w:consent	5I_a?
w:consommation	BLAMf
w:constaté	dGC@C
w:consular	cIJY1
w:consulate	CIHFa
w:consult	;IXBY
w:consultation	HE3;j
w:consumer	@MJ_L
w:cont	DNKMa
w:contact	0HHWa
w:content	KCP=U
w:contest	AN8_a
w:continu	<KS?Y
w:continue	LIk>9
w:continuou	=J>Hg
w:contract	%<r7E
w:contractor	8I44p
w:contrat	aAM9P
w:contrato	-Du]%
w:contravention	DNHKd
w:contribute	JK@]H
w:contribution	kB-/N
w:contrôle	<DY8U
w:convict	EMBFh
w:cook	@E>aO
w:copi	CG6lB
w:copy	5AIVa
w:corn	RKD?Y
w:corner	UCF7Z
w:corolla	@GQGX
w:corporate	OF@Da
w:corporation	XD?BV
w:correct	RI=SU
w:correction	MI<m2
w:cost	k58FG
w:cotisation	HI@G_
w:cottage	aIG>H
w:cough	aNTW6
w:could	jA"<R
w:council	3=UBc
w:counsel	@NJJb
w:count	a>)TS
w:counter	j:FY4
w:counterbalance	9Eb<D
w:countersign	>C;Gh
w:country	<M]DP
w:county	OBE3a
w:coupon	DB"9y
w:coupée	JLCFc
w:cour	;KC=h
w:courier	3J39s
w:cours	JLG=e
w:course	"@MbV
w:court	T8HUJ
w:courtroom	=NDDi
w:cover	?:r2B
w:coverage	4=lE<
w:cp	@ABLc
w:cr	07HFz
w:crag	@OJLa
w:crat	=M=aM
w:creat	CBCBb
w:credit	(.W>s
w:cricket	XI;BQ
w:cros	]LJ>I
w:cross	5I<@r
w:crouch	FJAFd
w:crown	4ELaG
w:cs	9J2Ao
w:cuenta	_]1)=
w:cuisine	DK:?d
w:cuota	hH59A
w:current	GBV<W
w:customer	P9R7U
w:cut	m:"FP
w:cutt	IM@?a
w:cycle	:D8Gn
w:cylinder	VK=A_
w:d	@9c/J
w:d'expiration	=EWAQ
w:d'ici	dJ;Z4
w:da	e7K-C
w:dacosta	FN8aL
w:dagteken	=E<@k
w:daily	.G4Tv
w:dal	57J:d
w:damag	RMC>U
w:damage	6FF_W
w:damit	7J8Vd
w:damp	?M[DP
w:dan	0D_a,
w:dana	@H@Eg
w:danach	DFj46
w:dance	?B;Ad
w:danke	IIIIa
w:dankend	A@ADa
w:dann	]?6Z?
w:dans	_J<BO
w:dark	4GdAD
w:das	TNB/Y
w:dass	XDNX@
w:dat	ZFSQ;
w:data	7?N6a
w:date	T@J>a
w:dated	JC::o
w:datum	9CL<i
w:dauer	9I=Ej
w:daughter	GD:?e
w:dave	SG4<a
w:day	U=LTK
w:dc	dMNH>
w:dd	X;:>]
w:de	R4HSS
w:dead	0Ek=D
w:deadline	[1'aC
w:deal	/:U3]
w:dear	CMR;Z
w:death	<MaGG
w:debe	pI=33
w:debit	R~"9(
w:debt	fI2X8
w:dec	AI=@m
w:deceas	6I=Ch
w:december	IE4Bg
w:decid	AOCaF
w:decide	BK7;f
w:decision	(?SHd
w:declan	eKJ8L
w:declar	GMDMc
w:declaration	:HOaK
w:declare	ANLa<
w:deduct	Zd;D5
w:deductible	<KUGU
w:deduction	Z:/4S
w:deed	ED>Ia
w:defaulter	bNH@A
w:defence	:I4Qa
w:defendant	>G86k
w:degree	<E3a_
w:dein	;K;Df
w:del	J*NVN
w:delay	4J8Xk
w:delet	4CXFa
w:delhi	EKHKd
w:delinquent	j<2:@
w:deliver	3<MVZ
w:deliveri	>LDFb
w:delivery	::B#u
w:dem	]:H)T
w:demand	dD:>F
w:demande	8I4Q_
w:demandé	IL@G_
w:demeure	fMGJ:
w:den	[X8OB
w:denn	AMb@B
w:denpasar	HME8f
w:dental	@EZ>T
w:dep	@@CEj
w:depart	9KM@g
w:department	KB4S_
w:departure	7E6:q
w:deposit	a;=4U
w:depot	;L;Tc
w:der	]R6SE
w:derrama	aMHEB
w:des	B;LOY
w:description	7EFKq
w:deshkar	1^HKT
w:design	@I@Ae
w:desk	]Aa=?
w:destroy	=H<fK
w:detail	D5IaW
w:determination	@K>[[
w:deuxième	UKF@U
w:development	>IWEV
w:devez	oM@D/
w:devic	>ER?W
w:device	B@GOe
w:devolución	,B4aW
w:dex	HHCHb
w:di	R;Qg4
w:diary	VN7OY
w:did	"H'5~
w:didn't	<L;@j
w:die	F@O<^
w:died	BLCBh
w:dienstag	_HAT=
w:dient	dKB;C
w:dies	FBqD0
w:diesem	9YJMY
w:diesen	HMYZ;
w:diesmal	J^@GE
w:difference	S]<9I
w:digg	KM9?d
w:digital	?HQA[
w:dinner	?<7Ua
w:direct	"m"Na
w:direction	?KCIb
w:directly	?NFId
w:disability	@OANe
w:disabl	HOhL9
w:disagree	?MAj4
w:disappear	.<]ZF
w:disc	FKiE9
w:discharg	VC38d
w:discharge	RD*^O
w:disclosure	FKEIe
w:disconnect	9FLG]
w:disconnection	tMBB-
w:discount	Z?K2Q
w:dishwasher	>JB@g
w:dispatch	?FCDh
w:display	>IQ<a
w:disposez	Ta<Y9
w:dispute	POJ_;
w:disregard	#K@=~
w:district	2E4*x
w:dit	SB>7Z
w:diversion	@M8Mj
w:dividend	%GA?v
w:diwali	9K?eD
w:do	UAK_@
w:dob	8?.9v
w:doc	;MHMi
w:doctor	;KRYO
w:document	.@;^Z
w:doe	INIKa
w:does	[C]+C
w:doesn't	]LL^:
w:dog	@EQ>^
w:dogs	BLJLa
w:doing	[N=Ja
w:doit	WNZ>@
w:dollar	aD;*R
w:domain	>I]?M
w:don't	G;XKQ
w:donate	@MBDb
w:donation	5a>5c
w:done	G6QPS
w:door	>>@%r
w:dos	cL;6J
w:dose	*81gP
w:dossier	.I;e]
w:double	->(_a
w:down	S;VEM
w:download	=Lca1
w:dr	S46?^
w:draft	^?/SE
w:draw	V@LMN
w:drawn	a<:CI
w:dres	>G=>f
w:drink	4EG4l
w:driv	6EcTE
w:drive	3=e=O
w:driver	[F4VN
w:droit	=IEAf
w:drop	U6;^J
w:dropp	UAL>Q
w:dry	1EX:a
w:dt	aA@9K
w:dtap	CLHJa
w:du	>EOPa
w:dublin	=M8Cp
w:due	_78f<
w:dues	aZ/%H
w:during	CN?Dh
w:duty	SEK8U
w:dwarka	EKHKe
w:décembre	>K@aM
w:délai	Yaa:7
w:déposer	]L?X@
w:día	N:f7B
w:dû	aKIM@
w:dürfen	RN_>;
w:ea	EMFGf
w:each	cV:O@
w:earliest	4H3Za
w:early	"A8Xt
w:earn	*DX:^
w:earning	:LD[W
w:east	KJM?Z
w:easter	=GJV[
w:easy	JLEbB
w:eat	@I;Lf
w:ed	dJCB?
w:edition	@B@De
w:edwin	AMGEe
w:ee	>EA?h
w:een	+;HWZ
w:eerste	>KIJd
w:effect	7=],W
w:effective	ABE@f
w:effectué	:I<@k
w:eft	WCA8R
w:eight	EDU>Z
w:ein	XcNG5
w:einddatum	@?n<1
w:eine	J<STK
w:einem	FK=Fc
w:einen	:KODa
w:einer	]Fa96
w:eingegangen	BIMEa
w:eingeht	jIA=9
w:eingezogen	Sa6?;
w:einlösbar	:Eb;I
w:einspruch	CJ?g6
w:either	XIW@H
w:el	O5O?V
w:election	1GM7a
w:electric	MI?:d
w:electrical	CKV<V
w:electricity	D:TMT
w:electronic	5HLaM
w:eleventh	7KBHl
w:elle	1Wa9L
w:else	WG]N4
w:elternabend	=F@YR
w:email	(EYbP
w:embassy	^JC6M
w:emergency	4@FAo
w:emi	^U:BD
w:emisión	>F@?g
w:empiezan	EJBAa
w:employ	UL?Ba
w:employee	=H?Ek
w:employer	#E95~
w:employment	:DT>Y
w:empty	BCcCP
w:en	LOLj:
w:enclos	?D@]U
w:end	D9i5C
w:ende	O?];@
w:ended	9A>4q
w:endet	A0aMF
w:ending	BKb:L
w:endorsement	AI>Gd
w:ends	)5n2F
w:endur	DLBDe
w:energy	^M?6O
w:engineer	(CUQX
w:enjoy	)BZ.j
w:enough	PXB>S
w:enrol	MK>RV
w:entfällt	JA@_O
w:entgelt	FLKLb
w:entitl	,If<N
w:entre	0E7Qd
w:entri	iDW29
w:entrichten	_J@AF
w:entro	c?R]%
w:entry	X>UEK
w:envelop	CL>6f
w:envelope	qFWR#
w:equal	]E?]6
w:er	I:QMS
w:erfolgt	9KDEh
w:erhalten	.;P7g
w:erlischt	CFhE7
w:erneuert	@MIOb
w:erreur	OK<LW
w:error	CI6b[
w:es	B:aIK
w:essensgeld	BaHDD
w:est	96FBk
w:establish	@K9Jk
w:estará	DL<Fc
w:estate	OH:=X
w:estimat	/A6We
w:estimate	6G,To
w:et	I6JaL
w:eur	j=&MC
w:euro	ZX%*P
w:evaluation	CNGId
w:eve	VME@P
w:even	G;IYP
w:event	9IK^M
w:ever	EDD2f
w:every	IaBMO
w:everybody	BFO<a
w:everyone	OD37d
w:everyone's	bNED@
w:everyth	OC+5k
w:evidence	=N?[]
w:ex	4D7>o
w:exam	N@>bC
w:examin	?IGEb
w:examination	VD4bA
w:example	":W*~
w:except	OK8Ef
w:exception	RJ=[K
w:exces	a>/=L
w:exchang	>F8Bl
w:exchange	9H0>u
w:exclusive	=NR=Z
w:exe	7;h;:
w:execut	7GK?e
w:execution	BLDJc
w:exempt	@MCZU
w:exemption	9FiK;
w:exercis	6J7Bq
w:exhibit	HF6<h
w:exhibition	UG,:i
w:exigible	i@;F:
w:exit	/?YWU
w:exp	(.j-A
w:expect	P43"h
w:expens	<JJMf
w:expense	YJ[G>
w:expir	03v&@
w:expiration	+;v23
w:expire	6.kS8
w:expiry	"7~0)
w:expres	?JGGa
w:extend	NDj49
w:extension	GKOi7
w:extinguisher	FNfH:
w:extra	D>CMc
w:extraction	FLEJb
w:eye	GGAf@
w:f	G7Q>]
w:faciliti	@LI:c
w:factory	TNS@Q
w:factura	5J>aJ
w:facturación	?LDGg
w:facture	JA,7i
w:factuur	DKCKe
w:factuurdatum	>@?@e
w:fahrzeug	AHU9[
w:fail	W@NHL
w:failure	>M:Dj
w:fair	=A/Wk
w:faire	XGTW4
w:fait	;E87m
w:fall	d9^(;
w:fallen	ZK;DO
w:famili	aKC8O
w:family	P:XOL
w:far	3Ga<Y
w:fare	eDD-J
w:fargo	?CFJc
w:farm	CGCLa
w:farmer	SF<AS
w:faro	JN?De
w:fast	4EEX_
w:father	@LILb
w:fault	:NT@a
w:favour	_FV9I
w:favourite	>GIA^
w:fax	<JICg
w:fb	HN=Kd
w:feb	bJDAE
w:february	_FX7@
w:fecha	WI6TN
w:fed	DLILa
w:fee	rN&%K
w:feed	bK>HB
w:fees	y;=";
w:fell	7ELRa
w:female	??<?d
w:femi	MEB?a
w:fence	6F<;k
w:fermée	FCDIb
w:fernfest	=>=h9
w:ferry	HI.8n
w:festival	HJ2Am
w:fetch	7DV]R
w:few	:JOCa
w:fh	<I]CO
w:fibre	Y@9@Y
w:field	8M]<O
w:fifty	8IYGT
w:figur	:FCT_
w:figure	W_<DF
w:filed	9HPaH
w:filing	HD3j6
w:fill	IBJl<
w:film	7J@>i
w:fin	@3URK
w:financial	@LAQe
w:finanzreport	CJCLg
w:find	TBM1Y
w:findet	BHFBf
w:fine	l<5"B
w:fingerprint	6L>dL
w:finish	.6i"T
w:fire	5AZ.a
w:firm	OEN<T
w:first	XT89U
w:fiscal	CL?If
w:fit	XCaH>
w:fitnes	@JHB]
w:fitt	A;(&v
w:fitter	FJ9Wa
w:fix	_Ef21
w:fixed	G>p@9
w:fixture	<K8Hj
w:flat	>>gOD
w:flight	/EQXT
w:flood	;GJ?a
w:floor	<A/Tg
w:flower	>K7U_
w:flu	7L8cQ
w:fly	8@_aD
w:flyer	?L@Df
w:flying	XG:;T
w:fob	=F]CK
w:fois	7KaJT
w:follow	T?=@]
w:food	9@L[V
w:force	1C^/P
w:forderung	;JKNd
w:forecast	YL@EN
w:forfeit	QFa:E
w:forget	NGI-a
w:forgiven	ANLLa
w:form	/A1tN
w:formaliti	PP@Pa
w:fort	@LB>f
w:fortnight	NaTD?
w:forty	5LZ7g
w:forward	9A1]^
w:found	b;B,L
w:four	K8SIT
w:fr	=J@cA
w:frai	IF3XT
w:fram	;IUBU
w:frankfurt	@GHDg
w:free	'NGFm
w:freeze	OJ?L_
w:freiburg	EIAEb
w:freitag	ULY?E
w:fresh	6Eg;B
w:fri	a8Ha3
w:friday	O;HTO
w:friend	-DePI
w:frist	f=P;9
w:from	UKJ=X
w:front	iFJ0K
w:fuel	RBE0Y
w:full	XF]D>
w:fully	0HN?]
w:fund	c/Y#E
w:funeral	H?62e
w:further	[=QBR
w:future	VNFY9
w:fx	BLILd
w:fällig	g(Je%
w:fälligkeit	W?>BS
w:fälligkeiten	dDHI?
w:fünf	AJaCD
w:g	=>O0g
w:g'day	@HKGY
w:ga	]G9S@
w:gal	;HBBo
w:gala	MK@?^
w:game	5ID@n
w:gap	aN9YF
w:gaps	?NCGc
w:garage	MBR3U
w:garanti	aMG=C
w:garantie	:Et;.
w:garden	:8F-j
w:garside	KMGAa
w:gas	M9HD]
w:gate	S=^"P
w:gave	8B]0Z
w:gb	2=g0G
w:gbp	=MBDf
w:geb	FJAFb
w:geben	SKZU:
w:geboren	>B9?l
w:gebucht	EOKLa
w:gebühr	:J@Ai
w:geld	k:4?=
w:geldig	8<Z8Q
w:gemeente	EH;_M
w:genau	^LaD7
w:gender	AD9:i
w:general	>JOYQ
w:generat	LI?<d
w:gentlemen	;KeF?
w:geschlossen	GL:Ef
w:get	N>>Fa
w:gets	p4U*5
w:gett	D>S[H
w:getyourguide	EJECa
w:gibt	;J7Sb
w:gift	7V"6s
w:gigoptix	GNFLb
w:gilt	MAY1R
w:girl	GI@<d
w:giro	Z>BFM
w:give	W9aHB
w:given	H<P?[
w:giving	/^U9T
w:glad	aN=FY
w:glas	FG6;g
w:goes	U6GSO
w:going	T6Q4R
w:gold	2GU:W
w:golf	]J[I>
w:gone	"=_ZO
w:good	O=e=B
w:goodbye	1Fa=M
w:got	:WMRZ
w:graag	eC5Z4
w:grab	LK>3a
w:grace	yB<4%
w:gracia	SC9=X
w:grade	<F4Ve
w:grange	9L8@r
w:grant	9:a-Y
w:gras	KM<Aa
w:grateful	fKA9B
w:gravel	SI>@T
w:green	1CfJI
w:greenleaf	8@FFg
w:grey	?KEHc
w:gros	8F>Fj
w:grote	;E<>o
w:ground	W]+IJ
w:group	8HF7g
w:grove	KOFJa
w:gst	CH@:l
w:guarante	1Em4<
w:guarantee	(>x63
w:guichet	aMIG?
w:guilt	aNFFD
w:guitar	ON?Ia
w:gunroom	OP@Ma
w:guthaben	0EAIr
w:gutschrift	6E=>o
w:gwen	QM<Qa
w:gym	6^ZDC
w:générale	AH=:g
w:gültig	.?^*R
w:gültigkeit	EHeG9
w:h	@:E]R
w:ha	6J6<o
w:haben	8@E1n
w:had	#T6Pq
w:halben	AJF;a
w:half	r:#SA
w:hall	@:B[Z
w:halv	[H@DK
w:hamburg	EL@Bd
w:hammer	<JFLf
w:hamper	1a<B^
w:hand	X9HIO
w:handl	@NJLd
w:happen	ia23G
w:happy	^J48X
w:harbour	X8O6S
w:harbourmaster	VKH@U
w:hard	<M<Dh
w:harold	AIDGa
w:harvest	4>=8o
w:has	EAG>i
w:hasn't	jL71Q
w:hasta	Q5TQF
w:hate	ZLaI9
w:hauptuntersuchung	7Fj-D
w:have	X;JYG
w:having	YH4]F
w:hcp	BJCGc
w:hdfc	DKLLd
w:he	NB4K_
w:he's	dH9V?
w:head	PGE7a
w:health	%YEfN
w:hear	>=F_V
w:heard	+HI;g
w:heat	T@E3Z
w:heater	>^DFS
w:hebben	8H?W_
w:hebt	6FT;X
w:hecho	;LGGj
w:hedge	9D6Rg
w:heeft	=>K4a
w:held	Q=@D[
w:hello	JD]:M
w:help	^AU4D
w:henrik	?JDJc
w:her	[:AIS
w:here	W@K3Y
w:here's	MaEGG
w:hereof	aL9CM
w:heritage	9HZ:a
w:hers	3M=Go
w:het	T1HTK
w:hexavalent	?HH?i
w:hiermit	TH6ZK
w:high	GGA<e
w:him	:?2Rk
w:hire	SWW&H
w:his	L?IMU
w:history	0@;>t
w:hiya	6EN=c
w:hm	[I=AQ
w:ho	ILeF=
w:hoa	<I@=g
w:hold	P9_W<
w:holder's	DFeB9
w:holiday	aJ++X
w:home	@?AQb
w:honour	QF]6E
w:hook	ONY=P
w:hope	LE,1k
w:hospice	[=8aB
w:hospital	U@WTC
w:host	MIB;_
w:hot	5@U<Y
w:hotel	c7)LK
w:hour	+DNZa
w:house	Q>aMC
w:household	>L<>i
w:how	Yf0XA
w:hr	>IKbH
w:hrs	E=MYO
w:htm	HHCHb
w:html	LLJAc
w:http	<NLOd
w:hull	CMEDb
w:hundr	*JL:k
w:hurry	]C<9Z
w:hut	VJUX@
w:huurcontract	@He@>
w:hygiene	DMaBD
w:hygienist	CH?[N
w:höhe	KA?=_
w:i	XMD1V
w:i'd	pHCK3
w:i'll	X?#(b
w:i'm	OA7"m
w:i've	KIB2c
w:iban	6HFCp
w:ich	j?*J@
w:id	.EObQ
w:ie	BB:<i
w:if	a@Jk2
w:ignore	6E05v
w:ihn	TU^7<
w:ihnen	9:-7v
w:ihr	"1t=F
w:ihre	P%eH@
w:ihrer	=Ba:O
w:ii	FK;Bd
w:ik	SJD=Z
w:il	K,TXG
w:ill	:KGV]
w:im	US/WH
w:immer	UW?AH
w:important	MObF?
w:importe	IW1VQ
w:impos	<E=<l
w:in	O?EXX
w:inc	AKFFm
w:incasso	YMB[@
w:inception	YE7@_
w:incident	HLCFe
w:includ	I8TIR
w:include	;MEAi
w:incom	BKMOb
w:increase	TG<GV
w:indemnity	KLcK;
w:informamo	D?ZES
w:information	LWU=G
w:ingegaan	KJ3Ik
w:ingresaremo	3MJCn
w:inr	]@DMI
w:inscription	>HGAb
w:inside	FJU=R
w:inspect	4C5@t
w:inspection	&6ZKZ
w:install	;EB@i
w:installation	>NIAc
w:installment	Q7UDQ
w:instalment	nG%0B
w:instead	S;"[X
w:instruct	kL;B7
w:insur	4?k2B
w:insurance	:3s-C
w:insurer	0DW,i
w:intend	4N]GY
w:interest	ZFU.M
w:interim	aJ[J=
w:internet	;HDCm
w:interruption	9G]FY
w:interview	=G-^S
w:into	9;T>b
w:introductory	1DhBB
w:inv	5GCEn
w:inventory	CKDFc
w:investment	@LHLf
w:invit	9JCUZ
w:invitation	9H3Lo
w:invoice	U=&0c
w:inès	FJEIa
w:ip	BLLLb
w:is	RKV<S
w:ish	:GT?]
w:isn't	Y>[9E
w:iss	?GQEW
w:issu	)AL2v
w:issue	F?M=a
w:ist	N3KWQ
w:it	a=aK8
w:it'll	/hHUQ
w:it's	L<]UC
w:item	0A:hP
w:itemiz	GNI@a
w:its	CLY1X
w:j	8G=<u
w:jaarabonnement	YHf=2
w:jab	<HDZV
w:jahr	VVZ9@
w:jahresbeitrag	Qj=<1
w:jan	OA==^
w:january	T;9E[
w:january's	cOJL=
w:je	W4POG
w:jo	<AO;_
w:joan	IE<WW
w:job	1IS5i
w:john	FMGLc
w:join	4T2)u
w:joseph	:L@S]
w:jour	aC8XJ
w:journey	>H^VB
w:judg	BLDDg
w:judge	WJ;=S
w:judgment	8KBYf
w:jullie	;EQTO
w:jun	VB67Z
w:june	2a@GK
w:junta	?ICEe
w:juror	?KB?f
w:jury	:EKZV
w:just	?JaUG
w:k	=?c2M
w:kan	:C7g@
w:kann	AK@f8
w:karim	XJ;IY
w:karte	NF4@j
w:kartenzahlung	EJEId
w:kaution	aG:>M
w:keep	i5Z@9
w:keeper	RK<Bb
w:kein	bMG=I
w:kennel	:NLTZ
w:kept	RG:VW
w:kerb	@Ja^7
w:kes	lB:B5
w:kettl	@K?Ki
w:kettle	SG3_K
w:key	W<aK>
w:keys	9BmUB
w:kfn	GLCHd
w:kg	[G?AM
w:kick	YD=?U
w:kids	I;>=d
w:kind	ZMUU=
w:kinderen	7I<Ta
w:kindly	d>Gb0
w:kit	kKEA8
w:kita	8aFIL
w:kl	UG9BW
w:klasse	>F4[T
w:km	??>Pa
w:knee	AKADj
w:knock	_H8@L
w:know	1D_e9
w:known	8LRHZ
w:kommt	7<8Ij
w:komt	^I:WB
w:konto	^M04O
w:kontoauszug	FMGKb
w:kontostand	6C:Aj
w:kosten	bIR<9
w:kowalchuk	<F_EH
w:krijgt	6E96p
w:ksh	aC51K
w:kundennummer	AF?Dd
w:kw	=INLe
w:kx	>DH=d
w:können	PCaP:
w:kündigen	OLc<8
w:kündigung	(=nQ5
w:l	LCO:Z
w:l'amende	a?4/a
w:laat	<JAf>
w:lab	WN@>Y
w:label	MH:g:
w:labour	3DU5]
w:ladi	aIdA9
w:lake	DNADa
w:lamb	[K:CS
w:lamp	4J8V^
w:land	D?(Gp
w:landlord	a=7-Q
w:landlord's	WJ2GY
w:lane	OBJ4a
w:lang	AJDBf
w:lange	7Lf;I
w:lantern	:H:;m
w:laps	,6n,H
w:lapse	4?e<@
w:large	?F?>e
w:lastschrift	)q<@;
w:late	a66.U
w:later	b8TR5
w:latest	m?=H>
w:launch	=G7El
w:lave	>GI:a
w:law	SKYQ<
w:laws	IO@Gd
w:lawyer	YM?FP
w:lawyer's	GJ:?d
w:lbs	DICCd
w:le	E>NBa
w:leaflet	HL9Ih
w:league	>KPC_
w:leak	HH:?e
w:learn	>K4^T
w:lease	=Km,?
w:leaseholder	bIB^9
w:leav	S0DFW
w:leave	TUV]4
w:leclerc	?J[FJ
w:lectur	>KJKb
w:ledger	aJ?DE
w:leed	<J6Ar
w:left	::bEP
w:leider	=JNE_
w:leistungsdatum	>GBIi
w:leisure	LOHEa
w:lena	CMEHa
w:lens	?Ig>A
w:lent	:L<Cj
w:leo	=KCEi
w:les	W>:KP
w:lesson	I8>_V
w:let	L?Zg,
w:let's	eH?U/
w:lets	TLfB8
w:letter	H@?M^
w:lettre	6Kn66
w:letzte	dEAF=
w:letzter	b<H;;
w:level	<EW9W
w:levy	j<.9E
w:lhr	DJ>n3
w:liable	UM;CZ
w:library	>=GS]
w:lic	HMFMa
w:licence	>6y";
w:licens	/5S@c
w:license	;L[IT
w:lien	dHI>A
w:lieu	JF6RY
w:life	H@FcI
w:lifeboat	9LGCe
w:lift	O?96e
w:light	LZ5>V
w:ligne	X[8TA
w:like	a?O[6
w:likely	AMHLb
w:limit	O?P8V
w:limite	l?M?2
w:lindqvist	LJhF5
w:line	=>[*a
w:link	8BLVa
w:lis	DJ>n3
w:lisbon	KLP>a
w:list	I<HL[
w:listen	CO<bC
w:litr	7KA/q
w:little	FBW,^
w:live	N=@-c
w:livraison	CK@?e
w:llc	<HNG[
w:llu	aD?CA
w:ln	@OZMO
w:load	I@D4d
w:loan	g@=PF
w:location	>K[IR
w:lock	<;Za=
w:locker	)BaQN
w:lodg	B5IaT
w:lodgement	9GHKj
w:log	=M@V[
w:logement	FKaIA
w:logg	9IHG_
w:long	aG>NR
w:longer	O>u=.
w:look	:9IX]
w:loopt	:>a1Q
w:lorry	KFT=W
w:los	FHW6X
w:lose	OHW;K
w:loss	PID<Y
w:lost	E;n&C
w:lot	]A'6b
w:lots	[NE:Z
w:lottery	fAHI;
w:love	aE9TN
w:lovely	>M<dM
w:low	;JQ;a
w:lower	KJb<C
w:loyalty	CD6<m
w:loyer	WT5AO
w:ltd	6;<Ev
w:lucky	9J=Dj
w:ludlow	IM<Ge
w:lump	LJ;Ba
w:luna	BNeJ=
w:lunch	2C<9o
w:läuft	1;k4<
w:límite	eA@A>
w:m	,:bJP
w:maak	^JBV;
w:maar	AIADe
w:machine	9DHKa
w:madame	SI>HV
w:made	B@6Ni
w:mahnung	DKAId
w:mail	9:SP^
w:mailbox	YGbF:
w:main	8KG9k
w:maine	UMD=P
w:maintenance	U;L=R
w:mairie	aB@AN
w:maison	<K?=h
w:make	pGBL7
w:maken	WD:WI
w:maker's	BObHA
w:male	>=5=j
w:malta	SM>H_
w:mam	DN@]L
w:man	aD50W
w:manage	^DBX?
w:management	[=7QM
w:manager	0?P=b
w:mandate	S==UZ
w:manor	=KICh
w:manque	^J8a3
w:manufacturer's	EKAHc
w:manuscript	?MEVQ
w:mar	O<4:a
w:march	SD_@H
w:mardi	CMDEg
w:margaret	HEaW@
w:marina	=ISCS
w:marine	ANDHe
w:mark	AG@7i
w:market	OEZ?M
w:marri	69/1s
w:marriage	@NEMd
w:mars	ZE:?P
w:mart	ZJ<9[
w:mastercard	fZ6L6
w:match	OHD4a
w:mate	V<S<L
w:material	OI;?]
w:maternity	:KQI^
w:math	8IP;a
w:matrícula	hE?/G
w:matter	kL8>@
w:mattres	4IK;f
w:matur	RD];C
w:maturity	=9nN7
w:maureen	;N[OM
w:max	<HAVd
w:may	P@<Q[
w:mayor	@MOZK
w:mckinnon	CECDa
w:me	k>+JG
w:meal	ZKMZ?
w:mean	eTbS%
w:meanwhile	7L?cV
w:measl	;C=_K
w:medical	'AOmR
w:mee	aJ=Y;
w:meer	<EYWE
w:meet	J>)La
w:mehr	=KJEd
w:melden	:JS_?
w:member	]PN%N
w:membership	B5l.?
w:memory	FNIFa
w:men	CFB:h
w:mend	3F_;O
w:menu	2@*Pp
w:merchant	<J==k
w:merci	Z@/e7
w:meridian	]K^H=
w:merit	<F=?g
w:merry	5HDFh
w:met	@;JP]
w:meter	JD)Jq
w:mi	J?O1Z
w:mick	IMF?_
w:mid	JNCHc
w:middle	@OKMc
w:midnight	Q>]/K
w:miete	aM7B@
w:mietverhältni	AIdI=
w:might	dK?;I
w:mijn	EKA<g
w:milan	?NMk6
w:mile	19]7Y
w:mileage	FIBKa
w:milk	>A<Dj
w:mill	QCE;]
w:million	=NFMh
w:min	V?X?G
w:mince	CMJGb
w:mind	M>LVN
w:mine	9LB^K
w:mini	@IDMe
w:minibar	;KCKg
w:minimum	HEhDA
w:minorée	cKFF@
w:minut	1B>Pl
w:minute	<L<Q]
w:mir	fC9U5
w:mise	KG?<c
w:miss	l;8MB
w:mit	0HWTW
w:mm	CM?Fh
w:mo	UI=HT
w:mobile	I6S3X
w:module	<J?cB
w:moet	WEVX2
w:moira	?@L>[
w:mois	7HaZC
w:mon	N;DfD
w:monat	aI?AE
w:monday	O>.Sa
w:money	r:<0D
w:money's	>MMHd
w:moneylink	<JLMf
w:montant	4q<B9
w:month	aSfA.
w:month's	Y:1:a
w:monthly	_CV0D
w:mooring	^M@HG
w:more	:<aBa
w:morn	VB7@Y
w:mortgage	R5T*Q
w:most	;I=Wc
w:mot	0@p-I
w:mother's	8KYCZ
w:motion	?JBaI
w:motor	.EKBa
w:motorway	8]RHM
w:move	+<RZW
w:moved	?<=Te
w:moving	>L^FG
w:mph	KOIGa
w:mr	G;3Oh
w:mri	KNCBg
w:mrs	F:@Kd
w:ms	7<I@h
w:much	6IV^N
w:mulhearne	=E9El
w:multa	YI<<R
w:mum	YE98V
w:mum's	J@AL_
w:mumbai	JMJGa
w:mump	DKAFf
w:museum	4FICc
w:muss	_Aa3:
w:must	b=dR,
w:mustermann	BIFHg
w:mv	IN@La
w:my	V<F?W
w:möchten	QKR[5
w:möglich	7DK_N
w:n	^<MRE
w:n'est	ZDS>D
w:naar	-G;fM
w:nach	YCYU:
w:nacido	EL<Jf
w:nacimiento	DIDAb
w:nairobi	GMEHa
w:name	<8ShE
w:named	UES.T
w:namely	cMJH@
w:nationality	CH=Ef
w:natural	<Ma<H
w:nct	FNcH>
w:nd	<Z8^N
w:ne	">nLI
w:near	>J5Sa
w:nearly	@KeJF
w:need	U4Xc9
w:needn't	4I=@n
w:neft	<IIJk
w:neighbour	4J:9r
w:net	W<7;S
w:nets	WH:?T
w:netto	fJDH:
w:neuer	EKHIa
w:neuter	CL@^F
w:never	SF<;W
w:new	:PV@Z
w:news	^IJ>M
w:newsletter	DN@]M
w:ni	CJEId
w:nicht	H9[KN
w:niet	"?cFX
w:night	C>GEd
w:nil	"F;;~
w:nitrom	JOEIb
w:no	E6JHf
w:nobody	NMG@^
w:noch	Z>aA@
w:nog	5DL6c
w:noise	@M8Dj
w:nominat	5GFGl
w:nominate	MN@b:
w:nomination	1H:fD
w:non	GCC7d
w:nondisclosure	GNHMa
w:none	9@[:P
w:noon	<<M_P
w:normal	OABBa
w:normally	6K:;o
w:northbound	7EACn
w:nos	;F5;m
w:not	T9[BL
w:nota	FM=De
w:note	>>G,m
w:noth	.2F=y
w:notic	>Gb:N
w:notice	><dHM
w:notify	FNFJa
w:notre	QF_>D
w:nous	S%Th9
w:nov	AHAIg
w:november	DMHIb
w:now	Z7C7X
w:nr	4DX@V
w:number	W>IQN
w:nummer	CMEHa
w:nur	7>S.c
w:nurse	8IGIc
w:nursery	XBc>>
w:ny	aGKJB
w:nz	Aa9GP
w:nächste	9<S]B
w:nämlich	ZMaJ:
w:née	CJBEe
w:o	cC7IU
w:o'clock	UB98X
w:oak	=HYGO
w:oakhanger	AN<Di
w:object	DN;dC
w:objection	%H2~/
w:oblig	TLH;W
w:occupancy	GKJKb
w:occupy	ENeI=
w:ochoa	[K5GS
w:oct	FLELd
w:oder	jC7G:
w:oduya	BNAdU
w:oe	DLHJa
w:off	LC[:S
w:offence	BG7@l
w:offer	3@1Oz
w:offert	WB06a
w:offerte	@I?Ae
w:offic	COGNa
w:office	U::^N
w:officer	,IJ]a
w:offre	7D9Ak
w:ogunleye	AG=>d
w:ohne	b=Z/@
w:oil	IE9VW
w:ok	DKHGa
w:old	15W0b
w:oluwaseun	FE>Ad
w:om	KEX5R
w:one	^@TAG
w:one's	1F8Vf
w:ones	IG=SW
w:onion	BOHFa
w:online	X9=aE
w:only	:;U]P
w:ons	9G5^Z
w:onto	7JVK[
w:ontvangen	@C9>i
w:onward	UHCaC
w:oom	ELCDa
w:op	D=Z9V
w:open	S:7N]
w:openstaande	RIE?V
w:operation	a@8LT
w:opt	:F6gA
w:optician	FMaEC
w:optionholder's	@OANe
w:or	cAJY;
w:orchard	;IC=j
w:ord	HMJKa
w:order	OP@7_
w:ordinary	/CQ9e
w:oregon	?G@Ge
w:organ	FJ??f
w:original	+DDTj
w:originally	8KKJg
w:orla	^MQ=D
w:orlando	IOXa8
w:ort	DHHIf
w:other	fALJ<
w:otherwise	aYaS"
w:ou	]H<]1
w:ought	>ONEa
w:our	P?(3|
w:ours	RFK:V
w:out	=N[TK
w:outage	EJ6@k
w:outstand	a>*KR
w:outward	AID9g
w:overdraft	2C_CV
w:overdue	bH9.P
w:overleaf	UK>?[
w:overmaken	eLE>@
w:overpaid	UK7BX
w:overpayment	=_?4Y
w:oversea	@MIYa
w:overtime	/H9aa
w:owe	h?.0M
w:owed	Y>02T
w:owes	)J8;u
w:owing	cA:Y>
w:owner	a2OKF
w:p	>>FcO
w:pack	I@CRZ
w:package	OBg;=
w:packet	SHD7b
w:paga	aB5a?
w:pagar	jJ>::
w:pagará	WI>=Q
w:page	G>BVa
w:pago	c834I
w:paid	Q;8/o
w:paiement	aE?AG
w:paint	PF/S_
w:painter	9F9Ua
w:pair	;F6>l
w:paket	@MHHa
w:pan	[L?<]
w:pancak	GMHBc
w:panel	;H78l
w:panto	HF>7f
w:paper	G=]OJ
w:paperles	9MDMf
w:par	;X@L]
w:para	N@<WP
w:parade	>J<@j
w:paragraph	DL@aP
w:parcel	CD/Lg
w:parent	V=MQJ
w:parish	]BF2P
w:park	G=DiI
w:part	c4=KH
w:parti	IIM=^
w:participat	DLBDe
w:partir	G[:YJ
w:partner	OL=G]
w:parvenir	YGOW8
w:pas	O=[+L
w:pass	02x+>
w:passenger	@NIFc
w:passport	?:AcT
w:password	?BS?T
w:past	Y?i46
w:pate	HKB>d
w:patente	CKO@X
w:path	<OBaY
w:patient	O?G-a
w:patio	=MAaR
w:paul	5EAEj
w:paulo	:G<ZT
w:pawn	aMADF
w:paws	R6JNV
w:pay	~?"-@
w:payable	j71'N
w:payer	iT<(D
w:payez	_Z52E
w:paying	b<;DI
w:payment	oU"1J
w:paynow	dC;5H
w:payout	3IAHm
w:paypoint	fNIJ;
w:payroll	:>8af
w:pays	H90/g
w:payslip	aE>KL
w:payé	7KGFl
w:peak	<H8Eq
w:penalti	]LB^5
w:penalty	YA/SL
w:pencill	<LA0s
w:pend	;FTBa
w:penhallow	FICHa
w:penny	[LZG;
w:pension	>O>Wa
w:people	@DIZT
w:people's	@HBHc
w:per	Qj97K
w:perform	BKCFa
w:performance	INJIa
w:period	AB_@W
w:periode	CL:Hl
w:periodo	ZA27W
w:permanent	GL>Fg
w:permission	0IlR9
w:permit	D?sE0
w:permitt	:DK6h
w:person	OD=_K
w:personal	:ED=c
w:pesa	SJC?W
w:pet	X<LAQ
w:peter	@OZJL
w:pets	9<NNk
w:pfizer	BBC>d
w:ph	AL@Hj
w:phil	4MMaY
w:phone	Y8LUF
w:phone's	WLa>B
w:photo	9;]aE
w:photograph	1K7p=
w:physiotherapy	>JTHT
w:pick	1[OUY
w:piece	ALGLa
w:pier	VNV@L
w:pies	CMJGb
w:pillow	ANLaD
w:pin	ED2Uf
w:pink	bNG[8
w:pipe	?J>Ei
w:pitch	FIkB=
w:pizza	?G?Fe
w:plac	<=@U]
w:plakette	<Mk>4
w:plan	[JmI.
w:plann	7[KHY
w:plant	;F86l
w:plate	:A[9U
w:play	EB^0M
w:plaza	QC87b
w:plazo	Q=:aH
w:pleas	AL=Gj
w:please	h=Jb'
w:pleasure	?NGJc
w:pledge	k?49<
w:pls	q9:U'
w:plumber	EGC?b
w:plus	a4X>>
w:pm	8A;eW
w:pneumococcal	=CBaL
w:po	OAY:N
w:pocket	aOFIG
w:point	":CKp
w:police	<ORaC
w:policy	+@tHA
w:poll	:E67o
w:pool	'?QN]
w:pop	aDIPD
w:por	a4BUG
w:port	9AE4i
w:portal	6F4cR
w:portion	bH6:Y
w:portland	;?>Bh
w:porto	]D7?O
w:portrait	?KB=e
w:portugal	PM;D^
w:pos	CLCHh
w:position	=JUEZ
w:possession	5CeAE
w:possible	^N@BI
w:post	@<8Xc
w:postal	:LaVG
w:poster	@IWaE
w:postmark	d=60M
w:pot	TE@<]
w:potato	SJE;Z
w:pound	UI96U
w:pour	8GNcL
w:pouvez	?KOc:
w:power	=Y]1H
w:pp	AINJb
w:pr	=KA6r
w:practice	U?P8O
w:practis	FKbEA
w:praxi	LNEDa
w:pre	2CRdN
w:prei	=G>8h
w:premis	1En<<
w:premium	h2D3J
w:prend	=D[?J
w:prepaid	M>XUL
w:prepar	AE3:s
w:prepare	@NECd
w:prepayment	aJ<DL
w:prescription	BDX@S
w:present	MNh,A
w:presentation	FNJc>
w:president	9H;;k
w:pressure	=H<Bd
w:prev	@LKMc
w:previou	@E(E~
w:pric	(C-,~
w:price	9HO"h
w:primary	AMBBi
w:prime	LK=KZ
w:primer	7LFEf
w:principal	SI/VW
w:print	C:Q2b
w:printemp	AK@ZO
w:prior	XK=HT
w:private	7HZBL
w:prize	MC04i
w:pro	a>G:K
w:probation	EN<Hh
w:proceeding	gOCC=
w:proces	aM>GL
w:process	/A4>{
w:prochain	E94_K
w:produc	@KGLa
w:product	2F_<K
w:professional	^K]C7
w:program	YM>CT
w:project	TB=Ba
w:promis	NBJ1_
w:promise	3Jk;H
w:promo	=J8Ik
w:promoción	4H7Cm
w:promotion	?G0Cq
w:prompt	=MGFf
w:promptly	:MWVM
w:proof	6HRn2
w:property	Z6PGM
w:propos	@NLCe
w:protea	;aKJD
w:protect	0Gm6>
w:protection	EFt?/
w:provid	TF9:_
w:provision	aLM<A
w:prélevé	2oAG3
w:prélevée	MhA=:
w:prélèvement	kS6?8
w:prévu	G?9XV
w:próxima	7BP8]
w:pt	GMGJb
w:pub	@OHBe
w:public	TYK:K
w:publish	:@<=m
w:publisher	;KACf
w:puede	ZE6k)
w:pump	B>NMY
w:pumpkin	=N^IF
w:pup	=J>:g
w:pupil	QL:<b
w:puppy	^K<BO
w:purch	DMKNa
w:purchas	SAE:Z
w:purchase	MQF3Y
w:purchaser	^I<@F
w:purevax	HLFKb
w:pursuant	VH_K@
w:put	Y10]P
w:putt	YZLL>
w:période	?JYHN
w:póliza	5AK:a
w:q	PD86b
w:qty	=KFJf
w:qualify	VK5>f
w:quarter	[<:-X
w:quarterly	B:U]I
w:quay	6H>Ah
w:que	_0IIH
w:queda	DFDEa
w:question	4IPR]
w:questionnaire	6J9u-
w:questrade	CLJLb
w:qui	<JYBZ
w:quick	YJXZ9
w:quid	kJ=2?
w:quimper	BJACc
w:quiz	:HEEh
w:quot	RL?>]
w:quotation	7E5;p
w:quote	3G2?s
w:r	ZZ44N
w:rabi	3?Rj=
w:race	RD32a
w:raffle	1I5Xe
w:rahul	ILI?f
w:rail	9=INm
w:railcard	CHeE?
w:rain	5G34t
w:rais	+@9Ws
w:raise	ANEId
w:ramp	GNFMa
w:ran	6G-Av
w:rata	PG;?X
w:rate	O>]2N
w:rather	aBeG3
w:rating	aK=IK
w:ravi	KKA4_
w:rawcliffe	XJ@AV
w:ray	?I]CR
w:rd	PS66W
w:re	T8/F]
w:reach	O:PRO
w:read	%=:]o
w:reader	=F[SH
w:reader's	HKaHD
w:ready	DN"Ya
w:real	_>:WC
w:reapply	BLpA0
w:reason	1HSaL
w:rebate	BE6;i
w:recall	?I9>i
w:receipt	O<3ZU
w:receiv	C3*Fs
w:receive	@=]:X
w:reception	SHE6^
w:recevoir	5KIaa
w:recevrez	BNIEa
w:recharge	^GbJ5
w:rechnung	UC9?Y
w:rechnungsbetrag	KEE?^
w:rechnungsdatum	5C?Cm
w:recibido	5EBEh
w:recibirá	:MFDi
w:recibo	U,.5^
w:reckon	IKN=a
w:recommandée	<Li89
w:reconfirm	@Na<L
w:recover	W^?L@
w:recovery	aG<?J
w:red	,@[TV
w:redeem	B@Q1_
w:redirection	JNaLA
w:reduc	MG]?L
w:reducción	cIED=
w:redundancy	>KZGN
w:reduziert	=L?Je
w:ref	MCQ@T
w:reference	ME9SZ
w:refill	=JS=[
w:refresh	;Fn:0
w:refresher	5EZ<W
w:refund	":2/~
w:refundable	?NLFd
w:refus	a:g<7
w:refuse	5L;kB
w:reg	SF>8b
w:regatta	MHB@]
w:register	53MhN
w:registrar	SH?NL
w:registration	i5W(<
w:registry	SG6^D
w:rego	D?e2I
w:regret	NBJa7
w:regular	RaB;E
w:rehearsal	KD6J_
w:reimburse	SJ2Aa
w:reimbursement	8L?@k
w:reiseversicherung	>EW?Q
w:reject	?N@fA
w:reken	MZ48T
w:releas	K>)9g
w:release	PA2;a
w:relevé	4=:5o
w:remain	jT[#0
w:remainder	sJH=/
w:remboursement	>C?Ag
w:remettre	RM?DX
w:remind	UJq9-
w:reminder	2FKQa
w:remise	8KX_B
w:remit	jA)*L
w:remitt	WC>=R
w:remov	:A]<Y
w:ren	?HWDP
w:rendez	LL;WR
w:rendre	NA5g1
w:renew	:Hz/8
w:renewal	26o;B
w:renouvellement	?L>YQ
w:rent	n@HG:
w:rental	HWaL<
w:reopen	+D68t
w:rep	PLG_>
w:repaid	S??DZ
w:repair	+BG-k
w:repay	]I::P
w:repayment	{,%/4
w:repeat	CHZ?T
w:replac	.CT6e
w:replace	TAQ5X
w:replacement	aAC8L
w:reply	5;#Z^
w:report	4>Laa
w:request	R6"fP
w:requir	N4cMA
w:require	kHV@/
w:requirement	>MEIf
w:reserve	@H98l
w:residence	CI^=I
w:resident	6ES5]
w:residential	FOCLd
w:resign	cOJJ>
w:resourc	HO^@H
w:respond	8G6>k
w:respondent	>NMaM
w:rest	v?<S+
w:restart	6KD?n
w:reste	bG8DK
w:restriction	>GY@P
w:result	O:J=a
w:resume	RJA@]
w:retail	DJEIh
w:retainer	MCB@Z
w:retest	?LSg9
w:retir	AJ;Al
w:retirement	=GFIf
w:return	'9(o^
w:rev	AB>@f
w:revenue	_D5;N
w:review	-7.Us
w:revis	>J@Gd
w:reward	FJDJc
w:reçu	/>;;v
w:reçue	6JY=U
w:ridgefield	KJeF;
w:riding	OJ@?Y
w:rien	2Ia@M
w:right	aANV@
w:rijbewij	EHl@3
w:ring	[A,LW
w:rink	XNG@P
w:rinnovata	CKO@X
w:rise	U;:Ad
w:river	8JZYJ
w:riverside	>A@Ab
w:rm	FNH:k
w:road	B7OH^
w:roast	=A:Ai
w:roebuck	KNX]>
w:roll	BE=aX
w:roman	7G=;m
w:roof	J?GH[
w:roofer	ZJA?P
w:room	K=W]B
w:root	LJL>g
w:roscommon	KOIFa
w:rosslare	KNGCd
w:rota	4GMOa
w:rotaviru	?EBBh
w:round	R?0Lc
w:route	FJ4Ik
w:rover	<FS:_
w:row	RGM8S
w:rs	aQ"=P
w:rsvp	5A3gF
w:rt	AHAGk
w:rue	dMGH>
w:rule	JLY^<
w:run	M0Wa?
w:runn	JHP@T
w:runs	@J^6N
w:rush	ZNH@L
w:règlement	kC9>=
w:régler	p@/29
w:régulariser	fNEH:
w:résilié	VC;AX
w:s	M;ZUG
w:sa	;JQG^
w:sacco	lE=D4
w:safe	U=N8S
w:safely	FL?Ec
w:safety	4Hb>K
w:said	aC8>W
w:sail	:=]WI
w:salari	CMDMa
w:salary	3P)?w
w:saldo	XC8;V
w:sale	9@"3~
w:salt	=L<Z^
w:same	YC-D[
w:sampl	BI><h
w:sample	=H<Yb
w:san	7HNa@
w:sans	S>AWL
w:santé	QL6[V
w:sat	A8BcK
w:saturday	V:2WP
w:sausag	DNGHb
w:save	,C/9}
w:saved	7aBFW
w:saver	1Gd@C
w:saving	C^H5V
w:saw	5JWBX
w:say	JYU_6
w:saying	6MDHl
w:says	]6JYE
w:scade	EJb@A
w:scadenza	Q<Z=I
w:scaffold	2F;8p
w:scan	-B*Ye
w:schautag	CLDHa
w:schedul	a[,0E
w:schedule	)C3ce
w:scheme	1?a4a
w:school	<9UYQ
w:school's	UL>BW
w:schriftlich	<JPb;
w:schrijven	]a9@B
w:schwab	@NOOa
w:score	BM9_W
w:scout	ICK4a
w:scrap	TJ6BX
w:screen	:GBW_
w:scrutineer	8L:i<
w:sdn	IJGFa
w:se	>WR?U
w:seal	5F8Li
w:search	@L;Dj
w:season	B8YAR
w:seat	p>;Z4
w:seattle	ADGHa
w:seawell	BFAFc
w:second	z7"">
w:secretary	SCI_>
w:section	8HWVQ
w:secure	9KIFh
w:see	a;C2V
w:seed	EA>,m
w:seen	GC2Dl
w:segundo	dMHG@
w:seguro	JEO4a
w:sein	j@T61
w:seine	GIbI>
w:seit	7C3<r
w:seite	FKHMb
w:seizure	IO=Ne
w:selbst	QE:[T
w:selbstbeteiligung	7JKMh
w:self	VC6<b
w:sell	6CY4b
w:seller	@E<:h
w:semester	MJ>[N
w:send	D9?fR
w:sender	CK=U[
w:senior	YBS8J
w:sense	FO[a<
w:sent	,<"Zu
w:sep	DLGMd
w:separate	9LXDY
w:september	7J[PK
w:sera	EkJ"L
w:seri	CLGIb
w:serial	:F^?F
w:seront	SD9PR
w:serv	)B[KX
w:serve	EOILa
w:servic	*>VG]
w:service	:3ZGa
w:será	6IS>X
w:session	M6LYI
w:set	a59,X
w:sets	@NGDd
w:settl	I=,%r
w:settle	~>""2
w:settlement	j>.8@
w:seven	WE59a
w:sewer	TGR:O
w:sex	HMCJd
w:sf	<KKNc
w:sg	NP@Lb
w:sgd	aH8@E
w:shall	POX:I
w:shar	O5*cN
w:share	Y>B,S
w:sharma	HKI@f
w:sharp	FM@>h
w:she	NBdGF
w:she'd	VOY?D
w:she's	_JB@G
w:shed	/KeGS
w:sheet	7G8hQ
w:shelf	2IHdJ
w:shelter	AMaAO
w:shelv	6I8Ck
w:shift	HEJ:^
w:ship	W:3<R
w:shipper	]K@8J
w:sho	GIFFa
w:shoe	;?B^U
w:shop	O8X8S
w:shopp	NKV:P
w:short	*IQY_
w:should	M?=VY
w:shout	;IIaL
w:show	O@3<j
w:shown	C<05s
w:showroom	GO>Le
w:shut	P9S>O
w:si	PT_e+
w:sich	BA_[>
w:sick	:L[N_
w:siddiqui	GOGKa
w:side	DG24k
w:sie	P8[[:
w:sig	AKDHg
w:sight	VM@DW
w:sign	@<MhJ
w:signature	,5>[d
w:signé	?LA]M
w:silver	2FY9W
w:sim	8L_BN
w:simply	FN=X^
w:sin	aD@:F
w:since	(?OCj
w:sind	]H5WH
w:sing	:KB?i
w:singapore	1E5_O
w:single	KQ@<Y
w:sink	?F^JH
w:sister	8D7?o
w:sit	pF./J
w:site	@De3G
w:sits	UJD5]
w:situation	aOAIC
w:six	=:BeQ
w:sixty	5IKJf
w:size	RL?D^
w:skip	EBZ3a
w:skonto	qKCG/
w:slat	BNAMd
w:slip	TCJp0
w:slipp	aJ?MD
w:slot	6D/Ug
w:small	SG4Ad
w:smt	KO?Md
w:snow	MN=C^
w:snowdrop	=NFIe
w:so	Y?LOJ
w:social	MC<B_
w:society	]H?AL
w:sofa	MG.VY
w:sofern	OLV?Q
w:software	BMFIa
w:soit	sD/P,
w:solar	=J9Hi
w:sold	>B%Oq
w:solemniz	ENDHa
w:solicitor	^C15X
w:solicitor's	aLGFB
w:solo	BI>Ja
w:solution	DO<Lf
w:some	7HCHh
w:someone	9IUZK
w:someth	1GYSV
w:somit	MGcA@
w:somme	Va2+I
w:son	6Ie?H
w:sonntag	<I;ZS
w:sont	FJ@?b
w:soon	4FG@a
w:sooner	4KIPb
w:sorry	[AG+S
w:sort	]FL-P
w:souhaitez	4Lp82
w:soup	=LC_H
w:sous	ZLaH9
w:souscrit	CL@Ge
w:south	^IA>J
w:southbound	<GKGi
w:space	>LO[Q
w:spare	1EQF^
w:speak	LM^@L
w:special	BG3>q
w:specimen	>>=>d
w:speed	JI.Ak
w:spell	;H;Xa
w:spend	&?iHL
w:spent	Q@^5B
w:splash	<M=?j
w:sponsor	FG;Xa
w:spot	ZKY<G
w:spouse	GKGEa
w:spread	a>@GO
w:spring	R<8.b
w:spätesten	S:a@H
w:sq	?IAaH
w:squar	LIE?a
w:square	TE<;V
w:sr	SL7C^
w:sri	@MBJb
w:st	QN?KT
w:staat	7D?=l
w:staff	D:7Dl
w:stage	gK@C;
w:stair	>M<bO
w:stairlift	?IUDS
w:stairwell	SEM@T
w:stall	>GQ<[
w:stamp	P9QDR
w:stand	a3TEE
w:standard	8G^@P
w:star	<KHHg
w:start	O73Lf
w:stat	;Ma[F
w:state	;C]:Z
w:statement	7B+N}
w:station	8FCRd
w:statt	8F==m
w:statu	/<f0Q
w:stay	I8a8P
w:steigt	IKBAa
w:step	TH;[H
w:sticker	7?l1C
w:still	^=RHC
w:stitch	7F;;n
w:stock	1D-6v
w:stood	>M@^U
w:stop	KLkU/
w:stopp	19Ra_
w:storage	E<lQ5
w:storey	LNBKa
w:storniert	;H?Bg
w:straight	SI;9^
w:straße	DFCDa
w:street	"?AKm
w:stretch	LKU@R
w:strictly	hNJJ9
w:strike	1B1Ay
w:string	5EaBM
w:struck	QIF?U
w:stub	^JLT9
w:student	98MEb
w:studi	BLEIa
w:studio	UIS2N
w:study	GNfF<
w:su	?FhOE
w:sua	CKO@X
w:subject	JJI?a
w:submission	?I8j6
w:submit	8J<dO
w:submitt	@D3bT
w:subs	aBY7D
w:subscription	DXt-5
w:subsidy	2HD]g
w:subtotal	@MJNb
w:succeed	XI]H@
w:such	BJ1@q
w:suffer	NO@La
w:suit	hGBM8
w:suite	7J>En
w:sum	zV%"7
w:summary	5?6Fr
w:summer	?=2e^
w:summon	UL9[I
w:sums	DJ?^P
w:sun	1A-_S
w:sunday	]9"OX
w:sunset	@EAMe
w:suo	9IN?_
w:supper	4A6Ol
w:suppli	<Fe@F
w:supplier	FI=8c
w:supply	>I-5y
w:support	H@a6H
w:sur	Pd;a7
w:surcharge	aF9<F
w:sure	lU?06
w:surgery	RF6+g
w:surplu	NI=AZ
w:survey	<H5dX
w:surveyor	IJ<Ge
w:surybk	8LEJh
w:suspend	_FB=J
w:suspendu	aLG;K
w:svwz	FKFHb
w:swap	A@RTT
w:sweep	9KGBe
w:sweet	>KKBb
w:swiggy	HMKMa
w:swim	BLS>V
w:swimm	=IL=a
w:switch	"=aSP
w:syndicate	KCJ@Z
w:system	SG9VN
w:séjour	@Fa@L
w:t	><L5d
w:ta	QFaEA
w:tab	]J7?N
w:tabl	>MaSA
w:table	FC4VX
w:tablet	->V_K
w:tabs	VIa<A
w:tag	-]b>D
w:tagen	XJ>EO
w:take	aV?DJ
w:taken	JK5Ec
w:taking	o61W6
w:talk	GEZ6W
w:tan	@BBBc
w:tank	]A0e;
w:tanvi	3^YEG
w:tap	ZFA<U
w:tard	W>FLK
w:tarde	ZLaE8
w:tariff	6Ae9G
w:tarjeta	S@jA.
w:tarn	6I=_N
w:tast	4E?=n
w:taste	?MABc
w:tate	MNJEb
w:tax	_>K;P
w:taxe	HJE=_
w:taxed	ON:Fd
w:taxi	JEY9Q
w:taxpayer	FNDFb
w:tb	>IVH[
w:te	Z6:BU
w:tea	K</P]
w:teacher	2GKaL
w:team	S<D[K
w:tear	9MB^[
w:technician	;E;>i
w:technique	=H^<J
w:tee	DL>Jd
w:telephone	D>7:d
w:television	aIbL9
w:tell	"CZqB
w:telly	BNJLa
w:temporary	2Hd9K
w:ten	J:SJS
w:tenancy	=>j7C
w:tenant	G9FPZ
w:tenant's	:G[=T
w:tenth	fJ7<A
w:term	P=dDC
w:terme	JLaJ>
w:termin	O>61d
w:termina	NAQ7R
w:terminal	aKNa8
w:terminant	AaHKC
w:terminat	0>o3<
w:terminate	/BfSE
w:termination	ON=Ia
w:termine	>DY?O
w:terrace	9H8XW
w:terug	0G=_[
w:test	"<JQb
w:tetanu	EHT>Z
w:text	([XSP
w:th	M)OVR
w:than	Y?PT>
w:thank	A;-2v
w:that	T@jG<
w:that's	m5RB2
w:theatre	2DX=S
w:their	M=-Va
w:them	P=QWH
w:then	]AdL3
w:there'll	=LaFM
w:there's	=8>Ji
w:therefore	aCK@J
w:therm	?HDGb
w:these	V:]=C
w:they	B;^a;
w:they'll	4E[b<
w:they're	]EVV;
w:thing	EINaE
w:think	+GGv>
w:third	r@(Q6
w:those	nALO5
w:thousand	2LOGa
w:three	Y4A4a
w:through	H;[0V
w:throw	7J>=m
w:thru	06^3T
w:thu	7EAhF
w:thur	KA1.d
w:thursday	Z;EPJ
w:tick	SK<b@
w:ticket	;:UJZ
w:tidy	QK=WP
w:tie	;G@[U
w:tiene	MDS9R
w:tier	=GL=]
w:tijd	>Jd?@
w:til	9JaPQ
w:tile	8NCY^
w:till	G9YSL
w:time	aAM?K
w:timer	=HCGc
w:timesheet	<FA^P
w:timetable	4A09u
w:tin	eJBR:
w:tine	KMFJa
w:titl	CLBCf
w:title	HF5]R
w:titre	<GU<U
w:to	R>OWR
w:tod	DN=Mg
w:today	M?B/a
w:together	Jaa7@
w:token	^JYI@
w:told	:B5Au
w:toll	5ZMRW
w:tomorrow	PE:9^
w:too	KBBaL
w:took	L=U4U
w:tooth	@HPGY
w:top	W_J'K
w:topp	4C?Im
w:tot	<4KIa
w:total	Y8=7Y
w:touch	0NO:a
w:tour	IG13j
w:tourism	GKKLa
w:tourist	NK]I=
w:tournoi	AF:>f
w:tout	2E7aQ
w:toute	;ID4g
w:toward	U=Q]A
w:towel	CML=a
w:town	H@35l
w:toy	SI<UN
w:track	=K8Bn
w:tractor	bC:JG
w:trade	;C_6P
w:train	2=U'd
w:tram	8HNE]
w:tran	R@L<T
w:tranche	fG8G=
w:transaction	FC7:g
w:transfer	Y<H+W
w:transferr	EI@Db
w:transport	PZ?BN
w:travaux	DMEEa
w:travel	5;[TQ
w:travell	RH=8f
w:treasurer	iAK-?
w:treat	;AAQc
w:treatment	3DQ^K
w:tree	5D>Y]
w:trent	;>OOj
w:trial	DYV6M
w:tribunal	=MA9i
w:tried	>LLMe
w:trip	L@^>N
w:trout	NLD>^
w:truck	>EM9b
w:trust	HAY0S
w:truste	RK@[H
w:try	e:58G
w:tt	M9h74
w:tu	HEq7.
w:tue	7C9aL
w:tues	dD7a>
w:tuesday	I;=_P
w:tuition	ZJ@:S
w:tuned	7IHKj
w:tuo	=FZ8O
w:turn	Y:N.V
w:turnhalle	>G;XV
w:tussen	4D=aQ
w:tv	<GB<i
w:twelfth	S^aB4
w:twelve	8FV9]
w:twenty	IIU:W
w:twice	9MKMg
w:two	:IW[O
w:tx	OI>FZ
w:txt	^MI:J
w:type	2=3?v
w:typed	DLD@g
w:tyre	?FN?a
w:u	Z1I>M
w:uhr	H<#Ld
w:uiterlijk	b3DV7
w:uiterste	U:=AR
w:uk	?KLKc
w:um	P@QEO
w:un	2Z_3I
w:una	:L_;M
w:uncle	=J=[V
w:und	]9E'W
w:under	P:a'T
w:understand	CNJKa
w:undertaker	OO>D]
w:une	:L7Xa
w:unfit	NO@Nb
w:unihakka	IJGFa
w:union	TDI@V
w:unit	B=aFR
w:university	NCb?C
w:unles	nX}""
w:unpaid	lP(4A
w:uns	E8UaF
w:unser	DIW<V
w:unsere	>Y8Ca
w:unserer	;L^JJ
w:unten	^MMW=
w:unter	SLFZ@
w:unterricht	]D?DH
w:until	A7aGP
w:unus	7HaZR
w:up	S@TIM
w:updat	0>[@Y
w:update	I@FTU
w:upgrade	>J=Be
w:upheld	aMAED
w:upi	=?V<a
w:upkeep	NG58Z
w:upload	-K3w=
w:upon	cGa;7
w:upper	?E@@c
w:upstair	7K99o
w:upto	b@^96
w:ur	E<kBC
w:us	T=NXH
w:usa	aMEV=
w:usage	AJ;Dg
w:usd	REL<U
w:use	G8^JJ
w:used	2;i&W
w:user	DJEEe
w:usted	Y?J1O
w:usual	Y5P7N
w:usually	CMF@b
w:utc	:GN@a
w:utrecht	@E<@f
w:uur	1G<ZT
w:uw	@JdID
w:v	M>>N]
w:va	5DJYQ
w:vacacion	8J;6i
w:vacat	-Gm9@
w:vacate	ANdO6
w:vaccination	0=PaL
w:vaccine	8F>Cn
w:vaisselle	AIO<[
w:valable	5?W4X
w:valentine's	CKECc
w:valid	(9f6P
w:validity	26pE4
w:validité	<Gh;;
w:valley	<K;Cj
w:valuation	2D6aY
w:value	4<<Xf
w:van's	=M]HK
w:vanish	@?m72
w:variable	;MjL:
w:varifocal	>MF_G
w:vat	MF=?b
w:vehicle	L:bID
w:vence	WCk:-
w:vencimiento	]B[B<
w:vente	BLDEd
w:vereinsheim	aJKID
w:verfällt	=Fi8;
w:verifi	FM@Gc
w:verification	FMBGf
w:verliert	GIbI>
w:verloopt	9@b9F
w:verlängert	5Fa0R
w:vers	6C>U_
w:versement	UA?8W
w:verser	oM@E1
w:versicherungsschutz	Z?M@Q
w:version	>EDHb
w:versé	1@<?r
w:vertrag	3>]9M
w:vertragsende	:Ba?D
w:very	V:0b<
w:verzoeken	cKIE<
w:vest	;N>Lj
w:vet	=IPG^
w:vi	<D;=p
w:via	dE8?V
w:view	?E=6l
w:vigor	;CI;_
w:villa	CMHKa
w:village	4FaRL
w:virement	/><:s
w:visa	;VH/b
w:visit	5=JQf
w:visita	:K2aJ
w:visitor's	aK;EH
w:vivienda	>J^JJ
w:vj	GLCHd
w:vk	8LEJh
w:void	*<dIS
w:volgende	2E8g>
w:vollständig	CMBBe
w:vom	0DCDr
w:von	RS=>W
w:voor	EW1aO
w:vor	NA38e
w:voraussichtlich	7F^BO
w:vos	P@,ZP
w:vote	:F6nI
w:voting	YFB:W
w:votre	FJm?>
w:voucher	-B@Hn
w:vous	RGS[?
w:voyage	<JVHU
w:válida	2AX7R
w:vóór	?.Xi3
w:w	F;Yc>
w:wage	]2+FR
w:walk	/Fc[H
w:wallet	]BE=Q
w:want	p?CQ1
w:war	GW<AX
w:ward	6E7=u
w:warden	IMcG;
w:warehouse	ANGFd
w:warm	ILFc?
w:warn	INGJa
w:warranty	:9l(D
w:was	#C:;~
w:wash	=ER9a
w:washington	5IeGA
w:wasn't	9MBEo
w:waste	I;X9Z
w:watch	8EN7b
w:water	aQO'K
w:wattle	IJGGa
w:wave	BLcBC
w:way	@Z?Fb
w:wdl	HKJLb
w:we	UB<Ca
w:we'd	eDL@B
w:we'll	Rk,MK
w:we're	aG7LM
w:we've	H8DP]
w:weather	,>M5f
w:web	ANCAf
w:website	LMhB5
w:wed	Q>Ak4
w:wedd	LD:Ka
w:wednesday	KA1Sa
w:weds	TG>bA
w:weekend	8C-0x
w:weekly	2F[=W
w:wegen	@H=Bf
w:weight	8E@=m
w:welcome	=@"Wq
w:well	5YG0c
w:wellnes	JMIDb
w:wenn	lET4)
w:went	/@6=w
w:wer	KE8]O
w:werden	<G8Wb
w:were	4F71~
w:wet	<IM;a
w:weten	<JAf>
w:what's	YLWQ7
w:whatever	9IUg5
w:wheel	>aaEC
w:wheelchair	]H7KZ
w:when	pER.;
w:whenever	UJ99b
w:where	7N]UJ
w:whereof	;LDAi
w:whether	EK+fN
w:which	ZGRa9
w:whichever	2EC3l
w:while	IHJ5c
w:white	8F?Y_
w:whitlock	?L@Ig
w:whole	aFN2K
w:whose	pK9=3
w:why	<L@Ua
w:widerspruch	EM?b?
w:wie	FTP2T
w:wieder	]?8AQ
w:wife	LM?<]
w:wij	VZ%TI
w:wildlife	DM?l4
w:wilt	MLCZ@
w:win	9I8Aq
w:wind	9EX?O
w:window	_=C%S
w:windscreen	MCi6:
w:winner	:ICDe
w:winter	[=B,T
w:wiped	3Fe:H
w:wir	OSI<T
w:wird	6Z9Da
w:wirksam	aK?KK
w:wish	KIU]=
w:withdraw	CEYa9
w:withdrawal	a?:DN
w:withdrawn	F=W:W
w:withheld	cDGHA
w:withhold	HLX:Z
w:within	J=(Xa
w:without	W;;_I
w:witnes	2J>[_
w:woche	bL?>B
w:wochen	cF_:1
w:wohnung	0I_BQ
w:won	=L@Fj
w:won't	C-e2V
w:wordt	M:S.V
w:work	(DU0l
w:worker	>KTEY
w:workshop	WH;@a
w:world	=LOUS
w:worm	BE<ZR
w:worth	HDY3W
w:would	h@FEB
w:writ	,HNaJ
w:write	#BScU
w:written	BAK<^
w:wrong	/K:kR
w:wrote	.CI;p
w:wurde	9D/At
w:wurden	@KFAd
w:x	1>D<u
w:xx	MUB;W
w:y	F9KQX
w:yard	AIM<a
w:year	ICjB@
w:year's	L9SOP
w:yearly	[=JPK
w:yellow	=JOf<
w:yes	CFKDa
w:yet	kGZN0
w:yo	P@K<V
w:york	^DF8P
w:you	E?hIQ
w:you'll	,=lB[
w:you're	M8X]>
w:your	EG{E<
w:yourself	[G:]>
w:yr	ZRTT;
w:z	?IIAa
w:zahlbar	h8'(H
w:zahlen	bC40S
w:zahlung	cA.8L
w:zahlungsziel	f=BB:
w:zapato	AOHb@
w:zaterdag	AID=g
w:zazzl	CIAHb
w:zeitraum	NE6Dc
w:zero	bCP;C
w:ziehen	Rg?@2
w:zijn	W>M[<
w:zinsen	9NA?j
w:zone	AD]2U
w:zu	a="0W
w:zum	I>KUQ
w:zur	7@1Vf
w:zurück	0I:lB
w:zusätzliche	CMLNa
w:zwei	jB87H
w:{x}	DC7C~
w:£	jZ6.J
w:ª	UD:8Z
w:à	^;PV=
w:änderung	FLKLb
w:è	AK2<m
w:échéance	Y5O7O
w:établie	DI?Gd
w:était	8J8Ek
w:été	.8/9~
w:über	0BJ?n
w:überweisen	Y?1)a
w:überweisung	YB5/W
w:überwiesen	>9CKk
w:€	rN-#F
w:₹	=?aCP
w:⏎	_<O0N`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05181,
  lines: `!	/=SMwG
! !	RFSLf"
! $	a;PMV5
! .	WNV?>I
! a	>:a:SY
! deinen	B?GTIY
! if	=L@>:h
! it's	IWaAA7
! our	??AAe?
! thank	aH?IEI
! the	^GNQ>@
! to	kJ::6?
! tu	XLC6:Y
! valid	E:a>W9
! we	TQ-,XW
! we'll	8>B]MW
! x	MG?BB]
! you	TIUD@Q
! you're	@aGCAS
! your	U[LX;,
! £	K<SXJ9
! €	a>UCC@
! ⏎	-AaDr?
$	}"ZUa"
$ $	eRQ?I9
$ %	QZSRK@
$ .	p?ANS,
$ after	O<>D]O
$ and	dP[.1+
$ annual	HMFZR@
$ appli	PaGCI;
$ at	k?9:Q2
$ before	_N@6S9
$ beginn	a=A9LR
$ by	d2>SS:
$ cash	HD?a;V
$ come	_46T=5
$ cr	GFVaK:
$ day	dJDO<;
$ deposit	K?fIA7
$ down	j@:7I>
$ due	?OWa=9
$ each	]=E0d,
$ feb	WZEEF>
$ fee	[A>TB=
$ for	^@VF@B
$ from	U8^Q83
$ gets	m@>6A=
$ has	R-)^^M
$ if	bDH>IT
$ in	Y&H,aO
$ interest	RG]BL>
$ is	a<aF5F
$ january	l;;;C6
$ left	;@LaG[
$ million	;ST@TU
$ month	9dAZ?5
$ now	YFF;[=
$ of	b;Q8JC
$ off	1*Q1r3
$ on	>(RwL"
$ or	JaDCU?
$ paid	]P.Q:I
$ payable	]Da7D;
$ per	OW/MSL
$ plus	i:S4=9
$ receiv	NM=RL[
$ that	[@@XL;
$ this	Q:SBY;
$ to	d&?Z([
$ usd	AbMBNI
$ was	RI4R]/
$ which	ADb=W9
$ will	PGeH20
$ with	TA_DH>
$ you	;JUdKE
$ ⏎	q1aKF'
%	D=E6~1
% $	U^G2?Q
% .	>gDLa-
% and	Yg9==3
% apr	8=D?^W
% auf	>+6?o5
% fixed	=SDAGa
% gst	HLLaM@
% is	QSZ@F?
% less	=>BAg>
% of	[RQZ<+
% off	)41-~#
% on	O9:>aQ
% p	Ki;7A<
% penalty	hEB;FB
% per	d8RAAH
% skonto	dD@B=D
% to	><BE]Z
% vat	?MZTHP
% £	SIS:HW
% €	?=DM=g
. $	gDKGS2
. %	EIS;[Q
. .	WTG7KR
. :	>GDLBe
. ab	2MSR>Z
. abernathy	OO>QDT
. accru	aHIBKH
. add	dCGDH?
. after	TaQ:F6
. all	@AQZc4
. allow	?EaBEJ
. already	Z<HB]B
. also	bJMKM@
. am	Sf<?H;
. amount	EVZVK=
. an	BROS<U
. and	;WWQ]:
. any	UN.R5T
. anyth	:eJGHI
. april	+F529o
. as	bY:FQ5
. ask	^CG=ZC
. auf	cD6;GU
. august	;<A_E[
. auto	HiI>B6
. b	O?X:Ca
. balance	3XBgE:
. bank	aESBI?
. because	X9;_ER
. before	MG>FZT
. bei	W?E<F[
. bhd	LMNaOD
. bis	bM>SC4
. bitte	B?"N^]
. book	>Y:;aR
. box	L>aLJT
. brandt	IWL:>Q
. bring	T+RR3]
. by	aM0U5R
. call	Ag:6W<
. can	]K.:<X
. cash	e=:7Z2
. castellano	G_QAE=
. check	U6PH=V
. chequ	aGHFHN
. choose	AiF><=
. claim	=DdII=
. collect	9?PZDX
. com	GKNbJA
. come	?-OS,k
. could	v1365C
. credit	BBN^X=
. customer	XD;6Fb
. cut	eEDB@A
. daarna	K^V?A4
. damit	@]@WE:
. danach	]cB0K*
. das	<[PV9K
. date	V8OMGS
. de	8J3_9Z
. deadline	TB@QTB
. december	[<U@U:
. deposit	EECBEa
. der	K2LN<e
. deshkar	R:b<H<
. dezember	SHb7D>
. dial	;P]64P
. die	4PWaL1
. diese	QTSEF@
. do	3e@Fd1
. don't	/U]Y1U
. due	dEAGG8
. e	cV;8@H
. early	RYBHU@
. ein	KaFCIA
. eine	9a<ZI?
. either	7XIIG^
. el	YJ.Z4L
. ends	ABGCg9
. enjoy	<>=dKV
. envelope	aLKLHE
. er	=QB@E^
. es	?Q?aK:
. f	YaFLK;
. failure	;MBEcH
. fast	FAKEEa
. februar	G>R;aR
. fees	XAD[K?
. fenn	F[LI@L
. fill	OB=EFc
. free	<19ePQ
. from	K[7D,a
. für	S]N>I?
. get	XG98UW
. give	4V@f85
. go	LBFY@V
. god	;@BEfC
. good	=>P_U=
. gracia	I9@cA>
. half	nO77C1
. hand	SU8?FV
. happy	9F]M;R
. have	RO9>;a
. he	Q<VMTH
. he'll	8=BYEa
. her	WB>HK^
. here's	;AS[T>
. het	XZE:BI
. his	0Y9R>c
. i	LO3PaA
. i'd	iI=A><
. i'll	J9a6:V
. i'm	HKl87,
. i've	:RM[5S
. ich	UCZIJ=
. if	Gc8J9Y
. ihr	GUETV>
. ihre	HCU_D6
. il	AB5Q;d
. interest	aQR:@8
. iqbal	@aHSJ;
. is	c=SAC;
. it	FeE)'f
. it'll	/Q_U0M
. it's	[Q5?=[
. jalan	KMMfM7
. jan	OD;YP<
. januar	O)GC^Y
. je	>JXc7+
. juli	=aR;FM
. juni	RX@CXC
. k	RV?AKT
. keep	@8.RbW
. kindly	gU53=<
. kowalchuk	OJUXJ.
. kowalczyk	PPX6?O
. kulkarni	>FXPNY
. la	B['X3U
. landlord	;[_CLC
. last	a=6GTS
. late	aBD>CN
. le	Y3NS>U
. leave	I:V:;b
. les	8R?YHV
. let	7?F4Rk
. lindqvist	XO=YD:
. look	NNc8I;
. los	]@FCJR
. m	T;QGAa
. mahnung	h?B6DA
. mai	1>9N[^
. mail	^aA8D9
. make	ga6D8-
. many	JaIET;
. margaret	O@IDLZ
. member	XSE:EP
. merci	R?8^?2
. merry	BG<fC<
. miss	SVON9D
. mr	V<>>Ea
. mrs	[9aM9:
. mulhearne	RNWM@4
. my	Ag6GU@
. märz	?ZAGPT
. n	TDHYJ>
. name	ADKHLb
. need	dDCA?L
. new	CH7ea,
. next	C6*o4G
. no	9F'rLT
. nobody	7TW^??
. non	1O9i;7
. not	JUU4PF
. noth	%HXbGE
. nous	XX>6DQ
. november	OLTRO=
. number	cRO<A3
. ochoa	a:A=Ba
. of	Q<PWAP
. og	S=[6FO
. on	Fg;KP@
. once	AX?ZDG
. one	<,7OlI
. only	<>ZAUY
. op	;^BUDJ
. or	_EA=TG
. order	A^98a4
. other	Y?IJI[
. otherwise	j9=BEJ
. our	aH+L^;
. p	IW]2DO
. paid	G^BSF>
. para	?eDDH9
. park	@VEHB[
. passé	R]G@E>
. pay	n),&e"
. pensez	BcI?G<
. per	^@W;@9
. pick	:_WCO<
. please	EM5OKf
. pls	]S=NB<
. pour	>aC6QP
. price	I@LQXS
. pringle	RGCU]9
. print	aaB<EC
. question	?BC]GU
. r	e7TQ>5
. rate	bFACJC
. receipt	>IBbMC
. receiv	BFU?K]
. registration	KYHCX@
. renew	0y@-:+
. renewal	EcLEJ@
. rent	E]G7FV
. reply	7J@9aZ
. return	UD:ACc
. ring	JWM5RQ
. rs	dS3R<0
. rupe	EXL[N@
. s	VPPZF5
. same	QBS3C^
. sans	jR8&M2
. security	6R8a^5
. see	63=dSX
. send	F39=eY
. september	@IA>Ka
. shall	3TePF;
. she	?ZA[HM
. she's	TA@]CA
. should	[bE;?+
. show	aeA8K5
. si	KW>8<W
. sie	)6_b7X
. since	8NO[FP
. skip	REBaF?
. so	a4/KEa
. somebody	>CB[CZ
. sorry	59[Z4]
. st	[QL@MO
. standard	HaLLMB
. start	M=A^AJ
. stay	=f>ACD
. stock	R7TESR
. student	LV>CHW
. sunday	=YD=XO
. ta	PV>X?7
. take	OBTX>N
. tax	@ZaPJ>
. te	;E^QDY
. tell	,D4[Mb
. term	>RKHXV
. text	I^:;a9
. thank	D)@]Ga
. that	@fNGa(
. that's	S==^UG
. the	LSLW>C
. then	>cI@EO
. there's	+V[X?J
. thereafter	WZ?=KE
. they	UOQQ2L
. they're	[ZDE=?
. this	?ZMUGI
. thoma	>CIZLS
. those	c]89=0
. threlkeld	BO=_Z<
. ticket	KD;Z>W
. to	[Q'"aQ
. together	bJGHKB
. total	S>WQE8
. travel	CaGGT>
. treasurer	^K9Z:4
. u	J70f?R
. under	ZFOQ@7
. unit	=fEE??
. unles	aV>CI?
. unpaid	lE9:@9
. unser	C:C]]A
. until	XRD:]:
. up	YVIDI=
. update	R>A<aA
. use	Il-.BB
. uw	X9>UIX
. v	9:>c>R
. van	9ZS/DR
. vat	K@8LTY
. verhoeven	PC]@D@
. visit	Lb?[?4
. vom	T;>^A<
. votre	?N8Y<W
. vous	BT;_>4
. vroom	^UE>B?
. was	SB]?MI
. we	cMMO1?
. we'd	TZ7:9T
. we'll	>"dVHa
. we're	D8VT*^
. we've	Z@2aV:
. wear	V6@B6b
. well	2MgK<F
. wenn	aO;9B6
. wer	aBB<HQ
. what's	XZJGC>
. wij	XBZ-;Z
. will	a=aED?
. wilt	9XCA?[
. wir	_9EOP5
. with	eCCAEA
. without	Dc<;>S
. worth	F[GIV:
. would	hP:<A8
. xx	6?B_^<
. you	9BG_%m
. you'll	(Bda1@
. you're	?aMQ8I
. you've	N_U;EE
. your	8QQo<7
. £	a(Hc:>
. €	NDWE[9
. ⏎	a@UDBa
:	VLFL7c
: $	XEX_'-
: %	C2:>iQ
: .	F.U8Ij
: :	59B]Dl
: all	7GVND]
: am	JI2]@X
: an	BaFVW9
: and	==aEGX
: annual	8MCaLa
: approv	DUa><A
: april	;DWO4a
: ask	aMJDOB
: at	?DHEIc
: august	?SA<Kb
: auto	F@JLMb
: between	?IPCJa
: bis	YJDO@P
: biscuit	^XF@I7
: c	BTF:Lg
: cancell	;EBdLC
: car	@GF]HS
: cash	BLNBNb
: check	K?ZVLE
: chf	IYTD@G
: claim	I^ZCO<
: customer	OAJaJ>
: d	De:Q>G
: days	bSJ7<C
: de	g1;G?P
: dear	?W=bF9
: dec	Z6KG5R
: december	KEa;VG
: del	JBaO?2
: dr	27SHDh
: e	TFG>L]
: er	:cKFLB
: es	SB;6Kd
: eur	L2:NFc
: euro	^ZE685
: expiry	O_OOO@
: f	9NDOI]
: feb	Z@/:WV
: february	Q;_B?T
: flat	:WWHIO
: free	L8@?bJ
: from	4bG:CX
: full	KW8>CV
: février	HMBZ?I
: g	@YI^GA
: gb	=^@YF;
: good	MQN@Oa
: h	E:NWEZ
: health	EaK^N6
: hi	PFMY5K
: home	aBDCLA
: honda	]?ICMU
: hr	@>aGHO
: hrs	9PJTCY
: http	NVKHY@
: i	Q;IXHV
: if	O>H]GC
: in	aEBBIS
: invoice	U@B[B@
: it	5BaFaF
: j	La=P;E
: jan	aVSFJ7
: januari	N8QKa3
: january	<OXD=]
: july	?RNXCQ
: jun	CNI=L_
: june	6V@OG]
: kitchen	I[ZAB<
: ksh	ZHAWG;
: kwh	S?B9L_
: l	]E=CFS
: m	NY8Q@K
: main	]TNJN=
: male	L@NMNa
: mar	9ADI]Z
: march	?J/P"j
: margaret	UaIBH>
: mateo	<YKXLQ
: may	PJ:K?]
: miss	W[@EKF
: mme	^VG@HA
: month	JTR=GV
: mr	JUHI6V
: mrs	H?HbRI
: ms	PY9QBM
: mulhearne	X=TEIR
: new	aTEHBC
: nil	2VX]HA
: no	IRV;8U
: none	.D9bPX
: noreen	NZ@XF@
: not	dRH<KA
: noth	YC;^B<
: nov	7BMYJY
: november	:[T^I<
: o	JQNaNF
: oct	Y]>ICA
: october	F9SJIa
: of	CaKCHI
: on	]M=:>T
: one	?]LI[;
: order	BGLFHb
: p	:VB>D]
: paid	9G@aKN
: passport	ANE=La
: payment	o@<2BD
: pm	BI;d2V
: post	?ECGVZ
: r	NNN[2A
: re	@CReH:
: receipt	>DGgN=
: refund	=Ba>LT
: remedio	8U>RCV
: rent	WGBaJ>
: rm	E[LaM5
: rosalind	?a]?I8
: rs	XV[I91
: s	]T1C>Q
: see	b]:<D8
: send	aXGEL@
: shri	T>HVNR
: sipho	^9HDLW
: small	QPW?IJ
: statement	3IE]La
: su	[<ADZ>
: tan	[MR>KM
: ten	J?C_GK
: th	TaAWE7
: the	jQA5>H
: tidwell	ZLWBK:
: total	TWNVO@
: tuesday	X>BD9[
: uhr	U9327f
: us	aELCND
: user	MNOCOa
: utc	;aH?DZ
: visa	X@DaH>
: votre	=?=;_X
: w	NK@SOa
: warehouse	>VW?DO
: wash	J[EZC5
: we	2OVQUR
: whitsun	QHUTM?
: with	H@B@Dc
: x	b4>5@V
: your	>n@VM2
: £	a>aM'5
: €	]"fW".
: ⏎	FT>P6k
;	Va>M+N
; after	RaTEE7
; if	SbFHJ7
; it	>GiDB7
; otherwise	^UAHC8
; the	JcFX:&
; we	DJIFJa
; you	OLWRG=
; ⏎	?CSTKY
?	jB%1iM
? %	?FJJaE
? a	I@UJI[
? ask	THD[E?
? call	K0SLHZ
? cancel	Z[A=6:
? dann	ESAa?>
? i've	bGGGHE
? let	6a>ECU
? no	=X=_]4
? reply	YM?ZH8
? ring	R[BD@I
? switch	P[CB=S
? tell	MACG@f
? thank	hHH9CB
? the	^UA:Q6
? then	P;E^AN
? we	_7B;]?
? we'll	ZXG;K>
? we've	4d9@RS
? yes	9[DDZN
? you	UO@OCN
? your	CeII@@
? ⏎	G262~I
a	BR@KaT
a $	[-W]K,
a %	dAO<V4
a .	Gi=A3O
a :	M8@8Aj
a a	GSLcL?
a balance	dM@GL@
a battery	@[JLX>
a bill	)=VVa]
a bit	BSW8?a
a book	<QDaY:
a busines	>Kc?HD
a c	KAW]5G
a call	Zc=<9/
a car	WTY7B=
a card	e<609c
a case	59>@m:
a certificate	DDGFId
a chara	TbQ?D1
a charge	aLA?ES
a check	UFi1K#
a cheque	UCj+6(
a claim	7i9R;A
a close	JgDIC:
a collection	iGBAL>
a computer	?WI_I<
a copy	FHa;?W
a court	bFDFMD
a courtesy	9J>YXS
a credit	6TcV>,
a current	=hJEH:
a day	OT[+KH
a debt	fBCAJ;
a deposit	[7?@RT
a different	EV<aDO
a direct	MD<aD6
a doctor	>Q[IKO
a ee	H<KZLV
a es	RXOZO@
a few	TJ:UNS
a fine	YID=YE
a finger	]7C^F7
a flight	<CBCaZ
a form	<MYIJX
a fortnight	TV3T8M
a free	HM5La5
a fresh	6g7K@O
a friend	3@<db1
a further	Sa=RF:
a gap	^NKFG?
a gentle	XWLJM@
a gift	>JAZ@Z
a good	^DDB9V
a half	AUF?c8
a head	eH5OS(
a house	i<EH;=
a iss	JcLLM:
a jalan	LMM_N>
a las	IHT87a
a late	WZENB<
a licence	NaMCF>
a lien	T@LEMZ
a list	EG?ILd
a little	2HP7aY
a look	2[?ZOH
a m	AX3JHa
a man	XCEFW?
a medical	7^DZC@
a month	2k?RR8
a name	:BIJXa
a new	Gq91;M
a nudge	>ZHFIT
a one	LVSWH=
a pagar	]?B;DV
a paid	QIE]A=
a partir	6RUWY6
a pass	BaMKLH
a payment	f:9K=R
a penalty	faA292
a penny	V_BG:@
a personal	bGA>IJ
a photo	KH?C@d
a place	a12:0]
a plan	MZEBV>
a pleasure	FI>WIZ
a prepayment	h=FB?=
a public	U]III@
a quarter	Q>GT[B
a quick	<hDQ>8
a quiet	]DFGW<
a r	D=ZREW
a refund	4B/bW[
a register	W?HFJ^
a renewal	?OE>L_
a request	3LEYM^
a return	]=W?I;
a review	ZVF6?M
a second	QIL:aG
a security	BbKKI@
a short	=L[EBV
a sign	Y?FD?[
a slot	ECH@J_
a small	fS7;F@
a ss	K@NUMZ
a statement	>FYGJX
a student	]?HCKY
a summon	dGJ@HC
a table	PAC?WV
a tax	RA==[T
a tenner	G=@X^7
a thing	:CSZKU
a van	T>AT?V
a vroom	S:=NXP
a warrant	mA@5=K
a year	"l<UPK
a zone	V@HYC?
a £	K?aCb,
a été	90Va9U
a €	AM:Sa:
a ⏎	DN9UAb
aa	7PIJCX
aad	F>HCEa
aadhaar	T;BDEb
aadhaar no	J@LJM_
aan	KWOG4I
aan de	Fa?QAE
aanslag	U@<[C=
ab	E]"2U_
ab .	PY?PO?
ab :	;WDBAW
ab dem	0O5LAb
ab uhr	@25=Sf
ab €	:9@?g<
ab ⏎	;_EBCR
abara	ECa:HY
abbey	M<SCD^
abbiamo	Q1;[@P
abbonamento	;_CUA9
abbuchung	j:3K=6
abernathy	WN<PCP
abernathy ⏎	SI?SGV
abgebucht	5;6^Ed
abgebucht .	5;6^Ed
abgerechnet	b;QBA7
abiodun	S_IJH>
ablauf	<K=>Fb
able	SaN:M=
able to	TaN6M=
ablesung	W<X4C?
abn	XDMRI:
abn ⏎	XDMRI:
abonar	b<1LX1
abonnement	Do(V+"
abonnement €	^C>MGG
abonné	]IB?HP
abono	TWY884
about	"VLU5m
about $	@fJH?A
about any	E?IHEb
about april	T[>>CN
about february	7?8c=W
about it	S@Y?DQ
about march	?AWBYV
about the	'BbN3c
about to	3]U?8O
about your	@kXH?/
about £	;LCIQa
above	QX"LUO
above the	UG6:SZ
abrechnung	N3aH8I
abrechnungszeitraum	]CQ9IF
abroad	6bS>UE
abschlag	W;?WFF
abschnitt	>GKILa
abzug	l8N458
abzug bis	iC>;<A
ac	[B>GGX
acacia	=X?;YK
academic	L1DDEf
academic year	S9FFH^
academy	WNQF;I
academy trust	ECELNa
academy ⏎	S@ZPC<
acc	UL=^B7
accept	Y,e[=>
accept .	TOa;KB
accept our	:>hED=
accept that	@@]ZLA
accept this	?IAAaY
accept your	<6Vf@:
accept £	gEB?EA
accept ⏎	LC[UC<
acceptance	C>X@]T
acces	Xc@1<J
accommodation	XUA;IP
accord	RLC?Fa
accordance	E?NMNf
accordance with	F<NMNf
account	Z&ba6J
account .	<XNj%6
account :	V>UHBN
account activity	IGF@A_
account and	3>L]]P
account as	a@UDKD
account at	EEG=Kb
account balance	=E@]L]
account before	ZV>8WB
account bill	aJ;OK>
account by	XDv"-"
account clos	D@QdG:
account ending	U=]ICB
account for	aE3P:O
account from	Ue6996
account goes	jB<>K@
account has	8ATQ_9
account holder	P=?8Dg
account in	=BN[]<
account is	;+DvP8
account jan	ALaAMB
account name	6>?VHg
account no	[W?7DQ
account number	NE<,In
account of	=9.^;a
account on	G%^gJ4
account statement	AB?=Jj
account term	Z[G=LH
account that	>UaBI?
account to	i<A:@B
account up	aFSJI?
account we	B:V[MY
account with	M=@[KT
account within	MFR<MZ
account £	jG:J@1
account ⏎	UDH?1c
accru	bDW7D;
accru daily	kI8IKB
acct	X81e;)
acct ⏎	WH=YE=
achebe	MLL]:J
achebe ⏎	Q;:aDY
achetée	6^77Z6
achieng	_><EVG
achterberg	He?IP4
achterberg ⏎	JaJK>:
acknowledgement	<I@^K^
acknowledgement ⏎	:KA_L]
acompte	kDD2FB
acorn	U7@W9T
acorn nursery	G>6^?W
acquitter	aFDAEF
acre	aa;?G=
acros	W<BEaE
act .	JAJJNa
act for	>@DCaa
action	D7VYHU
action .	aWA>L?
action is	=D?ZIY
action need	<CXbJ5
action ⏎	ACR>Mc
active	6k?A>C
activity	S?>IRY
activity ⏎	<FEPA_
actual	aEW2FJ
ad	<CG_NQ
add	xE)2P6
add $	gDE@G>
add a	A?IKd@
add it	iC9FJ=
added	e@SB:H
added .	gEI9IH
added for	>TaKMH
added to	hAQ6DA
added £	DID?Ma
addition	BNDJMc
additional	TM8QBV
addres	3g?;SY
addres :	QIDBIb
addres and	?CTG[M
addres has	JXEJY?
adebayo	=MBYIX
adeleke	SX>YD<
adeyemi	@OSTKQ
adj	QMMdN=
adj ⏎	KNNaNA
adjust	65Xc<Q
adjust .	I@^7GV
adjustment	B=GhDK
adjustment ⏎	CNJdNJ
adm	NIKaM>
admin	Z<NSD;
admin fee	aHX:IG
administration	=B<@Wg
administrator	Q?aSF5
administrator ⏎	<D_YN=
admission	T-:MP^
admission :	GENCOa
admission of	VEGYJ@
admit	Q[;96P
admit card	T8D?<Y
admitt	H8>YBa
adomeit	:^]8G9
adomeit ⏎	:^]8G9
adoption	H?KZKY
adult	9dDKIK
adult education	NEZFV=
adult ⏎	@WD=SR
advanc	@[A[CB
advance	ZJWC1>
advance of	]CO=I=
advance on	?aAYHD
adverse	JALLOa
advice	.Vo2:B
advice ⏎	&Qq-?B
adviser	AWFVU?
ae	:N?[A[
ae ⏎	>MGXFX
aed	GZG?LW
af	DS2l82
af op	>fDIF4
affair	ENC@Da
affect	1=:CCq
affect .	98<EGk
affect by	DAJKIc
affidavit	KBOONa
afraid	T^WDG3
afraid .	QSYFI?
afresh	CbGLGA
afresh .	DaIMHD
after	gn3/L;
after .	I]*KMR
after :	@YNKLU
after all	@:BXJc
after and	aYIBD?
after april	OZ99:V
after days	@@^KLQ
after december	^PS<R0
after deduction	NEaGD?
after due	iEA=L>
after feb	UYAUE?
after february	K]5DQM
after five	ZZGHL=
after it	bICCKA
after january	SF83f,
after march	[[.LT3
after midnight	GAKGKa
after pm	@CBZGS
after that	Rt71A7
after this	aV<8SE
after which	RbDFH=
after year	=YHFZP
after your	KUTO>J
after ⏎	H_9RS&
afternoon	HT52;b
afternoon tea	>]?:@U
afterward	BV9:JZ
afterward .	P>>@>h
afvalstoffenheff	NC=^G@
ag	UCKP7X
ag ⏎	ZHCS<N
again	MO<W2]
again .	OfRLA3
again because	VEYAL<
again before	6bCZJC
again by	9>LQEc
again from	6886Pj
again in	H8KHKg
again on	Q/;KHj
against	VP>KFQ
against the	:XDAK^
against you	fDBBI?
age	8D>EPk
aged	a?GADK
agence	ISRMV?
agence immobilière	XXI>KE
agency	IJSH6]
agency .	_BDSL?
agency ⏎	ESVR8J
agent	DTMEa;
agm	eFF43Q
agm on	aQA?:H
ago	GhFD;D
agre	W=g@-L
agre .	8OCYJX
agre on	c<U:ER
agre the	^CP>KA
agre to	7^WQFL
agre with	]@IXG;
agre ⏎	=CcIFD
agree	b=O7LR
agreement	;o8N+V
agreement and	BHNKOb
agreement come	AdLMN=
agreement ends	AdIIF<
agreement is	:VBcHH
agreement made	?GEWJY
agreement no	;T>9Db
agreement sign	7SE?Aa
agreement will	X;EZMJ
agreement ⏎	5i1@9]
agriculture	<Na@KP
agua	?BZUGI
ahead	TG=M@[
ahead .	8QQVGT
ahead of	V7<OEZ
ahmed	?aHEY5
ai	N6B_GK
aid	CS=a9T
aid at	HmIHB3
aids	BaHCU:
air	FT9THU
air zone	S=@aE@
aircon	aW=BIA
aircon servic	aW=BIA
airlin	ORT?IS
aisha	X=7ZGV
ak	P?HaJT
akela	_F=<<R
aktenzeichen	B?:bHU
al	FMU2RW
al de	O6Y,[O
al ⏎	8>ZWIU
alarm	HZ/G0Y
alarm ⏎	QLBA?Z
alder	dL<6<V
alder ⏎	cJH?FE
aldou	]TQ=BC
alejandro	>>BDAb
alert	@=CUaC
alert :	B@IBaJ
alf	CX<bB6
alignment	a@ECTF
all	2>IYZ[
all .	SDHC1c
all amount	E[Z?NK
all at	NJW_=.
all good	D@XDFX
all in	aKJEK@
all member	I>:SD^
all of	F+VLFa
all on	T?IFJa
all paid	59Za?B
all set	E9?GEd
all sort	?@aPID
all staff	6[^>AJ
all your	MN1aU8
alla	2N>WC]
alle	<DB;Ki
alle gute	9;^=D]
allen	dCDNI;
allergi	L@IDCa
allgemeine	:E<_EX
allocat	@JQYLN
allocation	BFaCGC
allotment	MX0T:W
allotment association	HLI^K<
allotment society	?^FTFH
allotment ⏎	GII>Ha
allow	>d]=3E
allow until	=>j:A;
allowance	?MvA:#
allowance £	?LaZOC
allowance ⏎	K=]WF;
almendro	O9=>Db
almendro ⏎	P=?BF]
almost	@a:_?7
along	Y_W1I.
along with	Jaa9F:
alpina	ST9@GR
alpina krankenkasse	ST9@GR
alquiler	TX?KCL
already	7?QUMa
already .	<eICX9
already paid	NZX8@N
als	RF60Qe
also	rCFI23
also bis	e<AEFB
alte	NQX?H>
alter	AQ@TGZ
alto	RFHE?]
altogether	f>H?DD
altogether .	g?J@E>
altri	:L?PBZ
alway	RI:G8]
alway .	V7DGC_
am	BHLL;a
am .	SPIJ5O
am ab	aED@DW
am and	;B>AAk
am auf	<DcEIC
am bei	;WG_JC
am fällig	WZ?HG>
am in	=;@EGf
am on	DZ/HVR
am pleas	=:WRJ^
am pm	OWaAC3
am seine	DeF?M<
am the	BAILaE
am to	=9I8Jm
am um	[QP3>H
am von	?=5fSG
am wurde	TC6aI>
am ⏎	M[<F6P
ama	HEJFKd
amalgamat	W:5^8L
ambulance	^M?RG;
amende	VA@=Z@
amende minorée	aEGDDC
america	@VFHVO
amount	a:_a;4
amount $	aXNC:B
amount :	4CXeAL
amount after	aGKENE
amount by	hAR7=6
amount due	uP5CB1
amount from	>FaBKM
amount is	<>VeI8
amount of	QM[NL?
amount payable	Z@SUJ3
amount receiv	3F:oJ;
amount rm	HLMfL@
amount rs	ZTKNE7
amount statu	ZDANI>
amount tax	LNNbM@
amount to	O;KQDZ
amount you	IW9bJ?
amount £	.:a[>[
amount ⏎	^?XCBN
amt	]<QJQ/
amt ⏎	IMNeM<
amtsgericht	aA=P<B
an	FjF8GJ
an .	HcMS-0
an account	VQ;<[>
an additional	_MAJC>
an appeal	aE:KJV
an appointment	>XHDF[
an den	;>XWHT
an der	WR8UAE
an die	I5O74e
an empty	aV?B?@
an end	HaJN1M
an engineer	CUCF>W
an entry	J?MMN_
an envelope	[PaDG6
an extension	aYGDI=
an extra	6a[BS7
an hour	7GV:_S
an ihrem	?[Z=I<
an inspection	CfIKG=
an interviewer	>?CH=f
an invoice	W=AZZ9
an offence	FeCEBE
analysi	A?]GLV
anchor	?FH]HS
and	IR=EX]
and $	P?bCIB
and .	O.TM9Z
and a	R<BMWT
and after	AZELa?
and again	Q?@aA:
and all	H9Ra@S
and am	AIACEd
and an	CfIJC=
and april	^><2VS
and b	GBMIJa
and back	M>>QXR
and be	4F<;>j
and benefit	=DO@Gb
and between	G>OOOe
and bring	FVJ:>a
and claim	MaOOPA
and collect	?EFWLY
and come	WJ4Q;R
and complete	C@LELa
and content	DTKZO<
and cost	J?YPBV
and december	L:MK8_
and don't	U;CUT;
and e	GcMHK?
and each	JJ=aMN
and ends	:jGUA6
and expir	EBGIIb
and february	%?2Pbc
and final	[ORMC>
and for	B>GXFa
and from	CcMJJB
and get	=90@nF
and go	ZED[I:
and has	dD:9ET
and have	ZUB7OJ
and help	F^?HYA
and i	]M[<@5
and i'd	KZW>E>
and i'll	J?g1X7
and i'm	jN>DD7
and if	aCB]>8
and includ	Vb2/N?
and insurance	9UBDXW
and interest	^a;>F>
and is	cDT+1W
and it'll	JKT@^7
and it's	RZR;J8
and jan	[E:<a<
and january	L,L4Sf
and july	7UC[NT
and keep	JXA<_6
and last	HaD=GS
and let	7_WKKR
and look	X>EFZJ
and mail	IdC=FJ
and march	53)UOq
and may	]E@A^I
and money	]GIEX>
and month	a@FBKX
and mr	]U04;Q
and ms	DcHKJD
and must	;QaKZ8
and need	Z65;?e
and never	eTB8IB
and night	<]FDSQ
and no	MV0UKH
and nobody	PA?RaA
and not	Ua6;2S
and noth	^:SK?Q
and november	L6SVCT
and on	LGa8EP
and only	R;ZCF[
and open	<AF<Bj
and other	EBIILg
and our	bCB5JV
and paid	=A9jFD
and pay	aD,)c>
and payment	aVIC@I
and phone	AaCFAM
and place	J?MMN_
and pm	BHHJIa
and post	W@DHB^
and print	IDJENb
and re	L;C<[X
and receive	GaKGV?
and reopen	@HCFTa
and return	AH<ADj
and save	@EGCd>
and say	<aEWA=
and see	@RDYXE
and send	/Y4Q6_
and should	,9qO8>
and so	Z^RM:*
and somebody	KaNLKD
and someth	<;GD@j
and stop	;YFQ?T
and take	8aa;O4
and tax	GHGLKa
and tell	7FU:>f
and that	NJ@QA]
and that's	=cSV?0
and then	@f4R0M
and there'll	@NDFVV
and there's	?5?STa
and time	[EF8H[
and turn	JEG^S?
and two	B^G[I;
and was	a@:NNY
and water	[?>;?[
and we	Y[WHG(
and we'd	W]C?L9
and we'll	H9A*wG
and we've	TM;X9K
and when	7YG]LR
and will	*E]]NO
and with	AeJIH=
and work	G]IJX<
and would	d<RIJ<
and you	UNBaM9
and you'd	>_<=?W
and you'll	CRB3Ea
and you're	?^^7:E
and your	A]+^AM
and £	jIR3@9
and ⏎	aE<I?Z
andernfall	Y]?@?7
andheri	Z]EGC?
ane	?WEEAY
angabe	XCB?HT
angebot	5J:9aW
angekommen	LUY:G>
angekommen .	LUY:G>
angel	[=HAC[
anil	UV;QAK
animal	Uc8-5I
animal hospital	[EI@IU
animal servic	<dJDDA
anke	Q[Y%2T
anke brandt	?ZD;@a
anneli	b]B>9G
anneli !	ZX@:@U
anneli your	TPE<F[
anneli ⏎	RZRM8D
annika	N[9@0[
annika brandt	Z@ACIX
annika ⏎	]ON>AC
anniversary	BdKIJ>
announc	R<FCSV
announc on	X?JGBV
annual	@_%G>b
annual assessment	iHBAJ;
annual benefit	EE@HLe
annual fee	f48QU6
annual general	;GFLJd
annual leave	B[aFL9
annual meet	I<9:@f
annual multi	FbKIG<
annual pass	GcGD==
annual percentage	>IMJOc
annual rate	XJKYP?
annual rent	@aHFLK
annual statement	6A:6Fn
annual travel	7RGAVT
annuelle	RaEAE9
annuity	?J_=KS
annulée	08An;3
another	Hi>R;=
another $	f@FAD=
another insurer	EaKHMD
another one	=LBdF9
another plan	AeHHDB
another twelve	@cJLL>
another year	UV9N6K
ans	:eACT3
anselm	ZVT@>5
answer	B8G6Nl
answer by	8C^FIZ
answer to	ABGIFa
ante	RVV"JE
ante de	_XIDL9
ante del	LJX"OJ
anteil	O9M^B4
anti	;[ED]E
antonia	<PJGJ]
antrag	-X_E8L
antrag auf	6dMTA.
anual	Y>GLIR
any	8H:KnR
any branch	vF?+>0
any city	@LJGOa
any error	?FA=?g
any further	X=JDMa
any longer	>X=_F=
any more	@F9^?Z
any of	@NVUUE
any payment	9EXZMS
any paypoint	l>D:H<
any post	]]=5FD
any repair	FdKIC=
any service	MbMHL?
any stand	@@EfH?
any time	RD)OXQ
anybody	Je@77S
anyone	I=D@bR
anyone .	<FVYZ@
anyone who	L7F?aT
anyth .	5&Ha?e
anyth and	G@YAM[
anytime	OFAaDL
anywhere	>]G@RJ
ao	F=LWI_
apartment	JS@<RV
apartment ⏎	SYB<BQ
apologi	8DbQEN
app and	@IHMF_
app before	FaIFH@
app store	CAHbM?
appartement	P@B^B<
appartient	VZGHJ<
appartient de	VZGHJ<
appeal	:9"mMW
appeal .	GE@HaU
appear	S-2XOW
appear on	Z99aA5
appearance	=JCcJC
appel	ZGARF?
appel de	bID>ID
appli	Bc9QZ:
appli .	UG0:[P
appli after	@fCFH=
appli for	RB[B@W
appli to	HX@N]6
applianc	@NA7WX
applianc ⏎	9CG?Ya
appliance	:b>]D4
applicant	(?U7Kq
applicant :	1C]0;h
application	FVJ7Db
application for	eJ6KFE
application ful	D=DGId
application is	F@Z9F_
application ⏎	OO7A?a
apply	GbK0]C
apply .	2=VJaQ
apply for	WiX33*
apply from	GJG?aS
apply to	>UDGDa
appoint	ABKKGe
appoint my	ABKKGc
appointment	38*)R{
appointment .	?>BDDe
appointment ⏎	C@HGGd
approv	>9t<Q9
approv $	<Df@C=
approv .	<5T<Yc
approv on	ROX=JN
approv ⏎	6FlM68
approval	KaUMW6
apr $	WGUJH=
apr .	-GWM?_
apr jun	]GEMI@
apr ⏎	VS5SQ@
april	5YGC=g
april .	=XVH2Y
april ;	a<AD[F
april and	G<,_]L
april as	A^BZI6
april at	AFKKLa
april but	N<GCFe
april if	I>JHUZ
april in	<M@:Va
april to	6JV1Ra
april you	DbJLKD
april your	N=Y7C]
april ⏎	;WS1B]
aprile	Z8<PDO
aprile ⏎	]>ARH8
aprobó	aFEBIB
aprè	Qb:O:*
aprè le	:iC?D4
apt	^];VG:
apt c	XaHCL=
apt ⏎	Z>BXKJ
ar	F9JPJc
ara	KbLQK:
arbeitsprei	QVA?FQ
arcade	?IZ@aA
archive	W]@HH?
are	TRD?H[
are .	SHL5?a
are a	A;A@]a
are about	AMGG?]
are asked	_a>GJ>
are at	3ZDFTZ
are available	aLKON>
are below	dKG?E@
are chang	?V=<I^
are coming	@CGIKc
are days	eEE@B@
are delight	@WSHJT
are due	B/U05k
are eligible	@BUBaB
are entitl	5V[DJU
are free	2T@9Cf
are given	VK=[AD
are giving	8SDWHS
are going	<YHDc:
are hereby	a@H@JQ
are in	G5a^D=
are includ	ATC[V<
are left	;aY??A
are no	4Z5b7O
are not	IOQ]>J
are now	aEBGIN
are on	V45U@a
are only	>A?BZ^
are out	YZHFK@
are paid	RB:VAV
are payable	g7P2:D
are pleas	8S[DIT
are protect	=aBBEW
are ready	W;7U:[
are requir	RPX:CN
are return	XM<]D9
are send	6:c?WI
are sorry	8TTVIL
are still	CNK^X1
are struck	bAJGGF
are taken	WCG?KY
are the	9?aCHb
are to	JKf9BB
are unable	BaIELG
are up	PiJBI5
are very	?G[JaB
are wait	9W>AMa
are welcome	]>FFDW
are you	7QF>aF
are your	WI;PFX
are £	j>4UM/
area	7KR2_[
area ⏎	HAKJHa
aren't	@_CW:I
aren't cover	AYH[C@
around	:GMQI_
around .	VON@CS
around february	E>ZVHK
arr	>=DaHV
arrang	aB8GI[
arrange	>a@=?V
arrangement	KKDWZ>
arrear	n"TY5"
arrear of	?CLdJ@
arrear will	aIVCL;
arrear £	cHV5I=
arrear ⏎	cHCFM@
arreglar	aFEBIB
arreglar el	aFEBIB
arrest	@:DCaW
arriv	>7iO"R
arriv by	M?G2>a
arriv on	<H^X8K
arrival	>:[4Ed
arrive	AV^<NE
arrive by	T6d;?1
arrive à	:d>.>Q
arrivée	AUF?ZK
art	KK=<@^
as	X?<];_
as :	YWTFK>
as a	I=U]JP
as agre	aJNI>J
as at	F829>n
as before	X39_DR
as far	?eKJG=
as follow	R8]LNN
as from	<ZBZHF
as is	FFJB@c
as it	Q/]N;U
as long	@J8a5^
as normal	=;@@Jj
as of	YD9XPH
as on	??EZKW
as one	GCIHa?
as per	]X7S>=
as request	O36lE8
as the	aGW;Z7
as they	>QCEIa
as this	dB@RB<
as to	@aHIMR
as usual	O7YE?Z
as we	MWP3@S
as well	K=bHX>
as you	8@ObHR
as you've	ME@bD;
as ⏎	=W>BGa
ascensor	X>5]B0
ascensor .	aFEBIB
ashdown	<ZV>DQ
aside	J7VTSN
ask	bJN@AG
ask again	<U9bH>
ask at	MYDXC@
ask for	pBE'EA
ask the	J[YBH;
ask us	L=NT>V
asked	K26r(W
asked .	JMI[?I
asked for	G/Kc8Y
asked to	Va6]B0
asked us	[26SAa
asked you	;J>hKC
asking	=EAg6R
asking for	>HHb<N
asks	Rg?<:C
asks for	UdF@H9
assess	a?HBFQ
assessment	f/JIEQ
assessment :	U<FSGZ
assessment on	<INYKU
assessment original	OKH[N=
assessment statement	[LI9IO
assessment year	9C[QLV
assessment ⏎	hDNDB>
assessor	C=X@Qa
assessor's	UGaEK?
assignment	>cU=D<
assistance .	@PMDP_
assistant	HNV>DT
association	]@KSP2
association ⏎	VLPX90
assur	BaEVDB
assur :	TJFZN?
assur shorthold	>bFIKD
assuranc	RUFXF<
at	LI<7Uk
at $	LTJbN0
at %	bTOEM3
at .	G920=s
at :	VH-AAf
at a	b^J.M=
at again	:SW>EV
at all	JA=VLX
at am	CI/4Hk
at any	]T1AWE
at december	?S=B@b
at every	BYIHa;
at h	_FA?DO
at half	:JTF]L
at home	O;<@Pa
at it	WIX<FJ
at midnight	'h9Oa6
at milner	=PB[ER
at mine	8DFHEg
at no	Q3;?kK
at noon	P[;JXB
at number	@@GI^O
at on	JB?CDa
at once	M;^TB9
at our	@aT4[D
at p	REH?ZN
at pm	F*+^7c
at present	3h<aA@
at public	eEF@LB
at reception	ZYF@V3
at six	A>^EUG
at the	a>O?HQ
at this	?:KFbO
at train	6>VdE5
at with	=DDAId
at work	>lWC</
at you	aW?AHB
at your	JUT@*W
at £	KW<GEZ
at ⏎	J2CLCm
ate	?CGJDe
atención	?fA?F>
atla	NGY]95
atlanta	@JUI[L
atm	7@C<Hl
attach	dTLG;3
attach .	mF0@@6
attend	C6SE@i
attend .	;>?QDb
attendance	A7@GFi
attention	8SAAe?
attention :	@DEIaF
attestation	>BZ=E]
attorney	TL<NWM
attract	cB7M9H
attract a	^EDUA=
au	PCU;WO
au delà	^SEBB?
au décembre	Y>a2@I
au février	6;=5]a
au janvier	i8=BX/
au lieu	<BEA^Y
au mars	N>>bE9
au novembre	TGZ?FB
au plus	ZFX"HF
au ⏎	PV@:@U
aubrac	aXGAJ=
auch	@PATBY
auction	POS5Z?
auction on	S<X<EQ
aucun	@7Ff<Q
aucune	A2Y[=U
aucune démarche	L3[O?X
aud	@YRVB:
audition	VAE@Aa
auf	?6p,^=
auf das	a;X2A2
auf dem	iFF30I
auf ihr	*@r9;=
auf ihrem	2BiBBK
auf verlängerung	?eFGF8
auf ⏎	S>[=HA
aufbewahren	:<?U<b
aufbewahren .	:<?U<b
aufenthaltserlaubni	?eFGF8
auftrag	@R;VDS
aug	GV489a
aug ⏎	Ob<FBF
august	;GAW(j
august .	@AMM3e
august :	ZI=WL<
august and	OTYSC-
august at	7VAZIY
august to	K^NLO@
august ⏎	?T6DAe
aunt	7WV89a
auntie	W^:N97
aura	Z>DMCS
aura lieu	Z>DMCS
aurora	F9@9_c
aus	BaDHQG
aus .	1aQ9@Q
aus der	^B>WB9
ausgestellt	=h=A>8
ausgleich	aEDFIA
ausländerbehörde	@bHJH<
australia	9ST>_;
austritt	<WBPCV
auswei	WT86;T
auszahlung	"5x*Q4
auszug	==TDMb
auth	HLLaJA
author	8D_BRU
authoris	8cAOEK
authority	<fPH@J
authority for	BhJAJ<
authoriz by	GDMGOa
auto	P]"d;2
auto debit	=EFfGD
auto finance	;[DZBJ
auto insurance	WWIKG:
auto loan	c>7LCH
auto policy	dIC<N>
auto renew	OT=P5N
auto renewal	QB?c=8
auto ⏎	HaEBIF
autohau	-e1[3E
automatic	B[;RMK
automatic renewal	8ZD9BX
automatically	PCQ]:L
automatically .	5Y;QAX
automatically from	LJE^N@
automatically on	S:GaI<
automatiquement	>E^3B[
automatisch	bI78Y4
automatische	I7>c@M
automatische incasso	I7>c@M
automobile	HgNJK<
autopay	@F%m0T
autopay is	W@@X?<
autopay mandate	?U?KFZ
autorité	KCNLMa
autumn	BQVU8Q
autumn .	:SVDCY
aux	86JZN_
available	ZZEIO=
available from	TdIE>7
avant	CR?>VY
avant cette	CdJ?J>
avant le	G@DCY[
ave	OMJ2Fc
ave ⏎	P=JBJe
avec	8QNa1M
avec le	J[F;GS
avenue	EN=OQW
average	=WQ6<a
avez	FJ?^=R
avg	bMJ@NE
avis	lG2"4V
avis aux	?HHDCa
avis d'échéance	eTB5F;
avis de	q<>5?2
avise	86DEEj
avise ante	86DEEj
aviso	<;CD]_
avoid	[M30e=
avoid a	V>F:^C
avoid being	@aNGCN
avoid disconnection	aJJDFG
avoid return	<EEY]B
avoir	;BBeGB
avon	F4TM=a
avon bien	E=XTIT
avril	MaR2:C
avril .	MaR2:C
award	%KvEEF
award a	;WaBHD
award of	T>?E?a
award you	3@aWBG
award ⏎	<BcRLD
away	UK7LUQ
away .	URO=BQ
away for	]@EFZ=
away from	RF9^J?
away on	T]A??J
away with	DI@BWZ
axis	DYJ=LX
axs	aTI<IE
aydın	VE<ZG<
aydın ⏎	VE<ZG<
ayuntamiento	WZS6<2
ayuntamiento de	WZS6<2
az	TaIXL>
b	Oa?B8a
b $	mEA>K8
b :	AI879c
b b	EaHEU;
b f	?P;XGY
b is	RN[CF:
b on	<aHIJN
b v	=@a=D[
b ⏎	NO;S@Z
ba	AXC9Bb
baby	KMM0F]
baby is	LB;>Aa
bachelor	FDJKMa
back	0CaHNb
back !	KJ9[T:
back .	7YVRMF
back and	5QMQPZ
back at	@P]X?0
back by	aPM#LL
back door	J<@IYV
back for	IaP<LH
back from	9VC?]I
back in	PREQ3V
back into	TRYA@<
back january	^DN@?P
back of	P4U9?e
back on	;Dd@OY
back pain	L=LKNd
back so	9YC]DG
back the	ECh<<F
back to	CPp5(K
back with	IPU@;V
back your	TA>]GS
back £	c;KS=2
back ⏎	D@aD?X
bacon	?T^JE=
bacs	9<g=HO
bad	0R5VaJ
badge	8dHYF9
badge .	@bFFW9
badge is	>:WaHV
bag	-ZMX]:
bag .	;UF^;N
bag ⏎	AGXGZ>
baggage	:?W;Q^
bags	G@3.Wf
bags are	?DIB@d
bail	MOE8H^
bailiff	YXB=W<
baja	7C?^6Y
bake	<@CC?d
bakery	TTIJW=
baking	>=?HDd
bakker	YM<>DV
bakker ⏎	>SDDIa
bal	HaR7>>
bal .	WaAAF?
balanc	bA53RR
balanc payment	]N9:IR
balance	Q@.p-K
balance $	C/Kg8O
balance .	9MNa3M
balance :	8aLb:?
balance after	aGF>HO
balance at	?VIFB]
balance brought	PH^IJ>
balance by	aGDUJ:
balance carri	?GJAHa
balance due	z?12BC
balance for	eIF=MC
balance in	L;DMH^
balance is	e2MU@0
balance nil	:FDhN:
balance of	[Q:ML8
balance on	BA(Z:b
balance owing	aLF@MA
balance to	HI<aFK
balance £	Q0IN9Z
balance ⏎	96.WDj
balcony	^?E>_8
balie	@cB@F<
ball	W=GPEX
ballarat	?PB@aE
balloon	IW;A[8
ballot	>36:?q
ban	A@JS_>
banco	h=8,EW
band	]<<VMB
band ⏎	SH@WCI
bandar	HKMfKA
bank	J<bQNB
bank .	JXNY:<
bank :	HYYP>4
bank account	-?cfB8
bank ag	B?C?Ke
bank by	89o6N?
bank card	<SF>ZU
bank credit	aMBJN@
bank detail	U8d8R-
bank has	ZXI=NM
bank holiday	E?a>FO
bank ltd	<?PVJ]
bank on	f1GS>3
bank or	J@KKMa
bank said	bGEBLA
bank statement	@?RDBb
bank terrace	WV?@Y<
bank transfer	TBZRQ'
bank will	a:56b5
bank within	?DTaF>
bank ⏎	"[FJYa
banksia	BBKeA;
bankverbindung	5ABaB[
baobab	]IJQ95
bar	RHDeA3
bar ⏎	FX>[<G
baraka	aJEJJD
barbecue	VHYFK@
barcode	HBJHaC
bare	T?:AXO
barn	VW23^4
barnaby	;SdAG?
barrier	S^F=>O
baru	LMOaOC
base	V?Z5KL
base rate	aE@GNH
basic	>Rt(<G
basic pay	CEbEKB
basic salary	JGcLN<
basin	FaBYI8
bastien	U_A7:<
batch	N:V>SS
batch ⏎	>GaDKP
batteri	IeD<;J
battery	YW:.WH
bay	M@;Z8Z
bay ⏎	C@EUIa
baz	a>:KQ<
bb	ODKDLa
bd	<6FSGe
be $	:L:TG]
be a	GaF?=Q
be able	RZB;QF
be accept	aMGJJB
be added	FFcAIC
be allow	:aA@HX
be announc	U=GFSR
be appli	?_I[K>
be asked	XP<IDT
be at	?7[87f
be auction	W[DDB>
be back	N9X<:a
be bill	WU3H<P
be block	P><Z]<
be cancell	hP66I8
be carri	>X@ADZ
be charg	I["d5@
be claim	DW?_KB
be clear	gEABF@
be clos	E>7QAh
be collect	O.R[7S
be cover	[QMML?
be credit	>-nA:Q
be cut	dFEFIA
be debit	051wE3
be deduct	9EIdMH
be delet	5a;8a8
be deliver	1IO1[^
be disconnect	FW>_A8
be driv	AeLIHC
be empty	4pCA?1
be extend	BbGKMA
be finish	CEHHHa
be for	IaMKN@
be given	SYO7OF
be grateful	h>?CG<
be had	>JGId:
be hand	VG?8;_
be held	V>;CQZ
be here	^>=AHU
be in	];X8BQ
be includ	HFc;KC
be issu	J6[TBH
be kept	OM>V?X
be left	bLCEI=
be levi	F@BDId
be lodg	qBC8>5
be look	V^GHJ9
be made	AIaY=@
be mail	J2aT=O
be no	2HX><e
be oblig	i?>FG@
be off	3G;87n
be offer	Lb>=@G
be on	9RQHQX
be out	3a:;=^
be paid	^.y(>#
be pick	=<VCEc
be post	=Ba[?7
be present	ADaaG<
be put	dHN'Y4
be read	]O;PJ;
be ready	SRAYK=
be receiv	^>EHX>
be refund	-5iUAG
be releas	B=^SCQ
be remitt	V=ZEE=
be renew	FH6T7a
be repaid	SCY@KL
be replac	>OCEFa
be return	>Xe5FL
be seen	9LZKNP
be sent	[5]G>F
be settl	d??8Z<
be shut	:=C?Hk
be sold	SBF@]?
be suspend	XF>A]:
be taken	BQ"k=K
be there	25aZ>W
be turn	aMGINH
be uninsur	?TJGLW
be used	1e49FU
be with	Z&aF2K
be withheld	dHBAL>
be your	R^AQ>;
be £	Q>7VWU
be ⏎	>J]UJQ
beach	aW917Q
beacon	,L;W?_
beagle	QUI6LX
bean	3O3;Va
beantragen	?XBA?X
beantragen sie	EbHFK=
bear	T@58aV
bear the	I;?HY]
beatrix	HSXD@N
beatriz	Sb=WD0
beaver	[H<QE?
beaver valley	[H<QE?
because	MY^[G%
because of	/Rf2[B
because the	aW5O<7
because you	<4UlDI
because your	O^]6D3
becom	DaN:UB
bedankt	?7BSFa
bedankt voor	?7BSFa
bedrag	a/^L/%
bedrag staat	4?j;F@
bedrag uiterlijk	i?7=H?
bedroom	QK=R[;
beds	@Z?@Y;
been	@QHiN<
been .	aEF@AT
been a	4SMNQR
been accept	RG_<JE
been approv	aGDL?H
been award	7<m=H<
been cancell	;?EgH>
been credit	4?:YB]
been due	<@CgH>
been forgiven	=GFdKA
been grant	?gS<I9
been in	aDFHEA
been inform	ICHGNa
been made	b@AJBS
been on	T^KLL=
been paid	a+PQ9J
been paying	CiFE??
been receiv	f>:;[2
been remov	ALAbNF
been renew	PL=K?a
been select	?EBEg@
been sold	6AiCI>
been taken	7E]QFW
been told	<M9UFa
been withdrawn	:DTdH5
been written	RIH^N8
been your	QfB9=:
beendet	@V=[G;
beer	X@EHYO
bees	JIY@GU
before	lW4-m%
before .	N2I^NS
before and	88>ea6
before april	QF4U9a
before christma	QFTGV@
before dec	KE[>TB
before december	YU98PO
before feb	GQ>?aD
before february	L4HCt9
before i	q8>958
before it	AW>YW0
before jan	D>RWWN
before january	T=LAaL
before june	BbG?DE
before march	JZC)_6
before me	E?NMKd
before midnight	AR?Qb8
before on	eDF:GJ
before or	NN;@US
before send	cLAJKB
before september	F]WJK<
before tax	;[[<FN
before that	.~:8;0
before the	]T,0WH
before then	Vi)60E
before this	;aC[FJ
before to	T@@ASW
before we	V3aJO:
before you	e:?Q4O
before your	Y?FaH=
before ⏎	Za7/Y=
beforehand	Oa3F2R
beforehand .	LR<SAW
befristet	=aCGHQ
began	DV8V9Z
began on	7LF@?g
begin	UBK>Fa
begin .	]9Z1DG
begin :	FGGINb
begin february	fD>><G
begin in	WG=YJ>
begin march	VAY@BN
begin on	3KQ6aU
begin ⏎	>PRGDZ
beginn	UB?N4Z
beginn balance	7B=;Jm
beginn february	f=@;LH
beginn with	>DAcFD
beginner	LVO:FT
beginnt	=c?>R>
beginnt am	=c?>R>
begleichen	l989<6
beglichen	;<BfID
beglichen .	;<BfID
begun	7SAeG=
behandlung	aDDCH@
behind	a?DHSH
behind .	_<DSF=
behind the	7?QT^R
bei	[0EDOW
bei .	[LK8EP
bei allen	fFF@J;
bei der	I1dL>J
bei mir	a@:?HT
bei uns	RT?V7E
bei zahlung	dHDBAD
beim	]a4<EC
being	N_YE?>
being so	@XVQMD
beitrag	XE%T:R
beitrag €	KA<[ET
beitragsnummer	b@7TB5
beitragsnummer ⏎	b@7TB5
beitragsrechnung	WB<VAG
beitragsservice	b@7TB5
beitragsservice rundfunk	[C9XC:
beiträge	A=?iF4
bel	?YDSBK
believe	CaMLIC
bell	NUHL4T
bellerive	N_ENF=
bellwood	<a_FF@
bellwood ⏎	>UaHID
belong	^:NUFG
belong to	a;OVGH
belonging	I_LLK@
below	N=DJZZ
below .	]R6@_3
below and	Q@?FDa
below by	];A8Ga
ben	MF^FF<
benali	XM=59Y
benali ⏎	aWE=G7
bend homeowner	QK[GH>
beneficiary	<K]@DX
benefit	6AiF1T
benefit $	5;i>CO
benefit .	?AdAMC
benefit amount	<GcGGJ
benefit centre	VHVBK>
benefit statement	DD=GKb
benefit was	]ET<L:
benefit ⏎	F@[2Fa
bent	?3HTXW
bent u	XBE8H^
berechnen	jJ2;G8
berechnen .	aP=DJ=
bereit	EAPaV9
bergsig	]N=87U
berth	aJ5R6K
bescheid	T4fD4*
bescheid über	NAa?D<
beschlossen	a>O?@;
beschlossen .	a>O?@;
beschreibung	EIJCMa
best	DPa=@T
best .	cD<9FO
best wish	0SaIIU
beste meneer	BZJA<V
beste mevrouw	<_EY1A
beste ouder	_<?BIP
bestellen	@?AFcB
bestellen sie	@?AFcB
bestellung	<=YNCX
bestätigen	184p:P
bestätigen wir	E7EbKV
bestätigung	D3DfJH
betaald	14k@4L
betaaldatum	E:Va:8
betaalt	[::VFP
betaalt u	W;=WGR
betalen	g+ARP%
betalen .	??DeF<
betalen :	XB=SEA
beth	aT=99G
betrag	Z=:h@7
betrag bis	k:N4C3
betrag von	aGI=DB
betrag wird	0DHjDH
betrag ⏎	EHH@Ka
betreft	GGAADa
betreft :	GGAADa
betriebskostenabrechnung	B?_RD;
beträgt	aW8PA-
bets	Z?JBAZ
better	NaLH5P
between	54X-Rp
between :	?PaHEL
between am	<D>ABi
between and	J%T@7i
between december	?@C@Pd
between february	8>BDRb
between january	<>@G^Y
between march	<=[AaK
between november	BLaFGB
between october	WC?HGZ
between the	cQ<CEH
bev	L>=N?b
beware	BQW=FU
beware of	BQW=FU
bewoner	85:L]X
beyond	Ow)68&
beyond the	Wf4EF6
bezahlt	NLQS8J
bezahlt .	Q<R;H[
bezwaar	dFG8HF
bhd	EJLfKI
bhd m	NOPaLC
bhd ⏎	GJLdLE
bho	NNN:Of
bho ⏎	NNN:Of
biarritz	JXBYH?
biarritz ⏎	JXBYH?
biblioteca	54Y>Aa
bic	B?B:Hi
bicycle	6Pa:@X
bid	aPA7BI
bielefeld	Y@LSB=
bien	P0If;F
bien reçu	E=XTIT
bientôt	B]CVG;
big	FUI?WP
bij	aDB/Pa
bike	,XHZNP
bill	d7*o<8
bill $	T4REAb
bill :	FaPU<K
bill again	PTGTE<
bill amount	XK@TN<
bill date	dK,MBB
bill due	AJ?fK:
bill for	i87WM1
bill information	WSNWO@
bill is	S73aBI
bill no	LAAcKD
bill of	7+PfPL
bill period	e[B3M3
bill to	gL16NS
bill which	?LGaLC
bill will	F];VB@
bill you	5f;Z=?
bill ⏎	[/CC7a
bill's	cJB?GD
billet	VCa23W
bin	>A>W:i
bin .	8GWcK@
bind	KdMNM<
binnen	oK3678
binnen eine	aFBDIF
bins	b:6H2Y
bins will	T?CYKN
binti	EYH@NS
biology	>BGILf
birch	ZFGOJ@
birchmount	T@:ZFQ
birchmount garden	V@;[FK
bird	?*HGnD
bird of	GEZZI:
birth	6a@5Ea
birth :	9ZD?FZ
birth certificate	[4ICL_
birth date	JaMKLE
birth lieu	NaNNN?
birth ⏎	GZD@FT
birthday	Pb/,HL
birthday .	GVMK[@
birthday ⏎	_WEHE:
bis	MX8)fG
bis .	<KM7]W
bis :	Fa>U=J
bis bei	];9TH=
bis dahin	]K;VE5
bis einschließlich	URX>AA
bis spätesten	RY[2B.
bis uhr	:8AARd
bis zu	8<9;h?
bis zum	aKD"^E
bis ⏎	6_-JVR
biscuit	HR)NKW
biscuit .	>=HDX^
biscuit's	HG@e@5
bit	BaGX4N
bite	q>;4B3
bite :	hCA?E:
bitte	Z?">>l
bitte beantragen	EbHFK=
bitte bis	ZA*C)b
bitte geben	XCE<IW
bitte sorgen	XB?DEW
bitte zahlen	S?/?^U
bitte überweisen	d:0[>.
bitten	p5&S>/
bitten um	a96XC7
bizum	V89a;6
bj	J[?SB@
bj ⏎	U?@WBF
black	L?:M5f
black tie	EDGGFa
blanket	DSV_D5
blatt	SCB7Fa
blazer	RC@?ZN
bleiben	:L:T?]
bleibt	Q6QQ:T
bleibt die	C??[DX
bles	R20[a2
bles you	S65S^<
bless	9H<<cS
blijft	;JD;Fc
blijven	Bk648?
blk	VK>XB@
blk carpark	?RIZIC
block	]C3NRS
blood	+O816u
blood test	A@HHKb
blowout	?CCEd@
blowout ⏎	AEDFaE
blue	ONQK>P
blue badge	;TAXEU
bluebonnet	RXD=a:
blvd	G@R@Ha
board	MBW@]G
board has	BELdE<
board of	VQ024Z
board ⏎	>P]EQE
boat	^Z5FT2
bodily	GaNNOA
bodily injury	IaNNOD
body	[G7WV>
body corporate	bB>XD7
boete	:_?a?5
boiler	-T5NBg
boiler care	?PD@J]
boiler plan	?PD@J]
boiler ⏎	AJC>Ob
boise	XM?PFQ
bolletta	Z9<XD7
bon	6155dY
bond	=Lg,OI
bond at	CeALCB
bond matur	@aVGFA
bonjour	9WcH"K
bonjour inès	?TVV?:
bonjour madame	@QVAGU
bonne	==S:XY
bonu	=,l.RU
bonu of	DF[IY@
bonu ⏎	@=a@H^
book	AA5Lba
book .	FSIS>U
book :	_?A>BR
book a	7OB@h<
book and	8^9Z:J
book before	3A><kQ
book by	&Q39u,
book club	Y@F@>V
book confirmation	TJMZL>
book for	UEQP#V
book form	KA@cI;
book in	F>IGT_
book of	IFYLW?
book on	a^Q3:4
book online	=KINGa
book reference	IDMGJa
book show	^>>Y;:
book the	SOE=SP
book with	I:CAPa
book ⏎	OJDO7a
booking	Ha@?[<
bookkeep	eF=CHE
bookworm	8XAFFa
booster	T/65U_
booster on	N@EDE_
boot	T8PGYP
booth	aCEDT>
born	+DY.Jl
born august	EaB=HU
born may	8DDP[W
born on	?:FAMi
born ⏎	:BZ9Da
borough	KLRZ<I
borough council	W;RBLQ
borough of	@[B^BK
borrow	LK1eR9
borrower	V.7U>W
borrower :	T4B^EL
bos	<VA[B?
both	dLN(<P
bottl	/8TaaN
bottle	;?CGV]
bottom	K_HZH=
bought	;~"7"D
bought .	k;;<B8
bought a	>aJIEG
bought by	@f?A>A
bought on	?eJGGA
boulangerie	6@N]WJ
bounc	WD<XEB
bounce	gLC3BN
bounce charg	jCD4DC
bowl	QN>PES
bowl club	U=AR=T
box	=LQGZT
box .	S[8U??
box :	VA9YDF
box and	=ZECRR
box for	HGbBC=
box is	8[=^C7
box office	U7U@ZD
box ⏎	_P>@TH
boxe	+CEVS^
boxing	[=C<Z=
boy	O:L]?I
bp	B7E9Io
bpay	VA?VHB
braai	O@E;a<
bracket	ZMQ?DG
brak	?KM_K@
brake	=KDWKU
branch :	>A@?Kd
branch by	cEF9JP
branch to	>h@BG9
branch treasurer	9@U[FQ
branch ⏎	RDO^2H
brand	B9]9L_
brandl	>QEWLM
brandt	Y^94#S
brandt annika	JTI@IY
brandt rawcliffe	X]E.5I
brandt ⏎	Q[BF3L
bras	:AD@Gg
brazo	JBY[I:
brazo steel	JBY[I:
break	SaGON4
breakage	^CVDE=
breakdown	7hSK@4
breakdown cover	;aF[E8
breakfast	MKGO6a
breast	E@IJMc
breeze	JaCSI@
bremen	J<Y29a
bremen ⏎	T<V>FX
brenda	]JUDJ?
brian	UUNTJ;
bridge	V,9S1a
bridge street	d:GBEL
bridge ⏎	Q?AWAU
bridget	NUWO<G
brief	:P@UEX
brightmoor	YW=TG;
brightmoor energy	YW=TG;
brightwater	GEQdN8
brightwell	][8;LD
brindle	[MTFK<
brindle water	[MTFK<
bring	Q4GPB^
bring it	QGVK4Q
bring the	eGI0PH
bring this	E6:4da
bring water	H?@cB<
bring your	RI;MPV
bristol	>VEE[T
bro	HfMVK5
broadband	>a<aN0
broadband ⏎	IbCTB:
broken	H5^>aH
broker	ZW7MR/
broker ⏎	L]?S>;
brokerage	AGFBAc
bronwen	;EaDG]
bronwyn	9TJRBZ
bronwyn ⏎	?WKYDB
brother	b..SCQ
brother sister	YFCYH?
brought forward	H>[FAZ
brought to	L[AIa8
brown	MS;9=_
brown bin	VU=;?S
bruto	43k<>E
brutto	;=_;DZ
bs	;a?@CZ
bsb	=KWBNa
bst	MNOcN=
buchen	f@5N90
buchen wir	RI;^G4
buchung	A??<Hd
bucket	=BD_JT
budget	P=NRDT
bueno	>Z[PG4
build	9_GN.V
build society	7ZNW2S
builder	:RB@@b
building	<bAVJ4
building and	DTKZO<
built	D?HHHe
buiten	;R>>C_
bukit	9TA]CW
bukit serai	@WEVEU
bulb	WIEA^>
bulletin	@VY>GS
bundle	9IBZ@a
bunk	dDEDFA
bureau	IKNU6U
burial	iX-O91
burn	F<9TaR
bursar	_DTEA>
bursar's	KFUaC5
bursar's office	KFUaC5
bursary	5NlU;4
bursary of	7Ue>H>
burst	>A_>DZ
bus	eS'AAQ
bus .	MPA?EY
bus pass	Bb>a=7
buse	8>8D:n
busines	UHa*SM
busines !	[LK;MS
busines .	[N??[D
busines day	@EaGMC
busines on	U>VEGL
busy	BlA=A4
but	sN:&.X
but i	a@C>EQ
but if	aLCIJE
but not	VJE=K]
but only	9]JAAU
but the	kM44C@
but you	[R?1?X
but your	Ja@XE6
butcher's	FA^>X@
butter	K1>=]Z
button	bB?<=V
buy	5SI4s+
buy a	EeHGG;
buy now	V=BD^<
buy the	T[JCQ;
buy two	B;BAe>
buyer	+=IL]a
buying	AbEEW7
bx	G>=WMa
by	i7]/RQ
by !	DaEBG>
by %	?<[[V:
by .	i0c4:F
by :	_HJ[;=
by ;	MQHZM?
by a	>,YJTc
by am	8?:T]V
by and	P<SLRV
by any	Z@ICHX
by apr	J=A>He
by april	ZZE"JQ
by august	L.cP@M
by bank	JFYQU2
by candlelight	=GC>Bg
by card	<+"m-a
by cash	cJJCKB
by cheque	7YX@ET
by close	cGL>?5
by credit	CFDLMe
by dec	h)a1"B
by december	>8i3QV
by direct	0@<x=@
by email	=K^HLM
by feb	a?Q<V5
by february	]"P"af
by fri	^9>::Y
by friday	W@G,La
by giro	a8CVHW
by half	a@EFDQ
by if	NBC@Ka
by instalment	fGABL@
by itself	M@8X=a
by jan	k<M@O;
by january	["R7dT
by jul	bKNGO>
by july	AKa:>U
by june	PO[/7Q
by law	5O;BDi
by mail	UbGDI7
by mar	QSD6EZ
by march	^BI"Ta
by may	YbA&H?
by midnight	]A@?_:
by mistake	aH;UL<
by monday	ad=E?3
by noon	8R:>aU
by nov	A7Y:[T
by november	Lg>/2O
by october	X>W;AK
by on	8f;[@6
by or	nI32@C
by our	a?@UAJ
by paying	g<IDH?
by phone	lKC4;F
by pm	VI7V;P
by post	[5@FCa
by sat	fDCF?B
by saturday	[A?LEW
by september	AVZE@J
by st	<AA]E_
by sunday	cBCECC
by telephone	HFaHI@
by th	a8W.OH
by that	Hb77DR
by the	c?EH?V
by then	hg'#:8
by this	bTL>O<
by thursday	aR@>GM
by to	kDC7@<
by transfer	PEE6XZ
by upi	TDFaL>
by us	@VPXBL
by visa	4_EaF:
by wednesday	aLCGBF
by which	T?YEJC
by you	h]/.:E
by your	4DWl>B
by £	RP]II7
by ⏎	k?NFA9
bye	YSLKM@
c	DRDN:a
c $	cDK<IU
c .	F_;@?W
c a	D;LAY_
c c	MNP@Pa
c d	J?WKNZ
c for	F@JYK[
c to	DHIDHa
c xx	G<ZXC@
c ⏎	AaLC;[
c'est	aZ:7>K
ca	DQ]V9H
ca $	:>fT@@
ca ⏎	SaBDGF
cabin	a=<8ZS
cabinet	i<>6G@
cable	;Y?_DM
cable ⏎	7]AcG?
cactu	d:X5D:
cade	K;MMMb
cadeau	6h/LP4
caduca	3i94[1
caduca el	3i94[1
café	DQCAa8
caisse	R6X0RQ
caisse d'allocation	S>T<DU
cake	VOT9@L
cake .	cGA<S=
cake ⏎	HNYF6R
calculat	:IWAL^
calculation	9AY=[V
calculation for	>LaAMU
calder	3QJIZX
calder joinery	@FUBIX
calendar	^KE:;S
calendar year	aEAAJC
call	=[0,_c
call .	ANaG7O
call :	cJ:LLI
call for	TL>F?Y
call in	cE?AU@
call me	8e?@]8
call off	3hN7;;
call on	aC2>@d
call or	_XJLI>
call our	FDEIc=
call out	r<=<92
call the	Q0>NEf
call to	IFN[<Q
call us	>R:32h
call your	?_XEG?
call ⏎	H_XGJ?
calle	DP-POZ
calle olmo	EL8M?a
calloway	Qe:@CA
calloway county	F_?EFQ
callum	JW'V2[
callum ⏎	YZ8B@Q
came	VLhW""
came back	a;[=;8
came from	HAe8G@
came in	J0*r;;
came out	aQX>A<
came to	hEO0;H
came up	6UcDBE
camera	R486Za
camille	;YFCH^
camp	a81MNL
camp ⏎	_?BQPA
campu	aQF=JT
can	Ka=8L]
can apply	XaGDH;
can ask	UW?[F6
can be	7aU=XC
can change	98BRHb
can claim	CAGKGb
can come	N<ZGFS
can do	LW?>YH
can get	;RAYDW
can give	W@AAQY
can go	@R^5VL
can hold	c9<A[8
can i	fBIDBE
can keep	YL:aB3
can leave	W^FGE;
can only	MT==LV
can pay	a8847a
can renew	=GE;Nb
can see	<[@QDR
can send	;_<79a
can spend	<MGDDc
can spread	eGD?JC
can still	RWG3XJ
can stop	OF=_V-
can switch	EaIXD:
can take	C>R78g
can u	dDBCF?
can use	LaHFI?
can vote	OBA[=M
can you	RK9.Oa
can't	M~2":D
can't be	NuB'/7
can't carry	QaFGD8
can't come	N>CBDb
can't do	>bCBEU
can't extend	DaKJIF
can't let	@YMLMU
can't make	L3ZB=Y
can't refund	EaKMJF
can't renew	=gLJJ?
can't sell	FaMLFC
can't take	3BEIYa
canada	LE]:AT
canadian	E@IGCc
canal	2^5YSB
canal road	Ac@SD4
cancel	[F2^BH
cancel .	K0?]Cc
cancel any	aL?W=>
cancel in	=hI=>?
cancel your	a8<UDJ
cancell	.9U}'6
cancell .	E<?iG9
cancell and	^89_G7
cancell on	H=^VIE
cancell with	>QOYGC
cancell your	Q5<bCF
cancell ⏎	,<ZiDI
cancellation	?41p6F
cancellation ⏎	BBDfK:
candidate	VO?B;U
candidate ⏎	P?BHCa
candlelight	=GC>Bg
cannot	IcC,WI
cannot be	7bA?PS
cantine	]@;S=7
caoimhe	DCbAIC
cape	PCQRZ<
capital	[;)WCP
capital credit	NH7QHZ
capt	PQEZA?
capt .	PQEZA?
captain	PT=a;C
captain's	_BBT<A
car	PL>OSO
car .	?D[ZI<
car insurance	[8A7N^
car loan	]D=TE<
car or	@dKHF<
car park	[M>NSG
carbon	_LM@NW
card	M[@VDI
card !	N:@WA[
card $	4W728i
card :	aU@CC9
card and	OET1J^
card as	G4@HGj
card at	G]DZA;
card by	?%m%_H
card card	H:MHNf
card detail	:Y68d<
card ending	MY>](<
card for	SX7^99
card from	U>EALP
card holder	VSAEW>
card in	8ZASBO
card is	N@aH7S
card need	BJHD_@
card no	YZPE<;
card number	aY=3a/
card on	QSVS%E
card or	UU>MT7
card payment	AL?bII
card runs	EcMFHB
card says	?LFFK]
card statement	YK?UJ8
card that	A]J=HV
card to	aIF>JL
card was	UXa?;6
card when	;XG^HP
card will	W>*a9a
card won't	FgJDL9
card you	%NrH<=
card £	SE7X;5
card ⏎	Ds"A/H
cardholder	>cAYG9
care	CQ@_HM
care .	=WHcC9
care home	?MQ>H]
care of	i<)PA/
care plan	@YFX?K
care ⏎	JT?YEN
carer	QU]4;D
carer ⏎	[@IIJQ
carer's	@HcDGA
caretaker	b?;;GU
cargará	V9<WBA
cargará en	V9<WBA
cargo	U?;ZEF
carlo	aLD>KH
carmen	Oa999O
carnet	8c=;=M
carol	1CS.9p
carol by	=GC>Bg
carpark	;NGZCW
carpet	A8OOgA
carri	>V#I-h
carri forward	3EA[G_
carri on	KT2C5_
carri over	8M=DEf
carriage	@Z[JJ@
carrowbeg	>I9;Tb
carry	G^)FNS
carry on	Pb96EF
carry them	AaJKJE
cars	L;D>Ng
carte	,q8KM-
carte de	9L=ZWB
cascade	T@=WJY
case	1SLJ^T
case is	LL?P_=
case no	<AKGMg
case of	?SZFUF
case you	GbFFA=
case ⏎	>TMUSM
cash	G9CpOF
cash .	SMJZL>
cash in	FS<d<5
cash on	9DA]?a
cash or	c72AZ?
cash receiv	FGG_?U
cash rm	GKLjJ5
cash sale	@KBdFE
cash to	_AS7P?
cash withdrawal	:ZC?F_
cash ⏎	AFJfKN
cashier	AJLpL<
cashier :	AJKiKD
cashier ⏎	HLMaNA
castellano	;]W8?K
castellano ⏎	=H]?GX
castle	7Z455h
casualty	>kJHM6
casualty company	DdLJN<
cat	^P2C2U
cat .	aECAKB
cat ⏎	U]KDJ>
catalogue	YC@UT=
cataract	V>FFIa
category	Am=>?8
category :	IaADED
category ⏎	LaMMM;
cats	:bHTD=
caus	9QZULF
cc	MB@YGU
cd	ZWEM@=
ce	6LV@XW
ce délai	WN<6UP
ce jour	CdFBC;
ceas	=gCCF=
cease	5o:C?3
cease to	5o:C?3
cedar	cKP.=D
cee	IGLcKF
cellar	QP=<ZO
cello	UJR<9X
cemetery	cNCBD=
censu	bCFEKB
censu date	bCFEKB
cent	=SQ^;I
cent je	;YBBIU
center ⏎	SLYML>
central	PO9<?^
centre	@]C<KW
centre .	>]IHKQ
centre ⏎	KeMRH6
centro	LYA<DR
century	@[GBWJ
ceremony	=@[HLZ
cert	W]>BB?
certifi	[K8;<Z
certifi copy	J?MMN_
certifi that	>WHDDY
certificat	-h53DU
certificate	"s4:9a
certificate .	H5FXIf
certificate holder	FZLYL<
certificate is	:aU9;F
certificate no	7h@7FK
certificate number	K<EYDc
certificate of	'])*Ag
certificate will	CLK^L<
certificate ⏎	5_?N>V
certification	a<A@MW
certify	8,P<Du
certify that	9-Q<Dt
ces	R?IaE:
cess	EJKcN>
cessera	CeC?E:
cette	^V6X8#
cette date	<aDTC2
cette somme	e;<M@6
cgst	RFI=La
cgst %	RFI=La
chair	c8101_
chairman	bG<R<@
chamber	WS@LU=
chambre	G;XSAS
chance	ZU>GW1
chang	G3ORDe
chang .	MSQ)^C
chang on	a@DHJL
chang our	;H<=<f
chang to	AI898l
chang your	UHWWG:
chang ⏎	5QGT@[
change	7:@f3f
change .	W8LX:R
change :	KNNaM@
change due	>AB?Bc
change from	>DD?@f
change given	@_BCU9
change it	@BE^JS
change or	V>DJIZ
change rm	KMMeK=
change the	GY:T?T
change to	^@DGIS
change your	PK;OFW
channel	a69^;=
chapel	F@=UB^
chara	TbQ?D1
chara ⏎	TbQ?D1
charg	a6Cd.D
charg $	XHJL?J
charg .	VE<c@E
charg :	O<8aGD
charg a	XSAR@>
charg and	[>KDL[
charg for	HWA^G?
charg on	YQ3TAK
charg rs	VE[=FH
charg to	8@+r8=
charg you	A;j;C6
charg £	>=_0C_
charg ⏎	I4@YGa
charge	dD%b?D
charge $	WJ8]=H
charge .	I?KGQb
charge :	^:8XG5
charge has	I@DaBQ
charge if	VSF=<W
charge is	b95UCM
charge notice	f;F>EP
charge of	dL6:]7
charge the	<TEbC;
charge you	CiFCK7
charge your	?J7l@8
charge £	Y8LRR0
charge €	X:4aC9
charge ⏎	Q5TI9U
chargeable	NWEYF9
chargeable income	OKH[N=
charity	4EEN9h
chart	?=IEKe
chase	YXC@HK
chassi	FdLBM>
chassi no	GcLCN>
chat	[U>6ZB
che	YWA:EI
check	T7cJ.T
check $	H@aPLL
check .	SU=ZO;
check :	Y<IULS
check at	_C9JOI
check by	mE<4B;
check date	[FZ>I@
check for	H<dJ?7
check in	W2/[?T
check no	L;]CGT
check on	aIPS<4
check or	nFIEF2
check our	fL=LKF
check out	P/M[;R
check that	@NYKKW
check this	@DNMKd
check to	jR5:?3
check up	A6:Aaa
check will	2?o8I7
check your	8XY5?M
check ⏎	>93S@i
cheese	7=BNdJ
chem	OFC@Ha
chemical	aYCEE9
chemistry	N9TRDU
chequ	]GOP5>
chequ to	bFX<A6
cheque	^<qA.#
cheque .	YN:=>X
cheque by	a>T9A=
cheque for	9;mH?4
cher	aQ5N5>
cher monsieur	Z^C:B:
cher parent	X9:V=K
chera	KNNhN=
chera ⏎	KNOaOC
chest	bIFEMF
chez	<I>6aU
chf	[ON<?E
chf ⏎	a3Q=AI
chiara	XP>;CR
chicken	=LERB_
chief	W:HFK_
child	_)R8,]
child :	B;GFGd
child benefit	O@Z4ES
child's	FK[Q>O
childcare	E_C^B@
childcare account	Ec>LHG
children	3R<6>l
children's	UPW;SB
chimney	FS<;a>
chiropody	RBB[D>
chocolate	5;BIGe
choir	_G=G@M
choose	%vC,IH
choose a	9cA<RN
chop	F=KSR_
chose	Y;YR<8
chosen	88ABGn
christma	W/YHRE
christma .	aPPG>C
christma do	JCd>?<
chs	dCACK>
chua	[C<^I3
chur	8V>AG_
church	fB9;:I
chèque	X1@Na*
chèque .	iG=4C@
chèque ou	eIE8IF
chère	8fDQ>7
chère madame	=[HYD?
ci	@I=P?^
ciao	HW>];4
cif	=KJ;Mf
cinema	ATGK[>
cineplay	?U?KFZ
circle	W;A>=]
circular	XK>DGS
circulation	9Z@QEO
cita	@U=P@Y
citizen	E>DDDi
citizen ⏎	D<FFGj
citizenship	@CC@Jg
city	YS?SAG
city hospital	ZFJ>JT
city ⏎	F]@>UJ
civic	LFB<Ga
civil	;NQKI[
ck	?GGfD=
ck ⏎	?FGfD=
claim	"=~5U9
claim .	Gba15B
claim :	;=_CF]
claim and	CUBaL=
claim bonu	Y7B>Ga
claim for	89j4>Q
claim from	?FEaMI
claim no	QAT<IV
claim number	;ISVYJ
claim on	>@HaHK
claim receiv	?B_7CW
claim was	DAb?GN
claim ⏎	NEiL:'
claimant	H8eA:K
claimant :	DD^@KT
claimant £	fL?HK9
clarion	FADHb@
clas	BoM#;K
clas .	=S^EFD
clas :	0aLP?R
clas c	HaKLL@
clas is	XNGIa9
clas ⏎	R?KJJ]
class begin	L@RWS9
clause	OcP@G4
clean	L4XNC[
clean .	9>aJFT
clean air	S=@aE@
clean and	VbI@?<
clean £	ICa?HC
clean ⏎	KBR[E<
cleaner	W@>aC<
clear	kA1]>4
clear .	a>>]B=
clear by	m?N1=7
clear fund	p6:AC:
clear on	@IGcJ@
clear the	IS-Q6]
clear this	fKH<JA
clear £	OA=@b;
clearance	:^J[S8
clearview	]<?MRE
clerk	N?Y@QR
click	K?<9eP
client	]>98Qa
client :	_X9=AE
client account	iF9JIC
client ⏎	dRI:LJ
climb	Aa6[8G
clinic	DH)O2i
clinic .	CBKGKa
clinic ⏎	UY3O?J
clinique	MWAWH>
clio	?UD=HX
clio ⏎	?UD=HX
clive	UXFFV>
clock	a<U5L6
clog	H@CaDS
clos	7<9WWg
clos .	<L+u4:
clos :	A>GMJa
clos and	WRYBI>
clos at	KCD@aP
clos balance	G:/D>l
clos date	YHH>LU
clos down	8BKDgA
clos feb	>X;QZ;
clos february	cCA>>K
clos for	:Q0KX[
clos from	>BED>f
clos on	<ZV<MT
clos the	WQD@BS
clos ⏎	LA4_PK
close	baL"C@
close of	aPP>=:
close on	EdW>Q8
close the	U<@@?a
close your	AaGEJI
closure	9><W[V
cloth	R7-UNS
cloth .	R><Z6V
cloud	K=B<aR
club	cK5]::
club account	^];B;<
club de	DI9e;:
club ⏎	sN(J84
clubhouse	XEV>BI
clémence	aFHT?>
clínica	a7;I<S
clínica dental	c><J@9
cm	O667Pg
cm ⏎	P<=5@g
cn ⏎	CSG]J@
co	EM_V@D
co .	OPWaS,
co op	E9dPDF
co operative	EJU]@E
co ⏎	]S>4E[
coal	QA@@Fa
coast	J<TLQR
coast ⏎	aEJ?S<
coat	TQOCa5
cobbler's	?[GZCF
cobra	VI<?HX
coche	VS@;[<
cod	E?]GYC
code	LBE6nM
code .	KCIDMa
code amount	[JG^N<
code at	ECDGBb
code chang	e<IHB>
code for	KB@>Lc
code on	Z=FHTR
code stop	aSKCK=
code ⏎	MDJFPa
codice	@aZ?G8
codice fiscale	@aZ?G8
coffee	??MWUV
cognome	?T[>KJ
cognome e	@=a@MS
coimbatore	>EHC[V
coin	S?@VY8
col	aUCEE8
cold	Q9;M^Q
cole	=PTVZ;
coli	J<@;^R
colin	O?KR:Z
colleague	C>DaK[
collect	H0Ep4N
collect :	:EX^MM
collect by	WH@YJ?
collect from	PPWZ=<
collect it	8<YZC[
collect on	Z95_CI
collect the	<J9bSK
collect this	0F>dGa
collect your	9UR7F^
collect £	ES4f?1
collection	cRJO'<
collection agency	eKDHN@
collection at	=NGaDU
collection ⏎	UM=<Ca
collector	jDK=A7
collector ⏎	bHEFI@
college	TIdDI3
college of	]XEHH@
college ⏎	ONaL84
colorado	:TK>K_
colour	<XDOXH
colour .	F]HRG@
come	OBCh7N
come .	;TaE=R
come again	IMMkN7
come and	;].LMT
come back	<US]R9
come by	a7R1;]
come down	UDA<?_
come first	A?HL[U
come home	J>VW:O
come in	[EZF-K
come into	:_ADKN
come off	fM1Z2(
come on	C<Na/a
come out	O4?m:1
come through	8>X[GO
come to	aV:BLL
come up	[>BCDX
come with	KNR7QX
coming	W;C:S]
coming back	;[_?DJ
coming on	Q?:A@_
coming up	aFD?CM
comme	P@9c4J
comme vous	:T?X@Q
commenc	:]JYV>
commence	X?EBHX
commence on	@FLELa
commencement	BhESI2
comment	>.A?;r
commission	3Gl7HT
commission %	<IcEAE
commission consular	AaVOJ:
commission expir	BSHF=_
commission ⏎	>OBDGa
commitment	K>VFYH
committee	Q6GB,j
committee .	SBF=IY
committee ⏎	Z7Y>9M
common	>c<VAF
community	OKYI+O
community college	[:T7AO
commuter	CRIIa?
como	VU95?V
compact	BdEHC8
company has	GaMMI>
company reg	KMNaNB
company that	?:A@]_
company will	=CdGKC
company ⏎	JQ5K<a
compensation	AFb7?Y
competition	=>ZEE_
complet	.a0YMN
complet by	>aDLGL
complete	=?DVJd
complete .	77>_GY
complete ⏎	:IDhE>
completion	JIZ4<X
compliance	TI]EB>
composition	_:GAEW
comprehensive	]YH>E6
compte	<3Og)W
compte se	=D@dF@
compulsory	=aJLKV
computer	IN9aQ>
computer generat	?WI_I<
comunidad	SK1X7N
comunidad de	SK1X7N
con	Za"LE<
con el	E[;V>D
con la	T;G@H[
concern	;F_PLP
concert	W5K--i
concert is	BHKGEa
concession	VQAVC=
conclud	9mAAD4
conclud on	?dDII>
condition	MT>@Ea
condition :	FaKJL@
condition report	D>FKMb
condominium	[@;YEE
condominium corp	SC>[GK
cone	V?F>[O
conferr	A?ILJb
confidential	DXH?ZL
confidential .	>FFJaJ
confidential ⏎	O_L?HC
confirm	"0WmPU
confirm .	7BXX@U
confirm by	=ZCCBa
confirm that	):Qh>X
confirm the	LFBaH@
confirm your	0AWKaP
confirm ⏎	:8[e=1
confirmamo	:==]H[
confirmamo que	:==]H[
confirmation	(.+^4l
confirmation of	@5D[JY
confirmation ⏎	<66[Ac
congratulation	0(aT?a
congratulation !	/>]RST
congratulation mr	CAWaN@
connect	T?JGXT
connection	]P9S9D
connor	@@F@Ee
consent	KZM@EV
conservancy	VH=WH;
conservancy charg	VH=WH;
conservatory	];==];
consideration	9AECAk
consideration ⏎	A@JHBc
consommation	fA<IF<
constabulary	LRB>GW
constaté	WACZ>=
constaté le	WACZ>=
consular	TOFI5V
consular section	Y13N7]
consult	OYYCK<
consultation	H=XPDR
consultation ⏎	<GYPGS
consumer	gML2EA
consumer name	aHHIO>
consumer no	aDA9IR
consumption	W9BPJR
contact	?LIMWY
contact lens	BdJHD@
content	N_JM@B
content cover	DTKZO<
content will	aEJGLE
continu	JY;[AD
continu on	M_O]P;
continue	.f;NW7
continuou	R@JJMa
contract	Ke@G-Q
contract is	AaBHDR
contract with	BECFIa
contract ⏎	TaR:AD
contractor	e;P;BF
contrat	QT,a0E
contrat arrive	CTG>KW
contrat habitation	EQH?LY
contrat santé	SR=RCJ
contrato	1i<.>R
contrato de	8c>8CP
contravention	b@EBBN
contribute	b9=<CT
contribution	a9JTAF
contribution $	R?DW?O
control	1gASX?
controller	X@FIHX
convenience	eJLGO<
convert	7a>SBO
conviction	M9I^JW
cook	OME>C]
coolabah	[A;9EY
coolabah bank	[I@>HU
cooperative	ZI<QLI
cooperative ⏎	XI<QLK
copay	HF=>Ba
copi	W5V2KR
copi £	RL[?D=
copper	IX6W6J
copperline	>FHUKb
copy	%7CSHx
copy .	8ECVBa
copy for	>TEDJZ
copy is	@DF[KY
copy of	6<Y@Af
copy to	B@H@Jc
cordelia	HCDaIB
cordles	DCDaY;
cork	Z?;9b=
corkscrew	;RFEWU
corn exchange	U6;9ZY
corner pharmacy	NQ@X?K
corolla ⏎	HFLFKa
corp	TC>XFR
corp .	QA>ZES
corporate	aO?UE9
corporation	aGSFCE
correct	;K@DQd
correction	A@B:Vb
correspondence	cFHHM@
corrigan	WD@KZI
corsa	:]?TBJ
cost	fX=;?I
cost $	_M7T;G
cost %	BdLLL<
cost .	<a6YNS
cost :	N<G:Fb
cost of	R6b1QF
cost you	Ga@SR7
cost £	t*/OH2
cost €	9gLDHD
cost ⏎	aUKAJC
costa	UM9IRR
costume	k8<50M
cot	9?Z=A]
cotisation	f(HX/+
cottag	]DVCV9
cottage	aR;OQ0
cough	eJ;::O
cough up	l<<>A:
could	k;",fF
could be	^T?EQ:
could get	XPA?<Z
could have	J:GBcF
could not	.J7PgN
could you	xG+)4@
couldn't	iN91?6
couleur	L<NLNc
council	P[6N+Z
council of	UaF?GF
council tax	R5EW>T
council ⏎	QYKI5O
council's	Y^AEC9
counsel .	aLIINI
count	aE'8J_
count .	UJA@A[
count the	d?CDH?
count ⏎	E>LaK[
counter	a9I_3A
counter by	e?GDDE
counterbalance	B[JEZ;
countersign	BGIFIa
country	KV82QX
county	GKCX8^
county .	>bGJME
county council	PQL;EV
county court	T@4OWQ
county government	CRGaJ>
county of	K<@UH]
county treasurer	NGXRF7
county ⏎	SJS9>W
coupon	9-0/{*
coupon per	D@JHcG
coupon ⏎	N@@B]D
coupée	=B@?Df
coupée le	DCA@Hb
cour	U?a6Y6
courier	/57]hL
courrier	XC^=C9
cours	GL<@^Q
course	LR2[CP
course .	ZN>;BW
course fee	NJ>[EC
course of	?AHGFe
course on	PTL[J5
court	Y8Ea3O
court .	^JQ>AI
court :	a:E@I^
court at	]3A-4e
court on	=:G=Hh
court ⏎	HPFV?P
courtesy	<Q<XSO
courthouse	GDDHId
cover	W^2a2=
cover .	T_7]<,
cover :	:aE^E6
cover by	FE:dHJ
cover ends	UQH8GS
cover for	a]>9</
cover from	@HHFEa
cover is	_K@VE2
cover it	UG9]C:
cover on	<]ZOG=
cover start	A]MVJ>
cover stop	QaL>H=
cover the	IFD<Ia
cover this	9F>iGA
cover to	AgJFI<
cover will	;UF]J<
cover ⏎	SP[HL9
coverag	HeNNO<
coverage	HsK5<1
coverage and	JeJLO<
coverage for	[QJMM@
coverage is	@gJJF8
covey	OHBaG@
covey ct	OHBaG@
covid	E:GDEf
cowl	LXCUF>
coût	TC@<:[
cp	aD;>K[
cpf	BLb?LG
cr	B?Z]DA
cr ⏎	IGWZG=
crack	a9X9KQ
crane	X>CFWR
crate	@WGFNS
cream	^=:V7K
creat	FCMKNa
credit	"TsY>@
credit $	J<O4I_
credit .	,P@JSc
credit :	2^XACL
credit balance	5DUeK@
credit by	M<c=@8
credit card	a0JOYA
credit file	aAAOG@
credit for	EER^I@
credit is	KY;VCG
credit limit	bL@RN<
credit note	,e0d5/
credit notice	;HcCLC
credit of	(bUS8N
credit on	29fHLR
credit so	AIi;K;
credit to	>)qS5*
credit union	X=3DOa
credit ⏎	3SJ^5O
crew	O[5R<O
criminal	L@NLNa
criminal record	N:NMNc
cros	LV-I8[
cross	GH5gR8
cross with	PB>b<>
crown	TF-FTU
crown court	A>EJDd
cruis	NF@;aI
cruise	[>:8c@
crèche	Q;:Y;S
crèche les	N<<[<T
crédit	>SC<VU
ct	MJ?WDV
cu	[aECC9
cuenta	S(^Z6"
cuenta el	J9B_HF
cuisine	E>GGa@
cum	<YEWGI
cuota	?./m2R
cup	aAEQHB
curl	HKB]O@
curlew	XCI=KZ
current	NeM8/J
current .	NRL[G=
current account	-L].=e
current charg	]H<OMD
current licence	Q^KEG=
current plan	^:F:Ga
current read	eGLGO<
current year	a=VAIB
currently	8YXDCU
curry	=RB^BM
custom	MA8JUZ
custom charge	FICZW@
custom ⏎	MDB3Cb
customer	FLD=bV
customer :	6HUT?Z
customer care	<@]B]A
customer id	M^I;LK
customer no	aFK?NI
customer number	RII>N[
customer only	CEFFaC
customer reference	39[<Kb
customer relation	JIS>MY
customer without	eG?:IJ
customer your	=^6J_4
customer ⏎	?W'VLW
cut	M>UMWN
cut it	;4@>Bl
cut off	a/a.7S
cx	WVSGH>
cy	N=MPL^
cy ⏎	N=MPL^
cycle	?ORg82
cycle :	B=CdIA
cylinder	V<MI@V
cylinder ⏎	[A>NBP
czech	R[LIL?
d	7b7J<a
d .	G[:VSG
d b	IGMCOa
d d	EaHCLG
d o	B7IDLk
d ⏎	FO;UBa
d'activité	:Ca@AY
d'allocation	S>T<DU
d'armor	SV@7?X
d'armor ⏎	SV@7?X
d'assurance	CTX@DP
d'habitation	eFC<FB
d'habitation sur	bGG?HD
d'ici	aT=*7O
d'un	OW@SW3
d'une	D7=<bR
d'échéance	eTB5F;
d'échéance ⏎	fGI:KG
da	[]9DQ:
da .	Y><@H]
da pagare	T;AWCJ
da sie	TZIED=
da uns	NDE[H@
daarna	OcJM6%
dacosta	@8IJKg
dad	FZLN6R
dadurch	T:U9KV
dafür	c@P=F8
dag	>^=@@U
dagteken	W<PQ?:
dagteken :	VC:TGC
dahin	]K;VE5
dahin können	GDJaK@
daily	gVEB8;
daily charge	gIC>I>
dak	@BS>_<
dal	>T5f>E
dale	W6]3WJ
dale motor	XGX>M@
damage	AZaABH
damansara	JNNbNE
damit	1QBaRM
damit ist	>@@cHB
damp	BbFEHH
dan	Of4.%X
dana	=UB[GK
danach	gg6<="
danach verlängert	AbHEF@
danforth	OWFH>X
daniel	ULSKU<
daniel t	L6UTBV
dank	;73h:Q
danke	ZDI?KW
dankend	:>?g=>
dann	O^(QQ9
dans	Y?B@XM
dans la	[FCBY=
dark	;VFQFZ
dart	_DW:F=
dart dale	XGX>M@
das	L?b:"X
das geld	Z8VPF2
das guthaben	1An:E?
das mietverhältni	>h>8D;
das nutzungsrecht	CVA[K7
das verwarnungsgeld	DC=cH>
dass	PRB_/:
dass sie	RG=[EM
dat	SX-R4P
data	(Ob=QV
date	SUBP6a
date .	2^5c7M
date :	CPPQ?a
date account	cNKHMA
date amount	]7ZCC8
date and	_EFE=T
date august	NGE?E]
date by	b@DDMK
date dec	FB<cD9
date december	^VT:C6
date description	OB<:Ld
date feb	JA;fGD
date for	oD1/:J
date in	F>MLMa
date is	E:8=Ek
date issu	9Z?=DZ
date jan	P5RWAG
date january	GY[U=B
date july	ZMF@JR
date jun	hTJ>N8
date june	H@HCMa
date limite	n;84?5
date march	VPI=KQ
date nov	YJ<SLB
date of	HSBL?]
date on	<J:KCa
date rs	eGB@MA
date the	XHWDH@
date to	fDGBI?
date transaction	JID<Ka
date without	e>B?GD
date you	U^IHM;
date ⏎	YEKS9J
dated	:CCl3W
dated :	DFJKNa
dated december	2UJZEY
dated january	;B6kCK
dated november	U>E[IB
daten	6?R@_P
datum	MT?A:Z
datum :	K7GPCa
dauer	:>=<Be
dauerauftrag	_???KP
daughter	VINL7Q
daughter funeral	dH?GJB
dawn	N6CCFi
day	R^8+WX
day .	GMa8>Z
day :	DEX5aO
day after	XZ?@<K
day and	Oa8/OQ
day april	?[HJ>S
day as	YYHEJ@
day at	@WHHBY
day before	ZL<U:G
day blowout	ADDFaC
day december	bA@?PC
day feb	N@H>aO
day february	MOFH]?
day for	_M,FLI
day is	TW2:KT
day march	a>EBAV
day new	=HE?Dd
day of	*]SBNZ
day or	=ZSFJL
day spa	AaKIX:
day to	]V@AV4
day trial	>ZFHZA
day with	:M>VIZ
day you	=_Q=>S
day your	T]KIK=
day ⏎	Z.87Q]
days	d[B==F
days .	GO"aYQ
days after	[>?CEY
days ahead	dX?:H9
days and	LYa9<F
days before	@Q=f>3
days by	CMa@KF
days for	ABGIEc
days from	XN89VP
days holiday	TW@IMQ
days i	U@AOW?
days in	aVKKM?
days later	QVVBE?
days left	8s>7;2
days of	XLT2LK
days prior	Z>IHNV
days so	k:;>@I
days that	UaO?D3
days to	@CSA]U
days which	_IN@MC
days written	?YNMNU
days x	JJB^I:
days £	]HT=H>
days ⏎	JZN/QP
dazu	B<CBUa
db	=OFS[?
dd	Q_O??M
dd k	XGX>M@
dd ⏎	HaRRM:
de $	eBE@C:
de .	IaJYN"
de :	E;<SBb
de a	?W[DKB
de alquiler	PZDSJ<
de bic	>GI@Lf
de contravention	aEGDDC
de diciembre	N%aV+L
de décembre	_AWSB.
de electricidad	:F@aKR
de emisión	PDI?Ma
de enero	V1Y@QM
de euro	NYBWD:
de fin	RRX=C=
de fond	bID>ID
de garantie	A_^3;7
de h	9;>:Th
de junio	Za;:EE
de kies	Q=<aB:
de l'année	SC;<ZP
de la	aTI?"P
de linde	aN88AW
de loyer	<FCeH?
de m	H@AcC<
de ma	[=HBKZ
de marzo	YRFF/M
de mayo	WV<7FS
de maître	dBFCF@
de naissance	EhIGI;
de nous	[bA3F9
de noviembre	a957=a
de pago	M=;XAV
de paiement	]FaCI6
de propietario	L85a<U
de que	WZ8K?:
de saint	QG9E8X
de salud	AIFEGa
de santé	;N@?ZV
de su	OVZ8E<
de séjour	EcGEF9
de temasek	MEBaF?
de votre	MZWIM8
de vous	UTE>ES
de wit	HVR1?X
de y	Y4=P[;
de zzz	?FB[IP
de €	W"Nac"
de ⏎	S=QKHT
dead	UZ<G>N
deadline	I.0]_B
deadline .	:CB[F[
deal	-KA"uD
deal on	DLG@ZR
dealer	<_DBZ>
dear	KWW@VD
dear anke	]VC?ID
dear anneli	aSCBG;
dear brother	_BETH;
dear callum	UA7aAN
dear customer	Da#KZM
dear declan	aU><AL
dear dr	4Ug=FC
dear famili	J8?GCd
dear friend	Y@8S^B
dear hannah	?VH<Lb
dear homeowner	DWFK^9
dear investor	I@T@]@
dear margaret	_KNKD3
dear mdm	RGU>?X
dear member	UMB^7A
dear miss	)K[MF_
dear mr	TgJD2D
dear mrs	D]bU91
dear ms	9^RM.V
dear neighbour	W.49jK
dear noreen	aNF=?L
dear oluwaseun	ZE?FQR
dear owner	VO=]E>
dear parent	Z?YW6@
dear reader	/U9^MJ
dear resident	J6QBXZ
dear sir	T;=C_C
dear subscriber	[O;X99
dear tanvi	NEBcF<
death	ESQ@@Y
death benefit	@>XII^
deb	T<GaI;
debe	aM44W6
debit	4*"~0?
debit .	]86ROF
debit :	BE<dHH
debit card	@Y>1;_
debit credit	?IA_NM
debit date	EABdL<
debit for	<E:aJY
debit from	G@:iD4
debit of	a;>Q?>
debit on	>?5r?6
debit order	,=7tA4
debit so	QR;aF/
debit the	=T<hJ8
debit went	A?aPJR
debit your	aF@HIO
debit ⏎	9CXb>J
debt	z;,J5&
debt and	cMDKM?
debt recovery	aFDCHE
debt to	^WI@I<
debtor	J?AbG?
dec	P%QXGR
dec $	a>GV:*
dec .	L.YW+Y
dec :	;:>b;X
dec ?	mA;89;
dec and	F82f[0
dec dec	N<];@Q
dec is	a@:V@/
dec or	[C9>>Z
dec to	T@7Z:Q
dec £	PG=^H>
deccan	PV:BCY
deccan bank	ST>FFW
deceas	D?aDFM
december	V2a?LM
december !	O<K>QY
december $	=>Ra<T
december .	[%kEIC
december :	D6PO<_
december ;	c;Q:@D
december ?	iAH:<<
december and	f0@3N]
december at	6DVDK^
december between	=AZHGS
december december	;GX>@a
december for	Y@M:X5
december has	DE>_LV
december if	L7AFEc
december in	a=@QC?
december is	=AN[DW
december op	XYW>?2
december or	C1a89a
december so	m5EK51
december through	W@BD<a
december to	3Ta:@W
december unles	SXT@H=
december with	TZ9R=D
december £	NM*R7_
december ⏎	GANIHb
decid	2V:XSU
decid to	=YG_E>
decision	57^R>a
declan	_X>*;K
declan mulhearne	ZVBEF@
declan ⏎	UaB?HJ
declar	ORT=AL
declaration	AeGHJG
declaration ⏎	DhJLL8
declin	]P>EV8
declin .	SLJ@YH
deduct	0:QX<d
deduct from	EO<aNO
deduct ⏎	HFAEKa
deductible	CiW;DA
deductible $	9eX>FG
deduction	O1jX9*
deduction of	;Dg=GE
deduction ⏎	G;cSE9
deed	I99]B[
deed ⏎	A@GHKe
default	oB:0B=
default .	bHHAKF
defaulter	j=<;I<
defendant	a5GT?P
defendant :	U==PGZ
deferr	aF>BJL
degree	FAHIId
dei	N7AUFW
dein	O9TWB<
deine	8W]>CR
deinen	Y;;PDV
deinen austritt	B?GTIY
del %	dF>@BD
del .	G2W;?a
del al	D<hI=0
del de	G"^8aV
del valle	YA8TE<
del ⏎	^?V=B7
delacroix	J_S>F@
delaware	LAONNa
delay	0<gI_7
delet	1d9A_3
delet .	9gD?U=
delgado	TTFTJ?
delight	QKQ>?W
delight to	PIS@BV
delinquent	r?46:<
delinquent after	nB:<?;
deliver	@;I[[M
deliver :	IEC_@D
deliver on	R:2Z8a
deliver to	?7SVVQ
deliveri	<EPEbB
delivery	L@@H[U
delivery .	?@A;Be
delivery is	D[d<C3
delivery on	=?GEe:
delivery ⏎	^G><BX
della	QOZ/BO
delorme	aVE<F:
delphine	LBS@Da
delà	^SEBB?
dem	UMLC"U
dem .	>fSLB9
dem konto	_7Y7;3
demand	]:-XNI
demand ⏎	gBA=H=
demande	4V7WUF
demandé	87>e:W
demandé .	?9@]<[
demeure	cAH@FD
den	bO@E4K
den .	:Z[@FJ
den antrag	=hCCE4
den betrag	YUDT6,
den zeitraum	WGOOI@
denise	LU7Q9W
denn	<aB=ET
dental	a><W.M
dental and	GVJ^L>
dental plan	9XDSEW
denuncia	bDCCFE
dep	:;@YF^
depart	<HA_Z?
department	<Z]8ON
department of	FZ_:MD
departure	2=C@Fl
dependant	<CRbGC
deposit	a8v6G4
deposit $	aLZ5AD
deposit .	eK@DLB
deposit :	XaCAK;
deposit advice	;[TDGN
deposit are	<DBDa[
deposit at	XC_BE2
deposit by	JGaDF@
deposit date	:ZdGL5
deposit held	>?]CIX
deposit is	AHR:^W
deposit of	d5IYN,
deposit on	<9WaA9
deposit paid	JVRI5T
deposit receiv	oC=4?9
deposit to	ODbAD;
deposit £	wCQ&3'
depositor	@VCJKU
depot	9B;EOf
depot .	LDCECc
dept	Z.T@ZM
dept .	a9F?XN
der	Z(ST%X
der .	_AO<FE
der beitrag	W7:LFa
der betrag	c-A[93
der jahresbeitrag	a@2Y@8
der rechnungsbetrag	:IAbIM
der unterricht	WC?@EV
der vertrag	?h@>I7
dermot ⏎	LESSZ=
dernier	;6>0_a
derrama	Q54[9U
des	JDF=Ef
des deux	>AQYCT
des eaux	Q<7LBa
des impôt	cHD>IC
des rois	J<<7XZ
des tanneur	F?ARZP
des tilleul	AZF<Ea
desc	VNMbN8
description	JNDAHf
description amount	Ca>;La
description charg	]JHUN@
description rate	NJI=N^
descuento	A?@>cE
desert willow	<PI[KQ
deshalb	MZW9F9
deshkar	GJZQ2K
deshkar ⏎	<UVBFT
deshmukh	FCKJKa
deshpande	MJYSL=
deshpande ⏎	NJZPM=
design	@_FCTL
designation	EEY?LY
desk	QiOM5:
desk .	/O]a=J
desk by	TS8:Q[
desk ⏎	XAa9MB
despué	aO87=Q
destination	?bHDKE
destroy	>?@RFf
detail	QQG@]G
detail .	KWTWJ8
detail are	cZ>UC,
detail by	UZTGB9
detail to	VG<FUU
detail ⏎	FFDMKc
deutsche	G>W=A^
deutschland	BcJJHD
deux	IMH^:D
development	R;ODFa
devi	Y9D]DC
devic	S]:IS.
device	YCSO?K
devolución	N7],4Z
devolver	AFc>I?
deze	2.;M]^
deze brief	<;EWF[
dezember	WEd0B<
dezember .	R@g4<*
dezember bei	JFY:GV
dezember ⏎	7[Y?@@
dh	?FCXHV
dhr	Q>WEEQ
dhr .	Q>WEEQ
di	RLIL4R
di €	]>ARH8
diagnosi	FCMHNc
diagnosi :	FCMHNb
diagram	AKDFJa
dial	8VY3GJ
dial to	?I_97Q
diciembre	N%aV+L
diciembre .	b=68FW
diciembre de	/;^^DG
did it	QDWXF=
did not	g><>JJ
did you	PG[9OM
didn't	_3Z.7W
die hauptuntersuchung	@e?AB<
die kaution	W=Z<J@
die lieferung	@?AFcB
die mahnung	7C@iH<
die plakette	@e?AB<
die rechnung	>?@iH:
die wohnung	:Wb;D=
die überweisung	<AeABA
died	Z=>H[K
dienstag	TG8=WR
dienstag .	V8:>XU
dies	<a>PWG
diese	SAWI;M
diesel	eE;OD:
diesen	NOUU@@
dieser	9STA]?
diesmal	J;R^:7
diesmal am	:AY[CA
difference	U6_K=>
different	CV<[FT
digital	FGL8W[
digital ⏎	CWKAZ<
dining	K^@@MC
dinner	7]MHKS
dinner money	><[WIS
dinosaur	HP;5>d
diploma	=9VEHf
dir	G8d:B<
direct	?'Ey<M
direct debit	G((~>=
direct deposit	5>q0D:
direct ⏎	=GSAH_
directly	=DXYGI
director	T=M?Db
disability	=DVIL]
disabl	<cZDD6
disabl park	EX]GH9
disagree	R9M=>a
disappear	:D;4^a
disappear on	B:CEa]
disc	HZ8e<=
disc ⏎	C^IaK8
discharg	X9:UCX
discharge	W-W1=a
discharge summary	DCJCLb
disclosure	>MZ@LY
disclosure ⏎	@S]?ML
disconnect	FW>_A8
disconnect on	@[CYB>
disconnection	lB?7A9
discount	ScD>O?
discount $	a]GBN9
discount ⏎	T_MYM5
discretion	_MKNL?
disdetta	8NA]BL
dishwasher	DTEGa8
dismiss	>EBeI<
display	@_@TDL
disposal	bGH@EH
dispute	ZE?aI>
disregard	+3-v@E
disregard the	+C?rI7
distribute	=EcHKG
distribution	J>Y=KX
district	R:M:1i
district council	GR<H=a
district ⏎	]9K9@S
dit	[.a'4N
dit bedrag	X>Z4B9
dit jaar	<=_>CW
diversion	>FF@Ge
dividend	%3v5=I
dividend of	@E^GKN
dividend ⏎	?BdCD?
dl	9gGFIH
dl ⏎	KaMINC
dlamini ⏎	JMCcKD
do	AL:ZK]
do .	L,FZ=a
do :	eB?=FG
do anyth	?,W]=[
do it	Ta8QQ?
do my	gBGG?@
do not	21AjaS
do noth	1gOI8N
do so	^VF2R;
do that	:h[AE3
do the	?a:O6T
do this	?XL;IZ
dob	<V8@?b
dob ⏎	DO;GB_
dock	R>6R;a
doctor	?]AG7X
doctor :	?ZK@JR
doctor's	<[CAHW
document	;N@N:h
document .	<F?SG_
documento	8Y@7D]
doe ⏎	KVE?IW
doen	.@Ge?R
doen .	51R^DV
does not	/ZfMEJ
doesn't	a)FU3^
doesn't suit	@AIEFd
dog	%U6]UO
dog ⏎	@ADcGB
dogs	LP6S]G
doing	=SAXJZ
doit	XNE@W>
dollar	:R5Kj8
dollar in	A;CBf=
domain	@[G7VN
domain name	E[HAZ<
domestic	]bECH2
don	[BGJZ;
don't	JRTZ&M
don't be	^DD?IS
don't have	FJeNJ8
don't hear	>_<A>U
don't let	5UX=CR
don't make	^>=LCQ
don't miss	YTHEW?
don't need	<+]b9X
don't pay	GM5TQV
don't want	NADW<a
don't worry	U=HEJ^
donation	=>=F>h
donc	9QGb>9
done	^GLM,O
done !	K9bL<D
done .	LM:^<P
done today	aF?N@?
done ⏎	g@>4DU
donkey	>DD?Wa
door	@3==ka
door .	RI+Me?
door by	=H]=^9
door on	E=X@M[
door open	D=G=V_
door ⏎	AQ6SRV
doorway	AG^>FQ
doreen	a?a<I;
dorothy	@GYDKY
dos	a5:8YP
dose	E281;n
dose due	:A@>Bf
dossier	V1;NXN
dossier :	VBGXD@
dossier de	:>DBaa
dot	a=Z@C8
double	>,<UeG
doubt	MFa@IE
down	cE"JQK
down .	SL@WT4
down and	]aEEB<
down for	aK<P7E
down on	a;C=FX
down the	<PF[GK
download	A_@<RM
downstair	SBG>L_
dozen	-I6QiF
dozen for	B6B@bW
dozen ⏎	=MH]T?
dr	T>S;*d
dr .	aEM/.T
draft	Y4EX:J
drain	]A8C=]
drama	c>FNE<
draw	EBb2c'
draw is	^VMA=<
draw of	;DaIYJ
draw ⏎	P9ZA[:
drawn	g5S'a)
drei	<IECaP
dres	X<@U8R
drie	<Q;YZ;
drill	B_FBX8
drink	CITDa?
driv	;uIAL#
driv licence	<tG@A+
driv without	BdJGHC
drive	M[B5QQ
driver	NRY2@P
driver :	RGZ@BQ
driver will	=>d6BU
driver's	DdEAAL
droit	L:[;[;
drop	NAMX"_
drop in	VQ>?BW
drop off	?S>^9V
dropp	a/@Y8I
drove	VOFRD@
drum	X<aB:>
drury	ED]UI=
drury ⏎	ED]UI=
dry .	>PJFD_
dry fork	PEa=F>
dt	f=9:?C
du	EHPaDE
du au	VR5CY5
du décembre	:?bZC:
du er	A<X;VY
du janvier	%32kaO
du littoral	=GTTEW
du novembre	NATWB<
du rhône	@EW:JY
du val	@DKW?]
du ⏎	DTWV:9
dublin	;>VCGb
duches	gB?<BA
due	N";Q"~
due $	~@31F4
due .	UK%S8T
due :	OJVA9P
due after	dFADGA
due amount	SCZKI:
due and	eBAOG5
due around	B;L;Be
due at	T::Z=O
due back	48<2<p
due before	>cHCFA
due by	]PJJ;B
due date	q)"c<*
due dec	IE>_A:
due december	J7FaDQ
due dt	iA::A7
due feb	755D5l
due february	J2%a4V
due for	+QXMJR
due from	XBQ9EO
due in	B3a".h
due jan	L3#k:C
due january	X@+[2G
due july	OMG[M>
due march	CU/V2V
due may	Z6>RBV
due nov	O@6XCN
due on	e7W=5K
due r	HLE^M<
due to	.?t"-R
due upon	fLJ@N=
due usd	@aIWN:
due within	aLJINB
due £	dC^25G
due ⏎	N""a.]
dues	f%'c/8
dues ⏎	MDEaG;
dunmore	QNO[8B
dunmore ⏎	AR9eD6
duration	DbIHG>
durban	Qa@VD9
durban ⏎	RX@WD<
durch	>a?A[B
dust	4X:W9a
duty	^S<DNG
duty $	W?HWJF
duty to	DaLNJB
dwell	6kEFJ@
dy	CM?OJ]
dye	CUJa@I
dès	BO9a4W
décembre	V"fAP5
décembre .	B6bS6O
décembre ⏎	RIZK@6
défaut	aCJBGF
délai	XS94TK
délivré	CeGGF8
délivré le	CeGGF8
démarche	L3[O?X
démarche à	L3[O?X
déposer	]]CAG6
dépôt	==g9D>
día	Ua+?0P
día .	VKE@DV
día de	MT9PAT
días	@aa)7O
dû	P>PZ?6
dû :	@I<eID
dürfen	DcQ<B7
e	?HE[PU
e .	a98fD;
e book	=aa?B8
e c	CMFENa
e mail	+XS]KK
e nome	@=a@MS
e non	Y5COES
e oe	A@F<e=
e ticket	99=RAb
e transfer	O@@c;4
e v	NTSS:1
e ⏎	RSP>CT
ea	?aDNFL
ea ⏎	L[N^O=
each	_DaCI>
each .	h/T,Q7
each and	TC]BB?
each flat	OI[HL?
each month	KPDa:J
each one	WZG<IA
each time	TaBA@L
each year	OM8VFR
each ⏎	cI@>B>
ean	NOOcP=
ear	<8FWCf
earlier	Ig7;?I
earliest	Bg::5V
early	"AaWeD
early .	?>[DC[
early bird	@439q2
early learn	>INZIV
earn	9[a3AO
earning	.7oD=L
earning $	?FTFG]
earning statement	=GgGL8
east	OB4aIO
easter	9U5PJ^
easter .	aNJDC@
easy	aK5O9J
eat	BU>E5e
eat after	GAKGKa
eaux	N73X>X
eaux du	TB9XCM
ec	>CH[CZ
economy	]=@D?Z
edelweis	JF[WL@
edelweis walk	JF[WL@
education	;WU@WL
edwin	?EIVJa
ee	<DFMBj
ee ea	MANGNa
ee ee	HHLaKM
ee eee	G@K]LU
ee es	MMN]O@
ee te	NOOaOA
eee	>BFYEa
eee ee	JLNdME
eek	]@BACX
een	DiE*VG
een nieuw	?cGCG=
een ⏎	MEN@Oc
eens	^>C7F[
eerste	.Pm27I
ees	F=LMJb
effect	8gTK9B
effect .	Q]WAI;
effect from	6PUSCS
effect on	@dBHF>
effective	FaMA?I
effectué	?@g9B:
eft	a:aB@2
eftpo	@E@iC:
eg	>N^N:J
eg ⏎	?O_M:H
egg	JKOaOD
eggs	e;89>S
ei	G@QGM^
eigentümerversammlung	^=:CAY
eight	ITYYD/
eight .	9UbCE>
eight week	PX8SN:
eighty	AFKDLa
ein	Oa@]B2
ein .	Z9?TAS
ein guthaben	:HaEJJ
ein jahr	CaJIH@
ein weiter	[DC@EY
einddatum	9l<<@4
eine	MaG?Y9
eine monat	fB<?CC
einen	+XQ,]P
einen neuen	EgF<H:
einer	Kd;7:K
einfach	?^9XEK
eingegangen	M=1iA.
eingegangen .	88DjH?
eingegangen sein	aR;=K=
eingeht	eGCGL<
eingeht .	eGCGL<
eingetragen	B?GTIY
eingetroffen	6V<A[S
eingezogen	19-s<4
eingezogen .	3:5o>6
einkommensteuer	X=Z:@;
einlösbar	6h48I=
einschließlich	URX>AA
einspruch	[DTBD>
einspruch ist	bI=LLJ
either	KN67Gf
either party	?IKLLa
either side	C<FBGi
el .	Ic2M;F
el ascensor	aFEBIB
el contrato	<k@7A5
el de	E[RT-G
el día	a7=DEY
el importe	L;=aF@
el recibo	a,-_;1
el y	5Mb3@T
el ⏎	OYNT9*
elect	=WDFJ]
election	07;B=s
election ⏎	BBILDb
electoral	@>C=Fh
electric	N@aJ1W
electric bill	aKLHOE
electric cooperative	XI<QLK
electric service	cMNKO?
electric ⏎	W?aG7:
electrical ⏎	?TM]ME
electricidad	:F@aKR
electricity	aCT"DU
electricity bill	hC62LN
electricity kwh	UJH:MZ
electronic	VET:[H
eleven	V[FQ4=
eligibility	L_KIa2
eligible	I?WI_;
elle	DX9a1.
elm	PQR2IQ
elm court	>ZHAGO
elphin	m:;=B=
elphin ⏎	g;BDD@
else .	]8Q==N
else can	@OJKL]
elsewhere	9]<BH[
elsewhere .	=T>EK^
eltern	R:;YCQ
elternabend	?HLKMa
em	BIDfE9
email	=NPQQR
email your	B?D?Fe
embassy	^P:Z=9
embassy of	aK;[?2
emeka	6Z8:6a
emergency	aKJ>9N
emergency contact	L@IFNa
emi	YM5Z>;
emi of	a@CTCA
emil	nKR18'
emisión	KBH8Lb
emission	DaMJMA
employ by	JBMLNb
employee	)7pE@T
employee :	8>b<H[
employee name	BFdGL@
employee no	DGfHN>
employee's	CDKGLc
employer	#FFV;p
employer .	?ZZCIH
employer :	<R>VKV
employer contribution	>DSCFa
employer has	GA>?Le
employer name	HFHJOb
employer to	=EAfH=
employer's	CBEHHd
employment	GUA8?f
employment tribunal	aC4FFW
employment with	F[?CJX
employment ⏎	G>@HKf
empti	h9A>FE
empty	?o/DDI
empty .	=fGFG=
empty by	Wa@AA<
en el	HNc89E
en la	N<RX.O
en ligne	]ZE@H9
en met	RLC>RT
en recepción	K?CUFX
en su	M2WZA;
en troi	[BX:B<
en vigor	8aEUE;
en zona	aFEEHF
en ⏎	CF_MK=
encina	P<9QC[
encina ⏎	P<9QC[
enclos .	bH4P@N
enclos certificate	A=B^JY
enclos form	?Z<GZL
encore	bN?3?S
encumbranc	L?NHN]
end	Rl:BI6
end .	Z[B?F8
end date	/lBK<F
end of	[Z8N;F
end on	Rb1U48
ende	IM8SDV
ended	:CO[:a
ended on	=:Q?Ke
endet	;_-Ge;
endet am	3a4Ha.
endet somit	@hC<H9
ending	<_JV"X
ending .	[QGD?G
ending :	HEUaO<
ending april	CG>@Mc
ending balance	6B;9Jn
ending in	@A<hEC
ending march	;S=6Ee
ending on	^QET8,
ending ⏎	GaaL6>
endorsement	@]DHIO
ends	0i"6k@
ends at	BaMHU;
ends february	@JGHO[
ends jan	XQE?X?
ends january	?>CWb;
ends march	6K96Qc
ends nov	FaHCH>
ends on	6g5RAG
ends ⏎	MaGC;X
ene	J@MdMK
ene ⏎	TAOaOK
energie ⏎	f<6MG9
energy bill	UDD>XQ
energy ⏎	NMNW=D
energía	:F@aKR
enero	V1Y@QM
enero .	J-a)OZ
enero al	@D@Ha@
enero de	RETRL7
enero y	9;<CYb
enforcement	[L?THE
eng	YA?JLV
engagement	QCEB^<
engine	W[B=Z5
engineer	-PC=Jk
engineer :	>3BUKe
engineer ⏎	BCUFKa
england	9YCVIS
england no	@LNGOb
english	K3<8Cm
enjoy	BWOQ.R
enjoy the	K>KaAI
enjoy your	ABZ8Eb
enough	_HUCI<
enough .	;CdGHA
enough in	NDB^L=
enquiry	@@CT[R
enrol	SGGD_?
enroll	UI9]CN
enroll in	SB>UDW
enrollment	F:KHNg
enrolment	^2:;VV
enter	LS>YTF
enter on	MaRHG?
enterprise	IMNeN>
enterprise ⏎	HMNeN=
entfällt	V=LX>>
entire	aRGBMH
entitl	EaZ4A@
entitl to	AZa7CD
entitlement	I[38:T
entitlement to	>i?BH=
entity	^@HNNG
entre	CEd/=R
entri	YU1/4U
entrichten	_>5;X>
entro	oE."8P
entro il	iG/#9T
entry	PYDWI:
entry of	J@LLN_
entstehen	JB@VDX
envelop	O7TY=M
envelope	hGY.;=
ep	?TFLBY
equal	XU;OGA
equipment	7S==Wa
er	FF;L;j
er février	V9A=XU
er janvier	aA?PD>
er mars	YYB3BK
er trimestre	OC9ZE;
eras	9iE<CE
ercole	9Y@M?S
ere	GKMgL7
erf	^SBOF:
erfolgt	J:h::>
erfolgt bis	>?e@AA
ergibt	Z9]3CB
ergibt sich	e<R9H4
erhalten	6"Wo;<
erhalten .	H1N]AV
erhalten sie	-<ha@3
erhoben	f>0;?S
erledigt	@@Ta@6
erledigt .	:DW[B=
erneuert	VC><Aa
err	OLNaNA
erreur	[;?YBG
erreur de	a=BTE<
error	,HHY6_
erst	<<AWP[
erstatten	J>QXCP
erstatten wir	:@TZHR
erstattung	5Ci@@A
erste	R;]?U9
ersten	d=LBB9
erwachsene	QDE[J@
es	<NLJ=a
es am	XW<@EM
es bitte	bRF:DB
es ihnen	K5a9DW
es ⏎	@NEBE]
escrow	?GaUG4
escrow account	<HeDI>
escuela	R<9aB8
ese	P^AC?F
ese mismo	XaF@H7
esplanade	?@HaBT
esposito	:UF<Ea
essay	=EU=Ga
essensgeld	d;6Q89
essential	D?HIAd
est	B*OaWN
est .	PEG@I]
est donc	@A:fB@
establish	]UD??K
estacionar	cC=DGF
estacionar en	cC=DGF
estate	TDaT8;
estate account	9G_IKX
estate of	T;f5=<
estate tax	VLCXK<
este	7?>ZaD
esther	>C^DFN
estimada	PZCX69
estimada señora	?^Z>G<
estimada sra	UU8V@4
estimado	:VYNSD
estimado sr	<3e;FT
estimado vecino	aTB@GA
estimat	WUR*<T
estimat tax	aT;@IH
estimat ⏎	a[NMN?
estimate	@?HE[]
estimate of	V]OOP@
estimate ⏎	9DD>cQ
está	NS5J;Y
et le	RJT5?W
et nous	MRE@BX
etwa	8Of=E6
eu	DV?TCS
eur	j#WAK7
eur .	U1],WB
eur ⏎	f>]?"6
eure	T<YT@6
euro	X5<al"
euro .	^#K=f.
euro ⏎	aCAVG<
eve	I7:>^^
even	RB;JMZ
even .	V?=V=D
even for	WSQA@G
evening	V;<R=U
event	O<[7^A
event :	^@E@^:
ever	:2LBa^
ever .	75P6_Z
evergreen	];8J]B
every	4U<8sM
every day	U>CG^K
every four	BEbJF@
every month	Jd>R8?
every thursday	_SAFG?
every visit	GELIKa
everybody	TLO,2a
everyday	>UAAG^
everyone	Ga>RPA
everyth	E8G8ea
everywhere	K>W?Aa
everywhere .	K>W?Aa
ew	V;KIMa
ewan	;Ia@D]
exactly	@A?OMb
examination	Y:S%-]
examination form	aAGBKI
examination ⏎	S5<=;a
example	"S'>{K
example .	?=H<]]
example pay	EEKCb@
example ⏎	*]<BaS
excel	>>ADZZ
exception	h8>7AJ
exces	ONl+:+
exces of	RA_>IC
exces £	WZ<GJ@
exchang	G<O]<O
exchange	@K6P_T
exchange on	=V>@Ea
excit	bCW?A7
excl gst	KNOcL?
exclusion	LcOOP=
exclusive right	W[@GHC
excus	C=BLDc
execut	>TFFJ]
executor	G>aUBA
exemption	U;;TFa
exigible	gCA:EA
exit	=]=Q>L
exit fee	@hCBD:
exp	+^KGSC
exp .	<?AZ];
expect	ECv"*I
expect it	QUZBL3
expect the	TIM?EX
expect to	;;Z?Dd
expens	<HeH>N
expens claim	?K_CKH
expens for	<OV]H@
expense	MZ?^DD
experience	;[<YO=
expir	8~""g&
expir .	XCA?[H
expir :	/d@9]-
expir feb	>^DT:N
expir jan	>aMESH
expir meter	aBLGIE
expir on	>}/'09
expir ⏎	Jc@9a-
expiration	3a@9SP
expiration date	8QA<VY
expire	*p##QQ
expire le	?R>?a9
expire on	3Y676]
expiry	*~7<85
expiry .	HfIDM:
expiry :	FaKJL@
expiry date	/c>2>O
expiry feb	K^NMM?
expiry of	L_JDG?
expiry ⏎	AeHUE0
explanation	IHZ9MT
explanation of	HHZ9MU
expo	B?KHa@
export	5Sm3C8
expres	BDD^W;
extend	?u->7@
extend .	;kDFG5
extend for	IaLIL@
extend it	?hBDC;
extension	GgJDCD
extension .	XaISA5
extra	9KTMaF
extra .	Q;DAb;
extra to	NIX=GV
extract	>LHIIa
extract from	ABIJKd
extraction	Q=:aF6
extraction on	ODE]L@
eye	C689<p
eye clinic	Q?LJI^
eyes	NbM?@@
ez	:YG>IZ
f	9Z;W4^
f .	ZAHa@5
f o	XZNJO?
f ⏎	0Q<^@U
fa	5QCIAa
facial	@6DDbW
fact	=BIDCg
factory	?[CI?W
factura	D9S[8Q
factura de	:F@aKR
facture	A@6p+>
facture du	EA8eC=
facture n	aB?WC:
factuur	O:3c<8
fahrt	[OB@EO
fahrzeug	:e>9AI
fahrzeug :	;hC?C<
fail	sKK-6<
fail which	lR<7C/
failure	DD=9fH
failure to	DD=9fH
fair	%Cc4Ha
fair wind	?VJEJW
faire	I5VX8V
faire .	33Z_>X
faire parvenir	iED8FA
fait	>L5DLa
faithfully	J<CUL]
faithfully ⏎	D?KIMb
fall	j@IQE2
fall away	9_WaC-
fall due	q;4LA1
fall on	j2K4OB
fall to	cN>AI=
fall ⏎	@>GSAa
fallen	Q6=_CQ
false	RUFZL9
famili	g3C++]
famili of	WDXEI@
famili who	f?CDG>
famili ⏎	I4D@=h
familia	a9<>IU
familial	9A]<CU
familial du	9A]<CU
familie	LiKO*)
familienkasse	>Ee?B;
famille	IQDaI>
family .	M4@aTX
family assistance	5SZ>GX
family court	AGFDGd
family portrait	EF?[YB
family ⏎	Q^P=I9
fancy it	;RWCBY
far	aY:C=C
far as	?eKJG=
far £	bJG@JG
fare	O8<gQB
farm	PQ4VHM
farmer	NSW=>R
farouk	J=PBA_
farrier	O@HIF^
fast	-_65Z[
fast .	=VJIAa
faster	@aGDTQ
father	]A9KEX
father :	J;MKLb
father ⏎	X6JHJa
father's	O7FNIe
father's name	E:JRJe
fatima	7<W?Cc
fault	6k=Z5=
favor	aB;9EY
favour	6WfED=
fax	<JFTJ]
fax :	>GJUKZ
fay	JaJLL;
fay ⏎	GaKML;
fc	BK@aMO
fd	=TPWIO
fdic	CJHBLc
fe	88ESCd
featherstonehaugh	?aWLF6
featherstonehaugh ⏎	Ec[=I=
feb	RN:>aL
feb $	i=:MB1
feb :	W6;75k
feb ?	mO;8<0
feb am	WB_<B7
feb and	MSR8a9
feb as	K<ECGb
feb at	KCE@Cc
feb feb	K<@[ZE
feb for	T:_8>R
feb is	M7BCHf
feb mar	aBC@CQ
feb or	QW?<;W
feb please	hFD@E8
feb pm	T:AMSS
feb thru	O?HA_=
feb to	GDY2aH
feb ⏎	bOFC]"
febbraio	I9?fB3
febrero .	KM4.5d
febrero de	JOCNc"
februar	TEK7XO
februar .	>PK6[Q
februar auf	FDd@J@
februar und	C?DGc=
februar ⏎	IUATX@
februari	W@>4f:
februari .	X[EN2,
februari op	Y?UCGD
februari ⏎	a326]7
february	SEE?aR
february !	OACXW?
february $	cF=JH8
february :	G&NPOc
february ;	JZM.LS
february ?	rI.45C
february after	=8^=WX
february am	7ABD@i
february at	E'L(Eu
february between	B><>Ck
february fees	OJB]C6
february for	M^UAY7
february from	X2A99g
february has	?ICbLB
february in	NZZED:
february is	OB8aTL
february or	nD2?W4
february pm	T873XX
february so	HZPW4B
february the	VA>EJ]
february then	7V9>_H
february to	F>?(dX
february unles	QeB>C<
february until	>@KKX[
february we	QZBES<
february we'll	QX6RKH
february will	[743<a
february with	:?EAgA
february without	?^XJHA
february you'll	CQ@FC]
february your	;QSVSD
february £	]6IXJ"
february ⏎	QD:IE_
fecha	SI=H3]
fecha de	RDF><a
fed	<DbGLF
federal	G3HMPl
federal income	CJLFMa
fee	h'9b_%
fee $	j/-ZF%
fee .	SA#aXC
fee due	8AXe>5
fee for	J:;MaT
fee in	DbGHIB
fee is	e/4YHM
fee of	a9@;e@
fee r	Y7>J=X
fee receipt	<RFcK?
fee rs	c6V09G
fee waiv	7HVbA<
fee £	^1MON0
fee €	KDFaAA
fee ⏎	6;_X[9
feed	K;aRAK
feel	[FGEZ@
fees	v/7U"@
fees $	^H9U>G
fees .	BS>ZEP
fees :	WVAVD8
fees and	R9UZBK
fees are	^LD?MR
fees for	e:6U>(
fees of	aEBHLF
fees £	hX5>=3
fees ⏎	a>6Q>9
feet	DRaNY/
fehlen	N:Y?CT
fehlt	l9<:G<
feld	BX@ZK6
feldman	[@C:Da
fell	h>9=BL
fell due	i9BBL?
fellside	6VaA[7
felt	>RE?VY
female	NVH=FS
female ⏎	LBMKMa
femi	HCU06g
femi ⏎	BGQ?@a
femke	B[DZH=
fen	HaHGK?
fenc	aA@FW?
fence	SO^MI'
fence weld	[N[>G4
fenland	RDCP@X
fenn	DV?=>Z
fennel	AWaS@=
fenwick	E?WDG[
fernand	?VFFIX
ferncliff	HaJHR@
fernhill	D=AaEU
ferrante	JGY>MR
ferreira	?SVZ<I
ferreira ⏎	6Y[a@3
ferry	EaL9BJ
festgesetzt	V>[<>4
festgesetzt werden	VAVAE?
fetch	=aD.Ia
fetch it	8=SBPa
fever	O;IIIb
few days	b<CWI?
fiat	X;:XA?
fibre	BO5HcH
fibre has	C>KHdC
field	[U->6S
field ⏎	7Z<<EZ
fiet	7HP:e2
fifth	8QYH]@
fifty	:X@P^C
fifty year	EbEHJ@
figure	PJ[WB4
file	W_64>X
file .	eE:2BW
file stay	;KD>Ga
file ⏎	FRO<FX
filed	RA9CW[
filiale	E?FIV[
filing	g?L7@D
fill	8NADQf
fill a	BFIHHa
fill in	0JU;V^
fill on	RBD>Da
fill up	7[IIXN
film	7TBQVU
filter	9?=:Cj
fin	9hBEZ"
fin de	JaT7<8
fin le	3S<K_2
fin ⏎	EcHEH<
final	O/RdP:
final balance	NBXUF@
final bill	08Gl?F
final date	jEC9J>
final day	CH<AaL
final demand	LF9_G@
final notice	Q=E>b<
final payment	a?9VF<
financ	>CFEQf
finance	aIX6R<
finance desk	dE?HHA
finance ⏎	[2SXB>
financial	U@KNDS
financial aid	XGW8J?
finanzamt	I5V/6a
finca	QE:UDS
finch	YT35JT
finch ⏎	P[:;@R
find	G<WGTV
find a	6DRDNb
find it	C:[SX@
find us	Q<DHHa
findet	88VMXU
findet am	88VMXU
fine	k0"_6D
fine $	HB@b=9
fine .	ZAC9<]
fine and	^A?X@:
fine of	iGEAB;
fine so	eCB=L@
fine £	NIC^F?
finger	a7K^E7
fingerprint	C<JELh
finish	"x"CZE
finish .	A[JZK@
finish by	:LA;?g
finish on	0v".:O
finish ⏎	>UDTX>
finkwik	dEACJ>
fiona	R9CMGd
fire	B_HA4T
fire alarm	BbGEHD
firearm	BaD>EI
firm	]R?>HL
firma	57aQZR
first	O3ZA^P
first $	Xa=7@S
first .	EaI5GT
first aid	@a:T5R
first being	_@VGCA
first come	@?HKW[
first day	FT:9SY
first deposit	8AjAF6
first half	^EF[:1
first is	g@?CHC
first lesson	XXHFP;
first match	WAZ>R;
first month	X1T9f0
first of	mO/A;.
first on	E>;aBW
first one	jM65?C
first part	H:??Ie
first payment	T1n:E3
first prairie	?J[YDA
first prize	LGZDV=
first repayment	PA@=Pa
first serv	:=BEUb
first three	MAIGa@
first time	7CReE9
first £	S8T[@7
first ⏎	RQ@EJX
fiscal	H7@=Z^
fiscal year	VBI>KX
fiscale	@aZ?G8
fish	FOK;J^
fish or	>CGFR_
fit	^c7U;,
fit a	cDICID
fitnes	RX6VR:
fitnes ⏎	ZZ>T?7
fitt	D4"LmP
fitt .	G87QYU
fitter	W;EFaA
five	<jZI"K
five days	ZNV@E?
five minut	=QFFG_
five year	,wQ<6;
fix	eP92MD
fixed	Il+F:M
fixed deposit	@VCJKU
fixed for	M?JFGa
fixed penalty	aAKJLC
fixed rate	5Z=@TV
fixed term	:dFHKE
fjord	H?CBe:
fk	O>WT?@
flash	DHJS]@
flat	IaP&BY
flat b	aG@JKQ
flat rope	TP@ZI@
flat ⏎	BTY7ON
flexible	=WAY@L
flight	R=V"Je
flight from	S=T>ZK
flood	.Ga=<b
floor	CEMEIc
floor ⏎	<=IKVb
flow	@aFAU=
flower	H<VB@]
flower rota	BJIIIa
flown	Xd<;=4
flu	3L<<<h
flue	SO:T>L
flue swept	V=CWD@
fluid	@EN@Oc
fly	<i*VCC
fly on	>aHaB>
fly or	=dFGA>
fly to	IQGNa;
flyer	;PBBc;
flying	PM<=a:
fo	BO=C@_
fob	Y?=^A@
fog	@IWLI[
fois	UHQRQ2
folder	9Q[@DX
folio	1@PPI]
folk	OWDTS?
follow	a?@X<K
follow .	b><QCK
follow :	H3ZGZT
follow account	EEJHNa
follow by	HA_SA8
follow in	?@DaFO
follow on	[V?SJ=
follow up	DCMHLd
fond	i=82?L
fond er	bID>ID
food	Da:L:X
food ltd	N@UJJR
food ⏎	ON>DHa
foot	K?[DGW
foot at	HCMKJa
for $	<I[@j9
for %	;;C@i;
for .	^:DY2I
for :	@WBeL>
for a	5b:H]K
for an	AR=:<c
for another	aJ3F+Y
for any	?ONVIS
for anyone	8<FDj9
for apply	@FEHDe
for april	;<HV8a
for as	>MEWAX
for beginner	LVO:FT
for being	@JTZAN
for bill	@LKULZ
for by	F7Pd6J
for cash	>6V@YZ
for christma	PDXEV<
for cineplay	?U?KFZ
for collection	IU[:CK
for days	BX:0bH
for december	a@9YDJ
for delivery	5>:QaV
for detail	aSOMP?
for each	aa@?I<
for easter	@aMNHG
for every	UE>6Pa
for everyth	UTLUG>
for feb	b;Y8=>
for february	P.-e3W
for fees	dHCDFB
for finish	?FEZDX
for free	NLB@]F
for gas	]UK@KF
for giving	=99PZT
for good	_R@V<3
for has	JBQ_E=
for her	HeIJC;
for home	K>FA[T
for income	CB>[H[
for information	B:;9Em
for is	g8B<AI
for it	X-p?/,
for jan	a6R=9R
for january	Y04aDJ
for june	PDTWB?
for jury	ADFKHa
for keep	VFF?G]
for lett	<PF[IN
for life	A3IFRi
for lr	;dFTJ:
for march	c39M<Q
for me	^8>ECa
for money	M5MSC_
for month	.g8OV3
for more	Laa=HA
for mr	^O9?IP
for new	2N9KfG
for next	Y;B;<_
for night	CNCaR=
for nine	Ga<TE;
for no	@^NHKQ
for non	HaNLOA
for noth	:XEBQQ
for now	VL<6?^
for october	aHFaL6
for on	D157m9
for one	Eb5VZ-
for only	=9A@g>
for order	A>QXa<
for our	WBIF[>
for paying	0M@pMC
for payment	[6)a8B
for plot	MBC?K_
for re	FVJ@J]
for renewal	(Y;QTR
for rent	PRH[L@
for return	?C;aLU
for rs	>YX@IT
for shopp	89Vd@K
for six	=[NBCT
for some	GDLKNa
for spring	W?D@VU
for stay	:FD1dY
for taking	a[C<E;
for tax	N8>@]T
for ten	PODaH>
for that	EPPU;V
for the	P>TLG[
for this	TbW>J8
for those	>;T<Bh
for three	CgWT6)
for to	MEI?Ha
for twelve	7dU:==
for two	-zJBC#
for up	ANY<=U
for week	>UB?@a
for which	bV:GH>
for work	8fa4C=
for year	8Q>:8g
for you	WJZE=G
for your	YH8RGS
for £	AX=8p)
for €	U9PRZ;
for ⏎	J9GQXW
force	>e<7@N
force until	DaC>DH
ford	MNB?WS
forecast	S?BABc
forecast ⏎	HACAEc
foreign	<jEIJ=
forfeit	SX39^1
forfeiture	aGFCLD
forget	'J/s7H
forget about	@?CiD5
forget the	FAFbK>
forgiven	9A<k<2
forgivenes	@WL^OE
forgot	WMXEE?
form	<DG;;w
form .	?<XIL_
form a	DkICG5
form and	DHHDLb
form by	<5UDEb
form i	DCEBNd
form no	>9Y=Fa
form of	G:M^IS
form to	0TT:De
form with	BNZG[8
form ⏎	P[<HAQ
fort	4ZDBUU
fortnight	WUVDC>
forty	;[JUX<
forward	=8QQ7d
forward $	>LBfNB
forward to	ONS?JS
forward £	CH_8HZ
forward ⏎	?CCAKd
foster	DZZEI@
fotal	MNOcO?
foto	LWFG@S
found	[aJMD%
found .	SRFZL<
found a	fD>>E@
found no	>CfAH@
four	TGO?LS
four of	YXF?C@
four week	P7i76Q
four year	AgANF6
four ⏎	?EGA?c
fourteen	b>HPC=
fourth	aSG@F>
foyer	d@AAF>
fr	/@>;Bt
fra	?TD@DV
frai	@>.RbK
frai de	KK:Kc0
fram	X<AXX8
francaise	DSF>HS
francaise ⏎	DSF>HS
france ⏎	R8I@Ha
franchise	bAFMN?
francisco	AGFHLc
frankfurt	CFH?Kc
française	>WFFF[
frau	EUPU7F
frau aydın	VE<ZG<
frau brandt	DaJI8M
frau dr	Xa>DK4
fraud	7PCF]Q
free	"?'%~Y
free .	EB'SUZ
free advice	_TCDG>
free childcare	Ka<NHN
free entry	:VEYO/
free for	F+8<^e
free gb	@fIDD:
free hear	AAEIg:
free month	7c;96V
free of	?AW10g
free on	7^CBLV
free plan	aDCGME
free to	3Z=@^G
free until	@@IB?d
free with	H?HEaB
free ⏎	B39:n4
freehold	d@>>JO
freeze	TGBVT7
freezer	==JAEe
frei	AYDYC=
freiburg	>EIZJU
freiburg ⏎	>@JZKW
freitag	aYAB@5
fresh	>iQL9E
freundlichen	?YN=KT
freundlichen grüßen	?YN=KT
freya	j@??>?
fri	G*'T"p
fri dec	TC;G>^
fri feb	F<@a8U
fri jan	S==D>b
fri ⏎	DIIEEa
friday	Z>j4(F
friday december	T<Y7=Q
friday february	COc<B7
friday march	Z=Z9BE
friday th	W@Y?DL
fridge	?9OK9d
friend	FG3VfB
friend .	dEB@:J
friend and	O>FHV]
friend of	-F*ZZ[
friend ⏎	M[=?YF
friendly	aEB=OK
frist	aV,D7H
fristgerecht	O]ASG4
from	1J@R^]
from $	/93TjQ
from %	G@EIXV
from .	P5S/Gh
from :	=[GTQE
from account	<V^EHI
from all	N:ZE?T
from am	6;>6:o
from and	?]GJKR
from april	HWR9)Z
from august	TE6TFU
from aunt	@]C>?S
from check	UE>WEB
from date	<?DHLh
from dec	WQGTD>
from december	QOM;XL
from feb	=DTAYW
from february	7X7IUY
from home	@VAFZT
from jan	6NZUWG
from january	GXR5[F
from july	C@Q=Ka
from june	:VG?K]
from last	TEa9?U
from mar	T?T=[L
from march	V>>FBc
from may	:C[BVT
from me	SG?b=3
from midnight	B=G@@f
from monday	;CGTLa
from mr	YKIWN@
from mrs	@BM[[B
from ms	>KGaKB
from nov	=>US];
from november	3;hP=L
from october	>R]<AM
from our	;TYDYI
from pm	6?E<>n
from r	7Q=>eE
from september	R:TUGJ
from sunday	9@YWBT
from the	SH3U5a
from then	P_A<R8
from this	TWE@DQ
from to	JH/DPc
from us	W:WNGQ
from you	a^?A<D
from your	MF"v%H
from £	"R0Xy2
from ⏎	;aBQ9O
front	[DU5FS
front .	ND@?a;
front and	OU@PY8
front back	fG><AA
front desk	LTYN>H
front tyre	>:GE?h
frost	ZMS?DI
frozen	QH[8X>
ft ⏎	AZIaK>
fuel	[>PIa,
ful	D=DJId
ful ⏎	E?EKKb
full	<NHaSF
full .	*H?[W[
full amount	gID8?E
full by	m9I3S:
full days	JMA^I:
full fibre	A:HFcT
full on	DD=cKM
full payment	aDV=I>
full price	SMI?XF
full year	@=;?Vc
full ⏎	<]9N<Q
fully	.DFkSB
fully insur	R@IGa=
fully paid	6OEh=8
fully settl	@LDbND
function	NQ>C?[
fund	SQ^F+@
fund $	RBA]<8
fund .	UI4MD]
fund in	TEC]G;
fund ⏎	<8jC?N
funeral	a<.aQ0
funeral director	lE7DG@
funkwerk	OIY@IE
funkwerk mobil	OIY@IE
furniture	:IX>Fa
further	P<Ck3J
further notice	aNA;BT
further to	:>V[IS
future	P?JDUX
fällig	Y>>O"W
fällig .	jV/.C1
fällig am	L+F[2N
fällig zum	P;XP;B
fälligkeit	PA/a@N
fälligkeiten	aDB?EW
février	PK"E[Q
février .	AY(KGV
février au	>aFBY9
février à	P7A5<e
février ⏎	OH:ZSA
fête	ET??WT
füllen	<MCCEa
füllen sie	<MCCEa
fünf	=aD[B>
für	KXG1NU
für das	NJ+15b
für den	SL=X:H
für die	VHP/8V
für ihr	<BeCD<
für ihre	aSM;F@
für sie	7]@=ZK
fürs	ZAB;IU
fürs zweite	ZAB;IU
g	HN=FUY
g .	WK=;MY
g ⏎	3SRXKN
g'day	6aTEJQ
ga	aHAD:W
ga ⏎	G>PLF^
gaat	V98Z[/
gafa	??@CcB
gal	i93CO6
gal $	XC@@[C
gal ⏎	aECQ@B
galette	H42WaK
galette des	J<<7XZ
gallery	ODBHCa
galway	VHV9RF
galway ⏎	PBX<SL
game	Pa72QA
gannet	<IIaWC
ganz	DGFAIa
gap	aS>S?6
gap .	[OJIE>
gaps	R7CJXX
garage	LW-X/Q
garage ⏎	?YAW?T
garanti	U;BWFW
garantie	6iZG3-
garden	JDGj0J
garden condominium	MD@]GN
gardener	aQ=S?:
gardener ⏎	UT?UB;
garnier	@DOCJ]
gas	OZ&ODT
gas bill	VFDXM:
gas main	HBLLGa
gas safety	Ef=9@J
gas used	dJKANI
gas ⏎	VaBQ>;
gate .	ZZQ;6G
gate code	^5GTBM
gate on	KOWA;X
gave	"VVWBW
gave on	ACBDDc
gave us	5NVTQR
gave you	:lEFF5
gavin	EN?aH@
gaz	T9@S>[
gb	9]JPNH
gb plan	SJ@]F5
gb ⏎	EgHDG9
gbp	R9?Ph0
geachte heer	>VPQV0
geb	AXC<CZ
geb .	AXC<CZ
geben	cL54EO
geben sie	XCE<IW
geboren	FOX87V
geboren am	9RS=<Y
gebühr	[87SZ5
gebühren	^?EAFP
gebührenbescheid	gA:>A?
geehrte	9KZQEQ
geehrte frau	:H]SHL
geehrter	[N=T3C
geehrter herr	[N=T3C
geen	T,+IVc
geeta	@BG@Kd
gegen	_=N7[2
gegenstandslo	N?<aG;
gegenstandslo .	N?<aG;
geht	Z9T5GW
geld	j.LB?0
geldig	3d75]4
geldig tot	6Y;:a;
gemeente	BQIU:Y
gemeindesteuern	[AVDC<
gemeindesteuern ⏎	[AVDC<
genau	T_<CE>
general	.hETJK
general insurance	:WYVC:
general meet	;GFLJd
general ⏎	Q@MIM[
generat	Xa<RF6
generat receipt	EFKbK>
gennaio	T;ZOD6
genoeg	UT8V@<
gent	A?@aDU
gentile	CS8G<]
gentile signor	;RA:B_
gentle	bSECH:
gentleman	@EFYKZ
geprüft	T<STH;
geraghty	^<YDK@
gern	Ma=RDB
gesamt	fA<<@G
gesamt €	fC=<@?
geschlossen	@:;Y?_
geschlossen .	@:;Y?_
get	F3a3w5
get $	;@aDX=
get a	HCIKh=
get from	eDA@C?
get in	<;ZA:c
get it	bCDTL>
get on	:Y^?Y:
get the	EWP*aG
get them	<9UCZV
get to	P@EDJa
get you	;cLJID
get your	[C?GWK
get £	A3j5Z;
gethin	8QHXES
gets	s<O5E;
gets you	QSVY>6
gett	=]V.TL
gett your	GfLJJ;
gewohnt	CBW]I>
gewünscht	BPCaJ<
geyser	PAC^J:
gezahlt	H<b:9>
gf	P@JKL]
gg	=aG=?Q
gh	=cMMHE
gh ⏎	CcMNH=
gibt	J=::Y]
gibt es	9FBA[Z
gift	"o2VKH
gift card	(eHMRE
gift subscription	AYD=CW
gift voucher	6j88L9
gilt	=j50:S
girl	a--_5>
girl hostel	W?9]F>
giro	Y8/[BN
give	Qh>>MG
give blood	DEJGFa
give it	:YQN4[
give me	6ZATCX
give the	S]B::P
give us	3qC?A5
give you	_BU+a/
given	SZ;CGQ
given .	ST>BX>
given :	>PYEGR
given in	@AULIY
given name	FlJGI9
given out	P[BZA0
given that	=EEKLd
given to	T:8<bN
giving	">XW^P
giving notice	C=DYGT
giving up	<EGYKV
giving you	?cW>O7
glad	QWD?FT
glass	N354Nm
globetrot	>JJEI]
globetrot annual	>JJEI]
glov	9@G>Oe
glycin	Q;UM?O
glycin ⏎	M<VP@P
gläubiger	?EB[IR
gläubiger id	@GBaJN
gmbh	IIFN?Z
gmbh ⏎	KK6Q?Z
go	bJ2FXL
go !	[M3X:9
go .	ON1O^B
go ahead	7OA]]=
go back	_DJ.UO
go by	XZDIR9
go in	BUXCY<
go into	Y<U@UC
go off	k87P58
go on	ZV)1HZ
go out	KKQ0UW
go to	NBUD6a
go up	BVFaR>
go ⏎	<EDWOZ
god	H::Vc>
god bles	A;>Ye7
goes	J.iPEI
goes .	NN@HHZ
goes back	?8UH^E
goes from	416Y;k
goes in	V?WFSB
goes into	EaRLJ@
goes on	'MNi=G
goes out	^9KPBJ
goes to	s/_:)4
goes up	7BeBTK
going	:faG]"
going back	;?g?BA
going home	P^JKI@
going to	aINID9
going up	?DE]W@
gold	[;5^KF
golden	QH@TZ9
golf	J_;Y=1
golf club	Z9A_@=
gone	/bLOUG
gone .	;IMV8]
gone by	@fEGC>
gone on	=aECS:
gone ⏎	=DaDUA
good	6t?GFD
good .	=aBT@>
good :	:cJEMI
good after	?dEJDA
good and	]>IOMU
good day	<MD]XC
good for	.r;.V@
good luck	?AQ_I?
good on	ePCE@9
good sold	KLMhM8
good through	1]8N]?
good till	9NIF[U
good time	AV=Y;P
good until	?l4(HC
good ⏎	<@XIL^
gorse	<ZP@@Z
got	?LPd.N
got a	DG,MPa
got it	T<6d?2
got this	>TbHI>
got your	JPDX5T
gov	F>JF^K
government of	;[BSEN
govt	I@LJNc
govt .	I@LJNc
gp	LN9<Da
gpa	EBJFJb
gr	ATZN@I
graag	i245:Q
grab	=^?;_C
grace	oG6/8C
grace .	e;I@IE
grace are	c<CFME
grace period	M]KJI>
grace ⏎	aRJJK@
gracia	OM;a85
gracia por	4SCdC>
grade	hDVE68
grade ⏎	X8RNBO
graduand	bF@>KD
graham	aDJ;NU
grand	A-GZaO
grandad	Z@E?SS
granite	OaB?GQ
grant	9ea+N@
grant .	Kg7=AD
grant of	a=F?VR
grant on	LZYDH=
grant ⏎	C]F@DO
gras	T64KW[
grateful	h>?CG<
grati	'JB1jM
gratuita	UJ?=aK
gratuite	98C8Te
grave	X_@BG:
grave c	FbHGJB
gravel	i?D@>;
gravy	Y@P@HX
great	LV2T[F
green	Og-KJ:
green ⏎	??@MQa
greenhouse	Z>NRHK
grey	7JSR>_
grid	BDRaE@
groet	IaR8?D
groetj	[66<<_
gros	?@e@>O
gros earning	HJbJN?
gros pay	MHaCF;
ground	b9+:L^
ground rent	t652=5
group	MV(<LY
group ⏎	d8;;GS
grove	BA=GPd
grow	YD:YU;
grower	:=e<>J
grown	X7U87V
grown ups	S?XA@K
growth	<@QBGa
grundschule	G?@V?a
grundschule am	KBB@Da
grupo	P;<@]S
gruß	Pk41A2
gruß ⏎	Dg@;H:
grüße	.[8f?K
grüße ⏎	:BIZKV
grüßen	<XMOIO
gst	[9CiU/
gst $	TC<QZ:
gst %	TPLcK8
gst .	ZIIQK;
gst :	GFLnL;
gst id	JMMmL6
gst summary	JMNaMG
gst ⏎	X8GURN
gstin	ONH;K]
guarante	.X2dPB
guarantee	"j*Y5S
guarantee ends	CaHCI=
guest :	HC=PKY
guichet	aVC<C;
guild	_@CADM
guildhall	<AOWCZ
guilt	VEGYJ@
gulf	CT_>GB
gull	ZG=JKT
gun	SY>ZF<
gunsten	J@a?@?
gute	0HXQ9_
guten	MRKT4M
guten tag	MRKT4M
guthaben	"8uZ86
guthaben von	8GcDIH
guthaben €	.A^_??
gutschrift	46l:=D
gutter	E:8LdO
guy	gRABD<
guys	cEFAJA
gwen	7GSO4a
gwen ⏎	@VYMNC
gym	KD8Va7
générale	UB@?G[
göttingen	VaLIK=
göttingen ⏎	VaLIK=
gültig	%o,;R;
gültig ab	?]B?=P
gültig bis	5e8LR,
gültig vom	;b>:T5
gültigkeit	?d?<HL
gültigkeit .	AaA=JP
h	S-JK3e
h $	JZWTE=
h .	V4OH(a
h in	GDEY[;
h on	VE<TIO
h à	DC?AAc
h ⏎	LAG21n
ha	A(aZY2
ha sido	8>ZV[8
habe	^=98F[
habe ich	TCC=G^
haben .	KS>X@N
haben sie	H@c8=M
haben wir	JS0O?Z
habitation	UR>3EY
hacer	7;aX?:
hacer nada	;BcKB@
had	^J8CNS
had a	VI>@XN
had been	VRPSD=
had it	XT?DFR
had moved	K@HDL_
had no	bOEACE
had to	>FaBFP
had your	W1SQVF
had £	aB;CJV
haddad	ATF;G^
haftpflicht	WNS<DN
haggi	=FCDaM
hail	>K]BDS
hair	]aFFB3
hairdresser	P=>Y@R
halben	>DAAd:
halben prei	>DAAd:
halbjahr	XU@:DN
half	o+>Cg.
half $	iFC=C8
half board	SAEC]=
half hour	>PC^U?
half is	dEAIEC
half now	YCFFZ5
half of	YCKY76
half off	??HEf>
half on	QA^9AO
half price	/N4,u+
half term	VA9SYH
half was	fI>BF@
half year	i258;^
half yearly	cCT?B:
halfway	:Z_@=:
halfway through	:Z_@=:
halifax	TTP;EK
haliford	[SCCW:
hall	OJK3>a
hall .	]=]8@B
hall february	B@IFXX
hall ⏎	aY5<BL
hallo	PaWJ)"
hallo frau	7Q]UC>
hallo herr	Ya<CH=
halv	gC8:?S
hamburg	CBCCJa
hamish	Z@DFDY
hammer	UIOT2F
hamper	4=R9[a
hand	cTCF4J
hand .	aW?<EH
hand back	>T>^GT
hand by	]VDIK<
hand in	PX9AHT
hand it	A@dY;C
hand out	T5J8<a
hand over	aSJ??@
hand the	Q_=ADJ
hand your	?cX<C6
handel	>ECB[a
handl	_@:W<<
handy	MZX:@:
hang	<[US<Q
hannah	>JT3Cb
happen	eC<T4H
happen .	O?RXEN
happy	LcNS"J
happy .	a@AYF<
happy birthday	=f>86V
happy to	bHAD>M
happy with	JC?[DU
harbor	A?ITK_
harbottle	<AX[S>
harbour	F[DWO@
harbour council	ZYF@G?
harbour office	>QB]DS
harbour row	A]LUK?
harbourmaster	S=@aCA
harcourt	OXIXH9
harcourt letting	TP@ZI@
hard	gC9;=R
hardship	[GHXI<
hardware	OD@[Y9
hardware ⏎	[JGXK?
harold	X?>@D^
harriet	ADHJJd
harrogate	FA]HX@
harrow	=KC=Ie
hart	8aZ@BN
hart ⏎	>]ZAJB
hartley	aYDDH:
harvest	CZK@MU
has	MFJaFL
has a	H0S/Io
has already	U/K/@l
has arriv	W>^EH>
has been	>6KqIJ
has chang	4T9[EW
has come	H>@ZL_
has days	DcFCK>
has expir	@TMFZJ
has given	^@BCET
has gone	8c:XA@
has no	]JE?GP
has not	bUO3CA
has now	J>aUAF
has paid	MJAaDB
has pass	@_aCH>
has reach	;ECX[S
has set	IDXXE<
has to	qR,"TA
has your	=TBcK;
hasn't	j_?+6(
hasn't been	Zd58>5
hasta	XP'KXD
hasta el	SQ2PJJ
hat	Q4Xa.=
hat sich	;C@fB;
hatch	_8FRDM
hatch ⏎	W=KYKK
hatchback	W^K6P2
hatchback ⏎	VaDEC=
hate	Lm=3F2
hate to	NhD9@>
hauptuntersuchung	=i=@@5
hauptzollamt	T?7W@U
haus	;K?WSV
hausratversicherung	@V=UEO
hausverwaltung	O4gC2/
haut	PSaDH<
haute	CeGDE8
have $	c@F>CK
have .	GVaBK4
have a	DD"NeU
have agre	6GcDHR
have an	@ZMFaH
have award	:XP^I>
have been	3TKhSC
have both	?L[IZB
have chang	TFaIM@
have come	UEW<CS
have coverage	CaEJLB
have found	]QBIG?
have gb	<ICAWZ
have gone	8jDEC8
have had	Na=DFS
have it	XaR.2A
have left	>g=CA9
have moved	T[TDC=
have no	bV?CD<
have not	i>>BAG
have noth	=UW[J;
have paid	Q@_1AM
have receiv	B4cTAE
have that	bLGLD9
have the	LH[G@S
have this	iS;<C8
have told	MDEe>3
have two	>KHEaF
have until	^L:JZ4
have won	:AZD^A
have your	a50WAa
have £	J9Z>>V
haven	RWJFZ?
haven't	_^4(IK
haven't been	V^GAE@
haven't had	O;D@]S
haven't paid	dADJK@
haven't seen	ORB?RP
haven't used	?THH;[
having	NWPM7J
hawthorn	P@VULA
hay	k<;=@7
haya	^GGOF@
hb	_HL:;Q
he	P9SKEY
he is	V<?>WT
he'll	'PQQ<^
he's	RUS/4Q
head	a[=PG/
head .	eA?<X2
head up	/m;R45
health	7VM<,f
health care	B<F]IW
health coverage	=T^BKJ
health form	F7;<Bk
health fund	I=ZTFO
health insurance	NeDDK>
health medical	9K6UEa
health plan	ZF=:F[
health ⏎	UQA@FT
healthy	UO=ZG:
healthy pet	UP=YG;
hear	6[HIXX
hear about	==MTI^
hear from	@X?0K_
hear noth	:eXEF6
hear test	DBGKb@
hear your	@XIIIW
hear ⏎	;SAHYS
heard	JbP1LK
heard from	NbV7>9
hearse	U?AZHB
hearth	SE@9SY
hearthstone	DTKZO<
hearthstone home	DTKZO<
heat ⏎	cOO:F<
hebben	W14c7G
hebt	LOMS>N
hecho	aFEEHF
hecho :	aFEEHF
hectar	LCa=IC
hedge	KSAW?S
heeft	NHLQ0T
heer	8UPNVH
held	I:T"aZ
held at	NaRJF=
held in	:;AGUe
held on	88U=Mc
held until	_;A9^5
hello	=^WT-I
hello dermot	QHUTM?
hello mrs	HS_QA9
hello ⏎	W7@I@a
help .	OSB?AY
help you	MUFGZ?
help ⏎	5FPcE>
hem	:SX=>W
hemi	>a>UD=
hemo	>8Ai;=
hendrick	;:a=Da
hendrick ranch	:C_AER
her	YUFC@Q
her by	9_GI?P
here	dKKDa,
here !	YB=BTQ
here .	aLIHZ6
here by	r:6;C4
here is	EYQZD6
here's	A*Saa;
here's a	@<@]]@
here's how	;?aTG<
here's what	?CDaLL
hereby	JAC:Im
hereby given	T@CAJa
hereby summon	AIMLMa
herein	F@QLMb
hereof	aECGLJ
heritage	@NAUIZ
heron home	VGQQG?
herr	YWPC"B
herr adomeit	>aU;H>
herr yıldız	aK8OEQ
herrn	GPFY@U
herzlich	;@H=Ig
herzliche	B>AcGJ
herzliche grüße	B>AcGJ
hester	<U@HGa
het	gLL'"V
het bedrag	h.[2<.
het niet	cDF=IB
heur	dAG?FB
hey	W[EPA8
hh	:VUVJH
hh ⏎	BXJYN:
hi	SHQa+G
hi !	Pc<Q:9
hi .	?JDaGO
hi all	eO?;@H
hi anneli	^a/:3M
hi bronwyn	>VSXD@
hi gwen	HEXYD?
hi its	T<@PEX
hi margaret	PB<_GB
hi mrs	CO<ZAV
hi mum	?@FDYa
hi priya	?=GTJa
hi rosa	ZGEWJ;
hi tanvi	aU::>9
hier	ND<T_7
hiermit	KT8YBK
hiermit bestätigen	E7EbKV
high	PC:KQ^
high commission	WTSLC6
high school	F9ETFb
high street	<@JKUa
highland	@UED_?
hija	SUY:G6
hill	_@.@PZ
hilux	DOM_K<
him	X9GYHE
him a	W??]>8
him by	7C[AZT
hin	G>GSL]
hinge	_EA<BQ
hire	ia%"E=
hire of	aVFGF=
hire £	o@=882
hired	ZYJJF@
his	POGT=N
history	SA6RDT
history ⏎	WLD;LT
hiya	LWQXG2
hl	PZRLJ?
hm	EQG0T^
hm revenue	PDF6ZZ
ho	@^FV?I
hoa	Y7?RAS
hoa ⏎	[?DVG;
hobart	IO8Pa@
hobb larder	GII^S?
hoeft	%"Rj9V
hoeft niet	8/9cC[
hoeft u	?;EbGO
hoekstra	NZ>YA2
hoekstra ⏎	9a@[D5
hof	VS=DZ8
hogar	YXDHC>
hogar ⏎	WXDIC@
hoi	QQ1V5R
hold	Q;TAWO
hold .	B<B^MW
hold a	LJ6_>P
hold an	bEF>KO
hold and	<AK>Ng
hold for	AMCEAa
hold it	[8Q:RO
hold on	@XO^ID
hold the	cDN;@F
hold until	G[FIU>
hold your	oAG57<
hold ⏎	QELD=a
holder	:a]3NH
holder :	@cUI3>
holder of	NIZ9_<
holder ⏎	;9dB;T
holder's	EcXIN<
holder's signature	McNKO<
holiday	R3p9AA
holiday .	[2a2;J
holiday ltd	JF[WL@
holiday pay	@W_@I@
hollin	B<>FHd
hollow	b@JN4E
hollow homeowner	SFBZG?
holloway	AcXAK7
home	X8;XPS
home .	J1V8Ha
home affair	C?JKKd
home and	aPECG9
home by	?RLMF[
home help	6GKdF@
home in	3SWY?N
home insurance	UUMWB+
home january	K;IE<f
home loan	XSW7E;
home on	dD76>W
home owner	N?MLMa
home phone	=EJbGG
home with	E[L[M?
home ⏎	ZC+[2Q
homeowner	TVITY"
homeowner association	[AQT?1
homestead	>O_EWE
hon	bQ9G7K
hon .	bQ8F6K
honda	KD>6Ef
honour	Y_=;@7
hook	V^IHE=
hooray	H;T>?a
hoov	@^JXD;
hope	KSWH0S
hope the	TTJYL:
hope to	;JX?C^
hope you	;N[=IY
hoping	aD;X;7
hora	5S>WAX
hospice	^@I:=U
hospital	M65b+b
hospital ⏎	R,,[;[
host	Pg>8>9
hostel	a5TT:5
hot	1bSDS@
hotel	G?aMBQ
hotel ⏎	L1Y@Qa
hour	>Y_7RO
hour $	_IQDK@
hour .	=YII]K
hour amount	:GGaGY
hour at	H=W^CE
hour free	Cb>9RH
hour late	?KcFLA
hour of	J[XCV4
hour £	pI>/I;
hour ⏎	gOPDA?
hous	ZH_3O=
hous benefit	c@K7E>
hous payment	RVAUM@
house	PQI@b?
house .	US-DWG
house has	W>_IA;
house is	BJ?aFK
household	L3V+If
householder	::DDaV
householder ⏎	BAJIc>
how	LLQN?U
how many	>BDJGe
how much	PI>dK6
how we	@<BCBg
hr	"Zj0UK
hr .	IBGP]@
hr shar	@]UDF;
hr ⏎	HQT7VJ
hrb	UGI@Ja
hrs	@FaI;V
hrs ⏎	PGa5@L
hst	bAE=QA
hst $	dEF>CD
hub	fJH@H>
hugh	7^FGGT
hugo	><Z;Ba
hui	O<:TZO
hui min	L;;TZQ
hull	?[ARV6
human	>NDBHc
hundr	;6La;a
hundr and	CIKaKC
hurry	V2Q8c.
husband	:gABJ?
hut	SO8V8O
huur	X5<QAY
huurcontract	>^DCGL
hx	:[SCGW
hydro	^C5RH7
hydro ⏎	QG=ZIB
höhe	N:YCX7
höhe von	N:YCX7
i	gSEEF@
i am	4EW9_Y
i can	CbDET<
i can't	aQIGA:
i certify	JALMNb
i come	k9<>D:
i do	aW=?O-
i don't	^SEGD<
i e	dI6GR0
i go	aHDDCE
i got	a@D=FS
i have	JF=AaR
i must	CbWAH:
i need	fSABB3
i owe	6Hj?>D
i saw	?Z@XJI
i shall	V^JHJ:
i will	RFZ8@R
i'd	nMH/0=
i'd be	f@@DDE
i'll	L-rCD>
i'll be	eF?IA>
i'll put	;?gIDA
i'm	[FbK"<
i'm afraid	T^WDG3
i've	ZFKR#S
i've been	=gGKI:
i've got	H[CWG?
ib ⏎	IeRJK4
iban	T4SA?W
iban :	XGH=LW
ic	GENHKa
ich	aL>;0S
ich bitte	XEE?KW
ich den	@hC<H9
ich die	N=A[CT
id	.SIVAc
id .	XGMN?R
id :	3BMHHk
id card	T^B=BG
id ending	IEHaO@
idea	@UIRGY
identification	@SFBC_
identity	;K<=>f
identity card	CBCBBf
ie ⏎	NNOaPB
if	cZ5.XP
if a	6NWZKV
if any	:LO[>V
if it	QJaK,J
if it's	SgC>>6
if not	a45(d5
if noth	YVY=A8
if paid	q;:/L8
if receiv	OE>?Ha
if she	@NLIK]
if that	aLT9=:
if that's	[;B>Ea
if the	aX<C3M
if there's	CYLIZ?
if they	DZ@HIX
if thing	bJIJLA
if this	w1%)QG
if we	Vc:<PB
if you	BeB"aT
if you'd	LSB*@d
if you're	]D:W*P
if you've	FG7dZ3
if your	G7ITWY
if £	^FCWH;
ifsc	@[GGNT
ignatiu	H9a=:a
ignore	:8EqU(
ignore if	dJF=LD
ignore the	(@8wE4
ihn	ZWG3>K
ihnen	2=nFEP
ihnen am	?@[YL>
ihnen bis	3<n8?;
ihnen €	1>m@JC
ihr	*bU>WH
ihr anteil	W;PRF=
ihr konto	?1g0Y5
ihr vertrag	=H=aCT
ihre	D]PG<N
ihre bestellung	=>ZPDT
ihre kündigung	-Z5b@D
ihre vorauszahlungen	YBU8HA
ihre zahlung	a<>SC?
ihrem antrag	?DYVFI
ihrem konto	T:YX70
ihren	NBQ1aX
ihren gunsten	4DiBDB
ihrer	"PQaY7
ihrer kündigung	ELC_I<
ii	RIO;D_
ii ⏎	WLR<IL
iii	V;FQJW
ik	a<;@>S
iker	:aBX@>
il	XMAH@Q
il .	B5TX=W
il aprile	M<?VGU
il febbraio	I9?fB3
il ne	9_B9WL
il reste	_TB9E=
il sera	4IT3]V
il tuo	;_CUA9
il vous	VZGHJ<
il ⏎	Q9RR;O
illnes	<9VCZZ
illnes .	@AXEaC
im	PMC?[L
im auftrag	=YC[K3
im neuen	KEaBFA
im vereinsheim	_>RK8<
imag	@CG@Jd
immatriculation	@dG?G>
immediate	=RJFIa
immer	E:SW;U
immigration	M:80?m
immobilière	XXI>KE
immunisation	C<GFEf
imogen	=Pc?@J
impayé	j>@3B=
impfung	?>AAFc
import	][<@C:
import vat	eG>BE?
important	LS><ZV
important notice	BZCGa=
importe	^'IY17
importe :	aAN:B>
importe total	9C;bLQ
importo	J@WW@?
impos	bKG?MF
impound	^>?a=;
impuesto	QF>SDV
impôt	]>O2>R
imran	Z?W=TH
in !	KBaSC1
in .	WA=aSF
in :	e<EK@H
in ?	UBWB^8
in a	ZG>G[G
in accordance	E?NMNf
in advance	fY1I?3
in all	eU7<=G
in an	^I8>a1
in and	XG,aBL
in any	KT:B[Q
in april	CgGFK:
in arrear	i71PDA
in at	UT04FZ
in august	aKCIMB
in autopay	bMM?ME
in before	[;=WMN
in bremen	H<[BEV
in by	p9>HS6
in case	HcLOM?
in cash	?LQdS-
in court	aGLFLC
in credit	N1iRA3
in days	_IF4YC
in de	-S2RYR
in der	J:UA:a
in die	Oa9<FI
in effect	JdNMN<
in england	>HKBNg
in error	>AW^I>
in for	IUF6JZ
in force	@f<8?I
in four	YCCYE:
in full	1KNo1?
in good	UR:N9T
in hand	LY>]C5
in höhe	N:YCX7
in ihrem	DAFHLa
in it	^]?8A9
in january	hP0/FI
in march	Q];TB?
in monthly	W8W5IZ
in my	eB:99T
in october	V<KWGL
in on	0.GoQO
in one	nB:P93
in open	=@CXFY
in our	U>[4TH
in person	VVW@EC
in place	4]A@VU
in re	N?]:FF
in return	>?C?Bg
in so	XZDBK?
in solidarity	E53a@Z
in statement	[IW?DA
in store	8<<SaQ
in term	YaMFM>
in the	JFJGFe
in them	RSZ;<L
in there	PYFXH>
in three	]9JSM5
in total	g??JE:
in touch	CAaUG?
in two	TOTMM9
in with	:^VEW7
in witnes	CILLMa
in writ	+X7??h
in yet	aVAC=<
in your	"R~"ZG
in £	?:X8UX
in ⏎	[ED?:a
inc	E<JI]W
inc gst	@@IJbB
incasso	G4;g>K
inception	[?LGKV
inch	G?IGbA
incl	a=B^Q?
incl .	SBDaSE
incl gst	_?KPJB
includ	MWWNT6
includ .	QaVFW3
includ a	_BEGY:
includ feb	@YJ@Z;
includ in	LLaTJ3
includ ⏎	<^HFXI
inclusive	CMLdLH
inclusive gst	JLNeN>
inclusive of	IMNaNH
income	U/UGCZ
income $	MGaVK9
income tax	G8PSF]
income ⏎	DDLHJa
inconvenience	=E[AKa
increas	YD;[GG
increase	4T^JAR
incur	OKG?I[
index	9V@YCW
individual	NDCAKa
ine	:O=7Af
ines	NRDM@Z
infant	;?]FLY
infirmary	N9IDHd
infirmary ⏎	Q=JDLa
info	<UDEQa
inform that	V^FGK8
inform you	<OQCVW
informamo	WZ8K?:
informamo de	WZ8K?:
information	;;<KHy
information .	JAHFLf
information against	MBLMOa
information in	HGNNOa
information only	;GB^LW
information ⏎	M?B?Hj
infringement	X:7b@5
infringement ⏎	U<:bA;
ingrid	:R]GUL
inkl	3:=XDd
inkl .	3:=XDd
inmobiliaria	?R@aI9
inner	MW?a?:
inner harbour	ZYF@G?
innerhalb	W><SER
innert	[AVDC<
innert tagen	[AVDC<
inps	P>b8D:
inr	ZAF=N[
ins	IHT?aH
inscription	^PA>Y7
inside	:Y6TXM
inside .	>B@?^Y
inspect	.XJI=_
inspect on	>XZ>HM
inspection	LTL/;a
inspector	?_><@[
install	Ab=5aA
installation	A6T<aZ
installer	[VN:G7
installment	q3(W=#
installment $	aA6T@:
installment .	cON@NC
installment agreement	_?=XJ<
instalment	t1(d:"
instalment $	eFIDJB
instalment .	ZVB@IC
instalment :	IIJ>Ma
instalment is	j><>K=
instalment may	gEH:G?
instalment of	SM,aM9
instalment on	aB>UKE
instalment premium	]@HRNC
instalment £	M>[9BS
instalment ⏎	h:>D@=
instant	?<V@^E
instead	2EPKMg
instead of	5KQCT_
institute	Z7[>EH
institute of	c?EDGD
institution	B[F>YQ
instruct	e9;U;7
instruction	1]Q]?C
instruction for	QF_EJ@
instruction ⏎	K]EVJ@
instrument	V=B@Fa
insur	Lp=+L;
insur .	RNKD[=
insur :	.a<<FY
insurance	JmJ4KF
insurance $	N<a;FX
insurance .	9^ECST
insurance :	FeLIN<
insurance and	DD@BKa
insurance broker	GY>RX6
insurance company	DaAFKL
insurance for	DdIFHA
insurance from	GaNJME
insurance paid	R@TUI.
insurance payment	<NBGaN
insurance policy	>bHEKJ
insurance renewal	CbMIN<
insurance £	UOXJI?
insurance ⏎	H_YA.>
insure	:MLI]T
insurer	B_)a6G
insurer has	T>HWMP
int	aDBFLO
intend	<OaDGP
intend to	@VaHI=
interest	d@c"@I
interest $	_7Y:FH
interest %	SRXGI<
interest .	_HQ?O6
interest added	AGA:If
interest at	YXEFC>
interest earn	EJbFJ?
interest free	aVDAS9
interest from	Y<[9AH
interest of	U;_LE5
interest on	RPY<<N
interest paid	;;:;In
interest payable	@G^HHG
interest rate	eS4KF>
interest runs	lB8DE;
interest £	UE@AJY
interest ⏎	CU>@J_
interim	OCa?E>
interim dividend	=EbGGE
internacional	>YCAaD
internal	HHGLMb
international	ES6YY@
internet	EZWZK+
internet ⏎	L@G_P@
interruption	F?F=Fg
interruption ⏎	>AHCGd
interviewer	>?CH=f
into	G_o"C:
into a	XPN>N>
into the	IYR4ES
into your	&8~(;+
introductory	9_D;[:
inv	Q<Di<5
inv ⏎	ZC8_C0
investment	9K8DUf
investor	@<_:W>
investor ⏎	E?a?@;
invit	37W;Nh
invit to	A;HIU_
invitation	G09RcR
invoice	e2/r<5
invoice .	B;UKXY
invoice :	_@CXJ5
invoice date	oT0&AH
invoice dated	=KaSME
invoice due	6?9pB3
invoice for	j:7RB2
invoice inv	?IYWL@
invoice no	_<>HIS
invoice number	V@C,Ha
invoice of	dFGGC>
invoice receipt	>MIfL>
invoice ⏎	kE=PEF
inès	8OUR<Q
inès ⏎	CU_<F=
iqbal	DZSWF@
ireland	SaI5RH
ireland ⏎	UaK6>I
iron	VG=[@J
ironbark	@OPIaD
ironbridge	E@[KMQ
irs	RE?KJa
is	SRMK6Z
is $	cMZ<J)
is .	Q2Q88f
is a	USKO<K
is about	AhXGE0
is added	d>QKA/
is all	WE:]?=
is an	@ZKJMR
is and	P;FFaU
is approv	E=N@_T
is at	_E55KQ
is attach	DaPZA6
is available	eLLIK=
is back	<UD@[M
is being	"Q^PVH
is book	QW/23^
is cancell	7;9mF@
is chang	2L;lB?
is clear	i>=JF8
is clos	8Z7_9P
is complete	@>VO;[
is confirm	[C?<E[
is cover	YM9?IZ
is dated	A^ZHB>
is december	hAAAB<
is down	]@GCCU
is due	THZ#&a
is effective	>NaFLN
is enclos	a@8WBW
is expect	YLY>JD
is expir	YWD>@=
is february	bKFP-E
is finish	;P@dD8
is for	=<MZCa
is free	<670ah
is fully	;IBfKB
is fund	BgDIK:
is geldig	@aIFH@
is gett	Ga=ATM
is going	HLaT;0
is gone	:TVU?P
is good	.t820B
is held	C?BH[]
is hereby	:PEHLa
is in	6RWCSU
is includ	IGaRB5
is january	47ZOQ[
is late	^E>BEU
is leav	<X<EZU
is liable	bHFIN@
is lost	Sc:;7?
is march	W;=[;J
is more	<WLGL_
is my	9EHIaY
is nearly	)tO6G*
is necessary	=JCbJF
is need	:9V^8Y
is no	EQZK5M
is not	;RO_NM
is noth	%.aTEc
is now	S*LX6X
is off	_aT>=>
is on	/-L[eW
is only	Mg>:K.
is open	LJA?8a
is order	VDS<FN
is out	NVBVL@
is over	Mm<0N*
is owed	7BVXER
is paid	GUTJ9N
is payable	@7]RCZ
is r	a?7aE7
is ready	H+1L:m
is receiv	l;;8ID
is register	GaJBDI
is replac	]CI:JR
is request	bEBFL?
is requir	IU6T>O
is right	9N[;CW
is runn	@ZFXDK
is set	@O?H?^
is still	ZJL#F_
is switch	CgI<A<
is taken	SCH:L^
is that	RXGJW@
is the	@gJGOE
is therefore	8U^DDM
is to	]7UH6W
is unpaid	]<FBIY
is up	Eg+JLD
is used	WP=YH<
is valid	3q@R94
is verwerkt	:7UZDW
is very	>_CQEF
is wait	8;W<ZV
is what	XP=UJ>
is withdrawn	IB@dE?
is your	"bnCR2
is £	~*<;"*
is €	m:7N@7
is ⏎	Z>AHJX
ish	SJ=9PV
island	N;B>^K
isle	7[]MFI
isn't	ZNX"MQ
isn't a	IB@=Ce
isn't here	dDCFLC
isn't paid	eJABKB
isn't there	8ChEF=
isn't with	LDWBa<
iss	FdIKJE
issu	MaKAKA
issu .	D7<eDV
issu :	?_I=IO
issu at	I?IJMc
issu by	KVa=HH
issu december	^@@WF@
issu for	2U@BcF
issu in	=V>^CE
issu on	UXV7DD
issu to	SMEFZ@
issu ⏎	Z];L<@
issue	Mf0LAD
issue a	TS?FHV
issue date	]_D7FF
issue feb	H_LKK<
issue of	4N@XTT
issue ⏎	OoF=G-
ist	XJH[/@
ist .	XE=@F[
ist am	b=#W:K
ist bei	H9]ZG=
ist bis	T[I:=J
ist damit	8AT^A=
ist der	^AO<ID
ist die	[C@UHE
ist nicht	CP*eBF
ist ⏎	:XGWKO
it	hXU84D
it !	V?=O;]
it .	HaS72Y
it :	^QA;GJ
it ?	UISKV7
it a	TTO9DT
it again	8aJX=L
it all	QLZ<?N
it and	bXM06F
it arriv	iF:9JI
it as	ABScJ;
it at	[TW6U+
it back	1QUU6^
it before	NVDWW&
it being	_@OMNG
it but	ZNA@X;
it by	^=S*'^
it came	5Nh;A>
it can	=]T9^*
it can't	<YYDEI
it come	eKP=?7
it cost	Y[HGG8
it could	gD?EK<
it does	5Va<HL
it doesn't	R:XaEN
it expir	IeMFM<
it february	iA@=B=
it finish	;JB6@f
it for	>eFFPI
it goes	BPbU,@
it has	KROW<G
it hasn't	R^Q>E=
it if	MHY?EU
it in	PGQV(R
it into	A[f>J4
it is	ZRAJ;X
it isn't	;Xl3:7
it just	HT]>F<
it look	V9@_D=
it must	^?DTG=
it no	]=DHKT
it now	9CD7Cj
it off	^N:V?9
it on	I@hV%@
it once	PTaGH=
it online	OXG?AQ
it open	=UJFRQ
it out	[AOR8K
it over	FYaBB8
it reach	eECFIE
it replac	W<GVHO
it right	TPWGK;
it run	;Q7AIb
it runs	>mJCF5
it should	I=j<>=
it so	lG9;B;
it stop	<fH<I@
it the	WMA=>Y
it through	eNAA>>
it to	^La1%K
it until	LSW2KN
it up	aDR&;Z
it was	JEN[2P
it wasn't	GXW@JD
it we'll	e;8>BT
it will	?<@UVa
it with	Ya[6>2
it without	WZDGF:
it won't	ZGM.Ca
it yourself	_EB<JW
it'll	:IbSM?
it'll be	;EiJJ<
it's	SdH/AL
it's $	]X?JAC
it's been	;ST;XN
it's due	VXV@H7
it's free	[?C?8a
it's gone	<KB@VY
it's good	FEHKaD
it's the	JaGA>K
it's your	)M]aN=
it's £	XLS9T4
ita	aCYAN>
ita notice	aLYAN8
item	KCUX9P
item :	FEZ[H8
item count	MOOaOB
item description	fVNBO5
item qty	NOOaOD
its	7]^F@P
its door	D;DDTa
its end	9jFIA:
its way	7LnY/#
its ⏎	=FDIDe
itself	_:#[1V
itself .	PH=a?I
itself and	G<JSN]
iturralde	@]a>D9
iva	N@9T?Z
iva %	7CDWDa
j	CXLL?P
jaar	.Wa5=P
jaarabonnement	^Y9;A4
jaarkaart	=h?<@4
jab	?J8Q:_
jab is	@>HZJa
jack	DJMGAb
jackdaw's	WXG?HA
jackdaw's nest	WXG?HA
jahr	VTDD/S
jahr .	:aC?EV
jahre	7Z?T7Y
jahren	<WCEHX
jahresabrechnung	YCY??:
jahresbeitrag	a9-a6.
jahresbeitrag von	KCCa?=
jalan	HJKoL>
jam	KB[>GP
jan	a4Fa6M
jan $	]=MS:&
jan .	YCUM6M
jan :	R0>U7Z
jan ?	iBE>B<
jan am	F;a97a
jan and	<HDY[P
jan at	W6M4Ja
jan feb	aBC@CQ
jan if	RB>[HA
jan is	OS7^?4
jan jan	1J^FIX
jan mar	hEC:E@
jan payment	JOS?NX
jan so	H33f>O
jan to	>5IOcJ
jan will	aC;8G]
jan £	<=?fR:
jan ⏎	SHI^C=
jane doe	@OJIK_
januar	T%P=[V
januar .	^1KLKG
januar :	S[;?Q@
januar auf	D@eCC=
januari	@LR?VV
januari .	=fOJ6,
januari op	6@h<GA
januari tot	O=T@a9
januari €	2Md@AP
januari ⏎	X<QM@:
january	O.QN[Y
january !	B?DBXX
january .	W>VQHI
january ;	TN@A7_
january ?	uEE136
january am	=>CG>e
january and	>DBIeV
january are	TW@AHO
january as	@OKV@X
january at	JI27Qc
january between	:VS?FU
january by	M5FZST
january february	;DN?X[
january for	KLT:c-
january has	5PKgE8
january if	H<;X9a
january in	U?;6?e
january january	CBD?Bg
january no	9<BLZX
january on	:T@ZYM
january or	R86G[Z
january otherwise	YNGAY>
january pay	UFaEE=
january pm	P<<:Na
january r	TG?]D<
january so	X&)OgE
january that	M^AUA=
january the	I';ZLe
january then	WAR@Z;
january till	K@KMU[
january to	,MO6c[
january was	7CTL>a
january we	TLYGG@
january we'll	M?EWDX
january whether	F>TEE_
january will	_;?_?:
january with	LK?ZRF
january won't	JEEaI@
january you	;N;YD[
january you'll	9V[EAL
january your	OCX@DY
january £	^-Da+<
january €	aHH@VE
january ⏎	CAHRHc
january's	NOY@T;
janvier	B9GXUV
janvier .	BWD_"K
janvier :	WI]=K=
janvier au	M<:3]U
janvier sur	@EBaHC
janvier à	dFA=X2
janvier ⏎	TA3RLS
japan	[VPGE;
jardin	ZUC8X=
jaya	FJKcJH
jaya ⏎	HMMhK9
je	1[a?AU
je hebt	;UWTE=
je hoeft	=:?iD7
je kilowattstunde	;YBBIU
je vous	a8X8BT
jean	VN]=AA
jeder	:KCF[O
jeevan	W<TVMA
jersey	aFFKJA
jetzt	T]A;AA
jeudi	JTW7AT
jie	XBC@IZ
jim	ZQB@@Q
jin	LNOaNB
jl	>;D;Gi
jln	DHLaMI
jo	5[TaBG
joan	L<M^9O
job	WIXE0O
job .	8M[_H9
job :	MJR8;a
job sheet	aBCWJ6
jobseeker's	CN^CK=
jochen	CEI;Kc
joe	TB;>:^
john	ALEAEg
john smith	CMM<Lc
join	"9M0p]
join fee	C8B>k7
join the	;FED_Y
join us	@RPFFX
joinery	=FMQ@^
joinery ltd	NGXVG=
joint	>YU>CS
jon	@CDBEa
jona	MY7]7A
jonah	SGC[C@
jone	?VD^M?
jonna	T]Z3C0
joseph	@8YGGa
joshi	?EGQL]
jour	SD19YP
journey	L=VP5Y
journey .	Q<GC@a
juan	B>DBFd
judg	8>^=@a
judgment	L?Fa?P
judgment ⏎	OJD_J=
juin	:c>;6O
jul	^@W0BV
jul $	[JXCM=
jule	T;AAF_
juli	4aNOAQ
jullie	5PA??d
july	UKTF%Y
july .	_/WI5R
july to	e9YL=5
july ⏎	IICM6a
jump	?SCEVT
jun	MiC81P
jun ⏎	ZV<MGI
june	<J97Hw
june $	W?;ZHK
june .	NL8NUT
june and	KKM5Ra
june for	A>@FEd
june the	>UIFMa
june to	7^F>DX
june ⏎	@J9.=q
juni	QQ:@YO
juni .	VD@?]E
junio	Za;:EE
junio de	RWF@HM
junior	k7EOG1
junior ⏎	cEAAJ@
juniper	OC:G@d
junta	f86T</
junta del	VB@[F8
juror	4>a@Bf
jury	/4a3:m
jury service	67U6@j
jury summon	A@GLEe
jusqu'au	<[""dT
jusqu'au .	L>A?I^
jusqu'au décembre	H<==c9
jusqu'au février	K^G==N
jusqu'au janvier	FY>5b3
jusqu'au ⏎	XFGFY=
jusqu'à	GLF?WT
just	8b<[W?
just after	ID<aGA
just for	JNNN_>
just to	>aCEAM
just turn	FJLGFa
just £	>DFGcA
k	9dOF/W
k .	ERZ:9S
k is	NZBVD<
k qz	VI@ELV
k ⏎	Fh[5?@
ka	7c@CCM
kaap	VL:P=O
kaap mutual	VL:P=O
kaltmiete	<AZWEO
kan	aP3/6T
kann	X;@:TS
kanoma	IEHaO@
kanoma department	IEHaO@
karte	Bb7RU6
kassel	<QBRSQ
kassenwart	TC@YG8
kassenzeichen	eD<?C=
kassenzeichen ⏎	aF?AEC
kaution	O9d7C:
kaution von	S;_9F=
kaylee	MX@GDX
kd	AaMa@=
kd ⏎	GX@_D?
keene	G>IGI_
keep	Pd/GGH
keep .	>9X?Y]
keep for	XFP=IV
keep insurance	=_H@DT
keep it	Y_97@H
keep them	<UFD?X
keep this	-NPaNT
keep using	GMJ^M=
keep you	JjR=</
keep your	aM(2XQ
keeper	FL@GDb
keepsafe	QU>ZG:
keer	WB[<EC
kein	WNS,[)
kein sepa	dFC=E?
keine	OX?CCR
ken	fBHA=@
kennel	RT=W=K
kennzeichen	]=<7BY
kept	G]6K2Y
kept until	A<BUAc
ker	_@BACR
ker voaz	_CC9CS
kes	]BOGY9
kessler	CTA?]H
kessler ⏎	CTA?]H
kestrel	EHX^9E
kestrel bank	=CX[I?
kettl	VF:US<
kettle	X3MH4c
kev	8SAZZF
kevin	O_HIL>
key	QX*AJY
keys	No1[F"
keys .	=[DWV:
keys on	<hIGI=
kfz	WLPN<J
kg	)KLOcA
kg ⏎	0LVVX8
khumalo	aG;@JN
khumalo ⏎	aG;@JN
kia	2PRJaL
kia ora	2NRJaM
kick	d>E<I@
kick off	d>E<I@
kid	^T<C;I
kids	?@0UgE
kies	MK5X9T
kiln	MVRWF<
kilowattstunde	;YBBIU
kilowattstunde .	;YBBIU
kim	cBG>JG
kimberly	I@LLTZ
kin	@RFXZ=
kind	QOYI4H
kind mit	@VIHM[
kind regard	>J=[CY
kinder	HBDcB<
kinderen	J48<Ya
kindergarten	<EIJHd
kindergeld	6@j<:;
kindertagesstätte	UAB]G;
kindly	oJAQ.7
kindly let	k?A@H;
kindly make	aJGDNH
kindly pay	fJL9KK
kindly remit	e@DEKF
king	_;;=PN
kiosk	A[FEW?
kirti	][?DE9
kirti mandir	][?DE9
kita	^U3R?7
kitchen	5OIKaN
kitchen ⏎	2T:6[[
kite	RMHYI?
kk	J?MVM[
kkk	=<>BBd
kl	[J7U;I
kl ⏎	QV>ZB?
klaar	7OV=B[
klaar .	<Q>AG^
klasse	GU98@Z
klasse b	P<@CF]
kloofnek	RC?UHS
kloofnek primary	TF?VHO
km	d<9K/N
km h	e=>S>/
km ⏎	_CFXJ;
knee	X<>UGP
knock	^OL4X.
know	EXP5;a
know .	S@SFUQ
know by	"X2;3r
know that	<MD]FP
know you	=_Y<P:
know your	_R>IN<
kofi	UC]?IJ
kombi	BgEAG8
komen	75<@:j
kommt	8Rf06I
komt	VNU6AM
konto	^"j9@%
konto .	?3s078
kontoauszug	@AB<Hd
kosten	W=JM2V
kosten €	X>LQD;
kostenrechnung	aB@QC?
kowalchuk	GQ]X@"
kowalchuk m	MF_CF<
kowalchuk ⏎	WW;[5+
kowalczyk	GKL=;a
kowalski	ZD@=BY
kowhai	CE>=Jd
kq	=D>aAY
kr	b97P7G
krankenkasse	GFc-9Q
krankenkasse ⏎	V;V;KU
krijgt	"IeKSL
krijgt u	4X5Z<R
krijgt €	=>cBDB
ks	Q>GAMb
ksh	o"YMV"
ksh .	W=6]R4
ksh by	XHYJI@
ksh ⏎	e0N<[%
kt	>dQMH8
kto	?H]EIU
ktr	QID>KZ
kuala	BHKaKJ
kuala lumpur	CILaLH
kulkarni	2;aUCT
kundennummer	CW9U;L
kundennummer ⏎	GY;Y<B
kundenservice	S_I@J=
kunj	aD@HMO
kunt	Wa:F>B
kunt u	WSE;HS
kurian	?YHZND
kurrajong	<^JJCU
kvp	]UHAG>
kw	=;=NaV
kwabena	?MLDGa
kwame	YB^5@Q
kwh	_KL8VJ
kx	J?STCW
kx ⏎	@@CXJa
kxd	;dFTJ:
ky	O]N<IS
ky ⏎	P^NFI@
kyc	?@AA]W
können	;a8WPG
können sie	9W@a2O
kündigen	Pm60A)
kündigen .	7o?@E1
kündigung	"^"k0B
kündigung ist	=U;TGR
kündigung vom	A_CPH8
l	=KCP=e
l .	:=YZPN
l ⏎	RR<4>a
l'accueil	FaJCG>
l'année	K>V6YP
la	IWHD1b
la box	A]>8B[
la calle	?[@XH8
la cotisation	aEI@IB
la cuenta	]8^3A1
la encina	P<9QC[
la factura	CE_9FW
la galette	aCC<Z5
la haute	CeGDE8
la junta	a=:WB2
la oficina	9cY@I5
la plaza	aL>;@O
la provision	SCF[F@
la signature	b>AT?4
la somme	L>=eC4
la sua	FQ<a?G
laat	5U9<=a
laatste	<a@;FK
lab	OQ@@?[
lab report	BJKBMa
label	N^QL?B
labor	NDB8Fa
labor ⏎	?KMANa
laboratory	LDI?La
lachlan	MDCaH?
lad	N>ZDY?
ladi	ZN78SL
ladi and	;[JKJY
ladle	8a?=a7
ladle ⏎	8a?=a7
lads	b>996V
lag	Q;RTF=
lake	NR5TOM
lakeshore	K;HU?^
lakeside	FM;OXT
lakshmi	_JAPS:
lamb	FU;=]G
lamp	F?]:;Z
lancaster	?F=;Mj
land	BPSX7L
land on	<ME@O^
land registry	C=H]HV
landlady	QRFXC?
landline	<?@a?^
landlord	5_VN4O
landlord :	=b>LFM
landlord and	8eZFI;
landlord is	?_MNMN
landlord ⏎	?^JLLK
landlord's	Gk:7<C
lane	P0>,3v
lane allotment	A?G5Ii
lane surgery	>?EHIc
lane ⏎	KKP9;_
lang	9Z8>b8
lange	6d@ZC:
lantern	8U7NaO
lantern bank	?I?9Sb
laps	[g3/Q'
laps if	Z;HD]?
laps on	Z]??M.
lapse	>l3<<>
lapse on	?U>SGM
laptop	RL3>c7
larch	>^4ZUA
larchfield	9BEdHP
larchfield residential	>EK^LR
larder	SHGZS<
large	N7>?Xa
large print	?FIDCb
larger	Y>BGYE
larkfield	W_O??2
las	QF>>Bb
las :	9RAB?_
lassen	Pa@?BE
lassen sie	UaBFC9
last	Oa,UGH
last .	@VDQa:
last chance	RXC8Z8
last date	u:7C8/
last day	FMWIa<
last days	TbCB@<
last direct	?@A]KY
last instalment	Y@<ZH@
last lesson	RRC;@Z
last of	@aEWF;
last on	WBCXH?
last one	TX5a10
last repayment	S:=R;Z
last service	BkH=G4
last test	<cH@CN
last time	MD6YGW
last two	^X::E:
last until	9a>=;W
last week	@XJWEP
last will	=<GGJg
last work	>[aBK8
last year	bS0A5O
last year's	Ba=72]
last ⏎	dBGDCB
lastschrift	-<2s=:
lastschriftmandat	a@GBIR
late	a/JFRM
late .	T<[9HM
late fee	PL7aT3
late night	?SIZU>
late payment	_GKNC<
latecomer	OFAX<U
later	iWK(<=
later .	TaL;<A
later is	PSE;GW
later than	lAR&GA
latest	q"L"TC
latest .	g1c-/8
latest by	ZA=@GW
latest february	V=:<c;
latest jan	WJ?A[D
launch	N=>:bA
laundry	5ZF9>_
laut	ODa8AP
lave	8]>7^5
lave vaisselle	?MDA_>
law	PaI2>M
law and	UXJKL@
law to	=T;@Ia
lawn	=M7aYE
lawn care	DD>]WE
lawyer	ABFIaD
lbs ⏎	HAIMMa
ld	BQGILa
le .	HZV@IG
le :	KZ@XD<
le avril	P_T<@0
le compte	aEEVJ<
le confirmamo	:==]H[
le décembre	b/SH*F
le er	fF6@;S
le est	7A?dCS
le février	UI"J]F
le informamo	WZ8K?:
le janvier	8HQRD^
le mai	BL?<Fb
le mars	O^P6/O
le novembre	b=:OE;
le service	L[?<BU
le sur	:B?<f?
le virement	;@f@G>
le à	V>CY>F
le ⏎	;OUG%]
lead	O7E7aV
lead to	RB>:aD
leaf	PQ9ZNB
leaflet	H<B@d=
league	^L<QN7
leak	PaHQ;I
leanne	KEDW[<
learn	H1:QeN
learn hub	aKIDID
learn to	6ADZb<
learner	MX@REL
leas	CdIFKC
lease	6~,B17
lease agreement	>_NKKN
lease begin	U_DB@:
lease expir	CaMMND
lease is	CcJEKA
lease term	CaOMNC
lease ⏎	;fJGJ<
least days	;YKKLV
leav	P@MKMT
leav on	YAEBX@
leav you	?ZPWI<
leav your	rS,(<8
leave	@aQB"[
leave .	8g=2>Z
leave a	WB>IK[
leave begin	;8d>DR
leave it	j@O@6A
leave the	DT8=UY
leave to	;_=aK=
leave us	:Pf<@;
leave your	;42d?a
leave ⏎	XaFAK>
leaver	;ZWCHO
leclerc	c^/F0<
leclerc luc	]JD=GQ
leclerc ⏎	Ia;T74
ledger	NACaG8
lee	V9:T;[
leed	1aH::W
leed ls	HI@AOd
left	<pMIG9
left .	1a3O],
left :	Ek6@4>
left after	RQD?CX
left for	k?5<JQ
left in	];EHFZ
left on	6nEM:6
left over	2=^[HV
left the	FT:bD8
left this	B>[RLN
left to	0IE];b
left us	?G]SLC
left with	KO]@E>
left your	kE7FI?
left ⏎	EtI25.
legal	PAD7Z_
legally	HaMJHC
legen	6k>>C8
legend	^?FJCD
leiden	c;>D@U
leider	Va0,@O
leider nicht	9_<3FX
leisure	7J?e@S
leisure centre	@?CYG]
leith	@Y?CYK
lemon	FAXD>a
lend	Ec<>@R
lend llc	CGKFMa
lender	HO=7@f
lens	Qa?QP3
lent	a@FDEO
leo	^=Q<AE
leonie	PLQ=LV
leonie strand	JOS?NX
leopold	9Za<EF
lerato	UaAQH=
les	]C47ZT
les frai	6XE?c<
les glycin	S@[=FA
les petit	ODA[D?
lesen	@?AFcB
less	S9YLa,
less .	>CES[R
less deposit	lI;6FE
less than	=[^8QJ
lesson	b@(DZH
lesson :	eEA?E>
let	HfC50[
let it	PO/58c
let the	KGT];G
let to	YZBD?C
let us	UaQ+-B
let you	Ek@?<C
let's	fPBA>8
lets	<tQ<8/
lets you	8nAA>6
lett	2_CYAE
lett us	@IG[IS
letter	O3%dDb
letter .	b4)2Ne
letter of	8@9aAa
letter will	GQGaJ:
letter with	@BZAIa
letter ⏎	B<:aVT
letterbox	ZXIFK?
letting	TSZJ:;
lettre	;_@VW0
lettre recommandée	KdJDI;
letzte	bW;:C;
letzte frist	f?=;FE
letzten	<T@<D_
level	IaC=.[
levi	Y87WAO
levi .	cJG@KH
levy	j<2Z>4
levy $	]X:L<;
levy for	d==Q=?
levy january	FKFaJC
levy statement	^JGVI;
levy ⏎	P?NRER
liability	XcNNG,
liability $	CbLKM>
liable	lJ><F6
librari	JK:W;W
librari ⏎	VN>a?8
library	QE:Q9a
library ⏎	a9FH;N
libro	63T:>d
licenc	CdGHC?
licence	K}"L:*
licence .	L^ER@:
licence disc	KaNGOD
licence fee	aA@RGE
licence for	;iIEC<
licence is	SQF7@_
licence key	AcHBE@
licence no	Y8CW>U
licence number	ZOI@EP
licence ⏎	Ud4PK&
licens	SZ5R4I
licens ⏎	SU=G=R
license	Rb93KH
license ⏎	>cBA;H
lichtbild	EbHFK=
lichtbild und	EbHFK=
lido	=NHaHN
liebe	UIQO&G
liebe eltern	R:;YCQ
liebe familie	YSOJC>
liebe frau	N]54BU
liebe mitglieder	XBBWF9
lieber	<fa@7#
lieber herr	PXRCF9
lief	ACGGEa
lieferung	M9;S_=
liegt	]KE2;W
liegt bei	YAH5Ca
lien	_G<1SN
lien on	IAKFMa
lien sale	f?G@B@
lieu	N@3aOL
lieu de	@^E@^<
lieu le	Q8>a:L
life	A>SKRa
life .	?0IERm
life assur	HU?UJR
life assurance	R>GPMX
life cover	^SCIH?
life insurance	CN@SM[
life ⏎	9WTNTM
lifeboat	8?VZEY
lift	c(.=Ig
lift a	[5A]BL
lift ⏎	c9GA?T
light	NXDNW@
lighthouse	PB;W=X
ligne	XT:NAM
like	VE"@Lj
like .	O543_c
like a	1PBaX=
like it	SI9X9W
like last	]@@=>[
like the	a>VAH?
like to	FY;4=d
like your	W@IH]>
lim	VCRY<C
lima	CaD?GX
lime	O>RQJT
limit	WS?.aI
limit .	UN93aH
limit and	FdMLM>
limit ⏎	RH[:JS
limite	jZ50</
limite de	V_D?J8
linda	VUWAC=
lindau	U@?CI]
linde	[T87@S
linde ⏎	aN88AW
lindenau	a?TBKL
lindenhof	b@6QG?
lindgren	8<Q>Hf
lindgren ⏎	=AVBI^
lindqvist	[=CD;[
lindqvist ⏎	E><THb
line	IP:LQY
line will	L[?YB:
line ⏎	OY?A@R
ling	CZaLK;
linge	La>8X9
link	E@<(pL
link .	LXA?]:
link to	B=GBcE
linkway	h>G:BD
lion	F;;9Pg
lion city	IOG@IZ
lion ⏎	Q>BCF]
lisbon	J>Y49_
list	W2"^MX
list .	XI<dI.
list for	S/>Z<Z
list of	@R=EJd
list on	bKFGGI
list will	IUA^G6
list ⏎	;@?8Nh
liste	<DBGJf
lithuania	M@GI^F
litr	M:?NXW
litr at	^CBDX=
litre	QI;QUR
little	P7L@R_
little .	BKdDL@
little acorn	J8CY<]
littoral	:BRQ[Q
littoral ⏎	=GTTEW
live .	?NE@Aa
live in	G[ZIJ=
living	5Ja=NT
livraison	U;W4]3
ll	CED>Oh
llc	WTO4AM
llc ⏎	QJQ;CR
llp ⏎	NGY@GQ
ln	>SFNIa
lo	O]5F=N
load	a9]4?G
loan	J:<WL_
loan .	;AH=Bi
loan a	L?8cFA
loan date	F>^SG?
loan ending	V=6]B<
loan from	D>9ZaN
loan is	4DZdH9
loan number	XQC@LR
loan of	KY9<b6
loan was	]G7XMR
loan xx	X?G[F>
loan ⏎	S>RQ7O
local	H@DYb;
local property	>C>dKE
local tax	@KIY]D
locataire :	^HK@LJ
location	NeH>BC
location :	KaFBEG
lock	^_+BY(
lock in	MT=A^6
locker	Fb4SO8
locker and	7]DYC:
lockridge	^dP%)7
lockridge state	[W:6FR
lodg	_5NRS9
lodg by	m@7GE;
lodg with	A@?]aC
lodge	McL41G
loft	Q:NQa5
loft ⏎	TERRJ;
log	Ia<R:L
log in	K_AU?<
logement	V:TQ@K
logg	W^GCI>
logistic	:7ZSFS
lomax	GALJMa
london borough	?[LMJQ
lone	DRXHZ9
lone pine	DRXHZ9
long	P?'TP[
long as	JH7Z4[
long term	K@GHMb
longer	<k9bC+
longer .	NR<[AJ
longer appli	;>G]FZ
longer be	FgJGF9
longer valid	GbMCGA
look	HPRE<Z
look after	O]LV@1
look again	D?GWF^
look at	)^NHDX
look for	RQZ<G8
look out	U=a6I?
loon	_B@HJP
loop	R>FFWT
loopt	.[6Bb7
loopt af	>fDIF4
lorraine	T<=ZJL
lorry	MT>=JV
los	A<V@Ua
lose	LV.J+a
lose you	8^;Z=6
losing	MbIIE?
loss	Q^R@IF
lost	Pj059M
lost .	Zi366)
lost property	Q@?GL[
lot	a6H]J;
lot .	Q8R;a>
lot :	UI@SGT
lot ⏎	l;9K73
lote	@:a@GV
lots	e455YD
lots of	cCDAGC
lottery	AD?FaE
lou	9L9b=T
lourd	eCBH==
love	N?YNRH
love to	bD<CZ7
love you	XUF@EO
loved	@NaGG>
lovely	_FMN7I
lover	63A?o8
lover ⏎	>9DCh=
low	T2RBQX
low .	a=F<>P
lowe	PNI?Ga
lower	_R989Q
lowther	6VfJGJ
loyalty	=aXSD=
loyer	a;<YA5
loyer de	a?ALD<
lp	6;]HB[
lp ⏎	:C_AER
lr	:hERF4
lr kxd	;dFTJ:
ls	DP@BNb
lt	KWN_M=
ltd	YBaFEE
ltd ⏎	V=iGH<
luc	^WK1<D
luc ⏎	aCR?FA
luca	QSEaJ7
luck	3:aXCL
lucky	5AS>g9
lugar	C;ECEg
lugar de	G>IHLd
lump	E5bX=L
lump sum	?I]JN]
lumpur	BILcLG
lunch	KH2?Q]
lund	4O><Qb
lund ⏎	CDKCIa
luz	TOA;IW
lx	N^FMH@
lycée	B>@[Da
lyle	;?EZVX
lyon	:SDOHa
lyon ⏎	8IFRKc
läuft	;k*(4Q
läuft am	WV?:@L
m $	gME=GD
m k	;?=:Ah
m pesa	S?bL=3
m ⏎	LJZX9B
ma	PCA9@c
maak	fQ?9E:
maak dan	^TH>KH
maand	F_X08?
maand .	0Z_<>8
maart	F[?N-R
maart .	MTDI.W
mabel	BQEcF?
mac	<GDAEa
machin	A^G>[:
machine	6W6Z6Z
madam	@kP;T-
madam ⏎	MYU>W;
madame	LN@N;Z
madame monsieur	NVA;FV
madame ⏎	7UA[DO
maddox	aBIFIL
made .	_I=TC=
made for	8PN^SJ
made on	5RUZ9W
made the	WSEZF?
made to	RCRA]>
made ⏎	MFNENa
madrid	<X;6A^
madurai	@AJFLc
magazine	YQGQA@
magistrat	V48Z?U
magistrat court	R;;[@R
mahnung	a-1_;/
mahnung ⏎	m=@0B?
mai	.C1PXc
mai .	GOC>J]
mail	B]mFC1
mail .	W;NaD:
mail by	7BcODL
mail it	Q:a9AH
mail payment	@LMaPV
mail to	d88L=W
mail ⏎	IYb:82
mailbox	^OVDD<
mailbox by	aIXEF?
main	J[(:F^
main street	K_D@PF
main ⏎	BIDFJa
maintain	TG9TGX
maintain sufficient	aB9WF@
maintenance	i:G%/V
maintenance ⏎	KFJCLc
mairie	HN:D-a
mairie de	NQ=J3Y
maison	>7A<fG
make	iJFDBG
make a	WcG@>7
make it	[8U8QI
make payment	bKFCJD
make sure	_U6S>,
make this	b<ECAT
make your	f9B<DS
make £	P>U[@;
maken	a9U1=S
maker	;CF^^;
making	EP<=aM
malabar	<Z?CHV
male	P<E=Gg
male ⏎	HEKHLa
malerbetrieb	fE>DAD
malik	>aGBCJ
malik ⏎	CbGCDA
mall	@dDN>=
mam	>V>:;d
mama	a?Y5;E
man	a;C*Ic
man was	GY@@H]
manag	=UFULT
manage	aJ?;FO
manage it	cDICNA
management office	RD<]II
management ⏎	WVP;X=
manager	;NQKQV
manager :	>:MIHh
mandat	ZR:T?4
mandat vorliegt	NDE[H@
mandate	0L8aBU
mandate for	?U?KFZ
mandir	dY<AA3
mandir college	][?DE9
mani	E?JPaC
manor	]8B=_E
manque	d881:^
manufacture	W?IEE[
manufacturer	>KGQKa
manufacturer's	<QEG]E
many	FL,ZOZ
many of	?CGJJc
many people	=CGL][
many thank	F>Ca?Q
maple	VW7LRE
maple harbour	[Q>9SR
mar	LY0;XU
mar at	VOH=CV
mar mar	H@LIMa
mar to	J:UPXO
mar ⏎	S[.7RM
march	QZ,7U^
march !	KW333_
march $	aGACJL
march .	Pa?:PO
march :	J=8P=c
march ;	JXT::Q
march ?	g>AA@B
march and	/WJBlC
march are	WYKKJ;
march as	RNEZM@
march at	[0O66]
march bring	J?A]@P
march by	<Q[@LZ
march has	:W?AF^
march if	Y9CC@]
march is	3YA^CO
march on	DaHFFN
march or	UE8?Ba
march so	VPW<DJ
march that	P]IHL=
march the	KQX7UA
march to	TJ.?TY
march unles	Ya:=A4
march will	]4WKV4
march £	AJRaE?
march ⏎	=d"ED]
marco	?TBKGV
marcu	JL:48g
mardi	N7=78e
margaret	V_EW%9
margaret kowalchuk	=W=cHC
margaret your	U[EEG<
margaret ⏎	JTXU?2
marguerite	OW8^HJ
maria	IfJGI6
marina	UK>5ZN
marine	4[BCD]
marisol	SbG4@J
marisol ochoa	7i@C@E
marisol's	LWZH:>
marisol's cake	LWZH:>
marital	X[OCL>
marital statu	X[OCL>
maritime	?]D>AU
marjorie	aFCHGM
mark :	EeLHM:
market ⏎	a:<>U@
markt	>[DBHS
marlow	HOM?Ha
marlowe	ZVDQB=
marri	3ATAAn
marri ⏎	HBMMJa
marriag	IAKLLa
marriag ⏎	IAKLLa
marriage	K57Z?^
marriage certificate	UA=]DC
marrickville	bTBG>?
mars	ZZDE'E
mars .	RWPQ59
mars ⏎	OcD@H9
marsh	>YY?TE
marsh ⏎	IY^DF6
mart	A4[NWO
marta	S9;RAX
marta ⏎	@ED:Ge
martha	:BITIa
martin	7VW5CW
mary	S=ZECL
marzo	UUNK+D
marzo .	MD0Y<[
marzo de	K^QM79
mask	XHKYH@
massage	6iDAR3
master	^<:Y@5
mastercard	a/:fA-
mastercard ⏎	VGJaL:
mat	GF>TNZ
match	X.dIGA
match on	Z=U[CA
mate	CA7TXW
mateo	WW8N;K
mateo ⏎	?^AJGS
mateo's	eTDC>6
material	OHHQ>T
maternity	GKm1>7
maternity leave	DaBEMI
maternity pay	75h;BP
math	0KR8[[
mathematic	L@^AEN
matrícula	PZ<8Y8
matter	_-7WVH
matter is	MEEaL<
mattres	@G7[GU
matur	Bf]=:+
matur on	6aa@@0
maturity	DiVE85
maturity .	[QXFE7
maturity date	9aRBGN
maturity value	?TRFJS
maureen	XaZ78.
max mustermann	BHKGMb
may	O^2:@a
may !	MaFCA?
may $	e:;MD>
may .	Kl2CFF
may also	[YONP?
may and	:>>XWa
may ask	JRU;=X
may at	S=HHF_
may be	Z@.+Oe
may cancel	@NKGMZ
may concern	@=aGLU
may enter	@PJaJI
may follow	eDG<J?
may i	T[DJJ?
may lead	cJH?GE
may need	CE99^W
may not	RaH=ED
may pay	a?H<GQ
may so	4DQ@Fc
may start	=<FHY]
may take	LcKALJ
may the	?EG]KS
may to	TNNN?N
may we	a9TVA9
may ⏎	GGT8Ta
mayo	MM7a?J
mayor	5J>B]]
mazda	[=AVU8
mazda hatch	W=KYKK
mazda ⏎	YHF@X:
maître	l<>6?5
mbbs	C@IHMb
mbeki	P[O?IJ
mcst	RBT9Ba
mcst ⏎	VBU;DV
md	EJF=Fd
mdm	SOXI9J
mdm brandt	TaCSG<
mdm lim	UOZDB?
me	wF"FM@
me !	>SD^@E
me .	ZW=;?L
me a	PI;R=X
me before	a:?=TM
me by	h<*-VF
me on	a>@BGT
me the	:SD]DL
me till	aF@Q?=
me £	g>@>CD
me ⏎	AFKKMa
meal	H8PGZR
mean	[eD92H
mean a	YG@YEJ
mean that	@aKJMG
mean you	UPaDI9
meanwhile	XAW?DP
measur	S>IJ^@
measure	@;Z:aM
measure your	AG^>FQ
medical	?a4HAc
medical aid	SA9UJQ
medical card	[_BFK6
medical center	a;@SJ@
medical insurance	H>UKNa
medical payment	JaONO@
medical record	DDNEOc
medical scheme	NBLK?Z
medical ⏎	@;C[aE
medicare	X7J46d
medication	BCNGOd
medication :	CGNHOa
medico	<cB2BP
medien	P9:D@Z
medifirst	CEa;KV
medifirst health	CEa;KV
mee	XM<J@Q
meer	H=.i9K
meer te	@A@eF:
meet	W*;6<o
meet :	aIKFIH
meet january	=LHKMa
meet of	SD::E]
meet on	^4;>>]
meet you	99AVZ[
meeting	@>ZHJW
mega	UGHJ^<
mehr	-Z4g@B
mehr .	@cEFID
mei	S:/S5_
meine	a6a;>4
melden	0M:TCe
member :	*O^@;Z
member are	EBa@DS
member fdic	CJHBLc
member id	?VL@IW
member mrs	EF^UJ>
member no	;XGCIV
member of	N9NU@P
member since	>]AFAQ
member statement	?F>GGd
member who	QXVTD:
membership	Bo"U"F
membership card	FdKG9B
membership is	GR@0Ab
membership will	<eHDL?
membership ⏎	9^BFAW
memo	^L7N?H
memorial	R@UX@<
mend	V4KC3^
mend .	OCZ@JO
meneer	BZJA<V
meneer de	BRB<Ia
meneer hoekstra	UVBUF:
menon	=DSBHa
mensual	CYY@CA
menu	Z<9JRP
merchandise	;b:9;]
merci	F/Lc?R
merci de	_DG&NU
meridian	BL?YGZ
merlion	6YY<BY
merry	>BRc>7
merry christma	MI=aF=
mes	WXRM91
mes de	>aGCJH
mese	FPT8]E
mess	UE7[H@
messag	YaE:FR
message	@U;[>U
messr	XE;aKF
met	3GMSTS
met by	5I:kJ@
met de	N@^:G@
met december	_>S<@9
met februari	>TBQa7
met maart	WLGSG@
meter	k(IL3E
meter .	_?AYF;
meter read	aDX4IM
method	L>SNGZ
metro	K?GZFU
mevrouw	@TNRKI
mevrouw de	.T5a;S
mevrouw terpstra	[PP9H@
mevrouw vroom	TNC<?Y
mews	MW;]F:
mews ⏎	HW>^F<
mg	8UU<?a
mh	HcDJI<
mi ⏎	?OUJNa
mia	M@BUIU
mick	3DT>Ad
mid	B@B^F[
midland	>QLAb=
midnight	BW%9kK
midnight .	?;GB?h
midnight on	U]*CZ8
miete	<O(^<a
mieter	N/YP?P
mieter :	G=SUFT
mietverhältni	>h>8D;
mietvertrag	TYMJ?>
might	_X;?>D
mijn	_18;=]
mila	@JXBGX
mile	9eC--X
mile .	@]IJFT
mile ⏎	7T?<Bb
mileage	CZg-CL
mileage $	UHXBL>
milk	i=C7IK
mill	IKZ.Ea
mill lane	XL=@GT
mill road	T@HIKX
millbrook	GWYSB=
millbrook public	BI]ZJ=
million	/BLJiF
milner	[J9S>E
min	XT&JVD
min .	U[B<Q>
mind	dF.U6?
mind .	XVGGF?
mind ?	TJJ]K9
mine	KSR?9Y
mini	A6;U_M
minimum	nS,4;L
minimum payment	mB7BE7
minimum term	6dE:;V
ministry	5XZ9@Q
ministry of	5VZ9@R
minorée	aEGDDC
minut	*KFCGq
minut .	SQ9=NU
minut and	CDKJLa
minut before	@<BYCU
minut late	FMa@KD
minut of	0A<<Rk
minute	2U?KZW
minuten	B@ZDBX
mir	a1K19T
mir das	b@9>IP
mirador	8BYWW<
miriam	bD;AGL
mirror	BcJDDE
mise	VTS8BE
mise en	TYA<DK
mismo	XaF@H7
mismo día	XaF@H7
miss .	H_VEJ@
miss a	aBE7D^
miss payment	hBA:G@
miss the	LO_9U=
miss you	JM4YSM
mistake	^B<ZD?
mit	2aVMS>
mit .	MHU<HV
mit dem	2a[=EO
mit der	0@EdB[
mit freundlichen	?YN=KT
mit ihrer	<PDaH?
mit verwarnungsgeld	jEBCH2
mitbringen	UT;CIS
mitgli	;cAU@8
mitglieder	XBBWF9
mitglieder ⏎	XBBWF9
mithin	_CMC>@
mitte	V@W<GL
mitte ⏎	V@W<GL
mittwoch	<U[@DO
mitzi	XUEBF@
mix	LPD^H?
mixed	DACGaF
ml	MEAcA@
mm	@ZIUHP
mme	EJXK1Y
mme solène	>ZGCIT
mn ⏎	9PJHKc
mo	3c?SQI
mo ⏎	BcEDH?
mobil	OIY@IE
mobil ⏎	OIY@IE
mobile	@GEa)a
mobile :	8aDZDS
mobile ⏎	W@2[:J
mode	GRJaI>
mode of	EZPVN>
model	@QB5YV
modem	=?@iI@
moet	_a7>D2
moin	HVII[>
moira	?UF@LX
mois	6aVMKD
mois de	?F[aI7
mokoena	ZOFT4H
mokoena n	fG?CJ@
mokoena ⏎	PMBa@H
moment	ZVCBB>
mon	K:@/Lj
mon dec	FCA:N_
mon feb	=Ca@C]
mon jan	T6A58e
mon to	>><GX_
monat	gR,N90
monate	FcQ,=F
monatlich	A@c6;U
monday	VH-JLY
monday .	dBGGC?
monday april	9LEPJ_
monday february	??GIVa
monday january	j574GK
monday march	FP@X@S
monday th	]HC@FR
monetary	?K^IKK
money	s/UDI2
money .	>BSSaN
money and	aJIGGE
money back	N[P;<K
money before	aIGBFD
money by	l4IF>/
money in	aD3NY7
money is	Z7T3RH
money no	g>A;<?
money on	gK:88H
money order	n?@K@4
money should	@GLXFV
money's	QEJ?[I
monitor	dUQ2;9
monsieur	L^A51U
monsieur ⏎	WV:I>O
montant	U-EX0M
montant :	F>V^@6
month	RiG?P1
month $	f3?NL;
month .	5dRDa<
month :	VAG4T[
month after	Z:^?A@
month and	Ue(G>C
month at	Ec7R:F
month deal	@eKCD@
month end	s1T(52
month for	@<<5iR
month free	QCB?a:
month is	MP_4O5
month notice	;jEFH8
month of	IgWC74
month on	R>GDaV
month payable	>aFJLH
month so	2Vb;X7
month to	@aV,2U
month's	P-+^9Z
monthly	QAME5d
monthly amount	RAYQH9
monthly contribution	aU9CEM
monthly direct	PH:d@3
monthly payment	QELP<W
monthly premium	[JG>IH
monthly rent	7fLHJI
monthly salary	KV_LO?
moon	J7;:Z_
moor	cY=5?:
moorline	@Q@ZCV
moorline ⏎	@Q@ZCV
moose	]PHDK@
more	@aJZ1N
more .	E^;X<C
more days	FaJIG@
more from	N@9aW;
more on	R]NIM?
more to	?CZYHD
morgan	HCLIOb
morn !	9=E[c7
morn .	@Y[7KM
morn of	fCAEI@
morning	jID?E=
mortgage	G^%a/J
mortgage account	?MCXHX
mortgage company	HEAhF3
mortgage ⏎	M]C;?R
moss	60X1Vg
most	KVT7EX
mot	Nd?U59
mot runs	@eIDE?
mot test	Y[KKE=
mother	S1?DZ^
mother's	O4GJZ[
mother's name	J:MJMd
motor	O^<IRD
motor finance	QA?XJS
motor insurance	VRT3BL
motor vehicl	JOA7F]
motor vehicle	<[HUJM
motor ⏎	RZ@N<G
motorist	DhLLI9
motorist ⏎	KaNNL@
mount	JIJJb6
mountain	aNGRK<
mouse	bIGDH?
move	6_W>AW
move from	9V_EBG
move in	]?@B;V
move out	;cAaG8
move to	1b9S9R
move two	;HZ@^;
moved	THS((a
moved in	dU78DJ
moved out	EQd;I8
moved to	TR9Q<Y
moving	1d/OVJ
moving !	>;BHVa
mp	MaNRN@
mph	O?JJI_
mr	P]NH@J
mr .	7NRS_G
mr a	EgJH@7
mr achebe	A@EGKd
mr and	QSQPK>
mr b	?N@:aU
mr desmond	QIYUK;
mr e	aHI=BW
mr k	aRDCLA
mr leclerc	fG@BHC
mr lee	TKHYH=
mr mokoena	XS=WE7
mr mrs	?[.PWP
mr mulhearne	R=aCED
mr osei	S>V7Ga
mr p	OO>UQH
mr r	:_b9J;
mr rawcliffe	bI@?U<
mr s	STOUA3
mr stanley	WBGBHa
mr t	L@OW?W
mr van	PXBWH;
mri	@BIFKb
mrs	GGVaL?
mrs .	LRCZ9Q
mrs a	RF4ZBT
mrs adeyemi	DTKZO<
mrs b	YECZD=
mrs c	OF>XMT
mrs d	ICCRc?
mrs e	TL=aLA
mrs f	7PCaEO
mrs l	:A??Jh
mrs mulhearne	X?_:D<
mrs p	?BJZD]
mrs rawcliffe	PIZ7[5
mrs winifr	?aRYF:
mrs ⏎	EJLaME
ms	>cAP/X
ms a	m@=9G9
ms daniel	cO<>F:
ms leonie	JOS?NX
ms r	@DJEKb
mt	?b<VE6
much	Y=EURH
much .	aM4ZG;
much tax	AJ[?MV
mud	V9:ZEL
muda	IaJNN@
muddy	FC:YVS
mulhearne	hPY:**
mulhearne ⏎	cYL<38
multi	;aEADS
multi trip	FbKIG<
mum	C[0MNT
mumbai	>W=REW
mumbai ⏎	;VEDLa
municipal	_TII8D
municipal court	Z@EUFM
municipal de	SP:?AW
municipale	TBDYB?
municipale de	TBDYB?
municipality	]D:RFL
municipality of	Z:=QFU
museum	AeQ4H@
museum ⏎	8WX?RI
mushroom	DE]FW>
music	SI9A6_
muss	aa;B<F
muss bis	aX5CF>
must	sg)"W1
must ask	]V=LL?
must be	lZ"8M>
must come	:bH>EM
must end	ABJFc=
must get	cADGEK
must go	@RLFaA
must have	Q]E56N
must pay	Q@WCa8
must reach	iB4<AN
must send	CC<MIe
must tell	@aZCJ;
mustermann	?TGAI[
mustermann ⏎	?WIBLY
mutual	JiHC7E
mutual bank	J]<:?U
mutual ⏎	;fDSH9
mutuelle	KTRQ.G
mutuelle des	AZWO<E
mutuelle du	VM8K?U
mv	>XGM]C
mwst	e;Q89E
mwst .	cBR:<=
my	fV/?ME
my account	p=6:C5
my card	bCHGJD
my daughter	@[EGKS
my last	A[B>BV
my son	?SLLI^
my wife	a=HHFO
myself	XOWBB;
más	J/<aSS
mängel	<aVCF:
märz	?ZAGPT
märz .	SQULB;
märz im	QBXOD?
märz ⏎	=<DA]U
möbelhau	ODDO[:
möchten	Ki89=,
möchten sie	:h@EG:
möglich	VTH-;T
möglich .	[RN:=@
mühlgasse	SBL;Aa
müssen	9FWYIW
müssen nicht	;=XZJY
n	Di/W2P
n .	XTGR=?
n a	4LReKM
n mulhearne	NB>YJP
n th	;aHVMN
n v	EaJGMD
n ⏎	S]<I/S
n'a	d>A8V:
n'a pas	d>A8V:
n'avez	I04f?T
n'avez aucune	T7>TG^
n'avez rien	:HEeJ@
n'est	;f>V@C
naar	RHQ4VR
nach	VR>[G.
nach dem	YZO1D6
nachzahlung	X5a<3.
nachzahlung €	a;RE9?
nacional	CRA>I]
nada	*6[h:3
nada .	;BcKA@
nada pendiente	8@<iF?
nadia	PE3SA]
nagar	UZHNL@
nagpur	P?UQMV
nair	6F<LQd
nair ⏎	>K?OH_
nairobi	a.X1PI
nairobi ⏎	a7[:;7
naissance	EhIGI;
nakagawa	2VCcEI
nakamura	c@BFHL
namaste	Yd:767
nambiar	CIDGJa
name	:e69He
name .	[]HEF4
name :	2WHH;e
name a	I<NMNc
name and	X;DAF^
name for	9<BC_Y
name has	aZF>B=
name in	5W=CDf
name mrs	IaMKMF
name on	aC87NR
name prenom	NaOONA
name to	<DJKJc
nana	A@HKZW
nashik	<=_RDS
nashik ⏎	>@aSGI
nat	D>W=Ib
nata	QB[;FB
nathan	AIC>La
national	CRe2GK
nationality	EgHEGA
natural	oZ7/>6
natural gas	gIMCO<
nature	^7T>ER
nature of	Q?KIN^
nc	bMODP@
nct	VaCB@;
nd	W?RIUA
nd dose	FALGLb
nd february	UCYAQ>
nd half	hG@?C?
nd instalment	EG^?GV
ne	<b1Z;J
ne pourra	MaEBG=
ne souhaitez	EaLJM?
near	K9Q99e
near you	?8>?@k
nearly	+kG*YA
nearly over	@hLK??
nearside	W;HHC^
nebenkosten	R:VEIS
necessary	7KBZXQ
necessary .	;CBaZ@
nee	CMObOP
need	GO;TKW
need .	%7Z]^L
need a	OV0B^<
need before	KTAa=:
need by	]N;O@L
need do	@AV:H_
need it	n964@M
need not	37Fg>U
need the	hM8#QK
need this	K@>=Dd
need to	3LO^&b
need your	SS5CZC
need ⏎	>LaAIV
needn't	"*a[9g
needn't do	29:OHk
neft	=HbAJK
neft on	BLaFKC
negative	CEJFEc
neighbor	X=HDB[
neighbor ⏎	R?HEB^
neighbour	M.M)pF
neighbour of	^9FASM
neighbour ⏎	_>CIW?
neither	k7<:BO
nel	_IB@IK
neo	dJG13R
neo ⏎	_WS=>4
nest	YUG=GK
net	X,w<2+
net loft	QHUTM?
net pay	BAp=D,
net payable	aCWAJ@
net to	;FdDFA
net ⏎	aA]6@D
netball	TA@XEK
nether	]H@IKM
nett	@GW[KG
netto	G/a-6Y
netto €	:Ae<AI
network	0Y7P[P
network ⏎	B>KJEc
neu	SE59YY
neue	<_0C:Y
neuen	QcQ(9>
neuer	FDSK>W
neuer saldo	=@>TEa
neuter	aBC:Ga
never	QGR0RZ
never ask	DBa>AV
never came	Jc:C@B
new	AP3Iaa
new agreement	FaNNN@
new amount	,9a]=O
new balance	R>9aE5
new card	&UJZ6V
new certificate	?aBYG0
new customer	G9ECh<
new day	=HE?Dd
new deal	Kh:77E
new document	;<G_EY
new monthly	<BaUJP
new one	VcE?@E
new ones	:cG79T
new place	<8ZUGT
new plan	BcKWJ:
new price	FK>a=P
new rate	R8f7B?
new season	CdGAT7
new year	U70*lI
new year's	Z[BDG:
new york	bKLBMK
new you	CGLJaE
new ⏎	<BJFIf
newcastle	>E?H]Z
news	G:_QHQ
news !	5SXUa2
news about	HD_UJ9
news from	LBQL>W
next	DG=M@g
next :	X=ICK]
next bill	>^K^>/
next check	Gd@WD8
next clean	@H?eC?
next day	6XE?AY
next draw	AHaEBG
next due	;ATFJ_
next in	;^HEEV
next inspection	?7?BCh
next instalment	i?E<G=
next meet	GEDEEb
next one	IWQ=SN
next page	LaO]O9
next payment	X2]BBB
next person	[BHH[?
next season	9@I[E[
next service	:Z@RDN
next three	UGX;U@
next time	[IWCE@
next twelve	<IHAG_
next visit	@GHGKb
next year's	U=HBG_
next ⏎	;??BDf
ng	YRB?GW
ngozi	=X[LS5
nguyen	LaQO?4
ni	A7VDJf
ni ⏎	KFTANa
nibbl	NB>:Oa
nicely	M_@AT:
nicht	:U=n"H
nicht .	>13i@T
nicht bis	cY</F5
nicht mehr	1W9fBD
nicht nötig	?SN9JY
nicht von	=gEEF5
niemand	N8Z>CY
niet	AN2W"d
niet meer	3G6g>I
niet te	,%Za?V
nieuw	;gD?D9
nieuwe	MK7Z@S
night	KPAP_>
night .	NW?VO>
night :	:aBbI8
night from	CBKKa@
night of	_68AWF
night ⏎	TNOX3C
nil	"<J~8C
nil .	3;6fFZ
nil ⏎	>OSi=(
nine month	?OYBJO
ninety	dI>GE>
nl	=L?HXa
no	9XEWC^
no .	F^PQ9I
no a	RaMPK?
no action	/8OkCP
no appointment	E@JBIa
no balance	CE:g>6
no card	_I@<X7
no cash	b]==P,
no change	I]>>SF
no charge	A?U-Wa
no child	dHEHE>
no claim	UD?;E^
no court	;GA_GS
no direct	lMF3J@
no earlier	FaHKIB
no exception	j;@9B9
no exit	@[BZF<
no extension	>MB?R_
no fee	K>?XB[
no fees	B<B>Cf
no form	?>^>HY
no further	ROPe:+
no gap	SWKKF@
no good	<IDLCb
no hurry	_@ZCG7
no interest	VW@AUD
no join	8;C@k7
no later	h?["<A
no longer	7kFc/1
no medical	B[HBa4
no money	X8Y+<]
no more	OO3b>0
no need	+OaO=V
no new	9Ie8CL
no obligation	46==dW
no payment	F73d=T
no penalty	3ACjIC
no play	VDIB?Z
no problem	97=[aN
no puede	Z7EFD[
no refund	R_5Q6>
no rehearsal	=CGECc
no rush	[:BCE[
no se	/A;dEa
no signature	QZHVI>
no tax	YUXBJ=
no tiene	77Q^BV
no valid	WZFPG7
no water	?EIJIb
no ⏎	EYYV>@
noa	cEAAKJ
noah's	:YH<Kd
noah's place	:YH<Kd
nobody	>SLaV@
nobody will	3aYY?9
noch	pb/"75
noch bis	Ff-2RM
nog	aW*S23
noise	<FGGEd
nom	FeC:=I
nom ⏎	LaMMM?
nombre	Z<?BJ^
nome	8R[;HR
nome name	=HHAMb
nominat	ALeCL=
nominat account	BNcFL?
nomination	BSCCEb
nominee	:bDDKP
non	aG3X1N
none	A@-eC[
none .	?>HMCb
none ⏎	9U=QSQ
noon	LI"2Yb
noon .	;T=>YY
noon on	NS4J^D
noon ⏎	Y=@<NW
noor	8[B>US
nor	Z0:VAV
nord	SH]L?8
nord ⏎	NH_N?:
nordlicht	7Wa2FP
nordlicht versicherung	A]C7JT
noreen	WaR8-F
noreen mulhearne	Za?AF8
noreen ⏎	POa75G
normal	C*F=Om
normal day	:D=AWa
normally	;7h;];
norman	QC>X<T
north	JK@I:a
northern	f.Y/9L
northgate	CWMH[>
northline	@NFbH<
nosotro	5aCUE@
not	SW=HWE
not .	]<LBJT
not a	)OQ[G_
not attend	O><WCU
not be	AQ,V[Q
not been	eS<4@G
not cover	[UT1DO
not drive	D9IDMg
not enroll	eSI6I@
not even	>bMLJC
not for	Pj68J0
not get	OSJFZ@
not had	aUEFI;
not have	77W6Gl
not hear	>]UELK
not in	e=X@97
not later	[OC8UD
not make	6>XSGa
not need	3VWa;F
not on	W>EETU
not paid	~.M%0"
not pay	.?IwA1
not reach	d?P>K?
not receiv	aRMBME
not refundable	GLLaNA
not remove	FdIAF<
not renew	8vH9=*
not reply	@LDZGV
not return	gIE=D<
not returnable	LLNaME
not send	H@B]IZ
not take	7SYSKN
not taken	>jBCG5
not the	YSXBB3
not to	ZOBVS:
not transferable	CgHD>;
not valid	.V=8aK
not with	J@LJaF
not you	7OeCBB
not your	A>HALd
nota	W;U9DX
notarial	V<EYDK
notary	4SU?OY
notary public	@YIIHR
note	Rb"X/K
note .	V=A<Ga
note no	YZGCL@
noted	><KYLY
noth	"AE{G_
noth .	-XFTTR
noth and	>aBQ=J
noth else	;QBeC7
noth for	01<_^V
noth further	:D=bHS
noth is	=LSX4P
noth left	>7CKGi
noth more	BFEaLA
noth owing	=EB[FU
noth to	"#PmK_
noth will	9b6MBP
noth you	>7]IH]
notic	FbDN>P
notic that	>_MYH9
notice	^?>O6[
notice .	OF3J>a
notice :	;N8SbU
notice about	HcGIK?
notice cp	dJ<?LO
notice date	T7JQHU
notice for	[JE:LZ
notice in	EM?bCH
notice is	WC>CEa
notice no	XDBYH8
notice of	^3TB9W
notice on	;ZHXHK
notice that	[_9>C@
notice to	NO=G8a
notice ⏎	^HT.)Z
notifi	?eGGMA
notification	JTIIa=
notre	Pa6V5*
nous	D[OY"D
nous avon	M7VP@[
nous faire	fIF<JE
nous vous	CWW0AQ
nouvelle	@QA?aL
nouvelle carte	@QA?aL
nov	Z<JNGP
nov $	[;GZ?-
nov .	T;PGRM
nov :	dE8QA8
nov and	WILWD6
nov nov	B@aDOa
nov to	U:GA_E
nov £	nC53>;
november	Y=^E<E
november .	ASXIV?
november :	J9SI:]
november and	K*aK1^
november at	@=HHWa
november is	_[CCD:
november ist	P7Q?J]
november to	DEaFHB
november was	Z?S=I=
november you	bF?DCK
november ⏎	SOER-R
novembre	c)DU-@
novembre .	a<VG@7
novembre :	SB9Y@=
novembre ⏎	[C?OHD
noviembre	f6356W
noviembre .	P=@E@_
noviembre de	jB;9@<
now	FH8]^J
now $	FWDCZ?
now %	;d@?AQ
now .	T[CL=G
now :	=N9iF9
now and	<VKG_Q
now clos	8F9jI?
now due	kB5@DH
now have	JA<[PV
now on	F<^<@X
now paid	>FH]KR
now pay	W?CF[?
now runs	@QE:G^
now so	8UaX?=
now to	T]F@EB
now £	=S9WaD
now ⏎	gJ>;GA
nowak	QH:]HQ
nr	;YWP*N
nr .	=VXR+O
nr :	SX4=IT
nric	DZa@K?
nsw	bVD=J@
nsw ⏎	aXG@K=
nu	9[BDGX
nudge	[SB?CK
nudge from	[@EEGW
nuestro	a>;>A[
nuevo	4RUWZ6
num	;?BN@d
number	JSB&Zg
number .	@AG9fV
number :	5^@7Fk
number and	EX<<VN
number below	SIE@ZM
number by	aSIDA8
number has	W<?8@e
number in	Q@KKMa
number of	CfX>B=
number on	QHb3X/
number stay	@CHXF_
number to	Aa@FGV
number will	9UAWZ=
number ⏎	dKB7A[
nummer	S]:1;L
numéro	DaD=ER
nun	aFFTI;
nur	0S%&x%
nur noch	:eBDW3
nur €	978=jA
nurs	ia90=4
nurs council	EdKFM=
nurs home	cHJ@JD
nurs ⏎	aOHGIB
nurse	4RH?Ad
nursery	EX,Y8U
nursery ⏎	B:6^<^
nutzungsrecht	CVA[K7
nwosu	ZB8>P^
nwosu ⏎	UE8ABd
nz	I<JFMc
nº	RR;L@W
nº ⏎	WF?TE@
nächste	/DF18i
nämlich	Ta=<J7
né	GKH@E]
née	<AL>Gc
née le	<AL>Gc
nötig	4Qa6FW
nötig .	4Qa6FW
número	<?<AcP
o	aC?8Da
o .	]>VEDP
o b	N9IDLd
o'clock	b>JGIC
oa	?>UYLR
oak	VM<7H_
oakfield	GLH>I^
oat	BDJEHb
oath	J@HHMb
ob	F?DICc
objection	eX?<H7
objet	WL8K>X
objet :	aR<6AQ
oblig	cK=BCR
obligation	?8?Ia[
obligation .	8;ANXa
obligation to	DAHHaB
obuya	@bFDGN
occupancy	;XIFYX
occupational	DbCKIG
ochoa	aZI/1D
ochoa :	iD?7@4
ochoa ⏎	@VELJ[
oct	USOF?P
oct to	TJ[;KF
october	MCSA%h
october !	FLGBEa
october .	KMVO1P
october and	SCGB>a
october to	VXMO=I
october ⏎	T8Q?C^
octobre	]DS6AO
oder	pQ,(1>
odometer	C?JEId
oduya	1aa@ER
oduya ⏎	4d^GI;
oe	6;BT[X
of $	a?:Md@
of %	XVP-NG
of .	Y?SE8S
of :	SY:Y>7
of a	M]F?HP
of account	PB;[KO
of action	DEEBNc
of admission	CAJKLb
of any	CNJGMb
of application	KaNLO?
of april	AAEKNb
of assessment	W7aKFI
of august	Y;Y@MQ
of bank	aIJHKE
of benefit	>O_8MP
of birth	6aB7F^
of busines	[NR??B
of cancellation	SF?aK;
of certificate	I=MJKb
of charge	=DXN2a
of claim	]K=ILT
of course	a9Q9HS
of court	=F]CLU
of cover	8bEWD5
of coverage	JgJLN:
of date	1qINA(
of dec	?KaUJB
of december	S&NWJU
of deposit	6?[GZY
of each	IP?d@F
of employment	D9>GKo
of enrolment	?;BAaZ
of entry	@WGKLT
of eur	]<>E[7
of euro	P@<]X;
of every	N^JGI?
of examination	c=EBFF
of expiry	>~F>F"
of feb	^9B9Kc
of february	QE_F7N
of gbp	<?BEg>
of grace	j:@>J?
of gst	JNNeNA
of guilt	VEGYJ@
of hear	AGGNKb
of home	C?JKKd
of insurance	4u?@E-
of interest	3b8;Fa
of invoice	CIFAMd
of issue	?^CHDR
of it	ZZQ&5I
of item	ILNaJ?
of january	LF8V3c
of join	IGaINF
of judgment	RHB^J@
of kanoma	IEHaO@
of ksh	a:QM>3
of land	K9a<HW
of legal	L?ONNb
of march	G@ZOPP
of maturity	KL[WJ;
of may	5NUR?X
of medical	IdJJJ<
of motor	BV=NEW
of mr	LXAD@S
of ms	V?MHIX
of my	aK>BGZ
of notice	N?B[KO
of november	IEX[9K
of nurs	CaLFHF
of october	RJM@GZ
of one	P1A8hG
of our	C4VG[X
of paper	CZK@IU
of payment	0RIf@I
of policy	UDX7LY
of port	PBN^D;
of premium	GdDBLB
of purchase	H=KRIa
of r	a?K[M%
of register	HDNIMa
of registration	>NH@Fb
of rent	8K>OHa
of revenue	KSZ[I4
of rs	^4RZ,:
of s	]SR:>:
of secondary	T7<=:a
of service	V:9THR
of shar	a;S>?;
of six	QOIFZ=
of social	>Mc@J:
of st	d<<T=?
of statement	L>KJOe
of stay	GgIMD3
of student	<Z^DIC
of study	E?LLJa
of tea	^?BEVB
of ten	F:EaZ@
of term	BeDGJD
of that	aNNWG4
of their	9@SGFf
of them	_G4ILS
of these	AaTOA>
of this	JS/HT[
of those	bGFDM=
of time	aCJGME
of title	D?LIJc
of truste	>SCDJa
of two	>IHEKa
of unit	RYC>JU
of up	MQ>OPU
of us	N*bN2J
of usd	5K88j8
of which	^V>8GM
of work	P7<UAZ
of year	7X<XEX
of you	VOG48a
of your	>NLdCM
of £	t0EP["
of €	K9Q[SC
of ⏎	XR;?LV
off	C@4M|?
off :	U@?E=^
off a	6F7@m7
off and	ShD?D6
off by	aB=VBB
off for	]BQ)ZS
off from	>AWDUV
off if	X@ECZ?
off on	DB#N[Z
off so	KZ]=F?
off the	O?4ZUK
off to	XKIW9I
off until	OPKG_:
off when	EBGHaB
off your	S&3YbH
off ⏎	3R<[b,
offen	o30M:3
offen .	a>;SG>
offence	Y]7O>@
offence .	@gEGCD
offence :	aGJHLC
offener	_DG=LO
offer	9<B0z=
offer .	<CaJ^9
offer of	K8SEFa
offer to	gH463P
offer you	Sa9ACS
offert	C=EBd9
offerte	7K>5cN
office	PN[F0V
office .	Gl;?9M
office :	>bM@GQ
office by	RM;P3Z
office clos	eB@>AL
office notarial	W@FZD<
office of	PNXL>J
office on	4A_aF:
office or	hEF<I?
office will	;NCUIa
office with	?aYILD
officer	D10Geb
official	4R;aVI
official receipt	AECfI=
offre	<<:V]Q
oficina	/dP,AV
oficina de	@YA>IU
og	R<[0FV
ogunleye	>OXERO
oh	EQ>P:a
oh ⏎	I=JWJa
ohio	LBLIIa
ohne	bk0"D1
ohne abzug	l>:99>
oi	9XH^F=
oil	>;9_TU
ok	Y@X?PM
ok ?	Y>^7V6
okafor	EV7;Cc
okafor ⏎	@^EEIQ
okonjo	;cLHD>
okonjo ⏎	<cLHD=
okoro	AYF?BY
okoro ⏎	IaNLK>
oktober	=Oe8;I
ola	JGF<Ke
old	<OZCI[
old card	?.BADq
old cloth	X?@Z8O
old direct	XEZ7IU
old one	6=^Y5[
old phone	>=YD^;
olivar	;?;eHU
olivar ⏎	;?;eHU
oliver	7>ZPDZ
olmo	EL8M?a
oluwaseun	J38VJa
oluwaseun ⏎	aCEKHL
om	-[5HVT
om uur	;c@ABK
ome	LKOcN>
on .	BWNd8>
on :	9NHaBV
on a	BeFEHO
on account	c=9D;X
on all	8?Q>j<
on an	V^KIL>
on and	<GWE3e
on any	GW?DZ?
on anyth	N6V;ZT
on apr	7W^JJL
on april	7UfJO?
on as	X8EHJ[
on at	F>CWKa
on august	9_VMDH
on auto	[AGZD<
on board	@EQBXW
on by	E9Q[FQ
on collection	jH;7FC
on dec	JEMb"M
on december	Y2cS"J
on everyth	H@EE[V
on feb	FS1QNT
on february	UYCG=R
on file	N^@4<T
on foot	@?[EGa
on for	NY7_9)
on friday	RM^N@0
on from	D:D>Ze
on hold	1>;<dZ
on in	=YCaB>
on is	BK@WPT
on it	@Z.UFS
on its	%[m],"
on jan	HR^XC/
on january	?EO^?Z
on july	KK]K<N
on june	VaA-SL
on late	ZHQ@HC
on mar	WM6M6V
on march	?a?PGO
on may	"S?]Ga
on me	[@ERA<
on medical	DJLNJa
on monday	QQ6M8T
on my	_VHBE@
on new	OZEIS=
on next	?bGHJE
on november	a*b=BM
on october	TCP09b
on or	XAg79K
on our	ML*YPR
on page	X?EIM]
on rd	@[JJVJ
on receipt	i?A@C:
on sale	]G1.b>
on sat	H5b52Y
on saturday	;Gc4OT
on sept	NG>YCV
on september	O]6/?Z
on st	Sa[:C/
on sunday	a>94IY
on th	=R^YI?
on that	^IW>=A
on the	cGBK3S
on their	ZL<ADR
on this	F^Ab@/
on thur	JA6MCb
on thursday	REZL2O
on time	R=UDFW
on to	G[E[>B
on top	aIa<N>
on trust	i@?BB;
on tuesday	DE]65^
on unles	[^:9IB
on until	<N@fG6
on us	')GTw5
on wednesday	IGK:?f
on with	S?C9Ec
on without	;KB^[8
on work	?O>XBW
on your	Kj_@7.
on ⏎	Y7^B5W
once	_dFJ9.
once .	9GeBFC
once a	TJD[C?
once it	_YCCB7
once more	:BX[EU
once the	SZM0X;
onder	fD>@I?
one	^W-E^?
one !	^QI=T;
one $	JDEbC>
one ?	=?@A@f
one and	H^=G[9
one come	LEA>Ib
one coupon	D@JHcG
one day	S@JAaG
one dead	dE@@HC
one from	:bBQCH
one go	bD?YD4
one in	VdE?A7
one is	HS]9;G
one month's	D;H]KX
one of	>Pa2a<
one on	E98g:R
one payment	YV<UGB
one per	B;DAeC
one photograph	AEGFKb
one runs	AIGU]@
one stop	T=A5Ic
one that	FAMJOa
one the	QZI:FN
one time	dSLDL@
one to	lA<3FA
one way	AAGHbD
one will	F9KaIZ
one year	E_OVR/
one ⏎	W5;MZQ
one's	Z32W<X
ones	Fe+LMC
ones are	EeMDE@
ong	^O?NED
online	Pf3>FH
online .	Ma98BQ
online at	GcGFLH
online bank	=FEE^T
online by	b996XG
online from	JAbAT:
online or	JcA@DI
only	<I2=zK
only .	6:)LfY
only good	AdJCE=
only hold	<VDEUU
only if	[O?T=I
only need	:C@BgB
only the	I9>[Ha
only till	>WA@a;
only until	8_G=RQ
only £	;CFId@
only ⏎	F4F_aG
ons	FNP=3]
ont	@W[AHA
ontario	TaT=B>
onto	?TQ=F]
ontvangen	L95ZY9
ontvangt	9:]YA@
onward	U==@aI
onze	Y[:BE?
oo	:OCTBa
ook	YP==ES
oon	LYOaN@
oot	L?LNLa
op	:VYS+O
op .	>eV7E?
op de	SO;W?J
op december	D*Dd3U
op februari	OVRJ,H
op januari	?VWK%S
op maart	?X3H;[
op on	cJC@Q<
op onze	[X;DGA
op tijd	?lE9G4
op uw	2:gSB7
op zaterdag	=9W?aP
op €	LW7Z@B
op ⏎	_>::AV
open	^G"&^b
open .	p=<D7:
open :	<GJFDa
open again	AX?3=b
open at	@?I[PS
open balance	K;6A=k
open day	XR?D;P
open february	aQEJQ4
open from	^B?>XH
open on	H=6LW^
open the	JeA>U2
open until	Z;DEC]
open ⏎	dT=1QN
operative	EJU]@E
operative bank	<UPVHN
opt	F>S=_R
opt out	J?B=aN
optician	?V5]SB
optician ⏎	LV?YCG
option	gNR<@=
opzegg	7,=j@N
opzegg is	?5C_EU
or	pa:"LL
or a	^MS8=O
or about	:8a=@]
or after	1IF=Ri
or ask	fCDDF<
or at	V_;FT5
or before	jGd".*
or by	g<^5@0
or call	JbG?BL
or card	Y:@9WP
or cash	eELCD=
or check	hJ?FE=
or cheque	aGJIEB
or exchang	?EIaDQ
or february	?@KGe@
or give	@iGGC:
or go	=dLMHA
or it	X922aL
or jan	;@UBW]
or january	8<>?Ij
or just	HB<_CM
or km	8IDBBc
or leave	:[B;J[
or money	eGIJC?
or more	DGIIaG
or no	^O=B=K
or not	CT>ID_
or on	SWGD;R
or online	KeGAC9
or pay	fJGDH<
or phone	cGDFK=
or post	aHFJMI
or ring	OM=CXQ
or send	dAFCKQ
or set	hFH=KA
or shop	M^E?@D
or the	]RK8V=
or through	aKKJK>
or to	IZ>IIZ
or transfer	eDDJA?
or two	D?UKIa
or we	X<C?Da
or with	aILLLE
or you	OYGYI7
or you'll	?jH;=9
or your	UW94_=
or £	[:WEZ5
ora	/MPG[T
ora hemi	@c?UE6
orchard	Q:0QSX
orchid	aP??FK
order	;/CblF
order $	cJ@GF@
order .	I@=F^R
order :	PXVK8E
order a	M[>8Z;
order by	3T8=l=
order date	VA@[@D
order for	ME=aA;
order from	==a<Y>
order in	V?GBaC
order of	4B@_G_
order on	a@?ADV
order or	eGJ>HH
order plac	?>FFcK
order that	]@7;CX
order the	[CAEW=
order to	H=Ua??
order ⏎	b4;]2L
ordinary	I.g4VP
ordnungsamt	P:9a=J
ordnungsamt ⏎	gAB>A9
ore	<LY>GT
org	TC<@M^
organ	KbNKM>
original	8VFa?O
orla	NQ;?PV
orlando	_Y>>B9
ort	D?IBIe
ortega	?JOGL]
orthodontic	a@:UD+
orthodontic ⏎	^B<QD-
orthopedic	YA[;J9
os	I>LMJ_
osei	KLFJ>^
ostertor	J=MWCT
ostrowski	?QJZHS
oswin's	TFEaK@
ot	7OYBAX
other	mJE@CH
other $	[QY;A9
other .	aBDDKK
other half	aDPEGA
other party	_>GILM
other £	_>4R9R
otherwise	yU'%:=
otherwise .	mD=6@:
otherwise the	_:@>WL
otherwise we'll	WaA@=<
otherwise you	WR?DIP
otieno	>?PZLU
otis	bIDJG<
otp	aHU?FF
otra	;SG>Ba
otro	PZ@:TJ
ottawa	YUPBL@
ottawa on	YUPBL@
otter	B?ZTBV
ottilie	E=]GGR
ou	k98%>W
ou par	]D?3EU
ouder	_<?BIP
our	HCFBuB
our account	l>,T<-
our agent	<G<EeA
our agreement	]UFJG?
our assessor	=FXFUU
our bank	b>7DY?
our book	TO@Z;>
our client	mI1;AD
our fee	cB@DPD
our fees	<@TLG_
our file	FcKNL@
our hand	aJKMLB
our invoice	VDEYB<
our last	9TA_EJ
our member	RESJX=
our new	A>CAd@
our office	I[ZEE?
our privacy	BFFFLb
our record	KT@Q?W
our ref	TQE=I]
our reference	AEEJNc
our standard	@jDDC7
our team	Y;X7BP
our term	aG91;Z
our van	ABZFa>
our variable	?cEFDC
our warehouse	;Cj;?@
our website	P@FFH_
ours	IXGF[<
out	CaIa=G
out .	B]<V1S
out :	?3V9Pe
out and	VTH5a3
out at	C4]S7Q
out by	5fUW5B
out december	=Kh9GA
out for	NO^Q?1
out in	4I?PUb
out of	1Y?s:E
out the	B<<^9b
out to	TNR>ER
out your	L>TJEV
out ⏎	U@>>?a
outer	fDF<KB
outpatient	B>LGMc
outside	_)0DZV
outside the	Z@HHVN
outside your	LH?K_=
outstand	["YZL"
outstand $	ZD@aB=
outstand .	SHB]L<
outstand :	:EYZG?
outward	@^?2<_
oven	K[W@R:
over	KcC:TK
over .	;fMGHH
over and	;?GIVb
over at	4abBA3
over christma	ZE:<Ca
over for	3Ha_C;
over from	QH7ZAU
over on	Ka:6JN
over s	?>Q@_N
over te	a?<;EV
over the	SI3L9a
over to	jJ9/?U
over £	<;7ab4
over ⏎	JVLLX@
overdraft	XQS1DN
overdue	dD/P6L
overdue :	cIDBLA
overleaf	aTK8IF
overmaken	k<9@?6
overnight	VKE?CY
overpaid	:>a]?3
overpayment	_B3bF7
overstay	]WHBD:
overtime	D=_?ER
owe	b-XV99
owe $	j:.RB2
owe noth	@BDaIV
owe us	FBP[V;
owe you	%Cy-:F
owe £	oE3QA5
owed	X)Nf-?
owed .	:G>fDA
owed :	^CDRI?
owed to	=Je@K?
owen	?ED?Jh
owes	QB^@G?
owing	W8/k47
owing $	bKEANA
owing .	FU?bC8
owing :	hI9BK>
owing on	L<AYIV
own	Ma;DZF
own .	?^@ZC7
own cost	EhLHL8
owner	TW4[7H
owner .	?GGHLc
owner :	B]</CZ
owner has	=MLFM]
owner name	CaFXM:
owner of	KP<]CM
owner ⏎	Y?DODT
ownership	D>LJLf
oy	D@MZM]
oyelaran	RQQR>A
oyelaran ⏎	QUOSA?
p	BYF;Dc
p .	?YTH@W
p :	@DFDJa
p a	Rj*I8<
p m	ZC<4;_
p o	Z7aFIS
p per	AaXED;
p s	KKV^N?
p ⏎	>UIGLZ
pa	3^8OCa
pa ⏎	;VCQDV
paciente	Y8<K@Y
paciente :	Y8<K@Y
pack	Mh#IL@
pack to	KW@^H;
packag	;W_IK;
package	5a2[a:
packet	?EHQb=
padlock	aRFGJ@
pads	?>MaCJ
paediatric	SY@BHQ
paga	K3PNXL
pagado	P>9aFO
pagar	a=@8CV
pagare	T;AWCJ
page	JH<>:k
page :	ACFGMb
pago	X1KX5E
pago :	G?YMDT
pague	dD>8Z9
paid	L(a~"1
paid .	Z<DG<W
paid :	PRI[E>
paid at	m77OA8
paid before	iLG;I;
paid by	O%EoA4
paid for	WCC]+Q
paid in	7KN_*Z
paid it	YGNQJ?
paid january	=fTR?-
paid on	FFgR5<
paid out	HFg9E?
paid r	a<8XC6
paid s	XBMUN@
paid the	X7H_@6
paid this	aLW<MP
paid to	HEaP==
paid too	=Ia=LR
paid up	9NKl/B
paid with	.EXf7=
paid within	R>O9B[
paid you	P9_H9G
paid £	a)LL3X
paid €	G8VY9Q
paid ⏎	NYGV+F
paiement	^7N-a:
paiement en	cFABED
pain	J;KMMg
pain ⏎	L>MPNa
paint	O;R@VQ
painter	:CGCDf
pair	3QVKWK
pair of	EaHIX=
paket	7;U=d;
palestra	6U>X=M
palestra ercole	9Y@M?S
palm	cBIHE=
pancak	>FGGDc
panda	RI;YCA
pane	bCFHIB
panel	6fS9Y7
panto	SB@EWO
papadaki	;R>aBQ
papadaki ⏎	9XDcDA
paper	IH&LBl
par	CJ8aMO
par .	@EBaHC
par chèque	[A;U@9
para	G_#KZB
para el	IN6^QG
parade	ID;B:f
paragraph	BGaIII
parcel	C9IWN[
parcel is	9DDZa?
parcel ⏎	SEWU>.
parent	a9>W&a
parent :	Z?FXH>
parent even	K=AB>c
parent of	a=<VEJ
parent or	]>NNKS
parent ⏎	R0KS;Y
pargeter	CdGKJ=
parish	X=P6NT
parish of	bRAAC<
park	Ag4[Q9
park badge	JP]HL<
park charge	T;=^D:
park in	R@JJ]A
park is	DDJLHa
park on	Q<JG@b
park servic	;QR?K]
park ⏎	[W9G6O
part	aDRD3S
part .	?P?Y?Z
part is	66];Fc
part of	aGQ8AT
part on	N=_>HH
part time	@X^EJ@
part timer	>DQUHT
part £	jC>8H@
part ⏎	KEFK<c
parte	UA?[F8
parti	@Q>WGY
participant	GaG@LF
participat	I=JH^W
participation	aIHJKJ
particular	N?KYMR
partir	8JPPaM
partir de	@@HBWZ
partir del	6RUWY6
partner	P9S>Ea
partner lp	:C_AER
partner ⏎	XB;=Ba
party	kJ5?;L
party may	@JKLLa
party of	aAEFHD
parvenir	hOA6D>
pas	ga,N?"
pass	4|C6O.
pass .	RQW5FQ
pass has	BO?dG<
pass is	:[B:VP
pass no	IaIGGA
pass on	Nf<B>8
pass to	cQ9<V7
pass ⏎	7p;92?
passe	:_>O7U
passenger	EAY;/e
passenger :	W5?M=Z
passeport	<]C=CU
passeport ⏎	@]FAEM
passport	EgE4*V
passport no	BcZFJ;
passport office	?N>>Ia
passport passeport	HcKHH;
passport ⏎	?^ESGF
passé	GZ2WL:
passé ce	VU:4SN
passé cette	T^GAI<
past	JiN)AK
past due	nG93DF
past that	@gIHJ<
pastor	M=Z?BX
pat	BI;VNU
pat ⏎	AQBaE:
pate	LZNZM?
patel	XF@LLV
path	T6B?Db
patience	<R>=^X
patient	UC5N;^
patient .	D=WHKa
patient :	DV/I>^
patient account	h?A=J<
patient name	=BL;Nj
patient ⏎	@OD?Df
patient's	L>MLNa
patio	a=?8U[
patrol	>[CA;a
patron	M<=d@:
paul	A_A<@P
paulo	E@FYGZ
pavilion	K:TGK_
paving	[BF=Ea
paw	@dJCE@
paws	RP0a?<
pax	MNN_O?
pay	t"_QW%
pay $	Y9LTS?
pay %	>T:[EQ
pay .	?FNZ4X
pay :	G@NUFZ
pay a	Ia;WIC
pay all	[KMaN>
pay any	_ZGFD<
pay at	t;?>U'
pay before	],3Fb,
pay by	~2"a9"
pay date	5@e@EK
pay electronically	aNGJNE
pay for	/YA0aR
pay in	a:P,YC
pay is	JTYGJ>
pay it	f9TD;G
pay no	]=BAZ@
pay noth	O8E?e8
pay off	eIA:KA
pay on	a1E_5;
pay online	u6;=B1
pay or	cFGDKE
pay period	7@m@H8
pay r	BD][E@
pay slip	>LcEIJ
pay the	aMUIX"
pay them	D>]@Ga
pay this	h=;EAC
pay to	E7^4F_
pay today	=OBEVY
pay until	8<SW]D
pay up	YHG<[B
pay when	F?@7<g
pay with	eG^6I;
pay within	X;V9BS
pay you	"@mYYF
pay £	b7QS7?
pay €	;GR=aZ
pay ⏎	;.ZZQR
payable	T'uQ(/
payable $	RC5aH3
payable .	4>Vc@J
payable after	TD9TFW
payable at	UDA^G6
payable by	Y67^=O
payable february	GCWX<=
payable in	TUX2=G
payable january	AHaDEE
payable now	TL?RKH
payable on	YOW#9P
payable r	jG:8H=
payable to	10w29I
payable with	L>f9E>
payable ⏎	HML:Nj
paybill	iCA<AA
payday	PB_:C<
paye	>=c<GR
paye ⏎	CEbCIB
payee	NE@BH]
payer	b;#W'C
payer :	A>5XBb
payer €	kBB5C:
payer ⏎	bFA@CD
payez	R<??a:
payg	MCL>Ga
paying	U??^X@
paying %	DaEJID
paying by	a<ISIJ
paying for	ZF@]@;
paying the	bNDEGA
payment	m"jb;"
payment $	MW0V<P
payment .	R5?m9A
payment :	WDJb=2
payment and	aPA=MQ
payment are	^VVAC;
payment at	DFaHLC
payment before	eAC>B@
payment by	c76V9?
payment card	]GJ?LQ
payment date	5En5I:
payment detail	?HMOaM
payment due	l7b::"
payment february	BFAbHD
payment for	lW/>>5
payment is	IGaRC@
payment made	9GY^CC
payment method	Y@PBJQ
payment of	T"JRYR
payment on	Y<VSB0
payment plan	j</SA,
payment receipt	?RIaMJ
payment receiv	_DHPK?
payment term	lEA;G<
payment thank	UL=7Ma
payment to	9ZcKCC
payment was	e:?7Z>
payment will	+MbXE0
payment would	CdFE?@
payment £	_1OW:=
payment ⏎	KY_B9B
paynow	a6]P4'
payout	,=t190
paypal	6UV]6>
paypal on	8aXU7:
paypoint	s;A0F?
payroll	M2bA9U
payroll ⏎	[VP?GB
payslip	.0tE;<
payslip ⏎	::^;GT
payé	F9]P7N
pc	7]?XR<
pcc	aVKLI;
pcn	<=IQ_L
pd	=BFZDa
peak	>_I<CV
peanut	a=BECR
pecan	eS@?9E
peco	^@?@FY
peco mutual	^@?@FY
pelican	b?<XB<
pemberton	>aEGHW
pen	=EJL_Q
penalti	X_?PG5
penalty	m</V@5
penalty .	DGE=^O
penalty fare	UMD@FY
penalty is	[>BWA9
penalty of	n5?>><
penalty £	gCD?F?
penalty ⏎	aAU@D>
pencill	WJ<?;Z
pencill you	<JFEEa
pendant	XXFIH<
pendiente	<9.oA4
penhallow	5[]8US
penny	V_BG:@
pensez	Pk>.>1
pensez à	XcB2A:
pension	0"u//f
pension forecast	HACAEc
pension fund	CDaHJE
pension goes	DGaJK?
pension is	HFaMN?
pension on	FJQZM@
pension statement	;B:@Ji
pension was	UHOYL;
pension ⏎	.8eH?S
pensioner	H;aNQK
people	MON"bL
people in	AB@=cJ
per	WLJHa8
per child	eDDECB
per kwh	^aA8E:
per lastschrift	1>5p?:
per maand	-^T:@J
per month	PJL7J]
per person	>GEIf8
per share	EAcDC=
per week	>a>FIW
percentage	=BMIOf
perderá	TaA:C9
pereira	P=]>AQ
perfect	a@HGIH
perform	P>CCCc
performance	FHMEBa
period	<nS.@V
period .	=WSELU
period :	YRYHF:
period december	8ZI7Da
period ending	:S^8JY
period from	Dd@FE>
period of	6lBRZ3
period to	B@I=Bh
period ⏎	^WP8BB
periode	K6a6<X
periodo	W(SY0<
periodo :	=9aY@D
perma	JUNaOA
permanent	2QT4YW
permi	DeGBGB
permi de	GgJGI9
permission	Ig@?FE
permit	Iu20.C
permit expir	S]JHB=
permit holder	FP?FJ]
permit no	GaLKM>
permit zone	?_FQD=
permit ⏎	4mEEF7
permitt	MM3Z8Y
permitt .	ET>bB=
pers	;;a>CQ
persian	aWA@F=
person	HJDKfG
person ⏎	UaNMN@
personal	O^1BZF
personal loan	KM4]8X
personal property	AbKILC
personal ⏎	_FO@NL
personalauswei	BfIEJ:
pesa	O>aV=1
pet	QE.[PI
pet :	TaJEM=
pet insurance	CML9Mb
pet plan	PY<XE7
pet ⏎	DGNGOa
petal	V@@aP/
petal jaya	ILMeJ<
peter	5@BW@c
petersen	BTF@H[
petersen ⏎	EVG@IX
petersham	WL;LAS
petersham property	ZP=OCJ
petit	KOAX?O
petrol	cDJWF:
pets	NS@Q[D
pf	>Ah?@5
ph	H>KQLa
pham	[@@RGF
pharmacy	H_8I5S
pharmacy ⏎	IP>Q<Y
philippa	Ba:YU4
philippin	KcLLM=
philomena	[L:;BW
phon	T>?;?c
phone	QAW6XR
phone .	VLTQ5I
phone on	]DQ<V<
phone or	^TE?F=
phone the	X@TDJR
phone us	AD^?JW
photo	JSB7H^
photo id	W5N>>a
photo of	>PFGJ]
photocard	<oC>D5
photocopi	a?CEU?
photograph	IM9N>]
photography	aKBD>Q
photography ⏎	aKBD>Q
physio	Q=];DX
physiotherapy	]?A<Aa
physiotherapy ⏎	^AD@BU
piano	QW387a
piano lesson	aEFTG@
pick	AHh=AQ
pick a	:hABL7
pick it	LOaE<=
pick up	H)hH6V
pickle	HO>aBS
pickup	<LOZSJ
picture	V:[:QR
pie	B?JK]O
piec	]YD?GC
piece	^BYDH?
pier	[[B>HB
pies	<HBDR^
pike	]P:UB>
pike ⏎	KZFXL@
pillai	DaJIMD
pillow	PDIHa@
pin	CKQ9XX
pine	BOQ@TW
pink	_TM5;J
pinnacle	VPLSJ?
pipe	J/WM6a
pipe ⏎	JBY[I:
piso	P]?V?3
pitch	_TX8J(
pizza	;5?Rf9
pkw	HEDAHd
pl	JQFAEa
pl ⏎	?WMHNZ
plac	QOB1h4
plac .	BbMJKB
plac for	Q@YEXC
plac on	FaJKI@
place	IYE'?d
place !	W=?Y:R
place .	L_T+:U
place has	;:EFHi
place in	K^9<<Q
place of	5SBAQ]
place on	a>7:VN
place ⏎	;a@AEW
plain	eFIHI;
plakette	@e?AB<
plan	[X5L:S
plan :	fK.PJ=
plan and	?OIA[Q
plan at	@QJ_M<
plan before	IcJHLA
plan by	CcBFDA
plan carri	[QD9ES
plan discount	[]KJO>
plan for	TM8L@U
plan is	PC>]X2
plan on	ZNFA<S
plan paid	L<<<Kc
plan renew	V8?RHX
plan will	[R<UF6
plan year	IES@La
plan £	XcA:?A
plann	%3+a)y
plann for	<2=c8]
plant	Ra3WO*
plas	eEDJG<
plaster	FG@bA>
plastic	G>GUU[
plat	aUA@IP
plate	aQOB/E
plate ktr	QID>KZ
platinum	aKI?[A
platinum card	[HI;[F
play	=b9T5P
player	;^>GT9
playhouse	AU=U_6
plaza	]E,@VP
plaza .	_EF@FO
plazo	S<7Z;;
plc	7VYAHZ
plc ⏎	8SUEH[
pleas	=E]H>^
pleas to	=E]H>^
please	hE2A6c
please !	WA:A@]
please .	ZE+C._
please accept	;a^<E5
please apply	@iHGI4
please ask	AbIALB
please be	@RIGLb
please book	;O@AAc
please bring	bR=:FI
please by	hFE9EE
please check	MH4JIa
please clear	Fa88BZ
please collect	P;E>@a
please come	GOJeQ8
please disregard	CG>hI;
please do	B:H[Ba
please don't	J>Jg:G
please fill	AHKMNa
please hand	_X>BEC
please have	N?HEUX
please ignore	8BXeK:
please leave	_OA5FT
please let	_H0=Ca
please lodge	W=TB@S
please make	WDFXI@
please measure	AG^>FQ
please move	@EHHKc
please pay	~,%*.(
please put	JFBbI<
please read	AaOLNL
please remit	lC9>F<
please reply	??HL[Y
please send	T?QNWF
please settle	gGH=H<
please sign	5D=DGj
please take	@aa>?E
please tear	<FGeMC
please tell	<UGEDa
please wear	[KLTK:
please ⏎	>PNMOa
pleasure	;L:SBb
pleasure to	CO>?Ha
pledg	f93X42
pledge	f;4S57
plenty	X?IFRU
pllc	JCY=KU
pllc ⏎	JCY=KU
plot	ZA,W+[
plot :	AFKAMa
plot b	aY>K>=
plot goes	MTH]J8
plot no	J>XKNX
plot that	HGJ?M_
ploumazec	QVA9YI
plow	aIHIGB
pls	kI)D2I
plug	;<B^=b
plumb	XaCOF6
plumber	R;<BGa
plus	VYV3K@
plus r	]IH=RG
plus rien	8KB]DR
plus tard	ZFX"HF
plus vat	cHAGFG
plus £	[FZ@E=
plus ⏎	J_@?U=
pm	G))QHu
pm .	L#.XOa
pm on	LNA%Gj
pm to	c@CB?M
pm ⏎	D;C_EZ
pnr	B>C<Hf
pnr :	DCGAIa
po	NY;2Ca
po box	J_?>HX
po ⏎	[JE=JW
pocket	YT=ABV
podrá	=ZA[9<
point	HK?VYG
point .	HaDD>=
point ⏎	QGFaD;
pointe	[?^<B8
polderzeker	A_C;JQ
poli	:a?9FX
police	Ba>[KA
policy	Qc@P49
policy .	>aVEKK
policy dd	XGX>M@
policy for	XVKBI@
policy hh	BXJYO9
policy is	HaF5LY
policy laps	a?JFLH
policy no	SYLVF8
policy number	3k;:HI
policy period	>mHFK3
policy schedule	AfGEI;
policy will	WM=SIK
policy ⏎	K_UKE6
policyholder	IdHG@>
poll	6Ca;Hb
pool open	]?<VA:
poor	<VY@a:
pop	^IS<7T
pop it	mN:;<5
popcorn	@XE@]>
por	PVNJT<
por bizum	k=>7?9
por su	S>8UY7
porch	SZ;;GW
port	PN<aZ"
portal	KZ6@>W
porter	E]GGY8
portfolio	<LC?Da
portion	_BQRH:
portion with	gLOMO9
porto	V6A=;b
portrait	JA=YUN
portugal	WZEBE<
pos	?SIeHE
pos :	EZL^I=
position	6@FCFm
possession	AkDBD<
possession of	FdKFI;
post	4EXU[M
post .	I7S]<W
post by	SCaDJ@
post it	69@a@f
post office	XWU58M
post on	W>W;FU
post the	@U@BQY
post to	>BcCAO
post ⏎	NWLWL?
postage	:@[Ja8
postal	9DX?Ia
poster	J<<M=[
postmark	iE;AF@
postmark by	bL?FJD
pot	DP,WKa
potato	<CBMSX
pots	TA>7N_
pots example	JLN>K[
pottery	EaHY,H
pound	Z8?N_D
pour	:B>JeY
pour la	MQ[;U;
pour le	S+JM-a
pour toute	KPA:a4
pour un	NP@8E[
pour vous	bTIAG:
pourra	Q_DAE<
pourriez	Y@D:Ba
pouvez	[DE>EU
power	NCQ[J:
pp	<FCJ_Q
pp ⏎	AAHEaM
pq	?BHAJe
practice	dX057H
practis	;mB@A5
practis certificate	FbMGI@
practise	CaLIMC
practitioner	FJ@CKa
prairie	NWaH5<
pre	2QCRdC
pre select	?BECd<
preciou	dW7>F6
prefer	[F?KDW
prei	0D66a[
prei .	<]FF]:
premie	9V<YDM
premier	F<QZZ2
premio	=B=CcC
premis	Bh8PCD
premium	fW;I<8
premium $	aT@>FG
premium :	IWTWK8
premium due	COXYN?
premium for	ZMLRJ@
premium is	ZJ?VI>
premium notice	e:HDLA
premium of	i/:MBU
premium receipt	>OJaNC
premium £	Vb==F>
premium ⏎	?fJHL>
première	>VHCFY
prend	LcA8B@
prend fin	>eC;CC
prendra	@VFXB@
prendra fin	@VFXB@
prenom	LeMLL;
prepaid	(bJa(D
prepaid card	>Za;=@
prepar	^S:7NP
prepar for	XFB>JY
prepare	J<Y@YF
prepayment	cA;Y9F
prepayment meter	cDICID
pres	T9_<>>
prescription	?a6R3P
prescription ⏎	GcIEI>
presence	<;FEFi
presence of	A?JHKd
present %	GaIJEC
present .	;SCbHF
present :	?LIIL_
present cover	QLGFa>
president	FNBCb?
president day	HAAAc=
pressure	7D<Q?h
prestige	AHHDLa
previou	j>L4EV
previou balance	aH?HLD
previou read	gGLFN:
pric	0J6Ao<
pric .	@[ED=Y
price	,83=~<
price $	O8=7Od
price .	4c=7^*
price :	T2<CSb
price amount	aHLVL9
price disc	LNOaNA
price for	JN:O]7
price good	9>FCf=
price held	>B=Bd>
price is	C6UiSB
price of	<@I4p,
price €	;8B<Vc
price ⏎	8=>VYT
prieto	<_[;F9
primary	T9-S5a
primary school	B>;aIV
primary ⏎	N<@Q=a
prime	C7aM:P
prime d'activité	:Ca@AY
primer	N>WRIJ
prince	HCEbE;
prince regent	HCEbE;
principal	ZZ-G:L
principal and	Z[@CE=
pringle	RGCU]9
pringle born	=LHV^?
print	=O>CVb
print and	E6[DI]
print on	VV@JIH
print ⏎	[=FFHY
prior	^CE@Fa
pris	[HS>JF
privacy	HBFFLd
privacy notice	E@HKMb
private and	GaEDID
prix	VY?:V6
priya ⏎	:LFTH[
prize	Q+lBO4
prize .	[@DUCD
pro	fS,KG7
probate	Y@[6?B
problem	35=YZX
problem at	@9E]BR
proces	aBT=IG
process	>PR,Xa
process .	?@Y;F]
process your	EMIDOa
prochain	D6BT;a
produce	@T^LHE
product	.VPOA_
product :	DND]W=
product recall	?D^@GV
prof	FUD>:a
prof .	FUD>:a
profession	IaLLME
professional	[ZA<AI
profile	;E<]WA
profit	JCX;ZL
program	;UN]KG
program .	CLKbNA
program ⏎	F[WCA?
programm	:]@7CX
programme	8ADE<h
project	RY=BZE
promis	cS=:9I
promise	-aISRD
promise to	<YJHGZ
promoción	9;=Ah:
promoción válida	??@CcB
promotion	21<Mn5
prompt	DEJaMC
promptly	7D^aGB
proof	CWFL1a
proof of	.WSQ@W
propane	aA<PR?
propane ⏎	ZA=PS@
properti	@WKTJQ
property	IaU<BN
property $	DaKJLA
property :	FRS?GW
property id	?=RcHB
property management	TZB9ZF
property partner	aP?TD5
property rate	dNMAP@
property tax	D9c]<.
property ⏎	PL?BKZ
propietario	L85a<U
propietario calle	Q:9S?X
proprietor	9fI@EH
propriétaire	=OBTGW
prosecution	S7F>ZZ
prosser	I[[GJ<
protea	HD9PR]
protect	Fa5>OM
protect .	]MCQC1
protect up	=aBBEW
protection	<_B9ST
protection is	=aA:BZ
protection ⏎	?VHGDX
provid .	PVVZ9,
provident	9GZ<YQ
provider	=STHCU
provider .	?TF=G]
province	@SHHIa
provision	bIKLC<
provision sur	[@EXB=
provisional	@FJJIa
prämie	4]aGID
préfecture	BXE@BR
préfecture de	BXE@BR
prélevé	:E>fHA
prélevée	VCCaH<
prélèvement	n53P;.
prélèvement :	THIVK>
prénom	AaF?AK
présentation	@PA?c7
prévu	G7g*6T
prévu le	C>i/==
próxima	WV?RA8
ps	>FGUEZ
pt	KIO;T[
pt ⏎	M[UMM@
pta	-<4:Wm
pte	WPa8BF
pte ltd	TQa8DK
pty	9MXL[K
pty ltd	9MXL[K
pu	@GGFXY
pub	>HIJFa
public	VXDLK@
public .	eT=;?7
public auction	eEF@LB
public library	J?ScA3
publish	[H?CCX
puchong	MOOaOC
puede	eL2C8H
puff	CEaDGE
pugh	aAD?[G
pull	Y@=aE9
pump	YO2;4]
pune	NVSK>J
pupil	L2::Xe
pupil :	NAHDIa
purchas	Qa-a2B
purchas .	JT=P=Y
purchas ⏎	@DJaLK
purchase .	aE_:B6
purchase of	bZ6DE8
purpos	?VEQIX
purpos ⏎	H^IWK?
purse	W>Z=AO
put	PTX5AH
put $	d@B>HE
put in	[LT?DE
put it	R:cO9G
put on	bDY4H@
put right	CaHJ?N
put the	4VQBYQ
put you	RH;9?b
put your	9N[>=Y
pvt	S>LAM^
pvt .	EAHIOc
px	;IW[MK
pym	]VL>E<
période	S@ZOD<
période du	LD[QF?
póliza	Q^8R:3
póliza de	VH<WB?
q	I?Z3aQ
q :	OASEZ?
q ⏎	N7EBWa
qn	>[EBIN
qt	9;GILk
qt ⏎	=CJHOf
qty	RAES?]
qty price	>JGTAa
qty rate	RGL?L[
qty u	JLOaOD
qty ⏎	_KMaL1
quai	IDFaC@
quai des	IDFaC@
quail	OHBaG@
qualify	=QOPOT
qualify for	DYLXG?
quantity	gDKJM:
quantity ⏎	dHNHO<
quarter	q"LK?-
quarter ⏎	[;2V=U
quarterly payment	=dR>K:
quarterly ⏎	CWG?XB
quatre	]CC>XB
quaye	aIEJIB
quayside	a<5>Ba
que	XUOT"3
que el	QL8NEW
que hacer	7;aX?:
que su	H[:W@:
queda	L5.m<6
queensland	M>JZVH
queri	N>EaGA
question :	aK>@LU
question ?	BSR]H0
questionnaire	;9CFEl
queu	@fFAF<
qui	9WE^A>
quick	Fe6KBL
quid	QBS[B;
quiet	IK:WXM
quiet .	?@CSWa
quiet word	bGIII?
quillfeather	N]UFK=
quiroga	<]C[E;
quispe	IA[@ES
quit	VH>UAK
quittance	L@>^CI
quittance .	^HK@LJ
quittance de	<FCeH?
quittung	9=8i?8
quiz	3HBdEY
quot	U@V<XD
quota	QMDYJ<
quotation	35=5g[
quotation for	9=E@^Z
quote	;?U0m@
qureshi	EEIJNa
qw	JBLLNa
qw ⏎	JBLLNa
qx	W>S0;a
qz	SI?VIR
r	g*WaF3
r .	WWT@*G
r a	U<EFVS
r before	a<P:E;
r by	]?@WG<
r cr	9MDgN=
r for	e5UJ@7
r in	ULK[T1
r l	9?aaB<
r on	j@D?G4
r payable	=A_A@U
r r	U=[D:M
r receiv	HEAbI>
r to	]U><HL
r will	ZFY;GD
r ⏎	j*<cO.
ra	MFV]A4
rabattkarte	DaIFEB
rabi	:_?D=T
race	Q=>b=B
rad	M;VKEW
radiology	U@FVLO
raffle	G=N86d
rahul	F?SD]K
rahul sharma	G@SD]J
rail	=SMAVW
rail ⏎	BO>>aV
railcard	=l=77T
rain	G6U@UX
rais	UHBI:Z
raise	X>]DK<
rajesh	^OF@U@
ram	GB?KMa
ramp	=<ED?g
ranch	8>]TCO
ranch partner	:C_AER
rappel	ROY4:O
rar	MMObN@
rata	PBa6FJ
rate	jRc#8?
rate $	_Aa;G9
rate %	_@3/9a
rate .	aEC@BZ
rate amount	XDM8JY
rate and	bJC?MD
rate at	GaIJEC
rate clearance	BMVaJ;
rate is	;cBXI:
rate notice	]>U@H<
rate now	HaHGHC
rate of	Ea<;TJ
rate on	AbFHCE
rate p	=bW?F>
rate €	VDY=EC
rate ⏎	VON:DY
rather	WMS"AS
rather not	M@aDIS
rather than	YQR79P
rattle	CaLLEA
ravensberger	;ZU=FV
ravensberger volkskasse	;ZU=FV
ravi	UBCP@X
rawcliffe	e_B"E<
rawcliffe ⏎	Te8"MI
ray	gMWI/"
ray :	aBY@B9
ray ⏎	ZKY;D>
raymond	Pa=::S
rd	^J%IMT
rd ⏎	Y==LMW
re	GOP_@F
re :	FOVd3>
re ⏎	@WFaIJ
reach	Q<V<J[
reach its	;aA?DX
reach the	@J1W9d
reach us	u*"I1L
reach you	,:qAa9
reach your	5=cJUG
read	SP7LEW
read by	]<B=I_
read current	cIMHO>
read date	bJKBNB
read on	W=RUE7
read the	<?@@Vc
reader	'LNZa=
reader ⏎	2V<XPL
ready	X2-aDU
ready .	JJ/I0f
ready for	T@Y9CM
ready on	KI?^GA
ready to	ZB8?UT
real	B[4E;]
real estate	RaAVK;
real tree	AJGFFa
really	MNM;]I
rear	EJ3bW?
reason	NQ4QTQ
reason :	@P@^IJ
reason for	EGK@Na
rebate	5-rTE%
rebate ⏎	?Ig>JB
rec'd	N>;a7:
recall	a1L,;[
recall :	>:U@Ic
recargo	ZC;TA>
receipt	""H~?G
receipt .	9I8Z=Z
receipt :	ENJfK=
receipt date	?AIbNK
receipt for	96If<S
receipt from	CHAd@A
receipt no	*:QuA4
receipt of	V5<VGW
receipt ⏎	"7"~6T
receiv	G"H~/@
receiv $	aBGWC4
receiv .	[5a'UU
receiv after	cLA<JI
receiv at	:HYZJJ
receiv by	S50h8E
receiv dec	BJ>bFA
receiv from	&81mAY
receiv jan	@C:hEG
receiv january	5BYY9^
receiv on	<>MkC6
receiv rs	BE>gM?
receiv thank	jG>FK3
receiv the	aEG?HQ
receiv with	NA8f>4
receiv within	hC??NA
receiv your	H2J]?a
receiv £	H?]=DU
receiv ⏎	P4[V>E
receive	AJbFX<
receive a	DCHIaG
receive the	NS[FK?
receive your	RI>PWK
receive £	IDaFS:
recepción	K?CUFX
reception	WP16GX
reception .	O??OWS
recevoir	=N7;aW
recevrez	@De>B>
recharge	Hd/4RL
rechnung	a&#g(1
rechnung vom	F=;i=8
rechnung ⏎	S74^94
rechnungen	?HZHMU
rechnungsbetrag	b?3Q9E
rechnungsbetrag €	mD;1=D
recht	^CT5FA
rechtsanwältin	[=PCIA
rechtsanwältin dr	[=PCIA
rechtsschutz	?YCVK8
rechtzeitig	Ls51@)
recibido	a@<VI>
recibirá	6VW;BW
recibo	D"@l1J
recibo de	C1Oc<K
recipient	7aUE=R
recipient of	BM]?OZ
reckon	c28UV5
recliner	@FY=aD
recommandée	KdJDI;
recommend	>KI^KR
reconduit	;XA5EY
reconduit automatiquement	EFD=Ja
reconnection	^FG@FQ
record	0^OKGT
record .	;LZ^AJ
record at	a?EAKQ
record date	<HdCKD
record for	:ZI]MC
record number	J@NMN_
record of	;DZFI^
record show	JM88V^
record ⏎	Eg4B:C
recover	A5]aA5
recovery	aJZ6E8
red	CV6fI@
redeem	2X0Od5
redeem by	6<6Rg>
redirection	IbCTG7
reds	?B@Fe?
reduc	R;LI]I
ree	EJIDFb
ree ⏎	I?LEKd
ref	N<?X?^
ref :	INL7Ra
ref ⏎	S7QKAX
refer	bNBQH9
refer to	XVGUJ@
referenc	C@NK]P
reference	BD@?Ho
reference .	N];[B2
reference :	14?7Ys
reference k	>=a=KZ
reference ⏎	O:HRMa
referr to	EaLMNC
refill	3R9Y<^
reflect in	^MJJL?
refresher	U^E?=H
refund	"?~DE<
refund $	;>kGA<
refund .	5a4W;I
refund due	=IYEOZ
refund for	BKcJJA
refund is	@FTHM[
refund of	/4HaaQ
refund or	<QG^DO
refund the	X@]=ID
refund to	:Aj:B@
refund £	BBZ;NV
refund ⏎	6?dREE
refundable	M@TaU@
refundable .	KAHcM=
refus	RaAOH?
refuse	Y]<R?-
refuse r	[LGQM=
reg	TQL[G9
reg .	NS@JQQ
reg :	TWK[G;
reg ⏎	E[GaJ:
regal	EWHB[@
regard to	b>LJIH
regard ⏎	>U@POU
regd	Q^LGL?
regd .	R_LGL=
regent	HCEbE;
regent hospital	HCEbE;
regional medical	fILFM;
register	4Z8J-l
register .	Q[JSL=
register addres	I>I[KV
register before	JUMJX@
register by	6:YD;f
register in	;JFRLc
register no	HbNEOD
register office	6WFEFa
register through	JaMIK@
register to	EcIBDE
register ⏎	ATQT>R
registrar	:ID@Fg
registration	Mk/MJ<
registration :	X7LCKY
registration district	K@NMN]
registration expir	=aKXJ=
registration mark	IaMMM<
registration renewal	a@DWC9
registration ⏎	=XDSAR
registry	W4E[7Y
registry ⏎	UN<ZAH
rego	b@CW;9
regret	Q8WXBJ
regular	@Q]WJ=
regular ⏎	PI]KN=
regulator	9^EKCU
rehearsal	Q6;;5i
reihe	>V>[JH
reimburse	XA]4V9
reimbursement	:]]BIE
reject	SaYLB6
reject the	Ea[OB8
reken	N<aX4%
reken .	/5lJC8
relai	RAB=H_
relat to	IEONNa
relation	[BO:DW
relationship :	HaMLNB
relay	LMO@Pb
releas	<7ah7B
releas .	@E[aI;
releas on	C8YYCM
releas to	PRa;G@
release	M4[F^C
release the	@HaGNH
relevé	C6UY:T
relief	2PcMQH
relight	H?DKGb
relight your	H?DKGb
remain	aW&Q>B
remain $	R[8D?7
remain balance	W=BSDN
remain clos	@TCEGa
remain in	Q^F=GL
remain £	fF?EC=
remainder	hQA>F9
remark	CaHBDN
remboursement	6>p.=5
remboursé	;P_;T8
remedio	8U>RCV
remember	dW;19K
remember the	_ZD?>8
remettre	a?C:GT
remi	OEE@ZR
remind	fY9;@2
remind you	[]>BG:
reminder	_Y/S)G
reminder .	TaA5BL
reminder :	S@A@L_
reminder dated	;K@eID
reminder from	[ZICK=
reminder notice	aMK?OJ
reminder of	T:W;HZ
reminder that	:SCfD8
reminder ⏎	ac84<=
remise	<J?=Ff
remit	s71D@:
remit by	kC:=K>
remitt	I:Ua>3
remittance	A;i1DN
remittance advice	1Ck7GD
remov	FR:j;)
remov .	4ZAdK;
remov from	QaIPM>
removal	Z9:;]6
remove	CgG?E=
renault	?UD=HX
rendez	CW@>@[
rendez vous	CW@>@[
rendre	E=T-0e
renee	CI]@KX
renew	.}"K%N
renew .	UO:WAJ
renew :	JPM>JW
renew and	YPFWC2
renew at	9kJE?8
renew before	<aKBY<
renew by	YV<5<Q
renew for	9aER?T
renew is	AlI>A3
renew it	Bi5@@L
renew on	>=5DTg
renew online	8[A?JX
renew principal	@WDGHU
renew soon	Z:CZJ<
renew your	;_E]D.
renew ⏎	GaMECB
renewal	Md,X0>
renewal .	QaGDH9
renewal :	5jCTC2
renewal date	2aA7FU
renewal for	ALB_>7
renewal invitation	[BB9@[
renewal is	>aI>FW
renewal notice	IbDRJ1
renewal of	YAK=MY
renewal on	ST?JGN
renewal premium	RUAYI;
renewal team	DTKZO<
renewal ⏎	iHD?C5
renouveler	FbK<CB
renouvellement	:^C9CP
renovarla	9fEBIA
renovarlo	:b=7FP
renovation	TFa=C9
rent	x;7L"D
rent $	N7@[FS
rent .	UG@<IZ
rent :	9aDCJP
rent a	a<Y5D8
rent account	O7SLEU
rent book	KIA]F:
rent for	[-6[;H
rent is	nG<.=B
rent of	VR3a>2
rent receipt	<E>jJ6
rent stay	65@?Go
rent will	@HHCMb
rent £	jV=1;7
rent ⏎	MV?@EZ
renta	AY@ZD=
rental	GVM[3G
rental agreement	@J;ZH]
rental of	OaBDH?
rental ⏎	jAC8F=
rente	J=d4?=
rentenkasse	WAW=HD
rentenkasse mitte	WAW=HD
renter	>f?AXI
reopen	6?:=Yh
rep	VIQ:BT
repa	gCE9GC
repa à	aKJELJ
repaid	V9CUDX
repair	B_G1Ka
repair .	9RAEYS
repair or	V^OMP?
repair ⏎	XO@XCE
repay	[4F];H
repayment	u;0C@<
repayment of	o;8;?5
repeat	@TF=RX
replac	nN,41O
replac .	UO?<A[
replac by	aDF:MR
replac the	U9FVEW
replace	[_?1LD
replacement	_PL?/M
replacement $	SWH>EP
replacement cost	cZG>N7
reply	4:PAeb
reply .	=MV8NZ
reply by	9@DEa]
reply to	L=E]AV
reply y	9EED^a
reply yes	?THGVR
report	<I8C0t
report and	a>:YG9
report is	GMHCLa
report to	>Q>FJa
report ⏎	:1CFFo
republic	E^G1PM
republic day	8::>[a
republic of	C[C?@R
republic ⏎	IcW?I7
republique	ARD=EX
request	5'Nu-Z
request .	9@RXDV
request :	a>C^J>
request for	57LQBk
request of	I@IEMb
request the	>F@ZG[
request to	M84f;U
request your	V>;^IG
requir	=TSaPB
requir .	/<WY]Q
requir to	VO<ZHK
resale	=ZCG[H
rescue	OV7_<@
rescue ⏎	A[AaB8
reserv	a8<;SS
reserv for	a<HGY?
reservation	Y:X4AV
reserve	A73HeW
reserve fund	PI<PJY
reserve your	@GFHb@
residence	9W@<Aa
residence permit	LbLMM@
residence ⏎	H@MIMd
resident	>aB?<Y
resident :	MaA[D5
resident of	<7;AEm
resident permit	@^WCI>
resident since	L]NMN>
resident ⏎	;TVCGU
residential	FXGK=X
residential home	>EK^LR
residential lease	=dLJJ>
resignation	>8BhC<
resolv	aHBYH:
resort	=>GEaR
respect	RTMTF?
respect sir	>ZUTK@
respond	>CDBdB
respondent	I=Z=9[
responsibility	SE;8Ec
rest	n=BC@D
rest by	dI?FGB
restaurant ⏎	ELaOK=
restbetrag	ZD4W6@
reste	Qa#S*B
reste dû	RA7[D<
reste à	T<>VC<
reste €	_TB9E=
restrict	eEHDLE
restrict without	aHJENE
restriction	6EIIAh
result	3HN<Ap
result of	FEKJNb
result will	9<AEDi
result ⏎	=N[VKC
retail park	a@HHQE
retailer	C=FB]Y
retainer	dB;NC8
retard	ZCT=CP
retest	KQBB<Z
retir teacher	_U>GV;
retirement	(NE3@s
return	ADW@:c
return $	cK>IGB
return .	LIMJ3a
return :	W@B@KW
return by	URKO?L
return for	AAH^?Y
return it	@8aUFU
return of	7CW@Gd
return on	?E^HKO
return receiv	>LbFKD
return the	:JZ9QX
return this	[8>C[O
return to	1XXP[B
return your	EC=YKW
return ⏎	2bI87Q
returnable	KLMeMB
rev	G>@U@a
revenu	5=W6@h
revenue	S2YKSN
revenue custom	QLI8Ka
revenue ⏎	NYXXE5
revers	;?bVDA
review	CIPG4d
review .	XFT?MQ
review in	LBA@Kb
review of	VYTDL;
review your	HNYXK6
review ⏎	:IX[HL
revis	NDY=KS
revok	>@B=Gg
revoke	?>JHJd
reye	hR;:@?
reye ⏎	^O>@BN
reçu	8*<s0N
reçue	5MAhC8
rhiannon	8]W=GJ
rhône	@EW:JY
rice	=BObCV
ride	=^U<Z2
ridge	X35Z=M
ridgefield	F]K;MU
ridgeway	X?FGOP
rien	+Y:e:E
rien à	39@hEP
riesl	NNDaF>
right	Q[S,+W
right .	KY7NCR
right away	^LFEJ?
right to	Xa;8@R
ring	FX7"Zc
ring .	7Q[HFV
ring before	La8DU6
ring by	AHDFb?
ring me	OWLKV@
ring road	B=IE[Z
ring the	MZ>C:U
ring to	>=EGEd
ring us	XZH85L
ring you	Q;=BaX
rink	SAC>D^
rise	PRKPY9
rise ⏎	7^@ZBL
rising	N_NMO@
risk	aMA@FJ
rit	C?GQD^
river	FI4Q>a
rivera	=FMZN_
rivera ⏎	=FMZN_
riverside	<SEWER
rm	6JAxJ?
rm tax	KNNeN@
rm ⏎	7LAuJ@
rmo	KLNdK?
rn	>]SaAA
rn ⏎	IaGXF>
road	BY&IGa
road sheffield	IDKJMa
road tax	<ZG]I?
roadside	@ZFMDN
roadside rescue	C_GNG?
rohan	BGa>IB
rois	J<<7XZ
roll	@YFMOR
roll no	[;HGLT
roll on	@TKDKY
roll over	/YXaT2
roll ⏎	UYHLR>
roman	8@CC[Z
rond	GI_P8E
roof	H;H<_Z
roof .	h@D;:E
roof ⏎	<TVO[4
rooftop	aW9CX9
room	SQ<EIU
room :	OFE5Nf
room charg	?IM?Oc
room from	YAHJV>
room is	Ia?DID
room ⏎	BJ6eBF
rope	QL?WER
rope walk	TP@ZI@
rosa	XE?QFS
rosalind	:dZS>7
rosalinda	@aG@CL
rosalinda d	GfJKG:
roscarra	XWODI9
roscarra county	_?WFK>
rose	X455aP
roster	@RDBA]
rota	4?9P8m
rotterdam	@?HIaC
round	PZNVO8
round .	DOLZa;
round adj	KNNeN?
round adjustment	JKNkN9
route	R360]a
route :	<=G@aU
route ⏎	DFFBNa
router	I=Ca?S
rover	;JaaA7
row	KX0b4H
row f	^UAR=3
row k	4UCa@K
row whitby	A]LUK?
rowan	Oa8;5R
rowe	@aAIJP
roy	aKHEMH
royal	KZ8[<B
royalty	:Ii?B<
royalty statement	:Ii?B<
rp	FEGEHa
rp ⏎	HBG?Ib
rr	;B?P@b
rs	~.X<L"
rs .	oBT>E5
rs for	bEE?GD
rs ⏎	j4R<M5
rt	S>YUAJ
rue	962RMl
rue des	=8;HTe
rufen	?d@DI?
rufen sie	?d@DI?
rufu	[UBC=P
rugby	6RFVWJ
rui	_C=UG9
ruiz	[UE@GF
rule	jS/H2D
rule .	[X@WE7
run	T@W0A^
run of	<Jc@J@
run out	ID[8Aa
rundfunk	[C9XC:
rundfunk ⏎	[C9XC:
runn	<aUBIS
runner	QAU@PU
runs	Ez-KH7
runs from	ZE5]4U
runs out	&~04F.
runs to	BI5T[Q
runs until	FR>X?Q
rupe	6OO^IN
rupe twenty	EWL^M>
rupert	UTWCD=
rush	VT@A=T
ruth	<KRVTO
ry	K^NWN<
räumungsverkauf	A@BEb=
règlement	m8;C==
réception	S=BaI7
régie	]C9QE=
régie des	VI=UHB
régler	g25WM(
régler avant	c>?M<8
réglez	QAB5_B
réglé	8<JcV3
réglée	J<=bC:
régulariser	iBD8G:
république	>WFFF[
république française	>WFFF[
résidence	BYUP@=
résidence secondaire	Ja<UCC
résiliation	>6>d?Q
résilié	_8;Z>6
résilié .	f@A7AD
s	FOLQ;_
s $	_A^V#+
s .	BUBH9_
s a	K78OS^
s d	QLFaL<
s l	7C[:ZU
s p	V6:XDH
s'élève	_F@UD<
s'élève à	_F@UD<
sa	APGdCH
sa ⏎	Y>OKMN
sacco	g<O5:=
sad	MO@XGL
sad but	XQE@GT
safe	4OUa9J
safe .	I2Q]CU
safe travel	?SD]J>
safely	?@_AEZ
safety	9l0.CO
safety check	F=D?Hb
safety record	8nB>D6
sage	PGW<JP
sahyadri	;R[M@O
sahyadri bank	@Xa?C@
sahyadri co	>DRYJU
sai	bKJHM;
said	s9AM#8
said .	V;RZ?2
said no	bRDAJ>
said you'd	UXDQ=;
sail	KU4E[L
saint	[;0F4a
saint aubrac	aXGAJ=
saisie	Z:HUCF
sal	BaK@GU
sala	?_BOEF
salari	:CTDHa
salary	7-r<6W
salary is	>NbAIG
salary on	M<_MH8
salary £	ELDGMa
salary ⏎	<AV>Fa
saldo	Y'QL1M
saldrá	:::[Aa
sale	A)]Bs3
sale .	aDW8;K
sale and	Z[D>JB
sale deed	BBHHKc
sale of	PFY>AT
sale rm	LKOaOC
sale tax	M@OZDK
sale ⏎	E79M_N
salina	DDF9Me
salt	=TN>S[
saltmarsh	aO?A@P
salud	AIFEGa
saludo	1Q_RAC
same	GOAE7i
same .	;<WOH_
same account	Y;[3IV
same as	QbANE6
same date	CeE>J9
same day	^W=SC=
same term	J?LMOc
sampl	F?VDI_
sample	AY?6TR
sample ⏎	<aD<>P
san	O>34<n
san francisco	AGFHLc
sanction	@X[AKH
sander	P9R5=c
sandhu	>aXHJ;
sandy	YX8SI=
sane	MMOiO8
sanjay	9JZ<=a
sankt	[]I094
sanne	7O9J=_
sans	QX-EUE
sans frai	L<A@La
santé n	<ZHCKS
sanz	=P[9KS
saoirse	[D;ZP?
saoirse ⏎	Y;>?TM
sars	bF<EMK
sas	[MOUO@
sat april	[;?aH:
sat dec	Q@BZAN
sat feb	M=Z?<V
sat jan	P5U,F_
sat january	>DW<ZP
sate	GBMLLa
satisfaction	;H?eIE
satisfi	PRD_I=
satisfy	AcMBLB
saturday	H%JD[_
saturday december	f:K;6M
saturday february	9>AAUa
saturday january	D9O4Pa
saturday march	NRAAc9
sauf	eRD7C9
sauf erreur	h?F:F>
save	=9,>|/
save $	@CGI^H
save %	>9B>l6
save a	N>FNc;
save £	UAERW?
saved	0OZQRK
saved card	>JQ]J=
saved you	A]FFX@
saver	.aD28g
saving	EGQ>[T
saving .	YLAYL@
saving bank	TXQ=?K
saving on	E<QB^D
saving ⏎	7YOCKU
saw	>Y?XJL
say	D_V5IJ
say so	1[^C>U
say that	:]WRCG
saying	DB;gD;
says	a>OB%]
says .	?LFFK]
sc	=HVMBY
sc ⏎	>D]FMR
scadenza	XK6QAJ
scaffold	3?>=Ug
scale	GPVaH<
scan	FES'Id
scan the	aIKDKG
schade	6P;_AI
schade dass	;U>aD4
schaden	M9d8H:
schaden nr	M9d8H:
schedul	J;De:M
schedul for	H9PY;S
schedule	OZL93R
schedule :	XD<>KV
schedule ⏎	^YJ9C:
scheme ⏎	HDaO6I
schicken	<9?:Gi
schlussrechnung	M=ZXA=
scholarship	:QZ[IA
schon	I:Z:SW
school	O(ELV]
school :	:AHXK_
school clos	=FHHKc
school office	a=9Y>J
school photography	aEBD>S
school ⏎	a.CY5N
schreinerei	PA/a4T
schriftlich	>SWC@T
schrijven	M47n>-
schule	KV=>KU
scienc	aFIEHD
science	WE88;b
scolaire	dAELAE
scolaire ⏎	aDH@HP
scor	OT2@Ba
score	AEECJe
scout	^7?S;M
scout .	aFLHKB
scout ⏎	cCGDAE
scratch	YTRP5/
scrutineer	==BHGg
scrutineer by	==BHGg
sdn	FJLeKI
sdn .	MNOaOD
sdn bhd	FJLcKK
se	8NTS%a
se cargará	V9<WBA
se terminant	=D@dF@
sea	AC7XYP
sea view	8=BQKa
seal	E3LYAc
search	H8?:Zb
season	Ha%SWC
season .	[J9^J0
season on	8OCaCP
season park	TTEUD;
season ticket	:gEO4C
season ⏎	PXBO;T
seat	]F4OVE
seat .	bEZ;E:
seat and	YLBV@C
seat for	bE=L@A
seat k	YED[F@
seat ⏎	6T@HVW
second	u,["M>
second half	g9SG='
second notice	bIG@MG
second part	QB[9CO
second payment	mK7<J9
second year	<^QDDM
second £	aJBGGC
secondaire	J_<TC?
secondary	W<;I9X
secondary examination	T:>><Y
secret	@TAI_B
secret .	@C?IaK
secretary	Z_.*7R
secretary of	DbIJJE
section	_E6O6W
section ⏎	b>/T1M
secur	e>DCI?
secure	ICEAe<
security	4YVRTF
security deposit	:WY[=<
security ⏎	>RA<Bd
sede	J9<aCQ
see a	FaIHHA
see him	XFF@K[
see it	PIhF8*
see that	bGHBJA
see the	UHN4]B
see this	_ES>C>
see us	JZCYC=
see you	?O<fGH
see your	Pd=ACC
seed	87WSQZ
seeing	>aJIJK
seen	9CHCUf
seen on	JQ==H[
sees	:b@aA?
segundo	h4.1QT
seguro	>W-V]F
seguro la	QWARC=
sehr	GNMS;I
sehr geehrte	9KZQEQ
sehr geehrter	[N=T3C
sein	mQ@-3+
sein .	b[E18*
seine	DeF?M<
seine gültigkeit	DeF?M<
seit	QCPR7R
seit dem	;AZXJR
seksyen	LNOaOB
selangor	GKLaKK
selangor ⏎	HKLbMH
selbst	NG5/Rb
selbst .	IL=;T[
selbstbeteiligung	M:a6IP
selbstverständlich	@aFSF;
select	E09:oJ
select for	<B@Bh=
self	]<@LJS
self storage	a@@PCI
sell	3]@>aO
sell .	P_HIG?
sell it	SPIGZ;
sell the	=a?SGM
sell you	>bYDB:
seller	-KeI2V
sem	bDDPG;
semester	aP5@BK
semesterbeitrag	aAT8AB
send an	B@IeJ>
send anyth	bK@LLE
send back	;6Y[ET
send by	G?U?VS
send her	^VBHD=
send in	?;?d>Q
send the	DU.IbN
send us	g-?M>U
send you	07e1a[
send your	HPX>OR
sender	O74:_T
sender .	a<7AVP
sendung	G=?=aX
senior	CcC2RQ
sennestadt	K@AX=X
sense	V_JJJ<
sent	P2QT3]
sent back	]YCFI?
sent by	<FkDJ@
sent it	ITS]D8
sent to	B;UT=Z
sentinel	KCWZE<
sep	Td<D6<
sep ⏎	[YMHN?
sepa	W::R@Q
sepa mandat	[=;VB8
separately	MK[>IS
sept	@LDS9a
september	APL11l
september .	?V]A3T
september to	S?FHWV
september ⏎	KT)DB^
ser	:SF?Gd
sera	O3ZLQS
sera prélevée	ZGFWK?
sera reconduit	?NC;G^
sera résilié	c;=O?;
serangoon	9KW==c
serial	Jj=40E
serial ⏎	C^C>=V
seront	@LW/UT
seront suspendu	X>A>]?
serv	HL>@Ha
serv .	H;<NAg
serv by	HZL_J>
serv on	cIGFM@
serve	BEKILf
server	D?IUF]
servic	?_CD7a
servic .	aGHYM@
servic ⏎	>aUB8R
service	QZB>;[
service $	dQNKO:
service .	VH<JUO
service :	H[8KTP
service addres	iJL?O>
service centre	CaMKMD
service charg	dIK@O?
service charge	j76SCC
service conservancy	HIF_L?
service date	YRSXM6
service des	F[[>C6
service due	:fD7EH
service fee	GIHALa
service from	PKGZL=
service on	Q:T39d
service period	aMOKO@
service plan	H@IGKa
service will	HGEcJ9
service ⏎	O=T?F^
servicio	@TTUBM
será	6^X7>L
será el	8WZ;CP
session	jJI:+M
session £	bEHDDG
session ⏎	dEHBBD
set	T3,Raa
set aside	7H[YKW
set the	K@<[FV
set to	?a?=BZ
set up	f;)RGP
set ⏎	?G@AZY
sets	K;]=RM
settl	N6IrB&
settl .	GA=hF:
settl before	hGB3FD
settl by	f<?CJB
settl ⏎	@GRZGJ
settle	~.71F@
settle by	ZAAZG<
settle up	l:A===
settlement	a?a5K8
settlement administrator	SGZ9G?
settlement date	aHK;@B
settlement ⏎	<Wa;HK
seven	HLQ0YV
severn	K8<^Da
severn vale	MBCaGJ
sewer	gO@=A;
sewer $	cGCCGF
sewerage	^BBVJ<
sex	;aD=BW
sex :	@SHDGX
sex sexe	JeLJL>
sexe	HdKDJD
señora	S[W8=1
sf	[DE?EU
sgd	[5OY68
sgd ⏎	P=?]CG
sgst	RFI=La
sgst %	RFI=La
shah alam	JLMaME
shaker	ADC@e;
shall	X]W;4=
shall be	CJe<>P
shall i	T^AKI=
shall pay	]I;EHT
shall we	QaJFH>
shane	A<a>FZ
shanice	_[A?J>
shannon	<BVNI[
shannon western	=EWOJV
shanti	X>GQKR
shanti kunj	aD@HMO
shar	F9s#L@
shar servic	@]UDF;
sharda	W?9]F>
sharda girl	W?9]F>
share	a1o/2%
share $	kC9?L<
share of	_@V?C-
share ⏎	US_:D8
shareholder	?D^ENZ
sharma	=6PBaa
sharp	Y=DDKS
shaw	>SU9C^
shaz	_JS?<>
she	CY+PG[
she has	>ZEKK]
she is	>d?=DO
she will	DLJ@L^
she'd	aUGHE>
she'll	FE8e;J
she's	[V6V=;
shed	2dP[=D
shed and	;gGAFO
sheet	@>>F/s
sheet :	::@X?a
sheet ⏎	=CN:Hh
sheffield	IDKJMa
sheila	FOL>Ka
shelf	ER=d>8
shell	KYO^O<
shelter	@HHG[V
shield	>QG_LE
shieldfox	EQD;E^
shift	MVG<QP
ship	NRQLW=
ship to	aHJ<JN
shipp	GRb0U>
shire	aCXGT-
shire council	YG]IO:
shire of	a9T:C@
shirt	ZC5^@0
shoe	B3VFU[
shop	WaLAa%
shop .	YQ=:^5
shop by	Mc=C?:
shop for	fCDGD?
shop with	U^KGH=
shop ⏎	<XP^K=
shopp	GMNbJ9
shopp with	8GWb?8
shopper	PSY5PG
shopper corner	VRH=IR
short	F@UF9b
short .	[Q;>BR
short sleev	<=HGCf
short term	@TTCKT
shortfall	g=;CGD
shorthold	>bFIKD
shorthold tenancy	>bFIKD
shot	5cB:>Q
shotgun	IaJJND
should	9>m/?a
should arrive	?KcFM>
should be	55dL0]
should have	a4I2:U
should reach	HBV<D]
should see	<Hf@H:
should show	DJaBGD
should the	?W_FI>
should we	8[MB=a
should you	YRKAY0
shoulder	^QCCI?
shout	EX>Q9Z
shout .	?AEWF^
shout if	BaMVK?
show	?NRE[Q
show .	OCVYH=
show in	cI@>GN
show it	?cCXH=
show no	gHH;E@
show on	N1q-90
show the	=@IVMd
show this	;>=Ch<
show up	9LcY>7
show you	K;:Wa9
show your	:T8XNS
show ⏎	OUMaN>
shower	KRVHX>
shown	UI>]CC
showroom	>WFI]A
shut	QMMK&X
shut at	X<[8AK
shut for	[AV@IL
shut from	=E@UE^
shut to	?OI@Hc
si	Nh%3EN
si no	HT=3=]
si paga	i@<>GB
si vous	OaB:CI
sibl	gHE>GB
sich	Xa3G+S
sich bitte	S9B>Ea
sich eine	_=S:J9
sich nicht	CeEEF6
sich um	=jF8H?
sick	<RPAK^
sick pay	CT@GL^
side	=AE6Kn
side .	AHGALd
sido	8>ZV[8
sie am	bUM5:7
sie bei	^T9NH;
sie bis	/2_-a^
sie bitte	G]Z3CF
sie den	kK/&7S
sie die	K]08aK
sie erhalten	;<a>X<
sie es	]cA7C3
sie haben	3WU5b4
sie ihn	RaEBH8
sie ihre	9?9<_^
sie mir	b@9>IP
sie mit	=Q@?^M
sie monatlich	;FeCI@
sie müssen	;=XZJY
sie nicht	4[>bAG
sie rechtzeitig	BeFFG:
sie sich	JX63>a
sie spätesten	lC3GHC
sie uns	SHL1@a
sie €	f9K:=?
sig	R;XPB:
sig ra	R;XPB7
sign	1K17Tz
sign .	NQ5M@Y
sign :	I]B@FK
sign and	J=?D?e
sign before	A>F>Hd
sign by	#NR4Xf
sign for	P=X6;_
sign in	?SDWEX
sign of	E:HEKf
sign on	Z3PRON
sign the	H^H4DW
sign up	=J>;p+
signature	IL3QGa
signature .	P5<NDg
signature :	8QLINa
signor	;RA:B_
silk	@VGJ[C
silver ⏎	CO@?aL
sim	0i8Ca)
simon	Lg4;4T
simon rawcliffe	D^><EW
simple	Z;EAZP
simply	9M5JAe
sin	[NP:V.
since	K_>5<^
since january	A8ABFj
since last	<TDWGZ
since march	?_JKIN
since november	OW>C?S
since september	A;HIMe
since then	PF^JK=
since you	U[HV9(
since your	H<RCZ^
since ⏎	;?A=?n
sincerely	SHF=De
sincerely ⏎	,GOKHl
sind noch	Z;A>G[
sing	O<CAU[
singapore	>@G;Pj
singapore ⏎	>7QDAf
singapur	cHD>D@
singer	b?A=:R
singh	APFBJb
single	OX0a<F
single trip	;VF?HZ
sink	n@::H?
sink fund	hC@>J<
siobhan	S9Z4E[
sir	ReEEV)
sir ⏎	D]SQG@
sister	NIVR=L
sit	aI>WK4
site	4aE9NY
siti	?VWAJP
sitt	[X.?Y9
situation	cDIEL>
six	CXW5TM
six .	]7aAR<
six month	'__2PT
six monthly	=:HEJh
six week	Na?D[1
sixty	R:N^EH
ski	aQ87T=
skill	A[GGa=
skip	_G2LU/
skipp	N@LIO^
skoda	FaMBN>
skonto	dD@B=D
sky	BaLMN@
sl	>aHJII
slate	aCH=YF
sleep	CD0U_P
sleep on	E?D]U@
sleev	<=HGCf
slice	IGLXU@
slide	bGDF<O
sligo	WS@CWG
slip below	H]F>HU
slip in	?XAB_=
slip ⏎	<NUAWP
slipp	dQ;6;J
slot	DF/1Lk
slot .	F>?FT_
slx	LaHDF?
slx b	LaHDF?
small	R=aDRF
small busines	LYX=RA
small claim	AGbGCI
smart	d@@:FT
smile	_==8=]
smith	@UKEKa
smith ⏎	CUP=L[
smok	;?AA[a
smoke	;GCBGb
smoke alarm	<<CCGf
sms	@A:]PZ
smt	L4L6Ak
smt .	N7N7Bg
sn	=>IJKe
snap	]OFCS=
snip	SZD=Y7
snow	I?PPSS
so	aR]I.B
so .	UZSCA5
so a	=E@eK;
so before	a>BDCU
so by	E<aAAR
so can	k>=?@=
so could	dIG<FE
so do	LYBUR@
so don't	aG<<DR
so far	i;<:AN
so give	=aSHH@
so i	VRY6P0
so i'm	=M[]G?
so if	WaFGE9
so is	PWaC=;
so it	UTQK>F
so it's	OPUUD;
so jan	V@<ZE<
so let's	^TGF>@
so look	AIaALE
so no	63ZK?c
so noth	FVB=GV
so part	VGWGL9
so please	Y[*W66
so send	VE=DZA
so someone	@OJKL]
so sorry	:@cQI<
so that	dGP"6T
so that's	mG5:B6
so the	?WUP=N
so there	6Ra;?a
so there's	<;2Z6g
so this	TZ:X95
so we	DPQ+L[
so we'll	MCZSL@
so we're	CAMbC<
so we've	RHM?]<
so you	>Y-Y1Z
so you'll	X_E=I9
so you're	8>^XHE
so your	IOIM7]
so £	a>?;CT
so ⏎	aNK8@V
social	M<d*FU
social security	@=X>Bb
society	B^?[@H
society ltd	[EOTN@
society ⏎	>YFWCN
sock	D77Q?d
soe	KKNeM8
sofa	O2MAF_
sofa .	=BKJRa
sofern	HED@Fa
soft	JMC_I?
sohn	WBRMA@
sohn ⏎	WBRMA@
soin	8Di<A<
soit	m3J,7K
soit €	b@W;D:
sokolova	ZAF@HY
sola	c;;?KT
sola health	b;;@LV
solar	2@PZf/
solar ⏎	9OObM7
sold	+1pOST
sold .	-Pe8EV
sold are	JKMgM?
sold at	VB[>F>
sold the	7I[WN;
sold ⏎	Y@YLN>
solde	JGZO:M
solicitor	ePH67C
solicitor ⏎	[>KADV
solidarity	=4Ta:X
sollte	j>>9H;
solo	U]=O>;
solène	6REZFS
some	=aJL9Q
somebody else	aR;B@L
somebody over	EDAFDc
someone	BR1-7k
someone else	E^>@DP
someth	*dQFMU
somewhere	9JAgG=
somewhere safe	=NEaLB
somit	KcQ8?4
somme	]0-e6#
somme de	9AAgF<
somme à	eJH<K@
son	GRO@FY
son .	;;eLBB
son bhd	LLMqN/
son terme	DeGAF:
sonntag	>:@C]W
sonntag .	?<AEZY
sons	aV4WH0
sonst	;U58bM
sont	6BBfXB
soon	FZ5^M<
soon .	IbAa?.
soon ⏎	BNCaK<
sooner	^;:CaK
sorgen	XB?DEW
sorgen sie	XB?DEW
sorry	39n]0M
sorry !	7HU^V;
sorry .	VZR7;C
sorry about	=?cL@K
sorry again	RD]AI?
sorry for	67RS@b
sorry to	3OZ^7D
sorry we	e:::CS
sort	dFKK/F
sort it	o;>:D6
souhaitez	=dIHL9
souhaitez pas	=dIHL9
sound	aDEILL
soup	5;<U>c
source	HBTCMa
sous	]SA?FE
souscrit	<aB:DS
souscrit le	<aB:DS
south ⏎	@@K[H]
soy	f;@@AE
sp	:aJFRZ
spa	2g3APF
spa ⏎	:]?=SO
space	KdDBO=
spain	L;JEJa
spain ⏎	L;JEJa
spanish	<WB:a;
sparbank	=[D?FZ
spare	3:>ZP_
spark	8W]R@M
sparkle	CA:^X:
speak	Ra?>Z3
speak to	WWCAU9
spec	TM]<D=
special	O.8LgF
special assessment	a@9?AT
special levy	XC@aF5
specialist	@>T?Hc
speed	a?BVLF
spell	7RGD<g
spend	%TN0fO
spend $	=<AAbR
spend it	1Ya89S
spend £	CCBIe=
spend €	B>IJc?
spent	LjT88.
split	d9W;A7
split .	F@aHKD
sponsor	aE>^A-
sport	HY5M[D
sporten	>Z@[D9
spot	S^9FFM
spot .	QLBXS<
spott	AW_AI@
spread	m/-LS-
spread it	j<>DG>
spread the	IF@[Z;
spring	QB6NdE
spring .	E[MEV=
spring term	T35[3U
spätesten	Z[a"3.
spätesten .	RY[2B.
spätesten am	TXX2@+
spätesten zum	aFDAHA
sq	8WFP?[
squad	_;EaC6
squad fees	Q>G_J=
squar	H?;gM:
square	SL:c?.
square ⏎	RLMZK=
sr	J6Z[JH
sr %	LNNbNA
sr .	P/cACN
sr :	KOO<Oe
sra	RO7U=N
sra .	RO7U=N
sri	QO?VKK
sri lakshmi	aDCET@
ss	>RJ[DQ
ss a	K?NaI[
ssn	;Oa=GH
ssn ⏎	@?aCIH
st	Z@<FAc
st .	QE6U@V
st dose	HAMKMa
st february	>5VZ5X
st half	cIGBH@
st march	;cIAY4
st oswin's	TFEaK@
st ⏎	OS=DSV
staan	_:@:CY
staat	[;_2*N
staat klaar	<Q>AG^
staat op	;=WVFR
staat uiterlijk	9?f>HB
staat und	[AVDC<
stack	K=HDDb
stadt	PL2L2[
stadtbücherei	J?3@7f
stadtwerke	[2=Z=O
staff	0aaC0Q
staff ⏎	9Tb;@F
stage	b43QJI
stair	+DD,;u
stairlift	GaB@Z9
stall	M<4W]F
stamp .	@?XZX3
stamp duty	VB=6X[
stamp on	QdG?:?
stand	P_Aa1=
stand .	G?FVG^
stand at	C@WZEL
stand charge	RYE@JP
stand order	V:<YAW
stand until	X^B?D=
standard	-oPF=I
standard rate	;gQ>@L
standard time	GaJKLB
stanley	WBGBHa
star	RK>X[5
start	1IBIYg
start .	[UA8DT
start :	.HRM9b
start again	MA;L@b
start at	;;F[XU
start by	?SBCG]
start date	6W>4Hc
start jan	=hD;G<
start january	V5SM8T
start march	I];c94
start of	EaHJLC
start on	R?JL+e
start your	7J[Dc6
start ⏎	=TIFGY
starter	UaJOL>
state	KaO;<V
state .	DaMFLH
state bank	ZV:6FT
state board	TD=>;X
statement	M(QH0n
statement and	]C@FMP
statement as	9DQMJ^
statement balance	?I@cLU
statement date	]3L:CX
statement for	@8RABd
statement is	FJf9NI
statement of	LK=<<g
statement period	T?96He
statement to	:G;@Hf
statement will	AC;QCd
statement ⏎	S2T%;n
station	=c,RFO
station parade	EOBE?_
stationnement	LOCX<N
statistic	BADH?d
statt	?.QRaK
statt .	88VMXU
statt euro	T>HYIL
statu	78Oa]R
statu :	)BS[]I
statu ⏎	TU<SF<
stavro	XR?8:X
stay	<c>B;a
stay .	7qK<I4
stay as	6@XCCc
stay at	17W4Gk
stay in	8bQDVC
stay on	6d8b8@
stay protect	^EFRE9
stay the	C:HUBc
stay where	;9A?Fh
stay with	Kd=-:U
std	XFFWH@
steady	HWP>BX
steel	H<aT?A
steel pipe	JBY[I:
steht	9SaBJA
steht ihnen	9SaBJA
steigt	P[BXB7
steigt ihr	U]FEK:
stellen	5UCD@a
stellen sie	@bHJH<
step	_4GHMP
step .	XPCYN@
steuer	C=9U:^
steueramt	^<S=@=
steve	aDZAB?
stick	S=63UX
sticker	Sl8K9%
still	[_%OC@
still be	AD@_=O
still come	BLDbE:
still got	LaFB8R
still have	Ya?UD2
still haven't	IVF=LW
still in	XY>:?G
still need	=U@9Ce
still open	bUB@D9
still owing	aWBBF?
still right	DTKZO<
still to	[?>NW7
still unpaid	o:E4><
still want	>[LHHS
still your	:@W_EP
still ⏎	dGBC@B
stitch	R9<TCX
stock	DTN@ZH
stok	FFCJNb
stone	F^CZD:
stonebridge	<Z^JNE
stop	Jj"UW2
stop .	9W?T]?
stop at	[U=T9.
stop being	DaJFK?
stop by	cDFA@C
stop on	Dr%+Q?
stop that	U_F@F;
stop to	TMF=_9
stop using	><QBFc
stop work	a]?F;E
stop your	Q=Cc:9
stopp	SZ6L5O
stopp the	U6ASAV
stopp ⏎	BcKNL>
stor	9VSXV?
stor ⏎	@YGTSA
storage	hY#@J>
storage unit	QU>ZG:
storage ⏎	XSC@DL
store	H8+a]P
store .	XCJXW8
storm	Z:Y8IM
storniert	/;>pE5
storniert .	>BFdK>
story	Q=aAD<
stove	8V@?Bc
straight	CJXaP?
straight away	PYPAT8
straight to	=DeCG?
strait	SYA:GU
strait bank	F[B?IX
strand	;RI7Sa
strand utr	JOS?NX
strap	S@TY?@
strata	]A8V@5
strata plan	SC?^C9
streak	:jE:C<
stream	;GFD_V
street	;F*#bu
street !	?IDFb?
street .	509AQs
street addres	T9IFLe
street invoice	aNMGO?
street on	?DCJ]P
street ⏎	MaG6FP
streichen	aHDHEG
strictly	KG;VTV
strike	>EYQ=]
string	VKT><S
strip	89?EcS
strip and	>?E@a[
strokestown	]@A@GW
strokestown ⏎	]@A@GW
strom	dHEAN@
struck	a=A<DR
struck off	b@IDFE
struggl	a@EETD
struggl ?	dBFFGB
stub	RCP6CU
stub if	IL]JN@
student :	a@DSHM
student award	U=LZJL
student finance	[@NBHO
student loan	;BG:Cj
student ⏎	ZCU8IB
studi	_?IAHT
studierendensekretariat	aAT8AB
studierendensekretariat ⏎	aAT8AB
studio	UR,_O*
study	5a;;B[
study permit	IcIMM?
stump	aGIDHD
style	JNJVS?
su	KTaRH1
su cuenta	B6YaD>
su póliza	P:B^HF
su tarjeta	VY@;FN
sua	TO8U>C
sub	9^PNDU
sub :	<a[@K>
sub total	;[IPLV
subject :	FNRbL9
submission	BNa@CR
submitt	NHH-<b
subs	l--V(?
subs are	iBF??8
subscrib	]A=LI[
subscriber	V_9S7;
subscription	ZR"a>A
subscription .	7X9b=F
subscription £	V<D>G[
subscription ⏎	?cF3EO
subsidy	9@HjE6
subtotal	f=EPDG
subtotal $	hCKNJ4
subtotal ⏎	fBHCGI
succeed	:a@cG<
successful	A:Ue9I
sue	OTGSY=
sufficient	VF9aF?
sufficient balance	UA9^FA
sugar	CCGIEa
suit	U,*U1_
suite	S9VSBK
suite à	T<a=D<
sum	gHIQH%
sum $	VC?YBC
sum assur	<[@VHS
sum insur	=lG@J8
sum is	bCO=D?
sum must	bLHJLC
sum of	[27]Z:
sum to	_CLCG=
summary	5J>XJh
summary amount	IMNfN>
summary for	9H8AIi
summary ⏎	>RHCId
summe	aAT<=@
summer	KU"WUD
summer .	GR9]NA
summer camp	aGIFFH
summer school	J<A?YW
summer term	L?D^BP
summit	>H;bQM
summon	N22PO_
summon to	V@C:WN
summon ⏎	<?CKCi
sums	F<VXAU
sun	3)JOac
sun feb	>9BB>k
sun jan	K:W3L^
sunday	].0TbJ
sunday .	?FIK[T
sunday december	aE>XB=
sunday january	I.Q9Wa
sunday morning	dLJAMC
sunil	>SHCL_
sunita	TA>LEZ
sunny	Z@UBX6
sunnyside	@UYAW?
sunrise	E?AIJc
suo	?T2g?3
superintendent	F>LLKb
superior	8:=N]V
superior court	?EFXJV
supermarket	BXXLW?
supper	N<R3Pa
supplementary	_:U?I;
suppli	Ra@@YG
suppli ⏎	JIL2Nl
supplier	R@UVF>
supply	a/5OM[
supply ⏎	]?C9UQ
support	;QjDQ%
support agency	=Ta<E>
support ⏎	V@VJEO
sur	B<CMfK
sur frai	[@EXB=
sur la	BaFBGC
sur le	L<QGQV
sur les	T?>:^J
sur présentation	@PA?c7
sur votre	G8WW:M
suraksha	TLJYN>
surcharge	fD1X9.
surcharge £	OICaE>
sure	aR7R?2
sure the	V_KHN;
sure there's	SC?XF?
surf	L9A>ZT
surgeon	YA>WJA
surgery	=MI*.q
surgery .	IIIFJa
surgery :	?BHGDb
surgery ⏎	Z9=?D]
surname	=XDDRS
surname nom	NbNNN?
surplu	4Gk;H=
surpris	>[^>==
surrender	7THZGQ
survey	=%*E_i
survey ⏎	;8=UZX
surya	OBH_J@
surya bank	OBH_J@
surybk	OBH_J@
surybk :	OBH_J@
suspend	Z52IbA
suspend .	^=@D]<
suspend on	LE@:^R
suspendu	X>A>]?
svc	bDBLI;
swap	:N3]A^
swap it	=[GGAX
swapp	R5A?De
sweep	EQ=T]8
sweet	IUaDE9
sweet marisol's	LWZH:>
swept	XR9RB;
swim	>a8[6D
swimm	VFB=8a
swimmer	WVE?>Q
switch	1a:DcF
switch off	:h9DSA
switch to	72/RjL
sx	>IR]DA
sydney	VM5>PW
sympathy	O=WXI;
syndicat	I@C;Ga
syndicat des	I@C;Ga
syndicate	6Gh=BD
system	]GK]?<
szabo	@XFDWK
szymanski	TSY@D=
séjour	L_?TC6
t	3FHGXc
t .	9IM_CW
t m	M/4EcE
t ⏎	96XA=f
ta	PW-f-(
ta .	S?A[CE
tab	a9;TDR
tab .	X>F>Ka
tabby	:VEDB_
tabl	N?CSWQ
table	[0BP]C
table .	>@YD^>
tablet	=Y@KBX
tae	MNOdN=
tag	Ca?IRI
tag frau	JZ/]<@
tag herr	PCa4?W
tag ⏎	OPE[>@
tage	RB;8U]
tagen	XEQ??P
tags	<[AaB;
take	PW:MPM
take any	H?KcNF
take away	<aKYJJ
take care	HBEdC=
take five	FbCHFH
take her	SNJ@CY
take it	VE&NK]
take notice	_Q>DEH
take out	8IDGf:
take place	R3M9WX
take this	EN@aW4
take two	BgIIB:
take up	=aXFGJ
take you	aKM3?W
take your	JQQ@7]
take £	5L<]=W
take ⏎	h?>>K@
taken	?I"r9Y
taken .	9TB]EJ
taken away	=^IEKW
taken by	/]8c?O
taken from	R2<KCd
taken off	O:Pa@K
taken on	O]/P6R
taken out	>a9eJ8
taken over	=ADQ]R
taken up	YaG?D:
taken ⏎	>a@]JB
taking	M[1M8S
tal	FIMbKF
talk	Kh13@Q
talk about	:[DCK[
talk to	Sf@BD7
taller	GZ=S>M
tama	J=KODa
taman	ILMgM6
tamarack	H?T]D=
tamika	BaUXL7
tandartspraktijk	X99X<5
tandartspraktijk de	X99X<5
tank	IG2.]a
tanneur	F?ARZP
tannie	a@@<@Q
tanvi	OUaM<;
tanvi deshkar	>YE[IB
tap	GM3URT
taps	=cE=@R
tar	FKNgN<
tard	ZFX"HF
tard le	PHa&KI
tarde	aN4;>O
tare	F_LEL@
tarif	Ka71;Y
tariff	R_>;?P
tariff which	DbKIFA
tarjeta	CZ.W3P
tarjeta de	9hD=D9
tarn	U>FDVW
tarrant	;CU?]O
tast	dGCF>D
tast is	dGCF>D
taste	L?CE_E
tax	W/YWAP
tax $	b8RD8K
tax %	MbG>LG
tax .	aSZ>?9
tax and	B?R=Fe
tax assessment	hI<<J@
tax bill	ZD;>GW
tax calculation	>LaAMU
tax code	A@VJH[
tax collector	aIIGIB
tax deduct	8<L8Fj
tax due	dJBIM<
tax id	>YXaK9
tax it	=^HULD
tax notice	PKFaM<
tax office	7bW9GI
tax on	_MP;JE
tax payable	TI@XLG
tax receipt	CUKaM=
tax return	S;GIEa
tax rm	JMNdND
tax statement	QG?WJP
tax withheld	:ED@Ik
tax year	V1EA>c
tax you	]M=BOV
tax ⏎	V7TXCC
taxable	U@RFJR
taxe	c1RTO3
taxe d'habitation	eFC<FB
taxed	D:aZG=
taxpayer	hFIRA6
taxpayer :	fEO5JC
taxpayer id	OEFaM@
taxpayer ⏎	VE@ZIE
tb	]a92BE
td	GaKRJ?
tds	6Wa<GR
te	P3AdHJ
te betalen	b60a71
te doen	1,LgAQ
te maken	a?<;EV
tea	cI6IEP
tea .	eO;B;C
tea and	7AEDZb
tea for	JcD=C=
tea ⏎	HKOfO>
teacher	<.a1R_
teacher pension	AGcEI?
team	;SOPLS
tear	*?9nXH
tear up	0<=pE:
tech	PWG<<Z
technician	]?YVH=
technique	?[E?IP
ted	YO=[?B
tee	PGIaJ>
teh	@FKEJ_
tel	:@HfJW
tel :	@DIbJP
tel ⏎	@CG]KV
telecom	HDBaK>
telecom ⏎	JGC_M?
telefonisch	AOE?K^
telephone	;B[?YV
telephone :	>HLKNd
television	Y=?S^6
tell	"ZPK3m
tell me	XN99<a
tell the	8ZaaB6
tell us	-^RP<W
tell you	8FXMJ[
teléfono	VD<XK9
tem	MNOBOa
temasek	MEBaF?
temp	RVXDI;
temporary	Q^=CBB
ten	I[DaF<
ten days	a8S>HO
ten instalment	[8@]@;
ten minut	MM<FU[
ten year	8i>_93
tenancy	'hE^8F
tenancy agreement	7a?BHY
tenancy deposit	=OZGMS
tenancy is	;cIaI.
tenancy start	I@GZK[
tenant	9hH<2W
tenant .	8]@CC[
tenant :	=[7HDZ
tenant may	EaNNNC
tenant of	W9B@Ka
tenant ⏎	@eEFK=
tenant's	OV;[JC
tender	B<aaD<
tendrá	=hA=A9
tenner	G=@X^7
tenni	aK?M@:
tenni club	_7ARE@
tenth	a9;>XF
teresa	OU[;E;
term	ag5D;@
term .	KVP.>V
term :	_Y*N0>
term are	k@A=?:
term assurance	=_ESJC
term due	YFESJ7
term ends	Z>KFJY
term is	BnEDA4
term of	HTF>H[
term on	;k<>FC
term visit	HBCEMa
term £	iDB>F<
term ⏎	PZ4T<G
terme	CbGGF?
termijnen	QCZ=FB
termin	8U==:_
termin :	A=CAEb
termina	6D>_?O
termina il	:5C^CS
terminal	X:@IJa
terminant	=D@dF@
terminant par	=D@dF@
terminat	6m?PG6
terminate	Oe@;E>
terminate on	BfCDI=
termine	BdE=J9
terminée	>?Z=D]
terpstra	[PP9H@
terpstra ⏎	[PP9H@
terrace	GV4=[R
terrace ⏎	XaCLI;
terrier	BWJ@KZ
terug	*BoI6C
terug .	8NbTA.
tes	BdE6AL
test	Ha4"Fa
test :	=gGAHB
test centre	HhKKG8
test certificate	L^NNO@
test due	=OCADZ
test from	AiHIC4
test ⏎	GA@<>b
texa	Ak=;=D
texa ⏎	<aEFDY
text	%RKJdW
text me	COGC?a
th .	@:,f6Z
th and	3FQNJ_
th ave	=]J<M^
th day	6TGDH_
th dec	kAC@@:
th december	L?9ZTP
th feb	ZED>DX
th floor	8Y?@F_
th jan	N@[CRK
th march	S]SD<8
th of	Z<4a@@
th so	]:a7@:
than	eRR,J?
than .	SH[AJ?
than a	=[YBIM
than april	KV]BD>
than december	d7A;>X
than february	_NL6OI
than january	T3[<a1
than march	]ZCDL?
than that	VVDLI=
than you	a8=V;I
than your	N^<EFS
than ⏎	aIGKKD
thandeka	GdCOG:
thandi	f5/8@a
thandi ⏎	V:C9B_
thank	<+8~1G
thank !	WG;[;;
thank .	8UWaD3
thank for	=ICcGP
thank from	7HHjI;
thank to	C@D;<i
thank you	?'<}9P
thank ⏎	CRHaJ@
that	Zv<G:6
that .	QfHS,"
that :	[:KGN^
that and	AaIKKB
that are	PfIDI7
that come	8lA=>;
that date	aa34@P
that day	Pk>0,M
that has	DLHJaB
that i	5aHFJW
that is	aRH0:O
that it	_O83DZ
that it's	LPIHX?
that leav	E;Z=Ja
that make	SI@;WQ
that morn	YJR@BP
that night	OdLCC>
that no	@O?^B@
that one	TU@OV<
that our	ObB?A>
that price	;?FJe@
that take	V9?Z;U
that the	SFI[6T
that time	Gd<@?I
that unles	cLBDJ?
that was	>0HcYL
that were	@QD_MG
that will	<gBSA8
that without	FbLLMC
that would	]L?TF=
that you'd	U_?AFA
that you're	>SGaJ9
that your	LkBIA;
that £	f:U;D<
that ⏎	=RPFC]
that's	aRLS@5
that's $	TCSFU@
that's a	OA[S><
that's all	I=D]HT
that's the	U_C@H=
that's you	6B>j@;
that's your	IEYEZ@
that's £	]@^;<7
the $	[;Wc-"
the %	BaJLFD
the above	=c7QEN
the account	U%Ya1@
the advance	MH[CE@
the agm	cS?=>D
the agreement	Ge:MFB
the amount	CIbQX8
the annual	V@8<D_
the applicant	@GZGEa
the assessment	FEOaF;
the autumn	CXX<@S
the baby	AXXAT8
the back	a7=<O^
the balance	cP;S8.
the bank	X/PaK=
the bar	b9;N?N
the barn	bRAF?=
the barrier	EaHBBP
the benefit	@V[HLF
the bill	N6Pe?,
the bin	A>WaIX
the bins	J>FZIW
the blood	?@IIHd
the blue	TIU9?V
the boiler	P9B?Cd
the bond	CPQ@aG
the book	u'?D0E
the bottom	;bK_J9
the box	ENU;=Z
the branch	SU:>XH
the budget	RL;^KD
the buyer	9AA<eS
the captain's	[DEV>C
the car	7XJ]QD
the card	:ea@9G
the case	AT7BN^
the cash	UTLSJ8
the certificate	=RCWYL
the charge	m4;P@<
the check	L>]TGF
the cheque	EGbEF?
the christma	L5YS9O
the claim	R=L<A^
the claimant	_@NL=F
the clerk	_@CJIN
the climb	LV@]=9
the clinic	?@JHIa
the close	VY@GKI
the club	cP9>S6
the clubhouse	TGW?DK
the co	H>LaJ5
the code	QQN9TM
the collection	:UaWA8
the committee	EB6K>g
the community	QE=GE^
the company	GFY7>]
the concert	::WBCa
the content	fPB;G;
the contract	^S<OEA
the copper	Gb9Y;/
the corn	I6U9XU
the cost	V6RTRC
the cottage	aOV@?7
the council	HW;<Ba
the council's	Y^AEC9
the counter	UBUG9U
the country	M[<;Z<
the county	T5.a:T
the courier	;8EdY=
the course	c6CD@V
the court	X6O^9>
the credit	<^Na50
the current	8bVDF@
the daily	>cDS>@
the date	@X<aOM
the day	WR#U7S
the debt	h@?AB=
the defendant	ZJQFG;
the deposit	dJJ2IC
the desk	?eG^C7
the detail	DUKYO@
the difference	M@]PC5
the dinner	IB<TEa
the direct	VH;[EE
the director	?H]FIP
the disc	<fKHIA
the district	>IGJMd
the door	I1,E]b
the draft	_B@?EU
the draw	RL_:N4
the driver	>;k3DH
the due	JIAdJ@
the earliest	Z[KFK>
the embassy	TA=]EE
the employee	IGDLNb
the enclos	8YQOQM
the end	Ka@WC>
the energy	OC@HL_
the estate	R=a;CC
the even	^?=DBV
the executor	7JYaKQ
the extra	;UVM@V
the factory	?ZCI?X
the family	@FOaTH
the february	Z>@Q?O
the federal	Q@BIW[
the fee	m7<J+L
the fence	TDaC?D
the file	XSEPG=
the final	5KOYWI
the financial	@YJINZ
the fire	7RV7Da
the first	g<[LK+
the fixed	A]HG=S
the fjord	PAHF_?
the flat	CaQ5;Y
the flood	<]XKK@
the floor	Y=VE?M
the flower	AIHJIa
the follow	<H>OTd
the food	bCBLFJ
the form	IJ>UWP
the free	1a7-]I
the friday	cL6>FF
the fridge	R?O>FW
the friend	8aF]CB
the front	SQVO@E
the full	]RZ94C
the gate	KaB/SK
the grand	E>WLVX
the grant	W:YDGU
the gravel	eEGB@>
the green	ZRHDL?
the greenhouse	[>CSHM
the guarantee	DU@FBY
the gutter	>FGVL]
the half	VGX9>R
the hall	aA=>BN
the harbourmaster	M@C^GD
the health	<^LKIR
the hear	^?6IXH
the heat	>CVGZP
the hill	Q@IVCS
the hire	S_FGA@
the holiday	[2MMJM
the home	?QUDZG
the hospice	XEM?AV
the hospital	KTVQ<>
the hour	>[Y?<M
the house	CTHXZ7
the hut	aGB=@R
the instalment	974sB1
the insurance	Ha@IKO
the insurer	NbA;AF
the interest	F@@JBc
the invoice	I>AdFG
the irs	UF?LJa
the issue	8PBXFS
the january	9LfDJC
the judgment	:I=dIR
the keys	Pf<RK(
the kitchen	D=;TD_
the lads	aB<?9X
the land	F?I^IQ
the landlord	Ja;>BS
the last	Z^FZ7)
the late	W2^IK8
the latest	o,X-1;
the law	ZbG8D;
the lease	AtA9A2
the letter	>JKaMI
the library	U6;9Pa
the licence	MeG@B9
the lifeboat	9?WXEa
the lift	6@98_a
the lighthouse	=EHRBa
the limit	RaGGI=
the line	SaCGG9
the link	=_A<c>
the list	](3TYJ
the little	=QHHa>
the loan	EZD[K@
the local	@NJI^I
the lock	H]?XAE
the long	PFG9TY
the lot	H<9]^2
the magistrat	gIHDK<
the mail	;BbXD5
the main	=cC>DO
the management	LI>aJN
the marriage	HDGFHa
the matter	g6<SBD
the meet	IC??Cb
the minimum	Z>FAJa
the money	cTX;Q"
the money's	SFKAa>
the month	a<XJM7
the monthly	?aGTJ>
the morn	d5U9MD
the mud	W9:Z;M
the name	SbQ<F=
the net	QHUTM?
the new	AGIE?k
the next	4QaOLP
the night	ZV4E4Q
the notice	S:=]GP
the number	b]E@L*
the offer	G7^>[<
the office	KGUK,[
the old	7P[@1a
the one	RGET/[
the online	MU>AD[
the only	BAIHJc
the open	bJB=?M
the order	>DHUM^
the ordinary	L@OOJ^
the original	<UPVHR
the other	mFT@,8
the owner	HY5M<W
the pack	HS?aG9
the paper	^G.UT=
the pass	:bD;BS
the pay	>?UXCS
the payment	C2eFCP
the period	ML=WFT
the person	J?TJGa
the phone	a@a15G
the pink	_S?<FH
the place	ZQWFG<
the plan	&jRK8F
the plant	SF<Z@?
the playhouse	DX@WV<
the plot	H[FaI:
the police	?cIBW9
the policy	WZIUM5
the pool	^E;Q<H
the portal	?]<DCV
the position	CD@KLa
the post	7>aUMR
the premium	SJV<MU
the presence	A?JHKc
the price	;C9In3
the program	JSF]E@
the promotion	?6DDj;
the property	B]?WJF
the pta	9GEGaY
the public	O[@NO:
the quarter	FDAaJF
the r	O>@^HB
the rate	YUKKT;
the record	>OGZIQ
the red	;QDWDZ
the reference	>^FBDW
the register	6aCNFT
the registrar	B?JJMd
the registry	^@REDF
the remain	qR1:7.
the reminder	5A=bBZ
the renewal	7[H^B5
the rent	S:Z2Ba
the republic	^NWCG6
the respondent	MA[B=Q
the rest	i>GBEB
the result	;<E??i
the reverse	aJHIKB
the right	T?X8HY
the road	S_G=A?
the roof	>>ZU@X
the room	VU@C>M
the router	M>Da?V
the said	ZF>DKZ
the salt	B<O>U_
the same	@PEI@d
the scheme	OUR0BP
the school	Z88W2X
the season	U@<RPS
the second	d+a><@
the secretary	2gBEEN
the sender	a?9?:[
the settlement	bFBGJD
the shar	SDYFF>
the shed	G_DZE1
the shelter	>HHG[W
the shop	aK5=CL
the sign	:ATOEb
the sim	CfGE@=
the site	FcDEIG
the slip	R[?O?F
the spot	IaBUA:
the spring	_N<TQ6
the st	bFO59M
the staff	LB@FHa
the stair	-G25Bs
the standard	?gG=EA
the state	XRBEZ@
the statement	IA<aJK
the sticker	>jC=H7
the stub	aKIFIF
the sum	a7CWQE
the summer	LhD?>=
the surgery	=eF?>C
the system	c>?CHO
the table	Y?YCAK
the tax	a=1WHI
the tea	^BE??S
the tenancy	;XI[HE
the tenant	7g;DCU
the term	?gHHKF
the test	cT;8AH
the th	X@;U?W
the third	T2aP=G
the three	S^8X84
the ticket	B]UZ@3
the till	N7EG^V
the time	Ka68@Z
the title	[?<QEK
the top	N=JHAa
the total	aG@=NV
the tour	XDWIJ@
the town	LGC=Q]
the transfer	>ZQJWA
the treasurer	Y>>^B*
the treasury	YJ?GMY
the truste	7@j=CC
the two	>J[X@K
the undersign	D>LJMf
the unit	ERV;PT
the usual	TTS9=O
the validity	FaGMKB
the value	M:_?Q=
the van	[?>>UR
the very	]@?>BZ
the wait	aO6L2H
the wall	ZS@CY@
the wash	@IHF=b
the website	>OHHJa
the weekend	cGHAED
the weekly	>UKVMR
the western	O8>EYX
the whole	PNaa4,
the will	B@RZIU
the winter	7GBARb
the work	W?57Ta
the wrong	=GaYI?
the yard	cDEEAI
the year	U4SEEa
the yearly	T>GEJa
the yellow	XC?:G[
the £	Y"Sa=8
the ⏎	a=UF8Y
theatre	CTCZY8
theft	;SU@CZ
their	O<a60a
their name	K=GIKa
their own	GXKLZ@
theke	aa=A@9
them	JaI<ER
them !	?RaRD=
them .	FVSI@S
them :	CaWFL>
them and	[G?TJA
them by	AVa;EM
them for	LRZ<S>
them on	f;:;=U
them over	AaJKJE
them to	JGYA;a
them up	PcC>?;
then	Rq1>A@
then $	SZIJ>E
then .	UaK1=L
then and	aF89JX
then every	>XXB>W
then if	W]B;A9
then it's	=GDY<_
then on	_[>3M9
then the	9a@DI[
then to	9gDE?@
then you	@VAWHN
theory	]<HEAa
there	)IgJ^L
there are	HR?Sa?
there by	>TdECF
there is	>AhMCM
there will	<a:?EZ
there'll	/KU;Oa
there'll be	/KU;Oa
there's	@LKQA]
there's $	NPA;QW
there's a	Wc<>=L
there's enough	bCABKC
there's no	Ga]-HI
there's noth	%"5f-q
thereafter	bY@FL7
thereafter .	PPL[F?
therefore	aWQ3:>
therm	aMOMPC
these	@[DB3f
they	FjF87Q
they are	Q99=Be
they vanish	=fC@?<
they were	^@J=?R
they will	LdNEI9
they'll	DWMT1O
they'll be	LUTY;8
they're	cO23]'
thing	HEQW.Y
thing .	<8KSEe
thing are	bPIJL?
think	7TN'dS
think about	EFEGaB
think of	<LDCh;
think we've	=@]HJU
third	Y>Z<AQ
third instalment	f=AEGE
thirty	MYE8PS
thirty days	]R@@DN
this	CQ:PeN
this .	>[PYGE
this :	iK>:G;
this account	iGI:KE
this agreement	EaG?GP
this amount	f:R.EE
this as	@bFHLC
this bill	IF:cE2
this book	[BGJ?U
this by	m><M87
this card	7b70SR
this certificate	;CX=Ab
this clear	LD@aIA
this date	AdIHT<
this deal	=<GDdA
this for	W:=QAa
this form	;N@@De
this from	BMJbKA
this house	@dHADB
this in	>EYVLT
this invoice	fCJ;FG
this is	J<BTNa
this isn't	R=16Y^
this letter	N9IFMf
this matter	=FHWaN
this message	@_KQH@
this month	b@UGD5
this month's	Z?7TDI
this must	fI?KN<
this notice	NK8M?]
this on	9DTZFX
this one	abUM:&
this order	PE@aE@
this page	NbB?NB
this payment	aYJLM@
this period	4P^BJP
this plan	MaC<FH
this plot	9LC]LQ
this policy	AdKEKJ
this portion	aKMKO@
this price	66A>m6
this receipt	8>>_XI
this sum	c<MBH:
this summer	I[D[I=
this summon	EAHMGb
this tax	CFHGEa
this term	NOY^B4
this text	?QND]@
this th	:IIGIh
this time	RaO.7P
this to	C:Y;A_
this up	_@?NU7
this voucher	?F[?WX
this week	BH9:eL
this will	>NMaJJ
this year	VTUO,B
this ⏎	AMH@Je
thistle	9EAYZQ
thornaby	QHM@DY
thornbury	Q?RJ;Y
those	hIR(.K
those who	X5ZA9L
though	aY>B:8
thousand	)JW]YG
thousand three	@CIUL]
three	^aD.]/
three days	aLX<D<
three hundr	<FIQL_
three lesson	THLLX>
three month	CE:WaC
three week	Yc=74>
three work	J@aJI=
three year	'uNI37
threlkeld	BO=_Z<
thrissur	EDDBLb
through	8ZDOaJ
through .	;QBXQP
through :	RZEFW7
through a	V]GED:
through february	:c@CPK
through jan	=8Ba;[
through january	RJ?AWP
through march	>aIE=P
through on	R8SV?K
through the	cFN,UJ
through to	<i@FB;
through your	-C[WXM
through ⏎	;U;JVW
throw	97:F^e
throw in	DPIFa<
thrown	><IFf>
thrown in	><IFf>
thru	IY(#hB
thru .	H;CBRb
thru feb	<RHC_=
thru ⏎	@cA=@M
thu	F@6Ha^
thur	:-OQJa
thur feb	8@]7?^
thur jan	@:9JJg
thursday	d1NEKP
thursday .	^]D=O4
thursday december	TA_<AF
thursday february	b696;a
thursday january	H.VSCY
thursday june	?IB?Jc
thursday march	U6UYR?
thyroid	E>EZJU
tick	]IFG/S
ticket	?^A[GB
ticket .	LQ9=Ca
ticket are	aO<8UH
ticket for	<;@aVW
ticket number	BCX=Ha
ticket receipt	?AAaHP
ticket will	VRURC7
ticket £	T>S8OP
ticket ⏎	Z8R:Ga
tidewater	MZ;KMJ
tidwell	hN]25#
tidwell fence	[N[>G4
tidwell ⏎	SU[C?;
tidy	[8@VFQ
tie	TN=2=a
tien	:RaS@8
tiene	SMDW9L
tiene que	U8KUAR
tierarztpraxi	UT<SGB
tiger	VHaC?@
tijd	5p<4?=
tijd .	>aBAEJ
tijd een	AgFCH7
til	6W@BCa
tile	Q<7:Ia
till	EO<0t8
till .	3J89dS
till dec	:D=:h?
till december	W?BE[?
till feb	DL@P]<
till february	4TCEh4
till march	NX@XP5
till noon	RAID<[
till the	RRU9TB
till we	8=h=M;
till ⏎	MUGFY>
tilleul	AZF<Ea
time	NXJC:Z
time !	[L[:B?
time .	G=@KLd
time :	K3@EGk
time at	DaIJJI
time before	7LDaA[
time for	a?[9@6
time in	XMBcB0
time on	TaATA4
time so	U^FDL<
time to	SaN9>F
time £	ZA@YL@
tin	ZW>9YA
tip	OM5a9L
tip :	W?IZMA
tips	6FeICL
tire	IEa<?G
title	U(>B/r
title .	HFKE@a
title number	D?LHJc
titre	9]>R?J
titre de	BfEDE6
titulaire	EcHEE?
titular	FY5X?N
titular :	Ga6[?C
tl ⏎	BaJFJR
to	LOa6NU
to %	?=@C_X
to :	DYY=>W
to a	RTT3SH
to account	4M[XJP
to act	DGKLJb
to add	[AB?FY
to agree	cF>GL@
to all	;L=>Sh
to am	>=H@=i
to and	U^2/MG
to another	2P8aQL
to answer	>BEFY[
to any	P^G>FO
to appear	V=@9VT
to apply	YYRQ>%
to apr	ZAH>KW
to april	(,1OQs
to arrive	j<4=>G
to ask	?R[BAP
to attend	BDGHGa
to august	HME?Ea
to avoid	^R33b1
to award	EGaFGB
to be	gNN4?H
to book	8C@@Nf
to borrow	@UDAYF
to buy	PDYHW>
to call	4;ZVVY
to cancel	J;KW;_
to carry	IWB@?X
to certify	?3U>Di
to change	8X:I@e
to charity	>JII@a
to check	Y9^16Y
to choose	:]?E?[
to claim	.;aOZN
to come	AaTO:I
to confirm	4P6Q?c
to continue	9g?;Y4
to court	YDG>JY
to cover	?a?WL?
to date	O/CXCX
to days	aZ><HF
to debt	aFDCHE
to dec	]=JKT4
to december	=XVDUB
to distribute	=JcGKA
to do	:5RfGV
to drive	U^88W0
to end	AKH:V_
to enter	FCINHa
to every	N9M<^R
to everyone	;dGEAI
to extend	=lADB4
to feb	ARS6[D
to february	%oNVZ5
to fill	AE^XI9
to find	ULGPY;
to follow	^J@BEP
to get	ZV39OO
to give	ZJP5PC
to go	S@"JOg
to hand	US<]J8
to have	aaI+Q/
to hear	;IFOIc
to hold	qDG00?
to holder	P>_EA;
to how	CCGHEa
to inform	<OQCVW
to issue	aEIJKD
to it	eJ;5BP
to its	Jg?BDN
to jan	KH9aY/
to january	/UZ"aS
to join	BCHHKa
to july	a.UV<N
to june	KZKB<S
to keep	U{A/:"
to landlord	KH]EL@
to late	fLADK@
to leave	3j;W?7
to live	?SYHX@
to lose	8^;Z=6
to make	iG6MBC
to march	%R?;c_
to may	R9SMTU
to me	r:<>=9
to measure	H@IG]L
to meet	D;ADZ_
to midnight	YTE9W:
to miss	cTDIK8
to month	.cB>>W
to mr	]C,8>a
to my	R9EECa
to october	MaCFFB
to offer	J^5>>Y
to on	?=DJMe
to order	AEE@_P
to other	dO??EA
to our	J[H7^F
to p	EIKNEa
to patient	HHKDLa
to pay	Q&?yH5
to pm	I<63Cm
to put	LdS@;7
to r	aN>>GG
to reach	Q@Z*NU
to read	AGHJFc
to receive	?Ej4U,
to relight	H?DKGb
to remain	R^@?GH
to renew	Pa0J9K
to repay	i;7UA:
to reply	E9D>Ji
to resident	HCLLKa
to return	eI6SG:
to run	CZGHY:
to say	2lZ>7@
to school	UGGD?X
to see	YeCJ);
to sell	A[WB]3
to send	<:^Y[/
to sender	<BFId>
to september	WHW=PF
to ship	aMNFOA
to show	<WaEG<
to sign	LMS=@a
to somebody	a=;DAS
to spend	B=a=LX
to spread	a:BTD@
to start	aGD>8V
to stay	Jn?K9%
to stop	D[0c:D
to take	MTQG_/
to tell	8gZ=I@
to tenant	I6a;FR
to that	ORSSL=
to the	dDM;ES
to this	6?UZD_
to those	_@?HEP
to three	A?YLF[
to thursday	B=EK]S
to to	O^KFM@
to turn	R>XVCB
to twelve	KcLLIB
to us	ZQB2Y?
to use	DaL?EJ
to vacate	F[A^I:
to visa	:BV];N
to vote	V@HJDV
to whoever	?fGIC=
to whom	@=aGLU
to work	7[[RF6
to year	<@?@Eg
to you	"<~"3A
to your	'6|S;F
to £	^3SSLB
to €	h9V:H6
to ⏎	KR=3Pa
tobia	<UWNEQ
tochter	VOB?[8
tod	[QP@K>
today	KO/FcK
today !	N<CFd7
today .	<N5a1^
today and	>O>Rb9
today ⏎	ZA99aI
together with	6ARXR[
token	JZNS6G
told	>BBj1T
told .	F?>PG^
told us	MDST:S
told your	=EAfH=
toll	M3?[UM
toll $	LGGXT?
tollgate	PgA<E6
tolliver	UZP@ID
tom	XR:>=V
tom ⏎	QaB=IP
tomasz	S7UWAE
tomasz ⏎	c>OFFH
tomato	P<CTaL
tomorrow	W;9?aG
ton	Z8:_;?
tong	XJMWM@
tonight	UaV8<5
tonn	:TD_CL
too	[EM?[D
too !	R_B<=?
too high	aFEVF=
too little	3IlAM<
too low	7I_VJ@
too many	aE;DHX
too much	^0;EXR
took	?_MM,S
took out	CdDGG>
tool	;NUROR
tool library	<LZ@FW
top	U=.PPa
top it	b>D>W>
top of	WB[;GR
top up	VM,Y-Q
topp	D?GRKZ
torch	MC@C;b
toronto	EH@aKE
tot	CN(QXX
tot en	RLC>RT
tot ⏎	[Z?=BD
tota	UKM[N>
totaal	MC;^B@
totaal €	MC;^B@
total	c5=b9Q
total $	dJ@L2F
total .	a@BQF?
total :	9>8rEG
total amount	c=BCLR
total amt	aLHCOC
total charg	?@<SIa
total deduction	BGeEL<
total due	b;OO86
total gst	RIMaMA
total inc	AGKXa@
total incl	DGMcY;
total now	WMCRM?
total of	DEAAMh
total paid	A]K[K9
total premium	CfMKM=
total qty	IMMjM9
total r	>NKcOE
total rm	HINmN7
total rs	Z7@0Ec
total sale	JJMhM9
total security	@aGSH@
total tax	OC@DIa
total to	PDP9H[
total ttc	f>9:?T
total £	V61cC?
total à	cILBMC
total €	I(QX0Y
total ⏎	P8=]FZ
totale	V69UDI
tote	FaGHU:
touch	MMXN?K
touch .	?ZaDG;
tour ⏎	QDATW>
tournoi	Z9FTDE
tout	H?TFYN
toute	HV?7a1
tow	]a:30F
toward	[>VNT+
toward the	g:SH31
towed	aQEB>C
towel	X9FEKX
tower	QWR>RG
town	BHEEKd
town council	JJ<XEU
town hall	HRB8@b
town of	X;G==^
town ⏎	A<FUaK
toy	N@<7Ca
toyota	G[H@IN
tq	EKGaM@
tr	:PIWWW
trad	T^=FBN
trade	HM24_V
trade in	N;=Bd<
trader	XC<>a:
traffic	HR@NEY
traiga	RX??AH
trail	AQB>]I
trailer	YV@A9X
train	8aNR5Q
train and	QHH]L@
train on	@:S^:P
train ⏎	Ua@;PB
tram	BL@GAa
tran	RU>GAS
transaction	P9=IGb
transaction date	MCFaN?
transcript	?<JIIc
transcript ⏎	?<JIIc
transfer	R"gG]9
transfer .	eF@=DR
transfer :	UJ<GK[
transfer before	SB[6TB
transfer for	:=BVV[
transfer it	_AUGA;
transfer of	5?EdGW
transfer on	@<j:@7
transfer the	X9I:Z3
transfer this	NDd7?=
transfer to	OGX:^;
transfer ⏎	7FJgJ=
transferable	CgHD>;
transferable .	CgHD>;
transit	LC@WJT
translation	X@V@JS
transport	Pa6W4D
transport ⏎	@ZKIHU
transportation	KY_MO;
tranter	@DQM^=
tratamiento	Z@BSE?
tratamiento de	Z@BSE?
travaux	RFE<A]
travel	3sDHM?
travel .	EdL@I@
travel card	@aA[D4
travel cover	4YC<WS
travel document	_RFGG>
travel insurance	BaHEV?
travel ⏎	O]DUG6
tray	GBEIBa
treasurer	g3G_(2
treasurer by	cMLDMC
treasurer ⏎	TH<^H9
treasury	aJ>ELX
treasury ⏎	^N@HOP
treat	MU5,]T
treat as	cFGFHB
treatment	BX+HR[
tree	J47IZ[
trelawny	>WKRLX
trench	?fFIJ<
treppenhau	bHAFBG
trevanion	LJ[8DW
trevor	;@fABI
trial	VW0(NT
tribunal	P=^B?J
tried	gN=5<K
tried to	aV@8>M
trim	hG;9?I
trimestre	R1&i7C
trimestre ⏎	bGF@FD
trip	SfE?#J
trip :	^II?LL
trip ⏎	VNB:AX
trish	;[X??O
troi	TQ[.:F
troi fois	^@W6@;
truck	]J5/a>
truck ⏎	SaDBX8
trust	UcO<@A
trust ⏎	:^>??U
truste	MEf1<H
trx	?UHCH[
try	VC><j5
try again	c7NG:I
try the	==HKf@
trägt	;8><Bj
trésor	i??9D?
trésor public	i??9D?
tsv	AOSX9K
ttc	j:5@=L
ttc :	eC=FG?
tu	M_+FGN
tua	<0D_AW
tube	OVCN@P
tuck	UP@HZ:
tucson	Y>YIF=
tue	L;>K?a
tues	j7438W
tuesday	T1L"W]
tuesday .	SU9D@U
tuesday february	<:cAAV
tuesday from	c>>B7O
tuesday january	=<<B=h
tuesday ⏎	@EaIWB
tuition	VBWT78
tuition $	aCU6I=
tuition fee	>=]VEO
tuition is	YEWII@
tuition ⏎	@G@eMD
tull	PYCXL@
tun	A<WaIT
tun .	;=XZJY
tunde	RS[?L>
tune	?NE??_
tuned	RA>aCB
tuo	;_CUA9
tuo abbonamento	;_CUA9
turkey	:PVLa8
turn	SBE^=O
turn away	NG@DCa
turn into	]H>?T?
turn off	R;:b6F
turn on	P;[<?Z
turn up	52ZaQX
turner	A>BX?^
turnpike	ZII[M:
tussen	<28>^a
tutor	C?XBGa
tv	V75A_R
tv licence	BM@VaJ
tv licens	a7G6Cc
tva	[<:IBW
tva %	UGH?IV
twee	ZVC=EK
twelfth	TT2a<F
twelfth night	aEBUA;
twelve	@aS6TE
twelve bottl	AAIHbD
twelve month	JaP76K
twelve week	RfF<=:
twenty	@a@S?L
twenty year	BfLHM=
twice	8;Jn=M
twice .	6=DaKZ
twin	X==@?Y
twist	=W>>UW
two	Gj;MI?
two .	Q:OAUY
two and	9D>=][
two days	W4MVZ1
two direct	;HZ@^;
two extraction	NDHaJ@
two flue	Z8AVB=
two halv	_E<ABW
two minut	ZaHGB3
two month	DX?W[/
two more	?aTCG>
two night	G9ZP8V
two part	H?]WC=
two payment	NITYD>
two photograph	DaMNJD
two seat	<aZOG=
two week	QAM_D<
two wheeler	YOBVE;
two year	(v+"KH
two £	T<?VSA
two ⏎	>gC?A8
tx ⏎	?WIFNZ
txt	UX<>Z>
tyne	NS]:IO
type	9uA4FG
type :	9gB?UE
type p	MbNNN<
typed	E<IHHd
tyre	PS0MXH
u	ZEHT:J
u .	;CEeJN
u hebt	XJ><GZ
u heeft	QDU[7'
u het	^>B6EY
u hoeft	20[KDa
u krijgt	03n7:O
u niet	3[<VAN
u ontvangt	9:]YA@
u price	LOOaOC
u s	]393Ng
u €	^965=^
u ⏎	PUE^G5
uhr	I+0"F|
uhr .	V4O7?a
uhr statt	?FIHKa
uhr ⏎	M398U_
uiterlijk	m<Q",J
uiterlijk december	bZ8<?9
uiterlijk februari	a;P=B>
uiterlijk januari	N>c:D>
uiterste	J@;_?C
uiterste betaaldatum	J@;_?C
uk	8VGLZP
ul	F?LRN^
um	bOD;0P
um :	WK=?DU
um ausgleich	aEDFIA
um uhr	PHQ3=]
um überweisung	eG?=HC
umhlanzi	:;J^CW
umhlanzi health	:;J^CW
un	2^Z0UL
un an	=VB9DZ
un saludo	4SXUCG
una	BlS0L"
unable	@cHCKH
unable to	@cHCKH
unclaim	PBB<]S
uncle	7IaJTT
und .	L<A@]O
und der	ZYBEJ>
und gemeindesteuern	[AVDC<
und ⏎	a@AFDE
under clause	XDSCJ?
under our	MEEaGB
under s	SU@XC<
under section	V?FSHU
under the	VROO8C
under which	@[HEJY
under your	IFb?HB
undersign	D>LJMf
understand	a@IUAK
understand that	]WFEO@
une	KC4BT^
uni	AaJMI>
uninsur	=^JFLN
union of	=>^aB=
union ⏎	Q5<QVV
unique	=?BEIh
unit	iY:=CD
unit .	dFF>GG
unit :	_:ADFW
unit b	aWC<B9
unit c	RVDT=?
unit price	gEGHGA
unit stat	OaIGJC
unit strait	F[B?IX
unit ⏎	VW@MGI
universal	@GWYMI
university	[2B+<g
university of	aAE4AW
university ⏎	G;CFKg
universität	aAT8AB
unles	h~8"9"
unles it	bGEBMC
unles the	aNW4?7
unles we	[NT?L@
unles you	%~/"J:
unles you'd	cP;DG?
unlimit	=aMa=7
unlock	KR35XX
unpaid	s2#MT+
unpaid .	Z:CRAL
unpaid after	bDICDA
unpaid on	fAD:DC
unregister	VTESJ?
uns	HP?P&a
uns eingegangen	JD8fE6
uns kein	fAF>G=
unser	5J:aXD
unsere	9:9b?[
unserer	4U97:a
unsubscribe	>>BAi9
unter	G6Z5Bb
unter angabe	XCB?HT
unterricht	WC?@EV
until	4o"8mE
until .	Q]P7CJ
until :	1j>LCD
until april	5Q>TGZ
until august	@O[:EV
until dec	@NG:[P
until december	TKG]Q6
until feb	1^_8H@
until february	=l=,h)
until it	UG8VKV
until jan	cAWO>6
until january	RU"RSL
until june	LZ<8^2
until march	4f"@UO
until may	1Y:G:[
until november	1XW6RU
until the	MN(PTR
until then	F.NT@i
until we've	g?<=O:
until you	;QZ:CT
until you've	YaIGH=
until ⏎	7f9He%
unus	0pV27,
unverändert	K8U=C]
up	H^:SRC
up !	A]LB9U
up $	T>HaGB
up .	<0GoPN
up :	M<WUFP
up a	Y>WC?Q
up after	ACECXa
up again	NbE=:J
up and	U[>1[6
up before	_;N7_.
up by	]U@<W=
up for	C:4HRm
up from	3SaR;H
up front	a<RKY&
up in	OGbP79
up is	8MDGEc
up on	NmBBL5
up or	UOXEC>
up the	:=+p1X
up to	@s3;R?
up until	;CVS@]
up with	f6=7MQ
up your	]MM5;W
up ⏎	gRB-DF
upcom	AJDaDC
updat	/OJX@_
updat our	C;E?Jg
update	O;R%V[
update your	Z993e3
update ⏎	:BZ;<_
upgrade	UV63^2
upi	CWLa=<
upkeep	iB<AEB
upload	KB7<Sa
upload your	AFBHIa
upon	cHJ2HT
upon receipt	bLDEND
upon the	b@HILJ
upper	UF=AD]
upright	>Y9SDY
ups	MVPRL=
upto	]O23a@
ur	QDB=>b
urgent	aKRENC
us !	5MTXSQ
us $	ZD[?MA
us .	QTWIO=
us :	L=MGMc
us a	N[J37U
us about	V=DBD]
us again	RdDFK:
us and	BNZ=XJ
us any	A>>dEN
us before	_O56KS
us by	fS6:"W
us for	1sQ25@
us have	s7H8<,
us if	8aL8OP
us in	:FEX@c
us is	:FaLL[
us know	*_WS3R
us no	C@EJIe
us not	BbKKMD
us noth	;FE]YC
us on	QCXM.Q
us since	^E_IN:
us so	M[5[C>
us that	[5@]CS
us the	cG.KTH
us to	ZP5HBX
us until	W^HID<
us what	CV=HIZ
us with	gDEBI=
us within	cIIEK>
us you	27YVLc
us your	^>LDX>
us £	gIC@I>
us ⏎	<DQFYX
usa	IR<:;^
usage	eSA5FE
usd	9S2Qj;
usd $	HaN<OD
use	Ee'5Da
use .	>G<YI[
use by	8N<XXO
use it	'g03HZ
use the	g32?3g
use them	<iDA=9
use ⏎	aa?LE7
used	BeZN-A
used .	?ad;G=
used :	QUMVN@
used by	9a]BC9
used up	YU2P:L
user	P:AI_O
using	OIAI?a
using it	S?@DEa
using your	M?U[LG
ust	K@?9Z]
ust .	BGC=a[
usted	:RY6E[
usual	NGY48c
usual .	L;a5A_
usually	A9AEZb
utama	IJMcM?
utama ⏎	IJMbM@
utc	;aH?DZ
utility	]NLE@W
utr	NOQ>MW
utr ⏎	NOQ>MW
utrecht	E[>9JX
utrecht ⏎	;_G>MX
uur	(KJ*Tf
uur .	@T@@BZ
uw	DZKSP9
uw abonnement	?PC]F<
uw nieuwe	PP9QAU
uw opzegg	?3BaFW
uw reken	J9aR>8
uw verzeker	ARB:Ha
v	<SINWN
v .	IXSIN>
v :	@?EOBa
v ⏎	BW?Fa>
va	;WJ8B^
vacat	OSF[H<
vacate	E^A]I8
vaccination	;E>8;j
vaccination record	I>IFNa
vaccine	X4D;Ad
vaisselle	?MDA_>
val	:@HXOa
valable	1Z3-aM
valable du	<Z=:aJ
valable jusqu'au	?I?:]S
vale	FI@aX@
valentine	RADG]>
valentine's	I@??e7
valid	"r03j6
valid after	6iC7K8
valid for	3Y>?SY
valid from	?_BUR>
valid thru	?]HCT;
valid till	KW6IKO
valid to	,SRAFS
valid until	:l54_,
valid up	HaMMM?
valid upto	@YIGDV
valid without	ABLKIa
validity	AiDBI<
valle	YA8TE<
valle ⏎	YA8TE<
valley	UM/LVU
vallé	?UTBIQ
vallé ⏎	?UTBIQ
valt	IQ=UGQ
valu	9CaFQK
valuation	K3NLMa
value	@LT'a^
value $	e9@>FS
value of	K<aKV@
value rs	@VCJKU
value £	SY9EAZ
value ⏎	UH@DHW
van	JR8XY>
van de	W.NL<Y
van je	L^=SB7
van ons	85Q<@c
van uw	OS8a>3
van will	<Y[DW;
van wyk	T?Q]H=
van €	QAO^Q"
vanaf	:3[DIa
vane ⏎	BHJHFa
vanish	?j>::6
vanzelf	5V<W=Q
varga	8HC?Je
variable	7eCBV;
variable rate	?dEDDC
varifocal	G;Z];7
varifocal are	J@aUA;
vasseur	ZDAUD:
vat	o+;<PQ
vat %	_GG>HU
vat .	CFL[Z;
vat at	SJJ;Fa
vat £	tA65=6
vat ⏎	_4Q8UI
vault	;^ZHLB
vaut	WAIAa@
vecino	dP<:?<
vecino :	aTB@GA
veel	9UXWE2
veg	V68XPP
veh	[VJLE?
vehicl	Ca:0:Y
vehicl ⏎	HWB;EW
vehicle	Fl.T;:
vehicle :	ZR9D@O
vehicle licence	BaMHOC
vehicle no	FbLENB
vehicle register	FaOMOD
vehicle registration	RYEQC?
vehicle tax	FW@_H:
vehicle ⏎	<XLUFR
vence	^X@6@6
vence el	bLC9C;
vencimiento	[Y7IA<
vendor	GDa@UA
vendredi	S?DB>^
venir	X6B;?a
vente	VJ@=WQ
venue	BGH@Ia
ver	BaI@GI
verbrauch	^<U5D5
vereinsheim	_>RK8<
verfahren	BD=dH>
verfällt	7i37L5
verhoeven	PC]@D@
verification	CC?CJd
verify	AW?F[S
verlengd	@aDTD5
verlengen	8j?8DD
verliert	DeF?M<
verliert am	DeF?M<
verlängern	1e?7>K
verlängert	,a2I8Z
verlängert sich	7n=0A@
verlängerung	<kB>E2
verlängerung bitte	@bHJH<
vermieter	FaM7DI
verrechnen	6Bd=IU
vers	N9RW:O
vers le	>;V[>T
versammlung	NDWE@S
versement	I<dK<6
versicherung ag	O[P0GN
versicherungsnummer	V>]9D=
versicherungsschutz	Y_C?K=
version	:V>?<^
versé	F7j)9J
versé le	J<k2>0
vertrag	&^,d7@
vertrag zum	?a@QI:
vertragsende	=aA[@3
vervaldatum	=;=dFW
verwarnung mit	jEBCH2
verwarnungsgeld	a76]:A
verwarnungsgeld ⏎	gGEDI5
verwerkt	:7UZDW
verwerkt .	>:XRGZ
very good	<aB[BD
very latest	cICFDB
very patient	Q;UJK]
very sorry	8aSTCE
verzeker	ARB:Ha
verzekeringen	9i<<A8
vessel	ISAW@N
vet	=YE@@Z
veterinary	JS3iA'
veterinary clinic	DHGcL=
vets	WE,S8S
vets ⏎	W::WAN
veuillez	TH]8BL
vi	LD=PCa
via	a@N]3'
viajar	>gB?F<
vicarage	V>EFE]
victoria	LUB@]B
vidal	@aGGIO
video	;=A>a]
viel	<?[ZGO
viel entrichtet	AJbFKI
viele	=cGHFD
vielen	M=>aES
vielen dank	PDC]G>
vier	AO<;aI
viern	aIBD?<
viern de	aIBD?<
view	L80ZWO
vigor	4aBaB7
vijay	<UBR];
village	P8@AJc
vin	3[?.8i
vin :	:aG<IR
vine	V@HNVS
violation	XQ?aE3
violation ⏎	hGF:JA
virement	05qE2;
visa	4ZHd5L
visa $	4E^FAa
visa card	<aDTLH
visa ending	<DESG^
visa has	RZW@J9
visa on	U?;]B;
visa ⏎	XO7b>2
visit	Di;T;I
visit $	XHEXE?
visit .	5SDXGW
visit :	W?@WLR
visit jan	ZFAVI<
visit of	WCSLI:
visit on	LCAcD9
visit pass	HBCEMa
visit the	IdIIM;
visit www	ROO]N@
visit ⏎	JdU84;
visita	S8AU@R
visitor	JaA08M
visser	=XGKLV
vito	Q@=_DB
vivienda	JWY?C<
vk	OBH_J@
vk surybk	OBH_J@
vo	PB[>FA
voaz	_CC9CS
vodalink	=cEXD=
voice	YBDZJ>
void	&aD]]%
void after	,hM4Q3
void if	=:B=cO
void ⏎	<GEeKB
vol	B<=O_B
volgende	54M7Qa
volkskasse	;ZU=FV
vollständig	<;?^H[
volunteer	IAAD=e
volunteer ⏎	@BGIAd
vom	9=H]VY
vom .	:2M^_O
vom bis	:W-AZT
vom ⏎	O/N[+W
von	B/L^^I
von bis	T=N>QR
von eur	O0U(_G
von euro	Q4CV])
von ihrem	a?1a>5
von selbst	9K:5Wa
von €	P%aVP"
von ⏎	8OX=JZ
voor	HPF?XP
voor de	KW<SAN
voor het	b8<VC7
vor .	LJ<WBU
vor ablauf	>VABHY
voraussichtlich	0Rc39S
voraussichtlich am	;D^?FV
vorauszahlungen	V1XM91
vorauszahlungen €	T:QS>7
vorbei	8RYAIV
vorgemerkt	;UFGGY
vorher	YMV7<F
vorliegt	MYDVH<
vos	JM]5LM
vote	V2:V5Z
vote by	?CIKJa
vote on	WCBa>=
voted	D>[TAN
votre	+VVSWB
votre abonnement	8j=I82
votre carte	5]WT.'
votre charge	]]=4F8
votre chèque	RESSA;
votre coli	=>B@^U
votre compte	89Eb<a
votre contrat	XS3Q9I
votre demande	<;AbFX
votre facture	ACQaH<
votre fils	EWaAI;
votre lave	?MDA_>
voucher	7oXCN)
voucher .	ZBD8UW
voucher a	=C^YGC
voucher for	<RaL@<
voucher no	:a>A7V
voucher £	5c?a?9
voucher ⏎	Q[T6:D
vous appartient	VZGHJ<
vous avez	FJ?^=R
vous n'avez	I04f?T
vous ne	9gCRE2
vous pouvez	[DE>EU
vous sera	P9TaS4
vous seront	=@a@CT
vous êtes	9Z>Ka?
voyage	PR>>:[
vroom	aNA<JM
vroom anneli	XJWSH5
vroom ⏎	]R0/1Y
vu	>?[??^
válida	??@CcB
vóór	?c74QO
vóór december	0c2Q0T
vóór februari	75:8fV
vóór maart	cGD;KG
w	cEGJQC
w .	YXO>AD
w ⏎	[=QKHH
wa	YHF=E]
wa ⏎	MVH>GZ
wage	15p@-[
wage on	H@l6A2
wage ⏎	:FcHGK
waggington	a7F=XM
wait	RRQ>TE
wait .	;OIZVJ
wait at	<>>A>h
wait for	SLb+4L
wait list	dX;M65
wait until	ZDVEP>
waiv	K3La8E
waiv .	UECWH@
wake	POB[D@
wale	=YIBXJ
walk	3RKcV@
walk holiday	JF[WL@
walk in	88?cYK
walk ⏎	;Z?ZFN
wall	O]9ZR4
wall .	U;>^A=
wallet	J:MOc<
walt	C@@aCW
want	ba"DO<
want a	IJ@A;e
want by	kG:@<;
want it	b[;7?6
want its	cCHDJ>
want the	[J:AVQ
want to	5V5aa;
war	32Pi9T
ward	+MXI3a
ward ⏎	;S68=g
warden	NfE>EA
warehouse	?@d#cC
warehouse jan	:Aa=Aa
warehouse on	CHcABE
warm	M@>aCP
warmly	VBD?WT
warmly ⏎	VBD?WT
warmth	BIaEKB
warrant	bW8HM8
warranty	Cb=NHF
wartet	?T>D^=
was	:?Wr:E
was $	F4>Oc<
was .	S@GBJa
was a	Y7QW5C
was approv	DHg6BE
was cancell	NDb1FX
was deduct	<<dPJC
was due	>*Js>4
was for	;fBK@;
was grant	PfR9?2
was issu	SZ8ABO
was not	_YH@L;
was on	7>QZE^
was paid	dU/K=L
was payable	NB;XMX
was receiv	>EZ^FA
was taken	LV?S[8
was the	aGHHKH
was to	:AFfKL
was too	:DW]J9
was within	8G_SLK
was work	]FLND<
was £	Q/V<JY
was ⏎	?DD]CR
wash	6N5IMe
wash machine	;]ETAQ
washington	9aK@M_
wasn't	mUA3?/
wasser	Y8N76W
waste	FM1e;M
waste co	[>CXK?
watch	)WMbHF
water	j#6X)X
water .	a9?Y<6
water kl	dNJ>N?
water refuse	BFHcLA
water sewer	aFFEFF
water will	AFGADb
water £	VQ=YB:
waterproof	aIMHND
waterschap	HAUWA>
wattle	Y6::Ce
wattle creek	KAHFLa
wave	GaIJP<
way	WIaM:A
way !	B>7gT;
way .	H]E^6:
way and	>Ah8DI
way to	a[@EH>
way ⏎	J5W7SY
wayne	cJNGHB
ways	iS>BBB
ways to	dHGIKC
we	aJRLFA
we accept	@?NcEB
we agre	mU31E3
we all	FbDGH>
we are	H[Q1KW
we ask	zD2.D+
we can	b3@.[Q
we can't	Hx6),K
we cannot	VRP5Y3
we charge	_PK>DC
we check	@WFAF^
we collect	F?[7c7
we confirm	197rEC
we could	AKJMbI
we couldn't	dU=6C:
we count	_VAFB=
we cut	JAW[@?
we do	Ja6K9O
we don't	5u1L4C
we gave	?hGHI8
we get	W8<]Y4
we give	ZL==@R
we got	/ReX?>
we had	XE9^GA
we have	N.MoID
we haven't	]]7.[,
we hear	3ZWE]3
we hereby	@;IBMk
we hold	QEX,;Z
we hope	=PQS<Z
we inspect	8TGGMa
we keep	]MB>AQ
we know	PI;<VY
we last	@UCAE[
we like	_>FDBT
we look	^:E3@_
we may	T]>=[3
we miss	Q<=?YY
we must	p@J4;1
we need	hQ5"HR
we never	^GQ49X
we notic	CQNZM@
we only	=BOCSa
we owe	/Hn4FJ
we paid	f?3<ES
we pay	6<p47B
we receiv	>5HaFX
we receive	aOFDMB
we said	PMYSE7
we say	eECCJ@
we shall	UWMY=*
we should	LI78V]
we start	G[[T75
we still	BA@7Gi
we take	i485@_
we tried	dP>7>M
we will	7;[dGN
we wish	]6U>;S
we won't	IX(h5<
we would	FY=@RX
we write	8_>GAV
we wrote	[QBTD<
we ⏎	AK>bLK
we'd	aU<FKH
we'd be	a:=@Y6
we'd hate	Pi?8<6
we'd like	FE:@Nd
we'd love	S=]GO9
we'd need	_@;?;S
we'd rather	TNFD[<
we'll	4)VaPe
we'll add	[>?G_:
we'll be	4=;a=b
we'll charge	(E1u:H
we'll collect	+X9l?H
we'll give	E2=RgG
we'll have	a9N19W
we'll keep	f62a>1
we'll knock	QEBGb>
we'll look	XCO<GV
we'll move	CFDB@d
we'll pay	%Pr*OI
we'll post	J<?^=Y
we'll put	WYRBC;
we'll refund	EH^@MO
we'll renew	>OCOGZ
we'll send	M2QGVZ
we'll set	K;>:Ig
we'll stop	AN=aa4
we'll take	>[.aN@
we'll try	^9PN;K
we're	M5RJC]
we're chang	96?><n
we're clos	?Y[[@6
we're in	=A>D^X
we're sorry	HFeRB4
we're work	>DEJaK
we've	QABiL<
we've been	Tk;:<4
we've cancell	>6>fHP
we've given	TI?B_9
we've got	U3RV?K
we've had	MBS<O[
we've heard	WUC@W@
we've look	7Fa:[I
we've not	a^EEG8
we've put	=a5RUN
we've stopp	TaC-F]
we've told	<E?eJA
wear	W;7A0g
wear short	?BJIEa
weather	NN7a<K
weather permitt	FF@bCC
website	IdB58X
website .	WPH<@X
website and	GdJFGI
wed	K3+Y<i
wed feb	R<A<>b
wedd	YVR8O8
wednesday	D8>%Mu
wednesday february	8@IIGh
wednesday january	R:@FOa
weds	YAP6=Y
wee	9FBPbG
week	KZNRG@
week .	8IgSDH
week :	N>YEWL
week ahead	ZI9T:K
week and	@i3P>I
week at	XWPGR4
week before	f:4U6@
week for	X:?Fd8
week from	a]MB@6
week in	C=EIaY
week is	MaFEH>
week left	CcGCD@
week only	?<DEd@
week so	JSW8BV
week start	N:M>=a
week to	MW<XS7
week £	LG>^F8
week ⏎	E7fN>F
week's	eEBFCB
weekday	9B>YVX
weekend	K@)GiJ
weekend .	T=<XNL
weekly	K?i7>K
weekly rate	UIZDL?
weer	D^IOM@
weg	R]AGI@
wegen	<SJOMU
wegen der	JZYCC4
wei jie	XBC@IZ
weigh	;@aJ;_
weir	IIW>JY
weiter	@[?M4R
weiter jahr	[DC@EY
weitere	:TI_F5
weiß	PT@:JU
weken	6_AAAV
welcome	>QJYTK
welcome to	7VZIAU
weld	]PZ=E3
weld llc	_PQCH6
well	<3dLRV
well .	C4[>8c
well done	>BeT9C
well soon	R>DaI:
welli	F;=U;c
wendy	@YCVCP
wenn	bX4)>9
wenn sie	Oa>:BD
went	B/EZ1c
went out	A:W^HL
went through	@XA^E?
went to	;7;LAj
wer	g161=W
werden	O.MIG_
werden .	RE<TUL
were	Q8Ne,O
were out	THPYG<
were so	;AY]J:
were ⏎	G@I^MG
werkstatt	IWJ6=W
wes	D>AJ@c
west	W;L9Aa
west ⏎	R>TGFX
western	Q,MCYT
western bank	=EWOJV
wet	NRAU=P
weten	79<B?i
wharf	GJ9UXM
what	:LPd0U
what it	E;CdJB
what the	RY@BDN
what we	Q@6VFV
what you	CFAW9d
what you'd	=LWFWL
what you'll	;TcFHA
what's	VW2BIR
what's left	LaHEFC
whatever	C^4L9V
whatever is	<cHCGQ
whatever you	>WHHJX
whatsapp	BFDEaC
wheel	aL>QR8
wheeler	YOBVE;
wheeler loan	Z?EYG>
when	]CE"W]
when :	?>SVE]
when he	XDZHB@
when i	o77=D7
when it	>W7:WZ
when it's	==FO_W
when the	XT-?QQ
when we	jN;>>6
when you	_76"a]
when your	XS@@KT
whenever	4<N1^d
whenever you	:>6;aa
where the	RZ?FHL
where they	<NB@E_
where to	HX]GH8
whereof	CILLMa
whether	2HLABo
which	mNDEG;
which a	bICEMF
which by	?[[GH;
which includ	BKa@N@
which is	a@;W?O
which leav	aQBDH;
which make	aDHHIC
which mean	_[5C=G
which the	aS>@FD
which will	76E>a[
which would	=EFaJU
which you	<JBGT]
which you'll	>Ie>K?
whichever	>NGG]O
while	@m,4_<
while it's	CbKJG@
while the	QWHB>T
while we	O>C7Ae
while you	Gb;;^0
whisker	?dJBS:
whit	A8DD]a
whitby	QU:MEU
whitby ⏎	VV;PHH
whitcombe	dMD?IA
white	Aa6N-[
white ⏎	=aC_G?
whitlock	>Q6[FY
whitlock ⏎	=ODaJJ
whitsun	QHUTM?
whitsun week	QHUTM?
who	QAJ9^V
who has	]<DAAW
who haven't	aCBVH?
who's	@WMMMW
whoever	;aEGAQ
whole	GAaXO;
whole life	J:HHLc
whole of	HaEXK8
whole sum	eK?BGC
whole £	aBX?JA
whom	77Y@Fb
whom it	@=aGLT
whose	tF90;1
why	<A=^YQ
why :	?DDaHX
wi	aQCHJH
widerspruch	]?P>C?
widerspruch ist	Z@R@EA
widow	C@GJaR
wie	:6ScVE
wie gewohnt	CBW]I>
wie gewünscht	BPCaJ<
wie immer	K;Va?7
wieder	HJT5<[
wife	EG>]PO
wife ⏎	;@H[A^
wij	O+HaLF
will	5Fka9J
will .	_PA;HJ
will accept	cGECIF
will adjust	B=CPDa
will be	8D[[>W
will bring	K6g4<H
will call	I5OB=g
will collect	G?0jHE
will come	*MWLVQ
will deliver	F?a[HA
will drop	U=WZGA
will end	<]BYN>
will expire	:B?B>h
will follow	9C9gBN
will get	=FfDD=
will give	VaJCC>
will hand	:Dg?C=
will have	LUX23O
will keep	^W;PJ=
will leave	5R6_FS
will need	CdIEJ@
will never	@JaGNF
will no	Ti?6==
will not	WX7W8D
will pay	@P_Z8D
will reach	92gVBH
will receive	FB=DMh
will renew	H5B^Ea
will ring	U>@ECa
will see	@Ud;A7
will send	2<iKDR
will show	>5iO?6
will start	:9]Z^5
will still	AbD>DL
will stop	1m6P>=
will take	^N=CBU
will then	SS<YG=
will therefore	AaDPH@
will transfer	:=bEY>
will you	N5MEW[
will ⏎	J?a>GO
willen	59A;Cj
willow	9b8RPN
wilma	<[FBCU
wilt	B_;><S
wilt u	>a;?<T
win	@;ZJ]5
wind	GUW9UD
wind up	B^BEV<
window	]2"aWD
window .	]HGJR?
window done	UD;[=<
windscreen	DeM5EA
wine	0OO;i2
wing	:MT:YP
winifr	>XaSA7
winn	VG9Da@
winner	37TLbJ
winston	8[;ZAL
winter	B:FGmM
winter berth	M@C^GD
winter sport	DVLKW@
winter storage	ZTKD>B
wiped	*_/^EO
wiped on	8^:3J[
wir	OHFO6X
wir am	FMa1>L
wir bestätigen	7I8j=1
wir bitten	n3'T@2
wir den	Ba8]@4
wir ihn	UGD@H[
wir ihnen	)NZ4TW
wir ihren	WO93a=
wir wie	<LHaJJ
wir überweisen	+Ao9DA
wird	&AbVIa
wird am	)Q:c9a
wird bis	5FbB?Z
wird der	XS><BS
wird ihnen	<Bg:CA
wird nicht	8[=SEP
wird wie	B>YNDV
wireles	FN?aRA
wirksam	V?SEL@
wirrabeen st	NXHWG<
wish	GSMQ0V
wish .	J;EeK=
wish to	Kd@LBF
wish you	a4668a
wish ⏎	7REMK]
wit	HVR1?X
wit ⏎	HVR1?X
with $	h;D<AB
with a	KNKJc:
with all	TYX=EB
with an	SaMJL>
with any	A;IEfD
with best	9>]QJU
with by	BBaCNH
with children	COE=H]
with code	AEDEf;
with days	L:KGHb
with dr	E;Q6Ce
with effect	6PUSCS
with her	^@DFFR
with him	SC?@ZN
with it	Ur-28(
with kind	WF>ZIB
with me	hG9:=J
with no	CbR>T8
with one	?=CI[a
with other	G>IIaF
with our	:HSCcC
with payment	d>=S<;
with photo	XU]AJ8
with receipt	HJHeJ?
with thank	:;+y6(
with the	;QVM7c
with their	?GJHGd
with them	]?F?CZ
with this	?;3QhF
with you	-R[RHO
with your	@=eIWO
with £	H>aKJC
withdraw	KR3FWV
withdraw the	XJG>NX
withdrawal	<BM9Pk
withdrawal deposit	AMHCNb
withdrawal ending	@JDJOa
withdrawal ⏎	8A<XGd
withdrawn	1/GzO"
withdrawn .	=@;nD9
withdrawn and	=HDbHD
withdrawn on	X@7XC>
withdrawn ⏎	<HAdFA
withheld	TDJ7G^
withheld ⏎	FHHLMb
withhold	;GN?La
withhold tax	<FSCNa
within	C8aCJ]
within a	<ODTF^
within days	XOBG-Z
within hour	FEd>LD
within ten	@KaCKF
within the	EIWI^?
within three	CY[RJ:
within two	?9QR?c
without	nq4"78
without a	Jg<?=K
without any	L=a@HU
without fine	e?JBJ?
without further	gM?<I:
without insurance	>cHDLC
without it	Ao758G
without one	>hJEE:
witnes	?EJIIf
witnes whereof	CILLMa
witness	@ZIHJU
wks	bH?FEE
wo	BAKEKb
wochen	UX/HY9
wohnung	RTX.7N
wohnung .	L?CFD_
women's	a>A>GR
won	'6l8^/
won !	9IfCB>
won't	>Y;d4M
won't be	KE5oB>
won't go	RIEaK=
won't have	SBE@K_
won't open	?aHEGN
won't pay	Ua@@=D
won't renew	[HH;JR
won't take	8F?aDU
won't work	>[EHEW
woo	XaKKI=
wood	VOB8>X
wood ⏎	NCH?B]
wooden	T?>>UV
woohoo	T?XS<;
word	O4S4:e
wordt	XYB'/W
wordt niet	C^D=CO
wordt op	[0U>@U
work	5TcEAT
work $	OL?YLG
work .	:POT-]
work :	@EWDK_
work after	>PDbC:
work day	AX^OH<
work days	<BeN;N
work for	aFEHLI
work hour	BS@YAU
work in	7MSD_K
work is	YP7XCQ
work on	IEa3M[
work out	]6X>?B
work permit	FgKLM7
work with	<W:QFU
work ⏎	K[NQM;
worker	0ZSURA
worker :	@[X:EI
worker branch	9?;aGZ
worker ⏎	AMU^@6
workmanship	LaNOF?
workshop	KS?Y9V
worldwide	@SLJWO
worri	@^HDOH
worry	A;8OQj
worth	4[W/d@
worth $	?[EGZ?
worth a	F[GIV:
worth £	/UU@_Q
would	eV3@?J
would be	aU680G
would cost	Z>=GJ[
would go	CdFE?@
would have	669hEY
would suit	dFCAIA
would you	aKT<?5
wp	HaNXO>
wrap	PN@OOQ
wrap up	:UE>UW
wren	:X[VJL
wrist	N[V8CH
wrist .	@VYBEN
writ	-aOE2Z
writ by	4aCACX
writ of	:MaLHL
writ to	MX<DFU
write	SDKA9^
write again	G:JJKe
write to	N]H<:S
written	G[>aCA
written notice	9ZMJLX
written off	HDBhJ3
written on	TXCXH?
wrong	DBaaN:
wrote	OE?aC?
ws	>3DSBf
wt	BaKPK?
wurde	="IeZT
wurde am	A3P[>[
wurde die	_CM??B
wurden	Q;a=DA
www	IBHLJd
wyk	T?Q]H=
wyk ⏎	FATaJC
wäre	U9@cJ:
x	ZHHR:Q
x $	a@<VD9
x cm	=BEDZ[
x l	DFKCMa
x £	^8UO7:
x €	fFE;ED
ximena	a<95Ea
xmas	XF9WCD
xo	aILDJL
xp	H_KVH<
xx	J7P]NN
xx ⏎	:DUWF[
xxx	E9WOEZ
xxx xx	@BXELZ
xxxx	UR;]G:
y	?BJAHn
y .	<D@FKh
y el	PJR5>X
y la	a688?a
y ⏎	FEK=Kg
y'all	XCZG>=
ya	SC,a1S
ya está	Y=;VI:
yann	a=D=HX
yard	]FFN-O
yd	iJB;<8
yd kvp	]UHAG>
year	Er4>9^
year !	ZTHG<M
year $	@cCFFB
year .	3fFIGS
year ago	FbJIBE
year and	JmH)EE
year are	IXE?AW
year as	?bJFJC
year at	9cEE^4
year end	O<WXG:
year ended	J@QKIW
year ending	9?63Cn
year ends	@CG>Ed
year fixed	AbDKJC
year for	HAKDLb
year guarantee	FeGCB=
year have	CeHGE>
year in	a[AAC=
year is	SUCC@T
year new	CGLJaE
year of	IMKZ5O
year old	9[UBRI
year or	H]^MM6
year paid	;GQ@J^
year protection	@QHFa<
year runs	B;H[;a
year so	>gHEH>
year the	aILDH@
year to	1[H;6c
year warranty	AKF]T;
year we	;dCSGF
year which	EeLMJ9
year with	<<=d<X
year £	RH9c?0
year ⏎	LP9DWW
year's	aX,5&Y
year's day	P]FIJ?
year's price	[XFD=;
yearly	TQU?3R
yee	I@MVNX
yee ⏎	I@MVNX
yellow	UV69<Y
yellow fever	U@KLLZ
yes	DT>.gM
yes by	@>FJ_S
yet	iZ)-QB
yet .	b[:2>I
yildiz	QBOXG>
yo	hE<=:G
yoga	@ZDA];
york	^DF6H^
york ny	dWMFO9
you	5Og]JC
you $	66qK9D
you .	BO[YM<
you :	@Kg.8K
you ?	N_T.W3
you about	7BYMDa
you accept	8<_DZP
you all	;CZL>a
you already	LU@PES
you another	DeFCE<
you are	85VPTe
you as	IVN8_<
you ask	=CVBP]
you asked	Y8NQ6V
you at	+=dKJW
you back	?CY@b8
you before	OIaWJ8
you believe	CaMLIC
you book	-G>QhF
you both	f?@EAN
you bought	-aIU4R
you by	,1y1DY
you call	H@EBaD
you can	;U9O+o
you can't	2^12_M
you change	>BEaJO
you choose	B]FGX>
you chose	Y;YR<8
you come	GBHR@^
you could	?U8C[K
you cr	WN?<NU
you did	JFCa?Q
you didn't	^DQBJ>
you disagree	O9M=>b
you do	aFHO/R
you don't	EDbU6L
you down	NW>S=L
you drop	h@DEF9
you drove	VOFRD@
you earn	[=T8DV
you fancy	8TUB@[
you fetch	UCB>GX
you fly	JR8V3W
you for	=9Pp?H
you from	JQA[<8
you gave	1PZY2P
you get	T-h1<N
you give	>RGB[Q
you go	3TSY>M
you got	APAR>Z
you had	J:@HQc
you have	]L;DQO
you haven't	Oc743R
you hold	AKU^>G
you in	DC'Y^V
you join	=EFEV]
you keep	Q^FDF<
you know	R_R-FJ
you last	=A^GIU
you leave	L<>5=h
you left	Y7YBCB
you let	hJKE?5
you like	PA-.]a
you made	Q@H^HF
you may	1dEPPO
you miss	fBK5Q@
you moved	Bj^7@*
you mr	AG<hH6
you must	Pr>*R4
you need	BY?V3V
you needn't	"*a[9g
you no	?fFQH9
you now	C:9eBR
you of	J=[MKT
you off	<<W_AI
you on	5Cy22T
you only	eQGHJ=
you order	EF45hN
you out	PS]@L@
you overpaid	;I[XHB
you owe	n."bG/
you owed	YL?YK>
you own	?DAXZ?
you paid	%4dp;?
you pay	7X?c'Z
you paying	CAMMaE
you pick	g:N???
you please	ZIG^L8
you put	]BW?BA
you r	6FaaI<
you return	L[BU?=
you ring	ZI>D^2
you said	mL3F3-
you say	7TR=ZJ
you see	aRE=F@
you sell	?LEYEW
you send	H[B8^<
you settl	;FX]JF
you should	[CR1SE
you sign	YP)Ia6
you so	ZM>TD@
you sort	cEHCIG
you spend	D?FGbA
you start	7ZeGB2
you still	Pk6I8>
you tell	,X]7?X
you that	GRW9RN
you the	@Fi.GN
you then	=?a?a?
you think	GNK39e
you this	7TLWaC
you through	/_V6a*
you to	PV0_8M
you took	-iGU8N
you transfer	jF:?BD
you travel	aWEBD@
you turn	BA?_<T
you two	[_BE=3
you until	^XU48/
you up	XaA;R0
you use	QSE;AX
you used	W7dCE6
you very	aC@YA7
you wait	4_]9[2
you want	[Y14HM
you were	k<<b32
you when	4>Y>=e
you will	?Zb?4L
you wish	BY?_E>
you with	RVB?HT
you won't	GBQbHJ
you would	EeY=I7
you write	BaXEI<
you £	CB{-D&
you'd	DeKC?R
you'd be	4Z?<RT
you'd have	:hTBF8
you'd like	7Z5YEW
you'd paid	?KaGMG
you'd rather	ZEK35Z
you'll	"mt="J
you'll be	9_i%2H
you'll find	;A_:?Z
you'll get	CJn,3D
you'll have	&JYU<]
you'll need	Rj;<F:
you'll pay	MaBLD?
you'll receive	BVaJE=
you'll see	<CfQG4
you're	KWSX6H
you're a	LXLG=S
you're all	8.WW?X
you're away	S=ABCb
you're cover	:aBWB?
you're entitl	AaU9D;
you're in	CDaKED
you're leav	CCS_L=
you're not	d8AT?O
you're on	dP-V/(
you're out	]?>[F9
you're pre	CDGDa@
you're still	@]WHHM
you've	B_MY4D
you've already	KL?7Hc
you've been	OSE/NS
you've cancell	;dGK?:
you've chosen	B;@PHd
you've given	OGH]H>
you've got	aKKS:F
you've had	ae8124
you've left	?VC^H@
you've paid	U-XBAa
you've still	@YIH@V
your	5_bWBC
your $	M3hG?.
your .	I%kYP"
your aadhaar	J@LJM_
your acces	ZY@IH=
your account	D=pM:C
your addres	7[S?XJ
your agent	B[aEF<
your agreement	4e?^E3
your annual	ZL1UAT
your application	UOP@>Q
your appointment	<;:<Hm
your area	;O;Hg:
your autopay	:G:LDd
your award	DU[<H?
your badge	?dVAB2
your balance	0aRX6<
your bank	76ya7"
your bill	YIBbE'
your birthday	CJ>>cJ
your boiler	3V68;e
your bond	U=_B@?
your book	T9>[@Q
your borrow	UF?_H:
your breakdown	;fGDI>
your building	DTKZO<
your busines	SFC4[W
your card	Z7a_B1
your case	T4cABK
your certificate	GbJQH4
your check	d;NDBH
your cheque	e<6MQ6
your child	V;a7@N
your child's	SBX>AQ
your claim	2-s,MJ
your clean	<D@OEc
your code	Ad<<YB
your college	:Je;D?
your company	^D<:CZ
your complaint	@IbLNF
your computer	DaKALE
your consideration	BEKIBa
your contact	8ZCAaD
your contract	2g:aB8
your contribution	@JTGL_
your cover	MMRC>V
your coverage	aUDIF6
your credit	H01^>a
your current	aHQ,>S
your date	D<IJXa
your day	I[>49W
your debit	AVC?CW
your delivery	MKaDM:
your deposit	YA^R3+
your detail	<fPBH>
your direct	X;8SDR
your discount	9gE@>B
your doctor	@VG>GX
your document	^QDFF=
your domain	JGM@L^
your door	M3[Dd+
your doorway	AG^>FQ
your driv	<aG@a5
your e	9S<MWY
your electricity	_CU5JE
your employer	1FJaAW
your employment	Ba9?GV
your energy	GcI@AO
your entitlement	Vc<AB7
your estimat	UW>FLO
your faithfully	J=CUL]
your family	XM8ZR5
your father	a>?RKO
your favour	=XaGI?
your feet	JD_NE:
your file	G;;NEf
your final	U5L]@F
your first	=8B.nW
your fixed	1[=T>P
your flat	a=EGJM
your flight	[NR>=G
your for	BITAFa
your form	<CPWL[
your fourth	[W?HKC
your free	2p5*7R
your freeze	XICW=<
your full	IQKL[?
your gas	XJ>[AG
your gb	RH=9E]
your gift	PH9]?O
your glass	TGB>E_
your half	f]3:69
your hand	R?[IIE
your health	G@=U=c
your holiday	>?c9GW
your home	TS6N[@
your hour	>bZCL:
your hous	UUV@L=
your house	Y?ZGAO
your household	?GAG=e
your id	<dBA>T
your information	8><[Eb
your installer	]FO=I;
your installment	X>A[N>
your insurance	QU=:Ha
your insurer	]W6IDC
your interest	KWB[K>
your is	XRY9@<
your january	]HNJD>
your job	;;WWGV
your landlord	1;aWB[
your last	A?5cK[
your late	CY<^J@
your lease	6n9VB.
your letter	.K7dBU
your library	>N[?FT
your licence	aT63PS
your life	_=FKIT
your loan	9J*SXd
your locker	7Y>XU8
your maternity	<=aDHS
your medical	6B:UGf
your membership	Aa)R*U
your mind	aH;TA<
your minimum	MaHOA>
your money	5ZQ:6_
your month	,|64./
your monthly	OPJW5J
your mortgage	JI8f?F
your mother	aBAHKR
your name	F=)/d_
your neighbour	BFX@a?
your new	N9&q*T
your next	W6?B]a
your no	]PEDI@
your nominat	ALeCL=
your normal	M@:AKa
your note	]PA8DR
your notice	-LUX@Y
your number	aC/HPY
your old	FN^'OZ
your on	MLa>N8
your one	=V]FHB
your order	Q3UR2S
your ordinary	[@XBE?
your own	RaH/PM
your package	:KESa>
your parcel	364OZd
your part	Z;Z?F:
your passport	>^WF4R
your pay	14Vd>N
your payment	Z=1fV.
your paypal	9YZR<<
your pension	U+cG8M
your permanent	A@_>GU
your personal	;SBAaK
your pet	H>CYIY
your photo	ZQX><9
your pin	9aWBCV
your place	bKA<EE
your plan	aBLM4L
your pocket	aZ@KED
your policy	aKK3DP
your present	ZE8RWI
your pric	@eEDC@
your price	9W>WTG
your profile	<F<]W<
your protection	VLB9Ca
your purchase	IR>_F@
your purse	a?C@EX
your railcard	BZG=Da
your rate	BXcCH1
your receipt	3:L9Z_
your record	A5GW=f
your refund	<Fc:LT
your register	Z@?ZL>
your registration	8P@KYV
your rego	>JKaHB
your renewal	?;G?Jj
your rent	VNCYE=
your rental	>]XEF;
your request	+)Fd8a
your return	O5c5<Q
your right	IdFHJB
your road	<IECVa
your roof	DR@EWP
your room	RbBHD6
your salary	T?XU@>
your saved	>JQ]J=
your saving	6?[ZRB
your say	=QIF?^
your scan	X>Q=HL
your school	>U_EG@
your season	8K;^GU
your seat	dC0QV4
your second	U>SDKW
your share	_Bb6<(
your shed	:[[@EN
your sim	<U@@a;
your sincerely	[BI@G]
your sister	>YbAD;
your slot	fFEG>?
your sofa	aCH=>W
your son	M?NEL]
your start	A?A[KX
your statement	4GOQMd
your stay	_LIFK@
your street	0><8r<
your student	9QZDIZ
your subscription	[N1_37
your switch	9@Y?]O
your tablet	EbGCKF
your tax	K-?P:h
your tb	BcKFH<
your tenancy	/a9aFI
your thing	S^EFG9
your three	NeC?;:
your ticket	<N_R5O
your time	4XNTUD
your to	U<aTO,
your travel	>aJ=T>
your trip	<aBC<Y
your tv	:QL[Z@
your two	Je:S:@
your until	8QATB[
your upi	?bSBA@
your varifocal	J@aUA;
your vehicle	eWDD?9
your visa	L9XSRA
your wage	A?aM2O
your wallet	>F8:fN
your water	W@=5R[
your way	N<;>Dc
your website	HeMGI<
your week	^C><a9
your will	TV=CGT
your window	QXGHU@
your windscreen	U^DCO:
your work	=NV;DZ
your year	AaAY<;
your yearly	TET@F[
your £	"LQhHK
your €	UT@Y@A
your ⏎	?CSa7V
yourself .	P9^CFV
yourselv	N@DWEP
yr	<YNa8B
yrs	<YCDIY
yt	LZN[N=
ytd	>EcRL<
ytd ⏎	DI_JN@
yusuf	Naa<8(
yıldız	aK8OEQ
yıldız ⏎	aK8OEQ
z	;APL@c
za	NAJ;RY
zahlbar	a*MS;&
zahlbar bis	X8'_J3
zahlbar ohne	cHA?BD
zahlbetrag	AD^@GI
zahlen	Y=MQS:
zahlen .	KA=bF=
zahlen sie	UN>7ZO
zahlschein	]=T4E=
zahlung	S#LcB3
zahlung bis	aKGFBJ
zahlung ist	6CTaGB
zara	TSI;FV
zaterdag	=9W?aP
zeit	THQ;AW
zeitraum	H6GX6X
zeitraum bis	G?;L>^
zelle	ZAABZ?
zero	^J(SU?
zero .	a:9aM<
ziehen	P:7e>9
ziehen wir	L>BaCA
zijn	CRT7@X
zinsen	:CdAGP
zo	;PB9aU
zoe	@XF?F[
zoll	YE;B[D
zona	ZQA=CS
zonder	>cD?GH
zone	Jl-Q&?
zone c	DR=OIY
zone on	JBGaBA
zone ⏎	[W=S92
zou	]9?DAZ
zrl ⏎	LNNbNB
zu	a5HKZ9
zu %	A@BEb=
zu .	GWS1?T
zu berechnen	f=?HLA
zu entrichten	_>5;X>
zu haben	NC?[CO
zu ihren	GBd<B>
zu viel	>B[[GB
zu zahlen	a84Z:3
zum	ZGI;XA
zum auf	PD]>B@
zum halben	>DAAd:
zur	5BSAQ]
zurück	,;FL3k
zurück .	2JMR=_
zwei	YMH2IP
zwei wochen	bN:>N:
zweite	US@:DS
zweite halbjahr	XU@:DN
zweiten	8a]:DI
zzz	?FB[IP
£	~"^]["
£ !	6>8;gS
£ .	~.@6H;
£ :	m<=:E8
£ a	IVSJa,
£ altogether	aAJAII
£ and	f#WNC:
£ arriv	C9TcC5
£ as	hDB@K<
£ at	I2b9VN
£ back	Z@]<70
£ behind	i;E@F=
£ between	ZHVAB>
£ by	v%R4NA
£ cash	?IBgG?
£ come	43U_AW
£ cost	YJ:OIQ
£ december	cH:LC>
£ deposit	c4M)VT
£ due	O@=e8%
£ each	^PX4E.
£ fall	aGHGKF
£ fitt	G<66bU
£ for	a3aZ@#
£ from	Y&JQHY
£ goes	?NaK?I
£ has	m6BM;+
£ have	E=9j@:
£ if	I'44nC
£ in	RI[[;"
£ inc	VDD?Z?
£ instead	7]??RZ
£ into	Y9bAA<
£ is	l1W3CJ
£ january	hEH5?6
£ left	W@NVH<
£ less	MF]@S@
£ make	QA?^G?
£ march	h@=DF=
£ more	g[7BB6
£ must	lF<:B:
£ no	[@REFG
£ not	<<_9WZ
£ of	eMN7?2
£ off	55;=p0
£ on	YPP^<"
£ or	[G=Dc.
£ over	VJ>SCR
£ paid	9KOj32
£ penalty	aGKKKF
£ per	a]33O9
£ please	lLE1F@
£ plus	m?E?@9
£ reach	KETYG@
£ receiv	253_>b
£ should	WB]?E9
£ so	iAC;EF
£ that	OC?Ea>
£ this	bCX3L@
£ to	[>K_;9
£ too	fDH<B7
£ total	SE:P?W
£ vat	e?HCFD
£ was	B81mNH
£ water	aEIFG?
£ which	IDU^E<
£ will	%'sh<"
£ with	NSY:X6
£ £	f6RS0"
£ ⏎	j,aRA"
ª	NU=TCI
º	QB6QD[
º b	8DFYKb
à	YU*MCS
à défaut	aCJBGF
à faire	33Z_>X
à h	X,2J-c
à l'accueil	FaJCG>
à la	cP,%MU
à partir	L@GAWW
à payer	a.*a/9
à régler	d35XM)
à son	DeGAF:
à votre	XSZI>*
à vous	HQa?H=
à échéance	8a=NAT
à €	[D+Gb(
änderung	MF?@A^
è	Y.<[>K
échéance	:a-a8F
échéance :	^[@8F?
échéance le	5]=PAU
énergie	XCWJB>
étranger	FbHGJ;
étude	f?E?F?
étude de	f?E?F?
été	H)Z^3K
été réglée	fAD=F>
êtes	9Z>Ka?
être	W?A;^<
ó	@[a@M:
özdemir	NPZ<F;
özdemir ⏎	NPZ<F;
último	MeB8B6
über	H[DV@J
über die	B[A;FX
über einkommensteuer	S@a>A<
über eur	NCD_E=
über €	>ZAa23
übergabe	Da@:a9
übergeben	;FdCGC
übergeben .	;FdCGC
überweisen	T#aZK%
überweisen ihnen	:FdDKH
überweisen sie	u)*GT/
überweisung	Q0dB0:
überweisung bis	l?76>=
überweisung erfolgt	<AeABA
überwiesen	8El7CC
überwiesen .	;JcFJH
€	y"lRM"
€ !	?@?Ae>
€ .	i8b&T'
€ a	_-DP9X
€ and	h<=G@<
€ avant	a>A8[?
€ bis	M9W?a>
€ bitte	h;9???
€ by	a9M=U4
€ de	<<L;aZ
€ each	^@VJGA
€ en	==dMA;
€ for	a8DKa4
€ from	NQ4WT:
€ in	F;eGD>
€ incl	XKHZH9
€ is	X=aCC9
€ ist	a>4XA>
€ jusqu'au	aEGDDC
€ off	J=<?f:
€ paid	;;;p9.
€ par	OXa6=6
€ per	;iB4P>
€ por	e@A>G>
€ pour	_;@V<9
€ pro	[>=AUO
€ que	K=WZD9
€ si	bDFAEC
€ terug	<@f<AA
€ until	T6=Cd8
€ voor	RBRWG?
€ vous	<Cg:C9
€ which	FCCE?a
€ will	?BcELH
€ wird	6<jF<:
€ wurde	??>]EX
€ zu	V<WCE?
€ à	n;<2?7
€ €	p35/7P
€ ⏎	c6STO"
₹	[Aa>T+
₹ ⏎	K9YPW9
⏎	@ZEFQ^
⏎ $	_IFT6>
⏎ %	O;MOc:
⏎ .	7M4?3w
⏎ :	L88Z:a
⏎ a	MOd=CI
⏎ aa	E9BIIf
⏎ aanslag	XB=SEB
⏎ ab	5?R7Za
⏎ ablesung	W<X4C?
⏎ abonnement	aW;IC:
⏎ above	C=IJ[X
⏎ abrechnung	C?aN<<
⏎ abrechnungszeitraum	]CQ9IF
⏎ accept	@K[TMN
⏎ account	T5BU9^
⏎ acct	TB<^F7
⏎ acompte	kDD2FB
⏎ activity	aHIXK>
⏎ actual	IO_@OA
⏎ add	e?@FUB
⏎ additional	;PAYLX
⏎ addres	DaC7FW
⏎ admin	W@QPF?
⏎ admission	PAK?L_
⏎ admit	Q[@<7N
⏎ admitt	G;DAGe
⏎ advance	::b6D_
⏎ after	KaM'PL
⏎ age	HAMKNb
⏎ agm	X;KA=X
⏎ agre	^A_>A5
⏎ agreement	OXGS7G
⏎ aktenzeichen	M@;cI<
⏎ al	=5C:Bm
⏎ all	:QUZGP
⏎ alle	H7[7>]
⏎ already	BBc>]5
⏎ also	X[DVI6
⏎ am	;T::^R
⏎ amende	aEGDDC
⏎ amount	V:Ng58
⏎ amt	cC@BD:
⏎ an	YUJF2M
⏎ and	V.2NJi
⏎ andrea	;aMUOH
⏎ anke	IY<08c
⏎ anneli	O78QQX
⏎ annual	KN3I3b
⏎ any	/N@OUa
⏎ anyone	U>GB;^
⏎ applicant	-EY<:j
⏎ apply	PZH@Z:
⏎ appointment	FEILa>
⏎ april	_/HUCE
⏎ apt	ZaMEK:
⏎ are	JGLKLa
⏎ arrear	V1[W<-
⏎ arriv	@6[K3X
⏎ arrival	:EH8Kj
⏎ as	L>ZJMR
⏎ ask	FYA?RP
⏎ assess	YJ@LLR
⏎ assignment	DZX@FA
⏎ at	YHJ6SM
⏎ atm	HJMJOa
⏎ attestation	>BZ=E]
⏎ au	N;RQ;V
⏎ aucune	;E^ZB:
⏎ ausgestellt	=h=A>8
⏎ auszahlung	+=s58@
⏎ authoris	?ZGCKX
⏎ auto	HS:^?G
⏎ automatic	[aMEK=
⏎ autopay	J@7e?7
⏎ average	DXZA?P
⏎ avis	gK4':R
⏎ avoid	<BIEaZ
⏎ award	;WAD<W
⏎ b	Ta@LFF
⏎ back	.QN8>g
⏎ bag	HM[RJ?
⏎ balanc	aMBDKC
⏎ balance	MB9k3B
⏎ bandar	KNNfN=
⏎ bank	[:HJ?X
⏎ base	a>>CJN
⏎ based	^YDIO@
⏎ basic	ERx-@"
⏎ battery	>RGBTY
⏎ be	NP?[DL
⏎ because	CKaa=9
⏎ before	SK]:@N
⏎ beginn	M=K3?f
⏎ bei	a2T/7O
⏎ beitragsnummer	b@7TB5
⏎ beitragsrechnung	WB<VAG
⏎ benefit	6QZSCK
⏎ berth	aYF?A=
⏎ bescheid	M;g6<4
⏎ best	:aR=DQ
⏎ beste	SW0PII
⏎ betrag	0;;iU:
⏎ betreft	GGAADa
⏎ betriebskostenabrechnung	J@TXG=
⏎ between	OOQ;?X
⏎ bh	GBJEMc
⏎ bic	AGGBKd
⏎ big	QaEHX6
⏎ bill	aCDW@E
⏎ bird	D@YY@P
⏎ bis	SC=P]:
⏎ bitte	VG"O'g
⏎ bo	H>JPKa
⏎ boat	I<AXa?
⏎ bodily	IaNOOE
⏎ bolletta	Z9<XD7
⏎ bond	:4ZBDa
⏎ bonjour	<Xb@,J
⏎ bonne	@@WAYM
⏎ book	DWFQd2
⏎ borrower	P:A[EP
⏎ both	OI_>EK
⏎ bought	<l214R
⏎ box	H;SGUN
⏎ branch	E7[YSB
⏎ break	?dKJHD
⏎ bremen	AJCCHb
⏎ brother	fA@9>L
⏎ bst	MNObN=
⏎ building	BbCHJ@
⏎ buy	7QS=YO
⏎ buyer	BIMGOa
⏎ buying	EaILJC
⏎ by	IIKM2d
⏎ calendar	_KBBK<
⏎ call	8KAIaZ
⏎ calle	NCE>ZU
⏎ camp	VBFZK=
⏎ can	bEW14R
⏎ can't	I4Z;9a
⏎ canada	@BaHJU
⏎ cancel	<WHL[>
⏎ cancell	X>CaF=
⏎ capital	OB3YFS
⏎ car	N[9a;4
⏎ card	R^,a,*
⏎ cardholder	B^B[J<
⏎ care	YODNI=
⏎ cargo	aC@TF8
⏎ carol	AJGJGb
⏎ carry	:T@?]N
⏎ cars	IHMKBa
⏎ cas	LLOaNC
⏎ case	9RFX6a
⏎ cash	2@CnAV
⏎ cashier	AKKjLC
⏎ category	IaMIH<
⏎ censu	bCFEKB
⏎ centre	DaA=DS
⏎ certificat	?YCEDR
⏎ certificate	#_0AL_
⏎ cgst	RFI=La
⏎ chairman	aGIBIG
⏎ chang	@V=XCS
⏎ change	M?EcGK
⏎ charg	GCaH;M
⏎ charge	_6KS>@
⏎ chargeable	OKH[N=
⏎ chassi	FcLBM>
⏎ check	CKcJ9O
⏎ cheer	=KUTUL
⏎ chequ	XDV9BP
⏎ cheque	X?X9?C
⏎ cher	]R7O7B
⏎ chera	KNOaOF
⏎ chief	X:HFJ^
⏎ child	>?EWGX
⏎ christma	aDREH>
⏎ chère	:dES@9
⏎ ciao	KO?a<9
⏎ cif	=KJ;Mf
⏎ citation	aDNHKG
⏎ city	=YHZIH
⏎ claim	??i4QI
⏎ claimant	IH[>LR
⏎ clas	6eSDS9
⏎ clear	i@A;G>
⏎ clearview	]<?MRE
⏎ client	H4LH2i
⏎ clos	A5CAPm
⏎ co	J[XME@
⏎ coach	S5;a?H
⏎ code	:5:ThJ
⏎ cognome	?T[>KJ
⏎ col	aUCEE8
⏎ cold	UWNVM>
⏎ colin	XNXDD@
⏎ collect	H>Kg59
⏎ come	@GFbU?
⏎ commencement	@dLJK@
⏎ commission	:Re?=A
⏎ complet	>aGY=8
⏎ concert	aEBCBN
⏎ conference	<EOVIU
⏎ confirmation	<=F;Ah
⏎ congratulation	D=X[:Q
⏎ consideration	?9GFKh
⏎ consommation	bB=JFB
⏎ consumer	eJ?7HG
⏎ contact	@PA[IX
⏎ content	7^SBGV
⏎ continu	EWK[[=
⏎ contract	BeTL3@
⏎ contrat	C^?ODK
⏎ contribution	QH3[=T
⏎ copy	4J@MGe
⏎ cost	VYIX97
⏎ could	cR:9J=
⏎ council	H:9aD[
⏎ coupon	8.@Gm6
⏎ course	@V<WBU
⏎ cover	TT8S8N
⏎ coverage	RgFFJ1
⏎ credit	%2nf;7
⏎ cross	PDDaF>
⏎ crown	YF@TLC
⏎ customer	Q9RB5a
⏎ cut	;=?Ua<
⏎ d	A[I>=V
⏎ da	aJ6M@5
⏎ dagteken	W<PQ?:
⏎ daily	iGB>I?
⏎ danach	cU9?:=
⏎ das	5QcU4D
⏎ data	8T=WHU
⏎ date	<KMK?n
⏎ dated	CO79Fg
⏎ datum	OWEG<S
⏎ day	ICFN@c
⏎ days	RdG<C;
⏎ dd	FbJLKF
⏎ de	RQ9N)Z
⏎ deal	GBHE_@
⏎ death	?GWIIZ
⏎ debit	-9/o>R
⏎ debtor	J?AbG?
⏎ dec	P0IR&_
⏎ december	V4^QB<
⏎ decision	8FLRCc
⏎ declan	X_=::I
⏎ declaration	JbNMN?
⏎ deductible	:aX?FN
⏎ default	gFA9G?
⏎ defendant	[B9YEH
⏎ dein	O9TWB<
⏎ del	V<X=V9
⏎ delinquent	iB;?=D
⏎ deliver	Z;7^K5
⏎ delivery	[;KP6O
⏎ demand	=AKONa
⏎ dental	UMTMH@
⏎ department	S]RJL@
⏎ departure	CCGBJb
⏎ der	T0M[(S
⏎ derrama	Z?<WA<
⏎ device	aEZ=BG
⏎ dhr	Q>WEEQ
⏎ did	QBa9OP
⏎ didn't	>A^;<Z
⏎ die	KHSW@G
⏎ dies	9RBSZQ
⏎ diese	6B[UDI
⏎ diesel	aI<SI=
⏎ dinner	4cM;;N
⏎ direct	%7ar@?
⏎ director	?JDJJb
⏎ disconnection	_KJ@MC
⏎ discount	bKCCRA
⏎ dividend	>@_CJT
⏎ dl	IeLQJ6
⏎ do	9OMaOQ
⏎ dob	@_GCFL
⏎ doctor	XNC>JU
⏎ document	;XEDJZ
⏎ dogs	UG=XX?
⏎ domain	LIN@Ka
⏎ don't	WQV2@K
⏎ door	68@CbU
⏎ dossier	VBGXD@
⏎ double	N:@C[V
⏎ dr	MNU@BQ
⏎ draft	bBQ;@=
⏎ driv	@eJFJ>
⏎ drive	A;]<B_
⏎ driver	WLNJ6N
⏎ drop	RL5T>V
⏎ due	_#JR+J
⏎ dues	DB=eC>
⏎ during	UDOZN>
⏎ duty	ZUCP@6
⏎ e	G<BIX]
⏎ ea	FaGFIH
⏎ each	3HaODU
⏎ early	8C>AeL
⏎ earn	AcURC6
⏎ earning	2>l:CI
⏎ effective	5eCN@E
⏎ eft	W@ZKE9
⏎ eight	W>BJLQ
⏎ ein	Ta>DG:
⏎ einlösbar	6h48I=
⏎ el	NRPO3J
⏎ electoral	FDE?Jc
⏎ electricity	aMR&@T
⏎ email	XJI@KY
⏎ emergency	eU;0>F
⏎ emil	dDFCG@
⏎ employee	);nI@N
⏎ employer	0MGL@f
⏎ employment	:NZGIV
⏎ en	UF12WY
⏎ enclos	@CZHIX
⏎ end	PO;9<a
⏎ ending	:XA:Hf
⏎ ends	8O?<f2
⏎ energy	[=T<JZ
⏎ engine	[YFCJ<
⏎ engineer	HS>PGR
⏎ english	A<GGJh
⏎ enjoy	:OXP>V
⏎ enroll	cOM?MC
⏎ enter	8b?WSA
⏎ entitlement	<SCECZ
⏎ entity	aBGNNA
⏎ entri	[O?BBM
⏎ er	_7.O;Y
⏎ es	N/@O:c
⏎ estate	[>a:AB
⏎ estimada	UTFV7>
⏎ estimado	:VYNSD
⏎ estimat	NMX<BQ
⏎ estimate	aNAIKF
⏎ eur	b?R:D>
⏎ euro	T@A@L]
⏎ exam	a=BE8R
⏎ exces	IRaDF?
⏎ exchange	@RCUa<
⏎ exclud	JJE>]T
⏎ exigible	bID>ID
⏎ exp	6a<8Z8
⏎ expect	38j9=V
⏎ expir	Fi4/X&
⏎ expiration	HbMMM6
⏎ expiry	7g=/8K
⏎ extension	FbEBB>
⏎ extra	c73>@]
⏎ f	ADMKFb
⏎ fa	@AICKb
⏎ factura	6B>bDT
⏎ facture	T43a4>
⏎ factuur	L:3e<<
⏎ fahrzeug	;hC?C<
⏎ failure	YDD=ZJ
⏎ fair	?VJEJW
⏎ fall	O3VQ:V
⏎ famili	WGXDE?
⏎ family	O_FQ2K
⏎ fancy	YBIPV?
⏎ fare	B07b9[
⏎ father's	G5KTLe
⏎ fax	FILGLa
⏎ fay	GaKML;
⏎ fd	=RPWIP
⏎ feb	jD21LO
⏎ february	]3CR0V
⏎ fecha	TCDC:]
⏎ federal	A<OCKd
⏎ fee	[/Ca)C
⏎ fees	_B4Q>Q
⏎ fence	aFIDKJ
⏎ festgesetzt	VAVAE?
⏎ field	h@=9FI
⏎ file	@aT?FN
⏎ filing	aF@FKE
⏎ fin	;_@X<3
⏎ final	W/TaW)
⏎ financial	Y@W:DD
⏎ fine	h.1_7%
⏎ finish	@ZIITN
⏎ first	R"SN[V
⏎ five	;a_BA>
⏎ fixed	La>FIJ
⏎ flat	V[DJR<
⏎ flight	:JY;?^
⏎ food	LQPP>Q
⏎ for	8M8WSa
⏎ form	^CNH;O
⏎ four	cRB?=:
⏎ frau	QR26D[
⏎ free	4688uE
⏎ friday	>ICDFd
⏎ friend	N?@AYU
⏎ from	5TTI3a
⏎ front	^N@7?R
⏎ fuel	NIWYF>
⏎ full	P7<S[L
⏎ fully	NDI?H^
⏎ fund	GYV/9N
⏎ further	:3X[DU
⏎ fällig	d5+R90
⏎ für	Q2[G-U
⏎ g'day	5^=LPO
⏎ garage	SBEaJ?
⏎ gardenia	NNO;Od
⏎ gas	aU=8SF
⏎ gaz	P=GSI[
⏎ geachte	YJML2M
⏎ gebühr	dC>=??
⏎ gebührenbescheid	bF@BFC
⏎ gegen	Q@S@a8
⏎ geht	hD<9K>
⏎ gentile	GO;P?Z
⏎ gesamt	fA<<@G
⏎ get	Z7:Sa<
⏎ gift	;gLQ11
⏎ give	3c=FFV
⏎ given	:eDDAK
⏎ gläubiger	@GBaJN
⏎ going	E_VGD>
⏎ good	,lOHH;
⏎ granite	WaDGH>
⏎ grant	)[g1Z(
⏎ grave	X_@BG:
⏎ groet	9aXAD8
⏎ groetj	[66<<_
⏎ gros	DAdA@K
⏎ ground	e<@IGO
⏎ gst	QJHkK=
⏎ gstin	ONH;K]
⏎ guarantee	>cBK?M
⏎ guest	QA=VIP
⏎ gute	=R@W?W
⏎ guten	IUOL8Q
⏎ guthaben	1An5E?
⏎ gutschrift	<;f?>@
⏎ gültig	4p87H/
⏎ h	_<DDGX
⏎ hairdresser	N?>Y@T
⏎ half	a7U0SD
⏎ hallo	Q_X+1'
⏎ happy	7Y8a8T
⏎ has	C?IHIf
⏎ hausratversicherung	A]C7JT
⏎ have	B:BJVf
⏎ he's	c>==AP
⏎ head	@ZDAHa
⏎ health	S:DCGa
⏎ hear	H?>KGc
⏎ heat	eGBFK?
⏎ hecho	aFEEHF
⏎ held	>REIE^
⏎ hello	PSET'P
⏎ help	cIFAAJ
⏎ here	S[SDH;
⏎ here's	<@>V^M
⏎ herr	MQZ36J
⏎ herzlich	@BI>Jd
⏎ herzliche	B>AcGJ
⏎ het	94k5CL
⏎ hey	YU=HP2
⏎ hi	bEKW9?
⏎ hiermit	7V=[EL
⏎ high	DAMLKb
⏎ hire	kA@?B6
⏎ hiya	aX?AF:
⏎ hola	,[3[OG
⏎ hold	P@SY?8
⏎ holder	>ma73&
⏎ holiday	O>_;>R
⏎ home	K=;X>_
⏎ hon	[<@@EZ
⏎ hour	CTRL=T
⏎ hous	Q@h?K7
⏎ house	X?RTFB
⏎ household	Z?N;EZ
⏎ how	OS@YVC
⏎ hr	2UhJB7
⏎ hurry	<><@h@
⏎ i	ZNBH8X
⏎ i'll	XD^9@:
⏎ i'm	bS=49P
⏎ i've	_UADF<
⏎ iban	V98EA]
⏎ ich	d87RAE
⏎ if	YPS-7[
⏎ ignore	PF?]F8
⏎ ihr	B_Q9%W
⏎ ihre	LYP51U
⏎ ii	LAOMOa
⏎ il	JgNB4>
⏎ im	5^9VDH
⏎ import	aNGKHD
⏎ importe	U6L[<@
⏎ importo	J@WW@?
⏎ in	>MNBGa
⏎ increase	?JcEH?
⏎ ine	<Q=6Ad
⏎ inspect	EP<=C_
⏎ inspector	EAFKKa
⏎ install	KXH;VN
⏎ installation	F@IKLa
⏎ instalment	vO&#7C
⏎ instruction	@VBJHX
⏎ instrument	N=LIM_
⏎ insur	;oH4:>
⏎ insurance	]KLOB>
⏎ interest	c>Y"=W
⏎ inv	QD8g?1
⏎ invoice	a@5V;K
⏎ iron	;NHaEQ
⏎ is	G7WGS[
⏎ issu	T_0JK@
⏎ issue	WbIIL4
⏎ it	P:iICC
⏎ it'll	?Wa;>>
⏎ it's	I7EO[Z
⏎ item	OBaEAM
⏎ iva	7CDWDa
⏎ j	WPXRH:
⏎ jalan	CIKaIM
⏎ jan	a"A4Ef
⏎ je	-^ZJ-K
⏎ job	aOKI5G
⏎ join	?<Z?gB
⏎ jul	=D^@FZ
⏎ july	aQT9I:
⏎ june	R5?UGZ
⏎ juror	8@SEDg
⏎ just	S]7JEK
⏎ k	8QTTKZ
⏎ keep	1BRMJd
⏎ kennzeichen	a?>:CS
⏎ kia	CKIHa6
⏎ kind	9MCSF]
⏎ kindly	j0HL:G
⏎ kitchen	QUEZH>
⏎ kl	7HFPI]
⏎ kosten	OG]8HE
⏎ kowalchuk	EUaGE>
⏎ kr	PGB^I=
⏎ ksh	eD6U@:
⏎ kuala	FJLbLE
⏎ kundennummer	FX:W<F
⏎ kwh	UEUBY?
⏎ kündigung	?ZFDDV
⏎ la	BIODAa
⏎ lake	@NOLO_
⏎ lancaster	?F=;Mj
⏎ land	FQ?YIN
⏎ landlord	CdIIBB
⏎ landlord's	?[DLIV
⏎ laps	AaKJI?
⏎ laptop	OTBA]9
⏎ large	?CHJT^
⏎ larkspur	B@@Za?
⏎ las	J93R=e
⏎ last	Oa>EV@
⏎ late	S42_IM
⏎ le	KPXA"W
⏎ learn	:?ECcP
⏎ lease	__EAB5
⏎ leav	PD<4Uc
⏎ leave	_FR38R
⏎ leclerc	[KD9GX
⏎ left	Ta3^:*
⏎ les	h?<7U4
⏎ less	^@HY5/
⏎ let	0M=a9Z
⏎ letter	SA:=Ad
⏎ letzte	]Z@=E<
⏎ level	CcAK?=
⏎ levy	bDBVB5
⏎ licence	Re5M,;
⏎ license	FaJGGG
⏎ liebe	ZP4V.K
⏎ lieber	1aaE<0
⏎ lien	_AI@JU
⏎ lift	[9D<?a
⏎ line	6CA_=[
⏎ lis	_GKUI8
⏎ litr	MEBGa=
⏎ lo	>TE5H^
⏎ loan	=TLa;G
⏎ local	ZFJHZ>
⏎ location	=XNGKT
⏎ love	MJ;aPJ
⏎ lovely	SG=XKN
⏎ loyer	YCATE?
⏎ m	STM9W=
⏎ madame	YJCO+S
⏎ madrid	@P>:Ca
⏎ mail	LU[9HF
⏎ main	^Z:5CN
⏎ maintenance	]<=9GX
⏎ make	TSC@IQ
⏎ manager	>MESL[
⏎ many	IH@a=R
⏎ march	LRQJ@Q
⏎ marcu	N?FABa
⏎ margaret	aP5N9<
⏎ market	?dIFHD
⏎ martha	<ML[JR
⏎ material	JHAV<U
⏎ mathematic	JELNNa
⏎ matrícula	XA@?Z>
⏎ maturity	:cNABG
⏎ max	V@HDKa
⏎ may	aM6aA?
⏎ me	a?CCHO
⏎ medical	JZ8PFT
⏎ medicine	C>FXGZ
⏎ meet	[AS?>H
⏎ member	DMa<<S
⏎ membership	Zf@12=
⏎ menu	bGAHCI
⏎ merci	<8[VKT
⏎ met	=ZDCHU
⏎ meter	a<WE>E
⏎ michael	^PQGK?
⏎ mid	=FJUIa
⏎ mieter	G=SUFT
⏎ mile	IaJJL=
⏎ mileage	LWW@KJ
⏎ min	cFE=S?
⏎ minimum	pP3D@,
⏎ miss	R45a=U
⏎ mit	3i?BND
⏎ mme	RTQQD:
⏎ mobile	IC>CIe
⏎ mode	?TPdL5
⏎ model	:TE?VR
⏎ mokoena	OH@>F_
⏎ mon	[<<N;V
⏎ money	^FLP>6
⏎ monitor	cFE<FK
⏎ monsieur	La<K?J
⏎ montant	U/GU3O
⏎ month	ZUN9O?
⏎ monthly	YUF:2T
⏎ mortgage	CY5E9a
⏎ morwenna	QHUTM?
⏎ mot	]]F=<;
⏎ mother	L?NMOc
⏎ mother's	O6GLZX
⏎ motor	=nJ<I5
⏎ mountain	aKNEOE
⏎ move	26VCJe
⏎ mr	INS:LZ
⏎ mrs	cKL5=S
⏎ ms	NQ9O3Z
⏎ municipal	dZMFO9
⏎ must	Db@IU3
⏎ mwst	aEW>@@
⏎ my	a1AG;a
⏎ n	AdHQJF
⏎ nach	[:OR=?
⏎ nachzahlung	cB=MCA
⏎ name	0r@G0O
⏎ named	>OGGHY
⏎ national	F@ZKGZ
⏎ nationality	IhJIL7
⏎ nature	Z?JENW
⏎ nd	d?8J@M
⏎ need	bGF@@H
⏎ neighbor	aJMMNB
⏎ net	F2wE5*
⏎ nett	DIYaL=
⏎ netto	56e4>W
⏎ neuer	9;XPAX
⏎ new	U-:TGa
⏎ next	KCQO5O
⏎ ni	F<MQMb
⏎ night	Q3N5XW
⏎ no	(JI]Gc
⏎ nobody	V^EDH?
⏎ noch	Ta?F<B
⏎ nom	P]GC@D
⏎ nombre	G@JHLa
⏎ nomination	DDEEFg
⏎ nominee	:bDDKP
⏎ none	7U?^BP
⏎ noreen	M]KHL@
⏎ normal	J:J>S]
⏎ north	A;GFBd
⏎ nos	9UZJ;S
⏎ not	N[C"^C
⏎ note	lA=1MK
⏎ noth	"<5oLX
⏎ notic	aBGILE
⏎ notice	UGFT7U
⏎ notre	IWBaB;
⏎ nous	1=][@T
⏎ nov	F:+POd
⏎ november	U9Z9?U
⏎ nur	6;:@j<
⏎ nächste	4E44;h
⏎ o	<HHOGa
⏎ ob	BDHBJd
⏎ objection	aKFCMC
⏎ objet	aDIDIE
⏎ oe	ABFbCQ
⏎ of	TMHD4a
⏎ off	<X=W9]
⏎ offence	a>@LHL
⏎ offer	),45t?
⏎ office	R;==Ai
⏎ ohne	Xa5798
⏎ old	IDV@@a
⏎ on	g?G-RH
⏎ one	aQ6BPF
⏎ online	aUJWD?
⏎ only	a;7@X8
⏎ op	,//XWd
⏎ open	?EA<Ko
⏎ operat	^RKKJ?
⏎ option	i=HBDC
⏎ or	S<@>Ab
⏎ orchard	OHJ@Ma
⏎ order	8E_Qf1
⏎ ordinary	@@_AQO
⏎ ot	@K]NJD
⏎ our	U/?CfT
⏎ out	S26a;Q
⏎ outstand	L5Ua;+
⏎ outward	@^?2<_
⏎ over	^A;6_:
⏎ overdue	[C=YE5
⏎ overpaid	YITBI@
⏎ overtime	9AaBHP
⏎ owe	Y@JMKU
⏎ owed	]JP?HG
⏎ owing	;@MbEP
⏎ owner	Q_4^=,
⏎ p	CUZ<>U
⏎ paciente	Y8<K@Y
⏎ pack	aV<E=K
⏎ page	FFI:Dc
⏎ pague	dD>8Z9
⏎ paid	)@J|'>
⏎ pan	S@MQHV
⏎ paper	?LCAFa
⏎ para	b:97Z;
⏎ parcel	J?XM@U
⏎ parent	I:@UD^
⏎ parish	<AIIY[
⏎ park	O=3YOY
⏎ part	_6S/@a
⏎ pass	?c>@=J
⏎ passenger	T?;F=]
⏎ passeport	E:HBJi
⏎ passport	J[8>:U
⏎ passé	SU;6UO
⏎ past	a:<<BV
⏎ patient	NK5OE[
⏎ patient's	L>MLNa
⏎ pay	|(a">A
⏎ payable	W.o**.
⏎ paye	CGaDIB
⏎ payment	T1fX76
⏎ payout	<DeAB=
⏎ payslip	BChCI8
⏎ penalty	WH5V=M
⏎ pensioner	OC_7:T
⏎ per	C@RaBF
⏎ period	E^<DOX
⏎ periodo	F0W]4H
⏎ permission	ZaFLM8
⏎ permit	NlL78+
⏎ personal	R[ARC@
⏎ petal	FLLhJ8
⏎ peter	@AJACd
⏎ phone	KGEEJa
⏎ photo	Yc<8@?
⏎ pick	=?aUP?
⏎ plac	T@GI^:
⏎ place	IBIIKd
⏎ plan	RMPN8N
⏎ plate	_V>D9A
⏎ plazo	K>>]@A
⏎ please	a?DI5a
⏎ plot	G[IY<B
⏎ plus	EG^>OL
⏎ pm	YPISM?
⏎ pnr	B?C>Hd
⏎ po	cT@GJC
⏎ point	KLNdO=
⏎ policy	NhDD>?
⏎ policyholder	Fb>?BH
⏎ pop	V?[>8a
⏎ por	;XA:aU
⏎ porto	Z=F@EZ
⏎ pos	?VHaGK
⏎ position	I=RLLa
⏎ pour	8IADeL
⏎ pre	R@UNEV
⏎ premis	=dCFIG
⏎ premium	hJ/R@:
⏎ prepaid	Da5T>:
⏎ present	ZGA@WJ
⏎ previou	kBO?GH
⏎ pric	>=ECh<
⏎ price	E"MPdN
⏎ principal	_J1K>M
⏎ private	@_OAKG
⏎ pro	aDBHGC
⏎ probate	;LaGMK
⏎ process	K]ZBG9
⏎ product	5a;TEM
⏎ promoción	9;=Ah:
⏎ proof	V;DEAa
⏎ property	ISSQ?L
⏎ protect	>]GCBQ
⏎ protection	>YC@Z?
⏎ provider	CMT?LX
⏎ provision	]HK@LM
⏎ prélèvement	VD?UF@
⏎ próxima	MZEVI;
⏎ pt	DBJ>Me
⏎ purchas	M^BXD2
⏎ put	KQ@TCS
⏎ période	aEHFKG
⏎ póliza	Xa;K>7
⏎ q	@FHKHb
⏎ qty	aDDPCD
⏎ quarter	m>?7A<
⏎ quarterly	Q:[VE6
⏎ queri	[BGXJ>
⏎ quick	dBIHHB
⏎ quotation	9;HBh>
⏎ quote	;FWAc5
⏎ r	U0ZV=C
⏎ rate	aY_E7"
⏎ ray	VNe.8/
⏎ re	V]IY4.
⏎ reach	<BW^FS
⏎ read	aF6F8]
⏎ ready	Y9:^7/
⏎ real	RE=JB[
⏎ reason	T[<LBM
⏎ rebate	4A_XF@
⏎ receipt	E2Is35
⏎ receiv	'3Nu<J
⏎ rechnung	a4,[05
⏎ rechnungsbetrag	gGC:BF
⏎ recibo	2@WaBR
⏎ recipient	C_AD>F
⏎ record	=FcCKI
⏎ red	]EKVJ?
⏎ redeem	;[9>_=
⏎ ref	=IM[PO
⏎ reference	XGFVU8
⏎ refill	B[>^E9
⏎ refund	"7z;9A
⏎ refuse	dKG:M>
⏎ reg	VJWO=<
⏎ regard	Oa[A?3
⏎ regd	Q^LGL?
⏎ register	0]OJ7V
⏎ registration	Xa>><D
⏎ rego	_DFS@?
⏎ rehearsal	=DIGCd
⏎ reimbursement	@T[EKJ
⏎ relationship	LaNNPA
⏎ relevé	S<MK@V
⏎ relief	>FX[LB
⏎ remain	@aAY>5
⏎ remark	FbJBFI
⏎ remember	L_KLD?
⏎ remittance	5Ca<G]
⏎ renew	EqA78'
⏎ renewal	ZO2I9R
⏎ rent	aMCN4H
⏎ repa	gCE9GC
⏎ repair	SFB;TV
⏎ repayment	YWK<C?
⏎ replace	fBI=G>
⏎ replacement	XK2R;W
⏎ reply	D?;:cW
⏎ report	A,3S1m
⏎ request	4BZ>Cc
⏎ reservation	aFF>FK
⏎ reserve	NCBT_<
⏎ resident	Df=U4D
⏎ respect	ORWMJ>
⏎ reste	Q60_=6
⏎ result	BIE6Mf
⏎ retailer	C=FB]Y
⏎ retainer	^H=RG>
⏎ retirement	@D?CLc
⏎ return	DGG<Ie
⏎ rev	L=EaGV
⏎ review	;OFDGa
⏎ ridgefield	C^K;NY
⏎ right	OVAA<T
⏎ ring	AD@E[Z
⏎ rn	VTJWJ@
⏎ road	;LASIa
⏎ roll	a<A@TF
⏎ roof	UPB;=Z
⏎ room	HU<H:]
⏎ round	KJJdIK
⏎ route	]:=;aE
⏎ rue	L@B;YW
⏎ runs	<OE?UZ
⏎ rupe	=FSTLW
⏎ safe	FVD[J8
⏎ salary	77h?DN
⏎ saldo	I:b>?@
⏎ sale	;3eMVA
⏎ sample	ObHDFC
⏎ sans	:[G@_=
⏎ sat	>:BS]P
⏎ saturday	1<BVU]
⏎ sauf	bFKBKC
⏎ saving	E[=JMU
⏎ scan	B^HEQ>
⏎ schade	8R>ZCM
⏎ schaden	M9d8H:
⏎ schedul	VMRTB9
⏎ school	W8<a>N
⏎ se	3<cH7Z
⏎ season	Q]CT=8
⏎ seat	QUS5a<
⏎ second	l9F:0G
⏎ secretary	dEACK<
⏎ security	MUa9?G
⏎ see	86J]]X
⏎ seen	XaJJK?
⏎ sehr	HJOS(O
⏎ seksyen	MNOaOC
⏎ self	IEQ=L^
⏎ send	Q3X6HT
⏎ senior	LKT;VQ
⏎ serial	DqA:6,
⏎ serv	[UE]H5
⏎ servic	HO@1Hc
⏎ service	Ta;X:<
⏎ session	B<V>@b
⏎ settle	iC>>>?
⏎ settlement	aAQ7;K
⏎ sewer	aLIFNF
⏎ sewerage	aMKCMB
⏎ sex	>ODABa
⏎ shall	?bLLJE
⏎ shar	7;[=B^
⏎ ship	]GI>JO
⏎ shipp	OVI?DW
⏎ shoe	B@IVKa
⏎ shop	>XEECZ
⏎ should	LNUC<V
⏎ show	AJH/cK
⏎ si	U[31?S
⏎ sibl	gHE>GB
⏎ sie	?^TLT9
⏎ sign	%I37Ns
⏎ simon	=[AOFX
⏎ sincerely	;SECIa
⏎ singapore	^ML@NN
⏎ single	IeEMG6
⏎ sink	fGICM<
⏎ sir	HfCEE8
⏎ sister	KA:d?F
⏎ site	GGQB=_
⏎ six	e;A6NN
⏎ sleep	FW>[K>
⏎ so	K@^[@5
⏎ social	NDY@DT
⏎ sold	;CNDLa
⏎ solde	E5[P=T
⏎ somme	hGG:H?
⏎ son	:O=UFY
⏎ sorry	?,bT6[
⏎ special	?FLZ[8
⏎ spend	6g@4[0
⏎ spring	W-LJPU
⏎ sr	JMMeMC
⏎ st	Q<TO>R
⏎ staff	=VYWG?
⏎ stamp	^BP->a
⏎ stand	aRB:@N
⏎ start	"e?)h=
⏎ statement	W(MK;Z
⏎ station	?ZJGJT
⏎ stationnement	QCF[B@
⏎ statu	.TTdI3
⏎ stay	@_RQH3
⏎ steve	aDZAB?
⏎ still	^64Z56
⏎ stop	a:S=@L
⏎ stopp	b@J?EH
⏎ street	<CGCDh
⏎ strip	>?E@a[
⏎ struggl	dBFFGB
⏎ student	_FIQE:
⏎ su	Kb[H5(
⏎ sub	5aDXHQ
⏎ subject	K3S@Va
⏎ submission	BOa@CR
⏎ subs	]CGUD=
⏎ subscription	aC9E;R
⏎ subtotal	g>EPDF
⏎ suite	U8a7AK
⏎ sum	TZCT9E
⏎ summe	aAT<=>
⏎ summer	K6>STZ
⏎ sun	98;a]M
⏎ sunday	N?K_O>
⏎ supplementary	_:U?I;
⏎ support	Z^JEI7
⏎ surgery	@ELAMd
⏎ survey	FEIBCc
⏎ swap	@BA=Ic
⏎ t	LR?]@G
⏎ ta	XY>S83
⏎ table	XGJaJ7
⏎ tag	>aF?W=
⏎ take	O]AV4C
⏎ taken	GR;]=N
⏎ talk	=_FJEQ
⏎ taman	KLM_M>
⏎ tar	IMOaOB
⏎ tax	U<O[EO
⏎ taxable	;I[FLZ
⏎ taxe	k=S*P?
⏎ taxpayer	h8NMF;
⏎ tds	<DaAHP
⏎ te	iZ6.8=
⏎ tea	J>FZ>Z
⏎ tel	AEJgJM
⏎ telephone	>HLNNd
⏎ tell	5YYA<T
⏎ ten	aY@K=:
⏎ tenant	IaNFDC
⏎ tender	ELGbI@
⏎ test	;T@BA]
⏎ text	<AZ<]M
⏎ th	YH;7WS
⏎ thandi	VLBUQ=
⏎ thank	:@PlAH
⏎ that	N<5h?:
⏎ that's	V<_KG@
⏎ the	POWE=U
⏎ then	UH9PUK
⏎ there	<L^X6K
⏎ there's	IQUY<@
⏎ thereafter	aAEDLG
⏎ these	4DWD<h
⏎ they	<gJ;>9
⏎ third	]RF@@M
⏎ this	-Q3WRj
⏎ those	Z@VBHE
⏎ three	SF89ZQ
⏎ thursday	]TGBF=
⏎ ti	DVG:IX
⏎ ticket	"PQ]W?
⏎ tie	aIDAFI
⏎ time	I]YD>H
⏎ tip	J<BV>Z
⏎ title	;9F@Hj
⏎ titular	FY5X?N
⏎ to	VPVC;K
⏎ token	<AA]NR
⏎ toll	S<NQ@U
⏎ top	V5<a7T
⏎ tot	RT9R=Q
⏎ totaal	MC;^B@
⏎ total	[9>a=Q
⏎ totale	V69UDI
⏎ tow	fCDG:@
⏎ town	0M]A=Z
⏎ trade	:XA=VV
⏎ transaction	F>?QKc
⏎ transfer	A=VWKW
⏎ transport	XPBaC1
⏎ travel	CQ_=Z>
⏎ treat	==E@Vb
⏎ trial	HRA=RX
⏎ trip	NbBH@G
⏎ try	@EFQ^L
⏎ tu	T[6;?O
⏎ tuition	W33^BF
⏎ tva	X?<NDU
⏎ twelve	?GGIcB
⏎ two	UK=Q:W
⏎ type	8a>LTE
⏎ u	B)_HH^
⏎ uiterste	UA=W@E
⏎ un	'H^J5]
⏎ under	@EWU>Z
⏎ underwritten	GaNLO?
⏎ une	HBE@9b
⏎ unles	iN?7EA
⏎ unser	;[BYAM
⏎ until	7KIEaV
⏎ up	[@@GSQ
⏎ upload	ICD@V[
⏎ usa	E2@?@k
⏎ usage	dXG:I<
⏎ use	AP1JaP
⏎ user	[HNZM<
⏎ uw	WUM;/N
⏎ vaccine	D;KIIc
⏎ valable	<d>;[3
⏎ valid	"a%Kf;
⏎ validity	IaIHKA
⏎ valuation	Z8SQD<
⏎ value	/LZ;@e
⏎ van	@VAGa:
⏎ vat	b?<4>Y
⏎ vehicle	?s3I68
⏎ versicherungsnummer	V>]9D=
⏎ vertragsende	=aA[@3
⏎ verwarnungsgeld	_?@<@M
⏎ vessel	KUCaB;
⏎ vet	>SFAA^
⏎ veuillez	TI]8BK
⏎ vi	CJLCJc
⏎ via	IH]PM?
⏎ vin	:WE4Ga
⏎ virement	9Aj4>=
⏎ visa	1]<g>D
⏎ visit	TNR?AT
⏎ void	5aI7T:
⏎ vom	==?T]V
⏎ voor	^V>>C:
⏎ vorauszahlungen	FDHaEA
⏎ vos	=YUHKQ
⏎ votre	&iZQ9>
⏎ voucher	>ZD:RQ
⏎ vous	YKFU/G
⏎ vroom	FMYVK<
⏎ want	4V:Wd,
⏎ ward	>AM>Ja
⏎ warmly	VBD?WT
⏎ was	IA3h>H
⏎ washington	<DMKNd
⏎ water	Z0,QH[
⏎ we	S:XW1U
⏎ we'd	S<Q6Ga
⏎ we'll	%+_l"a
⏎ we've	=<XdEJ
⏎ wear	<@GCFe
⏎ wedd	b[@>;8
⏎ week	O=AaKF
⏎ weekend	?aHIR?
⏎ weekly	V<b4D@
⏎ wegen	=X=?D]
⏎ welcome	@@^EUU
⏎ wer	b<@@HO
⏎ what	;IbV;N
⏎ when	@[aH7I
⏎ where	RHE@H_
⏎ white	KZM]H>
⏎ who	?FL?Ei
⏎ why	?CBaET
⏎ wie	5R?]CQ
⏎ wij	W9KU96
⏎ wilt	PaCHJ;
⏎ winter	R03U_K
⏎ wir	EDMZ*W
⏎ with	Q2LfS:
⏎ withdrawal	[<89Fb
⏎ without	cF><HR
⏎ work	E==A<k
⏎ worker	=aW:CD
⏎ x	N1Wa=N
⏎ y	;5?DDj
⏎ year	T@WIBU
⏎ yellow	M@NPMa
⏎ you	VGRV7K
⏎ you'd	BIaGIG
⏎ you'll	<EgH0Q
⏎ you're	[HQF7R
⏎ you've	9aIV;J
⏎ your	LXXL"R
⏎ ytd	EKaJN?
⏎ zahlbar	e/S6>/
⏎ zahlung	>CIa?C
⏎ zeitraum	D9FX8a
⏎ zrl	KNNdN?
⏎ zum	PE@AB]
⏎ £	q"FYC"
⏎ à	aWC"E>
⏎ échéance	Q];NB4
⏎ €	]#]AMI
⏎ ⏎	J6:N7~
令和	A2553j`,
};
