// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    0.979, 0.427, 0.117, 0.043, 0.065, -0.041, 0.71, 0.043, 0.125, 0.035, -0.059, 0.018, 0.404, -0.164, -0.01,
    -0.055, -0.185, 0.411, 0.287, -0.215, -0.498, -0.256, 0.005, -0.058, -0.203, 0.185, 0.293, -0.144, 0.104,
    -0.004, -0.25, -0.153, -0.121, 0.144, -0.235, 0.09, -0.124, 0.701, -0.184, -0.206, -0.118, 0.36, -0.008,
    -0.105,
  ],
  [
    0.145, 0.201, 0.626, -0.08, -0.139, -0.089, 0.105, -0.095, -0.153, 0.868, -0.179, 0.073, -0.043, 0.661,
    -0.236, -0.013, -0.081, 0.656, 0.27, -0.031, -0.359, -0.218, -0.05, 0.315, -0.013, -0.428, 0.03, 0.064,
    0.287, -0.016, 0.082, 0.198, 0.329, 0.348, -0.172, -0.207, -0.022, 0.402, 0.611, -0.265, -0.504, 0.427,
    -1.668, -0.154,
  ],
  [
    0.46, -0.09, -0.076, 0.518, 0.071, -0.119, 0, 0.396, 0.074, -0.063, 0.333, -0.113, -0.158, -0.02, 0.442,
    0.027, -0.055, -0.118, -0.201, 0.151, 0.081, -0.21, -0.008, -0.052, 0.651, -0.074, -0.53, -0.129, -0.003,
    -0.086, -0.076, 0.037, -0.148, 0.303, 0.264, 0.051, 0.925, -0.128, -0.228, 0.628, -0.125, -0.291, 0.006,
    0.092,
  ],
  [
    -0.14, -0.134, -0.16, 0.011, 0.571, -0.051, -0.066, 0.111, 0.08, -0.049, 0.121, 0.24, -0.257, 0.01,
    -0.096, 0.472, -0.258, -0.048, -0.249, 0.075, 0.511, 0.236, -0.069, -0.298, 0.134, 0.777, -0.229, -0.384,
    0.173, 0.01, 0.328, -0.033, 0.2, 0.365, 0.225, 0.017, 0.555, -0.008, -0.189, -0.118, 0.342, -0.22, 0.549,
    -0.097,
  ],
  [
    -1.062, -0.194, 0.031, -0.128, -0.091, 0.047, -0.128, -0.068, -0.021, -0.059, -0.07, 0.068, 0.051, 0.138,
    0.095, 0.018, 0.42, -0.239, 0.257, -0.075, 0.146, 0.337, 0.009, 0.141, 0.082, -0.09, 0.044, 0.135, -0.188,
    0.101, 0.104, -0.013, 0.02, -0.351, 0.17, 0.213, -0.527, -0.208, 0.285, 0.021, -0.004, 0.099, -0.325,
    0.022,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.0524,
  lines: `a:!	+.5J~
a:#	G?,F|
a:%	M@O1W
a:.	M?INg
a::	66PLk
a:;	L9SJS
a:?	}9.@8
a:a	@DT;a
a:aan	;JMYS
a:ab	h-M6B
a:abbuchen	?IIKa
a:abgebucht	@_JME
a:about	?D[DW
a:abzug	mKBD2
a:accept	aLIED
a:acces	bM;FL
a:ach	0>MNq
a:acros	>L@Hg
a:action	V??WP
a:add	UJT9M
a:added	HE;Aa
a:addres	FIaCC
a:adult	BNBIc
a:af	]a:BA
a:affect	<MCMh
a:afresh	GNdH9
a:after	IClF<
a:afterward	?=a7O
a:again	=>I,i
a:against	TI:VM
a:agency	kHW@6
a:agent	CLaFI
a:agre	N<RGT
a:agreement	GEY;W
a:ahead	*^H=[
a:al	3I8>v
a:all	;8B=o
a:alle	7F.bL
a:allergi	ANFe<
a:allow	KF)=u
a:along	MJ<Ac
a:already	2C)4}
a:als	9JCGk
a:also	^MCU;
a:altri	BI<Bd
a:alway	cKE?>
a:am	"?SSa
a:amazon	CMLNa
a:amount	b=8<K
a:an	Q>VVB
a:and	NCO?^
a:annual	?D:_K
a:another	9?tP8
a:answer	@M>Bi
a:any	J=WKN
a:anyone	dNBA?
a:anyth	C=R?a
a:app	TC]N@
a:appear	GK>Ga
a:appli	@L?=i
a:application	MJSd8
a:apply	)ElEB
a:appointment	>NIZZ
a:approv	6C2@o
a:april	ANBMb
a:are	B:[^G
a:aren't	>N>Ae
a:arrear	PaLJ>
a:as	S9IRQ
a:ash	KOM<f
a:asked	=Cb>Q
a:assessment	<MZIR
a:at	<?OV[
a:atm	?IFIe
a:attach	bOMJA
a:attend	ZOD7W
a:au	NBP2a
a:auction	bL=Y5
a:auf	L8G-a
a:auntie	;CBaI
a:aus	9>TOU
a:authority	DKdI?
a:auto	<LOJY
a:automatic	@OJMc
a:avoid	LCbX=
a:award	DOFLb
a:away	=GPIa
a:b	Q?C6Y
a:baby	BG@Ba
a:back	J=NRS
a:badge	VF<CX
a:bag	RHV;P
a:balance	C2L<h
a:band	ZJ=4T
a:bank	RK=+[
a:base	>LALg
a:batch	;C8;o
a:battery	ELcE?
a:be	U>SIJ
a:bear	<K4?m
a:because	8TcHL
a:become	7MaCL
a:been	;>@<p
a:beer	@MGLc
a:before	N?]7P
a:begin	G<c]7
a:beginn	<?HLg
a:beglichen	?NBEf
a:behind	BNb@B
a:bei	^8FGJ
a:being	dAZ<8
a:beitrag	<IKLe
a:below	fN@>@
a:berlin	CKEBa
a:beschlossen	HNAMa
a:betalen	CN=Eg
a:betrag	NHDaA
a:between	GG1Pb
a:beyond	EOeF:
a:bezahlt	BLAFb
a:bij	9F:[a
a:bill	:;SYW
a:birthday	?La=W
a:bis	R>@4_
a:black	?GCYT
a:bleibt	LNEJa
a:bles	_^:A>
a:blue	^JA;K
a:board	9J@?m
a:bond	:N^?O
a:bonu	8M;Lj
a:book	S@Pa?
a:borrow	DM<La
a:both	AHab7
a:bought	TK@ZM
a:box	*^^SM
a:branch	LLS<W
a:break	CIC?d
a:breakdown	DMjJ6
a:bridge	GKBJc
a:bring	P6JAZ
a:broken	HN@VS
a:burst	CKCKa
a:buse	FL@Ia
a:busines	fJ@A=
a:but	JH.7t
a:buy	EFX:M
a:buyer	8MEAi
a:by	6UD6n
a:c	%=A*z
a:ca	@KAKd
a:call	G@;6h
a:came	/L>Aw
a:can	FAZY@
a:can't	[DR_4
a:cancell	+<I7r
a:cannot	@JbDE
a:captain's	aNLJA
a:card	^GW)D
a:care	7M]CO
a:caretaker	DN>Je
a:carri	AJWa<
a:carry	3HcRE
a:cash	J:-/h
a:ce	@G<Bi
a:cent	GMDKa
a:centre	:ID=i
a:chang	=Da5Y
a:change	Y<=FX
a:channel	;AbDA
a:chapel	FOJLa
a:charg	:b^7F
a:charge	Y.],F
a:charity	6N@gC
a:chat	<OKAg
a:check	VA?HW
a:cheer	7AB=l
a:chequ	_D>Y;
a:chf	@LFIf
a:chp	@HEFd
a:christma	NEB8c
a:chèque	_A<:G
a:ci	=aEGV
a:city	8JEIj
a:claim	0BnH>
a:clas	8F>YX
a:clause	ZM:G_
a:clean	aN:HW
a:clear	QH<AX
a:client	_MW;A
a:clinic	<L3:q
a:clos	>A=aa
a:close	[L3/f
a:clubhouse	=MK]H
a:coach	AA5S[
a:code	7CSYW
a:collect	MgM;E
a:collection	RE9TT
a:colour	<G_;U
a:com	GNCLc
a:combo	HLFIa
a:come	O:V]B
a:coming	bHTi'
a:communication	aNJIA
a:community	=FF?d
a:company	BKAQa
a:complete	>M?QW
a:completion	DMaNA
a:compte	Jc?<B
a:concert	ILBDa
a:condition	FOCHd
a:confirm	aMFFD
a:cont	BOKMa
a:contact	6K5?s
a:continue	>MaMI
a:contract	4Ho;9
a:corner	IM>Jd
a:cost	WFE3V
a:could	7I;<p
a:council	CM@]I
a:count	QJ7]H
a:counter	aLYH=
a:county	7IS>a
a:course	?J_a7
a:court	WE2SM
a:courtroom	?NECg
a:cover	RBV4N
a:coverage	BNbDB
a:cr	89HFp
a:credit	):^Gg
a:cross	=L?Ei
a:crown	CJBJd
a:cuenta	_?B:F
a:current	5K3Lr
a:currently	LN<Lf
a:customer	>KDBb
a:cut	cK5GK
a:cylinder	YL>?Y
a:d	>G<?j
a:daily	4L=af
a:damit	;M?Ra
a:danach	KHa6L
a:dann	dB>>?
a:dark	?KRHV
a:das	gBP;>
a:dass	^JYC@
a:date	[DO=O
a:day	aHLDG
a:days	E8IRa
a:de	1J3_d
a:dead	=HgL<
a:deadline	DJ>=c
a:debit	/r06C
a:debt	aNIa6
a:december	>I>If
a:deductible	>LVIQ
a:del	aFJ7L
a:delay	=J:Ij
a:delet	7K_J[
a:delight	GOJKa
a:deliver	VLU[:
a:delivery	ZG;9X
a:dem	]D75Q
a:den	U:WPB
a:dental	?MaIC
a:dep	HKJFb
a:deposit	@>L9g
a:depot	FOHKa
a:der	U'+Ka
a:derrama	BNJLa
a:design	?IFDe
a:desk	JFa:H
a:destroy	@LKg4
a:detail	GJD>a
a:deuxième	COKIa
a:did	=L4@r
a:die	2?L=j
a:direct	)u3>9
a:disappear	?FKFZ
a:discharg	@LKIc
a:disconnection	fONL;
a:disregard	8NEIi
a:doctor	DMYa?
a:document	CK:YW
a:does	LJb;M
a:don't	T?KPN
a:done	<BSVW
a:door	?F:7l
a:down	GHe=A
a:dr	]=1DM
a:drink	>H>>i
a:driv	ML^7I
a:drive	FFa6O
a:driver	eK=@A
a:droit	=GC>g
a:drop	DK;9j
a:dropp	ZM>IK
a:dry	4EG9f
a:du	PJP<W
a:dublin	DNCCf
a:due	YB3.Z
a:duty	@NJK_
a:día	^M[C=
a:e	4<(Or
a:each	iR@G@
a:earlier	XEN?P
a:early	3FRaP
a:easter	TN;:X
a:een	0=KWV
a:effect	DM:Ki
a:effective	@KTIS
a:eft	bMLM>
a:eight	@MWRO
a:ein	XaC9D
a:eine	6EJ]Q
a:einen	:KUD_
a:eingeht	iI@>9
a:eingezogen	Ta9B>
a:el	RA%D_
a:electric	DOHIa
a:electricity	AJBIe
a:electronic	9K>aP
a:else	YHQV:
a:email	?LU[I
a:emergency	=B>Hn
a:emi	ELKLa
a:employee	EIAEb
a:empty	ALiCH
a:en	R1RSJ
a:enclos	9FROV
a:end	BGb8F
a:endet	8J8Dq
a:ending	>7PIa
a:ends	0FVLS
a:engineer	@LVHQ
a:enjoy	@I;Af
a:enough	QWC>R
a:enter	fMAD?
a:entfällt	;BEbM
a:entre	CMD@d
a:entri	;HWFR
a:entry	;J=Bi
a:envelope	SJ_]3
a:equal	[CBa6
a:er	:HR5^
a:erhalten	;IZDQ
a:error	6L7Cq
a:es	>HWER
a:est	+E59u
a:estimat	JM=Ig
a:et	]?Z"H
a:eur	W61SN
a:euro	dE;?D
a:even	>EDhF
a:ever	MH27e
a:every	<gE>I
a:everybody	,LWHf
a:everyone	>LCGh
a:everyth	AG6Ag
a:exam	_MYC>
a:example	"@88~
a:exception	qMB^(
a:execution	EOJMa
a:exit	?EaFJ
a:expect	]GF@Q
a:expir	;Hg;@
a:expiry	8LDJf
a:extend	=MdEA
a:extension	>N[k1
a:extra	XH?9X
a:f	0>BHh
a:fail	_DRK:
a:fall	QGa>B
a:family	PCYa>
a:fancy	8JbBM
a:fare	jK3BB
a:faute	XMG^=
a:fee	CXC@_
a:fees	,ES8a
a:fetch	<NSC_
a:few	DNHKa
a:fifty	>K<Hi
a:file	n@M,B
a:final	:Ea;K
a:find	bGD9L
a:fine	kG4=?
a:finish	4H5Cu
a:fire	AG==g
a:first	@XLCX
a:fish	AJ@X[
a:fitt	7OFFi
a:five	4MQFc
a:floor	EF<XT
a:fob	6MbGG
a:follow	QAP1Y
a:for	FDBAg
a:force	EO<Ee
a:forfeit	VMa<8
a:forget	bMJBE
a:form	0EC^S
a:forward	BF>@g
a:found	XIP=M
a:four	0HQ<a
a:free	"7CL{
a:fresh	?MfD>
a:fri	ZLa:<
a:friend	5JOaL
a:from	LGaDI
a:ft	9LCEj
a:full	HXRbA
a:fully	ALAJa
a:further	[>[7N
a:fällig	g>YY,
a:für	J@YLJ
a:g	9H5>k
a:gal	DKHId
a:gap	VN=YR
a:garanti	cLG=B
a:gas	TA:>[
a:gate	LCR7W
a:gb	<CQ?X
a:gebühr	ENCFa
a:general	CM?Fb
a:geschlossen	HM;Fi
a:get	;@C?m
a:gets	9MYA^
a:getyourguide	CKEBa
a:gift	5H=>o
a:giro	aJKLB
a:give	=B[D[
a:given	0H]TT
a:glas	HG7<c
a:goes	S>Nf:
a:going	aFTBB
a:gold	=LYBN
a:gone	6EScE
a:got	HF7WX
a:grab	ZMG:T
a:gracia	RD;>Y
a:grade	8H=bS
a:green	>G_;T
a:ground	?NEZa
a:guarantee	=KKF]
a:gültigkeit	HJbJ>
a:h	.:EZZ
a:ha	5I3<q
a:haben	:D1?q
a:had	>EH]R
a:half	UB+OV
a:hall	F@6[Q
a:halv	YNZJ?
a:hand	]FE=O
a:happen	UG:8_
a:has	L>8Ei
a:hasta	>J7@j
a:hate	ZLaJ:
a:have	d9KT>
a:having	VK;A^
a:hcp	HLFIa
a:he	>JDS_
a:hear	BJc;N
a:heard	FLDOa
a:held	8MJKg
a:help	cNBJA
a:hence	?LMH[
a:here	CGM2c
a:het	@FW[C
a:him	:K?Kk
a:hire	3HR>^
a:his	[K4=W
a:hold	@E-X_
a:home	R?HXM
a:hope	HE5>f
a:hospital	6L>dF
a:hotel	]KD@J
a:hour	.ET]P
a:house	6JQ=]
a:how	cG8PB
a:hrs	UB(4e
a:hut	JMH_@
a:höhe	:IKKh
a:i	aEHSA
a:i'll	aH/6U
a:i'm	cFO6F
a:i've	PN:I]
a:ich	UI?RL
a:id	;KX;Z
a:if	a>MSB
a:ignore	_K:EK
a:ihnen	BMEJa
a:ihr	?=QGa
a:ihrem	NX=OM
a:il	S?IZC
a:im	QT5]F
a:importe	^:GGH
a:in	=EJQ]
a:inc	DLFLd
a:includ	)G^<V
a:include	DNIAd
a:income	:IMBb
a:increase	fNNM;
a:instead	U84OW
a:insur	ALkH6
a:insurance	K8Q?V
a:interest	VC]6I
a:into	TLk6;
a:invitation	=MFFe
a:invoice	]K@CK
a:is	>EN<e
a:isn't	,Ha6a
a:issue	dO?P<
a:ist	/=>No
a:it	7:aWN
a:it'll	@M@W]
a:its	aFW1G
a:j	=LFHg
a:jan	9J?Fn
a:january	:M@:p
a:je	aAL2L
a:joan	:MKGf
a:job	ANZ<X
a:join	:H7Am
a:just	3EM:^
a:k	OH;@]
a:keep	T=PCP
a:key	>CSJR
a:keys	:NZH[
a:kg	BJFFb
a:kilowattstunde	GMDKa
a:kinderen	?J=T[
a:kindly	DJG>a
a:kitchen	JJ=Cd
a:km	8@?Ra
a:knee	CMFHe
a:knock	>O]DO
a:konto	MQ6;a
a:kr	e3//B
a:kwh	.@NCf
a:können	YG@8S
a:kündigen	XJ_?:
a:kündigung	?F[^8
a:kč	a846E
a:l	=FT?a
a:l'amende	d@:3U
a:la	aP;Y>
a:land	:IAFj
a:landlord	eGVF:
a:lange	:Mg<>
a:laps	;K@Ki
a:las	VEO2P
a:last	Y;/Fb
a:lastschrift	2n@F8
a:late	_=5JK
a:later	aEaU<
a:lawn	ZN?KX
a:le	Wa4?M
a:lease	>C^@I
a:leav	SDC8X
a:leave	_AP8L
a:left	%BbQN
a:les	@GTXH
a:less	3KZAa
a:lesson	8I=Ek
a:letter	RFP3U
a:letting	:MIIg
a:level	JNJGb
a:library	dI@<I
a:licence	XIW?D
a:licens	8668j
a:life	6B<?r
a:lift	=KHP^
a:light	9a?CX
a:like	7A[N[
a:lindqvist	CKjF6
a:line	OLa6O
a:link	,HOAp
a:lisbon	BNBAh
a:list	a?Z#G
a:litr	FMJDa
a:little	[L?BQ
a:live	TH7<[
a:loan	@LDJi
a:local	aJQFA
a:location	DNHNa
a:lock	YGa<:
a:lodge	8CS<^
a:long	TKU:J
a:longer	EBq9<
a:look	BJX4U
a:lose	NKc>8
a:lost	EFq.5
a:lot	5J<Kl
a:love	VHB@X
a:lovely	CM=Gd
a:ltd	@ILIa
a:lunch	>JD?i
a:m	%ARRa
a:made	YD96Y
a:mail	@OF;j
a:main	INEGb
a:maine	VNF=O
a:maintenance	=KYJL
a:make	dTTX,
a:maken	cKH@=
a:male	?>8>f
a:man	[KA;X
a:manage	_D@JI
a:manor	ALKDb
a:mar	:IBGg
a:marri	@@;@d
a:mate	T>OCM
a:matter	kK8@<
a:maturity	<MLaS
a:may	T@:=c
a:meer	AG]@K
a:member	NFT<Q
a:mend	?I^HH
a:menu	GN?Ic
a:meridian	^MaJ9
a:met	@HT;_
a:miete	87KHm
a:mile	?GW<Y
a:mind	<DVWP
a:minut	@KM9h
a:mit	@/JLf
a:mon	QGa*M
a:monday	KL@Ab
a:month	WZaH8
a:monthly	D@aBL
a:more	MAW5T
a:morn	JE:;^
a:mortgage	SCb@B
a:move	"E[2X
a:moved	ULJ7[
a:mr	/@O3j
a:mrs	GHa?O
a:ms	7?:;k
a:mum	^LB<I
a:must	PBc@B
a:my	VE63a
a:möglich	AJ6aM
a:n	d@%;L
a:naar	6J=g@
a:name	<Ka/X
a:named	PHP;V
a:nd	:G>aH
a:ne	VM_H7
a:need	61TaS
a:neft	ELKLa
a:neighbour	JNIEa
a:new	I?T,a
a:next	BAYaE
a:nicht	.AaUQ
a:niet	/Aa0X
a:night	.FP:b
a:nil	"F9=~
a:nine	<JNTW
a:no	@(NNa
a:nobody	SN9Eg
a:noch	gH@L<
a:non	>E??g
a:none	?Aa8P
a:noon	"@HXe
a:northbound	@LGLc
a:not	W6U?N
a:noth	*4VEf
a:notice	cHbW/
a:now	[>;.W
a:number	aBU,J
a:o	VB8;]
a:o'clock	SA98Y
a:oct	GMHLa
a:oder	fG>7E
a:off	I4K=a
a:offert	HMDIb
a:office	Z:O;R
a:officer	:NHIg
a:ohne	eDT=;
a:old	+@^8T
a:om	LFZ7M
a:on	fPFDC
a:once	MIY=S
a:one	A7MK_
a:ones	@I?W[
a:online	ZFD1Z
a:only	M>FYL
a:ons	;I>aO
a:ontvangen	:I@Eh
a:onward	UGBaA
a:op	E<['a
a:open	j76,M
a:operation	EKEEa
a:option	2IMBj
a:or	bDYa'
a:ordinary	?I]LI
a:original	<KKPY
a:ort	BJEHd
a:other	cIUP6
a:otherwise	WAU[1
a:ou	bKFAE
a:our	K@Y'T
a:out	S@6fF
a:outside	aH9Y@
a:outstand	6F=Fi
a:over	HA<Tc
a:overdraft	GKBLa
a:overleaf	OMA?a
a:owner	1Ea>R
a:p	>B(_V
a:pack	:H<Em
a:pagado	=MMMc
a:page	L?2;c
a:paid	6;"D~
a:paint	<LB^Q
a:pancak	IMHDb
a:paper	lF85I
a:par	1aR6[
a:parent	2K@dJ
a:park	DJ7_K
a:part	)IQgF
a:party	TI7>[
a:pas	dG@DH
a:passport	LC;6h
a:pay	m9"GI
a:payable	OGbBF
a:payer	aY;3J
a:paying	?NES_
a:payment	V,E_H
a:paynow	DLFKa
a:penalti	XMD_<
a:penalty	aI9=O
a:penny	dMCKE
a:pension	=L=]a
a:per	;j80V
a:permission	:Ns>-
a:permitt	CGI;a
a:pet	a?PJC
a:phone	P?hF7
a:photo	>JcFC
a:pick	=Ke=F
a:pin	CLAJa
a:pipe	CK@Kd
a:plac	SKX?N
a:place	aJ;MP
a:plan	S8aN?
a:plann	=IDaN
a:play	NLcCA
a:plaza	YG;=V
a:please	f=E^5
a:pls	k<CY)
a:plus	e5O8>
a:pm	0?8Yc
a:point	8KYBY
a:policy	3IfP@
a:por	^D=;I
a:port	?I9@m
a:pound	9OHHj
a:pp	@LMJb
a:pr	CMD<i
a:prei	CLM=[
a:premium	;>O>e
a:present	T@?@a
a:pric	<L5Al
a:price	,@a8Z
a:principal	ELDMa
a:print	9GW6a
a:pro	HMGDa
a:proceeding	fOEC>
a:promise	?NBKd
a:property	XCbB=
a:provid	/GT9c
a:pub	COICd
a:public	cL>CD
a:pump	;I8El
a:pupil	SN<@[
a:purchase	2[=@a
a:pursuant	DMbL?
a:put	PE_L@
a:qualify	YL?@[
a:questrade	CKJLb
a:quoi	XMG^=
a:quot	bNIEB
a:quote	INBIa
a:r	SXX0B
a:rain	CL?;f
a:rate	UEaE=
a:rather	YHa7H
a:rd	?IDGe
a:re	Q@IDU
a:reach	1Ka7[
a:read	FHBQa
a:ready	cNACC
a:reapply	BLp@0
a:reason	ENFNa
a:receipt	ID2cJ
a:receiv	1DBCp
a:receive	=HaEE
a:recharge	]FdK3
a:record	EKCCg
a:red	5C9;m
a:refund	8CN=f
a:register	=E^YC
a:regulation	CNBHa
a:rehearsal	BLCEc
a:reken	Na>BN
a:releas	^I:EP
a:release	WC:BU
a:remain	f=U<:
a:remov	GN^?F
a:renew	#Ct4:
a:renewal	@KlE5
a:rent	@TaaC
a:reopen	7NLGl
a:repaid	@MJLb
a:repair	=LMAa
a:replac	<JYCS
a:replace	;LNLa
a:report	9G^8S
a:request	AM<Ih
a:requir	:@;aO
a:requirement	>NAIf
a:resident	HNAMa
a:rest	aF7d/
a:result	_>Q3H
a:return	CBJAc
a:revis	BMDLa
a:ring	RF7-l
a:rise	ZN=DX
a:rm	HOH>d
a:road	DHJ;a
a:room	>D8[Z
a:rover	>GX<Z
a:rs	[H,>U
a:run	AG>g=
a:s	EDT@X
a:safe	DN@Jb
a:said	1J94{
a:salary	5DBGm
a:sale	VI=:Z
a:same	NBB=^
a:saturday	<L<]W
a:save	;H8=k
a:say	@GQYO
a:says	WI:>a
a:schautag	DLCHa
a:school	IGQl7
a:schriftlich	?JOa<
a:schrijven	8a;CN
a:se	5^DGM
a:season	:L<Gj
a:seat	XB>WH
a:second	NBB=Y
a:security	GOe]5
a:seen	AL>T]
a:sein	^I]?:
a:seine	HJbJ>
a:selbst	DH@_S
a:sell	VN]H?
a:sender	GL=VV
a:sent	BG7Sa
a:sera	]Vc-0
a:seront	WJ@WE
a:serv	8I]b9
a:service	:BdEJ
a:session	AJV@S
a:settl	.G><q
a:settle	aGD?M
a:seven	8JDFi
a:sgd	_J9CG
a:shall	^GIS<
a:shar	^MF_9
a:sharp	IM??i
a:she	aFZ4?
a:she'll	YNBX=
a:sho	GKFFa
a:shop	TGdY1
a:short	8KD]Z
a:show	>C>7o
a:shown	TJ<?_
a:shut	7GY=N
a:side	YL=CS
a:sie	PBk0<
a:signature	D@3bY
a:silver	:J[BM
a:singapore	DNAEd
a:sister	9C5Bn
a:sit	hJED=
a:site	=J[DM
a:six	@JP]R
a:skonto	jNJK6
a:slot	ZK@GX
a:small	RJ=HY
a:smt	LO@Nb
a:so	C?>^Y
a:sofa	>L=YU
a:sold	ZL7a<
a:some	>K=Bh
a:somebody	XNGZ8
a:someone	KJ?^H
a:somme	QZE>J
a:soon	6GD>f
a:sooner	:KJ:h
a:sorry	RJ<BZ
a:sort	XKT5J
a:space	<LGZY
a:specialist	LLCGa
a:speed	MN;Ld
a:sport	AIfb2
a:spring	4J8?p
a:st	7J@=n
a:staff	9H:?i
a:stamp	LE4R[
a:stand	d>_39
a:standard	;Hd;D
a:start	i<J+K
a:stat	=N[aC
a:state	6NEGj
a:statement	DH;Aj
a:station	TKU=O
a:statt	>GDBe
a:statu	9AQ6a
a:still	CEdCK
a:stock	=K=<i
a:stopp	9<Daa
a:storage	XGZ?D
a:store	[I=KK
a:storniert	?JHIb
a:straight	RNH=_
a:straße	BFBEa
a:street	:J3;w
a:student	OJ=Cd
a:su	8J3_T
a:subject	<K0Cn
a:subscription	@MbKB
a:suit	mI9=9
a:sum	n=,=;
a:summer	EK9[Z
a:sun	?M?Al
a:sunday	?GAAi
a:sur	Cc?;J
a:surgery	BM?@d
a:surveyor	HJ<Hb
a:suspend	gMBH9
a:suspendu	]LF9J
a:switch	WO[L@
a:system	dNBAC
a:t	8?/9u
a:ta	TL@NO
a:tablet	?IJHa
a:taken	D/ATi
a:taking	hB@E?
a:talk	GNeI=
a:tank	FN>f<
a:tap	aMEHL
a:tax	AALLa
a:taxpayer	DMACd
a:te	TB1NP
a:tea	S@;9]
a:team	8JGFc
a:ten	PE:WR
a:tenant	IK?Ga
a:terminant	@_HKD
a:terminat	GNAOb
a:terminate	BNDNa
a:text	>JUEV
a:th	a:F>N
a:than	NF_S?
a:thank	I>=3j
a:that	Q?gN6
a:that's	aA3LL
a:the	c<JHN
a:their	]IT8D
a:them	?F?Qe
a:then	^Cl@1
a:there'll	=MVEX
a:there's	?E8a[
a:thereafter	O_aI9
a:therm	GKFKb
a:they'll	=L^:O
a:they're	1MTDa
a:think	>NaGN
a:third	?M@Ji
a:this	K3O"^
a:those	nN@J2
a:three	;>F9g
a:through	:D"8~
a:throw	AKFCc
a:thru	GKIEe
a:thursday	LKB5c
a:ticket	OBI2]
a:tijd	>Jd@@
a:till	"EChR
a:time	R:Y>P
a:timer	>JDHa
a:title	ZKEa>
a:to	M?BPa
a:today	8J=Fo
a:together	BeCBI
a:toll	BKAGe
a:top	]9V8H
a:tot	CI7@p
a:total	W?I9T
a:tout	<G;Sa
a:town	CIF9f
a:train	:DD=c
a:tran	_K_I8
a:transfer	6FHFo
a:travel	=M0aN
a:trust	9L:Gk
a:turn	5C?Bp
a:tussen	<IA]L
a:twelve	:JE@h
a:two	"9BWc
a:u	J@P*^
a:uhr	G<&Mc
a:um	:HF>g
a:un	Aa]=?
a:una	;MI>i
a:und	d>K1L
a:under	OEX9R
a:une	HN>Ic
a:unit	L=Y7P
a:unles	U2~."
a:unpaid	][>HA
a:uns	J;ID_
a:unten	bNNM>
a:unter	QLGZ@
a:until	VD"Lv
a:up	U>>I[
a:update	8I[Fa
a:upi	0:_FS
a:upon	_KaF8
a:upstair	BNK?f
a:us	Q:U#^
a:use	TF.W]
a:used	<C_5V
a:using	QI4fD
a:usted	1JU@^
a:usual	R>V>O
a:utc	;HL?]
a:uur	4G;YU
a:uw	U[0:L
a:vaccine	FKCHc
a:valable	JM5Fi
a:valid	<KLG]
a:van	[[R1@
a:variable	:MhL:
a:vat	<MCLe
a:vehicle	[CN<P
a:vereinsheim	aIJIC
a:verifi	JNAJa
a:verification	FOGLa
a:verlängert	CIT?T
a:very	[D=:U
a:via	MH;Cc
a:vier	HN=TX
a:visa	&a.<e
a:visit	>KR_E
a:void	6L@Fm
a:vollständig	FMADa
a:von	PR.N^
a:voor	6a6BV
a:vor	@JGCf
a:vos	PH;3]
a:vote	kOH?:
a:votre	gO2N<
a:vous	[ATR:
a:w	=K]CP
a:wage	^O>?a
a:wait	cJY4:
a:waiv	>MMGd
a:walk	:JV_K
a:wall	EMGAa
a:want	VF6L[
a:war	8XHK^
a:warden	DNdI=
a:warm	HKCc?
a:was	=DD7o
a:wasn't	?NEIg
a:water	9FJ:j
a:way	WK9Ca
a:we'd	VJM9P
a:we're	aD3=T
a:we've	EFK?a
a:weather	8CJ:e
a:web	EO>Hd
a:wednesday	?M=3m
a:week	7XE+d
a:weekly	6HUF[
a:wegen	AJABb
a:weiter	?LGLb
a:welcome	GB,?o
a:well	GJ7<j
a:went	ENGLb
a:werden	9H<a[
a:were	<K2@w
a:what	-DaAX
a:whatever	;Ibb1
a:when	[<a2A
a:whether	LK+eM
a:whichever	0EP3e
a:while	AI5Bm
a:white	:JG[W
a:who	lJ<N;
a:whole	fJ@C@
a:why	<N9Va
a:wieder	^?>DJ
a:wij	3a@BU
a:will	WMaJ9
a:window	nM9:@
a:winner	AMFGa
a:wiped	8Ma:R
a:wir	I=P5a
a:wird	9B*Tj
a:wish	:JNDa
a:with	/GH^[
a:withdrawal	1EGGm
a:within	<H5Do
a:without	@@[YG
a:won't	E3gDH
a:wordt	=Kj::
a:work	-SQN]
a:worth	=MCCl
a:would	nEP1<
a:wrist	GN=]P
a:writ	HNBEa
a:write	*DQ4m
a:written	EO[^=
a:wurde	FL>Ld
a:x	<>@Dl
a:xx	BNJIa
a:y	QD&LZ
a:year	89cEP
a:yet	pJYH.
a:you	6@bOT
a:you'll	3BqX;
a:you're	G=NHX
a:you've	Y?N8L
a:zahlen	AJEDc
a:zapato	?ODbA
a:zero	SF8C]
a:zijn	Y?L[;
a:zu	SA/7a
a:zum	>HD9f
a:zurück	3I=fI
a:zwei	;E9Bj
a:zł	[583M
a:{x}	CA"D~
a:¤	bTB.O
a:à	EN)Cg
a:été	9F=Gm
a:überwiesen	@IGLa
a:⏎	]:P0R
aa:! !	7BCQ_
aa:# #	=22Eu
aa:# %	Y?P6N
aa:# .	P<=eL
aa:# :	"=W^]
aa:# a	BRdKD
aa:# am	#>XVW
aa:# and	PE3KY
aa:# as	BN:Ik
aa:# at	6L=aS
aa:# b	6H5Ds
aa:# by	Va6]9
aa:# c	<EOE[
aa:# cash	AKOMa
aa:# cr	99HGo
aa:# day	=JbHB
aa:# days	K9K>]
aa:# de	CMEKc
aa:# done	.GMLs
aa:# dr	YDF:R
aa:# e	<MJNg
aa:# each	bB_A3
aa:# en	<IA]L
aa:# eur	U;2+V
aa:# euro	dF<@C
aa:# f	:CQPW
aa:# for	aD3c7
aa:# from	VI7=Y
aa:# ft	9LCEj
aa:# gal	DKHId
aa:# gb	<CQ?X
aa:# h	"9"a]
aa:# hrs	HB)7o
aa:# im	aIGIC
aa:# in	jC5[4
aa:# is	LE;A^
aa:# kg	BJFFb
aa:# km	<DFUU
aa:# kr	^<48G
aa:# kwh	8H3Ew
aa:# kč	a846E
aa:# l	ELELc
aa:# litr	FMJDa
aa:# m	?HC>j
aa:# mile	AIX=V
aa:# month	YD8?T
aa:# n	SH<ET
aa:# nd	;G@ZQ
aa:# no	HOLg:
aa:# o'clock	YHA=M
aa:# of	Q?8;a
aa:# off	@NEGe
aa:# on	R<FJU
aa:# open	r=??1
aa:# or	=NG[X
aa:# p	9F5^Q
aa:# page	>NLOc
aa:# paid	"=EE~
aa:# per	PA^;H
aa:# plus	aIAMB
aa:# pm	1>:Za
aa:# pp	@LMJb
aa:# receiv	3GJKo
aa:# return	EMJFa
aa:# seat	GLDa@
aa:# sho	GKFFa
aa:# th	aJKCC
aa:# the	DOEJe
aa:# then	Z=7bC
aa:# therm	GKFKb
aa:# till	,I2eW
aa:# to	4B"No
aa:# toward	aKIIB
aa:# uhr	J=(N_
aa:# utc	;HL?]
aa:# uur	7G>4m
aa:# was	CMLMc
aa:# will	aF1a=
aa:# with	4I3aT
aa:# x	BHDDb
aa:# year	@Ha9E
aa:# you	5MSK]
aa:# zł	[583M
aa:# {x}	HD8C_
aa:# ¤	aD+-R
aa:# ⏎	]Q/7T
aa:% #	8IBJh
aa:% .	>M@Lg
aa:% of	HO>Je
aa:% p	aNFLC
aa:% skonto	jNJK6
aa:. #	R?FCV
aa:. after	]NhG2
aa:. ask	7JN?a
aa:. bles	M_>DM
aa:. come	@M[HM
aa:. don't	=NECe
aa:. if	CMO<a
aa:. ignore	lNKI4
aa:. it	>Mb?O
aa:. no	P8K9]
aa:. pay	bN=GB
aa:. please	<Lb9P
aa:. renew	EMcI>
aa:. sum	_F@FE
aa:. thank	[D>HR
aa:. this	hG>I=
aa:. we	<L?Ei
aa:. you	IA?+k
aa:. your	H>L<a
aa:. ¤	@E>Bg
aa:: #	B<QTU
aa:: a	=HWCV
aa:: cancell	<H<Bf
aa:: it	GOGHa
aa:: no	[I=7N
aa:: none	@GeG:
aa:: pass	CH@Ad
aa:: {x}	gH8[9
aa:: ¤	U=a5J
aa:; after	GMUa7
aa:; from	HLO@W
aa:; if	GMW8Z
aa:; it's	EN:aX
aa:; no	5J<Ck
aa:; otherwise	_N[:4
aa:; pay	[O?MN
aa:; please	ZMQ?K
aa:; the	WHT<K
aa:; we	:K2Zg
aa:; we'll	7IQ:f
aa:; you	>GY6a
aa:; you're	7L?Gk
aa:; your	MG?@Z
aa:a #	QE28a
aa:a .	TIO8T
aa:a cheque	PK;IY
aa:a collection	jJ>E:
aa:a day	dNL_/
aa:a free	7I=Eg
aa:a las	WFP5M
aa:a m	;G]HL
aa:a month	aYd=/
aa:a new	DAp58
aa:a penalty	aOJGA
aa:a week	1D9@u
aa:a ¤	@a=Ia
aa:a été	?MFNe
aa:ab #	<J>Bn
aa:ab .	j1_B1
aa:acces to	dNAI@
aa:account ending	=CNOg
aa:account goes	dOIAA
aa:account is	6aBDS
aa:ach deposit	5EMNk
aa:af .	dB>CJ
aa:after #	KE;?_
aa:after due	hNMI9
aa:after that	JGaW;
aa:after the	cJ_F4
aa:after which	MJ]6K
aa:after you	?H<Ih
aa:again .	+E2<w
aa:agre .	Q<<JX
aa:ahead .	8CZEa
aa:ahead of	>ONNd
aa:al {x}	3I8>v
aa:all #	DOaMB
aa:all day	EN=Fe
aa:all paid	AH8Gg
aa:allow .	HL>Gd
aa:already paid	aNIGG
aa:alway .	cKE?>
aa:am #	WI:=X
aa:am .	5G/nC
aa:am at	JOALd
aa:am to	GL>3s
aa:am {x}	5J3Fu
aa:am ¤	IMi?7
aa:amount by	aNONA
aa:amount ¤	8KOOh
aa:an .	6K[BY
aa:an end	BMbL@
aa:and #	SE=XL
aa:and a	5COWV
aa:and all	@OLLa
aa:and are	=LWE_
aa:and bring	XKaH;
aa:and come	ANBMb
aa:and cost	<NDNj
aa:and ending	IOANc
aa:and ends	LO>Ne
aa:and from	?NoN1
aa:and get	,I58{
aa:and have	GM>]M
aa:and i'll	aJ2;O
aa:and if	SLB<Z
aa:and is	XI2=^
aa:and it's	DM:Fh
aa:and ms	LOK@d
aa:and must	?NWCS
aa:and no	VHlF0
aa:and not	aN]@0
aa:and noth	WK_F;
aa:and open	BNGNc
aa:and our	3K8Jp
aa:and pay	EI@;c
aa:and reopen	DOMGb
aa:and save	AJ??d
aa:and so	eL^F6
aa:and that	?MHJc
aa:and the	aCU(G
aa:and then	8Ea^@
aa:and there	=O:Ii
aa:and there'll	=MVEX
aa:and there's	OM;_E
aa:and we'll	L>+Ng
aa:and we've	;K;Gl
aa:and will	?G^<O
aa:and you	DBb'T
aa:and you'll	8KX_F
aa:and you're	BNS?_
aa:and your	K9S@W
aa:and {x}	XF0;b
aa:and ¤	hMBM=
aa:another year	CL^W=
aa:any branch	_O[A=
aa:apply .	FMFKa
aa:apply for	GNeL;
aa:are coming	BOBcC
aa:are given	:N]ZC
aa:are not	5M3Eq
aa:are on	AM>;f
aa:are still	ANHGa
aa:are to	DN?Bb
aa:as a	EN9Li
aa:as alway	^LJ@F
aa:as it	COaHA
aa:as its	aLdI6
aa:as usual	aD@EH
aa:as you	<@)Nx
aa:as your	EN=Ge
aa:at #	"?W_U
aa:at all	4MCBl
aa:at any	^La>@
aa:at noon	5H7a]
aa:at ¤	?OFLh
aa:au {x}	?G&A~
aa:auf das	aIA>H
aa:auf dem	bG=?D
aa:auf ihr	4FDKj
aa:auf ihrem	5KGIi
aa:aus .	:?VPR
aa:avoid a	RJ=HV
aa:away .	>JWPV
aa:b a	INHKa
aa:back .	5K8^b
aa:back in	=KMV_
aa:back into	HOaIC
aa:back on	dF;6K
aa:back the	7OaIK
aa:back to	YIH_:
aa:balance #	2HCJo
aa:balance ¤	/?EMs
aa:bank holiday	aNXN?
aa:bank transfer	AJJFd
aa:base ¤	FMCNa
aa:be asked	MNcFE
aa:be charg	/hT;@
aa:be clos	AMBe<
aa:be cover	7NMLZ
aa:be credit	?OKaN
aa:be empty	IOaN@
aa:be made	;LSB[
aa:be off	BLCIe
aa:be offer	DNaP>
aa:be out	=M<Ei
aa:be sold	[L8a6
aa:be stopp	<L<dK
aa:be taken	J3PP_
aa:be ¤	1D?Ks
aa:because of	6I5Es
aa:because the	_Gh:1
aa:because you	9GSHc
aa:because your	9[TKO
aa:been cancell	@IJGb
aa:been waiv	?NNHb
aa:before .	WM6J[
aa:before that	?LJF[
aa:before then	ULa<<
aa:before you	PK_]0
aa:before {x}	RN;Ea
aa:begin .	NN;_=
aa:begin at	FObI@
aa:beginn balance	<AINe
aa:beglichen .	?NBEf
aa:bei uns	W>P5P
aa:berlin de	CKEBa
aa:beschlossen .	HNAMa
aa:between #	RE6XO
aa:bij ons	;I>aO
aa:bill .	>N;Nb
aa:bis zum	LM=Lb
aa:bis {x}	=?H6i
aa:bles you	M_>DM
aa:board #	=LFDf
aa:book .	VG@AT
aa:borrow .	JNF@]
aa:both days	BKa]9
aa:bring it	XO@?U
aa:bring the	^M>R>
aa:brought forward	AIIIa
aa:burst pipe	CKDLa
aa:but your	>L@Hj
aa:by #	FNFDa
aa:by a	<K?[U
aa:by and	ILDKa
aa:by bank	=MLGf
aa:by direct	9b=KJ
aa:by itself	?NQLW
aa:by phone	QI<K]
aa:by the	&GK=r
aa:by then	qJTC(
aa:by your	;NDLh
aa:by {x}	HES)c
aa:c #	;NHHf
aa:c .	?J7Bk
aa:came in	<OONe
aa:can be	2JWYR
aa:can you	3LDaW
aa:can't come	@L7Qf
aa:cancell .	=NEKf
aa:cannot be	IO_J;
aa:card on	ENaOC
aa:carry on	=LVaB
aa:cash .	BLMNa
aa:cash to	VK>DN
aa:chang .	NI=?a
aa:chang the	BLbK?
aa:change .	@NB]T
aa:charg .	7^a;D
aa:charge .	eGGD=
aa:check #	@KIId
aa:check out	DOKNa
aa:check the	BKDEd
aa:chf #	@LFIf
aa:city tax	ALGLa
aa:clos .	OIZc3
aa:code #	@LCaT
aa:code s	GOjN6
aa:colour :	<G_;U
aa:combo vaccine	HLFIa
aa:come and	<Kb6I
aa:come first	9JTVN
aa:come off	cHJI=
aa:come out	>LK]N
aa:come to	.HdFN
aa:coming back	ANaRB
aa:community centre	>IHFb
aa:compte se	@_HKD
aa:content will	cOLL>
aa:could not	<MIJc
aa:cover by	8NGL_
aa:cover for	FMaJ@
aa:credit #	:CGIi
aa:d #	CLAKb
aa:das unten	bNNM>
aa:date .	RK7@Y
aa:date :	FMAKe
aa:date due	6OONk
aa:date {x}	[G]A@
aa:day .	ZE<5Z
aa:day and	cOKM>
aa:day before	FN5Hk
aa:day for	4GQ?]
aa:day of	>NTHZ
aa:days before	XJ<BP
aa:de #	3Y8SX
aa:de la	]K==L
aa:de quoi	XMG^=
aa:de visa	EKDHg
aa:dem konto	bKCFB
aa:deposit ¤	5EMNk
aa:desk for	YNZ@A
aa:did not	HO>If
aa:direct debit	3j;C>
aa:disappear from	?FKFZ
aa:do not	NK5YT
aa:do noth	:K9;k
aa:do the	?LEaP
aa:does not	:NdLP
aa:don't make	fKA^1
aa:done .	_NQ<D
aa:door #	HKLCa
aa:dr .	FLGEa
aa:due :	6OONk
aa:due date	]I>>L
aa:e m	<MJNg
aa:each month	_aKO7
aa:easter .	UN==U
aa:effective date	FM8Lj
aa:ein .	[]8=>
aa:eingegangen .	8LCJg
aa:eingeht .	iI@>9
aa:eingezogen .	Ta9B>
aa:el {x}	fF4@E
aa:en #	a>>a@
aa:end of	LKk:4
aa:end on	IN4Nk
aa:ending #	R@ZMJ
aa:ending {x}	FN9Mh
aa:ends .	5IU@R
aa:ends on	JN=Mg
aa:erhalten sie	@LaKI
aa:et le	[MK<N
aa:eur #	O@C_F
aa:even if	TO>^:
aa:exist .	;OMNe
aa:expir {x}	KL?Jb
aa:expiration date	GM7Mi
aa:expiry date	CO?Nd
aa:expiry {x}	CNCOa
aa:f #	BJ>Aj
aa:fail .	aI<GK
aa:fail which	XKaN)
aa:fall away	2L]HR
aa:faute de	XMG^=
aa:fee #	<MMNe
aa:fee :	?H[HI
aa:fee for	9KFKj
aa:fee of	?MKKb
aa:final day	4GY@S
aa:find us	JNCIa
aa:first come	@LEYQ
aa:first month	DM>Gd
aa:first of	eHMO<
aa:first serv	@LEYQ
aa:first three	?L@@e
aa:for #	>LFe?
aa:for .	<MEYb
aa:for a	<EW9^
aa:for another	<HV<U
aa:for christma	NI;Bc
aa:for delivery	=KCDd
aa:for free	@K?@f
aa:for good	:LMD[
aa:for next	cLVb/
aa:for one	^K6KN
aa:for sale	9MOC_
aa:for the	T8L(U
aa:for two	<N=Fg
aa:for you	EF]Z4
aa:for your	Ra44W
aa:for {x}	GNKaE
aa:for ¤	j=/I<
aa:forward #	=FHFg
aa:four week	CMLMa
aa:free .	0H5aY
aa:from #	)=)b[
aa:from the	E=f=I
aa:from then	CKY@O
aa:from your	6=TAZ
aa:from {x}	CNbLF
aa:from ¤	9I7Gn
aa:full .	;J;Lm
aa:fällig .	tB^<#
aa:geschlossen .	HM;Fi
aa:get a	3KG;m
aa:get the	5L7>o
aa:get your	AK=aN
aa:get ¤	CMIKc
aa:getyourguide ticket	CKEBa
aa:give it	6L[YU
aa:give you	7GO6f
aa:go ahead	9_;?T
aa:go on	=IMRT
aa:go up	EN<Lg
aa:goes back	TILZ@
aa:goes from	7J;Hl
aa:goes to	gJ*^,
aa:goes up	<NKMg
aa:gone .	>J<gN
aa:gracia .	RD;>Y
aa:grade #	@ML^G
aa:gültigkeit .	HJbJ>
aa:h #	(E6"~
aa:h .	?D:cH
aa:h à	HMJ?g
aa:haben wir	@I<Ff
aa:hall .	:JC<l
aa:has been	+>K5y
aa:has come	=OQE_
aa:has to	cL^A4
aa:have a	YME@V
aa:have been	TI1NW
aa:have not	aNaI<
aa:have paid	^N=II
aa:have the	4JCbQ
aa:have to	SIAe<
aa:have your	dK5L?
aa:hcp combo	HLFIa
aa:hold #	aNJIC
aa:holiday .	RI;GV
aa:home .	bH>X>
aa:home loan	ELKLa
aa:hope to	;KGCe
aa:hour ¤	EL=Ma
aa:house is	?NOGX
aa:höhe von	:IKKh
aa:if paid	cNIG?
aa:if the	OM8?a
aa:if you	WENh1
aa:if you're	TI7E[
aa:if your	KNTZ>
aa:ignore the	:OJNg
aa:ihr konto	4FDKj
aa:ihrem konto	VZ?DE
aa:im vereinsheim	aIJIC
aa:importe :	^:GGH
aa:in a	aJ9NL
aa:in by	RL=YK
aa:in credit	9JBEi
aa:in der	2F7Mj
aa:in full	@CXCU
aa:in höhe	:IKKh
aa:in maine	VNF=O
aa:in on	<OOOd
aa:in our	aIQEA
aa:in the	(>OVa
aa:in your	aG-6V
aa:inc .	CLFLb
aa:instead .	<KD:i
aa:instead of	hFLJ9
aa:insurance #	a?YE>
aa:is #	aMELB
aa:is cancell	>NFKe
aa:is clos	aNRMF
aa:is coming	?N[a=
aa:is enclos	CK>Kf
aa:is for	WH@AX
aa:is gone	9H_VC
aa:is good	JN=Fd
aa:is in	5GX?a
aa:is left	<L[a7
aa:is lost	<MlA5
aa:is no	<L:Bk
aa:is not	VL9?W
aa:is noth	BMAMc
aa:is now	DJ<Cf
aa:is off	AO_?N
aa:is on	2G6Bs
aa:is paid	?LEIf
aa:is taken	EJBKa
aa:is the	aGTB<
aa:is void	<NFGe
aa:is your	jH>@E
aa:issu on	NOdO<
aa:ist nicht	<FR^J
aa:it !	fLOH8
aa:it .	S80Jg
aa:it and	AO:^P
aa:it as	?NFEa
aa:it back	1LSXb
aa:it for	5KTDf
aa:it goes	8I;o@
aa:it in	6N=Wa
aa:it is	=Jk<B
aa:it or	AOeJ>
aa:it to	ZKBY@
aa:it up	9LYDS
aa:it was	=MSFS
aa:it's ¤	YK_L;
aa:its last	]M]K<
aa:j #	ALIMa
aa:join fee	>KJGa
aa:keep borrow	JNF@]
aa:keep it	HL4X^
aa:keep the	VLT^8
aa:keep your	LKO>U
aa:konto .	1FCFp
aa:konto ab	h:HM:
aa:kr #	^=A<G
aa:kr .	WE?BK
aa:kwh #	>KFLe
aa:l #	JMGEb
aa:la somme	NZG@L
aa:las #	1IU5W
aa:last .	aJ;FO
aa:last one	TLB=[
aa:late .	BNHNa
aa:later .	]K?EM
aa:latest .	aG.9R
aa:le {x}	KJ46h
aa:let us	UNB>V
aa:like to	?NaGB
aa:live in	VNF=O
aa:loan emi	ELKLa
aa:lock .	_JYB:
aa:lock in	BOHMb
aa:longer appli	?NFFd
aa:longer be	?MiK8
aa:longer exist	;OMNe
aa:look at	TLF;Y
aa:lost .	>Ki<7
aa:m #	@IE?k
aa:m .	,C^RK
aa:maine you'll	VNF=O
aa:make sure	ZWJG?
aa:matter goes	eOGD<
aa:may be	hK[>*
aa:midnight .	YLaK<
aa:mon {x}	GLMAc
aa:money in	1J@[W
aa:month .	UH?M_
aa:month after	XFeK5
aa:month are	@MCCb
aa:month to	?Ng7;
aa:morn .	>NI@i
aa:must be	8G_8O
aa:must have	ZM_W1
aa:möglich .	AJ6aM
aa:n #	dJ0GF
aa:n page	/GCHq
aa:need .	8@7Wi
aa:need do	:K9;k
aa:need not	YOJ?P
aa:need to	H7dUA
aa:net pay	3JIMn
aa:new one	9H[BM
aa:new year	JOAMa
aa:next one	@MPMX
aa:niet meer	AG]@K
aa:night at	COGHa
aa:no change	:I=Ah
aa:no charge	CNGJa
aa:no exception	gOMH9
aa:no extension	>N[k1
aa:no further	A?_>X
aa:no longer	"Cr4F
aa:no more	]H]L>
aa:no need	^:>YE
aa:noon .	/HZRR
aa:normal .	AN@Gf
aa:not .	6NIAd
aa:not a	jMS?1
aa:not be	'A6ai
aa:not need	5N?Bm
aa:not take	ZNH<U
aa:not the	mKWD.
aa:noth .	.I7=t
aa:noth to	4IAiC
aa:now .	2J=Ln
aa:now clos	=NKNd
aa:number #	ZMH?N
aa:number .	YL9A[
aa:number of	;O;Jk
aa:of #	a;L7G
aa:of it	QO:Ka
aa:of the	YC5ZJ
aa:of this	;ICJd
aa:of unit	@O<Jh
aa:of your	6Ga5Y
aa:of {x}	iF3HD
aa:of ¤	Ua23G
aa:off .	-BaAe
aa:off your	?MX]@
aa:offer to	WMZO7
aa:ohne abzug	bLDF>
aa:on .	4B:_Y
aa:on a	8OXM]
aa:on date	NOdO<
aa:on file	<ObJB
aa:on for	?F]OP
aa:on it	ANGGd
aa:on our	<L>Ki
aa:on the	Z37"a
aa:on this	:L@?j
aa:on top	iMIL9
aa:on us	4I9?n
aa:on you	bMWL7
aa:on your	-BCSk
aa:on {x}	X?"HZ
aa:one .	?L0Ij
aa:one year	aJ0JV
aa:only .	@NIG]
aa:ontvangen .	:I@Eh
aa:op .	>H_9N
aa:op uw	;IGId
aa:op {x}	JN>Ka
aa:open .	GG>?b
aa:open again	9M>Ig
aa:open the	OMaB>
aa:or ask	jNJA8
aa:or at	VN^J?
aa:or by	;LGZW
aa:or it	@GA]V
aa:or no	hNGA8
aa:or the	LXRb4
aa:or we	PK4n'
aa:or you'll	:L[a8
aa:or {x}	9LG=r
aa:order the	INH_=
aa:otherwise we'll	QK]G@
aa:our client	dN[>6
aa:our standard	LO1Op
aa:out of	@LIBd
aa:over .	>M]a4
aa:over te	cKH@=
aa:over to	6NDIh
aa:p .	@MDXP
aa:p a	aNFLC
aa:p m	>L<eC
aa:page #	Q?3;^
aa:paid for	PL7@]
aa:paid in	@JGKf
aa:paid on	>OMMc
aa:paid thank	9NOOh
aa:paid up	aN@KB
aa:paid {x}	9NONg
aa:paid ¤	:LKMh
aa:par #	@_HKD
aa:part of	;N>aN
aa:pass .	KOcL<
aa:pass to	=NVJT
aa:pay #	<E<Gj
aa:pay for	>M?_K
aa:pay in	aL@?G
aa:pay noth	<NCCe
aa:pay now	aH:GD
aa:pay the	tH243
aa:pay your	=NIJa
aa:pay ¤	[M?JK
aa:payable by	bNLN>
aa:payable {x}	;NNMf
aa:payment #	:ILKi
aa:payment .	]B?^<
aa:penalty .	dNIL<
aa:per lastschrift	4nCG2
aa:permitt .	>KA?g
aa:please .	aC+VA
aa:please pay	hMFG8
aa:plus ¤	8MMOi
aa:pm #	;FGRZ
aa:pm .	KI1aH
aa:pm and	FN]8H
aa:pm at	ZON^>
aa:pm no	?OLaB
aa:pm or	BOM@d
aa:pm rm	HOH>d
aa:pm upstair	CNM@d
aa:previou balance	=NOOd
aa:price is	;J_NG
aa:r #	R[4<L
aa:rate .	VL^L:
aa:reach us	COMJb
aa:reach you	;NCHg
aa:receiv thank	6NOOk
aa:register .	XJ]C@
aa:regulation .	CNBHa
aa:reken .	:IFGe
aa:renew .	AKrH+
aa:renew it	?KMCY
aa:rent :	5MmK8
aa:reopen on	DOMHb
aa:report {x}	JHKEa
aa:result :	9C>Dh
aa:return to	GH82g
aa:ring us	cONI<
aa:room #	<J;aW
aa:rs #	;K8Il
aa:rs .	dMECA
aa:runn .	aM=GQ
aa:s ¤	OE>GX
aa:sale .	WL@FR
aa:saturday {x}	KONaB
aa:se terminant	@_HKD
aa:seat #	BKEaB
aa:see you	<K6?l
aa:sein .	^I]?:
aa:seine gültigkeit	HJbJ>
aa:send it	5NGDl
aa:send the	aKa;8
aa:send you	7N?Bh
aa:serv .	@LEYQ
aa:settl .	=MHKd
aa:sgd #	GKGHa
aa:shall be	ON>[A
aa:shall have	PN@[L
aa:should be	6M?>j
aa:sich nicht	HLfH<
aa:sign .	DMP>[
aa:six month	=M]_E
aa:so come	9J=Fh
aa:so does	_LZJ=
aa:so don't	aJ@?D
aa:so ignore	?N@Nh
aa:so it's	9LAHi
aa:so no	:N<bM
aa:so please	aBg21
aa:so that	aJ/a2
aa:so the	-G:Wn
aa:so there's	7I@Io
aa:so we	IODAe
aa:so you	TMB?[
aa:so you're	=NDHg
aa:sort it	UNT@K
aa:stand .	aKB<K
aa:start {x}	hADL>
aa:statement .	9LHMf
aa:statt .	CHFBb
aa:stay until	GOBJc
aa:stop .	GNhD6
aa:stop using	>OH_L
aa:stop work	YMYC@
aa:storniert .	@JHJa
aa:subject to	<K0Cn
aa:suit me	cNKL=
aa:sum :	gJ?E<
aa:sun #	AM@Fh
aa:t #	DIAEa
aa:take it	IN6[T
aa:take place	ZNH<U
aa:take the	@OXHT
aa:taken .	:GILj
aa:tax #	1G?Eq
aa:te maken	cKH@=
aa:tell us	>LRXN
aa:term ends	GMY2e
aa:terminant par	@_HKD
aa:thank .	6MFLl
aa:thank you	K>H;a
aa:that day	IJ<D^
aa:that is	2KU@g
aa:that there	bIWJ:
aa:that we	NM9e=
aa:that you	8KfIE
aa:that's when	@F:Z[
aa:the #	mH7D7
aa:the addres	KOAMb
aa:the advance	aKLJA
aa:the amount	bOVN;
aa:the app	AHc@A
aa:the balance	aIW?:
aa:the bill	aNKZ?
aa:the book	eM?;D
aa:the card	YMgM4
aa:the clas	<NF^K
aa:the club	5L8_b
aa:the clubhouse	?NL_F
aa:the content	dNJK<
aa:the cost	YLA:P
aa:the day	aI57X
aa:the desk	1JcDG
aa:the door	XK3CV
aa:the due	bNEJ?
aa:the end	LLj:5
aa:the fee	]L=II
aa:the first	hV1[6
aa:the follow	KLaDG
aa:the gate	4M^EP
aa:the hall	ENGBe
aa:the holiday	ML@JY
aa:the house	=LJ>_
aa:the last	ZBC4T
aa:the law	:N;Il
aa:the library	_I@?N
aa:the list	SL78_
aa:the lock	NMcE:
aa:the matter	nMEB3
aa:the money	GJRcC
aa:the morn	COKAd
aa:the next	:HZTN
aa:the old	;FXEQ
aa:the paper	bM9:T
aa:the phone	6KjN3
aa:the premium	IM8Mg
aa:the pump	?N@Id
aa:the register	:NeIG
aa:the requirement	@NDJc
aa:the rest	aJ;[6
aa:the sender	SNH[;
aa:the slip	bNHE@
aa:the sum	bLBM?
aa:the third	?NEMf
aa:the tin	aMKHB
aa:the two	@OQ^G
aa:the very	fNLK:
aa:the wait	YL^A9
aa:the weekly	7HVGY
aa:the whole	fJ@C@
aa:the {x}	ON;K_
aa:the ¤	bG6@H
aa:then .	uFB03
aa:then be	DO9Mh
aa:then it	GMYZ:
aa:then on	NIS@P
aa:then the	+Hh<E
aa:then you	aMfF/
aa:then ¤	F7JKc
aa:there is	TV8TT
aa:there will	:MaFP
aa:there'll be	=MVEX
aa:there's noth	:JDbH
aa:thereafter .	X_PO8
aa:therm #	GKFKb
aa:this time	HK;Bc
aa:three month	>K;@h
aa:through the	fOIG=
aa:through {x}	8H0Fy
aa:throw in	AKFCc
aa:thru {x}	GKIEe
aa:ticket berlin	CKEBa
aa:till #	5I4fK
aa:till noon	9OFEk
aa:till {x}	6N]JW
aa:time .	[H5QQ
aa:time :	:J98s
aa:to #	6D&Ax
aa:to a	eDG?I
aa:to an	VLaB?
aa:to answer	FOBGb
aa:to avoid	JDbX>
aa:to claim	DOIEa
aa:to come	gJML9
aa:to do	T=4UT
aa:to go	NLdC9
aa:to have	LI^;N
aa:to hold	5MGaR
aa:to keep	bIm8)
aa:to month	?Nh8:
aa:to noon	ANE>f
aa:to offer	@ODaF
aa:to other	eK>X5
aa:to our	>LG@f
aa:to pay	kB)W=
aa:to return	DOEEb
aa:to school	?K?l6
aa:to see	;OABh
aa:to send	]N@?M
aa:to sender	ENA<a
aa:to somebody	QOAa?
aa:to stay	XNWU<
aa:to stop	XNV?D
aa:to the	[BWR7
aa:to thursday	CNH@i
aa:to you	QI,-j
aa:to your	+G@@v
aa:to {x}	"F)B~
aa:today .	<KEJg
aa:together with	1fIKJ
aa:total #	bE3>U
aa:transfer to	>MMHe
aa:treat as	dMF_2
aa:turn up	ANFJa
aa:tussen #	<IA]L
aa:twelve month	JN:Lf
aa:two year	<NWCW
aa:u #	BJCBe
aa:uhr #	BMMJb
aa:uhr .	@MBHi
aa:um #	<JDBl
aa:under the	>NT@]
aa:unit #	]AC?K
aa:unles the	dIML8
aa:unles you	'>~A'
aa:unpaid .	?NGLd
aa:unten genannte	bNNM>
aa:until then	=KFJa
aa:until {x}	1H"Xt
aa:up #	IKGb@
aa:up .	FHQ@X
aa:up by	CN>Kh
aa:up for	KO<Me
aa:up to	9KLFa
aa:upi #	7IFJj
aa:upstair at	CNKDb
aa:us .	PH<:f
aa:use the	OI:aT
aa:using it	>OH_L
aa:using the	_J@b7
aa:usual .	bEAHC
aa:uur .	:I@9k
aa:uw reken	P?EIU
aa:vaccine #	FKCHc
aa:valid until	LN:Ng
aa:van uw	YaFK=
aa:very latest	fNLK:
aa:visa b	FLCHg
aa:visa card	@J@Mf
aa:von #	RE:9[
aa:von ihrem	bZEI1
aa:von selbst	DH@_S
aa:vor .	CKICb
aa:votre compte	?ZJKM
aa:wait list	TN_F:
aa:want .	KM;EZ
aa:want a	<NKaS
aa:warm up	JLFd<
aa:was #	KNGMa
aa:was ¤	7KHNo
aa:we are	QL[X9
aa:we can't	EJXf/
aa:we charge	eLCEB
aa:we give	GM;aZ
aa:we have	-:7ai
aa:we hope	7F<Bl
aa:we know	KOKa?
aa:we need	eLRC;
aa:we shall	ZIU6M
aa:we will	Z@AOQ
aa:we won't	;JPNa
aa:we'd hate	]MRL?
aa:we'll add	CNGEd
aa:we'll forget	cNNJ=
aa:we'll give	7J97n
aa:we'll have	aN>P=
aa:we'll leave	dN?V8
aa:we'll post	fL[@6
aa:we'll put	XIaB;
aa:we'll send	SN@:X
aa:we'll take	8Dba7
aa:weather allow	HL?Gc
aa:weather permitt	;G=>g
aa:week .	5HNEf
aa:well done	CNFMc
aa:werden .	?I<aT
aa:when she	<M[KJ
aa:when the	fEK4C
aa:when we	RH;[I
aa:when you	VLI>S
aa:when your	FKgM:
aa:which is	]MaG<
aa:which mean	7NCEi
aa:which the	^M_;2
aa:which we	PLA?Z
aa:will come	TK3G^
aa:will go	FaCJE
aa:will need	@NpB/
aa:will no	AHmI4
aa:will not	F7VSR
aa:will stop	DMZ?Q
aa:will then	>LdJ?
aa:will write	9M8:k
aa:wird die	@LFHd
aa:with a	6c@RP
aa:with all	:I[GS
aa:with dr	BK;TZ
aa:with it	[J[C?
aa:with no	GN9Ij
aa:with thank	9LJKh
aa:with the	8HIaP
aa:with this	2C3@s
aa:with us	JIH7a
aa:with your	OEbDE
aa:withdrawal #	@KJKb
aa:withdrawn .	bOLN@
aa:without a	@HFR[
aa:won't be	D8a:Y
aa:work .	KJA@a
aa:work days	8H9Aj
aa:worth ¤	BNGFh
aa:would be	eK>A@
aa:would suit	jNGE5
aa:write to	9M8:k
aa:year #	8LWa?
aa:year .	5HD>i
aa:year start	cBBOE
aa:you !	EMEIa
aa:you #	GNHAb
aa:you .	j7FB>
aa:you a	@M:>h
aa:you are	HIaa:
aa:you asked	9E;Lm
aa:you can't	HNgK9
aa:you do	QM7CZ
aa:you don't	8Gb?U
aa:you for	Y]O6B
aa:you get	;N<Kg
aa:you keep	bNWD<
aa:you live	VNF=O
aa:you may	1L]?R
aa:you must	KMnB0
aa:you on	;McGE
aa:you paid	KL8C^
aa:you pay	YC)@[
aa:you should	KNaN?
aa:you the	1G4:s
aa:you to	aIe:5
aa:you want	LLOa6
aa:you were	@M5Gq
aa:you will	4Hq?7
aa:you would	.JY>U
aa:you ¤	(GIHz
aa:you'd like	9KWa=
aa:you'd rather	aLC;N
aa:you'll be	5Jaa=
aa:you'll need	?NW?Q
aa:your #	8M[A[
aa:your .	XH1:P
aa:your account	%XF6f
aa:your bank	'99Bz
aa:your bill	<M[KO
aa:your card	_^%3M
aa:your current	CM@Oc
aa:your deposit	VN<Ga
aa:your first	1_-8k
aa:your is	;N?Jk
aa:your last	AKAGd
aa:your licence	ZL_F7
aa:your money	>M^SC
aa:your monthly	=JFLh
aa:your name	<Ma=V
aa:your new	AN1Ep
aa:your next	8J5Xa
aa:your number	@NcC=
aa:your old	5H]@N
aa:your own	>MQFY
aa:your phone	TIG>T
aa:your plan	aI:JM
aa:your rent	=a]U6
aa:your seat	@OUMQ
aa:your to	:NaJK
aa:zero .	WH9EX
aa:zum {x}	MN>Ma
aa:zurück .	3I=fI
aa:{x} .	eB"J]
aa:{x} as	HOd?@
aa:{x} at	GO@Kf
aa:{x} both	GN6Mi
aa:{x} for	5NIaO
aa:{x} if	iNJB:
aa:{x} is	ANJOb
aa:{x} page	6OONk
aa:{x} total	BL"K}
aa:{x} und	TM?MV
aa:{x} you	MOfN;
aa:{x} {x}	fGED?
aa:{x} ⏎	0IAEv
aa:¤ #	YV73X
aa:¤ .	Pa[D>
aa:¤ pagado	=MMMc
aa:à #	BE91n
aa:überwiesen .	AIHMa
aa:⏎ #	ePV)9
aa:⏎ amount	hGHH;
aa:⏎ net	2LMNn
aa:⏎ no	A?U@a
aa:⏎ paid	HJF<[
aa:⏎ pay	cLHJ=
aa:⏎ result	9C>Dh
aa:⏎ storage	XGZ?D
aa:⏎ total	HH5Hh
aa:⏎ ¤	nU5;.
b0:!	7BR;b
b0:#	Q746j
b0:.	SQC/Z
b0:a	:G:7n
b0:ab	47.=y
b0:about	;?V%a
b0:accident	?C;Cg
b0:account	J74Ae
b0:acompt	lEKJ5
b0:added	9D@Ak
b0:admitt	AF;Ef
b0:after	M=a.N
b0:again	VE@7Z
b0:agm	8E@Ai
b0:am	NHN:T
b0:amount	F<DH_
b0:and	DD">{
b0:appointment	CIA4l
b0:approv	6D@Fi
b0:around	,>G,t
b0:arriv	;FB@h
b0:arrive	AF9>l
b0:as	@NlC5
b0:assessment	FMIMb
b0:at	6A87v
b0:au	K<G/a
b0:autumn	?KLMd
b0:award	;A09p
b0:b	7EG6e
b0:back	+>0Ct
b0:balance	'8=C|
b0:bank	43:7u
b0:be	KBT=P
b0:before	76aaK
b0:began	;E?Df
b0:begin	,@+/{
b0:beginn	L72;d
b0:betaaldatum	Z>?DJ
b0:between	:I3By
b0:beyond	9LgB>
b0:birth	GKCJc
b0:bis	@,[]G
b0:book	aJ2<R
b0:born	9@7:r
b0:bought	1A1>v
b0:busines	dNGH=
b0:by	a9Dk:
b0:call	UF<<Z
b0:card	0EDJp
b0:cash	;ILMd
b0:ceas	FFdC;
b0:charg	D2:De
b0:charge	:]8CW
b0:check	1?5?s
b0:clas	XHE?R
b0:clean	?IHCb
b0:clear	3@=<m
b0:clos	N4OGS
b0:collect	;@F;m
b0:collection	_XA@:
b0:come	0IR?e
b0:coming	2G@>j
b0:commenc	AC.Bp
b0:commencement	IKBIa
b0:complet	GH8Ei
b0:completion	YF>?O
b0:concedida	AHHIa
b0:concert	>IF>f
b0:confidential	BB;=c
b0:contract	IKeJ7
b0:credit	7B=Ap
b0:date	U9=8^
b0:dated	J?67i
b0:day	L*J,a
b0:days	kLKJ4
b0:de	;G:<i
b0:deadline	W43SL
b0:debit	Ip92%
b0:deduction	aE?DK
b0:del	I8>OZ
b0:deliver	?FC8k
b0:delivery	:H<;f
b0:dem	L?R<S
b0:den	P,*,e
b0:deposit	N?<EW
b0:dienstag	aH@T?
b0:discharg	@J@Ci
b0:dnia	5A]:O
b0:do	_;P(>
b0:dob	==5;q
b0:done	4A/6v
b0:du	"9'2~
b0:due	X&)p>
b0:día	C>YFW
b0:effective	&="8~
b0:einddatum	@Dm?2
b0:el	G8S0[
b0:electricity	@H]GG
b0:em	8BW?Y
b0:end	3;M8c
b0:ended	3F3Es
b0:ending	Q/Z6L
b0:ends	)5c>M
b0:eur	aGJGC
b0:even	BKF=f
b0:exp	36d4E
b0:expect	]:7@K
b0:expir	-.a*U
b0:expire	G<j27
b0:expiry	2<i;>
b0:famill	aHJK?
b0:fernfest	=>;g:
b0:file	EIIKb
b0:fine	oI>E1
b0:finish	4>a0I
b0:first	FA5Db
b0:fitt	CJ=Gc
b0:for	Ca"Dg
b0:freiburg	DJBFa
b0:fri	[:(b8
b0:friday	G<L[N
b0:frist	aACDE
b0:from	"O"'~
b0:full	8MLKe
b0:fällig	WJ>^<
b0:gebühren	a9EED
b0:generat	CKD@c
b0:given	2B34u
b0:gone	7IVDX
b0:grant	7B&:|
b0:half	LJDa:
b0:hall	>MJ@h
b0:has	@MlH3
b0:held	EKJGa
b0:here	3LH@o
b0:home	DD99e
b0:il	A/UIV
b0:in	aD+1X
b0:inspect	CH@Cd
b0:inspection	AE7[P
b0:install	AG=Cg
b0:instalment	g%:=B
b0:invoice	DCEBf
b0:is	OH56g
b0:issu	1>"<~
b0:it	fE5;C
b0:jusqu'au	L"VOM
b0:kč	cF;D?
b0:l	DLGEb
b0:laps	DGm?/
b0:latest	hFA>@
b0:le	G:MC]
b0:leav	8JHFj
b0:leave	BJKFc
b0:left	KN7Cl
b0:lesson	FIB<c
b0:lift	BNFMa
b0:lodg	8ED=j
b0:m	>@[>M
b0:made	6FA4v
b0:mail	2?0/y
b0:mar	4>??k
b0:med	?GTCR
b0:meet	HA<'i
b0:midnight	YG;:V
b0:mon	KB8m6
b0:monday	I>DXU
b0:montenegro	@IJIc
b0:month	?KIA^
b0:mulhearne	@GJKd
b0:notice	?G-Dr
b0:now	]MIN@
b0:of	6IB*x
b0:off	M?L.Z
b0:on	KML5e
b0:once	DNhB6
b0:one	EC@Ad
b0:op	LBS%Z
b0:open	+BB)|
b0:or	&E&Yv
b0:order	:CDFi
b0:ordinarie	j?KH7
b0:out	M1R+U
b0:over	9?H:d
b0:owe	?NJOb
b0:owing	@IMOc
b0:paid	5:+Ft
b0:part	]87:K
b0:party	7LE<l
b0:pass	8A)7w
b0:past	WGbD;
b0:pay	U?<DQ
b0:payable	]515M
b0:payment	UF+5Q
b0:per	2>5Du
b0:period	GF"F~
b0:place	FLDDa
b0:plazo	4BGFl
b0:pm	:I[DU
b0:post	9JHGh
b0:prepar	;G>@k
b0:prestaçõ	h?JJ9
b0:print	4B4=q
b0:purchas	@I:Dg
b0:purchase	@L?Ld
b0:rate	eC>L>
b0:read	.<X)^
b0:ready	@IHAd
b0:receipt	CJH<d
b0:receiv	"496~
b0:record	FJ?Bd
b0:reg	DLFEe
b0:register	5?6-t
b0:registration	8G>Ik
b0:reopen	GE>Eb
b0:repayment	p=@A1
b0:request	DGF9e
b0:result	DGCBa
b0:return	=G6XU
b0:review	>F@9l
b0:rond	WB@BT
b0:run	]I>?K
b0:runs	7b<IJ
b0:saldo	CIKGb
b0:sale	CFGFc
b0:sat	J9"eI
b0:saturday	];8XF
b0:say	mHB94
b0:says	2Cf=A
b0:scadenza	JbVA0
b0:schedul	7aAIJ
b0:schedule	c?MA@
b0:school	BH93n
b0:seit	<E=@g
b0:servic	BC4>j
b0:service	4ALXO
b0:settl	7MIMk
b0:ship	?L=Fg
b0:sign	8G:8m
b0:since	)B"2~
b0:so	hFB>H
b0:sold	CNLOa
b0:sonntag	BLCDc
b0:spring	aAIIC
b0:spätesten	EHZ:Z
b0:start	;5"E~
b0:statement	=<>;u
b0:submitt	FJD;f
b0:summe	V?B:R
b0:sun	6@0aN
b0:sunday	k:3IK
b0:taken	AB=?f
b0:teilbetrag	O9BDU
b0:term	]D9?M
b0:terminat	BBk;6
b0:terminer	iDGC7
b0:test	CF&9u
b0:that's	nDG31
b0:the	Z;JLJ
b0:this	)=.-~
b0:through	":c4R
b0:thru	16a7O
b0:thu	?HH_G
b0:thur	EA32g
b0:thursday	a=6VC
b0:till	U7Z1I
b0:time	MB23j
b0:to	">x2Q
b0:today	GH7Ff
b0:tot	/5I&g
b0:travel	>KXGQ
b0:trip	@E9Af
b0:tue	:D;gG
b0:tues	aD9aC
b0:tuesday	EE6cK
b0:uiterlijk	_5HO@
b0:und	OM;L^
b0:unpaid	;LNIe
b0:until	>7jJH
b0:up	,B^5a
b0:upto	[B_:=
b0:us	KF=;^
b0:utbetalinger	4FHEj
b0:utrecht	@E=@g
b0:valid	DI5Bn
b0:validity	@DRAS
b0:van	1C/2{
b0:vashti	fEIJ:
b0:vencimiento	NXWD=
b0:versement	:@HGi
b0:visa	>XFNU
b0:visit	4B93u
b0:vom	:B"=~
b0:voor	I@:f<
b0:vóór	@/Uh4
b0:was	6NFEl
b0:wed	Q@2f=
b0:wednesday	[B>ZH
b0:weds	SG?b?
b0:when	0@[Af
b0:year	OFdBA
b0:you	N8+3a
b0:your	MG5=]
b0:zahlungsziel	f>CE;
b0:zaterdag	BHD>f
b0:zum	F@PQS
b0:{x}	/8r5P
b0:¤	s=CK0
b0:échéance	NZ<HH
b1:.	::bWF
b1::	J7SZK
b1:;	=NFJf
b1:a	->4Jp
b1:ab	M_3@F
b1:abc	?J+Ft
b1:accept	PC@bA
b1:account	Pa=5N
b1:active	:G_<I
b1:actual	IMHJa
b1:added	?HEHa
b1:addres	=K7U^
b1:af	BFaEC
b1:after	JKfA<
b1:again	QO*UU
b1:agm	SG<4X
b1:agreement	3EP;d
b1:ahead	bJFDE
b1:all	5a8=]
b1:allow	>M:Ei
b1:also	bCY:9
b1:am	=BSRW
b1:amount	_=A@I
b1:and	I;RMR
b1:annual	?JG<l
b1:ante	U9KVD
b1:anyth	=NUGZ
b1:appeal	8F?Ia
b1:appear	8MADk
b1:application	;I<WW
b1:apply	6J<9r
b1:appointment	BK<Kg
b1:aprè	>KfC:
b1:are	YIKV?
b1:arriv	JF4=i
b1:arrive	LA6J_
b1:as	"?:C~
b1:asked	]L?IL
b1:assessment	SF7LY
b1:at	@>&'y
b1:attend	GMGAc
b1:auction	:L?Ai
b1:aus	6EaIU
b1:auszahlung	8IHKi
b1:automatically	YD9JU
b1:autopay	;bHLD
b1:available	2AJ<e
b1:avant	J3M]F
b1:away	?2L9e
b1:b	/@^%T
b1:back	N=QWG
b1:balance	V<2;X
b1:bank	S_-@J
b1:bay	HLEc@
b1:bedrag	iC?5@
b1:been	>OLIa
b1:before	RF2SS
b1:befristet	>FU6U
b1:began	@I8Ak
b1:begin	*E%?~
b1:beginnt	CH8Ei
b1:begleichen	bKKG>
b1:bekommen	;MMMe
b1:below	Z^GQ7
b1:bescheid	=HFF^
b1:betaal	dFBC>
b1:betal	BLFHd
b1:betalen	bB?<D
b1:bill	JAL6^
b1:birth	GLDFg
b1:bis	X9ROD
b1:bitte	0I5s5
b1:blood	IKFEa
b1:board	9JAaQ
b1:boiler	?I5Cj
b1:book	9>K:n
b1:born	CJAFk
b1:both	TI@<a
b1:bought	>J8Lo
b1:break	7KAaL
b1:bridge	CI8Gg
b1:build	=ICGa
b1:busines	aCQ@E
b1:buy	?J=?f
b1:by	^<NFG
b1:c	8H09v
b1:caduca	,?a=J
b1:call	4HN2h
b1:camp	>I@?g
b1:canada	NIb?9
b1:cancel	BIYT9
b1:cancell	GL=Hd
b1:cancellation	DH>Bd
b1:card	RKE=Z
b1:cargo	GZ?=Q
b1:case	^M]E<
b1:cease	<BZGL
b1:centre	<LAZT
b1:ceremony	=J?9l
b1:certificate	<AM6[
b1:chang	UIQ=N
b1:change	=HWTM
b1:charg	Id.@K
b1:charge	N<I=a
b1:check	e?C8G
b1:christma	PE:;a
b1:claim	5a6aI
b1:clas	CHa=D
b1:class	?F=Ah
b1:clear	hF62L
b1:client	XE>?L
b1:clinic	9F[UN
b1:clos	5;aFQ
b1:close	CDZi4
b1:club	WD;9U
b1:code	BL7Fm
b1:collect	<f2+T
b1:come	a8"CY
b1:coming	MH?Da
b1:commenc	CK-Ls
b1:commence	CI-Iu
b1:complaint	@HC?e
b1:complet	8Jd>N
b1:complete	=MO@a
b1:compte	K[>3L
b1:concert	TK?>U
b1:conclud	7Fj@;
b1:confirm	BOIk5
b1:constaté	@MIJc
b1:continu	=KS@X
b1:contract	:LF=c
b1:contribution	;NAEe
b1:correct	;KDDf
b1:council	DJ=Gc
b1:counter	GL9_L
b1:coupon	BF5Hf
b1:course	@LaFM
b1:cover	D:Y<S
b1:coverage	<CBDe
b1:credit	FC75j
b1:cross	BKJJb
b1:cuenta	WbA@4
b1:current	EMmG4
b1:d	9FaDC
b1:d'ici	dI9Y5
b1:dagteken	@GBEf
b1:daily	FK<<f
b1:dan	=GXX;
b1:data	ILDHa
b1:date	QIK:W
b1:dated	CAP=^
b1:datum	W;.6R
b1:days	<<D3k
b1:dd	>H=Ak
b1:de	G>+6m
b1:deadline	O;8l0
b1:deal	;HaBK
b1:debit	RN2RP
b1:decision	8F>WW
b1:declaration	>I0Yj
b1:delinquent	fA6G@
b1:deliver	II:TU
b1:delivery	7E?=o
b1:department	?NB]N
b1:deposit	EE@Ad
b1:depot	FNB<d
b1:der	6=cAG
b1:desk	PK?NT
b1:detail	4Ihd0
b1:dies	MCg;:
b1:diesmal	@YEKM
b1:direct	BdGC?
b1:disappear	4@aZ?
b1:discharg	bI8<S
b1:discharge	ENDFe
b1:do	WCb39
b1:dob	EHBCf
b1:does	cH@@M
b1:done	:ARYS
b1:door	RG9F]
b1:dose	8HCWV
b1:down	"AJ9k
b1:draw	6K@Co
b1:driv	<F?WX
b1:drop	OG9c@
b1:dt	eIF@<
b1:du	<af@6
b1:due	cKDH;
b1:e	bZ0=D
b1:each	W@MML
b1:early	;K@Li
b1:effect	-Ab:M
b1:effective	bF5DN
b1:eingegangene	5EIJk
b1:einlösbar	=Fb=H
b1:el	_;O@E
b1:emisión	AJECd
b1:empiezan	EKAAa
b1:employment	DIBHa
b1:empty	KK=?^
b1:en	P:TCT
b1:end	6Am6?
b1:ended	4FL:d
b1:endet	6<W6S
b1:ends	"<^+P
b1:energy	bD7:I
b1:engineer	HNGHa
b1:enrol	=MARZ
b1:entitl	?K?Jf
b1:entre	BMJ<h
b1:entro	[?N_&
b1:entry	8HYAP
b1:envelope	fMIR8
b1:er	DB@Bc
b1:erfolgt	;KFHe
b1:erlischt	DFgF7
b1:es	aD5AJ
b1:estudio	AHHIa
b1:et	OJ>a>
b1:event	HL@T[
b1:ever	?KZHO
b1:exam	/E=iG
b1:examination	5K5aW
b1:example	BImH4
b1:exercis	CN?Hd
b1:exigible	e@;H?
b1:exp	7;h<>
b1:expect	iI@C?
b1:expir	=;i1A
b1:expiration	=Er:0
b1:expire	*9Y]D
b1:expiry	7=h8A
b1:extraction	ELFKb
b1:f	SE8AZ
b1:facture	IIEIa
b1:fall	a9)8M
b1:far	ANhG9
b1:fecha	^?=?I
b1:fee	V?50[
b1:fees	eC7BD
b1:fest	aFKMC
b1:file	0]EB[
b1:filed	;J4fH
b1:fill	0D;=n
b1:fin	7>Z7Q
b1:final	T9b;?
b1:finish	"9l1K
b1:first	M[#%Z
b1:fitt	K?78b
b1:fixed	.EL8b
b1:flat	=LXCU
b1:fly	GHT7V
b1:flying	XI>?S
b1:follow	BA45j
b1:food	;MCFg
b1:for	N2MWM
b1:force	8GZ9P
b1:form	HC0XT
b1:fortnight	UG@RO
b1:forward	CKLHd
b1:free	Y>+N^
b1:frist	aK@GB
b1:from	I;#1r
b1:full	ZA1VI
b1:fund	BF[6Z
b1:fällig	O1La?
b1:fälligkeit	[9>=N
b1:gate	?MKEb
b1:gave	?NHLf
b1:geb	EIBFb
b1:geboren	@F>Ef
b1:gilt	9HZ:S
b1:given	[J;<R
b1:go	a<25U
b1:gone	9GQ@a
b1:good	@<]*R
b1:goodbye	6GaBO
b1:got	[N>a<
b1:grace	hGCG2
b1:grant	?ITFS
b1:gst	INJDa
b1:guarante	:Cd>B
b1:guarantee	KMeK;
b1:gültig	5?P/_
b1:h	XJ5:U
b1:had	BM>X]
b1:half	YF?;M
b1:hall	DJ?4h
b1:hand	OB?OW
b1:happen	a^CD8
b1:has	(J+[^
b1:hasta	T7KQJ
b1:have	sGD/8
b1:held	aH0?N
b1:here	kG>5B
b1:het	>K:YW
b1:him	KJF>[
b1:hire	<LRFV
b1:hold	AFa4O
b1:home	VG3VO
b1:honour	[HT>A
b1:hour	EIQ>Z
b1:house	<M@>g
b1:hrs	?JR_E
b1:ihnen	;IDGe
b1:in	M?"Re
b1:increase	;LKKe
b1:inspection	EK.dI
b1:instalment	LX7CW
b1:insurance	<@@?h
b1:interest	P@9FY
b1:invoice	"G<C~
b1:is	OE@OX
b1:issu	=G2@y
b1:issue	%ENBe
b1:ist	];81U
b1:january	=LPEa
b1:join	<HACf
b1:journey	AK^@N
b1:judgment	AMKMa
b1:junta	<IBEf
b1:just	PN1B^
b1:keys	DKd@A
b1:kitchen	>L;Ua
b1:know	/JJk;
b1:konto	f=:A=
b1:ksh	lG@J5
b1:kündigung	KK<Je
b1:lady	UM:DU
b1:laps	/=Y9U
b1:lapse	>GXEM
b1:last	O@=?_
b1:late	CE=@g
b1:later	Q@TSG
b1:latest	QJ?[D
b1:le	aC8X@
b1:lease	3>URQ
b1:leav	0I8<w
b1:leave	6CO<i
b1:left	LGd;>
b1:lesson	ZIY:D
b1:letter	0F7Pj
b1:library	HNLa@
b1:lieu	@I=1k
b1:lift	;NFHh
b1:like	JOaG@
b1:live	CI=Ff
b1:loan	JB48h
b1:lock	5ARa8
b1:lodg	JG;aN
b1:lost	>HbEF
b1:lyon	FIBFa
b1:läuft	9AZ<N
b1:m	1D]DL
b1:made	;B1Xg
b1:mail	4F1Hr
b1:make	DMBEe
b1:match	9N?Lk
b1:matur	9KdFA
b1:maturity	-Dd@F
b1:mean	;MJ[X
b1:meet	VB=*Y
b1:member	BEd:D
b1:met	>L?aH
b1:meter	:BSQR
b1:midnight	LCc9E
b1:minut	>IAEg
b1:miss	FKCAc
b1:moira	>@M>[
b1:monday	aI<=Z
b1:money	_CC.P
b1:month	I0<2n
b1:more	4I]QS
b1:mortgage	=L_EG
b1:move	SEY1K
b1:moved	9J;[]
b1:mr	dDD?B
b1:must	_M8@H
b1:möglich	=GWPS
b1:müll	aIKIA
b1:n	cGFKA
b1:nacimiento	FJDCd
b1:name	4ARO[
b1:nd	MU=CR
b1:need	K9aM:
b1:new	<GZF[
b1:next	aI7WG
b1:nicht	a@P>K
b1:night	7I;=q
b1:no	>I=Ej
b1:noch	2FEQa
b1:noon	MCUa?
b1:not	^D/1e
b1:noth	5LCKm
b1:notic	?HE@g
b1:notice	*BZRS
b1:now	PD==Z
b1:nur	GN=Db
b1:nämlich	[L^K:
b1:née	EJCFd
b1:och	?GTCR
b1:of	RE<-a
b1:off	U9eD;
b1:offence	BNFNb
b1:offer	GI9<g
b1:office	OC;aK
b1:officer	DNSb9
b1:on	Y;3pB
b1:one	@Y>?a
b1:online	TB5^B
b1:only	3D[5Y
b1:op	0>-eP
b1:open	O@3L[
b1:opt	GLKGb
b1:order	;QN6a
b1:out	=7g;Q
b1:outstand	jK>D7
b1:over	2+d-S
b1:page	_KDa4
b1:pago	>DADf
b1:paid	a=P1G
b1:paiement	bJCH?
b1:paper	@J;:j
b1:parent	WKA=Y
b1:part	[G:BN
b1:parte	=LFIc
b1:partir	DLABb
b1:party	RD;7[
b1:pass	KNANa
b1:passport	@H5Ua
b1:pay	aV7.N
b1:payable	q;3;9
b1:paying	cLB=D
b1:payment	n@0+F
b1:penalty	VLH=S
b1:pension	:aDJP
b1:period	1<A=o
b1:permit	LMbK@
b1:phone	>K?:n
b1:pick	EGGHc
b1:place	0HI7l
b1:plan	PbaN,
b1:plann	Ab9@O
b1:play	5ET<Z
b1:please	WFcA'
b1:plot	COaFC
b1:point	DK?TY
b1:policy	4@:=p
b1:pool	<DU=V
b1:post	TB03]
b1:postmark	KBB?[
b1:pour	a?7X@
b1:premis	>L^HG
b1:premium	5M7Gs
b1:prepar	BK@Ef
b1:present	P@@GZ
b1:pric	BMHCb
b1:price	,aP=a
b1:print	ZD..a
b1:produc	DMJNa
b1:property	[@=BT
b1:prélevé	8kDJ7
b1:prélèvement	Z8?ER
b1:public	CNGHa
b1:purchase	;F<Kh
b1:quarter	NB9=_
b1:quarterly	6;[E]
b1:quote	d=ADA
b1:r	7>WAa
b1:ran	FM<If
b1:rate	IDi;?
b1:raty	jCEA7
b1:read	1B.a[
b1:ready	P?49a
b1:receipt	:I7Od
b1:receiv	T@6VP
b1:rechnungsdatum	ADCCc
b1:record	8E;>p
b1:redeem	DAK7a
b1:refresh	BKf>:
b1:refund	>IEFg
b1:register	7B-aa
b1:registration	=EK;_
b1:reminder	<JGAk
b1:remit	gICA:
b1:renew	@7W-Z
b1:renewal	/@Y6S
b1:rent	U6Y9O
b1:reopen	@MACh
b1:repair	9Gb>G
b1:reply	6G:Gc
b1:report	;J9>q
b1:requir	N9g4>
b1:resolv	=NHKf
b1:respond	@I@@a
b1:rest	MIP5Y
b1:restart	8JE?l
b1:retir	DK?He
b1:return	4A2[Z
b1:review	3C=Xd
b1:ring	BME:f
b1:road	9HU:a
b1:roof	>LDCd
b1:room	5G7Rk
b1:round	UJC=V
b1:run	TJ8FZ
b1:runs	"4M)d
b1:s	7I@Yi
b1:sail	[G=BQ
b1:salary	SX;GN
b1:saldo	;DFFf
b1:sale	6G6Dp
b1:same	MOH_;
b1:saving	?B=Cg
b1:say	aOXB;
b1:says	@L?@d
b1:scadenza	aLS;B
b1:scan	<E9Q^
b1:schedul	]N76L
b1:school	:N9dK
b1:season	1DRXO
b1:second	hKGC:
b1:secretary	MMDf8
b1:see	1D;<p
b1:seen	?JDEf
b1:seit	FM?Id
b1:send	OI55_
b1:sent	7GB?l
b1:servic	;I7Sa
b1:service	5BPQY
b1:será	;JR@V
b1:session	K;7^I
b1:set	VD;<T
b1:settl	zI97(
b1:settle	[IB>M
b1:shift	@IS=W
b1:ship	B<@Ge
b1:shoe	<EE_S
b1:shop	DFY?X
b1:shout	@LCf:
b1:show	@MCKf
b1:shut	D=LPY
b1:side	?MDIc
b1:sie	E9?Kc
b1:sign	QC(]R
b1:since	LLEIa
b1:skip	?MESZ
b1:slot	:H?Je
b1:so	W;<]E
b1:soit	jI=98
b1:sold	:G;<j
b1:somit	LGeA>
b1:souscrit	FMBIb
b1:spent	R@i;-
b1:spätesten	[=QPC
b1:st	J:BF^
b1:staat	9JIHg
b1:stand	ND@7]
b1:start	7T"Hs
b1:statu	ENGMa
b1:stay	3El8<
b1:stop	39n'D
b1:store	?NEWY
b1:street	EH;;j
b1:sunday	9MFcL
b1:supper	:D>=i
b1:support	CHCGa
b1:surcharge	bKDF?
b1:surgery	YHD>P
b1:suspend	?I:Cg
b1:switch	ELEGe
b1:t	CEBCa
b1:take	dB::I
b1:tank	AH>WV
b1:tard	R?MQL
b1:tax	KCT<Q
b1:tb	@MILb
b1:teacher	DM;[Q
b1:tenant	=Ja:Q
b1:term	=@^2T
b1:termin	YA<>P
b1:termina	LBS8Q
b1:terminat	6Cb<I
b1:terminate	?DfA?
b1:test	-A>Za
b1:thank	@OMOa
b1:that	C9JUZ
b1:the	L=;"i
b1:them	7DS_H
b1:there	<CJ1g
b1:this	fY-L<
b1:three	dCIK>
b1:through	2>e4Q
b1:thursday	CKEBe
b1:ticket	=EdS;
b1:time	cUAGC
b1:to	I9@:f
b1:took	@H>9g
b1:total	BLKLa
b1:town	OKC@Z
b1:train	7HXAS
b1:transfer	JA4Ai
b1:transport	AH@Fh
b1:travel	^FN7L
b1:treasurer	kMA=5
b1:treatment	>KU[E
b1:trip	>J5?n
b1:tuesday	HJJEb
b1:u	7JZFc
b1:uiterlijk	ZG<[2
b1:uiterste	W?@DM
b1:unit	7I^<Y
b1:unpaid	^D6AJ
b1:up	H0YKP
b1:updat	@IOG[
b1:upi	AMGHd
b1:us	Z;<XM
b1:usd	dMNM=
b1:use	.AOBd
b1:used	4Dk9B
b1:v	7C>7n
b1:vacat	<Kh:A
b1:vaccination	:E5V_
b1:valable	<BM7a
b1:valid	<9a*Q
b1:validity	BFa@B
b1:validité	=Hf==
b1:value	/F<aT
b1:vence	HGo<.
b1:vencimiento	a8a<:
b1:verliert	HJbJ>
b1:verloopt	=CX=P
b1:vers	;E=WZ
b1:versammlung	HOLAd
b1:versé	?DDEc
b1:vertrag	@FhG9
b1:vertragsende	?FR@R
b1:visa	S@HGT
b1:visit	VB;UO
b1:void	5@k;?
b1:voraussichtlich	:IFJg
b1:vos	O=?<W
b1:voucher	CLBKa
b1:válida	;BiB6
b1:wage	[;5;P
b1:wait	_L9WF
b1:want	[F/RH
b1:ward	>FAAe
b1:warranty	@GhC9
b1:was	4G8<w
b1:wasser	bJIA>
b1:watch	>KO>X
b1:water	AN?Jc
b1:way	>H>Bh
b1:we	@B<8i
b1:we're	6G>8l
b1:wedd	?J=ZP
b1:week	H?/Dg
b1:when	b]@=7
b1:which	OK6aQ
b1:will	PAR7R
b1:window	YG39V
b1:winter	?KDIc
b1:wiped	;H]DL
b1:wir	L-68e
b1:wird	NUQ4K
b1:with	R<-TV
b1:withdraw	?F=aG
b1:without	fJA<A
b1:wordt	^@<BM
b1:work	2BJS]
b1:writ	4LaV/
b1:written	[H:FO
b1:wrote	CNKNa
b1:wurde	=F>Hg
b1:wypłaty	6FGEi
b1:y	AJ@Bf
b1:year	H9@,l
b1:yes	>L<5n
b1:you	a>1?X
b1:your	a?W,F
b1:yourself	fJD=?
b1:zahlbar	N>38a
b1:zahlung	mI<A6
b1:zeitraum	FM>Lg
b1:zone	CNJId
b1:{x}	9@V7f
b1:¤	oXDA0
b1:échéance	U/Z;H
b1:überweisung	mI>>1
b2:#	L=KQY
b2:%	>G]EM
b2:.	I?M9]
b2::	83^VN
b2:;	MC7VU
b2:a	O:QRM
b2:ab	=DTGX
b2:abc	HMiM7
b2:abonará	<KGFd
b2:abrechnungszeitraum	HM?Ga
b2:accept	VK?YD
b2:account	FZP:O
b2:admission	@MFAd
b2:admit	<C6Fl
b2:after	fG/7G
b2:again	<OGcA
b2:against	WIaB;
b2:agre	4@P=f
b2:agreement	<JeD?
b2:all	fGG9L
b2:allow	^M7DS
b2:am	8HR]Y
b2:amount	[<E5L
b2:an	@DVNQ
b2:and	[Ql45
b2:angebot	?I9Af
b2:annual	.C9ZY
b2:any	8@NdO
b2:are	Y;KDQ
b2:arrival	EKD=g
b2:as	FUM=U
b2:asked	II;7a
b2:at	T>MDS
b2:aura	BMJ=g
b2:auto	PaWH?
b2:avise	=LBe;
b2:award	bJg@-
b2:b	a>D=P
b2:baby	]KC@L
b2:back	;MEU]
b2:balance	QX8>Q
b2:bank	Sa1a:
b2:bar	<HFHg
b2:be	>HSKZ
b2:bedrag	HB>=a
b2:been	WD;(a
b2:before	V?99]
b2:begin	aNIMB
b2:bei	T?1;V
b2:being	^JcH7
b2:berth	XDbM>
b2:betrag	PT<=Q
b2:between	;JKAd
b2:bill	8D4Av
b2:birth	KNHLa
b2:bite	aKMNA
b2:bitte	hF9P2
b2:blood	@J@eA
b2:boiler	S>KLR
b2:bond	^N[D=
b2:booking	GND=e
b2:bought	CMBKc
b2:box	^>ADM
b2:brandt	ELFLa
b2:brought	=IG]N
b2:buchen	TeAE4
b2:by	JaS&V
b2:c	CLgI;
b2:calendar	dJ=DA
b2:call	DF0_U
b2:came	RI<>^
b2:camp	LNFIa
b2:can	?E2cP
b2:car	BJcCA
b2:card	R.XIK
b2:care	MFaBF
b2:carri	;JS:V
b2:case	9K9Xb
b2:cash	CKGAb
b2:certificate	EJa@F
b2:change	?L>[O
b2:charg	aV9IH
b2:charge	a?IUB
b2:check	.Yi2H
b2:christma	7LFEj
b2:claim	6DG6l
b2:clas	9H^WB
b2:clear	qI=;4
b2:clinic	HK>;i
b2:clos	DDF.h
b2:close	gMFC>
b2:club	CLG>a
b2:code	UIW@H
b2:collect	eX6M:
b2:collection	>DaHY
b2:come	C>N*e
b2:commenc	?KaMG
b2:committee	_JH@G
b2:company	bOMLA
b2:concert	CLDHe
b2:contract	<FX?P
b2:counter	jCCB=
b2:course	;J<Bn
b2:court	HI=WR
b2:cover	4BW6Q
b2:current	>=HFe
b2:cut	cK>EH
b2:cycle	AHCLe
b2:das	aFBDE
b2:data	@BK>]
b2:date	Q?HRQ
b2:day	R<IJT
b2:days	jCO;6
b2:debit	aP6AT
b2:deduction	jDDG;
b2:delivery	DIZ>S
b2:den	Aaa=5
b2:deposit	bELY8
b2:der	NV?XK
b2:des	XI3=T
b2:description	BEMMc
b2:desk	FNT?X
b2:die	N:.Ie
b2:direct	&G=Tl
b2:discharge	FK:?g
b2:discount	4L^BN
b2:dit	bJLM>
b2:do	OB3YQ
b2:document	IJ@Ea
b2:door	:I6Am
b2:dose	AH@YR
b2:down	8MBR]
b2:draw	AL?Dg
b2:drop	5DKWZ
b2:du	Q@Y;J
b2:due	W9#eB
b2:e	>:UPV
b2:each	E1>Gc
b2:early	JJCGa
b2:easter	DLHCa
b2:eerste	?LKKd
b2:effective	:IaGG
b2:electricity	<H?Z^
b2:end	S?Z8E
b2:endet	YFY@@
b2:enter	ALCBb
b2:es	3FOYR
b2:est	IGZ;O
b2:estimat	?KT^E
b2:euro	AE:Be
b2:even	=LB:f
b2:every	=H9cS
b2:exam	ILHCd
b2:exchange	ENIIa
b2:exhibit	FJ@Ka
b2:expect	7JU@Z
b2:expir	9HsE,
b2:expiration	=FoD3
b2:expiry	<E_CE
b2:extra	j?EW3
b2:facture	DKGFa
b2:fall	[FK:K
b2:farm	DJIAa
b2:fecha	;HD@d
b2:fee	TE;8T
b2:fell	7MB?h
b2:final	f5.6K
b2:finish	@M>Ac
b2:first	QG=IW
b2:fixed	[KaG5
b2:flat	:KY;S
b2:force	;JX>N
b2:form	eMJ],
b2:free	)AW,[
b2:fri	@MH?h
b2:from	T?U^A
b2:full	SM^Y5
b2:fund	hHF@4
b2:für	>JGF_
b2:garage	bHGL@
b2:get	XEI6X
b2:gets	c==@I
b2:give	lI=7>
b2:given	GLP9[
b2:go	W:V)M
b2:goes	M@[2O
b2:good	SHa=@
b2:got	MJC>]
b2:grundsteuer	eGBE=
b2:had	CaD:R
b2:half	HE9[Q
b2:hall	<D5aU
b2:hand	MJ>YP
b2:has	bO[G8
b2:hauptuntersuchung	=Fd6J
b2:have	:DXVV
b2:haven't	KIO_7
b2:hear	BKB?c
b2:her	RCA2Z
b2:het	aC84M
b2:him	<L>cE
b2:hire	3FMJX
b2:his	YA/PR
b2:hold	]F4^L
b2:home	?JG8h
b2:hotel	IID?_
b2:hour	?L@>h
b2:house	aJ:IE
b2:hygienist	AI=[N
b2:i	Qa+CL
b2:i'm	:LEEg
b2:if	a>4b7
b2:ihn	TK^C>
b2:ihnen	CFAGc
b2:ihr	:G4Do
b2:ihre	L=BKZ
b2:ihrer	IJBGa
b2:im	=IDDf
b2:in	M=XLI
b2:inspection	EJK>_
b2:insurance	9H:Fl
b2:interest	7I:Jp
b2:into	6J:Et
b2:invoice	T@47V
b2:isn't	eJN3E
b2:issu	KN0Kq
b2:issue	0H,E~
b2:ist	JG]X:
b2:it's	IDi2<
b2:its	E<RHR
b2:jahresbetrag	cHKI>
b2:jour	VJ=D[
b2:k	FNFJb
b2:keep	[L<<Z
b2:kindly	EKHe7
b2:know	EK[X<
b2:konto	@JILc
b2:kündigung	<KWET
b2:la	_?B/M
b2:land	<MFGd
b2:landlord	_K9<M
b2:last	F8]"V
b2:late	=FAFh
b2:lease	WA<=_
b2:leav	JB][?
b2:leave	Q<M5a
b2:ledger	@LIJb
b2:left	7F3Fp
b2:lesson	QH?>V
b2:licens	9J[QH
b2:link	_KMY5
b2:list	DK5^[
b2:loan	5HXGU
b2:loopt	?DUAT
b2:läuft	LKaKA
b2:machine	CEJ<a
b2:made	=MCBj
b2:mail	<Ida.
b2:make	ZMB5^
b2:me	rJ6J,
b2:medical	DM:WX
b2:member	AB=Ch
b2:membership	9H_CJ
b2:menu	CL=Fh
b2:meter	FI<>h
b2:mile	<JaFE
b2:minimum	bLgM/
b2:miss	/F=Zb
b2:mon	FK>[R
b2:money	mJ=J5
b2:monthly	e>=9>
b2:mot	=Ia9R
b2:move	=JD2g
b2:moved	8KSYO
b2:mr	PB2YV
b2:mrs	6F=Ua
b2:must	J@CPZ
b2:my	_G9OL
b2:n	6J<Co
b2:name	XJZa3
b2:need	OL8XU
b2:new	"dW*N
b2:next	ZL_^+
b2:nicht	:]a;H
b2:night	?LZ^?
b2:noch	>Ld9E
b2:nominat	=IJJd
b2:normally	@NCAc
b2:not	@:VEa
b2:notice	2H[6j
b2:now	^FNR@
b2:number	aKA2S
b2:o	aCR=E
b2:of	8JCIi
b2:off	L@ISV
b2:offer	AH2>o
b2:office	@H9]U
b2:old	PFK<Z
b2:on	RD6WY
b2:one	a?NBF
b2:only	3IWXL
b2:op	:JDAj
b2:open	;FKJa
b2:openstaande	RIF?U
b2:order	0aJLO
b2:original	?LBAe
b2:other	7LE=i
b2:our	S@PKI
b2:out	_<O+I
b2:owe	OG>Aa
b2:own	?I?ZR
b2:package	UF_G<
b2:paga	fJB>;
b2:page	6JCRe
b2:paid	[AS4I
b2:par	LB<@]
b2:parent	=GX=[
b2:park	2HEOf
b2:part	OJ9Ka
b2:participation	aHJK?
b2:pass	DHhH7
b2:passport	>GWSK
b2:past	^J;GS
b2:pay	^;7/V
b2:payer	QG7<W
b2:payment	E[15]
b2:pension	RD7Ca
b2:period	IEN>Y
b2:photo	<J?9h
b2:piano	YH;?P
b2:pick	9E8_W
b2:plac	BJ@UV
b2:place	9I[FL
b2:plan	9CESa
b2:plazo	dNKN<
b2:please	YDO)[
b2:pls	cMJD?
b2:plus	S?QNJ
b2:policy	5AS6V
b2:poll	BLB>f
b2:post	XJ?<R
b2:premium	WK^J?
b2:prend	?E[@L
b2:present	GJiI6
b2:previou	GMBLa
b2:pric	EI4Dj
b2:price	A>KC^
b2:print	@JBZU
b2:protect	?NhF;
b2:protection	WM[H?
b2:próxima	:CY<T
b2:put	bNJKA
b2:quarter	=NHOe
b2:quote	>K4Hi
b2:r	V>,4W
b2:rabi	>FO[H
b2:ran	CL;Jf
b2:rata	bLFG>
b2:reach	YC?CS
b2:read	GNDFd
b2:receipt	;LFRa
b2:receiv	.JKGs
b2:rechnungsbetrag	EEE?a
b2:record	>L;En
b2:register	^CYD>
b2:registration	_IcH4
b2:reiseversicherung	?EW?O
b2:relevé	@IICc
b2:remain	FEk?:
b2:ren	CLcIA
b2:renew	>JZAN
b2:renewal	>GV:X
b2:rent	d@7QB
b2:rental	VKaD=
b2:reply	ANHbA
b2:report	EL<TU
b2:request	:NCe@
b2:return	=HTYI
b2:ring	XL;l0
b2:road	PJP9T
b2:roof	CMT>]
b2:room	UI@<X
b2:rota	<I?7k
b2:rs	cKB<A
b2:run	+AaWL
b2:runs	S;^7C
b2:régler	aD:<I
b2:s	7Co94
b2:sale	DJ3Co
b2:saw	EL=Gf
b2:say	4J:eT
b2:says	XEE<R
b2:schedule	_BG_6
b2:school	aE79T
b2:se	3=U4Z
b2:season	6GL6k
b2:second	FB<4g
b2:see	SH8@W
b2:send	[E/AW
b2:sent	BK;YZ
b2:sera	8]76V
b2:seront	=KFBg
b2:service	DBa*U
b2:set	I=CJa
b2:settle	hK>A9
b2:settlement	kMJI6
b2:shall	CAV?S
b2:shar	;K>bN
b2:shed	;N>W_
b2:should	QC66]
b2:show	CNBFf
b2:shut	4K^AI
b2:sie	RD@^E
b2:sign	,G0Fp
b2:sind	^M>@O
b2:so	WI<:T
b2:solde	?JEHb
b2:sort	iNIB;
b2:spend	7FZNR
b2:st	aCY^3
b2:stand	CKX<Y
b2:start	L6[^?
b2:state	@GFJd
b2:statement	5ICFt
b2:stay	8H@>h
b2:still	kD4>>
b2:stop	BIbDD
b2:storage	IK<Kd
b2:store	aLbB9
b2:street	4H9]T
b2:student	:J@Ff
b2:su	XW7BH
b2:subscription	BJcJ=
b2:such	RJ;B[
b2:summer	CK5eC
b2:switch	=GSJU
b2:table	@MJFd
b2:tagen	XK>DP
b2:take	e:';T
b2:taken	Ma6DR
b2:tax	MAY9L
b2:te	ZD>;L
b2:tell	/GRk%
b2:tenancy	IM:Li
b2:tenant	BLW?W
b2:term	9CFU^
b2:terrace	@MLaC
b2:test	4Da>T
b2:text	=H=UV
b2:than	SL<[?
b2:that	LDTd8
b2:their	KH7WX
b2:them	OKU;O
b2:these	XE_L7
b2:they	=Jc>I
b2:this	X6BOR
b2:thursday	8LC>j
b2:ticket	BO@Ke
b2:till	TCV;L
b2:time	aHCEI
b2:to	I@BTa
b2:top	9Z[AK
b2:total	3G=Cr
b2:transaction	8LADh
b2:travel	@L=Gf
b2:trial	>HGJ_
b2:trip	@K-Cr
b2:truste	=OJEi
b2:turn	9L9;m
b2:two	?A[EV
b2:u	X?PTD
b2:under	9IUBW
b2:unit	9H6Y[
b2:uns	>Jh?7
b2:until	0GW:S
b2:up	U@N+T
b2:us	0DOCl
b2:use	/Ft1<
b2:used	@MOLZ
b2:uw	3;+Wk
b2:valid	8C[VD
b2:validity	:@h7;
b2:valuation	=G<WU
b2:van	8JfCE
b2:virement	BHGKa
b2:votre	BZ21W
b2:vous	WB9Y>
b2:válida	=IECa
b2:want	SH?OO
b2:was	AC6Gl
b2:we	I>NBa
b2:we'll	[:M4L
b2:week	_=ZV;
b2:went	@D<En
b2:were	OE8:a
b2:when	WMI?V
b2:which	_E,^F
b2:who	7I;Re
b2:will	?NPaK
b2:wind	;FZBM
b2:window	TK>IX
b2:wir	MV?EQ
b2:wird	2B:Cr
b2:with	B;NDb
b2:without	bG?TK
b2:won't	>MNJa
b2:work	?IRDZ
b2:would	VIB;Y
b2:written	>O[HN
b2:year	>DY=Q
b2:yearly	?J@Gg
b2:you	U>FNR
b2:you're	3F8Wk
b2:you've	?Ma[A
b2:your	PI?=^
b2:zahlung	7KCHh
b2:ziehen	a8JIE
b2:zone	>NDJh
b2:{x}	P;OJO
b2:¤	OL/6a
b2:ª	=LFIc
b2:à	H;OZJ
b2:été	;<8@p
b2:überweisen	FHEDa
b:!	S_E=K
b:#	aDNCN
b:%	V@P/R
b:?	4K:^a
b:aa	=ER@_
b:aan	IG=:a
b:ab	@X82a
b:abara	DOHId
b:abbonamento	=GV;S
b:abbuchung	k:@D6
b:abc	;H[DK
b:abende	5HB:j
b:able	NLZ7J
b:ablesung	EGBFb
b:aboard	GM?c@
b:abonar	bK<=C
b:abonnement	HWR;M
b:abono	DCb>K
b:about	-=GaY
b:above	XD^2B
b:abrechnung	8JHGg
b:abrechnungszeitraum	BI8Bj
b:abroad	SC?ZT
b:abschlag	TDE@S
b:accept	P;Za7
b:acces	3Ep55
b:accident	:ABBg
b:accord	DJTb?
b:account	aO:@N
b:accreditation	@LDH_
b:acct	=^BIO
b:ach	6JJNj
b:acompt	lEKJ5
b:acquitter	kNFK5
b:acros	fLCK:
b:actie	>D*<r
b:action	9a:DR
b:active	:Fa;G
b:activity	;H:Dk
b:actual	DKDHi
b:add	WH9RO
b:added	4:38w
b:additional	]I?EM
b:addres	8BLKc
b:adeyemi	Df8B@
b:admission	PE=9e
b:admit	2?b5J
b:admitt	GC>>g
b:adopt	DMHHa
b:adult	EJ^<Q
b:advance	a?1>I
b:af	BFaEC
b:after	SBa1G
b:again	MI"S^
b:against	UG]=C
b:age	>I;@l
b:agent	GD>QZ
b:agm	I@3-f
b:ago	WObE<
b:agre	TSU2L
b:agree	MOHa@
b:agreement	2Dw4C
b:ahead	g@1FH
b:aid	2BXaK
b:airline	AJ@=d
b:airport	@M;Ah
b:al	a:ITF
b:alarm	:J>Za
b:all	USM<O
b:alla	7?a7D
b:alle	=Ha?M
b:allen	=^DGL
b:allotment	RHa?E
b:allow	RBY3I
b:allowance	9JCJh
b:along	REC8Z
b:already	8I:Ko
b:als	^CL@H
b:also	N?Oc>
b:ambulance	OG?C]
b:amende	iKFG8
b:amount	cG2-N
b:ams	ENDFf
b:an	A:HaR
b:and	PAYb<
b:andrea	gHAH;
b:angebot	>I8Ah
b:anneli	9D<Ap
b:announc	EL8Kj
b:annual	V;Ja=
b:annuity	<LUEa
b:anos	;CfB=
b:another	X?^O=
b:answer	5D0>o
b:ante	Q8K[B
b:antiviru	?H_@I
b:antrag	FM?YW
b:anträge	=M@c@
b:any	J;/eV
b:anyone	FI;dD
b:anyth	fCLV3
b:app	UL<aE
b:appeal	:8.pD
b:appear	KK5XU
b:appli	M@MHV
b:applicable	KN=Md
b:applicant	6J=Ak
b:application	GC&Lj
b:apply	EE/Qf
b:appointment	.>HYZ
b:appreciate	aMD;W
b:approv	D=E;g
b:approval	<Ie:C
b:apr	^?9=J
b:aprè	>KfC:
b:apt	AO@Lh
b:arbeiten	BFBGa
b:are	^>ONF
b:around	9>C(u
b:arr	IMBFe
b:arrangement	eJV>;
b:arrear	>742p
b:arriv	K@*4r
b:arrival	:F3[[
b:arrive	L7L:a
b:as	JJb9J
b:aside	WLL5O
b:ask	b=@h+
b:asked	T?B)]
b:asking	JJ9:_
b:asks	ZJU?E
b:assembly	?H=Lc
b:assess	6K=Hn
b:assessment	LD&aT
b:assistant	LO?Nb
b:association	?LMIa
b:assurance	>Hb>B
b:at	a>EUM
b:attend	2H)aW
b:attorney	JNfM:
b:au	S9Q@Q
b:auction	6K?Am
b:audition	BLACe
b:auditor's	LL>M_
b:auf	.>]OP
b:aunt	aM:JO
b:aura	@LF]I
b:aus	3BdGN
b:ausgeführt	BF@Ed
b:ausgleich	eKE:D
b:auszahlung	%<47~
b:author	IME<f
b:authoris	?LeHD
b:authority	XL_O:
b:auto	L]g71
b:automatic	/j3BH
b:automatically	CZ-F^
b:autopay	*nKD?
b:autumn	LCS@S
b:available	G>N9]
b:avant	O4KaD
b:avez	UC4VK
b:avis	DIA>d
b:avise	=LBe;
b:avoid	[J79V
b:avon	EIB?c
b:award	H;D-b
b:away	N3Q?V
b:b	A3aXH
b:baby	@?-Gm
b:back	1:BjT
b:badge	2Dh=G
b:bag	<LTaL
b:bags	DN?Ie
b:bail	9C^9J
b:bakery's	9JGGd
b:balance	aJV.H
b:ballot	.H2hJ
b:banco	eLEK;
b:bank	PY&PS
b:bank's	>G^FI
b:bar	aE8:H
b:barcode	7N=Cm
b:barn	@MNC]
b:based	LN>Kc
b:bath	ENbAE
b:bay	<EF_S
b:bean	<H8]R
b:bear	aI>IF
b:beca	AHHIa
b:because	VF]>C
b:bedrag	a85-O
b:bedroom	ANCLc
b:been	WC;QU
b:bees	NKBh9
b:before	Z<OZA
b:befristet	>FU6U
b:began	3A+;z
b:begin	>?>.p
b:beginn	?cF:R
b:beginner	@E?:i
b:begleichen	kID@6
b:behandlung	ALALi
b:bei	PaC.R
b:beim	SDG@T
b:being	V9Q)Q
b:beitrag	<P<Hd
b:beitragsrechnung	AL?>e
b:bekommen	;MMMe
b:bell	ZJ?7N
b:below	FZ;ZK
b:bench	UH=BW
b:benefit	F;^6P
b:bereit	BGDGb
b:berth	k?GB<
b:bescheid	WE5TM
b:best	>F@<e
b:beste	>KXJR
b:bestellen	EMDEa
b:bestätigen	:EQWR
b:betaal	dFBC>
b:betaald	?ICKc
b:betaaldatum	X:<AN
b:betaalt	eE66B
b:betal	?IADf
b:betalen	_@>=G
b:betalplan	hIJJ5
b:betrag	fY/,?
b:between	BH7Il
b:beyond	2K_7M
b:bezahlt	9EDLh
b:bezwaar	DK=c?
b:bicycle	9IFZZ
b:bien	XG9>Y
b:bike	?>ZaC
b:bill	a9.1_
b:bin	<DZ8Y
b:binnen	gK<6A
b:bins	8H=Hn
b:bird	7F6Bq
b:birth	BJ;Ct
b:birthday	CG68o
b:bis	K1Z]@
b:biscuit's	@HKDa
b:bit	]:cA7
b:bitte	d;"p"
b:bitten	aB7^/
b:black	HNHHa
b:block	(A[VN
b:blood	4@0]X
b:blue	?CUSS
b:board	?@+eV
b:boiler	@8L9b
b:bolletta	Ha9EM
b:bond	I;N>a
b:bonu	7DOXR
b:book	S=@F]
b:booking	<M<UW
b:bookkeeper	hIHN9
b:booster	:H9dE
b:born	7B2;z
b:borrow	aIUG?
b:both	lD>H?
b:bottl	AK@R]
b:bought	L=<3e
b:bowl	MH>BZ
b:box	@-UIZ
b:boxe	6E@aS
b:brac	>aDHE
b:branch	BA+[a
b:brandt	VJ@ET
b:break	BBNn3
b:breakfast	UJ8SM
b:bremen	CHBEa
b:bridge	9BH?b
b:bring	o:"BH
b:broadband	EWG7a
b:brought	MG;[S
b:buchen	k^?D(
b:budget	?K@Hd
b:build	S>W5L
b:builder	OK.>i
b:built	@K9Eh
b:burial	@MdL?
b:burst	COEFc
b:bus	K8J>Z
b:busines	[@I=N
b:buy	5C.Cs
b:buyer	UC4aM
b:by	_<Bd>
b:cad	CLJNb
b:caduca	,?a=J
b:café	TG=BV
b:cake	KF78e
b:calendar	jG8==
b:call	Y:WMD
b:calle	6Ia>O
b:came	HF07q
b:camp	1B5jA
b:can	W8:SW
b:can't	3;iUD
b:canada	JCY6S
b:canal	?JMaA
b:cancel	/FLj7
b:cancellation	DH=Ae
b:cannot	aLb<;
b:cantine	JI=A]
b:car	97_HP
b:card	ES]?M
b:care	C@aNJ
b:cargará	VW<CF
b:cargo	Kb=8E
b:carnet	?McY7
b:carol	BKHCa
b:carpet	?M=T[
b:carri	=<CU^
b:carry	QHb:A
b:cars	<I4cI
b:carte	-?]KR
b:case	KB<J_
b:cash	m<3#F
b:cashback	8K<Lj
b:cashier	[I78W
b:castle	BJ[>M
b:catch	DNFMa
b:ce	?YY[7
b:ceas	9Av<+
b:cease	-=v70
b:cemetery	CID=c
b:cent	=NJGf
b:centrale	?K_7I
b:centre	EI5Xa
b:ceo	GKEDa
b:ceremony	;F:[Q
b:certifi	VOaJ:
b:certificate	";rG@
b:certify	:HO@a
b:cessera	AJjB5
b:cette	aAN5C
b:chair	JH9WR
b:chance	hNI@:
b:chang	;=>fW
b:change	";Dx>
b:channel	[E7HT
b:charg	Ll"6S
b:charge	jd2C5
b:charity	=G;Fj
b:che	UB/FY
b:check	BIV7_
b:chemistry	FNGEd
b:chequ	T]@@E
b:cheque	aR)BK
b:ches	<GHBa
b:chez	BH3@k
b:child	aC8AN
b:childcare	DMdEB
b:chimney	9MDCh
b:chk	GMFEb
b:choic	>F;i;
b:choir	OBa9L
b:choos	eJKO<
b:choose	'CLm;
b:chosen	aJ;KO
b:christma	Qa)/U
b:church	YK<?M
b:cinco	:Ib=C
b:cineplay	=BSLa
b:cita	<J6Cm
b:citizen	UJ?_D
b:city	HF9Bf
b:claim	/K"cc
b:claimant	FJG>_
b:clas	A8UER
b:class	[D4<Y
b:clean	HCK;^
b:clear	r;;<=
b:clearance	7DC>e
b:clerk	VI>/^
b:client	YA47O
b:clinic	/A@aS
b:clock	DG;]Q
b:clos	P6JBY
b:close	O9Zc7
b:cloud	>Ce<B
b:club	A9[EX
b:clubhouse	TK>EW
b:co	T?LVJ
b:coach	UC31a
b:code	9@OLZ
b:colin	FH><f
b:collect	Qi"Z@
b:collection	a]51H
b:college	RF[?F
b:come	SNW<K
b:coming	<A?1m
b:commenc	+>B>l
b:commence	7G;>q
b:commencement	:G4Cp
b:comment	7E,v?
b:commission	:AC?h
b:commissioner	ND>^E
b:committee	UE;UK
b:community	?NE_H
b:company	CB/4r
b:compensation	9NEIh
b:competition	ALEIa
b:complaint	FF;=g
b:complet	2BW9c
b:complete	OH9aE
b:completion	WC4=Y
b:compte	LY2PK
b:compteur	AGACb
b:con	]>O/K
b:concedida	AHHIa
b:concert	:=1%z
b:conclud	6Bp<5
b:conferr	>C<:f
b:confidential	AB:=f
b:confirm	>C"e^
b:connection	:JHAh
b:consent	>JXUK
b:consular	[IKY5
b:consultation	OJ5=b
b:consumer	<NAaW
b:content	1DQ@a
b:continu	=KS@X
b:continue	TJg@7
b:conto	8E@Hj
b:contract	+>l9J
b:contractor	8I33p
b:contractor's	@MWEN
b:contrat	MCN<V
b:contrato	5Gu>+
b:contravention	ENIJb
b:contribute	;L=_N
b:contribution	dC(2R
b:control	<LUIR
b:contrôle	:DW9W
b:convict	FNBGd
b:cook	BG>^K
b:copi	PH9f=
b:copper	aIWa4
b:copy	4ALYU
b:corn	AMHFc
b:corner	REN:S
b:corolla	>EPB[
b:corporate	CFCDa
b:correction	+I;l?
b:cost	ZS,QN
b:cotisation	II>G^
b:cough	bNVJ:
b:could	lA#BI
b:council	-=N-o
b:count	_@+IR
b:counter	b==^;
b:country	@NaE@
b:county	VG?<_
b:coupon	OC"9t
b:courier	5J:=o
b:cours	:JDXV
b:course	)B<Wh
b:court	I9PQS
b:cover	89o.F
b:coverage	8<kG=
b:crack	QLcE=
b:crat	=M<_L
b:creat	CACCa
b:credit	+-H?u
b:cros	@NXFP
b:cross	@JFGf
b:crouch	HJBFb
b:crown	4IZa?
b:cs	ALCHh
b:cuenta	Xa85?
b:cuota	aH05L
b:current	A<d9J
b:customer	K=ZBN
b:cut	g;"MQ
b:cutt	9ONLh
b:cycle	<E7Hg
b:d	E<a7N
b:d'expiration	;E[BL
b:d'ici	dI9Y5
b:da	j5C.@
b:dacosta	FN:_M
b:dagteken	=D<@m
b:daily	AJ;:h
b:dal	:DU?S
b:damit	@MAU[
b:dan	7DTc5
b:dance	@BAB_
b:dann	?J?_H
b:das	ENJ5_
b:dass	LI?aJ
b:dat	XFUS>
b:data	7?P5]
b:date	Q?JA_
b:dated	HB79q
b:datum	T9*3X
b:daughter	ND8?d
b:day	L9MaM
b:days	bLQ7B
b:dd	[><?[
b:de	U9YFJ
b:dead	8Kc:J
b:deadline	],'e7
b:deal	1:Y5Z
b:dear	F<XBU
b:debe	oJ=34
b:debit	ay%<&
b:debt	fK6>D
b:dec	BKAAi
b:deceas	6H?Dj
b:december	QK<HY
b:decide	CK89g
b:decision	)B9Jl
b:declan	WLJ9Y
b:declaration	7HMbL
b:deduct	Xj<D7
b:deductible	EMIMa
b:deduction	b:/4J
b:deed	1E>Jj
b:defence	9I6R_
b:defendant	7H>:n
b:degree	=D4Z_
b:dein	AL?Dd
b:deine	?IJA]
b:del	J+KUR
b:delinquent	g>3?A
b:deliver	4<-Wb
b:deliveri	>KBFc
b:delivery	2=E+r
b:delle	RA<BW
b:dem	N9I8[
b:demand	_D9>L
b:demande	<J71o
b:denpasar	HMF8f
b:dental	EG;Am
b:dep	GDFKa
b:depart	BN>El
b:department	7C6Te
b:departure	;E99m
b:deposit	a:56R
b:depot	@M?VZ
b:derrama	hIIE:
b:des	F7QSU
b:description	7BFJo
b:detail	A=UaI
b:deux	ZKa?9
b:development	>JXET
b:devez	mM>D2
b:devic	=GNE[
b:device	<>_OJ
b:devolución	/C5]V
b:di	Y<[2B
b:diary	>O:a]
b:did	-K5Aw
b:didn't	:K;Ak
b:die	IDM@a
b:died	FMFGa
b:dienstag	aH@T?
b:dient	aJD;F
b:dies	KBiH6
b:diese	MGaS?
b:diesmal	:aCIH
b:difference	P]A=K
b:digital	DKACf
b:dinner	?@:WZ
b:direct	"a-Hg
b:directly	CNFJa
b:disappear	1<dY>
b:disc	FKdF>
b:discharg	^E28a
b:discharge	ZE1HY
b:disclosure	ALCIc
b:disconnect	?HTKR
b:disconnection	kNHI6
b:discount	Y?D3T
b:dishwasher	?ICAf
b:disposez	Z>?Z=
b:disregard	,MHAu
b:district	9J;1o
b:dit	UCA8V
b:dividend	%HA@v
b:diwali	;K?eE
b:dnia	5A]:O
b:do	f3WX*
b:dob	8<.7z
b:doc	>NHLe
b:doctor	@L>Cg
b:document	5BB]V
b:does	bHH@I
b:doesn't	eM?c/
b:dollar	dD*,T
b:domain	=IY>R
b:don't	&EaHh
b:donation	@DA6j
b:done	<9MKa
b:door	H=I*a
b:dos	iMGA7
b:dose	);3aY
b:double	.@*a]
b:down	R>KBX
b:download	>Ma]3
b:dr	@C10u
b:draft	W@1OQ
b:draw	M>HOW
b:drawn	e><GA
b:drink	8LO?a
b:driv	1DOZR
b:drive	6B_HO
b:driver	BI=Za
b:drop	V6Aa@
b:dt	]C@;K
b:du	?CMNa
b:due	_79k:
b:dues	Wa73G
b:duty	^FB=M
b:décembre	?K@aM
b:déposer	WM?XF
b:día	?;a>O
b:dû	aLIMA
b:dürfen	aMNO?
b:e	RN^J=
b:each	Sa&XE
b:earlier	=JWVO
b:earliest	5H5Za
b:early	#C8Fy
b:earn	5HE=i
b:east	ULG@T
b:easter	+HPaX
b:easypayment	eKNO;
b:eat	AJ;9j
b:edition	@FDDg
b:ee	@FB=g
b:eerste	=LJKf
b:effect	A=a0N
b:effective	I=<9f
b:effectué	;I=@i
b:eft	NF@8]
b:eight	PG8<a
b:ein	aRYV,
b:einddatum	<?q<.
b:eine	[BY:D
b:einen	WJ>IY
b:einer	_JX;:
b:eingegangene	5EIJk
b:einlösbar	=F_<M
b:einspruch	EKAd8
b:el	S3MFR
b:election	4HM9c
b:electric	UJK>V
b:electrical	DKU>W
b:electricity	3B[QN
b:elle	9WO=T
b:elternabend	>G@YS
b:em	8BW?Y
b:email	6GT_I
b:embassy	QJD<]
b:emisión	>FA@d
b:empiezan	EKAAa
b:employer	"D6:{
b:employment	=ET@X
b:empti	YI@HJ
b:en	HJDgF
b:enclos	BK/^Q
b:end	H8h6E
b:ende	O@a<A
b:ended	<AI5f
b:endet	F3cM?
b:ending	JDe8F
b:ends	*5o1F
b:energy	_>B6L
b:engag	?LXFP
b:engineer	-A?Va
b:enjoy	.Fa6^
b:enrol	KK<QV
b:enter	8HMXX
b:entgelt	=IELe
b:entitl	4HUBa
b:entre	8J<TZ
b:entri	oKN83
b:entro	c>K^"
b:envelop	RL=:[
b:envelope	rL>@2
b:er	S?NWH
b:erfolgt	:KEGf
b:erhalten	1=;;p
b:erlischt	DFgF7
b:error	YNF[:
b:es	F;aNI
b:essensgeld	>aHCH
b:est	P;KKU
b:estate	GH<?^
b:estimat	5DBXZ
b:estimate	7H1=r
b:estudio	AHHIa
b:et	1<;jO
b:eur	q;-#?
b:euro	QZ(0W
b:eve	VLE@P
b:even	V>KDR
b:evening	ANIaD
b:event	AIOaE
b:ever	?KYFP
b:every	Y<;OU
b:everybody	XJ>>S
b:everyone	LH7:d
b:everyth	ZH59^
b:ex	4E9>l
b:exam	B@/eL
b:examin	@JKD^
b:examination	EE+fN
b:example	4Bp;5
b:exces	^I8EN
b:exchang	=F7Bl
b:exchange	8I2?q
b:exclusive	=NO>[
b:execut	BJ@Bf
b:exemption	;GiK<
b:exercis	6J5Aq
b:exhibit	=G<?j
b:exhibition	<H.?r
b:exigible	h>:G<
b:exit	?MBZQ
b:exp	)/l.A
b:expect	N67"g
b:expens	=JLMd
b:expir	34r*B
b:expiration	,:z0.
b:expire	71mU6
b:expiry	"7~/)
b:export	CLALb
b:expres	GKGHa
b:extend	PDa5F
b:extension	[N>KV
b:extinguisher	ENfI:
b:extra	V9OVI
b:extraction	ELFKb
b:eye	=H/eV
b:f	W;T4I
b:faciliti	ALK<b
b:factory	8KcBD
b:factura	4H:_P
b:facturación	BMBHe
b:facture	G@*6j
b:factuur	EKDJb
b:factuurdatum	=A?Af
b:fahrzeug	?HV:Z
b:fail	3I:Ct
b:fair	NI6Va
b:faire	cHX:6
b:fait	=F77l
b:faktura	=J>Bj
b:fall	e7R,@
b:famill	aHJK?
b:family	M@S5V
b:fancy	^N;RP
b:far	7Jc?R
b:fare	GGY4T
b:farm	CFCOa
b:farmer	SF<BS
b:faro	IM@Df
b:fast	8I9[^
b:fatura	CK@Dd
b:favour	YKW:O
b:favourite	?GJAa
b:fax	;LG>h
b:february	iFT77
b:fecha	TJ3SR
b:fed	=KEJe
b:fee	qI))K
b:feed	cL>HB
b:fees	~<@%*
b:fell	7DM:j
b:fence	8F99j
b:fermée	FECIb
b:fernfest	=>;g:
b:ferry	QK7;c
b:festival	NK=Fc
b:fetch	<DVaF
b:few	?LPDa
b:fibre	YA;BW
b:field	8La=P
b:fifty	GNcN?
b:figur	@GHU[
b:figure	V^=DH
b:file	2QFdS
b:filed	3IJaN
b:filing	ID2j8
b:fill	MA3aK
b:film	9J>?j
b:fin	F5VVK
b:final	dKJ?D
b:finance	KD?Dc
b:financial	@KNOa
b:finanzreport	EJDLb
b:find	BIW;_
b:findet	CHFBb
b:fine	l?&(B
b:fingerprint	6M=fL
b:finish	46m"L
b:fire	:Ee7H
b:firm	NED=Z
b:first	[Q/7W
b:fiscal	AMAJg
b:fish	PJeM;
b:fit	UIZ;F
b:fitnes	?KCDa
b:fitt	J<-0l
b:fitter	PK9Ba
b:five	WA@ZD
b:fix	aFj7-
b:fixed	@?k2@
b:flat	<?WTR
b:flight	5H/5{
b:floor	<H3Jm
b:flower	?M:aV
b:flu	;L6cR
b:fly	5ASaN
b:flyer	>L?Ee
b:flying	XF;<V
b:follow	U>'MY
b:food	5GFOh
b:force	/C_.O
b:forecast	YK=CP
b:forget	/JR7l
b:form	6@,qK
b:fortnight	Va4IC
b:forward	FG9cI
b:found	ZB4>S
b:four	S<OAS
b:fr	?JBdA
b:frai	AF:ZW
b:fram	8C]=L
b:frame	FLhH9
b:free	3>OKb
b:freeze	PJ?M_
b:freiburg	DIAEc
b:fresh	AFZ@W
b:fri	Z:'a<
b:friday	L7NTQ
b:friend	9Hh5H
b:frist	e=R;8
b:from	UL=;_
b:front	cIE:O
b:fuel	KGJ;Z
b:full	c.X?@
b:fully	6LaEP
b:function	BMUaB
b:fund	X6X&N
b:funeral	AD<:h
b:further	SB8RU
b:fällig	a-Dc0
b:fälligkeit	]4:9N
b:fünf	AKaDC
b:für	YCR;M
b:g	FAV7X
b:gala	LK@?_
b:galette	FNJGa
b:game	8JABl
b:gaps	@MCGb
b:garage	Z@M5O
b:garanti	8DaFO
b:garantie	0>|.%
b:garantía	5Lp;0
b:garden	3:E-k
b:gas	<EKN^
b:gate	HC](S
b:gave	>C]2Y
b:gaz	DOHNa
b:gb	:En;6
b:gbp	>NBEd
b:geb	EIAFc
b:geben	@LZY@
b:geboren	>B:@h
b:gebühren	a9EED
b:geld	h=3@A
b:geldig	<>Y:R
b:generat	@JC>f
b:get	]?CLM
b:gets	t4J12
b:gett	:BH[Q
b:gibt	=K8Sa
b:gift	;[-+h
b:gilt	QBX3M
b:girl	GJB>d
b:give	^;UM?
b:given	W=I"a
b:giving	;GT:X
b:glas	EJa@C
b:go	T]F;M
b:goes	N3C"d
b:going	M<P:X
b:gold	>JM@a
b:gone	'Ba4V
b:good	E<bBI
b:goodbye	2F[@S
b:got	G6MRW
b:gp	GMCCc
b:graag	fD8[4
b:grace	uC=7%
b:grand	FOJDa
b:grant	18b+[
b:gras	LM>AZ
b:grateful	kLG?8
b:grave	cN]M5
b:gravel	TI>AR
b:green	8H]XF
b:gros	:F;Hh
b:ground	Y]3<H
b:group	9JK>b
b:grundsteuer	eGBE=
b:gst	9J@<q
b:guarante	(@v13
b:guarantee	.?x90
b:guest	4IA=o
b:guilt	aNGFB
b:guitar	ON@I[
b:guthaben	5DAIm
b:gutschrift	6D?@k
b:gym	@U^DD
b:générale	FI=;e
b:gültig	0=Z,V
b:haben	FDV9Y
b:had	%W'Hx
b:half	q<'M@
b:hall	G<JIa
b:hamburg	ELACa
b:hammer	:IELg
b:hamper	2a=B_
b:hand	P;FNU
b:hang	XMB[@
b:happen	i]<B1
b:harbour	V7R8S
b:harbourmaster	VKI@S
b:hard	:M=Dk
b:harold	AJEGa
b:harvest	4?A9n
b:hasn't	nL92K
b:hasta	R6TPE
b:hauptuntersuchung	7Ek.B
b:have	V=Qa@
b:haven't	KAgI<
b:having	TK@a?
b:he	WC+HR
b:he'll	GIZ3T
b:he's	fI>U:
b:head	OFE9]
b:health	*RHiN
b:hear	B>3bW
b:heard	8KY@R
b:heat	XBJ6R
b:heater	=^CGT
b:hector	=KHLf
b:hedge	7C6Sd
b:heeft	BCM<Z
b:held	V?%Fa
b:hello	*Fa@Z
b:help	eEE9E
b:her	P:4Bg
b:hereby	IJ]@J
b:heritage	<HX<]
b:het	V3;JT
b:hexavalent	<DE=j
b:hi	J6PSS
b:hiermit	UG8ZM
b:hill	=K@@h
b:him	DA;Sa
b:hire	Z7X.F
b:his	J>KWR
b:history	5CABn
b:hiya	5EL<c
b:hm	aL>CK
b:hold	Q:_U;
b:holiday	ZJ*,_
b:holli	EN?Mf
b:home	;>AIj
b:honour	PF^7C
b:hope	SL:6a
b:hospice	JD=^L
b:hospital	aD_1A
b:host	IIE;a
b:hot	>BV?R
b:hotel	^:*TJ
b:hour	3D7Os
b:house	R?a?H
b:how	>LOZO
b:hrs	:HX^D
b:hurry	YC=9]
b:hut	SLX<K
b:huurcontract	AIeB=
b:hygienist	AI=[N
b:höhe	TH@AR
b:i	MN:1e
b:i'd	zI7I&
b:i'll	M@02a
b:i'm	"G23~
b:i've	UK2=[
b:ich	hD3JA
b:id	7HIaR
b:ie	>D>@e
b:if	S>Cd?
b:ignore	"G66~
b:ihn	aT[96
b:ihnen	@<2:n
b:ihr	"5oAE
b:ihre	H%gMI
b:ii	FK9Ad
b:il	F0VFU
b:ill	7NFWZ
b:im	TE>@U
b:immer	VX>BH
b:importe	N_:2P
b:impos	>G@Ag
b:in	W=FYP
b:inc	DGDCb
b:inception	VF7Aa
b:includ	P9KNS
b:increase	4G<Ho
b:indemnison	8KLMh
b:indemnity	KLbK=
b:inform	7MLXZ
b:informamo	@L_HE
b:information	=^c<:
b:ingresaremo	6MICk
b:ins	FLGOa
b:inscription	@IJBa
b:inside	DLY@L
b:inspect	6D3?u
b:inspection	+6[LX
b:install	<E4Bp
b:installment	X57HP
b:instalment	kS'2@
b:instead	;J/aa
b:insur	@BW5T
b:insurance	"9q/H
b:insurer	0EM4m
b:intend	7NTFf
b:interest	V6F2X
b:internet	<HA@l
b:interview	<G/_U
b:into	=8?Kj
b:introductory	3EjC<
b:inv	:HAEn
b:invit	@J:WW
b:invitation	CK5Tj
b:invoic	XK>?S
b:invoice	N=)2e
b:inès	EKEJa
b:ip	CLMOa
b:is	[IT9L
b:isn't	aBPGA
b:issu	%@M1v
b:issue	C?J0b
b:ist	V5QYD
b:it	c@WL:
b:it'll	2aKQR
b:it's	U=eW0
b:item	6@<iF
b:its	2NW7a
b:jab	=J>[[
b:jahr	YSY9=
b:jahresbeitrag	Nk;=2
b:jahresbetrag	cHKI>
b:jan	WB@>R
b:january	Q=?PX
b:je	H7YUF
b:jo	CCK;^
b:joan	SG?ZJ
b:job	;IVB[
b:john	GNEMa
b:join	=@*.u
b:jonna	aKaF>
b:joseph	;L?S]
b:jour	XD::[
b:journey	>I]VD
b:judg	CLCDg
b:judge	WI8<U
b:judgment	9LGJj
b:jullie	?GPVO
b:jun	cA@@C
b:junior	aFBBD
b:junta	QD@AZ
b:juror	?LAAf
b:jury	;EN:d
b:k	KA[7N
b:kan	;E8g@
b:kann	EJAc9
b:karim	XK<IX
b:karte	CI8Ff
b:kaution	ZF;?N
b:kayak	:JUFW
b:keep	f9XC:
b:kept	KG9V[
b:kerb	@Jaa8
b:kes	cD<DB
b:kestrel	@H?R^
b:kettle	@K8aK
b:key	U@aI?
b:keys	EBjP6
b:kick	aD=@U
b:kids	P@@Aa
b:kindly	h?Ia.
b:kitchen	?FGaL
b:kl	WH9AU
b:klasse	@G5ZT
b:km	<MHKf
b:knock	_H7DJ
b:know	-D]g7
b:known	?MaKK
b:kommt	;>:8k
b:komt	]I9WB
b:konto	c98?D
b:kontoauszug	EIFHc
b:kosten	aNHDA
b:kr	[H>GH
b:krijgt	;H;Bg
b:kropp	gHAH;
b:ksh	bD51K
b:kundennummer	DIAIa
b:kunt	aKCEG
b:kwh	8D^HO
b:können	7IcX2
b:kündigung	6Fg;D
b:kč	cF;D?
b:l'échéance	YI@IN
b:la	QAS;U
b:laat	<JAf>
b:labour	2Bc3I
b:lady	YM:CQ
b:lake	AM@Bf
b:lamb	aJ9>V
b:lamp	;I:XZ
b:land	RC*Ib
b:landlord	R;.1f
b:lane	KCC8f
b:lantern	BK?Dd
b:laps	1;o.@
b:lapse	;Ce>>
b:laptop	cHPH=
b:larch	MOaMA
b:las	0G,a_
b:lastschrift	;[DET
b:late	[8>#V
b:later	a8OU:
b:latest	mA5N8
b:launch	?G6Dl
b:law	VLI?S
b:lawyer's	HJ=@c
b:lbs	GKEEa
b:le	E8MCa
b:leaflet	FL;Ig
b:league	?KCDe
b:leak	9JUD]
b:learn	=N:aH
b:lease	=LcJE
b:leav	K3BKa
b:leave	DTSd?
b:lebensmonate	DMILa
b:lectur	>JIJd
b:ledger	]K>DI
b:leed	CL<Eh
b:left	E>^:N
b:leistungsdatum	;EBHg
b:lent	=M?Gh
b:les	XB)FV
b:less	XK:WI
b:lesson	G:H^Q
b:let	F=[e+
b:let's	mI@76
b:lets	:LmA7
b:lettre	>Lh:;
b:letzte	aC?CF
b:letzter	_;I;;
b:level	CI]?L
b:levy	kD3>@
b:lhr	BH=m4
b:library	5ALWa
b:lic	FMALb
b:licence	.>x&>
b:licens	5H_OF
b:lieu	>G8SY
b:life	LLaa3
b:lift	T@40d
b:light	aA>KS
b:ligne	V>5TQ
b:like	qDFY'
b:likely	?MHKd
b:limit	H?G<^
b:limite	l@N>2
b:line	(>Z:V
b:lis	BH=m4
b:list	)==]a
b:listen	CO<bB
b:litr	:NE5l
b:little	9EW5e
b:live	J>N7[
b:load	I?D3d
b:loan	cB>QF
b:location	bF[I8
b:lock	"9]d>
b:locker	1DaQR
b:lodg	>4GaV
b:lodge	YI3[M
b:log	?NCWW
b:logg	9I6Hj
b:longer	LEbJ@
b:look	992]e
b:loopt	7?[1Q
b:lorry	LFR>V
b:los	BI<>h
b:loss	7IIBh
b:lost	S@Q;Q
b:lot	fF4<E
b:love	ZK>a@
b:lovely	JOJe;
b:low	@LPAa
b:lower	BMeA@
b:loyalty	ED5<k
b:loyer	^T:AF
b:ltd	KN<Ef
b:lucky	9J>Eh
b:lulea	IKBHa
b:lump	YI;IQ
b:luna	DNdK=
b:lunch	;F@Ci
b:lyon	FIBFa
b:läuft	4>k7<
b:límite	eBAB>
b:m	>8d,M
b:maak	_J@W<
b:machine	?EGK]
b:madame	GKBIa
b:made	??:Rh
b:mahnung	DJ@Hb
b:mail	=8OPa
b:main	>N?Bf
b:maintenance	W?9CT
b:make	i<AHD
b:maken	GI>aQ
b:man	UG?9T
b:management	TE<VN
b:manager	=EUAV
b:mandate	4@@We
b:manufacturer's	IL@Jb
b:mar	U=9<V
b:margaret	UFd8=
b:marina	<IQBV
b:marine	BNCHf
b:mark	AGA;i
b:market	SIZ@F
b:marri	=D:9j
b:mars	YF9?R
b:mart	CK?=j
b:match	<H97s
b:maternity	:JNJa
b:math	:JP>_
b:matrícula	fF<.H
b:mattres	:I:=j
b:matur	MBa;J
b:maturity	@8k3;
b:max	BLEIc
b:may	F=NZJ
b:me	a>%NM
b:meal	aJM[?
b:mean	bT_X%
b:med	?GTCR
b:medical	9DNlE
b:meet	J<)Mb
b:melden	BMBaD
b:member	_QL1I
b:membership	"=l1F
b:mend	ALS?Y
b:menu	4@2Qm
b:merci	^E5d+
b:met	B=MTW
b:meter	6@<Ik
b:mi	N@84^
b:mid	JOCHc
b:midnight	S?]2I
b:miete	fX;E1
b:might	cJ@;J
b:mile	7@aBK
b:milk	7KCFk
b:mill	TEI;X
b:mine	?ME_F
b:mini	CJCMd
b:minimum	IDpC@
b:minorée	gNJI;
b:minut	4B6Xd
b:minute	>K>S[
b:mir	aJ?Y7
b:mise	<F=>m
b:miss	k<.ID
b:mit	+WaWA
b:mm	HMBGa
b:mobile	G:R8a
b:module	<I;cD
b:moet	[H9Y8
b:moira	>@M>[
b:mois	;J[aA
b:mon	N?*lB
b:monday	S<3Ra
b:money	{:0+<
b:montant	;mDE@
b:montenegro	@IJIc
b:month	O^]:>
b:month's	V;6=e
b:monthly	eMQ1<
b:more	3AZJ^
b:mortgage	S8L,W
b:most	CM>_M
b:mot	-@q,H
b:motion	?IBbK
b:motor	.FXDT
b:motorway	9aQHQ
b:move	8=G_W
b:moved	(@9Zj
b:mr	U:+XZ
b:mrs	J<<Ee
b:much	0GTaY
b:mulhearne	<E8Fo
b:multa	WJ?=S
b:mum	AGCFb
b:museum	6GEKc
b:muss	aD]9>
b:must	[<ZP9
b:mv	JNALa
b:my	P=FPT
b:möchten	MKTZ8
b:möglich	=GWPS
b:müll	aIKIA
b:müssen	S]GI;
b:n	Y=S5L
b:n'est	_IYD9
b:na	QFbA9
b:nach	T?[S>
b:nacimiento	FJDCd
b:name	47EgQ
b:named	eMG;@
b:namely	cNJI?
b:national	@LDEb
b:natural	EMeB<
b:nature	BKEIa
b:nct	DNaGA
b:nd	J[9JP
b:ne	&Ba5]
b:near	EM<Df
b:nearly	;LeKJ
b:need	a9Nc/
b:needn't	7L>Bk
b:neighbour	7K=?j
b:neighbour's	CK2Bn
b:net	]>7<K
b:nets	UH9@T
b:netto	fJCI;
b:neue	UHYO;
b:neuter	CM?_F
b:new	4YFL^
b:nicht	QUU@H
b:niet	6Ka;X
b:night	Q?@LX
b:nine	EE9Ce
b:no	C9EKg
b:nog	NHV<P
b:nominat	;IIJf
b:nomination	2H<eF
b:non	OG7@^
b:noon	XAQ[;
b:normal	RDT5Z
b:normally	6K9:n
b:northbound	IMHGa
b:nos	?K<?i
b:not	M9VLO
b:nota	EM=Eg
b:note	I>=-h
b:noth	B=E)k
b:notic	=Gb<O
b:notice	1=UKa
b:notre	ZI_C:
b:november	CNGId
b:now	Y<NBJ
b:nr	4EZDQ
b:number	Y;HaD
b:nur	6?U0a
b:nurs	^NSE>
b:nurse	;IFIa
b:nutzungsrecht	@I[JJ
b:ny	dDLJ>
b:nächste	:<T]@
b:nämlich	[L^K:
b:née	EJCFd
b:o	U?I4W
b:oa	BMIKb
b:objection	,J7x0
b:oblig	HMB@]
b:obra	>M_CG
b:occupy	FNbI>
b:och	?GTCR
b:ochoa	[K5GU
b:oder	^KCZ7
b:oduya	EMXa:
b:oe	DLIKa
b:off	QH[@J
b:offence	3H8@s
b:offer	#?%N~
b:offert	XD49Y
b:office	Q>-bN
b:officer	7JM_Q
b:offre	:E:Bk
b:ohne	_FX8C
b:oil	MF=WS
b:old	.;M7j
b:olmo	@MTFR
b:oluwaseun	FF=Cb
b:once	[FZO:
b:one	hES?@
b:one's	5F<<r
b:online	U9;a@
b:only	><aTN
b:op	G?QEX
b:open	=>;Xd
b:openstaande	RIF?U
b:operation	MI=Q[
b:opt	;F9g@
b:optician	FNbFB
b:option	ON>VQ
b:or	]=CEP
b:orchard	=LHBg
b:order	LR=7a
b:ordinarie	j?KH7
b:ordinary	7G8<r
b:organ	GJ@@d
b:original	7I:Sg
b:originally	8KJIg
b:orlando	IOXa9
b:orme	IMCIa
b:other	P>UKN
b:otherwise	a^]9*
b:ou	RM@a6
b:our	I>"<~
b:ours	;HQAa
b:out	;OaEQ
b:outage	DJ5?m
b:outside	4KT5Y
b:outstand	dF5Q<
b:outward	AIF:h
b:overdraft	5EdFL
b:overdue	SJ;5d
b:overpaid	UM?JY
b:overpayment	Ia@<M
b:overtime	2JAba
b:owe	b=(1R
b:owed	]?43L
b:owes	2K<?n
b:owing	bFDJB
b:own	9G@V_
b:owner	a?*OO
b:package	NBe=9
b:paga	bF=]-
b:pagamento	AFGHa
b:pagar	mKD>0
b:pagará	ZK;>O
b:page	=BFaX
b:pago	^858M
b:paid	U=K/_
b:paiement	aC@BD
b:paint	YH19^
b:painter	<G:8l
b:pair	@K?Ck
b:pan	DMAIa
b:panel	BN;Dl
b:panto	GF=8f
b:paper	-AbSP
b:par	E=?VZ
b:para	SB?ZF
b:parade	@J<Bg
b:paragraph	?ME_H
b:parcel	BD1Ph
b:parent	O=N#^
b:parish	_HP6F
b:park	M=FcH
b:parkeervergunn	HIfE8
b:part	l09"J
b:parti	LFP;X
b:participation	aHJK?
b:partir	;]AA[
b:party	5A3Xg
b:parvenir	_GR8A
b:pas	JBZ3Q
b:pass	(6w'B
b:passenger	BNIEa
b:passport	"<EjU
b:password	@BT>S
b:past	]Bg65
b:patient	R@D0a
b:pawn	aMBDF
b:pay	|A*"J
b:payable	m6")M
b:payer	bCI6D
b:payez	b:74I
b:paying	d=-BF
b:payment	kb""N
b:paynow	fEA5A
b:payout	3HAIl
b:payroll	7A?Om
b:pays	M:-2f
b:peak	>HCGi
b:penalty	cD:4H
b:pencill	>NC2p
b:pension	IO@PZ
b:pensión	BJFKa
b:people	3CQXW
b:per	ZUJ3I
b:period	@BZ@X
b:periode	EK7Gm
b:periodo	NE+9e
b:permanent	JM?Hc
b:permission	9HTOV
b:permit	.@~H)
b:permitt	=MQCa
b:personal	@G@Ac
b:pfizer	BDE>d
b:pharmacy	>FBHe
b:phil	?ONa>
b:phone	QB>UW
b:photo	BA5bP
b:photograph	3J9n?
b:piano	SFF;V
b:pick	2]BY[
b:piece	AKEKa
b:pink	bMGY:
b:pitch	TJmC1
b:pizza	BJBGc
b:plac	8>/Ya
b:place	I>^GJ
b:plakette	?Li@6
b:plan	GIqM3
b:plann	;[.7a
b:plant	;H:8l
b:plate	4D];S
b:play	KET;S
b:plaza	>KGDe
b:plazo	Q=7_I
b:please	[=Mc2
b:pledge	l=7A:
b:pls	aH@P<
b:plumber	DGC?b
b:plus	U<UGG
b:po	<CNA^
b:point	)<1Pn
b:police	?ORa9
b:policy	">nIC
b:poll	:F58q
b:pontoon	QJ?D]
b:pool	/AP3a
b:por	]@FYC
b:port	@GK:^
b:portal	;F7fK
b:portion	gI:=U
b:porto	^E6@L
b:portrait	?IA=h
b:pos	=N@Fj
b:position	>JXGU
b:possession	4CiAA
b:possible	iO@D:
b:post	E==T_
b:postal	@LbW@
b:poster	?JY]C
b:postmark	c>81N
b:pot	TFA<Z
b:potato	TKF>Z
b:pottery	@FIBa
b:pound	aJ?;G
b:pour	:7W^I
b:pouvez	<K_V;
b:power	J@_0K
b:practice	U@X;J
b:practis	EKbEA
b:pre	4CTcK
b:premier	eIIG=
b:premis	1En8>
b:premium	m3G2?
b:prend	>D]?J
b:prepaid	J?OVQ
b:prepar	0C5:x
b:prepayment	_J<FQ
b:prescription	ACU>V
b:present	GSt5:
b:presentation	ENJc>
b:president	=IAAf
b:pressure	CL@Db
b:prestaçõ	h?JJ9
b:previou	+D*A~
b:pric	0E90r
b:price	EG8#p
b:primary	ANAEf
b:primer	8KEDf
b:principal	YM6YJ
b:print	O;@9_
b:printemp	AL?[L
b:prior	bLAJE
b:private	EH?@c
b:prize	0F56u
b:pro	j=9@F
b:probation	DN:Hi
b:proces	aNDLC
b:process	4E7Av
b:prochain	I:4aH
b:produc	ALGMd
b:product	2Fh<>
b:professional	KLbK=
b:project	TB>B[
b:promis	NA2-a
b:promise	>Lo=1
b:promo	AL8Gj
b:promoción	5I3Co
b:promotion	>H0Dq
b:promptly	<NaXI
b:proof	7G1n:
b:property	Y</;a
b:protect	2Gl5@
b:protection	IFq;/
b:provid	iLHH:
b:prélevé	4pCH1
b:prélevée	8dFGB
b:prélèvement	lT8@7
b:prélèveron	aUHA6
b:prévu	J?9XU
b:próxima	7BP9^
b:public	4[9Ab
b:publish	:@=<n
b:publisher	:KACg
b:puede	NG9k.
b:pump	J@YQL
b:pune	KOFJa
b:purch	BNOOa
b:purchas	NCF?a
b:purchase	?=S<a
b:purchaser	hJ>C;
b:put	a3(]L
b:période	@KVIP
b:póliza	5DL;b
b:q	UH;:Y
b:quarter	Z9<1U
b:quarterly	;;YD[
b:quay	:J?Df
b:que	d>HJA
b:queda	7F=Em
b:question	?NTUN
b:questionnaire	;J:o0
b:qui	:J[BV
b:quid	eJ>5E
b:quimper	DKBDa
b:quiz	<GDEf
b:quot	9M>Hg
b:quotation	5F3<r
b:quote	[?.A]
b:r	ZA(@W
b:rabi	1AQbF
b:race	SE63_
b:raffle	:K:_X
b:railcard	DGdF=
b:rain	:J9>m
b:rais	-C<Xm
b:ramp	GNELa
b:ran	=J2Dp
b:rata	SG>BT
b:rate	W8W.N
b:rather	NKZT5
b:rating	aL<JL
b:raty	jCEA7
b:ravi	PMD8W
b:rawcliffe	WJ?AV
b:ray	BHV@V
b:raymond	]G9CM
b:rd	WV56N
b:re	LA1N^
b:reach	R9JRM
b:read	59<Ze
b:reader	CEb<B
b:ready	6M&Ve
b:real	aB?Z?
b:rebate	CD4;j
b:recall	?H8>i
b:receipt	RA(O]
b:receiv	F5+Ek
b:receive	FCO.a
b:reception	aNI?O
b:recevrez	AKGBd
b:rechnung	UH:DU
b:rechnungsbetrag	LEE?a
b:rechnungsdatum	6DBCi
b:recibido	3FAEi
b:recibirá	=MGDf
b:recibo	Y257Y
b:reckon	HKM<a
b:reconfirm	ANb=L
b:recovery	^M>@N
b:red	@Naa6
b:redeem	AAS2^
b:reduc	UJ_@@
b:reducción	eIDD>
b:ref	7DRBa
b:reference	PG?YQ
b:refill	;KM=a
b:refresh	;Gn:2
b:refresher	6GV=Y
b:refund	":+J~
b:refus	ZEg=2
b:reg	<JB<q
b:regatta	NHA?a
b:register	;3;bX
b:registration	_8V.F
b:registry	QK<WM
b:rego	C@d5I
b:rehearsal	PG:NW
b:reimburse	RI1B_
b:reimbursement	8L?@i
b:reiseversicherung	?EW?O
b:reken	:K>Al
b:releas	>A0:m
b:release	GH=@b
b:relevé	5>;6p
b:remain	[[T,B
b:remainder	iIK>7
b:remboursé	:L<?h
b:remind	TLdF8
b:reminder	.F1Rk
b:remit	mA**I
b:remitt	XC?=Q
b:remov	?CTGa
b:ren	>IVEP
b:rendez	OL>=]
b:rendre	OB5g4
b:renew	IMc8B
b:renewal	46g#O
b:renouvellement	?M=XR
b:rent	eI68M
b:rental	EX^L=
b:reopen	:D6;m
b:repair	%AC1n
b:repay	cI:<J
b:repayment	{4)41
b:repeat	DGW@V
b:replac	5DM9i
b:replace	YDP7S
b:replacement	aE1:X
b:reply	#@%Z^
b:report	B>BT^
b:request	Z7"dO
b:requir	P6m(<
b:reserv	9MKTY
b:reserve	=L@>h
b:residence	CHa>L
b:resident	2DO4_
b:respect	?O[ML
b:respond	@I@@a
b:rest	n>C'F
b:restart	8JE?l
b:result	3@D0p
b:resume	CKCAd
b:retail	ELEJa
b:retest	BMWe3
b:retir	AI;Bk
b:retirement	?FEJd
b:return	)8.m]
b:rev	>EBCf
b:revenue	XE<<T
b:review	"7"Wz
b:reward	GIEJa
b:reçu	3>C?p
b:reçue	9IY>U
b:riding	OJ>?X
b:rijbewij	EIlA3
b:ring	OG/bF
b:rise	L<?Ja
b:river	<JXXI
b:road	D>RLU
b:rois	FNJGa
b:roll	?HBZQ
b:roman	ALHEc
b:rond	WB@BT
b:roof	5@NHb
b:roofer	[KA@O
b:room	I<Sc@
b:rosslare	JNFCc
b:rota	5H8W^
b:round	Q@*Ef
b:route	FJ6Hk
b:router	?JC^M
b:row	aJP>F
b:rs	^K-@Q
b:rsvp	8B4gD
b:rt	AICFf
b:run	N3VLM
b:runn	9KRG^
b:runs	@K^*N
b:règlement	mB7><
b:régler	pB/2=
b:régulariser	bMEH>
b:réparation	bMMN>
b:résilié	<F>Fd
b:rückzahlung	7IJLi
b:s	R6]]:
b:sacco	kE>F5
b:safe	W>X=I
b:safety	<Hg@;
b:said	eH8MA
b:sail	@?[7M
b:sailing	HNGLa
b:salari	DMDNb
b:salary	@R,@h
b:saldo	Q?6;]
b:sale	2A"9~
b:salt	<L<Z[
b:same	PJ6Oa
b:sampl	FJB=d
b:sample	@G:Y_
b:sans	cDCZ<
b:santé	AL7]]
b:sarà	8H;Ck
b:sat	?9<cM
b:satellite	CLaMB
b:saturday	Y::YI
b:save	7IAEl
b:saved	8[BHY
b:saver	8GfAA
b:saving	D[B7[
b:saw	:L=Gm
b:say	W[@a8
b:saying	9NGHh
b:says	Y7SXA
b:scadenza	Qa^-4
b:scaffold	2F9:q
b:scan	0B.Uf
b:schedul	V[.1J
b:schedule	Y2<c=
b:scheme	7CJ8h
b:school	A8RG]
b:school's	VL=AW
b:scout	MJO>Z
b:scrap	SK=CT
b:screen	:EQXU
b:scrutineer	:M=k5
b:seal	2@VGT
b:search	>H9?i
b:season	C9aGO
b:seat	lF3X<
b:second	~7#"8
b:secretary	TCIa<
b:secur	PIV?M
b:security	IHK@^
b:see	a8T"I
b:seed	GA@5g
b:seen	HF8:l
b:seguro	JGL3a
b:seit	7C4=o
b:self	^M<BV
b:sell	5CL8e
b:seller	>F;;i
b:semester	QL@[I
b:send	F7:hG
b:senior	WCV9L
b:sent	3=)Yo
b:separately	JNKEa
b:sera	"h%%a
b:seront	LHD;a
b:serv	,D@Pl
b:servic	/>OJ]
b:service	H/U@X
b:será	8JR?X
b:session	L;CaI
b:set	_50-[
b:settl	QA5'f
b:settle	~@'%)
b:settlement	nA7<8
b:setzen	aFKMC
b:seven	_GK?I
b:sewer	NI9A[
b:sg	KO@Mb
b:shall	FQU3V
b:shar	7A.Zj
b:share	R=K6U
b:she	*IOQa
b:shed	0KeHS
b:sheet	:J;hH
b:shelf	6I7eO
b:shelv	ANKKa
b:shift	NGR;U
b:ship	Y93=S
b:shoe	:DE_U
b:shop	O8R-a
b:shopp	UL@>W
b:short	:MWDX
b:should	F=@XX
b:shout	7J<cL
b:show	QD8Ec
b:shown	A@8>n
b:showroom	HO;Lg
b:shut	S<ODR
b:si	R6>cD
b:sich	%CUYW
b:sick	?MaN[
b:side	7I89q
b:sig	?KDGb
b:sign	<<?dV
b:signature	):MEa
b:signé	?LBaN
b:sim	@MNJX
b:simply	LO>Mc
b:sin	_E;;J
b:since	"A7A~
b:sind	_I5UE
b:sing	;KA@j
b:singapore	2G9_L
b:single	@[UJH
b:sit	ZL99^
b:site	HGg:A
b:sits	QJB7]
b:six	K:?^O
b:skip	C@T<^
b:skonto	dMEK=
b:slip	KGXn(
b:slot	.F6Zf
b:small	6G9Cr
b:snow	ON>Da
b:so	iESB:
b:social	5GAEi
b:sofa	TH;B]
b:sofern	OLV@P
b:soit	rE1Q*
b:solar	>J:Ih
b:sold	)B,-~
b:solde	?JEHb
b:solicitor	/D:7r
b:some	?KC>g
b:someone	>NAHg
b:someth	6MWPT
b:somit	LGeA>
b:somme	W[64I
b:son	8Eg9L
b:sonntag	@JABe
b:sont	FKAAa
b:sorry	VF7=U
b:sort	VJ:9Z
b:sous	[MXI@
b:souscrit	FMBIb
b:south	VJA?S
b:space	HNdH<
b:spare	7H:8m
b:special	:J4?q
b:speed	IK8Eb
b:spend	*?dIS
b:spent	O?f68
b:split	aLLO@
b:sponsor	=G9[_
b:sport	KE>9e
b:spot	WMa>H
b:spread	d=@KG
b:spring	U;93]
b:spätesten	P:[CK
b:square	QJF?U
b:staat	3F8:s
b:staff	6>?Kh
b:stair	BMDaD
b:stairlift	?JSET
b:stairwell	7FOBa
b:stall	.IS?Z
b:stamp	a?]8=
b:stand	O8KNP
b:start	<A<Kh
b:state	JB[>P
b:statement	2B-I~
b:station	/H=Xd
b:stationnement	;IGIg
b:statu	8EdAJ
b:stay	I:W-X
b:steigt	@HBDf
b:step	XH;_<
b:sticker	<@d8K
b:still	_<>NI
b:stitch	9E:<m
b:stock	=H5Dh
b:stood	AM?]S
b:stop	M6iT5
b:stopp	.E[I]
b:storage	;@fX?
b:storey	MNBLa
b:street	#?HPd
b:strike	2B1Az
b:string	:H[GJ
b:stub	]JMR:
b:student	87a*[
b:studio	TE^4A
b:study	HNdF=
b:su	BFlFC
b:submission	?J9j6
b:submit	9J=cO
b:submitt	@E6bO
b:subs	[C[;D
b:subscription	GVu0.
b:such	RJ;B[
b:suite	9K@Jk
b:sul	8E@Hj
b:sum	nZ9%:
b:summary	6@7Fr
b:summe	V?B:R
b:summer	M</_Y
b:summon	;M;[Z
b:sun	6@0aN
b:sunday	_9)RS
b:supper	3C:Nj
b:suppli	GNcG>
b:supplier	GJ<8a
b:supply	=J58t
b:support	<Cd9F
b:sur	DZDd;
b:surcharge	cE99F
b:sure	nLA68
b:surgery	SF61a
b:survey	?J=dN
b:suspend	9IJCa
b:swap	NC4[R
b:sweep	;LHAh
b:swept	ELELa
b:swim	CMR=X
b:swimm	>HI=b
b:switch	"<aUS
b:syndicate	F@HA_
b:séjour	AFY@O
b:t	QAY@H
b:tab	hJBC;
b:table	HE6ZT
b:tablet	@EZ]>
b:tag	.^c?@
b:tagen	XK>DP
b:take	]V5?O
b:taken	Ld88S
b:taking	V>7[G
b:talk	-FN:j
b:tank	W@_O9
b:tanvi	?IZEM
b:tap	QHG@Z
b:tard	U?MPJ
b:tarif	9FEGe
b:tariff	7Ac:G
b:tarjeta	Q=l@,
b:tarn	<JB_J
b:tast	6D<=n
b:tax	S;L5W
b:taxi	KDZ9P
b:tb	;I[FW
b:te	Y:2-W
b:tea	CI<YY
b:teacher	9ILVX
b:technician	=G<@i
b:technique	@La>B
b:teilbetrag	O9BDU
b:telephone	H?9>^
b:tell	"DVs6
b:temporary	1Hc8L
b:ten	@9V2b
b:tenancy	6>h;J
b:tenant	6;Ca_
b:tenant's	<F[;S
b:tenth	jJ7?;
b:term	O<_5L
b:terme	FJlD5
b:termin	Y=31U
b:termina	LBS8Q
b:terminat	/;s18
b:terminate	6AfS>
b:termine	@@X?Q
b:terminer	iDGC7
b:terrace	;I>WU
b:teruggaaf	=LMOc
b:test	";FOf
b:tetanu	FHS>a
b:text	2FT_G
b:than	W@IWF
b:thank	J>.;h
b:that's	h=_B(
b:theatre	6EO?a
b:their	J?)aY
b:them	K<aSD
b:then	L/)^a
b:there	=>ODe
b:there's	DH88i
b:therefore	a?J@I
b:these	Y<Z>@
b:they	A;dHB
b:they'll	7HNk4
b:they're	dIP[4
b:thing	@IPd?
b:think	9L6p=
b:third	oB-U7
b:thirty	VH_>;
b:thornaby	FG?Fa
b:those	bBOCB
b:three	e=G0I
b:through	L7h2E
b:throw	>NDIg
b:thru	36_5P
b:thu	;FA[U
b:thur	HA2/f
b:thursday	Z;ISF
b:tick	^N?[9
b:ticket	/<YPT
b:tiene	RFR=L
b:til	:J_AR
b:tile	?NZ<S
b:till	L7]9M
b:time	gG9IH
b:timesheet	<GB_O
b:timetable	7E4<o
b:tine	JMFIa
b:title	<H8:q
b:titre	<GS=V
b:to	L=VYK
b:tod	GO@Mc
b:today	JBW4Z
b:together	UPa<:
b:told	CH1Lj
b:toll	:aOUL
b:tomorrow	QF>;]
b:too	IC;aN
b:took	.Ca7^
b:top	PbF1I
b:tot	?2PKZ
b:total	U/:7X
b:totale	Ta:D6
b:tour	3G6;s
b:tourist	OLaJ=
b:tournoi	;G:?h
b:toward	5IVcI
b:town	MD5Ha
b:toy	VL>VJ
b:tractor	aF;MG
b:trade	>Da6K
b:train	7D[/Y
b:tram	<INF[
b:tran	<G?Eg
b:tranche	fG8H>
b:transaction	IC8:f
b:transfer	_8N(P
b:transferr	BF=De
b:travaux	DMEFc
b:travel	;;aBQ
b:travell	BH<<h
b:treasurer	_?L2J
b:treat	1ID;i
b:treatment	7EP^J
b:tree	:E@ZT
b:trial	K:W6O
b:tried	?MKMe
b:trimestre	UA@CR
b:trip	<>ZGQ
b:trout	NL9@d
b:truck	9G8Bi
b:trust	LI_;J
b:truste	XLC@P
b:try	a968L
b:tu	HHs;*
b:tue	:D:bL
b:tues	dD8[A
b:tuesday	F:?aR
b:tuition	hIB>@
b:tuned	5KILk
b:tuo	=GV;S
b:turn	XBW/M
b:tv	:K;Cj
b:twelfth	S]YC5
b:twelve	?G_CL
b:twenty	NL]=J
b:type	8?8Ap
b:typed	FMFAa
b:tyre	?GRAW
b:u	a5>FJ
b:uitbetal	7A=Gm
b:uiterlijk	c4BV6
b:uiterste	V;<@P
b:um	YBYN4
b:umlage	dMNN<
b:un	CJZ@N
b:und	U>Q7O
b:under	V9W*L
b:une	?MA[S
b:unfit	NN@Ma
b:unit	:?bHL
b:university	7D]BQ
b:unles	v[c*"
b:unpaid	h7,5F
b:uns	;D[e*
b:unser	FIW=V
b:until	>8gJK
b:unus	;J@^[
b:updat	6BU?]
b:update	IA/W[
b:upheld	aMBFD
b:upi	KKB@^
b:upload	.K4w@
b:upon	aK[F>
b:upto	_@b76
b:ur	C=k8D
b:us	O<Ic@
b:usage	CK>Eh
b:usd	WDQ;M
b:use	?6iEI
b:used	">f,a
b:user	FL=Dc
b:using	5Jb<Q
b:usted	fDE8G
b:usual	^?>DK
b:usually	CMF?a
b:utbetalinger	4FHEj
b:utbetalningsplan	6IJIi
b:utrecht	@E=@g
b:uw	&%lNG
b:v	GA?XY
b:va	<FK[M
b:vacacion	:K9:i
b:vacat	<Kg9B
b:vacate	=NdN:
b:vaccination	3>Xi?
b:vaccine	?KDJg
b:valable	8@]5R
b:vale	<ESTN
b:valentine's	CKDBb
b:valid	+:d9Q
b:validity	65pE3
b:validité	=Hf==
b:valley	<H;Di
b:valuation	5D6_X
b:value	:=G[Z
b:van	=7SM^
b:van's	>MaGK
b:vashti	fEIJ:
b:vehicle	9AjL<
b:vence	WEl:,
b:vencimento	P[8DB
b:vencimiento	ZS^62
b:vente	CMAFd
b:verification	KOBGd
b:verliert	HJbJ>
b:verloopt	:A^:K
b:verlängert	=K]>Q
b:vers	;E=WZ
b:versare	jGBG7
b:versement	M;<6a
b:verser	lJ@G5
b:versicherungsbeiträge	aIJJ=
b:versé	8C@Di
b:vertrag	9@Y?N
b:vertragsende	;A^=F
b:very	FA<h6
b:verzoeken	bLKE>
b:vest	BOAMd
b:vi	=F7<q
b:view	:IB=i
b:vigor	=FL=]
b:village	4GaQL
b:virement	1?;?r
b:visa	MGM4Y
b:visit	7;JDm
b:void	8>hMB
b:vom	7CA<s
b:von	TKR4N
b:voor	Q3BbC
b:vor	XC4>X
b:voraussichtlich	7G_DO
b:vorauszahlungen	nHJB2
b:vos	T:6_H
b:vote	"G;oU
b:voting	:H8El
b:votre	5Qh?H
b:voucher	2C8On
b:vous	K.TUJ
b:voyage	=LTHV
b:válida	1>a9N
b:vóór	@/Uh4
b:w	G:KbE
b:wage	V18SQ
b:wait	RD>G[
b:waiv	TNGa8
b:walk	.Ja<K
b:wallet	aAF?T
b:want	f;KW1
b:war	WG?EQ
b:ward	;C7>l
b:warehouse	CNHGc
b:warranty	);u*8
b:was	#A.@~
b:wash	=FR:a
b:wasser	aDC?C
b:waste	B=K>d
b:watch	:CJ7b
b:water	MST0N
b:wattle	HK=Ad
b:way	;Z3P]
b:we	aM0<Y
b:we'll	Ok#DO
b:we've	;@QVU
b:website	SLeE7
b:wed	W@/h8
b:wedd	NC:K^
b:wednesday	RA:XP
b:weds	SG?b?
b:weekend	4D.7w
b:weight	?KFDd
b:welcome	<I2^Z
b:well	6]X9Q
b:wenn	kDW9,
b:went	5@2Au
b:wer	RG:XM
b:were	>F93u
b:what	Sj%^7
b:when	wJ1;?
b:whereof	CMFGb
b:which	VOI^@
b:while	8MQBa
b:whitlock	<DAHh
b:whole	VIU:N
b:whose	pLAA1
b:wie	EUP4T
b:wij	d=)V@
b:will	7ZR3a
b:wilt	MKDZ@
b:wind	;FX?P
b:window	H?L0a
b:windscreen	RJi>6
b:winter	T=;3a
b:wiped	:HaCM
b:wird	;_F0Y
b:wire	aJLNA
b:wish	XMaQ0
b:withdraw	DB7i@
b:withdrawal	iC;H=
b:withdrawn	K?VAR
b:withhold	KMX8X
b:within	N>.Q[
b:without	^5/^M
b:witnes	?LBFf
b:woche	bL@>C
b:wochen	fGa:/
b:wohnung	?JWGR
b:won	=MBGi
b:won't	E=P)a
b:wordt	V<-7a
b:work	';[.g
b:worker	;KTEX
b:workshop	:J>Ag
b:world	CMEBc
b:worm	AE>XV
b:would	]?5NM
b:wren	KG<?b
b:writ	,JZb8
b:write	+INk=
b:written	E@AVY
b:wrong	0L9nK
b:wrote	5L9Bt
b:wurde	8D8;n
b:wurden	BKGEa
b:wypłaty	6FGEi
b:x	7EX9Y
b:xx	RTF?O
b:y	A<NTV
b:yard	HL7Hf
b:year	NIh@A
b:year's	?<PRU
b:yearly	X=R7L
b:yellow	>KZ]@
b:yes	;L8If
b:yet	=NRPQ
b:yo	;BM=^
b:york	dDLJ>
b:you	I?fIN
b:you'll	1:V*n
b:you're	Q;Xc9
b:you've	TW=aF
b:your	=CxHC
b:yourself	ZG:[<
b:yr	HQbU9
b:z	YEC@N
b:za	4D8^T
b:zahlbar	g8#(G
b:zahlen	^B84U
b:zahlung	cB/9L
b:zahlungsziel	i=BB8
b:zaterdag	BHD>f
b:zeit	ZJYK@
b:zeitraum	MG4Dc
b:zero	]J_J8
b:ziehen	Pg>@4
b:zinsen	<NHDe
b:zone	BE]4U
b:zu	mC28@
b:zum	G=LUS
b:zur	8?6Xc
b:zusätzliche	CLMOa
b:zwei	iCA/D
b:{x}	L@dBQ
b:¤	jW/1P
b:ª	VI?BS
b:º	KMAb>
b:à	cEWY0
b:è	QFO9S
b:échéance	SRM5M
b:été	;<7>r
b:über	4DGCi
b:überweisen	a<5+[
b:überweisung	S>4.a
b:überwiesen	E=JNf
bb:# #	5?R:l
bb:# %	PBR1T
bb:# .	>7XYM
bb:# :	a<l<7
bb:# a	WYY0@
bb:# abc	;H[DK
bb:# actual	HMJLa
bb:# al	6L;aF
bb:# am	9?ga=
bb:# and	a@CLH
bb:# are	[LcB5
bb:# arriv	DMEJa
bb:# as	UN@KX
bb:# at	VGT@J
bb:# b	"<aOK
bb:# back	DF<,j
bb:# before	bC&UD
bb:# bill	/KXJW
bb:# bis	?MD[V
bb:# bought	@KCMe
bb:# by	wI%;:
bb:# cad	CLJNb
bb:# can	PMgH3
bb:# card	:FSJY
bb:# cash	>ILMf
bb:# charg	06BKr
bb:# check	9KGKh
bb:# come	WX:JH
bb:# credit	3HDKp
bb:# date	@H3As
bb:# dated	:NJNj
bb:# days	^;UL>
bb:# de	:JBMh
bb:# delinquent	aKIM?
bb:# dob	DL<Kh
bb:# dollar	iH02I
bb:# drop	:J?Ai
bb:# du	AMHMb
bb:# due	Y91TI
bb:# e	V9Ja?
bb:# each	NZD=O
bb:# easypayment	eKNO;
bb:# ends	@MiI8
bb:# eur	g?3/D
bb:# euro	Pa,1U
bb:# exp	@EBIa
bb:# expir	6FdIC
bb:# fall	^BXH<
bb:# fecha	=KBAj
bb:# finish	IOaNA
bb:# first	;LDNf
bb:# fitt	DNAJa
bb:# for	YLI/N
bb:# from	WdD<?
bb:# gb	@KaBD
bb:# goes	M=4F_
bb:# h	WHO3N
bb:# has	[K77P
bb:# have	:NQGW
bb:# hrs	:HX^D
bb:# i	4KDIl
bb:# if	^I>6L
bb:# in	FH3WZ
bb:# interest	5MKOk
bb:# is	{PB7.
bb:# issu	=LVE[
bb:# issue	:OJOg
bb:# km	=NJLe
bb:# ksh	hF<I;
bb:# kwh	BLAKa
bb:# kč	cF;D?
bb:# l	KH6@a
bb:# last	OC+dF
bb:# leav	bH[I4
bb:# left	PH:I]
bb:# mile	?NZJK
bb:# minut	EMHJa
bb:# month	A0p4=
bb:# more	;KaHU
bb:# must	WG3/U
bb:# nd	J]C=P
bb:# need	cMJI>
bb:# next	Q=iD6
bb:# no	_J<;L
bb:# not	BNDKa
bb:# notice	BNHKb
bb:# now	aLIO@
bb:# of	MTO/Q
bb:# off	XH6DT
bb:# on	[o=L8
bb:# op	R8;GR
bb:# order	=K@Ij
bb:# out	e:<IA
bb:# p	GJa9H
bb:# paid	:D2Hm
bb:# payable	HC>A^
bb:# payment	qAJJ1
bb:# per	aCWG@
bb:# please	dMMJ<
bb:# post	=NEHh
bb:# pound	fMHA<
bb:# previou	AOONa
bb:# r	9KQH[
bb:# reach	?DYD^
bb:# receiv	&GIG~
bb:# rent	6MHMk
bb:# return	EMGIa
bb:# room	>KFKe
bb:# s	OE1XR
bb:# sat	QF@>V
bb:# setzen	aFKMC
bb:# shall	=CMGa
bb:# should	AJ@Y[
bb:# so	J_R4H
bb:# st	OV:aG
bb:# stand	MN:Hb
bb:# start	<K]IK
bb:# still	NJ=JX
bb:# tagen	XK>DP
bb:# taken	6AMMl
bb:# tb	?MaNV
bb:# th	IX(8a
bb:# that	.KHIs
bb:# the	PF=aL
bb:# this	7I?Il
bb:# through	bI57G
bb:# till	=I=Ik
bb:# to	p7"K@
bb:# total	<KNLd
bb:# toward	:NMaG
bb:# until	DI6Ag
bb:# up	lM@C3
bb:# usd	dMNM=
bb:# valid	HM;Je
bb:# vom	CI?He
bb:# want	fIOL=
bb:# was	I>7Ec
bb:# week	NFLe@
bb:# went	>K>Mf
bb:# were	3LMKm
bb:# which	OC9=]
bb:# will	NTB;R
bb:# within	=K?@g
bb:# wordt	rHFL,
bb:# x	@JWGS
bb:# year	"Cf:I
bb:# your	:KeJA
bb:# yr	<9iA8
bb:# {x}	;>j>H
bb:# ¤	]G**V
bb:# ª	VI?BS
bb:# º	KMAb>
bb:% #	:NBMh
bb:% fixed	@NVLN
bb:% from	GN<Ng
bb:% off	SI3Da
bb:% ¤	7MaOH
bb:. #	T<a=F
bb:. bis	<M8aM
bb:. by	SMC]9
bb:. date	@K;Eh
bb:. on	VMc?;
bb:. ¤	];ACM
bb:: #	RAW:N
bb:: clos	6JfC?
bb:: date	@LYHN
bb:: del	WJ:=S
bb:: friday	:MB<n
bb:: from	4HgAA
bb:: in	WLaE<
bb:: invoice	3MJGj
bb:: it	;MkH7
bb:: last	2?HCm
bb:: mr	DLEDe
bb:: mrs	GLGAa
bb:: must	JK_U7
bb:: next	N?UQH
bb:: no	0I:3u
bb:: on	?HEJh
bb:: our	?NEDc
bb:: pay	WH<CN
bb:: saturday	4I<YV
bb:: the	HZD(Z
bb:: thursday	COF@g
bb:: to	CKZa>
bb:: town	<KKCg
bb:: tuesday	aMGEA
bb:: we	CYB<Y
bb:: you	dCX,;
bb:: your	d7aN,
bb:: {x}	SDk88
bb:: ¤	XN,9N
bb:; pay	dOIL<
bb:; the	T@^6D
bb:; we	VJ=@Q
bb:; your	EMFDa
bb:a #	LFX3O
bb:a c	a=@DE
bb:a card	fOH:M
bb:a check	cI85N
bb:a cheque	iGA2D
bb:a copy	BMTc7
bb:a credit	HOFLa
bb:a ee	ILHCa
bb:a free	KM9Fi
bb:a friend	?Ma=K
bb:a head	bKAGF
bb:a little	5KU=e
bb:a m	:L[>M
bb:a member	SK]@C
bb:a month	L^XG?
bb:a new	F?R6Y
bb:a partir	DLABb
bb:a payment	p?DC2
bb:a photo	?N=h:
bb:a review	=NB_N
bb:a second	aIHID
bb:a table	CNIf;
bb:a ticket	ALN;^
bb:a week	cAGEB
bb:a été	;<8@p
bb:aan m	=LMOc
bb:ab #	@F8Ih
bb:ab :	0gQB=
bb:ab dem	<D:Gh
bb:abc #	;H[DK
bb:able to	NL[7J
bb:abonará ante	<KGFd
bb:abonnement est	=FKF]
bb:about the	2LAaS
bb:about to	BNaIC
bb:abrechnungszeitraum :	GN@Jg
bb:abrechnungszeitraum {x}	JM@H_
bb:abzug bis	bJDFA
bb:accept by	:LbT7
bb:accept until	]L=a9
bb:acces to	GNhC9
bb:account #	BBHLe
bb:account :	-?5Zm
bb:account and	Ha?IG
bb:account are	:KK_O
bb:account before	SLT8R
bb:account by	S3P"[
bb:account ending	L;KL]
bb:account for	J?9Ab
bb:account from	XbHK5
bb:account no	AMa@A
bb:account number	fMGJ;
bb:account of	>KLMb
bb:account on	XW)<L
bb:account to	^G:AO
bb:account was	?FLNd
bb:account will	BFWb6
bb:account with	[=DJM
bb:ach deposit	8KOOh
bb:actual read	HMGIb
bb:add it	eMGI<
bb:added on	@JJNb
bb:added to	JE?H_
bb:admitt :	HMDJb
bb:af op	BFaEC
bb:after #	>O<Ek
bb:after your	:HGGa
bb:again from	CLH<j
bb:again on	XS.&U
bb:agm :	?MLFc
bb:agm on	ZLB?O
bb:agreement come	HMeJ;
bb:agreement dated	DK@Jh
bb:agreement for	DMeK;
bb:agreement is	BJ>Ih
bb:agreement made	KNGAe
bb:agreement sign	;I7Ep
bb:agreement you	5LYGU
bb:ahead of	aHABF
bb:ahead which	ONC]>
bb:allow until	>M?Ef
bb:along with	VHH<R
bb:also bis	eLD@>
bb:am {x}	_GGX?
bb:amount :	?JJNd
bb:amount due	ZAF;K
bb:amount on	aHJNC
bb:an die	PKB_<
bb:an end	7Ga<L
bb:an extra	XN@VF
bb:and #	5J9Fr
bb:and a	4K2Om
bb:and all	?O[HK
bb:and come	[L^C?
bb:and content	BK@He
bb:and end	IMaL9
bb:and ending	BNgM:
bb:and ends	FMaMB
bb:and expir	EOdL>
bb:and get	OOEa?
bb:and has	cOMM=
bb:and i	[K<GJ
bb:and is	pBC[-
bb:and it	PJF;a
bb:and it's	QObF;
bb:and labour	=LaEI
bb:and let	:NKdE
bb:and must	DM=Aa
bb:and no	iNCC8
bb:and now	8MfAV
bb:and on	iLME1
bb:and open	HNHIa
bb:and pay	gH55F
bb:and payable	aLML@
bb:and post	=ODf>
bb:and reopen	ENDGc
bb:and return	?MDUS
bb:and runs	JOgK9
bb:and send	2K7u-
bb:and should	PM9;d
bb:and tell	JO@_E
bb:and the	Y<_a/
bb:and time	HOIHa
bb:and two	:J>S_
bb:and was	FNHNb
bb:and we'll	ZB=a5
bb:and when	<aKLC
bb:and will	(BQ=m
bb:and work	KOaKB
bb:and you	XLR=H
bb:and your	GY@XR
bb:and ¤	jJJM7
bb:annual meet	7HE2o
bb:another #	=MT?^
bb:ante del	P8KaC
bb:any branch	VL@UI
bb:any day	SJ<8^
bb:any shop	gK>>;
bb:any time	YG7SN
bb:anyth not	TLX=K
bb:appeal by	<KGQV
bb:appear on	7LEEk
bb:appli from	FE9Je
bb:appli until	:Ih@>
bb:apply by	=LBBe
bb:aprè le	>KfC:
bb:apt #	KOBMb
bb:are #	bNDFE
bb:are as	AKLNb
bb:are due	NG6YM
bb:are entitl	?K?Jf
bb:are in	AIJ8a
bb:are made	@OMGa
bb:are off	COKDc
bb:are on	/JQaI
bb:are open	@M>^I
bb:are over	ZNXJ?
bb:are paid	cO]=2
bb:are to	?L?Ya
bb:are up	RLpD1
bb:arrear by	gMIC4
bb:arriv by	PJ?HX
bb:arriv on	3K<Is
bb:arrive by	P@.LZ
bb:arrive à	8Eb?E
bb:as a	HHrZ(
bb:as at	4G/C{
bb:as far	ANhG9
bb:as follow	?KKNd
bb:as from	8@ZIL
bb:as of	)C3F~
bb:as on	EL9Kj
bb:as you	LJ]@K
bb:ask for	VE;d;
bb:asked for	S@25X
bb:asked you	7OLMi
bb:at #	SBqU)
bb:at :	GMFDe
bb:at any	YH7]@
bb:at close	:K^JK
bb:at it	=KDYZ
bb:at least	@HWKX
bb:at midnight	KHaBB
bb:at mine	?ME_F
bb:at noon	_GJ3J
bb:at number	>OQFW
bb:at our	2MYMZ
bb:at the	fJ@Y;
bb:at your	GADDb
bb:au plus	U?MPJ
bb:auction on	ANDDd
bb:auf den	:BeC>
bb:auf ihr	@KCId
bb:aura lieu	@LF]I
bb:aus :	<JHLf
bb:auszahlung im	AJLIa
bb:automatic top	:a:JM
bb:automatically on	YD9LT
bb:automatically to	AIKNa
bb:autopay schedul	7gGJ<
bb:available from	HH0Fq
bb:available until	?LKE^
bb:avant le	H4M]H
bb:avez jusqu'au	YF=W6
bb:avise ante	=LBe;
bb:away from	9>CHi
bb:away on	LAaDF
bb:b #	LIHg9
bb:b .	:Hc@D
bb:b :	cMI;G
bb:b exp	FNjI5
bb:b f	7HIKi
bb:baby is	7HC1n
bb:back :	9FB]S
bb:back at	7KY[C
bb:back by	DC+[T
bb:back for	NMb=C
bb:back in	WLJ[>
bb:back on	Z:KCJ
bb:back the	?K2lB
bb:back to	?GBcO
bb:back up	<MKEf
bb:back with	=MBYR
bb:balanc payment	aINN@
bb:balance #	Z:>?S
bb:balance as	>JGOg
bb:balance at	3LCKo
bb:balance brought	FMLJa
bb:balance by	a:EFL
bb:balance due	iIF@7
bb:balance is	T_GM<
bb:balance on	#A@H~
bb:balance transfer	BNlN4
bb:balance was	?ONOc
bb:balance ¤	V;IKP
bb:bank account	1TXTU
bb:bank by	KB@Ka
bb:bank holiday	a?@AH
bb:bank it	pLKC0
bb:bank on	ba5?8
bb:bank transfer	BF;>f
bb:bank will	t>9H1
bb:bank within	9JMaX
bb:based on	LN>Kc
bb:be able	NL[7J
bb:be added	KA>E]
bb:be asked	dDDE@
bb:be at	CGR8]
bb:be back	LJ/Ma
bb:be bill	m>;N6
bb:be by	cLG?B
bb:be cancell	BKlL4
bb:be charg	Wu"A3
bb:be claim	>aMUD
bb:be clear	mL@@1
bb:be clos	4EFDd
bb:be collect	-Q<5g
bb:be credit	M9:Cd
bb:be debit	]V=HB
bb:be draft	?MKNc
bb:be drawn	d@BL@
bb:be exercis	CNAIc
bb:be finish	=H?@g
bb:be given	hMG?;
bb:be grateful	fMIF=
bb:be hand	=E<aX
bb:be held	9IE]O
bb:be here	fLC??
bb:be honour	_LMC<
bb:be in	^=L"W
bb:be includ	7ABLo
bb:be issu	@LYFU
bb:be left	YL9GT
bb:be lodg	UC.f/
bb:be made	ZF:IO
bb:be mail	7K=>n
bb:be no	JLGIa
bb:be off	7FW;c
bb:be on	>68lI
bb:be out	2Ba1W
bb:be paid	i?"2O
bb:be post	CK>Fe
bb:be postmark	aNHHA
bb:be present	Y?@LT
bb:be produc	CLINa
bb:be put	P>V]?
bb:be ready	=C<_P
bb:be receiv	gJ6N=
bb:be refund	>NFHd
bb:be releas	>JGMe
bb:be renew	9HaCK
bb:be return	=JAaN
bb:be sent	CD<aV
bb:be settl	gK85C
bb:be shut	>K:Kj
bb:be sold	ANBDc
bb:be spent	6Hg?A
bb:be submitt	FL<g6
bb:be taken	Hh4IH
bb:be there	MED=^
bb:be transferr	BF>De
bb:be used	+?h5J
bb:be with	EB'Kf
bb:beca de	AHHIa
bb:bedrag staat	=KKLd
bb:bedrag uiterlijk	cLHD=
bb:bedrag vóór	fKF<;
bb:been due	>N;Gl
bb:been on	FM8Ci
bb:been paid	SMZ^5
bb:been receiv	kOLC4
bb:before #	bMHZ7
bb:before christma	;IDCf
bb:before i	hLHH9
bb:before it	?K>@j
bb:before the	rE-"@
bb:before then	gNJD:
bb:before we	]L;QG
bb:before you	xH./2
bb:befristet bis	>FU6U
bb:began on	?H9Ak
bb:begin :	HJ>Ic
bb:begin on	.GNAh
bb:beginn balance	=KNPe
bb:begleichen .	aMNO?
bb:behandlung vom	JODNa
bb:beitrag #	?GFNc
bb:beitrag von	J?MNZ
bb:bekommen :	;MMMe
bb:below by	_LFW9
bb:best before	?GJ=]
bb:bestellen sie	EMDEa
bb:bestätigen wir	KKAIa
bb:betalen vóór	^C?<H
bb:betalplan för	hIJJ5
bb:betrag bis	^DA>I
bb:betrag wird	1aGJM
bb:between #	BLAHf
bb:between {x}	?KMC_
bb:bill :	CLCHf
bb:bill around	DKAKa
bb:bill by	_M=>H
bb:bill cycle	@GCKd
bb:bill date	CCV?Y
bb:bill dt	@MJMc
bb:bill due	9MHDi
bb:bill for	DNDLd
bb:bill is	4I>Jl
bb:bill of	aHDLD
bb:bill period	2H=Jo
bb:bill to	r@;H1
bb:birth :	IMEKg
bb:birth date	GKBHa
bb:bis #	DMILa
bb:bis :	bES-F
bb:bis spätesten	EHZ:Z
bb:bis zum	K=JXL
bb:bite #	aKMNA
bb:bitte bis	SD,m(
bb:bitte zahlen	iJE;=
bb:bitte überweisen	jIG=;
bb:bitten um	QG:_7
bb:blood test	EM?e;
bb:book #	BM<Ek
bb:book :	>J;;m
bb:book a	EO=;j
bb:book before	,L;3z
bb:book by	%Ge=a
bb:book day	DMECa
bb:book for	MC/YW
bb:book in	AM=k<
bb:book on	pJ593
bb:book with	=O]:V
bb:book your	HM@^G
bb:born :	LLGKa
bb:born on	EMELc
bb:bought on	ELCOd
bb:box #	4AO:c
bb:box is	<NkJ6
bb:branch by	UNJY;
bb:bring it	8KEaV
bb:bring this	MJ;;g
bb:brought forward	CKLHd
bb:buchen ab	3gGF<
bb:buchen den	c?MO@
bb:buchen wir	e@GN;
bb:bus pass	@LbJ@
bb:buse on	LLBIa
bb:busines on	aCQ@E
bb:but only	?LcW<
bb:by #	TDXh#
bb:by :	sD-FC
bb:by bank	AI>Af
bb:by card	@=:Bj
bb:by close	]I9CL
bb:by direct	/aI;T
bb:by fri	bLGDD
bb:by friday	TJSa9
bb:by half	dNIF<
bb:by monday	RNh63
bb:by our	aMCEC
bb:by paying	pKA>0
bb:by phone	iOK<7
bb:by sat	iOL@:
bb:by saturday	cNGL:
bb:by sunday	bOKI>
bb:by telephone	J?>@[
bb:by the	]6Q5M
bb:by thursday	KN_F@
bb:by us	3BN8f
bb:by wednesday	aMWG6
bb:by you	~F00)
bb:by your	<LDKh
bb:by {x}	@E/Jj
bb:by ¤	ELEOa
bb:c #	VDR5K
bb:cad account	CLJNb
bb:caduca el	,?a=J
bb:call for	]Ia9@
bb:call on	SJ?YM
bb:call us	6NZj1
bb:came on	CNHJa
bb:can ask	AOCd>
bb:can be	@6UHW
bb:can do	1H5Qe
bb:can get	ENCIb
bb:can give	XOL?U
bb:can have	=N9@k
bb:can hold	dK7;L
bb:can keep	?ML<[
bb:can only	5MWXN
bb:can pay	_N?KD
bb:can u	jNLB6
bb:can vote	<NGAg
bb:can you	YLZT(
bb:can't be	8Hq;1
bb:canada by	?Jc@=
bb:cancel by	BIYT9
bb:cancell on	JM@Lc
bb:cancell with	LKbM?
bb:car park	LNABc
bb:card #	]D1Ha
bb:card :	7FjA<
bb:card again	a@<GH
bb:card by	L2"Kc
bb:card ending	TXUH@
bb:card for	7ZQKQ
bb:card from	?@RHV
bb:card in	<MHKa
bb:card is	BMeCJ
bb:card on	fK)@E
bb:card payment	Oa?E@
bb:card runs	IMaNA
bb:card says	?DaFH
bb:card until	;GZ?K
bb:card valid	IJlG6
bb:card will	[dLN4
bb:card you	7JR]J
bb:care of	XH>>Q
bb:cargará en	VW<CF
bb:cargo :	GZ?=Q
bb:carri on	TKM5T
bb:carri out	?GIAa
bb:carte de	>HT:U
bb:cash on	:LILf
bb:cash or	iKDE8
bb:ceas on	INgM9
bb:ceas to	FKgH7
bb:cease on	<BZGL
bb:cease to	7Hv;*
bb:certificate for	>HXFM
bb:certificate is	CKb=C
bb:certificate laps	JLcG<
bb:certificate valid	JMhH7
bb:certificate will	?K?<f
bb:cette somme	WC=>Q
bb:chang on	XLaI<
bb:chang to	=J5?o
bb:change due	FL=a?
bb:change on	ALF:f
bb:change your	4FZd1
bb:charg automatically	AIKNa
bb:charg due	lIOM4
bb:charg for	8HDJi
bb:charg from	ABEMi
bb:charg on	Ri7H7
bb:charg paid	@IMOc
bb:charg payment	DEONa
bb:charg to	Kd,IF
bb:charge for	cE;EG
bb:charge of	;B9>m
bb:charge on	CLENc
bb:charge the	]_?G:
bb:charge up	=O_Y9
bb:charge {x}	AMANg
bb:check #	ZaKO7
bb:check account	AKLNb
bb:check at	aNJCA
bb:check by	nM>A1
bb:check date	<H=Ij
bb:check for	9L=?l
bb:check in	ML9Ak
bb:check on	fK8GA
bb:check out	3DX?T
bb:check up	:H8]Z
bb:check will	9IAHk
bb:check ¤	<HIOg
bb:chk #	GMFEb
bb:choir is	<ITAY
bb:choose a	@M;aP
bb:christma :	=KDBe
bb:christma do	6LHFk
bb:claim for	@MNZJ
bb:claim of	@IGIc
bb:claim on	AaLNG
bb:claim process	LK@Hb
bb:clas #	7Jl>8
bb:clas teacher	DM=aM
bb:class start	EJ?Ff
bb:clear by	}I71+
bb:clear fund	bOCJA
bb:clear it	SOEY;
bb:clear on	9IBDn
bb:clear the	ZNF^0
bb:clerk by	aOK8Y
bb:clos :	8L=>u
bb:clos balance	EIEKa
bb:clos for	MF32j
bb:clos from	ENBJd
bb:clos its	gL9C<
bb:clos on	89eKJ
bb:clos to	XL/9g
bb:close of	XEX9E
bb:close on	9EYh7
bb:co #	?LaFG
bb:coach leav	;MFIg
bb:code #	AN?aC
bb:collect #	a:F@J
bb:collect :	:?@:r
bb:collect from	I;=Ag
bb:collect it	A=BbU
bb:collect on	AiBA>
bb:collect the	fKHY5
bb:collect this	9gKE;
bb:collect your	3;BZa
bb:collect ¤	Df@MG
bb:collection plann	BDKJc
bb:come and	5JTM^
bb:come back	UKQ>L
bb:come by	eJ=.Z
bb:come down	XL6HV
bb:come for	LI:Ha
bb:come home	aLA?F
bb:come in	[KC>P
bb:come off	T;m46
bb:come on	"A+Yc
bb:come out	ZSA@G
bb:come to	;A^SF
bb:coming up	[N]I=
bb:commenc on	;JEKc
bb:commenc {x}	HNeN:
bb:commence on	:J<Il
bb:complet by	;Mc?P
bb:completion is	BNILc
bb:compte :	5cF?K
bb:compte le	UPC=N
bb:concert is	<LIIc
bb:conclud on	7Fj@;
bb:confirm by	BN=aJ
bb:confirm that	=L?Di
bb:confirm your	8L:Kg
bb:constaté le	@MIJc
bb:content will	BNMOa
bb:contract clos	DMbGA
bb:contract end	BJcM>
bb:contract for	INcN?
bb:contract is	?LeF?
bb:contract runs	KN8Fh
bb:contract with	5GLAa
bb:contrôle technique	@La>B
bb:correct at	@MFFa
bb:cough up	cNIL=
bb:could be	gMA?<
bb:could i	gONH:
bb:could you	hJ>8E
bb:county on	@NHDd
bb:coupon expir	DL?Kc
bb:course is	IM>Gb
bb:court at	^N?AK
bb:court fee	CHF8a
bb:court on	7J1aS
bb:cover :	?JVDP
bb:cover from	?H@Fe
bb:cover on	O;aGI
bb:cover start	LJ7Jk
bb:cover stop	DNjK6
bb:cover to	>LlA6
bb:cover will	JMbK?
bb:cover you	>MBCa
bb:coverage begin	LL?Ka
bb:credit card	VI7HV
bb:credit on	;FCKi
bb:credit to	R?6;a
bb:credit ¤	V@FOY
bb:crown court	FN;YQ
bb:cs #	BMFHf
bb:cuenta el	UX?DG
bb:current account	F>FJa
bb:current licence	LNcO=
bb:current month	@JCLh
bb:current until	INgI9
bb:cut off	hF=@@
bb:d #	5@a<K
bb:d o	AJ3Hk
bb:d'ici au	eL>E<
bb:dagteken :	@GBEf
bb:daily until	FK<<f
bb:das geld	ZC7EP
bb:das guthaben	@JILa
bb:das jahr	fAFI9
bb:data :	ILDHa
bb:date amount	K?GMW
bb:date and	GNFGe
bb:date by	hO?E8
bb:date de	@J:Bm
bb:date description	:AGJm
bb:date due	zC.U"
bb:date filed	ELDEd
bb:date for	oBQc"
bb:date is	/CK>e
bb:date issu	FM@Li
bb:date limite	nC7D3
bb:date mail	CL@Hd
bb:date of	8CMHd
bb:date off	DODMd
bb:date on	>G^EG
bb:date prepar	IN@Jb
bb:date s	7I^EH
bb:date time	DNIIc
bb:date transaction	6HIIj
bb:date without	eMIE=
bb:date {x}	TIaHB
bb:dated :	9C;@p
bb:dated as	GMAKg
bb:datum :	2D9=r
bb:day :	"DO&k
bb:day after	Jb1ER
bb:day at	@M=7l
bb:day before	iL:7E
bb:day for	e=K_.
bb:day from	HOFEb
bb:day in	>ODEd
bb:day is	OCc7A
bb:day of	1:_-T
bb:day on	;N=aT
bb:day to	ZC:j-
bb:day up	ZM@CT
bb:day with	7JP4a
bb:day work	JM>Ic
bb:day you	@NVBU
bb:days :	U@5=W
bb:days ahead	aIA?J
bb:days and	;L^SM
bb:days before	Gc8@M
bb:days by	<IMKd
bb:days from	HKANa
bb:days of	VGN1S
bb:days so	NM:Aa
bb:dd :	V@DC[
bb:de #	[4S3E
bb:de cargo	UW>:I
bb:de emisión	?FA@c
bb:de estudio	AHHIa
bb:de facturación	BMBHe
bb:de la	HD_1P
bb:de nacimiento	FJDCd
bb:de nous	IIU[7
bb:de pago	fF=A>
bb:de paiement	bJCH?
bb:de validité	=Hf==
bb:de votre	SH_I@
bb:de ¤	mK=K6
bb:deadline :	V;<g1
bb:deal on	<K<Li
bb:deal with	GOBGb
bb:dear mr	lC@@8
bb:dear sir	CL:Jf
bb:debit :	3TLIY
bb:debit card	Z=aM>
bb:debit date	O^IG@
bb:debit from	a9LNI
bb:debit of	];JJJ
bb:debit on	_N9;E
bb:debit order	RgAH6
bb:debit so	d<IHH
bb:deduct from	[kDL/
bb:deduction date	lEEI7
bb:del #	LK8aB
bb:delinquent after	fA6G@
bb:delinquent if	dLIG9
bb:deliver on	CLBf>
bb:delivery on	EJ@Gb
bb:den rechnungsbetrag	cMLJ=
bb:deposit back	8OJCi
bb:deposit date	5LCLl
bb:deposit of	WK>7R
bb:deposit on	;KFMh
bb:deposit paid	?MNN[
bb:deposit receiv	:LMLa
bb:der betrag	V^<=@
bb:der rechnungsbetrag	;GGBf
bb:des famill	aHJK?
bb:des rois	FNJGa
bb:description charg	BELNd
bb:detail by	:MY_=
bb:di gennaio	BMDIb
bb:die lebensmonate	DMILa
bb:dies on	MCg;:
bb:diesmal am	@YEKM
bb:direct debit	"d4K^
bb:direct deposit	=FMLd
bb:disappear on	4@aZ?
bb:discharg :	DL?Bf
bb:discharg by	eLBA8
bb:discharge :	ENDFe
bb:disregard the	;NLKg
bb:do it	9L:_X
bb:do not	<N?Y[
bb:do on	cL>A?
bb:do so	]K[S+
bb:do the	8LXSP
bb:dob :	AG<Bk
bb:doc no	>NHLe
bb:done :	aM;FQ
bb:done by	LK2[R
bb:done on	8EiA?
bb:door by	aOD?O
bb:door is	@M7Kj
bb:door m	eMNO;
bb:door on	CHALc
bb:door open	DOJKa
bb:dose #	=LF_K
bb:down as	GNaLA
bb:down for	bL4GG
bb:down on	0EaER
bb:draft on	?MKNc
bb:draw is	9MHEk
bb:draw of	EOIMa
bb:draw on	EMHMa
bb:drop in	ANL7j
bb:drop it	NM<[N
bb:drop off	KGa;L
bb:dt .	eIFA:
bb:du #	:LCJj
bb:du {x}	JFQ@S
bb:due :	VNRg'
bb:due after	hJBK<
bb:due around	@K>7h
bb:due at	fK=;G
bb:due back	4G;k>
bb:due before	>Gf%R
bb:due by	F^b;L
bb:due date	z2"57
bb:due dt	aDC<G
bb:due for	:AXEU
bb:due in	?B:Pa
bb:due no	DM_:T
bb:due on	[1"UP
bb:due the	kNJE6
bb:due to	">W,y
bb:due {x}	,>=<w
bb:due ¤	eNPO<
bb:e .	V_O@?
bb:e f	XF9DT
bb:e mail	6CTWW
bb:each month	5e:FQ
bb:each of	cFHM@
bb:each on	b=JLA
bb:each to	cKG:E
bb:early bird	@LBHg
bb:early on	<KAMh
bb:easypayment for	eKNO;
bb:ee ee	EIFAa
bb:effect from	8DYCQ
bb:effect on	8IaEJ
bb:effective :	GM>Ii
bb:effective date	_G"GT
bb:effective from	HK>Nc
bb:effective {x}	KMrK-
bb:eingegangene gebühren	5EIJk
bb:einlösbar bis	=Fb=G
bb:el día	G@[FQ
bb:el importe	Oa>9K
bb:electoral roll	HLEAc
bb:emisión :	AJECd
bb:empiezan el	EKAAa
bb:employment :	ELCJb
bb:en la	EI:[P
bb:en met	OBXW@
bb:en su	ZV:BC
bb:en vigor	=FL=]
bb:end :	9ILCY
bb:end date	1Bs?2
bb:end of	f?^93
bb:end on	CE]?J
bb:ended on	9G->u
bb:endet am	6<W6S
bb:endet mit	AG]]5
bb:endet somit	@JiI5
bb:ending balance	=IHOf
bb:ending charg	@IMOc
bb:ends :	CFW:L
bb:ends at	;J[;O
bb:ends on	">]0Q
bb:ends when	@JOFZ
bb:ends with	CMiK7
bb:entitl to	>L>Jg
bb:entre le	:K?UW
bb:entro il	[?N_&
bb:envelope by	aMIR<
bb:erfolgt bis	>NGIa
bb:erhalten für	DMILa
bb:erlischt am	DFgF7
bb:est valable	EKhD:
bb:estimat delivery	EI>?a
bb:estudio concedida	AHHIa
bb:et le	VK>WJ
bb:eur #	aNIBB
bb:even with	CL[<P
bb:every day	FOELa
bb:exam :	GMDf>
bb:exam is	4JD9l
bb:example is	JOjI6
bb:example was	MOALa
bb:exchange rate	<K5Fj
bb:exigible le	d@;HA
bb:exp .	:?QAU
bb:expect it	CLC?a
bb:expect to	,I05z
bb:expens claim	@KMM_
bb:expir #	8H]FG
bb:expir :	W@a8<
bb:expir at	7M^MI
bb:expir end	HNaN>
bb:expir on	">j6F
bb:expiration :	AGk=7
bb:expiration date	9Bg@>
bb:expire le	AJO;V
bb:expire on	+;WaC
bb:expiry :	;DS;S
bb:expiry date	5>y<*
bb:expiry of	BLoK1
bb:expres check	GKGHa
bb:extraction on	ELFKb
bb:f ¤	>KLMc
bb:facturación :	BMBHe
bb:facture du	IIEIa
bb:facture n	AMHMb
bb:factuur #	FKELa
bb:faire parvenir	gJE@>
bb:fait à	?G98j
bb:fall away	2LaLQ
bb:fall due	qGN6/
bb:fall on	b?-?H
bb:fall to	dOLN=
bb:far as	ANhG9
bb:fare #	WJ>KX
bb:february and	;N]GK
bb:fecha :	:ICDj
bb:fecha de	HN<WS
bb:fecha límite	jDFF6
bb:fee due	2I@;m
bb:fee for	=MACg
bb:fee from	RKE@Z
bb:fee letter	=NLNe
bb:fee must	iNGB7
bb:fee of	DKCFa
bb:fee period	;MEMg
bb:fees for	dIJL>
bb:fees on	aG=HJ
bb:fell due	=G8<j
bb:fest :	aFKMC
bb:file :	>EIH_
bb:file form	VNF=O
bb:file your	>MIK_
bb:filed :	ELDEd
bb:filing statu	CLCMc
bb:fill in	COIe;
bb:fill on	8KLOh
bb:fin le	7>Z7Q
bb:final balance	^_DD6
bb:final bill	:MIGf
bb:final date	mK@J5
bb:final day	CAV:T
bb:final instalment	ME=H]
bb:finanzreport nr	EJDLb
bb:findet am	CHFBb
bb:fine of	hMDB9
bb:finish :	aDVEC
bb:finish by	8C(7w
bb:finish on	@>n<;
bb:finish up	<MTET
bb:first aid	?JHFa
bb:first collection	JeJM6
bb:first day	CB*Re
bb:first instalment	cFNN<
bb:first lesson	;GC^T
bb:first match	:LH;m
bb:first of	eY?F>
bb:first on	Ib>GJ
bb:first one	fIGA?
bb:first payment	Q1<CX
bb:first quarter	aEMMA
bb:first register	@FEFa
bb:first time	OY<HR
bb:first ¤	^9?IM
bb:fiscal year	GNAMb
bb:fixed for	EM@Eg
bb:fixed term	EKcH?
bb:fixed until	:KUEQ
bb:flat #	<KMC_
bb:flat on	<MFLe
bb:flower rota	EOJd;
bb:flu clinic	IPLg9
bb:fly home	CO8aN
bb:fly on	<L8Aj
bb:follow .	AKLNb
bb:follow by	9J>:k
bb:for #	?<ZQR
bb:for :	-GVh;
bb:for a	BDLcI
bb:for all	:aYG@
bb:for an	7NEVc
bb:for another	9MZ>S
bb:for anyone	>KDAg
bb:for beginner	HKC>e
bb:for by	CMB;b
bb:for collection	=A[Ca
bb:for delivery	7K=<j
bb:for fees	aNJM?
bb:for four	ALDAb
bb:for free	?JgV4
bb:for good	aFGBE
bb:for his	XNG<T
bb:for it	hY*)D
bb:for new	?E/Gq
bb:for one	<JOHW
bb:for order	EMDEa
bb:for our	7L^AU
bb:for over	IOIBa
bb:for payment	l<:7;
bb:for period	HNELa
bb:for renewal	7D];L
bb:for repair	;J;Cj
bb:for stay	?M:Gg
bb:for that	_M>EF
bb:for the	_T45W
bb:for this	R:IaI
bb:for three	CNcJ@
bb:for travel	?J[JK
bb:for two	5JbCK
bb:for until	BNX4V
bb:for which	YMaF=
bb:for year	:J9Kl
bb:for you	DB]p2
bb:for your	W4aCC
bb:for {x}	aF0RQ
bb:for ¤	DB:;d
bb:force until	CKS?S
bb:force up	<LTBS
bb:forget about	5NH@j
bb:form #	SLE:U
bb:form back	COMg8
bb:form by	OJ=RN
bb:form of	>JGIg
bb:form to	=MG[P
bb:forward #	FMLJa
bb:four week	QD8WR
bb:frame to	IMfK:
bb:free cancellation	EM?Gc
bb:free delivery	IK7Kh
bb:free entry	8GV9U
bb:free for	BM;?h
bb:free to	FOJFa
bb:free trial	CFaID
bb:free until	_E4UM
bb:fri {x}	JNIDa
bb:from #	%A"ai
bb:from :	?K8Jo
bb:from monday	9LCFm
bb:from sunday	9LFGi
bb:from the	4PEa]
bb:from us	OFQ6S
bb:from you	~::V"
bb:from your	ta13)
bb:from {x}	GCjI<
bb:from ¤	<MJMg
bb:fuel payment	4MFEj
bb:full amount	fLHG9
bb:full by	fKCB@
bb:full on	GFAIb
bb:full payment	fJBK:
bb:fund by	WK:8X
bb:further to	@H<Eg
bb:fällig :	4FaW:
bb:fällig am	Y8"_B
bb:fällig zum	HGC>a
bb:fälligkeit grundsteuer	aIKIA
bb:für #	bEILA
bb:für das	cAFH>
bb:für den	>ZGGO
bb:für die	#CPId
bb:für sie	?JGF_
bb:g #	>JYGN
bb:galette des	FNJGa
bb:garden waste	==@>j
bb:gas used	GN8Ng
bb:gate on	@M=Ei
bb:gave on	HOCIc
bb:gave you	ZJaC?
bb:gave your	=N]GP
bb:geb .	EIAFc
bb:geboren am	DHAGc
bb:geldig tot	@BY?R
bb:gennaio #	BMDIb
bb:get it	WK,OT
bb:get the	aL[;=
bb:get to	VOFT;
bb:get your	GJ<g>
bb:get ¤	kNKA8
bb:gibt es	@L;=i
bb:gift card	6F9Dr
bb:gilt bis	7HU9X
bb:give it	NO9[V
bb:give you	hKH4D
bb:given :	GMADd
bb:given to	dMIB@
bb:given until	aOFLD
bb:go back	/G86q
bb:go by	XNJ@U
bb:go into	GDJNb
bb:go off	h?;L>
bb:go on	NaH9F
bb:go out	L[O8P
bb:go to	RB2OX
bb:go up	8:AHn
bb:goes back	9LABl
bb:goes from	TJ=JY
bb:goes on	-IT;^
bb:goes out	a9*FM
bb:goes up	3JAHm
bb:going to	Q>SCQ
bb:good after	:LiG=
bb:good for	6KeDI
bb:good on	aEKBD
bb:good through	8D[AK
bb:good thru	?JYFL
bb:good to	8JK?a
bb:good until	%FR6Z
bb:good up	>K^EH
bb:goodbye on	6GaBO
bb:got it	aNF@D
bb:got your	.BBCq
bb:grace period	dHI@5
bb:grant on	JJ>Mc
bb:grant to	]M_L:
bb:grateful for	bMKD@
bb:grateful to	cOKG@
bb:green on	>NZCU
bb:ground rent	dHAHA
bb:grundsteuer müll	aIKIA
bb:guarantee on	?FpH1
bb:gültig ab	EE5Il
bb:gültig bis	7Ea/O
bb:h #	YK>AT
bb:had been	GO9Li
bb:had the	5HCIn
bb:had your	SF7<_
bb:half price	2G9@n
bb:half term	GJ54e
bb:half was	<POMd
bb:half year	aJ:EK
bb:half ¤	dGMD?
bb:hall for	8OHCj
bb:hall on	<MAXX
bb:halv :	eLNM<
bb:hand by	VLXY9
bb:hand in	CK_a8
bb:hand it	CK@9i
bb:hand on	]L;;O
bb:hand out	RH7Ba
bb:hand over	XE9=X
bb:hand the	aJaL1
bb:has been	ZE=SQ
bb:has not	@MC:f
bb:has promis	6NGDh
bb:has until	(J+[^
bb:hasta el	>9PUP
bb:have been	<HNBa
bb:have effect	FMeG;
bb:have it	BE=Md
bb:have left	8Mk78
bb:have not	QMa>I
bb:have paid	:J?Jj
bb:have the	:?IAf
bb:have this	dNG??
bb:have to	TEFa@
bb:have until	tIB24
bb:have you	=OUEQ
bb:have your	dD^Z"
bb:haven't had	YH>:^
bb:health form	?MGi7
bb:hear from	QF/]K
bb:hear on	HLD?b
bb:heard from	<OaCD
bb:heat in	@J=Cd
bb:held at	7IBEm
bb:held on	7MFFq
bb:held until	eK3CD
bb:here by	rK:8,
bb:het bedrag	e@<5D
bb:het openstaande	RIF?U
bb:hiermit bestätigen	KKAIa
bb:him by	>FCP_
bb:hire :	WM<FP
bb:hire of	>MgD>
bb:hire ¤	kKLK5
bb:history :	IKCFa
bb:hold for	>MgE;
bb:hold good	:M:Bj
bb:hold it	ZK;PK
bb:hold on	DHX:W
bb:hold until	4IT5]
bb:hold with	FMcH<
bb:holiday year	JN@Nb
bb:holiday your	aFGMC
bb:home on	_J1ZC
bb:hope to	YM>7T
bb:höhe von	aIDIA
bb:i do	gMGF8
bb:i e	X_VB2
bb:i have	kLI@=
bb:i will	UF6GU
bb:i'd like	bNCQ<
bb:id no	INCKa
bb:if it	QK*F[
bb:if it's	dNHJ=
bb:if not	aIKHJ
bb:if paid	aE=@G
bb:if receiv	ZJH[=
bb:if we	XE^^+
bb:if you	0BGAt
bb:if you'd	SKDa6
bb:if your	8M@Jc
bb:if ¤	ZL:<Q
bb:ignore the	.KCBr
bb:ihr konto	@KCId
bb:ihr vertrag	EHBEb
bb:ihre kündigung	=K]CM
bb:ihre reiseversicherung	CJjF3
bb:ihre zahlung	^G9@L
bb:im jahr	AJLIa
bb:in #	gHY?8
bb:in :	AMHEg
bb:in a	_L>7V
bb:in advance	cJ@EA
bb:in and	VNDY>
bb:in any	4K=Il
bb:in at	RL?b=
bb:in balance	BLGJa
bb:in before	aMHa:
bb:in book	IOELa
bb:in by	qD"W0
bb:in der	DODHa
bb:in for	XJ:+_
bb:in force	/C^.P
bb:in from	ENGg:
bb:in full	OC1;_
bb:in my	BMaT8
bb:in office	JOE=f
bb:in on	S@(+c
bb:in one	gI@C=
bb:in order	BJc=@
bb:in our	iJ=;A
bb:in the	OB3hH
bb:in this	<L<Fg
bb:in three	AHAJe
bb:in two	cETH@
bb:in use	HN=Be
bb:in writ	.J]c(
bb:in your	"6XRj
bb:inc .	EGDDa
bb:includ in	S@?GW
bb:income #	<KMMd
bb:indemnison de	8KLMh
bb:inspection :	LNCJa
bb:inspection due	AKcL3
bb:inspection on	IN>Cc
bb:inspection sticker	MMfM9
bb:install on	NO@Nb
bb:installment due	<HONe
bb:installment of	gJAM>
bb:installment ¤	gKGL<
bb:instalment of	X>@IN
bb:instalment on	8^?Ja
bb:instalment will	/[ED[
bb:instead of	BK3Dj
bb:insurance :	@LfD=
bb:insurance for	NOcN>
bb:insurance is	FLaMC
bb:insurance you	CLgJ=
bb:insurer must	6N9;l
bb:interest certificate	FN7Li
bb:interest free	AJlH4
bb:interest from	eJJK;
bb:interest on	5GTKb
bb:interest paid	9M=Mp
bb:interest rate	5HTLX
bb:interest was	?LJLb
bb:into a	aLOH=
bb:into the	WJ4FS
bb:into your	%3@=~
bb:inv #	AMGKd
bb:invoice #	6HE?r
bb:invoice :	WN?MV
bb:invoice date	FC9Db
bb:invoice number	aOJN?
bb:is #	VL=BP
bb:is accept	=Nh9=
bb:is asked	sKAG,
bb:is at	<MEaE
bb:is being	7IF?d
bb:is book	)C=Mn
bb:is by	RG,e<
bb:is clear	kL@C6
bb:is clos	'E,/}
bb:is coming	FHS?X
bb:is dated	7KdIJ
bb:is done	>IaDF
bb:is due	TTIX@
bb:is effective	;IBGg
bb:is expect	FG@La
bb:is expir	?NlN6
bb:is fixed	GOFIa
bb:is free	<D9@j
bb:is from	?N[KN
bb:is going	?MNL[
bb:is good	5He<D
bb:is grant	;MfJ=
bb:is guarante	@MeC=
bb:is held	gI7?A
bb:is in	@DL*c
bb:is left	eLVF3
bb:is made	UI:FX
bb:is need	WD*ZU
bb:is no	<KOFX
bb:is not	7BJ@c
bb:is now	aG2[D
bb:is on	.T"Zk
bb:is only	<JW8P
bb:is op	5F8aa
bb:is over	"X]4N
bb:is owed	hIGG9
bb:is paid	gHYD6
bb:is payable	bB6?K
bb:is plann	ZC@ER
bb:is receiv	EH?K_
bb:is register	LOeH=
bb:is requir	@COB]
bb:is schedul	aCCJG
bb:is shut	9N4=n
bb:is spent	^FWE6
bb:is taken	fABJ>
bb:is terminat	ENeL:
bb:is the	<L]KO
bb:is to	sE5.;
bb:is under	?LaEF
bb:is until	YNc@7
bb:is up	0:t/9
bb:is valid	/HT<U
bb:is want	eKGK=
bb:is with	TMN9W
bb:is your	AFn5A
bb:is ¤	KE;JY
bb:isn't here	bOHAC
bb:isn't with	IM?WS
bb:issu :	DJ<Dj
bb:issu by	<I^:K
bb:issu on	FK.Jp
bb:issue :	:KJIa
bb:issue date	)HCEq
bb:issue of	<ITDS
bb:ist am	a>(4X
bb:ist bis	CLU^=
bb:ist fällig	[La9:
bb:it :	aNaC3
bb:it again	8_CAS
bb:it arriv	fMEJ9
bb:it at	aK[8=
bb:it by	S5/PX
bb:it can	5Ml:=
bb:it come	DOcI@
bb:it could	gMA?<
bb:it ends	DLkJ4
bb:it expir	JNcJ<
bb:it finish	IL5Jj
bb:it from	V8/6_
bb:it has	HMa3Q
bb:it in	_FTF@
bb:it into	>KIQ[
bb:it is	aBaQ0
bb:it isn't	RN9SP
bb:it must	aN7@P
bb:it no	_N:T>
bb:it off	bIVW)
bb:it open	@NTCY
bb:it out	OK8XR
bb:it reach	mOF;6
bb:it runs	:LhJ:
bb:it should	QK<=]
bb:it so	bOHP8
bb:it stop	1J^GP
bb:it to	P;G[J
bb:it until	NH?hB
bb:it up	kHI=:
bb:it was	6MP@f
bb:it we'll	fADH<
bb:it will	%:O9b
bb:it'll be	%a4Wa
bb:it's gone	?IMC]
bb:it's good	AN=Ke
bb:its close	?IJ?Z
bb:its door	8L?Ik
bb:its end	EMfK=
bb:its final	<L?Jg
bb:its natural	FObG@
bb:its term	DNdN<
bb:its way	CIHLa
bb:jahresbetrag #	cHKI>
bb:join fee	AOGHa
bb:judg on	GMGEc
bb:junta del	AMFJa
bb:k #	KO>Nd
bb:kaution von	bKEK@
bb:keep it	QJ]a.
bb:keep the	aJY;F
bb:keep your	qK6</
bb:kept until	4L<Ya
bb:keys on	JKeB9
bb:kindly make	aMMIB
bb:kindly pay	dMKG=
bb:kindly remit	bNFD@
bb:kl #	DNAGg
bb:know by	(IUg9
bb:ksh #	dE:6E
bb:kundennummer #	DIAIa
bb:kunt in	_LLM;
bb:kwh on	BLBKa
bb:können sie	7IcX2
bb:kündigung vom	KK<Je
bb:l #	FM=Mj
bb:la calle	@NfH;
bb:la cuenta	XMG?N
bb:la devolución	5KB7m
bb:la junta	AMFJa
bb:lady day	UM:DU
bb:landlord has	EOCFb
bb:laps if	OJa@I
bb:laps on	.>Y:U
bb:lapse on	>GXEM
bb:las clas	CJ7Ch
bb:last #	EL>?a
bb:last date	mAEn"
bb:last day	P5cU;
bb:last done	DK>?f
bb:last instalment	1C?Ap
bb:last look	HNCJa
bb:last on	^:@II
bb:last pay	;LKKe
bb:last payment	+9>Fw
bb:last premium	_L8FF
bb:last servic	DF;@d
bb:last service	;JHCa
bb:last test	HK:Ed
bb:last until	-Gp-=
bb:last updat	AH:Ee
bb:last used	FM8Hg
bb:last year	]LAZ7
bb:late fee	7IEGl
bb:late on	RK?@Y
bb:later than	Z@KVA
bb:latest by	TLB_0
bb:le {x}	TJ^X:
bb:lease expir	MOaO>
bb:lease is	3aLDL
bb:lease on	AI@]U
bb:lease term	=JOLX
bb:least #	6M_=^
bb:leav on	4KAKn
bb:leav the	+H^>Z
bb:leav us	6K7<p
bb:leav your	}83B,
bb:leave canada	NIb?9
bb:leave it	mJB=4
bb:leave to	=KaDQ
bb:leave your	Tb?D=
bb:lebensmonate #	DMILa
bb:ledger unit	@LIJb
bb:left the	:Mg;@
bb:left your	5G?Nl
bb:lesson on	bKCID
bb:lesson with	6KFbJ
bb:let me	@M<i;
bb:let the	TL>b=
bb:let us	ZI_C.
bb:let you	2J]1Z
bb:lets you	HOdM;
bb:letter of	6K?Ih
bb:letzte frist	dDAF=
bb:level #	FK>?k
bb:library card	NNbM>
bb:licence for	8HOHX
bb:licence is	JNcN=
bb:licence to	DLiF4
bb:lieu le	?H;TW
bb:like to	]NFX?
bb:limit total	@LKKa
bb:limite de	^GVB>
bb:line rental	;ISGS
bb:list for	8J:YW
bb:loan was	DM>Ki
bb:lock in	<N_@K
bb:lodg at	aJ[55
bb:lodg by	DL@h2
bb:lodg with	IH<Q]
bb:long as	hODA<
bb:longer be	;KTDS
bb:look after	aMLDK
bb:look again	=II[O
bb:look at	+F7^f
bb:look for	RIC:a
bb:look forward	KMFaE
bb:look out	JD;8a
bb:loopt af	BFaEC
bb:loopt tot	?GX7N
bb:lot #	7J:Jo
bb:lovely you're	JOJe;
bb:lump :	>OFOd
bb:lyon le	FIBFa
bb:läuft am	:BY=M
bb:m .	KDc;C
bb:made by	EJHcG
bb:made on	MCN>Y
bb:mail by	7J9Lf
bb:mail date	INDGb
bb:mail it	aK@MG
bb:mail you	:LIFh
bb:make a	PM?@[
bb:make payment	cLKG?
bb:make sure	dNKG>
bb:make your	JL<YV
bb:manufacturer's guarantee	NN@Ma
bb:match on	9N?Lk
bb:maternity pay	;JCKe
bb:matur on	4H^@L
bb:maturity date	+Bb@H
bb:may be	CHGaN
bb:may we	aOKCC
bb:me before	aNE;F
bb:me by	iJMH7
bb:me have	IOI^=
bb:me know	=M?gJ
bb:me on	@KF?d
bb:me your	RLAa6
bb:meet :	8HD5m
bb:meet itself	GMHKa
bb:meet on	bJGAC
bb:melden sie	BMBaD
bb:membership expir	KNcM<
bb:merci de	MMDd9
bb:met by	MJ;A^
bb:meter read	=FB8k
bb:mid term	JOCHc
bb:midnight of	INhL8
bb:midnight on	OD^>F
bb:minimum term	:KrL0
bb:minut of	>HBDg
bb:mise en	<F=>m
bb:mit dem	?J_II
bb:mit der	:aC_E
bb:moet uiterlijk	[H9Y8
bb:monday {x}	@OJDh
bb:money by	aH52O
bb:money in	oMH;1
bb:money is	bL@@D
bb:money on	cI?<A
bb:money order	aNNKB
bb:money should	9NX;a
bb:month :	1GUId
bb:month and	@LlI5
bb:month commenc	8HSJT
bb:month end	aG1BP
bb:month ending	AHaIA
bb:month of	@M?Ie
bb:month so	7MaDN
bb:month start	aaCF3
bb:month to	:K=Ij
bb:month until	:;L?d
bb:month will	;AINf
bb:morn of	WIB@O
bb:mot runs	IMiJ6
bb:move in	ZK@9Q
bb:move out	?GS4X
bb:move to	VJ9/d
bb:moved in	FNCGc
bb:moved out	CMW@T
bb:moved to	BF:_M
bb:mr vashti	fEIJ:
bb:muss bis	_MVH:
bb:must arrive	NL?g2
bb:must be	a>aY.
bb:must come	UNL_8
bb:must decide	<L@<f
bb:must end	=K>Dc
bb:must get	lLG>3
bb:must go	;J;U^
bb:must have	QJhJ"
bb:must leave	?Jc@=
bb:must reach	PG/YK
bb:must receive	jNIF8
bb:must refund	XM@=P
bb:must tell	BOfBH
bb:my account	XKa93
bb:müll summe	aIKIA
bb:n #	XCH<R
bb:nacimiento :	HKEDb
bb:name :	7I>=q
bb:name for	JOEc<
bb:name on	_OE];
bb:national insurance	CN@Le
bb:nd half	jIMH4
bb:nd installment	8INNi
bb:nd payment	MbNN4
bb:need before	@IW1X
bb:need by	K?]Y#
bb:need it	lNF;:
bb:need not	+L<Eu
bb:need the	hLaI,
bb:need to	?FSZM
bb:net pay	;NMOd
bb:new amount	;EIMh
bb:new card	AB>@d
bb:new deal	BLbI>
bb:new lease	GE;Kf
bb:new plan	;i@K9
bb:new policy	NNfN:
bb:new price	Ia_?<
bb:new rate	<F:Lq
bb:new tariff	EH>Hc
bb:new year	GM3^K
bb:new york	aFMKA
bb:next :	a>-a?
bb:next bill	F>[;N
bb:next check	,@h1S
bb:next clean	?IHCb
bb:next draw	IMHEb
bb:next due	3I9^W
bb:next inspection	2@cMF
bb:next meet	-D>ZV
bb:next meter	CJI?b
bb:next on	]ZBI;
bb:next payment	W0;=Q
bb:next read	KM@Bd
bb:next schedul	?BABe
bb:next service	6@[X@
bb:next statement	>;EAn
bb:next test	9Ep/7
bb:next three	cCIM?
bb:next ¤	eEHI@
bb:nicht bis	_Ab;3
bb:night of	;L;Cl
bb:no .	3GM=j
bb:no :	ENEGg
bb:no good	>M[ZD
bb:no join	AOGHa
bb:no later	XALX@
bb:no lesson	?OJHb
bb:no longer	9HfB?
bb:no payment	3A:Fn
bb:noch bis	-DRJY
bb:nominat account	=IJJe
bb:nomination for	<J@j5
bb:noon on	]CTa4
bb:not after	kIBG/
bb:not be	0Ce4W
bb:not been	aLAEI
bb:not have	EN=Ae
bb:not paid	yL3?+
bb:not reach	LNK;X
bb:not taken	>Lb?F
bb:noth is	1G3>s
bb:noth to	4LGKl
bb:noth until	BNGMa
bb:notic that	LNbI<
bb:notice :	:AMaI
bb:notice date	AK7Fn
bb:notice of	FJBId
bb:notice on	?NbEE
bb:notice to	7O_<Y
bb:nous faire	bJGCD
bb:nous prélèveron	aUHA6
bb:now on	?MIMa
bb:nr .	:FaGJ
bb:number #	XHT;H
bb:number :	)I4Ay
bb:number and	9N9a[
bb:number by	TM@]?
bb:number on	ILE<b
bb:nur noch	>Ja>P
bb:ny #	dDLJ>
bb:née le	EJCFd
bb:o #	:N>Ij
bb:o b	BJ3Hk
bb:oa #	CMKLa
bb:och med	?GTCR
bb:of #	W]55Q
bb:of account	AH?Gj
bb:of any	JOBaB
bb:of assessment	ELCKd
bb:of birth	FKAIl
bb:of busines	REQ@P
bb:of charge	=GJ[P
bb:of contract	IKeJ7
bb:of cover	?KVFQ
bb:of date	DLjL6
bb:of each	7d9FN
bb:of employment	GMDKa
bb:of eur	dOLC>
bb:of examination	GNDGc
bb:of expiry	7EsC/
bb:of grace	oF<B-
bb:of hire	FNCLd
bb:of issue	ZE;ER
bb:of it	TKUV;
bb:of its	FOaOA
bb:of maturity	?LaJG
bb:of membership	7GH<_
bb:of one	?ODNe
bb:of our	:K6_V
bb:of payment	a9DDJ
bb:of registration	>M;Lh
bb:of rs	ZH@DL
bb:of service	=KQDU
bb:of ten	BIJLd
bb:of term	^NaM;
bb:of the	:9YVT
bb:of these	T@]K=
bb:of this	ODa:I
bb:of travel	=K_EI
bb:of use	KOaIB
bb:of which	?JhJ<
bb:of work	FL4Km
bb:of your	aUQR7
bb:of {x}	WJO=N
bb:of ¤	NUI>T
bb:off a	@L?Hc
bb:off for	aK<DL
bb:off from	AK7Hl
bb:off in	>L_?K
bb:off on	H:l,B
bb:off the	5@dY@
bb:off to	IN99a
bb:off your	h_FC0
bb:offer ends	LM;Kd
bb:offer of	HN<Kf
bb:offer valid	MN=Lc
bb:office :	ULC>V
bb:office by	DIXi,
bb:office clos	YI91V
bb:office is	]M28]
bb:office not	[NCW=
bb:office of	;GA;h
bb:office on	/LFCt
bb:office until	aLa0C
bb:officer by	ENHc<
bb:ohne abzug	eJCF=
bb:old one	IN9Mh
bb:old passport	MO@Ma
bb:on #	:MDFk
bb:on :	'9Q#o
bb:on account	l>FM:
bb:on all	EJ>Ce
bb:on anyth	aL=CD
bb:on as	[M4BY
bb:on each	cFHM@
bb:on friday	bKS7B
bb:on from	?KCKh
bb:on it	[M_3E
bb:on its	DJJNa
bb:on loan	?KEaH
bb:on monday	VH+SR
bb:on new	@J;Gi
bb:on our	RIY9J
bb:on sale	>J:Cl
bb:on sat	JK:bE
bb:on saturday	KDFl:
bb:on sunday	]F=a:
bb:on the	T*aUB
bb:on their	VJ@>S
bb:on this	2Ia>P
bb:on thur	?NHFg
bb:on thursday	EF0kD
bb:on till	7LW7T
bb:on to	1IPVR
bb:on tuesday	PE3YO
bb:on until	5LJAa
bb:on wednesday	JH3m>
bb:on you	FNFMa
bb:on your	7XmK?
bb:on {x}	[26UZ
bb:once more	CNRb;
bb:one by	TL?FX
bb:one go	bH?@B
bb:one in	=MaAN
bb:one on	P^=FG
bb:one with	[IE_9
bb:one year	>LUFR
bb:online before	cLGW6
bb:online by	aF<RD
bb:online from	ALI>g
bb:only if	ROZZ3
bb:only to	aMP@L
bb:only until	<Kd@F
bb:only up	=NN?X
bb:op on	@NGId
bb:op zaterdag	BHD>f
bb:open :	TL?G[
bb:open again	FNJDc
bb:open balance	6JHJo
bb:open date	GOKIa
bb:open day	WK@TI
bb:open for	.IH:o
bb:open from	RK3_I
bb:open hour	LOHCb
bb:open late	7NGFk
bb:open on	,I4)~
bb:open the	BLlH4
bb:open to	bM@BB
bb:open until	_H<[B
bb:open {x}	=MAaH
bb:openstaande bedrag	RIF?U
bb:or about	>J<=l
bb:or after	4I4Fq
bb:or before	gAQS2
bb:or by	bMA6K
bb:or on	XN^K;
bb:or transfer	iJFB9
bb:order :	O?YGO
bb:order before	8H9=l
bb:order by	3DPIg
bb:order date	8aAIG
bb:order for	JNK=_
bb:order from	CLKMa
bb:order of	@NKHd
bb:order plac	=D@R]
bb:order until	AH^=F
bb:order your	ALCCd
bb:order ¤	eKNO;
bb:other driver's	WM?<X
bb:other half	fNLD:
bb:other party	;MEZV
bb:our #	=OcL@
bb:our account	nJCG6
bb:our client	dJ@D>
bb:our invoice	aNMM@
bb:our office	<L[JS
bb:our reminder	ANJHb
bb:our showroom	HO;Lg
bb:our ¤	TA@MR
bb:out :	AIo<3
bb:out at	.KSHc
bb:out by	'TYSW
bb:out for	MA35a
bb:out in	<K;a]
bb:out of	OWCk;
bb:out on	T9X2O
bb:out room	GKGHa
bb:out to	7JV?a
bb:out {x}	ZM3JW
bb:outside your	@KV<S
bb:over #	6M]@U
bb:over at	9L^CS
bb:over on	)-]6V
bb:over the	PHA>_
bb:over to	aNA=O
bb:owe the	^J?DK
bb:owes you	2K<?n
bb:owner ledger	@LIJb
bb:p #	7IBaO
bb:p a	YL;LR
bb:paga hasta	cKBB>
bb:page #	"F9O|
bb:pago :	YG>AO
bb:paid :	ALIMe
bb:paid at	lNEC6
bb:paid before	mMJA5
bb:paid by	Z>"3X
bb:paid for	PHb?B
bb:paid on	V@(?Z
bb:paid out	4K6Hs
bb:paid owing	@IMOc
bb:paid the	4KAJk
bb:paid to	6ES>X
bb:paid until	gK[F*
bb:paid up	VKs@&
bb:paid with	/I>Hu
bb:paid within	nMFE4
bb:paid you	PI8>[
bb:paid ¤	3JBLj
bb:paint :	_K?BM
bb:para el	BG=@g
bb:parent even	7I>/t
bb:parish hall	ENIAg
bb:part #	FJ;Ec
bb:part :	;MMNa
bb:part and	8LQGZ
bb:part ¤	fKMO:
bb:parte il	=LFIc
bb:participation des	aHJK?
bb:partir del	DLABb
bb:pass is	FKdI>
bb:pass on	CL@Le
bb:passport expir	GJ@;d
bb:passport runs	@LPCU
bb:past due	eKBK>
bb:patient :	@JDHa
bb:pay #	ZIP>F
bb:pay and	mLJG7
bb:pay at	sML>2
bb:pay before	aB67P
bb:pay by	~A7**
bb:pay date	+B<Kx
bb:pay for	XKa;A
bb:pay in	nHDE4
bb:pay increase	;LKKe
bb:pay it	U:D4a
bb:pay no	gNKK:
bb:pay noth	5LCKm
bb:pay now	]MIM@
bb:pay of	DaFMG
bb:pay on	^YI@A
bb:pay online	tKB:-
bb:pay out	/FDKp
bb:pay period	3H7Ls
bb:pay the	c@6/J
bb:pay until	4LaG]
bb:pay up	jN@L6
bb:pay within	jNMK6
bb:pay without	eLED<
bb:pay you	"GCB~
bb:pay your	a<7:J
bb:pay ¤	yFEJ+
bb:payable by	_B88K
bb:payable in	dKGKA
bb:payable on	h=7AA
bb:payable to	%E77}
bb:payable with	BDCCc
bb:payer pour	dKHJ=
bb:paying the	^G:8H
bb:payment #	^>EGG
bb:payment :	c[>@;
bb:payment by	sD@:3
bb:payment date	/;EKs
bb:payment deadline	bDMH<
bb:payment due	G*6(d
bb:payment is	;a1<f
bb:payment must	ZF@1U
bb:payment of	6Q65n
bb:payment on	B_6EQ
bb:payment plan	Z?5CP
bb:payment receiv	#@KLz
bb:payment schedule	f@NI:
bb:payment to	/E?9v
bb:payment ¤	HmIN5
bb:pays the	4KBEj
bb:penalty by	dNKE<
bb:pencill in	COJ:g
bb:pencill you	JOLEa
bb:pension on	;aDKN
bb:per person	EOLLa
bb:period :	8FP=]
bb:period beginn	BH;Ji
bb:period end	=N;Oh
bb:period ending	F:GE_
bb:period from	JLbK?
bb:period is	FLfM;
bb:period of	ZF]E=
bb:period {x}	8IYHP
bb:periode :	IM>Jg
bb:periodo :	?L=Bp
bb:periodo de	BMBHe
bb:permit ends	LLBKa
bb:permit expir	KNaL?
bb:permit for	FKdF@
bb:phone by	QMH=Z
bb:phone line	>KJBa
bb:phone on	ENGKa
bb:photo of	=N;i8
bb:photograph at	@NEi9
bb:piano lesson	^J=?K
bb:pick up	:_)_S
bb:plac on	?NE<k
bb:place at	BMCHc
bb:place on	3H=Eu
bb:plan :	9c]BH
bb:plan by	^L=];
bb:plan end	DHcI<
bb:plan ends	KKiJ7
bb:plan for	FJca2
bb:plan is	9LgLE
bb:plann for	Bb5)S
bb:plate :	EIIKb
bb:plazo hasta	dNKN<
bb:please by	GLdB1
bb:please clear	ENJa?
bb:please collect	AMHb?
bb:please do	dN>H>
bb:please hand	VNJX@
bb:please let	VMDR:
bb:please pay	~EE="
bb:please remit	hKEB<
bb:please send	_F>LF
bb:please settle	bOEBF
bb:please sign	>LEVP
bb:please tell	@MGb@
bb:please transfer	dMB??
bb:plot #	DFR>Y
bb:pls pay	fNLN;
bb:plus tard	U?MPJ
bb:po box	=DOB]
bb:policy effective	DM1Lp
bb:policy inception	BG9Bg
bb:policy period	AEqB2
bb:poll day	BKC?d
bb:pop round	>NG[N
bb:post by	RK=<X
bb:post dated	lOLM4
bb:post it	<OFg<
bb:post on	DJAFg
bb:post the	YNG7a
bb:post to	CMCDe
bb:postmark by	iLHD9
bb:pour le	X?5a:
bb:premis on	:Lh>?
bb:premium of	iLAI8
bb:prend fin	?E[@L
bb:prepaid card	>HGHc
bb:prepar :	FLBEc
bb:present cover	IOcO=
bb:previou balance	1GMNo
bb:previou inspection	JNDIa
bb:pric valid	LL:Ld
bb:price good	FM9Mg
bb:price held	:KBLe
bb:price is	^]?A@
bb:price until	5ITB_
bb:print :	IKA>e
bb:print date	?MFDd
bb:print on	aKFGB
bb:prior to	BOELb
bb:pro is	;JULR
bb:prochain relevé	9AA<j
bb:produc on	CLINa
bb:promis for	]H@>K
bb:promis to	8N@Bi
bb:promoción válida	CL=He
bb:proof of	<J:l5
bb:protect you	ENfH<
bb:protection is	@NZKN
bb:provid the	cMKN=
bb:prélevé le	8kDJ7
bb:prélèvement le	Q<?GZ
bb:prélèveron sur	7eKE@
bb:public on	CNGHa
bb:purchase date	;F<Kh
bb:put it	[NF?R
bb:put on	?>5Ko
bb:période du	BL:Mj
bb:q #	EMGIa
bb:quarter to	YG=?R
bb:que su	@L_HE
bb:quote ordinarie	j?KH7
bb:r #	fO'0G
bb:rabi #	?K5aE
bb:ran out	CL<Je
bb:rata entro	bLFG>
bb:rate #	eFKJ=
bb:rate of	9KUJW
bb:rate on	8FjH;
bb:rate shown	?L;If
bb:raty :	jCEA7
bb:re :	9K=>m
bb:reach the	MHHd<
bb:reach us	^D,TB
bb:reach you	)J-4~
bb:reach your	09EAt
bb:read by	DOAd>
bb:read date	ENFMc
bb:read on	<HBCn
bb:read period	NO=Md
bb:read your	ILCHb
bb:ready by	@I8<g
bb:ready for	>BHcG
bb:ready from	ILGMa
bb:ready on	aKJID
bb:receipt #	DLH@f
bb:receipt date	HNIKa
bb:receiv :	<KLHj
bb:receiv by	fH4d%
bb:receiv from	=NKLe
bb:receiv on	9KHLm
bb:receiv ¤	4IOOl
bb:receive it	dOFBC
bb:rechnungsdatum :	ADCCc
bb:record date	6LBFm
bb:record up	LN>Kc
bb:redeem by	9J9Bj
bb:ref :	>I:Ek
bb:reflect in	dOLH<
bb:refund for	9JMLg
bb:refund to	7LDIj
bb:register by	?NBl2
bb:register on	HL?Dd
bb:register through	LNcH=
bb:registration as	HLdL<
bb:registration expir	>MXLL
bb:releas on	IF?G]
bb:relevé de	>C@?e
bb:remain in	INbL>
bb:remit by	gICA:
bb:ren #	>IVEP
bb:rendez vous	;MG@j
bb:renew automatically	CI4Mm
bb:renew before	?JME]
bb:renew by	/Gn1?
bb:renew on	[A;EY
bb:renew so	;JQKT
bb:renew your	=JNDa
bb:renewal date	;GiB:
bb:renewal notice	LJ0Jl
bb:renewal on	6Ea<N
bb:rent is	P_<BK
bb:rent to	eNVD8
bb:reopen on	AMCDf
bb:repair :	8GQ;^
bb:replac the	AJ;Ge
bb:reply by	6G:Gc
bb:reply to	3H:>i
bb:report on	=K>Ak
bb:report to	<I:]T
bb:request on	LOIBd
bb:requir by	WEe8/
bb:requir to	9KZ3[
bb:resident park	AMX=S
bb:resolv on	=NHKf
bb:rest on	1KWDW
bb:retir on	DK>He
bb:return :	;F>Oa
bb:return by	EKCd;
bb:return for	9K7W]
bb:return is	>NG[M
bb:return it	@LIRY
bb:return on	@KBaE
bb:return the	=MGVP
bb:return this	[IF?U
bb:return to	/K:iI
bb:review your	FJ<Ie
bb:right to	7KHZQ
bb:rijbewij is	GIiE6
bb:ring by	IOMCa
bb:ring us	6N@m6
bb:road clos	EM:Gf
bb:road is	:JDBd
bb:road tax	MKg;<
bb:roof on	>LG=f
bb:room #	)G<gQ
bb:room from	EO@;i
bb:round on	KH>UU
bb:row f	aL?AL
bb:royalty statement	@MDEf
bb:rs #	N:>2^
bb:rs .	vC8T)
bb:rt #	AICFf
bb:run of	<LIKf
bb:run out	ZIi=*
bb:runs from	<FDGe
bb:runs on	YJ6F[
bb:runs out	K<z<+
bb:runs to	0AO2a
bb:runs until	5DE1b
bb:régler avant	aG;=J
bb:réparation de	bMMN>
bb:s :	:JZFM
bb:s ¤	nE6D7
bb:safe deposit	:LdDF
bb:safety certificate	LOfL9
bb:sail on	:K?Cj
bb:salary on	SX;GM
bb:sale of	HM?Nb
bb:salt road	CMIDc
bb:same day	IOR_<
bb:sans règlement	iIEK7
bb:sat {x}	EM>?h
bb:saved card	9[FKV
bb:saving account	UV@GJ
bb:saving on	AHEFd
bb:saw you	HO@Jb
bb:say so	9KDi@
bb:scadenza :	aLS;B
bb:scaffold goes	BNBKb
bb:schedul for	LT?@V
bb:schedul read	AFDHd
bb:schedule of	dAJG>
bb:school by	@O=fB
bb:school clos	DODFb
bb:school office	cOGL9
bb:scrutineer by	COEb?
bb:se cargará	VW<CF
bb:season on	6KL?]
bb:season open	=KABf
bb:second half	cIJG@
bb:second on	cNKM?
bb:second payment	lGML3
bb:secretary by	OOFd8
bb:section #	FK4Lj
bb:see it	JK?Da
bb:see you	=H@4l
bb:seed potato	BMJCa
bb:seit dem	DL>Hc
bb:send a	KLa[5
bb:send back	>NDh9
bb:send by	MJ66a
bb:send in	[OBZ?
bb:send me	RLAa6
bb:send the	]LCa4
bb:send this	QIJ@U
bb:send us	VH@_,
bb:send you	6NKKi
bb:send your	4E?>n
bb:send ¤	[JK?P
bb:sent by	<KIFd
bb:sent out	LLDKa
bb:sent to	WJ@UL
bb:sera fermée	FECIb
bb:sera prélevé	@hEI7
bb:sera versé	@FFKa
bb:server #	CLMOa
bb:service :	9IR9V
bb:service charge	eA3GO
bb:service date	,Fc>G
bb:service due	4EhM<
bb:service from	HN;Mi
bb:service period	FM<Mh
bb:service will	IL9Mh
bb:será el	8JR?X
bb:session #	@B:h<
bb:set up	]=4=Z
bb:settl at	bM<@E
bb:settl before	kMGD6
bb:settl by	lL>>6
bb:settle by	_H=<I
bb:settle up	dN@C@
bb:settle your	eLEH:
bb:settlement date	fFEK<
bb:setzen wir	aFKMC
bb:shall be	8VS8a
bb:shall commence	AL?Mf
bb:shall not	SM@FV
bb:shar b	>KLMc
bb:share of	JME@[
bb:sheet #	:KHJg
bb:shop by	SJeA)
bb:shop for	bN@BC
bb:shop until	;MECb
bb:should arrive	NE=<a
bb:should be	VA@IU
bb:should come	aN=DY
bb:should have	8M?;l
bb:should reach	4J9^[
bb:should see	;LGKf
bb:should the	_M]?0
bb:show on	SK@HX
bb:shown are	?L:Hg
bb:shut at	aOFAC
bb:shut for	ZM?JP
bb:shut from	HNFKb
bb:shut on	N?ZVD
bb:shut to	DN@Ff
bb:si no	8M:YX
bb:sich bitte	?NGc>
bb:sie #	fNHC=
bb:sie am	VA08^
bb:sie bis	1DKaT
bb:sie den	eD9Y/
bb:sie ihre	5N>^T
bb:sie sich	/G;Wa
bb:sie sind	CN@Cc
bb:sie so	@LLNa
bb:sie spätesten	eIHG;
bb:sie uns	LKUX=
bb:sign :	LM<He
bb:sign and	?MCaD
bb:sign before	@L=UY
bb:sign by	7K>[Z
bb:sign for	?KV=V
bb:sign on	SJ5D[
bb:sign the	ENKa@
bb:sign up	1J53v
bb:since {x}	HMbLA
bb:six month	5A6fH
bb:slip back	ANEd9
bb:slot on	CMGAd
bb:small busines	ALKKd
bb:so aus	@LLNa
bb:so before	_MBT9
bb:so by	HI3_J
bb:so is	INQ^8
bb:so it	lMA86
bb:so look	3LHAm
bb:so no	;;<In
bb:so on	:MaEH
bb:so please	YGWL@
bb:so that	RL=]E
bb:so the	SFN5R
bb:so we	TN_S8
bb:so you	TKS?M
bb:so your	2FO@h
bb:son terme	JMbK>
bb:sort it	mNG@7
bb:souscrit le	FMBIb
bb:spare part	9KCCf
bb:spend it	4EaKN
bb:spend ¤	<LGIh
bb:spent on	^FWE6
bb:spätesten am	W>RQF
bb:spätesten zum	bMML@
bb:st dose	AGFaF
bb:st installment	hNOO8
bb:st payment	RaOO;
bb:staat op	BMLMa
bb:staat uiterlijk	>LKIb
bb:stand expir	HNbN>
bb:stand order	OL>SR
bb:start :	CI5@v
bb:start again	T=?8W
bb:start date	3CA;n
bb:start of	FJ3Hm
bb:start on	;YF4_
bb:start with	cEDE?
bb:start your	EMIGd
bb:start {x}	MMtF.
bb:state pension	FHGLa
bb:statement clos	EMEIe
bb:statement date	6JEGn
bb:statement ending	GJ<Ji
bb:statement for	?K<Ji
bb:statement is	CNGKd
bb:statement period	LN;Mj
bb:statement to	IN;Fi
bb:statement will	AJGLc
bb:statement {x}	GMFLb
bb:stay date	MPaO@
bb:stay in	@NUAP
bb:stay on	YM8D_
bb:stay up	DN8Hi
bb:still be	:KPRP
bb:still unpaid	kKFG4
bb:stop being	?LSJQ
bb:stop on	C:h-B
bb:stop open	@MfG;
bb:stop work	8Hh?A
bb:street on	GJDEc
bb:strike on	KNAIa
bb:student account	@MGMb
bb:su abono	DMdC>
bb:su contrato	<IgC:
bb:su cuenta	UX?DG
bb:su póliza	;IQA[
bb:su tarjeta	U>fC1
bb:suite à	9K@Jk
bb:sum must	dOMG<
bb:sum not	dOFC?
bb:summer term	MJI=Z
bb:summon to	AOFHd
bb:sur votre	F[4RK
bb:switch off	=GSJU
bb:switch to	;I;YU
bb:t m	CEBDa
bb:table for	>KCaF
bb:take care	LJC@^
bb:take effect	<KSJV
bb:take it	XG>a=
bb:take place	*F7=}
bb:take the	O?;<b
bb:take this	U5[CI
bb:take until	;N<<k
bb:take your	8Hb?D
bb:take ¤	DiGN6
bb:taken :	P@?F[
bb:taken away	?BEGc
bb:taken by	+7^UT
bb:taken from	:e@KP
bb:taken off	[aIN=
bb:taken on	aR35G
bb:taken out	@aANJ
bb:tard le	T?MQJ
bb:tariff finish	MN>Ob
bb:tarjeta de	DLbH>
bb:tast is	:KG@i
bb:tax #	1L=Fq
bb:tax expir	LNaO?
bb:tax for	;LXJM
bb:tax invoice	=MGKh
bb:tax of	dJ7J@
bb:tax on	OL_=F
bb:tax return	:M?ZW
bb:tax to	]MbI7
bb:tax year	3I(I{
bb:tb #	ELILa
bb:teilen aus	>KJMc
bb:teilen begleichen	aMNO?
bb:teilen bekommen	;MMMe
bb:teilen überweisen	dMNN<
bb:tell me	:MVb?
bb:tell the	4KYJ[
bb:tell us	.HUm%
bb:ten year	?OaJC
bb:tenancy is	AMmL6
bb:tenancy start	FL=Jf
bb:term :	G@WXI
bb:term and	FNdK=
bb:term are	dOIM<
bb:term begin	BMFJb
bb:term ends	AIG>^
bb:term is	>L^JH
bb:term of	9LDEa
bb:term on	9KkK8
bb:term start	IOHGa
bb:term {x}	JO?Lc
bb:termin :	8HAEf
bb:termina el	QEZ>D
bb:termina il	@J=Dc
bb:terminat on	9C^=L
bb:terminate on	?DfA?
bb:test :	BM9Z[
bb:test due	<F_X1
bb:test from	EM>Ee
bb:test on	<J6:u
bb:th of	8_IKN
bb:th st	=NFOh
bb:than #	>L;Ua
bb:than the	aOKEB
bb:thank for	2HCBp
bb:thank you	XG;DP
bb:that come	JNfM6
bb:that fell	:MF?e
bb:that is	W>G_?
bb:that it	gNER9
bb:that make	=GS;X
bb:that mean	VD@[:
bb:that take	[I>>M
bb:that the	7H>=n
bb:that you	aFa9=
bb:that your	>Ka?H
bb:that ¤	bNKK?
bb:the #	WOA+R
bb:the account	j>?C;
bb:the agm	NI;8[
bb:the agreement	1JYIX
bb:the airline	CMEAa
bb:the annual	;MHaM
bb:the arrear	cNJC;
bb:the assessment	bOIJB
bb:the baby	THB>S
bb:the balance	bK>BF
bb:the ballot	<M@>j
bb:the bank	U8.PQ
bb:the blood	FNEc>
bb:the board	1J=_[
bb:the boiler	7K2Bn
bb:the book	^HVb2
bb:the box	<NCaa
bb:the car	PGa<B
bb:the card	%dKMU
bb:the cash	?K9;l
bb:the claim	CNHf;
bb:the clerk	SNH6_
bb:the clubhouse	TK>EW
bb:the collection	BDKJc
bb:the committee	OG?ZL
bb:the company	GHY?W
bb:the concert	NI=0_
bb:the consultation	SL@HW
bb:the corn	DMKGa
bb:the council	ABS8^
bb:the counter	GGCbI
bb:the courier	;MEFf
bb:the court	aA.BN
bb:the cover	@JaFI
bb:the date	bH:9J
bb:the day	oa%L4
bb:the deadline	VMA;X
bb:the deposit	aLW?>
bb:the desk	NIU8W
bb:the difference	L^B>N
bb:the draw	=MEFj
bb:the driver	VNG^:
bb:the election	CM9Fh
bb:the embassy	>NG=i
bb:the enclos	>NBUS
bb:the end	[Hc>7
bb:the fee	ZG<>Z
bb:the final	._TGN
bb:the flat	7I[1U
bb:the flood	DI:Gh
bb:the follow	>LHaL
bb:the form	dK<8S
bb:the free	=Cc>G
bb:the full	^KE4K
bb:the garage	UIV>K
bb:the gate	3J]7[
bb:the green	@NIBf
bb:the half	1OHNp
bb:the hall	1J;:s
bb:the harbourmaster	VKI@S
bb:the hear	UI7LT
bb:the heat	bN:EF
bb:the hedge	:M8Z^
bb:the holiday	aJA:K
bb:the hospice	LFACd
bb:the house	WI4?R
bb:the hut	aN>EP
bb:the insurer	4JXDa
bb:the issue	=JWEO
bb:the judge	aLFFC
bb:the key	aKJDE
bb:the keys	JKeB9
bb:the kitchen	JNCa>
bb:the landlord	SK<DZ
bb:the last	MVf"C
bb:the late	8KGGi
bb:the latest	pJB85
bb:the lease	9KR[L
bb:the library	SMS7T
bb:the lift	9KEDg
bb:the link	@LGV[
bb:the lock	;LKaI
bb:the lot	]NH@H
bb:the mail	2K^1]
bb:the money	wCH'6
bb:the month	hA@4G
bb:the morn	UIB@Q
bb:the museum	ENJKa
bb:the new	-ZVJR
bb:the next	NC&-m
bb:the night	7KU:[
bb:the notice	TN>UN
bb:the offer	=LAFg
bb:the office	PG0[F
bb:the old	HBT=U
bb:the one	&aT9e
bb:the online	[OCY7
bb:the open	aM68Y
bb:the original	<NF[U
bb:the other	aBDY?
bb:the panto	KG>?a
bb:the parish	dLUA8
bb:the parti	FIT?V
bb:the pay	<cELD
bb:the payment	DAA;d
bb:the penalty	aLEDF
bb:the plan	6Da;L
bb:the pool	9I_;N
bb:the portal	FM<bE
bb:the post	5KARe
bb:the practice	gDG@=
bb:the premis	:Mh<?
bb:the present	?NhM:
bb:the price	<MIMa
bb:the public	=K;Bk
bb:the publisher	;KCCe
bb:the rate	aO9@U
bb:the register	^N]B8
bb:the rent	EM?aS
bb:the rest	^H;5P
bb:the result	ENJCb
bb:the revenue	MM@>a
bb:the right	<M^DL
bb:the roman	ALHEc
bb:the roof	;NFaD
bb:the room	dIa96
bb:the same	hME2H
bb:the scheme	8J[FX
bb:the scrutineer	;M>h8
bb:the season	-JK:e
bb:the second	pJED/
bb:the secretary	TNY]3
bb:the shar	NL;aF
bb:the shed	9LVUW
bb:the shelf	6I7eO
bb:the shop	QL3Qa
bb:the slip	9NCbM
bb:the snow	<N?Ji
bb:the statement	@NaLF
bb:the sum	jCDB:
bb:the summer	INN@]
bb:the survey	AL>ZX
bb:the swimm	DMaFG
bb:the tenancy	8MeKG
bb:the tenth	lK<E4
bb:the term	XJeB8
bb:the test	ANGFd
bb:the third	YK?_=
bb:the three	]L<II
bb:the time	XKgU2
bb:the treasurer	SJ;;[
bb:the trout	NL9@d
bb:the two	=G8@k
bb:the van	QJO=S
bb:the wedd	VK=8V
bb:the week	]IC4K
bb:the whole	^MYE<
bb:the will	ZG6HN
bb:the winter	AM@Kc
bb:the work	DLG=c
bb:the year	^AC5P
bb:the ¤	H><,c
bb:them in	_OCT9
bb:them to	UH@?Z
bb:there are	COHKb
bb:there by	CN4:h
bb:there is	7LLIe
bb:these days	cFHM@
bb:they'll be	;J=e>
bb:thirty days	WIaC7
bb:this agreement	@KRIW
bb:this amount	IGI=]
bb:this bill	XL<CZ
bb:this by	na?O"
bb:this card	AIF>a
bb:this certificate	KOeL;
bb:this estimate	;J;Bi
bb:this flyer	>L?Ee
bb:this form	;MD;i
bb:this from	a6HMK
bb:this invoice	BN?Nf
bb:this is	aK?BH
bb:this isn't	TKE@Q
bb:this letter	OKaJ=
bb:this month	FB9Da
bb:this must	gMAE<
bb:this notice	GL9Fj
bb:this office	>NB_S
bb:this one	[Li<3
bb:this plot	COaFC
bb:this price	+H7Ct
bb:this sum	hL>A>
bb:this to	IF@@_
bb:this up	eLB<D
bb:this will	:aVJE
bb:this year	dJ8GK
bb:this year's	[M<Ec
bb:those of	SJ<HU
bb:three days	QM??Y
bb:three installment	bONP>
bb:three lump	>OFOd
bb:three part	;MMNa
bb:three payment	iCJN8
bb:three year	CNgI:
bb:through :	4Fj<@
bb:through on	PD0Ha
bb:through the	YK]9J
bb:through to	=MWFO
bb:ticket #	9MSE]
bb:ticket is	?LFDa
bb:ticket on	@MT@]
bb:ticket to	[Ma@>
bb:till #	4IaAL
bb:till och	?GTCR
bb:time :	7MA>s
bb:time and	@MNGa
bb:time between	?NH@f
bb:time limit	kHDI6
bb:time on	cX[65
bb:time to	aJ?a3
bb:time until	=MJ_@
bb:time up	aMIL7
bb:to #	DEK"f
bb:to :	SHb8?
bb:to a	0DX5X
bb:to akela	UMHX@
bb:to an	;IS@T
bb:to any	TL<VD
bb:to appear	ANBEg
bb:to arrive	mNC48
bb:to be	u9JZ(
bb:to change	3E=n6
bb:to clear	kOF9?
bb:to come	aGS8F
bb:to date	lN[?/
bb:to do	CN^K@
bb:to drive	TMdG6
bb:to finish	6K(;t
bb:to follow	IND?[
bb:to give	PJP4[
bb:to have	eJ_E6
bb:to hold	aOH>J
bb:to its	1F]7L
bb:to keep	WFXS=
bb:to leave	7>c<P
bb:to look	=L:cJ
bb:to make	JL>B^
bb:to me	tM@N,
bb:to midnight	YNfI4
bb:to mr	WM;h2
bb:to our	@K@Fg
bb:to pay	Y@%)]
bb:to play	DOBHa
bb:to reach	hI/V0
bb:to remain	NLcB;
bb:to renew	:M0Og
bb:to repair	EN:Hd
bb:to run	ALe=?
bb:to say	aNWH?
bb:to see	mL<A9
bb:to send	JF:7j
bb:to start	@ND?e
bb:to stay	PMmA,
bb:to stop	ZH>8V
bb:to take	@NBAg
bb:to the	[:;c=
bb:to this	7N7k<
bb:to those	eNET5
bb:to us	mF8a0
bb:to visa	@FENd
bb:to withdraw	AN9k6
bb:to work	NPcL=
bb:to you	"?R8~
bb:to your	*Q.@~
bb:to ¤	9GEHj
bb:today and	]L^M:
bb:took out	INhL8
bb:top it	dNBF>
bb:top up	D^R5K
bb:tot en	OBXW@
bb:town hall	TLI@R
bb:trade in	<NGCh
bb:train #	RN9Da
bb:train on	JK8Eg
bb:transaction date	9MLNi
bb:transfer on	FHCIa
bb:transfer the	WMG?P
bb:transfer this	?HLMd
bb:travel cover	IMaGC
bb:travel insurance	<LOFX
bb:treasurer by	kMA=5
bb:trial of	@JoL0
bb:trip date	=JbDD
bb:try again	TFH?T
bb:try your	iE>H7
bb:tuesday from	HJJEb
bb:tuesday {x}	?OC]O
bb:turn #	<LaGC
bb:turn into	aLPI<
bb:twelve month	KOcM=
bb:two days	=b1:_
bb:two part	BMCMa
bb:two week	GLD;a
bb:two year	8KuB.
bb:u het	LJA;a
bb:u krijgt	<H<Cg
bb:uiterlijk op	ZG<[2
bb:uiterste betaaldatum	eAAC>
bb:um ausgleich	eKE:D
bb:under guarantee	KOcM>
bb:under the	V?58X
bb:under your	GKgM7
bb:unfit for	NN@Ma
bb:unit #	1IUZS
bb:unit test	BMDDf
bb:unles you	DJo46
bb:unles ¤	kM>J:
bb:unpaid after	NH:EZ
bb:unpaid on	nIDH1
bb:until #	2MQ;_
bb:until :	9FZ3K
bb:until after	FL2@i
bb:until the	ZKE6V
bb:until {x}	FN;aR
bb:up :	eJ>?B
bb:up at	6MT>_
bb:up before	WM;Ca
bb:up by	h@C7L
bb:up for	?LQIV
bb:up from	CNAKd
bb:up front	aMJIB
bb:up is	=I<_O
bb:up on	6,p%I
bb:up till	=LTET
bb:up to	L=[PG
bb:up until	DH-a_
bb:up with	cA84M
bb:update your	IH<?a
bb:us a	>M=k4
bb:us before	XH"l@
bb:us by	XAUW3
bb:us have	iJ<J1
bb:us in	IN9Ra
bb:us is	8K^<N
bb:us know	7LfD@
bb:us no	SO?ZG
bb:us of	JOBaB
bb:us on	K9>#g
bb:us the	ZM5ZC
bb:us to	aL<a0
bb:us until	0J8Pe
bb:us what	HO@e@
bb:us will	DL_<I
bb:us your	=J<dM
bb:usd due	dMNM=
bb:use by	2B<Gm
bb:use code	8K8]Q
bb:use it	/Eh4Q
bb:use them	AMi;8
bb:use until	DNJ@Z
bb:used by	9Lh?A
bb:used for	5G]DO
bb:used until	EMkD4
bb:used up	9M^>O
bb:using the	FObD?
bb:utbetalningsplan för	6IJIi
bb:uw betal	CJAFb
bb:uw parkeervergunn	HIfE8
bb:uw rijbewij	GIiE6
bb:v #	>MQWQ
bb:valable jusqu'au	>EM9^
bb:valid :	KLX@K
bb:valid after	CKaJB
bb:valid for	8HWET
bb:valid from	FCBGc
bb:valid on	>GPFU
bb:valid only	?NQ@U
bb:valid through	CJgL<
bb:valid thru	D>aBI
bb:valid to	?Fc7C
bb:valid until	8BQ,Z
bb:valid up	DMqG0
bb:validité :	=Hf==
bb:value date	WI<<U
bb:van de	;I9aJ
bb:van {x}	aKO2H
bb:van ¤	B?79d
bb:vence el	XFbC2
bb:vencimiento :	d8]<5
bb:verliert am	HJbJ>
bb:verloopt op	=CX=P
bb:vers le	;E=WZ
bb:versicherungsbeiträge für	aIJJ=
bb:versé le	?DDEc
bb:vertrag läuft	LMBNa
bb:vertragsende :	?FR@R
bb:verzoeken u	bLKE>
bb:visit :	CK6Al
bb:visit of	cF@@D
bb:visit on	EMDDg
bb:void after	5@i<B
bb:von #	QF4=Z
bb:voor de	?JY_?
bb:voraussichtlich am	;IDJf
bb:vos acompt	lEKJ5
bb:vos versement	,ELKs
bb:vote by	=NDg:
bb:votre abonnement	5YX>J
bb:votre carte	@Ec8E
bb:votre compte	G[:UG
bb:votre contrat	<H^EH
bb:vous avez	VE:VB
bb:vous disposez	Z>?Z=
bb:vous est	;K@@e
bb:vous le	RKa<?
bb:vous seront	?LIGc
bb:válida del	EMAIc
bb:válida hasta	<DX>R
bb:w e	XF9DT
bb:wage on	a=7=I
bb:want by	ZG1QI
bb:want it	dLC^0
bb:want the	]NVM7
bb:ward #	BGBDe
bb:warranty ends	HKaJ=
bb:warranty on	;GO=]
bb:was cancell	MN8Ng
bb:was clear	CNMOa
bb:was due	EI;0h
bb:was install	NO@Nb
bb:was last	KM=Nf
bb:was on	:L?Kl
bb:was paid	-LEKq
bb:was payable	7NLMi
bb:was register	NOBLa
bb:was taken	>AAJq
bb:was to	?O<Jl
bb:was work	HOCLa
bb:was written	LN?Mb
bb:wash machine	BJ[=W
bb:water on	>I;Dk
bb:we are	TJ<>X
bb:we ask	aNMFB
bb:we can	[I.OQ
bb:we collect	LcIJ>
bb:we confirm	HOCMa
bb:we expect	fKJG=
bb:we get	aM@AL
bb:we got	4GFEl
bb:we had	0_<EY
bb:we haven't	[I^6?
bb:we hold	[K?UN
bb:we hope	]NJ>I
bb:we keep	fNWC4
bb:we last	JMCEd
bb:we must	hNR;8
bb:we need	aJ:c(
bb:we receiv	/FKIt
bb:we receive	aNNN@
bb:we renew	CLDKa
bb:we shall	c^Q58
bb:we start	SM=BY
bb:we want	GM>B]
bb:we will	TNR3J
bb:we won't	9LHNh
bb:we wrote	<M>Lk
bb:we'd be	bMJG@
bb:we'll be	_CG@H
bb:we'll charge	0mEK8
bb:we'll collect	VcJA7
bb:we'll have	i?34I
bb:we'll hold	?M>_Q
bb:we'll keep	YJQ[0
bb:we'll look	U?@8V
bb:we'll pay	/<JBs
bb:we'll send	5A66r
bb:we'll take	YU?JC
bb:we'll transfer	8KLHj
bb:we'll try	b<>>G
bb:we're clos	:JZ<S
bb:we've had	aNHD@
bb:wedd of	8J?>h
bb:wedd on	AJ=aM
bb:week #	DJ5X[
bb:week :	XLJa>
bb:week ahead	aG<W;
bb:week and	UNaH>
bb:week before	jI=;:
bb:week ending	>G<Jh
bb:week of	+I::~
bb:weekend :	DM<Kf
bb:went out	MGFKa
bb:went through	<KCNg
bb:what will	<aKLC
bb:what you	aH9YD
bb:when :	]a3P@
bb:when it	aG[N9
bb:when the	aJY;;
bb:when we	gHJN;
bb:when you	iB,4L
bb:which by	DLAc>
bb:which is	aFM5F
bb:which make	aNIJC
bb:which should	fNKA<
bb:which was	ENBKc
bb:which we	JWQ@P
bb:which will	3]4aG
bb:which you	KK]a;
bb:wie immer	VX>BH
bb:will arrive	8I=Dn
bb:will be	"[M;l
bb:will bring	7IB>j
bb:will call	5ISYM
bb:will cease	<CaAF
bb:will close	6GIAd
bb:will collect	NcLE?
bb:will come	E;C:g
bb:will commence	DNFIb
bb:will do	_MZB;
bb:will expire	1=McF
bb:will go	b_2C;
bb:will have	-GV0a
bb:will leave	)hDIG
bb:will no	;I_CG
bb:will not	3E>@m
bb:will pay	.=aFa
bb:will reach	7G:In
bb:will renew	aF6MI
bb:will send	3GIFm
bb:will show	>LGMf
bb:will stop	@JjH9
bb:will take	i?KL:
bb:will telephone	ENFKa
bb:will terminate	JKhI8
bb:will therefore	<BPJ[
bb:will work	MM@Ka
bb:wilt u	MKDZ@
bb:wind up	;FZBM
bb:window clos	cJ@>C
bb:wiped on	;H]DL
bb:wir am	Q29>]
bb:wir bitten	dHFB>
bb:wir buchen	aaCE.
bb:wir fest	aFKMC
bb:wir ihnen	9JGKg
bb:wir in	@MBHd
bb:wir zahlen	@LLNa
bb:wir überweisen	,DFJs
bb:wird am	RMS8J
bb:wird bis	<LBDe
bb:wird ihnen	ALMLa
bb:with a	aK=QG
bb:with code	BMBHc
bb:with effect	8DYCQ
bb:with fine	hLAG7
bb:with me	iOI>:
bb:with our	5I=Cn
bb:with thank	9LJMh
bb:with the	MXSX@
bb:with this	<I:aS
bb:with us	M?_.T
bb:with you	#CM+w
bb:with your	<RO^S
bb:withdraw :	BGNLc
bb:withdrawal date	iIAM8
bb:withdrawal deposit	;MLLf
bb:withdrawn on	ULbJ=
bb:within #	bD2a2
bb:within the	[IH6M
bb:without a	<F3aQ
bb:without fine	fNED<
bb:without hot	IM:Ge
bb:without it	RM?>V
bb:without surcharge	dKDC<
bb:without water	9I;Cj
bb:won't be	-G3?w
bb:wordt op	^H>CL
bb:work :	>JP?Z
bb:work at	@NYGP
bb:work day	?CgEB
bb:work days	;J=:l
bb:work in	7L;:l
bb:work on	?GS>U
bb:work out	DL:Kj
bb:world book	DMECa
bb:would have	.I6At
bb:would like	gOG>>
bb:would you	[NAZ<
bb:writ by	4LfM4
bb:write to	6LTb?
bb:written off	<MFHe
bb:written on	AIAKh
bb:wrote on	?MINe
bb:wurde am	@J@Ld
bb:wypłaty :	6FGEi
bb:x #	@J<Ad
bb:year #	a@+4W
bb:year and	9Lx@*
bb:year before	<L9Fj
bb:year clos	>MjH7
bb:year ended	9H;Gj
bb:year ending	"@JCe
bb:year ends	JJ9Lh
bb:year from	'K)L~
bb:year guarantee	DNgI:
bb:year on	7H[Fa
bb:year start	:NaNN
bb:year to	CFI8a
bb:year {x}	?K(Iz
bb:year's cover	MO=Nd
bb:yes by	>M=P]
bb:york ny	dDLJ>
bb:you #	4H8;q
bb:you :	aC67K
bb:you a	ZLM@G
bb:you and	UM6_E
bb:you are	;Eb%T
bb:you as	ULgH3
bb:you at	,Ki8Q
bb:you back	0MDBn
bb:you book	2LJNd
bb:you bought	6JZCU
bb:you by	8?A?r
bb:you can	<<>fR
bb:you can't	;LCcR
bb:you cannot	_O^C7
bb:you collect	hNLF;
bb:you come	;MUF_
bb:you do	bJ96H
bb:you fly	NL0]R
bb:you for	@B?>j
bb:you gave	<MZHV
bb:you get	YN^B>
bb:you had	>MCEf
bb:you hand	LL>>a
bb:you have	WAp>3
bb:you haven't	4J^TH
bb:you hold	)H|7.
bb:you in	0I7_e
bb:you is	;KWGP
bb:you join	EKBFa
bb:you last	@H7Ck
bb:you let	TMOW9
bb:you may	+IQWR
bb:you moved	AM:Ej
bb:you must	EGkW%
bb:you needn't	7L>Bk
bb:you no	:OY>Z
bb:you on	W@"Ea
bb:you order	TJ29]
bb:you owe	^E68Q
bb:you paid	#IF>z
bb:you pay	wFKM%
bb:you pick	eKDK=
bb:you say	;aBIM
bb:you sent	BOKIa
bb:you settl	/LBJp
bb:you settle	eLGI;
bb:you should	-I[2e
bb:you sign	,JaRL
bb:you stay	?MY=T
bb:you tell	6KbS=
bb:you the	"H74~
bb:you through	6LaBM
bb:you told	JN<Fg
bb:you took	INhL8
bb:you transfer	eOIH:
bb:you travel	dNL>8
bb:you until	dGI^9
bb:you up	YMa94
bb:you used	?O;Hg
bb:you were	JJ0>f
bb:you will	OAP8S
bb:you with	IM?Ea
bb:you work	CO@Mc
bb:you ¤	<J@Fg
bb:you'd like	TMH]=
bb:you'll be	?K6Xc
bb:you'll have	*FN4s
bb:you'll see	aH;BJ
bb:you're in	JOJe;
bb:you've been	KMBGc
bb:you've got	aJBZ>
bb:your #	bDZ4@
bb:your account	aL3*V
bb:your addres	9JaNS
bb:your agreement	HOaN@
bb:your application	HK>Ae
bb:your appointment	BJ4Fr
bb:your balance	+CdNJ
bb:your bank	A_?KS
bb:your benefit	]A?@N
bb:your bill	XI=IR
bb:your boiler	P<GHY
bb:your by	aLEAB
bb:your car	<EH<a
bb:your card	_P="T
bb:your case	RG79]
bb:your check	XG:AT
bb:your cheque	ka>:1
bb:your child's	5EUPW
bb:your claim	=D?@k
bb:your clos	?M^JJ
bb:your complaint	@HA?f
bb:your contract	9IjA=
bb:your course	NO?Ib
bb:your cover	@LVIM
bb:your delivery	FNbNC
bb:your deposit	PM<@_
bb:your door	1FL4b
bb:your driv	OOdO<
bb:your electricity	@K<aX
bb:your employer	9HIEf
bb:your favourite	?GJAa
bb:your fees	ZK?KJ
bb:your final	R?aB@
bb:your firm	TJ;CU
bb:your first	,EDYb
bb:your flat	5IE?e
bb:your flight	IMAKa
bb:your form	=LB^O
bb:your free	aFJa>
bb:your gift	_KWE?
bb:your gym	EKbG=
bb:your health	DN=aG
bb:your holiday	LC@HZ
bb:your home	MJbG=
bb:your invoice	9KLOi
bb:your is	ALaMI
bb:your kitchen	?JA<c
bb:your landlord	>NFLd
bb:your last	2CB=i
bb:your late	]JK?L
bb:your lawyer's	HJ=@c
bb:your lease	:CVCS
bb:your library	KNfM9
bb:your long	HM=Oc
bb:your membership	<HGF_
bb:your money	UOWZ8
bb:your name	9Lge0
bb:your new	0^"Vh
bb:your next	aG)UP
bb:your nominat	;IIJf
bb:your number	PH8YT
bb:your old	LFQ;U
bb:your on	SG9?X
bb:your order	eKNO;
bb:your own	ALTa>
bb:your paper	MNCJa
bb:your parcel	9H==i
bb:your part	jMDA7
bb:your pass	JMaMA
bb:your passport	6FTf9
bb:your password	@BT>S
bb:your pay	5gCFK
bb:your payment	h..9K
bb:your phone	@MXHS
bb:your place	]M@;K
bb:your plan	;K[FM
bb:your policy	5FXCO
bb:your post	AMbG@
bb:your premium	gMDK8
bb:your prepaid	^IYI=
bb:your present	FJoI2
bb:your previou	JO6Mj
bb:your record	LO>Lc
bb:your registration	BKaKC
bb:your rent	c;J>D
bb:your replacement	?MC@b
bb:your request	CN=YV
bb:your resident	GNaHB
bb:your return	9L?+t
bb:your road	;I@?e
bb:your salary	/X<Ga
bb:your saved	9[FKV
bb:your saving	.W<Ae
bb:your scan	FMICc
bb:your seat	bMEa1
bb:your share	ZE>=M
bb:your shop	YKaB;
bb:your spring	IJ8>b
bb:your start	@K=Z]
bb:your state	FHGLa
bb:your statement	dM=K?
bb:your storage	FMaJ@
bb:your street	AK7Bj
bb:your tab	HKGKa
bb:your tax	MK2eE
bb:your tenancy	DFDBa
bb:your ticket	ML^=I
bb:your till	>NaIH
bb:your to	kIF=;
bb:your trial	CMcL?
bb:your two	:KgEG
bb:your until	8LrC0
bb:your van	GMdF?
bb:your vehicle	JGb<@
bb:your wage	b=7a=
bb:your wallet	eLOAC
bb:your was	HMEIa
bb:your water	^L5IT
bb:your way	>H>Bh
bb:your will	6FSZO
bb:your work	:Jj>>
bb:your ¤	PB=GX
bb:yourself by	iKG?4
bb:zahlbar bis	a>-2N
bb:zahlen sie	hFA7D
bb:zahlung bis	eMBD>
bb:zeitraum :	JNBKb
bb:zeitraum {x}	CM;Lk
bb:ziehen wir	KcCD>
bb:zone #	DNFGe
bb:zwei wochen	iJJ=5
bb:{x} #	^<_+=
bb:{x} .	K7KEc
bb:{x} :	jKT<8
bb:{x} ;	SEOb?
bb:{x} a	=L9Hk
bb:{x} al	WGZ1E
bb:{x} and	XD?QQ
bb:{x} annual	ILEBb
bb:{x} at	ZMZb2
bb:{x} au	8G]EJ
bb:{x} bis	0Hd6H
bb:{x} date	kKDD@
bb:{x} e	GLaE@
bb:{x} et	XL@ZE
bb:{x} expir	NOcO>
bb:{x} for	:L7Fo
bb:{x} in	ZM>KR
bb:{x} is	TO7Jb
bb:{x} lift	AN=Gf
bb:{x} not	>J:Lj
bb:{x} on	fM?J>
bb:{x} or	LK9UU
bb:{x} paid	]L_L:
bb:{x} payable	;ONOe
bb:{x} please	DLHCa
bb:{x} r	=KKLe
bb:{x} report	KLCKa
bb:{x} so	WJ:8V
bb:{x} the	ZE;@P
bb:{x} through	4E@Cf
bb:{x} thru	FL2Hk
bb:{x} till	HO;Ng
bb:{x} to	.Ea:Z
bb:{x} tot	FMZ?L
bb:{x} until	/F][C
bb:{x} will	@MDEh
bb:{x} with	HNAGa
bb:{x} y	WL4CY
bb:{x} your	IN>Kc
bb:{x} {x}	eC0BI
bb:{x} ¤	gC?@=
bb:¤ #	e]92M
bb:¤ a	bMLI?
bb:¤ am	Q_DL7
bb:¤ au	NM?FV
bb:¤ bitte	fKG<>
bb:¤ fällig	eKGI=
bb:¤ jusqu'au	iKFJ7
bb:¤ le	a@?FB
bb:¤ si	dMLD>
bb:¤ vous	ALKKa
bb:¤ wird	><HKi
bb:ª parte	=LFIc
bb:ª rata	bLFG>
bb:à la	eH@@@
bb:à payer	aD28I
bb:à rendre	GD8i5
bb:à régler	_C7;K
bb:à son	JMbK>
bb:à votre	EKDIb
bb:à échéance	9FUCS
bb:échéance :	d4]G3
bb:échéance le	;HVDQ
bb:über #	7G:Gl
bb:überweisen ihnen	<KLLd
bb:überweisen sie	kF?3@
bb:überweisen wir	8KHKg
bb:überweisung bis	qG<;.
f:!	00WZX
f:#	GEFGh
f:%	^@UHB
f::	ACJJe
f:;	V;N]F
f:?	WfXE4
f:aan	DMa_:
f:ab	97ZTP
f:able	aIX;?
f:abonnement	?J]LG
f:about	&;X<g
f:above	RET=N
f:accept	=GB[a
f:acces	;M=YX
f:account	JcC?T
f:accountant	=KWAZ
f:accru	aK;BE
f:action	V@6Db
f:add	aD_46
f:addebito	EY3HU
f:added	gD=AB
f:addres	1IfBL
f:adds	GH@Ab
f:adeyemi	GNALa
f:adjust	=J<Jl
f:admin	<JAHk
f:adult	DJ@?i
f:advance	3ITTR
f:advice	XN=C[
f:affect	=NE^T
f:afraid	BN[>P
f:afresh	@Nk@6
f:after	p>k9)
f:afterward	IJY<O
f:again	;Of1L
f:against	FFeL>
f:age	:MWEZ
f:aged	MOBNa
f:agent	ZJ2Ca
f:agre	aK<FK
f:agreement	bZB@@
f:agréer	TMI<U
f:ahead	>GXQS
f:aid	=BVHa
f:akela	^KH@M
f:al	VCI?S
f:alarm	<NaJL
f:all	K64Gk
f:alle	6GW:U
f:allegato	c9?LF
f:allowance	?LYMR
f:along	?LFAi
f:already	R9#.x
f:also	gUES=
f:alway	bG-Ca
f:am	>KVRJ
f:amount	FOJ-_
f:ams	?MHEg
f:andernfall	aK5Z;
f:annual	^AWW;
f:another	LSmG2
f:answer	1E=]a
f:ante	b@a0;
f:anybody	@KV=X
f:anyone	UD@NY
f:anytime	?N=Ag
f:apk	AL@Ef
f:apologi	2KGGp
f:appeal	eKA7N
f:appear	OKJ@X
f:appli	TEb1E
f:applicant	GMAKc
f:application	FH]]@
f:apply	=EQJ[
f:appointment	0FEiF
f:approv	@G4<s
f:apr	JE<E^
f:april	>GICa
f:aprè	aH39Q
f:arbeiten	_OSI=
f:are	aL]G:
f:area	YK_C?
f:aren't	FMgI<
f:around	?Kn4>
f:arrang	ZM=<Z
f:arrange	BKa_8
f:arrangement	FLa?H
f:arrear	fX79@
f:arrest	9M<_O
f:arriv	9I=V[
f:arrival	KLDKb
f:arrive	.YF[V
f:as	9<9bd
f:ask	=TWMS
f:asked	?DLcI
f:asking	EK?Ef
f:asks	GN^Z8
f:assessment	=I3?v
f:assessor's	ENAKd
f:assur	[K^;=
f:assurance	AM_@H
f:attach	^F4AO
f:attend	.EITZ
f:attestation	DJ@Jd
f:attract	bJ6U2
f:au	J=SVH
f:aucun	AJ6Aj
f:aucune	@K<Hh
f:auf	U;]6F
f:authority	LLjC;
f:auto	=>a4I
f:automatiquement	HL7Lh
f:autopay	W:IGQ
f:available	fUJU8
f:avant	B=_TH
f:avec	P9[>L
f:avis	e]A>3
f:avoid	YXE=F
f:award	7LEGn
f:away	aYe?0
f:b	F>V-W
f:back	M:Q.a
f:bag	GNP<c
f:bags	<L;W_
f:bail	aH77K
f:bal	7ChL=
f:balance	+EI@t
f:balie	HLaE?
f:ball	ON<_@
f:bancaria	?g:H9
f:band	BMRCa
f:bank	GL6;k
f:bar	e?7X9
f:barn	6J9cI
f:base	=IL@a
f:basic	5HSJa
f:battery	NNbL>
f:bay	GN>Ee
f:baz	bH;9E
f:because	C@Z>V
f:becom	[L[H>
f:bed	JC97e
f:bedrag	2I=:r
f:been	CFCMa
f:beforehand	2R[BN
f:begin	k?K9>
f:behalten	=KZIO
f:behind	Z[EX>
f:bei	g>E1I
f:beim	WEc>8
f:being	V>;6a
f:beitrag	P<S7Q
f:beiträge	FJ:Ff
f:bell	<KB?i
f:belong	CKDLb
f:below	9GN:b
f:ben	VB:S<
f:benefit	"_*2p
f:berth	aAXF?
f:best	FG1Td
f:betaald	FL=Ah
f:betalen	KLAEa
f:betrag	IAI8[
f:better	TKg>:
f:between	.A'Tb
f:beyond	;Jc<J
f:bezahlt	VJ=IP
f:bien	JM?G^
f:big	2HGcE
f:bij	VEW>C
f:bike	CMGEc
f:bill	VC&?^
f:biller	jJH?6
f:bin	RF:F[
f:bins	aMMFE
f:bird	SG@D^
f:bis	LNY*N
f:bit	=MRXL
f:bite	eIDBC
f:bitte	Y,T"S
f:bitten	AL=Ed
f:bizum	Q?<ET
f:black	;G5iB
f:bleibt	VV=CH
f:bles	2fFHQ
f:blijven	:@m95
f:blood	CJN?]
f:board	?GW;Y
f:boat	aM]C9
f:boiler	:JFaM
f:bon	BMAaC
f:bond	XI7WN
f:bonifico	f5?DF
f:book	D9EoE
f:booklet	<H>^J
f:borrow	;LJAg
f:borrower	JODNa
f:both	7J;_R
f:bowl	BOJJa
f:box	2BGOc
f:boxe	>F98m
f:boy	GKDEf
f:bpay	bGE8E
f:branch	<AWSR
f:break	7Kk9<
f:brief	<KZf6
f:british	VaNJ:
f:broken	=KDJg
f:brought	;H]AN
f:buchen	CK8Ic
f:builder's	;I>Fg
f:building	MNbN=
f:bus	EG9Ta
f:buse	HNAAf
f:busines	aJH<D
f:buy	M>XVG
f:c	M?Y+Q
f:ca	<K</p
f:cabin	ONL_=
f:cachet	IKaI@
f:café	=L=7j
f:cake	MLFc8
f:calendar	:LaJK
f:call	67WfD
f:calloway	GHU?U
f:came	aH>SF
f:can	:VYNL
f:can't	A<n[2
f:canal	DLI<f
f:cancel	WYR]6
f:cancell	VD6Ba
f:candl	ALEHd
f:cannot	MDea3
f:car	EFfGC
f:card	UUS_9
f:care	4C_DU
f:carpet	:L?=g
f:carry	;FdCH
f:cars	:H8;m
f:cash	^UQa2
f:caus	5^@H_
f:ceas	KKALa
f:cent	CEa>I
f:centre	XAR];
f:certificat	>JJ:b
f:certify	CL9Ik
f:cette	KAa>F
f:chair	cJLIB
f:chairman	^G:<R
f:chambre	CL=Eg
f:chang	CaS=Q
f:change	MKZ=L
f:charg	L[[4F
f:chat	]M?@Q
f:check	S8G]G
f:cheer	FHN/k
f:chequ	jKEE9
f:cheque	W[I1H
f:chf	IL8Hh
f:child	IC+Bp
f:chocolate	=MEBe
f:choose	3=lN;
f:chosen	LO7Cl
f:chp	DJIHa
f:christma	-JA3{
f:chèque	j9BI8
f:ci	Z;^?C
f:city	aMYJ?
f:claim	FGG-h
f:claimant	BMEId
f:class	YKY?C
f:clean	OGF?]
f:clear	G>aCU
f:clearance	=NNOd
f:clerk	JI<?f
f:client	OI>Ca
f:clinic	QC4Qa
f:clos	8?FUe
f:close	QEL3a
f:cloth	TJ>SO
f:club	RK>B[
f:clutch	HN<Hi
f:coach	3F:XV
f:code	V<QGJ
f:cold	ZM=WJ
f:collect	+UYJY
f:college	BIT@U
f:comment	AM=_K
f:commission	>LEXL
f:committee	CD=fM
f:como	FMaJ?
f:company	CCa7Q
f:complete	GNaFD
f:compte	>EEYX
f:con	M2M5^
f:concern	@J<Gh
f:concert	UE5GV
f:concession	8E:=m
f:condition	9D^DP
f:confidential	<NJKf
f:confirm	1I<Av
f:confirmation	==89k
f:consumo	8b;CH
f:consumption	HNFLa
f:contact	<A:Xa
f:continue	BKjI9
f:continuou	GK?Gc
f:conto	Ba@HG
f:contract	2AD;m
f:contrato	;DSAW
f:contribution	3J:^W
f:contrôle	CMBHe
f:copi	SFC8_
f:copy	K>C0e
f:corner	=NY<R
f:corrigan	DMBDb
f:costume	dJ:?V
f:cottage	TJ@[H
f:council	1FG;n
f:count	ZIJ:S
f:country	=K[AP
f:county	@FO=a
f:coupon	FL@Dd
f:course	NBd3C
f:court	aC4-Y
f:cover	U:]7G
f:coverage	SGZ<J
f:cr	DKJKb
f:credit	&?IOx
f:cross	^GJ9G
f:crown	BMbJA
f:cuenta	RE7D_
f:current	1DZ:Z
f:customer	S@J3X
f:cut	;IM?_
f:d	IA@3f
f:d'ici	;IT8Y
f:da	EBb3M
f:daarna	aDi,/
f:dahin	dCNBA
f:daily	^K[E=
f:dal	BD@@a
f:dan	RC^8>
f:danach	e?h/-
f:dank	=C8@l
f:dann	@LcCB
f:das	W<NOG
f:data	8[c>>
f:dated	FJ2<p
f:day	T:eL>
f:days	WPV.K
f:de	=ZkR4
f:deadline	4DCKn
f:deal	CL:=k
f:dear	"/0a_
f:death	BK8Jl
f:debit	@^"Dl
f:debt	mM=?5
f:decision	MJ<^G
f:declan	BG<De
f:deduct	6I=Gq
f:deductible	<J]DL
f:deduction	WI7LZ
f:default	eJCM>
f:del	N96VX
f:delay	TK;8b
f:delight	^NLa6
f:delinquent	pLKL1
f:deliver	KH-Ap
f:deliveri	CN?Dg
f:delivery	)E/It
f:delà	]I[@;
f:dem	]<Y:@
f:demande	=Fa?K
f:den	M3a"O
f:departure	FNEMa
f:deposit	2>6Wf
f:depot	ZLD^<
f:der	I3TYK
f:des	F?FSY
f:desk	QBp(8
f:despué	cAF]5
f:detail	TDbNA
f:deux	8IFHc
f:di	EYEf;
f:did	RJ=>_
f:didn't	>FDCk
f:die	@Tg-E
f:dies	@K@Hc
f:diesem	YD[F<
f:dieser	?N9Jm
f:different	?aIOC
f:dinner	3GWd=
f:direct	R9%Hs
f:director	@HFKa
f:diretto	EY3HU
f:disc	?IRRP
f:discharg	[JA;P
f:discharge	INDLc
f:display	=DnE8
f:disregard	?O@Lh
f:distingué	TMI<U
f:district	AHI@_
f:diversion	EI<S[
f:do	"MPTf
f:doctor	IGl:B
f:documento	>IHB^
f:doen	BI:Jh
f:does	HDd3J
f:doesn't	NB>8e
f:dogs	;OKFk
f:doing	3LR_F
f:don't	@:mMB
f:donc	;LCLi
f:done	>CAfO
f:door	BB?P_
f:dose	;ED8p
f:double	>MJHe
f:down	;[aRI
f:dr	9F@6s
f:draft	aGE;G
f:draw	MJT@X
f:drink	>L@Ef
f:driv	TKh96
f:drive	>HaVF
f:driver	dF2SG
f:drop	KE@XP
f:du	T5YHB
f:due	P9-:j
f:dues	SK7?b
f:during	>MGDc
f:dust	BNGGd
f:duty	bKT:7
f:dwell	FLaKD
f:défaut	iMFJ9
f:démarche	FL=Ie
f:día	S=X;L
f:días	BMFCd
f:dû	9AKMh
f:e	97SWT
f:each	YEZb2
f:earlier	3Hr:C
f:earliest	ZL]G8
f:early	:<D3k
f:earning	LN:Ld
f:easter	EH[1Y
f:easy	CJJc=
f:eat	?Aa7M
f:economy	<F8/r
f:education	BJZ@Q
f:een	6Ce/K
f:eigen	DDX<M
f:eight	8]M[D
f:ein	X5a.?
f:einbehaltene	:L;Hk
f:eine	OEe<:
f:einen	DKbJD
f:einfach	6JJaF
f:eingegangen	^K@KE
f:either	TI;RQ
f:el	N1a"N
f:electricity	^FZB@
f:eleven	BN?Ce
f:else	5DSWR
f:elsewhere	DNeFD
f:email	,CKY[
f:emergency	?MBZQ
f:employee	IM;Jd
f:employer	9HMDb
f:employment	@KV>X
f:empti	JOBJc
f:empty	5KgV<
f:enclos	CBa:V
f:end	GVB3_
f:endet	AH;Ai
f:ending	?UARX
f:ends	S;FOR
f:energy	HL<L_
f:enforcement	aNIHD
f:engineer	;F%eT
f:enjoy	7Ka]C
f:enough	abN;4
f:enroll	YF9Cf
f:enrolment	aF=CF
f:enter	>NJ<g
f:entitl	IOBJa
f:entri	LKaY8
f:entro	OF2_C
f:entry	0HL[V
f:entstehen	ELDDb
f:envelope	KF<R[
f:equipment	DMH?e
f:eras	FMh>:
f:erhalten	3E0=w
f:erhoben	hLCG6
f:erledigt	@JFLc
f:error	@J^?H
f:es	J61a[
f:ese	BJd@>
f:este	3MAFn
f:et	D=WVJ
f:eur	Q<DKU
f:euro	SCB4]
f:even	CA,Ue
f:evening	CMDDf
f:everybody	4J>Pd
f:everyone	8^Q7S
f:everyth	_H:KP
f:exactly	HOAKa
f:exam	aG08W
f:examination	bHH8G
f:example	6IVHU
f:exces	DK8Fg
f:exchange	6I]@W
f:excit	8MKBf
f:excus	IOCBd
f:exmatrikuliert	YF>JK
f:expect	7DRQ^
f:expir	C:7_U
f:expiration	DL=Je
f:expire	OM_;A
f:expiry	1CM>i
f:explain	COEBc
f:extend	5Ia6I
f:extension	PZU>G
f:extra	NBY;U
f:f	<@QbB
f:face	]N8IZ
f:factura	M:>BZ
f:facture	ZP^C8
f:fail	fI^=6
f:fair	@Nb6W
f:faire	<I:En
f:fait	?L^GH
f:faithfully	bNGL@
f:fall	aEN6E
f:fallen	HM:Hf
f:famili	fJWP5
f:family	3CDi>
f:fare	5GQRW
f:fast	=KYSM
f:father	ZMJa@
f:fault	ALM?]
f:fecha	EG<?i
f:fee	OJ3aR
f:feet	8K[[E
f:female	ALBHe
f:fergal	]M>MU
f:festgesetzt	DKFKa
f:fetch	>LVCZ
f:field	BDB<d
f:file	_FTO?
f:fill	)D_A^
f:final	Y]L>H
f:finance	LEZ;M
f:financial	aKB=F
f:find	6GGRg
f:fine	g@DLB
f:fined	>NFf:
f:finger	GJ?Jg
f:finish	D?a1K
f:firm	DO@aC
f:first	U=bW;
f:fish	BHCAc
f:fit	bN=DJ
f:fitt	<KRVS
f:five	NMU^@
f:fix	aLAID
f:fixed	9K:Bp
f:flat	WG1aJ
f:flight	[IRW>
f:floor	:LMaL
f:flower	ENB<i
f:flyer	?KDMe
f:fob	YK;IU
f:fois	^A>KH
f:folder	DNJIa
f:folio	MO@Na
f:follow	lBQP7
f:food	fD=W4
f:for	?HQaL
f:force	DL?Kf
f:forget	;N]EK
f:fortnight	=MSAZ
f:forty	>LYCR
f:forward	6J?Er
f:found	FG[:M
f:four	aASW=
f:frai	9BW3[
f:frau	I>8>e
f:free	A:CHe
f:fresh	4JYD]
f:freundlichen	>MYKT
f:fri	:E0^V
f:friday	UG4:b
f:fridge	9K?9j
f:friend	=Ia=T
f:frist	>HXFQ
f:fristgerecht	[I]C9
f:from	9EXKX
f:front	0E]9T
f:ft	@MFGg
f:fuel	@FT@V
f:full	":QJs
f:fund	G@NWR
f:further	aB77a
f:fällig	AG>Df
f:für	MAh<:
f:g	@FP7[
f:gaat	[K;:P
f:game	UNZ=C
f:gap	FOjN6
f:garanti	UM@MT
f:garantie	<I6Fn
f:garden	@KBBg
f:gardener	<IFMh
f:gas	A^@DW
f:gave	>]GEX
f:gb	<ZfF;
f:geben	aF9@J
f:geehrte	BB>Ac
f:geehrter	AA=Ad
f:geen	7E6:p
f:gegen	aMCJC
f:gegenstandslo	YE:DR
f:geht	ZD1b<
f:gelöscht	:JBEi
f:general	=L_Y@
f:gern	OLcU2
f:gesperrt	HNaIC
f:get	@?_5U
f:gets	OFNl7
f:gibt	ZI?GL
f:gift	1CT9_
f:give	0Ea:a
f:given	NEc4G
f:giving	<M4ZX
f:glas	_GdC3
f:glass	6K6aQ
f:go	ZGS?J
f:goes	Y>PRE
f:going	OBbM?
f:gone	;VROO
f:good	J9aIJ
f:got	KFaQA
f:grab	;IX@R
f:grace	bEQA9
f:gracia	ZH];>
f:grant	NDO/a
f:gras	GOILa
f:grati	:D:=p
f:green	dDH2D
f:groetj	]E6Z;
f:gros	TH)>n
f:ground	@M@Di
f:group	?K?Qa
f:grown	aKEZ@
f:gruß	YEa<=
f:grüße	AKCCd
f:grüßen	>MYKT
f:gst	HMBCd
f:guarante	IKb;D
f:guarantee	8JE=l
f:guest	DF;aH
f:gute	9Ja<N
f:gültig	KFBMa
f:h	XD02Z
f:haben	UF^@A
f:hacer	>LFHd
f:had	BE/aR
f:half	U>OWH
f:hall	0H9Nk
f:hand	[BcJ<
f:happen	=Dc;I
f:happy	*EXSb
f:hard	nL8;9
f:hasta	O?U?O
f:hat	YW/d<
f:have	F@RPU
f:haven't	cH1PM
f:having	DNJ@_
f:he	XAWc7
f:he'll	1I<Pi
f:he's	=Kb>L
f:head	TIP0]
f:health	G@QOV
f:hear	)G_XN
f:heat	AH1_Y
f:hebt	AK<Gh
f:held	F@DYT
f:hello	?L@5m
f:herr	T=T3S
f:het	X7CSN
f:hi	:;6bF
f:high	aJVX=
f:hill	VMA@X
f:him	WG:OQ
f:hire	6I[aC
f:hoa	cH?AK
f:hoeft	;F0=s
f:hold	P:HMV
f:holiday	NB<(e
f:home	?BFZX
f:hon	fIWS4
f:hope	6Le=T
f:hora	7a77O
f:hospice	aN<VA
f:hour	2BW2a
f:hous	7GZ@X
f:house	_BO6J
f:how	EX;TR
f:hr	1[XDT
f:hrs	=LEKg
f:hurry	aNALC
f:hut	DH?^J
f:i	K<QJU
f:i'd	YHS?I
f:i'll	=J6Vk
f:i'm	8J](a
f:i've	LHUc;
f:iban	T]E@>
f:ich	P@[DG
f:id	@bOZ9
f:identification	?L_CH
f:if	lHkJ"
f:ignore	YH?UI
f:ihn	[M:E[
f:ihnen	4AC[a
f:ihr	<EUIS
f:ihre	N5IBa
f:ihrem	ELFIa
f:ihren	^H<HK
f:il	?KWZC
f:im	>aWCH
f:importe	=J4Dq
f:importo	BMDIb
f:incl	^L>LO
f:includ	M]i14
f:income	[E/3b
f:increase	6KSK_
f:ines	HJB>b
f:information	-A37}
f:inside	?La=E
f:inspect	LN:Jh
f:inspection	aHVDD
f:inspector	<L_9K
f:installation	DM<@e
f:installment	eKMM<
f:instalment	f45;K
f:instead	=JS8c
f:instruction	3IPB_
f:insur	BGa>L
f:insurance	+<bEO
f:insurer	;Aa7V
f:interest	q=R-5
f:interview	@M[LQ
f:into	2ET=_
f:invit	CLFJa
f:invoice	2YFCe
f:iron	8G@En
f:is	>E]RR
f:isn't	YC,Da
f:issu	HAS7[
f:issue	4I_DO
f:ist	?SFQU
f:it	?>aEY
f:it'll	aHVB<
f:it's	TRaJ?
f:its	0ZI8g
f:itself	SBN0V
f:j	7G_>J
f:jahr	;I^FG
f:january	KHR?X
f:je	>:b"P
f:join	8IJ;h
f:joint	?LaGD
f:jour	E?]JM
f:july	4>?Es
f:jusqu'au	XEZ1G
f:just	T@ZIF
f:k	-CBJk
f:kan	eH_E0
f:kann	OI>?Y
f:karte	4IjAM
f:kaution	GMENb
f:keep	REeAD
f:kein	bB[@7
f:keine	VIY<I
f:kept	;K^YD
f:kettle	5KV9^
f:kev	8KaGW
f:key	hLCX6
f:kg	@I?=i
f:kind	QK=]E
f:kinderen	CJ4_K
f:kindly	BEU:]
f:kit	ULB;]
f:kitchen	=LYUI
f:kl	LJDAc
f:km	8C/p5
f:know	V@R0T
f:kommt	=H[8W
f:konto	S<5?V
f:kost	CL<_F
f:kosten	TH3>[
f:kr	];=9H
f:ksh	cBC4H
f:kunt	YKaB7
f:kwh	aBJ)J
f:können	=Ga>M
f:kč	];=<H
f:l	8J:Au
f:l'entrée	ELV_=
f:la	4Jf^@
f:laat	CKV?U
f:labour	HK_@C
f:lads	aMGFC
f:lamb	aLVBB
f:lamp	>MOOc
f:land	NIL;Y
f:landlord	DE]0T
f:lane	VB<R>
f:laps	eEAS>
f:large	@LA[V
f:larkspur	=J?Ua
f:las	]^0X8
f:last	a>Dc<
f:late	e7"e3
f:later	[?p8-
f:latest	*J6bW
f:law	>IRCV
f:le	_ZW%@
f:lead	fOIL;
f:leak	<N[GO
f:learn	>NHGd
f:lease	UEN9R
f:lee	WD?>W
f:left	GOD*c
f:leider	@JgH9
f:leisure	aGABC
f:lens	CM>Fg
f:less	4=a<]
f:let	8C^DV
f:letter	L@5]Z
f:letting	?MMNa
f:lettre	@JiH6
f:levy	@NXKL
f:liability	IH@G]
f:library	=L=Am
f:liebe	=@:[X
f:lieferung	DMCEa
f:lieu	]J6DU
f:life	GK6Ck
f:lift	T;12g
f:light	DL?Le
f:like	@?MOZ
f:lim	BDCDa
f:limit	RI5Cg
f:line	H89Ld
f:link	;JJIi
f:lion	CNEMd
f:liste	:J>aG
f:little	BM9]N
f:live	3EX9^
f:load	>MDKf
f:loan	<GS[H
f:lock	4Gc8L
f:lodg	^IS8G
f:log	@M_KK
f:lomax	DOHNa
f:long	=EI8c
f:longer	O@f7A
f:look	.W^GP
f:lose	AJNh4
f:lot	QH?i8
f:lower	aENb1
f:loyer	@JiA:
f:ltd	EIdGD
f:luck	;M>Ee
f:lunch	8KMbM
f:m	G9LQV
f:maand	CMbHA
f:machine	;KOBb
f:madame	1F?Y[
f:made	I8MA_
f:mahnung	<KCHh
f:mail	F?UOV
f:main	BNAIg
f:maintain	Zd@F7
f:making	BMbEC
f:male	BKFKa
f:manage	[I=BP
f:management	Ia>FO
f:manager	;Md:I
f:mandat	XE=DO
f:mandate	<MVKZ
f:many	/JiWK
f:march	=M>aH
f:marcu	KJ8Db
f:margaret	^NUJ@
f:mark	NF5[P
f:marriage	FLGNa
f:material	FMFLb
f:maternity	>N_KG
f:may	_:VBF
f:me	I;CFa
f:mean	aJdB4
f:meanwhile	aOJIC
f:medical	<?].a
f:meer	:EE=f
f:meet	P:DQT
f:mehr	:Da@J
f:melden	JN:Me
f:member	[I[:D
f:membership	=KX<V
f:memorial	aMEGD
f:mend	UL@QP
f:menu	cMDY7
f:merci	*?JHl
f:merry	9IICi
f:met	N?,m7
f:meter	gD^3;
f:method	;KLIg
f:midnight	SF'1l
f:midwife	@NDCb
f:miete	<JOGZ
f:mijn	_I>BK
f:mile	1=eLE
f:mileage	AEFKf
f:milk	]MF;S
f:mill	WB:S;
f:mind	_FH;L
f:mine	?K<;i
f:minimum	MCY]7
f:minut	DD9^Y
f:minute	COK=g
f:miss	h?aK2
f:mit	P;d<A
f:mitteilung	CJIMa
f:mode	@_;=U
f:modem	HL@Nb
f:mois	:Jg;=
f:mon	7C1bL
f:monat	]HO?H
f:monday	@F=9m
f:money	J8K^P
f:montant	]E8DI
f:month	hHa33
f:monthly	9@^8R
f:more	H7K+a
f:morn	VI?KV
f:most	5Ka6Q
f:mot	_KWD>
f:move	5Gc4V
f:moved	aB;QR
f:mr	H57?n
f:mrs	X>,)c
f:ms	9G:>n
f:much	,a6Ag
f:mump	BKBEg
f:mushroom	JM>Jd
f:music	DKDKa
f:must	7=a_G
f:mutual	IM?TY
f:my	BCa(Z
f:möchten	IGgD9
f:möglich	]DR?F
f:n	:EaZB
f:n'avez	FE8Hi
f:n'est	MK8Fd
f:na	9bMJC
f:naar	_LA<F
f:nach	6]RGO
f:nada	-F5Ay
f:name	H?@cQ
f:named	?L>@l
f:nd	UXB?I
f:ne	:?j/J
f:near	;NOCf
f:nearly	BIMa@
f:need	8?QI_
f:needn't	5@6Fr
f:neither	pL;67
f:net	:F2Is
f:neue	3Il=8
f:neuen	8Hd:I
f:neuer	5IXGc
f:never	AGO<_
f:new	AGfEG
f:next	4R_BS
f:nicht	;5[+[
f:niemand	MJ9b?
f:niet	D3]KJ
f:nieuw	>KlA5
f:night	V@C[H
f:nil	23L>p
f:nine	L;9Ad
f:no	>:e3a
f:noch	PC@>[
f:nominate	pMC;2
f:non	a%]U9
f:none	;H3Js
f:noon	I>aIM
f:nor	gM=9D
f:normal	GJ@Bh
f:nos	U5]7G
f:not	?>dBQ
f:notary	:L:^P
f:note	7FIBg
f:noth	"MLIw
f:notic	IOV]>
f:notice	E>EJa
f:nous	'>WZQ
f:now	6I]A[
f:nt	eMHE=
f:number	S7XAJ
f:nurse	9J:eR
f:o	g%SNA
f:objection	bO^M8
f:oder	cEbB2
f:oe	JM<Hd
f:off	U9_2K
f:offen	FJCJa
f:offence	:ERZP
f:officer	?JLYP
f:official	JOBGc
f:oficina	:Hd?H
f:ohne	ZGbA8
f:ok	aF6>P
f:oktober	@NcI@
f:old	MCe=G
f:om	@H-aP
f:once	f<UZ2
f:one	]2RNF
f:one's	[GZD@
f:ones	AIh=@
f:online	V=hQ5
f:only	T:%Sa
f:ons	9JaGT
f:op	K1TNO
f:open	P?MCV
f:operat	GMa=C
f:opt	AMIHb
f:or	d7]a+
f:order	E^A0[
f:ordinary	PJ=CZ
f:original	=K?Il
f:orla	?K]HH
f:other	ZEZ*H
f:otherwise	uIUJ#
f:ou	n-;G7
f:our	:B]FY
f:out	C9aRP
f:outside	QH7<_
f:outstand	6F>=t
f:over	8QnL=
f:overall	KODKa
f:overdue	jNKF8
f:overleaf	=G9?p
f:owe	5;5@~
f:owed	H@+Km
f:owing	1BI?t
f:own	,FeTE
f:ownership	JO<Oe
f:p	F9PYP
f:pagamento	Of,>0
f:pagare	CL@Ga
f:page	>EGYV
f:pago	QX:EH
f:paid	7<:<|
f:pancak	?IF7h
f:paper	G:I[Q
f:par	P@a3B
f:para	-Gc:J
f:paragraph	5ONNk
f:parent	7H:gN
f:park	3I=Kf
f:part	Z4M>N
f:parte	8K^IN
f:partner	UHPa9
f:party	hMB=?
f:pas	YCh;2
f:pass	@FORY
f:passenger	HMAIb
f:passport	^A)]F
f:passé	F>aOG
f:past	<HZXG
f:patience	:NaIQ
f:patient	@B45p
f:patrick's	INDIa
f:paulo	CKDAc
f:pay	TIC?[
f:payable	R<H-a
f:payer	8MELl
f:paying	MaM3R
f:paynow	BL@?e
f:paypoint	gHKI:
f:payroll	.[4Wc
f:pays	3KUZI
f:payslip	;K]JT
f:pencill	aNUC?
f:pendiente	4GBJn
f:pensez	DKiG5
f:pension	BG9@i
f:pensioner	RM?=^
f:per	^6SY>
f:performance	DMHKa
f:period	dDK5J
f:periodo	?H8Ch
f:permanent	ANEGf
f:permission	aNB<S
f:person	O@=6_
f:personal	CJS?W
f:pesa	aNGGB
f:pets	@LGBd
f:phone	H:SXQ
f:photo	^=_a,
f:photocard	KNeF=
f:pick	2II>k
f:pin	<MMG]
f:plac	YF^c0
f:place	I?XPI
f:plan	PQaD<
f:plann	LI@Df
f:plaza	mD;Z5
f:plenty	BOIFd
f:plot	KMCaF
f:pls	gB<CD
f:plus	.BY6a
f:pm	5B:Pj
f:po	?OH^I
f:point	YK_7B
f:policy	[CQ>D
f:poll	EKCDa
f:pool	gK<=C
f:pop	=LlD8
f:por	Maa/1
f:port	=HJ7c
f:post	I<XFQ
f:pot	7JFLl
f:potato	DL:@e
f:pour	1:dQD
f:power	>OYNT
f:practical	XL@ZB
f:practise	FOW];
f:premium	BCk8>
f:prendre	@KQaE
f:prepaid	?IJF]
f:prepar	aNa@<
f:prepayment	aO=FS
f:prevail	:L_LH
f:previa	@LaGB
f:previou	dDEBE
f:pric	5C75u
f:price	YTJ(T
f:principal	UCO=R
f:print	MC=6j
f:private	>L9Za
f:prize	XL<e9
f:probably	dNB^9
f:prochain	Ma?D@
f:product	@NEGf
f:program	=KcIE
f:programm	EOcF?
f:promis	]L=^C
f:promise	DM:=g
f:proof	6IV6[
f:proprietor	<LaHI
f:protect	DDO9^
f:protection	=KAKf
f:provision	;M@Kg
f:prélèvement	Da;EM
f:public	Z>YAH
f:puede	QaU?6
f:pump	?G8?k
f:pupil	IIB@^
f:purchas	<H5Hm
f:purchase	9]3@d
f:purple	WLX;M
f:quarter	aA?;G
f:que	Q^J3J
f:queda	5KBMl
f:queri	_a?M<
f:question	4_HVS
f:questionnaire	IOG:e
f:quick	@MQA]
f:quiet	cLOA>
f:quill	_L?@M
f:quit	AN>Je
f:quote	ANFMc
f:r	FU<JZ
f:rabi	?JSd<
f:rail	HMALf
f:rain	JOBGe
f:rais	YL@TI
f:range	HIIEa
f:rata	^I:DW
f:rate	8;a;a
f:re	5DACi
f:reach	4BLR^
f:read	]@Be9
f:ready	OCU1Y
f:real	=I>6m
f:reason	LGP1[
f:recargo	[aAD9
f:receipt	T>>Da
f:receiv	:<<aa
f:receive	/KPBh
f:rechnung	<KEJc
f:rechnungsbetrag	;IBMi
f:rechtzeitig	NDe>@
f:recibo	7a;JW
f:reconduit	;GTDR
f:reconnection	fOGH=
f:record	>ALVX
f:red	?KaFE
f:reducción	FLGKa
f:ref	BE::j
f:refresher	FLl?4
f:refund	3?Z-Y
f:refundable	AKV;S
f:refuse	EJdL@
f:regard	c?DJC
f:register	7G37y
f:registrar	ANEId
f:rehearsal	BIA7j
f:reken	Z@38U
f:releas	@JO<a
f:release	DOBJa
f:rely	DMH?e
f:remain	QI@aD
f:remainder	aL^J:
f:remboursé	=JQB_
f:reminder	DG?Dh
f:remit	JM>La
f:remitt	=JG>c
f:rendez	>JXaA
f:renew	"=oa7
f:renewal	/DsB3
f:renouveler	HLfJ8
f:renouvellement	9D]EK
f:renovarla	CLfG=
f:renovarlo	AKcF@
f:rent	H>[.T
f:reopen	:NJIg
f:repaid	@JJYT
f:repair	:EA8j
f:repay	7K@Hj
f:repayment	VGP_<
f:reply	?K1Mm
f:report	EBDdI
f:request	>ZBS]
f:requir	5BZO_
f:require	NOAMa
f:reserv	:L?aO
f:reserve	ENIKc
f:resident	=ISaK
f:rest	f<R[1
f:reste	4>6Du
f:result	2F;aZ
f:retail	;N?Ej
f:retest	GIQ=W
f:retirement	CJFNb
f:return	=T9ZY
f:review	jCS6;
f:reçu	EJ:Ff
f:rien	8CJAd
f:right	X>7RW
f:ring	D=S]J
f:rise	LMG:_
f:risico	DDX<M
f:roll	5Go.?
f:ron	<JA>g
f:roof	=H3Pi
f:room	P@UYB
f:rota	BM6Z]
f:round	PGb'D
f:row	?HBPV
f:rule	=BDKf
f:run	QCQ9S
f:runn	=MD]O
f:runs	]BP1M
f:rusty	ILCIa
f:règlement	K_CJ9
f:régler	QH;H[
f:s	.@NZW
f:sad	:K8=s
f:safe	?VH;e
f:safety	RJa=?
f:said	]H;MD
f:sail	aJSL>
f:salary	9KTGa
f:saldo	I]-]F
f:sale	G@KL[
f:saludo	:NFBi
f:salutation	TMI<U
f:same	JB=Qd
f:sans	N?g/=
f:sat	6GSXQ
f:saturday	:I>?j
f:save	JEJ?a
f:saving	;K@Jk
f:say	,GXGb
f:scan	@MEbN
f:scheme	GM=Ie
f:school	KA:SY
f:scratch	LN=Jc
f:se	M>DVS
f:seal	=CWXJ
f:search	GLDBc
f:season	<LeY=
f:seat	Z>IZ>
f:second	d<6FN
f:secretary	cKYN=
f:security	&aP1P
f:see	5BZLY
f:seen	9HHbL
f:seguir	7IaCN
f:sehr	::4:m
f:sein	[I]G:
f:seit	GI<Fc
f:selbst	UKH]?
f:sell	<XTGN
f:seller	<L]CS
f:send	T5;QW
f:senior	XHW5M
f:sent	_]D2D
f:sepa	Ja9BJ
f:separately	COaMC
f:sept	:NBbC
f:september	YK?CX
f:sera	_<?%X
f:seront	ZM_E9
f:serv	RM]M>
f:servic	BG/[Z
f:service	bSEDE
f:session	CML>h
f:set	@?GMa
f:settl	VG2AY
f:settle	EMY>Q
f:seul	JN:Mf
f:sgd	FK@Ge
f:shall	RCbP>
f:shar	8A;7s
f:share	ZF2>U
f:she	=HYSP
f:shed	@Fe>I
f:sheet	BLBFe
f:shift	?O]a:
f:shoe	@G>Gi
f:shop	[@a;A
f:shopp	9J[DZ
f:should	2ATGa
f:shout	HK?WU
f:show	B9T/b
f:shown	<KIH_
f:shut	QJV=P
f:si	(>mV;
f:sich	XTS5D
f:side	EL@]K
f:sie	U6T<Q
f:sight	KNEEb
f:sign	;KLaQ
f:signature	6HTZJ
f:signé	XO@KR
f:simply	[M<J[
f:sin	=Ga7T
f:sincerely	6K<WV
f:sind	+?UP_
f:singapore	9@Fd=
f:single	@KUKR
f:sister	<HXQQ
f:site	[N@VR
f:six	<Gk7E
f:skip	hG>E>
f:sleev	EOCbA
f:slip	dGW1A
f:slot	@H@]V
f:small	>GE;e
f:smell	;JaGR
f:smt	KO=Nd
f:so	==WKZ
f:society	9MaUI
f:soft	aIP?=
f:soit	IN?Jb
f:sola	FM?Gd
f:sold	@J[UF
f:solicitor	eMUI7
f:solidarity	;H8U^
f:solo	aE_><
f:someth	0Ie,Q
f:somewhere	?ZBLR
f:somme	IK;La
f:son	:KHaH
f:sonntag	LN@Nc
f:soon	7Af3V
f:sooner	aM6:R
f:sorry	2WK<i
f:sort	aBW-D
f:soup	@LGEe
f:southbound	GLGHa
f:spare	AK7Hl
f:spend	6HIKe
f:sport	?MDUa
f:spread	Y<EI[
f:spring	OF3TU
f:spätesten	9CUCV
f:st	k@<1H
f:staat	:J<cG
f:staff	9KL9f
f:stall	PD:b?
f:stamp	gGW99
f:stand	+F^QZ
f:standard	DLgD?
f:start	@CDWY
f:state	;FZ>Q
f:statement	=^AEY
f:station	MHY6N
f:statu	*B:6y
f:stay	%@_DZ
f:steuer	CL4Ho
f:still	CMk6E
f:stitch	aLE=K
f:stop	MXR2N
f:stopp	BI7Co
f:storage	IM:Ff
f:store	4]<Bh
f:storniert	LNaNA
f:strand	8LBbF
f:street	8F43s
f:stub	@KGHb
f:su	4_MZM
f:sua	6b59V
f:subject	@IO[K
f:submitt	KN@Lc
f:subs	JMJ>b
f:subscription	7H2Nn
f:successful	:NKAj
f:sufficient	adBK1
f:suit	MK@A_
f:sul	Ba@HG
f:sum	iAY89
f:summary	YLJa<
f:summer	X@[3E
f:summon	YO=BV
f:sun	D@4UY
f:sunday	cIL<A
f:suo	H[8EO
f:sur	VC(8^
f:sure	XaCL=
f:surgery	;IWWM
f:surveyor	ZM?HW
f:suspend	a_?A;
f:swap	2<DAo
f:swimm	PM@:a
f:switch	BaL?P
f:system	=NF_T
f:t	@G5/p
f:ta	VE9;Q
f:table	8J3^[
f:tag	8Ch@A
f:tags	?cTK<
f:take	S7]SA
f:taking	8Ka^9
f:talk	<L_5L
f:tan	BM@Id
f:tank	OHL5]
f:tanker	>L:<j
f:tap	0M@Yc
f:tard	>LRK[
f:tariff	LNiJ7
f:tarjeta	dIW^2
f:tast	dNFD>
f:taste	5M<Sb
f:tax	O>(Mh
f:te	<?L0d
f:tea	bD?T>
f:teacher	<K:dF
f:team	BH8Pb
f:tear	5F=;r
f:telephone	NHL9Y
f:tell	-]O;]
f:tenant	KHR:T
f:tenth	SN>Ja
f:term	A<ALe
f:test	U@gQ5
f:text	3D<Xh
f:th	KJV;T
f:than	PBlC9
f:thank	L5-Sa
f:that	U=wH-
f:that's	]6TKA
f:them	U?rH,
f:then	aIz.#
f:there	=:B?n
f:there'll	?K@Di
f:thereafter	oCP:+
f:therefore	?M=Fn
f:these	4LR8g
f:they	TDO%Y
f:thing	RE;TV
f:think	B>IXX
f:third	<ONNe
f:thirty	EO^X?
f:this	>GB=m
f:those	gEG1C
f:though	>JjH6
f:three	Y?;FV
f:thu	CF7i=
f:thur	@MI?f
f:thursday	ZG^.C
f:thx	ALE@d
f:ticket	.>KaQ
f:tie	JKAe>
f:tien	?L?He
f:tiene	>KCHe
f:till	E<..v
f:tin	eMP<<
f:title	WI8BS
f:to	IMa>Q
f:today	4GPTW
f:together	S]+6a
f:toll	@M6>s
f:too	]Z]2;
f:tooth	<KACg
f:top	_CN;G
f:torch	RL@>^
f:tot	I>Z.P
f:total	J9QFW
f:totale	=M@Ik
f:touch	@M:Ck
f:tour	CNVa@
f:tout	GKD=d
f:toward	YM?HV
f:towel	ZM;C[
f:town	>KV8[
f:trade	[ND?P
f:traiga	XGR^;
f:transaction	?L>Di
f:transfer	X7,(d
f:transferable	JKcIA
f:transferencia	f7<JJ
f:transferr	LO=Oc
f:transport	:Bc@C
f:travel	4GdKL
f:treasurer	II6[R
f:treat	UMJ=X
f:treatment	HNcN@
f:tree	AIA:p
f:trent	AMLLc
f:trial	KK@[J
f:trimestre	NF>GX
f:trip	YKjB3
f:truck	QLB?Z
f:truste	]LH_=
f:try	PB1Ae
f:trésor	iD@G6
f:trésorier	AKBGc
f:tuesday	XE57[
f:tun	UK:Ka
f:turn	RC3Q_
f:tv	BNG>j
f:twelve	>MaXC
f:twice	,I@ba
f:two	%LeaD
f:type	BKfI=
f:tyre	>L9>k
f:u	DQX9N
f:uhr	ET@[J
f:uiterlijk	@L?Gg
f:um	0VI>^
f:un	0WYWL
f:una	;Jh<<
f:und	3:eAN
f:understand	HNA;f
f:unique	=N@bA
f:unit	?=e&N
f:unles	DEn8=
f:unlock	9GR@]
f:unpaid	fZ:@:
f:uns	>>Q8a
f:unser	HK:[M
f:until	Y@I7]
f:up	@IRVS
f:updat	4]ZML
f:update	bHX>9
f:upi	?MZa=
f:upload	HMUc7
f:upto	NM?La
f:us	>S]NK
f:use	Z>A]I
f:used	FB=<j
f:usual	VFI>R
f:uur	;C3ZU
f:uw	a@0SF
f:v	CL<_G
f:vaccination	>K[k/
f:valable	BM;Eh
f:valid	J><Ef
f:validity	AFY@M
f:valley	EK:He
f:valuation	aL=HF
f:value	bD^9:
f:van	U:([P
f:vanaf	JK<Ce
f:vanzelf	:EU@T
f:variable	BMdD>
f:vat	=E0?w
f:vehicl	<McFC
f:vehicle	0]j?9
f:verbrauch	7H6@s
f:verlengen	9Ac<B
f:verlängern	;H[b2
f:verlängert	:GU;U
f:verlängerung	CKdG>
f:vermieter	GI>Eb
f:vers	NbGL8
f:versé	AKFLa
f:vertrag	CJa@D
f:verwarnungsgeld	?J<Ij
f:very	?HdGM
f:vets	]E:a8
f:veuillez	RIE5[
f:via	_E@V?
f:viajar	GMeK<
f:viel	FKAFb
f:view	O[M9N
f:virement	a88GV
f:visit	=E_a<
f:voice	>OFOd
f:void	@_RHG
f:vollständig	?JEKd
f:vom	8W5Bf
f:von	/<L6e
f:voor	RaU>@
f:vorauszahlungen	=H4Cr
f:vorher	[GU<F
f:vorliegt	OJ9EY
f:vos	TGU=M
f:vote	TNG^@
f:votre	95a"W
f:voucher	[KaK?
f:vous	4,eOI
f:vóór	@IQ=a
f:wage	^IA:N
f:wait	_?R>F
f:waiv	aI:>Y
f:walk	:HD]O
f:wall	>J=Ck
f:want	8Sq.K
f:ward	>JR]G
f:warden	GNiL7
f:warm	VGD_>
f:warrant	fN>I>
f:was	-?8D~
f:wash	@JABe
f:wasn't	]La;@
f:watch	>J^CH
f:water	GD0-r
f:way	N[T;M
f:ways	SMI?Y
f:we	F@XGU
f:we'd	4HI>m
f:we'll	AN/Np
f:we're	M:=N[
f:we've	IC@bQ
f:wear	aH<OI
f:weather	WOG:U
f:website	j?Y+<
f:wed	AI;Em
f:wednesday	ENCFe
f:week	5=^CV
f:weekend	RJb:<
f:weekly	GMEKb
f:wegwerfen	@NAHd
f:wei	EMAIb
f:weight	aI?DL
f:weiter	:Fk?9
f:weitere	>J<Hf
f:welcome	BI:8m
f:well	G6IQ[
f:wenn	BLdG=
f:went	7M<Th
f:wer	cE?KA
f:werden	Q?8J[
f:were	1H@9t
f:werkstatt	?FeC>
f:wet	TJ?=[
f:what	a?XN?
f:what's	aK>9N
f:whatever	QKfJ7
f:wheel	IY?KW
f:when	X;<KX
f:whenever	;N>Hj
f:where	0EJ7c
f:whether	KIIaC
f:which	IEf@C
f:while	CAdGD
f:whitby	GJEGc
f:who	b?M)M
f:whoever	ENdA@
f:whom	AI9Eh
f:whose	GH<WW
f:why	8a>9Y
f:wie	@L;Lg
f:wieder	8L@]T
f:wife's	BNBMd
f:wij	@AG=b
f:wilt	?EbFC
f:wind	ANc6U
f:window	9A/8u
f:windscreen	KMaN>
f:wine	BNI>h
f:wir	E5ZIQ
f:withdrawal	BLEHe
f:withdrawn	>NJLe
f:without	X>mL1
f:wochen	:EUGU
f:wohnung	BD=Ec
f:won't	M?[KH
f:word	^K;@T
f:wordt	RC_6D
f:work	2@RX^
f:world	GL8>h
f:worldwide	KMaHB
f:worri	=MaZB
f:worth	=JM;a
f:writ	7KZXK
f:write	XB6VQ
f:written	:MII^
f:wrong	OM9@]
f:wurde	>H[CN
f:x	U@.2i
f:xmas	=IKMc
f:xx	DI?[Z
f:y	Q<:hC
f:yard	dMIJ;
f:year	??TD[
f:year's	@LkD9
f:yes	HGa]?
f:yet	9MWAa
f:you	5NTDa
f:you'd	2@daG
f:you'll	';lTB
f:you're	]0PBH
f:you've	;E[0U
f:your	7@JZa
f:yourselv	SJ@NS
f:zahlschein	aHFLA
f:zahlung	N?1=a
f:zolang	<I@Bj
f:zone	9JdAD
f:zu	O:L4X
f:zum	H?Q;Z
f:zurück	?I<Ih
f:zutritt	>MYIO
f:zwei	=IFKd
f:zł	Y=B<L
f:{x}	LF7Go
f:à	J1^+P
f:è	g5/9R
f:échéance	8J>Gl
f:été	IN>Lb
f:überweisen	Z?C>N
ff:# !	?La?R
ff:# #	XCF(Y
ff:# %	^@UHB
ff:# :	B>GcL
ff:# a	3=H/o
ff:# am	R;+aJ
ff:# and	<C0aU
ff:# appli	lMBD?
ff:# as	@NCaG
ff:# at	TK5[R
ff:# b	NLaBC
ff:# before	>NFMe
ff:# bis	MO=Oe
ff:# book	HL<Le
ff:# by	@ESMW
ff:# c	@EN8b
ff:# cash	TL:a@
ff:# cent	FFaFE
ff:# charge	cNHLC
ff:# clos	LN:Ji
ff:# d	GM>Ef
ff:# day	TN8Ac
ff:# days	9V^0L
ff:# deposit	2H2Qe
ff:# each	^H=8M
ff:# eur	J=G2a
ff:# euro	SCB4]
ff:# fee	cHEB?
ff:# for	D>MWS
ff:# from	6G0E|
ff:# ft	@MFGg
ff:# gb	<ZfF;
ff:# goes	HN>Le
ff:# gst	HMBCd
ff:# h	RF54^
ff:# has	HK0Za
ff:# hour	EJ^=H
ff:# hrs	=LEKg
ff:# if	VK7@^
ff:# in	4F4.~
ff:# instalment	=MMNg
ff:# is	LHRaB
ff:# issu	=F^NP
ff:# k	?J3Fq
ff:# kg	@I?=h
ff:# km	8C/p5
ff:# kr	VBB?N
ff:# ksh	dI?G?
ff:# kwh	EE"5~
ff:# kč	];=<H
ff:# l	DLBDi
ff:# last	aLHa?
ff:# left	<K9En
ff:# less	<@EMk
ff:# m	EHN3_
ff:# mile	7DYNO
ff:# minut	?I=Ck
ff:# month	A>XNO
ff:# nd	UXB?I
ff:# of	YEO=I
ff:# on	h_HV.
ff:# or	0<J/k
ff:# over	@LAHf
ff:# p	M?bN>
ff:# paid	"DbQT
ff:# payable	BNKNb
ff:# payment	nNMM3
ff:# per	DAqJ1
ff:# plus	<LAFh
ff:# pm	5B:Pi
ff:# point	_NTF>
ff:# r	>LYMO
ff:# receiv	7I1_Y
ff:# shall	6KCLm
ff:# sharp	=MC^H
ff:# single	ELAMb
ff:# st	kFJG>
ff:# tax	JOACg
ff:# th	KJV;T
ff:# the	UN^G=
ff:# this	3KKUj
ff:# total	DM@>m
ff:# trip	LOELa
ff:# uhr	ET@[J
ff:# unit	AM@Jc
ff:# until	MODJa
ff:# uur	;C3ZU
ff:# was	JNAId
ff:# week	9I^YH
ff:# when	bINO>
ff:# which	GMGGa
ff:# will	+])Vc
ff:# with	9GZ:a
ff:# x	5F:>w
ff:# year	OJT<S
ff:# zł	Y=B<L
ff:# {x}	bS]@8
ff:# ¤	^AK/P
ff:% .	NHM?Q
ff:% and	YN_C:
ff:% appli	RNbL=
ff:% less	HMX@W
ff:% of	dKM;=
ff:% off	^I65M
ff:% on	cNH?F
ff:% p	jMEI7
ff:% penalty	SML[?
ff:% per	_M6FL
ff:. #	Y<ZI@
ff:. accru	dMFJ>
ff:. by	=MJ_F
ff:. on	YNJZ?
ff:. {x}	6E:@s
ff:. ¤	BHg<=
ff:: a	TM9]H
ff:: dr	DHBBj
ff:: it	KN;Mf
ff:: k	JN9bF
ff:: mrs	>KGEf
ff:: n	JMcM>
ff:: nil	3EHLp
ff:: no	=Gf=@
ff:: none	=H9Jo
ff:: noth	CK<Mg
ff:: off	KMnH1
ff:: payroll	A]?MJ
ff:: please	9MD^O
ff:: see	aJDCF
ff:: send	U?<?[
ff:: the	cKGB>
ff:: yes	^M]M;
ff:: you	RH;^H
ff:: your	NODKa
ff:: {x}	c9;EX
ff:: ¤	L?hY8
ff:; it	:NPIc
ff:; the	XN;aP
ff:; you	[J?KO
ff:a .	[C6;R
ff:a better	^O_M7
ff:a bill	>ED=h
ff:a certificate	@NP]I
ff:a charge	?M<Kl
ff:a check	4HUg6
ff:a cheque	<NHJe
ff:a copy	UFD>a
ff:a day	/FSPT
ff:a deposit	INDeA
ff:a different	?aIOC
ff:a fine	_N[J=
ff:a free	LL=?d
ff:a full	CGa<O
ff:a head	<LDAj
ff:a kettle	DMZ<P
ff:a las	8G=]O
ff:a late	bMLH>
ff:a look	?Md>B
ff:a m	DN[_=
ff:a month	PWQ9I
ff:a name	EOEHb
ff:a new	-;pA<
ff:a penalty	gLO?7
ff:a place	CGD@e
ff:a prepayment	aO=FS
ff:a quiet	fLED>
ff:a request	6MLGj
ff:a review	iLT?2
ff:a second	_K@HV
ff:a short	=LOQU
ff:a sign	OI<>a
ff:a slot	DMDaA
ff:a time	WNH[@
ff:a towel	^N=EU
ff:a very	AMDEc
ff:a warrant	fN>I>
ff:a week	0E>?s
ff:a year	7HR@W
ff:a ¤	Y[GV<
ff:a été	IN>Lb
ff:ab #	M>7^K
ff:ab .	?GSBa
ff:able to	aIX;?
ff:about #	BJ?<e
ff:about the	-K9Iw
ff:about {x}	:I7?r
ff:about ¤	@MiJ:
ff:accept our	CNCId
ff:accept that	>NHKe
ff:account #	aJJMC
ff:account .	KbSAA
ff:account balance	aOLK@
ff:account by	DMGHd
ff:account is	3J5@v
ff:account number	EMILc
ff:account of	LNK]?
ff:account on	8U>Am
ff:accru daily	fNMJ;
ff:addebito diretto	EY3HU
ff:added .	dOHI>
ff:admin fee	CMGKd
ff:after #	SF6JZ
ff:after .	dINQ:
ff:after due	jONL7
ff:after five	aMVM<
ff:after that	ZCpK(
ff:after the	IJX>T
ff:after {x}	_AA4U
ff:afterward .	ON<Ba
ff:again .	QAa2I
ff:again before	=_dJ5
ff:again by	6IGJi
ff:again this	AK?Le
ff:aged #	MOBNa
ff:ahead .	9JS<a
ff:all !	6CK[Z
ff:all .	XLQZ=
ff:all at	aJ>@H
ff:all day	GJG?_
ff:all of	aNA:M
ff:all paid	:MDBi
ff:all the	_J89P
ff:all your	<N6El
ff:allowance ¤	DOKOa
ff:along with	FMJHa
ff:already paid	aMFIC
ff:alway .	HL>Fc
ff:am on	AKEKd
ff:am {x}	;OZAP
ff:amount :	BJ/Cu
ff:amount due	mF;?9
ff:amount you	@LNOa
ff:amount ¤	8=(5x
ff:an .	XCX8E
ff:an account	[A^@@
ff:an extra	:J^IL
ff:an hour	8J9<r
ff:an offence	?KR_G
ff:and #	PF6i8
ff:and a	_FSZ:
ff:and all	ZN=JL
ff:and any	VOV_:
ff:and bring	7La6S
ff:and come	NP@Oa
ff:and cost	aN9YE
ff:and email	?IJC[
ff:and get	>MDBh
ff:and i'll	?NBNf
ff:and includ	INAEe
ff:and is	[K8XN
ff:and it	7MY9X
ff:and it's	SKeH:
ff:and keep	UM[?@
ff:and no	THa[5
ff:and noth	HL7Ik
ff:and paid	BLKFc
ff:and pay	<IS@[
ff:and pin	GOBKb
ff:and return	9L9=n
ff:and send	CLeGB
ff:and tell	?MJKe
ff:and the	^CM.T
ff:and we	^K7YP
ff:and we'll	YGP3Q
ff:and will	0JT2l
ff:and you	LEV/V
ff:and your	?DMaP
ff:and {x}	DD4;q
ff:and ¤	eNJI=
ff:annual rent	JMaMA
ff:annual review	eKHN<
ff:annuelle :	JNBMa
ff:another .	EMdK<
ff:another one	GM?Ic
ff:ante del	VH/9Y
ff:antrag auf	DMbH@
ff:any .	^L?HH
ff:any more	LN7Ki
ff:anyone .	AOHEb
ff:anyone wish	JNGHa
ff:anyth .	CF4Gj
ff:app .	7YBZQ
ff:appli for	?M>Hh
ff:application .	MOaKA
ff:apply .	9L?W^
ff:apply for	HH@:f
ff:appointment .	AL:bG
ff:appointment {x}	GMHCc
ff:are .	XL0?n
ff:are cover	FNaJD
ff:are free	2HQ8a
ff:are includ	TLg@4
ff:are no	<JJDd
ff:are not	aDPP>
ff:are on	eMHAC
ff:are over	?MCKe
ff:are request	?]WMD
ff:are sorry	=^INJ
ff:are still	8MWHY
ff:around {x}	9LUB^
ff:arrangement .	HM[@N
ff:arrear will	dNMJ<
ff:arriv {x}	CKIGb
ff:as a	,IKQg
ff:as agre	FO=Mh
ff:as alway	LO;Kh
ff:as before	NN-Iq
ff:as it	;N=aX
ff:as the	_LB@H
ff:as this	JPOe=
ff:as usual	VG<AU
ff:as we	?OcEB
ff:as well	TE4;g
ff:as you	CJC>c
ff:ask again	=JTKS
ff:ask us	Ba<DT
ff:asked for	<J=Xa
ff:asks for	IOaE@
ff:assessment :	KODKa
ff:assessment no	HODNa
ff:at #	V@:SY
ff:at a	RIT?O
ff:at all	ZNPZ;
ff:at any	M[W4I
ff:at home	ML>8g
ff:at no	WNaC?
ff:at noon	<Lc?G
ff:at once	YI:WI
ff:at six	IOBMa
ff:at the	O>UNN
ff:at your	aCJ1R
ff:at {x}	]L;GM
ff:at ¤	HG<Ya
ff:attach .	dG=FA
ff:attend .	BNCbE
ff:attract a	gL?;;
ff:au delà	]I[@;
ff:au plus	>LRK[
ff:au {x}	:MFHj
ff:aucune démarche	FL=Ie
ff:auf dem	cAQC>
ff:auto renew	=Fc:D
ff:automatically .	<HYGO
ff:autopay is	M;JMZ
ff:avant le	E>QXN
ff:avec le	_<YK?
ff:away .	[G[I=
ff:b .	CL@Hc
ff:b ¤	^K7LZ
ff:back .	GFd5C
ff:back by	eKN;D
ff:back for	FNF9h
ff:back from	=LO:a
ff:back in	DK[<R
ff:back on	ML9>b
ff:back the	KNaFC
ff:back to	BD9Sd
ff:back {x}	YID=M
ff:back ¤	GM7Jj
ff:balance #	P;JEV
ff:balance :	;G3Lr
ff:balance is	YL>GS
ff:balance nil	4ACAk
ff:balance of	aM<DJ
ff:balance on	<KFaG
ff:balance s	KNbK?
ff:balance to	:^JNK
ff:balance ¤	0;3H~
ff:bank .	]A[;B
ff:bank account	I[6FX
ff:bank by	BNILd
ff:bank on	FO?Md
ff:base #	DLEDe
ff:basic #	8KKOg
ff:be able	_JL<L
ff:be allow	CNcL=
ff:be at	ZM?EU
ff:be back	?NZ8V
ff:be carri	ELZY;
ff:be charg	=D[KS
ff:be claim	KOcN<
ff:be collect	K^;>P
ff:be credit	9LAIm
ff:be empti	JOBJc
ff:be empty	BNaZ:
ff:be fined	DOQ^@
ff:be given	8MdDM
ff:be hand	YML[@
ff:be in	[G>aD
ff:be issu	VL?HS
ff:be made	/?VDg
ff:be moved	DHK?a
ff:be off	FNBBc
ff:be offer	UM^D@
ff:be on	8L4cM
ff:be out	=O^a;
ff:be paid	VEOe<
ff:be pick	?NFAg
ff:be put	cN=aB
ff:be refund	;K=>n
ff:be renew	@ITVK
ff:be return	9JO^U
ff:be sent	U_?FB
ff:be serv	XN@WF
ff:be used	DL>Fd
ff:be with	+JA9z
ff:because of	FLCKa
ff:because the	EOdL>
ff:because you	;HRGZ
ff:been paid	WL8F]
ff:been told	GNFMa
ff:before .	W??4^
ff:before send	[O?LS
ff:before that	QKv@#
ff:before then	QOc8<
ff:before we	;IV<[
ff:before you	NKD9]
ff:before {x}	Ia"Bf
ff:beforehand .	?STIP
ff:begin :	FNHCd
ff:begin {x}	n?6F9
ff:behind .	a_DK;
ff:behind the	RD<YP
ff:bei der	ZL8JS
ff:bei uns	:ISCX
ff:beitrag #	>K[GJ
ff:below and	DMIKa
ff:benefit ¤	@D:Do
ff:between #	9K:dC
ff:between {x}	DMEDd
ff:bill .	W5=JQ
ff:bill is	<J<]P
ff:bill period	eMJA<
ff:bill to	DJ@Je
ff:bill will	;NaNU
ff:bill you	ANAMe
ff:bill ¤	d_7H8
ff:biller #	jJH?6
ff:bins will	_N>HK
ff:bis #	KM9Lj
ff:bis dahin	dCNBA
ff:bis zum	MA2=g
ff:bis {x}	<Ud.D
ff:bite :	HLGDc
ff:bitte bis	Z@ZAE
ff:bitte geben	ZJ@DN
ff:bitte überweisen	UH=IS
ff:book .	EIN^9
ff:book before	@M9]Z
ff:book by	AMDFk
ff:book day	GL;Bd
ff:book on	>MNHd
ff:book with	=J<cN
ff:bought {x}	BH?Dg
ff:box #	6J8En
ff:bpay biller	jJH?6
ff:bring a	a]0HK
ff:bring it	7MW?Z
ff:bring the	@KXYE
ff:bring this	2C?aO
ff:buchen wir	CK8Ic
ff:build society	:M]EL
ff:but the	BLV_<
ff:but you	]LQF=
ff:by #	=HL]P
ff:by :	EGCGi
ff:by card	a<@8M
ff:by direct	QA1Aj
ff:by eft	AONOa
ff:by giro	LO<Je
ff:by itself	>JMEY
ff:by noon	BNW]?
ff:by our	?NDJe
ff:by paying	aM>9M
ff:by phone	WHR;O
ff:by post	cNBF@
ff:by that	YNPa6
ff:by themselv	<LGNh
ff:by then	pF^8'
ff:by us	GMDLb
ff:by {x}	>J7Yf
ff:c #	RHH9Z
ff:c .	4HYGZ
ff:c ¤	DMCIc
ff:cachet et	IKaI@
ff:call .	DIV;X
ff:call out	CLACe
ff:call the	AN?WZ
ff:call to	TG8^F
ff:call us	aDaW1
ff:call {x}	ELBEc
ff:can ask	U_VA9
ff:can be	0WaMM
ff:can do	?H]@R
ff:can keep	<M=Ij
ff:can only	aN>IC
ff:can pay	jH?>=
ff:can stop	:aEFG
ff:can take	XLG<W
ff:can you	SB5:[
ff:can't be	5C]d3
ff:can't come	;L;[W
ff:can't keep	]K@JL
ff:can't let	@OX]?
ff:can't make	?K7V^
ff:can't manage	ZK>BP
ff:can't renew	LNhK8
ff:cancell it	OP@Na
ff:cancell on	BNHLc
ff:cannot be	?L]TE
ff:card .	Z?<ER
ff:card :	jE:I8
ff:card and	BND<d
ff:card as	WE8Ja
ff:card holder	KMBAa
ff:card on	0FP@h
ff:card or	eJa<1
ff:card will	?MUCS
ff:card you	=]C;a
ff:carri forward	>MNNc
ff:carri on	YFJ;S
ff:carri over	@KQVO
ff:carry on	BLeGF
ff:case .	MLBLc
ff:cash in	:]]M=
ff:caus .	=^AKL
ff:certificate .	IN3Ln
ff:certificate is	<IWWL
ff:certificate no	MOaM=
ff:certify that	CL9Ik
ff:cette date	>HeAA
ff:change given	>L]AI
ff:change the	:LLGb
ff:charg #	]K8DJ
ff:charg .	FDK?^
ff:charg on	8MDMk
ff:charg {x}	BIaIC
ff:charge #	GL[>K
ff:charge .	,AOcK
ff:charge :	@NF_H
ff:charge for	FNFKb
ff:charge is	hNGK7
ff:charge you	BML@^
ff:charge {x}	aMXJ>
ff:charge ¤	;F;Ek
ff:check #	<JIKf
ff:check .	^KD<V
ff:check or	bLRI>
ff:check our	dNIEA
ff:check to	8M[aA
ff:check your	EM^d6
ff:check {x}	QMH>_
ff:chequ to	jLIG7
ff:chf #	IL8Hh
ff:choose a	KMgM8
ff:chèque ou	g<FL>
ff:clear .	eL@BI
ff:clear fund	@NDLd
ff:clearance is	=NNOd
ff:clos #	@LCAe
ff:clos balance	JNFKa
ff:clos for	QJE:V
ff:clos on	9KAdG
ff:clos the	?MZHX
ff:clos {x}	SGVZ=
ff:coach leav	BNHaA
ff:collect from	=B_>K
ff:collect ¤	UL@H_
ff:come .	VJN0S
ff:come back	=KZ>M
ff:come first	DOJLa
ff:come home	EL;aP
ff:come in	^NMe4
ff:come off	kHKH7
ff:come on	?LW8^
ff:come out	FL1>s
ff:come to	T[A7R
ff:come with	>NGAe
ff:coming back	FLR?[
ff:company .	MNfN;
ff:company will	HMFFd
ff:compte .	>JVKX
ff:con el	WKaI<
ff:concert {x}	aKHLB
ff:confirm that	ENALb
ff:confirmation of	??=@f
ff:consumption #	HNFLa
ff:copy of	?LEFd
ff:cost .	B=[Fa
ff:cost noth	5J?ZZ
ff:cost of	=MELh
ff:cost you	Y[aI5
ff:cost ¤	PY6RZ
ff:could you	aG:=L
ff:cover .	MNhN7
ff:cover this	?NMHb
ff:credit .	FKDNc
ff:credit of	>MJDf
ff:credit to	:MBIk
ff:customer only	DMHCd
ff:d #	HM;Bi
ff:d .	QI>@Y
ff:da pagare	CL@Ga
ff:da uns	OJ?EV
ff:dahin können	GMCGa
ff:damit ist	>MFMd
ff:date .	FE[]=
ff:date :	ME@8a
ff:date for	7JCZS
ff:date of	IGD;a
ff:date rs	fONL:
ff:date {x}	5@"Vq
ff:dated {x}	KK6>j
ff:day after	RMmF1
ff:day and	<I]9U
ff:day at	LO@Fb
ff:day for	CDN7a
ff:day is	<MAEh
ff:day or	>NV^B
ff:day weekend	aMEGD
ff:day {x}	3GK9h
ff:days .	RaN;J
ff:days and	@LBKg
ff:days before	;DLJ]
ff:days so	]M>YB
ff:days ¤	bI98N
ff:de #	6iY;<
ff:de la	E0WUN
ff:de pago	OX;FK
ff:de votre	PCc4?
ff:dear mr	2<I6c
ff:dear mrs	=D;?h
ff:death benefit	EM=Mf
ff:debit .	CIEFb
ff:debit order	8aJNI
ff:decision by	6LObE
ff:del {x}	+FL5f
ff:delinquent after	kMKM6
ff:dem {x}	@HaCI
ff:den antrag	DMbH@
ff:den {x}	HLdK>
ff:deposit is	AMQ:a
ff:deposit of	6H<^P
ff:deposit ¤	6IV8[
ff:der beitrag	TE<FT
ff:desk .	RGQ6S
ff:detail .	YObM9
ff:detail are	eNKZ9
ff:di ¤	8I7_I
ff:die lieferung	EMDEa
ff:die mahnung	<KCHh
ff:diese mitteilung	CJIMa
ff:direct debit	U9*Im
ff:direct deposit	EMHMa
ff:discount ¤	CKAMd
ff:distingué .	TMI<U
ff:do .	:73Hx
ff:do anyth	@JBEd
ff:do it	GJhC>
ff:do not	'5DVj
ff:do noth	<Jd>F
ff:do that	@MaGL
ff:do the	YK[A=
ff:do write	ANNNa
ff:doen .	FL>Ld
ff:does .	FOEOa
ff:does not	4I^>^
ff:doesn't suit	EODCf
ff:don't have	?DMSU
ff:don't hear	HNcE?
ff:don't need	5H;Cm
ff:don't owe	GOCNa
ff:don't want	aG9a@
ff:done !	;M?T[
ff:done .	FM8aS
ff:done the	IO=Ne
ff:door .	TI1PZ
ff:down .	9MfED
ff:dr .	AIMAa
ff:driver will	@MDIf
ff:drop it	WJ;=a
ff:du {x}	OL>EZ
ff:due :	7JCDr
ff:due around	FNFEa
ff:due by	6KIJm
ff:due date	KB=F]
ff:due on	8KQ^J
ff:due to	;MDHg
ff:due {x}	T<&2a
ff:due ¤	bG=GF
ff:during the	?NJD_
ff:démarche à	FL=Ie
ff:dû :	>DLMd
ff:e oe	JM<Hd
ff:e transfer	BLB;f
ff:each .	7MF[M
ff:each month	gFZC<
ff:each time	NFK6a
ff:een nieuw	JLgF9
ff:eigen risico	DDX<M
ff:ein .	aHA?L
ff:eine monat	cJHCB
ff:einen neuen	JMcK=
ff:el contrato	=DUCS
ff:el recibo	GM=Kd
ff:el {x}	BDZ/T
ff:empty .	<M]ZC
ff:en #	FMCLc
ff:en la	S]MV<
ff:en met	WH<BW
ff:enclos .	UH]=D
ff:end of	GFL:^
ff:ends #	FKHaB
ff:ends on	HN?Lc
ff:ends {x}	=?S/a
ff:enough .	EODIc
ff:enough in	^c?H4
ff:enroll in	aJ6Hc
ff:entitlement to	KObI>
ff:entri #	IMeI<
ff:entro il	ZI<AV
ff:erhalten sie	ELBLc
ff:es am	CKHKc
ff:es ist	FJ:Ie
ff:et le	;JSF]
ff:et signature	IKaI@
ff:euro .	UK8EX
ff:every four	FMGMb
ff:every month	SKaJ>
ff:excit !	8MKBf
ff:exmatrikuliert .	YF>JK
ff:expir :	KMEHa
ff:expir on	ZI4TS
ff:expir {x}	4=&cS
ff:expiration date	FM@Kb
ff:expiry date	:J?En
ff:expiry {x}	<EMBa
ff:extension #	<]WLC
ff:f seat	?IJ]G
ff:fail which	aN_G8
ff:fair wind	ANc6U
ff:faire .	<I:En
ff:fall away	:NcLR
ff:fall due	aM>LD
ff:famili who	aKFGB
ff:family plan	EM?Lf
ff:fecha de	6J<Co
ff:fee .	>_8>a
ff:fee :	IMEl4
ff:fee for	FKC9g
ff:fee is	bI,3W
ff:fee of	XAKaA
ff:fee rs	aLO_6
ff:fee ¤	3@O1h
ff:fees and	cOCEC
ff:festgesetzt werden	DKFKa
ff:file .	aKRZ<
ff:file :	DMaKG
ff:fill a	CL=@i
ff:fill in	7GO6f
ff:fill up	>MeP7
ff:final bill	JM5Nl
ff:final payment	>abB9
ff:find a	IODHa
ff:find it	HKCLb
ff:fine .	;MRKc
ff:fine ¤	6I:=s
ff:finish by	IOCJa
ff:finish {x}	6BX?U
ff:first .	ZK<ZC
ff:first day	:MJaJ
ff:first half	CNFEf
ff:first month	8OGMj
ff:first of	bJZG:
ff:first one	cM[D9
ff:first payment	8KcGC
ff:first repayment	GN=aD
ff:five minut	CNMf9
ff:fixed rate	@NFLd
ff:flower rota	GND=e
ff:follow .	9L[]B
ff:follow without	dOMM<
ff:for #	6DGX]
ff:for .	fJ4AN
ff:for :	?L[EK
ff:for a	G8RZK
ff:for another	:J^X@
ff:for cash	DK5^W
ff:for each	JLT?W
ff:for everyone	HaJDD
ff:for everyth	bJL=A
ff:for february	cLLL>
ff:for free	ELAGb
ff:for information	AF@Gd
ff:for it	7K9Zc
ff:for money	=J?Gk
ff:for now	<MZIP
ff:for one	?OSXI
ff:for payment	4MKFl
ff:for some	HOGDc
ff:for ten	_JH?D
ff:for that	JLU;R
ff:for the	7=acD
ff:for this	dIJEH
ff:for those	ANDDg
ff:for three	AM;Dj
ff:for two	BKa?E
ff:for which	aNVG@
ff:for your	TGE6a
ff:for {x}	GI6ZY
ff:for ¤	N>j8<
ff:force until	DL?Kf
ff:forget it	?N]GH
ff:form back	cOJEA
ff:form by	;N=Rb
ff:form to	RIACa
ff:form you	:NFIj
ff:free .	UF]V<
ff:free for	GM6[Z
ff:free if	FK:9l
ff:free until	?LFAc
ff:fresh water	GL>Hj
ff:freundlichen grüßen	>MYKT
ff:fri {x}	:F7^O
ff:friday {x}	:JE>m
ff:from #	>MY9R
ff:from :	BL;Gj
ff:from all	_NB>L
ff:from midnight	FMACh
ff:from month	KN=Nd
ff:from mr	KMCGb
ff:from smt	KO=Nd
ff:from the	a@WV<
ff:from then	8IY>S
ff:from you	SJdN6
ff:from your	C4K8e
ff:from ¤	-FUXP
ff:front .	BNNNa
ff:full amount	bNNL@
ff:full year	IMB@c
ff:fund .	EJTa?
ff:fund by	ANEMb
ff:fund ¤	>M<Hk
ff:further notice	aMHGF
ff:further to	DMKNa
ff:für die	@LaGB
ff:gap .	GOeO;
ff:gate .	[KVW:
ff:gate on	RO?K^
ff:geben sie	ZJ@DN
ff:geehrte frau	BB>Ac
ff:geehrter herr	AA=Ad
ff:gegenstandslo .	YE:DR
ff:gelöscht .	:JBEi
ff:gesperrt .	HNaIC
ff:get in	KO>Md
ff:get on	=KLLd
ff:gibt es	EMFHb
ff:give it	?McCE
ff:give you	IM=Jd
ff:given .	5MUF_
ff:given out	VOcD:
ff:given {x}	GLCFd
ff:go .	;LTAb
ff:go ahead	<NBMe
ff:go on	WC_=@
ff:go out	VC:aG
ff:go to	KJIAa
ff:god bles	=NHId
ff:goes on	5J^HL
ff:goes out	DM>TW
ff:goes to	jHDH9
ff:going home	WKXY=
ff:good enough	EODIc
ff:good for	ALU=T
ff:good luck	;M>Ee
ff:good through	<JXYG
ff:good until	YLaI5
ff:got your	^LY[4
ff:grace .	]JMK3
ff:grace are	DNEJa
ff:grant {x}	AMJLc
ff:guest .	@MJ[N
ff:gültig bis	KFBMa
ff:h .	fK>EB
ff:hacer nada	@NJJa
ff:had your	VN?<X
ff:half of	?NINd
ff:half off	INFJb
ff:hand in	UNN<R
ff:hand it	UO_H=
ff:hand over	eM=?A
ff:happen .	?K_HH
ff:happy with	7I;Il
ff:has a	<K9@o
ff:has already	UJ4Aj
ff:has been	8H=Gp
ff:has chang	=aaL7
ff:has to	UDZU@
ff:hasta el	aAaG<
ff:have a	IEa5S
ff:have been	SL:ZM
ff:have gone	:Iaa:
ff:have it	9FW[I
ff:have noth	<KXIX
ff:have the	PD^7M
ff:have to	2QVF]
ff:have until	IOANb
ff:have your	SCYb8
ff:have ¤	=JBLi
ff:haven't had	VO?XH
ff:he is	WNBa=
ff:he's coming	BLBBg
ff:health form	UM@>R
ff:hear from	@LdY0
ff:help .	SMd@<
ff:here by	BNJaC
ff:het bedrag	:KIIg
ff:het niet	dJDD>
ff:him a	YJ79U
ff:hire ¤	FMIIb
ff:hoeft niet	@I8@i
ff:hold an	eECK@
ff:hold the	aI@IJ
ff:holiday .	EM=Ff
ff:home .	IK?Fb
ff:home and	UOaM@
ff:home on	RO@aD
ff:hon .	fIWS4
ff:hour .	<LY@a
ff:hour ahead	GNCLa
ff:hour rate	KM8Lj
ff:house .	VJ]>D
ff:how you	=[KLN
ff:i am	ING?a
ff:i'm afraid	BN[>P
ff:id .	WK;^E
ff:if i	FM@aR
ff:if it	:@XbO
ff:if it's	VJX8J
ff:if paid	fONK;
ff:if that	bM;>I
ff:if the	nELI3
ff:if this	fL5<E
ff:if we	[G]N9
ff:if you	Q@lL7
ff:if you're	S@RPJ
ff:if your	K^M3P
ff:il sera	:HLE[
ff:il {x}	L?)YQ
ff:in #	@I4Fk
ff:in .	PA+Va
ff:in a	CJV;W
ff:in and	?JZHO
ff:in arrear	a_@E8
ff:in by	dGV@9
ff:in cash	_MW6@
ff:in for	LJP8Y
ff:in force	DL?Kf
ff:in full	(F>Qm
ff:in it	dKN<7
ff:in my	8K=?m
ff:in no	=KXXL
ff:in one	iH1B=
ff:in our	/ET<a
ff:in person	VIO@N
ff:in solidarity	GL:VS
ff:in the	MeCKI
ff:in three	EMKJa
ff:in time	;MXJa
ff:in touch	ENBGc
ff:in two	6[ZEH
ff:in your	U9B_I
ff:incl .	^L>LO
ff:includ .	6_a=C
ff:includ {x}	INAEe
ff:information .	@E<Fg
ff:innerhalb eine	aLJDF
ff:instalment #	aFHLA
ff:instalment of	<HWIa
ff:instalment {x}	DDHLa
ff:instead .	AMW<_
ff:insurance ¤	IMaHD
ff:insurer has	IICFc
ff:interest #	JM8Kb
ff:interest .	7M[GX
ff:interest added	@LNOa
ff:interest runs	eMDL<
ff:into a	;M[NQ
ff:into your	:I>Ho
ff:is .	AN?_P
ff:is a	HAI>e
ff:is added	kKEF6
ff:is at	aLQ>A
ff:is attach	3L?Ip
ff:is back	@NSEY
ff:is clos	>KFbE
ff:is coming	FKIcC
ff:is due	RKaY;
ff:is enclos	;IaEL
ff:is fixed	EM;Gh
ff:is for	9H8?o
ff:is free	?MQUR
ff:is going	^MLT:
ff:is in	@MCGe
ff:is issu	PO?KV
ff:is need	IM7Ba
ff:is no	8Ea@Q
ff:is not	0CW3m
ff:is noth	<M7Ip
ff:is now	8LQEd
ff:is off	YH^[4
ff:is on	2:^RT
ff:is over	^KVM>
ff:is owed	@ED_P
ff:is paid	aL+?T
ff:is payable	ZG<2f
ff:is right	AM=]R
ff:is still	?NYSK
ff:is switch	JNgK8
ff:is taken	]O;KQ
ff:is the	8MbEG
ff:is your	7MIaU
ff:is {x}	S@P4V
ff:is ¤	[FH/T
ff:issu .	ENBIa
ff:issu :	FLBCg
ff:issu on	HNDGc
ff:issu {x}	8E]KW
ff:issue date	LN@M_
ff:ist am	J_;CI
ff:ist damit	CJGLa
ff:ist nicht	<GPG_
ff:it .	L;a0S
ff:it ?	^GE<J
ff:it a	?MDLc
ff:it again	BJc=H
ff:it and	hJYG3
ff:it at	CMBGd
ff:it back	;La>L
ff:it before	[EW>C
ff:it by	;D<Wd
ff:it can	CMaZ:
ff:it can't	EM>]S
ff:it cost	CHbEJ
ff:it does	@M_@V
ff:it for	?=]9O
ff:it from	@JWHR
ff:it has	YM?BZ
ff:it is	@GX?Y
ff:it isn't	2JJAm
ff:it last	FOA=g
ff:it may	=J<Gi
ff:it out	NL>Fc
ff:it right	IMDJa
ff:it the	GN@d>
ff:it then	;L<Ok
ff:it to	YIc8?
ff:it turn	JOCOa
ff:it up	aKBLL
ff:it was	JK>Eh
ff:it will	.HC>m
ff:it with	_K_F;
ff:it won't	VDkD7
ff:it's free	QK=]M
ff:it's the	XN:Q[
ff:it's your	8^^GB
ff:it's ¤	=NVBW
ff:itself is	dONG=
ff:j .	>KbDA
ff:je hoeft	CK@Fc
ff:join fee	=MDBd
ff:jusqu'au {x}	XEZ1G
ff:k #	KM;Lg
ff:k .	AL5aR
ff:keep #	bNT>=
ff:keep it	6Ka=I
ff:keep the	IGhL>
ff:keep you	7K8Eq
ff:keep your	@HZ6a
ff:kein sepa	jHCG6
ff:know by	<IJ>a
ff:know your	_OXO=
ff:konto .	JA:A]
ff:ksh #	cBC4H
ff:kwh #	<MBFg
ff:kwh ¤	FN8Ik
ff:können sie	?IO?Z
ff:l #	GNEIb
ff:l'entrée est	ELV_=
ff:la plaza	gG:^3
ff:la sua	AJ;<g
ff:landlord is	AMX;U
ff:last date	UI>c9
ff:last day	D8<2p
ff:last one	WB9JQ
ff:last until	>N?Kg
ff:last update	KOCKa
ff:last year	aJM@E
ff:last year's	GMbHC
ff:late ?	dNFB@
ff:late fee	[FC@K
ff:late payment	PF4WR
ff:later .	_Db65
ff:latest .	5M@Za
ff:le trésorier	AKBGc
ff:le {x}	S[Y7D
ff:lead to	fOIL;
ff:leav at	BNHaA
ff:leav ¤	DK@Id
ff:leave at	@IE>j
ff:leave it	dHH=C
ff:leave the	?I@ZQ
ff:left #	EI6Hm
ff:left to	1C?Cr
ff:left {x}	IMKIb
ff:leider nicht	@JgH9
ff:less than	KNmH3
ff:let us	4IM7h
ff:let you	LOeN:
ff:letter .	HM<Ig
ff:letter of	=NNOe
ff:licence .	PNdH:
ff:life .	JL7Dj
ff:lift a	EJ?Lf
ff:lift b	@M?Hf
ff:like .	RF2aM
ff:like to	5JQDb
ff:link .	>KKIe
ff:list of	>OQFX
ff:location :	FNBIf
ff:look after	8IUMc
ff:look again	5]B[N
ff:look at	;EaRH
ff:look rusty	ILCIa
ff:loss of	WN>F^
ff:lost .	XL?LX
ff:m .	F?UNP
ff:m pesa	aNGGB
ff:maand .	CMbHA
ff:made to	>NIJb
ff:made {x}	]IIT@
ff:mail it	6L:aV
ff:mail {x}	eNJJ>
ff:maintain sufficient	adBK1
ff:make it	>J5Ua
ff:make sure	XaCL=
ff:make them	@NGOd
ff:mandat vorliegt	OJ?EV
ff:maternity pay	>N_KG
ff:maturity .	fK5Z:
ff:maturity :	:MaML
ff:maturity value	;LYMM
ff:may apply	;MXYL
ff:may be	U>6<_
ff:may concern	BJ=Hf
ff:may follow	fONL:
ff:may have	]HaC3
ff:may lead	fOIL;
ff:may look	ILCIa
ff:may renew	FJL_<
ff:may tear	;OMNe
ff:me .	aKU@A
ff:medical aid	ADHKa
ff:medical equipment	DMH?e
ff:meer te	ELBGa
ff:meet on	AK@^Q
ff:mehr .	FNeJ8
ff:memorial day	aMEGD
ff:menu tast	cNFD?
ff:merci de	8HY1Z
ff:met {x}	WH<BW
ff:method :	;KLIg
ff:midnight .	ILA=g
ff:midnight on	aL9GM
ff:minut .	PI6Qd
ff:miss payment	fNML<
ff:miss you	=K]ML
ff:mit .	XJ;FP
ff:mit diesem	^I?ME
ff:mit freundlichen	>MYKT
ff:mon {x}	:H>WS
ff:monday {x}	FG:;i
ff:money .	7FaSS
ff:money is	:MKaT
ff:money no	hNID7
ff:money on	=I@bL
ff:money order	aNJJB
ff:money to	BN@Jd
ff:month .	d@dL/
ff:month and	aL4Ia
ff:month as	FN<Mf
ff:month on	TN7Md
ff:month to	SHR@O
ff:month until	iNHH8
ff:more .	^IW@C
ff:more than	FK9Dh
ff:more to	KO@Mc
ff:morn !	:M:Dm
ff:morn .	<MORW
ff:mot runs	JMBGa
ff:move to	JOaKD
ff:mr .	3>P<^
ff:mrs c	aNLN?
ff:ms .	FMCJe
ff:must be	VB_O?
ff:must have	5LSaT
ff:must not	ALHKa
ff:must reach	@LNMa
ff:must tell	BJ=Oh
ff:möglich .	]H@BI
ff:n #	>G^DJ
ff:naar de	_LA<F
ff:nada pendiente	8KDLj
ff:name :	8F[=L
ff:name of	dL@AA
ff:name to	IOEDc
ff:name will	]N8WW
ff:nd half	bMON>
ff:nd installment	hNOO8
ff:nd payment	RaOO;
ff:ne #	;LFNg
ff:need .	(A<Sj
ff:need not	;MZKR
ff:need to	"<[,d
ff:net #	?H@Mf
ff:new amount	=MHOf
ff:new balance	EL@Kh
ff:new card	2Cg<C
ff:new customer	DLBCg
ff:new glass	DM8f@
ff:new monthly	JO>Oe
ff:new one	:F]@M
ff:new ones	INeL:
ff:new rate	KNDMa
ff:next bill	6LZHZ
ff:next check	SH>?_
ff:next statement	RaMN?
ff:nicht .	4H5>u
ff:nicht mehr	<EXAT
ff:niet meer	<GP@^
ff:niet te	?H7Dm
ff:night .	WN][4
ff:night before	aHE>D
ff:nil .	=OLNd
ff:no .	UCA1]
ff:no :	aL6AS
ff:no action	5BJKl
ff:no cash	FGa@E
ff:no change	6Gc=H
ff:no charge	?MYZF
ff:no child	ULC@X
ff:no es	<L@Fh
ff:no fee	XM0=g
ff:no fine	KOBMa
ff:no form	@I;Ua
ff:no further	ZFL=M
ff:no hurry	BOFNc
ff:no join	=MDBd
ff:no longer	QCc?E
ff:no money	bMFW:
ff:no more	UI]?@
ff:no need	3GM<c
ff:no obligation	CNHMa
ff:no payment	NK>aL
ff:no refund	UIhK5
ff:no rehearsal	DIA;g
ff:no se	BM8@k
ff:no tiene	>KCHe
ff:no use	INCKa
ff:nobody will	:NaGI
ff:noch bis	[I<FO
ff:nomination for	[NKa>
ff:noon on	>McCE
ff:not .	bNHBG
ff:not a	,G>:x
ff:not attend	EOEMa
ff:not be	XKV?H
ff:not for	F]bF7
ff:not have	FO8Hl
ff:not in	eK?9@
ff:not later	=LTC[
ff:not need	G?]IN
ff:not paid	YI8@a
ff:not pay	7C:?t
ff:not renew	IKrI.
ff:not send	<ID^U
ff:not the	aP@LL
ff:not to	;ML;]
ff:not transferable	JKcIA
ff:not valid	?H;7h
ff:noth .	+@[TV
ff:noth and	DNa@I
ff:noth else	<F[NU
ff:noth for	@a7AT
ff:noth further	;I>Ml
ff:noth is	-A5H{
ff:noth left	JLCGb
ff:noth more	ID>If
ff:noth to	-A4G|
ff:noth will	:LeD@
ff:noth you	@>AZd
ff:notice .	]F1=e
ff:now .	4JQUY
ff:now :	YVYI;
ff:now ¤	7DWC[
ff:nr :	JNDKb
ff:number #	QJ<D_
ff:number :	?J:Fn
ff:number of	FLbGB
ff:number stay	=FFaK
ff:o por	^L<NJ
ff:obligation .	CNHMa
ff:of #	[:J;M
ff:of a	>NPE^
ff:of assessment	ELHEa
ff:of busines	ZLSC>
ff:of clearance	=NNOd
ff:of date	JMaI?
ff:of each	dGTFB
ff:of entri	IMeI<
ff:of examination	aJ=AL
ff:of expiry	<L:Kk
ff:of it	QLT:O
ff:of leav	HNDJa
ff:of payment	?MCNh
ff:of rs	I[/<a
ff:of s	JO=]M
ff:of that	IL<Hc
ff:of the	P;DHY
ff:of this	[UL@M
ff:of what	BNGJc
ff:of your	?IH6k
ff:of {x}	EE0Mm
ff:of ¤	Z>LLL
ff:off .	YGbK:
ff:off at	GOLDa
ff:off for	iFA=>
ff:off on	HO?Le
ff:off the	aK;X>
ff:off to	@NWMU
ff:off your	=ICGi
ff:offence .	@LS_D
ff:offer to	XMP;I
ff:office .	]GN>M
ff:office by	7aODI
ff:office clos	@J=aS
ff:ok ?	VJ=EU
ff:old phone	CNFOd
ff:om #	FM<bB
ff:on #	WaTK:
ff:on .	3<J3i
ff:on :	<LbEK
ff:on a	7LX@W
ff:on account	dFAW;
ff:on any	PMaA<
ff:on anyth	EM<RU
ff:on as	aN=ML
ff:on by	FK7Ij
ff:on file	:JZYE
ff:on from	GN:bO
ff:on it	MIR9V
ff:on medical	DMH?e
ff:on that	kKCD4
ff:on this	7KOI[
ff:on thur	BNLHa
ff:on time	bNCHA
ff:on work	>LeKA
ff:on {x}	;PGZZ
ff:once .	7L>Cj
ff:once a	ZM?MM
ff:one .	OHN;V
ff:one ?	HA78d
ff:one a	OA7_J
ff:one and	ENFHa
ff:one day	WGQa<
ff:one go	bK;CA
ff:one in	XKbH:
ff:one is	MOaKE
ff:one miss	gNKM:
ff:one of	aNRHB
ff:one the	SMD]@
ff:one year	@MTDS
ff:ones are	IOfM:
ff:online .	GLY_<
ff:online by	fKJD?
ff:online or	FNdG=
ff:only .	7C:Za
ff:only if	XM:JV
ff:only ¤	EIBGd
ff:op de	=LAaP
ff:op tijd	ILaF?
ff:op {x}	V5%ST
ff:open balance	DMDLe
ff:open day	WM]D?
ff:open memorial	aMEGD
ff:open the	9NaJS
ff:open {x}	ML9ZP
ff:or #	:F4l8
ff:or a	RK>:d
ff:or about	BMFEe
ff:or ask	[NaJ>
ff:or at	dF[?9
ff:or before	CD;XZ
ff:or give	HMaJA
ff:or in	YMaN:
ff:or not	ONYV>
ff:or online	^MWF=
ff:or return	OP=Ob
ff:or the	LAA?c
ff:or two	DMAHc
ff:or you'll	MNcM;
ff:or {x}	WL<>W
ff:or ¤	9M@;k
ff:order a	HMbM>
ff:order by	DL<Cm
ff:other half	aOLGB
ff:other ¤	EN?Fi
ff:our account	TM>F_
ff:our bank	_NJ]:
ff:our company	GNALc
ff:our driver	EN>Je
ff:our engineer	EOJJa
ff:our standard	MObO>
ff:out .	UCV:K
ff:out and	TOd@9
ff:out at	<J>Qa
ff:out by	6H]@W
ff:out of	ACbMG
ff:out on	YI&V[
ff:out to	^OB?P
ff:outstand :	3IMNm
ff:outstand ¤	DNHGa
ff:over #	2]]Z<
ff:over .	9Ha8K
ff:over to	]L6Mc
ff:over ¤	YJ5;]
ff:overall assessment	KODKa
ff:owe us	B=GCj
ff:owe ¤	?JHLe
ff:owed #	JL?Ja
ff:owed .	:CELk
ff:owing .	?LRK^
ff:ownership transferr	LO=Oc
ff:p .	9JXbG
ff:p a	hL^@1
ff:p m	YE3VS
ff:pack lunch	UOH[?
ff:page #	ZL;Ca
ff:pago :	OY=HC
ff:paid .	aKBBC
ff:paid by	NG>^S
ff:paid in	6I@@n
ff:paid on	)HDAv
ff:paid to	<K:]R
ff:paid up	8K:8p
ff:paid with	:NASZ
ff:paid within	aM:GX
ff:paid you	;OIFf
ff:paid {x}	4J^:^
ff:paid ¤	:HWLT
ff:par chèque	dKIL=
ff:par mois	<Lj<8
ff:par virement	TH<IW
ff:para el	=N;Fg
ff:park .	?OGLe
ff:part b	JL?Kd
ff:part is	]M>NG
ff:part of	@M?La
ff:part {x}	T?DFQ
ff:pass {x}	IN=Mf
ff:passport expir	DJ?[N
ff:passé cette	XFdD7
ff:patient :	ALDAc
ff:pay .	2WKW[
ff:pay :	<L<We
ff:pay a	>aUM@
ff:pay at	YG@:O
ff:pay by	Z<88b
ff:pay date	GNBMc
ff:pay for	?M_AI
ff:pay in	rDBD-
ff:pay it	e=<GD
ff:pay the	KFZ@N
ff:pay this	INLGa
ff:pay when	?LLaK
ff:pay you	7MDaa
ff:pay ¤	,:]GY
ff:payable .	?M9Mk
ff:payable by	MLA8f
ff:payable in	eJLH>
ff:payable now	>KOPc
ff:payable to	EG?Jb
ff:payer :	INFMa
ff:payment #	aAIEG
ff:payment .	E?/Mm
ff:payment :	QK9M^
ff:payment by	dL<D@
ff:payment due	7KIMi
ff:payment for	GJ@Ia
ff:payment is	INaKD
ff:payment of	UHaX>
ff:payment on	hGJH:
ff:payment plan	fNFD;
ff:payment {x}	Q@WIL
ff:payment ¤	ClZI3
ff:penalty is	UN>KS
ff:penalty of	cL;AF
ff:penalty ¤	9J??o
ff:pensez à	HLfJ8
ff:per month	gMHF=
ff:per week	DNaL@
ff:period :	aONFA
ff:period {x}	bI=BC
ff:person .	VL<CR
ff:person discount	ELAMb
ff:phone by	EOMCb
ff:phone or	fKXH6
ff:photo id	UI8bA
ff:pick up	6KC?n
ff:pinch .	bOHJB
ff:place !	DLEJb
ff:place .	=LaED
ff:place on	eMGG<
ff:plan .	=F?Bg
ff:plan before	JMaJ@
ff:plan carri	bNZM<
ff:plan ¤	4JIJh
ff:plann .	;LELi
ff:please !	]H?3T
ff:please .	]JP7J
ff:please check	bKCHA
ff:please clear	CKX>Z
ff:please come	8N>El
ff:please do	:BDgG
ff:please don't	8EF@k
ff:please fill	CL?Df
ff:please have	YLJ]<
ff:please keep	TJ<EY
ff:please leave	INAFc
ff:please pay	VAZ9I
ff:please send	DMGBc
ff:please sign	5MO:h
ff:please take	@K^GH
ff:please tear	>NMNa
ff:please tell	@H=VY
ff:plus tard	>LRK[
ff:pm .	LK;2l
ff:policy laps	^GIH9
ff:pool open	dLEG@
ff:post it	KMDJa
ff:post office	LA;=_
ff:pour un	HEQ>U
ff:premium is	NK]J9
ff:premium ¤	CMfI=
ff:prendre rendez	@KQaE
ff:previou read	EMCNe
ff:pric .	:KB8j
ff:price .	EI]=R
ff:price :	KN5Mk
ff:price is	IN=Mf
ff:price ¤	>NBCe
ff:principal and	_ISJ>
ff:proof .	EODIa
ff:proof of	=Ka<L
ff:provid .	[MW?E
ff:public .	aIYC:
ff:put in	WP]^:
ff:put it	@LPA[
ff:put the	>KU[E
ff:que hacer	>LFHd
ff:question ?	>a@;Y
ff:quiet word	fLED>
ff:r #	JW84_
ff:r .	CH?Di
ff:rabi #	AK6d@
ff:rail ¤	IMAMd
ff:rate #	5DT?a
ff:rate ¤	GL<Hh
ff:reach us	AFa?L
ff:reach you	BKFJc
ff:read #	EMCNe
ff:read by	bMJLA
ff:ready .	@N]@W
ff:real tree	HMFBf
ff:receiv .	HK<^M
ff:receiv after	gMLD:
ff:receiv from	CM=Kk
ff:receiv on	AOOOa
ff:receiv with	>NKJd
ff:receiv within	ML[G>
ff:receiv {x}	0E5aV
ff:record show	aMEME
ff:refund .	=JbMA
ff:refund :	FN=Me
ff:refund ¤	HN@?j
ff:releas .	IODKa
ff:rely on	DMH?e
ff:remain balance	=NJNf
ff:remain ¤	ZMB]@
ff:reminder dated	?OONb
ff:rendez vous	>JXaA
ff:renew at	@NmD6
ff:renew before	MNdN>
ff:renew by	?IR=T
ff:renew is	KMgD;
ff:renew principal	5KSKZ
ff:renewal is	JMaN?
ff:rent is	4OJMb
ff:rent of	aOXD=
ff:rent stay	JO?Id
ff:rent ¤	-AaCJ
ff:reply to	GO:Hi
ff:request .	FO>Lc
ff:request for	CLHDa
ff:request to	<]QIJ
ff:requir .	/C@Gt
ff:reserv .	=L@@f
ff:reste dû	9AKMh
ff:result :	IMCIb
ff:return it	CN7Jk
ff:return the	@J8:m
ff:return to	AIZ^:
ff:review {x}	bHAIB
ff:rien à	>JCIf
ff:right thing	IO=Ne
ff:right to	aFHAH
ff:ring road	EN>Jc
ff:ring to	<J@_M
ff:ring us	cIRJ<
ff:roll over	=MnG2
ff:room #	>L@_F
ff:room .	OL^K>
ff:rota for	GO>aP
ff:rs #	7X85j
ff:rs .	W>^Q;
ff:run out	@KcDH
ff:runs from	ZI:HW
ff:runs out	XLX;K
ff:runs until	@MDId
ff:runs {x}	@KBHe
ff:s .	@H?Ma
ff:s ¤	3CUPU
ff:salary #	@MFLe
ff:salutation distingué	TMI<U
ff:same .	<EBKk
ff:same account	=NDGh
ff:same day	aLWY5
ff:same term	KN:Mg
ff:sans frai	QIAAa
ff:sat {x}	;GEYT
ff:saturday {x}	;JBCi
ff:save #	QN<G[
ff:saving account	DNEOa
ff:say so	ALL?_
ff:schedul for	=LELg
ff:se le	BM>Ff
ff:search :	HLGDa
ff:seat #	5B:RW
ff:second payment	iILI7
ff:see it	?IWIP
ff:see the	]JV9G
ff:see you	:CLT_
ff:sehr geehrte	BB>Ac
ff:sehr geehrter	AA=Ad
ff:sein .	]IUH?
ff:selbst .	VL9]E
ff:sell you	EMAKd
ff:send a	5LNbJ
ff:send back	KN<Gf
ff:send money	:ID]X
ff:send the	P?H:a
ff:sepa mandat	XE=DO
ff:sera reconduit	=HMEY
ff:sera versé	ENGNa
ff:service due	GJ<Hh
ff:service {x}	@JHBg
ff:session #	DMKDd
ff:settl .	WO>GU
ff:settl by	^N@LE
ff:settl {x}	>MMMb
ff:sgd #	FK@Ge
ff:shall be	WG;BT
ff:shall we	5NeFO
ff:share #	CN@Lf
ff:share of	cONO>
ff:she is	EN][9
ff:shed and	IMaJA
ff:shop .	LIaGB
ff:short sleev	EOCbA
ff:should be	4JL:j
ff:should take	@OUBU
ff:should we	CNX_<
ff:should write	LOFLa
ff:should you	CNbLB
ff:shout .	8MEXY
ff:show the	GOCNa
ff:show this	;FBGg
ff:show up	;FADe
ff:show week	DNDJc
ff:show ¤	?MDMf
ff:si vous	TKcJ:
ff:sich bitte	ZH:KS
ff:sie #	5Ha?J
ff:sie bitte	@K]KM
ff:sie den	_GQ?E
ff:sie es	]IYF:
ff:sie exmatrikuliert	YF>JK
ff:sie nicht	<KeHC
ff:sie pünktlich	bKEL?
ff:sie rechtzeitig	LNaL?
ff:sie uns	@M<Kh
ff:sign .	1HVTY
ff:sign :	[B@TB
ff:sign before	HNDd>
ff:sign by	<J;_X
ff:sign up	<KK?]
ff:signature .	BM8^S
ff:signé le	XO@KR
ff:since {x}	CHW?P
ff:singapore #	BLIHd
ff:single person	ELAMb
ff:six .	IOBMa
ff:six month	<KpE5
ff:slip below	LOaMA
ff:slot .	YM>@W
ff:slot on	LOCKa
ff:smt .	KO=Nd
ff:so don't	aMHGH
ff:so forget	FOBIb
ff:so no	AK;:l
ff:so please	gDS]2
ff:so that	>JXaM
ff:so the	KOBNa
ff:so there's	>CYAa
ff:so this	?LCMd
ff:so you	:Gb?M
ff:so you're	CNKKa
ff:so your	ZJ<BX
ff:so ¤	HOGIa
ff:soit #	IN?Jb
ff:some hour	GN_>G
ff:somebody over	MOKaC
ff:someone else	FMR?T
ff:soon .	7Bh6R
ff:sorry !	<MV@Z
ff:sorry for	=]>EQ
ff:sorry to	;MfJD
ff:sort it	]HA?I
ff:spend it	;KCGg
ff:spring term	VL>LQ
ff:spätesten am	=EQGY
ff:st patrick's	INDIa
ff:stand .	<OHBh
ff:start on	cL1;_
ff:start ¤	MO;Lg
ff:statu :	4JC8n
ff:stay .	INaJA
ff:stay as	EO9]U
ff:stay at	EMBFf
ff:stay on	:JgX>
ff:stay the	CFFLf
ff:stay where	IM5Nk
ff:stay with	XOa@?
ff:steuer #	CL4Ho
ff:still to	ANBLg
ff:stop on	5H2As
ff:stop work	aHX@D
ff:store .	6]?Cc
ff:straight away	9JZWO
ff:street .	DI?Cc
ff:sufficient balance	YeCL3
ff:sum assur	^L^=9
ff:sum of	LO:Og
ff:sur votre	KF<G_
ff:surcharge ¤	CKHKb
ff:sure there's	:_HMG
ff:swap it	@?IIc
ff:switch off	?MeDJ
ff:switch to	V^OM<
ff:system .	?OLaN
ff:t .	ALF<d
ff:table .	HN:Bh
ff:table of	FMGaB
ff:take #	VNcG8
ff:take any	KN3Km
ff:take away	BJbME
ff:take five	TMb[4
ff:take place	eMGG<
ff:take the	RK_>H
ff:take ¤	OO9Ke
ff:taken from	QL>K^
ff:talk to	JNeD<
ff:tan wei	EMAIb
ff:tard le	>LRK[
ff:tariff which	MOfJ:
ff:tast is	dNFD>
ff:tax #	LO<Nf
ff:tax .	aM=>F
ff:tax deduct	BNFNd
ff:te betalen	ELAFc
ff:te doen	BI:Jh
ff:tea .	hGG3A
ff:tear up	6OKNj
ff:tell the	<M[LR
ff:tell us	&_VDT
ff:ten instalment	=M[MN
ff:ten work	<M<ZS
ff:term #	2H-B|
ff:term so	FOHFa
ff:test on	BLEMa
ff:than {x}	OIX;N
ff:thank for	Q@MVL
ff:thank from	AMIMa
ff:thank you	O<3YX
ff:that .	?Gg9C
ff:that and	IOaF@
ff:that come	VH_H=
ff:that date	cKT[,
ff:that day	aB_A0
ff:that is	AMBIh
ff:that it	[L[R0
ff:that night	SN_C@
ff:that the	<IF>j
ff:that was	=M=Io
ff:that we	PI7Bf
ff:that would	^LSG@
ff:that you	=LCZZ
ff:that you'd	@OaAH
ff:that your	>INcC
ff:that ¤	eK?MM
ff:that's all	6CK[Z
ff:that's ¤	=NE?k
ff:the #	CF^7M
ff:the above	<LJJc
ff:the account	Uh8A:
ff:the agreement	O_LL<
ff:the amount	ENFJa
ff:the annual	fNKM;
ff:the back	YMZ<F
ff:the balance	ZL]>A
ff:the bank	TB18e
ff:the bar	aD@Y:
ff:the best	6I7@o
ff:the bin	@O>Kh
ff:the boiler	>NGcA
ff:the book	bI0a:
ff:the bowl	BOJJa
ff:the branch	=FRAV
ff:the car	?N_KL
ff:the card	:bEUQ
ff:the case	ILEIb
ff:the charge	gNFH:
ff:the claim	?NG>j
ff:the coach	BNHaA
ff:the committee	HHCj=
ff:the company	EMFBg
ff:the cost	==GHk
ff:the council	5LY?^
ff:the counter	PJ=ZX
ff:the country	=K[AO
ff:the date	:J]CS
ff:the day	NHb3G
ff:the deposit	dNABC
ff:the desk	MEa3K
ff:the director	@HFKa
ff:the door	9KO^G
ff:the draft	hLG;>
ff:the driver	>L?^O
ff:the enclos	<IP3f
ff:the end	9IM?a
ff:the envelope	:HDEe
ff:the even	HNGDc
ff:the family	>MRK[
ff:the fee	aI1WI
ff:the firm	DO@aC
ff:the first	[AS-O
ff:the flower	ENC@f
ff:the form	9MXEa
ff:the free	DL@Gb
ff:the friday	bL@JB
ff:the fridge	9K?9j
ff:the full	DFL;c
ff:the green	aLCH?
ff:the hear	DNGIb
ff:the hospice	aN<VA
ff:the hospital	NOLaB
ff:the house	YHT>K
ff:the hut	<OMNe
ff:the keys	?M]<K
ff:the lads	aMGFC
ff:the landlord	;LM<a
ff:the last	fEH3@
ff:the latest	9M;X]
ff:the lift	@MJC[
ff:the link	1MMNn
ff:the list	;M;^d
ff:the lock	;N_GV
ff:the money	E@SZP
ff:the monthly	IGeN=
ff:the name	aGF?S
ff:the new	(EYHY
ff:the next	CCaII
ff:the night	cGE<A
ff:the number	DCY?W
ff:the office	>FL8g
ff:the old	_JH>Q
ff:the one	aJ3:I
ff:the original	GOHKa
ff:the other	JL^@F
ff:the pack	?MULV
ff:the payment	CLDHc
ff:the permit	DM8YZ
ff:the price	=J7Aj
ff:the program	=KeJA
ff:the public	>J_=G
ff:the record	CN=YZ
ff:the remain	ZMB]@
ff:the reminder	?OMMc
ff:the rest	dD[B;
ff:the result	9OCeH
ff:the right	^E4AV
ff:the road	KNaL?
ff:the roof	FM=T[
ff:the scheme	GM=Ie
ff:the school	aOHV=
ff:the second	FG>Be
ff:the slip	TMb?A
ff:the start	MO;Lg
ff:the sum	KO=Ne
ff:the summer	GLfB>
ff:the tax	bL<<D
ff:the tenant	>KR>W
ff:the test	aK[A:
ff:the treasurer	FNANb
ff:the van	>NINd
ff:the wait	^Ia2?
ff:the wash	CKDDa
ff:the week	BIZ8X
ff:the work	JN@Gb
ff:the yard	dMIJ;
ff:the year	IKP=^
ff:the {x}	dDB8G
ff:the ¤	2J6Z[
ff:their own	CMaLH
ff:them .	-Jb:X
ff:themselv on	<LGNh
ff:then .	RCl66
ff:then if	^FRK?
ff:then on	RHM>V
ff:then or	aOOJ;
ff:then to	LOeO<
ff:then you	BZ_L?
ff:there is	1GL?d
ff:there'll be	?K@Di
ff:there's a	=Ma?G
ff:there's no	/CT]L
ff:there's noth	87AVf
ff:they are	YL@?a
ff:they can't	DOJFa
ff:thing .	5H4@t
ff:this book	DK>:j
ff:this booklet	=H?aG
ff:this card	XKN?P
ff:this certificate	DJ3Bo
ff:this date	DNaJI
ff:this flyer	?KDMe
ff:this is	7;/Rn
ff:this letter	ZF4VU
ff:this month	jG6<8
ff:this one	YCQ<J
ff:this sum	bMGOB
ff:this summon	FO?Fd
ff:this time	CKB;i
ff:this up	=EBOm
ff:this week	IM:Ef
ff:this year	<FOYQ
ff:those days	INFJa
ff:those who	]J>:M
ff:three year	>K7?o
ff:through :	?ITBU
ff:through the	<GD]Q
ff:through {x}	RW2PO
ff:thu {x}	DH8i;
ff:thur {x}	@MI?f
ff:thursday {x}	XM<9Y
ff:ticket bought	NOPa>
ff:tiene que	?MIJa
ff:till #	EN;Kj
ff:till .	EOBJa
ff:till {x}	VIH=V
ff:time .	G<F:j
ff:time :	FMBCj
ff:time and	MO?Mc
ff:time before	GOAMa
ff:time on	FaHJB
ff:to #	&De"T
ff:to :	<K>Hk
ff:to a	aGM:K
ff:to account	7_HIS
ff:to add	]J<FN
ff:to akela	XMH@T
ff:to and	INAEe
ff:to any	cHfC/
ff:to avoid	aYIH9
ff:to be	>@OUR
ff:to book	<E8fA
ff:to claim	DNEGe
ff:to come	>M_FT
ff:to contact	HBLNa
ff:to continue	ELmK4
ff:to date	CM?Kd
ff:to do	'Y<7k
ff:to drive	KLgI9
ff:to eat	JMF?c
ff:to extend	GMaKA
ff:to find	<NOWY
ff:to get	@LTJV
ff:to go	*YX2X
ff:to her	AN?Hg
ff:to hold	aK[L;
ff:to keep	?G~=%
ff:to look	6]d=D
ff:to make	9LZJR
ff:to month	=JTAS
ff:to mr	QJ49f
ff:to our	EObND
ff:to pay	LY0D]
ff:to put	HOcL?
ff:to renew	DLmH6
ff:to repay	>LAHd
ff:to see	9EaBQ
ff:to send	FO@Lb
ff:to sign	?HX:S
ff:to stay	AMtE.
ff:to stop	DMaLB
ff:to the	a<3MU
ff:to this	FL9Fk
ff:to us	IFa<H
ff:to whom	DK?Ic
ff:to you	F@H7c
ff:to your	JB).y
ff:to {x}	S459d
ff:to ¤	YET;H
ff:together with	Aa4H_
ff:told .	GNFMa
ff:toll ¤	CNKBd
ff:too much	6^HMV
ff:top up	aFPJ>
ff:tot en	WH<BW
ff:total #	:G3>q
ff:total amount	lMGI6
ff:total charg	BL>Hj
ff:total due	BMEKa
ff:total rs	MO@Na
ff:total ¤	OA47b
ff:totale #	>MCIh
ff:train on	OIE=W
ff:transfer the	8G?Lh
ff:transferable .	JKcIA
ff:transferr from	LO=Oc
ff:tree will	INIEa
ff:try your	=I>Ni
ff:trésor public	iD@G6
ff:tun .	GM;Mh
ff:turn away	[NF?P
ff:turn up	=M<]U
ff:two days	bD=9L
ff:two more	@LcDC
ff:two week	LLAHc
ff:u hebt	IL>Id
ff:u het	aIABD
ff:u hoeft	?I6Bm
ff:uhr .	M>7^L
ff:un an	<GQ?V
ff:un recargo	PaCGA
ff:under the	^HF[=
ff:unit #	YK><R
ff:unles you	;HjF>
ff:until :	DL=Ie
ff:until then	>F:El
ff:until {x}	TBM"c
ff:up !	@A_=H
ff:up .	0DNHe
ff:up and	<N^IQ
ff:up at	AM:Z^
ff:up before	aN<KM
ff:up by	]AG>O
ff:up from	BMFHa
ff:up front	@MJJf
ff:up on	FND@d
ff:up the	KMAFd
ff:up to	R=YMH
ff:up until	;M=?l
ff:up {x}	dNNI>
ff:update your	cIXA6
ff:update {x}	KOCKa
ff:us .	B;aKP
ff:us a	jI?W<
ff:us at	IVZ@R
ff:us before	WN[L@
ff:us by	=_KBT
ff:us for	HMYa?
ff:us how	ANNNa
ff:us if	=ITH[
ff:us in	@^GKO
ff:us know	8J[;a
ff:us noth	ELMKa
ff:us on	SHa@E
ff:us that	IOBNa
ff:us to	TYT8G
ff:us ¤	B=_?J
ff:use ring	INDMb
ff:use the	eB<ZB
ff:used #	?HBKg
ff:used .	DMEIa
ff:usual .	:KIIj
ff:valid to	EK8Gk
ff:value rs	=MYML
ff:value ¤	fM@M=
ff:van ¤	=K<Ej
ff:variable rate	CMaFB
ff:verbrauch #	;L@Fj
ff:vers le	NbGL8
ff:veuillez agréer	TMI<U
ff:visit .	DMBbB
ff:voice .	>OFOd
ff:vom {x}	:W7Dc
ff:von #	@IRIW
ff:vorauszahlungen #	CL<Ii
ff:votre compte	8H=Al
ff:vous n'avez	FE8Hi
ff:vous ne	BHeBA
ff:vous sera	TJ5@a
ff:vóór {x}	AJ:?i
ff:wage on	EMBIc
ff:wait .	4F4Jo
ff:wait list	]Ia2=
ff:wake up	MO@Oa
ff:want a	BD?>e
ff:want it	aFSE>
ff:want to	9^g?5
ff:ward #	?K>^M
ff:warm up	[IEa9
ff:was a	AI?Hg
ff:was due	DMEKb
ff:was to	DNEKb
ff:was ¤	^KD_<
ff:water may	ILCIa
ff:water ¤	@J9Dt
ff:way .	DMH@a
ff:we are	V[_=9
ff:we ask	@ND]L
ff:we can	WE(3f
ff:we can't	SFgL9
ff:we certify	FNALb
ff:we do	AMeE=
ff:we don't	FHkK3
ff:we haven't	VM;AZ
ff:we hold	5IPFe
ff:we hope	6Lb=Y
ff:we look	@I?Bc
ff:we may	]MW;B
ff:we must	<LTJa
ff:we need	9IZWE
ff:we will	VH19n
ff:we wish	DN4a]
ff:we won't	QE:>f
ff:we would	;MII_
ff:we'd like	JO?Oc
ff:we'd love	;NNMf
ff:we'll charge	A]>J^
ff:we'll pay	@MBWX
ff:we'll put	JMZ=O
ff:we'll renew	NN/Lq
ff:we'll ring	AN?Bf
ff:we'll send	?M8Ik
ff:we'll try	>KELf
ff:we'll write	EO9Kg
ff:we've cancell	OP@Na
ff:we've got	_KA[<
ff:wear a	WMS:Y
ff:weather allow	WOG:U
ff:website .	dGU@;
ff:website and	>IWBP
ff:wed {x}	BK=Ij
ff:week .	BFU9X
ff:week :	DK?Ce
ff:week before	UIS>N
ff:week from	MObM>
ff:week is	EK]=J
ff:week start	ENHGd
ff:weekend .	aLBCJ
ff:wegwerfen .	@NAHd
ff:well done	5K<_R
ff:well soon	>CEEg
ff:wenn sie	BMhH8
ff:went out	7M<Th
ff:werden #	DKFKa
ff:werden sie	XF9DP
ff:what it	XM_L=
ff:whatever is	IOaMB
ff:when i	jMGL6
ff:when it	OLF>a
ff:when you	BB7V_
ff:whenever you	;N>Hj
ff:whether you	KOLCa
ff:which you	@NTAW
ff:while you	@FYAN
ff:who has	VL<Ma
ff:whom it	DK?Ic
ff:will come	;JX7R
ff:will have	aI[B>
ff:will not	_Gn=,
ff:will only	<MFKg
ff:will reach	FLELa
ff:will renew	LM.Is
ff:will ring	=MYAR
ff:wilt u	?EbFC
ff:wir .	CL>]M
ff:wir am	@K]WB
ff:wir bitten	AL=Ed
ff:wish to	CM_=H
ff:wish you	_E3[I
ff:with a	VZ[S8
ff:with by	KODAf
ff:with fine	aNFH@
ff:with it	INbJ?
ff:with our	COKLa
ff:with thank	1IE9o
ff:with the	8BFWb
ff:with this	cG;Z8
ff:with us	>IFM_
ff:with you	;H[C]
ff:with your	CB0+v
ff:within #	LGG<a
ff:without any	HN;Lg
ff:without further	oMFF5
ff:without it	;Mg]4
ff:without one	KNaM@
ff:won't ask	AK?Le
ff:won't charge	HN@Ka
ff:won't open	?NiH8
ff:won't renew	MMbKA
ff:won't take	ENDLa
ff:work .	8MCGi
ff:work :	DNCJd
ff:work again	GN=Oh
ff:work days	2TR^K
ff:world book	GL;Bd
ff:worth a	EMK<_
ff:would love	aMYH<
ff:would you	BNLOa
ff:writ by	IN]_<
ff:write again	HO@Kb
ff:write and	ANNNa
ff:write to	aJMEH
ff:x #	?G>Ej
ff:x ¤	@L?Kh
ff:year #	>I=?i
ff:year .	@C[+T
ff:year at	HNaG@
ff:year old	LMdM<
ff:year to	JNbKC
ff:year ¤	LJH=^
ff:you .	?ZbBG
ff:you ?	WadA.
ff:you and	@M,=x
ff:you are	?ZW:Q
ff:you as	HMUa@
ff:you ask	BM=Ke
ff:you asked	;JEHf
ff:you at	AN<Mi
ff:you book	=ELIf
ff:you by	PGY=L
ff:you can	:]T^A
ff:you can't	RDbL@
ff:you do	G?FSa
ff:you don't	2CSXQ
ff:you earn	VJ@ER
ff:you for	.D9Yd
ff:you get	<M7Xi
ff:you go	4EABm
ff:you had	<K<aO
ff:you have	;C:6w
ff:you in	:IQ<f
ff:you know	bKCGE
ff:you let	dMGG=
ff:you like	KE9?i
ff:you may	I<RMS
ff:you must	FEU@U
ff:you need	0;e@R
ff:you needn't	5@6Fr
ff:you now	GOFMa
ff:you on	4EAYa
ff:you order	JNCLa
ff:you owe	9<BDt
ff:you paid	bHQN:
ff:you pay	2USSO
ff:you ring	aNX<8
ff:you said	dJ>J>
ff:you send	]O]M:
ff:you should	9IG@c
ff:you sign	3H^<Q
ff:you start	:LUIa
ff:you stay	JM?Lb
ff:you still	:XVGM
ff:you take	:LO8b
ff:you tell	?INB]
ff:you then	EN<Md
ff:you to	2_T6O
ff:you told	MM@L]
ff:you used	DL:Gh
ff:you wait	9FTAV
ff:you want	QFJ:Z
ff:you with	NO=Nc
ff:you won't	YIS@J
ff:you write	DN?Lc
ff:you {x}	GKHMa
ff:you ¤	8EFFi
ff:you'd be	@MNMW
ff:you'd have	;Mf[3
ff:you'd like	>K]EK
ff:you'd rather	2L:a[
ff:you'll be	<GM^I
ff:you'll get	=NTI[
ff:you'll need	GNhW4
ff:you'll see	CLDNc
ff:you're all	@N;Jh
ff:you're on	PAZ:M
ff:you're still	EOaID
ff:you've already	>NGHa
ff:you've done	FNAIb
ff:you've paid	YL:B^
ff:your #	_NR=H
ff:your .	Da9<[
ff:your account	A9T:[
ff:your addres	>NbJR
ff:your badge	JMfJ<
ff:your balance	?F[LL
ff:your bank	"YRCh
ff:your borrow	?ONMb
ff:your car	;NY[I
ff:your child	GJBIc
ff:your contract	HF=Lh
ff:your deposit	CNV9X
ff:your direct	@KKKb
ff:your doctor	DKaCH
ff:your employment	IOFHb
ff:your entitlement	KObI>
ff:your faithfully	bNGL@
ff:your feet	@LA]J
ff:your final	LN4Nk
ff:your first	?M=^M
ff:your id	GJe@?
ff:your information	=MDIf
ff:your insurer	ABK@a
ff:your lease	EO<Mg
ff:your letter	<MaNV
ff:your licence	WLG^?
ff:your membership	=KX<V
ff:your money	;KVF^
ff:your name	:JEdF
ff:your new	TZ7=]
ff:your number	aH6@^
ff:your old	BMpC1
ff:your ordinary	aOGDA
ff:your own	8KaTG
ff:your passport	?MEbD
ff:your payment	??MBd
ff:your permanent	BOEIe
ff:your plan	@KWEV
ff:your present	aN:FM
ff:your record	BNKLa
ff:your saving	BNDNb
ff:your share	FOBMe
ff:your sincerely	?MAZN
ff:your ticket	@KBbF
ff:your visa	@NKMb
ff:your voice	>OFOd
ff:your ¤	ZL<[D
ff:yourself .	YF9^D
ff:zolang de	<I@Bj
ff:zu .	^EP??
ff:zum {x}	K@1=i
ff:zurück .	?I<Ih
ff:zwei wochen	=IFKd
ff:{x} !	:HiV4
ff:{x} #	nF"5F
ff:{x} .	PI;Ma
ff:{x} :	2E9>u
ff:{x} ;	KCCaM
ff:{x} a	EG8;i
ff:{x} after	@M@Be
ff:{x} all	<GU/]
ff:{x} an	FNAMd
ff:{x} and	/CIKn
ff:{x} are	9M>Go
ff:{x} as	<N]CM
ff:{x} at	VC"He
ff:{x} auf	BF?Jf
ff:{x} balance	IOCLa
ff:{x} bring	]D?6X
ff:{x} ein	cMEAB
ff:{x} et	<KZKU
ff:{x} for	9LX?R
ff:{x} free	:NBaP
ff:{x} from	>JaAZ
ff:{x} home	?HE^H
ff:{x} if	=XLLX
ff:{x} im	;Z>XI
ff:{x} in	PDa<I
ff:{x} is	<KCY]
ff:{x} ist	BIAGe
ff:{x} it	BNGLc
ff:{x} late	>HHDg
ff:{x} mon	GKL=d
ff:{x} no	<I6Ar
ff:{x} now	>OILe
ff:{x} on	>LX[I
ff:{x} or	BG,2t
ff:{x} payment	BLLLa
ff:{x} please	MH::_
ff:{x} r	:Z>AW
ff:{x} remain	XN@OR
ff:{x} rent	6CJJl
ff:{x} so	3CSP^
ff:{x} through	MY=@N
ff:{x} to	b;/3S
ff:{x} und	DFAHd
ff:{x} up	LNDMa
ff:{x} was	aJA^@
ff:{x} we	JL=Ie
ff:{x} we'll	@L[IL
ff:{x} whether	QK=<f
ff:{x} will	_J?EL
ff:{x} with	9M>Gk
ff:{x} y	GN;Gg
ff:{x} you	ALfK<
ff:{x} you'll	@NVHV
ff:{x} your	@NWEV
ff:{x} {x}	F;M+a
ff:{x} ¤	kV,G8
ff:{x} à	_N<FM
ff:¤ .	EYX;K
ff:¤ jusqu'au	bNJIA
ff:¤ par	<Lj<8
ff:à #	]IaD:
ff:à défaut	iMFJ9
ff:à faire	<I:En
ff:à la	/HY>_
ff:à payer	8MELl
ff:überweisen sie	gCL@;
first	;,3-t
last	.1[6~
n:!	N>P7U
n:#	S>FDa
n:%	NBX?L
n:.	QIO<U
n:;	H--Kg
n:a	H2LG_
n:aa	BH>Bf
n:ab	=Y74^
n:abc	;H[DK
n:able	@MhC;
n:ablesung	GJCHa
n:abonará	<KGFd
n:abonnement	?ATAS
n:abono	9F:Gl
n:about	3?NO]
n:above	FLAFa
n:abrechnung	8JHGg
n:abrechnungszeitraum	BI8Bj
n:abschlag	RHF@U
n:abzug	bJDFA
n:accept	^@7c8
n:acces	7Fh<<
n:accident	:ABBg
n:account	IZ>AX
n:acompt	lEKJ5
n:active	:Fa;G
n:activity	@I=Eg
n:actual	DKDHi
n:added	1?;>r
n:addres	8G-Km
n:adeyemi	4g@D@
n:admission	9H?<m
n:admit	4?a9N
n:admitt	>E8Bi
n:adult	EJ^<Q
n:advance	WC>EP
n:af	BFaEC
n:after	Q<a4K
n:again	PJ%WX
n:against	RHaB@
n:agent	NG6TU
n:agm	I@3-f
n:agre	H;K8^
n:agreement	<DP8c
n:ahead	_A5RH
n:aid	?J>WV
n:akela	UMHX@
n:al	K@MWN
n:all	ZYH(O
n:allow	ODO9Q
n:also	eCVI4
n:amount	[2<5T
n:ams	ENDFf
n:an	;?RUS
n:angebot	?I9Af
n:annual	D?2aV
n:another	FEM7]
n:answer	*I;:r
n:ante	V9KUC
n:any	W;7TS
n:anyone	>KECg
n:appeal	,B8W[
n:appear	5L@@o
n:appli	@AWMQ
n:application	/G1Sg
n:apply	5J;9s
n:appointment	3@R:c
n:approv	3BM=k
n:apr	]@=?I
n:aprè	>KfC:
n:are	f;CKH
n:around	1>E,t
n:arrangement	ZNa@>
n:arriv	EA/7r
n:arrival	=G79p
n:arrive	B9HCd
n:as	.FSEf
n:aside	aMTA<
n:ask	=N>]P
n:asked	KF32b
n:asking	:NKFf
n:assembly	?H>=j
n:assessment	NE1Ka
n:assurance	AIa?C
n:at	J<<?m
n:attend	GMGAc
n:au	M9OBW
n:auction	6K?Am
n:auf	5AaRE
n:aura	@LF]I
n:aus	6EaIU
n:ausgeführt	BF@Ed
n:auszahlung	+??=v
n:authoris	HMeI;
n:authority	ZN?OL
n:auto	JbVG;
n:automatic	9a:IK
n:automatically	WC/I_
n:autopay	5fFIB
n:available	1AP;_
n:avant	M3M]E
n:avez	YF=W6
n:avis	DIA>d
n:avise	=LBe;
n:award	R;D1a
n:away	S2IFW
n:b	D3SDZ
n:baby	IA7*i
n:back	D;=ZW
n:balance	LEC4a
n:ballot	9L@YY
n:banco	eLEK;
n:bank	Nf"LN
n:bar	:FCDj
n:bath	ENbAE
n:bay	HLEc@
n:beca	AHHIa
n:bedrag	]<6.S
n:bedroom	ANCLc
n:before	A7U^O
n:befristet	>FU6U
n:began	6B2<t
n:begin	1>"-~
n:beginn	E61<k
n:beginner	HKC>e
n:beginnt	CH8Ei
n:begleichen	gKFD:
n:begun	=NaGP
n:behandlung	ALALi
n:behind	0ESSa
n:bei	T?O7Q
n:beim	SDG@T
n:being	Q>a6I
n:bekommen	;MMMe
n:below	I[?SM
n:benefit	K?X?O
n:berth	XDbM>
n:bescheid	<HFF_
n:best	?GJ=]
n:bestellen	EMDEa
n:betaal	dFBC>
n:betaald	?ICKc
n:betaaldatum	X:<AN
n:betal	?IADf
n:betalen	dB?=@
n:betalplan	hIJJ5
n:betrag	gS43?
n:between	6I>@u
n:beyond	9LgB>
n:bike	VFE<V
n:bill	B>@8p
n:birth	EK@En
n:bis	K1Z]@
n:biscuit	=JUH[
n:bitte	cA*d%
n:block	AJ8_O
n:blood	7A8VZ
n:board	'B0aa
n:boiler	J:O@X
n:bolletta	K]>I@
n:bond	IGM=[
n:bonu	;FWaE
n:book	==V?a
n:booking	?N?9k
n:booster	=H;aG
n:born	7B4:x
n:both	VH=:]
n:bought	7=14z
n:bowl	EMKJa
n:box	C7N,h
n:boxe	:FA]P
n:branch	FG;_N
n:brandt	ELFLa
n:break	LJ:f@
n:breakfast	^MDW?
n:bridge	CIBGb
n:bring	QF82[
n:broadband	;MYI[
n:brought	;HE]P
n:buchen	TeAE4
n:budget	@LEL_
n:build	<H>Fe
n:built	@K9Eh
n:bulb	;MHIi
n:busines	^BL=I
n:but	^I^8>
n:buy	?J=?f
n:by	[<Ef<
n:c	N?GSR
n:caduca	,?a=J
n:cake	PH<BZ
n:calendar	dJ=DA
n:call	C;G[V
n:came	JE3:l
n:camp	4C9i?
n:can	D8)_c
n:can't	6Id6N
n:canada	JCW6T
n:cancel	=GPc2
n:cancell	2;OSb
n:cancellation	DH=Ae
n:car	C?YER
n:care	CCZ8V
n:cargo	Kb=8E
n:carri	0@P1^
n:cash	WA:4V
n:cashier	?J?>i
n:ceas	>DkA7
n:cease	8?c@C
n:centrale	?K_7I
n:centre	;L?XY
n:ceremony	;F:[Q
n:certificate	5?VKQ
n:cette	QC@AV
n:chang	OAA/a
n:change	.CaTL
n:charg	Jg"<R
n:charge	Cd8FS
n:check	TNa"I
n:chequ	X^HK7
n:cheque	AX@OX
n:child's	@KCEd
n:chk	GMFEb
n:choic	?F;j9
n:choir	=J_GI
n:choose	>J[_8
n:christma	E@34k
n:city	FIGDa
n:claim	FV9QX
n:clas	E>^MC
n:class	>F<@i
n:clean	<DK?e
n:clear	a:&;T
n:client	[E=?J
n:clinic	2AC[W
n:clock	1H@^^
n:clos	N5PEU
n:close	D:Wf:
n:club	K@LSQ
n:clubhouse	TK>EW
n:co	9ARZN
n:coach	PE<8_
n:code	IBS+V
n:collect	[c#?F
n:collection	_UE:@
n:college	AK_@E
n:com	aFO1I
n:come	M3H3e
n:coming	BB19i
n:commenc	0>2>x
n:commence	@I,Ax
n:commencement	:G4Cp
n:commission	ACC?a
n:commissioner	AK?^K
n:committee	[GD8O
n:complaint	@HA?f
n:complet	4CY9a
n:complete	<KKSZ
n:completion	UD9=W
n:compte	IZ=UF
n:compteur	AGACb
n:con	RB<EW
n:concedida	AHHIa
n:concert	B@41n
n:conclud	6Bp<5
n:conferr	@C<;e
n:confidential	BB;=c
n:confirm	JH/iC
n:constaté	@MIJc
n:continu	=KS@X
n:conto	8E@Hj
n:contract	(AW2a
n:contrat	FL;Hf
n:contribution	SH28a
n:contrôle	CF=Cd
n:cook	CG>^I
n:copy	6GKK_
n:corner	VH?BV
n:corolla	>EPB[
n:correct	;KDDf
n:correction	0K?hD
n:cost	?G:[Z
n:cottage	CN@Kg
n:council	@DT>Z
n:count	CH3Rc
n:counter	U>EWI
n:county	KJDAa
n:coupon	:D'=u
n:courier	;LCEg
n:cours	?LHYP
n:course	3FF9k
n:court	O<NIR
n:cover	C9^3O
n:coverage	1>U9X
n:creat	CACCa
n:credit	63Q,h
n:cros	CNIIa
n:cross	@KHId
n:crouch	HJBFb
n:crown	@J>dA
n:cs	AMDHf
n:cuenta	Va=><
n:current	I<a>I
n:customer	HK9Kd
n:cut	fD16K
n:cycle	<E7Hg
n:d	-@T:W
n:d'ici	dI9Y5
n:da	aB49X
n:dagteken	=D<@m
n:daily	AJ;:h
n:dal	:EWAP
n:dan	;EV]9
n:dance	@BAB_
n:dann	AK?aF
n:das	[<C8U
n:dat	^G9VC
n:data	:?B6j
n:date	R?K@]
n:dated	KA88m
n:datum	T9*3W
n:daughter's	;ILI^
n:day	U=P:Q
n:days	Z8Q9J
n:dd	SG<Aa
n:de	M;BG^
n:deadline	[+)f7
n:deal	2Ca@O
n:debit	Vk"?9
n:december	@NDJe
n:decide	;K><h
n:decision	/B;Oe
n:declaration	9HN_N
n:deduction	t=9>3
n:deed	8GD;j
n:deine	AJ8Ei
n:del	H7NRS
n:delinquent	c>4BE
n:deliver	6>/[a
n:deliveri	@LEHa
n:delivery	9>I,l
n:dem	U:N9R
n:demand	YE@DO
n:dep	GDFKa
n:depart	BN?El
n:department	<J<ZX
n:departure	CF::j
n:deposit	S:6JZ
n:depot	DM>VX
n:des	P:U+T
n:description	=BKKh
n:detail	#?[cJ
n:devolución	:E7^L
n:did	6L:En
n:didn't	:K;Ak
n:die	K39?l
n:died	FMFGa
n:dienstag	aH@T?
n:dies	KBiH6
n:diese	MGaS?
n:diesmal	:aCIH
n:digital	GMBFc
n:dinner	AD<XV
n:direct	+U9Oc
n:disappear	2>_ZB
n:discharg	^E28a
n:discharge	aF33Z
n:discount	VEE?T
n:dishwasher	BKBJb
n:disregard	>OMLc
n:district	1KF9n
n:dit	XDB9Q
n:dividend	<JIHb
n:dnia	5A]:O
n:do	b2OM7
n:dob	:<17x
n:document	AD;R]
n:does	cH@@M
n:dollar	IK:>f
n:donation	@DA6j
n:done	K9BR[
n:door	9A%4~
n:dose	);3aY
n:down	D@NB]
n:dr	OG;<_
n:draft	NC4;_
n:draw	)G27~
n:driv	4E6^X
n:drive	2CaMJ
n:driver	WNF];
n:drop	G<<bJ
n:dropp	CM>Ij
n:dt	]C@;K
n:du	>GLPY
n:due	^89j;
n:dues	IaCFA
n:délivré	HM6Kj
n:día	B<T@a
n:e	VQZT8
n:each	PZ3:Q
n:earlier	CKZZ>
n:earliest	<J@aO
n:early	4E5?v
n:earn	CM=Cf
n:easter	9J=W^
n:eat	RJ<B_
n:edition	BFDFe
n:ee	AGC?e
n:eerste	=LJKf
n:effect	:>]3T
n:effective	J=>9c
n:eft	:HGGg
n:eight	BKDFe
n:ein	QWG];
n:einddatum	<?q<.
n:eingegangene	5EIJk
n:einlösbar	=F_<M
n:einspruch	EKAd8
n:el	L5R*[
n:election	JNEDa
n:electricity	5BTSU
n:elle	CabH7
n:em	8BW?Y
n:email	;M>[^
n:emergency	BMEHc
n:emisión	>FA@d
n:empiezan	EKAAa
n:employer	EMEMa
n:employment	CHGEa
n:empty	?G-Pd
n:enclos	=MFNZ
n:end	:7i.J
n:ende	O@a<A
n:ended	&BJ7j
n:endet	G5g%A
n:ending	PCb8D
n:ends	"7j4L
n:energy	bD7:I
n:engineer	5C;<o
n:enrol	=MARZ
n:enter	BHP<]
n:entitl	=KWCW
n:entre	BMJ<h
n:entro	[?N_&
n:entry	XDR4M
n:envelop	6MACk
n:envelope	fMIR8
n:er	W@T?J
n:erfolgt	:KEGf
n:erhalten	5>=<l
n:erlischt	DFgF7
n:es	N<NRP
n:est	VDV4M
n:estimat	9EFR[
n:estimate	;J;Bi
n:estudio	AHHIa
n:et	ID2[U
n:eu	EN?Kc
n:eur	_>51O
n:euro	S@1<Y
n:eve	VLE@P
n:even	SD3D]
n:evening	ANIaD
n:event	DK;bG
n:ever	?KYFP
n:every	EC4a[
n:everyone	=J:>j
n:everyth	>J<Bg
n:exam	(B7eS
n:examin	BJ7Dj
n:examination	0G2dY
n:example	@Go@2
n:exchang	?F:Bh
n:exchange	<J>Bl
n:exercis	<L9Al
n:exhibit	AH?De
n:exhibition	FKAEa
n:exigible	e@;H?
n:exp	*/i.C
n:expect	]6D.P
n:expir	-3v*?
n:expiration	3>~4#
n:expire	81oU3
n:expiry	%7~2.
n:extend	:Kb?I
n:extension	JN?Lb
n:extra	[<:RG
n:extraction	ELFKb
n:eye	>H9eG
n:f	Q<L<U
n:faciliti	ALK<b
n:factura	?J>>f
n:facture	;C9@o
n:factuurdatum	=A?Af
n:fahrzeug	?HV:Z
n:fail	<I?Ei
n:fair	:JJXV
n:faire	VLaB<
n:fait	?G::i
n:fall	f8<0H
n:famill	aHJK?
n:family	GKDDa
n:far	7Jc?R
n:fare	8KJGb
n:farm	<GGAg
n:faro	IM@Df
n:fast	;J?=j
n:february	jG?=:
n:fecha	ON:UQ
n:fee	b:)"V
n:fees	t>3;3
n:fell	DK=>c
n:fermée	FECIb
n:fernfest	=>;g:
n:fest	aFKMC
n:fetch	?EXbA
n:figur	@GHU[
n:file	IU<OX
n:filed	6J,dV
n:filing	4H:k8
n:fill	UA68Z
n:fin	K6X)R
n:final	ZJP'L
n:financial	?KNF]
n:findet	CHFBb
n:fine	WA.3S
n:finish	"6m"R
n:fire	?G]9O
n:first	ZQ"AW
n:fiscal	AMAJg
n:fit	3KV@a
n:fitt	D;/1o
n:fitter	TK=HX
n:fix	XKb>9
n:fixed	=AX5U
n:flat	,GT/a
n:flight	7I5<u
n:fly	5ASaN
n:flying	WG<<W
n:follow	PA13a
n:food	9KBCk
n:for	FK7U]
n:force	/C_.O
n:form	KA(iB
n:fortnight	TF;RR
n:forward	7I?a^
n:four	@AK3h
n:fr	?JBdA
n:fram	=CcBB
n:free	=7K@c
n:freiburg	DJBFa
n:fri	Z:'a<
n:friday	N9RXJ
n:frist	i?9>=
n:from	8R<8t
n:front	dLFD?
n:full	V@LWD
n:fund	S@T.T
n:funeral	9F?@g
n:fällig	a,Ed3
n:fälligkeit	]4:9N
n:für	_2.-Z
n:g	;G+Aq
n:gala	MKD@]
n:game	8JABl
n:gaps	@MCGb
n:garage	aGU=B
n:garantie	BIf8=
n:garden	:JL7a
n:gas	LI>XX
n:gate	QIS:T
n:gave	OH9@]
n:geb	EIBFb
n:geboren	?A;Ag
n:gebühren	a9EED
n:geldig	<>Y:R
n:generat	@JC>f
n:get	T@XFL
n:gets	a;F:H
n:gett	<EJaN
n:gibt	@L?TZ
n:gift	NC;;a
n:gilt	QBX3M
n:give	aB@/P
n:given	M><"j
n:glas	EJa@C
n:go	d0H"P
n:goes	a=Y.D
n:going	NIN@U
n:gold	EM?Ce
n:gone	*BY9]
n:good	A<a'O
n:goodbye	6GaBO
n:got	RE2RY
n:graag	bE:^7
n:grace	mDF;'
n:grant	E?B8g
n:green	<K[YF
n:gros	>H=Jd
n:grundsteuer	eGBE=
n:gst	INJDa
n:guarante	2Au61
n:guarantee	?FU@Q
n:gutschrift	<GAAf
n:gym	BUdD:
n:gültig	2=Z-U
n:h	OFN2W
n:had	>]/<_
n:half	_<#WH
n:hall	/?LRc
n:halv	aFHJD
n:hamburg	ELACa
n:hand	H?8Ra
n:happen	g]=B4
n:harbour	?DSCW
n:hasta	R6TPE
n:hat	FNT;V
n:hauptuntersuchung	=Fd6J
n:have	ZA]@A
n:he'll	PJ>;Z
n:head	ALFLa
n:health	:W=eP
n:hear	K@'_S
n:hedge	;D96m
n:held	bC*1R
n:her	N>+U[
n:here	aDW0N
n:het	V:?SI
n:hexavalent	<DE=j
n:him	=C7X^
n:hire	M?O9U
n:his	Y@,XN
n:history	6CEBl
n:hold	T?POI
n:holiday	P;F3Z
n:home	B>9Ke
n:honour	YHS=E
n:hospice	8J@_G
n:hot	>BX@P
n:hotel	?D:WW
n:hour	AF@Lg
n:house	TFO:Q
n:hrs	:HQ_K
n:hurry	BI?Ic
n:hygienist	AI=[N
n:i	HZL5W
n:i'm	6KCCk
n:i've	^M>EJ
n:ich	aI=@L
n:id	<LVc=
n:ie	>D>@e
n:if	[=5QN
n:ignore	1I>Em
n:ihn	^VW98
n:ihnen	7D:@p
n:ihr	.9b2O
n:ihre	<4YXW
n:ihrer	HIAGb
n:il	A0WIU
n:ill	8NFWZ
n:im	=IDDf
n:impos	>G@Ag
n:in	D=?Td
n:inc	EGDDa
n:inception	BG9Bg
n:income	5HCa]
n:increase	;JGJh
n:information	?^6KM
n:inspect	=D8@m
n:inspection	8=;]]
n:install	=E;Bl
n:instalment	oB*5>
n:instead	GOKLa
n:insur	4CQ7Z
n:insurance	);L7c
n:interest	H;I?_
n:internet	IL?Bb
n:interview	<J7dE
n:into	5<N:k
n:inv	>IDHf
n:invoice	@</4p
n:isn't	aGL@M
n:iss	CH8Fg
n:issu	.A2:~
n:issue	E@M1_
n:ist	Z9PNF
n:it'll	P]U?>
n:it's	X?kI/
n:its	J9aCK
n:itself	T?<;X
n:jab	>J:aa
n:jahresbetrag	cHKI>
n:jan	XC8BR
n:january	PDD:Y
n:je	7=YaD
n:joan	UH?ZG
n:join	0D3;u
n:jour	VJ=D[
n:journey	@I_=K
n:judg	CLCDg
n:judgment	AMJMa
n:jun	aABAD
n:junta	QD@AZ
n:jusqu'au	L"VRL
n:just	ON.ZY
n:k	5A^<M
n:kann	EJAc9
n:keep	V??LU
n:key	^Cb46
n:keys	DKd@A
n:kick	^D?AR
n:kindly	]HBc1
n:kl	_K>DK
n:know	)Gac+
n:kommt	AD@:e
n:komt	]I9WB
n:konto	c98?D
n:kontoauszug	EIHIa
n:kowalchuk	FH;Id
n:krijgt	<H<Cg
n:ksh	eE;8D
n:kwh	?J^IJ
n:können	?KYa8
n:kündigung	6Fg;D
n:kč	cF;D?
n:l	AJDDg
n:l'échéance	YI@IN
n:la	V8E7Y
n:labour	:Dh8@
n:lady	UM:DU
n:lake	EN@Eb
n:land	QG47e
n:landlord	V?@9V
n:laps	-=n4>
n:lapse	;Ce>>
n:las	DKA@b
n:last	L5P8[
n:lastschrift	;aEHP
n:late	U;G.V
n:later	S?QXB
n:latest	mA5N8
n:launch	BH9Gi
n:le	F9ME^
n:leaflet	FL=Jd
n:league	9KCDh
n:lease	D2SIU
n:least	bIA;R
n:leav	L4OLS
n:leave	=EJ)p
n:lectur	>JIJd
n:ledger	@LIJb
n:left	1>U0h
n:leistungsdatum	;EBHg
n:les	aLC<E
n:lesson	P=I"]
n:let	AJTc5
n:letter	WB2KV
n:letzte	dDAF=
n:letzter	_;I;;
n:level	FL_?H
n:lhr	BH=m4
n:licence	;Bj4B
n:licens	7I^PF
n:lieu	>H9SY
n:lift	MG;7_
n:like	cIYU/
n:limit	SB;BY
n:limite	l@N>2
n:line	0FFHa
n:lis	BH=m4
n:list	:>BU]
n:little	BIHEa
n:live	BI6Em
n:load	PL@;a
n:loan	R4?XU
n:lock	,;[h-
n:lodg	<?7Rf
n:lodge	ZK9@]
n:longer	LNbN>
n:look	PA2RX
n:loopt	7?[1Q
n:loss	:JHDf
n:lost	8D^AQ
n:lot	WI7>[
n:low	DNAEa
n:lump	>OFOd
n:lunch	?ICEd
n:lyon	FIBFa
n:läuft	8?a:F
n:límite	eBAB>
n:m	6:e/I
n:machine	@EIK[
n:made	4>)Pz
n:mahnung	DJ@Hb
n:mail	":RLh
n:maintenance	=H?Jh
n:make	aAK%P
n:man	RIE<U
n:management	UE>XK
n:manufacturer's	LM6Lj
n:mar	M=<>a
n:marri	EH=@d
n:mart	CK?=j
n:match	2I;:v
n:matur	NB[;K
n:maturity	A;k39
n:me	a>0LQ
n:mean	V@<_=
n:med	?GTCR
n:medical	?IEQa
n:meet	N=1"l
n:member	DUR1S
n:membership	.<a:O
n:menu	;D68q
n:met	D@VVM
n:meter	:AEGc
n:mid	JOCHc
n:midnight	SA^2H
n:mile	<JaFE
n:mill	aM^E:
n:mind	UL[R6
n:mine	?ME_F
n:minimum	EFeEM
n:minut	;C<=n
n:mir	aLDS>
n:mise	<F=>m
n:miss	I@0Q]
n:mit	-[[[?
n:moet	[H9Y8
n:moira	>@M>[
n:mon	O?+l@
n:monday	P<;TX
n:money	n?71A
n:montenegro	@IJIc
n:month	JbLCJ
n:month's	N<DF^
n:monthly	d796F
n:more	1H^KW
n:morn	[I@>M
n:mortgage	,JYB_
n:mot	2Do0F
n:motorway	9aQHQ
n:move	B?IOY
n:moved	,FAaa
n:mr	^:)JW
n:mrs	4D:Sh
n:mulhearne	<E8Fo
n:mum	AGCFb
n:music	NOA^>
n:muss	_EQ>B
n:must	R;YJH
n:my	aC/NV
n:möglich	=GWPS
n:müll	aIKIA
n:müssen	S]GI;
n:n	S>2=X
n:nach	YFJa>
n:nacimiento	FJDCd
n:name	:8L[Q
n:namely	cNJI?
n:nd	K^;>P
n:need	Q8UJG
n:net	c>9=C
n:new	.YK0_
n:next	S?aR;
n:nicht	PYZ2F
n:niet	8La=S
n:nine	?L@Ff
n:noch	=B[DR
n:nominat	=IJJe
n:non	VJ>AS
n:noon	OBRa@
n:normal	aE=EL
n:normally	<L?<g
n:northbound	IMHGa
n:not	I8I?c
n:notary	JJkI7
n:noth	>C.4o
n:notic	?HE@g
n:notice	">Z:m
n:now	a=IGD
n:nr	;G1Gm
n:number	OA+eI
n:nur	/AN2h
n:nächste	0?JaH
n:nämlich	[L^K:
n:née	EJCFd
n:o	VAM7R
n:och	?GTCR
n:oe	DLIKa
n:of	DEBAn
n:off	R0a@G
n:offence	6I;Cn
n:offer	,B"Sx
n:office	F?D]O
n:officer	;KRaG
n:ohne	_H=DJ
n:old	ECA9i
n:on	OIG@b
n:once	5LdTB
n:one	TO;3a
n:one's	5F<<r
n:online	O>+dB
n:only	"?ZNa
n:op	G?OCZ
n:open	3=9Rl
n:openstaande	RIF?U
n:operation	ULA?a
n:opt	CK>]L
n:or	K@RKU
n:orchard	=LHBg
n:order	4YE4e
n:ordinarie	j?KH7
n:ordinary	@J:Il
n:original	<I==j
n:originally	8KJIg
n:orme	IMCIa
n:other	LE5PZ
n:our	Y@D@P
n:out	D1g%W
n:outstand	iJ>C:
n:outward	AIF:h
n:over	3)a"Z
n:overdraft	DMFLa
n:owe	QF9=^
n:own	>I9YW
n:owner	SF>9^
n:p	?GSg<
n:pack	<IFYR
n:package	PCf=6
n:paga	oH=:1
n:pagamento	AFGHa
n:page	@BH]Y
n:pago	T:69W
n:paid	V=P2X
n:paiement	aC@BD
n:paper	:H54t
n:par	U?K5U
n:para	+IM_d
n:parade	@J<Bg
n:parcel	YL<ET
n:parent	PCM1Z
n:parish	WKC;]
n:park	.DK_P
n:part	e674I
n:parti	OFS=R
n:participation	aHJK?
n:partir	;]AA[
n:party	<B6,o
n:pass	.;O.f
n:passport	1AATb
n:password	BEI?]
n:past	aCZ=@
n:patient	?EQ>a
n:pay	rL++I
n:payable	m5&.E
n:payer	QEM9S
n:payez	^G;CJ
n:paying	^D?9J
n:payment	dS")R
n:paynow	YGC@M
n:payroll	9B?Sj
n:pays	ZD48U
n:penalty	dF<7E
n:pencill	BOI:h
n:pension	QR?:a
n:people	?MGCe
n:per	R:J?X
n:period	DBG@h
n:periode	GL<Ih
n:periodo	2H;Dt
n:person	ELHJa
n:personal	@G@Ac
n:pfizer	BDE>d
n:pharmacy	>FBHe
n:phone	MG2Ai
n:photo	RH>@a
n:piano	YH;?P
n:pick	78.]c
n:plac	(>4]a
n:place	G?P'a
n:plan	9V^IF
n:plann	<a1<a
n:plate	CHEHf
n:play	5ET<Z
n:plaza	>KGDe
n:plazo	:?CaY
n:please	X=YBE
n:plot	FI_:G
n:pls	hKG@9
n:plus	U>NMJ
n:point	9C2[Y
n:policy	%;^0U
n:poll	>I><i
n:pool	;CR=Z
n:por	XG8[J
n:port	@GK:^
n:portal	;F6fJ
n:portrait	?IA=h
n:pos	ENFJb
n:position	>JYGS
n:post	T>&D]
n:postmark	a>93O
n:potato	CMGDa
n:pour	[?5WD
n:practical	EJR>V
n:pre	EHBbE
n:premis	7Hk==
n:premium	NCT8T
n:prend	>D]?J
n:prepar	5D7:t
n:prescription	EEJ@[
n:present	EYk<<
n:prestaçõ	h?JJ9
n:previou	/E8C{
n:pric	8F84o
n:price	IP>,d
n:print	F;D<b
n:printemp	AL?[L
n:process	?E9Dn
n:prochain	RB<d>
n:produc	ALGMd
n:project	VB>DX
n:promis	hD;;?
n:promotion	@H5Il
n:property	U=7?]
n:protect	4Hi7A
n:protection	RHgA5
n:prélevé	8kDJ7
n:prélèvement	b3>EK
n:próxima	:CY<T
n:public	?MEGd
n:publish	AA?Dh
n:pump	RB1XR
n:purchas	1CG@j
n:purchase	2CMDi
n:purchaser	hJ>C;
n:put	cHJ7O
n:période	BL:Mj
n:q	BIA>f
n:quarter	P:/;a
n:quarterly	6;[E]
n:que	_F9W=
n:questionnaire	@J?h8
n:quid	^K?9K
n:quiz	<GDEf
n:quotation	FL;Ig
n:quote	]?1BY
n:r	G78,f
n:rabi	8CGaG
n:race	;KBFj
n:railcard	LLhI4
n:rais	3FFIn
n:ran	=J2Dp
n:rate	_7V3G
n:rating	aL<JL
n:raty	jCEA7
n:rawcliffe	ALCGf
n:rd	UV67O
n:reach	S8R<U
n:read	%:FRg
n:ready	E10,p
n:receipt	-D2Mp
n:receiv	842Bx
n:receive	OGZ9P
n:recevrez	BKIEa
n:rechnung	[I@EL
n:rechnungsbetrag	EEE?a
n:rechnungsdatum	6DBCi
n:reconfirm	DOc>E
n:record	N?C,a
n:redeem	BAJ5d
n:reduc	NNbK;
n:reference	PG?YP
n:refresh	;Gn:2
n:refresher	6GV=Y
n:refund	">:Ur
n:reg	>JA<p
n:register	;2.^^
n:registration	J<V6S
n:rego	;Ij:5
n:rehearsal	9H@T]
n:reiseversicherung	?EW?O
n:releas	HC9Ca
n:relevé	5><7p
n:remain	JD_;F
n:reminder	7IE>o
n:remit	mC12F
n:ren	>IVEP
n:rendre	OB5g4
n:renew	L0P4Z
n:renewal	%=Y.[
n:rent	YT:MI
n:rental	UGgC7
n:reopen	<D8=k
n:repair	.DX6Y
n:repayment	k;69@
n:replac	9GV;b
n:replacement	_I<LE
n:reply	)E.Ra
n:report	J@<?h
n:request	9E8cQ
n:requir	X7h44
n:reserve	=L@>h
n:resident	CJDFb
n:resolv	=NHKf
n:respond	@I@@a
n:rest	S@J5Z
n:restart	8JE?l
n:result	@F==i
n:resume	CKCAd
n:retir	BI<Dj
n:retirement	BGHLa
n:return	#;+oW
n:rev	>EBCf
n:revenue	PM?=Z
n:review	':.Vq
n:reçu	4?GFm
n:reçue	=Ja@N
n:right	PH1[W
n:ring	NG3aJ
n:road	5Ba.Q
n:rond	WB@BT
n:roof	6HEVW
n:room	M=5eI
n:rosslare	JNFCc
n:rota	9H<Nd
n:round	XC8LR
n:router	?JC^M
n:row	>KQHV
n:rs	PC86[
n:run	Q8XOG
n:runs	8L[+S
n:régler	iC8<A
n:s	0AdMJ
n:said	HKF>a
n:sail	K@_:D
n:salary	KW7BX
n:saldo	6@CAm
n:sale	.B':~
n:same	WM:WG
n:sampl	FJB=d
n:sample	IHGBb
n:sans	[GR]3
n:sat	I9"dK
n:saturday	a:6]D
n:saver	@J[DK
n:saving	HV6?a
n:saw	DL=Gf
n:say	^C@X6
n:says	E9X*U
n:scadenza	Rab0/
n:scaffold	CMALa
n:scan	<E9Q^
n:schedul	W[/1I
n:schedule	i7E[2
n:school	J<">p
n:screen	@I[[B
n:scrutineer	:M=k5
n:se	%:S-f
n:seal	;CZPF
n:search	?J=@e
n:season	%@KNe
n:seat	=Ka:U
n:second	m;2(E
n:secretary	@FNb?
n:section	BKeX7
n:security	LK=@d
n:see	H@94f
n:seed	8CB9i
n:seen	FF9;k
n:seit	8D5=n
n:send	Y=J=S
n:senior	:GN@a
n:sent	/@5Ms
n:separately	JNKEa
n:sera	7]75X
n:seront	=KFBg
n:serv	9F05x
n:servic	0?BJh
n:service	(;LGf
n:será	;JR@V
n:session	H;0]M
n:set	]7/4X
n:settl	VC*2b
n:settle	rC467
n:settlement	oE@D3
n:setzen	aFKMC
n:shall	G7]8M
n:shar	:K>aP
n:shed	9LVUW
n:sheet	;KDVb
n:shift	NGR;U
n:ship	X:3>T
n:shoe	:DE_U
n:shop	F<T6]
n:should	==E,r
n:shout	@LCf:
n:show	KF<6e
n:showroom	HO;Lg
n:shut	>;UKV
n:si	]K98T
n:sich	?NGc>
n:side	6J9>n
n:sie	N4FUP
n:sign	9<?Fl
n:signature	0<WLS
n:signé	@LD]J
n:since	)B"1~
n:sind	YJ7WH
n:singapore	:I@cE
n:sit	SN;Da
n:site	?IGDc
n:sits	>JC9i
n:six	]@6_;
n:skip	>MCS[
n:slip	HJbN?
n:slot	<H>R_
n:small	<J?Cg
n:so	i9AN?
n:sofa	DKGLc
n:soit	hG7T4
n:sold	3D61v
n:solde	?JEHb
n:solicitor	BF@Ac
n:some	BMC>f
n:someth	<N[TD
n:somit	LGeA>
n:somme	QC@AV
n:son	>LVBX
n:sonntag	@JABe
n:sorry	ZH>@M
n:sort	[J=<U
n:souscrit	FMBIb
n:space	HNdH<
n:spare	;J<9j
n:special	JM?Mc
n:spend	4BdDM
n:spent	P@m9)
n:sport	<K?Df
n:spring	]>?@N
n:spätesten	P:[CK
n:staat	7H9;o
n:staff	6I;Pe
n:stairlift	?JSET
n:stamp	fI9?B
n:stand	B;I.c
n:standard	CGCDc
n:start	>E2Kg
n:statement	=A:Cq
n:station	1IJZX
n:stationnement	;IGIg
n:statu	<HPD_
n:stay	"?V(a
n:steigt	@HBDf
n:step	NI@_E
n:sticker	ABW>W
n:still	aB%XK
n:stitch	?LFGd
n:stop	C6t";
n:storage	=I:Uf
n:street	1B+Th
n:strike	JN@Ja
n:student	-E3?y
n:study	INbG?
n:su	QQJ2Q
n:submitt	IE:aQ
n:subscription	N[aA5
n:such	RJ;B[
n:sum	iF:@?
n:summary	8D?Gk
n:summe	V?B:R
n:summer	S</_Q
n:summon	?ND^Q
n:sun	6@0aN
n:sunday	a8,US
n:supper	4C<Og
n:supply	ELBJc
n:support	@EJ?_
n:sur	Qa@3C
n:surcharge	gJBA9
n:surgery	XH?:T
n:suspend	9IJCa
n:switch	3DaBQ
n:t	<DSCT
n:table	KI<7g
n:tag	:EaCO
n:tagen	XK>DP
n:take	aR8"X
n:talk	6GT>a
n:tank	6D8Ua
n:tard	U?MPJ
n:tariff	AC[@O
n:tast	:KG@i
n:tax	O<U0P
n:tb	>KaFT
n:te	_=6/Q
n:tea	HI>@a
n:teacher	BK7YW
n:team	AL_d3
n:technician	=G<@i
n:teilbetrag	O9BDU
n:telephone	7@<?h
n:tell	(F]i"
n:ten	4EUDa
n:tenancy	9@D<f
n:tenant	7DaPO
n:term	7:J@k
n:terme	HKhF9
n:termin	S?89X
n:termina	LBS8Q
n:terminat	2;u25
n:terminate	:BhT:
n:terminer	iDGC7
n:terrace	;I>WU
n:test	":DGl
n:text	:H;aP
n:th	TD?BS
n:than	U@JUH
n:thank	9KHEl
n:that	MMWa>
n:that's	qCK0+
n:the	P@@[S
n:their	IC-@h
n:them	=BX[H
n:then	TG56e
n:there	:BV0a
n:these	XE_L7
n:they	.<f/L
n:they're	[J[>B
n:thing	9NZa8
n:third	OJD>Y
n:this	XE)Da
n:thornaby	FG?Fa
n:those	EF>S]
n:three	i?N;<
n:through	;6g%P
n:thru	36b6N
n:thu	<F7[Y
n:thur	IA31d
n:thursday	Z;1SM
n:ticket	1CaMP
n:tiene	2HVAQ
n:til	:J_AR
n:till	P6a;I
n:time	bN5EN
n:timetable	7E4<o
n:tine	JMFIa
n:title	EJA@f
n:to	?=aMR
n:today	;GRDb
n:toll	CLHKc
n:tomorrow	QF>;]
n:took	?H<9h
n:top	CXL7X
n:tot	?2PKZ
n:total	S;6?V
n:tournoi	;G:?h
n:toward	8Ma^=
n:town	[I@;S
n:trade	CGBGb
n:train	=G[<R
n:transaction	QD<;]
n:transfer	]8F0R
n:transport	:ZADU
n:travel	NAY-P
n:treasurer	_B66R
n:trial	0?I=e
n:trimestre	UA@CR
n:trip	,>J0f
n:trout	NL9@d
n:truck	;G9Bf
n:trust	@LZHN
n:truste	;LFBl
n:try	a<:=J
n:tue	:D;gG
n:tues	eD9[@
n:tuesday	N<,^O
n:turn	AJC7i
n:two	X=S:O
n:typed	FMFAa
n:u	a8PEE
n:uiterlijk	c4BV6
n:uiterste	V;<@P
n:um	fIB7G
n:und	<DF?e
n:under	9BK;h
n:unit	)@bCL
n:unles	gMHE;
n:unpaid	b:-8K
n:uns	5GaZ:
n:unser	IID@b
n:until	;7jJJ
n:updat	7BW?[
n:update	dM8CH
n:upto	Y@d88
n:ur	JCU?V
n:us	H:B[U
n:usage	CL?Eg
n:use	>8d<S
n:used	*Bd7T
n:using	6Jc<O
n:usted	aFH>J
n:usual	W@@ET
n:utbetalinger	4FHEj
n:utbetalningsplan	6IJIi
n:utrecht	@E=@g
n:uw	+1aNJ
n:v	2A3Zc
n:va	<FK[M
n:vacat	<Kg9B
n:vaccination	5AEbQ
n:valable	9@Y5V
n:vale	<ESTN
n:valentine's	CKDBb
n:valid	2:d5P
n:validity	05i*>
n:validité	=Hf==
n:valley	<H;Di
n:valuation	;E8VZ
n:value	-E5aY
n:van	J;JJY
n:vashti	fEIJ:
n:vehicle	AHd<E
n:vence	WEl:,
n:vencimento	P[8DB
n:vencimiento	ZS^62
n:verliert	HJbJ>
n:verloopt	:A^:K
n:vers	;E=WZ
n:versammlung	HOLAd
n:versement	A<=6g
n:versé	?DDEc
n:vertrag	<CaBE
n:vertragsende	;A^=F
n:vigor	=FL=]
n:village	=H=UZ
n:virement	AFFKb
n:visit	F;CLc
n:void	5@k;?
n:vom	9C>=u
n:von	e9XE:
n:voor	Q<Jb:
n:vor	YE9?T
n:voraussichtlich	:ICJh
n:vos	N<=:Y
n:vote	5ME_R
n:votre	EX+IW
n:voucher	=JSGR
n:vous	H9GYR
n:válida	1>a9N
n:vóór	@/Uh4
n:w	K?8ZV
n:wage	R:49Y
n:wait	eI5RC
n:walk	EN:Dj
n:want	d<#GH
n:ward	;E9@j
n:warehouse	CNHGc
n:warranty	9@i3?
n:was	0D*A~
n:wash	?GU;]
n:wasser	aDC?C
n:watch	>KO>X
n:water	:I;Al
n:way	9A:An
n:we	SR;KS
n:we'd	DOMFa
n:we're	IDX4W
n:wed	W@/h8
n:wedd	aG6VJ
n:wednesday	[B=YI
n:weds	SG?b?
n:week	G6EM]
n:weekend	AK8Hk
n:well	3^]@J
n:went	7@5Ct
n:were	JE7:g
n:what	QG=_G
n:when	]S<EI
n:which	R5@dH
n:whitlock	@EFKf
n:who	EE/T^
n:will	DIR>Z
n:wind	;FX?P
n:window	OA=6a
n:windscreen	DLkA6
n:winter	2D6>v
n:wiped	;H]DL
n:wir	@eH/O
n:wird	>PI1a
n:withdraw	?F=aG
n:withdrawal	aE=HE
n:within	ZC90U
n:without	cA6ZH
n:won't	7FUAa
n:wordt	Z=2<Z
n:work	.AWKX
n:workshop	LK?Hb
n:world	CMEBc
n:worm	AE>XV
n:would	4C..y
n:writ	4LaV/
n:write	;MBi:
n:written	L@C;^
n:wrote	ANIMc
n:wurde	=F>Hg
n:wurden	BKGEa
n:wypłaty	6FGEi
n:x	FNILa
n:xx	KD;Ga
n:y	LF]5I
n:year	D;S+a
n:year's	>LSBZ
n:yearly	=FDCg
n:yes	<L9Ie
n:yet	>NS>V
n:you	P>8Eg
n:you'd	@M=;g
n:you'll	%C^3q
n:you've	UKYV?
n:your	OS>HX
n:yourself	fJD=?
n:yr	1V^:H
n:z	ZF6AO
n:za	;HAaK
n:zahlbar	]:*0O
n:zahlen	eH?A@
n:zahlung	]E3<P
n:zahlungsziel	i=BB8
n:zaterdag	BHD>f
n:zeitraum	:H5Eq
n:ziehen	YZCE=
n:zone	2JT?f
n:zu	gI>@=
n:zum	F@PQS
n:zur	<C:Za
n:{x}	@=h2X
n:¤	oL27F
n:ª	VI?BS
n:à	QJaP<
n:échéance	SRM5M
n:été	;<8@p
n:überweisen	O@?=a
n:überweisung	S>5.[
n:überwiesen	E=JNf
p:!	14@Qp
p:#	eDDBU
p:%	@;Y"b
p:;	I8)Pa
p:?	&3NjT
p:a	8>WS[
p:aan	SE_@C
p:ab	,:ZTU
p:abbiamo	YI69X
p:abc	>KcE?
p:abernathy	[D]<A
p:abgerechnet	dJB3A
p:abiodun	QObI;
p:ablauf	BN<Ce
p:abonnement	=KUFT
p:about	"<IpL
p:abrechnungsstelle	BNKNa
p:abroad	/N[^O
p:academic	aE=@I
p:accept	RA7%m
p:acceptance	FO@^H
p:accident	?F7?h
p:accolta	RI<CY
p:account	SJ6Ha
p:achebe	GJ9T[
p:acknowledge	IODDa
p:acorn	_JB@K
p:acquedotto	Ia7HJ
p:act	IKADa
p:action	@L;>l
p:activa	JO=Oe
p:add	LC7M^
p:added	X:>=U
p:addres	DBT,^
p:adebayo	@]<IT
p:adjust	=G;^[
p:admin	cHHBC
p:administration	GLFIa
p:admission	TF.#i
p:admit	9LQEa
p:adopt	EMG@g
p:adopter	Z?AFP
p:adult	HEi:C
p:advance	UG0)Z
p:advice	7E=Ho
p:ae	ALR?W
p:affect	<NCUa
p:afraid	]ND>L
p:afterward	9GbZ<
p:afvalstoffenheff	BKFIb
p:again	S=BbD
p:against	@H_8T
p:age	3@2Nh
p:agency	YDa<B
p:agent	5Hg:J
p:agm	bK8ND
p:ago	FNdI=
p:agree	aNGEJ
p:agreement	F6IaN
p:ahead	'?CmO
p:ahoy	>NQ@a
p:aid	<?Yd6
p:air	?NXBQ
p:aktenzeichen	<MIJf
p:al	UHX3J
p:alarm	=CRa;
p:all	CK6Qe
p:alle	^E@CH
p:allotment	XK;aL
p:allow	]@aJ5
p:allowance	?KaMJ
p:almost	65]BX
p:along	6FV9]
p:already	*Ea2o
p:alto	EOI@f
p:altura	BKV>R
p:am	5@JjM
p:amahle	BNHFb
p:amount	MX7KR
p:amt	XAC@M
p:an	4H[=^
p:and	Q;BIa
p:angekommen	?KO[I
p:angela	@LPMX
p:angepasst	<KJLe
p:angestellt	=N?XR
p:anke	.BMYa
p:anneli	V:aPB
p:annika	5[FaC
p:anniversary	CKk=8
p:another	O>QDS
p:answer	TK8Ia
p:ante	>JEBc
p:antrag	;KGGh
p:any	"==Ey
p:anyone	9KN8c
p:anyth	>MU]E
p:appeal	5JB3q
p:appear	RL9S[
p:apple	DOKKb
p:appli	TFO/Y
p:applianc	WM?>^
p:applicant	6GIX[
p:application	N@6ZP
p:apply	9J>Me
p:appointment	MCA3c
p:approv	2P4Oo
p:apr	AK3Hn
p:april	Ma@CD
p:aprobó	iLDB6
p:archivist	GO?ZX
p:area	EKK@d
p:around	:H>cK
p:arrang	FOeE?
p:arrear	n?/6<
p:arreglar	iLDB6
p:arriv	8a@K]
p:arrive	R:a'L
p:arrivée	DMGFc
p:as	LK(Qe
p:ascensor	aa=?;
p:asked	a0EOM
p:asks	DNX=Y
p:assess	kHCA8
p:assessee	[O@MP
p:assessment	p>*F@
p:assignment	8IdX<
p:assistance	;MQQX
p:association	BOALa
p:assur	8G[FQ
p:at	I;JfF
p:attend	6H2a_
p:attestation	CI;Fh
p:au	Q;COS
p:auction	EF=9j
p:aucune	:L;Bi
p:auf	RW%JW
p:aunt	VB_8C
p:aus	=WbH?
p:authority	9W?C^
p:auto	V1S0O
p:autodraft	aMEGD
p:autohau	HK>Ld
p:automatic	*t?B5
p:automatically	U]7DT
p:autopay	B_;GQ
p:autumn	6JL@h
p:aux	FKEIa
p:available	ZI]I@
p:avant	8A)fL
p:ave	ZH<<V
p:avi	IKAEa
p:avis	GY:AY
p:avoid	4IGbX
p:avon	IA8^Q
p:award	">c5f
p:away	L@BOY
p:b	@=Ya?
p:baby	:MfZ<
p:back	?R4Qe
p:bad	BJ_8Z
p:badge	KDf5E
p:baggage	gFEH=
p:bags	3]L=a
p:baja	AL<Fe
p:bal	aD=BE
p:balanc	YG=DY
p:balance	G8E2h
p:balcony	9J>Bk
p:ballot	?JBRW
p:band	UL<9a
p:bank	A^/Ma
p:bankverbindung	BJ=^H
p:barn	IGcHB
p:barnaby	GELOa
p:base	[N?JP
p:based	GN@Kc
p:basic	BK9Ll
p:batch	EJ;=h
p:battery	a>MMI
p:bay	MI5<g
p:be	=OLiF
p:bea	_F?FF
p:beach	GNDEe
p:bear	<D;Bi
p:beaten	;M_=N
p:beatrix	MM=h:
p:beatriz	@LYJN
p:becom	_L@@K
p:become	=MDBh
p:bedankt	DMHCd
p:been	C;iEJ
p:before	g8C7L
p:begin	^8HII
p:beginn	@JdZ?
p:begun	=O=Hf
p:behind	bFHR@
p:bei	57LTY
p:beitrag	ab9=.
p:beitragsrechnung	BJ8;h
p:bell	OLD2a
p:belong	__F?7
p:below	aE4MU
p:beneficiary	?L6Iq
p:benefit	?<7Fr
p:bent	=KAWW
p:berechnen	kG9_-
p:bereit	:J@Dh
p:bergsig	BNW5b
p:berlin	IMGLa
p:berth	QI3?i
p:bescheid	AH@Bh
p:bescheinigung	DL@Gf
p:best	aLIDG
p:bestätigen	7EA:o
p:betaald	KI_=K
p:betaalt	nJMM2
p:betalen	lD@?6
p:betrag	?9?aa
p:betriebskosten	JNBKb
p:beträgt	gG:9B
p:better	?NV@^
p:between	=W?RZ
p:bewoner	@IA;h
p:bezahlt	MC:@_
p:bic	?IFHg
p:bicycle	CLa@M
p:bid	fCED@
p:bien	CF==g
p:big	CIT0_
p:bij	FC3eJ
p:bike	?Kde1
p:bill	sV"*H
p:bin	>aFGT
p:bins	HM=Cb
p:binti	GKCBa
p:bird	<L>]Q
p:birth	6EQaP
p:birthday	;IQ9_
p:bis	2QIT^
p:biscuit	GD7aW
p:bit	J]B:N
p:bite	iEJJ:
p:bitte	Ha0TL
p:black	BOBbB
p:bleibt	Y@=FW
p:block	RG>N[
p:blood	-BI]T
p:blue	ODg<A
p:board	bY&IE
p:boat	;K]DQ
p:body	=NKMf
p:boerewor	BNIFc
p:boiler	AEeU8
p:bolletta	VK=GW
p:bond	S7BVR
p:bonjour	*A[aK
p:bonu	4F;Ok
p:book	N:1T^
p:boot	@OILd
p:born	6C<V^
p:borrow	hM=@<
p:borrower	YN=JM
p:both	YJ=SL
p:bought	K=y*)
p:bowl	TITf1
p:boxe	6KVLT
p:boxing	HO?Oe
p:braai	HM>Md
p:brackley	6KOOj
p:bramble	IKd@;
p:branch	)HUXT
p:brandt	C?Y-V
p:bras	=L=^K
p:breach	@NFBe
p:break	lG^2,
p:breakdown	?NXMV
p:breakfast	=L:_T
p:bridge	c;9BF
p:brigade	DJCGa
p:bring	A?8dQ
p:broken	QB@<Z
p:bronwen	:LHHi
p:brother	dF;:I
p:brought	IGV:V
p:budget	[a=_5
p:build	>IbEE
p:builder	^NXI;
p:builder's	aJ[G<
p:built	KNFCd
p:bundle	?Laa2
p:bureau	ILD:b
p:burial	iHM?6
p:burn	@OI=i
p:bursary	"HR:y
p:burst	AMLJa
p:bus	[Da1>
p:busines	aAaI;
p:but	v>DF/
p:buy	=C"G{
p:buyer	2X<@c
p:c	=6UL[
p:ca	<AOVY
p:cable	JN?Ca
p:cactu	KM>Dc
p:cada	:MHDf
p:cadeau	8G[ES
p:caduff	INEIb
p:cake	:ISFZ
p:calendar	1_BGS
p:callum	6J^BP
p:came	O<_EH
p:camera	@NA=f
p:camp	eH;GB
p:can	E:SQS
p:canada	>M_@G
p:canal	<JZZC
p:cancel	6FO[S
p:cancell	.61/~
p:cantine	kMKM7
p:cap	GNHdB
p:capital	^EF<H
p:captain's	RI?AU
p:car	[Y54V
p:card	GAt7B
p:carer	=Kaa8
p:carol	LK6Ud
p:caroline	EN:Oh
p:carpet	@L>ZY
p:carri	:BW^G
p:carrowbeg	?LMYM
p:carry	hIAN9
p:carte	%;mT;
p:case	.AS1q
p:cash	V;<EW
p:cashier	;K<4w
p:categori	8Ka_:
p:category	JLaH@
p:cctv	HOGJa
p:cd	MD?E_
p:ce	>H46n
p:cellar	8Mb9^
p:center	IM;Ih
p:centre	8GDWZ
p:century	=N]]<
p:cert	EMe==
p:certifi	aLJ?B
p:certificat	@FRDY
p:certificate	";aG]
p:certify	EMEEe
p:challan	7NKKj
p:chance	WGB?W
p:chang	MU*<c
p:change	B=a:P
p:chapel	>MCIe
p:charg	aCD=Q
p:charge	nS+??
p:checkout	MOBEd
p:cheese	CNHLa
p:chequ	@HGLa
p:cheque	h[(L2
p:chf	]IK=H
p:child	c@<X<
p:child's	SH<WM
p:children	9ILYY
p:chip	CGdI;
p:choos	;_=HY
p:choose	8J3eS
p:chose	X]3AH
p:chosen	A_D<Y
p:christma	aGBEK
p:church	hH76B
p:chèque	9MIHi
p:ciao	6HT8W
p:circulation	GO>If
p:citation	cNE;E
p:city	:H0Bs
p:civic	HM=Ie
p:claim	";6ew
p:claimant	BJ9Rc
p:clas	B;dS?
p:class	KHYY?
p:clause	GO^5U
p:clean	?G(Ti
p:clear	h7;>F
p:clearance	^KP<J
p:clerk	@MBdI
p:client	^FI?K
p:clinic	9E>Sa
p:clos	;;BTa
p:close	bAG-I
p:closure	KN@Nd
p:club	O3ANX
p:cm	3E@ba
p:co	HRM6W
p:coat	MK7=k
p:coche	4KZ9[
p:code	9>'B~
p:cold	[I9^A
p:cole	?L@Ee
p:collect	DTF9a
p:collection	fC:5A
p:college	<EV3b
p:collision	DM:Li
p:colour	>FAaU
p:com	]E0[A
p:come	aW.MM
p:comedor	RD@CY
p:comme	BM;[S
p:commenc	9LcXA
p:commencement	:IKD]
p:commission	3:L6n
p:committee	QI>WS
p:common	9__E?
p:community	GMGFb
p:commuter	KN@Na
p:company	@DSC]
p:compensation	5E=Cn
p:complaint	;J<Jf
p:complet	,<[6_
p:complete	:B^9J
p:completion	[J_B=
p:complémentaire	3HKLm
p:compte	MJ<@a
p:comunidad	]M:CN
p:con	GD[4S
p:concern	GOCJe
p:concert	[O?QB
p:concession	aG>BH
p:condition	GJ:<k
p:confidentiality	INFJa
p:confirm	"5WCs
p:confirmation	;H36y
p:congratulation	6J>Sp
p:connection	aJ>IF
p:consent	IIW@T
p:conservancy	dJKCA
p:constaté	cNJJ@
p:consular	YM@AS
p:consumption	aNNOA
p:contact	9La@T
p:conto	:DMLh
p:contoso	<NLNg
p:contract	M7i+D
p:contrat	8Bc/Q
p:contributie	mDEJ5
p:contribution	QeO1D
p:cook	GO>@h
p:cooker	_IaC8
p:coolabah	BKIBf
p:copper	@KZAU
p:copy	AHV8]
p:corn	aK71V
p:corner	Oa==N
p:corporation	HNCNa
p:correction	BJAIf
p:cort	DMBDd
p:cost	rO.A:
p:costume	lJD>6
p:costó	=MMMc
p:cotisation	xQ38)
p:cottage	RI_;E
p:could	a?1>Y
p:couldn't	cIRH:
p:council	a[H=B
p:count	aL8[G
p:counter	jF?>>
p:country	:M=Yb
p:coupon	UE(:p
p:coupée	<L?_J
p:course	[;HY@
p:court	_>8?T
p:courthouse	DOGc=
p:cover	UPk&;
p:coverage	RHi::
p:cr	,ED3v
p:crane	FNB@e
p:credit	KMJ"c
p:creditor	J_GG@
p:creek	@JA^I
p:crew	LNIFa
p:cros	?G]CO
p:cross	>G?Ek
p:crown	_@NDD
p:cs	=H>Ck
p:cuenta	<LFFc
p:cuesta	dNKN<
p:cuota	Y1<<Q
p:current	GCP4a
p:currently	>M_[<
p:curti	FK>Jd
p:custom	KH=;d
p:customer	c?;'W
p:cut	UC<-h
p:d	T=e(C
p:d'activité	6EAaa
p:d'un	9LW@c
p:da	O7Q8V
p:dagteken	HOHKa
p:damage	FLD:c
p:danach	OIZ=O
p:dance	aK?W?
p:daniel	D^W9G
p:dann	gI>6@
p:dans	FMIFa
p:darnell	MN@Kb
p:das	VU.OS
p:dass	KF4@g
p:dat	9H7;l
p:data	);^:d
p:date	lFQC:
p:dated	IC>:h
p:datum	8A06q
p:daughter	=LQ6Z
p:day	X5*XY
p:days	S6cI@
p:deadline	;MAHj
p:deal	;DJVa
p:dear	-EI[b
p:debit	"~JF:
p:debt	kE2S6
p:dec	DJB=b
p:december	J[F2V
p:declin	_JF:O
p:deduct	EV=Aa
p:deduction	VJ?]E
p:deine	CKO<a
p:del	hMBZ3
p:delay	@I?Be
p:delight	5K>Kd
p:delinquent	DKFBd
p:deliver	BECHc
p:delivery	HH:7g
p:delorme	<K:Ij
p:dem	a7Va0
p:demand	qG;A4
p:demande	@I2=o
p:dental	_@I=L
p:dep	DMC@i
p:depart	IODDa
p:department	;K1Hw
p:departure	cF?>B
p:deposit	b3;@N
p:depot	SL<I^
p:der	DDAIe
p:dermot	>MEdA
p:derrama	W_=9D
p:des	H<:bQ
p:description	5EJIn
p:deshalb	SC<^G
p:deshkar	YK<<X
p:designation	?MALg
p:desk	N=GWP
p:destination	MOcM>
p:detail	9GL]Q
p:development	]LB?K
p:deze	FMD8g
p:dezember	YXBL@
p:dhr	>JAHg
p:di	^:WY6
p:diaz	<aKLC
p:did	WFZ8J
p:didn't	bIQK:
p:diese	?J:^R
p:diesel	JLY9X
p:difference	Eg@D?
p:different	;MEj6
p:digital	YJK=U
p:dinner	2E_8_
p:dir	PB:_H
p:direct	0qAPH
p:directly	<KHBh
p:director	/I<an
p:disc	CLfHH
p:disclosure	ELDJa
p:discount	5G[DX
p:disdetta	;H6?i
p:distribution	=LGOd
p:district	IF;WV
p:dit	ZG;QE
p:divid	JMC8_
p:dividend	(A:Vv
p:dlamini	@OEKg
p:do	8..g_
p:dob	;@]5R
p:doc	BLBJb
p:dock	?O>bG
p:doctor	MH5YV
p:does	<JOGZ
p:doesn't	i>4R<
p:dog	JAa;I
p:doing	9NR_F
p:dollar	CAV7V
p:domain	4Ba7F
p:don't	e9W<@
p:door	6A;Hm
p:dose	)<3Lp
p:dossier	[K9X@
p:dot	VG>?S
p:double	ON=ZP
p:dove	>O^GH
p:down	^BG'R
p:dozen	HM9Mh
p:dr	B826v
p:draft	c?3WJ
p:drain	TJ>:W
p:drainage	^@?<K
p:dram	CNJGa
p:draw	BD93p
p:drawn	LE8WT
p:dres	PI<Ja
p:driv	UHT?J
p:drive	3DDgG
p:drop	[I;?T
p:dropp	EK8Y^
p:drove	UO?JQ
p:drum	JKANb
p:dry	MJM;[
p:du	LI7=g
p:due	aL0EL
p:dues	VA5WI
p:during	R]P<J
p:duty	tD:65
p:dwayne	BJdH?
p:décembre	WJ=CT
p:día	5J=Qd
p:dû	]8AHM
p:e	C5S"c
p:early	SHS7P
p:earn	4FWXQ
p:earning	;HBKi
p:east	8J;Rm
p:easter	6JCPe
p:easy	EH5XV
p:eat	>NW=]
p:ee	BLGKa
p:eee	@LEDe
p:een	IG>>d
p:eerste	?G>@g
p:effect	8GH=k
p:effective	>;m,B
p:eggs	CME<e
p:ein	SO=-Z
p:eine	B;LEa
p:eingegangen	EM<Eg
p:eingestellt	;LaBR
p:einkommensteuer	BKCJd
p:either	BL88m
p:el	a2D=N
p:election	=M?f?
p:electoral	IL=Gg
p:electric	/KVFc
p:electricity	^L?AK
p:eleven	<KeTG
p:eligible	7HHGj
p:elm	@KADh
p:else	1JVDY
p:emergency	HHIGa
p:emi	FMCEa
p:emil	^EW4B
p:employ	NK7U^
p:employee	.E">~
p:employer	/AHaS
p:employment	+C@Uj
p:empti	SH;DZ
p:empty	WM?AX
p:en	U09MX
p:enclos	Z<"TY
p:encore	YI?CP
p:end	IQe<;
p:ende	=HUZ<
p:ended	?K=Sc
p:endet	2B;Hl
p:ending	5aaRA
p:endorsement	LObM>
p:ends	W.^AD
p:energy	/VZ7_
p:enfant	HNBMb
p:engineer	UG=TR
p:enjoy	<b3Ja
p:enough	;M?Hi
p:enrolment	SJ??]
p:entitlement	VLY:G
p:entro	TG:8]
p:entry	UEI3U
p:entsprochen	CLJLa
p:equipment	GNbY9
p:er	JC<O[
p:erhalten	AGE=f
p:erreur	dK;9E
p:error	:K>@j
p:erstattung	:KEGf
p:es	K:+Fg
p:essay	4KBgB
p:essensgeld	aW@I:
p:est	H>B:a
p:estimada	/EX<[
p:estimado	-HYAa
p:estimat	mI8=:
p:estimate	UE39b
p:estratto	:DMLh
p:está	VG;BQ
p:están	=MMMc
p:et	>/WNP
p:eur	hI"DL
p:euro	aP"2W
p:europe	CJaEB
p:even	PD=aI
p:evening	cG?CG
p:event	2J@Ci
p:every	5CC>s
p:everybody	:NCaO
p:everyone	6KYKX
p:examin	YMYW6
p:examination	oH62<
p:example	1<j1G
p:exception	ANJCd
p:exces	BFB=i
p:exchange	]K8IK
p:excit	gNEJ9
p:exemption	=L_KE
p:exigible	TI<;a
p:exp	=HZ;O
p:expect	@K?t(
p:expens	5_:B^
p:expir	Q:e*D
p:expiration	BGdA>
p:expire	8L_XB
p:expiry	+7m-?
p:extend	'@p+I
p:extension	iG=<:
p:extent	GODNa
p:extra	Y?I:T
p:eye	DLH;c
p:eyes	8G>S_
p:f	9?H1k
p:face	?MmL2
p:factory	BLa>C
p:facture	aJ>DN
p:fahrzeug	CBW?P
p:fail	^NXS=
p:fairbairn	IO=Ne
p:fall	V<:BV
p:fallen	>Y;GY
p:famili	^F/XK
p:familie	OAa:F
p:family	R7Xf7
p:fancy	8K<R^
p:far	eLQ9=
p:fare	DD7[U
p:farm	KGb6D
p:fast	2E^>T
p:favorable	=GM?[
p:fd	;NTLV
p:feb	iLJ=8
p:february	@B=Z]
p:fecha	<Ac0H
p:fed	CL@Me
p:federation	JO<Ne
p:fee	s5J5<
p:fees	fV0.D
p:feet	>I<dA
p:fehlen	NJ?XP
p:fell	ZK=IN
p:female	LKIHa
p:femi	ALG=h
p:fence	YHZ:B
p:fenland	<CB<l
p:ferrante	ENJMa
p:ferreira	4MOGc
p:ferri	bB;EG
p:fetch	^M>Y@
p:fibre	HL<Gf
p:field	SI9^=
p:fiesta	KO<Me
p:file	RIQ4T
p:filed	BMIJa
p:filing	]K=G]
p:fill	WL3-j
p:fin	LNaN@
p:final	5UK?f
p:finance	e:>8C
p:financial	BOLMa
p:finanzamt	HMFKa
p:finch	=^T=K
p:find	[KL=S
p:findet	<H7T_
p:fine	p>:I:
p:fire	,?a[?
p:firm	POI@^
p:first	_U9GK
p:fish	7F[8Z
p:fitnes	=Jg=D
p:fitt	>EG<h
p:five	^@_,?
p:fix	>McKD
p:fixed	T>m@1
p:fk	=JCBf
p:flat	T;aV9
p:flexible	:M;gA
p:flight	GA-Ji
p:flood	=FM5j
p:flower	SK@a?
p:flown	ZGaB;
p:flue	UK<HX
p:fly	CKEbA
p:fois	VC@EP
p:follow	L=JST
p:food	7FW^F
p:for	WH=OT
p:ford	@MTIS
p:forecast	LNAKa
p:forgiven	ANHKa
p:form	C7*v:
p:fortnight	bJ_?4
p:foster	AGT>[
p:found	IJb8F
p:four	WAQ/P
p:fourth	aLIGC
p:fr	BI=^L
p:frai	hNIK9
p:frau	D>[IM
p:free	6<+:~
p:freeze	M7<9d
p:freezer	BLI?c
p:fri	CA;^J
p:friday	@C4Hl
p:fridge	9DVZL
p:friend	Y;N.T
p:frist	ZJG=L
p:from	/MWQY
p:frozen	ZL@>N
p:ft	a>PS;
p:fuel	aH;FO
p:full	A>aMH
p:fully	0I?Yg
p:fund	_Z;BD
p:funeral	hNIC8
p:furniture	BHCEf
p:further	4KHVa
p:fällig	@ID@d
p:für	UHL=O
p:g	PES;R
p:g'day	=IJ]P
p:gafa	CL=He
p:galette	?KC>j
p:garage	[CV:F
p:garden	)Z;Zb
p:gas	@F[WH
p:gate	L?NaC
p:gavin	=L?Fi
p:gb	G;JUU
p:geachte	^II?C
p:geb	EMBEg
p:geboren	=I?Dh
p:geehrte	FCR?X
p:geehrter	;Ba?P
p:geld	EL=>g
p:gemeente	@MW>R
p:gender	EGGAh
p:general	3DO@f
p:gentile	.@KWZ
p:gentle	^OZ@;
p:gesamt	aABBE
p:get	-8O2o
p:gethin	;NTMY
p:gets	eH3EF
p:gett	4J]SN
p:gibt	@NH[M
p:gift	%:i)O
p:gimnasio	BKV>R
p:giro	bHE]8
p:give	R@QDL
p:given	R;I_C
p:giving	%a9U^
p:glad	DNQ>]
p:glas	=I_=J
p:glass	FN<RY
p:glycin	HM<Je
p:gmbh	9>9@k
p:goes	O</Ha
p:going	*Bb+a
p:gold	CK0En
p:golden	AKBEd
p:gone	L>50h
p:good	F9cHK
p:got	9DBZ]
p:gov	<K<;j
p:govern	:NHMj
p:gr	=KUDX
p:grant	:BN2i
p:grati	7CATa
p:green	<@iB@
p:gros	;J_H]
p:ground	ZI7PK
p:group	gCA??
p:grove	ULA=Y
p:grower	AHLIc
p:grupo	;MD:i
p:gst	_G:4X
p:guarante	9Ja>E
p:guarantee	<IaZ>
p:guest	;J9Z^
p:gunsten	KI;C_
p:guten	<IQ@X
p:guthaben	#>5Uu
p:gutter	RG=@Y
p:gwen	:GME]
p:gym	_G[I:
p:gültig	5Dh<?
p:h	^;,aF
p:ha	=F=-n
p:haben	J>[)T
p:had	aU^<:
p:haggi	?MBP^
p:hale	_K=CK
p:half	q731L
p:hall	I>Ki:
p:hallo	MCgC=
p:halv	lLHF4
p:hand	TD:KZ
p:handl	V>EIS
p:hang	[GT>H
p:hannah	HK7Ci
p:happen	a_=KD
p:happy	_FZD>
p:har	9CQ?Z
p:harborview	gIMO:
p:harbour	5EWPX
p:hard	>I=;j
p:hart	?OYKP
p:has	NKQ7Y
p:hasn't	PLi:;
p:hasta	:CP3e
p:hat	4VJNW
p:hatchback	<Ia?D
p:have	4AQbS
p:haven't	EClR5
p:having	<K]@R
p:hb	8IRET
p:he'll	=MFZT
p:head	l?T53
p:health	/=a^C
p:hear	7ECZa
p:heard	PJbX7
p:heat	<@^7]
p:hebben	[I9E_
p:hebden	KNX]<
p:hebt	@L9Aj
p:hedge	KET=W
p:heeft	[G55N
p:held	]I-NU
p:hello	3>mk/
p:help	,AaF^
p:hemo	;K:Di
p:her	cGN?G
p:here	P@TFR
p:here's	D_ZY;
p:hereby	UNCe9
p:herr	3@n4>
p:het	d=MT4
p:hi	>KTeG
p:hiermit	7FU?W
p:high	M^8ZE
p:higher	_M^J8
p:him	TI53^
p:hire	Z:G?P
p:his	aE7>O
p:history	CLFGc
p:hiya	EIa=L
p:hoa	hHBU9
p:hobart	>_<Aa
p:hola	*Gg<G
p:hold	b9;LR
p:holder	9@a3N
p:holiday	YC%XV
p:home	F?HdK
p:honda	FN5Mm
p:hook	JHB?a
p:hope	:;bBM
p:hospital	W^F,I
p:host	:JUHS
p:hotel	8H68t
p:hour	3[IX[
p:hous	S^)=P
p:house	WTE4Q
p:household	S82TW
p:how	Dae>A
p:hr	7I<=n
p:hrs	@^XEB
p:hull	HKBDb
p:husband's	AOHJc
p:hut	F?:^L
p:huur	aI8RF
p:huésp	AMFNb
p:hx	CMaIE
p:hyde	MN?Lc
p:i	E9bBO
p:i'd	aI=9M
p:i'll	^FT4F
p:i'm	_I?KK
p:i've	^JaT2
p:iban	BG?Ef
p:ice	aNA>S
p:ich	]=^4=
p:id	/:ZYL
p:if	Z7'K_
p:ignore	AKE@f
p:ihn	=ZA@V
p:ihnen	%@_MX
p:ihr	>0YB^
p:ihre	C3VAZ
p:ihrem	2[SLP
p:ihren	B<[:X
p:ihrer	9FX<T
p:ik	_F?>F
p:il	I9[GI
p:im	NAaAJ
p:immer	FLKDb
p:important	@MALg
p:importe	W,0aH
p:importo	P[1BF
p:impos	aOEZ6
p:in	I:LO[
p:inc	?R8Bj
p:inch	?N=Mi
p:incident	DL?Ie
p:incl	fJ:JJ
p:includ	[Ha6>
p:income	8B3Ml
p:increase	@NB_O
p:inform	dMYB7
p:information	+?X2]
p:infringement	JLBHb
p:ink	LPaMA
p:inkl	2dAEN
p:inspect	7DYNM
p:inspection	9GKMa
p:install	4Da<U
p:installment	_GV:G
p:instalment	~"P-"
p:instead	1J]UM
p:instruct	FI:Gh
p:instruction	:YE9^
p:instrument	@MELg
p:insur	4?a>R
p:insurance	:>r-B
p:insurer	dH@WA
p:int	7I=Hj
p:intend	DOZ_;
p:interest	J<A9e
p:interim	8J@Gi
p:international	LNaLC
p:internet	6>YL]
p:interview	aMFT<
p:interviewer	ANDaC
p:into	VGMd<
p:inv	PD<;Z
p:investment	CG5Ji
p:invit	9Ka[A
p:invitation	ANV;[
p:invoice	j8"#P
p:ip	AKJMc
p:iqbal	LN?Ke
p:iron	]KA>J
p:ironbark	?MPCa
p:is	XLK@O
p:island	BL=Lk
p:issu	h;aB5
p:issue	V<f+@
p:ist	S1KKR
p:it	U=TX=
p:it'll	@KYGO
p:it's	H9Vm7
p:italian	FOGJa
p:item	T4SaC
p:its	:@4<v
p:itself	JL9Of
p:j	3=X(^
p:jaar	@MaLO
p:jaarnota	KM<Ld
p:jab	;N:=h
p:jahr	cGV=;
p:jahre	;JXEV
p:jahresabrechnung	KNBMa
p:jahresbeitrag	aDB>I
p:jan	jJDE;
p:januar	cHHF=
p:january	YZ..P
p:janvier	QDD=W
p:je	C3GJb
p:jean	AMIJb
p:jess	@ELNg
p:jeweil	]K@XA
p:job	4EC<p
p:john	:L<En
p:join	+F2ba
p:jone	=G]KM
p:jonna	RL@FY
p:joseph	;F?Bg
p:journey	EJ9Hi
p:judgment	YM@CN
p:julie	LL<Me
p:jullie	:G3]V
p:july	:M;a_
p:june	MJ6;h
p:junior	cI1a>
p:junta	fJ@:?
p:juror	DM>^J
p:jury	9J/aa
p:jusqu'au	KHa7C
p:k	I>V-U
p:ka	CK4Ho
p:karte	6@f<B
p:katz	IKAEa
p:ke	=L]AO
p:keeper	_ND^<
p:kein	PY[A=
p:kennel	9JN?d
p:kenneth	JNGGa
p:kennzeichen	CLaID
p:kenteken	GM>Be
p:kes	aNBEH
p:kestrel	EJ@Ic
p:kettl	VNE=Z
p:kettle	DNF?f
p:key	GKaNF
p:keys	SMaU@
p:kia	=KBaU
p:kids	;J;aZ
p:kind	KHZ6P
p:kindly	>_RKJ
p:kit	9KXUS
p:kitchen	EF?,l
p:kl	6F[:O
p:klaar	3CAZa
p:klantnummer	aM>KG
p:km	aIFY9
p:knee	@O@Lc
p:know	5FMP_
p:kommt	@IS9V
p:konto	FY0OT
p:kontoutdrag	<ILGg
p:kowalchuk	UDW@K
p:kr	j5O52
p:krankengeld	@IMNa
p:krijgt	)A6Wi
p:ksh	r>-"E
p:kundennummer	?FTCP
p:kunt	aJ=@Q
p:kw	=M;@o
p:kwabena	COBFe
p:kwh	_G[A<
p:kyc	?KAbN
p:kyle	KJDJc
p:küche	]LZE;
p:kündigen	BLeI9
p:kündigung	3BB/n
p:l	&@SLb
p:l'année	CJ??d
p:la	c7=YD
p:labour	5M]KZ
p:ladi	cHE8C
p:lady	;MKHg
p:laid	dJa:6
p:lakeshore	>NMOd
p:lakshmi	AL>If
p:lamb	DMCIa
p:lamp	CK;^O
p:land	[I>WD
p:landline	aK>@X
p:landlord	CFfHF
p:lane	QD;ZS
p:lantern	=I<6q
p:laptop	FB?<c
p:large	9F:aT
p:larkspur	AIEId
p:las	EE/eG
p:lastschrift	JLGCa
p:late	X7-YK
p:later	/I,Vl
p:latest	3B8Rm
p:law	:KSE[
p:lawn	BC;?h
p:ld	FOGOa
p:le	N0FdE
p:league	CMHJa
p:leak	VNUU@
p:leanne	HNGIa
p:learn	=MDAk
p:lease	+6l&L
p:least	@La?O
p:leav	5VYGP
p:leave	A>O_K
p:leclerc	UGa=?
p:lee	CNHIc
p:leed	@KAg@
p:left	4X|B0
p:legal	;Ia>T
p:leider	ZFOZ6
p:lender	QI8=a
p:length	@H?aD
p:lens	BJeG=
p:leo	ZMI_=
p:les	a;(TG
p:lesen	EMDEa
p:less	EZ22m
p:lessee	7NENl
p:lesson	jA)3E
p:let	eDa*5
p:lets	<NfAB
p:lett	6JUA[
p:letter	]=0OT
p:letting	?K5Gn
p:lettre	BJ;<h
p:levy	l<0.@
p:lhr	FM@d=
p:liability	bNXH;
p:liable	oM>C2
p:library	R?Jc@
p:licence	C7d:L
p:licens	@KdX:
p:liebe	J]%aC
p:lieber	?=RE]
p:liegt	@BSA[
p:lieu	LH>VR
p:life	9DeKE
p:lift	a>HKF
p:light	8HT>[
p:lighthouse	?OGYU
p:like	@c]a4
p:limit	X?T5Q
p:lindgren	DLHBf
p:lindqvist	GEG4e
p:line	<8*[g
p:ling	AGDGc
p:linge	AHFEb
p:link	aK@TA
p:lion	=M>XR
p:lis	DL?c@
p:lisbon	IM=Cb
p:list	%A>ha
p:litr	aJB?P
p:litre	?L;Gj
p:little	Z;'-]
p:ln	=K?Ck
p:loan	T1F^I
p:local	9I9?o
p:location	JEd?>
p:lockridge	@MXGN
p:lodg	?MJcB
p:lodge	<aGFC
p:log	>JF=f
p:logement	]M:CL
p:london	[NaB<
p:long	;[SWF
p:longer	MA]X<
p:look	C>gID
p:los	<MB]P
p:lose	TM>@^
p:lot	[D7.[
p:lots	cMF_4
p:love	DFaQB
p:lovely	3KQaI
p:lover	:NBIh
p:low	E<T>[
p:lowe	BLKKa
p:lower	PD4UR
p:loyer	KA;A^
p:ltd	+Y5;o
p:luck	BMK<e
p:lucky	>MCBf
p:lump	9MGGi
p:lunch	MH:Ha
p:lund	L?N1Z
p:luz	?H9:j
p:läuft	LIg@6
p:m	4MSWU
p:ma	YL<HU
p:madame	X>V,I
p:mahnung	XJ>DT
p:main	UK3VU
p:maintenance	tC+0>
p:make	E>J@b
p:making	QM6ZT
p:male	BG6?t
p:malik	DMeD<
p:man	LKO7c
p:management	=J@El
p:manager	LN:Ie
p:mandat	8Fe@B
p:mani	LN<Kd
p:manoel	DMBDd
p:many	3D7eM
p:maps	W?S]=
p:mar	QJ?Ca
p:march	eaBB8
p:marco	;J8=m
p:mardi	WJ=9Z
p:margaret	EAZ:V
p:marine	@MXGX
p:marisol	<Gj<?
p:mark	3I^=V
p:market	GI=Z^
p:marta	Y@JDR
p:mary	:LG<i
p:masern	HNFIa
p:mastercard	WF8C^
p:mat	5K?ac
p:match	WI=4a
p:mateo	^JC=N
p:material	4A:>t
p:maternity	2IPU_
p:math	6KD]P
p:matrícula	CMDFd
p:matteo	cCIG?
p:matter	VM7ZK
p:matur	/MUbG
p:maturity	5M]IN
p:may	D;TPS
p:maëlle	FIBAc
p:mdm	SLQ:V
p:me	]=:ET
p:mean	aM>XB
p:measure	ELAaG
p:medical	>CIHa
p:meet	?A&{4
p:mehr	AIa<V
p:mei	BLCcC
p:member	>S<bS
p:membership	_=W6E
p:memo	DOKMa
p:menb	7J<f>
p:mend	AICh:
p:mendez	DMBDd
p:menon	NO6Nk
p:merci	=G:YV
p:mes	VEX>E
p:mess	?JFJc
p:message	?M9In
p:met	.DSZP
p:meter	ZX)MM
p:mevrouw	9_O?K
p:mick	ANADd
p:midnight	FH/aO
p:miete	=L:dC
p:mieter	BKFIa
p:mileage	@KAIe
p:milk	XE@>N
p:mill	XK:]D
p:millbrook	>IEFj
p:million	2LBEo
p:milner	AOD?f
p:min	jGEF;
p:mini	JMBIa
p:minimum	c.X,D
p:minorée	fMJL<
p:minut	&E85~
p:minute	@MG=j
p:mir	NII?a
p:mise	IO@Mc
p:miss	E<0Fm
p:mistake	]J@NE
p:mit	0@KYa
p:mme	6DSSU
p:mn	IN=Jc
p:mo	?KYDR
p:mobile	PeX9:
p:mode	_KB;H
p:mois	<L=YX
p:mokoena	dIIBF
p:mon	4B4[Y
p:monat	WVG?G
p:monate	NIaBC
p:monday	?IJ5o
p:money	_AH>O
p:monsieur	CB^1P
p:montant	GP8C^
p:month	[6R%U
p:month's	WI6<a
p:moor	[LZ=E
p:more	a<d8:
p:morn	.DS_K
p:mortgage	7LROW
p:moss	2H]CM
p:most	TK;NU
p:mot	LF>WS
p:mother	GMDEa
p:motor	4>a9a
p:move	LFO7_
p:moving	'?a=^
p:mr	-KJUb
p:mrn	AK=Bi
p:mrs	<YSLN
p:ms	"PIXd
p:much	SeO=A
p:mulhearne	KDe7A
p:mum	8JTdE
p:mumbai	HN;Eg
p:mump	HNFIa
p:museum	KJcI>
p:music	?LZWF
p:must	e=ZL7
p:mutual	=^@CO
p:mutuelle	XD17a
p:my	U?=MU
p:möglich	8H]:U
p:n'a	aJ>?F
p:n'est	<JdBE
p:na	ADT@^
p:naar	PHYX;
p:nach	bAO7>
p:nachzahlung	V4=BZ
p:nadia	GOJEa
p:nair	JMKb@
p:nairobi	@MBRX
p:name	+?Z@b
p:nashik	bMFCB
p:national	7IZ<T
p:nd	TT/]D
p:ne	KCK8]
p:nearly	P:t41
p:need	08VaV
p:neft	?NG^L
p:neighbour	JG1P[
p:neo	@LUIZ
p:net	RT&)Z
p:netto	3@=Bn
p:network	?KP@V
p:neue	@A?Sc
p:neuer	@GEKa
p:never	eJa5/
p:new	DL=Dg
p:news	&CXaQ
p:newsletter	FNALd
p:nexgen	9Ea5H
p:next	:Z@bK
p:ngozi	?N^KG
p:ni	:DA?g
p:nicht	^P6d3
p:niet	Y;']G
p:nieuwe	9GAJh
p:nil	O6@1d
p:nimbusbox	?KaJC
p:nine	ILaT?
p:no	,NaOV
p:nobody	]JW?<
p:noch	b;UJ6
p:nog	_E^.;
p:non	MG--b
p:none	VH8FY
p:noon	GG6Na
p:noreen	VLh?4
p:normal	DKE>e
p:normally	CMHGe
p:northern	<K>a[
p:nos	PJ<;a
p:not	K4[3Z
p:notary	3J9Tl
p:note	XCNY>
p:noth	2RG4l
p:notic	2aG4Z
p:notice	Q<*Qe
p:notre	[Ha2<
p:nous	;<AaU
p:november	jE@:>
p:novembre	aC9BF
p:now	eLOQ9
p:nowak	KM?^S
p:nr	0?a7U
p:nudge	UNS[8
p:number	X:[.K
p:numéro	>IjF7
p:nur	7B-In
p:nurs	?Laa:
p:nurse	?MBXZ
p:nursery	dLH=E
p:o	L=A3d
p:ob	<I=Hf
p:october	^a;?D
p:oe	JNEAe
p:off	D=(4~
p:offen	m>47;
p:offence	LF4T[
p:offer	2FJGk
p:offerte	<JX;S
p:office	DV?aM
p:officer	BJ?Y[
p:official	@FSJ[
p:oh	<NWCX
p:oi	;NTMY
p:oil	ADFDg
p:okafor	=HP@Y
p:okonjo	8IdGD
p:okoro	@Ma>S
p:oktober	IH>C]
p:old	B:RZP
p:olorunfemi	ENCKa
p:oluwaseun	<NaDK
p:once	VG6.a
p:online	^E.ZA
p:only	A99-t
p:oops	jK?B9
p:op	A2OC_
p:open	O8"Y^
p:operation	cMON>
p:operator	<FaAH
p:optician	:IMbC
p:optional	GE=Ec
p:opzegg	=C.<r
p:or	A<)_d
p:ora	=KBaU
p:order	Cg">a
p:ort	=J9Bn
p:other	YA00b
p:otherwise	CF89o
p:ours	<OW[N
p:out	MaDPL
p:outage	FOIHb
p:outside	SXa6>
p:outstand	a:"SS
p:outward	MNb8D
p:overdraft	ZGY=D
p:overdue	iE21C
p:overnight	aLFHB
p:overpaid	<]?>[
p:overstay	BM;Jg
p:owe	g>KBE
p:owed	>J?<k
p:owes	eMGB?
p:owing	^<,8a
p:own	?CG:m
p:owner	eBB@M
p:oyelaran	FN>Eg
p:p	6RVMQ
p:pa	6?k@:
p:paciente	JI;Fa
p:pack	X?a-D
p:package	4L]HW
p:paga	YF58S
p:pagado	1G]H^
p:page	^;"QU
p:pago	aa>?7
p:paid	PDS0[
p:paiement	[Z>9E
p:paket	:ICAh
p:panel	8Il?9
p:papadaki	CMIEb
p:paper	bA)SE
p:par	QAY%K
p:para	aC1/M
p:parade	@NXIN
p:parcel	DE9Kc
p:parent	N="jI
p:parfitt	LL<Me
p:parish	DMGOa
p:park	"X]JQ
p:part	i5A]3
p:parte	UKB=T
p:parti	>MGJe
p:partir	6KB7p
p:party	XH@XI
p:pas	a?>1Q
p:pass	9*oEA
p:passenger	==CaL
p:passport	?=bDK
p:passé	GLA>a
p:past	[I=LM
p:patience	?OMLb
p:patient	I90Xb
p:patient's	WC=@U
p:patron	=L;4m
p:pavilion	JOIc>
p:pax	DMFFi
p:pay	_E"F]
p:payable	H,"^^
p:payer	a=3VD
p:payment	fuDJ%
p:paynow	7BP]O
p:payout	0BAEo
p:payroll	@N@^Z
p:payslip	8LKNh
p:peak	FLdDA
p:pedi	LN<Kd
p:penalty	SC#RY
p:pennine	:H>Gl
p:pension	(P&5~
p:pensione	CICHa
p:people	^H;VF
p:per	]2SCD
p:perform	7G<aX
p:permanent	MO<Od
p:permission	ELcH?
p:permit	L9nI8
p:person	FE.0r
p:personen	?KZEM
p:pesa	<JV;]
p:pet	Z:L2W
p:peter	>LB:n
p:petersen	@Lb<@
p:peugeot	HOBLc
p:phone	JT<WO
p:photo	0HHeD
p:photocard	HNjK7
p:photograph	<KGZW
p:physiotherapy	@LH<h
p:piano	hFC>E
p:pick	GB4^U
p:pink	bLJH>
p:pinnock	JLILa
p:pizzeria	FN<Dc
p:pk	EMGGb
p:plac	IL@=c
p:place	DBHaL
p:plan	JVhO3
p:plann	RI=>e
p:plate	KFnQ0
p:platinum	EL@Jd
p:play	6HS:e
p:plaza	JJ>bE
p:plazo	K<:9d
p:pleas	;DPX]
p:please	C]3fK
p:pleasure	@K5:o
p:pledg	aD>>K
p:pln	WK9IV
p:pls	fJEB=
p:plug	;LAa]
p:plumber	OL?=a
p:plus	=Y%Ic
p:pm	-=IlM
p:po	cIWD;
p:pocket	iNW65
p:point	IBZ;P
p:policy	F<jG@
p:policyholder	=JHGa
p:poll	9NEaL
p:polo	]D[[2
p:pool	=F95p
p:poor	?OMJb
p:por	Z>X+J
p:port	;MZBR
p:portal	[M?VC
p:portion	VF>7W
p:portrait	aKBLB
p:pos	?MC9p
p:position	?LNAe
p:possession	>M[aA
p:post	;=^aC
p:postpon	IN>Ia
p:pottery	GILc>
p:pound	lG5P-
p:pounder	>L>Cg
p:pour	i;%@Z
p:pp	@LDFg
p:practice	CMCFe
p:practis	HMcV8
p:prairie	=C]?P
p:pre	9K53v
p:premier	@W=?]
p:premis	<Jk?9
p:premium	l?T#=
p:prepaid	5>f;B
p:prepar	TLcA;
p:pres	XLA=R
p:prescription	4I^LT
p:present	4HFLe
p:presentation	GONAb
p:president	ALBHh
p:pressure	>J=[T
p:previou	1CBIs
p:price	98>%u
p:primary	@MDNc
p:prime	CD<WZ
p:principal	7J][G
p:prior	YMJ?P
p:private	]MS:H
p:priya	?JNE]
p:prize	MG:=Z
p:process	/JaET
p:produc	7LGLk
p:product	:<^;T
p:program	:F88n
p:programme	CJ?<l
p:promptly	cMJ@D
p:proof	:MAZN
p:propane	GNJIa
p:property	b?X7?
p:proprietor	<NdJJ
p:protect	ANaJF
p:protection	L@L<W
p:provider	<JfF>
p:provision	iMIL7
p:provisionnell	jIKL7
p:pruitt	WJ?@P
p:prämie	=JXHY
p:préstamo	e86e2
p:pt	AEGKd
p:pta	aOGP=
p:pte	FMGKa
p:pty	HKBHb
p:public	5F2Xe
p:pugh	BLJLd
p:pump	4HO[Q
p:pune	=OaIK
p:purchas	;Ja9U
p:purchase	LAL=Y
p:purpose	9JDBe
p:put	I>MSO
p:pvt	HM=Hf
p:póliza	M<^5L
p:qn	HOBLc
p:qty	FNMBc
p:qualify	>L[LR
p:quarter	i;1/F
p:quarterly	S6^9F
p:que	J<h)G
p:queda	aKAIF
p:question	4E5Qb
p:questionnaire	DH5aZ
p:quick	ZF^6A
p:quintero	GN8Mf
p:quiz	>K>:g
p:quot	<LKIi
p:quote	@I>?h
p:qx	TIU>P
p:r	hb63C
p:ra	BF@>i
p:rabi	6@@jC
p:rachunku	>JLJc
p:rack	HKB:c
p:rahul	EMGJc
p:rais	dMF?B
p:ramsbottom	<aKLC
p:random	=OEXQ
p:rappel	_K=W7
p:rata	hF9@:
p:rate	Y4a3E
p:ratenkauf	>MA@d
p:rather	R]7d1
p:rawcliffe	SF[=G
p:ray	2BJX^
p:raymond	IK[a>
p:rd	kIE?D
p:reach	W:N<P
p:read	J?1Q_
p:reader	7HC:k
p:ready	[YAf*
p:reason	8C-Ri
p:recall	3I5dX
p:receipt	A@"Wk
p:receiv	F9J5e
p:reception	XN=Y<
p:rechnung	M?+7f
p:rechnungsbetrag	hIDH9
p:rechnungsnummer	BK=Mf
p:recibo	bE@=B
p:recipient	;Lg==
p:reckon	FF<Id
p:reconduit	;K^9O
p:record	3UQOY
p:recordamo	[GA_=
p:red	>K]>U
p:reds	DNBHd
p:redundancy	NNBJa
p:ref	3EEBe
p:refer	aPHKA
p:reference	PBJ>V
p:refill	FMfM:
p:refund	+<+Wr
p:refundable	cN>@I
p:refuse	_AF[@
p:reg	6G];O
p:regal	ENADe
p:regard	cJ>AA
p:register	<>CRb
p:registration	a=e19
p:registry	RMG=^
p:regret	RID=V
p:regular	Zb?A6
p:rehearsal	6I6Fn
p:reimbursement	JKeI=
p:releas	8L>@l
p:release	@N>;h
p:relevé	CK@Gd
p:relief	8LHMj
p:remain	a9MR<
p:remainder	=LZa<
p:remboursement	;ACAh
p:remedio	EE8=h
p:remember	;LO[V
p:remind	dNGC?
p:reminder	qDQ/6
p:remittance	@GCLe
p:remov	:J:Ao
p:removal	?I>Jg
p:renew	]NX*K
p:renewal	]<N/Q
p:renshaw	KJDJc
p:rent	{<=82
p:rental	A@aa>
p:rente	>DCAi
p:renter	CLeD@
p:repa	jFBF7
p:repaid	aCCGC
p:repair	Z>3YS
p:repartido	dNKN<
p:repay	dL:;E
p:repayment	q89:3
p:repeat	JObJ>
p:replac	AIhQ9
p:replacement	DJ;9h
p:reply	6@;-u
p:report	7E*fW
p:republic	?LA@k
p:request	L9"Ti
p:requir	DLBEa
p:reserv	hG0^1
p:resident	3Ca8S
p:residential	FMBAh
p:resignation	?M/Dr
p:resolv	[NE?L
p:resort	DN@Kd
p:respect	:aPHQ
p:respondent	8JDEk
p:rest	S>5XH
p:restart	dM;9F
p:reste	k1f/+
p:retention	aLDGA
p:retir	;LP_F
p:retta	cCIG?
p:revenue	^J<CN
p:reward	GMANa
p:reçu	V@26_
p:ridzuan	FKGHa
p:right	H?HKX
p:ring	OI>VP
p:rise	SDUa@
p:river	9I4;o
p:riverside	JOL@]
p:rm	PI@AZ
p:road	>ZK]H
p:roadside	KMdG?
p:roam	]:]<?
p:rod	ALaDB
p:roll	GCO3a
p:roof	aA==R
p:room	M;Ud6
p:rosalind	EM_?L
p:rota	9MEV]
p:rotten	AKIHb
p:round	dHMEA
p:route	CK7Gl
p:row	6JPUW
p:rowan	>MhD<
p:roy	HMBHc
p:rs	o7B6C
p:rue	JH7T[
p:rule	oCS6.
p:runs	_N<YD
p:rush	CM==g
p:règlement	AI>>f
p:réception	CK@Ha
p:régler	TKC@R
p:réglé	BJ=6m
p:réglée	YJ?FO
p:régulariser	GNE;f
p:résidence	]LWK>
p:résiliation	CH3An
p:röteln	HNFIa
p:s	36]Bb
p:s'élève	d]JL4
p:sa	BGA?f
p:sacco	9KKGh
p:safe	;J=@g
p:safety	6EZQL
p:said	j:Z'8
p:salary	:E1At
p:saldo	W60?X
p:sale	OB%Oa
p:salina	GL>Id
p:salt	IC?b?
p:salty	EN:Oh
p:same	8CIZc
p:samira	HMaGA
p:san	RGQ_;
p:sander	UG;CX
p:sans	DK>YQ
p:sanz	BL>Gf
p:saoirse	JJ>9e
p:sat	S90OV
p:satisfactory	BM=5o
p:saturday	AD5[]
p:sauf	eJ32M
p:save	OD07i
p:saved	TJN?U
p:saver	:MUG^
p:saving	.F@Cv
p:say	5FaQO
p:saying	[LF@M
p:says	SC,K[
p:sc	YFO5T
p:scaffold	9JC<k
p:scan	ZK:WD
p:schedul	<G6Vb
p:schedule	XUK:I
p:scheme	fG8/H
p:schlussrechnung	SL>EV
p:scholarship	.;LjE
p:schon	@MEXU
p:school	N:8?a
p:schule	DJa=K
p:science	[I>4Z
p:scout	]K=[>
p:scrap	;OMNe
p:screen	DMF>b
p:sdge	fLB;>
p:se	6>LJg
p:sea	@MCYR
p:seal	LJa=D
p:season	Q<f%E
p:seat	S?aID
p:second	W3>g=
p:secondaire	]LWK>
p:secondary	FMCDe
p:section	WG(2e
p:secure	=M@Hf
p:security	BMF=b
p:see	E@AAh
p:seen	2IHZ_
p:sees	@ND_H
p:segundo	bGCEF
p:sehr	<>_9R
p:seit	VDT8M
p:selbstbeteiligung	<JHBi
p:select	;M<?o
p:self	_B7?L
p:sell	3GF4k
p:seller	CMHb>
p:semester	SGW[>
p:semesterbeitrag	SD<ET
p:send	IZO9V
p:senior	NHM@U
p:sent	aU-RH
p:separate	>LBGf
p:september	<MI?g
p:sera	.B;^W
p:serial	<D]?L
p:serv	^I1@U
p:serve	DOHe=
p:server	7JILi
p:service	<3XMX
p:session	jLB>=
p:set	UX"QN
p:settl	CDT.g
p:settle	PG;DZ
p:settlement	ZK>DQ
p:seven	5KZIV
p:sewer	hJ?I9
p:sex	>DL;_
p:señora	DNbK?
p:shall	?CnG;
p:shar	O@5PY
p:share	O:.L[
p:sharma	HMHLa
p:she	7H7[Z
p:shed	<KWPV
p:sheet	3G?2r
p:shift	;L9Aq
p:ship	eE;E?
p:shop	F@bDO
p:short	XD6QS
p:shot	IO]<R
p:should	M>Ij8
p:show	MA+Bo
p:shown	DM9Ac
p:showroom	BNaDG
p:shri	7IMGf
p:shut	0ICa^
p:si	^Ea60
p:sich	^98_<
p:side	=KRM[
p:sie	J2<>h
p:sig	?IA?k
p:sign	E5Nh@
p:signature	dA-GJ
p:signor	5EPaK
p:silver	:G7[_
p:sim	6Ea9U
p:simply	JHIFb
p:since	]>jC2
p:sind	ZC1IT
p:singapore	bG;[<
p:single	Qa=a@
p:sink	aB9<N
p:siobhan	?M;Nj
p:sir	<[PRQ
p:sister	CF4:q
p:sit	EOGHd
p:site	>Ei-G
p:siti	GKCBa
p:sitt	[J^7@
p:situé	EOBKc
p:skiing	BOD?f
p:slat	HLM@[
p:sleep	4H]=P
p:slip	TAS<T
p:slipp	QIR;U
p:slx	KNbL>
p:smallest	_^I:A
p:smith	@MBIf
p:smoke	=K^P=
p:smt	;I5Fk
p:so	FN>TZ
p:society	bGI[8
p:socio	9MJCh
p:sock	7LDe@
p:sofa	4]<Ta
p:software	>M?Ji
p:softwork	IN?Jc
p:soit	RK>VM
p:sold	-@E_]
p:solde	;F9?h
p:solène	AJHIb
p:somebody	AODHa
p:someone	>JBh8
p:someth	0I8fW
p:somme	UF6WN
p:son	RBPd;
p:sons	2H8Zj
p:soon	=a^=J
p:sooner	AO;h;
p:sorry	OY'0j
p:sort	MI9>c
p:soup	>NJQb
p:source	JNALa
p:souscrit	=IT;S
p:spa	:K^CO
p:special	F@1Yh
p:spectacular	KNX]<
p:speed	:JDZa
p:spend	0F.b[
p:spent	FLdNC
p:split	_C=BG
p:sport	TJTZ<
p:spořicího	=IKHb
p:spread	n^8W%
p:spring	[@>ON
p:spätesten	:HCZZ
p:squad	hOGE8
p:square	GM;X]
p:sr	4F3Bt
p:sra	<JMD^
p:staat	M@ROO
p:stadtwerke	@C<Dg
p:staff	1aZEC
p:stage	[G>>O
p:stair	6MYVD
p:stall	dLAH>
p:stamp	KJD3f
p:stand	a7?HI
p:standard	4CX6^
p:start	H9NIW
p:stata	KFY>N
p:state	IH5?r
p:statement	XK"4o
p:station	0FH^Q
p:stationnement	ZLWa4
p:statt	LG4YS
p:statu	J6R*^
p:stay	ZCT_9
p:steht	2EYG^
p:step	TJ<_@
p:sticker	?L_BG
p:still	n?LO2
p:stock	JMJFb
p:stop	E;:Z[
p:stopp	aDD0T
p:storage	[_S74
p:store	RFR4S
p:storytime	DOBaA
p:straight	;JE@f
p:strata	dDF@?
p:strike	]K>JG
p:strom	CNc>?
p:student	kCCKD
p:studio	ZIB?T
p:su	H8N]M
p:sua	GDS9W
p:sub	WGaE=
p:subject	YIN.d
p:submitt	UL:UN
p:subs	ZKW7K
p:subscription	p?Z(4
p:succeed	>O]LU
p:successful	9OBEk
p:such	EK<Cf
p:suit	?B>Y^
p:suite	e^?<9
p:sum	X9AEQ
p:summary	8F>El
p:summe	]C;DN
p:summer	^BaV8
p:summon	UN?_@
p:sun	;G5a^
p:sunday	OF3NY
p:super	;FCKi
p:supper	GMHAa
p:supplement	BNLNa
p:supply	UI>>Z
p:support	ZL[;C
p:sur	C<A@g
p:sure	EK=YW
p:surf	?J;Gi
p:surgery	UI7,e
p:survey	<I4Oc
p:surveyor	TKG@U
p:susan	ELJMb
p:suspend	UL>[G
p:svwz	8E9@n
p:swap	<MCU_
p:swim	CIU?Z
p:swimmer	aNXO>
p:swing	@OE_I
p:switch	9ABQf
p:sydney	?G<Za
p:system	IJG<g
p:szymanski	ILBMb
p:séjour	?MZXB
p:t	0TTH[
p:tab	bJ::K
p:table	a?,AP
p:tacitement	;Mh?:
p:tag	1;^.^
p:tage	BJBId
p:take	R36ZS
p:taken	7_dLC
p:taking	=Jb@E
p:talk	;J2Wj
p:tamil	DOBaA
p:tan	9E0?q
p:tandartspraktijk	EL@Jc
p:tank	CGdR<
p:tanner's	DLDNb
p:tanvi	V9[;E
p:tap	@B5>j
p:tard	8DB5o
p:tare	=FTBU
p:tariff	OG85e
p:tarjeta	=J:V_
p:tax	a:3;a
p:taxe	XF>AP
p:taxed	6NGEm
p:taxpayer	@MBKj
p:tds	5DFCm
p:te	hA7<D
p:tea	@J9=k
p:teacher	<J>]P
p:team	QFL7U
p:television	FMEIa
p:tell	WG>YR
p:temporary	FLcH:
p:ten	a8c;7
p:tenancy	FDa?J
p:tenant	5@lRG
p:term	b5X?C
p:termination	=FPEX
p:terrace	CMX=X
p:terug	.E><r
p:test	5@_^C
p:th	Z[Qb(
p:than	JVJ<Z
p:thandeka	[NeI5
p:thandi	@N?Hi
p:thank	4P9Gq
p:that	?E;a^
p:that's	PA8"s
p:their	3YaZ<
p:then	.DB3t
p:there	:@0Mr
p:there'll	@MCYY
p:thereafter	=LAIc
p:therefore	KLWT@
p:therm	FNGGd
p:thesi	TG?WJ
p:they're	IOEIa
p:thing	;NH[Z
p:think	5K7Ti
p:thirty	@N?Ne
p:this	L=KJ[
p:thistle	<_GFS
p:thornbury	AMC=g
p:three	WSi%<
p:through	/=fVJ
p:throw	FNACc
p:thru	<LL=^
p:thu	6G7m9
p:thur	=K9af
p:thursday	aCDMF
p:tick	XM3=a
p:ticket	A:a<W
p:tidwell	cJV@:
p:tiene	QH8;a
p:tijd	6I_=J
p:tile	@MF[P
p:till	k>">[
p:time	ITaU>
p:tin	UHO4X
p:title	8C/1v
p:titre	@LVVJ
p:titulaire	IKaHB
p:titular	5GX9Y
p:to	>JD]Y
p:today	X<=LW
p:todmire	=KDHg
p:together	KJ@4f
p:toll	aNC=K
p:ton	EH=@a
p:too	@X2XW
p:took	5JZ>Z
p:top	I;RNU
p:tot	KE;;b
p:total	Zi"=E
p:totale	SR/EQ
p:touch	JIR>X
p:tour	WH:_A
p:tourer	IMfK:
p:tout	BK=Af
p:toward	IG:7c
p:towing	DI>Ae
p:town	9I5@s
p:trader	LN:Ii
p:traffic	FOJ=g
p:traiga	5I>Sa
p:train	4A@Qb
p:tramitado	AL<Fe
p:tran	COFId
p:transaction	4G17t
p:transfer	9C:Ml
p:travaux	]HA;M
p:travel	-=oT:
p:treasurer	NJX1V
p:treat	AB'1n
p:treatment	BLGJf
p:tree	PI>EX
p:tregear	KLEGa
p:tres	SK_J@
p:trial	aWVY0
p:tried	lGF7?
p:trim	kLHI5
p:trimestre	jT9=7
p:trip	U5N.T
p:troi	YE=@P
p:truck	CIk29
p:trust	ZFVb/
p:try	;HT.j
p:tu	KEB4b
p:tue	6J;XZ
p:tuesday	PH1d@
p:tuition	XAM9N
p:turn	?CL/e
p:tv	G<F_L
p:tva	VaGG6
p:twelve	8CPFa
p:twice	,IRAl
p:twin	GK>RY
p:two	9W_DP
p:type	%4gRA
p:tyre	aD7:W
p:tyrecredit	lI>M5
p:u	F5?O^
p:uhr	KA)ZW
p:um	WA.RR
p:un	/@TM_
p:una	ZH>=M
p:unable	aIeH5
p:uncle	:EI?_
p:und	FN=>b
p:under	8@OOe
p:understand	DG9Dg
p:une	SM<@_
p:union	YF[?C
p:unit	]VT*D
p:university	DK]^?
p:unles	.G,fV
p:unpaid	a@,"a
p:uns	PA5VZ
p:unser	8I6Gi
p:unsere	AFGId
p:unserer	DI<Ad
p:unter	>JAOb
p:unus	:HhG9
p:updat	0H3gZ
p:update	<I/Y^
p:upi	CKaFB
p:upkeep	]MA>H
p:upper	VM^>A
p:upright	=GZBT
p:ups	BKba7
p:upstair	ZLD=T
p:upto	@MJLa
p:ur	ZN=b?
p:urn	GLDBd
p:ursina	INEIb
p:us	MGS)_
p:usage	T=N=R
p:usd	JB>4a
p:use	??)Ct
p:used	@;ROW
p:using	IKY?a
p:usual	WI9RW
p:uw	:55Gr
p:vacat	DN3Hn
p:vacate	CM9aT
p:vaccination	<AHj<
p:vaccine	4C;8v
p:val	ENHEc
p:valable	INDBb
p:vale	AMGDd
p:valid	9AMaR
p:valley	;K=Fj
p:valu	7LD=n
p:value	A:2aT
p:van	E4FXW
p:vanaf	6LBYY
p:vat	sI"TD
p:veg	GLQ>Z
p:vehicl	EMcC@
p:vehicle	>9a1T
p:vente	aO>JG
p:veos	FKGHa
p:vereinskonto	>aDBF
p:verification	JNAEd
p:version	CL8Jk
p:versée	AMLHb
p:vertrag	>JZOK
p:verwarnungsgeld	lI:@6
p:very	)D.]Y
p:vet	bLCBE
p:vets	GMAIc
p:vi	VGO4S
p:vicarage	=I@Ae
p:vice	GNDLb
p:vier	GLBBb
p:view	?KIVU
p:village	VND?U
p:villanueva	=N=Gi
p:villier	BMDf=
p:vin	=HeF=
p:violation	DMFIa
p:visa	E:SPO
p:visit	;Cc6R
p:visitor	DK]b6
p:visser	FM=Me
p:vivienda	PIC;[
p:vom	D<F=h
p:von	RO9?Z
p:voor	X8P,N
p:vor	bGY-=
p:vos	8Dfa-
p:votre	7CTUY
p:voucher	P?a.F
p:vous	=8PJa
p:vroom	3Cb;N
p:vóór	JMA>d
p:výpi	:FEEf
p:w	9BbFF
p:wage	)@&Xy
p:wait	Z=S=K
p:waiver	aLKKA
p:walk	?E9bJ
p:want	@9RXO
p:war	=I<Qa
p:ward	:JX5_
p:warehouse	HM^?F
p:warm	@LZ]=
p:warrant	;Ja:L
p:warranty	=Jh==
p:wartet	=L[?S
p:wasn't	|KL3"
p:wasser	WC4SN
p:watch	@KdCH
p:water	X@.'f
p:wattle	NK_]9
p:way	VFO8U
p:ways	iMBD:
p:we	W:O[C
p:we'd	UDeH4
p:we'll	=;>Du
p:we're	R;5WV
p:we've	N:OBW
p:wed	NK?aD
p:wedd	WCYQ?
p:wednesday	1JFYY
p:weds	LN=[L
p:wee	CNJGa
p:week	4][aD
p:weekend	MJ2aN
p:weekly	SC7TO
p:wegen	>Ea7U
p:wei	>F9Aj
p:welcome	AK>Za
p:well	)CARf
p:went	[EA3W
p:werden	:G?aS
p:were	[]P)D
p:what	UY=%[
p:what's	OIJ.a
p:when	Q4J1a
p:where	NG@[N
p:whether	FM9>k
p:which	a@[<@
p:while	5>76p
p:whitby	=H9?l
p:white	DIbG@
p:who	.DDZe
p:whole	CD-Mk
p:whom	FN>Pd
p:why	@L74n
p:wick	]PM6[
p:wie	8F>Rh
p:wieder	:LXUH
p:wife	JN?Hd
p:wij	IG9R[
p:will	+QHoK
p:wilt	>J^9M
p:window	cCNAD
p:windscreen	9La:[
p:winifr	:LDEk
p:winner	7MEJk
p:winter	MA2.s
p:wird	S;Cb@
p:wish	BKT6_
p:wit	DBI@^
p:with	7QRJZ
p:withdrawal	3I:Rh
p:withdrawn	+L<;z
p:without	T==RT
p:wochen	?LCCd
p:wohnung	GLE?b
p:won	9H7Mk
p:won't	b9LFJ
p:wood	@NPDZ
p:word	7J@gC
p:work	B:BId
p:worker	4EU=b
p:world	BK>WR
p:worry	INAAb
p:worth	3K]VJ
p:would	B<KbK
p:wrist	@ISAV
p:writ	=IQAY
p:write	OG65b
p:written	EJb/P
p:wrong	6GBNj
p:wrote	^LN=F
p:wunsch	?HBCc
p:wurde	=C10s
p:www	BKHDd
p:wyciąg	>JLJc
p:x	bOH(K
p:y	O6=K[
p:ya	SD[=H
p:yard	INEKb
p:year	IE~M'
p:year's	hE_]'
p:yearly	aIT4?
p:yes	XF7/X
p:yet	^DY7B
p:yilmaz	ENeF<
p:york	HNKEa
p:you'll	A5)Jo
p:you're	H0YIQ
p:you've	>XbR=
p:your	?Sa^=
p:yourself	BF@cC
p:yr	J@@:^
p:yusuf	WMdC9
p:z	7FQOa
p:za	]AJ9G
p:zahlen	O>9YQ
p:zahlung	:H?;j
p:ze	=IKHb
p:zero	aL9:L
p:zeugnisse	@NH[M
p:ziehen	>]DAP
p:zone	a9a49
p:zoo	[A]C?
p:zu	Y/<AX
p:zum	UYRS6
p:zur	CH,;p
p:zurück	@LWGS
p:zusätzliche	CKKOa
p:zwei	@MYFV
p:{x}	9AWfQ
p:¤	~[+%D
p:à	gBOC>
p:è	OFY<L
p:échéance	DJk70
p:été	ZE3SK
p:účtu	a@6:O
p:über	X;T4J
p:übergeben	<NHDe
p:⏎	<BPRh
s:! #	U^>ZB
s:! biscuit's	IN<Fg
s:! by	[G??Q
s:! can	BM[@R
s:! day	>HQ:Z
s:! for	bIDEE
s:! it	DJ58f
s:! last	IE(Xa
s:! saving	?E9Ch
s:! we're	aLFb4
s:! your	8IU=[
s:! {x}	GN9Li
s:! ⏎	;G<XV
s:# #	Q>TAT
s:# .	X1N/W
s:# :	L6Mg:
s:# ;	@AFAh
s:# a	K>)5g
s:# aan	=LMOc
s:# account	G[@FO
s:# after	fACT9
s:# ahead	?FVNV
s:# all	JGG<]
s:# am	M[a57
s:# ams	ENDFf
s:# and	S:KaG
s:# ante	IJE@[
s:# any	9I9Hl
s:# appointment	DKD>g
s:# apr	?L<Lh
s:# are	gH><B
s:# arriv	?KLJa
s:# arrival	BJ9Ai
s:# arrive	JL9Gf
s:# asked	4OLHl
s:# assessment	BNLNa
s:# at	gF-9O
s:# au	KL=C[
s:# auf	MI0=f
s:# auszahlung	;L?Ff
s:# autopay	CaIJA
s:# ave	SGT;O
s:# b	X@6B]
s:# back	RJ<8W
s:# band	FNBMc
s:# bank	XF=:S
s:# be	a]I0A
s:# before	TB-WM
s:# betalen	mLLM2
s:# bezahlt	:D@Ki
s:# bis	:G-Yc
s:# bitte	fKG<>
s:# bond	hBGE:
s:# both	gKKK9
s:# bought	=IIHf
s:# bring	fLHO9
s:# by	c3",X
s:# c	@JS:Y
s:# call	UM@_<
s:# card	:409r
s:# cash	kJFW1
s:# change	AKJ@d
s:# charg	V>ZFG
s:# charge	p9?H4
s:# check	RK<EW
s:# chhaya	?OELc
s:# claim	@LNGZ
s:# clear	eLKL=
s:# clos	)G5]a
s:# close	aOMIC
s:# code	NE:De
s:# collect	/g@@L
s:# come	W?99W
s:# commenc	2H_HH
s:# contract	dHI:F
s:# corolla	DK@Ca
s:# cover	=IcJ@
s:# coverage	CKaIA
s:# credit	8?dEL
s:# dagteken	HKEHa
s:# date	ZJ8KS
s:# dated	5IFKm
s:# datum	BKEKd
s:# day	CFMBb
s:# days	'a_=U
s:# de	,FYQ]
s:# deadline	V9?WI
s:# debit	Ub<=1
s:# delinquent	kH=J4
s:# deposit	>GCAk
s:# des	]M<IG
s:# direct	?XHEQ
s:# discount	iK8J;
s:# dl	BI>Db
s:# dose	9??aS
s:# down	1J^JS
s:# draft	iEDH9
s:# drive	FM>^K
s:# due	aD/LD
s:# e	?ILNa
s:# each	[=8:T
s:# effective	8H8Ls
s:# ending	0BfID
s:# ends	DLtE.
s:# et	@LE[P
s:# exp	AHmC2
s:# expect	hG?F=
s:# expir	JDbB?
s:# expiration	EKeI<
s:# expiry	;HjF;
s:# fall	aNKL@
s:# fecha	U@;=U
s:# fee	VF><R
s:# fees	jMHJ6
s:# file	@I?_G
s:# filed	INGGa
s:# filing	NK@I^
s:# final	oE]H+
s:# first	Y]6@A
s:# fixed	=MVIP
s:# floor	BJFaJ
s:# for	H<BaP
s:# free	HF5>m
s:# freiburg	DIAEc
s:# friday	>NGId
s:# from	G=A:i
s:# ft	^>Q7>
s:# full	fL<F@
s:# fund	MF[?G
s:# fällig	OF:;]
s:# für	AK>Ii
s:# gas	INAMa
s:# gift	;IIIi
s:# given	ENE@f
s:# go	W_36G
s:# goes	EJ8Ac
s:# good	0BaAO
s:# guarantee	CMlJ4
s:# gültig	HIcK?
s:# h	?LAEl
s:# half	d@>;D
s:# has	YKO;K
s:# have	QM:;g
s:# head	bE68Q
s:# holiday	FN>Me
s:# house	gL@I;
s:# i'd	dNKE;
s:# if	^E6JG
s:# il	OK@GZ
s:# in	J>FIa
s:# income	=LMMc
s:# installment	@FLMa
s:# instalment	P:FFU
s:# interest	VG<HR
s:# ip	CKMOb
s:# is	U@R4Q
s:# issu	FH5Jh
s:# issue	8KBMm
s:# ist	bC;AF
s:# it	bCM'O
s:# it'll	T_IG;
s:# it's	aM?GI
s:# je	DEBEb
s:# jeweil	bKEL?
s:# jusqu'au	dJ<@E
s:# kindly	oEC;5
s:# kč	eB<C=
s:# last	R8ITM
s:# late	CJNNa
s:# later	MJ9:a
s:# le	X>H=L
s:# lease	CJFLa
s:# leave	[<CDP
s:# left	1DbZ>
s:# lodg	NID?a
s:# m	B<TUO
s:# march	AMGLe
s:# maturity	VHcB7
s:# may	CNEIa
s:# member	iLAF7
s:# meter	BNJFc
s:# minimum	SNbO<
s:# minut	DKGIa
s:# mise	BMBGe
s:# miss	TF<CT
s:# model	LO:Mh
s:# money	eNE??
s:# month	EcW<D
s:# move	BNBHc
s:# mr	>NKLd
s:# mrs	GL?If
s:# must	fK86K
s:# name	COMNa
s:# nanganallur	FLGHa
s:# nd	DF?Gd
s:# need	aM?=S
s:# net	P??=W
s:# new	gDCF<
s:# next	;X'.j
s:# night	BJFIc
s:# no	?8I2i
s:# not	RHD2X
s:# notice	:J3>o
s:# now	RC?CV
s:# nur	DN?Ic
s:# o	>M>Hg
s:# off	J>%2{
s:# offence	CNFNa
s:# offer	DJ>Ed
s:# online	DMJ>a
s:# only	CK:Ef
s:# op	MH<JY
s:# open	TK9BY
s:# or	R^Oc*
s:# order	O[:@N
s:# our	aKFJF
s:# out	eT1F=
s:# owed	bLKI@
s:# p	LGV@N
s:# paid	L=E<]
s:# part	W6<?P
s:# parte	=LFIc
s:# pass	=HTHW
s:# past	iJ=F;
s:# pay	pJ,8?
s:# payable	_<67K
s:# payment	Ki:7J
s:# penalty	PI@E[
s:# per	BBU>V
s:# period	,EiEC
s:# periodo	>L:Io
s:# person	<JDFl
s:# plan	2?Y>a
s:# please	lDRT"
s:# pls	fNL<<
s:# policy	5H]EM
s:# postmark	dJGF=
s:# premium	FJ;:c
s:# price	?K@La
s:# print	@MGIf
s:# prélèvement	RaNN:
s:# put	QJ:b6
s:# quarter	aDCID
s:# que	ALH@c
s:# r	m9L?:
s:# rata	bLFG>
s:# rate	t>aF"
s:# rd	aMLMA
s:# reach	>I;>k
s:# read	BMAKk
s:# ready	5^IJX
s:# receipt	:KDaG
s:# receiv	LD@A[
s:# register	?M_IG
s:# registration	^HaG8
s:# renewal	?M^ME
s:# rent	;C[La
s:# return	TI3/k
s:# review	ALDAd
s:# rise	>JFHa
s:# road	;Ia?L
s:# room	DNEj6
s:# row	GL<Jg
s:# rs	aKJM@
s:# s	HF:Bc
s:# saving	GJ<Lg
s:# schedul	V2?HU
s:# school	CMGIa
s:# seat	<KCLe
s:# second	GID@]
s:# send	?MIW^
s:# sent	?NLHd
s:# sera	<a>Aa
s:# settl	aM??a
s:# settle	oJGA3
s:# share	aLEEG
s:# si	ZEA_0
s:# since	BNGMb
s:# singapore	ANEHg
s:# skip	@N^EG
s:# skonto	dMEK=
s:# so	MFC:[
s:# special	bHALL
s:# spätesten	bMML@
s:# st	5IQKd
s:# start	YEb@<
s:# statement	?KDJe
s:# statt	CJEHb
s:# step	GMDMb
s:# still	YL[B4
s:# stop	SMdJ8
s:# street	RG)bH
s:# sunday	JME?a
s:# sur	]0?=^
s:# t	<MALh
s:# take	^MA@G
s:# taken	K^:DN
s:# tax	:LAGk
s:# tb	=KIOd
s:# teilbetrag	O9BDU
s:# term	L@]:N
s:# that	EIHaD
s:# the	a[<4G
s:# they	@@kF3
s:# this	OC[/L
s:# through	1IDIp
s:# till	YL?<X
s:# to	b;68V
s:# total	fA::D
s:# transaction	BNMOa
s:# travel	HNLJa
s:# trimestre	M@CHX
s:# u	CJCFa
s:# uiterste	I=?E[
s:# until	NH^9F
s:# up	;Jn=<
s:# update	;JKJf
s:# us	UKB<U
s:# use	;FY5X
s:# v	BLEHb
s:# valid	/A@=i
s:# van	;A<;f
s:# visa	?D?Fj
s:# voucher	OJ;=d
s:# vous	>KBEf
s:# want	bGCEG
s:# was	RJ<DS
s:# way	YH=EX
s:# we	n3.+H
s:# we'd	aKD8Q
s:# we'll	2m4VR
s:# we've	CMKNa
s:# wednesday	>O>>l
s:# week	MV,7X
s:# when	]998R
s:# which	a>/6X
s:# whole	gMEK9
s:# will	@[[?M
s:# wir	aFKMC
s:# wird	0Y]FJ
s:# with	3E[U]
s:# withdrawal	qH?L0
s:# work	CMaKF
s:# would	BNFEc
s:# yard	KM7Ni
s:# year	^G4=T
s:# you	Q=F:a
s:# you'll	6HYGe
s:# your	XGJ&U
s:# zahlbar	aJ=<D
s:# zeitraum	INFNa
s:# zu	_J8;J
s:# {x}	=PFT]
s:# ¤	Q-P0[
s:# à	<C/eN
s:# ⏎	[NS>G
s:% %	LNcN>
s:% .	BLeH=
s:% added	:JBJh
s:% for	ULC@R
s:% new	>LfM?
s:% on	QKeD>
s:% until	=MUIR
s:% you	aO7EQ
s:% your	?KQNW
s:% ⏎	OH<Cd
s:. .	M6m';
s:. :	KY=BX
s:. a	9EgCI
s:. account	mI78F
s:. agm	;LIEe
s:. agreement	BMgK9
s:. all	XM>@T
s:. am	=I@Eg
s:. amount	a5BCD
s:. and	F@eO;
s:. annual	DMMAe
s:. any	@MEFc
s:. appreciate	aMD;W
s:. are	RIP,V
s:. arrangement	;OMNe
s:. arriv	EMFKa
s:. as	DN;aH
s:. at	RI9ZO
s:. avoid	6M;Eo
s:. be	Qa+[<
s:. been	MOCIa
s:. before	SF.YP
s:. begin	/FUAa
s:. bill	FI6Ga
s:. bitte	=I=k7
s:. bitten	fHGC;
s:. bolletta	DMEIb
s:. book	CLS5[
s:. born	IL?Lb
s:. by	P9^MA
s:. call	VL6:^
s:. can't	<IgU3
s:. certificate	GNfD8
s:. charge	QaB@G
s:. check	2D9@s
s:. clean	?IHCb
s:. clear	@OKaG
s:. clos	3H8<o
s:. collect	VK>a:
s:. come	NFV2Q
s:. concert	FME=f
s:. counter	=J=>i
s:. course	NN@Hb
s:. cover	?NYIO
s:. credit	>N^LI
s:. current	DNfJ;
s:. date	c>I"N
s:. dated	=IE=k
s:. daughter	DI^7K
s:. day	baK;/
s:. de	bF4:F
s:. dem	BLFLa
s:. den	MB>@_
s:. deposit	4K?iF
s:. die	U@55a
s:. do	dIG?K
s:. dob	JFHHa
s:. done	:F86n
s:. drop	9IEaB
s:. due	aA>+T
s:. el	YI?BO
s:. elle	=XOCQ
s:. en	AL89i
s:. ends	?HiB;
s:. exam	QHB9[
s:. expect	SN@@V
s:. fait	DLBBa
s:. fee	cLCDB
s:. file	LNaK@
s:. final	9FHIf
s:. first	=aG:]
s:. free	@FY=U
s:. from	]@8=N
s:. geboren	EEACa
s:. geld	RE<HV
s:. given	6JGHi
s:. go	9HY?P
s:. good	<L@Ge
s:. got	aMW><
s:. had	;ICJh
s:. half	IMEDe
s:. has	0LVeD
s:. have	>;V_M
s:. health	@NJYP
s:. het	MK@Ba
s:. hold	_N@Y;
s:. i	]C54Q
s:. instalment	M>EIZ
s:. insurer	;KfK=
s:. is	fQ7"Q
s:. issu	GNGIb
s:. ist	6GV[H
s:. it	N>X]<
s:. jeevan	?OELc
s:. join	GOHBa
s:. keep	[Fe67
s:. la	:Gf9A
s:. landlord	N?;9a
s:. las	FLDAa
s:. last	c>RJ9
s:. le	a@83J
s:. lease	@FEI_
s:. leave	_F>^7
s:. lesson	VF<^B
s:. let	PLUZ9
s:. letter	ELGBa
s:. lift	DNLKa
s:. look	TKC9Z
s:. mail	EJ=;f
s:. make	SCI.V
s:. maturity	5KdBE
s:. may	4JO?d
s:. me	^I8[8
s:. meet	8IG7n
s:. menu	?MGaL
s:. money	lLC?4
s:. month	[L:NR
s:. more	<M@Ef
s:. moved	GN@Gc
s:. must	ZFfE/
s:. name	IPLa?
s:. need	cG.;N
s:. needn't	:M@Bi
s:. new	.BW8^
s:. next	V2I"a
s:. night	@MGaD
s:. no	HL7Ra
s:. nomination	>NFK]
s:. not	_I*ZI
s:. notice	;MACh
s:. now	aKKCK
s:. of	d_<8D
s:. off	dH<>@
s:. offer	JMADa
s:. office	?MD8k
s:. old	GM3In
s:. on	?6N'a
s:. one	oFAC4
s:. only	@M@^T
s:. open	BN;WS
s:. or	TL_<:
s:. order	4a@:M
s:. other	iMDE9
s:. out	CD7^S
s:. owe	eNDA;
s:. owed	1HDAp
s:. pay	JE?3a
s:. payment	l=:9;
s:. period	bI0IP
s:. policy	GIaBE
s:. present	@LdBC
s:. promotion	EM9Hg
s:. put	bNDR?
s:. r	>LCIf
s:. race	:JGKi
s:. receiv	7LMNj
s:. result	BMGAa
s:. room	CLg7?
s:. rs	aNKJB
s:. runs	[LZE=
s:. règlement	iJCJ7
s:. said	qJ?H.
s:. says	YNPc3
s:. send	JB6]P
s:. service	4HT<a
s:. set	<KBEg
s:. settle	dODAB
s:. shall	>[@=_
s:. share	Q??@W
s:. should	4I<Ng
s:. show	DOHDb
s:. sie	aGM+K
s:. sign	9I4Bm
s:. sind	_M=@O
s:. start	RE85a
s:. stay	WN>GX
s:. still	UHM:P
s:. stop	8D[a=
s:. sum	aNKHC
s:. sunday	GK?@a
s:. swap	SDD8Y
s:. take	cL5[@
s:. th	U_@B=
s:. that	KeN6A
s:. the	kFO?>
s:. them	LMc==
s:. this	YFB:V
s:. till	=KcG>
s:. time	VIZ9F
s:. to	UBCg9
s:. toward	3KBWa
s:. transfer	bL@;D
s:. trial	BIdJ@
s:. two	fJWK6
s:. u	GJ^V9
s:. until	8LEJj
s:. up	kL04O
s:. upload	7NBbV
s:. upto	QI7G]
s:. us	OL-q3
s:. use	EOGHa
s:. valid	AL8_Y
s:. vertrag	HK3Ik
s:. visit	<N^GT
s:. vous	aHRa4
s:. was	9LaDK
s:. we	_ZDQ=
s:. we'll	Fg5V@
s:. we're	=JHDf
s:. we've	HO@6l
s:. when	bJ=CG
s:. who	OMbC<
s:. will	OCR%S
s:. winter	?LTG[
s:. wird	AB?Dg
s:. would	MK?aD
s:. year	;I@=j
s:. you	eAJN<
s:. you're	gJ:I7
s:. your	M4>J_
s:. zahlen	:KKJg
s:. ¤	UA(KV
s:. ⏎	C<b8Q
s:: #	UQ>7Z
s:: %	NG.=f
s:: .	93dDN
s:: :	2I-6~
s:: a	;IORV
s:: am	KHlU3
s:: and	&FeW@
s:: are	@NSa:
s:: at	CI3ZX
s:: b	?JLC]
s:: be	DK9k0
s:: bill	>LAJg
s:: bis	BIcDE
s:: by	TAO)T
s:: cashier	HNIEb
s:: d	>Hd>B
s:: date	YEJ;O
s:: day	>MMDa
s:: days	dDYA0
s:: en	8LHHj
s:: eur	eC=BA
s:: euro	aE>>J
s:: example	?LgJ:
s:: f	FNGMa
s:: fee	SFB>]
s:: file	EIIKb
s:: first	lF@H;
s:: for	CLBHh
s:: from	bH<GC
s:: glas	EMGKa
s:: hatchback	DKaDA
s:: have	@MIVU
s:: head	HOEMa
s:: hrs	9G^^?
s:: in	IN=Jc
s:: instalment	KI@@Z
s:: is	VI2=[
s:: j	CK<?i
s:: k	GO@Mc
s:: katz	IKAEa
s:: la	=LaFE
s:: last	>aFZ=
s:: le	]DU]3
s:: left	9C<Ji
s:: m	]J<a;
s:: month	ZCJ5S
s:: n	FN>Hc
s:: need	eLB^-
s:: of	K1Sg7
s:: off	WM:FP
s:: office	?NEDc
s:: on	Q=PYD
s:: order	=b[A9
s:: out	<KPKX
s:: p	<I_BJ
s:: pay	^I<>H
s:: payment	I6;F_
s:: pays	eE?=?
s:: piece	BIGKa
s:: pm	<F_GM
s:: president	EMCKb
s:: r	S[?GH
s:: shall	<E=Ag
s:: smith	FNDKa
s:: studio	>JaGB
s:: su	?I_CH
s:: tax	_M=@I
s:: term	@IX@R
s:: the	fL@BH
s:: to	@CRQU
s:: uhr	EN>Cf
s:: until	>Ke[7
s:: up	:K_@J
s:: visit	?IR>Z
s:: w	MN@Lb
s:: week	;JaBD
s:: with	[K>]@
s:: x	kI>M6
s:: year	NDn@3
s:: you	GI>=a
s:: {x}	[Bd(A
s:: ¤	a_"E?
s:: ⏎	B/XSI
s:; #	DJBBb
s:; by	ZNG^<
s:; is	Ra4AL
s:? by	WJZI7
s:? can	GN:h7
s:? dan	=GZV=
s:? free	EI?ZQ
s:? in	:LBTU
s:? it	5IM]M
s:? on	HOIJa
s:? sie	>M;e>
s:? the	BN>fI
s:? us	7KfI3
s:? you	AKQ?d
s:a #	D9(Sg
s:a .	X4PZB
s:a ?	@LOTV
s:a abc	=JXDN
s:a and	PB[;J
s:a at	YH3.b
s:a before	bJ.>T
s:a bill	XME=X
s:a brandt	UI:A[
s:a by	_GLa%
s:a cheque	6NKl7
s:a date	?J9Gk
s:a deal	ALaHA
s:a debit	D;MMd
s:a del	DLABb
s:a fee	dKFW<
s:a for	"FH]^
s:a from	BEN/l
s:a if	7M>=k
s:a in	9KD^Z
s:a of	A?Xl>
s:a off	[N=FW
s:a on	4AUMW
s:a one	RJ^;E
s:a or	8L[XL
s:a payment	bKNN=
s:a period	cMTB3
s:a plan	eM5]6
s:a refund	3L?iA
s:a so	gNF=?
s:a term	JNcK=
s:a until	5LO<a
s:a up	;JNVX
s:a will	ZW93M
s:a with	UG:[I
s:a without	?L;aF
s:a xx	aWBJ>
s:a year	9Kn95
s:a you	GNdA?
s:a {x}	:JdE@
s:a ⏎	??Q3f
s:aan .	=LMOc
s:ab ¤	?G8Kh
s:abbiamo la	=K;=f
s:abc {x}	<JjD8
s:abonará del	<KGFd
s:about .	>MAaL
s:about the	AMA>d
s:abrechnung betriebskosten	JNBKb
s:abrechnungszeitraum bis	HL>Ga
s:abrechnungszeitraum {x}	KO@Lc
s:abschlag ¤	CE>Ha
s:abschläge #	bKEL?
s:academic #	XE@HL
s:accept your	LMaM@
s:accept {x}	?OE;f
s:accident used	CG;@d
s:account #	^7.=a
s:account :	5F:^Q
s:account a	?NaGJ
s:account account	=JGDf
s:account as	;IIMh
s:account be	cGa;6
s:account from	KOELa
s:account later	PMa<8
s:account on	W^DJ;
s:account or	^:DGT
s:account the	gP/:A
s:account to	RK<[M
s:account when	<aKLC
s:account your	3baD;
s:account {x}	U038g
s:account ¤	@@EFc
s:account ⏎	aT=+P
s:acct #	@MHLf
s:ach ¤	8KOOh
s:achebe ⏎	LMJ=f
s:activity to	;J?Eg
s:added your	[8<?Q
s:added ⏎	BLDKb
s:addres #	[J8BQ
s:addres ⏎	EJ?Ca
s:adeyemi {x}	LMDLa
s:adjust .	MH=Kd
s:admission guilt	aNGFB
s:advance #	ZM<HM
s:advice ⏎	<HGMf
s:after :	DM?Ff
s:after on	lJ;D8
s:after wednesday	CMEIb
s:again {x}	BLG4k
s:agency ⏎	EJaAD
s:agre the	:IJNi
s:agreement :	KL:Ge
s:agreement agreement	CLDHf
s:agreement as	KNGLa
s:agreement made	BJ>Gh
s:agreement on	9L^JI
s:agreement sign	PL>KZ
s:agreement terminate	EM=Ne
s:agreement the	CMdI@
s:agreement to	INcK=
s:agreement {x}	KB7aN
s:agreement ⏎	VK;E_
s:air ⏎	JOCNa
s:all .	aE06_
s:all :	@OEMc
s:all by	qM>=.
s:all from	<M=Af
s:all off	@KfG=
s:all seat	bNJLA
s:all ⏎	7K6Bs
s:allow ⏎	8GD_U
s:altura su	BKV>R
s:am #	3D6Uc
s:am .	.DERa
s:am {x}	^M5<Y
s:am ⏎	0?cW:
s:amount #	UBD*T
s:amount :	Ia=+V
s:amount be	@]AAQ
s:amount by	eFD6B
s:amount on	H@GHa
s:amount owe	eMEH;
s:amount paid	2LLLm
s:amount pay	dJIM<
s:amount {x}	ALLOc
s:amount ¤	aKS,D
s:amount ⏎	dAEE@
s:an #	9C@Jh
s:an by	_KXM9
s:an is	eLE<@
s:an on	1HP9a
s:an with	^O7Ba
s:and !	FJ8=i
s:and #	]=F)O
s:and .	3EUO]
s:and :	N]D.V
s:and a	:HN@a
s:and after	eNSM;
s:and again	DMH?f
s:and agreement	:M?Hk
s:and are	YJa3F
s:and as	JMEMa
s:and ask	dOIB?
s:and at	NMZ^;
s:and back	BM@g>
s:and be	CD2.t
s:and before	;JJ/h
s:and bill	fL;H;
s:and by	aFa98
s:and can	IKb8F
s:and card	C]?IQ
s:and day	SNAa?
s:and due	hIO67
s:and first	gABL?
s:and hand	4L>?n
s:and have	QN9=^
s:and in	=LYa?
s:and is	^K_@:
s:and it	IF%t6
s:and last	aKcC2
s:and later	iNCC8
s:and like	gMC=<
s:and me	8MHf?
s:and must	_M@HE
s:and not	GODaI
s:and noth	@IDKf
s:and notice	HOANb
s:and off	QK9BX
s:and on	B>oY8
s:and one	KK=hA
s:and return	FOKAb
s:and runs	GMaHC
s:and short	VNC@_
s:and should	:N>Ah
s:and show	FOFJa
s:and spent	aHHG>
s:and that	IOcDC
s:and the	@@&Fk
s:and this	WOE];
s:and to	LHc>K
s:and two	CN8Cm
s:and until	PKq7+
s:and up	aK;:Q
s:and us	>NI_N
s:and you	2aa9I
s:and your	6KNHc
s:and {x}	TGR?L
s:and ¤	BIBFf
s:and ⏎	P4D_G
s:angebot bis	?I9Af
s:angela ⏎	@LPMX
s:annual cover	DKdH@
s:annual for	]MUJ=
s:annual is	@KPaG
s:annual meet	:I?WU
s:annual notice	COFMd
s:annual statement	HJ=Df
s:annual to	VJD;Y
s:annual {x}	ELIKa
s:another .	<HZ:P
s:another on	WJ<HV
s:another year	<L9Fj
s:ante {x}	9HFaS
s:any after	1JY7_
s:any between	?NH@f
s:any by	PJ6e6
s:any in	QL4OW
s:any on	ZOaK=
s:any or	;LD:g
s:any to	@OGBb
s:any until	NLVa9
s:any up	eI2CQ
s:any you've	@M]SE
s:approv #	2FBDo
s:approv ⏎	X@;UN
s:apr #	=G=Bf
s:apt ⏎	JNAKd
s:are !	BM??j
s:are #	YJ=6U
s:are .	f?_":
s:are at	4LA]b
s:are be	7L?Xf
s:are by	OKV;R
s:are days	iMBF<
s:are fit	KOaL@
s:are follow	AKLNb
s:are for	_D1.W
s:are from	UI8YJ
s:are in	[L?EO
s:are on	JCcQF
s:are out	OHV>M
s:are the	:ISC]
s:are through	@LKJY
s:are till	WNgG6
s:are to	LBV,Y
s:are until	[G>'a
s:are up	SMVY;
s:are us	JN9=f
s:are with	:MA?g
s:are your	PLaV8
s:arrangement pay	;OMNe
s:arrear #	c>FHA
s:arriv #	LO9Cj
s:arriv {x}	6GL8f
s:arrive :	AN8Cl
s:arrive échéance	6F_=K
s:as .	AZ;aJ
s:as :	aK9CK
s:as and	[M^I:
s:as as	9ai=-
s:as like	EbVF9
s:as on	P>SFQ
s:as with	Y]?MA
s:as {x}	ML;Fh
s:ask a	QK>g3
s:ask it	VMF?S
s:ask the	bFC@E
s:ask to	VLZU/
s:asked by	@NFBd
s:asking to	DN>Da
s:asking ¤	bMNK?
s:assessment #	aMGNC
s:assessment ⏎	@KJCd
s:assur #	>KSMX
s:at #	S>P%W
s:at %	_IQ?G
s:at .	HB8ZS
s:at :	RFc6:
s:at a	HO@W^
s:at addres	BK_@L
s:at am	[IP4J
s:at and	EOCCe
s:at back	>MHXU
s:at bank	VNI[<
s:at branch	YLDW@
s:at christma	8LJJh
s:at corn	DNJIa
s:at cottage	CN@Kg
s:at counter	eMOY0
s:at desk	KD45g
s:at end	ZJU<F
s:at home	TN@L[
s:at is	NM7Af
s:at latest	cG>K@
s:at new	T]EH@
s:at of	JJaa9
s:at office	2L_WF
s:at old	cMLL=
s:at on	@?R"a
s:at open	TKD;T
s:at pm	QH@VO
s:at post	ZL?[B
s:at price	JL:>a
s:at request	=KAFg
s:at shop	ZL>FS
s:at street	BM=]K
s:at ⏎	gAH.D
s:attend #	ENBDd
s:attend crown	FN;YQ
s:au .	BNA>d
s:au tard	S>JKQ
s:auf konto	;E??j
s:aunt ⏎	]D]A<
s:aura le	@LF]I
s:auszahlung jahr	AJLIa
s:author with	IME<f
s:auto ⏎	>GVBQ
s:automatic up	:a:JM
s:automatically your	9;;Ho
s:autopay for	:WRIS
s:avant {x}	IJD?_
s:avise del	=LBe;
s:avon le	DKFEb
s:award bursary	8M]KS
s:award on	dK]J2
s:award ¤	AMNOa
s:b #	_AW/C
s:b .	QK9f9
s:b on	Q@9aI
s:b ¤	@HZ@Y
s:b ⏎	/HW?X
s:baby due	7HCT^
s:back .	FN@YS
s:back our	AOb<B
s:back the	8GOcJ
s:back us	;OAaM
s:back you	KEc9N
s:back your	>C-Qf
s:back {x}	;IVQS
s:back ¤	6G]HZ
s:back ⏎	CH5=n
s:badge :	ZI=HQ
s:badge ⏎	HM?Ie
s:baggage #	BIGKa
s:balance #	E*[LW
s:balance :	XL[M?
s:balance by	aOLGF
s:balance due	[LK?I
s:balance forward	ELKJa
s:balance of	DKIOa
s:balance pay	dJKL?
s:balance three	AIKNa
s:balance your	aKBBH
s:balance ¤	I8W4Y
s:balance ⏎	FF+Bu
s:band ⏎	FNBMc
s:bank #	;LD]W
s:bank .	Y^?Z6
s:bank :	PDCg5
s:bank account	AMMJa
s:bank be	Q<8aM
s:bank by	@?<]W
s:bank no	fJDD;
s:bank or	a8CGM
s:bank the	?LXMT
s:bank ⏎	7I>=l
s:barcode the	;OJLg
s:based your	LN>Kc
s:bd #	NN;Of
s:be #	@dSA>
s:be .	IEG7a
s:be :	R@5;_
s:be ;	>McN?
s:be after	@D_7N
s:be along	XMI<N
s:be and	4Jq1:
s:be around	RHaL@
s:be as	eMRB:
s:be at	aA[%B
s:be automatically	<>4Fr
s:be away	>ACHe
s:be back	ZK9[B
s:be before	A=UNT
s:be between	FMB>g
s:be by	G)ZTP
s:be deduct	3fNNA
s:be for	M0C^Q
s:be from	nHA;C
s:be in	a9<d9
s:be me	dONEC
s:be of	1CY:[
s:be on	TR27_
s:be once	[NbD6
s:be online	MKH:b
s:be our	pLEA2
s:be out	5a4Gb
s:be over	TI9[L
s:be that	?LD=b
s:be the	R5<WQ
s:be through	gD8E>
s:be until	aDQ]5
s:be up	[EYT;
s:be us	aF15W
s:be with	I?aTE
s:be within	_M@Y8
s:be you	-GO9m
s:be your	0=M2n
s:be {x}	DM>Qa
s:be ¤	<c9^?
s:be ⏎	0XSGb
s:beatriz ⏎	@LYJN
s:beca estudio	AHHIa
s:been .	8=Y5X
s:been a	;MYL[
s:been at	_MU;@
s:been by	QIM6U
s:been for	HFdVA
s:been in	[M=XH
s:been out	=O?Mh
s:been since	;KY?O
s:been the	RN=C_
s:been to	CF;Sa
s:been with	ANEMd
s:been you	VMY?F
s:before .	E@GAb
s:before :	9H9?l
s:before agm	aJ>TC
s:before and	?MU]A
s:before day	^Na?7
s:before fly	OL@EX
s:before leave	WK^@@
s:before on	SD=WO
s:before pm	bMHZ7
s:before start	kNH<7
s:before ¤	YII?R
s:before ⏎	MG[=I
s:begin .	[J=a6
s:begin {x}	FKa<J
s:behind ¤	kNMJ6
s:bei bis	SC6FT
s:being .	7JPDa
s:being by	DH=@b
s:being for	9MRJ^
s:being on	YKbJ:
s:being to	^NXH@
s:beitrag #	J?MNZ
s:beitrag ¤	R@=JX
s:benefit #	3DEKp
s:benefit ¤	<KKOe
s:berth #	bG8AM
s:bescheid einkommensteuer	FMHKa
s:besprochen sie	aMNO?
s:beste de	9^M?M
s:beste ⏎	7F+fG
s:bestellen bis	EMDEa
s:betalen m	eMNO;
s:betalplan signe	hIJJ5
s:betrag #	d?IHA
s:betrag spätesten	GJHGa
s:betriebskosten zeitraum	JNBKb
s:between and	JHB0i
s:bien votre	FH>Hb
s:big on	DOE>f
s:bill #	T;;TO
s:bill .	aKADF
s:bill :	PE&<i
s:bill date	aGAGC
s:bill for	BMBMf
s:bill make	;OJLg
s:bill ready	>NFNb
s:bill rs	aLGEC
s:bill the	ZK@LJ
s:bill your	d>3FM
s:bill {x}	_8S7H
s:bill ¤	ZM?AK
s:bill ⏎	5H=Xe
s:bird ¤	BMKLb
s:birth {x}	JM7Im
s:bis #	VG<DT
s:bis :	DMILa
s:bis {x}	7H8[[
s:bis ⏎	@CTA[
s:bite :	aKMNA
s:bite bite	aKMNA
s:bite ⏎	aILLB
s:bitte sie	V=+g;
s:bitte zum	aK>T5
s:block will	<JKAa
s:boiler on	S>EMT
s:boiler {x}	HNIa=
s:bolletta .	CM?Lf
s:bond #	7IR[V
s:bond on	<LNXT
s:bond ¤	BMICe
s:book #	7L]PK
s:book .	CL<^M
s:book :	>M@Ij
s:book for	IM@Jc
s:book free	DO<?g
s:book from	DNEh9
s:book in	<N8ad
s:book midnight	FMCFd
s:book on	KHS9T
s:book the	VMB1^
s:book {x}	WD1MU
s:book ⏎	UJ:aE
s:born {x}	DK=?n
s:born ⏎	=E5[U
s:bought ⏎	VGh<3
s:box ¤	A?ELd
s:box ⏎	KM]@J
s:braai r	EM>Mf
s:brac #	=aDLE
s:brackley ⏎	6KOOj
s:brandt ⏎	?H]@L
s:bring account	kNBF6
s:bring on	7KD^Q
s:bristol #	@MTLR
s:bs #	@MTLR
s:buchbar noch	GNEKa
s:buchen :	3gGF<
s:buchen am	e@GN;
s:bundle ⏎	DLaa5
s:bursary year	+JGLt
s:bursary ¤	;MMNa
s:busines ¤	AKLOc
s:busines ⏎	^G=IK
s:but do	bNJE>
s:buy pay	?M>Je
s:by #	]G;?L
s:by .	*IPGf
s:by :	TF:6Z
s:by ;	SLA4]
s:by ?	;MKAd
s:by am	3IRg;
s:by and	aF@IK
s:by bank	MH<9c
s:by before	WLA=R
s:by board	<K<7o
s:by by	nLCA2
s:by council	FLDFa
s:by debit	,a?9[
s:by eve	VMG;R
s:by in	]LG>J
s:by month	kLBH7
s:by no	dNI<?
s:by of	XH6DR
s:by on	:XEAe
s:by or	[E;GM
s:by parti	BNFJa
s:by please	=KGDg
s:by pm	YI3^;
s:by registry	ULK=U
s:by so	5LHGj
s:by term	aLF>L
s:by the	fOJ@<
s:by to	aLGAH
s:by transfer	6H=Bm
s:by until	LMJ;a
s:by you	aO9a<
s:by your	>K_YA
s:by {x}	SDK*X
s:by ¤	dCHF@
s:by ⏎	S7'9j
s:c #	cN;8A
s:c date	GOFId
s:c period	KOCNa
s:c ⏎	@J<]N
s:cad :	CLJNb
s:call #	OL^=D
s:call .	>KACd
s:call before	@N=N]
s:call by	8NFa[
s:call it	[J:=N
s:call the	gJZA4
s:calle #	>NWHP
s:came on	*I>C{
s:can and	DNm>4
s:can be	9KLUR
s:can collect	VGE<[
s:can from	:NHGk
s:can get	aME>O
s:can have	kNG@4
s:can it	cG@IG
s:can on	5Jc:N
s:can paid	iL8J9
s:can put	7NX^B
s:can seen	BKEBb
s:can send	aNG=F
s:can spent	@NPBW
s:can the	OII.a
s:can this	6KC^N
s:can until	<M;aQ
s:can used	-@W5Z
s:can without	9MSNZ
s:can you	8M_CK
s:can your	XF>CW
s:can't it	BL@ZX
s:can't them	@MI?a
s:cancel #	;LME_
s:cancell direct	P:IIa
s:cancell you	>M5=o
s:car ⏎	DF7Hi
s:card #	BT[6M
s:card .	VMaC<
s:card :	DGiI6
s:card be	]aJH<
s:card by	3D:]d
s:card card	NO=Nb
s:card file	Y[@I=
s:card is	aI?JN
s:card no	^O^@;
s:card on	dB?EI
s:card the	X?XFE
s:card three	>OFOd
s:card to	PMa:R
s:card until	NNfM:
s:card you	PLfA>
s:card {x}	:DY8Y
s:card ⏎	=MbFL
s:cargará su	VW<CF
s:carol candlelight	DLA=e
s:carry baggage	BIGKa
s:cash card	^J@=N
s:cash on	>L<Dh
s:cash receipt	DKGGa
s:cease be	=LjD6
s:certificate #	<Hd>F
s:certificate be	>L^Y:
s:certificate in	NNfM9
s:certificate the	@JRGS
s:certificate valid	JLbG@
s:certificate your	BHoD3
s:certify the	?LZFV
s:chang #	>K=aV
s:change #	4H?8r
s:change you	]M>UN
s:change your	BM=ZZ
s:charg #	Dc=>H
s:charg .	>JMLb
s:charg :	1HE=o
s:charg by	hIOM9
s:charg on	a];K<
s:charg owing	@IMOc
s:charg the	.F:Gs
s:charg to	@HGMc
s:charg your	5aVAJ
s:charg {x}	Y>=EV
s:charg ¤	hCJO9
s:charg ⏎	b8,ZG
s:charge #	Ic57J
s:charge .	EL?Da
s:charge card	.dELO
s:charge for	COEBd
s:charge paid	aJEGH
s:charge the	hJEa.
s:charge to	;NfN8
s:charge ¤	f9=@E
s:charge ⏎	WJ8CX
s:check #	8GFKm
s:check :	PGbG>
s:check are	AKLNb
s:check be	9IAHk
s:check is	AB0aW
s:check on	8_6JW
s:check out	UHV@K
s:check room	CIBDg
s:check the	JKH>]
s:check {x}	eI2;X
s:check ¤	aFF?F
s:check ⏎	>HaT>
s:cheque #	@_IGE
s:cheque .	=NEMg
s:cheque {x}	dLDM<
s:chf ⏎	XK=DQ
s:choir ¤	kLLJ6
s:choose new	AHJd9
s:chose pay	aNNO@
s:chp ⏎	@JFGe
s:christma on	@NIVX
s:circulation {x}	IO@Mc
s:claim #	2C5;y
s:claim .	MOANa
s:claim :	FJN?Z
s:claim the	;MC@h
s:claim your	<@MaN
s:claim {x}	ECEBi
s:claim ⏎	GMGFc
s:clas :	6Mf>D
s:class {x}	EOJFb
s:clear #	_J=CQ
s:clear by	rJ=;2
s:clear {x}	<MDLi
s:client #	UM<MV
s:clinic ⏎	BJ@_I
s:clos #	OJ65h
s:clos :	8J3_S
s:clos book	vK89*
s:clos for	TF>a<
s:clos on	0JXIZ
s:clos the	aL;=O
s:clos {x}	:K8]i
s:clos ¤	9LIMh
s:close busines	REQ@P
s:club the	PL?CW
s:co #	];W;F
s:coburg #	<OIOf
s:code #	2E'3~
s:code until	MN>Jb
s:code ⏎	SF<I_
s:collect #	Oa?KF
s:collect by	=U@[P
s:collect on	aaGD<
s:collect you	9G>^T
s:collection for	<ACHg
s:com #	aL>9G
s:come .	LNDFa
s:come a	7IYZF
s:come an	<IRAV
s:come by	NII@Z
s:come for	aH<XB
s:come its	5F_8H
s:come of	Ne:G:
s:come on	O>O2W
s:come the	FBf/J
s:come thursday	aK;=I
s:come to	SM[?F
s:come you	gNCG9
s:come your	aD6@K
s:come {x}	QL@YL
s:commenc {x}	?LlL4
s:company the	<LCHc
s:compensation #	5KEFk
s:complémentaire ⏎	3HKLm
s:con #	fJHM:
s:concert the	AKL8i
s:confirm the	=MKFa
s:confirm ⏎	9BBIk
s:connection is	^J?LG
s:consent the	?I@=f
s:content be	BNMOa
s:contract #	;IgG:
s:contract :	FKgM:
s:contract date	=EaGD
s:contract for	=MiH9
s:contract it	@NfK;
s:contract the	DK=Kd
s:contract to	_N5^E
s:contract your	@LmK3
s:contract {x}	KO8Li
s:contrat #	JNCMa
s:contrat n	BL7Kj
s:contribution #	aaCE/
s:contribution ¤	QE>JV
s:convenu réglez	bMMN>
s:convenu vous	8KLMh
s:copy the	?OE;h
s:copy your	GMT]=
s:corner ⏎	IKGCd
s:cost #	T<K5S
s:cost .	a==YB
s:cost this	<aKLC
s:cost ¤	4^JLa
s:cotisation #	mHIJ4
s:could be	IMAHc
s:could have	CMG?b
s:could it	dN<>J
s:could on	7LELi
s:council #	lGCM8
s:count receiv	ZLKY:
s:coupon that	eOHH:
s:course on	GNBJc
s:course physiotherapy	@LH<h
s:court its	=NKJd
s:court ⏎	?ISCY
s:cover #	C]^N;
s:cover :	@Gc<B
s:cover at	>LIJa
s:cover frame	IMfK:
s:cover out	ANFMa
s:cover the	_MYF;
s:cover to	;LgA>
s:cover was	GO;Nf
s:cover your	5HaEH
s:coverage :	>G]FH
s:cr #	<JI=f
s:credit #	H=7Dj
s:credit .	]IVF?
s:credit of	IOELa
s:credit on	QJ9LX
s:credit the	hOFE:
s:credit you	ALFHa
s:credit your	1ACFr
s:credit ¤	?DaGY
s:credit ⏎	@IFJc
s:crouch mrs	KL?Ld
s:cs date	@KCHe
s:cs ⏎	?KADk
s:current :	?IVLV
s:current due	hMON9
s:customer #	aMa@=
s:customer .	^N>LG
s:customer :	AM=Lh
s:customer for	BOMOa
s:cut and	^J9;c
s:cut on	BK>Ie
s:d #	AKL;^
s:d b	>I)Au
s:d pringle	IM@La
s:d ⏎	:FQ>W
s:d'expiration de	?HKE[
s:da entro	aG>?P
s:dagteken ⏎	HOHKa
s:das #	F]1@R
s:das am	:HaHD
s:das von	8LMNh
s:das wird	<DCJg
s:data :	GL@Ic
s:data of	EG?Gc
s:date #	J<a5L
s:date .	XI:HO
s:date :	U?R&R
s:date amount	4IKLn
s:date birth	CK7Ew
s:date charg	CEMNb
s:date commencement	CM4Jn
s:date de	bJCH?
s:date detail	BJKJa
s:date due	aGCHA
s:date examination	GNDGc
s:date expiration	=HYEL
s:date expiry	6D{B'
s:date fine	aNJI@
s:date hire	FNCLd
s:date issue	ZA7:Z
s:date maturity	5KXEP
s:date offence	ANFMc
s:date on	>NALj
s:date page	aGCHA
s:date paid	eLA:?
s:date payment	fA>A@
s:date registration	=L4Ko
s:date service	@M;Jm
s:date statement	BNILb
s:date the	aI>WC
s:date this	FKaAE
s:date time	?MDBl
s:date to	;J:?m
s:date your	:K>@m
s:date {x}	Z@]9B
s:date ⏎	jMMK3
s:dated .	TJ;?a
s:dated amount	=MLOe
s:dated for	eONW7
s:dated of	GMAKg
s:datum toelat	ELBDe
s:day .	7J3;t
s:day :	=K2At
s:day a	AM;cF
s:day day	AGF;h
s:day fri	GKL=d
s:day pay	UKE>N
s:day payment	JD?=]
s:day saturday	EOI;e
s:day school	ENAIb
s:day the	]AE,V
s:day to	ZM@CT
s:day travel	=K_EI
s:day us	5JNN[
s:day we	?OHaD
s:day which	GL<aN
s:day {x}	7I?U]
s:day ⏎	CAR?Y
s:days #	6KYJ]
s:days .	AId7C
s:days :	bN^L7
s:days grace	bIFC8
s:days it	?OKIb
s:days out	aM5HL
s:days pay	_MCa4
s:days so	bMHM>
s:days that	dKM@;
s:days the	1L^@W
s:days this	lLDH5
s:days to	cOKM?
s:days you	SKRU;
s:days your	LK<aO
s:days {x}	aF,;R
s:dc aeaf	pMHM0
s:de #	U@?[I
s:de ?	EI?UU
s:de anos	;CfB=
s:de avant	NL7RQ
s:de calle	=MaHD
s:de concedida	AHHIa
s:de de	5G9^[
s:de del	ZI^H;
s:de est	;IVTN
s:de faire	cJGDA
s:de le	_H[4:
s:de n	AKT;Y
s:de op	9Ia@P
s:de sr	DLAMe
s:de su	@L_HE
s:de van	B<PcE
s:de ¤	MF"-_
s:de ⏎	=WB"f
s:deal on	EKbLC
s:dear and	<HI^M
s:dear bill	BOMOa
s:dear of	?MU?^
s:dear parfitt	LL=Me
s:dear the	>L8Ck
s:dear vashti	fEIJ:
s:dear your	8EnH6
s:dear ⏎	)F;Rg
s:debit #	LeIH;
s:debit :	WVFa9
s:debit runs	7aRCD
s:debit the	acGI7
s:debit we	=XMKQ
s:debit your	LdD@?
s:debit ¤	V=GHQ
s:debit ⏎	,l]82
s:december .	DNKLa
s:december ⏎	BJW<Y
s:deduct your	[kDL/
s:deduction amount	kHNN5
s:deduction the	KM=<_
s:del #	fIFC<
s:del .	2E3Ue
s:del :	a;=>I
s:del ⏎	E[[4C
s:delen :	AMNOa
s:deliver your	DJJCb
s:delivery #	BKDNb
s:den .	NF>>a
s:den bis	E?e<@
s:den ihrer	KK?Ja
s:deposit #	V?IYE
s:deposit :	IF18g
s:deposit be	<HD>h
s:deposit the	fNGD=
s:deposit {x}	>MB^L
s:deposit ¤	T@:3X
s:deposit ⏎	aKBEB
s:der am	YV9c:
s:der bis	WJ@?Q
s:der ist	hH?E7
s:der kommt	=B85k
s:der vom	?L8Bj
s:der von	aJHIC
s:der wird	1aGJM
s:der wurde	;G73l
s:dermot lovely	JOJe;
s:des de	CGDAb
s:des le	<LF@h
s:description amount	4ILLl
s:description payment	DEONa
s:detail in	CLDFb
s:detail ⏎	GNCKa
s:device #	BLaO@
s:di #	]L6AL
s:di ferri	cCIG?
s:die #	@=EJk
s:die :	IGE:a
s:die am	?=9Rb
s:die ihre	INfK:
s:die ist	UC^:@
s:die vom	GN:Gi
s:diese bis	RJ8YJ
s:difference #	QJB>U
s:direct .	T>@C]
s:direct :	=RLGV
s:direct by	BGGaK
s:direct from	L@LM^
s:direct of	7<IKn
s:direct on	6TC[V
s:direct ⏎	L_^J4
s:dividend #	8NKFh
s:dividend ⏎	DJKLa
s:do .	HL?[S
s:do before	NL7a:
s:do by	dL=C=
s:do have	6N=Ak
s:do three	CNGJd
s:do ⏎	YK?:W
s:dob ⏎	=@N8c
s:doc .	BNDKe
s:document #	ANKOb
s:document :	@I6aU
s:domain expir	<FaAC
s:don't it	<Ma=H
s:don't the	:NE[a
s:don't to	@F:;j
s:done the	5JgBA
s:door #	:LS=]
s:door .	eMNO;
s:door the	EOGKb
s:dose :	?L>d=
s:down #	bNG:D
s:down the	eIL=?
s:dr .	;F>=l
s:dr retir	HM@Ib
s:draft {x}	BNLNa
s:draw on	8MC]Q
s:drei bekommen	;MMMe
s:drei überweisen	dMNN<
s:drop your	?JZJM
s:du :	=]X@G
s:du soit	cLAF@
s:du ⏎	bEV7=
s:due #	aL-JC
s:due .	V?<:Z
s:due :	m:"f+
s:due be	9H5;p
s:due by	@OMDa
s:due later	DM_:T
s:due of	0K@?s
s:due receipt	nMF84
s:due renewal	8Fa<L
s:due rs	lNNE5
s:due you	:C92r
s:due your	3?4Mk
s:due {x}	48Kb_
s:due ¤	L]A.P
s:due ⏎	V;<2R
s:dû la	aLIMA
s:dürfen die	aMNO?
s:e .	XA/:X
s:e by	UMCa9
s:e until	4GUJa
s:e ⏎	GJE=c
s:each .	QDT;Q
s:each on	AHCGb
s:each the	XZ<?G
s:each these	cFHM@
s:each ⏎	[V=BI
s:ee a	ILHCa
s:ee ee	=GA?g
s:eerste :	AKACh
s:effective :	4GGBh
s:effective to	MNlL3
s:effective ⏎	EEg<<
s:ein #	RMZH?
s:ein von	a@EHE
s:ein ⏎	DKFDe
s:eingang kündigung	KK?Ja
s:einspruch bis	FLCa=
s:el .	VH2:a
s:el ante	WM>7T
s:el de	3@U;^
s:el del	Q:?aB
s:el se	C^7CY
s:el y	SL3?]
s:el ⏎	S@Z/I
s:electoral :	HJCBd
s:employee :	JNAMb
s:employment ⏎	=HaCL
s:en :	L[7aB
s:en cuenta	UW86M
s:en el	9C4;n
s:en le	WJ>AP
s:enclos and	AOEe;
s:enclos so	bOKJ>
s:end :	5E^DH
s:end january	gODK9
s:end the	bJ4CU
s:end your	CMeO;
s:end {x}	7MnA7
s:end ⏎	a@e:/
s:endet am	XDO;K
s:ending is	GMbN?
s:ending on	XV0HL
s:ending paid	@IMOc
s:ending will	<STNQ
s:ending ⏎	ZJ_G>
s:ends #	6Je9E
s:ends {x}	_B><M
s:ends ⏎	a:aC@
s:energy ⏎	BNFKa
s:enough the	AN?Jd
s:entre {x}	@L?ZO
s:entro {x}	TG:8]
s:erhalten die	DMILa
s:es .	9J=Lb
s:es bis	3GIZU
s:est .	0H;9q
s:est au	>MAFd
s:est jusqu'au	GLdE=
s:est pour	FNGEb
s:estimat :	?IS=a
s:estimat voucher	cMGF>
s:estratto ⏎	:DMLh
s:están en	=MMMc
s:et ⏎	@L=Ii
s:eur .	]G@AI
s:eur am	=LFGf
s:eur die	WH@JM
s:eur wir	H?HJ^
s:eur ⏎	bF5:J
s:euro wir	WZHF>
s:euro ⏎	KD7N]
s:even with	LMJ<f
s:every .	@MC?d
s:every from	GODLb
s:every you	aMA:M
s:everyone's in	aOGEH
s:example register	JMU=Z
s:exces #	GI<Ka
s:exhibit #	FJ@Ka
s:expect in	;MDCf
s:expir :	?MGLa
s:expir of	HNaN>
s:expir the	4LiE=
s:expir {x}	GN9Lg
s:expir ⏎	RJ[?F
s:expiration :	?FgE<
s:expiration d'expiration	?HKE[
s:expiry :	:EbAB
s:expiry {x}	;E0El
s:expres out	GKGHa
s:f #	4GGJl
s:f :	aJ[D:
s:f ⏎	DLCJa
s:factura #	;J@Gk
s:facturación del	FOFKa
s:factuur #	>GCGg
s:fahrzeug kombi	D@Q=U
s:fall be	gNZI1
s:fall on	cGT?<
s:familie #	>IXEO
s:familie ⏎	@I?Ke
s:family #	AMH?h
s:family ⏎	UC=5Y
s:farm ⏎	HMaFA
s:fattura .	?NELd
s:fecha cargo	UW>:I
s:fecha emisión	?FA@c
s:fecha la	9MDGk
s:fecha nacimiento	@I?;l
s:fee #	N:K.[
s:fee .	aJ8GM
s:fee be	eJ8Z5
s:fee clos	bLFL@
s:fee due	LLJ=Y
s:fee of	hKBJ9
s:fee the	@M?Dg
s:fee you	?HDAi
s:fee ⏎	^A:BK
s:fees #	hJGE9
s:fees mila	aJMN@
s:fees payable	aNMM?
s:fees the	C^=;N
s:fest wir	@IMNa
s:fiesta register	IN=Mf
s:file #	VME>O
s:file return	7JDVX
s:fill the	EOIf:
s:final :	aJAFF
s:final for	iI@Z2
s:final is	c]WG.
s:final on	WC9BW
s:final ¤	@XBEZ
s:final ⏎	BLHJa
s:finanzreport .	EJDLb
s:fine #	UF<AP
s:fine ¤	hOHL9
s:finish on	<MTET
s:finish the	aIYD@
s:finish {x}	aa3H>
s:fire on	BK8>j
s:first #	_^6F=
s:first :	d=A=B
s:first at	T[63P
s:first certificate	@Jb@@
s:first cover	ALDMe
s:first expect	0IJaM
s:first free	A?SDW
s:first given	FLJ@b
s:first in	CIE:d
s:first is	II@Ea
s:first of	W:C;V
s:first on	_TJ8I
s:first to	?NJLd
s:first with	@IBFc
s:first {x}	[TP)J
s:fitt #	<MH?e
s:five .	QLdC;
s:five and	@NQa?
s:fix up	bOFAC
s:fixed ends	MNaL@
s:fixed of	@MKMZ
s:fixed on	FKfN<
s:flat #	BLIGa
s:flat until	?KG^I
s:flat you	[GA4X
s:flight #	BJB?g
s:flight to	DMHEc
s:for !	BDEHi
s:for #	E._IT
s:for .	J=OCZ
s:for :	kW4Q7
s:for ?	<GUQJ
s:for after	AMBJa
s:for and	eE5UA
s:for before	_M=a;
s:for book	=N^c8
s:for born	INJIa
s:for by	<A-@n
s:for christma	aMJHB
s:for council	?MW>Y
s:for damage	:LB^X
s:for days	BIE6d
s:for due	SL=UK
s:for favourite	?GJAa
s:for final	<_HLG
s:for first	RU7[H
s:for fixed	JMcK>
s:for flat	XGWZ:
s:for free	AJ;Ij
s:for fridge	EIX]<
s:for from	@DL@^
s:for full	II;g8
s:for gift	<K?@g
s:for half	eG?D=
s:for house	:IUFU
s:for in	dNE^6
s:for is	dBFP>
s:for late	PLcE@
s:for leave	JOEIa
s:for loft	FM<Cf
s:for made	?OEJd
s:for month	:9j,P
s:for new	6G1aN
s:for notice	FM9Hi
s:for of	cGK9B
s:for period	5GOC]
s:for price	?K3Bq
s:for quarter	XH@DP
s:for rent	BOHNb
s:for review	MM:h2
s:for roof	kLKN6
s:for runs	aG>DP
s:for school	XKkB0
s:for season	6J_Z@
s:for service	BM9?n
s:for so	FJBCd
s:for spring	aBGDE
s:for support	IKCEa
s:for tax	8MAFk
s:for term	=LH]K
s:for that	DI@TZ
s:for the	XG-ZO
s:for this	SNH^@
s:for time	<M^DT
s:for to	TD<VQ
s:for until	YDVY:
s:for up	5JM:a
s:for week	aJa>8
s:for who	5I>;n
s:for winter	@M@Jd
s:for year	A;eIH
s:for you	=NdHA
s:for {x}	3C)Tc
s:for ¤	aD;=N
s:for ⏎	Z85VJ
s:force to	AMdE>
s:ford first	IN=Mf
s:forecast you	BM>Ff
s:forgiven the	AMKKa
s:form #	<K9Uh
s:form interest	VNF=O
s:form later	aMCT@
s:form the	:KGXP
s:form to	FNMd<
s:four :	;KHLg
s:fr #	@LDKd
s:frai #	:MJIg
s:frau ⏎	2DO>a
s:free charge	=HIXS
s:free for	EMJGe
s:free gb	9Hn<3
s:free is	4[_H@
s:free of	1HX@S
s:free on	BHQ9Y
s:free the	>MA7k
s:free until	9KcAE
s:free week	KM<Jf
s:free with	7>I9c
s:free you	aLF@E
s:free ⏎	EJ.@l
s:fri .	=KIN_
s:fri mon	GIG>g
s:friday .	8JA=m
s:friday monday	HMHFb
s:friend the	<CXAN
s:from #	:=jGE
s:from .	cBEID
s:from :	hBA6E
s:from account	fR:D8
s:from am	8H;Gk
s:from and	=Ja<Q
s:from bank	LeHC?
s:from card	eL3GD
s:from date	6J]HM
s:from finish	BNAHb
s:from is	aKdB0
s:from on	p<+5>
s:from pm	AM<VX
s:from through	=IRDV
s:from till	BK6Ml
s:from until	-GIXX
s:from up	aM^B;
s:from {x}	?ML5f
s:from ⏎	Y;c%?
s:frozen ⏎	_M;EH
s:full #	HNI=]
s:full :	>L?Ed
s:full by	K:DZU
s:full must	lNEE6
s:full {x}	HMCa>
s:full ⏎	;LYHP
s:fund #	aCFCC
s:fund :	a@:KE
s:fund arrive	EJ<Fa
s:fälligkeit müll	aIKIA
s:für :	bKEL?
s:für jahr	fAFI9
s:für lebensmonate	DMILa
s:für setzen	aFKMC
s:galette rois	FNJGa
s:garage #	cGDM?
s:gas check	KN;Hh
s:gas will	OO?Na
s:gas ⏎	IMJFa
s:gave is	ALiM8
s:gave {x}	KO?Kb
s:geb {x}	GMDFe
s:general ⏎	CJK9d
s:gesamt ¤	dEIK>
s:get #	ND7<a
s:get by	UI58]
s:get free	EM:Ge
s:get on	[KaK;
s:get to	aK:NA
s:get us	VOFT;
s:get ¤	POI;Y
s:gets on	i<=A@
s:gets the	eK@<=
s:gimnasio ⏎	BKV>R
s:give back	WL@FQ
s:give from	DMJCb
s:give the	9NRPX
s:give until	eN9>G
s:give ¤	IL?D]
s:given {x}	ENDEa
s:go by	9k]D/
s:go into	ALLLa
s:go on	S6N,U
s:go the	fD58D
s:go to	4G7Hr
s:go {x}	bNMM@
s:goes by	ED@Fc
s:goes on	VBV6J
s:goes the	YJ;4a
s:goes to	6EP4j
s:goes until	8MVEU
s:goes your	6E9Gq
s:good #	;M7Gk
s:good .	?LS<a
s:good are	WN@Aa
s:good to	DCT?T
s:good {x}	MI_6K
s:got on	2LJLn
s:grade ⏎	@ME]I
s:grant the	FLpJ1
s:grant to	2Le=R
s:grant we	ZF7JL
s:grant you	BMhG6
s:grant ¤	?KMOb
s:grave paid	bONP>
s:green #	GLcJ>
s:green ⏎	LIb6>
s:ground of	aNKOB
s:grundsteuer summe	aIKIA
s:gst #	?M@Mf
s:guarante to	;LgK>
s:guarantee your	?FqI0
s:guten frau	EL4Hl
s:guthaben #	4IFKk
s:guthaben ¤	1D?Go
s:gültig {x}	CIhB9
s:h #	?LZYE
s:h m	DNALf
s:h ⏎	4I:g?
s:had #	LAX<S
s:had for	GaMKC
s:half #	[@C_<
s:half from	PL@JX
s:half in	hNaD4
s:half on	4IUC]
s:half service	_N@LI
s:half the	aF;3N
s:half until	=L@Cd
s:half {x}	LIE=^
s:half ¤	dNMG?
s:hall #	@MBHg
s:hall {x}	ZOG?X
s:hand #	aMLAF
s:hand at	?M=fK
s:hand on	SL?CV
s:hand out	<MBGf
s:hand the	GIZ@T
s:hand to	aL@>L
s:hand {x}	EMF>b
s:has be	nDAa%
s:has been	kN@D7
s:has cancell	CN=Lf
s:has come	JN^B>
s:has extend	CLfD;
s:has for	5MAYa
s:has free	?NY^B
s:has in	JJZ>P
s:has made	MPIaC
s:has pay	7NFHh
s:has put	EMAMd
s:has reach	:MF4k
s:has receiv	bKA6G
s:has to	EJ9;d
s:has told	=MET^
s:has up	aDDLA
s:has us	KH=?_
s:has withdrawn	FOCJa
s:has you	fLIK=
s:has your	SLdJ7
s:hasta {x}	KFS@S
s:have #	ME/1c
s:have .	]LG=P
s:have be	MJrF&
s:have been	:H?Ik
s:have by	>FKZW
s:have check	dMC>D
s:have cheque	hMG9B
s:have clear	fNBD:
s:have due	>OLIa
s:have for	OO==e
s:have money	HM<:b
s:have on	>HGUa
s:have out	ZF_9=
s:have outstand	HM9Q[
s:have pay	aL57S
s:have payment	aMEFL
s:have the	W?j38
s:have this	FMCIe
s:have to	oNU<1
s:have until	aOTD@
s:have you	=LEJh
s:have your	=H8>o
s:have ¤	[N=_9
s:haven't by	KIO_7
s:head strategy	HOEMa
s:head to	@M;Jg
s:health to	ANQa@
s:health ⏎	DGJCa
s:hear at	MOGHa
s:hear for	FNHFb
s:hear us	aJ:>H
s:hear you	9JReG
s:heard you	5MhB=
s:hello !	FNGc?
s:hello .	OPcN>
s:hello ⏎	0DQq5
s:hemo su	6E?Fh
s:her on	LG38g
s:here {x}	WNbK<
s:here's we	HaOL?
s:hereby that	BMGLc
s:herr ⏎	:BZAQ
s:het bedrag	RIE?V
s:het op	^D25P
s:hi your	HH_@G
s:hi ⏎	:FPYN
s:hiermit wir	KKAIa
s:him the	EL>Ad
s:hire #	aC:ER
s:hire the	:KcFD
s:his on	IG7ZT
s:ho #	HNaLA
s:hold on	1LgAD
s:hold the	:L[:R
s:hold to	8Md>C
s:hold until	XJ+bQ
s:hold us	DMeG;
s:hold you	@I8<j
s:holder you	INhJ8
s:holiday :	IC;Kc
s:holiday runs	HN<Nf
s:holiday {x}	GOH?d
s:home #	_O==J
s:home book	?NdA?
s:home is	@LHCa
s:home on	?KOWS
s:home your	9J>[_
s:home ⏎	@IMaC
s:hospital #	ZL>CJ
s:hour #	@JGHe
s:hour ⏎	@ZK?X
s:house #	<JGKa
s:house the	^EWA@
s:house ⏎	RJ8ST
s:i .	Y]R=7
s:i have	OODa4
s:i need	?Na=Q
s:i on	VL@HV
s:i the	QL@Ea
s:i to	;NDIg
s:i you	/KVBf
s:i your	UI;:b
s:i ⏎	8DbZ?
s:i'd it	nM>;7
s:i'll it	;NJIe
s:i'll the	@NHGb
s:ich um	cMF;F
s:id #	-HK<j
s:id .	INCKa
s:id de	FKAFd
s:if #	ZL:<Q
s:if after	WE=EP
s:if book	6KB;m
s:if by	WD@i1
s:if can't	>N<i=
s:if cannot	cOJ?D
s:if come	aOI@D
s:if could	sL;6.
s:if do	HM7aN
s:if don't	4KlQ9
s:if haven't	IFbGE
s:if is	[EV=D
s:if look	DM?d=
s:if need	AO?cJ
s:if order	=L5:o
s:if out	jJ?<:
s:if pay	fMHB:
s:if rather	TO^C:
s:if receive	aNNN@
s:if ring	AOMHa
s:if sign	DOH@e
s:if think	HOGe;
s:if want	8NbP<
s:if ¤	wNLE)
s:ihnen ¤	3KFLk
s:ihr #	aLYH>
s:ihr :	:G;?i
s:ihr endet	@CaZ<
s:ihr ist	DNiA4
s:ihr steht	@IMNa
s:ihr vom	MO=Lb
s:ihr überwiesen	BGHCc
s:ihre #	LKfF;
s:ihre .	?K;aT
s:ihre am	aK;IB
s:ihre für	m:9F3
s:ihre ist	2I[XI
s:ihre vom	=JKC_
s:ihrer vom	KK?Ja
s:il abbonamento	=GV;S
s:il ⏎	ND7<a
s:im #	BHFFb
s:importe #	c58@G
s:in #	+C8Vd
s:in :	k?3+C
s:in account	?AZ4^
s:in and	KJiV5
s:in area	KNHAb
s:in at	CME=g
s:in ballot	?LHKa
s:in bank	+<;4y
s:in before	8OY>Y
s:in begleichen	aMNO?
s:in bite	jFKK8
s:in by	oDZB/
s:in card	LOK>a
s:in case	RKT?O
s:in draw	>LFJh
s:in envelope	cMGR:
s:in from	=N:Im
s:in go	gH>@=
s:in hall	DNW7[
s:in hand	YLB^9
s:in house	RNXZ:
s:in hut	bNHC@
s:in installment	eGHM?
s:in is	?MaEC
s:in library	JPN?c
s:in lump	aNBIF
s:in mail	7MF=j
s:in month	YJD?P
s:in name	ALia5
s:in of	PJU6a
s:in office	ZK>OL
s:in old	FOCJa
s:in on	BB27n
s:in part	VF8FS
s:in payment	fHMN<
s:in phone	ONI?a
s:in post	7LD?m
s:in road	HM7Fi
s:in so	R=LOV
s:in street	DL9Ck
s:in the	kJ28N
s:in time	;M?9l
s:in tin	]NLW8
s:in to	=LHPZ
s:in until	(BWMQ
s:in up	:KP=X
s:in von	YG?>P
s:in wage	8MKMg
s:in week	ZLG:R
s:in whereof	CMFGb
s:in will	XMbB:
s:in with	9M[WK
s:in year	>N9Il
s:in your	cCS;@
s:in zone	>N=Cf
s:in {x}	VG?.]
s:in ¤	kLL:<
s:in ⏎	J>6Oa
s:inc ⏎	AKDJc
s:incident ⏎	DL?Ie
s:indemnison #	8KLMh
s:informamo que	@L_HE
s:inkomstenbelast te	eMNO;
s:inkomstenbelast teruggaaf	=LMOc
s:installment #	f=@KB
s:installment automatically	AIKNa
s:installment ¤	eJBN@
s:instalment #	i1?E>
s:instalment be	)ZCDd
s:instalment date	aHNN@
s:instalment of	N@?DV
s:instalment on	<NKLe
s:instalment ¤	^VAH@
s:instead {x}	UN<JX
s:insurance at	6KaGK
s:insurance your	JMqJ/
s:insurance {x}	KOnL1
s:interest #	_HaJ=
s:interest %	bJVK8
s:interest added	>MIFc
s:interest file	VNF=O
s:interest for	FN7Li
s:interest to	;L9Ik
s:interest {x}	BNEIe
s:interest ¤	@KLPc
s:internet #	CNDJe
s:into account	&B?ak
s:into bank	@HKAc
s:into on	:L=Io
s:into pay	GEKOa
s:introductory on	CLaLB
s:inv :	BMDHj
s:inv ⏎	[FF?I
s:invoice #	g@0;C
s:invoice :	_D;5M
s:invoice date	ALFIf
s:invoice due	-KIAu
s:invoice for	@NMLa
s:invoice on	aJKNA
s:invoice {x}	]K:;N
s:invoice ¤	5GLMk
s:invoice ⏎	D@=7c
s:ip server	BKKOb
s:is !	FE.5k
s:is #	z,",;
s:is .	XX;ZB
s:is :	_A@7M
s:is ;	%_6Qa
s:is a	:DY5]
s:is after	0E_RZ
s:is again	IL?PX
s:is and	LY<6]
s:is as	YHaI>
s:is at	kEU31
s:is back	OG3aI
s:is be	~E,-*
s:is before	KC+3e
s:is by	b]OO%
s:is clos	8MF?j
s:is due	aLJK@
s:is for	L3_/T
s:is force	?JS@S
s:is from	_9&3d
s:is good	ZFF<P
s:is here	@LXJT
s:is if	aMB=S
s:is in	h?;>L
s:is its	>GA@h
s:is off	6N=Ik
s:is one	:KhJ<
s:is only	?NQ@U
s:is or	ZM=ET
s:is paid	eKCJ=
s:is place	@MSGR
s:is say	aNWH?
s:is so	gLY72
s:is the	]E>LI
s:is through	VKhE7
s:is till	NKS:N
s:is to	;=a"[
s:is tot	6AL1a
s:is unpaid	dNFJ;
s:is until	F?YIL
s:is up	E@p8:
s:is will	<aKLC
s:is with	QC@;]
s:is within	dMDHA
s:is your	;B?<j
s:is ⏎	/?R0e
s:isn't by	iL64H
s:issu :	BJP@X
s:issu expiry	NO:Oe
s:issu {x}	gDXE6
s:issu ⏎	eDP8E
s:issue :	>KAKc
s:issue de	<G=Cf
s:issue {x}	aIUB>
s:issue ⏎	PFa;F
s:ist zum	GLO_@
s:ist {x}	6Jc<E
s:it .	>I8^U
s:it a	]M^7?
s:it arrive	?NFGa
s:it at	MK:YJ
s:it be	K9]"T
s:it before	eL_45
s:it by	aA&TD
s:it due	FMEAa
s:it for	^Jb::
s:it from	<LW?[
s:it good	AMT?a
s:it here	eOF@A
s:it i	>NZIU
s:it later	hM7Q8
s:it made	cLZJ7
s:it me	mNC49
s:it monday	CM>=f
s:it no	HL79h
s:it not	>O^;X
s:it now	ZM=a>
s:it on	5TV,]
s:it or	[ND2P
s:it paid	dOIK<
s:it so	DOKbB
s:it take	NC;VW
s:it the	FC)a^
s:it to	QGY5P
s:it two	IOaHC
s:it until	TLY:M
s:it us	LK/_J
s:it we	[L<a5
s:it with	XFQW;
s:it you	iN??>
s:it your	P+>SX
s:it {x}	7BKYY
s:it ¤	aK<6S
s:it ⏎	aBX1G
s:it'll in	:EC<k
s:it's by	aNFHB
s:it's in	bLF@C
s:it's on	6Id?F
s:it's until	9LU>V
s:its and	ALGJb
s:its by	HJ;QX
s:its on	H=S1R
s:jahresbeitrag #	IaHK>
s:jahresbetrag eur	cHKI>
s:jan #	fLHJ;
s:je is	9E17q
s:je ⏎	9EIMh
s:john ⏎	@MBIf
s:julie ⏎	LL=Me
s:juror ⏎	EM@]J
s:jury on	LOBLa
s:jury ⏎	GL7_M
s:just #	?LGJc
s:just nudge	HOgD;
s:k ⏎	<Ha8Q
s:katz :	@J8Bj
s:keep the	RKaAB
s:kein erteilt	aJIEC
s:kg r	@MEOc
s:kids free	DLBBb
s:kindly by	JKGd6
s:kindly it	bOKL>
s:kindly that	UOaE=
s:kindly this	aMFT6
s:kl ⏎	=I_DF
s:know number	SM=]H
s:konto .	>]D@Q
s:kontoauszug #	DJGIb
s:kraftfahrtversicherung .	JMDJa
s:krankengeld fest	@IMNa
s:krijgt #	<JEBe
s:ksh .	HN<Ad
s:ksh receiv	BOMJa
s:ksh {x}	dJDK=
s:ksh ⏎	]C58R
s:kundennummer #	>BQ@V
s:kyle born	HHBGa
s:können bis	?KYa8
s:kündigung am	@KPIX
s:l d	JNBMb
s:l ⏎	DMEIa
s:la .	7ITXM
s:la :	2J??p
s:la ante	XK<PI
s:la de	c;[M5
s:la del	AI0<m
s:la des	JOLBa
s:la disdetta	<I9;h
s:la el	dJ9AB
s:la le	ZK[K?
s:la olmo	@MTFR
s:la patente	HL0Ip
s:la que	@MCHb
s:la se	TI<<a
s:la sera	6]86a
s:landlord the	NHV@P
s:landlord until	CN=Eg
s:landlord you	@OCNe
s:lane :	BPLLb
s:lane ⏎	TL9aJ
s:las empiezan	EKAAa
s:last !	aK@?N
s:last #	LaDL=
s:last .	QOdJ:
s:last :	F@R'Z
s:last at	EM;Bh
s:last by	YG>2V
s:last day	F=j6>
s:last for	d5L]4
s:last increase	;LKKe
s:last is	PIb@?
s:last of	O?Z)L
s:last payment	EaVO?
s:last receiv	7I=In
s:last to	KANk:
s:last was	8I5Cp
s:last with	7KaZB
s:last without	eMIE=
s:last work	EL1Ar
s:last year	>M]CJ
s:last you	VN_A9
s:last your	7Da;I
s:last {x}	LEaT6
s:late :	_NG@J
s:late of	eIFJ>
s:later .	EOEFc
s:later the	fLG?;
s:later {x}	?MBT^
s:latest .	6IG?m
s:lawn ⏎	DC=@e
s:le .	U?R@M
s:le de	VTW0D
s:le el	9L;=j
s:le et	PI=YL
s:le la	4LC8p
s:le que	aN><D
s:le sera	9G:_O
s:le versement	?MFAg
s:le ⏎	E:OSR
s:lease is	=LaJD
s:lease on	EMeJ=
s:lease the	;JQEV
s:lease up	@IYDL
s:lease your	BKkK5
s:lease {x}	UK2_G
s:lease ⏎	GK7Kj
s:leav account	r??J-
s:leav bank	fBBY5
s:leav on	-HU;a
s:leav {x}	JMA=f
s:leave :	BLEEb
s:leave by	?Jc@=
s:leave in	gL>9D
s:leave on	VGT7K
s:leave remain	DMcC?
s:leave to	HOGKa
s:leave {x}	=NaHE
s:lebensmonate bis	DMILa
s:ledger #	@LIJb
s:left #	EMbJA
s:left from	WI9^H
s:left it	@NSJT
s:left the	[MaB7
s:left your	FMbF?
s:left ⏎	8F[6T
s:les de	XG73S
s:less #	>NSaN
s:lesson on	PMW>L
s:lesson ¤	DJ<@g
s:let have	SF%ZG
s:let know	"Ia_4
s:level at	eK<7E
s:levy #	hJGF;
s:levy ¤	iHLL9
s:licence #	;Hk7<
s:licence b	INaI?
s:licence be	HL^G?
s:licence for	aNDOD
s:licence from	NL>Nc
s:licence hold	FNbM>
s:licence occupy	FNbI>
s:licence since	HM?Jc
s:licence the	0EO=]
s:licence you	IMbE>
s:licence your	IMcK>
s:liebe ⏎	KFDEf
s:lift ⏎	aG34Z
s:limite paiement	bJCH?
s:line #	4@TDd
s:list ⏎	8H<]b
s:loan #	[?1>R
s:loan c	aXDL7
s:loan on	:JXIT
s:loan paid	;NGMi
s:lodg the	aD4OD
s:look .	EN[?M
s:look for	JA>6_
s:look it	PE;HZ
s:look the	?M@=i
s:look your	7GC8g
s:loopt op	BFaEC
s:lot ⏎	UG>9]
s:lovely in	JOJe;
s:lucky .	JOFIa
s:límite pago	]G@@J
s:m #	GLDCc
s:m on	VMc?;
s:m verhoeven	EEACa
s:m ⏎	TC.bF
s:madame ⏎	:JOJ_
s:made you	XK?]B
s:made {x}	@K^JO
s:mail a	YMB?Q
s:mail later	ANIEb
s:maintenance ⏎	aHHKA
s:make #	;NHGg
s:make by	QMJ[=
s:make payment	gMEC;
s:mandate cineplay	=BSLa
s:manufacturer's on	MObO?
s:masern röteln	HNFIa
s:material ⏎	?MMNb
s:matteo ⏎	cCIG?
s:maturity ⏎	8M]IM
s:may have	cOKD@
s:may in	QM<US
s:may the	=LL^M
s:me #	RK<]G
s:me by	YL<];
s:me it	IOI^=
s:me sat	HOM?]
s:me {x}	AJB=g
s:medical ⏎	LMF?f
s:meet the	JM?De
s:melden sich	BMBaD
s:member :	?D?De
s:member the	9NcJI
s:member {x}	FLbX=
s:membership been	?LYHO
s:membership on	VI<=_
s:merci nous	YH=[7
s:meter #	ZIC=S
s:meter {x}	aNGGG
s:meter ⏎	?LB^J
s:mevrouw wit	JL6Jh
s:mid {x}	GNAHd
s:mile date	HL7Kh
s:mileage #	ENEKa
s:mill ⏎	@L>_I
s:minimum #	WHQ=P
s:minimum is	GNgO8
s:minimum ¤	E:G@b
s:minorée ¤	dMIL?
s:minut on	EKAKb
s:minut the	DMKGa
s:mise circulation	BMBGe
s:miss of	iLMN7
s:mois décembre	DMABa
s:mon thu	CL>aO
s:mon ⏎	JIIBb
s:monat wir	@LLNa
s:monday .	:NAAk
s:money #	hNJG8
s:money :	9GBaQ
s:money be	9MIKg
s:money by	jME=9
s:money in	dOMD=
s:money on	DJDEb
s:money the	kMZ<.
s:money your	aNH^7
s:money {x}	8K@Bi
s:monsieur la	HNBKa
s:month :	:AX]C
s:month be	]?=FL
s:month first	*h=GU
s:month from	eJZI9
s:month go	<MaHI
s:month month	EGBSa
s:month of	SaHJ<
s:month on	KePD?
s:month over	Ca7MX
s:month so	jM@B=
s:month the	*F[1e
s:month your	8EaG[
s:month {x}	cBjL+
s:month ¤	;LGDi
s:month ⏎	^C'2^
s:monthly #	a8?BF
s:monthly fee	;MEMg
s:monthly parasite	FJAGb
s:monthly pass	BJQ>W
s:monthly ¤	N;9KW
s:moodley dob	IIIFa
s:more a	FOHEa
s:motion reach	DNLg8
s:motor ⏎	>IWH^
s:move by	CLO4[
s:moved on	<L:Fm
s:mr .	@<N8f
s:mr by	:OFj7
s:mr mrs	;BLD^
s:mr the	YN;DT
s:mr your	=Ib[<
s:mr ⏎	:HL:a
s:mrn #	IL>Fd
s:mrs !	@K@Fb
s:mrs .	Ec=8J
s:mrs by	9LF[U
s:mrs your	XH@LM
s:mrs ⏎	6IPBZ
s:ms your	>NYaE
s:ms ⏎	PGN@U
s:muddy kennel	DOKNa
s:mump #	HNEHa
s:must back	aNOF9
s:must be	jNWE2
s:must canada	?Jc@=
s:must done	YN?YD
s:must in	uK?8/
s:must left	7Lh5C
s:must lodg	=L[a2
s:must out	?KN6]
s:must paid	dI17F
s:must postmark	aNHHA
s:must receiv	bJ7RA
s:must renew	EMbI<
s:must replac	@MdD<
s:must the	8F&c[
s:must this	VK<RJ
s:must us	YEVM?
s:must with	GG9H]
s:must you	/JW9m
s:my by	iKET,
s:my on	BNFGc
s:n #	JE==j
s:n .	HN@Jd
s:n osei	XE@HL
s:n ⏎	a@X5C
s:nach :	@H[GN
s:nachzahlung ¤	U5=@Z
s:name the	EPKd<
s:natural on	FObG@
s:nct is	DNaGA
s:nd {x}	ME>ZM
s:nd ¤	3eHF[
s:nd ⏎	bBB?E
s:ne pas	3CFAk
s:need #	yFA5(
s:need be	4KeSK
s:need by	nND;8
s:need pay	AJ;?h
s:need ¤	iNFB:
s:need ⏎	MOAMb
s:net #	*CFKy
s:net .	kIF:9
s:net ¤	>]LMU
s:net ⏎	kB:5@
s:new #	S_3BO
s:new .	>LBDj
s:new :	<d2RM
s:new by	KB_;J
s:new day	WLOZ@
s:new for	7^?KQ
s:new from	]E:VP
s:new in	8C[4b
s:new is	Xa79S
s:new ny	dDLJ>
s:new of	CK@Nf
s:new on	M;1;j
s:new start	?DZCN
s:new will	4=9?s
s:new ¤	[ZKI?
s:new ⏎	?H=;n
s:next #	h@DC@
s:next .	@FEaL
s:next :	XG65U
s:next around	DKAKa
s:next come	-F5eJ
s:next date	W@[>@
s:next day	bI84I
s:next due	);lS9
s:next is	<B5W]
s:next of	<<]VI
s:next on	NI59a
s:next payment	j87HD
s:next read	6?97r
s:next to	YL?5X
s:next will	FI?Kg
s:next {x}	AM<U[
s:next ¤	X>FKL
s:next ⏎	aN<J]
s:ni #	DLEJa
s:niagara trip	9GHFj
s:nicht .	OY2_@
s:niet .	iH@::
s:night ¤	@KCIg
s:no !	>KFVZ
s:no #	DA_1U
s:no .	cC03Y
s:no :	kJ7B:
s:no after	=JhD>
s:no be	;KTDS
s:no cs	GMIIc
s:no date	j@IK7
s:no debit	_bG?:
s:no fee	:MA@k
s:no for	RK>Ga
s:no from	@OCFk
s:no in	:NBV]
s:no need	;ND[a
s:no on	HGE8f
s:no to	6LAXa
s:no up	?MQF[
s:no will	<DABi
s:no ⏎	JI/Z_
s:noch zum	BM_>J
s:normal date	>MFMe
s:normally #	BOEMd
s:nos #	HNEDb
s:not :	WJaB;
s:not after	2GaAL
s:not bill	EKADa
s:not deliver	8NKKg
s:not for	aKcA5
s:not in	cOK_3
s:not on	DJ0?o
s:not receiv	bOLI>
s:not renew	BMbL?
s:not so	XNZL;
s:not to	BL/:q
s:not until	KC8Ec
s:not you	:IaR=
s:not ⏎	4>CCp
s:note #	@LHKd
s:note the	XN@JO
s:noth pay	1JCAp
s:noth the	;L_HL
s:notice #	CJ9Cm
s:notice .	HN>Jh
s:notice :	IK/?s
s:notice annual	DKB;g
s:notice for	CNBMc
s:notice the	3IH<i
s:notice vacate	CNZ@N
s:notice you	CMW>Y
s:notice your	>HTES
s:notice {x}	FO>Lf
s:notice ⏎	QI:7d
s:nous indemnison	8KLMh
s:nous le	:F8eF
s:nous parvenir	eIFA@
s:nous sur	7eKE@
s:now #	gARY1
s:now .	GLE=c
s:now by	JK<;^
s:now it	CMd?;
s:now noth	ENAKa
s:now on	aM?KL
s:now until	dMT?:
s:now ¤	6Y?K_
s:nr #	2A]?P
s:number #	[AQ:J
s:number be	DDDFe
s:number date	RIA<U
s:number {x}	SM]<J
s:nummer rond	>L^=I
s:nur bis	<Ia:L
s:nur ¤	<F4?h
s:nurs ⏎	CLcL?
s:ny #	cDOO>
s:o #	aJ5@Q
s:o .	BHaFE
s:o box	EK@Gb
s:objection the	@LDf;
s:of #	WOE4Q
s:of %	QKN<T
s:of .	RR5HW
s:of :	JAcKE
s:of account	[]@J<
s:of are	cK/8Z
s:of award	_G2JJ
s:of bank	[>WBD
s:of bill	:OILh
s:of bond	ANHFa
s:of by	PK;aH
s:of card	FNeL=
s:of company	BMJ;f
s:of date	,=d6K
s:of days	^EaL;
s:of deposit	_OaH9
s:of due	2IJCn
s:of employment	JO<Kf
s:of euro	aG=?F
s:of expir	8EaBI
s:of finish	HLaNB
s:of flat	9K^IL
s:of for	XK?GR
s:of form	ENW[?
s:of goes	LCaJG
s:of grave	bONP>
s:of holiday	IGA=c
s:of is	cDR>=
s:of ksh	bLFM>
s:of last	;LKKe
s:of lease	DKDMa
s:of letter	>NaNB
s:of library	^H7;W
s:of minut	@J>Ff
s:of month	QaG6M
s:of new	=H<aI
s:of old	IMcJ?
s:of on	J]f29
s:of parti	;K@Gi
s:of passport	IOW^=
s:of pay	8cDV?
s:of pension	;]DJL
s:of per	bNLL@
s:of period	[K9K^
s:of premium	AMeL<
s:of rate	?MCNf
s:of receiv	ALKNb
s:of season	=NGI^
s:of to	?C^?R
s:of until	FK>Ee
s:of was	8?HKl
s:of we	@MhH:
s:of wedd	TJ@GS
s:of will	H?*Ye
s:of you	bOIJ<
s:of your	7M=Ik
s:of {x}	Z>[5E
s:of ¤	K:>J[
s:of ⏎	c0]>;
s:off #	CHQ<W
s:off card	P82?c
s:off cheque	XaJN;
s:off direct	BGNLc
s:off electricity	EMGJa
s:off from	ANA?h
s:off monday	IO;Bi
s:off the	aKA@H
s:off you	WI<7a
s:off your	FN?aR
s:off {x}	5J48y
s:off ⏎	>JQOU
s:offer on	JNALa
s:office later	[NCW=
s:office on	SN_A@
s:office the	QI;7^
s:office to	IN=_I
s:office your	WH;Y>
s:office {x}	7K@<m
s:office ⏎	AL=Gg
s:ohne bis	bJDFA
s:old #	JO:Mh
s:old :	:G/?w
s:old is	aL9CR
s:old ¤	AI>Le
s:on !	P]6ZA
s:on #	8WIUX
s:on .	H>PNV
s:on :	G;J8^
s:on ;	bC+OJ
s:on about	>J<=l
s:on account	M8b9F
s:on after	+GM<l
s:on and	RUS/O
s:on as	GOCJa
s:on back	cKC@C
s:on before	a?GOE
s:on but	eE;4I
s:on by	XG9UL
s:on card	38[3e
s:on day	lH<<<
s:on first	f=9[8
s:on for	UIZ7G
s:on green	:I>Bh
s:on if	<L>]O
s:on is	FKM@]
s:on it	6FIXS
s:on just	QN@CT
s:on last	-=KDm
s:on list	=N_CG
s:on new	7gG<H
s:on next	XX5<L
s:on not	SH=CX
s:on of	X7;>Z
s:on or	BMEId
s:on phone	EMJFc
s:on roof	?Ia_5
s:on saver	@LaFD
s:on so	dIY19
s:on statement	YJ?_;
s:on term	OLY;R
s:on that	gO?F<
s:on the	1CPcN
s:on two	4GAAk
s:on until	)BD2j
s:on van	SL2aJ
s:on way	<]??[
s:on window	<MXNT
s:on with	6J^CL
s:on year's	VL4e>
s:on you	OL8_T
s:on your	]JX:B
s:on {x}	?ALUW
s:on ¤	kWGF1
s:once know	^MD@I
s:one .	7LQDe
s:one :	bJ>:I
s:one a	fJAA:
s:one and	HHBe>
s:one by	pLEQ+
s:one from	cL;@E
s:one get	TM?E[
s:one is	aNIGC
s:one month	HE@F]
s:one on	B?Y@W
s:one start	>LbKC
s:one the	>EX]P
s:one to	[MVL>
s:one you	NMcG:
s:one your	<Ma@M
s:one ⏎	OK@?b
s:only #	-IK<t
s:only a	:LKGd
s:only month	;G>aF
s:only the	aOeD1
s:only up	=KhG>
s:only {x}	@K;@h
s:op #	@MaCT
s:op .	ZMCY@
s:op ⏎	R=HLP
s:open #	.K:Eu
s:open :	>LBaJ
s:open at	:MUDV
s:open on	@ITZI
s:open the	6L2Ti
s:open until	DLB=c
s:open {x}	PI:j8
s:open ⏎	aAKLC
s:optician ⏎	JMV[@
s:or #	AG8_M
s:or .	<JB[X
s:or a	bNGIB
s:or after	QN@CT
s:or by	GE^Z.
s:or in	aOGP=
s:or it	gNDH;
s:or the	SK9LS
s:or up	TMc<4
s:or without	=MCUY
s:order :	6aBBH
s:order be	X<8>Y
s:order by	@JDO[
s:order noon	BLJDb
s:order set	UN@ES
s:order the	;JEZa
s:order to	FL=Kc
s:order your	AJfI=
s:order {x}	BBB;k
s:original date	DKA>c
s:other #	OB@BZ
s:other .	JL@=a
s:other are	_N[H:
s:other has	>NHDc
s:our #	RA:MV
s:our .	HEY6S
s:our :	,HBCw
s:our account	hNMM9
s:our at	FK7Cg
s:our by	ZH[T1
s:our clinic	HOKg:
s:our for	4K8YX
s:our from	:KGDh
s:our in	EOaLB
s:our of	RMAAb
s:our on	CGL:^
s:our open	GNDKa
s:our says	=O?Gl
s:our to	<Jh=;
s:our will	5H@Ap
s:our with	>M;Gj
s:our ⏎	BL:_K
s:out #	4EPk;
s:out .	U]O>K
s:out date	>HnE3
s:out it	BJD9j
s:out on	@JVIP
s:out order	IM<Ng
s:out the	FC>jB
s:out your	]]"@G
s:out {x}	aF<JE
s:out ¤	?CGKd
s:out ⏎	9F5Nm
s:outside .	@NbDB
s:outside door	DMW<P
s:outstand #	ZI=9P
s:over #	9JQ]N
s:over last	=K]Y:
s:over s	:NFBk
s:over the	cNLD@
s:over us	PNB>Z
s:over ⏎	4KF?o
s:overdue :	DNH9f
s:owe #	^B9?K
s:owe ¤	6GDIm
s:owed you	^KF@I
s:owes #	EK<;c
s:owing #	fINL;
s:owner pay	cNMJ<
s:owner unit	@LIJb
s:oyo resort	FLGHa
s:p #	aK@EE
s:p .	I;BVZ
s:p a	IObK?
s:pack #	LM?Nc
s:paga el	gG@?:
s:pagado tres	=MMMc
s:page #	6HEFk
s:page of	U>";a
s:page ⏎	:H;]R
s:paid #	I:06d
s:paid .	V@9=W
s:paid :	;FaGO
s:paid after	jN@N6
s:paid by	[I05S
s:paid card	.?3Bz
s:paid for	?OKOc
s:paid full	HJcDD
s:paid midnight	dM?L;
s:paid off	aMaD3
s:paid on	_L1NT
s:paid or	gNFE>
s:paid thank	<KGGh
s:paid the	]F+XD
s:paid three	bONP>
s:paid to	AJcEB
s:paid too	<MG?g
s:paid you	[F/UP
s:paid your	3B@Dr
s:paid {x}	EFa8P
s:paid ¤	eIJF?
s:paid ⏎	]?E3L
s:painter on	BNA=e
s:pan #	DMAIa
s:paper the	]N>a:
s:par .	KK@@^
s:par avant	cMHE>
s:par le	WFA7Z
s:parent :	EK<?g
s:park #	HHO:^
s:park a	ENB@d
s:park at	=La;I
s:park is	>MU@U
s:park on	@JHD]
s:park ⏎	=JBFg
s:part labour	8L_CH
s:part paid	:NNNf
s:part the	WL8[D
s:part ¤	bI@KB
s:part ⏎	Y:@8N
s:participation famill	aHJK?
s:parvenir le	YK?@O
s:pass #	SDY?H
s:pass .	@NMEX
s:pass to	DNGJa
s:pass valid	OOcN>
s:pass ¤	b8=KF
s:pass ⏎	?HQ7Z
s:passport :	aI[:<
s:passport on	BKO>V
s:past after	eKBK>
s:patient #	UJA;R
s:patient :	FNELa
s:patient kavitha	IIIFa
s:patient mr	KMCNa
s:patrick's clos	HNIFb
s:paws ⏎	DOKNa
s:pax ⏎	HNIJa
s:pay #	g2)0N
s:pay :	9G6Ds
s:pay amount	jJDC8
s:pay before	OM<;Y
s:pay by	jD?9A
s:pay claimant	jNMH6
s:pay date	eOOO;
s:pay first	TaLN;
s:pay for	[J:YC
s:pay instalment	fOKM;
s:pay later	gNKK:
s:pay of	2HHKl
s:pay off	BGNLc
s:pay on	IB;A]
s:pay or	[F?BL
s:pay penalty	eNKE;
s:pay the	UG@/U
s:pay three	bNLL>
s:pay to	c@>JC
s:pay until	6MUG[
s:pay you	OJ@FX
s:pay your	%a?=f
s:pay {x}	(J:am
s:pay ¤	T:;<U
s:pay ⏎	^@7EP
s:payable #	^87TN
s:payable :	;ME@g
s:payable advance	aNKGB
s:payable full	jOJL6
s:payable or	XK@AN
s:payable the	PJ?@U
s:payable three	;MMNa
s:payable two	cNLL>
s:payable you	VH=@T
s:payable your	4DBIj
s:payable {x}	:EFJk
s:payer le	QG7<W
s:paying bill	aOMF@
s:payment #	Xl618
s:payment .	j?7H;
s:payment :	3177u
s:payment account	p>KF1
s:payment approv	m?FL5
s:payment be	E]56X
s:payment by	rF@C,
s:payment date	a2;<F
s:payment due	Hb??I
s:payment for	d6EKG
s:payment on	-eGHP
s:payment reach	HJG7_
s:payment the	IB@@^
s:payment to	UC=;S
s:payment you	E?:7d
s:payment your	JgaI0
s:payment {x}	C=4Ra
s:payment ¤	Fa8VN
s:payment ⏎	f657G
s:paynow ¤	@K^HK
s:payout #	.@?Fq
s:penalty ¤	fNEJ=
s:pencill in	HOHAe
s:pennine bank	BE<Bh
s:pension #	1GILp
s:pension up	GM@Mc
s:people .	_N?LC
s:per .	_FbS1
s:per ⏎	XE]>B
s:period :	BL3Mn
s:period amount	=KKMf
s:period charge	ELAMb
s:period on	^KUJ9
s:period the	KH7Ik
s:period to	U?]@E
s:period {x}	IT^=D
s:period ⏎	FH^[>
s:periodo :	VI<CQ
s:periodo del	DNHFc
s:periodo facturación	BMBHe
s:periodo {x}	WK>GU
s:permit the	@MgD=
s:permit to	KMmJ/
s:permit ⏎	aN:aA
s:person nur	GNEKa
s:personal .	aM>EF
s:pesa show	YLG@P
s:pet ⏎	Z>P>O
s:phone is	SO^N@
s:phone on	DECAd
s:phone the	>N=R_
s:physiotherapy session	@LH<h
s:pick from	@J:@j
s:pick until	<L=eD
s:pick up	NK9?[
s:piece #	BIGKa
s:plac {x}	EOFFb
s:place the	SLaW:
s:place to	OK>b;
s:plan #	NPa/G
s:plan .	EKaGC
s:plan :	[56YG
s:plan be	aKEHE
s:plan by	A=2Sa
s:plan next	g:EM=
s:plan on	UDH?U
s:plan you	FM=aS
s:plan your	JKdI9
s:plate on	EIIKb
s:plazo el	dNKN<
s:plazo ⏎	K<:9d
s:please and	;M[JT
s:please before	RL]<:
s:please by	_D57X
s:please in	QNEe2
s:please it	IC/k(
s:please or	UIE:]
s:please that	aM>>I
s:please the	5X>yF
s:please this	eIS:>
s:please us	rD0<B
s:please your	ADag>
s:please ¤	kGI<9
s:plot :	JK>]S
s:plot b	?K;Bj
s:pls by	cMJD?
s:plus .	?K9>g
s:plus le	S?KMN
s:pm {x}	5L8]Q
s:pm ⏎	=L@YR
s:po #	PBX=M
s:point #	>H:?l
s:policy #	<FRFT
s:policy .	7K[HP
s:policy :	=FjB;
s:policy date	>JIB^
s:policy on	8HOAW
s:policy {x}	[KtK(
s:policy ⏎	DL=Hg
s:pop and	UJ@>Y
s:por ante	_MG_3
s:post back	:ODi=
s:post by	@MGVT
s:post you	BK[9X
s:postmark later	dND@@
s:pour période	DMGLa
s:power attorney	EMeL?
s:power be	SM?B[
s:premis #	HN9Mg
s:premium #	YC[?E
s:premium due	SN=ET
s:premium ⏎	a;5BL
s:prend le	?E[@L
s:present runs	IObO>
s:president title	EMCKb
s:previou {x}	MOCJa
s:previou ¤	3EOOo
s:pric until	EM=Ib
s:price #	9HLG]
s:price due	pIB;0
s:price on	:I8Kl
s:price one	CN@Cf
s:price to	MK>F[
s:price until	>GNJX
s:print :	@LC>n
s:pro buchbar	GNEKa
s:promis pay	@OIBb
s:promoción del	EMAIc
s:provisionnell ⏎	jIKL7
s:prélèvement #	a]IM3
s:prélèveron votre	7eKE@
s:próxima :	:CY<T
s:pump ⏎	?K8]S
s:purevax vaccine	ILDCb
s:put on	_E0RF
s:put right	dNF@B
s:période {x}	EM;Kh
s:qty ⏎	FNMBc
s:quarter {x}	_N=HL
s:que están	=MMMc
s:queda en	dNKN<
s:quote until	@L4Hi
s:r #	kF;0C
s:r .	]K@AK
s:r adeyemi	4jGE9
s:r paid	?N@Mg
s:r ⏎	TJ84a
s:ra ⏎	EIBAe
s:rabi #	ILDCb
s:rabi :	?K5aE
s:rabi given	EHG;a
s:ran on	CL;Jf
s:rata il	bLFG>
s:rate #	M=JCY
s:rate are	?L;If
s:rate from	@N?Nf
s:rate the	bMaN6
s:rate your	6ImF9
s:rate ¤	hHBM:
s:rate ⏎	3KOAe
s:rather it	CJ;j7
s:raúl sanz	CL?Ff
s:re invoice	;NMHc
s:reach .	cLADA
s:reach bank	BGIBe
s:reach by	UA(MT
s:reach end	CNaMD
s:reach in	AOKFb
s:reach on	8HQ>b
s:reach treasurer	FMBCe
s:reach ⏎	TDe99
s:read #	dKGEA
s:read .	]N_E9
s:read :	FN>Jg
s:read {x}	UL7A^
s:read ⏎	?F8<k
s:ready collection	a<@8H
s:rebate #	mKHL4
s:recall ⏎	DL=Ca
s:receipt #	>LBBn
s:receipt :	CMDHi
s:receiv #	JD?7c
s:receiv the	YMA^8
s:receiv you	gMKM:
s:receiv {x}	FL=Ag
s:receiv ⏎	-DUDa
s:receive #	BGFJa
s:rechnung #	;E5Bl
s:rechnungsbetrag ¤	cKHJ=
s:rechnungszeitraum {x}	IK?E]
s:recibo #	4JHLk
s:record to	LN>Kc
s:record your	=MJaB
s:record {x}	KO;Lf
s:ref #	6FMD]
s:reference #	gE9C?
s:reference :	AMHKc
s:reference ⏎	FKBHa
s:refill #	>K]CK
s:refund #	=F>8j
s:refund :	CKDGa
s:refund mila	9JMLg
s:refund the	YL>?P
s:refund {x}	@KF?f
s:refund ¤	8HHEj
s:register #	<ND]]
s:register your	OO>Jc
s:registration #	?LUJV
s:registration a	?JWHO
s:registration on	aJQI?
s:registration {x}	dKhC-
s:reiseversicherung am	?EW?O
s:releas {x}	2M@Dp
s:relevé compte	DGAEc
s:relevé compteur	AGACb
s:remain #	TGc@1
s:remain .	aL;X<
s:remain force	INbL>
s:remain until	8KXFR
s:remainder #	NIIa9
s:remedio ⏎	IL@Fc
s:remind that	SMbF;
s:reminder {x}	;LLHe
s:remittance #	@IMN_
s:renew it	<JSGU
s:renew the	aKYB;
s:renew your	>F^HF
s:renew ⏎	^a<M<
s:renewal policy	LNANa
s:renewal ¤	jNKK6
s:renewal ⏎	aIJKC
s:renshaw {x}	KJDJc
s:rent #	j>5?A
s:rent flat	FOFJa
s:rent for	fKB>A
s:rent not	IC=<b
s:rent plot	IOFLa
s:rent the	aF;;N
s:rent we	CNIJa
s:rent you	fMWK7
s:rent {x}	DNIKd
s:rent ⏎	BNKNa
s:rental #	=^>KQ
s:rente ¤	@LLNa
s:repartido tres	dNKN<
s:replacement should	?MC@b
s:replacement ¤	fNLG;
s:reply by	ANGj4
s:reply this	GOFa?
s:report :	EM>Ak
s:request you	[M@BQ
s:request ⏎	;G<>m
s:requir pay	aNNO@
s:reserv you	GOBId
s:resident the	@M:Gj
s:respect the	@OXNR
s:rest be	AOJFa
s:rest {x}	6H>;q
s:restart {x}	eM=B@
s:restmüll {x}	IM=Kg
s:result be	@HFDd
s:retail #	IN?Ma
s:retta matteo	cCIG?
s:return #	iIHB:
s:return by	AKBdA
s:return christma	CMEIb
s:return the	SJ6NX
s:return to	BH?<h
s:return you	7HA;n
s:return ⏎	GJ[>N
s:rev #	BLENb
s:ridzuan ⏎	FKGHa
s:right the	OMU8Q
s:rijbewij geldig	IKcG<
s:ring by	=OGbF
s:road #	dJBV9
s:road be	@F9Ai
s:road on	PMX>K
s:road ⏎	<aR[;
s:roll #	aOMMA
s:roll .	:JLG_
s:roof your	kMNO5
s:room #	;JV:]
s:room the	EMB?e
s:round on	;MCFg
s:round the	@L@Ef
s:rs #	hS#W9
s:rs .	aJCCC
s:rs due	nNJC2
s:rs is	fLGG;
s:rs ⏎	a@0-P
s:run :	GNaH@
s:runs :	JMiN7
s:runs midnight	UO_O>
s:runs on	Y>l>0
s:runs to	UH?B^
s:runs {x}	bB>OV
s:régler le	ZC8:Q
s:réglez réparation	bMMN>
s:réparation #	bMMN>
s:röteln :	HNEHa
s:rückzahlung #	;MMMe
s:s #	V67ZN
s:s date	BMCBj
s:s montenegro	@IJIc
s:s {x}	AMpK0
s:s ⏎	HLBIe
s:said .	eINC9
s:sale :	AK=Ji
s:sale the	BL?Lc
s:sale {x}	=M;Ai
s:sat #	6J@6t
s:saturday and	ZNDZ@
s:save #	@LEIg
s:save %	<J9Ag
s:saving ⏎	=L<Gk
s:saw on	EL=Gf
s:say by	4J:eT
s:say the	XI9BW
s:says can	aON@G
s:says on	ZEH@K
s:scaffold up	BNBKb
s:schedul date	PA;US
s:schedule payment	dAJG>
s:school .	aLEJC
s:school at	CME=g
s:school by	WNJ@X
s:school ⏎	M@OAW
s:se ante	4ICAk
s:se el	3CM;a
s:se en	OW:CP
s:se le	BEY?P
s:season on	<NDEf
s:seat a	JJ:XS
s:seat ⏎	=LZCW
s:second #	qJFD2
s:second due	CLK<b
s:second of	NG?CW
s:second on	gDAB?
s:second payment	hFNL:
s:second ¤	YBI]8
s:second ⏎	eDX;9
s:secondary ⏎	FMCDe
s:see by	aIB>H
s:see in	aN@AM
s:see on	SE4:Z
s:sehr frau	7CN>^
s:semesterbeitrag #	XE>IM
s:send #	dIE5P
s:send a	@M?h8
s:send back	3K^FL
s:send before	TK;9^
s:send by	bF5GH
s:send on	BMHHa
s:send photo	?NBc?
s:send the	GNFaD
s:send to	TD8Ga
s:send your	QKQa6
s:send ¤	UGF8S
s:sent on	GOGIa
s:sent the	eMDFF
s:sent your	7G??j
s:sera .	CJ<]J
s:sera au	=LBLe
s:sera le	;^9=R
s:sera sur	2f9VF
s:serial #	@HYDO
s:seront le	?LIGc
s:server #	BKKOb
s:service .	GO@bD
s:service :	0D^.U
s:service be	aK2L_
s:service date	KO8Ki
s:service for	jKKN6
s:service next	RLC^?
s:service on	CKaLB
s:service s	7I^EH
s:service {x}	8J^=K
s:service ⏎	/Bf0N
s:set on	M=BBa
s:settl the	iMDA9
s:settle with	aOFDF
s:setzen fest	aFKMC
s:sex ⏎	HJ?Fb
s:sg #	LPAOa
s:shall credit	>DFGh
s:shall for	bI7GV
s:shall in	YOZL=
s:shall on	3A[@Q
s:shall the	aDYA<
s:shall your	c<=FD
s:shar f	<JLLe
s:share #	dJHHA
s:share the	JI@>]
s:sheet of	:KHJg
s:sheet the	UN>WP
s:should by	UE57X
s:should come	8OJGh
s:should finish	FNAGa
s:should here	]L=JD
s:should in	VKB2Y
s:should it	2J@@o
s:should the	5ND_T
s:should to	@N<aS
s:should with	KK;PY
s:should you	:M==k
s:show #	9L7^X
s:show your	<JEHj
s:shut #	]M@<I
s:shut {x}	FNDCe
s:si ante	FKKa:
s:si hasta	aIFIB
s:si payez	dAHB?
s:sich bis	?NGc>
s:sie #	=G::k
s:sie .	CJ:>i
s:sie am	ZC@WE
s:sie aus	@LLNa
s:sie betrag	aIGDE
s:sie bis	:IVLZ
s:sie bitte	aL?T8
s:sie für	DMILa
s:sie nicht	7aW@J
s:sie rechnungsbetrag	cMLJ=
s:sie zum	CJ7hA
s:sie ¤	^D=CI
s:sign and	<K;VZ
s:sign before	:MCVW
s:sign by	4J6Eo
s:sign send	HOKa@
s:sign the	9I9;n
s:sign {x}	TL;CX
s:since .	EKga2
s:since and	?NT]G
s:since ⏎	:GP;X
s:small check	AKLOc
s:snow ⏎	CMGJb
s:so #	cDACC
s:so .	XIR=L
s:so as	cOIC?
s:so by	aMACF
s:so can	8LHBi
s:so come	=M[AW
s:so do	eMa=1
s:so i	^NC]5
s:so is	IK?<d
s:so it	iMDR7
s:so need	YIa;1
s:so to	aND:O
s:so we	_K<R=
s:so will	=IaHE
s:so you	aKSHC
s:so your	aNH@H
s:soit plus	cNBBA
s:sold not	HNDBc
s:sold your	=MVIV
s:solde au	?JEHb
s:sorry the	BMGMd
s:sort by	kNHA8
s:souscrit {x}	=IT;S
s:special for	bMMN?
s:spend #	:KBGm
s:spend before	>I]<O
s:spořicího ⏎	=IKHb
s:spätesten {x}	:HD[X
s:sr %	CN>Jf
s:st day	aMCBD
s:st due	pMON0
s:st hospital	EKE>d
s:st notic	FJKCb
s:st scout	JMFFb
s:st ¤	JfMM3
s:staat .	8GFJi
s:stall the	=LEH_
s:stamp your	@GYAL
s:stand on	OLaLA
s:stand ⏎	=M:Em
s:start #	ENO=U
s:start .	ZI;Ea
s:start and	COcM=
s:start on	R<4aK
s:start your	>K6Jk
s:start {x}	:IVBP
s:start ⏎	=D_:L
s:statement :	LJ3Dj
s:statement account	6L>Hr
s:statement be	@JGJd
s:statement for	=L@Jk
s:statement the	@OGaI
s:statement this	HOEMb
s:statement to	JL>Ed
s:statement your	DM:Jg
s:statement {x}	CJ5Fn
s:statu #	VD9IU
s:statu active	FKdK=
s:statu approv	?HEGc
s:statu ⏎	CH:;h
s:stay h	FOENa
s:stay until	8K4@q
s:stay {x}	bI>EC
s:steht .	@IMNa
s:still .	dNACB
s:still after	YK?EK
s:still claim	@MMUN
s:still come	aOKMB
s:still on	fJCF>
s:still the	ZNAa8
s:still to	UN?JR
s:still ¤	?KNI]
s:stop at	@NYGP
s:stop on	DKdF@
s:stop the	>KaII
s:straight the	9LGEg
s:street #	GO@Je
s:street on	>K<aK
s:street {x}	IN@>f
s:student :	GK;Ke
s:student is	IJQ6W
s:student ⏎	HNeM<
s:su de	EDh<>
s:su el	VT4@M
s:subs ¤	eNJH<
s:subscription on	CJaJ?
s:such .	;I:@j
s:sum be	cOLC?
s:summon appear	AOFHd
s:sunday thursday	DOGBa
s:supplement #	BNLNa
s:supply be	IN<Cg
s:sur compte	F[9RK
s:surgery flu	IOIBa
s:svp of	HOEMa
s:switch on	=GSJU
s:t ⏎	9J[IW
s:table #	EMEd>
s:take #	;i<LD
s:take from	a1FLQ
s:take of	LJC@^
s:take on	U979b
s:take to	dK;O<
s:take up	=MBTa
s:taken of	_aAC:
s:taken on	;^>MU
s:taken the	OE@DY
s:taken your	Lg9O@
s:tan ling	AB@Ac
s:tard {x}	FNG>e
s:tax #	O>7?]
s:tax %	;NENf
s:tax :	DGU?T
s:tax ended	<MEJd
s:tax ending	AK6Mj
s:tax for	;K3>p
s:tax net	BMJMa
s:tax on	YN_N;
s:tax rd	aMCJC
s:tax the	WKQ=K
s:tax to	4K_EF
s:tax your	5MFDh
s:tax ¤	KF<HX
s:tax ⏎	Z@Q5L
s:tb #	DKHMa
s:te door	eMNO;
s:te vóór	ZD>;L
s:tel #	DM@Kf
s:tell by	+FYi%
s:tell of	JOBaB
s:tell what	HO@e@
s:ten days	6M<Ok
s:tenancy #	^MaH7
s:tenancy on	IM9Ji
s:tenancy the	9KgE=
s:tenancy ⏎	AK=Ee
s:term #	s<PC1
s:term :	5JD@f
s:term for	WL^D@
s:term from	:MbKC
s:term month	FMaLC
s:term on	;LaCL
s:term to	ULY@G
s:term {x}	0IP7f
s:term ⏎	VIW9M
s:terug ⏎	@JCCb
s:teruggaaf m	=LMOc
s:test on	EK:?j
s:th .	_MG]7
s:th each	6bHII
s:than .	RL=JX
s:than on	HM@aB
s:than paid	dFKH?
s:thank !	=FE>m
s:thank .	QK7RT
s:thank choos	cHCMD
s:thank for	DD7=k
s:thank mr	?MLNb
s:thank your	;LE[S
s:thank ⏎	GI;8b
s:that #	eDB:H
s:that .	WMaR>
s:that by	WG'c:
s:that can	7MO.e
s:that due	PL<<Y
s:that have	QMPa<
s:that hold	SLT6T
s:that is	ZMeJ8
s:that on	>NT_J
s:that passport	JNiE4
s:that the	8JYaC
s:that third	dNEJ=
s:that to	?LO;a
s:that until	[OZC=
s:that us	cM<>D
s:that work	LN>aG
s:that you	;NgHF
s:that your	;KFIh
s:that {x}	hNF=<
s:the !	@F8XU
s:the #	X0V>L
s:the .	Z1<CZ
s:the :	[;QJG
s:the ;	ZMU:I
s:the a	_MI]3
s:the about	2K5_[
s:the account	rF5W-
s:the after	^aWM1
s:the aid	?M^JI
s:the and	D?V]H
s:the are	>A,'r
s:the as	YNZ@F
s:the asking	3MFBl
s:the at	lEB'H
s:the back	FDm3D
s:the bank	_E>>H
s:the before	lB+U<
s:the begin	]M]H<
s:the being	RAZ<G
s:the below	SJ6N]
s:the board	]MFZ:
s:the bond	>MPYP
s:the book	hJ7=@
s:the box	[?S?K
s:the by	T==d=
s:the call	^KEY<
s:the car	FOXa?
s:the card	7Dr89
s:the centre	9I97o
s:the certificate	CJaDE
s:the claim	bMIO>
s:the clas	KN?B_
s:the clear	WME?R
s:the clos	jGNY0
s:the come	YH]8?
s:the company	aL8FT
s:the contract	NJD4a
s:the corner	aMKH@
s:the cost	eMF?<
s:the coupon	_N?HO
s:the course	8J;^V
s:the court	XI;9R
s:the cut	CM:Ji
s:the date	>J4Fm
s:the dated	OH2C]
s:the day	YDcK9
s:the days	eK09P
s:the debit	4[EDW
s:the desk	UL=YA
s:the driver's	WM?<X
s:the due	8G9*s
s:the ended	<K?Ii
s:the ending	TTV>E
s:the ends	[L_D<
s:the family	GKcEB
s:the fee	f@27D
s:the fees	=NaIP
s:the figure	W^IF?
s:the finish	:KlH9
s:the fixed	=LXGP
s:the flat	9L:Dj
s:the follow	aNIGC
s:the for	M:>O[
s:the form	7MCk:
s:the from	9EPT]
s:the fund	]KB>M
s:the gate	:IEDg
s:the gave	PIF@W
s:the gets	aH99L
s:the give	_H:;N
s:the go	KFA4c
s:the goes	YMJ?O
s:the group	HMDAa
s:the half	jLJ@8
s:the has	J@;"p
s:the held	BONLa
s:the hold	KM>Ba
s:the holiday	NF?B[
s:the home	LN?Da
s:the house	SJ8LY
s:the i	7M>Fj
s:the if	6MHOe
s:the in	>BTLT
s:the insurance	GKsJ-
s:the interest	:HfI@
s:the is	P8G?^
s:the isn't	mNDB3
s:the know	9L;cR
s:the last	=KBCd
s:the lease	7aR<G
s:the leav	MG>FZ
s:the lesson	UGY:G
s:the letter	eKHI<
s:the library	BN^[?
s:the licence	=JW:T
s:the list	5IDZX
s:the loan	bH]M8
s:the man	[IA?L
s:the market	7MQG[
s:the match	8IJ>l
s:the matur	?NdZ8
s:the meet	^KF>G
s:the money	aH@DF
s:the month	9J^FP
s:the must	:A7:o
s:the night	DOCJb
s:the not	VL;3W
s:the notice	@OEHb
s:the number	CMa?I
s:the of	XJR<N
s:the off	DMGGa
s:the office	gE@e+
s:the officer	BMRg5
s:the one	TAO9S
s:the open	7H<5r
s:the or	jMV87
s:the orchard	:KGBi
s:the out	aK5SK
s:the pack	aNR;L
s:the park	DL<?f
s:the part	=H1<k
s:the payment	IUc0H
s:the period	YB;B^
s:the person	=JL@a
s:the plan	>Jh@;
s:the plann	ACKJc
s:the please	WKI?U
s:the pot	WLH@S
s:the price	Paa87
s:the r	aK?<L
s:the rate	OFaHE
s:the rent	bE3FG
s:the report	-M]^L
s:the road	FB>bD
s:the roof	QK9Ad
s:the rota	@NJb>
s:the run	8GCaM
s:the runs	(DK:a
s:the said	eJDE;
s:the says	XKZ<B
s:the season	VN;D]
s:the service	]NV[7
s:the shall	EB9Cd
s:the shop	aMBDF
s:the should	2JIPc
s:the shown	ACMNb
s:the shut	VHU<J
s:the side	<M>Ai
s:the since	CNEIe
s:the sits	>JC9i
s:the slip	VH@e8
s:the st	bKEJA
s:the start	VHB-a
s:the station	BK8>j
s:the stop	4Ge=D
s:the sum	XF9=V
s:the tax	eI6G@
s:the team	TI?XJ
s:the term	BCJ5a
s:the th	X[69I
s:the that	BC3Sj
s:the the	b627N
s:the three	aN=FU
s:the ticket	?Li>:
s:the till	kMD?7
s:the to	Y?PGI
s:the trip	LPCLa
s:the two	aKaI6
s:the under	FOdJ?
s:the until	6@SXP
s:the want	JKY7V
s:the was	#GRRZ
s:the water	;I>Bj
s:the we	iFE??
s:the week	8LdIB
s:the were	@OKLa
s:the which	aNHBC
s:the will	<*,;~
s:the with	UA-dD
s:the within	BNIaF
s:the would	KKG:]
s:the year	SD^:B
s:the you	J@T/X
s:the {x}	XLN@P
s:the ¤	dc328
s:the ⏎	R8>XO
s:their #	MMM?W
s:their to	SK8S]
s:them on	@NHE]
s:them the	aNFW?
s:then #	Z6ILQ
s:then it	GNCCa
s:there be	>J=@m
s:there noth	=MKIe
s:therefore on	_KZG<
s:these :	cFHM@
s:they on	GLbF@
s:they'll on	;J4l8
s:third the	_NH@D
s:this #	>ICFg
s:this .	fA#aF
s:this :	IBQ6[
s:this ?	<KVTD
s:this agreement	IMCJe
s:this are	DM@Jc
s:this back	eMH9I
s:this be	N[U>E
s:this by	O@PQL
s:this cover	;M2Ku
s:this direct	BfNG7
s:this for	@J]DJ
s:this from	aOHGD
s:this is	F?Y0W
s:this not	DI<R]
s:this shall	5F]@N
s:this since	ELAIg
s:this so	HJR@Y
s:this taken	cLCCA
s:this the	XGX;E
s:this to	AHDHd
s:this until	PDS6Q
s:this what	8aIKJ
s:this you	TK>YH
s:this your	IW=ET
s:this ¤	N;DAa
s:this ⏎	EJ;Ef
s:three .	TCN4T
s:three :	GG?E^
s:three and	MIa?J
s:three are	UOaK@
s:three charg	AIKNa
s:three for	:NCGj
s:three of	QFB>U
s:through .	HM[?P
s:through {x}	eL=D?
s:tick box	FODaE
s:ticket #	=LVCZ
s:ticket .	<M=Kj
s:ticket :	aI;=M
s:ticket be	@JA_I
s:ticket the	OHW;R
s:ticket to	<KKc>
s:ticket you	@N]GH
s:tiene hasta	;JZCO
s:till med	:EP:X
s:time compliance	XG;Aa
s:time pay	jMDN6
s:time sunday	=MJIg
s:time the	UIUX>
s:time to	aMHL9
s:time ⏎	DKD<h
s:title svp	HOEMa
s:to #	ZaVJ:
s:to %	BL6Gl
s:to .	QV?]G
s:to :	M1?"b
s:to a	>>:kJ
s:to account	%Y5?n
s:to again	9MBcJ
s:to all	:L=?h
s:to am	AJ=Aj
s:to any	9NZ@^
s:to as	;NDbE
s:to away	9NLIa
s:to back	^M<RA
s:to bank	C6<Sc
s:to before	OH1PY
s:to by	O?<QV
s:to card	FJ@4h
s:to check	@KYNU
s:to clear	mNFC3
s:to close	;IS=S
s:to court	HN:j2
s:to debit	>]Fa:
s:to door	BJIAd
s:to effect	CLcAB
s:to end	-Fb9K
s:to ends	DM=aK
s:to for	E_RW@
s:to form	UMF=P
s:to from	PD2SY
s:to given	cK?a/
s:to hand	LI@bH
s:to here	eOHC=
s:to in	cE5EK
s:to is	=M[CL
s:to it	h;"6V
s:to last	CL?Fb
s:to lodg	WK<V?
s:to member	8N]FU
s:to mrs	aHDLG
s:to natural	FObG@
s:to off	9M[<Z
s:to office	>OHd=
s:to on	K?DEa
s:to our	.H]YL
s:to out	4Ec9M
s:to paid	dD>6G
s:to pm	=Mc^9
s:to public	@N<Ch
s:to renew	DMeH9
s:to rent	lIAC5
s:to return	8KE_W
s:to road	]N<?S
s:to saving	<aFLO
s:to settl	xJ84*
s:to shop	bLX?9
s:to should	MNa[1
s:to sign	eJ??@
s:to so	7M_OF
s:to start	;LE@i
s:to submitt	;L;h;
s:to summon	GOFa?
s:to that	JJL8]
s:to the	B8LI^
s:to their	gJG<@
s:to them	9LSaA
s:to this	fG<5F
s:to to	eMY[5
s:to until	"CZi:
s:to up	':W^J
s:to us	aG;TH
s:to visa	SW>IL
s:to with	aIMJ?
s:to within	LMD;a
s:to without	aLCX@
s:to you	"F<R~
s:to your	g.K@G
s:to {x}	3H[A[
s:to ¤	MI:-a
s:to ⏎	>W9[R
s:told on	LOEGa
s:told pay	RMJ@S
s:toll #	:MMNf
s:toll :	Fa5aC
s:top of	9bBMH
s:top on	C>AKe
s:top up	iF<F:
s:topical contr	FJAGb
s:total #	Ya;,F
s:total .	dKHB@
s:total :	A0F=j
s:total due	eUD><
s:total kg	BIGKa
s:total pay	aJNLC
s:total ¤	Ai/QK
s:total ⏎	fJHE>
s:totale ¤	VR.AN
s:toward due	8MD=h
s:town by	fMHHA
s:tramitado baja	AL<Fe
s:tran #	;I;Ci
s:transaction {x}	5M=>l
s:travel ⏎	?GR]F
s:treatment ¤	;NCNg
s:trial on	a@QDH
s:trip :	=JbED
s:trip the	hHE>M
s:troi ⏎	RE=@W
s:try card	k@=G5
s:tuition year	oJGL1
s:tuition ¤	dLJN=
s:turn a	aLPI<
s:turn by	;MC;h
s:turn on	HO>Le
s:turn so	ZNbI3
s:twelve month	@KWMN
s:two #	LJ9I_
s:two .	>Fp=:
s:two :	[C=CN
s:two and	4JRSV
s:two be	aJ?;P
s:two before	Pc9C6
s:two by	]LIX?
s:two for	2I<_S
s:two from	HNBGb
s:two of	dG<CN
s:two ¤	aGaK9
s:type .	BIA:i
s:type ⏎	JLaFC
s:u :	<MHDj
s:u de	YJN9K
s:u het	QM9@b
s:u niet	@I@WT
s:u op	[A29Q
s:uhr .	7F>>l
s:uhr ⏎	@NFaH
s:uiterste :	_I?]9
s:um bis	gIB8D
s:um uhr	?IBEf
s:umlage #	dMNN<
s:un .	=HU6X
s:un de	9LaEH
s:und :	BKHJa
s:und ⏎	>J:Cj
s:under #	:IIH_
s:under s	VG=CU
s:unit #	QC?C[
s:unit on	BLBCi
s:unit s	@IJIc
s:unit ⏎	6aV;D
s:unles #	jM>I<
s:unles is	hM<I:
s:unles tell	<Lh;E
s:uns .	CL2>m
s:until .	/[HGa
s:until :	<NjG8
s:until pm	;N=Ai
s:up #	E^L2P
s:up .	IJE;^
s:up book	FNDDb
s:up date	_NaA7
s:up due	9D8k7
s:up friday	:MLC]
s:up midnight	aOYL<
s:up the	cES2E
s:up you	[H?EI
s:up your	ZL_H:
s:up {x}	9=%0}
s:up ¤	40;_b
s:up ⏎	aIW<G
s:upi ⏎	DLbG?
s:us #	a:I]=
s:us any	HOAbA
s:us by	QLXK9
s:us in	INg:<
s:us later	SO?ZG
s:us look	?NFcA
s:us on	AIF@b
s:us or	RO]C:
s:us that	@J9Fi
s:us the	fIN3A
s:us this	fLC<=
s:us you	HN6dJ
s:us your	UJ8Pb
s:us {x}	/FX2i
s:us ¤	bGIJ?
s:us ⏎	XH9=W
s:usd #	CLJNb
s:use #	?NAaC
s:use before	>K[<Q
s:use by	5Hj7D
s:use the	ANdY5
s:used #	AI8Cf
s:used the	9GPJZ
s:used to	>NL>a
s:usual new	EIHBa
s:utbetalningsplan signe	6IJIi
s:uw is	>D[=Q
s:uw op	?G3:l
s:uw van	9I=<k
s:uw verloopt	CHfD8
s:v #	?L;?h
s:v ⏎	KM<Me
s:vaccination ⏎	CF=ZS
s:vaccine year	ILDCb
s:val ⏎	FNJFa
s:valid #	;LUJT
s:valid :	:D]7H
s:valid to	>KU:S
s:valid until	LN:Kf
s:valid {x}	@Fd7C
s:validity your	ENdF<
s:value #	6G_c=
s:value ¤	CIJOa
s:van #	>8B4l
s:van .	<K7[Z
s:van tot	HMZ?K
s:van ⏎	XJ9aM
s:vat #	YT9HX
s:vehicle #	8HW>Y
s:vehicle for	?L[KI
s:veos ridzuan	FKGHa
s:versare il	VI@BV
s:versicherungsbeiträge das	aIJJ=
s:vigor el	=MYFO
s:virement le	BHGKa
s:visa #	<JWHX
s:visa a	FLFIa
s:visa file	AIKNa
s:visa you	LOeM;
s:vom bis	@HU@T
s:vom ist	LO<Mc
s:von eur	L;?C^
s:von euro	T_@AC
s:von konto	SaDH=
s:von ¤	S/59]
s:vote the	>MEYS
s:vote your	EKBAa
s:votre :	Sd=_/
s:votre a	:C9;j
s:votre avant	_IF]7
s:votre de	LWW5I
s:votre du	<E>Fj
s:votre est	BCD>c
s:votre le	NN<6Y
s:votre santé	EL:Kg
s:votre sera	GJ@E^
s:voucher #	>JCIe
s:voucher ⏎	aLUE<
s:vous #	6KDGj
s:vous avant	]M:@W
s:vous de	bEL3A
s:vous jusqu'au	[C7]1
s:vous la	aKKIC
s:vous le	=Ma=K
s:vous versé	GNFEa
s:válida el	=IECa
s:výpi spořicího	=IKHb
s:výpi účtu	;GGEe
s:wage #	:HRN^
s:wage be	BKJLa
s:want #	hJ@?>
s:want by	]OJZ<
s:ward #	FOEMc
s:ward {x}	FMCKb
s:was #	4JNCh
s:was and	KOcM?
s:was before	KN<Kc
s:was by	?C4Kh
s:was for	1KeFN
s:was in	<L=Il
s:was on	LCH=]
s:was out	EN<Kh
s:was to	M>1<e
s:was with	ENDLc
s:was {x}	PL@?a
s:was ⏎	?IA@f
s:water :	RI@K[
s:water be	FJ=Mf
s:water the	:IcCF
s:water ⏎	_H@DG
s:we #	[>U8F
s:we .	[L_[3
s:we :	?LOMd
s:we a	?NF_I
s:we about	CJ=<h
s:we after	bIQ@G
s:we ask	aH]<2
s:we asked	8OJJg
s:we at	VK==X
s:we book	:KC>i
s:we by	NX>CP
s:we debit	iXGK0
s:we for	hCG.D
s:we hold	^J4XD
s:we in	NH5VX
s:we keep	cL]H4
s:we look	cLKEA
s:we need	EO_Y9
s:we off	SJC<X
s:we on	SG5Ja
s:we only	=Oda7
s:we pay	-EGKu
s:we put	.HCCp
s:we receive	cNJGA
s:we send	6HGHl
s:we the	^=8GI
s:we them	9O]AP
s:we to	G=,Jg
s:we you	.@[5j
s:we your	V:,Hd
s:we ¤	Aa@BZ
s:we'd grateful	dMJE?
s:we'd to	=L[0c
s:we'll again	RAG8Y
s:we'll it	H-PSU
s:we'll on	W<Qd9
s:we'll the	UX6.P
s:we'll them	8G8<n
s:we'll this	.eEAN
s:we'll to	]C<2c
s:we'll you	.H8Hu
s:we'll your	Ud,/G
s:we'll ¤	:k:HE
s:we're .	<NGDd
s:we're for	GNHJa
s:we're from	@LILd
s:we're on	PK?9a
s:we're our	7LaJP
s:we're the	[L<JO
s:we're to	_KC];
s:we're your	>KC>e
s:we're ¤	;YJEX
s:we've on	AMIGd
s:we've the	IK>NX
s:we've you	6MYKS
s:we've your	;B+Cv
s:wedd is	eOFBC
s:wednesday ⏎	;Na;P
s:week .	[DB]:
s:week charg	@IMOc
s:week hour	>KNNa
s:week is	EL?;d
s:week on	da^a'
s:week the	GKcDH
s:week to	UM<Ha
s:week which	[M>a:
s:week you	QD37a
s:week {x}	<KY3]
s:week ⏎	XGB?Q
s:weekend {x}	CNBBc
s:weekly from	JLDGb
s:went on	@D<Fm
s:were for	XN=FT
s:were on	IG?Da
s:were to	@NFLb
s:were until	_N@BJ
s:what leave	<aKLC
s:what owe	kL@?5
s:what paid	6LI;l
s:what will	HaOL?
s:wheeler xx	7LEJi
s:when be	6ENMj
s:when fetch	aKLIA
s:when file	VNF=O
s:when spend	HNENa
s:which #	8FjF:
s:which be	aa58I
s:which due	:LN@b
s:which it	aNIJC
s:which on	_H3ZI
s:which to	bL5AN
s:which you	WM[?E
s:who by	9KDCi
s:who on	FNFGa
s:who up	@MC@d
s:whole paid	ZN<NV
s:wij het	VF?@T
s:wij u	jI>Z1
s:will #	BFCEg
s:will :	BGNLc
s:will a	=J?Hi
s:will added	WB>DU
s:will asked	a??a:
s:will at	:F]9U
s:will automatically	,iEMB
s:will back	9JFAi
s:will be	N4E;a
s:will between	HMCIe
s:will bill	m>EN3
s:will by	3^?C^
s:will cancell	>LgK=
s:will charg	#uI=:
s:will clos	9FWFT
s:will collect	<XGAR
s:will credit	9=@Km
s:will debit	jF1AH
s:will deduct	2^EMW
s:will done	=IVCV
s:will draft	?MKNc
s:will drawn	d@BL@
s:will for	O>a:I
s:will from	]^:E;
s:will hand	5IAIm
s:will held	;IF]N
s:will in	B=Q8_
s:will includ	7ABLo
s:will into	GDJNb
s:will it	P<,.h
s:will longer	8HeAB
s:will made	4IGHo
s:will mail	;I<[P
s:will off	Z=F@U
s:will open	ZH_??
s:will out	IUK;V
s:will outside	GOJHa
s:will paid	?=6Gm
s:will post	@K=Df
s:will present	Y?@LT
s:will produc	CLINa
s:will put	f=:?A
s:will ready	=C<_P
s:will releas	>J@Di
s:will return	?LGDf
s:will shut	8J6Cp
s:will taken	_a5A:
s:will the	GTV0U
s:will to	C=kX5
s:will with	>G]FM
s:will you	2Aa3f
s:will your	R[K1L
s:will ¤	Bc9GM
s:wind on	;FZBM
s:winifr ⏎	FNHMa
s:winter at	EN>Ic
s:winter payment	2KECm
s:winter {x}	CM8Hk
s:wir #	c8BAC
s:wir ab	1eBDD
s:wir ihre	bI3?S
s:wir um	RF8_;
s:wird am	=HCV]
s:wird bis	9FBFi
s:with #	L=^VH
s:with .	aH=a?
s:with :	aK7BN
s:with before	aL6YH
s:with by	^?L=K
s:with card	MGP7Y
s:with check	^HZJ<
s:with due	:NKHf
s:with for	IKT;[
s:with from	1CUAZ
s:with is	;LQGX
s:with january	EFEIa
s:with money	bNIIA
s:with on	]Ae18
s:with one	;_]M=
s:with salary	8CGJg
s:with this	7a>HR
s:with until	=L@2h
s:with wage	.C=8s
s:with will	?Iea6
s:with ¤	?G=?i
s:with ⏎	BK9eE
s:withdrawal #	<MK@e
s:withdrawal {x}	aKGHB
s:withdrawn you	8OIIi
s:within days	[?&[I
s:within hour	@MGZY
s:within week	FL@5d
s:within work	6KD>l
s:without .	LM?Ad
s:without on	?IRDZ
s:without until	TL:aU
s:without up	PNR_7
s:won't on	GN@Kb
s:won't you	@Ma@O
s:work #	LJ?=^
s:work .	_G5UK
s:work :	>Kh==
s:work issu	LM=Cd
s:work of	AEaKI
s:work on	LO@Na
s:work the	;LEAc
s:work your	EJ9Hj
s:work {x}	:H=[[
s:world day	<I:ZT
s:worth #	8I_LJ
s:would be	]MC@O
s:would been	7NLHh
s:would grateful	aOLFB
s:would let	IOF_@
s:would to	bMJAC
s:writ {x}	CL;?j
s:write the	DNFa?
s:write us	=O]X<
s:wrong us	BNFd@
s:wurde .	<ND>h
s:wyciąg rachunku	>JLJc
s:x #	_[XD7
s:x issu	MOdK<
s:x of	GLADa
s:ya pagado	3HHMm
s:yard ⏎	INEKb
s:year .	=HiX0
s:year and	INbM=
s:year clos	@M^JH
s:year date	DKFOb
s:year for	VJOa;
s:year it	=MeG>
s:year n	XE@HL
s:year on	OFY<L
s:year rate	IOBMa
s:year the	3aaDC
s:year those	PN_I=
s:year up	<MgJ=
s:year we	7K^HQ
s:year you	CMcE@
s:year your	<G[CK
s:year {x}	dI@BI
s:year ¤	fE=F@
s:year ⏎	C<RVM
s:york #	dDLJ>
s:you !	XI<>Q
s:you #	";])|
s:you .	YB].E
s:you :	cDOQ8
s:you ;	2KN<h
s:you a	"COLe
s:you after	CIH=]
s:you and	NL>DZ
s:you another	:L9@m
s:you as	=NcLB
s:you ask	:NDcI
s:you at	1JP=m
s:you be	*ChTA
s:you been	XLM?O
s:you before	;F,Qe
s:you book	=OaFN
s:you by	OD,NV
s:you canada	WK^@@
s:you cancel	=IR]8
s:you change	CN<i7
s:you come	4LDaS
s:you cover	?][I@
s:you do	;K4hN
s:you drive	@NQCV
s:you entitl	?K?Jf
s:you for	K@RJS
s:you full	@L^9S
s:you get	IJ25n
s:you given	aO@NG
s:you had	HN?>e
s:you have	=CS"i
s:you her	]JE[>
s:you home	@N7aP
s:you in	ZFm01
s:you is	7MrZ+
s:you it	u@SD#
s:you it's	LO^[;
s:you keep	?ML<[
s:you later	5LU=e
s:you leave	ENN>_
s:you look	:NHNd
s:you make	YM7a<
s:you me	aHL5M
s:you no	9K_<[
s:you not	*CQOf
s:you noth	/LODl
s:you on	X<=PT
s:you one	bMADA
s:you our	aM<?E
s:you out	<Le?D
s:you owe	fMDG9
s:you paid	NE:>^
s:you pay	gF10G
s:you requir	ULa?>
s:you return	fOJC:
s:you see	/ABFt
s:you send	9JX0f
s:you settl	:MKEg
s:you sign	BOaU;
s:you spend	@NSg4
s:you stay	;OeEE
s:you still	DM67i
s:you stop	cLU96
s:you tell	@N_N;
s:you that	XO^L=
s:you the	j<JS7
s:you three	8LOPh
s:you through	]N@FH
s:you to	VAcT2
s:you tuesday	EOGGa
s:you two	4I[>[
s:you until	a_J1C
s:you up	VF<IY
s:you us	KBX>X
s:you use	AJU@W
s:you we	<L]XH
s:you will	=a_D>
s:you with	3EaJS
s:you you	4KUZT
s:you you'd	fJEI9
s:you your	YAE=T
s:you {x}	=EY;^
s:you ¤	-85.}
s:you ⏎	[D/PN
s:you'll #	5K@@l
s:you'll it	8LQEe
s:you'll no	DJFFa
s:you'll paid	2BDJp
s:you'll the	1KUBi
s:you'll to	iNUC3
s:you'll your	8J6;l
s:you'll ¤	>FDMe
s:you're !	JNW^>
s:you're .	PD6G[
s:you're by	GLHa>
s:you're on	=MJ9a
s:you're the	VL<a@
s:you're to	'FM_W
s:you've #	FK;Bd
s:you've it	aOF]:
s:your !	:J<gD
s:your #	U3W+Q
s:your %	FNiO7
s:your .	D3]JO
s:your :	a/GQH
s:your ;	OB?VN
s:your ?	?I;bP
s:your again	d?ABD
s:your agreement	l:XM2
s:your aid	@KCaT
s:your are	7Kn8:
s:your as	HZN:P
s:your at	[DX^8
s:your back	aB.SD
s:your balance	?LaNC
s:your before	BDaTB
s:your begin	KM?Kd
s:your between	MNEKa
s:your bill	aB1<]
s:your by	5/"K{
s:your can	;I;?k
s:your car	7DY<a
s:your certificate	AI>]Y
s:your check	X@WX<
s:your claim	@KMM_
s:your come	:HXDO
s:your company	?LB=f
s:your count	JHH;[
s:your cover	P;VGL
s:your credit	CDfD=
s:your date	TH<:Y
s:your dated	0HFLt
s:your day	,BHTa
s:your deposit	6LUCY
s:your detail	1H4gS
s:your direct	6i@DD
s:your due	:I_;X
s:your ends	T>k86
s:your expir	>IVEP
s:your eye	@LDbA
s:your finish	BIiI9
s:your for	1/VQ^
s:your free	ILlG5
s:your from	JZ'^W
s:your get	[I[E@
s:your goes	>ISGU
s:your has	D9PD]
s:your in	@<Q]Q
s:your indemnity	BLcL?
s:your insurance	@IfE>
s:your is	84aKR
s:your laps	cKNEA
s:your lease	?EaID
s:your licence	;I[CL
s:your mandate	=BSLa
s:your may	6K:9n
s:your medical	BKea3
s:your membership	AHjF:
s:your meter	CJ;VY
s:your month	O@KZI
s:your must	aG)ZQ
s:your no	<H]QL
s:your of	;*_6b
s:your on	fRCE@
s:your one	@K=Kj
s:your or	GNH4f
s:your order	Q>3SZ
s:your park	BLj@7
s:your pass	/AYTP
s:your passport	EFU?U
s:your pay	IE6Id
s:your payment	DU63c
s:your pension	:@5Fn
s:your phone	@IAPd
s:your plan	_d6RD
s:your policy	=KA]^
s:your protection	FKgB;
s:your rate	7HVLS
s:your read	FO?e<
s:your registration	IJfI5
s:your renew	]Gc>7
s:your return	/H;eS
s:your runs	:@T@R
s:your says	<CX>N
s:your seat	RM?E^
s:your service	8H1Ku
s:your should	aKEFE
s:your signature	7JAX]
s:your start	=J/Ir
s:your statement	aF9BV
s:your stop	<LjI<
s:your storage	DFY?O
s:your subscription	RHX6N
s:your switch	HKSa<
s:your term	DMcM?
s:your test	FLA9j
s:your the	[>H<N
s:your ticket	OKW9S
s:your to	;=j6L
s:your trial	FIkL5
s:your until	ZHX3D
s:your up	VKI=V
s:your valid	FM?Oc
s:your visa	ZCi;1
s:your wage	KD:Ba
s:your was	AD@>m
s:your we'll	;DJDh
s:your week	]aaG1
s:your will	TQ[(C
s:your with	+]^WB
s:your within	5G@=o
s:your work	JMhH8
s:your year	bCa@8
s:your yearly	BNDJc
s:your you	QKO<S
s:your {x}	@J6Na
s:your ¤	OX7.S
s:your ⏎	E3E[R
s:z za	;GGEe
s:z ⏎	>JLId
s:zahlen so	@LLNa
s:zahlen spätesten	[KEZ<
s:zahlung am	;JACg
s:ze účtu	=IKHb
s:zone for	XHZF=
s:zone runs	KNaN@
s:zu #	aEA>K
s:zu %	9H:Ej
s:zuiveringsheff #	a@NNA
s:zusätzliche #	BKKOb
s:{x} .	<:COd
s:{x} :	:=TLU
s:{x} account	CHC@g
s:{x} after	2^YI^
s:{x} all	?MB@e
s:{x} am	4C.Vc
s:{x} and	aBP;B
s:{x} annual	EIF;d
s:{x} application	FNLa@
s:{x} are	NLX<P
s:{x} asked	;ONKe
s:{x} b	FLhJ:
s:{x} back	@MCEa
s:{x} balance	dE;:C
s:{x} be	dA/6M
s:{x} been	@N^a9
s:{x} bill	@M:Ho
s:{x} bis	;M5dH
s:{x} book	BNA@e
s:{x} by	4L?<m
s:{x} c	?LgD;
s:{x} can	gM<C>
s:{x} ceas	IJcG<
s:{x} check	?L;Ij
s:{x} clos	HLB@b
s:{x} collect	X>;ZM
s:{x} concert	BJFIc
s:{x} das	@ZXFE
s:{x} date	[EJ0P
s:{x} day	/H1Pl
s:{x} de	@Ld<=
s:{x} deposit	aI;HL
s:{x} die	GK@Cb
s:{x} direct	C<GEj
s:{x} due	h>-M<
s:{x} en	@L9>o
s:{x} end	BKqH/
s:{x} ending	VKgM7
s:{x} ends	;JhZ7
s:{x} even	HMJ3m
s:{x} expir	EHtD,
s:{x} fecha	ZH=:O
s:{x} first	]87.X
s:{x} for	<N9Dp
s:{x} fri	GMJCc
s:{x} from	-g'GT
s:{x} good	DMiI7
s:{x} have	cM<3H
s:{x} he	aMGDB
s:{x} i	0JDCr
s:{x} i'll	@OIJd
s:{x} if	<A?cS
s:{x} in	@GALa
s:{x} instalment	hIMM:
s:{x} is	RLU?O
s:{x} it	=F;Me
s:{x} july	@L<Kj
s:{x} l	KL?Ld
s:{x} la	NGR9S
s:{x} m	TH/Cf
s:{x} mar	aLFLB
s:{x} may	TN<Kb
s:{x} member	RC8:f
s:{x} mile	HJ4Ij
s:{x} monday	5EL>l
s:{x} must	KNY?S
s:{x} new	S^/=N
s:{x} next	A.aPK
s:{x} no	7GO1g
s:{x} not	3N:bU
s:{x} notice	GM;Gg
s:{x} of	?LaGF
s:{x} off	=L8Ak
s:{x} on	UB<;]
s:{x} op	EK8Eh
s:{x} open	@MFBj
s:{x} our	:LFEh
s:{x} out	AN;Li
s:{x} paid	[K0?Q
s:{x} pass	HL6Ki
s:{x} passport	DL7Za
s:{x} pay	pGJ;/
s:{x} payment	[a:?7
s:{x} period	DK9Mh
s:{x} pm	DK=8m
s:{x} practical	HK=_E
s:{x} pressure	GJCFa
s:{x} print	?LEEc
s:{x} quarter	PN=H_
s:{x} rabi	EL>]K
s:{x} real	IIK?d
s:{x} receiv	?NIEg
s:{x} register	KM??d
s:{x} reopen	ENDGc
s:{x} return	DMaM@
s:{x} s	7L;Gn
s:{x} second	e@D5J
s:{x} send	aMAZ1
s:{x} service	3G[2U
s:{x} should	=L_3P
s:{x} sign	?Ma8R
s:{x} spend	EIi84
s:{x} stand	cMJN>
s:{x} start	@LAFe
s:{x} statement	CNHMc
s:{x} stay	@JFB^
s:{x} summer	JO@Ef
s:{x} tax	ILaLE
s:{x} term	AL5Dm
s:{x} thank	aI=JK
s:{x} that	5KbAS
s:{x} the	_S@8O
s:{x} there	@KXIS
s:{x} three	jMIL6
s:{x} through	EM@Jf
s:{x} ticket	EL?Fe
s:{x} to	;5oU<
s:{x} travel	FM;Ff
s:{x} u	<L?Bm
s:{x} unpaid	6JEKl
s:{x} until	HMnF2
s:{x} up	?MRBS
s:{x} us	?NEEd
s:{x} valid	?Es:0
s:{x} valuation	BI?<e
s:{x} we	c>L&G
s:{x} we'll	Y/-aH
s:{x} we're	OI@=a
s:{x} wir	]E@GM
s:{x} you	c@IJG
s:{x} you're	aKI=L
s:{x} your	L;4^a
s:{x} {x}	K5(Aq
s:{x} ¤	UZ(7O
s:{x} ⏎	8=3^g
s:¤ !	8K>An
s:¤ #	O:THR
s:¤ .	dM3&O
s:¤ :	kA?G9
s:¤ a	R^A+P
s:¤ abbuchung	f?>a2
s:¤ after	cNIM@
s:¤ all	_L_F4
s:¤ am	=/^AU
s:¤ and	a=0UC
s:¤ are	dLA:I
s:¤ arriv	AKFJa
s:¤ at	VI;AR
s:¤ auszahlung	;HCDf
s:¤ back	6GF6n
s:¤ before	fJCG>
s:¤ bitte	fGF>=
s:¤ by	SQ>GP
s:¤ cad	AKFLd
s:¤ can	VNaI6
s:¤ card	;GaLP
s:¤ cash	7FaEU
s:¤ charg	:6DLj
s:¤ come	PX3IP
s:¤ con	aNHHC
s:¤ cost	GMJ?_
s:¤ cr	:LJCg
s:¤ das	FE<Jb
s:¤ deposit	OMJ<W
s:¤ der	8SDC^
s:¤ die	R?BDX
s:¤ due	=<?0k
s:¤ each	WY=8I
s:¤ el	O_5HL
s:¤ est	9NJOh
s:¤ exigible	kAEH4
s:¤ fecha	X.E@S
s:¤ fitt	DNKBa
s:¤ for	[L#LN
s:¤ from	Pg4C?
s:¤ fällig	aE<DJ
s:¤ gets	fNFH<
s:¤ goes	W?6IR
s:¤ has	[G>3N
s:¤ if	dE<3G
s:¤ ihnen	ALLJa
s:¤ in	W5+[M
s:¤ is	Z]41I
s:¤ la	?B=<g
s:¤ last	CIEGa
s:¤ le	NB;CX
s:¤ leav	aNJNB
s:¤ must	tLH@0
s:¤ no	XKA?P
s:¤ noch	hJ>>;
s:¤ now	cKDI?
s:¤ off	?D-Dt
s:¤ on	DdAIQ
s:¤ one	XF:IP
s:¤ op	S9FJO
s:¤ open	fKC=>
s:¤ or	cMF=F
s:¤ paga	MFGa:
s:¤ paid	7BQZ_
s:¤ payable	J@HI[
s:¤ per	X=a7F
s:¤ please	nLLD4
s:¤ plus	QL:AT
s:¤ pp	EMHHc
s:¤ prélèvement	b>HMA
s:¤ receiv	,FYJ_
s:¤ scadenza	Z^,C2
s:¤ se	^?@CH
s:¤ settl	6JKJj
s:¤ should	KIH@a
s:¤ so	TMI@V
s:¤ still	7JCJj
s:¤ taken	>7DKi
s:¤ that	.KHIs
s:¤ the	CGHHa
s:¤ this	ZJ;?Z
s:¤ through	aJ;9F
s:¤ till	BMKJa
s:¤ to	k=P*=
s:¤ until	?G5Bk
s:¤ vencimiento	WW6E@
s:¤ voor	<LIJd
s:¤ votre	_/A@Y
s:¤ vous	cLIG>
s:¤ want	QFI_7
s:¤ was	UE6BU
s:¤ when	dHHL>
s:¤ which	FA>Cb
s:¤ will	@aA:V
s:¤ wir	V:<AU
s:¤ with	YE9CQ
s:¤ within	PH9@Y
s:¤ you	.FU>j
s:¤ your	=MYNQ
s:¤ zahlbar	VB<BQ
s:¤ zum	fG=@?
s:¤ ¤	2Q2Eq
s:¤ à	jX993
s:¤ échéance	bW6E/
s:¤ ⏎	YOB)Z
s:ª entro	bLFG>
s:ª il	=LFIc
s:à #	d@=]5
s:à avant	K@d"J
s:à de	KI+Oa
s:à du	6]@Fb
s:à h	JL=f8
s:à le	D>R[H
s:à pour	XB4XH
s:à terme	JMbK>
s:à à	iJDB7
s:été le	;<7>r
s:účtu prosinec	;GGEe
s:über #	FMHKa
s:überweisen bis	6LDCi
s:überweisen den	fJF=@
s:überweisen ihnen	;LJLd
s:⏎ #	aBVE@
s:⏎ %	bJ/@M
s:⏎ .	>3V*^
s:⏎ :	6ARO]
s:⏎ a	<8c>Q
s:⏎ ab	DE8Ij
s:⏎ about	JL?>e
s:⏎ above	bNC@C
s:⏎ accept	3Df8M
s:⏎ after	e7O;?
s:⏎ agreement	.KZCb
s:⏎ alarm	FNBJf
s:⏎ am	@%E"i
s:⏎ amount	cFGHB
s:⏎ and	J;T,^
s:⏎ annual	6LD=m
s:⏎ any	[NMU@
s:⏎ application	<M>;j
s:⏎ appointment	KNDaC
s:⏎ as	=G>Ej
s:⏎ asked	EOFMa
s:⏎ auf	8Cd@A
s:⏎ away	:M>Hm
s:⏎ b	JFu6-
s:⏎ back	:K?]N
s:⏎ balance	R;8C]
s:⏎ bank	b^JM2
s:⏎ be	G?GE_
s:⏎ bedrag	>NMLb
s:⏎ before	N=jH5
s:⏎ begin	:G<Dn
s:⏎ beginn	FJDIa
s:⏎ betaaldatum	gEFI9
s:⏎ bill	JI=Cd
s:⏎ bis	I5cEE
s:⏎ bitten	aKJH@
s:⏎ book	TG0_I
s:⏎ bought	=JEJg
s:⏎ box	aLFFE
s:⏎ by	E2b._
s:⏎ c	=I;V[
s:⏎ call	@F><g
s:⏎ camp	JMFFb
s:⏎ can	R@@YK
s:⏎ card	9cL:J
s:⏎ carte	CLiE7
s:⏎ change	@MCe;
s:⏎ charg	b4FKC
s:⏎ charge	<c5CP
s:⏎ check	,D_AU
s:⏎ cheque	;MMKd
s:⏎ cita	?J<Fg
s:⏎ clear	BE>>b
s:⏎ clos	*B1Wa
s:⏎ code	7K2<u
s:⏎ collect	MbD9C
s:⏎ collection	[ZEJ5
s:⏎ com	4GP]J
s:⏎ come	8L><l
s:⏎ committee	]KG>J
s:⏎ concert	ANJ>i
s:⏎ confirm	5LH>o
s:⏎ council	ZL<EU
s:⏎ court	6K?Do
s:⏎ cover	=KAGd
s:⏎ day	I8UaD
s:⏎ days	gJDL9
s:⏎ de	:MdXA
s:⏎ deadline	L>>LV
s:⏎ debit	1lR=B
s:⏎ del	UGX2J
s:⏎ delivery	FLDHa
s:⏎ dem	DL;Kg
s:⏎ den	@>;@g
s:⏎ der	[7a[6
s:⏎ des	<J.Dq
s:⏎ di	:E/@s
s:⏎ die	:J[KL
s:⏎ disc	HKbF?
s:⏎ disregard	AONJa
s:⏎ do	OM>OW
s:⏎ dob	DL<Kh
s:⏎ dose	6F>Mc
s:⏎ double	DNLe<
s:⏎ draw	FNEGe
s:⏎ drop	=HJDg
s:⏎ due	S-aMB
s:⏎ e	a<?FJ
s:⏎ effective	?K.Lu
s:⏎ el	0FJcN
s:⏎ en	5aDC[
s:⏎ end	1CN<[
s:⏎ ended	KL@K^
s:⏎ ending	>EMGa
s:⏎ ends	;Cv;/
s:⏎ even	=J@RZ
s:⏎ expect	aED@F
s:⏎ expir	;@[8M
s:⏎ fee	QKF:X
s:⏎ fine	fMBF;
s:⏎ finish	KM9Kg
s:⏎ first	;G5Dt
s:⏎ follow	9LFaR
s:⏎ food	:LUCa
s:⏎ for	,99Ro
s:⏎ force	HIa>C
s:⏎ form	QLBe@
s:⏎ free	ZH1TP
s:⏎ friday	JMEEb
s:⏎ from	ZHF:Q
s:⏎ fällig	9G;]V
s:⏎ für	=LGXS
s:⏎ get	@NDAc
s:⏎ girl	LMH?]
s:⏎ guarante	=Gm@3
s:⏎ guarantee	JKALa
s:⏎ had	BOJDd
s:⏎ half	[DB?K
s:⏎ hall	BMG:n
s:⏎ hand	bLBV=
s:⏎ has	aN8JE
s:⏎ have	^GC8P
s:⏎ hear	INDFe
s:⏎ held	<KAIe
s:⏎ hold	XLK[:
s:⏎ holiday	7KELk
s:⏎ home	;HAFi
s:⏎ hope	>ONAe
s:⏎ il	DL7?g
s:⏎ in	D@&Q^
s:⏎ informamo	@L_HE
s:⏎ inspection	9B'Y]
s:⏎ instalment	T[>>I
s:⏎ invoice	)A?@~
s:⏎ is	L_3MR
s:⏎ issu	=J:Dm
s:⏎ issue	8JaGL
s:⏎ ist	QK:VQ
s:⏎ item	:K@XX
s:⏎ jan	aKUK=
s:⏎ ksh	eJGK<
s:⏎ la	nH6<5
s:⏎ laps	LLcJ=
s:⏎ last	bfFA2
s:⏎ late	eM?KB
s:⏎ later	sK66/
s:⏎ le	N-M"V
s:⏎ lease	7D^BL
s:⏎ leav	DNJAc
s:⏎ leave	XB^<B
s:⏎ lesson	1KIGp
s:⏎ let	[L>V8
s:⏎ licence	BJgD>
s:⏎ like	bNBED
s:⏎ limite	dJDL=
s:⏎ lodg	@JH?i
s:⏎ look	aC:a?
s:⏎ love	TNJa:
s:⏎ made	?KB=n
s:⏎ mail	5G:8p
s:⏎ may	@HAgE
s:⏎ mean	dZE?:
s:⏎ meet	+B7Va
s:⏎ month	DJ:Gk
s:⏎ monthly	[G@>R
s:⏎ move	<K8aR
s:⏎ must	jCAj"
s:⏎ n	RI1I^
s:⏎ nach	<KU^B
s:⏎ nd	O]B<K
s:⏎ need	UFa-K
s:⏎ new	LCS:W
s:⏎ next	aD?@M
s:⏎ not	HI<][
s:⏎ note	ELEMa
s:⏎ notice	LJ<D_
s:⏎ nr	AI;Kj
s:⏎ number	1L8Ft
s:⏎ o	]F3@]
s:⏎ off	;F8Fp
s:⏎ ohne	ZJ@FP
s:⏎ old	HO?Me
s:⏎ on	^9/Da
s:⏎ one	ZH4UN
s:⏎ online	=EaMV
s:⏎ only	FL<?g
s:⏎ op	6?V6X
s:⏎ open	4I=-~
s:⏎ or	OH5XO
s:⏎ order	UN?YH
s:⏎ other	]N^G9
s:⏎ our	dL?EA
s:⏎ out	I>X1T
s:⏎ paid	0C8Gs
s:⏎ paper	@L?7m
s:⏎ part	jJCH5
s:⏎ pass	[HQ?K
s:⏎ pay	r<=:<
s:⏎ payable	WK?HP
s:⏎ payer	fIAE9
s:⏎ payment	H"=>d
s:⏎ paynow	gMK;:
s:⏎ pension	AMDKe
s:⏎ period	:G[DS
s:⏎ plan	?Iia0
s:⏎ policy	:GiG;
s:⏎ post	BNG>h
s:⏎ prepar	9I=Dn
s:⏎ price	S81Ga
s:⏎ print	HLAHb
s:⏎ process	DJIKb
s:⏎ prévu	@FIKa
s:⏎ put	;MLLf
s:⏎ rate	:LSMW
s:⏎ reach	mIa,8
s:⏎ read	]I89S
s:⏎ ready	:DDYT
s:⏎ receiv	?DG@g
s:⏎ record	@LWZE
s:⏎ reducción	eIDD>
s:⏎ registration	VD<>a
s:⏎ reminder	=JLHe
s:⏎ remit	iKDB<
s:⏎ renew	>KfF@
s:⏎ renewal	LNAMa
s:⏎ rental	AMCLf
s:⏎ repayment	cHDF?
s:⏎ reply	>KETT
s:⏎ report	VK>TL
s:⏎ request	EI?VX
s:⏎ resolv	>OMJd
s:⏎ return	?J?Qa
s:⏎ review	CI<9k
s:⏎ room	;M=i<
s:⏎ runs	CGlG9
s:⏎ régler	kG?B7
s:⏎ saldo	AEEDc
s:⏎ sale	CLCHa
s:⏎ schedul	=aGJD
s:⏎ school	LOGBb
s:⏎ second	aK=DM
s:⏎ send	8I?XY
s:⏎ servic	IK?Ga
s:⏎ service	;E[HM
s:⏎ set	>NJFe
s:⏎ shar	EMIFb
s:⏎ should	;M=Rc
s:⏎ show	CMFKd
s:⏎ sign	CK7fF
s:⏎ signature	HNCKa
s:⏎ st	M]?<L
s:⏎ start	&D//~
s:⏎ statement	>=<>u
s:⏎ stay	ZK<E_
s:⏎ still	>M;Ih
s:⏎ sunday	1G@aO
s:⏎ take	;XB@a
s:⏎ tarjeta	DLdH<
s:⏎ tax	;MB4n
s:⏎ term	N>F>a
s:⏎ test	<DaKC
s:⏎ this	h>U*A
s:⏎ through	/Bh<@
s:⏎ thru	?HgB=
s:⏎ till	4ET[I
s:⏎ time	KA10m
s:⏎ tine	JMFIa
s:⏎ titre	@KNFY
s:⏎ to	JJ@N[
s:⏎ told	HNAEd
s:⏎ total	_B=MF
s:⏎ transfer	FKFIa
s:⏎ tree	=FAaO
s:⏎ tuesday	9GC_K
s:⏎ tuo	=GV;S
s:⏎ turn	YLYG@
s:⏎ two	aMaJ5
s:⏎ typed	FMFAa
s:⏎ und	DJBIa
s:⏎ until	Q>a.C
s:⏎ up	]AVR=
s:⏎ us	=HBaU
s:⏎ used	JM@Jc
s:⏎ v	IK:Cf
s:⏎ valable	FK9Ha
s:⏎ valid	>Gf8@
s:⏎ value	DM=Ah
s:⏎ versement	fMJJ=
s:⏎ vertrag	KM=Lf
s:⏎ visit	<JDDg
s:⏎ vous	aAE;O
s:⏎ válida	CL=He
s:⏎ w	GH?aQ
s:⏎ was	5L5Cx
s:⏎ wedd	CMDBj
s:⏎ week	TG.aG
s:⏎ were	YL9BV
s:⏎ who	cL;EG
s:⏎ will	1g"/j
s:⏎ window	cJ@>C
s:⏎ wird	=D>?j
s:⏎ with	h;+Z;
s:⏎ within	dLLM=
s:⏎ work	YJS?I
s:⏎ wrote	CNHLb
s:⏎ x	FNIMa
s:⏎ year	gC2<Y
s:⏎ year's	VN;Kb
s:⏎ yes	?M>9j
s:⏎ you	*B?]a
s:⏎ you're	CO:o3
s:⏎ your	9MJn<
s:⏎ zahlung	OJ>GW
s:⏎ {x}	K?e,G
s:⏎ ¤	^M3<J
s:⏎ ª	VI?BS
s:⏎ à	ZE38Z
s:⏎ überweisen	EJHEb
s:⏎ ⏎	^aPL/
t:! ! ⏎	?H>YS
t:! thank for	eKNO;
t:! the last	RJ<EY
t:! we last	KMEHa
t:! your ¤	aLZN=
t:! ¤ #	Rc>:F
t:! ⏎ #	:I?cF
t:! ⏎ last	EM>:h
t:! ⏎ we're	aLFb4
t:! ⏎ your	8IU=[
t:# ! ⏎	ENAHd
t:# # #	2BF;r
t:# # .	=CMAc
t:# # :	MJP8Z
t:# # band	FNBMc
t:# # before	^MCa5
t:# # bill	8LGMl
t:# # freiburg	DIAEc
t:# # ft	a@9:E
t:# # issue	<MKOd
t:# # kč	eB<C=
t:# # m	@BF=a
t:# # on	fD29N
t:# # payable	bOMN>
t:# # r	6JUGX
t:# # tb	=KIOd
t:# # will	<KZNM
t:# # {x}	7BYA[
t:# # ¤	N94A[
t:# # ⏎	G:b.U
t:# % #	gI]G4
t:# % .	7JcFD
t:# % auf	?J5?k
t:# % fixed	?MWJN
t:# % from	GN<Ng
t:# % off	BD/8v
t:# % on	JGP?Y
t:# % penalty	IJAGa
t:# % rate	>OhM7
t:# % skonto	dMEK=
t:# % ⏎	ZBW:H
t:# . #	HMfD8
t:# . bis	<M8aM
t:# . could	>LGX^
t:# . date	2BO7i
t:# . due	eGE:B
t:# . free	ANCHc
t:# . if	aNI[:
t:# . it's	]N@HM
t:# . kindly	iMI@7
t:# . next	TD@>T
t:# . no	=K<Ai
t:# . pay	TE?;T
t:# . please	YI9c/
t:# . rate	u?6J,
t:# . teilbetrag	O9BDU
t:# . that	UN>E^
t:# . the	W[/4P
t:# . we	bA@:I
t:# . we'd	cNJI?
t:# . we'll	@AKKd
t:# . when	fFFE9
t:# . you	LH94]
t:# . your	5BR>c
t:# . ⏎	KJ8aO
t:# : #	T<YSC
t:# : {x}	FHIk9
t:# : ¤	^J?IF
t:# a #	GN>Kc
t:# a .	5JhD>
t:# a head	gK@=C
t:# a m	<Jd_4
t:# a month	>aa:H
t:# a week	[Y1:I
t:# a year	=LELd
t:# a ⏎	=IVUM
t:# abc #	5Ec>D
t:# aeaf #	pMHM0
t:# am .	BL:]Y
t:# am on	CBUaB
t:# am ⏎	<ETTM
t:# and #	DK7X[
t:# and must	@N?@c
t:# and we'll	R@<_D
t:# and you	]N6CN
t:# arriv on	7KFJi
t:# at the	UE:^E
t:# b #	DM@^K
t:# b .	QJiB6
t:# b :	:F;d>
t:# b exp	CLiG9
t:# b ⏎	EKN<_
t:# back by	6MI;l
t:# band c	KOCNa
t:# bill period	?MaKB
t:# bis #	6J;]V
t:# bite ⏎	aKMNA
t:# book before	?NKJa
t:# by close	aOMIC
t:# by {x}	%a=Xl
t:# c #	=MJ>b
t:# c .	ENaJA
t:# cad account	CLJNb
t:# can be	QMgG3
t:# cashier :	GNHDd
t:# clear on	=NNOd
t:# cm ⏎	9GABi
t:# come off	XJ?HR
t:# come out	^Z<K<
t:# cr ⏎	7KKAj
t:# current month	JJCLa
t:# d #	?EXDN
t:# date :	0J:C|
t:# date of	@NENf
t:# days .	aJ7Z9
t:# days :	cOIH?
t:# days after	JNV@W
t:# days ahead	PIa7K
t:# days and	>LaTL
t:# days from	@J_NG
t:# days left	EJaI@
t:# days so	UL:CT
t:# days which	eMGBC
t:# dc #	pMHM0
t:# delinquent after	aKIM?
t:# due date	|I92)
t:# due {x}	AGHFb
t:# e #	GJ@Ka
t:# each .	nLD?5
t:# each on	d>LM?
t:# each to	YLI@O
t:# eur .	U;8=W
t:# eur fällig	=LFGf
t:# eur ⏎	iV%,?
t:# euro .	ZE60T
t:# expir on	ENeO9
t:# f #	FOHNa
t:# fall on	aD?KE
t:# fk #	EM9Ji
t:# for #	H?>4i
t:# for the	aT)(N
t:# for your	M:8F^
t:# for ¤	6MGJj
t:# from the	J^F]8
t:# from you	sJ;D/
t:# from your	kNT@4
t:# ft ⏎	a@9:E
t:# g ⏎	CL;Dd
t:# goes out	a:>LE
t:# h #	C>EVV
t:# h .	<L?aF
t:# h ⏎	9E<:k
t:# has to	WMG>L
t:# hour of	=NKLd
t:# if it	aPLJ?
t:# if we	jNIJ7
t:# if you	/I;7u
t:# in #	jDDC;
t:# in credit	AJLMa
t:# instalment will	3aLNW
t:# interest ⏎	VNF=O
t:# is being	9KaGY
t:# is due	~54-.
t:# is paid	dL=KC
t:# is still	SO[B8
t:# is to	_K>9J
t:# is valid	JNiN7
t:# is ¤	fMHJ8
t:# issue date	OK?H[
t:# jeevan chhaya	?OELc
t:# k #	@K3@o
t:# k ⏎	GLDKa
t:# kg ⏎	<DXGQ
t:# km h	ALGFh
t:# kr .	NG>EU
t:# ksh #	hF<I;
t:# kwh on	BLBKa
t:# l mrs	JNBMb
t:# l ⏎	GNBMa
t:# last date	aK9f.
t:# leav your	fJBM:
t:# m ⏎	@C;@g
t:# mile ⏎	9C_9N
t:# minut each	EKAKb
t:# month and	IOaM@
t:# month commenc	3HaHF
t:# month ending	CIbK?
t:# month ⏎	5EZF]
t:# must be	]F2+P
t:# must reach	hOGD8
t:# n .	^D<BG
t:# nd dose	CFFAa
t:# nd installment	8INNi
t:# nd instalment	6INLj
t:# nd part	T>?AQ
t:# nd payment	GhNM/
t:# net #	kMAN6
t:# next bill	4MiJ9
t:# no later	bK=;F
t:# of #	fSK/=
t:# of your	W9I7Q
t:# of {x}	HOCOa
t:# off a	?L?Ff
t:# off when	HNENa
t:# on all	LM>Ld
t:# on each	cFHM@
t:# on or	Xa;]/
t:# on sat	:MHaI
t:# on the	_5E@Q
t:# on your	+V^Ac
t:# on {x}	a^DR<
t:# one way	ENAIc
t:# op {x}	R=HLP
t:# out of	d[DL4
t:# outstand .	cNIK>
t:# over #	<LOOd
t:# p #	=KEIh
t:# p per	;IdHN
t:# paid by	GN@Mc
t:# paid on	=OMNd
t:# paid with	>NKNd
t:# paid {x}	gL[K5
t:# pax s	DMFFi
t:# payable by	BJCGa
t:# payable in	;MMNa
t:# payable to	8LNPh
t:# payment of	rBLO/
t:# per person	@NHGf
t:# piece total	BIGKa
t:# pm .	DD5Gb
t:# pm to	IMGHa
t:# pm ⏎	1DbPJ
t:# r #	0HLKf
t:# rate #	WK2KY
t:# receiv on	8NNNi
t:# resort nanganallur	FLGHa
t:# runs from	KO@Na
t:# s .	@IJIc
t:# s ¤	nHBG2
t:# server #	BKKOb
t:# setzen wir	aFKMC
t:# shall be	7[CDb
t:# should be	gI9V4
t:# so the	KLP@V
t:# st dose	AGFaF
t:# st installment	kMNO7
t:# st payment	@iNM4
t:# statement date	;OFOg
t:# stop work	FMaLA
t:# t #	:HcJE
t:# t ⏎	9J?]R
t:# te betalen	mLLM2
t:# teruggaaf aan	=LMOc
t:# th ave	_L[E>
t:# th of	4bEHK
t:# th st	=NFOh
t:# that was	?ONMb
t:# this year	bL?AN
t:# ticket no	BM>Kf
t:# to #	7C%a_
t:# to be	i:,.C
t:# to pay	cZMJ9
t:# to the	lMIJ4
t:# to you	4NFNn
t:# to your	4GHDl
t:# total ¤	:MNMf
t:# toward premium	8MD=h
t:# uhr .	QL>ZI
t:# uhr statt	CJEHb
t:# uhr ⏎	INHFa
t:# up to	lM@C3
t:# usd due	dMNM=
t:# usd ¤	CLJNb
t:# visit of	EKAKb
t:# was paid	AONPa
t:# week #	GOHGb
t:# will be	KaR3H
t:# will go	PaCKD
t:# will leave	4>KNn
t:# with the	cEKGA
t:# within #	bK<DC
t:# x #	P<Q2X
t:# x r	lI>M5
t:# x ¤	2G_NP
t:# year .	>MaFN
t:# year to	?NVMN
t:# year {x}	JM7Ek
t:# year ⏎	<LXBT
t:# you :	iH;9A
t:# zusätzliche ip	CKMOb
t:# {x} #	TD1AV
t:# {x} march	AMGLe
t:# {x} to	LO@Mb
t:# {x} {x}	2G^=K
t:# {x} ¤	4J<Kq
t:# ¤ .	^H"%U
t:# ¤ am	X^AJ4
t:# ¤ au	NM?FV
t:# ¤ bitte	fKG<>
t:# ¤ fällig	eKGI=
t:# ¤ ist	aD?CG
t:# ¤ jeweil	bKEL?
t:# ¤ jusqu'au	iKFJ7
t:# ¤ le	a@?FB
t:# ¤ que	ALH@c
t:# ¤ sera	<a>Aa
t:# ¤ si	UFEa4
t:# ¤ vous	@LGKb
t:# ¤ wird	<QEI_
t:# ¤ zu	RK?AT
t:# ¤ ⏎	bf%"C
t:# ª parte	=LFIc
t:# ª rata	bLFG>
t:# ⏎ #	MWD/T
t:# ⏎ account	@_FLD
t:# ⏎ arrival	BJ9Ai
t:# ⏎ at	EOILa
t:# ⏎ autopay	>aIKB
t:# ⏎ bill	JK4Ka
t:# ⏎ bought	DKAMd
t:# ⏎ by	gA>3A
t:# ⏎ card	:DGOh
t:# ⏎ charg	3BGLo
t:# ⏎ check	=LCLg
t:# ⏎ clear	bLML?
t:# ⏎ clos	.I>aV
t:# ⏎ collect	;XDCZ
t:# ⏎ coverage	CKaIA
t:# ⏎ credit	DEJOa
t:# ⏎ dagteken	HKEHa
t:# ⏎ data	FLAIb
t:# ⏎ date	KA*Aj
t:# ⏎ dated	9JJMi
t:# ⏎ datum	ELFLa
t:# ⏎ dd	FKGHa
t:# ⏎ deadline	Q:AYJ
t:# ⏎ debit	RcAB2
t:# ⏎ delinquent	iI?K6
t:# ⏎ deposit	0HEIn
t:# ⏎ die	@NIMb
t:# ⏎ direct	2QIIa
t:# ⏎ discount	lLAM4
t:# ⏎ draft	iEDH9
t:# ⏎ due	TJ%IR
t:# ⏎ effective	:H9Lq
t:# ⏎ ending	=IHOf
t:# ⏎ exp	HKaI?
t:# ⏎ expect	9LEHg
t:# ⏎ expiration	EKeI<
t:# ⏎ expiry	EMgM9
t:# ⏎ fecha	WA>@Q
t:# ⏎ fee	iKGL6
t:# ⏎ file	@I?_G
t:# ⏎ final	hG]I0
t:# ⏎ first	WW:CH
t:# ⏎ for	?MYb9
t:# ⏎ from	DI:Mk
t:# ⏎ fund	MF[?G
t:# ⏎ good	;HZFM
t:# ⏎ gültig	HIcK?
t:# ⏎ in	QH^;D
t:# ⏎ invoice	aIDKC
t:# ⏎ issue	HNENa
t:# ⏎ it	@NBGd
t:# ⏎ kindly	fGHD>
t:# ⏎ last	Q8JYJ
t:# ⏎ left	LO9Cj
t:# ⏎ maturity	=IfC<
t:# ⏎ must	fNHA=
t:# ⏎ net	7AE>p
t:# ⏎ new	iEGH7
t:# ⏎ next	9Y/7g
t:# ⏎ not	lLO;0
t:# ⏎ on	VJ<GZ
t:# ⏎ only	DK;Gd
t:# ⏎ open	@L>Jg
t:# ⏎ order	SE@EY
t:# ⏎ paid	"D3I~
t:# ⏎ pay	nC9D<
t:# ⏎ payable	V<>?P
t:# ⏎ payment	LV<5W
t:# ⏎ period	6FYGP
t:# ⏎ periodo	>L:Io
t:# ⏎ please	lFZ5%
t:# ⏎ price	@LANb
t:# ⏎ print	HNGJa
t:# ⏎ read	IMGMa
t:# ⏎ receipt	FMGKb
t:# ⏎ renewal	ENaMA
t:# ⏎ return	GLE8i
t:# ⏎ schedul	P5BHZ
t:# ⏎ settle	eMHI<
t:# ⏎ statement	ELFKa
t:# ⏎ tenancy	KNBMa
t:# ⏎ term	LHd@F
t:# ⏎ the	E[E;Z
t:# ⏎ to	UDL3Q
t:# ⏎ transaction	BNMOa
t:# ⏎ uiterste	Q>@FS
t:# ⏎ use	;H[7Q
t:# ⏎ valid	2AA@e
t:# ⏎ we	d846K
t:# ⏎ we'd	QLI;X
t:# ⏎ we'll	%rE@O
t:# ⏎ we've	CMKNa
t:# ⏎ when	I?A?^
t:# ⏎ wij	BJFGa
t:# ⏎ withdrawal	iIAM8
t:# ⏎ you	BG3W_
t:# ⏎ zahlbar	gLBF7
t:# ⏎ zeitraum	INFNa
t:# ⏎ {x}	W:"=^
t:# ⏎ ¤	bDCJE
t:% # #	BNBKg
t:% # %	LNcN>
t:% fixed until	?MUJP
t:% off on	HNCJb
t:% off your	EMCOa
t:% off ⏎	FLAHa
t:% penalty added	:JBJh
t:% until {x}	^L@OM
t:. # #	4CZ;Z
t:. # .	UL<AW
t:. # :	QF69[
t:. # for	GCBBa
t:. # is	gLPG5
t:. # jeevan	?OELc
t:. # last	lMG86
t:. # of	[K[L<
t:. # shall	-aGHh
t:. # toward	3KBWa
t:. # {x}	BMAJf
t:. # ⏎	S;Y*M
t:. : #	?NJKe
t:. ab dem	BLFLa
t:. after that	9_aB>
t:. box #	EK@Gb
t:. c #	HMDIa
t:. can you	]Na96
t:. could i	gONH:
t:. could you	aJ:JG
t:. cut off	aKCEC
t:. das geld	RE<HV
t:. date amount	a>GHC
t:. end of	_J;L[
t:. expect it	5MEAj
t:. if it	NM=SR
t:. if we	GJ_a6
t:. if you	EHf[6
t:. if you're	gJ:I7
t:. ihr vertrag	HK3Ik
t:. it ends	ELhK8
t:. it expir	JNcJ<
t:. it is	ULN>P
t:. it runs	CNaL@
t:. it was	CNeFA
t:. it will	3<UCU
t:. it'll be	+d9ZJ
t:. kindly let	bOH?H
t:. last date	aMaE9
t:. last day	cKX?8
t:. let us	FN5iG
t:. merci de	hMED9
t:. next clean	?IHCb
t:. no .	8K_KG
t:. noth is	BN;Le
t:. p .	BL@Jd
t:. pay at	iNMG9
t:. pay by	eKEU.
t:. pay ¤	aOOOA
t:. period to	=KKMf
t:. please do	dN>H>
t:. please pay	lML@6
t:. please transfer	dMB??
t:. pringle born	IM@La
t:. rate #	iHCM8
t:. rs #	]H>DI
t:. sie sind	CN@Cc
t:. tell us	ENCg<
t:. that make	@GP<Y
t:. the arrangement	;OMNe
t:. the first	"b?Fa
t:. the insurer	;KfK=
t:. the last	FDaZ:
t:. the new	6H^@M
t:. the next	NH9<_
t:. the other	iMDE9
t:. the promotion	EM9Hg
t:. the ¤	<HC>h
t:. there is	aOJN?
t:. this is	MaCH?
t:. to avoid	6M;Eo
t:. update your	GF@Ea
t:. use it	EF_9J
t:. use them	CNe@<
t:. verhoeven geboren	EEACa
t:. we can	hO=A9
t:. we have	PBX]5
t:. we hold	_N@Y;
t:. we keep	_NZE9
t:. we must	cO@BG
t:. we receiv	=NNNd
t:. we will	O:FE]
t:. we'd be	bNLGB
t:. we'd like	?NH[R
t:. wir bitten	fHGC;
t:. wir zahlen	@LLNa
t:. wir überweisen	1EIKn
t:. would you	fNC>=
t:. you are	ONT=P
t:. you have	[L^H:
t:. you may	7KTA_
t:. you must	2LkK3
t:. you need	YL<NK
t:. you needn't	:M@Bi
t:. you owe	eNDA;
t:. you said	mK@I2
t:. you will	>HUHT
t:. you'll have	4HO?j
t:. you've been	MOCIa
t:. your #	DOkK6
t:. your bill	?OLNb
t:. your check	;KFDh
t:. your cover	HOlM4
t:. your is	=JaIJ
t:. your landlord	?MCCe
t:. your next	?;CCi
t:. your payment	gHDC:
t:. your will	=HQBV
t:. {x} #	FNhJ8
t:. {x} ⏎	@KNMZ
t:. ¤ #	gMF<@
t:. ⏎ a	8KGFk
t:. ⏎ agm	;LIEe
t:. ⏎ all	dMCC?
t:. ⏎ am	=I@Eg
t:. ⏎ annual	DMMAe
t:. ⏎ at	BOLMa
t:. ⏎ balance	BLJHa
t:. ⏎ bitte	@J?h9
t:. ⏎ bolletta	DMEIb
t:. ⏎ book	<NDAj
t:. ⏎ by	^Ia6G
t:. ⏎ call	AN;?k
t:. ⏎ can	YM@]7
t:. ⏎ concert	FME=f
t:. ⏎ date	[I,4a
t:. ⏎ dated	?IF=j
t:. ⏎ de	ZI;BL
t:. ⏎ die	LB98b
t:. ⏎ due	OJG7a
t:. ⏎ el	YI?BO
t:. ⏎ elle	@YaIB
t:. ⏎ fait	DLBBa
t:. ⏎ fee	@NJLc
t:. ⏎ first	R<:<W
t:. ⏎ free	LNDBb
t:. ⏎ from	8IEKn
t:. ⏎ half	8NKHj
t:. ⏎ het	9LFIh
t:. ⏎ i	XI<?N
t:. ⏎ if	XGSQ>
t:. ⏎ issu	GNHIa
t:. ⏎ join	GOHBa
t:. ⏎ kindly	aNGZ9
t:. ⏎ la	:Gf9A
t:. ⏎ las	FLDAa
t:. ⏎ last	@K5Va
t:. ⏎ le	ZLC;M
t:. ⏎ letter	ELGBa
t:. ⏎ mail	EJ=;f
t:. ⏎ menu	?MGaL
t:. ⏎ name	IPLa?
t:. ⏎ new	LMLEb
t:. ⏎ next	W?S"R
t:. ⏎ no	DNGDc
t:. ⏎ nomination	>NFK]
t:. ⏎ office	@NF9i
t:. ⏎ old	LO=Kc
t:. ⏎ on	VHa>?
t:. ⏎ open	HNE=f
t:. ⏎ order	>JFBi
t:. ⏎ pay	?MAFf
t:. ⏎ payment	6LLKj
t:. ⏎ period	NO=Md
t:. ⏎ send	YNDb5
t:. ⏎ sie	aLB@K
t:. ⏎ sign	BL=:j
t:. ⏎ the	iL@,J
t:. ⏎ this	dI2AG
t:. ⏎ to	BM=k8
t:. ⏎ use	EOGHa
t:. ⏎ vous	VK7a>
t:. ⏎ we	ba*JB
t:. ⏎ we'll	Fg5V@
t:. ⏎ we're	=JHDf
t:. ⏎ you	RG"X^
t:. ⏎ your	;>B.r
t:. ⏎ ¤	3CD=t
t:: # #	2<>2x
t:: # %	NG.=f
t:: # :	8K18w
t:: # a	>MW@P
t:: # am	KHlU3
t:: # by	[L@<L
t:: # cashier	HNIEb
t:: # days	dDYA0
t:: # eur	eC=BA
t:: # euro	aE>>J
t:: # hrs	9G^^?
t:: # month	ZCJ5S
t:: # on	KCT6Q
t:: # piece	BIGKa
t:: # pm	<F_GM
t:: # to	PO<Ka
t:: # uhr	EN>Cf
t:: # x	kI>M6
t:: # year	1ElC;
t:: # ¤	Pa"GR
t:: # ⏎	V3>KY
t:: approv ⏎	>HFHd
t:: avi katz	IKAEa
t:: b #	AOLOa
t:: c #	;L4Lr
t:: cs #	GMGIc
t:: date :	HNELa
t:: de #	FKAFd
t:: del {x}	aM=GF
t:: frame to	IMfK:
t:: from {x}	LNnM3
t:: h .	@M=8o
t:: invoice date	<OMOd
t:: it can	=M[CN
t:: john smith	FNDKa
t:: m .	EIaCD
t:: mr .	@EFKf
t:: on file	EIIKb
t:: our office	?NEDc
t:: ridzuan #	FKGHa
t:: rs #	]@EJL
t:: rs .	dNIE=
t:: s ¤	fNON;
t:: svp head	HOEMa
t:: the first	lMIL4
t:: the glas	EMGKa
t:: v #	HNIKa
t:: you have	LNN?W
t:: you pay	fLCH:
t:: {x} .	.C1Yg
t:: {x} and	CM@@d
t:: {x} bis	BIcDE
t:: {x} date	lKUC7
t:: {x} to	3JR<X
t:: {x} {x}	4F+=r
t:: {x} ⏎	L2XJI
t:: ¤ #	_UK2C
t:: ⏎ #	a@?DI
t:: ⏎ date	8NEMk
t:: ⏎ la	=LaFE
t:: ⏎ le	@M:Lj
t:: ⏎ su	?I_CH
t:: ⏎ ¤	a^DF9
t:? tell us	IO?cK
t:a # abc	=JXDN
t:a # zone	FNFGd
t:a # ⏎	?J<Hn
t:a . brandt	UI:A[
t:a . {x}	DNdI<
t:a . ⏎	<J[CM
t:a bursary of	8M]KS
t:a c #	@MIJb
t:a c xx	aWBJ>
t:a check by	cMBE<
t:a cheque for	4LKCm
t:a direct debit	D;MMd
t:a late fee	iMJK6
t:a m .	:J[_>
t:a month .	=FZ=X
t:a new deal	ALaHA
t:a partir del	DLABb
t:a photo of	?N=h:
t:a place in	BNEcA
t:a second payment	bKNN=
t:a vroom ⏎	DNBKc
t:a week ahead	CGDaG
t:a week ⏎	:K:Dm
t:a year and	FNaJA
t:a ¤ #	S:66a
t:aan m .	=LMOc
t:ab # ¤	?G8Kh
t:abc # {x}	<JjD8
t:abonará ante del	<KGFd
t:about {x} .	JOFc@
t:abrechnung der betriebskosten	JNBKb
t:abrechnungszeitraum : {x}	KO@Lc
t:abrechnungszeitraum {x} bis	HL>Ga
t:abschlag # ¤	CE>Ha
t:abschläge für #	bKEL?
t:academic year #	XE@HL
t:accident {x} used	CG;@d
t:account # #	AB>Li
t:account # ⏎	>OMOc
t:account . ⏎	B^[E=
t:account : #	@JCLh
t:account and when	<aKLC
t:account are as	AKLNb
t:account ending #	L;EL_
t:account for the	V@<IV
t:account number :	COKMc
t:account number ⏎	[KD?I
t:account on or	Y:DH]
t:account on {x}	D3GMh
t:account open {x}	@KFEc
t:account statement ⏎	GJ6Jk
t:account ¤ #	aGJCB
t:acct # #	@MHLf
t:ach deposit ¤	8KOOh
t:add it to	gMFD;
t:added to your	[8<?Q
t:addres : #	[J8BQ
t:admission of guilt	aNGFB
t:advice # ⏎	@IMN_
t:after christma wednesday	CMEIb
t:again at the	FOJHa
t:again from {x}	GMKCa
t:agreement come to	INcK=
t:agreement is made	BJ?Hg
t:agreement sign :	KL:Ge
t:agreement you sign	PL>KZ
t:air zone ⏎	JOCNa
t:altura ⏎ su	BKV>R
t:am . ⏎	BL:]Y
t:am to #	CL?^M
t:am {x} .	.D6Rf
t:am {x} ⏎	:Al<9
t:amende minorée #	dMIL?
t:amount due #	?II:c
t:amount due :	L]B-O
t:amount due by	RHI=S
t:amount due ¤	m;I:9
t:amount of ¤	4aNO[
t:amount paid on	=KKMf
t:amount to pay	aNIM@
t:amount will be	>LKJc
t:amount you owe	gMEH8
t:amount ¤ #	ULQ:M
t:amount ⏎ #	k9EH8
t:amount ⏎ {x}	ALLOc
t:an end on	4Ha>N
t:and # on	9K?Lk
t:and come to	MObL?
t:and ends on	FMaMB
t:and expir on	FOaN@
t:and has to	cOMM=
t:and is spent	aHHG>
t:and it will	BL?Ge
t:and let me	@OL^G
t:and no later	iNCC8
t:and open again	HNJAf
t:and ought to	BN@Gd
t:and reopen on	ENEHa
t:and return it	]OJQ=
t:and send back	HOKa@
t:and send it	<NBg<
t:and should be	WL69b
t:and the first	gABL?
t:and the last	aLVJ9
t:and when :	<aKLC
t:and will be	8I=Jn
t:and your card	C]?IQ
t:and your return	FOKAb
t:and {x} .	=H=Le
t:and {x} ⏎	@K;<j
t:and ¤ #	hIB<@
t:annual benefit statement	KKAFa
t:annual meet :	DJI>a
t:annual statement ⏎	KMBMa
t:ante del {x}	9HFaS
t:any allergi by	>OJaG
t:any sunday to	DOGBa
t:any time between	?NH@f
t:any time up	dN<M5
t:appointment with the	FKC7i
t:approv ¤ #	4HDHn
t:apt # ⏎	JNAKd
t:are # days	hMBG>
t:are as follow	AKLNb
t:are entitl to	?K?Jf
t:are invit to	KNEDa
t:are moving !	EM@Ge
t:are not fit	KOaL@
t:are off to	COKDc
t:are over on	ZNXJ?
t:are requir to	ULa?>
t:are to be	7L?Xf
t:are up on	SMmE3
t:are ¤ #	ZJA:P
t:arrangement to pay	;OMNe
t:arriv on {x}	@IXIO
t:arriv {x} #	LO9Cj
t:arrive à échéance	6F_=K
t:as agre with	Y]?MA
t:as far as	ANhG9
t:as follow .	AKLNb
t:as you like	EbVF9
t:ask for a	QK>g3
t:ask for the	bFC@E
t:ask us to	?NFcA
t:ask you to	YN^<6
t:asked for by	@NFBd
t:assur ¤ #	>KSMX
t:at # %	_IQ?G
t:at # .	>H4Ck
t:at # :	PJf<4
t:at # a	HO@W^
t:at # am	[IP4J
t:at # on	.J:?u
t:at # pm	QH@VO
t:at # ⏎	JL=Cf
t:at any shop	ZL>FS
t:at close of	:K^JK
t:at least #	6M_=^
t:at midnight on	.HbGF
t:at noon on	_FJ4J
t:at number #	>OQFW
t:at the back	>MHXU
t:at the christma	8LJJh
t:at the corn	DNJIa
t:at the counter	_MPZ5
t:at the desk	ND=8a
t:at the latest	hH?2A
t:at the new	T]EH@
t:at the office	?MEYV
t:at the old	cMLL=
t:at the open	TKD;T
t:at train on	EMGDb
t:at your addres	BK_@K
t:at your home	TN@L[
t:at your request	=KAFg
t:at ¤ #	dI;FB
t:au plus tard	S>JKQ
t:auf ihr konto	;E??j
t:aura lieu le	@LF]I
t:auszahlung im jahr	AJLIa
t:automatic top up	:a:JM
t:automatically to your	AIKNa
t:autopay mandate for	=BSLa
t:avant le {x}	IJD?_
t:avise ante del	=LBe;
t:award a bursary	8M]KS
t:b # #	VG>GW
t:b # ⏎	?K=Hi
t:b a #	FLFIa
t:b f ¤	>KLMc
t:b ¤ #	eLHB@
t:baby is due	7HCT^
t:back . ⏎	=MCCj
t:back on your	OH<<X
t:back to us	;OAaM
t:back to you	*J><x
t:back to your	;MCDg
t:baggage : #	BIGKa
t:balance # ⏎	JF,Es
t:balance : ¤	6EXAb
t:balance as of	DKIOa
t:balance brought forward	ELKJa
t:balance due ¤	ODJ<T
t:balance in three	AIKNa
t:balance ¤ #	;+PNf
t:band c ⏎	KOCNa
t:bank account by	7CG<o
t:bank on or	a8CGM
t:bank said no	fJDD;
t:bank will be	^=:a;
t:barcode on the	;OJLg
t:based on your	LN>Kc
t:bd # #	NN;Of
t:be able to	NLZ7J
t:be asked for	a??a:
t:be at the	>MEKe
t:be automatically deduct	3fNNA
t:be back on	ENCDd
t:be back with	@NFaL
t:be charg on	8b>II
t:be charg to	JgVA9
t:be clos for	@M9Jg
t:be collect from	FHFFc
t:be collect on	:aELI
t:be credit to	ZC?>S
t:be debit on	T17Gb
t:be done by	OK1[Q
t:be draft on	?MKNc
t:be finish by	=K.?p
t:be given to	VLA^9
t:be grateful for	bMKD@
t:be grateful to	cOKG@
t:be hand in	VMCb1
t:be in by	UK6.[
t:be in our	mMFC5
t:be in the	eK?1J
t:be in your	8?R8e
t:be includ in	7ABLo
t:be lodg at	aJ[55
t:be lodg by	?MBi5
t:be lodg with	]M>S8
t:be made in	@LFS]
t:be off for	MOAKb
t:be on the	GJ=e8
t:be out by	>La:I
t:be out of	6DS;_
t:be paid by	JDH5]
t:be paid in	sMFI-
t:be paid on	fD/FD
t:be paid to	PH@GX
t:be paid until	kL5I6
t:be paid with	>NLMc
t:be paid within	jNGF8
t:be paid ⏎	6ENMj
t:be post to	=J[7Z
t:be produc on	CLINa
t:be receiv by	gM?P3
t:be releas on	DLCEc
t:be renew .	_KSG=
t:be return by	GMEa>
t:be return to	@KKEb
t:be settl by	dNDE=
t:be shut on	@LCNc
t:be shut to	DN@Ff
t:be start from	FNEGd
t:be taken by	9CLaW
t:be taken off	]aEU8
t:be taken on	YXEF@
t:be used for	9GRIX
t:be used until	EMkD4
t:be used up	?NX>R
t:be with me	dONEC
t:be with the	4I=bR
t:be with us	dK:9E
t:be with you	.H8;v
t:beca de estudio	AHHIa
t:been award a	;MMNa
t:been paid .	^O?GF
t:been told to	RMJ@S
t:before # pm	bMHZ7
t:before the agm	aJ>TC
t:before then .	<I@Ag
t:before you leave	WK^@@
t:before {x} .	/HPHe
t:before {x} ⏎	MG[=I
t:begin : {x}	>LQ@T
t:begin {x} .	[J=a6
t:bei zahlung bis	cMHL?
t:beitrag # ¤	R@=JX
t:beitrag von #	J?MNZ
t:benefit ¤ #	=EINf
t:bescheid über einkommensteuer	FMHKa
t:besprochen dürfen sie	aMNO?
t:beste mevrouw de	=aFHH
t:bestellen sie bis	EMDEa
t:betalen door m	eMNO;
t:betalplan för signe	hIJJ5
t:betrag bis spätesten	GJHGa
t:betrag von #	d?IHA
t:betriebskosten ⏎ zeitraum	JNBKb
t:between # and	@LCGg
t:between {x} and	>JL?d
t:bien reçu votre	FH>Hb
t:big day on	DOE>f
t:bill : #	COFJd
t:bill date :	RG2@]
t:bill date date	aGCHA
t:bill date {x}	fJ;@D
t:bill for your	BOMOa
t:bill is ready	>NFNb
t:bill is ¤	dDGD?
t:bill no #	>MJAi
t:bill no .	1MBLs
t:bill no :	CMGMb
t:bill period :	FN7Mn
t:bill period {x}	[>aG=
t:bill to make	;OJLg
t:bill to your	m@EO3
t:bill ¤ #	P=GaH
t:bill ⏎ for	FMCMd
t:birth : {x}	LN>Je
t:bis # :	DMILa
t:bis zu #	>J?Hd
t:bis zum {x}	EJ>]J
t:bis {x} ⏎	@CTA[
t:bite # :	aKMNA
t:bite : ⏎	bJMN?
t:bite ⏎ bite	aKMNA
t:bitte bis zum	aK>T5
t:bitte zahlen sie	aIAHD
t:bitte überweisen sie	nHF<9
t:bolletta n .	CM?Lf
t:bond matur on	?LNXR
t:bond of ¤	DMICb
t:book by midnight	FMCFd
t:book for {x}	_MEZ<
t:born : {x}	JNDGd
t:born {x} ⏎	=E5[U
t:bought {x} ⏎	?Jj=8
t:brackley pension ⏎	6KOOj
t:bring it on	7KD^Q
t:bring the account	eOKF;
t:bristol bs #	@MTLR
t:brought forward #	ELKJa
t:bs # #	@MTLR
t:buchbar nur noch	GNEKa
t:buchen ab :	3gGF<
t:buchen wir am	e@GN;
t:bursary academic year	+JGLt
t:bursary of ¤	;MMNa
t:busines check ¤	AKLOc
t:buy now pay	?M>Je
t:by # :	aODIC
t:by # am	3IRg;
t:by # pm	YI3^;
t:by bank transfer	;I>Ch
t:by card on	CL@Mf
t:by close of	[I9FM
t:by direct debit	,a?9[
t:by friday {x}	9LA?l
t:by half term	aLF>L
t:by midnight on	cMLO=
t:by noon on	?I[KQ
t:by the board	?MMGc
t:by the council	FLDFa
t:by the parti	BNFJa
t:by the registry	ULK=U
t:by us until	<MJ;a
t:by you on	sJAB-
t:by you ⏎	aE6EO
t:by {x} .	"MIMr
t:by {x} ;	SLA4]
t:by {x} ?	;MKAd
t:by {x} and	XH8MS
t:by {x} or	VJ?NM
t:by {x} please	=KGDg
t:by {x} so	5LHGj
t:by {x} ⏎	#@E@z
t:by ¤ #	?JCGg
t:c # #	ZG/EO
t:c # ⏎	HLCFb
t:c xx #	aWBJ>
t:c ⏎ period	KOCNa
t:cad account :	CLJNb
t:came in on	5LDIo
t:can be collect	@HG>g
t:can be paid	iL8J9
t:can be put	7NX^B
t:can be seen	BKEBb
t:can be spent	@NPBW
t:can be used	-@W5Z
t:can hold it	dNIC:
t:can i have	fNKC:
t:can spend it	@NSg4
t:can still be	@MMUN
t:can't make it	SM?W>
t:card again on	^E=GK
t:card in three	>OFOd
t:card on file	Y[@I=
t:card on {x}	BHX;W
t:card valid until	NNfM:
t:card will be	^a;I>
t:card you paid	CNBIc
t:card ¤ #	4CU>^
t:cargará en su	VW<CF
t:carol by candlelight	DLA=e
t:carry on baggage	BIGKa
t:cash or card	^J@=N
t:cash ⏎ receipt	DKGGa
t:cease to be	=LjD6
t:certificate for the	@JRGS
t:certificate for your	EIaIB
t:certificate is in	NNfM9
t:certify that the	?LZFV
t:charg # ⏎	g9D?=
t:charg automatically to	AIKNa
t:charg for the	=IEJe
t:charg paid owing	@IMOc
t:charg to your	7aV@H
t:charg ¤ #	MeAB9
t:charge . ⏎	=L9Dk
t:charge for the	hJEa.
t:charge of #	ZH>BR
t:charge up to	=O_Y9
t:charge ¤ #	AdBBI
t:check account are	AKLNb
t:check by {x}	dOIJ;
t:check out room	CIBDg
t:check up is	;H8eG
t:check will be	9IAHk
t:check ¤ #	9GINj
t:cheque account on	XaJN;
t:cheque no .	=NEMg
t:chf # ⏎	XK=DQ
t:chose to pay	aNNO@
t:claim : #	EM>Jg
t:clear by {x}	CODLc
t:clear ¤ #	YJ?DW
t:client # #	UM<MV
t:clos : #	?NCCn
t:clos balance on	<LKOf
t:clos balance ¤	;LKNf
t:clos from {x}	JNDEb
t:clos on {x}	?OGaM
t:clos the book	iNEA7
t:close of busines	REQ@P
t:co # #	V=Y>I
t:coburg vic #	<OIOf
t:collect it by	9@AaY
t:collect ¤ #	Qa?LD
t:collection plann for	BDKJc
t:come down on	>M>Mf
t:come in on	=NHHe
t:come off on	:MaHP
t:come off the	7Ej>=
t:come off your	bE9AH
t:come out of	Ne:G:
t:come out on	aEJ@D
t:come to a	8IZ8Q
t:come to an	<IRAV
t:come to its	6G]9J
t:come to ¤	AIKDc
t:commenc on {x}	ANhM8
t:complémentaire # ⏎	3HKLm
t:confirm that the	=MKFa
t:connection # is	^J?LG
t:content will be	BNMOa
t:contract end date	>FcI?
t:contract for your	ALlK4
t:contract with the	DK=Kd
t:convenu nous vous	8KLMh
t:convenu vous réglez	bMMN>
t:cost . this	<aKLC
t:cost : ¤	7^JMX
t:cost ¤ #	S>N7S
t:cotisation provisionnell #	jIKL7
t:could i have	hNMH9
t:could not be	?NBNg
t:council tax #	mGCM8
t:coupon so that	eOHH:
t:course of physiotherapy	@LH<h
t:cover : frame	IMfK:
t:cover start :	LN9Ji
t:cover you until	EN8Hh
t:credit note #	6MKJj
t:credit to the	hOFE:
t:credit to your	=BGHg
t:credit ¤ #	[?@NW
t:crouch {x} mrs	KL?Ld
t:cs # date	@KCHe
t:cs # ⏎	?KADk
t:current month :	@JCLh
t:customer bill for	BOMOa
t:customer no .	^N>LG
t:d # ⏎	?JHE]
t:d . pringle	IM@La
t:d o b	BJ3Hk
t:da versare entro	VI@BV
t:dagteken {x} ⏎	HOHKa
t:das jahr #	aIJJ=
t:date : {x}	IBT>S
t:date : ⏎	7K]HM
t:date amount ⏎	m[CC.
t:date and time	HOIHa
t:date date due	aGCHA
t:date description charg	CEMNb
t:date due :	pNIG1
t:date due page	aGCHA
t:date filed :	ELDEd
t:date for payment	lFCC5
t:date for the	SKE^@
t:date issu :	JNEMa
t:date limite de	bJCH?
t:date of birth	CK7Ew
t:date of commencement	CM4Jn
t:date of examination	GNDGc
t:date of expiration	>HTER
t:date of expiry	6D{B'
t:date of hire	FNCLd
t:date of issue	ZA7:Z
t:date of maturity	5KXEP
t:date of offence	ANFMc
t:date of registration	=L4Ko
t:date of service	@M;Jm
t:date of statement	BNILb
t:date of this	7KaAJ
t:date of your	<K@Ai
t:date off on	DODMd
t:date s :	:JZFM
t:date without fine	aNJI@
t:date {x} to	EOCOb
t:date {x} ⏎	a6KOD
t:date ⏎ {x}	dJaN1
t:dated as of	GMAKg
t:dated chequ for	cOOX8
t:dated due amount	=MLOe
t:dated {x} .	TJ;?a
t:datum eerste toelat	ELBDe
t:day . ⏎	[L=UH
t:day for payment	KD?=a
t:day for the	cLF9G
t:day in the	=NADg
t:day new day	AGF;h
t:day of school	ENAIb
t:day of travel	=K_EI
t:day to pay	UKE>N
t:day up to	ZM@CT
t:day with us	7JP4a
t:day work :	IL3En
t:day {x} ⏎	2FO.^
t:day ⏎ fri	GKL=d
t:days . ⏎	]NVV9
t:days : #	7KZKY
t:days of grace	bIFC8
t:dc # aeaf	pMHM0
t:de # ¤	MF"-_
t:de cargo :	GZ?=Q
t:de estudio concedida	AHHIa
t:de facturación :	BMBHe
t:de nacimiento :	AJ@<k
t:de nous faire	cJGDA
t:de pago :	Xa79A
t:de que su	@L_HE
t:de validité :	=Hf==
t:de wit ⏎	DBI@^
t:de ¤ #	mK=K6
t:dear customer bill	BOMOa
t:dear customer your	=G]KH
t:dear famili ⏎	DNILb
t:dear julie parfitt	LL=Me
t:dear member ⏎	@K[IP
t:dear mr vashti	fEIJ:
t:dear parent and	DNGb@
t:debit . we	BGNLc
t:debit order runs	8bCCF
t:deduct from your	[kDL/
t:deduction date amount	kHNN5
t:del # al	6L;aF
t:del {x} .	;H>5m
t:del {x} al	ZIM4M
t:den beitrag von	J?MNZ
t:den eingang ihrer	KK?Ja
t:deposit : ¤	hGEC;
t:deposit of #	1NB@p
t:deposit of ¤	YG@BL
t:deposit receiv ¤	aNOLB
t:deposit to your	AKLNb
t:deposit ¤ #	]@CEH
t:der betrag bis	dKID=
t:der betrag wird	1aGJM
t:der betriebskosten ⏎	JNBKb
t:der klasse #	AH9[Q
t:dermot ⏎ lovely	JOJe;
t:description charg payment	DEONa
t:di gennaio #	BMDIb
t:di matteo ferri	cCIG?
t:die hauptuntersuchung ist	?JaAC
t:die lebensmonate #	DMILa
t:direct debit .	T>@C]
t:direct debit :	=RLGV
t:direct debit from	L@LM^
t:direct debit of	9=JMm
t:direct debit on	8TK=^
t:dividend of #	8NKFh
t:do not have	6N=Ak
t:do so before	ZNBT?
t:dob {x} ⏎	=@N8c
t:doc no .	BNDKe
t:don't have to	8N@Cj
t:door m .	eMNO;
t:draft on {x}	BNLNa
t:draw is on	;MC^L
t:drei teilen bekommen	;MMMe
t:drei teilen überweisen	dMNN<
t:drop off your	BMaLC
t:du {x} ⏎	]J]?9
t:due # ⏎	DEB6b
t:due : ¤	H]C0R
t:due amount ⏎	=MLOe
t:due back by	@OMDa
t:due by {x}	>MFKg
t:due date :	m;&Y1
t:due date amount	aHNN@
t:due date of	6L@?n
t:due date {x}	/=.Xq
t:due for renewal	8Fa<L
t:due in the	@NJTZ
t:due in your	2HF=o
t:due no later	DM_:T
t:due on {x}	ZLF^@
t:due page #	aGCHA
t:due to be	=L5<l
t:due to you	*F;7y
t:due {x} .	.DBBs
t:due ¤ #	XO9/O
t:dürfen sie die	aMNO?
t:e . by	bNGK@
t:e . until	4GUJa
t:e f .	XF9DT
t:each . ⏎	cNHE>
t:each of these	cFHM@
t:ee ee ee	?IEGb
t:eerste toelat :	ELBDe
t:effect from {x}	IODLa
t:effective date :	4GGBh
t:effective {x} to	MNlL3
t:effective {x} ⏎	EEg<<
t:ein . ⏎	DKIEc
t:eine rückzahlung von	;MMMe
t:eine umlage von	dMNN<
t:eingang ihrer kündigung	KK?Ja
t:el recibo de	BI?Dd
t:el {x} .	7L8Dj
t:el {x} y	SL3?]
t:el {x} ⏎	WET6I
t:electoral roll :	HJCBd
t:en la cuenta	XMG?N
t:en su cuenta	QX<@L
t:enclos coupon so	bOKJ>
t:end date :	5F_EF
t:end of january	gODK9
t:end of the	bK:EP
t:end on {x}	8MfA?
t:endet somit am	6G_@M
t:ending # is	GMbN?
t:ending # on	ZV1HI
t:ending # will	<STNQ
t:ending # ⏎	JNaM@
t:ending charg paid	@IMOc
t:ends at #	=Le;C
t:ends on {x}	_B><M
t:ends with the	CMiK7
t:ends {x} ⏎	c<FGJ
t:entro il {x}	TG:8]
t:erhalten für die	DMILa
t:est valable jusqu'au	GLdE=
t:estimat tax voucher	cMGF>
t:estratto conto ⏎	:DMLh
t:están pagado en	=MMMc
t:eur . ⏎	^I<DI
t:eur fällig am	=LFGf
t:euro . ⏎	NI;NX
t:expect it in	;MDCf
t:expir end of	HNaN>
t:expir on the	DOiL8
t:expir on {x}	GN9Lg
t:expiration date :	?FgE<
t:expiration date d'expiration	?HKE[
t:expiry date :	>GeE>
t:expres check out	GKGHa
t:f # :	aJ[D:
t:f # ⏎	GNHMa
t:f ¤ #	<JLLe
t:factura # #	;J@Gk
t:facturación : del	FOFKa
t:factuur # #	>GCGg
t:fahrzeug : kombi	D@Q=U
t:fall away on	2LaLQ
t:fall due on	oI:@5
t:fall to be	gNZI1
t:fattura n .	?NELd
t:fecha de cargo	UW>:I
t:fecha de emisión	?FA@c
t:fecha de la	9MDGk
t:fecha de nacimiento	@I?;l
t:fee must be	hME@:
t:fee r #	9LVHb
t:fee ¤ #	K>R=V
t:fees are payable	aNMM?
t:fees for mila	aJMN@
t:fees ¤ #	cKLH>
t:fest . wir	@IMNa
t:fiesta first register	IN=Mf
t:file form #	VNF=O
t:file your return	7JDVX
t:fill in the	GOJd=
t:final balance ¤	L@CEa
t:final date for	_KBa9
t:final payment ¤	>aMOT
t:finanzreport nr .	EJDLb
t:fine of ¤	hOHL9
t:fine ¤ #	BJJKa
t:finish on {x}	ba5L;
t:finish up on	<MTET
t:fire station on	BK8>j
t:first aid certificate	@Jb@@
t:first check cover	ALDMe
t:first day {x}	9KV<P
t:first dose given	FLJ@b
t:first payment :	fGON;
t:first payment on	gJOL;
t:first time on	QZ<IP
t:first ¤ #	[X<HD
t:fitt ¤ #	<MH?e
t:five year .	CMeC:
t:fixed rate on	FKfN<
t:flat # #	BM>Li
t:food hygiene certificate	JNaJA
t:for # #	aNaM7
t:for # days	,IN@e
t:for # month	,@h@N
t:for # on	;KAaG
t:for # to	aOE>C
t:for # year	?MDEc
t:for # ⏎	@N;Fi
t:for a fixed	JMcK>
t:for a free	AJ;Ij
t:for a new	DMA<h
t:for a review	9MCk8
t:for a term	?NRFa
t:for a year	BMhH;
t:for another year	EM:Ei
t:for anyone who	AKHDc
t:for edie born	INJIa
t:for good on	cDE;I
t:for it .	8NHZY
t:for it by	GIE5b
t:for it on	Z]BE@
t:for jury service	MOBAe
t:for one year	;LdHA
t:for over #	IOIBa
t:for payment :	gDA?A
t:for payment by	AMLHb
t:for renewal on	9Ea<L
t:for six month	?NZ@T
t:for the final	<_HLG
t:for the first	RU7[H
t:for the flat	NJ=aG
t:for the fridge	FKEaB
t:for the full	bLDDB
t:for the month	BJDEb
t:for the period	8HJCa
t:for the price	?K3Bq
t:for the roof	kLKN6
t:for the spring	aLLHA
t:for the tax	=NGKe
t:for the time	>NcIC
t:for the winter	@M@Jd
t:for the year	^AC5Q
t:for this month	TK>JS
t:for three year	5JeCK
t:for twelve month	LObK>
t:for two year	8JrA/
t:for which you	=NdHA
t:for year #	@N=Lh
t:for you .	;JFAf
t:for you ?	>IWRB
t:for you on	6M>cN
t:for you to	ZI:ZG
t:for you until	aK]Y(
t:for you ⏎	>IF^K
t:for your favourite	?GJAa
t:for your flat	ZLaJ7
t:for your house	@MUGP
t:for your payment	ALOPa
t:for {x} and	dK?N=
t:for {x} to	6K:ZZ
t:for ¤ #	6."Ow
t:ford fiesta first	IN=Mf
t:form # by	VNF=O
t:form # interest	VNF=O
t:frai de #	:MJIg
t:free # gb	9Hn<3
t:free . ⏎	KODMa
t:free of charge	=HIXS
t:fri {x} .	=KIN_
t:fri {x} mon	GIG>g
t:friday {x} .	8JA=m
t:friday {x} monday	HMHFb
t:friend of the	<CXAN
t:from # :	:KH?a
t:from # am	8H;Gk
t:from # pm	AM<VX
t:from # to	=L@g=
t:from r #	>MCCh
t:from to ⏎	GLaJA
t:from us on	aI;HD
t:from us through	@LVFS
t:from you by	oGN^"
t:from you on	aH>GG
t:from your account	aU<F<
t:from your bank	LeHC?
t:from your card	h*5HG
t:from {x} #	HMq;/
t:from {x} .	bD<JH
t:from {x} and	=Ja<Q
t:from {x} finish	BNAHb
t:from {x} so	aMUG@
t:from {x} till	HO;Ng
t:from {x} until	7HNYP
t:from {x} ⏎	a=Z&E
t:from ¤ #	#?N;o
t:full . ⏎	>OMNd
t:fund ¤ #	bCGCA
t:fälligkeit grundsteuer müll	aIKIA
t:für # :	bKEL?
t:für # setzen	aFKMC
t:für das jahr	fAFI9
t:für die lebensmonate	DMILa
t:galette des rois	FNJGa
t:gas safety check	KN;Hh
t:gave on {x}	KO?Kb
t:geb . {x}	GMDFe
t:gesamt # ¤	dEIK>
t:get it to	]M@R9
t:get one free	FM;Ge
t:get to us	VOFT;
t:get ¤ #	QF;=[
t:gimnasio altura ⏎	BKV>R
t:give again from	DMJCb
t:give you ¤	;M@Gi
t:given : {x}	ENDEa
t:go off on	dI;LB
t:go out on	OF4<]
t:go to your	;EEAi
t:goes back to	=NDCg
t:goes on until	8MVEU
t:goes out on	cI-HE
t:goes up by	ANGNc
t:good for #	<M:Kh
t:good sold are	HNDBc
t:good up to	9DU@U
t:got your ¤	=IKOe
t:grade # ⏎	@ME]I
t:grant for the	JNdM=
t:grant to you	FOeL<
t:grave is paid	bONP>
t:ground rent of	aNKOB
t:grundsteuer müll summe	aIKIA
t:gst ¤ #	ANCNc
t:guarante up to	>LaME
t:guarantee on your	?FqI0
t:guten tag frau	EL4Hl
t:guthaben # ¤	5GAHk
t:guthaben von #	4IFKk
t:gültig vom {x}	ILaJA
t:h # m	DNALf
t:h # ⏎	:J?aM
t:half of the	ZF;3T
t:half price on	>K?Hf
t:hall on {x}	ZOG?X
t:hand in at	@O=fI
t:hand over {x}	EMF>b
t:has been cancell	CN=Lf
t:has been extend	CLfD;
t:has been made	MPIaC
t:has been put	EMAMd
t:has been receiv	bKA6G
t:has been told	=MET^
t:has been withdrawn	FOCJa
t:has not been	kNCE5
t:has promis us	9MGBf
t:has to be	nDAa%
t:has to pay	7NFHh
t:hasta el {x}	KFS@S
t:have been due	>OLIa
t:have effect on	FMaCE
t:have it by	?I+Sa
t:have left the	;Ng;<
t:have not been	?NELe
t:have the #	EK=Ac
t:have the money	BME=d
t:have to be	PMkI-
t:have to pay	aL57S
t:have your #	^N?>Q
t:have your check	iOGD7
t:have your cheque	cMH@D
t:have your payment	gNIK<
t:head of strategy	HOEMa
t:health form to	DOJb?
t:hear from us	aJ:>H
t:hear from you	;K5eN
t:heard from you	5MhB=
t:hello dermot ⏎	JOJe;
t:here's what we	HaOL?
t:hereby certify that	CNINa
t:het openstaande bedrag	RIF?U
t:hiermit bestätigen wir	KKAIa
t:hire ¤ #	cD:EP
t:ho # #	HNaLA
t:hold it until	RL7SR
t:hold with us	DMeG;
t:holder : you	INhJ8
t:hour . ⏎	@ZK?X
t:house ⏎ the	aM?CF
t:i e .	V_VA5
t:i got your	AKE>d
t:i have it	aONK<
t:i owe you	=NLKb
t:i'd like it	jM>>9
t:id # ⏎	WFD?R
t:id : #	EMDKe
t:id : de	FKAFd
t:id no .	INCKa
t:if it could	gMA?<
t:if it is	bLYD6
t:if the ¤	sOMF-
t:if this is	jMHE7
t:if this isn't	TJC>S
t:if we don't	9KY^F
t:if we haven't	[I^6?
t:if we receive	aNNN@
t:if you book	6KB;m
t:if you can't	>N<i=
t:if you do	JM9aU
t:if you have	:LWSV
t:if you haven't	;M[NP
t:if you order	=L5:o
t:if you pay	fMHB:
t:if you ring	AOMHa
t:if you sign	DOH@e
t:if you think	HOGe;
t:if you want	8NbP<
t:if you'd rather	TO^C:
t:if you're out	jJ?<:
t:if ¤ #	ZL:<Q
t:ihnen # ¤	3KFLk
t:ihr konto überwiesen	BGHCc
t:ihr krankengeld steht	@IMNa
t:ihr vertrag läuft	LMBNa
t:ihre abschläge für	bKEL?
t:ihrer kündigung vom	KK?Ja
t:il tuo abbonamento	=GV;S
t:il {x} ⏎	ND7<a
t:im jahr #	AJLIa
t:in # bite	aKMNA
t:in # payment	gIMO:
t:in . ⏎	aLB=H
t:in : {x}	JN4@n
t:in a #	FNDFf
t:in advance ⏎	dM>IA
t:in at the	aO=GT
t:in by the	aNDBC
t:in by {x}	OK=7a
t:in force until	CKS?S
t:in force up	<LTBS
t:in from #	DN@g@
t:in full by	lKBA:
t:in full on	EE@Ge
t:in höhe von	YG?>P
t:in office until	JOE=f
t:in one go	gH>@=
t:in order until	BJc=@
t:in our account	cONM>
t:in respect of	?O[ML
t:in teilen begleichen	aMNO?
t:in the ballot	?LHKa
t:in the draw	DOJMa
t:in the hall	HNF:g
t:in the hut	bNHC@
t:in the last	WJ8CT
t:in the library	JPN?c
t:in the mail	7MF=j
t:in the post	7LD?m
t:in the shop	aM:QP
t:in the tin	]NLW8
t:in the week	:LI=p
t:in the year	ENBIb
t:in three lump	>OFOd
t:in time we	8OGJh
t:in use until	HN=Be
t:in witnes whereof	CMFGb
t:in writ by	1J]JQ
t:in your account	&A;=|
t:in your area	KNHAb
t:in your bank	(<;5z
t:in your case	RKT?O
t:in your name	ALia5
t:in your road	KM;Ke
t:in {x} ⏎	DJ3<l
t:indemnison de #	8KLMh
t:informamo de que	@L_HE
t:inkomstenbelast # te	eMNO;
t:inkomstenbelast # teruggaaf	=LMOc
t:installment charg automatically	AIKNa
t:installment of ¤	eJBN@
t:installment ¤ #	f=@KB
t:instalment # ¤	]aNN0
t:instalment due date	aHNN@
t:instalment of ¤	M8GKY
t:instalment will be	)ZCDd
t:instead of {x}	UN<JX
t:interest # %	bJVK8
t:interest certificate for	FN7Li
t:interest rate #	aNaN8
t:interest rate on	:JTKV
t:interest ⏎ file	VNF=O
t:into your account	+C@]c
t:into your bank	@HKAc
t:inv # ⏎	[FF?I
t:inv no :	BMDHj
t:invoice # #	;MDGk
t:invoice # due	3MKAn
t:invoice # ⏎	D@=7b
t:invoice date :	cF?<D
t:invoice date {x}	aNLE?
t:invoice dated due	?MMOc
t:invoice no .	FOIMa
t:invoice no :	.KHJx
t:invoice number #	oKAK2
t:invoice ⏎ date	CLFIe
t:ip # server	BKKOb
t:is # .	aKF6I
t:is about to	FMbDA
t:is book for	QC2/f
t:is clear by	hMBF:
t:is clos on	8I98n
t:is coming to	@LNC[
t:is done on	>IaDF
t:is due .	;M]e:
t:is due at	_KG=F
t:is due back	<L@aK
t:is due by	7bZV4
t:is due for	@HQAU
t:is due on	Q2.dL
t:is due to	3Ie;P
t:is effective from	HK>Nc
t:is enclos .	]K:FW
t:is expir on	KNdO<
t:is fixed for	GOFIa
t:is for a	HLcG<
t:is for one	>LbKC
t:is for the	?NZKQ
t:is free for	=L:7m
t:is going to	?MNL[
t:is good for	@NtG.
t:is here .	VM<VL
t:is in force	?JS@S
t:is in place	@MSGR
t:is made on	ZJ=IO
t:is need before	YN<KV
t:is not a	?J>9h
t:is noth to	=MKIe
t:is now clos	8MF?j
t:is now due	aLJK@
t:is now on	?MIMa
t:is on its	>GA@h
t:is on {x}	HH<QX
t:is open until	>MG^J
t:is over on	N/Y=K
t:is owed to	bKEDB
t:is paid by	kK;L:
t:is paid in	cOLO>
t:is paid up	DOdM<
t:is payable to	bNGJA
t:is ready .	8^Cc<
t:is schedul for	aCCJG
t:is spent on	^FWE6
t:is still unpaid	dNFJ;
t:is to be	~E,-*
t:is to say	aNWH?
t:is up on	"<l6B
t:is valid only	?NQ@U
t:is valid till	=NhM:
t:is what will	<aKLC
t:is your to	XL]C9
t:is your until	:MlI5
t:is {x} .	9KCHc
t:is {x} and	dLF@A
t:is ¤ #	h-*/I
t:isn't here by	bOHAC
t:issu : {x}	aG7PA
t:issu {x} expiry	NO:Oe
t:issu {x} ⏎	fEQ9C
t:issue date :	CM@Lh
t:issue date de	<G=Cf
t:issue date {x}	aIUB>
t:issue {x} ⏎	WH[A?
t:ist am {x}	9LVAY
t:ist bis zum	GLO_@
t:it . ⏎	GL78f
t:it at the	bOMEA
t:it before we	aMBC@
t:it by {x}	<JFBh
t:it can be	4Kh8F
t:it could be	gMA?<
t:it ends on	JMgN9
t:it expir on	JNcJ<
t:it finish on	IL5Jj
t:it has to	POM9W
t:it in the	SN@X=
t:it in your	3L@Am
t:it into your	?KLBc
t:it must be	ZN8CQ
t:it no later	bM9S;
t:it on or	UOH8R
t:it on {x}	9La9U
t:it reach us	mOF;6
t:it should arrive	?NFGa
t:it stop on	3KXIU
t:it to me	jND7:
t:it to the	BM<Ke
t:it to us	LM9h0
t:it to your	O=<Ga
t:it up by	lL::?
t:it was a	JN?Md
t:it was due	4NIFm
t:it will be	,;N;b
t:it'll be in	:EC<k
t:its close on	?IJ?Z
t:its end on	EMfK=
t:its money on	;OFKg
t:its term on	DNdN<
t:jahresbeitrag von #	IaHK>
t:jahresbetrag # eur	cHKI>
t:john smith ⏎	@MBIf
t:julie parfitt ⏎	LL=Me
t:jury service on	LOBLa
t:just a nudge	HOgD;
t:just ¤ #	?LGJc
t:k # ⏎	ENGCa
t:k . ⏎	HOIGa
t:kein lastschriftmandat erteilt	aJIEC
t:kindly let us	iMC6@
t:kindly make payment	aMMIB
t:kl # ⏎	=I_DF
t:know your number	SM=]H
t:kraftfahrtversicherung nr .	JMDJa
t:krankengeld steht fest	@IMNa
t:krijgt ¤ #	<JEBe
t:ksh # .	HN<Ad
t:ksh # receiv	BOMJa
t:ksh # {x}	dJDK=
t:ksh # ⏎	]C58R
t:kundennummer # #	?BQ@U
t:kyle renshaw born	HHBGa
t:können sie bis	?KYa8
t:l . ⏎	DMEIa
t:l mrs d	JNBMb
t:la calle olmo	@MTFR
t:la junta del	AMFJa
t:la période du	CMGLb
t:la réparation de	bMMN>
t:la sua patente	HL0Ip
t:la tua disdetta	BK@>d
t:landlord has until	EOCFb
t:last bill ¤	;LOPf
t:last date :	YM=HL
t:last date for	^GVe*
t:last date without	eMIE=
t:last day :	3HU:W
t:last day for	^7DLI
t:last day is	=LhJ8
t:last day of	%Cc/Q
t:last day to	JB7m=
t:last day with	;MI:e
t:last day work	IL3En
t:last look at	HNCJa
t:last pay increase	;LKKe
t:last payment receiv	=JMNb
t:last service :	<KZ<M
t:last time on	XLaF@
t:last work day	=BfBD
t:last ¤ #	MaHN9
t:late fee of	aKFKB
t:later than the	aOKEB
t:later than {x}	?MBT^
t:lawn care ⏎	9EBHh
t:le informamo de	@L_HE
t:le {x} et	XL@ZE
t:le {x} ⏎	E:PSQ
t:lease : {x}	KL8Ik
t:lease begin on	JOaMA
t:lease expir on	MOaO>
t:lease is up	@JQGT
t:lease on the	=L^JG
t:lease term is	>LbKC
t:lease term ⏎	HL9Lh
t:leav us on	6K7<p
t:leav your account	r??J-
t:leav your bank	fBBY5
t:leave canada by	?Jc@=
t:leave canada on	WK^@@
t:leave it in	gLA:A
t:leave to remain	DMcC?
t:lebensmonate # bis	DMILa
t:ledger unit #	@LIJb
t:left # ⏎	@KfA:
t:left . it	ENbM?
t:left . ⏎	?JG>a
t:left : #	HNcJ>
t:let me have	MOI];
t:let me know	=M?gJ
t:let us have	iH6O-
t:let us know	4LbCT
t:levy ¤ #	bNLM?
t:licence for the	@LMLX
t:licence for your	IMbK>
t:licence to occupy	FNbI>
t:licence valid from	NM;Oe
t:licence you hold	FNbM>
t:limite de paiement	bJCH?
t:list . ⏎	:L??j
t:loan # #	dLGL=
t:loan a c	aXDL7
t:lodg with the	MI=UV
t:look at the	BMA>f
t:look at your	<J?<n
t:look for it	RIC:a
t:look out for	KA96a
t:loopt af op	BFaEC
t:lot . ⏎	EOLDb
t:lovely you're in	JOJe;
t:límite de pago	]G@@J
t:m # ⏎	VH@AV
t:m . on	VMc?;
t:m . verhoeven	EEACa
t:m . ⏎	>MBf<
t:made on {x}	@K^MM
t:mail no later	ANIEb
t:mandate for cineplay	=BSLa
t:manufacturer's guarantee on	MObO?
t:march ⏎ #	AMGLe
t:masern mump röteln	HNFIa
t:material . ⏎	?MMNb
t:matteo ferri ⏎	cCIG?
t:me by sat	HOM?]
t:me by {x}	7JFBi
t:me have it	IOI^=
t:me know by	=M?gJ
t:melden sie sich	BMBaD
t:member # #	IK@Ic
t:member since {x}	HLcHA
t:membership has been	?LYHO
t:merci de nous	YH=[7
t:meter read {x}	aNKGE
t:mevrouw de wit	JL6Jh
t:mid term {x}	GNAHd
t:minimum payment #	RJF>X
t:minimum payment ¤	E:G@b
t:minimum term is	GNgO8
t:minorée # ¤	dMIL?
t:minut each on	EKAKb
t:minut of the	DMKGa
t:mise en circulation	BMBGe
t:mois de décembre	DMABa
t:mon {x} ⏎	JIIBb
t:monat . wir	@LLNa
t:monday {x} .	:NAAk
t:money back :	9GBaQ
t:money in by	cOKEA
t:money ¤ #	gNJG9
t:monsieur ⏎ la	HNBKa
t:montant : #	F<BJa
t:month . ⏎	PG-?d
t:month and the	?LVGU
t:month commenc on	9J[JK
t:month commenc {x}	HNeN:
t:month will be	;AINf
t:month ¤ #	fKDI=
t:monthly amount ¤	eKHN<
t:monthly service fee	;MEMg
t:monthly topical parasite	FJAGb
t:moodley kavitha dob	IIIFa
t:move out by	CLO4[
t:mr b .	9I>Dk
t:mr s .	>G[IS
t:mr t .	IKJKa
t:mrn : #	IL>Fd
t:mrs a .	LL?Id
t:mrs d .	^G?LK
t:mrs f .	JLBId
t:ms r .	KGAKd
t:muddy paws kennel	DOKNa
t:mump röteln #	HNEHa
t:must arrive by	NL?g2
t:must ask you	OO_C<
t:must be done	YN?YD
t:must be in	qMCA0
t:must be lodg	=L[a2
t:must be paid	dI17F
t:must be postmark	aNHHA
t:must be receiv	bJ7RA
t:must be renew	EMbI<
t:must be replac	@MdD<
t:must be with	GG9H]
t:must have left	7Lh5C
t:must have the	aNJZ2
t:must have your	XMD^8
t:must leave canada	?Jc@=
t:must pay the	DNDDa
t:must reach the	CL8aO
t:must reach us	SF9SM
t:must tell us	FOf>D
t:n # #	7IEGe
t:n # ⏎	^C]9<
t:n . #	VJ7B[
t:n . osei	XE@HL
t:nach kanada :	@H[GN
t:nachzahlung # ¤	U5=@Z
t:need . ⏎	MOAMb
t:need it by	iOH==
t:need the ¤	aONFA
t:need to be	@MhS2
t:need to pay	NK<Aa
t:need ¤ #	oGDB2
t:net # .	kIF:9
t:net # ⏎	kB:5?
t:net pay #	9LHLi
t:net ¤ #	4GOOl
t:new amount will	?MKNc
t:new day ⏎	FKK<f
t:new lease :	MMCIb
t:new plan :	;i@K9
t:new rate #	LO@Ob
t:new rate will	DIKMb
t:new year's day	XM:[H
t:new york ny	dDLJ>
t:next bill around	DKAKa
t:next bill date	UJeD6
t:next meter read	CJI?b
t:next schedul read	:A;?l
t:next service due	>ITGY
t:next three payment	bCKN?
t:next ¤ #	bAEGF
t:niagara icewine trip	9GHFj
t:night from ¤	EMGKc
t:no # #	?LDHh
t:no . #	N?e0F
t:no . :	=NDJi
t:no . date	j@IK7
t:no : #	3J5B~
t:no : cs	HMJJb
t:no boxe from	FOFKc
t:no charge .	FN;Ef
t:no cs #	BLGLa
t:no earlier than	>NY:a
t:no good after	@MaHJ
t:no join fee	@NDAf
t:no longer be	;KTDS
t:noch bis zum	BM_>J
t:normally ¤ #	BOEMd
t:nos . #	HNEDb
t:not a bill	EKADa
t:not be deliver	8NKKg
t:not be renew	BMbL?
t:not fit for	KOaL@
t:not have to	6N=Ak
t:not paid by	WM=FN
t:not paid for	lODM4
t:noth to pay	1JCAp
t:notice . ⏎	KJ;9f
t:notice date :	IMBJe
t:notice given :	CN5Cm
t:notice no .	LO?Ld
t:notice to vacate	CNZ@N
t:nous faire parvenir	eIFA@
t:nous prélèveron sur	7eKE@
t:nous vous indemnison	8KLMh
t:now clos .	8MF?j
t:now pay noth	ENAKa
t:now ¤ #	KG[a:
t:nr . #	2A]?P
t:number # #	cFYB<
t:number will be	DDDFe
t:nummer valt rond	>L^=I
t:nur # ¤	<F4?h
t:nur noch bis	=JZ<S
t:ny # #	cDOO>
t:o # #	^J8CM
t:o . box	EK@Gb
t:o b .	BJ3Hk
t:of # %	QKN<T
t:of # :	aI6CM
t:of # euro	aG=?F
t:of # is	XL5IR
t:of # ksh	bLFM>
t:of # minut	@J>Ff
t:of # must	CNFAa
t:of # on	6c:LJ
t:of # per	bNLL@
t:of # was	AAINh
t:of # will	PC8G^
t:of # ¤	U?JON
t:of # ⏎	n<O/7
t:of birth :	HM;Hq
t:of date on	ELjM7
t:of each month	:_:ER
t:of employment :	GMDKa
t:of eur #	cNKCA
t:of expiration date	?HKE[
t:of expiry :	KMlK5
t:of expiry date	AFm@3
t:of grace are	hM8F=
t:of issue :	:KJIa
t:of issue date	<G=Cf
t:of issue {x}	YH]?=
t:of it by	XNAZ8
t:of ksh #	HM:Gd
t:of payment to	9MMMg
t:of physiotherapy ⏎	@LH<h
t:of registration {x}	KO=Nd
t:of rs #	PDJ?X
t:of rs .	N[=_B
t:of service :	INcI>
t:of term :	EOdA@
t:of the grave	bONP>
t:of the month	aDE?I
t:of the old	IMcJ?
t:of the parti	;K@Gi
t:of the season	=NGI^
t:of the wedd	TJ@GS
t:of these days	cFHM@
t:of this bill	;OJLg
t:of usd #	UI:DT
t:of your account	]]EK7
t:of your passport	IOW^=
t:of your pension	;]DJL
t:of {x} #	HOCOa
t:of {x} .	JJ8E_
t:of {x} to	JOhN8
t:of ¤ #	PVB4W
t:off . ⏎	ANM@c
t:off by direct	BGNLc
t:off to the	COKDc
t:off when you	HNENa
t:off your card	R<8A]
t:off your cheque	XaJN;
t:office not later	[NCW=
t:office of the	;J?<h
t:ohne abzug bis	bJDFA
t:old lease :	LL9Lj
t:on . ⏎	BFCEg
t:on : {x}	PNG9]
t:on account ¤	bJLG@
t:on baggage :	BIGKa
t:on each of	cFHM@
t:on file :	>EIH_
t:on hold until	>K<Ig
t:on its way	4]@@[
t:on new year's	XM:[H
t:on or about	>J<=l
t:on or after	2HLBl
t:on or before	a?NP=
t:on or just	QN@CT
t:on the #	D]=SO
t:on the back	cKC@C
t:on the first	m><>;
t:on the last	-=KDm
t:on the list	=N_CG
t:on the night	AMCFd
t:on the van	TN;]F
t:on to it	9G>ZS
t:on tuesday {x}	>OB]Q
t:on us .	?NEEb
t:on your account	79g<O
t:on your card	68[4b
t:on your new	;i@K9
t:on your roof	DJeE?
t:on {x} !	DMDaH
t:on {x} #	AM?9f
t:on {x} :	IGV@T
t:on {x} ;	PD-OY
t:on {x} and	RUQ.Q
t:on {x} for	ZM:=Y
t:on {x} is	FLGAa
t:on {x} or	BMEId
t:on {x} so	]KZ3>
t:on {x} that	aOFID
t:on {x} the	AHFKb
t:on {x} with	8J^DJ
t:on {x} ⏎	MaYM<
t:on ⏎ #	6FKGb
t:on ⏎ {x}	?KWBT
t:one cheque by	aONM?
t:one go by	jOME7
t:one in your	=MaAN
t:one weekend :	ANEAb
t:one year start	>LbKC
t:only if the	^OaG5
t:only up to	=NN?X
t:only ¤ #	4LDCn
t:op {x} .	ZMCY@
t:op {x} ⏎	R=HLP
t:open at #	@OGPb
t:open balance #	AMKLe
t:open date :	GNGId
t:open from {x}	[L5^F
t:open late on	3MD^O
t:open until #	?N>Cg
t:open {x} ⏎	YGST@
t:or before the	gOGH:
t:or before {x}	SD=7Y
t:or just after	QN@CT
t:or transfer it	aOJEB
t:order by noon	BLJDb
t:order date :	=bFKA
t:order you set	UN@ES
t:other party .	LMG?[
t:other ¤ #	iHFF<
t:our account by	oLFH2
t:our office by	INbN3
t:our record show	UMZa:
t:our ref :	ENGMa
t:our term are	dOLM<
t:our ¤ #	RA:MV
t:out for it	5JF>k
t:out for the	SK=HW
t:out of date	BIoG1
t:out of order	IM<Ng
t:out of the	1HQm5
t:out of your	Za(I@
t:out on {x}	bHDP=
t:out room #	GKGHa
t:outside your door	DMW<P
t:over # month	<LOOd
t:over # s	:NFBk
t:over to us	PNB>Z
t:over ¤ #	FK<Md
t:owe you ¤	4KEJm
t:owe ¤ #	VD@CP
t:owed to you	?MJHb
t:owing ¤ #	fINL;
t:owner ledger unit	@LIJb
t:oyo # resort	FLGHa
t:p o .	EK@Gb
t:paga hasta el	gG@?:
t:pagado en tres	=MMMc
t:page # of	U>";a
t:page # ⏎	=K>aJ
t:paid . ⏎	aJ9DC
t:paid by card	0@4Cx
t:paid by the	2LDDp
t:paid by {x}	IIX=Q
t:paid for .	CFAJd
t:paid in full	HJcDD
t:paid in three	bONP>
t:paid into your	<GHLh
t:paid on or	gNFE>
t:paid on {x}	BLGGe
t:paid on ⏎	=KKMf
t:paid to the	iNIE7
t:paid to you	.K4Gu
t:paid to your	CIHKa
t:paid up by	iOCI7
t:paid up to	?MeG<
t:paid with thank	<KGGh
t:paid ¤ #	#A<<{
t:paid ⏎ #	X@AGL
t:painter start on	BNA=e
t:part and labour	8L_CH
t:part {x} ⏎	]=9=J
t:part ¤ #	fKMO:
t:part ⏎ paid	:NNNf
t:participation des famill	aHJK?
t:pass on to	DNGJa
t:pass {x} #	HJ4Ij
t:pass {x} ⏎	HJG?_
t:past due after	eKBK>
t:patient : mr	KMCNa
t:patient id :	FNELa
t:patient moodley kavitha	IIIFa
t:patrick's day clos	HNIFb
t:paws kennel ⏎	DOKNa
t:pax s ⏎	HNIJa
t:pay # ⏎	?MILc
t:pay : #	kHCJ6
t:pay at the	lOL<9
t:pay by :	eMLK<
t:pay by {x}	6MIdS
t:pay in three	aNNO@
t:pay it by	kHHC<
t:pay it off	BGNLc
t:pay no later	gNKK:
t:pay noth until	BNGMa
t:pay online before	hNKJ9
t:pay online by	bOOL?
t:pay period {x}	>M>Mh
t:pay the claimant	jNMH6
t:pay the first	YaON8
t:pay this amount	jJDC8
t:pay this by	eNMM;
t:pay you #	6NMLj
t:pay you in	8LOPh
t:pay you the	2LKKn
t:pay you ¤	3OCIm
t:pay ¤ #	a474N
t:payable by you	pMKH/
t:payable by {x}	8NMKi
t:payable in advance	aNKGB
t:payable in full	jOJL6
t:payable in three	;MMNa
t:payable in two	cNLL>
t:payable on or	XK@AN
t:payable to the	TM@BQ
t:payable to you	,J>Dv
t:payable ¤ #	X;?;W
t:payer pour le	dKHJ=
t:payment # ¤	iFOO8
t:payment # ⏎	g@I@>
t:payment . ⏎	aMDHD
t:payment : {x}	CGFBb
t:payment date :	1HJNq
t:payment due :	7=A;l
t:payment due date	T3<<S
t:payment due on	8NMKi
t:payment due ¤	mLPO4
t:payment is due	LcCB8
t:payment must reach	HJG7_
t:payment of #	eGHH=
t:payment of ¤	;c;A[
t:payment on account	p>KF1
t:payment on your	;i@K9
t:payment plan approv	m?FL5
t:payment term :	jKJM8
t:payment to you	'B>;z
t:payment will be	7^<=Z
t:payment ¤ #	Dl55K
t:paynow s ¤	@K^HK
t:pencill you in	HOHAe
t:pension complémentaire #	3HKLm
t:period # ⏎	RL9Ua
t:period . ⏎	=NYaE
t:period from {x}	KNlM4
t:period of charge	ELAMb
t:period to amount	=KKMf
t:period up to	KOaCC
t:period {x} to	U?YEH
t:period {x} {x}	YF?LN
t:period ⏎ {x}	AG4Eo
t:periodo : del	DNHFc
t:periodo : {x}	KOCMa
t:periodo de facturación	BMBHe
t:periodo facturado :	:LDIh
t:permit for the	EMcF@
t:person buchbar nur	GNEKa
t:physiotherapy ⏎ session	@LH<h
t:pick it up	@L;@f
t:pick up from	@J:@j
t:pick up until	<L=eD
t:piece total #	BIGKa
t:place in the	?N_a<
t:plan : #	9JiD=
t:plate : on	EIIKb
t:plazo hasta el	dNKN<
t:please disregard the	AONJa
t:please ignore the	;OFFf
t:please let us	iNG7@
t:please note the	8K;?n
t:please pay before	aNLNA
t:please pay by	bIIU;
t:please pay the	m_MG0
t:please pay this	aOOMC
t:please pay ¤	^IJ?E
t:please sign the	ENKa@
t:plot # b	?K;Bj
t:plus tard le	S?KMN
t:pm . ⏎	?NH_H
t:pm on {x}	<M>>p
t:pm to #	IMGHa
t:po box #	PBX=M
t:policy # #	LNAMb
t:policy bd #	NN;Of
t:policy effective date	BM0Kr
t:policy expir on	LOaJA
t:policy no .	=MGLb
t:policy number :	;IQFU
t:policy period .	BNcK@
t:policy period :	JIjF8
t:policy period {x}	KNoM0
t:policy will be	ENFNa
t:pop in and	UJ@>Y
t:post to you	BK[9X
t:postmark no later	dND@@
t:pour la période	DMGLa
t:power of attorney	EMeL?
t:power will be	SM?B[
t:premium of ¤	bDHNB
t:prend fin le	?E[@L
t:present cover runs	IObO>
t:previou balance ¤	3EOOn
t:price is due	nIC<2
t:price of #	BJAGd
t:price of one	CN@Cf
t:pro person buchbar	GNEKa
t:promoción válida del	EMAIc
t:provisionnell # ⏎	jIKL7
t:prélèveron sur votre	7eKE@
t:purevax rabi vaccine	ILDCb
t:put it right	dNF@B
t:put you on	MM?ZM
t:période du {x}	EM;Kh
t:que ya están	=MMMc
t:queda repartido en	dNKN<
t:r # #	kF<0C
t:r # .	bMFDB
t:r # paid	?N@Mg
t:r # ⏎	MLE7[
t:r . adeyemi	4jGE9
t:r . ⏎	7L;Ir
t:rabi # :	?K5aE
t:rabi vaccine #	ILDCb
t:ran out on	CL<Je
t:rata entro il	bLFG>
t:rate # ¤	iHCM8
t:rate of #	=LMKZ
t:rate on your	9KgKB
t:rate shown are	?L;If
t:rate ¤ #	CFDJb
t:raúl prieto sanz	CL?Ff
t:re : invoice	;NMHc
t:reach the treasurer	FMBCe
t:reach us .	cLADA
t:reach us by	aB2R@
t:reach us no	XOIZ>
t:reach us on	?J=Ai
t:reach you by	2J4;t
t:reach you on	>NELc
t:reach your bank	BGIBe
t:read : #	aMONA
t:read date ⏎	BHACc
t:ready for collection	a<@8H
t:receipt # #	INFJa
t:receipt date :	HNIKa
t:receipt no :	FMEJe
t:receiv amount ⏎	3GILn
t:receiv thank you	iMMO7
t:rechnung # #	/H:Cr
t:rechnungsbetrag # ¤	cKHJ=
t:rechnungszeitraum : {x}	IK?E]
t:recibo de #	5KIMj
t:record up to	LN>Kc
t:ref : #	CJ>Ke
t:reference : #	GNDMa
t:refund for mila	9JMLg
t:refund ¤ #	?GD:g
t:registration as a	DKgL9
t:releas on {x}	2M@Dp
t:relevé de compte	DGAEc
t:remain in force	INbL>
t:remain ¤ #	TH^A4
t:remainder ¤ #	NIIa9
t:remind you that	NMdH;
t:remittance advice #	@IMN_
t:renshaw born {x}	KJDJc
t:rent for the	cH<;D
t:rent this plot	IOFLa
t:rent ¤ #	iHFG:
t:rente # ¤	@LLNa
t:repartido en tres	dNKN<
t:replacement cost ¤	cOMM>
t:reply to this	GOFa?
t:requir to pay	aNNO@
t:resident ⏎ the	JODKa
t:respect of the	@OXNR
t:restmüll : {x}	IM=Kg
t:retta di matteo	cCIG?
t:return after christma	CMEIb
t:return for the	?L@Ad
t:return is due	>NG[M
t:return to you	;IB<k
t:return ¤ #	lIIC4
t:ridzuan # ⏎	FKGHa
t:rijbewij is geldig	IKcG<
t:ring us by	DOGb=
t:road tax on	PMX>K
t:road will be	@F9Ai
t:roll over .	;JVHY
t:rs # .	aJCCC
t:rs # due	nNJC2
t:rs # is	fLGG;
t:rs # ⏎	a@0-P
t:rs . #	hS#W9
t:runs out on	KBb@B
t:runs until midnight	UO_O>
t:régler avant le	YE9:R
t:réglez la réparation	bMMN>
t:réparation de #	bMMN>
t:röteln # :	HNEHa
t:rückzahlung von #	;MMMe
t:s # #	AM;Je
t:s . montenegro	@IJIc
t:s : {x}	BMoM1
t:s ¤ #	b9GSA
t:s ⏎ date	HMHHc
t:safety certificate for	MOaN?
t:said no .	eINC9
t:sat # #	9LDLi
t:save # %	<J9Ag
t:save r #	BMFLc
t:saw you on	HO@Jb
t:say so by	9KDi@
t:scaffold goes up	BNBKb
t:schedul read date	=G?Cg
t:schedule of payment	dAJG>
t:school office by	aNLM@
t:se abonará ante	<KGFd
t:se cargará en	VW<CF
t:seat # a	JJ:XS
t:second half ¤	GMM_>
t:second payment on	bGLJ@
t:second ¤ #	jKON6
t:see it by	NJC@]
t:see you on	5I>=l
t:sehr geehrte frau	7CN>^
t:send back the	BOHbA
t:send it back	3K^FL
t:send it before	TK;9^
t:send me your	RLAa6
t:send us a	@M?h8
t:send ¤ #	[JK?P
t:sent to your	;K@Dg
t:sera prélevé le	GbGL>
t:server # #	BKKOb
t:service charge for	jKKN6
t:service date :	;K[DJ
t:service date s	7I^EH
t:service from {x}	KO<Nf
t:service period :	JN=Me
t:service will be	aK2L_
t:service ⏎ next	RLC^?
t:setzen wir fest	aFKMC
t:sg # #	LPAOa
t:shall be credit	>DFGh
t:shall be for	GL8Ni
t:shall commence on	AL?Mf
t:shar b f	>KLMc
t:share ¤ #	dJHHA
t:sheet # of	:KHJg
t:should arrive by	SF?=W
t:should be finish	FNAGa
t:should be in	QLC5[
t:should be with	KK;PY
t:should reach the	8NIcJ
t:should reach you	:M==k
t:should see it	<KGIf
t:show on your	FMHHb
t:shut at #	^N@<I
t:si paga hasta	aIFIB
t:si vous payez	dAHB?
t:sich bitte bis	?NGc>
t:sie # ¤	^D=CI
t:sie bis zum	FK8aJ
t:sie den betrag	aIGDE
t:sie den rechnungsbetrag	cMLJ=
t:sie erhalten für	DMILa
t:sie so aus	@LLNa
t:sie spätesten am	ZC@WE
t:sign and send	HOKa@
t:sign for the	AK>=i
t:sign on {x}	YM=HQ
t:sign up before	@NDFb
t:sign up by	8K:7r
t:since {x} .	HLaa6
t:since {x} and	?NT]G
t:since {x} ⏎	;HF;a
t:small busines check	AKLOc
t:so aus :	@LLNa
t:so could you	fNKE<
t:so if you	XOP;V
t:so that we	VM>WD
t:so you can	=NICf
t:so ¤ #	cDACC
t:soit au plus	cNBBA
t:sold are not	HNDBc
t:sort it by	kNHA8
t:souscrit le {x}	=IT;S
t:spend ¤ #	:KBGm
t:spořicího účtu ⏎	=IKHb
t:spätesten am {x}	:HD[X
t:sr # %	CN>Jf
t:st patrick's day	HNIFb
t:staat klaar .	8GFJi
t:stand . ⏎	>N;El
t:stand expir on	HNbN>
t:start again on	X@I@O
t:start date :	>JGD^
t:start on the	=NJ[K
t:start {x} #	FNO>T
t:start {x} .	ZI;Ea
t:start {x} ⏎	>Eg<C
t:statement date :	MJ9Fb
t:statement of account	FL=Hg
t:statement period {x}	KO>Ne
t:statement will be	AJGLc
t:statement ⏎ for	FMDMa
t:statement ⏎ this	HOEMb
t:statu : active	FKdK=
t:statu : approv	?HEGc
t:statu d #	DL;Mg
t:stay # h	FOENa
t:steht fest .	@IMNa
t:still be claim	@MMUN
t:still to come	aOKMB
t:still unpaid after	_NJK@
t:still unpaid on	fLJJ:
t:stop work at	@NYGP
t:stop work on	EKcGA
t:su cuenta el	UX?DG
t:sum assur ¤	>KSMX
t:sum ¤ #	<LJLf
t:summon to appear	AOFHd
t:sunday to thursday	DOGBa
t:sur votre compte	F[9RK
t:surgery : flu	IOIBa
t:svp head of	HOEMa
t:switch off on	=GSJU
t:t # ⏎	=L[KT
t:take care of	LJC@^
t:take effect on	<KSJV
t:take place on	3H=Eu
t:take this from	<<JOi
t:take ¤ #	=i<LB
t:taken care of	cLCCA
t:taken from your	IcAIF
t:taken off your	V[@SB
t:tan wei ling	AB@Ac
t:tard le {x}	FNG>e
t:tariff finish on	MN>Ob
t:tax # %	;NENf
t:tax # rd	aMCJC
t:tax # ⏎	hINK:
t:tax expir on	LNaO?
t:tax invoice ⏎	(J=?}
t:tax on the	PMX>K
t:tax parcel #	<LNKd
t:tax voucher #	cMGF>
t:tax year ended	<MEJd
t:tax year ending	AK6Mj
t:tax year to	JO9Mh
t:te betalen door	eMNO;
t:teilen begleichen .	aMNO?
t:teilen bekommen :	;MMMe
t:teilen überweisen :	dMNN<
t:tel : #	DN@Le
t:tell me by	>OYZF
t:tell us by	6IaT4
t:tell us of	JOBaB
t:tell us what	HO@e@
t:ten work days	6M<Ok
t:tenancy of the	>LlL4
t:tenancy start date	GL>Kg
t:term # :	BO@Kh
t:term # month	FMaLC
t:term # {x}	DN:Gj
t:term : #	nAT46
t:term are #	kNEK4
t:term begin :	DL6Gk
t:term is for	>LbKC
t:term {x} to	EN=Hh
t:term ¤ #	?JJKc
t:term ⏎ the	@KMLZ
t:terug . ⏎	@JCCb
t:teruggaaf aan m	=LMOc
t:th of each	6bHII
t:than you paid	dFKH?
t:than {x} .	?MBUa
t:thank for choos	cHCMD
t:thank for the	AOLNa
t:thank for your	;LE[S
t:thank you !	>HHAi
t:thank you .	QK7RT
t:thank you for	DD7=k
t:thank you ⏎	KJH=Z
t:that fell due	:MF?e
t:that is by	RG,d>
t:that is until	[OZC=
t:that was due	[O@GL
t:that was to	GP@Lc
t:that we have	XNB]7
t:that ¤ #	aF?@I
t:the # st	bKEJA
t:the # th	X[69I
t:the agreement is	<MGJe
t:the agreement you	PL>KZ
t:the annual meet	BONHb
t:the arrangement to	;OMNe
t:the bank holiday	NF?B[
t:the bank said	eJDE;
t:the bank will	gICK;
t:the barcode on	;OJLg
t:the book for	COIe=
t:the card on	9^;JS
t:the card you	;M4Dn
t:the close of	gJO=:
t:the collection plann	BDKJc
t:the content will	BNMOa
t:the contract for	@MiK8
t:the court gave	@MPG^
t:the date of	XKaI=
t:the day after	Ma2?P
t:the day before	lM>8>
t:the desk by	NMF<]
t:the direct debit	4[EDW
t:the draw is	=ND_I
t:the due date	GLA?b
t:the enclos coupon	bOKJ>
t:the end of	[F[8A
t:the even of	mNIB3
t:the fire station	BK8>j
t:the first deposit	>KFDf
t:the first of	lY?F3
t:the first payment	P<EHW
t:the first time	QZ<IP
t:the first ¤	gYBI7
t:the flower rota	@NJb>
t:the form by	]ME?Q
t:the free #	9Hn<3
t:the fridge ⏎	FKEaB
t:the full sum	dMCH?
t:the gate on	=MTEZ
t:the grave is	bONP>
t:the heat in	@J:Cf
t:the instalment that	cOLL>
t:the issue of	@JXFM
t:the keys on	JKeB9
t:the last #	EL>?a
t:the last day	0HfX=
t:the last on	^:@II
t:the last time	XLaF@
t:the last ¤	MaHN9
t:the lease begin	JOaMA
t:the lease on	BOWh4
t:the lease term	9J^IJ
t:the lot .	XNJ>R
t:the mail by	>MC9g
t:the meet itself	GMHKa
t:the money by	RKD=W
t:the money in	cOKD@
t:the money is	aMHGA
t:the money on	mIA>4
t:the money should	>OY>V
t:the morn of	WIB@O
t:the new amount	6EHMl
t:the new one	]K;IP
t:the new price	K^b>2
t:the next one	MK@F[
t:the next ¤	eMIJ<
t:the night of	[J<;R
t:the office by	WMJW;
t:the old one	IN<Me
t:the other driver's	WM?<X
t:the other half	fNLD:
t:the other side	ANGIa
t:the other ¤	jHFG;
t:the pawn shop	aMBDF
t:the payment of	/GF=t
t:the period :	GN:Kj
t:the period ending	ZKaM>
t:the post by	:ME@i
t:the post of	KOGGa
t:the premis on	=Mi@9
t:the price of	8I,B{
t:the public on	CNGHa
t:the registry on	<LCaW
t:the remain ¤	dMND@
t:the reminder dated	>ONIc
t:the right to	>NS[J
t:the road is	YK7Ha
t:the roof .	gMKO:
t:the salt road	FB>bD
t:the school office	bNFK=
t:the season on	:LWBQ
t:the secretary by	BOJf<
t:the shop .	[M_E9
t:the sum of	aCFIF
t:the tax year	=NGKe
t:the tenancy is	CNgM;
t:the term of	=McIB
t:the treasurer by	kMA=5
t:the two year	GMaJA
t:the validity of	DNaa8
t:the week of	4MHAr
t:the year #	jKAI:
t:the year .	cI?EE
t:the year ended	CMHLa
t:the year ending	1ITEV
t:the year to	UK+@d
t:the ¤ #	O6,%e
t:their ¤ #	MMM?W
t:then ¤ #	Z6ILQ
t:there is noth	=MKIe
t:there will be	>J=@m
t:these days :	cFHM@
t:this agreement is	FKDKc
t:this bill to	8NHCl
t:this by direct	BfNG7
t:this coupon .	CM9Ch
t:this form by	>NIGa
t:this from your	a6HMK
t:this is not	@J@Bc
t:this is what	<aKLC
t:this letter .	QNCb:
t:this month .	aNDKC
t:this plot since	IOFLa
t:this price is	;JMG_
t:this up by	bNGC@
t:this will be	A]WL@
t:this year .	aH7NK
t:this year's cover	LO<Ne
t:three installment charg	AIKNa
t:three installment of	bONP>
t:three lump :	>OFOd
t:three part :	.KIKn
t:three week .	VI=AV
t:three year .	7J[FV
t:three year and	DJdK=
t:through on {x}	fM@I:
t:through your door	:LKEa
t:tick the box	FODaE
t:ticket for the	TIZ=L
t:ticket no .	<M=Kj
t:ticket ¤ #	BNLMa
t:till och med	:EP:X
t:time for compliance	XG;Aa
t:time up to	aMIL7
t:title : svp	HOEMa
t:to # %	BL6Gl
t:to # :	?N]?J
t:to # am	AJ=Aj
t:to # on	9L<?l
t:to # pm	=Mc^9
t:to # ⏎	:G?XT
t:to amount paid	=KKMf
t:to an end	3Ha<N
t:to avoid a	HM=Fd
t:to be clear	mNFC3
t:to be given	cK?a/
t:to be hand	LI@bH
t:to be here	eOHC=
t:to be in	jL;2>
t:to be lodg	WK<V?
t:to be on	bN?X:
t:to be out	>MM?_
t:to be paid	eE>6D
t:to be renew	DMeH9
t:to be settl	vJ97,
t:to be submitt	;L;h;
t:to be with	SK5^D
t:to clear by	hOH=A
t:to do so	@N^T6
t:to end on	:JYCQ
t:to file form	VNF=O
t:to finish on	HO9Mf
t:to have effect	CLcAB
t:to have it	tMF?-
t:to hold the	fNHK<
t:to invoice #	cEFH?
t:to its close	?IJ?Z
t:to its end	INgM8
t:to its natural	FObG@
t:to keep the	TJZ=K
t:to keep your	dE@:H
t:to me before	_NH@J
t:to me by	]K?JL
t:to midnight on	aOYL<
t:to pay .	iJEB;
t:to pay :	pDB@2
t:to pay anyth	:NACg
t:to pay before	@NIFa
t:to pay by	KKC>[
t:to pay in	gMGI9
t:to pay it	cFA;K
t:to pay r	;OMNe
t:to pay the	SK;7W
t:to pay until	ANHIa
t:to pay without	aMJG@
t:to pay you	%MEE{
t:to pay ¤	i8;=D
t:to reach us	dJ=X3
t:to reach you	<NA@i
t:to run out	ENfG8
t:to say that	@L6Bi
t:to send it	aMC=N
t:to tell you	LOV?[
t:to the card	7M4Ap
t:to the court	KOHb7
t:to the public	@N<Ch
t:to this summon	GOFa?
t:to us by	bHLX/
t:to you .	=LJDe
t:to you :	"CB?~
t:to you and	BODGb
t:to you by	'KB7}
t:to you for	@OVMU
t:to you on	<DN2k
t:to you until	ANT_6
t:to you up	>O^GH
t:to you ¤	4JKLk
t:to you ⏎	8F?Dl
t:to your account	+Z9Ef
t:to your bank	H:C=e
t:to your card	ALP:a
t:to your check	AKLNb
t:to your door	BJIAd
t:to your saving	<aFLO
t:to your visa	SW>IL
t:to {x} :	iL>G:
t:to {x} ¤	YML@P
t:to {x} ⏎	]8/+Y
t:to ¤ #	8Y[YM
t:told to pay	RMJ@S
t:told us on	LOEGa
t:top it up	iF<F:
t:top up of	9bBMH
t:topical parasite contr	FJAGb
t:total # kg	BIGKa
t:total # ¤	Va4A2
t:total # ⏎	gKHE=
t:total : #	<aHHL
t:total : ¤	DeF2J
t:total rs .	dMJK<
t:total tax ¤	<HONe
t:total ¤ #	NZ<6R
t:totale # ¤	Ua>D;
t:toward premium due	8MD=h
t:trip date :	=JbED
t:try your card	iE>H7
t:ttc : #	dMHJ;
t:tuition academic year	oJGL1
t:turn into a	aLPI<
t:twelve # month	@KWMN
t:two bags of	IL>Mb
t:two halv :	lKLL5
t:two part ⏎	:NNNf
t:two year .	>LmG3
t:uhr . ⏎	@NFaH
t:uhr statt .	CJEHb
t:uiterste betaaldatum :	_I?]9
t:um # uhr	?IBEf
t:umlage von #	dMNN<
t:under # s	VG=CU
t:under the plan	RI;GZ
t:unit # s	@IJIc
t:unit # ⏎	:a5GM
t:unit test on	BMDDf
t:unles it is	aOCKA
t:unles you tell	<Lh;E
t:unles ¤ #	jM>I<
t:uns eingegangen .	EM<Eg
t:until # :	@O^IG
t:until # pm	;N=Ai
t:until {x} .	0[HH_
t:up by {x}	6JC>j
t:up for the	;NJLg
t:up front .	IJE;^
t:up to #	9L_BL
t:up to date	_NaA7
t:up to midnight	aOYL<
t:up to {x}	U@.>b
t:up to ¤	3DJaU
t:us by #	BOHb@
t:us by {x}	2F[4f
t:us have this	fLC<=
t:us know by	;MYSE
t:us know that	EM9Gg
t:us no later	SO?ZG
t:us of any	JOBaB
t:us on or	RO]C:
t:us to look	?NFcA
t:us ¤ #	b<HDA
t:usd ¤ #	CLJNb
t:use it before	@LTCV
t:use it by	9Hc=O
t:use of the	FNhK7
t:used up to	>NN?]
t:usual day new	EIHBa
t:utbetalningsplan för signe	6IJIi
t:uw rijbewij is	GIiE6
t:v # #	@M<@g
t:v # ⏎	KM<Me
t:vaccine # year	ILDCb
t:valid from {x}	FIb=D
t:valid up to	DMqG0
t:validity of your	ENdF<
t:value ¤ #	6G_c=
t:van {x} tot	HMZ?K
t:van ¤ #	F=58b
t:vehicle tax for	?L[KI
t:veos : ridzuan	FKGHa
t:versare entro il	VI@BV
t:versicherungsbeiträge für das	aIJJ=
t:vigor hasta el	=MYFO
t:visa b a	FLFIa
t:visa on file	AIKNa
t:visit of #	EKAKb
t:vom {x} bis	@HU@T
t:vom {x} ist	LO<Mc
t:von # eur	L;?C^
t:von # euro	T_@AC
t:von # ¤	S/59]
t:von ihrem konto	SaDH=
t:votre abonnement est	=FKF]
t:votre compte :	7eKE@
t:votre compte le	SOA8R
t:votre contrat santé	EL:Kg
t:voucher # ⏎	cMGF>
t:vous avez jusqu'au	YF=W6
t:vous indemnison de	8KLMh
t:vous réglez la	bMMN>
t:válida hasta el	=IECa
t:výpi z účtu	;GGEe
t:výpi ze spořicího	=IKHb
t:w e f	XF9DT
t:wage will be	BKJLa
t:want its money	;OFKg
t:was cancell on	NNANa
t:was clear on	CNMOa
t:was declin .	ZJG@R
t:was due on	[MI?J
t:was due to	LO:Kf
t:was install on	NO@Nb
t:was paid by	@NLM^
t:was taken on	DKGLe
t:was ¤ #	>L8Fi
t:water will be	FJ=Mf
t:we ask for	lG@7:
t:we can hold	eJ7:K
t:we can only	=Oda7
t:we confirm that	CNCMc
t:we expect to	CMLEa
t:we gave you	9KbCC
t:we got your	8GGFh
t:we had your	@J@Ng
t:we have it	BM@aU
t:we have your	jKL>B
t:we hold it	cOS;=
t:we hope to	aME<L
t:we look at	HNBEe
t:we must ask	OO_C<
t:we must have	^LQR2
t:we must receive	cNJGA
t:we need it	eOJD>
t:we need the	dMGS7
t:we need to	SNFY@
t:we need ¤	lHHF5
t:we owe you	1IBKq
t:we pay you	;MHIf
t:we receiv :	?LOMd
t:we receiv your	=KMLf
t:we will collect	XbEI:
t:we will pay	-EGKu
t:we will send	6HLHk
t:we wrote on	@MJNd
t:we'd be grateful	dMJE?
t:we'd like to	IOJ=g
t:we'll charge your	/cFKO
t:we'll collect this	=cLE>
t:we'll have the	@E=?g
t:we'll keep it	LLW_5
t:we'll take the	a6LNE
t:we'll take ¤	Ic>M:
t:we'll try again	TFH?T
t:we're chang our	>NGMf
t:wednesday {x} ⏎	;Na;P
t:week # in	GOHGb
t:week . ⏎	^KC?I
t:week before you	^L?<K
t:week ending charg	@IMOc
t:weekend : {x}	CNBBc
t:went through on	BLDOb
t:what we will	HaOL?
t:what will leave	<aKLC
t:what you owe	kL@?5
t:what you paid	7LJ;k
t:wheeler loan xx	7LEJi
t:when to file	VNF=O
t:when you fetch	aKLIA
t:when you spend	HNENa
t:when you'll be	6ENMj
t:which make it	aNIJC
t:which was due	FOCKb
t:which will be	7]=LS
t:wij verzoeken u	bLKE>
t:will be a	?LEJc
t:will be added	WB>DU
t:will be asked	a??a:
t:will be at	6I[CZ
t:will be automatically	.jMN>
t:will be back	CMKJb
t:will be bill	m>EN3
t:will be cancell	>LgK=
t:will be charg	#uI=:
t:will be clos	;FWGS
t:will be collect	<XGAR
t:will be credit	9=@Km
t:will be debit	aJ3CP
t:will be deduct	2^EMW
t:will be done	=IVCV
t:will be draft	?MKNc
t:will be drawn	d@BL@
t:will be hand	5IAIm
t:will be held	;IF]N
t:will be in	(@X.g
t:will be includ	7ABLo
t:will be made	4IGHo
t:will be mail	;I<[P
t:will be off	@HKAh
t:will be on	%8C[a
t:will be outside	GOJHa
t:will be paid	?=6Gm
t:will be post	@K=Df
t:will be present	Y?@LT
t:will be produc	CLINa
t:will be put	f=:?A
t:will be ready	=C<_P
t:will be releas	>J@Di
t:will be renew	HM7Li
t:will be return	?LGDf
t:will be shut	8J6Cp
t:will be taken	_a5A:
t:will be with	AJIIb
t:will bring it	=KF>g
t:will cease to	HLeG<
t:will collect by	HaOL?
t:will collect ¤	_WFN;
t:will come on	DMJEb
t:will expire on	2=IcH
t:will go into	GDJNb
t:will go off	bA?MD
t:will go to	OD@BZ
t:will have the	8LGFg
t:will leave your	IeCH?
t:will no longer	8HeAB
t:will pay the	:KGFi
t:will pay you	2IILo
t:will reach you	:M:Jj
t:will show on	=LFHh
t:will stop on	IMgL:
t:will take ¤	.QNOa
t:will withdraw :	BGNLc
t:wind up on	;FZBM
t:winter fuel payment	4MFEj
t:wir bitten um	RF8_;
t:wir buchen ab	3gGF<
t:wir buchen den	c?MO@
t:wir fest :	aFKMC
t:wir zahlen sie	@LLNa
t:wir überweisen :	@IMNa
t:wir überweisen ihnen	<KLLd
t:wird ihnen bis	ALLJa
t:with effect from	8DWAT
t:with me by	iOI>:
t:with thank .	CN6Dj
t:with the one	;_]M=
t:with us before	VM6ZM
t:with us by	mI]4"
t:with us is	<LQ>Y
t:with us on	TOdD8
t:with us will	DL_<I
t:with you by	,F53{
t:with you on	COFGd
t:with your salary	:CHKe
t:with ¤ #	R>L;Y
t:withdrawal date {x}	aKGHB
t:within # days	eA'^:
t:within # hour	@MGZY
t:work : {x}	NO9Kg
t:work on the	BM8Ch
t:world book day	<I:ZT
t:worth ¤ #	8I_LJ
t:would be grateful	aOLFB
t:would have been	7NLHh
t:would like to	bMJAC
t:would you let	IOF_@
t:write to the	DNFa?
t:write to us	=O]X<
t:wyciąg z rachunku	>JLJc
t:x r #	lI>M5
t:x ¤ #	/]]NH
t:ya están pagado	=MMMc
t:year # n	XE@HL
t:year . it	=MeG>
t:year . the	=NaKR
t:year . those	PN_I=
t:year . your	?HSES
t:year . ⏎	/F3Js
t:year fixed rate	IOBMa
t:year {x} to	EM3Lo
t:york ny #	dDLJ>
t:you # by	;ONJe
t:you . the	[L]?;
t:you . your	>OENg
t:you . ⏎	MG5QZ
t:you : #	WK>=Q
t:you are entitl	?K?Jf
t:you are requir	ULa?>
t:you are to	aOB=S
t:you at the	,JRXb
t:you book before	BMHFa
t:you book by	6LCS_
t:you by {x}	@JDSa
t:you can ask	GOFa@
t:you can get	ENCIb
t:you can give	XOL?U
t:you can have	XN:<^
t:you can keep	?ML<[
t:you can pay	_N?KD
t:you can send	:Oa8U
t:you can spend	@NSg4
t:you can still	MN<:a
t:you do not	1N5af
t:you don't have	<OCGe
t:you down for	>NVPP
t:you fly home	CO8aN
t:you for settl	:MKEg
t:you for your	NH9Ga
t:you gave on	HN=Ie
t:you have #	QIk?0
t:you have been	aLM?J
t:you have not	LN^@K
t:you have the	LIH4^
t:you have to	PM9a;
t:you have until	gKI5@
t:you hold for	BMhF7
t:you hold with	DMeG;
t:you in for	JOLEa
t:you in three	8LOPh
t:you leave canada	WK^@@
t:you let us	WNTO=
t:you like until	9bWH=
t:you moved out	GNBIb
t:you must have	5Lm1=
t:you must tell	ANdGB
t:you need not	8OIIi
t:you need to	jJBZ%
t:you no later	:OY>Z
t:you on tuesday	EOGGa
t:you on {x}	=La8R
t:you order by	CNFBc
t:you paid for	3G:al
t:you paid on	7MJHj
t:you paid with	CNBIc
t:you paid ¤	9FJ=i
t:you pay the	eMKK=
t:you rs #	?MLMb
t:you said you'd	fJEI9
t:you set up	UN@ES
t:you should see	9KFIi
t:you sign on	PL>KZ
t:you sign up	BNE?g
t:you sort it	aMGE?
t:you tell us	=LaIF
t:you that the	PMA>a
t:you through to	<LTCT
t:you to pay	MI?<a
t:you to stay	=OgG<
t:you told us	HNAEd
t:you took out	INhL8
t:you up to	YMa94
t:you will be	CHaDE
t:you will have	;MWFZ
t:you will not	@HPFY
t:you will see	:DJMi
t:you won't be	<M6Fl
t:you ¤ #	%?-:~
t:you'll be paid	2BDJp
t:you'll get ¤	:JEMf
t:you'll have it	=MTEa
t:you'll have the	7MVBc
t:you're in the	JOJe;
t:you're on the	ZM@>P
t:your # %	FNiO7
t:your # month	=LpJ1
t:your . ⏎	<LHCf
t:your account .	GKeB8
t:your account and	:a@JL
t:your account by	.C?Bu
t:your account on	bI1?H
t:your agreement for	GMiL7
t:your annual statement	JKBJd
t:your appointment with	FKC7i
t:your autopay mandate	=BSLa
t:your bank account	1aVTN
t:your bank by	2DD6r
t:your bank on	aa5@4
t:your bank within	<IDDg
t:your bill of	a;FNT
t:your card .	6KTAc
t:your card again	^E=GK
t:your card by	L926a
t:your card ending	YWOM?
t:your card in	>OFOd
t:your card on	]GG:I
t:your card says	?DaFH
t:your card will	^aEI=
t:your check account	AKLNb
t:your check by	eOHH:
t:your check up	HNEEa
t:your cheque account	XaJN;
t:your cheque for	bOJCB
t:your claim for	LNCLa
t:your claim on	?LLLa
t:your cloud storage	DFY?O
t:your course of	@LH<h
t:your debit card	a>]N?
t:your deposit of	@OIGb
t:your door by	AOD?f
t:your driv licence	NOgM9
t:your employer has	;M@He
t:your expens claim	@KMM_
t:your final bill	?NIKa
t:your first day	5J;]Z
t:your form of	FOGJc
t:your free month	aG+Ed
t:your free trial	FIkL5
t:your in by	aOEBD
t:your invoice dated	?MMOc
t:your june payment	Va>;D
t:your last bill	BNNOa
t:your last day	CO5Kk
t:your letter of	IL?L]
t:your maternity pay	CN>Ne
t:your moor at	;NKH[
t:your move :	?LDJd
t:your name on	9N>bL
t:your new card	AB>@d
t:your new plan	;i@K9
t:your next bill	6FDIk
t:your next three	bCKN?
t:your nominat account	=IJJe
t:your old passport	MO@Ma
t:your old phone	GL?XX
t:your pay on	6]KON
t:your payment by	aNKK>
t:your payment of	@>BGf
t:your payment on	1<GLn
t:your professional indemnity	BLcL?
t:your registration as	DKcL>
t:your return is	FOKAb
t:your return on	@KBaE
t:your right to	CNhE9
t:your salary on	5[=IZ
t:your saved card	9[FKV
t:your saving account	VW@IG
t:your share of	JME@[
t:your state pension	DGEJc
t:your student visa	HOiH6
t:your subscription .	DNGKa
t:your tax return	2K>aV
t:your trial of	aLTM2
t:your wage on	iB=?=
t:your ¤ #	]7D4Q
t:z rachunku ⏎	>JLJc
t:z účtu za	;GGEe
t:zahlen sie so	@LLNa
t:zahlen sie spätesten	[KEZ<
t:ze spořicího účtu	=IKHb
t:zu # %	9H:Ej
t:zu zahlen #	aHDI?
t:zuiveringsheff ¤ #	a@NNA
t:zusätzliche ip #	BKKOb
t:{x} # #	KE7>a
t:{x} # :	F=XPL
t:{x} # am	;E9WZ
t:{x} # b	FMbK@
t:{x} # mile	HJ4Ij
t:{x} # pm	DK=8m
t:{x} # through	HOCOa
t:{x} # to	FK:RV
t:{x} # ¤	2EIFm
t:{x} # ⏎	9Y7TX
t:{x} . #	TKB?V
t:{x} . first	a;<7J
t:{x} . from	4h=JA
t:{x} . if	*H-db
t:{x} . it	PJN9a
t:{x} . la	:M>Dh
t:{x} . no	<MCAj
t:{x} . on	1J[GV
t:{x} . pay	kMFB6
t:{x} . the	U[D@N
t:{x} . to	aC?EJ
t:{x} . we	XHV9F
t:{x} . we'll	6B6X_
t:{x} . we're	QJD?[
t:{x} . you	gF@AS
t:{x} . your	W>63a
t:{x} . ⏎	(>3ej
t:{x} : #	[IB:R
t:{x} : ¤	aD1GK
t:{x} ; the	cHUC9
t:{x} ach deposit	8KOOh
t:{x} after #	BNFGd
t:{x} and ending	VKgM7
t:{x} and ends	HOjM6
t:{x} and have	dN?C@
t:{x} and open	HNJDb
t:{x} and reopen	ENDGc
t:{x} and should	@M<?i
t:{x} and the	WG,3]
t:{x} and we	aKD?D
t:{x} and your	>N1]e
t:{x} and {x}	+E.Fy
t:{x} and ¤	bMLM@
t:{x} at #	5BYPT
t:{x} at the	UJA:W
t:{x} date :	CM>Lf
t:{x} date due	pNIG1
t:{x} date of	HMbL@
t:{x} et le	XL@ZE
t:{x} for #	@NDOd
t:{x} from #	@MEJa
t:{x} march ⏎	AMGLe
t:{x} mon {x}	JIIBb
t:{x} mrs l	KL?Ld
t:{x} paid ⏎	qJ>>0
t:{x} please .	DMIGa
t:{x} purevax rabi	ILDCb
t:{x} r #	<KAIk
t:{x} so that	9NaGX
t:{x} so the	9MJIj
t:{x} to {x}	c8<IM
t:{x} tot en	BM;Dl
t:{x} um #	CJEHb
t:{x} used ⏎	CG;@d
t:{x} {x} #	HNILa
t:{x} {x} and	aJ?GL
t:{x} {x} july	@L<Kj
t:{x} {x} {x}	WK:C[
t:{x} {x} ⏎	M=N+[
t:{x} ¤ #	a4:d9
t:{x} ⏎ #	^WZ";
t:{x} ⏎ a	ZL[I@
t:{x} ⏎ account	CHC@g
t:{x} ⏎ annual	FIG=b
t:{x} ⏎ application	FNLa@
t:{x} ⏎ balance	fHCA<
t:{x} ⏎ bill	@M:Ho
t:{x} ⏎ book	DNBCb
t:{x} ⏎ collect	]?>>T
t:{x} ⏎ concert	BJFIc
t:{x} ⏎ date	TFH7X
t:{x} ⏎ deposit	eM=ID
t:{x} ⏎ die	GK@Cb
t:{x} ⏎ due	V>0ON
t:{x} ⏎ end	GLdH<
t:{x} ⏎ expir	EHtD,
t:{x} ⏎ fecha	ZH=:O
t:{x} ⏎ first	;J?;k
t:{x} ⏎ for	?N:Dm
t:{x} ⏎ fri	GMJCc
t:{x} ⏎ in	DMH<^
t:{x} ⏎ instalment	hIMM:
t:{x} ⏎ last	aTHN=
t:{x} ⏎ member	9D:Dj
t:{x} ⏎ monday	5EL>l
t:{x} ⏎ new	T^2>J
t:{x} ⏎ next	D/^RD
t:{x} ⏎ notice	GM;Gg
t:{x} ⏎ on	GK=He
t:{x} ⏎ paid	:M:Hq
t:{x} ⏎ pass	HL6Ki
t:{x} ⏎ passport	DL7Za
t:{x} ⏎ pay	aL?HF
t:{x} ⏎ payment	h?HE=
t:{x} ⏎ period	DK9Mh
t:{x} ⏎ practical	HK=_E
t:{x} ⏎ quarter	PN=H_
t:{x} ⏎ real	IIK?d
t:{x} ⏎ receiv	?NLGd
t:{x} ⏎ second	]AE5Q
t:{x} ⏎ service	7J]8N
t:{x} ⏎ statement	CNHMc
t:{x} ⏎ summer	JO@Ef
t:{x} ⏎ tax	ENbMA
t:{x} ⏎ term	AL5Dm
t:{x} ⏎ to	0CpA8
t:{x} ⏎ u	?N@Ei
t:{x} ⏎ valid	BFu;-
t:{x} ⏎ valuation	BI?<e
t:{x} ⏎ we	6GB>l
t:{x} ⏎ we'll	g6?>@
t:{x} ⏎ you	RF.YU
t:{x} ⏎ your	;JN7a
t:{x} ⏎ ¤	PaAHG
t:¤ # !	8K>An
t:¤ # #	+CZNm
t:¤ # .	bN4(P
t:¤ # :	kA?G9
t:¤ # a	S^L,G
t:¤ # after	cNIM@
t:¤ # all	_L_F4
t:¤ # and	a=0UC
t:¤ # are	dLA:I
t:¤ # arriv	AKFJa
t:¤ # at	VI;AR
t:¤ # back	7GF6n
t:¤ # before	fJCG>
t:¤ # by	SQ>GP
t:¤ # cad	AKFLd
t:¤ # can	VNaI6
t:¤ # card	;GaLP
t:¤ # cash	7FaEU
t:¤ # charg	:6DLj
t:¤ # come	PX3IP
t:¤ # cost	GMJ?_
t:¤ # cr	:LJCg
t:¤ # deposit	OMJ<W
t:¤ # due	=<?0k
t:¤ # each	WY=8I
t:¤ # fitt	DNKBa
t:¤ # for	[L#LN
t:¤ # from	V_4CD
t:¤ # gets	fNFH<
t:¤ # goes	W?6IR
t:¤ # has	[G>3N
t:¤ # if	dE<3G
t:¤ # in	Y5.]J
t:¤ # is	Z]41I
t:¤ # last	CIEGa
t:¤ # leav	aNJNB
t:¤ # must	tLH@0
t:¤ # no	XKA?P
t:¤ # now	cKDI?
t:¤ # off	?D-Dt
t:¤ # on	BeAIR
t:¤ # one	XF:IP
t:¤ # op	S9FJO
t:¤ # open	fKC=>
t:¤ # or	cMF=F
t:¤ # paid	7BQZ_
t:¤ # per	X=a7F
t:¤ # please	nLLD4
t:¤ # pp	EMHHc
t:¤ # receiv	,FYJ_
t:¤ # settl	6JKJj
t:¤ # should	KIH@a
t:¤ # so	TMI@V
t:¤ # still	7JCJj
t:¤ # taken	6AMMl
t:¤ # that	.KHIs
t:¤ # the	CGHHa
t:¤ # this	ZJ;?Z
t:¤ # through	aJ;9F
t:¤ # till	BMKJa
t:¤ # to	k=P*=
t:¤ # total	ALMLa
t:¤ # until	?G5Bk
t:¤ # voor	<LIJd
t:¤ # want	QFI_7
t:¤ # was	UE6BU
t:¤ # when	dHHL>
t:¤ # which	FA>Cb
t:¤ # will	@aA:V
t:¤ # with	YE9CQ
t:¤ # within	PH9@Y
t:¤ # you	/FF>r
t:¤ # your	=MYNQ
t:¤ # ¤	2Q2Eq
t:¤ # ⏎	UOF*[
t:¤ . das	JH?K]
t:¤ . ⏎	aQ/0H
t:¤ am {x}	aHHM@
t:¤ au plus	NM?FV
t:¤ ist am	=MFNd
t:¤ jeweil zum	bKEL?
t:¤ si paga	MFGa:
t:¤ si vous	aNKJ@
t:¤ vous est	9NJOh
t:¤ wird ihnen	ALLJa
t:¤ ⏎ #	gFMO;
t:¤ ⏎ auszahlung	;HCDf
t:¤ ⏎ bitte	fGF>=
t:¤ ⏎ con	aNHHC
t:¤ ⏎ der	4SDCa
t:¤ ⏎ exigible	hBGJ7
t:¤ ⏎ fecha	X.E@S
t:¤ ⏎ fällig	aE<DJ
t:¤ ⏎ la	GC@C_
t:¤ ⏎ prélèvement	b>HMA
t:¤ ⏎ scadenza	Z^,C2
t:¤ ⏎ total	eMMO;
t:¤ ⏎ vencimiento	ZW7E:
t:¤ ⏎ zahlbar	VB<BQ
t:¤ ⏎ à	sC>B1
t:¤ ⏎ échéance	bW6E/
t:ª parte il	=LFIc
t:ª rata entro	bLFG>
t:à # h	JL=f8
t:à payer pour	dKHJ=
t:à régler avant	YE9:R
t:à son terme	JMbK>
t:à échéance le	<HWDO
t:účtu za prosinec	;GGEe
t:über einkommensteuer #	FMHKa
t:überweisen sie #	fNHC=
t:überweisen sie den	fJF=@
t:überweisen wir ihnen	;LJLd
t:⏎ # #	(C3E~
t:⏎ # %	bJ/@M
t:⏎ # .	)@=6x
t:⏎ # a	6I[CP
t:⏎ # b	>Kn?3
t:⏎ # dob	DL<Kh
t:⏎ # e	]<EGG
t:⏎ # ksh	cJGL=
t:⏎ # nd	O]B<K
t:⏎ # st	M]?<L
t:⏎ # week	6I3dL
t:⏎ # {x}	bC)EE
t:⏎ # ¤	];AJF
t:⏎ # ª	VI?BS
t:⏎ a check	?MFKc
t:⏎ a cheque	;MMKd
t:⏎ a second	cNLM=
t:⏎ a ¤	@ONNb
t:⏎ abrechnungszeitraum :	GN@Jg
t:⏎ account #	ANJNc
t:⏎ admitt :	HMDJb
t:⏎ amount due	GGI?]
t:⏎ annual meet	@IG8g
t:⏎ as we	DOMKa
t:⏎ at the	5NHJn
t:⏎ autopay schedul	>aIKB
t:⏎ balanc payment	aINN@
t:⏎ balance on	@JMOd
t:⏎ bei zahlung	aMIM@
t:⏎ bill date	LF1D_
t:⏎ bill dt	@MJMc
t:⏎ bill period	CM.Ls
t:⏎ bite #	aKMNA
t:⏎ bitte überweisen	aNMGB
t:⏎ book #	GNAJd
t:⏎ book by	@Ja<S
t:⏎ book for	JOGBe
t:⏎ can you	ONAa9
t:⏎ card expir	JJhL7
t:⏎ charge for	@LGLh
t:⏎ check date	BK@Mf
t:⏎ check in	EMGKa
t:⏎ clas #	=KeA=
t:⏎ clos :	;M?@r
t:⏎ clos date	>MBIg
t:⏎ come and	GNA:j
t:⏎ con reducción	aNHHC
t:⏎ could you	cOLC>
t:⏎ coverage :	=Kd>B
t:⏎ dagteken :	HKEHa
t:⏎ date :	"@"E~
t:⏎ date and	HOIHa
t:⏎ date due	lF4Y(
t:⏎ date issu	INDMc
t:⏎ date limite	dJDL=
t:⏎ date mail	ENEJb
t:⏎ date of	IG>RY
t:⏎ date prepar	IN@Jb
t:⏎ date time	DNIIc
t:⏎ dated :	9C;@p
t:⏎ datum :	5E9?o
t:⏎ dd :	AJECg
t:⏎ delinquent after	nF8I2
t:⏎ delinquent if	_LJJ>
t:⏎ deposit paid	?MNN[
t:⏎ deposit receiv	;MNN_
t:⏎ der betrag	>aEHL
t:⏎ direct debit	0TIE[
t:⏎ dob :	HJAEe
t:⏎ doc no	>NIMd
t:⏎ du {x}	IN?Nc
t:⏎ due :	^W"p"
t:⏎ due by	VDG0Y
t:⏎ due date	X7)NM
t:⏎ due for	GLX>X
t:⏎ due in	PIH:X
t:⏎ due on	jMGG6
t:⏎ due to	:KJ>h
t:⏎ effective :	HM>Jh
t:⏎ effective date	?L9Km
t:⏎ effective {x}	MNiM6
t:⏎ ending balance	=IHOf
t:⏎ ends :	JKZ>H
t:⏎ exp .	>CUEQ
t:⏎ expiration :	EJgA;
t:⏎ expiration date	HMcK>
t:⏎ expiry of	HNaM?
t:⏎ facture n	CMIMa
t:⏎ factuur #	FKELa
t:⏎ fait à	BJ=;g
t:⏎ fall due	eMDF=
t:⏎ fecha :	:ICDj
t:⏎ fecha de	HV&^J
t:⏎ file form	VNF=O
t:⏎ final date	dLEO=
t:⏎ final day	YL?HR
t:⏎ final payment	C=JMa
t:⏎ finanzreport nr	EJDLb
t:⏎ first day	7J:;p
t:⏎ first lesson	9MMLh
t:⏎ first payment	X8GJN
t:⏎ flat #	aF18W
t:⏎ for the	>M4Ir
t:⏎ fri {x}	JNIDa
t:⏎ from {x}	<Ia;C
t:⏎ fällig am	WA39S
t:⏎ für die	:J[KL
t:⏎ good for	<MMH^
t:⏎ good until	GLgK8
t:⏎ gültig ab	FF9Jh
t:⏎ gültig bis	CKN@V
t:⏎ gültig vom	KLbL@
t:⏎ health form	HOJc<
t:⏎ het bedrag	>NMLb
t:⏎ hiermit bestätigen	LLAJa
t:⏎ if it	LM9Fa
t:⏎ if we	aN_Q1
t:⏎ if you	-JSTT
t:⏎ if your	FO@cA
t:⏎ ihr vertrag	KM=Lf
t:⏎ il tuo	=GV;S
t:⏎ in force	HIa>C
t:⏎ in your	DJHDc
t:⏎ instalment #	b?KK?
t:⏎ instead of	?N@Le
t:⏎ interest rate	?NJOc
t:⏎ invoice #	:MHFi
t:⏎ invoice date	_F@CF
t:⏎ issu :	MNGJa
t:⏎ issu {x}	HOaOA
t:⏎ issue date	OJ8Ef
t:⏎ it is	?N@aH
t:⏎ it was	IM<Jf
t:⏎ it will	INDMa
t:⏎ it'll be	EJFIa
t:⏎ kindly pay	aNNJC
t:⏎ la signature	HNCKa
t:⏎ last date	bF0d2
t:⏎ last day	O;]WB
t:⏎ last service	CL.Eq
t:⏎ le informamo	@L_HE
t:⏎ lovely you're	JOJe;
t:⏎ mail date	INDGb
t:⏎ maturity date	9K_EI
t:⏎ merci de	QJAc8
t:⏎ meter read	KNHEe
t:⏎ minimum term	INbN>
t:⏎ move in	AMFBc
t:⏎ name :	>LTCU
t:⏎ net #	9KHJh
t:⏎ net pay	<NMOd
t:⏎ next :	fC5f,
t:⏎ next due	7K;W[
t:⏎ next inspection	>F,aQ
t:⏎ next meet	8I@^J
t:⏎ next payment	L6C@Z
t:⏎ next service	DIfM7
t:⏎ next statement	C>JDh
t:⏎ not later	qL990
t:⏎ notice date	CL9Gl
t:⏎ office clos	7KC6q
t:⏎ open balance	BMMOa
t:⏎ order by	>NHHg
t:⏎ our record	FMYa?
t:⏎ our term	aONO>
t:⏎ owing to	=OMOd
t:⏎ page #	?LBLh
t:⏎ paid by	4LKMl
t:⏎ paid in	9NLMf
t:⏎ paid on	<NLOf
t:⏎ paid to	ANAMb
t:⏎ parish hall	ENIAg
t:⏎ pay by	oIHI.
t:⏎ pay date	/JDMq
t:⏎ pay on	bNJM?
t:⏎ pay period	=L<Mk
t:⏎ pay this	bNNN<
t:⏎ pay ¤	kNLN6
t:⏎ payable by	qKKH-
t:⏎ payable in	gOIL8
t:⏎ payable on	pLHM/
t:⏎ payable to	3KIGl
t:⏎ payment #	dEMO>
t:⏎ payment date	8JLOj
t:⏎ payment due	V2=4S
t:⏎ payment must	lKLB2
t:⏎ payment receiv	9HOOe
t:⏎ payment term	jKJM8
t:⏎ period :	HKAHc
t:⏎ period ending	HL:Mh
t:⏎ period of	<HTES
t:⏎ period {x}	BL&L|
t:⏎ periode :	IM>Jg
t:⏎ periodo :	?L=Bp
t:⏎ pick up	DH=;j
t:⏎ please disregard	AONJa
t:⏎ please let	TM?Z<
t:⏎ please pay	|KJG(
t:⏎ please remit	gKEC=
t:⏎ please sign	IOKa>
t:⏎ policy effective	FN8Mj
t:⏎ policy period	IJeF>
t:⏎ price held	@LDMa
t:⏎ print :	LNJBa
t:⏎ print date	?MFDd
t:⏎ promoción válida	CL=He
t:⏎ période du	KN>Nc
t:⏎ quarter #	bLDGA
t:⏎ r #	^<8BI
t:⏎ re :	@OKHb
t:⏎ receipt date	HNIKa
t:⏎ rechnung #	COKMa
t:⏎ record date	=NGKg
t:⏎ ren #	>IVEP
t:⏎ renew by	9Ij>4
t:⏎ renewal date	<HjC8
t:⏎ return to	ANCg;
t:⏎ scadenza :	aLS;B
t:⏎ second payment	bMPP?
t:⏎ see the	HNh<;
t:⏎ see you	@LE>d
t:⏎ service charge	8JDNk
t:⏎ service date	.Fd>D
t:⏎ service from	HN;Mi
t:⏎ service period	IMBNa
t:⏎ session #	@LH<h
t:⏎ sheet #	?MKLb
t:⏎ start :	KMFHd
t:⏎ start date	EMCIb
t:⏎ start your	EMKGc
t:⏎ start {x}	GLuH*
t:⏎ statement date	>JFHf
t:⏎ statement period	OOBNa
t:⏎ statu :	DLeI<
t:⏎ suite à	9K@Jk
t:⏎ summer term	PJ>HX
t:⏎ tax year	HN3Lm
t:⏎ term #	<KMDa
t:⏎ term start	IOHGa
t:⏎ thank for	8KGLi
t:⏎ thank you	:JCJm
t:⏎ the agreement	4NDNp
t:⏎ the committee	]KG>J
t:⏎ the concert	ANJ>i
t:⏎ the council	[M?IP
t:⏎ the court	8K@Dm
t:⏎ the last	aM@JD
t:⏎ the lease	>KRKT
t:⏎ the new	IM9Kh
t:⏎ the next	AMKHb
t:⏎ the other	]N^G9
t:⏎ the payment	;LMLf
t:⏎ then ¤	gDLN:
t:⏎ this agreement	KN?Ma
t:⏎ this certificate	LOaL?
t:⏎ this is	?NOJ_
t:⏎ this price	<L@Nf
t:⏎ this year's	LO<Ne
t:⏎ to be	BGM@a
t:⏎ to change	?OIe<
t:⏎ to reach	fLG7F
t:⏎ total #	hKMM8
t:⏎ total amount	iMNL7
t:⏎ total ¤	bCLN@
t:⏎ trip date	=JbDD
t:⏎ uiterste betaaldatum	gEFI9
t:⏎ use by	>GH8e
t:⏎ use code	EOGHa
t:⏎ valid :	LMcA@
t:⏎ valid thru	JMdJ<
t:⏎ valid till	?JM_J
t:⏎ valid to	DI_@D
t:⏎ valid until	CHI;[
t:⏎ valid {x}	JLbL?
t:⏎ vertragsende :	?FR@R
t:⏎ void after	?ESKU
t:⏎ vom {x}	MOALb
t:⏎ votre carte	DMfI:
t:⏎ ward #	CKEJb
t:⏎ was due	EMLDb
t:⏎ we are	MK>=d
t:⏎ we can	YL=aB
t:⏎ we have	BNCDi
t:⏎ we hope	>ONAe
t:⏎ we need	kMC>6
t:⏎ we will	AjGBJ
t:⏎ we'll be	KNKCe
t:⏎ we'll collect	RdKC8
t:⏎ we'll drop	>HJJe
t:⏎ we'll hold	?M>_Q
t:⏎ when :	UG8TO
t:⏎ wir bitten	aKJH@
t:⏎ wir überweisen	9LJLg
t:⏎ withdrawal date	iIAM8
t:⏎ you are	=MY-T
t:⏎ you asked	EOFMa
t:⏎ you can	TE>YK
t:⏎ you have	aKL@D
t:⏎ you may	9LIeA
t:⏎ you must	SM6h9
t:⏎ you paid	5OALj
t:⏎ you told	HNAEd
t:⏎ you were	[N<MN
t:⏎ you will	9EDJj
t:⏎ your #	=JMJV
t:⏎ your balance	5GGOm
t:⏎ your bill	ENDLc
t:⏎ your first	LL:Gf
t:⏎ your last	<gBI?
t:⏎ your lease	DMaMF
t:⏎ your new	XG^J?
t:⏎ your next	CMLLa
t:⏎ your two	JNaJ@
t:⏎ zahlbar bis	aA7;K
t:⏎ zeitraum :	JNBKb
t:⏎ zeitraum {x}	IN>Me
t:⏎ {x} #	7LmJ6
t:⏎ {x} through	<LMLX
t:⏎ {x} to	@KECa
t:⏎ {x} {x}	WK@LP
t:⏎ ¤ #	l^%46
t:⏎ à payer	fIAE9
t:⏎ à régler	kG?B7
w:!	6L3Js
w:#	ZDCDa
w:%	Q?J3]
w:.	N?KMf
w:?	{9*D9
w:aa	:DO>d
w:aadhaar	?MF]O
w:aan	DCDNa
w:ab	ZP?*T
w:abara	:LQHZ
w:abbiamo	ENEBb
w:abbonamento	=GV;S
w:abbuchen	?IIKa
w:abbuchung	k:@C7
w:abc	7G[BM
w:abende	5HB:j
w:abgebucht	>]EKM
w:able	CJT1T
w:ablesung	EGBFb
w:aboard	GM?c@
w:abonar	^J::J
w:abonnement	CWY7I
w:abono	BBa;N
w:about	'?SZZ
w:above	RCW,Q
w:abrechnung	8JHGg
w:abrechnungszeitraum	@H8Al
w:abroad	SC?ZT
w:abschlag	TDE@S
w:abzug	nF;>6
w:accept	Q<Tb7
w:acceptance	SJ<A]
w:acces	OCj29
w:accommodation	7I]RL
w:accord	BJXa=
w:accordance	WN<Na
w:account	dN4IK
w:accreditation	@LDH_
w:acct	=^BIO
w:ach	-=IMu
w:achat	EI;Hh
w:achetée	>H7Kh
w:acompt	lEKJ5
w:acquitter	lLDH3
w:acros	ZI:DT
w:act	@NMLa
w:actie	>D*<r
w:action	I[2SQ
w:active	8D]9M
w:activity	;H9Dl
w:actual	DHDBc
w:added	68,4y
w:additional	aI>CQ
w:addres	0B_EV
w:adeyemi	Cf5=C
w:adjustment	;DDIj
w:administration	RK;FT
w:administrator	?M?aS
w:admission	OD88k
w:admit	2?b5J
w:admitt	GC>=g
w:adopt	DMHHa
w:adult	<HW9a
w:advance	p:?4;
w:advise	aO^E<
w:adviser	EOMLa
w:ae	ELFAe
w:af	U]Z<;
w:affect	6G6Ep
w:afraid	POZ@O
w:afresh	GNdH9
w:after	O@l3B
w:afterward	=<a5Q
w:again	AC@Eh
w:against	_BSI@
w:age	=J:?n
w:agency	gGXV3
w:agm	M@2WV
w:ago	WObE<
w:agre	]LW*E
w:agree	TM?XK
w:agreement	1Cu<G
w:ahead	WZ5?P
w:aid	F>YaB
w:aids	>JcEF
w:aim	=HA>h
w:airline	AJ@=d
w:airport	@M;Ah
w:al	U:DPP
w:alarm	RH;aU
w:alegacion	5G<m2
w:all	GIB;e
w:alla	7?a7D
w:alle	/AI^L
w:allen	=^DGL
w:allergi	7NCn4
w:allotment	RHa?E
w:allow	N>V+R
w:allowance	9JCJh
w:along	QA72c
w:alquiler	UKdH6
w:already	,?"3~
w:als	X@J<P
w:also	W>Lc6
w:alto	7J[=X
w:altri	BI<Bd
w:alway	_KT:<
w:amazon	BMLNa
w:ambulance	WG?AZ
w:american	NLALa
w:among	9L;Jk
w:amount	aD//U
w:ams	ENDFf
w:an	M:PaE
w:ancora	?NCDc
w:andrea	gHAH;
w:angebot	>I8Ah
w:angegeben	@CEFc
w:anneli	.aJ@N
w:annika	DMFGf
w:anniversary	FNECb
w:announc	=L7Jm
w:annual	RYCe5
w:annuity	<LUEa
w:anos	;CfB=
w:another	G;nM<
w:answer	2D)=u
w:ante	Q8J[C
w:antiviru	?H_@I
w:antrag	FM?YW
w:anträge	=M@c@
w:anual	H@BG_
w:any	C;@gQ
w:anybody	VKb?<
w:anyone	WH4e9
w:anyth	[8NPA
w:apk	EKO<[
w:app	Q?TWD
w:appeal	<8,pF
w:appear	QG-SW
w:appli	F=SAW
w:applicable	KN=Md
w:applicant	6J=Ak
w:application	BA>V_
w:apply	/@aJP
w:appointment	/=IaX
w:appreciate	aMD;W
w:approv	D9.7t
w:approval	<Ie:C
w:apr	]@8=M
w:april	RK9VR
w:aprè	FIfA9
w:apt	>HQ<a
w:arbeiten	BFBGa
w:are	R<VXG
w:area	?ME>l
w:aren't	9MQ>b
w:around	8=A'w
w:arr	IMBFe
w:arrangement	hGS>:
w:arrear	CX2/b
w:arriv	P@*3o
w:arrival	UB2[R
w:arrive	P8J8a
w:artikel	FM=Me
w:asbesto	;MZKQ
w:ash	8K:Ek
w:aside	TLK5S
w:ask	a<Md-
w:asked	N;N%_
w:asking	SJ78Y
w:asks	^JT;B
w:assembly	?H<[Q
w:assess	YI;AU
w:assessment	FD<[T
w:assistant	IM8Jj
w:assurance	<He>>
w:at	Q>OPT
w:atm	>HEHf
w:attend	EH%aY
w:attorney	SMiI5
w:attract	hLAA9
w:au	Q:Q9X
w:auction	PH3QW
w:audition	BLACe
w:auditor's	LL>M_
w:auf	C5L7e
w:auffrischung	?L=aF
w:aunt	aM=IN
w:auntie	:@@aM
w:aura	@LF]I
w:aus	+8_KR
w:ausgeführt	AF@Ee
w:ausgleich	eKE:D
w:australia	>MND_
w:auszahlung	"734~
w:author	;KE<l
w:authoris	?LeHD
w:authorisation	HN^a6
w:authority	SIiL4
w:auto	Cac1A
w:automatic	*j-@O
w:automatically	JX5EY
w:autopay	"r]?1
w:autumn	JBO?W
w:available	G>N9]
w:avant	N1K[F
w:ave	^JaD9
w:avec	@IU>U
w:avez	UC4VK
w:avis	SI@>]
w:avise	=LBe;
w:avon	9G8Wa
w:award	C;HN[
w:away	L4P>[
w:b	G4aSJ
w:baby	8<(Ds
w:bachelor	@K@Ae
w:back	1:DhX
w:bacs	<KEAh
w:badge	C@f9F
w:bags	7L;<n
w:bail	CA[1L
w:bailiff	8LW<a
w:bakery's	9JGGd
w:balance	cDT/I
w:ballot	/G.iL
w:banco	dK<J@
w:band	jH81C
w:bank	VU9CQ
w:bank's	>G^FI
w:bar	TC67X
w:barauszahlung	;LDJg
w:barcode	7N=Cm
w:bargeldauszahlungsgeb	;LDJg
w:barn	DHF9a
w:barnsley	HO;Lh
w:barrier	@II=]
w:base	7FaE^
w:based	ZM;GZ
w:batch	8B79q
w:bath	<H_9S
w:bay	3^BYP
w:bb	BNDKd
w:be	aKTFB
w:bean	<H8]R
w:bear	WF/=_
w:beca	AHHIa
w:because	CXc?H
w:becom	aGR;I
w:become	6GeUG
w:bedrag	^73,S
w:bedroom	ANCLc
w:been	CABGh
w:bees	NKBh9
w:before	Z;STC
w:beforehand	bMTI;
w:befristet	<EW4T
w:began	Q=):j
w:begin	<7NCa
w:beginn	8aC9[
w:beginner	@E?:i
w:begleichen	pHB=0
w:beglichen	?NBEf
w:behandlung	ALALi
w:behind	JDePD
w:bei	YT<IJ
w:beim	NA88a
w:being	_5a"B
w:beitrag	:O;Fg
w:beitragsrechnung	AL?>e
w:bekommen	;MMMe
w:belastung	CJHGb
w:bell	ZJ?7N
w:below	YZ4TD
w:bench	UH=BW
w:benefit	A;]3T
w:bent	<HZa>
w:bereit	BGDGb
w:berlin	CKEBa
w:berth	l?JA9
w:bescheid	UD0aF
w:beschlossen	TJ?JU
w:best	<F@<h
w:beste	<JTGX
w:bestellen	EMDEa
w:bestätigen	:EQWR
w:betaal	dFBC>
w:betaald	YG75W
w:betaaldatum	X:<AN
w:betaalt	bB-,M
w:betal	?IADf
w:betalen	a?48O
w:betalplan	hIJJ5
w:betrag	eY,P:
w:between	GH,Nk
w:bev	<LHE^
w:beyond	.Jh3C
w:bezahlt	4B;Dp
w:bezwaar	;F4^V
w:bicycl	=NEd@
w:bicycle	9IFZZ
w:bien	QC7;a
w:big	9M:Pc
w:biggest	AMCHd
w:bij	6E7Yb
w:bike	:XX_D
w:bill	g>/9W
w:billet	;I9]N
w:bin	NCY8V
w:binnen	[D3c5
w:bins	8H=Fo
w:bird	TE4?a
w:birth	7J9Mt
w:birthday	0DD%r
w:biryani	?MCIg
w:bis	K4TZH
w:biscuit	HGP@]
w:biscuit's	@HKDa
w:bit	SVaP8
w:bitte	j9"o"
w:bitten	^B6].
w:black	<F?XY
w:bleibt	AJ5;k
w:bles	_^:A>
w:blind	ON=Da
w:block	:AZ]H
w:blood	4@/]Y
w:blue	Q@NGR
w:board	<?'a_
w:boat	RJZ<R
w:boathouse	GNbK?
w:body	MI<Ga
w:boiler	P9E5^
w:bolletta	Ha9EM
w:bond	I9K4a
w:bonu	+BFWb
w:bonus	:IBLh
w:book	U=FVN
w:booking	9M8]Q
w:bookkeeper	hIHN9
w:booster	9GLdB
w:born	7C3;z
w:both	aBPc6
w:bottl	?G=Ob
w:bought	K4HG]
w:bounc	LF<Cb
w:bound	8OaZG
w:bowl	MH=B[
w:box	,IkPK
w:boxe	2DTZK
w:boys	DMOaB
w:brac	>aDHE
w:branch	=?9Uh
w:brandt	VJ@DU
w:bras	DKC@d
w:break	9?@q@
w:breakdown	9HmF7
w:breakfast	NI4RT
w:bremen	CHBEb
w:bridge	5@D<i
w:bring	e53FP
w:british	<DMaW
w:broadband	@a[6G
w:brochure	@N:Jf
w:broke	LH@G]
w:broken	DM>UV
w:broker	a;?FT
w:brokerage	=NPPd
w:brother	8MC;j
w:brought	LC7VY
w:buchen	k^?D(
w:budget	?K@Hd
w:build	V=T2N
w:builder	LJ-=k
w:built	?K8Ei
w:burial	QLdJ=
w:burn	AJCEd
w:burnley	EOFKa
w:burst	;J=Cj
w:bus	M6G9]
w:buse	>GG=b
w:busines	iAC7A
w:but	UC7@a
w:buy	6>D=j
w:buyer	N@/aW
w:by	U?C^K
w:c	QFJ?V
w:c'est	bJ:>B
w:cabin	cJB?G
w:cad	CLJNb
w:caduca	+>^;M
w:café	RG;=Z
w:cake	IE40g
w:calendar	gE46G
w:california	EMBBe
w:call	T8NEQ
w:calle	5H[=R
w:came	@E+0{
w:camp	AB3i@
w:campsite	CODGa
w:can	T;CaJ
w:can't	H;i]0
w:canada	JCY6S
w:canal	8FD_M
w:cancel	C@Ik5
w:cancell	F?AHd
w:cancellation	DH=Ae
w:candidat	TM?DT
w:candlelight	;E?9i
w:cannot	YGj52
w:canteen	FEE<a
w:cantine	JI=A]
w:cap	GNZc:
w:car	.WcIJ
w:card	Jaa8H
w:care	E?dIG
w:caretaker	JM9aP
w:cargará	TW<CJ
w:cargo	Kb=8E
w:carico	DMAGa
w:carnet	?McY7
w:carol	5C;Ek
w:carpet	?M=T[
w:carri	8;EaS
w:carry	?CmH?
w:cars	<I4cI
w:carte	.=bIN
w:case	LA0:j
w:cash	j5""T
w:cashback	6K<Ll
w:cashier	XH56a
w:castle	@IZ>N
w:cat	?D@Cd
w:catalogue	:C7<m
w:catch	DNFMa
w:category	DL?@c
w:caterer	HLH@[
w:ce	8WNWN
w:ceas	8Bu<-
w:cease	,=y6-
w:cellar	@ODGc
w:cemetery	FIC<a
w:cent	9K@Cl
w:center	@MKJe
w:centrale	?K_7I
w:centre	;E1Rl
w:ceo	GKEDa
w:ceremony	;F:[Q
w:certifi	_NaE6
w:certificate	"<vE<
w:certify	7H=<m
w:cessera	@IbAA
w:cette	]>IY;
w:chair	FG6XS
w:chance	hNI@:
w:chang	8;K_W
w:change	24>rH
w:channel	U:[?D
w:chapel	FOJLa
w:charg	@v>,L
w:charge	i^J44
w:charity	@E2e[
w:chat	<OKAg
w:che	aAL=F
w:check	FES4a
w:cheer	7AB=l
w:cheese	G@:aS
w:chemistry	DMD>g
w:chequ	aY6S8
w:cheque	_O3JH
w:ches	<GHBa
w:chez	8D-3s
w:chicken	7JLXY
w:child	_B3@P
w:childcare	YLaC>
w:children	9KVBZ
w:chimney	9MDCh
w:chinese	DOBaA
w:chk	GMFEb
w:choic	>F;i;
w:choir	UAX8K
w:choos	eJKO<
w:choose	#AVk5
w:chosen	aJ9EQ
w:chp	@HEFd
w:christma	RY1*^
w:church	TG9:W
w:chèque	^;44O
w:ci	3a7^O
w:cinco	:Ib=C
w:cineplay	=BSLa
w:cita	<J6Cm
w:citizen	TJ?_F
w:city	<C3>s
w:claim	%GOgT
w:claimant	DE<TZ
w:clas	B6ROS
w:class	YD2<a
w:clause	NG<Ba
w:clean	OCA8a
w:clear	m:=:E
w:clearance	3DB>g
w:clerk	[F6-a
w:client	b@H+F
w:clinic	)@6]]
w:clock	FG<]P
w:clos	K7DP[
w:close	W:Qa>
w:cloth	CNGDf
w:cloud	>Ce<B
w:club	I7THT
w:club's	=KcGD
w:clubhouse	MI<[O
w:co	Y<KVG
w:coach	P<+LZ
w:coal	5I<=l
w:code	9>RUX
w:coffee	AI7Dk
w:cold	<NDDg
w:colin	FH><f
w:collect	Rq#U;
w:collection	YZ,BP
w:college	^E_4@
w:colour	5FY7d
w:combo	HLFIa
w:coming	I>STQ
w:comme	XF4]G
w:commenc	+>B>l
w:commence	7G;>q
w:commencement	7G/Bu
w:comment	7E,v?
w:commission	4>E=j
w:commissioner	ND>^E
w:committee	JB.S]
w:communication	ZL@DP
w:communion	IOJIa
w:community	DE?XU
w:company	HC)>s
w:compensation	9NEIh
w:competition	?IBFb
w:complaint	FF;=g
w:complet	2CV9d
w:complete	PF2aG
w:completion	YBS<K
w:complimentary	<M=;h
w:compte	Dd*IJ
w:compteur	AGACb
w:comunidad	aK?:I
w:con	[>N,O
w:concedida	AHHIa
w:concern	9LCDi
w:concert	9=-Dr
w:conclud	6Bp<5
w:conference	[O@IZ
w:conferr	>C<:g
w:confidential	@B:=f
w:confidentiality	FJBId
w:confirm	EB"c^
w:confirmamo	DNBMa
w:congratulation	IM=Mb
w:connection	HGS<a
w:consent	5I^]B
w:constaté	dHC?A
w:consular	cHIW1
w:consult	=JYCW
w:consultation	MH5<e
w:consumer	>MK_Q
w:cont	BOKMa
w:contact	5GIW]
w:content	JBM<W
w:contest	@N8]_
w:continu	=KS@X
w:continue	MHj>:
w:continuou	>J;Hg
w:conto	8E@Hj
w:contr	EICFb
w:contract	&=t5E
w:contractor	8I23q
w:contrat	aAK9O
w:contrato	1Era&
w:contravention	CNGJd
w:contribute	EJ<]M
w:contribution	jB'0M
w:control	7LCGf
w:contrôle	:DW9W
w:convenu	aHHFD
w:convict	BMAGg
w:cook	AE<[P
w:copi	HG6l>
w:copy	2@GXa
w:corn	PKC@a
w:corner	PDG8[
w:corolla	>EPB[
w:corporate	LF@C_
w:corporation	[C?AR
w:correct	QI>RU
w:correction	NI;l4
w:cost	aO4DN
w:cotisation	II>G^
w:cottage	aJH?J
w:cough	aMTX7
w:could	gA";U
w:council	1>PAf
w:count	_>#UO
w:counter	h<F[4
w:counterbalance	;Ea=E
w:countersign	?C:Hg
w:country	;M^DN
w:county	KDC4c
w:coupon	CC"8z
w:coupée	HKCCb
w:cour	;KC=k
w:courier	1J29u
w:cours	GJ=VW
w:course	"@QbQ
w:court	S9ISN
w:courtroom	?NECg
w:cover	<9r1C
w:coverage	4<pC9
w:cr	8:HFp
w:crack	QLcE=
w:crag	@OIMc
w:crat	=M<_L
w:creat	CACCa
w:credit	%,Y<t
w:cricket	WI:BR
w:cros	aLJ>L
w:cross	6G;@r
w:crouch	HJBFb
w:crown	0EW_F
w:cs	8J2?r
w:cuenta	b]2+;
w:cuisine	DJ;?f
w:cuota	aH05L
w:current	E=V9W
w:customer	O8R9V
w:cut	k:"HR
w:cutt	KMB?_
w:cycle	;E7Hg
w:cylinder	TL>?_
w:d	?9a/R
w:d'expiration	;EYAN
w:d'ici	dI9Y5
w:da	h4J/@
w:dacosta	FN:_M
w:dagteken	=D<@m
w:daily	,G7Sq
w:dal	1=Q6Z
w:damag	QMB=V
w:damit	5K7Vd
w:damp	?MaCN
w:dan	/Caa+
w:dana	AE?Dh
w:danach	DFd1H
w:dance	@B=Aa
w:dankend	@@AEb
w:dann	^?5Y?
w:dans	aK;CR
w:dark	3Dh>@
w:das	RKK1W
w:dat	XFUS>
w:data	3=M4b
w:date	R?I?a
w:dated	IB78p
w:datum	S9@2T
w:dauer	9I<Gi
w:daughter	DD7?j
w:dave	RH3;b
w:day	T<JUM
w:dd	[><@[
w:de	P4LSQ
w:dead	/Do9=
w:deadline	Z,#d>
w:deal	0:U4^
w:dean	ZHF?O
w:dear	KLP<U
w:death	<K]GI
w:debe	oJ=34
w:debit	T~"7(
w:debt	fH3Y8
w:dec	@I>?l
w:deceas	6H?Dj
w:december	JF2De
w:decid	AOGaH
w:decide	CK89g
w:decision	&>HGi
w:declan	eKI8L
w:declar	GNDNb
w:declaration	7HMbL
w:declare	ENNa?
w:deduct	Xj<D7
w:deductible	=KUGS
w:deduction	^8/3N
w:deed	CE>Ia
w:defaulter	aNHAB
w:defence	9I6R_
w:defendant	?G:6j
w:degree	=D4Z_
w:dein	:J2>n
w:deine	?IJA]
w:del	K+JTS
w:delay	6I8Uk
w:delet	5DYGb
w:delhi	FJGJa
w:delight	WN@CW
w:delinquent	e;2;D
w:deliver	7;PVW
w:deliveri	>KBFc
w:delivery	;;A%t
w:della	?IPDW
w:delle	RA<BW
w:dem	Y6A+Z
w:demand	dC9>E
w:demande	8I4Ra
w:demeure	hMGI:
w:den	WWJP?
w:denn	BMc?A
w:denpasar	HMF8f
w:dental	>FW=W
w:dep	DABBg
w:depart	:MKBi
w:department	KC4S^
w:departure	8D58q
w:deposit	_9<1U
w:depot	;L;Td
w:der	]Q6NK
w:derrama	eHEC?
w:des	E7PRX
w:description	6BEJq
w:deshkar	1]GKU
w:design	=I@@j
w:desk	ZAa<B
w:destroy	>G=fK
w:detail	>4R[T
w:determination	@K>Z]
w:deux	SKa?@
w:development	>JXET
w:devez	mM>D2
w:devic	<FSBX
w:device	<>_OJ
w:devolución	/B4]W
w:di	Q6Ve3
w:diary	UN7NZ
w:did	%H)6~
w:didn't	9K9@m
w:die	DBL=c
w:died	CLDBd
w:dienstag	aH@T?
w:dient	aJD;F
w:dies	IAnD1
w:diese	MGaS?
w:diesen	HLTZ?
w:diesmal	M_@HC
w:difference	Wa;8G
w:digg	PM:@a
w:digital	>GO@a
w:dinner	?>4U^
w:direct	"s"PY
w:direction	<LBIh
w:directly	@NFJb
w:disabl	IOdL<
w:disagree	?MAi5
w:disappear	*7^WG
w:disc	FJgE;
w:discharg	VC26i
w:discharge	RD+_R
w:disclosure	@JBFe
w:disconnect	:GJH^
w:disconnection	wMBB*
w:discount	X?J2O
w:dishwasher	?ICAf
w:dispatch	>EECg
w:display	>IR<a
w:disposez	Va<Y7
w:dispute	NOJa:
w:disregard	#LA>}
w:district	4D4+v
w:dit	TC?7X
w:diversion	@N9Mj
w:dividend	%HA@v
w:diwali	:K?eF
w:dnia	5A]:O
w:do	Z:R[:
w:dob	8<.7z
w:doc	>NHLe
w:doctor	:IKXU
w:document	0@?^Y
w:does	YC^.D
w:doesn't	_LN^8
w:dog	AEN?]
w:dogs	CMHMc
w:doing	YN<Ia
w:doit	XMV?C
w:dollar	eD<,M
w:domain	=IY>R
w:don't	H:YGU
w:donate	@MCFa
w:donation	6]>5c
w:done	87OOa
w:door	F=@#i
w:dos	cK;6J
w:dose	,:2fP
w:dossier	.H;e^
w:double	-@*a^
w:down	S;UDO
w:download	=L_a2
w:dr	P92@e
w:draft	]?.SD
w:draw	T>KMO
w:drawn	b<9DH
w:dres	;G=>h
w:drink	0FF4o
w:driv	5BaQJ
w:drive	2>e=Q
w:driver	[F7VN
w:droit	=GC>g
w:drop	S6=]J
w:dropp	T@M?Q
w:dry	2EV8^
w:dt	[C@;N
w:dublin	<MTBY
w:due	^79i=
w:dues	eZ/*A
w:duke	INFJa
w:during	EOAEe
w:duty	WEF9V
w:dwarka	EJGJa
w:décembre	?K@aM
w:délai	Y][:5
w:déposer	aM>X@
w:día	M:e8A
w:dû	aLIMA
w:dürfen	aK_@1
w:ea	EMCDe
w:each	ca9Q9
w:earliest	5H5Za
w:early	"A<Wr
w:earn	*EW:]
w:earning	:MC^V
w:east	KJN>Z
w:easter	9GHZ[
w:easy	JLFbA
w:easypayment	eKNO;
w:eat	?J:Nf
w:ed	aKFDB
w:edition	;D@Dg
w:edwin	AMHEc
w:ee	?F@<i
w:een	/=HWY
w:eerste	=LJKf
w:effect	>=]/S
w:effective	E>A:f
w:effectué	;I=@i
w:eft	[D>8P
w:ein	]aNF4
w:einddatum	<?q<.
w:eine	N:RUI
w:einen	FFIAb
w:einer	]G_99
w:eingegangen	@IOEa
w:eingegangene	5EIJk
w:eingeht	iI@>9
w:eingezogen	Rc8A;
w:einlösbar	=F_<M
w:einspruch	CJ>g6
w:either	VGX>L
w:el	O3LEW
w:election	3HM8d
w:electric	MI@9g
w:electrical	DKV>V
w:electricity	B;UNT
w:electronic	6JNaO
w:eleventh	8NDKk
w:elle	1Va9H
w:else	TGaQ6
w:elternabend	>G@YS
w:em	7AW>[
w:email	-DYaN
w:embassy	^JB9K
w:emergency	6@IBk
w:emi	^U:AD
w:emisión	>FA@d
w:empiezan	EKAAa
w:employee	=H<Ck
w:employer	"D<9|
w:employment	:DW>W
w:empty	ACbAS
w:en	MJFj>
w:enclos	>ECaT
w:end	C9m6C
w:ende	O@a<A
w:ended	;B=5p
w:endet	B2aKE
w:ending	@Kd:J
w:endorsement	CJ>Ed
w:ends	&6p3G
w:endur	DMBDd
w:energy	[T?3N
w:engag	?LXFP
w:engineer	(ASSY
w:enjoy	,BY0h
w:enough	PVC>R
w:enrol	KK<QV
w:enroll	@LQF[
w:entfällt	LA?^J
w:entgelt	9HAKj
w:entitl	,Fg;M
w:entre	5H7Qc
w:entri	jEU39
w:entrichten	aK@AD
w:entro	c>K^"
w:entry	U>SCN
w:envelop	EL=5f
w:envelope	pHYP%
w:equal	aC>_3
w:er	M;PNR
w:erfolgt	:KEGf
w:erhalten	*;N7j
w:erlischt	DFgF7
w:erreur	MK<LZ
w:error	@J5b_
w:es	A8bKK
w:essensgeld	>aHCH
w:est	68UAb
w:establish	@J7Jj
w:estará	CM<Fe
w:estate	RH9>V
w:estimat	0C9Vb
w:estimate	1G+So
w:estudio	AHHIa
w:et	M6I_K
w:eur	m3#BC
w:euro	aW%+L
w:evaluation	BNFHb
w:eve	VLE@P
w:even	G;IZO
w:evening	ANIaD
w:event	8HIaL
w:ever	GE@2e
w:every	La?NN
w:everybody	FFO:_
w:everyone	OF47d
w:everyone's	aNEDC
w:everyth	RB)3k
w:evidence	>M@aa
w:ex	4D6>n
w:exam	J@@bG
w:examin	@JECd
w:examination	VD3bC
w:example	"8g(f
w:except	NL7Fg
w:exception	PK?ZL
w:exces	a>0=N
w:exchang	=F7Bl
w:exchange	7H1?r
w:exclusive	=NS>W
w:execut	:HJ?h
w:execution	AMCKh
w:exempt	=M@XZ
w:exemption	:FlK9
w:exercis	2J1Av
w:exhibit	HF9<i
w:exhibition	VH.;i
w:exigible	h>:G<
w:exist	PLaFD
w:exit	6CYWL
w:exp	(/k.B
w:expect	P55"g
w:expens	<JJLe
w:expense	ZJZG=
w:expir	/4u'@
w:expiration	(:x02
w:expire	61lT8
w:expiry	"7~/,
w:export	CLALb
w:expres	;HCDf
w:extend	JDf3@
w:extension	HLNi8
w:extinguisher	ENfI:
w:extra	V8CKQ
w:extraction	ELFKb
w:eye	EH3gN
w:f	I5M>]
w:faciliti	ALK<b
w:factory	LKc:@
w:factura	4H:_P
w:facturación	ALAGf
w:facture	G@*6j
w:factuur	EKDJb
w:factuurdatum	=A?Af
w:fahrzeug	?HV:Z
w:failure	>M<Ch
w:fair	9D1Tm
w:faire	YEQX2
w:fait	=F77l
w:faktura	=J>Bj
w:fall	e7a):
w:fallen	ZK<EO
w:famili	[K@8Q
w:famill	aHJK?
w:family	N:XNM
w:far	2Ha<Y
w:fare	dCK.F
w:fargo	AGHLb
w:farm	CFCOa
w:farmer	SF<BS
w:faro	IM@Df
w:fast	4EGX^
w:fatura	CK@Dd
w:fault	<NSAa
w:favour	aFT8M
w:favourite	?GJAa
w:fax	;LG>h
w:feb	bJEAG
w:february	gDV5:
w:fecha	TJ3SR
w:fed	=KEJe
w:fee	vN'#I
w:feed	cL>HB
w:fees	z;G"8
w:fell	5DJOe
w:female	>=<>d
w:femi	NGA@]
w:fence	8F99j
w:fermée	FECIb
w:fernfest	=>;g:
w:ferry	BJ09n
w:festival	HK3Bl
w:fetch	3CU]T
w:fever	GLEaA
w:few	9JMAc
w:fibre	W@4@^
w:field	8La=P
w:fifty	8IYGR
w:figur	;DCSb
w:figure	V^=DH
w:filed	-HT^J
w:filing	ID2j8
w:fill	E@Im=
w:film	9J>?j
w:fin	D5VUN
w:financial	@KNOa
w:finanzreport	EJDLb
w:find	SCP2W
w:findet	CHFBb
w:fine	l=7"A
w:fingerprint	6M=fL
w:finish	06i"R
w:fire	4@^/U
w:firm	NEN<V
w:first	XR67X
w:fiscal	AMAJg
w:fit	XCbC>
w:fitnes	?JCDa
w:fitt	A<*'v
w:fitter	FJ7Wa
w:fix	]Eg44
w:fixed	D?nB:
w:fixture	<K8Hj
w:flat	=>dOF
w:flight	1FNXV
w:flood	:GI>c
w:floor	;A,Uf
w:flower	;L8Ta
w:flu	;L6cR
w:fly	3>_aE
w:flyer	>L?Ee
w:flying	XF;<V
w:fob	@G]CJ
w:follow	Q=8Ab
w:food	=@IZU
w:force	,Ca+T
w:forecast	TJ8BW
w:forfeit	KEc8@
w:forget	PGJ/_
w:form	0>+tN
w:formaliti	OP=Ob
w:fort	@M@?h
w:fortnight	NaUC@
w:forty	8LY7f
w:forward	AB2^U
w:found	_;B.P
w:four	L9VET
w:fr	>JAcD
w:frai	JF1XU
w:fram	8C]=L
w:frame	aKgB3
w:frankfurt	<GGCg
w:free	(LKJj
w:freeze	PJ?M_
w:freiburg	DIAEc
w:freitag	XKZ?E
w:fresh	6Ek9?
w:fri	a9J_5
w:friday	O7JSP
w:friend	)DePH
w:frist	e>Q;9
w:from	RNH>X
w:front	kEK/E
w:frostline	EMBHb
w:frozen	UJ[@F
w:ft	5IW=W
w:fuel	RAD3Z
w:full	XCYM>
w:fully	1IKD_
w:fund	c+W%G
w:funeral	IB55f
w:further	Y:NAR
w:future	VMFX9
w:fx	AKHKe
w:fällig	n*Kf"
w:fälligkeit	]4:9N
w:fünf	AKaDC
w:für	[@V<I
w:g	:?L1g
w:g'day	9GE@b
w:ga	aG;T?
w:gal	:HBBn
w:gala	LK@?_
w:game	6I@@o
w:gap	aM1VQ
w:gaps	@MCGb
w:garage	Z?M1O
w:garanti	SBZ8I
w:garantie	0>|.%
w:garantía	5Lp;0
w:garden	>9D-i
w:garside	HMGAc
w:gas	G4GFe
w:gate	N>a"T
w:gave	<CY3^
w:gb	2?g4I
w:gbp	=MBDe
w:geb	EIAFc
w:geben	SKXV:
w:geboren	>B:@h
w:gebühr	HI=Ba
w:gebühren	_9DEE
w:geld	m:2?;
w:geldig	<>Y:R
w:gemeente	HH;]K
w:genau	^LaF7
w:general	>JNYR
w:generat	KI@=b
w:gentlemen	<KdFA
w:geschlossen	HM;Fi
w:get	N>>Ga
w:gets	t3U+/
w:gett	E>R[I
w:getyourguide	CKEBa
w:gibt	<J7Rc
w:gift	8W#6p
w:gigoptix	FNFLd
w:gilt	N@X2O
w:girl	KJB=a
w:giro	Y?CFM
w:give	Y8YHC
w:given	K=N;a
w:giving	.]R9V
w:glad	]N<G]
w:glas	ECW3O
w:goes	V5GUM
w:going	U8O5R
w:gold	4HT9Y
w:golf	^K[J>
w:gone	"=^aL
w:good	P>e=A
w:goodbye	1Fa=N
w:got	=YHSW
w:graag	fD8[4
w:grab	OK<5_
w:grace	xB<4#
w:gracia	RD;>Y
w:grade	6F3cZ
w:grange	9JV?[
w:grant	39c+Z
w:gras	LM>AZ
w:grateful	hLA:B
w:gravel	TI>AR
w:green	2BeHJ
w:grey	?KEEc
w:gros	4D9Gl
w:grote	<F??l
w:ground	Ya-HI
w:group	5IF<h
w:grundsteuer	eGBE=
w:gst	CJ@<j
w:guarante	(@v13
w:guarantee	'>w55
w:guichet	aNIG@
w:guilt	aNFFC
w:guitar	ON@I[
w:gunroom	OP@Na
w:guthaben	5DAIm
w:gutschrift	6D?@l
w:gwen	PM;Q_
w:gym	>T]CG
w:générale	FI=;e
w:gültig	0=],S
w:gültigkeit	FIfG:
w:h	D:?]R
w:ha	3HY9W
w:haben	>?G3l
w:had	"U:Tp
w:halben	BJF=_
w:half	p;"W?
w:hall	B:FYV
w:hamburg	ELACa
w:hammer	:IELg
w:hamper	2a=B_
w:hand	Y:@HR
w:handl	<Ia@G
w:happen	h[12H
w:happy	]I48V
w:harbour	Y7P7R
w:harbourmaster	VKI@S
w:hard	:M=Dk
w:harold	AJEGa
w:harvest	4?A9n
w:has	GAE=g
w:hasn't	lK71N
w:hasta	Q7SOG
w:hate	ZLaJ:
w:hauptuntersuchung	7Ek.B
w:have	W8GYK
w:having	[G3]C
w:hcp	BKDIe
w:hdfc	ELKKa
w:he	MA3L]
w:he's	dG7U>
w:head	OFE9]
w:headcount	QLH?R
w:health	&PHhR
w:hear	<=H]W
w:heard	-HG;h
w:heat	UAF3Y
w:heater	=^CGT
w:hebben	=I=V]
w:hebt	:GU<X
w:hecho	;LGFi
w:hector	=KHLf
w:hedge	6C5Rf
w:heeft	=>J4a
w:held	P>;D^
w:hello	KDV:T
w:help	_@V5B
w:henrik	>GDJe
w:her	]9BFS
w:here	X@J7X
w:here's	KcCFC
w:hereof	aM:DM
w:heritage	<HX<]
w:hers	3M=Go
w:het	R1CYK
w:hexavalent	<DE=j
w:hiermit	UG8ZM
w:high	FHB>d
w:hill	=K@@h
w:him	=?3Rf
w:hire	UWW'E
w:his	K?MMV
w:history	2B=Ar
w:hiya	5EL<c
w:hm	[I?CO
w:ho	JLdF<
w:hoa	>H?>e
w:hold	U9]X:
w:holiday	aG.*Y
w:home	@=DPa
w:honour	OF^7D
w:hook	QNY=N
w:hope	MC/0k
w:hospice	[?:]D
w:hospital	V?WTD
w:host	IIE;a
w:hot	6AS<Z
w:hotel	d8&OH
w:hour	*BFWe
w:house	Q?[OE
w:household	=M=?i
w:how	ZdEY<
w:hr	:IKcG
w:hrs	F>LVS
w:hull	EMEEa
w:hundr	+IK:k
w:hurry	^C<8Y
w:huurcontract	AIeB=
w:hygienist	9IWYH
w:höhe	LD??]
w:i	XJE3V
w:i'd	nFGH5
w:i'll	V>"(c
w:i'm	J@6"p
w:i've	KH=2d
w:iban	8HDCj
w:ich	k?,M>
w:id	+ENaS
w:ie	>D>@e
w:if	[?Fj3
w:ignore	7D,3t
w:ihn	YT]78
w:ihnen	>;/8q
w:ihr	"2r@I
w:ihre	H%fLL
w:ihrer	=Ba<O
w:ii	EK4Ai
w:ik	QJC=[
w:il	K,WSG
w:ill	9LEV[
w:im	SQ.ZL
w:immediately	QN?FX
w:immer	OW[==
w:importe	FX4WP
w:impos	:E<=l
w:in	N?FVZ
w:inc	>HHCh
w:incasso	[M>]@
w:inception	YF7A_
w:incident	GK@D_
w:includ	K8QJR
w:include	;NE@k
w:income	=BIaY
w:increase	SF<GV
w:indemnison	8KLMh
w:indemnity	KLbK=
w:informamo	E?ZDR
w:information	4]^6D
w:ingegaan	JL6Jh
w:ingresaremo	6MICk
w:inr	]@EMH
w:inscription	@IJBa
w:inside	HJU>Q
w:inspect	6D3?u
w:inspection	)6[KY
w:install	;EAAk
w:installation	=NKBc
w:installment	X5XDH
w:instalment	pR%1<
w:instead	O8"aZ
w:instruct	mK;B5
w:insur	;Ai2D
w:insurance	/1r+E
w:insurer	.CX/f
w:intend	6N_EZ
w:interest	[GN+L
w:interim	_IaJ9
w:internet	7GAAp
w:interruption	9H^GV
w:interview	<G/_U
w:into	;6P?e
w:introductory	0DjC>
w:inv	9GADp
w:inventory	CKCGd
w:investment	@LHLd
w:invit	<JFTX
w:invitation	7I2Nr
w:invoic	XK>?S
w:invoice	Z=%/_
w:inès	EKEJa
w:ip	ALLNe
w:is	RKU;S
w:ish	;GS?]
w:isn't	V>Z=G
w:issu	*@Q0p
w:issue	L?H=]
w:ist	J3HZU
w:it	a=aL5
w:it'll	-fFTQ
w:it's	L;YWB
w:item	0@;gO
w:itemiz	ENIAa
w:iterra	HNGLa
w:its	DK]-T
w:j	1G;<u
w:jaarabonnement	ZHf<1
w:jab	<ID[W
w:jahr	XQW7B
w:jahresbeitrag	Nk;=2
w:jahresbetrag	cHKI>
w:jan	SA8:[
w:january	L<9Dc
w:january's	aOJKA
w:je	Y4ROD
w:jo	=BK;b
w:joan	LE<WU
w:job	1HR5h
w:john	GNELb
w:join	7U3*t
w:jonna	aKaF>
w:joseph	:L?S_
w:jour	[@5RP
w:journey	>I]VD
w:judg	CLCDg
w:judge	WI8<U
w:judgment	5KBZf
w:jullie	>GPUQ
w:jun	^>99M
w:june	4a@IH
w:junior	aFABF
w:junta	QD@AZ
w:juror	?LAAf
w:jury	8EK[X
w:just	?IWVR
w:k	@?a3Q
w:kan	;E8g@
w:kann	CJ@e9
w:karim	XK<IY
w:karte	NG7Be
w:kartenzahlung	?JBHe
w:kaution	ZF;?N
w:keep	k6TB;
w:keeper	UK?A_
w:kein	aME>J
w:kennel	;NLTY
w:kept	KF:T]
w:kerb	@Jaa8
w:kes	lB:B6
w:kestrel	LH?O[
w:kettl	BI=Kf
w:kettle	PG6^K
w:key	Y8aG@
w:keys	9BkW<
w:kfn	BM?Fe
w:kg	YG?AO
w:kick	aD=@U
w:kids	I;?=d
w:kilowattstunde	GMDKa
w:kind	YNWV=
w:kinderen	8I<Sa
w:kindly	c?Da7
w:kit	jLE@9
w:kita	9aEIN
w:kitchen	@C?aX
w:kl	WH9AU
w:klasse	@G5ZT
w:km	<?<Q^
w:knee	<JABj
w:knock	WGS;J
w:know	0D]f;
w:known	3LcHF
w:kommt	9>9Lf
w:komt	]I9WB
w:konto	[L,6S
w:kontoauszug	AIEGf
w:kontostand	3C9Am
w:kosten	cJS=8
w:kowalchuk	<E^EH
w:kr	i3./?
w:kreiskasse	cKJL=
w:krijgt	8F97n
w:kropp	gHAH;
w:ksh	bD51K
w:kundennummer	>F>Dg
w:kunt	aKCEG
w:kwh	G@W@U
w:kx	?EG?d
w:können	MC_S:
w:kündigen	RIc<8
w:kündigung	+?mQ3
w:kč	a846E
w:l	JBN8^
w:l'amende	a?61^
w:l'échéance	YI@IN
w:laat	<JAf>
w:lab	XN?<Y
w:label	MI7h9
w:labour	+@a.S
w:ladi	aJcB9
w:lady	VL:AT
w:lake	@M?Ag
w:lamb	aJ9>V
w:lamp	4H9V^
w:land	C@8Fj
w:landlord	[8E.S
w:landlord's	VL3HZ
w:lane	PBJ6]
w:lang	@JBBh
w:lange	6Lg<E
w:lantern	9H8=k
w:laps	+:m-G
w:lapse	:@e=@
w:larch	MOaMA
w:large	@G?>e
w:las	GA>U[
w:lastschrift	*q9?@
w:late	_66+W
w:later	c7RW5
w:latest	n@<H=
w:launch	?G6Dl
w:lave	>GE;b
w:lawn	ZN?KX
w:laws	HO@Hc
w:lawyer	ZM>DQ
w:lawyer's	HJ=@c
w:lbs	GKEEa
w:le	F:LC_
w:leaflet	FL;Ig
w:league	>KPCa
w:leak	GHL>]
w:learn	BL3]R
w:lease	=JjF@
w:leaseholder	aI@^=
w:leav	R1HEX
w:leave	VWU[3
w:lebensmonate	DMILa
w:lectur	>JIJd
w:ledger	]K>DI
w:leed	?J3:q
w:left	<:fBJ
w:leider	=IMFa
w:leistungsdatum	;EBHg
w:lemon	JOKGa
w:lena	@MFHd
w:lens	=Ig<C
w:lent	:M=Cl
w:leo	9J@Dm
w:les	Y=7NO
w:lesson	B9@[Z
w:let	J>[f'
w:let's	dI>W0
w:lets	QKn>3
w:letter	J@CJ_
w:letting	:MIIg
w:lettre	9Km77
w:letzte	aC?CF
w:letzter	_;I;;
w:level	=GX9U
w:levi	aMGIC
w:levy	nA/:@
w:lhr	BH=m4
w:liability	?LfD?
w:liable	TM:DZ
w:library	B>GQ]
w:lic	DMALd
w:licence	;6{%;
w:licens	14S@c
w:license	<L]JU
w:licensee	^MUK?
w:lien	eHF=@
w:lieu	KG7RW
w:life	D@JeG
w:lifeboat	:KHCf
w:lift	P@87e
w:light	KY6@Y
w:ligne	U[3SG
w:like	_@SX6
w:likely	?MHKd
w:limit	L?M:Y
w:limite	l@N>2
w:lindqvist	MJjF5
w:line	<=[([
w:link	8AHUg
w:lis	BH=m4
w:lisbon	NLN<Y
w:list	H9LKU
w:listen	CO<bB
w:litr	7KA0r
w:little	CCV.a
w:live	O;C-a
w:livraison	BLAAc
w:llc	=JNE[
w:ln	>OZLP
w:lo	YJ:AR
w:load	I?D3d
w:loan	fA:PF
w:location	aFXG=
w:lock	88a^6
w:locker	.B]PU
w:lodg	>4GaV
w:log	>NBWY
w:logg	9IIG_
w:longer	P>w;.
w:look	?9BW_
w:loopt	7?[1Q
w:lorry	LFR>V
w:los	GHL4a
w:lose	KHX;L
w:loss	OGH=X
w:lost	C<n'D
w:lot	YB%6e
w:lots	]NE:Z
w:lottery	c?JJ?
w:love	[E>XK
w:lovely	@L;cO
w:low	;JQ;a
w:lower	PKa<F
w:loyalty	ED5<k
w:loyer	ZT4@L
w:ltd	=H7Ap
w:lucky	9J>Eh
w:ludlow	IM<Ih
w:lulea	IKBHa
w:lump	LH:A^
w:luna	DNdK=
w:lunch	2B:8u
w:lyon	DHADb
w:läuft	1=m6:
w:límite	eBAB>
w:m	-:cHS
w:maak	_J@W<
w:maar	@H>Ce
w:machine	:EDJa
w:madame	SJ?HV
w:made	A>7Oj
w:mahnung	DJ@Hb
w:mail	;:QL_
w:mailbox	aHaG:
w:main	9LH9i
w:maine	VNF=O
w:maintain	aAGJC
w:maintenance	R=J=S
w:make	qF@L8
w:maken	YF;XG
w:maker	JOfI:
w:maker's	CObGA
w:making	MMEKa
w:male	>>7=h
w:malta	PN>Hb
w:mam	EN?aL
w:man	aE72W
w:manage	aD>Y@
w:management	X>8SP
w:manager	0?P>a
w:mandate	S??Va
w:manor	ALKDb
w:manque	_J9b1
w:manufacturer's	EL=Hg
w:manuscript	@MGVR
w:mar	Q:49]
w:mardi	BMDEe
w:margaret	FDaU@
w:marina	<IQBV
w:marine	BNCHf
w:mark	DG@5j
w:market	KEX=R
w:marri	5:/2r
w:marriage	>MDLd
w:mars	YF9?R
w:mart	YJ98a
w:mastercard	f[7L6
w:match	OHG5a
w:mate	V<U=H
w:material	NJ;?]
w:maternity	:JNJa
w:math	9JP<a
w:matrícula	fF<.H
w:matter	iK7>@
w:mattres	4IK:f
w:matur	LB[<K
w:maturity	?8jL9
w:maureen	<NZOM
w:max	:I>Wc
w:may	M>>]U
w:mayor	@MMXM
w:me	l>*JE
w:meal	aJM[?
w:mean	gRbS%
w:meanwhile	7L?bT
w:measl	9G<_L
w:med	?GTCR
w:medical	0BNlR
w:mee	]K=W;
w:meer	>EXWF
w:meet	K=)Lb
w:melden	;JQa=
w:member	aNL%Q
w:membership	F5m0?
w:men	AGD<i
w:mend	7F];Q
w:menu	1@,Os
w:merchant	>I<?j
w:merci	a@-b7
w:meridian	]K^H=
w:merit	;F>>g
w:merry	9ICFf
w:messr	?OYMN
w:met	:<OO_
w:meter	HA6Gk
w:mi	N@K4Y
w:mid	JOCHc
w:middle	AOKMb
w:midnight	Q>]0K
w:miete	^L9@G
w:might	cJ@;J
w:mijn	EK@<f
w:milan	?MMk7
w:mile	0;a6S
w:milk	B<=Eg
w:mill	RDH:[
w:million	=NFMg
w:min	U@W@J
w:mind	H>[OK
w:mine	9L@^K
w:mini	CJCMd
w:minimum	HDnCC
w:minorée	aKFFC
w:minut	.A;Pp
w:minute	>K>S[
w:mir	fB:V5
w:mise	BD<;k
w:miss	j:0LE
w:mit	0G^TP
w:mm	BM@De
w:mo	RJ@HU
w:mobile	G6T7[
w:model	ENDMa
w:module	<I;cD
w:moet	YFWX1
w:moira	>@M>[
w:mois	8I[[B
w:mon	N<Ee>
w:monat	cI?CB
w:monday	O<-Rb
w:money	r:;6A
w:money's	>MNHe
w:moneylink	<HNOd
w:monitor	VLg=6
w:montant	<q>D9
w:montenegro	@IJIc
w:month	Y_h@/
w:month's	[:0;_
w:monthly	aAX.B
w:mooring	]L?HG
w:more	8:a@_
w:morn	YA7@U
w:mortgage	R3V'R
w:most	6I;Xb
w:mot	-@q,H
w:mother's	7LYCY
w:motion	?IBbK
w:motor	-ETBX
w:motorway	9aQHQ
w:move	+<RXY
w:moved	<=@Re
w:moving	>L^DH
w:mph	KOHGa
w:mr	P87Nc
w:mri	KNDCa
w:mrs	C9ANd
w:ms	6>F?l
w:much	/FR_W
w:mulhearne	<E8Fo
w:multa	WJ?=S
w:mum	VE;;X
w:mump	CMBGe
w:museum	3GIDe
w:muss	bAZ4:
w:must	_<aR-
w:mustermann	AIEGd
w:mutual	@LWKW
w:mv	JNALa
w:my	W<F@U
w:möchten	MKTZ8
w:möglich	7CJaP
w:müll	aIKIA
w:müssen	S]GI;
w:n	e8KO@
w:n'est	]DS>C
w:na	N?g<:
w:naar	-G;gN
w:nach	T?[S>
w:nacido	EM<Jf
w:nacimiento	FJDCd
w:nairobi	FMEGa
w:name	?8LcM
w:named	WFR/U
w:namely	cNJI@
w:national	UK@CX
w:nationality	EI>Fb
w:natural	>M_=G
w:nature	@KDHd
w:nct	DNaGA
w:nd	GZ2^K
w:ne	"=nLK
w:near	>K9Sc
w:nearly	@KdJH
w:need	V2Pd:
w:needn't	6I<@m
w:neft	?HHIc
w:neighbour	5J;8o
w:neighbour's	CK2Bn
w:net	U;3;S
w:nets	UH9@T
w:netto	hJCH9
w:neuter	CM?_F
w:never	YF==P
w:new	8VUAY
w:news	]JM?J
w:nicht	@O^IK
w:niet	">dFX
w:night	C?GEc
w:nil	"ET<x
w:nine	=ACOd
w:no	E4JMb
w:nobody	NM7Ak
w:noch	[=ZBF
w:nog	ACO6a
w:noise	BN9Ej
w:nominat	7GFFl
w:nominate	NNBc8
w:nomination	2H;fE
w:non	EA?7g
w:nondisclosure	GNHMa
w:none	<@[8R
w:noon	9=L^R
w:normal	P@Q@X
w:normally	6K9:n
w:northbound	=IADk
w:nos	;H6;l
w:not	R9ZBN
w:nota	EM=Eg
w:notarial	aNBEQ
w:note	A>G,j
w:noth	,1P:s
w:notic	=Gb<O
w:notice	?<aOM
w:notre	QF^>D
w:nous	OCSc=
w:nov	CJAIb
w:november	BMFIe
w:now	]5B5T
w:nr	1CX>V
w:number	Y<KPK
w:nummer	CMEHa
w:nur	6?U0a
w:nurs	^NSE>
w:nurse	:ICFf
w:nursery	YBc?>
w:nutzungsrecht	@I[JJ
w:ny	bDLJA
w:nz	Cc<JH
w:nächste	9;S]C
w:nämlich	[L^K:
w:née	DJAEf
w:o	b9G@O
w:o'clock	SA98Y
w:oa	BMIKb
w:oak	?IYGN
w:oakhanger	@N<Ci
w:object	FM;cD
w:objection	%H3}.
w:oblig	SLH;V
w:obra	9LW?T
w:occupy	DNdG=
w:och	?GTCR
w:ochoa	[K5GU
w:oct	EMFLd
w:oder	lC8H:
w:oduya	CL@_V
w:oe	DLIKa
w:off	MCY9U
w:offence	GH7?g
w:offer	4@.Ox
w:offert	WB16a
w:offerte	CJ?Cb
w:office	U93aL
w:officer	/IH_b
w:offre	:E:Bk
w:ogunleye	CF;<f
w:ohne	a>Z1A
w:oil	KE9UW
w:ok	CL>He
w:old	05V0d
w:olmo	>LSDU
w:oluwaseun	FF=Cb
w:om	FDU0X
w:once	T@[EE
w:one	a>U@G
w:one's	3F4Th
w:ones	LG;UV
w:onion	COGGa
w:online	X99ZG
w:only	>;U]O
w:ons	9H7^Z
w:onto	7JTK[
w:ontvangen	=E>@j
w:onward	TGAaB
w:op	G<X=W
w:open	X:7O[
w:openstaande	RIF?U
w:operation	X>7LX
w:opt	;F9g@
w:optician	FNbFB
w:or	c>KU>
w:orchard	9IA=l
w:order	QO;8^
w:ordinarie	j?KH7
w:ordinary	0BO:d
w:oregon	@JBHc
w:organ	GJ@@d
w:original	,DARi
w:originally	8KJJg
w:orla	aMS>@
w:orlando	IOXa9
w:orme	IMCIa
w:ort	BJEHd
w:other	_@VL?
w:otherwise	aW[T"
w:ou	^I:^2
w:our	P?'2z
w:ours	REL9S
w:outage	DJ5?m
w:outstand	a@-NR
w:outward	AIF:h
w:overdraft	3BaDU
w:overdue	aH:/Q
w:overleaf	XL?>Z
w:overmaken	dLH@@
w:overpaid	RJ9CY
w:overpayment	@a?3X
w:overtime	1I;bc
w:owe	b=,4T
w:owed	Z>12S
w:owes	+J6;t
w:owing	aB:Y=
w:owner	W3SJL
w:p	@=BdP
w:package	NBe8=
w:packet	QGC8b
w:paga	]D5a>
w:pagado	OD@@Y
w:pagamento	AFGHa
w:pagar	jJ@;9
w:pagará	XK;=R
w:page	==EYa
w:pago	c213J
w:paid	N<>/p
w:paiement	[A?@M
w:paint	PF-S^
w:painter	9F8V]
w:pair	:F4=q
w:paket	@MGH_
w:pan	aL?;[
w:pancak	GMHBd
w:panel	=HQ9a
w:panto	GF=8f
w:paper	I=^MH
w:par	3XFOa
w:para	P?:UR
w:parade	?J;@i
w:parasite	EICFb
w:parcel	BB/Ng
w:parent	S<LNN
w:parish	Y@I0R
w:park	G=ChJ
w:parkeervergunn	HIfE8
w:part	b2:KM
w:parti	HFQ7a
w:participat	DMBDd
w:participation	aHJK?
w:partir	8a=XN
w:partner	ML>H_
w:party	G@FRZ
w:parvenir	XEMV=
w:pas	Q=a,K
w:pass	15x0>
w:passenger	BNIEa
w:passport	<8@cX
w:password	@BT>S
w:past	Y@m23
w:path	>OAZ[
w:patient	O@B,b
w:patio	=NA^S
w:paul	6G?Eh
w:paulo	<H<XU
w:pawn	aMBDF
w:pay	~?".B
w:payable	m72)K
w:payer	jU<)C
w:payez	^Y41G
w:paying	a=:BJ
w:payment	n["2H
w:paynow	bC;4G
w:payout	3HAIl
w:paypoint	jJDE9
w:payroll	:?:[e
w:pays	I:,1j
w:payslip	aE<KJ
w:payé	4JGEo
w:peak	<F9Fn
w:penalti	_LB]5
w:penalty	XA/SJ
w:pencill	=M@1s
w:pend	;GWAa
w:penny	]KZH=
w:pension	AN:W_
w:pensión	BJFKa
w:people	:CSZQ
w:per	Oj46N
w:performance	INIHa
w:period	>B]?W
w:periode	EK7Gm
w:periodo	[A+8W
w:permanent	HL>Ge
w:permission	.GmO:
w:permit	A@wF/
w:permitt	9EK6h
w:person	KE>aJ
w:personal	<G@@f
w:pesa	SJD@W
w:pet	Z;NBL
w:peter	?OXHN
w:pfizer	BDE>d
w:ph	?M>Jg
w:phil	4LIa[
w:phone	W9UQF
w:phone's	[L]@?
w:photo	9=YaF
w:photograph	1I6r:
w:physiotherapy	?JVHR
w:pick	,ZOUY
w:piece	AKEKa
w:pin	EE@Ua
w:pink	bMGY:
w:pipe	>K?Fh
w:pitch	GIlB=
w:pizza	AJAGd
w:plac	;=>V^
w:place	Q@YFL
w:plakette	?Li@6
w:plan	UHnH,
w:plann	4ZFFa
w:plant	7E76p
w:plate	8@Y5Y
w:platinum	XE@MV
w:play	EB]7O
w:plaza	SD78_
w:plazo	S<7_H
w:pleas	FL?Fc
w:please	g=Kd)
w:pleasure	=NGJd
w:pledg	JLCAa
w:pledge	m=49<
w:pls	o9:V&
w:plumber	DGC?b
w:plus	a3Y@>
w:pm	:@@eS
w:pneumococcal	>H@]J
w:po	NAX8N
w:pocket	aNFIH
w:point	":CMl
w:police	5NIZ[
w:policy	(>pHA
w:poll	:F58q
w:pontoon	QJ?D]
w:pool	*@SPY
w:por	_6BSG
w:port	6BF2h
w:portal	9E5eO
w:portion	aH8;[
w:porto	^E6@L
w:portrait	?IA=h
w:portugal	OM=E^
w:pos	=M@Fh
w:position	=JWEY
w:possession	4CiAA
w:possible	]N?BJ
w:post	B<9Uc
w:postal	;LaVE
w:poster	@IWaF
w:postmark	d>81N
w:pot	SE?=a
w:potato	SJE<]
w:pottery	@FIBa
w:pound	VI;7U
w:pour	0KTaN
w:pouvez	9I[a4
w:power	?Y_0F
w:pp	@LMJb
w:pr	@L@:m
w:practice	U?Q8N
w:practis	EKbEA
w:praxi	CN>@j
w:pre	4CTcK
w:prei	@H>:f
w:premier	eIIG=
w:premis	1En8?
w:premium	b/E/O
w:prend	>D]?J
w:prepaid	M?XUJ
w:prepar	>D38u
w:prepare	BNECc
w:prepayment	bI;DO
w:prescription	@CX=T
w:present	NOe,E
w:presentation	ENJc>
w:president	9I<;m
w:pressure	>L=@g
w:prestaçõ	h?JJ9
w:prev	@MJMa
w:previou	;D)C~
w:pric	&C++~
w:price	8DK"m
w:primary	?NACh
w:prime	LK=LY
w:primer	8KEDf
w:principal	UI0WR
w:print	F9N0a
w:printemp	AL?[L
w:prior	ZL<EQ
w:private	6GZ@M
w:prize	GB24n
w:pro	h;D9D
w:probation	DN:Hi
w:proceeding	fOEC>
w:proces	^M>FJ
w:process	/C7?z
w:prochain	I:4aH
w:produc	ALGMd
w:product	.Dg9B
w:professional	]K]C4
w:program	ULU?N
w:project	TB>Ba
w:promis	LAH-^
w:promise	7Jk<I
w:promo	AL8Gj
w:promoción	5I3Co
w:promotion	>H0Dq
w:prompt	;MFFg
w:promptly	9MWWP
w:proof	6FTm1
w:proper	@N[WD
w:property	V7VIK
w:propos	AOLCd
w:protect	2Gk5A
w:protection	DEv9,
w:provid	ODN1[
w:provision	aLJ;B
w:prélevé	4pCH1
w:prélevée	LhA=:
w:prélèvement	lT8@7
w:prélèveron	aUHA6
w:prévu	J?9XU
w:próxima	7BP9^
w:pt	FMFIa
w:pub	AOHBf
w:public	UYE7P
w:publish	:@=<n
w:publisher	:KACg
w:puede	WF7k*
w:pump	B<IN^
w:pumpkin	>N]HG
w:pune	KOFJa
w:pup	=J=;e
w:pupil	PL:=a
w:puppy	XJ:BT
w:purch	?MMNd
w:purchas	UBC:Z
w:purchase	KSF0a
w:purchaser	aH;AH
w:purevax	IMCJb
w:pursuant	UI_J?
w:put	V4<]K
w:putt	YZLM>
w:période	@KVIP
w:póliza	5DL;b
w:q	PD:6a
w:qty	?MHKb
w:qualify	WK5?d
w:quarter	^96,T
w:quarterly	95V]O
w:quay	8I>Bh
w:que	a0GLJ
w:queda	@E:?i
w:question	4IMR^
w:questionnaire	;J9t+
w:questrade	CKJLb
w:qui	:J[BV
w:quick	WJZ[8
w:quid	jI=2?
w:quimper	BKACc
w:quiz	<GDEf
w:quot	RL;@]
w:quotation	5F3<r
w:quote	Y?+>a
w:r	YMB6P
w:rabi	/@Oj>
w:race	SE63_
w:raffle	4I5Vd
w:rahul	IMI?f
w:railcard	DGdF=
w:rain	4G42t
w:rais	*B:Ws
w:raise	@MDHc
w:ramp	GNELa
w:ran	8H0Bu
w:rata	SG>BT
w:rate	S:^1N
w:rather	[AfF8
w:rating	aL<JL
w:raty	jCEA7
w:ravi	LJB5^
w:rawcliffe	WJ?AW
w:ray	<G[@T
w:raymond	WEUa>
w:rd	VS13R
w:re	V8.I]
w:reach	L9MNT
w:read	&;<Zp
w:reader	6D[SL
w:reader's	HKaID
w:ready	BL"[^
w:real	[A;YC
w:reapply	BLp@0
w:reason	4KUaH
w:rebate	CD4;j
w:recall	?H8>i
w:receipt	L<0[V
w:receiv	>5*Dt
w:receive	B>[>W
w:reception	THF6[
w:recevoir	7IH[a
w:recevrez	AKGBd
w:recharge	]FdK3
w:rechnung	UD8@W
w:rechnungsbetrag	KDD?]
w:rechnungsdatum	6DBCi
w:recibido	3FAEi
w:recibirá	<MECg
w:recibo	U,/4a
w:reckon	HKM<a
w:recommandée	=Lh9:
w:reconfirm	ANb=L
w:record	D>JDb
w:recover	Xa?L@
w:recovery	aK;>G
w:red	.CZUU
w:redeem	AAS2^
w:reduc	MHZ>O
w:reducción	eIDD>
w:reduziert	>L@Id
w:ref	GCP?Y
w:reference	KB8S[
w:refill	;KM=a
w:refresh	;Gn:2
w:refresher	4EV;Y
w:refund	"80F~
w:refundable	@OLHb
w:refus	[9c;<
w:refuse	2K8kF
w:reg	QG>8d
w:regatta	NHA?a
w:register	63GgQ
w:registrar	TH?NM
w:registration	i5U(@
w:registry	TH5_A
w:rego	C@d5I
w:regret	MBJa8
w:regular	RaB<D
w:regulation	CNBHa
w:rehearsal	LD5K]
w:reimburse	RI1B_
w:reimbursement	8L?@i
w:reiseversicherung	?EW?O
w:reject	@NBdB
w:reken	I[49V
w:releas	H>)7j
w:release	O@18_
w:relevé	5>;6p
w:remain	iSY'7
w:remainder	qGJ=0
w:remboursement	=C=Bf
w:remboursé	:L<?h
w:remettre	QM>EX
w:remind	UJp:.
w:reminder	4EHPb
w:remise	9KUaA
w:remit	mA**I
w:remitt	WC>=R
w:remov	>B_;W
w:ren	>IVEP
w:rendez	KK;WS
w:rendre	OB5g4
w:renew	9Hx-9
w:renewal	27n7F
w:renouvellement	?M=XR
w:rent	iHEG?
w:rental	EW]K?
w:reopen	+D57u
w:rep	OLF^?
w:repaid	UH>EV
w:repair	/AF,k
w:repay	cI:<J
w:repayment	~.%03
w:repeat	DGW@V
w:replac	/BT4f
w:replace	O@P5]
w:replacement	aBB9L
w:reply	4<#Y[
w:report	8=IZ]
w:request	S6"eZ
w:requir	K3cGB
w:require	kGU@1
w:requirement	9M?Fm
w:reserve	BH89l
w:residence	CH[>L
w:resident	4CL3d
w:residential	HODKd
w:respond	:G8>h
w:respondent	?NL_N
w:rest	s;;S3
w:restart	8JE?l
w:reste	bH;EJ
w:restriction	@HWAR
w:result	N8E9a
w:resume	RIA?_
w:retail	BKCHe
w:retainer	KCC@[
w:retest	BLQd:
w:retir	AI;Bk
w:retirement	?FEJd
w:return	'90na
w:rev	>EBCf
w:revenue	^B5:O
w:review	-7+Tt
w:revis	<I@Gf
w:reward	GIEJa
w:reçu	0=:<u
w:reçue	9IY>U
w:riceverà	7B>aK
w:ridgefield	BKkG6
w:riding	OJ>?X
w:rien	2Ia@O
w:right	X@TTB
w:rijbewij	EIlA3
w:ring	YA+MX
w:rise	Z;9A]
w:river	<JXXI
w:riverside	?BABa
w:rm	GNH>f
w:road	D6NEa
w:roast	?D7Bj
w:roebuck	KNX]<
w:rois	FNJGa
w:roll	BF@]U
w:roman	8G<;k
w:rond	WB@BT
w:roof	F@LFa
w:roofer	[KA@O
w:room	C<OfE
w:rosslare	JNFCc
w:rota	3HKN^
w:rotaviru	@IBCf
w:round	O?0Lc
w:route	FJ6Hk
w:router	KI@[K
w:rover	>FQ:a
w:row	THI9T
w:rs	cQ"8P
w:rsvp	8B4gD
w:rt	AICFf
w:rue	aNFHC
w:ruht	]E:HW
w:run	K0RaC
w:runn	FHO@[
w:runs	>J_<K
w:règlement	mB7><
w:régler	qA/2;
w:régulariser	bMEH>
w:réparation	aLWK<
w:résilié	WD;BW
w:rückzahlung	7IJLi
w:s	M8XWG
w:sa	>KQFa
w:sacco	kE>F5
w:safe	T=M:T
w:safely	FL@Ee
w:safety	:Ij@8
w:said	^D3:Z
w:sail	=>ZXI
w:sailing	HNGLa
w:salari	DMDNb
w:salary	6N)>t
w:saldo	P?5:_
w:sale	9@"2~
w:salt	:L<Za
w:same	WA2Fa
w:sampl	FJB=d
w:sample	?G9Xa
w:san	;IKa@
w:sans	R?@XM
w:santé	NK7aW
w:sarà	8H;Ck
w:sat	?9@bL
w:satellite	CLaMB
w:saturday	W:1XP
w:sausag	EMHHa
w:save	,D-8|
w:saved	8[BHY
w:saver	2Ge@D
w:saving	C[H6Y
w:saw	6KVBW
w:say	LXQ]:
w:saying	7MCHk
w:says	[7IYG
w:scade	FKbBA
w:scadenza	Qa^-4
w:scaffold	,F99t
w:scan	-B,Wg
w:schautag	DLCHa
w:schedul	]Z-2E
w:schedule	R0/aN
w:scheme	1@]6^
w:school	A8RYO
w:school's	VL=AW
w:schriftlich	=JMc:
w:schrijven	]a:BA
w:schwab	=NPPd
w:score	DL9XX
w:scout	FEL5d
w:scrap	QJ7BZ
w:screen	9DWWQ
w:scrutineer	8L9j:
w:se	>WQDV
w:seal	2@VGT
w:search	=G9?j
w:season	E9[AQ
w:seat	o>7Y6
w:seawell	BF@G^
w:second	x5""?
w:section	4FaUJ
w:secur	PIV?M
w:secure	8JJGg
w:security	@GbRC
w:see	[9M1R
w:seed	EA>,n
w:seen	KC/Ck
w:segundo	eMHG?
w:seguro	JFK3]
w:sein	iAT82
w:seine	HJbJ>
w:seit	7C4=o
w:seizure	IO=Ne
w:selbst	SE=aU
w:self	VD7=_
w:sell	7AX5_
w:seller	>F;;i
w:semester	PK@ZL
w:send	C88cR
w:sender	CK;TZ
w:senior	WCU9N
w:sense	GOXa<
w:sent	0<"Xv
w:sep	EMHNa
w:separate	<M[CX
w:separately	JNKEa
w:september	8JaOJ
w:sera	ChO"M
w:serial	>F_@D
w:seront	RC8RQ
w:serv	#@SaP
w:servic	.>RFa
w:service	>0Y=a
w:será	8JR?X
w:session	I9J[K
w:set	_5:,[
w:sets	ANDEc
w:settl	F>2%t
w:settle	~=""2
w:settlement	j>-8@
w:setzen	aFKMC
w:seven	VCG:V
w:sewer	UGR<N
w:sg	KO@Mc
w:sgd	bJ9@E
w:shall	SNT;L
w:shar	O7,aQ
w:share	]>A/N
w:sharma	FMI?g
w:sharp	FM>?i
w:she'd	VNW?E
w:shed	0KeHS
w:sheet	7H:gP
w:shelf	3HGdL
w:shelv	8J9Bi
w:shift	IGK9]
w:ship	P93>a
w:shipper	]KA<J
w:sho	GKFFa
w:shoe	9DC^X
w:shop	Q7Z7P
w:shopp	NKU;Q
w:short	-IQX[
w:should	K?DUT
w:shout	<HJaK
w:show	Q@5=i
w:shower	@KPBV
w:shown	F>.4t
w:showroom	GO:Li
w:shut	O:S?R
w:si	OSVd1
w:sich	5>]RM
w:sick	8LZNb
w:siddiqui	FOFKb
w:side	GF/3l
w:sie	QAXa:
w:sig	<JDGe
w:sign	@;HjL
w:signature	,4>Zg
w:signé	?LBaN
w:silver	1Fa8R
w:sim	:KR>X
w:simply	HN=V]
w:sin	_E;;J
w:since	)>KBm
w:sind	^G3TI
w:sing	:KA?k
w:singapore	.F2^Q
w:single	GP@;a
w:sink	@H_KF
w:sister	<C8@l
w:sit	oF20L
w:site	@Dd4I
w:sits	UJA6Z
w:situation	bOCJA
w:six	C9BcP
w:sixty	6IGJh
w:skip	IAY3[
w:skonto	qKAG0
w:slat	CNAMd
w:slip	QCXj+
w:slipp	aLAMB
w:slot	6D0Uf
w:small	QE1>c
w:smt	KO?Nd
w:snow	ON>Da
w:snowdrop	=NFJg
w:so	Y?GRI
w:social	OA>B^
w:sofa	GE0U^
w:sofern	OLV@P
w:soit	qE.P.
w:solar	>J:Ih
w:sold	=A"Kq
w:solde	QI@EV
w:solemniz	ENCIa
w:solicitor	^A/4X
w:solicitor's	bLGG?
w:solo	AJ=Ma
w:solution	DO<Lf
w:some	5G7Fq
w:somebody	KL>U[
w:someone	9ITXM
w:someth	3GWRX
w:somit	LGeA>
w:somme	Ua0+I
w:son	5De8O
w:sonntag	=J;aR
w:sont	DI?>d
w:soon	6GG>c
w:sooner	3IYNY
w:sorry	YCE/T
w:sort	aGN,S
w:souhaitez	5Lo91
w:soup	=KB^I
w:sous	[MXI@
w:souscrit	CMAGe
w:south	VJA?S
w:space	;KPXS
w:spare	3ESE^
w:speak	LMa@N
w:special	BI2?q
w:speed	HI/Am
w:spell	<H:Za
w:spend	)@gHQ
w:spent	L?a5@
w:splash	<L>@i
w:split	bLLN?
w:sponsor	IG9X]
w:spot	ZLZ=G
w:spouse	FKGEa
w:spread	a<>HO
w:spring	T;4,d
w:spätesten	P:[CK
w:sq	AHAaK
w:squar	KHC@a
w:square	TF>=U
w:sr	TL:@a
w:st	SL<KS
w:staat	7C69r
w:staff	F;4Dk
w:stage	gJ@C<
w:stair	>L6aP
w:stairlift	=JRDU
w:stall	<GS<Z
w:stamp	S:NDS
w:stand	a2QEG
w:standard	5Db6L
w:star	>JIHe
w:start	O>9Ib
w:stat	9M[aG
w:state	;BV8_
w:statement	2B*Q~
w:station	9FEQa
w:stationnement	CIFIb
w:statt	9F>>k
w:statu	-<e1U
w:stay	L;]8N
w:steigt	?G>Bi
w:step	TG8ZI
w:sticker	7@m2G
w:still	a=NHD
w:stitch	9E:<m
w:stock	1D+6v
w:stood	AM?]S
w:stop	LHkW/
w:stopp	08Ra_
w:storage	H<lP7
w:storey	MNBLa
w:storniert	:H?Ch
w:straight	SI97]
w:straße	aC?:J
w:street	"@ALn
w:stretch	LJX@Q
w:strictly	bNKI>
w:strike	2B1Az
w:string	5G]AL
w:strom	6I=@l
w:struck	MJF@X
w:stub	]JMR:
w:student	:7NJa
w:studio	OD].G
w:study	FNhE9
w:su	=EiSD
w:sua	9BH=c
w:subject	EII>_
w:submission	?J9j6
w:submit	9J=cP
w:submitt	=D4aV
w:subs	^C[5C
w:subscription	BUw.0
w:subsidiary	@NG@b
w:subsidy	4HCad
w:such	BH-<p
w:suffer	NOAMa
w:suit	kGCK9
w:suite	9J>Fl
w:sul	8E@Hj
w:sum	}V""4
w:summary	5?7Fs
w:summe	W?A9Q
w:summer	J;/aZ
w:summon	WL8ZH
w:sums	IH@]M
w:sun	0@+^U
w:sunday	[8(OY
w:sunset	DGBMa
w:suo	<IJ@a
w:supper	3C:Nk
w:suppli	=GcAH
w:supplier	GJ<8a
w:supply	=H65x
w:support	H?a6K
w:sur	Nc;]5
w:surcharge	cE99F
w:sure	oT?03
w:surgery	VD3+f
w:surplu	NI:B[
w:survey	<H5c[
w:surveyor	HJ;Hc
w:surybk	7LEJi
w:suspend	]GE>K
w:suspendu	[J78U
w:swap	A@QVT
w:sweep	;LHAh
w:swept	ELELa
w:swim	CMR=X
w:swimm	>HI=b
w:switch	&=bSO
w:syndicate	F@HA_
w:system	QF<UO
w:séjour	AFY@O
w:t	<8R3[
w:tab	[H:?N
w:table	GE5XW
w:tablet	6AT[H
w:tabs	SH]=C
w:tag	-^b=B
w:tagen	XK>DP
w:take	aX?EG
w:taken	HY5C]
w:taking	n52X7
w:talk	DE_6S
w:tan	=CCBd
w:tank	T@[d/
w:tanvi	5]YEF
w:tap	ZFA=V
w:tard	W>JNK
w:tarde	XKaD9
w:tarif	8ETF^
w:tariff	7Ac:G
w:tarjeta	Q=l@,
w:tarn	6J?_M
w:tast	6D<=n
w:taste	=NABg
w:tax	];H4R
w:taxe	FKE?a
w:taxed	QN8Fc
w:taxi	KDZ9P
w:taxpayer	DMACd
w:tb	;I[FW
w:te	Z57AS
w:tea	I<2R_
w:teacher	5HHaM
w:team	U=E]J
w:tear	:MCa]
w:technician	9G;?k
w:technique	;J^=K
w:teilbetrag	O9BDU
w:telephone	G=7=a
w:television	]HcL6
w:tell	"BWr<
w:telly	ANJLa
w:temporary	0He8K
w:ten	F7XLU
w:tenancy	9>l:F
w:tenant	C:M_Q
w:tenant's	<F[;S
w:tenner	[IA@O
w:tenth	gJ6;A
w:term	Q=dGC
w:terme	FJlD5
w:termin	X<0/X
w:termina	LBS8Q
w:terminal	aKPa9
w:terminant	=_>GJ
w:terminat	.;o1>
w:terminate	/@cSE
w:termination	PM<H_
w:termine	@@X?Q
w:terminer	iDGC7
w:terrace	:H:WW
w:terug	1H=^Y
w:teruggaaf	=LMOc
w:test	"<IQc
w:tetanu	FHS>a
w:text	'ZWaJ
w:than	X?RW>
w:thandi	aIKFC
w:thank	E=-1w
w:that	QBlI;
w:that's	m7PC6
w:theatre	4CX>S
w:their	O=/UZ
w:them	Q<JWM
w:then	a;cJ7
w:there'll	9L[BT
w:there's	<8EMg
w:therefore	a?I@M
w:therm	CJDHg
w:these	R9Z=G
w:they	=S]Y@
w:they'll	0E]b<
w:they're	aFRV:
w:thing	BHQbB
w:think	*FHu<
w:third	r@'S7
w:thirty	MHYX@
w:thornaby	FG?Fa
w:those	pAIN4
w:thousand	3LRG_
w:three	Y9B6Z
w:through	D:^/W
w:throw	6J>>o
w:thru	16^2S
w:thu	9E@hG
w:thur	HA2/f
w:thursday	Y;FPJ
w:tick	VL<a<
w:ticket	::VGX
w:tidy	PL<YO
w:tie	<G@ZW
w:tiene	NEQ:Q
w:tier	<GK=^
w:tijd	>Jd@@
w:til	8IaPP
w:tile	6MYXN
w:till	E8ZPK
w:time	_?L?N
w:timer	>JDHa
w:timesheet	<GB_O
w:timetable	2@2:s
w:tin	eJAR8
w:tine	JMFIa
w:titl	CMACe
w:title	HF3[S
w:titre	<GS=V
w:to	S>MYQ
w:tod	GO@Mc
w:today	@?O0g
w:together	Ma^8;
w:token	^KZJ=
w:told	;B2Bs
w:toll	5[LSV
w:tomorrow	QE<:_
w:too	DB?aS
w:took	L=R5V
w:tooth	@HQH[
w:top	W]L'I
w:topical	EICFb
w:topp	4F?Im
w:tot	<3LHa
w:total	U3A4a
w:totale	Ta:D6
w:touch	2NM;a
w:tour	GF34k
w:tourist	OLaJ=
w:tournoi	AG8>f
w:tout	5F9_P
w:toute	<I?4g
w:toward	R=N_D
w:towel	CML=_
w:town	F@18n
w:toy	TJ<TN
w:track	;K7Cn
w:tractor	_C:IJ
w:trade	;Ca5N
w:train	/>T)d
w:tram	;INE]
w:tran	TCO@O
w:tranche	fG8H>
w:transaction	DC77l
w:transfer	X:K(X
w:transferr	BF=De
w:travaux	DMEFc
w:travel	7;aWO
w:travell	PH:7g
w:treasurer	h?I-B
w:treat	=B:Rd
w:treatment	5ES]J
w:tree	7D?ZX
w:trente	aKJFB
w:trial	CXV6L
w:tribunal	>L@;i
w:tried	?MKMe
w:trimestre	UA@CR
w:trip	J>_@L
w:trout	MLC?_
w:truck	?FN9b
w:trust	KAZ2P
w:truste	QK@[F
w:try	a947N
w:tt	N<c:6
w:tu	CFu8*
w:tue	7B9aO
w:tues	dD8[A
w:tuesday	F:?_S
w:tuition	eH><F
w:tun	>^ATH
w:tuned	5KILk
w:tuo	=GV;S
w:turn	S:N*Y
w:turnhalle	@I<YS
w:tussen	5D;aS
w:tv	>G@<h
w:twee	_L?KQ
w:twelfth	S]YC5
w:twelve	2DV9_
w:twenty	IJT:W
w:twice	2K^AW
w:two	;GVYP
w:tx	OI@EZ
w:txt	aMI;G
w:type	5>5@t
w:typed	DLE@d
w:tyre	?EP@Z
w:u	Z2DAQ
w:uhr	F<%Mf
w:uitbetal	7A=Gm
w:uiterlijk	c4BV6
w:uiterste	V;<@P
w:um	S@PKN
w:umlage	dMNN<
w:un	4Za4H
w:una	9L^;Q
w:uncle	;J=aW
w:und	_6P(N
w:under	Q9Z'S
w:undertaker	RO>EX
w:une	<L7Y^
w:unfit	NN@Ma
w:unit	?8fBL
w:university	OBbAE
w:unles	pS~""
w:unpaid	lQ)5?
w:uns	G8V]D
w:unser	FIW=V
w:unsere	@Y:Db
w:unserer	9M]JI
w:unten	^NMW<
w:unter	QLGZ@
w:unterricht	]E?CG
w:until	A7bGP
w:unus	8I[aO
w:updat	2@Z>[
w:update	F@>V[
w:upgrade	>J8@i
w:upheld	aMBFD
w:upi	78[<[
w:upkeep	NH5:Z
w:upload	.K4w@
w:upon	cFa;5
w:upper	@F@@b
w:upstair	8K8:q
w:upto	_@b76
w:ur	B=jBD
w:us	T;MWH
w:usage	>K;Dm
w:usd	TCL:S
w:use	I7aHJ
w:used	0:j#Y
w:user	AI;>i
w:usted	[AJ1O
w:usual	[5O8M
w:usually	CMF?a
w:utbetalinger	4FHEj
w:utbetalningsplan	6IJIi
w:utc	;HL?]
w:utrecht	@E=@g
w:uur	4G;YU
w:uw	:IfHG
w:v	M>=Ma
w:va	8DIZR
w:vacacion	:K9:i
w:vacat	1Hl8A
w:vacate	BNdL8
w:vaccination	2>SbI
w:vaccine	;G;Do
w:vaisselle	BIJ=]
w:valable	8@Y5V
w:valentine's	BJDAb
w:valid	*:f8P
w:validity	65pE3
w:validité	=Hf==
w:valley	7H3?q
w:valuation	5D6_X
w:value	4;8Yf
w:van's	>MaGK
w:vanish	@=n93
w:variable	:MhL:
w:varifocal	>MF_H
w:vashti	fEIJ:
w:vat	KG=Ac
w:vehicle	K;dGB
w:vence	WEl:,
w:vencimento	P[8DB
w:vencimiento	ZS^62
w:vente	CMAFd
w:vereinsheim	aIJIC
w:verfällt	:Fh8=
w:verifi	FMAGa
w:verification	CM>Dm
w:verlengd	CL]<I
w:verliert	HJbJ>
w:verloopt	:A^:K
w:verlängert	4Ea1P
w:vers	7E=V]
w:versare	jGBG7
w:versement	M;<6a
w:verser	rJ<D-
w:versicherungsbeiträge	aIJJ=
w:versicherungsschutz	W?NBS
w:version	;E@Bh
w:versé	3B;An
w:vertrag	5?Y7S
w:vertragsende	;A^=F
w:very	Q:2d=
w:verzoeken	bLKE>
w:vest	;M<Mj
w:vet	>IOH^
w:vi	<F7<r
w:via	]E7>Y
w:view	AD?5j
w:vigor	<FJ=_
w:villa	AMGJb
w:village	4GaQL
w:virement	1>9:s
w:visa	>WJ/a
w:visit	4<IOg
w:visita	6I3aO
w:visitor's	aL8DI
w:vivienda	<KaJL
w:vj	BM?Fe
w:vk	7LEJi
w:void	-=dIQ
w:volgende	8E9f?
w:vollständig	FMADa
w:vom	1CAFr
w:von	SP>AV
w:voor	EW;aI
w:vor	S@18a
w:voraussichtlich	7G_DO
w:vorauszahlungen	oHI@1
w:vos	V8-YM
w:vote	:F9nM
w:voting	ZEA=W
w:votre	IQg>>
w:voucher	0B@Ho
w:vous	TEUY=
w:voyage	=LTHV
w:válida	1>a9N
w:vóór	@/Uh4
w:w	@9TaF
w:wage	]21HQ
w:wait	X@Q?K
w:walk	-FcaG
w:wallet	aAF?T
w:want	n><R9
w:war	FV<Ca
w:ward	9B6;n
w:warden	IMdI<
w:warehouse	ANGFe
w:warm	HKCc?
w:warn	IOGKa
w:warranty	68s);
w:was	#B;:~
w:wash	<FM9c
w:washington	1IjH:
w:wasn't	9NBFn
w:wasser	aDC?C
w:waste	K;W:X
w:watch	9CN7_
w:water	POP'U
w:wattle	CI<@h
w:wave	CMcCB
w:way	CX>Ba
w:we	PK>Ba
w:we'd	eDLCC
w:we'll	Vj*MK
w:we're	cE<MJ
w:we've	G9DP]
w:weather	.@M6f
w:web	BNDAe
w:website	QLhC4
w:wed	U@Ak3
w:wedd	LC:K_
w:wednesday	LA2VZ
w:weds	SG?b?
w:week	QM@JW
w:weekend	1C.2z
w:weekly	1G]>X
w:wegen	=H=Ag
w:weight	:GB?i
w:weir	DMCGa
w:welcome	>@"Xo
w:well	8[K2]
w:wenn	oDU7*
w:went	2@6?x
w:wer	LF9_K
w:werden	8F7Yb
w:were	5E01~
w:wet	>LF;b
w:weten	<JAf>
w:what	JhDRA
w:what's	ZLVR8
w:whatever	8H_g.
w:wheelchair	aI9IZ
w:when	qCO.=
w:whenever	TJ8:c
w:where	:M^TH
w:whereof	<MDAi
w:whether	IK+eL
w:which	aIOY:
w:whichever	0EP3e
w:while	GGE7f
w:white	7G@W^
w:whitlock	<DAHh
w:who	bBEIG
w:whole	aEJ3K
w:whose	qK8?2
w:why	:LBVa
w:widerspruch	FL?a?
w:wie	LTP4R
w:wieder	]>8@R
w:wife	MM>=^
w:wij	TY%TI
w:wildlife	CM:l6
w:will	DZY?P
w:wilt	MKDZ@
w:win	7H8@r
w:wind	;FX?P
w:window	_?B&T
w:windscreen	MEf7>
w:winner	7IBEi
w:winter	W=B-X
w:wiped	-Fa5Q
w:wir	MaC=Q
w:wird	6a7Ed
w:wish	JHWa<
w:withdraw	=AVh8
w:withdrawal	^?:CK
w:withdrawn	J=Z;Q
w:withheld	bDFI@
w:withhold	GLX9a
w:within	I=%aa
w:without	U7@cG
w:witnes	7K>[a
w:woche	bL@>C
w:wochen	fGa:/
w:wohnung	7JVDX
w:won	=MBGi
w:won't	A-f4V
w:wordt	Q:R-Q
w:work	'BW4j
w:worker	;KTEX
w:workshop	VI>@a
w:world	?LNUT
w:worm	AE>XV
w:worth	GDY5V
w:would	i>AGB
w:wrap	MMQ@U
w:wren	KG<?b
w:wrist	?KQWO
w:writ	)IQaL
w:write	%BSdN
w:written	??KaS
w:wrong	,K9mS
w:wrote	0DJ;o
w:wurde	CA19o
w:wurden	BKGEa
w:wypłaty	6FGEi
w:x	3;N<l
w:xx	NTE<U
w:y	G9ARZ
w:ya	5I?Dk
w:yard	AHJ<a
w:year	IBlAC
w:year's	K;ROQ
w:yearly	W<ONK
w:yellow	=KMh7
w:yet	jHWM1
w:yo	OAL<V
w:york	_AD8R
w:you	E?fIR
w:you'll	/;mBZ
w:you're	Q7[a@
w:your	FGxF=
w:yourself	ZG9[>
w:yr	WN_T2
w:z	XDB=P
w:za	4D8^T
w:zahlbar	f8#)H
w:zahlen	Y?41a
w:zahlung	cB.9M
w:zahlungsziel	i=BB8
w:zapato	?ODbA
w:zaterdag	BHD>f
w:zazzl	@K?Ff
w:zeit	ZJYK@
w:zeitraum	MG4Dc
w:zero	cBS;>
w:ziehen	Pg>@4
w:zijn	X?L[<
w:zinsen	;NA@f
w:zone	EEa4S
w:zu	a>%/V
w:zum	G=JTU
w:zur	4=3Uh
w:zurück	.H7l?
w:zusätzliche	CLMOa
w:zwei	c<4+V
w:zwischen	=M@Kj
w:zł	c310F
w:{x}	@B?D~
w:¤	uY50G
w:ª	TE<9[
w:º	JMAb?
w:à	a<TW:
w:änderung	@MIMd
w:è	PEN8V
w:échéance	SRM5M
w:établie	EH@Fc
w:était	6K8Ek
w:été	/70:}
w:être	RL>BV
w:über	/DFAk
w:überweisen	b;3*T
w:überweisung	R>4-]
w:überwiesen	;:DKk
w:⏎	]:P0R`,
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
