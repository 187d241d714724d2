// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.12, 0.278, 0.108, 0.029, 0.017, -0.04, 0.011, 1.089, 0.018, -0.174, 0.311, 0.021, 0.113, -0.038, 0.618,
    -0.06, -0.012, 0.082, -0.033, -0.091, 0.198, 0.236, -0.157, -0.177, -0.124, -0.439, 0.472, -0.059, -0.187,
    0.155, -0.236, -0.497, -0.31, 0.311, -0.049, 0.078, 0.029, 0.061, 0.135, 0.208, 0.064, -0.252, 0.023,
    0.102, -0.475, 0.261, -0.078, -0.043, -0.147, 0.09, 0.29, -0.185, -0.154, -0.116, 0.008, 0.472, 0.588,
    0.036,
  ],
  [
    0.231, 0.226, 0.91, -0.072, -0.241, -0.027, -0.036, 0.119, -0.093, 0.303, -0.008, 0.5, -0.192, 0.135,
    -0.281, 0.701, -0.322, -0.185, 0.193, 0.087, -0.174, 0.582, 0.224, -0.347, -0.5, 0.227, 0.028, 0.939,
    -0.217, -0.37, -0.409, -0.441, 0.241, 0.163, 0.1, -0.169, -0.267, 0.472, 0.023, -0.229, 0.175, -0.01,
    0.209, -0.525, -0.064, 0.082, -0.201, 0.025, 0.125, 1.23, 0.536, 0.982, -0.293, -0.25, -0.605, 1.512,
    -1.307, -0.778,
  ],
  [
    0.241, -0.101, -0.101, 0.564, 0.019, -0.032, -0.011, 0, 0.242, -0.053, 0.015, -0.135, 0.3, 0.054, -0.214,
    0.072, 0.68, 0.064, -0.12, 0.046, 0.176, -0.125, 0.209, 0.015, -0.044, -0.138, -0.194, -0.144, 0.544,
    0.133, -0.056, -0.245, 0.06, -0.07, 0.413, -0.12, 0.333, -0.192, 0.053, 0.122, 0.25, -0.098, -0.053,
    0.742, -0.127, 0.385, 0.046, 0.015, 0.088, 0.569, -0.254, -0.054, 0.459, 0.062, 0.17, -0.062, 0.113,
    0.003,
  ],
  [
    0.354, 0, -0.322, 0.121, 0.766, 0.137, -0.07, 0.121, 0.096, 0.689, -0.226, 0.168, 0.019, 0.228, -0.479,
    -0.254, -0.07, 0.938, 0.17, -0.21, 0.199, -0.629, 0.402, 0.416, 0.021, -0.132, 0.023, -0.368, 0.042,
    0.582, -0.072, -0.183, -0.53, -0.185, 0.082, 0.313, -0.05, 0.221, 0.031, 0.118, -0.114, 0.404, 0.07,
    -0.015, -0.844, -0.058, -0.04, 0.522, -0.132, -0.712, 0.027, 0.169, 0.053, -0.366, 0.14, -0.179, -3.015,
    -0.248,
  ],
  [
    -0.093, -0.135, -0.16, -0.078, 0.045, 0.558, -0.014, -0.149, 0.068, 0.162, -0.019, 0.015, 0.153, 0.287,
    -0.317, -0.1, 0.098, -0.139, 0.613, 0.012, -0.013, 0.107, 0.009, -0.067, 0.25, -0.286, 0.129, -0.174,
    -0.221, -0.058, 0.553, 0.225, 0.09, -0.133, 0.078, -0.221, 0.795, -0.394, -0.322, 0.173, -0.013, 0.192,
    0.233, 0.695, -0.062, 0.207, 0.109, 0.408, -0.34, 0.129, -0.11, -0.199, -0.09, 0.267, 0.031, -0.18, 0.029,
    -0.172,
  ],
  [
    -1.261, -0.081, 0.065, -0.031, 0.001, 0.009, 0.228, -0.149, 0.01, -0.019, 0.081, 0.044, -0.036, -0.002,
    -0.165, 0.096, 0.03, -0.021, -0.127, 0.392, -0.26, 0.066, -0.174, 0.11, 0.036, 0.327, -0.126, 0.06, 0.151,
    -0.2, 0.016, 0.409, 0.062, -0.089, -0.055, 0.086, -0.215, 0.218, -0.052, -0.114, -0.049, 0.275, -0.002,
    -0.35, 0.172, -0.579, -0.05, -0.236, 0.102, -0.337, -0.228, 0.055, 0.022, -0.203, -0.043, 0.367, -0.745,
    -0.007,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.0571,
  lines: `a:!	2/-1M~
a:#	LE6E^i
a:%	I>Q@6a
a:.	RDHFVc
a::	3;OCXk
a:;	E9QTKW
a:?	~?'BI-
a:aan	a9SD?R
a:abbuchen	2?FEGn
a:abgeben	TGT<KQ
a:abgebucht	3l9ED?
a:ablauf	GK6T7l
a:abo	^L?Ld9
a:abonnement	XE5W?U
a:about	DAYD@]
a:abzug	uMDIH+
a:accept	dLMKGA
a:acces	dL3J?R
a:account	XQE@[F
a:ach	5>MMOm
a:actual	FMHNFg
a:added	CG9DAf
a:addres	EIaAUG
a:advance	ZHVB:H
a:af	Ve+YR6
a:affect	AJGONe
a:afgeschreven	W9;J<Y
a:after	RF^@NE
a:afterward	BD^@8Q
a:again	C?G@-j
a:agency	bHbD=4
a:agent	HLbKFG
a:agre	U?MLKQ
a:agreement	LFUA<Y
a:ahead	,aKI=]
a:al	P>>PT[
a:all	=:C;>q
a:alla	ILLJ6f
a:alle	&4'AuD
a:alleen	9@=A7o
a:allow	I@'H<t
a:along	KH;KaP
a:already	3D*:F~
a:als	5CH]F[
a:also	TD^BS?
a:altri	W8O;9W
a:altrimenti	RDTd0B
a:alway	aI=L?O
a:am	6FV?Qa
a:amende	=LKLHe
a:amount	[?6H=T
a:an	Y4RNKG
a:anche	9>PVPR
a:ancora	FME>@f
a:and	NJUE>_
a:ander	E?DmE=
a:anni	BICJCf
a:anno	@DPE9a
a:annual	2E7Z[S
a:another	86n[F<
a:answer	?M@J=h
a:ante	WJb=GA
a:any	K;Q8VR
a:anyth	C=RDSa
a:app	ZA]VL:
a:appear	IL@JJ^
a:appli	?L:K<n
a:application	QLSJa:
a:apply	,FkBFF
a:appointment	;MFGWa
a:approv	5?1H:r
a:aprobó	=I@KAi
a:aprè	R;ZL7O
a:are	C6aLaI
a:arrive	YMAN>V
a:art	FIbM@C
a:as	UCO=NQ
a:asked	?@]D=V
a:assessment	=MXNHa
a:así	9a@FBY
a:at	;?NSYV
a:atm	8HHLEh
a:au	N=PJKW
a:auch	?H7C8p
a:auction	aM@LZ4
a:auf	_2JE%V
a:aus	2;X=KY
a:authority	ELcLJC
a:auto	:KJGHb
a:automatisch	Z@>DMX
a:avant	4A_>QL
a:avec	<9ASZV
a:avez	JNGOMa
a:avoid	IAaZY9
a:away	9EOTXT
a:año	T[:ECa
a:años	STG95a
a:b	P<AARV
a:back	F6P2_P
a:bag	RKVI@T
a:baja	ZEO76T
a:balance	A0X@9c
a:band	bHBL.M
a:bank	XH6P/X
a:bar	JA=H@d
a:base	ELDKLe
a:batch	=I>K=l
a:be	T>SIQJ
a:beantragen	GK]DO?
a:because	:T]WJK
a:become	9LaIDO
a:been	@@;C:y
a:beforehand	[MZJK?
a:befristet	CK_I?K
a:begin	D?YWOE
a:bei	Y7'QXR
a:beim	6DPScA
a:being	fAaDA3
a:beitrag	5UGEHd
a:below	cMBGAC
a:betaald	dHJK9D
a:betaalt	UJ<C7e
a:betalen	6H8V<h
a:between	JE0IW_
a:bezahlt	CFZU9W
a:bien	EJHKEc
a:bij	W4/USO
a:bill	6LVGTX
a:binnen	P:JHaC
a:birthday	AJ_M?T
a:bis	YB/AGg
a:bisogno	IKfJC>
a:bitte	H@;A/g
a:bles	b[=JE?
a:blijven	BF[U9J
a:board	?KELBj
a:book	S?UA^A
a:borrow	GN>IGa
a:both	AIaFa9
a:bought	YK?JYL
a:box	DYc>KI
a:branch	ELWL?W
a:brauchen	?XIG_C
a:bring	P7H6^K
a:british	9DLFGk
a:burst	>J<K^N
a:bus	:C[D<V
a:busines	bKFLGA
a:but	DF%A2~
a:buy	FEYG<M
a:by	EWZC>X
a:c	'@QD"t
a:c'est	3E>ZAf
a:cachet	@JRa:I
a:café	IIBJg<
a:cake	aLJL<K
a:calai	6JKOFl
a:call	E@79Li
a:came	1J;LBw
a:can	EBCLkB
a:can't	TFTKh3
a:cancel	MY;a[8
a:cancelaremo	jLG;>8
a:cancell	D<H25p
a:cannot	@KiGA?
a:car	:HQYd?
a:card	ZZSM=B
a:carri	AIZYW?
a:carry	6FfSKD
a:carta	>a_DAA
a:carte	KQV5TN
a:cash	L=0?4f
a:caso	<8RS_I
a:ce	N>J6L^
a:cent	DI<WC]
a:centre	9LFN;m
a:chang	:Ea;RX
a:change	R;'H]U
a:channel	?HaIIC
a:charg	J^^a2;
a:charge	]LXZ*B
a:chat	<MIN=k
a:che	2H_IJS
a:check	U@AFJX
a:cheer	;FIJAj
a:chequ	fG@GW8
a:chf	(c_>K@
a:chi	CE9C:n
a:child	5M;Cad
a:chinese	KNANLd
a:chp	>IDK:m
a:christma	MG@H9g
a:chèque	bA@G>D
a:ci	YYF@;Q
a:cinco	DL3JIm
a:city	=KCMIh
a:claim	)BmBU@
a:clas	6J?KVV
a:clear	TG:KAV
a:client	aJYI7G
a:clinic	=J7J:s
a:clos	HB>BX^
a:close	bJ3E/a
a:club	JE9IqB
a:clubhouse	=LKMZM
a:coach	DD6;UW
a:code	9AQ@V[
a:collect	GfUE:I
a:collection	LUT;RM
a:com	JN@NJe
a:come	KSPIg<
a:coming	[FZBf/
a:community	>KIMGe
a:como	]NU76K
a:company	@LBARe
a:complete	?MBLLZ
a:compreso	X>HaL:
a:compte	Oa?A9H
a:con	B8SEWT
a:concert	MMAIEa
a:conexión	8JZLNX
a:consommé	JNGOMa
a:contact	2IG@Kf
a:content	aJ?LIN
a:conto	9Y>HCb
a:contract	.Fna7?
a:contrario	>:YW^0
a:contrat	_BNW95
a:contrato	>J;V]S
a:cost	R>8A3d
a:could	8KAJ<n
a:council	@N=K_K
a:count	PM<H_C
a:counter	dK]LE8
a:county	>HQK?c
a:course	>LXMc=
a:court	TG1UQR
a:cover	WTNY5F
a:coverage	JMe?B=
a:cr	==LMIn
a:credit	(;[ACf
a:cross	4M@IFm
a:crown	BLFMDe
a:cuenta	fP;A7B
a:cuota	2H7<9v
a:current	2KMFEg
a:customer	>MLC;c
a:cut	ZH2DYV
a:d	?J=G<m
a:d'électricité	JNGOMa
a:da	13m&/c
a:daarna	>>l;X;
a:dag	9BR>US
a:daily	8K@J^c
a:dal	X;8>XS
a:dalle	CG=I[K
a:damit	9J=EQn
a:dan	T;RARO
a:dana	DLINDe
a:danach	7Aa^-=
a:dank	7GBHHm
a:dann	d@bI.2
a:dans	VC=XCS
a:das	XP;_QA
a:dass	[DTS9I
a:dat	D9RP3^
a:date	QDOM:W
a:day	aDMCEJ
a:days	J7MAV[
a:de	OGD2_X
a:deadline	CJ>J>f
a:debit	2mVD;E
a:deductible	=JREDa
a:dei	CK=ES[
a:del	a5L?,Z
a:delet	>K_KLX
a:deliver	YJVE]:
a:delivery	VF<G7a
a:della	EC<FY]
a:delle	GH6]SU
a:dem	_L%R*Q
a:den	S.Q2aK
a:deposit	<AYH9d
a:depot	FNJNEa
a:der	Y:8aFQ
a:des	HA=UP[
a:desk	QEaE9G
a:despué	OEaU:7
a:detail	FHNJ;_
a:deux	8JX4?[
a:deuxième	@KDKEc
a:di	BKB9Ud
a:dicht	JM?IDe
a:did	?K4D<s
a:die	1JWYJQ
a:dinner	@H@NLg
a:direct	(oUDP;
a:discharg	DNMNHa
a:disdetta	_C_5AD
a:does	OKaE>O
a:don't	Q=FWNR
a:donc	8ELD4g
a:done	<@MDQa
a:door	@IN3[Z
a:dopo	6=nX*=
a:dos	>BH:<g
a:douze	IV@FE]
a:dover	6JKOFl
a:down	>E_H:K
a:dr	bE8HGH
a:drei	EHa=]<
a:drie	BDW??_
a:drink	AKCH;h
a:driv	GLbH<K
a:drive	RGZH;P
a:driver	fJ=I<A
a:droit	KD9H=f
a:drop	OW:G;[
a:dry	0CIB9i
a:due	SAHF.^
a:dues	NDAG?^
a:durata	LK=MKe
a:dus	Q=>:6g
a:dwarka	BJIMHb
a:délai	aHWDI;
a:día	RRT@6R
a:días	AGMMHa
a:e	88YVKV
a:each	kS>GC@
a:early	7KYJYK
a:easter	XN@N;T
a:een	B1TLNR
a:eerste	dB@Ea0
a:ein	]aGM1B
a:eine	2E@4Xh
a:einen	4DLX8]
a:einer	CKc?IG
a:einfach	f?[T>3
a:eingegangen	FH<L=g
a:eingeht	bIAZ<5
a:eingezogen	Ua6CG=
a:el	LIa8IM
a:electricity	BLAMIe
a:elle	B=jBD>
a:else	[IS.RK
a:emergency	;E?MIm
a:emi	CMMNJc
a:empty	>MgIEN
a:en	V;]JNG
a:enclos	8GUJNR
a:end	=Fad4B
a:ende	CYf@I7
a:endet	DJ9G;p
a:ending	1kEGFK
a:ends	,EXQFQ
a:energy	T@HKLX
a:engineer	:JU?ZR
a:enjoy	>JFJAg
a:enter	eLCJEA
a:entfällt	9>BFa]
a:entrada	HH>FXQ
a:entre	:?3CbI
a:entro	]J>J4W
a:entry	?M>LAi
a:envelope	QJaF[9
a:er	*TD[E[
a:era	BG@G?g
a:erhalten	^FV@<M
a:erreichbar	GLCEAj
a:error	9J9LEo
a:es	;KaM<O
a:ese	VGH=YM
a:est	'@#4U}
a:estimat	MOAOGe
a:eur	b73;JI
a:euro	XHZJ=H
a:even	HF>>hE
a:ever	MG<H5b
a:every	Da@F=V
a:everybody	0H[>9i
a:everyone	>JFMFg
a:exam	QK_I;G
a:example	'D=@8}
a:exception	qMBI^)
a:expir	@KiG;>
a:expiry	=LHJIa
a:extend	>LdQE?
a:extra	[JAD:Z
a:f	BDBCFd
a:factura	?:7b;X
a:facturé	=LSRa:
a:factuur	HEDM@d
a:fail	WELUU=
a:faire	5I7:^a
a:fall	RDaA7I
a:fancy	4KdJ@Q
a:faute	VL=Ea>
a:fecha	8JaQAH
a:fee	HVST9S
a:fees	,FUH9a
a:festivo	D@3C<o
a:file	q<UB.9
a:final	2FcH<O
a:find	cFEDGF
a:fine	_B.D9Q
a:finish	7G6LBu
a:fire	CKAK@g
a:first	BOT<KV
a:five	3L=[He
a:follow	RCPA2[
a:for	AGFPDa
a:forget	fLGM@G
a:form	-DI9dR
a:forward	:G@JAk
a:found	VIKC9T
a:four	.DSTTV
a:fr	MI8Y=c
a:free	";I?Mo
a:frei	A<@I9p
a:fresh	DMaMBC
a:friend	7JYV>Q
a:frist	ILaDGE
a:from	R=a@8W
a:full	JUY7e=
a:fully	<MCNJd
a:further	Y@m<;>
a:fällig	i6YBT2
a:für	B5aVME
a:g	9K6L?j
a:gaat	]>OCPH
a:gal	GNKNHc
a:garanti	aL@SDA
a:gas	RA<D9a
a:gate	KFVB2W
a:gb	=FUB=V
a:geen	aWG+2Q
a:gegenstandslo	ANAEAd
a:geht	>FkB^1
a:gekündigt	KDLR>T
a:geld	jF?AB;
a:general	DL?NHh
a:genügt	DJ5gP8
a:gepland	JKKMa@
a:geschlossen	8D0CU_
a:gesloten	FI;H;j
a:get	7@9<Tl
a:gets	=L[MCW
a:gevraagd	@@XHBZ
a:gezahlt	_M7JIT
a:geöffnet	GJAI>b
a:gift	6I=@:q
a:gilt	DD7_>_
a:give	;=cK8Z
a:given	5GeGQI
a:goes	SRHGi<
a:gold	<HZH?O
a:gone	5GV@cF
a:good	CGg@GC
a:got	LF8GQa
a:gracia	P<AHBZ
a:grade	8K=I_T
a:grati	EL@IYR
a:gültigkeit	JIaKI>
a:h	'3CQaN
a:ha	6@+@1{
a:haben	><Q,)x
a:half	SI;?RW
a:hall	C@2DaP
a:hand	[FJB7N
a:happen	_:0B5X
a:has	K?>9Rf
a:hasta	REP>7Z
a:hat	aF2G9d
a:hate	ZI_MK8
a:have	kBBKP?
a:having	VL:LA^
a:hay	/=P?aS
a:he	;KTJTU
a:he's	KM@I^N
a:hear	ALcB=O
a:heard	DKDONc
a:hebben	>:RUOY
a:heeft	^;BW/N
a:hele	CHCL;g
a:hemo	BFSIf6
a:her	cJMFS>
a:here	GFOF4a
a:het	?4IdQQ
a:heur	@FA_Y@
a:hire	9JOI?a
a:his	_K7J=X
a:hoeft	RDT;CX
a:hold	BF-;Wb
a:holiday	YELF<P
a:home	TAG>[L
a:hope	DE7E?j
a:hora	2BY>k6
a:hospital	<KCMaG
a:hour	-GTBdO
a:house	CIEFfG
a:how	aE:E[?
a:hrs	WG.H6d
a:höhe	5VDZEX
a:i	a;MRIH
a:i'll	cE/C3U
a:i'm	fB:W5G
a:i've	SM9]?W
a:ich	XE6NF^
a:id	=KYL:X
a:if	cDI?QF
a:ignore	eK9H@E
a:igual	Aa>eB1
a:ihn	FKW<]F
a:ihnen	F=VS+[
a:ihr	6;O9[Y
a:ihre	]F9CEW
a:ihrem	LY5BLS
a:ihrer	:_LT>I
a:il	U=?S*g
a:im	QFU/NR
a:immer	GIbECD
a:importe	_<?I@L
a:in	<JTIXR
a:inc	DJGMMd
a:inclu	WK>LH]
a:includ	0D[HB]
a:inclusive	<KYRAN
a:instalment	V?JMMR
a:instead	X94?PW
a:insur	BLiLI9
a:insurance	O:QA<V
a:interest	ODcD4K
a:internet	CLMOJa
a:into	OIiW4:
a:is	FCKIEb
a:isn't	9I_H<a
a:issu	AIeUGC
a:issue	bZBFG?
a:ist	:8DRKc
a:it	<>ZGaU
a:it'll	>J>IRg
a:it's	W@M@UL
a:its	aEXK/H
a:j	9IFKGg
a:jaar	<<T])W
a:jahr	:GG_BT
a:jan	=NLNLf
a:je	VK9aEF
a:jetzt	LLaILG
a:jeweil	BMNI:e
a:job	BM[D>Z
a:join	=J/JAs
a:jour	SK<U:Y
a:jusqu'au	NJEKHa
a:just	-GNF9a
a:k	TG=I@]
a:karte	K[=XV=
a:katja	DLDNl4
a:keep	Y?U;<O
a:kein	YL?@D[
a:keine	;D4Z2m
a:keys	6LUK?j
a:kg	AJEH@f
a:kindly	JLDD@a
a:kitchen	GKAIDa
a:km	5@GAQX
a:komen	6Da/Q[
a:konto	PXE<4W
a:kort	GL@DEf
a:kosten	TFHT?Y
a:kostet	FG<LJh
a:kr	e55;/A
a:krijgt	8E;E4s
a:kunt	<K;?=m
a:kwh	4<QHAf
a:können	SF0aMI
a:kündigen	_E?f9.
a:kündigung	=FWZY1
a:kündigungsfrist	KKZ?KU
a:kč	a;6@4I
a:l	>HXJAU
a:l'anno	7XSUTB
a:la	W<ZRa3
a:laatste	@Ch[:3
a:land	8LCMHk
a:landlord	fGWKE;
a:las	@5VXa;
a:last	T>1ILf
a:lastschrift	6jAFH>
a:late	_@7EJM
a:later	XXXSS:
a:lease	I@R]BI
a:leav	RA;d5O
a:leave	[B9j/F
a:left	%EeCPN
a:les	VB@7RX
a:less	9MYLBa
a:lesson	6L:W@o
a:letter	UIDC4Y
a:lettre	EKaa?5
a:letzte	>ZCaF<
a:level	HMGOCg
a:library	aJBF6S
a:licence	aHa?==
a:life	7CDI@l
a:lift	>KDGMd
a:light	;[?IA[
a:like	9BIKVc
a:lindqvist	CJiLC;
a:line	IIbE8J
a:link	*GB8cl
a:lisbon	5>4DgA
a:list	[B^?&H
a:little	]MAN>O
a:live	WF6I6Z
a:lo	(1pDL@
a:loan	<LFMIl
a:lock	]YcE=2
a:london	;@8Io0
a:long	QZSG8H
a:longer	?En3AD
a:look	@HWH3Y
a:los	MYN=GP
a:lose	PLdK@6
a:lost	CFu?00
a:lunch	6DGM<p
a:là	BLTZa7
a:läuft	DLZZB:
a:m	%ANAbY
a:ma	>FCG>k
a:maand	;6h46P
a:maanden	B@S88d
a:maar	DI>KCg
a:made	WE:<4]
a:mail	6J?hDS
a:mailbox	_K;K>Q
a:main	JNHNEb
a:maintenance	@KYJKL
a:make	aPUCT6
a:man	_L4G5a
a:many	BMDFcE
a:mar	>NLNLf
a:mat	>EZF@T
a:mate	XCU?OE
a:matter	mK;J@:
a:may	UC?49e
a:me	Y@HLFQ
a:mean	aK?I@J
a:mediodía	HGRFh4
a:mee	a>U?3M
a:meer	:;L:9j
a:meet	CNKMbB
a:mehr	NEOU2Z
a:melden	>JG<YX
a:member	MGVA;Q
a:membership	_?5e<F
a:mese	2TMU/W
a:mesi	98GJ.k
a:met	J;U.[Q
a:meter	OKFMEa
a:midi	b<2DYA
a:mijn	?DW[-U
a:mile	=HOJ=a
a:minuit	UETa<6
a:minut	BLOH3g
a:miss	aD@OML
a:mit	;AJINg
a:mobile	WDP@AR
a:moet	4GV<3h
a:mois	8UeBJA
a:mon	QI]a%E
a:monat	V?Ea=M
a:monate	>Ua5?O
a:monday	4L@ICl
a:montant	aZ=A<B
a:month	XNKcIB
a:month's	[J:GHY
a:more	P=Q;FV
a:morn	HB<HOY
a:mortgage	RBbKBD
a:most	EMMKAa
a:move	0EXS2W
a:moved	WMLJ5[
a:mr	1CPH1p
a:ms	:F<C9k
a:muss	TF_6RA
a:must	ZEaA>?
a:my	ZG7D-a
a:más	BF?JCe
a:möglich	3IZ4aL
a:n	^@"B9R
a:n'est	7BI@Kb
a:na	8@A;Yc
a:naar	L<L:WX
a:nach	KMPE;_
a:nacht	=B4G_Q
a:nada	[HJ[:B
a:name	;JhE1T
a:named	OKVL<R
a:nd	=JBIbD
a:ne	W5_TM6
a:need	A6L8aX
a:neft	EMMNJb
a:neue	9BXR?R
a:new	NMOM0a
a:next	?<ZFaJ
a:ni	>E5VBb
a:nicht	:HPUNW
a:niente	VJJZ=O
a:niet	H0NI3i
a:nieuw	GLOJ?[
a:night	-CNDWZ
a:nil	(I@H?z
a:no	I1WNKU
a:noch	aD2?UL
a:nog	[>4Q3U
a:noi	;=;A]_
a:non	J;Sc1O
a:none	ECbA:E
a:noon	"AJ?fW
a:normal	LS]H[=
a:nos	?EUB?W
a:nostro	;I@FCn
a:not	Y4MI?S
a:noth	-2VDCi
a:notice	fFY=[2
a:nous	T?VaR3
a:november	LKAKLa
a:now	W<=D2a
a:number	U=bA*K
a:nuovo	GGDJ;e
a:nur	GM?F6l
a:nächste	8D^Z@D
a:o	cUMTR2
a:o'clock	XE<G9U
a:oder	iI;IFE
a:off	GI^3:U
a:offen	jEILK:
a:offer	MIN9QV
a:office	_;RF?N
a:ohne	^B_0LD
a:old	+@^B4V
a:om	G8DNu0
a:on	cNPS.G
a:once	KEPZ8U
a:one	><R>Mb
a:ones	9Z;?UZ
a:only	QBABbE
a:ons	<B9WYQ
a:ontvangen	3ARA>d
a:onze	XE49RT
a:ook	>=3D:q
a:op	I<4U(q
a:open	f=@@"S
a:option	7L>WCi
a:opzegt	@KF_FP
a:or	fCVZ[&
a:order	[GG>_I
a:ore	K5%Sw1
a:original	;LOKNZ
a:ort	ADFMGf
a:other	aIYXF6
a:otherwise	YAS]I7
a:otra	SZL@VF
a:otro	@XXZG>
a:ou	hFX]++
a:our	GC[B2Z
a:out	^B5IdG
a:outside	_J<CW@
a:outstand	0E;JHl
a:over	D@N6J_
a:overdraft	FLCOLc
a:overleaf	PNBK<_
a:overmaken	aJJKBF
a:owe	BHNGGa
a:owner	EIZH=R
a:p	DB.DaQ
a:pack	;I<JDm
a:paga	6F-=Sl
a:pagato	SE:FG[
a:page	QC:H9a
a:pago	L<8CDb
a:paid	FB2LJi
a:pancak	KMKN@c
a:paper	jGGF1G
a:par	7G1V%v
a:para	E=UDVU
a:parent	2J=KaL
a:park	EH9FhB
a:part	'CaQYH
a:pas	S5TRLG
a:pasa	_J@@0a
a:pass	TFJU8X
a:passano	IHVH7a
a:passport	KG=H;h
a:pay	n<2TGA
a:payer	WY<:8Z
a:paying	=NHHUc
a:payment	Y.PDZG
a:payroll	JLIMaE
a:penalty	bL<I@H
a:pension	<L>?aW
a:people	HM@[a<
a:per	6W<SFd
a:perché	^FZ;>D
a:period	RJFD@a
a:permitt	GJKJ=c
a:pet	aCRJKB
a:phone	I=_YL9
a:photo	?G_K?O
a:pick	;LaZ9?
a:pipe	>J:K^P
a:più	DK<cAR
a:plac	SMSK;X
a:place	^J3IKU
a:plann	?IAOaM
a:play	>JfI^8
a:plaza	Y@8A:]
a:please	a@I;_9
a:pls	m>AA^+
a:plus	f=POB?
a:pm	2@8RUa
a:poi	KC^Y7?
a:point	=MTHB]
a:policy	AGZ[a9
a:pop	Z^GJ@D
a:por	C>KV2c
a:port	DL@L?j
a:post	D@HRUY
a:pour	>R1YUY
a:prei	@INA9_
a:premium	E:MATa
a:present	]=AH@T
a:price	3UYBMS
a:prima	RAX7NN
a:prime	HLDNLc
a:print	9FaT3Q
a:pro	EIBZ;^
a:property	TCdHBC
a:provid	4DUHXP
a:pt	GL>b?E
a:public	cKZLC9
a:pump	6K9HFm
a:purch	@MMOOb
a:purchase	3YGKBb
a:put	RTR8ML
a:póliza	aKBM@K
a:quai	GK;I7l
a:que	LDP<UU
a:queda	M?LIDa
a:questrade	DHKMLa
a:quien	=K<E:k
a:quindi	AGAHFe
a:quoi	UM<Ch2
a:quote	EL?LDf
a:r	La[AC>
a:rain	BK>K:g
a:rate	U?aC6J
a:rather	^HZR5F
a:reach	1IkF5M
a:read	LI;FLe
a:ready	bHAOFE
a:reason	GLPHaC
a:receipt	HG5HcK
a:receiv	(D@GA}
a:receive	6HZE?Q
a:reception	@JMI:c
a:recibo	?T5W>W
a:reconduit	>GYa=2
a:record	EIAJBh
a:refund	@GL9^Y
a:register	9FW@YL
a:rehearsal	=IHLBi
a:reken	L[189X
a:releas	aJ8KCV
a:release	ZG?GAR
a:remain	h<:[:>
a:renew	*P_ZPD
a:renewal	SGPh29
a:reopen	8NMNFm
a:repair	<LKGA]
a:replac	@LYLAT
a:report	QH]G4N
a:request	?H9KCn
a:requir	@E<JbJ
a:requirement	;OANIh
a:rest	iB9Cb+
a:resta	?Y7f9?
a:reste	:?;CAr
a:result	_DSD4H
a:return	CAI?Ch
a:rien	2WdX<=
a:right	RB^:PB
a:ring	PE>>0n
a:rinnovata	FM;a?X
a:risulta	DJHMIf
a:road	MLKL=_
a:room	9EAG]W
a:rosenmontag	EG<Ii=
a:rs	hD.B8K
a:rt	CLIMKa
a:run	HKBLg<
a:runs	CLa;a@
a:réglée	0ECLJr
a:résilié	jFM9F=
a:s	RSVF4N
a:said	3G8G:x
a:salary	3IDKFr
a:saldo	HT@VBV
a:sale	WINJ9P
a:salle	FG;Gq1
a:same	FSPD@Z
a:sans	/?5;Or
a:sarà	[>U>IO
a:saturday	=K:J[Y
a:sauf	BF_:GL
a:save	8H7G>i
a:say	?COFXX
a:says	ZK:IEa
a:schautag	AHBMGg
a:scheme	HMEbCA
a:schon	8D=C=n
a:school	JDI?n;
a:schreiben	_G[SG8
a:schriftlich	;I.^d2
a:schrijven	=]?a=J
a:season	:K9YCg
a:seat	ZE22cC
a:sec	EJIKGb
a:second	H>DF@a
a:security	KOdK[7
a:sein	_?DaN9
a:seine	JIaKI>
a:seis	7?MX<[
a:selbst	HHD=aT
a:sell	_N^IG3
a:semana	A9;GY[
a:send	V@HNPL
a:sender	GK?JUW
a:sent	BI6@Ub
a:senza	UDW:4U
a:sera	ZKaS;;
a:serv	9JZLb;
a:servic	<I^KJK
a:service	<CcCAP
a:set	ZJLA>Y
a:settl	1GCI:o
a:settle	]CFM?L
a:sgd	_K<MCH
a:shall	YG[7V6
a:she	fGVB4>
a:shop	aDdHY-
a:short	8K;HZ_
a:should	GFPHBb
a:shout	;MUJ=a
a:show	:@3=Pn
a:shown	RL=KB]
a:si	27U^NP
a:sich	CH[O@N
a:sie	KDWK:W
a:siempre	]a;F^-
a:sig	@MMOOb
a:sign	PFO>NR
a:signature	EC7E_^
a:silver	9KYH=P
a:sim	DKJLDa
a:sin	S5M>5_
a:since	M>YGPK
a:sinon	QI=V:Z
a:sister	CJ;HDk
a:sit	bJAJBK
a:six	;IUMTX
a:skonto	oK=I@=
a:slot	FLa7EV
a:sluiten	GGDJe=
a:small	QK?LIX
a:sms	YH=>]H
a:so	JI<9__
a:sofa	AM?JaN
a:soir	;EaUS7
a:sola	GMaMLE
a:sold	XMGI^9
a:solo	6DN9*o
a:some	?L>KDi
a:somebody	RLS@e1
a:someone	LK?@eI
a:someth	>HGJMa
a:son	:K;C[b
a:sono	NHNZ8N
a:sonst	DHDaLJ
a:sont	BKDLDf
a:soon	8I?J?h
a:sorry	QH;H>^
a:sort	XJQH7N
a:space	>MFMaW
a:sport	AI^Hi1
a:spouse	ILHMJa
a:spring	6WEF;b
a:st	:KAK<o
a:staat	aE59eC
a:stamp	PI:GRY
a:stand	k=YD.9
a:standard	DHaH6J
a:start	^DIH'U
a:stat	AN_KY@
a:state	6NBLHj
a:statement	DI9JDk
a:station	aKQE9M
a:statt	@<:F?r
a:statu	;EVG9W
a:stay	ETf5DI
a:still	5BaURM
a:stilzwijgend	JKhFI7
a:stock	DNBLEc
a:stopp	9?DAa_
a:store	Y?[IJE
a:storniert	>JILHd
a:straight	MKDI7j
a:street	<K5J:u
a:student	SI@KCa
a:studio	>E8K=n
a:su	@55NSf
a:subject	>L5KCr
a:subscription	H]aEH=
a:suit	iDFC9?
a:suivant	BU@K@a
a:sul	@K>J@l
a:sum	k:0G?>
a:summer	>KMC_S
a:sun	AM=L<n
a:sunday	FJCK=f
a:suo	CJNX?Y
a:sur	>dB9RP
a:t	9D2F8u
a:tacitamente	KMQ]C@
a:tag	bFE]>3
a:tagen	CNEMLb
a:taken	H.6MSd
a:tard	^BUP9A
a:tarde	b>:>4W
a:tarif	FHdHJ?
a:tarjeta	@]7?YN
a:tax	FQGAGa
a:te	QQ8Y[D
a:tea	VE:I>Y
a:team	7IJKHd
a:tell	<HGSXX
a:ten	QD=DXO
a:tenzij	=La=JP
a:termine	aI7;@Y
a:terug	<J[VWB
a:text	=JXMET
a:th	b=JL?G
a:thank	PDFE;]
a:that	TAaST8
a:that's	eA3ZGE
a:the	aALKJO
a:their	[EYX1A
a:them	AEC8Sd
a:then	[El?C2
a:there's	A>5Gaa
a:thereafter	L^[LF=
a:they	LAFGaO
a:they're	5JRJCa
a:third	@MCOLg
a:this	J8NI-b
a:three	4>MA4k
a:through	3Y&F:z
a:thru	ILAMFh
a:thursday	UKFK3c
a:ti	CX7B8a
a:ticket	BAGD.j
a:tiene	CCJDAa
a:till	%EDXgH
a:time	OIY>OI
a:to	P@>MTa
a:today	8G<LBo
a:todo	6a5]>K
a:together	CdEMEJ
a:told	VJ?H=W
a:ton	[EJ]B>
a:too	?LFHX^
a:top	]8YG<I
a:tot	9@(^Ka
a:total	N>GD<a
a:trae	BFEHe=
a:train	<G:?Xf
a:transfer	:JKLFm
a:travel	?N4LaN
a:tre	7?H8Y[
a:troi	7LCDGg
a:tu	NaW>>A
a:turn	)A@b9h
a:tussen	4=5A_P
a:twee	VBQ@@Y
a:tweede	^[AI:G
a:twelve	9JIa>Y
a:two	%<L:a[
a:type	LNGOKa
a:u	I/U;Ec
a:uhr	C0DOm?
a:uiterlijk	YI]D:I
a:um	6AEMP_
a:un	"M^H9]
a:una	B5#ISr
a:under	SGaB7J
a:une	8@P8Hh
a:unit	UB]D0G
a:unles	WEx4F&
a:unpaid	QT?KHQ
a:uns	J7&YKe
a:unserem	gEU=D:
a:unten	O_LML<
a:until	ZD&TS^
a:up	X;G:IZ
a:upi	1=^IC[
a:upon	]K_LH8
a:us	R;WG;U
a:use	UW-GV[
a:used	AHaF0U
a:using	Q@0FhF
a:usted	4>NA7g
a:utc	BJHL=b
a:uur	77-:x9
a:uw	YR9AXJ
a:v	SFDH;c
a:va	_>I>*T
a:vale	FFN_8S
a:valid	<JLIF_
a:valt	TEeH=:
a:van	]QJJ>N
a:vanzelf	NOlIL4
a:variable	<MjML;
a:vast	DG2Z4b
a:vat	*6q@A5
a:vehicle	aHJH>P
a:vereinsheim	aFBL7N
a:vereinskonto	jJ?@C<
a:verlengd	CDTS;S
a:verlengen	BKaL]3
a:verlängern	CKJ^V3
a:verlängert	AIJT9]
a:verlängerung	BJ]Q<B
a:vertrag	WK5ZFS
a:very	_I@I>R
a:via	]>GLVB
a:view	QIDM@X
a:visa	0_.G>^
a:visit	=LYI_A
a:voi	<I:_WF
a:void	JI3@Bi
a:vollständig	?KGJ@g
a:von	KaACKO
a:voor	%OL%Oe
a:vor	4QBQFa
a:vorher	BEn4A7
a:vorliegen	EF8[XJ
a:vos	SA=N4e
a:votre	aQ'EaG
a:vous	aHc>X2
a:w	RKXK;O
a:wait	cJVD4@
a:walk	=KVJaH
a:wall	CIBL@e
a:want	LF0YIb
a:war	5U@I<h
a:warden	DMcMEA
a:warm	HLDDi:
a:was	>?DB8s
a:wasn't	?OHNIe
a:water	4DNG4m
a:way	UK:L<c
a:we'd	UGSJ;P
a:we'll	O[S;QI
a:we're	Y=7I?W
a:we've	8FAEXc
a:weather	;HNK<c
a:wednesday	AM>I7n
a:week	AVMJ*_
a:weekly	<HWHLS
a:weer	ZCI[;M
a:weg	TCf?:>
a:wegen	AJ:F8l
a:weiter	=EZU7N
a:weken	CB4EPi
a:welcome	ED0FZa
a:well	PI7I8d
a:wenn	DJ[5FX
a:went	CJBNKh
a:werden	3=LNV[
a:were	>H7K>s
a:werkstatt	DL?EWb
a:weten	=IULQN
a:what	0Cg@EW
a:whatever	:GcKa8
a:when	a:dD,B
a:whether	QK40kP
a:whichever	0FTD4b
a:while	?K;J@p
a:white	<LD?][
a:who	jI0FLB
a:whole	dG?IBD
a:wieder	YRCU2K
a:wij	1NY>[X
a:will	VPbHL<
a:window	lM<G7I
a:wir	JI9RI]
a:wird	9:AOMj
a:wish	6KJSPV
a:with	3OO>Z_
a:withdrawal	4FILDp
a:withdrawn	aJOLED
a:within	<J3JEm
a:without	GZW8]B
a:wochen	BIfG?D
a:won't	E:WiCD
a:wordt	D6h^0<
a:work	/HQ@T_
a:worth	9E>K<t
a:would	kFOFD:
a:wrist	HN=M^N
a:write	/Ea74f
a:wurde	?G=NIn
a:x	EA@=Hk
a:y	PNbD8K
a:ya	3YGY<W
a:year	=7cT=P
a:yearly	;aAAe:
a:yet	mKSLE4
a:you'd	PGV=WI
a:you'll	;@lB[>
a:you're	C]=bBU
a:you've	Y?G:?V
a:your	KSLO;W
a:zahlbar	>NKNMc
a:zahlen	GJDFHa
a:ze	<HW=NR
a:zeggen	eJ=ZA>
a:zelf	<F6DQj
a:zijn	a3@QJI
a:zit	GDXa6E
a:zonder	>IaKFF
a:zu	^J>QWB
a:zum	OD,U/r
a:zur	SB;D^G
a:zurück	5H9QeR
a:zusammen	:GLNOb
a:zwei	2>I56j
a:zweite	DM?Zd:
a:zwischen	<C7BcG
a:zł	d47;.C
a:{x}	KL"JX~
a:¤	]NGH7X
a:è	AO>7"x
a:être	EFKc0E
a:über	8ITESZ
a:übergeben	@MINKc
a:überweisen	mYFAC/
a:überwiesen	DEDKMc
a:übrigen	DB;GUW
a:⏎	e9U2AL
aa:! !	2B<IRg
aa:# #	RF=B;_
aa:# %	R>QB-X
aa:# .	9N6Ma[
aa:# :	"@PHfZ
aa:# ;	YE>K]A
aa:# a	>?X<aH
aa:# actual	HMKOLa
aa:# af	AfFGI>
aa:# alle	DH@J]H
aa:# am	/>XBYY
aa:# and	S>4IaN
aa:# at	@K?JaH
aa:# b	7K7K>v
aa:# bis	aE@G2O
aa:# by	Wb8DZ8
aa:# c	>ENKDa
aa:# cr	>=LMIm
aa:# days	P;FC4e
aa:# de	9].T5b
aa:# dr	VJIL?R
aa:# due	RLEL=X
aa:# dwarka	BJJMJa
aa:# e	IB8ZWJ
aa:# each	jB]K?-
aa:# en	6?=A^P
aa:# eur	a?7?+M
aa:# euro	_NM8NG
aa:# f	;IWHWN
aa:# for	b;+Ag:
aa:# from	^G4A8a
aa:# gal	GNKNHc
aa:# gb	=FUB=V
aa:# goes	<cEHW=
aa:# h	"3>SfM
aa:# heur	@FA_Y@
aa:# hour	=LSNI[
aa:# hrs	JG.H9p
aa:# in	d=/Eg4
aa:# is	A?5EQl
aa:# katja	DLDNl4
aa:# km	9CNCSQ
aa:# kr	]>;B:I
aa:# kwh	=J4KDn
aa:# kč	a;6@4I
aa:# l	CKENKd
aa:# m	CLFM=k
aa:# maanden	LK@KGd
aa:# month	PD@Q;a
aa:# more	fJDNJ>
aa:# no	EOLMg:
aa:# noon	KOXN@O
aa:# of	RD9I;^
aa:# on	YU-KEM
aa:# open	lEGK@6
aa:# or	;KYZFX
aa:# p	<D2FeJ
aa:# paid	2IJLJs
aa:# per	Q3MAYP
aa:# plus	[X<ILC
aa:# pm	4?9SV]
aa:# receiv	+IKMGv
aa:# service	=LYMKN
aa:# till	1I6KbU
aa:# to	3V&NCo
aa:# tot	?G<XRQ
aa:# total	BLMNNb
aa:# u	5D;Ar2
aa:# uhr	E/EPj@
aa:# und	<C7BcG
aa:# utc	BJHL=b
aa:# uur	98-:r=
aa:# vat	.7vAC,
aa:# will	[?/W^D
aa:# with	6H4LaV
aa:# x	>GFM>k
aa:# y	HH9H[J
aa:# year	8>X:1Y
aa:# you	7LVLI[
aa:# zł	d47;.C
aa:# {x}	L>=JAa
aa:# ¤	a?1A2[
aa:# ⏎	aT6B5Q
aa:% skonto	oK=I@=
aa:. #	WGF?1[
aa:. after	]NaMG8
aa:. ask	5JMJ>d
aa:. no	P>NB;^
aa:. please	4MbK7Y
aa:. thank	aHDNLF
aa:. this	fHCLJ<
aa:. you	ICB<,j
aa:. your	K>OC<Z
aa:. ¤	a</P2V
aa:: #	?>LF_X
aa:: no	YL@G;R
aa:: {x}	cU8D[@
aa:: ¤	WJUE2O
aa:; #	VJVK=M
aa:; after	JKRNa6
aa:; de	C@8a@Y
aa:; from	MLHI@[
aa:; if	IZYB5S
aa:; in	6:RS[M
aa:; otherwise	XMS]87
aa:; si	VIRb:5
aa:; the	[GVC>H
aa:; we	=K5DWg
aa:; we'll	6LTK<c
aa:a #	N:+FXV
aa:a day	aMTJ]2
aa:a free	AK?A@i
aa:a further	TKhKO7
aa:a la	Y=L]V8
aa:a las	G:T_a9
aa:a m	>I^GIN
aa:a month	^HUWS:
aa:a new	EDmD3@
aa:a penalty	aOMODA
aa:a week	6E9E=v
aa:a year	YJYTD;
aa:a {x}	2I8KGu
aa:a ¤	BY@HIa
aa:a été	EE?FHh
aa:aan de	aIEI;Q
aa:ab #	2:4@Gm
aa:ab .	k@U@P;
aa:about #	HM>M]L
aa:account is	:aDKFS
aa:ach deposit	;INNOf
aa:af .	bX;@NC
aa:afgeschreven .	Z:HMLL
aa:after #	JF:HRX
aa:after which	MJXC4V
aa:again .	1G5I<u
aa:again on	GLNOKa
aa:agre .	V@?MLR
aa:ahead .	6=YJEh
aa:ahead of	CNKOKc
aa:al {x}	7D"B*~
aa:alle #	/85>|/
aa:allow .	IM@OFc
aa:alway .	eIDL@@
aa:am .	/E*HkE
aa:am at	HOBOKe
aa:am to	HM@L4p
aa:am {x}	]a2F6N
aa:amount ¤	9JNNOh
aa:an .	7E8XQe
aa:an dem	OIBaEA
aa:an den	@J=H[T
aa:and #	R@7HZP
aa:and a	4GPGTV
aa:and are	<KWMDb
aa:and between	KNDMMa
aa:and bring	_H]LB;
aa:and come	AKBNJd
aa:and ending	HM;ONg
aa:and get	0H6F8x
aa:and i'll	^G/C8S
aa:and no	VIlKG3
aa:and not	^OdIA0
aa:and noth	RIaD;B
aa:and open	DNHOOa
aa:and our	7K<MFm
aa:and pay	JJDV4a
aa:and renew	?]X@MJ
aa:and so	b[WNG5
aa:and that	@MMLJ_
aa:and the	a<cB"I
aa:and then	DWaFa;
aa:and we	TBJX+Z
aa:and we'll	K-0EPj
aa:and we've	>M<NGl
aa:and will	;IQK=a
aa:and you	KEQW.T
aa:and you'll	9G[B^I
aa:and your	VOQ2?T
aa:and {x}	QP4J9e
aa:and ¤	aI@MMF
aa:apply for	LOcNM;
aa:are not	<N3HIn
aa:art .	GJcMC@
aa:as alway	YI?M@Y
aa:as it	?NhKF;
aa:as its	YKfHI:
aa:as usual	^V<L@H
aa:as you	@>2<Ku
aa:así que	;F@MEm
aa:at #	"?YIaN
aa:at noon	6I;F_X
aa:at the	TAQG]@
aa:at ¤	6@RXEU
aa:au plus	aBUP@;
aa:au soir	<EaUS5
aa:au {x}	BI"J6~
aa:auf #	IL?LGe
aa:auf das	bIDCBI
aa:auf dem	k>159C
aa:auf ihr	3@AILo
aa:auf ihrem	5KGJIg
aa:auf unserem	jJ>?H9
aa:aus .	7?WAQT
aa:avez consommé	JNGOMa
aa:avoid a	QK@FHW
aa:away .	=GXBNZ
aa:año salvo	LKI?M[
aa:back .	1C=@^h
aa:back on	dF;A9M
aa:back to	[EEEa=
aa:balance #	4IDLKm
aa:balance ¤	3?DKNo
aa:bank transfer	FMMMFa
aa:be cancell	rLE=G4
aa:be charg	/gOX=<
aa:be offer	LMa;S9
aa:be paid	=JDIaT
aa:be renew	EMC^;T
aa:be sold	ZM:Ka4
aa:be taken	O5;QUX
aa:be the	TLV_E5
aa:be ¤	6@?MLp
aa:because of	7J8KGq
aa:because the	ZFhEP1
aa:because you	;FGGJi
aa:before then	XL]KC=
aa:before you	OJ^Ka5
aa:before {x}	WM>NF]
aa:bei der	QK@[_5
aa:bei uns	YB3ZPG
aa:between #	R@5H^L
aa:bezahlt .	MMfJA;
aa:bij de	cCSCY;
aa:bij ons	CH><aS
aa:bill ¤	9DLFGk
aa:bis #	aGAH5L
aa:bis zum	NOCLKa
aa:bis {x}	PB6ANg
aa:bleibt die	GLKNDa
aa:book .	SG>K?W
aa:both days	FMcK^6
aa:bring a	BJIAg:
aa:bring it	XL@MZC
aa:bring your	OEDG=Z
aa:british gas	9DLFGk
aa:brought forward	AKKMKb
aa:by a	@MDKXW
aa:by and	KM@MLd
aa:by bank	ANNNHc
aa:by direct	2faJI6
aa:by phone	PJWS<L
aa:by the	(IFG8w
aa:by then	qJYKC)
aa:by your	?NGMMc
aa:by {x}	CALF)o
aa:c #	BMLNLc
aa:can be	6JPE]V
aa:can you	3LJMaX
aa:can't come	DN9DXc
aa:cancel .	BI=dQC
aa:cancell .	aG=7;Z
aa:card .	8ISSa?
aa:card on	PNbMOA
aa:card will	EaVIFB
aa:carry on	@JTVTD
aa:cash to	TJ=IEQ
aa:caso contrario	G;VUY>
aa:chang .	LI<=aW
aa:charge .	aBB[B5
aa:charge your	V?>ZDO
aa:chf #	)caAN@
aa:child .	8NHMZ_
aa:chinese new	KNANLd
aa:clos .	UJXGa6
aa:collect ¤	]cJNI5
aa:come .	QN>BUS
aa:come and	9KdJ5J
aa:come first	<KRKQT
aa:come off	aAXKE:
aa:come to	*EcI@Q
aa:con #	LRYI9L
aa:cost ¤	9E;LGs
aa:credit #	;CDLKf
aa:dag .	=G<A[S
aa:dal {x}	FL5IZ^
aa:dalle #	DH@J]H
aa:date .	UK;KFT
aa:date :	DMAMJf
aa:date due	@OOONb
aa:day .	SDL>2Z
aa:days .	XMBK@R
aa:de #	3_>SVT
aa:de baja	aHC<<R
aa:de la	Q<WR7U
aa:de quoi	WM@Ea9
aa:de su	AM=@aU
aa:de visa	FJCNEe
aa:debit .	IHbMKB
aa:dem konto	gA9:AB
aa:deposit ¤	;INNOf
aa:der letzte	>ZCaF<
aa:di #	JLENJa
aa:did not	EO=JCi
aa:direct debit	2f]GA:
aa:do not	RJ@FYP
aa:do noth	:L7J9m
aa:does not	;OfNNS
aa:door .	:G^;f;
aa:douze mois	IV@FE]
aa:due :	@OOONb
aa:due date	RH>HCW
aa:due {x}	VKFL=T
aa:e #	HNFNFe
aa:e il	IBXF;V
aa:e non	?FW[9F
aa:e si	IJX=IQ
aa:each month	fWION/
aa:een jaar	CCP[5T
aa:een nieuw	GLOJ?[
aa:effective date	JL8LNi
aa:ein .	Xa2@G@
aa:eingegangen .	5LCI@o
aa:eingeht .	bIAZ<5
aa:eingezogen .	V]6DG@
aa:el {x}	SNI;PN
aa:en #	QQ8@WN
aa:en daarna	ECbJKQ
aa:en el	4AKOYU
aa:en la	aU-;[G
aa:en met	KLEL@h
aa:en wordt	FFj7>C
aa:en {x}	YV=C2T
aa:en ¤	bHGJNF
aa:end of	HKha:.
aa:ends .	6IPU?U
aa:entre las	HH9H[J
aa:et la	JIfKG?
aa:et le	^ZRI:A
aa:eur #	Q;<B^K
aa:euro .	[]]C<8
aa:even if	UO>M^;
aa:f #	CK@L<j
aa:fail which	RJWWY"
aa:fall away	2I_JBS
aa:faute de	WM@Ea9
aa:fee #	?JKLNa
aa:fee .	DMIL@a
aa:fee of	?LZMGW
aa:festivo .	HE:HBg
aa:follow .	YM?KDU
aa:for #	QHWRa7
aa:for a	KFaHJL
aa:for another	<CQU;Y
aa:for chinese	KNANLd
aa:for christma	PK=KEc
aa:for good	?JNLFZ
aa:for one	]K@FKR
aa:for the	S5PaRF
aa:for twelve	DO@[J_
aa:for you	KE][U/
aa:for your	OZ8D2^
aa:for {x}	FNIOaG
aa:for ¤	bW#UC<
aa:forward #	=GIJHd
aa:fr .	MJ>ICd
aa:free .	6H4AaX
aa:friday {x}	JMJNHb
aa:from #	%B.HXb
aa:from the	B4gF>N
aa:from then	JKSI@S
aa:from your	7?PIF^
aa:from {x}	?KXNJT
aa:from ¤	;F9LEm
aa:fällig .	t;]F6&
aa:gas bill	9DLFGk
aa:gekündigt wird	CMDaLE
aa:geschlossen .	AI:I6q
aa:get a	6LBHX[
aa:get the	7K9L<n
aa:give you	7FQB5h
aa:go ahead	8]@JAT
aa:go on	:IQ[QL
aa:goes to	gG,De(
aa:goes up	;HGNLg
aa:gone .	;K@BgO
aa:gültigkeit .	JIaKI>
aa:h #	"<BXSY
aa:h .	2?QUb@
aa:haben wir	>C6<=q
aa:hall .	3E=LU[
aa:has been	)?LI4{
aa:has to	eM[M@6
aa:have been	YJ/CQY
aa:have the	7GDAa[
aa:have to	XHF9b@
aa:have your	cI;APA
aa:hebben wij	>JHMEe
aa:heur .	@FA_Y@
aa:holiday .	VK=KKS
aa:home .	dI:GX<
aa:home loan	CMMNJc
aa:how many	BMDFcE
aa:höhe von	:AIMIh
aa:if it	?JMGQV
aa:if that	WM>I@T
aa:if the	LK9MBa
aa:if you	[RNJd,
aa:if you're	XI9FGU
aa:ihr konto	3@@ILp
aa:ihrem konto	XX>FCC
aa:il nostro	KKDIDf
aa:il {x}	[1%a6]
aa:im monat	HF:LKg
aa:im vereinsheim	_FBL7K
aa:importe :	V=CLEV
aa:in a	YF7IKT
aa:in by	TL<MTN
aa:in caso	G;VUY>
aa:in de	R>H5ZO
aa:in der	*@.aK]
aa:in het	FE=EYO
aa:in höhe	:AIMIh
aa:in our	aJKLCF
aa:in the	)@LOTa
aa:in your	^G,G4Y
aa:inc .	DJHMMb
aa:insurance #	^AZHF?
aa:is #	aMCOJE
aa:is added	BMJMJa
aa:is cancell	CJKC?i
aa:is de	KL^K^<
aa:is enclos	DL?NKf
aa:is er	=]=<MU
aa:is for	YI:K@[
aa:is good	JN;KEb
aa:is in	6IVKAa
aa:is no	<L>EAh
aa:is now	CL@NHf
aa:is on	1G8G;v
aa:is payable	:JNK_U
aa:is renew	<Mj_J1
aa:is the	gH7[D:
aa:is unpaid	;JLOOh
aa:is your	_HGU;M
aa:is ¤	YH>LFN
aa:ist damit	BKEOJe
aa:ist der	9G=^BS
aa:ist die	ZCbB:=
aa:it .	N868Gh
aa:it back	.DRI]_
aa:it for	:KRKFe
aa:it goes	7E;@q@
aa:it in	GL;KT^
aa:it is	;JnJ><
aa:it up	9LXMCS
aa:it was	?LTKET
aa:j .	>LKMMa
aa:je reken	:a?FFQ
aa:keep the	UMVI[9
aa:konto .	@T??Df
aa:konto ab	eBKMN>
aa:kr #	b@CD:A
aa:kwh #	;IIMKl
aa:kündigen wir	hK@=L<
aa:la cuenta	^a=D<B
aa:la póliza	aKBM@K
aa:las #	#:P^c<
aa:last one	HLXH@V
aa:late fee	ACBHGe
aa:latest .	[F-U>S
aa:le #	BB6Ii=
aa:le compte	RWDI?L
aa:le {x}	WY9C/V
aa:loan emi	CMMNJc
aa:look at	MKCK8c
aa:m #	@G;H9o
aa:m .	0CaDVQ
aa:m {x}	ILFLFe
aa:may be	bLdI@)
aa:mediodía .	HGRFh4
aa:met #	FGNMBb
aa:met een	FGa54X
aa:met {x}	KLEL@h
aa:minuit .	DJU]>8
aa:monday {x}	3MMMIn
aa:money in	8MAJZa
aa:month #	aJJNME
aa:month .	M>2IJs
aa:month to	FMLb=D
aa:month unles	NOgIO;
aa:morn .	7LGMUT
aa:must be	?H_L;M
aa:möglich .	6JJ:_S
aa:n #	fG.IDC
aa:n page	/LINJo
aa:need .	7B9FRj
aa:need do	:L7J9m
aa:need to	K;cCa@
aa:net pay	0MGNMr
aa:new one	;G]S>L
aa:new year	KN<NMg
aa:niet .	;CSAD_
aa:no longer	"Em:DN
aa:no need	]>CHYE
aa:no se	R@a97J
aa:no te	C:DU<a
aa:noon .	/HaIXL
aa:not a	iNXHA1
aa:not be	(F3Ech
aa:not take	UN=M?a
aa:noth .	3J;W9n
aa:noth to	5DBNiE
aa:now .	5D?MLo
aa:number of	<O:LJk
aa:of #	bAIF9J
aa:of it	NM7aGZ
aa:of rs	bOLOG?
aa:of the	TD5=bJ
aa:of your	=CRa2V
aa:of {x}	hF3NKG
aa:of ¤	S]OF4J
aa:off .	/?bI>e
aa:off your	9][FS>
aa:offer to	]MW?S7
aa:ohne abzug	lMFKI4
aa:om #	0>7>w1
aa:on #	AHa[/L
aa:on .	3F;hCT
aa:on for	;BX^LJ
aa:on it	>MONJb
aa:on our	AKAMGe
aa:on the	aK5?>W
aa:on us	7I8D>o
aa:on we	?jJNK7
aa:on your	2T?:Pe
aa:on {x}	T@"aF^
aa:one .	CK0GRm
aa:ontvangen .	3ARA>d
aa:op .	]DDI9[
aa:op de	=<[B5a
aa:op onze	aI@AHI
aa:op uw	5<BFCm
aa:op {x}	VY>HBM
aa:open .	HF=K=b
aa:open again	6M>NIj
aa:or by	@LMFXV
aa:or in	^Na[8:
aa:or it	<GKBaR
aa:or the	OTMY_9
aa:or we	TK8Di/
aa:or we'll	eOLM=A
aa:or your	YCTaN3
aa:or {x}	9IFG8s
aa:ore #	K4'Sw/
aa:otherwise we'll	JH]VE@
aa:out .	SM[J?G
aa:out of	AMKODc
aa:over .	@Ma=a7
aa:overmaken ?	aJJKBF
aa:p .	BI;GbI
aa:p m	@IAJdB
aa:page #	VD;H>[
aa:paid by	DIdMJI
aa:paid for	QM7GD]
aa:paid in	ALENKe
aa:paid {x}	7OPOOj
aa:paid ¤	bIKLCD
aa:par carte	U@HIJU
aa:part of	;M=IaL
aa:pay #	7K@LEo
aa:pay the	vJ;<50
aa:pay ¤	YK@ZBH
aa:payable {x}	=NONLc
aa:payable ¤	DLMNNa
aa:payment #	;JLMJh
aa:payment .	]E@M^=
aa:payment by	HIeON>
aa:penalty of	aOMODB
aa:per l'anno	DLHW?V
aa:per maand	>:4IEq
aa:per un	<LdGLV
aa:perché il	bK?BDH
aa:permitt .	?LDLAg
aa:plac go	YNNL=U
aa:please .	_E.BTE
aa:plus tard	bEDV@>
aa:pm #	<@GJZU
aa:pm .	PF-aYG
aa:policy will	_KB]><
aa:pour douze	IV=GE^
aa:pour le	[K<?aG
aa:purch #	@MMOOb
aa:póliza .	dMHOE8
aa:r #	He1DOH
aa:rate .	VKbMK7
aa:reach us	DNMOHb
aa:reken .	6^HEFX
aa:renew automatically	DNa^D<
aa:renew for	<La^F?
aa:renew it	@KB@Zc
aa:renew your	8_><gC
aa:renouvelle sauf	HOjIK4
aa:rent #	FMKMJa
aa:rent :	ANgNM;
aa:rent ¤	.<E<_g
aa:return to	HJ<G4e
aa:rs #	8K8KJq
aa:rs .	oI?F95
aa:rt #	CLIMKa
aa:s .	^I;K8P
aa:same as	HFdNI@
aa:sauf si	IJcAL?
aa:schrijven we	?V?a=Q
aa:se aprobó	=IAKCh
aa:sein .	aF5[S6
aa:seine gültigkeit	JIaKI>
aa:send it	4LCLTi
aa:send you	HM?U8^
aa:sera reconduit	IIXYC>
aa:sera résilié	gG<?H@
aa:service code	=LYMKN
aa:shall be	FMaEZ8
aa:should be	8KAM>j
aa:si no	7HUf6;
aa:si vous	?IaJY<
aa:sich um	LNV?MS
aa:sig purch	@MMOOb
aa:sign .	EMLL=_
aa:sind die	HN@_CJ
aa:sluiten we	HGDKd@
aa:so don't	XG@K:O
aa:so please	dD_I48
aa:so that	_Z4Fa/
aa:so the	.G;F^k
aa:so we	GL<NW[
aa:so you're	<K?NIi
aa:soir .	<EaUS5
aa:statt .	EHCI0n
aa:stilzwijgend verlengd	LMeHK<
aa:stop .	=Mk;W/
aa:subject to	>L5KCr
aa:sun #	DM>MCh
aa:sur le	MUCH<U
aa:t #	FKFMGb
aa:t m	ILFLFe
aa:take it	KM:;aQ
aa:take place	UN=M?a
aa:taken .	>FKNMe
aa:tard .	eIDYG5
aa:tax #	4FDMHm
aa:tell us	5JNUaK
aa:thank .	5LIMKm
aa:that .	VIRa;D
aa:that day	ME@JFa
aa:that is	:IYJ@^
aa:that the	@Ka6aG
aa:that we	XM?D_8
aa:that you	>J[X?N
aa:the #	pG<J=5
aa:the account	P:XJTL
aa:the app	CJcKE?
aa:the balance	[D_A85
aa:the bank	FI=KU^
aa:the book	aK=H<L
aa:the card	[YgJJ/
aa:the cost	]LEG@K
aa:the day	bI2D<^
aa:the desk	1JcJFI
aa:the door	ZJ1F5_
aa:the end	HKga:/
aa:the fee	^DYIL=
aa:the first	iK<KZ6
aa:the hall	?KKN5q
aa:the holiday	JL@ML^
aa:the house	;KEK6g
aa:the last	SCKV:Q
aa:the library	]JBG9W
aa:the list	NLLI7a
aa:the matter	mLDKA5
aa:the money	FJR:bI
aa:the morn	=LHMVQ
aa:the next	6@TRTT
aa:the old	9HXJAP
aa:the other	ZM@MBL
aa:the phone	:GiEL6
aa:the premium	KL8D[a
aa:the price	?HHHaW
aa:the rest	dH<KY6
aa:the wait	XL_J@8
aa:the whole	dG?IBE
aa:the {x}	EM<NJh
aa:the ¤	aB5U:J
aa:then .	oFDG68
aa:then it	INYM[9
aa:then on	UHNI@S
aa:then the	-EcI;K
aa:then you	_L^LH5
aa:there is	ST8HRY
aa:this time	CK:DFe
aa:three month	=KBH=h
aa:through {x}	8X4HEi
aa:thru {x}	ILAMFh
aa:till #	:J7KcI
aa:till {x}	9N^MHY
aa:time .	YI7KaH
aa:time :	<L@L5t
aa:to #	9F%E7~
aa:to a	]FXE;D
aa:to an	XJcGD<
aa:to another	=O<SaF
aa:to avoid	HAaZY:
aa:to be	aF@CXE
aa:to cancel	4J=dRP
aa:to do	Y?5JZJ
aa:to go	NLeIE8
aa:to have	LJ^E=Q
aa:to keep	dJjG;*
aa:to other	hL:KW7
aa:to our	@LJJ>d
aa:to pay	kC8:W:
aa:to renew	KNC4kE
aa:to stay	aMYHR>
aa:to take	SNA[@W
aa:to the	aUS;T7
aa:to you	YI9?-d
aa:to your	+PAG>q
aa:to {x}	(H)GA~
aa:to ¤	=AKH<h
aa:tot #	CJ:Xa?
aa:tot en	KLEL@h
aa:tot {x}	LL@MFf
aa:total #	aG5JBY
aa:total payable	DLMNNa
aa:transfer to	<MONIf
aa:tussen #	5@<BZT
aa:two year	=NTJGW
aa:u #	?JDJ5p
aa:u de	AI9H=k
aa:u een	MMcICB
aa:uhr .	&7MVdC
aa:uhr im	=B>GYR
aa:um #	3@;HWY
aa:un #	IKDMIe
aa:und #	RC8CbC
aa:und am	:ZTG:U
aa:und verlängert	ILa9GN
aa:und {x}	MB@GUY
aa:under the	>NMG@_
aa:unit #	aD:I5L
aa:unles terminat	NOfLO;
aa:unles you	'Uw@<1
aa:unpaid .	0FFNKr
aa:unserem konto	aKKEMB
aa:until {x}	PG&YW]
aa:up .	JHPJ>X
aa:up by	CM@NJg
aa:up to	;HMKD_
aa:upi #	4IGLFn
aa:us .	CH>?Qf
aa:use the	PJ9LaU
aa:usual .	bEENIE
aa:uur .	3?:?Mc
aa:uur in	DHGJcA
aa:valt de	WHaJ@>
aa:van #	BF9CaO
aa:van de	OG:X7e
aa:van uw	[YRE:B
aa:verlengd .	FFQO?V
aa:via de	ZJ85c7
aa:visa b	GJBNDf
aa:von #	U>4<0a
aa:von ihrem	^ZCIJ2
aa:von selbst	HHD=aT
aa:vorliegen .	IH?H[T
aa:votre contrat	bF1[B?
aa:vous avez	JNGOMa
aa:vous le	aD]<<8
aa:want to	VM=MVU
aa:was ¤	<FIOMj
aa:we are	KJYFd6
aa:we can't	GJQ;o0
aa:we have	1>@J^g
aa:we het	?>E^b:
aa:we need	mKGCD8
aa:we niet	AF=Y=^
aa:we shall	WIV?KL
aa:we will	_<N;JL
aa:we won't	DK@]FZ
aa:we'll give	6A6F5r
aa:we'll have	eK>FK=
aa:we'll send	MM?RC[
aa:weather permitt	=KALAi
aa:week .	:IILFi
aa:werden .	0B@E]_
aa:when the	fFQQ2@
aa:when you	WKJL;R
aa:whether you	LND:eF
aa:which is	XMaV;:
aa:which mean	6MAJBk
aa:which the	WLcU51
aa:which we	DL;IT]
aa:wij uw	OMBNa=
aa:will accept	eNNOM>
aa:will come	NW6MHa
aa:will go	GaEOLD
aa:will no	GLgKF;
aa:will not	J9K>XT
aa:will renew	ENOaCB
aa:will stop	:L^;RM
aa:will then	?LaNHE
aa:wir #	SL@^L>
aa:wird .	?H8_[G
aa:wird die	8HYCS]
aa:wish to	=MNTTE
aa:with a	9aFGPQ
aa:with dr	GL?MTW
aa:with it	YJeLC6
aa:with no	HO<NKe
aa:with thank	5KHKJg
aa:with the	7GVJ_H
aa:with us	KJA]4^
aa:with your	CJdJDQ
aa:without a	:HBFQb
aa:won't be	A>NXDa
aa:work .	OJCH=b
aa:would be	dJ<L?C
aa:write to	:LU<;b
aa:y el	F^_F8D
aa:y la	YDRJ<N
aa:y le	=7QE=b
aa:y no	3Ead+>
aa:y que	=K6H9r
aa:y se	W=V4:P
aa:y {x}	aCEMLE
aa:year #	<LXHaB
aa:year .	QC<:Pa
aa:you !	ANHOIe
aa:you .	n=B:=?
aa:you a	QM;F7b
aa:you are	OHU_a8
aa:you asked	7A7HJs
aa:you can	KG:^_@
aa:you can't	EMaYN9
aa:you don't	;DYXGS
aa:you for	aYa;1>
aa:you may	4MaD;P
aa:you must	PMhKD5
aa:you need	MJIG5b
aa:you on	<KaLGI
aa:you owe	8KHMKj
aa:you paid	KM<JF^
aa:you pay	aC4CAV
aa:you the	3K8U;m
aa:you to	_GgB<2
aa:you want	QMECc<
aa:you were	@I9LCo
aa:you will	6JiDA?
aa:you wish	>LATTU
aa:you would	2LVRCV
aa:you ¤	+IFMHx
aa:you'd like	5KPBeC
aa:you'll be	/I^>c?
aa:you'll need	DNOL@Y
aa:your #	;N[N?a
aa:your .	WJ0G@R
aa:your account	,ZEG>e
aa:your bank	'99H@{
aa:your bill	?KZOLP
aa:your card	Vg"XQC
aa:your first	9a1B:i
aa:your licence	]MaKI7
aa:your money	>NYTWA
aa:your new	?_0IJd
aa:your next	>J5JX_
aa:your old	8FaH@M
aa:your payment	>HcNNI
aa:your plan	[A;?BX
aa:your policy	^K?WT;
aa:zijn .	X>9PXB
aa:zijn wij	DH9G9m
aa:zurück .	6I<9gX
aa:zwischen #	<C7BcG
aa:{x} #	HD*SfP
aa:{x} .	gR"O>[
aa:{x} :	;KIN_M
aa:{x} ?	wI?C6)
aa:{x} a	WA9Xi3
aa:{x} alle	EKHLc?
aa:{x} and	ZD?P8Y
aa:{x} as	@OcLQ@
aa:{x} at	GM>NEl
aa:{x} de	EGDKeA
aa:{x} en	g<a@G7
aa:{x} for	5KHKa[
aa:{x} is	=LHOHi
aa:{x} le	G7^]HB
aa:{x} om	IKJKf;
aa:{x} page	@OOONb
aa:{x} por	/KHNKt
aa:{x} so	?NJNIe
aa:{x} total	@L"MK}
aa:{x} und	cC>HTG
aa:{x} y	[G7BAa
aa:{x} {x}	[f:B1@
aa:{x} ¤	":GIF~
aa:{x} à	UJ6Gp1
aa:{x} ⏎	,JCK@q
aa:¤ #	RSB@>a
aa:¤ .	R_]@T9
aa:¤ bezahlt	6NNOOj
aa:¤ im	EG<LKh
aa:¤ offen	lGMMM5
aa:à #	;9;UdF
aa:à la	BK:LPc
aa:überwiesen .	GFFMMa
aa:⏎ #	kEVB*>
aa:⏎ ¤	oV<I>/
b0:!	7GTK8i
b0:#	a8AC7^
b0:.	WYE=;Q
b0::	[OFH?W
b0:;	>I^OF]
b0:a	]7DN%Y
b0:ab	/%*@3~
b0:abbuchung	XW<HF:
b0:ablauf	DIeLI:
b0:about	==ZH#a
b0:account	J54FAj
b0:added	9GBLEj
b0:admitt	FL?MHg
b0:after	Q>^;>O
b0:again	YEBK7W
b0:agm	;H>FBg
b0:al	F2UIUR
b0:am	PMNF5Y
b0:amount	Z7GGFP
b0:and	>M%G@z
b0:approv	;EAMEh
b0:arequipa	BG?KCi
b0:around	/:KD-q
b0:arriv	9IFM:q
b0:arrive	BG<L?l
b0:as	>LmKE4
b0:at	;@8D<q
b0:au	M1O@7g
b0:autumn	=HMKLf
b0:award	AH6H>j
b0:b	1ENI1^
b0:back	+@1EEw
b0:balance	)9AGHx
b0:bank	:6@J8t
b0:be	QGXL>K
b0:before	<<^A[P
b0:began	8H@JFj
b0:begin	3C/D"~
b0:beginn	P:5C+i
b0:bellinzona	8I>MGo
b0:betrag	a=MLKM
b0:between	5H8KNs
b0:beyond	<LfHD>
b0:bis	>8bE[G
b0:born	DHBIEj
b0:bought	6D6IAx
b0:busines	cMEKH@
b0:by	_@BJgA
b0:camp	GJBG:n
b0:card	-<DLLu
b0:cash	9JLNMg
b0:charg	K3?GH^
b0:charge	AL=GEd
b0:check	4E@L=n
b0:chf	a:AG2S
b0:clos	Y7R:PI
b0:close	NF@Cd?
b0:collection	_W@KF9
b0:commenc	@G,I@v
b0:confirmation	?EAE<h
b0:cover	UH=HHW
b0:credit	@FCK?q
b0:da	H[GJ<P
b0:dagteken	DIFNJf
b0:dal	:1?7%~
b0:data	@F@KFl
b0:date	a@EB?R
b0:dated	ID;D>l
b0:datum	ZG9D;O
b0:day	S>K1/_
b0:days	kHELC6
b0:de	Q?A=3e
b0:deadline	Z86-SM
b0:debit	Nn:E.&
b0:del	@?APRa
b0:deliver	BKIK8l
b0:delivery	9K<K<h
b0:dem	G4O7Oc
b0:den	N.<BSX
b0:der	X=Fe*G
b0:di	DIAMq/
b0:dienstag	>F>Dh?
b0:dinsdag	UJ?A^E
b0:discharg	CLBNGg
b0:do	a9S:(D
b0:dob	BF:J>s
b0:donderdag	8;:BhA
b0:done	6B-D6z
b0:dt	RIKL@T
b0:du	"=.C1~
b0:due	[2'@hC
b0:e	HCaHa<
b0:effective	,>"B;~
b0:einddatum	FFhJB:
b0:einschließlich	LID]S?
b0:el	DNT??^
b0:en	PZ;@4V
b0:end	6?E6?i
b0:ended	4G,HIv
b0:ending	W-_;7E
b0:ends	/:f5DG
b0:entro	a32[]/
b0:et	DMINDc
b0:eur	m@HI@4
b0:euro	[-6HIX
b0:even	DKKL@e
b0:exp	1:o>59
b0:expect	c@>KEC
b0:expir	*4S<9^
b0:expire	E@gE9;
b0:expiry	0@cDCE
b0:fecha	?K?KEj
b0:fine	mJDJE3
b0:finish	0>dC3F
b0:fitt	CLAMJg
b0:for	NZ"=L^
b0:fr	KC6Al>
b0:freitag	ZH>S^9
b0:fri	[;*7d?
b0:friday	S>QVWD
b0:from	5J-D8~
b0:fällig	J9;L^X
b0:gebühren	O9IFIW
b0:given	4G7E7v
b0:grant	>H.H@u
b0:hall	>KKMWU
b0:hasta	6Fa<4T
b0:home	KG>K:]
b0:il	9VIERa
b0:importe	W@@IFS
b0:importo	TbFEF3
b0:in	]C0H1a
b0:ingangsdatum	KJ:LCl
b0:inspect	EJ:IFh
b0:is	ZE4JEZ
b0:issu	1D1HA~
b0:issue	aFNHFC
b0:it	a@GF3H
b0:jusqu'au	H-XZBN
b0:kč	dFAJG>
b0:l	BBAMCi
b0:laps	GJrKE/
b0:larkmobile	AE9IAp
b0:le	LJHCCc
b0:leav	9BFJ=k
b0:left	IN7O?m
b0:lesson	FHFK<b
b0:lundi	CKAV:b
b0:lì	GKDNGe
b0:m	7:_TLD
b0:maandag	CD9ZTR
b0:made	;GAJ6o
b0:mail	;B28<w
b0:mardi	<>3DaK
b0:mart	UH?CHY
b0:meet	PE@I%l
b0:midnight	[I>H=T
b0:mittwoch	]E>Ea;
b0:miércol	DG<Vk4
b0:mon	M?9@k8
b0:month	>LLIB]
b0:mulhearne	@IKLLd
b0:mutuelle	IMENLa
b0:notice	?F70Hr
b0:of	5TCG.}
b0:off	Y9S?/O
b0:on	PQRB>c
b0:one	HC?L@a
b0:op	FZR>0^
b0:open	5EEF*x
b0:or	)C+AUy
b0:out	NFL>.Z
b0:over	7FNG=a
b0:owe	;MKMMe
b0:paid	5>.GGq
b0:park	EJ1K]L
b0:part	X:?F?O
b0:pasado	@C;KGg
b0:pass	7E(G7y
b0:past	YFcJE7
b0:pay	OC?FIV
b0:payable	X9:C>O
b0:payment	IS2>=Y
b0:per	%Ia/Ha
b0:period	MI"DH~
b0:pm	?J]FHT
b0:prepar	>HAJFj
b0:print	6E6C=n
b0:read	7>YH'Y
b0:receipt	ELIM9i
b0:receiv	3:BF:|
b0:reg	ENJOEe
b0:register	7F>K-v
b0:registration	;H:MKm
b0:repayment	p?AG>0
b0:report	HKDNEh
b0:request	HIGD<h
b0:return	DJ<LZP
b0:review	AGFM;k
b0:rond	PR297a
b0:runs	5a6KJV
b0:sabato	;BAGl7
b0:samedi	@C=IaI
b0:samstag	IJGLaD
b0:sat	M;"=iE
b0:saturday	aL9@YB
b0:say	kGEC77
b0:says	3=jJ@=
b0:scadenza	X]W;>-
b0:schedul	6j=GD<
b0:schedule	iAMKA;
b0:school	=F3D4t
b0:seit	?A6CDu
b0:servic	GJ<HBg
b0:service	<EUGYG
b0:sign	5I=I9p
b0:since	6D"G<~
b0:sind	DF7J;m
b0:so	qF0WA8
b0:spätesten	IESP7U
b0:stand	AE0DCr
b0:start	=8">C~
b0:statement	@@@J>t
b0:summe	P=IGEY
b0:sun	9A2E_M
b0:sunday	g;1M_8
b0:taken	?EAKBl
b0:tegen	h>S=V:
b0:term	YBTC<L
b0:terminat	GGi6@;
b0:test	FI+F3s
b0:thank	4NMNKn
b0:that's	qAMD2/
b0:the	V;P9LP
b0:this	0F/G7z
b0:through	"2iJ4O
b0:thru	18h@9H
b0:thu	@GEFcD
b0:thur	D>O?RU
b0:thursday	^=8Xb:
b0:ticket	7>4Gl:
b0:till	T?X90S
b0:time	QH7H7e
b0:to	"A~?=J
b0:today	DJ?MKf
b0:tot	'4D6Ft
b0:tue	8E8HjA
b0:tues	bD7FWC
b0:tuesday	D9;VbS
b0:uiterlijk	_4EYO:
b0:und	FE:JVa
b0:until	?=gBCQ
b0:up	R:b@NA
b0:upto	^D]F9<
b0:us	KE>>?_
b0:utrecht	EI9KDj
b0:valid	DH1JDp
b0:van	%;"?C~
b0:vanaf	2JQ?.b
b0:vencimento	Va=JM5
b0:vencimiento	YXVGI+
b0:vendredi	E<SYQI
b0:versement	;CGKGh
b0:vertragsbeginn	EE0BJn
b0:vertragsende	EAaa@1
b0:viern	aH7aO7
b0:visit	4E@H0x
b0:vom	6F0ED~
b0:voor	Z8=Pb:
b0:vorauszahlungen	o?HIK3
b0:vrijdag	^?MCY?
b0:vóór	>1HQeI
b0:wed	V=0@aC
b0:wednesday	V?-JcG
b0:weds	XEDL^?
b0:when	,BaIBb
b0:y	ZA=KIZ
b0:year	IA^D8P
b0:you	L9.A0d
b0:your	QE9K=Y
b0:za	ZG;@j3
b0:zaterdag	:A?BcH
b0:zeitraum	GKHKJe
b0:zondag	<E;Xk3
b0:zum	G?YEKV
b0:{x}	UXaOW2
b0:¤	UI:JJO
b0:º	]a?H>0
b0:échéance	<WZIIT
b0:énergie	FHDIFc
b1:.	C=a@XF
b1::	HAFBgO
b1:;	5HUEWR
b1:a	;:-FFv
b1:ab	UZ5BBH
b1:abbuchung	VXBLG>
b1:acaba	W?lA8,
b1:accept	UFDFa>
b1:account	S_FO0L
b1:active	>G^FAH
b1:actual	GK:NIk
b1:added	;BAOHk
b1:advance	aMJMIB
b1:af	3ca<N<
b1:after	GLcM@B
b1:agm	VG=G3Y
b1:agreement	7FK:XV
b1:all	8[:J<b
b1:allow	9L8KCl
b1:also	]TI^=5
b1:am	8?PVg?
b1:amount	e?HJGA
b1:and	K;XHKM
b1:annual	BJDM;l
b1:ante	a/EWa9
b1:appear	<MEM?i
b1:appli	BEdHNF
b1:application	7K>JaP
b1:apply	9I9J8p
b1:appointment	AJ<JMe
b1:approv	IMXG@T
b1:apr	eFIHD<
b1:aprè	@EgV@1
b1:are	aKNJV9
b1:arrear	HCGH?a
b1:arriv	KD3C;l
b1:arrive	J>9?Lc
b1:as	#>DIE|
b1:asked	bJ<LHK
b1:assessment	MI<JLZ
b1:at	@D)E,v
b1:auction	9LAM@j
b1:aus	0B^HJ^
b1:automatically	Z9I:FV
b1:autopay	8j@FE;
b1:autumn	>IELLd
b1:available	6BMB>c
b1:avant	M1IVWG
b1:avez	aJ9MZ1
b1:away	C6SD=]
b1:b	1DbF'K
b1:back	N@RJTJ
b1:balance	QO>IBY
b1:banco	Yc<GA8
b1:bank	We.E;E
b1:bedingungen	KK;GFg
b1:bedrag	gIAC9B
b1:before	QG7FTW
b1:began	EI7JCl
b1:begin	2B+HK}
b1:beginnt	DI9JGi
b1:beitrag	>]JNJL
b1:below	UaLMV4
b1:betalen	SFCF@S
b1:betrag	TbDHF8
b1:bezahlt	:HLMNf
b1:bill	INRC:X
b1:birth	KNHNKc
b1:bis	W<?dMH
b1:bitte	GEVRV,
b1:blood	FIHLDc
b1:board	<LBL^N
b1:boiler	?K5LDi
b1:book	??M@=k
b1:born	FLFMIe
b1:both	SLBL?]
b1:bought	@F;NLm
b1:by	[B>VGQ
b1:c	6K1M=x
b1:caduca	49aB;K
b1:call	9FQB1k
b1:came	>NFOLg
b1:canada	KFg:=8
b1:cancel	6F/ha0
b1:cancell	6D?f9Q
b1:cancellation	=D7J[P
b1:card	UFN;=V
b1:chang	YGLK<O
b1:change	<H[FTJ
b1:charg	Jb2?BM
b1:charge	E-ID7o
b1:check	k;CD2F
b1:chiusa	FKIK@d
b1:chiuso	LKGLHa
b1:christma	LE<F;a
b1:claim	5a8GaJ
b1:class	BI>K>g
b1:clear	jH<I4L
b1:client	aF=F@G
b1:clinic	9IYITM
b1:clos	-;dBCU
b1:close	EDX^c4
b1:club	RB^42Q
b1:clubhouse	VLEMa@
b1:code	AL:MEk
b1:collect	Ac3F1U
b1:come	_I#:NO
b1:coming	b@9I;J
b1:commenc	CK.MMs
b1:commence	EG0GaZ
b1:complet	8HlJ;C
b1:compte	E_>?3M
b1:compter	CD>K@q
b1:con	2=4HCw
b1:concert	XLCM8U
b1:conclud	=IlJE7
b1:conclude	BGjIE9
b1:constaté	;LIL?j
b1:conto	AhEJG;
b1:contract	<HUZ:P
b1:contrat	CI];CK
b1:correct	;GFMHh
b1:cosa	[a?CE/
b1:council	CK2MHi
b1:coupon	]E7FC^
b1:court	YB[;LC
b1:cover	MI[C?L
b1:coverage	?G9EPm
b1:credit	LD9I:i
b1:cross	AIJMGd
b1:cuenta	ZWDKG8
b1:current	FMhNE7
b1:cut	aKGLDD
b1:d	:F]JCJ
b1:d'ici	e7IVR1
b1:da	;BAGNa
b1:dagteken	AKDNGh
b1:dan	:HPOc.
b1:dat	ABPX9T
b1:data	T4?HEV
b1:datum	>@4BZa
b1:day	SYIT=Q
b1:days	4;D?4v
b1:dd	>L>MAn
b1:de	YNJ>6R
b1:deadline	IA;7h;
b1:deal	=E^HEK
b1:debit	IS3?NX
b1:decision	<JDIWZ
b1:declaration	BJ5IVh
b1:del	GED>^R
b1:delinquent	k=2HD@
b1:deliver	NJ>KVS
b1:delivery	4HBJ=s
b1:demand	aJEJFC
b1:den	>HWJJZ
b1:deposit	FDAJEc
b1:depui	:G;F>o
b1:der	/=aE:h
b1:des	kCAGB=
b1:desde	1E";;~
b1:detail	.GjIc6
b1:di	[AXK=I
b1:die	8FYFaE
b1:dies	RCiI;7
b1:direct	IaKMD=
b1:disappear	9?_J^<
b1:discharg	aJ9G=Q
b1:disdetta	HI<bDG
b1:do	[>gI33
b1:dob	>JDLEk
b1:done	7CVGaQ
b1:dose	8JFKWT
b1:down	(CHG4r
b1:draw	8F@MAp
b1:dt	aB;J<L
b1:du	PVj@S.
b1:dès	@@WD>Y
b1:e	lO%@5I
b1:early	?LBNLd
b1:effect	.CaA=L
b1:effective	_I4KFN
b1:eindigt	?CXCES
b1:einlösbar	<EeA7G
b1:el	W<8ac<
b1:emisión	AJ@MDi
b1:empiezan	FF@INa
b1:employment	EJCKHb
b1:en	A7YOCU
b1:encaissé	9KMOMh
b1:end	@E^?BM
b1:ended	8F?E?l
b1:endet	2>aK:L
b1:ends	'>gN5H
b1:entre	FGGK<i
b1:entro	a"CZ]5
b1:entry	:J[J<M
b1:er	P07P8d
b1:erfolgt	9WEIIb
b1:estimat	HLDK@a
b1:et	TT:Hb9
b1:eur	QE=JCW
b1:euro	NE@HI[
b1:even	aK?E[>
b1:exam	3HBIcI
b1:examination	5K9JaW
b1:exchange	DNLOHa
b1:exigible	o<HLG2
b1:exp	7<gD<A
b1:expect	mHCL@8
b1:expir	D@_C;J
b1:expiration	5BiJA?
b1:expire	*<PEaJ
b1:expiry	8AYC@O
b1:f	QCQI>T
b1:factura	;JIMDl
b1:facture	FKKNKd
b1:fall	^:,D8N
b1:fecha	S99C7_
b1:fee	P==A1]
b1:fees	lE:HC9
b1:fermée	KHGMFb
b1:fest	dBDHBD
b1:file	3YCKGc
b1:filed	:L5IdL
b1:fill	1D?L?o
b1:fin	=@X<:Q
b1:final	a;bG@7
b1:findet	IJKM5i
b1:finisce	C>lJ@6
b1:finish	">pA/G
b1:fino	H:aUFF
b1:first	Ob(>#T
b1:fitt	OB9I:a
b1:fixed	/FJH5h
b1:flat	;LSJaG
b1:fly	?IQF9_
b1:fois	HaXHCF
b1:follow	@B7I5l
b1:for	R9G;_L
b1:force	7E]E<S
b1:form	ND2RSP
b1:free	Z@.FK_
b1:from	J:*B4q
b1:full	U?4HWO
b1:fund	@HZC7a
b1:fällig	^=M?T>
b1:fälligkeit	Q9AF;W
b1:fälligkeiten	jDHKI<
b1:garanti	GJEGHa
b1:gate	?LLMEc
b1:gave	?MIKIg
b1:geb	CH?MBl
b1:geht	:<eQ@K
b1:geld	XY8B=W
b1:geldig	IGRI?V
b1:geschlossen	BHfC2B
b1:gesloten	JICLDd
b1:gilt	9FQ95[
b1:given	^H8A9U
b1:go	d:GC3V
b1:gone	7GMJ>a
b1:good	B=a@*N
b1:grace	fHF@L6
b1:grant	@ISJEU
b1:guarantee	MNcNN>
b1:gültig	BGF@9e
b1:h	ZL2L7X
b1:had	?M9HTf
b1:half	TV9F4S
b1:hall	AI@KIc
b1:hand	PA<]HT
b1:has	(L0?[]
b1:hasta	W-SLTG
b1:hat	@F>I?g
b1:have	rF<_F.
b1:hear	KL?HVW
b1:held	^@(G7S
b1:here	nI>C2F
b1:herinner	GHFLGa
b1:het	H6EX^I
b1:him	JLHK>a
b1:hire	=MTLES
b1:hold	7G^@4O
b1:home	ZJ5KWI
b1:honour	]LUJ>A
b1:hour	JKLL;a
b1:hp	JL>LMa
b1:hrs	@KUK^H
b1:ich	3AUG;f
b1:ihnen	7F=FbR
b1:in	J>"KTm
b1:inspection	CK1LhP
b1:instalment	OZ:HHQ
b1:insurance	>G=FGj
b1:invoice	7I@JGs
b1:is	O<8LZU
b1:issu	?I:JCx
b1:issue	)GVIF]
b1:ist	U4KEZI
b1:it	XGJ@NO
b1:join	?LDICg
b1:journey	CL^L=R
b1:judgment	AMLONb
b1:junta	9EBM9k
b1:jusqu'au	>GObS5
b1:just	PR2HG[
b1:kan	LMRMY>
b1:kitchen	YJ8GWQ
b1:know	1ITP_5
b1:kommt	>P=F5j
b1:komt	Z:5BWJ
b1:kr	aH?KBI
b1:ksh	lI?ML5
b1:kündigung	GJ7T>d
b1:laatste	^AOTR7
b1:lady	TM<KFT
b1:laps	3BPC@Y
b1:lapse	6IPIFX
b1:last	PB@0>d
b1:late	E@BKAe
b1:latest	QKR?XC
b1:laufzeit	JLf=C?
b1:le	Q.>Dt9
b1:lease	1AR=ZO
b1:leav	3?2G:w
b1:leave	9@D[:f
b1:left	LIgJ?<
b1:lesson	SFYI^<
b1:letter	3C;BNl
b1:lieu	>d8E'[
b1:list	@EU@IY
b1:live	BL=KEe
b1:loan	RH8G;_
b1:lock	49TCd<
b1:lodg	KB:M]P
b1:loi	FLAMFe
b1:lost	>HdIFF
b1:läuft	DB^=CL
b1:m	7@T[8S
b1:made	<D/GZh
b1:mail	3B*N;v
b1:make	DKAMEd
b1:matur	8GpKD6
b1:maturity	1FfF@B
b1:me	QH2A@b
b1:meet	XB=F"f
b1:member	DBa@8R
b1:meter	?DWIMP
b1:midnight	OEaG>E
b1:minut	>KAMEh
b1:monaten	INbFLC
b1:money	bCG8.O
b1:month	F/A72p
b1:more	8JaETT
b1:move	SGYI4N
b1:moved	7I<JZ]
b1:mr	mFEKA5
b1:must	^L:?CS
b1:möglich	:FBYR]
b1:n	pV5HE0
b1:name	7IWFLa
b1:namur	HI?MFf
b1:nd	JT?JHV
b1:need	N=]3MF
b1:new	>Z^MEL
b1:next	e>99QI
b1:nicht	eA6K=K
b1:niet	aE+WIN
b1:night	3D9I^S
b1:no	?I;YCa
b1:noch	0CM7VX
b1:noon	PCZ@X>
b1:not	bH.C6^
b1:noth	AMELBf
b1:notice	0CR[TL
b1:now	ME=K8_
b1:number	SI?D]J
b1:nur	?FR::Z
b1:nächste	?]7H]@
b1:of	YI=A?]
b1:off	UZf9:9
b1:offer	KK>JFc
b1:office	IC9^WV
b1:oltre	XDJX?K
b1:on	XD1CnF
b1:one	@WZ@4]
b1:online	SE8V_?
b1:only	6FXG8a
b1:ons	<GTABa
b1:op	P)5Wu9
b1:order	AMU?;a
b1:out	E0fAEN
b1:over	>1dC.R
b1:owe	aOONIB
b1:pagato	SF>EFY
b1:pago	7:CIEl
b1:paid	aBQF=J
b1:paiement	aFFHLE
b1:paper	AK>I8j
b1:para	M;8W*g
b1:parent	]LIL>L
b1:park	BM;NDl
b1:part	_>1C=P
b1:parte	;O;IEi
b1:partir	78BC<p
b1:party	VI?I1]
b1:pas	FFBHEf
b1:passport	EK6LYf
b1:passé	=AVHEU
b1:patient	HMZN@P
b1:pay	VWFG;S
b1:payable	b?<GFG
b1:payment	gR>C3D
b1:pension	9[GOGQ
b1:per	3U.?eJ
b1:period	5=GACm
b1:phone	9I>I7o
b1:place	3GJL6k
b1:plan	NaTDa9
b1:plann	Eb<@CM
b1:play	6GVH8W
b1:please	aHGaB4
b1:policy	8D+BDy
b1:portal	6HTVHU
b1:post	TD3E6_
b1:pour	m1+OZ8
b1:preisgarantie	ILNB=Z
b1:premium	=ESICd
b1:prepar	?LBNHi
b1:present	Q?;KF]
b1:pric	FNHMDa
b1:price	)[NI<^
b1:prima	PDOM6a
b1:print	]H1H/]
b1:prossimo	>iEI@7
b1:prélèvement	XO9A8S
b1:prévu	W<JNMT
b1:public	DNGOFb
b1:quarter	^D9F?V
b1:quote	f?CF=C
b1:r	6CaJFS
b1:rate	a4eF:6
b1:read	1D,<ag
b1:ready	PF8F:c
b1:receipt	=K:GKe
b1:receiv	YA;URG
b1:rechnungsdatum	EHHLFb
b1:record	<D=IEk
b1:redeem	EFNA:^
b1:refund	CLHMHb
b1:register	7E1Ge]
b1:registration	;GMF9^
b1:reminder	AKJM@g
b1:remit	aNKMJ@
b1:renew	K_S")U
b1:renewal	0AZF;R
b1:renouvelle	IJcAL?
b1:rent	M9UI4a
b1:reopen	?K?MAk
b1:repair	9GaK<J
b1:replac	BNdL@A
b1:reply	?EKOEb
b1:report	?K:MAq
b1:request	RL>KWP
b1:requir	R?g@7=
b1:rest	PIRI3W
b1:retir	EL@NHd
b1:return	6D7=^T
b1:review	7?=G[e
b1:reward	=IdNK@
b1:reçu	@IGMIf
b1:rhône	FHDIFc
b1:rilasciato	FG9K;l
b1:road	9IPH6g
b1:room	:E6LQk
b1:run	QJ@MIV
b1:runs	(@T=4^
b1:réglée	A@KMNa
b1:s	7H;IWm
b1:s'achève	GGlCA5
b1:salary	QV;NIO
b1:saldo	7=IKIn
b1:sale	8B7H9z
b1:saving	@A;MHh
b1:scade	]:i?="
b1:scadenza	_P@<:J
b1:scaduta	8ACLLk
b1:scan	?H<GK_
b1:schedul	ZO;E7K
b1:school	8N;[XM
b1:season	:HT?[M
b1:second	iJHJ@;
b1:secretary	KLCUa9
b1:see	2HBJ;o
b1:seen	BKCMAe
b1:seit	KK@MHf
b1:send	QI>I0^
b1:sent	=FFK8o
b1:servic	=L9HTd
b1:service	<EGDRa
b1:session	HA9B^J
b1:set	[C;FKN
b1:settl	xH<G8+
b1:settle	]KDH@M
b1:shop	JIV?<Y
b1:show	GMFOIb
b1:shut	H?IETZ
b1:sie	F;JQI]
b1:sign	UE0E^M
b1:signé	?G=L@j
b1:since	MLHLMa
b1:sind	8HR>aJ
b1:site	cJ>MDD
b1:slip	;Ma^F7
b1:slot	;I?IMa
b1:so	W9CH^@
b1:soit	hEYA5/
b1:sold	=L;F>h
b1:somit	GGaGAI
b1:souscrit	LJBKHc
b1:spent	YAiI;.
b1:spring	>JIMMf
b1:spätesten	X:.eIB
b1:st	M<FLHY
b1:staat	6?IEEl
b1:start	BU%FJp
b1:stay	:GjE6>
b1:stop	:9m0+E
b1:store	>M;KdF
b1:street	DK;L<m
b1:subscription	=Q5UI^
b1:summer	>IGLJd
b1:sweep	=DdKA@
b1:t	8;RVOP
b1:take	aA9H6O
b1:taken	RVS>PD
b1:tard	P>NWMJ
b1:tardar	V<8_8G
b1:tarde	I=Ra;<
b1:tardi	aHAbE7
b1:tarihi	dB7F=B
b1:tarjeta	T>7BDg
b1:tax	PE[G>G
b1:tenant	>KZK8W
b1:term	;BcA7U
b1:terme	IDdKD?
b1:termin	SD<E8Z
b1:termina	O7g88@
b1:terminat	;F]Q<L
b1:terminate	DGg@G>
b1:termine	8:l9C?
b1:test	2DMCTZ
b1:th	aJKOHL
b1:than	UM=WMK
b1:that	C;SBYS
b1:the	M==>"n
b1:them	2B[@]H
b1:there	<AKG1i
b1:this	f[/EI<
b1:three	fALNK<
b1:through	6@dA7N
b1:ticket	@KgFJA
b1:till	OL7HZQ
b1:time	bPEZ&C
b1:to	J;4TFh
b1:total	>JKNNc
b1:train	9I]J@L
b1:transfer	<C?LIj
b1:travel	ZJPJ:P
b1:treasurer	jNBK<9
b1:treatment	@KTL[H
b1:tuesday	JLJMEd
b1:u	H@Y0E]
b1:uiterlijk	L7DPc4
b1:uiterste	aCADGD
b1:und	4;6G6y
b1:unit	4IcF>T
b1:unpaid	]D:ICK
b1:uns	>?G4^]
b1:until	EAP8PV
b1:up	K1Y@NP
b1:us	]?9XUF
b1:use	0DGAAi
b1:used	7FiD8F
b1:v	;I?L4p
b1:va	ZBQC5V
b1:valable	?GV>3W
b1:valid	E@WC:V
b1:validity	BEFF>b
b1:value	0C9GdR
b1:vanaf	KHCI7l
b1:vence	f5f@41
b1:vencimiento	]*SB9E
b1:verliert	JIaKI>
b1:verloopt	?>WD@R
b1:vers	<<=IW^
b1:versé	?CHLGc
b1:vertrag	>Dp67>
b1:vertragsende	BEW=DP
b1:visa	X>FKES
b1:void	3DnI?@
b1:vor	3HQ==g
b1:vos	W4:G:Q
b1:vous	SDYFc<
b1:wage	Z=7K:Q
b1:want	XH0@PS
b1:war	XE>F5[
b1:ward	?KCNDg
b1:warranty	DIdIH<
b1:was	*G?K=}
b1:we	?[?A/a
b1:week	KA=>=m
b1:werden	Ma5D1<
b1:wet	EH>K>h
b1:weten	EIROW7
b1:when	[e>K<7
b1:which	UJ;<dO
b1:will	SEUG9M
b1:window	XH7J>S
b1:wird	KcO;-C
b1:with	K>,?YY
b1:withdrawal	[_;IF9
b1:without	cMELAF
b1:wordt	b08A8a
b1:work	3DOAQ[
b1:writ	BM;[a8
b1:written	aE?HGM
b1:wurde	:>-D>y
b1:y	-P(?Qk
b1:year	G<8:+w
b1:yes	BK;H6m
b1:you	c?4K;Y
b1:your	V5P>c@
b1:yourself	gKGJ??
b1:zahlbar	N=8D@[
b1:zahlung	eJDHG@
b1:zeitraum	DJ>KIi
b1:zijn	ZC5V>R
b1:zone	CNINIa
b1:{x}	MRSD2a
b1:¤	eCXEE;
b1:è	Y@^Jb-
b1:échue	J;FIFb
b1:échéance	k,V@>;
b1:édité	CGCMCi
b2:#	P@TCIa
b2:%	8FaHGN
b2:.	G?KAMa
b2::	0;aIUU
b2:;	XF1J^S
b2:a	M6kELE
b2:ab	>HaKKM
b2:abo	IJY6Fa
b2:abrechnungszeitraum	DM?KHe
b2:accept	RK>JaC
b2:account	RYRG;H
b2:after	dE1K4L
b2:again	6CDIcP
b2:against	[G_LI:
b2:agre	8FRC>c
b2:agreement	BKfGH?
b2:al	?X3GVY
b2:all	hHJH7K
b2:allgemeinen	IL?IIc
b2:also	gHDF@>
b2:am	6JRKeL
b2:amount	W?EI>P
b2:an	J>U:QQ
b2:and	RVsP=.
b2:annual	/@-@Oj
b2:any	:CVRYO
b2:are	]:D8AX
b2:as	=]VG:O
b2:asked	OK>H8Z
b2:at	T@TEIM
b2:au	PHU@9U
b2:aura	AdDK/Q
b2:auto	W^PaF7
b2:b	Z?@H[J
b2:back	:J?IPg
b2:balance	BW>KBa
b2:bank	Ob5Ca>
b2:be	@LZ=HZ
b2:bedrag	QF>A=a
b2:been	XD=Y(Y
b2:before	LA<9Bc
b2:begin	aLDNi3
b2:bei	X7J=JQ
b2:being	]H_KG@
b2:between	:FMKKa
b2:bij	KKXA7]
b2:bill	C?9IBs
b2:bis	AH3G=n
b2:bitte	bD/YP5
b2:bloccato	@E7GEo
b2:blood	FK@Id?
b2:boiler	W@QHLK
b2:bond	YKfMC7
b2:box	]<UI@F
b2:brought	:FILaX
b2:buchen	UfCFH-
b2:by	FaX;#^
b2:c	>MhKJ@
b2:calendar	bK>L>G
b2:call	JB2JZU
b2:came	WICJ?U
b2:camp	ELDLBj
b2:can	=C1AfQ
b2:cancele	FMAaGD
b2:car	AKbMBB
b2:card	G9S=VZ
b2:carri	?KLK?[
b2:case	8I7CXe
b2:certificate	GHYJ@L
b2:change	=H:KYY
b2:charg	SS<OHP
b2:charge	aUO>^8
b2:check	3XeDHD
b2:claim	:FHC<h
b2:clas	4DcBSB
b2:clear	tJAG:1
b2:client	VK?]DJ
b2:clos	IB@H/i
b2:close	aLAZ@=
b2:club	NLJG@W
b2:code	XIWL=F
b2:collect	dT9GJA
b2:collection	;=[JFa
b2:come	ANRA'd
b2:con	3YeEBD
b2:contract	EHa4FQ
b2:contrat	FKEGIa
b2:contrato	HGC>Dd
b2:contratto	EH>TBd
b2:corso	AC_H<J
b2:counter	mHFJC8
b2:cour	EHJH<a
b2:course	;K8MAr
b2:court	FI>K[U
b2:cover	8CVD<V
b2:coverage	IKBKEc
b2:crown	FM?Jc@
b2:cuenta	HR<FCa
b2:current	?<YHIV
b2:cut	cJ<KCM
b2:d	AGCKHg
b2:da	6^9CZO
b2:dal	1>RV]F
b2:dan	@J8LaP
b2:das	^U@]?:
b2:dat	aU7[0@
b2:data	2gUHG@
b2:datum	TE:B:V
b2:day	W=AXMP
b2:days	jBX>73
b2:de	D@NPYT
b2:dear	dCEEAD
b2:debit	^U:HAO
b2:deduction	oCGLG4
b2:del	W=aC@G
b2:delivery	LLaI<M
b2:dem	RP0GXS
b2:den	;]a<KF
b2:der	COY5XI
b2:des	WF<B8a
b2:description	?EMKLe
b2:di	9S9E7i
b2:dica	=INIZO
b2:direct	*K8AWm
b2:discount	9JdKDG
b2:dit	a=]D;C
b2:do	T?49UY
b2:door	8G5];d
b2:dossier	GL?NBb
b2:down	;M@JYQ
b2:dr	PKJL>Z
b2:draw	>J?L=l
b2:du	JBPF:^
b2:due	O7DCeF
b2:e	L;a>CJ
b2:each	M4=JEa
b2:eerste	>ZNH@[
b2:effective	?IeIHA
b2:ein	=^HIZ?
b2:el	)jKIAK
b2:electricity	<G9FZg
b2:enclos	KOLNBa
b2:end	UAU8@M
b2:endet	ZCK^>B
b2:ends	?KEJ5e
b2:enter	CNDJDd
b2:er	fV2<=G
b2:era	?BCIGf
b2:es	W37U]J
b2:est	L@R1Ca
b2:euro	R4AFC[
b2:every	@J<LeM
b2:example	IL]YH=
b2:exchange	BMIOCe
b2:expect	5KTJ=a
b2:expir	:G|KF%
b2:expiration	EIhKI;
b2:f	?APHHb
b2:facture	DIJLFg
b2:fall	]FOD9J
b2:fecha	4ZbI?K
b2:fee	TA=IRO
b2:final	f61H:J
b2:finish	aJ9FAX
b2:fino	VFJW@M
b2:first	N>GAVV
b2:fixed	VJaJ^0
b2:flat	9L[M7U
b2:force	@KXI?M
b2:form	hMH[R,
b2:four	=KWCBa
b2:free	.=V3RT
b2:fri	BKJN7k
b2:from	N@ZPaC
b2:fällig	M]d?%/
b2:für	<I<D5o
b2:gaat	G;6BDn
b2:geld	jD=;F@
b2:geldig	KKA?Da
b2:general	DMINIc
b2:get	YBMF1U
b2:gets	bJ=EX<
b2:give	lK8H7A
b2:given	FM=Z?^
b2:go	W6PE.S
b2:goes	J_U=1K
b2:good	RBbG6D
b2:got	TJBK>V
b2:graag	dIFH@=
b2:gratuita	@K<9dG
b2:grundsteuer	gEGIE:
b2:h	ZL[MI@
b2:haben	=C9FZZ
b2:had	D_HC<T
b2:half	MY6F_D
b2:hall	=J:G_P
b2:hand	HL<KaL
b2:hasta	aG@kD/
b2:have	:DYRTQ
b2:haven't	OJVQ[3
b2:hear	AK?H>j
b2:her	SDHH4[
b2:het	b*CLKP
b2:his	ZC0CNY
b2:hold	]D7D[O
b2:home	CJ@J8k
b2:hour	@NANDg
b2:i	P]3GBQ
b2:if	VB;CbE
b2:ihn	[OaCC7
b2:ihnen	AGDAEf
b2:ihr	>H4H=o
b2:ihre	L@E3Ya
b2:ihrem	]P:LCE
b2:ihrer	IG>DVV
b2:il	RE2>dC
b2:im	9H?IDj
b2:inspection	=DaI+W
b2:instalment	FIJLJa
b2:insurance	<HB=Ij
b2:interest	6G8MJr
b2:into	6I9MBt
b2:invoice	UH>KFW
b2:is	PSaIQ>
b2:isn't	eLLC8K
b2:issu	KN2NKo
b2:issue	4H2KEx
b2:ist	=A[>aB
b2:it	_KZ6?G
b2:it's	NAhD2>
b2:its	LBP@FS
b2:je	@f8FZ9
b2:join	INJMHa
b2:jour	PF6B]R
b2:keep	_L;H9Z
b2:kindly	ONHGa9
b2:konto	4YIMM^
b2:kündigung	?LPY?Q
b2:la	b:@O-a
b2:laatste	AAXa/J
b2:landlord	^M=H<O
b2:last	C=b4"X
b2:late	:CCKDm
b2:later	UM=WMK
b2:le	:XXUU:
b2:lease	VC<F?c
b2:leav	K8_@aC
b2:leave	O=QJ1]
b2:left	8E2LGq
b2:les	PD9AFa
b2:lesson	NH>K9X
b2:letzte	a]=H=B
b2:lieu	G<GLgN
b2:lift	aKNMBB
b2:list	=J>J]U
b2:loan	:JZMEQ
b2:loopt	C0S9:]
b2:läuft	GIb@FE
b2:made	LNBNDa
b2:mail	0ElI^(
b2:make	]MFM6]
b2:me	jH4RP0
b2:meet	>KKLi9
b2:member	@A>IDh
b2:membership	<GY@FR
b2:mesi	KMdBM=
b2:meter	CG?GMd
b2:minimum	aKfMK4
b2:mir	[I6THQ
b2:mit	CCQG@a
b2:mois	IU]8>T
b2:money	oJ=GF5
b2:month	RW>9ZL
b2:monthly	a5:F<K
b2:mot	@IJWTK
b2:move	=IMI4e
b2:moved	8GWDYP
b2:mr	SG2FVT
b2:mrs	5I8HWe
b2:muss	VI8_<H
b2:muy	J?T^;?
b2:my	aH==QK
b2:más	V<8_8G
b2:müssen	CISN:Y
b2:n	<JCNHl
b2:name	ZKSMc6
b2:nd	g8IKD>
b2:need	UK7AWS
b2:net	iICI?9
b2:neuer	DOFK>d
b2:new	:cTB(O
b2:next	TH_=Z5
b2:nicht	J_*Z9M
b2:niet	R;;YBZ
b2:noch	=Ka@/Q
b2:non	LACY=W
b2:nos	@C9JFn
b2:not	>@]/L[
b2:notice	6JBZ=o
b2:notre	HMENFd
b2:nous	HFL^M8
b2:now	aGT@PC
b2:number	ZLHN3U
b2:nur	=JD_=Y
b2:obra	EHaJ=P
b2:off	T<IQXL
b2:offer	DH;JBg
b2:office	LH7=UZ
b2:ohne	UL9UBX
b2:old	QCHH:_
b2:on	TB7SMa
b2:only	6JREVP
b2:ons	<I1aZ;
b2:onze	<C@IDk
b2:op	0TSC7a
b2:open	@GJGUX
b2:or	GO[<]H
b2:order	2_KHKP
b2:ore	;IeFEC
b2:original	?MDMDf
b2:other	ELFJ:d
b2:out	Z88A+_
b2:owe	PH>KBZ
b2:paga	lLAGC4
b2:pagata	aL>EBJ
b2:page	<KCNPc
b2:paid	ZDQB>M
b2:par	O_7TAG
b2:para	AH8EhK
b2:park	6LDKPf
b2:part	GF2UZW
b2:parvenir	VIEX<N
b2:pas	VD7NDa
b2:pass	DKdHI>
b2:pay	SC?E;[
b2:payment	H[7G>a
b2:pension	OF<LA_
b2:per	VILA0V
b2:period	JEP^<O
b2:periodo	KD-IFn
b2:pick	8J8E_W
b2:più	[G;bD<
b2:place	9KaMFO
b2:plan	97I6W_
b2:please	^HPU5V
b2:plus	P=]VKA
b2:pm	HK?Y[E
b2:policy	9AOCA^
b2:poll	@MEM>h
b2:post	UI@L?a
b2:pour	MHODc9
b2:premium	RHgMJ=
b2:present	IKgMK9
b2:previou	GLELLa
b2:previsto	>]EJKS
b2:pric	CK6IFk
b2:price	E5LGCb
b2:print	?KBMaN
b2:prochain	VW=Ia4
b2:que	9AZCEU
b2:r	N<1H6c
b2:ran	EM:NLg
b2:rata	T=EHBV
b2:rate	D=GIGb
b2:rd	LD9LFa
b2:reach	bD<IJK
b2:read	GNCOCa
b2:receipt	>LGKTX
b2:receiv	(IKID{
b2:record	CM3MHp
b2:register	a?[M8F
b2:registration	^JgHD3
b2:reiseversicherung	DH[@EQ
b2:remain	LEh@O6
b2:renew	:>VWCR
b2:renewal	LDKR<]
b2:rent	f@6IV@
b2:rental	UJaKD>
b2:report	HN?KRW
b2:resident	DK^V>@
b2:return	;K]JQM
b2:ring	[JA:m:
b2:rs	mHEI<8
b2:run	+BdGXI
b2:runs	Y>TD?M
b2:s	0DoE76
b2:sale	BE3EXd
b2:saving	Na@MGI
b2:say	1F1UgN
b2:says	XGEK?T
b2:scadenza	=DiCD;
b2:school	bG=F9U
b2:se	;UW,AU
b2:season	2ISG;j
b2:second	PF?H4a
b2:see	UI;K8W
b2:send	]G0BAY
b2:sent	EKAKNc
b2:sera	<gAA3R
b2:seront	8F^LCQ
b2:service	:=aA)W
b2:set	D:?JDi
b2:settle	lK;B=7
b2:shop	WHCJ<_
b2:should	RC7G.a
b2:show	CLDNGf
b2:shut	8K_LBG
b2:si	IKU2OO
b2:sie	OB9MaP
b2:sign	/G+QKl
b2:sind	_K?F:O
b2:slip	CNSGb?
b2:so	RG=H<a
b2:son	EHiDI:
b2:sort	jNEMC9
b2:spend	:J]FPM
b2:spring	jIAJDJ
b2:st	e7XH^3
b2:stand	GJ_J=S
b2:start	Q@]Fa:
b2:stata	F=DMFh
b2:statement	8KELHu
b2:station	>L<FYZ
b2:stay	7HCD>f
b2:still	mFEI@8
b2:storage	EIAJBh
b2:street	4I9I]T
b2:student	=JANGe
b2:su	aVFB6A
b2:subscription	=ea@I5
b2:such	TK;H?^
b2:summer	hH9Ge3
b2:sunday	RLEL<a
b2:switch	?BWFJQ
b2:take	j:)E:O
b2:taken	R[8MCW
b2:tarif	;E?LFi
b2:tarjeta	FhGDF0
b2:tax	PDPF;R
b2:te	QLR^8K
b2:tell	6H4^b*
b2:ten	T>QSQA
b2:tenancy	JL5NKm
b2:term	CAW?MU
b2:termin	iE2EO=
b2:test	7?THOP
b2:text	>J;DRY
b2:than	RK>BaB
b2:that	ICHcg7
b2:their	NI9CTa
b2:them	RJUH:O
b2:then	YI3KEa
b2:these	[@^NM4
b2:they	=JeL<E
b2:this	W9GMMR
b2:till	NEYD2N
b2:time	]I?@HN
b2:to	NB@FS[
b2:top	BX[G=J
b2:total	/;@EEu
b2:transfer	FLaNKI
b2:trial	?FFIKa
b2:trip	DL2MGq
b2:troi	L<LLLY
b2:turn	:N;E;k
b2:tussen	@GBMEi
b2:two	7?d9]E
b2:u	M<)j;R
b2:und	,A[V7T
b2:under	@LVCEV
b2:une	>_LHCL
b2:unit	IA0HZa
b2:uns	>HYcH1
b2:unserer	JNFMBa
b2:until	-HRI8Z
b2:up	W@SA.R
b2:us	/CT_<j
b2:use	1EtC18
b2:used	;JYLLW
b2:uw	%9>OZ_
b2:va	VEaA>B
b2:vale	CKeE8F
b2:valid	;EQCYN
b2:validity	@FoG@2
b2:valido	GMfFF;
b2:van	.=f@4O
b2:via	CKGNIc
b2:vigencia	BHEGCe
b2:virement	;EKNLf
b2:votre	=^EV0S
b2:vous	X9.Gi:
b2:was	GD8JHo
b2:water	XIOF;U
b2:we'll	d7TI4F
b2:week	a<TF^6
b2:wenn	NII^=G
b2:went	?><NHo
b2:were	NF9H<a
b2:when	XMIN@V
b2:which	]X9I^E
b2:who	4K<JRf
b2:wie	UC9AIa
b2:wind	<J]JDK
b2:winter	ENJNFd
b2:wird	5Q3D9l
b2:with	@=VD>g
b2:withdrawal	YDAGa@
b2:without	eIE=RM
b2:written	:N;_VL
b2:y	6TeaL-
b2:year	>AaA;L
b2:yearly	AD?MGl
b2:you	QB@VJR
b2:you're	7F:EUf
b2:your	WN<C4e
b2:ziehen	XYDIF?
b2:zijn	<F>]>Y
b2:zone	>K?LGg
b2:zu	dGHFDA
b2:{x}	VWM=FL
b2:¤	QP8C>c
b2:à	N5KAUT
b2:ça	aJ[HD:
b2:è	38.@^a
b2:échéance	f;NIFJ
b2:était	6G;HGm
b2:été	A98FCr
b2:überweisen	?IJJLc
b:!	R]@@^D
b:#	aJOCGV
b:%	[FM@*V
b:;	a^B4a?
b:?	*Y1WUb
b:aa	;GJMEd
b:aan	;P?X[S
b:aanslag	WF>D?Z
b:ab	HY3=8d
b:abbiamo	DB<D>l
b:abbonamento	E=G@>c
b:abbuchung	aTF@?1
b:abc	;GaJDJ
b:abende	6H=I6n
b:abgelesen	BJELJg
b:ablauf	?EeE?B
b:able	ULaE8H
b:ablesung	FGFNFf
b:abo	<Ag?0P
b:abona	lLFA<6
b:abonado	8K8JIm
b:abonará	N><C:a
b:abone	jGKFC7
b:abonnement	HJRO:W
b:abono	38w95L
b:about	'<J>d^
b:above	^DZ@.H
b:abre	;AQI;]
b:abrechnungszeitraum	>J9HDo
b:abri	:J<<l6
b:abroad	VJ<D]U
b:abschnitt	NL@H^B
b:acaba	U>s?5%
b:accept	S<RSa4
b:acces	4GsA54
b:accident	7EDECl
b:accord	?JFH]P
b:account	]S:N>N
b:accreditato	?>>>:m
b:acct	I]@NHK
b:ach	8GFNGl
b:acompt	sTEJE*
b:action	=a;I:W
b:active	>GaFBF
b:activity	?K9KHn
b:actual	@G]IBQ
b:add	]G=KNG
b:addebitata	?a@J=L
b:addebito	5s6A=5
b:added	2R3I7t
b:addres	4ELAGi
b:adeyemi	<i;GDD
b:adhésion	CC=NZ]
b:admission	XI:C8c
b:admit	3CcG7I
b:admitt	GIGJ@f
b:adult	ACaH:H
b:advance	]B4I>S
b:af	,nY:].
b:afschrijv	4p<F@6
b:afspraak	AJ??q0
b:after	UB^7:N
b:again	L=FAQ]
b:age	?J<I@l
b:agent	EH?CS^
b:agm	NB4A-g
b:agre	URa@3F
b:agreement	4EdWCL
b:ah	AEJ@ZU
b:ahead	eB4DHJ
b:aid	1DWAaN
b:airline	?M@JEe
b:alarm	@JAASd
b:all	QPP@@U
b:alla	F6aATF
b:alle	K;M8?a
b:allgemeinen	HL>GEe
b:allo	.AbM[H
b:allotment	SIXI@J
b:allow	ND[E4I
b:allowance	;KELMh
b:along	SFGK9a
b:already	AK>OKh
b:als	i<YR@5
b:also	PM=UaA
b:altri	E]];=L
b:amende	kLFML6
b:amount	dC7E7P
b:anche	3@AaK]
b:ancora	0@Y2aQ
b:and	NK]E^?
b:ander	9]PTW>
b:anderen	=f8C?N
b:anmeldung	9F0=mH
b:anneli	;A=J>p
b:anni	EHjIW5
b:anno	<AMXUO
b:annual	I8L9_M
b:annuelle	=:L>VZ
b:année	9?XA^F
b:another	Q8aOQ?
b:ans	7B_?Y9
b:answer	<F6A8r
b:ante	U/KYe4
b:anterior	=BMHDe
b:antiviru	CLbJBF
b:antrag	;F^6]D
b:anual	2ZX?TI
b:any	M<2PbR
b:anyone	LK=@bJ
b:anyth	iCM>Z2
b:anzahlung	_GEG>K
b:apertura	@I;FVZ
b:apk	4COC<_
b:app	XAFWU>
b:appeal	==17qB
b:appear	FK7LWW
b:appel	cC=J<D
b:applicable	GG;MLf
b:applicant	9M@KBh
b:application	OE(@Pa
b:apply	FG3CVa
b:appointment	2ALF[P
b:approv	F=FCT]
b:approval	>IdL?C
b:apr	cB8F<E
b:aprè	8Cb^:8
b:apt	?O=NIj
b:are	]>NIQL
b:area	LNJPFa
b:arequipa	BG?KCi
b:around	=:GD*r
b:arrangement	^FUG>F
b:arrear	:96?1r
b:arriv	N@+B.x
b:arrival	2<*Cm=
b:arrive	O9U<:_
b:arrivera	E?^KIW
b:art	5?H<aV
b:as	OLbD<K
b:ascensor	cHKHI@
b:ask	P?G7cD
b:asked	P>3M+c
b:asking	AK<>9i
b:asks	aI8[BG
b:assess	7E<MDp
b:assessment	PF-9aT
b:association	@LEKIa
b:assurance	N@FX>W
b:attend	J?*A]T
b:attorney	OMfMI>
b:auction	1J;L:t
b:auf	=BRVQQ
b:aunt	XN:NLZ
b:aura	@d@HW>
b:aus	-=]O5e
b:ausgabe	A@RJAX
b:ausgestellt	CKENFh
b:austritt	9F?a>X
b:auszahlung	"70D4~
b:auszug	JKDHHa
b:authority	XN^LO<
b:auto	QVMg7;
b:automatic	0h3C@L
b:automatically	DU>TA_
b:autopay	*qEC=:
b:autumn	G;U]:R
b:aux	FOT=NP
b:available	N>QB<W
b:avant	S0KWXA
b:avec	dBOBV=
b:avenue	HNIOJa
b:avis	>?:Z6d
b:avise	8L@Bi:
b:aviso	J>+b9^
b:avoid	PH9a5S
b:avon	BI=H@h
b:avíseno	<M:dR?
b:award	HAOD.a
b:away	E6T<>^
b:año	<GNc8G
b:años	FDkFD:
b:b	@4g=]A
b:baby	?B4EFn
b:back	6<L@jT
b:badge	4?o>=?
b:bag	=LXHYL
b:bail	0<ZN7R
b:baja	/@bg*>
b:balance	SLWH:S
b:ballot	-H0FiK
b:banco	Yf8E=<
b:bank	P_.:LS
b:bar	aH?I8Q
b:barca	>I_W9<
b:barcode	1M>NEp
b:basta	;8Pj1@
b:bay	=G?XZV
b:bear	^K:LZD
b:because	R?[G<M
b:bedingungen	HI<[B_
b:bedrag	_C/50W
b:before	U>LJQO
b:befristet	?KM=/^
b:began	3C+G=~
b:begin	=?MCTX
b:beginnen	[ZAHY<
b:beginnt	?HAICg
b:begint	E@AGZO
b:begleichen	pHIBJ2
b:begun	VJZH@F
b:behandlung	ALFNKg
b:behind	NBa@UK
b:bei	MaV5IK
b:beim	ME:BOX
b:being	Y:IR,V
b:beitrag	:O@GCj
b:bekommen	0HD@Zd
b:bell	^I?I6K
b:bellinzona	]G7D@P
b:below	@]<J]L
b:benefit	J>aF;M
b:bent	6a6ARU
b:bereit	;DXJ@_
b:berth	mBEW><
b:bescheid	YD4=[J
b:bestätigen	AGS@QU
b:betaal	pJBA70
b:betaald	P<_=:M
b:betaaldatum	N<AGGX
b:betaalt	fWB@6;
b:betal	M^]A9?
b:betalen	a9V?N=
b:betrag	[d343F
b:betreff	CJILJa
b:between	=F;JPm
b:beyond	6KaE6J
b:bezahlt	4B>KHn
b:bicycle	;JGIaV
b:bien	a;2A8[
b:bij	8WVNGL
b:bike	??YD_G
b:bill	g@;H5U
b:bin	9ITHTP
b:binnen	eDYB96
b:bins	=D9MEl
b:bird	5F7K@q
b:birth	HLDMJj
b:birthday	QKOJ@V
b:bis	C9ZUVJ
b:biscuit's	AIEKAf
b:bit	b:aLE9
b:bitte	c@ALf*
b:bitten	aE?>a3
b:bleibt	BIJBDa
b:blijft	UUaB5E
b:bloccato	>P3GCo
b:block	(DaFTS
b:blood	6B2D]V
b:board	C@1BdU
b:boiler	E;PA<^
b:bolletta	EV=KB_
b:bond	G8WK9Y
b:bonifico	LA>@@c
b:bonu	;EEB[Z
b:book	W>??K[
b:booking	?L@LUU
b:booster	:F9HiB
b:born	BI?JEr
b:both	pF:GE9
b:bought	K<<E8g
b:bowl	MJUE7Y
b:box	F.]LAV
b:boxe	4D;HaY
b:boîte	aX2C=X
b:branch	>C0F[h
b:brandt	SI?LD^
b:brauchen	S=I^Y1
b:break	?APRj8
b:breakfast	TJ:LPR
b:bremen	BLFMGf
b:bridge	8FHI>c
b:brief	4DQ3Tc
b:bring	m<";IM
b:broadband	DUJI8^
b:broker	Z>@Gb=
b:brought	OE?JXV
b:buchen	_jBCF"
b:budget	>L@NFj
b:build	QBTG:P
b:builder	JM2GAi
b:bureau	[JDG>S
b:bureaux	FL@YDW
b:bursary	GMILAa
b:bus	L7KERY
b:busines	VAPB;Q
b:but	aEM3FK
b:buy	4F,A?v
b:buyer	YF8JaH
b:by	aA@JaJ
b:c	VJH5AW
b:c'est	aX^a4,
b:cabin	@M_MIW
b:cad	@VDLMX
b:caduca	49d@:I
b:caja	IA?F?d
b:cake	OI8K9c
b:calendar	eD3BUD
b:call	eGNL@E
b:came	IB3H;n
b:camp	+@)AfM
b:can	Q=BHP[
b:can't	7>e.SQ
b:canada	IAa:8L
b:cancel	-@DkZ>
b:cancele	FMAaGD
b:cancell	I:JY=X
b:cancellation	CB/dVK
b:cannot	^LaI9<
b:canone	Dg/?4K
b:caparra	JZEF?T
b:car	>>aMKP
b:card	DF[F?[
b:care	EDc>MM
b:carga	>f@GGA
b:cargará	]R<D@E
b:cargo	Ea0ASI
b:carol	ALFF>e
b:carri	CU9>Zc
b:carry	OHKh2@
b:carta	)tKI2A
b:carte	GJb6BQ
b:casa	>G=<o:
b:case	L9?^CY
b:cash	m=<A"I
b:cashier	^L=L9W
b:ce	/LSUVD
b:ceas	>CtE>.
b:cease	1BzI8)
b:cemetery	EJDJ@b
b:central	>ISXa<
b:centre	IJ6>Xc
b:centro	?C8EWZ
b:ceremony	>KALZR
b:cerrada	BLAH@e
b:cerrado	=E9B9m
b:certificate	*Ae=MO
b:certificato	DGHH9c
b:certify	;JVLG]
b:cette	b8;K8M
b:chacun	>lFLJ0
b:chair	ME;HRV
b:chang	?:@:e[
b:change	":G1w>
b:chaque	9R4?]_
b:charg	Hb'T5Z
b:charge	^I5HLP
b:check	HHM=B^
b:chequ	KdAGDB
b:cheque	fO/;AI
b:chez	7B97W_
b:chf	d4<>5S
b:chi	1ALT#k
b:child	bB:TDH
b:childcare	ENeNE@
b:chimney	:JA?>k
b:chiude	<:hE;A
b:chiusa	6I=F;q
b:chiuso	IIAJEi
b:choir	NHaH=N
b:choose	*DQ<m9
b:christma	LY/C-]
b:church	SK=LCR
b:ci	FK7KT[
b:cierra	=<gA6G
b:cinco	:>hC>A
b:cita	6>@ECj
b:city	MI=LBc
b:claim	;O%;be
b:clas	>;[;LS
b:class	aH5I9X
b:clean	DBKJ8d
b:clear	p<><>A
b:clearance	7HHHAb
b:clerk	SKBH/e
b:client	[@)Y3R
b:cliente	CJ>GYS
b:clinic	/EBFaR
b:clock	GK;J_N
b:clos	U;O@EW
b:close	I9Vka2
b:cloud	<CdF8E
b:club	B9_U5V
b:clubhouse	UK=K_G
b:coach	TC3C3a
b:cobertura	W>eE>C
b:code	;>Q>NW
b:colin	HH>J7i
b:collect	Po"@X:
b:collection	[X6D3O
b:college	[G^J<?
b:com	N?Z=NI
b:come	UWT>BJ
b:coming	K:@BDc
b:comme	<[<FGc
b:commenc	1AUG>]
b:commence	9E6EX^
b:commencement	AH=LCo
b:comment	6J2@rD
b:commission	9FDH@i
b:committee	XG<:aI
b:communication	_IAI?N
b:community	8JCH[V
b:como	KZF_/F
b:company	BC8F7m
b:complaint	MI;I:c
b:complet	3D_I5W
b:complete	SI6>aH
b:completion	WD4G>Y
b:compra	9@X?@U
b:compte	Ka-OBK
b:compter	>COH=f
b:compteur	DE=>^Q
b:concert	??;G=o
b:concessione	@FeI:H
b:concierto	JJDIaD
b:conclud	9EpE@2
b:conclude	BGjIE9
b:condition	GDW?HT
b:condizioni	FY6CHd
b:conferr	?J>L?j
b:confidential	BH7J@l
b:confidentiality	KNCMNa
b:confirm	ED(DcZ
b:confirmation	?EAE<h
b:consegna	FIBMBg
b:consent	5L[@]L
b:constaté	aEGJ<M
b:consultation	PK8L@a
b:contact	HLXR[@
b:content	0FMHAe
b:contest	ZN>JE]
b:continue	YK[NV-
b:conto	0b224^
b:contract	<BaJ=R
b:contractor	7M;B9j
b:contrat	R>Z<3S
b:contrato	H8bO0G
b:contratto	?@ZJIQ
b:contribution	[@/C4Y
b:controllo	U;>CaK
b:contrôle	4Df8EH
b:copi	IH9EfE
b:copie	>IQH^F
b:copper	^JTKa3
b:copy	5CLAYZ
b:corn	<MHNEh
b:corner	YGQK?L
b:corporation	[G:IBO
b:correction	+I=Il@
b:corso	Y6m8*7
b:corte	<E>I:m
b:cosa	[aSA@-
b:cost	_N.DPK
b:cotisation	9c>IFQ
b:could	qA"=AF
b:council	1BJC-u
b:count	a?4CMS
b:counter	b=CAY?
b:country	BNcJCA
b:county	SHNK;T
b:coupon	Y?'FIk
b:cour	3Ak@TA
b:courier	6G@K=n
b:courrier	9DFi>G
b:cours	:GMIZV
b:course	.D9FSn
b:court	M:a;TK
b:cover	I@cB>N
b:coverage	>?c=SA
b:crack	SKaLH@
b:crat	;J4a[B
b:credit	D4RGDa
b:cros	?MTMGU
b:cross	?IGMDh
b:crouch	IKFMIc
b:crown	1GTGaF
b:cs	ALDLIc
b:cuenta	Oi-2FH
b:cuota	ab-?8@
b:current	C;kD=A
b:curso	5C^FZB
b:cut	g;%?NP
b:cycle	:>?HJi
b:d	><[B2U
b:d'auto	:J<<l6
b:d'envoi	?KDKDf
b:d'hiver	FKANCd
b:d'ici	g7HUQ0
b:d'un	YHIJ^>
b:da	QX?@WL
b:dafür	DI4UXS
b:dagteken	EF=LDm
b:dal	0T@WC]
b:dall	IKCHAd
b:dalla	<i:KF@
b:dalle	@IOVGV
b:damit	JX4MVS
b:dan	=,aYa5
b:dance	@GCHDd
b:dankend	DAJMLb
b:dann	E7?dU@
b:dans	ZAZR9H
b:darin	:M?GJi
b:das	JQ[I6R
b:dass	MD8>_O
b:dat	K_Qa)D
b:data	>aMA2T
b:dated	JF>G@m
b:datum	J7AVPV
b:daughter	MG9K?e
b:days	bHU?0G
b:dd	XA=K@]
b:dead	7JbL=H
b:deadline	S1(Lh:
b:deal	7;U?5^
b:dear	K9V<AX
b:debe	e>LQ+D
b:debit	U~)<8*
b:debt	cH<IEH
b:dec	@JHN?i
b:december	FDCLFa
b:decide	AM8B9j
b:decir	@HL];Q
b:decision	/H<@Nk
b:declan	UHKA9_
b:declaration	9IQEaJ
b:decorrenza	?AVK9[
b:deduct	Oj=KDB
b:deduction	d:1C1H
b:deed	3J>EGk
b:degree	>J7G]^
b:dei	Y=4B[O
b:dein	;IOC:a
b:deine	>E77@r
b:deinen	<S;BFd
b:del	B2PGU_
b:delinquent	k<1FAB
b:deliver	8C5FS_
b:delivery	F?QB*d
b:delle	S=6>[S
b:dello	ZK^G;C
b:dem	SBQ8@]
b:demand	dH>H?D
b:demande	>G;BWX
b:den	I[a7TB
b:dental	7GSC1g
b:depart	?J<MaH
b:department	9I5FQi
b:departure	8G7JQ^
b:deposit	a=5A5V
b:depot	JM>LQ^
b:depui	4D0Y8p
b:der	VR:ASV
b:dernier	98BUJc
b:dernière	C=aI<F
b:derrama	jb6F;'
b:derzeit	KHaGHI
b:des	N1FJ]P
b:description	6DIJKj
b:descuento	9V;D=i
b:desde	JL9Y0c
b:desidera	;HZLPM
b:detail	G<ZA^F
b:detalle	9F=CaQ
b:deux	U8aRK;
b:deve	aCP[2L
b:development	@MaKCS
b:devolución	<I?E]O
b:devuelto	8DILLh
b:dica	;FGXWA
b:dicht	FKAFBe
b:diciembre	B=>DEg
b:did	/L2JCx
b:die	BIL>M^
b:died	CMHNGc
b:dienstag	9A<AfC
b:dies	LAnP;2
b:diese	SEX?RH
b:diesmal	;ZCXHI
b:difference	S^BL?E
b:digital	EJCNHe
b:dinner	@B;EVa
b:dinsdag	TE9@aL
b:dir	@JALIf
b:direct	"d)?If
b:directly	GNHNJa
b:director	aLFIa>
b:disappear	5:cI];
b:disc	JLaNIB
b:discharg	XF2F:d
b:discharge	XG1GHU
b:disclosure	CLAJGf
b:disconnect	;HcMJB
b:discount	a=K>4N
b:disdetta	9E8kBL
b:dishwasher	AK?L@f
b:disregard	0LIKEq
b:district	;K:F0o
b:dit	aEPTAC
b:dividend	-LFLDr
b:do	eWOXP-
b:dob	9D4H;~
b:doc	=MJNMg
b:document	6F>FaT
b:doe	@K=^CP
b:does	bJHMDG
b:dollar	aD>D,U
b:domain	1Cc==P
b:domiciliër	=_6D;V
b:don't	3AKaL_
b:donderdag	8;:BhA
b:done	9<O?Pc
b:door	V0;Y#a
b:dopo	@B3GcS
b:dos	fZ0<-I
b:dose	(>4Fc[
b:dossier	2H<I=r
b:double	.D.CcX
b:down	X>K>QL
b:dr	>C9F.w
b:draft	aY4CRE
b:draw	P;FHO[
b:drawn	i<?NK=
b:drei	K?dMII
b:drie	^B^LE<
b:driv	3GRBaN
b:drive	3FaEMP
b:driver	@KEI[Y
b:driver's	LN@CRX
b:droit	>DWR?Q
b:drop	]0L9[A
b:dt	[>9G4S
b:du	=ABMEq
b:due	Z:GCcE
b:dues	U^;E/I
b:dura	BJjB>;
b:durante	IICKCe
b:durata	<Fs@<3
b:dus	Y[PTY5
b:duty	[H=B>R
b:dès	@@WD>Y
b:débito	9j:C??
b:défaut	aKJW@9
b:délai	N>aV8H
b:dépense	IMENLa
b:día	OJZ^*C
b:días	Q=c><F
b:e	ZO]@K=
b:each	X],CTG
b:earlier	7J_@OT
b:earliest	DG3CV]
b:early	(D:CDx
b:earn	3EQG:a
b:east	[NGN=T
b:easter	*HUA[]
b:eat	EL=I9f
b:ecco	GHBMJg
b:edition	BJHMGd
b:ee	;I@D7o
b:een	#HUYHW
b:eerst	>d;E9S
b:eerste	SbP?G=
b:efecto	BB3C9s
b:effect	;@c?5M
b:effective	J?GC=b
b:eft	WD=J3V
b:eight	BGLF<i
b:ein	OPIj9;
b:einddatum	99y@7)
b:einde	A@tS=)
b:eindigt	?BaCCK
b:eine	h;DI0L
b:einen	ZSWB<H
b:einer	WHaT?5
b:eingang	bG??AK
b:einlösbar	;Ba@4N
b:einschließlich	VEC]Q;
b:election	7IQJ6a
b:electric	YIJL9Y
b:electricity	1Bb@KH
b:elle	7YL=:X
b:em	5<WAC[
b:email	4FUXZI
b:embassy	SKAI;[
b:emergency	?LQLI]
b:emisión	=H>LAn
b:emitida	HL@KLf
b:empiezan	FF@INa
b:employer	&I7@<~
b:employment	?HUHAW
b:empti	]G:F]B
b:empty	OFN?EW
b:encaissé	9KMOMh
b:enclos	HK.F[V
b:end	N?TX3R
b:ende	O8[G6Q
b:ended	=C;>:s
b:endet	H3aYN>
b:ending	HKi=:E
b:ends	06uA3B
b:energy	b@B@4O
b:enero	Mj?C:?
b:engineer	0A@H_W
b:enjoy	1EcD6b
b:enrol	IL9AXW
b:enter	8IOFVZ
b:entgelt	?F?HJj
b:entitl	3GVK@b
b:entièrement	JKELEb
b:entre	446BKk
b:entretien	8@QEaI
b:entri	dGE?a*
b:entrichten	eKAHC=
b:entro	k<;a]&
b:entry	X@^CGB
b:envelop	QJ8K9_
b:envelope	sK=HC1
b:er	XKI@VJ
b:era	6;7F?s
b:erfolgt	8WCHHd
b:erhalten	*>BFA{
b:erinnerung	CDFDDa
b:erste	Ma1E?Q
b:ersten	kCFE;9
b:erstmal	9ce6E3
b:es	V6DaTH
b:esce	HCBKBf
b:espace	BFQ]>G
b:essere	SI9<TX
b:est	L<NIIX
b:esta	QED>:_
b:estará	CHDHAg
b:estate	KJAJ?Z
b:este	IB:U]S
b:estimat	6EEEV^
b:estimate	3J-I=w
b:está	6@g7DN
b:et	BXC4eL
b:eur	nI%?&G
b:euro	cc,4"O
b:even	TRRR;M
b:event	@KUK^C
b:every	S:@=NY
b:everybody	PHZG=S
b:everyone	KJ:F9h
b:everyth	UJ4D7g
b:ex	0H8E<o
b:exam	J@2C]M
b:examination	ME.GcR
b:example	+<g^,?
b:exces	]H=IHM
b:exchang	=H5LDo
b:exchange	5D6H8r
b:execut	BK?KDf
b:exemption	<FjLF=
b:exercis	6K5IAr
b:exhibit	?L=KFg
b:exhibition	<K1I=q
b:exigible	p:BIC2
b:exp	'2s9.8
b:expect	S:9<"e
b:expir	6:a@9Q
b:expiration	-;hD:B
b:expire	:6a@[@
b:expiry	">qA;C
b:export	CMENNa
b:extend	VEX3<M
b:extra	J7QEWU
b:eye	BJ4Ma^
b:eén	WBXZ6A
b:f	N<UC7V
b:fa	SV;B=[
b:factura	LQ2=j=
b:facturación	AM;H_N
b:facturado	ILINMa
b:facture	>D=DOl
b:factuurdatum	DDEJDg
b:fail	3FSIBl
b:fair	JJ8KW[
b:faire	fG9WU1
b:fait	8B4@0v
b:fall	g8TK;<
b:family	MCWI:Y
b:far	5HkE>E
b:fare	FEX?WM
b:farm	=GFGJc
b:fast	:K:MZW
b:fattura	QM=H@_
b:fatura	.EBIAr
b:februari	VcBJF8
b:february	bGZH><
b:fecha	V?6KN[
b:fed	8LENKl
b:fee	fW2?:I
b:fees	~;<@(0
b:fell	7FFJ;l
b:fence	8C:F9j
b:ferme	aH=KCR
b:fermé	FHSJ=X
b:fermée	HGCLEf
b:ferry	TI6A8e
b:fest	bAUF>A
b:fibra	9GcKIF
b:fibre	W@7K>a
b:field	3EOGVT
b:figure	Va?KHG
b:file	6ZA<bX
b:filed	5JCG^T
b:filing	HH1Ii9
b:fill	OA7H_O
b:fin	G7VOSH
b:final	eFQ<GB
b:finance	NGAMCb
b:financial	=LRLMY
b:find	<Ha<Dc
b:fine	lA+>JA
b:finisce	>WlG=/
b:finish	;9n<%I
b:fino	K=]WCH
b:fire	>IeJ7E
b:firm	SIHJ9T
b:firma	j98C2@
b:firmado	XJA?]D
b:first	[Z*>7Z
b:fish	VKf@I?
b:fissata	GABFaF
b:fit	WKcH<A
b:fitnes	EMBLHa
b:fitt	M@/E3l
b:fitter	QJ;L@c
b:five	[HB@YF
b:fix	_FdE56
b:fixed	:Am<JB
b:flat	;AS=XT
b:flight	9H3J-~
b:floor	8J4J;v
b:flower	BM=LaT
b:flu	:L6JbS
b:fly	1CV@ZS
b:flying	XD;I;V
b:fois	HaPDWB
b:follow	T>)ALa
b:food	7EFJLm
b:force	1CaB2P
b:forget	1ITK5k
b:form	BA7RdM
b:formule	C>PZ;V
b:fortnight	Ya8KDD
b:forward	JG>CcG
b:found	a@3a7E
b:four	S?V>>U
b:fr	@T-@iF
b:fraccionado	^ZLMM5
b:frai	@@4L^Z
b:fram	7E_H=I
b:frame	HLkMK5
b:frau	:AFCPc
b:free	9>X5Ea
b:freiburg	AK@MEh
b:freitag	ZH>S^9
b:fri	X<)8aE
b:friday	V9TSQF
b:friend	8HaG5P
b:frist	b?HL8N
b:front	_HDH:U
b:fue	@D9BCj
b:fuel	KJQL=W
b:full	d/MUBH
b:fund	[:X:"P
b:funeral	AG=G9j
b:further	M=UDHT
b:fällig	]OU<P5
b:fälligkeit	Y2?D7R
b:fälligkeiten	h>FFFD
b:für	UHIJ>W
b:g	?CaF:T
b:gaat	MbG9,P
b:garage	WBSR.L
b:garanti	;TX9?P
b:garantie	:@tA53
b:garanzia	?HUADW
b:garden	6=A=0n
b:gas	9DIEWX
b:gate	JDZC&Y
b:gave	AD]C0V
b:gaz	EOKOIa
b:gb	HApJ92
b:geb	CG?MBk
b:geben	@FX]H7
b:geboren	HHFJEc
b:gebühr	O@FMDV
b:gebühren	N9IFIW
b:geht	SOaW28
b:geld	qQ;'1G
b:geldig	EEF98b
b:geldt	=GG=Bd
b:general	<JHKh@
b:generat	AJEF=j
b:gennaio	aB?LHE
b:geschlossen	@FlB0<
b:geschrieben	@JALIf
b:gesloten	ADJE4m
b:get	X;J4NP
b:gets	tAN?L.
b:gett	:B<LaS
b:gezahlt	;GXIIY
b:gibt	QF4=YU
b:gift	A[+@0g
b:gilt	O?a/(N
b:giorni	W>J>>W
b:give	a?I^O6
b:given	Z??R"a
b:giving	<HW[5U
b:già	a=6A1^
b:gli	_F;H=T
b:go	R_N@8Q
b:goes	Je?="Z
b:going	R:MG;W
b:gold	@@FH?d
b:gone	(BcB0Q
b:good	H<bA?K
b:goodbye	1GcLBJ
b:got	Q:V@aD
b:graag	gCM7R0
b:grace	tB-a7+
b:grand	FMKN@d
b:grande	AD?KWU
b:grant	8:c>+X
b:grateful	oMJK?2
b:grati	1><2Qo
b:gratuita	7C;4Va
b:gratuite	4I17S_
b:grave	cM^ON5
b:green	7H[JWG
b:gros	6H6LFm
b:ground	]]4H6H
b:group	8KJH<d
b:grundsteuer	gEGIE:
b:gst	4W8Z<^
b:guarante	2EjD8?
b:guarantee	9FgG?B
b:guest	6I[F8U
b:guthaben	8DFHKj
b:gutschrift	;BEMDi
b:gym	6[iJC@
b:générale	AF>DO[
b:gültig	?EW>7V
b:h	OAS4OW
b:ha	C8XN@Y
b:haben	S8LPKQ
b:had	0U,PHs
b:hai	^J9IHT
b:half	nK1ENA
b:hamper	5_@MEa
b:hand	L;CQUV
b:happen	l^=HB0
b:harbour	P8VT.X
b:hasn't	jI6V3E
b:hasta	U.^WK=
b:hat	/MQ3;j
b:have	Q=SLaF
b:haven't	EBeaH=
b:having	UK>D_D
b:he	Z?)<KT
b:he'll	LGYJ2U
b:he's	gF<IT>
b:head	TEBE8a
b:health	&Z?=iO
b:hear	F?<TZU
b:heard	VJVE;M
b:heat	aGME9L
b:hebben	DT]4;T
b:hebt	??5@aX
b:hedge	8I8?Xc
b:heeft	3=[?:V
b:held	Z="DG]
b:hello	,EcE>O
b:help	dAFG<D
b:hemo	AJDLIg
b:her	R;/7Gk
b:here	WB[=:N
b:here's	HaBNIP
b:hereby	HKaD:L
b:herinner	FHFLGa
b:herr	>F>HaN
b:hey	@KOH]H
b:hi	T4NARP
b:hiermit	[HV>TA
b:hierover	@CAIBg
b:high	KMHLAa
b:hij	@SAG:d
b:hill	:IBLDk
b:him	DC:AW^
b:hire	Y8a?9A
b:his	L<J:SU
b:history	1>=J_X
b:ho	>GZFWH
b:hoeft	7C=>Ug
b:hogar	8FMKLb
b:hold	R:c8OA
b:holiday	VF6C/_
b:home	@@>HIk
b:honour	NF_F:H
b:hope	QJ;J5_
b:hospice	KE@H_G
b:hospital	_AbE1<
b:host	?=aG6N
b:hot	?FUE?U
b:hotel	_8+ETJ
b:hour	5G7GGy
b:house	QB]A6M
b:how	9]PMXG
b:hp	JL>LMa
b:hrs	?IXJ]F
b:huidige	IK^@>P
b:hurry	UFCI?]
b:höhe	X[;HCJ
b:i	NER?8^
b:i'd	zJ:GN&
b:i'll	QC3D1a
b:i'm	(D/B4~
b:i've	TH3J7^
b:ich	b6;K;X
b:id	6DIBcV
b:if	X@BHaI
b:ignore	"H<H7~
b:igual	eD@KG<
b:ihn	aaWB74
b:ihnen	C3&5ah
b:ihr	"7j>DQ
b:ihre	L-WPUK
b:ihrem	R]IG<?
b:ihren	TETPY;
b:ihrer	B=UBYN
b:ii	aC6H6M
b:iii	gHFMD;
b:ik	VG@E;]
b:im	>N[O+X
b:importe	YO:?5S
b:importo	Vd>DA0
b:incasso	Ff>H=@
b:inception	VK8HEb
b:includ	M9IVKQ
b:income	AILFeP
b:increase	2C@LJs
b:info	=A_HYA
b:inform	=NJFT^
b:information	=][G9D
b:ingangsdatum	IIGLCc
b:inicia	D6_I?J
b:inicio	GE;F=m
b:initial	UMjNN.
b:innerhalb	a>9YDB
b:inscription	:F=@[Q
b:inspect	3FQE;i
b:inspection	(7^;FX
b:install	;>8HAp
b:installment	H6FKHa
b:instalment	cZ2F>F
b:instead	@G-Ibd
b:insur	JGOB:X
b:insurance	%Aj;ES
b:insurer	;GJ>9i
b:interest	W4OC4U
b:internet	<EKG@h
b:interview	>H0EYW
b:into	H;9TIf
b:introductory	/EkJE>
b:inv	9ICKGl
b:invece	ZCQR<P
b:invit	EL@MN[
b:invitation	EK9FPh
b:invoice	RD:IBb
b:io	=HAF;j
b:isn't	aD^N8C
b:iss	@KRMGT
b:issu	)EIA4z
b:issue	EBFE5f
b:ist	T-]4_B
b:it	b=^FJ;
b:it'll	3fOEPL
b:it's	XOe?V1
b:item	2AGFhJ
b:its	?MZ>9Z
b:itself	]ZEN1J
b:iva	3kSGA=
b:ja	<[^>8K
b:jaar	6ImQJ:
b:jaarlijkse	;:OD?c
b:jaarnota	FF4H@m
b:jab	>IBEZ]
b:jahr	eHCO:F
b:jahre	DGnEA5
b:jahresbeitrag	Of=V=4
b:jan	UDIJ?Q
b:januar	Qb^F>7
b:january	M@@IMZ
b:je	MQT%J[
b:jetzt	EYX77R
b:jeweil	W_RRI6
b:jo	ACRK@Y
b:job	<HXLBV
b:john	:NCNLk
b:join	GBB@,m
b:jour	S>L3aI
b:journey	>J^IMN
b:judg	CLDNEh
b:judge	XL=HAR
b:judgment	;LJOKh
b:jullie	=@P;YT
b:jun	jB;F@<
b:junior	aD9H:K
b:junta	F8-BgU
b:jury	=HUHZK
b:jusqu'au	E6V^FK
b:just	FOOQaE
b:k	F>VG5X
b:kan	3>Nb[0
b:kann	6HO1eM
b:kantoor	aHJO5Q
b:karte	;<T@>^
b:kaution	bD=CAH
b:keep	cOZ4O8
b:keer	Wc<C?B
b:kept	KG7ET[
b:kestrel	?K8JUe
b:key	T@a<VA
b:keys	EAm?O4
b:kg	VC9H?W
b:kick	a=@J?V
b:kids	FB@K<e
b:kindly	aCM;[=
b:kit	YH=K<[
b:kitchen	WD=?aK
b:kl	[I;K=R
b:km	9K;L@s
b:knock	bF8K@L
b:know	8EUYc1
b:kom	FHEI;i
b:komen	aB?I5]
b:kommt	SE0>^N
b:komt	T7B;^G
b:konto	aL3U>B
b:kontoauszug	ALELIg
b:kontrolle	AG=JdC
b:kr	dF<J>@
b:krijgt	:@:<1u
b:ksh	fG9J/G
b:kun	KGEG^=
b:kundennummer	DLFNMf
b:kw	:AKLMj
b:kwh	6>aJEV
b:kx	@LONJ[
b:können	-GXJZE
b:kündigen	EBe[3*
b:kündigung	8FHc'T
b:kč	dFAJG>
b:l	E:>F<n
b:l'abbonamento	6XKN9]
b:l'addebito	EZ?H@T
b:l'agence	MG@G]I
b:l'année	aBaR<6
b:l'assemblea	GHCLe>
b:l'assemblée	HIDL=f
b:l'échéance	ZE]ED?
b:l'étude	fG?J@B
b:laat	5AWR[1
b:laatste	TOUY9D
b:labour	<GdF8G
b:lady	XL<KAQ
b:lamb	aH8L<R
b:lamp	<K<LZZ
b:land	OB0AXZ
b:landlord	VA3>3e
b:lane	JDGG4d
b:lang	RB>F5h
b:laps	3>e<8J
b:lapse	3GaG@M
b:laptop	eHPLH=
b:larkmobile	AE9IAp
b:las	?5E3Z[
b:last	CJZ?HT
b:lastschrift	;MGJH^
b:late	aI>="V
b:later	c6NTW5
b:latest	hDF8IB
b:laufende	CBq966
b:laufzeit	AHn:@7
b:launch	;D7KbY
b:law	VHFI>Z
b:lbs	HLFLDa
b:leaflet	IM=MKf
b:league	BKEKCd
b:leak	7GWHD_
b:lease	<I^ICM
b:least	DFV<KY
b:leav	IQ9/Hc
b:ledger	[J?JFL
b:leed	BK;K^O
b:left	HPb@7N
b:leistung	8FLKKh
b:lena	JLbE=M
b:lens	FBWI>Z
b:lent	?M=M@k
b:les	VV18IZ
b:less	ZJ>HYH
b:lesson	D7LW^P
b:let	L@VIi)
b:let's	qGBD51
b:lets	:LlLD8
b:lettre	?J@i;;
b:letzte	[a+1KL
b:letzter	OOPZ0K
b:level	AK^N?L
b:levy	hC5J@A
b:ley	@D4C9s
b:li	T@;6SU
b:library	3EUGV^
b:licence	<CiI2F
b:licens	>ISBJV
b:lieferung	aH]KG;
b:liefst	[I88f2
b:lieu	:V2COZ
b:life	MK_EZ5
b:lift	R?;C,b
b:ligne	a=7@WJ
b:ligt	?A;AaY
b:like	mBFJ^,
b:limit	NADF:[
b:limite	];Z]71
b:line	(@];-Z
b:list	"=?:a^
b:litr	;NDM6l
b:little	5EYFQ]
b:live	NDUF5U
b:llega	EG]G>M
b:lo	JPTM9X
b:load	I:BD4g
b:loan	dC@CNE
b:location	aGgHC3
b:lock	"1b=e@
b:locker	*Ej;TI
b:loculo	AJaL@S
b:lodg	A2BBcV
b:lodge	WI5DbL
b:log	CN@?[W
b:loi	CJ?LCi
b:long	RHSZW@
b:longer	NFc=KA
b:look	98:9ad
b:loopt	?Od+3L
b:looptijd	EJhNJ9
b:lopende	GAoGB0
b:lorry	RFPL9V
b:los	bM91KR
b:loss	<KIMDg
b:lost	QCWC=N
b:lot	iF6I:C
b:low	9LLMYR
b:lower	9HZJ;R
b:loyer	aR6B>O
b:ltd	LN<NGg
b:ludlow	JL@LG^
b:lump	W5=KIY
b:lunch	BKFLEa
b:lundi	BJ<T8f
b:längsten	^@W<;L
b:läuft	<>y295
b:lì	GKDNGe
b:límite	]@EVFD
b:m	>BdTDE
b:ma	CF7OaP
b:maak	iE@@V1
b:maand	;]TO@L
b:maandag	CD9ZTR
b:maanden	/LgC9E
b:machine	@FHGFa
b:made	??9BUj
b:maestra	OI9Af6
b:mag	aA_F;B
b:mahnung	?EAJBg
b:mail	H9NVGU
b:main	>I4^>d
b:maintenance	VB:HFU
b:mairie	^G;D<W
b:make	f=A5KI
b:maken	HJ?<]X
b:malgré	HKJNLa
b:management	QC8BRW
b:manager	?;A?Ee
b:mandate	7@BJSf
b:manufacturer's	EM=LKe
b:manutenzione	DJ@J,r
b:mar	WB7F:T
b:mardi	<>3DaK
b:margaret	Z>aH9E
b:mark	@HIE?d
b:market	UGXI>K
b:mart	TF>CD_
b:marzo	a=WIG?
b:match	9B6HS_
b:maternity	9JOMId
b:math	8BHJaH
b:matrícula	jHB;3I
b:matur	PAeB8B
b:maturity	?>s>43
b:me	n:EMC=
b:meal	[LSBT@
b:mean	aOcBX'
b:medical	8FCAiN
b:mee	FM^BY?
b:meer	>I2QXY
b:meet	M=0DS^
b:melden	>H76cT
b:member	aRB?ON
b:membership	2<eO4M
b:mend	?LWI:W
b:mensual	<_XJGE
b:menu	29<HQm
b:merci	ZC1Qf2
b:mes	[a7d@5
b:mese	GQd00J
b:mesi	6VjG,C
b:met	>UKY:W
b:meter	4@GDQd
b:mi	K?8P*i
b:midnight	UBaD8H
b:miete	aLEA8D
b:mietverhältni	@EVIHR
b:mile	:EOMGX
b:mindestlaufzeit	><mCD8
b:mine	?LGLe?
b:minimum	LEsE?;
b:minut	5G8KW_
b:minute	=LAHP[
b:mir	fG2PKF
b:mise	7D;H?s
b:miss	n?3=ID
b:mit	?N[G_E
b:mitgliedschaft	>Mc@BK
b:mittwoch	aC<E_=
b:miércol	DG<Vk4
b:mo	;D;]WM
b:mobile	N?QF9Z
b:modulo	>J>7_Q
b:moet	h5+WQ9
b:moeten	@@PX3Z
b:mois	&baSE@
b:mon	S;.RgB
b:monat	TYL=GL
b:monate	6>fa9=
b:monaten	IMcELC
b:monday	TP0FRY
b:money	~:-2%>
b:monitor	<ImJE8
b:montant	=q@GG5
b:monteur	8C?Eh<
b:month's	Y;D=:_
b:monthly	dK?:1I
b:more	6>SLHe
b:morning	ZK@NAO
b:mortgage	S;R>1S
b:mot	.=jSIC
b:motor	.CUD=]
b:move	<>M>aU
b:moved	);?B[g
b:mr	a?2>SV
b:mrs	H?<A@j
b:ms	N?QFPT
b:mulhearne	=F>KHn
b:multa	HJBDGa
b:mum	BKEEHb
b:museum	7HGEVa
b:music	LNT[?G
b:muss	TC+eK@
b:muy	Q<R];<
b:my	V<>]MQ
b:más	aU3a3;
b:möchten	NFZWE:
b:möglich	8EA_Q[
b:müssen	AaSFPA
b:n	aFJE;R
b:n'est	[DdG>8
b:na	IBaD:L
b:naar	7;Ha>a
b:nach	Q<RCVK
b:nacht	KKFMAd
b:nachzahlung	[;HLLP
b:nada	7][U7?
b:name	8=J<mJ
b:namely	eMLNH=
b:namur	HI?MFf
b:national	AM=MDh
b:nature	BKFLFc
b:nd	Na:FCP
b:ne	;ORL6a
b:near	CL8:]^
b:nearly	>I^MKM
b:need	SGK[Y>
b:neft	@LKNJa
b:neighbour	:L?H?j
b:net	b?7E=E
b:nets	WH5J9W
b:netto	dEEJIH
b:neue	[9U8EQ
b:neuen	NR^T1?
b:neuer	BZDI>[
b:new	7XG?Kd
b:ni	@Ka@:V
b:nicht	OUKW*Q
b:niet	K0@hAO
b:nieuwe	5d1XPM
b:night	J<@AgH
b:niks	?:<<7n
b:nine	FF:IDc
b:no	>ACUMa
b:noch	FAb3DM
b:nog	1TJL[O
b:noi	9a3[2R
b:nominat	;HKNJh
b:nomination	4J;>dI
b:non	V/Rb2H
b:nonostante	DKGKCc
b:noon	[BS>U>
b:normal	KaNE6S
b:normally	9L6I:l
b:nos	%LUF<c
b:nosotro	3AKF7k
b:not	K;UIJV
b:nota	IJGN?e
b:note	P:9Q,f
b:noth	@N<A&q
b:notic	=G_K>V
b:notice	6?5sCY
b:notre	Q<Y<PL
b:nous	U<>dPF
b:nouveau	>^;H@T
b:nov	FNHONa
b:novembre	5=@G[e
b:now	Y8V>@M
b:nr	4@XLBZ
b:nuestro	4C[ZAL
b:nuevo	CE6>>m
b:number	]:?<eD
b:numero	8<[>1Y
b:nummer	@H9IBj
b:numéro	>DkEF:
b:nuovo	:RESF]
b:nur	8>Jb=Z
b:nurse	=LEBHc
b:ny	fENOL<
b:nächste	;NZ=QK
b:o	P7?q"L
b:oben	HEALHe
b:objection	+H7:z0
b:obra	?FPF6b
b:oder	]K=^K9
b:oduya	GNTKaA
b:off	QRR^>J
b:offence	,E8G<y
b:offer	0C1CTo
b:offert	TD??;]
b:offic	CNFNJe
b:office	MA:VaO
b:officer	9JIFbN
b:offre	BB?EBg
b:oficina	=KAD:l
b:og	FHDKHd
b:oggetto	:E4GX[
b:ohne	aFKEOH
b:oil	O@=KWV
b:ok	@><LHj
b:old	4MD?:n
b:oltre	VBJX?O
b:om	/=J[0a
b:once	[Be=N5
b:one	jILNF?
b:one's	3AMF6m
b:online	T76KaL
b:only	@>]GRN
b:ons	<>CMNc
b:ont	>IKF;d
b:ontvangen	H><MWW
b:onze	N9+4Sa
b:ook	9:Z;2f
b:open	FA@B_[
b:operation	HK>IPa
b:ophalen	GI?>WW
b:opname	KNJOEb
b:opt	6<3LiI
b:optician	IN_M@M
b:option	IO>KUZ
b:opzegg	DI7^5V
b:opzeggen	BFNk)7
b:or	YABa=R
b:orchard	MH:J@c
b:order	KYD?3_
b:ordinaria	CC<El=
b:ordinarie	j=CJL:
b:ordinary	8G7M>s
b:ore	8Gc[;;
b:original	8J=JUh
b:other	Y=W@GH
b:otherwise	YaQ[60
b:ou	aBXUS#
b:our	M@+@Bz
b:out	;TO>M^
b:outage	FK:M>j
b:outside	5HPI1b
b:outstand	aG5JPF
b:ouvert	LKFL@b
b:overdraft	7BdIFO
b:overdue	RC<J6_
b:overeenkomst	DFaI@J
b:overtime	4JAGbb
b:owe	iA/F2J
b:owed	Y=8E1T
b:own	<J>GOc
b:owner	b@0AJN
b:p	@@KA]S
b:package	TDfHA9
b:paga	dEG/^-
b:pagamento	7QAFCg
b:pagar	kG@DE;
b:pagare	[BGY;I
b:pagata	W>QB>Q
b:pagato	A@3=?o
b:page	?@CHbV
b:pago	YW:D<E
b:pague	rK>@E/
b:paid	VBQD;]
b:paiement	Ka;@FN
b:paint	MG:L>a
b:painter	:J:L;l
b:pair	=KFLHi
b:panel	<G5J:q
b:panto	EE@J5h
b:papel	VIE@]B
b:paper	2C^8aO
b:papier	?UQD:Y
b:par	?g8ZGH
b:para	T,2bUP
b:parcel	EH2ELg
b:parent	V>GO3^
b:parish	^IJI7R
b:park	N@H<[O
b:part	i;5N6O
b:parte	=cKC4Q
b:parti	QBNG8X
b:partir	FKQS,Z
b:party	9F:BPh
b:parvenir	[DHY3H
b:pas	OSCM5]
b:pasa	8R;GbM
b:pasado	@C;KGg
b:pass	16uI+A
b:passa	AX;Ge;
b:passera	8F8HgD
b:passport	+A9Ak[
b:passé	5>VC8Y
b:past	aAhF:/
b:patient	TCMG/[
b:pay	fF=D6Y
b:payable	_=/D<V
b:payer	aZS:9;
b:payez	e?>?:F
b:paying	[><:OM
b:payment	Wa3@3W
b:paynow	^IIK=I
b:payroll	5?ADUm
b:pays	A=1E7j
b:penalty	cHBD>H
b:pencill	7K?LEh
b:pension	IR@FP[
b:people	4HVGLZ
b:pequeña	DL]V>?
b:per	KUZLR?
b:periode	ADM?>^
b:periodo	N;ZA6T
b:permanecerá	BMAH@e
b:permanencia	;EpJG/
b:permission	;INGI]
b:permit	<FpAL7
b:permitt	;GQM;f
b:personalauswei	KLaJH?
b:peso	@FHKIc
b:pet	B?S;EY
b:peux	gH@F>>
b:phone	V@D4UU
b:photo	BE7DhH
b:photograph	3L8Dn@
b:piano	PCRC0S
b:pick	3Y@<]]
b:piscina	MM@MFd
b:pitch	YHfH=9
b:pizza	>HAKaL
b:più	P7PZ0P
b:plaat	D^Z>EA
b:plac	<>;Baa
b:place	NLi<K<
b:plan	HF_dU6
b:plann	>]6?;a
b:plant	;I>C:j
b:plate	5BWE<^
b:plateau	LMKMGa
b:play	OGUG6R
b:plaza	3CME:j
b:plazo	O6ES[N
b:pledge	l@:KC:
b:pls	gJ>HP3
b:plumber	KKEI;a
b:plus	PH^aG;
b:podrá	=G;=cP
b:point	+@;BLm
b:poli	9?c?@J
b:police	=J]G]=
b:policy	6FdE=Q
b:polizza	W>ODOM
b:poll	8H<J9n
b:pool	3FV@1a
b:port	EKFK;a
b:portal	4DFTcH
b:portion	eL;LBL
b:porto	a@9F@K
b:possession	7HhI>@
b:post	C=F<Pd
b:postal	CMbMUE
b:postmark	jA3B4F
b:posto	EHgKBA
b:pot	RHAK9_
b:potato	YKFJ>W
b:pottery	DJLH@_
b:pound	eK@?8H
b:pour	R?MZNJ
b:pouvez	?GJSXJ
b:power	GCaI0L
b:practice	[CYL;E
b:pre	-cPEaC
b:precio	-:EH3n
b:preferisce	I;QaFB
b:prei	8V1=9s
b:preisgarantie	:Ba;2O
b:premie	9[:JFS
b:premier	WR5A8Q
b:premis	0Em@9@
b:premium	k;V?9A
b:première	4eMD7J
b:prend	CDfDBA
b:prepaid	M>SJWN
b:prepar	3E5I@z
b:prescription	@Ea?>M
b:present	MPwF97
b:presente	TF5EWT
b:president	=M@MCk
b:pressure	?H:LBj
b:previou	3E-HA~
b:previsto	8aTF];
b:prezzo	8BK81o
b:pric	2G7B1s
b:price	KR;@'j
b:prij	6T@S4c
b:prima	TURW"M
b:primary	BMANEh
b:primer	5ZSD:X
b:principal	UK7HZM
b:print	U?A>8^
b:printemp	BH>BZW
b:prior	ZKT?CJ
b:pris	CJAIHe
b:prix	<EDA<g
b:prize	5I7J8r
b:pro	j6B><A
b:process	8E<L=q
b:prochain	D[b7L?
b:prochaine	QP:SQN
b:produc	FGDNKg
b:product	2FiZ7=
b:program	ENXI@T
b:programmata	GLFM=g
b:promis	NF5@0_
b:promise	9FjD8A
b:promo	?FMG9^
b:promoción	DJ5KEl
b:promotion	FJ7LIj
b:proof	7I4?o;
b:property	]B3GYW
b:prossima	9T9GKa
b:prossimo	Wk0?N.
b:prot	INGOLa
b:protect	2IpD6<
b:protection	DAtG</
b:prova	?DlIF8
b:provid	gMKME>
b:provision	fKMOM=
b:provvedere	aF;<@O
b:prélevé	6u?TF)
b:prélevée	8iAKE>
b:prélèvement	bZ(<L:
b:présent	dG@SU:
b:prévenez	@MBM]=
b:prévu	T9=KYS
b:próxima	HOK;XO
b:próximo	^g7UL*
b:ps	?HRCCa
b:public	4X;M@i
b:publish	<E:F<l
b:pued	YDT8CR
b:puede	b>*Ke6
b:pune	ELBMEh
b:purch	=MOOOd
b:purchase	:<SD<h
b:put	]L+QON
b:può	QD7^ZD
b:póliza	M;C:=f
b:q	MJ?M<c
b:quarter	c>AA7N
b:quarterly	=A[HH[
b:quay	9M?JDf
b:queda	,9TA:l
b:quello	:9^?VN
b:question	?KVEUO
b:questionnaire	>K;Gn2
b:qui	2PK^1a
b:quiere	:GUYS8
b:quindi	eSW><8
b:quotation	7L7M<q
b:quote	^?-B:a
b:r	[M6BDW
b:rabi	/;O=fE
b:race	VD6J6Z
b:railcard	HImKD5
b:rain	6D:L<q
b:rais	/DAHYk
b:ran	@L/KDs
b:rappel	9A6HSc
b:rata	^K7=3V
b:rate	VOP<>Q
b:raten	ZJKNZ@
b:rather	RD:YRB
b:rating	XJ;LFR
b:rawcliffe	WK<LEa
b:rc	=AIHYZ
b:rd	]S2C:N
b:re	I@4CP_
b:reach	O9WPLN
b:read	6;9?da
b:reader	GJaM=C
b:ready	7O,CSd
b:real	[D?I[?
b:rebate	JE9G:b
b:receipt	OE.DOa
b:receiv	P<5SK[
b:recepción	MGGOg4
b:reception	aKCZ@G
b:recevrez	4AJJ9n
b:rechnungsbetrag	DJLLIa
b:rechnungsdatum	9GGKFk
b:recibido	;ECKEm
b:recibimo	LD;HZT
b:recibo	Sc6=6B
b:reckon	KGNH=[
b:recommend	9BcF5G
b:reconduction	;D8j9C
b:reconfirm	<N_JOK
b:recordamo	ZGJaE<
b:red	ALaM^7
b:redeem	CFS?5_
b:redirection	MNaON@
b:reduc	[KbKE;
b:ref	/DVICa
b:reference	XG7KPM
b:referencia	^LaIL6
b:refresher	;HWD:Z
b:refund	.@/DLz
b:reg	?MGM;o
b:register	A5C@gU
b:registrar	SF<FJX
b:registration	a<[?/C
b:registry	NJ?JVU
b:rego	IDcE6K
b:rehearsal	PG:FN[
b:reiseversicherung	DH[@EQ
b:rejeté	=ACNLh
b:reken	6ZBC=^
b:releas	>C-K:n
b:release	=GAM>k
b:relevé	666<Sj
b:remain	[YW==?
b:remboursé	?J>@@g
b:remind	PMbVK6
b:reminder	-E5KNt
b:remise	;IMCe@
b:remit	[I6E7S
b:remov	<CCH^S
b:ren	8HYIDO
b:rendre	SA<Bo*
b:renew	IRVc-@
b:renewal	C6]a"N
b:renovación	7@P_Q@
b:rent	eF1<<U
b:rental	>iXDL=
b:renueva	>ZMXKI
b:reopen	:G6H;o
b:repair	+CCA3m
b:repay	bK=C:H
b:repayment	x4*>14
b:repeat	DKaL>R
b:replac	3ELD3o
b:replace	^JPG;P
b:replacement	aG@T0P
b:reply	/C=BWa
b:report	A@FC[a
b:request	Z:1TaN
b:requir	S<o3+<
b:reserv	9MJJRX
b:residence	EI^G?K
b:resident	5DST7W
b:rest	mAEG(D
b:resta	9F<[8f
b:reste	cV:]8D
b:resto	p;=ED8
b:result	2CJH1p
b:retail	CLDMId
b:retir	CJ=K?l
b:return	6>8Faa
b:rev	;HCK<n
b:revenue	VD=L?T
b:review	"5"=Yz
b:reward	7D_LIS
b:reçu	*<S[7]
b:rhône	FHDIFc
b:ricevuto	>C5B>p
b:richiamo	]B<JSG
b:rien	7R^@GS
b:right	XUG=SK
b:rijbewij	MNlIH0
b:rilasciata	HDaJ>H
b:rilasciato	CFMJ9c
b:ring	[D/NUK
b:rinnova	?WB?;b
b:rinnovo	C_9Ya8
b:rise	F?>FGd
b:risulta	IV6F@d
b:river	?KZKVJ
b:road	?AU@LU
b:rogamo	cECCT<
b:roll	<C,FZa
b:rond	ZX072T
b:roof	2CPAGc
b:room	E=T;]K
b:rota	8JBHU_
b:round	P?+ESa
b:row	[HRF9H
b:royalty	XH@K>U
b:rs	[D1DCV
b:rt	6IFLHk
b:rue	aL7GBK
b:run	K3QBPU
b:runn	8KTKFa
b:runs	GJWC7U
b:règlement	jY9:7;
b:régler	jK<96A
b:réglez	cAD>EE
b:réglée	A@KMNa
b:résiliation	LER[<B
b:résiliez	<J<n;8
b:résilié	=<S>B[
b:révision	6?<GcQ
b:s	O/a>^<
b:s'achève	GGlCA5
b:sa	6?aFbB
b:sabato	4?3@jJ
b:safe	W@WL<I
b:safety	@KhJE;
b:said	aF<GLD
b:sail	BA[I6O
b:sailing	DMIMKa
b:salari	CLDOMa
b:salary	ES*KCf
b:saldo	F1S??e
b:sale	4?"BD~
b:salt	:J=KZa
b:salvo	MN=eCC
b:same	S[2BNV
b:samedi	?C:IaK
b:sample	AH<KX^
b:samstag	GJDJh<
b:sans	S6bJc%
b:sarà	%QS;Ka
b:sat	C;==iF
b:saturday	_I;?aA
b:sauf	M@Re9/
b:save	9H@LEl
b:saver	7HfHA>
b:saving	@^DD:[
b:saw	6H4KDs
b:say	QcKVX0
b:says	a5U>U?
b:scade	b7h>:"
b:scadenza	aXVQ,0
b:scaduta	A=AIHi
b:scaduto	>G:HW_
b:scaffold	5D<G7q
b:scala	?D6IUa
b:scan	2A0?aW
b:schedul	Qf0?/B
b:schedule	a4:Fe=
b:scheme	3COB5l
b:schon	UA=CD[
b:school	==YIA]
b:schreiben	EL5b7]
b:schriftlich	IMOWT:
b:schrijven	Mu0564
b:scout	NJKL=]
b:screen	6FRDZU
b:scritto	9E<GPa
b:scuolabu	VGaMHB
b:seal	6EaIDN
b:search	>I;J=k
b:season	E8[YDN
b:seat	nG6?Y<
b:second	~:,C%;
b:seconda	V51C8^
b:secretary	NEG]];
b:security	ADWH<W
b:see	g<WD6F
b:seed	OD@EE]
b:seen	LH9D7i
b:seguir	9JbV>:
b:seguro	O:7M9c
b:seis	EFd@BH
b:seit	>A3C?~
b:sell	1GKW7a
b:seller	CI<G;e
b:semana	EJ?J?g
b:semester	TL5YWM
b:semestrale	U=:DXO
b:senior	[EaH8G
b:sent	?A1EIt
b:senza	=JHLaC
b:sera	"hO4"_
b:seront	X7TC6R
b:serv	3F/b2l
b:servic	1DP@Jb
b:service	F2aEJR
b:servicio	4@X9;Z
b:será	4[S;IU
b:session	P?HBaJ
b:set	c/4;5Y
b:settl	WA5@+a
b:settle	~A)9".
b:settlement	vC9D;/
b:setzen	oA?FD3
b:seven	aDHK>R
b:shall	DRX3;X
b:shar	9@.DXn
b:share	QQME6T
b:she	(ITQHa
b:shed	3BdIGV
b:sheet	AL=DdJ
b:shift	MJXJ:N
b:ship	[98IAP
b:shop	Q9^8+U
b:short	<MSLC_
b:should	L>@.P^
b:shout	:I:YbB
b:show	QP=GK^
b:shown	:=2=Zl
b:shut	W>MCCS
b:si	a<ORZ6
b:sich	/AWGZV
b:side	6I7H6u
b:sie	aH@RXF
b:sig	;ICKKl
b:sign	A=JMZX
b:signature	-@UA:]
b:signé	6D^=KQ
b:since	)DCELw
b:sind	N<>FWY
b:sing	=LEKAh
b:singapore	4G;K_O
b:sit	^M8H6]
b:site	aGfI86
b:six	H<?5kI
b:skip	ECKb;U
b:skonto	fNLNM;
b:slip	MFbRa"
b:slot	1G5F]^
b:small	=J8M@s
b:sms	AHCa;R
b:snow	OK;M<a
b:so	eF[LE7
b:socio	W?.>aV
b:sofa	LH=NFd
b:soin	FLCMJe
b:soit	v>S:L"
b:sola	7mBGF7
b:sold	,F.B0~
b:solicitor	/B9G:r
b:solicitud	5EVK/a
b:solo	:IJ<bJ
b:someth	6KaFJX
b:somit	GGaGAI
b:somme	WF<<9V
b:son	aH_7(C
b:sono	O^>G@J
b:sont	OA:@aR
b:sorry	XF6G8V
b:sort	aJ8E4Y
b:souscrit	LJBKHc
b:special	6I0HYe
b:speed	MM=JE_
b:spend	*ChAJL
b:spent	WAhG25
b:splatnosti	cF@C?A
b:split	gHAM]4
b:sport	KGDE:b
b:sportello	9DZZ1[
b:spot	PMaK@P
b:spread	g@CBTA
b:spring	R<;AAa
b:spätesten	O9>f<I
b:square	KLDK=a
b:staat	6LEK<j
b:staff	2A>AGm
b:stage	gKILG;
b:stair	DLHNaE
b:stall	4JRHC_
b:stamp	^>aB98
b:stand	M6O8LY
b:standard	?GQEDZ
b:start	O>>>Jb
b:stata	D=8LCo
b:state	LDTG?U
b:statement	1C3IL~
b:station	2H;CSk
b:stationnement	8B[H:Q
b:statu	6IbJDK
b:stay	LNX;0V
b:step	VF9H^G
b:sticker	:9jF8G
b:stitch	0A<H=q
b:stop	N;_[F?
b:stopp	-:T?;b
b:stoppen	CCDg8F
b:stopt	B?gN;<
b:stor	>IXK@[
b:storage	>@gAU@
b:store	EHZFa@
b:street	(DDFQg
b:strike	7F4JCt
b:string	7HVH_E
b:strom	;M=LCk
b:student	<<[B.a
b:studio	PP]H+K
b:study	KNdME>
b:su	HTV?KM
b:sua	N=R6@a
b:submit	<K@BcK
b:submitt	IG6C^M
b:subs	aFXD;C
b:subscription	C[iL-@
b:such	TK;H?^
b:suite	8B9K>s
b:sul	8F;?;o
b:sulla	<d4<NQ
b:sum	kU@D0@
b:summary	7E7KKo
b:summe	T=HFEV
b:summer	P@+H_X
b:summon	;L7JcM
b:sun	9A2E_M
b:sunday	Y9%IbI
b:suo	1MdJOH
b:supper	4E:HQk
b:supplier	JK<G9a
b:supply	5F5I9v
b:support	@GeI=A
b:sur	KSM@^F
b:surcharge	cH:J:E
b:sure	kK@H5;
b:surgery	WI8H0b
b:swap	SG<J]E
b:sweep	6Cd?:L
b:swept	>H=LGj
b:swim	DMRI?W
b:switch	"2LiPP
b:system	@HEKY[
b:t	L7T[IK
b:ta	8XYFYB
b:tab	gJFMB;
b:table	IF4B^P
b:tablet	>FaK^9
b:tag	'aTVa=
b:tagen	WK2F@]
b:take	dS=9GH
b:taken	Lc>?<U
b:taking	]<7IaG
b:talk	2GSF=f
b:tank	ZCbDO8
b:tap	XI@KRL
b:tard	V?LURF
b:tardar	[;7_7C
b:tarde	X9Pa:7
b:tardi	WC>a@D
b:tarif	KP?;8d
b:tarifa	HD8FHi
b:tariff	9@hH@C
b:tarihi	dC7F=C
b:tarjeta	D^ZJ/C
b:tarn	;IAMaH
b:tax	X@U96Q
b:taxi	LG[I8O
b:tb	<H^JIY
b:te	]C7Q;W
b:tea	DG:H^S
b:teacher	8JIDS]
b:team	NCF@aL
b:technician	;J=JSZ
b:technicien	CE7HcH
b:tecnico	A@>EaH
b:tegen	dPQ<Q?
b:teilen	S@ITYE
b:telefonata	CVWR@@
b:telephone	MC8C=^
b:tell	"N7ah;
b:tempo	]D7A>X
b:temporary	1JaD9O
b:ten	I+XY<R
b:tenancy	7A[E>S
b:tenant	8??7a_
b:tenth	hA9F:B
b:term	Q@f@3K
b:terme	A@sG</
b:termijn	NOaG?K
b:termin	k8=8<G
b:termina	L4_5QH
b:terminan	>VaHD=
b:terminat	5ApD6=
b:terminate	>Dha9>
b:termine	H0cZH:
b:terrace	?I>L[P
b:terug	:DA@aR
b:teruggaaf	2HMMNn
b:tessera	>H_IFM
b:test	%=E=Qg
b:tetanu	@KZI>]
b:text	.EQ=aJ
b:thank	S><H?^
b:that's	fR];G1
b:their	HC+JaX
b:them	O8YROF
b:then	J,BVQa
b:there	<=O@Di
b:there's	FA9J<h
b:therefore	b<TICD
b:these	a:^JB9
b:they	@=i?L>
b:they'll	6FOKn0
b:they're	cFTJa6
b:thing	9ZMEd?
b:think	=L=?p<
b:third	mE0ET8
b:thirty	]FaJ9<
b:this	TUK@KS
b:those	e?S<F@
b:three	c4K<0P
b:through	H.mJ7E
b:thru	28e@6L
b:thu	>E9CaR
b:thur	G>O?PT
b:thursday	X;CUaB
b:ti	LZ?;b?
b:ticket	3<X8eK
b:tien	5a_X3:
b:tiendra	GC;KDd
b:tiene	W<IaNJ
b:tient	;K:?Aj
b:til	;JaKAX
b:tiling	JB;NJ[
b:till	J=[85W
b:time	iC;NDJ
b:timetable	8I5E?q
b:tin	YLJK^:
b:tip	@JPJ?Z
b:title	;J8I3z
b:titre	@DQG:[
b:today	MDWB6X
b:todo	YB<9<]
b:together	USbL<9
b:told	9I3VMo
b:toll	<[OCVO
b:ton	>A>HCj
b:too	MA9GaO
b:took	1EVH:f
b:top	PcF=/M
b:tope	dB8Q>G
b:tot	18QLJ_
b:totale	QZ?GJD
b:tour	/F1F6y
b:toute	6GH6.m
b:toward	-IWAdK
b:town	JB9IAf
b:trade	?F[C9Q
b:traer	aF??]7
b:train	:C^A+[
b:tram	<KOKG[
b:tran	:KBMHh
b:tranche	b?9C>H
b:transaction	DB:H:i
b:transfer	J=[DBY
b:transferr	:BANKi
b:travaux	WE@K:X
b:travel	;Ag@LL
b:tre	V<h>O>
b:treasurer	aALE3I
b:treat	0HKE=i
b:treatment	7EMC]R
b:tree	:A<HZa
b:tres	dAIJGE
b:trial	S=RD:T
b:tried	;FKNKj
b:trimestre	O8M>TQ
b:trip	6@_A>S
b:truck	;I8H?k
b:trust	MJaL?H
b:truste	aMFM<N
b:try	b54F9N
b:tu	HZb5ED
b:tue	7E7HfF
b:tues	eD6FVA
b:tuesday	I2DRaS
b:tuition	nHEJ=7
b:tun	>cV?W<
b:tuo	8PV>QN
b:turn	[?U_/D
b:tussen	;C9I5u
b:tv	DJ8I?m
b:twee	cWJEA<
b:tweede	UU<C/_
b:type	8B<JFp
b:tyre	>JLKA_
b:término	EGjG>=
b:u	V=JPUI
b:uhr	9@QB<c
b:uit	58[>XJ
b:uiterlijk	Y.?Xa1
b:uiterste	^:8a@>
b:ultimo	SQ:A9]
b:um	aF<aK/
b:un	S>LcS7
b:una	]QNa*D
b:under	WLR[*H
b:une	0[W?DS
b:union	AFRJIa
b:unit	7;a?JU
b:university	8GaL>L
b:unles	dN6{I"
b:unpaid	d4:A3J
b:uns	1QW[a&
b:unser	=<R6ZU
b:unsere	:E7FSe
b:unserer	TJW<3[
b:untersuchung	@MFLIe
b:until	?>bEAV
b:updat	6C[B@Z
b:update	L;+CV[
b:upi	GLBKDb
b:upload	/J4CvA
b:upon	aLYMJ>
b:upto	aBaE76
b:ur	C@lB9G
b:us	L>J_[@
b:usage	EM@LEb
b:usd	U?RE;R
b:use	=8n,HH
b:used	"@j>(a
b:using	8GaD<V
b:uso	?HOCE^
b:usted	l42DKO
b:usual	a7AMFT
b:utrecht	EI9KDj
b:uur	HLGLh8
b:uw	5%aGZQ
b:v	K?=CSa
b:va	E3XP^?
b:vacacion	BM9G;k
b:vaccination	4DVCk8
b:valable	:D_=GJ
b:vale	(Ad6YE
b:valid	6AX@CY
b:valida	]YFE=G
b:validity	<=d?KC
b:valido	GMfFF;
b:valuation	4F7I_Q
b:value	3>KC^a
b:valuta	4B@=Fr
b:van	KKZ;KR
b:vanaf	1HN<7g
b:vast	:?LSXR
b:vat	Pa4GDJ
b:vehicle	7?mFK<
b:vence	g3g?3/
b:vencimento	PZ6DIK
b:vencimiento	aIg=1-
b:vendredi	E<SYQI
b:vente	ILGMCc
b:verliert	JIaKI>
b:verloopt	?>YD>Q
b:verlängert	>IdLAB
b:verrà	9hHDW1
b:vers	<<=IW^
b:versare	kILML6
b:versato	I@@?>a
b:versement	M5R@:a
b:verser	nA?FF6
b:versicherungsteuer	ALJOOa
b:version	@?IE;f
b:versé	6=AGEl
b:vertrag	I>PDIZ
b:vertragsbeginn	CA1;Gs
b:vertragsende	;<]]9>
b:vervaldatum	j?<JCB
b:vervalt	:@bI?E
b:verwachten	b?IM^6
b:very	XG8Hb6
b:verzeker	SBHK<Z
b:vi	?B3G6z
b:via	Q7G@/c
b:viene	:SR>_F
b:vier	KFUZG@
b:viern	aH5aN;
b:view	;KBLV_
b:vigencia	XAc?7@
b:vigor	=DZF=R
b:vigore	MJDMHc
b:vigueur	AJVJ?Z
b:village	6IaJa?
b:vindt	>a?IDO
b:virement	46>BBu
b:visa	QPB>2_
b:visit	<@RBLb
b:visita	?EFC^M
b:void	7BjEPG
b:volgende	PQ8Aa@
b:voluntario	aK;JFE
b:vom	5F?CGz
b:von	QF[F:S
b:voorwaarden	EH:K=j
b:vor	]@DF0S
b:voraussichtlich	6E^J@R
b:vorauszahlungen	w>GGF+
b:vos	GdQ<WB
b:vote	%H6>oZ
b:votre	8TaNJM
b:voucher	2H8GPn
b:vous	J=)OZc
b:vrijdag	^?MCY?
b:vuole	;JYd=9
b:válida	:D^@@L
b:vóór	N0EPe@
b:w	E@TDbC
b:wage	T3>FSP
b:wait	TF>BGa
b:walk	5JVH6Y
b:wallet	a>DB>Y
b:want	d<?GU;
b:war	SD4DTW
b:ward	;I9L>q
b:warehouse	CMHNGc
b:warranty	1@fB0F
b:wartung	>A_HTD
b:was	#D.GB~
b:wash	>HQK:c
b:wasser	Z99G>^
b:waste	I=DJAd
b:watch	/ZP=5]
b:water	TRP?>R
b:wattle	FM=KBf
b:way	4_3>T_
b:we	ZU5N8[
b:we'd	ZH3TLN
b:we'll	Se->HN
b:we've	D9[JMQ
b:web	LI=QaB
b:website	D>fES>
b:wed	X=/?d@
b:wedd	PE7GOZ
b:wednesday	N>)H_Q
b:weds	XEDL^?
b:weekend	5F1=4w
b:wegen	@G?LHj
b:weight	@KFLDe
b:weiter	LbU9DC
b:wel	7@aS1M
b:welcome	9J/Fa^
b:well	;ZYHIN
b:wenn	b?Ja<2
b:went	7=1L?v
b:wer	NPH4M]
b:werden	La*8*P
b:were	=E8H5x
b:wet	>E=J6o
b:weten	<GPUSE
b:what	Np1<^4
b:what's	gD>HO:
b:when	xQ,;F>
b:where	@MdK<L
b:while	=LSJDX
b:whitlock	<E@NIk
b:whole	QHPU:U
b:whose	oKCI@1
b:wi	EKBLGb
b:wie	TTKZ?C
b:wij	gBBJQA
b:wil	XH9a=?
b:will	<ZU=;a
b:wilt	VMFGa>
b:wind	<I]JBM
b:window	LBQF6Y
b:windscreen	UJhMA7
b:winter	U>9CRV
b:wiped	9B_LBJ
b:wir	JhNIGA
b:wird	JiD6"M
b:wish	WLa]H0
b:with	aJU@SD
b:withdraw	C81Fq;
b:withdrawal	e[4B]3
b:withdrawn	B?^KBQ
b:withhold	INXL9X
b:within	KA2?M_
b:without	V95@eN
b:witnes	=LBMEe
b:woche	_K=ICM
b:wochen	cFcT;(
b:wohnung	>JVLFX
b:won	>LFNFi
b:won't	F8S:(a
b:wordt	[U)a@T
b:work	/@_=8c
b:workshop	<K?L@i
b:would	h>:9JK
b:writ	8KCac7
b:write	.I6eY>
b:written	F=AaGV
b:wrong	3M=FmL
b:wrote	8I9K@t
b:wurde	1;M>3m
b:x	7ATH9_
b:xx	PVIH@P
b:y	;SRQWJ
b:yard	=J7MUj
b:year	PDWO:N
b:year's	>NHCVZ
b:yearly	GRLQ5Z
b:yellow	9MaE[@
b:yes	>J5DFk
b:yet	>JOZ=T
b:york	fENOL<
b:you'd	]E5VJG
b:you'll	/?[8+n
b:you're	a:X/]6
b:your	CIkENK
b:yourself	aH9C^7
b:yr	KPhBT5
b:z	PGIJ?V
b:za	?A5>fL
b:zaal	NNGNaD
b:zahlbar	d;.>4K
b:zahlen	VC?A;Y
b:zahlung	WB7><Y
b:zaterdag	:A?BcH
b:zeg	BF;e7R
b:zeggen	PG8]=J
b:zeitraum	S=1FBg
b:zelf	QHX?YE
b:zero	YJbMH8
b:zes	C@6H;o
b:ziehen	Nj<BA2
b:zijn	T7&Y[N
b:zinsen	:LDAFi
b:zit	>F_<XA
b:zo	OEG=XV
b:zondag	<E;Xk3
b:zone	BF^E4V
b:zu	i>/G.S
b:zum	F=SKRU
b:zur	=@4@Ra
b:zwar	T@MR9R
b:zwei	e>F@1Q
b:zwischen	JM?GDj
b:zähler	BHBK@j
b:zählerstand	GL=E^V
b:{x}	NGaDLP
b:¤	d]9F<S
b:ª	Y63@UO
b:º	La*A[C
b:à	]>RAe4
b:ça	hGYEA6
b:è	[Ba7[=
b:échue	I:FIFc
b:échéance	YS]=<<
b:écrivez	?IYWN6
b:édité	CGCMCi
b:émis	@JDNAh
b:énergie	FGBIEf
b:était	5F9EDp
b:été	:50D:}
b:één	cFaLB7
b:être	CDDHhF
b:última	6@Q77e
b:último	VJSY6J
b:über	8PM?:d
b:überweisen	U9:74a
b:überweisung	JC8A9a
b:übrigen	7=K<VZ
b:जन	CLKMKa
b:त	dHBIE@
b:थ	dHCIE?
b:द	ZD?G?M
b:म	CLKMKa
bb:# #	IGKG;e
bb:# %	NASB/[
bb:# .	WaQGR<
bb:# :	PRqOH1
bb:# a	OYa:-B
bb:# abc	;GaJDJ
bb:# al	%9"9jM
bb:# am	P8bAY:
bb:# and	XR@FJO
bb:# ante	dJ6K7D
bb:# are	NKgK>9
bb:# au	=J:HAj
bb:# b	"@a@WH
bb:# back	<G=A/q
bb:# becom	eNNOM=
bb:# before	^E%AVL
bb:# bill	0K^KLM
bb:# bis	5K4EOo
bb:# by	vH3L8;
bb:# cad	DHKMNa
bb:# can	RMcKI6
bb:# cash	>GMNNd
bb:# charg	/5BJMu
bb:# come	VX6KJH
bb:# con	U>;KJ[
bb:# credit	;IGNLi
bb:# dagteken	EMIOLa
bb:# das	DIhFG=
bb:# date	9H5JCy
bb:# dated	8NMNMi
bb:# datum	=NKMDj
bb:# days	_>[IF?
bb:# de	JIAA:c
bb:# del	(DX_)a
bb:# delinquent	dEKON>
bb:# di	;H@IbG
bb:# dollar	iK0G3K
bb:# du	BMDMMc
bb:# due	VA?HXL
bb:# e	d/4CSD
bb:# el	<hALBB
bb:# en	J@J67g
bb:# ends	AMlLL8
bb:# entro	lDHIG7
bb:# er	ZU;EDF
bb:# eur	nM)A-B
bb:# euro	Va2:#X
bb:# expir	8HfLLA
bb:# first	9GNLM]
bb:# for	WBI@/W
bb:# from	S_K=;C
bb:# gb	BIbKCC
bb:# goes	Ga0JFU
bb:# h	[HRJ.P
bb:# has	]J5G9O
bb:# hrs	?IXJ]F
bb:# if	[I@S3P
bb:# in	FT1GT[
bb:# is	~I<E42
bb:# issu	:LTMFc
bb:# kg	VC9H?W
bb:# km	>LDNDk
bb:# kr	aH?KBI
bb:# ksh	jH=ML8
bb:# kwh	>J@MHg
bb:# kč	dFAJG>
bb:# last	QG0HbF
bb:# leav	]YaEH/
bb:# m	;]PI[C
bb:# maanden	6RkGA7
bb:# mese	93tBF3
bb:# mesi	CCM9?c
bb:# mois	=@a?Y?
bb:# monate	=HiWD3
bb:# month	?.oB6F
bb:# must	aH;V/N
bb:# nd	L^CG<P
bb:# niet	ZKD=IK
bb:# no	ZG;=@Z
bb:# of	MTLE7U
bb:# off	XE3JBX
bb:# on	_h>EF:
bb:# op	P=7?EY
bb:# order	=KCOIi
bb:# p	BDbE8L
bb:# paid	=A4KHl
bb:# parte	@aEMKF
bb:# payment	o@LNK4
bb:# per	V4RH?S
bb:# q	@NFOJf
bb:# r	<JTMIT
bb:# reach	@FSHDa
bb:# receiv	5ILMJp
bb:# reduc	cNOOO>
bb:# reward	>JeNN<
bb:# s	SA1FVR
bb:# sat	SF@N:Z
bb:# shall	ACCIIf
bb:# should	BI?LWZ
bb:# so	G_TE6K
bb:# st	TX:HaA
bb:# stand	MN8NEb
bb:# start	aHaNI;
bb:# tb	@M^NNS
bb:# th	FX*IL]
bb:# that	6GJNHn
bb:# the	Q?OKaH
bb:# this	:IDLHh
bb:# through	aI6H@H
bb:# till	4I<MHq
bb:# to	sC"DFG
bb:# uhr	>ETG.b
bb:# uiterlijk	mJKLK5
bb:# until	=G7MEj
bb:# up	lMBLC5
bb:# vence	cD>NJD
bb:# vom	DLFNLc
bb:# was	J9:MGd
bb:# week	OFOHbA
bb:# which	JX=J?Y
bb:# will	ORHE<U
bb:# wird	9Y^MIC
bb:# within	ALCMCc
bb:# x	@CUKFU
bb:# y	>[JF=U
bb:# year	">b?2U
bb:# your	?LbNLA
bb:# {x}	M3pE7A
bb:# ¤	ZX==6T
bb:# ª	R9AGVS
bb:# º	Qa.Ba9
bb:% by	fNMOK<
bb:% off	AF9JAl
bb:. bis	8I2K]_
bb:. by	WM?N_7
bb:. date	>LBNGj
bb:. on	SHdK7@
bb:. {x}	PHQL?S
bb:. ¤	[a<HBD
bb:: #	RHUL3R
bb:: between	GKGNcB
bb:: dal	?F9E_P
bb:: de	W@9@Ia
bb:: del	ZDJD:R
bb:: der	>@KA<f
bb:: desde	aG7IBO
bb:: die	aIbE89
bb:: du	>EUI3W
bb:: due	rJDNV)
bb:: el	4h?E9L
bb:: from	?I_KDH
bb:: il	FDWFl1
bb:: in	UEaMCA
bb:: invoice	4NNOJn
bb:: it	BOiMH7
bb:: la	]UQH;F
bb:: last	7FQHCi
bb:: mr	EMEN<j
bb:: no	GI:A3k
bb:: on	:E:MHp
bb:: r	jGJOK8
bb:: saturday	8H?JZR
bb:: the	K^?C)[
bb:: thursday	=L@KaL
bb:: vendredi	BI?^LM
bb:: we	@XJH;^
bb:: you	hD];-9
bb:: your	e;fCI/
bb:: {x}	D<lBHH
bb:: ¤	dA9E=J
bb:: à	;H6WaM
bb:; #	dIAM<A
bb:; it	NCBACb
bb:; the	Z<_E3E
bb:; we	QA9]9V
bb:; your	EJ>L]Q
bb:a #	@JkAT8
bb:a c	b?@MCC
bb:a card	nHDA7H
bb:a check	iI:;/N
bb:a cheque	lGCF5?
bb:a copy	;MXJj3
bb:a head	dI>KJF
bb:a la	ISLR7Z
bb:a m	;H^F:N
bb:a member	ULaE?B
bb:a más	[;7_7C
bb:a new	J9^>5P
bb:a pagar	kIIFG6
bb:a payment	o>FJF7
bb:a su	>bWJFA
bb:a tu	A]9JaO
bb:a week	cCILJ@
bb:a {x}	VFJW@M
bb:a ¤	T8IML[
bb:a été	@62D@v
bb:aan m	2HMMNn
bb:ab :	0lXIA9
bb:ab am	aJNMN:
bb:ab dem	965DDx
bb:abc #	;GaJDJ
bb:able to	UL]E9F
bb:abo bis	LNg4KE
bb:abo läuft	LNbGM>
bb:abonnement est	@@a:GY
bb:abonnement se	KJcCL?
bb:about our	CLBHbA
bb:about the	7KCJaW
bb:abrechnungszeitraum :	DL?LFh
bb:abrechnungszeitraum {x}	GNBKMa
bb:abzug bis	eMJJG>
bb:acaba el	W?mA7+
bb:accept it	UN:Ig6
bb:account #	@@JNMg
bb:account :	/=9IYm
bb:account and	:gCMJB
bb:account are	5JKK^V
bb:account before	VJ@]6U
bb:account by	W8SQ"W
bb:account for	M?;J?d
bb:account number	aMKOIA
bb:account on	VU-Q?N
bb:account to	aC<HAK
bb:account up	aNALDM
bb:ach deposit	;LOOPf
bb:actual read	HLFNGe
bb:advance charge	DLMNNa
bb:af op	6_a=7A
bb:again by	?I@LOc
bb:again from	IMIM=k
bb:again on	WERF%R
bb:agreement come	LNiLK8
bb:agreement dated	HM;IKe
bb:agreement is	DLJKIa
bb:agreement sign	;K=LHj
bb:agreement you	2KWLGa
bb:aid certificate	KN@NaU
bb:al più	WC>a@D
bb:also bis	aJVP@6
bb:am :	9;hI*M
bb:am samstag	GJDJh<
bb:am {x}	dL.Ba?
bb:an die	[E?KYG
bb:an end	<JVJDP
bb:and #	8G5NAq
bb:and a	7I7IMh
bb:and come	YGaL>D
bb:and content	DL6LHl
bb:and ending	?LjNL8
bb:and ends	HMaNLC
bb:and is	m>PJZ*
bb:and it	VKKJ:T
bb:and no	jMW>>/
bb:and on	eDOLG;
bb:and pay	aH:K=I
bb:and reopen	FMGOGd
bb:and runs	JMmNK5
bb:and send	6M;Js-
bb:and should	KK9K7j
bb:and the	Y6aDZ6
bb:and we'll	N97MaO
bb:and will	%<W>;h
bb:and you	[KQJ8I
bb:and your	OY>IRW
bb:and ¤	dCULJ:
bb:annual meet	7HEK+x
bb:another #	@JXI<[
bb:ante del	U/IVf7
bb:any day	LI9H0i
bb:any time	XH:^FJ
bb:anzahlung #	OKIH?Y
bb:appear on	<MHMDg
bb:appli until	>LgJ@>
bb:apply from	JL@NIe
bb:appointment is	MMFNg8
bb:apr jun	lGIHD5
bb:aprè le	@EgV@1
bb:are #	eMFNHA
bb:are clos	;L<LFq
bb:are due	[F5J[@
bb:are in	@LIK2f
bb:are on	1KPHaI
bb:are to	AM?JP_
bb:are up	NLoNG/
bb:arriv by	OK@FJX
bb:arriv on	5I;MHs
bb:arrive by	MD,=N]
bb:arrive à	=GaHCI
bb:art .	<FYDaA
bb:as a	GItGY)
bb:as at	9G2KFq
bb:as follow	6JJOMk
bb:as from	;=]KKJ
bb:as of	+D?JH~
bb:as on	@K8NIm
bb:as you	SI^F=G
bb:ask for	KG;E^O
bb:asked for	W@2E5W
bb:at #	YAmEW0
bb:at :	HNHODd
bb:at any	XJ5CaB
bb:at least	?GWCMW
bb:at mine	?LGLe?
bb:at noon	^HXK4D
bb:at our	1LXHQ_
bb:at the	iSA>T9
bb:at your	R?FE?_
bb:au plus	V?JURG
bb:auction on	;MEOCi
bb:auf den	;DaX>E
bb:auf ihr	4DAAIm
bb:aura lieu	@d@HW>
bb:aus :	9FBJLk
bb:aus den	KI7JIh
bb:auszug aus	LL>KJc
bb:automatically on	Z9I9IU
bb:autopay schedul	6n?GE5
bb:avant le	I1GWZI
bb:avez jusqu'au	aI6L^/
bb:away on	OAaIGB
bb:b #	KDWHe6
bb:b .	<HhK?=
bb:b f	8FBMKl
bb:baby is	8JCM4o
bb:back at	7JXH^A
bb:back by	<F(OWa
bb:back for	PLaI9G
bb:back from	VN@KWI
bb:back in	YJJFa;
bb:back on	]<PCNB
bb:back the	GM7DeI
bb:back to	9HABdQ
bb:back with	NM;M]K
bb:balance #	P:?JD]
bb:balance as	?HHOOh
bb:balance at	:LGMLj
bb:balance by	]<KMIQ
bb:balance due	mJJMF3
bb:balance on	+UBMJe
bb:balance ¤	a=KNLG
bb:banco el	Wf<GA6
bb:bank account	3VTNUQ
bb:bank by	RD?FKV
bb:bank holiday	aB>LCG
bb:bank on	]^5J@<
bb:bank transfer	=HEKDg
bb:bank will	t;:MI/
bb:basta una	D:YXA@
bb:be able	UL]E9F
bb:be added	EX:ME]
bb:be back	KH2IOb
bb:be bill	mN>MM/
bb:be cancell	?JiIL9
bb:be charg	Yr"GD3
bb:be clear	nLCJC4
bb:be clos	9FELFd
bb:be collect	.V:J6b
bb:be credit	T?;ME]
bb:be debit	_U<LE@
bb:be finish	:KBL>g
bb:be given	hNGMD:
bb:be grateful	kMLLE6
bb:be hand	;F:EiT
bb:be held	:KHN]M
bb:be here	aMAN@L
bb:be in	[?L=&a
bb:be lodg	Z@4Hb4
bb:be made	TE?DNS
bb:be mail	:K:E>o
bb:be off	5GWF:b
bb:be on	:68HmG
bb:be out	3HaJ5T
bb:be paid	mF"I?J
bb:be post	CL@OHg
bb:be put	O@aHZ@
bb:be ready	AH?N]O
bb:be receiv	eK<BP>
bb:be releas	@IFOIe
bb:be renew	7B]?AR
bb:be replac	?NbK:R
bb:be return	:MEJaM
bb:be seen	VMEL=]
bb:be sent	FE?IVZ
bb:be settl	dK6I8H
bb:be shut	>L9MIl
bb:be spent	2KiK:A
bb:be taken	Jj7GKG
bb:be test	LNBOIa
bb:be there	QHKK9a
bb:be used	1FiD2G
bb:be with	FD%[Ia
bb:because you	?F8MCf
bb:bedrag staat	:CLJKh
bb:bedrag uiterlijk	eKIGF8
bb:bedrag van	[6MMML
bb:been on	KN9NIk
bb:been paid	KNZH^:
bb:been receiv	iNJ]@.
bb:before i	dLLLJ<
bb:before it	9LFZ=b
bb:before midnight	AKNLDb
bb:before the	mE1Z"D
bb:before we	aD<aMA
bb:before you	qH3I6:
bb:before your	fIEa74
bb:before {x}	SK=@FY
bb:began on	DH7KCm
bb:begin :	JJAKAh
bb:begin on	4CLIhD
bb:beginn balance	?MOOPc
bb:beginnt am	CIAIFd
bb:bei zahlung	aOMNN>
bb:beitrag #	6RILMf
bb:betrag dankend	EAKMLa
bb:betrag von	5kMMNC
bb:between {x}	=GPLPa
bb:bezahlt am	:HLMNf
bb:bij ons	WJRS5T
bb:bill :	MZ?MFN
bb:bill by	^LDH<I
bb:bill no	=NLOOe
bb:bill period	0CGHGj
bb:bill to	lN<LG6
bb:birth :	KNJNMa
bb:birth date	JMFNJc
bb:bis #	0H,F7z
bb:bis :	YIa<8D
bb:bis einschließlich	LID]S?
bb:bis freitag	aMFT=E
bb:bis spätesten	NFTM7R
bb:bis zum	P?=YZO
bb:bis {x}	eF<]BA
bb:bitte bis	Q@MYV'
bb:bitte zahlen	jMJG@6
bb:bitte überweisen	bMJKI?
bb:bitten um	FKB@d>
bb:bloccato fino	@E7GEo
bb:blood test	GN?Mc?
bb:board meet	JMKN8i
bb:bond matur	BJYK@O
bb:book #	BM@O>q
bb:book :	@K=M;j
bb:book before	.L?J0|
bb:book by	"IfA;a
bb:book for	KB,IaP
bb:book on	rI5L83
bb:bought on	EFDOOd
bb:box #	2EUE>Z
bb:bring a	SJAG:a
bb:bring it	<JFM[Y
bb:bring this	OL<I8i
bb:buchen den	ZSNNN@
bb:buchen ihn	;cNMNC
bb:buchen wir	[aCHI2
bb:but only	AMbIZ;
bb:by #	KB]?b5
bb:by :	^BNT?M
bb:by bank	CJGLEb
bb:by card	==AKIj
bb:by close	aJ6GFO
bb:by direct	5_GJ@R
bb:by fri	^L@DT=
bb:by our	bL?J?F
bb:by paying	sKCF?-
bb:by sat	lNIJ=5
bb:by the	[9WT<I
bb:by us	6ATB7b
bb:by you	wE6G3/
bb:by your	7JHNGl
bb:by {x}	KD"NDh
bb:c #	_?UK;C
bb:cad account	DHKMNa
bb:caduca el	49aB;K
bb:call for	cZ]D:5
bb:call on	UF5JXU
bb:call us	KHR[W+
bb:came on	CNGOMb
bb:can ask	:NAH_P
bb:can be	8<Y<=a
bb:can do	4H7BMe
bb:can hold	bL8I5R
bb:can still	@IXMKO
bb:can you	ZLa=S,
bb:can't be	;HsL;/
bb:cancel by	9I6ba3
bb:cancel your	?JGHMa
bb:cancele ante	FMAaGD
bb:cancellation until	BG93]O
bb:car park	JMAM7g
bb:card #	WJ/KIa
bb:card again	e57KHQ
bb:card by	Z4#=FZ
bb:card in	38GKJj
bb:card on	aK,BDN
bb:card valid	KKgMJ9
bb:card you	=EQK^M
bb:carri on	ZFDG7Y
bb:carte de	?C]H>X
bb:cease to	9JtL<-
bb:certificate is	FMZK=K
bb:certificate valid	MNeNM7
bb:cette somme	a8@D=L
bb:chang on	[IXMF@
bb:change your	8EaCe0
bb:charg for	=KGLLd
bb:charg from	GEELNd
bb:charg on	Te8EG7
bb:charg to	Ha-IKM
bb:charge :	a<<H@P
bb:charge for	^B6I?Q
bb:charge of	9=:DAq
bb:charge {x}	8A>MLq
bb:che la	FE7Ij;
bb:check by	qL<C;.
bb:check date	;LCNIj
bb:check in	JF5LYP
bb:check on	bF7MEF
bb:check out	.CQK=[
bb:check up	7I:LUe
bb:check will	9KCGDj
bb:check ¤	AKKOOa
bb:chiuso dal	MMGLLa
bb:chèque n	>MOPOc
bb:cierra por	EK9H<n
bb:claim of	EMKPLa
bb:class start	IMDNIe
bb:clear by	{J:G1,
bb:clear it	VOEMY=
bb:clear on	9JENHm
bb:clear the	SM?G]E
bb:clos :	6I?N>n
bb:clos balance	;EELLl
bb:clos for	JH8H/o
bb:clos from	<M<MFr
bb:clos on	49kCHG
bb:clos to	YM1L=c
bb:clos {x}	DN;MCn
bb:close of	[EXC9D
bb:close on	8DYXa:
bb:collect :	;BCL<p
bb:collect from	@9<LFj
bb:collect it	D=FMcX
bb:collect on	Dm>K<<
bb:collect the	]FILZ@
bb:collect your	6=BK]]
bb:collect ¤	FeAMLE
bb:come and	4HSKCf
bb:come back	WJOL;O
bb:come by	dH=?-[
bb:come down	[J8KFP
bb:come in	]H<[6M
bb:come off	KUp@76
bb:come on	"5)E_a
bb:come out	YP4J>Q
bb:come to	?C_EUE
bb:coming up	jDYK>4
bb:commenc on	<JGMJ_
bb:commenc {x}	BLjNM5
bb:commence on	;K9GHn
bb:como muy	Q<R];<
bb:compter du	>COH=f
bb:con la	@APC0k
bb:conclud on	=IlJE7
bb:confidentiality agreement	KNDNNa
bb:confirm that	<MDMCg
bb:confirm your	=L<MKd
bb:constaté le	;LIL?j
bb:conto il	DkDJG5
bb:contract eindigt	NNgJN9
bb:contract ends	MMO?MU
bb:contract period	MNaKMB
bb:contract runs	LN?KKc
bb:contract with	;KO>HX
bb:contrato vence	MN]LO?
bb:contratto scade	OOaLMD
bb:cosa importo	TbFEF3
bb:could you	mK=C7@
bb:council on	DL@OLb
bb:court jusqu'au	>Jm>8=
bb:court on	7I0JaT
bb:cover :	>GRIET
bb:cover from	EI9KJj
bb:cover on	TNaKG>
bb:cover you	DN=IFf
bb:credit card	WG:LJR
bb:credit on	;GCNKl
bb:credit to	[D:K:W
bb:crown court	DM9MZO
bb:cs #	CMINJf
bb:cuenta de	:eAC?T
bb:cuota #	lV?KH3
bb:current account	G>HLLd
bb:current month	@GCLMf
bb:current term	LMpML.
bb:cut off	kE:I>=
bb:d #	;FZHDO
bb:d o	EL3LHo
bb:d'ici au	c?QVO,
bb:d'ici le	WA7QSN
bb:dagteken :	AKDNGh
bb:dal {x}	:C_?+V
bb:dankend erhalten	DAJMLb
bb:das geld	iM/,AK
bb:das jahr	h=EIK=
bb:dat het	eD?<CD
bb:dat uiterlijk	:H<a>S
bb:data :	[B?JGJ
bb:data de	HFDNKh
bb:data di	@TTIDR
bb:date amount	^6IIHF
bb:date and	HNHNCe
bb:date de	>HVJCX
bb:date description	8DJJKg
bb:date detail	<JJNLj
bb:date du	=IYHFQ
bb:date due	iE9FS0
bb:date for	mERHa#
bb:date is	/CMa8X
bb:date issu	IMDNMc
bb:date limite	b=N[?8
bb:date of	7EUHJb
bb:date s	5G^IBJ
bb:date transaction	=ILLKb
bb:date with	gNHNJ9
bb:date without	bMIMEA
bb:date {x}	_AZHB?
bb:dated :	:JEMFp
bb:dated as	INBMLe
bb:datum :	5G7H9~
bb:datum splatnosti	cF@C?A
bb:day :	"CMB*l
bb:day before	_[:G9J
bb:day for	c=L@a1
bb:day is	REeD3B
bb:day of	1@Z?/X
bb:day on	/MO_SG
bb:day to	NC4aj)
bb:day with	8JXG7Z
bb:days :	a@3L>O
bb:days after	EKDC9e
bb:days ahead	bJDLCI
bb:days and	;J^NXF
bb:days before	@aRW;L
bb:days from	HLAOOa
bb:days of	EGNH6a
bb:days so	YL8L@U
bb:days that	FJcCPG
bb:de #	X%h42N
bb:de app	IL@a8[
bb:de baja	9GeT:@
bb:de cargo	XRAK?I
bb:de contrato	FH<GCh
bb:de eerste	VaCF;A
bb:de emisión	DKHMGe
bb:de facturación	AM;H_N
bb:de la	>F>>Ti
bb:de location	MMgNL:
bb:de nacht	KKFMAd
bb:de nous	QIRaN1
bb:de paiement	WaBGJ;
bb:de printemp	HICDGf
bb:de su	BhBW6D
bb:de volgende	XY?DPE
bb:de votre	MgC]O.
bb:de ¤	m3=B;A
bb:deadline :	SBA:d7
bb:deal on	>K?NLd
bb:dear mr	pEDIB3
bb:debit :	9TILA]
bb:debit credit	DGLMHe
bb:debit of	YZGLI@
bb:debit on	[S;H:E
bb:debit order	Mi;KF4
bb:deduct from	VlFNI2
bb:deduction date	rEHLI0
bb:del #	JDE:aJ
bb:del periodo	<KXIAR
bb:del {x}	K@^:RE
bb:delinquent after	k=2HD@
bb:delinquent if	hNJLK7
bb:deliver on	FMIOf?
bb:delivery on	DL@MGe
bb:den betrag	HiGGG>
bb:deposit of	_H?L8K
bb:deposit on	:HDOMi
bb:deposit receiv	>LNMM^
bb:deposit ¤	^EKK?F
bb:depui le	7E9E=q
bb:der am	:FGMIj
bb:der betrag	_[=CA<
bb:der vertrag	GIV8DV
bb:derrama #	^c6LA0
bb:derrama para	cIMII>
bb:description charg	@ELLMf
bb:desde el	RQ9P6^
bb:desde las	KN6NIj
bb:detail amount	<JMNLg
bb:detail bill	MOCONa
bb:detail out	FLKNLa
bb:di #	IZ@1;d
bb:di ¤	OC=MDd
bb:die #	I_ZB?C
bb:die erste	Ia7HCY
bb:die rechnung	aHEFCD
bb:die übrigen	HLFJa@
bb:dies on	RCiI;7
bb:direct debit	"c1?K_
bb:disappear on	9?_J^<
bb:disregard the	ANKOJb
bb:do it	<I<CaU
bb:do not	?L;aMR
bb:do so	bJZKR*
bb:dob :	<I=LDp
bb:doc no	=MJNMg
bb:doit nous	UI=[9N
bb:done by	@M4GaV
bb:done on	4FgK?C
bb:door on	HJANLb
bb:door open	DOKOJb
bb:down for	aJ5GY>
bb:down on	4FaKGZ
bb:draft on	6aENNU
bb:draw is	:JFN?l
bb:draw of	EMJOMa
bb:drop off	NAaE9L
bb:dt .	aB;J=K
bb:du #	<K?NBn
bb:du {x}	J@TD;[
bb:due :	TJa;b*
bb:due around	?K<L8j
bb:due back	3H9Ij@
bb:due before	EIbF0Q
bb:due by	M[dCAD
bb:due date	p:8FJ=
bb:due dt	aDFJ8E
bb:due for	9?b@AK
bb:due in	:?9DJk
bb:due on	]:(HRU
bb:due to	"?YE8u
bb:due {x}	/=@HZl
bb:due ¤	kMMON6
bb:dès le	@@WD>Y
bb:e #	kF6G3E
bb:e .	RaVFB>
bb:e il	JC:LDe
bb:e mail	9BSSTW
bb:e termijn	QC@LHS
bb:each month	5f>LJT
bb:each on	c:LOMA
bb:each payable	bNNON>
bb:each to	]LHK?L
bb:early bird	<KAMEl
bb:early on	?LBNMc
bb:ee ee	EKFJ>e
bb:een jaar	DYE[Y4
bb:effect from	8CaCFP
bb:effect on	:KWKDT
bb:effective :	EN?NHj
bb:effective date	]J'JIT
bb:effective {x}	KLtLL,
bb:eindigt op	?DUCFV
bb:einer frist	?Kk8F=
bb:einlösbar bis	;Bb@4L
bb:el ascensor	cIMII>
bb:el banco	=f>IFC
bb:el contrato	=Bg<?A
bb:el día	MPUY@D
bb:el importe	UaGB;I
bb:el pasado	@C;KGg
bb:el primer	>a:JBT
bb:el próximo	Kf<XQ2
bb:el viern	]H8bP3
bb:el {x}	KUM?i<
bb:electric meter	MOCONa
bb:email of	HMCNMb
bb:emisión :	AJ@MDi
bb:empiezan el	FF@INa
bb:en #	/EQ@Cm
bb:en cour	FEpB=7
bb:en dos	XYEH9L
bb:en el	3DLNOa
bb:en is	HEEMCd
bb:en la	QW"XcD
bb:en op	??]H]@
bb:en recepción	NG5Uh5
bb:en service	KN@MFe
bb:en su	aF;AXC
bb:en troi	L<LLLY
bb:en vigor	=DZF=R
bb:en vigueur	AJVJ?Z
bb:encaissé le	9KMOMh
bb:end :	5JGFJ_
bb:end date	;HdCGA
bb:end of	f>aW80
bb:ended on	9G.HCv
bb:endet am	1=U]9J
bb:endet mit	DDZG[2
bb:ends :	?@UC=P
bb:ends and	BOaGGF
bb:ends at	=M]M@H
bb:ends on	&AeP1J
bb:entitl to	9M:LFm
bb:entre el	A@?KAj
bb:entre le	=<@HaR
bb:entro il	c"EX[6
bb:entro {x}	TV3LMP
bb:er op	aA@ACT
bb:erste miete	DC@MGb
bb:es el	_OEWa1
bb:es nicht	?MFXM_
bb:est entièrement	JKELEb
bb:est valable	JMiJH8
bb:est à	cCUGZ5
bb:et le	Va9GX?
bb:eur #	cJHKBD
bb:euro è	h?FMG?
bb:exp .	>CLF?[
bb:expect it	AMBF<d
bb:expect to	-K3F7x
bb:expir :	YB^B>?
bb:expir at	<NhNNB
bb:expir on	(BcF=J
bb:expiration :	<DnLD3
bb:expiration date	7CZGEO
bb:expire le	ACWI6O
bb:expire on	/CFIeK
bb:expiry :	=ERGBT
bb:expiry date	+DiECF
bb:expiry of	FLqMM-
bb:factura del	>LAGaD
bb:facturación :	DN=MIj
bb:facture du	FKKNJb
bb:factuur #	7HGMKm
bb:factuur van	aJFIDJ
bb:fait à	BH;K8l
bb:fall due	tEQF5-
bb:fall on	^?(G=N
bb:fattura #	FLKMKa
bb:fecha :	&B>KA~
bb:fecha de	TKI>UM
bb:fecha límite	hFGWJ3
bb:fecha tope	dB8Q>G
bb:fee for	=LCLHc
bb:fee letter	ALNONb
bb:fee of	BHHMIa
bb:fee period	?JFMNe
bb:fees for	cK@LLE
bb:fell due	<G:J=k
bb:fermé du	LMAMKb
bb:fermée le	KHGMFb
bb:fibre #	EKNNHb
bb:file :	>FFMLb
bb:fill in	BOGLd=
bb:fin de	9B}B:%
bb:fin le	=@X<:Q
bb:final balance	V_INI5
bb:final bill	:MMMHg
bb:final date	tIAMI-
bb:final day	GEXJ=R
bb:final instalment	KB>MK_
bb:findet am	HIIL2l
bb:fine if	hNLLE9
bb:fine of	fLEL==
bb:finisce il	E@hKA;
bb:finish :	aI[IG@
bb:finish by	6G(H3z
bb:finish on	@=pC>9
bb:fino a	YATY8C
bb:fino al	E:]RHL
bb:first aid	?JCMCh
bb:first day	E@0ENh
bb:first half	M>LMCW
bb:first instalment	N^ONO5
bb:first lesson	<?@HgJ
bb:first of	eT@KGB
bb:first on	Ea<KGQ
bb:first one	d[BM><
bb:first payment	P+AJEZ
bb:first time	SQ>MJS
bb:first ¤	b6BMKK
bb:fissata per	GABFaF
bb:fixed for	BL1MaW
bb:fixed until	:LUJCS
bb:flat #	?JRM>[
bb:fois .	L<LLLY
bb:fois le	FeYKE4
bb:follow by	:L@K:i
bb:for #	D9XIKW
bb:for :	4ITIi>
bb:for a	:DISaR
bb:for another	:LaI8R
bb:for anyone	<MCMAg
bb:for by	ENDK;a
bb:for free	=GjLV2
bb:for good	cHKKE@
bb:for it	fY(B'G
bb:for jury	LOEOa@
bb:for new	<C3MIo
bb:for one	8JNLIZ
bb:for our	9L^L@U
bb:for payment	f@@J>A
bb:for renewal	;FZAAO
bb:for service	5KgM;@
bb:for the	ZR7EBZ
bb:for three	FOcMIA
bb:for two	9DV[DM
bb:for which	]KY]G3
bb:for you	K?[@o3
bb:for your	_7REBJ
bb:for {x}	YB*JTQ
bb:for ¤	E?7P8b
bb:force since	LNAOMa
bb:force until	ELQI@U
bb:form #	ULCJ5T
bb:form back	COL[_5
bb:form by	TI=UMJ
bb:forward to	ONIIaB
bb:frai de	;KLNEg
bb:free cancellation	BG82aR
bb:free entry	8EOK<a
bb:free for	EL7N7m
bb:free trial	HHcMJA
bb:free until	^F4ISL
bb:fri #	COKNAe
bb:frist von	?Kk8F=
bb:from #	)A-Hb_
bb:from :	EL<NJi
bb:from monday	AKEMJg
bb:from the	?MK@fI
bb:from us	MGM8.^
bb:from you	p6N^P(
bb:from your	e^<?77
bb:from {x}	FDpDI;
bb:from ¤	DKLOKb
bb:full amount	lMILK6
bb:full by	dL?KCD
bb:fund by	QM?E8]
bb:further to	<E;LEm
bb:fällig :	I4_HS;
bb:fällig am	ZBTBT<
bb:fällig werden	Na9D34
bb:fälligkeit grundsteuer	dGKJJ<
bb:fälligkeit {x}	aHKNK?
bb:für #	Y9[Xb1
bb:für das	d9A[A>
bb:für den	;YBK<X
bb:für die	&BSC>k
bb:für januar	RaNNN;
bb:g #	<H^LGH
bb:garanti jusqu'au	GJEGHa
bb:gas used	JO<ONf
bb:gate on	@L>MEj
bb:gave on	INDKDg
bb:geb .	CG?MBk
bb:geben sie	BHS]K:
bb:geht am	;<bCJO
bb:geht bis	ALFd<B
bb:geld nicht	aMFBMD
bb:geldig tot	HHQC?X
bb:gesloten op	BGAH9m
bb:get it	SK5AUV
bb:get the	^JaM7?
bb:get your	EK:FfE
bb:get ¤	jNMMC8
bb:gift card	4?;KEq
bb:gilt bis	>IP;7[
bb:give you	fKN@9G
bb:go back	2I9L;v
bb:go on	N_KE7I
bb:go out	HYQL;T
bb:go to	T@7AKa
bb:go up	786IGt
bb:goes back	3E=LCr
bb:goes off	2j4JEI
bb:goes on	3DOJ<^
bb:goes out	Zb)JBD
bb:goes up	7A?LFn
bb:going to	W<MJCU
bb:good after	<M^KHJ
bb:good for	8LfMBI
bb:good on	bFKJAC
bb:good through	7C_FBH
bb:good to	:HPLDZ
bb:good until	+HVE4U
bb:good up	@G_LIG
bb:got your	2FHMEo
bb:grant on	KK;NNg
bb:grant to	aNaLM<
bb:ground rent	dHDNHA
bb:guarantee on	CKhMJ:
bb:gültig ab	JJ;MLf
bb:gültig bis	?JY?7O
bb:h #	[L<M:X
bb:haben sie	CHAF=f
bb:haben wir	Y?Q<VK
bb:had your	YH>I?S
bb:half on	]]FOE;
bb:half price	;K;LDi
bb:half term	RH4D2e
bb:half year	_GRF?D
bb:half yearly	9AHKFp
bb:hall on	=LCNaT
bb:hand by	LKUaR8
bb:hand in	CKZCe<
bb:hand it	=I>I<m
bb:hand on	]M@K<N
bb:hand out	RG8IF_
bb:hand over	VG>H?X
bb:has been	YF<TUK
bb:has not	PMAD9]
bb:has to	bDSOED
bb:has until	(L0?[]
bb:hasta el	L-QZSH
bb:hasta las	BLjKD8
bb:have a	?M<YYK
bb:have been	<KTB?]
bb:have it	EH/YPa
bb:have not	ALaF<[
bb:have paid	<MBNMh
bb:have the	FBN/Ec
bb:have this	gNLM=A
bb:have to	NEQ5e>
bb:have until	qH9aI0
bb:have your	eFUNR2
bb:health form	DNJJh6
bb:hear from	GCIaUC
bb:hear on	MMAM?a
bb:held on	:LGN>j
bb:held until	dA*G=J
bb:hemo recibido	IKFLJb
bb:here by	vL9E5-
bb:het bedrag	g98:7I
bb:het eerst	>e>IFH
bb:het nieuwe	@dEJCA
bb:het ons	CIaSF6
bb:het uiterlijk	;B<a[9
bb:hij is	AGBG;h
bb:him by	9JFFUc
bb:history :	?J>MaH
bb:hold it	aH:JLT
bb:hold on	>KWH?Y
bb:hold the	dNJOM=
bb:hold until	4IWD6Z
bb:home on	aJ6K[B
bb:hope to	YK@K8U
bb:hp #	JL>LMa
bb:i e	T]YHC7
bb:i have	iMJJ=E
bb:i will	[G7LIM
bb:i'm away	EMEKJa
bb:if it	PJDP7]
bb:if not	NIP;MV
bb:if paid	[G@GBL
bb:if this	YJU@JJ
bb:if we	^F[*a;
bb:if you	1BEF?v
bb:if you'd	ZJBOa2
bb:if your	4MA[E^
bb:if ¤	[B9@=U
bb:ignore the	4KELDm
bb:ihnen bis	NJBE<a
bb:ihr abo	MOg9KA
bb:ihr konto	;FDKLf
bb:ihr personalauswei	KLaJH?
bb:ihr vertrag	KI.?Gt
bb:ihre kündigung	@L8a=Z
bb:ihre zahlung	NI=B@Z
bb:ihrem konto	WQGKL>
bb:il contratto	EFX4AW
bb:il primo	JNENIa
bb:il prossimo	dR9E8G
bb:il tecnico	C@@HdA
bb:il tuo	AFbMGC
bb:il {x}	[<RF4R
bb:in #	dUUER4
bb:in :	BJHN@j
bb:in a	aM@J6S
bb:in advance	aG;KEM
bb:in and	WNCKZ>
bb:in any	3L;HJk
bb:in at	SJ?JaB
bb:in before	aMIK[9
bb:in by	kD"VU3
bb:in conto	EgFLB7
bb:in corso	89n?;:
bb:in data	AF>KEm
bb:in de	=P-IJd
bb:in der	3Da=/_
bb:in for	YJ;K@[
bb:in force	2CaB2P
bb:in full	WC4E<[
bb:in my	RNYaN5
bb:in on	Z;/F*]
bb:in one	hE?MA>
bb:in op	E=7BYb
bb:in our	cI9V0K
bb:in the	QA-GiJ
bb:in three	;8@KIn
bb:in writ	;L7^e+
bb:in your	"7REWj
bb:includ in	MB=LIX
bb:inicia el	D6_I?J
bb:inspection :	LNCNKb
bb:inspection due	8DlDA2
bb:installment due	7HNNIj
bb:installment of	eHCNNB
bb:installment ¤	iKLOM9
bb:instalment :	bDOOOB
bb:instalment are	iIKNF>
bb:instalment of	Y=DKJP
bb:instead of	FH2K?n
bb:insurance :	HMaJGA
bb:insurance is	>IXKZG
bb:insurance you	GNhNM;
bb:interest paid	?NANNh
bb:interest rate	1FQMLa
bb:into a	bKOIL=
bb:into the	XH8IET
bb:into your	):EJD|
bb:inv #	?MIOMb
bb:inv no	HOKMKa
bb:invoice #	4IJLDt
bb:invoice date	EIAJIf
bb:invoice of	ANOONb
bb:is being	4JCH@e
bb:is book	&C@IW_
bb:is by	SJ3De<
bb:is clos	%H+J0~
bb:is coming	>HWMVW
bb:is dated	8K^KHP
bb:is due	aOSCM?
bb:is effective	;KDOGi
bb:is er	AFBL@f
bb:is fixed	EM<N_J
bb:is free	>H;M:k
bb:is geldig	KJbIFC
bb:is gesloten	LKAMHc
bb:is good	4EjI9B
bb:is grant	:MjLH;
bb:is held	_G0K?M
bb:is in	@ELU8a
bb:is left	caSMG-
bb:is made	VK7KHa
bb:is need	VF.HX[
bb:is no	;LOKFZ
bb:is not	3FLDMb
bb:is now	_I>JZF
bb:is on	"K+?nT
bb:is only	:K[G8K
bb:is op	-29<_f
bb:is open	QJ7KYU
bb:is over	"aaF:I
bb:is paid	lKaIF-
bb:is payable	aF9LCM
bb:is receiv	LJ;HI[
bb:is register	MOfMH<
bb:is requir	>IRJE^
bb:is shut	:M1M<r
bb:is still	PL?NJW
bb:is terminat	ENaWJ9
bb:is to	vE6G09
bb:is until	XNPa96
bb:is up	%<xD/;
bb:is valid	4JRH?V
bb:is want	bKINKA
bb:is your	GFnF4@
bb:is ¤	N:>LFY
bb:issu :	ELAMIj
bb:issu by	BIaH;M
bb:issu on	HL3NKq
bb:issu {x}	CKCLIc
bb:issue :	7KJLJc
bb:issue date	)HBJC|
bb:issue of	@GSJGS
bb:ist ab	JKCN@i
bb:ist am	]929[M
bb:ist bis	3GT;q.
bb:ist der	QDBa/a
bb:ist fällig	]B^L:6
bb:it :	ZNaME2
bb:it arriv	eNFIJ7
bb:it at	dJ]K7:
bb:it back	HJ[?MN
bb:it before	Q@K:FY
bb:it by	T;7FTY
bb:it can	8NiH8E
bb:it ends	<Hv;C-
bb:it from	V:2C7]
bb:it has	JLaF1P
bb:it is	XAc^F.
bb:it must	NM7JZQ
bb:it no	aL:;a8
bb:it off	fGXEV,
bb:it open	@NWNFU
bb:it out	TG3ETV
bb:it reach	nNGF89
bb:it runs	>LnGJ7
bb:it should	NMAK<_
bb:it stop	6LaHKI
bb:it to	V>H:YF
bb:it until	OE@CfH
bb:it up	iIFV9=
bb:it was	8aKM@[
bb:it will	+?LG9a
bb:it'll be	&[5IVY
bb:its door	;L=LEj
bb:its end	FMpML6
bb:its mot	NNbOM>
bb:jaar en	MJjJH5
bb:je #	^SLNN@
bb:junta del	BMFMBe
bb:jury service	?KZM^<
bb:just after	QR>JJP
bb:kan tot	CI)Yb:
bb:kan weer	ML;a>]
bb:keep it	HC]J^9
bb:keep the	]LRJ<O
bb:keep your	sK5K:/
bb:keer ¤	_YGLJ:
bb:kindly pay	_NNOL@
bb:km h	INIOGa
bb:know by	0ITS]5
bb:kommt am	<O<CTY
bb:komt op	^C;Jc6
bb:konto ab	>_OOOE
bb:kr by	hMFLD9
bb:ksh #	gG>J6B
bb:kun je	KGEG^=
bb:kundennummer #	DLFNMf
bb:können sie	3KZNa1
bb:kündigen sie	9N:k<A
bb:kündigung muss	EN<h:@
bb:kündigung vom	NMC>Kf
bb:l #	FF;MLn
bb:l'assemblée générale	HIDL=f
bb:la app	bL;^<6
bb:la cuenta	VdDI9C
bb:la cuota	aV?F=B
bb:la date	6JZEET
bb:la disdetta	FH<fB?
bb:la factura	BGMLKd
bb:la junta	7B4G_Z
bb:la ley	DF8D>p
bb:la prossima	=ZCJYJ
bb:la prova	@GeLI?
bb:la sua	2DX;KV
bb:laat het	@JUXK8
bb:laatste op	N;Q_M>
bb:lady day	TM<KFT
bb:laps on	3CNDBa
bb:lapse on	6IPIFX
bb:las #	?KcI>D
bb:las clas	EE:HZR
bb:las obra	EIDJ?d
bb:last #	EL?KCa
bb:last date	fEBFj%
bb:last day	N:YNWC
bb:last done	FJ=K>h
bb:last instalment	2AEKHp
bb:last on	]9DNHI
bb:last one	PBbEBC
bb:last payment	BCCJEc
bb:last service	AMBICd
bb:last until	-IlG5D
bb:late fee	6FIMIl
bb:late on	VKBL@V
bb:later than	]CITX<
bb:latest by	aLQ@T1
bb:laufzeit bis	JLf=C?
bb:le bail	IGdCF:
bb:le contrat	FKf<DD
bb:le mardi	CC<G_I
bb:le samedi	CGFLbB
bb:le vendredi	PG1LVW
bb:le virement	F>DHHc
bb:le {x}	^NKGc4
bb:lease begin	JNaMGD
bb:lease ends	MMnML4
bb:lease expir	NOiON7
bb:lease is	1aIKFQ
bb:lease on	;LDG]X
bb:lease term	=JKIL]
bb:leav the	)WY;=_
bb:leav us	8F@GDl
bb:leav your	tW3DF(
bb:leave begin	IJDLFe
bb:leave your	Ja>CFF
bb:left the	8IhD8K
bb:lesson on	aLFMDC
bb:let me	CN=>n6
bb:let the	JJZ<_8
bb:let us	^HQ_G)
bb:let you	5K_A0Y
bb:letter of	:HCKHn
bb:ley #	@E5D@p
bb:licence is	LOeNM<
bb:licence was	NN?OOc
bb:lieu le	=e5CQH
bb:like to	]K>]X:
bb:limite de	TAT^=9
bb:line rental	>HLLJ[
bb:list for	:K;HVX
bb:lo dica	<GLRYF
bb:loan was	IOAOMc
bb:lock in	;G]NBW
bb:lodg by	HKALf7
bb:lodg with	FG?IN^
bb:loi du	FLAMFe
bb:longer be	@MRMGR
bb:look after	aNQMAH
bb:look at	,H7D[n
bb:look for	KGDK9c
bb:look out	JE;J5d
bb:loopt af	I3cIDH
bb:loopt t	HGT<AT
bb:loopt tot	FH^;BJ
bb:los #	[;^@8M
bb:los días	ZA9JHZ
bb:lot #	5L?MJp
bb:läuft am	D@VCCR
bb:läuft bis	JMi?I:
bb:m .	M@ZC6S
bb:maak het	hGFIB6
bb:made by	DLJNbH
bb:mail by	9K;<Ei
bb:mail date	GL=HEf
bb:mail it	aNCBME
bb:mail to	HOAMEe
bb:make payment	aOMOMA
bb:make your	9L;Hac
bb:matur on	5EdH<G
bb:maturity date	1FgE@A
bb:me by	qK7BF<
bb:me have	GOILd7
bb:me know	AOA?gL
bb:me li	cGDDY3
bb:me lo	gCMR85
bb:meet :	6GDHNa
bb:meet is	<JJLj8
bb:meet on	ZIAL6R
bb:melden sie	?LA<j8
bb:member #	BJ@MMe
bb:membership runs	ONmHN7
bb:membership will	JE_?MM
bb:membership year	GLiHK4
bb:merci de	TI:Zb4
bb:mese y	FDeFJB
bb:mesi prima	?I_X9<
bb:meter detail	MOCONa
bb:meter read	;B<GDp
bb:midnight on	PF[G@I
bb:minimum term	:JxKI*
bb:minut of	CJHMDe
bb:mise en	7E=I@q
bb:mit dem	IDVH=Y
bb:mit der	T[OCg1
bb:mit einer	?Kk8F=
bb:moet uiterlijk	RIF:^<
bb:mois avant	GGk6B<
bb:money by	cI4;3Q
bb:money in	kMHI=4
bb:money is	bJCM@C
bb:money on	dG>M<B
bb:month :	2EPHJh
bb:month and	GLiKL4
bb:month before	NLRY=<
bb:month commenc	7DQJHY
bb:month start	[^DMG8
bb:month to	<JIJH^
bb:month until	<@LLCe
bb:mot runs	KMkNL5
bb:motor insurance	LK9FDh
bb:move in	ZH?L?T
bb:move to	VL8J-g
bb:moved out	CMUF?W
bb:muss bis	SK=ZZ5
bb:must be	]CUCa8
bb:must end	BL=HKd
bb:must have	HIg]E"
bb:must reach	FF+]OX
bb:must receive	cNJVI;
bb:must tell	=N9VOY
bb:muy tarde	Q<R];<
bb:más tardar	[;7_7C
bb:müssen sie	XJaC<=
bb:n #	L?GGB^
bb:n .	9DSNHe
bb:n a	iH@KG9
bb:nacht van	KKFMAd
bb:name :	=J?N=n
bb:namur le	HI?MFf
bb:nd half	bXKNF1
bb:nd payment	JaNNN9
bb:need before	?JPD9]
bb:need by	KBa1a'
bb:need it	iL=Y/8
bb:need not	.L=LFr
bb:need the	dKZc/,
bb:need to	=E[IVR
bb:need your	GJ7Om5
bb:net #	aG?IFH
bb:new amount	>;KONi
bb:new one	aF?HTL
bb:new plan	>kAML5
bb:new price	QcaL?.
bb:new rate	;P<OMj
bb:new tariff	HF=NJd
bb:new year	DI2K_N
bb:next bill	I2]G?N
bb:next check	*AgD0Y
bb:next inspection	2:d>KF
bb:next meet	0DCIO_
bb:next meter	CIIN=f
bb:next payment	A/<HAh
bb:next read	II=LZO
bb:next schedul	B>EL@k
bb:next service	3;VFVJ
bb:next statement	>9GN?o
bb:nicht bis	lC0]?&
bb:nicht kündigen	FJi9FA
bb:niet vóór	_J3[K@
bb:night of	>M;L:l
bb:no .	3ER@Qd
bb:no :	FNIKHd
bb:no later	ZCFYU>
bb:no longer	:JbJCD
bb:no se	J??@]V
bb:noch bis	-Ca2HT
bb:nog tot	GEPa9Q
bb:non oltre	XDJX?K
bb:noon on	aDZ?U1
bb:not after	iKBIK0
bb:not be	3FbB4U
bb:not later	SFR8UI
bb:not paid	uM5IF0
bb:not reach	YMEE8O
bb:noth is	DF4L=j
bb:noth to	6MINLm
bb:notice :	;FV;bA
bb:notice by	COEf==
bb:notice date	DLCDIj
bb:notice of	FIBBJj
bb:notice to	9NSa=N
bb:notre technicien	EK=IZQ
bb:nous au	6M4hR9
bb:nous avant	<K5aU9
bb:nous parvenir	FJ?]<R
bb:nous vous	^J;?;^
bb:nr .	;EaMDQ
bb:number #	[KML:J
bb:number :	.K8MBu
bb:number by	QL;Fa@
bb:number on	JI?MVZ
bb:numero del	GJ8HAi
bb:nur noch	=K_?8O
bb:ny #	fENOL<
bb:nächste abbuchung	?^SJH>
bb:o b	FL4LHo
bb:o por	SDZTF:
bb:obra del	KM?MKd
bb:of #	Sa>C=S
bb:of account	DHEGHj
bb:of assessment	GMEMLb
bb:of birth	JMHMLc
bb:of busines	TERF@N
bb:of charge	?COHXQ
bb:of chf	bNNON>
bb:of each	:d>MJQ
bb:of expiry	8HjHG<
bb:of grace	mG@@H0
bb:of inspection	MOEONa
bb:of issue	^G>HGM
bb:of it	RJXJ]9
bb:of our	4K8IeN
bb:of payment	X=GJGM
bb:of registration	@M;NMk
bb:of rs	WGCM@Q
bb:of term	XKeKM4
bb:of the	><^PNR
bb:of these	T:aMMA
bb:of this	N@UH=T
bb:of which	FHlNK3
bb:of work	DN4OKo
bb:of your	][ILS;
bb:of {x}	WFAJ<[
bb:off for	^K>LEN
bb:off from	BK7MIl
bb:off if	@KILFc
bb:off in	GNCaAL
bb:off on	Oah;-9
bb:off the	0Ed>aD
bb:off to	JL:I7a
bb:off your	kcFD@.
bb:offer ends	NM@NLa
bb:offic are	CNFNJe
bb:office :	SJDM;a
bb:office by	BISac/
bb:office clos	[H3D*X
bb:office hour	BOLOKb
bb:office is	aM3H8a
bb:office on	7JFNFl
bb:office until	_M[I/J
bb:og recht	GIGLKa
bb:oggetto :	DJEI<f
bb:ohne abzug	gMJJF;
bb:oltre il	XDJX?K
bb:on :	(6KEV]
bb:on account	i;GLM>
bb:on from	BKDNMh
bb:on it	[LZL5K
bb:on monday	I[4FMV
bb:on our	TG[G;G
bb:on sale	?K<I=k
bb:on sat	IJ;LfA
bb:on saturday	OUIJj6
bb:on sunday	^E<L^@
bb:on the	N>[>_D
bb:on this	5JgJ@D
bb:on thur	:KEM9o
bb:on thursday	UESEp.
bb:on to	1HQDWU
bb:on tuesday	Z?5FYG
bb:on until	:JLJD]
bb:on wednesday	JA3HmE
bb:on your	9abBME
bb:on {x}	SB7JLa
bb:one by	^KBE?U
bb:one go	fE?LA@
bb:one on	Q^@NGF
bb:one with	aFCM[6
bb:one year	<KNKD[
bb:online by	^I?@UD
bb:online from	CLJN>h
bb:only until	?KaHAM
bb:ontvangen op	=DGCJj
bb:op :	ABYL?_
bb:op dinsdag	OK@B_H
bb:op maandag	CD9ZTR
bb:op vrijdag	TD;E^F
bb:open again	COJOFg
bb:open balance	9JJMJh
bb:open for	0LQL6l
bb:open from	ZM9JaA
bb:open on	1I5K'~
bb:open to	eJ4MBJ
bb:open until	aLOFZ?
bb:open {x}	:M>N^P
bb:opzeggen kan	JJLb5>
bb:or about	?JAL@m
bb:or after	2F.IDy
bb:or before	dBNaM5
bb:or by	_MFI8N
bb:or just	QR>JJP
bb:order :	L>YMIR
bb:order before	5G9F<p
bb:order by	0CNEMd
bb:order date	;aFMJD
bb:order plac	;FCKUY
bb:order until	DLaK=D
bb:ore #	8Gc[;;
bb:other ¤	aAMOKE
bb:our account	sJDGB1
bb:our client	fJ?HB?
bb:our hand	UMGa<H
bb:our office	;LXAL]
bb:our reminder	<NLOJf
bb:our term	TK;LIa
bb:our warehouse	GNJOKa
bb:out :	?HlM=7
bb:out at	0GLNIl
bb:out by	7Q]FYJ
bb:out for	G>5J1j
bb:out in	8G:J^a
bb:out of	TW:Ak<
bb:out on	S2SE8W
bb:out to	7CPK;i
bb:out {x}	RI4MGb
bb:over #	5KXL]O
bb:over on	34^G;W
bb:over the	SLCJ@a
bb:over to	aMCM?O
bb:owe by	aOONIB
bb:owe ¤	;JNNNf
bb:pagato il	8EAMKm
bb:page #	)I9LNy
bb:pago #	KZNOO<
bb:pago de	j<MOM:
bb:paid at	jMFMI6
bb:paid by	ME3IAc
bb:paid for	UKaIB@
bb:paid in	XK@KHP
bb:paid no	fOLLK?
bb:paid on	]C*GAU
bb:paid out	:M8NJp
bb:paid plan	VG8FLZ
bb:paid to	;ITJCV
bb:paid until	eM^HI)
bb:paid up	SLvFC#
bb:paid with	6G@NKo
bb:paid within	oMGMG3
bb:paid you	MK7@Bf
bb:paid ¤	9KCNLl
bb:paiement :	aZFJK;
bb:papier :	C@=K>n
bb:para el	Y5(QTT
bb:parent even	2JAI,|
bb:part eur	kNOOJ5
bb:part of	T<VI>N
bb:part until	qIIKL0
bb:parte il	9QVG?a
bb:partir du	4S.FAs
bb:party on	aKFMDG
bb:pass is	EMcLJ@
bb:pass on	AMCNMe
bb:passport expir	JM9LAh
bb:passé le	;@TG:]
bb:patient :	ALDMGi
bb:pay :	gJCNN:
bb:pay at	tNNMH/
bb:pay before	WF=DAO
bb:pay by	zICF66
bb:pay date	2GAKKq
bb:pay in	nFELE6
bb:pay me	aONNN<
bb:pay noth	2MFNLn
bb:pay on	_YJJE@
bb:pay online	uKII?*
bb:pay period	<K=LMn
bb:pay the	ZD@H=O
bb:pay until	1L]MHd
bb:pay without	kNFKF6
bb:pay you	"KIMH~
bb:pay your	jF=L;=
bb:pay ¤	}DILL)
bb:payable by	TG?ECR
bb:payable on	f>=HFB
bb:payable to	%J?I=}
bb:paying the	YI<I=L
bb:payment #	a:HNJF
bb:payment by	jHEE??
bb:payment date	ACHLMc
bb:payment due	V5AG8U
bb:payment is	<a8JCd
bb:payment must	OG@/+b
bb:payment of	/a?G?k
bb:payment on	@a:HIQ
bb:payment plan	XD<AEQ
bb:payment receiv	7GMLMk
bb:payment to	1IGKCr
bb:payment will	?TTMIY
bb:payment ¤	BjIMNA
bb:per il	SU>AFX
bb:per la	BA;a]>
bb:per person	FLLNBe
bb:period :	:HMF@b
bb:period ending	N:MEHY
bb:period of	ZEaDG=
bb:period {x}	5HdDHH
bb:periodo :	5KKJBa
bb:periodo de	>KYLBQ
bb:periodo facturado	ILINMa
bb:periodo voluntario	aK;JFE
bb:periodo {x}	@M=NMk
bb:permit for	JNaMIC
bb:phone by	NLDI8a
bb:photo of	:N@Kl6
bb:pick up	:]%DdV
bb:più tardi	WC>a@D
bb:plac on	=LEM>h
bb:place at	CMENAh
bb:place on	1F?MDs
bb:plan :	?gbBF@
bb:plan by	aE5aa/
bb:plan renew	;9?a@]
bb:plan runs	NOgMN:
bb:plann for	Ca:A(S
bb:please by	PMJbC@
bb:please do	aM<FI@
bb:please pay	aJKKIH
bb:please remit	bMKNJB
bb:please return	NOC_L7
bb:please send	aHCFGN
bb:please settle	eNHK?F
bb:please tell	DMM>k;
bb:pls pay	gOLON<
bb:plus tard	V?LURF
bb:po box	:GVIFT
bb:policy effective	GN4LMn
bb:policy hp	JL>LMa
bb:policy period	DHjCG<
bb:policy renew	>BIJL^
bb:policy will	CH:FLm
bb:poll day	CLHKAc
bb:por el	9c>GZD
bb:por obra	KL?KGh
bb:portal by	8JVVSH
bb:post by	OL>F@]
bb:post on	EKCNHf
bb:post to	@LDODg
bb:pour le	k0&Md2
bb:pour les	9K>FUW
bb:preisgarantie bis	FL_B9G
bb:premis on	7KkA><
bb:premium of	aWAMI<
bb:premium ¤	gIBNL?
bb:prend fin	CEaGCE
bb:prepar :	FNGOJb
bb:present cover	LOcOO>
bb:previou balance	8INNOi
bb:price held	8JCMJg
bb:price is	aZ6LDF
bb:price until	7KWMFZ
bb:price ¤	BJINOa
bb:prima del	=FOM7d
bb:print on	cKIMF?
bb:prochain prélèvement	ZRHMC?
bb:promoción válida	IN>NLd
bb:proof of	:K9@n3
bb:prot .	INGOLa
bb:prova di	@GeLI?
bb:prélèvement :	XMHK>M
bb:prélèvement le	PQ<DEU
bb:prévenez nous	@MBM]=
bb:prévu le	W<JNMT
bb:période :	KLANMe
bb:période du	HNCNOc
bb:q #	BNGOJc
bb:quarter due	gKNNJ9
bb:que el	>GdECF
bb:que lo	=M<XTU
bb:que se	25bB<[
bb:r #	[X8C-Q
bb:rata #	OX@IDP
bb:rata entro	dKIJC@
bb:rate #	r;CJI3
bb:rate of	8JUNM^
bb:rate on	4@gMJA
bb:re :	8K?LBp
bb:reach the	IIP_T=
bb:reach us	[E/CWL
bb:reach you	&J.>2~
bb:reach your	6:EKBr
bb:read by	BO??j;
bb:read on	>LDOBm
bb:receipt #	GNKODg
bb:receiv :	>HLKHk
bb:receiv by	aH;Wc,
bb:receiv it	GNKH<_
bb:receiv on	@KB]FV
bb:receiv with	2MNNLq
bb:receiv ¤	=IOOOd
bb:receive it	^L@@Y<
bb:rechnungsdatum :	EHHLFb
bb:recibido su	BKELKe
bb:recibo de	H>FJFd
bb:record date	;LEMIe
bb:ref :	=I?KFi
bb:refund to	<MBMJg
bb:register on	HL;N:l
bb:registration expir	@MTJNO
bb:releas on	DI>MJa
bb:relevé de	<<:=Pg
bb:remain balance	gMJON9
bb:reminder :	=KKOHg
bb:remit by	aNKMJ@
bb:ren #	8HYIDO
bb:rendez vous	8IGIMa
bb:renew automatically	A=GVF_
bb:renew by	RAj*1;
bb:renew for	KN=WIY
bb:renew on	OY1*9d
bb:renew your	<GSK>Z
bb:renewal date	>Gc<HA
bb:renewal on	8FWBBQ
bb:renouvelle le	IJcAL?
bb:rent account	GFDLHa
bb:rent due	FHJN@_
bb:rent is	Y_8I?D
bb:reopen on	@KAMAj
bb:replac the	CL>KHg
bb:reply by	?EKOEb
bb:reply to	=N:A@g
bb:report on	BMEO?j
bb:request to	^M@WJD
bb:requir by	UGbF;1
bb:requir to	8L_:9W
bb:rest by	SMDL@W
bb:return by	CNHMc>
bb:return for	<K<JVa
bb:return submitt	JMKM:c
bb:return the	<Ma?QR
bb:return this	ZH:]HJ
bb:return to	9MCDbN
bb:reward expir	>JeNN<
bb:reçu le	=EaCGL
bb:rhône énergie	FHDIFc
bb:right to	8LBG]Q
bb:rijbewij is	NOgLK6
bb:rilasciato il	FG9K;l
bb:ring us	7NG;o4
bb:road is	:IDK?g
bb:road tax	ILfK>=
bb:roll over	GK1LMp
bb:room #	.H8DeZ
bb:round on	IH@IWT
bb:rs #	M9AE3a
bb:rs .	vC;IS+
bb:rt #	6IFLHk
bb:run of	7LMOLh
bb:run out	aJiM;0
bb:runs from	CG;KHk
bb:runs out	KA}DA*
bb:runs to	0BHE9b
bb:runs until	?JN<6[
bb:runs {x}	AK8MJj
bb:réglée le	A@KMNa
bb:s #	?FYJFQ
bb:s :	8H[JCL
bb:s ¤	l?5JE:
bb:s'achève le	GGlCA5
bb:salary on	QV;NIO
bb:sale el	G?>HYV
bb:salt road	HNINFa
bb:sans frai	9J:Pd=
bb:sat {x}	?K;NXT
bb:saving account	Ya=MH?
bb:saving on	CEHMFd
bb:scade il	3B~A>+
bb:scadenza :	_K@AAJ
bb:scaduta il	8@CLKl
bb:schedul for	NU@I=T
bb:schedul read	DEHNIc
bb:schedule of	fCILI<
bb:schrijven we	7j58:J
bb:se acaba	aCZHC7
bb:se cargará	aH>EBJ
bb:se ha	DJ;JGg
bb:se le	3b9HDU
bb:se non	TEP[>5
bb:se renouvelle	IJcAL?
bb:se termine	>;d<:H
bb:se tiendra	GC;KDd
bb:season #	CM@MCi
bb:season on	<LJAB_
bb:second half	hEHJF9
bb:second payment	aGNOMB
bb:seconda rata	D?HMJa
bb:secretary by	LNEUa7
bb:see it	KLAM@a
bb:see you	BIMK+h
bb:seit dem	ILAMEg
bb:send a	LL_Fa3
bb:send back	DOGLd9
bb:send by	MJ?I2a
bb:send it	VFS>>X
bb:send the	bKHK[2
bb:send us	SI5V_.
bb:send your	6GGH?i
bb:sent :	LLFJ7k
bb:sera prélevé	FkGKM3
bb:sera prélevée	=kGMJ5
bb:sera résilié	IIeGH@
bb:servic on	@NAOId
bb:service :	;KOH9[
bb:service charge	a9-E=V
bb:service date	,DfA8E
bb:service due	<HbINC
bb:service from	LN=OMe
bb:service on	JKJL:^
bb:service period	JN7MJl
bb:será el	=POBC]
bb:session #	7I>Ih?
bb:session from	HOHOJc
bb:set for	aH@KRB
bb:set up	a=8B9Z
bb:settl at	aM?LCG
bb:settl by	lKAG;8
bb:settle by	bJ@F=I
bb:settle up	cMAJC@
bb:shall be	=[QC8a
bb:shall commence	CL;GKi
bb:shop by	aKbC?,
bb:should arrive	NG?K9]
bb:should be	SDF>HV
bb:should have	6MEL=m
bb:should reach	/L;<_^
bb:show on	M[@MCP
bb:shut for	aN?NGL
bb:shut from	LOFOLa
bb:shut to	ENAOGf
bb:si no	_DAPY?
bb:si vous	RD8]8U
bb:sie #	hLIHL:
bb:sie am	VA0AHa
bb:sie bis	2BCaVT
bb:sie bitte	QKSSR=
bb:sie den	fE2Qa.
bb:sie haben	QF<_8K
bb:sie mir	aM=VL;
bb:sie sich	2J7:a[
bb:sie so	BIMMNa
bb:sie spätesten	ZKI@IU
bb:sie uns	9@PTa=
bb:sign before	BM?JRZ
bb:sign by	:L@GWZ
bb:sign for	AJLK9a
bb:sign on	PH7IC_
bb:sign up	7INA0l
bb:signé le	=FNL>a
bb:since {x}	JMbMM=
bb:sind bis	PI8>aG
bb:six month	9E9CfH
bb:slip by	8M@^Z4
bb:so aus	BIMMNa
bb:so by	CI2RaK
bb:so that	TL@FVJ
bb:so the	PGID<V
bb:so we	QL^KN@
bb:so you	VLUK=L
bb:so your	9AS>?a
bb:son terme	IKeKH=
bb:sort it	hMDI<F
bb:souscrit le	LJBKHc
bb:spend it	6JcELI
bb:spend ¤	>KGNCf
bb:spring term	ZJ@KKQ
bb:spätesten am	T:.fJD
bb:st of	hKLON:
bb:start :	BH:K;p
bb:start again	X:;K8U
bb:start date	9JKKDa
bb:start of	dH,JGQ
bb:start on	EYHJ6[
bb:start {x}	KKmLA7
bb:statement clos	EJ>MLk
bb:statement date	7KHMIs
bb:statement for	>L>NKf
bb:statement is	DMGOHa
bb:statement period	JN;LMe
bb:statement will	DFENJg
bb:statement {x}	DLFMGi
bb:still be	8JT>PQ
bb:still unpaid	mJEMH3
bb:stop on	K9h11B
bb:stop work	;EbDBF
bb:street on	JLHODc
bb:su abono	@JqC?3
bb:su contrato	WG]NB?
bb:su cuenta	O[<>:L
bb:su pago	9?EMKl
bb:su póliza	DJDGIa
bb:su tarjeta	[KcED-
bb:suite à	;DBLAo
bb:sulla carta	@e9>:Q
bb:summer hour	OOCOGa
bb:summer term	RI3X=V
bb:summon to	CNCN>g
bb:sur votre	GS7TSR
bb:switch off	<BP]FN
bb:t m	58P]MO
bb:ta carte	EaOKIB
bb:table for	AM@MeA
bb:take it	VFAFi5
bb:take place	+E:L9{
bb:take the	K:=L7l
bb:take this	R4]NCN
bb:taken by	)6_?UU
bb:taken from	9cBNLS
bb:taken on	aX/H7E
bb:taken out	?_>ONR
bb:tard le	S?LUSG
bb:tardar el	a<8V9G
bb:tarde el	I=Ra;<
bb:tarihi :	dB7F=B
bb:tarjeta el	TO8FEY
bb:tax #	.M?MIs
bb:tax for	:M]MMH
bb:tax invoice	CMLLHe
bb:tax return	<NDMZT
bb:tax year	3I&JHz
bb:tb #	EJLLLa
bb:te betalen	]@@ADK
bb:teilen aus	4HCKMm
bb:tell the	6I=YE[
bb:tell us	5H.fa%
bb:tell you	9OGKHi
bb:tempo fino	]D7A>X
bb:ten laatste	a;PaI2
bb:tenancy is	FMlNL4
bb:tenancy start	GNDOMa
bb:term begin	DLCNAj
bb:term date	DN=MKh
bb:term due	@JMNMb
bb:term ends	?JPFAX
bb:term is	;KbKGG
bb:term of	<LAJHc
bb:term on	6JfMJD
bb:terme le	KJcKI>
bb:termina el	T9e=?;
bb:termina il	?DW@<T
bb:terminat on	>G^=>O
bb:terminate on	DGg@G>
bb:termine :	?J[G^9
bb:termine le	>;d<:H
bb:test :	CL9ITa
bb:test from	KN>NFf
bb:test is	DE8LgD
bb:test on	>J4L9s
bb:th and	_D9NUE
bb:th instalment	aHLNM=
bb:than #	@J7_US
bb:thank for	6FIKDp
bb:that is	^BB[]9
bb:that it	dL_FI,
bb:that make	FGVI9U
bb:that the	1J<H[d
bb:that was	OAEH?Z
bb:that you	aGWV9?
bb:that your	=LZF>Q
bb:the #	ZOBC-R
bb:the account	c:=b79
bb:the agm	PI<G7^
bb:the agreement	1Jaa8J
bb:the amount	bONON@
bb:the annual	6KRLbC
bb:the assessment	aOJOJA
bb:the balance	[H@JBO
bb:the bank	a8.<PP
bb:the board	0K@Ha_
bb:the boiler	:K4KDk
bb:the book	bFUIe+
bb:the budget	BNKOLb
bb:the car	PHbH=A
bb:the card	"fBAIZ
bb:the cash	?K8K;n
bb:the charge	GJAMJf
bb:the clubhouse	UK=K_G
bb:the concert	RICK(b
bb:the contract	UNU?KL
bb:the corn	@MLOGd
bb:the council	CEUH8a
bb:the county	^J?MAa
bb:the course	=LCNJg
bb:the court	c?,FHL
bb:the date	^G;H:L
bb:the day	hc8]E0
bb:the desk	HFST@V
bb:the door	@CJOKg
bb:the draw	<MGNEk
bb:the enclos	@NDKSV
bb:the end	YFZY?;
bb:the fee	SD>KTT
bb:the final	3_SMDY
bb:the flat	/IRGTT
bb:the form	dLABAN
bb:the free	ACdN;G
bb:the full	cJFK9J
bb:the gate	7KYJ9a
bb:the green	<LFM?h
bb:the half	0MZJKb
bb:the hall	5M<M8q
bb:the hear	]J3AAU
bb:the holiday	^I]H9?
bb:the house	ZIMG>L
bb:the hut	ZN=LWF
bb:the instalment	^@FJGH
bb:the insurer	6IXIF]
bb:the landlord	YM?JDW
bb:the last	PSe="E
bb:the late	8LJNHi
bb:the latest	nKCL<8
bb:the lease	9JWD[J
bb:the library	ZLSL1Y
bb:the lift	?LDNDd
bb:the lock	<KPK_G
bb:the lot	aMGL>J
bb:the mail	3J^=1a
bb:the money	{??9#5
bb:the month	oBCE8@
bb:the museum	>KEH[]
bb:the new	/U^>HR
bb:the next	C]"W"n
bb:the night	:KSJ6a
bb:the notice	WNB@WL
bb:the office	NE.^ZB
bb:the old	HWNH<T
bb:the one	#YaG5_
bb:the original	>NFM[V
bb:the other	fEKEV9
bb:the parish	dMXLF8
bb:the parti	GKSI>X
bb:the payment	9bDM?[
bb:the plan	:?bQ=I
bb:the policy	?MYXFK
bb:the pool	:JbD8N
bb:the portal	CM6JgD
bb:the post	6KCKQg
bb:the premis	7LjA;?
bb:the price	=MINMa
bb:the public	<J=NAl
bb:the quarter	ZJ@JHN
bb:the register	^NaM>;
bb:the rest	^G>J4P
bb:the road	HIDGPa
bb:the room	aE^D9;
bb:the same	aa>I3D
bb:the season	-KDR;f
bb:the second	rJHKB/
bb:the secretary	RMB[[4
bb:the shar	RL<HaE
bb:the shed	9CYKWX
bb:the shop	VK0HJa
bb:the sign	:LDbFL
bb:the slip	6MZAYK
bb:the statement	@NaONH
bb:the sum	lEHLH8
bb:the summer	DL8X@a
bb:the tenancy	;LgNL@
bb:the term	YIgKG7
bb:the third	WL?L]B
bb:the time	VKdEW6
bb:the treasurer	UK=J;Y
bb:the two	:H9N>m
bb:the unit	BMdJ?<
bb:the wedd	VKBJ:V
bb:the week	YG=Z4M
bb:the whole	[NYLG>
bb:the work	AM@M<h
bb:the year	]BEE7U
bb:the ¤	KK?D.a
bb:there by	JN3I8g
bb:there is	<LQLIa
bb:this bill	OK>LB]
bb:this by	mg>GK#
bb:this certificate	MOhOL8
bb:this form	8MDG;k
bb:this is	bLCLDD
bb:this month	JC<JH^
bb:this notice	EK;IGi
bb:this one	_LcW@2
bb:this price	.G7HFr
bb:this slip	YL9^R2
bb:this sum	eLDNAB
bb:this up	cL?K;L
bb:this visa	MMcON;
bb:this will	:YWNII
bb:this year	eK7MIN
bb:three days	UM=MBR
bb:three installment	gLMOO:
bb:three year	EOhLH;
bb:through :	4GgE??
bb:through on	NB2KE]
bb:through the	VLWZ7N
bb:through to	<MXI@Q
bb:through your	VB;HaP
bb:till #	9LaJEH
bb:time :	PL@H9b
bb:time on	aR[E7:
bb:time up	^MBSQ<
bb:tip :	KMFMEb
bb:title title	FNFNJa
bb:to #	=@_?"_
bb:to :	QH]F:G
bb:to a	7HXK:U
bb:to an	?JOJGV
bb:to any	TM<Ga<
bb:to appear	CN@N:k
bb:to be	z=FN^"
bb:to cancel	BNCWV@
bb:to change	4E:Dq2
bb:to clear	aNBJ8Q
bb:to collect	CINONb
bb:to come	aAT>JE
bb:to date	hMUI?7
bb:to finish	2L)E<r
bb:to give	OKRY2W
bb:to have	bK_EK6
bb:to hold	aNHOBF
bb:to its	3GaF7L
bb:to leave	5=V[;O
bb:to look	@M?K_P
bb:to make	CL>IAd
bb:to me	oNBIK1
bb:to midnight	YNiMK3
bb:to mr	WM?Ci4
bb:to our	>J@KFm
bb:to pay	QC,B6_
bb:to reach	mI/8Y/
bb:to remain	KMhH?9
bb:to renew	DI6ZK_
bb:to see	iL9JZ6
bb:to send	RI?J7g
bb:to stay	MMnJ?-
bb:to stop	QDC^-b
bb:to the	aK:;d>
bb:to this	;M9LjA
bb:to us	fH=SZ4
bb:to you	"AP?E~
bb:to your	1M3C?|
bb:to {x}	XDJG>U
bb:to ¤	6XCMGa
bb:told us	@M@YWQ
bb:top up	K]Q=3N
bb:tot #	IMBaa?
bb:total #	C>FKLc
bb:total amount	bKKLIA
bb:total to	mNPPP4
bb:total ¤	5@MNMm
bb:town hall	XJIN=S
bb:train on	CK:JEl
bb:tran .	EMMNLa
bb:transfer on	EJGMLa
bb:treasurer by	jNBK<9
bb:trial of	EIrNK.
bb:trip date	=LdMGA
bb:troi fois	L<LLLY
bb:try again	UEHK>S
bb:tu peux	aLEHAD
bb:tu tarjeta	7j=EH?
bb:tuesday from	JLJMEd
bb:turn off	AL:fJ?
bb:twelve month	JLcLJC
bb:two days	<a2K=e
bb:two month	PM_Q==
bb:two year	?LqLE1
bb:u het	YHB[:M
bb:u hierover	AEEJDe
bb:u kunt	MJ]NJ@
bb:u tot	_MM?W:
bb:uit de	CG0J_R
bb:uiterlijk op	SGVUT5
bb:uiterlijk {x}	RA:OaE
bb:uiterste betaaldatum	a@FIJJ
bb:um #	DNU]K@
bb:um ein	INCaKF
bb:un an	EJkEE8
bb:una telefonata	D:YXA@
bb:und am	8;>J=t
bb:und die	8[>^^;
bb:und zwar	U@NR9Q
bb:under the	a=7>;O
bb:unit #	,EICYf
bb:unles we	QE0fW.
bb:unles you	<?.pR3
bb:unpaid after	OH=KGY
bb:unpaid on	iIGMI3
bb:uns bis	CJ.Qe7
bb:until #	.MML8i
bb:until :	8F[?5N
bb:until the	ZJ<E2]
bb:up at	6LPI:c
bb:up before	VJ6H>g
bb:up by	kBE94M
bb:up for	?K_HFI
bb:up front	aMJMLA
bb:up on	4.p?(M
bb:up to	K?[PYA
bb:up until	BK1Fad
bb:up with	c?8H/Q
bb:us a	9M;Ze3
bb:us before	YI*=dG
bb:us by	SDBbQ>
bb:us have	hJ>BQ-
bb:us in	FMJ?Qa
bb:us is	9KdG>H
bb:us know	:KTaI8
bb:us no	VN9aO>
bb:us on	O6F6&e
bb:us the	TK4?]J
bb:us to	]K>D_/
bb:us until	2K:PKg
bb:use by	4E<CIl
bb:use code	5J3H^R
bb:use it	0EgF2R
bb:use them	>KlJ94
bb:used by	;KcF=K
bb:used until	HNkLD3
bb:used up	9M_H?P
bb:uur en	HLGLh8
bb:uw rijbewij	NOgLK5
bb:valable jusqu'au	>GS>OR
bb:vale fino	DMmG:5
bb:valid for	<LZLGR
bb:valid on	GKBLIa
bb:valid to	FHUG@O
bb:valid until	;FRE:V
bb:valid up	INkJK5
bb:validity :	AETF:T
bb:valido fino	GMfFF;
bb:value date	QG:LE^
bb:van #	FLMKaE
bb:van de	R;ZWLE
bb:van februari	VcBJF8
bb:van het	:=V:TV
bb:van uw	DCcH9D
bb:van {x}	UG>8.h
bb:van ¤	K?:?>a
bb:vanaf {x}	LJHLIa
bb:vehicle is	AOeM]4
bb:vence el	a8cA;;
bb:vencimiento :	a.JC9H
bb:verliert am	JIaKI>
bb:verloopt op	?>WD@R
bb:verlängert sich	IJk0DR
bb:vers le	<<=IW^
bb:versé le	?CHLGc
bb:vertrag :	LL;JMf
bb:vertrag bis	CKQWX1
bb:vertragsende :	BEW=DP
bb:vigencia :	]CYG>B
bb:village hall	EM_Mh1
bb:visa expir	MMcON;
bb:visa on	X?DNNO
bb:visit :	CL>M@h
bb:visit of	eJHN@?
bb:visit on	HMIOCe
bb:void after	4DkJ?C
bb:voluntario :	aK;JFE
bb:vom {x}	CJHE9e
bb:von #	S;;4?b
bb:von ihrem	WQGKL>
bb:voor de	87I?R_
bb:voor het	/dJ8.[
bb:vor dem	aJS<8M
bb:votre abonnement	5MRP;V
bb:votre carte	DUhH?A
bb:votre compte	Ce;<T@
bb:votre contrat	XEXN<H
bb:votre espace	BFQ]>G
bb:votre part	OFL^Y4
bb:vous est	<GFI[M
bb:vous pouvez	BGLdJ+
bb:vous seront	>ILNLc
bb:wage on	c?8L;F
bb:want by	VJ1@PT
bb:want it	dKC@_1
bb:want to	=JSUPT
bb:war am	;H<EUY
bb:ward #	BKDMEh
bb:was cancell	ON2JNo
bb:was due	;I=K6p
bb:was issu	NNCONa
bb:was last	FK7LEi
bb:was on	>L@MGi
bb:was paid	5MHNMh
bb:was taken	A;DOKo
bb:was to	BOEOEf
bb:wash machine	CLaM=X
bb:water on	9G3J;s
bb:we are	UH7E@^
bb:we can	VI0CKX
bb:we close	OL?^T<
bb:we don't	OK7NaB
bb:we expect	lHLME<
bb:we got	:JJNGh
bb:we had	4]CLFU
bb:we have	NEK;QV
bb:we haven't	XLaB?<
bb:we hear	,IIjR@
bb:we hebben	ACIIGd
bb:we hope	aLKL>K
bb:we inspect	CNGNJd
bb:we last	BG;L@k
bb:we look	DNKNDa
bb:we must	VL3h66
bb:we need	WE@^_%
bb:we op	7^CD2a
bb:we receiv	0CMKFw
bb:we receive	aIAPY6
bb:we schrijven	Z_DIH8
bb:we shall	b]UF57
bb:we will	UBTD3R
bb:we wrote	AJ>MIi
bb:we'll be	a@HM8U
bb:we'll collect	TaLMG7
bb:we'll have	e>L@7D
bb:we'll keep	RCRJa;
bb:we'll send	?D@I:i
bb:we'll try	c9<I=J
bb:we're clos	6L^KBN
bb:we're shut	9LJNJh
bb:we've had	dNGXA7
bb:week #	BK4G[Z
bb:week ahead	_H@JX=
bb:week before	aIa94:
bb:week ending	;C;KHk
bb:week from	ENLOMa
bb:week of	)G:J:~
bb:weekend :	CK=NId
bb:wenn sie	DK;ZRV
bb:wenn wir	TJRVH9
bb:went through	>KFOOd
bb:werden :	Oa7B33
bb:wet van	IJ?KEe
bb:weten vóór	IM0PY=
bb:what is	ea7NI2
bb:what we	HaNNJA
bb:what you	aH=EW@
bb:when :	Vc5EPA
bb:when the	aFUI:B
bb:when we	eACLJD
bb:when you	pA+D4H
bb:which is	aAJK6K
bb:which was	FOCNLb
bb:which we	KTTF>R
bb:which will	7Z6OaJ
bb:which would	@OONLa
bb:which you	MK[H]=
bb:will be	%YS@Cl
bb:will bring	<LBM9i
bb:will call	7GVKVO
bb:will cease	?GeLB?
bb:will collect	RaMMC>
bb:will come	K5HK7g
bb:will expire	4D?JgM
bb:will go	bZ5LF=
bb:will have	/JTF-e
bb:will leave	"fAIIM
bb:will no	;KZKDL
bb:will not	8I8GFn
bb:will pay	1BaMJa
bb:will reach	;@;KIl
bb:will renew	^-N;KQ
bb:will send	5LMNHl
bb:will stop	EJgLH;
bb:will take	cYHMK:
bb:will therefore	<@ZLLQ
bb:wilt u	VMFGa>
bb:wind up	<J]JDK
bb:wir am	TS4B:U
bb:wir bis	F>aXQ/
bb:wir bitten	XJDFY>
bb:wir buchen	_dJGI(
bb:wir den	7Rh@B;
bb:wir ihnen	4IBGWc
bb:wir zahlen	BIMMNa
bb:wir überweisen	/BKKKp
bb:wird am	LdR?1A
bb:wish to	MOEaBM
bb:with a	iH7DP=
bb:with effect	8CaCFP
bb:with fine	hLAMC:
bb:with it	?I]C^L
bb:with me	fOFL@>
bb:with our	9K>MHl
bb:with thank	3LKMKp
bb:with the	NaH<VH
bb:with us	D?iP/O
bb:with you	%ERF)v
bb:with your	6SOF^Y
bb:with ¤	^CUL9N
bb:withdrawal deposit	4LMMKn
bb:within #	ZE4G_C
bb:within the	^INJ8I
bb:without a	>D4Y[S
bb:without fine	eMFMC>
bb:without surcharge	gNFLH:
bb:won't be	1F;IEr
bb:wordt op	e=;BVN
bb:work :	<KKI>a
bb:work days	<M>L7j
bb:work in	9L>G:l
bb:work on	@HVH>U
bb:work out	CM;NMk
bb:work start	_OGN@E
bb:would have	/F8G?x
bb:would you	_NFJY9
bb:wrap up	?KTLDV
bb:writ by	AM<_U:
bb:write to	8M5_b9
bb:written notice	<O>k<9
bb:wurde am	@A0FBv
bb:x #	AM>MBd
bb:y el	JW(@[X
bb:y la	Y=LC8W
bb:year #	^C'F/_
bb:year and	>LsHB0
bb:year clos	ELjHJ4
bb:year ended	<K7KLl
bb:year ending	%@LDBc
bb:year ends	HI;BLg
bb:year from	.K'KH~
bb:year on	9J[KD[
bb:year to	LGDH8b
bb:year unles	BD>fCE
bb:year {x}	1G%G@~
bb:yearly charge	BCOONc
bb:yearly in	DLMNNa
bb:yes by	AJ:ENc
bb:york ny	eENOL=
bb:you #	?I7I9k
bb:you :	V?7F5W
bb:you after	<NMMIa
bb:you and	RM>N]G
bb:you are	3F];EY
bb:you as	SLjJI2
bb:you at	/JgL7O
bb:you book	5MJFLf
bb:you bought	7KWLEW
bb:you by	?CAWAg
bb:you can	??@TcS
bb:you can't	=M74bd
bb:you fly	GK2K^V
bb:you for	:CDI=o
bb:you gave	>MXJGa
bb:you get	[MaJA:
bb:you had	@K?D@n
bb:you have	WCgaG/
bb:you haven't	5IT]PJ
bb:you hold	/K{I@-
bb:you in	3G4H_c
bb:you join	FMEKDa
bb:you left	JNDMIa
bb:you let	XM>TY8
bb:you may	:JOXVK
bb:you moved	CM:KCh
bb:you must	IGf3b+
bb:you need	[KOM?O
bb:you no	7OYa6M
bb:you on	V?%C?e
bb:you order	WK6E9]
bb:you owe	aF<H7O
bb:you paid	,KIL@v
bb:you pay	eFSIQ8
bb:you ring	[LDA=V
bb:you settl	-LENGq
bb:you should	+L]G5_
bb:you sign	,I]FNT
bb:you sort	hNGKC9
bb:you tell	=K@hI<
bb:you the	&J:I7~
bb:you through	6M[I@O
bb:you to	ZHK=KL
bb:you until	hJL;_5
bb:you up	[M[F@9
bb:you were	KL2I?f
bb:you will	UEOI;P
bb:you ¤	:IGLIh
bb:you'll be	?MBE[b
bb:you'll have	(IM?3w
bb:you're in	BM^Mg2
bb:you've been	LKBKIe
bb:your #	cD^<M9
bb:your account	WO=K)X
bb:your addres	<K]LLS
bb:your application	MM?LEa
bb:your appointment	AK=K3w
bb:your area	LNJPFa
bb:your balance	+YeNMD
bb:your bank	@_BHKT
bb:your benefit	^B?MAO
bb:your bill	VZ=MHG
bb:your boiler	U>HFGV
bb:your car	EIDKBc
bb:your card	]DCM&X
bb:your case	VG5I5^
bb:your check	XF:I9Z
bb:your cheque	j[AG<3
bb:your child's	4FYKOR
bb:your claim	?GAN=l
bb:your complaint	AJ@J<f
bb:your contract	@ITZBJ
bb:your cover	?JaJIK
bb:your deposit	OO=LB_
bb:your door	5EBF2k
bb:your final	Q@^KEE
bb:your first	.DAJVg
bb:your flat	9KGL@d
bb:your flight	LMBOJa
bb:your form	>LDH_M
bb:your free	[>[CV:
bb:your instalment	iFAJD>
bb:your is	?IbMa>
bb:your last	4>=G?m
bb:your late	_MBD=N
bb:your lease	8HWIDR
bb:your letter	>MF^GV
bb:your membership	=CJ6Fb
bb:your name	=LeLe2
bb:your new	0](Aaa
bb:your next	YT#El9
bb:your nominat	;HKNJh
bb:your notice	<M=n;=
bb:your number	RJ6FU[
bb:your old	NEIH9]
bb:your on	OD9L=a
bb:your passport	<HNJf;
bb:your pay	1gGNJP
bb:your payment	[24DDU
bb:your pet	I@?GJe
bb:your phone	:MSNF]
bb:your plan	SFLJ5V
bb:your policy	CD_9GL
bb:your premium	fHCNH>
bb:your present	HKnMI3
bb:your rent	h@FMBA
bb:your request	AM:XT[
bb:your return	7LCK.u
bb:your road	9J8LMd
bb:your salary	1Y<NIa
bb:your saving	2];KEa
bb:your season	FMnHE4
bb:your service	8L[LCS
bb:your share	XV>K<J
bb:your shop	VMaMD=
bb:your street	AJ5MCn
bb:your subscription	<ddZG*
bb:your tax	RM3KbD
bb:your tenancy	DI?JDe
bb:your ticket	D@Z@i1
bb:your to	iKAJAG
bb:your trial	GNgNM=
bb:your two	;JgNDG
bb:your until	;MoJ@3
bb:your van	FNbMI@
bb:your vehicle	QFaNA;
bb:your visa	U]:KEJ
bb:your wage	c=8IZ?
bb:your wallet	dILC@I
bb:your was	JN?NEh
bb:your water	aK9LGQ
bb:your will	9HUN[M
bb:your work	?LjA>B
bb:your ¤	E;]LEW
bb:yourself by	iLJLB5
bb:zahlbar bis	Z@7B?O
bb:zahlbar ohne	aNLKK@
bb:zahlen sie	jGFB;C
bb:zahlen wir	;JBLMh
bb:zahlung bis	iNGJJ7
bb:zeit vom	MO@OMa
bb:zeitraum :	JN@MId
bb:zeitraum {x}	?H9JIm
bb:zes maanden	FB6KEj
bb:ziehen wir	FjAGC9
bb:zu entrichten	eKAHC=
bb:zu zahlen	gLLMM9
bb:{x} #	^7aB"F
bb:{x} :	aDQI:I
bb:{x} ;	STC9aE
bb:{x} a	?LPLJZ
bb:{x} al	O>U:"Z
bb:{x} at	[L[Nc1
bb:{x} au	7DWI>[
bb:{x} bis	.Fb;(W
bb:{x} date	jKEL@B
bb:{x} de	aU@LB@
bb:{x} e	?<[D7W
bb:{x} en	WTO@IL
bb:{x} et	WU>IUE
bb:{x} for	:L9MFm
bb:{x} in	aC=MHS
bb:{x} or	II>EUY
bb:{x} paid	WM^LL?
bb:{x} rt	CKIMKa
bb:{x} so	OI<K9a
bb:{x} t	?IY@?L
bb:{x} the	VE=M<W
bb:{x} through	3GEGEe
bb:{x} to	+CaF9^
bb:{x} tot	DKF@7d
bb:{x} und	Z?BDKY
bb:{x} until	-FYCYK
bb:{x} will	AMGODf
bb:{x} with	DK=NFf
bb:{x} y	aaS9)G
bb:{x} you	UNE@FX
bb:{x} your	EJ5AIq
bb:{x} {x}	~m":0"
bb:{x} ¤	t5BJB6
bb:¤ #	aTFG9U
bb:¤ am	fTBKL/
bb:¤ ante	TJG;BU
bb:¤ au	aJ>>BN
bb:¤ avant	XHE@FQ
bb:¤ bis	WGAE@P
bb:¤ en	W8IJJR
bb:¤ fällig	dAFNJC
bb:¤ jusqu'au	kJBMM6
bb:¤ le	^0<GDL
bb:¤ par	DaEIJC
bb:¤ que	1PIKGg
bb:¤ sera	@aDHLO
bb:¤ si	L]=_A3
bb:¤ vous	:FLMLf
bb:¤ wird	<VEHKZ
bb:¤ {x}	BIKOOb
bb:¤ à	hDKL@?
bb:ª rata	dKIJC@
bb:à #	6>;K=s
bb:à compter	>COH=f
bb:à la	g:J=JG
bb:à partir	4S.FAs
bb:à payer	^H@D=I
bb:à régler	XFDD@O
bb:à son	DJiIH:
bb:à votre	DJ6aAf
bb:à échéance	;FZHDP
bb:è fissata	KDFHi8
bb:è il	W@aIX9
bb:è stata	D==MFk
bb:échue le	J;FIFb
bb:échéance :	k8HJG-
bb:échéance du	1?cBGU
bb:échéance le	;G[IEO
bb:échéance {x}	y8>NN&
bb:écrivez nous	BIaTC:
bb:édité le	CGCMCi
bb:über #	@WAEI_
bb:überweisen sie	wEBA93
bb:überweisung bis	oKCGD/
bb:übrigen termine	HLFJa@
bb:त थ	dHCIE?
f:!	5;AToM
f:#	KMMFJb
f:%	aIc:BA
f::	8LNHSa
f:;	E<_AYI
f:?	=~a)@:
f:a	QKZJ?N
f:aan	HXTOT@
f:aangetekend	<EcJ@F
f:aanslag	eFAJa9
f:ab	ADaWTA
f:abbiamo	KY=F7]
f:abbraccio	XN3[N@
f:abbuchung	S8_>CL
f:abgebucht	LPUF@Q
f:ablauf	BDQD?]
f:able	_IWC4H
f:abo	BEN>C_
f:abonnement	;XDG?b
f:abonné	BH>JBi
f:abono	X<[Ba:
f:about	%8a==h
f:above	N_OI0O
f:abrazo	0RE[YH
f:acaba	6^>aR:
f:accept	=FCWU_
f:acces	5J:aTZ
f:account	JeFDAT
f:accru	aJ>KGC
f:acct	aMYMa<
f:action	V7:HDe
f:actual	@FOHbI
f:ad	;I:I;m
f:add	aY_F77
f:addebito	3cJT:Z
f:added	jDNGD>
f:addres	4HgKDM
f:adeyemi	GK;IGh
f:adjust	:I>LEo
f:admin	=LBMIj
f:administration	CJEOIg
f:adult	EMCN>j
f:advance	0IRaRO
f:advice	WN=OA_
f:af	7[P;[H
f:afraid	:JWa4J
f:afschrijv	BJYW7L
f:after	bJY]=3
f:afterward	FIWB:S
f:again	AMcB.R
f:against	JEdHK>
f:age	;LMIFb
f:agent	_H/KEX
f:agre	aJ;KEM
f:agree	OI@MBa
f:agréer	TGWR=R
f:ahead	<@TDG_
f:ahí	:G[^?9
f:ai	N>A?bH
f:aid	=AYMEa
f:al	PMN@SM
f:alguien	DDFDo-
f:all	D?:UDl
f:alla	4Xe8-L
f:alleen	cIAX7I
f:allegato	g8=I?O
f:allen	[H:BVT
f:allowance	>KZONV
f:allzeit	IJHB?d
f:almeno	AD^E9N
f:already	X9'D2y
f:als	m6HWF=
f:also	d_8XFC
f:altijd	ZIS^E8
f:altri	GADeFK
f:altro	::RK+e
f:alway	_CBC<W
f:amende	bJCKX?
f:amici	:]2]PM
f:amount	@NQDJ]
f:anche	XPH<BY
f:ander	k?ZM(<
f:anderen	bE6:5a
f:andernfall	aKFLS6
f:angeben	TJ=NBU
f:anmeldung	9[<H]M
f:anni	R@J:VZ
f:anno	V<WNNE
f:annual	l6IDR;
f:annuale	?GPHGa
f:annuler	FF>BaJ
f:année	9^J?9V
f:another	IYfa?3
f:ans	JLG7]O
f:answer	3DQB[a
f:ante	d:IHZ@
f:antelación	AIZG@Q
f:anterior	R;MB<f
f:anticipación	CDdJGE
f:anual	:EcI@M
f:anybody	4FcD4X
f:anyone	U?I?MW
f:apartment	TK;E]Q
f:apologi	4JJMHm
f:appeal	cHAH5V
f:appear	UJML>T
f:appel	]E;K<T
f:appli	LGdF2I
f:appointment	/DBDhL
f:approv	BI9L@m
f:apr	FF:JCb
f:april	@FEN@f
f:aprè	lM40%T
f:are	aK]UM4
f:area	WJ[L];
f:aren't	7GeKJP
f:around	9HtH4>
f:arrangement	FZ_J>H
f:arrear	gW;IA;
f:arriv	7I?VTV
f:arrive	/N7aIa
f:art	&5PVUR
f:artikel	:@4=W^
f:as	B58J[k
f:ascensor	S^:GZ@
f:asegurado	CI]K=N
f:ash	LONOBb
f:ashworth	HK;XEa
f:ask	BNR?HY
f:asked	>C?GdS
f:asking	@J9LGn
f:assessment	<G3E8s
f:assicurata	WG=KGa
f:assur	[JaL>>
f:assurance	;GVD;c
f:asunto	<C8J;s
f:así	a>[KCA
f:atentamente	NP)2aa
f:attach	[@5HDU
f:attend	+AFBaW
f:attestation	>aAMKO
f:attract	hJ4FO5
f:au	Q>VJ[G
f:auch	P?S6c8
f:aucun	YVFB;U
f:aucune	9B:JIr
f:auf	aTUN8?
f:aura	aAMJ6K
f:aus	FQ-60r
f:authority	KKeJE@
f:auto	EYU;1R
f:automatico	3^[><T
f:automatisch	O;R:6_
f:automática	9UOH?]
f:autopay	O<IMFa
f:autre	bWN;F;
f:aux	:?ICCf
f:außer	?IQEf;
f:available	h[EAT6
f:avant	8_O7h7
f:avec	W+AWA]
f:avere	8VOa7P
f:avez	4ZY:6V
f:avis	hY2Y1<
f:avise	AWNI@[
f:aviso	^X>R6I
f:avoid	]a?F==
f:avviso	aCWHAE
f:award	7KEOHl
f:away	RQjOH9
f:año	DYGV-T
f:años	=OB1Wa
f:b	-KIO"n
f:baby	]KUM@G
f:back	PGNJ8_
f:badge	>EXKDQ
f:bag	CLMN:j
f:bail	^ZLB8B
f:baja	F^LP3N
f:balanc	dIFLLB
f:balance	@FLICh
f:bancaria	<g9KBO
f:banco	8^Q_;J
f:band	ALQM@a
f:bank	QY3JGX
f:bar	aDJ=S?
f:barca	>EXLAV
f:barn	6I8KdL
f:base	<HJMEe
f:basic	4JXLIa
f:basta	>aNa=9
f:battery	MLcNK=
f:bay	FM=J=j
f:baz	aG<J>G
f:beantragen	KMbJJ=
f:because	C;a]9K
f:bed	JEDI6d
f:bedrag	F;2I:q
f:been	LSA?H^
f:beforehand	3N]A<S
f:begin	l?LF9B
f:beglichen	DLDNKb
f:behalten	<BWY<W
f:behind	XaFEY=
f:bei	eD1AHU
f:beim	NAcRV4
f:being	gM<@-O
f:beitrag	O5VW1L
f:bel	>@3aGa
f:bell	6WWI6X
f:bellen	pALH?4
f:below	8EIGW[
f:ben	Q@PGPI
f:bene	>BC]7]
f:benefit	"a0@6t
f:bent	S7JD[L
f:bereit	EBLG;c
f:bericht	5SIO[P
f:berth	aEVIP>
f:besoin	<DIH7o
f:best	FE/?[d
f:beste	:B3H>t
f:bestellt	SN<b:E
f:betaal	DGUa=4
f:betaald	FK0BTd
f:betaalt	8:0Z[X
f:betalen	[=5F1_
f:betalingskenmerk	baEA;6
f:betrag	P5EF>[
f:betreft	QC3F>d
f:betrifft	EI8KHk
f:beträge	_KCKF=
f:better	VIfF=<
f:between	*A.C[Z
f:beyond	=KcK?I
f:bien	EQ3?Oe
f:big	4EH>bK
f:bij	g(ECAV
f:bill	S<8ME^
f:bin	Q?9KZU
f:binnen	:/JTQ]
f:bird	TI@MD]
f:biscuit	@JTG[H
f:bit	<LTLZI
f:bite	gHCMAA
f:bitte	Y5T-A[
f:bitten	CK>C^Q
f:black	3H8Bj?
f:bleiben	9=>P;o
f:bleibt	XJC>RI
f:blijft	Q5_XB;
f:blijven	C?mD<:
f:bloccato	?AfG[:
f:blood	@KXL;P
f:board	CEXJ8[
f:boat	aa]LD4
f:boete	7KXJBe
f:boiler	9EM9VY
f:bollettino	a;CI?V
f:bon	N_<@Z=
f:bonifico	d8XKE;
f:bonjour	<DB?=i
f:book	=7;=tL
f:booking	HMaN?D
f:borrow	:IFIZV
f:both	3D:K_[
f:box	:7<bC^
f:boxe	>Y8G9f
f:boy	HKJODb
f:bpay	fDHL6@
f:brandt	=LFNYW
f:brauchen	4aeB:>
f:break	UHdW2?
f:brief	TA[8RF
f:bring	EEF5aQ
f:british	_]MJI:
f:brother	=MDMYR
f:brought	<FaM?N
f:buchen	F>PA?a
f:bulletin	8GFY>]
f:bureau	<D:<aX
f:bus	DG;FQd
f:busines	aG;^:B
f:but	R?ODJT
f:buy	M>XFUM
f:by	RCKDKa
f:bénéficiez	LLKMGa
f:c	N;U>?W
f:c'est	QSFX<T
f:c'è	?Q=GcI
f:cabin	aLAL^7
f:cada	W<8R>b
f:café	>K:BJ^
f:caisse	dC=KZ<
f:cake	@HDMj4
f:calendar	6F_HHT
f:call	;SOCjC
f:cambia	/8I:[]
f:cambio	EKJNJd
f:came	QG@JXM
f:can	4aR:Pa
f:can't	75k_a4
f:cancel	OeFQo)
f:cancelación	]<J[f4
f:cancelada	@GFNMd
f:cancell	aA*>?f
f:cancellation	XD6_k2
f:cannot	NAdB^2
f:canone	K2YZRD
f:car	;DjD?J
f:card	YPTKa7
f:care	5@aJA[
f:cargará	?H:GGl
f:cargo	aIZ<5H
f:carpet	>M:K?k
f:carri	H8=7c[
f:carry	:R]XS:
f:cars	<D7H7m
f:carta	N5Z[(H
f:carte	ATf[65
f:cas	;YBZa@
f:casa	&4HKx/
f:case	AJI@?g
f:cash	hWN<U.
f:caso	V[G=5O
f:cat	GMHNFb
f:ce	MMKbCF
f:cent	GCYG<Q
f:centre	W>RXa4
f:certificat	RFXD3R
f:certify	FL<KIh
f:chance	EI[J^=
f:chang	C[OG:S
f:change	FFa6BU
f:chaque	@]M_H8
f:charg	J^WD1J
f:chat	XHGI>Z
f:che	KQcSA>
f:check	T3J?e?
f:cheer	?G1S7q
f:chequ	gLHNG=
f:cheque	aXJD5I
f:cher	:C3I<w
f:chez	aD^8Y7
f:chf	14Z?EZ
f:chi	ZJ[RT=
f:child	MC1CEq
f:choose	7;rGL;
f:christma	-G=J0|
f:chèque	]5^>V8
f:chère	=D8H<r
f:ci	EWR*UM
f:ciao	LB9A7j
f:cinco	4YXD9X
f:cita	BEOJ:c
f:city	aN[MJ>
f:claim	ADLG*l
f:claimant	FNFNIc
f:clas	J<c?U?
f:class	ZLYK>E
f:clean	KGGJ<d
f:clear	E<ZCOR
f:clerk	EI<L<m
f:client	B@>JEr
f:cliente	0NN?,h
f:clinic	IC5CNe
f:clos	=<JQS^
f:close	QaOE5M
f:cláusula	<WcA@>
f:coach	.F9FQ_
f:cobertura	Z_NB9@
f:cod	EM>NKe
f:code	bRKVA@
f:codice	RGBLEa
f:cold	^M<IYL
f:collect	,OR@Ie
f:coming	A=<d^M
f:comme	:8bD>N
f:comment	KH<Jf?
f:committee	EFD?bQ
f:como	DUgF-E
f:company	>U]HUL
f:complete	FLbLBF
f:compost	JJ<BEa
f:compte	Z;E0SR
f:computer	DNcIE?
f:comune	YW8;@X
f:comunidad	n?:JT7
f:con	Y>KIOR
f:concern	?K;MHl
f:concerne	BKENIe
f:concert	ZE7G6]
f:concessione	>I7N>e
f:condition	2=aCJR
f:condizioni	^@6?4a
f:condominio	jAEJB7
f:confirm	8I=M?t
f:confirmation	>F<K>n
f:congé	CKmGI4
f:consulta	:YRD8Q
f:consumo	:[8IaI
f:consumption	HNHOJc
f:contact	>A?IXa
f:container	^F>C;Y
f:contatore	WJ8GFa
f:continu	CLBJEe
f:continue	,@ge5?
f:conto	Ac@Y0R
f:contract	GW=VGa
f:contrario	iHJF?5
f:contrat	RS)JNc
f:contrato	RER65[
f:contratto	FQ8E8m
f:contribution	0IHM_Y
f:controllo	?NZKCQ
f:contrôle	@F4GDp
f:copi	OFAK7e
f:copia	CYhIT0
f:copy	TUFE.[
f:cordiale	>ABZXJ
f:cordiali	8FV^a7
f:cordialmente	DA8F=o
f:corner	@MYL:V
f:correo	;Baa7K
f:cosa	9NbU>B
f:costume	eI<I?S
f:così	@aNGFL
f:cotisation	4EZd>@
f:could	O>RGXJ
f:council	2BWI6d
f:count	TZQT>D
f:country	AI]C@M
f:county	AGTJ?_
f:coupon	aK@LAX
f:cour	TYNZ2E
f:course	[GaG*I
f:court	[F6E/a
f:cover	_N^:+D
f:coverage	IFYG9P
f:cr	DKLNKc
f:credit	2?FFSp
f:cross	RCGG8[
f:cualquier	YWHA<P
f:cuenta	bM83)W
f:cuota	Nb]5+E
f:current	/_RRCN
f:curso	<_CMFP
f:customer	SBKC3Z
f:cut	5EVI:^
f:cómo	ZH:GIZ
f:d	@<5@'x
f:d'année	>CY=BV
f:d'avance	FKTF=[
f:d'ici	8@WAEZ
f:d'un	[B[AU=
f:d'une	UFQA?Q
f:d'être	EF?J<g
f:da	RQaB.M
f:daar	ED8H<m
f:daarna	Q-eMQ;
f:dafür	]VA=DQ
f:dag	9>PC8c
f:dagen	+^S9WG
f:dahin	eAKP>E
f:daily	^JZKI;
f:dal	@SYR8O
f:dalla	J<0a6]
f:damit	JRYC:U
f:dan	Y,jYN,
f:danach	aHUd75
f:dank	T=AEAW
f:danken	Zb;L@F
f:dann	B8kL5B
f:dans	VS[T+F
f:das	XIXQ2H
f:dass	Z?=B@a
f:dat	VKBP@X
f:data	:WK_:G
f:date	V@LHSP
f:dated	KI2H=o
f:dato	MAVH7W
f:datum	@HeGDE
f:day	V9aMOA
f:days	MWW[-J
f:deal	AK;L@j
f:dear	"84?a]
f:death	?J6MIo
f:debe	;:DTaL
f:debit	=e)Q7f
f:debt	pK7J97
f:december	aEBHGH
f:decision	QH?HZJ
f:deduct	8K:JGr
f:deductible	@I]LIK
f:deduction	GD9KKe
f:default	gHCNN;
f:dei	<H;^QO
f:dein	>[LD<U
f:deine	9G@JLf
f:dejar	@HZ[X9
f:del	c?AP=S
f:delay	SJ=J4h
f:delen	CJ>JYP
f:delinquent	mHLNO6
f:deliver	IW-L@m
f:delivery	QG2KJ[
f:della	1JZTLQ
f:delle	3>R:+s
f:delà	ZE^R4>
f:dem	O2K?H]
f:demande	>;V=PR
f:demandé	;C57ad
f:demeure	NA>JF]
f:departamento	DK>Gi?
f:department	>LWMBa
f:departure	>E9KbG
f:deposit	1>)DWp
f:depot	[L@L^B
f:derrama	Ra<H>A
f:des	?KGTfK
f:descuento	KIGHDa
f:desde	H?eI.M
f:desidera	BH@?@e
f:desk	LClV%>
f:despué	SSFaY8
f:detail	aBaFN=
f:deux	FQ^73N
f:deve	(X7UPa
f:devez	;CCL_Q
f:devi	;DFX:]
f:devolución	O<aNLR
f:deze	A;SZPL
f:di	FUW,]E
f:dice	PAcN>E
f:diciembre	j=1F@I
f:did	VG=LZJ
f:didn't	=EBMBm
f:die	OOiJ9B
f:dieci	EK?HBg
f:diesem	cC^I[2
f:dieser	VI2W>X
f:diffida	@KAMDh
f:dinner	1EVId=
f:dire	?]=a5L
f:dirección	>DaH@O
f:direct	OV+R:j
f:diritto	VC^ED@
f:discharg	[L=FFQ
f:discharge	IMCOHd
f:discount	<XAI]Q
f:disdetta	9KZHXE
f:display	;@lJF=
f:disregard	@O6MLp
f:distingué	TGbQ>I
f:distinti	aSY?9A
f:district	CJDK>e
f:dit	/P(;4{
f:dite	D]WK<K
f:do	(HJQSi
f:doch	;]_<[1
f:doctor	NFoJ;>
f:documento	_ICJ?K
f:doen	5?W@<c
f:does	H?ba3K
f:doesn't	P=FTFa
f:doet	ZAaBR;
f:dog	<KaK^C
f:dogs	5MIM_J
f:doing	<KVL[G
f:dollar	?V6MD]
f:domiciliado	W[PKE5
f:domiciliation	=EZD@T
f:domicilio	DEN^:H
f:don	aC=Lg5
f:don't	DQkZK6
f:donc	M>0DBp
f:done	D?CTbO
f:donné	DIiBG:
f:door	@2AXIa
f:dopo	K5Zj>3
f:dose	9GFK:r
f:dossier	V:;@3e
f:down	6_eEMI
f:dr	8D;E/z
f:draw	MIQL?[
f:drei	L@RaN>
f:drie	5SW7,Y
f:drink	AJAHTa
f:drip	@LELGe
f:driv	RDaG4E
f:drive	OEeENB
f:driver	eD3ERP
f:droit	GS?LHa
f:drop	QB4GXW
f:du	NW[4RF
f:due	U@<ULZ
f:dues	UL<NCa
f:dura	4I6>Y_
f:durata	ZB";>s
f:during	;MCaB^
f:durée	8AUCUP
f:dus	29<=Va
f:duurt	TTAB;S
f:dès	a<KU5P
f:débito	8_^@CB
f:défaut	eBX^93
f:délai	Q>M_V:
f:démarche	@G;LJm
f:día	L/XX;X
f:días	3SW[PF
f:dû	6@[GJe
f:e	L=ONTR
f:each	aDS8_<
f:earlier	7GtG8@
f:early	7<;aWU
f:easter	:RfB.P
f:easy	JLREc:
f:eat	>DaK.L
f:eens	K?>@Lb
f:eerder	EFa<HL
f:eerste	V?>W7S
f:eigen	8SXFaK
f:eight	<]VLa=
f:ein	JMZX8G
f:eine	[8b0.I
f:einen	7<WLKX
f:einfach	@DZ_X6
f:eingegangen	aJ@M@F
f:einmal	OAaVCE
f:eleven	6L^B8V
f:elle	MO>Y2[
f:else	7=SVVP
f:eltern	@G4GcM
f:email	(SHUR]
f:employee	EM8NKj
f:employer	>IMJG]
f:employment	>L]HAR
f:empty	4KjMR>
f:en	aXU9U?
f:enclos	F=aN=Y
f:end	BTLA4b
f:ende	>FJaX>
f:ended	<IVaWB
f:endet	6j+8JZ
f:ending	=aEXUJ
f:ends	]9@9gA
f:energia	CJBNKd
f:energy	KHCERa
f:enero	0C+:5|
f:enfant	RJ9[BP
f:engineer	;E&JgV
f:enough	Xc]JA1
f:enroll	aE7JDg
f:enrolment	cJ=JAF
f:ensuite	<@z?8+
f:enter	<NLN>i
f:entfällt	a@RFHD
f:entonc	8<i>1L
f:entrada	FXJL^@
f:entre	8=aCOJ
f:entri	PJbGa/
f:entry	0EIIZW
f:envelope	LG:HRY
f:equipo	8AP67e
f:erhalten	?P>CRc
f:es	RMA#aV
f:esa	AcWUK6
f:escrito	?UQFBS
f:ese	A0kIU<
f:essere	3AHAmA
f:est	=JPe<R
f:este	TZ,^3J
f:estimado	KBTG@V
f:está	^X@=7N
f:eur	^7K:GN
f:even	O-CXIY
f:ever	>K@IPa
f:every	V<P:^E
f:everybody	UB8HKZ
f:everyone	5^UGTO
f:everyth	[H@BJY
f:exam	cG/JUB
f:examination	]H;F5P
f:example	D>RD6Z
f:exces	CL=NHj
f:exchange	;J]K?W
f:expect	7DLLJg
f:expir	IN9BdR
f:expiration	FMBNJh
f:expire	Na[J;A
f:expiry	6FMHBj
f:explain	AOGJCh
f:extend	7G^<5Q
f:extra	QPWD:S
f:extract	D[;LPW
f:eyes	?IKM[N
f:f	Q9GAh?
f:factura	X4E>9[
f:facture	QQUT5G
f:factuur	CKHMIe
f:fahrt	GJDQ>b
f:fail	fIQI<C
f:fair	FNSZ9]
f:faire	/WNHJa
f:fait	VC]A_8
f:fall	]MG2aA
f:fallen	[H;AFa
f:famili	gGaFK1
f:family	4C@Ik>
f:fancy	[?[LA@
f:fare	?UKR:_
f:fast	;J[GQQ
f:fattura	]:SA=I
f:fault	CKQM?a
f:favor	d80AcE
f:favore	?JBKcB
f:febbraio	bG:J@H
f:febrero	N?QDDY
f:februar	@F7c9]
f:fecha	6WTO3Y
f:fee	OF4Q[V
f:feet	9JaIaC
f:female	=LDMIh
f:fermo	aH6G@U
f:fermé	7H[>a?
f:fetch	@IaN?R
f:fibra	<[YI?D
f:field	DHDL@d
f:figura	HLIAFa
f:file	XW]@[3
f:fill	(CcC<c
f:fin	V?T81[
f:finance	a?UI;C
f:find	?DEJQf
f:finden	aSFKI@
f:fine	a@DP8T
f:finger	Ba<NDU
f:finish	^BbG6;
f:fino	BKaVc4
f:firm	TMYLa;
f:first	Q<aCPH
f:fit	bK<J>O
f:fixed	9H5JBu
f:flat	OH4K^S
f:floor	<JPL[N
f:flower	GLCK9j
f:fly	RKZL?L
f:fois	TWT<[>
f:folk	OMB^@P
f:follow	o>RCP7
f:fond	XIOM?S
f:food	g>@BW6
f:for	>OO[^H
f:force	T[:L8G
f:forfait	;DfI?@
f:forget	;L]CDN
f:form	<BV?SY
f:formule	@DBHU]
f:fort	AQcHH<
f:fortnight	>LVNBX
f:forty	;MUK7b
f:forward	7J@MCq
f:foto	SUN=TJ
f:found	DGaJ<O
f:four	^?PBV=
f:fr	H7_Tk-
f:frai	H1JLSW
f:frau	LF6G?l
f:free	<0LLHa
f:freitag	;ISEj8
f:fresh	6J[KFa
f:freundliche	GJcTY1
f:freundlichen	:_>N5[
f:fri	:E1GaZ
f:friday	mAEC8F
f:fridge	<LBN>i
f:friend	<IbM?S
f:frist	<=aKUF
f:from	<BGQS_
f:front	G@aX3L
f:ft	RI@L=a
f:fuel	<G[K@T
f:full	"4XH[f
f:función	BF=GWV
f:fund	@RIEXZ
f:further	Z8@S4a
f:fällig	VB5HBZ
f:fête	>aXK9I
f:für	ET_^1F
f:g	0ETH5a
f:gaan	?CfU>A
f:gaat	_VK-"W
f:gap	JNjOM6
f:garage	fOCHU9
f:garanti	TU8aFT
f:garantie	@CMCCf
f:garantía	W[F<b6
f:garden	^P>H?K
f:gas	Kb1ZV=
f:gasto	N:<J^K
f:gate	XA^AT?
f:gave	@]BIGa
f:gb	<WmAB:
f:ge	AETY4T
f:geachte	BJAMCl
f:geben	[>3H6_
f:gebruik	_H:EAa
f:gebühr	:D_<VA
f:geehrte	EI?KFh
f:geehrter	CI>KEg
f:geen	EcJURA
f:geht	aLD1VG
f:gekündigt	?Ac2@I
f:geld	VE5G:c
f:geldt	]TaI?:
f:general	?U^;IO
f:gent	^F:=aB
f:gentile	'QJ?Vh
f:gern	PDcBL@
f:gesamtbetrag	t;3K>1
f:geschlossen	DQ;_>Q
f:get	?;]E9^
f:gets	JCWFi<
f:gewohnt	@H>NGi
f:gewoon	GIgZA3
f:gibt	aD9IZ?
f:gift	8DTH;a
f:gilt	;B4b/d
f:giorno	=@TB:i
f:give	+ZdA7T
f:given	NEaF6I
f:giving	9[JI[I
f:già	^HZFU<
f:glas	aGcL^/
f:gli	a>RIZ=
f:glov	AMBLcC
f:go	XNY28M
f:goed	9Z2B9d
f:goes	W0SRPF
f:going	G=bCNJ
f:gold	?Y@^AJ
f:gone	2^P_CF
f:got	TEaGU<
f:grab	:A[?9R
f:grace	c@KHA@
f:gracia	]H8L9V
f:grant	LEHE.j
f:grati	'4XWXH
f:gratuita	[J7Dg9
f:gratuite	BHPEbA
f:grazie	S:7EP[
f:green	d>@c0I
f:groet	,XQa"Z
f:groeten	8CLW6[
f:groetj	X[5>SF
f:gros	HG&S7v
f:group	=L;KQf
f:gruß	Z>Y>JG
f:grüße	0YKKaD
f:grüßen	<_DP?R
f:gst	EM?M8o
f:guarante	GZ^IF>
f:guarantee	4CDG:r
f:guardamo	BI@AaH
f:guest	GH;IbH
f:gut	EM9EUc
f:gute	:EDX6d
f:guten	=B1C6t
f:gültig	DGgE8>
f:h	XT<CSL
f:ha	R^?E:a
f:haben	>FHQ.h
f:haber	KKBMr.
f:hace	WAEc8C
f:hacer	A]@A8[
f:hacerlo	iJSFI3
f:had	1W8B_W
f:haga	_NVI=D
f:hai	@cTH@A
f:half	HIJAfJ
f:hall	3E1@Xd
f:hallo	5G.G<x
f:hand	]=d>H>
f:happen	CTaF<K
f:happy	)OTTHd
f:hard	lI5Y;9
f:hartelijke	3?ea/7
f:has	L_WF<M
f:hast	<V=I=i
f:hasta	=OYNYF
f:hat	aK)Sg>
f:haven't	[E/FS]
f:having	DMDNJb
f:hay	U7Ca3T
f:he	]CXEc4
f:he'll	3D?JRi
f:he's	1I[J9d
f:head	XJPK1^
f:health	B>VFOW
f:hear	D@C]eB
f:heat	GH4J]X
f:hebben	@@FGZR
f:hebt	)^T<aC
f:heeft	U73<,v
f:heer	?I9J?m
f:hello	EC^E4K
f:hem	6Ah8QB
f:hemo	;YXB=N
f:her	NAM>_I
f:here	U?O>QO
f:herr	S@K>-a
f:herzlich	7B:A^X
f:herzliche	=ICHaF
f:het	_ES1IR
f:heute	JLa>@W
f:hi	/8';l=
f:hier	>M[B=V
f:hiervoor	c?[HD;
f:hij	9YU_G>
f:hill	WMCJ=[
f:him	ZG:G[K
f:hire	7HRNWP
f:hoeft	DP=4<k
f:hold	SVG?NQ
f:holiday	HUA@RW
f:home	I7E<aP
f:hon	gGXHM3
f:hoogachtend	FIaDW@
f:hope	8La[=]
f:hora	-bR<-U
f:houden	+aTa-Q
f:hour	E>QCHZ
f:hous	;IZMAY
f:house	Z<NF1V
f:how	=V=KQ[
f:hr	1aaNEU
f:hrs	<K;LEn
f:hu	FMBMFf
f:hurry	bMAMIB
f:hut	CJAJaG
f:huur	=AD>Ua
f:huurder	GDTJa@
f:höhe	?EEJDk
f:hören	HWM_A>
f:i'd	YEWG@H
f:i'll	ME5DQi
f:i'm	3FXa@b
f:i've	NCVFb9
f:iban	Rh>I=1
f:ich	P6a80P
f:id	:aU@VH
f:identification	@MbL>G
f:if	nPYMM,
f:igual	9XM@@X
f:ihn	GAY?OM
f:ihnen	>KKXaH
f:ihr	8SHWQU
f:ihre	LT;7Fb
f:ihrem	<[CL?a
f:ihren	_Ba;=K
f:ihrer	3XaE;T
f:ik	H@IITU
f:im	@SRTAT
f:immer	?FWC@_
f:importe	7BT[@V
f:importo	=>:J7r
f:in	XVPFa:
f:incasso	KZ0=8a
f:incl	SG@JG_
f:includ	QaiDK2
f:income	aI3G7a
f:increase	=F?MMk
f:indeterminato	FL?JId
f:information	.@,G/~
f:ingreso	T(aE>J
f:inkl	@JTIDV
f:innerhalb	UA0AS]
f:inside	CMaLBC
f:inspect	CJWA;a
f:inspection	aJRJGI
f:inspector	;JaG:I
f:installment	mJKLK9
f:instalment	a5<FAR
f:instead	:Hb=2a
f:instruction	4ENJ>f
f:insur	@GSXBR
f:insurance	2WbEZC
f:insurer	=DbJ=Q
f:intende	_A;B?V
f:interes	aI^HB:
f:interest	n<TV,4
f:internet	H>aEZL
f:into	/>YF:a
f:intérêt	DBeKB?
f:invece	@SGaaC
f:invoice	?WMJF[
f:is	?H[KXN
f:iscritto	?DWb/E
f:isn't	a=1=CT
f:issu	IBOF3b
f:issue	8I[I=U
f:ist	EQLbLH
f:it	>J]IC[
f:it'll	cERJA>
f:it's	MH_]L:
f:item	?VOH>]
f:its	1ZD>4s
f:itself	W?NC3T
f:iva	DQb<BG
f:j	YA_G:D
f:j'ai	CLKNJc
f:ja	G@V@7Z
f:jaar	KNSV=N
f:jahr	3IYQ*U
f:jahre	@CQE?a
f:jahren	:C>aOR
f:jan	E^>I>V
f:january	IDXH=W
f:je	_SaD;D
f:jeden	LH_Cd9
f:jeder	gHB=S:
f:jetzt	S@a88O
f:jeweil	;aVAEM
f:jij	AE?L=l
f:join	6ICG:m
f:joint	?Z]LIB
f:jour	MH>8R]
f:junta	]IYK=F
f:jusqu'à	DJFLIb
f:just	IYbNL?
f:k	)UEGFe
f:kaffee	LOINaB
f:kan	fFJFJJ
f:kann	LFP<E[
f:karte	;@a[:R
f:katja	ELFNh8
f:kaution	ENBN?j
f:keep	FOgGID
f:keer	N?RHIY
f:kein	i/SBZ5
f:keine	FV^WI>
f:kenmerk	BI@MDk
f:kept	;C^Fb9
f:kettle	5IZM5^
f:key	hH@JR=
f:kg	DLAM>i
f:kids	AKLM@c
f:kindly	>WUaVL
f:kit	VZ;K8V
f:kitchen	aJYHM=
f:kl	EH@M=k
f:klaar	=b=ZU>
f:klantnummer	=J7IBr
f:km	??OEo/
f:know	W9YSEJ
f:komen	8[aEX8
f:kommen	<F9hSA
f:komt	K<TFbB
f:konto	WS/B8S
f:kost	_C.M^D
f:kosten	K;Q=:a
f:kr	h1*<,A
f:krijgt	4U;XVW
f:ksh	eDHI6F
f:kunnen	fEXAB8
f:kunt	G8SVUI
f:kwh	ZCFD,Y
f:können	NR]@[<
f:kündigen	]NZ=.F
f:kündigung	D;VS4Q
f:kündigungsfrist	FIg>F<
f:kč	a><@6L
f:l	7X)D7s
f:l'abbonamento	BC[<BR
f:l'année	AL<eAH
f:l'ordre	aJJL^:
f:laat	B;a[3Q
f:laatste	M<J@0d
f:lag	FJGNFe
f:laissez	HKDLaE
f:lamb	_JQN>J
f:land	_HHI3R
f:landlord	BGZA1Y
f:lane	SA<ISU
f:lang	aYB@OE
f:laps	fCEAO<
f:large	?F@GX^
f:las	=^UAi7
f:last	^>IOa?
f:lastschrift	7fCMIR
f:late	]3"Ud@
f:laten	7WMF^L
f:later	YHl[*5
f:latest	'E2Jba
f:laufzeit	EFKA8a
f:laufzeitende	MNaIKA
f:le	UMOP@M
f:lead	eOLMN;
f:lease	N?PF8X
f:least	CSJJ@a
f:leav	???AUb
f:left	BPH4>c
f:lei	GDZ3NU
f:leider	ZAn486
f:leistung	NJBJFa
f:lens	@FFIDf
f:les	[B=TGT
f:less	1=]H@b
f:lesson	>EEUM]
f:let	6J^MQU
f:letter	M7;<Uc
f:letzte	<GDH>n
f:level	<K?NAk
f:li	=G;IPc
f:library	;K8CTm
f:libro	8D7RV[
f:licence	f@G:PH
f:lid	ARFY8U
f:liebe	7ERTVL
f:lieferung	?J9E9m
f:liegt	XV8MV@
f:lieu	]G<D7Z
f:liever	_a@;Y@
f:lift	TR.C.c
f:light	5H5a;k
f:ligne	Y>E:La
f:lim	AIBKCf
f:limit	[G6KDa
f:line	N77ANd
f:lisbon	9D4KdG
f:list	XTZ?EF
f:lista	BJ]?[F
f:liste	AA2VWV
f:little	CI6K^Q
f:live	9CXJ>_
f:lo	S[W?OA
f:loan	4ASF^L
f:location	;G78]^
f:locker	;?]Y9Q
f:lodg	bEQJ7N
f:london	:D<Li:
f:long	FI[C4V
f:longer	T9]SLB
f:look	0SaP@T
f:loopt	+Z@VMQ
f:los	TO]YN8
f:lose	DLRNf8
f:lot	<DMPdE
f:lower	aCLIc5
f:loyer	<JiB9B
f:ltd	AHaIAO
f:luego	VGEbA>
f:lugar	]D]F?>
f:lunch	0EMBiZ
f:lune	R@8J:d
f:là	OPI6[F
f:läuft	5MMZ5R
f:línea	MPSZ;G
f:m	0GdKCS
f:ma	7:V9XS
f:maak	?@RLcG
f:maand	<R]a:H
f:maanden	0UkM"F
f:maar	UBV?KP
f:machine	9HGKAj
f:madame	*;+DMx
f:made	I9VC<[
f:mag	JVhY;4
f:mahnkosten	1FDDFs
f:mahnung	>C8GAo
f:mail	KLT??X
f:main	QL:ICf
f:maintain	abAMF4
f:maken	Na:DOE
f:maker	HMBJKa
f:making	@KbMAD
f:mal	k@RBA4
f:male	=G@GEi
f:man	>I4ZT^
f:manage	]E?MCQ
f:management	J^>NHP
f:manager	<MeJ7M
f:mandat	Ga,D7Y
f:mantenimiento	<FeHHM
f:many	0JhJ[K
f:march	9IfH^:
f:marcu	NJ4I?f
f:mark	PH7MVW
f:mart	>H>MCi
f:martedì	YFSI>N
f:marzo	a<f::E
f:mat	W?GIEU
f:match	>EVI<b
f:materia	DKCNLc
f:material	BMHNLa
f:maternity	?M^LHI
f:maturity	WEaIV=
f:may	V?YGIK
f:mdm	DJEMBa
f:me	S0P3I[
f:mean	[IdUX2
f:medical	<=j;)_
f:medico	BFKF:d
f:mee	H6IPs0
f:meer	VPV&<[
f:meet	S<HKPS
f:mehr	6IcKHJ
f:meilleur	D>:HCj
f:melden	?EK?Ua
f:membership	/@AfZN
f:memorial	aDFLBG
f:meneer	=F4JBp
f:meno	aFI@DU
f:mensual	>EaaJ:
f:mensualité	<K?YC[
f:merci	36I9>n
f:mes	SOb5PA
f:mese	>Iea%B
f:mesi	K2EbJS
f:met	.bM<YO
f:meter	c@XAGA
f:metton	HHJOKb
f:mevrouw	7D,I=z
f:mi	aPY3&I
f:midnight	UG,I+n
f:miete	UEFA=[
f:migliori	?I;FaH
f:mijn	aBW@7N
f:mile	0>^HLK
f:mileage	@IGNKe
f:min	[?YLDD
f:mind	aSGE?L
f:mindesten	?FLJcE
f:mine	=K<K3o
f:minut	@B?CeM
f:minute	ANKN3n
f:mir	QMY?FQ
f:mise	aW7?<E
f:misma	XG=J[I
f:miss	aT]KK7
f:mitteilung	>?GNKk
f:mme	Y:,CPY
f:modalità	dY5ED1
f:mode	:]JY>R
f:modem	7G<NLp
f:moet	V:_BTA
f:moin	a<GD]J
f:mois	FPf]"=
f:moment	BBLV6a
f:mon	SS.?aK
f:monat	WBbC:D
f:monate	:=XRFR
f:monatlich	AGS7EW
f:monday	FB<H8h
f:money	DTG<[U
f:monitor	HOHOJb
f:monsieur	7aC?0U
f:montant	WI6D@Y
f:month	^UPK4I
f:month's	HM>L[[
f:monthly	:PYC=V
f:mora	LFEMIa
f:more	JTL>,[
f:morn	RG=DMZ
f:most	4JeI6K
f:mot	aHMK;M
f:move	5B^H3[
f:moved	^A7FPX
f:mr	H::?Bk
f:mrs	YB+C,c
f:ms	2G7IRo
f:much	.[:JEh
f:multa	XG6GB^
f:muss	EFRB:a
f:must	APaISE
f:muy	H;]?5R
f:mwst	>aQJ<F
f:my	D@e:?S
f:más	>aJLOK
f:même	O@X^KB
f:möchten	<Ij@=?
f:möglich	a<_U57
f:müssen	NXJV<Q
f:n	?6PAEa
f:n'a	?CRT;V
f:n'avez	A;JE>j
f:n'est	ES/GOc
f:na	'c>^6X
f:naar	bVJ8BB
f:nach	6P3S0t
f:nada	"][Z,Q
f:name	HL9M^Z
f:named	>J8J>n
f:namen	]IFE@P
f:navidad	Y@BK@[
f:nd	TZ@I:M
f:ne	BKdIBJ
f:near	8NONDh
f:need	5DQTT[
f:needn't	2R6KEm
f:neem	CIDLk:
f:neither	nJ>K7A
f:nel	XT5C>V
f:nella	cJ=YA=
f:net	9H2KSn
f:neu	:FZD7[
f:neue	PKaY1;
f:neuen	1UNk1@
f:neuer	;EbIAT
f:never	BDNI<b
f:next	;VSVIQ
f:ni	HVo;;4
f:nicht	FcMKCK
f:niemand	V@F=^A
f:niente	*6R3)q
f:niet	KHR?TQ
f:nieuw	<9a6QT
f:night	V=HVZC
f:niks	8=[KVO
f:nil	88PK@l
f:nine	@WAE=_
f:ninguna	>@MDEd
f:ningún	CHFKAc
f:no	FGVQ1^
f:nobody	QF_H?M
f:noch	?QNR'a
f:nodig	/]HDQQ
f:nog	CBaVR?
f:noi	NSQ8QL
f:non	UJV<KL
f:none	9E4KcW
f:noon	L?^FDL
f:nor	fJ>J6L
f:normal	KBGG<h
f:normalidad	KLCLGd
f:nos	U8SYJI
f:nosotro	L@KYQT
f:note	CZDZ3U
f:noth	"CNSHt
f:notice	>IMVKW
f:nous	,QYL[J
f:nouveau	=ChW87
f:nouvell	9VBbPI
f:nouvelle	HCeIE?
f:november	aEWC=J
f:novembre	7EAH^Y
f:now	9S_B@X
f:nr	0?%ETk
f:nu	e?BA9U
f:nuestra	H@TUDP
f:nuestro	OR8F>a
f:nueva	SE;O?Z
f:nuevo	SWC:TR
f:nulla	2YUV7Z
f:number	bMY?A=
f:numero	=BVI>W
f:numéro	RE[XB?
f:nuovo	FM?G?g
f:nächste	2@IA9t
f:o	fZ@=2J
f:objection	aO]MN:
f:objet	?G:K=q
f:obligatoire	HIJLf<
f:obra	P@XBYD
f:oder	bFZ^N3
f:off	HLai+B
f:offence	5HZIaM
f:offer	YDG@TN
f:office	DXT?FV
f:officer	?K:YQZ
f:oficina	GIKN6a
f:oggetto	>F3J?x
f:ogni	9?aBWH
f:ohne	n0XM3=
f:ok	^W7G9J
f:oktober	IOaVL<
f:old	W?f@N>
f:oltre	;AIYVO
f:om	/6N9YV
f:omschrijv	?K?MBi
f:once	_2Ye[(
f:onderwerp	EI:J@l
f:ones	?HkK<?
f:online	a9qEP+
f:only	Z8"PV^
f:ons	aR6ISM
f:ontvangen	F><L_U
f:onze	5FTWF[
f:ook	T1cN0M
f:op	E@J@]Y
f:open	L?EDZU
f:opnieuw	=]AA>X
f:opzeggen	Y?P=0Y
f:opzegt	@@FD<e
f:opzegtermijn	5Wl627
f:or	fAX>W8
f:order	FaEQ0Z
f:ordinary	TJ<LAV
f:ore	RSHR8U
f:original	>F>MCl
f:other	QAQZ3U
f:otherwise	kFeYO"
f:otra	TUZN1C
f:otro	ESBcMH
f:ou	pN;TS)
f:our	>BQNM^
f:outside	RD3I:f
f:outstand	9WDJ@h
f:over	6]a[O>
f:overdue	bMLNJ>
f:overleaf	O<:H;g
f:owe	?<<Y<l
f:owed	G<-CPj
f:owing	4FOLBp
f:own	*WdFQA
f:owner	GDQC@X
f:p	E2[?VM
f:paga	<<LA9i
f:pagada	8D=IHk
f:pagamento	KgQ9I-
f:pagar	]65DA^
f:pagare	LP8G<h
f:pagato	cM5CQB
f:page	Q=UCWD
f:pago	SZC8=K
f:paid	MABEBg
f:paper	Y:HCYG
f:par	P7WQWG
f:para	RSeC>C
f:parcel	aJ?IBS
f:parcela	SGa7CS
f:parent	7B<DeQ
f:park	/GKBIo
f:part	_?:QHS
f:parte	-OZ@>Z
f:partir	RMgQO3
f:partner	BFUGaD
f:party	gKNIa/
f:pas	L>M<Pa
f:pasa	b;F9^B
f:pasar	V?8BWY
f:pasaremo	6YXHEK
f:pass	?EDANg
f:passa	a?aI>1
f:passe	>aZGBG
f:passport	_B0H^H
f:passt	;SGG]K
f:passé	L:ObMD
f:past	:F]D_;
f:patient	?D2CDq
f:patiënt	HJGN@e
f:pay	N?JPOX
f:payable	V:QM-[
f:payer	OJ<KGa
f:paying	UaGD5M
f:payroll	,Z6JXi
f:pays	6IWLaI
f:penalty	GB<UGc
f:pendant	WEMF2]
f:pendiente	I:<JJd
f:penney	7LGMNu
f:pension	@J6IaY
f:pensioner	SM<M8d
f:people	B?QOG^
f:per	VJZ]L;
f:period	ZX[W1E
f:periodo	MaNC=G
f:permanent	AKFN?h
f:permit	HHE?W]
f:person	M;EEJ[
f:personal	CLSK9a
f:peux	RI>JD^
f:phone	H5SRTT
f:photo	b;_B_.
f:pick	1EIa7a
f:pierde	1ZVT>O
f:pin	7IFICj
f:piso	^>;IAY
f:più	WbT1BA
f:plac	SEaJh2
f:placa	9UL@]H
f:place	C:i.RG
f:plan	WZdBR2
f:plann	DJCFEo
f:planung	HLFJa@
f:platz	PZUGW7
f:play	IHQK?a
f:plaza	o>=<[6
f:plot	KJ8VaG
f:pls	k@6J:F
f:plus	7DeN2W
f:pm	+B2KKq
f:po	:NEN]Q
f:podrá	ZHaB>E
f:poi	TIk7,B
f:point	SEhH8?
f:poli	I?PZAM
f:policy	e=D:HP
f:polizza	[OEA9V
f:pool	gB@J;G
f:pop	>IrJA7
f:por	VRQL;J
f:port	?JVA:c
f:portal	^FXJF?
f:pos	c<6E6G
f:posso	kHBHF5
f:post	G:^H?S
f:posé	[U8H_9
f:pot	3JENLo
f:pound	GKLL>c
f:pouvez	C6@AeK
f:pp	;HHI[W
f:preaviso	EW_EG>
f:preavviso	>Ha>9S
f:precio	5YC;7a
f:prefer	fHAMLC
f:prei	>EhB?A
f:premie	3SbU6B
f:premio	ZIV>;K
f:premium	KCb>=F
f:prepayment	[M9L;[
f:presente	:Q66Pk
f:presidente	@BRB]F
f:pressure	@HXL@P
f:prevail	:K]LLL
f:previou	aD=JAO
f:previsto	?C[IaF
f:prezzo	5Ca_0A
f:pric	4?7<Lp
f:prij	27a]K=
f:prima	@1L/1o
f:prime	]E]KH<
f:primer	X=_E?C
f:principal	VCHV=R
f:print	2@AZYZ
f:private	@I;GXc
f:prix	?HZT6O
f:prize	VL>Lf<
f:prochain	KS9@Ac
f:prochaine	c?^<E?
f:program	@BeEIA
f:promise	5G8A?s
f:proof	LGRD0[
f:proper	J><L<g
f:propriétaire	ILFMaD
f:prorroga	BEX>@T
f:prossima	=NTQPJ
f:prossimo	R>T59V
f:protea	?]GNGK
f:protection	8HWMD^
f:provision	_A2>1V
f:préavi	=Fo?F4
f:prélevée	F>T^FQ
f:prélèvement	?XBBVZ
f:présence	HIIKf=
f:présente	DLHMaF
f:próximo	37gGDK
f:public	Z=_7=F
f:puede	NPWLo%
f:puoi	a[:B;H
f:purchas	>J:MIm
f:purchase	;[2H?h
f:purple	XK[N;I
f:purtroppo	]J;G_9
f:put	B?Y;[J
f:può	k1I6U;
f:période	FIGa:H
f:póliza	=BIIAh
f:pünktlich	e;CKF@
f:qr	WC=E9_
f:qty	aI;MFR
f:quale	^HAHY@
f:qualora	ECdI:F
f:quarter	]B@[9O
f:quatre	]AX@3G
f:que	TWT-UG
f:queda	>TJb8K
f:quella	ZLGZR:
f:questa	BE>X3i
f:question	.ZWWc>
f:questionnaire	IODO/r
f:qui	XPVY7?
f:quien	_KM[B;
f:quiere	BEYI8T
f:quiet	eIMK@>
f:quindi	@ATc=L
f:quota	?DICFh
f:quote	AKBLGe
f:qué	8@3?ac
f:r	=aAEFa
f:rail	JN>OMg
f:rain	ENB]<X
f:rais	aJ@GVE
f:rappelon	[HbLa4
f:rata	RW/AUS
f:rate	>E_?FU
f:raten	aLBMHM
f:rather	F]=BUU
f:re	5D9E?r
f:reach	1>VIGa
f:read	[@FSb9
f:real	>F?H/q
f:reason	RGWG0a
f:recargo	^K7>AM
f:recedere	JKaGEJ
f:receipt	V?CEMV
f:receiv	E@:DX_
f:receive	2FLL<i
f:rechnung	0V6<Wa
f:rechnungsbetrag	;LKOOe
f:rechtzeitig	W@cO<;
f:recibido	4CZ@9c
f:recibo	LaR:0J
f:recommend	=JALHi
f:reconduction	9ac?@B
f:reconduit	9APX;U
f:reconduite	FJX[9P
f:record	I<HWaN
f:recordamo	8fTL@8
f:red	<L^^?E
f:redevance	8CRICc
f:reducción	FJAMBd
f:reed	>LKMMa
f:ref	>F9I8n
f:reference	aBOH9J
f:referencia	HJFMCa
f:referr	fGDLGB
f:refresher	JMjM@7
f:refund	=?TaJM
f:regard	aVE<NH
f:register	/DED2x
f:reken	OOI91_
f:rekenen	>F9RcC
f:releas	8JTE@X
f:release	aN:MEJ
f:remain	UF9E_J
f:remboursé	9CJXBb
f:reminder	>IUGAb
f:remit	Ta:MIJ
f:rendez	>DdF]/
f:renew	4C]I^H
f:renewal	<aaSI>
f:renouveler	KIlMI7
f:renouvelle	AA7EXe
f:renouvellement	=DUa<I
f:renovación	7YZG?L
f:rent	JATT.Y
f:rental	DL9L^V
f:reopen	;NKMDh
f:repair	ND?J4g
f:repart	CXZaE8
f:repartira	FNSH^>
f:repay	:KBLFi
f:repayment	UHPKa;
f:replac	?_aDM;
f:replacement	9JWI4f
f:reply	?a>^7c
f:report	=AACaS
f:request	@SC@Ua
f:requir	8SWER[
f:reserve	GMJOIc
f:resident	?JPIYR
f:responsabile	LKGK=j
f:rest	m9PDW5
f:resta	Z=3[=Y
f:reste	-9GNAt
f:rester	AW3e>J
f:result	;F9EdS
f:retira	>IaUa6
f:return	>V6ASa
f:review	t9aB2.
f:reçu	aI?M@L
f:ricevuta	a:aC59
f:rien	8GaO+V
f:right	[=7DUU
f:ring	LYM@PN
f:rinnova	=EfE@G
f:rinnovo	27i81M
f:rise	_HCJ<S
f:risico	8SYE:R
f:risposta	FG@D[P
f:road	MEPH>Z
f:roll	KEfa.:
f:roma	@E@MJi
f:ron	@JBL>h
f:rond	6WWHaG
f:roof	9H6IQi
f:room	O>XERH
f:rota	DK7GT_
f:round	PAbV#G
f:row	=J@HUQ
f:rue	>J7_:a
f:rule	:?ZLE]
f:run	N?ZHPM
f:règlement	aaDH@+
f:réception	_C@BEZ
f:régler	aD=HFR
f:réglé	Q#^GGJ
f:réglée	<MLNKf
f:résiliation	>BWCDY
f:résilier	NE?DIb
f:rückseite	[RQKH=
f:s	*>LWT[
f:safe	@RRJ<a
f:safety	VJaM8E
f:sagen	?HMU_;
f:said	a@<HFM
f:saison	<Ia^8@
f:salary	8KUMF[
f:saldo	PSE:PR
f:sale	DJa3Aa
f:saludo	1Z2@-o
f:salutation	OA[O:W
f:saluti	NMUV]7
f:saluto	9:9_SR
f:salvo	E<aIFT
f:same	TNABGa
f:samedi	BE=KaK
f:sans	YGcDX4
f:sarà	6_U<UL
f:sat	0CLYRX
f:saturday	8YLa6O
f:sauf	9=]=?T
f:save	KCQK?V
f:saving	6GRLZR
f:say	)WSc;O
f:says	R>YE8R
f:scade	?E8LcH
f:scadenza	WM;B0]
f:scan	DNDLaM
f:schedul	@HELDh
f:schicken	TTJ@IU
f:schlüssel	HLgIZ3
f:schon	8a6eT4
f:school	PDB>RW
f:schriftlich	CFcEEK
f:schrijven	IIb>>H
f:sconto	CCFI2i
f:scusiamo	>MHMJd
f:se	NQaM6K
f:sea	AFNLDb
f:season	4JZTSM
f:seat	VAZ[[8
f:sech	:BMURR
f:second	e3=CYH
f:seconda	O@=E;b
f:section	XK@HPR
f:security	%agC1=
f:see	3OXM<]
f:seen	:HCHiH
f:seguir	KQa:4H
f:seguito	HBIK;d
f:segundo	;?ZE5Z
f:sehr	?G7IAp
f:sei	QTS<a?
f:sein	aB_@W2
f:seis	2TVY^7
f:seit	?>G>>m
f:seizoen	Y>SGQJ
f:selbst	ND<_YC
f:sell	@WPJFU
f:selon	HMJNMa
f:semana	8?J@[X
f:sempre	??DD^S
f:send	]KA>HR
f:senior	VFZH8S
f:sent	]WDG2N
f:senza	DTVG]>
f:sepa	9p1H>I
f:separately	?N_NIG
f:sept	;L>B]S
f:ser	=FjBZ3
f:sera	aOAJ9S
f:seront	d>X9M>
f:serve	9TTHOQ
f:servic	CO2HZZ
f:service	eR>;CM
f:servicio	<Q:a9^
f:será	BEaK=R
f:session	3KDLUZ
f:set	C:CIIh
f:settl	QB5KDa
f:settle	TJXI8N
f:seul	_BeD?8
f:señor	7E.JAw
f:señora	:IR[9X
f:sgd	DK@NIb
f:shall	S@][M?
f:shar	7C?J8s
f:share	]H2I@S
f:she	9GUGfH
f:shed	AGeI;O
f:sheet	CJDKBg
f:shop	[:^D<C
f:shopp	;C]JE^
f:short	FF;DS[
f:should	1<VB?i
f:show	J6VB*_
f:shown	?JGMIb
f:shut	H[ZJ8K
f:sich	UCTQ%O
f:side	?C<LdE
f:siempre	*?[7H[
f:sig	7C2F1w
f:sign	7GQBgO
f:signature	8CXEVL
f:sigue	?=QGEd
f:siguiente	UWZ]/9
f:sincerely	/a3E]N
f:sind	-JC]Oa
f:singapore	6FGIaF
f:single	7Gg>CN
f:sinon	aCJW6F
f:sister	;IZJUP
f:site	aHNIVD
f:sitt	ZbGNC8
f:six	;Dh^2?
f:skip	j;=K=@
f:skonto	fMJMC;
f:slip	gGXH1E
f:slot	=G>IaY
f:small	BKHM;e
f:smt	CN:NNj
f:society	7L^IWK
f:socio	7>EV:i
f:sofern	AKZ@a,
f:sola	LV1?9b
f:sold	>LaJZG
f:solicitor	dNRML7
f:solidarity	=G:HS^
f:sollecito	@JEMJi
f:sollten	@HMEf>
f:solo	OSI;=Z
f:some	QKdKO;
f:somebody	GESS[@
f:someone	@YU=XG
f:someth	0F]A>X
f:somewhere	7ZBNFa
f:somma	CH@L>h
f:son	:7X1WY
f:sono	f74V0N
f:sonst	5CYYW8
f:soon	?AaT4W
f:sooner	TYHJ:P
f:sorry	%SNG>q
f:sort	f>XF/?
f:souhaitez	EA@IOf
f:sous	ZWiEB*
f:souscrite	LLKMGa
f:spare	AK<NFi
f:spend	4IGJNe
f:spesa	ELDOKc
f:spese	6?3GZ_
f:sportello	VZ:J>T
f:spring	[G3HZF
f:spätesten	9@XJ:X
f:sq	aK>MCY
f:sr	PAED=c
f:sra	.WUD3Y
f:st	m7?B.O
f:staan	^L>W7M
f:staat	[[%,b?
f:staff	:KJI=g
f:stage	BKCMaF
f:stall	OWIGj/
f:stamp	eGXE3=
f:stand	.CJCKi
f:standard	FLhI<E
f:start	A;@ZUa
f:state	;HWEAW
f:statement	9]DLGY
f:station	PJZL8O
f:statt	5MAC7n
f:statu	,F?G9w
f:stay	"8_I7d
f:steht	SHWHa7
f:stellen	L8QA[N
f:step	[M?KET
f:steuer	CM8LHj
f:sticker	LVIE@V
f:still	GGm:HC
f:stitch	aLHL>E
f:stock	JMbJBI
f:stop	T[UK(K
f:stopp	CI7ECp
f:stopt	YJaKJ=
f:storage	HN>NDf
f:store	4a:MAm
f:strand	;KCL_J
f:street	:B4E4v
f:strom	_F?K:P
f:su	=kM:QH
f:sua	Aa"8Qc
f:subs	JMJM?b
f:subscription	HE,fLQ
f:sufficient	[h9LF5
f:suit	IE;LXZ
f:suivante	FaQ[?:
f:sul	7iG;6O
f:sulla	<DDW9_
f:sum	m@aH<4
f:summer	WAaR6H
f:summon	VN;N>Y
f:sun	EE7FWT
f:sunday	dEOHa2
f:suo	@V2X/l
f:supply	KMBM?c
f:surcharge	VLTM@U
f:sure	UVCMa=
f:surgery	;HXKSO
f:sus	=FLTAZ
f:suspend	]aAMB;
f:swap	5<EJ7r
f:switch	6bY_68
f:sì	B?YJ9a
f:sí	3GHCBf
f:t	;ZNSBX
f:ta	RW@a3L
f:table	4G7B]X
f:tablet	AKBMaE
f:tacitamente	aDEIEH
f:tacitement	BEHAAc
f:tag	D?d=XB
f:tagen	NZ5;QW
f:tags	6aJKe6
f:take	N1^bDB
f:taking	9KX[a=
f:talk	?I_A1O
f:tank	MHQJ6a
f:tanker	=J;J:j
f:tap	PH7GI]
f:taquilla	BK[?EQ
f:tard	J@PXOO
f:tardar	2g6BDO
f:tarde	[Fc@_+
f:tarief	@I^H@M
f:tarif	<Af;7T
f:tariff	JJmMa,
f:tarjeta	P-Q<AY
f:tasa	GIY_B4
f:tassa	AF9a8[
f:tax	F9@;Sk
f:taxe	BEL_a>
f:taxpayer	KNJKKa
f:te	8VMf0Q
f:tea	cBCCS?
f:teacher	:I8JfL
f:team	9==BRk
f:tear	.ICI?y
f:tegen	@CA9Sc
f:teilbetrag	W><HDO
f:telephone	OGNI7Y
f:telken	<ZBH;[
f:tell	,Y_LHQ
f:teléfono	QG[ZD<
f:tempo	P=:F9m
f:temporada	GJ?aZE
f:ten	aXP7PA
f:tenancy	9K<XW^
f:tenant	DEPI:a
f:tener	YU?Ka9
f:tenga	OTX@EM
f:term	FS9B_Z
f:terme	EH=FDh
f:termijn	XF3[9U
f:termina	OJK<aI
f:terminal	LLBNFc
f:termine	UJV?VC
f:terug	M@];NJ
f:test	Y>cEM<
f:text	5C;IYf
f:th	JGLW=Z
f:than	U?aT>A
f:thank	Q><IZQ
f:that	QAmaI,
f:that's	WGT>IL
f:their	YCWCZ@
f:them	TIsU@-
f:then	fMta""
f:there	:J@MQe
f:there'll	>I?MDj
f:thereafter	mFT>;/
f:therefore	=L:JBq
f:these	8LU<Ra
f:they	ROBf"Y
f:they'll	UN]K;E
f:they're	JIK@YO
f:thing	Aa2AaU
f:think	C8GAgM
f:thirty	?MT^T<
f:this	<KGO@i
f:those	dCMF.H
f:three	a;:@?[
f:thu	DH;Jl<
f:thui	7>>Gi=
f:thur	>LHKXX
f:ti	E8?X+i
f:ticket	-<L:hM
f:tien	cZO;Y1
f:tiene	Di@8_A
f:tijd	?<U<YP
f:till	IW7E*j
f:tin	gNLK>>
f:tip	;G<Y;f
f:title	YJ<MDR
f:titre	cEAIDK
f:toch	7Z>:=a
f:today	3ZKDOX
f:todo	S=-X3g
f:together	X[-J:[
f:told	@IIJGa
f:toll	BN;NBn
f:ton	L?U@AX
f:too	aXa^(5
f:top	aUEG8W
f:torna	GGdA;G
f:tot	1a>WUO
f:total	aSIENB
f:totale	EC3LHi
f:touch	>J<M?m
f:tour	=JLJh=
f:tous	AE;C9p
f:tout	G2fW"K
f:toute	ABZG9V
f:towel	XM9LB]
f:town	LIUK7Y
f:traiga	SCJGbC
f:train	MA_B@K
f:transfer	X31A'c
f:transferable	JLgMJ;
f:transferencia	s,1BB;
f:travaux	_HDL@P
f:travel	1EfHFH
f:treasurer	PH6F[Q
f:treat	gI=F-T
f:treatment	JNcNNB
f:tree	<EBK2x
f:tres	]S%1P^
f:trial	GL=LYS
f:trimestre	H6D9*i
f:trip	UHbIC@
f:troi	U;I;aH
f:truck	KJ@J:b
f:try	QP-A>c
f:très	:ZS[7R
f:trésor	eA?HGB
f:ttc	]DQKE?
f:tu	I=Y:EW
f:tua	AACCOb
f:tues	KOGOGa
f:tuesday	Q>1F9e
f:tuo	>A9Y0^
f:tutto	=UYG?Q
f:tv	ZJ>H6]
f:twee	IOZ>c:
f:twelve	@KZKRG
f:twice	+KDM_h
f:two	+A_@ZS
f:type	CJhLJ;
f:uit	G7^R(N
f:uiterlijk	F=UB5i
f:um	/IXKJS
f:un	?[PYb9
f:una	UQPJ?N
f:unbestimmte	@PM[GC
f:und	A>@SMa
f:une	[HUG[9
f:unit	A@^VDN
f:unles	?>g=RE
f:uno	S]MDZ<
f:unpaid	jX:D>:
f:uns	a*[.&O
f:unser	e<35[H
f:unsere	KJ8a;U
f:unterschrieben	YH8LF^
f:until	U_??NR
f:unus	@LQLDX
f:updat	6_ZNMM
f:update	eDRI=<
f:upload	MLRNa7
f:us	6YaGMM
f:usa	ILaM>I
f:use	Ka9AXN
f:used	><8S7q
f:usted	SSF5eC
f:usual	SESJ<S
f:uur	2;5:cJ
f:uw	aN:LLO
f:v	=CXGaH
f:vaccination	DLZMn/
f:vale	1>PUc>
f:valid	N@8AJi
f:valido	?F:EU]
f:valu	aMAL;[
f:value	YB[G7C
f:valve	CI7KHj
f:van	O/MMIa
f:vanaf	6TDcAQ
f:vanzelf	E=k?F?
f:variable	AMeLD>
f:vast	8V[aT3
f:vaste	[BVV5D
f:vat	+5aB9U
f:vecchio	?J?EbE
f:vehicl	=MaNFE
f:vehicle	3Zc?=C
f:vehículo	WST>EO
f:vence	BAYL@T
f:vencimiento	[PJF3R
f:venir	VJ<I]G
f:ventanilla	^<HNMG
f:verbrauch	:J7X<o
f:verbruikt	MM6IGl
f:verde	SB>J?]
f:verder	CZUE>J
f:verlengd	UBa9UF
f:verlengen	;AnCV9
f:verlängern	?EYCa3
f:verlängert	B<KW0a
f:verlängerung	7HjS@E
f:vero	SXZ?:J
f:vers	XSSKL<
f:versamento	a?NJEE
f:versare	@I?L?h
f:versato	^J5:]L
f:verschuldigd	=E<JEl
f:versement	a:=ZCA
f:verser	MH8E<f
f:version	UC<F>f
f:versé	5BbWHG
f:vertrag	JDGa1Q
f:vertragsende	?Q6A:j
f:verwacht	IF8HdK
f:verwarnungsgeld	CM@MBi
f:very	?EdFCS
f:verzekerd	CT7V@Y
f:veuillez	RAYP:S
f:vez	XH^LJ;
f:via	K[Q@CM
f:vier	8ET<8a
f:view	IXWL;S
f:virement	S2EBXV
f:visa	L:]D:M
f:visit	=EYDaG
f:visita	4>TBP^
f:vite	DZWD9T
f:voldoen	@GINMe
f:vom	FR/ZXP
f:von	DEOQ<^
f:voor	F_V>KG
f:vooraf	a?LLGE
f:vor	OSQ>WF
f:vorauszahlungen	>[;JDZ
f:vorher	S=c5]8
f:vorstand	QJKD6f
f:vos	SaXR*E
f:votre	)RZ4Ee
f:vous	1Q^/^K
f:vriendelijke	Ca0X<V
f:vuelta	9B7]=c
f:vuole	?bTHU7
f:vóór	@4J?Le
f:w	NKDM=d
f:wage	aH=E<T
f:wait	W<bH+J
f:waiv	OG;G<d
f:walk	;JGI^M
f:wall	XE;ICS
f:want	=Me;:W
f:war	;G]KEU
f:warden	IMkNL5
f:warm	WI7a^<
f:warrant	fM;KG@
f:was	"LEFG~
f:wash	;HDK:o
f:wasser	GK<K_H
f:water	IC.I/y
f:way	JXTE3T
f:we'd	9AS>T^
f:we'll	CH<VDl
f:we're	VR>@DV
f:we've	O@3CdR
f:wear	aI=FKR
f:website	p:Q=*@
f:wed	?F>NBm
f:week	:;XP<Z
f:weekend	RBbE;?
f:weekly	JMCNLc
f:weer	R^UXC?
f:weg	IRh16E
f:wegen	IF9^RN
f:weiter	(3ad(;
f:weitere	eKA@BR
f:weiteren	cQAAI<
f:weken	P@T?PR
f:wel	Z>FS8Q
f:welcome	>W9G6k
f:weld	PNEO@X
f:well	F2BDRc
f:wenn	SEH:TQ
f:went	5K<ZAk
f:wer	a9:;b?
f:werden	QI57;e
f:were	3A<CTi
f:werkdagen	[FaG=;
f:wet	UIPD>V
f:weten	;RW;RN
f:what's	^E>E<T
f:whatever	HDm;8?
f:whatsapp	d>BKBD
f:when	S6CFTV
f:where	/AKZ5a
f:whether	LHRKaB
f:which	ARmA0J
f:while	EBeBHF
f:white	<LFC^R
f:who	^>MZ+O
f:whom	AK;MEk
f:why	7[SG;N
f:widerspruch	aD?ECI
f:wie	@G;I][
f:wieder	S=JaNJ
f:wij	Ta?+1^
f:wil	bCfB>.
f:will	a=Q>JO
f:wilt	B6]DAQ
f:window	9D/F3}
f:windscreen	LNhON8
f:winter	JHFT:a
f:wird	C>JHiK
f:wish	O>LZVJ
f:withdrawal	?J>[E_
f:withdrawn	<NKOLh
f:within	FAUB?a
f:without	U>g8]4
f:wochen	,=WSHT
f:wollen	VE_J@E
f:won't	C>a4BW
f:woning	@UIHSR
f:word	^D7K]D
f:worden	N>UCZI
f:wordt	S0^E=R
f:work	1:N<_a
f:worth	;IaI:S
f:would	JOdBT>
f:writ	/]]GIL
f:write	[=AFQU
f:written	5HIJ]_
f:wrong	QECI>]
f:wurde	AH[D>S
f:x	I;"?Ya
f:xx	[F:BZM
f:yard	aG6Za6
f:year	6RDe@a
f:year's	?KlIC<
f:yearly	IMFOKb
f:yes	MEaE^<
f:yo	;@CHaN
f:you	<RNHKa
f:you'd	+VdO^>
f:you'll	+7iTYD
f:you're	XHMf9B
f:you've	6=SV-a
f:your	?FIL]Z
f:yourself	U@EL[J
f:zahlbar	U?WD6R
f:zahlen	=?QF9a
f:zahlung	H?8DBb
f:ze	UHdA:@
f:zeit	3LFZWO
f:zelf	I_1BMR
f:zes	@E?W0h
f:zet	aF=<[@
f:zetten	fGOB=B
f:zij	VEYP:K
f:zijn	HTAZe:
f:zit	Q;IeR3
f:zolang	DDIMGe
f:zonder	WAa>^8
f:zone	:IcJ?F
f:zu	_YOIK:
f:zum	KK^SQ@
f:zurück	VG:MD[
f:zwei	5CMA^O
f:zweite	XJRF=U
f:zł	[<@C7J
f:ª	JSZA7M
f:º	Sa0G:A
f:à	ZDUG6T
f:ça	CSVB4V
f:è	QIJY@N
f:échéance	YB1JXS
f:été	/:M?QZ
f:één	<SMD@^
f:última	?E<FYX
f:último	C>bD<N
f:über	QCED@a
f:überweisen	Sb8A8J
f:überweisung	p;@LA5
f:übrigen	Q[P[c,
ff:# !	;JXI>_
ff:# #	mJ7@=P
ff:# %	aIc:BA
ff:# .	HYS<OQ
ff:# :	M7LG_K
ff:# a	8DEVEf
ff:# al	H@WO5V
ff:# am	Y4%UhB
ff:# an	gBFHKC
ff:# and	=S/@gM
ff:# appli	jMDNG@
ff:# años	2;=<Ye
ff:# bis	J^/_AF
ff:# c	RFSD3V
ff:# clos	aK<KEP
ff:# come	DM8i>H
ff:# cost	OMFMDa
ff:# cr	GKMOLa
ff:# dagen	7YaBS?
ff:# day	PM>M<c
ff:# days	1XeZ:F
ff:# de	[ZW]66
ff:# del	UBOD@R
ff:# deposit	2H5LW_
ff:# di	;GAIZP
ff:# du	Fa5[?L
ff:# due	_I[K>B
ff:# días	@4XY[A
ff:# e	]/R=.M
ff:# each	bAFN9G
ff:# en	ZFQD<P
ff:# er	ITRL>W
ff:# eur	M7O9CZ
ff:# f	WH;J^A
ff:# fee	cFTKC=
ff:# first	EL>MT]
ff:# for	E;HXaL
ff:# from	8DAJ@l
ff:# gb	<WmAB:
ff:# h	UV;FUL
ff:# has	KK5IXa
ff:# hora	9aEI8[
ff:# hour	WFUIT<
ff:# hrs	<K;LEn
ff:# if	NJ1J=m
ff:# in	1C1I*~
ff:# instead	ENh?F=
ff:# is	UEMEbC
ff:# jaar	N;F<U[
ff:# jour	6VN@ZL
ff:# k	BH9MGk
ff:# katja	ELFNh8
ff:# kl	IIEMIa
ff:# km	??OEo/
ff:# kr	U;-A2V
ff:# ksh	eK@NH>
ff:# kwh	=G"G6~
ff:# kč	a><@6L
ff:# l	@I9M?p
ff:# left	;J:EFo
ff:# m	@FbF.M
ff:# maanden	B@bD9L
ff:# mese	D8[]9I
ff:# mesi	L:Ga6U
ff:# mile	:FSKOR
ff:# minut	=G<K[P
ff:# mois	9BNaCO
ff:# monate	:>RU4V
ff:# month	-Xa8RP
ff:# more	hCaNH2
ff:# must	kJEN@D
ff:# nd	TZ@I:M
ff:# of	aAEG:Q
ff:# oltre	CJ;HKb
ff:# on	_[PVW2
ff:# op	X4IMKN
ff:# open	QH6JaG
ff:# or	6<EF0n
ff:# over	=K>HIi
ff:# p	J8iDG?
ff:# paid	+HcKVN
ff:# parte	?XCLGW
ff:# per	J;mN4?
ff:# plus	:Ka@DY
ff:# pm	,B2KKp
ff:# r	;IYLER
ff:# receiv	7I6K^_
ff:# si	EXOI^?
ff:# so	UKVK=I
ff:# st	k=RLD=
ff:# steht	HLFJa@
ff:# t	IF;IBg
ff:# tagen	NZ5;QW
ff:# te	9a7GD_
ff:# th	JGLW=Z
ff:# the	BMcL]7
ff:# this	;LLKUb
ff:# to	P>QBHU
ff:# total	AK>L<q
ff:# uur	2;5:cJ
ff:# vat	8AjIH7
ff:# we	IMAMCb
ff:# week	7HZKXM
ff:# which	FaFM@T
ff:# will	5Y5JQd
ff:# with	:GTK:g
ff:# x	(C5JYb
ff:# y	.;]Z'S
ff:# year	FTP@VM
ff:# zł	[<@C7J
ff:# {x}	jFaE95
ff:# ¤	fLT?6G
ff:# ª	PV[D:D
ff:# º	Ta=H?;
ff:% .	BT]83V
ff:% and	WL^MH=
ff:% by	bOMOL?
ff:% of	eITL>;
ff:% off	pF:K6A
ff:% p	eKCMK:
ff:% per	aL7KJN
ff:% skonto	fMJMC;
ff:% ¤	EN:NKj
ff:. #	X;IKAY
ff:. {x}	JaQHa?
ff:. ¤	ED[^%S
ff:: #	:AXJaM
ff:: a	PG@I_K
ff:: de	BG2_9a
ff:: dr	HJGMCa
ff:: el	MdET>B
ff:: il	Ua;CDB
ff:: la	O<kCA>
ff:: mrs	@MHNHg
ff:: nil	1DKNLq
ff:: no	5GiH>B
ff:: non	<D^HIL
ff:: none	=F=LGl
ff:: on	HIFF@d
ff:: paid	^LJL;O
ff:: please	8LB@Va
ff:: r	IU8I>Z
ff:: rose	7LGMNu
ff:: rs	;J_JGQ
ff:: se	9XVK@M
ff:: t	BaEM<K
ff:: the	dGJE9D
ff:: un	KGaYF;
ff:: uw	7CUW>Z
ff:: votre	EL@M]N
ff:: wenn	BJ_Z<F
ff:: yes	cMaNM9
ff:: you	SC8L_H
ff:: your	IJ;MXX
ff:: {x}	OB>GNa
ff:: ¤	R>iIS:
ff:; de	=>KC8g
ff:; it	?LRMJ_
ff:; la	BAQ9SW
ff:; the	[M;M_Q
ff:a #	RXXV<D
ff:a .	[BXI@C
ff:a :	GK@M<j
ff:a bill	9B_I<[
ff:a cent	?LaNBT
ff:a check	6AVIi3
ff:a copy	RYFK;U
ff:a day	'BRBaL
ff:a direct	RaFMH>
ff:a fee	VNaO]8
ff:a free	OL6J8i
ff:a full	F@[IWE
ff:a head	=LEM>k
ff:a la	W4bI;E
ff:a las	/cX?d2
ff:a late	cJGMJA
ff:a look	AKjH=?
ff:a m	CIaK[?
ff:a member	]JJ[3L
ff:a month	PSRX1L
ff:a más	2g6BDO
ff:a new	14tAH=
ff:a partir	R8cYW-
ff:a payment	LL;N[V
ff:a penalty	eLH[:2
ff:a prepayment	[M9L;[
ff:a questa	FF?K6o
ff:a second	cK?MIV
ff:a ser	BKiD?9
ff:a short	@LPJRX
ff:a su	1PaD5Q
ff:a suo	X8PKEW
ff:a table	@JFJaD
ff:a tempo	FL?JId
ff:a thing	=>MKFf
ff:a tu	^NPD?B
ff:a un	=IEBW]
ff:a very	CMBMCa
ff:a warrant	fM;KG@
ff:a week	6@:G=t
ff:a year	5?Ed1X
ff:a ¤	XUHa[<
ff:a été	=B1GWc
ff:aan vast	<HG]a<
ff:ab #	JW3AZL
ff:ab .	:>@a]Z
ff:ab dem	MH^L?H
ff:ab {x}	>BgO9D
ff:abgebucht .	;a@HG_
ff:able to	_IWC4H
ff:about it	VJ=MBa
ff:about the	0LAFIu
ff:about your	?MIJBb
ff:about {x}	7H6K=p
ff:about ¤	DJjML8
ff:account is	3E:MAu
ff:account no	=NJOOf
ff:account on	2YLK;d
ff:account the	KN@OJe
ff:add ¤	aaDIH?
ff:added to	aLYML?
ff:after #	F_2<HY
ff:after .	fCMFS<
ff:after due	aONNM@
ff:after easter	GUbGC;
ff:after that	S>_aN.
ff:after the	QE>a6U
ff:after this	PLW[F@
ff:after {x}	a>G@5Y
ff:again .	OBaG,M
ff:again at	KN[O@M
ff:again before	?^eNG6
ff:again by	4CFLJo
ff:again on	@FPKDa
ff:ahead .	7EQH>h
ff:al día	1A^=AY
ff:al mese	3Z^A=D
ff:al {x}	?JaQg6
ff:all .	aLVBY;
ff:all at	]I=H=N
ff:all day	FMII=e
ff:all paid	<MEMAi
ff:all the	SI2a2Z
ff:alle #	N<LEQV
ff:allowance ¤	@OKOOd
ff:allzeit gute	IJHB?d
ff:already paid	iLINI?
ff:altro anno	JMY[A>
ff:alway .	MKSF?S
ff:am .	RI<^Z?
ff:am :	HL?L@n
ff:am on	>EINFi
ff:am {x}	MB[<@U
ff:amount :	DK2MEu
ff:amount due	T@MCTN
ff:amount paid	aM^NL<
ff:amount ¤	4B-J:v
ff:an .	aSIQ=J
ff:an account	[@^LE>
ff:an die	X=SP7T
ff:an extra	<G^NGN
ff:an hour	9H9K8t
ff:an offence	>MaLa:
ff:and #	RC3Ck8
ff:and a	bFUEX;
ff:and all	aL:MJX
ff:and bring	7L]M7X
ff:and cost	bN;FSH
ff:and get	<LBLAk
ff:and i'll	RJ@LI]
ff:and includ	IMDM=g
ff:and is	WI6KTV
ff:and it	8IVG3f
ff:and it's	MHca?2
ff:and may	aGJ_D;
ff:and no	PH]Ba:
ff:and noth	9L;JEo
ff:and pay	:GXJ<[
ff:and return	WE7I9a
ff:and send	DKfNEF
ff:and the	a@ILES
ff:and there's	@I<a=]
ff:and we'll	aDOE0Q
ff:and will	3JQH5m
ff:and you	TBZ6,a
ff:and you'd	?NTXCK
ff:and {x}	IC0I9t
ff:and ¤	fNAd>5
ff:anmeldung bis	=a>KTS
ff:anni .	KK]?>]
ff:anno .	=GZRTE
ff:annual #	wKOON)
ff:another year	9Q]U=A
ff:another ¤	iNOOO9
ff:ante .	=GaAC[
ff:ante de	a68EaB
ff:ante del	XF8QWM
ff:anterior ¤	>JDMMf
ff:antrag auf	JKcMCC
ff:any more	EL9KIk
ff:any time	L]>XQP
ff:anyth .	B9=IDp
ff:app .	>UIFXR
ff:appli .	KMENBa
ff:appli for	BN?OFf
ff:apply .	:L8^UX
ff:apply for	HI@G8f
ff:aprè la	WY_FD5
ff:are .	^E4D;j
ff:are clos	TLaCW6
ff:are free	0GRE4f
ff:are no	?IQIFc
ff:are not	cWO@J?
ff:are request	TZTMZ:
ff:are to	?MANaG
ff:around {x}	7KYLBb
ff:arriv {x}	@LJM@f
ff:art .	&5IVUX
ff:artikel #	@A9>ZW
ff:as a	1H7ZW]
ff:as agre	BN=OMh
ff:as before	KM.MJs
ff:as it	<M?L^R
ff:as long	DMaK?N
ff:as the	_HPX=@
ff:as usual	SH>LAZ
ff:as we	BOjN@=
ff:as well	V@;L:f
ff:as you	SG@C8h
ff:ash wednesday	LONOBb
ff:ask us	B]=LHU
ff:asked for	@H<JaX
ff:asunto :	<C8J;s
ff:así que	a>[KCA
ff:at #	PA5QX[
ff:at a	NHSL@U
ff:at all	aMSMX=
ff:at any	MaMWDG
ff:at home	GH9LRZ
ff:at least	CSJJ@a
ff:at no	_NYM@<
ff:at noon	<MbN?L
ff:at once	QH8IZQ
ff:at your	_EIG7Q
ff:at {x}	YK9KET
ff:attach .	aB=LHH
ff:au delà	ZE^R4>
ff:au lieu	DLDICa
ff:au moin	HJOJd@
ff:au plus	LASE8_
ff:aucune démarche	@G;LJm
ff:auf #	?baIa4
ff:auf dem	[?KF?N
ff:auf der	[RXIE;
ff:auf unbestimmte	@PM[GC
ff:auf verlängerung	MOcNG@
ff:aura lieu	aBTK?A
ff:auto renew	>DaGBP
ff:automatically .	@H_KJF
ff:automatico .	;aYKGH
ff:autopay is	G?LON_
ff:avant le	C^B?h9
ff:away .	aDYIU<
ff:año .	>FPV?U
ff:años .	3@O7XV
ff:años de	OY?CWO
ff:b .	;@HV0c
ff:back .	W>eF1A
ff:back by	aJN?4U
ff:back for	>NZE4c
ff:back from	=MUK8^
ff:back in	GKXM9X
ff:back on	NK:J>e
ff:back to	EA8DTe
ff:back ¤	JN:NMh
ff:baja a	VC?KKY
ff:balance :	9G4NMq
ff:balance nil	5EFMBk
ff:balance of	gG;MCE
ff:balance on	8JILaO
ff:balance ¤	F@1KCh
ff:bank .	c;[H<@
ff:bank account	MY6KDa
ff:bank by	FNKOLa
ff:bank holiday	A[FLa<
ff:be able	^JPC5P
ff:be at	ZM@LAX
ff:be back	;MZL6Z
ff:be carri	CLYK[9
ff:be charg	HDZH@S
ff:be collect	DYSL5Y
ff:be credit	:L>OGm
ff:be given	9NfKAJ
ff:be held	_MAM:J
ff:be in	IE@YaJ
ff:be issu	aL>NFR
ff:be made	0@YMFd
ff:be off	GNEN?e
ff:be on	9K9IbM
ff:be paid	cEVKb1
ff:be put	aM@NXC
ff:be refund	CL<];a
ff:be renew	@U[AYC
ff:be seen	=JOJ_I
ff:be there	BI@KZN
ff:be used	AJ=MCk
ff:be with	,HCN6~
ff:because the	9Na_I@
ff:because you	<EaHHL
ff:been paid	YN8ME_
ff:before .	U<:F7c
ff:before departure	>E?LaO
ff:before it	CL]K]>
ff:before that	RItK>'
ff:before then	TD]B2L
ff:before we	:FQL;f
ff:before you	VKGN>V
ff:before {x}	CX;E9i
ff:begin :	FMFNDa
ff:begin {x}	m@;JH9
ff:behind .	a^INL:
ff:behind the	NG>F[M
ff:bei der	WD=BH_
ff:bei uns	W?Y;1O
ff:beitrag #	9LaL@G
ff:bellen .	hATJI:
ff:benefit ¤	CJ<MJj
ff:bent u	T=LG]E
ff:beste meneer	>H@LEi
ff:beste mevrouw	HM@NJd
ff:betaal je	DGUa=4
ff:betaalt u	>@=AZ]
ff:betalen .	YF?H5a
ff:betrag eur	gDGLH;
ff:betreft :	>D4I>l
ff:beträge werden	VSHMI?
ff:between #	5G9HhA
ff:between {x}	DMEMEd
ff:bien à	LG;EUY
ff:bij .	dJ@>=F
ff:bij de	^<:?_B
ff:bij ons	V@9I>]
ff:bill .	W7>FNV
ff:bill for	IJAMMe
ff:bill to	GMBOLe
ff:bill will	<K^OOW
ff:bill ¤	ja6GH6
ff:binnen #	HBbFW?
ff:binnen de	EI?M_H
ff:bis #	E[.^<P
ff:bis dahin	eAKP>E
ff:bis zum	JT7Z-^
ff:bis {x}	FJ_:a:
ff:bitte bis	W<@EVP
ff:bitte überweisen	aN;IBF
ff:bloccato fino	?AfG[:
ff:book .	=H>JaR
ff:book before	BM8M]Z
ff:book by	CIDM9p
ff:bought {x}	DLDNId
ff:box #	/H7IEx
ff:brauchen nicht	8cSKF@
ff:bring a	gZ/DBL
ff:bring glov	FMILc@
ff:bring it	7IWL=a
ff:bring the	8GE?Jg
ff:bring this	3D?F]P
ff:bring your	E7cGDP
ff:british gas	a]NJJ4
ff:buchen wir	9B8BGp
ff:but the	ALWNa;
ff:by #	9CDKcO
ff:by a	TMc?Y4
ff:by bank	aKMMJB
ff:by card	a:BM8Q
ff:by cheque	fKWMD>
ff:by direct	O?=JHc
ff:by email	?MKOJd
ff:by friday	gM^MH7
ff:by giving	HMcLLA
ff:by itself	;EKHD]
ff:by our	;LUMJa
ff:by phone	VGSG8Q
ff:by the	@@TEK]
ff:by then	vE[B5&
ff:by {x}	EL9GQj
ff:bénéficiez de	LLKMGa
ff:c #	TGMJ5Y
ff:c .	G>QA;]
ff:call .	HH[L<S
ff:call to	XE7K^C
ff:call us	^ZUDQ;
ff:can be	,[_8TQ
ff:can do	@E^I>P
ff:can keep	6JBOKj
ff:can leave	H>NM_J
ff:can pay	iJFN@?
ff:can take	ZLAE;a
ff:can you	T?:L6]
ff:can't be	3CaYb1
ff:can't come	:I:MbL
ff:can't make	@J9MOa
ff:can't manage	^F?MDO
ff:can't pay	CJTK^@
ff:cancel .	=h:BX8
ff:cancel by	FZFHe9
ff:cancel with	LJ>HLc
ff:cancell .	jH4AHH
ff:card .	a=LB>L
ff:card and	PKAI8g
ff:card ending	C>Oa[F
ff:card on	6@LG=j
ff:card or	bGaL<6
ff:card you	<]:H<j
ff:cargará en	?H=HJi
ff:carri on	]>=8Jb
ff:carri over	8HNJYX
ff:carry on	DBc]=>
ff:cas de	FDJA8f
ff:case .	MMANLa
ff:cash .	aHG<PG
ff:cash in	HZaLI>
ff:cash or	UJ:LVN
ff:caso di	Y]EE>9
ff:ce délai	MBQaY3
ff:ce jour	GHIAAb
ff:cent .	>L[LBV
ff:certificate is	<KVIVO
ff:certify that	FL<KIh
ff:cette date	UFTV8E
ff:chang .	AKbMIF
ff:chang your	@VJKEX
ff:charg #	]M@MGJ
ff:charge #	<EXI<X
ff:charge .	2A@Ba[
ff:charge and	_FVa=?
ff:charge for	DM@MJi
ff:charge rise	dNOOO=
ff:charge {x}	_MXNL>
ff:charge ¤	3?DF<k
ff:che si	GJRM6c
ff:check .	gGCG;L
ff:check in	AI=LbB
ff:check or	eLQNJ<
ff:chequ to	hMKNH9
ff:chf #	14Z?EZ
ff:chi non	UV_I[3
ff:choose a	MMlNN4
ff:chère cliente	HJCLHa
ff:ci scusiamo	>MHMJd
ff:clear .	dJ?L<P
ff:clear fund	<K<NIk
ff:client #	IKFNJa
ff:cliente #	EK>MJc
ff:cliente :	:A]H@O
ff:clos balance	GNENLd
ff:clos for	SG=K8Y
ff:clos on	OHBJh6
ff:collect from	??]BBR
ff:collect ¤	UK;MLb
ff:come and	AJCGHd
ff:come back	@JaH;L
ff:come da	bETJ?>
ff:come in	[NNMe4
ff:come off	UCOh;:
ff:come on	=MPJ9g
ff:come out	LI2J:o
ff:come sempre	BC=GDk
ff:come to	UY=I:V
ff:compte .	?HMLGe
ff:comptez deux	HMJNMa
ff:con #	R?XV8L
ff:con el	W;aG9K
ff:con i	XE7EaE
ff:con il	T>AKXN
ff:con la	<]^ITA
ff:con normalidad	KLCLGd
ff:con nosotro	RB9aL[
ff:con tarjeta	O?9JG]
ff:con un	<DTAaH
ff:concerne :	EKFNJe
ff:confirm that	FNCMMb
ff:consumption #	HNHOJc
ff:copy of	9]QMCR
ff:cordiale saluto	>ABZXJ
ff:cordiali saluti	8FV^a7
ff:cost .	C>ZLFe
ff:cost noth	5J8_SV
ff:cost you	ZVPYF9
ff:cost ¤	ET.SY_
ff:could you	_D>N?L
ff:cover ends	cNJOJ@
ff:credit .	IKGNKc
ff:credit on	INFOIa
ff:credit to	;L@OHk
ff:cross with	WI?HBU
ff:cuenta de	^+6I@]
ff:cuota #	g;?JEA
ff:d #	EL>M;k
ff:d .	OG7I<a
ff:da .	_LBKZ=
ff:da noi	BV[E?J
ff:da pagare	GF@MEe
ff:da solo	?FZI9X
ff:dal {x}	6U^>KJ
ff:dan ?	>=kH@7
ff:danach verlängert	>EFZAU
ff:dann #	RFX=GL
ff:dans votre	<ZXE@Q
ff:dat niet	ZIK?UO
ff:dat u	_9OSU@
ff:date .	TE^D^6
ff:date :	PB;GbL
ff:date for	9JBJXU
ff:date of	LH;I5i
ff:date payable	DLMNNa
ff:date {x}	0?5FRx
ff:dated {x}	OK5JBj
ff:day :	ULFF>a
ff:day after	OLpKF/
ff:day and	CEWG7W
ff:day before	KMFODd
ff:day for	NGNG9a
ff:day is	FLBNEf
ff:day to	P?aKDL
ff:day weekend	aDFLBG
ff:day {x}	6EJG4k
ff:days .	J]LV7R
ff:days after	WJ?Z?T
ff:days and	7IWKBZ
ff:days before	>BHLJa
ff:days notice	;T^[A@
ff:days of	RER[Q>
ff:days so	aM@IRN
ff:days ¤	aI7M;Y
ff:de #	Ai9aOJ
ff:de ahí	<G][?;
ff:de anticipación	CDdJGE
ff:de app	f8^=8:
ff:de baja	P]DF?L
ff:de ce	aR@HFN
ff:de cuenta	iF@DA9
ff:de eerste	_GEC?K
ff:de enero	:E4?Bp
ff:de garantía	a]6EXC
ff:de huur	EELE>b
ff:de la	S?EaXJ
ff:de lo	fI:C]1
ff:de los	?FcB9K
ff:de no	eGNDI>
ff:de nous	BWLJ?Y
ff:de pago	R[>GCM
ff:de plus	DICWEa
ff:de su	V<[H;K
ff:de verser	CMEMGe
ff:de ¤	]Cl=F-
ff:dear mr	1<ID>e
ff:dear mrs	?I7JFi
ff:dear ms	DLFMIe
ff:del condominio	jAEJB7
ff:del {x}	L<RBLU
ff:delinquent after	kILNO7
ff:delivery to	aOPOPA
ff:dem {x}	B>YG7V
ff:demeure de	>FINJh
ff:den antrag	KMfMF>
ff:den betrag	E@PKH_
ff:den platz	IaGIY?
ff:den {x}	=GdHHF
ff:departure .	>E?LaO
ff:deposit of	<I=M_L
ff:deposit ¤	5IMM;g
ff:der beitrag	X=6ACY
ff:der betrag	h?LKG9
ff:der rückseite	[RQKH=
ff:der vertrag	3FKc9M
ff:desde el	UGWM;P
ff:desk .	SHQI2Y
ff:despué de	EYT[E=
ff:deux mois	E[[>=F
ff:deux à	HMJNMa
ff:deve fare	>YH?=^
ff:deze brief	UGO;TK
ff:di #	a?JC?K
ff:di preavviso	CKj?<A
ff:di ¤	4HM>]P
ff:dice nada	@G_UAH
ff:die #	B[;XGP
ff:die beträge	_KCKF=
ff:die planung	HLFJa@
ff:die weiteren	aSFKI@
ff:dieci anni	MLFKGd
ff:direct debit	TW0S;c
ff:discount ¤	@H=MMe
ff:disdetta :	GJaBJD
ff:distingué .	TGbQ>I
ff:distinti saluti	aSY?9A
ff:dit bedrag	EIKNLb
ff:do .	Y00JIj
ff:do a	=?OLId
ff:do anyth	7SEEBc
ff:do it	XGeK>>
ff:do not	)HC?Vo
ff:do noth	>HcY<E
ff:do the	XIU]:<
ff:doen .	BA<KIk
ff:doen ?	BGGKEb
ff:does not	4DY_4]
ff:don't have	3_GARV
ff:don't hear	QMQaJ3
ff:don't need	5@FI9i
ff:don't want	]L4I^@
ff:done !	=MEJP^
ff:done .	YL>J^G
ff:door .	RA0YN]
ff:dopo la	aF<X[7
ff:dossier #	>D=KEh
ff:down .	;MfMEC
ff:dr .	<FIH9i
ff:drei monate	IJa>EK
ff:drie maanden	9X]<4L
ff:drink .	CMGIcC
ff:driver will	>NBOHi
ff:du code	K^@KIL
ff:du {x}	UQD?>U
ff:due .	;M;iAD
ff:due :	CIIHCf
ff:due by	7JHNIn
ff:due date	6BTIaS
ff:due for	@K?MDj
ff:due giorni	BJ8ETZ
ff:due {x}	eC8D8I
ff:due ¤	W<OFSM
ff:dus niet	6A?IGn
ff:dès le	XFGW6Q
ff:démarche à	@G;LJm
ff:día .	>HV^4K
ff:días .	>AWZ@Q
ff:días de	YD[=[=
ff:e #	aIYJG?
ff:e .	EFINHa
ff:e ci	AKTK5Z
ff:e il	WMW52O
ff:e mail	>XUI2]
ff:e si	_H8EIP
ff:e transfer	=JFM:i
ff:each .	<NJOYN
ff:each month	l=I;CN
ff:each time	UCLM8a
ff:een jaar	QKa[.A
ff:een nieuw	GHWJ@S
ff:eigen risico	9TUG?U
ff:ein .	aBOB<T
ff:ein jahr	?CNF5b
ff:ein sepa	2aCMIY
ff:ein weiter	CDVaD?
ff:eine monat	iFGHD:
ff:einen monat	IIV?IS
ff:einen neuen	JFaHDE
ff:el #	VRfEZ-
ff:el contrato	ZIK88Z
ff:el día	a;9K9j
ff:el próximo	@AaJHQ
ff:el recibo	A<LBDa
ff:en #	?VB;[W
ff:en cas	AZD?_E
ff:en cour	?[U^79
ff:en cualquier	aGUNK@
ff:en dan	K5aE6N
ff:en demeure	NA>JF]
ff:en el	Z4?0gN
ff:en la	ENJ1I_
ff:en las	6VALF[
ff:en met	UX'@-b
ff:en su	;^KIGU
ff:en tres	[F;;>Z
ff:en wordt	aH7CYO
ff:enclos .	OI]R=H
ff:end of	H=NG<_
ff:endet mit	<a?LHI
ff:ending #	>bMZXB
ff:ends on	aG.DfA
ff:ends {x}	5?ODC_
ff:entro #	CTK]>O
ff:entro e	;FYK[E
ff:entro il	[ND6aF
ff:er een	OGL^=J
ff:er nicht	FDS8UP
ff:erhalten .	?L8LAn
ff:erhalten sie	>V9HaP
ff:es de	9[_MH@
ff:es el	<YP?=W
ff:es liegt	[XFMG:
ff:es wird	EI?Jg>
ff:esa fecha	BYXUL?
ff:ese día	S?_UQ<
ff:est reconduit	?HJ^@N
ff:est à	ABCICe
ff:et la	PCU:@[
ff:et le	^?aC6G
ff:et rien	CHD<Di
ff:et vous	JYFMa<
ff:eur #	kBEHU5
ff:euro .	VF*e:Q
ff:even if	=NGX2k
ff:expir on	]J8KUZ
ff:expir {x}	8T(HfN
ff:expiration date	GNCNJf
ff:expiry date	BIBKEh
ff:expiry {x}	;IGJGi
ff:extend by	INd@EG
ff:fail which	WN]MJ@
ff:faire .	C<9KHp
ff:fall away	<N^NLY
ff:fall due	aL;IJM
ff:famili who	cHZK@;
ff:fare nulla	>Y:[=Z
ff:fecha de	4;TE=j
ff:fee #	<HJKEf
ff:fee .	K]0^8_
ff:fee is	aJ,V7V
ff:fee of	hCFI]=
ff:fee rs	^MRM_8
ff:fee ¤	/DUI6g
ff:fibre #	HLKOMa
ff:file .	bKQMa<
ff:fill in	7INL3l
ff:final notice	@F9KBl
ff:finden sie	aSFKI@
ff:fine .	;LTa<a
ff:fine of	]INL=L
ff:fine ¤	8K<MBq
ff:fino a	P=OG>_
ff:fino al	DP^Xi'
ff:first .	ZG>LZF
ff:first day	8LNKaJ
ff:first of	bDaLC7
ff:first one	aM]NG:
ff:first payment	=KdNID
ff:first ¤	HM[A?T
ff:five minut	GOPLe:
ff:five year	>HaICR
ff:fixed rate	BMANJg
ff:for #	7RWRRN
ff:for .	dJ3L@T
ff:for :	9L[NEN
ff:for a	F5OgRB
ff:for another	2NabJ3
ff:for being	aIKMAF
ff:for free	BK=LAh
ff:for it	8JIKXY
ff:for noth	BK]I@I
ff:for payment	4MKNIl
ff:for renewal	CLELCc
ff:for that	JI[I8M
ff:for the	/ZYae8
ff:for this	aJIJFM
ff:for those	CNFNCf
ff:for three	EL5KBo
ff:for two	FKbL<F
ff:for up	DZCL?a
ff:for which	[M]MC=
ff:for you	Qa@<WM
ff:for {x}	?G:JWb
ff:for ¤	N>iD8B
ff:form back	bNJO>F
ff:form you	5MFNGo
ff:fr .	WC[W&I
ff:fr {x}	5>[Dq+
ff:frai de	JCVU9T
ff:free for	>J7^La
ff:fresh water	FNANJh
ff:freundlichen grüßen	<_DP?R
ff:fri {x}	=F9H]R
ff:friday {x}	fFYG>>
ff:from #	?LYJ:S
ff:from :	GN;NHi
ff:from the	a<MC^@
ff:from then	/GJj5H
ff:from you	SDN]]9
ff:from your	:1TB9a
ff:from {x}	KUS:KN
ff:from ¤	/EOGYU
ff:front desk	HKfZ75
ff:full amount	]MCMZ?
ff:fund .	MIRI_<
ff:fund ¤	@N<NKi
ff:further notice	aLFMGG
ff:fällig {x}	BIINId
ff:für #	=FROaG
ff:für die	=[aD3D
ff:gaat niet	5@7=Bq
ff:gas bill	a]NJJ4
ff:gate .	ZKXJa8
ff:gate on	MO?MGa
ff:geachte heer	FLFNFd
ff:geehrte frau	FJ@KGg
ff:geehrter herr	DJ?LEf
ff:gekündigt wird	GDV8CS
ff:gesamtbetrag #	t;3K>1
ff:geschlossen .	ISCaEE
ff:get in	IO>OKf
ff:get it	NKS=RP
ff:get on	@ILNJd
ff:giorni .	DTQV=P
ff:giorni dalla	?B9Y=d
ff:giorni di	C][JD@
ff:give it	6a_I=F
ff:give us	GKeLCA
ff:give you	IM=OJg
ff:given {x}	IMENIb
ff:go .	<KWHA^
ff:go back	VJGJ?V
ff:go on	R=aA7I
ff:go out	X>9KaI
ff:go to	KJHK?_
ff:go up	5]FMKV
ff:goes on	/A[b;@
ff:goes to	a>a.BF
ff:goes up	HCIHEe
ff:good until	Q[aKE4
ff:grace .	_KIKN3
ff:gracia por	SM<SKV
ff:gute fahrt	GJDQ>b
ff:guten tag	>D8I>m
ff:gültig bis	DGgE8>
ff:h #	a9GF2S
ff:h .	]aOLR5
ff:h et	AI8LWS
ff:haben wir	?F*]6n
ff:hacer nada	9fLKEH
ff:had from	@M8N^N
ff:half of	II@N^N
ff:half off	GLGLDd
ff:half term	<BRJbH
ff:hand in	SMHN;Z
ff:hartelijke groet	=Ca[4B
ff:has a	7H=JCo
ff:has been	EX?E;h
ff:has to	W@aGQC
ff:hast du	<V=I=i
ff:hasta el	E_T7b6
ff:hasta las	IG9KaQ
ff:have a	IAXG0^
ff:have been	VI4DaH
ff:have it	8CWJZN
ff:have no	KKgMM=
ff:have not	eNOOO;
ff:have noth	4H[MHc
ff:have the	a@XG-R
ff:have to	=ZSIYI
ff:have until	;h7EID
ff:have your	V>XIa;
ff:have ¤	>GBOKh
ff:he's coming	CMBMBg
ff:health form	QLAN7Y
ff:hear from	KGK^f+
ff:hear noth	]GJWX;
ff:hebt u	8bkEE1
ff:help .	ULdL=@
ff:here by	GNEJaC
ff:herzliche grüße	=ICHaF
ff:het bedrag	R@DLEY
ff:het betalingskenmerk	baEA;6
ff:het niet	bCSK>D
ff:het nieuwe	ED7JUa
ff:him a	]L9I>R
ff:hoeft niet	8CL<7j
ff:hoeft ons	aFFJIJ
ff:hold the	^G=NHI
ff:home .	RD?MG]
ff:home and	MNSNg5
ff:home {x}	YLIM=V
ff:hon .	gGXHM3
ff:houden .	9]Vb:2
ff:hour #	bKINIB
ff:hour .	=LZN?[
ff:house .	RJ^K?F
ff:i migliori	?I;FaH
ff:i'm afraid	:JWa4J
ff:i'm sorry	CNOKFa
ff:id .	ZM>LZE
ff:if i	JJ:FaV
ff:if it	H8PAaT
ff:if it's	SEY@4M
ff:if not	aLIKCM
ff:if paid	kJ[MF#
ff:if that	aI8KWH
ff:if the	iCOFN:
ff:if this	eH9K;D
ff:if we	lCA^S.
ff:if you	RCeSQ8
ff:if you'd	=aOESO
ff:if your	HbGC5S
ff:ihre zahlung	bHHNLA
ff:il #	CJLH?_
ff:il contratto	MCLK?a
ff:il est	ABGW<]
ff:il ne	EKeLE>
ff:il presente	@EFDBc
ff:il sera	>HDXCa
ff:il suo	JB7?7k
ff:il tuo	BH>Z4U
ff:il vous	CF^I<V
ff:il y	?W7KUY
ff:il {x}	aM.FgA
ff:im monat	:N^QEE
ff:in #	<?9F7u
ff:in .	D:?UhH
ff:in a	AJZ>4^
ff:in advance	;KY^CH
ff:in and	?HaNGQ
ff:in arrear	a^@NH8
ff:in by	aDTLZ6
ff:in cash	aM[C6:
ff:in caso	Y]EE>9
ff:in de	]2'[YC
ff:in den	^@TBe/
ff:in der	UL2PaE
ff:in die	QBZE9P
ff:in for	?HAc3[
ff:in force	T[:L8G
ff:in full	%G@UTr
ff:in it	eJMH>6
ff:in march	:KhIa6
ff:in my	9J<L<o
ff:in one	eG2GBD
ff:in open	AI=LbB
ff:in our	-BRJ:d
ff:in solidarity	JK;HSU
ff:in the	CjI=FS
ff:in two	0TTM?_
ff:in writ	5^QIVJ
ff:in your	Z3C_YA
ff:includ .	;_bHT;
ff:includ {x}	IMDM=g
ff:ingreso en	a1CLJR
ff:inkl .	@JTIDV
ff:innerhalb von	>F4FXb
ff:inspection due	LMCLLa
ff:installment ¤	gNOOO:
ff:instalment #	dGGNM@
ff:instalment of	4EVKHe
ff:instalment {x}	K@FMMZ
ff:instead .	@KXK:d
ff:instead of	KNcMN>
ff:insurance is	DHGLIc
ff:interest .	0IZ[CX
ff:interest at	LHaKJ>
ff:into your	<I?LGl
ff:invoice #	GKJMKa
ff:invoice .	@LTNMS
ff:is #	aa4>PF
ff:is .	:WESD]
ff:is a	?=:[3l
ff:is added	uJQHG)
ff:is an	HJ[K_>
ff:is attach	2JAJJq
ff:is due	aJ]YV4
ff:is for	8I6G<q
ff:is free	<JPINa
ff:is in	>L=NX[
ff:is left	=L]?ZG
ff:is need	JM6KBe
ff:is no	4C[@=X
ff:is not	2@a@3g
ff:is noth	:J<La^
ff:is now	:GSKBe
ff:is off	WJaKa2
ff:is on	5=_8VS
ff:is over	^JS]B<
ff:is owed	:=<KaX
ff:is paid	fJ0G>R
ff:is payable	_B@P/c
ff:is requir	@CIMMd
ff:is still	?NbIa8
ff:is the	9KhICB
ff:is then	2ShJED
ff:is unpaid	KLJNJb
ff:is your	:JH_YJ
ff:is {x}	S;LGJW
ff:is ¤	ZFN;3X
ff:issu on	IL@N@e
ff:issu {x}	;H^NLX
ff:ist bis	ZD7A?U
ff:ist damit	GKILLa
ff:ist der	;F?fFB
ff:ist die	RLFb>B
ff:ist nicht	<DSHHa
ff:it .	R3ZI5P
ff:it ?	c?DJ>H
ff:it a	5[=MFa
ff:it again	CGfN<C
ff:it and	hDKaD5
ff:it at	GLENGa
ff:it back	AZbD4H
ff:it before	Z?XM?H
ff:it by	I?>KTa
ff:it cost	AH_Z@J
ff:it does	;LaJ8_
ff:it doesn't	V@GKHT
ff:it for	>=SI>[
ff:it from	@AYIGU
ff:it goes	W@[5QE
ff:it has	WI:K=d
ff:it is	AUa4=V
ff:it isn't	JDMK?^
ff:it may	;INLFb
ff:it out	PI;a?W
ff:it renew	EF64;q
ff:it runs	KNaSO=
ff:it the	DM3AkJ
ff:it then	8F:]Id
ff:it to	SGaG5L
ff:it was	KFACVa
ff:it will	+GDG=p
ff:it without	FLbNCC
ff:it won't	Y@hKH:
ff:it {x}	;K^NKZ
ff:it's your	>ZdJD?
ff:it's ¤	8IRT:W
ff:item #	;ZSLDR
ff:its mot	IMGNEb
ff:j .	dGbI>9
ff:jahr .	?E[PCK
ff:jahr wenn	KIJ<Ka
ff:je dat	aDWLK@
ff:je hoeft	?46FCq
ff:je nieuwe	=X?ZDK
ff:je pas	MLBNGd
ff:je reken	CKKF0j
ff:je vous	<HGGEc
ff:jour .	a>7EWS
ff:jour de	FM?MKe
ff:k #	AH8NGm
ff:k .	>]3MaI
ff:kaffee und	LOINaB
ff:kan tot	YBTI]>
ff:keep it	4G^H@O
ff:keep the	CBdDQG
ff:keep this	HKCE?c
ff:keep you	2FAGDn
ff:keep your	AHWI5_
ff:kein sepa	p2CNG4
ff:kind regard	>[EMFW
ff:klantnummer #	=J7IBr
ff:know by	>C]IPN
ff:konto .	JC<H@_
ff:kosten #	9IENKk
ff:kr #	j=CG@8
ff:krijgt u	?YFDaK
ff:ksh #	eDHI6F
ff:kwh ¤	FO9OLj
ff:können sie	8VHPYL
ff:können wir	WJl8?3
ff:kündigen .	XEaE6D
ff:l .	Da;IFW
ff:l'article l	L[@LIO
ff:l'avance .	HJcDZ5
ff:l'ordre du	aJJL^:
ff:la casa	BG[>TL
ff:la comunidad	n?:JT7
ff:la cuenta	]C=A7[
ff:la cuota	JaY?<A
ff:la disdetta	CRUB=S
ff:la factura	59=CCp
ff:la facture	4YXW8D
ff:la fecha	>AWLF[
ff:la liste	@H;XZH
ff:la niña	YJCK^@
ff:la oficina	3PV9:a
ff:la polizza	bBQEDB
ff:la presente	RD>GXR
ff:la prochaine	Y@a>HH
ff:la prossima	BO/YAa
ff:la somma	GJANAf
ff:la sua	UB-?TZ
ff:la tua	DCTJ?[
ff:lang .	UHTE?R
ff:large print	FGFLDg
ff:las #	1aO?a>
ff:las obra	XE@H_A
ff:last .	BOFM=g
ff:last date	cH8F_5
ff:last day	A8L>/m
ff:last one	R;8LbH
ff:last year	^ICU?O
ff:late fee	UA;D:U
ff:late payment	M@6HZT
ff:later .	aQb?83
ff:latest .	5JAMYa
ff:le bail	aaBE=9
ff:le bureau	FIBCAb
ff:le contrat	<IEW[L
ff:le dossier	eDRCAA
ff:le guardamo	BI@AaH
ff:le recordamo	8fTL@8
ff:lead to	eOLMN;
ff:leave .	JMUOa@
ff:leave at	DE@M;k
ff:leave it	aCTP/E
ff:left #	HI9CJi
ff:left to	3F>KCq
ff:leider nicht	?Iq:@3
ff:less than	LNkLI5
ff:let it	W[aMI8
ff:let the	LJZL=N
ff:let us	4AUAK_
ff:let you	AMaO[?
ff:letzte mahnung	>H:JBn
ff:licence is	aMLCB<
ff:liegt kein	i5KNL=
ff:lieu le	b@XJ>>
ff:like .	PB5AaT
ff:like to	4ZKKB^
ff:list .	ZCT1VE
ff:list of	9N]M@Q
ff:lo contrario	hHJH?6
ff:lo que	+Wb5c;
ff:long as	DMaK?N
ff:look again	:^FM^O
ff:look at	;FeBNA
ff:loopt tot	9^8C=S
ff:los recibo	X[OE;B
ff:lost .	ZF=OMZ
ff:lui ne	_L=LCH
ff:là .	>GG@WV
ff:m #	3<aD=V
ff:m .	@1HA?k
ff:m {x}	;bAXVE
ff:maand .	B@OC@a
ff:maanden .	BCjGC8
ff:mag u	CJeX>0
ff:mail .	DM@M8j
ff:maintain sufficient	bcBML0
ff:make it	@I8LMc
ff:make sure	UVCMa=
ff:maken .	:c?IY>
ff:mandat vor	[XFMG:
ff:maternity pay	?M^LHI
ff:maturity value	:MVNMQ
ff:may apply	<L[KWM
ff:may ask	KGML>X
ff:may be	R8AY.a
ff:may concern	BL<NHj
ff:may have	aEdK?4
ff:may lead	eOLMN;
ff:me .	bKaL<;
ff:mee .	FI@IdC
ff:meer .	YIK6TT
ff:meer te	;<2HEp
ff:meet is	FLK>_W
ff:meet {x}	aI>GSE
ff:mehr .	GIgAEA
ff:memorial day	aDFLBG
ff:merci de	??GA;l
ff:mes .	@IcICL
ff:mese .	@J;_DT
ff:mesi .	9>1eYM
ff:mesi di	OHQC>[
ff:met #	AX[LL@
ff:met de	W=JBa?
ff:met een	KSgAG:
ff:met vriendelijke	Ca0X<V
ff:met {x}	]M3F5a
ff:meter .	VIYH=E
ff:midnight on	aL>NDP
ff:migliori saluti	?I;FaH
ff:minut .	PG;JPa
ff:mise en	cX8?=B
ff:mit .	[E;LDT
ff:mit dem	ID<HAm
ff:mit der	_cY>Q,
ff:mit freundlichen	:_>N5[
ff:mois .	<DYa:7
ff:mon {x}	>I?JSV
ff:monat möglich	bHIKK?
ff:monate vorher	IJiFE<
ff:monday {x}	JC8I;d
ff:money .	1Z]GRP
ff:money on	;J@IbM
ff:month .	aTQXK<
ff:month and	^JG=CW
ff:month at	HMbUI@
ff:month before	@[VJHL
ff:month to	O[AO=W
ff:month until	iMNLB8
ff:monthly payment	WH<LL_
ff:more than	]G4I@X
ff:morn .	9LPGVY
ff:mot runs	GK?M>j
ff:mr .	>=WI>U
ff:mr ashworth	IL>LLb
ff:ms .	DLCNJf
ff:must be	aZaOA7
ff:must have	1HML[X
ff:must reach	8JNNLi
ff:must tell	=C^MGN
ff:mwst .	CaUJ>@
ff:más tardar	2g6BDO
ff:möchten sie	ECaJIC
ff:möglich .	bAYA<<
ff:n #	<E]KEW
ff:n .	M<3D/s
ff:n'a pas	ADJW=Z
ff:n'avez aucune	BK<LLj
ff:n'avez rien	=>aIAX
ff:n'est pas	TF;ITY
ff:naar de	_FQ@8J
ff:nach #	>J<GCl
ff:nada .	:VYF@L
ff:name :	8HWJ@U
ff:name of	fK=L<C
ff:nd payment	J]OOO;
ff:ne le	KBCIFc
ff:ne sera	XEU]B?
ff:ne vous	8=07;y
ff:need .	,98GVh
ff:need a	L?EDKa
ff:need the	JJ?GbL
ff:need to	"7X[;f
ff:new balance	FJ8MMi
ff:new card	0=iG?J
ff:new one	8V^C>I
ff:new ones	INhNL8
ff:new rate	IMCOMb
ff:new year	@HV]:R
ff:next bill	9K]NJZ
ff:next day	IJPaF6
ff:next inspection	KL=LJg
ff:next one	JNR];P
ff:nicht .	=X/L7l
ff:nicht ?	8T:G=a
ff:nicht bis	CIaBJJ
ff:nicht drei	MLaBMB
ff:nicht mehr	?HYK5V
ff:nicht von	GGO]>J
ff:nicht zu	7bXJAA
ff:niente .	6D;?9m
ff:niet ?	<PBEQa
ff:niet dan	WGPUR@
ff:niet mee	WB?LAa
ff:niet meer	R6^.JS
ff:niet nodig	5_OJ=M
ff:niet over	<cEKFD
ff:niet te	aAO>=S
ff:niet voor	HKOM=b
ff:niks dan	EKaP5D
ff:no .	XB8X0a
ff:no :	_L9M@U
ff:no cash	AFaJ=G
ff:no change	9FcGAD
ff:no charge	>KaNX@
ff:no extension	KM8JHh
ff:no fee	bK/K>c
ff:no further	aETD>H
ff:no hace	@EXaFH
ff:no hacerlo	dKTGK8
ff:no hay	W@M_;I
ff:no le	C@SHUO
ff:no lesson	RHBW<X
ff:no lo	TG3a2]
ff:no longer	S=VUQF
ff:no me	YEYA5O
ff:no money	dNIK[8
ff:no more	WFaE@D
ff:no need	8FLK9f
ff:no obligation	?LGOMf
ff:no se	%1VVTZ
ff:no te	8[F^-O
ff:no tiene	KSC?1^
ff:no use	EX;I8g
ff:nobody will	RMbMCC
ff:noch bis	SL4R>[
ff:nodig .	4_DGUI
ff:nog een	=>SYWA
ff:nog niet	]KEF@O
ff:non ci	9DT;2i
ff:non deve	1Z>44k
ff:non oltre	@EYK[D
ff:non si	AKeDAB
ff:non è	[=^=[4
ff:nos salutation	;CYR<]
ff:not a	,EZH:l
ff:not be	MJZG?O
ff:not for	GaaB;:
ff:not have	AM8MGo
ff:not later	GKTM<a
ff:not need	G:hKFK
ff:not paid	TH5J>d
ff:not pay	8?<KAt
ff:not receiv	LKdML6
ff:not renew	LLpLL1
ff:not the	YL>MKS
ff:not to	<LBL:f
ff:not transferable	JLgMJ;
ff:not valid	>J5J?o
ff:noth .	/>ZCLa
ff:noth and	>Ka_=B
ff:noth for	?a?MBQ
ff:noth further	==7LJu
ff:noth is	(:AJBx
ff:noth more	H??LJj
ff:noth to	.4:EOw
ff:noth will	>LcKBF
ff:noth you	@:[IX[
ff:notice .	N@:YS^
ff:notice :	FL@JGd
ff:nous avant	FQ;Ih>
ff:nous vous	SYZA4G
ff:nouvell de	CYCaV;
ff:november #	JLBLFg
ff:now #	ALaMJG
ff:now .	0GUGUZ
ff:now :	Ya[NI;
ff:now due	7AONNl
ff:nr .	1?*EUg
ff:nulla .	?;[>;e
ff:number #	SJ>IGb
ff:number :	>H=MFm
ff:number of	gGfIF1
ff:nächste abbuchung	;FMKHf
ff:o en	I@]E@R
ff:o por	j@SGC1
ff:objet :	CJ?L?k
ff:obligation .	?LGOMf
ff:of #	T9LT9U
ff:of busines	^LVHD=
ff:of each	fCQIKE
ff:of expiry	@MBNLo
ff:of it	WKUJ:L
ff:of rs	OZ0H7X
ff:of that	<G8LGo
ff:of the	OJD>aO
ff:of this	]UPH=N
ff:of us	K[RNa;
ff:of your	AXOH8a
ff:of {x}	B?2FHx
ff:of ¤	b;MHLL
ff:off .	JBaIMG
ff:off for	fEFK;F
ff:off if	wKOON)
ff:off the	aJ<aU7
ff:off your	;GMaBX
ff:offence .	?M[La:
ff:offer to	[KON8I
ff:office .	aHSL@L
ff:office by	6][MAF
ff:office clos	<H<H_[
ff:oggetto :	>F3J?x
ff:oltre il	CG[La>
ff:om #	AD>GbE
ff:on #	HaS_Z7
ff:on .	0=W9Ge
ff:on :	;GbIh8
ff:on a	3CNH5g
ff:on account	aFFMTA
ff:on after	XIeDD,
ff:on as	fM:FEK
ff:on by	<G7JGn
ff:on file	?FaHXG
ff:on for	?GNo3*
ff:on it	RBSK7W
ff:on ne	=>LFZR
ff:on or	8JZDNY
ff:on that	jLPJB-
ff:on this	8IPIG[
ff:on time	aNHJGB
ff:on {x}	7NLEYa
ff:onderwerp :	EI:J@l
ff:one .	RGP=KR
ff:one ?	N28I6f
ff:one day	ZFYK^;
ff:one go	]J<HCL
ff:one in	[GfMG7
ff:one of	bMQLDG
ff:one year	?H[I?M
ff:only .	9D2CZ^
ff:ons niet	hAGJJ>
ff:op de	GP/7k<
ff:op {x}	S<;QPY
ff:open balance	?MDNKg
ff:open day	XLaMW:
ff:open memorial	aDFLBG
ff:open on	OM?MAc
ff:open the	FMbICM
ff:opzeggen kan	[CAF=X
ff:opzegtermijn .	MMaDJB
ff:or #	=C4Ii?
ff:or a	WG<L<a
ff:or at	eC]MB9
ff:or before	=KNIWY
ff:or card	PM@N]H
ff:or ring	?aZNDM
ff:or the	a@<I7W
ff:order by	CJ?MAl
ff:ore #	STGS8S
ff:other half	cNLNCB
ff:other ¤	GN?NCj
ff:otherwise .	bNd9G5
ff:otherwise the	PN=B^G
ff:our bank	aMJNa=
ff:our client	9KEJDk
ff:our company	GLBNKb
ff:our record	cEI]E?
ff:out .	U>]GKH
ff:out at	BJ@LRW
ff:out by	5C[KWQ
ff:out in	B@=L^Q
ff:out of	>?bCUH
ff:out on	[F'PaR
ff:outstand :	5IOOOk
ff:over #	-ZWY[>
ff:over .	8F^>DS
ff:over te	:c?IY>
ff:over the	DH>_D^
ff:over ¤	aJ4K:[
ff:owe noth	LMBNLa
ff:owe us	D>KNHh
ff:owed at	CC5LBo
ff:owing .	;NVONa
ff:p .	6GYIaG
ff:p a	dJ^JB1
ff:p m	X>SGRI
ff:pack lunch	EMFHe<
ff:pagato il	_P9FDD
ff:page #	aK:K<V
ff:paid #	JNJNEa
ff:paid .	ZJXJ;C
ff:paid :	iMaNL/
ff:paid by	mDFJY:
ff:paid in	-J@L>z
ff:paid on	,J?L=y
ff:paid to	:KKM_J
ff:paid up	9K=L=o
ff:paid with	7L>MXa
ff:paid {x}	?I^J9Y
ff:par chèque	eHTLK7
ff:par la	@H4_YL
ff:par mois	=Jn:<8
ff:par virement	aD9E[L
ff:para el	^U.?MS
ff:para la	AIVaV=
ff:park .	5MWLFb
ff:part eur	cNOOM=
ff:part of	6JLMMf
ff:part {x}	N?HLIU
ff:partir de	S?YX9A
ff:partir del	PCaUa/
ff:partir du	ZX8F;I
ff:pas .	IGBMFi
ff:pas de	]DNS3J
ff:pasaremo por	?BWJGT
ff:passé ce	I?R_V=
ff:passé cette	ZFWX:8
ff:patient :	@KDMBd
ff:pay .	8TPJV_
ff:pay :	=J:KPh
ff:pay a	QaEaA9
ff:pay at	TFCN:T
ff:pay by	Z5BF9]
ff:pay date	FMCMMe
ff:pay for	=LaI>K
ff:pay in	nCGKE3
ff:pay it	a9>KIO
ff:pay the	UBZJb;
ff:pay until	FLJLBd
ff:pay within	:IaNYK
ff:pay you	7KEL^a
ff:pay ¤	P:Q[;S
ff:payable :	DLMNNa
ff:payable by	JL?M9i
ff:payable in	bJTXD;
ff:payment #	^@KLJI
ff:payment .	<;/BTv
ff:payment :	WD<MLV
ff:payment by	eI?O@@
ff:payment due	gFLKGA
ff:payment for	DL>]@Y
ff:payment on	gGLNK?
ff:payment plan	iL=LZ4
ff:payment ¤	<lZOK9
ff:penalty is	PM?NKX
ff:penalty of	bM<H>D
ff:penalty ¤	9K@M=m
ff:per day	aLTIU=
ff:per il	TU264[
ff:per iscritto	AE^X4L
ff:per la	;FJE^L
ff:per maand	IIaV@D
ff:per month	hLELK=
ff:per un	[BTQ9D
ff:per {x}	>[RP/P
ff:period :	_LiKC1
ff:period {x}	_D?KEH
ff:person .	VL<LWK
ff:photo id	QI7F^J
ff:pick up	6GEM<p
ff:place .	:F_E>W
ff:plan .	>F?U=e
ff:plan :	aL@N]D
ff:plan ¤	4HJLHi
ff:planung für	HLFJa@
ff:please !	bE;D1Q
ff:please .	^JWI5M
ff:please bring	aK1@5a
ff:please disregard	@O?MMi
ff:please do	@?CMfL
ff:please don't	8DBMAm
ff:please ignore	BNFKKc
ff:please keep	X>9N?[
ff:please pay	Y?aJOB
ff:please sign	6LTL:f
ff:plus de	SKYW?C
ff:plus rien	:AFHEi
ff:pm .	LL>I5k
ff:poi ?	DVcJG>
ff:poi la	YGW>8U
ff:point .	BLaMGD
ff:poli #	@DYJHO
ff:policy will	ZJ=KIa
ff:pool open	dCFLBC
ff:por #	>@F??c
ff:por escrito	?UQFBS
ff:por favor	g:<EXA
ff:por la	=QNCD[
ff:por otro	AFZ_C1
ff:por su	4YaDER
ff:por transferencia	g><IED
ff:por un	<S[O@K
ff:post office	K?8K?a
ff:pour #	XFJZY>
ff:pour la	<@Q?_K
ff:pour le	PA@GEc
ff:pour les	:R<G>f
ff:pour un	JTJQ8W
ff:preavviso .	FMe@@G
ff:premium :	?MaMLI
ff:premium is	[HVJK8
ff:price .	CEUZ<U
ff:price is	DI9M^S
ff:price ¤	:N>M9h
ff:prima .	>IaEPH
ff:proof of	<JaJ:N
ff:provid .	]MVMR@
ff:préavi de	HMbKNF
ff:put in	DNi?Z8
ff:put the	@HWK[D
ff:que el	BZMKe9
ff:que hacer	3WGB;c
ff:que la	U^Y>8>
ff:que no	7Q;CZa
ff:que nos	?aMNMS
ff:que se	9CVJCX
ff:que usted	EWaII=
ff:question ?	6^MB7U
ff:r #	?b8F0]
ff:r .	<A8G;p
ff:rata entro	aLLLEC
ff:rate #	9FVJB[
ff:rate ¤	EM<NKg
ff:re :	?F6G@n
ff:reach us	<FgLAH
ff:reach you	@HENCh
ff:real tree	EHIM8m
ff:receipt .	DKQM?W
ff:receiv .	BI:LaY
ff:receiv after	pM?JA5
ff:receiv from	JOBOMd
ff:receiv {x}	8H:GaW
ff:receiv ¤	bKJOMD
ff:recibo de	<E9DFp
ff:recibo se	7[SG=P
ff:reconduit pour	EHdVG;
ff:record show	fGEMJ@
ff:ref :	DL?NJh
ff:reference .	aLTLFC
ff:remain ¤	TH@H]J
ff:rendez vous	>DdF]/
ff:renew .	CKi6MA
ff:renew at	A[gMB6
ff:renew before	NOeOO=
ff:renew for	IGW]C?
ff:renew in	_LG<^6
ff:renew is	MNkLH6
ff:renew on	UGA^>P
ff:rent ¤	9CaJES
ff:repart pour	FYX^J2
ff:reply to	EN:a:g
ff:request for	>LHMFe
ff:requir .	5?CKHq
ff:rest by	jJOOM7
ff:reste dû	9CKONg
ff:return it	?I9NKn
ff:return the	HG=M9l
ff:return to	CKZLb;
ff:rien ne	<BRV<T
ff:rien à	FOSA9Z
ff:right to	bDFG?I
ff:rise to	dNOOO=
ff:roll over	=IYaA4
ff:rose penney	7LGMNu
ff:rs #	6ZBG8j
ff:rs .	d=_CL6
ff:run out	?JcJX@
ff:runs from	aG8KIZ
ff:réglé #	Q(:MMW
ff:rückseite .	aSFKI@
ff:s #	=HPa>N
ff:s .	=D3F9t
ff:s ¤	4F]GWL
ff:sagen sie	?HMU_;
ff:salary #	AMDNKg
ff:saldo anterior	>JDMMf
ff:salutation distingué	UHVR@Q
ff:same .	I@BOJb
ff:same day	^KRIY;
ff:samedi {x}	HIHLaD
ff:sans frai	C=EHaL
ff:sans nouvell	CYCaV;
ff:sans objet	GLCNKa
ff:sat {x}	4C>YRZ
ff:saturday {x}	8YN]8L
ff:say so	=[NL=T
ff:scadenza :	GJEMEf
ff:schedul for	=KHNJf
ff:schicken wir	BX4ELe
ff:school {x}	DLALFa
ff:se cargará	?H:GGl
ff:se invece	BSGa>O
ff:se le	UJ9F@a
ff:se lo	?UPI8Y
ff:se non	1US8PR
ff:se prorroga	BEX>@T
ff:se renouvelle	AA7EXe
ff:se termine	FB6H?m
ff:seat #	3G5DYN
ff:sech wochen	?ESMVN
ff:second half	P?GGAU
ff:second payment	rJNNK0
ff:see it	DGaLHG
ff:see the	^IRK3Q
ff:see you	><IENc
ff:sehr geehrte	EI?KFh
ff:sehr geehrter	CI>KEg
ff:sei mesi	aFBK^:
ff:sein .	[HTL=E
ff:seis mese	:DZ[BB
ff:selbst .	SI=BXW
ff:sell you	GLBLKc
ff:send a	6FVIaL
ff:send it	XYHJ<J
ff:send the	U=RA6W
ff:send us	Z<>JST
ff:sent to	E_@L@P
ff:sepa mandat	K]:JAK
ff:service .	QHP@XN
ff:service due	GM;LHj
ff:sgd #	DK@NIb
ff:shall be	SDFZ=S
ff:shop .	QIcHI>
ff:should be	1EDL5x
ff:show this	:HELGh
ff:si no	Q[6iQ7
ff:si rinnova	AGcE@I
ff:si se	YD@AQR
ff:si su	GK>J@f
ff:si te	@GRa<J
ff:si vous	P2a>V@
ff:si ya	X>Q=9V
ff:sich der	IFQd=0
ff:sich um	GGT8CV
ff:sie #	6Ac;7V
ff:sie auf	aSFKI@
ff:sie bis	ADCd[?
ff:sie bitte	9DSF_H
ff:sie brauchen	4aZD;H
ff:sie das	?JT[DL
ff:sie den	aCUJ1L
ff:sie die	a:ZH]<
ff:sie es	ZFaJ;?
ff:sie für	Z@?ZGZ
ff:sie haben	8R^CEJ
ff:sie müssen	T[??HZ
ff:sie nicht	-adJNA
ff:sie sich	UF[?:K
ff:sie sind	>D;TFi
ff:sig .	<F:H6o
ff:sign .	/ITL^W
ff:sign :	aICKS?
ff:sign before	KMBNbB
ff:sign by	<E<K_U
ff:sign up	;HGJ@c
ff:signature .	@JIHaN
ff:since {x}	TYQH3K
ff:sind wir	YL@a?G
ff:site monday	aOPOPA
ff:six month	>JdaB1
ff:slip below	OOaOL@
ff:slot .	VL>O=b
ff:smt .	CN:NNj
ff:so .	DGO[@M
ff:so it	>MXNMP
ff:so no	?I=K;k
ff:so please	q8UL[+
ff:so that	;D[IaG
ff:so there's	>?[L>^
ff:so we	9Ha@AN
ff:so you	9acJ>>
ff:so you're	9^ENKR
ff:so your	aF:I]O
ff:solo .	WDdKH8
ff:soon .	5CgI;X
ff:sorry to	;JeLIH
ff:sort it	aEBM?L
ff:souscrite le	LLKMGa
ff:spese di	FLEMHa
ff:spätesten am	?FKLGa
ff:sr .	QCGD>a
ff:sra .	.WUD3Y
ff:st of	bAaNN=
ff:standard rate	KNaOOB
ff:start again	@DXJH[
ff:start on	cL2KA_
ff:statt #	?HHHAg
ff:statu :	7KHL;l
ff:stay at	CL>LFi
ff:stay on	;GfKRJ
ff:stay open	EOFOEc
ff:stay with	ROcXA=
ff:steht .	HLFJa@
ff:stellen sie	MN^N[;
ff:steuer #	CM8LHj
ff:stop on	=C3F;r
ff:stop work	YD^A=D
ff:straight away	6AYMYY
ff:su abono	GGAIaD
ff:su cuenta	T^4B?R
ff:subject :	FK@J2s
ff:subject to	_JXMO<
ff:sufficient balance	Zc;NH;
ff:sul conto	He?A;B
ff:sulla carta	?GSZ@N
ff:sum of	JO@OOb
ff:sur la	S^@KZ=
ff:sur le	VH;E3c
ff:sur les	Ja]LH>
ff:sur votre	@?:DXf
ff:surcharge ¤	AMGNLf
ff:switch off	<KbMEN
ff:t .	?GaI4U
ff:t m	2a:WRQ
ff:tag frau	CJ?KDg
ff:take it	ODR]>O
ff:take the	TJ^Y8G
ff:take your	WEUMa=
ff:taken from	PL;NLc
ff:talk to	JMeLD<
ff:tard le	SDYF=T
ff:tardar el	6a8BDW
ff:tarjeta .	aFWLF@
ff:tax #	JN;OMg
ff:tax deduct	DNAONf
ff:te bellen	hBHKJ<
ff:te betalen	CF?KFf
ff:te doen	<DSCCa
ff:te lo	Y]:BAJ
ff:te maken	:c?IY>
ff:te voldoen	@GINMe
ff:tea .	iGJK4F
ff:tear up	3OLONm
ff:tell the	5GiT;G
ff:tell us	(^VFJT
ff:tempo fino	W@BKA^
ff:tempo indeterminato	FL?JId
ff:term #	3F*JB~
ff:term .	<KBJdP
ff:term :	dZCMK>
ff:term {x}	RD;J?X
ff:termine finden	aSFKI@
ff:termine le	FB6H?m
ff:terug .	AI[=GR
ff:th instalment	mJLON5
ff:than #	aIZJG@
ff:than {x}	RERF4T
ff:thank for	@AXEZT
ff:thank you	PF>?_P
ff:that .	A?l?<>
ff:that date	gKSF[,
ff:that day	aAbQB+
ff:that is	;I@O[O
ff:that it	]GE6Ia
ff:that it's	?MCc7Q
ff:that the	9_=[T^
ff:that was	BK@MKf
ff:that we	]^5C6X
ff:that you	@IGE[V
ff:that you're	<MJl?3
ff:that your	9Ga@_=
ff:that ¤	bI?NNP
ff:that's ¤	@NHO?j
ff:the #	O>YU;J
ff:the above	=IKMJg
ff:the account	TnEIA3
ff:the agreement	L^aLJ<
ff:the back	lIUJ8?
ff:the balance	nIYK?8
ff:the bank	VU=FZI
ff:the bar	]GDEZ6
ff:the big	IJ=N[L
ff:the bin	9M=NaV
ff:the board	UKDN>[
ff:the boiler	@M^?YB
ff:the book	cH2Jc8
ff:the box	AHH];U
ff:the branch	?EXLDT
ff:the card	9b7ZSZ
ff:the charge	mLAMF8
ff:the claim	@KEM:m
ff:the committee	HHNAgD
ff:the company	?KDLa]
ff:the cost	?<INGk
ff:the council	4EYK<c
ff:the counter	V[9JYL
ff:the country	AI]C@L
ff:the course	cL3L4b
ff:the date	HFaM?R
ff:the day	LEaE0O
ff:the deposit	eMBK<M
ff:the desk	EFaG/U
ff:the door	<JPC]J
ff:the driver	;KANZT
ff:the enclos	:DSM.j
ff:the end	9FSI@[
ff:the file	N^YNH:
ff:the first	V=YD,N
ff:the flower	HMFL=f
ff:the form	3KaCWa
ff:the fridge	<LBN>i
ff:the front	LMfV;7
ff:the hall	@J=BcG
ff:the hear	BNGOGd
ff:the house	THWH:R
ff:the keys	@L[K9R
ff:the landlord	<LDI=d
ff:the last	pBDW.8
ff:the latest	;M;MWa
ff:the licence	bJTI7K
ff:the list	<L;>c]
ff:the lock	MMaM9Z
ff:the lot	3K?M]P
ff:the money	FTL@ZQ
ff:the name	]DJ@=S
ff:the new	%R>[Hj
ff:the next	PSXa?<
ff:the night	aD@M>J
ff:the number	>]TK;Q
ff:the office	8BaB2a
ff:the old	]HLI5S
ff:the one	eD6I9G
ff:the original	IOFOFd
ff:the other	MIbM=A
ff:the pack	@MQNJ^
ff:the payment	CKGNGe
ff:the policy	kMAJF7
ff:the price	9D3>Xf
ff:the public	8If@6C
ff:the register	@MSOLa
ff:the reminder	>M]LGS
ff:the rest	h?NI?B
ff:the right	aC4I@T
ff:the road	KLfNL:
ff:the roof	EM@MTX
ff:the school	aOINW<
ff:the second	Z:AK=T
ff:the secretary	>KULOT
ff:the slip	RKbL>D
ff:the summer	FMfX?<
ff:the tax	dE@M@F
ff:the test	bH]NA9
ff:the unit	@LR][=
ff:the van	DKQGEa
ff:the wait	]FfN-=
ff:the way	DI?L?g
ff:the week	FETH1f
ff:the year	;F8g8a
ff:the {x}	k@<H5A
ff:the ¤	.F<LjD
ff:them .	#Eha1K
ff:then .	WAh<0=
ff:then and	aGIJ@Q
ff:then on	PE9j5H
ff:then the	WIWa8@
ff:then you	CZeLL<
ff:there .	>[YNJM
ff:there is	/DJVS_
ff:there'll be	>I?MDj
ff:there's a	9ZkF4@
ff:there's noth	72QIUk
ff:they are	]HFa:T
ff:thing .	1^1H@q
ff:this .	HMaNLF
ff:this certificate	EL8I>k
ff:this is	96TDTa
ff:this letter	VC8EUa
ff:this one	RaTF=F
ff:this page	Z@aMDF
ff:this time	9H>HUY
ff:those who	aIAH9P
ff:three month	LNdNMB
ff:three year	CK4I?s
ff:through the	=H?K^R
ff:through {x}	Ja.[PK
ff:thu {x}	DI<Kl9
ff:thur {x}	>LHKXX
ff:thursday {x}	TI8JTS
ff:tiene que	)^I>TU
ff:till #	BM>OFi
ff:till {x}	QGQK:Y
ff:time .	LML:9e
ff:time :	EMCMbD
ff:time on	@^;aAC
ff:to #	DBdV"N
ff:to :	1KALL|
ff:to a	m@CD9F
ff:to account	7_GOJW
ff:to all	6L9[8e
ff:to and	IMDM=g
ff:to any	cFeMG,
ff:to avoid	_aFHH4
ff:to be	8:MQaR
ff:to book	<E:KfA
ff:to cancel	2fT?_4
ff:to claim	CLHNDf
ff:to come	=LbM@U
ff:to continue	EIuKM,
ff:to do	,R@B4r
ff:to drive	JLmME5
ff:to find	@MTLYR
ff:to get	NKWF?T
ff:to give	HY@OJW
ff:to go	)Wb90a
ff:to have	SBaZ:C
ff:to keep	7B}F?.
ff:to leave	HMfOL?
ff:to look	;^bM@I
ff:to make	4JXMH[
ff:to month	6]GR>[
ff:to mr	NI7L7k
ff:to our	4K]@[S
ff:to pay	KS-X:c
ff:to put	GNeNK>
ff:to renew	FKrMH3
ff:to say	BLRa=D
ff:to see	<EaJ@L
ff:to sign	=IVJWL
ff:to site	aOPOPA
ff:to stay	DLoME2
ff:to stop	7XaHBE
ff:to take	DMFLKa
ff:to tell	GGfKb2
ff:to the	a6F2TR
ff:to this	DL:a:h
ff:to us	BEaI>N
ff:to you	B?OE6c
ff:to your	N=0U1n
ff:to {x}	S93@@m
ff:to ¤	]AMF9L
ff:todo el	EFCL?h
ff:together with	C^5MIb
ff:top up	cBLKDE
ff:tot #	>?9A2r
ff:tot en	WY+A0]
ff:tot {x}	/JR]b9
ff:total #	GD<I8j
ff:total amount	gG[NI7
ff:total charg	AJ<LEo
ff:total due	aMBM<J
ff:total now	;AONNi
ff:total ttc	fG:NM>
ff:total ¤	ka,F#<
ff:totale #	KD5LHd
ff:tout seul	TDgDA;
ff:train on	QHEL=V
ff:transferable .	JLgMJ;
ff:tre mesi	FIKD>_
ff:tres años	T[4?WP
ff:troi ans	<FWDaE
ff:troi jour	HMJNMa
ff:très vite	D[TD9U
ff:trésor public	eA?HGB
ff:ttc #	fG:NM>
ff:tu tarjeta	<IeH?E
ff:tues {x}	KOGOGa
ff:tuesday {x}	CILMCa
ff:turn up	>J<L]Z
ff:two month	:KiJIM
ff:two week	FI4LFp
ff:u .	@GWDCY
ff:u aan	GIBC=i
ff:u dat	0>K?Ne
ff:u de	GA^V>F
ff:u doen	BGGKEb
ff:u een	DYC@=]
ff:u hebt	;F3FfV
ff:u het	aBbH9;
ff:u hoeft	NYL9,X
ff:u krijgt	CSBa8V
ff:u niet	[a=W=C
ff:u voor	aaOG<7
ff:uhr .	Q]7CXC
ff:uiterlijk {x}	H@SF8g
ff:um #	BSZZ<<
ff:um ein	DFL4Fa
ff:un abbraccio	XN3[N@
ff:un abrazo	6VH].Z
ff:un altro	DLcP9=
ff:un an	:P;S2j
ff:un anno	[BQ<UF
ff:un año	;QOR:U
ff:un cordiale	>ABZXJ
ff:un mes	VFa=?F
ff:un mois	[:N:;W
ff:unbestimmte zeit	@PM[GC
ff:und danach	5V5EBh
ff:und ist	AJE@[S
ff:under the	^FKL[=
ff:une fois	:Ka@aI
ff:unit #	aL>K7X
ff:unles we	DJ:FaM
ff:unles you	:AdBBJ
ff:unpaid .	EKKNKd
ff:until #	CISMe=
ff:until :	EH@LGj
ff:until you	CHgIGB
ff:until {x}	Oe9CLV
ff:up .	1?MCDl
ff:up by	a?FJ>S
ff:up for	:I;UZV
ff:up from	FMBNFd
ff:up front	?JJMIg
ff:up on	.^>MAf
ff:up the	IK=IDh
ff:us .	@:^BEW
ff:us a	jF@KX@
ff:us before	XNaNM@
ff:us by	:aJEHV
ff:us for	HKcC[<
ff:us have	DKENHg
ff:us in	;]B[GN
ff:us know	7DbDUN
ff:us on	ZF]MA?
ff:us that	DLAOLg
ff:us to	NYZH9H
ff:us ¤	E@aMCF
ff:use the	hE<JaG
ff:used #	CAHMLg
ff:usual .	8LIOIj
ff:v .	BIHMCc
ff:valid to	HK<KJh
ff:value ¤	cK?MKB
ff:van #	R9]FHM
ff:van de	F>O@bD
ff:van het	9D,T3q
ff:van je	=FBD+s
ff:van ons	<J7=>l
ff:van uw	[D>BYH
ff:van {x}	=>TgD?
ff:van ¤	:CI?9j
ff:variable rate	ANbMG@
ff:vast .	=ILYa3
ff:vence el	FD@NJd
ff:verlengd .	^LaBE=
ff:verlängert .	PK;VD_
ff:verlängert sich	=?V[8J
ff:vers le	XSSKL<
ff:vertrag auf	@QE]II
ff:vertrag verlängert	@FIN?a
ff:vertragsende {x}	ET?DBa
ff:veuillez agréer	TGWR=R
ff:vier wochen	:HU@>W
ff:vom {x}	7S2]IZ
ff:von #	5@TN1b
ff:von ihnen	KMS_B5
ff:von selbst	GNVH>X
ff:voor de	9S>ETa
ff:voor een	>_L<[?
ff:voor u	<OQU8T
ff:voor uw	@aPK=E
ff:vor .	XWQEX6
ff:vorauszahlungen #	AI>LIj
ff:votre charge	@FaKIH
ff:votre compte	2B>FVo
ff:votre contrat	LQ0A<j
ff:votre demande	KA9DCi
ff:votre part	WVWSO;
ff:vous avez	6N];8W
ff:vous bénéficiez	LLKMGa
ff:vous metton	HHJOKb
ff:vous n'avez	A;JE>j
ff:vous ne	9K[AYG
ff:vous pouvez	D9DB^S
ff:vous sera	PX:7?_
ff:vous souhaitez	G=?LRh
ff:vriendelijke groet	Ea:[AC
ff:vóór {x}	B7:ADm
ff:wait .	7G3EGp
ff:wait list	UErM(7
ff:want it	b;JIAE
ff:want to	4[aH9E
ff:was a	:BHMHf
ff:was due	ENENLf
ff:wat moet	AFEKDd
ff:water ¤	=K<MEu
ff:way .	EKGL=e
ff:we are	KX^?6K
ff:we can	VE)X/j
ff:we can't	JD^bD<
ff:we do	?abMB7
ff:we don't	DGe]P4
ff:we had	BKAJDj
ff:we have	a@EEXJ
ff:we haven't	XM7L@a
ff:we hear	aCDUc6
ff:we hold	6FPLFi
ff:we hope	8LUa>a
ff:we may	WJf@7@
ff:we must	8IWMFa
ff:we need	5X]HYA
ff:we will	TG1D7q
ff:we won't	E7PA=^
ff:we'll put	@Kf=9G
ff:we'll send	8HKKJc
ff:we'll take	aIRe7:
ff:website .	jB<K=F
ff:week .	HHYH:S
ff:week before	UIYK;K
ff:week notice	FJ9KLj
ff:week of	=FQIBe
ff:weekend .	aCBK@L
ff:weer een	ZIM^5A
ff:weiter .	<BFeAG
ff:weiter jahr	CDVaD?
ff:weiter und	?LaGEP
ff:weiteren termine	aSFKI@
ff:well .	V@ULAV
ff:well done	9KBI_P
ff:wenn er	IDN;GY
ff:wenn sie	6NZJa8
ff:werden .	JHCCJa
ff:werden sie	[?3?<T
ff:when it	RJAL<a
ff:when you	B?;J_S
ff:who has	NK?aEa
ff:widerspruch ist	^E@ECK
ff:wie gewohnt	@H>NGi
ff:will be	X@G=^M
ff:will call	PM=NGg
ff:will collect	KK?MLb
ff:will come	9JZI4U
ff:will go	?LSMHZ
ff:will leave	@?aLF[
ff:will not	YEkD:7
ff:will reach	GIGNLc
ff:will ring	_LSK8L
ff:will show	BILMIc
ff:will still	aMaK=9
ff:wilt u	C6VEDW
ff:wir am	=ISBZT
ff:wir das	VJcFD7
ff:wir den	U<E<=W
ff:wir ihnen	?ZSSFK
ff:wir nicht	EUN^?E
ff:wird .	FBU7AU
ff:wird der	=JONYQ
ff:wish to	FIfJ:J
ff:with any	GK7JAj
ff:with fine	bMFME@
ff:with it	DN[^J?
ff:with kind	NKHL@[
ff:with our	=LKMJc
ff:with thank	SCFI6Y
ff:with the	2?CBUi
ff:with this	cF=G]9
ff:with us	>W?WN]
ff:with you	9IZMEa
ff:with your	L8?C)l
ff:within #	BCEG8n
ff:without a	M@aDQD
ff:without any	IN=NKd
ff:without further	dMEMFB
ff:without it	EKXHc2
ff:wochen frist	JMaC@L
ff:wochen vorher	KLa?KK
ff:won't be	ZFT;?P
ff:won't open	ENgFI9
ff:work .	0I>JDm
ff:work days	9PHGU[
ff:worth ¤	?L^OJJ
ff:write to	cH[JC@
ff:written notice	=LGJ][
ff:x #	=H9JWX
ff:x ¤	0F9LbS
ff:y a	MRK=@Z
ff:y el	J8YC1X
ff:y le	>B9>Nd
ff:y no	Q71cLQ
ff:y se	U;I@;_
ff:y si	EU*ga6
ff:ya no	:[^XE1
ff:year #	AJ=FCl
ff:year .	C[Qd)G
ff:year and	NC:Z;c
ff:year old	IJaG_9
ff:year on	CJ9IHl
ff:year ¤	JJDJBb
ff:you .	<VfAAJ
ff:you ?	aa_B:1
ff:you and	=K*J@{
ff:you are	FbUE3K
ff:you asked	<I>MFl
ff:you book	?BJNHh
ff:you can	?aI:aL
ff:you can't	Q=YGRH
ff:you cancel	HEBDGd
ff:you do	?:FJQe
ff:you don't	8R^aEH
ff:you for	HOB;WX
ff:you get	?K9IUk
ff:you go	6FCJCj
ff:you had	5Y4L^M
ff:you have	A]6<Ji
ff:you like	FX9==e
ff:you may	FIO@MZ
ff:you must	N@LK<_
ff:you need	35]SOY
ff:you needn't	2R6KEm
ff:you now	GOGOJc
ff:you on	5?FEUc
ff:you owe	A<@Z=f
ff:you paid	_HPIS;
ff:you pay	2R]a[<
ff:you sign	3H^K;X
ff:you so	_CXNM>
ff:you still	?XWNFQ
ff:you the	ZFLL^>
ff:you to	0][I4N
ff:you told	ONAONa
ff:you wait	<GVLDT
ff:you want	Q>?F2n
ff:you were	FJFFaG
ff:you will	OGRI:U
ff:you wish	JNWM>W
ff:you won't	WHT>>T
ff:you ¤	9EBLHn
ff:you'd have	7JhVU-
ff:you'd like	;XaKAE
ff:you'd rather	3KHIaY
ff:you'll be	>GDPaE
ff:you'll get	=L[NHS
ff:you'll have	GMbMIE
ff:you'll need	KOfNV7
ff:you're a	FNUM?Z
ff:you're in	FOBaHD
ff:you're on	TBaK<L
ff:you've done	JN>MHd
ff:you've paid	ZM;MAa
ff:your #	_LLK9U
ff:your .	JW<J;X
ff:your account	JLaF8P
ff:your badge	ILgOI9
ff:your balance	CFaMLG
ff:your bank	"YHJBj
ff:your car	>MXJWQ
ff:your card	TOR9PI
ff:your check	gIWJ?8
ff:your cover	_LmB>/
ff:your doctor	GKaMFF
ff:your first	:K:L^T
ff:your id	ILeL??
ff:your last	CMP[<Q
ff:your licence	fI8AZ9
ff:your membership	4FL_:X
ff:your mind	Y=MLDP
ff:your money	7I[JB]
ff:your name	=JBGgB
ff:your new	ST5M?d
ff:your number	VDLJ>W
ff:your old	EMpK=1
ff:your own	8YXJOH
ff:your passport	AKDNbF
ff:your payment	A?KKCb
ff:your pension	LLFOIc
ff:your plan	7YJVUL
ff:your policy	gD8AT]
ff:your saving	<LUNJU
ff:your share	EN@OMh
ff:your sincerely	:b9H^C
ff:your subscription	XL@PTG
ff:your tenancy	?M:YYW
ff:your ticket	AJ?IcC
ff:your visa	>HdJFC
ff:your ¤	VH8M[J
ff:zahlbar bis	[HaGD=
ff:zahlbar innerhalb	BGLMMa
ff:zijn .	IKGNf;
ff:zu überweisen	GcFJF>
ff:zum ende	FKT[C@
ff:zum laufzeitende	MNaIKA
ff:zum {x}	OQ8N0a
ff:zurück .	WH;NEY
ff:zwei wochen	AJ:LIj
ff:{x} !	3IgNR9
ff:{x} #	lI(@AM
ff:{x} .	JR4F^[
ff:{x} :	b9J[^;
ff:{x} ;	7YA2fQ
ff:{x} ?	J=;IWZ
ff:{x} a	7gY<O?
ff:{x} al	:E8?Cn
ff:{x} all	BLaE7W
ff:{x} an	;JKWRN
ff:{x} and	0GZCHd
ff:{x} are	9M>OGn
ff:{x} as	4LdI8O
ff:{x} ash	LONOBb
ff:{x} at	NC"ELp
ff:{x} au	:JTFN[
ff:{x} auf	8E=LFk
ff:{x} bis	5TRaME
ff:{x} bring	[I@I;X
ff:{x} british	a]NJJ4
ff:{x} but	ELJNEa
ff:{x} chf	>A^LCL
ff:{x} con	UG@L]G
ff:{x} de	HG5^E_
ff:{x} e	]G097b
ff:{x} en	W1-?,p
ff:{x} est	FKDNIc
ff:{x} et	>^7ZJO
ff:{x} for	6X]B_;
ff:{x} free	6CeGV>
ff:{x} from	>KTMAd
ff:{x} if	:[HE[N
ff:{x} il	>@WaJ:
ff:{x} im	8T5SOb
ff:{x} in	TA[J7I
ff:{x} is	1GKDWa
ff:{x} ist	>ZEI?Y
ff:{x} it	@L_LGP
ff:{x} late	7DFICj
ff:{x} mon	FYHM:Z
ff:{x} no	0<5G3~
ff:{x} on	:FfLU:
ff:{x} or	A@"GFs
ff:{x} ore	UUMS9G
ff:{x} paid	?OMONb
ff:{x} payment	=LLMKh
ff:{x} please	PH=K9a
ff:{x} pour	]B5H8S
ff:{x} r	.dCL9J
ff:{x} rent	;DLKKk
ff:{x} se	P@QEAW
ff:{x} si	CBdK>D
ff:{x} so	-UWHZP
ff:{x} the	QG<HZN
ff:{x} through	IW=IAW
ff:{x} to	dX4=2S
ff:{x} und	M@0[_G
ff:{x} unterschrieben	[J?NMU
ff:{x} van	<J@F-r
ff:{x} was	XJAM_@
ff:{x} we	OJ<MJe
ff:{x} we'll	;I^KFM
ff:{x} whether	RIPM8[
ff:{x} will	]FBH@P
ff:{x} with	gG7J?O
ff:{x} without	JNBNIa
ff:{x} y	U?AQFX
ff:{x} you	QKgNI9
ff:{x} your	>KGLDe
ff:{x} {x}	'ZPC/o
ff:{x} ¤	pQ3GD;
ff:{x} à	i9.@8L
ff:{x} è	;ZBJDZ
ff:¤ .	9ea+GL
ff:¤ am	fGGON=
ff:¤ im	;OgRH6
ff:¤ iva	BHaIHD
ff:¤ jusqu'au	dMKNK@
ff:¤ le	X>IMMN
ff:¤ par	=Jj<=?
ff:¤ se	eF8LIL
ff:¤ sera	9I^ECM
ff:ª .	>SaHBB
ff:º {x}	YaCJ@7
ff:à #	YOI:0W
ff:à défaut	eCZY95
ff:à faire	5ONIEa
ff:à l'ordre	aJJL^:
ff:à la	RE_.?Q
ff:à partir	ZX8F;I
ff:à régler	_H>IHM
ff:à très	:ZS[7R
ff:à votre	Q@eD=A
ff:à vous	JF6AT_
ff:è a	]9F_>G
ff:è di	;Jd37[
ff:überweisen sie	jLGG@:
first	ON"WEX
ka:after	CBoS@?
ka:already	>D>EAs
ka:amount	eD9A8U
ka:apply	C=Y+bI
ka:before	FGh2DR
ka:bill	;FK^WS
ka:born	:IRK>f
ka:by	DJEJHg
ka:can	M?AQTU
ka:cancel	c=IZ=F
ka:closed	[78;H_
ka:contract	J>Yb4H
ka:cut	p:4/VE
ka:dated	KCaN)Q
ka:day	X=PJ:U
ka:debit	NhPA=H
ka:deliver	W;S3ES
ka:discount	YAU>.U
ka:dunning	fHI9IG
ka:ends	8;OK[[
ka:form	H:??_W
ka:free	"9DGJs
ka:goeson	&FaZKO
ka:guarantee	LAEJ6d
ka:instalment	JVaK<B
ka:insurance	OAVS4S
ka:itself	D9RINU
ka:lateby	^AIK>R
ka:leave	O.Gu=D
ka:money	aNKG8W
ka:month	ERmK/I
ka:must	O4d7PI
ka:new	DIbOJG
ka:not	K6WX@Z
ka:notice	^Og2U1
ka:offer	JET8PR
ka:owed	WaEI<N
ka:paid	?>7I5z
ka:pay	d7:>A]
ka:period	S:D[SN
ka:permit	=SS8#g
ka:please	Y=@CTQ
ka:premium	6QER.q
ka:price	@OV;3e
ka:received	27VAGk
ka:refund	5KQRIa
ka:renew	'DdnK8
ka:send	J<?PT[
ka:starts	X7M]3P
ka:subscri	^KOa>;
ka:tell	=?YQMV
ka:thanks	F=AD9m
ka:trial	=AdVW:
ka:unless	S=]Z<B
ka:valid	E;M5-h
ka:visit	B>X9F]
ka:want	L<MXNM
ka:week	-FQ=Hj
ka:within	G89XTX
kaa:after lateby	WIa7?J
kaa:after money	MDYIb?
kaa:after not	ZM_^>3
kaa:after we	PW2IXV
kaa:after year	GLFIGb
kaa:after you	@S[95V
kaa:already month	:Eaa9>
kaa:already not	:BAEVa
kaa:already you	1ZGI5d
kaa:amount money	DKSE@]
kaa:amount owed	eLRNM=
kaa:amount you	L;BJAd
kaa:apply you	VIS<MP
kaa:before if	=K^GFT
kaa:before month	<G_8<O
kaa:before tell	9KS>?_
kaa:before we	eHHI>A
kaa:before year	FFDI8f
kaa:bill before	aFCL>L
kaa:bill money	1Ta:_O
kaa:bill not	:MBJJi
kaa:bill you	I@"XcP
kaa:by closed	KJKLBd
kaa:by day	@MQJI[
kaa:by from	BMXR6W
kaa:by lateby	ENEADi
kaa:by money	gG?K8I
kaa:by new	]M7K@V
kaa:by not	PLYI@M
kaa:by owed	HnYF66
kaa:by pay	:LJLDm
kaa:by we	?G;J<r
kaa:can by	1M;A^g
kaa:can cancel	1J9]YV
kaa:can not	RHaV4L
kaa:can pay	:N^MEM
kaa:can we	7N;=hN
kaa:can you	9FR6Ei
kaa:cancel before	>_[FN@
kaa:cancel contract	PM<GLe
kaa:cancel day	JLpHL-
kaa:cancel lateby	EJj=J6
kaa:cancel month	GDG4Ic
kaa:cancel not	=CU>^?
kaa:cancel notice	Y[SEG@
kaa:cancel we	eDV=K:
kaa:cancel you	aD,2F_
kaa:closed we	?E?G^M
kaa:contract cancel	aI?BJL
kaa:contract month	BGQL=a
kaa:contract renew	RJ8d@>
kaa:cut you	WLWF<I
kaa:day after	SW>IFZ
kaa:day before	1FF@:n
kaa:day from	@N@MFg
kaa:day year	?IXaD9
kaa:day you	79kCR@
kaa:debit money	bhAV;0
kaa:debit not	4Ch4a8
kaa:debit you	YaWO:=
kaa:discount you	WJ5HDa
kaa:ends dated	8KGICj
kaa:ends not	?K=[aG
kaa:ends you	,EeXFG
kaa:from by	HL>NCh
kaa:from money	@C/I;t
kaa:from we	BLcNG@
kaa:from you	lWXE)8
kaa:goeson by	INaKHG
kaa:goeson month	BWT<ES
kaa:goeson not	JMeACI
kaa:goeson year	DIFaAN
kaa:if already	hC7F[8
kaa:if apply	?KD?ZY
kaa:if not	:Ca[FF
kaa:if pay	<DG?ZU
kaa:if renew	=DZR?N
kaa:if tell	:@KAXX
kaa:if want	UKgH;?
kaa:if we	1GfT8F
kaa:if you	U?_BW>
kaa:insurance by	8MB^H[
kaa:insurance cancel	oJB6F8
kaa:insurance ends	MOV@]J
kaa:insurance premium	>MaMJW
kaa:insurance renew	5M:o8>
kaa:insurance you	LZYC?E
kaa:itself money	DNNaCB
kaa:itself you	JJ>GJf
kaa:lateby day	QARaP>
kaa:lateby month	;DY@I[
kaa:lateby trial	CEfIC<
kaa:lateby you	WGPV9F
kaa:leave not	]LZJI>
kaa:leave you	Q<QRDR
kaa:money already	8KXa@E
kaa:money before	]aKJ@?
kaa:money by	jbVC[&
kaa:money closed	kFGJF6
kaa:money day	]K=NJI
kaa:money debit	aPQ?E:
kaa:money from	VbTA;?
kaa:money if	hMDLD>
kaa:money month	ECbTCK
kaa:money new	e?Z]@)
kaa:money not	K>:ZRS
kaa:money paid	"EIKJ~
kaa:money received	1JKNMo
kaa:money refund	6C_KBX
kaa:money subscri	=LYMKN
kaa:money we	2?^LH[
kaa:money week	.X1CS[
kaa:money year	QT^P1=
kaa:money you	ag;:/?
kaa:month after	^Ra@?:
kaa:month before	17c9FU
kaa:month by	RN]:@K
kaa:month money	3<_^3H
kaa:month premium	@FHNNf
kaa:month price	@L_Q?H
kaa:month we	ALDC?h
kaa:month you	=RlBG5
kaa:must by	DJ_J;M
kaa:must new	HNpLH0
kaa:must not	GMDE6g
kaa:must paid	bM5_A9
kaa:must tell	aGa>A9
kaa:must we	aDRA[<
kaa:must you	/KYE>Z
kaa:new day	=NHNL]
kaa:new debit	A^aJJ:
kaa:new not	?MXKLQ
kaa:new premium	;I4LOp
kaa:new starts	<K=IHh
kaa:new subscri	>JHaEW
kaa:new year	[EQa:?
kaa:new you	5I[6aJ
kaa:not after	:MCFDh
kaa:not apply	MEBFAa
kaa:not before	MIdMEB
kaa:not by	TKaSI:
kaa:not can	PIYZ?F
kaa:not contract	EK<aCM
kaa:not day	eKOC:=
kaa:not debit	2CaT8T
kaa:not dunning	OI8>>]
kaa:not ends	VNVIX=
kaa:not form	BF@C[]
kaa:not goeson	CCkL.H
kaa:not if	T=ZY+E
kaa:not insurance	?IvBD+
kaa:not itself	9KcECS
kaa:not money	BCF_?V
kaa:not must	?6,;c_
kaa:not new	=JdHT=
kaa:not owed	^M?IYF
kaa:not paid	qA5B4:
kaa:not pay	<N9RLb
kaa:not premium	pLDGI2
kaa:not received	3JaC;Q
kaa:not refund	;]RaA>
kaa:not renew	+Ei@k-
kaa:not send	BL7^RV
kaa:not tell	bDZL3@
kaa:not visit	GLaD6N
kaa:not we	aEEL6R
kaa:not year	XMaF@D
kaa:not you	D,LaRN
kaa:notice month	ILd;FB
kaa:notice tell	MOaMNA
kaa:offer you	ENALGd
kaa:owed dated	XF8E2S
kaa:owed money	O>FJCY
kaa:owed not	aMXJ7G
kaa:owed year	FK9ZE]
kaa:owed you	MCAK>f
kaa:paid before	VK>JGW
kaa:paid by	XCYG3J
kaa:paid money	dHGKCE
kaa:paid thanks	@NMNOb
kaa:pay by	XBOG=S
kaa:pay debit	WX<IKK
kaa:pay from	ML>MHa
kaa:pay money	ZDWR2K
kaa:pay not	HIR@0c
kaa:pay received	DFINLa
kaa:pay we	aL<X9F
kaa:pay within	:L@LIk
kaa:period month	@LRKFV
kaa:permit debit	CDEMMa
kaa:please pay	gNFLF;
kaa:please tell	4LOHVc
kaa:please we	HK>HFe
kaa:premium money	'?VIDs
kaa:premium pay	=GILMa
kaa:premium period	GNHOOa
kaa:premium we	1BBEFp
kaa:price money	%:bK9Z
kaa:price you	YHJC@X
kaa:received thanks	:NNOOg
kaa:refund money	INGONa
kaa:renew by	BLfKL>
kaa:renew cancel	aKB>KV
kaa:renew if	NOdCM?
kaa:renew money	;LPgE:
kaa:renew month	BJ_Y@D
kaa:renew not	KNhEH<
kaa:renew we	>KPdI6
kaa:renew year	EGFMBd
kaa:renew you	)YPad3
kaa:rent by	aNHIKC
kaa:rent money	@Sa9aM
kaa:rent month	EL?b;L
kaa:send by	RM?Kf<
kaa:send you	NC%WJ_
kaa:subscri cancel	kGB;G8
kaa:subscri year	]NG]1D
kaa:subscri you	4]8]IT
kaa:tell by	EGSH=c
kaa:tell cancel	BMKh;;
kaa:tell month	CD_2BM
kaa:tell not	TL7c;N
kaa:tell you	N=NA6b
kaa:thanks you	HDKF@b
kaa:unless can	BOY:b?
kaa:unless cancel	WCT2ET
kaa:unless goeson	XKSg50
kaa:unless if	GIl?F4
kaa:unless we	MG^KV1
kaa:unless you	JEVV,[
kaa:valid by	CL>JIg
kaa:visit money	aN>NJO
kaa:visit new	FMbM=G
kaa:visit premium	=MGEWa
kaa:visit you	5GFL>l
kaa:want leave	GKW^A@
kaa:want renew	@M:JcB
kaa:want you	SHNIa<
kaa:we before	IBX75[
kaa:we by	4Jb^:J
kaa:we can	]G@7WO
kaa:we cancel	_J;Pa1
kaa:we closed	WG:F1c
kaa:we debit	SU+O8a
kaa:we dunning	eH9DW<
kaa:we ends	EMAKCf
kaa:we form	KLTI6c
kaa:we goeson	ELaC]6
kaa:we lateby	QK>K@X
kaa:we leave	_IKaI3
kaa:we money	NnH^#8
kaa:we month	EKdM=@
kaa:we must	eG?;6P
kaa:we new	JAN>Fa
kaa:we not	A>W[XG
kaa:we offer	SNXJW;
kaa:we owed	G?MH?_
kaa:we pay	VEO;aA
kaa:we received	@DG@Xa
kaa:we renew	HK9[Fe
kaa:we starts	S>iJB8
kaa:we subscri	aLPPH?
kaa:we tell	HES7F^
kaa:we thanks	>LHLJe
kaa:we week	JNfAG>
kaa:we within	CJB?cG
kaa:we year	EG_O9N
kaa:week before	BKdN9F
kaa:within day	4IUIC^
kaa:within you	LG6dBL
kaa:year after	?EQT.]
kaa:year cancel	NOdJNA
kaa:year ends	@J_JGH
kaa:year guarantee	HL:MKg
kaa:year if	DK^;KN
kaa:year money	3GTf:>
kaa:year not	U^N<BK
kaa:year premium	;K:d=T
kaa:year price	WIG@EZ
kaa:year renew	HIF?=b
kaa:year subscri	YaB<9I
kaa:year visit	DLMIaC
kaa:year you	/<WXDR
kaa:you after	HB>DAj
kaa:you already	F?J:3f
kaa:you amount	EY5WE]
kaa:you apply	OE.@][
kaa:you before	>VUGBX
kaa:you bill	+JPgIJ
kaa:you by	1@CUU^
kaa:you cancel	VQYD2J
kaa:you contract	L?Q_EF
kaa:you cut	nD8<a1
kaa:you day	]9L@>U
kaa:you debit	NkEHX>
kaa:you ends	@KUXWA
kaa:you form	BFa>a>
kaa:you free	8DYLGP
kaa:you from	fGO@5C
kaa:you goeson	1V[<bN
kaa:you guarantee	[GUP?I
kaa:you if	*Fe=YF
kaa:you instalment	7GXEUQ
kaa:you insurance	d?7]7O
kaa:you lateby	PBJ=WP
kaa:you leave	1EQhE?
kaa:you money	3:]96p
kaa:you month	'_SQBR
kaa:you must	EGrB9?
kaa:you new	CTBDGh
kaa:you not	DOfS2F
kaa:you notice	aMZJZ1
kaa:you owed	;[L=@_
kaa:you paid	DF?A]Z
kaa:you pay	[9V<9R
kaa:you permit	QE]B@I
kaa:you premium	9CQV;Y
kaa:you price	@?Z9KV
kaa:you received	b?F8ZE
kaa:you refund	CE?H=k
kaa:you renew	VCaPV8
kaa:you subscri	aKGUT@
kaa:you tell	3ArW3A
kaa:you unless	>EjF=D
kaa:you want	ME>S[M
kaa:you we	==TaBW
kaa:you week	UIUD:T
kaa:you year	CWM^(R
kb:after	KGb;<O
kb:amount	ia<>0S
kb:apply	A5F;We
kb:before	Y>LOZB
kb:bill	YO%JHe
kb:born	;F5N?~
kb:by	S>UPZJ
kb:can	S;BWk;
kb:cancel	",H~Q"
kb:closed	==B?Hx
kb:confirm	5809ea
kb:contract	0?tJ0R
kb:cut	R-K75b
kb:dated	PDJGId
kb:debit	L~F?51
kb:deliver	725DOo
kb:discount	EN52Sh
kb:dunning	SIE5FZ
kb:ends	NBuF:@
kb:form	C<J@kO
kb:free	<JH6]Y
kb:from	FQFHEd
kb:goeson	?QhODB
kb:guarantee	65~,*5
kb:if	VPL[W6
kb:instalment	cX8B3S
kb:insurance	6?u?4U
kb:itself	=kB]GD
kb:lateby	UBPcT7
kb:leave	ALdqG1
kb:money	ia8G;M
kb:month	N[gQ89
kb:must	fEU[G5
kb:new	;kU?NI
kb:not	O@IfFJ
kb:notice	1>1}BV
kb:offer	"F"1<~
kb:owed	cO:@UG
kb:paid	V;MA4h
kb:pay	~M3=3Q
kb:period	G>WJ;a
kb:permit	1=tGDI
kb:please	lBGAn#
kb:premium	oa*8.K
kb:price	JGG/:l
kb:received	;A3PMs
kb:refund	"1O6J~
kb:renew	/OT}&@
kb:rent	WEq?B9
kb:send	/>6Gr]
kb:starts	=>F<Qi
kb:subscri	ALeZ6F
kb:tell	/BGo[K
kb:thanks	Q@3Y8b
kb:trial	.C]<K[
kb:unless	KcJy7"
kb:valid	1?t<4K
kb:visit	H956ca
kb:want	O@_r?(
kb:we	WN=MHZ
kb:within	X7CJMR
kb:year	ILhNZ8
kb:you	IFgFNP
kbb:after we	4c][9<
kbb:after you	B[N;:Y
kbb:already month	AfCIL@
kbb:already not	ELA<aJ
kbb:already paid	:I>JGh
kbb:already period	JLENMc
kbb:already you	W<-N2c
kbb:amount before	bV:>1D
kbb:amount by	hA.4,P
kbb:amount debit	8iLMII
kbb:amount from	_=aMD>
kbb:amount if	JcJKJ?
kbb:amount instalment	;EILKf
kbb:amount lateby	_BI7=M
kbb:amount must	gK?F?@
kbb:amount not	l30;1J
kbb:amount owed	e>2D0I
kbb:amount paid	bLFMHC
kbb:amount pay	Y@rG75
kbb:amount received	<AJLLh
kbb:amount we	GLTH9[
kbb:amount you	Ce*62]
kbb:apply before	;K@IXX
kbb:apply by	DEU;aL
kbb:apply dated	ENINKb
kbb:apply form	_NQL:K
kbb:apply from	Y:1LGk
kbb:apply renew	:Mf=NC
kbb:apply tell	XLZ8^<
kbb:apply we	=JV@Q[
kbb:apply you	[>.ZA_
kbb:before amount	SaMNN;
kbb:before by	cGO>7I
kbb:before can	OL8=WS
kbb:before debit	>]DKFO
kbb:before ends	PA?W;]
kbb:before if	aGO:>V
kbb:before lateby	MHS:MW
kbb:before money	KZ;dB?
kbb:before month	]@WI?F
kbb:before new	YTHX8K
kbb:before not	;Ye?@B
kbb:before we	TZ5YDG
kbb:before year	XAU<Z;
kbb:before you	wILJM*
kbb:bill amount	aVKMN>
kbb:bill by	MD1VTT
kbb:bill dated	IGLIFa
kbb:bill debit	Mm=FA7
kbb:bill ends	I=6IEe
kbb:bill from	BLBNKi
kbb:bill if	a_BE=*
kbb:bill money	aB3?@Q
kbb:bill not	TJ6IE]
kbb:bill owed	BHDI2i
kbb:bill pay	FCDH>a
kbb:bill period	,CMEX[
kbb:bill we	aY?IW<
kbb:bill year	M95e_G
kbb:bill you	UT0[CQ
kbb:born before	KOINFa
kbb:born by	KN?_HM
kbb:born dated	IMFMJc
kbb:by after	GL3FaU
kbb:by already	E?]RHL
kbb:by amount	o0JGG9
kbb:by before	VK>Ei1
kbb:by contract	]N>MLV
kbb:by dated	kKgKH'
kbb:by day	DC4=Sg
kbb:by debit	==AKIj
kbb:by ends	GENc/K
kbb:by from	;HZJ8V
kbb:by if	EL>XDa
kbb:by lateby	PCVJ2Q
kbb:by owed	2_TI?Q
kbb:by pay	[C3>2Y
kbb:by permit	=NaJ;M
kbb:by renew	KO?aKK
kbb:by tell	UL:STF
kbb:by we	=<I;Oe
kbb:by year	aLaA@?
kbb:by you	eLF6T>
kbb:can after	9HUK<Y
kbb:can before	YHWON>
kbb:can bill	DIDJJa
kbb:can by	NATHk0
kbb:can cancel	1FAak&
kbb:can ends	6J6iSQ
kbb:can from	N<VWRE
kbb:can lateby	:Jl@EG
kbb:can leave	aJ=g+K
kbb:can money	:BXHU_
kbb:can not	FB@<Mf
kbb:can paid	yJ1KB*
kbb:can pay	~G1@;(
kbb:can please	5M@HaQ
kbb:can send	/HW?bA
kbb:can tell	TIIJa@
kbb:can trial	FM8M>l
kbb:can we	_BVH?L
kbb:can you	n<aLJ-
kbb:cancel before	.C:m*J
kbb:cancel by	"?"~a/
kbb:cancel can	AIOaQ3
kbb:cancel contract	QIh8B;
kbb:cancel ends	9?.NjH
kbb:cancel free	@J92t*
kbb:cancel from	JKQaG;
kbb:cancel lateby	;I<l><
kbb:cancel money	7MNJEj
kbb:cancel month	EXZ9@T
kbb:cancel must	;K4l5K
kbb:cancel not	.<5FtG
kbb:cancel renew	KN_HE@
kbb:cancel tell	EM@o1;
kbb:cancel we	XPaa31
kbb:cancel you	k><g46
kbb:closed after	EMlMH5
kbb:closed amount	4IIMJm
kbb:closed by	SAB2ZT
kbb:closed day	SA9FJX
kbb:closed from	SF+E[T
kbb:closed you	VHOI?R
kbb:confirm money	=MMNLe
kbb:confirm we	JKBFEi
kbb:confirm you	N?6D^Q
kbb:contract by	&DDaVT
kbb:contract can	;IIR:^
kbb:contract cancel	>FaA>N
kbb:contract closed	DKiF<9
kbb:contract ends	0BY4@Y
kbb:contract form	RAIC;Z
kbb:contract goeson	KJ[>IM
kbb:contract if	dBm3C3
kbb:contract money	:K@iR9
kbb:contract month	;FaRFJ
kbb:contract pay	aJ>:@O
kbb:contract period	LMcKM>
kbb:contract rent	;HbE<O
kbb:contract starts	F?(@<{
kbb:contract we	4LGaVW
kbb:contract year	GG|CB%
kbb:contract you	MBqH:7
kbb:cut by	VGYB<M
kbb:cut you	eB.C<R
kbb:dated amount	:[EEDb
kbb:dated apply	@NGNLd
kbb:dated bill	2MKNLo
kbb:dated born	HIDLIl
kbb:dated by	bMRG9E
kbb:dated cancel	?J8<<q
kbb:dated debit	UU?J=K
kbb:dated ends	E?gC?@
kbb:dated insurance	IM=KKe
kbb:dated lateby	l9Da84
kbb:dated new	/@lG=H
kbb:dated notice	FMCKJi
kbb:dated owed	k@7DO3
kbb:dated pay	Y=CIDO
kbb:dated premium	WFCJ<S
kbb:dated refund	8I@Kh?
kbb:dated send	DMDNGh
kbb:dated starts	IM?NLg
kbb:dated tell	7HUQBT
kbb:dated trial	MOFOIa
kbb:dated visit	AKBMbF
kbb:dated we	^K;MFJ
kbb:dated you	6RYaJI
kbb:day after	O^UH?B
kbb:day before	Z[W:4B
kbb:day by	aBO?Q?
kbb:day ends	,CXH?W
kbb:day from	9H2IW^
kbb:day if	=DOJ;[
kbb:day not	4G6]aC
kbb:day pay	XFBB<N
kbb:day we	/CNBXX
kbb:day you	:BMAdL
kbb:debit before	5T7I4l
kbb:debit by	H-J/Q^
kbb:debit dated	aEbLH;
kbb:debit ends	R-lD>:
kbb:debit from	9NNIEd
kbb:debit if	>[@Z7a
kbb:debit insurance	HJALMf
kbb:debit leave	48kG>@
kbb:debit money	Zc2a<'
kbb:debit must	HGaE>K
kbb:debit new	7p4H@7
kbb:debit not	?:LAWZ
kbb:debit paid	_MVNL@
kbb:debit pay	[]3<5G
kbb:debit period	GJ:KLh
kbb:debit please	jKKIH:
kbb:debit valid	CDuFA.
kbb:debit we	M]WY6I
kbb:debit year	bX:^>9
kbb:debit you	ApJ6[9
kbb:deliver by	7DE>Ih
kbb:deliver you	>E1XaM
kbb:discount by	?KAIDd
kbb:discount you	/bDHQW
kbb:dunning by	QGX8DS
kbb:dunning tell	3JYIVU
kbb:ends amount	j?<IF<
kbb:ends by	,JRTVX
kbb:ends contract	4@Zb<6
kbb:ends dated	"@rA<@
kbb:ends day	PDaaA9
kbb:ends from	8DYJDR
kbb:ends if	aFJT=Q
kbb:ends insurance	KMsMM-
kbb:ends money	L;ENGa
kbb:ends not	[G4C@b
kbb:ends pay	^e6LI<
kbb:ends valid	BGNG=Y
kbb:ends we	;@SV5b
kbb:ends year	=B[[?F
kbb:ends you	cPG]EA
kbb:form before	-E[;WL
kbb:form by	6A*YeM
kbb:form dated	DL?LEg
kbb:form ends	aJAJHS
kbb:form if	AXiEI3
kbb:form money	zCRE%.
kbb:form month	DFhFE=
kbb:form not	PL2@aZ
kbb:form owed	]NHKe2
kbb:form pay	1G=M[i
kbb:form send	?LX?TN
kbb:form we	aHaM7I
kbb:form you	";r1i(
kbb:free by	J=,QbR
kbb:free cancel	?C.+cR
kbb:free deliver	JM9NEh
kbb:free ends	IM@NJb
kbb:free if	;M:ERY
kbb:free month	hRBD?A
kbb:free you	VOe?.A
kbb:from already	0>RLaH
kbb:from by	E?IaMS
kbb:from ends	=K_IKJ
kbb:from lateby	<KaK[7
kbb:from money	"dNH9a
kbb:from not	6dM_Y2
kbb:from we	[:a5FF
kbb:from you	lX<QN5
kbb:goeson amount	aTCJMC
kbb:goeson by	DBr>+E
kbb:goeson closed	DOKOJb
kbb:goeson ends	@AQEAW
kbb:goeson from	7GZIVK
kbb:goeson money	Uk9JH4
kbb:goeson month	8b[O<<
kbb:goeson we	VJNd=9
kbb:goeson year	UFU=^D
kbb:goeson you	H2aWg.
kbb:guarantee by	%:s0'B
kbb:guarantee ends	GJfMK=
kbb:guarantee you	9OkDS8
kbb:if already	YZ/?5Y
kbb:if amount	pK>G@3
kbb:if before	X@2@JV
kbb:if by	Z:6QVH
kbb:if can	hCQAV1
kbb:if cut	FMBKHc
kbb:if debit	Ue7@:4
kbb:if discount	<e=MIH
kbb:if ends	7IcG^>
kbb:if form	6?aEFR
kbb:if from	;aFG=O
kbb:if lateby	@Pc;9D
kbb:if leave	DIFa>Y
kbb:if money	s[34/2
kbb:if not	G<VfU8
kbb:if owed	YA=I?P
kbb:if paid	fF<F;D
kbb:if pay	G8D>bU
kbb:if received	gJ>XT3
kbb:if renew	,[>M)i
kbb:if starts	=6^G9M
kbb:if tell	<A>OaN
kbb:if visit	9KCM_N
kbb:if want	*MnGQ2
kbb:if we	aDXOL;
kbb:if year	1BUc5I
kbb:if you	8PC]aL
kbb:instalment bill	:fBNLA
kbb:instalment by	W@U=PD
kbb:instalment ends	5aHKDS
kbb:instalment money	w75JF@
kbb:instalment not	SCGD<_
kbb:instalment owed	GQ@I8]
kbb:instalment premium	ALNONb
kbb:instalment you	S?hC>B
kbb:insurance by	KDe6V=
kbb:insurance cancel	XFeW9-
kbb:insurance dated	=I?IDg
kbb:insurance ends	3Gr@@<
kbb:insurance from	J@aE;I
kbb:insurance if	g7.I:a
kbb:insurance leave	6D_4:N
kbb:insurance must	5N>?:n
kbb:insurance not	YFR=Z@
kbb:insurance paid	TL:GAY
kbb:insurance pay	7LIMJk
kbb:insurance period	AHhCG?
kbb:insurance permit	IN:OMh
kbb:insurance renew	;4=U7l
kbb:insurance starts	@G:G=k
kbb:insurance tell	9JaK:H
kbb:insurance year	hVSB@8
kbb:insurance you	?DcO0G
kbb:itself from	4_BIZP
kbb:itself lateby	>I;<l5
kbb:itself renew	(FAj>M
kbb:itself we	?U>BCY
kbb:itself you	=?;W?i
kbb:lateby bill	4AGFHp
kbb:lateby by	aO^/D>
kbb:lateby cancel	4D2p76
kbb:lateby dated	fBREh"
kbb:lateby day	C/[ZYC
kbb:lateby debit	3J8>Ua
kbb:lateby instalment	=X;JBb
kbb:lateby money	YhAJI+
kbb:lateby month	*a[Q6U
kbb:lateby owed	8j>MA@
kbb:lateby pay	a0079P
kbb:lateby premium	[_9LG?
kbb:lateby send	^I?Z=N
kbb:lateby visit	;GYHNQ
kbb:lateby we	8XG7aO
kbb:lateby week	OEPXV?
kbb:lateby year	]ESBT<
kbb:lateby you	GLXW&L
kbb:leave after	<GOGCY
kbb:leave by	>R[]EB
kbb:leave closed	BLjLH4
kbb:leave ends	UKYQX/
kbb:leave from	TH)G[c
kbb:leave starts	=JaKDP
kbb:leave tell	EMNm/D
kbb:leave we	H;-aLZ
kbb:leave you	ih2S.0
kbb:money after	RbDNL;
kbb:money already	ScEJG?
kbb:money before	ZWA;1N
kbb:money bill	gS?MJ7
kbb:money by	gFGA;L
kbb:money can	oEUH9/
kbb:money dated	]G:MLU
kbb:money debit	-aEH3^
kbb:money dunning	PLGN?[
kbb:money ends	ddLFA+
kbb:money form	HFCMAa
kbb:money from	XX%J?J
kbb:money if	LY-bRD
kbb:money instalment	PhTKH4
kbb:money itself	8aFMIQ
kbb:money lateby	j?336E
kbb:money month	HeK?:K
kbb:money must	zC:K-1
kbb:money new	C;;bEV
kbb:money not	u;((2@
kbb:money owed	a;>IRL
kbb:money paid	6LWIGe
kbb:money pay	@U?GAe
kbb:money please	kG>D2E
kbb:money price	GCBM?b
kbb:money received	I8=C9c
kbb:money refund	V@^Ee1
kbb:money send	RC@G2b
kbb:money starts	i6FNM;
kbb:money subscri	bY=LJ:
kbb:money tell	L[GI@P
kbb:money want	c@DJ?F
kbb:money we	aFJ>@Q
kbb:money week	aV9XI>
kbb:money within	ALCMCc
kbb:money year	=aTD9M
kbb:money you	PO,N'c
kbb:month amount	V>AHIS
kbb:month before	0LcYG,
kbb:month by	RCa75K
kbb:month debit	E_=EIL
kbb:month ends	S4dA:A
kbb:month free	BK?M@g
kbb:month from	<TK:2a
kbb:month if	X:PXLE
kbb:month instalment	DHKMNa
kbb:month lateby	U6f@F>
kbb:month leave	Y<iJJ4
kbb:month money	IQ+EE]
kbb:month not	2XXDa@
kbb:month notice	7HNWZI
kbb:month owed	2=?J]e
kbb:month pay	@H?IAe
kbb:month premium	WS9KHP
kbb:month rent	_a>MG1
kbb:month starts	WYPB=G
kbb:month we	a_c542
kbb:month you	JVPaK?
kbb:must apply	9MWHZM
kbb:must before	f@a.=@
kbb:must by	K=SaW=
kbb:must cancel	=NSPXK
kbb:must dunning	NK6EcM
kbb:must ends	-FCV+k
kbb:must form	/M[bU1
kbb:must from	JKMX6S
kbb:must lateby	WV2NU=
kbb:must money	~B<>;#
kbb:must month	>M6f<T
kbb:must not	"dN.Rf
kbb:must paid	mJ9KC<
kbb:must pay	bA7:-O
kbb:must please	JNeD2K
kbb:must received	]F7HZB
kbb:must refund	sI2D48
kbb:must send	ZK6BKU
kbb:must tell	4II^NT
kbb:must we	X?MaF?
kbb:must you	S:VBYE
kbb:new amount	0_@IGX
kbb:new bill	R]R?1D
kbb:new by	D7[2MQ
kbb:new can	3D_@2^
kbb:new closed	MKBNDb
kbb:new day	ZW1F4Q
kbb:new debit	>g3;WA
kbb:new deliver	=HUK>a
kbb:new ends	[0V@9J
kbb:new from	HC?KBe
kbb:new if	KVU=,X
kbb:new instalment	V_*F;L
kbb:new lateby	KFg>S2
kbb:new money	JZ8Z7L
kbb:new month	d@VLH=
kbb:new owed	0Pa;YH
kbb:new pay	cF/DOG
kbb:new permit	7DnG4A
kbb:new premium	7l@LL9
kbb:new price	AVAD8a
kbb:new renew	LYUAX<
kbb:new rent	KV@E4a
kbb:new starts	8CfI6I
kbb:new subscri	6iCY=@
kbb:new trial	8=gDQ3
kbb:new visit	698GgN
kbb:new we	9X8E6h
kbb:new year	3V5cYH
kbb:new you	?cQaLC
kbb:not after	RAX?1M
kbb:not already	ZJ7aU;
kbb:not amount	iLEJF;
kbb:not apply	;X@Q=a
kbb:not before	K>QNJS
kbb:not bill	[H<KKM
kbb:not by	i:DUO7
kbb:not can	KD9I]W
kbb:not cancel	9:eL*Q
kbb:not closed	7EeE<I
kbb:not contract	@LWYIG
kbb:not cut	[=Q@@T
kbb:not day	5GJ?U_
kbb:not from	IUJ81]
kbb:not goeson	UUW^P/
kbb:not if	E:FTZT
kbb:not insurance	kJUEB1
kbb:not lateby	W>:]>T
kbb:not money	9e5O6_
kbb:not month	MIM^;J
kbb:not must	"??QLt
kbb:not new	6CeZ0H
kbb:not paid	{AY31+
kbb:not pay	XNT49O
kbb:not please	EL<a=a
kbb:not premium	PH8C?_
kbb:not price	WH9D]F
kbb:not renew	-Si^29
kbb:not send	@L:?X_
kbb:not subscri	cT=]E:
kbb:not tell	"DKcj2
kbb:not valid	9I]G?N
kbb:not visit	2J:FKl
kbb:not want	"U'~"b
kbb:not we	dYKNS1
kbb:not week	:aVFY>
kbb:not year	7I1C^c
kbb:not you	6LUkj0
kbb:notice by	>L<p64
kbb:notice dated	BKBBHm
kbb:notice must	+MJ^f2
kbb:notice rent	3N]FKa
kbb:notice tell	7MQY?c
kbb:notice you	JEa65R
kbb:offer by	2B28Zd
kbb:offer ends	;A<DAk
kbb:offer from	M_?NIH
kbb:offer valid	>I%?:z
kbb:offer you	DMHL?a
kbb:owed after	PMCH>V
kbb:owed amount	rM:@63
kbb:owed before	FFaC/V
kbb:owed by	_TXGE=
kbb:owed dated	jR7FG?
kbb:owed debit	XKaMG<
kbb:owed ends	MaYE=?
kbb:owed from	Z=;H8V
kbb:owed if	VBGB7^
kbb:owed instalment	[V<LBH
kbb:owed lateby	CKCLCd
kbb:owed leave	9QFGE_
kbb:owed money	[D<B9U
kbb:owed new	[hEOJ1
kbb:owed not	DHY@;_
kbb:owed paid	>NIONc
kbb:owed pay	]QAF?J
kbb:owed received	>=DNKl
kbb:owed refund	8EIK>m
kbb:owed renew	>FUDBR
kbb:owed we	[hSAZ+
kbb:owed you	KV5@WT
kbb:paid after	WJ:IFQ
kbb:paid before	oD4>4=
kbb:paid by	cEFA7N
kbb:paid debit	:7@MFo
kbb:paid ends	5L7NJt
kbb:paid money	DC=LCe
kbb:paid not	fIPJI<
kbb:paid owed	5DILGl
kbb:paid pay	7HJNKj
kbb:paid thanks	ANLONa
kbb:paid we	KLCJ;_
kbb:paid within	xLBLC'
kbb:paid you	GPK=5d
kbb:pay after	@GaNIX
kbb:pay amount	aQ??:N
kbb:pay before	e@+8%T
kbb:pay bill	aLIF@G
kbb:pay by	sB=@2L
kbb:pay dated	F<;HEa
kbb:pay day	lA?J@;
kbb:pay debit	5t9HC3
kbb:pay ends	:3TH@f
kbb:pay form	vFUGU%
kbb:pay from	I[9KDW
kbb:pay if	aS[:9<
kbb:pay instalment	|CILK"
kbb:pay insurance	1HgLTL
kbb:pay lateby	Z;,.NT
kbb:pay leave	HXeKF;
kbb:pay month	CAKNMa
kbb:pay must	g?8.+M
kbb:pay not	^=)3)a
kbb:pay owed	WN;F1S
kbb:pay period	DK;JKk
kbb:pay received	)AIJG|
kbb:pay refund	ANNONa
kbb:pay rent	bK:GAJ
kbb:pay starts	Bf8LTE
kbb:pay subscri	aU9@@C
kbb:pay tell	cM?7TG
kbb:pay we	o3*4,G
kbb:pay year	TB?D;[
kbb:pay you	VG#68j
kbb:period already	^I-IFM
kbb:period bill	<I5JDx
kbb:period by	T?QM7R
kbb:period if	WP]U59
kbb:period insurance	9CkGE>
kbb:period money	D=AFJf
kbb:period month	>HNIaJ
kbb:period owed	bJLMHC
kbb:period starts	9G<CAr
kbb:period we	EKGK>f
kbb:permit by	ACa>_<
kbb:permit cancel	INaJLD
kbb:permit dated	FM?KAd
kbb:permit ends	3AWP.W
kbb:permit from	?GVIYH
kbb:permit must	>LjE5=
kbb:permit not	IJa<X<
kbb:permit owed	4GjG0Q
kbb:permit period	<KVJJT
kbb:permit premium	aF7GFL
kbb:permit valid	HIhHB:
kbb:permit year	;IPXAQ
kbb:permit you	9Bp@@?
kbb:please bill	CY;C;e
kbb:please by	P?FXf"
kbb:please form	BI=AhA
kbb:please lateby	_MWG<>
kbb:please money	sC=E66
kbb:please not	5Gb>M]
kbb:please owed	LLKL?]
kbb:please pay	~GDG5%
kbb:please send	cG/Ra,
kbb:please tell	/WH.aT
kbb:please visit	GKVF7a
kbb:please you	K7H1n@
kbb:premium before	[LFA@Q
kbb:premium by	S=:7Ea
kbb:premium debit	JZ@JFK
kbb:premium from	J>>D@i
kbb:premium if	4gDIBG
kbb:premium insurance	EZ?LIW
kbb:premium money	^_)@@G
kbb:premium month	aHBKJD
kbb:premium must	hJ=I6@
kbb:premium new	[e<KF?
kbb:premium owed	N7@C-b
kbb:premium paid	dNFMJ:
kbb:premium period	F@UGBY
kbb:premium received	aK7IFH
kbb:premium tell	ALNONb
kbb:premium we	RVAH?S
kbb:premium year	]M8GEL
kbb:premium you	VWGG@K
kbb:price by	C8G5Hc
kbb:price from	HG<aHW
kbb:price guarantee	AGa??K
kbb:price if	Y;,;7g
kbb:price money	>aIB6_
kbb:price new	<FCLDg
kbb:price owed	f@;M9C
kbb:price paid	bOKNBA
kbb:price you	LAI>:a
kbb:received after	TE>IGQ
kbb:received before	NI-[3Y
kbb:received by	aCDGX>
kbb:received ends	3aHJHY
kbb:received from	+]^H]C
kbb:received money	<?FBBm
kbb:received not	dG=T4I
kbb:received owed	BM<LHj
kbb:received premium	+BLJJv
kbb:received tell	OJ?A@a
kbb:received thanks	jKKMK9
kbb:received we	YI1_Y4
kbb:received you	D95U<m
kbb:refund amount	ZBFG>P
kbb:refund bill	8OQNE[
kbb:refund by	ZK=I8S
kbb:refund debit	UF3LIW
kbb:refund money	17VA@n
kbb:refund you	";LI>w
kbb:renew before	5HaHJJ
kbb:renew by	?=Za+I
kbb:renew contract	AHMLDa
kbb:renew dated	9Ca9DF
kbb:renew from	TDBa;K
kbb:renew if	a_P<F>
kbb:renew itself	3OFY8^
kbb:renew money	EJHeF;
kbb:renew month	PBNhA=
kbb:renew not	:G7g>Z
kbb:renew please	QN@YNH
kbb:renew tell	HKD_9X
kbb:renew unless	AHSaA4
kbb:renew we	VB@^X9
kbb:renew year	E^Ig>/
kbb:renew you	:HYiM6
kbb:rent before	HDa=<L
kbb:rent by	8Ch0TE
kbb:rent ends	I7YD;P
kbb:rent free	>HZMIS
kbb:rent goeson	HLnJH2
kbb:rent if	SNQ]8H
kbb:rent money	baEI@9
kbb:rent month	5?W>aN
kbb:rent must	JM=ACc
kbb:rent not	^C8[5H
kbb:rent owed	e@3IJG
kbb:rent pay	g>7J:D
kbb:rent period	aKYLK@
kbb:rent starts	HEDC<f
kbb:rent we	6Z4J@k
kbb:rent year	(YmHE<
kbb:rent you	Y>hV/4
kbb:send before	BFM=VR
kbb:send by	EC5ElF
kbb:send ends	IKCKGa
kbb:send form	;GZOXH
kbb:send lateby	KJ>aNN
kbb:send money	aT?H*P
kbb:send owed	3ABKZd
kbb:send pay	cHIJ=F
kbb:send we	KA]Pb,
kbb:send year	RL9IH_
kbb:send you	CM'9d[
kbb:starts amount	=KNOOc
kbb:starts by	KCeD1E
kbb:starts dated	?GGJCd
kbb:starts ends	<GtIG*
kbb:starts from	8FdD<D
kbb:starts you	3EPH:a
kbb:subscri before	7G>@Tc
kbb:subscri by	K6UVFI
kbb:subscri cancel	:>Y[:P
kbb:subscri dated	>I;FIm
kbb:subscri goeson	[EaR@7
kbb:subscri if	L>GT=]
kbb:subscri insurance	KMbLN@
kbb:subscri lateby	2BKfCV
kbb:subscri leave	3=H>Ta
kbb:subscri money	afPWA*
kbb:subscri month	I;]ZAA
kbb:subscri not	^?Gb+?
kbb:subscri owed	JaMH>J
kbb:subscri paid	cEaHL6
kbb:subscri renew	+VESNY
kbb:subscri valid	DLaKGD
kbb:subscri want	RM9bF:
kbb:subscri we	SH=>RU
kbb:subscri year	8GTJYL
kbb:subscri you	Q8[Na>
kbb:tell already	?GRNGZ
kbb:tell before	C=;_SK
kbb:tell by	(ALaaI
kbb:tell can	_NA@a;
kbb:tell cancel	ELRUN?
kbb:tell contract	9L/H>w
kbb:tell dated	;K8E=r
kbb:tell ends	fFOF;8
kbb:tell from	Q>L[a:
kbb:tell if	;:6Z0n
kbb:tell lateby	0AT_ID
kbb:tell must	+J2nPC
kbb:tell not	(DFeF]
kbb:tell notice	:N9i8H
kbb:tell pay	nGHBJ9
kbb:tell permit	>K3ZFc
kbb:tell send	WHa>3O
kbb:tell we	-JBid/
kbb:tell year	BB_JY@
kbb:tell you	><LKYW
kbb:thanks money	dNOOO=
kbb:thanks you	WA5IA[
kbb:trial by	;IaBIJ
kbb:trial from	KN;NBi
kbb:trial owed	AHaK[2
kbb:trial premium	BEkLH7
kbb:unless cancel	IXH_A>
kbb:unless if	HLBaGH
kbb:unless we	TZCC_8
kbb:unless you	VJ5i:;
kbb:valid already	CLcNK?
kbb:valid by	EC]89R
kbb:valid from	SCRF>Q
kbb:valid month	GJgMC>
kbb:valid you	PJjIA8
kbb:visit before	WL6F6b
kbb:visit by	XAE6XL
kbb:visit ends	@MHNJ_
kbb:visit from	FLMM@c
kbb:visit if	NG;FYO
kbb:visit lateby	?L?@_O
kbb:visit pay	qIBAG/
kbb:visit premium	cIBHBJ
kbb:visit we	6JYGI_
kbb:visit you	PR,<Q[
kbb:want by	WBD<h4
kbb:want goeson	;DhO57
kbb:want if	TI<Bk1
kbb:want leave	.T@oE>
kbb:want money	eEFI=C
kbb:want must	7Mk<M9
kbb:want not	0X0p3P
kbb:want pay	oK>F<2
kbb:want renew	MLMf7D
kbb:want tell	/FUZOH
kbb:want we	]BMg/6
kbb:want you	L@_]L)
kbb:we after	e?DC.N
kbb:we already	a^:E=H
kbb:we amount	SY2;;U
kbb:we before	OA1SaG
kbb:we bill	JX>H@V
kbb:we can	UFW;NG
kbb:we cancel	l4V+7C
kbb:we closed	NH3IU[
kbb:we confirm	VCSG9S
kbb:we contract	6?nF8?
kbb:we cut	RK5MBa
kbb:we dated	VKAL>V
kbb:we day	aZ@JGC
kbb:we debit	^fGKC(
kbb:we deliver	BKCabF
kbb:we ends	l3F:/M
kbb:we form	/GTG^L
kbb:we free	EKFN@i
kbb:we from	UY,?6X
kbb:we goeson	4e]T]0
kbb:we if	ThL:;E
kbb:we instalment	U?eMG=
kbb:we insurance	7K5J^e
kbb:we lateby	NTUT@H
kbb:we leave	Y3?/2f
kbb:we money	RWID8L
kbb:we month	L?S<._
kbb:we must	fKFnO%
kbb:we new	hD@O/K
kbb:we not	9/cPMW
kbb:we notice	7MXc9L
kbb:we offer	LNCOId
kbb:we owed	JX>MGV
kbb:we pay	"1AAC~
kbb:we permit	>KDIU[
kbb:we please	x?EM@+
kbb:we refund	1<]CD]
kbb:we renew	MAFn3D
kbb:we rent	7HZC@S
kbb:we send	*FE7:~
kbb:we starts	K>0H_S
kbb:we subscri	.ATW]H
kbb:we tell	-GQaCa
kbb:we visit	h@MDN?
kbb:we want	RLND7U
kbb:we week	WH>I>Z
kbb:we within	jKCF;D
kbb:we year	X@YB7G
kbb:week before	^Ih716
kbb:week by	UF4@P^
kbb:week ends	8KKKCb
kbb:week starts	:FQHSW
kbb:week you	ib9C;7
kbb:within by	KH@GaO
kbb:within day	OGUG=P
kbb:within we	bL@NKF
kbb:within week	_K;E4P
kbb:year before	==/TaS
kbb:year by	R:a+Y=
kbb:year debit	NbALFA
kbb:year ends	J@iC?E
kbb:year from	M:XB?V
kbb:year goeson	GVbIL9
kbb:year guarantee	=EmHX3
kbb:year if	09N_6b
kbb:year instalment	]J=KDQ
kbb:year insurance	=S@HAc
kbb:year leave	<CUA6]
kbb:year money	ii<S/*
kbb:year new	TCNJc5
kbb:year not	@NT]CG
kbb:year owed	aDTGU5
kbb:year paid	IMcLJC
kbb:year pay	ALLONa
kbb:year premium	]S:HCN
kbb:year price	ZY]IG7
kbb:year rent	8_?JDP
kbb:year subscri	YXVPg(
kbb:year tell	IG/U@f
kbb:year unless	KM7gCD
kbb:year visit	CI<LYR
kbb:year we	Z]&7ZF
kbb:year you	6AegD@
kbb:you after	L/hB5N
kbb:you already	Q::?Ra
kbb:you amount	cNj773
kbb:you apply	5AQ?^X
kbb:you before	SEK:bD
kbb:you bill	hM5NQA
kbb:you born	NMYJ<O
kbb:you by	L>WLUN
kbb:you can	9>BcYT
kbb:you cancel	:?5}<D
kbb:you closed	OADU.^
kbb:you confirm	<EOHNY
kbb:you contract	Q=]W)I
kbb:you cut	V>MDSN
kbb:you dated	S=b:ND
kbb:you day	FNJ9TW
kbb:you debit	J_XR7D
kbb:you deliver	7A_:?W
kbb:you discount	E@_F9O
kbb:you ends	U8n@H6
kbb:you form	CVa-NL
kbb:you free	TPm6@8
kbb:you from	[[0@=Z
kbb:you goeson	CLg2FH
kbb:you guarantee	35O>9b
kbb:you if	CVGA"k
kbb:you instalment	TYZ@6G
kbb:you insurance	Q7bD,P
kbb:you itself	#NO;aZ
kbb:you lateby	USZOJ<
kbb:you leave	IJgW7?
kbb:you money	>W?=Bl
kbb:you month	?F[JTM
kbb:you must	T[SLf'
kbb:you new	Gg'BhE
kbb:you not	(JYaHQ
kbb:you notice	+I=oT;
kbb:you offer	?X,C?h
kbb:you owed	MKJ?A]
kbb:you paid	)CHF0{
kbb:you pay	rFO>/?
kbb:you period	@>g_6D
kbb:you permit	6HnFU:
kbb:you please	O=NIc>
kbb:you premium	ajG:1:
kbb:you price	]<a61I
kbb:you refund	0>H5+v
kbb:you renew	H@8cDZ
kbb:you rent	b,Z=8I
kbb:you send	>H'M]^
kbb:you starts	/K"AYg
kbb:you tell	KPE_[<
kbb:you trial	X>lB81
kbb:you valid	:GdNI@
kbb:you visit	WL56VT
kbb:you want	W=^YW"
kbb:you we	0DcPXI
kbb:you week	a?V>LA
kbb:you within	<EU@3i
kbb:you year	KNj@M=
kf:after	[Kcp/'
kf:apply	5@YQOW
kf:before	FU^:UI
kf:bill	VQ6LB]
kf:born	SCJI?a
kf:can	VJV=g9
kf:cancel	PT]E|"
kf:closed	V=>RLY
kf:confirm	BMNZ+]
kf:contract	HW1W(o
kf:cut	dFD04a
kf:day	DGaJRH
kf:debit	9kZQED
kf:deliver	IGE.aW
kf:discount	WR7>I^
kf:dunning	}8>,2C
kf:form	AEP>XY
kf:free	F0HFiK
kf:from	6FaWGR
kf:goeson	<PeeA<
kf:guarantee	^UaFL4
kf:if	^M[HZ5
kf:instalment	QDHM@^
kf:insurance	Iad<*K
kf:itself	>]a>DK
kf:month	KInY+>
kf:must	:KTNaL
kf:new	=Fga7M
kf:not	GOgMEG
kf:notice	4SkI=A
kf:offer	@:?RGh
kf:owed	RC%S>r
kf:paid	M6:BAn
kf:pay	^Y;EDS
kf:permit	W;W>UI
kf:please	Q<N;WW
kf:received	F;K=Ta
kf:refund	'JOXNg
kf:renew	+EwPM<
kf:send	SXI:HT
kf:starts	aDVI>L
kf:subscri	BGHh7V
kf:tell	7MSJ[U
kf:thanks	SL+DTX
kf:trial	T?Y@FO
kf:unless	S.aYJ9
kf:valid	A=LFGe
kf:visit	FMJ>VW
kf:want	L^fA5A
kf:week	.NaK<X
kf:year	ARSa?O
kf:you	;RVJN[
kk: {D} 	E;K:Hp
kk: {D} after	27H<7n
kk: {D} already	<H<HVV
kk: {D} amount	-FDIEt
kk: {D} before	8F6KQ^
kk: {D} by	V9E=XO
kk: {D} cancel	HMFLIa
kk: {D} closed	W;.@SV
kk: {D} day	C=B@*k
kk: {D} ends	EGSF>]
kk: {D} from	F6":An
kk: {D} goeson	VG=G9[
kk: {D} if	QF5F:c
kk: {D} if you	]AF;QE
kk: {D} insurance	<EQG?Z
kk: {D} lateby	UE8C2a
kk: {D} lateby trial	CEfIC<
kk: {D} money	iGS=1=
kk: {D} money closed	hFLLG8
kk: {D} money from	8IJNBl
kk: {D} money owed	fAHKK=
kk: {D} money paid	"IKLM~
kk: {D} money we	>MFOIi
kk: {D} money you	:cBHFF
kk: {D} month	a>3G@V
kk: {D} new	DJ@MEg
kk: {D} not	R@"6%n
kk: {D} paid	+JAJFw
kk: {D} pay	FG@GBc
kk: {D} permit	780B;r
kk: {D} premium	0B]D<W
kk: {D} tell	DIDG>e
kk: {D} thanks you	5J<KJt
kk: {D} visit	?L@MAj
kk: {D} we	+4LALb
kk: {D} we money	bh8BD2
kk: {D} we you	7C-I3}
kk: {D} year	YAV=JH
kk: {D} you	S(".oL
kk: {D} you can	<O8a^J
kk: {D} you from	AI>KAk
kk: {D} you money	[I?LBL
kk: {D} you not	DMRI?[
kk: {D} you we	BE;BWW
kk:after {D} 	a4D?NK
kk:already {D} 	*6"9Pu
kk:amount before {D} 	VZ?D?I
kk:amount by {D} 	k<7>2E
kk:amount money {D} 	dF8JHB
kk:amount money {D} money	<7KLMj
kk:amount owed {D} 	^JAL;L
kk:amount {D} 	(V4D<j
kk:amount {D} money	.;CLLy
kk:apply by {D} 	GHL@]M
kk:apply from {D} 	HI?NJi
kk:apply {D} 	:I9I7t
kk:before by {D} 	^JV@;H
kk:before debit {D} money amount	DLMNNa
kk:before ends {D} 	9F?>Gi
kk:before not {D} 	?N]GGT
kk:before we {D} 	U]9<WA
kk:before you {D} 	aYKH8=
kk:before {D} 	C/h5f/
kk:before {D} money	8DGLYa
kk:bill by {D} 	YF7XHN
kk:bill dated {D} dated owed	@OOONb
kk:bill ends {D} 	WB9KGU
kk:bill from {D} 	IMEOMc
kk:bill owed {D} 	KJGL8a
kk:bill period {D} 	9JIF^R
kk:bill you {D} 	;R;ISb
kk:bill {D} 	#E;EP}
kk:born {D} 	>@8D9}
kk:by already {D} 	J;QRMR
kk:by before {D} 	ZMDKd6
kk:by dated {D} 	fM^LJ2
kk:by day {D} 	:MEM^^
kk:by debit {D} 	CFENNb
kk:by debit {D} money	6INOOj
kk:by ends {D} 	WJAH=a
kk:by from {D} 	DJaLDD
kk:by lateby {D} 	OFa;?M
kk:by owed {D} 	=YKLEQ
kk:by owed {D} money	HbOOL8
kk:by we {D} 	R?YH@P
kk:by you {D} 	hD5H4C
kk:by {D} 	@4P.Cp
kk:by {D} closed	FL9H>e
kk:by {D} free	AJMG5g
kk:by {D} if you	bK?CP6
kk:by {D} money	OC8E@Y
kk:by {D} not	DJcWO8
kk:by {D} please	AJ>GiD
kk:by {D} we	3E2=Ti
kk:by {D} you	O?7]&c
kk:can after {D} 	9HUK<Y
kk:can by {D} 	CBRRb9
kk:can from {D} 	7EOE)e
kk:can you {D} 	[IJJ:P
kk:can {D} 	?@5@>o
kk:cancel before {D} 	AITL9Z
kk:cancel by {D} 	*?5pa1
kk:cancel by {D} you insurance	FNCaAH
kk:cancel from {D} 	LLaIMA
kk:cancel lateby {D} 	@K=fB@
kk:cancel {D} 	56ZV7N
kk:closed by {D} 	GBJ4WV
kk:closed day {D} 	XB<HMQ
kk:closed from {D} 	IJ<KCl
kk:closed {D} 	&9*>Iz
kk:closed {D} by	KNJNAc
kk:confirm you {D} 	GD=IcC
kk:contract by {D} 	2GJO)g
kk:contract ends {D} 	7CHACa
kk:contract ends {D} if renew	LLrFL%
kk:contract form {D} 	UF0G=b
kk:contract {D} 	+6]+0X
kk:contract {D} renew year	ONmGO:
kk:cut {D} 	;A:I1r
kk:dated amount {D} 	2?KJHo
kk:dated born {D} 	HIDLIk
kk:dated debit {D} 	K[AK?L
kk:dated ends {D} 	XAaDA:
kk:dated lateby {D} 	jI3<AC
kk:dated not {D} 	eMFMB>
kk:dated notice {D} 	FMCKJi
kk:dated owed {D} 	kE9FS-
kk:dated premium {D} 	WGCK<R
kk:dated refund {D} 	@KALi:
kk:dated send {D} 	DMDNGh
kk:dated tell {D} 	CK=HGk
kk:dated trial {D} 	MOFOIa
kk:dated visit {D} 	@LAMbC
kk:dated you {D} 	6G6aBN
kk:dated {D} 	:@/CD~
kk:dated {D} amount money	<I]KGJ
kk:dated {D} dated	>LGLIg
kk:dated {D} pay	8MHNKl
kk:day before {D} 	N^AH?M
kk:day ends {D} 	<FLH@Z
kk:day pay {D} 	nKJNH3
kk:day you {D} 	9F@KZ]
kk:day {D} 	"H"9Mz
kk:debit by {D} 	L2G:G_
kk:debit ends {D} 	=4gGAE
kk:debit from {D} 	=>:MJn
kk:debit money {D} 	Kk8GG3
kk:debit new {D} 	>iCIC7
kk:debit year {D} money	gIALH>
kk:debit you {D} 	a^*?QB
kk:debit {D} 	]c?:+8
kk:deliver by {D} 	=E:BQc
kk:deliver {D} 	"<'<Tm
kk:dunning by {D} 	VIP@HT
kk:dunning {D} 	PS-@)f
kk:ends amount {D} 	aG@KIC
kk:ends by {D} 	89PPSX
kk:ends by {D} renew month	NOgIO;
kk:ends by {D} renew year	NOhGN>
kk:ends contract {D} 	>Aa]C4
kk:ends dated {D} 	2AnAA:
kk:ends day {D} 	GHe]A;
kk:ends from {D} 	9D^KGK
kk:ends insurance {D} 	KMpMN1
kk:ends valid {D} 	BGNG=Y
kk:ends year {D} 	?CWGDQ
kk:ends you {D} 	hUG93>
kk:ends {D} 	THZ5)M
kk:ends {D} money	r90JH5
kk:form before {D} 	2GR>aQ
kk:form by {D} 	9B+@_Z
kk:form by {D} if you	TM>_?K
kk:form {D} 	G5.:Qa
kk:free by {D} 	(@8U^W
kk:free {D} 	5:DE]K
kk:from already {D} 	8AMNbF
kk:from by {D} 	=CPWXN
kk:from money {D} 	=FIN=l
kk:from you {D} 	acC@:=
kk:from you {D} money	a_HNL:
kk:from {D} 	J:"EPy
kk:from {D} money	Z;@IGM
kk:from {D} new	MF?JKd
kk:from {D} we	GJDLGa
kk:from {D} we money	]e@JI2
kk:from {D} you	@7D?0v
kk:from {D} you subscri	AEI?@]
kk:from {D} you we	II1J?s
kk:goeson by {D} 	BA_3+Q
kk:goeson {D} 	,0<S.q
kk:guarantee by {D} 	*;g4,L
kk:guarantee ends {D} 	JKgMM7
kk:guarantee {D} 	=CNB8Y
kk:if already {D} 	_]9G;?
kk:if before {D} 	QB8BNY
kk:if by {D} 	E<%OeO
kk:if debit {D} 	AcDJJ>
kk:if lateby {D} 	ABVD=Q
kk:if not {D} 	NBO65a
kk:if renew {D} unless if	IJcAL?
kk:if you {D} 	:SC7"t
kk:if {D} 	L+97X^
kk:instalment by {D} 	Z@Y?S7
kk:instalment ends {D} 	@cMME@
kk:instalment from {D} 	@GJLM_
kk:instalment money {D} 	i0=LJE
kk:instalment money {D} money	aMPPP@
kk:instalment owed {D} 	JWCK?W
kk:instalment owed {D} money	iIKNF>
kk:instalment pay {D} 	>[KNLV
kk:instalment you {D} 	6:YJGX
kk:instalment {D} 	Oc#A8V
kk:instalment {D} money	](IJKL
kk:insurance by {D} 	TJ_FN@
kk:insurance cancel {D} 	KLdEK>
kk:insurance dated {D} 	?IHLG]
kk:insurance ends {D} 	BJp@G:
kk:insurance from {D} paid by	JIbNN@
kk:insurance leave {D} 	CFe9=C
kk:insurance period {D} 	GIaCGD
kk:insurance renew {D} 	>9NFIZ
kk:insurance starts {D} 	FH0J?n
kk:insurance year {D} 	aH@HIL
kk:insurance {D} 	"3g:%N
kk:itself lateby {D} 	:J<<l6
kk:itself {D} 	W?DK@T
kk:lateby by {D} 	ZBS>EL
kk:lateby dated {D} 	QFSHi1
kk:lateby day {D} 	I8dKBF
kk:lateby month {D} cancel	IMaELG
kk:lateby pay {D} 	W9;<BQ
kk:lateby you {D} 	AFTL@T
kk:lateby {D} 	;""OQt
kk:leave after {D} 	<GOGCY
kk:leave by {D} 	=?cTHA
kk:leave we {D} 	H>;B>e
kk:leave you {D} 	d[P<@1
kk:leave {D} 	'<5_XX
kk:money before {D} 	Q9R>7W
kk:money by {D} 	bKMC+M
kk:money by {D} money by	iLONM8
kk:money by {D} you insurance	lLI>J:
kk:money ends {D} 	eSYHD)
kk:money from {D} 	YL;LLL
kk:money if {D} 	4JBHGj
kk:money lateby {D} 	fB7:9G
kk:money month {D} 	:aCJMO
kk:money not {D} 	VE;?>V
kk:money owed {D} 	s:DK=9
kk:money paid {D} 	">aLMo
kk:money pay {D} 	pXKLH,
kk:money received {D} 	1BGKGt
kk:money starts {D} 	^9IONG
kk:money we {D} 	e8CLJC
kk:money you {D} 	Z?;C5Y
kk:money {D} 	VCUB=P
kk:money {D} money	73FKLm
kk:month before {D} 	<HoE82
kk:month by {D} 	3<l<?O
kk:month debit {D} 	Z]@GJ7
kk:month ends {D} 	W<[D@D
kk:month if {D} 	]=FHEW
kk:month lateby {D} 	e<ZBI;
kk:month money {D} 	27HLNq
kk:month you {D} 	YT-DZS
kk:month {D} 	W(J6GU
kk:month {D} money	@KKNOb
kk:must before {D} 	HIb@GG
kk:must by {D} 	D<aXQ@
kk:must ends {D} 	?K6FJh
kk:must not {D} 	GKZ7XL
kk:must we {D} 	[D9V=K
kk:new amount {D} 	3]AJJW
kk:new bill {D} 	3O:H>f
kk:new by {D} 	R=G;OW
kk:new day {D} 	^86F5R
kk:new debit {D} 	/q4E6>
kk:new deliver {D} 	>ICMCk
kk:new ends {D} 	R4OC;U
kk:new from {D} 	JF@LDb
kk:new lateby {D} 	LGa>T6
kk:new owed {D} 	9>T>dF
kk:new pay {D} money	q9IKJ1
kk:new rent {D} 	<Z8K=a
kk:new starts {D} 	DF@L@l
kk:new visit {D} 	8<@IXZ
kk:new you {D} 	DD?GYU
kk:new {D} 	:;06Qh
kk:new {D} money	n6>H?6
kk:not after {D} 	UCXB6I
kk:not before {D} 	%?[5Ga
kk:not by {D} 	S98NWU
kk:not by {D} cancel	CN?bJE
kk:not cancel {D} 	?GB]DS
kk:not closed {D} 	?HcMBD
kk:not owed {D} 	ZL>L?W
kk:not paid {D} 	KH3IGa
kk:not renew {D} 	7DY]CA
kk:not you {D} 	-=R>]R
kk:not {D} 	D92N"|
kk:notice dated {D} 	DLCDIj
kk:notice {D} 	XB:4:Y
kk:offer ends {D} 	<B.FDs
kk:offer {D} 	EH=KEg
kk:owed after {D} 	UNEH?Q
kk:owed amount {D} 	lTHHE&
kk:owed before {D} 	9GcF3Z
kk:owed by {D} 	QYH>PI
kk:owed dated {D} 	dS5FHD
kk:owed dated {D} paid money	xOOOM(
kk:owed ends {D} 	UdaKC-
kk:owed money {D} amount money	2JNOOn
kk:owed not {D} 	KJa@8V
kk:owed paid {D} 	<NKONd
kk:owed pay {D} 	aVLOM=
kk:owed renew {D} 	>FUDBR
kk:owed you {D} 	2cKHQR
kk:owed {D} 	NQ;4i@
kk:owed {D} money	8/8D&q
kk:owed {D} money month	S>KONU
kk:paid before {D} 	fG9B>A
kk:paid by {D} 	aFRE9G
kk:paid money {D} 	8HBNMn
kk:paid not {D} 	fNHLI>
kk:paid owed {D} 	5DILGl
kk:paid pay {D} 	:HKNLh
kk:paid subscri {D} money	3G<ILq
kk:paid you {D} 	>E8LHp
kk:paid {D} 	+=UC>j
kk:paid {D} money	)EHLLs
kk:pay amount {D} 	BGHKIb
kk:pay before {D} 	lC/@3C
kk:pay by {D} 	n?@@5K
kk:pay by {D} discount	eNKMM:
kk:pay by {D} you	ALBHAd
kk:pay dated {D} 	O@?JJW
kk:pay dated {D} pay	-MNNNs
kk:pay day {D} 	aDBLJF
kk:pay debit {D} 	BiALK5
kk:pay ends {D} 	a=ZKH?
kk:pay from {D} 	9MEONj
kk:pay lateby {D} 	_@48Y@
kk:pay money {D} 	Ya@DG9
kk:pay not {D} 	kE:B:K
kk:pay owed {D} 	W16F/U
kk:pay owed {D} money	xJOML*
kk:pay period {D} 	?L=LMl
kk:pay received {D} 	EFKLFa
kk:pay received {D} money	<HONNe
kk:pay within {D} 	<KJNJe
kk:pay you {D} 	K;;E4c
kk:pay you {D} money	AELLKc
kk:pay {D} 	W;<:,X
kk:pay {D} money	J&BBD^
kk:period already {D} 	bK/KGH
kk:period bill {D} 	HKFLJd
kk:period by {D} 	NKOQ<U
kk:period ends {D} 	XE]HG?
kk:period from {D} 	EKcKKB
kk:period owed {D} money	gKNNJ9
kk:period starts {D} 	AHACBk
kk:period you {D} 	EK:MMo
kk:period {D} 	(C3A8~
kk:period {D} already	<LJLJe
kk:permit by {D} 	-EgC^8
kk:permit ends {D} 	@DbG:F
kk:permit valid {D} 	EJaJEB
kk:permit you {D} 	5HjG7D
kk:permit {D} 	8;G>7e
kk:please before {D} 	RJ]BX'
kk:please by {D} 	P@AZ_"
kk:premium by {D} 	L?C;K_
kk:premium debit {D} 	JZ@JFK
kk:premium money {D} 	W9EMLR
kk:premium owed {D} 	K<AK5^
kk:premium tell {D} 	ALNONb
kk:premium {D} 	K.HAUY
kk:premium {D} money	v7GGG+
kk:price by {D} 	98L6La
kk:price money {D} 	66CLNo
kk:price {D} 	S;NG;W
kk:received after {D} 	CI?KIa
kk:received before {D} 	CK8]8[
kk:received by {D} 	kHS7X-
kk:received by {D} money	DNJJCc
kk:received money {D} 	7FMNNk
kk:received not {D} 	cIEC@G
kk:received {D} 	4F>H:y
kk:received {D} money	:GMMMd
kk:refund by {D} 	aK=J8P
kk:refund you {D} 	:CBOLo
kk:refund {D} 	7E<I>n
kk:refund {D} money	:JKMGh
kk:renew by {D} 	,?YY;I
kk:renew dated {D} 	9Ca9DF
kk:renew you {D} 	B<Z>[E
kk:renew {D} 	F^S;DF
kk:rent by {D} 	;C_3XK
kk:rent ends {D} 	7BNE@Z
kk:rent from {D} 	ILENKb
kk:rent owed {D} 	gG@MZ.
kk:rent starts {D} 	@HSJAX
kk:rent we {D} 	:];LE]
kk:rent {D} 	&5S?-f
kk:send by {D} 	YB":]I
kk:send you {D} 	HB<J5j
kk:send {D} 	7>1?Dn
kk:starts by {D} 	LGfD2C
kk:starts dated {D} 	;H6LGs
kk:starts ends {D} 	?HqKG.
kk:starts from {D} 	:HZMDP
kk:starts {D} 	"64>Zd
kk:starts {D} ends	HJAG6h
kk:subscri before {D} 	8H2DXe
kk:subscri by {D} 	Q<SRBL
kk:subscri ends {D} 	7Aa>BJ
kk:subscri from {D} 	IKCNMa
kk:subscri renew {D} 	J8@>>i
kk:subscri {D} 	"&3E"~
kk:tell before {D} 	O@CEPa
kk:tell by {D} 	+7L[_H
kk:tell by {D} if you	AN2:o<
kk:tell by {D} money	eLIJ?K
kk:tell by {D} we not	HO<i8J
kk:tell dated {D} 	>LAHAm
kk:tell lateby {D} 	9HWPQF
kk:tell not {D} 	6H3^TY
kk:tell pay {D} money	tINMN*
kk:tell we {D} 	V=;@YQ
kk:tell you {D} 	VKBF8a
kk:tell {D} 	JHA4"u
kk:thanks you {D} 	:MHNHl
kk:trial by {D} 	?JaE8J
kk:trial owed {D} 	AGaK[2
kk:trial premium {D} 	DFgMI;
kk:trial {D} 	=GGI7l
kk:valid already {D} 	CLcNK?
kk:valid by {D} 	CC_;=N
kk:valid you {D} 	CKaKCD
kk:valid {D} 	09a8,N
kk:valid {D} by	LK0JJo
kk:visit by {D} 	WC<@aF
kk:visit from {D} 	KNEODe
kk:visit we {D} 	;KCJR[
kk:visit you {D} 	AD7DZS
kk:visit {D} 	6;+AGp
kk:want by {D} 	eG0=_%
kk:want {D} 	[F:95Y
kk:we after {D} 	eG8K9F
kk:we before {D} 	LE;Ve;
kk:we bill {D} 	=KKNJe
kk:we by {D} 	a<BZU?
kk:we by {D} bill money	;NLFGg
kk:we by {D} we can	aOLMO=
kk:we by {D} you	?M73fa
kk:we closed {D} 	AKBM?n
kk:we ends {D} 	.H8GEq
kk:we from {D} 	*i9F@K
kk:we lateby {D} 	UOQC*T
kk:we leave {D} 	:J7KGk
kk:we money {D} 	?/cLJW
kk:we must {D} 	IK^J<L
kk:we new {D} 	h8=H>I
kk:we not {D} 	Q<UA;]
kk:we received {D} 	>ILMGj
kk:we send {D} 	:G^J<O
kk:we starts {D} 	LICKeB
kk:we tell {D} 	KC7aUE
kk:we visit {D} 	AKIJ6l
kk:we you {D} 	GWH<aG
kk:we you {D} money	:DFLFl
kk:we {D} 	^5%;*q
kk:we {D} before	?A>I]N
kk:we {D} from	?A=J8m
kk:we {D} money	:LIIEh
kk:we {D} not	JE3E<g
kk:we {D} you	^R5>6L
kk:week by {D} 	UF4@Sa
kk:week starts {D} 	;HRIUP
kk:week {D} money	>MFOJh
kk:year before {D} 	GA4YaL
kk:year by {D} 	W:P2VH
kk:year debit {D} money	BCOONc
kk:year ends {D} 	2CaF?Q
kk:year from {D} 	7IPKIa
kk:year owed {D} 	aG@LW7
kk:year {D} 	N+57Re
kk:you after {D} 	]2bG<K
kk:you already {D} 	>HRI]H
kk:you amount {D} 	6aBLFY
kk:you apply {D} 	<GKO;a
kk:you before {D} 	J5V?WM
kk:you bill {D} 	9FEKCn
kk:you by {D} 	D=aBHW
kk:you by {D} after	<NfA9L
kk:you by {D} apply	DKcBL:
kk:you by {D} lateby	FN>@2g
kk:you by {D} pay	mK764J
kk:you by {D} please	QN<J]8
kk:you by {D} send	@KA?Z]
kk:you by {D} we not	<NQaa2
kk:you by {D} we you	3J<9a_
kk:you by {D} you	2JVSER
kk:you can {D} 	9B@5Pj
kk:you cancel {D} 	BEJY?S
kk:you closed {D} 	VD[Y<B
kk:you contract {D} 	:HiX>4
kk:you cut {D} 	8ICMEc
kk:you dated {D} 	RC5J@a
kk:you debit {D} 	aTN<9?
kk:you deliver {D} 	CIbD4N
kk:you ends {D} 	N<n?H7
kk:you form {D} 	WYKI1N
kk:you from {D} 	ZU-G9Z
kk:you from {D} money	<_MNOI
kk:you goeson {D} 	=@aE=P
kk:you if {D} 	5:RGTY
kk:you instalment {D} 	9VmHD8
kk:you insurance {D} 	L?ZFBN
kk:you lateby {D} 	K5;UH^
kk:you leave {D} 	[>XE:F
kk:you money {D} 	a_.F;:
kk:you money {D} money	V.IJKP
kk:you month {D} 	PTMD@Q
kk:you new {D} 	Y?1C[L
kk:you not {D} 	G:[@:]
kk:you owed {D} 	MALI(a
kk:you paid {D} 	BI@MIg
kk:you pay {D} 	OI>C<Z
kk:you period {D} 	ZK_FH>
kk:you permit {D} 	[UqK@(
kk:you price {D} 	?GYDJM
kk:you received {D} 	>BXHa?
kk:you refund {D} 	EJEF<d
kk:you renew {D} 	?B2TYY
kk:you rent {D} 	W5TF5M
kk:you send {D} 	=CBGYW
kk:you starts {D} 	<U/F[Q
kk:you subscri {D} 	T8c::B
kk:you tell {D} 	5_1D7d
kk:you visit {D} 	EE7IN_
kk:you we {D} 	X6L4<W
kk:you week {D} 	_H^MG9
kk:you year {D} 	+8MA?h
kk:you {D} 	=9H7Ep
kk:you {D} by	KK=OFg
kk:you {D} from	BD8Fs/
kk:you {D} if you	8ISJ=]
kk:you {D} money	3#"<ci
kk:you {D} not you	:HVE@V
kk:you {D} valid	JIaKI>
kk:you {D} we	9B;EY]
kk:you {D} you	@=;@>r
km:	IDN@Kv
km:after	D?^UJJ
km:after money	NH:LbG
km:after not	ZMY_?7
km:after we	DYC=UT
km:after you	KDa<9L
km:already	"IC;Mx
km:already paid	2L^HEb
km:already you	=]YN>F
km:amount	a>==DU
km:amount money	MPVD>O
km:apply	*Da;UO
km:before	H&/9ac
km:before you	ZA[J]7
km:bill	DNC:Jb
km:bill money	9CLFGl
km:born	FMIMCe
km:by	9D6ANv
km:by closed	KJKLBd
km:by pay	<MKMDi
km:by we	<H:K>q
km:by you	0FUY=X
km:can	=<GFZa
km:can not	SLaF>I
km:can you	;I6BUd
km:cancel	<7T^#a
km:cancel you	VK=<=^
km:closed	?5"<Ro
km:closed we	?E?H^L
km:contract	JESU;R
km:cut	N=W>2_
km:dated	SCZM+N
km:day	IEN>NV
km:day you	J@dGW;
km:debit	<h:L+a
km:debit money	=^2ZGK
km:debit you	AFaDGG
km:deliver	>A0<-{
km:discount	UCZA1S
km:dunning	V?O:SM
km:ends	/;JBOm
km:ends dated	GM0LFq
km:ends not	BM8_^A
km:ends you	6Hj<5G
km:form	K>;7eO
km:free	#?7M,~
km:from	K:T>QV
km:from by	LNEOFd
km:from money	UG;KF[
km:from we	CMdOI<
km:from you	PP[C?I
km:goeson	>;AE[]
km:goeson you	=CBSYT
km:guarantee	LI:GCb
km:if not	<BRfIE
km:if not you	>JP[MM
km:if renew	>G[EDQ
km:if renew itself	NNcKM?
km:if renew year	KJF;La
km:if tell	>IJF[Q
km:if we	2HcW9E
km:if you	aHC7bD
km:if you not	eWRTL(
km:if you owed	YMDJ4Q
km:if you want	TKYJU0
km:instalment	WWFC2Q
km:insurance	H6_O,U
km:insurance premium	>MaMJW
km:itself	U6M2aN
km:itself renew	JLdEI@
km:lateby day	UBObR8
km:lateby trial	CEfIC<
km:leave	A3Dc<_
km:money	dF:@:^
km:money amount pay	DLMNNa
km:money by	bDKLHE
km:money closed	kFGJF6
km:money debit	_=<@JH
km:money from	2aGMBX
km:money if	aNJLHG
km:money month	P-/EEk
km:money paid	"DJKK~
km:money received	1JKNMo
km:money we	4FCNHp
km:money week	9=6HVc
km:money year	RCe?6>
km:money you	a^6F:K
km:money you debit	Xa8G@H
km:month	bLO;;Q
km:month after	aTaKA6
km:month premium	EKINNb
km:must	);e/MW
km:new	AON5J_
km:not	T*AQ@c
km:not by	ZN@MJL
km:not cancel	LFRSY@
km:not day	bNWJB8
km:not debit	7CJP<k
km:not dunning	TI8>?X
km:not ends	XNXKT>
km:not goeson	@H^H@W
km:not if	QGQM4T
km:not money	CI5a?W
km:not must	X77BeH
km:not new	@JaIBD
km:not paid	vB:FG.
km:not pay	AA08Em
km:not premium	mNKHM=
km:not received	7M7E<s
km:not renew	:Ha9f9
km:not tell	QHRV:P
km:not we	^G4O=_
km:not you	P/5eTK
km:notice	JFg:AC
km:notice month	JLa<GF
km:owed	a>F:GP
km:owed money	S@KKFU
km:owed we	GNCNMd
km:paid	7;JD*x
km:paid before	VK>JGW
km:paid by	IHaMLI
km:paid by owed	JIbNN@
km:paid money	fKLMD@
km:pay	i9#95_
km:pay debit	aIBJLE
km:pay from	8M@OKk
km:pay money	aG<F6P
km:pay not	8MHJDj
km:pay received	DFINLa
km:pay you	YF%PST
km:period	a=JE7N
km:permit	0PM@1k
km:please	b;C>YB
km:please not	WHUG6R
km:please we	LK>HFc
km:premium	,EXC0m
km:premium money	-GVLKj
km:price	B9%9(~
km:price money	5F?KCp
km:received	'9[M)m
km:received you	<L_LIO
km:refund	OEQ9PR
km:renew	5Lg]+D
km:renew itself year	MOcGO?
km:renew unless	MKVXK<
km:renew year	GJaUCC
km:renew year cancel	NOdJNA
km:renew you	6]aSE@
km:rent	1-SM/x
km:rent money	D:b=>Y
km:send	8BCAca
km:send you	GI7?Rf
km:starts	E>a@:S
km:subscri	U4_F+K
km:tell	4=0^[d
km:tell you	R@UMNK
km:thanks	B<EB:o
km:thanks you	8DMEBn
km:unless	Z>Rb9C
km:unless if	GIh@F<
km:unless if you	IJcAL?
km:unless renew	TNKZK<
km:unless we	MLVLW6
km:unless you	=JU^2]
km:valid	6=Q81f
km:valid by	MN>KJd
km:visit	7?C>"{
km:want	U?GK<_
km:we	MP;9Qd
km:we before	<DX8;a
km:we can	WKD<ZM
km:we can you	=N]LCY
km:we cancel	YLB>_9
km:we cancel you	[LDCY=
km:we closed	YK@G8Z
km:we debit	_Y-EBF
km:we debit money	Va7GFG
km:we dunning	aI@FZ9
km:we ends	INCKFa
km:we ends you	KODMGa
km:we lateby	RL@K@V
km:we leave	_I?aI6
km:we money	Wq%V'7
km:we money you	aZ9EH>
km:we must	[GL=9T
km:we must you	6LEECk
km:we new	VJM@<Y
km:we not	8?RaYJ
km:we not you	LJ]]V1
km:we offer	SNXJW;
km:we pay	WG>BWJ
km:we received	GELC=e
km:we renew	HK6[Fg
km:we send	TIP<OO
km:we tell	;GJ?Hd
km:we tell you	JJCC7h
km:we year	IH_?>M
km:we you	HTU'OX
km:week	A<CT&m
km:within	U;;JO[
km:year	K58D_[
km:year money	8J[b><
km:year renew	HJD?=d
km:year you	DC=DO^
km:you	BGJHPa
km:you after	IB?HBh
km:you already	9GDFDh
km:you apply	5H/A[e
km:you bill	>[fGS4
km:you by	8DT]_A
km:you can	PFKZV;
km:you can not	FMUK>Y
km:you cancel	YC[95R
km:you contract	UAQ_L9
km:you debit	Wb[1N8
km:you ends	JLL[a>
km:you form	ALaEY8
km:you free	<GP[=Q
km:you from	]HQB7N
km:you if	=JUEbC
km:you insurance	YDDY0Q
km:you insurance cancel	lJD9G8
km:you insurance renew	?M@h:?
km:you lateby	VGAG;]
km:you leave	>KnIS4
km:you month	.J5RGm
km:you must	NFcD<I
km:you new	>XH9Q_
km:you not	&OdT'P
km:you not insurance	CLmGK4
km:you not must	/J9G@t
km:you not you	>DO::f
km:you owed	3_ALI[
km:you paid	PHJ@TR
km:you pay	U>@E)c
km:you permit	aIFJGG
km:you price	BD^>=S
km:you received	/DSDGf
km:you rent	ME3ZVK
km:you send	ZLLL9S
km:you subscri	Z7DGcH
km:you tell	>I]Q:a
km:you visit	HHaHLD
km:you want	PG9FaX
km:you want renew	NOH=aK
km:you we	G9>aK]
km:you year	+?J[0e
kn:	I;B:C~
kn:after	V9^:EJ
kn:after you	:GEHCc
kn:already	K:JJL]
kn:amount	FW1A9l
kn:amount before	aV:>1E
kn:amount by	h<6>0I
kn:amount lateby	aE>;?K
kn:amount money	O;<II[
kn:amount money by	kNMOO6
kn:amount money owed	nLNOM3
kn:amount not by	jIHEH4
kn:amount owed	i@>I6@
kn:amount pay	<IdMMT
kn:amount pay by	jNGON8
kn:amount pay money	kNPPP5
kn:amount received	CJMMNa
kn:amount you from	>_OOOE
kn:apply	G;@E"v
kn:apply before	;K@IXX
kn:apply by	EEU=_H
kn:apply from	GG9LHn
kn:before	H6TIbJ
kn:before by	cGO>7I
kn:before debit	>]DKFO
kn:before ends	VF>>F_
kn:before not	?N]GGT
kn:before we	Xa5ZN6
kn:before you	eTCDM>
kn:bill	;L1DEy
kn:bill by	TE5VUL
kn:bill dated	?GNIHf
kn:bill ends	WB9KGU
kn:bill from	IMEOMc
kn:bill money	a7DLLK
kn:bill money ends	LZ>MNJ
kn:bill money owed	@KMNKb
kn:bill owed	=HFJ5k
kn:bill period	6CKEaU
kn:bill period from	MOCONa
kn:bill you	MP7HOZ
kn:born	EE=I@~
kn:born before	KOINFa
kn:by	T>UPaH
kn:by after	GL3FaU
kn:by already	E:]RHL
kn:by before	VK>Ei1
kn:by dated	oL^LI+
kn:by day	8M>L]c
kn:by debit	0ADMLs
kn:by ends	VIKB=U
kn:by from	BI]J;K
kn:by lateby	PD[L4J
kn:by money by	dKIMJ@
kn:by owed	;aKLBL
kn:by we	M>]G?R
kn:by you	aA5H5L
kn:can	;2@4Ol
kn:can after	9HUK<Y
kn:can by	KATId7
kn:can from	6CMD"l
kn:can lateby month	JMcBLD
kn:can pay	kK@KK5
kn:can trial from	KN>NFf
kn:can we	NF=C1j
kn:can we by	kOMJ?5
kn:can you	_FII8L
kn:can you by	[FaKN7
kn:cancel	"(gp"E
kn:cancel before	3C@j+J
kn:cancel by	"?%{a0
kn:cancel can by	CKIgL7
kn:cancel lateby	>J<hA>
kn:cancel month before	ILf<CC
kn:cancel not by	HL9Je;
kn:cancel we	6CjQD4
kn:cancel you by	OM3cW;
kn:closed	":HD@z
kn:closed amount	9IJMJi
kn:closed by	TBD3[Q
kn:closed day	SA9FJX
kn:closed from	DI<J?r
kn:closed from already	JK7JAo
kn:confirm	QB7BG_
kn:confirm you	GD=IcC
kn:contract	0;bG,Y
kn:contract by	*DFX[U
kn:contract cancel	FJeHJ>
kn:contract ends	7DV;CY
kn:contract form	SD3E=f
kn:contract goeson by	LNn?J2
kn:contract rent ends	IMhNM9
kn:contract starts	JG%BF{
kn:contract year ends	LMpLL/
kn:cut	N3P?9^
kn:cut by	IGYC<S
kn:dated	TCDECh
kn:dated amount	7aEEEc
kn:dated born	HIDLIl
kn:dated by	[MUG:H
kn:dated debit	XW@J>E
kn:dated ends	XAaDA:
kn:dated ends amount	FLKNLa
kn:dated lateby	kI3<@B
kn:dated lateby pay	g@CEH?
kn:dated not	gMFLB=
kn:dated notice	FMCKJi
kn:dated owed	fD7ER6
kn:dated owed refund	HIMNHa
kn:dated pay	W>DIHO
kn:dated premium	WFCJ<S
kn:dated refund	@JALi;
kn:dated send	DMDNGh
kn:dated starts	MNFOLa
kn:dated tell	CK=HGk
kn:dated trial	MOFOIa
kn:dated visit	AKBMbF
kn:dated you	'CX_8M
kn:day	N7QHGZ
kn:day before	a^:F9J
kn:day by	dCK@T<
kn:day ends	2DKH@b
kn:day from	?I>J7o
kn:day we	7HVC4_
kn:day you	3E6I__
kn:debit	J~-81;
kn:debit before	698J5u
kn:debit by	J.J/R]
kn:debit dated	aFaLH?
kn:debit ends	O2kF@:
kn:debit from	/39KHy
kn:debit leave	5:hG>D
kn:debit money	Dg6DFD
kn:debit new	=mBI@2
kn:debit paid by	dNXNL7
kn:debit period	HK;LMg
kn:debit valid by	DFuGD/
kn:debit year	]Z;IEC
kn:debit you	Rl&<a4
kn:deliver	>..7Kq
kn:deliver by	7DE>Ih
kn:deliver you	CI>Ye7
kn:discount	9TGGP[
kn:dunning	OH9<Eb
kn:dunning by	SH^=FJ
kn:dunning tell	;L[LGP
kn:ends	S?n;0M
kn:ends amount	h?=IH=
kn:ends by	0=RIXZ
kn:ends contract	>Aa]C4
kn:ends dated	-AtA@5
kn:ends day	QDba@7
kn:ends from	9DaKEN
kn:ends insurance	KMpMN1
kn:ends valid	BGNG=Y
kn:ends year	?CcFDD
kn:ends you	_PL80H
kn:form	a>)2Ec
kn:form before	-E^;WJ
kn:form by	8A+YfJ
kn:form dated	DL?LEg
kn:form ends	aJAJHS
kn:form money by	rJFI.:
kn:form you	6IdIa5
kn:free	'3eCU@
kn:free by	K>5TaP
kn:free cancel by	BG8.aL
kn:free you by	aIMA6M
kn:from	/F@C3~
kn:from already	3?SLaF
kn:from by	<@L]OS
kn:from ends	=K_IKJ
kn:from money	9WGM>a
kn:from we	f=B@<H
kn:from you	cb2@/A
kn:from you by	]AZYW+
kn:from you debit	e:9KKN
kn:goeson	3EOFAb
kn:goeson by	EBq%,K
kn:guarantee	3<]70P
kn:guarantee by	':o3*D
kn:guarantee ends	GKgMK:
kn:guarantee you	?CYJAO
kn:if	FHJ5Q]
kn:if already	YZ0@6W
kn:if before	R@5AMY
kn:if by	X;+SYJ
kn:if debit	AcDJJ>
kn:if debit you	SZFKI8
kn:if lateby	D;d<9G
kn:if not	F@]E,Z
kn:if not by	HGN]8W
kn:if renew	5X>5:h
kn:if tell by	?G:5Rb
kn:if we by	lCHOG9
kn:if you	9Q?54p
kn:if you before	4HM>0m
kn:if you by	(D"aMh
kn:instalment	aT>?5R
kn:instalment by	Z@Y?S7
kn:instalment ends	5aHKDS
kn:instalment from	@GILMa
kn:instalment money	i,=KJG
kn:instalment money month	DHKMNa
kn:instalment money owed	jLNON;
kn:instalment owed	MSBJ:W
kn:instalment pay	>[KNLV
kn:instalment premium tell	ALNONb
kn:instalment you	6:ZJGW
kn:insurance	3:c:(a
kn:insurance by	MGf?R;
kn:insurance cancel	:JaXE=
kn:insurance dated	?I@JDe
kn:insurance ends	7If@CH
kn:insurance ends by	INfLI9
kn:insurance from	;@[IGN
kn:insurance leave	=Fc9=G
kn:insurance paid	?MAMKg
kn:insurance period	FIhDG=
kn:insurance period from	HNaNNB
kn:insurance renew	24<@Go
kn:insurance renew itself	IK7DMl
kn:insurance starts	AG*G=s
kn:insurance you	>JcHBD
kn:insurance you ends	@MoNL4
kn:itself	L^B-/X
kn:itself lateby	>I;<l5
kn:itself renew	FI8aFV
kn:lateby	U/>[SN
kn:lateby by	c=a3E:
kn:lateby dated	QFSHi1
kn:lateby dated not	fMGMB>
kn:lateby dated pay	gMKNL;
kn:lateby day	M6^T>H
kn:lateby day we	:JYD6Y
kn:lateby day you	7FAJaP
kn:lateby debit	4K8?<f
kn:lateby month	;EXT?a
kn:lateby pay	U499@V
kn:lateby you	>FOK=Z
kn:leave	,#qO<K
kn:leave after	<GOGCY
kn:leave by	8S[]EC
kn:leave from	AH4IAp
kn:leave starts	IJDLFe
kn:leave we	E=7@;j
kn:leave you	fdG88*
kn:money	M[BD@[
kn:money after	IbDNMD
kn:money before	Y6N;4T
kn:money by	uHNA+=
kn:money by lateby	@LKINc
kn:money by owed	FINOLa
kn:money ends	hNQEC3
kn:money ends you	GgEOM<
kn:money from	OC4JGb
kn:money from you	KQ?KKT
kn:money if	4JBHGj
kn:money if by	eMPNF?
kn:money lateby	oA748@
kn:money leave you	3VHLNV
kn:money month	:aCJMO
kn:money month by	K<7LLd
kn:money month lateby	]8@MLO
kn:money month starts	Y^HNN8
kn:money must by	WIDX8F
kn:money not	VD;?>W
kn:money not by	nID;H3
kn:money owed	Z7DK;T
kn:money owed by	lBAJ>>
kn:money paid	0<[KLf
kn:money paid by	@K@MMd
kn:money pay by	CCHJHb
kn:money pay you	9LNPOg
kn:money please by	lKHH<?
kn:money received	1AGKGu
kn:money starts	l9ION8
kn:money want by	aNNOID
kn:money we	_L<IHE
kn:money we by	RBO@OO
kn:money you	_65C6Y
kn:money you before	mDCG8:
kn:money you by	":P@.~
kn:money you debit	0_-FHX
kn:money you pay	B6GNNe
kn:money you tell	2aGKLX
kn:month	KSMD:W
kn:month before	<HoE82
kn:month by	J:f:8J
kn:month debit	Xc@FJ3
kn:month ends	U<cB@?
kn:month from	SC8EAk
kn:month if	a=NGCO
kn:month lateby	Y7ZAGJ
kn:month money	-K>JJn
kn:month starts	WZFB>M
kn:month you	TT:DZQ
kn:must	m4Q0"G
kn:must before	LGa4AK
kn:must by	O=VaY6
kn:must ends	8H6>Fm
kn:must lateby	^<<RY*
kn:must money by	oLFID5
kn:must not	3aS/TW
kn:must paid by	XK@MEN
kn:must paid not	hNJLJ=
kn:must tell by	5LQYMN
kn:must we	KC8X;V
kn:must we lateby	]M@WEA
kn:must you by	HJS?0_
kn:new	MR"8Z]
kn:new amount	3]AJJW
kn:new before	KDW?OO
kn:new bill	3O9G>f
kn:new bill dated	WDdIF9
kn:new by	D7]3OM
kn:new closed	MKENDa
kn:new day	ZW1F4Q
kn:new debit	Jk.D65
kn:new deliver	>ICMCk
kn:new ends	a1M@9Q
kn:new from	IE@KCd
kn:new lateby	LGa>T6
kn:new owed	6GS?bG
kn:new pay	a.@JFG
kn:new pay money	a0HMJL
kn:new price	Bb<MIH
kn:new rent	<Z8K=a
kn:new starts	AE7K>t
kn:new visit	7;>HYZ
kn:new you	:A:[]L
kn:new you by	_M:HEK
kn:not	B=HG9v
kn:not after	SBZA4I
kn:not before	M>RNKQ
kn:not by	c<<ZID
kn:not cancel	=FNaCM
kn:not cancel by	;K@k?8
kn:not closed	?HcMBD
kn:not dated	^I?HFL
kn:not from	<ZYA<K
kn:not lateby	QN>aB=
kn:not owed	RJ;K>_
kn:not paid by	vL.DB7
kn:not pay	j<=HG9
kn:not pay before	3E9?@t
kn:not pay by	OJY8?S
kn:not received by	aKG?9[
kn:not renew	7DY]CA
kn:not we	RZXDE@
kn:not we by	PK7TaF
kn:not you	A:C3^Y
kn:not you by	KM5a_;
kn:notice	J=G7T_
kn:notice by	>L<p64
kn:notice dated	CLCBHl
kn:offer	7:<A<t
kn:offer by	2C39Zc
kn:offer ends	;AADAf
kn:offer valid by	BK,@Bq
kn:owed	SH7?eL
kn:owed after	PMCH>V
kn:owed amount	iPCFC6
kn:owed before	8GaC2]
kn:owed by	YUZID@
kn:owed dated	dS5FID
kn:owed dated amount	~INMJ#
kn:owed ends	NaWF?>
kn:owed from	W5EMHc
kn:owed lateby	DLFMGa
kn:owed money	B<HJFf
kn:owed money by	oNNOJ3
kn:owed money owed	R@ENFY
kn:owed not	KJa@8V
kn:owed paid	<NKONd
kn:owed refund	?HLMGf
kn:owed renew	>FUDBR
kn:owed we	;Z^M]<
kn:owed you by	8JBM=m
kn:paid	72UC>o
kn:paid after	WJ:IFQ
kn:paid before	jE7?<?
kn:paid by	eFI?5J
kn:paid by debit	4DDMMn
kn:paid debit	@9BMJi
kn:paid money	1GANLt
kn:paid not	fNHLI>
kn:paid owed	5DILGl
kn:paid pay	:HKNLh
kn:paid subscri	VG8FLZ
kn:paid you	8D3KFx
kn:paid you by	=KYKE[
kn:pay	iG.=2S
kn:pay after	AKJNLa
kn:pay before	^?)7%Z
kn:pay by	pBAA1M
kn:pay by dated	jOOOO5
kn:pay dated	F=>HIa
kn:pay day	aDBLJF
kn:pay debit	>k@KH3
kn:pay ends	Z=YKGC
kn:pay from	0LBMJt
kn:pay instalment money	sJMOO.
kn:pay lateby	a>/.PL
kn:pay money	X_CFI?
kn:pay money before	aJF@JJ
kn:pay money by	b]GHJ8
kn:pay money lateby	cNMIM>
kn:pay money owed	gIOPN=
kn:pay must by	lHDEE1
kn:pay not	cD8<9R
kn:pay owed	[49F0R
kn:pay owed dated	N<ILEW
kn:pay period	<K=LLo
kn:pay received	6BKKHp
kn:pay starts	7^GN?U
kn:pay we	q@CME4
kn:pay we by	aFBB:I
kn:pay within	<KJNJe
kn:pay you	Q3:A4a
kn:pay you by	VF09"a
kn:pay you money	k@KNM8
kn:pay you not	PM>GC]
kn:period	8ANP?h
kn:period already	^I-IFM
kn:period bill	GKELIf
kn:period by	W@NO:S
kn:period from	;J^KII
kn:period insurance from	BDiLK:
kn:period money	??FNNf
kn:period owed	gKNNJ9
kn:period starts	:G>CAp
kn:period you	EK:MMo
kn:permit	<AL=/i
kn:permit by	/Da?cA
kn:permit ends	5AUE5X
kn:permit ends dated	LNaNO@
kn:permit owed by	7IqG05
kn:permit valid	DJaJEA
kn:permit valid by	EN{LI"
kn:permit you	3FmF3A
kn:please	I<.?_P
kn:please before	YHSRV2
kn:please by	M?GXg"
kn:please money by	rLFMC1
kn:please not	ANaEX5
kn:please pay	iIMMM8
kn:please pay before	lIFHB1
kn:please pay by	~JJJE,
kn:please pay you	hKKM?:
kn:please send by	KOHMf6
kn:please tell by	NJ97I_
kn:please we by	QLa;F(
kn:please you	T:5COT
kn:please you by	AL0Bn>
kn:premium	dN?8?G
kn:premium by	S=:7Ea
kn:premium debit	JZ@JFK
kn:premium from	GECICk
kn:premium money	W%?JJY
kn:premium money ends	b@CNNH
kn:premium money owed	nJFNN3
kn:premium money paid	3EHNOn
kn:premium owed	I;8G2c
kn:premium tell	ALNONb
kn:premium you	bZ=KC=
kn:price	BQN1F[
kn:price by	48L6Kc
kn:price by already	IL6JAk
kn:price from	LHCLKb
kn:price money	44CLNq
kn:received	"CN@I{
kn:received after	TE>IGQ
kn:received before	TJ/a5S
kn:received by	fDEHM@
kn:received money	6FMNNk
kn:received not	cIEC@G
kn:received thanks	4NNNLo
kn:received you by	lJ@@6>
kn:received you money	5CLOLl
kn:received you pay	8CEKJi
kn:refund	"=/CXn
kn:refund amount	<KKKAd
kn:refund by	ZK=I8S
kn:refund money	8<^NMX
kn:refund you	1C?NKv
kn:renew	=V<W8b
kn:renew by	B<Z[0G
kn:renew dated	9Ca9DF
kn:renew from	IG;FDk
kn:renew itself	E8?9Gk
kn:renew you	?;W;YK
kn:rent	:KT4:]
kn:rent by	9Cc1VI
kn:rent ends	4BNE?[
kn:rent from	;EBLHj
kn:rent month starts	6GPMIZ
kn:rent owed	gD<KQ9
kn:rent starts	;F>D>k
kn:rent starts dated	GNBOMd
kn:rent we	:];LE]
kn:rent year from	@N9NMl
kn:rent you	dDQIDD
kn:send	/535Ms
kn:send before	BFM=VR
kn:send by	SC7Gg<
kn:send form by	)J9YNa
kn:send money by	YCEI2O
kn:send owed	6BDL[Y
kn:send we by	IL:Vd.
kn:send you	EB9H2o
kn:send you by	,IF=r=
kn:starts	:=">Yv
kn:starts by	KCeD1E
kn:starts dated	6GMKCb
kn:starts ends	<GtIG*
kn:starts from	9G^E@J
kn:subscri	0NZ29a
kn:subscri before	8H2DXe
kn:subscri by	F9WVFI
kn:subscri cancel	JKaFKD
kn:subscri dated	?K;FIk
kn:subscri ends	/@a;AM
kn:subscri ends by	OOcHOC
kn:subscri from	II=LKf
kn:subscri goeson by	MNlCL2
kn:subscri if renew	H?X?EW
kn:subscri not	<JQ_<G
kn:subscri renew	<Z54;a
kn:subscri year	>GXFFN
kn:subscri year ends	LMaMM=
kn:tell	IVR.8b
kn:tell before	I>A[HT
kn:tell before we	?MB_U?
kn:tell by	,8G^]N
kn:tell dated	=L?HAo
kn:tell ends	[JYJF?
kn:tell lateby	4FSaMA
kn:tell not	2HM^MS
kn:tell pay	tINMN*
kn:tell we	V=;@YQ
kn:tell we before	6J8Mj0
kn:tell we by	"DEoRC
kn:tell we lateby	9LS]M7
kn:tell you	a@KABR
kn:tell you after	:N?KGi
kn:tell you before	@KW<c5
kn:tell you by	2H)Q^V
kn:thanks	3JEJDt
kn:thanks you	8MHMGo
kn:thanks you money	tCMNO,
kn:trial	*<8BKr
kn:trial by	<J]CJN
kn:trial from	KN>NEf
kn:trial owed	AHaK[2
kn:trial premium	DFgMI;
kn:valid	"6d3%U
kn:valid already	CLcNK?
kn:valid by	>Ca76Q
kn:valid by already	YHN87T
kn:valid from	DDEJDd
kn:valid you	CKaKCD
kn:visit	64"=Xq
kn:visit by	YCI:YG
kn:visit from	INBNAh
kn:visit we	:JBJNa
kn:visit you	K>>@UU
kn:want	[;/1:]
kn:want by	YBD?d7
kn:want tell by	5KUORS
kn:we	_L.<4k
kn:we after	dCDG2J
kn:we amount	XaIKH;
kn:we before	CB;NfH
kn:we bill	8JIMIj
kn:we by	N>CY^H
kn:we by owed	DeNNH6
kn:we can by	hLHDIB
kn:we closed	>H=K=s
kn:we debit	]aAGJ4
kn:we ends	+G8FDr
kn:we from	,e2G?Y
kn:we from you	h2JLMA
kn:we leave	8ICJCf
kn:we money	>Va@GM
kn:we money by	fIHJEA
kn:we money you	2>KKLj
kn:we must	IK^J<L
kn:we must by	gK7WL0
kn:we new	e6;G9P
kn:we not	K<S>Ca
kn:we owed	<BAG:t
kn:we pay	4?@K?s
kn:we pay by	GJCI@a
kn:we pay you	6EKMKk
kn:we received	/^KIER
kn:we send	KFZF;O
kn:we starts	7FBJcV
kn:we tell	N>JPIW
kn:we tell before	EJRYN8
kn:we tell by	6ESTRO
kn:we tell you	AM@LGg
kn:we visit	_A?FTF
kn:we year	^FbJ?7
kn:we you	CPG<aS
kn:we you before	<K,aTT
kn:we you by	aAV'p%
kn:we you debit	a<9MJJ
kn:we you from	IMDOHg
kn:we you lateby	EG9V<]
kn:we you money	D8KKIa
kn:we you pay	EGBLHc
kn:we you tell	JL?LJe
kn:week	]6J:HS
kn:week before	^Lh:96
kn:week by	TF4@S]
kn:week ends	8LKMDb
kn:week from	CKFLHd
kn:week starts	9GQHST
kn:within	O>EW>U
kn:within by	KH@GaO
kn:within week by	]K;E4R
kn:within you	aI?LGU
kn:year	HBR3H^
kn:year before	@?/U_Q
kn:year before debit	DLMNNa
kn:year by	Y:W0SC
kn:year debit	<^IMJN
kn:year ends	BDgE?H
kn:year from	.FGIFk
kn:year goeson by	NMaKM@
kn:year insurance	IV5LGe
kn:year money	XV>MJI
kn:year owed	dF?IV3
kn:year starts	UI@NJQ
kn:year we	9_<FBU
kn:year you	KHZHZ@
kn:year you by	NKVV/S
kn:you	PFI:Pb
kn:you after	P/fD:M
kn:you already	8?JGXU
kn:you amount	+Y<LFe
kn:you amount by	eGFGE>
kn:you apply	6ETK2a
kn:you apply by	NLaG^<
kn:you before	O3G>eH
kn:you bill	FW?JA^
kn:you bill by	SJ9[a<
kn:you by	G>YMUO
kn:you by already	CMpF:1
kn:you can	9B@5Pj
kn:you can by	=Eb)LP
kn:you can from	DMEJ4r
kn:you can pay	gL@KK9
kn:you cancel	3A5^2e
kn:you cancel by	BJ6aGV
kn:you closed	TDQY:M
kn:you contract	7ElT98
kn:you contract by	<K-h9b
kn:you contract ends	<HGAFa
kn:you contract starts	LI*FIu
kn:you cut	+ADGVc
kn:you dated	ZA2F9[
kn:you day	@GVCM]
kn:you debit by	S8>E1a
kn:you debit ends	B<UHBV
kn:you deliver	BFaB2S
kn:you ends	D<k=L=
kn:you ends by	bKNDEJ
kn:you form	QWCG,[
kn:you form by	6KAA?l
kn:you from	UZ2D7]
kn:you goeson	:;a@7P
kn:you goeson by	7JjH6F
kn:you if	-6IEOg
kn:you if by	3KVH?g
kn:you instalment	LMjC>>
kn:you instalment money	6CKOOl
kn:you instalment owed	pIJNF3
kn:you insurance	C=XBAV
kn:you insurance cancel	>LbLJC
kn:you insurance ends	?KrAH6
kn:you insurance leave	BGY;BO
kn:you insurance renew	:=@DIg
kn:you lateby	F4DW=b
kn:you lateby by	gBb?6.
kn:you lateby day	?@mH@6
kn:you leave	V<c<3@
kn:you money	^a+E=B
kn:you money by	6?aC9i
kn:you money debit	EaJOLA
kn:you money ends	XBaMM5
kn:you money from	>?BONk
kn:you money lateby	dNKLL>
kn:you money owed	<KINKe
kn:you money pay	0KMOMq
kn:you month	OTTD@L
kn:you must by	CIY6e4
kn:you must not	8bYB>C
kn:you new	TR-B[K
kn:you new bill	>BKNKc
kn:you new by	>JOIVU
kn:you new owed	Aa?NUC
kn:you new visit	JKINe;
kn:you not	H9UDSU
kn:you not before	>JbZ7@
kn:you not by	:HRJOW
kn:you not you	<@W?:U
kn:you owed	B4RG%j
kn:you owed by	YEGDg&
kn:you owed money	1FLNNp
kn:you paid	2G:KHv
kn:you paid by	0LbKE^
kn:you paid money	>NNPOc
kn:you pay	RL2?9a
kn:you pay before	OF9B5Y
kn:you pay by	rFb@6&
kn:you pay lateby	hHA@9A
kn:you pay money	E<GNNa
kn:you period	VJQc<:
kn:you permit	QONG;U
kn:you permit by	>GcFg&
kn:you permit ends	DIhKD=
kn:you please by	WIAFa4
kn:you premium	g?@FE?
kn:you premium by	gLIIB:
kn:you premium money	A;DLLf
kn:you price	<E[CHL
kn:you price by	]KLK?L
kn:you received	:AWHaC
kn:you received by	PK5COY
kn:you refund	CJDF;e
kn:you renew	:?)WWa
kn:you renew by	=LRK8a
kn:you rent	_-OARG
kn:you rent by	5MZI;Q
kn:you rent ends	@JKLIZ
kn:you send	;B;FXa
kn:you send by	[L>D]8
kn:you send owed	:CGNU]
kn:you starts	9T,FZU
kn:you subscri	M2_26N
kn:you subscri ends	:G[EHL
kn:you subscri renew	@c1>HS
kn:you tell	&[J;W_
kn:you tell before	IM<Jg5
kn:you tell by	JF:eY>
kn:you trial ends	EJkML7
kn:you valid by	BJfA4E
kn:you visit	DA.DU^
kn:you visit by	=L[FJS
kn:you we	O.M26b
kn:you we by	5DU?]N
kn:you we from	JGCOFg
kn:you we you	>B6FTa
kn:you week	XGVH=G
kn:you year	G7YA9Z
kn:you year ends	EGzKD(
kp:after	HBZ9ZM
kp:amount	[Z;ADR
kp:apply	Z?*FKd
kp:before	aAX6PG
kp:bill	wG.>>P
kp:born	"9JBOo
kp:can	]6NDSO
kp:cancel	"UEF>y
kp:closed	J4DDdP
kp:confirm	"6AD>}
kp:contract	DCYaR<
kp:cut	W]<6RQ
kp:day	B@T7W[
kp:debit	O[ZWB>
kp:discount	3=:KNr
kp:form	ENC<fL
kp:free	6K.YJo
kp:from	@OaKJK
kp:goeson	*tHhE>
kp:guarantee	"<l6OL
kp:if	>OBW]N
kp:instalment	vRRFC*
kp:insurance	>OkP0K
kp:itself	;jG]AG
kp:lateby	TOO>SL
kp:leave	0YApPL
kp:money	p[8H3P
kp:must	@=RAaP
kp:new	5e:L[T
kp:offer	(FQCCn
kp:owed	i[9:HI
kp:paid	^MG=:U
kp:pay	rW@7Q=
kp:permit	2<s:RG
kp:premium	ka@P3>
kp:price	KNKa9T
kp:received	A>JK?m
kp:refund	+CE8E}
kp:renew	??RwB>
kp:rent	[AbO>D
kp:starts	@FfCa=
kp:subscri	KVJjV9
kp:tell	7M:O^_
kp:thanks	/P;Aga
kp:trial	>Vi^D5
kp:unless	Q7W&aK
kp:valid	-@fI>M
kp:visit	I=V:aK
kp:want	<MTgJC
kp:week	8aN?aL
kp:within	1KW5[S
kp:year	;WdTFG
kp:you	@QTMXM
last	DAf;>j
n:!	ODNI4Y
n:#	[BJCGb
n:.	SUL?CU
n:;	L?6:Wa
n:?	A]:Y<K
n:a	K;QL:_
n:ab	DQ7>4m
n:abbuchung	Za5E@1
n:abc	;GaJDJ
n:abgelesen	BJELJg
n:ablauf	?EeE?B
n:abo	GIZ/B^
n:abonnement	>>IQ=c
n:abono	.=YEAm
n:about	5>PGR^
n:above	PN;MIe
n:abrechnungszeitraum	>J9HDo
n:abschnitt	@NAHaH
n:abzug	eMJJG>
n:acaba	W?mA7+
n:accept	_C:Be6
n:acces	:HfB=>
n:accident	;FJKFf
n:account	M_7O>T
n:active	>GaFBF
n:activity	CL?KIg
n:actual	@G]ICQ
n:addebitata	@[EK?P
n:addebito	:s?HD+
n:added	-<9I@y
n:addres	<I/HGm
n:adeyemi	5jAHE<
n:admission	:K?F;l
n:admit	6CaJ<N
n:admitt	@K;MCn
n:adult	ACaH:H
n:advance	SC:KEZ
n:af	0i[:W3
n:afschrijv	?eBJG@
n:after	S=a<?P
n:again	N=E@UY
n:against	VG_LI@
n:agent	NJ8CTZ
n:agm	NB4A-g
n:agre	LCVA:U
n:agreement	@FN;Pa
n:ahead	_C9GUF
n:aid	>KBIWS
n:al	J=NLQV
n:all	aWQ>"L
n:alla	MDfIS1
n:alle	=H[HYG
n:allgemeinen	HL>GEe
n:allow	OESE9O
n:als	?K[Y:I
n:also	lPD[<,
n:amount	d4BF@L
n:an	J;P6OX
n:and	OEa@FM
n:anmeldung	:F2?jK
n:anno	>DPFWQ
n:annual	G<3;Qe
n:annuelle	@BTFBU
n:another	J>P>5^
n:answer	0L?35s
n:ante	^/DVa8
n:antrag	CI9C^Q
n:any	V=AJKW
n:anyone	=MHMFd
n:apertura	@I;FVZ
n:app	VE2O[F
n:appeal	,I;=Z[
n:appear	;MDL>k
n:appli	@E]HKN
n:application	0H1FY]
n:apply	9I8J8q
n:appointment	5AOGVQ
n:approv	5CODVa
n:apr	aD?E>D
n:aprè	@EgV@1
n:are	j9E;DL
n:area	LNJPFa
n:arequipa	BG?KCi
n:around	7:ID,q
n:arrear	GCDH>_
n:arriv	GA0C2x
n:arrival	3<.Di?
n:arrive	C:O>Ed
n:as	0NVFCb
n:ascensor	cIMII>
n:asked	QF3E3^
n:assessment	JH8HLa
n:at	J>BB>p
n:attend	YJCH;X
n:auction	1J=L>r
n:auf	1=U?F^
n:aura	@aBIX@
n:aus	0AVGHd
n:ausgabe	A@6KAl
n:auszahlung	(9>H:y
n:auto	PaM[F9
n:automatically	Z8B9F]
n:autopay	3l?EE9
n:autumn	I?[DBR
n:aux	=RYC<N
n:available	5BRB=^
n:avant	S0GUYD
n:avez	[HLJ[0
n:avis	E@@C:k
n:award	YBMD3P
n:away	K5M<F]
n:b	@4a?NM
n:baby	FE?H1k
n:back	C=D@aV
n:bail	?EdBEB
n:baja	=H^a4B
n:balance	GKMH?a
n:banco	ae<FA4
n:bank	Ok%BFK
n:bar	5IEK>p
n:be	GN[>@W
n:bedingungen	KK;GFg
n:bedrag	_=5:1V
n:before	C;T@WX
n:began	4D2G>w
n:begin	;?"DUf
n:beginn	L93CIc
n:beginnt	AH9JCk
n:begint	E@AGZO
n:begleichen	mIJEL5
n:behandlung	ALGNLe
n:bei	VHW9PF
n:beim	OGAF;a
n:being	Q?ZJ9N
n:beitrag	4aEKGS
n:bellinzona	]G7D@P
n:below	D^@JVL
n:bereit	@EYJBZ
n:bescheid	IJGLCe
n:betaal	iKJC>8
n:betaald	Q?ZA=N
n:betaaldatum	N<AGGX
n:betal	4e,DFU
n:betalen	aAAC?K
n:betrag	fU9;;C
n:between	2FBKKr
n:beyond	<LfHD>
n:bezahlt	6CAKLk
n:bien	X>8IAW
n:bij	:UTLNN
n:bike	XEBJ=X
n:bill	FAKE;e
n:birth	IMGMJe
n:bis	E:YVVJ
n:biscuit	?JUMIa
n:bitte	e@JVR"
n:bleibt	CJJD5e
n:bloccato	@E7GEo
n:block	BL5K^T
n:blood	:B9EWX
n:board	)D7F__
n:boiler	O>SEBU
n:bolletta	Ha@KFQ
n:bond	ABTH:a
n:bonifico	LBAFCa
n:book	??V>F_
n:booster	@F;K^O
n:born	CIAJEp
n:both	VL@K>[
n:bought	7<4E9}
n:box	C8Y?._
n:boxe	:F<I^T
n:branch	BI=HaR
n:break	KGK=eB
n:bring	TF;BLU
n:brought	:FHLaY
n:buchen	SlBEG(
n:build	@K=MHi
n:busines	ZBRC:L
n:but	aL_E9>
n:by	]BAJaG
n:c	UEH=UQ
n:caduca	49d@:I
n:calendar	aI9La=
n:call	L6AKTX
n:came	NF8I=e
n:camp	/A5BhD
n:can	E<4?]_
n:can't	8JfJ9K
n:canada	I@a98M
n:cancel	-B"uTF
n:cancele	FMAaGD
n:cancell	08FaMX
n:cancellation	9E5NZS
n:canone	Pa7C9G
n:car	EBXC:W
n:card	GCa;LW
n:care	BF^D:T
n:cargo	MU<E;R
n:carol	DMGG?c
n:carri	6@GE:b
n:carta	>r;FD-
n:carte	=V;E>Z
n:cash	ZB;E6T
n:cashier	DMDM>j
n:ceas	ADmGB6
n:cease	;DgL@=
n:centre	:M@GVY
n:centro	EH=H]P
n:ceremony	>KALZR
n:cerrado	CF>IBf
n:certificate	=AQ@WU
n:chang	Q>@G/c
n:change	.?X@WR
n:chaque	?@7@Ti
n:charg	Lb"B=U
n:charge	=R<5Kj
n:che	73S?XS
n:check	_MZ?5D
n:chf	g67E1J
n:chiusa	=I>G<l
n:chiuso	JJCJFf
n:christma	D@7E5j
n:cierra	C@jGB9
n:claim	LY9@PW
n:clas	:>g<R?
n:class	AI=K=h
n:clean	9BLK;i
n:clear	c=+@:U
n:client	bB3Z;E
n:clinic	2EDFZY
n:clos	R:U?HR
n:close	A;Tjb3
n:club	P@VNIL
n:clubhouse	UK=K_G
n:co	;DWJ[J
n:coach	JF?E;c
n:code	J@VD+R
n:collect	^b&@=E
n:collection	aRIF=@
n:com	cBU>2H
n:come	LHI5?a
n:coming	S;/D1a
n:commenc	7B6G?y
n:commence	CF/GY]
n:commencement	AH=LCo
n:commission	@HDI@a
n:committee	bJDK5K
n:como	LMJa7D
n:complaint	AJ@J<f
n:complet	5EaI5T
n:complete	9KIIT^
n:completion	VE7J?V
n:compte	Bb7UJD
n:compter	?C;J>r
n:con	?NV7KW
n:concert	FA<HGb
n:conclud	9EnF@4
n:conclude	BGjIE9
n:confirm	PI9HcG
n:confirmation	?EAE<h
n:constaté	;LIL?j
n:conto	7c<>:S
n:contract	1CWE9_
n:contrat	8C^4=P
n:contrato	:@CU7b
n:contratto	>CUN=S
n:contribution	MH8F:d
n:contrôle	EI6LDl
n:copy	8HRFFd
n:correct	;GFMHh
n:corso	88gB4E
n:corte	<GAI:k
n:cosa	[a?CE/
n:cost	AH?HYY
n:council	BGOI>a
n:count	?D:ETd
n:counter	U>KFSN
n:county	MM@MAd
n:coupon	RC3>/n
n:cour	7EUB8b
n:cours	?KEL[T
n:course	5H>I8r
n:court	N=S:MO
n:cover	LBXA;U
n:coverage	5ANAD]
n:credit	E9UF3]
n:cross	@IHMFf
n:crouch	IKFMIc
n:crown	:I;If@
n:cs	DMDMIa
n:cuenta	Ta6@6H
n:cuota	EACHFd
n:current	K;fF@A
n:customer	HL<NKe
n:cut	gE5H6M
n:cycle	:>?HJi
n:d	/@YE:X
n:d'envoi	?KDKDf
n:d'hiver	GLCNCc
n:d'ici	g7HUQ0
n:da	8]-5_S
n:dagteken	;F?LDq
n:dal	0U@OFa
n:dall	IKCHAd
n:dan	CB>LdD
n:dance	@GCHDd
n:dankend	DAJMLb
n:dann	H?HW[@
n:das	bPQW':
n:dass	PM:HDa
n:dat	aL9Z>M
n:data	>a;@1a
n:dated	NF>F@j
n:datum	N7D9QX
n:day	UGNL>U
n:days	V8W57P
n:dd	RF>M@c
n:deadline	Q1)Mj9
n:deal	3A_ECQ
n:dear	dCEEAD
n:debit	Pf%;<E
n:decision	5I>BQf
n:declaration	=ITFaM
n:decorrenza	?AVK9[
n:deduction	x;:G;.
n:deine	HL;<Gj
n:del	F<MKQa
n:delinquent	i;1GAD
n:deliver	@E8F]T
n:delivery	N?RB+^
n:della	?FYH?T
n:dem	V=T3EW
n:den	DQP<WR
n:depart	@K>MZO
n:departure	=H9JQa
n:deposit	S<6CGZ
n:depot	SN>LQY
n:depui	7E9E=q
n:der	@RKMXP
n:dernier	/<HX2f
n:derrama	bc6I?.
n:derzeit	KHaGHI
n:des	T5@M*]
n:description	;DKJKe
n:desde	.S":7w
n:detail	%BaDcD
n:di	LDCOiB
n:dica	=HMNZI
n:did	7M6KHp
n:die	?@>EQf
n:died	CMHNGc
n:dienstag	9A<AfC
n:dies	LAnP;2
n:diese	SEX?RH
n:diesmal	;ZCXHI
n:dinner	CG=FXV
n:dinsdag	UJ?A^E
n:direct	,Z6AQb
n:disappear	7>_I]>
n:discharg	^G2F:^
n:discharge	XI4H5X
n:disdetta	CF3dNN
n:disregard	CNKOJa
n:dit	Y9Y;1U
n:do	h+Z,N8
n:dob	:D7H;}
n:document	?I>JW_
n:domain	3DRADf
n:donc	?IN[UA
n:donderdag	8;:BhA
n:done	E=I@V[
n:door	9?.U/w
n:dopo	@B3GcS
n:dos	^S@G:K
n:dose	(>4Fc[
n:dossier	EJ>MAc
n:down	D@KBNa
n:dr	KH>K<e
n:draft	S[5C?Q
n:draw	(B4I4~
n:driv	6H:EcO
n:drive	4HaHQG
n:drop	R<BCbE
n:dropp	>M:MDo
n:dt	[>9G4S
n:du	=@IACt
n:due	Z8CAbH
n:dura	DLhCA=
n:dès	@@WD>Y
n:délai	P@NW8P
n:día	WNKV7I
n:días	V>^HDB
n:dû	2EIKFl
n:e	_BaBB<
n:each	ZW6F<J
n:early	8G1JCw
n:earn	>KVJBV
n:easter	9KAIUa
n:edition	AJHNHd
n:ee	>JDI=j
n:een	:BJ:9m
n:eerste	?_UD9N
n:efecto	ED@E<j
n:effect	-BbA6P
n:effective	L?JC=_
n:eft	DJBKBe
n:ein	RZSZL4
n:einddatum	99y@7)
n:eindigt	?C_CDM
n:eine	bHN=AI
n:einen	]D]C=E
n:einlösbar	<EdA7H
n:einschließlich	VEC]Q;
n:electric	[KHL>Q
n:electricity	5BaBPM
n:elle	HReKH<
n:em	5<WAC[
n:email	;J:SV_
n:emisión	=H>LAn
n:emitida	KL@KLd
n:empiezan	FF@INa
n:employer	CMEOKb
n:employment	DIFKEc
n:empty	FG,AMc
n:encaissé	9KMOMh
n:enclos	?MIKN[
n:end	@?UD<Z
n:ende	O9TH8V
n:ended	*C7C?w
n:endet	I6]Z,B
n:ending	PKh=:?
n:ends	%<qC7E
n:engineer	3C9K]U
n:enter	BJRF>^
n:entre	FGGK<i
n:entretien	>ASEaD
n:entro	i.:__)
n:entry	[GOF7N
n:envelope	kMGLU1
n:er	^L9M.Q
n:era	?BCIGf
n:erfolgt	8WCHHd
n:erhalten	3>DHDs
n:erinnerung	CDFDDa
n:erstmal	=^e6F5
n:es	S?:_VL
n:esce	HCBKBf
n:est	P4N.Ha
n:estimat	9FHEOa
n:et	IN5DVW
n:eur	aM3A1M
n:euro	aD(=1[
n:even	WB3AE[
n:event	CK=LaF
n:every	DB3Faa
n:exam	,B9FaX
n:examination	/G6Ja^
n:example	9AlS/;
n:exchang	?I<LFh
n:exchange	9HCM=m
n:exercis	;L8JAn
n:exigible	m;EJE5
n:exp	'1q9.;
n:expect	c:FC.K
n:expir	/:e?9O
n:expiration	1>sF=4
n:expire	;6d@[=
n:expiry	)>nA>>
n:extend	=Kc;CK
n:extra	M;;IWW
n:eye	CJ=MaR
n:f	F<PD<a
n:factura	W?=EZJ
n:facturado	ILINMa
n:facture	7FDJDx
n:factuur	;HDMDn
n:factuurdatum	DDEJDg
n:fair	>LLMYP
n:faire	cKDRC=
n:fait	@C9I6p
n:fall	c9B@/K
n:family	GKHNDe
n:far	8IgHAG
n:farm	8HIIAf
n:fattura	A@EKDj
n:fatura	.FBIBq
n:february	fIEIA<
n:fecha	TFG=NT
n:fee	Y3.=:W
n:fees	t=2D<5
n:fell	AJ?K?f
n:ferme	aH=KCR
n:fermé	HJ>K@e
n:fermée	IHDLFf
n:fest	dBDHBD
n:fetch	HDYHa?
n:fibre	HMLOIb
n:field	@KIK_K
n:file	LF:?Sa
n:filed	7K.HcV
n:fill	T@;K:[
n:fin	P9T6/S
n:final	YKT;-L
n:financial	>LRMGY
n:fine	aA3CIK
n:finisce	>WlG=/
n:finish	";o<#N
n:fino	K9_XDE
n:fire	AIaK9N
n:firma	j>;D3>
n:first	[W%>JR
n:fissata	GABFaF
n:fitt	I@0F6m
n:five	WJJC?T
n:fix	]MaG:@
n:fixed	3BZBPQ
n:flat	(FTGPY
n:flight	<J:M8v
n:fly	1CV@ZS
n:flying	VD;I;W
n:fois	EaTFX@
n:follow	PA3H2a
n:food	:HBM@k
n:for	JIB>W[
n:force	1CaB2P
n:form	RA+W_@
n:formule	D?D[=^
n:fortnight	WK@MRO
n:forward	6HCGac
n:four	>EU@.k
n:fr	C@5AkB
n:frai	4G8OcI
n:fram	<FaJ@D
n:frau	ELCNFg
n:free	?4E3Hf
n:freitag	ZH>S^9
n:fri	Y;*7bC
n:friday	V:XTTA
n:frist	gC4==J
n:from	?LFCFj
n:fue	@D9BCj
n:full	O?MBWQ
n:fund	SBS?-W
n:funeral	<J@J>j
n:fällig	^OV<P2
n:fälligkeit	Y2?D7R
n:fälligkeiten	h>FFFD
n:für	a0"VGY
n:g	<G0JBq
n:gaat	R].;4_
n:garage	_JZE>A
n:garanti	>AQ<?Z
n:gas	LD;GZR
n:gate	HIUH4^
n:gave	PI=G@a
n:geb	CH?MBl
n:geboren	IHGJHa
n:gebühren	O9IFIW
n:geht	D8]a5E
n:geld	pQ(16J
n:geldig	EEF98b
n:general	DMINIc
n:generat	AJEF=j
n:geschlossen	AGiC1@
n:geschrieben	AKCLJd
n:gesloten	BF@G8m
n:get	M>[;NJ
n:gets	fIGDT:
n:gift	QE:G>Z
n:gilt	Q@Y3,S
n:give	aFBR3M
n:given	TB+T&i
n:già	<C:D4r
n:go	f.K="U
n:goes	YaU<-C
n:gold	II>KBf
n:gone	*CYE4]
n:good	D:b?#O
n:got	XH4GQQ
n:graag	gG:?T2
n:grace	oC;a>(
n:grant	ICKC9_
n:grati	:@14Yj
n:gratuita	@K<9dG
n:green	:JTKXL
n:grundsteuer	gEGIE:
n:gst	<IFFFg
n:guarante	9FhF=?
n:gym	=aiJE:
n:gültig	@EX?9S
n:h	RGYI.R
n:ha	BCbHCI
n:haben	U?3AaP
n:had	I[0MB]
n:half	[R.AZH
n:hall	0BRDZX
n:halv	Y?JMKN
n:hand	N@6[TT
n:harbour	;AK[7a
n:hasn't	TJAa8U
n:hasta	W-UXLB
n:hat	:CIF2k
n:have	aBYPF>
n:health	3a<BgG
n:hear	M@1T]P
n:heard	aJ>K?W
n:hebben	AC>HEh
n:heeft	?HGIGb
n:held	a>&F-S
n:her	T>6<VW
n:here	VE_@+P
n:herinner	GHFLGa
n:herr	@I?KU^
n:het	W:QHWI
n:him	<F;E[^
n:hire	NAWB;M
n:his	[B.ASV
n:history	5?EL<r
n:hold	V>P;PM
n:holiday	T@UD4Q
n:home	HA<BLd
n:honour	XJTJ>H
n:hot	?FXE?R
n:hotel	AD9GWY
n:hour	EI=HKh
n:house	WFTF:N
n:hp	JL>LMa
n:hrs	?ISJ]K
n:i	AXaB7P
n:i'm	5IBIAo
n:ich	Q:P>HX
n:id	;GXBe?
n:if	OB<9TZ
n:ignore	3LCLGl
n:ihn	bVV688
n:ihnen	4A5<Yf
n:ihr	-;WGI]
n:ihre	56NR[Z
n:ihrem	WY:KD?
n:ihren	BIXNZ<
n:ihrer	EE<DaQ
n:il	9UCHT^
n:im	6YUG@Y
n:importe	a?=@7O
n:importo	SaDEC7
n:in	BAAFXd
n:includ	VARXN@
n:income	7KFGaa
n:increase	7EIMLm
n:ingangsdatum	JJ:LCk
n:inicio	GE;F=m
n:inspect	;GUF>_
n:inspection	0<KASa
n:install	;?@IAl
n:instalment	eN4C@D
n:insur	<HJC;^
n:insurance	2BG9=m
n:interest	J<WGAX
n:internet	EJ<I@h
n:interview	@J8HcF
n:into	2>PH;l
n:inv	=JFMJd
n:invoice	JD=JDg
n:isn't	RJT8@T
n:issu	0F<IA~
n:issue	OCPF7W
n:ist	K1T9bH
n:it	aCKADQ
n:it's	^;hAH2
n:its	R>X?HN
n:itself	WS=H9Q
n:jaar	>9k31N
n:jaarnota	FF4H@m
n:jab	?J:H[a
n:jahr	UVI>DM
n:jan	TI>MHQ
n:january	PCFK>X
n:je	GY67WX
n:jetzt	8YY98S
n:jeweil	^QLNM?
n:join	5H<F8v
n:jour	NBL:[J
n:journey	BJ^J9S
n:judg	CLDNEh
n:judgment	AMLONb
n:jun	gC=F@>
n:junta	J=:F]U
n:jusqu'au	G-X_BL
n:just	NQ1RXU
n:k	5CaH>O
n:kann	@J?7fR
n:karte	??5GHq
n:keep	[<?ANS
n:keer	VU?E@P
n:key	]D^BN8
n:kindly	aLFAa3
n:kitchen	aG:BXP
n:km	<LENFk
n:know	1GVUa*
n:kommt	7M8AXW
n:komt	W93AaH
n:konto	YL5X@E
n:kontoauszug	BLFLJd
n:kr	aH?KBI
n:krijgt	=F>>4p
n:ksh	gG=K8A
n:kundennummer	HNGONa
n:kunt	DL^5IR
n:kwh	>LaMHK
n:können	:MG5[T
n:kündigen	@N<eFA
n:kündigung	9GEe0O
n:kč	dFAJG>
n:l	8>7J=w
n:l'échéance	[GYKJ@
n:la	X?8YCa
n:laat	<G^JX.
n:laatste	Z6WZ:B
n:labour	AIiJ=;
n:lady	TM<KFT
n:land	UJ9E<e
n:landlord	^FAC:R
n:laps	1@bB<J
n:lapse	3GaG@M
n:larkmobile	AE9IAp
n:las	T?PCJT
n:last	L;M>4c
n:lastschrift	=NHJI[
n:late	P8NB-Z
n:later	VBQOZ>
n:latest	eDG8LC
n:laufende	EGk9C;
n:laufzeit	CHl<A8
n:le	HIIDNa
n:league	<KELDh
n:lease	A5K8O^
n:least	aGJC9R
n:leav	JNF3Ha
n:leave	@CEW%n
n:left	1=XF/l
n:leistung	8FLKKh
n:les	MVI5SN
n:lesson	K;W?NR
n:let	HJVN[2
n:letter	_@5>IO
n:letzte	SZ25.Z
n:letzter	S7SP3M
n:ley	@E5D@p
n:li	PE@;ZR
n:library	MHVJ^?
n:licence	@FdCDD
n:licens	>ITCJT
n:lieferung	aH]KH:
n:lieu	:U4DQU
n:lift	LDLE0^
n:like	cKaFX+
n:limit	YD7I>R
n:limite	dASW<4
n:line	0GS<>]
n:list	4?E=T^
n:little	<IJLAi
n:live	AL6JBk
n:llega	HJTI?V
n:lo	VG<IN^
n:loan	W:GDVL
n:lock	-2a?j7
n:lodg	><5JWe
n:lodge	UK:IUX
n:loi	FLAMFe
n:look	OC4BVU
n:loopt	@2a15X
n:los	Z=8C<^
n:loss	@NHMFc
n:lost	:GbIDJ
n:lot	YJ;K<Y
n:ludlow	JL@LG^
n:lundi	BJ>U9e
n:längsten	^@W<;L
n:läuft	A@g8@F
n:lì	GKDNGe
n:límite	aAGFGG
n:m	/AeWIC
n:maandag	CD9ZTR
n:maanden	<5PG@a
n:machine	@FMHH[
n:made	6A)ASy
n:mahnung	@EBJBf
n:mail	"9YBEh
n:make	aBMD*Q
n:man	PJ<G9a
n:management	TD<CVQ
n:manager	A<3?Fj
n:manutenzione	EKAK2m
n:mardi	<>3DaK
n:mart	TF>CD_
n:match	2C8JV^
n:matur	QAdC8C
n:maturity	@@t=42
n:may	FI[F@V
n:me	_@-KNM
n:mean	V>?G_<
n:medical	=HFHKa
n:meet	R>6DGb
n:member	EVJ7OW
n:membership	5?_7?Q
n:menu	:I:K6p
n:mese	99VA?^
n:mesi	CDc5?S
n:met	B<WYGM
n:meter	9@NDK]
n:midnight	UD]E8G
n:mindestlaufzeit	><mCD8
n:mine	?LGLe?
n:minimum	KHgLFI
n:minut	;H>LAm
n:mir	aH5SGK
n:mise	8E>ICo
n:miss	SD2DPV
n:mit	.U^9_B
n:mittwoch	aC<E_=
n:miércol	DG<Vk4
n:moet	b:<MZ.
n:mois	>LX6UR
n:mon	Q<,;mB
n:monat	^XQBJ9
n:monate	AFk=F8
n:monaten	IMcELC
n:monday	QQ9GSV
n:money	p@<6.D
n:monitor	BIgKE>
n:month	QZE?GT
n:monthly	b.2C7R
n:more	6HaCLa
n:mortgage	.KXGA[
n:mot	2ChTK>
n:moved	-CFB^^
n:mr	i@+CND
n:mrs	3G5FUk
n:ms	[L@M?Y
n:mulhearne	=F>KHn
n:mum	BKEEHb
n:muss	VB0aMD
n:mutuelle	FI@MLf
n:muy	Q<R];<
n:my	a@2;OY
n:más	_96_7A
n:möglich	8EA_Q[
n:müssen	BaV9QC
n:n	aMHF=G
n:na	1F_F=S
n:nada	;^KPAP
n:name	?AM@dH
n:namely	eMLNH=
n:namur	HI?MFf
n:nd	O_:F=K
n:need	U;S-KS
n:net	g>7F>>
n:neuer	BZDI>[
n:new	:]K@9^
n:next	[3c7KB
n:nicht	_Z"V2J
n:niet	Q6%aD]
n:night	G?QAaH
n:no	GBGRBe
n:noch	@Aa2EO
n:nog	B?KPPV
n:non	W@BY;N
n:noon	UCU>W@
n:normal	X]4J>H
n:nos	;A6Y@k
n:not	H:S.Ed
n:noth	LA-F0j
n:notic	=ICLBh
n:notice	"?2q<d
n:notre	AG[I@O
n:nous	@@=cMJ
n:now	];N>FL
n:nr	=I6NFp
n:number	KC+>kH
n:numero	;<X?1a
n:nummer	BK;KEf
n:nuovo	AB;@Pa
n:nur	-@OUB_
n:nächste	-[D@YQ
n:o	Z?DH3[
n:obra	BGUI;Z
n:of	FLFDDj
n:off	POcO=D
n:offence	.H<H@u
n:offer	4D+CXh
n:offic	CNFNJe
n:officer	<KRGdC
n:ohne	VI3NWU
n:old	G?CD7i
n:oltre	XDJX?K
n:om	FGWJ;Z
n:once	9HfJUB
n:one	SPN63a
n:one's	3AMF6m
n:online	U@3Qi<
n:only	"@ZQKZ
n:ons	.?OOM[
n:ontvangen	H?DBDd
n:onze	YB>ICV
n:ook	=;O=?g
n:open	>CFBX_
n:opname	KNJOEb
n:opt	:?7McQ
n:opzeggen	CIXZ8<
n:orchard	MH:J@c
n:order	?YK>9a
n:ordinaria	CC<El=
n:ordinarie	lAJKL5
n:ore	;IeFEC
n:original	<J@L@k
n:other	QH:GNW
n:our	X?QGOM
n:out	FDX=0_
n:outstand	hJ?LD;
n:over	C1d?"X
n:owe	TG<I<[
n:own	=L>GP^
n:owner	IE=I:g
n:p	;BVDgA
n:pack	:ILJYR
n:package	VEgHA5
n:paga	oK@EA2
n:pagamento	-OKJKo
n:pagar	eJ@IF@
n:pagata	Z@8D?W
n:pagato	QE=EEa
n:page	CAGJaR
n:pago	OU=E?S
n:paid	VCPD?Z
n:paiement	Db<@FP
n:panel	CI9LBi
n:paper	;I7H2r
n:papier	C@=K>n
n:par	Ha,W7T
n:para	<8TMUY
n:parish	WLFL:_
n:park	/F@GZZ
n:part	g3*LJG
n:parte	@a8G;W
n:parti	SASI:R
n:partir	/NAX2h
n:party	AG=B*n
n:parvenir	THDZ;L
n:pas	Z=.96n
n:pasado	@C;KGg
n:pass	.@S=1a
n:passport	9E7FVj
n:passé	7?KE9e
n:past	bB[F>:
n:patient	>GUJ=^
n:pay	gM=F<M
n:payable	];6D@R
n:payer	PHZ=?P
n:paying	VGK@MN
n:payment	ZV)C7V
n:payroll	7@BEVi
n:pays	NH:I<]
n:penalty	_HAF=H
n:pension	NTCG7]
n:per	8KAMS^
n:period	ICEPCf
n:periode	ADQ@?Y
n:periodo	==XB>^
n:person	BJJNJd
n:phone	LG4:?m
n:photo	NJ>JMY
n:pick	8;-Bca
n:più	VC9a?G
n:plac	*?7Ca^
n:place	KANF&c
n:plan	7QTPXK
n:plann	>]7?@Z
n:play	7GVH8X
n:plaza	=IDMGi
n:plazo	;@DCb]
n:please	bEHa?H
n:plot	FKcJ<D
n:pls	kMGJ@4
n:plus	S=aRM<
n:pm	RBPN_@
n:point	>GKH[R
n:poli	9?a@@K
n:policy	4?S@@a
n:poll	>KBK<i
n:pool	@IXE<W
n:por	TUH>[F
n:port	EKFK;a
n:portal	4DFUcG
n:post	Q>*D@e
n:postmark	gB5C8G
n:pour	f16Sa7
n:practical	IMZK@L
n:pre	6d<J_;
n:precio	?GJ@@a
n:prei	<E3>9r
n:preisgarantie	;B]<3M
n:premis	2ImA==
n:premium	R<]D=O
n:prend	CDdDCC
n:prepar	8F9IAt
n:present	DViF<B
n:previou	7F9IBv
n:previsto	;aDIJP
n:pric	;I4C7s
n:price	NT@A.b
n:prima	NOKM5[
n:print	O@D?:a
n:printemp	BH>BZW
n:prior	<MU?Da
n:pris	HLCJKa
n:pro	]BVC>B
n:process	?F=LBm
n:prochain	PX;Ha9
n:produc	FGDNKg
n:programmata	GLFM=g
n:promotion	GJ=MLe
n:property	ZC8H[V
n:prossima	GSEL?]
n:prossimo	9f>DV;
n:protect	5JkD8?
n:protection	ICmJ@3
n:prélèvement	V]6@6C
n:prévu	V;HNCY
n:próxima	KHT@*a
n:próximo	[[;ZQ5
n:public	<MCNEj
n:publish	CE=NHh
n:pump	TD6GZN
n:pune	EMEMEf
n:purchas	4FNKBe
n:purchase	2FNGDf
n:put	cHLD3K
n:période	FKGKKf
n:q	DLFN@h
n:quarter	a>.D>S
n:que	Y2KCMQ
n:qui	DWL:D[
n:quote	a?.C:]
n:r	O5CD1d
n:rabi	6>CCfE
n:rais	4FHKHo
n:ran	@L/KDs
n:rappel	<E=H8p
n:rata	Z2@F?T
n:rate	a@U@7H
n:rating	XJ;LFR
n:rd	WT3C<R
n:reach	P;TP>U
n:read	)<C>Sh
n:ready	E95D-r
n:receipt	2F6EGo
n:receiv	=;<VBm
n:receive	RFX;KN
n:reception	[LD[G>
n:rechnungsdatum	9GGKFk
n:recht	HJHMKa
n:recibo	9hADBA
n:record	TA?F3c
n:redeem	CFM@7a
n:reference	NH<LTV
n:refresher	;HWD:Z
n:refund	)C;FVk
n:reg	AMGM<m
n:register	B67CcZ
n:registration	M@a@2I
n:rehearsal	8I?GTZ
n:reiseversicherung	DH[@EQ
n:releas	KG9MHa
n:relevé	667<Ir
n:remain	LEd>L@
n:reminder	2IBL=t
n:remit	aJ>G>K
n:ren	8HYIDO
n:renew	OUHJ#Y
n:renewal	1;SN2[
n:renouvelle	IJcAL?
n:renovación	<FSZ<I
n:rent	ZR3?SN
n:rental	RHfKC9
n:reopen	>G7H>l
n:repair	0DVD7[
n:repayment	k<9B6=
n:replac	8IYH9d
n:reply	5DEJLc
n:report	KBDG@i
n:request	BF3MaP
n:requir	Y=g@78
n:resident	BIMV>X
n:rest	XCLI3U
n:resta	CK7B@l
n:result	DJ;J?g
n:retir	DJ>MCi
n:return	%B:RfV
n:rev	;HCK<n
n:review	+9-Bap
n:reward	<EaLJJ
n:reçu	3A_@DV
n:rhône	FHDIFc
n:richiamo	?IBM?j
n:right	NH1E]S
n:rilasciato	FG9K;l
n:ring	SF86TV
n:road	;EaDAK
n:rond	ZP175Y
n:roof	3JIIRX
n:room	I=4<dR
n:rota	6K9JPd
n:round	YD:GOP
n:row	=JVKES
n:rs	QB<G6[
n:run	L8OCQS
n:runs	AJUA7[
n:régler	cFEGBC
n:réglé	P<EFHa
n:réglée	A@KMNa
n:s	+AeBQE
n:s'achève	GGlCA5
n:sabato	;BAGl7
n:sail	KC_I9F
n:salary	KU7MDX
n:saldo	C5DIFg
n:sale	2?'CH~
n:same	S]:HWC
n:samedi	?C:IaK
n:samstag	GJDJh<
n:sans	KCNRb2
n:sat	L;">hG
n:saturday	_K6?^?
n:saving	F[7JA^
n:saw	>H4KDo
n:say	]?0YW6
n:says	B8aD/V
n:scade	c7f>;"
n:scadenza	aXTQ-0
n:scaduta	8ACLLk
n:scala	?D6IUa
n:scan	=C;FaN
n:schedul	Tf0?/>
n:schedule	i9AHa-
n:scheme	=FaHEV
n:school	MA"P5n
n:schreiben	FM8a<_
n:schriftlich	IMOWT:
n:schrijven	XbAD>>
n:screen	;KaL_A
n:se	-UX"C_
n:seal	?HaKLA
n:season	'CS9SZ
n:second	m>8A*G
n:secretary	EI7Xc<
n:security	DHTJ<X
n:seen	KI:E8h
n:seit	>A3CA|
n:send	a?Q94V
n:sent	3C<G9|
n:sera	/bG<*]
n:seront	HA[G;R
n:serv	:H8F=q
n:servic	5GDAKk
n:service	,=Y?Ja
n:será	>QL>C_
n:session	R@1BZM
n:set	^4/>AY
n:settl	ZD-D4]
n:settle	xE2=/3
n:settlement	rFCJA0
n:shall	N:Z@=M
n:shar	?L@KaN
n:shed	9CYKWX
n:sheet	6MHMTe
n:shift	MJXJ:N
n:ship	Z98IAQ
n:shop	I:a;1Y
n:should	9>H>*u
n:shout	>J?Zd5
n:show	ME>J9e
n:shown	JKBMBa
n:shut	B>SCJX
n:si	hFJ(MJ
n:sich	=LN8hA
n:side	8J9J=q
n:sie	M;AUXR
n:sign	=>6JEm
n:signature	4A]DHN
n:signé	8EZ=MV
n:sin	G6U:SZ
n:since	7D"G<~
n:sind	H=B7Wa
n:singapore	:IBMaG
n:six	Z@7>d?
n:slip	7GdZO=
n:slot	:I<HT[
n:sms	CHD]<P
n:so	l9<UK;
n:socio	UJ@J?[
n:sofa	DKHOJb
n:soit	hAV@O+
n:sold	4I4E3u
n:solo	DL6@Me
n:somit	GGaGAI
n:somme	Q8DFFX
n:son	c8V:+F
n:sort	_L=F8T
n:souscrit	LJBKHc
n:spend	3FhCGG
n:spent	XAmG6+
n:splatnosti	cF@C?A
n:sportello	<I_E=T
n:spring	V><F>Y
n:spätesten	O9>f<I
n:staat	3R69Dn
n:staff	4J=IMj
n:stand	F9B8:i
n:standard	@GEGGc
n:start	QD=AN[
n:stata	E=AMFi
n:statement	?C@IDo
n:station	4HKDUa
n:stationnement	8B[H;P
n:statu	<KQLGb
n:stay	'@V;)a
n:step	NF?H_O
n:still	^<=WRH
n:stop	K5q0&>
n:stopt	C?i5A=
n:stor	?I@L@j
n:storage	>FADPk
n:store	PIaHZ>
n:street	2E,GUh
n:strom	;M=LCk
n:student	0G5J@w
n:studio	A9NT@Z
n:su	PQ>:MT
n:submitt	PG:HXN
n:subscription	LaOL7H
n:such	TK;H?^
n:sum	hIAKD>
n:summary	9G?LLh
n:summe	P=IGEY
n:summer	P?0@^S
n:summon	DNDMaN
n:sun	9A2E_M
n:sunday	[:(KdD
n:suo	CVTF<N
n:supper	5F?IQg
n:sur	OW6@2S
n:surcharge	iMEKG9
n:surgery	aK?I<T
n:sweep	=DdKA@
n:switch	6=_B@O
n:t	48R[LO
n:table	II>K4l
n:tag	4CRYUO
n:take	_N@<%X
n:taken	NTD=IX
n:talk	<KUF?^
n:tank	6G5HVg
n:tard	V?LURF
n:tardar	[;7_7C
n:tarde	X9Pa:7
n:tardi	WC>a@D
n:tarif	3>ZAB[
n:tariff	@EbIDC
n:tarihi	dC7F=C
n:tarjeta	PR6<>Z
n:tax	T@WC4L
n:te	_CA]?I
n:teacher	CL6HXa
n:team	;HOHaG
n:technician	@K>J6l
n:tegen	h>S=V:
n:teilbetrag	L4DGDX
n:teilen	MA>WBW
n:telephone	:D;C?k
n:tell	3FEaa"
n:tempo	]D7A>X
n:ten	Q9V[FB
n:tenancy	<D;G?n
n:tenant	7D[FNW
n:term	:>X;:d
n:terme	CApH=2
n:termijn	P;]JEL
n:termin	i<*<CH
n:termina	N7j84A
n:terminat	8AqE78
n:terminate	BEka:9
n:termine	M8fQF9
n:terrace	?I>L[P
n:test	)=B?Oj
n:text	:I:@[S
n:th	O@?L7]
n:thank	3LKKDs
n:that	NNTXb9
n:that's	u?PB/*
n:their	JF19=m
n:them	<@a=YH
n:then	QE?G:b
n:there	9@XG0a
n:these	[@^NM4
n:they	+>iF0H
n:they're	[J[K:C
n:third	PLIM?V
n:this	YF<DHa
n:three	c6TF9C
n:through	=1mC%M
n:thru	28g@9J
n:thu	>E6DaS
n:thur	H>O?RR
n:thursday	X;/UaG
n:ti	;]OF?K
n:ticket	*<Y=j?
n:tiene	7ID^RQ
n:til	;JaKAX
n:tiling	JB;NJ[
n:till	N;Y67U
n:time	aK8O=O
n:timetable	9I5E?p
n:title	ELAK9p
n:to	F?eATP
n:today	:IOLId
n:told	AM@YXO
n:took	=I7I<m
n:top	KTKB4Z
n:tot	28MMHc
n:total	K.:DCb
n:town	YFCK9Y
n:trade	HIELJa
n:train	;G^H;Q
n:transaction	QE>I;]
n:transfer	H;WE<[
n:transport	>[ALHV
n:travel	MD_C-O
n:tre	T@^BBM
n:treasurer	cE9H7L
n:treatment	?ISL[K
n:trial	6BFG?g
n:trimestre	Z=5CXI
n:trip	+@QD0d
n:troi	J<RKKW
n:truste	;MIN>p
n:try	b9:H<L
n:tu	8c4D]M
n:tue	8E8HjA
n:tues	eD7FW@
n:tuesday	P63SaR
n:turn	?IM?7g
n:tussen	<C>K;q
n:tweede	WV?E5V
n:two	Y<a8UA
n:término	GHiHF;
n:u	Z6JZDK
n:uhr	?EVH/_
n:uiterlijk	Y/@Xa/
n:uiterste	a<>CEE
n:ultimo	SQ:A9]
n:um	hLD?<F
n:un	T:UHHO
n:und	JAVQ>X
n:under	2@LY8e
n:une	:^GF;W
n:unit	==gAIJ
n:unles	]I?]:?
n:unpaid	a:2F8Q
n:uns	*QP]U=
n:unser	DDa;=]
n:unserer	IMFMAc
n:untersuchung	@MFLIe
n:until	;=fABU
n:updat	7D[CBX
n:update	dD6F@O
n:upto	]CcE88
n:us	E=E]QV
n:usage	EM@LFa
n:use	><i/?M
n:used	,AfA3V
n:using	9IaD<S
n:usted	fCBD9N
n:usual	[9BNHZ
n:utrecht	EI9KDj
n:uw	"1IIWb
n:v	5D6GWc
n:va	[7SJQ?
n:vacacion	DMAH>e
n:vaccination	6EJGgD
n:valable	=Ea=2K
n:vale	2Ej@W<
n:valid	=@XBCW
n:validity	7=^?4L
n:valido	GMfFF;
n:valuation	9F9JYV
n:value	/B1FcW
n:valuta	4B@>Gq
n:van	;JP@=i
n:vanaf	2IN=%j
n:vast	<@FSYR
n:vat	7a>JJK
n:vence	g3g?3/
n:vencimento	PZ6DIK
n:vencimiento	bJZ=53
n:vendredi	E<SYQI
n:verliert	JIaKI>
n:verloopt	?>YD>Q
n:verrà	:eIDX3
n:vers	<<=IW^
n:versement	A78D<j
n:versé	?CHLGc
n:vertrag	:ANGMZ
n:vertragsbeginn	CB.?Gt
n:vertragsende	;<]]9>
n:vervaldatum	j?<JCB
n:verzeker	FGG=F_
n:via	RD:H6_
n:viern	aH7aO7
n:vigencia	?FRE>Z
n:vigor	=DZF=R
n:village	<J<KeC
n:virement	AEJLJd
n:visit	J@NCF]
n:visita	HGKD6e
n:void	3DnI?@
n:volgende	N0;CaI
n:vom	8G9EA~
n:von	a0f54L
n:voor	a.AKZB
n:vor	LBGH6b
n:voraussichtlich	:HCMGl
n:vorauszahlungen	v>GHG+
n:vos	W36G9S
n:votre	8b7XXK
n:vous	Q0BNiA
n:vrijdag	^?MCY?
n:válida	:D^@@L
n:vóór	J1GPcC
n:wage	Q<6H8[
n:wait	eL3IQB
n:walk	?L8I9o
n:want	d;00LI
n:war	XE=F4a
n:ward	;J:MBo
n:warehouse	CMHNGc
n:warranty	?D]E;I
n:wartung	>A_HTD
n:was	3E/JB~
n:wash	?IVK;_
n:wasser	[;;I@Y
n:watch	>GU=9W
n:water	OF5B5p
n:way	7B>M@o
n:we	P_<EMN
n:we're	HB[G6X
n:website	?A]KYE
n:wed	X=/?d@
n:wedd	XH8KVL
n:wednesday	U?+IbK
n:weds	XEDL^?
n:week	K9H;P]
n:weekend	=I9KBk
n:weer	JIX[5P
n:well	5a^K=N
n:wenn	VHH];C
n:went	:=5MFs
n:werden	Ka0>.H
n:were	JE7H;f
n:wet	EH>K>h
n:weten	@HTTS7
n:which	[N<4eF
n:who	IG.SQY
n:wie	a5CQIL
n:wij	F:-H[X
n:will	BHT>;]
n:wind	<I]JBM
n:window	SE9H<[
n:winter	4E6G4u
n:wir	?iMJMF
n:wird	?bD9(W
n:withdrawal	ba6B^2
n:within	FB;H0e
n:without	^D>1^K
n:wochen	WLc;?6
n:won't	8CMHBh
n:wordt	^K3<M[
n:work	5CYASR
n:workshop	KM?MJc
n:would	=?0D+x
n:wrap	?KTLDV
n:writ	AM9aV7
n:write	;L;eT6
n:written	O<*XNZ
n:wrote	DLLNNb
n:wurde	:>-D>y
n:x	AEBMJk
n:y	@PSVLM
n:yard	@MBNV^
n:year	C<N<+i
n:year's	BUTM7S
n:yearly	>:JFCj
n:yes	?J6DFi
n:you	Q?:NAh
n:you'll	'GaH5q
n:you're	^@>;IU
n:you've	XJWJW?
n:your	UV@?LV
n:yourself	gKGJ??
n:yr	2WcH>A
n:z	PH<JAW
n:za	GD;?gE
n:zahlbar	V=7A>T
n:zahlen	pJGGE4
n:zahlung	QC=DBY
n:zaterdag	:A?BcH
n:zeg	BF@a@V
n:zeitraum	:F2FBy
n:zelf	QI]D^1
n:ziehen	U_BFD;
n:zijn	W:,a-a
n:zondag	<E;Xk3
n:zone	5IMJ?g
n:zu	c=:@9J
n:zum	G?VDQU
n:zwar	[A@S:S
n:zählerstand	GL=E^V
n:{x}	NJaE?R
n:¤	gNBC=L
n:ª	U<BI@a
n:º	Va6E28
n:à	N>^IZ;
n:ça	dIZFB9
n:è	BEP,aN
n:échue	I:FIFc
n:échéance	[H^>;?
n:édité	CGCMCi
n:énergie	FGBIEf
n:était	6G;HGm
n:été	A98FCr
n:última	=AS=9^
n:überweisen	K=EDC]
n:überweisung	KC:B:_
n:übrigen	;?XDRQ
n:त	dHCIE?
n:थ	dHCIE?
p:!	<=D7[m
p:#	bMNCHS
p:%	CKZ>4X
p:;	EL87fU
p:?	"DEz[=
p:a	<RMSUT
p:aan	EGh]8C
p:aangifte	9FNHcC
p:aanslag	SD=BaF
p:abbiamo	_D?<7^
p:abbuchung	9<69gF
p:aber	]DQ<UF
p:abgebucht	:_KA^;
p:abgelesen	JN<LFf
p:ablauf	<CQ>0b
p:able	J[>M^?
p:abo	983_XQ
p:abonado	LNHL;f
p:abonnement	KZ5k8I
p:abono	:[OFc<
p:about	-JN4pJ
p:abroad	4NZK[U
p:abschlag	NW;F<Q
p:abschläge	_[GLH:
p:academic	[E;H@K
p:acc	CiFM@6
p:accept	O?;?%p
p:acces	=M>N]S
p:accident	?IBK;j
p:accolta	UA@J@X
p:account	OK@CI_
p:acct	AONOOb
p:achebe	EI<KVX
p:acht	5DTD9d
p:acorn	aH?L=N
p:act	LLELFb
p:action	?H:[:f
p:active	ALbKJH
p:actual	V^9FAK
p:add	VJ9KSX
p:addebito	*KM<4h
p:added	X:>a5U
p:addres	:CW?Fa
p:adjust	>F8L]a
p:admin	bIJMBC
p:administration	BGDMIb
p:admission	PI3I)l
p:adult	K;h=3?
p:advance	]F@CFS
p:advice	4GAMHq
p:af	4h<BRA
p:affect	:[>KRf
p:afraid	XG=ZSG
p:afschrijv	=;Lh:>
p:after	PRMDa@
p:ag	XF;J<Q
p:again	Q5IQbD
p:against	?H]J9V
p:age	>D2IMm
p:agence	8F8E6q
p:agency	ZC^EN:
p:agenda	FG:I[P
p:agent	6IdH7N
p:agm	]H2EQL
p:agre	Z:YFIF
p:agreement	F6JMcM
p:ahead	*<@VpH
p:ahoy	CNQL:a
p:ahí	^C8C6^
p:ai	5:d9AS
p:aid	CDaHi1
p:air	<NZN?R
p:al	9QSGA_
p:alarm	5Bc?^0
p:all	HK9BVa
p:alla	WY1G2g
p:alle	XD>HQR
p:alleen	BE[He2
p:allegato	fBaF79
p:allen	CBQK3a
p:allotment	WL8HaI
p:allow	]=TXW;
p:allowance	8aaJO@
p:almeno	DDNG<c
p:almost	54[L?b
p:along	3GUKQW
p:already	8D^P-i
p:als	VGN6UL
p:also	2TK4eP
p:alte	TY3>^E
p:alto	DNHO9k
p:altogether	EcGLEH
p:altri	91.M9x
p:altro	4T.aJU
p:am	7KW*dL
p:amt	WA^C:F
p:an	;KQG=j
p:anbei	?YHK9]
p:anche	+IJLZP
p:ancora	lVaN2,
p:ander	DW>IWL
p:andere	ZX5X>E
p:anderen	;E6FS[
p:angekommen	@JQGXK
p:angepasst	@KMMLa
p:angestellt	>L:LXT
p:anke	2?S?Sc
p:anneli	a9_AR9
p:anni	25]>?a
p:annika	;ZMIa@
p:anno	:_WAME
p:annual	U[J>FL
p:annuelle	KeJ@BD
p:année	8U0aKU
p:another	GPCb5W
p:ans	8=a:UG
p:answer	RL=JOZ
p:ante	QS]6;L
p:anticipación	AL7T_L
p:antrag	9CQATZ
p:anual	7>:_;e
p:any	"a:ULu
p:anyone	8KMH7h
p:anyth	/aUUb?
p:app	ZO>e*G
p:appareil	9GaLDJ
p:appear	QJ9JT]
p:appli	SD7]+a
p:applicable	Oa>NHL
p:applicant	8IGIYZ
p:application	WO>DYN
p:apply	6ISHAh
p:appointment	PF;?8f
p:approv	9L4CTk
p:apr	RG0H@f
p:april	K^a>=?
p:aprè	B@W9F_
p:apt	<LKMFb
p:are	K<S<cH
p:area	DFML?d
p:aren't	GLaDFR
p:arequipa	?G?KBh
p:around	<G?IdJ
p:arrear	f90G;H
p:arriv	;XEDGa
p:arrival	>G8<k=
p:arrive	Z:RW"V
p:arrivée	@J;6_V
p:art	BX?ea7
p:artikel	:EREZN
p:as	JT5>U^
p:ascensor	W^HGL<
p:ash	CNMNKa
p:asks	?MSa6J
p:assess	hGCL@<
p:assessment	p>+CZ@
p:assistance	9NUCN]
p:association	6[7MZW
p:assur	9GaIJP
p:assurance	[K9W;W
p:así	"_SH5a
p:at	H>@McO
p:attach	8MAKca
p:attend	5I3Aa_
p:attestation	LLDMJc
p:auch	NaRJ/N
p:auction	B]>K6^
p:aucun	]Th:?/
p:aucune	7b:Y?]
p:auf	]RKF:S
p:aunt	Y?YY7=
p:auparavant	LMcII:
p:aus	NTU?JM
p:aussi	XB:CWR
p:authority	9TbJGL
p:authoriz	DJ7LHk
p:autodraft	aDFLBG
p:automatic	,rBLD9
p:automatically	ZTAe6I
p:automatico	MYXB9E
p:automatisch	>_8GVM
p:automatische	DE0EXf
p:autopay	Ca>MIK
p:autr	OH>I]N
p:autumn	:DILAi
p:aux	86T>A_
p:available	]EZL>D
p:avant	;LK:VY
p:ave	aK>MBS
p:avec	"3aS:V
p:avez	_W0b98
p:aviso	MTC@MY
p:avoid	2GFMa[
p:avon	?>;@]a
p:avviso	b=aKO8
p:award	":eC0i
p:away	N=@6R_
p:ayuda	-<;D[d
p:az	aKWI:@
p:año	"dFFLT
p:años	%-P;Sa
p:aún	FFCNh9
p:b	9:b?i?
p:baby	8KgKZ<
p:back	EY>:Pa
p:bad	@IaJ7X
p:badge	N>rA19
p:bags	9YNE@a
p:bail	>A_P4P
p:baja	9SONiA
p:bajo	5B1]4_
p:bal	eC>KCD
p:balanc	QG@NDa
p:balance	G3IL4h
p:balcony	;J?MaR
p:ballot	=J@KYO
p:banco	m1WF07
p:band	SK;L8a
p:bank	N[4CPX
p:bar	LHYG8V
p:barn	IEdIDC
p:basic	CG9LHl
p:basta	GJBJBf
p:batch	HK5H=h
p:bathroom	bNLMX9
p:bay	QK6L>i
p:be	BTJ:_T
p:beatrix	HL>Jf?
p:because	=VWEWT
p:bedrag	KZaD;C
p:been	IFj9BJ
p:before	iDC;>N
p:beforehand	>LEaTG
p:begin	_4L>JM
p:beginn	;D_F^G
p:behalten	BIn2O1
p:behind	eCG@NA
p:bei	@2a&FY
p:beim	GHaGX?
p:being	BCU9YR
p:beitrag	U[>WP>
p:beiträge	O_KMN>
p:bel	:@SEJY
p:beleg	4JJNDp
p:bell	KKFI1d
p:beneficiary	?L6NJo
p:benefit	B;1CIx
p:bent	KZ.6jH
p:berechnen	k>8Fa5
p:bereit	6G5A?s
p:berth	QG,Y6l
p:bescheid	@[CLGR
p:best	aIHJ@K
p:beste	ER?0UZ
p:bestätigen	AHAE>h
p:betaald	fSFT97
p:betaalt	e]7;2=
p:betalen	_QT3EF
p:betrag	[;G;aC
p:betreibung	AEhJY3
p:beträge	6a=IAT
p:beträgt	fR7?9F
p:better	?KTH?b
p:between	;Z<;Pa
p:beur	3=LNIo
p:beurt	5Q;FcB
p:bewoner	BE@HPY
p:bezahlen	]HCL];
p:bezahlt	R=2A5b
p:bic	EEJMKa
p:bien	5:J9aW
p:bij	4MN:aQ
p:bijdrage	[Z4B;T
p:bijna	BJZHa<
p:bike	PHiCd*
p:bill	kS*C@J
p:bin	;ZHNGY
p:binnen	)SR5LZ
p:bins	QK;M@a
p:bird	:LCG]O
p:birth	:JSK]K
p:birthday	?LWK<X
p:bis	LS8Q@^
p:biscuit	FB>AfW
p:bist	EJYJa8
p:bit	M_KJ3N
p:bite	oAKNL4
p:bitte	LL&GS^
p:bleibt	R9CX1a
p:blijft	DTL[3N
p:blijven	5O]W/T
p:blk	=LYNHR
p:block	TF<HMY
p:blood	+?<E^_
p:blue	PFjJ<>
p:board	cV(HIH
p:boat	DJXLaA
p:body	@LMOMc
p:boiler	MEdGW9
p:bolletta	M[5LDa
p:bollettino	j:J_18
p:bon	OIFA?_
p:bond	J5EMSa
p:bonifico	aDSDF>
p:bonjour	07O<_T
p:bonne	IK?C@e
p:bono	2@c<M@
p:bonu	8E?HUg
p:book	NH4:_T
p:boot	<L?MBl
p:booth	ZNCN>X
p:born	:D:HU]
p:borrow	gMAL?=
p:borrower	YN@NJM
p:both	Zc:JK?
p:bought	O;u=*3
p:bovengenoemde	JE>FHc
p:bowl	VKVGc6
p:box	MS6eHP
p:boxe	:GTGIV
p:boy	aHEM]:
p:boîte	8VR?XO
p:bramble	MI]BV6
p:branch	'EPYUa
p:brandt	ECRC4a
p:brauchen	FCKbIF
p:break	jBFX/<
p:breakdown	9]VNLO
p:breakfast	CK=CY]
p:bridge	d?6KDD
p:brief	8=M@aM
p:bring	8WLIj@
p:broadband	BATWa=
p:broken	Q@BM:a
p:brother	gC>J7I
p:brought	PITJ<S
p:btw	R^XC[.
p:buchen	D^]L;<
p:budget	X]7Ja:
p:build	ABdKCH
p:buiten	G@[J?R
p:bulletin	YBj899
p:bureau	VC_F8R
p:burial	hGMJ?7
p:bursary	%GTI=z
p:bus	aGUT4E
p:but	x9>JN3
p:buy	=D'CI|
p:buyer	2aBJ>e
p:c	B9MHQ[
p:c'est	<T]IBS
p:ca	>BUBK]
p:cabin	aMAL>M
p:cada	,ARG?h
p:cadeau	99ZB6a
p:caduca	>HW6?a
p:caduff	KK>JJc
p:caja	:>XBFY
p:cake	=KTLGX
p:calendar	<_Ga=Q
p:call	SabVO/
p:callum	;MYLCU
p:came	J6aB>R
p:camp	h>1Ab6
p:can't	Q=M?VR
p:canada	>I^L=J
p:cancel	AZTi;E
p:cancell	;H2<.~
p:cancellation	<__]@8
p:canone	DcWB+I
p:cantidad	b?^C?9
p:capital	IU^=5V
p:caravan	WMLL?W
p:card	LCoN5A
p:care	AC=BaY
p:carer	=KcK_7
p:cargo	Q=Td7<
p:carico	j=>B;@
p:carol	LL5Jaa
p:carpet	?M@IaY
p:carri	5XLRZF
p:carry	^<RMKE
p:carta	.]DIRa
p:carte	&/oHE>
p:cas	=DLJCg
p:casa	:??VU]
p:case	47BQ.w
p:cash	S=B>=a
p:cashier	:LAI7p
p:caso	XY+7cF
p:ce	&GZP;Y
p:cent	0FbY,Q
p:center	JN?MJf
p:central	V_WF9>
p:centre	7HO]PN
p:certificado	@CZKGT
p:certificate	"Ga@L]
p:certify	GKENFe
p:cette	:[8Pc?
p:cfa	aKAG=H
p:chambre	DCW>GY
p:chang	NR+j=X
p:change	F8[84[
p:chapel	@MGNGd
p:charg	Z=QH:T
p:charge	sM3K;A
p:chaudière	8?UI^E
p:check	ZIK7UK
p:cheque	hg>;H,
p:cher	Z@U>AN
p:chez	?WRARO
p:chf	daXP43
p:chi	NK98YV
p:chien	=FPAXV
p:child	aC>>b?
p:children	9IKIXV
p:chimney	JDiK?7
p:chip	=CbJ<E
p:choos	3f:MIS
p:choose	8G@7b[
p:chose	XY4LAL
p:chosen	AaCL?]
p:chp	TJEK=]
p:christma	dC@FDO
p:church	jJ;J3A
p:chèque	@B?EDj
p:chère	DH]J<M
p:ci	'7QZAa
p:ciao	59a6OG
p:cinco	CVKC6]
p:circolazione	B@LK>d
p:circular	QN>M_@
p:circulation	EM9NIk
p:cita	5?1AbQ
p:city	AJ5KDt
p:claim	"9E>a{
p:claimant	DI5JQc
p:clas	<5b9e;
p:clause	KOT[>L
p:clean	?E0CVj
p:clear	fN@<;I
p:clearance	aKNM?D
p:clerk	=MDMcL
p:client	aRM=GK
p:cliente	/JZDWN
p:clinic	7E5E_R
p:clos	==<RTb
p:close	]QVC'F
p:club	V@;PH^
p:cm	6F9MWf
p:co	HQPD7Y
p:coach	I@VD^B
p:coast	BKDMId
p:coat	GI;K8l
p:cobertura	YSC;8[
p:cobra	VG@Z=Q
p:coche	>G8M>j
p:code	7K<XGg
p:codice	JKDLGb
p:col	GKCLDh
p:cold	YI;OaB
p:cole	@YBMG_
p:coli	9J=ARb
p:collect	RLIT0Z
p:collection	dU>AA=
p:college	<H[E5[
p:com	_G2HZA
p:come	bX"HWL
p:comedor	X8AIAU
p:comme	==3XQf
p:commenc	8L_KWH
p:commencement	;KIMG_
p:comment	=IUBTS
p:commission	9BQI=f
p:committee	QI:I]R
p:common	>]aMH>
p:communication	HL<NJg
p:community	HNGNEb
p:como	.^LNZE
p:company	4BN>Sc
p:compensation	1B;LBu
p:complet	,D^F;g
p:complete	>E[H<M
p:completion	Za[J?:
p:compresa	DUZEY=
p:compreso	ZY=>RK
p:compte	;K]S@M
p:compter	=BLGVT
p:comunicamo	2PJKHi
p:comunidad	a<D@]H
p:con	UU?YKL
p:concepto	P=:LG[
p:concern	HOENFe
p:concert	PMa@L9
p:condicion	BXPD=S
p:condition	GHDK:j
p:condominio	aJDJCH
p:confidentiality	KOBNHb
p:confirm	"8ZBQa
p:confirmation	CJ9J9o
p:congratulation	0ICKNp
p:consent	FJ]I@Q
p:consideración	GGdFDC
p:consommation	DK@fD<
p:contact	7KaG>T
p:continuent	9fFJ3H
p:conto	#Q;>Xm
p:contract	c1_a+6
p:contrario	KEGIm3
p:contrat	<GBaM[
p:contrato	K3ITNY
p:contratto	?bZUQ-
p:contravention	aKFL@Q
p:contributie	l:;@<I
p:contribution	WdEO/D
p:controllo	UIY@@P
p:contrôle	=GcA5R
p:cook	IO@NGe
p:copper	DLaF@S
p:copy	CHUI2b
p:cordial	HM?LFf
p:corn	_L8G4T
p:corner	MZ<I=U
p:corporation	GM?NMf
p:correo	5[QCTJ
p:corriente	E_ALb:
p:corso	?JOZ7U
p:cosa	;EBC7m
p:cost	nT.[=:
p:costume	qGFH?0
p:cotisation	rS&=O<
p:could	b;?99Q
p:couldn't	eEMIH>
p:council	^VGV6E
p:count	XJ6Ic?
p:counter	hE;Z7?
p:country	:M@AVe
p:county	GF?H[Y
p:coupon	[F,J6q
p:coupée	@HFJ[P
p:cour	<VHZ/]
p:courrier	8Ei<U:
p:course	_=D@PG
p:court	aI=A>[
p:cover	W[aL1?
p:coverage	PGiG><
p:cr	,FGK4v
p:credit	PKOF"Z
p:creek	;KAMaN
p:crew	<aAMET
p:cros	@D^KAP
p:cross	RE<L@a
p:crown	b?RFQ;
p:cs	>LCMBm
p:cuatro	;C<EGc
p:cuenta	K?_aP9
p:cuota	fQCS#B
p:current	<;SELa
p:curti	EMAMLb
p:custom	HJ>H=c
p:customer	^@=DGX
p:cut	^?9F)c
p:cómo	W=V;HP
p:d	P9TB"Z
p:d'acier	>VEKFZ
p:d'un	:<G?Za
p:da	IaIUFI
p:daar	?ZKX=O
p:daarna	>HJL_K
p:dafür	:H1c9f
p:dag	3?(QfL
p:dagen	+2N7[Y
p:dal	aAa/KC
p:dalla	VALD4[
p:damit	beSU4/
p:dan	<E7OGk
p:danach	PUW*.[
p:dance	cL@JUA
p:daniel	?_WL;J
p:dank	:??>eH
p:danke	AGLG>d
p:dann	I_A[/O
p:dans	KID9aK
p:dass	C:DLHc
p:data	"@ZGAz
p:date	jINBO>
p:dated	7E?F:w
p:datum	W:G>LO
p:daughter	UIRL7V
p:day	ZA0<X[
p:days	P.WTUF
p:deadline	8J;MGn
p:dear	9KDBad
p:debe	[C9C7a
p:deberá	DDWaa3
p:debit	"~LOK7
p:debt	iA7@Q9
p:dec	AMFMBc
p:december	YVK;*S
p:declin	dHED9M
p:decorrenza	8>aI[J
p:deduct	EU5K@e
p:dei	M;D>gF
p:dein	3X2Y>c
p:del	YNT5^?
p:delay	<KBL>k
p:delen	N7BH^R
p:delight	<KEKHd
p:delinquent	GHIM?e
p:deliver	F@A@Mc
p:delivery	?H9E6o
p:della	R+QTGS
p:delle	2ACA9u
p:delphine	ELZL?M
p:demand	pI@KD4
p:demande	CF<D=j
p:demeure	dHZ=A:
p:dental	U5EJ8]
p:department	?JXJGS
p:deposit	j9?AGJ
p:depui	TDN<8a
p:der	9BDKRg
p:dermot	ALGNi;
p:dernier	_=XHAE
p:dernière	;bZG<A
p:derrama	^a1D.<
p:derung	GLGOKb
p:des	C77<aZ
p:description	'BDLE}
p:desde	]TD^"I
p:deshalb	Q9;I]P
p:deshkar	[M?MBO
p:desk	O:QYaB
p:despué	9XQE]I
p:detail	.CJGRf
p:deux	G9PBSY
p:deve	IGa@FE
p:development	[MBI@O
p:devez	[G4C=a
p:devuelto	U?B<@]
p:deze	;CBEVS
p:dezember	WN:G=T
p:dhr	=DSIDS
p:diary	ZMFMd6
p:dicembre	;CDLGj
p:diciembre	c8N==I
p:did	XEZG=I
p:didn't	dFREG<
p:die	BXI8aM
p:dienstag	BG7DdH
p:diese	<G8HbM
p:dieser	KMAPGa
p:difference	IfEMI=
p:different	6G?Wf;
p:digital	XHMK<a
p:dinero	?H8_3c
p:dinner	1A^;8h
p:dir	N;aAWB
p:dire	6W[X;F
p:direct	%uAPDQ
p:director	*A8HZt
p:disc	@LgJIJ
p:discharg	aGFOMH
p:disclosure	FMDMKd
p:discount	9H_NIV
p:discretionary	VF=ONS
p:disdetta	=BQJ7]
p:disfrutar	FFCNh9
p:district	EI?GYV
p:dit	Q4*Q<b
p:dite	CL<gW5
p:dividend	%?=Jas
p:dlamini	HOAODd
p:do	T44DbR
p:dob	:C[F5U
p:doc	EKBMId
p:dock	@M;E]Q
p:doctor	PE6DTV
p:doen	5U&ZR]
p:does	6_X9LT
p:doesn't	eC7Fc/
p:doet	KKZD^=
p:dog	VUa;9C
p:doing	1K5Y_a
p:dollar	LDaF8L
p:domain	M:a90I
p:domicilio	BXBJAa
p:don't	f8NN6K
p:donc	2NR9UW
p:donderdag	GI>F>g
p:done	KRI:_H
p:dopo	.BK5Sh
p:dos	"JH9Kg
p:dose	-=4GMs
p:dossier	@4=@Vg
p:double	RGZ8]<
p:douze	9?aT4N
p:dove	;^QJBL
p:down	U<DT%a
p:dozen	FM9LKh
p:dr	>:3@Wh
p:draft	bD3G]M
p:drain	QI@D;[
p:draw	F@8F1n
p:drei	V1K3k;
p:drie	M3c6BN
p:drive	8G>GfK
p:droit	MAhX/;
p:drop	aA7JAS
p:dropp	BL:LZa
p:dry	NFDK4f
p:due	W@=CJW
p:dues	[@8GVH
p:dura	@UUDVI
p:duración	)Ip?:=
p:durata	9EkD==
p:during	YaRH:H
p:durée	:=iBX7
p:dus	WVJ09a
p:duty	qD=I6:
p:dwayne	AJgMG;
p:dès	@FOKcB
p:décembre	eC:@:K
p:décompte	AC>LGj
p:déjà	QERG;Z
p:délai	SM>FLX
p:démarche	?[?JA]
p:déménagez	>K9a:Z
p:dépôt	CHHJ<c
p:día	RV=4?c
p:días	Y%bFQ?
p:dû	_84>6S
p:e	<KVNKV
p:each	aCLPAH
p:early	WDUE3P
p:earn	6@TI^K
p:earning	>JINLe
p:east	6I<LLt
p:easter	6H?IPn
p:easy	KI4I[R
p:eat	:M]L9Y
p:eb	JMYM?L
p:edificio	F>7HcL
p:een	<ENMUW
p:eens	CL?;]Q
p:eerste	A8L74h
p:efecto	6^hKA2
p:effect	7DMJ<m
p:effective	>8j:/F
p:egregio	BJKJDa
p:eigenaar	<EnIB5
p:eigenanteil	bLMMJB
p:eight	]FWJ>E
p:ein	GMV]=M
p:eindigt	EEVY?M
p:eine	D>W/Bd
p:einem	>?QL?b
p:einen	5Zf7J=
p:einer	HF1E;o
p:einfach	^SEJ?E
p:eingang	;DRC?]
p:eingegangen	8ELK?f
p:einkommensteuer	HMIOMa
p:einmal	UUTX7F
p:election	EH<Jf?
p:electric	+IWLHi
p:electricity	ZG@L<S
p:eleven	:IfHQI
p:eligible	8LKMGi
p:elke	DHi;O;
p:elle	<CaRT@
p:elm	QK?N@[
p:emessa	=LLONf
p:emil	YB^>9E
p:emisión	JO[M?P
p:employ	OK7LNa
p:employee	4G"I>~
p:employer	.>U>bT
p:employment	,EACYm
p:empty	YJ=FB_
p:enclos	_:#DRZ
p:encore	U>-@aK
p:end	RMaN@=
p:ende	4L&aeT
p:ended	9I?EPk
p:endet	87YUCN
p:ending	-i^BPG
p:ends	T0ZRPE
p:energy	6S]D8a
p:enero	YQ^7:?
p:engineer	WG8KJX
p:enjoy	=_;KJ]
p:enough	=M8e<Y
p:enroll	aDDKAJ
p:enter	WD[>FH
p:entrada	@FYNYA
p:entre	O=?BTa
p:entretien	<Q8IaB
p:entri	ZMELW=
p:entro	c@aJB>
p:entré	RGcDW9
p:equipment	7[a<[B
p:er	L;GLYS
p:era	]=@76^
p:ergibt	[:AKLR
p:erhalten	D><<-s
p:erinnerung	E:6[6j
p:erreur	^?O@;P
p:erstattung	=ICJGc
p:erste	NTWG3S
p:ersten	]TDC3N
p:erteilt	iPTE95
p:es	9'DP9r
p:escrito	C@WDe9
p:ese	4Q8@aQ
p:essensgeld	aSBLJ>
p:est	MWRI;S
p:esta	8>a@LN
p:estado	UEcHK@
p:este	2HU7[O
p:estimada	+7GCGm
p:estimado	->_F3]
p:estimat	rG:JX,
p:estimate	WG4K;]
p:está	QYAG)a
p:et	G6ZS4X
p:eu	SK@MEa
p:eur	nS&A-H
p:euro	^Z6D?R
p:even	Y;M3YF
p:event	6LELEb
p:every	.;;aDo
p:everybody	<LAMcK
p:everyone	0ITaCT
p:everyth	YF?GKT
p:examination	qG6J/>
p:example	1OeZ.G
p:exces	HCBK>a
p:exchange	[M:KSF
p:excursión	YIC@ZE
p:exemption	?LaMLF
p:exigible	gE9G:M
p:exp	>IZL?M
p:expect	9I?Ct)
p:expens	8]<LG_
p:expir	]8gF<:
p:expire	=Ea@a?
p:expiry	S:hC.7
p:extend	"AjT'M
p:extension	hI9FR6
p:extra	^N:<0Y
p:extract	ELbMIE
p:eye	ELHGEk
p:eyes	7[=IRU
p:f	X9KAEU
p:fa	9DKYVL
p:factura	O;UD4]
p:facture	pT&@1F
p:factuur	M:T@0X
p:fahrzeug	DAVI@S
p:fail	SLSJc8
p:fair	?N<aHW
p:faire	VWEW5U
p:fais	?BGEbI
p:fait	;>P:l7
p:faktura	[<5B8N
p:fall	]9<?JR
p:fallen	HSTL>W
p:faltan	aKGA[@
p:fam	8D^HBK
p:famiglia	EKFH8j
p:famili	cE,HWH
p:familie	T=XC/S
p:family	U6Z9e9
p:far	dJHD8L
p:fare	D;G7X^
p:farm	NHaJ5E
p:fattura	Y)4:TX
p:fatture	?K8KBo
p:fd	=NZNKL
p:febbraio	FIDa=W
p:febrero	>]TQAC
p:february	=9;a;g
p:fecha	@5DUKe
p:federal	bFDMHC
p:fee	cOFJ=G
p:feel	VL?XAK
p:fees	jT3?(F
p:feet	@K=Le@
p:fehlen	]I@BOO
p:fehlt	iF:AF?
p:femi	?KGN7l
p:fence	[DZH<@
p:ferrante	INHOHc
p:ferreira	5LPMGb
p:ferri	n>?IB7
p:festgesetzt	l=9J;A
p:fetch	Va<KY>
p:few	59BFVc
p:fibre	RF6G=k
p:field	PE6@[L
p:fiesta	LNAOLa
p:fila	45J;.r
p:filed	ALIMGb
p:filing	VM9MIe
p:fill	Lg0Z+T
p:film	GbYG<D
p:fin	CFZ[7G
p:final	;ZE@SZ
p:finance	g>AL<>
p:financial	BONONa
p:finanzamt	BF@KFk
p:finch	8aHJ=[
p:findet	8B/COk
p:fine	hC8F[?
p:finger	XQ]KL<
p:fino	6TWF3a
p:finocchi	DX;MCW
p:fire	+>aAZA
p:firm	QM@MSV
p:firma	7YWG8V
p:first	YP6?F[
p:fish	?I_J8Y
p:fit	aJMMIJ
p:fitnes	>LfE?G
p:fitt	:CH;Eh
p:five	[>^C)D
p:fix	4Ea=DY
p:fixed	R;rO91
p:fk	AHIIGb
p:flat	^5f5V3
p:fleur	CKBEId
p:flexible	7K3GfG
p:flight	GC0FGi
p:flood	ADPH4j
p:floor	E@JJHc
p:flown	aFbK?:
p:flue	VK8NF]
p:fois	Y98DcJ
p:follow	^5LCOO
p:fond	kPEKG4
p:food	7D]Ga@
p:for	XM?TRN
p:forfait	>W;d5J
p:form	FZ3Hs8
p:formulario	;HU=TW
p:formule	/^_91P
p:fort	JG;MGh
p:fortnight	aJ]KW1
p:found	CIcK>J
p:four	U;]B@J
p:fr	?8:Yj?
p:frai	fHRVE4
p:frau	ALU=JV
p:free	AK-AGu
p:freeze	Q:=F;b
p:freitag	8K>JVc
p:fri	@=:DaO
p:friday	COBAKc
p:fridge	3GLGbH
p:friend	T9OD(Y
p:frist	ZW;DOP
p:from	9HSGJa
p:front	G?IXOV
p:frozen	aMLK=I
p:ft	bEWIN:
p:fuel	aD>NIa
p:full	G:bRKG
p:fully	1ID?Xn
p:fund	_Y>E;I
p:furniture	HJCMIb
p:further	2EEWQe
p:fällig	7KFF3o
p:fälligkeiten	d?FKA@
p:fête	?DW?<U
p:für	TXMX<E
p:g	QERF4U
p:g'day	=JLLaM
p:gaat	UaEVS9
p:gafa	IN>NLd
p:galette	D<HN?j
p:gar	BI<^A]
p:garage	_>KQ-N
p:garanti	@ZYHY?
p:garantie	5@R?Dd
p:garantía	@CJEN[
p:garanzia	:F6CV[
p:garden	DT?@^Y
p:gas	/A[EMW
p:gasto	bBFF?L
p:gate	GSZBa?
p:gb	L;M?LX
p:ge	?DaH,a
p:geachte	T;E>PU
p:geb	FJ8I=m
p:geboren	DFWM@a
p:gebühr	a;GJGZ
p:geehrte	LURB8R
p:geehrter	AFX>OT
p:geen	S7GXMQ
p:geht	<J5HaN
p:gekündigt	>D]<5O
p:geld	:<FWGa
p:geldt	^?H?KW
p:gelijke	Ta>E:I
p:gemachtigd	<fGMH=
p:gemeente	3BY>1i
p:gemeinde	:L8JQa
p:general	>IPICb
p:genitori	AD:K[Q
p:gennaio	Z<XKX@
p:gentile	>>M7R_
p:gesamt	l>DF=?
p:gesamtbetrag	DDFKKa
p:geschlossen	AIFXa=
p:geschrieben	HIaD@F
p:get	/5NQ#q
p:gets	bE2CFQ
p:gett	=E^ILP
p:geven	KKa[A=
p:gewoon	C[5aZ?
p:gibt	4B[=3i
p:gift	'9hX2J
p:gilt	1R0S[a
p:giorni	C0X1Ea
p:giro	aEEM]9
p:give	Z=SR3N
p:given	S:L=]D
p:giving	%_9DSf
p:già	d<JDGA
p:glas	<IaN;H
p:glass	FM;HKc
p:gli	6:P<V[
p:gmbh	BH>MAj
p:go	VS>YRH
p:godelieve	aH?Fa8
p:goed	<QVB:]
p:goes	OQ;MUQ
p:going	)@b:+_
p:gold	>^1Y>a
p:gone	KT1@*j
p:good	C:d<GO
p:goodbye	;M:NBm
p:got	<BMQS]
p:gov	<ICJ;j
p:govern	>LGNLc
p:graag	eBXYG-
p:grab	?Hh@@@
p:grace	PKT[=@
p:gracia	L@a5SK
p:grand	@K>a@W
p:grant	=BTF5d
p:grati	Fa>0Gc
p:gratuit	:COf>B
p:gratuita	5G?^UL
p:green	@BnDA:
p:gros	?I]NLZ
p:ground	WH8HOQ
p:group	aA8L=T
p:grove	QIBN8d
p:grupo	:FAJ;m
p:gst	^H;I6_
p:guarante	<GaLW?
p:guarantee	?K^JaA
p:guest	6H6LfF
p:guten	BHLE=a
p:guthaben	(U6A^m
p:gv	LMpNJ3
p:gwen	<IKLF^
p:gültig	M>Ya9C
p:h	X7O0DY
p:ha	KV:5Oa
p:haar	:A;<YZ
p:haben	RQAJ"e
p:hace	AR8K=c
p:hacer	6B3ZYT
p:had	gIaO85
p:haga	4@MJ5g
p:hai	9[H]1K
p:halbzeit	HLFJa@
p:half	s=2F<J
p:hall	K@LNcD
p:hallo	L=h=BI
p:halv	fWAK>2
p:hand	[?<=E_
p:handl	X=GMJZ
p:hang	aFf?:>
p:hannah	JI9NEj
p:happen	jW87JD
p:happy	^Ic[>6
p:hard	8F:^7h
p:hart	>OXNLS
p:has	RIS5?Z
p:hasn't	aJeC75
p:hast	>]SAa7
p:hasta	DCC3Mh
p:hat	,]>4X]
p:hatchback	@LWMAX
p:hausratversicherung	FK^H8M
p:have	:FPEbT
p:haven't	B>j;]3
p:having	?K]MAU
p:hay	]P/=a@
p:hb	>KHDGa
p:he's	MMXG^>
p:head	hSXG74
p:health	5B^F_@
p:hear	6?<bWV
p:heard	aIcIQ1
p:heat	?DaC7^
p:hebben	TA.8Vd
p:hedge	IHXL@W
p:heeft	S^=3RL
p:heer	6BDD9o
p:hello	1:r@e3
p:help	/>a?Jd
p:hemo	G5AM4g
p:her	cDNO=L
p:here	I?VJQQ
p:here's	@VSBWP
p:hereby	UMDMd;
p:herinner	@G<LGj
p:herr	7Cj8GI
p:herrn	CISK>Z
p:heuer	;F]@JM
p:heute	Q[9A:S
p:hey	Y@S<OF
p:hi	@=ZEgG
p:hier	<C]Z8@
p:hiermit	U?W?=M
p:high	Q]:I[C
p:hij	:[aYC:
p:him	XH6F0a
p:hire	n?GHQ8
p:his	^D5=8]
p:hiya	KGcH>J
p:hm	;KUNAX
p:ho	aCPF;P
p:hoa	fKGLS8
p:hoeft	=@YN-a
p:hoekstra	JMFNKa
p:hogar	V6OB?^
p:hoi	S?aD-U
p:hola	=.W4L^
p:hold	W7F9SS
p:holder	9F^C2L
p:holiday	X=,DaX
p:home	R?K4_N
p:honda	HN1NMo
p:hope	;<gE7M
p:hora	=M]I^:
p:hospital	S]MIZ=
p:host	9a^IF<
p:hotel	-7&@w1
p:hour	3[R@S]
p:hous	Ta(IER
p:household	P:1GU^
p:how	=aaC@J
p:hr	4H5J7x
p:hrs	AaUJ?O
p:hst	4[NNLX
p:hut	GB;BaH
p:huur	^=,:Q_
p:huurder	EKNCk4
p:huurt	<>kF6>
p:höhe	EX:EaF
p:i	J=ZJAT
p:i'd	fF9EK>
p:i'll	]GMa1A
p:i'm	^E?TNK
p:i've	aE]Ha*
p:iban	DBELFf
p:ich	^O]2a3
p:id	-<c>WH
p:if	d6)aOH
p:ignore	;VGNA^
p:igual	OY3P/X
p:ihn	Y]>D/M
p:ihnen	F+kL=E
p:ihr	9DERNa
p:ihrem	3^a?BG
p:ihren	F5_=KV
p:ihrer	3ABKPa
p:iii	?EVLAa
p:ik	U?0Cf9
p:il	EWd@HI
p:im	F>_PLH
p:immer	ST?BB[
p:impayée	_H=;CM
p:important	6ICOJm
p:importe	:62F^j
p:importo	bI-6/N
p:impôt	aJZMJ;
p:inc	AS5JCi
p:incasso	KG>DVa
p:incl	W]3EFS
p:includ	U^]G9?
p:incluido	7XTYAH
p:income	8F7EIn
p:inform	dM[OC6
p:información	EH>Y=_
p:information	3?^@.W
p:initial	WIdMJ=
p:inkl	Bh4C5R
p:ins	=JOJaL
p:inscripción	WHhGC3
p:inscription	>KJMFh
p:insieme	@KZB[G
p:inspect	6@YFIP
p:inspection	?YLIMQ
p:install	1BaI<Y
p:installment	fBVH:D
p:instalment	xEGN1.
p:instead	0F^KVL
p:institution	,EbA@e
p:instruct	FI7KEi
p:instruction	:V@H6g
p:instrument	=JBMaI
p:insur	5AZGAZ
p:insurance	J?f??G
p:insurer	eE9E]A
p:int	0H7KEt
p:interest	M;GC<a
p:internet	1:SJ=j
p:into	Y?KPa@
p:inv	NGAK:]
p:investment	<G9NJn
p:invit	=KaLWD
p:invitiamo	dDqA7#
p:invoice	lB=F2G
p:io	FISJ?V
p:ip	CHKNNa
p:iqbal	LL;OKi
p:iron	[GCN?N
p:irs	CHGFNa
p:is	WGT@IS
p:iscritto	?HjBR3
p:island	?G>LDl
p:isn't	NDIDh=
p:issu	];[JBA
p:issue	d=bS,8
p:it	]CLRQ@
p:it'll	;IZENO
p:it's	PU]9r)
p:item	V6RCYF
p:itemiz	5NKNBm
p:its	AO@?Sa
p:itself	BG5ZK_
p:iva	<[9TCX
p:j	+<ZF+a
p:ja	=;?MbP
p:jaar	%CRRAa
p:jahre	F6UJTP
p:jahren	<RaF=I
p:jahresabrechnung	JN>J_I
p:jahresbeitrag	^;AGB]
p:jan	jI?MF<
p:januari	;?aMFV
p:january	XX+C/W
p:janvier	RWQ?;Q
p:je	6bN?GX
p:jetzt	@H;FeF
p:jeudi	QD9FKd
p:jeweil	a]OEJ;
p:job	4?EI8s
p:john	;M?MHm
p:join	/D8AYb
p:joint	FHi8B@
p:jone	=J^NLS
p:joseph	ALEOHd
p:jour	/6WPBa
p:jullie	9P;<Va
p:june	LH@I;f
p:juni	DIVC>[
p:junior	hJ2Ga;
p:junta	g7W;/G
p:juror	=L=NVZ
p:jury	;K4D]]
p:jusqu'au	UaU<%F
p:just	?=ZZJP
p:jährlich	INaBKH
p:k	G9Y9"a
p:ka	DL5NHo
p:kan	U0E)V[
p:karte	5QcK:E
p:keep	JV[NR@
p:keer	a6^ET5
p:kein	gOW?S.
p:keine	6D1b9e
p:keinen	dU[@2=
p:kennel	7LOJ@b
p:kenneth	INHOBb
p:kenteken	:?S><a
p:kestrel	JNENGc
p:kettle	;^DN@Z
p:kids	DJ8IY[
p:kind	E@Q[3U
p:kindly	9^OFLU
p:kit	8EOGdF
p:kitchen	HF?=-k
p:kl	<IUH:W
p:klaar	264[Z[
p:km	RTI>YF
p:know	:?ORK]
p:komen	;BY7KV
p:kommt	/O_IRH
p:komt	JaQ<PH
p:konto	OTY(GM
p:kort	A?lEE7
p:kost	DEB[=[
p:kosten	M>Z@JO
p:kostet	+].hY9
p:kowalchuk	MEaICG
p:kowalczyk	@L_KFH
p:kr	|2S@("
p:krijg	GD9MCg
p:krijgt	#2@1Lz
p:kristof	FLKMLa
p:ksh	s>0A"F
p:kundennummer	DGFIGa
p:kunt	cQ.5D[
p:kurz	:GaR;H
p:kw	<K;LBq
p:kwartaal	=]YH[9
p:kwh	TCc<9E
p:kx	MKbF^8
p:können	=C[P0Y
p:kündigen	cHSI=;
p:kündigung	1R;BMj
p:l	04aLBa
p:l'abbonamento	M?<G6j
p:l'addebito	@W=HXP
p:l'anno	?@LBM[
p:l'année	?D;RR[
p:la	aMARXA
p:laat	CE7IT^
p:laatste	89HT.h
p:lane	GD0GWc
p:lang	9ZhD=:
p:lantern	9H@I8p
p:laptop	KFJI=[
p:larch	>HMKIZ
p:las	<V>(YW
p:lassen	;I@V9h
p:last	KNY7QO
p:lastschrift	?a@IAI
p:late	XN6:RL
p:later	(Z"CQm
p:latest	7?6EIs
p:laufzeit	6SeE>9
p:law	>HI[FZ
p:lawn	=E<G>l
p:ld	<NGONf
p:le	bMFBYC
p:learn	DIAJ=k
p:lease	&4^SOQ
p:leav	9_AaQN
p:leave	6SLXaI
p:leclerc	THaHEA
p:lee	ENLMIa
p:leed	<KBLh?
p:leest	BCmGA3
p:left	5T~5G3
p:legal	9H[H=Z
p:leider	[<9H^H
p:leistung	BH^E@H
p:lemon	8MBa<S
p:leo	NL?Dh<
p:les	^:(>]X
p:lesen	AKVC8^
p:less	IX3E3k
p:lessen	8DDD?n
p:lesson	bM+PGF
p:let	e@WfA.
p:lets	>M][DA
p:lett	:JWK<X
p:letter	dX5QRD
p:lettre	@G8I:n
p:letture	>J8MHm
p:letzte	ZAQ::Q
p:letzten	5FK=ZW
p:level	YF_H<A
p:levy	j<4A1C
p:lezioni	AI[J@N
p:li	4F9DaR
p:liable	pK@K@3
p:library	N@H:_I
p:licence	Q5RFIP
p:licens	BK_KV>
p:liebe	NS(;M^
p:lieber	c8N?=N
p:liegt	50l=7A
p:lieu	Mc@=W>
p:liever	.WYlF#
p:life	:=aBJN
p:lift	];NKHJ
p:light	/EYI9a
p:lighthouse	?NCMW]
p:ligne	GC><He
p:ligt	;HPD^J
p:like	FbWVQ<
p:limit	d@VF6N
p:lindqvist	DEKK6f
p:line	>:%;ag
p:link	YFWE];
p:lis	AK=Nj8
p:lisbon	GN?N@g
p:list	/@G?d]
p:listen	HOIN?e
p:listo	WY8]7E
p:litr	[HBJ>S
p:little	T7R>AV
p:live	MJPBaG
p:living	CKSN?[
p:lleno	FFCNh9
p:lleva	:a]LDD
p:ln	>K?MAh
p:lo	HIDKbO
p:loan	O2H@cJ
p:location	SCYW5I
p:lodge	;_WNFD
p:loft	JM<KJf
p:logement	]DBa<P
p:london	_M_M=<
p:long	?UaDb6
p:look	E>m=GD
p:loopt	<PXaA=
p:los	IR3HaU
p:lot	^<9F1X
p:lots	bG<LZ>
p:love	L>aTKC
p:lovely	2I^@[H
p:low	J>VG=W
p:lowe	@JINJd
p:lower	VF6JJT
p:loyer	ER;E5f
p:lr	FNBNBh
p:ltd	+Z8G>n
p:lucky	<LAM?i
p:luego	?D?9Rb
p:lunch	IE>HFi
p:lund	BCLH6c
p:lundi	<G<FbI
p:lune	8BQG8b
p:luz	>ITJB[
p:läuft	<RaMN?
p:límite	8LDMKl
p:línea	<XaEW:
p:m	8QOL[Q
p:ma	OCB<3k
p:maand	PQJH.W
p:maanden	MUW6g2
p:maar	_?W:XF
p:machine	GGa?TC
p:macht	QKA>@a
p:madame	O8N=5b
p:made	V^D?WA
p:mag	8DW=3_
p:mahnung	KZWA:I
p:mail	27MRYV
p:mailtje	=6:EX]
p:main	aE<DXP
p:maintenance	rD:T2:
p:mais	_ES?7P
p:make	E?I7Bh
p:making	RK9JVW
p:male	=H9X=n
p:man	]INJ5R
p:management	>JCLCn
p:mandat	_:RY[1
p:manque	UG>J]F
p:many	2D5?lS
p:mar	SK>LD[
p:march	d]D]-8
p:mardi	LA7D5j
p:margaret	OAcG6M
p:marisol	DFjC9B
p:mark	7IYI:_
p:market	DG>HY]
p:marriage	VMFM@U
p:marta	a?GAGU
p:marzo	8TOX8O
p:masern	BKFLCh
p:match	TH?L6e
p:mateo	WKJD@V
p:material	3C@MCt
p:maternity	3HVFOa
p:math	2GBKfH
p:matrícula	H?6E9l
p:matter	QM7IaE
p:matur	.KXPaG
p:maturity	0KZ]EO
p:may	R>QHMQ
p:mdm	HMQM>a
p:me	Z-3NJW
p:medical	2@D;Vk
p:mee	8=BCa^
p:meer	2@h7EJ
p:meet	EA(?{2
p:mehr	:3MfKH
p:mei	GLWGc6
p:meisterbetrieb	HL>MFf
p:melden	DFP?6j
p:member	?L6;kU
p:membership	]SG_:M
p:mensual	:EH9Ya
p:mensualidad	[DRKZ@
p:mention	VH<H>a
p:merci	>7G?YU
p:mes	UT;0H[
p:mese	2PVN?a
p:message	=I-H^Y
p:met	2EaTWI
p:method	JeSBQ9
p:mevrouw	MQ:@Q[
p:mi	.ONYJR
p:mick	AM@KCe
p:midi	GHJLBa
p:midnight	DC.FcQ
p:miete	BH?LaP
p:mieter	;CRF?^
p:mietverhältni	EJPY@T
p:mijn	=Ca>XJ
p:mijnheer	CGGMJf
p:mil	YT:DAU
p:mile	=BLGYR
p:mileage	7]?GDY
p:milk	aEBH>F
p:mill	RA2JaO
p:millbrook	>FIIBm
p:million	3JGNFo
p:min	lA[@94
p:mini	IL>NEe
p:minimum	aRf<-A
p:minut	+E<I2~
p:minute	<HEL6q
p:mis	CH@_Q?
p:misma	=Vd=>?
p:mismo	>DOC<e
p:miss	B:,RAt
p:mit	:M<6Nm
p:mme	+>HAhH
p:mo	5ENJ7h
p:mobile	QeVD9@
p:mode	aH@L=R
p:modem	>J=JRe
p:modification	JEENCf
p:moet	]9VCLJ
p:moeten	?H3>Tb
p:mogen	<F=D9m
p:moin	5HGF:k
p:mois	"HaSJL
p:mollet	>VEKFZ
p:moment	]KXG=C
p:momento	E]EIa@
p:mon	0;/bPS
p:monate	KXk%L:
p:monatlich	D::G?i
p:monatslinsen	<]RLEM
p:monday	?D6UWa
p:money	q:?Q<?
p:monitor	>ZXLIN
p:monsieur	>:a<6]
p:montant	S:IC<[
p:month	Q<UT(Z
p:month's	_F:I8Z
p:moor	aM[J@A
p:mora	CF@JW[
p:more	a5^e,E
p:morn	.BTGaK
p:mortgage	@KMJWX
p:moss	6GbJAH
p:most	SI=VLR
p:mot	AAkEL>
p:motor	2;Y;;f
p:move	PCPU4a
p:moved	X<RIPI
p:moving	-5H^>l
p:moyennant	MNaNMD
p:mr	*NEIe]
p:mrs	@aQ@OP
p:ms	'NHCRk
p:much	WcW@B;
p:mulhearne	MAdE6I
p:mum	<LXMf?
p:mump	BKFLCh
p:musclée	LLKMGa
p:museum	SHb@Z7
p:music	?M^XJC
p:muss	1TK>[M
p:must	a:W7Q@
p:mutual	3h@L>C
p:mutuelle	XDHM8_
p:muy	<C-=Fq
p:mwst	9R?K9k
p:my	VA;AQW
p:más	HUL@ZJ
p:möchten	5CkUI,
p:möglich	7Cc9IM
p:müssen	2NbaC<
p:n	]=QB6U
p:n'a	O<C<SX
p:n'avez	Ga[?>J
p:n'est	HQcN0G
p:n'ont	:YHMDX
p:na	8;RJ^I
p:nach	e5KR>F
p:nachzahlung	V>AKH]
p:nada	'c%ZAW
p:nairobi	CM@MRV
p:name	1A]?Ca
p:namur	JK@MHd
p:national	7IUG;[
p:natural	jF8Z<7
p:nd	ST4E]G
p:ne	7ITe?S
p:nearly	P5t?17
p:need	21S=_]
p:neighbour	HD0CNc
p:nel	=VGG@a
p:net	GT%;,h
p:netto	29Z@6f
p:network	@JVJ>S
p:neu	Y?Z<4a
p:neue	UD+;_U
p:neuen	NaYS7A
p:neuer	UR;QNJ
p:never	gG_B42
p:new	LI9QBd
p:news	(CSDaR
p:newsletter	1H>KFr
p:next	AU7e^D
p:ngozi	:NcMLF
p:ni	LP(L5k
p:nicht	F9CtO@
p:niente	@PADVU
p:nieuw	<V^=KI
p:nieuwe	9UT;[G
p:night	I>K9UT
p:niks	>Z._1a
p:nil	S7EC3a
p:ningún	A_LI?K
p:no	*S[FXW
p:nobody	ZaSJ@>
p:noch	^.W5GN
p:nog	]ZU*P>
p:noi	@U8_5_
p:noleggio	DAKH:d
p:non	?>RRG[
p:none	TE4H[Q
p:nooit	@J?I[P
p:noon	=F3CUb
p:nord	FKOKaD
p:noreen	VMhM>9
p:normal	7UXB5]
p:normally	BNJNEd
p:northern	=L<MaZ
p:nos	PN?GAe
p:nosotro	:<^2NO
p:not	EU[[7O
p:nota	VH8DaK
p:notary	5K;HQm
p:note	H@O<dG
p:noth	0d?X8b
p:notic	AZEI4b
p:notice	MO7?Pc
p:nous	-GaKMR
p:nouveau	8:,;^_
p:nouvelle	GRBFAa
p:november	l=Z8=3
p:novembre	dML;9E
p:nr	A<aQ-Z
p:nu	,VR[0U
p:nuestra	>DT?9[
p:nuevo	Q[3QXH
p:nulla	CXYUX6
p:number	^@aH)G
p:numero	0D?_;c
p:nummer	3a1X5W
p:numéro	S^n><.
p:nuovo	?TX>IR
p:nur	4OP4UX
p:nursery	gMIK?E
p:nächste	;SDCO]
p:número	/T^7:a
p:o	N.Io1L
p:ob	ZE=I@P
p:obra	9FP;h6
p:ochoa	GKaHBE
p:october	_[8G9G
p:oder	5;DaNJ
p:off	J?-??z
p:offen	l3J:,N
p:offence	IF8IZV
p:offer	0FQ?Kk
p:offerte	CELG=^
p:officer	DL=LWa
p:official	?GSOIa
p:oficina	;AI^5W
p:og	VF:JRS
p:oggetto	KRZ94T
p:oh	>JWM>[
p:ohne	C7_XAF
p:oil	M<IMDg
p:ok	aXAKY8
p:okonjo	>J^LIH
p:okoro	?M[M=V
p:old	B6W@[Q
p:oltre	Y[cDZ.
p:oluwaseun	=NbKCH
p:om	74<M4u
p:omaggio	@]CLKJ
p:once	XA/GAd
p:onder	[YQX8A
p:online	a;)=[F
p:only	H8@?7l
p:ons	;^eE;J
p:ont	DEaJIE
p:ontvangen	BBK78i
p:onze	a?P>3R
p:ook	^5:N[J
p:opdracht	LZ>VCQ
p:open	N6=@UZ
p:opnieuw	BB^96a
p:optician	7HOLaM
p:option	TK9XAa
p:opzegg	BB1>3u
p:opzeggen	@@V<WN
p:or	LJ.QVa
p:orchard	TDMK@S
p:order	Mh":DV
p:ore	MRI<aF
p:ort	@K@NCl
p:osei	WD<FAW
p:other	T>/DLa
p:otherwise	??5D5v
p:otoño	FFCNh9
p:otro	;[2aSO
p:ou	^S0WPG
p:ouder	9=L=q3
p:ours	8HNKT^
p:out	B^?JQX
p:outage	DNFNGd
p:outside	YYaG4B
p:outstand	S<#?UX
p:oven	7H?G4r
p:over	PH4XST
p:overdraft	ZC]K=D
p:overdue	oC6H5?
p:overmaken	mDaB30
p:overpaid	8a9I<b
p:owe	fNK<=D
p:owed	9F9H:o
p:owing	d77H6X
p:own	ACH;=r
p:owner	jB?A;S
p:oyelaran	BM<NAm
p:p	*QY9[Q
p:pa	6?lH=:
p:paar	FJ@MUX
p:pack	Z6VF0O
p:package	6ZWSHa
p:paga	_4=3NR
p:pagado	5AaLEc
p:pagamento	aAXW;:
p:pagar	^4UB:M
p:pagare	kW4[5.
p:pagata	K[;DBU
p:pagato	a?5?3b
p:page	XM*@ZR
p:pago	Bib>O(
p:paid	N<MAF_
p:paiement	RM?D5Z
p:paint	CNDNIc
p:panel	9ElJA:
p:papadaki	GLJO>h
p:paper	aA7>aC
p:par	>/dAKP
p:para	q9FBV<
p:parcel	FD;IMa
p:parcela	KEN65h
p:parent	Y9"MaH
p:park	(R]@YV
p:part	hFX=T8
p:parte	GH([2j
p:parti	?ICNJg
p:partie	UZ=G:O
p:partir	0WI<-n
p:party	NH8@aK
p:pas	7VF[B]
p:pasa	.QJ?XW
p:pasaremo	XF[<9H
p:pass	?*oLF=
p:passa	AW6HV_
p:passe	8EPN8e
p:passenger	?HJIk:
p:passport	MB^@AN
p:passt	DIRcB:
p:passé	=VFGRU
p:past	SDE=PX
p:patente	?EdIAB
p:patient	=@3EWh
p:patron	@L:M5n
p:pauline	;MWW=X
p:pavilion	GNEJaF
p:paws	Y=HNLO
p:pax	ENJNCi
p:pay	UC9@Cd
p:payable	I,;Aa[
p:payer	O7.7aW
p:paying	V:P?WI
p:payment	hlJ>K'
p:paynow	6BWLVR
p:payroll	;MAM^a
p:pec	AHFF=e
p:pena	<X1hZ4
p:penalty	GE/CSb
p:pendiente	aQ>G:J
p:pension	"H0HO~
p:people	aB=EaC
p:per	YYO4?Q
p:perché	a>_5J.
p:period	>KaJLQ
p:periode	8a2]EQ
p:periodo	7TWPXR
p:permit	R>j>R7
p:person	EB-?,y
p:pesa	:L[M=X
p:pet	[9JDDX
p:peter	>MGM<n
p:petersen	CL]D9K
p:petit	UGf?;7
p:peux	_L@Ga9
p:photo	.EG=_S
p:photograph	=KGGZX
p:pianist	aNJOCD
p:piano	pQLI/9
p:pick	K>4:]S
p:piso	aHCK]>
p:più	35JdJQ
p:plac	IKCH=e
p:place	PJA2dK
p:plan	IYdNP:
p:plann	SJ=J9i
p:plant	ZCVG@J
p:plate	JIhIR8
p:platz	LHbK>=
p:play	-?cDLS
p:plazo	TQH[?J
p:pleas	<GVLYT
p:please	D^N>aE
p:pleasure	@L9MPa
p:pledg	[?>J=R
p:pln	[I?L@P
p:plot	XCP>SI
p:plus	5hOHJM
p:pm	0XG@iH
p:po	dJULD?
p:point	@>^9-[
p:poli	M9WCBU
p:police	6U_IBH
p:policy	NLaPEE
p:policyholder	LZ6IGb
p:polizza	VR*h)W
p:poll	<NELaM
p:pool	<G:I1w
p:por	XLP=^A
p:porque	>aYMJE
p:port	>LNE>d
p:portal	cEKJV<
p:portion	PHCJ5_
p:pos	9FaC/X
p:pose	j?LOJ8
p:position	AL:[@e
p:possible	<KZD7V
p:post	A=_?aF
p:postale	aA;LBa
p:posto	*KWGLX
p:potrà	HD5B_P
p:pottery	IKOKb>
p:pound	nG:JK-
p:pounder	ALCNCf
p:pour	^>BSHP
p:pp	>D8UYV
p:pr	JK=LXS
p:practis	LNaN[:
p:prairie	>IcGCD
p:pre	=J1I3w
p:precio	?O/UWY
p:prei	?UVR<M
p:preise	@DBKLk
p:premie	6[[YD>
p:premio	PXGF@U
p:premis	CKiJ@;
p:premium	bKaKA9
p:première	GBZI:[
p:prepaid	7AgJ?C
p:prepar	[LQ[B=
p:pres	QK?LWO
p:prescription	4HaF8b
p:present	*YCYFj
p:presenta	?@PHWT
p:presente	]C^<*G
p:president	>I?MCl
p:preventivo	=GCD8k
p:previou	5ECKGo
p:prezzo	;WS?>T
p:price	O6?T(d
p:prij	6[V80^
p:prima	MF@5SZ
p:primary	9MCLVc
p:prime	A;W>UU
p:primer	cXQP?,
p:primo	GD:JBk
p:principal	9HaH[J
p:print	BA?@aU
p:priv	GMGMMb
p:prix	BH>A;j
p:priya	>DPKCa
p:prize	OC9J=a
p:pro	MEP]?L
p:probeabo	?TKRJW
p:process	0I]KFV
p:prochaine	9GTAcC
p:product	8@[A6V
p:proef	A@oG@1
p:program	;J=C9p
p:programme	>IBK9p
p:promise	]ZcKD1
p:proof	1J?>cO
p:property	fDUEN<
p:proprietor	;NbKJI
p:prossima	?TbE=D
p:prossimo	CUX>>N
p:protection	P8_A>E
p:prova	NZKX?G
p:provider	5^hIA6
p:provision	oG?H@A
p:provisional	dMMNHB
p:prueba	LYVR:E
p:prélèvement	Mc4]?<
p:présente	]BO@9L
p:prévu	6LB_XS
p:public	7E4B^b
p:puede	P/1R-l
p:pugh	;FFOMk
p:pump	7GOL[S
p:puoi	B^=];F
p:purchas	MK^H5O
p:purchase	G=NCA^
p:purpose	;KIKAa
p:pvt	JL9OHi
p:période	L_<[=C
p:póliza	TBNP6Z
p:qualify	@LQML]
p:quando	DAFC9f
p:quartal	@EBN@o
p:quarter	aLLR*F
p:quarterly	[8^H7B
p:quay	EJ]L>R
p:que	1dX?6V
p:queda	Wc*XV:
p:quedan	Y7VGe8
p:quello	3DQQbA
p:questa	DX;MCW
p:question	1CHAZX
p:qui	7R]WLH
p:quick	XaaJ6=
p:quien	AJ8^WL
p:quite	9K;LJn
p:quot	?LLNGh
p:quota	@QXKET
p:quote	UF>@;_
p:qué	BFQ]?J
p:r	q[5C.A
p:ra	?B?KZX
p:rabi	6@DGiB
p:rack	GKEL?d
p:rahul	ELINKa
p:rais	bNKLG@
p:raison	<H?F:l
p:rappel	Y5X2]:
p:rata	rNE<F2
p:rate	JAPU9Y
p:rather	XaOO_+
p:rating	HKaNKH
p:rawcliffe	SGVE>S
p:ray	6DGF[^
p:rd	aG<H>S
p:re	XE[W;B
p:reach	YLU>JF
p:read	;?0EYd
p:reader	8FBJY_
p:ready	_Y>=g*
p:real	MJJMbJ
p:reason	HE7EQd
p:recall	0K2Fa_
p:recargo	[>FIGQ
p:recedere	AK@[>_
p:receipt	9?2EUk
p:receiv	G<PB8d
p:reception	YJ8FVN
p:rechnung	W5&@1_
p:rechnungsbetrag	iIHMK7
p:recht	@GXAKZ
p:recibido	XVDY?H
p:recibo	OKR9IU
p:record	7SO@Ia
p:recycl	^OaOJ9
p:red	XHaB4H
p:ref	6DMJ>g
p:reference	MCTH?V
p:refund	2<0?Zr
p:refundable	mMCJB8
p:refuse	eGJKa7
p:reg	8JaJ=L
p:regard	dH8J;I
p:register	8<I<aZ
p:registration	_:c9+B
p:registry	OLHM=_
p:regret	VIBE<W
p:regular	Za<KU1
p:rehearsal	7H;H@q
p:reken	HFX<8_
p:rekenen	D^FL^=
p:releas	6IXI<a
p:relevé	BI@MBi
p:relief	;NIONg
p:remain	X9M>aA
p:remboursement	SF>=>_
p:remind	aD>HYC
p:reminder	eDfG/1
p:remittance	9HDNKj
p:renew	QEGs8D
p:renewal	]4=[?Y
p:renouvelle	<ESaQ6
p:renovación	;G:^VB
p:renovado	aK>9a9
p:rent	u7DCC9
p:rental	=U]FXA
p:rente	E7PI7c
p:renter	ALeMF>
p:renueva	8ZYg3-
p:repa	bE>I?L
p:repaid	]@EMGH
p:repair	^E7DXM
p:repayment	q4=H97
p:replac	DIiIJ?
p:replacement	DK=I<h
p:reply	DD9=,q
p:report	>FQEcK
p:republic	>MHNDj
p:request	S<"QPi
p:requir	<K;LCl
p:reserv	hH7H_/
p:resident	*A_@0Y
p:residential	EK>K=m
p:resignation	EM0JGq
p:respect	@WTNJR
p:rest	B:/H^O
p:resta	[R6USN
p:restano	h^6HD4
p:reste	h<c5H2
p:result	ZG=DWJ
p:retard	BMHNLa
p:retention	_LDN@F
p:retir	@KNL_G
p:retta	d<DJH>
p:return	bW?3KG
p:revenu	FKBNBh
p:revenue	^L@HBL
p:review	S<TKFU
p:reçu	e>;B9T
p:ricevimento	]IaH5;
p:richiesta	UBWL>N
p:rien	CJR70g
p:riesgo	[[;I_6
p:rifatto	EDc>NB
p:right	HBP8H^
p:rimborso	7FWKA^
p:ring	MERaEC
p:rinnova	6]TQM<
p:rinnovo	7XP;.d
p:risulta	Z>.?MU
p:river	?L8H;k
p:road	5XKBaQ
p:roll	,<7g-g
p:roof	c?IG=N
p:room	HLZ9a;
p:rosa	TC;KDa
p:rosalind	IM^J>K
p:rose	6KCL[a
p:rota	:IDIYd
p:rowan	>MhLF<
p:rs	l7G=6G
p:rue	?BE@Di
p:rule	lCVXA/
p:runs	Se9:[D
p:règlement	5SX<PM
p:réception	<BQ^>O
p:régler	e>FF:H
p:réglée	UA3?;a
p:réponse	CK5[TX
p:résiliation	EFJA:a
p:rôle	AM>GdA
p:röteln	BKFLCh
p:s	:6[>Jb
p:s'annonce	LLKMGa
p:sa	9C(S4u
p:safety	7FZHOM
p:said	rUX@'.
p:salary	@C2ICq
p:saldo	_)V6IJ
p:sale	I=(SQe
p:salle	:J<YaJ
p:salt	>A8Il8
p:saludo	HM?LFf
p:salvo	GX_B@@
p:same	,W@JcR
p:sanitaria	9I:>bV
p:sans	XK?ORN
p:sarà	aZSCC=
p:sat	M8Q>LW
p:saturday	DA-EVf
p:sauf	Z;Z<1P
p:save	OD4F3i
p:saver	;MVLD^
p:saving	/C;G?w
p:say	,@VlDJ
p:says	];*ACY
p:sc	RHOJ7X
p:scade	?aPaW.
p:scadenza	N3GYNU
p:scaduta	FB5CEl
p:scaffold	:LFN<j
p:scan	RI9DLU
p:schade	:DGS:]
p:schedul	?H;FXb
p:schedule	XQXG>D
p:scheme	kE7J.C
p:scholarship	1APLiA
p:schon	:@J>aO
p:school	P=;>De
p:schreiben	5T9D6i
p:schrijven	6iFKB<
p:schuldenaar	FLKMLa
p:scout	aKAK]<
p:se	CQLa@S
p:sea	?LEIaI
p:season	NP_Z%K
p:seat	T>f:T<
p:second	W39?cC
p:seconda	VD?AVN
p:secretaría	;LaKBE
p:section	RH.I4k
p:see	HAAC;n
p:seen	6JNDUa
p:seguimo	8KCI[U
p:seguir	9XaR<@
p:segundo	bATKJ>
p:seguro	XL:JVQ
p:según	NX<@_@
p:sehr	FO]3OM
p:sei	.RF6Y]
p:sein	G7H6cK
p:seis	;DUB7f
p:seit	I:nA)>
p:seizoen	AX0Y^A
p:selbst	6>W7/n
p:select	>J<M@m
p:self	_D;J?K
p:sell	9HH?4i
p:semana	CICCaH
p:semester	QISYV@
p:semestre	KW@[c3
p:sempre	:FQZZE
p:send	>YOCC_
p:sensi	M?dA8?
p:sent	VVH:aA
p:senza	aRLOBK
p:sepa	[9GAOK
p:separate	;NENHi
p:serena	ILAJJb
p:serial	;EaJBM
p:seront	?DaJ[@
p:serv	cH1GDR
p:serve	?ATVZ>
p:server	=BDKDk
p:servic	9E^GVL
p:service	8ER@Q]
p:servicio	6U)B3t
p:servizi	HL;H[S
p:session	_IAI:R
p:set	Wa%=TM
p:settimana	@WCI>[
p:settimane	FM>LBg
p:settl	?@WEBe
p:settle	ZTLF;K
p:settlement	ZI>HCQ
p:setzen	jGJGK5
p:seul	Z@Z1FM
p:seven	4JTMVT
p:severn	FOJONa
p:sewer	iM=MK8
p:sex	>JPK;a
p:shall	=Dm;DD
p:shar	M>?8R^
p:share	Z=0=MR
p:she	2G:EaQ
p:shed	:GaFPQ
p:sheet	4IEJ5q
p:shift	<J:MEk
p:ship	iG=MD<
p:shirt	QF8Tf8
p:shop	ETa?CO
p:short	cE-CSL
p:should	O;B6s7
p:show	H@">Bz
p:shown	KI7HBa
p:shri	7GELIl
p:shut	2G>IeS
p:si	TPKQY@
p:siamo	AH]a<@
p:side	8XRIIV
p:sie	K=C]AZ
p:sig	0;BEbY
p:sign	LCXWe3
p:signature	f@0<BR
p:signor	6CVBMU
p:signora	?GYG<a
p:sigue	=XKE4a
p:siguiente	Q5DA9g
p:silver	;C8I^a
p:sim	6EbQ4S
p:simply	=NDNCb
p:since	d8g=F4
p:sind	EMIFAc
p:singapore	cG:J^>
p:single	Ja?KaD
p:sink	gE2H7L
p:sint	ZC@GGI
p:siobhan	3H5NGt
p:sister	FA8J8o
p:sit	<]DNFL
p:site	7XfY-L
p:sitt	REX_0B
p:situation	@LIMAg
p:sk	7G_I9G
p:ski	aE]JE@
p:skiing	EMEM@h
p:skip	BbNWUA
p:sleep	5FXK?V
p:slip	WARG6T
p:slipp	_IVK=E
p:slot	MJXTX;
p:small	NFQ@QV
p:smith	@NEOKe
p:smt	7K2MEu
p:snow	YG>L@P
p:so	NL:WZM
p:socia	;@1<Vn
p:social	Y?0KEY
p:society	aABJa;
p:socio	XC6SSS
p:sofa	9]>IPc
p:software	>KDLBj
p:soin	<D@GAi
p:soit	YB=FPR
p:sola	9aIY;I
p:sold	0@EEaa
p:solde	Aa/F4c
p:solicitud	AA7?Lc
p:sollecito	;<BLIk
p:solo	3V]OP@
p:solène	DHHNKb
p:somebody	9LAISW
p:someth	,G;@hU
p:somme	P>=DQ^
p:son	bOH5Z@
p:sono	NT"KQa
p:sons	2H8K]g
p:sonst	;?;BcI
p:sont	]CHC@Z
p:soon	;[WOTH
p:sooner	8KKdNC
p:sorry	OT'=>k
p:sort	PF9IBd
p:souhaitez	;HVN;Z
p:sous	YCEF8W
p:souscrit	AHQ?<a
p:soy	SC^@AP
p:space	SZaNF=
p:special	K9?FV_
p:speed	8L@M]Z
p:spend	0@.Baa
p:spent	CLdKUB
p:spese	MQ@GCW
p:split	f;;K>A
p:sport	WKYJ[;
p:spread	gc7B[)
p:spring	YQ;SaE
p:spätesten	_1WBIB
p:square	GL<JYZ
p:sr	J:4D8q
p:sra	B8=J;r
p:st	O[6FYK
p:staan	aF9G[J
p:staat	_/]/BJ
p:staff	5aZJAJ
p:stage	XF?K@T
p:stair	8LYIRO
p:stamp	KJFF4h
p:stand	a8?ARE
p:standard	:>]>2[
p:start	@DOP?^
p:stata	VNN>ZD
p:state	HGSG>[
p:statement	PK"C@r
p:station	3EAJ[W
p:stationnement	L?T;HV
p:stato	9KKAdL
p:statt	?S95V^
p:statu	Q:[=1Q
p:stay	YBUI[;
p:steht	;A8a[Z
p:steigt	MYD]>H
p:stellen	BJPG;e
p:stellplatz	>I^JEO
p:still	rOQ1R*
p:stopp	gFPF6E
p:stoppen	FIR]9S
p:stopt	7P2Y8_
p:storage	bZVE48
p:store	OGWI6Q
p:storm	LI?JAa
p:straat	^a=I/V
p:straight	;GGMBh
p:strand	DNcOF=
p:strata	gDEK@>
p:street	MCO=KZ
p:strom	AE_=[A
p:student	iCBBQI
p:studio	W7T3CS
p:su	K]@TYB
p:sua	FGN=M]
p:sub	WAbKE<
p:sube	BIGiD9
p:subject	YHDH)j
p:submitt	VL<LVG
p:subs	ZKdF6A
p:subscription	lT=f"5
p:successivo	B=JAR^
p:suit	<<9GYc
p:suite	cU9EQC
p:suivant	7AaHES
p:sul	??9ARe
p:sum	Y<ICOL
p:summary	;JAMFp
p:summe	aD?HFS
p:summer	b<aRT4
p:summon	UN@JUM
p:sun	AI9G_a
p:sunday	QE/FRV
p:suo	F=]CHW
p:super	<F@MMl
p:supply	bILJ=L
p:support	V[RH=E
p:sur	N3@GBh
p:surcharge	aL>MJI
p:surf	=C8LCn
p:surgery	ZI0HAd
p:survey	9H8?Pd
p:surveyor	SJJM@W
p:sus	.DM:Ud
p:suscripción	XJO]8;
p:suspend	QJ=JUR
p:svp	@K_KBG
p:svwz	7I@L7t
p:swap	3c?a]>
p:swept	SChJ<8
p:swim	ALUV<Y
p:swimmer	aOZLO=
p:swing	?OFN]I
p:switch	3UHCKf
p:számla	l<.@.9
p:sé	=Te;7I
p:t	*PTOP]
p:ta	SDOa8M
p:tab	aK8L:N
p:table	dB,9SG
p:tacitamente	FDUQ;Q
p:tacitement	IK=aAM
p:tag	6:aA-_
p:tage	9[>LAS
p:tagen	Dd_=H<
p:take	N3/LQa
p:taken	;eeNJ?
p:taking	9FaH9N
p:talisman	=ICJ_T
p:talk	=J5KXj
p:también	=CUZIN
p:tan	;H2J?s
p:tank	BDaEPE
p:tanvi	W>]J;F
p:tap	<K<AHf
p:tard	C8'9Fr
p:tardar	R9U:YG
p:tarde	5;.7cS
p:targa	AGNH?h
p:tarif	2We/7L
p:tariff	JIWV8R
p:tarjeta	.NTaLG
p:tassa	BHAaa8
p:tax	a@7B=Y
p:taxe	K<MC8^
p:taxpayer	:LENJg
p:tb	9dSC=F
p:tds	9GIMHf
p:te	ZU^?2H
p:tea	AH9M:o
p:teacher	>K=K^R
p:team	N>BDWR
p:tejado	P?:D7_
p:telefonata	>C:a7Z
p:telephone	JbQEP@
p:television	ALDNIe
p:telken	ERQ@<]
p:tell	RDY@UE
p:temp	QI<GO]
p:temporada	?Ga:aG
p:ten	X.VOJJ
p:tenancy	IG^X@E
p:tenant	]CbEM9
p:tenga	@KJKMa
p:tenzij	DGZD^=
p:term	g:[T9@
p:termijnbedrag	aQNKI:
p:termijnen	Ph;>S<
p:termin	AKV@KX
p:termina	UkML07
p:terminat	GYAO@Z
p:termine	-SM[a;
p:terrace	JKTK:Z
p:terug	)7L5Cx
p:test	,>b7ZM
p:th	^[U<d%
p:than	RR=M<_
p:thank	@U<KIg
p:that	=V9JeT
p:that's	N>6G,t
p:their	3YaAb>
p:then	)T*PRi
p:there	AV>=Gi
p:there's	GmL=V>
p:therm	ENGNAf
p:these	SAaJMA
p:thing	"?FiFW
p:think	8J3EQq
p:thirty	<aFLIT
p:thoma	ELIJFb
p:those	WLZJ?A
p:three	dCi>%;
p:through	DX_=LI
p:thru	<LLM<^
p:thu	7F8=j=
p:thui	>F52o<
p:thur	8H6FVl
p:thursday	dB@OW@
p:ti	Ma&Y@T
p:tick	UR7I<[
p:ticket	?<b<NT
p:tidwell	eMWMB6
p:tien	2Bd[6>
p:tiene	BW*.aZ
p:tijd	AH_C9P
p:till	l="@:X
p:tilleul	TJPJa?
p:time	E[LOg<
p:tin	TAKG.a
p:title	3D0I.y
p:titular	6COF9i
p:toch	3?bj;,
p:todavía	RCC;]S
p:today	T9ADOa
p:todo	F5TV,a
p:together	OGFE3a
p:togliamo	DHRF;[
p:told	IX@:RZ
p:ton	J_CW/Q
p:too	;_0>_U
p:took	3GaK=R
p:top	B;O<M^
p:tot	)RXX<X
p:totaal	cHEKI=
p:total	[h0C<F
p:totale	NT+9QX
p:touch	JJYJ>S
p:tour	ZI9Ig6
p:tout	7M_/CY
p:toute	4J?C:m
p:toward	FC:L7d
p:town	:C3K?x
p:tran	<KEMCj
p:transaction	4F3I7r
p:transfer	E51<Km
p:transferencia	/<c7g4
p:travaux	]B?Ka@
p:travel	)>j9TA
p:tre	<AJ?YZ
p:treasurer	PJUG4U
p:treat	FA'H1p
p:treatment	HJ>MHe
p:tree	MF>KC^
p:tres	QUX%a=
p:trial	aMI[M@
p:tried	oBDE8:
p:trimestre	pA@P59
p:trip	P;N9OU
p:troi	^QPB_8
p:trotz	X@>CAZ
p:truck	GJkJ:<
p:trust	b>RHa3
p:try	=I[<)f
p:tua	RB,W<c
p:tue	<KD>Q_
p:tuesday	TD=Bb?
p:tuition	bBNG8F
p:tun	ZG-c3V
p:turn	D?HDLa
p:tutto	AU>KE]
p:tv	Q1P<UL
p:tva	VgIGC2
p:twee	BYR9US
p:tweede	_DcH[/
p:twelve	<>RMAa
p:twice	5]II<b
p:two	HQc8:P
p:type	%9l?X9
p:tyre	YY6I=M
p:término	AKIN?Z
p:tür	JK]IZ@
p:u	:MQJK]
p:uhr	;6K6dO
p:uit	KIDe'[
p:uiterlijk	[=W6Z@
p:ulteriore	dBBKRB
p:un	R:LGWQ
p:una	FT[B%W
p:und	>TEBR]
p:under	1;O@Qn
p:une	Q63XOa
p:union	ZE_KC@
p:unit	[P[;0I
p:university	@K]I_>
p:unles	ED@aXM
p:unpaid	V@V>+Q
p:uns	H5NHYR
p:unser	/@K6>k
p:unsere	[@MDDP
p:unserem	a6lEP%
p:unserer	4B9D9s
p:unter	=D:DOf
p:until	NPK:JU
p:up	NUOJ@Q
p:updat	-J7Fga
p:update	:IBHS_
p:upkeep	aM@M@J
p:upper	JK[Z4J
p:ups	MK_E]7
p:upstair	ZIEN:Z
p:ur	[M>Oa;
p:uren	HJ:Z?a
p:ursina	KK>JJc
p:us	OHUM%]
p:usage	Q;TI:U
p:usd	GB:R0b
p:use	H?1]@h
p:used	H9W<RO
p:user	AIDKGb
p:using	HL>aGa
p:uso	TI[8:M
p:ust	Sa8DQG
p:usted	8c0?m9
p:usual	XJ7HSU
p:usually	CNBMaM
p:usuario	BIhID;
p:uur	0b?;US
p:uw	N@4NeO
p:v	P>C9L_
p:va	MaW1IB
p:vaccination	>CJCl6
p:vaccine	4?5K0~
p:val	KNKK;f
p:valable	>U<H>e
p:vale	3AIH.r
p:valencia	DJ7LFk
p:valley	@JBOIh
p:valor	FY>V=O
p:valt	EJ:Y<a
p:valu	2LCL:t
p:value	B;3Ka[
p:valuta	aF<;BR
p:van	8CEGY_
p:vanaf	7_YHVA
p:vanmechelen	FLKMLa
p:varie	@AJAe@
p:vast	@=SU3Z
p:vat	bS-C^G
p:vece	LGc<[-
p:vecino	UHNG@R
p:veertien	>FV>d?
p:veg	FIUX:X
p:vehicle	D<]D5R
p:vence	XL:]BI
p:vencimiento	YS+B7_
p:vendredi	?B=I4q
p:vente	ZK:KGa
p:verein	>J5Y_I
p:verleng	HKe;S>
p:verlengd	Z:NaU9
p:verlengen	>C2RQZ
p:versare	o:M=9=
p:versement	^29@2O
p:version	EM;OJh
p:versé	>F^<ZA
p:vertrag	G>OW9W
p:vertragsbeginn	BHgEA<
p:vertragsende	=IabJ9
p:vertragskonto	IN>LId
p:verwarnungsgeld	gJAFB>
p:very	+>:GZ^
p:verzeker	KBaUT7
p:vez	U@VO3P
p:vi	OCXV.O
p:via	=PRAGa
p:vice	CNENLe
p:vidal	FJPMi7
p:viene	8BaO:Z
p:vient	?X>Bf=
p:vier	UZ+A?Y
p:viern	?VSAWH
p:view	?JHI_L
p:vigencia	BW]I>F
p:vigueur	9KDAj7
p:vijf	?^SK<H
p:village	WNGN?U
p:vin	?KfJJ?
p:virement	^D9>WJ
p:visa	D:PCQU
p:visit	LBfF6G
p:voldoen	VC]>4J
p:volgende	6j8DEB
p:vom	5QCKAh
p:von	QVf.4L
p:voor	J=ZASJ
p:vor	cBG:ND
p:vorher	-UY;[E
p:vorst	FIAL@g
p:vos	(ai7FH
p:voted	@?aEAb
p:votre	1aPTPR
p:voucher	o=e?,-
p:vous	9GTR<a
p:vrij	FAU[?I
p:vrijdag	JLFMbB
p:vroeg	AGDGHe
p:vroom	:F_K=R
p:vystavení	eF@F??
p:véhicule	5G;FcP
p:vóór	Y6EH<V
p:w	8<hA?A
p:waarvan	==MJ=f
p:wage	,@+;Y|
p:wait	_;X>EC
p:walk	9E?EeF
p:wall	LNbKL?
p:war	:SO?G_
p:ward	:IYH6_
p:waren	WJ4@>a
p:warm	=HaE[>
p:warrant	<JaI<L
p:warranty	@JcJ=A
p:wartung	B?aK4V
p:was	HUF0VY
p:wasn't	|JKB4"
p:wasser	ZB+HWK
p:wat	49Q:0g
p:watch	FLcNDI
p:water	bAD:&[
p:wattle	CIaL[=
p:way	RA6W-a
p:we'd	V@j6P4
p:we'll	30"bVe
p:we're	V1;RK]
p:we've	Q.UJ5a
p:wed	GJD>aM
p:wedd	XDaGR<
p:wednesday	1JLPR[
p:week	7aYGUQ
p:weekly	S?4JVS
p:weer	@EPBRa
p:weg	@U<K]I
p:wegen	@B@_5_
p:wei	BJ>KGj
p:weiter	=V.aJN
p:weitere	;AcE5P
p:weken	59cAVB
p:wel	@>=BeF
p:welcome	4HGATc
p:well	4DFDJg
p:wenn	=5_?GV
p:went	[@;I.a
p:wer	3XcMFA
p:werden	2W);U^
p:were	XYLD'Q
p:werkdagen	6I7F:o
p:werkt	_Z:LEB
p:weten	;>-;Uf
p:what	TY99:]
p:what's	SMRL3c
p:whatever	OL;_NJ
p:when	M5HH@a
p:whether	@IQJ6c
p:which	^7V<2R
p:while	6D<J7p
p:whitby	>I8LEm
p:white	ADgKG:
p:who	+>>2l[
p:whole	AV+YDc
p:whom	HODAWf
p:why	8I8A0r
p:wieder	R;S7TK
p:wij	<V9FKd
p:will	.aFSaR
p:willkommen	?IYH_<
p:wilt	;D]aF;
p:windscreen	>KZL;[
p:winifr	:KDNDk
p:winner	9LJNHh
p:winter	P=*:1y
p:wir	R[U@_8
p:wird	GAS5eD
p:wish	;BTCJX
p:wissen	JHHGBb
p:with	5]RKZQ
p:withdrawal	2D8HSi
p:withdrawn	+G>J8|
p:without	Z69KMY
p:woche	GL<NQ_
p:wochen	?aK2UQ
p:woensdag	?CNG;a
p:wohnung	EK@EX[
p:won	<F7GMg
p:won't	Y6W7MK
p:word	*HTJt5
p:worden	BDOQa@
p:wordt	"[F[Aa
p:work	F4??^_
p:worker	;EXJ=a
p:worth	(Y[LQU
p:would	?Q]WP@
p:writ	GIK;9c
p:write	XG6W6^
p:written	LJUX1X
p:wrong	:GDGOj
p:wrote	_JUK9D
p:wunsch	=G;J<m
p:wurde	FN+-+t
p:www	CIJL?e
p:wäre	UGV;8P
p:x	oFS92@
p:xx	=IWD:c
p:y	J9=YGa
p:ya	=RAZaK
p:year	NHxMJ0
p:year's	l>TZ]#
p:yearly	ZCWZJ9
p:yes	VD,DQT
p:yet	c=aG5:
p:yildiz	GGGLKb
p:yoga	LM?NKc
p:you'd	KcUQO?
p:you'll	;7,V:u
p:you're	T1ZOTD
p:you've	<ZgJL@
p:yourself	BHRHaD
p:yusuf	aMeLC6
p:z	-DDFMp
p:za	X@FSUB
p:zahlbar	W]9HND
p:zahlen	bGE?e7
p:zahlung	/B3COn
p:ze	(?f>5^
p:zeitraum	AF^E@I
p:zelf	mYZ3'6
p:zero	aJEJ9H
p:zes	DE^H0a
p:zet	<^5Y6U
p:ziehen	6a[T2G
p:zijn	4<RAL^
p:zin	FM?a?V
p:zit	9YVANK
p:zoal	FGGGGc
p:zona	[JQK<P
p:zonder	ZAN:LU
p:zone	Y9^B(H
p:zoo	aA_NH:
p:zu	a4DVIK
p:zum	PYFHd?
p:zur	4@JPYU
p:zurück	8TaGAR
p:zusammen	PY>BFQ
p:zwar	6DVB5b
p:zweite	3DB@fP
p:zwischen	@F_Aa=
p:zählerstand	BG:JaW
p:{x}	?QVDcK
p:¤	qZ9H1P
p:º	WaDE5C
p:à	eF^EC@
p:è	[=Z"PP
p:échéance	'a[XED
p:énergie	^IDY@F
p:était	hF7E9I
p:été	KIT+VU
p:één	G4U2TX
p:êtes	3VJ[7b
p:être	>GSIbD
p:último	QHXB7R
p:účtu	WC6G;P
p:über	L9^:3Z
p:übergeben	:GXIQY
p:überweisen	^7=CCQ
p:überwiesen	:?3=][
p:क	eIDJF=
p:ब	ZD?G?M
p:ल	ZD?G?M
p:⏎	HES@Uh
s:! #	VZ>D^C
s:! for	kEGMI9
s:! il	ILFGBa
s:! it	NM3H;f
s:! je	GK^La5
s:! last	OE,BV]
s:! your	9H]M<T
s:! ¤	Q<LHHV
s:! ⏎	TD4F]L
s:# !	P@5GVU
s:# #	T@WG?V
s:# .	YHaD.O
s:# :	RIO=l6
s:# ;	@H8H5m
s:# a	@2A9Pm
s:# aan	0[GLL_
s:# abgelesen	HL=LHf
s:# advance	=JKNMf
s:# after	_?<IRJ
s:# ahead	AG7ZVT
s:# al	Mc:?3Q
s:# all	NGAI;^
s:# am	aLdB43
s:# and	U7MFbD
s:# ante	MHE;@a
s:# any	;H=LJi
s:# are	hG?L=B
s:# arrive	GCBMId
s:# at	iA/B8R
s:# au	RGd7<H
s:# auf	YG3GBe
s:# avant	WG>TBM
s:# ave	SJ[J@H
s:# b	M<1FWa
s:# back	OH:M8^
s:# band	JOANOd
s:# bank	RF@K9V
s:# be	aYNE/C
s:# bei	cF[DK9
s:# bezahlt	LC?KE^
s:# bill	=?aIEO
s:# bis	ERB8_S
s:# bitte	jIDI@J
s:# book	?M]LTE
s:# both	jJKNK6
s:# bought	<HHMIh
s:# bring	eKILP9
s:# by	bA4P0R
s:# c	9GPI1c
s:# card	B45F>q
s:# cash	mLJMX2
s:# chacun	>lFLJ0
s:# charg	OP[@@J
s:# charge	m8AKH<
s:# child	cKDDU7
s:# claim	8DUKGS
s:# clear	hLLNM:
s:# clos	*E3J]b
s:# close	QI?JK]
s:# collect	0e@LCV
s:# come	V38D2^
s:# commenc	4EZJGQ
s:# con	6>RJAg
s:# contract	cKKD<K
s:# court	I@SH@[
s:# cover	AHaLKD
s:# coverage	EMaNKB
s:# credit	7>fMIK
s:# current	WL_NL>
s:# d	aJVLJ:
s:# da	TaHKH:
s:# dagteken	GLFNJd
s:# dalla	>c:JGK
s:# data	<AUK?a
s:# date	WV=GKQ
s:# dated	2LINKp
s:# datum	DJ=KEm
s:# days	/adD:R
s:# de	CUY0JN
s:# deadline	T@E>ZG
s:# deal	@IHIH_
s:# debit	W^;H:7
s:# del	YC^A%G
s:# delinquent	iKAMK7
s:# deliver	BLLNCf
s:# deposit	DHDK@d
s:# desde	BAMKMa
s:# di	QCUA6V
s:# die	DC?GV_
s:# direct	<[HKGT
s:# dose	7DAK_M
s:# down	6LaNJa
s:# du	DLALKf
s:# due	dG:EMD
s:# e	8W8IGh
s:# each	[;9I=U
s:# effective	=H8MLp
s:# el	V2BHI_
s:# emitida	AJHLKc
s:# ending	/>fKIF
s:# ends	FLpLC2
s:# entro	nGACB4
s:# exp	@ImLF3
s:# expect	gC?MD?
s:# expiry	;GYJGN
s:# fee	MP;G=Z
s:# filed	GNEOBd
s:# filing	JM;MKd
s:# final	pHaLK*
s:# finish	eJ^I@:
s:# fino	7OJA=d
s:# first	Wd9G><
s:# fixed	<MYMIP
s:# for	W;D>cE
s:# fr	DJCKIg
s:# free	RH6G1m
s:# from	D;=F<n
s:# ft	bEXI7:
s:# full	bJ?JIG
s:# fällig	P79K@Z
s:# für	8D5G<s
s:# gas	GM=NIi
s:# go	Re2H2I
s:# goes	HB<MFd
s:# good	3AaJEL
s:# guarantee	FNeNL;
s:# h	:JSL=c
s:# half	KU<E7]
s:# has	ZIVJ7K
s:# hasta	UCF[a;
s:# have	RK?K;e
s:# head	fB8G:N
s:# held	_G?L@F
s:# het	@ZY?ES
s:# if	]H;FQG
s:# il	NNBF9a
s:# in	I6C>Jc
s:# installment	:FLMIh
s:# instalment	Q8GKHV
s:# interest	UF<LJS
s:# is	a>TG1I
s:# iss	@KRMIT
s:# issu	EK;NKl
s:# issue	>JENMi
s:# ist	^@NH@J
s:# it	^:JU)R
s:# it's	cL:HDJ
s:# iva	4b0F<[
s:# je	=TDJKa
s:# jeweil	aZFKG8
s:# jusqu'au	eHTD7D
s:# kindly	iIHJ:>
s:# kun	KGEG^=
s:# la	Da'O'g
s:# last	R<O?VL
s:# le	K)BWEc
s:# leave	[J;G>T
s:# left	4@cKYA
s:# m	@9[<MT
s:# maand	8RBN>a
s:# mahnung	>ECKCf
s:# money	jLGK?9
s:# month	<WVa8M
s:# mrs	IL>MJf
s:# must	aJ6B6U
s:# nd	>H?MIi
s:# need	bMFM=N
s:# net	NA@G@Y
s:# new	u@BKB/
s:# next	EKQB*d
s:# nicht	cJ?RI<
s:# no	D:H81j
s:# not	RE9E6a
s:# notice	?J:HAn
s:# o	GL:IIg
s:# off	@Z"@/z
s:# office	8MDMHm
s:# og	@E;HP_
s:# one	IB>LIc
s:# op	EW6H>^
s:# open	_L9M?M
s:# or	L[PDb8
s:# order	LY>MCT
s:# our	cHILFB
s:# out	_P1LGE
s:# p	F>eG>B
s:# pagado	CFLONa
s:# pagato	8GGNNl
s:# pago	FcHLH8
s:# paid	EAJICa
s:# par	4VLT@V
s:# part	a4<F@K
s:# past	nI;NH7
s:# pay	mI4E?A
s:# payable	_@?H@J
s:# payment	Ge@FAR
s:# per	AJ^N2W
s:# period	/EjEFA
s:# periodo	aK=KIK
s:# person	>FDL9m
s:# plan	6>aF;a
s:# policy	4HXHHT
s:# por	Y@9U<L
s:# pour	a>GLGJ
s:# premium	=J<M:i
s:# price	CM?NLd
s:# print	CNIOHg
s:# quarter	m>ALH;
s:# que	@MVC6b
s:# r	k3LF>;
s:# rata	[aAF?A
s:# rate	~3YFE"
s:# rd	fJ<NLM
s:# reach	BI7X4j
s:# read	FNDOJb
s:# receipt	8KDMaH
s:# rechnungsdatum	FJFMLd
s:# registration	aF_LE9
s:# return	[G2BCc
s:# road	4IaK<O
s:# row	QJ4ME_
s:# runs	?MQNMR
s:# s	SABI:a
s:# sale	IMFMMa
s:# sat	<IEJS[
s:# schedul	R0CMK[
s:# se	Y[J]2@
s:# sent	BNMNEa
s:# sera	?[?HFR
s:# settl	eK<K>]
s:# settle	mICKA5
s:# settlement	dGGNN>
s:# share	bLHMHB
s:# si	RZPWV.
s:# skonto	oMHLJ3
s:# so	UFBI;X
s:# special	aG9KaJ
s:# st	2IMLFm
s:# start	VB^K?E
s:# statement	@LGNMe
s:# still	VKaHA8
s:# street	RG+@bO
s:# su	8>AJ6r
s:# sur	c4FIHX
s:# t	7J[HKZ
s:# take	^N;N?O
s:# taken	S[>LCM
s:# tax	4LCNFo
s:# tb	>IJNOe
s:# te	_GAH;G
s:# term	MB^H<M
s:# termijn	QC@LHS
s:# termine	JNOMl3
s:# the	[Z?R0O
s:# then	CFDNLa
s:# this	bBQ80J
s:# through	2FEOJp
s:# to	^83@?^
s:# total	_[7C<C
s:# trimestre	ECDKKa
s:# ttc	9PXB9[
s:# two	VFGMf:
s:# u	<G6_WQ
s:# uhr	BKCLDh
s:# uiterste	J@EJL[
s:# until	JG[I>K
s:# up	>JlJ=<
s:# us	THDF<Z
s:# use	<GWF7a
s:# valid	6DDGBc
s:# van	HA8B8i
s:# vencimiento	l@7MN;
s:# vi	JE>KJg
s:# visa	?@<MGm
s:# vom	GMGOMa
s:# vous	6B5W]P
s:# vóór	mH@=D6
s:# was	OL;MCa
s:# way	ZF=LIZ
s:# we	j9.>NI
s:# we'd	]LF>6T
s:# we'll	7f2EWX
s:# week	NP2B9[
s:# wenn	>MAdJF
s:# were	GKIOOa
s:# when	e:8I9J
s:# which	d=CI:I
s:# wij	@VBJHa
s:# will	5TaJYL
s:# wir	aSDJF?
s:# wird	)^aEFJ
s:# with	,@eEVa
s:# withdrawal	w7=KJ+
s:# work	DJbMJA
s:# would	EMGLEa
s:# x	OCCGDa
s:# y	9TfHI=
s:# yard	IM9ONg
s:# year	^[JE<E
s:# you	V<@PEV
s:# your	VECY&X
s:# zahlbar	jG:H@=
s:# zu	TF:B@V
s:# {x}	@PBS^R
s:# ¤	ODNB8^
s:# º	3GALFn
s:# à	c<5EaF
s:# è	e>4KES
s:# ⏎	[LW=OF
s:% #	O]RF@D
s:% .	=AlIB5
s:% new	?IaMLE
s:% on	PIcJC@
s:% the	aJaN>A
s:% until	=NXMJP
s:% with	aMLNKC
s:% ⏎	XD?J=c
s:. !	AH[Gg4
s:. .	DBn=#F
s:. :	YKM6NO
s:. a	?WUa[2
s:. abonnement	HGCHJc
s:. account	lJ:C<H
s:. agreement	HNkML5
s:. all	XK@L?T
s:. am	(V)?bJ
s:. amount	c>FLI@
s:. an	YB?NNS
s:. and	HBfGO;
s:. ante	XJ5ZV5
s:. are	UCR>*V
s:. as	GM:N^L
s:. at	RH9F]Q
s:. avoid	3K>_<k
s:. be	V^,G^9
s:. before	aF.MOO
s:. begin	7HXJ7]
s:. betrag	_^JJL4
s:. bill	EF?LIa
s:. bitte	DK:<o5
s:. bitten	^GEGX9
s:. blijft	@XaEAA
s:. book	:KOF1c
s:. born	JL@MNb
s:. bring	QK9JYX
s:. buchen	/eEIJD
s:. by	Y:^5P@
s:. c	@K:=Uf
s:. call	aL;G8X
s:. can't	;JiIT3
s:. charge	SX<HCN
s:. check	0C<LWc
s:. clos	2G0H5z
s:. collect	]F?Ka3
s:. come	NEVJ6V
s:. concierto	JJDIaD
s:. could	VKCKY@
s:. course	NL>OFd
s:. cover	?KaLII
s:. current	HMoMK1
s:. da	HCCI;j
s:. dal	HE>IFh
s:. das	?9a<>O
s:. date	Z=QP"M
s:. dated	>JJNEi
s:. day	g^KH>1
s:. de	_.F2LW
s:. del	:J]F=Y
s:. dem	AC=FEm
s:. den	O=W@OY
s:. deposit	RHDJfA
s:. der	JO<:UZ
s:. die	BIN7:h
s:. do	hG*K:T
s:. du	LNCOKa
s:. due	W==J"a
s:. eerste	V]RF;@
s:. el	J#Y-gE
s:. en	i?J<4H
s:. ends	>Fh@B>
s:. erste	LW7IDY
s:. este	XJE?^>
s:. exam	YGCK3Z
s:. fait	HKCM@c
s:. fecha	]EAF<S
s:. fee	bKGLHB
s:. fees	LF7G:k
s:. fibre	FLHOLd
s:. first	>UCFVW
s:. for	IABY=]
s:. free	BCUN9^
s:. from	a>6J=R
s:. garantie	FMbJB@
s:. geld	L<=;Cd
s:. get	=KEFbU
s:. good	?M?KGg
s:. got	_NTNB?
s:. haben	4HU_8R
s:. had	@J?JGm
s:. half	KJGM@g
s:. hand	BJHJEg
s:. has	7KZIdC
s:. have	<8LcaF
s:. hebben	MAHJGa
s:. het	Q:+MPd
s:. huur	XYaIF3
s:. i	]</B2X
s:. if	aC:IRH
s:. ihr	;DjF:>
s:. ihre	1LTKTR
s:. il	h0Z6M;
s:. instalment	E<GKKc
s:. insurer	5IeNJD
s:. is	aUJ?5R
s:. issu	HNINIa
s:. ist	b4Z7NG
s:. it	V>WC]6
s:. je	F<D;^V
s:. join	ALZH>[
s:. kan	KKP^;=
s:. kantoor	LLCMHa
s:. keep	[CfH68
s:. kunt	NJX9JT
s:. können	EM@?Ua
s:. kündigung	HMLS=Y
s:. la	*8kK<R
s:. landlord	WG<L<Y
s:. last	e=[@M8
s:. le	a1<LVH
s:. les	eH?=:S
s:. let	IMUE];
s:. like	ZM?HUD
s:. link	GJ@L_J
s:. los	VV=F<S
s:. mail	GJ;G>l
s:. make	SDNA-W
s:. maturity	5JfLFA
s:. may	EGNB6e
s:. me	^FZ;W4
s:. meet	6FHKO]
s:. money	jLFJ=:
s:. mot	LMfOM:
s:. must	VEkCE6
s:. need	[D%]CN
s:. new	*QaK6T
s:. next	VMG@"_
s:. no	VD[RO=
s:. non	UH7YQ>
s:. not	[H*DaE
s:. notice	9LDQ?g
s:. nous	YDKVO@
s:. nuevo	EF;LHg
s:. of	k^=E><
s:. off	gE>J=>
s:. office	:LBI6q
s:. old	GK1MKo
s:. on	<^S=KM
s:. one	i>iC3'
s:. ons	HK5>]X
s:. op	Y6*]g4
s:. open	>E6J^N
s:. or	YL_G97
s:. order	5aAK:P
s:. other	iLEMC8
s:. out	C?6K_W
s:. owe	cNGM@@
s:. payment	h@?B??
s:. per	aC_@9@
s:. period	aJ2LKT
s:. peux	bKDG?C
s:. pouvez	;JQ[R1
s:. present	>CgKBC
s:. prossima	C[>L8]
s:. próxima	TM=DaE
s:. que	dX43[:
s:. r	;JXJEX
s:. rate	>HUMKZ
s:. read	KKINi7
s:. receiv	?KNOMc
s:. recht	EHVH9b
s:. renew	YBD]G>
s:. runs	[K[JF>
s:. schrijven	SbHII6
s:. se	?ZS@?R
s:. second	bILNJA
s:. send	NF?G_K
s:. service	2GSJ:a
s:. shall	@XAK=a
s:. share	S<ALAT
s:. should	-H>IMn
s:. si	7CGXZM
s:. sie	aQ"VON
s:. sign	>G7I:s
s:. sind	Qa<B6Q
s:. start	RG8L3[
s:. still	WGL]5P
s:. stop	UA[NY9
s:. studio	CICLIi
s:. su	R7d>1S
s:. take	bX7FZ7
s:. tell	GNJ9fD
s:. termine	a?8[>O
s:. that	SgQB9B
s:. the	lIEY?@
s:. them	LNdJ:<
s:. this	[XA=8W
s:. to	N?J4bH
s:. toward	/J@MYa
s:. transfer	bNGIBC
s:. tu	HUhFC2
s:. u	GK:Uc:
s:. up	kL2F3S
s:. us	XEJEf-
s:. uw	PBPA0_
s:. valid	EJ3I^]
s:. van	ZF;D7a
s:. vanaf	MIALEc
s:. votre	:L^BOK
s:. vous	bAQ9a<
s:. was	:K_LCN
s:. we	ZR?OW@
s:. we'll	Ih:KT?
s:. we're	0FCL?r
s:. when	cI<K?H
s:. who	NMaLEA
s:. wij	hJPP66
s:. will	X?X@(P
s:. wir	ME]Q?H
s:. wird	?PTHAV
s:. wit	UGaKLC
s:. work	DMaL@Q
s:. would	OKDEaH
s:. y	<?U?9]
s:. year	9IJJ;_
s:. you	dA;QZ:
s:. you'd	BMFeH>
s:. you've	BMa>c<
s:. your	U@ILFX
s:. zahlen	9F]KFa
s:. zijn	GKAC>i
s:. {x}	M8X9KN
s:. ¤	NOA5B[
s:. à	LHZ<7X
s:. überweisen	Z9CF8U
s:. übrigen	CE?HaP
s:. ⏎	=T_H=T
s:: #	MQJE:]
s:: %	G@ME:]
s:: .	75i<DR
s:: :	3K5J9x
s:: am	GHiJP:
s:: and	-GeFPF
s:: b	BMIMEb
s:: bill	<L?MKm
s:: bis	F?UIXN
s:: brandt	CMGKLb
s:: clos	DOdOJ>
s:: d	@KhKA=
s:: date	SCFI7a
s:: days	bGYKB/
s:: de	QB.B/r
s:: e	bH7F1a
s:: el	]9M@MK
s:: en	4H?I9u
s:: eur	mB>K;=
s:: euro	aIAJBH
s:: f	EMHOHd
s:: first	n=CLH:
s:: for	<LCNW]
s:: hrs	=HaHaE
s:: in	OT9KKa
s:: is	TG>E9a
s:: la	>CRJRT
s:: le	RPF?k7
s:: m	[F5ea2
s:: month	VCFE9]
s:: of	J;R<j8
s:: office	;NEL:k
s:: on	Q8]AV@
s:: p	AG]K8L
s:: pay	cK@MBA
s:: payment	I;DII^
s:: pays	aHJJDB
s:: plus	VLaC<D
s:: pm	8BaHJL
s:: premium	:J>MKj
s:: president	EMENJc
s:: prima	aVGLE;
s:: rent	:MJNCk
s:: su	FIaJBJ
s:: t	@HHC:^
s:: tax	_L9L;O
s:: the	_L<KSM
s:: to	?C^FMN
s:: uhr	DJ7K2r
s:: until	@LZHYC
s:: visit	;HWM;^
s:: will	^aEKCE
s:: year	OEnIA5
s:: you	AI@I8h
s:: your	HIcFVC
s:: {x}	lRaSD0
s:: ¤	hS(?FB
s:: ⏎	c4QLQB
s:; #	FJDNCa
s:; a	UM@HVQ
s:; by	]MJN[=
s:; is	Qa1J[D
s:; la	SO]F=J
s:; le	9HO=XT
s:? bitte	<N9aOE
s:? by	YIRUM2
s:? dan	>J9XZ:
s:? de	8F6NTd
s:? het	>FGZS>
s:? it	2HO=ZT
s:? ons	=E17eS
s:? sie	?ILU[:
s:? the	@K8cV8
s:? us	:L=Ta6
s:a !	X_FHS>
s:a #	LW%Q5d
s:a .	P)LSWO
s:a :	*4@TKm
s:a abc	?HaLFI
s:a agreement	MM7LNj
s:a ahead	KDAJ^@
s:a and	T@VS?I
s:a at	aI7H-c
s:a before	]H0a5^
s:a by	_BM[Y%
s:a dal	GEaAGE
s:a date	@K;MHj
s:a del	BEQF>a
s:a en	g8LGBH
s:a entro	aEXT4G
s:a fee	hHKBa8
s:a for	%FM<bW
s:a from	BGOM4g
s:a in	2@=HYb
s:a le	BU6FaI
s:a of	<?Y>qC
s:a off	[M@CYP
s:a on	1BW?G^
s:a one	XGWS6L
s:a or	9LZaOG
s:a payment	dLOOO<
s:a period	]JVc8/
s:a tardar	Y;1^/O
s:a tarjeta	<l8HI9
s:a term	@Mn@F3
s:a until	5LRB9^
s:a up	<HMKYZ
s:a will	]T<F5O
s:a with	UI;H]K
s:a year	8BoF=4
s:a {x}	2@tH@0
s:a ¤	>TOM:Y
s:a ⏎	+MXR'c
s:aan .	1GAA_e
s:ab {x}	;aJLJG
s:ab ⏎	HPFG9c
s:abbiamo la	GJ9DFj
s:abc {x}	:GmKD7
s:abgebucht ⏎	2a?Fa?
s:abo zum	KNk:J:
s:abonnement renouvelle	DJZXE?
s:about .	?KCDaM
s:abrechnungszeitraum bis	CJ?KKf
s:abschläge #	cPHMI;
s:academic #	XE=IKL
s:account #	TN1J9b
s:account :	nC7GV9
s:account account	?LJNGh
s:account as	6IKOMk
s:account on	X_FNL<
s:account or	[<C[CN
s:account the	kO0H>=
s:account to	[L<GZH
s:account {x}	Z/3GSa
s:account ¤	>>HKHh
s:account ⏎	[XGC/M
s:ach ¤	;LOOPf
s:achebe ⏎	HLKN<i
s:activity to	>MAMJf
s:add to	aIEM>F
s:addebito ⏎	:RO@@Z
s:added your	ZK?L>N
s:addres #	[JOL?N
s:addres ⏎	BLBMCe
s:advice ⏎	8IKOMi
s:after .	L@KXJW
s:after :	AL;N[R
s:after ⏎	NCaHND
s:again the	_M[ND?
s:again {x}	<LEM3s
s:again ⏎	@NGL]L
s:agm {x}	:LAJYR
s:agre the	3CCNLq
s:agreement #	=H1ADt
s:agreement :	KN@MHb
s:agreement agreement	GMCMJe
s:agreement dated	KN@NNa
s:agreement made	GL;KHk
s:agreement on	?M[NNL
s:agreement sign	LI>NM]
s:agreement the	GNeLK>
s:agreement this	KNAMLd
s:agreement {x}	R@8IaH
s:agreement ⏎	TJ3G_J
s:ahead the	PLaL;L
s:al .	3OGQJ^
s:al del	><cBU?
s:al el	Qa;ADN
s:al jaar	IKELBd
s:al tardi	WC>a@D
s:al ⏎	3MbS;H
s:all .	cH3A6a
s:all by	pL5L9:
s:all ⏎	7K8MBr
s:alla entro	OHVIX8
s:alle monate	>C0I8p
s:already ⏎	=NdB=K
s:am #	N@2JRZ
s:am .	.;N;T]
s:am {x}	]V'BAT
s:am ⏎	T2m?Q-
s:amount #	W?LD6R
s:amount :	>Y@I,e
s:amount be	5[@JBd
s:amount by	aIFJ?F
s:amount on	=<GNHh
s:amount pay	qGKOM.
s:amount {x}	6HLNKn
s:amount ¤	ZMTX8D
s:amount ⏎	aDFJED
s:an .	XBLH?P
s:an by	aJWEQ7
s:an on	5INFPY
s:and .	6>S?Ra
s:and :	IaGH2Q
s:and a	<GNI>a
s:and again	AKGM?i
s:and agreement	=M>NKi
s:and are	aMbH6A
s:and at	IKaJa=
s:and back	EM:GbH
s:and bathroom	fNOON;
s:and be	<U@F,p
s:and before	@JJH5e
s:and by	ZHhH4/
s:and can	MKaH8F
s:and cover	LN<NNe
s:and due	iHVL8=
s:and first	Ua@ML@
s:and for	HN>]FW
s:and have	TN;JAZ
s:and in	>K]H_=
s:and into	aNDMLE
s:and is	]JXMA>
s:and it	KD&=w8
s:and last	_YgL?)
s:and later	jMW>>/
s:and new	?I8NCn
s:and on	D>lBa6
s:and runs	JNdMJ@
s:and the	K?FW4i
s:and to	LFeDAJ
s:and until	RLrI3+
s:and up	XI.G<b
s:and work	AKCLFf
s:and you	:aNY3W
s:and your	:F@a@b
s:and {x}	XDPL?M
s:and ¤	><PTBb
s:and ⏎	V9ABeE
s:annual :	_F>JTH
s:annual meet	6H>JaL
s:annual statement	IM<MGh
s:annual ⏎	EIJKEa
s:another .	ABX[<L
s:another by	kFHJK6
s:another on	[D=LGQ
s:ante {x}	N<i:Q;
s:any after	2HaI8X
s:any by	QK7;g<
s:any in	UK9DPT
s:any until	RN]W??
s:any up	bK0RGQ
s:any with	ZJ@LXD
s:appointment on	KMEEi8
s:approv #	3GCLGn
s:approv ⏎	S>9IYU
s:apt ⏎	DM?NHi
s:are #	[HBG:Q
s:are .	n>h=/2
s:are be	;M>HWd
s:are by	IMRI>Z
s:are days	iLDNE=
s:are for	bD3HNH
s:are from	SI5JaL
s:are in	WH;LCV
s:are on	N>b[N@
s:are the	=KVL;b
s:are to	NDSK=V
s:are until	[H.=%f
s:are up	RNUGY?
s:are with	9K<H<l
s:are your	QMaMW:
s:arrear #	dAIMJ?
s:arriv {x}	5DMI8i
s:arrive échéance	<G]?;R
s:arrivée du	JMGNLa
s:art #	0SJYXI
s:as .	9b>GVQ
s:as :	pC<MD=
s:as as	:^iZ:/
s:as asked	_==ICV
s:as {x}	ML?NGf
s:ask a	GK?FaI
s:ask the	]GCI4S
s:ask to	NMZHX1
s:asked by	ENIL@a
s:asked to	8LaFF[
s:asking to	>N>CAh
s:assessment {x}	aLCNGI
s:at #	P=PZ"V
s:at %	bGQKDF
s:at .	HB=6T]
s:at :	VG^@O<
s:at addres	DKbDJG
s:at agm	=NINJi
s:at am	aIPK0M
s:at charge	?KDJZX
s:at corn	ANJOGd
s:at counter	]LOIT?
s:at crown	HNCNaB
s:at desk	IDHS/d
s:at end	aKSQ:F
s:at lane	SN=KPY
s:at latest	]I@ITC
s:at of	NL^I_8
s:at office	0K]G[J
s:at on	AAQF"c
s:at price	NH:GA_
s:at street	<L<LZO
s:at ¤	aIHNIA
s:at ⏎	fCLJ0D
s:au .	9TWFQM
s:au de	9cPEEG
s:au du	:C_EBK
s:au tard	T<HTLO
s:au ⏎	:^HJDO
s:auf konto	d:6CAM
s:auf ¤	fGBUM5
s:aura le	@d@HW>
s:ausgestellt :	GM?N?i
s:auto ⏎	?DaA>N
s:automatically your	9=:LLo
s:autopay for	;WVLIS
s:aux handicapé	C<bA:D
s:avant {x}	BB[I6X
s:año termina	EU[<BL
s:b #	^@[F/C
s:b .	CE8JbN
s:b {x}	CKIMAb
s:b ¤	/@oJCC
s:b ⏎	2JVL=W
s:baby due	8JAMMb
s:back on	:]ZGBH
s:back the	7GNEgI
s:back you	KHcC=M
s:back your	7>5COq
s:back {x}	8HOKTX
s:back ⏎	JE9K>g
s:balance #	I1WFO[
s:balance on	O^HNJ@
s:balance your	aLDMAH
s:balance ¤	U<WI:O
s:balance ⏎	@G0JAs
s:band ⏎	JOANOd
s:bank be	W;7G^E
s:bank by	AB>FZa
s:bank on	LS@ICT
s:bank or	l0=J=D
s:bank the	5YXNHP
s:bank your	ZD?KAR
s:bank ⏎	8K>I@l
s:basta telefonata	D:YXA@
s:bathroom #	fNOON;
s:be #	>dLKAH
s:be .	FE@H2j
s:be :	RA7LB_
s:be after	KF[J8M
s:be and	7HnG2>
s:be as	fMRNE9
s:be at	cCVF%D
s:be automatically	?@5LHo
s:be back	VL9GaC
s:be by	F3U=TX
s:be for	P2FZaJ
s:be from	nKBET:
s:be in	^2:?f>
s:be no	kLG@BB
s:be of	4HTJ=^
s:be on	UUCF8X
s:be online	RLIL<b
s:be our	mL=A;@
s:be out	5^/MDe
s:be over	UJ;M]K
s:be the	O5:<^Q
s:be through	dE:KGC
s:be to	NcG6WG
s:be until	aEV6Y;
s:be us	MG3a-X
s:be with	K?PVVJ
s:be within	eN?MY6
s:be you	/INHIk
s:be your	1?LH/q
s:be ¤	B^>J^C
s:be ⏎	3XVMJe
s:bedrag ¤	U1dLK@
s:been .	5:a<3T
s:been at	_NRH=E
s:been by	NFG]5W
s:been for	LEcGRE
s:been on	aGHKAG
s:been since	@G]I@M
s:been to	8G@FXd
s:before .	J9<B@h
s:before close	OL?^T<
s:before ends	COb@GH
s:before on	SD=DUQ
s:before whether	EMdKM?
s:begin :	?J1LgC
s:begin {x}	<JVCSO
s:begin ⏎	LMjM?:
s:bei am	a<VI=B
s:bei bis	WE5BSR
s:being .	3KDD[]
s:beitrag #	P6>VGa
s:benefit #	6GHMKm
s:berth #	^G9L?P
s:bescheid einkommensteuer	HMFOLa
s:beste ⏎	;9A<aN
s:betalen #	aJCGZ<
s:betrag ihrem	=]NNNK
s:betrag spätesten	^FEH?J
s:betrag ¤	?YDDIa
s:between and	FDEJ<j
s:bill #	a<;IPF
s:bill :	MG0I>n
s:bill for	AN@NMh
s:bill from	MOCONa
s:bill rs	cMFKG?
s:bill the	aZ<LID
s:bill your	d67JYF
s:bill {x}	^7ZG6I
s:bill ¤	bICJEE
s:bill ⏎	2F6EWp
s:birth {x}	KN<NGj
s:bis #	WH<AEV
s:bis .	/WRH7]
s:bis mit	dNBKBP
s:bis {x}	P@7F[R
s:bis ⏎	M_QL;I
s:bitte sie	Y=32p>
s:bitte zum	VF7XU<
s:bloccato al	?Q7GEk
s:blood taken	MNJNGa
s:boiler on	W@FMMN
s:bolletta .	BLANKh
s:bond #	8FRN[Z
s:bond on	;IXGWN
s:bond ¤	DMKMEa
s:book #	2IYJLZ
s:book :	BMEOIf
s:book midnight	GMBNDg
s:book on	HIRH8U
s:book the	^JAL1W
s:book {x}	SC2KSW
s:book ⏎	ZG7Jk9
s:born {x}	FL@M=m
s:born ⏎	@F6I[T
s:bought {x}	HNCMIa
s:bought ⏎	WEgI>7
s:bring account	mNDLE3
s:bring on	;JELaS
s:buchen ab	7eIKK@
s:buchen am	YXDIL5
s:buchen betrag	>_OOOE
s:busines ¤	CLMOOa
s:buy get	NOBOMa
s:by #	UD7H<[
s:by .	0BU=Kj
s:by :	QI=G;[
s:by ;	OKEM5c
s:by am	6HQHeA
s:by and	eG9HKF
s:by bank	GF?H<g
s:by before	RIBL<Y
s:by board	:L@L8m
s:by by	kMFK@7
s:by debit	+a?I=Z
s:by in	aLIM@K
s:by of	VI2HDW
s:by on	5^A?5s
s:by or	S@@EHU
s:by pm	WH4D^>
s:by the	gNJMC;
s:by transfer	;JFLEh
s:by until	JMPC9Z
s:by your	<IZ?XN
s:by {x}	VAIF-V
s:by ¤	sAEKG2
s:by ⏎	W4@?Ba
s:c #	eM@H4B
s:c date	FOHOIc
s:c your	IELNe7
s:c ⏎	AH;L]P
s:ca #	DFXF@X
s:cad :	DHKMNa
s:caduff .	JI>KHd
s:call .	@JHKDc
s:call by	2LDRXX
s:came on	.JDLCv
s:camp ¤	bOPPP?
s:can be	3IS@RU
s:can from	>ODNIj
s:can get	]KFJ>P
s:can have	UNIIV;
s:can it	nFJ;EB
s:can on	4IRD[S
s:can seen	DMFLAb
s:can the	FIPa(Y
s:can used	1F]F5Y
s:can without	<K9_TZ
s:can your	_G?L>Q
s:can't it	GNG:]X
s:cancele del	FMAaGD
s:card #	IQYF:R
s:card .	d?_B>8
s:card :	DAeLL;
s:card be	_[MLJ7
s:card file	XbDHG3
s:card on	aI8JGQ
s:card paid	>MNME^
s:card the	P;SJAV
s:card to	NIZK;T
s:card you	J>cFAI
s:card your	;G_LFK
s:card {x}	=RUQ5V
s:card ⏎	8KaMF[
s:cargará su	aFAEDM
s:carol candlelight	CLAF<g
s:cash card	OJ=K=]
s:ce dica	BI4TaE
s:certificate #	?JaI:J
s:certificate valid	NNaNJA
s:certificate your	FMpMF1
s:certify the	>KXMHX
s:chang term	EL?MKc
s:change #	4GCM7s
s:charg #	Ib<_@:
s:charg :	6FCLCm
s:charg the	/T=VHj
s:charg your	1YUHAS
s:charg {x}	[E:LIU
s:charg ⏎	c92HXG
s:charge #	[W<S?F
s:charge .	@J<ICg
s:charge automatically	aGJNKD
s:charge half	DLMNNa
s:charge pay	jOPPO7
s:charge the	dG=J^6
s:charge to	9FWVWD
s:charge {x}	MH?MKb
s:charge ¤	eT8EC;
s:charge ⏎	SI>JDa
s:check :	KFaJ?D
s:check be	9KCGDj
s:check is	>D3H[a
s:check on	8a8NGV
s:check out	TGVJ@N
s:check room	AIBM>g
s:check {x}	dE3G8_
s:check ⏎	;FUL^:
s:cheque .	ANINMd
s:chf each	bNNON>
s:chf ⏎	Z]O:7B
s:chiuso {x}	KMFMKa
s:ci entro	1G4VVT
s:ciao ⏎	;FfEA?
s:cierra obra	MMBNLa
s:cimitero alle	EK<L?j
s:claim #	5AOJ=b
s:claim the	;KFGAf
s:claim {x}	HDGO@c
s:claim ⏎	7JJN@m
s:clear by	uJ@G:0
s:clear {x}	8KCOKl
s:client #	aL@NMK
s:cliente #	INEOOa
s:clos #	RJOK2[
s:clos :	:L2I_P
s:clos book	yJ6L:'
s:clos for	UGALa<
s:clos on	2FRNIZ
s:clos {x}	5J1IYu
s:close busines	TERF@N
s:co #	WDaI@D
s:cod cliente	JNEONa
s:code #	1D?C0m
s:collect #	O]?KJB
s:collect by	<PAL]V
s:collect on	ZZKNI;
s:com #	aM9M9P
s:come .	MLBMCd
s:come a	<IXKaD
s:come an	?IOKEX
s:come for	dD;A^=
s:come it	LKQKb@
s:come its	5EdF7H
s:come of	Sa<NIB
s:come on	O1SH4W
s:come the	KFdA0N
s:come to	VMaM;E
s:come your	Z[5F>H
s:come {x}	EF:HU^
s:come ¤	THHL@X
s:comme :	EBCNIc
s:commenc {x}	CKoNL1
s:como tarde	P9Pa6D
s:con #	bE?H@N
s:con .	EO;F]K
s:con el	8JMJFb
s:con es	FDODi7
s:con il	?aOIGO
s:consegna :	KIDMEe
s:contract #	7CdHIE
s:contract .	ILILFa
s:contract date	>I^FHE
s:contract on	JKG=I^
s:contract the	TM@NM_
s:contract your	@MiNL8
s:contract {x}	:KIbDL
s:contract ¤	dF>]F;
s:contrat n	DL4KKm
s:contrato el	XFI=<a
s:contratto il	FHFCDc
s:contribution #	^^FNH3
s:contribution ¤	OD?NKX
s:cost #	S=FY7S
s:cost .	[@CKa@
s:cotisation #	eaIKK'
s:could be	HL@MJa
s:could have	@MGL;e
s:council #	mHBMM:
s:council ⏎	aH@MGJ
s:cour le	FKfF?A
s:course on	?L>MEh
s:court ⏎	>IWKDV
s:cover :	EGZG@K
s:cover out	BMBGXa
s:cover the	hLVFC7
s:cover to	8G^F[C
s:cover until	FNBLLa
s:cover your	8JZLHN
s:cover {x}	=K?^=c
s:credit #	LB;KGc
s:credit your	9EGNHm
s:credit ¤	?F_NKV
s:crouch mrs	KKANLe
s:cs date	BMFNKf
s:cs ⏎	BMFNCi
s:cuenta la	]]EJA8
s:cuota #	cY7CF?
s:cuota de	<9?ZIf
s:cuota ¤	BDHJLa
s:current :	@GULMZ
s:customer #	_M]MB>
s:customer .	]N@OKK
s:customer :	GM;LLj
s:cut on	IM>MIc
s:d #	ELPM:]
s:d .	_FNJF?
s:d b	CK)LBy
s:d pringle	KM@NNc
s:d ⏎	:GPIB]
s:da #	X:aF=3
s:da entro	_3:?b=
s:da il	?a?JDO
s:da ⏎	?H:;Ii
s:dal al	3?SLaF
s:dan de	ADnB;6
s:dann bis	9LUZM7
s:das #	KT4A>W
s:das am	=Z]C;G
s:das bis	WK5c<?
s:das endet	GHnLG2
s:das für	<^?H_?
s:das von	3DEKAq
s:das wird	4<@F=t
s:dat op	WZ;[?B
s:date #	C@[H7P
s:date .	VJ:LIP
s:date :	T@UC(W
s:date amount	2HKLMk
s:date birth	HMAMHk
s:date charg	AFNMNb
s:date commencement	CM8MIn
s:date date	P>9H>W
s:date de	[D9aH@
s:date debit	EINNJc
s:date detail	>FGLId
s:date due	^=BGBG
s:date expiry	7GrHF2
s:date fine	bMHMCB
s:date garage	bJLOK?
s:date inspection	MOEONa
s:date issue	]D9FAX
s:date maturity	6L]LHK
s:date on	?LBNIj
s:date out	FLKNLa
s:date paid	eKGL;C
s:date payment	[?8G?L
s:date registration	>L3MLr
s:date service	ENAOLh
s:date the	UJ8aZ>
s:date this	?HiA@>
s:date time	?NGN@k
s:date to	7L=MCl
s:date your	8KAJ?m
s:date {x}	V?a?8G
s:date ⏎	cWODH;
s:dated .	SM<LCc
s:dated amount	1MNONo
s:dated of	INBMLe
s:datum :	UF=D=S
s:datum ⏎	LCaH:P
s:day .	7J5G9t
s:day :	>L3KBs
s:day day	BGIL8n
s:day payment	FFALAa
s:day the	a>EC*V
s:day us	7JUFLV
s:day {x}	4F=MV^
s:day ⏎	KDPD?[
s:days #	8L[NKX
s:days .	@F[[:I
s:days grace	cJHHH5
s:days pay	[NGK]1
s:days the	BKYL3Z
s:days your	IM>aZG
s:days {x}	aE-I:R
s:days ⏎	QI^JO@
s:de #	EM74Hj
s:de %	XK8KJY
s:de .	_8@HEY
s:de :	F<[MbA
s:de ?	>DRELa
s:de a	5<O@Bl
s:de avant	WI4LIU
s:de compte	8l>JI6
s:de comunidad	aZDG=C
s:de de	1VHJfK
s:de del	_AOH8K
s:de du	BJ>JFj
s:de el	5C_?4Q
s:de en	LNh].7
s:de est	?CUEUQ
s:de hasta	0FGSBc
s:de in	AB>aZD
s:de is	8<JEbK
s:de jusqu'au	6=/Xm4
s:de komt	^A7IWC
s:de la	US0?UV
s:de le	a7JM-N
s:de les	6FaIZE
s:de ley	DG:E@m
s:de loopt	FYG?@a
s:de mese	B?VJJU
s:de met	ED4@]a
s:de mois	@B[R>K
s:de n	9FdJ>Q
s:de niet	HIaCDH
s:de op	TUK?CR
s:de part	V?K^X6
s:de que	:>GE=e
s:de se	5eG<XD
s:de van	GQJ2QW
s:de voor	PRH<QR
s:de vóór	dANUX.
s:de wordt	2^4@9a
s:de y	=Q8G<j
s:de ¤	OS=N)V
s:de ⏎	:LC8V^
s:deal on	BJaMME
s:dear and	>HBH_Q
s:dear of	>MVN?_
s:dear the	=M=KEg
s:dear your	6HjLG;
s:dear ⏎	QF7HRa
s:debit #	EdMNK<
s:debit next	:fSa:6
s:debit the	XdDLG3
s:debit we	-aLNLW
s:debit your	CjCKC;
s:debit ⏎	-q[J=2
s:deduct your	VlFNI2
s:del #	aEOIAC
s:del .	(5Y8^N
s:del :	b9PSIE
s:del al	Q>S:OP
s:del ante	YKcA].
s:del de	;IXK>V
s:del trimestre	aA=G^:
s:del y	^@-?XP
s:del ⏎	RU_D0A
s:dem am	TQ2H8b
s:den #	VD_HD>
s:den .	PGAE<e
s:den am	>b=K8Q
s:den bis	SBON_;
s:den für	a?[EX>
s:den {x}	U>DKJT
s:deposit #	dCHIV>
s:deposit :	PH0F:e
s:deposit the	aMAI@J
s:deposit {x}	=MEJ[Y
s:deposit ¤	W<=H7T
s:der #	DI4ETe
s:der .	AVBF=_
s:der :	9>WFbG
s:der am	SXF6g3
s:der auf	gJIGK9
s:der bis	SFO:/_
s:der für	7X<HEa
s:der ist	f@KBP;
s:der kommt	=><GQ_
s:der läuft	JLmBG5
s:der vom	@CRD_F
s:der von	^XR9BC
s:der wird	0fFMHB
s:der wurde	9FM>4e
s:der ⏎	=HDJDf
s:derrama #	Yd8MD1
s:derrama el	hCJFG8
s:des de	QD?G3a
s:des du	GJWN>V
s:des et	AKINAd
s:des ⏎	9DHFUS
s:desde {x}	S8V=4V
s:detail credit	DIINKd
s:detail in	BJGN@k
s:detail period	MOCONa
s:detail ⏎	FL@NGf
s:deze is	IJ7LBj
s:di #	CL#?X_
s:di .	4SGZ9a
s:di :	-P;ITf
s:di al	TB?GMX
s:di anni	KMfLF<
s:di entro	XC8YIM
s:di euro	VA@K7X
s:di mesi	@CY9:Y
s:di ¤	U]?IDE
s:di ⏎	=CNF5i
s:die #	P89D>d
s:die .	@CX@a?
s:die :	TGEK:[
s:die am	8G3;[]
s:die beträge	;DGNDh
s:die bis	bI8XK@
s:die der	@IAM;i
s:die für	]@]?U4
s:die gilt	;GbC:G
s:die halbzeit	HLFJa@
s:die ist	WCcCK?
s:die op	@DCKCi
s:die rate	[]GMH:
s:die sind	SI9J@a
s:die termine	HLFJa@
s:die vom	IM<KFe
s:die von	=][<CS
s:die ¤	VbBF??
s:diese bis	VJ9@aE
s:direct .	BV?J?_
s:direct :	>LMMI_
s:direct of	6QGMLf
s:direct on	6YEIXT
s:dit uiterlijk	dNKDI@
s:dividend #	?OMOJd
s:do #	o>5H36
s:do .	JD;GUa
s:do before	WK8Aa5
s:do by	aLAGN@
s:do want	KMY^;A
s:dob ⏎	=DOI9g
s:doc .	ENHOLa
s:document :	BK8IaX
s:doit parvenir	9J?];[
s:domain invoice	hLOMN9
s:don't card	aGJNKD
s:don't it	=LaY7H
s:don't the	DK5:gT
s:don't to	>F8c2b
s:door #	;IGI9k
s:dossier #	4JDJBo
s:down the	cHNKa4
s:dr .	;JDM9q
s:draw on	8JBM[V
s:drop your	@GZLGN
s:du #	6D<K@p
s:du .	<WEE.c
s:du :	4WTZ=I
s:du au	JSMF6[
s:du de	UFMX]=
s:du soit	hIWGA8
s:du ⏎	O8j;N9
s:due #	cM=HN@
s:due .	U<:J5]
s:due :	_:GDg.
s:due amount	uBKMI/
s:due be	>J3K8o
s:due flat	bJLOK?
s:due of	.KCK?u
s:due paid	=NOOOc
s:due renewal	>FUDBR
s:due you	8A:J6r
s:due your	9>9LLh
s:due {x}	43ID]h
s:due ¤	9Z=K5i
s:due ⏎	_;1G7O
s:duración el	C6[HBN
s:durata #	?GhDA>
s:dépense .	JHFNMa
s:dû #	@EECDd
s:e #	^E8BDL
s:e .	O@OX4U
s:e by	_M@I]5
s:e il	5:TCYU
s:e ⏎	EGOL6k
s:each .	ZAQ[:E
s:each by	bNNON>
s:each these	p>BNK4
s:each ⏎	[W>KDF
s:ee ee	=KBJ@i
s:een .	P:S?RP
s:een van	?GNVBa
s:eerste :	-P9C<q
s:effective :	4IGIDg
s:effective ⏎	FGf@?<
s:ein am	?^UJKC
s:ein jahr	U=>WCV
s:ein von	]<DAHS
s:ein ⏎	@FRJ7c
s:eine von	P=NFHZ
s:einer von	=J^TE>
s:el #	GaALHM
s:el .	VC6NYV
s:el a	5D:^0k
s:el ante	eF88PJ
s:el con	>T5EfC
s:el de	E>T.=d
s:el del	NI6>S[
s:el el	3eW8V>
s:el que	cF.?4T
s:el se	<NX;-Z
s:el vence	BJgIJ7
s:el y	F[U5LK
s:el {x}	]]IR1C
s:el ⏎	L=[A6V
s:electric detail	MOCONa
s:emessa scaduta	=LLONf
s:employee :	JNDONa
s:en .	V@O8ZG
s:en a	3>.:6y
s:en app	_F6Y9N
s:en cuenta	SV91)V
s:en del	AL=MKi
s:en el	;M;FXY
s:en fois	[V<F?F
s:en hasta	9GaFZ;
s:en junta	=H@JXZ
s:en jusqu'au	BJaF?R
s:en le	G;KW1c
s:en o	QDYX>G
s:en op	C?PIYP
s:en pago	U[LNL;
s:en tv	=BcJ=F
s:en {x}	<:;_Ma
s:en ¤	3@CYaR
s:en ⏎	:@@C7p
s:end :	>HRFIT
s:end contract	UNUaG1
s:end the	VG:_:W
s:end {x}	6KmRA5
s:endet am	YAQD7N
s:ending #	<b<IKP
s:ending on	YT4LGH
s:ending ⏎	O^[L@:
s:ends #	7KeJ;C
s:ends the	R6UJAQ
s:ends {x}	]A:QDQ
s:ends ⏎	a;ZXD=
s:entre {x}	??AJZT
s:entro giorni	SD5C9b
s:entro {x}	aT.:0]
s:er bis	ZL9REM
s:er fällig	g9GLG>
s:er op	CAdLG>
s:erteilt bitte	fCHJB=
s:es #	NEIY>U
s:es bis	=F6VU[
s:es hasta	BLW:?U
s:es {x}	WG?Ic;
s:est .	CA9<4n
s:est au	BI:K6p
s:est en	9]CMG]
s:est jusqu'au	>Db4?P
s:est le	O>/GSa
s:est pour	WJgB7N
s:est à	JJZK[>
s:esta .	FE>JQW
s:estimat ⏎	mMPOM5
s:et ⏎	AL>MJg
s:eur .	Z]CLG>
s:eur am	GDELHa
s:eur by	kKDMDB
s:eur due	nLNOC7
s:eur ⏎	f;:F>J
s:euro .	d=6H>L
s:euro ⏎	CAR:UY
s:even of	<IX[U6
s:every .	=L9a>]
s:example :	AE==3p
s:exces #	GI>KL^
s:exercis to	8J>LaN
s:exigible montant	dKMMM=
s:expir .	^LB?SF
s:expir the	:MnMJ9
s:expir ⏎	NL[J?H
s:expiration :	FJeLJ>
s:expiry :	>GaIFI
s:expiry next	UF?IDP
s:f #	,AXEFh
s:f ⏎	DNENLb
s:factura #	6GDKGp
s:facture #	]F>KHO
s:facture le	DGGK@g
s:facture échéance	eE9LKB
s:factuur #	YA>KJO
s:faktura datum	'IEHDy
s:fall be	fN[MI3
s:fall on	eFWH<;
s:fall the	?M9NHo
s:familie #	<IYKGQ
s:familie ⏎	?I=J;m
s:family ⏎	YCBH3T
s:fattura del	QE8MKa
s:fattura il	;LMOMg
s:fatura :	dB7F=B
s:fecha cargo	XRAK?I
s:fecha de	hHKLL7
s:fecha emisión	DKHMGe
s:fecha nacimiento	GLGLBg
s:fee #	DFOA2e
s:fee .	^I>KKP
s:fee be	aH>JZ7
s:fee of	hHFMH:
s:fee the	?a=KHP
s:fee you	AGDFAf
s:fee ⏎	Y>;E?Q
s:fees #	mIDJF4
s:fees amount	Q?GIIS
s:fees the	@a7C:R
s:fermé {x}	MNAONc
s:festgesetzt ¤	jEKMH4
s:fibra #	9GcKIF
s:file #	YMCK7N
s:fill the	DOHMe<
s:final for	hH@J[2
s:final is	]^ZNF.
s:final on	U@<NDX
s:final ¤	=SJMJ_
s:fine #	VI?IDO
s:fine .	YL7MHa
s:fine paid	aNMON?
s:fine rs	eMFNC=
s:fino {x}	QYHU6S
s:first #	a^9LH;
s:first :	h;EI8E
s:first at	QZ<L5R
s:first certificate	EK_K>F
s:first each	^?ENOQ
s:first is	HJ@MAb
s:first of	Y=MI;T
s:first on	aVHI5K
s:first {x}	YPD>.V
s:first ¤	V8JMIP
s:fit ¤	fNOON;
s:five .	OHgJA5
s:fix up	jO@M?;
s:flat #	GM;MHi
s:flat total	bJLOK?
s:flight #	DKCM:m
s:follow ⏎	oELNJ3
s:for #	E2[[EP
s:for .	L>R<NX
s:for :	]Q>YX:
s:for ?	BI=i7J
s:for a	XL@MDW
s:for and	d@@DV@
s:for book	VJaKg9
s:for by	>W-:Dg
s:for days	@IJJ8e
s:for first	MJ6IXR
s:for fixed	KMjBF8
s:for flat	XI_LY7
s:for fridge	ELSJa?
s:for from	FJOM@X
s:for full	NJ;Kf6
s:for half	cG?L@@
s:for house	;HQMGY
s:for in	cLENe2
s:for is	dAJFU<
s:for late	TNaFCB
s:for month	?7aW.V
s:for new	.DQB]O
s:for next	4a?]<W
s:for of	dGKL9A
s:for on	]RJ=UE
s:for period	;IPIB[
s:for price	>K2LCr
s:for quarter	WJ=IDR
s:for review	MN>Dg1
s:for runs	bFBLCF
s:for school	VLkKE0
s:for season	:Ka]W9
s:for service	AL6LVY
s:for so	9?>J=q
s:for spring	ZCDJe8
s:for tax	8MC?Zh
s:for the	XI/JaM
s:for to	RC/ESa
s:for two	CHIN<c
s:for until	]JVFW9
s:for up	0ILD8f
s:for week	aJaK;7
s:for who	8L@I<j
s:for winter	@M=MFc
s:for year	9;aaDK
s:for {x}	1A.GW_
s:for ¤	W>;B9V
s:for ⏎	X82ZJT
s:force to	DMcLF?
s:form #	>L5MWp
s:form the	<MHFWP
s:form {x}	SEW@OK
s:four :	<KCOKi
s:fr #	ER0BaR
s:frau .	=GYH9U
s:frau caduff	JI>KHd
s:frau ⏎	3WIA7a
s:free for	KNLODb
s:free is	4Y_M@C
s:free of	3XbC?E
s:free on	CITM5V
s:free until	:F^2aA
s:free with	8=NJ;b
s:free ⏎	BL3KZ^
s:fri mon	FGIM8i
s:friday .	8JCMCk
s:friday monday	<JDLCk
s:friday ⏎	cKELII
s:friend the	9?XKDQ
s:from #	;McACP
s:from .	hAK;AE
s:from :	Y=aE3H
s:from account	aM=HGB
s:from am	<J@MHh
s:from and	CJ]I>O
s:from bank	Ce<QFD
s:from card	aL4GGJ
s:from on	n:*<3B
s:from pm	BJ<MP_
s:from through	=KUIDV
s:from until	0GKDWW
s:from {x}	<LHL7m
s:from ⏎	a>iA)5
s:full #	PMIM;Y
s:full by	J<EMaX
s:full must	lNFKG7
s:full {x}	?JCL^S
s:full ⏎	<J[MHM
s:fällig :	F]]>"E
s:fällig am	ABGLCi
s:fällig {x}	V6DKF[
s:für #	PcWY=8
s:für bis	M[>GBX
s:für jahr	h=EIK=
s:g #	@I_LHF
s:gaat op	A[4AB_
s:garage ⏎	bJLOK?
s:gas {x}	FL>MTS
s:geb {x}	GJ:J>l
s:geen .	>Ia?<Z
s:geld bis	oJ;>E4
s:general on	DMINIc
s:general ⏎	GLLM=g
s:gentile ⏎	KLHHDd
s:gesamtbetrag ¤	ADGMLa
s:gesloten {x}	MMCMGc
s:get #	NC;HAa
s:get by	TK7I5^
s:get free	IN9MAg
s:get to	cL>CN@
s:gets on	iJ@F<;
s:gewesene ist	AKLOGb
s:gift ¤	:WSNMS
s:gilt bis	HGbGEC
s:give ¤	LL=IE]
s:given ⏎	QG=IQZ
s:già .	j@<HM5
s:go on	V4KG1U
s:go the	iD7K9C
s:go to	6G9COp
s:go your	B]@K>W
s:goed te	GJA@Bg
s:goes #	AKDOMd
s:goes by	GN?MEa
s:goes on	N_N>6J
s:goes the	RF9GAe
s:goes to	A;OE7h
s:goes your	;;<LHl
s:good .	:KHH:i
s:good are	VO@M>_
s:good to	=AZJEO
s:good {x}	GH]J2M
s:grant the	JMoNL1
s:grant to	5MjG;O
s:grant you	ANfKG=
s:grundsteuer summe	dGKJJ<
s:guarantee your	DKhNK9
s:guten frau	EK=HBi
s:guthaben #	7IGJLk
s:guthaben ¤	5BFJJl
s:gültig {x}	IKaSG?
s:h #	@LVLUM
s:h ⏎	7IM?[P
s:ha di	KMaHKD
s:haben am	?D@HAg
s:haben sie	UG:?7^
s:had #	VEaI?I
s:halbzeit die	HLFJa@
s:half #	UWBH]:
s:half .	NL9HaP
s:half charge	BCGNNf
s:half from	PK@MJY
s:half in	bI[KC<
s:half on	0GYJ@]
s:half the	aG=G1N
s:half to	aHEKCD
s:half {x}	GVKK9a
s:half ¤	aNLNHA
s:hall {x}	aNCO?U
s:hand on	XM@N@S
s:hand to	aM<JMK
s:harbour #	ANb@JH
s:has .	MIQGc=
s:has be	mEAWb"
s:has been	kMBME6
s:has extend	FLdHG?
s:has reach	LKFF3_
s:has receiv	bKCa5=
s:has renew	HLCIJa
s:has to	AI9J=g
s:has us	LH>G?a
s:hasta #	:HhI<A
s:hasta {x}	X7WJ^8
s:hausratversicherung beginn	FK^H8M
s:have #	^C06+Z
s:have be	PLiXP,
s:have check	gMEK:A
s:have cheque	iNHK8A
s:have direct	qILJE3
s:have in	NK<VE^
s:have money	PM<@9^
s:have pay	TN9HAW
s:have receiv	?ONNIc
s:have the	a;j?4:
s:have this	GMBMJa
s:have to	lNVL;7
s:have you	9NBNCn
s:have your	:HEA>h
s:have ¤	XL;I]A
s:haven't by	OJVQ[3
s:health to	EOTL_@
s:health ⏎	HKIMIa
s:hear for	FNGMBe
s:hear you	-CS^[I
s:heer ⏎	?HALBh
s:hello !	HOJOc?
s:hello your	GLALNc
s:hello ⏎	3DSHn8
s:hemo su	@F>KIg
s:her on	MH5I5g
s:here the	2L]L@g
s:hereby to	@OaI;U
s:herr ⏎	BD_<:R
s:het .	ZOIA?N
s:het af	:jSJF7
s:het bedrag	QV=B9X
s:het is	?E;I>k
s:het loopt	GFjZB6
s:het op	Y()S&i
s:het uiterlijk	[GZK5H
s:het van	OVa85F
s:hi ⏎	<?^DXF
s:hire #	WE:MCY
s:hire ¤	~GKLF"
s:his on	KG8IXY
s:ho #	GNcMK?
s:hola !	CBWI;T
s:hola :	9IIJYU
s:hold date	hMLON8
s:hold the	>MaL<R
s:hold until	VG*GaY
s:home is	@LHM?a
s:home on	9LI=ba
s:home your	<H;H^a
s:home ⏎	EKSJa@
s:house ⏎	WI=HOM
s:höhe #	S@FKFV
s:i .	V[ZE?8
s:i that	MLbK?<
s:i the	QLAHCb
s:i to	>OINJd
s:i you	-LVL?g
s:i your	RJ>J8c
s:i ¤	2?iFBM
s:i ⏎	.F_EUG
s:i'd it	oM?K;5
s:i'll the	>NDNDh
s:i'll you	VMSL@L
s:id #	1JGM>m
s:id de	AHAN@d
s:if #	[B9@=U
s:if after	[I@KGL
s:if book	7LDG9m
s:if by	VE@De>
s:if can't	>OC>l9
s:if could	vM<F4,
s:if do	FI6hJB
s:if don't	5HQdX8
s:if has	<M_L@a
s:if have	SJX>IO
s:if is	bHTCI;
s:if isn't	HHa?WF
s:if like	WGBSY=
s:if order	@M9F;o
s:if rather	YNH]?@
s:if sign	GOKJ>d
s:if want	?Lab;;
s:if ¤	rMMLE.
s:ihn am	:bJLKC
s:ihr #	aCWH<M
s:ihr :	<G>H5n
s:ihr bis	JORS@P
s:ihr endet	@EL:_N
s:ihr ist	BM^G^-
s:ihr vom	LM<KGh
s:ihr ⏎	GH:G<n
s:ihre #	NLfML<
s:ihre .	<D6<oC
s:ihre bis	TKI>aB
s:ihre endet	FKUWY8
s:ihre für	l3;SG4
s:ihre ist	6FdFUE
s:ihre vom	:JQ??b
s:ihrem ab	>_OOOE
s:ihrem ein	:h@GI;
s:ihren bis	GO>T^E
s:il .	)O39lL
s:il abbonamento	F=F@:e
s:il chiude	EK<L?j
s:il del	?G=ITZ
s:il di	K6*@Wb
s:il e	?CKJDe
s:il entro	ND@;aI
s:il il	<VKNM]
s:il in	_CYF>F
s:il medico	GIOH>[
s:il numero	HCBKBf
s:il scade	CHrEE/
s:il à	IIdHZ4
s:il è	=Do<8=
s:il ⏎	=RY<RO
s:im #	=J@KBi
s:im .	=8BWRa
s:im ⏎	[F:I>P
s:importe #	W;;KG[
s:importo #	XQ?F=K
s:importo ⏎	hHJOO<
s:in !	HIYB]>
s:in #	1>W?QX
s:in .	R.QMUM
s:in :	nP?DL:
s:in a	YLBa;B
s:in account	FD>NQ[
s:in and	IIhUT2
s:in app	>GUfE;
s:in area	KLGM?c
s:in bank	.<<J4|
s:in bite	oALOM2
s:in book	ULBMb>
s:in by	pDBWA<
s:in charge	DLMNNa
s:in dal	KG@KGi
s:in days	UMWM@N
s:in delen	N4JMLX
s:in draw	>LFMHf
s:in entro	FUHQa2
s:in from	=KDNFl
s:in go	iD>L@<
s:in hall	EMWM:a
s:in hand	VKCYa7
s:in house	XNWH[9
s:in il	Tc(?:[
s:in installment	cDHMNF
s:in instalment	AKOOPa
s:in is	AIaJ@H
s:in keer	aDGMDG
s:in lane	EMXM@V
s:in lump	a:ELIQ
s:in name	BMgMa8
s:in of	PJRJ6b
s:in office	MJ5RNY
s:in on	C?1ERh
s:in part	[=8LHN
s:in parti	T?DNET
s:in payment	gDMOO<
s:in post	7KDLEl
s:in road	?L4LWa
s:in shop	aKVACB
s:in since	LNAOMa
s:in street	BM9M=q
s:in teilen	YF?G@O
s:in termijnen	:dCJZ:
s:in the	lI/J3Q
s:in to	@KP6RX
s:in until	.GU>@U
s:in up	=MRI<V
s:in von	[><ICQ
s:in we	bLIHBD
s:in week	VF?J1b
s:in with	<NZHXL
s:in year	DN;NKk
s:in your	aXQJT;
s:in zweite	HLFJa@
s:in {x}	NRM:LT
s:in ¤	gLMM?C
s:in ⏎	O:4<Ij
s:incluido el	;bMEFF
s:inkomstenbelast teruggaaf	2HMMNn
s:inscription #	>MOPOc
s:inspection :	?FvK,5
s:installment #	h=HNLE
s:installment ¤	cHDNOE
s:instalment #	cVBHH8
s:instalment be	/WCMEf
s:instalment chf	bNNON>
s:instalment date	dIMOO?
s:instalment due	cIJMF>
s:instalment of	LA@LHX
s:instalment on	>LNNMc
s:instalment {x}	lLOPO4
s:insurance your	LOmOM3
s:insurance {x}	MOmON3
s:interest #	aJ^MK<
s:interest to	:M9LJl
s:into account	.CDLae
s:into bank	=JIMEf
s:into on	9J<NEp
s:inv :	CMELGi
s:invoice #	fC9G@B
s:invoice .	HKFLFl
s:invoice date	?MJNKg
s:invoice due	WDDJ9O
s:invoice of	FMNOOa
s:invoice {x}	cL;L;L
s:invoice ⏎	TE@I;S
s:ip server	CHLNNa
s:is !	TI5H7f
s:is #	tC0@'?
s:is .	aR=7^D
s:is :	^87I3a
s:is ;	+_3AKa
s:is a	7E_<4[
s:is after	1I[MPa
s:is and	LX>H3^
s:is as	YHaLI=
s:is at	nEYI1*
s:is back	SI5J^H
s:is be	}D0I3.
s:is before	LH1I9c
s:is by	_ZGaK.
s:is due	cMJOK@
s:is for	L4a@AP
s:is force	BLVI@P
s:is from	a?%F1c
s:is good	YHCI?U
s:is in	j?:O7N
s:is its	=HCL;k
s:is one	7KiMJ;
s:is op	2YXD3N
s:is paid	]L_MJ6
s:is place	@NYMHN
s:is so	eKZG75
s:is the	_?7WTC
s:is through	ULmKE4
s:is thursday	DM[Da;
s:is till	PLQJ=R
s:is to	;BXO"d
s:is tot	=<b<;Q
s:is up	D=wF:4
s:is with	IFDMBa
s:is your	8F@KPa
s:is {x}	B?VFBa
s:is ¤	?e;JDL
s:is ⏎	4?U<3d
s:isn't by	iM3D8O
s:issu :	?IOGAa
s:issu {x}	[F_IG@
s:issu ⏎	iDQG9A
s:issue :	?LBMJd
s:issue expiry	UF?IDP
s:issue {x}	hJTMD<
s:issue ⏎	HFcG=I
s:ist am	]6=I=X
s:ist bis	@LfER=
s:ist uns	ELIIEa
s:ist zum	INGEbD
s:ist {x}	-Ba>>W
s:it #	UH^LK@
s:it .	DFU<^P
s:it a	YMaG:>
s:it and	VNVFZ:
s:it any	WL]KW5
s:it at	LH;HYQ
s:it be	L>^A<N
s:it before	gIbF43
s:it by	a<';XN
s:it due	>JgL7E
s:it for	_LbH99
s:it from	@MVNA[
s:it here	WNZG?:
s:it later	dK8:Z0
s:it me	mOEK6<
s:it not	:LbH9S
s:it on	=P_I,N
s:it or	aMDE7K
s:it out	@KYLCS
s:it paid	eNWLI7
s:it take	KB:FPa
s:it tell	DMBVW<
s:it the	Q;%7]Z
s:it to	VH^=6H
s:it until	KHbG:N
s:it us	HJ2XZL
s:it we	^K>CX8
s:it you	fNAHB?
s:it your	Q+LBSY
s:it {x}	>CJE]V
s:it ¤	VY:K=T
s:it ⏎	V?SF/P
s:it's on	3FbL=L
s:it's until	;KWK?R
s:its and	DNJOLa
s:its on	MCQC5T
s:its runs	NNbOM>
s:iva ⏎	:GTLK_
s:jaar .	HFWQ;S
s:jaar en	EXQ@;T
s:jahresbeitrag #	DaCZB>
s:je .	PC9W>[
s:je :	5@MMBn
s:je is	F>B?@h
s:je loopt	KDbKK=
s:je op	<f7]@>
s:jeweil lastschrift	AbIMK@
s:jeweil ¤	T[FMH>
s:john ⏎	@NEOKe
s:juror ⏎	?M>NZU
s:jury on	LO@ODg
s:jury ⏎	FM:GZS
s:just the	IOJOaB
s:k ⏎	5EaL7U
s:kan en	FL0Za4
s:keer #	bXFKI8
s:kindly by	ONHGa9
s:kindly the	QM9LQT
s:kindly this	ZNKLU;
s:kindly us	DJ[?RW
s:kl ⏎	@KYJEM
s:konto :	4]MNOU
s:kontoauszug #	CMJNLc
s:kristof ⏎	FLKMLa
s:ksh ⏎	ZE5D7X
s:kundennummer #	@HFIGa
s:kyle born	LJBMJa
s:können bis	:MG5[T
s:kündigung bis	CN=gB@
s:l #	INCNMc
s:la #	bb9R7F
s:la .	S>4L^R
s:la :	0@Kf5M
s:la a	WF<X@O
s:la abre	@H:K>k
s:la ante	YF:WRF
s:la de	bX<H@P
s:la del	,<0.fg
s:la des	TFB[3a
s:la di	d_];11
s:la disdetta	EJ2?Gn
s:la el	dQW4<@
s:la en	EVh<9A
s:la entro	SI6l2=
s:la est	GY;K>Z
s:la il	c:J==R
s:la in	?JUJDS
s:la la	:HZ=ZP
s:la le	UQQ:KP
s:la que	3?SAR[
s:la rata	]93C;V
s:la se	DL=;4k
s:la sera	>^@L>U
s:la è	;?/]YR
s:la ⏎	@G9HXR
s:laat ons	GLWUJ<
s:lane ⏎	IK9KUU
s:larch ⏎	;IJLKb
s:las :	<IaEKO
s:las de	cCCLAD
s:las del	BI=G^L
s:las empiezan	FF@INa
s:last #	IcDLL;
s:last .	PNgNK5
s:last :	FBQ=+_
s:last by	UD9H5^
s:last day	E@mD8?
s:last for	a9O>]8
s:last is	LJfGP<
s:last of	R@W=)O
s:last receiv	@MCMJf
s:last to	F@9dl/
s:last was	=H:H<l
s:last with	LJaHa:
s:last without	bMIMEA
s:last work	DL2K=s
s:last year	>K]MCN
s:last your	9EaI<N
s:lastschrift {x}	BaJMLA
s:lastschriftmandat .	N=DCCa
s:late of	dEINK?
s:later #	NL@aCF
s:later {x}	=JCMOe
s:latest .	7GIK;m
s:lawn ⏎	@E=H?i
s:le #	V>T_1C
s:le :	Z>?GPI
s:le a	CA2B9r
s:le au	5IcP3N
s:le avant	QL8aQC
s:le d'ici	YCDG?U
s:le de	GMS6,]
s:le del	GG=a;Z
s:le du	6@OI8d
s:le el	OaKD8O
s:le est	HIR7Da
s:le et	US5FUI
s:le la	6J?c4a
s:le le	<T6YaF
s:le pour	XIOH_;
s:le que	TBGDc?
s:le sera	<QOBUZ
s:le vous	PLaIBC
s:le {x}	CH@MVU
s:le à	AJ>HdB
s:le ⏎	X2FW>W
s:lease is	;LbMKC
s:lease on	DKhEU>
s:lease the	;MPNJX
s:lease up	>KXLHO
s:lease {x}	TD9^;T
s:lease ⏎	IM9IJh
s:leav account	jX?IJ(
s:leav bank	bRCF[3
s:leav on	0CXFBa
s:leave in	iJ=A7F
s:leave on	XDVK7L
s:left #	BKgKJ9
s:left on	INEMGb
s:left the	^L_L<7
s:left your	Ma^ME7
s:left ⏎	2B_C1U
s:leistung netto	BH^E@H
s:les de	Z@8A1W
s:les du	XF=M<c
s:les le	ZEBG@W
s:lesson on	ML[Z9L
s:lesson {x}	9HGL>k
s:lesson ¤	JI<E?g
s:let have	YG+8]C
s:let know	.IQVa5
s:letter reach	9E?^XG
s:letter {x}	YJ>MKP
s:levy #	fJHJG<
s:li entro	FH@=]W
s:licence #	=KeL;@
s:licence from	ON>NNd
s:licence the	:HDK@f
s:licence your	XNaMK?
s:lieu #	:dBGII
s:liever ?	<HXaA6
s:lift ⏎	]I?@7S
s:lighthouse on	FN8NGl
s:limite paiement	aFFHLE
s:line #	5BRK?f
s:line ⏎	HMENJe
s:list ⏎	8I:LYh
s:lo ante	<M:aSS
s:loan #	Z@-GaJ
s:loan on	>JZMFQ
s:loan paid	=MJONf
s:lodg the	_E:JJF
s:loft ⏎	LM>LNb
s:look for	K?@I2c
s:look it	JF;JLa
s:look the	CMAL7l
s:look to	ONIIaB
s:look your	;HHL9e
s:loopt m	FFS9=W
s:loopt op	I3cIDH
s:los #	BKCLFe
s:lot ⏎	WIBL9^
s:lr kxd	=L]L=P
s:läuft zum	LNbDJA
s:läuft {x}	DJQVZ<
s:m #	BLCNBj
s:m .	AVVG@Q
s:m on	SHdK7@
s:m ⏎	T;->]L
s:maak bedrag	iGEHB5
s:madame ⏎	:?HIOb
s:made to	aMDM@I
s:made {x}	?IaNGN
s:maintenance the	ZO_KN;
s:make #	ANJMGc
s:mar .	eOKNF=
s:may .	_NJLR8
s:me #	RD>KZL
s:me by	OJ:U^;
s:me it	NOBKc3
s:me {x}	;IEK<o
s:medical ⏎	NOIN?g
s:member {x}	GLaIX;
s:member ⏎	:KWLI^
s:membership #	lNaNN2
s:membership been	=JQFKX
s:membership on	WH;H?_
s:membership to	OOdMO?
s:membership until	OOaIOD
s:merci nous	aK<XS9
s:mese ⏎	JF;IAf
s:mesi ⏎	D@7GU]
s:met .	A:<X?i
s:met jaar	IMIg>:
s:meter #	XKDN@Y
s:meter bill	MOCONa
s:mevrouw ⏎	AING>a
s:midnight {x}	TG@MC_
s:mijnheer vanmechelen	FLKMLa
s:mill ⏎	;A8K[V
s:minimum #	XHYE?L
s:minimum due	UE?ICS
s:minimum ¤	I=IID]
s:mit frist	=J^TE>
s:mit ⏎	JNKNHa
s:mme ⏎	7EDLi>
s:mo #	CH>L9j
s:mois décembre	DIAM@g
s:mois le	BO_8CU
s:mois à	GK_aH7
s:mois ⏎	DG1^3g
s:mon #	EO@NBl
s:monat wir	;UEG[U
s:money by	jNDJ>8
s:money the	gMZI=4
s:money {x}	9LCMCi
s:monsieur votre	IIdKG?
s:montant #	W=EJKV
s:month #	L=CGDa
s:month .	a;GEAJ
s:month be	^=>LIO
s:month first	-gAKJY
s:month last	a>?NLV
s:month on	JcILFI
s:month the	-C^F5_
s:month your	:>VaDY
s:month {x}	a@lKJ&
s:month ⏎	VA'A5m
s:monthly #	d3:J@G
s:monthly fee	?JFMNe
s:monthly ¤	S_:FID
s:more on	hKLON:
s:more ⏎	<KG_=c
s:mot out	KMjOL6
s:motor ⏎	<LTOHa
s:moved on	;I;LFl
s:mr .	:<RF4i
s:mr mrs	;BHKHe
s:mr your	=JbLVD
s:mr ⏎	:FFCSa
s:mrs .	Ce8E5M
s:mrs ⏎	8GTJBa
s:ms .	CGHKAb
s:ms your	=@IF^]
s:ms ⏎	JHIL3g
s:mump #	DLEMDg
s:muss zum	RL>XBP
s:must in	wL;C6/
s:must it	>KAaOT
s:must left	8MjB4H
s:must lodg	FMYJ]8
s:must paid	cK>KAG
s:must receiv	]K>CWC
s:must the	2BF[aX
s:must to	TLH@WM
s:must us	QG,L^N
s:must with	GG4VBa
s:must you	3LVE;m
s:muy el	I;R]6G
s:my by	nMH@U-
s:más el	];6Z5I
s:müssen bis	DJg@7>
s:n #	A>1I@|
s:n .	CLAK<o
s:n osei	XE=IKL
s:n ⏎	^@QE4N
s:nd #	d?JNKD
s:nd due	L@MMEX
s:nd ¤	2iJMIZ
s:ne pas	H:+LAm
s:need #	yEBC:*
s:need be	7KaDYK
s:need by	nL>G7;
s:need know	EL]]>@
s:need pay	BJ<GCe
s:net #	%CILI|
s:net days	fKGLI:
s:net ¤	:aNNOY
s:net ⏎	nF;J<8
s:netto #	:D]D@Y
s:new #	Xa9IBP
s:new :	;e5FSR
s:new apply	LKAMLb
s:new by	S@^D:G
s:new from	]E;ISQ
s:new in	8A^G=]
s:new is	XX6H7W
s:new ny	fENOL<
s:new on	P6EG3f
s:new start	DIaMGF
s:new will	-27L?~
s:new ¤	oWMII8
s:new ⏎	BG@K8n
s:next #	bO@IAH
s:next .	<DAGaJ
s:next :	Q^aUJ5
s:next date	[>aG>@
s:next due	=3p;IB
s:next is	<33GWa
s:next of	5TZKTL
s:next on	PF9M8c
s:next payment	l3:JE>
s:next read	7=>G8u
s:next test	GD<Mj5
s:next to	ZLAM;X
s:next up	:E=KaL
s:next will	@d<MHI
s:next ¤	P5D^<P
s:nicht verlängert	KOk4GC
s:nicht zum	PL<aGA
s:niet .	k8C<K?
s:niet ?	>@RSX>
s:night ¤	?IFMFg
s:no #	@EeD9Y
s:no .	[A1C,h
s:no :	d9,O5P
s:no after	:KfJCC
s:no be	@MRMGR
s:no cs	GMJMIc
s:no date	kDHML7
s:no el	HEY9VN
s:no fee	:L@E<k
s:no for	E@:H@k
s:no from	CK?KCl
s:no in	<L?aLU
s:no la	DLB_a9
s:no need	AOH?[a
s:no on	OFIC5a
s:no ⏎	LC.DRi
s:noch zum	BGa@4U
s:nog tot	FIN@SR
s:non il	XDJX?K
s:non più	?=YD;Y
s:normally #	ENENKa
s:nos du	JHGNJe
s:nos el	=>FGFf
s:not :	SJdBF=
s:not after	1HaICO
s:not bill	FK>LDd
s:not by	BFd8DU
s:not for	_MeGA5
s:not it	DNJLHa
s:not on	?I0HCr
s:not paid	CNBOMa
s:not than	OEP8]H
s:not the	aI;[4G
s:not to	@K-a7m
s:not you	<KQn7<
s:not ⏎	7=AJFr
s:note #	EMHOMa
s:note the	bK@KKC
s:noth pay	3JDMAq
s:notice #	CJ=GDg
s:notice :	BJ2@?r
s:notice the	:IPD<c
s:notice you	FLY;RW
s:notice ⏎	R_:I6R
s:notre du	YKAH@W
s:nous bien	ZGBG<P
s:nous le	IBPYU;
s:nous parvenir	aKMJHB
s:nous plus	6K3gPH
s:novembre #	<AANHj
s:now #	l<TE^,
s:now .	GLHK=b
s:now until	dMZG97
s:nr #	,;_H9a
s:number #	[EMG=O
s:number the	]IaLD?
s:number {x}	RM]M<I
s:number ⏎	UFLI9W
s:nummer #	AJAMJi
s:nur bis	:IVZ4O
s:nur ¤	AI5H?j
s:nächste fällig	84aIQ>
s:o #	WL5J@Z
s:o box	FM>MJe
s:obra el	EHaJ=P
s:of #	UPLF;S
s:of %	RJQJ:R
s:of .	WT:?IU
s:of account	V]?LJ=
s:of and	J?6GXX
s:of are	bL0G:W
s:of bank	Y9XMCF
s:of by	SL?H_A
s:of company	>MGKRa
s:of date	4B]E:M
s:of days	_BZMH>
s:of expir	7B]KDI
s:of is	aDSJ<@
s:of lease	EL=NNf
s:of minut	7I<MDn
s:of month	QaM@<K
s:of must	HM^<MR
s:of new	<H<HaM
s:of on	MaaG-A
s:of premium	IZeHJ7
s:of pro	]HLB@I
s:of season	<NCTBa
s:of to	KEVJ?S
s:of was	8BHNIl
s:of will	MD'MXh
s:of {x}	X@[E6K
s:of ¤	K5;MK_
s:of ⏎	g:i@@2
s:off #	CISM4a
s:off card	HS.C<_
s:off paid	<KKLKe
s:off the	aJ?^9F
s:off you	YI9H9c
s:off {x}	.C/FY]
s:off ⏎	=MSCRR
s:offen ⏎	R<@K=Z
s:offic clos	CNFNJe
s:office #	;MS_AG
s:office clos	CNBLDe
s:office friday	]MJ@7^
s:office the	ZJ8HCT
s:office {x}	6J8LWV
s:ohne bis	aJ8T?V
s:old #	IN;OMg
s:old :	>C2KBu
s:om weten	GJF?Be
s:on !	L_6A^@
s:on #	6USDN[
s:on .	J>VOJQ
s:on :	27GF;o
s:on ;	^=/ATN
s:on about	?JAL@m
s:on account	P:dG<@
s:on after	)EEF=x
s:on and	TVRK/P
s:on at	<EXGMY
s:on back	^DAK=J
s:on before	]@D[GG
s:on by	VJ<KMV
s:on card	04^_9]
s:on date	cGHOGD
s:on day	cE:I9G
s:on first	h8:IX9
s:on for	QFa_3@
s:on half	>XaIAF
s:on is	@ZPMBS
s:on it	8IJKYS
s:on just	QQ>IER
s:on last	4BOKHe
s:on new	9iIJ=G
s:on of	WURL?F
s:on or	AKFJLb
s:on register	9MaMXN
s:on roof	BLaM]7
s:on so	eGZG0;
s:on statement	YHDN^=
s:on the	.ZMTaN
s:on to	O=eIX7
s:on two	7HGMDg
s:on unles	YMWY<:
s:on until	+D=7,r
s:on van	ML:K[O
s:on way	;[BK9d
s:on with	6H_LAJ
s:on year's	ZI4Gh=
s:on you	PM9J_U
s:on your	XH_C8@
s:on {x}	6<K<Qe
s:on ¤	j]BLH2
s:on ⏎	C[V9QJ
s:one .	3IOK?q
s:one :	aH@I;R
s:one by	pMJMM-
s:one on	A6ZF@U
s:one out	6aAMHY
s:one the	=AOHZU
s:one your	;K^M@T
s:one ⏎	LJ5HBl
s:only #	.JJF>s
s:only the	^NcKC/
s:only up	=KmMI5
s:only {x}	AL<M@l
s:ons in	LJ:IPa
s:ons op	FJaX9G
s:ons vóór	CM8ZV<
s:onze van	DIGMJf
s:op #	:;cP;J
s:op .	a6&4dM
s:op de	YU>LAJ
s:op voor	7U^IEQ
s:op {x}	W@@KWO
s:op ⏎	HHY=<X
s:open #	CF9EWb
s:open :	:EAJYQ
s:open the	?N3NUb
s:open {x}	TKBIk7
s:open ¤	@FDNKf
s:open ⏎	]AL@YB
s:opzeggen tot	LM9d:I
s:or #	CG9FcJ
s:or .	IH=GT^
s:or a	eMIKE@
s:or after	QQ>IER
s:or by	NE^>^-
s:or it	iNH?Q?
s:or on	ZKAE<Y
s:or the	ZJ=<GW
s:or this	WOIZG@
s:or {x}	PCN7@_
s:or ⏎	Z;;GTG
s:order #	^U<MAG
s:order :	4aGMBK
s:order the	:IFNab
s:order your	BJaNEC
s:order {x}	C?GM<m
s:ore del	;IeFEC
s:original date	BLENAc
s:other #	N<BKB]
s:our #	T?=MMV
s:our .	B@ZG1X
s:our :	-IELEu
s:our at	DL?MGd
s:our by	XIZSL:
s:our for	5K=LZV
s:our from	<JDL?k
s:our no	JO>B=a
s:our of	GK;KCn
s:our on	KEKI:]
s:our to	@LcLA@
s:our will	6I@K>p
s:out #	)?MJlM
s:out .	M[CG;]
s:out balance	FLKNLa
s:out date	CKnNF3
s:out the	;X:BhM
s:out your	WZ1ECS
s:out {x}	aB7DNM
s:out ⏎	:?7JGt
s:outstand #	ZJ>M:N
s:over #	9IVL]M
s:over ⏎	6HFM>n
s:owe #	dB?FCD
s:owe service	@LXLFM
s:owe ¤	<CGLHi
s:owing #	mGMOH6
s:p .	A:UEUQ
s:p a	@DlJG4
s:pagato {x}	1I@FFn
s:page of	RC%H<d
s:page ⏎	>J>MY[
s:paid #	E<2G8g
s:paid .	S>DF=[
s:paid :	7IXIJV
s:paid balance	dHNONC
s:paid by	XK?J;T
s:paid card	9=HJBm
s:paid full	LKcJFA
s:paid later	fNHLI>
s:paid on	fM3MOH
s:paid or	cNIIKC
s:paid paid	DHNOOa
s:paid thank	CNLOKa
s:paid the	XG,EXK
s:paid to	@IjKH;
s:paid you	aG3HTM
s:paid your	3E@MEr
s:paid {x}	NBUE9U
s:paid ¤	aIJNCE
s:paid ⏎	L=MI7X
s:par .	L><V0i
s:par le	P_WC9E
s:para ascensor	cIMII>
s:para la	_I.]8L
s:parent .	_GAMZ@
s:park #	DD^I7V
s:park a	JOCNAf
s:park ⏎	;KEN?j
s:part date	bJLOK?
s:part labour	=L]HEM
s:part the	XG9K[D
s:part {x}	eE^KI6
s:part ⏎	^=OG=H
s:partir {x}	BZPE2]
s:parvenir le	UE@V5S
s:pas .	F?N@<f
s:pas le	VD7NDa
s:pass #	RCLH@U
s:pass to	>MGNEf
s:pass ⏎	:ISF5W
s:passport on	FLPL@V
s:past .	=MGO>i
s:pay #	W9BH<X
s:pay .	?M^MWQ
s:pay :	1J8KGv
s:pay amount	iJCMF9
s:pay before	OM@J=X
s:pay by	dJQHE?
s:pay first	JaLOM=
s:pay follow	qFLNJ2
s:pay on	@EBKEd
s:pay premium	]NfOI3
s:pay the	NHEH8Y
s:pay to	aC?MMF
s:pay until	6NTKKd
s:pay your	5a>H:d
s:pay {x}	1G<Gbg
s:pay ¤	V7?GXQ
s:pay ⏎	=>8LAi
s:payable #	Y:;KVO
s:payable two	dKKNJ=
s:payable you	TJ>L@T
s:payable {x}	;BaNHa
s:payment #	Ti9F3<
s:payment .	gA;=FH
s:payment :	<98I=m
s:payment account	p<JMF7
s:payment be	?a:D=]
s:payment by	rHAKG-
s:payment date	]6DKBI
s:payment due	BaCMDU
s:payment for	[;DMMO
s:payment on	.c]LKO
s:payment reach	CHE32g
s:payment to	Q@CKBV
s:payment you	GDBI@a
s:payment your	CmaMJ'
s:payment {x}	M=7INa
s:payment ¤	LS>GUS
s:payment ⏎	j56C8B
s:penalty ¤	lLFLJ8
s:penalty ⏎	UMGM@Z
s:pension #	*JJMMv
s:pension ⏎	EI<L_H
s:per #	<[T<[E
s:per .	_KWJS:
s:per {x}	BaJMK@
s:per ¤	h?TaA6
s:per ⏎	]MRD5F
s:period :	?K3LLp
s:period the	?JNGB^
s:period to	T?a^?@
s:period {x}	HKbE8H
s:period ⏎	BJaHY?
s:periodo :	XD8GBR
s:periodo facturación	DN=MIj
s:permit the	FNbMDB
s:permit to	NOnOM2
s:pet ⏎	Z;JD@U
s:place the	ULaLZ9
s:place to	SKADc>
s:plan #	WV]T/@
s:plan .	CJf?>A
s:plan :	a7;EWH
s:plan by	A@2>ab
s:plan on	V2I<<a
s:plazo el	oG?E>1
s:please as	qFLNJ2
s:please before	PM[a;2
s:please by	bH>N?Z
s:please in	PM@Le5
s:please it	LH@=j'
s:please that	aM>IPB
s:please the	1ZDAwG
s:please this	aJS_<9
s:please us	vG0K>A
s:please within	6KaNM_
s:please your	AFdDc>
s:please ¤	bEHIAE
s:plot b	@L8KEl
s:plus .	:BIE=f
s:plus le	R<JTLQ
s:pm #	CLEMOa
s:pm {x}	6J9N_N
s:pm ⏎	9E@MTZ
s:point #	=H:C?n
s:policy #	?FFHIc
s:policy .	5IWHJW
s:policy :	BIhRC=
s:policy date	>KZJFM
s:policy on	Q@NT@R
s:policy renew	FG@QCi
s:policy {x}	^JtJK(
s:policy ⏎	AK3KIs
s:por ante	ZC<?e5
s:por años	HCdIDB
s:por banco	SgEKF3
s:por de	U7NA9a
s:por del	EK4K;r
s:por hasta	>J8TP[
s:por ¤	=L:fAB
s:portal we	aGJNKD
s:pos zeitraum	BH^E@H
s:post you	@KaK8W
s:pour an	ATXN@O
s:pour ans	?Kg@U2
s:pour le	OEdX69
s:pour mois	=YNZ=I
s:pour {x}	dBBJS?
s:precio hasta	=BD=7i
s:premium #	^RaGC;
s:premium {x}	9J_N<]
s:premium ¤	cMEMMA
s:premium ⏎	Z<>IDS
s:present runs	LObOO>
s:president title	EMENJc
s:previou ¤	5GNNKl
s:price #	cBOEDG
s:price one	CM@NDf
s:price to	NG<IG]
s:price until	?HUKJQ
s:prima ⏎	KK<KGg
s:primo del	JNENIa
s:print :	=LHM<m
s:prochain :	WL9Ha>
s:prochaine vers	EHHKAe
s:property #	:LCMLk
s:property ⏎	pMHL>8
s:prossima cialde	KIDMEe
s:puede en	Y@C@QN
s:pump ⏎	DJ6M^Z
s:put on	gB7FP?
s:put right	d[BK>:
s:période du	CW1KIi
s:période {x}	IHBNJg
s:quarterly ⏎	aJCLHG
s:que a	VU6T:U
s:que el	MMQT7P
s:que en	5W4YdF
s:r #	j<9C2H
s:r .	aK@LBI
s:r adeyemi	4lHII7
s:r ⏎	RK;F4Y
s:ra ⏎	AFEMEg
s:ran on	EM:NLg
s:rata euro	J<GMJa
s:rata importo	Z:BF=J
s:rate from	8D=NMo
s:rate your	2YkLH7
s:rate ¤	jDJNL:
s:rate ⏎	9BQICg
s:reach .	eF:FCD
s:reach by	SB?DPV
s:reach no	UNB=US
s:reach on	;IRG@c
s:reach secretary	@E?T_C
s:read :	EK=MaO
s:read {x}	TK;ME^
s:read ⏎	AF>G@e
s:receipt #	BMFNDl
s:receipt :	EMGNFh
s:receiv #	PDCL@Z
s:receiv by	?ONNIc
s:receiv payment	?MOPPa
s:receiv you	dLMMN>
s:recepción por	OE?ZAS
s:rechnung #	5B8GBu
s:rechnung .	FMINMb
s:rechnung fällig	t;3K>1
s:rechnungsbetrag ¤	cJJNM=
s:recibo #	W<DHIY
s:ref #	;GJK@d
s:ref debit	DIINKd
s:reference #	jI8JB;
s:refund #	BFBH:g
s:refund ¤	;JINIg
s:register :	=K_K3O
s:registration on	aL^JE;
s:registration {x}	aIhK@0
s:reiseversicherung am	CGY<WO
s:relevé compteur	DE=>^Q
s:remain #	UHdL?.
s:remain until	=NTLEU
s:remain ¤	JaDNM:
s:remind that	TMcJC:
s:reminder your	HKIOJa
s:renew a	DOCaFH
s:renew it	;IXEJP
s:renew on	G?R>L[
s:renew your	B?_?IG
s:renew {x}	FE:jP9
s:renew ⏎	^VKIJ<
s:renewal policy	MO;LOf
s:renewal ¤	ZKGaA5
s:renewal ⏎	l>FFJ:
s:rent #	i73J>E
s:rent due	eLKOF<
s:rent plot	GNFNMa
s:rent the	_H>J;L
s:rent to	TI@NGU
s:rent we	ANJNLa
s:rent ⏎	;OKOOf
s:resident the	CK;KGi
s:residential agreement	JNDMIa
s:result be	?HBN@l
s:return #	fHJM??
s:return by	?LHMdH
s:return slip	RKZZM.
s:return the	YK9JKV
s:return you	6ICM:m
s:return ⏎	CL^K?F
s:reward statement	LJANNc
s:road ⏎	;_NLc9
s:rs #	gK&EV?
s:rs .	]HDL>H
s:rs is	iNHMI8
s:rs ⏎	^C4F0P
s:runs on	]AkAJ0
s:runs to	TI9KIe
s:runs {x}	_?4RJZ
s:régler le	TFCG@U
s:röteln :	DLEMDg
s:s #	V8@E_H
s:s .	YD@D9^
s:s date	DNBH>l
s:s {x}	@JoLG1
s:said .	hFMLD7
s:saldo .	AJFLGe
s:sale :	AL@LJg
s:salt ⏎	7LALi:
s:sans de	aFPRY1
s:sat #	@IEJ5q
s:sauf vous	HLBaGH
s:saving ⏎	AL:LEj
s:say by	3G29hW
s:sc ⏎	=KQLJW
s:scadenza ⏎	P4<CTU
s:scaduta importo	6JKOMm
s:scan on	3FFLV[
s:schedul date	M>@FWY
s:schedule payment	gCMLI;
s:schedule period	KM2OOp
s:school by	^NMK>X
s:schuldenaar kristof	FLKMLa
s:se .	CF?HBh
s:se ante	CD?C=e
s:se el	;PTHIR
s:se en	SG4>[R
s:se le	9M]:?R
s:se por	V9H_2O
s:se renovado	aK>9a9
s:season #	@Xb^=7
s:second #	kJGKD4
s:second due	HLKK>^
s:second on	eDBJAA
s:second ¤	UBKN]9
s:second ⏎	cJXK;<
s:see by	aJCK9I
s:see in	^NAM>N
s:see on	VG:L3V
s:see one	IMIOMa
s:sehr frau	=ZPA4T
s:sehr herr	CIY>SM
s:seit ⏎	CJaEAH
s:send #	fJIG3R
s:send a	:N<[b7
s:send back	6KaE?T
s:send by	_I9FKF
s:send the	IM=FdC
s:send to	VG@MMR
s:send your	WLRL]5
s:send ¤	OEHK<X
s:sent your	=KCN=l
s:sera .	a?KDMK
s:sera de	=XbGHB
s:sera le	<gBC1Q
s:sera pour	=P8I@i
s:sera sur	7[?DUR
s:serial #	@HWLEQ
s:seront le	5@aJCU
s:server #	CHLNNa
s:service #	aLRLCA
s:service .	CL>MdH
s:service :	/?X>-a
s:service for	gIALH>
s:service on	5GpK=4
s:service s	5G^IBJ
s:service {x}	3FeJ7N
s:service ⏎	-DaE1Q
s:session #	YL[NE>
s:set on	M<BJ?d
s:settle before	MNDL@[
s:settle by	aL?C>L
s:sex ⏎	LNANJa
s:shall credit	>FHNHg
s:shall on	4DT@DZ
s:shall the	[@YH@C
s:share #	aJHNJB
s:share the	HZ?J=Z
s:share ¤	CBLNKa
s:should by	VF7H2Z
s:should in	XLGI,Y
s:should it	1LFLCo
s:should with	LM<ISW
s:show #	?L>J^O
s:show the	_[MK<D
s:show your	7GCNCm
s:shut #	^MFM>G
s:shut {x}	HNBODf
s:si il	2O]5)T
s:si le	?I=O?b
s:si ne	RIBXP=
s:sich .	@I;WNV
s:sich bis	<L<>cP
s:sie #	BD<C3k
s:sie am	EBL<U[
s:sie aus	BIMMNa
s:sie bis	HG3ZVT
s:sie bitte	bK7:a8
s:sie das	ZEI=GY
s:sie den	c==]Z+
s:sie die	WV@G]@
s:sie im	EHaU2>
s:sie kündigen	LNcBJF
s:sie nicht	2a4dGG
s:sie uns	CKAd7U
s:sie zu	h8HKF>
s:sie zum	OJ4Ya>
s:sie ¤	kR;BD;
s:sie ⏎	aIANKG
s:sign before	=N<JVZ
s:sign by	7H3SLe
s:sign the	<K?J6j
s:sign {x}	QH;F?_
s:signor ⏎	=K?FU_
s:signora ⏎	HKDKBd
s:sin #	@KBLKe
s:since .	EHfJ^2
s:since ⏎	9IQJ@Z
s:skip #	CNDONc
s:slip ¤	kNLN9A
s:small check	CLMOOa
s:so #	e@EKED
s:so have	TNV?NK
s:so is	PL>L<_
s:so it	aKYFN2
s:so sie	ELO]7U
s:so the	DKa[7F
s:so will	2aaMFB
s:soc mutuelle	JHFNMa
s:son le	>ESE8a
s:sort by	iNILC:
s:sort out	aNEK?Q
s:spend #	<ICM@j
s:spring :	hNOON9
s:st #	b@@NKO
s:st due	qLOON/
s:st hospital	?C@LeA
s:st notic	GMKLAb
s:st paid	@AGMFg
s:st scout	LMFMBg
s:st ¤	BlHMJ&
s:staat op	@Y[GPE
s:stand on	RMgMM:
s:stand ¤	X?BMLL
s:stand ⏎	=N;OCo
s:start .	VHLJ?X
s:start and	DNbNHC
s:start on	U=:JcB
s:start {x}	1FQA=[
s:start ⏎	>GaF>K
s:stata il	DLBMBb
s:statement :	HK9MHj
s:statement account	7K>MHq
s:statement be	DFENIh
s:statement for	?MBNJg
s:statement the	?OCOaL
s:statement this	INAOMd
s:statement to	LMANFe
s:statement {x}	@I6JEo
s:statu #	^B6HGL
s:statu ⏎	GN>NBf
s:stay until	9K;C@l
s:stellplatz geschlossen	JMdHB9
s:steuernummer #	BNFONe
s:still .	cNBKFD
s:still after	aL=LFI
s:still on	bJDMHB
s:still the	Pa=_W4
s:stop tell	BNFg/]
s:stop the	<X^KHI
s:street #	DL>LGh
s:street {x}	GN@N=h
s:street ⏎	eJ?J3F
s:student is	GLOH:[
s:su .	99@CUa
s:su ante	NK<Kc7
s:su de	=Qc:4R
s:su del	DIHGDa
s:su el	_RE<Q?
s:su es	:AmCBI
s:su se	?AMNB]
s:subscription on	6eW[G3
s:such .	9J<J@k
s:suit ⏎	EACNIc
s:sum #	V@AKIS
s:summer :	bNOOGI
s:summer {x}	mKKOK4
s:summon appear	CNCN>g
s:supply fit	eNOON<
s:sur compte	LR9<ZN
s:switch on	?BWFJQ
s:számla :	l<.@.9
s:séc soc	JHFNMa
s:t {x}	H>7[;^
s:take #	?i9GHB
s:take from	Z1HLLa
s:take on	U:;I<c
s:take to	hK<DO5
s:taken of	a_CLD>
s:taken the	TA=M@V
s:taken your	Qg>GS=
s:taken {x}	FK@M_F
s:tard {x}	[C:A-i
s:tard ⏎	GKBN@f
s:tarif #	=UQDGU
s:tax #	QA<H=[
s:tax first	eLPOO;
s:tax for	@L5LBp
s:tax if	nNJMI2
s:tax payment	mMPOM5
s:tax the	SKXK@G
s:tax to	5KVMFO
s:tax ¤	IH?ML[
s:tax ⏎	YEMI;R
s:te .	PDED=c
s:te :	N;6a8T
s:te el	4=a?7X
s:te op	pW9D08
s:te tegen	gGDLE<
s:te vóór	BHFE<c
s:te ¤	cKJII@
s:te ⏎	HBTD@Z
s:tel #	DNCNIg
s:tell before	KMGHbA
s:tell by	3G1a_(
s:tell office	7KFW:e
s:tempo a	]D7A>X
s:ten days	4N5DFp
s:ten op	M;T^L<
s:tenancy on	IM4NIm
s:tenancy the	8K^LHG
s:term #	q?UDJ0
s:term :	1HHE:f
s:term date	Y?AHGM
s:term due	rHBL9:
s:term fees	J?AIC[
s:term for	UKaLA@
s:term month	@J_IJG
s:term on	9JgL>H
s:term rs	aOCNMC
s:term this	ELDNNa
s:term to	LMQJ=S
s:term {x}	0IJG7p
s:term ¤	rKNNM*
s:termina {x}	Fa5=@S
s:teruggaaf m	2HMMNn
s:test on	EC5KaS
s:test {x}	CLbNFD
s:test ⏎	?IEJWW
s:than .	QHAJGa
s:thank !	AGHM>f
s:thank .	UK8KOS
s:thank choos	kDBOM:
s:thank for	MD@IQX
s:thank your	;MGN^S
s:thank ¤	rLOOO.
s:thank ⏎	JI=I:_
s:that #	kCHG:F
s:that by	[H.?a;
s:that can	:MJE-i
s:that due	PM=L@[
s:that have	[L:YZB
s:that hold	RJYH6P
s:that is	SFc^=2
s:that passport	MNrMD/
s:that the	6HYHb>
s:that to	CIKI6c
s:that will	ANKNLa
s:the !	CI9GZT
s:the #	V<a??N
s:the .	])LKIO
s:the :	U;O@BS
s:the ;	WMJ^6A
s:the ?	YK?G@W
s:the about	6L9L^X
s:the above	aKTS6K
s:the account	nF7DT1
s:the after	bYZAM0
s:the amount	V:<F@^
s:the and	P=R:^G
s:the are	CE*9@m
s:the as	SMVK?O
s:the asking	/MEH?p
s:the at	nE@>&F
s:the back	GDm?7F
s:the before	gP4IQ=
s:the begin	]MbNC:
s:the being	SBaI@F
s:the below	PI:FN^
s:the book	iK6K??
s:the box	Y<OJ9S
s:the by	P?IOc?
s:the call	aJCDZ<
s:the card	-WnE7@
s:the centre	8J:C;p
s:the certificate	FMdNG@
s:the clos	qGPIY*
s:the club	OK[M>P
s:the come	XC^I<C
s:the company	aL6LFT
s:the cost	rMFMA.
s:the course	=J<LaT
s:the date	JH:AHg
s:the dated	KI7IFc
s:the day	YUY@GB
s:the days	fK3I?G
s:the debit	5XEFFZ
s:the desk	ZL9JZD
s:the due	@G7J.n
s:the ended	@M>NLf
s:the ending	UdUC?9
s:the family	ILbMIA
s:the fee	bV6C;B
s:the finish	8LlMH7
s:the flat	9L;NEj
s:the for	OB7M]Z
s:the form	7K?Zc2
s:the from	>CSHRT
s:the fund	bL@J8J
s:the gate	:KDLGf
s:the give	^K9I;L
s:the go	BGYJ8^
s:the goes	UAHK;T
s:the half	nLJN?4
s:the has	PC?."p
s:the holiday	QG>LDZ
s:the home	LM<V<d
s:the house	UJ@KHU
s:the if	AJ?ORZ
s:the insurance	IJmNL4
s:the isn't	oNDF?4
s:the itself	VBSH=R
s:the know	@M@<aS
s:the last	;KDK@d
s:the latest	XK4JRR
s:the lease	:aOKAJ
s:the leav	R<<KG^
s:the lesson	NIZG9O
s:the letter	gIKMK:
s:the licence	AMXL?P
s:the line	CKFM@d
s:the list	4HEGdJ
s:the man	ZJDK:M
s:the meet	aKIL:F
s:the money	aF>K?F
s:the month	>IXKET
s:the must	;FFO(q
s:the no	:HP1_Z
s:the not	TL@I4X
s:the number	FKbJ>B
s:the off	DKEMEb
s:the office	aFIJg,
s:the officer	BNQFi3
s:the open	<J@J8o
s:the or	jKO_33
s:the orchard	:KHKAi
s:the out	YK9JRR
s:the park	DM?F?e
s:the part	:G8D9n
s:the payment	CYcK4J
s:the period	YD>FC[
s:the person	@KQME]
s:the plan	>IgG;@
s:the please	UJJL;a
s:the price	YY^G<9
s:the r	_I?L;L
s:the rate	DaZMHC
s:the rent	aG5LGJ
s:the report	2JaIaF
s:the road	DB>K_L
s:the runs	/GFF?d
s:the safety	KOaNT?
s:the service	UMTKZ@
s:the shall	?EEICh
s:the should	0KEFTg
s:the shown	ACNNLd
s:the shut	ZESI;K
s:the side	;NAMBj
s:the slip	QGXD_:
s:the so	MCO;RT
s:the st	mG@MJ9
s:the start	UH@M-]
s:the stop	9D^G?O
s:the sum	VA<F@Y
s:the tax	eI8LH?
s:the term	FCLR8[
s:the th	Va2H4N
s:the that	AC0@Sk
s:the the	_9<G:J
s:the three	[L<MBV
s:the time	YRPH@G
s:the to	U:PNBJ
s:the two	bIaLH6
s:the under	KIXb>7
s:the until	:>W>_G
s:the was	'IUJPX
s:the we	gEBH?B
s:the which	cMEL>C
s:the will	B.4A={
s:the with	U?S:a;
s:the year	T=aV9D
s:the you	Q>KC0[
s:the {x}	TKBJ=]
s:the ¤	ch5F96
s:the ⏎	R6H:aM
s:their to	GJ=KUa
s:then #	Y:HMJV
s:then on	b;EOIJ
s:there be	@KBN>k
s:there noth	=H=ODn
s:therefore on	aMXKK<
s:these :	p>BNK4
s:this .	n;"9WF
s:this :	NCU>7X
s:this agreement	KM@MKb
s:this cover	YH+DFj
s:this ends	MLnGM<
s:this expir	=IVLIS
s:this for	?K]LDI
s:this is	BCYD0Z
s:this shall	9GZF?R
s:this since	FNCMLd
s:this the	ZFWH9E
s:this to	BJGEJe
s:this what	0hGNKF
s:this will	:KZNKS
s:this with	NKWJ=U
s:this your	IR@MFW
s:this ⏎	IL=LHf
s:three .	XAMB4T
s:three :	H5@IFc
s:three of	XFBL@Q
s:three ⏎	jIKOF9
s:through .	ZKUK=I
s:through door	M?@IBe
s:ticket #	=KYN@Z
s:ticket the	QLYJ8S
s:ticket to	>JKHb?
s:tien el	<KZ^?2
s:time to	^MBSP>
s:time ⏎	THRG8]
s:tip de	MK@MGc
s:to #	[aW=O;
s:to %	BI7NEp
s:to :	DOKX?[
s:to a	A>A-qE
s:to about	KNFMGc
s:to account	'P<KAt
s:to again	<N@HbM
s:to am	AK@NAn
s:to are	^M?c7@
s:to as	@MHKbH
s:to at	@I_OOQ
s:to back	^L>LUC
s:to bank	D8;HTa
s:to before	OF1PKY
s:to by	IB)JX^
s:to card	@Q;a3c
s:to check	7IWOLa
s:to clear	iMJNE8
s:to clos	:NGN_N
s:to close	=IRG?U
s:to effect	DLcLAB
s:to end	2EZF?Q
s:to for	9[QDdB
s:to form	VMCK7Q
s:to free	>MVMFT
s:to given	cK>H]0
s:to hand	MIAFcE
s:to here	eOENF>
s:to in	a9=XEN
s:to it	c4"]3V
s:to lodg	UI@JVD
s:to no	KdGGJA
s:to of	AM^L_:
s:to office	NNEI_=
s:to on	J<C;Ag
s:to our	3K]ASL
s:to out	4DaK<S
s:to paid	eC9F<E
s:to pm	ANaK^<
s:to public	AN>OBh
s:to r	<MLOIf
s:to saving	=aENKJ
s:to settl	vJ:K7-
s:to so	9M_OWC
s:to tell	=NL[;^
s:to that	LJB]6a
s:to the	=<KWGa
s:to this	fI:H3I
s:to to	^^RO[6
s:to until	#EZ;l<
s:to up	-;aC^D
s:to visa	TU:MDP
s:to we	7L5PbY
s:to who	@NCNVY
s:to with	]IPWF9
s:to without	aMDK[<
s:to you	"F;@Q~
s:to your	e.YE7L
s:to {x}	4GY@;a
s:to ¤	RF>D5Z
s:to ⏎	6R2[_Q
s:toll :	C_5G]D
s:too ⏎	=^CGGQ
s:top up	jC?NG<
s:tot .	IZTKX?
s:tot met	C7Y[GJ
s:tot uur	JH[J_:
s:total #	RZ=E5Q
s:total .	aJJMAE
s:total :	<:IM@l
s:total pagar	l>:NN;
s:total pay	wINON,
s:total ¤	Jc.BVI
s:total ⏎	bGALEI
s:totale ¤	JV4JKW
s:tour #	QLDL@a
s:travel ⏎	6EMBYS
s:tre .	VB>L?U
s:tres de	aSJLa3
s:tres igual	V[ENL:
s:tres ⏎	@JZD7T
s:trial on	a>OGFN
s:trip :	BLdMHA
s:trip the	[IAI:Z
s:trip ⏎	ILaMED
s:troi .	J;BJaT
s:troi :	T@9KGT
s:ttc ¤	[9JLLT
s:tu .	<G/[ZY
s:tussen en	?F<K=m
s:twee termijnen	PbFKAE
s:twelve month	:IaMKK
s:two #	JF7NFf
s:two .	S7nH;6
s:two :	g@<K?D
s:two and	9KMHVY
s:two before	Ja^<=8
s:two for	4K@IaQ
s:two from	EK>MdC
s:two of	Pa=KFI
s:two ¤	R>_GKF
s:type .	7K@K=o
s:u #	c:KJa=
s:u .	CHEJ?h
s:u de	NFR[5O
s:u een	BH5bZB
s:u het	FV=E@a
s:u niet	;EBXRP
s:u op	[=9YMF
s:u vóór	8L7hCS
s:uhr ⏎	AI<JWa
s:um bis	gLE?;I
s:um monate	DN=cIG
s:un .	*0[NJS
s:un a	[JGW]3
s:un ante	WKbN6>
s:un avant	9AVKTK
s:un de	HG2Ze=
s:una .	ZENX7F
s:und bis	SJWG?Q
s:und sich	CKDaIF
s:und ⏎	;E1G6t
s:under #	>LHLK]
s:under plan	GACd=O
s:under s	WF;JDV
s:unit #	L77ID_
s:unit on	=J;NAm
s:unit ⏎	:aYL@F
s:unles #	fM?LG@
s:unles hear	3J<iU:
s:unles is	[I5cA:
s:unles tell	CLEg6G
s:uns .	CK6JCm
s:until .	4VHDJa
s:until :	:MdLGB
s:until and	HN;][B
s:up #	EaS>/Q
s:up .	DZ?I<[
s:up date	^NWJA=
s:up due	6C<Kn3
s:up the	dCOH0J
s:up {x}	9>6F*|
s:up ¤	2.>L]j
s:up ⏎	VH_K7H
s:ursina geb	JI>KHd
s:us #	_;IG^@
s:us by	QIU_D3
s:us close	AKTe7H
s:us later	aN=STA
s:us look	ANHLaB
s:us or	QN^FA9
s:us that	BI;KCj
s:us the	aWVY+:
s:us this	kMHJ:<
s:us you	IM9DcI
s:us your	^J7BK^
s:us {x}	.G]:-n
s:us ⏎	ZH<H?T
s:usd #	DHKMNa
s:use by	5GmE7>
s:uw .	8=8ER^
s:uw :	ZJZJR?
s:uw is	>8Y;F^
s:uw op	PCHU5Y
s:uw van	;E/C]X
s:uw verloopt	JLmFU1
s:uw voor	=MOaFM
s:uw vóór	9L5EYV
s:uw wordt	TH;TA]
s:v #	=M@J;l
s:v ⏎	FI9MAk
s:va {x}	<b;I@O
s:vale al	@GdB5K
s:valid :	=GXG?N
s:valid {x}	FHdJ8C
s:validity {x}	KMkNI4
s:valido al	GMfFF;
s:value #	7G[KaF
s:van .	AF8HPd
s:van auto	ZF^KF@
s:van jaar	@C^FDO
s:van the	^IFL^9
s:van tot	@C]TPF
s:van ⏎	RK9JZa
s:vat #	WT:MJY
s:vehicle #	<KJL:f
s:vehicle for	<LaJLJ
s:verlengd opzeggen	MN9e@F
s:verlängert um	CN?bKG
s:versement #	];?GKF
s:vertrag bis	IMiCA5
s:verwachten op	b?IM^6
s:via #	?HPH=c
s:vigor el	8FaD9O
s:visa #	2YEMFa
s:visa a	GI@LHg
s:visa this	MMcON;
s:vom bis	>@LA3c
s:vom und	IMDLJb
s:von #	KViI@3
s:von bis	VGYG7M
s:von eur	O1CHFf
s:von euro	T[:>CO
s:von konto	P^>GH5
s:von monaten	IMcELC
s:von wochen	?KRYDJ
s:von ¤	U3.N9a
s:voor #	4EN[>V
s:voor eerst	>e>IFH
s:voor jaar	FTOD6[
s:votre .	6=?UR[
s:votre :	HgT7^6
s:votre a	;F?@@h
s:votre avant	WE:Ic8
s:votre de	GLZ?SO
s:votre du	FHALHd
s:votre est	L5D3=j
s:votre le	MQ:@>X
s:votre se	BFcUC6
s:votre sera	EH]D?O
s:votre ⏎	>THE=_
s:voucher amount	{GLNN&
s:vous #	<B;FFk
s:vous de	V=-a4_
s:vous jusqu'au	eF2Hb#
s:vous la	mEJY=I
s:vous le	QC?UQN
s:vous versé	@DGMIe
s:vous à	OD8@aU
s:want #	gJ?F;A
s:want money	NLDK?Z
s:want renew	PLcT?<
s:want stop	@M[[8[
s:was #	4aOKB^
s:was .	TDB>XM
s:was before	NO?NNa
s:was by	=B8GMm
s:was for	7KfJHK
s:was from	>JSNMZ
s:was in	4K>Jae
s:was on	PDYJ=S
s:was out	HO?NMb
s:was to	R?.H<i
s:was with	ELKNFa
s:was {x}	OH@N;c
s:water be	GL>OLf
s:we #	a<WD9F
s:we .	YYaE]0
s:we after	aHUKBE
s:we ask	[K^J93
s:we at	PIAL=_
s:we by	JU?HCU
s:we charge	lCFJI6
s:we clos	9L^LEN
s:we collect	GeDKHC
s:we de	=bHI?I
s:we for	aBLF/I
s:we from	6C+gQP
s:we have	NIJgG@
s:we hold	aK5HSJ
s:we in	RH:FUU
s:we it	W??MHU
s:we off	RCGH;a
s:we on	TD5ZGT
s:we op	8Y=CQR
s:we pay	1JKL]k
s:we receive	[NFMZ=
s:we send	9LFNKj
s:we the	]8?WJH
s:we to	L>7LCf
s:we you	-@aD2e
s:we your	T8(LTc
s:we'd grateful	jNLMD8
s:we'd to	=L:[JZ
s:we'll again	TBGK:V
s:we'll it	E)P=[R
s:we'll on	a;UIc4
s:we'll the	UM4T-X
s:we'll this	4eIMGK
s:we'll to	UESA5_
s:we'll you	5I6LJs
s:we'll your	Xa9C3E
s:we'll ¤	;m;IIA
s:we're from	DKKOLb
s:we're on	PMCJ8a
s:we're our	:KSLIZ
s:we're the	aL=JEP
s:we're to	aH=N]=
s:we've on	@JZLIS
s:we've you	<M[H>[
s:we've your	C@*D@s
s:week .	a@YD]2
s:week hour	<LOOOc
s:week on	baPEh%
s:week the	HDdNAK
s:week you	NE3I8h
s:week {x}	<J[M-_
s:week ⏎	RFDL?V
s:welcome ⏎	KM>OJd
s:wenn bis	NII^=G
s:wenn nicht	@JnF:3
s:went on	?><NHn
s:were for	[O<MFU
s:were on	FE;JBf
s:were to	CMJONa
s:were until	aO>NFM
s:what left	daBMH1
s:when spend	JNBOOa
s:which #	7DeMFB
s:which be	^X8L>J
s:which due	:LKLCc
s:which have	@OONLa
s:which on	[Z;KXH
s:which to	bLBMCO
s:wij het	GY<Z=O
s:wij u	lG7@S9
s:wij uw	YFQ[8G
s:will a	=I@NGi
s:will added	SX:MDS
s:will at	6FZHTS
s:will automatically	-gT?LL
s:will back	:JINCk
s:will be	S6PD=[
s:will between	IJANGf
s:will by	3aBLBb
s:will cancell	SJcEG=
s:will charg	"rIR>:
s:will clos	=FQLD[
s:will collect	=^AL?M
s:will credit	9CAOMn
s:will debit	gH1I?F
s:will for	U@dH<>
s:will from	Xd:E@9
s:will hand	6J>NGn
s:will held	<KIN^L
s:will in	I=RC6_
s:will it	X</C+k
s:will longer	9JaJBF
s:will made	6JKOMj
s:will mail	@K:E^N
s:will off	a:KI=L
s:will on	[??A^L
s:will open	^JbLA8
s:will out	BPFI9a
s:will paid	AB:MIi
s:will post	>M@OCh
s:will put	h>ALD=
s:will ready	AH?N]O
s:will releas	@HAMCh
s:will renew	GF@EHh
s:will sent	TEEN@Z
s:will shut	:K6MCq
s:will taken	^c6KB8
s:will the	OQVC2Q
s:will to	D;mGZ3
s:will with	@I[MHO
s:will you	5@aF1e
s:will your	OXIA4R
s:will ¤	@a7ZGN
s:wind on	<J]JDK
s:winter ashore	DKFNHc
s:winter is	]JUN@D
s:winter payment	3NGMDm
s:winter {x}	EL9LDl
s:wir #	a4DJDN
s:wir :	R;>E;^
s:wir ab	9eHHDB
s:wir am	5Y7[9V
s:wir ihn	LaDGI>
s:wir ihnen	[?:C[J
s:wir ihre	bI7KCW
s:wir sie	d?AG8G
s:wir um	GI@?cG
s:wird am	<];GKW
s:wird bis	AC?IDe
s:wit uw	KJ?JGd
s:with #	T;aJOG
s:with .	_F>EYB
s:with :	aL;MET
s:with before	eI7CTG
s:with by	ZCOT?I
s:with card	WBJB8X
s:with check	cFXLI8
s:with employer	MNAOKb
s:with for	MKSI9[
s:with from	3AXDDX
s:with is	T9VHUJ
s:with of	bNIOG?
s:with on	aD^Y6<
s:with payment	QdGOL<
s:with wage	3E@J:n
s:with will	BIjJ]3
s:with ¤	9EBLJi
s:with ⏎	GL?JaI
s:without up	GJP>b4
s:word due	+JBKt4
s:work .	_@4JSN
s:work :	?KeL=B
s:work the	<MHJ>b
s:work your	CM=OIg
s:work {x}	@I@K[W
s:world day	?I<LYT
s:worth #	<E^NJN
s:would been	:NMNKh
s:write us	@NEaQ8
s:wrong us	CNHKd=
s:x #	kWZJN1
s:x ⏎	WH_GW<
s:y #	QF[>7T
s:y .	3X/cNL
s:y de	>Ha<6W
s:y el	=WnB@-
s:year .	<HiFZ.
s:year it	?K^YE=
s:year n	XE=IKL
s:year on	TF]H;E
s:year the	.^XY:H
s:year to	?GQYOM
s:year you	@C[bC:
s:year your	7FYW8Q
s:year {x}	aE9E>V
s:year ⏎	K5W;YJ
s:yearly advance	DLMNNa
s:yearly of	UX;NLN
s:york #	fENOL<
s:you #	&>WB,|
s:you .	R5a4SF
s:you :	^ARER?
s:you ;	2JSK;e
s:you a	1BFVQb
s:you after	:GOG@b
s:you ask	;OFJdL
s:you at	6K^M;a
s:you be	6AhCX?
s:you before	@C/NNa
s:you book	?NXNCR
s:you by	QH0PIW
s:you cancel	7IIIUX
s:you come	6JCG]a
s:you do	;Z0EfR
s:you for	P=Q?JS
s:you get	LL3K2l
s:you have	CC[6"c
s:you her	aI>J[@
s:you in	_AlB09
s:you is	;OmL[1
s:you it	z>S9K"
s:you later	4MWa5W
s:you leave	CNJa8W
s:you make	]O7D^@
s:you me	aG5H1T
s:you more	IOMbE9
s:you no	<L]J<Z
s:you not	(FUYBd
s:you noth	1AGKDr
s:you on	]<<<LV
s:you our	aMBNED
s:you out	9BVZa=
s:you paid	WH;M@U
s:you pay	iH5?6E
s:you requir	WKdE@;
s:you see	0BGNFq
s:you send	5JaE-h
s:you stay	=NiKCA
s:you still	>JNO5a
s:you tell	BM7Sa=
s:you the	o8K3S;
s:you through	dK<HAE
s:you to	QQkX<9
s:you two	6IYK>Y
s:you until	aaBaG=
s:you up	aF9A@S
s:you us	JSHa:U
s:you use	EIbL:K
s:you will	<[]LCA
s:you with	0F]?EW
s:you you	3JOLbJ
s:you your	aCH7NP
s:you {x}	5BOLTY
s:you ¤	279B.y
s:you ⏎	WA.^DL
s:you'd to	[JJ^=H
s:you'll it	8MUMFd
s:you'll paid	/DCNKr
s:you'll the	/KPKBl
s:you'll ¤	=FDMNg
s:you're .	WG>DIW
s:you're for	aLELJH
s:you're the	WL?Le=
s:you're to	'AJ>a_
s:your !	:I:LfI
s:your #	Y.fB1G
s:your .	N4[BQM
s:your :	aGFBKK
s:your ?	?J<?eN
s:your account	JcGHOD
s:your again	g79KCM
s:your agreement	i?^MN3
s:your aid	DM?N[[
s:your and	IaE<WO
s:your are	[GjJ26
s:your as	JaYG>G
s:your at	^CaA]5
s:your back	_H-XOA
s:your balance	>J^ONF
s:your begin	HJ:MZS
s:your bill	Z>5J9Y
s:your box	7F]Y:I
s:your by	H8%AMn
s:your can	EK?L>i
s:your car	>HULB]
s:your certificate	FG:D]b
s:your charge	?>ALGk
s:your check	P=QK[@
s:your come	@E^KEJ
s:your cover	S?TEOL
s:your credit	CHhMB:
s:your dated	+IJNLv
s:your day	3DFFKf
s:your debit	Ce=NHE
s:your detail	4I:EeR
s:your direct	7hANFD
s:your ends	R>x@;,
s:your finish	BGeMG=
s:your for	>4SOQU
s:your from	NX7G]P
s:your has	79KT@l
s:your in	G0PDZS
s:your instalment	Fg?LE;
s:your is	H1X@MU
s:your laps	aLKETF
s:your last	BM[K>M
s:your lease	=CZAbB
s:your licence	PKPW>Q
s:your meter	?IHKQa
s:your month	P9N?dC
s:your must	aH(]XK
s:your no	>H^ERN
s:your of	:.b;3j
s:your order	VE5MWU
s:your park	DNmLD6
s:your pass	3GaGUH
s:your passport	HJIL?^
s:your pay	@C;MKh
s:your payment	FU<A5c
s:your pension	=H9NDl
s:your phone	CIDDQa
s:your plan	Uf=URE
s:your policy	FL?JX_
s:your portal	aGJNKD
s:your rate	6D[LKP
s:your reach	FIaKHO
s:your renew	L_Ra88
s:your rent	a=CKEP
s:your return	2I>HeS
s:your says	9=]KAL
s:your service	;K4NKr
s:your start	@I/KFt
s:your statement	YB:M@a
s:your stop	CKcKID
s:your subscription	OaS?6N
s:your term	?LaMKC
s:your test	FLAK:j
s:your the	a>CG:T
s:your ticket	JIaB9W
s:your to	;9ca3O
s:your trial	BZfLJ7
s:your until	ZIYW)>
s:your up	[JAa3U
s:your vaccination	HM<Ef>
s:your visa	_HaL<9
s:your wage	G@?KEb
s:your was	EF@GSb
s:your will	]H_4)F
s:your with	.^fFKB
s:your within	6I>M>o
s:your year	_B^I?>
s:your {x}	4G8GRd
s:your ¤	QX9H3P
s:your ⏎	U3CBaM
s:zahlbar abzug	aNLKK@
s:zahlbar {x}	dGGKJC
s:zahlen #	p9JKJ5
s:zahlen so	BIMMNa
s:zahlen spätesten	YNCKa?
s:zeitraum ⏎	BH^E@H
s:zijn op	<E@a:Z
s:zone ⏎	ADTG4T
s:zu %	7H7AEn
s:zu .	LGP>2a
s:zu :	dKILH>
s:zusätzliche #	CHLNNa
s:zweite .	HLFJa@
s:zwischen und	IK?LFf
s:zählerstand am	HL=LHf
s:{x} #	aKJ>?M
s:{x} .	FTT,HU
s:{x} :	-@RAUX
s:{x} a	e=MDQ>
s:{x} account	EJALCb
s:{x} after	7^XOKa
s:{x} am	5D4GUd
s:{x} and	_8II8N
s:{x} annual	5HEL;p
s:{x} are	GGV:8a
s:{x} at	^M?MBM
s:{x} b	EKgNJ:
s:{x} balance	fGBL>B
s:{x} be	a@/K7P
s:{x} bill	EL>LFl
s:{x} bis	>M=H_Y
s:{x} by	4LBF<n
s:{x} can	fN>LF?
s:{x} charge	CJHOId
s:{x} clos	ILBM=c
s:{x} collect	Q=:KaT
s:{x} cuota	c@CNNA
s:{x} dal	EE6G<q
s:{x} das	AXbHG=
s:{x} date	dB>Y/G
s:{x} day	0F6ILn
s:{x} de	TWUX5H
s:{x} den	@^RKCP
s:{x} deposit	SH;LIV
s:{x} die	=B=P9m
s:{x} due	_@.FKG
s:{x} el	I[;9*b
s:{x} en	J;K6@h
s:{x} end	CKnKM3
s:{x} ending	U;dNL?
s:{x} ends	6FgDR>
s:{x} expir	CH}KF#
s:{x} fecha	VE5Q?W
s:{x} first	_96D+[
s:{x} for	>M>NGk
s:{x} free	BKBBcC
s:{x} friday	8G=I<p
s:{x} from	1g,LDW
s:{x} half	[IBLaA
s:{x} have	gI;I4H
s:{x} het	@@GA;i
s:{x} i	-J_J=e
s:{x} if	0?P?b]
s:{x} ihre	JN@LHc
s:{x} il	39a?9h
s:{x} in	JXT;UI
s:{x} instalment	fJNOO=
s:{x} invoice	;NLOMh
s:{x} is	QJZM;L
s:{x} it	7CK[%c
s:{x} l	KKANLe
s:{x} la	IEK7NZ
s:{x} las	DEbA+T
s:{x} last	ZQF<SH
s:{x} le	KNW>SJ
s:{x} m	HFS>IQ
s:{x} member	UC9F7d
s:{x} new	TY5M@V
s:{x} next	@-ZDNP
s:{x} no	7[N>JZ
s:{x} notice	GLBBGe
s:{x} nächste	ANRJX>
s:{x} of	@KaMFI
s:{x} on	WXAF6S
s:{x} op	D<4E?t
s:{x} open	=LA@>r
s:{x} our	9JHN@k
s:{x} paid	[H-J@V
s:{x} pay	sISIB*
s:{x} payment	Y^>KB>
s:{x} period	AH6MLk
s:{x} please	PJT;RK
s:{x} pm	EI=M6q
s:{x} receiv	8MILCl
s:{x} reminder	=KLOOe
s:{x} renew	<FJ[DQ
s:{x} reopen	FMGOGd
s:{x} rest	eJ<K>G
s:{x} scadenza	@6jCCG
s:{x} se	2[SIb;
s:{x} second	h@GI5K
s:{x} service	7IXH6W
s:{x} should	>IaJ2V
s:{x} si	VFEhL/
s:{x} sign	>LaJ7Z
s:{x} start	9K>a=I
s:{x} tax	CLbMKG
s:{x} term	OK0MCi
s:{x} that	8LaM=X
s:{x} the	cM;D=S
s:{x} then	c?FL];
s:{x} through	CNANGh
s:{x} ticket	BJ?NFk
s:{x} to	86rO[6
s:{x} tuesday	,EIK7w
s:{x} u	9>8<aY
s:{x} uhr	5<e>SB
s:{x} und	QG6HR_
s:{x} until	ALlJE8
s:{x} valid	<ErE@3
s:{x} verlängert	CKDaIF
s:{x} vertragsende	FEl?C7
s:{x} votre	?GXCaG
s:{x} we	_9LL@L
s:{x} we'll	[1/CbG
s:{x} we're	RI@M?^
s:{x} wij	GJDGEc
s:{x} y	M>2?aR
s:{x} your	G9@EYY
s:{x} {x}	<l)<E[
s:{x} ¤	UI;TOP
s:{x} ⏎	:OE=Z]
s:¤ !	9I>L:q
s:¤ .	gM<L%M
s:¤ :	Vp7W@'
s:¤ a	P_JJ.P
s:¤ and	[Q/IVE
s:¤ are	[JUK;I
s:¤ at	YG?LCP
s:¤ back	1HFJ9s
s:¤ before	gIBII?
s:¤ bezahlt	BEGMMa
s:¤ bis	gEA2BF
s:¤ bitte	hLIIG=
s:¤ cad	BGFMMd
s:¤ cash	5E[MFa
s:¤ chèque	>MOPOc
s:¤ clear	AJJOLb
s:¤ come	KZ2IHQ
s:¤ con	eC:J?E
s:¤ das	AAB:Em
s:¤ del	TJG;BU
s:¤ deposit	UKGI=S
s:¤ der	@JEJFa
s:¤ die	WM9DDU
s:¤ due	IC:J:b
s:¤ each	]T=G<G
s:¤ el	MZ3?XL
s:¤ entro	]]C=>/
s:¤ er	g9GLG>
s:¤ for	W?(PHW
s:¤ from	Pc7@@C
s:¤ fällig	^,2K=N
s:¤ fälligkeit	Z=HLEJ
s:¤ goes	NQ8MJV
s:¤ has	[FBG6Q
s:¤ if	dF>S1G
s:¤ il	_HBXE<
s:¤ in	W?0DYQ
s:¤ is	]U<G5M
s:¤ iva	4RVEFS
s:¤ la	JN?O3^
s:¤ last	DJGLIa
s:¤ le	ZS8;@K
s:¤ leav	WaILL:
s:¤ lieferung	fGGON=
s:¤ mes	=dMD?F
s:¤ mois	:SNUBQ
s:¤ monat	@USIQQ
s:¤ must	hKHZ<+
s:¤ niet	ZKD=IK
s:¤ no	NI?^AL
s:¤ nous	TFa:FA
s:¤ now	fBCOK=
s:¤ off	>B1KEs
s:¤ one	UF9MKT
s:¤ op	P<:@CY
s:¤ open	iJBFB9
s:¤ or	aLII=K
s:¤ over	WFJK>P
s:¤ paid	@BUKYV
s:¤ payable	G@bKKV
s:¤ per	QTZH?C
s:¤ please	lMMLC6
s:¤ plus	aI3>=S
s:¤ pp	DGIMDd
s:¤ reduc	cNOOO>
s:¤ reward	>JeNN<
s:¤ scadenza	Jc4JI>
s:¤ se	Z7@J4a
s:¤ seront	V;FMJT
s:¤ should	OIIM>a
s:¤ sie	XDCP;O
s:¤ so	XNHM@S
s:¤ taken	<4FNLn
s:¤ te	GECA<a
s:¤ that	6GJMHn
s:¤ the	I?ILG^
s:¤ this	ZK?J?Y
s:¤ through	aJ=IAF
s:¤ to	kFOY)9
s:¤ troi	L<LLLY
s:¤ uiterlijk	mJKLK5
s:¤ until	:E6LGm
s:¤ usd	aGJMLI
s:¤ vencimento	Va=JM5
s:¤ vencimiento	SV%GIQ
s:¤ votre	f2@HCU
s:¤ vous	bLEXC9
s:¤ want	RDJKb5
s:¤ was	TT8HBR
s:¤ when	cEEH_5
s:¤ which	>W@E9i
s:¤ will	>bCL>V
s:¤ wir	PUB?DT
s:¤ with	RZ9KFO
s:¤ within	QK:LBY
s:¤ wordt	e;HML?
s:¤ you	7FQK;j
s:¤ zum	]7@HGJ
s:¤ ¤	2R0EEu
s:¤ à	dOAC?@
s:¤ échéance	ZT+JJH
s:¤ ⏎	YQJB.Y
s:ª :	VD=C]9
s:ª entro	dKIJC@
s:º ⏎	Ya7G=@
s:à #	^A4DZM
s:à .	=Ff@7N
s:à au	EI=;^X
s:à avant	FAl4=I
s:à de	MB6JBd
s:à du	7KC=Mi
s:à h	GG5=XY
s:à le	U;TDd<
s:à pour	RF;WVD
s:à terme	IKeKH=
s:à ¤	AVaS:C
s:à à	hH@Ia-
s:à ⏎	aKaMG:
s:ça le	aJaJF:
s:è .	aHC?XG
s:è fino	6Ia84M
s:è il	Z8>B4a
s:è in	hEcKD-
s:è per	=WM@k6
s:échéance ⏎	=C]LFK
s:été .	cH@:d5
s:été le	?50D?x
s:über #	BH@NIh
s:über eur	@]JNLS
s:über ¤	Q8_DHE
s:überweisen den	gHHI=I
s:übrigen :	HLFJa@
s:द क	ZD?G?M
s:न :	ZD?G?M
s:ल न	ZD?G?M
s:⏎ %	dC6J?J
s:⏎ .	7-W?J^
s:⏎ :	N>J>Q[
s:⏎ a	DZQT<N
s:⏎ ab	GD<LIj
s:⏎ abbuchung	<e?JF@
s:⏎ addebito	DaFLJ>
s:⏎ after	a>OG;G
s:⏎ agreement	,ISIBl
s:⏎ am	BFW@"_
s:⏎ and	F4[>,_
s:⏎ annual	8GZKRW
s:⏎ ante	gKaC21
s:⏎ application	@L>L9i
s:⏎ as	>F@KGl
s:⏎ at	REOH?V
s:⏎ au	;E498o
s:⏎ avez	QJU<VG
s:⏎ away	6J9LEt
s:⏎ b	8BvJ0/
s:⏎ back	AL>I[S
s:⏎ balance	W<<LIZ
s:⏎ bank	faLNJ2
s:⏎ be	E<KC=g
s:⏎ before	L>hT@>
s:⏎ begin	=HAK9k
s:⏎ betal	O=bKDE
s:⏎ betrag	L]?IDG
s:⏎ between	MNIOHa
s:⏎ bill	GFALDf
s:⏎ bis	C:WYKL
s:⏎ bitten	dLMJHB
s:⏎ book	WF1LaF
s:⏎ bought	>JFKIg
s:⏎ box	^J=KBJ
s:⏎ break	GLALGd
s:⏎ by	I4f52Z
s:⏎ c	[C:NZF
s:⏎ camp	LMFMBg
s:⏎ can	RB7NTV
s:⏎ card	;aQG@L
s:⏎ carte	JCgLG:
s:⏎ certificate	ILaLFE
s:⏎ change	=J>EdG
s:⏎ charg	e:ILLB
s:⏎ charge	6].FE_
s:⏎ check	/AaCD[
s:⏎ clas	FF<JbI
s:⏎ clear	HJ@KAc
s:⏎ clos	&F2GaR
s:⏎ code	5H/M:x
s:⏎ collect	MaHL=B
s:⏎ come	8I?N@k
s:⏎ compter	FMGNIa
s:⏎ con	9=XBUS
s:⏎ confirm	=LHN>i
s:⏎ contract	>LLHF]
s:⏎ contratto	KKAKGb
s:⏎ contrôle	>JeAW7
s:⏎ court	7IBNEl
s:⏎ cover	=HDKIb
s:⏎ dal	HKFMHf
s:⏎ dankend	EBLNMa
s:⏎ data	LMFMIb
s:⏎ day	B9P7eI
s:⏎ de	=DQIlE
s:⏎ deadline	KD@;OY
s:⏎ debit	2jXI@E
s:⏎ del	LEU@-Z
s:⏎ dem	CJ5HHl
s:⏎ den	3;(IHm
s:⏎ deposit	M>ELGX
s:⏎ der	V:G@j4
s:⏎ des	7E2G]^
s:⏎ di	64.EjI
s:⏎ die	?Ee?7G
s:⏎ do	RH?JTP
s:⏎ draw	EHCODf
s:⏎ dt	MFJL?X
s:⏎ due	J4]CPO
s:⏎ e	]1(D4R
s:⏎ eerste	=SVKFN
s:⏎ effective	CL3MMq
s:⏎ el	)4Q=]Q
s:⏎ en	FYHC9[
s:⏎ end	/FH?Ea
s:⏎ ending	?DPKJY
s:⏎ ends	=DsGB0
s:⏎ er	[M?HEJ
s:⏎ even	BIDLLa
s:⏎ expect	aGIM@H
s:⏎ expir	>DRDAU
s:⏎ facturado	ILINMa
s:⏎ fee	TKIM<S
s:⏎ first	@A9LCo
s:⏎ for	%8:AUu
s:⏎ form	SMBGa@
s:⏎ fr	=KEMi:
s:⏎ from	VEGF=T
s:⏎ für	8@6^QO
s:⏎ go	PJ?NIX
s:⏎ générale	CHBI?g
s:⏎ haben	?CAJ>p
s:⏎ had	CNKMHa
s:⏎ half	a:CH>J
s:⏎ hall	FMJM5n
s:⏎ has	cM7IFF
s:⏎ hasta	XL_KG8
s:⏎ have	cEAEKJ
s:⏎ hear	INCKAf
s:⏎ held	;LCMHf
s:⏎ hold	[LOKY8
s:⏎ holiday	:JFNKe
s:⏎ home	=KDLGh
s:⏎ hope	AMNNCd
s:⏎ hour	ANJOHf
s:⏎ i	GGaKF@
s:⏎ if	[EY>U?
s:⏎ il	KG(;Md
s:⏎ in	A=K9Ga
s:⏎ inspection	:BAFX[
s:⏎ instalment	QaCHFA
s:⏎ invoice	.?DLDy
s:⏎ is	a[-AUI
s:⏎ issu	>L<BDp
s:⏎ it	HXa;IK
s:⏎ jusqu'au	GKlDE2
s:⏎ k	=K]LGJ
s:⏎ kan	BF7:aW
s:⏎ kr	hMFLD9
s:⏎ la	k:+DGI
s:⏎ last	[cEKC9
s:⏎ later	tK9F8*
s:⏎ le	MDA<QZ
s:⏎ lease	9@_B?N
s:⏎ leave	VCa;;B
s:⏎ left	JNCMIb
s:⏎ lesson	/CCKbP
s:⏎ let	cMFKS8
s:⏎ licence	CKbKCE
s:⏎ lift	aHAJ9H
s:⏎ limite	XAT_E5
s:⏎ look	[E>Ja?
s:⏎ límite	hGJJL8
s:⏎ m	@CaJDM
s:⏎ made	EI@L@g
s:⏎ mail	8H8;6t
s:⏎ may	HJH@i<
s:⏎ me	^J@GZA
s:⏎ meet	-B;HGn
s:⏎ mit	C=?JWa
s:⏎ month	CK8JIl
s:⏎ more	fKDMAJ
s:⏎ mot	;AiJ?I
s:⏎ move	9I:Ja_
s:⏎ must	oC75q"
s:⏎ n	^>/ICT
s:⏎ nach	<HRLa@
s:⏎ nd	S]CG<I
s:⏎ need	PH_2+[
s:⏎ neuen	FU_G>K
s:⏎ new	O;RK8]
s:⏎ next	Sc2Hg1
s:⏎ night	<HaJl.
s:⏎ no	UGT9PO
s:⏎ non	WL>NDX
s:⏎ not	EJ?Faa
s:⏎ notice	LF@9Cf
s:⏎ nr	BJ1NGv
s:⏎ number	3M:NFw
s:⏎ o	YI7DE^
s:⏎ obra	HIFL@c
s:⏎ off	8I9Laa
s:⏎ ohne	SK:D>a
s:⏎ old	DK<NFj
s:⏎ on	Q3A@WW
s:⏎ one	WH2JUU
s:⏎ online	7FaIUW
s:⏎ op	*)a;*a
s:⏎ open	:I:I,~
s:⏎ or	KJ<?XR
s:⏎ our	fJ>KC?
s:⏎ out	C6SE3]
s:⏎ paid	IH7JGb
s:⏎ part	lHEKF5
s:⏎ partir	EJBLHh
s:⏎ payer	gKDHF=
s:⏎ payment	I"AIDc
s:⏎ penalty	aOMMNE
s:⏎ pension	CK@OKh
s:⏎ per	9DAa]>
s:⏎ period	@J[EFS
s:⏎ plan	>EeI_7
s:⏎ policy	5@hFI@
s:⏎ post	GMHN<d
s:⏎ prepar	;H=KIm
s:⏎ present	JLiOL7
s:⏎ price	R91HDe
s:⏎ prueba	FKcJI?
s:⏎ rata	J>IMLZ
s:⏎ rate	5DGMLh
s:⏎ reach	qJ_=14
s:⏎ read	aI9K5V
s:⏎ ready	?HIMYO
s:⏎ receiv	=HJKCh
s:⏎ rechnung	=JMNMc
s:⏎ registration	ZF9J?a
s:⏎ reminder	=KGNIf
s:⏎ remit	cNJMJA
s:⏎ renew	:HhAK=
s:⏎ rent	fMFOJ;
s:⏎ report	XL@MTI
s:⏎ request	EJ?=Kj
s:⏎ return	8K@_JX
s:⏎ review	BG<M;k
s:⏎ room	?M=Oi;
s:⏎ runs	EIfHJ@
s:⏎ régler	eKILG8
s:⏎ saldo	O;FKIZ
s:⏎ schedul	8j?HE;
s:⏎ second	^J>KDL
s:⏎ seit	DEDLKh
s:⏎ send	>KCMUZ
s:⏎ service	5?aCCL
s:⏎ set	>KGNCh
s:⏎ should	:M@KOd
s:⏎ shut	XKBL:U
s:⏎ si	@C9?WU
s:⏎ sign	@JTJc?
s:⏎ small	FOHOLc
s:⏎ splatnosti	cF@C?A
s:⏎ start	'F/INt
s:⏎ statement	@@>M@t
s:⏎ sua	KKAIDc
s:⏎ take	2]>L@a
s:⏎ tarif	JH@MLb
s:⏎ tax	8M@M6p
s:⏎ term	YA?C;X
s:⏎ th	fINON<
s:⏎ the	IAa;aD
s:⏎ this	bAU=K?
s:⏎ through	1EkD>=
s:⏎ thru	@JbJCB
s:⏎ thursday	@LDJaK
s:⏎ till	;IUJ]J
s:⏎ time	M@7H3i
s:⏎ to	LIB=]T
s:⏎ told	JMDKFf
s:⏎ tot	BGbEIN
s:⏎ total	_<>MMN
s:⏎ transfer	DKIOHc
s:⏎ tuesday	EGELBj
s:⏎ tuo	<;WC:U
s:⏎ un	AECD9i
s:⏎ und	3C8HZb
s:⏎ until	GBh>7<
s:⏎ up	[=N=Z>
s:⏎ us	>BEfEP
s:⏎ used	GKAKDf
s:⏎ v	DD<L>n
s:⏎ valable	FM0J>r
s:⏎ valid	@HbH?D
s:⏎ van	@H_L?K
s:⏎ vencimiento	j<VKH3
s:⏎ vertrag	NM6JMl
s:⏎ visa	MMcON;
s:⏎ vous	aG==4Y
s:⏎ válida	IN>NLd
s:⏎ was	8L=NFs
s:⏎ wasser	FB@JIh
s:⏎ we	e@ZBG@
s:⏎ week	SC-HaJ
s:⏎ were	VM9MDY
s:⏎ will	5c)F.k
s:⏎ wird	;>=F<l
s:⏎ with	c=.F[@
s:⏎ work	aJYL=E
s:⏎ wrote	DLHNLa
s:⏎ x	AMDNHe
s:⏎ year	cC/@7_
s:⏎ year's	SJ8NKh
s:⏎ yearly	:5OFHi
s:⏎ yes	AJ:H8l
s:⏎ you	5D&Gcb
s:⏎ you're	CN<Kq/
s:⏎ your	<WK<eB
s:⏎ zahlen	cNNLKC
s:⏎ zahlung	AJIMIc
s:⏎ {x}	aRV@8C
s:⏎ ¤	eF<F?I
s:⏎ ª	[9CJAV
s:⏎ º	Ta=G;7
s:⏎ à	Z>4G1h
s:⏎ म	CLKMKa
t:! ! ⏎	VD5F^I
t:! ¤ #	Qb?I<K
t:! ⏎ #	5I=MfE
t:! ⏎ je	GK^La5
t:! ⏎ your	9H]M<T
t:# ! ⏎	BL>N=l
t:# # #	Q@FP:c
t:# # .	B]S@NJ
t:# # :	FHHM8g
t:# # and	UG@NFQ
t:# # band	JOANOd
t:# # bill	7LJNNl
t:# # by	=MT_DP
t:# # date	CNLONa
t:# # datum	CMINJc
t:# # del	;J;MDn
t:# # di	DNGNLa
t:# # emitida	AJHLKc
t:# # m	PDPJ@U
t:# # on	]X/H9R
t:# # r	:IWLIR
t:# # tb	>IJNOe
t:# # uhr	BKCLDh
t:# # van	8GHNNh
t:# # x	NCDHDa
t:# # {x}	W3PG7O
t:# # ¤	S<4E@[
t:# # º	4HBLFm
t:# # ⏎	H?VD3d
t:# % #	eJ_KG5
t:# % .	*WcIAE
t:# % auf	HN9IEh
t:# % by	fNMOK<
t:# % fixed	=NZMJN
t:# % off	7B+E6~
t:# % on	IGUH>T
t:# % p	J>fG@=
t:# % penalty	?JELIe
t:# % receiv	aOPOPA
t:# % skonto	oMHLJ3
t:# % to	aNFK@K
t:# % ¤	YG[KN<
t:# % à	mIMPO3
t:# % ⏎	G6dD8I
t:# . bis	8I2K]_
t:# . could	=LFKWa
t:# . date	:FKH<l
t:# . de	TbaA<4
t:# . deposit	bOPPP?
t:# . due	eDFK5E
t:# . if	aMHJa3
t:# . it	Y>KLGV
t:# . kindly	fMLK?=
t:# . kun	KGEG^=
t:# . mahnung	@FELDd
t:# . next	U?AI:X
t:# . og	@E;HP_
t:# . please	PJ<Pb.
t:# . rate	~43IH%
t:# . the	TU-B2V
t:# . we	cGAJ;I
t:# . you	FC4c8V
t:# . your	3EPJ<f
t:# . {x}	R_TMA:
t:# . ⏎	I9E>Ra
t:# : #	N8ZKRG
t:# : {x}	7P=hk.
t:# : ¤	fA;IEA
t:# : ⏎	_]9KEA
t:# a #	,QXD]C
t:# a .	9FmMB9
t:# a head	jH=H?E
t:# a iss	@KRMIT
t:# a m	<GfDa9
t:# a month	9Qad4E
t:# a week	[U4D=L
t:# a year	=^TIJC
t:# a ⏎	=HWKRO
t:# abc #	4EeI@A
t:# am .	=[DM[O
t:# am to	CMaN_>
t:# and #	FJ6GY[
t:# and we'll	G76L_Z
t:# ante del	jH4I3>
t:# at the	XD>I]C
t:# b .	THkMA4
t:# b :	EH?Gg<
t:# b exp	DLfNI;
t:# b ⏎	FKFL;f
t:# bill period	@MeLL>
t:# bis #	1I.DLu
t:# by direct	BeKNJ9
t:# by friday	pMJNL8
t:# by {x}	6V<FRh
t:# c #	=LCM8p
t:# c ⏎	@D?LdA
t:# cad account	DHKMNa
t:# can be	QMcKI6
t:# come off	RY:IEO
t:# come out	]P<NLC
t:# current month	IGCLMa
t:# d #	@HWIHR
t:# date :	4J>MFu
t:# date of	ANDONg
t:# datum {x}	=I?KAj
t:# days .	XHSGX7
t:# days so	_L:LDK
t:# days ⏎	XKKL=U
t:# de #	U>DKLS
t:# de la	?F8E:r
t:# delinquent after	dEKON>
t:# due date	~J>M6"
t:# due on	CJENGa
t:# due {x}	NF:MJ^
t:# e #	_G8LGI
t:# e termijn	QC@LHS
t:# each .	nKCJ?7
t:# each on	l6INK8
t:# each payable	bNNON>
t:# emitida el	AJHLKc
t:# entro il	iCGIG=
t:# er pago	KZNOO<
t:# eur .	S2?EFb
t:# eur bis	;UDJFa
t:# eur ⏎	jL'7(?
t:# euro .	e=N6?I
t:# euro è	h?FMG?
t:# euro ⏎	[cAG?7
t:# f #	FMANKe
t:# fino al	<K8K@o
t:# for #	K=7G6o
t:# for the	_M,R*S
t:# for your	J:7IHb
t:# for ¤	4MHLLm
t:# from you	oJ>>E6
t:# from your	iIWA>9
t:# gb ⏎	DJ;KKg
t:# giorni di	ZJSH?N
t:# goes out	ZO<MLJ
t:# h #	IC@@Id
t:# h .	;H>IaT
t:# h ⏎	>JZM:Y
t:# has not	aOPON?
t:# has to	^NIL@F
t:# if it	aOJLLA
t:# if you	1I=D3u
t:# in #	o;EME9
t:# in the	DHFL>c
t:# is due	~<7L62
t:# is on	[HCM@O
t:# is paid	cM?MMB
t:# is to	aK>I6J
t:# k #	@K7M>p
t:# k ⏎	WG4KDZ
t:# kg ⏎	<ESMGZ
t:# km h	=JVM>]
t:# kr by	hMFLD9
t:# kr ⏎	}7"E1%
t:# ksh #	jH=ML8
t:# l ⏎	IMFNMa
t:# last date	aK8Md/
t:# m ⏎	?I:MDl
t:# mile ⏎	=GaM=Q
t:# mois ⏎	BAaB=G
t:# monate bis	D[ZHH?
t:# monate ⏎	6abG?;
t:# month commenc	5E[JGP
t:# month ⏎	6E[IF[
t:# more due	hKLON:
t:# must be	aI;B5M
t:# must reach	WMGa91
t:# n .	]D9HGH
t:# nd half	]VFK?C
t:# nd instalment	>FNNNc
t:# nd part	Y?CHEM
t:# nd payment	DgNNN5
t:# no later	bKCABG
t:# of #	eSID2@
t:# of the	@MPMIa
t:# of your	Z>IJ:M
t:# off a	AK<LGg
t:# off when	JNBOOa
t:# on or	[];F]0
t:# on the	Z5FLBT
t:# on your	1UaLC[
t:# on {x}	W]PDQ<
t:# op {x}	R%CJIV
t:# p m	PE8GYV
t:# pax s	ENJNCi
t:# payment of	w9KNL+
t:# per child	cKDDU7
t:# per maand	8RBN>a
t:# per person	@FEL9k
t:# pm .	H>8LDb
t:# pm ⏎	7BbHQI
t:# pound .	cJCMD<
t:# r #	6KNMMb
t:# rd part	VH@KES
t:# receiv on	=NOONe
t:# reward expir	>JeNN<
t:# scaduta il	AKLONa
t:# server #	CHLNNa
t:# shall be	7WELFf
t:# should be	iK>LS6
t:# st of	hKLON:
t:# st part	Q@GKHT
t:# st payment	:iOOO8
t:# t #	5IaLLR
t:# tb #	DIKOOa
t:# teruggaaf aan	2HMMNn
t:# th and	_D9NUE
t:# th ave	bM_LI;
t:# th of	5dGNIO
t:# to #	1="CfW
t:# to be	g;2H6E
t:# to the	tJJM<1
t:# to your	1C@dAa
t:# to ¤	3YaIJG
t:# total ¤	8LNONh
t:# uhr ⏎	CL^L8O
t:# up to	lMBLC5
t:# usd ¤	DHKMNa
t:# vence el	cD>NJD
t:# vom {x}	HMKOJa
t:# will be	M]SK1H
t:# will go	JcFMKF
t:# will leave	2KGKNb
t:# with the	a[KOL8
t:# within #	dM<MEB
t:# word ⏎	+JBKt4
t:# x #	U;L@/a
t:# x ¤	AGaLJL
t:# year .	?KXLGZ
t:# zählerstand abgelesen	HL=LHf
t:# {x} #	S=)I<Z
t:# {x} pagato	;LLOOf
t:# {x} {x}	/1aE9Y
t:# {x} ¤	FF>NM_
t:# {x} ⏎	NNeBR;
t:# ¤ #	DEaS;Y
t:# ¤ .	WECW"V
t:# ¤ :	U[HLG=
t:# ¤ a	L@?K>^
t:# ¤ al	C_LF@K
t:# ¤ am	pM?II+
t:# ¤ ante	TJG;BU
t:# ¤ au	aJ>>BN
t:# ¤ avant	XHE@FQ
t:# ¤ bei	fGGON=
t:# ¤ bis	WGAE@P
t:# ¤ chacun	>lFLJ0
t:# ¤ fällig	dAFNJC
t:# ¤ für	;E9HJk
t:# ¤ ist	dDGJFC
t:# ¤ jeweil	aZFKG8
t:# ¤ jusqu'au	kJBMM6
t:# ¤ le	]/8^;I
t:# ¤ par	9VLT@P
t:# ¤ pour	a>HLHI
t:# ¤ que	?OHJDa
t:# ¤ se	VS@a:A
t:# ¤ sera	?[?HFR
t:# ¤ si	Ca:b_/
t:# ¤ ttc	9PXB9[
t:# ¤ vous	9FLMLg
t:# ¤ wird	8]CGJT
t:# ¤ à	ZBGL>R
t:# ¤ ⏎	[]-4/U
t:# ª rata	dKIJC@
t:# º b	6I;L>p
t:# ⏎ #	OWSD9N
t:# ⏎ bill	@K7KKn
t:# ⏎ bitte	cONNMA
t:# ⏎ book	?M^LAI
t:# ⏎ by	hC:E7@
t:# ⏎ charg	7AENMk
t:# ⏎ clos	/FBMaQ
t:# ⏎ coverage	EMaNKB
t:# ⏎ dagteken	GLFNJd
t:# ⏎ data	@D>L?p
t:# ⏎ date	QD5G@d
t:# ⏎ datum	BLFMIi
t:# ⏎ debit	LdBJC8
t:# ⏎ delinquent	fLBMM9
t:# ⏎ deposit	;HFLJh
t:# ⏎ die	<KKNKe
t:# ⏎ direct	6OLMK_
t:# ⏎ due	TM3DOR
t:# ⏎ effective	AI9MMn
t:# ⏎ expir	=H?HJc
t:# ⏎ fee	aTELK9
t:# ⏎ final	jIaMK/
t:# ⏎ first	Qc:I?C
t:# ⏎ gas	IMDOJd
t:# ⏎ good	;JZKHO
t:# ⏎ half	BCOONc
t:# ⏎ in	UI^J=C
t:# ⏎ instalment	vFOOO+
t:# ⏎ issu	FMJNMa
t:# ⏎ last	O>RA[I
t:# ⏎ net	.CEHBw
t:# ⏎ new	hFJMF:
t:# ⏎ next	AOUF3a
t:# ⏎ paid	&E3KK~
t:# ⏎ pay	zF=GH.
t:# ⏎ payable	N?EGHW
t:# ⏎ payment	LRBF@X
t:# ⏎ period	9ESGIV
t:# ⏎ periodo	]L6KIL
t:# ⏎ please	SH[X7P
t:# ⏎ print	GNIOHd
t:# ⏎ receipt	DMHOLe
t:# ⏎ settlement	dGGNN>
t:# ⏎ statement	EMHNMa
t:# ⏎ term	XG]K@E
t:# ⏎ the	GXDI;[
t:# ⏎ this	aIBJGP
t:# ⏎ to	VEOB4R
t:# ⏎ total	c_FIG8
t:# ⏎ use	<HYG9W
t:# ⏎ valid	8DFHEa
t:# ⏎ we	_95A5T
t:# ⏎ we'll	&pGIBR
t:# ⏎ you	HJ0DaV
t:# ⏎ your	VP<H@_
t:# ⏎ zahlbar	pL?JD1
t:# ⏎ {x}	O3#E6f
t:# ⏎ ¤	^@FKKK
t:% # #	ANCOIh
t:% off on	IMEOGa
t:% off ⏎	GLENFb
t:% receiv with	aOPOPA
t:% ¤ #	YG[KN<
t:. # #	&CXI?e
t:. # .	SZ@G>P
t:. # :	QF9J6^
t:. # del	=L?KEl
t:. # for	JF?I?_
t:. # is	hNTMD9
t:. # last	nMFN77
t:. # per	^G=NAK
t:. # shall	0YJNIh
t:. # toward	/J@MYa
t:. # up	eNHNG<
t:. # {x}	:E<LBl
t:. # ¤	]ST=8F
t:. # ⏎	M>ZQ-U
t:. ab dem	DDBJIg
t:. bitte überweisen	fDHJ<@
t:. box #	FM>MJe
t:. can you	_NaH98
t:. chf #	9D?MLi
t:. cliente #	JNEONa
t:. could you	fJ:BJ@
t:. das geld	M>B<Ga
t:. date amount	aCINKB
t:. de eerste	a^TG<1
t:. de huur	YZUJI9
t:. de wit	UGaKLC
t:. deposit of	bOPPP?
t:. die übrigen	HLFJa@
t:. er ist	g9GLG>
t:. if it	SM:DNT
t:. if we	HG[aU=
t:. if you	DEIZb@
t:. if you'd	BMFeH>
t:. it is	DIXI5R
t:. it runs	BLeLL>
t:. it should	>NIMCe
t:. it was	CNdNHB
t:. it will	8BRIFT
t:. it'll be	*d<LZE
t:. kun je	KGEG^=
t:. la próxima	GWGJh4
t:. me li	[HEG[8
t:. merci de	cJCAW7
t:. no .	=L_MLE
t:. og link	GJ@L_J
t:. og recht	FIEK:l
t:. opzeggen kan	KKP^;=
t:. pay by	aMGHU-
t:. please pay	hKbLH0
t:. pringle born	KM@NNc
t:. rate #	t<6KJ0
t:. se non	[I8SS@
t:. si no	aJNUV+
t:. sie können	EM@?Ua
t:. soc .	JHFNMa
t:. tell us	FLI3o;
t:. the balance	bOOPO@
t:. the first	(_CKB^
t:. the insurer	5IeNJD
t:. the last	HBbHZ<
t:. the new	5VeL;A
t:. the next	Ga5I.a
t:. the other	iLEMC8
t:. the ¤	@YBL=^
t:. there is	aM=NKM
t:. to avoid	3K>_<k
t:. tu peux	bKDG?C
t:. u kunt	ELa:LQ
t:. use it	BHaK9K
t:. vencimiento :	LCbG>>
t:. vous pouvez	;JQ[R1
t:. we don't	aGJNKD
t:. we have	W<XCa6
t:. we hebben	>BHKGh
t:. we must	aNEQDE
t:. we need	KKCcP7
t:. we will	N5FGBf
t:. wir bitten	^GEGX9
t:. wir buchen	1bIJJF
t:. wir zahlen	BIMMNa
t:. wir überweisen	2CLLJm
t:. would you	gOCL<<
t:. y el	<C<EdI
t:. you are	UNPD?S
t:. you can	HDNaPH
t:. you have	OJQh@9
t:. you may	4LXC9d
t:. you must	2Lo5K9
t:. you need	VK8GKS
t:. you owe	cNGM@@
t:. you will	?HSMJV
t:. you'll have	5JPJ>j
t:. your is	=JbNEH
t:. your next	BB<JOb
t:. your policy	MOjNN8
t:. {x} ⏎	LbMCEA
t:. ¤ #	haHD;9
t:. ⏎ #	RTZDW<
t:. ⏎ a	?HCLAl
t:. ⏎ all	aLCMDG
t:. ⏎ am	/X1AWS
t:. ⏎ bitte	DK=Al5
t:. ⏎ call	DM>K<j
t:. ⏎ can	QNEEc6
t:. ⏎ could	eMJMA?
t:. ⏎ da	HCCI;j
t:. ⏎ das	C=CBAk
t:. ⏎ date	SCOT2Q
t:. ⏎ dated	?JJNEh
t:. ⏎ de	W:TA=Q
t:. ⏎ deposit	aLOM>F
t:. ⏎ die	EKR<>_
t:. ⏎ due	MEEM&f
t:. ⏎ el	V/a5WE
t:. ⏎ exam	^JFN>J
t:. ⏎ fait	HKCM@c
t:. ⏎ fibre	FLHOLd
t:. ⏎ first	N.9H[R
t:. ⏎ from	9GGNKj
t:. ⏎ half	;KLOCk
t:. ⏎ het	5@5EAu
t:. ⏎ i	Y=4F;U
t:. ⏎ if	fD>JSA
t:. ⏎ ihr	;DjF:>
t:. ⏎ ihre	2LUBUR
t:. ⏎ il	U:_A]7
t:. ⏎ in	YJCL9U
t:. ⏎ la	0<X7;e
t:. ⏎ last	BI8GUa
t:. ⏎ le	Y:F>NT
t:. ⏎ mail	GJ<H@k
t:. ⏎ new	DHIOGf
t:. ⏎ next	a4UE"T
t:. ⏎ no	@KEK>j
t:. ⏎ office	:LCI7p
t:. ⏎ on	YEbE:?
t:. ⏎ op	@C:JfB
t:. ⏎ order	<GCM@l
t:. ⏎ pay	hG>JDC
t:. ⏎ send	XOILa7
t:. ⏎ si	7CGXZM
t:. ⏎ sie	[G;E@T
t:. ⏎ sign	@LAL8h
t:. ⏎ su	V<kGB3
t:. ⏎ tell	KNK=bE
t:. ⏎ the	kO9B1M
t:. ⏎ this	aH6LBK
t:. ⏎ to	KL@9m8
t:. ⏎ uw	WDUC7P
t:. ⏎ votre	;NdC7L
t:. ⏎ vous	ZFM8YC
t:. ⏎ we	aV-AT?
t:. ⏎ we'll	Ih:KT?
t:. ⏎ you	WG"8U^
t:. ⏎ your	3JMI?i
t:. ⏎ {x}	?HVLCS
t:. ⏎ ¤	.>EL@x
t:: # #	>>BF0q
t:: # %	G@ME:]
t:: # :	8L7K:s
t:: # a	<JUE@V
t:: # am	GHiJP:
t:: # days	bGYKB/
t:: # eur	nC@K;:
t:: # euro	aIAJBH
t:: # hrs	=HaHaE
t:: # month	VCFE9]
t:: # on	M>[H:L
t:: # pm	8BaHJL
t:: # to	OO=OJb
t:: # uhr	DJ7K2r
t:: # year	5EiJD?
t:: # ¤	VT'8GT
t:: # ⏎	R3E<J^
t:: c #	<M;NIn
t:: cs #	HNJNIa
t:: de #	AHAN@d
t:: del {x}	bJaIE5
t:: du {x}	;VjK@:
t:: from #	CCcNLA
t:: from {x}	MOiOM8
t:: invoice #	@NOOLa
t:: m .	?EaIWE
t:: we will	CcNOKB
t:: we're clos	FOaOKA
t:: {x} #	DC^D*U
t:: {x} .	2B2JMj
t:: {x} bis	>BER<e
t:: {x} date	jKSL@8
t:: {x} to	4IYI:S
t:: {x} {x}	"K"]Cz
t:: {x} ⏎	n;GY>?
t:: ¤ #	V[OJ5G
t:: ⏎ #	bI6E:J
t:: ⏎ a	bNJOLG
t:: ⏎ el	>ECIRa
t:: ⏎ en	@JDK=k
t:: ⏎ la	?GVJRO
t:: ⏎ le	<H<LBn
t:: ⏎ su	FIaJBJ
t:: ⏎ the	LOFOIb
t:: ⏎ {x}	yWCCB'
t:: ⏎ ¤	kT;JD3
t:? laat het	ELTUP:
t:a # abc	?HaLFI
t:a # zone	JNGOHb
t:a # ¤	.WSN>V
t:a # ⏎	<C7LIt
t:a . ⏎	6:aD:M
t:a c #	HHGL?d
t:a cheque for	7KMMFl
t:a copy of	>N?Mi<
t:a fine of	bOEJFB
t:a m .	:G^DaB
t:a month .	?EVU=Z
t:a más tardar	Y;1^/O
t:a new one	[HCU?O
t:a partir del	CESF@Z
t:a second payment	dLOOO<
t:a week ⏎	9G<IEm
t:a year .	:ECY5g
t:a ¤ #	OJ=E5^
t:aan m .	2HMMNn
t:ab am {x}	;aJLKD
t:abc # {x}	:GmKD7
t:abonnement se renouvelle	DJZXE?
t:abrechnungszeitraum {x} bis	CJ?KKf
t:academic year #	XE=IKL
t:account # #	?>@MMl
t:account : #	@GCLMg
t:account balance :	~F?KA&
t:account ending #	@a=MCX
t:account for #	iMLOK<
t:account for the	X?>LJY
t:account number :	@OLOMe
t:account on or	T<CaDW
t:account on {x}	M2HMLh
t:account statement ⏎	HJ9MGi
t:account up to	aNALDM
t:ach deposit ¤	;LOOPf
t:added to your	ZK?L>N
t:addres : #	]K9M?U
t:again on {x}	ENINBd
t:agm on {x}	:LAJYR
t:agreement is made	GL;LJj
t:agreement sign :	KN@MHb
t:agreement you sign	LI>NM]
t:agreement ⏎ this	KNAMLd
t:al mes .	?ZME@S
t:al più tardi	WC>a@D
t:al vier jaar	IKELBd
t:al {x} .	ECJX8^
t:al {x} ⏎	3HaT>K
t:alle sech monate	BL9J<j
t:am . ⏎	@M<Naa
t:am : {x}	6?3J9q
t:am {x} .	/=L;Va
t:am {x} und	[AKH;U
t:am {x} {x}	aSEJH<
t:am {x} ⏎	Z3oD21
t:am ⏎ {x}	WXFMH?
t:amount due #	=LIN@e
t:amount due :	=[FK,d
t:amount due ¤	v?JLA1
t:amount rs #	ALDNJb
t:amount to pay	oHKON0
t:amount will be	;CLOLj
t:amount ¤ #	YIVD=I
t:amount ⏎ #	b:DKIC
t:amount ⏎ {x}	6HLNKn
t:an end on	7JZJFN
t:and come to	NOiNN8
t:and ends on	HMaNLC
t:and fit bathroom	fNOON;
t:and no later	jMW>>/
t:and open again	KOKODa
t:and send it	<NFMh>
t:and should be	RK8J8d
t:and the first	Ua@ML@
t:and the last	aYUME4
t:and will be	0Y3MGq
t:and {x} .	>A:DLg
t:and {x} ⏎	=I>L9n
t:and ¤ #	aaNJ=:
t:annual general meet	>JCLaN
t:annual meet :	FLJM9h
t:ante del {x}	N<i:Q;
t:appointment is on	KMEEi8
t:approv ¤ #	5IEMKk
t:apt # ⏎	DM?NHi
t:are # days	gLENF?
t:are clos from	NNCNMa
t:are due on	VIHN]6
t:are requir to	WKdE@;
t:are to be	;M>HWd
t:are up on	OMnNG0
t:are ¤ #	[HEH=O
t:arrive à échéance	<G]?;R
t:art . #	0SJYXI
t:as follow :	nFJNI5
t:as you asked	_==ICV
t:ask for a	GK?FaI
t:ask for the	aHGK>G
t:ask us to	ANHLaB
t:ask you to	UO_L88
t:asked for by	ENIL@a
t:at # #	0IX^AM
t:at # %	bGQKDF
t:at # .	9G2=>u
t:at # :	UH_@Q9
t:at # am	aIPK0M
t:at # on	3H:M:s
t:at midnight on	7K^JJH
t:at no charge	?KDJZX
t:at noon on	]IWK9E
t:at the agm	=NINJi
t:at the corn	ANJOGd
t:at the desk	JENS2_
t:at the latest	fIBK7E
t:at ¤ #	gA5VBB
t:au lieu de	:dBGII
t:au plus tard	T<HTLO
t:au {x} .	@VWJ^>
t:au {x} ⏎	;^HJDN
t:auf # ¤	fGBUM5
t:auf ihr konto	9A@KEj
t:auf unserem konto	sC?GJ-
t:aura lieu le	@d@HW>
t:ausgestellt am :	GM?N?i
t:automatically . ⏎	aGJNKD
t:aux adult handicapé	C<bA:D
t:avant le {x}	BB[I6X
t:b # #	YI@LIR
t:b # ⏎	DM<NIk
t:b a #	GI@LHg
t:baby is due	8JAMMb
t:back . ⏎	IMCMCa
t:back on your	JF@M<_
t:back on {x}	@LFNCf
t:back to the	;KSKRU
t:back to you	1L@L@r
t:back to your	;JBNEg
t:balance # ⏎	DG0KGq
t:balance : ¤	[@VI:H
t:balance ¤ #	D2KFQc
t:bank account by	;FIL?i
t:bank on or	d8AKGP
t:bank will be	c<:Ib4
t:basta una telefonata	D:YXA@
t:bathroom ¤ #	fNOON;
t:be able to	TLaE9H
t:be back on	EMEO?g
t:be charg to	HdSG@>
t:be clos for	?L7NFl
t:be collect on	<e@MKC
t:be credit to	^EAL?N
t:be debit on	W.8LJ_
t:be done by	LM3IYT
t:be finish by	;M.M<r
t:be hand in	PM@Fe4
t:be in by	OK8G?a
t:be in our	iL=A<E
t:be in the	aJ@H2Q
t:be in your	8APH4h
t:be lodg by	AKEMg9
t:be out of	7IPK>a
t:be paid in	oJEMJ1
t:be paid no	fOLLK?
t:be paid on	gE-IGG
t:be post to	;KaK5Z
t:be receiv by	eNCER7
t:be shut to	ENAOGf
t:be taken on	Y^DNG=
t:be used until	HNkLD3
t:be with the	4K?DaV
t:be with us	VI6b3E
t:be with you	0J7IKt
t:bedrag van ¤	Y4KMMO
t:before it ends	COb@GH
t:before we close	OL?^T<
t:before {x} .	-ENJFm
t:before {x} whether	EMdKM?
t:begin on :	?J1LgC
t:begin on {x}	LN[IX@
t:begin {x} ⏎	LMjM?:
t:bei lieferung am	fGGON=
t:bei zahlung bis	gMLML8
t:beitrag von #	W9?VIS
t:bescheid über einkommensteuer	HMFOLa
t:beste ouder ⏎	CFAIl4
t:betalen ¤ #	cKJII@
t:betrag bis spätesten	[HFL?L
t:betrag statu ⏎	aGLLMB
t:betrag von #	_NIJJ@
t:betrag von ihrem	>_OOOE
t:between # and	CLDODg
t:between {x} and	;FNLIc
t:bill date :	PI9KAa
t:bill date {x}	tL=M@6
t:bill no .	/LDMLw
t:bill period :	CL:MLn
t:bill period from	MOCONa
t:bill period {x}	[>aJH=
t:bill ¤ #	N?HL]L
t:bill ⏎ bill	FNHOOa
t:birth : {x}	LOBOHe
t:bis zum {x}	?G;FaO
t:bis {x} .	8G[I<T
t:bis {x} ⏎	.aSM@Y
t:bitte bis zum	VF7XU<
t:bitte überweisen sie	o@EI;8
t:bloccato fino al	?Q7GEk
t:bolletta n .	BLANKh
t:bond matur on	<JXGWL
t:book . ⏎	[KKL9H
t:book by midnight	GMBNDg
t:book for {x}	]KFO]<
t:born : {x}	HMGNBf
t:born {x} ⏎	@F6I[T
t:bought {x} ⏎	?IhI?=
t:bring it on	;JELaS
t:buchen den betrag	>_OOOE
t:buchen ihn ab	:bJLKC
t:buchen wir am	]SDIL7
t:busines check ¤	CLMOOa
t:by # am	6HQHeA
t:by # pm	WH4D^>
t:by bank transfer	?KHLGd
t:by card on	IM>NOd
t:by card ⏎	>JeNN<
t:by close of	[J6HFP
t:by direct debit	+a?I=Z
t:by you on	nJEME3
t:by {x} .	"FT>Or
t:by {x} ;	OKEM5c
t:by {x} and	UH:JGX
t:by {x} your	FK9@Ll
t:by {x} {x}	_K>LDG
t:by {x} ¤	bKLMKA
t:by {x} ⏎	5>QAHi
t:by ¤ #	BHHOId
t:c # #	XJ8LDO
t:c # ⏎	GKFMHf
t:c ⏎ your	IELNe7
t:cad account :	DHKMNa
t:caduff geb .	JI>KHd
t:call us by	8MFWZ;
t:came in on	7LGMIk
t:camp cost ¤	bOPPP?
t:can be seen	DMFLAb
t:can be used	1F]F5Y
t:can't make it	YOA<[9
t:cancele ante del	FMAaGD
t:card automatically .	aGJNKD
t:card on file	XbDHG3
t:card on {x}	;WNU;W
t:card will be	aa:LK9
t:card ¤ #	N=UIAT
t:card ⏎ your	>JeNN<
t:cargará en su	aAGGGP
t:carol by candlelight	CLAF<g
t:cash or card	OJ=K=]
t:ce lo dica	BI4TaE
t:certificate for your	IMcNK>
t:certify that the	>KXMHX
t:chang our term	EL?MKc
t:charg to your	4YUHAP
t:charg ¤ #	Ic>aA4
t:charge . ⏎	@K7LGl
t:charge card automatically	aGJNKD
t:charge for the	dG=J^6
t:charge of #	XI=FFW
t:charge ⏎ half	DLMNNa
t:charge ⏎ pay	jOPPO7
t:check out room	AIBM>g
t:check will be	9KCGDj
t:check ¤ #	@KKOOb
t:cheque no .	ANINMd
t:chf # each	bNNON>
t:chf # ⏎	Z]O:7B
t:chèque n #	>MOPOc
t:cierra por obra	MMBNLa
t:cimitero chiude alle	EK<L?j
t:client # #	aL@NMK
t:cliente # #	INEOOa
t:clos : #	ANIODi
t:clos from {x}	DN=NBo
t:clos on {x}	>NGM_S
t:close of busines	TERF@N
t:cod . cliente	JNEONa
t:collect ¤ #	P]>KJ@
t:come off the	4HjH@B
t:come off your	a[7F?E
t:come out of	Sa<NIB
t:come out on	]>GMBJ
t:come to a	<JXK@P
t:come to an	?IOKEX
t:come to its	7HaF7J
t:comme suit :	EBCNIc
t:commenc on {x}	DLmNL2
t:como muy tarde	P9Pa6D
t:consegna cialde :	KIDMEe
t:contract eindigt op	MLa[C8
t:contract ends on	MMO?MU
t:contract price ¤	fFAHN?
t:contrato vence el	MN]LO?
t:contratto scade il	OOaLMD
t:cost ¤ #	Q>GZ8T
t:council tax #	nHBNO8
t:council tax ⏎	dIJON?
t:cover : from	KM2OOp
t:cover start :	LM:NKh
t:credit to your	?FJNHg
t:crouch {x} mrs	KKANLe
t:cs # date	BMFNKf
t:cs # ⏎	BMFNCi
t:cuenta de la	]]EJA8
t:cuota # ¤	BDHJLa
t:current month :	@GCLMf
t:customer name :	NO?ONb
t:customer no .	]N@OKK
t:d . pringle	KM@NNc
t:d o b	FL3LHp
t:da pagare entro	r@ILC1
t:dal {x} al	:CW@+^
t:das geld nicht	YDW=KL
t:date : {x}	>C[E<X
t:date amount ⏎	jgDLB&
t:date description charg	AFNMNb
t:date detail out	FLKNLa
t:date due :	oMKNC1
t:date expiry date	UF?IDP
t:date fees due	Q?GIIS
t:date flat garage	bJLOK?
t:date for payment	jJGMH8
t:date for the	RLALa?
t:date limite de	[D9aH@
t:date next payment	UF?IDP
t:date of birth	HMAMHk
t:date of commencement	CM8MIn
t:date of expiry	7GrHF2
t:date of inspection	MOEONa
t:date of issue	]D9FAX
t:date of maturity	6L]LHK
t:date of registration	>L3MLr
t:date of service	ENAOLh
t:date of this	4JdABK
t:date patient description	DNMNNa
t:date ref detail	DIINKd
t:date s :	8H[JCL
t:date without fine	aNIMGB
t:date {x} {x}	ZH?LHP
t:date {x} ⏎	P6KCOU
t:dated as of	INBMLe
t:dated due amount	1MNONo
t:dated {x} .	SM<LCc
t:datum vystavení :	hJDHC;
t:datum {x} ⏎	9H^J@M
t:day . ⏎	XK?LPM
t:day for payment	FFALAa
t:day new day	BGIL8n
t:day with us	8JXG7Z
t:day work :	HL4KEo
t:day {x} ⏎	8ILK4a
t:days . ⏎	VJcKS4
t:days of grace	cJHHH5
t:de # %	XK8KJY
t:de # mois	CC]>EL
t:de # ¤	PR>O)U
t:de emisión :	GMKNHa
t:de facturación :	DN=MIj
t:de la comunidad	aZDG=C
t:de la ley	DG:E@m
t:de nacht van	KKFMAd
t:de pago :	J[@I>T
t:de paiement :	aZFJK;
t:de votre part	OFL^Y4
t:de ¤ #	hOQ:3<
t:dear customer your	:I[NJL
t:dear member ⏎	>KZNKY
t:dear tenant ⏎	wMLNB+
t:deduct from your	VlFNI2
t:del # al	2E&Ba]
t:del {x} .	3<U@K]
t:del {x} al	XB^?+H
t:del {x} ⏎	YAJI<K
t:den betrag von	HeHLK:
t:deposit of ¤	bDDKFF
t:deposit ¤ #	kDFL@:
t:der betrag wird	2]IMJM
t:der vertrag läuft	MObIL>
t:derrama # #	Yd8MD1
t:derrama para el	hCJFG8
t:des tilleul ⏎	HKSLc>
t:desde el {x}	S8V=4V
t:detail bill period	MOCONa
t:detail debit credit	DIINKd
t:detail out in	FLKNLa
t:di # euro	VA@K7X
t:di # mesi	BDR9<a
t:di # ¤	WcAIF7
t:di ¤ #	SU6B@a
t:die # ¤	VbBF??
t:die zeit vom	MO@ONa
t:die zweite halbzeit	HLFJa@
t:die übrigen termine	HLFJa@
t:direct debit .	BV?J?_
t:direct debit :	>LMMI_
t:direct debit of	<SIMM_
t:direct debit on	8YKKAW
t:dividend of #	?OMOJd
t:do not want	LNK_<L
t:dob {x} ⏎	=DOI9g
t:doc no .	ENHOLa
t:doit nous parvenir	FJ?]<R
t:domain renewal invoice	hLOMN9
t:don't charge card	aGJNKD
t:dossier # #	HLENFa
t:down . ⏎	<MMOMh
t:dr f .	ALKOGf
t:draw is on	<JBNaQ
t:du # au	ELDOKc
t:du contrat :	>GIaHR
t:du {x} .	AYAH4^
t:du {x} au	@TOH8Z
t:du {x} ⏎	NBk>09
t:due # ⏎	@KEK:d
t:due : #	QIDM]3
t:due : ¤	6[>L5j
t:due amount ⏎	Q:DHHU
t:due date :	^;+Dc9
t:due date amount	~ELMJ"
t:due date flat	bJLOK?
t:due date of	4LDJ?p
t:due date {x}	"97FU~
t:due for renewal	>FUDBR
t:due in your	3FHN<o
t:due on :	fKAN@@
t:due on the	iKLON9
t:due on {x}	^KIN_<
t:due to be	>M6M9m
t:due to you	/D?K:w
t:due {x} .	2C?NFp
t:due {x} :	iOPPO7
t:due {x} paid	=NOOOc
t:due {x} {x}	@JKNKb
t:due {x} ⏎	[E4KFY
t:due ¤ #	]PBJ=H
t:duración . el	C6[HBN
t:dépense séc .	JHFNMa
t:e # #	bK?MJB
t:each . ⏎	fNHMI:
t:each on these	eGJOL=
t:each payable by	bNNON>
t:effective date :	7IJJDd
t:effective {x} ⏎	FGf@?<
t:ein . ⏎	AFUL9a
t:ein weiter jahr	U=>WCV
t:einer frist von	=J^TE>
t:el contrato de	EIaIJD
t:el recibo de	HJBEAa
t:el {x} .	MOAEaJ
t:el {x} y	I]X:BH
t:el {x} ⏎	X@TC9Q
t:electric meter detail	MOCONa
t:emessa il scaduta	=LLONf
t:en la app	_F6Y9N
t:en la cuenta	UaA>7K
t:en la junta	=H@JXZ
t:en met {x}	=;<_=f
t:en recepción o	OE?ZAS
t:en service le	=L[NDV
t:en su cuenta	ROI<7T
t:en tres pago	YRMOM=
t:en troi fois	Y:JKKM
t:end date :	>JSHJQ
t:end of the	WHA_:O
t:end on {x}	8LeRA<
t:ending # on	ZT4LGE
t:ending # ⏎	>a^NC=
t:ends on {x}	]A?QDL
t:ends {x} ⏎	e=HLJJ
t:entro il {x}	^94E1a
t:er bijna op	CAdLG>
t:er ist fällig	g9GLG>
t:er pago #	KZNOO<
t:erteilt . bitte	fCHJB=
t:es el {x}	XG@Ia<
t:est valable jusqu'au	KMeKH;
t:estimat tax ⏎	mMPOM5
t:eur # by	kKDMDB
t:eur # ⏎	cHBIAG
t:eur ⏎ due	nLNOC7
t:euro . ⏎	FGS;VR
t:exigible le montant	dKMMM=
t:expir soon .	NOI@]L
t:expiration date :	FJeLJ>
t:expiry date :	DIcJH@
t:expiry date next	UF?IDP
t:f # #	9HZFIV
t:facture vers le	EHHKAe
t:facture ⏎ échéance	fG:NM>
t:factuur # #	YA>KJO
t:faktura ⏎ datum	'IEHDy
t:fall due on	qG:K=4
t:fall to be	fN[MI3
t:fattura # del	QE8MKa
t:fatura tarihi :	dB7F=B
t:fecha de cargo	XRAK?I
t:fecha de emisión	DKHMGe
t:fecha de nacimiento	GLGLBg
t:fecha límite de	hHKLL7
t:fee for the	IaBMMH
t:fee of #	bLDKIB
t:fee ¤ #	<JPFAc
t:fees due amount	Q?GIIS
t:fees ¤ #	kKILJ6
t:fermé du {x}	MNAONc
t:festgesetzt # ¤	jEKMH4
t:fill in the	EOIMc>
t:final balance ¤	P@JMJX
t:final date for	aIBKa8
t:fine if paid	aNMON?
t:fine of rs	eMFNC=
t:fino a {x}	VFJW@M
t:fino al {x}	DaIN=U
t:first aid certificate	EK_K>F
t:first day of	TJUL@P
t:first installment ¤	fOPPO;
t:first of each	^?ENOQ
t:first payment :	iGOON9
t:first payment on	dIOPN=
t:first ¤ #	ZX?MIC
t:fit bathroom ¤	fNOON;
t:flat garage total	bJLOK?
t:follow : ⏎	oELNJ3
t:for # #	hK_MI5
t:for # days	-IPLCf
t:for # month	/<dP>Q
t:for # on	AMENbC
t:for # year	5K>KCm
t:for # ⏎	>K7KEl
t:for a fixed	KMjBF8
t:for a new	8L^E7X
t:for a year	>L[_B7
t:for another year	;H.e8f
t:for good on	cGJJ<D
t:for jury service	JN>MXO
t:for one year	9LgLI>
t:for payment :	dEDMAD
t:for renewal on	?GXCBO
t:for the first	MJ6IXR
t:for the new	>HAL]U
t:for the next	<a@]>P
t:for the period	;JGIBc
t:for the price	>K2LCr
t:for the quarter	ZJ@JHN
t:for the spring	SIHMf6
t:for the winter	BM@MHa
t:for the year	^BBD6V
t:for three year	8HfFCI
t:for twelve month	LMaKHG
t:for two year	=IpJA1
t:for you ?	DL?j:B
t:for you on	5J<M]V
t:for you to	YK5L[K
t:for you until	bMaJY*
t:for your book	XJLLh;
t:for {x} and	bH@LP@
t:for {x} to	1H5M[^
t:for ¤ #	02"bIr
t:fr # #	DLDLId
t:fr . #	MU5C8d
t:frau ursina caduff	JI>KHd
t:free cancellation until	BG93]O
t:fri {x} mon	FGIM8i
t:friday {x} .	8JCMCk
t:friday {x} monday	<JDLCk
t:friday {x} ⏎	gMFMMJ
t:friend of the	9?XKDQ
t:from # :	:AdG8O
t:from # am	<J@MHh
t:from # pm	BJ<MP_
t:from # to	>I:KhA
t:from you by	_COYY/
t:from you on	[D@IIJ
t:from your account	WT>IIH
t:from your bank	Fe>QEA
t:from your card	c<5GGO
t:from {x} #	IMpM;0
t:from {x} .	fCA?AM
t:from {x} and	CK[J>Q
t:from {x} so	]MVME@
t:from {x} to	LCaEGH
t:from {x} until	9HOEXQ
t:from {x} ⏎	_@^B,=
t:from ¤ #	#PLD6u
t:fällig am :	14dG1Q
t:fällig am {x}	a7ELHO
t:fällig werden :	Na9D34
t:für das jahr	h=EIK=
t:g # #	@I_LHF
t:gaat in op	DW6BCa
t:garage total ⏎	bJLOK?
t:geb . {x}	GJ:J>l
t:geld nicht bis	aMFBMD
t:gesamtbetrag # ¤	ADGMLa
t:get it to	]MBDR?
t:get one free	IN9MAf
t:gewesene folgebeitrag ist	AKLOGb
t:go out on	KD3M?c
t:goed om te	GJA@Bg
t:goes back to	>KFNEf
t:goes off on	4j8LFC
t:goes out on	c70LJJ
t:good up to	<A[JEO
t:grant to you	EObLMB
t:guarantee on your	DKhNK9
t:guten tag frau	EK=HBi
t:guthaben von #	7IGJLk
t:gültig bis :	FLcMLC
t:gültig vom {x}	LLfLK<
t:h # ⏎	AL@CQ[
t:h . ⏎	?LVIb<
t:ha durata di	KMaHKD
t:haben wir am	FFCJGf
t:halbzeit . die	HLFJa@
t:half of the	ZH>G1U
t:half yearly charge	BCGNNf
t:half yearly in	DLMNNa
t:has been extend	FLdHG?
t:has been receiv	bKCa5=
t:has been renew	HLCIJa
t:has not been	kMCME4
t:has to be	mEAWb"
t:hasta el {x}	X7WJ^8
t:hasta las #	:HhI<A
t:hausratversicherung ⏎ beginn	FK^H8M
t:have it by	GK4XP[
t:have not receiv	?ONNIc
t:have the money	KNAE;_
t:have the ¤	mMKID5
t:have to be	RMaYR1
t:have to pay	TN9HAW
t:have your check	jNHL?5
t:have ¤ #	OKGA@W
t:hear from you	-CL_[M
t:hemo recibido su	BKELKe
t:het bedrag van	[6MMML
t:hire charge ¤	~GKLF"
t:hire ¤ #	XF:MCW
t:ho # #	GNcMK?
t:hold it until	SH6KPZ
t:hold the date	hMLON8
t:höhe von #	S@FKFV
t:i e .	RaYHC:
t:id : #	EMEOKc
t:id : de	AHAN@d
t:if it is	fMZLC4
t:if it isn't	EKbB]<
t:if we don't	@IWMa>
t:if we have	bLFI=G
t:if we haven't	XLaB?<
t:if you book	7LDG9m
t:if you can't	>OC>l9
t:if you do	EJ<aGQ
t:if you don't	@MOi4A
t:if you have	9M[?QV
t:if you haven't	=K=aKR
t:if you order	@M9F;o
t:if you sign	GOKJ>d
t:if you want	?Lab;;
t:if you'd like	WGBSY=
t:if you'd rather	YNH]?@
t:if ¤ #	[B9@=U
t:ihn ab am	:bJLKC
t:ihrem konto ab	>_OOOE
t:ihrem konto ein	:h@GI;
t:il certificato medico	GIOH>[
t:il cimitero chiude	EK<L?j
t:il contratto scade	OOaLMD
t:il contratto è	LKe>G@
t:il importo ⏎	:LMONh
t:il scaduta il	=LLONf
t:il {x} .	/T/;fR
t:il {x} e	?CHJDf
t:il {x} ⏎	FTL<0a
t:importo ⏎ #	X:AG=M
t:in # payment	hDNOO9
t:in . ⏎	eMINB?
t:in a #	INEOEf
t:in advance charge	DLMNNa
t:in by {x}	MI8J2f
t:in de app	EK?b:K
t:in die zweite	HLFJa@
t:in force since	LNAOMa
t:in force until	ELQI@U
t:in full by	gL>JC@
t:in full on	NDAJEa
t:in höhe von	[><ICQ
t:in one go	iD>L@<
t:in our account	jNLKG8
t:in our hand	UMGa<H
t:in the book	ULBMb>
t:in the draw	CNJOLa
t:in the hall	HMEN;i
t:in the office	KL@UTP
t:in the post	7KDLEl
t:in the week	;IFM>q
t:in three instalment	AKOOPa
t:in tre parti	T?DNET
t:in twee delen	M=MNMX
t:in two part	QC?MJW
t:in writ by	=K2]OW
t:in your account	%D@IVo
t:in your area	KLGM?c
t:in your bank	)<<J4~
t:in your name	BMgMa8
t:in your road	BM;N[X
t:in your street	IOCOIb
t:in ¤ #	GDcMLA
t:in één keer	aDGMDH
t:inkomstenbelast # teruggaaf	2HMMNn
t:inscription . #	>MOPOc
t:inspection due :	@GoL-?
t:installment of ¤	cHDNOE
t:installment ¤ #	h=HNLE
t:instalment # ¤	Y_OOO5
t:instalment : {x}	lLOPO4
t:instalment are due	iIKNF>
t:instalment due date	dIMOO?
t:instalment of chf	bNNON>
t:instalment of ¤	E5HMMe
t:instalment will be	/WCMEf
t:instalment ¤ #	?aLMMU
t:instalment ⏎ #	mDFIJ6
t:into your account	2DDLaa
t:inv no :	CMELGi
t:invoice # #	:LFMGj
t:invoice # due	7MMNEk
t:invoice # of	FMNOOa
t:invoice # ⏎	TE@I;R
t:invoice no .	7LGMMv
t:invoice no :	4LJNHs
t:invoice number #	oMIMM2
t:invoice ⏎ date	?MJNKg
t:invoice ⏎ due	~JGM<"
t:ip # server	CHLNNa
t:is book for	NA.ISa
t:is due by	BaRHa+
t:is due for	8G^H<J
t:is due on	X;2KaJ
t:is due to	2JfI>Q
t:is enclos .	aK;OGV
t:is fixed for	EM<N_J
t:is for one	;LcMKA
t:is free for	9M9M5o
t:is geldig tot	KHaHCH
t:is good for	BNmLE2
t:is good until	@MaMGD
t:is held until	TI3LJX
t:is in force	BLVI@P
t:is in place	@NYMHN
t:is made on	YL<MKX
t:is not a	<J;I9l
t:is now due	cMJOK@
t:is on its	=HCL;k
t:is on thursday	DM[Da;
t:is on {x}	AH?IBe
t:is over on	H5ZJBP
t:is paid by	jL?ML>
t:is paid in	hMINK8
t:is ready .	6aFNc>
t:is to be	}D0I3.
t:is up on	%>mF6D
t:is your to	WM[IC>
t:is your until	=NjLG7
t:is ¤ #	gE*A)K
t:issu {x} ⏎	iDPG9@
t:issue date :	BMDNKg
t:issue date expiry	UF?IDP
t:issue date {x}	bJTMCA
t:issue {x} ⏎	OGaJDF
t:ist am {x}	2JZCJ]
t:ist bei uns	ELIIEa
t:ist bis zum	INGEbD
t:ist fällig am	m8AKC6
t:it . ⏎	DH8I:i
t:it back by	IM@FVV
t:it can be	9LhJ6I
t:it ends on	GImPD3
t:it has to	TNLH5X
t:it in the	aM@GO:
t:it in your	.LCK>s
t:it must be	KN8KaS
t:it no later	_K9:[5
t:it off by	N;EHYU
t:it on {x}	9KaK:a
t:it out by	UL?G:Z
t:it reach us	nNGF89
t:it runs out	DMeMM?
t:it stop on	7M]KLL
t:it to me	lOEL8=
t:it to the	FL8LLd
t:it to us	FN?Bg3
t:it up by	lM8J8B
t:it was due	6NHNFj
t:it will be	3ARI;[
t:its end on	FMpML6
t:its mot runs	NNbOM>
t:jaar tot en	MK[D?O
t:je # ¤	_XGMK=
t:jeweil # ¤	T[FMH>
t:jeweil per lastschrift	AbIMK@
t:john smith ⏎	@NEOKe
t:jury service on	LO@ODg
t:k # ⏎	;KBN@j
t:kan tot en	FL0Za4
t:keer ¤ #	bXFKI8
t:kindly let us	aLAHO9
t:kl # ⏎	@KYJEM
t:konto ab :	>_OOOE
t:kristof vanmechelen ⏎	FLKMLa
t:ksh # ⏎	ZE5D7X
t:kundennummer # #	AHGIGa
t:kyle renshaw born	LJBMJa
t:können sie bis	;NQ6c7
t:l # #	INCNMc
t:la cuenta de	]]EJA8
t:la junta del	BMFMBe
t:la ley #	EF9EEl
t:la prova di	>ZdKH;
t:la période du	GHKNJc
t:laat het ons	GLWUJ<
t:las # :	<IaEKO
t:last date for	XIWKc-
t:last date without	bMIMEA
t:last day :	2IPD;[
t:last day for	a:I?KJ
t:last day of	'G^@1S
t:last day to	EB2[m4
t:last day with	=MNJ;b
t:last day work	HL4KEo
t:last service :	@LXK=R
t:last time on	YK]KD@
t:lastschrift {x} {x}	BaJMLA
t:later than #	NL@aCF
t:later than {x}	=JCMOe
t:le montant ⏎	dKMMM=
t:le {x} et	YV?HRD
t:le {x} ⏎	M4IX@[
t:lease : {x}	HE<LDi
t:lease ends on	NNhNN:
t:lease expir on	MObI]5
t:lease is up	>LPMIV
t:leav us on	8F@GDl
t:leav your account	jX?IJ(
t:leav your bank	bRCF[3
t:left on your	Q]RNH<
t:leistung zeitraum netto	BH^E@H
t:let me have	JOHKb6
t:let me know	AOA?gL
t:let us have	kH7?R(
t:let us know	7JOaHI
t:letter of {x}	YJ>MKP
t:lieu de #	:dBGII
t:liever niet ?	<HXaA6
t:limite de paiement	aFFHLE
t:line . ⏎	IMIOMa
t:lodg with the	LG@KQW
t:look at your	?J>M;o
t:look for it	NHEL;_
t:look forward to	ONIIaB
t:look out for	K?:I2e
t:loopt af op	I3cIDH
t:loopt t m	FFS9=W
t:lr # kxd	=L]L=P
t:läuft bis zum	LNbDJA
t:m # ⏎	VIBM@]
t:m . on	SHdK7@
t:m . ⏎	BNBLe=
t:maak het bedrag	hGFIB6
t:me have it	GOILd7
t:me know by	AOA?gL
t:member # #	JL@LId
t:member since {x}	JMbKI?
t:membership has been	=JQFKX
t:membership runs until	OOaIOD
t:merci de nous	aK<XS9
t:mese . ⏎	JF;IAf
t:mesi . ⏎	F@8GUa
t:met {x} .	E>AYCc
t:meter # #	INGOLc
t:meter detail bill	MOCONa
t:midnight on {x}	TG@MC_
t:mijnheer kristof vanmechelen	FLKMLa
t:minimum payment ¤	F=JIE_
t:mit einer frist	=J^TE>
t:mois . ⏎	EG3^7c
t:mois de décembre	DIAM@g
t:monat . wir	=HEHaa
t:money in by	aOKMEA
t:monsieur ⏎ votre	IIdKG?
t:montant : #	B:FKMf
t:month . ⏎	IC/C<n
t:month commenc {x}	BLjNM5
t:month ¤ #	kDBLI>
t:monthly service fee	?JFMNe
t:more due on	hKLON:
t:mot runs out	KMjOL6
t:mr b .	>JAMGi
t:mr t .	JJKMDa
t:mrs a .	MM>NLe
t:mrs d .	^H@NNL
t:mump röteln #	DLEMDg
t:muss bis zum	UN@aEA
t:must be in	rN@FA0
t:must be lodg	FMYJ]8
t:must be paid	cK>KAG
t:must be receiv	]K>CWC
t:must be with	GG4VBa
t:must have left	8MjB4H
t:must pay the	COIMIa
t:must reach the	:CFaUH
t:must reach us	MG;ATY
t:must tell us	FN;WXC
t:muy tarde el	I;R]6G
t:más tardar el	a<8V9G
t:n # #	8J=JGl
t:n # ⏎	bAYF;B
t:n . #	Q=@KAd
t:n . osei	XE=IKL
t:need it by	kNAH9@
t:need to be	CLgDY-
t:need to know	EL]]>@
t:need to pay	PK=HDY
t:net # days	fKGLI:
t:net # ⏎	nF:J<8
t:net pay #	1IIMIp
t:netto ⏎ #	BH^E@H
t:new balance ¤	qMOKJ1
t:new day ⏎	EJJM9l
t:new york ny	fENOL<
t:next bill date	YFdJH7
t:next check up	:E=KaL
t:next inspection due	:EiDA5
t:next meter read	CIIN=f
t:next payment due	WE>IBO
t:next scan is	3FFLV[
t:next schedul read	<@@GCl
t:next statement will	IGJOJa
t:next ¤ #	ZP@IIM
t:nicht bis zum	PL<aGA
t:nicht tun .	?b<X@C
t:night from ¤	EKJNHb
t:no # #	;LFMEk
t:no . #	JDiC<K
t:no . :	;NFMKk
t:no : #	5K=KAz
t:no : cs	GNJNIb
t:no cs #	BNINNc
t:no earlier than	:LaA6Z
t:no longer be	@MRMGR
t:noch bis zum	BGa@4U
t:non oltre il	XDJX?K
t:normally ¤ #	ENENKa
t:not a bill	FK>LDd
t:not for you	GL<o4<
t:not later than	QFQ8WK
t:not paid by	VM@LJP
t:not receiv it	?ONNIc
t:noth to pay	3JDMAq
t:notice . ⏎	Qa;I8P
t:notice date :	JMHIKa
t:nous au plus	6K3gPH
t:nous avant le	<K5aT;
t:nous faire parvenir	aKMJHB
t:now ¤ #	OCZIb9
t:nr . #	,;_H9a
t:number # #	eIUJG;
t:number # ⏎	[GTK:L
t:number . ⏎	;NDNLj
t:number ending #	BLLOHa
t:nur # ¤	AI5H?j
t:nur noch bis	<Ja>6S
t:o # #	YL8LBU
t:o . box	FM>MJe
t:o b .	FL3LHp
t:of # %	RJQJ:R
t:of # :	[I8MBP
t:of # is	UL;MIT
t:of # minut	7I<MDn
t:of # on	8b:NLP
t:of # was	GCJONa
t:of # will	SF9ND]
t:of # ¤	U<ENNP
t:of # ⏎	u?GD0:
t:of birth :	JMBNIj
t:of chf #	bNNON>
t:of each month	:a>LHU
t:of eur #	eNLMFA
t:of expiry :	LNaNM@
t:of expiry date	GKhLA7
t:of inspection :	MOEONa
t:of issue {x}	OFdIAF
t:of r #	X[@KAH
t:of rs #	PDLK?W
t:of rs .	UV=I_?
t:of the month	aCEEBK
t:of the season	<NCTBa
t:of your account	W]DMK9
t:of {x} .	IH8JLc
t:of {x} and	VL<NJV
t:of {x} to	[LaON:
t:of ¤ #	SSJH?T
t:off if paid	<KKLKe
t:off on {x}	DGAL>j
t:off when you	JNBOOa
t:off your card	KX5E?Y
t:offic are clos	CNFNJe
t:office by friday	^OJ@8]
t:ohne abzug bis	eMJJG>
t:om te weten	GJF?Be
t:on : {x}	EIAH&k
t:on account for	iMLOK<
t:on file :	>FFMLb
t:on its way	4aBL;c
t:on or about	?JAL@m
t:on or after	0FFGAv
t:on or before	^@MaI?
t:on or just	QQ>IER
t:on the #	K^@IRM
t:on the back	^DAK=J
t:on the day	SGAL@W
t:on the first	o:=JA9
t:on the last	4BOKHe
t:on the register	9MaMXN
t:on these date	eGJOL=
t:on your account	>;hJ?I
t:on your bill	S]EOM>
t:on your card	35_H;c
t:on {x} .	F8UPPR
t:on {x} :	CFUL?]
t:on {x} ;	J=1AU^
t:on {x} and	TVQK.P
t:on {x} at	>EWHOW
t:on {x} for	NK4a:V
t:on {x} or	AKFJLb
t:on {x} so	aI[J3B
t:on {x} the	?GGOLd
t:on {x} to	CCnNE6
t:on {x} with	6IaLBI
t:on {x} {x}	QA<LAa
t:on {x} ⏎	D]Y9UB
t:on ⏎ #	,DOMFi
t:one line .	IMIOMa
t:op {x} .	]8*5iH
t:op {x} en	LYLYU>
t:open balance #	<KKMGf
t:opzeggen kan tot	LM9d:I
t:or before {x}	RD4>7a
t:or just after	QQ>IER
t:ore # del	;IeFEC
t:other ¤ #	jAJNG=
t:our account by	rLFHD/
t:our hand by	PMI]=L
t:our record show	YMYKa9
t:our ref :	BLGNKb
t:our ¤ #	T?=MMV
t:out . ⏎	BK>LRc
t:out in balance	FLKNLa
t:out of date	GLnNI2
t:out of the	4HMDk9
t:out of your	V];IIE
t:out paid in	DHNOOa
t:owe you ¤	6LGMJk
t:owe ⏎ service	@LXLFM
t:owing ¤ #	mGMOH6
t:p m .	SI@KaH
t:p o .	FM>MJe
t:p s .	EIFMCa
t:page # of	RC%H<d
t:pago # ¤	KZNOO<
t:pago de ¤	c9KNLH
t:paid . ⏎	bM;LBB
t:paid by card	;?IJEj
t:paid by the	0NFNIp
t:paid for by	LNFM?]
t:paid in balance	DHNOOa
t:paid in full	LKcJFA
t:paid into your	<IINNg
t:paid no later	fOLLK?
t:paid on or	cNIIKC
t:paid out paid	DHNOOa
t:paid to you	7K8KDq
t:paid up to	>NlLH5
t:paid with thank	CNLOKa
t:paid ¤ #	'C:J<~
t:paid ⏎ balance	uNPPO,
t:par mois .	?A2Y=j
t:para el ascensor	cIMII>
t:parent portal .	aGJNKD
t:part and labour	=L]HEM
t:part due date	bJLOK?
t:part eur #	dLENHH
t:part {x} ⏎	W@AGAO
t:partir du {x}	JZUI;O
t:parvenir pour le	WEHO<T
t:pass on to	>MGNEf
t:pay # ⏎	3IJNIn
t:pay : ¤	rFOOH0
t:pay as follow	qFLNJ2
t:pay at the	kOMND9
t:pay by :	hONOO:
t:pay by {x}	?JHJcN
t:pay it by	aLYNJ:
t:pay on or	fJIMNB
t:pay period {x}	:L@NMl
t:pay the first	PbOOM9
t:pay this amount	hJCMG:
t:pay within #	@I_MFY
t:pay your premium	[NgOI4
t:pay ¤ #	a9?I?P
t:payable by you	lNLNJ4
t:payable by {x}	?JdNIW
t:payable in two	dKKNJ=
t:payable to you	4L@MCp
t:payable ¤ #	X<CNBU
t:payment : {x}	>HGNDf
t:payment : ¤	kDNON8
t:payment date :	5JLNNl
t:payment due :	C@AK@a
t:payment due date	Q6DKBU
t:payment due {x}	{HLNH%
t:payment due ¤	mMPPP4
t:payment is due	LcFNG6
t:payment must reach	CHE32g
t:payment of #	aILNHA
t:payment of ¤	?WBGFa
t:payment on account	p<JMF7
t:payment on {x}	GFCMBd
t:payment to you	.GFKEt
t:payment will be	6]CMC]
t:payment ¤ #	@i:F:P
t:penalty of ¤	cMFLKC
t:penalty ¤ #	iKKMF;
t:per lastschrift {x}	BaJMK@
t:per maand .	@RPRGR
t:period from {x}	LNjNN6
t:period {x} to	U?aEHC
t:period {x} {x}	X@>MMS
t:periodo de facturación	DN=MIj
t:periodo voluntario :	aK;JFE
t:plan ¤ #	Ba=[BH
t:plazo hasta el	oG?E>1
t:please bring the	]LKMa1
t:please ignore the	9MGMBi
t:please let us	mNEQ;>
t:please pay as	qFLNJ2
t:please pay by	eIKKX8
t:please pay the	j_NNH/
t:please pay within	6KaNM_
t:please pay your	bLeOF4
t:please return the	XOKJX?
t:plot # b	@L8KEl
t:plus tard le	R<JTLQ
t:pm on {x}	<K?NCo
t:policy effective date	CM2LMq
t:policy expir on	LOaOI@
t:policy hp #	JL>LMa
t:policy no .	:KDMLe
t:policy number :	@KZKHL
t:policy period :	KKcHI@
t:policy period {x}	XMtKM*
t:policy renew on	X@DWGT
t:policy start date	INaNIA
t:policy will be	XI8EJc
t:por # ¤	=L:fAB
t:portal . we	aGJNKD
t:pos leistung zeitraum	BH^E@H
t:post to you	@KaK8W
t:pour le {x}	dCDJT=
t:pour un an	BJZO@R
t:premium of ¤	a=INNH
t:premium ¤ #	aT^HE5
t:present cover runs	LObOO>
t:previou balance ¤	5GNNKl
t:price of #	BLBLDc
t:price of one	CM@NDf
t:price ¤ #	gCaGM5
t:prima . ⏎	KK<KGg
t:prochaine facture vers	EHHKAe
t:property tax ⏎	pNJMI0
t:prossima consegna cialde	KIDMEe
t:période : du	DX@MJV
t:période du {x}	IHBNJg
t:quarterly tax ⏎	gKNNJ9
t:r # #	h>:B0I
t:r # ⏎	LMDF7[
t:r . adeyemi	4lHII7
t:r . ⏎	3M=NGt
t:r l .	CLGNLc
t:rata # euro	J<GMJa
t:rata entro il	dKIJC@
t:rata scadenza importo	Z:BF=J
t:rate # ¤	fIMOO<
t:rate of #	;KKNI_
t:rate on your	8JbNKE
t:rate ¤ #	<=7KJk
t:reach the secretary	@E?T_C
t:reach us .	gKAHE=
t:reach us no	aNGAY:
t:reach us on	AK@GCh
t:reach you by	0I3B9v
t:read date ⏎	CHDHHb
t:receipt no :	HNHOJd
t:receiv it by	?ONNIc
t:receiv your payment	?MOPPa
t:recepción o por	OE?ZAS
t:rechnung # #	.E>LEv
t:rechnung nr .	FMINMb
t:rechnung ⏎ fällig	t;3K>1
t:rechnungsbetrag # ¤	cJJNM=
t:ref detail debit	DIINKd
t:refund ¤ #	BFFG;e
t:remain balance ¤	fOOPO<
t:remain ¤ #	VH_MA3
t:remind you that	ONdKG;
t:renew automatically on	G?R>L[
t:renew for a	DOCaFH
t:renew on {x}	LI9fR3
t:renewal invoice ⏎	hLOMN9
t:rent for the	fJ=J;B
t:rent this plot	GNFNMa
t:rent ¤ #	fDHMI>
t:result will be	GJDOIe
t:return the slip	YN^BF<
t:return this slip	LL@^R6
t:return to you	:JDN;k
t:reward card statement	LJANNc
t:rs # .	]HDL>H
t:rs # is	iNHMI8
t:rs # ⏎	^C4F0P
t:rs . #	gK&EV?
t:runs from {x}	aD<GSQ
t:runs out on	JFhAK<
t:runs {x} to	[J:NM_
t:röteln # :	DLEMDg
t:s # #	=N;LKi
t:s : {x}	AKoMI1
t:s ¤ #	a8LGUF
t:s ⏎ date	HNHJBe
t:said no .	hFMLD7
t:sauf si vous	HLBaGH
t:sc # ⏎	=KQLJW
t:scadenza importo ⏎	T8BF=Q
t:scaduta il importo	6JKOMm
t:scan is on	3FFLV[
t:schedul read date	>GBHHh
t:schedule of payment	gCMLI;
t:schedule ⏎ period	KM2OOp
t:school fees ⏎	aHOOOB
t:schuldenaar mijnheer kristof	FLKMLa
t:se acaba el	aCZHC7
t:se ha renovado	aK>9a9
t:se renouvelle le	IJaHK>
t:se termine le	>:f<9G
t:second payment of	eNOPN<
t:second payment on	aFMNKC
t:see it by	MJDL=_
t:see the one	IMIOMa
t:see you on	2KAM6p
t:sehr geehrte frau	=ZPA4T
t:sehr geehrter herr	CIY>SM
t:send it back	6KaE?T
t:send us a	:N<[b7
t:sent to your	CMDN@g
t:server # #	CHLNNa
t:service charge for	gIALH>
t:service charge ⏎	DLMNNa
t:service date :	<J^E>I
t:service date s	5G^IBJ
t:service period :	KN7MJj
t:shall be credit	>FHNHg
t:shall commence on	CL;GKi
t:share is ¤	BCMNLa
t:share ¤ #	aJHNJB
t:should arrive by	PHCK;Y
t:should be in	NMHK2a
t:should be with	LM<ISW
t:shut at #	^MFM>G
t:si vous le	?I=O?b
t:sie # ¤	kR;BD;
t:sie bis zum	HL5ZaF
t:sie haben zu	h8HKF>
t:sie so aus	BIMMNa
t:sie spätesten am	HF<?ZY
t:sie uns bis	HM6Qa;
t:sign on {x}	VJ>GFW
t:sign up by	?K>D5m
t:since {x} .	II^J^8
t:since {x} ⏎	;JDK@h
t:slip with ¤	kNLN9A
t:small busines check	CLMOOa
t:so aus :	BIMMNa
t:so that it	eMEIR>
t:so ¤ #	e@EKED
t:soc . mutuelle	JHFNMa
t:son terme le	LLaLJA
t:sort it by	iNILC:
t:spend ¤ #	<ICM@j
t:st half paid	@AGMFg
t:st half ¤	Q_IMJ.
t:start : {x}	DJBCCc
t:start again on	Z>GN=N
t:start on {x}	<L_MNG
t:start {x} .	VHLJ?X
t:start {x} ⏎	AGgF?C
t:statement date :	IK?NIc
t:statement of account	EL>MHi
t:statement period {x}	HN=MNf
t:statement will be	DFENJg
t:statement ⏎ this	INAOMd
t:statu ⏎ #	aCHIGD
t:stellplatz vertrag geschlossen	JMdHB9
t:steuernummer # #	BNFONe
t:subscription renew on	9f;]I9
t:suit : ⏎	EBCNIc
t:summon to appear	CNCN>g
t:supply and fit	eNOON<
t:sur votre compte	HTA>TS
t:switch off on	?BWFJQ
t:számla kelte :	l<.@.9
t:séc . soc	JHFNMa
t:t m {x}	H>7[;^
t:take place on	1F?MDs
t:take ¤ #	@j9FIA
t:taken from your	GbCMKJ
t:taken off your	]ZHHV;
t:tard le {x}	[C:A-i
t:tax invoice ⏎	*MGMB{
t:tax year to	FN9OLj
t:tax ¤ #	AHKNKb
t:tax ⏎ #	nHMNJ3
t:tax ⏎ first	eLPOO;
t:tax ⏎ if	nNJMI2
t:tax ⏎ payment	mMPOM5
t:tb # #	DIKOOa
t:te betalen vóór	@MHIIb
t:te betalen ¤	cKJII@
t:tell the office	7KFW:e
t:tell us before	KMGHbA
t:tell us by	:I:hJ5
t:tempo fino a	]D7A>X
t:ten laatste op	N;Q^L?
t:ten work days	7N<LIk
t:term # :	@N@NHj
t:term # month	@J_IJG
t:term # {x}	AL6NHk
t:term : #	kDVI96
t:term : due	pHCL:;
t:term : ¤	wNOON)
t:term are #	jMFOL6
t:term begin :	BL4JEn
t:term begin on	DMINBd
t:term date fees	Q?GIIS
t:term date {x}	DO@MKd
t:term of this	ELDNNa
t:term term date	Q?GIIS
t:term {x} to	@M/LBt
t:teruggaaf aan m	2HMMNn
t:than {x} .	>JCMPd
t:thank for choos	kDBOM:
t:thank for the	?NNONd
t:thank for your	;MGN^S
t:thank you !	BHHM@e
t:thank you .	UK8KOS
t:thank you for	MD@IQX
t:thank you ⏎	LJJM>X
t:that is by	SJ3Db?
t:that we have	ZOEJW5
t:that ¤ #	gDEKDA
t:the # st	mG@MJ9
t:the # th	Va2H4N
t:the agreement is	ANDMLe
t:the agreement you	LI>NM]
t:the amount due	iOGON:
t:the balance of	bHGNLE
t:the bank holiday	QG>LDZ
t:the book for	?NJOi;
t:the camp cost	bOPPP?
t:the card ending	3n>HJ8
t:the card on	3Z:JKU
t:the card you	<J3LAo
t:the close of	hJOJ@:
t:the date of	[K]LF>
t:the day .	ENENFa
t:the day before	g[>J:;
t:the desk by	CJdPDK
t:the direct debit	5XEFFZ
t:the due date	FLCJ?b
t:the end of	YDSa6B
t:the first of	lT<KF6
t:the first on	=aSMGU
t:the first ¤	gZDMJ1
t:the full amount	fNKMK;
t:the gate on	>LRMD]
t:the last #	EL?KCa
t:the last day	3KcEZ@
t:the last on	]9DNHI
t:the last time	YK]KD@
t:the lease term	7J]GJM
t:the lot .	]MKM>Q
t:the money by	VMBF:W
t:the new amount	:9JNNl
t:the new rate	?aJOLN
t:the next one	M[AM@T
t:the next ¤	XaALK3
t:the night of	_I<G8N
t:the one line	IMIOMa
t:the other ¤	jAKNI;
t:the payment of	)dGNA^
t:the period :	FN=NLg
t:the price of	:G+KB{
t:the remain ¤	fKNOD=
t:the reminder dated	=NOOJd
t:the rest by	SMDL@W
t:the road is	RJ:MIe
t:the salt road	DB>K_L
t:the school office	eNIKI;
t:the season on	>MSAFV
t:the secretary by	<E>TcA
t:the term of	?LbMKC
t:the treasurer by	jNBK<9
t:the week of	5JELAt
t:the year #	jKEMK9
t:the year ending	6HXKFR
t:the year to	WL-KAi
t:the ¤ #	NC/A=e
t:then ¤ #	Y:HMJV
t:there is noth	=H=ODn
t:there will be	@KBN>k
t:these date :	eGJOL=
t:this agreement is	IMBMLb
t:this contract ends	ONmGO:
t:this is not	BKBFOa
t:this letter .	SMBIa=
t:this plot since	GNFNMa
t:this visa expir	MMcON;
t:this will be	@aYOKB
t:this year .	gC7IFF
t:this year's cover	_I3DGc
t:three installment of	gLMOO:
t:three part :	<IINLg
t:three year .	9GXGGY
t:three year and	EHaMJB
t:ticket for the	SL[J:N
t:tien hasta el	<KZ^?2
t:time . ⏎	YKTH9W
t:time up to	^MBSQ<
t:tip : de	MK@MGc
t:to # %	BI7NEp
t:to # :	:CnL8@
t:to # am	AK@NAn
t:to # clos	:NGN_N
t:to # pm	ANaK^<
t:to # ⏎	5>9FhC
t:to an end	6GWIBQ
t:to be clear	iMJNE8
t:to be given	cK>H]0
t:to be hand	MIAFcE
t:to be here	eOENF>
t:to be in	hL<EI@
t:to be lodg	UI@JVD
t:to be on	dNDMV9
t:to be paid	kG:F==
t:to be settl	tJ:L;/
t:to be with	PK7a[9
t:to do :	Ed?NJJ
t:to end on	:KVHGQ
t:to have effect	DLcLAB
t:to have it	tMIJ=.
t:to hold the	gMIOM;
t:to its end	IMtOM,
t:to keep the	VLUK?S
t:to keep your	cBPZ6E
t:to make your	?KCMEh
t:to pay .	fHGM>B
t:to pay :	uB@NC/
t:to pay by	CLIIFa
t:to pay it	U;DMBZ
t:to pay the	HK>J=_
t:to pay you	(NGMHw
t:to pay ¤	n;=I?A
t:to reach us	dJ?;^3
t:to reach you	;KBM=k
t:to renew .	ELbKJD
t:to the card	4a1K@h
t:to the public	AN>OBh
t:to us by	aI.Za/
t:to you .	;LINEg
t:to you :	"@@I?~
t:to you by	.M>J6y
t:to you on	BDRC0g
t:to you up	?O^LII
t:to you ¤	<KKNNe
t:to your account	-Q=LEl
t:to your bank	M=CL=^
t:to your card	@GOb:[
t:to your saving	=aENKJ
t:to your visa	TU:MDP
t:to {x} :	gK>KI<
t:to {x} ⏎	Z7/D*a
t:to ¤ #	9YWCaO
t:top it up	jC?NG<
t:tot # uur	JH[J_:
t:tot en met	C7Y[GJ
t:total # #	>BJNLh
t:total # ¤	Wa)EDD
t:total # ⏎	eHBLFB
t:total a pagar	l>:NN;
t:total amount due	=AJLHf
t:total to pay	uJOON.
t:total ¤ #	J_6E7U
t:total ⏎ #	bJLOK?
t:trip date :	BLdMHA
t:troi fois .	L<LLLY
t:ttc # ¤	[9JLLT
t:twee gelijke termijnen	PbFKAE
t:twelve # month	:IaMKK
t:two halv :	qEKLI/
t:two month before	EMf=BD
t:two year .	BIlLH5
t:u dat niet	JMTf5B
t:u ¤ #	d:AJa=
t:und verlängert sich	CKDaIF
t:under # s	WF;JDV
t:unit # ⏎	@a<MJR
t:unles it is	RK9cB<
t:unles we hear	3J<iU:
t:unles you tell	CLEg6G
t:unles ¤ #	fM?LG@
t:uns eingegangen .	CK@NEe
t:until {x} .	6VHDK^
t:until {x} and	HN;][B
t:up by {x}	;LDM=l
t:up on {x}	;KQMH[
t:up to #	;LfA>F
t:up to date	^NWJA=
t:up to {x}	^A-J:a
t:up to ¤	5AJM_Y
t:ursina caduff geb	JI>KHd
t:us by {x}	/G[9.n
t:us have the	aOLMHC
t:us have this	kMHJ:<
t:us no later	aN=STA
t:us on or	QN^FA9
t:us to look	ANHLaB
t:us ¤ #	^<FKIH
t:usd ¤ #	DHKMNa
t:uw rijbewij is	NOgLK6
t:v # #	@NAK;i
t:vale fino al	@GdB5K
t:valid from {x}	JJcL@C
t:valid up to	INkJK5
t:validity : {x}	KMkNI4
t:valido fino al	GMfFF;
t:value ¤ #	7G[KaF
t:van # tot	GGZI]>
t:van uw auto	ZF^KF@
t:van {x} tot	EIEX7Y
t:van ¤ #	LIGP7Z
t:vehicle tax for	<LaJLJ
t:verlengd . opzeggen	MN9e@F
t:verlängert sich um	CN?bKG
t:versement ⏎ #	T<CMMN
t:vertrag geschlossen bis	JMdHB9
t:vigor hasta el	8FaD9O
t:visa b a	GI@LHg
t:visa expir on	MMcON;
t:visa ⏎ this	MMcON;
t:vom {x} bis	>@LA3c
t:von # eur	O1CHFf
t:von # euro	T[:>CO
t:von # ¤	U3.N9a
t:von ihrem konto	P^>GH5
t:voor het eerst	>e>IFH
t:voor ¤ #	4EN[>V
t:votre abonnement est	@@a:GY
t:votre abonnement se	DIaXD=
t:votre carte de	JFbMHI
t:votre compte le	RSDD@L
t:voucher due amount	{GLNN&
t:vous avez jusqu'au	aI6L^/
t:want to renew	PLcT?<
t:want to stop	@M[[8[
t:was approv on	NOANMa
t:was cancell on	OO9KNi
t:was paid in	BNLONb
t:was servic on	<LjN>7
t:was taken on	HEIOLe
t:was ¤ #	>a8KEX
t:water will be	GL>OLf
t:we are clos	9L^LEN
t:we ask for	aGFK;E
t:we can hold	cL8H4P
t:we close on	OL?^T<
t:we don't charge	aGJNKD
t:we got your	;JJNGg
t:we have it	>MCC_Y
t:we have not	?ONNIc
t:we have your	jKHJ;E
t:we hear from	+F+gQQ
t:we hope to	[LGL<N
t:we look at	HNDNEa
t:we must have	SK1eQ2
t:we need it	^LG[8;
t:we need the	_MF[Q5
t:we need to	QKPUR>
t:we need your	GJ7Om5
t:we owe you	4IENMn
t:we receiv your	:KNOMh
t:we set off	VCHI@W
t:we tried to	@INOOc
t:we will collect	OjELI5
t:we will pay	4JMMNl
t:we'd be grateful	jNLMD8
t:we'd like to	@MDLTT
t:we'll take ¤	Hg@MM7
t:we'll try again	UEHK>S
t:we're chang our	?L=LJg
t:week . ⏎	WJDL?P
t:wenn sie nicht	ELp4>9
t:what is left	daBMH1
t:when you spend	JNBOOa
t:which must be	fMHOH;
t:which was due	FOCNLa
t:which would have	@OONLa
t:will be added	SX:MDS
t:will be at	4H[LZR
t:will be cancell	SJcEG=
t:will be charg	"rIR>:
t:will be clos	?GRMDZ
t:will be collect	=^AL?M
t:will be credit	9CAOMn
t:will be debit	_L3JCM
t:will be hand	6J>NGn
t:will be held	<KIN^L
t:will be in	*BXH0h
t:will be made	6JKOMj
t:will be mail	@K:E^N
t:will be off	?IPK>a
t:will be on	,9BJ[Y
t:will be out	DKBOIc
t:will be paid	AB:MIi
t:will be post	>M@OCh
t:will be put	h>ALD=
t:will be ready	AH?N]O
t:will be releas	@HAMCh
t:will be renew	HH1HJq
t:will be sent	TEEN@Z
t:will be shut	:K6MCq
t:will be taken	^c6KB8
t:will be with	DKJNJb
t:will bring it	?LHM=h
t:will collect ¤	aYFNM9
t:will expire on	4D>JgN
t:will leave your	Ac@HIG
t:will no longer	9JaJBF
t:will pay you	6KMONi
t:will reach you	=M;KJg
t:will renew automatically	G@T?LX
t:will show on	<KFOCh
t:wind up on	<J]JDK
t:winter storage ashore	DKFNHc
t:wir bitten um	GI@?cG
t:wir buchen den	ZSNNN@
t:wir buchen ihn	5gILK@
t:wir ihnen :	HJ?I?h
t:wir zahlen sie	BIMMNa
t:wit ⏎ uw	KJ?JGd
t:with effect from	8BYCET
t:with me by	fOFL@>
t:with the employer	MNAOKb
t:with us by	[H^a3&
t:with us on	TLeLA=
t:with you by	.I2GCz
t:with ¤ #	W<OK1a
t:within # days	]BJG[?
t:word ⏎ due	+JBKt4
t:world book day	?I<LYT
t:worth ¤ #	<E^NJN
t:would have been	:NMNKh
t:write to us	@NEaQ8
t:x ¤ #	?Z^LJF
t:year # n	XE=IKL
t:year # ⏎	aF@Ae9
t:year . it	@KdNG=
t:year . the	:@_JAZ
t:year . your	<GVZBN
t:year . ⏎	+=8G>}
t:year unles you	CD@cDE
t:year {x} to	:K2KIt
t:yearly in advance	DLMNNa
t:york ny #	fENOL<
t:you . ⏎	LF6EKa
t:you any more	KOQc=B
t:you are requir	WKdE@;
t:you asked on	BK9LCl
t:you at the	.JULYX
t:you book by	7NCHQb
t:you by {x}	9E0PeM
t:you can still	FLRO6V
t:you chose to	>KDNIe
t:you do not	/L8aJc
t:you down for	@MQKXI
t:you for your	TG>KXM
t:you have #	TLhI?2
t:you have a	5J4aZU
t:you have the	QED>7a
t:you have to	OMN:^5
t:you have until	aI?aJ<
t:you let me	bOHIR=
t:you moved out	GN?MIb
t:you must have	6Lo=/?
t:you must tell	CN:T]A
t:you need to	h]DBN-
t:you no later	7OYa6M
t:you on {x}	9LaJ5a
t:you order by	DOGKAf
t:you owe by	aOONIB
t:you owe us	aNIMGB
t:you paid on	7NKOFm
t:you pay by	bNNNNB
t:you pay the	aKII_5
t:you should see	8LINIg
t:you sign on	LI>NM]
t:you sign up	ENII=f
t:you sort it	hKIL=:
t:you tell us	@YCc?F
t:you that the	TNAK@a
t:you through to	<MTJBU
t:you told us	JMDKFf
t:you up to	[M[F@9
t:you want to	PLdd9<
t:you will have	<NVMFa
t:you wish to	WLj?>9
t:you ¤ #	+@0D=~
t:you'd like to	[JJ^=H
t:you'll be paid	/DCNKr
t:you'll have the	8NTKCb
t:your # month	BJsKI/
t:your account by	/EAFXf
t:your account on	aL4@CO
t:your bank account	2^SMTK
t:your bank by	2D>J6v
t:your bank on	]^7JB7
t:your bill of	Y;IONV
t:your card by	R<5H<[
t:your card on	TVDP;K
t:your card will	aaHLK7
t:your contract ends	NObFNA
t:your driv licence	OOfON;
t:your free month	_@7CDa
t:your free trial	BZfLJ7
t:your instalment are	iIKNF>
t:your instalment of	9KNOOg
t:your letter of	KN?NLe
t:your membership runs	ONmHN7
t:your new plan	>kAML5
t:your next bill	;@HNIf
t:your parent portal	aGJNKD
t:your payment of	;CEHKk
t:your plan renew	>MR]AH
t:your policy renew	?IPLNU
t:your policy runs	NOeOO<
t:your policy will	XI:@Ia
t:your premium by	[NgOI4
t:your premium of	>KLPOd
t:your salary on	5[=OJa
t:your saving account	Z]=NJ<
t:your season ticket	QMbCI@
t:your state pension	GLHOFa
t:your subscription renew	9f;]I9
t:your tax return	6LDIcQ
t:your visa ⏎	MMcON;
t:your wage on	iA=L<>
t:your yearly plan	8[F_AI
t:your ¤ #	Y2[F7K
t:zahlbar bis {x}	dGGKJC
t:zahlbar ohne abzug	aNLKK@
t:zahlen sie so	BIMMNa
t:zahlen sie spätesten	YNCKa?
t:zeitraum netto ⏎	BH^E@H
t:zone c ⏎	LNVN<W
t:zu # %	7H7AEn
t:zu je #	fBINN@
t:zusätzliche ip #	CHLNNa
t:zweite halbzeit .	HLFJa@
t:zählerstand abgelesen am	HL=LHf
t:{x} # #	D]:GAZ
t:{x} # :	;<VAWM
t:{x} # am	<G<JaV
t:{x} # pm	EI=M6q
t:{x} # to	JK<JPT
t:{x} # uhr	5<e>SB
t:{x} # ⏎	4RXJIX
t:{x} . el	<S:><c
t:{x} . first	c<@G5G
t:{x} . from	:hANJ?
t:{x} . if	"BSGak
t:{x} . it	AHTQ3T
t:{x} . la	2PCH4h
t:{x} . no	@^<D@X
t:{x} . pay	qMHLH.
t:{x} . please	OKW=GV
t:{x} . se	?_DNW=
t:{x} . si	TKQaH5
t:{x} . the	aW@CNI
t:{x} . to	XA:aHG
t:{x} . we	YFVB:J
t:{x} . we'll	4F:FZa
t:{x} . you	aG9[JS
t:{x} . your	R;=I3b
t:{x} . ⏎	23@<dk
t:{x} : #	O;?KQV
t:{x} : paid	iOPPO7
t:{x} : ¤	WD0IIX
t:{x} ; the	eDSJ=>
t:{x} ; ⏎	0Q8:1s
t:{x} ach deposit	;LOOPf
t:{x} al {x}	B@aK>N
t:{x} and ending	VFjNL3
t:{x} and renew	KK>aJJ
t:{x} and reopen	FMGOGd
t:{x} and should	AK=K<k
t:{x} and the	aE0K2Y
t:{x} and then	[LHN]?
t:{x} and we	aJBJ<F
t:{x} and your	>L2L^j
t:{x} and {x}	+=,A?~
t:{x} at #	3AY:P^
t:{x} at the	SHGL:Z
t:{x} au {x}	J[;FZ?
t:{x} bis {x}	HN<P?b
t:{x} date :	BN?OKf
t:{x} date due	oMKNC1
t:{x} e il	@C:KCj
t:{x} et le	YV?HRD
t:{x} for ¤	;MGbII
t:{x} from #	CJHMHa
t:{x} mrs l	KKANLe
t:{x} pagato il	;LLOOf
t:{x} r #	8HDNHn
t:{x} rt #	CKIMKa
t:{x} so the	5LKNAm
t:{x} t m	?IY@?L
t:{x} to #	DDrNN.
t:{x} to {x}	a5=CGW
t:{x} tot en	?G3@=r
t:{x} und am	DKEL?i
t:{x} und verlängert	CKDaIF
t:{x} whether you	EMdKM?
t:{x} y el	Ra=H6W
t:{x} y la	^B>G?Q
t:{x} {x} #	:^;I/f
t:{x} {x} .	:aTG)Q
t:{x} {x} and	T>=LCY
t:{x} {x} {x}	A{+@10
t:{x} {x} ¤	BEINNa
t:{x} {x} ⏎	.hQZ"L
t:{x} ¤ #	a&9DaI
t:{x} ⏎ #	l^DA"1
t:{x} ⏎ account	EJALCb
t:{x} ⏎ annual	5HEL>o
t:{x} ⏎ balance	dIJNG>
t:{x} ⏎ bill	EL>LFl
t:{x} ⏎ collect	U>?MA[
t:{x} ⏎ cuota	jCENN9
t:{x} ⏎ date	aDAZ9I
t:{x} ⏎ due	P@0GNV
t:{x} ⏎ ends	AJ^J3J
t:{x} ⏎ expir	DH|KF%
t:{x} ⏎ fecha	VE5Q?W
t:{x} ⏎ for	@M?NGi
t:{x} ⏎ friday	>GGK>j
t:{x} ⏎ if	JMT;VL
t:{x} ⏎ ihre	JN@LHc
t:{x} ⏎ instalment	fJNOO=
t:{x} ⏎ invoice	;NLOMh
t:{x} ⏎ last	aSG=T?
t:{x} ⏎ new	UY8MAO
t:{x} ⏎ next	G0[EQI
t:{x} ⏎ notice	GLBBGe
t:{x} ⏎ nächste	ANRJX>
t:{x} ⏎ paid	6K9KFn
t:{x} ⏎ pay	aNFMLD
t:{x} ⏎ payment	m=HLD;
t:{x} ⏎ period	AH6MLk
t:{x} ⏎ please	TNKJZ@
t:{x} ⏎ receiv	8MMLFi
t:{x} ⏎ reminder	=KLOOe
t:{x} ⏎ scadenza	@6jCCG
t:{x} ⏎ second	^BHI6T
t:{x} ⏎ service	;J[L=N
t:{x} ⏎ term	OK0MCi
t:{x} ⏎ to	/Dr>?7
t:{x} ⏎ tuesday	,EIK7w
t:{x} ⏎ u	EG@J<l
t:{x} ⏎ valid	>EzFA*
t:{x} ⏎ vertragsende	FEl?C7
t:{x} ⏎ you	RG1WQT
t:{x} ⏎ your	4G[J:R
t:{x} ⏎ {x}	Os/D-1
t:¤ # !	9I>L:q
t:¤ # #	A;WJH^
t:¤ # .	bN9N'R
t:¤ # :	i^:XA-
t:¤ # a	QaUK.E
t:¤ # and	[Q/IVE
t:¤ # are	[JUK;I
t:¤ # at	YG?LCP
t:¤ # back	1GFJ9s
t:¤ # before	gIBII?
t:¤ # cad	BGFMMd
t:¤ # cash	5E[MFa
t:¤ # clear	AJJOLb
t:¤ # come	KZ2IHQ
t:¤ # deposit	UKGI=S
t:¤ # due	IC:J:b
t:¤ # each	]T=G<G
t:¤ # entro	fLNMN>
t:¤ # for	W?(PHW
t:¤ # from	Ta7?@H
t:¤ # goes	NQ8MJV
t:¤ # has	[FBG6Q
t:¤ # if	dF>S1G
t:¤ # in	X@0GZN
t:¤ # is	]U<G5M
t:¤ # iva	4RVEFS
t:¤ # last	DJGLIa
t:¤ # leav	WaILL:
t:¤ # must	hKHZ<+
t:¤ # niet	ZKD=IK
t:¤ # now	fBCOK=
t:¤ # off	>B1KEs
t:¤ # one	UF9MKT
t:¤ # op	P<:@CY
t:¤ # open	iJBFB9
t:¤ # or	aLII=K
t:¤ # over	WFJK>P
t:¤ # paid	@BUKYV
t:¤ # payable	BGbLLY
t:¤ # per	UB[?BI
t:¤ # please	lMMLC6
t:¤ # pp	DGIMDd
t:¤ # reduc	cNOOO>
t:¤ # reward	>JeNN<
t:¤ # should	OIIM>a
t:¤ # so	XNHM@S
t:¤ # that	6GJMHn
t:¤ # the	I?ILG^
t:¤ # this	ZK?J?Y
t:¤ # through	aJ=IAF
t:¤ # to	kFOY)9
t:¤ # uiterlijk	mJKLK5
t:¤ # until	:E6LGm
t:¤ # usd	aGJMLI
t:¤ # want	RDJKb5
t:¤ # was	TT8HBR
t:¤ # when	cEEH_5
t:¤ # which	>W@E9i
t:¤ # will	>bCL>V
t:¤ # with	RZ9KFO
t:¤ # within	QK:LBY
t:¤ # wordt	e;HML?
t:¤ # you	8FBK;n
t:¤ # {x}	9RcF]M
t:¤ # ¤	2R0EEu
t:¤ # ⏎	VPLD0Z
t:¤ . das	CCC;Ei
t:¤ . er	g9GLG>
t:¤ . ⏎	_6L6/U
t:¤ al mes	=dMD?F
t:¤ am {x}	p<GLL2
t:¤ ante del	TJG;BU
t:¤ au plus	aJ>>BN
t:¤ avant le	XHE@FQ
t:¤ bei lieferung	fGGON=
t:¤ en troi	L<LLLY
t:¤ fällig am	bFLONB
t:¤ jeweil per	AbIMK@
t:¤ le {x}	Q>Ea=L
t:¤ par mois	:SNUBQ
t:¤ pour le	dGNMM=
t:¤ wird am	?bLNO@
t:¤ ⏎ bitte	cNKKIA
t:¤ ⏎ chèque	>MOPOc
t:¤ ⏎ der	?KEJFa
t:¤ ⏎ fällig	^,2K=N
t:¤ ⏎ fälligkeit	V?HLEN
t:¤ ⏎ scadenza	Hd6KM2
t:¤ ⏎ vencimiento	SY,JJK
t:¤ ⏎ à	iGFIE9
t:¤ ⏎ échéance	ZT+JJH
t:ª rata entro	dKIJC@
t:à # h	GG5=XY
t:à # ¤	AVaS:C
t:à compter du	>CVG<a
t:à partir du	3QCD6o
t:à son terme	IKeKH=
t:à échéance le	?HWIGQ
t:è fissata per	KDFHi8
t:über # eur	@]JNLS
t:über # ¤	Q8_DHE
t:über einkommensteuer #	HMFOLa
t:überweisen sie den	gHHI=I
t:übrigen termine :	HLFJa@
t:द न क	ZD?G?M
t:न क :	ZD?G?M
t:ल द न	ZD?G?M
t:⏎ # #	U2.HDV
t:⏎ # %	dC6J?J
t:⏎ # .	*=:J5~
t:⏎ # a	DaZH?F
t:⏎ # b	BImN?4
t:⏎ # e	_2-F:K
t:⏎ # er	[M?HEJ
t:⏎ # kr	hMFLD9
t:⏎ # more	hKLON:
t:⏎ # nd	S]CG<I
t:⏎ # of	aEBONB
t:⏎ # th	fINON<
t:⏎ # week	5H6KaQ
t:⏎ # x	BMFNJc
t:⏎ # {x}	p5"G>:
t:⏎ # ¤	i(1DED
t:⏎ # ª	[9CJAV
t:⏎ # º	Ta=G;7
t:⏎ a second	bMMON=
t:⏎ abrechnungszeitraum :	DL?LFh
t:⏎ account #	CNLOOa
t:⏎ annual meet	@IFM2o
t:⏎ art .	BGDDaK
t:⏎ at the	6MGNGn
t:⏎ autopay schedul	:k@HE8
t:⏎ balance of	DMGOLa
t:⏎ balance ¤	eINOM<
t:⏎ betrag dankend	EBLNMa
t:⏎ bill date	KH5JEf
t:⏎ bill period	EM-KJy
t:⏎ bitte zahlen	cNNLKC
t:⏎ bitte überweisen	cNKMK?
t:⏎ book #	EMBOBk
t:⏎ book by	<LaI=O
t:⏎ book for	JOJOBe
t:⏎ can you	KOEEd:
t:⏎ chèque n	>MOPOc
t:⏎ clos :	9NEOAp
t:⏎ clos for	ENAN9l
t:⏎ contract period	MNaKMB
t:⏎ could you	jMHLA5
t:⏎ cover :	GLcMH>
t:⏎ cover from	KL@MMb
t:⏎ cuota #	g=BNN<
t:⏎ dagteken :	GLFNJd
t:⏎ date :	"C"GU~
t:⏎ date de	AKCMEh
t:⏎ date due	_I>IZ.
t:⏎ date issu	JNFNMa
t:⏎ date limite	XAT_E5
t:⏎ dated :	:JEMFp
t:⏎ datum :	:J@J<{
t:⏎ datum splatnosti	cF@C?A
t:⏎ dd :	?MGNAi
t:⏎ delinquent after	jJ<MK6
t:⏎ delinquent if	dNKNL;
t:⏎ deposit of	eMLOM<
t:⏎ deposit receiv	>MNNN]
t:⏎ deposit ¤	bHLM?A
t:⏎ der am	ENGMIb
t:⏎ derrama #	Yd8MD1
t:⏎ direct debit	4VHLFY
t:⏎ dob :	IMENHc
t:⏎ doc no	=MJONf
t:⏎ du {x}	JN;OLi
t:⏎ due :	YS"=p%
t:⏎ due by	MC?J3]
t:⏎ due date	V<:GZL
t:⏎ due on	kLCME:
t:⏎ effective date	DM:MKl
t:⏎ en la	DLGL>g
t:⏎ ends :	ECbI@A
t:⏎ ends on	AKYK4N
t:⏎ facture du	GMMOLa
t:⏎ factuur #	;KHNMg
t:⏎ fait à	GJ>L:h
t:⏎ fattura #	FLKMKa
t:⏎ fecha :	/GBLDw
t:⏎ fecha de	KR*CZO
t:⏎ fecha límite	hGJJL8
t:⏎ fees are	eOOOO<
t:⏎ fibre #	EKFNHh
t:⏎ final balance	dKKOJ<
t:⏎ final payment	C?INNa
t:⏎ first day	:F>L;l
t:⏎ first half	M?LNGV
t:⏎ first instalment	BaOOO?
t:⏎ first lesson	2FIMdG
t:⏎ first payment	W1IMJP
t:⏎ flat #	]I0J:W
t:⏎ for the	@M5NKo
t:⏎ from {x}	;HfH8A
t:⏎ fällig am	YQRE,C
t:⏎ fälligkeit {x}	aHKNK?
t:⏎ gültig ab	KJ=MLd
t:⏎ gültig vom	NMeNM=
t:⏎ half term	DNDMEd
t:⏎ half yearly	=AMMLi
t:⏎ if it	JLQF?Y
t:⏎ if paid	tMILH,
t:⏎ if the	dL@K>G
t:⏎ if we	fM_@I+
t:⏎ if you	1K6LaV
t:⏎ ihr vertrag	NN4LMm
t:⏎ il contratto	KKAKGb
t:⏎ il tuo	<;WC:U
t:⏎ instalment #	fDNNN=
t:⏎ invoice #	;LKNJj
t:⏎ issue date	SL@NF^
t:⏎ it was	JNBOJd
t:⏎ it'll be	@CBMFf
t:⏎ la sua	KMBIGa
t:⏎ las clas	FF<JbI
t:⏎ las obra	HIFL@c
t:⏎ last date	[H3Ha<
t:⏎ last day	I=V8]H
t:⏎ maturity date	;KaJCF
t:⏎ member #	HKANNa
t:⏎ meter read	LNINCc
t:⏎ next inspection	?CDG]P
t:⏎ next payment	H6FMG^
t:⏎ next service	=?bJIB
t:⏎ notice date	FLDFJi
t:⏎ notice of	IJDDKg
t:⏎ office clos	4KAH7t
t:⏎ office hour	BOLOKb
t:⏎ op {x}	BE>IRY
t:⏎ our record	GMXNa?
t:⏎ page #	CMBNMf
t:⏎ paid by	7KLNNj
t:⏎ patient :	JMFOJb
t:⏎ pay by	uLKML+
t:⏎ pay date	.LGNLs
t:⏎ pay period	?M@MMj
t:⏎ pay ¤	kGKNM7
t:⏎ payable by	sNMON.
t:⏎ payable in	gNKMN8
t:⏎ payable on	uLKMN+
t:⏎ payable to	.MLNMr
t:⏎ payment date	=JNOOd
t:⏎ payment due	Z8EI@M
t:⏎ payment must	~KJDA"
t:⏎ payment receiv	BKOOOa
t:⏎ period :	HKBKHb
t:⏎ period of	=FJJG_
t:⏎ period {x}	?I"JL~
t:⏎ periodo :	7N4NHt
t:⏎ periodo facturado	ILINMa
t:⏎ pick up	>G5J[S
t:⏎ please let	[NGKV>
t:⏎ please remit	aNKNJB
t:⏎ please return	=OEaN>
t:⏎ policy effective	HN:NNi
t:⏎ premium ¤	eKCNN@
t:⏎ promoción válida	IN>NLd
t:⏎ ps :	CL<HGg
t:⏎ période :	KLANMe
t:⏎ quarter #	_L?NGL
t:⏎ r #	X78KER
t:⏎ re :	>NGOJf
t:⏎ receiv by	=LOMKd
t:⏎ rechnung #	?MKOMb
t:⏎ rechnungsdatum :	GKJMJa
t:⏎ record date	@MHNLa
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	=KLOOe
t:⏎ ren #	8HYIDO
t:⏎ renewal date	>He=H>
t:⏎ second half	aGFIDC
t:⏎ service date	-DfA8D
t:⏎ service from	LN=ONd
t:⏎ service period	LN?NNc
t:⏎ start {x}	BKpMK0
t:⏎ statement date	>LINKj
t:⏎ summer term	TI?LHR
t:⏎ tax year	EM2MJp
t:⏎ tell us	HMHhB=
t:⏎ term #	@LRMGX
t:⏎ term :	aGVJAA
t:⏎ term date	HOENLa
t:⏎ thank for	<GLNLf
t:⏎ thank you	;JENJl
t:⏎ the balance	gNKOO?
t:⏎ the court	:JCNFi
t:⏎ the new	JJ<OKh
t:⏎ the next	8bEL9N
t:⏎ the payment	<KNOMd
t:⏎ this certificate	NOdOL=
t:⏎ this is	ANMOJa
t:⏎ this visa	MMcON;
t:⏎ tip :	KMFMEb
t:⏎ to reach	iMEE8E
t:⏎ total amount	rNNOM-
t:⏎ total ¤	cFNOO>
t:⏎ trip date	=LdMGA
t:⏎ unles we	ZLFJa<
t:⏎ use by	>IKG7d
t:⏎ valable jusqu'au	KNeIJ8
t:⏎ valid till	FLMMaJ
t:⏎ validity :	AETF:T
t:⏎ vencimiento :	W6BGFU
t:⏎ vertragsende :	BEV>DP
t:⏎ vom {x}	NNAMJd
t:⏎ vous avez	QJU<VG
t:⏎ we are	MJDK=d
t:⏎ we can	aL=La@
t:⏎ we have	@MGNDi
t:⏎ we hope	AMNNCd
t:⏎ we need	kMCA=8
t:⏎ we receiv	@MOPOa
t:⏎ we will	@cMGAP
t:⏎ we'll be	IMKO:j
t:⏎ we'll collect	NaLNH8
t:⏎ when :	TG<HUO
t:⏎ wir bitten	dLMJHB
t:⏎ you are	=MaI%[
t:⏎ you can	SH9PTS
t:⏎ you have	cJIGR@
t:⏎ you may	KLNAg7
t:⏎ you must	QL4Gh>
t:⏎ you told	JMDKFf
t:⏎ you were	]N=NNN
t:⏎ you will	;F<NIm
t:⏎ your bill	CNHOLc
t:⏎ your cover	@KPMMU
t:⏎ your first	ME=NGg
t:⏎ your last	<dAOJH
t:⏎ your lease	CMhOLA
t:⏎ your new	ZA^OK@
t:⏎ your next	4Z6Kn5
t:⏎ your policy	;FWIKP
t:⏎ your ¤	REbML7
t:⏎ zahlbar bis	UI?FDQ
t:⏎ zeitraum :	JN@MId
t:⏎ zeitraum {x}	DK;KKh
t:⏎ {x} #	W@iJC6
t:⏎ {x} to	6KGLBb
t:⏎ {x} {x}	ai+F;/
t:⏎ {x} ¤	oKOPP2
t:⏎ ¤ #	pR'C8:
t:⏎ à compter	FMGNIa
t:⏎ à partir	FKJNMa
t:⏎ à payer	gKDHF=
t:⏎ à régler	eKILG8
t:⏎ échéance :	j=CLI2
t:⏎ échéance du	:EKNKd
t:⏎ échéance {x}	y8>NN&
t:⏎ जन म	CLKMKa
w:!	AE+1So
w:%	U@F@-f
w:.	SDKGTa
w:?	~G(DJ1
w:aa	6EGK?k
w:aanslag	WF>D?Z
w:ab	Oa2H:V
w:abara	@NNOH^
w:abbiamo	BB9C<p
w:abbonamento	E=G@>c
w:abbuchen	2?FEGn
w:abbuchung	aTE;>5
w:abc	8GaJCL
w:abende	6H=I6n
w:aber	XH_G<?
w:abgeben	TGT<KQ
w:abgebucht	0r5CB@
w:abgegeben	GN;M:l
w:abgelesen	@JELJh
w:ablauf	<DZM0W
w:able	JIV?5S
w:ablesung	FGFNFf
w:abo	MAaCTB
w:abona	lLFA<6
w:abonado	2HSRAd
w:abonar	bGG>4G
w:abonará	N><C:a
w:abone	jGKFC7
w:abonnement	LGTW4Q
w:abono	;5pJ.N
w:about	&<R=Zd
w:above	YCY@*O
w:abre	8AOF4c
w:abrechnungszeitraum	=H8GDq
w:abri	8I:<j?
w:abroad	VJ<D]U
w:abschlag	NeAIBD
w:abschnitt	NL@H^B
w:abzug	gJAEBB
w:acaba	O=w7V"
w:accept	R>LPh3
w:acces	PEm?07
w:accommodation	=F_ESO
w:accord	>JKGaM
w:account	aQ8JHL
w:accreditato	<<=:8p
w:acct	I]@NHK
w:accè	GJ:LaJ
w:ach	1;ELGt
w:achetée	AE=NGl
w:achterberg	]N@LJZ
w:acompt	sTEJE*
w:acquitter	fMEHD;
w:acros	aE7H@V
w:action	I_4@IT
w:active	<F_E@H
w:activity	?K9KHo
w:actual	@GaI?T
w:acuerdo	DG?JXX
w:ad	^AY[>9
w:add	XD>EOM
w:addebitata	?a@J=L
w:addebiteremo	>]QVC:
w:addebito	2v2@;4
w:added	2N,C4z
w:additional	TBWE;Q
w:addres	-EZ;Hb
w:adeyemi	;i8G;I
w:adhésion	CC<RZa
w:adjust	FMEOOb
w:adjustment	=>IGKj
w:administration	PC:GCb
w:admission	VI<B7e
w:admit	3CcG7I
w:admitt	GIGJ?g
w:adult	:B^G7M
w:advance	j?F@1E
w:af	IuKR["
w:affect	>G6MFr
w:afgeschreven	UL;I<W
w:afgesloten	XJ?HVJ
w:afschrijv	/o8@:?
w:afspraak	AJ??q0
w:after	SDa;=L
w:afternoon	=LENaG
w:afterward	>C]@6T
w:ag	QJ<LC[
w:again	CEM?Gf
w:against	aDREN?
w:age	?K9I@o
w:agency	_FcBR2
w:agm	PA3@TW
w:agre	_I[?*E
w:agree	OM>J[M
w:agreement	5DfRBO
w:agua	Z9I@0d
w:ah	@EQ@ZP
w:ahead	UW<CCT
w:ahorro	P?<B9a
w:ai	WJF?7b
w:aid	E:Y@_F
w:aids	ALcKHG
w:airline	?M@JEe
w:alarm	NF<?^Y
w:all	HDD:?i
w:alla	C5a?KK
w:alle	B;67oM
w:alleen	0=VJST
w:allegato	hG6:7Q
w:allergi	:NGGi8
w:allgemeinen	HL>GEe
w:allo	C>aLSB
w:allotment	SIXI@J
w:allow	G<WA*Z
w:allowance	;KELMh
w:along	PA8HPY
w:already	7A"9A~
w:als	Z7TZ=G
w:also	QJKRa>
w:alter	DIKMHb
w:altri	PRX30U
w:altrimenti	RATdB?
w:altro	IWbX?/
w:alway	]I<Y;N
w:ambulance	[K=ME[
w:amend	ENDNKb
w:amount	_A;F8W
w:an	U@NEQO
w:anche	(2<[Ig
w:ancora	.PU+UZ
w:ander	<UIlP6
w:andere	WCX=YA
w:anderen	;e5B>S
w:angekommen	:H=?Bn
w:anmeldung	5D-:pE
w:anneli	0^MI=T
w:anni	<=aEQG
w:annika	CJEM9n
w:anno	5;KYI[
w:announc	>L9NJk
w:annual	BVEJdH
w:annuelle	;7K=S]
w:année	2Q_4YF
w:another	>SkZD8
w:anruf	GLM^C;
w:ans	5A]<^:
w:answer	8F0@5y
w:ante	S/NVd9
w:antelación	?DXL=R
w:anterior	:=EEAj
w:antiviru	CLbJBF
w:antrag	9EV3e?
w:antwort	6J6UTY
w:any	G9@HhQ
w:anybody	QLbL9F
w:anyone	]I6=]C
w:anyth	[6J:bC
w:anzahlung	_GEG>K
w:aperti	HECHAg
w:apertura	@I;FVZ
w:apk	3CL@;c
w:app	Z6aVQ5
w:appareil	@IRH^D
w:appeal	>=17qC
w:appear	OH1ERY
w:appel	g><J;@
w:appli	MA[D9P
w:applicable	=A:LKl
w:applicant	9M@KBh
w:application	K=<>Ta
w:apply	2Dd<MT
w:appointment	6@SBaN
w:approv	D81AKp
w:approval	>IdL?C
w:approvato	INHMAc
w:apr	^B7E<K
w:aprobó	=I@KAi
w:aprè	M5dZ+=
w:apt	<KPJ>a
w:are	P>YGYI
w:area	?KRM8g
w:aren't	<JJC:g
w:arequipa	BG?KCi
w:around	:PED)o
w:arrangement	aBRG>D
w:arrear	?W5?0e
w:arriv	R@*B,v
w:arrival	S7(Cm:
w:arrive	Q:S<6a
w:arrivera	E?^KIW
w:art	E;UO]F
w:ascensor	[D=F@T
w:ash	>L@KCj
w:aside	XMLL7P
w:ask	P>KG_E
w:asked	KCAH'f
w:asking	BJ7;4k
w:asks	dI8Z?E
w:assembly	AJ:LZW
w:assess	TD;J?^
w:assessment	HF::^W
w:assistant	LM9NLi
w:assurance	M@OX=O
w:así	QZSA9K
w:atm	7HHLEi
w:attach	dIAGRQ
w:attend	Q@'@YV
w:attention	>GWFTQ
w:attorney	[LgKC8
w:auch	29L81r
w:auction	CH4ILh
w:auf	O7KR=Y
w:auffrischung	?HAGaN
w:aufhören	EKSb8A
w:aug	GMHNMc
w:aunt	XN=MLY
w:auntie	8H?KeA
w:aura	@d@HW>
w:aus	%6fN3]
w:ausgabe	A@RJAX
w:ausgeführt	AK@MIg
w:ausgestellt	CKENFh
w:aussi	=IQEaC
w:australia	?MNLBa
w:austritt	9F?a>X
w:auswei	PLeJF:
w:auszahlung	"7/C3~
w:author	<IDM:m
w:authority	SKfIM9
w:auto	DSKg3N
w:automatic	+h.?=U
w:automatically	DQ?e<S
w:automatisch	W?R=WK
w:autopay	&sYA;1
w:autr	K<9>:e
w:autumn	E:Ra8U
w:aux	MLO<SQ
w:available	M>TB<V
w:avant	P/OU[@
w:ave	aKdKF6
w:avec	X5DNaC
w:avenue	GNHNGd
w:avez	RT:UWG
w:avis	H>Ra4O
w:avise	7KSBi3
w:aviso	?<G^4]
w:avoid	QAUcL=
w:avon	>D8GY]
w:avviso	Z=H@=Y
w:avíseno	<M:dR?
w:away	H7OJLY
w:año	HV;h0S
w:años	OO]41N
w:b	@3f<aB
w:baby	??0CEp
w:bachelor	@LBM@f
w:back	39S<kT
w:badge	L;l:5>
w:bags	@M9L:l
w:bail	A<XM0S
w:baja	K;a]8B
w:balance	WFYG9S
w:balie	ZIT?RC
w:ballot	.G,EjL
w:bancaire	@OYIDR
w:banco	Oa-<8U
w:band	mC<I+A
w:bank	XZ6A>Q
w:bar	P=3C.e
w:barca	>I_W9<
w:barcode	1M>NEp
w:barn	FJCI=c
w:barrier	DJLI@Y
w:base	4>MB:n
w:based	[L3NHi
w:basta	;URe0>
w:batch	8G<J<p
w:bath	;I]K9U
w:battery	;FaJZ>
w:bay	2_<WUQ
w:bb	AMBNKe
w:be	bJTELC
w:bear	WH1HM]
w:because	AS_Q@O
w:becom	aGSH@I
w:become	5FcDWJ
w:bed	JNHFIa
w:bedarf	DMaDJE
w:bedingungen	HI<[B_
w:bedrag	]F(4.[
w:been	DB@IIj
w:beforehand	aLYJH;
w:befristet	:GS:*]
w:began	Q>)F<r
w:begin	:9QLUT
w:beginn	?[X@FN
w:beginnen	[ZAHY<
w:beginnt	>GFHCc
w:begint	E@AGZO
w:begleichen	tGX?F+
w:begonnen	A=Pa?S
w:begun	TDOG@P
w:behandlung	ALFNKg
w:behind	LBg@NE
w:bei	aO?HWF
w:beim	C=KN^I
w:being	b5WN&C
w:beitrag	4S<A@n
w:bekommen	0HB?Yf
w:bel	:G5BMh
w:belastung	A@JMJe
w:bell	^I?I6K
w:bellinzona	]G7D@P
w:below	Va6CWG
w:benefit	B>bE8P
w:bent	)XCU^E
w:bereit	;CWI@a
w:berth	jBPa67
w:bescheid	T@?Ma?
w:best	2IBF=i
w:bestätigen	AGS@QU
w:betaal	nH=S5.
w:betaald	a9YB,E
w:betaaldatum	N<AGGX
w:betaalt	hS59JA
w:betal	L]bA5>
w:betalen	]7MIBI
w:betrag	ab13KB
w:betreff	BHEJDd
w:between	EF/IVg
w:beyond	1KkD2?
w:bezahlt	3?SS8l
w:bezwaar	;G26_a
w:bicycl	7L:Ll<
w:bicycle	;JGIaV
w:bien	d6+;JQ
w:big	<L:KGi
w:bijna	B@bKFE
w:bike	8UXD]I
w:bilbao	=B<IAi
w:bill	cH;F:T
w:billet	=B<?aY
w:bimestre	DLEOLc
w:binnen	_6RBZ9
w:bins	<D9MCn
w:bird	PE6K>_
w:birth	?LBMRi
w:birthday	AGTF-a
w:bis	C;TRUS
w:biscuit	IHZK>Z
w:biscuit's	AIEKAf
w:bisogno	[WVS>?
w:bit	[F_BU<
w:bitte	c==Ja9
w:bitten	aD?=_0
w:bizum	f@;<<M
w:black	<I?H[U
w:bleiben	;Ik82H
w:bleibt	N@EPMX
w:bles	b[=JE?
w:blijft	QR]>0I
w:blijven	?EaR3G
w:bloccato	>P3GCo
w:block	8CaEZN
w:blood	5B1DaY
w:board	??.Ba]
w:body	MJ<HaJ
w:boiler	S;KA8Z
w:bolletta	EV=KB_
w:bollettino	i>5D:K
w:bond	M6UD0X
w:bonifico	QA:>@a
w:bonu	0B?@Zg
w:book	U>D@[O
w:booking	=L:L]L
w:booster	9FOFh?
w:born	CI?JEr
w:borrow	UHZ>?L
w:both	aDLAa5
w:bottl	>J?GMc
w:bought	P3JCH^
w:bound	4N6bVO
w:bowl	MJTE8Z
w:box	7QoSKC
w:boxe	/BVFXO
w:boîte	ZT9:3c
w:branch	7ABEWl
w:brandt	SI>LD_
w:bras	?IAJ:l
w:brauchen	LQG[b4
w:break	:@E[eD
w:breakdown	>EkFH8
w:breakfast	PG4JOY
w:bridge	3DBG;k
w:brief	.>PHOb
w:bring	h715aG
w:british	9DLFYa
w:broadband	Ba[H6N
w:broker	Y=9EaQ
w:brother	6LDJ:m
w:brought	MB<HQ]
w:buchen	[m8WD"
w:budget	>L@NFj
w:build	U@RF8O
w:builder	FL1F?k
w:built	<J5H<n
w:bulb	SKCM?Z
w:bureau	eI;E3Z
w:bureaux	FL@YDW
w:burial	TNeNL<
w:burn	=IDM:n
w:burst	7I6IYa
w:bus	J1R9IY
w:buse	?G>G<g
w:busines	aAKB9I
w:but	SC6A5m
w:buy	5?K=8j
w:buyer	KB4E[V
w:c	RDN55_
w:c'est	VRLb.A
w:c'è	;HM]9Q
w:cachet	@JRa:I
w:cad	@VDLMX
w:cada	@E8@>n
w:caduca	38b@6L
w:café	QC5CdH
w:caja	IA?F?d
w:cake	LF7H-h
w:calai	6JKOFl
w:caldera	FG>J9h
w:calendar	cC0@RK
w:calendario	HIAKBh
w:california	FOGNCd
w:call	^BKS>L
w:cambia	:U_Q>A
w:cambiar	FNBNIb
w:came	>A-G5|
w:camp	5@)@fL
w:can	P?GH]P
w:can't	@?d8g=
w:canada	IAa:8M
w:canal	<FDHYX
w:cancel	6O5s]6
w:cancelaremo	sKD8<-
w:cancell	L3?S3g
w:cancellation	IA(cUL
w:candidat	RN@KAW
w:candlelight	=H>D8k
w:cannot	UGqA10
w:canone	@e&</U
w:cantidad	fJ?ID@
w:cap	HMVOa@
w:caparra	JZEF?T
w:capital	A=:FFg
w:caption	GcH^I3
w:car	1U]VZE
w:card	HRXK:S
w:cardio	LLKMGa
w:care	F@i;FH
w:caretaker	FL;F_Q
w:carga	:a8<=X
w:cargará	ZT;C@G
w:cargo	BaV=KE
w:carico	JL@JFa
w:carol	3GV@>i
w:carri	>R>S]Y
w:carry	@DhfN3
w:carta	)tTD+@
w:carte	EK^*RO
w:cas	CMB=a[
w:casa	>B8<t9
w:case	L96]8c
w:cash	k9.="S
w:cashback	8I@OLl
w:cashier	]L<J8[
w:caso	2YVOZ?
w:castle	DL]J=J
w:ce	>PLOUM
w:ceas	6CwC>-
w:cease	0B|I7(
w:cell	@IB]BR
w:cellar	;G8a>U
w:cemetery	EJDJ>b
w:cent	9EEV7i
w:centrale	;Ch@.N
w:centre	=H4>Po
w:centro	>C8EV[
w:ceremony	>KALZR
w:cerrada	BLAH@e
w:cerrado	=E9B9m
w:certificado	@KB[>X
w:certificate	1Af=LM
w:certificato	DGHH9c
w:certify	8JAK@m
w:cessera	F@bC?E
w:cette	eL9>X<
w:chacun	=l9FAD
w:chair	IE9FSX
w:chang	8QO1fU
w:change	217:xG
w:channel	X?YGCF
w:chaque	4X4:Xe
w:charg	Ck?Z/N
w:charge	cI=SAI
w:charity	@I6Ie]
w:chat	5J=DYf
w:che	EUN?UO
w:check	IEJ;@a
w:cheer	;FIJAj
w:chequ	ab7AR4
w:cheque	dL8:HI
w:chez	+<2NQg
w:chf	U^W8<C
w:chi	#6M];a
w:child	ZA0NQO
w:childcare	VMcMC=
w:children	=ISKE[
w:chimney	:JA?>k
w:chinese	IM=NaH
w:chiude	;Pe@1E
w:chiusa	6I=F;q
w:chiuso	GD?H@n
w:choir	[GYG:G
w:choose	'?Y:k5
w:chp	>IDK:m
w:chrg	CLIMKa
w:christma	LW.A&g
w:church	RH9J;[
w:chèque	]U5=5K
w:ci	UR8FLX
w:cialde	HJaK@G
w:cierra	7:dA5M
w:cimitero	FM7H4q
w:cinco	3=Z>:U
w:cita	6=?ECj
w:citation	YM_IA=
w:citizen	TM?CaD
w:city	@E7J>p
w:civil	AI?KaG
w:claim	-PN9kU
w:claimant	DF>CVa
w:clas	@;X;OT
w:class	[G3H9[
w:classe	?IEG<i
w:clause	NHKL?W
w:clean	MADI6d
w:clear	l;=<;G
w:clearance	1GFH@f
w:clerk	XH8F,f
w:client	c>QV'E
w:client's	@N:NFh
w:cliente	?EUHPP
w:clinic	(B8Caa
w:cliënte	<A[E:Q
w:clock	IK<J_M
w:clos	Q<K@NW
w:close	S9PjW6
w:cloud	<CdF8E
w:club	G7JV^K
w:club's	AKcLFD
w:clubhouse	NH:IbF
w:co	[:QEYC
w:coach	U>*6Ma
w:cobertura	W>eE>C
w:cobrará	4aPH@P
w:cobro	Xa>DE<
w:code	<;S:TW
w:codice	@DRE?a
w:colin	HH>J7i
w:collect	Nt+AQ:
w:collection	TY>9AS
w:college	eG_H3<
w:colour	5IVD8f
w:com	K?V>LQ
w:come	VXX>LB
w:coming	O7ZMSM
w:comme	PaMVW=
w:commenc	1AUG>]
w:commence	9E6EX^
w:commencement	?H8LCs
w:comment	6J2@rD
w:commission	2BDE>m
w:committee	NE19Z^
w:communication	bD:E:Q
w:communion	HNKOFb
w:community	;G>GXa
w:como	RZQY#D
w:company	AC3>9t
w:competition	?KAGWU
w:complaint	MI;I:c
w:complet	1DaH4[
w:complete	SG0=_K
w:completion	XCQG=N
w:compra	9@X?@U
w:compreso	V>SaI4
w:compri	=GaCa7
w:compte	Ig+K=K
w:compter	9BKC[V
w:compteur	DE=>^Q
w:comune	:FSA?d
w:comunica	VI[U@C
w:comunidad	WZUE<G
w:con	?NaBIM
w:concedida	1B^HIj
w:concern	8N>JCo
w:concert	=?5DNf
w:concessione	@FeI:H
w:concierto	JJDIaD
w:conclud	9EpE@2
w:conclude	AGcHDE
w:condition	DDS>F[
w:condizioni	AU3WAh
w:conexión	8JZLNX
w:confermiamo	DF<KfA
w:conferr	?J>M?j
w:confidential	BI7IAm
w:confidentiality	HMAKLa
w:confirm	LB%DaZ
w:confirmation	?EAE<h
w:conforme	<<2P6p
w:congé	@HYS?F
w:consegna	FIBMBg
w:consent	3Kc;bD
w:consommé	JNGOMa
w:constaté	dDEJ<F
w:consular	eLCJZ2
w:consult	>M]KBS
w:consultation	MJ7K?d
w:consumer	?NJI_S
w:contact	0GKFWa
w:content	CBIF>_
w:contest	UN:<^Z
w:continu	:JHX?^
w:continue	WJbJS/
w:continuou	>I8IGj
w:conto	'd%P.a
w:contract	3AjP4M
w:contractor	7L;B9j
w:contrario	/SaMW>
w:contrassegno	>J^H:N
w:contrat	[;[J,L
w:contrato	@6_QHH
w:contratto	D?_QDH
w:contribute	;G?I_P
w:contributie	jD=U=5
w:contribution	a?.B2T
w:contributo	0JINGq
w:control	8Y9HUb
w:controllo	E8.?]^
w:contrôle	3Be6DM
w:convenu	XLaE>C
w:convocazione	=L@LJa
w:cook	BF=J_I
w:copertura	8Sa7SA
w:copi	AG7BkH
w:copia	FGU5_H
w:copie	;GTQZD
w:copy	3CGAY_
w:corn	MJ@M;h
w:corner	WFDJ=X
w:corporate	OJ>IF_
w:corporation	aG7I@P
w:correction	JI=Hk8
w:correo	/FXd?B
w:corso	WMj6(:
w:corte	<E>I:m
w:cortesia	YH>Ia;
w:cosa	ZaS>>3
w:cost	cG6?FO
w:costi	BG6aB^
w:costo	8[SC9R
w:cotisation	6bNFCQ
w:cottage	fHFL@G
w:cough	eLTLX5
w:could	lA#=;P
w:council	5AMBCj
w:count	[>.?[N
w:counter	l<K@W3
w:country	=LaICO
w:county	ICMH2]
w:coupon	P>'EHo
w:coupée	IIDK7k
w:cour	2@h>_@
w:courier	3G;J9r
w:courrier	7BMg;E
w:cours	@FHGXY
w:course	'BHE]]
w:court	T:VBSJ
w:couvert	RFY9=P
w:cover	JIhL?C
w:coverage	F?j5N<
w:cr	==LMIo
w:crack	SKaLH@
w:crane	CNEMBa
w:crat	;J4a[B
w:credit	:2_C=_
w:cros	[LGL?N
w:cross	.H=H?v
w:crouch	IKFMIc
w:crown	,DOFfG
w:créneau	LLKMGa
w:cs	;K5J@l
w:cuenta	ah#-9F
w:cumple	AAjEF;
w:cuota	Rc"6,X
w:current	B<aC8Q
w:currently	IJBLId
w:curso	R>XBY@
w:customer	J<WB3X
w:cut	h9":RT
w:cutt	LKAN;a
w:cycle	:>?HJj
w:cylinder	YLAL;V
w:d	7:[@,a
w:d'auto	8I:<j?
w:d'eau	=GYI^C
w:d'effet	AK;MAn
w:d'envoi	?KDKDf
w:d'hiver	FKANCd
w:d'ici	f7GTP3
w:d'identité	@KXCc4
w:d'un	OWSF[=
w:d'une	8J6BYf
w:d'électricité	JNGOMa
w:da	DQV9EX
w:daarna	5Vl8Q;
w:dafür	DI4UXS
w:dag	69L:aU
w:dagen	QFdH?=
w:dagteken	EF=LDm
w:daily	2H2CQs
w:dal	:LAWHa
w:dall	IKCHAd
w:dalla	9f@CAO
w:dalle	:CGRYO
w:damit	<SKGU]
w:dan	SEjJ_'
w:dana	?J@KCk
w:danach	<Q]a+5
w:dance	?G<GAh
w:dank	7GAGGn
w:dankend	BAJMLc
w:dann	b2U^G,
w:dans	X<L^1N
w:darauf	ILIaAG
w:dare	?DJ?cD
w:darin	8M<@Hm
w:dark	8?kA?:
w:das	KTUT;K
w:dass	W<BIXN
w:dat	EaUb%F
w:data	9_P?1X
w:dated	IF>G@n
w:datum	I7KYKT
w:daughter	DG9J>j
w:daughter's	TL=MH]
w:days	ZCT=NJ
w:dd	XA>K@^
w:de	KPJ@QX
w:dead	/AoJ;>
w:deadline	O1%KgC
w:deal	6;Q?4b
w:dear	QJM::X
w:death	=L^KIH
w:debe	e>LQ+D
w:debit	I~8=5/
w:debt	fD7Ca9
w:dec	>IFM?l
w:december	BD@a=_
w:decide	AM8B9j
w:decir	>BIa:W
w:decision	+F>>Jo
w:declan	eGJA7O
w:declar	EK>NIi
w:declaration	9IQEaJ
w:decorrenza	>AUJ8]
w:deduct	Oj=KDB
w:deductible	;IQEC_
w:deduction	^91C1N
w:deed	LI=EF^
w:defendant	<J9F9l
w:degree	>J7G]^
w:dei	O=6:_U
w:dein	<HF@8i
w:deine	;C46:v
w:deinen	;RO>?]
w:del	I/PCS_
w:delay	7K8LXl
w:delet	<IZKI]
w:delhi	CIHMHc
w:delinquent	h:1E>F
w:deliver	BA?RUW
w:delivery	I=J@#k
w:della	@MCPQX
w:delle	O:6TZU
w:dello	ZK^G;C
w:dem	aBSH4S
w:demand	kG>H?=
w:demande	8RN;_G
w:demandé	@JHHCa
w:demeure	aDAGFK
w:den	QVZ3VC
w:denise	dHA@[?
w:denn	CLYY7N
w:dental	6BXB)d
w:dentro	@KR>[O
w:dep	A?AM9g
w:depart	7IHK_J
w:department	QI3DP_
w:departure	6G5JOb
w:deposit	b=@B/T
w:depot	DK;KLi
w:depto	?HSFBX
w:depui	3D/Y8q
w:der	]P;IRN
w:derecho	BHbJAE
w:dernier	T7@THX
w:dernière	B<aI:H
w:derrama	gg2E6(
w:des	M<<NXV
w:description	4DFJIm
w:descuento	5TDA8f
w:desde	=M;SCg
w:desea	?IXY=I
w:deshalb	UIh@:4
w:desidera	9CbEIP
w:design	ALENCg
w:desk	a?bO<>
w:despué	MBeT78
w:detail	BDX@YP
w:detalle	9F<BaT
w:deux	V@aEBF
w:deuxième	TZ=I?K
w:deve	[AYX1F
w:development	@MaKCS
w:devez	aI?BFJ
w:device	A>dMOG
w:devolución	;G>E]P
w:devuelto	2?ALKo
w:deze	@>M>WV
w:di	IJJ;[T
w:diary	VN;JG^
w:dica	;FGXWA
w:dice	:BTW8V
w:dicembre	OX>A@T
w:dicht	DI;E?j
w:diciembre	:74@Xf
w:did	(H)A4~
w:die	@IPGIZ
w:died	BMEMCg
w:dienstag	9@<AfD
w:dient	jJ]@<3
w:dies	K@sO:-
w:diese	RC^?PD
w:diesem	<Z=ATa
w:diesen	WJL?a8
w:difference	Z]>J:A
w:digital	@GTIFX
w:dinner	8=3ESh
w:dinsdag	NB3=aT
w:dir	@JALIf
w:direct	"t=?S[
w:directly	ENHNJb
w:director	[K=IaC
w:dis	@JcZ69
w:disappear	-7[EaH
w:disc	DKfMG=
w:discharg	RE3F8j
w:discharge	VF.@[K
w:disclosure	BK@FEh
w:disconnect	<GWKHQ
w:disconnection	nOGLI2
w:discount	^=O>4K
w:disdetta	SLEa<N
w:disdetto	SJ[=BS
w:dishwasher	AK?L@f
w:display	=KQL<^
w:disregard	#KBF>~
w:district	4F6C+u
w:dit	_DSR?D
w:dividend	,LFLDs
w:dni	>Hc>;P
w:do	ZUOSS8
w:dob	9D4H;~
w:doc	=MJNMg
w:doce	CA<aI[
w:dock	MNQOaA
w:doctor	;JKLQ[
w:document	1D9BdT
w:doe	UE;]>I
w:doen	T;79Bg
w:does	aGa@,C
w:doesn't	aJPAZ=
w:doet	6CVY[;
w:dog	@JTH=a
w:doing	<M<NKn
w:dollar	^DFD,S
w:domain	JSZ:;M
w:domanda	<KT;aE
w:domiciliër	;e2D9P
w:don	aH>HZG
w:don't	J;E_LT
w:donation	4ZAH7g
w:donc	Q<GSBZ
w:donderdag	8;:BhA
w:done	9:L=Mg
w:donné	@Ha7>W
w:dont	QCIJ@Y
w:door	PH?GL]
w:dopo	.3a[FF
w:dos	aW<G&S
w:dose	,:N@gM
w:dossier	.@R@^]
w:double	,B+Aa]
w:dover	6JKOFl
w:down	V:V<PI
w:download	=JeFW4
w:dr	P>>A=b
w:draft	cX1=R;
w:drauf	UIZA=M
w:draw	Z;JDJR
w:drawn	g<;LHC
w:drei	K9eBXB
w:drie	W;^>:N
w:drink	0FNB4l
w:driv	9Fd?ZH
w:drive	@B_BDP
w:driver's	LN@CRX
w:droit	O;NN2Y
w:drop	]BF8VF
w:dropp	R@RH;S
w:dry	/AWBKa
w:dt	Y>9G4V
w:du	DCCIKk
w:dublin	AMKM3m
w:due	Y:HCaH
w:dues	[a1?&M
w:dura	?DdS6E
w:durante	IICKCe
w:durarán	CI;I?i
w:durata	;Do?;<
w:durée	DGFC;d
w:duty	TG@@:W
w:dwarka	AHHLHe
w:dès	;RP@PU
w:débito	9j:C??
w:décembre	K?<E[V
w:défaut	VBb[81
w:délai	VPYR3C
w:dépense	IMENLa
w:déposer	eEABW@
w:día	MFVV"V
w:días	G:e:0M
w:dürfen	hJ_K@0
w:each	g]8CN<
w:earlier	@BX>Ka
w:earliest	DG3CV]
w:early	"CDBTl
w:earn	-C]G9X
w:east	F:OJ<i
w:easter	=GQAQ]
w:eat	DL<GId
w:ebenso	COGDKc
w:ecco	cD@LIH
w:edition	>EDMGg
w:ee	8E<D6r
w:eee	BIAI@g
w:een	24STPW
w:eerst	=c:D8V
w:eerste	aaM;W.
w:efecto	=A0A6v
w:effect	9@^?1T
w:effective	G@KC>b
w:eft	aB=J3J
w:eight	7D[BG^
w:ein	UXCa)H
w:einddatum	99y@7)
w:einde	?>iZX%
w:eindigt	1@_<@W
w:eine	Z8;FI_
w:einem	FIT?IW
w:einen	KNRS/V
w:einer	ZDdO>6
w:einfach	^YWJ9@
w:eingang	iE3Q<@
w:eingegangen	BF<K<m
w:eingehende	=GJLLe
w:eingeht	bIAZ<5
w:eingezogen	Qf5BF9
w:einlösbar	;Ba@4N
w:einschließlich	VEC]Q;
w:einspruch	@N:?m4
w:election	6HPJ5a
w:electric	QH9J5j
w:electricity	J=^@HL
w:electronic	:HQO^O
w:elke	SCd7:D
w:elle	4Zg12F
w:else	TH].LK
w:eltern	7I<H3o
w:elternabend	@G;I]L
w:em	08R@>b
w:email	/EYT_L
w:embassy	_J@H9K
w:emergency	5CFJEp
w:emi	ZP8I?L
w:emisión	=H>LAn
w:emitida	HL@KLf
w:empieza	^>OFaA
w:empiezan	FF@INa
w:employee	@K=EFh
w:employer	#I>@;~
w:employment	;Fa>;T
w:empti	aG8E]A
w:empty	GD];BV
w:encaissé	7JLOMg
w:encore	9CMEW[
w:end	K>Y_.N
w:ende	JHf;4D
w:ended	<C3>9{
w:endet	F2YXIE
w:ending	=ae=;C
w:endorsement	CK=MFh
w:ends	+6vC2B
w:energy	^O>@2U
w:enero	Og3;.M
w:engineer	(?P<aT
w:enjoy	*BaA1l
w:enough	Ha6f4N
w:enrol	IL9AWX
w:enrollment	BIAF@j
w:entfällt	A=?C[]
w:entgelt	5E<GJq
w:entitl	-EiI:N
w:entièrement	JJDLDc
w:entra	;>NB=^
w:entrada	;?1a_I
w:entre	-/)<a]
w:entrega	CH7Xb?
w:entretien	8@QEaI
w:entri	aCQ>^5
w:entrichten	fJ;G>@
w:entro	i;<^]+
w:entry	]@WA?H
w:envelop	FI8J3g
w:envelope	oGVBS(
w:equal	cFCG_5
w:era	171A6{
w:erfolgt	;WBCaS
w:erhalten	?;R>6h
w:erinnerung	CDFDDa
w:erlischt	@Ee_G1
w:erreichbar	GLCEAj
w:error	9I6Dea
w:erst	:Y=]<[
w:erste	Jg0D>I
w:ersten	gWAE;;
w:erstlaufzeit	HJa7IQ
w:erstmal	9ce6E3
w:es	OHLcGG
w:esa	1<UQ;^
w:esce	HCBKBf
w:escrito	EAPQ@Y
w:ese	_?=RUL
w:espace	;BMc5J
w:espera	VF_=]1
w:espèc	ZFBD=R
w:essensgeld	>cGHDD
w:essere	OB[6QH
w:est	:7FFKl
w:esta	Y@JQ3S
w:establish	@I<NHj
w:estar	ZFK?_@
w:estará	CGCHAh
w:estate	SI?J?T
w:este	D>3eYP
w:estimat	3E=ETd
w:estimate	0I)DMu
w:estudio	.>>F@t
w:está	1:a6CX
w:esté	FB9RVV
w:et	LWU?a@
w:eur	r>";:D
w:euro	gb=;"J
w:evaluation	CMGMFa
w:event	6JHI]Q
w:ever	FEKG3_
w:every	JZ@<L[
w:everybody	=Ba:1c
w:everyone	IF6E5j
w:everyth	PG3@3l
w:ex	/G4D<r
w:exam	O@LAYH
w:examin	BMFHGc
w:examination	]D5E_G
w:example	"8cX#f
w:exces	a?7GEN
w:exchang	=H5LDo
w:exchange	5A5H8t
w:excus	]LAF@Q
w:execut	=IJJAc
w:execution	@M?NLj
w:exemption	:FmIF9
w:exercis	3K/I@w
w:exhibit	JK9J?h
w:exhibition	TK1I;j
w:exigible	p:@HC3
w:exist	EKaMEN
w:exit	7B]SVG
w:exp	%1s9-9
w:expect	U:6;&e
w:expens	@MLPMc
w:expir	3:e?5P
w:expiration	);j>8B
w:expire	:6a@ZA
w:expiry	">qA;D
w:export	CMENNa
w:expres	=JBJGe
w:extend	MDgA6@
w:extension	MLZIe6
w:extra	P6H?NY
w:eye	JJ5KaX
w:eén	WBXZ6A
w:f	L<N@<a
w:fa	QS@@8^
w:facciamo	E@9IR]
w:factura	HS(Yg>
w:facturación	>I9H^T
w:facturado	ILINMa
w:facture	<D<DVi
w:facturé	=LSRa:
w:factuur	N>RF8^
w:factuurdatum	DDEJDg
w:fail	H@VSSL
w:fair	:@3JUk
w:faire	bG+N^@
w:fait	/?@<Cs
w:fall	h7aG4:
w:famili	PL=MHX
w:famill	dDBA?A
w:famille	HGQB?X
w:family	J=Y@KW
w:far	0Ffa6I
w:fare	aBJ>SA
w:farm	=GFGJc
w:fast	7I@IW_
w:fattura	OL7W:a
w:fatura	.EBIAr
w:fault	8NVK@_
w:faut	]H_:=3
w:faute	OJ9D_N
w:favour	_HVL9K
w:feb	cLFMIA
w:febrero	ObRJEA
w:februar	SdRI@:
w:februari	Vb9IBA
w:february	_F[F;?
w:fecha	S>BMLY
w:fed	8LENKl
w:fee	j[=G0F
w:fees	z;F?";
w:fell	5F@IPj
w:femi	QIDK@a
w:fence	8C:F9j
w:ferme	XD8FA[
w:fermé	FHSJ=X
w:fermée	HGCLEf
w:ferry	IH0A6m
w:fertig	>I;aEb
w:fest	_AND:L
w:festivo	D@3C<o
w:fetch	>AYFXT
w:few	8KPJ?h
w:fibra	9GcKIF
w:fibre	U?8I>c
w:field	3EOGVT
w:fiesta	GJFLAc
w:fifty	;HXJEX
w:figur	;HFIWe
w:figure	[Z>JED
w:fila	5^IV5Q
w:file	PTM:WK
w:filed	.INF]S
w:filiale	?J@[@W
w:filing	HH1Ii9
w:fill	HASEj;
w:fin	D7TLcE
w:final	ZCV:LH
w:finally	CK@^@S
w:financial	=LRLMY
w:find	SBS8AV
w:findet	@F?GVW
w:fine	m<3:AE
w:finisce	=[kG=.
w:finish	89k=#N
w:fino	K<]WCH
w:fire	8EbG0N
w:firm	RINJ8R
w:firma	j98C2@
w:firmado	XJA?]D
w:first	XX<>@X
w:fish	SHa=NE
w:fissata	GABFaF
w:fit	ZGbDC=
w:fitnes	DLBLHa
w:fitt	B@+C(z
w:fitter	GJ8KY^
w:five	MF8SVT
w:fix	YDbD3@
w:fixed	<Ao<O?
w:flat	:Aa;YH
w:flight	6GQITV
w:flood	;IIJ>b
w:floor	=B.EIp
w:flower	>L;KU_
w:flu	:L6JbS
w:fly	7A^?_F
w:flying	XD;I;V
w:fob	9GbKCJ
w:folgebeitrag	ENGMIb
w:follow	T=:>>c
w:fond	dE9@8O
w:food	<=MEXZ
w:force	0C_B/S
w:forecast	VG:E?V
w:forfait	3@;KCs
w:forfeit	LHcG9A
w:forget	IELG*c
w:form	8@GLiN
w:forma	7XEW7a
w:formule	=USY9P
w:fort	@JaI<P
w:fortnight	P_WJ=A
w:forward	>C8B]Z
w:found	e7>V(H
w:four	I9^JON
w:foyer	XC>=4d
w:fr	TQ&NcG
w:fraccionado	^ZLMM5
w:frai	L>LHaK
w:fram	7E_H=I
w:frame	^JkMD.
w:frau	D??@[Y
w:free	0JR4Fh
w:frei	::TH6i
w:freiburg	AK@MEh
w:freitag	YH?U^8
w:fresh	8EgK4D
w:fri	[<J7_=
w:friday	Y9PRPG
w:friend	*DeQ-O
w:frist	_>XF4I
w:front	fFKF1K
w:frost	WDJG:V
w:frühesten	FJO<:a
w:ft	3HZJ<R
w:fue	;>6?>o
w:fuel	PEHG3[
w:full	T>[KUD
w:fully	1KLIB_
w:fund	a0V;)M
w:funeral	ID5E3g
w:further	NKq9=B
w:fx	BHIMJd
w:fällig	gLY;P(
w:fälligkeit	Y2?D7R
w:fälligkeiten	h>FFFD
w:février	<K7C3n
w:fünf	?IYJCV
w:für	QGUP?N
w:g	4BUE6c
w:g'day	8J=KDh
w:gal	<KEMEk
w:game	JC>J9g
w:gap	^Z0GWS
w:garanti	SRVD9M
w:garantie	8?sA55
w:garantía	;=ZD8T
w:garanzia	=D[AAS
w:garden	;:?=0p
w:gas	M1CBNa
w:gasto	N=1>dO
w:gate	R@a<"V
w:gave	@DZD1[
w:gb	==l@.@
w:geb	CG?MBk
w:geben	TEV[F2
w:geboren	HHFJEc
w:gebucht	<KKOHf
w:gebühr	L?;Q7a
w:gebühren	N9IFIX
w:gegenstandslo	>M>>@h
w:geht	NQmRM(
w:gekündigt	IDON@Y
w:geld	xOF%->
w:geldig	ADK86_
w:geldt	6BK:>j
w:gelieve	YH_BW/
w:gelöscht	9IaH@R
w:gemaild	5DBMHn
w:gemeente	QD5>P^
w:genannten	?aMHBW
w:general	8HHJeG
w:generat	JIBF<h
w:gennaio	aB?LHE
w:genügt	?I0eZ5
w:geplaatst	?>[>=U
w:geschlossen	4@a=MQ
w:geschrieben	>I;HFk
w:gesloten	=A<A+x
w:get	J;=5Tb
w:gets	t@Y>H,
w:gett	G?OF^H
w:gevraagd	@@XHBZ
w:gewoon	NbVFK=
w:gewähren	cNMNM<
w:geöffnet	GJAI>b
w:gibt	NE3<R]
w:gift	<T%78v
w:gigoptix	CMANLh
w:gilt	M9YL%S
w:giorni	IUOS2T
w:giorno	>PWE6[
w:giovedì	:E=G^K
w:girl	IJDM<c
w:giro	N>DMGX
w:gita	NG9@c9
w:give	Z7W^D<
w:given	Q?SN8U
w:giving	2YSYPK
w:già	a:VG'O
w:glas	;GZE4Q
w:gli	e?5>8T
w:goed	@D3:5s
w:goes	Qb?AVL
w:going	X4OC5T
w:gold	4<RC6]
w:golf	ZJUWM<
w:gone	"?c:ZJ
w:good	S>l?<?
w:goodbye	0GhJ>E
w:got	HUQ=aH
w:graag	lAIGL*
w:grab	UG4C3a
w:grace	vA,a4+
w:gracia	N;;X;Y
w:grade	:J2Fa]
w:grande	@C<GdE
w:grant	::c>*W
w:grateful	hLFI;B
w:grati	.<80Tn
w:gratuit	IKCa:L
w:gratuita	7C;4Va
w:gratuite	4G05ZY
w:gratuito	CG5@Ld
w:grave	[L]NM>
w:great	XMBM>S
w:green	*Ej;JG
w:gros	5H6KFo
w:grote	@Ea?E[
w:ground	]a0@?I
w:group	/HCF8t
w:grundsteuer	gEGIE:
w:gst	=WCY<X
w:guarante	2EjE9?
w:guarantee	2DdF=H
w:guest	BD_@WG
w:guthaben	8DFHKj
w:gutschrift	QA?GB^
w:gym	?[fH??
w:générale	AF>DO[
w:gültig	?EZ>7S
w:gültigkeit	JIcJH=
w:h	24GHcP
w:ha	42CL1x
w:haben	K7I@>h
w:había	>IXDHT
w:hace	J]E49Y
w:hacerlo	9D[d=;
w:had	,R<WMj
w:haggi	ELHIKe
w:halen	F]AIb:
w:half	kE,BaB
w:hall	>>K=_U
w:hamper	5_@MEa
w:hand	V:ASNS
w:handl	?IaNAF
w:hanno	1K]D;W
w:happen	nX,=0F
w:happy	_J4K2Y
w:harbour	S8SS,Z
w:hard	:K5f:Y
w:has	KBJ?Af
w:hasn't	fH4U1L
w:hasta	S.[XIB
w:hat	CIG25p
w:hate	ZI_MK8
w:have	X>HNXK
w:having	ZH3C[I
w:hay	@9VFbC
w:he	N>D;MZ
w:he's	aB.D[E
w:head	TEBE8a
w:health	%XB<iP
w:hear	@?JP_Q
w:heard	KGFC9c
w:heat	ZGKD8P
w:hebt	9WF<XP
w:hecho	PI9F<a
w:hedge	7H8?Xd
w:heeft	T1TR'U
w:held	V=3CRX
w:hele	8E>KQa
w:helften	kEHMD8
w:hello	NC^C6L
w:help	a?YF5D
w:hemo	9BKFdF
w:henrike	IJ@MIe
w:her	^;BGFU
w:here	U?];1S
w:herinner	;DSG>b
w:herr	<D;F^T
w:heur	@FA_Y@
w:hi	XML;LM
w:hier	YIMX:I
w:hiermit	ZGV<b7
w:hierover	@CAIBg
w:high	ELFL<j
w:hij	@SAG:d
w:hill	:IBLDk
w:him	<A3@Vi
w:hip	CNAMGd
w:hire	PS_<2B
w:his	L=GNHa
w:history	-=6J^_
w:ho	5BaSa9
w:hoeft	;<K3Qg
w:hogar	7EEIDh
w:hola	>HTFBW
w:hold	Q:a1RE
w:holiday	YD7B,^
w:home	B?>BSb
w:honour	MF_F:H
w:hope	JB/B1n
w:hora	-?d9g2
w:hospice	Z;=G]C
w:hospital	[>aCL@
w:host	?<fF5I
w:hot	7EQE<a
w:hotel	e7)COH
w:houden	8Ua>7O
w:houdt	a>a:7M
w:hour	+FEBXo
w:house	P>O=eD
w:household	:MQL9^
w:how	XhHD_5
w:hp	JL>LMa
w:hr	=KIGbK
w:huidige	IK^@>P
w:hull	DKGJBb
w:hundr	-HKK<n
w:hurry	aFBH=X
w:hut	SIRG]>
w:huur	SSSC8Q
w:höhe	Na6V<P
w:i	PD[E2Y
w:i'd	mG?YK4
w:i'll	[>#>%a
w:i'm	Q<"H"r
w:i've	ND=Y*a
w:iban	BB@GQf
w:ich	eK=J7T
w:id	+BN@bW
w:if	ZBBQd?
w:ignore	;E1D2r
w:igual	a]8c=*
w:ihn	Z[Z9O2
w:ihnen	D-=CMm
w:ihr	"=hAOQ
w:ihre	P-[LRJ
w:ihrem	Pa:ADH
w:ihren	TDRRV@
w:ihrer	2VQNUL
w:ii	aC2H7Q
w:iii	mFBK=5
w:ik	iD8AKD
w:ill	=NGIW]
w:im	JF]?AR
w:immer	SKb=<C
w:importe	PA-9WX
w:importo	Vd>DA0
w:impos	;H?J?h
w:inc	@HJLDh
w:incasso	Df9@W?
w:inception	WK8HEa
w:inclu	WK>LH]
w:include	@K;L>m
w:incluido	>[7B=a
w:income	=GNBcU
w:increase	BC?LHg
w:info	=A_HYA
w:informamo	M7bC@L
w:information	5aRB,T
w:ingangsdatum	IIGLCc
w:ingresar	iLDCC:
w:ingrese	]FAI=N
w:inicia	D6_I?J
w:inicio	GE;F=m
w:initial	TLaKK?
w:innerhalb	a>JVBH
w:inscription	7B6>T]
w:inspect	3FQE;i
w:inspection	%6^:KT
w:install	;>BHAl
w:installation	;I?I8m
w:installment	G6YKD[
w:instalment	fX2F=D
w:instead	SL">[^
w:instruct	kL>K?7
w:instruction	7LYdC>
w:insur	CEaA7H
w:insurance	<;k9=S
w:insurer	=EM;5h
w:interest	aH[B,J
w:international	HLTK5[
w:internet	4DJG?o
w:interruption	@D_EEU
w:interview	>H0EYW
w:into	B:NV=c
w:introductory	.CjJD?
w:inv	9HCKFn
w:invece	V@MR5W
w:inventario	4H4F8s
w:invit	=KOKIa
w:invitation	:H6CIp
w:invoice	YD6I?^
w:io	:EEBVX
w:ip	BHLNMa
w:iscritto	9@]PT<
w:isn't	R?cK0K
w:iss	?KRMFU
w:issu	3EPF3p
w:issue	JIEC>a
w:ist	H/Y<ZQ
w:it	aAaGK:
w:it'll	+jHCQS
w:it's	JOaAVA
w:item	,BGGfS
w:itemiz	HNJN?a
w:iterra	EMCMMe
w:its	MJ_=-T
w:itself	aWAP/Q
w:iva	=nOC;8
w:j	5G>I?p
w:j'ai	AHSJe8
w:ja	ZZ[:3E
w:jaar	-?jY9H
w:jaarlijkse	;:OD?c
w:jaarnota	FF4H@m
w:jab	=HGEZZ
w:jahr	VCHa6K
w:jahre	8BbS6J
w:jahresabo	FWbCD=
w:jahresbeitrag	Of=V=4
w:jan	OCGI>Y
w:januar	Da[B<I
w:january	J??HHa
w:jetzt	;Wg35L
w:jeudi	@E?GUV
w:jeweil	S^ON7H
w:jij	JE2UP]
w:jo	<BRKA]
w:joan	OF@JRV
w:job	3FWB7b
w:john	:NBNLk
w:join	BT=@)n
w:joseph	?MDKTa
w:journey	>J^IMN
w:judg	CLDNEh
w:judge	XL=HAR
w:judgment	9LFI[d
w:jullie	9=]5TS
w:jun	hA8E<B
w:junior	aC9G9L
w:junta	D7H@dQ
w:jury	;HSGbH
w:jusqu'au	G5U^EM
w:just	8LaLXH
w:k	92YB2b
w:kan	F;K^]3
w:kann	/AL/eU
w:kantoor	aHJO5Q
w:kanzlei	=J:a;[
w:karte	=PMPKX
w:kassenzeichen	WCEI?Q
w:katja	DLDNl4
w:kaution	bD=CAH
w:keep	kL],F7
w:keer	]a:C=?
w:kein	aE:;:]
w:keine	8D2WCm
w:kept	JF:@[Y
w:kes	iG@NB9
w:kestrel	LJ8IPb
w:kettle	PH2L[W
w:key	Y6W:UB
w:keys	5?m;UA
w:kg	R@5C8a
w:kick	a=@J?V
w:kids	??<J4n
w:kind	RZWFT;
w:kinderen	;GAJNh
w:kindly	RQN7^E
w:kit	cG9G9Q
w:kita	;WFKCZ
w:kitchen	OB7<[X
w:kl	[I;K=R
w:klaar	BH@^?V
w:klick	2IUZ7M
w:km	:?AAMa
w:knee	0JK_3Z
w:knock	YERG7N
w:know	<CUWd5
w:known	6IWLFU
w:kom	FHEI;i
w:komen	O:W-?b
w:komt	P2E6dD
w:konto	[T;E1N
w:kontoauszug	@LELIh
w:kontostand	5H?MCk
w:kontrolle	<B7C_O
w:kort	BJ?DDk
w:kosten	ZCRN5Q
w:kostenlo	VG7YSH
w:kostet	ZG7AIa
w:kowalchuk	>J_KIG
w:kr	l50;,<
w:krijgt	.:17%~
w:ksh	fG9J/G
w:kun	WERD[5
w:kundennummer	AKEMHk
w:kunnen	4F_9^>
w:kw	:AKLMj
w:kwh	D;VG7^
w:kx	?JMMF_
w:können	C;I[[D
w:kündbar	>AaW?2
w:kündigen	T?Xf+"
w:kündigung	0CMlA?
w:kündigungsfrist	FG=gGD
w:kč	a;6@4I
w:l	BVJC6a
w:l'abbonamento	;XEW7Z
w:l'acte	JIHM@e
w:l'addebito	BYMG<T
w:l'agence	MG@G]I
w:l'amende	WJ?62a
w:l'an	AJSC<[
w:l'anno	2X>^^B
w:l'année	aBaR<6
w:l'assemblea	GHBLe?
w:l'assemblée	HIDL=f
w:l'iscrizione	TI[MT;
w:l'échéance	YEaBD<
w:l'étude	aB>I<M
w:laat	0>WUW:
w:laatst	5A5[4e
w:laatste	NKa[3A
w:label	HCLSb=
w:labour	5EaD3O
w:ladi	aJaMD9
w:lads	YJTK=I
w:lady	TLTE=M
w:lake	?LDL>g
w:lamb	aH8L<R
w:lamp	5K:LXa
w:lampada	8BaY6V
w:lance	LLKMGa
w:land	>A>@We
w:landlord	^>C=0U
w:lane	NDMF1^
w:lang	P@8C.p
w:lantern	=J:D=j
w:laps	2<c;5Q
w:lapse	1BaF@O
w:larkmobile	AE9IAp
w:las	3;MJ_O
w:last	HGQ?LW
w:lastschrift	-g=CCM
w:late	cL6>+T
w:later	d@PTX/
w:latest	eBIGFE
w:laufende	CBq966
w:laufzeit	AHn:@7
w:launch	;D7KbY
w:laut	?HM]6U
w:lave	=HBC<f
w:lavori	;H7G9o
w:lawyer	SL9EWW
w:lbs	HLFLDa
w:leaflet	IM=MKf
w:league	4IXIAb
w:leak	HFPA>^
w:learn	CL6J^N
w:lease	=GaP@I
w:leaseholder	_IEKa?
w:least	IET<HY
w:leav	QN;UBY
w:leave	PZDhR:
w:leden	HI5U9a
w:ledger	[J?JFL
w:leed	>J2GTa
w:left	@Kk>?I
w:lei	;WO@e@
w:leider	ACOM?a
w:leistung	4EYJGa
w:lemon	KNLOEa
w:lena	ALaE=U
w:lens	<AjE6K
w:lent	>L;L<m
w:les	YP%0S]
w:lesen	CLQ=Ua
w:lessen	AHKMCg
w:lesson	@9D[XY
w:let	M@bFd+
w:let's	lGBCO*
w:lets	NJkKA7
w:lett	9LIHaQ
w:letter	NB:RJ]
w:lettre	:FKo3,
w:letzte	Wc(SID
w:letzter	OOOZ.M
w:leur	=F5C6p
w:level	>I[M7W
w:levi	WL[LF=
w:levy	m@/H<?
w:ley	>C2ASh
w:li	S?;6SV
w:liability	@JcFQB
w:liable	PN<KGa
w:licence	H>lD.E
w:licens	7;O=Db
w:license	<MaMM^
w:lieferung	aGYIDA
w:liefst	[I88f2
w:lien	aCMF;E
w:lieu	FV:BNX
w:life	AAOAaJ
w:lift	M@>B8d
w:light	NV1G;a
w:ligne	cS4YO?
w:ligt	<>5[^H
w:like	a>LIa:
w:limit	SAKC7V
w:limite	[:Xa38
w:lindqvist	KJiLC9
w:line	1>b6"[
w:link	8>A7db
w:lisbon	=?>Df@
w:list	E<O6RW
w:lista	a@_=9:
w:litr	6KAK/u
w:live	R>IB'^
w:llc	>LTKIS
w:llega	EG]G>M
w:lo	=FgN7O
w:load	G:BDOa
w:loan	eBFBLC
w:local	]ELE<M
w:location	aFdGA=
w:lock	;Jg;a4
w:locker	;D^9RO
w:loculo	9JeB=N
w:lodg	A2BBcV
w:log	FM;MYU
w:loi	CJ?LCi
w:london	;@8Io0
w:long	NUSVY?
w:longer	MAu.A8
w:look	:HH9Za
w:loopt	>OeI-H
w:looptijd	CGgJE>
w:lopende	FAnGA3
w:lorry	RFPL9V
w:los	[X@%JU
w:lose	OJVJ?M
w:loss	UIGJ?U
w:lost	A<q8)B
w:lot	aC'G5e
w:love	aI<FRK
w:lovely	@L;LhF
w:low	4KNKTY
w:lowe	CMJONa
w:lower	FDWC6W
w:loyer	YN4B=V
w:ltd	DJ7MCn
w:ludlow	IK8KEf
w:lump	L5<JAa
w:lunch	2BAJ7t
w:lundi	BI<T7g
w:lyon	IIBMDd
w:là	@KNa_5
w:längsten	^@W<;L
w:läuft	8>wR51
w:lì	=AEAWY
w:límite	]@EVFD
w:línea	LF:X>_
w:m	/@bLWJ
w:ma	=?1LYc
w:maak	iE@@V1
w:maakt	h@5H7J
w:maand	.Pq3.F
w:maandag	?A4YOZ
w:maanden	,Hh4.O
w:maar	SWM;7V
w:machine	5CL?Lc
w:madame	XB<IH^
w:made	B?6<Sl
w:maestra	OI9Af6
w:mag	X<U90Y
w:mahnung	<DAJAi
w:mail	F9M_DT
w:mailbox	]BaF;<
w:mailtje	HJTSS=
w:main	9G=[7i
w:maintain	cCGOL@
w:maintenance	P?LCAV
w:mairie	^G;D<W
w:mais	?FLQG]
w:make	kEH3M@
w:maken	VF>9WP
w:making	OHCNJa
w:mal	)eMZ9C
w:male	CC;IEc
w:malgré	<JGKJi
w:man	UDOB=V
w:manage	[F>XY>
w:management	T<4@OX
w:manager	7:?>Di
w:mandamo	9F<X9f
w:mandat	;aTA4K
w:mandate	VV=HNU
w:mano	;GTD^E
w:manufacture	aOPOPA
w:manufacturer's	BL;LIg
w:manutenzione	CI?J+t
w:many	?MDFcK
w:mar	RB6E9Z
w:mardi	9;2C_O
w:margaret	J=aFOH
w:mark	JHFD7e
w:market	REWG<P
w:marri	8?2E3p
w:marriage	DNHOMb
w:mart	_E;@BT
w:marzo	]Se>>9
w:mastercard	aQ8FM>
w:mat	>EZF@T
w:mate	ZAY=FB
w:material	JH:C<c
w:maternity	9JOMId
w:math	7BHG^M
w:matrícula	jAI5)P
w:matter	jJ9H<@
w:mattres	5KNI9d
w:matur	NAeC9D
w:maturity	=?s=L2
w:max	5D@GXf
w:may	SB>MHa
w:mayor	?HWLVL
w:me	o9IJ<C
w:meal	[LR=Y@
w:mean	gLe;O(
w:meant	PM[?>V
w:mediante	[[A@GD
w:medical	/DC@iY
w:mediodía	HGRFh4
w:mee	U<aLCD
w:meer	U85PK_
w:meet	M>1EaW
w:mehr	LBTS0Y
w:mei	=daJH9
w:melden	4D:.dZ
w:member	YO@PDS
w:membership	@Bba-E
w:mend	9IaF8N
w:mensual	8b^HD7
w:mention	IF]I?I
w:menu	/95GOt
w:merci	]>*Lb>
w:meridian	]D_JH>
w:mes	KSI[4P
w:mese	2WaT"L
w:mesi	+IaDBT
w:message	1J7f6^
w:messr	:MWNKU
w:met	@NNNFX
w:meter	G?@DPf
w:mi	W93IHa
w:midi	a;0CWF
w:midnight	T@aD5J
w:miete	W>Y=5R
w:mietverhältni	@EWGHQ
w:mijn	>BPd)P
w:mile	1@OH:a
w:milk	A:?FGk
w:mill	PFOG>X
w:min	VATI@Q
w:mindestlaufzeit	;NlBC5
w:mine	<KDJbH
w:minimum	KErD=>
w:minorée	aLHLHG
w:minuit	NXTa;4
w:minut	1F@FIm
w:minute	=LAHP[
w:mir	j@6HT:
w:mise	:C9G=s
w:misma	8]L>SN
w:mismo	QI_U@4
w:miss	p=-EHE
w:mit	;FUEbL
w:mitad	cC>G=H
w:mitgli	BLhI9;
w:mitgliedschaft	SKaE?D
w:mittwoch	aC<E_=
w:miércol	DG<Vk4
w:mlk	:LEM=j
w:mm	@L<HAk
w:mme	NEGZ<T
w:mo	GB9aVK
w:mobile	R9P;3Y
w:mode	McGLF=
w:modulo	=H;6_T
w:moet	a3>SHK
w:moeten	:[NT1W
w:mogen	JL7K:l
w:moin	:DY:9a
w:mois	"amHA<
w:mon	S:E^^<
w:monat	XTDV;K
w:monate	1JnL3?
w:monaten	?IZ@Ia
w:monday	ML0CMe
w:money	x:AH1>
w:moneylink	=JNNOd
w:monitor	aHkH<.
w:montant	Os7>:2
w:monteur	5A<Dh?
w:month	WXW[D9
w:month's	_9798c
w:monthly	bHL:.J
w:more	?7SBDc
w:morn	Z?9DMQ
w:morning	YK>NAQ
w:mortgage	S6a<-L
w:most	5IKFTa
w:mot	.=jSIC
w:mother	AITNHa
w:motor	-CUC:Z
w:move	/=UHTX
w:moved	>9B?Sd
w:mr	Z<6=Fa
w:mrs	D=A@Mg
w:ms	<<@>Eo
w:much	1GUEaY
w:mulhearne	=F>KHn
w:multa	CFR=WY
w:mum	YJ=?4X
w:museum	3GIEOd
w:music	IMQ[W>
w:muss	X>U]J2
w:must	VBaJLB
w:mustermann	:DGJJh
w:muy	_4S[67
w:my	^==W=R
w:más	XP>]FB
w:même	_T^KG6
w:möchten	JDMaK8
w:möglich	;@QMaQ
w:müssen	>^OSP?
w:n	aKDCGK
w:n'avez	T^4a>H
w:n'est	X:a:BH
w:na	>7]NOM
w:naar	C0EFaZ
w:nach	J;X;OQ
w:nacht	;@0FZ[
w:nachzahlung	[;HLLP
w:nada	MaV[,7
w:name	C?]8eA
w:named	VGUH1Q
w:namely	dLLNH>
w:namur	HI?MFf
w:national	UL;KAb
w:nationality	KNDNJb
w:natural	CLdH9D
w:nature	AKFLFe
w:nd	L[5DaJ
w:ne	=ZRQKN
w:near	?J36]a
w:needful	HNeNC;
w:needn't	5J9G>m
w:neem	GJ<IOa
w:neft	;JIMFg
w:neighbour	8J>G6o
w:nel	a=N?Y>
w:nella	;C8<[V
w:net	]>2C<K
w:nets	WH5J9W
w:netto	gEEJHE
w:neu	IIFLFd
w:neue	L1bF>M
w:neuen	Fa^S0=
w:neuer	AaBI>R
w:never	aACI=Q
w:new	;VQA?c
w:news	WJRF<O
w:ni	6BRT7a
w:nicht	FRQX:Q
w:niente	OE@b:P
w:niet	P%Dc;W
w:nieuw	GLOJ?[
w:nieuwe	/m1ZTA
w:night	<:E>fS
w:niks	>:H;6k
w:nil	&IWH=u
w:nine	?BBCNf
w:nitrom	JNGOCb
w:no	B>GWO]
w:noch	S:Y-AT
w:nog	RM=LSU
w:noi	1]*VQ[
w:noleggio	@XbCFA
w:nominat	7GJMDj
w:nomination	3J;<eG
w:non	M7Rk*N
w:none	>@aA7L
w:nonostante	DJGJBd
w:noon	>?O:gI
w:normal	Gaa?AJ
w:normally	9L6I:l
w:northbound	;H>NCm
w:nos	"Ea?7a
w:nosotro	+?VCN_
w:nostra	@J<?[P
w:nostro	8HUD?a
w:not	Q8QUAU
w:nota	HJDL=h
w:notdienst	@F;K>k
w:note	INCO,e
w:noth	,KO@Ar
w:notic	=G_K>V
w:notice	<CHpJJ
w:notre	F:Z:MT
w:notwithstand	DOCNNd
w:nous	W;SeW2
w:nouveau	<bK:7T
w:nouvell	8==[6d
w:nov	@KENLg
w:november	>E=KDm
w:novembre	4<@G[f
w:noviembre	=?>KHi
w:now	a>K@5V
w:nr	1@VI<a
w:nu	S@_E>I
w:nuestro	4C[ZAL
w:nuevo	.=b3+_
w:nuit	?LKF]M
w:number	U9O=YM
w:numero	X9V7RH
w:nummer	EGR<=^
w:numéro	>YjDF5
w:nuova	9:[:2b
w:nuovo	7O@P?h
w:nur	6=Na6a
w:nurse	<KDBCh
w:nursery	]CbI?<
w:nutzungsrecht	@CaFEG
w:ny	aEMNKD
w:nächste	3O_ROE
w:nämlich	_HdED.
w:née	JLGLHa
w:número	T^MH??
w:o	aIIs?1
w:o'clock	XE<G9U
w:objection	%G18}1
w:objet	9E;=9o
w:oblig	WMKH9U
w:obra	<FJD3i
w:observ	FOIOIa
w:oct	AKHNMe
w:oder	mF2YF9
w:oduya	EN>Ka[
w:off	GNZV:Q
w:offen	hCCJI?
w:offence	5E7F<u
w:offer	8DA9Tk
w:offert	SCB>8^
w:offerta	I_;KEO
w:offerte	FJADBe
w:offic	CNFNJe
w:office	Q=?S_L
w:officer	1IFCcc
w:offre	BB?EBg
w:oficina	;J;BUa
w:og	FHDKHd
w:oggetto	28FDSc
w:ogni	5E6ISf
w:ohne	^?Y2NJ
w:oil	O@5IR[
w:ok	>;BGCj
w:old	8AP<0i
w:oltre	V>IW=Q
w:om	:1AXm:
w:once	SO_QC?
w:one	aGQNHE
w:one's	1@BBPk
w:ones	?X6>Sb
w:online	ZG2S]I
w:only	=IZCaH
w:ons	>9GOQa
w:ont	>HHF:g
w:ontslag	HL>^BL
w:ontvangen	;7KHQf
w:onward	VFGLa@
w:onze	S53'Sb
w:ook	00]5(j
w:open	a@CATU
w:operation	ZA9GMR
w:ophalen	GI?>WW
w:opname	KNJOEb
w:opt	6<3LiI
w:optician	IN_M@M
w:option	PK7UMY
w:opzegg	DI7^5V
w:opzeggen	@BUl(1
w:opzegt	@KXaFD
w:or	a@EcP?
w:ora	CELL@a
w:orchard	LH9I:f
w:order	OVD;<]
w:ordinaria	:B6DeI
w:ordinarie	j=CJL:
w:ordinary	3DML=e
w:ore	?3PZq-
w:original	/EEGQl
w:ort	ADFMGf
w:other	c>[NB;
w:otherwise	aYRaB*
w:otra	XWGFZ@
w:otro	PTdU>4
w:ou	hPaaD"
w:oud	EG=IQb
w:ouder	>F@D>k
w:our	P?9A@r
w:ours	PHLE;X
w:out	DQI@VZ
w:outage	FK:M>j
w:outside	UDJ@MR
w:outstand	V@+FaL
w:ouvert	LKFL@b
w:ouverte	LLKMGa
w:over	NOZ=DO
w:overdraft	3@aHCV
w:overdue	JA;I4d
w:overeenkomst	AC]E:L
w:overleaf	WL>GKX
w:overmaken	eGGH>A
w:overpaid	SM;NFW
w:overtime	3H;Dae
w:owe	bA6D4S
w:owed	X=5D1W
w:owing	Y>8G[F
w:owner	b8J@DK
w:p	>>E?fP
w:package	RCdQ<>
w:paga	a<?&_I
w:pagada	(=;GCx
w:pagado	G8XBFa
w:pagamenti	<HVI5[
w:pagamento	<N>E@e
w:pagar	dBS8:G
w:pagare	[BGY;I
w:pagará	[K?Y>F
w:pagata	U>PB>T
w:pagato	J;+9;o
w:page	D>JFXZ
w:pago	VZ+<3N
w:pague	rK>@E/
w:paid	UBIE9d
w:paiement	A^O>AW
w:paint	BE1=a^
w:painter	8J9LUa
w:pair	5H9I=t
w:pan	ZN=LBa
w:pancak	JMKN?d
w:panel	TWDF.^
w:panto	EE@J5h
w:papel	VIE@]B
w:paper	IA]4TJ
w:papier	?UQD:Y
w:par	4aBX3[
w:para	M*K^ON
w:parade	=I9J>l
w:paragraph	@JXI^H
w:parcel	CG1DJh
w:parcela	WEK>=]
w:parent	[=@LRL
w:parish	YDEG/[
w:park	J@E;fK
w:parkeervergunn	H]mGE2
w:part	^>>MAS
w:parte	JiR?1B
w:parti	KBJB3b
w:partir	BNKP3b
w:partire	>FZ?GW
w:partner	LL<KDc
w:party	NES>JS
w:parvenu	<JGLKe
w:pas	VPGO?R
w:pasa	P^09MS
w:pasado	@C;KGg
w:pasaremo	4g6W=G
w:pass	66uN%E
w:passa	>U6Ee@
w:passano	IHVH7a
w:passer	eD:C=G
w:passera	8D4GgH
w:passerà	A7LI[L
w:passport	J?4?fa
w:passé	KPY<4O
w:past	a>kD21
w:patient	M@I>9d
w:pay	tD5F@J
w:payable	a>>DAU
w:payer	e^J0-D
w:payez	aU<?7H
w:paying	W=I7MP
w:payment	Z[7@;T
w:paynow	ZIDJ<N
w:paypal	I@^NKM
w:paypoint	mKDMH6
w:payroll	5?>Cac
w:pays	<</C6p
w:payé	SICJ>V
w:pec	=HK_AQ
w:pedimo	UL?Cd=
w:pedir	8D^92Z
w:penalty	]G8AXF
w:pencill	7J<KCj
w:pendiente	_>GKIF
w:penny	_KYaG8
w:pensez	[DaHa-
w:pension	AQ9:Y_
w:people	2FRW^H
w:pequeña	DL]V>?
w:per	<_NFWL
w:perché	RUS36R
w:period	@CZQDU
w:periode	@CF?<e
w:periodo	W8ZG6N
w:permanecerá	BMAH@e
w:permanencia	:AiHC?
w:permanent	LN>NFg
w:permiso	<HkHY2
w:permission	3GhCKB
w:permit	FEe@EC
w:permitimo	MMAMHb
w:permitt	:CMH2n
w:pero	9DXbG8
w:person	KD@AaS
w:personal	>J@I@j
w:personalauswei	KLaJH?
w:período	?IMHKa
w:peso	@FGKId
w:pet	]8S9BO
w:petrol	TIYK@K
w:peut	>FMa9>
w:peux	iF:C;A
w:phil	5MPKaS
w:phon	NKFMHa
w:phone	W6VMTE
w:photo	:=ZAdC
w:photograph	2K5Dq;
w:piano	K?M=8a
w:pick	)aPRXQ
w:pie	fJBEB@
w:pilat	KHDL=g
w:pipe	9I8IZX
w:piscina	HK9G;l
w:pitch	GFeH=J
w:pizza	=G<KaN
w:più	H5Wg-I
w:plaat	CaX=AI
w:plac	>>=AX_
w:place	WJ_=HB
w:plan	RI[aM6
w:plann	9[J<GZ
w:plant	9F<C7m
w:plate	9@UC8a
w:plateau	KLJMGa
w:play	;BaCQH
w:plaza	N8P;.a
w:pleas	GMGNHc
w:pledge	j@6J:@
w:pls	w=6>Z"
w:plumber	KKEI;a
w:plus	]EaY>9
w:pm	8@:QaU
w:po	ZCaE;E
w:podrá	3AY4aE
w:poi	GR^Y6=
w:point	%@A>Io
w:poli	B=a;9L
w:police	4IUEXU
w:policy	7EcSFI
w:polizza	Z:UHGK
w:poll	8H<J9n
w:pool	.EY?LW
w:pop	a[DBR>
w:por	DAQ_9W
w:porcelain	DMJNGa
w:port	>HCH3k
w:porta	UIXC7V
w:portal	-CCSnB
w:portion	_J8I=U
w:porto	a@9F@K
w:portugal	RM?ME[
w:pos	4M@MDp
w:possession	5HlD;=
w:possible	ZN=L@P
w:post	;<=PXf
w:postal	>LfJTD
w:poste	@KPa?E
w:poster	=F^E[F
w:postmark	jA3B4F
w:posto	;Ae;1Y
w:pot	QF?K9b
w:potato	XJFJ=Y
w:pottery	DJLH@_
w:pound	XJ=?3W
w:pouvez	<ECWaG
w:power	>YgG0B
w:practice	YANK9N
w:praxi	CN<E<i
w:pre	-cPEaC
w:precio	(9KK/l
w:prefiere	BGW[]4
w:prei	/J>6-t
w:preisgarantie	:Ba;2O
w:premie	8ZSGDN
w:premier	VQK@6Q
w:premio	7a?BA_
w:premis	.Ep=7?
w:premium	_FR<AK
w:première	/eK>2S
w:prend	BTfB@>
w:prepaid	S=VITH
w:prepar	=E3F=w
w:prepayment	]H7KF_
w:prescription	?Eb==L
w:present	XNhC/=
w:presenta	BJ?HEh
w:presentar	2FL5cO
w:presente	UDS9UK
w:president	6J9J=v
w:pressure	9F5J?q
w:prevent	bJ4W>K
w:preventivo	AI<G;k
w:previou	<D,ID|
w:previsto	6_SDa>
w:prezzo	6XN50a
w:pric	0E)?-~
w:price	@NJ?3h
w:prij	DRKE(g
w:primary	AMAN=l
w:prime	>^9IGX
w:primer	4bPA9P
w:primera	bV9C=F
w:principal	RI4DWV
w:print	O=QK,a
w:printemp	:F:ZWP
w:prior	SJV>?P
w:pris	CJ@IHf
w:private	;JZI@L
w:prix	BAB64l
w:prize	OE4G4i
w:pro	f1MR1?
w:proceeding	^NaKB@
w:process	2C<K<v
w:prochain	DZ]6LD
w:prochaine	ZO7RPJ
w:produc	FGDNKg
w:product	/DgY6C
w:professional	ZMcNF4
w:program	WKWG?M
w:programada	II:H0s
w:programmata	GLFM=g
w:promis	KEM@1^
w:promise	3FhD7K
w:promo	?FMG9^
w:promoción	CI5KEm
w:promotion	FJ7LIj
w:proof	5IU?m3
w:property	W<S?VJ
w:prorroga	KLb>KI
w:prossima	9T9GKa
w:prossimo	Uj,<M5
w:prot	INGOLa
w:protect	2IoC6=
w:protection	=@uD82
w:prova	?DlIF8
w:provision	jFG>6@
w:provvedere	aF;<@O
w:préavi	FHbT?5
w:prélevé	6u?TF)
w:prélevée	Jl>EA7
w:prélèvement	aZ&<K>
w:présence	=>?EXX
w:présent	aDIWR>
w:présente	CIbHDO
w:prévenez	>KYJ[9
w:prévu	S8:KXV
w:próxima	HOK;XO
w:próximo	Vm7UL&
w:ps	?HRCCa
w:pt	EK=b>I
w:pub	AMXL?[
w:public	QUVH9K
w:publicada	@J@J?j
w:publish	<E:F<l
w:pued	PA@^:S
w:puede	b46Bd@
w:puis	;AgJKB
w:pump	H@I@QZ
w:pune	ELBMEh
w:pupil	RM;J;b
w:purch	;LLOOf
w:purchas	QEIJ>]
w:purchase	LNMB0Z
w:pursuant	XI]MK>
w:put	XN2JTT
w:può	ZAA]Y<
w:période	BFdGCG
w:póliza	Y:A@-g
w:q	IFKH5c
w:qf	XK<KAR
w:quai	GK;I7l
w:quale	ZH7@UL
w:qualify	aL9B@d
w:quando	U]>?R?
w:quarter	e=;?1Q
w:quarterly	9>XB_O
w:quay	5L=IAj
w:que	O?XJVI
w:queda	;1S@3m
w:quedará	MFkVE2
w:quel	CFj8D?
w:quello	66f6PL
w:question	7GOCSY
w:questionnaire	>K;Gr-
w:questrade	DHKMLa
w:qui	6KNb,W
w:quick	SIVK[@
w:quid	jM>G0A
w:quien	5?5;Ng
w:quiere	4FbXM,
w:quimper	HKBE>h
w:quindi	^PO24M
w:quoi	NK8AfD
w:quot	QM?LC]
w:quota	TE:?A_
w:quotation	7L7M<q
w:quote	a>-A4b
w:r	T^KA>K
w:rabi	+6K7kE
w:raccomandata	@KMaCE
w:race	VD6J6Z
w:rahul	JONNAc
w:railcard	HImKD5
w:rain	1A5H1w
w:rais	,D>GUq
w:ran	:J.JBv
w:rappel	7@4GRh
w:rata	_R3M2P
w:rate	SJS>=T
w:rather	X;Xe>A
w:rating	WJ;IYK
w:ravi	PMBI5^
w:rawcliffe	VK;LE^
w:ray	>JZKBV
w:raymond	a?[I_5
w:rc	=AOGXW
w:rd	aR0A8R
w:re	V55AK[
w:reach	I5aOHQ
w:read	*<;>cl
w:reader	8IaKRK
w:ready	BK%Ca]
w:real	[C<IZA
w:reason	8IUEh?
w:rebate	IE8G:c
w:rec'd	@GKKKc
w:receipt	JB8AZY
w:receiv	D=7QIh
w:recepción	FBKNe<
w:reception	SGFX6[
w:recevoir	7BaAZX
w:recevrez	4AJJ9n
w:rechnung	VFQE@Q
w:rechnungsbetrag	CJKKIa
w:rechnungsdatum	5GEJEo
w:recht	@HR=C_
w:rechtzeitig	>JZ;ZL
w:recibido	7>LJCk
w:recibimo	LD;HZT
w:recibirá	:CVJ?]
w:recibo	Nc%TEE
w:reckon	QGKH=W
w:recommandée	IIU_B9
w:recommend	9BcF5G
w:reconduction	;D8j9C
w:reconduit	9WQ^7D
w:reconfirm	<N_JOK
w:record	F;HDCe
w:recordamo	QDUY5I
w:recover	Ta]HB<
w:recovery	bJALAE
w:red	,DZ@O]
w:redeem	CFS?5_
w:redirection	MNaON@
w:reducción	jI?I::
w:ref	ABSHAa
w:referencia	^LaIL6
w:referr	>MaGXA
w:refresher	9HVC6a
w:refund	+>58T}
w:refus	]<fK?7
w:refusée	EAa?<Z
w:reg	WKDJ7a
w:regalo	=Jm=5B
w:register	94G<iS
w:registrar	QE:EI]
w:registration	m6a?(9
w:registro	3BPOaK
w:registry	XH9E^F
w:rego	IDcE6K
w:regolamento	GLNE<_
w:regular	Si;H3<
w:rehearsal	BC8EKg
w:reiseversicherung	DH[@EQ
w:rejeté	5;;MHp
w:reken	Ga742^
w:relative	IK:HIh
w:releas	DA%H5n
w:release	GA7F7g
w:relevé	666<Sj
w:remain	jKWM38
w:remboursement	AECHDb
w:remboursé	<E<@?l
w:remettre	XL8G:_
w:remind	QKmUE4
w:reminder	0DC@Et
w:remise	8EA?aW
w:remit	[I6E7S
w:remov	5BVCWS
w:remplacé	LLKMGa
w:ren	8HYIDO
w:rendez	MH?CRQ
w:rendre	SA<Bo*
w:renew	6Pam:=
w:renewal	E7af+B
w:renouvelle	@EVRDO
w:renovación	7@P_Q@
w:rent	bF;AKM
w:renta	?E2D;o
w:rental	8pVBK:
w:renueva	4_L]?H
w:reopen	-G6G7v
w:repair	+BG>.k
w:repay	bK=C:H
w:repayment	|/'=.3
w:repeat	DKaL>R
w:replac	-DPB.n
w:replace	WFOF:Y
w:replacement	^EHS0J
w:reply	CA=BV^
w:report	:@LA][
w:request	Q80Q^[
w:requir	R8e1J<
w:requirement	7N<MDo
w:reserve	>H6E5m
w:residence	EI]G?L
w:resident	3DQT7[
w:residential	HOCOLc
w:respect	@NZONR
w:respond	2J1E<n
w:rest	yK>@Q,
w:resta	1U5h.a
w:reste	aN/X0V
w:resterà	JLJMKa
w:resto	u;<DB2
w:result	N=LA8d
w:resume	UJ>H=_
w:retail	@J@LGi
w:retest	?KQKd?
w:retir	CJ=K?l
w:return	2>7Cbb
w:rev	8G:JZY
w:revenue	]A:I;N
w:review	+5-<Wu
w:revis	:K>KHh
w:reward	7D_LIS
w:reçu	(<OZ6c
w:rhône	FHDIFc
w:riceverà	TETSY>
w:ricevuto	>C5B>p
w:richiamo	d@7BND
w:ridgefield	GLkLJ5
w:rien	&adO7G
w:right	]OV3OA
w:rijbewij	MNlIH0
w:rilasciata	GDaI>J
w:rilasciato	CFMJ9c
w:ring	c@0HCY
w:rinnova	;SZ=3W
w:rinnovata	PLE^=T
w:rinnovato	XH<LEc
w:rinnovo	=a<aT<
w:riscontro	=HYDTI
w:rise	X>7CA_
w:risulta	CTIE=a
w:river	?KZKVJ
w:road	C<V@IV
w:rogamo	kC<@R5
w:roll	3a4VT_
w:roma	=AWE@b
w:roman	;FDL:l
w:rond	XX?3JN
w:roof	=COAEa
w:room	?=S;cK
w:rosenmontag	:A2FZQ
w:rota	6JMGLa
w:round	P?4DVa
w:rover	@LRM>a
w:row	R8NC5Y
w:royalty	XH@K>U
w:rs	hM"Q:O
w:rt	6IFLGk
w:rue	_K6F;O
w:rugby	@LBJcE
w:ruht	OK=IIa
w:rule	@HLGaK
w:run	I2OAcJ
w:règle	AM?HGe
w:règlement	eUa531
w:régler	sI8738
w:réglez	cAD>EE
w:réglée	,;AJIv
w:résiliation	JDUY:G
w:résilier	=KLS5W
w:résiliez	:GSi:4
w:résilié	d8Q1=S
w:révision	5>:EhJ
w:rückzahlung	/FBJIq
w:s	MGa@SB
w:s'achève	GGlCA5
w:s'arrête	>Faa95
w:sa	G>WA_F
w:sabato	0=S9gB
w:safe	S?MK8V
w:safety	?KhJE<
w:said	[A4B:a
w:sail	?AZGXJ
w:sailing	DMIMKa
w:salari	CLDOMa
w:salary	9P)I?t
w:saldo	GFLL:c
w:sale	=>)B?~
w:salle	DG8Gh@
w:salt	:J=KY]
w:salvo	AQJb<O
w:samedi	=C9GaL
w:sample	@H<JWa
w:samstag	GJDJh<
w:san	]JG<[>
w:sans	D?^Da?
w:santa	GNDNIa
w:santé	OL4J]_
w:sarà	>JW5E^
w:sat	C;B=hE
w:saturday	]H3>ZI
w:sauf	D<a_8=
w:save	-D,E:v
w:saver	3GeH@B
w:saving	?^GD8[
w:saw	3GVJ@Z
w:say	F_WYX5
w:saying	4KGNGn
w:says	]5L;VG
w:scade	b7e>9(
w:scadenza	_WUO*3
w:scaduta	A=AIHi
w:scaduto	=G6FSd
w:scaffold	.D<G6s
w:scala	=B3HIi
w:scan	.@.>bW
w:schautag	AHBMGg
w:schedul	[e->/;
w:schedule	R3.?aP
w:scheme	1AT]2_
w:schicken	<Gb@Y9
w:schon	L;3<8n
w:school	==UD[N
w:schreiben	_BFb5C
w:schriftlich	9G9ad+
w:schrijven	Gy+M/4
w:schutz	DGjIG7
w:scorso	<]/Y^8
w:scout	IFIK3f
w:scrap	XL=MGU
w:screen	5CXCYQ
w:scritto	8C6FDi
w:scrutineer	:M6Km7
w:scuolabu	VGaMHB
w:se	>b[J=I
w:seal	5EaIDO
w:search	>I;J=l
w:season	D2Ua=U
w:seat	n51,b;
w:sec	?IGJAh
w:sech	=Ja>AP
w:second	{5+B"C
w:seconda	TN0@=^
w:section	6CTDTT
w:security	=DeEMF
w:see	b<PC8P
w:seed	MD=D<f
w:seen	MG1?Hh
w:segreteria	6ITOVN
w:seguir	1GgP:@
w:seguito	EKFW?]
w:segunda	gEBBa0
w:seguro	V:<L3_
w:según	<@IJ@d
w:sei	CDPZ3Y
w:sein	m5>WF:
w:seine	HI^WF>
w:seis	3:ZU5X
w:seit	<@1C>~
w:seizoen	R?EWSK
w:selbst	W@F5_P
w:self	aH:F@a
w:sell	>BWU3Y
w:seller	CI<G;e
w:semain	_G<G:P
w:semana	4M=?Za
w:semester	RK5XVQ
w:semesterferien	GNGNHb
w:semestrale	U=:DXO
w:semestre	PUWX>@
w:sempre	Td=MD;
w:sender	BK>IU[
w:senior	[EaH8H
w:sent	9A(@Ly
w:separate	?LVMFZ
w:september	>HaGPI
w:sera	=hUG%T
w:seront	X3YN?N
w:serv	+CNaOV
w:servic	*?Z>G]
w:service	@3aCFY
w:servicio	I;X47Y
w:será	0ZR8EZ
w:session	O>P@[J
w:set	Za>6.O
w:settembre	=Z[BCK
w:settimane	?CWIUN
w:settl	J>3>%r
w:settle	~<%9"6
w:settlement	r?/B58
w:setzen	r@;DC1
w:seven	WDEJ9[
w:sewer	NGVJ;T
w:sex	KNDNKb
w:sg	KO?NJe
w:sgd	_J;M>H
w:shar	M7,CdT
w:share	YNCD0R
w:sharma	HNLMAd
w:sharp	IL<K9m
w:she'll	aLU?GC
w:shed	3BdIGV
w:sheet	CJ:BaQ
w:shelf	2DCHgI
w:shift	HIQI8X
w:ship	R98IAX
w:shoe	7HBJaW
w:shop	U8c84J
w:shopp	RKTH=Q
w:short	*GCEYa
w:should	Q?B(O]
w:shout	0GFX_O
w:show	MG4?Lj
w:shown	?<(;Wq
w:showroom	HM;OJh
w:shut	T=RB?Q
w:si	K@UaV=
w:siamo	>>KD:j
w:sich	=AZJ[J
w:sick	9M^MOZ
w:side	KF0E1j
w:siempre	Vg6B[3
w:siete	@J>DKa
w:sig	9HBKKm
w:sign	F=RI^N
w:signature	19I<Nd
w:signé	6D^=KQ
w:sigue	BHV^@?
w:silver	1GVF5Y
w:sim	LCLB>a
w:simple	=IZWEI
w:simply	4gI[BK
w:sin	KUX@KK
w:since	1?SEKh
w:sind	V;HGRP
w:sing	;KDK=j
w:singapore	2F1J]T
w:sink	4DXKDW
w:sinon	OY7TRN
w:sister	GI<GBj
w:sit	nG/C,R
w:site	ZVaC0?
w:sits	WI;JHV
w:situation	aL;EBM
w:six	=<GAkK
w:sixty	:FLOKc
w:size	RMBN@a
w:skip	MCIc3S
w:skonto	vJ;H?6
w:sleutel	6=;A]T
w:slip	XCaN[.
w:slot	8ES4T^
w:sluiten	GGDJe=
w:small	RH2J=c
w:smart	=MFLaT
w:sms	L[7WSF
w:smt	KO;NMg
w:snow	OK;M<a
w:snowdrop	:LBMAi
w:social	OB<LE^
w:sociale	XDJ>[E
w:socio	PO?QRU
w:sofa	CG2IY]
w:soin	DJ;KDk
w:soir	;EaUS7
w:soit	r<O8K,
w:sola	1iOC>F
w:sold	:E3@Jr
w:solde	[W>DEH
w:solicitor	^@1E7V
w:solicitud	5EVK/a
w:solito	;Y]KMH
w:sollecito	8C;I>n
w:sollte	f<UX90
w:solo	+DI/Qd
w:solution	GM?OIh
w:some	7H9DIt
w:somebody	CJM?aO
w:someone	:IU>[W
w:someth	.EXBIa
w:somit	BF]B?P
w:somma	aH;@:Q
w:somme	aP996N
w:son	aEX2<K
w:sonntag	?I9ET^
w:sono	Sa?X1C
w:sonst	CYCaKF
w:sont	K@5?]X
w:soon	6H=I<k
w:sooner	4JYBTW
w:sorry	bBGA*P
w:sort	bGJA(R
w:sorteo	8E;H9m
w:sortie	QD8G]K
w:souhaitez	INFbEE
w:sous	aILD@U
w:space	<LPKZP
w:spare	6EXED]
w:special	<I/HYe
w:speed	JK4H?l
w:spend	(BkAIJ
w:spent	R@cE0@
w:spese	<LI7eG
w:splatnosti	cF@C?A
w:split	mG@LX0
w:sport	GBVAdA
w:sportello	=BXY0a
w:spot	TKZJ?N
w:spouse	HLGLHa
w:spread	^?@AQL
w:spring	RJ9>9b
w:spätesten	N:He<F
w:square	ND:H:]
w:sr	RL8I@_
w:staan	YC/<A]
w:staat	<H4BRh
w:staff	I?6?Ak
w:stage	kF9I3B
w:stair	@K:M_U
w:stall	AIQH>]
w:stamp	X;U:AK
w:stand	a>PJGK
w:standard	<DaC3S
w:start	X=:=Fa
w:stat	<N^LYB
w:stata	8<6K@v
w:state	:BMD8i
w:statement	2C0IP|
w:station	LEB=Ic
w:stationnement	GB[H:O
w:statt	:Q2BQa
w:statu	.BeD5N
w:stay	IUd72L
w:stehen	CG?AAg
w:steigt	AD>KEj
w:stellen	AC?CaT
w:step	TE7FYP
w:sticker	4Mp@4@
w:stijgt	@@4F<o
w:stilzwijgend	JKhFI7
w:stitch	0A<H=q
w:stock	9H3E>s
w:stood	:F;K]_
w:stop	LFa[M9
w:stopp	-2N7]e
w:stoppen	=?:ePJ
w:stopt	G7^^.B
w:stor	9GSJ9c
w:storage	L=l@N7
w:store	F7]?^F
w:storniert	;IEAEg
w:straße	[A>E=W
w:street	%D:DLu
w:strike	7F4JCt
w:string	4GYGZI
w:strom	5K8E?o
w:student	=;M@Ic
w:studio	KMZG&T
w:study	INfME;
w:stuurden	GGAJ?f
w:sua	D8K2Ua
w:subject	IIOF=a
w:submit	<K@BcK
w:submitt	DE4CaU
w:subs	bFXD9C
w:subscription	?_fJ,C
w:successivo	9b<Xa;
w:such	CJ.E=t
w:suffit	GKS[A:
w:suit	iCG>K?
w:suite	JS-Y0e
w:suivant	AY=J=_
w:sul	,E3=4|
w:sulla	7iE8CL
w:sum	wM#A(@
w:summary	6D7KJq
w:summe	X;HFER
w:summer	L@5EcW
w:summon	YL5IbA
w:sun	3A,C]T
w:sunday	V9#IaO
w:suo	-EaNHU
w:supper	4E9HQl
w:suppli	AKiJA<
w:supplier	JK<G9a
w:supply	@C:B5u
w:support	ECcD:F
w:sur	K]E<ZI
w:surcharge	cG7J9G
w:sure	oQ=G28
w:surgery	WGCC+a
w:surplu	RK<J@Z
w:survey	<J7Hb]
w:surveyor	LL<NJg
w:sus	;A:?jM
w:suspend	]J@K<N
w:suspendu	WJYH@H
w:suspensión	aJCEDG
w:svp	OJ3W]<
w:swap	B@TR_B
w:sweep	6Cd?:L
w:swept	>H=LGj
w:swim	CLWH>R
w:switch	"3LkNM
w:system	RG;FUS
w:t	=7RW@V
w:ta	MWU@^>
w:tab	YH>K<Q
w:table	HF4A]S
w:tablet	4DWE[G
w:tacitamente	JLaO<=
w:tag	G_N_Y6
w:tagen	OHHC=]
w:take	^Q<GKL
w:taken	GZ8CDa
w:taking	p21CX9
w:talk	KGaE;Q
w:tank	XC_Cc1
w:tanto	?[SHAL
w:tap	]G<ILR
w:tard	Z<MTKF
w:tardar	Z;6^O>
w:tarde	b0K]*C
w:tardi	Q@7[6U
w:tarif	IMO97[
w:tariff	B@hG?B
w:tariffa	FH]9SQ
w:tarihi	dC7F=C
w:tarjeta	@cRBGE
w:tarn	4H<LaM
w:tax	aDP93O
w:taxe	@a>H@V
w:taxi	LG[I8O
w:tb	<H^JIY
w:te	XQ3UIS
w:tea	M@0CVZ
w:teacher	2HDD_T
w:team	V:D>ZL
w:technician	5I<IaT
w:technicien	BEAGcG
w:tecnico	@@<DaK
w:tegen	dPQ<Q?
w:teilen	R@LTaB
w:tel	FNAMJf
w:telefonata	AVVR?F
w:telephone	MB7C;a
w:television	]LbMN8
w:telken	G]VaA6
w:tell	"M=ai?
w:teléfono	6EfN7?
w:temp	ZAaIE>
w:tempo	aBI@=S
w:temporada	7^TA:L
w:temporair	<K?BeC
w:temporary	0JbD9M
w:ten	N+TVHN
w:tenancy	<A^C<P
w:tenant	H>JKYR
w:tenant's	:GZG<S
w:tengo	]?_@5A
w:tenth	fB7E4G
w:tenzij	RIOa=D
w:term	PAjK?D
w:terme	@@wG<*
w:termijn	TLg>:C
w:termin	j7<6;I
w:termina	G1]KPJ
w:terminal	XH>Ef8
w:terminan	>VaHD=
w:terminat	?CnA6?
w:terminate	BCc[8F
w:termine	ODaSD>
w:terrace	>H9K[R
w:terug	=@SOaK
w:teruggaaf	2HMMNn
w:tessera	>G_IFN
w:test	'>F>Ud
w:tetanu	@KZI>]
w:text	%ZT=_L
w:than	[AORY<
w:thandi	aIGLAE
w:thank	QB9G:g
w:that	TIaSJ<
w:that's	jPKQB6
w:theatre	6CW><W
w:their	O>4NYV
w:them	R9SHTJ
w:then	ZAfDD<
w:there	KIN<OY
w:there'll	7L[J?[
w:there's	9L?BNj
w:therefore	^;PHCK
w:therm	?JEM?k
w:these	V7aIBF
w:they	7YaA[>
w:they'll	0CaEf2
w:thing	4aOB^D
w:think	2CMLs8
w:third	rD+ER5
w:this	VPN=FV
w:those	t?O9O1
w:thousand	1KOMGf
w:three	Y1C;C^
w:through	=@aH4X
w:throw	5G:K;r
w:thru	:8d@3M
w:thu	;D8Cp@
w:thur	G>O?PT
w:thursday	X;ATZD
w:ti	F]H/ZH
w:tick	VK;Eh6
w:ticket	3:V8aU
w:tien	5a_X3:
w:tiendra	GC;KDd
w:tiene	I3AaWR
w:tient	;K:?Aj
w:tier	9EWB>X
w:til	8IYDP[
w:tiling	JB;NJ[
w:till	G>VDQP
w:time	bCKHEH
w:timetable	5G3D<t
w:tin	hH>IZ2
w:tip	ICMH?a
w:tisch	AH;[@d
w:title	LI3HYT
w:titre	@DQG:[
w:today	A>PA0g
w:todo	P[9R1Y
w:toestel	EM?NJh
w:together	NaaJ7:
w:token	^KWLF@
w:told	FE0QAo
w:toll	5ZLATX
w:tomorrow	RC@N?a
w:ton	P8JZYH
w:too	F_:CbL
w:took	J@QF8X
w:tooth	>JPNG]
w:top	W^J<&N
w:tope	dB8Q>G
w:torneo	XF;G_B
w:tot	.8NVK^
w:total	NL@@>a
w:totale	QZ?GJD
w:touch	.JKX4b
w:toujour	6GFIIk
w:tour	CE0F/u
w:tournoi	UA3A7f
w:tous	LJFNHc
w:tout	P@<?WX
w:toute	2AQ4+k
w:toward	Q=O@aF
w:town	EA6G5r
w:tractor	_?9I^D
w:trade	=E[C9S
w:trae	>D:D_U
w:traer	aF??]7
w:train	3?LOBd
w:tram	:KNJFa
w:tranche	b?9C>H
w:transaction	@B9H8n
w:transfer	G?YD?_
w:transferencia	aBE@CH
w:transferr	:BANKi
w:transport	QZ@JAN
w:travaux	WE@K:X
w:travel	7Ad?XJ
w:tre	SDU2bB
w:treasurer	h@ID-C
w:treat	@DD?Rb
w:treatment	5DMB]S
w:tree	7A:FXc
w:tres	a:RB>O
w:trial	LTPV9P
w:tried	:DJNJl
w:trimestre	M8O>SU
w:trip	J@c=7O
w:troi	:PST7^
w:truck	@GLB8f
w:trust	HA^F0R
w:try	c62F7O
w:ttc	JV?GIW
w:tu	Hai.=;
w:tua	?YIB?U
w:tue	5D7HeH
w:tues	eD6FVA
w:tuition	kG@I9A
w:tun	<cV?U@
w:tuo	8PV>QN
w:turn	R6Oh'K
w:tussen	-8+?_a
w:tutto	_=P<QF
w:tv	@F;E9n
w:twee	gRN;8C
w:tweede	da5?%N
w:twelve	9DP^7Z
w:twenty	PMRH9X
w:two	<KYG^L
w:tx	TJ=NF[
w:type	7B9JCt
w:tyre	=IJJ@b
w:término	BEfZV3
w:u	Z;MLSJ
w:ufficio	;EYZ=M
w:uhr	@.>MlE
w:uit	O3Z;VH
w:uiterlijk	V@CW_0
w:uiterste	^:8a@>
w:ultimo	SQ:A9]
w:un	3K[WHK
w:una	ZO3N<c
w:unas	HIGLFa
w:und	WEZI@O
w:under	QG[V<H
w:une	=^W0AV
w:unit	A:f>@O
w:university	LBeK<B
w:unles	aNokJ"
w:unpaid	bH5B6M
w:unser	B:P6XX
w:unsere	5T4EQd
w:unserem	lCR9A6
w:unserer	QJT7C[
w:unten	J^]FD6
w:unter	AENdE6
w:unterricht	]?:A3V
w:unterschrieben	D]=FXJ
w:untersuchung	:FEJHj
w:until	A=_GBX
w:unus	:J]KSO
w:updat	3=_?=X
w:update	K;8BU[
w:upi	2<YF=c
w:upkeep	OJ6G>Z
w:upload	/J4CvA
w:upon	cGeE=0
w:upper	AJ=LAj
w:upstair	9J:J5q
w:upto	aBaE77
w:ur	B@l>CG
w:us	P@PaSB
w:usage	?L:LDh
w:usd	PULC9S
w:use	JDf.JG
w:used	-=m="Z
w:user	DK<L<g
w:using	I<Q?_L
w:uso	=E^@@P
w:usted	_-8CI[
w:utc	?HD[;a
w:utrecht	EI9KDj
w:uur	56BOu3
w:uw	E:[>[P
w:v	T:B@Ea
w:va	R,PKZE
w:vacacion	<_8F8^
w:vacat	4KmH9@
w:vacate	FMXbB5
w:vaccin	@GZLa?
w:vaccination	3BNAfE
w:vaccine	2:,=2y
w:valable	:Ca=FN
w:vale	*=bSSD
w:valentine's	<HBHAf
w:valid	1AZIAW
w:valida	]YFE=G
w:validity	<=d?KC
w:valido	GMfFF;
w:valley	9G5LAp
w:valt	N@iC7@
w:valuation	4F7I_Q
w:value	0=9A]k
w:valuta	4B==Fs
w:vanaf	0HM<Ka
w:vanzelf	=S^9BO
w:variable	<MjML;
w:vast	6;>ZL]
w:vat	9Zh;94
w:ve	BK7a=R
w:vehicle	N=cCCA
w:vence	f3k>2,
w:vencimento	PZ6DIK
w:vencimiento	aIg=1-
w:vendredi	E<SYQI
w:vente	ILGLCe
w:verano	?JPH5Z
w:verde	OET@a?
w:verder	>i8I@C
w:vereinsheim	aFBL7N
w:vereinskonto	cIZ>@6
w:verifi	IN?MGe
w:verification	GNCNBj
w:verlengd	=AOV5Z
w:verlengen	9DNbZ2
w:verliert	JIaKI>
w:verloopt	?>YD>Q
w:verlängern	;JIcU1
w:verlängert	:GUU4T
w:verlängerung	=IZUK>
w:verrà	DgM;[.
w:vers	6;=FTb
w:versare	nHHKJ2
w:versato	I@@?>a
w:versement	O4Y?7W
w:verser	wW6?=(
w:versicherungsteuer	ALJOOa
w:version	7>?D9p
w:versé	5;?F?o
w:vertrag	N?KREW
w:vertragsbeginn	CA1;Gs
w:vertragsende	;<]]9>
w:vervaldatum	j?<JCB
w:vervallen	:AcH]<
w:vervalt	9<bI?L
w:verwachten	b?IM^6
w:verwendungszweck	nB>HI4
w:very	^B0B^<
w:verzeker	UBGT5W
w:vet	@LJ>[_
w:vez	8aQA=N
w:vi	:>;WUd
w:via	Z0FGKX
w:viene	1PS7k9
w:vieren	CB<DaJ
w:viern	aH5aN;
w:view	BF@JQb
w:vigencia	WAm>45
w:vigente	CKWF>O
w:vigor	=CYF=S
w:vigore	JE8J>j
w:vigueur	>FNG9c
w:villa	@MENHc
w:village	6IaJa?
w:vindt	;a<G=V
w:violation	ELGNIa
w:virement	63:=<w
w:visa	E[E>0a
w:visit	;ASAUZ
w:visita	=DMB]M
w:visite	=EAHeE
w:voi	5B6aQU
w:void	8?d;JV
w:voldoen	VGDI=R
w:volgende	SO5?^>
w:vollständig	XJAE>W
w:volstaat	=IWa=8
w:voluntario	aK;JFE
w:vom	3GDBIx
w:von	OVR?BR
w:voor	8PBIU]
w:voorwaarden	EH:K=j
w:vor	ULDG3a
w:voraussichtlich	6E^J@S
w:vorauszahlungen	w?GHF*
w:vorher	QDpD9*
w:vorliegen	CE5aVG
w:vorstand	?BWJZG
w:vos	HdRBNF
w:vostra	DLaE6N
w:vote	=H5<nR
w:voted	KJ>MCc
w:voting	]I?I=a
w:voucher	2G>FIn
w:vouloir	iJ>D?9
w:vous	ZL5TaI
w:vrijdag	e;K=X:
w:vuol	XDJ>[E
w:vuole	5HVdP6
w:válida	:D^@@L
w:válido	=GSS?S
w:vóór	N1DOf@
w:w	K?WA]C
w:wage	[48EJP
w:wait	ZBN:AQ
w:waiv	>HFL]W
w:walk	3GXD[P
w:wall	@GTJTZ
w:wallet	a>DB>Y
w:want	e?4TMF
w:war	AQ.BLe
w:ward	7E7K:w
w:warden	EMcMEA
w:warehouse	?MGNFg
w:warm	HLDDi:
w:warn	LLCNBa
w:warranty	9=d>MD
w:wartung	=<]DQM
w:was	'B6F<~
w:wash	;HIJBf
w:washington	3KkLK8
w:wasn't	<NFNEj
w:wasser	Y:7G>_
w:waste	L=VI<[
w:watch	-ZS=5a
w:water	RNN>0Z
w:wattle	CL=KAh
w:way	=],FIi
w:we'd	hC=RFF
w:we'll	Qm5KPE
w:we're	b>=?MO
w:we've	E3NETa
w:weather	5GYI7[
w:web	HI4Q]U
w:website	A>fAY;
w:wed	T=5?f=
w:wedd	??7GOf
w:wednesday	J>%F[Z
w:weds	XEDL^?
w:wee	FMKMGa
w:weekend	3F/<.|
w:weekly	7F_G>O
w:weer	U>PZPB
w:weg	QBgM88
w:wegen	6CBC5r
w:weight	<HBH?j
w:weil	?YeUC4
w:weiter	=^[O4G
w:weitere	TW4Z;U
w:weken	><0BIr
w:wel	3<^R/V
w:welcome	8A"Aah
w:well	DWMF@a
w:wenn	[>WX8>
w:went	/:.F7~
w:wer	INO@OY
w:werden	@^GJFY
w:were	5K3O/~
w:werken	AG;E5n
w:werkstatt	BK?EVf
w:wet	<E?J5m
w:weten	/AUUQH
w:what	?mQ8UE
w:what's	]>SFKD
w:whatever	7FaGe6
w:whatsapp	Z?Ec[/
w:when	sOU=3:
w:where	5Jg=QJ
w:whereof	=MCMBf
w:whether	OK0/pL
w:whichever	0FTD4b
w:while	EGAE5l
w:white	:KA?]a
w:whitlock	<E@NIk
w:whole	aC@P1R
w:whom	]MJX?D
w:whose	qJ:H>1
w:why	>LBGRc
w:wi	DKBLGc
w:wie	PWN^:F
w:wieder	RU=R,X
w:wife	NN@L:a
w:wij	TJS?QJ
w:wil	Q<a]32
w:wilt	NJPR]6
w:wind	<I]JBM
w:window	aBCA(T
w:windscreen	OEgK8?
w:winter	V>:AOW
w:wiped	/@dH4L
w:wir	KeCDFL
w:wird	>cAD4^
w:wish	@IMaT=
w:with	TOR=YK
w:withdraw	?8MEq4
w:withdrawal	]Z4A[>
w:withdrawn	K>aG;Q
w:withhold	EMWK:a
w:within	GA'?[a
w:without	PMF9hE
w:witnes	2L?M[a
w:wk	LMJMFa
w:woche	^J8H@T
w:wochen	^ClO4(
w:wohnung	=HTJ7e
w:wollen	<LXXI?
w:won	>LFNFi
w:won't	<.^a0V
w:woning	?@0I9u
w:wood	@M@E]O
w:word	?I<_XJ
w:worden	5^5A[P
w:wordt	WMPb2F
w:work	)?Y<@k
w:workshop	WK?K?a
w:world	>LOLUR
w:worth	J=UE4a
w:would	n>ECGA
w:writ	2J@_^H
w:write	,DR_SM
w:written	@<L^SN
w:wrong	0J<FmQ
w:wrote	4GKJ:l
w:wurde	B7H>2l
w:wurden	AIENGf
w:www	5NBNJo
w:während	=E?F@h
w:wäre	@I0F>r
w:x	7EM;An
w:xx	LVHG>U
w:y	BU^O?H
w:ya	%VAR3i
w:yanni	LLKMGa
w:yard	8H?LKh
w:year	IFaU?L
w:yellow	3LYDl3
w:yes	ICN@B^
w:yet	fGQX9?
w:yo	V<T?3P
w:york	^CFL6Y
w:you'd	YARYL@
w:you'll	2=l9HY
w:you're	QaLUU<
w:you've	K^OMU@
w:your	KJmEJF
w:yourself	]G7B]7
w:yr	XGg9T0
w:z	OGHJ;X
w:za	?A5>fL
w:zaal	LMCMbA
w:zahlbar	a<.?5N
w:zahlen	YA9J7X
w:zahlung	[@7?=U
w:zaterdag	I?9?aJ
w:zazzl	AH<KEg
w:ze	9B[TKH
w:zeg	BF7j5M
w:zeggen	]BAa3C
w:zeit	WELE>U
w:zeitraum	S=1FBg
w:zelf	??H4Tb
w:zero	d?P?:B
w:zes	@=1A4u
w:ziehen	Ni8AA5
w:zij	@Fga;3
w:zijn	a+-[WF
w:zinsen	9KC?Ak
w:zit	9>aWM=
w:zo	a?E;TQ
w:zoal	4]h>>6
w:zona	<LCKFh
w:zondag	S>6Vi3
w:zonder	9EcFOC
w:zone	BF]E3W
w:zu	k>=RFD
w:zum	I=LNPZ
w:zur	D9<:ZX
w:zurück	2H6PjO
w:zusammen	9KIMN_
w:zusätzliche	CHLNNa
w:zwar	X?LQ8Q
w:zwei	_5FD%]
w:zweite	TJ7Y[C
w:zwischen	;B0>aO
w:zähler	BHBK@j
w:zählerstand	DJ9CcO
w:zł	h34;->
w:{x}	EH?GRs
w:¤	h[@G:P
w:ª	[M.=TJ
w:º	L_;A[A
w:à	aBPCa;
w:änderung	:LIMLg
w:ça	oDUB:2
w:è	SDQ*JW
w:échue	I;FIFc
w:échéance	YSa>;<
w:écrivez	?IYWN6
w:édité	CGCMCi
w:émis	@JDNAh
w:énergie	<C@IEl
w:était	5F9EDp
w:été	522>4~
w:één	h?cH<-
w:êtes	8Zd;a-
w:être	@>Ea]A
w:última	1?NO7c
w:último	QOQX5M
w:über	-Na<Ja
w:übergeben	@MINKc
w:überweisen	dE932R
w:überweisung	OB5>7_
w:überwiesen	67@HKr
w:übrigen	26F8Y]
w:क	-GEJBr
w:जन	CLKMKa
w:त	dHBIBA
w:थ	dHCIE?
w:द	ZD?G?M
w:म	CLKMKa
w:⏎	e9U2AL`,
};
export const LETTER_TABLE: LearntTable = {
  scale: 0.05556,
  lines: `!	2E5UV}D
! !	UDOTFf"
! .	aSIRE=>
! a	=8Na9XV
! die	6>;>fb9
! if	CO9AB<g
! je	68X?YBX
! le	=XQL^LC
! the	_9TMYB>
! to	gPE<B7F
! uw	B_QJBK=
! votre	F[H]=BE
! we	KP;/,a_
! wir	?[KJTLO
! your	Ub0B_=3
! ¤	a*=QUGC
! ⏎	3IKaBqC
%	KD@L2~%
% %	KTCGCa?
% .	HjU<8U-
% and	YdDI<>7
% auf	>/<:?m<
% de	U<UC?^?
% is	VPOYBH<
% less	??BDBj:
% mwst	M@VHUHT
% of	WKCTa<2
% off	,5=43~"
% on	G>H>>gS
% p	Jj]9<<+
% penalty	jLND@HG
% per	eGRNJ=7
% skonto	sEJ=<5G
% sur	V=<CCd;
% to	H=GAC_X
% ¤	FL9FF9m
% ⏎	JQCHPb;
.	NS>JZG^
. %	I@OKOaJ
. .	aKX37AV
. :	J@W?F>e
. ab	6JMOX@_
. account	TFJIZK>
. accru	eJKIBKH
. after	JJaV<EH
. ah	JQTITF@
. al	Ra>SLJA
. all	>4RN_^C
. alla	IbJ><D=
. als	]RDCCZ9
. am	OgEG2BI
. an	HEOQQ:^
. and	GQYAIa=
. ander	SAZFRJ<
. andernfall	OR_F@I6
. any	WEL2R8]
. anyth	;bXLFID
. april	KQ<^/4S
. aprè	UPRYE?>
. as	mSKDAN4
. ask	_<SJ@Z@
. aucun	[C7GbD<
. auf	eE74OAY
. august	TQD=X@U
. auto	Eo8K9D7
. balance	.YM@mF9
. because	X7S?^HU
. bei	a:TA+;Y
. bel	:eKKGL?
. bent	GJCHBKa
. bij	e8QD<KP
. bis	aLRITD+
. bitte	8EI&___
. book	E^BA9[H
. box	T;FSKKa
. bring	Z)=TM7[
. btw	NAaW8LF
. by	YOE>T5V
. c	QQKa/FO
. c'est	UXO?SB>
. call	GhF=4WE
. can	bI>23<X
. cancel	NTWD=P@
. cash	i=F:8Z2
. ce	Z>UJRGE
. cette	RRNV?LF
. check	P7BUF=a
. chequ	cIMIBLO
. chi	XO[>ND.
. choose	EgCEC<=
. ci	RMDX9JX
. claim	A6ZeGJ8
. come	B5GMT,i
. como	=WYDAKP
. complaint	IHaOMOC
. could	v3@073I
. d	SOUG8IT
. da	WPRUAB9
. daarna	:ZWaG@A
. daarom	b?G@=[@
. damit	NXF?_E4
. danach	OVSG>LD
. danke	@SMJaMG
. dann	W@ZGBMH
. das	>ZSTO=N
. date	P6UWJIT
. de	MVLFK<W
. december	SBQYAT=
. del	JVD=aEP
. den	>UA>AYa
. deposit	FDKCMFa
. der	D,EM[Bh
. despué	:NdGFK=
. dezember	UJ?f8H@
. di	HTQI[M@
. dial	AHE_97T
. die	<^IZXF.
. diese	NWZR<F6
. dlamini	X>GOZMG
. do	?eL6Jd*
. doe	>PeG:FA
. don't	2GWZS;Z
. dopo	?Ih<.EO
. du	6YP^L?5
. due	aCKDV?7
. e	gZH:/BG
. een	Y>_REK9
. ein	P^P@QJ3
. eine	=lELTG=
. either	4OVKJHa
. el	NQSD^@A
. elle	Q6NIaAV
. en	]CS?2D[
. ends	ACEHCe9
. er	SRB9;?d
. es	=:e<hE-
. este	;FaHWG>
. et	a5TE;KT
. f	Ma;FNJ?
. fall	9WUKVL?
. februar	JDLb?Z>
. fees	O9VE_G7
. fill	VA@CFFa
. first	a/SPOHC
. for	QOSOHW@
. free	>4:9XS[
. from	VWX8A0X
. für	aUaJ-E2
. g	L?>I[KX
. geht	a3[A=I;
. get	VGJ>;WW
. give	5T8Af74
. gli	CCMHbKD
. good	>;HHfN=
. graag	bANKCJE
. gracia	AOEAiD7
. grazie	:CBFhGH
. h	JW>CcM9
. half	nPF94G4
. happy	>HAaU;O
. have	QTQ:>>Z
. he	K==YLYM
. her	WAI>HJ^
. here's	?:VRaQ=
. het	DIHM]@V
. his	/8a@QCd
. hören	=[WGFK7
. i	FSO>R]B
. i'd	jIF<B=A
. i'll	I:Q^9;V
. i'm	JT7jB5*
. i've	?NSMa5R
. ich	c><W@J;
. if	KVa5GAS
. ihre	E1jS[E+
. ik	hEBC@EB
. il	QPBZ<=^
. in	^6eGE=I
. interest	aJDK4=P
. is	i8JRFC9
. ist	]Y8FUK@
. it	Jg>H=3]
. it'll	.PL_Y5N
. it's	aU?2@?]
. jan	NHKPVI<
. januar	K9FMEa]
. je	LM.QnJ%
. juli	>c@TJGK
. juni	YXR:>U8
. just	MNMB?L[
. jänner	QA^>YA>
. keep	>:@-^dQ
. kindly	fU[<0>6
. kowalchuk	QQ@PZI6
. kowalczyk	TPAX;CP
. l'abbonamento	=PHGNKZ
. la	OOP=aAG
. laat	AGSD;C^
. last	bEJ;BMM
. late	YFPG@FR
. leave	H?ZU8<^
. ledna	I?CAaD:
. let	>LGF+Og
. lindqvist	WPM@ZD?
. lo	Nc04WSB
. look	RMU_9H9
. love	:NQY?Da
. lunch	<>GEJEm
. m	X0YX;FP
. maak	gOBE@JE
. mahnung	nHCE4JD
. mai	V9N8QQX
. mail	haA;7B6
. make	k^C5C:0
. me	iO5D=?@
. med	]XBCRG?
. member	Z:_IFJI
. merci	Q=I6cA3
. miss	XXJIN;F
. mr	W?LCBI_
. mrs	^:D]M=4
. mulhearne	WV<WMC2
. my	Eg:56WK
. märz	GXG>OOO
. möchten	DUWIHJ4
. na	FKbJRK?
. nach	DUOX8FX
. ne	=EPIaVG
. new	ES86gZ+
. next	?]C+o48
. nicht	RVD]>F5
. niet	=7U@NU^
. no	3N#1wRY
. nobody	<XHX^B8
. non	&=EdaSZ
. nos	:D_VXNG
. not	=<nW3OF
. noth	&<TVg?T
. nous	aX<Q>AT
. november	[:CYMS?
. number	_MLQ@D=
. of	V;FQICY
. offen	eK@HALC
. og	M98[EH_
. ohne	aTNC=K>
. on	Efa:7RA
. once	FaQ=XC9
. one	@0P7AlR
. opzeggen	aAZDBH5
. or	ZDLD<[>
. order	?bA<;a1
. otherwise	]-a7<8Q
. our	[AF,aa8
. p	S_AR5HL
. paid	I[P9TAI
. para	@UdD:V8
. park	?HDGJ@g
. pas	@N4UaGY
. passé	DSeDJCD
. pay	k1C.%g*
. payment	b=a<@FY
. pensez	AfDJAK9
. per	ZTTV7;&
. pick	C]BXCO>
. pls	hKC>EA<
. poi	W]JD4@;
. pour	;dM>4WL
. pric	E;PIDM]
. pued	HO.HQYZ
. puede	hFL@4EQ
. può	G=>IPKb
. qualora	@U_LGNF
. question	<@TG]HY
. r	aJHa1:D
. rate	sAC8=G@
. reed	9OPMgOM
. renew	7y3D0B(
. renewal	Da[NIL>
. rent	?YXI8IU
. reply	;HTF7aZ
. return	Y;T<<?f
. ring	Oa7P4OP
. rs	dTW4P=/
. s	TQINWF>
. same	EMTU4D]
. sans	eUI7:Y/
. se	OLZW=R>
. security	BPJ;X^9
. see	1.N:gVM
. send	F0W:>fY
. september	a8UE5DQ
. shall	5TGgQG<
. she	@YQBYHR
. shop	@SHBDK]
. should	[c=HKA5
. show	aiJB6I3
. si	LaRT7HG
. siamo	8PVDGa;
. sie	8ARaa0S
. sin	Za@IEMD
. since	=NHP]HN
. sinon	EQaJAIB
. so	]*6/PJd
. son	JZNDYI>
. sonst	>MaIFF?
. sorry	1DMaY4[
. stay	>fRC@D;
. stock	M0SPTTX
. su	PRHD[K@
. ta	RV9<_=5
. take	TFCVT?O
. te	=MDiSC5
. tell	+VI4YNV
. termine	PaLHCK7
. terpstra	CBaMXMJ
. text	J[G:=_@
. thank	A-EI]N]
. that	Eh5KD^'
. that's	Z;K<YYI
. the	QR8QZEF
. then	CZbC:??
. there's	/YOW_<C
. they	TI5QW1V
. they're	YWIGV=<
. this	;aTO_DD
. those	d_>>>C1
. ticket	LIP>a=S
. to	ZGW%4_P
. tot	PUBI=KZ
. total	R>G_DH>
. treasurer	ZUO:X=5
. tu	TSJ^56J
. u	G:<@bQa
. un	RWRB.WE
. und	LD]>OGQ
. under	SZENPE:
. unit	>gPFA@8
. unles	_ES7:BW
. unser	9IMC[aJ
. until	UR=C7aL
. up	aQJKDJ>
. use	Qm8/+A@
. ust	Z@]GBK?
. v	EKI>aDP
. van	UMNb.G>
. vat	CGN:RVX
. vencimiento	X=MFPDG
. visit	?c@=Q>O
. vom	FBWCaD>
. vos	M>NN^NE
. votre	BUINa?G
. vous	<OPJa7L
. w	BWVI@IP
. want	OgIIB<@
. was	[G@Z=IO
. we	aTJQP;C
. we'd	QQ6656e
. we'll	@%[[XGY
. we're	I<=UV+a
. we've	[>F2dY5
. wear	Y9HAC7e
. well	7NIfN?F
. wenn	^QHF5;Q
. wer	VYTB3F<
. wie	K1eAJ]1
. wil	HQ]IDH@
. will	V8Z[LG=
. wilt	EaKF?AK
. wir	Q?FXDQT
. wird	O]>GJLH
. with	gAGGDEC
. without	D]^??@G
. would	pRA47@4
. write	^?XGFHH
. x	M>?TWEV
. y	SYR9<BP
. you	G>IEc.g
. you'd	EOTJC@a
. you'll	+B/dc6J
. you're	FaILJ8N
. you've	W[DXBC?
. your	@]+VgAB
. ze	fX;EAL@
. zij	YTFERK?
. zonder	YZYF7E3
. zorg	aaG?OM<
. ¤	h9HK]G,
. à	^I^F3G7
. ⏎	cL<UEIX
:	]O?KR>X
: %	J=S<7dL
: .	i'N7GQB
: :	./P*<4|
: a	OJA:OKa
: all	8DPZPF^
: am	E9Y1a?^
: and	<:U[FGW
: annual	:>VF^M]
: apr	C>LCaKU
: april	1=^[M8[
: august	6NBB<Mk
: bank	KYKYHL>
: bis	P[P9H?P
: biscuit	]XUF>H8
: bonifico	gLGL<OL
: c	UP@E2Ja
: d	G^L9Z@B
: da	aDPW;KB
: dagen	JOFa<Y>
: dal	iJBK;LJ
: das	M]SE;F;
: date	?]FEQIR
: days	jVXH,;8
: de	_NV5L98
: dear	;WL?eH8
: dec	_9HR=;S
: december	DFFb=WM
: dein	QSZD@G?
: del	FRJ_SB0
: der	aPYI?N=
: die	JNaG<HN
: dr	96JTJDh
: due	-CW?mL[
: e	@YN@:G^
: el	>O^=^G3
: en	a:RINMQ
: er	>[aJ@L>
: eur	e/;P<@Q
: euro	aW>J6<6
: familie	<XXXRC9
: feb	a?52<YY
: february	a6V]1CN
: finca	IHCKaLE
: flat	<ZEWBKO
: fr	R?KGDIZ
: from	2pGA*EW
: février	KCQOa=H
: g	>aBJUW=
: gb	=bFDVF:
: hi	TI:Na7I
: hora	:cEE;DX
: hr	J=HXBIa
: hrs	>MFJSD[
: if	A7fGbH8
: ihr	HMaRAHE
: il	XFRQNK@
: in	^?QENIM
: information	?aQNXM@
: invoice	WFJHTD=
: it	:?W_FaA
: j	MaMMF?G
: jan	aaAMCH7
: januari	J:@KWZL
: january	RLCKI5a
: jour	[>[L@UD
: july	?JFNVF[
: june	@gD-DBV
: ksh	WYIAZD6
: kwh	fGGDMM8
: la	QUBV3WO
: m	Fa77Q@R
: maart	YJ_7BB9
: mar	9H@HS^R
: march	:WP.D%l
: marcu	S<^MDKT
: marzo	@VQ[CLB
: may	QB9<D=l
: miss	OYL@EJS
: mme	ZSLM=?P
: month	>MaH@FU
: mr	AE<OW1_
: mrs	O>@KaUJ
: ms	XTa<3CR
: must	Z^MOIN>
: n	Oe9QMD?
: net	fNOJCNF
: nil	.SIVf@?
: no	Vh/V3:U
: non	ZV=IWK<
: none	33@<aOc
: not	g^>I:L7
: november	;iDHUH2
: oct	aaH<PB8
: october	E[CM7@M
: off	BgBK=DN
: on	YcF9&<M
: one	@[KEN]>
: p	6M]Q?EZ
: page	=JNCFJc
: paid	CHM:aMO
: passport	ENLF<Ma
: payment	kBL=2CN
: please	K<AIdIR
: pln	b=HBOJ9
: pm	HJ[6b-M
: r	WMHWQ3=
: re	<6PQnE5
: recibo	]F>JSNG
: remedio	=PPGXKW
: rs	TT=ZM;8
: rue	9RPG]L]
: s	NPE8GE_
: saturday	[<@?d:<
: se	ELK9D@^
: see	]YL<LC;
: september	?bH8BDW
: su	Z<C8Ya6
: t	?bTSP@C
: tage	kFH@9GG
: tan	XRJP@LS
: ten	HJDBe>E
: th	YZJCWG0
: the	i^U=78@
: tu	<WaKEHB
: u	LS<UP[C
: uhr	P>F@,8l
: un	SXHUFU9
: uw	MCZV:LT
: vendredi	P?[E>GT
: votre	BUa*AUR
: vous	7THBaHH
: we	DTbNPS4
: we'll	8L[DbKA
: with	KAHDBDa
: x	a9FB7A[
: y	H<MI>Kg
: yes	c@LKCJX
: you	BN::V]X
: your	:gH<]L>
: ¤	RO@la&0
: à	LNWDZJ:
: ⏎	GJ@IW;k
;	YSZET6D
; a	_=_M>L9
; after	RGYT>BP
; de	DR]IQL=
; der	O?aKDNI
; es	IQbI?NB
; if	IgSGCK4
; it	D7Uf<?L
; la	OUH?_J7
; le	aI?KQMK
; no	ZZ>HDMR
; otherwise	aMaCFB6
; se	R>fMEN=
; si	MbBJSMB
; the	D_NM^<%
; we	@6]FZJZ
; you	MB>VaDP
; ⏎	QMUQKT8
?	_El00c=
? ask	aHK@WH>
? bel	Y[BESI@
? call	M/XRJF[
? cancel	AaXE=;9
? dan	QZM9JPG
? dann	0Lb;ZMB
? if	aUVJDJ;
? la	[]<IBHG
? laat	;UQZMEH
? le	V[TA;IG
? let	7Q^AFDS
? meld	IBcNHMF
? no	7Ob<^]1
? reply	MAVAW?O
? ring	TZSEDD=
? switch	3VdE::Q
? tell	QBXCO<[
? thank	lINJ6DC
? the	[QBB:RN
? un	<NaKAI=
? we	eAGA3a6
? we'll	V_IG=N<
? yes	:Y?HGYO
? you	NJOQS@S
? your	BfOJJA7
? ⏎	B/L5L~F
a	BPFGKaY
a %	_CJD@Y=
a .	PfB>SAF
a :	W:8IE<a
a bill	)CPSL^f
a bit	MH=VP?Y
a c	MF:XZ8E
a call	_aK89:2
a card	s8;;,;a
a case	=8F??l:
a certificate	I@LHIKe
a chara	QhFU<A-
a charge	^;cA>EE
a check	QH:h3EH
a cheque	VH@o'7&
a chi	YE@JCa>
a claim	7bO8V<G
a close	JeKFJB8
a collection	lFLG@L<
a computer	@ZOJ^I9
a copy	;CZ]=BX
a courtesy	8=^>YWP
a credit	5XG^X?/
a current	Cl>MHJ8
a de	>aYIKL=
a different	FLa;ZGP
a direct	TBE=]G1
a febbraio	NFaHDJE
a fee	@aA?9RS
a few	OOW<TLI
a final	R]FT7K;
a fine	aI>;INQ
a finger	[2YB^B8
a first	DHHa@AS
a fixed	ZYPIFL<
a fortnight	SWW5T7H
a free	MY==L^.
a fresh	8gF9HBR
a friend	7JC?ab1
a full	>[F:>Ra
a further	JUc@TE1
a gap	[B>K_E7
a good	a:WZA9M
a grace	L:eLGMC
a head	bIJ9SU-
a la	YJXJL7H
a las	LMPIP=W
a late	PaJHPF>
a list	GDM?KLe
a little	:MEP4aX
a look	4^BBYQJ
a los	KCADYKa
a medical	:aKD^D<
a meno	Z;_LBKC
a mezzo	I=dMGNI
a month	-_]@ST=
a month's	D<BKBIf
a más	Z6_V3CF
a name	6=KFEUd
a new	JrI>,:J
a notice	cZGKHK@
a pagar	h?E?0DS
a partir	KIVQUV2
a payment	[3F<U?X
a penalty	nWT@4;3
a penny	TaNEC;;
a photo	RDH?A>c
a place	h@:33,_
a plan	QSYH?P6
a posto	/?9FnH@
a prepayment	k;KGC><
a quarter	D@SJP^@
a questa	>RYZ7GD
a quick	AhRGAA9
a r	Q9WWTIC
a read	ZAK@]K>
a refund	9DE-dZV
a restrict	dKLLJMD
a review	aWFB5?N
a s	ZEOGVI?
a second	aBBO;[G
a service	<MaJFKT
a short	=OIZG?a
a sign	]=QED>X
a single	>g<F]N:
a small	dW?87J:
a statement	Q?EZCJU
a student	VJ?E=G]
a su	)aNa_G1
a suo	XGH_DE=
a tax	QAK?@aV
a tempo	SJ?L[ML
a thing	6UXVTHC
a third	JZVLFS@
a ticket	]WJGB?D
a u	bIAIOKD
a v	>Z]MBLA
a valid	NaJNKH?
a versare	dJDKHOL
a vroom	L?HAOYS
a warrant	m@ID9?H
a year	+Qp=TPA
a ¤	A;cTRa(
a été	K?0X_Ba
a ⏎	NMO3J9^
aa	@MKXYIJ
aan	CPY_;FL
aan :	FMUaGH:
aan de	VIO<BQY
aan euro	BQ]LDL;
aan het	T?LHXKR
aan je	BG?_VIG
aan ons	Y=]@DLS
aan vast	Q6aFDWO
aangetekend	YYMI?M=
aangetekende	WPTKDM?
aangetekende brief	WPTKDM?
aanman	YF@B[MC
aanslag	[BP6VAC
aanvraag	>JLX?>[
ab	RLP"EM[
ab .	BJi<QHI
ab :	+T<;g>S
ab dem	B[OCK<U
ab uhr	B/381Um
ab und	HKSJ<HY
ab ¤	9>G?<g>
ab ⏎	gD31;6>
abajo	eF@JCKJ
abara	O=JY:F^
abbiamo	W04SYAX
abbonamento	JQV>MV7
abbraccio	Q=Q?THV
abbuchung	cOS:6=J
abbuchung :	ZYNB<IF
abbuchung ⏎	aOQHBD>
aber	Z;X4V>R
abernathy	aOB@ODO
abernethy	LASb=HA
abgeben	XP1<:;^
abgebucht	3RV1_@[
abgebucht .	04C8hGb
abgegeben	=0?T;>d
abgelesen	TE6HdM@
ablauf	I_JCP>C
ablauf .	AMcLIM@
ablauf der	N;UG>La
ablauf des	G[<PUHL
ablauf gekündigt	QLbNLO<
able	Za?M2O9
able to	Za?M2O9
abn	R?XNWI;
abn ⏎	R?XNWI;
abo	OLaMJC7
abo bis	JGfOLN=
abogada	cB?LAOW
abona	nB6?BF>
abonado	D]K>[J<
abonar	a>?6Ca<
abone	iIDE;IG
abonnement	McW3=7F
abonnement loopt	JXPKRM=
abonnement se	@]TJDK=
abonnement ⏎	@ZTMGLC
abonné	QQ]D>GP
abono	MZIZ)4L
abono joven	>m5CCB:
about	"Y>KQ;p
about .	Z@KP?aI
about a	D[XE?>R
about february	7=L<e>[
about it	Y?FUFES
about our	kIMCDM>
about ten	W>PIIM]
about the	)FAeD3g
about to	2[GT@9O
about your	HlQTC;"
about ¤	AY=?FI^
above	aYK%AYC
above the	WF@8<WZ
abrazo	?RP8a<T
abrazo ⏎	=MNCdFI
abrechnung	WL7[I>C
abrechnungszeitraum	W?;VUI<
abrimo	@HGJJLa
abroad	9[[V@UA
abschlag	T:M@^G8
abschlag beträgt	aBAENK@
abschläge	UE>@aFA
abschnitt	KIF=@>b
abzug	oCDO3;?
abzug .	bMJKGKL
abzug bis	jIJB=CD
ac	ZCM>GE_
acaba	?_R<T?0
acaba el	D^U>>@5
acacia	<UFA:aL
academia	a7<WDY;
academic	L4<Y9Ba
academic year	N;=Z;GS
academy	YOEW@?D
acc	_:E:V@D
accept	Q+Ui[@A
accept .	LLY^9H>
accept it	K?FQE?b
accept this	6IG?SaU
accept your	?;?ZdH:
accept ¤	kFKC>BD
accept ⏎	HALZVD>
acces	UjB;Q63
acces to	ZSVBUI9
accident	K3SWPVX
accolta	S8@]RF8
accord	NIIE;Ga
account	J5Faf:K
account .	A^<X^(0
account :	J:GYOCV
account and	4ALOa]M
account are	=XWa<AC
account as	W<FaHJI
account balance	5>I"uEC
account before	[IYC<W:
account by	]I9r"/"
account clos	F?KVaH=
account ending	P@UXKGI
account for	_M;2M=R
account goes	hDM?@L?
account holder	R@L@;Hd
account is	J+<CsO:
account number	VHH-"Go
account of	E<K/_=]
account on	D7LYhL/
account statement	ECHF;Kd
account that	?^B_BI>
account to	k=IC7B?
account up	bDGQLK?
account within	IJLYTK?
account ¤	mGJG>F4
account ⏎	PCLB92l
accreditato	8ACk>J<
accredito	6DFa0@^
accru	]@HQ5ET
acct	^4=0a;2
acct ⏎	aIK>SDF
achebe	PSULY:F
achebe ⏎	S>K>ZEZ
achieng	a>I=GYG
acht weken	?QKWWIS
acht wochen	NY?MYLE
achter	X@PMSNI
achterberg	GgF?KS3
achterberg ⏎	JaJMNA<
acknowledgement	=KK?[Kb
acompte	kDDS.:?
acorn	Q4BMR7Z
acorn nursery	B=F<ZBa
acre	VgH<?H9
acros	a;GBBa<
act .	W=IJ^NF
act for	?>LB>^]
acte	JUEZCV?
action	B/OYaD[
action is	=E;@YI]
action ⏎	@FMQHMa
activa	?QVKWKS
active	>hIEOA2
activity	F?E=GPa
actual	UQTY.EN
ad	M^D@PNB
add	uHC<7U7
add a	I>HWEc<
add ¤	fDG@N?A
addebitata	?@fKVMI
addebiteremo	AIcMGKC
addebito	0Ca>iF:
addebito in	<VVMYMJ
added	c>GUD?J
added .	cLNJ=IK
added to	fCNR:FA
addition	IFNAIMb
additional	^DD<ZC?
addres	*a.DG[]
addres .	;LEF^HS
addres :	KGGCPJa
adeyemi	?ONQbJI
adhésion	H@_KVMB
adjust	;.HWe;N
adjustment	D>JIfEM
admin	[@CLTFB
administración	Q8S>aIH
administración :	FGAHfKA
administratie	YNGGUH?
administration	@:V?=Ye
administrator	RDQY:EG
admission	T0@:NR]
admit	TaC<86L
admitt	K7HCaBY
adresse	OKa@aF8
adult	>e8TELL
adult ⏎	<YGQ?SO
advance	ZN_XD28
advance .	@EfNGMA
advance on	GcFDWI9
advice	3VKw-7B
advice ⏎	)OOw+>M
advise	EaJB=GJ
adviser	HXHFWS>
af	?WO<f==
af .	TNK?VDR
af op	DaH@TD;
afbetalingsplan	cIDNFOM
afdel	>PXTaJ<
affect	>/:;:At
afgelopen	8bPVBH=
afgeschreven	b6KD;IV
afraid	EWeU;H6
african	ZOKW?MG
afschrijv	1Eh=ZCL
afspraak	:PHG^GV
after	caI:6N@
after .	KR@5MSZ
after april	H[U>::S
after days	E;YaFJR
after december	YKHR<].
after due	iJNCANA
after easter	IW]JSG8
after february	H^A?CUS
after it	bTIGCNE
after january	UH==1i+
after march	^a81QV:
after that	OeT>+DH
after this	aI[>HQ?
after which	S]MDQJ;
after you	DIbY>J8
after your	SKFTO>R
after ¤	cNNJHME
after ⏎	J^A=UY+
afternoon	DQH8H:a
afterward	KW5?9Ha
afterward .	PDAD??e
afvalstoffenheff	IFF8cID
ag	YF=ST@T
ag ⏎	WQ@PTCJ
again	NQH8T/a
again .	MZVQP>:
again before	8aLAaJG
again by	7;AQRGf
again from	;8I<8Sl
again on	LVK=KHR
against	UQQ;UIE
against the	6YVFFMa
age	B@A:CTl
agency	NMCUN5S
agency .	gDJCPL6
agency ⏎	FUIWR9I
agenda	ONWG>WI
agenda :	]VSKDK:
agent	IIARSd3
agenzia	aQBGFF=
agm	_BJIC7S
agm on	[M;PP>K
ago	DjDEC<:
agosto	CQ_MPM;
agre	PS6f*&R
agre .	3GCUOEa
agre to	OaJN4?U
agree	kECR4Q@
agreement	7mT:L/Q
agreement .	^G]FHM<
agreement has	C<bCaOD
agreement is	FXQ>dJ0
agreement ⏎	>gG-74a
agua	R?WTTH<
ahead .	:NUSVIQ
ahead of	R7JBQGa
ahmed	?aDJEY4
ahorro	W8Q]?KA
ahí	MTP?WB9
aid	HV=?VBU
aid at	JoKLJB1
aids	@aJGQR;
ailleur	>bOJJI>
ainsi	A@YNJXK
air	MVE6LLT
aircon	[ZVF>J=
aire	K=PDSKX
airport	:NIV_LG
akela	fGB?=>L
aktenzeichen	:BEXX@W
al aprile	]^BH>F@
al betaald	]IET?MJ
al de	NT>W0]P
al día	Y:?FWKV
al febbraio	5[XD6Y=
al gennaio	^SNF8ID
al giugno	QYKEQH6
al marzo	LFQ=G=]
al mes	6cUA@;:
al mese	8XX@<Y>
al più	F=eW=LB
alarm	>gH-I2J
alarm monitor	IWVHHK;
alarm ⏎	ENOA;Aa
alcuna	8_AGTL[
alder	gFHB7?Y
aldou	^XLPAE?
alert	@AFGUd>
alguien	@7L[FLa
all	-FEQaWX
all .	NF?L@1d
all at	NINY]=,
all day	<PMHD?a
all member	J>H=WEa
all of	H1QXED_
all paid	3[CVQ=K
all set	F:J=@Hf
all staff	8]@^=BG
all your	FK<-cXC
alla	Id=<:8]
alla scadenza	8XMI_MD
alle	IKP:CIf
alle .	B]M?4=a
allegati	iAH:;KC
allegato	rH@79DO
allegato .	eLDIGIM
allein	A^OKHJ=
allen	Y>dDLJ7
allo	UE:8Q>Y
allotment	VT]0H<N
allotment society	;aBGSGF
allotment ⏎	LJGJ:Ib
allow	K]C[14Q
allowance	DPIqF=#
allowance ⏎	L@J]YF:
almendro	P<ME;Ia
almeno	M.nGIIB
almost	8k?9_@4
along	ScOZ1L0
along with	M]D^8H;
alor	MXXE>JC
alquiler	QUFC9K_
already	F:=VRQb
already paid	_UEY/DH
als	aKT??NC
als tage	_ENV@OF
als u	BKePIC+
also	n6WOI05
also bis	_TT><E:
also nicht	KS6_XNE
alta	NS]HAJ<
alte	ZWFOLG9
alten	=MPIDF^
alter	FVN?VJQ
altijd	V-cK>KR
altogether	k:ZF;C8
altri	?QZJN:T
altri mesi	<[YE;CC
altrimenti	a9RAUC2
altro	6VPSUER
altro anno	A=kLGMG
alumna	>FIYWIW
alway	FF^WB7Y
alway .	O1[SG?a
am	=W?MF?k
am :	:gJ85>F
am and	:@R=>?l
am dienstag	:9QBBaZ
am on	D];8IZS
am pleas	=UMRNGU
am samstag	IMVH]I9
am to	D0AK:Lk
am um	aU6N2CP
am und	[YJB?GB
am von	B3T8fQQ
am ¤	IKM?_LJ
am ⏎	Oj93C4H
amalgamat	Z:D5a5L
ambulance	ZPLBUK@
amend	AFbHIMO
amende	MFUC?a?
amende minorée	fIFJEBE
america ⏎	LaNNML>
amica	QP>WTC>
amici	6LRDDXY
amis	U:TXL=?
amount	EANoW@=
amount :	/Na[S<W
amount by	j?KR7D;
amount due	OEGaQB?
amount is	<CIUdI8
amount payable	VaLMHJ0
amount receiv	6GM=lK?
amount rs	YUKJSI;
amount will	BJLXaJ=
amount you	FIO:bLH
amount ¤	H@D^L8R
amount ⏎	^7AX9OP
amparo	9dBMSGH
amt	_8MX+Y7
amtsgericht	ZBK=TAO
an .	NWNWX75
an :	>FS?SEa
an account	R[<;;a=
an alle	;]NFCEI
an au	D;NJaMI
an dem	Q9^URK?
an den	I5HQaJY
an der	TPJMP?M
an die	TP8>W8a
an end	RPNKM8O
an entry	L>NNNN_
an envelope	cKIaEG2
an hour	;9DU5^a
an initial	aFPGKNJ
an offence	@cRIEBE
anbei	cOE?JK?
ancora	YGK3b>+
and	KT?AI[[
and .	U.SSL7V
and addres	F?LGGHd
and all	=BR[_5B
and am	DEQ@@Dc
and any	eH@FIHB
and april	]AC?3VX
and as	>ZaMCM8
and back	J<I@PXV
and benefit	=EJIMIa
and bring	D_@B4:[
and by	N[NJDT?
and can	[;BDEO_
and come	aAJ7S=S
and cost	H:^WP;O
and december	K.ROO7f
and don't	Y5NEWT5
and ends	;k<FYC:
and february	"B13Rcg
and for	7V8ESG_
and get	5AB/5tJ
and go	W?SB^J<
and has	eBIC@HL
and have	_Q9I5SK
and i	bEAa<<5
and i'd	D[aZ<G;
and i'll	U1:hLV5
and i'm	jIF?AE8
and if	Z8SAa=8
and includ	R_]2<E2
and interest	g_R66D3
and is	a<jV'4N
and it	[F9OHJR
and it'll	AF[UE_8
and it's	PaVN=I2
and january	M-@G3Vi
and june	82dGfL6
and keep	IOYC>^>
and last	Ib=H@MK
and let	>YTWKJM
and look	W=THIXH
and mail	JeHF=EE
and march	6,Q'TSv
and may	^=IDAaI
and mr	aTE039Q
and mrs	@a8NVLN
and must	ETH[JZ8
and need	[5F7=?g
and no	SaF3RE@
and not	X_D683P
and noth	TF?R_<K
and november	R9LPXDR
and on	P>@[/?_
and only	P?W]@DT
and open	I@KI?Fc
and other	D=XKKL_
and our	aCLDCMT
and paid	:EM9iIJ
and pay	[AQ/,cC
and place	NBOOOOa
and pm	@GUIHHa
and renew	G4jM@KJ
and reopen	?BTEBXa
and return	WO=??RV
and runs	5eZEQJ5
and see	@OJH[ZC
and send	Aa68S9U
and shall	;M[XCJO
and should	1<PtL78
and so	^bBQD>*
and take	G^FaPO(
and tax	BGLEKIa
and tell	6P?VQ>^
and that	Q<a?W;Y
and that's	:YMUa:(
and the	TW@HPHK
and then	S_;.V.O
and there	CA?@_@X
and there's	C=RALRa
and this	a>HLWKM
and two	G]UCYG<
and we	QTaQIG7
and we'd	Te?E=N9
and we'll	M0MB+wK
and we're	9<W^?F[
and we've	RNGDU?P
and will	(;[daPU
and would	f<GQFJ=
and you	Za@BQX6
and you'll	CTX:-D_
and you're	LRa[09D
and your	L];1b@I
and ¤	]<]cD<7
and ⏎	iID9F;K
ander	YQW:R<6
ander wordt	K>eH@K<
andere	RJM?TES
anderen	R22>aWW
andernfall	YWX@=?0
androhung	fIAJDOK
androhung der	aJDKGOL
angabe	RA<BFI_
angaben	ID<E^MX
angeben	^DHATJ@
angebot	2KC:=gW
angekommen	NMIOZE:
angekommen .	WO9RTG>
anil	QVI=UAL
animal	UaJ9-6O
anke	aYBY"9S
ankündigung	dHGLEOM
anlage	RXKU@NF
anmeldung	<9c<Z^8
anneli	ae2?C>D
anneli ⏎	Q_BQP:B
anni	9[P[ETH
anni .	@VQSTW;
anni e	E@gNINJ
annika	H[I@?3_
annika ⏎	[TJS?BH
anno .	KNUAYF=
anno ⏎	W@RJRMJ
annual	BRH-PGi
annual assessment	hKNFBK=
annual fee	h/I5QX-
annual general	<OWEHK[
annual meet	F:F;9Aj
annual multi	C_SMLK;
annual pass	IdXD?<:
annual premium	SLHD;LZ
annual statement	8FK85Jn
annual travel	AK=KBYW
annuale	PMWJOJ?
annuelle	MVQHWI4
annulation	;;FHORa
annulé	F8^F^F9
annulée	6AAFl?9
année	Z@OMKAV
année .	LPaKVJ5
another	?bi=Q4<
another month	EObLGK8
another season	>[ZLHK@
another twelve	L9gLHL?
another year	QGg;I9C
another ¤	eMHHEH>
anruf	@X[EEK>
ans	J[C_2SL
ans .	LPNaDQ7
anschlus	TYDFN]7
ansonsten	B=dCA_;
answer	CBDM4Sg
ante	VTOQ&LO
ante .	X;C>VGa
ante de	aPRR3J=
ante del	UMOQ(OO
anteil	K?TCaH9
anterior	XWK?TG4
anticipación	MS]E=G:
anticipación .	LXRGCH?
anticipo	Z>hI:JE
antrag	7OA^C:_
antrag auf	:e:UVD/
antwoord	XA=C??_
anual	^6aAFGA
anualidad	AQbNHOK
any	7NC=TnN
any branch	rHGA:=4
any more	?FI<_>_
any of	;QNWWXE
any post	a^FB5GB
any time	DLJ/RZW
anybody	AoAS2<O
anyone	O4>LAfN
anyone who	F4PR@aV
anyth	HG<OY?Y
anyth .	0/CIaCj
anyth and	D9Bb=N^
anyway	G[SHAO>
anzahlung	v15P,1/
aoife	UGa@OH>
août	HVRVQ<6
apartment	@WYBOUD
apartment ⏎	PN^E?GL
apologi	;ELaSHQ
apotheke	FK@QAYP
app	aNYPIE=
app .	AR[b>NB
appareil	>aPJ=ES
appartement	[M99a=:
appeal	<F>%iO]
appear	V,:5YPa
appear on	a:G<^B9
appel	hCL=IH?
appel de	kJA??I@
appelez	FaKG>PO
appli	EaTCOa1
appli .	WM:4=^J
appli for	[@K]@AP
appli to	VLL?K_8
applianc	BGEB5Z_
appliance	9b?@]G9
applicable	ZXMMLL@
applicant	-8E[0Mr
applicant :	7<Ga4=h
application	EU?H/He
application for	j@J2EED
apply	EUWJ9^H
apply .	0<bYOcA
apply again	^GD@?IW
apply for	NZWV02B
apply from	N@FFO[T
appoint	:?LJJFj
appoint my	:?LJJFj
appointment	:3=2%T~
appointment .	A>LGFFf
appointment is	FFHJGFc
appointment on	?<MH;Hh
appointment ⏎	GCIKHKb
approach	NaHLGLB
approv	5@CtFRD
approv .	@:CUD[b
approv on	VSJV>HL
approv ¤	7ALl;B:
approv ⏎	8KEkR77
approval	GaEROX:
apr	S6:KCWc
apr .	7IIWPAZ
apr jun	iBHAGH<
apr ¤	XIJVHD@
apr ⏎	TRA3VQI
april	HNNP?6e
april .	4WaRL9R
april :	)BH8rFc
april ;	a9MFEYG
april and	AAL.g[I
april at	DBLMMMa
april en	QUVMEM>
april if	7FZJGO]
april in	?5YFKYY
april to	:;;W;Uh
april your	EIaS5DR
april ¤	W3LUI<N
april ⏎	5I]R26e
aprile	EVT:AUK
aprile .	DXTD4DN
aprile ⏎	HIOBS]>
aprè	[aLIIB"
aprè la	aLRMALH
aprè le	>iLA?E4
apt	HRS?TKT
aquarium	RHL;FIV
aquarium .	RHL;FIV
aquí	aPK@9W=
arbeitsprei	JaS9:@Q
arbeitsvertrag	>j;>@GF
are	VXIC;HW
are .	H<XPO=]
are a	HPB=>_S
are at	:aKILYR
are chang	CF_?;F[
are clos	H]VVBG>
are due	X3EQ'6g
are entitl	9XLTDKZ
are free	2[QC=;a
are given	W?F@^AJ
are giving	7KEGWKX
are going	:UIHId9
are hereby	b8KI@JR
are in	P0>aaE?
are includ	BRIA^V?
are kept	UVPD@<T
are no	:Y<8_9S
are not	JFYK_1O
are on	Y0K6XEa
are over	EcF>Y=?
are paid	URF>T@N
are payable	Y<IP6>R
are ready	SOJ8V:Y
are request	aMIHNKF
are requir	UPEZ8@Q
are send	:<Gb?XH
are sorry	7SKO[IL
are still	CIYM]Z.
are to	IHSg7D9
are up	Tk@LBK8
are you	9TDH>b=
are your	WDZ=NHS
are ¤	oA?2ZK.
area	9NHV+^_
aren't	J_DCY<E
arequipa	PDUS;MX
arequipa de	>LXHGNU
arequipa ⏎	TJKS<MY
around	8CQFTGh
around .	WNTN?DQ
arrang	]S@5=AV
arrange	Hc?BPDN
arrangement	SE@BaT/
arrear	i%EaX<%
arrear of	CANNeI?
arrear ⏎	lKMC@MA
arrest	@?GFDbU
arriba	GSSG;YP
arriendo	PTUIBI<
arriv	:@QjR"M
arriv by	M?JK6B_
arriv on	8O8ZX7N
arriva	KQW?>GW
arrival	96=Z/8n
arrive	JYFY@PI
arrive by	S:Fb:A6
arrive à	AaLA>ER
arriverà	G<CXWIZ
arrivé	<ASYaKE
arrivée	D8DPIWY
arrêter	M0mU6A>
art	NNa>@CO
art .	YN^EHI2
artikel	K=OV=a?
artículo	9S[IRJE
as	W1BGh=[
as a	F:PRgGD
as agre	NV@VD>K
as alway	G)a^EBU
as at	D9F/2@p
as before	L'D6k:V
as ever	C?^MHGZ
as it	T,IZL:[
as long	CMS<T4a
as much	@aKIBFP
as normal	@<G@NKg
as of	REO7_VA
as on	C=LEaLU
as per	]KS5W>A
as request	K4?9nE6
as soon	RFYE<YO
as the	aJTV>Z.
as usual	S<<SA@a
as we	RUVR-=P
as well	S6Wb>W:
as you	G7?SfML
as you've	JECFbF>
as ⏎	jCI4,DU
ascensor	]=G7]C9
asegurado	E9fLRLC
aseguradora	:bFY?I@
ash	^EKB>SQ
ashdown	?ZHPQAR
ashgrove	c<FL<@V
ashworth	@gGC>]6
ashworth ⏎	EjGJFKA
aside	C5AQQTa
ask	YUEUEK?
ask for	mJKF)L<
ask the	QYHXAI;
ask us	I>KQU@W
asked	H1E9o(_
asked for	I.>Db5a
asked to	TQ^8e@+
asked us	PR67RBX
asking	2DW=j9S
asking for	:KABg>O
asks	Ob]K47B
asks for	UZ^F;E<
assemblée	_CPC@IN
assemblée générale	aDQD@IN
assessment	g)BBLGZ
assessment :	S;LGVHc
assessment statement	ZNOJ<LV
assessment year	@DLWLLY
assessment ⏎	_@FMLGF
assessor	C<KZ?Ta
assicurata	O>>BMLb
assicurazioni	UMMC6GZ
assistant	HTAX?GS
assistenza	EKXV@XA
association	]5FHWOH
association ⏎	aB9OV<D
assur	6]@VTFK
assur :	HHI[WK<
assur shorthold	@_HHHMK
assuranc	OTORUC5
assureur	FaDNGNI
assuré	GaZKRL;
asunto	DJXN]D,
asunto :	AKYN]D,
así	?RQZa>+
así que	E[8NaA4
at	MKCB8Uk
at %	a]BKDN6
at .	R7N7+@p
at :	V=Q38:n
at a	]]UH-NB
at am	LH?64Bm
at any	ZU35HST
at december	=VK;?Ce
at half	?LHSIaJ
at home	MAO<>Nd
at it	YJLY=II
at least	K?iFKNL
at maturity	SDY[=I>
at midnight	5aGPI]8
at mine	3TXDBEd
at no	N?Q?;jC
at noon	P]H;LY=
at once	L>EaTB6
at our	N_PP*[:
at p	RGFH<YV
at pm	GFH-a0a
at present	3eD>R@X
at reception	]WBI@T9
at the	a?QNAHQ
at this	J6AIGaW
at work	BoJ[D?-
at your	MQ0[C9Z
at ¤	PEs5NF<
at ⏎	F3JBHGk
atelier	Y;bD5FW
atención	@bPRHJ9
atención al	@aOV;K>
atla	NJSVY:3
atm	:EFE@Hf
attach	cS<RI84
attach .	l?G7BA6
attend	O;9TEEe
attend .	?>ICOFa
attention	;Q^@;f9
attestation	>JKXAH]
attiva	N_>CNV@
attorney	aLC:DXF
attract	_?E4M;P
attract a	]GJBUA@
au .	W<OHOFW
au delà	df7D6?8
au décembre	]=A]??J
au er	UAaJCTD
au février	BBL7B[a
au guichet	aSTFFH<
au janvier	aBXJBZ/
au lieu	6VGQK_S
au mars	M@Z:_I;
au moin	KJfJBJI
au plus	PVXS3HD
au soir	KaDLGNF
au ⏎	PZG?>6Z
auch	b<V6LBL
auction	NOPV;WB
auction on	P=IZ:EU
aucun	LV9B^OH
aucune	=1D[^JS
aucune démarche	J6>^RBV
auf	I9JjBZ=
auf antrag	L=[GJNX
auf das	b:JZ(E4
auf dem	g=HME5K
auf der	>aNF^M:
auf einen	>IMD[ZB
auf einmal	dHJHFOH
auf ihr	/V<o8BB
auf ihre	aBXR@D:
auf unserem	nG9H=KJ
auf wunsch	>X>BGUZ
auf ¤	JOeE<I4
auf ⏎	P:@aFHI
aufenthaltserlaubni	Ci<JGI:
aufhören	PTaI7G:
auftrag	CRH<VEV
aug	?VO8>:^
august	<AN=U(p
august .	1;TNX6f
august :	WMO>aG<
august and	PVJSYB1
august at	3XZAaIV
august or	Z@_I@I=
august ⏎	GD?2A;q
augustu	K=[a>E<
aunt	7PWZ78Y
auntie	XaJ9O94
auparavant	BQTK@JR
auparavant votre	IHcOINB
auprè	WGVKQK?
auprè de	TGWLSK?
aura	U:K?V9]
aura lieu	X;OAX9V
aus	AZF[PT?
aus .	=a>aD?P
aus :	<CIi@ID
aus dem	A8lCUFH
aus der	X<O;]C:
ausgeglichen	ZF:<_HG
ausgestellt	;]B;;<Y
aussi	aLRH8T?
australia	;PUUA_:
austritt	9L^BPBR
auswei	KPaD=EM
auszahlung	"26|+U1
auszug	AMVM<La
author	8CLbCSX
authoris	>aPEMGQ
authority	<h@UKBL
authority of	E@GV@K^
auto	MRV%c;=
auto debit	;CMIhKE
auto loan	c@F8NEM
auto renew	KPTBT7L
auto renewal	<7dEa:1
auto ⏎	Q[FHMM?
autohau	9k53S7>
automatic	=NO>aOO
automatic renewal	>Z?H7Ha
automatically	E9mQO<E
automatically .	IVY=JAN
automatically for	A=eNJMH
automatically on	I<]EaG3
automatically unles	RCaMEOF
automatico	3@i[]E2
automatique	T=UE_JD
automatiquement	KHD[6G^
automatisch	_TS:3W*
automatische	LOC=^FR
automatische incasso	O@<?_GU
automática	:Y[H=EM
autopay	4O5&t*V
autopay schedul	2EL?o8;
autr	P<PD[DQ
autre	eYCI:I:
autre avis	eCGLDMB
autumn	ELQ]R:G
aux	>GUSRNW
av	b2>ADJ]
av .	a7CG9L_
available	W[@5^G2
avant	ICQ<8S^
avant .	<[;FaBV
avant cette	QbFMEM<
avant l'échéance	S=aMGKC
avant la	K9kH=IB
avant le	H?O@5Va
avanti	YIaF9IB
ave	RGLO<Ha
avec	ISWSOR7
avec la	XW>FVHC
avec le	aaBF:IK
avec nos	4OaG?IP
avec un	RPbI>D<
avenue	@DKBRQa
average	:WUT3=_
avere	ER]AYJ?
avez	KFVL]?C
avis	g>J1">a
avis d'échéance	eOV=3F;
avis de	lIP@1M<
avisa	[V>VFLD
avisando	S;aMJMH
avisando con	S;aMJMH
aviso	X:G:QT[
aviso de	aREEUG5
avoid	PAc1=c/
avoid a	J<@GY_<
avoir	CRH=cIA
avon	?7DXP?a
avon bien	@CEVWKS
avril	KQSU1?Y
avril et	EV?YCVV
avril ⏎	f@_@3GC
avviene	9YTK_KB
avvisare	;NaJCJC
avvisiamo	Y=LFAKX
avviso	f]C>5F<
avviso di	eKHFCLK
avíseno	81hDADP
award	&V<vFGI
award you	6@Lb[AI
award ⏎	=BMeCLL
away	QEA8UYS
away .	TW5PBHQ
axs	^VLL?IG
ayuda	A;Da<>Z
ayuntamiento	VVBa2?G
ayuntamiento de	WXC]3?A
az	UZAS=LF
azul	G?[CQLY
año	KFdS2HK
año .	OPaWAF,
año más	MO[LDL@
año y	HU[K@MH
años .	QNOR@HW
años de	VR@IQXC
b	OW<@8Hg
b :	ELH543h
b b	;fKHGW7
b f	:MI=aHZ
b v	;TP]NGQ
b ¤	f=NO=AA
b ⏎	LR>HD<e
baby	HSNT+BZ
baby is	R@D=?<^
back	8J1dHPa
back !	FZ;;]PB
back .	P_?OKLB
back :	:4@?[[X
back and	;PGHQS[
back at	CTT_Y@,
back by	aOMR0MI
back for	Lb9N9JO
back from	:ZIDC]C
back in	TS6CQ6[
back of	W6GT<=e
back on	@=Qc@N[
back the	B^6i57;
back to	CT9~-)C
back with	NOGT@<Y
back ¤	e=FIO?8
bacs	>@Gg=JR
bad	:YT2O_:
badge	3fILZL<
badge .	CgFC=Y3
bag	,WNNV_<
baggage	::GY<S]
bags	KB76(Wg
bail	<Y[;0@O
bailiff	ZVJD>Y;
bailleur	<aJGBJA
baja	PE[4^8@
baja .	NOLD_@<
bajo	<;PGhLB
bakery	OWJS;ZB
bakker	Y5FO9?^
bakker ⏎	J?LX?Ga
bal	Tc@F1?>
balanc	eCK73SQ
balanc payment	_OO;;KX
balance	LQ@-h:T
balance .	6QGHb5T
balance :	4_D-v9)
balance at	9YTIDC^
balance brought	LDL_RJ=
balance by	aGMEQI>
balance due	sKN9,GU
balance forward	7AWBSE^
balance in	R=JENI[
balance is	a6DPXD1
balance nil	;HNFhN<
balance of	eRJ>BP2
balance on	AGG-T>f
balance ¤	V3DMN<a
balance ⏎	N:F)>Do
balcony	Y>JG>aA
balie	TaBG8FO
ball	T>OJGGa
ballot	?1E86?r
banca	A?JFG[a
bancaire	C^FZOF9
bancaria	IDM>^G@
bancario	eMML<ON
banco	a8KNLEU
banco el	TBY?LLR
banco nos	[D5B]MG
band	T7BAYNK
bank	N>9aTOM
bank .	MU<U[9<
bank :	KZGWN>3
bank account	#5YejA4
bank by	C=Fk;R>
bank can	KGNbAIC
bank credit	aMOCCNF
bank detail	Q>DdIT+
bank holiday	APY]<EI
bank ltd	>CNPWKZ
bank on	m0>>R@2
bank terrace	ZXJ@>W;
bank transfer	T@DaJQ-
bank will	a=G84c8
bank ⏎	'_GGG]^
banksia	GBJNbB=
banque	<UITUGU
baobab	]MFHT>6
bar	R?4CiEF
bar ⏎	I]JA];8
barca	9^MICG:
barcode	VAIKIa?
barn	YZ@-F^0
barrier	E]HBU>O
barrière	BaXGEG>
base	YGPX*NL
based	]@Y8=I]
basi	T;NHSYN
basic	6SDq":M
basic pay	?HNeCKD
basta	RPX<DV9
basta una	LVNF=Y@
bastano	@Z;HD[R
bastien	Oa=5UC@
batch	X7CZ=SU
batteri	TbCH>>F
battery	OOT;:WN
bay	P?M>]8X
baz	^@K=NU>
bb	@BGH^HM
be	P[=VIIM
be a	N_FD:=R
be able	V_BB8T?
be added	JBKbCKC
be asked	XSC=IDW
be at	B:LZ;8f
be auto	AMWJ_L?
be back	P7AW::e
be bill	TXY5<AO
be cancell	wT.1%E>
be charg	AUa%c8@
be claim	ETH=eM>
be clear	kDLC=G?
be clos	H9V:TEe
be collect	L6TY[<M
be credit	D1EfF<S
be debit	35K8tH7
be delet	7^A?<a=
be deliver	6KEP6W]
be disconnect	JaP@a=5
be empty	5mFGAC4
be extend	@[aGHM:
be given	]TBO5OB
be grateful	l;G=BE>
be hand	]EHD4>[
be held	V:U<CSU
be here	a@C=AFX
be in	[:QY:CQ
be issu	L4Q]RAC
be kept	RGM@WAV
be levi	JCKEGJa
be lodg	n<@Q;@7
be look	TdBHIJ9
be made	JL?bZ=1
be mail	Q*<aY>S
be no	3DXW==d
be oblig	gCL=GFE
be off	6IG>;:o
be offer	JdAF@BH
be on	;S8SJUX
be out	4OA645l
be paid	b2Bu"C/
be pick	@9WYHIa
be post	DAGaZB7
be put	dSAQ%Z.
be read	ZAW@PJP
be refund	8-XeQAG
be releas	A6@c]DM
be renew	6I^:X8M
be replac	?GYGDF_
be return	6YNbBHN
be seen	9HB_NTO
be sent	b6C^D?B
be settl	f@J>8Y=
be shut	>AKGDIe
be sold	SNNG>]=
be suspend	XFLB@]:
be switch	=W@BTDV
be taken	=IR'nCN
be test	K_LNNJ@
be the	ISZE=JS
be there	47N]XAY
be used	(h:6MGV
be with	L"_cG-M
be your	TdABMB6
be ¤	>WC/ZO[
be ⏎	F;V^LGK
beach	eRB<47P
beacon	7NL>O@b
beagle	PYFL:MW
bean	6SQ3+U_
beantragen	FYV=86F
beantragen .	Mc-C?<P
bear	SHI79aO
beat	V>YFCYA
beatriz	PcF@UG7
because	GY]aQI&
because of	9NJf2ZE
because the	]aHGO>/
because you	77YSjDN
because your	Me@a0A1
becom	AaPO8V=
bedankt	31F;X?j
bedankt voor	;;B=VCd
bedarf	IdFI<MA
bedd	:ZJB]Y7
bedenktijd	RZ?GF[C
bedrag	c2:cK<&
bedrag af	?=]JbL>
bedrag binnen	iMLL:NK
bedrag over	NIE_<IG
bedrag staat	7HFi<JC
bedrag uiterlijk	lGA:<JD
bedrag ⏎	PE@PWHC
bedragen	HWWW=NE
bedroom	D>?>S[^
bee	H?SHOB_
been	?X8HhRC
been a	5H@OZUP
been approv	aMBKJ@F
been award	5BMlCG<
been cancell	7?aTaK>
been grant	@lK[;L3
been in	_:FE^C6
been made	gAGDCBS
been offer	S>MF?Bc
been on	Y[TIDI;
been paid	[JBRO<D
been receiv	c=a;8a/
been renew	PI7>UCb
been select	AIMBEdB
been taken	9@K][EW
been told	HMG?YFU
been withdrawn	<CMVdI4
beenden	]>[M>IB
bees	NFO[>GP
before	^SM::f9
before .	R'GMdH^
before and	?9DCab8
before april	C<;1V=n
before dec	LIN[?UF
before december	U]A=DN@
before departure	<BM=iDB
before feb	KUI?B]F
before february	M,RJ?r7
before i	jPB?44;
before it	>[UCWR.
before jan	B?DWXVR
before january	MAaJ6aH
before june	DaVI;C<
before march	SYRD-a7
before midnight	BOKBQb<
before or	PNB?EST
before september	@@iZCJ8
before th	P>aJBJO
before that	7tJ=Q;%
before the	aJT43TH
before then	ak".88L
before to	aAG><PZ
before we	M<V^NR/
before you	d4?@U/U
before your	>RaSaC.
before ⏎	X]C?4U@
beforehand	C[a8U2M
beforehand .	AB[<aAW
befristet	<e?EBHQ
began	F[G:S:V
began on	6NKGB@e
begin	RM0MKIT
begin .	Y7@[ZB?
begin march	TVHW<@D
begin on	6D?R0ba
beginn	SaA@J0Q
beginn balance	;EK?;Li
beginner	FWCQ:QP
beginnt	@XDMQUR
beginnt am	?a>AAWW
begint	^NLG>FN
begleichen	tBI64A=
begleichen .	^JX@EJK
beglichen	?<CTfM<
begonnen	;8aELHY
begun	/MIZb@7
behalten	9cBS8HU
behandlung	TB@ASIY
behind	aN,>DTL
behind .	d:FAOI<
behind the	;@6OR_X
bei	c6GHQFQ
bei .	W9cK7IT
bei der	FK<aTCN
bei mir	[Z;L:HQ
bei uns	TLLG]?<
bei zahlung	cLNIBFN
bei zahlungsverzug	gI=NGNK
beiliegendem	lF;H=KF
beim	[aN57DL
being	UaDa;;F
being a	aAIFKEG
beitrag	aNT)P:J
beitrag für	aHEKPJF
beitrag von	fBDGAFB
beitrag ¤	K[P;UB>
beitragsnummer	dCG;RE:
beitragsnummer ⏎	dCG;RE:
beitragsrechnung	WA=BZH@
beitragsservice	dCG;RE:
beiträge	aJP8]I3
bekommen	)OJj1:X
bel	C]F?VBS
bel ons	QbAEQI?
belastingen	LHR?]LH
belastingkantoor	PCC]8BC
beleg	D2E@MMc
belege	cGHO?KA
believe	O]OXDH3
believe it's	FaMMMK<
bell	LWERE6W
bell fête	]SNL@M@
belong	UYNLIG>
belong to	SZNLJG?
below	M<TCN^O
below .	TOQ5Ca8
ben	H?KXI?Z
benali	VLL<<=[
bene	J]OW7H:
beneficiario	RN:ESL[
beneficiary	=JI_AEZ
benefit	>K5hH.W
benefit statement	GCM<GKe
benefit was	_FNT9M9
benefit ¤	59Fm:AQ
benefit ⏎	O<GZ0Fa
bent	W65FTWa
bent u	XAD@HIa
berechnen	fM84ACT
berechnen .	YR?8CFW
bergen	@BaF@M[
bergsig	fH?=87O
bernasconi	XUFEQK@
berth	QN_/T6F
berth licence	NU^G9FD
bescheid	^<>fC7)
bescheid über	HEGdIE;
beschlossen	e<KO7>4
besoin	VIUQ>@M
best	=PEaGAY
best wish	-WI[FHZ
beste	7]CO[EP
beste meneer	>^;PC?^
beste mevrouw	A]MTT>A
beste wensen	=ZYLGM=
besteht	KWWJRM;
bestellen	F3V?Fd@
bestellt	X4aU>H?
bestellung	<><^IE_
besten	R?UEZM=
bestuur	T>_KIM?
bestätigen	8E96gCS
bestätigung	N9DQ]LL
betaal	hLM>DC:
betaal je	OTSHRG@
betaald	^*Ca81<
betaald .	fB;W6I9
betaalde	=CU^VHF
betaalt	aSA/FB_
betaalt u	UT=:JFc
betal	P6LT_F-
betal :	PCKa@J?
betalen	w+F,PLA
betalen .	Z;=AaEO
betalen :	]FB6TGD
betalen binnen	PBaNIMK
betalen ¤	]MR?LHF
beth	_TE998X
betrag	aBD@]H3
betrag bis	nAFF8J7
betrag wird	.<PJmF<
betrag ⏎	hAGN3IR
betreff	CKR=]CI
betreff :	CKR=]CI
betreft	EAT=[@U
betreft :	?=U=Y@X
betrieb	ELT[3AV
betriebskostenabrechnung	A@GaUH;
betrifft	A<WRaJ=
beträgt	[IBZSB+
beträgt ¤	;Y@_SJG
better	MaTGE2O
between	89DX%Rv
between am	;AS=>?j
between and	I"ZTA7i
between february	3J<=:Qc
between january	<;@>?[b
between march	F?JYAaI
between november	>PZaCH=
beurt	9?UBA=a
bev	H;O<N>b
bewoner	B36:Na]
bewoner van	E8<EVZ]
beyond	O{=047(
beyond the	XdI>FI:
bezahlen	dCO1;a@
bezahlt	aMHHK?H
bezahlt .	KLMU8J[
bezahlt am	Y>K<PH;
bezahlt mit	=LOLcON
bezahlt ⏎	PZM;:IU
bezorg	INU^<D<
bezwaar	S=MNOHW
bezwaar maken	RAB>VK[
beëindigd	_I?DVKF
beëindigd .	_I?DVKF
biasca	PCMU@LW
biblioteca	5L5ULFc
bicycle	:PC^>DU
bien	C1TWj8C
bien reçu	@CEVWKS
bien vouloir	jCCK6KG
bientôt	CTR?ZX5
big	BW9ITWN
bij	cM;D;Q^
bij .	a?Y?@KS
bij de	bYB8H<J
bij een	aUEKBMB
bij ons	YFH@FG_
bij u	ZV?G>KW
bijdrage	TOSP=FQ
bijna	4]]C?EF
bijna op	@aSIGI=
bike	.Y,LgMJ
bill	U=MFWCK
bill :	Fa<UQ<O
bill date	o9?&ICE
bill for	h@D<MR+
bill is	O7E0WDa
bill no	J?E>eLJ
bill number	kHLF8MI
bill of	93BW^SQ
bill period	kIN=3NK
bill to	X3X1EOa
bill you	5]a?VBA
bill ¤	K<YKIG]
bill ⏎	92Gg7:o
billet	TF@TJ7Z
bin	HH<?YAb
bin .	:YCZaM<
binnen	cMFKILB
binnen dagen	XULOFU:
binnen de	X=SFXKB
binnen drie	G=cHXLF
binnen een	ZSPLEN?
binnen eine	fJICBIH
binnen tagen	UPR?RT8
binnen weken	aGHX?JC
binnen zes	J>VBYLU
bins	b;>9O5Y
biology	@DOIILc
birch	XKODOM@
birchmount	TAJ;aGQ
bird	8-SPEnG
birth	?VI@9Ib
birth :	?WKDEIX
birth certificate	Z9MKEL[
birth date	MaNONMA
birthday	WaR-1KH
bis	DQ[=;^L
bis .	@VRM/QV
bis :	3bF[K6L
bis bei	Z9U<RG4
bis dahin	aT@?UG/
bis einschließlich	OTaW>E<
bis ende	iJJ=OB3
bis freitag	a5YT@F9
bis ohne	dLNJDCN
bis spätesten	PRTYGC7
bis uhr	5?QANXb
bis und	NR[KEL:
bis zu	:8A>?k<
bis zum	TDW>=]M
bis ⏎	/bZ.NPK
biscuit	BWL.VIR
biscuit .	H:JJEY^
biscuit's	DHRDd@9
bise	cVIF=CC
bisher	B:WLAN[
bisogno	SYQG7J;
bist	<TVDaH9
bit	AXOTW7J
bit of	@^F[LK<
bite	p@K=6C8
bits	TTZGHP5
bitte	LQ=*DIq
bitte bis	YLO&C5[
bitte geben	XBHG=K[
bitte nicht	=>Q:lG9
bitte sorgen	ZBBA>H]
bitte vorher	aVKHDL?
bitte zahlen	ODH0:]W
bitte überweisen	i;=0X?2
bitten	d3;)Y<U
bitten um	P:>;YB[
bizum	a49PQC>
black	F@O?D6l
blanket	BQLW]G:
blatt	EU?B;Jb
bleiben	8NISI<a
bleiben sie	FXRQOB>
bleibt	S+eHL=X
bles	I3F1ac6
bles you	L6K7Za@
bless	7EG>;dS
blick	?PNM]MH
blijft	X:a6;NV
blijft betal	eJEKDNJ
blijven	@fK7S=A
blk	DJ^?[CB
block	YAF4XRP
blood	-OC;68p
blood test	D?KJKLb
blowout	ACF@FdD
blue	SKHRF?X
blue badge	8RC=UC_
bluff	@NOGEaR
board	L><SNWS
board meet	aKOIEMO
board of	WJR536Y
board ⏎	9NG^?FW
boat	^Z;7YR*
body	^CG8XSB
body corporate	dCI?VC8
boete	Bd@>Y@8
boiler	?^=4J<Y
boiler service	DiH>SJ,
boiler ⏎	ZIIH:RR
boise	VJZ?LGR
bolletta	]9C9TA>
bolletta n	a@>CUHF
bollettino	m1H?BES
bollettino allegato	pF@G8IH
bollo	L_PL?M@
bologna	8WRA>G_
bon	I7HA/gJ
bond	?THd=NI
bond matur	<XZUFG=
bonificación	JSZJ@JH
bonifico	fI7IA?U
bonjour	9aE_H5T
bonjour inès	LTDYSC?
bonjour m	P^9U9BT
bonjour monsieur	@9_Z4Ea
bonjour ⏎	?UIDY@V
bonne	U:PX8RX
bono	<g3Q;:=
bonu	M'Ej=U[
book	EJ+9YXa
book .	aI=?;<f
book :	b?JACBM
book a	5SJDBiA
book before	3=AD?kQ
book by	)U>4=y/
book for	UIBTN(U
book on	c]@O2;6
book the	XS>I<RL
book with	D<IF@Od
book ⏎	DNBEW1_
booking	DbCD?Y8
bookkeep	[UH:MH@
booster	T3Y94V]
booth	_KUEER:
born	>>=^6Nd
born may	9?IEV]T
born on	B;NIDNg
born ⏎	=ED_<F]
borough	EPDQ]<P
borough council	U8KRFKU
borough of	A[HBa@J
borrow	HG<2eMP
borrower	S6B:T>Z
borrower :	J:FC_GP
bote	=VMEBJa
both	dJCV"@N
bottl	83SUX]J
bottom	K[[EYH5
bought	D~,"-6H
bounce	hR@C2AK
bout	>GVZAEX
bowl	KX:8aDL
bowl club	T<CAV<X
box	5O[IJ]O
box .	Nf>7P:3
box :	ZMN4_A5
box is	5P[@bC3
box office	SCYU>[@
box ⏎	W<]9KTN
boxe	,MC=ZRZ
boxing	^<JG;^;
boy	a;IGZ?G
boîte	STc:4B<
bp	C<LIAIf
bpay	[?K>WHA
brake	B@M;SD_
brake pads	EFN<ZEX
bramble	UVAC9@V
branch	LP?OMGT
branch ⏎	LEEO_0K
brand	9>a^=LQ
brandl	XL8=JHY
brandt	^Y?B8-X
brandt annika	OTKM@JU
brandt rawcliffe	VUVQ27N
brandt ⏎	]_<DF9C
bras	?DLFAGf
brauchen	;IcMPCP
brauchen nicht	:MWSVMM
brauchen sie	@=_T?IZ
brauchen wir	QNZF:JP
bravo	UYLZ:E?
break	QGbITO5
break the	C6gLMM@
breakdown	9fLVND.
breakdown cover	@^HHZH8
breakfast	QO7KU6V
bremen	HAG[4;^
brian	QZRMRJ8
bridge	S.?<X4b
bridge ⏎	T@HCXBT
bridget	FYGWN=O
brief .	A9TITKa
brief of	@?gNLNJ
bright	L<IMNBc
brightwell	aYZ::MF
bring	U?7MMF^
bring a	J=EVBBa
bring glov	?PYLGSQ
bring it	PGMXK7T
bring the	f>MI*TK
bring this	H4D>2eX
bring your	aT:6FOJ
bring ¤	HCLBDFa
bringen	PaCDCMO
bristol	=SI@L[a
broadband	7R_8]KI
broadband ⏎	<XT>V=U
broken	G5Sa=]N
broker	_V63EUE
broker ⏎	O_EBRC;
bronwen	<@LaEEb
bronwyn	:aDKOBY
brother	b.?1YCR
brought forward	R<DWEAX
brown	TWS>>@P
brown bin	VWT>>@N
bruto	7NLi<C:
brutto	N=9^T<>
bs	@_M@AKY
btw	SHVRPD<
buchen	L&V/i3G
buchen wir	D,a:a@R
budget	Q=DI[ER
buena	Y@QXCK>
bueno	<TTX:FY
build	:g?JL-O
build society	2]FRW3Q
building	>UUVXH6
buiten	QMN=:XV
bukit	9PGF]G^
bundle	=DIGZB^
buon	N:@V]FQ
buon anno	M>FXSJV
buongiorno	UT8@OFV
bureau	SPCMT7R
buren	a@<D@L_
burial	iX9.Q;2
burn	J:?:WaO
burofax	V=aMHNE
bursar	cFLRGB>
bursar's	GNGU^F6
bursar's office	GNGU^F6
bursary	,NNtU?1
bursary of	8WFdEI?
burst	:=A^>Dd
bus	[RX)G>O
bus .	HL[D=FT
buse	J497:6p
busines	WFa^(WD
busines days	h3aHDM9
busines on	X8GVBIM
busy	MeDC=D=
but	rW<>'<T
but i	dSEE9HW
but not	]TFI=KM
but only	?aEKH?S
but the	hTK85C@
but you	[YBB.DY
but your	IaKB[I<
button	gBF?;>S
buy	7Y9H2t/
buy now	W>GCAa>
buy the	TYULFP8
buyer	-7BETbZ
buying	AjA=>V8
bv	F[ACP]=
by	_=NZ<NQ
by .	j77c,6M
by :	WVSCN9=
by a	;BaWMPM
by am	7<G>P^a
by and	T5EWNRG
by apr	PAMD>Ha
by april	ga7H"FH
by august	H*]bK<H
by bank	QCHZIS7
by card	92D(j5a
by check	RMNCUN>
by cheque	N_?X.DO
by close	_PER=@6
by dec	i(Ae1%A
by december	C>7h.SZ
by direct	%aT8s=F
by email	L<WaXL<
by feb	aDIN@^5
by february	e"UH"^k
by fri	b:A<78Z
by friday	W6QE@G[
by giving	OaGIHK:
by instalment	aKMBQLE
by itself	MDJ9X:]
by jan	i;DPIT.
by january	h"ZM@WG
by july	;]=]8@P
by june	OKVa-5T
by law	<Q?<>Cf
by mail	OaFHFI<
by mar	MLWD8GX
by march	TFdE"PZ
by may	b_GF"H:
by midnight	[ANBCa;
by monday	fQXCGA4
by noon	>LE;>_X
by notice	H:bNNLF
by nov	E=BY;YT
by november	ScR904P
by october	TAFU:?W
by or	tOG4/?<
by paying	m<FC>C<
by phone	a>VJ49T
by pm	PME7X<V
by post	HIV??=[
by sat	jDHCF==
by september	BXLYH@I
by sunday	aHQBCP?
by th	a@JV0UD
by that	YTY93BQ
by the	c:IFD=Z
by then	khT'":3
by thursday	^7aD<FJ
by to	jGME9@<
by transfer	DEKW8Wa
by upi	ECHDcG<
by us	<[SOXCL
by visa	:AM?jE9
by wednesday	]>TGNBM
by you	c[H)H7J
by your	4;IYnBE
by ¤	QJXd?B0
by ⏎	d>:NTB<
büro	aKP>BBK
c	RN>DO?b
c .	V]JB?@K
c a	E>ZL=ZX
c c	hCHI?MJ
c f	J[I@BJV
c goes	RHL;FIV
c ¤	dFEKDHG
c ⏎	@TKQL3[
c'est	ZRH3JEX
c'est le	W[>AUIC
c'è	AQT;XET
ca	7Z9bYF?
ca ⏎	MaGFADD
cabin	X?L=>VU
cabinet	h5AM3GS
cable	CXH;aBI
cachet	?^ZLGF?
cactu	^CS[6E6
cada	IEJa*C^
cadeau	<m.1HS3
caduca	Co0:5XB
caduca el	Er6;5X&
caffè	:8XGSXY
café	7MVW8_B
caisse	NQK_%NH
caisse d'allocation	MADW;BW
caja	JUMVLE8
cake	CGBLR9_
cake ⏎	JQHZG7W
caldaia	]8SD>QN
calder	6SGFBZa
caldera	<NaBZIF
calendar	QIYG35b
calendar month	[RX?GK9
calendario	X7MX>JS
call	MX<57^]
call .	@I=aMAQ
call in	e?X>>V<
call me	9eB?@a>
call on	Z>R2<Cc
call out	nAJ>H83
call the	B>[8d?P
call to	HGOO]?Q
call us	KY=6"3m
calle	<NFSLSa
calle olmo	<Q>WH@e
calloway	JeE77AR
calloway county	BbG?DGR
callum	KQB+S6d
callum ⏎	TVK7@?_
cambia	>@OcPGM
cambiare	cLCLENM
cambio	R8P;^D<
cambio de	S?D=[EA
came	RRBg^""
came back	b8@Z<<6
came in	F7M-u=;
came to	eJIN>?G
came up	;TKbDCA
camera	P.D78]a
cami	Q7F[Z9;
camp	i4L1EJR
campo	h=>IMKC
campu	[OET9ER
can	KRKF?QW
can apply	ZcHIFJ<
can ask	WSHL[G4
can be	<c-WAZ@
can change	<35EUDk
can come	H<>ZFB]
can do	Fc<B:]E
can get	2GJ9Z@d
can give	N=ZB@SX
can go	AU2bXYH
can have	LD9XFPX
can keep	]G><bB3
can leave	CApGT@+
can only	PWA@?QQ
can pay	[>G876_
can still	@RcA.WK
can stop	MA];aV0
can take	F?LW5;d
can you	ULFB+MZ
can't	Q~9A"?K
can't be	KuIJ&22
can't carry	UaFGDD8
can't come	KBHDEGe
can't do	NaEFAEQ
can't make	O9>aD?Y
can't renew	<X<IEGZ
can't take	44cEHaV
canada	JVD]9BJ
canada ⏎	[XK@BII
canal	@a1;]UA
canal road	Fe7EYF5
cancel	F-t9::Z
cancel .	U+a?O=Y
cancel before	DPgB379
cancel by	1+sC5=P
cancel it	?@]M@KQ
cancel the	oN:D>D:
cancel with	E8:NGMl
cancel your	Q(SARFW
cancelación	f:<@3=^
cancelada	^E=MTNJ
cancelar	K5QH:H_
cancelaremo	uB0<9C6
cancele	B>]HIBQ
cancele ante	C@iHKB5
cancell	D;JVv04
cancell .	k*%2a;P
cancell and	a:IA[K:
cancell by	5Gd=_D6
cancell on	O<F]THJ
cancell your	K1QBgG6
cancell ⏎	/HLagI@
cancellation	T4_CT)Q
cancellation for	bQDG;NA
cancellation until	=?9<G2k
cancellation ⏎	OGDDcK8
candidate	[MEDE>Q
cannot	Mh8G&VF
cannot be	:cBG?PS
canone	B]URHG8
cantidad	aD=IVNB
cantine	V>C.]<<
cap	UQ>P9?[
cape	RDMQSa<
captain	UEZBa>=
capucine	N=eMHKJ
car	THH=WTI
car .	B<TZ[KA
car insurance	n,4B;Ma
car park	QBQ?[PD
cara	UF:Va?L
caravan	CdVA6DE
card :	_]NAAB3
card and	LGUW+N^
card as	G2<CPIj
card at	E[NFZB<
card by	T#6k"]I
card detail	7aL87f6
card ending	NXRAY,<
card for	PbJ:Y9+
card in	7YADUCQ
card is	XG@XK8P
card no	^aCR6>6
card number	XUCB3aB
card on	SKdQG+L
card or	WU?ALTC
card payment	:BMEhJJ
card statement	^NN>NK;
card that	OVWFWH;
card to	fDKG<JJ
card was	WaAa:?=
card will	XA[/X7X
card you	+FKuCAJ
card ¤	AWC1[/]
card ⏎	Qn8"8DM
care	IP?CaLK
care of	l8G+RD-
care plan	=UPC_?F
care ⏎	:[LGXJP
carer	aZ<a198
caretaker	a@J@=JR
carga	F=VDVKY
cargará	MAY?VE:
cargará en	P3Z>WE;
cargo	MKN9[>R
cargo .	UX8KXKE
cargo a	8TaIVHA
cari	S=KDRLY
carico	i>K<II<
carico .	fBE=JI>
carnet	EbAF<FM
caro	@KQVVCN
carol	21TU+8t
carpet	C8CPEgJ
carri	DHU6T1b
carri on	O>YGQ7[
carri over	:FDBDGi
carrowbeg	<L@;;Wb
carry	MWT.EKR
carry on	NaY;7?<
cars	OAED>Pd
cart	J<RCB@^
carta	<7h^S5B
carta .	MON=>H^
carte	6r9=AID
carte bancaire	@^GZPF9
carte de	@[3AROM
cas de	RJ[K@KO
casa	LN@HTMa
casa .	SQWECJ<
cascade	Y>M>TK]
case	/HOGNa]
case is	Q<T@Na9
case no	?BMLGMe
case ⏎	;VEPWWM
casella	R^FE6W@
casella pec	CaIH<XD
cash	C5;FrRD
cash .	aN?KQN@
cash card	ZHJK<aD
cash in	QRF:a>2
cash or	_6D23[K
cash to	[CHY4V?
cassa	CV>NeI:
castellano	8_BX6BJ
castellano ⏎	=GGa=JW
castle	<XB207j
casualty	HeCLSN5
casualty company	?eGMTO;
cat	_OH1CGV
catalogue	[TC=VU>
cataract	Z;KGEK]
category	BkF>AB2
cats	AbBFYC:
caus	7<EaZKH
cc	TAO?OEW
ce	EOTY4aB
ce document	T?JNMJa
ce délai	UOV=.VN
ce jour	Ua9HPF@
ce lo	0XZ@9CJ
ce que	M@HZVKF
ceas	Gn8U8D-
cease	DmF@CC1
cease to	7pG@DC2
cedar	aLOR1DM
cela	HTAJaJH
cell	>PYIXJL
cellar	X2[=9YQ
cello	S7^Q9;X
celui	=Pa_@KB
cemeteri	KaCGFNM
cent	BYZMRG:
cent .	<Ua>Z71
central	UXI6P;T
centrale	Hd4>9FY
centre	AaHBBOT
centre .	;eKHIIF
centre ⏎	KfKMTK8
centro	FKCP3;a
cert	R^D=;>P
certifi	^MH;9<Y
certifi copy	L>NNNN_
certifi that	@[ILFDS
certificada	V<LLFNa
certificado	<@e_3IQ
certificado de	BOPa;JH
certificat	:f@;5JT
certificate	'a@=@Gi
certificate .	J6IDUIe
certificate holder	JYLOYN?
certificate is	>YCI=BW
certificate no	@bKH<IL
certificate number	K8JHdFS
certificate of	0TG,.Hn
certificate ⏎	;Z;=YDU
certification	c=IC>MS
certificato medico	_L<ITJC
certify	>7IC=Bu
certify that	>8ID>Ct
cessa	Ph4M@ND
cet	T=aMCNJ
cette	dTKIL=2
cette date	PaLEEDA
cette somme	i>;JKC:
cfa	_EGISI<
ch	eU?IAKB
chair	y3F5"7a
chairman	eHF;M>?
chambre	IR@VVFS
chance	UF]?EZ+
chang	E&NJS>q
chang .	RMEU&^O
chang on	c8QFBBU
chang our	;-bA=9g
chang to	E3U797o
chang ⏎	6OL=W?a
change	0<;?h)n
change .	U<IPS;R
change the	AN9=S=b
change your	DOWOL<T
change ⏎	WQI:W?F
channel	^H>;Z6O
chantier	cGGE>JT
chaque	L/TCVWQ
chara	QhFU<A-
chara ⏎	SbFZ>C1
charg	UAYE_/L
charg .	Y?OAYBP
charg :	Q9I9_IK
charg for	?ZM>aEJ
charg on	VFX8WEO
charg rs	UCI]<HB
charg to	<BS-p:A
charg ¤	NSZN:9Z
charg ⏎	I9>?_HX
charge	j>U1MDP
charge .	J8YNBQa
charge :	Z2P;OHW
charge for	O4[>RCZ
charge is	^6G8SBS
charge notice	i@FI=FO
charge of	jQF78[5
charge up	6A@IZV^
charge you	@g;KXK5
charge your	A>X;hD8
charge ¤	k;P<FKD
charge ⏎	Y9CXE7Q
charity	1MQFP;f
chassi	IcNMGN=
chat	aXJ<0Z:
chaudière	:>HBXD]
che ci	O<RVUHD
che la	7TMPQH[
che si	N;XKGKX
check	Q88iH0[
check .	ZUF9YN5
check for	NCJeE@7
check in	Q1A.^AY
check on	UEDZU?-
check or	pJKB9D5
check out	Q3JJ]>Q
check payable	gOOHAOB
check that	?CYZXML
check to	ia?7;A5
check up	H3A88[d
check will	2CLo;K6
check your	DSJa7BL
check ⏎	><D3NAk
cheer	G;YN_NA
cheer ⏎	aI^A=F9
chef	ITK[RG>
chemical	^^UE@A4
chemistry	R=JOSFW
chequ	aH<OU9?
chequ to	cFHZ;B1
cheque	aC/w87'
cheque .	VYA<;@R
cheque by	^AJT;CB
cheque for	:7EpC<5
cher	^JG,VGO
cher client	^MOLGJ?
cher monsieur	WSH?VQ7
cher parent	X=?6]CG
chez	UT>5'[Y
chez nous	UbCI=J@
chez vous	Q?VE;TX
chf	c?[MK:0
chf .	OPVE:JS
chf ⏎	h9?QM<5
chi	VFVOIS@
chi non	ZKG=QFS
chiara	Ea?AMIS
chiavi	AaLLEGB
chiede	]>OW:LH
chien	Y=VL?WG
child	Y*KQ.*f
child :	E=KJHGd
child benefit	UDJV5HT
child's	KJGaU>G
childcare	DaEGaD:
childcare account	GcGEQI@
children	GP;A6Ae
children's	XOEV:VD
chimney	Fj?83a3
chiude	Aa^F=H>
chiusa	RZ@JDYE
chiuso il	J@>TJEa
choir	^BC:?;Z
choir ⏎	PDDBI>[
choos	U]L:JDF
choose	%sOD.J=
choose a	6YaB<PD
chose	a7AQJ;W
chose to	X@MI;D[
chosen	0-2:[@t
christma	V5OaJOD
christma .	]UJRJ=C
church	k>F=@;E
chèque	b8??Q[,
chèque .	eJT@>IC
chèque ou	uE?95EF
chèque à	iFDE>GH
chère	<hFNZ?/
chère cliente	?NVL]NE
chère madame	K_C?ZB;
ci	N@LPRJT
ci dessou	]NNK>XG
ci joint	Oc99:JU
ciao	FEOTdD"
cierra	YTWH6JE
cierre	H@SC_L<
cimitero	SPWJ=LF
cinco	FaMaA<?
cinco días	P9Ua;IA
cinema	>]FG@[A
cioè	N>[FUKB
circular	[FA?9EU
citation	aWLIHIA
citizen	D?FEIHf
citizenship	EHMG@Ka
city	RR?AaHH
city council	aTOGDKI
city of	JACMaML
civic	UCHD>G^
civil	=GIWKH[
civile	ZT;D7K[
claim	':@~+V@
claim .	EaXa27F
claim :	@:V^DI[
claim for	5;Xm3=T
claim no	QCNW<JU
claim number	>=NO=[a
claim was	B@Kc@GP
claim ¤	?>VaDDW
claim ⏎	M2Mg397
claimant	C8IhA;Q
claimant :	AFNa@IV
clas	D_3O1=b
clas :	5XDLR@X
clas c	HJE3=@d
class	UPBCN:V
class begin	L@LQaT8
classe	HV8V[LN
classic	OU^C=KK
clause	SFcO<F7
clean	K:DWNEa
clean ¤	GCNbBJH
clear	hL=-bI5
clear .	WUH@YC:
clear by	m=JQ2A<
clear fund	o3F;RD9
clear the	FVQ0V8Z
clearance	>]INaU4
clearview	]>MEKVI
clerk	M6L]AST
clerk by	Y@KIGKV
clic	RRRH?VB
click	MCC?9d;
client	X<[4;Q_
client :	fWC8J>?
client account	lHM:JI?
client will	X?PLXLA
client ⏎	aJNKEWA
clienta	R9aG>MV
cliente	JP[GRO=
cliente :	U<aJJL>
cliente ⏎	KKZRRE?
climb	Hh=5[87
clinic	GGJ+S3g
clinic ⏎	YXT2P@D
clinique	L[SDPI>
clock	_<UX5M6
clos	1GH>WUd
clos .	<JN1w49
clos balance	DPG3E@e
clos date	^=KFCL[
clos for	7QW6NaR
clos from	AI[VB?X
clos on	EWW[@JB
clos ⏎	GIB4bOQ
close	^^[K*B;
close of	aPUP8>5
close on	=hTT7N/
close your	6]YA>BL
cloth	V6?1LUY
cloud	A;O@J_X
club	aKU7PH?
club .	=XSX<@L
club de	EK>;bAQ
club ⏎	lW8+9LC
clubhouse	XRLS@DJ
cláusula	9_YABCB
clínica	W<E=TCR
clínica dental	YAF>UD:
cm	VB@?/Va
cm ⏎	V?;D8Fb
co .	KODPaW:
co op	G9CaNGO
co ⏎	Y]Q@7DQ
coach	LA2IPUZ
coast	H?FTAS^
coat	RYRM;[7
cobertura	XTQ<QI<
cobra	TCW8>GV
cobranza	^AGHTL@
cobrará	77K^WBV
cobro	e8L>RD;
coche	XPQA;X5
cochera	[@ZIBLC
cod	R>I[LZ=
cod .	R@J[OKB
code	QE@A+mL
code :	BR@N2aN
code account	aOPBGMT
code at	MCNCIEb
code de	E:^MXNI
coffee	>EUGSXV
coin	S;R@YX<
col	eVHD?A<
cold	V:I<FaU
cole	97^aRW7
colette	FXSVVI>
coli	>:M<?^]
colin	E>@H[8a
colle	HFH<LA_
colle ⏎	HFI<LA_
collect	H2GFr>R
collect :	;:LWWL^
collect by	BJVGaMC
collect from	PRFU]?9
collect it	?@EU[DW
collect on	PCT9^EK
collect the	NG96_WK
collect this	1EM?eJ_
collect your	-cNHGAU
collect ¤	WCOIb5)
collection	eX8ML/:
collection agency	gINHFN>
collection ⏎	WTC>7BZ
collector	o>KL8A8
collector ⏎	gKMBAK?
college	MN=d=AN
college ⏎	KH;cE1Q
colour	<UVDRVJ
com	>YH=9>_
come	NEFGf<Q
come .	?PDbJ=U
come and	=T:/[MW
come back	CYDT[Q8
come by	^7EW0<Z
come da	Q8ZIXJC
come first	<8aI]TO
come home	K>LWa<H
come in	aHHaH-C
come off	[TY1a0"
come on	=7/Qa/m
come out	J:ECnC=
come sempre	:>^?ZHB
come through	D;EZ]BR
come to	_WL;?OG
come with	FNWU8WQ
comfort	XL>H<[O
coming	W>]C=NY
coming .	Oa:IHLR
coming back	<aDa;DQ
coming to	DF?D]Ca
coming up	]HcC:>@
comisión	BVKH?ZY
commande	N>N]FR?
comme	J:aJZHM
comme convenu	Y=SJ]:=
comme vous	;W;@OVW
commenc	5gKGWV.
commence	Z@FG>EY
commencement	BdMHTJ0
comment	81TA?<r
commercial	@aMIFJQ
commission	8F7k2EY
commitment	LRNVDU?
committee	K1DE<3r
committee ⏎	W5HU=;[
common	@_X<UCD
communication	ZXDQJG9
community	UK8WG)S
community college	a8FS5;T
como	DKSKN?[
como muy	ROWQ6IK
como siempre	:GHH[La
comodato	L;cNHKK
company ⏎	PXT8Q?K
compañía	RINT@MT
compensation	?=Ud5=Y
competente	@T[MGOI
competition	39LZ=<g
complet	/kF.ZIJ
complete	2K3BaS^
complete .	;9CAaJ[
completion	DROY+>[
compliance	S=J_HC=
composition	_>HGLEQ
compost	>QWJFWM
compra	HI?W<a?
compresa	bCLJCLD
compreso	MaB@;CS
compri	aREA@EV
compris	B[MI@LU
comprise	OT@@QFY
comprobante	V^@Q6J@
compromiso	MY5CMaC
compt	aR@Q>D@
compte	8;GRj-^
compte .	CRPaLB>
compte de	MACBbJG
compte le	78PdXD5
compte se	@EI<eKE
compter de	aHOMDMJ
compteur	aA<FIK]
comptez	?[;ZMEQ
computer	@ZD6bT?
computer generat	<ZOJaI8
comunale	@OMGCL]
comune	G[9GV?Y
comune di	LX9IX?R
comunica	NIdF;JO
comunicación	X^IG=L:
comunicamo	=XF^>JM
comunicamo que	@RJ^?JM
comunidad	^EJ1V9K
comunidad de	XJL4V<M
con dos	S?aMAMG
con días	aKZF;F7
con el	NaOAO91
con il	Y@TP;A[
con la	A;jFSDL
con nosotro	JGTRY@:
con preavviso	NJaLANE
con raccomandata	G:hNCMJ
con scadenza	B=HXVLZ
con su	a?YKCNG
con tarjeta	9@>?pH?
con un	?MOR>N[
con una	L4aCLJU
concepto	fB8@CLZ
concern	9;JVWL]
concern ⏎	E?NHGNc
concerne	D@RIbMD
concert	PEIFL-f
conclud	9lMEFH2
condicion	GMZHPV@
condition	:Ie==Lc
condition .	=G[NKXT
condition :	IdKMIL>
condition de	QAbOEOK
condizioni	RBeGHI?
condominio	e@H6O=;
condominium	eAH2WBG
conference	@DBRWFX
confermiamo	==UJ[@Z
confidential	BdGC4_>
confidential ⏎	UcKJ8G?
confirm	,@;VhLS
confirm that	5<DSh>M
confirm your	6QHSQaD
confirm ⏎	BSH__=/
confirmation	7J8CY;e
confirmation of	=TIEaKJ
confirmation ⏎	?7DLZBa
conformément	O@^NKOL
congratulation	4'=iTF[
congratulation !	0;G_RSU
congé	GP_T:D2
congé donné	I>aJJK@
connection	dPC:T7D
conocimiento	?PRLYNI
consegna	;VIB@ZU
consent	M[BM@BU
conservancy	QLNAYJ<
conservancy charg	QLNAYJ<
conservatory	YAC??^=
conservé	VRJV?KE
consider	T^@GJI=
consideration	76KD@=q
consommation	_5[BEIC
constabulary	PRIE?HV
constaté	TDDGZ>?
constaté le	TDDGZ>?
consular	VJDJO8T
consular section	[3F5S9]
consulta	A<VGVKX
consultant	@UKTDJT
consultation	L?F]MDO
consumer	gETKED7
consumo	VEPGUL@
consumption	eBMTEI9
contact	:JIJN_R
contact lens	EfILJD=
contanti	a<OV5KC
contatore	RB?GYI[
content	QP_UQ?(
content cover	J=X]UK<
contester	^@@YNJ9
conti	OEF6A_@
conti ⏎	^PG@N>C
continu	FFa>ZEL
continua	?PZWFHG
continuare	>dKJHHC
continue	=Xc<MU1
continuer	E^C@HIa
conto	23^aY4X
conto il	<P[TPKE
contra	U@^ILJC
contract	NPaJD7M
contract .	Y_>B<W:
contract :	T;]T;K?
contract eindigt	G@dMGM<
contract ends	6BmI=BM
contract is	>fOBECI
contract price	a_;H=?B
contract runs	B2XL]H]
contract with	<XOM8FW
contract ⏎	DZYV;CA
contractor	aCTP<DE
contrario	_C_;FI:
contrario se	N<cKJMC
contrat	UEZKO7G
contrat .	RJ]I>K?
contrat :	@G^GTG9
contrat arrive	<RSK@NW
contrat de	RaOC8H>
contrat habitation	>ROKANY
contrat n	APQ]@LF
contrat qui	IHcOINB
contrat sera	dIOL@MJ
contrato	TNM94>a
contrato de	Jf;B1IU
contrato vence	HHcOKN?
contratto	KO[=IBN
contratto :	GZRL<K@
contratto di	>aZF@L@
contratto scade	P=YNSNH
contratto si	M2nKAM>
contratto termina	IGTMZM>
contratto è	>LUK@MS
contrattuali	DHaOLOM
contravention	aEDICAT
contre	Q[VJAJ>
contributi	GAEcKJ<
contributie	o471H;N
contribution	T<NNTGO
contribution ¤	LAE6Y;]
control	2XS@_Z<
control room	;ILGeJ>
controle	Q<@K;=b
controllo	G8OOU?]
contrôle	<X89BEa
convenience	dINCHJD
convenu	[<RIa:=
convert	2^X@UCV
conviction	L8NJ^KY
convocation	UA?JJH_
cook	KEGI>Fb
cool	?IUDNCa
coolabah	]=J?>G]
cooperativa	^M>TNH;
cooperative	^MN9RM:
cooperative ⏎	^MN9RM:
copi	O:D^3PO
copia	WaAG?LP
copie	3OL@XCd
copper	C[;4X5N
copy	'6JHTKx
copy for	?SJGIK[
copy of	,@[Y>?e
copy to	C@MJCKb
cordial	;LVZQHM
cordial saludo	@OW[NI>
cordialmente	DIPaXJ?
cordialmente ⏎	EJMaYK?
cork	aHT7Pa3
corn	QEDR8]H
corn exchange	V8G;;]V
corner	CX@QZ8G
corp	SBL<aGK
corporate	bOH>UB6
corporation	dJFQAB9
corporation ⏎	cSKGGI>
correct	3LZ<?Oe
correo	?T^QFT=
correo de	Y<cDFM?
corsa	<TDAWGR
corso	SEa?GFL
corte	]C9CVGS
corve	EeG?:F>
corve garage	EeG?:F>
cosa	@UW@RHO
cose	@aOMKNK
cost	cYG>A9P
cost .	?WF:]QS
cost :	LcEEOF5
cost and	VTKIXF=
cost noth	ATFJE@_
cost of	Q3De2OF
cost you	I[UBUS4
cost ¤	aIT.F:S
costa	[[@GFQL
costi	L<QUYK@
costituzione	aMDNKOO
costituzione in	aMDNKOO
costume	l8E943Q
così	P@[>5US
cotisation	b"R@T0M
cotisation de	_?PBMFE
cottag	X=aZCW;
cottage	_M7NLIB
cottage ⏎	RPBE>MW
cough	gKK<7<K
cough up	n;E>?B=
could	s=:""iH
could be	aUL>GP<
could have	J<@DBeH
could not	3HH<@fY
could you	~M;&(5B
couldn't	mL>;0?:
council	TYE4L5a
council of	UaIG@HC
council tax	e6E6N?R
council ⏎	MY@EM:V
count	cBD/%Jg
count .	UPH?AB[
counter	_=RJX1A
country	QW;:.VU
county	DP;CU9d
county council	SMAK;Fa
county court	X>D5KYQ
county of	F:LCXHb
county treasurer	PJHWSI=
county ⏎	LOPR:@Y
coupon	K.83;z5
coupée	:EBB7Bl
cour	L@eZCQ.
cour de	<MbMFNI
courant	b?HARH>
courier	29N1baM
courriel	R=dLDHE
courrier	FJOZV@J
cours	UJT6<aM
course	OF<3U=c
course .	UQK>;EW
course fee	OIJ?OAW
court	N>QOY:Q
court .	aPJP?CG
court at	Z7DC06f
court jusqu'au	REfKIL4
court on	;:EH=Hl
court ⏎	DQ9LNCZ
courtesy	<F_<WSJ
courthouse	CFMEJJc
couvert	QTOL>WD
cover	FgS9_8>
cover .	_IP6T:M
cover :	3r8EHDA
cover by	D=K=cGQ
cover ends	6sEP#6J
cover for	_ZKBT>&
cover from	CEJLIHa
cover has	AHHEjD2
cover is	^NPEXI0
cover it	Z?C9aEP
cover stop	aV?M8H=
cover the	K>QE?Kd
cover this	;NM<hKD
cover will	;YSHZL>
cover you	XOS@=AT
cover ⏎	RQOXHN=
coverage	@m=KQ<8
covid	?:MJEFh
cowork	LVSITK:
cp	gMR8?NQ
cr	=CI[aH@
crack	Z:@XNEP
cream	^=G7[7C
credit	3Z8VZGJ
credit .	-NH:GRe
credit balance	5HNRfLO
credit card	g>GHEY=
credit note	2dG1c85
credit of	*jBDP;O
credit on	33VcMTJ
credit to	B,@lV6<
credit union	VHO,AQa
credit ¤	H9HR@G^
credit ⏎	=YPB_8B
credito	Y=D[KH?
cres	QAH>aIK
crest	O>XUCBZ
crete	rVOJ/L?
crew	K[Y4S:H
crew ⏎	O?^LRKJ
criminal	X<OOLMa
cros	UY?-J9V
cross	AP>:mO;
cross with	HCD@iA9
crown	PE<1OVZ
crown court	?=IFGDi
cruis	NDL?<aN
cruise	Y@R=6cB
crèche	P@B<ZBQ
crèche les	MAB=aCR
crédit	CW<B:aS
cs	?SMB;bM
ct	ETF5aUG
ct ⏎	I>TGU]6
cualquier	aNPO?HD
cuando	N^>TTIG
cuando quiera	YS@MKNV
cuenta	PEA]_H%
cuenta .	?P:XX[>
cuenta :	GLIFaLC
cuenta de	c2I]4B4
cuenta del	aJF=RLG
cuenta el	K5QD]JB
cuenta ⏎	^A:FTKA
cuesta	da3:3X9
cuesta ¤	hVA@:H@
cui	QXGX<IF
cum	=RHF[KM
cumple	9X^GBL=
cuota	Q4L7aKU
cuota .	A?HJRC[
cuota de	T7H8cV4
current	D^]L:6N
current account	+0Xe,=d
current term	9[^HEJ1
currently	?[JXGDO
curso	TJa@IIS
curtain	?LY@DST
custom	G?H3GZa
custom ⏎	KGI;3Eh
customer	<LUCLcV
customer :	8OHUJ?c
customer care	;GS]>_:
customer no	kJOL9O;
customer reference	4>L]9Le
customer service	A=LANIb
customer your	C]C8N^4
customer ⏎	<VR-NO[
cut	Q>ISNKX
cut off	_GCc(7J
cv	S@UEWCM
cycle	?T:Ue=1
cylinder	V<KGW?L
cómo	RHLH[H?
côté	P?M]BFG
d	D[=@O?]
d .	Ta8HUO;
d f	SIEJ[M@
d o	D6LIGLi
d ⏎	>QP5MBc
d'accordo	:_OWEK=
d'allocation	MADW;BW
d'année	_=UL>JB
d'année en	]?UMDKD
d'assurance	HZUS8GO
d'avance	GQaGCGD
d'envoi	TDCH@]?
d'expiration	MaNNMM?
d'ici	XVWF"HR
d'ici au	^RYQ4E7
d'ici le	U9Y?7RU
d'octobre	DHD@aK^
d'office	6XXHVI:
d'un	KcC7VT;
d'un an	N_KGPM<
d'une	@=E@=fT
d'échéance	jOU<2E8
d'échéance ⏎	bRU>7H=
d'électricité	GH<VaMI
d'être	HZMBaB<
da	SRLHQP?
da .	^E8NIDY
da noi	LZI>4VS
da pagare	X<O?NFR
da sie	UZLWAG9
da solo	=^QERG8
da sé	:MbJEL@
daar	@LLAfIJ
daarna	KZHOW<I
daarom	bJL>9Z:
daarvan	aB[J=LB
dabei	MI_>XA:
dad	HSDN]5K
dafür	SKY[-ED
dag	VGS8J;V
dag nadat	eHFLDOK
dagen	MQXUHQ<
dagen .	UQQS8Y6
dagen na	bVEI<ME
dagteken	OA>VZD8
dagteken januari	ZIE<ZMF
dahin	aT@?UG/
dai	P_KKDJ@
daily	h[GH987
dak	:AHa<aN
dal	G[VEV=F
dal al	aGJ<SFO
dal contratto	R?^KFLF
dal febbraio	>TY@SU>
dal marzo	^V=LBM[
dal ricevimento	iHBJANK
dale	QP=[1XB
dalla	^;aHAEH
dalle	=EP8.]c
dalle alle	DTHH>>c
damage	>Y@cS@A
damit	4MW<jSC
dan	]^R,.>W
dan ?	AXTKIH>
dan blijft	A:_HC[C
dan een	RUHZ?MH
dan is	QVJI?LX
dan kunt	Z@OELKS
dan op	K]KMCM@
dan stopt	Z]7FSIA
danach	KOa8L<>
danach ist	=XGF^H9
danach können	OHaJSI7
danach verlängert	J;MLDKa
danach verlängerung	F9dMGLF
daniel	XA=SLYC
daniel t	N:KWREU
dank	5@;GgRZ
dank .	ODGHU[=
dank u	FGEDdK>
danke	>JC?bEY
dankend	AP@;fA>
dankend erhalten	DQA>bBA
dann	>Yn)MP"
dans	Y:ROPNL
dans la	RGTX6T=
dans le	[8HSRGL
dans les	W8KP_Q3
dans votre	7PTG=O]
dar	ZS>GCLZ
darauf	MWMZ@L=
darin	:ED^aH@
dark	:i<F?BV
das	JFU_N+H
das erste	J:hD=H?
das geld	f?4[GE*
das grab	C[GC;MW
das guthaben	>GGg?JD
das jahr	[OHLSJ5
das mietverhältni	BfO>DI4
das neue	?@aKDLW
das nicht	Q7_FVM>
das nutzungsrecht	BSD@YLS
das nächste	D=gLGK<
dass	PTFQZ66
dass ihr	RPAPWD?
dass sie	QQJ?UIP
dat	LN]?X:C
dat de	Z?SKBLV
dat het	[AV@RMB
dat is	FMaIUK?
dat je	TH<LY=J
dat kan	HK_GOG7
dat niet	]>dH;J7
data	>DIXSMJ
data :	SZUG9K@
data de	aK@D8GU
date .	:_F1_]A
date :	HRBJK>g
date amount	a8HYFF0
date d'expiration	MaNNMM?
date de	WXYFKH;
date dec	JFM?aH<
date december	Y^ETPB*
date description	PIMB=N[
date du	B[@AYHM
date due	eEHG2HQ
date for	hRU."4P
date is	I8H8:Dl
date issu	=WK?WFM
date jan	I<FSaEQ
date january	&QRscE?
date limite	eA]:;P5
date march	XUFK?MO
date of	;aEBIAa
date on	QI5@KE]
date to	gCKIBL>
date transaction	FIMC;Ne
date without	e?IF=HA
dated	:BDOj6Z
dated december	7PIKXJa
dated january	7DM8lFP
daten	IBFMA^?
dati	8BL^]JD
dato	STOC8IW
datum	NFRCa9D
datum januari	@S=M_NT
datum splatnosti	a7<4X<0
datum vystavení	s;?7"?6
datum ⏎	Q>;W^E<
dauer	BKA9<@a
dauerauftrag	_?S?<HP
dauert	<XUJWLK
daughter	UQ@KP9S
daughter funeral	gDM>GIE
davide	=JQ?8Yb
davide ⏎	GPUD=G[
davon	NWPROL<
dawn	R6GFJHh
day	Ha@B7UY
day .	AMRZ==]
day :	KI<Y8YM
day after	XaFED?H
day and	MW<I1Na
day before	YJK<_8:
day february	OXMIGX8
day for	cF</HLL
day is	[WB5:LN
day march	KOH>Q:Z
day of	*^;PKP_
day to	SBaD6FU
day will	UXKH?DT
day with	9WG>MHX
day you	Ba@QA=S
day ⏎	U;>72Pa
days	^Pa=;NE
days .	REZ5YWJ
days :	UXC=HCI
days after	Q@ZCNHU
days ahead	eLXA=F>
days and	KZVZ9L<
days before	J9lCa<+
days beforehand	=;]IgL8
days for	PBAIKFa
days from	aPY84U?
days in	GabHAI/
days later	GWAV]F;
days left	9mZA2;2
days notice	Q?aGQFP
days of	LDYMKb8
days prior	O:eHGL@
days so	i>JA>AP
days that	Yf>P<?3
days written	D;aNJNX
days ¤	^DLTGF>
days ⏎	DXFU:]J
dazu	>JLZ=WU
dd	VSJX8HG
de	BS@QNN_
de .	=_XHPJB
de :	=;ZST>W
de ;	XB_M@ND
de a	HL_a8HD
de afschrijv	K@KLXKW
de ahorro	[:H]@LB
de ahí	HR]I?IE
de al	QUF<KBU
de anticipación	MS]E=G:
de app	ULXTKD1
de baja	cHC:YB/
de balie	V^9I:HU
de barra	aJGNHML
de beste	=ZYLGM=
de bewoner	G:BEVZW
de bien	dB@X5JD
de bus	?LVG?JZ
de cada	UFHa?NE
de ce	Q<C<9c>
de cinco	E^AN8AK
de cobranza	aFLKFNI
de cobro	_>KAUI?
de compte	H?B;8Ag
de contravention	fIFJEBE
de contributie	mD<<?GC
de cuenta	c@;ENNU
de dag	fBLLANH
de de	a6BJYJN
de deurwaarder	aEDIRNE
de deux	NHeT=F=
de devolución	RD=>LJ^
de diciembre	LFKaW;J
de décembre	W>IXRH:
de días	a[O@3F9
de eerste	Q<ZMQTJ
de emisión	NCHJ@N_
de esa	EbFJFJC
de ese	Q?_MGLL
de esta	aSDIFNC
de f	aFDJNJ@
de factuur	YG<VQLD
de febrero	INTC=WR
de fond	aIDR>I?
de février	FZSD<FR
de garantie	DcF^5@9
de garantía	[<DHQYB
de gelegenheid	bLKKDNI
de gemeente	ZQ>KBMV
de h	7:A=<Ui
de heer	aZ5DEKU
de hogar	R^7EFEB
de janvier	XOKAWB=
de julio	L>G=QBa
de junio	HV]NF@;
de kosten	]FPK=NU
de l'année	HDR@MZV
de la	^MZP8>K
de las	Q6]IXMA
de linde	Y7?SCD_
de lo	_KW<=K<
de location	9_ZHBK=
de los	[AHZBR3
de loyer	<BY?eLD
de m	KNL?aDA
de ma	_@JIAIY
de marzo	HMH=N6c
de mayo	MEd=IFJ
de mese	PMaM=MI
de moin	P[RIML@
de naissance	JaMNML<
de no	H,W;O=]
de nota	[BRY?I>
de notre	QN@EVJW
de nous	ZTXQ/I5
de noviembre	V3<IYCa
de pago	b7H;NFO
de payer	aKKHAJH
de plus	B7bS?[>
de poli	aU@JFMF
de premie	F<PHSLZ
de prij	OUTLII?
de printemp	O[TJ@I@
de propietario	W8Q6V@S
de prueba	NDLDaY;
de quoi	YBNC<D[
de retard	dLEJDML
de règlement	fJEI>LF
de résiliation	51eE]F3
de saint	UHA8K<Y
de salud	SGGI@I^
de santé	@SAFL[S
de seguro	?IAD=dR
de septiembre	V<XE@JW
de siempre	TR@WUHB
de six	E;gMJNF
de sleutel	MfBHCH6
de socio	I]aH9L9
de stationnement	<aAA=7[
de su	V;]QZ@4
de séjour	JfCGPE5
de tu	IVVHAX>
de tweede	GFGFbNG
de un	a7LTEW>
de una	FUOaBL?
de usted	Z;IU@NV
de vente	^DBW?KA
de versement	]TRICI<
de verser	fHHJ@LG
de verzeker	GQVG<KU
de volgende	Y:S@G[:
de vos	DNSaBQ=
de wit	JZHZ-;K
de y	EM?=ZWa
de ¤	W-SXP]"
dead	WcC:G;C
deadline	@'T*U^U
deadline :	L:D>8VY
deal	.U1K#uC
dealer	:NPB<H_
dear	OZ>VAUE
dear customer	IaT*IXG
dear declan	aXFC:CM
dear dr	6[Rg=GA
dear famili	P:BCFCb
dear friend	[@?5Va@
dear margaret	]KFNRD5
dear mdm	IQKT:>[
dear member	Y7VAb<D
dear miss	/N2]RHa
dear mr	Ml8IJ8K
dear mrs	KXVaK0:
dear ms	?[5VV1U
dear neighbour	V0C98kD
dear noreen	bOA@AEN
dear owner	SRD;eE8
dear parent	a?6PY5H
dear policyholder	X=LVTNE
dear reader	2RS>]QJ
dear resident	L<FPCW]
dear sir	W=N<>e?
dear tenant	{FG7-<K
deb	FFWDcH8
debe	WLYDLW(
deberá	aWN>GKA
debit	%FJ"~5:
debit .	Q]J5PN?
debit :	>CNChK?
debit card	:aCB-B]
debit for	7CZ<aKX
debit from	F<M>hH7
debit is	@FNFdI?
debit of	];OBSD=
debit on	<>N:qC8
debit order	,<Z?rD4
debit so	MPDE^K4
debit the	:TK=iL<
debit ⏎	.V>Vi<7
debt	~=>+B1"
dec	Q+6QaMW
dec .	T57XR/V
dec :	5;J9a<c
dec ?	pCJ=:;=
dec and	E8H6g[6
dec dec	S>EaOBH
dec is	_DM:Y?4
dec to	WBG<[>T
dec ¤	X<DB]9&
dec ⏎	MH<LLUP
deccan	QVH:BE]
december	V5:bFLX
december !	P=EM;R]
december .	a*=iEIN
december :	I3EMK>c
december ;	f>DP:AG
december ?	jDK>:==
december and	e.IADPX
december at	3LLVCMb
december december	ABI[ABb
december en	fGBIENG
december for	[BJL<W:
december has	?CK@dNV
december is	E?APWGa
december or	@4Cf:8Y
december so	n/LBL22
december to	BN>c?@S
december with	CaG6R@G
december ¤	OC8FZ6[
decid	3VD;XUR
decide	ZT<EHHS
decir	IJ_E@HL
decision	8:D_T:c
declan	c]>C+8M
declan ⏎	Z]GF=JG
declar	PFKW>CR
declaración	L?W^>JA
declaration	BaKGEKM
declin	^MIAAX>
decorrenza	FUX[=J?
decorso	[ZBJFM@
decorso inutilmente	aLGMKON
deduct	#8WK[<g
deduct ⏎	FCKACKd
deductible	Dd?_:C;
deductible ¤	?gBX@I:
deduction	7-Ukb9-
deduction ⏎	D?H_VF:
deed	@6K6_@d
default	t=D86D6
defaulter	i<J@AK8
defendant	U:FKV?R
defendant :	V?H?SGX
degree	A=LJLHe
dei	E>JAa;b
dein	K?aG[;0
dein team	TPXF@IE
deine	;VBPW=X
del	LOGIEEa
del %	l9L9LD9
del .	V3]O3CY
del al	QOFdC<@
del ascensor	VDD=aI@
del contrato	R>LKWNV
del contratto	S@aJLJH
del de	EDNR?YY
del dicembre	>KZR[>N
del febbraio	<XFC>Z[
del gennaio	05TBkYC
del mes	d;CB>KS
del novembre	[GGX?NH
del periodo	S=VIOMS
del servicio	_F[H=MH
del suo	SbAJCMA
del vencimiento	HFaOLOL
del ⏎	J^BLP>J
delacroix	JaUS>I>
delay	/=HhLa5
delen	X>Pa2@9
delen aan	IJG_?GE
delet	:aC=Da7
delet .	Ae:GAV@
delgado	UQDTUD5
delight	TKJS:?Y
delight to	VHLU?AU
delinquent	s7>3/62
delinquent after	m8?8886
deliver	F4WEaUH
deliver on	Y?E6Y6]
deliver to	<9SU[MV
delivery	RD0ASUQ
delivery .	BLC@I@a
delivery ⏎	Z>A<]9N
dell'art	[M>ICNX
dell'art .	[M>ICNX
della presente	kGAH>MI
della scadenza	=7lJQKE
della sua	TFKUM?W
delle	IBcX8BW
delle parti	M>bNJOJ
dello	X?MIUMF
delphine	D^PJ:CQ
delphine !	LPSM@EY
delà	df7D6?8
dem	K@VND4_
dem .	DhBQVN&
dem konto	a63ZL=6
demand	lAA/WQ)
demand ⏎	k@GA?J=
demande	R^4<YT<
demande de	VU9FUHO
demander	UR?V@KU
demandé	A3G9^Ua
demeure	g;>EOU>
demeure de	cNFLGMN
den	VO>GT8U
den antrag	7^3A=CW
den beitrag	eHV@9JG
den betrag	SU<Ga<*
den jahresbeitrag	IABGaDD
den neuen	=Wa?C:-
den platz	JZTIFK?
den vertrag	f5RB3CT
den ⏎	Y9LBPLT
denise	PU=<R;V
denken	^QJH>LQ
denn	=[IW6CU
dental	Z?L8T0Y
dental ⏎	B;TCWFa
dentro	eQBHMKA
dentro de	h6RJ9LC
denuncia	bRIR>I<
depart	>KKD[[A
department	@a>[6NT
department of	Ea@a:LF
department ⏎	@ZJDVUE
departure	07J6T>i
departure .	9BL=fCN
deposit	e<=r3I5
deposit advice	9Y?QBES
deposit by	SEG_@?:
deposit is	=FHR_a:
deposit of	e<@D^T%
deposit on	<>LTbD<
deposit paid	AYGUP<T
deposit receiv	rJNA5E;
deposit to	JDLdBC<
deposit ¤	xL@Q3/"
deposit ⏎	b:JN>FV
depot	A@K@COg
dept	_/BXC]H
dept .	e7GG=[J
depto	<^OJVJ9
depui	GTQWGV6
depósito	@>_MFOU
der	V?DTM4b
der .	X3aH6AT
der beitrag	a.G=LE[
der betrag	X.SFa<&
der jahresbeitrag	]=A6^@8
der kündigung	V>EK]NE
der neue	AMELEMa
der unterricht	S<U?@BZ
der vertrag	A=aD8GX
der vorstand	YBBH]J@
derecho	]JDI;NZ
dernier	MC=4QXX
dernier jour	>J0AV]S
dernière	LcQ@=E<
derrama	a493U9Q
derrama para	eGHA@BC
dertig	JCcMGNE
dertig dagen	JCcMGNE
derzeit	S[RS:L:
des	HKEF:Kh
des condition	HHaOJNM
des eaux	OAD;PF]
des mont	_AVEL@9
des tilleul	9a>C7<b
des troi	PUNM:GV
description	;1O0-Wv
description charg	eNOLHO@
descuento de	K@AEN]H
desde	TUY:8MK
desde el	WEZ?DTM
desde las	CbGJ>GG
desea	@_QIXK2
desert	@VMHVKQ
deshalb	Z^LO6G9
deshkar	LB>^W4I
deshkar ⏎	?PKWDHV
deshmukh	?QHIPJ_
deshpande	GKL[YM<
deshpande ⏎	IKLaWM<
desidera	NYH>aH7
design	R_XHDT6
desk	SmLKQ.'
desk .	AV:]a9E
desk by	SUP:8NW
desk or	JaPI=LB
desk ⏎	X9=aUJB
desmond	ESKUaD:
despué	Z^W28>G
despué de	UbGG:I>
dessou	]NNK>XG
destroy	@EHEPIc
detach	hJKKEN>
detach and	eKKLGO@
detail	TRJJ8bC
detail .	E[DUPL?
detail are	fQV@TE/
detail by	W[KSJG=
detail ⏎	FGMAHMd
detalle	cQEM?NH
deuda	p=9IDL=
deux ans	IYFW7ES
deux fois	X@BQQ?B
deux jour	@>_K]MH
deuxième	6>a[@Y9
deve	KRYRG>E
deve fare	?ATRaJF
devez	]<LAYH?
devi	:K5LVh3
devi fare	?7FaWXB
devic	T]:;NT5
device	PNaQK:M
devolución	U=CW9<Z
devon	QSI[=I?
devra	cHIKELG
devuelto	a>@SQKD
devuelto el	dG?JHNK
deze	H?GPM[Z
deze brief	XA>DPIa
dezember	[I:f@F<
dezember .	WCMe3A+
dezember bei	N8UX9GR
dezember ⏎	@aOSQC1
dhr	@4_YTGP
dhr .	@4_YTGP
di	XaEV>8F
di anticipo	JBdMIMI
di dicembre	PEMGaK@
di disdetta	?]QNHNJ
di due	KX[MEO@
di euro	]IOW-D9
di fr	GIcIFM=
di giorni	EJeGPLD
di mesi	NTU?5ET
di non	L?PYVMF
di pagamento	a@>9UFD
di ritardo	ODIa<FC
di un	IaFW=LB
di via	>bPH>J>
diagnosi	EDONGNa
dial	<S@]7FP
dial to	BJ>a;;U
diary	RKRF^A<
dic	cFBGMGE
dic ⏎	cHEK@HI
dica	6VRDAEP
dice	WA[=OT4
dice nada	NL_DBD=
dicembre .	R+GW[CQ
dicembre e	NT@F_K?
dicembre ⏎	C^LP<PV
dich	W8bB=F?
dicht	I9JDABd
diciamo	:WOHKYD
diciembre	^A>XT;N
diciembre .	m2>4DEX
diciembre de	=OVa]F;
diciembre y	AA;dYE:
did	Y=JTNAQ
did not	l>JB<JF
did you	D9D_8N[
didn't	cC@]+6U
die dag	=YEGWIR
die frist	X@=TYLE
die gebühr	D@R8W^S
die hauptversammlung	J@LXVD?
die karte	CfA>7ES
die kaution	U@Q[<LC
die kündigung	dBMGJHD
die mahnung	9JGBiLA
die nebenkosten	ZE8XEHR
die neue	H:aJXL;
die nächste	BWQUUG@
die rechnung	QFZ=YH4
die sie	bQ?N>E:
die tijd	DbPFFH;
die wohnung	;U>]I@W
die zeit	QDMX=GU
die ¤	_3RMOG9
dieci	VUCYJH<
dieci anni	DZDZOI>
died	Q?J@IZT
dienst	BDXf4DH
dienstag	QPP7ETO
dienstag .	X2G=>WR
dient	DVZB8a=
dies	M^K8NY>
dies schreiben	U<KHXKR
diese	XHTSL?B
diesem	J_ARRK3
diesem schreiben	]TOL?NJ
diesen	PN@U[C9
diesen bescheid	PGEVWJ?
dieser	H3MQJZR
diesmal	MSASa>4
diez	Oa7VAJK
difetto	eDEHBIG
difference	[5J]D><
different	?GaNYFL
diffida	aE>ESLF
digital	GPOG2ZY
digitale	]9NEQJ@
dinero	;KMeDK?
dinner	2^8MCaP
dinosaur	GVC96@g
dinsdag	Q?_@GBV
dinsdag januari	X6RAJC[
diploma	@=LUHJa
dir	L8IaLC8
dire	JTa?<D<
dirección	Na2TPHN
direct	,ANJ{;L
direct debit	5HM)~>=
direct deposit	8AJn5EB
direction	PPO;HB^
directly	>HN[[C@
director	IIQQ7=a
direzione	WBOX@JH
diritto	O3aTSI=
disabl	<cC]DC0
disagree	S>EM?B^
disappear	9HE;.Yb
disc	RX;<a<:
discharg	V9H8^CU
discharge	Y+?W0<d
discharge summary	DCLLCLc
disclosure	9UX^>IN
disconnect	L[P@a>5
disconnection	mGKE9D<
discount	R_MMAM7
discount ¤	QBKC[I=
disdetta	DE[;QAV
disdetta .	[_0C^I1
disdetta :	?T[L6K?
disdetta entro	?FhKCN@
disdetta giorni	IIdOKMA
disdetto	]BRLAM=
display	?gJFRE>
disponible	OOUG<[8
dispose	cFFKBLJ
disposez	^HTF>KJ
dispute	aOBCYH;
disregard	-6G3xBF
disregard the	3FMBoK9
distinti	W<NA]J?
distinti saluti	W<NA]J?
district	S5WN?4d
district council	GQPCO?[
district ⏎	]8@L5BX
dit	]FNX8KH
dit bedrag	a?C[<F<
dit jaar	@RK^=GS
dite	<=dQP[8
dividend	(3Uy/=H
dividend of	>@[^CJJ
dix	K<J[=TX
dl	;^KGEKV
dlamini	R>TRWFL
dlamini ⏎	RFXJ_K=
dni	IaFA9LW
do	O>R2gGO
do .	H)B>a@c
do :	T<_<TC>
do a	=9[RYLO
do anyth	>.FV[Ba
do it	YZ4;OOD
do not	0.UFqfL
do noth	(d]KQ8E
do so	bPVG,N<
do that	CaZ];E1
do the	DaN<M7U
do uhr	HLYLXM@
do zapłaty	k;A39;4
dob	?K<9A@k
dob :	B?IIEKc
dob ⏎	HNB@HBa
doce	9P^XAMA
doce mese	:7kXBNE
doch	@gU=7DA
dock	HHR=O>_
doctor	BX:HB5a
doctor's	GaNB@IQ
document	J<=GR5i
documento	I_AB=IU
dodici	ELbJAL=
dodici mesi	ELbJAL=
doe	MJYFTD;
doen	;JJSd?O
doen .	4B?abFU
doen ?	WF?WVHC
does	PYIa+EH
does not	0[Re8DQ
doesn't	^-LHN5d
doesn't suit	@AVJBEc
doet	VU[G6J9
doet u	VSZH;K<
dog	GY;:VUM
dogs	RUN<O]@
doing	<@XBaPU
doit	UA]>?_/
doit nous	V5eD8R9
doit être	M>MIMa?
dollar	4NC1Kl<
domain	SU@=RYF
domain name	ASYH=_8
domanda	NLC?=J]
domenica	TOI<TBT
domenica gennaio	PTO@VD;
domestic	]fKC?H3
domiciliación	KGEHaNC
domiciliado	<cH?SD>
domiciliation	?FTN]NI
domingo	1Oc>;CQ
dominio	MQWE=HT
don	k.;PCYA
don't	JPZUP0O
don't .	P?[MGNU
don't be	X=YE=JV
don't have	SETbJM@
don't hear	AP[@B>S
don't make	^@MBJFU
don't need	C.<[b<Y
don't pay	ESA:SQZ
don't reply	M>bMQF9
don't want	?,XGRJc
donc	;N*Mu=B
donderdag	I0KANAg
donderdag januari	?5IFREe
done	WV;FY0F
done !	P3BaY;B
done .	RM>:]>O
done on	=r@>9D/
done ⏎	h?I=>BS
donner	Q_IE;IC
donné	I;hHDHI
dont	Z?STHK<
door	W/S@E]W
door .	L>a1GcA
door de	U=FXDKW
door open	AENJ@T]
door ⏎	?TD:QLa
dopo	KZ]CE9<
dopo il	IFbJ@KF
dopo non	:[UKAE?
dort	H8JRTXX
dos	aBXFDU1
dos días	K<[MGMY
dos mese	U.[DSW1
dose	??B;6>q
dossier	UF4@[[J
dot	SGYZAC:
double	?&M7^eD
douze	E_PKSH<
douze mois	F_TLCH<
dove	IMZT>IP
dovuto	W<WH?La
down	_PG"XND
down .	Jh?;WN)
down for	WBa:M7R
download	:UaC9TH
dozen	+-Z5TfI
doña	VL:=FI^
dr	LHESD-f
dr .	aEJS34Y
draft	W3LLW6I
drain	XDL9E?a
drama	]6bCHA6
dran	L[R>QG:
drauf	aXKF8J8
draw	HA;e-d,
draw is	aWJTB@:
draw ⏎	P<HY@Z;
drawn	k0WQ)[)
drei jahre	^ATXDM;
drei monate	PEWBVD@
drei monaten	WHVU>KI
drei raten	fKKCKJL
drei wochen	HWaI@HK
drie	GcU<HQ9
drie maanden	OaO>GC8
drill	B^LHDZ8
drink	BMFQ7bK
driv	/w8K>P/
driv licence	:sGFBB*
drive	Ca7A3UZ
driver	XH>_A:K
driver's	EgFJGG9
droit	J^KXDW(
drop	W?9TW%_
drop off	FXBA]9S
dropp	].D9a=G
drum	L2d_56Y
dt	g;E9L@<
dt .	b>G?UB;
du	?KIDiER
du au	OHE,F][
du bist	;@UFcJB
du code	K=aNVNI
du contrat	FD_ITH9
du décembre	:EH]dE5
du er	1UZTLSL
du février	K^PFCW8
du janvier	8'K@c^U
du novembre	LCFVZD>
du premier	W;=>ZEV
du trésor	aJMFDJJ
du val	>F?KZ?a
du vallon	a@N;TEM
du ⏎	Sd1HK9C
due	M9@LF0}
due .	RL_0O:N
due :	=aAa%5a
due amount	aDIS>D7
due anni	DSZa8K9
due april	aCD1<@[
due around	?9LJ=Eh
due at	V<H;^?J
due back	79CE6>k
due by	Kb<@]93
due date	k8GHSD5
due dec	BKL@bE@
due december	G=HK^GS
due dt	jDI<8D<
due feb	>7A6>6i
due february	Q6?%Q5Z
due for	(i;SUMC
due in	=7<e#0f
due jan	F7F&k@L
due january	V:>#a9E
due march	ZT:(D4X
due may	^8J=VFJ
due mesi	8RaGSD5
due on	w=HX%;I
due to	,G@t"1[
due volte	<[M]=I@
due within	?KL3Xe<
due ¤	uFKL-=J
due ⏎	W";"Z.b
dues	Y%<)g4G
dunmore	KSNO[:G
dunmore ⏎	AVL<gI5
dura	S@]@PFL
durante	Q<YO[F8
durante un	X:WTMKC
durata	DUZL8VO
durata di	JXQB9JV
duration	JZZLJH9
durban	SZICWD:
durch	?YUFQ[5
during	GH]PP@R
during the	LK[B=DX
dus	LL.Sa;b
dus niet	7U;BaK[
duty	XPQ2HQP
duty ¤	S<Y@YJA
duurt	IZFN9EY
dwell	6pCF>I9
dès	HKL;O<^
dès le	LIKA5>b
débit	W;UFLCT
débito	2Ch>^FF
décembre	S8BdPNA
décembre .	QH>_H7O
décembre au	PNaTIH>
décembre vous	>?O[Y@H
décembre ⏎	GYYULE3
décision	QP>WBKW
défaut	a9bB/F6
défaut de	cCOI;JC
délivré	DmAIFH6
démarche	DJ<aQAU
démarche à	H5C^RBV
déménagez	L:dGZK;
déneigement	O7^>?Aa
dénonciation	EFeNHNJ
déposer	d_B>>C3
déposée	a;BKMKX
dépôt	FRRb:F?
dépôt de	HUN_=FC
día	YQKAO;O
día de	NO?;YIT
días	QKaQHF=
días ante	e6UE?LB
días de	VVI=[D=
días hábil	MVOV>LM
días natural	bAJBEMV
díganoslo	?OWXGLB
dû	YH6MWC7
dürfen	TaTH7A;
e .	RL@JcE<
e f	a>IGPKO
e i	RKWF@IR
e il	HaIU>=M
e la	?ZMORIR
e le	LWLX?ME
e mail	1QaYWJ5
e non	aO>8H?V
e poi	bRNE8F@
e se	h^7I7KJ
e ticket	<:L?JBe
e transfer	MBF?f:1
e v	UO7S^=0
e versement	gHGI6GE
e ⏎	ZWAZ@E:
each	lE>Y?D=
each .	m/BR*N>
each month	LQ=>a:W
each on	bEM<9D[
each time	U]ID?AP
each year	JZ89TFP
earlier	JeU888@
earlier .	RT^BC?7
earlier than	HdJLJG;
earliest	Pe=9:8T
early	%DO[NeK
early .	>;W]DB[
early bird	@9>5?p2
earn	>a4['CS
earning	09EmG@N
earning statement	?GMcKN?
earning ¤	=HMaBI^
east	CE=3fGY
easter	.[Q6XLZ
easy	fL:GL9G
eat	<[C>99h
eau	d=RBBIE
eaux	Q<A3T@]
eaux du	PCG9WDW
ec	<FJJaHV
ecco	a?FTCUC
edificio	T?MLQNV
education	;WFZ@ZG
een	:QaKIOJ
een aanman	MIBCaMH
een afbetalingsplan	aJFNGOM
een jaar	S1rP<D8
een maand	OKY@<FT
een mailtje	EPaKFL=
een nieuw	7]QGSDM
eens met	R@?[CJX
eerder	Bn3T9F4
eerst	KHaDUL<
eerste	K:YcCMI
efectivo	^E@?TJ?
efecto	LaP=@F;
effect	7eOWP;<
effect .	MVUYEI;
effect from	?RJUXGN
effect on	<dMDCFA
effective	IaNLJ=H
effective date	UaLI?L;
eft	]6B]O>/
eftpo	?IL@iEA
eg	7MJbJ:V
eg ⏎	;OGdL;J
eggs	e;G9:<W
egregio	LRUWBM?
eh	a:L?DKa
eigen	?aPB<DQ
eigenaar	[Q?LWMB
eigenanteil	jJKAFJI
eight	K_8^XH0
eight week	HlA=WN2
ein	SI]9Y>@
ein .	]?D3d@C
ein anruf	CZUKHN@
ein guthaben	9WBfCKG
ein jahr	E=bGOIM
ein weiter	V<ZD9EN
eind	C;iLHK>
einddatum	8_^7?A-
einde	S[NHPI1
einde van	GYQLUM?
eindigt	6JeTUG2
eindigt op	7O^UVG2
eine	WZ<FAXM
eine kündigung	FWCA1F_
eine letzte	cEFGENL
eine monat	q<K2I@:
eine neue	AiAC<HC
eine verlängerung	;eQFCK=
einem monat	T9UEIJU
einen	<^ULJWC
einen blick	?PNM]MH
einen monat	D5[TQHK
einen neuen	Hj?J?K6
einer	CMg@@MF
einer frist	G2fHJCI
einfach	>Vi5Q@A
einfach weiter	B9jICHA
eingang	_PX>NI6
eingegangen	Q9A7hG0
eingegangen .	KC>EcMB
eingeht	fCOADK:
eingeht .	fCOADK:
eingetroffen	E:V?;]U
eingezogen	,DP1r=1
eingezogen .	20T8o?6
einhaltung	NFcLIN?
einhaltung einer	NFcLIN?
einkommensteuer	b:>RA@;
einkommensteuer ⏎	cCGJ<C?
einlösbar	5iA28N:
einmal	eSO6FG<
einschließlich	[L[T;A8
einschreiben	SEUIVO@
einschreiben ⏎	cIFMEOM
einspruch	a>@UIC8
einzahlungsschein	fF@KINI
einzug	QC[X7LF
either	LGf61B]
either party	::hLJIQ
el .	ZcEM@:<
el ascensor	h@L?DEA
el aviso	I7ZFYIN
el banco	^C@OWJN
el bono	=b;aFJ8
el contrato	VSOB6GW
el de	.YGOaAY
el domingo	8VcA?F4
el día	]:Q;CA[
el idrissi	IUHVXL@
el importe	W?L@YKF
el juev	XLMP79V
el lune	PH_T:C=
el mart	O9IGDJb
el nuevo	QG[>QJM
el plazo	^>SJMLB
el primer	aBYCCLD
el próximo	N9bKNMD
el recibo	a&Y0XB5
el registro	UIKZ@LQ
el seguro	@OKFVJa
el sábado	J6cV<FM
el tomador	>IdOLPN
el total	PK@LaNJ
el viern	aCWA8D@
el y	@PN_JAL
el último	JaKIRK=
election	./N8Z;p
electoral	C?JE?Hh
electric	QJAUK1V
electric cooperative	^MN9RM:
electrical	?aCBZDE
electricity	=TDp"?V
electricity bill	<IKo'MP
electricity kwh	WGOE8N[
electronic	4IIUQ[Q
elektro	PUCX;A=
elena	STTGUI@
eleven	Ql=HN::
eleven year	;JOIaGN
eligible	N4WXFb4
elk	J?cB7WQ
elk jaar	I>_JB[?
elke	DK[a5QG
ella	EVWG@JS
elle	KaJ1X4K
elle sera	[@V?TJ?
elm	VI=[.BO
elphin	n;K??C;
else	=^O@aHG
else .	Y;TTL>J
else can	<_?JHIa
elsewhere	3dM;DB]
eltern	QEL:MC]
eltern ⏎	WTME;GS
em	7];YX:<
email	:B^N]VD
embassy	^OH:a?<
emeka	6a?:M9Z
emergency	bJNF;=R
emi	^HE:Y?3
emi of	a=JDVC@
emil	aZWPA7'
emisión	G@KGKMc
emisión :	GGDHLMa
empieza	=CABOEg
empiezan	^@@XIID
empiezan el	^@@XIID
employ	ENG<DCf
employee	(<@hL@a
employee :	2=@bRFZ
employee ⏎	B<MD]LY
employee's	CBKGEKg
employer	%P;IO;n
employer :	?ZE@?IX
employer contribution	<FLHEIf
employer's	DAGCHIf
employment	EX?F0=e
employment ⏎	E:K=DIi
empresa	NXSJPJ9
empti	h8EB@EH
empty	If42Q9H
en .	T:^HOMC
en année	]?UMDKD
en cour	;BjZGG6
en cualquier	^PTI?JA
en cuenta	6_UERF=
en curso	JFaNJOL
en daarna	Z>LJXLG
en dan	aTKHAD7
en dat	5UQIaKS
en de	WG@S7G_
en demeure	aB@FRUE
en deux	aK>S9;V
en dos	aBZD=K?
en espèc	FHL:gHF
en het	M8ZZDLR
en is	FL^H=IP
en je	<LYGTCS
en la	UDLXB;W
en las	>@KZTIY
en ligne	aS[B4C5
en loopt	Q]>XCLC
en los	XZCJ8KR
en línea	aQAIWN>
en schrijven	EaHLFJG
en su	E;G^^C3
en tres	R=J=Va;
en troi	^?BTCR;
en tu	>XPIF[E
en u	Da@KGKX
en un	_JHA9[>
en une	P<aMIUG
en uur	D7SBQC^
en uw	IU?J_ME
en vigor	>[PEYH;
en we	BXXKFI>
en wij	OXRLIJ>
en wordt	XNMF/HW
en ¤	S7eLBNF
en ⏎	BTPSXJ9
encaissé	NBU;aH@
enclos .	gRU)B=L
encore	^[A=K8K
end	UbWDCG7
end .	Y_HB<H:
end date	9_<JaB/
end it	OaLAGI=
end of	YaU6A8H
end on	SaB4X;9
end the	H9aHKHW
end your	W7cC;DP
ende	U=VLF?X
ende der	M6OCQG[
ende des	M>bLVM<
ende januar	gDDGDHE
ended	=-ET[;g
endet	<VS+BcE
endet am	?;h8G](
endet mit	8aH>=FT
ending	5dKJQ'a
ending .	e@KFD?O
ending balance	;EK?;Li
ending in	:6[@gBC
ending on	V[YIK:0
ending ⏎	I^TPS7>
ends	"hc*Db3
ends .	8cXIUQ3
ends :	@WaD>QC
ends and	=b@FODR
ends at	=]C]>X8
ends january	?MFCUa:
ends march	7JA;5Vc
ends on	1cp6K:-
ends ⏎	DL<H>:b
ene	]D;CYEA
ene ⏎	XF@IYLB
energie	SY<DNUO
energie ⏎	b?I4UH?
energy bill	PFJD=YY
energy ⏎	PN>JS?S
energía	:@=U^Ka
enero .	??QaMI]
enero a	SJY@QHJ
enero al	8VI=>d7
enero de	QDIR]O;
enero se	:?MFfLE
enero y	M,LFCYa
enero ⏎	N/H9KZ^
enfant	VCZGPH@
enforcement	^KM@VHC
engagement	R<MQNY?
engine	XXI@>_2
engineer	&FC;<Mv
engineer ⏎	DDMUFLa
england	:YKEWKU
english	G.H>DCm
enjoy	NTPQH1T
enjoy the	N1SP^AI
enough	T<lUIF5
enough .	<:]cFH?
enough of	;;hMGW>
enroll	[F4:^CQ
enroll in	[F6<UDU
enrollment	^IMF=NV
enrolment	[/V;6ZQ
ensemble	?EaIGIV
ensuite	UeGDKB5
entenderá	?IcKFNF
enter	E^=BaQG
entfällt	SW>H[=9
entiende	T=aLFME
entitl	ScFW.?B
entitl to	LaGa2BI
entitlement	Ga:78<R
entièrement	EaGAZKC
entonc	9a9YNKO
entra	6XXJFY9
entre	;HIZG<b
entre el	?MA[:J[
entre h	I@VXAKX
entre le	@UHXBET
entrega	BMMcDI<
entretien	J>E>aCZ
entri	WPQ3-4a
entrichten	h:F/<U9
entrichten :	eDF6DCF
entrichtet	LFMY;KX
entro	dAOD52[
entro giorni	V?OXZC/
entro il	]BNH#:c
entro mercoledì	8W_A>C>
entro venerdì	Z6F=G?V
entry	I[;DSNM
entry of	K>NMMNa
entré	D_JAEA=
entstehen	D@O?ZDZ
envelop	MN@TZ=L
envelope	hSBZ/<>
environ	UAAZ9IS
equal	OUW7NIQ
equipment	3JZ<QXV
equipo se	>ZQNIMJ
er	HGOAFBi
er avril	=IT;XCW
er bijna	>YQHEGQ
er dan	Q>QMRMV
er een	SIbI@K;
er gilt	;JNW<J^
er janvier	T>a9YF9
er juillet	QQWE>GQ
er mai	HYKFaL@
er mars	UNBFN>]
er nicht	T9LEGH^
er niet	V[EH?JO
er nog	@aLIDLH
er staat	U;]EQD<
er trimestre	TEBUQ@:
er verlängert	H>KLHKa
er ¤	_=CA>J]
era	e--=dF5
eras	8n>G7BC
erf	]QUBKC;
erfolgt	F:Yg8:8
ergibt	]?NX3H7
ergibt sich	aAOQ6I8
erhalt	a>JB<KX
erhalten	5%:^lEJ
erhalten .	?.1LcAb
erhalten sie	7EQdYA2
erheben	N@YJRMQ
erheben .	N@YJRMQ
erhoben	_@D7QCU
erhöht	X<QE@JY
erhöht sich	Z@BEAJZ
erinnerung	HWSCXE:
erledigt	DGFTaH<
erlischt	MaB@DLQ
erreichbar	L<dJFNI
erreichbar .	L<dJFNI
erreur	b?;PUG>
erreur de	hB<DOHD
error	=L<BU7b
ersetzt	=XWXALA
erst	O,FP[WP
erstattet	E<ZZ>LS
erstattung	;@OfGFA
erste	]5bT.T0
erste miete	aNOB@LE
ersten	h5;ISQ4
erstmal	@GdD@A9
ersuchen	aDVCALE
erteilt	aBOAOG?
ervoor	;5WI[[5
es	>DbLSFQ
es bitte	_c>K<KB
es de	TTXO<D8
es el	SZS=8KL
es ist	BEKGcL;
es kommt	>?_DZHD
es nicht	?Rd[=L4
es por	D>YJWMU
es válido	L@fLJM9
es wird	=LXGCFY
esa	6YdC:G9
esa fecha	@_SH?IA
escrito con	[E?J[MG
escrow	7JNeSI3
escuela	R@B;aH>
ese	UfAR4DD
ese mismo	Za;HBL8
espace	@IaIIKT
espera	gY3>?JC
espèc	OBE7dDB
essay	4;IT2Gl
essensgeld	fNF7S>4
essere	O5KBN_Q
est	3CSO[TU
est bien	FBAGdLF
est de	@YWFYF:
est en	ATOBR[>
est garanti	M=dNHMK
est reconduit	@0aHAIR
est reconduite	EEcMHJ?
est valable	:]KFU?K
est à	_d>.6QG
esta	bZ6[>IE
esta carta	]==XBNV
estamo	Q>CUVMT
estar	SPD<SFX
estate	VGB[O:C
estate of	R=Hf4>>
estate tax	QNOGZM@
este	P4fEHWC
este año	MEcKBME
estimada	Qa=RUAF
estimada clienta	YGNH@OZ
estimada sra	]PBQSE@
estimado	8WUMUVH
estimado sr	2UJZLHV
estimat	]V<F"8[
estimat payment	[INS@LC
estimat tax	jTI';HJ
estimate	:%9AHcf
esto	=>FIQY^
estratto	<PV=KE_
estudio	MPE[NI>
está	VGL1R<Y
está en	Hd<EVJ?
esté	DYPG?JT
et aprè	J@ZIIVE
et de	ISAGeL<
et décembre	SGG=OIa
et h	A:TX>Ka
et il	d^<B?L?
et la	[aBCOC6
et le	ZNLR(<a
et les	[UTA?J9
et mme	]BZH@LF
et novembre	[B>@SIU
et on	?4Y@fGD
et rien	<R<FQ[Z
et sans	kQAH;HF
et si	R@JL[KH
et votre	7[RJ[IC
etwa	3LGc3BR
eu	8PY<YBY
euch	H9X[QH:
eur	v'+a3M(
eur .	Z2G^(Y@
eur bezahlt	d<O?>I<
eur by	lDLGG=4
eur fällig	^=K;LH:
eur ⏎	f<3c=%/
eure	a77UU>7
euro	q2A:a]"
euro .	a@OLAa"
euro e	Yb;JBLB
euro per	SSTKEL<
euro ⏎	a2/@a=.
eve	P;V?BaO
even	ZCI=EKX
even .	^:N<U;@
even for	ZY?RBBF
even if	IOYUXE<
evening	O7I<a;U
event	@7ET,kA
ever	6DNOA^Z
ever .	:1GR8]]
evergreen	U_.;Ma?
evergreen insurance	Ho0KHLE
every	;L@9GsP
every day	T?IFIaK
every month	Hh7AN<Z
everybody	XPUQ66V
everyday	IV@DCG]
everyone	KbSAIR:
everyth	F20OTda
ewan	=HG[DE]
ex	AZU^=F@
exactly	A8[AJIa
examen	W=;WSW=
examination	h*>W%0U
examination fee	bELKFK>
examination ⏎	T8G@>;a
example	"RK)K~J
example .	>?MG>_a
example ⏎	0ZU;K_O
except	R:^XKDB
exception	h9F>8GO
exces	OSLd.>,
exces ¤	SUKSCF>
exchang	F>IR_?N
exchange	;MB0RaR
excl	KMeH<L@
excl .	KMeH<L@
executor	J>I^PCL
exemption	R?L<UF[
exigible	pG?>9H?
exit	?aPIO5I
exit fee	@iQLI82
exp	4c=MOT.
exp ⏎	CcJD@ID
expect	NC>v).C
expect it	PYKZEM4
expect to	@:L^>Da
expens	<@GhH=P
expense	SZDA?BR
expir	>tL%%g-
expir .	^CD9LXJ
expir :	.c9C:a3
expir feb	?ZHHS=R
expir on	EyT9%1)
expir ⏎	?aCCO]0
expiration	/_YA:^?
expiration date	5]EA;_E
expire	+fP.'QY
expire le	@N^A>[3
expire on	9M;<8;g
expiry	RhI@G<8
expiry .	H^ZMCN:
expiry :	IiMMLM8
expiry date	eLCA@:Q
expiry of	H[TMEK>
expiry ⏎	@cEHZG,
explanation	GFOZ;OV
explanation of	GFOZ;OV
export	8]Mg5@8
extend	Ced78<8
extend .	;o;EGJ4
extend by	F3hBBIT
extend for	BPhLGK5
extend it	BjEEGE;
extension	JaIOBFH
extension .	T[NLPC5
extingue	Wg4K>K=
extra	IH,ZC^M
extra .	Y5CFCc;
extract from	J@ZIWJV
extraction	QAL9bE6
eye	P4?@S>m
eyes	U]TM>D;
eén	TaGK?IA
f	Ia>3]1S
f .	_MBH[@5
f cfa	_EGISI<
f ⏎	4H?AfCU
fa	ACa</>a
facciamo	E=gMDLJ
face	CaH??XN
fach	[BaKFO@
factura	Q@LGU<V
factura de	7GUDbMV
factura ⏎	a@CBGIV
facturación	@E]H_MA
facture	O=CEg88
facture du	U><:_G;
facture n	WDB=VG@
facture ⏎	G>BD^HV
facturen	ECaMUNE
facturé	O<GEXFZ
facturé ¤	?HEIVI_
factuur	a3;CY;2
factuur van	[HC@OJB
factuurdatum	nH8J>NJ
factuurnummer	lG8L?JJ
fahrt	UIaE@HP
fahrzeug	C]IB;GK
fail	lEaK/9<
fail which	hFa@2F.
failure	G?G<8hE
failure to	G?G<8hE
fair	%DTe0M^
faire	J?HU]9W
faire .	.;<Ug@a
faire parvenir	hEEI<FF
fait	HPGI@SY
faithfully	R1REaLT
faithfully ⏎	S2RKXMY
faktura	V.9#b1'
faktura ⏎	H5>(g8/
fall	iELCUH9
fall away	5bDXgD)
fall due	s6S6HE.
fall on	h=YN5R3
fall to	gOF=>I:
fall ⏎	?BIJXA^
fallen	Y6:BaFS
false	W=WGYL<
falta	O7HaYG=
faltan	gP>=CG8
fam	TK77-d5
fam .	TK77-d5
famiglia	IDiB7Y5
famili	bM>>:/Z
famili who	a=VDPH:
famili ⏎	R5>=B>f
familia	VHXW2EI
familial	9P?a9DX
familiale	X?RLVMH
familiar	JOOYTK=
familie	PaJVO.%
famill	X@C=VFW
famille	CLOFaV@
family .	U7CDVUV
family ⏎	BaWU8K<
far	a]T=7==
fare	QD@PXUI
fare niente	A7UaVG@
fare nulla	:WAQ]XD
farm	aP>0VHJ
farmer	TSIW=BJ
faro	UBG>MG[
fast	.^G6H]X
father	_LI:NGN
father's	N9MJQJa
father's name	G;MLSKa
fatima	?;YO9Fd
fatto	SBaJENK
fattura	^CEGRA6
fattura n	Y>CBPIJ
fatura	f3;.W53
fault	NkC;P6?
faut	ObP?:I;
faute	VAK6UDZ
faute de	YBNC<D[
favor	VQHQ@EQ
favore	QCMa9?W
favour	:VKfAF>
fd	=QDLCK[
featherstonehaugh	>aLTSI:
featherstonehaugh ⏎	FbLY?L>
feb	OO8;GaT
feb .	I_8IQDK
feb :	N8]@:6g
feb ?	pOE;2:3
feb and	TQDU=^8
feb for	8Ca_:?R
feb mar	a;H?:9a
feb or	XTF><<[
feb pm	W<ICIVS
feb to	BIOW0_M
feb ¤	v=BA.L1
feb ⏎	bP:ALd#
febbraio	ERT8PQR
febbraio .	)Sg.6HW
febbraio e	8N]WTE1
febbraio ⏎	[E?;QZ8
febrero	GKWJ<VP
febrero .	>fM@83T
febrero de	N:U?DaQ
febrero y	KNaEFD8
februar	N?V_BW<
februar .	:G[O/[O
februar bis	?OTEEUR
februar und	IAFRAc9
februar von	VJa@CA?
februar ⏎	XSL;LUB
februari	U=US4WP
februari .	@_MII9V
februari en	NO[I>JM
februari op	WVOP?I?
februari ¤	I)d_8O9
februari ⏎	[:?SHZ+
february	THGB:^[
february :	N,JQQLa
february ;	IWHP2JX
february ?	rLG/76K
february am	4=ODHCl
february and	YCV@I[B
february as	HAFFaCU
february at	B7PO%Gs
february between	A?IB>Ei
february fees	JKND^D<
february for	AShO?S+
february from	]4:D=9f
february if	UI5FCV]
february in	TQ[[BE7
february is	L>S;cTI
february on	cHO>P<<
february or	mMA7IY2
february paid	QOOGRN@
february please	U:Ka>G@
february pm	M5?:7]]
february so	Ja>PS4A
february the	VTE8;>^
february then	6XX9<_4
february to	E4a2,^]
february unles	UiR<4?4
february until	?>EJFU_
february we	[R5=>PQ
february we'll	IQH5SKZ
february will	_8A60Bb
february with	6GQEAh>
february you	NMWHB=U
february your	1VGOKP[
february ¤	[5>JTQ8
february ⏎	Q@0?MIa
fecha	DDR<Z=a
fecha :	LQE?YHN
fecha límite	_@[H=I=
fed	OADcBJA
fede	;:WM_LF
federal	NHP>PUa
federal income	FKNFFLd
fee	a5E=ab1
fee .	L;^'aVB
fee :	dBIHNA?
fee for	N5C;NaZ
fee is	Y/Y7PRP
fee of	V?RC9cK
fee r	];?DHBY
fee receipt	<UJIdL@
fee rs	aDEW,<L
fee ¤	aCIEaG"
fee ⏎	H6D]RYG
feed	C;GYXDF
feel	PMXHBa9
feeling	>@hJXF:
fees	|<G2O%9
fees .	AUA@XHS
fees :	Q]IBYB6
fees and	J8IXXCN
fees are	OPTA[B;
fees for	Y9C4b;'
fees ¤	{PC-57F
fees ⏎	l?E6IA3
feet	@aBZIY0
fehlen	a7IW8DJ
fehlt	n::@<JB
feldman	U?LY2B]
feliz	FaGWRF:
fell	iJM=8EF
fell due	i:JHBM?
fellside	9]DZ@a4
female	MRJI@GW
femi	JADX4:h
fenc	b?HCIV>
fence	BP<^Hg&
fence weld	ZNG_?F2
fenland	W?I;H;_
fennimore	:jP;:EI
fera	C8_KaLH
ferme	cIR@L?8
fermo	]WKD:J@
fermée	E=JBE;f
fernhill	CAKDaHR
ferrante	PSVR2GP
ferrante ⏎	LUaS8GK
ferreira	:TWWT?Q
ferreira ⏎	9XZa]C7
ferry	A]?PJ;U
ferrybank	LP@804c
fest	LJZR<a=
feste	U_HIAI@
festgesetzt	_@AX>CC
fetch	JXAA:I[
fetch it	EAJP?Qa
fever	P;LJJIa
few days	a9SEZG7
fewer	Y=aJIKD
fewer than	Y=aJIKD
fianza	=]=Z9GK
fiat	fH?@JHH
fibra	LWa;N?3
fibre	NLD6Ya>
fibre ⏎	VNOKUM<
fidélité	BDA@V_8
field	]]E2H;N
fiet	>X:O8d7
fifty	;]@CR]F
figur	GKJKIJa
figura	[G9G7Kf
figure	T;HZVD;
fijo	V>ZMGKH
fila	HaU8QH4
file	T[a84?T
file .	aNU8.A[
file ⏎	GS;R;JX
filed	HUH:<ZX
filing	f<JJ8?K
fill a	ABHKGGd
fill in	(Ab[6XS
fill up	>ZTHFUK
film	7aXDNW=
fils	9PWZJFY
filter	7<V@>Eh
fin	9dWN:Q%
fin .	?3lMGJE
fin de	6cUP;@0
fin du	RHWETI@
fin le	=Z>?E]/
fin à	T>YMXMB
final	P42W]Z>
final balance	eBNV?G@
final bill	.<HJhDR
final date	hILG<J?
final day	BHJ;BaM
final notice	X9?EFd5
final payment	M@J2eA=
financ	JHK=<Ff
finance	dL6X0SD
finance ⏎	a1FVTDE
finanzamt	X<3V24S
finca	OFB@YGW
finch	N]O67MS
finch ⏎	QYJ=?CS
find	C6I[IW[
find a	6:HVDLd
find it	@7FaU[:
finden	I>YE]KD
findet	E5OTJYQ
findet am	78?VNZW
fine	j3?"b<G
fine .	R<OAV>[
fine :	b>KB<Y8
fine and	a@K@Z?7
fine if	fCIJGHD
fine of	hJDF>B:
fine ¤	D@K>i<1
fine ⏎	dPKJ@K@
finger	X/_Q]A3
finisce	8Td>:@6
finisce il	:MaDIFB
finish	+z<"KZ?
finish by	=P<D8Ce
finish on	0tA'G>K
fino	JYQ@MDI
fino a	RLN9WAP
fire	LR>JA3[
firm	aMW@;GI
firma	BCLR7_^
firmado	a?GB><Z
firmato	I>]IR?X
first	T4CYF]Q
first aid	D]B=R5S
first clas	[>QJH[D
first day	1ZH8/Jh
first half	SFIEZ<Q
first instalment	IEYGU[>
first lesson	MRaH?P;
first month	a/KQ4g1
first name	JENIJLa
first of	uI?1=91
first on	:[U4]?R
first one	f?T8T;>
first payment	[2Nj:A:
first term	K4NMCJc
first three	GAFHGc?
first ¤	dKNOH6B
fiscal	=;V?9aa
fish	LQ<L1L]
fisioterapia	MDR]?MG
fissa	KV@>_F;
fit	hZ<9I>?
fitnes	AaF=YR>
fitnes ⏎	T_ACYA6
fitt	B4;#UnT
fitt ¤	V:C?X8P
fitter	M>MGIa@
five	@_R_H%K
five days	QXLW>GC
five minut	?NKIII_
five work	UPFE_I?
five year	6gZZ3;=
fix	]V>;SHD
fixed	:uL5=4O
fixed rate	0cK<=PS
fixed term	;n5A=I?
flame	]aMBEF=
flat	NQ>S?Da
flat ⏎	GPWX-JU
flight	SD;X"S_
flight from	T@LS?ZD
flood	4L@aB;_
floor	DMDS3Cc
floor ⏎	=:QHIUc
flower	G7GU>:c
flown	YcG?=@4
flu	0GS@;;l
flue	TCF;R>T
fly	>l7.ZK8
flying	YNJ;9a8
fob	VJK=_C9
foglio	ZVNI@LE
fois	YDJORK?
fois .	Q@FYOE?
fois :	cBDQ:>C
folder	9IBYVTR
folio	7;MRRK]
follow	_GFGR<K
follow .	[8RTLBD
follow :	QDLF@Z[
follow on	^XIBTL<
fond	p=DI5=6
fondo	ORBUXK?
food	Ja8<SCW
foot	Z<EYAFQ
for	KLIEFaW
for %	=;HEBk:
for .	cA>7P1X
for :	FW;EaLG
for a	5Za8D]J
for an	DL==9@g
for another	U;x290L
for anyone	:=KIIi;
for april	CEDIU;^
for as	;WQEWCU
for beginner	IXGR<DP
for being	gDHQADC
for by	?;ERd6O
for choos	VZM;JEH
for christma	LPQYCW9
for collection	KYKa7CK
for days	@Y^H.]>
for december	^?G:[CS
for delivery	6?I<Q]W
for each	d]HB=K;
for every	QN=?;QZ
for february	[+<-f7X
for five	@UJU>GY
for giving	=8B;L^V
for good	caA<P:.
for her	GcWKID=
for his	VYFB<BP
for home	I=CG?Y]
for income	DDN?aJX
for information	@6C98Aq
for is	g;JFABB
for it	]/On92.
for jan	^<FR<9W
for january	Z3=<aGK
for jury	ABKFIIg
for lett	;OCFaFI
for march	V3[9Q>M
for me	^8E?FC]
for money	T8@MMBa
for month	3dZCJU"
for more	KaNYCI9
for mr	N_A9:?Y
for new	<N@;PdJ
for next	HE_D4;a
for noth	8VBBYRN
for now	XJHC9Ca
for october	[MNI[N9
for on	B2D86n7
for one	EUZ5U^%
for our	XCKJGY@
for paying	2NODlNG
for payment	X:H+d<C
for renewal	)ZF:^SI
for service	@kJHAL3
for stay	>J;E2cY
for successive	C8kOKOB
for taking	[YYGAG=
for tax	E=JCD_W
for that	CCYaQ9P
for the	L3UUMF]
for this	WXGZEK9
for three	IbHXT;6
for to	HGMK@Kb
for twelve	6]X]8@:
for two	){HOFL"
for up	PGY[;?O
for which	aRZ<DD2
for work	;hGb4A=
for year	;GZ?58g
for you	PJPZX?A
for your	cF?/MUM
for ¤	;LSFGv2
for ⏎	S0THG^N
force	6YP8S=V
force until	?SS>6@a
ford	RM>C?YR
fordern	cKDMFOL
fordern sie	cKDMFOL
foreign	BeKHHK>
forfait	P2OOW>S
forfaitaire	fH@JMGD
forfeit	PWV89^0
forget	#UJ0u8G
forgiven	3DM>q?4
forgot	]QCVCG?
form	>=QHI9k
form .	2;]WWG[
form a	FkJLFH4
form and	NA8G]HU
form by	94QWBAa
form no	F=KXAH]
form of	G8LL]JR
form to	DKdR;FO
form ⏎	UZL?KAM
formulario	=GGX@H^
formule	@aHERAQ
foro	@T[MGOI
fort	3[aDMUH
forty	5aNTST:
forward	?4NMJ4f
forward to	PONS?HT
forward ¤	1=QXKBa
forward ⏎	RAH:2Hf
fosse	fMKK>NL
foto	WMC;JBa
foto .	NPGI>Ma
found	P_HJaH.
four	VJIM?LV
four of	YXSHAD8
four week	O;Tg<6R
four year	Gn>BJD1
fourteen	aIMJLD@
fourth	aVJJAH=
foyer	aRJEOI8
fr	MFV5N6_
fr .	d9b9<<E
fr uhr	GZNHZK8
frai	P7K%NgQ
frai .	]B=F>]A
frai de	RO<1Od1
fram	>?L<gV9
frame	X;G?]@U
france	;OKAaFV
franchise	^=aHFM>
frau	IOJRQ@Q
frau brandt	O]ERI<H
frau dr	KU]=NKG
frau mag	WLHU?JB
frau petersen	J^?D?CX
frau ⏎	T;GC^LP
free	,I>;8~P
free .	MM-(QO^
free cancellation	=?9<G2k
free entry	B]9IZO.
free for	L3OA>aa
free hear	F@JGJb>
free month	>^W?12P
free of	>EQ[@1a
free on	9YXFCFW
free to	7_;@?[D
free trial	:ScA=J:
free with	W:[I=b<
free ⏎	>5@=>o;
freehold	_BNE@KS
frei	OfIDUB/
frei .	GdPI@K7
freiburg	:CSF[KW
freight	SESG@ZR
freitag	VRWP8U+
freitag .	SQUU=K:
fresh	5pBWD:F
freuen	4KPQ=Ga
freundliche	G[WTFH2
freundliche grüsse	B]RROJ4
freundliche grüße	ONYS;MG
freya	oAI?:>B
fri	E0=&Y"s
fri dec	WDK?L?[
fri feb	LAJCa:V
fri jan	[7F;A>d
friday	Z7OaG'G
friday december	W;D[4;Q
friday february	8PXbZ=*
friday january	K:TKaFT
friday march	YUNVA:?
friday may	aLOGKMH
friday th	Y8VS<=P
fridge	<6EQK8k
friedhofsverwaltung	VTG@7LU
friend	@O<._gB
friend of	.G,-_^_
friendly	^GCE?UO
frist	TOY<Q>A
frist .	VZF@RI>
frist kündigen	>aMC>F7
frist von	O1dEMCH
fristgerecht	La8@VJ5
fristlo	jDEH:KB
from	=N7OMZa
from .	R4AY1Ld
from :	5a[G>WT
from all	OFQX?@U
from am	8HJD7=n
from april	HVMPB*Z
from august	L=@5YEf
from december	aIIS<YD
from feb	9DVRA[P
from february	>V-ECV^
from jan	;RI]VU>
from january	MPIU0ZJ
from last	TCDa8@Y
from mar	U6ZR>]M
from march	V5,AFEj
from may	?7X[HVQ
from me	ZFQ>a@6
from mr	UFMAaG;
from mrs	;BLFba?
from november	47HhU;T
from october	6UJb;@J
from our	GXDZAa?
from pm	7;HG@=m
from r	9:a>Ag>
from september	I=CXTHQ
from the	SX@8W6U
from then	C_^@MM/
from this	QNDG<=[
from to	[M>-CL^
from us	R9B]XOH
from you	eUb<8;;
from your	PPT%p%B
from ¤	"KA&U~F
from ⏎	;aKCV8K
front	UIOY2KQ
front and	KUKATZ9
front desk	FY[ZG;,
frozen	RHDX8_<
frühesten	FRM@C;V
ft	_@3/@>M
fuel	^K?PB[)
full	2UFFaSQ
full .	,E<=X_^
full amount	jGLJ=FF
full by	r>HF0N;
full fibre	C7FJEgM
full on	OEK<cLL
fully	1DDKjY@
fully paid	:ULMeA5
function	PLHAF@a
fund	IY6eJ1C
fund .	TLI7XFO
fund hour	]IMDUK@
fund ¤	QBFE^>8
fund ⏎	78Fq@<Q
funeral	b8G?aU/
funeral director	kBL9DGC
furniture	F<CQ0ab
further	QJVEd4A
further is	C<LEaM^
further notice	WMUC;AT
further to	=<TXWIW
future	V@DF?UV
fällig	hO-/G0K
fällig .	n_83.D-
fällig :	TDC=KA[
fällig am	X^C7M:A
fälligkeit	^BC*UA?
février .	FVT4PGN
février :	;TVC<]K
février au	HWIEP^7
février pour	UKR;U4U
février ¤	R>A_<6;
février à	ZE?DDN^
février ⏎	WW8MPP9
fête	ZTL<3ZH
fünf	MZBGTU;
für	KROQ+MZ
für alle	X_M@EH0
für das	NLII96X
für den	LMJG]<M
für die	QHPZ-1[
für ein	A8cHYM=
für ihr	@<]c@G;
für ihre	WT8O=D^
für januar	aZPJ:L@
für monate	:_TCCGE
für sie	:aGCP[G
für ¤	7/u<;]4
fürs	XM9=FFa
g	PSG5=XU
g .	aJE=IWG
g ⏎	DaGLNQC
g'day	+^KQWFI
ga	Uc==E?O
gaan	OWXKDJ9
gaat	S:Z5LRM
gaat het	bXEI?MH
gaat niet	9POJaJP
gal	g>G7AS7
gal ⏎	cIJEQ@C
galette	G:;1KaQ
galway	R]UR4L?
galway ⏎	LUMZ;QL
game	Y^@56MC
ganz	W5]G>HX
ganze	QCRF[M@
gap	YGT@a=-
gap .	_PDMJE?
gar	@6RC9If
gar nicht	D8MD9If
garag	?ZQGCDY
garage	P^P+M;L
garage ⏎	GbA0I7Z
garanti	A.XOZ:S
garanti jusqu'au	F<gNKMH
garanti seront	cFQG@IC
garantie	Nb<SZK0
garantie .	bSFJ?JH
garantie jusqu'au	IHcOINB
garantía	N/OQXVM
garantía de	B:[F[KV
garanzia	>VJ?2Rc
garde	7Pj?AG>
garden	XBIC[/V
garden waste	S=UEPGR
garden ⏎	XJVHOI@
gardener	_QS9T?9
garder	<m,GCaM
gare	LMQG?IZ
gareth	FaMGKII
gas	G]J2KQR
gas bill	aIK9UK9
gas safety	BlB?;B?
gas ⏎	QSB:?:b
gasto	O289OcP
gasto de	P>GDQ]C
gate	OaBNL@I
gate .	TXCU;6K
gate code	U1QD^AJ
gate on	HSJUO<X
gave	+OIW^GT
gave us	7OLWSTV
gave you	9kREBG3
gavin	D@U?aJH
gaz	L9RBa?T
gb	3W<OdLJ
gb ⏎	@aZIMI4
gbp	T<EALi.
ge	=KaGBMM
geachte	RRG;LXP
geachte heer	Lb>JOY9
geachte mevrouw	KBI>MU_
geb	OPT>;IY
geb .	OPT>;IY
geben	fCV4>FM
geben sie	VF^A6JS
geboren	EKSY:;W
gebreke	aBKHDMI
gebühr	TGM3PZI
gebührenbescheid	eLMF=KJ
geef	YVHV>E>
geef het	K?YYFLG
geehrte	=JQYVJL
geehrte frau	=HNaYLJ
geehrter	Za7IM:D
geehrter herr	Z]/IN:E
geen	MTF-FU_
geen ⏎	_B;CKHX
gegen	WKEMOa/
gegen diesen	PGEVWJ?
gegenstandslo	HEA=gI;
gegenstandslo .	KFB>dJ>
gegeven	?TSWVNC
gehen	FSKPZJ?
geht	^ZTL+>B
geht am	7K]aBKE
geht bis	SPaDAD7
geht das	iC@G@ME
geht es	=dDIELT
geht's	L4iF@IA
gekregen	Ca<G]KI
gekündigt	TNSD<ES
gekündigt wird	N;TKIJV
geld	l56XHL2
geld nicht	iH<G=MB
geldig	PgJ93W4
geldig tot	B[OD;]D
gelegenheid	hGFG@JA
gelieve	iFLG=JC
gelten	D<aFRJY
gelöscht	ET<PNEY
gelöscht .	ET<PNEY
gemeente	N[=FQ<Z
gemeinde	OFFUD>[
genannten	CK;E_MU
general	<eB@VOI
general insurance	<]?UZG=
general meet	@OVEHL[
generat	WUWBXG2
genitori	R=ZGULA
gennaio .	;RC[UYL
gennaio alle	9?dH?LZ
gennaio dalle	DUEH@>c
gennaio non	S>VC>ZD
gennaio è	GBMGbKE
genoeg	RRM<XG@
gent	MY@?]EJ
gentile sig	AOL7e9N
gentile signor	C^BP7GT
gentile signora	]BVPFG9
genügt	@Tc=ND4
geom	ZOMG<XC
geom .	ZOMG<XC
geplaatst	K@[LSJA
gepland	?NFKVG[
gern	QaH>MEC
gerust	<TQDaI=
gesamt	x@6=AC<
gesamt ¤	nFDA9GA
gesamt ⏎	^G>ISMH
gesamtbetrag	7HHFlLH
gesamtbetrag ¤	1KOImML
geschlossen	@Nh:M@H
geschlossen .	DAR<TB]
geschrieben	K=;AaJa
gesloten	gNP@4GE
gesloten op	h@TD=I=
gesperrt	Lf9LEI;
gesperrt .	Lf9LEI;
gestion	>W[KEMG
gestoría	WSNTAI>
gestrichen	QCL@]IA
get	A8=_+yC
get a	GD@HCn<
get in	9;K[@9d
get on	:KH^;UT
get the	KQRU)b=
get to	LAHHFMa
get your	O@;@EU]
get ¤	7-Bn3a8
gets	wA>A*P>
gets you	UUOVV@4
gett	HRWM(PW
gett this	X=bH@QD
geven	PRbH<L:
gewohnt	9DYT_L8
gewoon	E;b8Ya<
gezahlt	O:3aM88
gg	VcPI7D9
gh	SaINIL>
gibt	K6J5R_V
gibt es	2>O<QaW
gift	"uH.RBR
gift card	(c@L@WN
gift of	?TSBYKO
gift voucher	7qE:=:4
gilt	ASVI8;Z
gilt der	><QJENa
gimnasio	;HO6X5[
ging	?F<FiLC
giorni .	P<SUWT2
giorni dal	p@@F7HE
giorni dalla	bPMBLI7
giorni di	HEaHVK?
giorni lavorativi	OLcKCLD
giorni prima	Q0dF4FT
giorno	0]LT3NQ
giovedì	?HZ<W>X
giovedì gennaio	.P]A;Aa
girl	a0>0b6>
giro	F8Z2^ET
giugno	FUUPTC,
giugno .	8]SFNJ5
giulia	WPNDUE;
give	PQj>CI@
give a	?M_G?FR
give days	NL[MRN;
give it	8MfLK6R
give me	4YX?LG^
give the	KaUE7:M
give us	5Yc@K:B
give you	fB<TBa+
give your	aPKWH?6
given	aRG7LII
given name	IfLLJJB
given to	X5C=;bM
giving	*ANYP_Q
giving you	AhDS?N4
già	OQ8KX[H
glad	RJA>YCQ
glas	GLRS[P@
glass	DYC64SQ
gleich	K48YFEd
gli	_BD?Z?K
gloria	C@RAXMa
glov	:LSI=Pa
glycin	SJ@QLBX
gmbh ⏎	RLH;NBZ
go	^VB/KVN
go !	_U?2W;<
go .	RWB=I^B
go ahead	9RGDa]A
go back	^KCI3WL
go off	j5C8N5P
go on	WYK+=FW
go out	JDSR8VZ
go through	fW:B;I>
go to	SHFU;7a
go up	AL]B_T:
god	B:D9_c=
god bles	?<G=Zf8
godelieve	KN[W?M<
goed	9FVJ]RS
goes	G6NkUKI
goes back	:;>_HaH
goes from	66O9W<i
goes in	Y>IQ>PS
goes into	Ca@PXI@
goes on	%HcJg9F
goes out	_;GKX@B
goes to	q<?Z5(G
goes up	;BEfFVJ
goff	SJIP<Ia
going	?aO^DZ"
going to	eIAOFEE
gold	X8E>bNI
golden	KLGCVZ@
golf	QKP:]>H
golf club	T9LB_AO
gone	.^ZMSUC
gone .	@BEL[<a
good	7u?K@OE
good .	4fFEN@K
good for	9t<:3XA
good news	I:MgLRF
good on	hLU>B=7
good through	4aC8Qa=
good time	?XM>Y?M
good until	BiA5-GN
got	9WCU_8O
got a	AGK-NS^
got it	V;I9gA6
got your	RUPCS7N
government	?TDEWGV
government of	>XHETGP
gp	KQJ;9Da
gr	SYFWQ><
graag	h>O?F=L
grab	OZ>74_K
grace	n=[<:<F
grace .	g<EL@IF
grace period	OBbJQL<
gracia	MVDCa8H
gracia .	CbLQJI=
gracia por	@II>a>U
grade	cGNWF6B
grade ⏎	W;JSOBR
gradska	dNOEAOC
gradska plinara	dNOEAOC
grand	F7V@SdH
grande	4^HP=VV
granite	=a>>8?_
grant	6g7i"PA
grant .	JjF<=ED
grant for	9ZL_ABR
grant of	Y>SF>ZX
grant on	QZMTFK@
grant ⏎	KaFJ@GL
grateful	l;G=BE>
grati	+LTH-mN
grati .	JLHY:VS
grati ⏎	7TOYQW;
gratuit	ONYCOT1
gratuita	H0]8/Pa
gratuite	?EE@GLf
gratuitement	S>RMOWG
gratuito	Fb=HGZ:
grave	_d=A@G5
gravel	g<WE??9
grazie	KOGLQ6Z
great	WUB=VY-
green	X^P7RH7
greenhouse	Y?ILPFQ
grey	6EKSP>d
groen	99Y_MGL
groet ⏎	>STLKTR
groeten	:ZYTPF;
groetj	Y0R:N>[
gros	7FLg7<T
gros pay	AKMdBF?
grote	9AO9<Y]
ground	f;>*-K_
ground rent	w5F74A1
group	GT3*HVa
group ⏎	g4I97A]
grove	G@GBEPd
grower	8;Xg:>F
grown	^8FU99N
grundschule	BNDAQ@a
grundschule am	H=>F?De
grundsteuer	jBB/ID<
grundsteuerbescheid	]EH=WD<
grundsteuerbescheid ⏎	XFI?YE>
grupo	BX:KKYO
gruß	Yh.5CAG
gruß ⏎	Hf5>@IO
gráinne	9L_a?HF
grüezi	>XZEFF=
grün	[XDIMK7
grüsse	B]TROJ4
grüsse ⏎	B]TROJ4
grüße	5]SG^DD
grüße ⏎	3XUNRJP
gst	j0W9F_&
gst %	aYOJAOC
guarante	5UP3aOK
guarante until	;UaEJ@T
guarantee	%^B/^4V
guard	aCEH@V@
guardamo	?a<J[NA
guichet	dSTDEG:
gun	[]J=WI<
gut	]?O:X?J
gute	CFZUF:Z
guten	MNOTN?Q
guten tag	NOLTN?Q
guthaben	*N=rSC;
guthaben von	8FFj@JH
guthaben ¤	9HL_]ID
gutschein	9PCRY^7
gutschrift	D8Eg7A>
gutter	I8F6CfS
guy	dQEDAC?
gwen	@M8UM6_
gym	IPT:a[.
générale	P=JLPC[
gültig	6hL5BV3
gültig bis	;bP?LU&
gültig vom	IYOA<W9
gültigkeit	Dd=GAJI
gültigkeit .	Ea@ICLL
h	X+GLV<b
h .	V.STX)P
h et	N;UV:Ia
h on	YGN<PJQ
h à	>>GA@Ch
h ⏎	HGFK44o
ha	OA<aYUI
ha devuelto	mG=J7NK
ha renovado	h<1@DFa
ha sido	P@<UHa>
haar	A=ZTXIQ
hab	^?KVAG<
habe	a=D=6Ia
haben	ET@XMSM
haben sie	JI7]C@_
haben wir	5O<W[PX
habitation	SQOC3HZ
habrá	<QHGTJ^
hace	SA;aVVK
hace falta	::?aaIA
hacer	6/Jg]AE
hacer nada	27acVE=
hacerlo	a>]J5NF
had	VWX7ANI
had a	MTK>CVO
had been	TVKRPD>
had enough	65jKZU8
had no	fY[A2?7
had to	=X?a>GL
had your	R6@YOZF
haddad	?YII;J^
haftpflicht	]BMUDG@
haga	DIaGYK@
hai	=MWZX7.
hale	^:G;XES
hale ⏎	a=H<XEN
halen	K8WC<aQ
half	q)N:Bh<
half of	T9PAW4a
half off	?=XJFd?
half on	Q?Ua:CR
half price	3N6:2u'
half term	OQV:WZ:
half year	g1P<8@]
half yearly	aCHSOD7
half ¤	hFH>O>9
halifax	ITZZ:DH
hall	IU7N0:h
hall .	^>FZ:BG
hall on	G>YDOF]
hall ⏎	Qa202?X
halle	W_FINH@
hallo	Na8WSAC
hallo frau	J=SZHV=
hallo herr	Pc=>RGA
halv	eHW6>@I
halv :	]?I<?HT
hamburg	X@??KJa
hammer	^NFRL67
hand	bL>QL6J
hand .	_WEB?GG
hand by	]QaDIL8
hand in	PPMT<EQ
hand it	?B@fV<I
hand out	X7DL9A_
hand over	^QCN<CI
hand the	[WX?@D@
handl	T>I8a>;
handsender	=Z[IEM@
handset	[BH@RBU
handy	YbFQ@B7
hang	AOPKR6]
hannah	6V?T5Cd
hanno	8;SUXHZ
happen	_DY=Y6@
happen next	>P[IWJ>
happy	LaaNW#:
happy new	@KeGUL<
har	:W;3e6;
harbor	ADNJTLa
harbour	L^SLKP8
harbour council	dWJF9JA
harbour mutual	Q[JF@MA
harbour office	><d<b@C
harcourt	S^GIVG8
hard	c?^4M;F
hard feeling	>@hJXF:
hardship	]ELGXJ>
hargreave	JSIYXL<
harnwick	aKMLJNG
harnwick district	aKMLJNG
harold	Y8W<DDa
harrogate	>;H]ZW;
harrow	A9[B8Hd
hart	>ZI]<FK
hartelijke	9V[HBHK
hartelijke groet	>XVJDIO
hartley	VTJ?YE:
hartwell	dPNLCNH
hartwell card	dPNLCNH
has	HV2JdIO
has a	O(UN:Em
has already	M3>ODDi
has been	<C5JmHU
has chang	2Y::YCa
has come	KA?GYR]
has gone	7aD8aB8
has no	_HLF@HO
has not	hQ[M4G1
has now	O?IY[D>
has paid	SJF@^FA
has pass	P^IZDH9
has reach	8HQF[]L
has to	sSM7"R=
hasn't	f_T>%22
hasn't been	TgX61>4
hast	</]@S?]
hast du	@8]EZAR
hasta	NSY3?OP
hasta el	RBa<GHV
hasta entonc	@a?KWNU
hasta las	;iHF<D>
hat	_;AW]4C
hat sich	F7=9hBV
hatch	a6HFSCI
hatchback	Qa=GOM-
hate	Sp=?1I.
hate to	OiDG;G=
hauptversammlung	J@LXVD?
haus	JXE=SQN
hausrat	S:?CfI?
hausratversicherung	Gf3<U@A
hausratversicherung ⏎	Gd9EFBE
hausverwaltung	Z>JZN7?
haut	>YSXGGB
haute	ObIJDE:
have .	PN=a;IO
have a	E@W1AiW
have agre	8ZM]CGJ
have already	aBJEJM[
have been	;T2LeZN
have cancell	FB]HWJ>
have days	UISD>KZ
have had	JUT>ZBH
have heard	hIIJDLF
have it	ZW]Q+4?
have moved	Y]HSDB9
have no	]h5@?@D
have not	n>FAFAI
have noth	BXLWYL:
have paid	W?E_,DM
have receiv	V5Ga[B5
have the	_R&XA>I
have this	nVC9:E;
have told	MH2Ch<0
have two	@JKFEaF
have until	XE]5:WF
have you	OOL;[Y0
have your	a/PEUAW
have ¤	]3;Q48Z
haven't	W]W98FG
haven't paid	TFMEZL?
having	OaMSQ:B
hay	VXRIH;?
hay que	aWUC2F4
hb	ZG8[:BR
he	R.=ZKNV
he is	M;VC@XZ
he'll	)P<ST>^
he's	A[@QW0O
head	dUT=NI/
head .	a@EA?Z7
head of	O=XKKYN
head up	,hZ=O41
health	:V9W9-i
health form	L<D?>Eh
health fund	L?HXRFR
health insurance	LbMIIM<
health medical	>>W:VF_
health plan	[HA>:I^
hear	=RYDBXP
hear from	AFj9/HX
hear noth	_OIW4<F
heard	Sb>Q/QD
heard from	SaHW7D7
heard noth	hIIJDLF
heat	<L9[G]Q
heat ⏎	eQKR<F;
heb	[9QLYI=
hebben	Q+I@cLP
hebben .	;?WLYLW
hebben uw	AE<CgJ<
hebben wij	P<C;[UM
hebt	WJIQJ=T
hebt u	K7TPTEW
hecho	hQIB>K?
heeft	OQ8Ha7X
heeft de	IaC?[B>
heeft ons	KIFHaNF
heel	[9]A=QO
height	WaLGRG@
heike	8YCUYE?
heizung	CQV?]J;
held	M,GP7_b
held in	8;UBFWd
held on	76JT>Rf
held until	a6P@EZ3
hello	>[:X](O
hello mr	KD:ZCA_
hello mrs	FXM^RE@
hello ⏎	W=6@NEe
help	AW7JT]I
help .	RaBD:BR
help ⏎	6YBPcD1
hem	5ZXVPAM
hemi	;aJ@OS?
hemo	AX8IjA1
hemo recibido	G_E<WLD
hendrick	;;G_;A^
her	W[LP:<J
here	dHDLEa-
here .	fL6GFZ8
here by	r=?8?E8
here is	HVGWaI5
here's	C"TO_b?
here's how	G=I^VH<
here's what	>?XEaKR
hereby	SDA@6Fh
herinner	jT;AJK<
herr	Vk+TF.=
herr yıldız	]HG<NIS
herrn	Wa=?[C3
herrn ⏎	GW<JcNB
herzlich	COMEGHa
herzlich ⏎	SXPJFK:
herzliche	6RR?aIF
herzliche grüße	6RR?aIF
het	SLMGJ<]
het bedrag	o;2Z?@1
het contract	Q:SF=JX
het eerst	AEeMLNH
het eerste	Q0]W@IM
het einde	GNZMUM@
het hele	aJ@LQOG
het in	9:^I<J_
het is	?[DN[ME
het laatste	<PYG@KP
het niet	dN7A9Ha
het nieuwe	EGkKAL@
het ons	>NaV?IK
het op	SZ6DJHW
het weten	FUQX@J>
heuer	b>aE?G9
heur	q3I?1>I
hexham	A>LFAHi
hey	[YV=GC:
hh	ELVT]M:
hh ⏎	HJWJ^O;
hi	WS0S_+L
hi !	XbD=O;7
hi all	gHGD<AL
hi anneli	]e@2>6L
hi mr	UBBFbFN
hi mrs	KOK@XBV
hi priya	N;ZJULT
hier	COO8[[=
hiermit	TWF7KHR
hiervoor	XGFW>GV
high	P=B9RXa
high school	L:KFWG_
higher	e>LE=JQ
hij	?OaF6HU
hija	LTL^@J9
hill	b@@/CR[
him	R92JWPJ
hin	b>:G?M^
hinfällig	BIJ=fJE
hinweise	aH:IWNA
hire	zeM3"F3
hire charge	~LMH"MI
hire of	fTJCCC6
hire ¤	g6G=>T9
hire ⏎	IaMGIG?
hirer	^RUKIL:
his	RBN8a<O
history	NGP<TEW
hiya	LZBNYF5
hl	O[NNUJ>
hm	ELAC'Yi
hm revenue	NDJ?6]_
hm ⏎	OaGA<JE
ho	Z[D>T:2
hoa	_<KBUER
hoa ⏎	_HMEXK=
hobart	GTF8OaJ
hochachtungsvoll	[ATPML>
hochachtungsvoll ⏎	XBTQOM?
hoeft	'D>ThA_
hoeft niet	=DB6cE_
hoeft u	=;>QZJ^
hoekstra	Ia7Ma@-
hoekstra ⏎	F^9:bD0
hof	WMH;SZ5
hogar	S[@@IAO
hogar ⏎	Ta3CDC>
hoi	VHPDa4E
hold	OM@U3ZP
hold a	=WL9aBO
hold it	PV:S6TI
hold on	A_CI]J@
hold the	e=YL8<@
hold your	n@DE34B
holder	;]?]2UI
holder :	Dd:YL5:
holder of	JIHJ6cK
holder ⏎	:>JcA@U
holen	W[<IVL?
holiday	R>Lo1CI
holiday .	Z0Hb0<L
holli	@TPVPCW
hollin	77U6D@m
hollow	gGBFN9B
home	WC@:ZQU
home .	N6LZRKU
home and	^QWG>G6
home in	3KFX^?R
home insurance	NQ]EWB@
home loan	VaHT3:1
home on	gBG76>X
home ⏎	VT=/P8Y
homeowner	SWBEUa3
homeowner association	aCHMW@/
homeowner ⏎	E@IJJ]T
hon	]YP;Q5>
hon .	]YP;Q5>
honda	JNH?7Gb
honour	Z^HA8A9
hoogacht	?[RMINF
hoogacht ⏎	?[RMINF
hoor	aMTHDG=
hope	>OZZP2M
hope the	RZKIXL9
hope to	:IH_=E]
hora	?ZINPBW
hora de	R>NZHMK
hora del	;a>FMFM
horen	@T]NLLA
hospice	^?KJ:<X
hospital	N<@2Z/h
hospital ⏎	V-G,P>b
host	aZX>9<<
hostel	^5@SU>5
hot	Ad8S:Q;
hotel	;90aCX^
hotel ⏎	R5DaATV
houden	-YOBLW[
houdt	KdAIAIQ
hour	BQH];TR
hour .	:QJEAa_
hour at	S=IXZBA
hour before	<=K@^D]
hour of	O^ITBV7
hour ¤	qEJD0D8
hous	VF5YMOE
hous benefit	fBHK6H@
house	XSEO6_A
house .	WV=/DVJ
house rule	cJUGCE;
household	S,6X+Je
householder	?5FFFbW
how	EMAQQ<a
how many	/:?AHCq
how we	K9ADDBj
how you	=?J[TGX
hp	Pn-KGLE
hp ⏎	Ho0KHLE
hr	5]9h3U?
hr ⏎	=MEV=YR
hrs	BEAZQ<V
hrs ⏎	JCEaEAK
hst	_;aGBR=
hst ¤	aAXHDEF
hu	=_<@GFM
hub	TEY=Z@B
hugh	7UXDBGV
hugo	HHDV7Cb
hui	N=E9UaR
hui min	L=E:UaR
hull	E^BFRQ=
human	<^K=<DY
human resourc	?_A>>GX
hun	TNWXBH<
hundr	=7IIa<]
hurry	X0BJ6i2
hut	PNM:X=R
huur	TPH?KGX
huur van	]U9HNMN
huurder	JUSDUK=
huurprij	<XXDBLT
huurt	=_RJBMJ
hydro	ZLJ2SL;
hydro ⏎	MNN:[MF
hábil	NSSU=KK
höhe	N8P]?Y3
höhe von	P=?^@Z4
hören	9_Z?=G2
hören wir	;aTFDK6
i	YRASUH8
i .	FXI?FC^
i am	6T=T6bV
i can	8iYF>T4
i can't	iKEIGB5
i do	dMW;=R0
i don't	iMFGED<
i e	bMO9HR5
i euro	V<;GaIF
i go	cIMDBCH
i have	Q@P89]S
i know	c<FFDIJ
i must	HbKY=H<
i need	_JLA]9/
i will	OHKX6FW
i'd	oJNE-1;
i'd be	dBIBFCH
i'll	J%IoND>
i'm	_;U]R#;
i'm afraid	EWeU;H6
i'm sorry	XSPK?JM
i've	aBPHV#K
i've been	DbXHJI9
iban	M9=[UFS
ich	hDJ=G4P
id	'MMOH?m
id .	[>KKP>U
id :	83HQ/Gr
id and	XLZXGJ;
id card	PRGE>DV
id ⏎	6_FM6C]
idea	7J^YAGV
identification	?JGFBCc
identification number	HEMLKJa
identity	?QL>;@]
idrissi	IUHVXL@
iets	N?LSRWK
if	_ZK86UP
if a	>:^V[LU
if any	?KBO_=Q
if i	MW=E@YM
if it	RKM^P/E
if it's	YdRD9?7
if no	@A_JEK[
if not	a=:7-h.
if noth	ZZHY;C5
if paid	mBH=.U=
if payment	fDMNEOH
if that	TGZS;;P
if that's	Y8RD?F^
if the	ZXZ@L0C
if this	s3A',U=
if we	gOG>@MH
if you	HZ^A%]L
if you'd	ISTB)@a
if you're	^OH5W'N
if you've	8GT8bXE
if your	:=CE]Vc
if ¤	cC@CVH:
ignatiu	K9H^==[
ignore	A/;IsT&
ignore if	fFMH9KH
ignore the	(DJ<vI5
ignore this	cGHK?LO
igual	S&a@UFP
ihn	YX@>O>V
ihnen	E9JlPIK
ihnen bis	3=Bo9C?
ihnen das	a>ZQFEE
ihnen ein	@@VaUL@
ihnen eine	[R:XELF
ihnen hiermit	cEGIANL
ihnen hören	=U[EEKF
ihnen wird	aFFA?HQ
ihr	,kGT<TR
ihr abo	TEeFAI.
ihr anteil	XCIEXJ?
ihr arbeitsprei	U9[EAJU
ihr beitrag	a:^>:GB
ihr konto	:=9fBY:
ihr vertrag	N@CDWGa
ihre	GFR]D?Y
ihre bestellung	<><^IE_
ihre kündigung	0B_8ZDO
ihre mitgliedschaft	M@mI@I.
ihre rente	3FKn:FF
ihre zahlung	ZG@>YFC
ihrem	>EPXaL9
ihrem konto	FDHKi90
ihren	JGEL:]]
ihren vertrag	U[ZE:H1
ihrer	(TOWa[@
ii	WK?R3C^
ii ⏎	TNAV=JR
iii	bCCDOHF
ik	cGN5E5U
iker	HVFD^H=
il	QLMGJ<a
il .	HHU[M<G
il aprile	<[N>L@U
il bollettino	j2J@DES
il bonifico	aUCL@LK
il certificato	_L<ITJC
il cliente	FDdMDNH
il comune	YO=HVJA
il credito	bELJEMG
il dicembre	^75MaLG
il e	LQaIML@
il est	D,XU?H]
il gennaio	PHS[<PG
il giorno	<ILY;AX
il giugno	=M]VVH<
il maggio	S@_IGIF
il martedì	c>AKOLG
il marzo	(TGKU9^
il me	eARK=KI
il modulo	L<:V@Ab
il ne	Gf=B5VF
il noleggio	LLXHWJ=
il novembre	JZ@E]L:
il numero	VaO?9H>
il posto	YPSGAH?
il premio	QXP=9IU
il prezzo	K:[ISXD
il prossimo	YT?HVKD
il reste	fU?K6B>
il rinnovo	@Fa>4SV
il se	KT@GYL[
il sera	7<UR8_Y
il servizio	Y;QFWHC
il suo	KZP@OV7
il tecnico	@?IGHR^
il tuo	CXW?Q@8
il vous	MXRAXJ7
il ⏎	SE?Eb.L
ils	UAE[<AT
ilse	UOUCVJ8
im auftrag	D[<F]L4
im dezember	UYLCDL>
im haus	QP?DOKY
im jahr	LUIY?CI
im januar	;aBU?Y.
im juni	I5PDTZR
im monat	2dMJ/4Z
im vereinsheim	^=:SS<<
immer	NHOQV8L
immigration	Q:F<+>m
immobilière	[TUK>ME
immunisation	E;KJHFe
imogen	>OGcABK
impayé	oENC0HE
impayée	Y>@A5^?
impayée .	VA<A8^B
import	_aL<<E<
important	_PI=4XH
important information	c;ROJOD
importe	i'4MK7F
importe :	f=EX6G<
importe ⏎	b;6:Q@9
importo	R?IVNQM
importo ¤	JKP6PXX
impos	dMOI@ME
imposte	XF?VKDH
impuesto	U?JAQJV
impôt	_FFI->[
imran	VEL><S]
in !	G:Naa@.
in .	Z9a7WQF
in :	cOC;N5I
in ?	S;DSAe6
in a	aG9:M^A
in advance	bYc6A@&
in all	bZI:?>I
in an	a?]7>_,
in and	^F]-Z=F
in any	LRT<Ka@
in april	=c^HGK6
in arrear	i7H5WFB
in at	VNJJ3DV
in automatico	?CZL_KI
in before	Y<JBYNN
in by	k7TALT6
in cash	CPFRbS.
in caso	[VQCEE?
in credit	Q4D]TD<
in data	M8TCVLY
in de	7Ao-LPP
in december	fE<AJI=
in den	g;J<EG6
in der	NK^MA:Q
in die	MaJ<>HJ
in difetto	eDEHBIG
in drei	PK6_8CR
in due	UAVW@MG
in een	7Q[T>GT
in england	?GMKLNc
in february	5CaWWKK
in for	DUVB2MU
in force	8ZP8T=T
in four	[CI@[G9
in full	0P@KmEK
in good	aVJ;Q>I
in het	4IU?5Be
in höhe	N=@^AZ5
in ihrer	SX[GDI;
in it	YZa<F=2
in january	gKB21NP
in je	T9YZ=K@
in march	LNk>LC-
in may	SJ;FGHa
in mora	jK?JANM
in my	_G[978T
in november	aPFL>CP
in october	a7=KPGV
in oggetto	<NIU>L_
in on	7-?@oRQ
in one	uBA;G<;
in op	MN=LAMc
in open	<AL>aDQ
in or	]8WEBVU
in our	EL@a5SX
in payment	lNO>;CE
in place	8[PCBYT
in re	OCK[<EI
in scadenza	FCcMHMK
in so	RLcFAI>
in solidarity	?5G5aAa
in store	88U<TaS
in the	GG9NQFe
in this	W]WK=?C
in three	g6AMNJ;
in time	V>=PY]B
in touch	A=Kb^H4
in tre	Y;LRPF<
in twee	Y?7[FD>
in two	VWJMLL6
in uw	GCT?5]X
in vigore	C:_H[KD
in which	SJbAIIA
in with	:VaXAU/
in writ	H6pAECR
in your	"UC{"ZJ
in ¤	J8OI0Tb
in één	]UEFRK@
in ⏎	]FWQ18W
inc	G7aEMaI
incasso	S6D<aEQ
incasso ⏎	LHCDaJF
incl	b1TOOQL
incl .	P:UQTTN
includ	F[UYKU,
includ .	M]MWMX0
includ february	AMaMAE;
includ ⏎	?]OKGW?
incluido	S7cL@LF
income	N-JMJF_
income tax	B7HJVFa
income ¤	CGKaXJ@
income ⏎	ADMAGJh
increase	0L^bHAL
ind	aVNNEN@
independent	_^DHNE:
indeterminato	SJ?L[ML
index	HSL@VGU
indicada	C@TYMNV
indicando	lDS?;L@
individual	=EN?@Jg
ines	W<C<R9a
infirmary	P<LKEJe
infirmary ⏎	Q=NKELb
info	aVD>LR5
inform that	Y^PJIL7
inform you	?QMREXS
informamo	TV;=VFH
informamo de	UW6?SGL
informarle	@OaMGOH
information	BII2M?n
information .	D:KCCCi
information about	a;VNJOL
information ⏎	QF9>CEh
informon	JAcOLOK
infortuni	O7XLXM@
infringement	OAK<eE<
infringement ⏎	MAL?dE@
ingangsdatum	:cLH?GC
ingresar	aHHBONE
ingreso	QL7]>W7
ingreso en	WJIX7GC
ingrid	:RKXVUN
inicial	UBUWHI?
inicio	;[ZKDK>
initial	WXWH@BA
ink	FdRKIS8
inkl	L8]8VBY
inkl .	L8]8VBY
inkomstenbelast	ODE]9DA
inleveren	9a?153a
inmobiliaria	<UQCMLZ
inner	UXD=SB=
inner harbour	dWJF9JA
innerhalb	Y7H@SEZ
innerhalb eine	d@Q<OG=
innert	XLPWGB5
innert tagen	XLPWGB5
ins	J3SW8^N
inscription	QVM?UW8
inside	=aB5RZM
insieme	KN>XRDS
inspect	&a5NU;L
inspect and	6YCGdB6
inspection	C]>M37V
inspector	D^<A=?a
install	5h>>4_F
installation	85EPbYR
installer	W_TM7G:
installment	p3B%ZA&
installment agreement	VDL;[L?
installment of	p@L:8I7
installment ¤	dAE4RC>
instalment	h.H2e?)
instalment :	JLNE<Na
instalment are	hGM8MJ:
instalment is	h<W??LB
instalment may	aLMK?MJ
instalment of	ME;EaMB
instalment ¤	O=TaD@H
instalment ⏎	h?H>GCD
instead	2FBTNJh
instead of	4IKWERc
institute	Y;J]>GG
institution	;aKALYQ
instruct	l3?UP@2
instruction	"TYNb1J
instrument	N9]CLG]
insur	AnOA6R>
insur .	YJEJD[@
insur :	:]Q;9HY
insurance	Cu?G2OK
insurance :	H[ILWO?
insurance broker	JXBAQ[8
insurance is	HPYJKY@
insurance number	EGMMGNa
insurance paid	LKMUXN5
insurance plc	Gp0KHLB
insurance policy	:jED@L<
insurance ¤	LMI[8HU
insurance ⏎	HjKR>4@
insure	9GJMK^Y
insurer	DY>Fd<?
int	aRB<LHU
int .	]RB>MIQ
intend	<QZa@EG
intend to	>U[aCH9
intende	T3]EAKT
interes	c6QC?U>
interest	aFCa"CO
interest %	VTEUNJ<
interest .	ZXQDOQ.
interest at	WTUCRA5
interest free	bXGDAR6
interest from	S?I];CI
interest of	U6S_PF4
interest on	POGYB=S
interest paid	B;W9>Jf
interest rate	_Oa5GH>
interest runs	l?M<ED=
interest ¤	a:ES6EY
interest ⏎	ITV=?KW
interim	MFI_?E=
international	;O[8Z^K
internet	@cFVVL'
interruption	EMCGGEd
interview	ISFHS?Z
into	4[at2D6
into a	9YeD9P9
into your	,;F~"?0
introductory	@_CHDZ=
intérêt	_UG>KD>
inutilmente	dJBMGNM
inutilmente tale	aLENKON
inv	O=CJe5/
inv ⏎	PHL8_G>
invece	[RRF8G=
inventario	N9LaCJU
investment	>PG<DTa
inviare	>OMEEA[
inviata	KAbMCNI
invit	:;FX?Pe
invit to	B<KILYa
invitation	J4.:ShR
invitiamo	gKBLANL
invitiamo a	aLHMDNM
invoice	gAC8[K8
invoice .	8QJSIYV
invoice :	R=HAb=:
invoice date	kCJ7/_G
invoice due	6CL?nE7
invoice for	x<<3E-5
invoice number	BHND4Fg
invoice of	n3ESH;:
invoice ⏎	lSF39BL
inès	DFL_H7V
io	UI<FTIW
ipc	N>ZEXLF
iqbal	CRTVZG@
ireland	I[TP7V;
ireland ⏎	Rd@Q;C?
iron	VNO>TAH
iron shed	GXKEZE;
is	VW@LK>a
is .	W"YLA6h
is about	AdQYGD3
is added	fDLOKD4
is an	@YRLMOR
is at	dL=:9KH
is attach	?]HT_B5
is back	8TXA>XO
is being	"Q2aRTT
is betaald	_=W:JE<
is bill	]LYM>L?
is book	QUO547^
is by	aHHT??N
is cancell	V*K2h:P
is chang	6O8AlF8
is charg	L6gI[K9
is clear	hBJBLH=
is clos	/aL9a7M
is collect	aVOG>@:
is complete	1?@R^:^
is cover	SaT79EU
is dated	S]HXBB8
is due	SSDW5QP
is een	KLOI<H^
is enclos	XJV1JCX
is er	JFU@<I]
is extend	J:fNKL<
is february	aS<HR1C
is fine	g9RD<GO
is for	/BUJaB^
is free	==F=2]f
is geldig	:bQKEG:
is gett	ITD==Pa
is going	NJ=cV<2
is gone	<T@VXBQ
is good	,vJ;04F
is held	E:CDYZ]
is hereby	:ZEEGLZ
is het	P_=DPGN
is january	67HVQP_
is left	BkA?YC4
is lost	LjP<::6
is march	]7HBX;J
is more	@XTNKMV
is nearly	/nRN5H+
is need	/AKXd;Y
is niet	O_NI?K?
is no	>TCYR9R
is nog	_YFJCL?
is not	:ZSLTQN
is noth	'1U]REh
is now	SA@NX6T
is off	Tf:SA>H
is on	4%2N[ef
is only	Oq;5.H(
is op	ZL4EMH^
is open	V2PV=6_
is order	VFMQ;FO
is over	MoQ:CM"
is owed	3@JYNH_
is paid	WV7TD8K
is payable	B5SVNFa
is r	c?L8YD8
is ready	H0R2F:p
is receiv	q3W<>J6
is register	RbEL>FI
is renew	=.{KFF#
is requir	NUT7R?L
is right	3OCa:Ca
is set	?WA;LC]
is spent	VfG<DD7
is still	WE5K0Fd
is switch	GjBM:F?
is taken	E7UA/@l
is terminat	]UROJL@
is that	LRaJIV?
is the	CaVBQP@
is then	MKbLYJ9
is to	_>EO?7^
is unpaid	iBIE:HQ
is until	[UWEHK<
is up	K^]0JK?
is valid	@]_EQ=;
is van	SXUJFL<
is verlengd	VG5EUI^
is void	cHFFQH9
is wait	5<KYA]U
is withdrawn	JELBbE@
is your	2RTg[L+
is ¤	~88N61,
is ⏎	f<F<:GO
iscritto	XRWQ:E7
ish	UI><:JU
isle	;]F_NHJ
isn't	_KC]"QL
isn't paid	mCDB>H?
issu .	D<W;bEU
issu :	IUKD9H^
issu at	I:VLGMb
issu by	FVK^?JG
issu for	/_<DEf@
issu on	VaBV:DB
issu ⏎	WZI>PAJ
issue	LaO8MAP
issue :	=^UCIJR
issue date	bRGU,DE
issue of	5I[CUWQ
issue ⏎	?gRHHJ8
ist	TXHKQ9K
ist .	c@JN4FV
ist ab	V]MDOC8
ist am	S<S*W;a
ist bei	M<EUbI<
ist bis	YZON1?A
ist damit	9CBSfD<
ist dann	?^SLINB
ist der	YDaC>?P
ist die	gPP9@G<
ist ihr	VPM@WI?
ist nicht	=R85_Aa
it	bXHVA9J
it !	V=F>R<_
it .	MUDO?8a
it :	cPGA7II
it ?	NEdSCQ0
it a	K_TS>D@
it again	8aNJV=J
it all	T6Sa?AR
it and	^NbM-7J
it any	FHS@aGO
it arriv	hHM<?KG
it as	@HRV_I8
it at	^PWV5V,
it back	3a,VQ;X
it before	UY9BVQ(
it but	WQEC?[=
it by	Z:IS"%o
it came	/PJgR@=
it can	?^>O3_9
it can't	<[AaFHF
it come	eM9Q9:N
it cost	GXXG?CN
it does	9_9d>HI
it doesn't	S@4XZES
it ends	BMdJCE1
it finish	=KJG0Df
it from	QSMKYY:
it goes	HQP^O+G
it has	MYDLQ:P
it hasn't	Q[AR<EM
it if	YGCV<BU
it in	OESTV*P
it into	B[Je;K7
it is	YeU;8=E
it isn't	IZQn29"
it look	[8E>^B<
it may	NZ;BDK^
it must	_CKDVH?
it no	L8cQBIN
it now	=FBB6Gi
it off	UQV:a>7
it on	NF@dN'K
it online	MVFGA>W
it out	YHGRR7J
it over	B_FZU>.
it reach	gGEIGFD
it renew	;#CK4Gs
it right	NOHU]F7
it runs	Fa^J<H*
it should	JADk;A<
it so	lLF=:CC
it stay	@Q?[]D5
it stop	JjDM6K?
it the	RIZD:>V
it then	T?aGJFL
it through	hMJC>=C
it to	dXG]0'B
it two	D<hNaN8
it until	Ja5X2RA
it up	[DaU(<V
it was	PQFLV3L
it will	HGD;]TR
it with	TONa7=L
it within	UJRYFF@
it without	M^O?[C2
it won't	[P1IRBX
it yourself	^KQF;LT
it ⏎	PMPIWW8
it'll	7OGaaKC
it'll be	:O7kPK<
it's	MjML5FD
it's been	8TMV9^L
it's due	WWTT?G8
it's gone	;PUA?OZ
it's the	NaJEA<J
it's your	-P3]bQ:
it's ¤	[[LG1M*
item	E=@aO*_
its	4aRa@>O
its end	3nLC?B7
its mot	HbGJGH@
its way	;EUkV4(
itself	_=O*T/Y
itself .	T=T?T9Y
iv	Y?CC=E[
iva	KTV5KRN
iva %	H=6CSV_
iva ⏎	>_SI?HA
j'ai	]:NQO@?
ja	L>aJSAG
jaar	C8qVBJG
jaar .	>%pR]J8
jaar aan	V9bKGI=
jaar bij	JTTXEL@
jaar en	Me:X@M>
jaar lid	N@YI@[A
jaar tot	L9TKON[
jaar verlengd	U>bMQM9
jaarnota	]HAT8LI
jab	=S:;O=_
jahr	REaKJ9C
jahr .	>KaBOGN
jahr ⏎	V?HURI>
jahre	@EQTORV
jahre .	E@Z_DK?
jahren	JUPA;IX
jahren .	Q@IDBMa
jahresabo	8KhFXI<
jahresabrechnung	_DFU:C>
jahresbeitrag	a3;1c81
jahresbeitrag von	RBGB_?A
jahresgebühr	DB[?aIF
jahresrechnung	NJBIaNG
jan	[92Cd8S
jan .	[J=SP9F
jan :	S3^:Q9X
jan ?	q=ED:@6
jan am	JH?[<9a
jan at	[6SI4Ka
jan feb	^?J<E>X
jan is	PXG<[B9
jan jan	:>@aHK[
jan mar	lCHC7G=
jan or	YH^A>I?
jan so	P5E4h?J
jan to	A2AMOaV
jan ¤	M8@PaE"
jan ⏎	OO9LdBA
jannik	WTHAUG9
januar	T?@TBWU
januar .	aPGDXI5
januar :	I>XJ<YR
januar auf	K<9a=@U
januar bis	LLLE8a@
januar in	:NUYBFT
januar ist	8Q<AXHa
januar uhr	dQM@@C6
januar und	Kf7XBA5
januar ¤	UaNG?K9
januari .	:[^VT30
januari en	M_78O]G
januari om	>7SHEGb
januari op	7=XiEI:
januari tot	R<PQ<[;
januari tussen	F>PDSF[
januari van	UCV?XK=
januari ¤	6<M_PVU
january	N6HSQU[
january !	C=PGGZT
january .	OJKPaHD
january :	CJU<fGG
january ;	MDZCO7[
january ?	xC=J/38
january and	8T?JBeT
january at	NGK63Rc
january between	4S^T9AQ
january february	A=IH=Va
january for	9HWW7aI
january has	:ULQbI5
january if	;RJ:R7c
january in	c?D<3@c
january january	@>J@?@k
january no	>;REH[V
january on	9TUA]YJ
january or	a'^1IPE
january otherwise	ZRLG?Y?
january please	eFJA>EN
january pm	KNW<6MZ
january r	aFICVD8
january so	M,C/NhL
january that	HYVEUB>
january the	O"IDWMb
january then	YBLO;[<
january to	1P[I;a[
january we	aNGQCGF
january will	]<X<Y=7
january you	49c7W9a
january your	d8QO5DO
january ¤	a1DLOM>
january ⏎	TI=@HLd
january's	MQIZ;W;
janvier .	>UNP_%N
janvier au	K4L8-aZ
janvier est	=CUFbLE
janvier et	HWW=SCF
janvier la	GaJENGC
janvier nous	O=W;PEX
janvier pour	H9VX@PW
janvier sur	E;ZO^G;
janvier votre	^@QA:CB
janvier à	a2d9JR1
janvier ⏎	VEE-aKO
japan	_XNMGI<
jardin	aXGA6VA
je abonnement	M<aHUK>
je contract	R7DXaLD
je dat	Y]KB<C?
je gewoon	GSDD_K=
je hebt	?TXWTI=
je het	bSCDCAT
je hoeft	:L<PjH7
je krijgt	OQ5Z^J>
je kunt	YXK=RG=
je ne	d.YDR9@
je niet	U>LNKLZ
je nieuwe	F=JX_LD
je niks	@HYJXFC
je reken	:=S_ZH8
je vous	a5CUK?S
je ¤	]Y<@SHH
jean	YMR[M@>
jeden	]XMF?T2
jeder	aE2:5aI
jederzeit	P@[HUKD
jeevan	V:KUYNC
jens	NB:HfJA
jess	U<TDMHY
jetzt	aTM2N<J
jeudi	DWXT-YE
jeweil	Q?g>OG=
jeweil ein	L?bOLNI
jeweil um	V@aKLN>
jij	S8aD8FT
jim	aLSB<AU
jn	ACJZ@K^
jo	1YWJZBP
joan	L:ENa:P
job	[P0Z>6N
job :	KRDT:;]
johan	RZITXN:
join	%6;QInV
join fee	E;AF?i;
joinery	<VGFOA]
joint	G[EM4DZ
jona	NQQ;[:J
jonna	PZXX5B1
jonte	R>D@]CL
joseph	:3MZTGa
jour	b8S@IZG
jour aprè	S>TIXLD
jour avant	G7iF@V<
jour de	aATU8EA
jour ouvrabl	K;[KWLF
jour à	aJIMCNL
jour ⏎	aHXJBH;
journey	GDEXQ9Z
journée	M:H@AO_
jouw	<NcMCI<
joven	>m5CCB:
judgment	IQLJ^@K
juev	XJKOI9T
juev de	SOP:L:V
juillet	]NX@3<T
juillet .	[RV:=AO
juillet ⏎	EMVN>G[
juin	JPl>4;?
juin .	BCiEAFB
juin et	NScKBL4
jul	rDF?'@V
jul ¤	rIJ@5F;
jule	J5^>TDY
juli	B^@JRBV
julio	Q=D=PBa
jullie	6UP@:B^
july	TMMM8.b
july .	Z3]TE4Q
july to	a8K[I@A
july ¤	aAM=TH@
july ⏎	DM?>E7h
jun	L_B??1U
jun rs	a?IY>D6
jun ⏎	HTL@UJQ
june	AG_@?Kg
june .	OIV4JNW
june ;	R<DJOCa
june and	E7vO5LM
june to	>YIGQHW
june ¤	Q8ESNW?
june ⏎	9]@6>Ak
juni	YNQ7<TJ
juni .	B2iQ7Y8
juni ⏎	SXP>LT9
junio	IT_NEA:
junio de	CZaADB?
junior	h8SJDH@
juniper	ODG>FCd
juniper court	R@JC?Ma
junta	i5;8^A.
juridique	P<SG[LD
juror	4AK_CDg
jury	24Da5;q
jury service	96FU7Bm
jury summon	@BJJLFd
jusqu'au	8Jd/BYS
jusqu'au .	OBO<FK^
jusqu'au avril	O]O>;NF
jusqu'au décembre	LBU=5b9
jusqu'au er	B?NL^K;
jusqu'au février	>P]UCEL
jusqu'au janvier	YTT8GY)
jusqu'au juin	HPmJAB0
jusqu'au mars	K7a6><Q
jusqu'au ⏎	R8HD]UG
jusqu'à	SPIE9aL
just	6_NA]UE
just a	OgAKBE9
just after	F?UBaK>
just to	M[UCA?J
just ¤	;?HCGk?
jährlich	>=]C=AT
jährlich .	AGjMGN8
jänner	Z=a:V?9
jänner uhr	=OZIAHS
k	N[6PM<N
k .	NTCXC=P
k ⏎	LbD^5M>
k:after	WhN;DE@
k:after already	9cIJFIE
k:after amount	PaLU:I@
k:after bill	tD<G8LD
k:after by	E]E7N?W
k:after cancel	ZLLD?a:
k:after closed	D8:@P^a
k:after contract	S9gMFNE
k:after dated	QVU=.QN
k:after day	NcF>N@C
k:after ends	KbGH<VD
k:after from	=SUF:a6
k:after goeson	RRdDD@3
k:after if	RNQ95VS
k:after itself	;CfHYK@
k:after lateby	^:Y4;ZO
k:after leave	Dg8JWLE
k:after money	p>VGDA.
k:after month	G[Pa)<2
k:after must	E6aMVDY
k:after new	IaXY0Q<
k:after not	Lu;2G<>
k:after owed	c3^<ME-
k:after pay	TDFbH:3
k:after please	9SYFDHY
k:after price	A?<;RLe
k:after received	aCNJ?NQ
k:after renew	?;UG8Ea
k:after rent	5LNJIMa
k:after send	>O[>_H@
k:after starts	[TKGAY9
k:after tell	fa7@6DK
k:after we	Z^Z)JN6
k:after week	W?FUSHP
k:after year	Fa_G:R6
k:after you	9eaTG;9
k:already after	K6hJ<IC
k:already by	FHYA8[R
k:already cancel	a>YLANB
k:already dated	T>QKALa
k:already day	M?T4O?b
k:already debit	>O]MRNG
k:already ends	AJYL?Ma
k:already from	VJOUKS2
k:already money	bU9E8QJ
k:already month	A_]6-OC
k:already must	N>IKCKc
k:already new	SbBKAJD
k:already owed	QFFJY[>
k:already paid	eN7V<AJ
k:already pay	J9P=aYJ
k:already period	OH?JWOZ
k:already send	VVAS8DQ
k:already subscri	8ZOHQWC
k:already tell	K;URLTV
k:already we	JCHP]@S
k:already year	BEaR2]L
k:amount	i;;Od>B
k:amount after	m>KB8GG
k:amount before	[6US5AT
k:amount bill	NBI=NH^
k:amount by	}.@A8;=
k:amount closed	<A[E_LF
k:amount dated	M9TQKLa
k:amount day	K<Aa[C9
k:amount debit	>7G3gDW
k:amount dunning	NEW];J@
k:amount ends	M];NMDM
k:amount from	GM>Lg=4
k:amount if	aZN2L=2
k:amount instalment	F[BYSC9
k:amount insurance	7dFLT@L
k:amount lateby	l95RDF7
k:amount money	X=>8f@U
k:amount month	CYYA9FV
k:amount must	ZKK=[H<
k:amount new	EMS@bHA
k:amount not	_,,FaRB
k:amount notice	F[B<ZZ>
k:amount owed	e;CWK>3
k:amount paid	OQP?_A9
k:amount pay	lF8O1IS
k:amount period	F[TNWN>
k:amount permit	<^HAXGH
k:amount please	kP>7CI=
k:amount premium	CTC?XJY
k:amount price	XAFD?WU
k:amount received	;9D3t?3
k:amount refund	1DKhZJ6
k:amount rent	,;A4bFe
k:amount send	^8MLCIS
k:amount tell	K4IaWBH
k:amount we	[7IBZa+
k:amount within	a@LVBHO
k:amount you	G=-mdR"
k:apply	7SMKSN[
k:apply after	MgFD<F7
k:apply amount	UIL;aI>
k:apply before	5UCC>^[
k:apply by	^OM=/XI
k:apply cancel	67aBYX@
k:apply dated	9RJ>]JU
k:apply day	FXJYBS?
k:apply from	N;IDWZS
k:apply if	TYKFTE@
k:apply money	V8GZ@UO
k:apply must	@TQ]FKJ
k:apply new	;jYICC=
k:apply not	OBK;9Z^
k:apply notice	dCLCCLA
k:apply pay	P9COCBb
k:apply premium	P2FbB9Q
k:apply refund	@>FZVLR
k:apply renew	EaTFBB;
k:apply send	<7[?Z]O
k:apply subscri	UTHD?HT
k:apply tell	AaK[;;I
k:apply we	J:GJVPa
k:apply week	BTWa<BL
k:apply year	jZA:6@;
k:apply you	2HUJaFQ
k:before	TPV;;aN
k:before after	T77KFQi
k:before already	N7ca?G@
k:before amount	ZSKLR>6
k:before bill	aFDJMIE
k:before by	YA>03gS
k:before can	S<O<8aP
k:before cancel	=*X?S<W
k:before closed	HJ@=?ZT
k:before dated	DsKB2R%
k:before day	NhTM>8<
k:before debit	OaXH?J=
k:before discount	eJJCAQE
k:before dunning	U<SJWKL
k:before ends	HKxHG:>
k:before form	eDILFEF
k:before free	V5RB?VU
k:before goeson	EVPYRA9
k:before guarantee	RKYEZC?
k:before if	Ha^UPH,
k:before instalment	LR@Q^E=
k:before insurance	T2aW;ZR
k:before itself	MXK=<IY
k:before lateby	GaVCM=/
k:before money	N5aN-_P
k:before month	[aI4=T+
k:before must	Z[TDDB5
k:before not	HI@Gab;
k:before owed	4KTLfHG
k:before paid	YY::MEJ
k:before pay	<0DJLf^
k:before price	HFaG9TQ
k:before received	d9bD9JC
k:before renew	4GuEI@'
k:before rent	RLR@HKV
k:before send	PNM9:[M
k:before starts	aBQDAP;
k:before tell	EK[J>a<
k:before thanks	LZMDJ<S
k:before unless	HSaA6?F
k:before visit	^7MBVX6
k:before want	gLM?;E8
k:before we	h@NBHN<
k:before year	VOb9*JE
k:before you	S=a8XFG
k:bill	b;D;p=>
k:bill already	KLMRaK8
k:bill amount	[9Ba@6>
k:bill before	O?DFbF?
k:bill by	N.XN^BA
k:bill can	LGKC:If
k:bill cancel	:EEGlKB
k:bill closed	Z>?HSFD
k:bill dated	a4@A=Z^
k:bill day	Y5_PSD2
k:bill debit	nHXD*KN
k:bill deliver	RAQH[@C
k:bill ends	<>J0qNN
k:bill from	_TU/P7A
k:bill goeson	PIJG^H;
k:bill if	]FUCTD5
k:bill instalment	XDJB2Ua
k:bill insurance	aV=PEH9
k:bill money	^D;"j.>
k:bill month	JOU@^K<
k:bill must	ODaH@MU
k:bill new	jHCGCJM
k:bill owed	ED>'w="
k:bill paid	:;X=iE<
k:bill pay	LAP,k55
k:bill period	YC<QY=H
k:bill permit	CaWHAB9
k:bill please	cFFCLG<
k:bill premium	H?PDaHF
k:bill price	U@UG9Ia
k:bill subscri	[9RU:IT
k:bill tell	aI?[FJI
k:bill we	RO>N[?N
k:bill year	V9K;MOX
k:bill you	^BCL^E7
k:born	8T@S#En
k:born by	;bM=>CM
k:born can	8;HCS[_
k:born dated	GTCT?EU
k:born not	QEL@DBb
k:born permit	MIJB=G_
k:born we	>PI:<>g
k:born you	B=>W9Jj
k:by	MPTG>ZS
k:by after	YRd;?;B
k:by amount	TSD/RMO
k:by apply	?JV8/N_
k:by before	PJEW&XR
k:by bill	a?SATJ<
k:by can	YSGH9?W
k:by cancel	U<gDKF"
k:by closed	=UQ8L]P
k:by contract	W4q?WB%
k:by cut	K;OD;Wd
k:by dated	TUTK@TD
k:by debit	=4M4e>^
k:by deliver	:0@GWlB
k:by discount	a4K>?ZL
k:by ends	eLP5CGF
k:by form	YMAO,OW
k:by free	OWF44e>
k:by from	MTKY"aF
k:by goeson	HB[R8_?
k:by guarantee	>_M<a:H
k:by if	SG]J?>W
k:by instalment	o8K19W1
k:by insurance	_SR;S7?
k:by itself	PGK6[DT
k:by lateby	JQF[;YL
k:by leave	T@XC9RW
k:by money	k@37MLM
k:by month	i4TOKN=
k:by must	SRUR4@O
k:by new	HPWQ6A^
k:by not	_FNKIR@
k:by notice	@DdCJ9J
k:by offer	CTM@FaT
k:by owed	DSO.oO.
k:by paid	cCA'Y0I
k:by pay	[%7a6_F
k:by period	ZWOE;K?
k:by permit	<CX=gAF
k:by please	Q#<DWNc
k:by premium	HaP9GPC
k:by price	5QJNJXa
k:by received	64d]Ga/
k:by refund	[Y8>5TN
k:by renew	Ca_>U2+
k:by rent	_J^>:BK
k:by send	_7>;Y3V
k:by starts	f4SK3QM
k:by subscri	KGaS==N
k:by tell	HIUO;C^
k:by thanks	X3L0ZXA
k:by unless	n>Q,6T:
k:by valid	TIgKBCL
k:by visit	aJVA4Y<
k:by want	W[^7693
k:by within	HTN[?EE
k:by year	RHf4GDH
k:can	V[L<:J^
k:can after	<[95ROY
k:can already	a:TV8YB
k:can amount	MOHO7Ga
k:can apply	FT9X<YM
k:can before	UNI9Y5Q
k:can bill	@ERFKMa
k:can by	KYNGI:S
k:can cancel	92b>FDd
k:can closed	3LcBXa;
k:can contract	PMUI<JT
k:can cut	fDKK?MB
k:can day	;+JdB;e
k:can debit	gi@A3C/
k:can dunning	QASF?Ha
k:can ends	FOVF0Ga
k:can form	XK<>XX?
k:can free	XM>HPWK
k:can from	5LgV7@T
k:can goeson	U_8;R:N
k:can guarantee	ZICD>Ca
k:can if	[S^50:J
k:can itself	JAaL3@Y
k:can lateby	K>d>PFP
k:can leave	>:l7RMH
k:can money	Y:N]FOC
k:can must	EIM9<]U
k:can new	QhTD2?D
k:can not	[e7B)AY
k:can owed	AeD?^J4
k:can paid	aBMWDLB
k:can pay	r;6AHFE
k:can permit	Y_GNFN>
k:can please	ZSKPO:C
k:can premium	aGG78A]
k:can price	b>L?6aH
k:can received	:QC[G]E
k:can refund	?GXYDMR
k:can renew	&v37BAZ
k:can rent	<OdFDLI
k:can send	ITE.Y0W
k:can starts	ECK;=dN
k:can subscri	>SRLaII
k:can tell	;9XWH:e
k:can trial	BiFCEB?
k:can visit	3]^AV@D
k:can want	TFCJaM?
k:can we	d[%A=4a
k:can week	3fEE@9N
k:can within	W>O<TFY
k:can year	KH[UN>P
k:can you	aPD0GOV
k:cancel	D-v7i2L
k:cancel after	79JKVHd
k:cancel apply	:;gI^H7
k:cancel before	8Qj7<+W
k:cancel bill	->Q?sB5
k:cancel by	""~GQ#U
k:cancel can	XHZ637S
k:cancel confirm	C8<B^FP
k:cancel contract	W8e?YE0
k:cancel dated	G=UFaMT
k:cancel day	W:]FRV0
k:cancel ends	B,O8^^Q
k:cancel free	V88@36h
k:cancel from	ZRFQX>+
k:cancel goeson	E/hEXC0
k:cancel if	Zg8FLJ=
k:cancel insurance	c>>Z8I?
k:cancel lateby	>+sCDDB
k:cancel money	J?aF[AA
k:cancel month	?E<Cb@g
k:cancel must	>=oCOE)
k:cancel new	R]DFRJ7
k:cancel not	>ZB7AFi
k:cancel notice	OJV>;CR
k:cancel owed	;DQEkL<
k:cancel pay	CIIHcNE
k:cancel please	GC<X[IO
k:cancel premium	O<[VRJ9
k:cancel received	BC>HfM:
k:cancel renew	3GzC4G%
k:cancel rent	KaZBHK7
k:cancel send	H[MFYL7
k:cancel subscri	;7XFTIV
k:cancel tell	@CsEHE:
k:cancel we	Xd>=^50
k:cancel within	:MEJaIW
k:cancel year	UBV];H>
k:cancel you	n2P1iA0
k:closed	MIO06]a
k:closed after	K[KHTV7
k:closed amount	EO@7M<b
k:closed before	BOK@aFJ
k:closed by	K2a;4Oa
k:closed can	W;EDAEa
k:closed day	U?Y0P?U
k:closed from	MMO85ZQ
k:closed if	P>XLJMS
k:closed instalment	<]QGKZ;
k:closed money	h,COH8I
k:closed new	H]UYQ@;
k:closed not	j9VD<E<
k:closed pay	ATIFAe?
k:closed please	X?QMGZF
k:closed renew	HWJF@TR
k:closed rent	SBaLIK@
k:closed we	@JLI/[^
k:closed year	:[=@TXJ
k:closed you	O[Q5OCO
k:confirm	":2Is@j
k:confirm by	=WAA8=d
k:confirm dated	9QEN1Dg
k:confirm money	8>I.mSF
k:confirm tell	G@VKHM[
k:confirm we	ST?OSCF
k:confirm you	">>TvUA
k:contract	Bcb:G7R
k:contract bill	UAUC;M[
k:contract by	3ZR;R8N
k:contract can	J3UHAH[
k:contract cancel	mLDSLA0
k:contract closed	@UeNFLG
k:contract dated	8Xg79HD
k:contract day	VUVF>IF
k:contract dunning	@IlMKN7
k:contract ends	8Dk:bB?
k:contract form	TFICN?a
k:contract goeson	I:eEGEN
k:contract if	WB_B/DV
k:contract insurance	NaDLEJB
k:contract itself	CaJEMI>
k:contract lateby	8S[COGT
k:contract leave	G^@CZF8
k:contract money	AkWG)48
k:contract month	JEjKSH3
k:contract new	2dbI;J-
k:contract not	+bFBTA^
k:contract pay	aK4a@5+
k:contract period	Db]M<K8
k:contract please	He5EXG1
k:contract price	_SYE@<2
k:contract renew	P7eG'?U
k:contract rent	0s@=7GH
k:contract send	c:Da6F;
k:contract starts	.d(A5Es
k:contract subscri	=[@MGLZ
k:contract tell	-UjFJH?
k:contract we	NQ^J[C&
k:contract within	aS?LVMF
k:contract year	QQUJ@ER
k:contract you	E[T>a:=
k:cut	i465RUZ
k:cut by	O8WDaAI
k:cut can	fRIK@K@
k:cut day	fD?:OAI
k:cut ends	R@CDC_I
k:cut from	URJH7Da
k:cut money	bEKEUE5
k:cut not	i>6FMEQ
k:cut owed	bDDa<J?
k:cut we	a7@MIQX
k:cut you	V@6>>Xf
k:dated	KUDFZ@a
k:dated after	QfOB8E@
k:dated already	NPUJ@LX
k:dated amount	PDBM[?H
k:dated apply	?TEC9ZV
k:dated before	<KHDC>f
k:dated bill	G0OF[C[
k:dated born	6aDF8J^
k:dated by	aU:/Q8G
k:dated can	:J>3RSd
k:dated cancel	I<aEXKR
k:dated closed	^CLI?IP
k:dated day	DRRN<KY
k:dated ends	L~E67L.
k:dated form	^N]M9NJ
k:dated from	B9T[<VU
k:dated if	PVIa0HD
k:dated instalment	GI?NOZU
k:dated insurance	?RGNLI]
k:dated lateby	bL^4+FK
k:dated money	NNC*b6P
k:dated month	S5aDSG=
k:dated new	Xi/?I;5
k:dated not	RJAFb@E
k:dated notice	@/D6NEn
k:dated owed	~7@M?A2
k:dated paid	HGLKaJ>
k:dated pay	a5EUMBG
k:dated permit	H7WFJHj
k:dated please	VXIB=AP
k:dated premium	Na?P?=I
k:dated price	DaDG>GT
k:dated received	P:F;aHF
k:dated refund	<;GNJ@e
k:dated renew	9fYRBM/
k:dated rent	;N>>XIb
k:dated send	[:DNDCX
k:dated subscri	TJLP@E[
k:dated thanks	V<TAUKC
k:dated valid	GpKJBE3
k:dated visit	]L[U3B?
k:dated want	a]A@BFC
k:dated we	:7RQ:Cq
k:dated week	??IXV?Z
k:dated year	STB7NEW
k:dated you	ENJXbL>
k:day	SUNE<ST
k:day after	^TF>B9V
k:day already	e5TGDLA
k:day amount	iDFM7@D
k:day apply	U=LEaEB
k:day before	L@sJIF9
k:day bill	QXMGTI=
k:day by	RDL^@JI
k:day can	9FPSR?b
k:day cancel	TKPD[B9
k:day closed	V@MTNX<
k:day contract	QHaKDLG
k:day cut	[DKIRC?
k:day dated	PWJD;BS
k:day debit	JKIB36f
k:day dunning	aBGEAHZ
k:day ends	IP<<AaJ
k:day free	?BOIaRJ
k:day from	^NAS?_9
k:day goeson	5FNECUa
k:day guarantee	aM?E=WJ
k:day if	GJXD:Ka
k:day itself	K9UL^JG
k:day lateby	Ea-<A5d
k:day money	NOJW=]:
k:day month	MV:YL@N
k:day new	L>aUIGW
k:day not	JNSO*aN
k:day notice	Q4aVLKP
k:day owed	YF?A9CW
k:day pay	w,Q@A?>
k:day please	KUNX:FO
k:day premium	a<aF?A9
k:day price	YN@?VP7
k:day renew	FIgF<@4
k:day rent	P[SIBL@
k:day send	R?HQMRV
k:day subscri	SMKG>I[
k:day trial	1MLEYUT
k:day visit	@^MBTT<
k:day want	;aRJEJL
k:day week	HdA>VAF
k:day within	=OXKJMS
k:day year	KKbQGI6
k:day you	FeMNL=J
k:debit	NZK5eFG
k:debit after	[VT<QD4
k:debit amount	IID6RU]
k:debit apply	@WC@=YU
k:debit before	?P=QKd<
k:debit bill	aL<HPIB
k:debit by	DH6Y>aW
k:debit can	3QQMc;Q
k:debit cancel	eM?5C6N
k:debit cut	RTWH;^7
k:debit dated	m6=5=>c
k:debit day	7aUA:UN
k:debit deliver	R@L]6C[
k:debit ends	H^W3HKC
k:debit free	Y[?D=9O
k:debit from	LXH0jC?
k:debit goeson	ODJL?La
k:debit if	:OeOI5S
k:debit insurance	XKZIJL>
k:debit itself	b6T?TGB
k:debit lateby	IRUD]H1
k:debit leave	KbGTO7.
k:debit money	URa(X<9
k:debit month	VI[AO@=
k:debit must	8TR<8b8
k:debit new	RI^:WA2
k:debit not	O]A9[HC
k:debit notice	a=EHUEH
k:debit owed	B9ETa;V
k:debit paid	RT>P[D4
k:debit pay	J9I(cQR
k:debit please	j>L88?a
k:debit premium	:UOIT[D
k:debit price	RIRD@J[
k:debit refund	dMUI>NE
k:debit renew	6PJI9Gc
k:debit send	d%P3AIa
k:debit subscri	<[XGRAJ
k:debit tell	b'iO1HU
k:debit thanks	@6=WMGd
k:debit valid	Gu:C>&9
k:debit we	]9VRUK2
k:debit week	PaECAC=
k:debit year	XQY7P<C
k:debit you	6LUEo:G
k:deliver	D6@ZBmL
k:deliver amount	cII@D9V
k:deliver bill	O^L@K@O
k:deliver by	;S:]Xa7
k:deliver day	fY>K:LD
k:deliver from	@JRPF_>
k:deliver money	[AO2NY-
k:deliver not	ITRAQ]8
k:deliver owed	ICIa8YK
k:deliver pay	aBGR;S9
k:deliver please	<<F^4?[
k:deliver we	H<V_K[1
k:deliver you	A<8cKVX
k:discount	8A=>JrX
k:discount by	LOF@XW;
k:discount debit	CSFA]W@
k:discount money	??82XhA
k:discount not	]N9B<XU
k:discount pay	jDJ<7>?
k:discount week	8?XNW[;
k:discount you	0YIW9U_
k:dunning	i;HHY<E
k:dunning by	YSgE:H,
k:dunning can	hHF?7@J
k:dunning contract	B>FFVNa
k:dunning debit	XFD>XJK
k:dunning if	gB=JKMQ
k:dunning insurance	fN>HNH<
k:dunning money	a5XLT;+
k:dunning new	;ZGGTGP
k:dunning not	aOJ2P=O
k:dunning notice	J:B</a_
k:dunning owed	jICK@MF
k:dunning pay	RNMUQL>
k:dunning price	R?ECaH6
k:dunning tell	A<@PbC]
k:dunning we	QE6JcBL
k:ends	MvR9DQ5
k:ends after	HUjA-?(
k:ends already	ESB?NB_
k:ends amount	A>8HkHF
k:ends before	HKTPP;T
k:ends bill	F<aMZJE
k:ends by	4aXLK)R
k:ends can	KaG?AJG
k:ends contract	4Qn=6?>
k:ends dated	>l6<VP:
k:ends day	HhNVGB)
k:ends debit	_QW7P9/
k:ends deliver	OBIGWW?
k:ends free	;VUKD@X
k:ends from	YRU1QLD
k:ends goeson	RVS<N6O
k:ends if	ZCjGDS,
k:ends instalment	OV;>RIW
k:ends insurance	M^SFLS3
k:ends itself	3YX<3YL
k:ends lateby	AHaLTAL
k:ends leave	eM>=?H:
k:ends money	gCHY.GG
k:ends month	dVDKGA7
k:ends must	=QV?C?a
k:ends new	X%eJR<Z
k:ends not	DjDON:C
k:ends notice	K3jMCMM
k:ends owed	ZP;a:?U
k:ends paid	=6ERiCE
k:ends pay	R1<U_=C
k:ends permit	NZFI>GU
k:ends please	fg841;<
k:ends premium	JU_KBI@
k:ends price	0aSKZHC
k:ends received	.?J^aAB
k:ends renew	CaW9&7O
k:ends rent	OcB=:FT
k:ends send	Q5_CBI]
k:ends starts	93^YC[S
k:ends subscri	:XaKGM>
k:ends tell	HIi8TU'
k:ends thanks	eNE:A>8
k:ends unless	JHaMJMF
k:ends valid	<[GD>LS
k:ends visit	aQOBGO@
k:ends want	_a6IHJE
k:ends week	P@J:aUN
k:ends year	<]^IIS>
k:ends you	PJS%c;V
k:form	?H@G<[m
k:form before	/6GPQ_Y
k:form by	"/JQ%_|
k:form dated	>XEBVLU
k:form ends	DDGFEb?
k:form from	DR7S7P]
k:form if	SOQY<AK
k:form money	vO3"EK0
k:form month	9YOZKFM
k:form must	F:KFAFf
k:form new	6c?<RGa
k:form not	J7GNHVc
k:form owed	Y<FG=@Y
k:form pay	TGIAY>X
k:form please	N@QKFM_
k:form send	6C?7?=s
k:form tell	:_HJEML
k:form valid	E;UGLaK
k:form we	aWQD"@N
k:form year	a2MXH@O
k:free	1EC62{Y
k:free before	D_HHAY3
k:free by	:&41H^g
k:free cancel	8445C,s
k:free day	>FTJFQY
k:free debit	?AUa@2_
k:free ends	88aa7[L
k:free from	UXZ98EL
k:free if	G;G?EdQ
k:free money	^.THT^-
k:free month	=ZU<5PL
k:free not	*l1:4QW
k:free renew	<W@ICFa
k:free subscri	UOa><B6
k:free tell	?ICCFcC
k:free trial	:ScA=J:
k:free visit	OVBHB[=
k:free we	=<[E?dP
k:free you	La;9KNP
k:from	ET@EGUd
k:from after	TW??K?O
k:from already	UVO3Q@K
k:from amount	UIG7cDE
k:from apply	ZFF;@_C
k:from before	C4a7g;A
k:from bill	bIOENE4
k:from by	CZ>C*P_
k:from can	FD]W.TS
k:from closed	8LRI:=g
k:from contract	P1OE5Aj
k:from dated	R?PDDDa
k:from day	bOK6/VH
k:from debit	aID8'[Q
k:from deliver	a=TDZV:
k:from ends	4hMJ+QL
k:from free	O4CEgUK
k:from goeson	NTO@N=W
k:from if	ZG?QI5a
k:from instalment	=VZ@aA9
k:from insurance	@TTRNFQ
k:from lateby	NTHOF0[
k:from money	;5PEXw?
k:from month	NXEI0KX
k:from must	6YXC=C^
k:from new	9VLKLRW
k:from not	;d^W"@H
k:from owed	>>BZFDb
k:from paid	NYBU>DR
k:from pay	8JJRX1b
k:from period	XLZHIK:
k:from permit	TaOH=V:
k:from please	QAD<=?l
k:from premium	SDS>WDS
k:from price	D7UUHNV
k:from received	i=<XGG<
k:from renew	;XGJaAF
k:from rent	EYL<NCX
k:from subscri	<9gAPRW
k:from tell	X@I.HaP
k:from valid	GaN^36@
k:from visit	M;ED@?c
k:from want	TXY<U=B
k:from we	LI7SLO[
k:from week	@FMQK[[
k:from year	1=Y27Gq
k:from you	KQO@^AQ
k:goeson	5Xo2NNE
k:goeson after	OiADIE:
k:goeson amount	jEX:<IB
k:goeson before	K:lBa=,
k:goeson bill	]NDAUE6
k:goeson by	<ZUPKN=
k:goeson can	Za<KNI4
k:goeson cancel	Q6VJ[G8
k:goeson closed	>TIH?SW
k:goeson contract	FQaI?K7
k:goeson day	RS;KRYG
k:goeson debit	E9RC]WJ
k:goeson ends	TH_S8OK
k:goeson from	UZJ<7=R
k:goeson if	5LZANXR
k:goeson insurance	AbJFAE>
k:goeson itself	KOOJ@KZ
k:goeson leave	XN>J[G?
k:goeson money	CJc-RHS
k:goeson month	HYl9E@%
k:goeson new	4?lU6CQ
k:goeson not	RRA?ZU?
k:goeson premium	C=_LZM;
k:goeson send	;ZYDCRB
k:goeson tell	OVWBR?D
k:goeson want	6XYTBE-
k:goeson we	]OYF,?J
k:goeson within	Wa>OAKD
k:goeson year	PR_8R<9
k:goeson you	<IfFBUP
k:guarantee	4gG=j@A
k:guarantee by	4Bs-f8G
k:guarantee cut	aGAKOLI
k:guarantee ends	9VE?[@W
k:guarantee insurance	baLL=L9
k:guarantee money	9U?b0L]
k:guarantee month	[LOCR@G
k:guarantee not	>a[DZX.
k:guarantee permit	KgILDH7
k:guarantee year	RM;[,P]
k:guarantee you	Em82CTN
k:if after	JHOU=IZ
k:if already	aULB=CL
k:if amount	k4JWBI6
k:if apply	PPOIOY:
k:if before	bA2AFa@
k:if bill	hFUE5H;
k:if by	a/QZ<*U
k:if can	c]821;S
k:if cancel	[Z9HYH4
k:if closed	aADW;LH
k:if contract	>YaMIO<
k:if cut	J?TI]J@
k:if day	<WRSZIB
k:if debit	J;R0f@C
k:if deliver	>a>a>IP
k:if discount	>LRFXKW
k:if ends	PaC=R>S
k:if form	>[;CWF]
k:if from	AMSZVH:
k:if instalment	aIOMINI
k:if lateby	9RfMJ>F
k:if leave	QJ^??EP
k:if money	q>ZAA;'
k:if month	^>ZVFH1
k:if not	XEaM"VK
k:if owed	P7XQ[G9
k:if paid	p<CM*P4
k:if pay	r)CF:?S
k:if please	[DVI@GT
k:if premium	_TBC;KS
k:if received	_[J0EBN
k:if renew	H>e@MCR
k:if rent	F3^XYK@
k:if send	4h?NP[1
k:if tell	RVE/M;a
k:if visit	L6Xe4R5
k:if want	IfJJ=CH
k:if we	UE_=GLP
k:if week	T>_@MCI
k:if within	aCWK?KB
k:if year	MRaIVG,
k:instalment	mJLRLC*
k:instalment amount	U3BOQaB
k:instalment apply	GTcC@FC
k:instalment bill	VPJBZC<
k:instalment by	mGH>2BB
k:instalment can	]RGIVF2
k:instalment contract	Z:W9XJ<
k:instalment dated	FWW7HEQ
k:instalment debit	G_H?:DX
k:instalment ends	aCN@CXF
k:instalment from	1SaFSQO
k:instalment if	K7gIPLC
k:instalment insurance	MSG5SFY
k:instalment money	p7LP@G6
k:instalment month	NbD?8DV
k:instalment not	e@NQ2QJ
k:instalment notice	d>IX@G4
k:instalment owed	V4Q.cF(
k:instalment pay	f0JQH@?
k:instalment premium	[<IDWX?
k:instalment tell	;N>YdD7
k:instalment we	VTL4Ha@
k:instalment year	L[@>NMO
k:instalment you	a]UIH35
k:insurance	IbSKQ@A
k:insurance after	Ig@D8E5
k:insurance already	cFEK@NH
k:insurance amount	?^RWWD(
k:insurance before	7JZD9e5
k:insurance by	J.gHaAK
k:insurance can	N]TK7HL
k:insurance cancel	eJR>U>"
k:insurance contract	TJSGXL8
k:insurance dated	L_J6HEM
k:insurance debit	]T<DJUE
k:insurance ends	XD_GU:?
k:insurance from	@sC9.;K
k:insurance goeson	;RY?U;P
k:insurance if	pCR4B=3
k:insurance instalment	E4IVOI]
k:insurance itself	HX=FSLX
k:insurance lateby	Qd@KGGC
k:insurance leave	Xl/:NC-
k:insurance money	EWUaG1I
k:insurance month	X>aC9F:
k:insurance new	NZD=:GY
k:insurance not	EWI7gK@
k:insurance notice	D>T?[Fa
k:insurance owed	GPB=_LN
k:insurance paid	J2GO[FV
k:insurance pay	a,OOIZ4
k:insurance period	HqR49D0
k:insurance permit	@VMIDIV
k:insurance please	W@UFUMG
k:insurance premium	fMX6JB)
k:insurance price	aM?CTHO
k:insurance received	UTJPUI:
k:insurance renew	SCk-26O
k:insurance rent	>^NGGMO
k:insurance send	;@aH_ME
k:insurance starts	BmDMK@3
k:insurance subscri	?QHANCa
k:insurance tell	OVCWMW0
k:insurance visit	dMJIEL<
k:insurance we	MaIOBLE
k:insurance year	dBM>K=S
k:insurance you	OTKV;QP
k:itself	FRg3[DA
k:itself after	:<aBaK@
k:itself amount	ERVEZL;
k:itself before	>dTHBI:
k:itself by	JKP[8Z<
k:itself can	VMGI[J<
k:itself cancel	HRPG6MY
k:itself debit	]:;:[DQ
k:itself ends	;_LGFIT
k:itself if	>Tf[CE&
k:itself insurance	a<GFXJD
k:itself lateby	X8^8VE:
k:itself money	@E^O_B-
k:itself month	FMmJ=KB
k:itself new	9MfKCLA
k:itself not	eM8CLBR
k:itself owed	CAKHfIC
k:itself period	FBhMJO?
k:itself renew	;Sd8MAC
k:itself tell	@TTHTMR
k:itself we	MXH=LBW
k:itself year	M(gEEHW
k:itself you	BFCJVKe
k:lateby	YS^?EIH
k:lateby after	OKR7YBN
k:lateby amount	dD@>7DY
k:lateby before	UFZI;OO
k:lateby bill	X:FBMJ[
k:lateby by	]XTI>(H
k:lateby cancel	2Ou6+:"
k:lateby closed	YWMF8KR
k:lateby contract	V]AB;KA
k:lateby dated	jGJ022O
k:lateby day	:ITYRaA
k:lateby debit	]b0BWF>
k:lateby from	;OS>dMA
k:lateby goeson	N<NJ@Ea
k:lateby if	_OR=CEJ
k:lateby instalment	ZKI2]A6
k:lateby money	j1G<J8R
k:lateby month	JIMMaHH
k:lateby new	:[d;YDC
k:lateby not	_FU=>/Z
k:lateby owed	aCI?aG3
k:lateby paid	95E=f@a
k:lateby pay	i]+17MP
k:lateby period	@OEJZNZ
k:lateby please	P9FQ[DN
k:lateby premium	_]8DJI<
k:lateby received	]SMCKG@
k:lateby renew	PT_F;I;
k:lateby rent	<a9>aK;
k:lateby send	[CW?EMO
k:lateby tell	aGK=^@2
k:lateby thanks	Z8FHDHa
k:lateby trial	:^UG@CE
k:lateby unless	d<P9<V7
k:lateby visit	:gHG=FM
k:lateby we	RWY@C?N
k:lateby week	O@_@^7E
k:lateby within	TCSH@LV
k:lateby year	XdG7<@Q
k:lateby you	PSU^>DC
k:leave	E]f<VF:
k:leave after	1aODZ?,
k:leave amount	MRHZOM<
k:leave before	aRGF>B?
k:leave by	YSS0;MR
k:leave can	UFYB:XE
k:leave cancel	S7^K=X<
k:leave closed	La:C>;U
k:leave day	YW@@[C5
k:leave debit	<BHJ_GW
k:leave ends	ZXDD5TO
k:leave from	>C:4_YX
k:leave if	R0a>^?G
k:leave insurance	XOFHXL@
k:leave itself	Z^/C8V?
k:leave money	iN64BKB
k:leave must	>U^LYN@
k:leave new	?v7F:D1
k:leave not	GeQ8V:4
k:leave owed	aRGDVM<
k:leave pay	h?G<=?O
k:leave permit	COQJ?Ia
k:leave renew	=GgKAC>
k:leave rent	aQ@ZCJ;
k:leave send	C?dHB]B
k:leave starts	=5Gd<DW
k:leave tell	R0s;1X'
k:leave we	<@ibF*I
k:leave year	]CV=:>W
k:leave you	VaR,SC5
k:money	m6C_VZ(
k:money after	YML4OV>
k:money amount	c4:JHCd
k:money apply	M^a>M<2
k:money before	Tb?H%X1
k:money bill	W2E9gO,
k:money by	{5/A<h"
k:money can	oO4RMI"
k:money cancel	?*i8Y9F
k:money closed	z(20BJB
k:money contract	Z=]JRFA
k:money cut	M5C]<b4
k:money dated	a56BY5E
k:money day	[&YKA/a
k:money debit	R*aMdO)
k:money deliver	U4KJDa+
k:money discount	EN@;]a9
k:money dunning	P6POdA0
k:money ends	iD<;QM"
k:money form	90J/UcZ
k:money free	N[?76aC
k:money from	b"KRNb:
k:money goeson	N5LMK^L
k:money guarantee	9PMDd;S
k:money if	a"mX3^0
k:money instalment	eMZ8(9Y
k:money insurance	F<PY[:P
k:money itself	O8?UaX4
k:money lateby	q1#F:JN
k:money month	=kZ>9KK
k:money must	~%F5'D"
k:money new	GS]OTI?
k:money not	{27C<EM
k:money notice	K=XCZHP
k:money offer	;F6Q@i4
k:money owed	~4<EK<"
k:money paid	8B;Rq>G
k:money pay	g,=eHN3
k:money period	a#IQSM,
k:money permit	H8^2Z^<
k:money please	vCB1P1/
k:money premium	P0HG]MS
k:money price	KMB(Rj6
k:money received	E%DLw"I
k:money refund	-IEuM7D
k:money renew	PWP>79T
k:money rent	Q8ShQ=2
k:money send	VU7a0a.
k:money starts	a'aDRR1
k:money subscri	sNL=0HB
k:money tell	Y)QUWK>
k:money thanks	7KR,l8R
k:money valid	;C=>Gn5
k:money visit	NQI3_S7
k:money want	tJO;).@
k:money we	r-9WXF&
k:money week	7NGaQVK
k:money within	V3TMKFR
k:money year	WdPI7K8
k:money you	X'M~P?)
k:month	EZbLECH
k:month after	_?bGO?6
k:month already	UMU=OAH
k:month amount	R1R]ABO
k:month before	9"oCaCP
k:month bill	a9L5^X0
k:month by	UId;MS(
k:month can	MHLc>H?
k:month cancel	P/gD=TG
k:month contract	KZ]:5PP
k:month dated	A^QXQL?
k:month day	NKUG>ZD
k:month debit	ACnQFO3
k:month ends	gSWJ74<
k:month free	XF>BMcH
k:month from	bOET?HF
k:month goeson	KFgBMC:
k:month guarantee	V^IKEL;
k:month if	ZJmCAG0
k:month instalment	BHaA:]S
k:month itself	KIcHCKH
k:month lateby	WW;RETC
k:month leave	@dVAG=2
k:month money	IRcWEC<
k:month new	AJdWKCE
k:month notice	MWE<PAX
k:month owed	I0S.e>^
k:month period	=ReLDMD
k:month please	Y^R?=@@
k:month premium	OZX1(OS
k:month price	LaD<?ZL
k:month renew	D9IHQId
k:month rent	;iZCCG;
k:month send	XXCT?H=
k:month starts	OWN6FPT
k:month subscri	3aCC[EZ
k:month unless	;FfGNFA
k:month valid	Ya8G@H?
k:month visit	aDPE?BW
k:month want	=ObHHK?
k:month we	V@SUGRK
k:month year	CJa@[R?
k:month you	HYUBE?T
k:must	aP[;ESF
k:must amount	p?ME2C?
k:must apply	GjDFHI;
k:must before	bZM5[1'
k:must by	a[L+<?L
k:must cancel	LOaL?LM
k:must day	HGdIPU=
k:must ends	A_G@<_1
k:must form	0MZX1>^
k:must from	L>XB>Be
k:must if	8YTUN>N
k:must insurance	0]K@UaO
k:must lateby	hKS67?N
k:must leave	c]R>=M8
k:must money	~+*")V=
k:must month	JDi;,?L
k:must new	9P[@PAR
k:must not	&EDOoIY
k:must paid	u?S;9F?
k:must pay	q&:Q>Y-
k:must please	P[>]D=@
k:must received	IB[V8[6
k:must refund	m=8O2Z/
k:must renew	?i3IFGN
k:must send	U=SOFEU
k:must tell	0>jWS1T
k:must unless	A=XUCJ^
k:must visit	TaAC<FH
k:must we	k8a:<?M
k:must within	Z:TLZM:
k:must year	^bU62:A
k:must you	B_TI?QI
k:new	BXV9DPb
k:new after	K,43-8o
k:new amount	G9>[UEP
k:new apply	@UJXIBT
k:new before	:UIQE_I
k:new bill	GLZK[>>
k:new by	=JI.VT_
k:new can	>aF4TNM
k:new contract	;q8KGLQ
k:new day	TB[J9A]
k:new debit	1VSAHJa
k:new deliver	QbOH<@:
k:new ends	MF69cIQ
k:new free	<WNF?RS
k:new from	?h;]TS2
k:new goeson	VHVM<SO
k:new guarantee	>XUJZIB
k:new if	RaM4O6L
k:new instalment	a.Gh>;+
k:new insurance	?SS>TGT
k:new lateby	[ZG//0Q
k:new leave	b8L=5Ha
k:new money	U9Y2D]T
k:new month	>^TIC7a
k:new not	VAT>Ua.
k:new owed	"cCM"1b
k:new pay	f2?d=N1
k:new period	YNT7GDS
k:new permit	>hX6D79
k:new please	T2UTUAS
k:new premium	M;gOQI=
k:new price	R?b>VJC
k:new renew	WRRATI9
k:new rent	NR@DPFY
k:new starts	G4Z9aVO
k:new subscri	?Ua:SUH
k:new tell	DaAIPMO
k:new thanks	aCQHXC8
k:new trial	DbE@;;H
k:new visit	BD^=L>d
k:new want	8WLHJ_D
k:new we	&HSDGOr
k:new year	LKs3=^4
k:new you	VKX7M?U
k:not after	QcF?=U8
k:not already	SOKXCX?
k:not amount	SCH@i3/
k:not apply	1OX[R;Y
k:not before	ENPO<4a
k:not bill	KI<WRC[
k:not born	?UI@D?]
k:not by	dS^?(BJ
k:not can	Z2CGA4q
k:not cancel	BIs<49M
k:not closed	Ba=<)eL
k:not contract	PaRLND'
k:not cut	[9PCZBO
k:not dated	LJ@@NCb
k:not day	SQa<?6U
k:not debit	ZMF?AMZ
k:not deliver	YF719bK
k:not discount	BS>FRaP
k:not dunning	G/K5a=b
k:not ends	OcB>#8^
k:not form	O1fT4Ad
k:not free	PCN76VY
k:not from	8FNRI?i
k:not goeson	IlJCKA?
k:not if	Gn4WNN@
k:not insurance	gaA>6<G
k:not itself	=~,@?Q5
k:not lateby	VSMGI5S
k:not leave	A_UPVH%
k:not money	R@KUE^8
k:not month	]=f=I>A
k:not must	"A1cpBW
k:not new	F^OQ?JO
k:not notice	ULS<FFX
k:not offer	:dKF?X?
k:not owed	i=>3aN:
k:not paid	~2/>#67
k:not pay	M95JyI8
k:not permit	DYN:D>a
k:not please	@YPOW7K
k:not premium	^G4SU@N
k:not price	VBR8E[R
k:not received	[<GUOGP
k:not refund	J^_3ZF4
k:not renew	>l<8aB@
k:not rent	7VZT;FX
k:not starts	cUJ5-AT
k:not subscri	0aa9O>;
k:not tell	U?bK(Ga
k:not thanks	G>WBMGZ
k:not unless	SGQQ;YL
k:not valid	8jBM3a7
k:not visit	<QG3G[[
k:not want	<)~KSA6
k:not we	gHWM2JK
k:not week	PUKDX9K
k:not within	QA>P;Ya
k:not year	]UD.WOC
k:not you	BWXQUL>
k:notice	S@g=K=W
k:notice amount	aMM9UMA
k:notice before	X1gH?FK
k:notice by	5DmDZ:<
k:notice can	M][=7AL
k:notice cancel	LW@>dK2
k:notice dated	Y<><LEb
k:notice day	C-mBNEH
k:notice ends	9E[FWAP
k:notice from	A>KF;Yf
k:notice if	aYTH:I0
k:notice instalment	SXWLIN>
k:notice insurance	aJHBAKS
k:notice lateby	O0WaCDX
k:notice money	gRQIC=3
k:notice month	HMa?:CQ
k:notice must	6RhIFK5
k:notice not	RETaJ=M
k:notice owed	O>T@aG5
k:notice pay	]6GK6Aa
k:notice period	GMX]>I6
k:notice rent	U/_@:Ka
k:notice send	?TMaDIO
k:notice tell	[4V4YUG
k:notice we	W([OALa
k:notice week	H=FMYN]
k:notice you	IX4>bWF
k:offer	)62A<~=
k:offer by	<?DU@e<
k:offer ends	5/G77da
k:offer from	@;JHEa_
k:offer money	E?CVPa?
k:offer month	CaL>VA>
k:offer not	9X@ADg;
k:offer valid	A4>@Jj=
k:offer we	N5?LSaX
k:offer you	MOR3HRW
k:owed	c98<c9d
k:owed after	aIQ9KCF
k:owed already	eCOBFI?
k:owed amount	nNC>CM4
k:owed before	VUBXFC=
k:owed bill	a;B>UG9
k:owed by	UW=<O@Q
k:owed can	jW9*99K
k:owed cancel	SG;CaJ:
k:owed closed	_:HF?BY
k:owed contract	dONK?M>
k:owed dated	c=FDaD/
k:owed day	a_B>-OM
k:owed debit	MU@:<T[
k:owed ends	O/TPbDG
k:owed free	M8DHNVa
k:owed from	Y7CCW5U
k:owed goeson	TGOJaK?
k:owed guarantee	<<YLgC;
k:owed if	a7:QS]8
k:owed instalment	j9V4QG7
k:owed insurance	X9BDWIU
k:owed lateby	DUJRaF9
k:owed leave	>bUQKI=
k:owed money	z8:NJ;5
k:owed month	AAY7]KT
k:owed must	SOHSWG9
k:owed new	a/U2hN9
k:owed not	iBH;D;V
k:owed notice	bHMENFA
k:owed paid	.=JEvDC
k:owed pay	g498WR"
k:owed permit	>ZSLWMJ
k:owed please	f<C-T<M
k:owed premium	9IH<aSX
k:owed price	FYS6F<a
k:owed received	U>EWQ@5
k:owed refund	B;BeE?E
k:owed renew	Da=8Z>J
k:owed rent	]5XP6IR
k:owed send	>6F0iAU
k:owed starts	d5E4Y7H
k:owed subscri	MAVDcI<
k:owed tell	S1NSR7Q
k:owed thanks	IIMCcJ0
k:owed we	aM9<aI8
k:owed week	U:]C3Ib
k:owed within	@KH3Xe<
k:owed year	IaT^EA=
k:owed you	I(AhZ1N
k:paid	J87W}/9
k:paid after	a8ATF?E
k:paid before	V15[HMG
k:paid by	ZB:Ja=:
k:paid dated	1aSN]G=
k:paid day	VWR<PG6
k:paid debit	/9H9wE:
k:paid ends	@8WdVD<
k:paid from	X;ETaC@
k:paid if	CKR4d@O
k:paid insurance	D;GGWNc
k:paid lateby	OQISN9N
k:paid leave	I:D_DEY
k:paid money	S3<IY?W
k:paid month	i7DTME=
k:paid new	N7ObPC9
k:paid not	RL?:j86
k:paid owed	W2>RNEK
k:paid pay	:6EAs;F
k:paid please	MRK/KB[
k:paid price	fHJIMJ:
k:paid subscri	9XePI<5
k:paid tell	]D@E:IZ
k:paid thanks	@AF2mEI
k:paid we	TJ:aLQ8
k:paid within	LEVQ9Ca
k:paid you	KJ<iU2=
k:pay	l/5jaO/
k:pay after	DI5_X9P
k:pay already	kER:-CM
k:pay amount	D38VjU:
k:pay apply	EPJW[C9
k:pay before	oA/BHa"
k:pay bill	U7DURBO
k:pay by	~;;GHS"
k:pay can	z0@X><*
k:pay cancel	;CdEZ;@
k:pay closed	jIGHFL<
k:pay contract	bNJHQH6
k:pay cut	bDBDTK@
k:pay dated	7+:uC=T
k:pay day	z*FL"OL
k:pay debit	UNU9V;H
k:pay dunning	nAD3JB6
k:pay ends	IUKbD.(
k:pay form	aDVLO>B
k:pay goeson	ZY>@LV=
k:pay if	MG9UaDP
k:pay instalment	wMFG<=)
k:pay insurance	5G=PRbY
k:pay itself	G>FCaA]
k:pay lateby	i@-D>TK
k:pay leave	QCNT^>7
k:pay money	r84KTBB
k:pay month	:;@cD^R
k:pay must	n9JPN<>
k:pay new	UGAWZ:@
k:pay not	Z77ASXP
k:pay notice	MBYX5MU
k:pay owed	a@BMRS"
k:pay paid	9<Lf3FZ
k:pay period	4IMnIJ.
k:pay permit	<:MEaIV
k:pay please	u0CK<=A
k:pay premium	FC9OKk-
k:pay price	CaI>3PW
k:pay received	>DF6m<A
k:pay refund	[HIU5JE
k:pay renew	W5FMWZ?
k:pay rent	d@K@LHK
k:pay send	Z:?T_F8
k:pay starts	O4EQ]:R
k:pay subscri	d<IMM@5
k:pay tell	U/EPHOW
k:pay thanks	FAI:aIN
k:pay unless	eFEDOC@
k:pay visit	<HKPbDG
k:pay we	m5@KIIK
k:pay week	KCG_@RC
k:pay within	t7PI5BI
k:pay year	QGZ?HNX
k:pay you	S;%s=MQ
k:period	ORZUD:K
k:period after	@IeKWN?
k:period already	U?<aHF6
k:period amount	hD=OL=7
k:period bill	CFH?aJS
k:period by	NPMTJ;J
k:period closed	PJDIENa
k:period dated	V>SY5JX
k:period day	cWFBAIB
k:period ends	Q=lK;C8
k:period from	^bN33A>
k:period if	V5XA8Ia
k:period insurance	LrIF*H1
k:period lateby	Z;HFBHS
k:period leave	U:dGKMB
k:period money	S=6TQ.X
k:period month	AHiTII-
k:period owed	n@G=CG=
k:period pay	ZaEX>D)
k:period premium	DNS6]AU
k:period price	PQOQXM9
k:period renew	CUMIC[;
k:period rent	Z8WW@F;
k:period tell	f=MKJKC
k:period we	O6QVJ^?
k:period year	C<W_NLF
k:period you	IL_?TOK
k:permit	.~I8E9J
k:permit after	FkHFEG9
k:permit apply	EEJECEd
k:permit before	7NNDWJ[
k:permit born	]]OLFM>
k:permit by	]gIV%-2
k:permit can	Hp@KHG1
k:permit cancel	p76a0A5
k:permit dated	DPN@I?^
k:permit day	8aPD=AQ
k:permit debit	K[YCSD4
k:permit ends	MnP?>E.
k:permit form	7LFT<@a
k:permit from	KV=3.9Y
k:permit if	9TTCL^@
k:permit insurance	5S>8/<b
k:permit lateby	Cc[CW@+
k:permit money	@AKX]2V
k:permit must	RG^AFW0
k:permit new	MIAF@Ja
k:permit not	:kH;EGN
k:permit notice	MfSIFL3
k:permit owed	3l>FRBC
k:permit paid	5TCB[HZ
k:permit pay	Y:C=LVW
k:permit period	:R>8I@c
k:permit please	^aEJCF:
k:permit premium	a7B0b:.
k:permit renew	a2DBSSV
k:permit starts	E[ILZI4
k:permit subscri	9WJa4IP
k:permit tell	9LZF>aY
k:permit trial	JaBE?:O
k:permit valid	<h@AX2<
k:permit visit	GGKLDKa
k:permit we	6P^[FX=
k:permit week	_PGHLK=
k:permit year	LL]1X<M
k:permit you	YXN=G:M
k:please	eM><G>b
k:please after	QE?>c@9
k:please amount	W<JE^K;
k:please apply	:sEG?D*
k:please before	iSO213H
k:please by	]=N@"+p
k:please confirm	=WMXCGV
k:please debit	IVLJ?FT
k:please form	5THZ2<d
k:please from	A;aHHH[
k:please goeson	[@UKBFX
k:please if	K;^V<KZ
k:please insurance	Z_DB:KI
k:please lateby	VYID7HU
k:please leave	a:<8QBd
k:please money	bCAQCDL
k:please new	OhBQ:H2
k:please not	=BMUq3E
k:please owed	@JNHeL@
k:please pay	~H:"CA+
k:please send	PANM7Ja
k:please tell	1MF:XNh
k:please visit	a]C>=D7
k:please we	SaKUK7?
k:please week	]UV>=@6
k:please within	aVTT3A1
k:please year	<PM[_B<
k:please you	RDE=E[Y
k:premium	m7BCZT8
k:premium after	Q>GEZY>
k:premium already	:UEB:ZY
k:premium apply	EXUNFY>
k:premium before	Q@NR@a;
k:premium bill	g;G;PE=
k:premium by	AZORG_5
k:premium can	Z@FIIMX
k:premium day	Q>RA9E^
k:premium debit	a;Y?YR8
k:premium ends	cEC=K>>
k:premium from	C>gG#Bb
k:premium if	T@O1UUP
k:premium insurance	^<BA^D2
k:premium lateby	bW6=TA-
k:premium money	m8LELK9
k:premium month	IZIJRW?
k:premium must	c9@8VW4
k:premium new	JW_V:H7
k:premium not	d@2)_RK
k:premium notice	d>IKAKD
k:premium owed	R1MUc<"
k:premium paid	JMAQa;3
k:premium pay	a.ODXQ?
k:premium period	aRD2a<(
k:premium received	a9CBJF[
k:premium refund	L;DVa=3
k:premium subscri	PDELeJ5
k:premium tell	UKVCPZ5
k:premium we	F.SUYOO
k:premium year	M8cVJBL
k:premium you	N4VVQIR
k:price	HOQ04kX
k:price after	OaAE>[5
k:price amount	nD@@6AP
k:price by	JCW7(m8
k:price can	aNGKAX@
k:price cancel	]FCJ@KY
k:price contract	F7aJRFL
k:price from	I]QX4DE
k:price guarantee	>UqL9B4
k:price if	bP@=;PR
k:price money	RHW792k
k:price month	F[RFOB@
k:price new	HbOK?S9
k:price not	<OEKOXW
k:price offer	C=IHSaA
k:price owed	dDADPJ=
k:price paid	WCLZ=FN
k:price please	NQGEaL<
k:price tell	ab;CHKC
k:price we	FHXOCcE
k:price you	HL[1IDa
k:received	=6>Q~@H
k:received after	YEG7KXP
k:received amount	>]BEdG8
k:received before	K1UKaSM
k:received bill	KCVGaNA
k:received cancel	aB=VAIM
k:received contract	[BCL<N^
k:received day	VY2>6SZ
k:received debit	1?^:e>a
k:received form	O:C<NBh
k:received from	=I=BgJJ
k:received if	Ci;;TD<
k:received lateby	?CX@S^H
k:received money	N*>aU@J
k:received month	[ZWB6L=
k:received must	^@OLAMS
k:received new	<XJEPWQ
k:received not	aXSMI2:
k:received owed	D@GXaG6
k:received paid	D@KDgF<
k:received pay	MFJNT?U
k:received please	W@GYWI9
k:received premium	UUB:[E8
k:received rent	L:SFHM^
k:received tell	K>]1bCQ
k:received thanks	g4PKQ7&
k:received we	ICf^P@5
k:received within	eRKADJ?
k:received year	8V@RYAT
k:received you	7*FE}IK
k:refund	"G>~OEC
k:refund amount	H7;jQ>?
k:refund bill	+cH:i7/
k:refund by	NECq91.
k:refund dated	OFLb=MD
k:refund debit	a9CQFa6
k:refund from	PaCQ<I?
k:refund itself	X9PaEB5
k:refund money	"V6nM>J
k:refund notice	8FLeDKV
k:refund owed	TBFU?MU
k:refund pay	LA<_N>D
k:refund premium	K?9V5Za
k:refund received	8QFUYa;
k:refund subscri	18OKM=g
k:refund we	X<X[K<6
k:refund within	B]VD>MR
k:refund year	INHdCE7
k:refund you	%DK}B/H
k:renew	8Z|2A6R
k:renew after	EjJLFK9
k:renew amount	S@_9P@9
k:renew apply	CZ=JBMX
k:renew before	7o>I<T2
k:renew bill	c8U@,Ja
k:renew by	NGd5IHJ
k:renew can	1oEBP<A
k:renew cancel	fKO@;>B
k:renew contract	ZZa@9C'
k:renew dated	4_KAKIY
k:renew day	9WZGFHP
k:renew ends	<VXEKDJ
k:renew form	AM8A]?U
k:renew free	EjKLDN4
k:renew from	2aX@W<<
k:renew goeson	OGcOKO<
k:renew guarantee	K[]K?J;
k:renew if	OgE=3=Q
k:renew insurance	UMTA0FS
k:renew itself	;:uBEDK
k:renew lateby	C=hMBL9
k:renew leave	<OPJZE=
k:renew money	LSi)>,B
k:renew month	H/aA.>^
k:renew must	@OSJFLV
k:renew new	E>^:VBW
k:renew not	;~B9"6D
k:renew notice	TZ8CF[C
k:renew owed	aREY8L@
k:renew pay	gP>V(;2
k:renew period	TJ]JLM?
k:renew permit	Wd:KEM<
k:renew please	YYQB7;A
k:renew premium	VCY9]?)
k:renew price	*8jR19_
k:renew rent	<LULALZ
k:renew starts	Q]UIFM<
k:renew subscri	M>OE]DN
k:renew unless	33X=D?_
k:renew visit	aET=6@T
k:renew we	@>d1Y7P
k:renew year	@&oK@Ca
k:renew you	,aj1T5K
k:rent	_dN@C4E
k:rent after	G8TQ[JP
k:rent amount	BYP=CK]
k:rent apply	fNKDBI?
k:rent bill	dATJDMA
k:rent by	1][X8C>
k:rent can	1pFEAF3
k:rent cancel	YfB?;J7
k:rent contract	?aQH7@V
k:rent dated	?fNDRLE
k:rent day	[8bFCAM
k:rent dunning	a?=6LGU
k:rent ends	8aZI_@+
k:rent form	KDQ;T?[
k:rent from	?aY>6JO
k:rent goeson	PSYB9CP
k:rent if	A"vTTJ=
k:rent insurance	@HgNIO>
k:rent money	]RBGO8B
k:rent month	=YaI<CO
k:rent new	N=/M0>j
k:rent notice	Wd>>=D<
k:rent owed	~>G-"DC
k:rent paid	E:RWTLX
k:rent pay	^]Q8O;2
k:rent please	ZL[3MDJ
k:rent premium	bGRF?L?
k:rent received	RT^FOM<
k:rent renew	-3|C8DC
k:rent send	NQZLKN@
k:rent starts	:jK4X;9
k:rent tell	;T_FTKF
k:rent we	:JPDa;Y
k:rent week	@NICaIT
k:rent year	PRb7WA3
k:rent you	JYTLP?F
k:send	KABcEMY
k:send after	aQG@BBR
k:send amount	a=YU<J2
k:send before	@b51ZTI
k:send bill	AN]RVK@
k:send by	OY>95Ch
k:send dated	WVQY?M<
k:send day	c8Ma3FA
k:send debit	6BV];XR
k:send dunning	]>KUAGL
k:send form	M^OL*GQ
k:send if	=7BJS?i
k:send lateby	B7Hj:@?
k:send money	d5HVMZ"
k:send month	P=^97Fd
k:send new	LObS:M<
k:send not	OaBT<4Z
k:send owed	.EE0gAX
k:send pay	l5HJG>>
k:send permit	?T[FBVI
k:send please	L7VUXIN
k:send premium	]>BRCWA
k:send received	RaE]7@8
k:send tell	SJ]FPG>
k:send want	KYFG[L>
k:send year	G>CPS<a
k:send you	85ImERY
k:starts	AX7CFPh
k:starts after	[FJG@GX
k:starts amount	:BJDREe
k:starts by	K9@*J,q
k:starts can	S3DF@Ak
k:starts contract	>ZTNKMC
k:starts dated	9ZK@aH@
k:starts day	X;[S;BJ
k:starts ends	.uC>G?3
k:starts from	VQBE?QY
k:starts if	LM8?HEi
k:starts insurance	KcDJNI9
k:starts lateby	]:V>R;U
k:starts money	MaJ<,WW
k:starts month	J^R=@FP
k:starts new	6:^I;Z^
k:starts not	UA_JT4I
k:starts owed	R?LDOIZ
k:starts pay	6PG]RBX
k:starts period	cCPP?L6
k:starts please	=:KFBDk
k:starts renew	JI6NJMj
k:starts rent	:^R@VGP
k:starts we	[>HS68Y
k:starts week	CLCST?[
k:starts year	ASPE]X<
k:starts you	BDXcNe,
k:subscri	OMeGK8K
k:subscri amount	bH>1F<T
k:subscri apply	=9E;jCJ
k:subscri before	Na8B6=d
k:subscri bill	E9a@LAU
k:subscri born	>8IdD]C
k:subscri by	N0eGQ4a
k:subscri can	?DcE;@W
k:subscri cancel	bIB8bL'
k:subscri closed	GaTC4BE
k:subscri dated	@aFFHDZ
k:subscri day	EJUFV?P
k:subscri debit	Ho@G?C0
k:subscri deliver	=?UXDJW
k:subscri discount	YLMDBZ?
k:subscri ends	CKYFZ9F
k:subscri form	;YXTBJ=
k:subscri from	/RZ4I@d
k:subscri goeson	CHkQ1BJ
k:subscri if	QI]>MA=
k:subscri insurance	@n.UOB2
k:subscri lateby	>SY?aC/
k:subscri leave	DaEBKEL
k:subscri money	oKaJ57.
k:subscri month	bR[E<M"
k:subscri new	OTI9XDQ
k:subscri not	EnP.L7D
k:subscri notice	dHVM<LI
k:subscri owed	ROO[SC3
k:subscri paid	aP<2GDU
k:subscri pay	PdG5V6=
k:subscri period	=EQ]UFN
k:subscri permit	N9HDXJ]
k:subscri please	W_QH=I;
k:subscri premium	K9X?bDC
k:subscri price	BQDAFOc
k:subscri received	>CT[UMB
k:subscri renew	T"m1B9R
k:subscri starts	;YVMHIE
k:subscri tell	bJV;RH8
k:subscri valid	NbCGUI7
k:subscri visit	8_aZ<<@
k:subscri we	[IU7XWC
k:subscri year	MPgT:F:
k:subscri you	4PU^P1U
k:tell	6McLIL]
k:tell already	E9SYMI[
k:tell amount	]5=8OaN
k:tell apply	DPaKQY6
k:tell bill	bMA?PG?
k:tell by	"-bTBVp
k:tell can	T@BKe;C
k:tell cancel	O7pGLN9
k:tell closed	<JIFV[a
k:tell confirm	@<IBMDe
k:tell contract	<ZaaQI/
k:tell dated	OBXM@CZ
k:tell day	YAfHH@)
k:tell debit	UPaAL=?
k:tell discount	]?=FYP<
k:tell dunning	FCaU>[F
k:tell ends	kSK7<;H
k:tell form	R7aDYH9
k:tell from	BSj8ALJ
k:tell goeson	@6ZT9aQ
k:tell if	FRUb5AJ
k:tell instalment	cHCKILC
k:tell insurance	VUTCJL?
k:tell lateby	9BYGi@F
k:tell leave	6TMGOZR
k:tell money	XEC[SK1
k:tell month	FIfA@EO
k:tell must	4AkSL=L
k:tell not	=Q^SHQG
k:tell notice	07tINIM
k:tell owed	a3a7CBH
k:tell pay	_R;(ETZ
k:tell permit	E5HGTFm
k:tell please	C3ULSS^
k:tell premium	k>HGAI5
k:tell price	?V]=SR8
k:tell received	6WMBbU;
k:tell renew	UO^DJC5
k:tell send	aaK4T=0
k:tell subscri	51eYWFD
k:tell thanks	SaOX6>6
k:tell trial	DXHJK^:
k:tell unless	GiGKFJ9
k:tell we	:Km=QCQ
k:tell week	OLa?;AM
k:tell within	V;^WLE?
k:tell you	QK=RIDb
k:thanks	@98<y6T
k:thanks before	5G@;S?g
k:thanks by	FHDHdIF
k:thanks from	:DFAkBJ
k:thanks money	X8=/a1C
k:thanks not	H@FCaHN
k:thanks pay	6MNCkIL
k:thanks tell	=TZRJJD
k:thanks we	@[J-e4=
k:thanks year	@QGX9GZ
k:thanks you	M99=h=X
k:trial	8fm-"IP
k:trial after	UV7F=@a
k:trial before	GbJMKFA
k:trial by	?dJHEO8
k:trial ends	?SYG@AQ
k:trial free	D.p><F6
k:trial money	Fd>95W,
k:trial new	@iVHCD2
k:trial not	VLTA;TJ
k:trial owed	=W:>88X
k:trial permit	FaNNKJ?
k:trial premium	LTZEB@A
k:trial we	WAT>Y>M
k:trial you	MVV<;FQ
k:unless	U6l44KN
k:unless can	F_IS?FQ
k:unless cancel	W9FD2Ch
k:unless dunning	fJGIFKD
k:unless goeson	L9fENE4
k:unless if	OCeVKD1
k:unless month	G;eGHK=
k:unless must	?c<=MCQ
k:unless renew	G9qG>D0
k:unless tell	C2YGVGV
k:unless we	c]P>16?
k:unless year	WEaLGLA
k:unless you	;8e8+_M
k:valid	"p<//_W
k:valid after	>hBG<O3
k:valid already	@ORHH[G
k:valid by	9sL4<a"
k:valid from	Ca@@OFR
k:valid month	^H@U:DT
k:valid not	F[>D;VO
k:valid offer	A>DaD^F
k:valid please	EfOLFM6
k:valid year	;XOD>GZ
k:valid you	;g-VAU@
k:visit	KQ=BHS]
k:visit amount	F?JOYYK
k:visit before	YJFFBa?
k:visit by	WEJT2aC
k:visit can	@H@IDGh
k:visit cancel	?_>F7FV
k:visit dated	aDCY?EJ
k:visit ends	a0G?3Nd
k:visit if	_QO9GLB
k:visit lateby	aXQ>2?L
k:visit leave	Z:DI]BK
k:visit money	fFRKP:4
k:visit month	I<]LSYJ
k:visit must	<=P:ECk
k:visit new	KS?d0<O
k:visit not	UOD:FVS
k:visit notice	C<fNKME
k:visit owed	J5R@MBa
k:visit pay	n=LL6N9
k:visit please	<GMJDEe
k:visit premium	NA<S7i7
k:visit subscri	X]QGEF9
k:want	HSwJ<?;
k:want before	aNH?<8Z
k:want by	pLH.KM5
k:want can	M;BVHHb
k:want cancel	CScIML1
k:want ends	J6a=Ya-
k:want goeson	<sF@:U)
k:want if	a6;FEHf
k:want leave	**~RDD)
k:want money	hKCa*62
k:want month	Si?:;G=
k:want not	K<pO*7Q
k:want pay	YJIVL3-
k:want please	NPT=DDZ
k:want renew	S2uEQ="
k:want send	<=OIEcP
k:want tell	AZQ6QJS
k:want visit	aPQLAGC
k:want we	OZZOL72
k:want year	5a>QaZ1
k:want you	K^g?7A:
k:we after	fAYL5J?
k:we already	=;XFgBB
k:we amount	AaGKa4H
k:we apply	aA>=>@[
k:we before	aG^46QJ
k:we bill	V"N?hV/
k:we born	@;IIHFe
k:we by	g=a8;:S
k:we can	aIM9;YM
k:we cancel	jI5BNFD
k:we closed	VJ^=SGH
k:we confirm	%K?*uRH
k:we contract	TkR=@B)
k:we cut	R>ASV:U
k:we dated	L6MNYAV
k:we day	L%P6QFk
k:we debit	=&V,m&g
k:we discount	_]?G@OI
k:we dunning	PVGZBV/
k:we ends	X=Mb;FH
k:we form	>HJMJaX
k:we free	7;O<aaM
k:we from	H8a-VJi
k:we goeson	EIj<EPH
k:we if	MSS@ROJ
k:we instalment	:a@5MN]
k:we insurance	C^C2YWH
k:we itself	Q?ZKYM;
k:we lateby	NFN%UN]
k:we leave	bJ4"OVQ
k:we money	_CTaMI"
k:we month	Y2d,SJN
k:we must	d?g70RF
k:we new	b>:0:Ua
k:we not	ZiEF>H@
k:we notice	76i=T;]
k:we offer	TZA1ORJ
k:we owed	H;Fad5F
k:we paid	a8SKH9I
k:we pay	+'4~QOM
k:we permit	PiEFIE8
k:we please	fBK<DML
k:we premium	X;FPNIY
k:we price	HWZK@_"
k:we received	a8;D]6X
k:we refund	M6=bHUM
k:we renew	.+zFD8^
k:we rent	DSV]OQ8
k:we send	89Zx8IK
k:we starts	GQ9M5Mb
k:we subscri	C[=TFaE
k:we tell	;DbSGMV
k:we thanks	FaAaPQ,
k:we trial	M^TEEA8
k:we unless	R@d;8>X
k:we visit	TI>>QVS
k:we want	T:PSR]8
k:we week	OTT:RMD
k:we within	aULUID:
k:we year	@OXOL8Z
k:we you	JL:YYWE
k:week after	J2[QWBa
k:week already	:;jHEX@
k:week amount	9@MjAE?
k:week before	QIa4O2H
k:week by	]BUN0SC
k:week can	a^;EEFS
k:week ends	4_X@;LK
k:week from	aYLN>GA
k:week if	NGD7S@b
k:week instalment	PIM]?H@
k:week lateby	?_OF:T0
k:week money	HN3J^]0
k:week month	X:PIBM]
k:week must	7^LBT^8
k:week new	NK>@gN3
k:week notice	BFIENFa
k:week owed	;@@VS>X
k:week pay	54PbQ@Z
k:week rent	L?VDaGA
k:week starts	B5QGXTa
k:week subscri	J7_D9J]
k:week tell	C[PL7RT
k:week year	D>]ZHMV
k:within	X<KTJSL
k:within after	LWVNJN?
k:within bill	BCW5Td:
k:within by	Q@Ld5AB
k:within dated	[J@LHNS
k:within day	aFSLGN:
k:within ends	P]WDAL<
k:within if	S^GLTJ8
k:within lateby	hEPBEH@
k:within month	cG@L[F5
k:within pay	QIU[@MB
k:within we	X7bB@CM
k:within week	F@[XY<L
k:within you	SFVS3JZ
k:year after	S[RBXG6
k:year already	>aI?VCW
k:year amount	d1A_B<G
k:year apply	W]FHBH<
k:year before	NEaMP?K
k:year bill	JAN7aTO
k:year born	M@NNNN^
k:year by	J[F9C=a
k:year can	DTeO<SB
k:year cancel	G>XMDKV
k:year closed	@OaB6@_
k:year contract	0TR^LHQ
k:year dated	?CN]FD^
k:year day	CZD8LZJ
k:year debit	f2XMR6@
k:year ends	8hOIT.D
k:year form	YDITO>Q
k:year free	J<?GMT_
k:year from	FTo3O>D
k:year goeson	UAfQ2C1
k:year guarantee	PU74STN
k:year instalment	SY^8DHD
k:year insurance	TUV:2NQ
k:year itself	P4nDOH6
k:year lateby	COQWU=M
k:year money	a1aRQG=
k:year month	W]V@4G?
k:year new	SIKLYX8
k:year not	2SgH/OY
k:year notice	GEO?aMV
k:year owed	XP]4ONA
k:year paid	FGEHAFe
k:year pay	I[BO"@e
k:year period	fSD65HQ
k:year permit	/a]A[EF
k:year please	DW_Z3AH
k:year premium	b?VKLO9
k:year price	^YFAM<?
k:year received	Q@]JSGB
k:year renew	ONT?IAQ
k:year rent	PZQL7GG
k:year send	]S;S39O
k:year starts	RD?HVRU
k:year subscri	QV_;5JJ
k:year tell	EFiM?2M
k:year trial	II>JFDa
k:year unless	S0HTDGc
k:year valid	QgIFB;4
k:year want	_JP?=9O
k:year week	SMYLEV9
k:year within	J@aMIUG
k:year you	8f[T5MH
k:you after	GoBSH9=
k:you already	9<TMIRj
k:you amount	WR1QKPG
k:you apply	GL/]W>T
k:you before	Qa4Y:QI
k:you bill	Y;QJ_@E
k:you born	=>POLaX
k:you by	3RSk=RK
k:you can	>R^DGFY
k:you cancel	+@a:v0E
k:you closed	a]JW0.B
k:you confirm	.BW6I^_
k:you contract	PRY;X9K
k:you cut	^K<B,aS
k:you dated	MIG9UN^
k:you day	XaJB6@R
k:you deliver	2ZVg"PB
k:you discount	<]W:aJ<
k:you dunning	gK,:S=U
k:you ends	KlN@HE6
k:you form	KaM3P_B
k:you free	6ZR'KIR
k:you from	<BCaJVY
k:you goeson	8_aJSI4
k:you guarantee	4aFKJZO
k:you if	N]?WJHJ
k:you instalment	SOQFb?.
k:you insurance	XZa<=IA
k:you itself	OPL1a3H
k:you lateby	GhEKR>B
k:you leave	5O_KLOR
k:you money	W,6~AP(
k:you must	LkP9L?E
k:you new	F?[A^A]
k:you notice	DEaFG=]
k:you offer	LFGOBbN
k:you owed	^2;DTI]
k:you paid	/0Hkl2D
k:you pay	[H8CfR=
k:you period	UBnR>:@
k:you permit	_RQEEN=
k:you please	BYG<ATd
k:you premium	O=HLU[L
k:you price	Ii<04Ka
k:you received	;a>[DKT
k:you refund	'XGhJ@J
k:you renew	4]T4F-^
k:you rent	JaV=M<J
k:you send	EK@[NOT
k:you starts	'FNVWOc
k:you subscri	ZIc9K-L
k:you tell	5NaJYOQ
k:you thanks	9R>RcCL
k:you trial	1Ky1'AD
k:you unless	AhGE?LL
k:you valid	KcX9;.L
k:you visit	8B@SaDc
k:you want	MHdGCAQ
k:you week	X^Q0,VF
k:you within	3GVa_>Q
k:you year	9[YMLJN
ka	<^EB;FS
kaap	SHD;UAP
kaap mutual	SHD;UAP
kaart	KSPA=VR
kade	HG@I]LR
kalenderjahr	E=J@AD_
kan	ZO[57;O
kan ook	aAUIHNJ
kan tot	E0g=0>]
kans	V@_MFLD
kantoor	eRKW6G0
karen	YAC@TKW
karte	BeH?UT;
karte ⏎	@aGN]LF
kasse	T<:X;K]
kassenwart	[==@aG3
kassenzeichen	eEI=IF<
kaution	]5Na1D:
kd	IYQSVC9
kd ⏎	G[L@_F<
ke	XLEW=IL
keep	LcO2SDI
keep a	VaPIEJ?
keep it	UbMDG?<
keep the	O^L<FDR
keep this	,KJMeRV
keep you	DlFU=?1
keep your	eQR5+SM
keeper	JJHFBGc
keepsafe	KXE>_J;
keer	T[7NaED
keer ¤	X@JJXNK
kein	bCHJ4[+
kein sepa	dKLH:KF
keine	Cg?HUN@
keinen	[NYECK:
kenmerk	CVKW?LW
kennel	RVP?NBO
kennzeichen	c<@AAGZ
kenteken	HVHE4H^
kept	@ZO5E-_
kept for	BgVI=I;
kes	]CNQEa<
kestrel	=I=U_;N
kettle	S<QLR4Z
kev	;RH@[aF
kevin	SUSE=TB
key	NK/"aCU
keys	LtCBQD/
keys .	9aPEWW6
keys are	OaRJ@J8
kfz	aLRMIB<
kg	#J>Pb^@
kg ⏎	9LDZVa>
kia	?HVODaK
kia ora	?HVODaK
kid	aVG;;9K
kids	AIR1OgF
kies	JZ::Z?T
kilo	;OXMIIU
kim	j@JF:G?
kind	FY>]N8M
kind regard	=M@C_GZ
kinder	BRKBaC8
kinderen	F778>__
kindly	iKQEV53
kindly let	n<R?=I<
kindly remit	eENK@MJ
king	c=I?;LL
kirti	aZIDEF7
kirti mandir	aZIDEF7
kita	aQ?9VB9
kitchen	M@<DHcL
kitchen ⏎	@ME<8a[
kl	aMB79=Z
kl ⏎	[VF?IDJ
klaar	BJSU?>]
klaar .	R8FA?Gd
klant	TQRUHI?
klasse	IKN@8C_
klavier	aVT8=BC
kleine	9EhECZ6
klick	8NfD?G@
kloofnek	WCI?TJS
kloofnek primary	XEJ?TJN
km	i>>7P1P
km h	h@N?Q>.
km ⏎	fR:BRJ7
knee	R=W:]BL
knock	aVAE4X0
know	K>[MJ<]
know .	^8LTAXN
know by	"?Q6:5v
know that	PKEBbDE
know where	I<UA;Le
know your	a;V>XL4
known	8YWZEMJ
kom	Q]SD9H9
komen	IBCFW<c
kommen	X%j?<V?
kommen sie	H5aEDYO
kommt	DNYbA6A
komt	][BK==R
komt er	aVNGCN?
konto	U+2pLC"
konto .	:25x896
konto ab	JHJ=bHB
konto ein	TTX:SKA
kontoauszug	==E?8Fh
kontrolle	F6Z;O>c
kopie	E9SBDGb
kort	8ET<^[7
kost	SO^A:CE
kost ¤	E_XGCH5
kosteloo	R>SJ@KX
kosten	SM6KW9[
kosten ¤	SJ@VPE8
kostenlo	E<dJGWE
kostet	X>X43-W
kostet ¤	WGaAC?H
kowalchuk	AV;]^C%
kowalchuk ⏎	OYA=a74
kowalczyk	GILZB@W
kowalski	Z:Q??DZ
kr	t9&LK""
kr ⏎	g"/MV'#
krankenkasse	L.Oe(=W
krankheit	U@XLHNV
krant	?[SIDG;
kreditkarte	DBTFbJB
krei	aYLGCI<
krijg	UPNX@GA
krijgt	"X6hVTT
krijgt u	,]LRaOI
ksh	u'7[SR"
ksh .	]>I>]U7
ksh ⏎	g2@PHV'
kt	>f>RPL8
kulkarni	5<KaVGT
kun	[Z;CMBM
kun je	[Z;CMBM
kunde	J^MAPG8
kunden	N;FTVJX
kundennummer	IVD=aEF
kundennummer ⏎	OWI>TEG
kundenservice	U@cM?N?
kunnen	[NE@/=^
kunt	YNK:LPM
kunt u	UTA?OWL
kurz	Vi>>JC7
kw	B7F>Z^V
kwartaal	T<^LDMD
kwh	^U4SJT7
kwh ¤	YECR6KX
kwh ⏎	^U9NY;'
kwijt	ZCOW=KG
kwijtscheld	DGE@dKF
kx	E9TTO>]
kx ⏎	>;PASDb
kxd	RaJCLK@
können	BUV?XDC
können .	I2k;9Y2
können den	N?PV;JW
können sie	;ZKAb.I
können wir	Z[5=5FX
kündbar	>7kAI=2
kündigen	iL]3+97
kündigen .	HSW@3AK
kündigen sie	07tJDD6
kündigen wir	s>2>7GD
kündigt	8YOHYM?
kündigung	8J].c9J
kündigung ist	1P=@aCa
kündigung muss	OBaK<K:
kündigung vom	B]MBSK4
kündigung ⏎	Z<=D_MB
kündigungsfrist	=EcDJ@F
kč	a%*KE'P
kč ⏎	N*/PR+U
l	4FMFcAb
l ¤	I>GCbA?
l ⏎	NQ8DCC_
l'abbonamento	MFU9X;G
l'abonnement	[HaH@E>
l'accueil	Cf=JAJJ
l'acte	YCEU<T@
l'addebito	G6^@bF:
l'agence	FcFHKH=
l'an	KO?EVYT
l'anno	S6dEPI=
l'année	=;aVOVS
l'appli	_HKJVE?
l'avance	U:^JPLD
l'avance .	S=aJRLE
l'avis	<@TCaK[
l'eau	EGOJCGa
l'hiver	=NT@@SZ
l'importo	<>A^aH?
l'iscrizione	V@ZJFKC
l'ordre	ca6C>IE
l'ordre du	eJEFDJI
l'ultima	SP?KCKa
l'échéance	UOVBQF6
l'écrire	=<lJEME
l'équipe	/SYY;=T
l'état	;SMO<@a
l'étude	^DAS8R=
la	XWLJA8Y
la administración	XAUI@NT
la app	XE_=;H>
la baja	?DjBQG4
la barrière	BaXGEG>
la bonificación	>U]KAJI
la boîte	YSZ=;FB
la carta	OQ@<cC6
la casa	Cd8E@Ka
la cobertura	Y7X@TLE
la comunidad	m:V<:G;
la consommation	L9cNKNJ
la cotisation	^;bH:G<
la cuenta	f@R](?*
la cuota	AA[G^=Q
la dernière	Q[VF@H>
la derrama	QBBEaJA
la deuda	oB7K:ME
la devolución	YGVU<MF
la disdetta	C4lDQH3
la factura	HJXZ>HT
la facture	FR^CUF8
la fattura	W>ZKOND
la fecha	T@RDTLU
la fianza	=]=Z9GK
la fin	NMgC9H@
la formule	=gIIHGC
la garanzia	<ZJB6Kc
la gare	N8XH?L[
la haute	ObIJDE:
la hora	R>NZHMK
la invitiamo	fLCLBNL
la junta	]=C=_H9
la ley	g<MH<MF
la linea	IXCBYI>
la liquidación	UW;UML=
la lista	WW8W@GO
la location	TaEDBL?
la matrícula	K_?Y?KB
la nouvelle	NWQHSJ<
la oficina	DfGV<L8
la otra	V7fIJNE
la plaza	XJV@CGS
la police	_GPM>MI
la polizza	a5c:CD/
la poste	]NSI=MI
la preghiamo	bRCFHKE
la première	Ub:FSID
la presente	HFT@WJW
la prima	]=RTBMD
la primera	a5[F>Y?
la prochaine	_Z;BAIS
la prossima	T3X[6H?
la próxima	GP^KPN@
la période	AAeWOK;
la póliza	a6YD8H=
la quota	YA>YALY
la rata	_C<LVNJ
la reconduction	L<gMCK=
la renovación	9>hJAF5
la réception	O=bLHNG
la résiliation	aBGHTB?
la saison	F?aGCIS
la seconda	W9?ESKY
la sede	C?;YZKZ
la signature	[>G>XM:
la solicitud	>aDZ:KR
la somma	UC?a;J>
la somme	S@GJaG>
la sua	DDFWX=W
la suspension	bGMIBIC
la suspensión	bLIEGLI
la tarifa	LVaMHN@
la tarjeta	LLT9OH[
la temporada	=ZVJFNB
la tua	LW6OQVU
la venta	;[LW?MO
la última	AaGLLOE
laat	1QZNE;W
laat het	8UZXKD@
laatst	BDaaML?
laatste	ITQKX>I
lab	SNKD?@Z
label	R_OQ8>K
labor	O=KB7@e
laboratory	J@LJ>Lb
ladi	ZTD7;VC
ladle	:aR?>]3
lads	^:C8Q7Y
lady	W=TF[S;
lag	B9=S[XT
lage	MIU[?ME
lago	_FS@OG>
lake	UP@2PJO
lakeside	BMA?RWY
lakshmi	aEGPNT=
lamb	JRC<8ZQ
lamp	B2ZT/S_
land	FO?TS;V
landlord	-l?[T6>
landlord :	=cFAWIH
landlord gas	GpKHFJ(
landlord's	GfF<6BK
lane	P5M;43w
lane allotment	BRAG1Id
lane surgery	@AKJIIc
lane ⏎	WIPL/;^
lang	E^C>?bD
lange	=dACXG:
langer	K=Z@?G]
langer dan	??aCEH^
lantern	5T?9U]M
laps	aeF7CR%
laps on	X[P?QJ+
lapse	Ed95A?G
lapse on	IQE@WHP
laptop	OLL5Ce5
larch	7a?OXPH
large	P6AB:Ya
larkfield	VaKUAB7
larkmobile	?AFJaZ0
larkmobile ⏎	?AFJaZ0
larkspur	K>@G_Z?
las	MWF>CFb
las :	9ZI>E@a
las clas	O;GUQJW
las cuota	gCOAAJF
las hora	R_>JWM?
las misma	?Q]MLOD
las obra	RX<GUJR
las part	J4gLSNE
lassen	TZG=3TM
last	MaJ/YJL
last .	?[?ENa5
last chance	LJ_D5[1
last date	q6?483H
last day	@NESVWL
last days	XbIE@B:
last of	?a[CVH5
last on	Y@K@YG<
last one	QXW7Z3/
last payment	aBLIFYA
last three	ZaHMIL9
last time	PDD7VJU
last two	a]A?AD;
last until	5aZA77K
last will	8:KGHJk
last year	gP>.R7K
last year's	?a@=65a
lastschrift	/535x@6
late	T0FPISZ
late .	Z=C[8ML
late fee	GLC?dY;
late payment	XFNLTE<
laten	DX>EaHP
laten weten	Ra@KHLV
later	aJjJ5<?
later .	N]KNO>A
later than	d:hP/E@
latest	m%DK"VK
latest .	f0Tc/1>
latest by	XG?CAIU
laufende	7[aF@L5
laufzeit	CWVEVJ7
laufzeit monate	EbDNHOH
laufzeitende	M8fJCFC
launch	V=H=M[>
laundry	8YGO@Ad
laut	R:QZIAS
lave	CZ6:U]1
lavorativi	OLcKCLD
lavori	aQJ?7>X
lavoro	Y@FE>JY
law	P]HR2;N
lawn	:RI8dX>
laws	_>UFHMN
lawyer	FBLEEc>
ld	A?LAa@_
le .	EVZJPP<
le :	F]QRWG9
le avril	MYMY26Q
le bail	KO_CBF4
le bulletin	Qb7GSK=
le compte	aADIQI@
le contrat	M>mU>J0
le dossier	e>>GEEX
le décembre	X8MYL.R
le er	U<I,SGb
le février	PIS3DTQ
le goff	SJIP<Ia
le informamo	SW3>VGI
le janvier	@JKZTER
le jeudi	<SFS>^N
le juillet	Z:WC8<a
le juin	FPaC<DS
le lendemain	O<aNKII
le locataire	>R_NKOK
le lundi	aCZM?MC
le mai	9FUB=Wa
le mardi	NGF=Q9^
le mars	CaPM=AM
le mois	FPM_CK@
le montant	aKINJOM
le nous	8_WT=D<
le nouveau	Q<JIYLY
le novembre	_=JMKIA
le numéro	X^FGAJ?
le octobre	PBSU:KX
le par	EDG@eGA
le premier	@<T^AVA
le recuerdo	RTUKRN?
le rogamo	dXHM9NJ
le résiliez	JFbNMN?
le samedi	Y=9IVYJ
le service	K_>A>Ca
le solde	dD>JWJE
le trésorier	P@CA^IE
le vendredi	YT<PRDN
le virement	DCIe@ID
le à	TWP=Q:?
le ⏎	HVFV:&b
lead	L7KDVaF
lead to	NDL@:aF
leaf	DQF:^LP
leaflet	G=?GDf@
league	WJJ=^L6
leak	JZBIa6A
learn	A3O=NfQ
lease	-xb)332
lease ends	?RaNKL5
lease is	OaTD@K;
least	M?hFKNK
least days	U7hLBML
leav	M3TSQXR
leav us	J4RYKGY
leav your	kGJ1J;3
leave	CHlTE%T
leave .	ENf67;Y
leave at	E8HEWEc
leave begin	>:Ie>EN
leave it	iGCP@4B
leave the	M1b:?TV
leave us	57afL>9
leave your	1IO9cAZ
leaver	>Y[WJL=
leclerc	X[Y0L6@
leclerc luc	cSJH:JQ
leclerc ⏎	LXP@Y<=
lectura	VL:B@Gc
leden	@S_MHK<
ledger	ODGCcI5
ledna	I?CAaD:
ledna ⏎	I?CAaD:
lee	P=T9I9_
leed	?]BMW:P
leed ⏎	SUHN[N=
leer	Nc=KIY>
leest	@U[JCI;
left	<t>NKG8
left .	3_@5Q]+
left :	AlE986D
left for	m;U4;LT
left in	X3]AHDY
left of	MCUIDCa
left on	9lDFN=4
left the	EWP>aF6
left to	0DWC^<c
left us	7aJWIJ>
left with	KRI^=F@
left ⏎	Pq8L18/
legal	PBNI/aa
legen	5gY@<B3
legen wir	9aYA=C<
leggen	JB<AMc<
lei	R>M<Q=a
leider	dg<C(B>
leider nicht	?fO83HK
leipzig	QFVEVN@
leistung	d<5EPFZ
leisure	<JPB^CV
lekker	BFWXUK?
lemaire	SHGM7Ea
lemaire ⏎	SHGM7Ea
lemon	@@XX?<a
lena	a^EC:EB
lend	>l?8:>Q
lendemain	X<^LCIH
lender	DXF=8Fc
lens	GaTPRL2
lent	^M=R>TJ
leo	Y@ZRAB>
leopold	;_Ua9EF
lerato	X[KBQH>
les	a<HEO[H
les deux	D^@aCX<
les frai	EU@A6f>
les glycin	VOCU@IR
les jour	aJLJQI=
les petit	LMQCaF>
les ¤	R;?T^B;
lesen	>EPMAd?
lesen sie	F?WXGWE
leserservice	FQU>Da=
less	J8PWSa'
less than	?Sa[7T@
lesson	T=]&9aJ
lesson :	cCS@AC=
let	PYU@?0Y
let it	PMY418b
let me	@aBMXAY
let the	NJMR]=C
let us	^EaN%3L
let you	JhI>W:9
let's	kRG?@@4
letra	[QVL:LI
lets	4oQNN63
lets you	;e[DB?4
lett	8_;DaA@
letter	R1H*nB^
letter .	h4G-FNZ
letter is	@:_PYGI
letter of	99D<mBY
letter with	PCFX?J]
letter ⏎	G<K;aXS
letting	KV9aI;E
lettre	B,u@RU/
lettre recommandée	R>fLEM>
lettura	@5AAAHj
letzte	TWN8TCC
letzte frist	gEHE=ML
letzte mahnung	bE?HQKG
letzten	F_9EMFa
letzter	6XQ?Qa1
leuk	GU>ECCb
leur	6PNG_GY
level	J]LJ2.]
lever	O=JT8Z?
levi	YJH7SAP
levy	g9:0X@E
levy for	d>F;R=<
levy ¤	ZVE;O?D
levy ⏎	I?KLRFY
ley	aKHGNLB
li	R7)aY5S
liability	OWY9TC>
liability ¤	@[YNKNC
liable	k8^>7D6
library	OD0;O:g
library ⏎	a:E>J9W
libre	8dAKJXA
libro	>J?L:Eh
licenc	;aIJ[I=
licence	YlU0IG(
licence .	SaOHPB7
licence for	AfULHH=
licence is	_>TG3;U
licence number	aNIT;FQ
licence renewal	ZaDJAM=
licence ⏎	_]4:SO)
licencia	H?[HYLE
licens	V]E<J;D
license	QfD?8V<
license ⏎	EjIGEB2
lichtbild	GdAKEM>
lid	YAa6BR@
lidmaatschap	[@bLCM;
liebe	PS9]O-J
liebe eltern	UJG;RCU
liebe familie	VNPRLB@
liebe frau	Kc@T,AP
lieber	GcHZB81
lieber herr	T_AM<DK
lieferung	Z1N:T^;
liegen	YQEV7[5
liegt	PLPT;=W
liegt bei	W;ML6Ic
lien	cMB;/QP
lieu	C=EAaYY
lieu de	8[GQLa>
lieu le	L6X=a3H
liever	SNdC3E1
liever in	bKHKENL
liever niet	@SaJAKA
life	6M3^DT^
life .	E1ILGTm
life assur	=UGWOIR
life assurance	Q=KHPNX
life cover	[aBC<H;
life ⏎	B]>OISM
lift	d%O1MFe
lift a	Z/WAa@L
lift maintenance	L>fOMN=
light	JJI<V]J
lighthouse	THZ<W?O
ligne	WKN5N;S
ligt	I@NA4?g
like	Q@[#>Ji
like .	E4372am
like a	0^-@[YQ
like it	[;_;T8R
like the	X3b^=F4
like to	GNa915_
like you	=^aJSH8
like your	V1ZDD[V
lim	S<ZLR>U
limit	O[?B0dD
limit .	WOG;1aM
limite	bNWS4L1
limite de	LPYYAD;
linde	VJ>SBC[
linde ⏎	U9BT8Da
lindenhof	]NA:SIQ
lindenweg	K<<?cGD
lindgren	<<JT=Ed
lindqvist	VLL7TUG
lindqvist ⏎	>@P;gGT
line	DT4AJSa
line is	JR;WEGV
line ⏎	FW:<G:[
linea	IV@A]H=
ling	@bKVOC;
linge	IaBCFS?
link	D4G?.sT
link .	L[DB>_;
link ⏎	D<TNVJZ
lion	D<@:9Pi
liquidación	^S6RFX8
liquidación de	_<<SJY?
lisbon	EBGNY9Z
list	X>D%[H[
list .	[EY>aG6
list for	O/;?V3j
list of	:[E=AGa
list ⏎	?CGD;Kd
lista	QZ:UUEL
liste	IUKA@D[
listo	aLRE?JB
listo .	aLRE?JB
listopada	dNOEAOC
litre	VHO>CXT
little	PA@O=La
little acorn	G5BNT8a
littoral	<K?SX[S
living	6CBd?F[
livraison	Q>OV4_:
llc	IVIP1TO
llc ⏎	NLLO7WN
llega	RTW=EH?
llegada	:SOGZJR
llegado	W?]MGMB
lleva	EY_N6GD
llp ⏎	N@HWQHN
ln	@YLGAH[
lo contrario	^+d<LK=
lo de	Q8WW>LR
lo dica	6VRDAEP
lo hace	^XHM>NB
lo sportello	EU?W@LW
load	a9S^9CO
loan	HI7;UMa
loan number	OSOE>M[
loan ⏎	XDMSO;E
lobby	?M[FFVT
local	P=7GWg4
locataire	JU_GHK@
locataire :	TXRH;KD
location	IcW:/@I
location :	KaIIBEK
locazione	=eBIFMC
lock	XaK+QR5
lock in	F_O=:]/
locker	HWS3aB4
lockridge	aj=R&(>
loculo	JY@K[ME
lodg	Y+>UTV8
lodg by	mBD;IF9
lodge	Pb>OT1;
loft	I>?NUaR
loft ⏎	LJMTXL=
log	QaJ=J=?
log in	PaK@LA2
logement	^3OLLEN
logistic	=5JXPHZ
loi	aHSDHI@
london	AUJ>c?H
lone	KUCWR[9
long	LUJ-LNX
long as	LFS<U5a
longer	=j@CdE)
longer .	J]D:ZBD
longer be	JhFMIJ;
look	JV>a@>U
look after	P]TJTB1
look again	B<JIXFb
look at	,d9W>GW
look for	IUL_:HD
look out	X9Gb8I<
loon	fAFV>J?
loopt	=YU?NY.
loopt af	EbMDCG/
loopt t	=9K@Qb7
loopt tot	=aSRTF(
looptijd	>aSE9K@
lopende	=3oLCM<
lorraine	R?I<ZKQ
los	P<GVLPZ
los cinco	LLT]?JC
los primero	>KXGTIT
los recibo	]@JITKD
los ¤	^C=BZG>
lose	DR<2P3d
lose you	=YD@[D8
loss of	V?LNEKa
lost	FvL-=:F
lost .	Wl?869.
lot	]7XEWN:
lot .	QFAS5b;
lot ⏎	_9Z6L7H
lots	e3=J4XJ
love to	aKQ=AV9
lovely	aE<Ja8H
lover	90GB?o7
low	N3KWCSZ
lower	TR[T.JJ
loyer	UZS4PD3
loyer de	_>DBPJB
lp	5TJaCAS
lp ⏎	6OKb=BV
lr	RbGCKH:
lr kxd	RaJCLK@
ls	OXH@[OM
lt	YdCI=E>
ltd .	SLR?ZFI
ltd ⏎	LAFhJCF
ltda	EOU@;Ka
luc	dG^J-@B
luc ⏎	e9TQ=H?
luca	<cJUQF4
luce	VQLCWF?
luck	49IcZDO
lucky	6DKTBf<
luego	ZMUB<IM
lugar	P];JFLS
luglio	?OWG?FT
lui	[EYQL?8
lukt	gHFK>NE
lump	A8BdY?K
luna	M[@KEIU
lunch	<>C.:aj
lunch ¤	>HM9>f?
lund	;MB:TUa
lund ⏎	DBHBXHa
lundi	]7]SDCF
lune	YN^O1@4
lune de	a:b@=G>
lunedì	OPYCOI<
lycée	DBF=[C^
lyle	<@FCaXZ
lyon	9SGFKKf
là	KPX9BIW
länger	WTNU=N?
länger als	WTNU=N?
längsten	ba:F?J=
läuft	=_aA.;B
läuft am	XZLD=CF
läuft bis	>6sIAJ1
lì	l=:FNHC
límite	Q?ZEHHR
línea	G=99WBa
m .	Z[=HQFA
m februari	8IQJ^F=
m n	G?]LVNM
m pesa	Q<FaW;1
m ¤	K?PPE:d
m ⏎	?VNaT8E
ma	V1L>?KZ
ma part	bIFKGKI
maak	jX5M2DH
maak het	lFAA<HB
maakt	a?MJCHV
maand	KS]V(>M
maand .	BPJb0@O
maand van	O>dLEL;
maand voor	C=kOLME
maandag	Q/b@K@O
maandag januari	I<^BOCP
maanden	RbJAPK1
maanden .	]UOI<K?
maanden voor	J=QKaMB
maar	a8GSY:D
maart	BMWUC@X
maart .	BVCBM6c
maart en	J]QKIM<
maart ⏎	ZQTQC?4
machen	:a[N6C3
machine	5WN:K6b
machine ⏎	>[UI@IV
macht	Yf:?CJ=
madam	FjJN<Z*
madam ⏎	PVNS=]9
madame	S]:IMDS
madame monsieur	JR[@5SO
madame nos	PU=GYMP
madame ⏎	OTA=_DI
made	HL0ZUJR
made by	NDMa7KS
made for	8NUMZUI
made on	2WAY]<Z
made the	ZUIB]G4
made to	K=FIAVW
madrid	OU><;J^
maes	^TFV;L@
mag	ab:JM?4
mag .	bHKR8F9
mag u	BgGJEK:
magazine	POKGZD8
maggio	DWV?OW9
maggio .	P8^HTIB
magistrat	W8D;Y?T
magistrat court	T<D?[CO
mahnkosten	SE7DbMA
mahnspesen	aLLLEOM
mahnung	f;.7_B3
mahnung und	eJANEOM
mahnung vom	EKBEdK>
mahnung ⏎	nGAD?FB
mahnungen	iEDE<JG
mai	HCPKHNa
mai .	RIX;LGV
mail	?YaiBD(
mail by	;BHaQBK
mail it	S=F^<DI
mail to	g-T9LA]
mail ⏎	N]<aS7,
mailbox	TaKW?D6
mailtje	[RVI@I5
main	RCP3CHf
maintain	_7I<REU
maintain sufficient	]CK=TEC
maintenance	i2aM"3S
maintenance bill	aLNMDOF
mairie	IKJ:?5e
mairie de	OON@G;a
mais	[OLDS=<
maison	<NLQ=f3
make	jP8CGAG
make a	ReCBI=8
make check	aOOIIOE
make it	]8KV9UB
make model	HaNLHN>
make sure	dOM9QA0
make your	f?HE<EU
make ¤	X=FOWA<
maken	O9<aCA_
maker	0^M9Oa6
making	DSK<<cF
mal	QC_;ZC,
malabar	<WC<AJX
male	S8QT:I^
malgré	nA=I<LA
mama	_8<Y19S
mamani	N5Y_:IJ
man	_-SG&I]
manag	@WHIXMN
manage	fOI@9GG
management	YJ<;SOT
management ⏎	aX?J5V@
manager	8MUFOQY
manager ⏎	JVWNSM=
manca	L:aGWID
mancanza di	EBdNJOL
mandamo	a;BXKJE
mandar	R[E:@LW
mandat	Q@M<aS1
mandate	2HG9aEV
mandir	iVFBCB0
mandir college	aZIDEF7
mano	<NRV^CJ
manor	Y;KEC]H
manque	p77;,:]
mantenimiento	TQVM@LE
manufacture	f<GF8;W
manufacturer	?IKHPJc
manufacturer's	@VGDGa>
manutenzione	ESVH>RQ
many	;I;'YSe
maple	[Y@7LRC
maple harbour	UUGB<SS
mar	XPB5:XT
mar :	?ZFI?HU
mar ⏎	Sa8/>VO
march	M^Q62R_
march !	FY<874a
march .	F]]:AQK
march :	IB@6K>g
march ;	FBVU7=^
march and	9SaJCh<
march at	a;^I.4W
march for	;EZHESR
march if	Y6VHFA^
march is	7HB<h@K
march or	MGA8=@g
march so	[HSY>DE
march the	NTBW;X?
march to	WV>37PW
march unles	_e;8?A1
march will	]FCXCW6
march ¤	V=K]Q55
march ⏎	BhC,@Ba
marchetti	PW@AXAB
marchetti ⏎	PSBD]K=
marché	==XCOB]
marco	G>QHHK^
marcu	QER:26h
marcu ⏎	OT]MEI9
mardi	I;W3C.f
mardi janvier	P8UA>=]
margaret	Od0E]%;
margaret kowalchuk	<WN=dKH
margaret ⏎	DVFX[?7
marguerite	NSI9cGA
marie	WGa=:FT
marina	FIR:/a^
marine	5ZHDEG_
marisol	LgAC2EN
marisol ochoa	=gEAHBH
marisol's	PZK[I:?
marisol's cake	PZK[I:?
mark	;aMZ:DV
market	OTVR@V;
market ⏎	^<D=AUB
markt	?aHV?GM
marktplatz	@MPWWJR
marlowe	ZJVDQC@
marri	2B@S@?k
marriage	K5J8]Aa
mars	LNO[A-Q
mars .	JQ^BB.R
mars kr	K5<g2<7
mars ⏎	]NCJZE4
marsh	PYRP4TH
marsh ⏎	ISYV;AO
mart	W3O]0UB
mart de	7JMD@Ff
marta	XRDMQ9M
martedì	MKR8VPK
martedì gennaio	;SWCWD@
martin	@SMVAKa
marzo	FKABN7k
marzo .	>RI3a;Z
marzo de	7VFIM6b
marzo e	D<DMENc
marzo si	g>NJALF
marzo ¤	[6NT6>Q
marzo ⏎	SD9YYV4
maschinell	F:YYMHM
maschinell erstellt	F:YYMHM
massage	6iHE@T6
massimo	KCcKDMG
master	[<U>VB3
mastercard	I2L9iB5
mat	FL?CWO^
match	O.@_UGL
mate	RG<;PXS
mateo	ZaA6H?F
material ¤	PINM<Ea
maternity	=UAn1>3
maternity pay	86Hi<CL
math	2:=N-ao
math :	<GNBFId
matrícula	YaBR4W3
matrícula del	]M=XDKA
matteo	d@X>?A?
matter	_(T8VWH
mattina	JRGB<E[
mattres	;PF;]E[
matur	8[[c6:(
matur on	2aV_?@-
maturity	5bZ_?9:
maturity .	VPTVEG9
maturity date	2YR]:EO
maturity value	?ODSEKV
maturity ⏎	TLUGUM@
maureen	NdJ]I5+
may	PWG=8Ia
may .	IhO;BND
may and	7<@?^Za
may ask	FTTV?BU
may be	aOA0+Q]
may cancel	G=jMBLJ
may concern	D=LHFMd
may end	4YPHGHQ
may follow	lHNJ8KA
may have	L^G?ROD
may lead	eIMICIC
may need	?FA:=^W
may not	_aJDEE=
may pay	_DMD>FT
may so	;CLVFCa
may we	^9LUXA9
may ¤	c>HOJE4
may ⏎	CC/V:Wd
mayo	FDa9NCU
mayo de	M3cDWH9
mayor	HE<DM]V
mazda	[??CWW5
maître	n9<:L;9
mdm	KUUTK9K
mdm lim	OH][CG?
me	~EC"EIC
me .	NZL=6BU
me a	EMa:I>Y
me before	a;GC@ZO
me by	u*N*-SA
me la	U]R;?CA
me li	e;:CUA<
me lo	bRF@@F@
me the	KP?C]@L
meal	K:CRK[X
mean	aeDD5-J
measure	<8CZ9TZ
med	3V3&o,S
med .	QA88]6R
mededel	kD<HBNH
mediante	NNXI@LP
medical	I[:,HLa
medical aid	XBL8QLT
medical center	_AK>PJG
medical scheme	U4TKKC[
medicare	Q8EF87f
medicin	CRNI@N_
medico	ZS>BPFR
mee	SEM6A<e
mee .	>T<IOIa
meer	G]70e>Q
meer .	Qb8F[K6
meer te	:79<hHW
meet	Z%?;BCo
meet :	aBGCHDN
meet is	MD>JILa
meet of	UGJ<=Ha
meet on	eBU>:BM
meet you	:8GBWaX
mehr	A^Q7hA3
mehr .	an3?;F2
mehr ?	?1oJCJD
mei	TFLMA3_
mei .	]8]>PD4
meilleur	HL^FWD7
mein	e5TDBH7
meine	b6CV;B8
meld	ZRSHBL@
melden	J^?8JBZ
member	DE:aCH^
member .	_7CG4>a
member :	.S<ZH=V
member in	]CYKIM@
member of	W:BGYCQ
member who	F7eTICE
member ⏎	P8ELZFX
membership	RdW,N&@
membership .	MCZHSI=
membership is	UOP@.Ea
membership runs	NEaNJL9
membership will	>bWJIL:
membership ¤	XD^>DH?
membership ⏎	]^@G:@N
memo	bPF=FAJ
memorial	UCHV[A7
mend	_5EQ?4[
mend .	UDN[=KM
meneer	<d6OA>a
meno	NEaQNX1
menon	<CGTDIc
mensile	7[EE]HB
mensual	2XcX3G4
mensualidad	Z=KYDMF
mensualidad de	a?EYEMG
mensualité	H?aVLKG
menu	U6c8GPH
merci	L89RcAR
merci de	UD=TPKR
mercoledì	CWW7)UT
mercoledì gennaio	7NV=4Y[
mercredi	S@UHLGT
meridian	=NM>aJ]
merlion	6_GW9DY
merry	@BINf<5
mes	aIXEF:M
mes .	<aV@P<8
mes ante	P7XM@MU
mese .	RSX?FT1
mese de	Z;[JDME
mese di	C^BG9JV
mese más	>:jLINJ
mese sin	I<XFSWD
mese y	H;hLELE
mese ⏎	JU8IMZ]
mesi	>R]RJQ=
mesi .	OFaV)CK
mesi dalla	U>aJLML
mesi di	L^NE;G:
mesi prima	T9dBRC/
mesi ⏎	KCYJ@ZJ
mess	ZAI9]H9
message	>L_9c6G
message .	TGQCZD;
messaggi	;aXH9CA
messaggio	9;Wa:Y?
messr	WWG;VJA
met	@K]LTKI
met %	@ORIXIQ
met de	iL:^1F5
met december	ZC@SHIR
met een	QTZAOF5
met februari	7aQ>JYE
met maart	XO@CaG8
met ¤	[@E<<[C
met één	S9cMIMF
meter	aHIAP1P
meter .	aWP?SD:
meter read	T:@U-Ec
meter ⏎	a?SKCJT
method	NT<PL@S
metton	aNFMION
mettre	S7gIGHA
mettre fin	Z=^LHMC
metà	aYEC=>D
mevrouw de	@GN=YG[
mevrouw s	CGKMaOH
mevrouw ⏎	Pa:B>]=
mews	LVK?]H<
mews ⏎	FWMC^I?
mezzo	GOaLDNH
mg	8[ES:;a
mh	JeJHHK@
mi	^MH;P?N
mick	5AIW?Ad
middle	SIL[@EN
midi	_XJQ7I:
midnight	JQ;;DkG
midnight .	>MHG><g
midnight on	[W?E@a=
mientra	SV[M=NC
miete	LOA'T<b
mieter	I=F[LC[
mieter :	B<CYSHX
mieter ⏎	@NDFDMa
mietverhältni	BfO>DI4
might	eXW7>>:
mijn	TUQ6<=U
mijnheer	U?YLTNE
milano	]S;KEYH
milano ⏎	[T<KFYH
mile	7]?DE-_
mile ⏎	4PG@R<c
mileage	?VNh.CS
mileage ¤	FDJh7F:
milk	g7EF.FV
mill	V;QT"I_
mill lane	]QJ>BHL
mill road	U=HKHLY
millbrook	FZGaVA7
million	6A>GLlJ
milner	_CJ;K@K
min	[LO'PTI
min .	]YI>4O<
mind	[MY*K1N
mind .	U7UDCBY
mind ?	SWMKVK7
minder	;dGV@H?
mindesten	DJYQUW<
mindestlaufzeit	D7fJMI>
mine	E[UO;8[
mini	C0K@RaS
minimum	d[M.=<F
minimum payment	kIL8AI:
minimum term	/hS<D9I
ministry	=TE]:DQ
ministry of	=SE]:DQ
minorée	fIFJEBE
minsten	@>eJZN@
minuit	RXTDCF@
minut	"G@GBOt
minut .	USD<:RR
minut before	;=M>YAX
minut of	4@K@ASh
minute	3TAA@aT
minuten	=PQ[?DZ
minuti	>UGYEYC
minuto	K=LVBaC
mio	ZCUGSJ@
mir	j@BN/<N
mir das	XOP<FJR
miramar	CB=GSK^
miramar ⏎	JCAHT=_
miriam	[DH>RIU
mise	NFJbCNE
mise en	OL@[GPN
misma	A[N^:K<
mismo	PeLD8D1
miss a	YLBE6Ca
miss the	FTIa5U;
miss you	KQD6XUL
mistake	^DI;]FG
mit	5bLUWO@
mit .	BQWR8HU
mit ablauf	G]:PQHN
mit beiliegendem	lF;H=KF
mit dem	2aJ_JBS
mit der	>OKKaBM
mit diesem	YSNK>UJ
mit einer	G2cFJQH
mit verwarnungsgeld	jGGBBH5
mitbringen	KZ8>?I^
mitgli	AaQARA5
mitglieder	OY5US=Q
mitglieder ⏎	Z::ZWF6
mitgliedschaft	EUaD3AL
mithin	aDDOCB@
mitteilung	<@VaLF7
mittwoch	IVUF-7a
mittwoch .	NMSQ6:W
miércol	X?WCCGR
mm	<PUKWJR
mme	EBHF:Yc
mo	7[Z<^Q*
mo do	HLYLXM@
mobil	X?PRKJC
mobil ⏎	Y@SRFJD
mobile	DKMKY']
mobile :	:^>Aa<J
mobile ⏎	RA98Z=W
mobilfunkvertrag	?cJ;?F9
modalità	BIMGaKM
mode	MMYFaI.
mode :	O?KGeK5
mode of	E]LNWN>
model	?RJB3]T
modem	I<MAgI>
modulo	I:AU=@a
moet	W]LBQ?=
moet u	Qa:XSJC
moeten	KSSG?HT
mogelijk	RTZKFN>
mogen	LOP=7YT
moi	X??VRJA
moin	NQ_PJT5
moira	;UQH@L[
mois	6X^ETF@
mois .	F[[KBL.
mois de	=W[RR@0
mois et	PUaL=J=
mois pour	GQEUaL?
mois sur	dQFLBK>
mois à	ZI]J>KD
mois ⏎	6ZaIIME
moitié	TZ>EFVH
mokoena	]I;RQ6C
moment	PF[LQ<O
moment .	7RFUR?Z
momento	K_IHQI@
mon	H:QE>Kj
mon jan	W6ID5:d
monat	UTW<E1O
monat .	J;PY><[
monat nach	aAFFRLD
monat vor	KF^OUO=
monat vorher	H;YK@HQ
monat zum	TIXKSN?
monate	GWfKHB(
monate .	S;jQ>H3
monate lang	N[:QTJD
monate vor	WNZJ<L:
monate vorher	E1^K[H&
monate wenn	FGkOFO9
monate ⏎	<bLERKA
monaten zum	RGaLFN:
monatlich	L4Na-:Z
monday	b5S7MIS
monday april	:QHEQL_
monday february	7B[FIW^
monday january	o/I5P>B
monday march	Z1Y=Q9Q
money	r4@XDG9
money .	<S3VV^I
money back	PWPJ=>U
money by	p4<IB?1
money in	ZKJ4MTS
money is	U6BTFRJ
money on	jM@887E
money order	pAE>J@:
money out	7G]FBAa
monitor	X_SQC6*
monsieur ⏎	UJS9ONO
mont	_?TEJ@G
mont ⏎	_AVEL@9
montant	Q3/Ma<P
montant :	BA@[aF:
montant de	aIEGPMG
montant ⏎	XG@EYKG
montaña	=]VMOFB
month	MZaNBL:
month .	6aPJK]G
month :	QUDD6OY
month after	].[Z>C@
month and	[[S,EDD
month are	GZTKOL>
month at	DPc=R@@
month before	A7^JYEL
month commenc	FaKNNNB
month end	r0DX-;:
month for	DF3N3fM
month free	UPAEB_=
month is	UGS]NN.
month notice	8^]GAH+
month of	HXeWC4,
month on	I=_H:]R
month payable	<fKHJM?
month so	3YGe?X6
month the	RWIS:IF
month to	NYKT@6S
month unles	L6WMGIU
month until	KTLE^D;
month ¤	oDL4?L4
month ⏎	E?fL?LU
month's	N*H+c;e
month's notice	H)KC_Fb
monthly	LHG?E3n
monthly direct	PFF@eE/
monthly rent	;_MNKMN
moor	aWA;NA@
mora	lF;DPKL
more	?bKNY?I
more .	K^B:Q8W
more ?	V>cJBH@
more than	R:aZ@OF
more to	;S@TaI>
moreno	P=RGPLa
morgen	SS[EGJ<
morn	UL?QMTG
morn .	C[>XILM
morning	bDKA=DS
mortgage	K_8)a.K
mortgage company	HJLBgG/
mortgage ⏎	L_ID:@V
moss	9.8UMUe
most	UZIY4FI
mot	MeK?G5:
mot runs	BgFIDF=
mot test	KdDFA>4
mother	P0LAGYe
mother's	P9NIGaY
mother's name	L?NNJN_
motivo	KCJGBMa
motor	ZE<CNUQ
motor insurance	VJRV5GO
motor policy	bCI;TF@
motor vehicl	JNHB8Ga
motor vehicle	:ULIZKV
motor ⏎	aQ;=R<K
moulin	Y?[=PBG
mount	BFUJUa1
move	0[X[7DV
move in	aRQ=G:O
move out	>bV@WD-
move to	1UVVP9S
moved	[M7V++Y
moved in	cVI9:GI
moved out	EPIe:K=
moved to	WQG:S>Z
moving	7YbDGU>
moyennant un	EGaNKOL
mr	Hc.MRBT
mr .	:NHBJdS
mr and	Ka<RSO;
mr ashworth	Go0KHLE
mr b	8V@:2X]
mr d	WP@XQJE
mr mrs	ARW0S[I
mr okafor	54D?bEa
mr osei	T>AW8K^
mr p	BRD9]OS
mr r	<aMc:K?
mr rawcliffe	gDL??S?
mr s	RUHJZE4
mr t	[JAFP?P
mrs	MFAZcM?
mrs .	OQJHQ=S
mrs a	PDJ:cDQ
mrs adeyemi	EKUJ^M;
mrs d	V<DCRe;
mrs e	ENV=aLA
mrs f	1DVBbEQ
mrs hale	dGLBE5Z
mrs j	SaKJYL9
mrs m	eGMEDKC
mrs oldershaw	aKMLJNG
mrs p	BT;LYI[
mrs rawcliffe	UHKZ9Z5
mrs winifr	;_IQ_C8
ms	Cb5IX6T
ms .	MQPV>TM
ms a	kFJ>;I?
ms r	A>?LNLe
much	US?IOQM
much .	cLE?ZF5
mucha	@XGITJW
mud	X<I<YKM
mulhearne	bX2a>/0
mulhearne ⏎	]Y:SA6B
multi	:WUFCHY
multi trip	C_SMLK;
mum	BY>0_MJ
mumbai	?]C>PGS
municipal	nWF:H9=
municipal ⏎	VZ>HQK=
municipality	VGI;SBQ
municipality of	Q9J>RDa
museum	Gd9O@@J
museum ⏎	<ZCZ@OF
music	KGX>O8[
musikschule	^];<MB9
muss	T1fNI<B
muss bis	X:f<?B;
musst	?MSE>K]
must	j_U2"R;
must be	uMD(4N;
must come	>bFLCIG
must give	]Z@MJLF
must have	TQZJ94J
must pay	TCOVB[8
must reach	T8c83@O
must receive	@KaEBZG
must tell	8BXUUHP
mutua	HFXI?H^
mutual	PbTCK9?
mutual bank	QF^<;CS
mutual insurance	IdID=K:
mutual ⏎	C^PDZI6
mutuelle	ORCTT;L
mutuelle du	W@BOUHU
muy	TQSO>IM
muy señor	TRVL=NH
muy tarde	ROWQ6IK
mw	M]7FSH@
mw .	M]7FSH@
mwst	f9GIM@I
mwst .	d@QLBCC
my	eUF&@IL
my account	j;U69E=
my last	?]GB=CS
más	W@RIRQI
más .	BP[HRL?
más tardar	Z6_V3CF
más tarde	NaFMDNF
máximo	]PPL@MD
mängel	EaR[>H;
märz	GUP=MNM
märz .	IVLQO=N
märz uhr	B<HAV>b
médiateur	Q@^NKNK
médico	B]VKDL@
même	ENaIS?H
mínimo	N:_J<YF
móvil	8SSF]Z?
möchten	CUi61@2
möchten sie	4Tf?>C%
möglich	WYOC.9P
möglich .	Y_7J8<N
müssen	>I[JK4[
müssen nicht	5<;UaKa
müssen sie	NP_><:/
müssen wir	R[CB<GW
müssten	ai/E?I9
müssten wir	Z_<JEMF
n	Q[JKR:K
n .	OSPUR:A
n a	V4IO]HH
n b	WaJJKM@
n c	]7GJZMG
n de	aDNIKI@
n v	GaQa5H8
n ⏎	OVX<G9U
n'a	Ma@VCU9
n'a pas	Qb@Q7V;
n'avez	@1DKf@X
n'avez aucune	O9BRRIa
n'avez plus	@CKJbMB
n'avez rien	18LPdHX
n'est	U[E=J@N
n'est pas	fLKEBGF
n'est plus	M^PJDK:
na	PNFaY6'
na de	XNQ=PU4
na het	[8OKTLE
na verzend	aKGNIOK
naam	dQV@>G2
naar	cBQE0YF
naar de	]PN;AY0
nach dem	PS5G/@^
nach der	I=VDQIZ
nacht	FLI>a[7
nachzahlung	L48dI41
nachzahlung ¤	J;?YS9>
nada	'?ZUq8B
nada .	:4Ja^BJ
nada :	:=eHWLG
nadat	gBNK@NF
nadat deze	aIILHNK
nadia	NV98QBa
nadie	U]G>@JG
nadien	PXMI?MR
nadine	YUTDAN;
nagpur	O@NWONT
naidoo	]SSCKF>
nair	?HQ?JPa
nairobi	c/FY4SE
nairobi ⏎	d7Ja9<7
naissance	JaMNML<
nakagawa	7PSFaHF
namaste	[bG;;87
name	1g<69Nl
name .	Ye9H?V.
name :	+aAFM@e
name and	a;C@7?e
name for	8=JDFa^
name in	9OJ>@Gh
name on	aFR<7QM
named insur	G_IHSL?
namur	US:C[H?
namur le	Z>@GaKE
nashik	@<HaRET
nashik ⏎	B@JaSHH
national	HUB^8IM
natural	oWBH/@D
nature	^<IY:HU
nct	M^TJFE?
nd	aJBO>LF
nd february	V?UW=S=
nd half	aFJBQD?
ne	IUT5UGL
ne le	AR_NHM:
ne pas	A@a?dDM
ne pourra	Sb@BCE:
ne sera	<J@Ba<]
ne seront	Gb?LXJ<
ne sont	ZXLKKH=
ne souhaitez	G>jNIBE
ne vous	HS7AfV3
near	D/8P24q
near you	=2=69:r
nearly	4fQH*X<
nebenkosten	XB5W<Ha
necesita	[BIK@MZ
nederland	SZXF<FA
need	;ILCZUU
need .	"92^aaL
need a	OF[LCa@
need by	SKC?W?T
need do	9FVUNHY
need it	m6P96BM
need not	7FFIb>T
need the	[PXA7a;
need to	.OQOd&Y
need your	OIV52[P
need ⏎	D]=[>HQ
needn't	"%E]_=c
needn't do	17MMKIh
neemt	a?:E[MC
neft	?JLaFKC
nehmen	BUQZOG<
neighbour	R/:N9o@
nein	a?XG:M<
neither	h8H:KBI
nel	MCaOSH:
nella	O6TR4Ea
neo	fG=I/6N
neo ⏎	aWCQ??5
nergen	LP5FBbV
nessun	;U:DgIF
nessuno	Q3WDTCV
net	](=w4.#
net days	h<K3CG7
net pay	9FKq>E2
net ⏎	c@Ea/=2
netj	=QPZBKX
nett	LKOYUI<
netto	PH@h>@5
netto ⏎	aC;I[MD
network	7VR<S[J
neu	R]F75WI
neue	>UR.I:_
neuen	Ja^O:64
neuer	:GTNR?a
neuf	aVJH=J>
neuter	^IID;JR
never	TGKR%Ua
never ask	AENc?BU
new	GKIBHcS
new addres	E;^KUHZ
new agreement	DdLMMN<
new amount	1<D[a@L
new balance	WGJ9YH3
new card	:UAJQ7Z
new certificate	FaJJ[K2
new customer	E;FDBh>
new deal	Kk>:88G
new one	OX[HI>D
new ones	>g@I5;P
new payment	c?V@KLD
new plan	CaNKVJ:
new price	B@^C^=J
new rate	M1Zf6B@
new season	GcLEAS5
new term	Ka;HBIa
new year	I?^6AhF
news	@@DfMCW
news !	4REYYa3
news from	MYHMH<Q
newsletter	?FWRCZN
next	HNU;N?^
next bill	CW@OaA4
next check	?aHBVEM
next day	6K_H<BR
next inspection	@RD@BFX
next instalment	gAFHGL<
next on	EQ:E^BQ
next payment	a*BY>AJ
next premium	c;@VMN;
next season	=>ZIa@V
next service	.a=8G?S
next test	AmEHEF1
next year	AaeE;F5
next year's	V5YK<E_
next ⏎	9HP?ACf
ngozi	:ZFaLT6
nguyen	Re:VDC7
nicht	9HTC]8a
nicht .	8C7/i@i
nicht ?	A@TIHWY
nicht bis	m-c=.B"
nicht drei	XI[MFM6
nicht ein	TW?KVMD
nicht gezahlt	ZH?KWMI
nicht kündigen	LGcOKN<
nicht mehr	6aT9cB;
nicht mit	N9JJOXX
nicht nötig	BY8S?LY
nicht rechtzeitig	iBUC:K7
nicht tun	62PUXGZ
nicht von	;oT?6A%
nicht vor	;7;[;Gb
nicht zu	:GSG]GW
niemand	R:;XQG[
niente	<8Q[]QQ
niente .	34UZRWV
niet	NNQ;Q<]
niet .	VaDUFI4
niet ?	5C_?LD]
niet betaald	q=8A:I>
niet dan	wHB@1D9
niet door	Ya;JRK>
niet eens	R@?[CJX
niet in	QSNW;LM
niet mee	aF@CMJW
niet meer	4b16bAV
niet nodig	;VPCPIY
niet op	RY3EWHU
niet te	6=AZZCa
niet thui	<:BB<Ci
niet vanzelf	AfDKCH?
niet verlengd	=h0J]I4
niet voor	;cHD]K9
niet vóór	a@^6E<F
nieuw	.oBRGPB
nieuwe	G9aMQ@V
night	EaBCNaD
night .	K[C@HQS
night before	I?ID@Dg
night from	B?FC=aR
night of	e3E7CTA
night ⏎	HXXOY5A
niks	,IcNa>B
niks dan	8VaESB8
nil	">@K~6B
nil .	28F:fJT
nil ⏎	8QHRo9)
nine month	@RWa>IB
ninety	aD^=EF8
ninety days	XQZEII>
ninguna	<3Y]?MZ
ninguna de	E:jMMOI
ningún	7d*T_HS
nl	RPHV@T@
no	?LIM]E^
no .	G[?VR<T
no action	.=9ViDS
no card	^^2D6V0
no cash	^cI=5N5
no change	IbF=?R=
no charge	F<LY,X^
no claim	]?;@:Ga
no earlier	>cJKIGB
no exception	i>G?<G?
no exit	HZ?N^E9
no fee	N6H?Q>d
no form	=4f^>IK
no further	SS?Od=/
no gap	QP^LJE>
no good	7HGDKBd
no hace	:9CaaIA
no hacerlo	aEUM@OJ
no hard	>@hJXF:
no hay	MRV<aH5
no hurry	d@IWBG;
no interest	TWK@>[?
no join	;=CGCi;
no la	<YXS=JA
no later	a8mW*>7
no lo	G]bV3E,
no longer	:fCNh3*
no me	aMUCEE=
no money	[3S[/<X
no more	L]<7a>*
no need	0NIaR?S
no new	:EEg=DL
no nos	PQ^<DF;
no obligation	54K=8dX
no paga	cDBD=FY
no payment	JB@8^=Y
no podrá	gCCI@MD
no problem	:8U?Y^O
no puede	U0EUAE^
no recibimo	TBPF8H[
no refund	O_Q6T:F
no reply	<@c[PIA
no se	Ad5Qa?H
no signature	R]OGWH9
no te	=Ca8PJY
no tien	F9YYPFC
no tiene	<-:d[DY
no ⏎	JVJ^W:0
nobody	?JLO_XB
nobody will	:aBYYC8
noch	ag<<EB@
noch bis	8fD/aNB
noch ein	=^EJCLX
noch zu	dLLEINL
nodig	G^L@JFP
nodig .	K]OCRI<
nog	fRH1Y@9
nog dagen	aG>KVNG
nog een	;XUDaII
nog even	9aQGSC<
nog niet	r@?G3I=
nog open	kB>G@EB
nog tot	M0XITJV
nog zes	W]6J@JS
nog één	a?<M[NK
noi !	Z<HFQBE
noi .	X:CFUMZ
noir	@TaFTGE
nom	YaFF<P>
nom ⏎	QaRMJL?
nombre	]BU=:Ia
nomination	ARCGEHb
nominee	>^JCCMQ
non c'è	CBaEVL>
non ci	?@VUKVT
non desidera	a9LIWMA
non deve	2:Q]ZGW
non devi	<6Ca[XA
non la	GRaH;GD
non lo	YFYFNG:
non oltre	TKVSMF:
non paga	LCDC;Za
non può	bKFG:KR
non refundable	Y=XEUII
non si	Kl&<ZEO
non ti	=RNI?_E
non è	gR0P?DU
none	:AS?_G^
none ⏎	<EUBVZT
nonostante	aKFKCNK
noon	IJT"0Ya
noon .	:SMA9XY
noon on	ISW2J[G
noon ⏎	a>K?<PU
noor	6ZRAQSS
nor	]?;;[FE
nord	HWUaAE8
nord ⏎	IORaEF=
nordlicht	Ea8X4@S
noreen	ZV8S82M
noreen mulhearne	ZbLD=F8
noreen ⏎	SN=a=8K
norma	W?AGVJR
normal	<*NIQPn
normally	E8Gc:]@
norman	QBD@X>X
norte	ISM8UCX
north	7GBD^?a
northern	b3CV/<S
northgate	=FYHEVP
northmoor	^JOEV;E
nos	J?WPXDS
nos ha	^:5c3F:
nostro	SYHEUK>
not	SRIBP_?
not .	]:KHBMW
not a	-MJQVMd
not attend	S;IATEV
not be	CW<4UZP
not been	mUH<3B;
not cover	[L[V5EL
not drive	X9HC@Lh
not extend	Ub>OLN:
not for	5Rr<*J&
not have	99Aa5Ig
not in	e>GXB;9
not includ	V]UIBK8
not later	YX?E8UK
not less	JAjNKN;
not make	::LYSIa
not need	;^7T^;E
not paid	y5;N)7*
not pay	3HAGtC?
not reach	h>IR=L@
not receiv	eKKKEKI
not renew	5z)JV?&
not requir	Y=JI]I>
not send	B@KDaIY
not take	;GJYXMV
not the	]U>a7B2
not to	GPPBbV,
not transferable	BjLG><;
not valid	6LCB<fO
not want	Q=eNFM=
not wish	T:eNHN=
not yet	aQJKBCQ
not you	5NOcSBC
nota	Q5F^AAY
notaire	_C>S9P=
notarial	X:N@ZAI
notary	6QJYBUX
notdienst	DZRXBL8
note	Bb]/O2S
note .	S;[?7Gb
note :	M@WKCUX
note that	NXaJOI<
noth	"=H=~Ag
noth .	"OQ=bUV
noth and	DYYCP?A
noth else	:UXFcH5
noth for	+-D=k_O
noth further	G9K=dKT
noth has	Q^H]4A8
noth is	*CVJa7b
noth more	;R@DdK@
noth owing	4GN@_JZ
noth to	""FHlAm
noth will	7a89]FJ
noth you	?6Y[FHX
notic	>fLFQLI
notic that	B[KNWK9
notice	R8a?O?_
notice .	H?M@NBh
notice :	8M<:ReY
notice about	PaTF?J;
notice before	b=^KCJ?
notice by	>;iLGB>
notice date	P=JDVJX
notice for	g6HBEKW
notice in	[/SAcGA
notice is	R7c?MGV
notice no	MBZBZH<
notice of	X4NS:<b
notice on	3Z^GVD=
notice period	IOYMIM=
notice that	XdO;6DC
notice to	PCJGT6a
notice you	?W9BbEH
notice ⏎	aJHT./V
notifi	G]bG@L1
notifica	aVGKCNE
notification	aSAIC[@
notre	WXD-_?>
notre part	aFAGRLH
nous	GSXKO1N
nous .	BJEEbBP
nous au	E7iF?LP
nous avant	=?^E=<X
nous avon	F;BZSCY
nous est	6CVFeME
nous l'écrire	>=jJFNF
nous le	LfEH>T:
nous ne	LgMB9F>
nous parvenir	M5fE=T;
nous somm	R>aLU@F
nouveau	9MHMR=a
nouvell	4PiKAI;
nouvell de	;?kMEJA
nouvelle	<QQW>YT
nov	f;&DPDR
nov .	R@:QJPR
nov and	ZO>OQG6
nov to	S:JJBaE
nov ¤	l7F<S7&
nov ⏎	>P8GUMZ
novedad	6X_KFJF
november	dK2_E>>
november .	=U2aPS;
november :	Q8FaP>Q
november and	M9N_H3Y
november at	;:FIHTe
november en	^B>J[NB
november und	c@7B:LZ
november ¤	mBK2=XD
november ⏎	RaP7P3N
novembre	a<1RaA<
novembre .	X[=VLD1
novembre :	OGK:ZFD
novembre e	[A<K[MJ
novembre et	SGG=OIa
novembre ¤	U@QVD@?
noviembre	e03ES@X
noviembre .	Q<J@DGa
noviembre de	hB?>IGQ
noviembre y	^E3D]K=
now	HMA5__K
now %	9_ZBACR
now .	][2CPBB
now :	7VC<jI=
now and	>RIKH^Q
now clos	8DW?fH>
now due	gDM8DIM
now have	JCJ:YR[
now runs	ERBL9K[
now ¤	=Z<1Pb=
now ⏎	cDL9CGU
nowak	TMJ9aHS
noël	GINa[C<
nr	A^NaH0E
nr .	AZNaI0K
ns	@[WTRG?
nsw	bRRG>JB
nsw ⏎	aXSJ@KB
nu	UWR6=9V
nuestra	YHQXFK<
nuestro	VLa70CZ
nuestro :	TRVL=NH
nueva	RZG?PKN
nuevo	;JUP^V>
nuit	T<dMFLI
nulla	+W;UeVQ
nulla .	;YHYYHB
number	FQ:=0Xm
number .	>HPG1fT
number :	1ZC72Cw
number and	LZC;9XJ
number by	aWAEC>G
number of	WdIX6C0
number on	ZGDb6V,
number ⏎	aGFI0?a
numero	SON6UBC
numero verde	U@SCWLD
nun	cTI?DFA
nuova	:aIXQE1
nuovi	>7[FaHV
nuovo	TPT>KDJ
nur	:WL.:u,
nur für	BB=W^ZD
nur noch	8bMA<WC
nur zum	aGQM?NC
nurs	hiGA/A,
nurse	4RLL?Bb
nursery	EZ:+^6O
nursery ⏎	;P>5[;c
nutzungsrecht	BSD@YLS
nwosu	Z>E;SNW
nwosu ⏎	UAF<UD^
nº	NON:PCa
nº ⏎	QBS@ZHB
nächste	,[aF;8O
nächste abbuchung	EIaLGMH
nächsten	;?aGaG>
né	TTJH@AU
née	?<MLTFa
née le	;<PLOFb
nötig	?X8Z:JX
nötig .	?X8Z:JX
número	=SK:1cO
número de	VKSG=LY
o	iVS9.>F
o .	d8:H?D_
o b	D8LIGLg
o con	gP?I=KF
o en	gYB<:J9
o pec	C<hLBLI
o por	cWTC1H6
oak	n6R?%Fi
ob	G4[D@Da
objection	fXKFCJ9
objekt	O=?>aGL
objekt :	NDDBaH<
objet	<RRF_FJ
oblig	aL?=BCU
obligation	:JH9HcQ
obligation .	9;G@QU^
obligation to	A?PGEf;
obligatoire	KJUL[M=
obra	G^??[FS
ochoa	Za>K69L
ochoa :	fIK@=F:
oct	JTDIX?J
oct to	SGLT4IX
oct ⏎	^WKEZK/
october	OHJLB%f
october .	FCTUI0]
october and	_BKE:=^
october to	LYFLa<F
october ⏎	EX=D0=Y
octobre	j;MW5BG
octobre .	YGWKNM@
oder	uUZ/"7/
oduya	5YEXFCa
of %	TUZP'ND
of .	WPEWD7I
of :	XaF9VA1
of a	WZYI;LA
of account	R>S>[KJ
of addres	J]MMaN>
of admission	EDOJKLa
of america	LaNNML>
of an	J;XNLN^
of any	EEdE8FQ
of assessment	X8F[OIO
of august	TLHX:GW
of birth	;YJB=J_
of busines	_MCS<@>
of cancellation	YLA@aM8
of charge	9GRaT4Z
of commencement	QNLK[O@
of contract	EbINJJ?
of cover	3vA>DG.
of date	1tGHSB%
of days	V<^LSO@
of december	V0=PWJR
of deposit	6DMWFY[
of each	JW@=a?E
of employment	D8K=FJl
of eur	e>I=CZ3
of expiry	@vHIAH"
of february	VDUaI7J
of grace	fGKE?ME
of india	E>ISQKa
of insurance	HgIAAG8
of interest	5_T3=E_
of issue	8aN<HG^
of it	aVaK%7F
of its	LQaI?JD
of january	HMD9^7[
of land	H;N^<Ha
of march	@]3XQLE
of may	8J:aQ<Z
of month	=:]aXJ=
of motor	?RH?VG]
of my	W9G=ADg
of november	DQFYT;L
of october	PHRM@I[
of one	S<WB6i3
of our	8CTW@ZX
of payment	EIPVc;>
of port	LCJOaEI
of premium	V]IB>MB
of r	a<;T_O"
of registration	CJLJAIa
of revenue	DTLZ_K2
of rs	b3=Ta/4
of s	aTPW8?>
of secondary	U9G@=;[
of service	L;T:[JV
of shar	a;IV<C?
of social	>NMf<J:
of st	d=J;O<H
of stay	HkLLLA4
of ten	C7XG]^=
of that	]QTSVH+
of them	cGP8ILM
of these	CbQPPA5
of this	FM?'HZc
of twelve	@UYaGC;
of up	GTD>ONa
of us	Q,dcC3K
of via	_=REBX>
of which	YWT;HFH
of work	R2K;T=a
of year	:VE=YFY
of you	YF]C28_
of your	G>UNcGO
of ¤	j:F8Kc>
of ⏎	QV?:BPY
off	CAN.Rz=
off .	Ja=KMNG
off a	8OA7Cj:
off and	LaAFK@G
off any	G=aIE[?
off auto	U)eDb:2
off by	YCL?aB=
off for	XBCN&Xa
off if	UFKID]@
off in	E@iI>BK
off on	LDA3P^V
off so	JaB_5F=
off the	MSI8_T7
off to	TJ>>a7G
off until	UMTLG]7
off your	R1Q,VfK
off ⏎	8P:<XbB
offen	tM:1KB2
offen .	ZOL9VEA
offen sind	eK@IALC
offen ⏎	hMNF7NN
offence	VaL?N@F
offence .	NbHJECD
offener	bYIF<L?
offer	F?-I?uE
offer .	<HI[Da9
offer of	K8JSEDf
offer to	mO93M.K
offer you	X[F<>9S
offert	9HL<Af4
offerte	1M:73pL
office	NGO]K/W
office .	Rn<@?<E
office by	UH_7Q3I
office clos	k?DA;DS
office of	RFGZN=N
office on	6;La]GF
office ⏎	VA>PNEX
officer	A0H1Eka
official	7OH>]VQ
offline	Za;MVK=
offre	AS==VaC
oficina	AiBM4AU
oficina de	IXOD:LV
oficina o	ZaHFGK9
often	RA]C[E=
og	Q87ZEF]
og link	J?;ORKa
oggetto	=[HPWPM
ogni	Cc?PYDQ
ogni anno	ON<K[Ma
ogunleye	<MJZCTM
oh	KRB;H9c
oh ⏎	N;KIXKa
ohne	biB3,LB
ohne abzug	vFE:6<A
ohne kündigung	O4kI?K8
ohne weitere	mF?I>NI
oil	B8D7cQO
ok	W9CWQFF
okafor	ALJ1V>d
okafor ⏎	?JB;[B]
okonjo	9]ALXB:
okonjo ⏎	=eGPIE<
okoro	A_HF;BS
oktober	N/AaUO9
ola	PGHB;Gc
old	;V5ZQGW
old card	Q0JG?Fo
old one	9?>bT8]
oldershaw	aKMLJNG
oldershaw ⏎	aKMLJNG
olga	F@LYVKJ
oliver	;?IY8Eg
olmo	<Q>WH@e
oltre	ZDZOPE3
oltre il	NLZSOG:
oluwaseun	P6><WM^
om	ADZ@JH[
om de	ICMBaJ?
om te	RNQGYJ<
om uur	>[JQ4?Z
ombudsman	W;EaRI8
ombudsman .	dGGNIOK
on	HW>TXIQ
on .	ENKRe>@
on :	2UFQ^JS
on a	HZMH9DZ
on account	g>FF4A[
on after	QbQ@I@8
on all	8<BP=l@
on an	RaYMJM;
on and	KAOQA6e
on any	DXICC[=
on anyth	N5DV=YX
on apr	8VN]RJG
on april	,WKfHPL
on as	]83V[FI
on at	G>MIUSa
on august	0aJUVBC
on by	J4EKSC_
on dec	FK9Lb#U
on december	Z6BaU#L
on feb	PR:9HTW
on february	OdJ@G=T
on file	@YaJ3BW
on for	F>wHX6"
on friday	BSZ[X=.
on from	K6DFGZc
on hold	66C73dc
on it	Ba<4QNN
on its	%Fcj[0"
on jan	QUFaNI/
on january	@S0SaCX
on july	P@W^G;O
on june	QaY?4PF
on late	ZJMR>KD
on loan	5XQ::Fa
on mar	ZHS8O9U
on may	"WW?aET
on monday	S<X7U>S
on my	^]HI>E9
on new	XZDIJU9
on nov	HM;[GGV
on november	XNDa>B@
on october	aDOQ*8_
on or	P>Uj9?H
on our	QL6-[RO
on sale	ZT<32c9
on sat	H3Vd63T
on saturday	>;ae0ON
on sept	NL9E[FU
on september	PWa=4=T
on st	ONXXY=+
on sunday	a6Q;4K[
on th	7aZ]WJ;
on that	LY[U?C?
on the	cN@@S9S
on this	3m7:V:*
on thur	M@M8KFc
on thursday	T<PXN3U
on time	TBKO@F[
on to	Gd3TW=>
on top	_>Ra8M;
on tuesday	NCQ_44S
on until	FGSDdJ6
on us	*->FVz2
on vous	VOPX6VK
on wednesday	GFWL8Ac
on with	Z9=F8Fg
on work	?TG?XBV
on your	Tf4^H>-
on ¤	J?^F]IB
on ⏎	V1IZ;4f
once	WadII>.
once .	0QRgOF>
once ?	cHKMJOG
once a	QSB;VDS
once it	bZIF?E7
once the	N[^B,[D
onder	e9a<<F;
onder vermeld	eIJ?@GG
onderwerp	KO]BSB3
onderwerp :	OSYDPD8
one	aSR2G^?
one ?	B?5B9Df
one and	IaH?Ea5
one by	VDFY@DP
one come	ITT?8A]
one day	SQGI?ZD
one free	LPJJ]P:
one from	BcHFRGD
one go	fGMARH:
one in	WaUF@D4
one is	PQE_:<H
one month	W8KJGLa
one of	[WIZ+]4
one on	D:H<g:V
one year	8QbNTT'
one ⏎	Z5G;PaG
one's	W?P4Y:X
ones	Ck8-WN@
online	^[F4=OK
online .	^c?92JK
online at	OcJKGMC
online by	[6S<9XO
online from	KGKaGT:
online or	JhGBAEF
only	8VB27yQ
only .	<6Q)@eZ
only if	ZMG@W>O
only the	O:JDZIa
only until	=aEHDTK
only ¤	7DJ6;q4
only ⏎	:=B:aVX
ons	GFMIP9f
ons .	OOMA>Ea
ons een	G;UI^LE
ons kantoor	eDNKBMD
ons niet	JDWZKK=
ont	4IUXDFb
ontario	V^MP?D8
ontvangen	9O9CpPK
ontvangen .	PU7F]JH
ontvangen op	5E@>oIE
ontvangt	E?IaRHA
onze reken	aLD?UMJ
ook	eTEIGBF
ook niet	?a9J_KD
oost	T<[U9@?
oost ⏎	VCEU:@E
op	8IKaL6b
op de	YLQCT9H
op december	=D4Fm:Y
op donderdag	T:FF@Gb
op een	=KUaCL@
op en	NZKH@IR
op februari	LWUXB2C
op het	]MNGNF?
op januari	QKIQR4U
op je	D?Zb>JA
op juli	M=JJQM]
op maart	4YRRH;W
op mei	XQVJCJ@
op met	ZaDHAM?
op onze	ZT=<XJM
op proef	BXTKHI>
op te	SLa@;I:
op tijd	Pd2FXG;
op uw	3MBmOD2
op vrijdag	VTQG=HI
op zaterdag	4QHV:ZY
op ⏎	]8^4>>V
open	VGR-.YZ
open .	nKO>?78
open :	KA8KTFb
open again	LMWD8=^
open balance	AND;@>h
open day	YUX@B9H
open for	aWGJAG@
open on	QCO:QXN
open the	Uc=E:U/
open ⏎	cPTB1NI
operation	VURA;CT
opgezegd	?4UIcD6
ophalen	7[PF?EW
opnieuw	ZHe>7I1
oponerse	EIaONPN
oponerse a	EIaONPN
opposer	P9iMFM;
oppure	hV9G9KI
opt	G5PM2aW
opt out	H6P;5aY
optician	;WS7cJG
option	fGNV>C?
opzegg	<&X>hD?
opzeggen	YO^=@B&
opzeggen kan	a+bDCG7
opzegt	D5PALDZ
opzegt .	C;GCRFa
opzegtermijn	RZTLA@"
opzegtermijn .	YTLJKI;
opzegtermijn van	Y?aKGMB
or	paL<"QM
or a	TSRTQ9F
or about	:8Fa=Aa
or after	.?RK;Yj
or ask	eIIFFKA
or at	P_F<PR1
or before	eGSg"/+
or by	W0T^2=P
or call	K_ZE=AC
or cancel	X^:JUK9
or card	[6AC9SV
or in	G_WH?DE
or it	R1W02^[
or january	;=FACPj
or just	D?TAaGO
or km	5EACQ?c
or leave	D>SG9L_
or more	<GYGFaG
or no	aFW@EAL
or not	IWH@DEa
or on	VVKG>>Q
or online	NgAKDL7
or pay	gKKKBIA
or ring	YDY:<ZJ
or send	^9GDCK_
or the	_HHJ>Z=
or through	bHTF>JE
or transfer	jFH?G=B
or we	dRF?<;S
or you	O[JKYL4
or you'll	=iVE=?7
or your	bZX4&Z+
or ¤	X8AYEa5
or ⏎	a@JPCJI
ora	8FPMS_O
orario	@BhLANE
orchard	L9>+RZU
orden	E[@NTGC
order	C5;@ajE
order .	C@J@NaZ
order :	PWHWI9I
order a	QdE<:S7
order by	3V@7>l:
order date	UAE=a;C
order for	FIK@c>?
order from	;=KbBZ>
order of	@FLF^LQ
order on	[;J=>@]
order or	gIMM>JE
order plac	?HGHFd@
order that	a@H9<D[
order to	?AKZd>:
order total	VDL;P<Y
order ¤	WJM9PTB
order ⏎	d5GD^7J
ordinaria	FAIXaJ<
ordinary	I0Fi1US
ordnungsamt	H>E7b=T
ore	KTNTM<M
ore .	PTVJ?KB
ore :	GaOE>F=
ore del	DRRI@Na
original	2UIIb=R
original ⏎	MLQG^K8
orla	MVV:9RP
ornella	U@FB^F?
orthodontic	Z>J=YF0
orthodontic ⏎	^>K>SG1
orthopedic	YHRW@M=
osei	HP7VF?[
osei ⏎	HR:ZIDQ
ostheim	R>DVK:;
ostheim ⏎	R>DVK:;
other	kSUE7B;
other .	aMJDAHH
other half	e?KOAEA
other ¤	h5EJJ1M
otherwise	n9u("80
otherwise .	_8h@9B5
otherwise the	[BQ=:TR
otherwise we'll	TbOB>?9
otra	JOOP6BZ
otro	DCt>6MH
otro año	F<hJFM?
ottobre	Z0JQUIO
ou	~PW,"9H
ou en	mEF>9FA
ou par	aSM93CS
oude	FLIC:aX
ouder	ZGLB:EZ
ouder ⏎	[=QC>GV
our	DJ=KD{D
our account	w<E+RA1
our agent	<KH;Cg@
our bank	a@H=F[:
our best	DLQaLG?
our client	nIB4OCA
our fees	:CEXJHb
our first	?MaNI[<
our office	K[JXPG9
our property	RPUI@MU
our standard	KgHDDB=
our team	X5H[7@W
our term	_2a@.<a
our warehouse	:DKj7@C
our website	V=GFUIX
our year	8C]O_I4
our ¤	Y:KC;d>
ours	MYAERZ:
out	=LHO^JR
out .	ARTIU4U
out :	G;BV<Ke
out ?	]DZL>CP
out and	aUCI4[9
out at	K3N^P7P
out by	<aHTP2Q
out for	SQE_OA5
out in	9DBCPVc
out of	1QHAt2K
out on	XRCQO@C
out or	>T]MDU@
out the	@4Z9^Ic
out to	QTTQ=HL
out with	Y^DMDG@
out your	L>KVCDY
out ¤	ODN@:[T
out ⏎	_;C@<?_
outpatient	B>IKILf
outside	c+=0@^S
outstand	V&E_ZS"
outstand .	UIKG[M<
outstand :	9IN]YKE
outstand ¤	_JN;QFB
ouvert	L7Q[O_5
ouvrabl	K;[KWLF
oven	>]]U;M;
over	CcFKMVD
over .	;q@UJD3
over and	H:CJFTa
over christma	_?V=:EY
over for	76^^c@4
over from	UEF:aDQ
over on	Ja>7UDC
over s	?=KSA_O
over so	>ZHIFJU
over te	cCH>EGT
over the	S@a>G:X
over to	fHK>KAN
over ¤	C4G3_g4
overdraft	ZLWQ2CP
overdue	aJU3R;I
overleaf	bJSI7KI
overmaken	y?996=<
overmaken ?	eFEGEGF
overpaid	<:Da_B5
overtime	I>G[?EQ
owe	b8BUXG6
owe by	hNMB?ME
owe noth	B?JCaLR
owe us	K@IRWZ=
owe you	(DIv,AK
owe ¤	vAF&SA.
owed	K-PMa7U
owed .	;KNChIA
owing	K?F4i?C
owing .	9UM@iG9
owing ¤	nJLG9M>
own	@jM<<VH
owner	US=Db:D
owner .	GBI@[FT
owner :	;eGV-CW
owner name	FaLGVN<
owner of	EHO;cEN
owner ⏎	_>E8VCS
oyelaran	XV=NUB>
oyelaran ⏎	SY?OWD>
p	B^JH<M^
p .	>SFMMBa
p a	MjS1OM/
p m	VRS<49a
p o	Y1@QEGa
pa	DJI:[Ha
pacht	gC<<S@?
paciente	X@G@OEW
paciente :	X@G@OEW
pack	SUP(ROH
package	;]M4][0
pads	B@GDc>R
pads ¤	EFN<ZEX
paga	[?2HBa_
paga a	P<LF?Ja
pagada	<AEBkIF
pagado	S4>1^FK
pagamento	TB<YT=;
pagamento :	eT@EDKF
pagar	xL&<6BK
pagar en	eIGI@LG
pagar ¤	kHDH=LI
pagare	Q1W5R@W
pagare entro	W@WEQJC
pagata	X78@LJa
pagato	E.FFgSE
pagato il	2CREkJF
page	JLA*39t
page .	]RO?MIJ
page of	PWIC>LZ
page ⏎	WQJF>KW
paghi	kY=?6B<
pago	_'FSV>@
pago :	K:VVOGR
pago de	_I@DUKG
pago ⏎	gH>LBNH
pagopa	oC@>8J>
pague	l@7:HR9
pagó	aEMIIKC
paid	J=@Vr,?
paid .	T?P=H?_
paid :	aJLLSI<
paid at	q=H9IB8
paid by	N:<IjF<
paid december	hJKO>I<
paid for	RQ@GV1P
paid in	KJ<KTIV
paid into	ACIh=L>
paid it	ZXLNNK9
paid january	2eHZ^E1
paid no	fIIIHLF
paid on	G(LeZ6F
paid out	IBZb;HA
paid plan	UEaE7IH
paid r	f=I8NF5
paid thank	gNOA9NQ
paid the	X:ID^G=
paid to	JFL_TA;
paid too	=LNa9LV
paid up	1c9G[.H
paid with	)9Vas>0
paid within	LEWQ9C]
paid you	S>DYC=L
paid ¤	_:?LD2Z
paid ⏎	AS<PT+_
paiement	JDPYJa.
paiement :	gFNF<K@
paiement par	ZDZI>ML
paiement ⏎	;DYaXBB
pain	EJSEFLb
paint	?5IQRP_
pair	/YEUNRN
pair of	AaLDSW=
pakket	KQRJ@[?
palestra	UD@BVGW
pan	@OZFF>_
panadería	Y=QGWL@
panel	9hITHX-
papadaki	BSJ<^AP
papel	_7R=;;X
paper	JD@%WBh
papier	::U?QWa
par	7OUT[LJ
par .	4RC[^HB
par carte	[CBAVH@
par chèque	aQ;7TFB
par courrier	@MMYRCT
par la	C5YOD8b
par lettre	K5iMNMB
par mois	5V_KIO4
par téléphone	]@aNCAG
par virement	G:9bV;>
par écrit	D>aJXK>
para	aZR1AX9
para el	dNA1PR@
para la	8UYBHHU
para no	e=RK<NI
para que	OH^H9LN
parade	M?I;@<h
paramaribo	e:BGCFR
parcel	B+TGUT_
parcel ⏎	VJFVVC0
parcela	cKEC8HS
parcela :	cM@C9HS
parent	e3:;a(U
parent :	[;EFYGN
parent de	GC[C]F=
parent even	N;JGE@b
parent of	[=I;VFO
parent ⏎	W/C?V;Z
parish	aDVK+NM
park	>fH6dO;
park appeal	BMOJaME
park charge	TBI:a=>
park in	aEKKIZ>
park office	SHQAYJ;
park on	Z7FGB>f
park permit	AY;EVBV
park servic	=KHR=Kc
park ⏎	XXM>W:@
parque	<?K>CbQ
part	Z>QT@=[
part .	B]OJZ<F
part and	aQGIHDN
part of	W7UZ@<R
part ¤	bJM=MHE
part ⏎	EKPIJ?b
parte	FGYF]?F
partie	NJSaOA;
partir	DRXQIV?
partir del	PILUNY7
partner	J@JUD@^
partner ⏎	]FB=@CY
party	iJb/;4A
party give	GAdONM;
parvenir	b1c?1P6
parvenu	CFCGdMF
parviendra	Q@<VPLZ
parzelle	fD=?UC@
pas	[?NEODW
pas .	OaJT<F@
pas de	aSL:PV/
pas les	dW?GDDD
pas reconduit	Dq4LCL9
pas votre	8aXGRKD
pas vous	MXYGEJ>
pasa	]:_8ODH
pasa de	A?aEZLK
pasado	XO4RLFX
pasar	kNGF8MB
pasaremo	6ROGeK@
pasfoto	IaGLJLA
pasje	IV;KYLR
paso	Y?YSBI<
paspoort	Qa=JFGF
pass	7rRI>L9
pass .	UEaY4D6
pass is	5OX@1SY
pass on	JaJTBB9
pass to	]]B8PW.
pass ⏎	=l<B<6E
passa	dV?Y-C8
passe	1cQ<R8R
passenger	B<<X5.n
passenger :	W7ICG?]
passeport	EeHKGH:
passer	a@K?NR<
passera	I=NNJLa
passez	a^FI=H;
passport	Kg@G?3O
passport ⏎	BfKJSJ6
passt	<JaKEHX
passé	HSW7SUB
passé ce	NMZ>DVL
passé cette	UYQB6DH
passé le	@aFKLMG
past	Pp?M":G
past due	tPD9)EE
pat	<3]>SR_
patente	Nc;A;IL
path	OAO?9?d
patience	>SJB?bX
patient	U@;AL>d
patient :	CVB-P?a
patient name	>GOM;Og
patient ⏎	BNMGDFa
patio	V<WB;]U
patiënt	XKGX?NI
patiënt :	XKGX?NI
patrol	>[IEC<Y
patron	OAYBaD1
pauline	MSWRMF?
pause	Y1i=7;R
pavilion	FCPTCLa
paw	?[ZHBF?
paws	TTK4bA:
pay	c;>YLX7
pay .	2V<Na4X
pay a	?ZY:XLA
pay as	WOO@BJ]
pay at	t;I:>U.
pay before	QLA3Hd1
pay by	~<F"M;"
pay date	8@Hb@FP
pay for	.aF;1aW
pay in	^?FJ"XT
pay it	g<DY=@J
pay no	^IRD@X=
pay noth	M4UC;e9
pay on	a0GE^:@
pay online	|9I94B7
pay or	dMNHELJ
pay period	9DJiDJ:
pay r	>AKaYC@
pay the	IR=Q]V2
pay this	aGJGGEH
pay to	J?M_4EY
pay until	6?ITZ_H
pay within	a6GT/?V
pay you	"LEk_ZL
pay your	<m?7>=5
pay ¤	c6JKLFK
pay ⏎	54G_^UN
payable	BHBrP1A
payable .	8DPVcBK
payable :	YTNS?NF
payable at	RHLAaF:
payable by	GSD1a<W
payable en	fIJ=@JJ
payable in	^[MI2>E
payable on	XOCS#8[
payable to	#8Iy3<V
payable ¤	P_I5VE.
paybill	jIMF<CE
paye	<>Hc=HS
payer	]D.%P5]
payer :	9HL:ZHc
payer ¤	jIHC8IB
payer ⏎	^@E:GGY
payez	U8G>Gb7
payg	DIMM;Ha
paying	OS;9_S?
paying the	aTMCEHG
payment	b.:_bG+
payment .	N9BKf8O
payment :	YEOG_>+
payment at	DEUaGK@
payment by	R[E2O9R
payment can	cIMZ;L?
payment date	6IOp5J<
payment due	q0GU:7"
payment for	qRW-<?/
payment is	9JE[VcF
payment method	XW>PHC?
payment must	oLKC:KC
payment of	R<9CQVZ
payment on	_;GSUE2
payment plan	h?@/RE/
payment receiv	P?F<_F7
payment schedule	Q9C]JDL
payment term	iJN>>HI
payment thank	_LJE8NW
payment to	2SBoI<4
payment was	e6C>EY?
payment will	.OGa[F4
payment ¤	OB>Ba6Y
payment ⏎	QQ@^>5L
paynow	P>JW[81
payout	0?Ks1:5
paypal	7ZGVd:9
paypal on	8]IVa:<
paypoint	x:GB.E>
payroll	B@;aP;Q
pays	6SDbRTC
payslip	*MBz8:%
payslip ⏎	7@Fl7G;
payé	E9<[b66
payée	_DSJ>MO
pc	9c??UR<
peak	9gGJ<BQ
pec	@NgDBU7
pecan	dXH@>8D
pedido	DLJA=Jc
pedir	DhI=9I>
pedrazzini	W7eJ@MG
pedrazzini ⏎	O9hJDNI
peel	>TA>A_S
peeter	L@U@;^C
pen	HEILCaP
pena	W8cKBLD
penalti	U_JATG6
penalty	iGD0YC@
penalty .	=TCF?_Q
penalty charge	jUEDD@E
penalty is	YDLAZC?
penalty of	{5F<9=9
penalty ¤	^BK<IFM
penalty ⏎	_CKTA=H
pencill	XKQA<;X
pencill in	aQHFFBD
pendant	^OVU>?,
pendient	bDDDLI=
pendiente	P?F4aG2
penhallow	5[D]HYS
pennine	DN@C^SP
penningmeester	V?NBNZ=
penny	TaNEC;;
pensez	RdE@;FE
pensez à	Y]?CAJK
pension	."9r)Fn
pension ⏎	/<FbHAY
pensioner	G5F_RSH
pensionskasse	O?M]>JH
people	ESSZ-aD
people in	B@G?JaK
per	MH]OMV=
per altri	3WcC9A7
per brief	=9mNJNI
per day	aQHC<HD
per e	TAaLFNI
per giorni	U[NL?KK
per i	8XKHVX@
per il	WFQ8S?Q
per iscritto	UYQEAK;
per januari	Q>RGDJY
per kwh	Te>A:Y:
per la	K@P8[?Y
per lastschrift	2779rA9
per maand	1YPY<?Z
per mesi	T?aJDKJ
per person	=;WGJg8
per share	EBHdDF>
per un	<RcCHV3
per week	BYC:AIa
perché	]_D4I7F
perché il	^<CBYF=
perderá	ah:D<K4
performance	?IHGFAb
period	7mYO&CX
period .	IN>S=Ja
period from	BeHBCGB
period of	:k^I?Y"
period to	EBRN=Aa
period ⏎	VaFK7BG
periode	GHaa9A4
periodo	M/YQZ?M
periodo :	=6MaRGU
periodo de	IFMIaNB
permanent	:NEW5[X
permi	LbRIFK9
permission	TiFA:AE
permit	ObB6@1Q
permit no	@[RMJJ9
permit zone	E_JHRC:
permit ⏎	9oCG@D,
permitt	F=[0a5_
permitt .	AVK<dC<
pero	[UJHG?I
person	CNHCGkG
person .	RZD@FUI
persona	ITRF>JS
personal	HQ:7I]a
personal loan	DBG6]:b
personalauswei	FiALDK4
personen	=_SA8Y>
personnel	@X^[KN=
período	VR<KOLY
período de	NW5LTM[
pesa	P;Fa];/
pet	LS1/eQJ
pet insurance	;_;KPMW
pet plan	NQC>[ET
pete	3FSb@GX
peter	2DBDU>g
petersen	EX>@a?T
petersham	YMD?PEQ
petit	PIV:XP@
peu	L?cJLGJ
peut	JRaGIN4
peut être	[PQI8R;
peux	o=DD<>@
peña	HFIYV=J
ph	I;JLILc
pharmacy	Da@6Q5Y
pharmacy ⏎	BHF;U=a
philippa	C]B@ZT8
philippin	KaONNNA
phon	R=G@NBb
phone	NJKU9TP
phone .	UKRVM7L
phone call	G4XAaGU
phone on	ZIRQ<X:
phone or	T?[D>CW
photo	OV?E.Ja
photo id	X8JS@<a
photocard	=kIFVB0
photograph	IWC8F?a
physio	IQ;[<A]
physiotherapy	e=I8:@V
physiotherapy ⏎	f?I8=@Q
piano	afI'&4U
pick	=HOjJ@N
pick a	:ePAAQ9
pick up	D)FhE<[
pickle	HPC<^AT
pickup	?GMGYSR
picture	O=CZJOQ
pide	?^HMFaE
piec	]ZPE?EA
pierde	JYG=aJ=
pike	^RI;UDB
pillay	RVMIUN@
pina	k/C@R?5
pine	DREQ;XV
pink	aVGJB?F
pipe	K1CUP3g
piso	aQ<IRC2
pitch	aWWV9K)
pizza	::D<Tk9
pièc	HPWGaC9
più	SZKII?I
più tardi	C<hV<LA
pl	FMSE@Ga
pl ⏎	CKVJCOa
plaat	CUPJ>J[
plaat van	@BWNIN[
plac	MOCN0j1
place	QZ:=<@^
place .	IYGSN9T
place at	QELCADb
place in	Nc@=89J
place of	<NFFEU]
place on	]D=93XQ
plan	[LQ;R?M
plan .	c@BIEG[
plan :	jH>1TMH
plan and	AOTG>ZR
plan before	NV<CAH]
plan by	ZQZA;@8
plan for	PPI<WBS
plan is	MCWA^X1
plan no	E[WL?H>
plan on	<[VIAAT
plan renew	O3V<NGX
plan runs	IT^MHJ@
plan will	YV7C]I9
plan ¤	][P9G<0
plann	":8+a&|
plann for	;3D?f8_
plant	U[L5[R)
planta	=aLIHFF
plate	aW9RH/B
plate :	HaKLDMB
platz	Z[TC7B.
play	>gW<S1D
playhouse	EXK?T^=
plaza	_JJ.CUP
plazo	aBT7XB>
plazo de	aKSGGJ>
plc	6cIYKFM
plc ⏎	8cJSSFL
pleas	FWOXG<O
pleas to	FWOXG<O
please	aRI?G;Z
please !	R:T;<B_
please .	dHB.D4W
please accept	5a@e=D4
please apply	=jJKFG5
please be	;MLHELd
please by	UCaK<JB
please call	DFCJFIc
please check	K:X8WKZ
please clear	DaE=9GX
please collect	M?IIBE_
please disregard	>IM?iK>
please do	;:ZL^C[
please don't	L@RS_CH
please hand	bYIBAH?
please ignore	:AIWhL<
please leave	]OEE9IW
please let	cIT/7H[
please make	SJPIXK?
please pay	nY@-K3)
please remit	iLO?AKG
please return	O>[5@@W
please send	^GATHX=
please settle	oDAF8H:
please sign	:WJ@BF^
please take	>^Ia>DF
please tell	;N^JBGM
pleasure	:IB>SBd
pleasure to	CSJB@I_
pledg	e:E5^83
plein	[^8FRJB
plinara	dNOEAOC
plinara ⏎	dNOEAOC
pln	b=HBOJ9
pln ⏎	b=HBOJ9
plot	ZKK#S)[
plot b	ab7=Q;7
plot ⏎	K?]FVGH
pls	yF7*53H
plumb	N^MEVF<
plumber	a7P=AFR
plus	Q[YP6M8
plus .	XQUIAK?
plus de	VUNF8W=
plus rien	;T59fFU
plus tard	SSZS0GC
plus tax	aPNABD>
plus vat	aBUEGGI
plus ¤	XLRR<U<
plus ⏎	DbGE>WA
plätze	?eSGGE4
pm	H4B0LIs
pm .	M%K/YV^
pm on	POHC(Mg
pm to	c?JBFAN
pm ⏎	B<BJ[G^
po	GW>=ES^
po box	CX:@MWZ
pocket	^QG?@BR
podremo	C8E>=>e
podrá	QSJB_A1
poi	bZU3<4"
poi la	[VND;H=
poi si	91pHALH
point .	GbTBD@=
poli	_KZ299R
police	MII;[KM
policy	[ZTCM98
policy .	MXLV@BK
policy expiry	h:MLENJ
policy hp	Ho0KHLE
policy laps	a@JKXLI
policy no	TRRPZJ1
policy number	=g5:HIV
policy period	LcVD@K4
policy renew	nCQ<GJ*
policy schedule	:mL?8K<
policy which	C_<XVOG
policy will	ZIa5JEA
policy ⏎	cM:RG@2
policyholder	G[>JSDK
policía	aKCE;LZ
polisblad	>aJHDGE
polizza	Y:^7LAC
polizza infortuni	O7XLXM@
poll	7DJ_=Jc
pool	MQ@SWJH
poot	STYBBF<
pop	bDaU:>H
pop in	T<]XIKR
pop it	nNE;9;8
popcorn	;YXE>[9
por bizum	e6=T>EA
por carta	RMYF?MM
por el	^AL6YI5
por escrito	]4TCOKM
por favor	aEC=JHW
por la	NUUA7UN
por lo	E:M^MKS
por mese	]:^K=LF
por otro	U;dK@MG
por su	JW?;KZU
por teléfono	HUUX?L@
por transferencia	^?:ROG@
por un	EMlMJE&
por ¤	?SdLIN/
porcelain	F<IKZIX
porch	eTH<FDO
porfa	h:J=:IB
porque	F]QE=IQ
port	DF.4aXU
porta	X[K@5DL
portal	OM]:5BW
portal .	eGUB=KC
portal by	?NUKNNX
porte	NCR^>FE
porti	HdFJBM?
portion	]HLOOI6
porto	QIKD;@a
portrait	PAG;XRQ
pos	[;NHRJC
pose	i@C=9TA
position	=1VE>Fm
possession	AsGD=C-
possible	[PKB9?W
post	8G@aXXP
post .	>%ZS^9b
post by	KNTa@H>
post it	::KC[Ab
post office	TZ?X18S
post ⏎	]XJJSN=
posta	f:QE<LY
postage	:BIWTc9
postale	SRQW;JG
poste	aNRI9LH
postma	OS5RQCX
postma ⏎	TT9R=CZ
postmark	m>I<=GB
posto	DVF@g?7
posto barca	9^MICG:
poststempel	BT_JHN@
pot	QKN,SK[
potrà	aV?JBMB
pots	UG@>8Ma
pottery	@fNLT(O
pound	b7=@N^>
pound .	dKKMLO;
pour	I?VFB]S
pour des	FJaOLON
pour douze	?YXMIL?
pour la	UWGXCN@
pour le	Z:JHC>a
pour les	NEX@=RW
pour mois	;V_GHK=
pour ne	SaWA8:6
pour nous	Z?QJTGE
pour toute	>Q<C=e7
pour troi	U9JWYD@
pour un	L%aBZGU
pour vous	ZIP6OV;
pour ¤	=@WMXXG
pourra	Ub@BBD:
pourrez	R[;W=a@
poursuit	Z@YOJOM
pouvez	NAS?D6a
power ⏎	G:@E]UW
pp	L7R@IaP
pr	WKNH;GY
practical	?ODCECa
practice	cVM69;G
practis	@kII@E6
prairie	DaDaH9;
pratica	KR?]<YB
praxi	A<?@VBd
pre	8LK9NfE
preaviso	NOXI?FH
preavviso .	F]EC4GS
preavviso di	WJZL?MD
precio	KMaD;V/
prefer	d@C:D@a
preferisce	IOSH<K[
prefiere	GFaVAL?
preghiamo	bRCFHKE
preghiamo di	bRCFHKE
prei	<=P83gS
prei .	>W>GD]W
preisgarantie	@_a>PB/
preisgarantie bis	Ka]FDD5
premi	SF?VVMB
premie	FLV=XCP
premier	S@GVOVC
premio	ALJT>aI
premis	=dR7MCK
premis :	O_GC=IL
premium	PhDBG8H
premium :	NPVPUJ4
premium for	EY@XaI7
premium is	hC9?NJ8
premium notice	bBLLFNI
premium of	p-4OHBP
premium ¤	a[GM&BA
premium ⏎	FXS;IHS
première	CW@PVRR
prend	IiE=QA0
prend fin	IiAF9E;
prendra	Aa?GTGB
prepaid	#mBJS)J
prepar	ZPZ:6NL
prepayment	cBC?W;I
pres	P<?b=>G
prescrib	=4A?9Ak
prescription	;d32E-V
prescription for	@jEHCB5
presence	89ODFEn
presence of	>>QJJKf
present	PJ=NPRM
present .	>MGA[IT
present cover	MSIIEa:
presenta	OJ;WaL?
presentar	VH:IUMY
presentare	H?Da@M[
presente .	hGEI?MI
president	FGR>AbE
president day	GIR>Ab?
presidente	jHFE7I>
pressure	49G;ZCj
prestation	OO?aJH7
prestito	L@YGEKY
prevail	=bWGEG8
preventivo	FU645g:
previa	RaNECJ:
previo	]DZM=NJ
previou	j6GK:FY
previou balance	bLLAJM4
previou read	hJNJAN;
previsto	NaIENK=
pric	2FG:EgL
pric .	ET<EJ8d
price	+:E>3~K
price .	8eEA;]+
price :	X49CERc
price for	GR:>T_6
price is	B5?XiQK
price of	>:ZL9n+
price ¤	M1aP#Fc
price ⏎	8EV<XXS
prij	5SQ7-h:
prima	K:_LMQL
prima .	X<GWJ<X
prima che	]JDDXC<
prima del	:8[DA[X
prima della	>4mIQJD
prima di	WUPN@NI
primary	V5A.V6d
primary school	I;J:aGY
primary ⏎	Q;JFSC[
primavera	3SaH<GT
prime	E0KcK;S
primer	Q3aTIIK
primera	O/XD;f:
primero	=M_EOIM
principal	WRX,L:O
principal and	TaS??C<
print	;FVACKi
print on	SG@<OCZ
print ⏎	Q8aJOLV
printemp	KaOH?DR
prion	nFED6KG
prion de	oFDD6KG
prior	[3eA:@Q
prior to	Y4gG>B@
prise	AaEGJJC
pritchard	=STLDHa
prix	KWS?MR9
priya	GJcXDJH
priya ⏎	C@bZPHH
prize	L,CkEP8
pro	fUS>GE"
probate	Y@PX7CE
problem	:7U?Y]Q
proces	dBGU9I:
process	;OHS/Za
prochain	7]:HY9U
prochaine	_TJ<A?S
procè	Di8?=A5
procè verbal	Di8?=A5
product	&XWS_@L
product :	AGYH^W=
proef	BaQJGH;
prof	EVHC?;a
prof .	EVHC?;a
professional	]XIG;CL
profile	=L:>^]<
profit	98XY<Za
program	*[IKbKI
program ⏎	E^EVED<
programm	<RPGAGY
programme	6<HB;8l
project	?[I<CaJ
promemoria	a>[NALK
promis	aWD;L8@
promise	/fIBZWC
promo	=TSFK]<
promoción	97QARe;
promotion	=1?>?q8
pronto	97M?[UZ
proof	EQ1GM.f
proof .	TDG@OGa
proof of	4M;TR@d
propane	[BO>PT>
propane ⏎	WEI>TUA
property :	KJDU:J^
property id	>BIQeKA
property management	G]DG@YG
property tax	E?GaY@2
property ¤	CaMLHMC
propietario	X6S6V@R
propietario c	IEKGaKA
propietario calle	MCG<TF[
propos	LW@@?C]
proprietor	8jGI@ED
propriétaire	GG@>aHW
prorogato	><mNCN;
prorroga	HKjHJK>
prorroga por	OCaKSN;
prorrogado	I0fK?MZ
prorrogado por	N;dMBNG
prosegue	5EdGVI<
prossima	NH[Z/B8
prossimo	TTHFXJ?
prossimo addebito	@EMLaMH
protea	HI@=SPZ
protect	Fd=3JOE
protect .	_O9EOC8
protection	7^LGP[B
protection is	?^@@9F_
protection juridique	Q>XGVLE
protokoll	LJBB9>^
prova	HYX@;:4
provid .	PWVTY=+
provident	AGHX;XS
provider	6U@WBB^
provision	g/BHW:?
provvedere	aGBKNNJ
prueba	EA_>WT5
prämie	=EX^FKE
préavi	ARf;E<.
préavi d'un	@]LGGID
préavi de	P6lK?LD
préférez	@T^MGIB
prélevé	/FU4jEU
prélevée	Q:Y>aKB
prélèvement	a(Z6RO2
prélèvement automatique	JGDGdMK
prélèvement le	U?aGMLF
prénom	BaOJGT;
prépare	IbHMIMC
présentation	CSD>?d>
présente	Z=GCTS<
prévenez	F:LF?Ac
prévenez nous	F:LF?Ac
prévoyance	SZLW;KB
prévu	G1Wh?@T
prévu le	TEDb6FH
prêt	R??GC^R
prórroga	EXZJBG7
próxima	M[YBSE.
próxima anualidad	>U_OKOL
próximo	R-cHNJN
próximo recibo	@D]NXOL
prüfer	Ag>?QI@
ps	F?YSSCR
ps :	IGaFBLG
pt	RC]P=VI
pta	/<B4:Zi
pte	PSRWJ>H
pte ltd	KRRVM?J
pty	=FNYIXK
pty ltd	=FNYIXK
pu	GZMSLW;
public	XX=MOIA
public .	fSH?:A:
public library	J@KTbC2
puede	aV<K=<X
pues	N@HGaLA
pugh	W@LGBaN
puis	fL<X=K@
pulizia	cBLIAKC
pull	UUARND9
pump	Z>K;@S[
pump ⏎	C8CT?aS
pune	INUSU?N
puoi	X1PWVE>
pupil	N4O<7Xa
purchas	MZA-T2U
purchas .	ISL;O<[
purchase	<TER<[X
purchase of	a[L9AD8
pure	R7a@9TR
purpos	DGNDRKa
purpose	SaH:?CR
purtroppo	a=MH<LY
put it	SC?aT6D
put on	a8@Y.>Y
put right	JcJFE?J
put the	,WaR>ZM
put you	U@X;9;b
put ¤	ZaF77=A
putt	S^QCFF>
può essere	LDLIYa>
può recedere	F]KHNJ:
pvt	V@MODNZ
på	T]5Ea3,
périod	O>aOIOM
périod de	L?bOLOM
période	I<jTMH7
póliza	Z[IEM?*
póliza .	aRJE<I@
póliza de	H[J?RC;
póliza se	P=XHTLD
público	:ZNaAL;
q	<S=ZMaB
qf	IKTAX>W
qm	YGAHXJ@
qr	k6@>MEL
qr einzahlungsschein	cJBMJOL
qt	I=LJCNa
qty	I1>5-Ko
qu'on	R>bHHFD
quai	IGQFaB<
quai des	FEEGbC?
quale	P?WE>MZ
qualify	:V?TRSP
qualora	IV]IAM@
quand	a6TBL?W
quando	Z)F<G^X
quando vuoi	T=7E8a]
quanto	LM;GaYB
quartal	aB>C9H[
quarter	p"PFRE,
quarter ⏎	T:Y4YAQ
quarterly	FbNLMKC
quarterly ⏎	CYYF<W8
quatre	QVUNDW7
quattro	JUKF@GX
quay	A]PE]D>
quayside	X6JG6=d
que	HVI[^;A
que el	HO_:LFN
que figura	a>CJ>O^
que hacer	00ThSBH
que la	KPS@WFN
que le	D6VWVaC
que lo	NDXI<KW
que no	GPJIdQ=
que nos	M>ZUOHM
que nous	:@NYTNa
que puede	=C[J_NN
que se	3_<W]AJ
que su	EZ;TaGG
que te	:aMNNHA
que termina	<GUK]LC
que usted	H<bJBMW
queda	HE_)e9D
queda en	DS];:EZ
quedan	QMPDXI;
quedará	^SY76C;
quel	Bk7Q=F:
quella	a_FH7H<
quello	YRSBJG9
queremo	?LSJILa
queri	Y<FG^I9
querido	:JFEELd
questa	LMVWLD=
question ?	@TATaHH
questionnaire	?8KEIGj
questo	ZKaC8KA
queue	YR?F>TR
qui	4JbY[J8
qui se	IHcOINB
qui vous	BY?YWKD
quick	HhL<IGE
quick one	IaCERJD
quien	X4UBSHQ
quiera	YS@MKNV
quiere	J_I:=CN
quiet	KP;=VYN
quill	YQ<?]BF
quillfeather	N[UWII=
quince	E7_ANIa
quince días	P;aLPLA
quindi	DOD=dDQ
quinze	X@VKOLG
quinze jour	Y@TKOLG
quispe	NBW]9HI
quit	UH>BYBQ
quittance	M?I>aKA
quitter	PDaKAI;
quittung	2DK?nC>
quoi	_AK@9CX
quot	[AGU<YA
quota	Z9:O[>M
quota di	RH=X]JE
quotation	%1D42vZ
quote	E9:O*tB
quote for	BAI8<i=
qué	NCa@WCH
qx	U>HQ-<i
r	i4DaWI.
r .	L_>P@0S
r a	V:MFDTS
r for	j3BSE<3
r in	ZLJLWU0
r l	8?aaRCN
r on	gAIG@I9
r r	Y;A[F>J
r to	^@]A>II
r ¤	aBJ:=DW
r ⏎	g.EDcP&
ra	FFNG_Y:
ra ⏎	RO@LaM=
rabi	<bBBA@R
raccolta	CRMXTG;
raccomandata	N0nH;JE
raccomandata o	F>fKBLJ
rad	F=@WYEY
radio	TA^[DC=
radiology	O?NG<Ma
raffle	F:GO88f
rag	ZNQ:RBD
rag .	ZNQ:RBD
rail	8RONIWY
railcard	AlE?98U
rain	<@YS<QZ
rais	Q;VFL;]
rappel	kKAO>?K
rappel ⏎	iBNL8MJ
rata	b,/TMLK
rata di	GH@^QLK
rata entro	dCCD<F>
rata scadenza	YHK@=XL
rate	W^Ma+DA
rate %	T?[2.<d
rate .	aKE@?DS
rate :	VZKFKH?
rate amount	K<JL1aZ
rate goes	FO[WKN@
rate has	QaS?UL8
rate notice	aAJXAG8
rate of	@eB><NH
rate on	HbGGHDD
rate ¤	Z>Sa5?1
rate ⏎	dLCM9EP
raten	nAD:;T@
raten zu	_FJ>FVG
rather	Y;^Z"DO
rather not	UWD[<IG
rather than	[QFS9;I
rating	aBGLHHX
raus	W8Ga>G=
ravalement	aMJIGMI
ravi	aCAFJ@Y
rawcliffe	hZOD"HJ
rawcliffe ⏎	TaR:#ST
ray	cU?X>46
raymond	<]SA9;U
rc	NJDEgI:
rd	a;<1CXb
rd ⏎	E?G>:Qj
re	CITUgB?
re :	?JTRl6<
reach	T>QWIGM
reach its	?b:F?JW
reach the	8Ga2T5b
reach us	t*P(I7H
reach you	*DBp@[=
reach your	=>Ia[W0
read	SQ8>HH]
read by	Z7AA=Ie
read on	V9GVSCP
read the	::XB=Xa
read ⏎	QSE?9FY
reader	)=MPia5
reader ⏎	2LO<bJH
ready	R5I4WCa
ready .	QEQ1C2e
ready for	MPX[6CN
ready to	RBD8C[X
real	AT;9Q=c
real estate	M]LDWL8
really	VKRK?_3
rear	EFB8a[E
reason	QG9J@T]
rebate	41<sSC"
rec'd	E?E<g;5
recall	c-HL*:a
recargo	bRD@JE<
recedere	E[QGKI8
receipt	""9E~?S
receipt .	:M?6Y>Z
receipt for	57EBg<V
receipt no	->LVuD(
receipt of	a6EBRFY
receipt ⏎	",B"~7X
receiv	T"KFu3?
receiv .	T=G]4XW
receiv :	JAKEdG?
receiv after	pAKE<MC
receiv by	P0W1c6M
receiv dec	UKM8Z<C
receiv from	*9H3e>X
receiv in	R?JV^A:
receiv jan	?CK?gHF
receiv january	:CDU[=]
receiv on	7@XNhE9
receiv thank	iIN@@N=
receiv the	aEMCUIA
receiv with	n@F1J;4
receiv your	b6DCKAV
receiv ⏎	S2AYZBB
receive	9CRa?[O
receive it	E<XWAEa
receive the	GT@XAHX
receive your	CK_;NWT
receive ¤	J=:i7M@
reception	aLW44CV
reception .	W@FEOTR
recevoir	;Z<9;bY
recevrez	=?Bg9=S
recharge	Di?9/WN
rechnung	R<F:n;(
rechnung nr	_D@BSK@
rechnung vom	C<OMdE=
rechnung über	WSNIKI@
rechnung ⏎	D<C<l=@
rechnungsbetrag	aJK?K?F
rechnungsbetrag ¤	kLND9?M
rechnungsdatum	QC9HaLD
rechnungsdatum :	aG@KWNI
recht	TN@Z=GU
rechtsanwältin	aBAPCF@
rechtsschutz	9OaISN;
rechtzeitig	YfA9N@<
recibido	QUFI[B6
recibimo	J;H=RF_
recibimo su	=BTDaL?
recibir	I?QJ>aK
recibirá	8QNV8G]
recibo	I@K?g=H
recibo .	?XNGaJ=
recibo de	R.LQTAV
recibo domiciliado	?VMC^LH
recibo se	R>XLTMG
recibo ⏎	?BB@iJ?
recipient	7bIO?<K
reckon	c:L7SV9
reclami	U>SIVLI
recommandé	U:QIaJD
recommandée	Q>gLEM>
recommend	/mA@X?2
reconduction	<=fHYG0
reconduction .	?RGM^J?
reconduction de	Q?cMDL?
reconduire	K>cOMOI
reconduit	M9e=5AT
reconduit .	X;XE<ER
reconduit pour	C6nKIL>
reconduit sauf	@9SHGIY
reconduit tacitement	@FcMVND
reconduite	DQaLGJ>
reconexión	aLMKBLH
record	/g=KFOS
record .	4KM[^@N
record date	@JOd@LB
record for	?aJU[M=
record of	?HIZHI]
record show	HPG62[_
record ⏎	Gp=:E@7
recordamo	MYM<SJM
recordamo que	>]RFUMG
recouvrement	UD<WaK;
recouvrement ⏎	RI>N^OL
recover	<<D[fB7
recovery	bKGZ5B9
recuerde	O>SF[J@
recuerdo	RTUKRN?
recycl	@;bJ@ZR
red	HUB:^KH
redeem	/d>-Sg2
redevance	_FXI@MF
reduc	Z;UHIaE
reed	8LWLgOM
ref	J>K:Y@c
ref .	ZTPA@IM
ref :	BRV8PS]
ref ⏎	W1HSEC[
refer	_CK>XG;
reference	9E?EIKq
reference .	ZVC:_A-
reference :	76E=1an
reference to	^NGD?IT
referencia	LW?V;KY
referr to	NaIMKN?
refill	9WB:a9V
reflect	S?G]SF7
refresher	T^BHB>K
refund	(<G~?BN
refund .	=a:5[=N
refund of	44FCabK
refund to	=ELj9D>
refund ¤	?;CjJC>
refund ⏎	=DMcNFB
refundable	QCOHaT5
refundable .	I?M>fCB
refundable deposit	aXJBLHA
refuse	SY]:U@)
refuse r	TKMDVL=
reg .	MML=ERX
regalo	5jA9@Q6
regard	TJHPbB<
regard ⏎	?NIEaOO
regd	R]NLNM<
regd .	R]NLNM<
regel	WRUL?MF
register	6a4=J7h
register for	aZJFEA?
register in	<JNGNLf
register of	AJOKIKa
register office	@WIIHHY
register to	DfBK=VD
register ⏎	ASDQS>V
registrar	5GTDRDd
registration	Ul04IN=
registration :	T;MMHLY
registration renewal	bF@DYD:
registration ⏎	?WLIRGU
registrato	?TGK]N?
registro	RDIX?KX
registry	W)D>a8a
registry ⏎	XLM=[BB
reglamento	aFSM>OG
rego	aQ>?W;6
regret	Y:BZUFE
regular	;NJa]IB
rehearsal	D1C15ae
reicht	;P_GCLT
reihe	8PXAWGM
reihe nr	>PRCYLP
reisverzeker	PSa>MA:
reken	O6KiS79
reken .	99FlDDT
reken van	G=hFDIB
rekenen	a;RDMJN
rekenen we	S>WFQKP
relance	aCEEQIB
relation	R?UOPT@
releas	653[o58
releas .	?@A[fJ3
releas on	C9K[WFJ
releas to	MOH^>GE
release	O2HYB^F
relevé	?2>WO9e
relevé de	E:=O1>j
relief	.VJeHVG
remain	cYD#LBA
remain balance	fFMCDF?
remain in	OaGI<HK
remain unpaid	cBMH=LD
remain ¤	aaA3@:7
remainder	gRLD@J:
remark	EdJKIDC
remboursement	OQ8f,V3
remboursé	1RFfDZ9
remedio	>ORGWKW
remember	aWN>28I
remember the	_aEE>>7
remettre	i>CC:HT
remind	aTQ:;AC
remind you	Z[T?@I9
reminder	_aD;R7>
reminder .	TbVE4DN
reminder :	a?J@?J]
reminder dated	;MODeMI
reminder that	@YHCdD7
reminder ⏎	aa@@8CA
remise	MJHCIFa
remit	r?L9GF?
remit by	hLO??MH
remitt	B?HZa?:
remittance	;<Jl4WG
remittance advice	2JNn7JD
remov	WNI>bE.
removal	Q<H==^=
remove	BgNLED:
remplace	?P_OIOK
remplacement	QEQJ?@^
rendez	UWB@4=Y
rendez vous	UWB@4=Y
rendre	G@CQ30f
rendre le	QDB:>7a
rendu	TPI]<BC
renew	8Kg3N4^
renew .	DFQ>bAM
renew :	JIYO8IV
renew and	[V>KWF1
renew at	<hUKB?5
renew automatically	7>kCMBO
renew before	@_AMEX=
renew by	dQ:AC:I
renew every	VB=CBGf
renew for	,0rER<N
renew in	KDS@5Ca
renew is	Do=L=C5
renew it	HQb<LDI
renew on	M/_18Oa
renew online	6_CC@KW
renew please	^6aMHFB
renew the	<VaK@JF
renew unles	?BcKAJI
renew your	1Y>DWCW
renew ⏎	CY<L_D3
renewal	MPl8S25
renewal .	IBnH;F2
renewal :	JhT?ED)
renewal date	1cGCNIT
renewal for	IL9HbC9
renewal is	ZX:K6GW
renewal notice	Vd<ENI+
renewal of	R:dH8CU
renewal on	S]?=[G9
renewal premium	TW>CXH:
renewal ⏎	hEZ@7?3
renouveler	LSYJ@F3
renouvelle	IFRR<IU
renouvelle le	JHaNMO@
renouvellement	2YZ?/<N
renouvelé	VKTY5>3
renovación	*VgD8A8
renovación automática	8T^KEHE
renovado	c=A79@a
renovar	V[5EOCT
renovarlo	KUYC9IO
rent	p9BFH2M
rent .	MSTA8IT
rent :	6^CEWLP
rent account	U7CQFIV
rent for	e6:3U>M
rent is	wJD4&DI
rent of	ROB:g>*
rent receipt	>IMB[LR
rent stay	84QBAHm
rent ¤	bR;6R=C
rent ⏎	GPQ@<G_
renta	9NT@ZIW
rental	PKPN]8;
rental agreement	?FD:XKa
rental of	M^TGGJ=
rental ⏎	g;XC7H=
rente	M9;k;?4
renter	:eG@<WE
renueva	:Bb@JBP
renueva por	ADfKLL:
renueva solo	>^XK;N<
renvoyez	IcAIAVA
renvoyez nous	?aDLCXG
reopen	1PY>:Za
reopen on	6W[D?VR
rep	cEKP9AP
repa	[@MDMWB
repaid	P9GFWFX
repair	=[<K+Qb
repair .	9RCCC[R
repart	;AiHRJ=
repart pour	?.oJTK?
repay	]3FG_<E
repayment	s?71HD?
repayment of	qAE=6D9
repeat	ASFD9O]
replac	iFJ0:0W
replac .	OSGE@@V
replac the	T4HFTDa
replace	NVW6/WT
replacement	aQMSD-M
reply	>7WJFgV
reply .	DT;W5R[
reply by	2.[C@Y[
reply to	RFEBa?T
report	<O18B%v
report to	BHL>FKd
report ⏎	80HC:Gr
reporte	[?MGVKC
representative	=UPLIaD
republic	GWGI4QW
republic of	JXIGE@V
requerimiento	aIJLGOG
request	@%VHq4T
request .	;@CRYBX
request for	:CYMP>c
request to	a;Y4e=A
request ⏎	SRMPZN=
requir	DUJX^T5
requir .	0FBZ[_F
requir to	UOE?aEJ
require	VGbFGL<
rescue	VOQ9X>?
rescue ⏎	TUX@VC2
reserv	^.D;6T]
reserva	]<;>RFW
reservation	a7AX4:Y
reserve	=9H9IeX
residence	<RHC;C]
resident	=QCF?;k
resident :	GQ]E[H9
resident of	>6I@@En
resident permit	E^KVCH8
resident ⏎	?:EQ;Aj
residential	@aDIL>a
resourc	>_AK;GW
respect	QSDZVD6
responda	=TT[GI@
respondent	D:I^?;^
responsibility	ZBD;8Gb
responsibility .	V:IFBNa
responsible	[9YUDJN
rest	q5G:<?T
rest by	lFJQ2G;
resta	G&hOOVN
restano	e2[E:GB
restbetrag	]E>2]8D
reste	S_;0[0@
reste dû	JAE:aJC
reste impayée	aKRK@LK
reste à	X8V@UG>
restent	_UNH9EA
rester	PV]D@F=
restez	IaMJAKA
resti	NaALILI
restituito	SP@IGLX
resto	ma7268;
restrict	lFIFCL>
restrict street	dKLLJMD
result	=A:L>=s
resumen	KZJJ<LW
resumen de	OTMJ=MX
retail	aTBV=BM
retail park	_@IIMMB
retailer	;6FE>ab
retain	I>IHdLO
retainer	_CY;QF8
retard	^I=SKIF
retest	PIOEG>Z
retir	JN?RTXD
retirement	*KBB2>t
retrait	G:YEVFW
return	IM?NQ=a
return .	GTAIB3c
return by	VR<NP?O
return for	=AFL^BU
return it	G9?^RGU
return of	6ETXCIa
return this	R4W8@PV
return to	6YCXVa:
return ⏎	BaDM@:I
revenu	3@RZCBf
revenue	Q7BTOYR
revenue custom	PMMB7Ld
revenue service	ZCLS>MO
revenue ⏎	EaKVZG@
review	FIFRE3f
review .	VWJU>HI
review your	GJOWXL=
revisión	XXSKAK?
reward expir	YEN<U@K
reye	hTF@@BA
rezept	;Q:;;>d
reçu	?2JFj:Y
reçu le	DTT?aKG
rhône	G4TQ"eR
rhône énergie	L:IK)fA
rice	@DYMBAa
riceve	MQeB:K>
riceverà	;RTZ7EY
ricevimento	jHBJ@MJ
ricevimento della	iIBJAMK
ricevuta	C7HCeHW
ricevuto	5;?T]IY
richiamo	fFBH=MG
richiesta	[O=_/F4
richten	aDNP@IC
ricordiamo	FaESMV;
ricordiamo che	Ma@DRX=
ride	9WCW4YK
ridge	T9G8_BK
rien	/]5TdCS
rien .	BaPFQH=
rien ne	Ra<AVZ:
rien à	'=IVj>Y
right	ZUEQA(R
right .	FCU4^?R
right to	]ZI9;DM
rijbewij	RaGKELA
rijden	X_HGAJ?
rilasciata	<bBC>KV
rimborso	=ARg9LH
ring	JZ@;@[T
ring .	9MG]IHV
ring before	Nc<9CT5
ring us	_[EB<6L
rinnova	1Q^BQBM
rinnova .	@1bKZL;
rinnova da	EQ]IPJ<
rinnova per	@=qMGM@
rinnova tacitamente	OYRM>ME
rinnovata	UQQ60?S
rinnovato	aE@ETHS
rinnovato per	Q:aKENE
rinnovo	/WZ<:QU
rinnovo automatico	C6eLVMC
riparte	I:gIHLH
riscontro	aKGKINL
rise	XW=JKV4
rise to	aGJGCHC
rise ⏎	:dF@[AE
risico	=^VGDFB
risposta	E7Q8GAc
risulta	RK3Y]G8
ritardo	TCN^6FB
ritiro	LY5CWZA
rive	GFJBbLB
rive ⏎	GFJBbLB
river	EET4>@j
riverside	XTC:SBP
rm	5OH7eHN
rm ⏎	5OH7eHN
rn	Ba?Z<BK
rn ⏎	OdCJCHB
road	=W8'SMf
road .	SZ<HTDF
roadside	=_KXICB
roam	BJHJdJG
rocío	M?LZ=LZ
rogamo	gWHL6MH
rogamo que	jLFM:NL
roll	GCoHKKE
roll over	-KhWVN(
roma	:SQ>WIX
ron	=?ZPYVH
rond	BASaO@J
roof	RC?<-^a
roof .	dJP:Q8G
roof ¤	|KOJ&IE
roof ⏎	NVIU9[K
room	TQ2AJIW
room .	LaQDDBF
room ⏎	FKBHeD=
rosa	Q@Y8JZJ
rosalind	0eZWT;<
rosalinda	EaHI@?K
rose	W>R9QUO
rosenmontag	MUVI?MH
rota	2E=:VLi
round	Z^OPDQ+
roussel	J:@O/a4
route	O8F8<[c
router	IPM>a=J
row	RSPF^6C
row f	bXGCM@7
row k	2[=CcAL
row ⏎	eDLT<LN
rowan	Oc><<9R
roy	Z@ZICX<
royal	NUR<]@D
rp	EWI@YHI
rp ⏎	EUI@YHJ
rr	B>T?A>e
rs	}29^<L"
rs .	s?>VBC1
rs ⏎	h>JZAF8
rt	aG<YNE<
rubén	La7CIGa
rue	-GB1TVn
rue des	;@D=KUj
rufen	?aOK:DK
rufen sie	?aOK:DK
rugby	HJ<GbSC
ruiz	[YIC;EP
rule	dZ].=0B
rule .	[R^@PF4
run	K>L^:@a
run out	EOE_/B[
runn	4a<[IFX
runs	FcX6MDB
runs from	ZL=<[4X
runs out	'|E7@F0
runs through	JXHG[L<
runs to	BAX9VWU
runs until	K>gFRBK
runs up	SZROEM>
rupe	8OJPaIS
rupe twenty	DVLM^N@
rush	UQG@A<Y
ruth	9KLTYVP
règlement	sKG0@A:
réception	I6^?aK;
réception de	C=MAfL?
réclamation écrite	N@^NMOL
régie	W=R:ZH<
régie des	QER>ZJ?
régler	u69.OP1
régler avant	^EA?V=?
régler cette	aOIKELN
régler par	iJC?BEL
réglez	a>431a9
réglé	aS=BMU5
réglée	DN@>hJ>
régularisation	YC:UUKH
réponse	W7:>M[c
résident	O^=KDKV
résiliation	=%a<P8_
résiliation .	<DKKWMY
résilier	23YEMI^
résiliez	9<oG=<1
résilié	k1*Ra<2
résilié .	mA7;D@A
révision	C=S@5>d
rückstand	q>6:7F>
s	MSGKU;V
s .	FUIKW:M
s a	YQI8IOQ
s d	X:LB^I8
s l	FVEW=YR
s n	RSKIVK=
s p	P4G>VWR
s ¤	UMIW[%@
s'achève	DaaGCK>
s'achève le	DaaGCK>
s'arrête	8jGC:E6
s'élève	[BKORH@
s'élève à	[BKORH@
sa	MEbE[A5
sa ⏎	VDUPUM:
sabato	WRS5JRE
sabato gennaio	a;CGNY<
sacco	h:LO:>:
sache	bDMEDLF
sad	O6Z=[DK
safe	3S=Sh:?
safe .	E2KPhDA
safety	7o?5/FJ
safety record	?sEDAF*
sagen	THYA=CO
sagen sie	L@_DCDS
sagt	M7UA_E=
sahyadri	?SHZPAM
sai	Y=YFQJ?
said	tD/DQ#.
said .	Y?GQWB4
said no	bRKH@LA
said you'd	PdABL>;
sail	JTV6B[N
saint	[@:?HO[
saisie	T>FCYEG
saisir	aGRLCNJ
saison	JVMN2>X
salary	;><l99Z
salary on	Q;H_MH5
salary ⏎	=BKYAHa
saldo	C,"HP'm
saldo a	PX@X9LB
sale	</Ba;|5
sale .	THRY??@
sale of	N@Gc8DO
sale tax	4CLQ[A[
sale ⏎	L:E;FaL
salina	GFME<Nc
salle	@EVD?]Q
salt	3VOG5Od
salt road	BPM=BU[
saludo ⏎	JWUFPL@
salut	aW?EU@=
salutation	OKR@VHQ
saluto	;WUZ<F;
salvo	>"VG@Sa
salvo aviso	?7QMHJ]
salvo disdetta	G6OLAJ^
salvo que	M=YJPKO
same	JMZEK;[
same .	D<GTNIa
same account	V8Eb6IQ
same as	?[g=PB1
same day	Zd7>UC5
same term	ADQKJNa
samedi janvier	K;OG]Y@
samen	i>DDJGP
samira	VTIN=HT
sample	S<IE?]N
samstag	VIPEaH7
san	X;1V<9a
sand	L@YDVOP
sander	P:CT6>d
sandra	_?W<QBA
sanitaria	@WRVCLO
sankt	U_:V+;4
sanne	ENKII@]
sanne ⏎	NZRSCK=
sans	aMK8IUO
sans autre	eCGLDMB
sans engagement	=>USMaF
sans frai	=.Y6FV]
sans nouvell	<?kMFJB
sans objet	9BKHhME
santé	FZ=RLWN
sanzione	^DIF=MW
saoirse	YN@9VSC
sapere	HV:IUMZ
saranno	MK>HNLa
sarà	CK?bQCY
sat feb	P?C]??R
sat jan	P6CS,Ia
sat th	>TeLDF=
satisfi	QPMBaH:
saturday	I%OLQaZ
saturday december	c8DI;9N
saturday february	5=[@CV]
saturday january	>EQMMOZ
saturday march	RLNBEc<
saturday th	J>[W@TH
satz	?f:BQE>
satzung	TZGDOH>
sauer	PAGZ7=@
sauer ⏎	PAGZ7=@
sauf	M"bK0BQ
sauf congé	E:fHHJ8
sauf erreur	oD>I;IE
sauf résiliation	9@GI@Ic
sauf si	AAfYEK9
sauna	XaGLD@H
save	7=F1Fw7
save %	@:GEAl7
save a	K@IDNa?
save ¤	I@KDL_@
saved	0UEZUTI
saver	*ZNW4:a
saving	BM?Q>_S
saving account	?BMVYLO
saving bank	O^?Q>CM
saving ⏎	4a<K<LZ
saw	>VXC[IH
say	AUaUFGC
say so	9YX[:<P
say that	<GESfBD
says	^<KQD%^
sc	MJQC5>a
sc ⏎	QKVI9Ga
scade	aOP5KB"
scade il	HYM<[P%
scadenza	OXT7SG=
scadenza .	=QZGaKB
scadenza :	^S=7M<:
scadenza del	>@_KVLG
scadenza importo	ZHK@=XL
scadenza ⏎	DR[>aD?
scaduta	_R9JSLH
scaduta il	WE?LZNL
scaffold	/:==;To
scala	:[?B=Ha
scale	MKPVYF8
scan	G@;S)Uf
scan is	AJNLBNa
scelto il	TaIK<JJ
schade	.YM>aDM
schaden	I9Mc4JQ
schaden nr	D;Fd9KR
schedul	:6GAn0V
schedul for	H=IOV<]
schedule	VbPU(1A
schedule of	SQNWCA:
schedule ⏎	SjKK*BA
scheme	L8UXEVS
scheme ⏎	J9VbM;I
schicken	3M]>9H_
schicken wir	97aBAJa
schlus	9iIFAF>
schlüssel	9hYF7L2
schon	E9bVNLL
school	N(<>TNk
school fees	gLM@KH?
school office	a=J8[@K
school ⏎	Y*Q:W(a
schreiben	XBW?]D8
schreiben vom	S=?IaN@
schreiben wurde	P>SJTMV
schriftelijk	G:gULL;
schriftlich	G5^G4?]
schrijven	8LQCn@8
schuljahr	TYOBQE?
schutz	NbQG?E<
schön	RY:BRFS
science	YBF;9:a
scolaire	aCLASBL
sconto	NEA;eOK
scorso	KEfMCNE
scout	e:BAQ>F
scout ⏎	fDIHGC?
scratch	^G9VX7-
screen	HW1YPGN
scritto	B@YIaJD
scuola	VWJARC3
se	GNXQJ>T
se cargará	MAY?VE:
se entenderá	?IcKFNF
se entiende	T=aLFME
se entrega	<RLaHLA
se extingue	Lg8LBL>
se ha	c>3QNBa
se invece	@:nLFMF
se la	S]:a1>M
se le	O9@>^E[
se lo	?aFMGZO
se no	_:_I:I;
se non	FQaH*TC
se prorroga	HKjHJK>
se puede	T_BDEJ=
se queda	DX^:QHF
se renouvelle	JKOS<IU
se renueva	<Da@JBP
se te	[^?>>D>
se terminant	>BD;hIA
se termine	<Wd>RE0
sea	@?I9ZaR
sea view	>AFDTNY
seal	:5MGc=f
search	?1C<5_h
season	4Yk(YW9
season .	^HW:ZK*
season on	=QMEaDM
season park	?OaGXD=
season ticket	:aaB^3,
season ⏎	HRHCK9_
seat	V>]6MXF
seat and	[RYDO@>
seat for	Z7Y=H?Z
seat ⏎	3QNCDVX
sech	>NeBBEM
sech wochen	CGeDJFE
second	w&JZ&OA
second half	k<ARHB,
second payment	pKN8@K<
second year	<L]TFEK
seconda	W/;=[WS
seconda rata	U99BZIX
secondary	W7F>K:Z
secondo	W@]LDNE
secret	>VB=@bM
secretaria	IDKCaMC
secretary	SRR2<;[
section	aAJ4[0O
section ⏎	g7?/Q1S
security	2YNTRTF
security deposit	<[HRc?.
sede	N6OSPIW
see	LW<G^OA
see it	R>FlB9;
see the	SC:LT[J
see us	LSNAV?P
see you	AWL=iH4
see your	UaI;MEC
seed	0NOXNYT
seen	<GAJCVe
segreteria	_HUEGG:
seguimo	=UaKFMJ
seguir	FaA:a;-
seguito	DHYV?LV
segunda	NaK<FP;
segundo	k?AJ-QT
seguridad	7=?dG[<
seguro	OGX.QXB
seguro de	OUYH=H<
seguro la	XS3BXG:
según	R;IS[JA
sehr	F^?VU@C
sehr geehrte	=JQYVJL
sehr geehrter	Za7IM:D
sei	ELX^P@2
sei mesi	V:M]LIB
sein	o0T=H89
sein .	c9aE%<B
seine	EcOKCM:
seiner	@Q[TGNH
seis	>M_APTG
seis mese	>FaDRVE
seit .	U_OGFB8
seit dem	7CKYUVT
seit ⏎	JRL@BGZ
seizoen	T4ZGQII
selbst	L[=9+T^
selbst .	DYG=<WU
selbstverständlich	>X[FVI:
select	D9A<:p4
select for	@CJA@g>
self	R:=@NIc
self assessment	RLNM>J[
self storage	^=<?ZBI
sell	4WIB9aW
sell the	<bH>QIP
sell you	:TDZ>@T
seller	+VCeI3_
semain	SMQNSQ9
semana	BbXEG??
semester	]I@4:AY
semestre	^4bBCG6
sempre	G<]OUE<
send back	J@?]VHQ
send the	BXFLGa@
send this	RGLN:L]
send us	]*PCB?d
send you	;@Ud3WV
sender	LKM49_Q
sender .	[@M9BXN
senior	Ca7ACNR
sent	a0RLW7R
sent :	FIaIDIO
sent by	AELfEJ>
sent to	A8RNW<]
sep	NgA7=5E
sepa	LCJ=dH;
sepa mandat	SFA>_I;
separately	QUIY<HM
sept	@O4J[=_
september	OMSP01d
september .	;X[a>4R
september and	T<bAALW
september to	M;HEWSX
september ¤	]5;a%<D
september ⏎	:^I"O=]
septiembre	T6_E@JV
sera	M:PYERS
sera pas	:P/GX<a
sera prélevé	>WI8dLG
sera reconduit	?(iF;JY
sera renouvelé	;9oFCK>
sera résilié	q@6:LB=
serait	bAGJ?GV
serial	KeLB74F
seront	RGGa3VQ
seront plus	Hc@LSJ>
serv	?D_B4J_
serv .	D=ICCCh
serve	KbD=;UP
servic	1hIE@?]
servic ⏎	<a<Y=JS
service	Lg<B?BY
service .	P9K9E]Z
service :	CQU8OSa
service charg	cLOIEOD
service charge	h4A1ICT
service client	>FYF9Gb
service des	G_DZIE4
service due	3pB>7D@
service is	HXRNXM:
service on	V?GT7=a
service plan	P@JKULY
service will	HEIGgK8
service ⏎	JY;QAES
servicio	>eOUJFE
servicio de	8cRS=L@
servizi	QZOJ@LD
servizio	O<RIeB2
ses	U2XBKWR
session	mMJE:-J
set	N2G7IZc
set for	a7aDHPF
set up	b>/-[QO
sets	Q:G^=MR
settembre .	CLbB:J[
settembre e	QDKW:M]
settimana	M5b>TB:
settimane	;ZXT7GT
settimane .	9ZNV>IW
setting	Y6^KLF9
settl	L:9OqF&
settl .	CCQ?iK:
settl by	m:>4MD6
settle	~*1:8E?
settle by	aBHEXH>
settle it	n>CK:K=
settle up	q7H@=<<
settlement	[<C_=M5
settlement administrator	TLMW=GA
settlement ⏎	@SMa;JO
setzen	p@D;:JB
setzen ihnen	fD@LENJ
seul	W_@A2VO
seul .	We:JCK@
seven	NN9M.ZU
seven year	MaF?>Y9
severn	I;F>^F^
sevilla	Y>SFQMD
sewer	iLLE?G?
sewerage	_DLFSJ<
sex m	MaOOMN@
sex sexe	L^NMMN>
sexe	L^NMMN>
señor	UVTDLK;
señor nuestro	TRVL=NH
señora	HL]ZRA,
sg	AEP@YB[
sgd	Z9FMY9@
shall	WdV^231
shall be	CHXl=>A
shall not	Pa<LEKT
shall pay	_RQ=GGE
shanti	[:ADRJX
shar	BE9s"OD
share	Z+In40(
share .	UDKTSI@
share of	XBIXDD1
share ¤	nCI@8E8
sharp	U@HGGB[
shaw	IUJZ7BZ
shaz	[HVX>;>
she	?TQLPDY
she is	>fD@;FQ
she'll	KJC2c:I
she's	aU]8P>5
shed	1dQPZ?A
shed ⏎	G]U?<FK
sheet	G97>>+y
sheet ⏎	<AHD9Il
sheila	SMJJ;JZ
shift	NW?B9VP
shipp	DUIc6T>
shire	^@DZIU+
shire of	i9FV:C9
shirt	Z>J4]@2
shoe	K3XaDNU
shop	JjKGBR:
shop .	MgB74a.
shop ⏎	9TGRY@T
shopp	@SCPbH0
shopper	NSHX:RM
short	LC>VC:e
short .	^LD>@DS
short sleev	<<LIE@h
shorthold	@_HHHMK
shorthold tenancy	@_HHHMK
shot	3fQD:?O
should	@G7nA>X
should a	NYJ>_CA
should be	85IjL/Z
should have	bHBE2:S
should reach	K?EVXGP
should the	DRZ[HJ>
should we	;YCND>^
should you	ZUHO@Z-
shout	@PX?I:a
shout if	:WYLNIR
show	CM:P@]Y
show a	HXLBHa?
show it	:cZDXH4
show on	T1Ip,:.
show that	VEGGa>O
show the	C;OHWLe
show this	:=R?Ej=
show up	7KTeP@8
show you	K3E4S[W
show your	=VI:SQU
shown	U<C8aLU
showroom	>^JFKYA
shut	[FXOJ(P
si	OQgGCAD
si chiude	CFdOLNK
si el	YTIV?KB
si intende	P9aLHNG
si la	QU^K<M=
si no	VCg<+CL
si paga	c6K7IET
si quiere	QaHCEI;
si rinnova	2GcCREO
si se	[aECAL@
si su	K<@D]Ka
si te	?TFCYZ<
si votre	@]TXEK>
si vous	F?g:LOE
si ya	fKSG6K@
si è	X=;UUIX
siamo	GLXP3^6
sich	OAW8DCa
sich der	L8sH@E/
sich ihre	SFfK>M<
sich jeweil	WFTMSN?
sich nicht	6e:D4Da
sich um	B.fJ?KO
sich verlängert	VC<IDK^
sich wenn	E>INKKa
side	BECI9Mo
sido	R@9UGa>
sie am	_R=HR<G
sie an	^e8ACIA
sie bei	TW8MJJT
sie bis	39fY#WQ
sie bitte	=]QN6@V
sie brauchen	5NaLaJA
sie das	;R_JYM:
sie den	kLC='<Z
sie die	XBa;9].
sie erhalten	47An2W6
sie es	ZZ[I;K5
sie für	RRR>;FZ
sie haben	QDWV?Y1
sie ihre	:IG<A^Z
sie können	H8RRZHI
sie mir	eJL3BGL
sie mit	HNUC@a9
sie müssen	7-OZ^HU
sie nicht	43jJd@M
sie noch	AODY8TX
sie sich	F[L3N@V
sie sind	C7Q;UGb
sie so	;BacDHF
sie spätesten	ea?4ELF
sie ¤	n;DD9;?
siempre	GV=PaDQ
siete	?A^LaMH
siew	@U]U=EI
sig	QGGLPY:
sig .	[N=QOO6
sign	3VL;CPi
sign .	JWW;RAO
sign :	N[GG?HN
sign and	MLBCE@d
sign by	'O?S8Yc
sign for	R=Ea<9T
sign on	]4ESSSH
sign the	EbAK7BY
sign up	=JE@Kp.
signature	PKF0QRV
signature .	Z6L=LDb
signature :	77OMHXi
signor	?aRR-EP
signora	d:OMMD3
signora ⏎	N9_HTMH
signé	^ALC=@]
signé le	d?AI?EX
sigu	9Wa<<?2
siguient	WRQIKK@
siguiente	U8bQIC1
siguiente .	KDaIEG;
silver	9O=UBO[
silver ⏎	ATI>AaK
sim	:dN7TX"
simon	Nj8385Z
simon rawcliffe	B_J<:Fa
simple	C8d@:Va
simply	6K]<SCZ
simply carri	C7jNANT
sin	aa=7=VO
sin costo	:I]IVLD
since	PYE;7@a
since .	YLNH=PT
since january	A8GBRFg
since november	UYC??AQ
since september	G;GIIMd
since you	O^SIWM(
since ⏎	H>PD?@i
sincerely	V@_DJCU
sincerely ⏎	<AaLUFY
sind .	h5>>9C^
sind bis	^AH;BB]
sind noch	XZ;C9HY
sind sie	=U]GSMF
sind wir	a9]A9FP
sind ¤	XG?[CEF
sing	O8WE>T]
singapore	3@ELBQl
singapore ⏎	7:GSECh
singer	a@AC@;W
single	Ja42a=K
siniestro	:ZIYBLT
sink	cGP=MID
sink fund	gFL@GK?
sinon	VUP9/a-
sinon on	N9gJDIF
siobhan	S>U^4DY
sir	TfCEE^'
sister	HI;Wa>O
sit	XVPAUI-
site	DTZE,QU
sitt	dWT4AS-
situation	aZ>JSI9
six	MKaa&QL
six .	_7M];T;
six mois	G5pHDH?
six month	0[Ua/MO
sixty	H1_@^HO
sixty days	X5aGJLI
size	GYBD@QT
ski	UTP86WH
skiing	NOIHD@[
skip	a.a/LQ.
skip the	KD_@YB;
skonto	sEJ=<5G
skylark	UaIF=HU
sleep	EBU0HbQ
sleev	<<LIE@h
sleutel	JcSF@G2
sligo	VRI>RY@
slip below	K]GH?GO
slip by	+=Z?F>m
slipp	hSE959I
slot	IAR6=Oe
sluiten	L<R=P>a
slx	KgCIDF<
slx b	KgCIDF<
small	MEEbET@
smart	^9F>EI^
smile	a9G</?c
sms	@5HJ_T^
sms .	M7;?WWa
smt	@9DPPBg
smt .	I;DRRDa
sn	LCLL?Lb
snap	eMSC<N5
so	aT@ZT7>
so .	a[OM?@1
so by	8;acD?U
so can	k@I>>@=
so don't	f=UB:FQ
so far	n=G@=DK
so i	YQCZ6O4
so if	WaDDWC6
so it	WY>VG?@
so it's	VM>TVD9
so jan	[?G=VD@
so no	10aYE>i
so please	]UG4X<4
so that	aD]L"6X
so that's	oRB47A8
so the	@V?UY=O
so there	9QTZ9Aa
so there's	<1Q5[9j
so this	XTGNY;4
so we	KK7V0Sa
so we're	HPBIbC9
so we've	RJLO<_9
so you	G]R-]0N
so you'll	X[FH<H@
so you're	6>R_OIM
so your	IQEJA7b
so ¤	^?KP5AW
so ⏎	dIHQ9AE
socia	AU:DTK_
social	>B3s/CU
social security	A?JV>>a
social ⏎	3NBo8@:
sociale	]A=YNJF
society	@cHEZ;G
society ⏎	;YQMX?M
socio	?GbWP@A
société	^G]@CEI
sock	?5N9P?h
sofa	P1>H?Ta
sofern	O4nB@IJ
sofern er	PFkOMM4
sofort	QNUX?LE
soft	NRRAYH?
software	F9eNLLQ
soin	A<Jd3SW
soir .	KaDLGNF
soit	j0HK=:W
soit ¤	]FMW?EB
sol	aUBE@VD
sola	RIZ3E?X
solange	WW>MFYI
solar	3G>O]d2
solar ⏎	7UBKeO8
sold	&5CsTTV
sold .	,UGg=GT
sold the	7OUaVO<
solde	^E2M@4Z
solde de	UUFW8DB
solicite	CY[F@KB
solicitor	iJDHG<?
solicitor ⏎	X=INQET
solicitud	>aDZ:KR
solidarity	84EVa;^
solito	G;gIFHE
sollecito	rDB<?AE
sollte	dBS>:F:
solo	1bM6_>M
solo .	[WYD/H4
solène	6LK:T?b
somebody	9QaLQ@S
somebody else	VTN>;?W
someone	FWK5E7a
someone else	?g=?RB?
someth	*bTSAFU
somit	@g<YAB6
somm	R4aUP?B
somma	WB>_:J>
somme	^5:@]=.
somme de	OD?<bIA
somme sous	fMIG>KM
son	jIDN;==
son terme	@]XHBI;
son ¤	gQC7:B=
sonntag	=7JBAcS
sonntag .	A=JDF]U
sono	mUD,HM)
sons	jVB5JJ4
sons ⏎	kNMC:DF
sonst	BQa=*VE
sont	DIaFZZ0
sont pas	WYLKLI>
soon	DO]:]O=
soon .	EYYD]>/
soon as	RFYE<YO
soon ⏎	<EWFaI:
sooner	WMQ3>ZG
sorgen	VAB@JHa
sorgen sie	VAB@JHa
sorry	2FCpS9L
sorry !	4WDU_V6
sorry .	TYKV:=G
sorry about	@DK^OBS
sorry for	3:DOVBb
sorry to	:WF]T<H
sorry we	h<M;:CW
sort	q<KNAA0
sort code	kCH?=DH
sort it	n9ABEC7
sortie	TU@T=<S
sospendere	XH[L?NJ
sospesa	OF?GOM]
sostituito	=GfMGNI
sotto	bGLMBMK
souhaitez	>KaKFW6
souhaitez pas	D9qMHB:
soup	6=H?RAd
sous	_UNLGK1
sous jour	X?SMOII
souscrit	EbDE<HR
souscrit le	F_BF@HS
southern	EH?aD[N
soy	bTAP386
spa	5e[34PE
spa ⏎	6aR@CSO
space	J]KBZH.
sparbank	NN=636f
spare	2<G?]Lb
speak	WaBD?Z4
speak to	[UEFAX9
special	O.7GKgK
special assessment	jAJ1>AT
special levy	ZDJ?^E9
specialist	B:JTBHb
spend	"V7R"lS
spend it	/ZGa<<Q
spend ¤	/2C68v=
spent	Cu?L66-
sperren	mIAF:GH
sperren wir	fLEFBHK
spese	m;85FTM
spese di	d896NV9
spett	SNNB8WU
spett le	SNNB8WU
splatnosti	a7<4X<0
splatnosti :	I?CAaD:
split	Y:Ga7D;
split it	aHJJING
sponsor	bEK>^@,
sport	Ha==Qa>
sporten	IU?I^J<
sportliche	<aFKXLA
spot	X^M<EBH
spread	m.?0Ta(
spread it	m>D>DG;
spread the	FFKCaa8
spring	T>OGIZK
spring .	D^]D7U4
spring number	@WOG@Y?
spring term	Z/DNT4K
spring ⏎	V@AN;QU
später	?]]EAG7
spätesten	RGd_/>6
spätesten .	OTU[0H:
spätesten am	TK^Z'E.
sq	WS@G?A[
sq ft	[bBKBC6
squar	P@J;dJ9
square	PGO4jF0
sr	VK>a=:D
sr .	SJ@c7:G
sra	NAOYQ@R
sri	PHD>VOS
ssn	?IIb=GJ
st	Y9BATAa
st .	UMQ2Y@M
st february	9HQX[9X
st half	^HKESG@
st march	:Q[J<[F
st of	^SB@>DK
st ⏎	QED;NVX
staan	e+U9H;P
staan .	Y:XCNHR
staat	[.OaE/L
staat nog	q=;@=A8
staat op	>@S[TIK
stadt	NOK3Y7N
stadtbücherei	<?6>?@h
stadtwerke	_-P9Z@I
staff	3_>^B-W
staff ⏎	:WIb8CF
stage	dHE3NFF
stair	-F?K*?u
stall	E9Q/N^Z
stamp duty	PAV<4X_
stand	E^JAc3H
stand .	:;TKEGh
stand :	RQUYBN@
stand charge	VaLD:IQ
stand order	Y:J?YCW
standard	7q?LP:B
standard rate	?gJMA@<
star	TDW?X[6
start	A;H@P^b
start .	SLaA4AP
start :	+KAOH9j
start again	HAK;JBc
start date	@KGDaKH
start jan	7dDCPK?
start january	ZJQO><T
start march	Ga?:f<5
start of	_^OF<@<
start on	U,IFF)p
stat	;QSMA]M
stat of	LaNNML>
stata	TH8WX@M
state	HWAL>>a
state of	<NFLaDX
state pension	;>FYCI_
statement	B+EQE1z
statement .	bBVFGL?
statement as	9DMNSL_
statement date	f6GN1FY
statement for	FSGN9Ba
statement is	KKOf9OC
statement of	QLJF;=a
statement period	P?K96Jf
statement ⏎	H17S#9|
station	8^;1WI[
stationnement	?YF;O/a
stationnement ⏎	;aDA=7Y
statt	G/PMOaJ
statt .	@8>ULZV
statu	5;<Pa]X
statu :	0L>YX_@
statu ⏎	KGL:]H@
stay	@^Q=M<S
stay .	9nLK>H2
stay as	02RXBBl
stay at	60PU:Lj
stay in	.WaK<XN
stay on	6_?8jH8
stay open	IF^K;IP
stay the	>7YHTGa
stay where	J4=CWBa
stay with	DbTB/>S
std	J;@E^EX
steady	KYHQ?CS
steel	J>LaWB?
steht	SEVa2G2
steigt	8Be8Q=[
stellen	KWE@SAU
stellen sie	HgFIEJ8
stellplatz	LXiGDJ.
step	Z.EECQa
stern	lIM6>CD
steuer	B9>;X@a
steueramt	Y<?SW=4
steueramt ⏎	aBF8WE9
sticht	:QXaBKQ
stick	X;D74XX
sticker	RmM8H6%
stijgt	<DiNJOJ
still	aXK0GFO
still be	GC@EaBO
still got	O_FG=<Q
still have	XWT@VE4
still in	ZaQ>8<D
still need	=PWA9Ca
still open	kUBC<C7
still owe	OXF[EH>
still owing	eTMB:HA
still to	WDG<P[8
still unpaid	m@IH:C>
still want	6]8MCE_
stilzwijgend	LDdK@K?
stitch	a;F;PDS
stock	EOKLNaG
stone	T_J?TD5
stop	QaQ"]X1
stop .	6NUAUaI
stop at	bU?AP<6
stop on	Jo?,<OC
stop the	F5dLYFO
stop to	NMOI;^@
stop work	a_2EB?H
stop your	L4^Dc;7
stopp	PZ>:X:I
stopp the	V9CFNDa
stoppen	^9ZCFBP
stopt	EiC9VP;
stopzetten	Z9aKHK@
storage	gWC(TG8
storage unit	UTT>VI;
storage ⏎	WJ9Aa@H
store	E8I/^^U
storm	Q<T^:OM
storniert	5FFHjM@
straight	CF9ZaO>
strait	K^F>6GX
strak	N?YJ@[B
strand	<GYP4Sa
strata	YEF9ZC:
strata plan	REF>_D;
street	6B>&Cfm
street .	@1??TTh
street ⏎	CX>C]FF
strictly	GDK=TVZ
strike	FGHaP>V
string	XORS7=O
strip	65G>=jQ
strom	]P29??a
stroom	C;Aa7Cb
struck	a=ID?EV
struggl	e@HDER?
stub	GFLT:Da
student	GR7YHQP
student award	W@LNZJE
studi	^S?F@DR
studio	ZaE=KL>
study	7aFA:CX
stuff	?IZX>GW
stunden	L?>ERL]
sturen	Z_CIDN?
stuurden	EKGJaOJ
su abono	PdQ;@D-
su contrato	U@W;D<U
su cuenta	7>9_jG6
su cuota	I<aCQDU
su pago	Q?@CbL?
su plan	DDNL]M?
su póliza	HDYCYJ@
su seguro	g-_<9A0
su servicio	<aHQRLE
su tarjeta	Ib:=NAV
sua	5ACdZ3^
sua richiesta	TKDa3F8
sub	EZFW9ET
subaru	P[FI@NZ
subito	[=IFXIC
subject	G;aM^S@
subject :	I>bNcM2
subject to	S:LT>[W
submitt	TICG1B_
subs	p6A0S+F
subscriber	XYW;T<:
subscription	V6h%Z6E
subscription .	9LC<iAC
subscription will	[@LGXH>
subscription ⏎	VNXH:GO
subsidy	;EJGlE6
succeed	8aL>dHA
successful	A=IUg9F
successive	B7lNJO@
successive period	E?eOKOE
successivo	^:WCRKA
such	LJJA@Ja
sue	U?DTSR9
sufficient	W=O<]E?
sufficient balance	S?J=_EA
suffit	:SaKAH@
suit	T6P9N-f
suit :	PZ=XELJ
suite	RRSKZA1
suite à	V5KXRF>
suivant	TUUF7X<
suivant :	AaMJHZ@
suivante	BDaJYIA
sul	8BabP8H
sul conto	EAKcO=B
sulla	,#lSUVR
sulla carta	<0nXAH=
sum	YKDVSJ-
sum assur	6WFVQHS
sum insur	CbCISL?
sum of	W3I8a[C
sum ¤	UFKPWC?
summary	*AR):A|
summary ⏎	:PC96Gl
summe	a=CX5<8
summe ⏎	YBEZ3A@
summer	MOS<OSK
summer .	NUE;ZKB
summer term	J-cUK>K
summit	9IJ<aWV
summon	N5D7ORa
summon to	V?HD:XU
summon ⏎	:@JEKCi
sun	2%FQK]f
sun jan	K=EY5La
sunday	a-S)Wc@
sunday february	M@WDAXR
sunday january	N-QQ8Z[
sunita	KYE@JEY
sunny	dCKL?S>
sunny tour	dMO<AL:
sunrise	GAR@GGe
suo	INSYWK#
suo abbonamento	?[SKBLI
suo carico	aDFELKF
suo conto	5;QWcDA
superior	8IKBQ[X
superior court	>DMGZIY
supervisor	>]MPGIV
supper	I<?K4U_
suppli	C^GE;ZJ
supplier	J8XW^?6
supply	a@H>PJP
supply ⏎	a?C=7SD
support	,T[mEV%
support ⏎	U@VV?EP
sur	IDDPRi>
sur la	A^Z?LP9
sur le	]3KMFMS
sur les	TEI65aO
sur votre	:WOZX:H
sur ⏎	]=^?HB;
surcharge	aEJ7a<2
surcharge ¤	KQLE^G<
sure	cNM9Q@5
surgeon	^EM;QHD
surgery	>P>J(/s
surgery :	>TIJF>a
surgery ⏎	[8EA>De
surrender	8WNDbJ9
survey	@&?-7aq
sus	IQOOZI=
suscripción	aWL?>E0
suscripción se	Y9XEEJ7
suspend	^5E:Fc<
suspendu	O=:GOaW
suspension	TNKI?aA
suspensión	cLIEGLI
svp	YRSG@G>
swap	=K_3XGS
swap it	9[XEFES
sweep	Df<6PZ7
sweet	LVIaEE<
sweet marisol's	PZK[I:?
swept	UbP6Q<7
swim	:_G=a;E
swimm	k;>A69_
swimmer	_XBGA@P
switch	"Va:DbK
switch off	;aT:ARD
switch to	5-Q3QjM
sycamore	N:bE?KU
sydney	]@>;@TV
system	aAB1a=H
szymanski	VPRYAF?
sábado	<.hQLBX
sábado de	=8dS;EW
sé	LJeB>I7
séjour	Kb>@RAF
sì	YU<COX<
sí	?6cCYU:
süd	>_FKaFC
t	9RHPRRQ
t .	8P2TaCS
t a	9TbJAIN
t m	@OT7I]D
t ⏎	73H^:?j
ta	QM;*q*#
ta carte	VROHY=<
tab	]8K9SDW
tabl	P?DFTWT
table	j1F9+bQ
table ⏎	@LSHFUU
tablet	<ZRAKCV
tacitamente	MQaK<LA
tacite	JN_N@MG
tacitement	FM_LRL?
tacitement pour	C8kNJOG
tacito	;iAK<K>
taco	CA^B?aE
tag herr	PKE[2EU
tag ⏎	JTHG]B@
tage	V0ZG2VZ
tage netto	aLMMENK
tage vorher	>?[IFXT
tagen	aFBUDHM
tags	AYHDaC;
take it	[CN*KL^
take notice	_QIA>EN
take off	UIMJ@WQ
take place	L4@OCX^
take this	GKIC_Z5
take up	WWTYAE4
take us	bNLDGCA
take you	cIGN3?Y
take your	LMPSF9Y
take ¤	HPY4X5O
taken	.AD+q<d
taken .	8TWE_GI
taken by	2a>;e@P
taken from	E-MLG@k
taken off	L9GRcCC
taken on	OaM2K4X
taken out	>]I;gK7
taking	KbJ4K8N
talk	CmC0/BP
talk to	NiK@CD4
taller	]_A=>AL
tamarack	QMKLaB:
también	YFF_<LB
tan	PLA>?Ub
tan wei	BGLPAMa
tandartspraktijk	MGH>_D>
tanjong	HI_FXJ@
tank	O@D-VaT
tanneur ⏎	J@JEWK]
tanto	;TaFVL>
tanvi	SX1]R48
tap	NR98SRQ
taquilla	=YLH<K^
tard	QT]U/F@
tard .	iDU@5G@
tard le	MYSU3IG
tardar	Z4[T@AN
tardar el	^=YUCC6
tarde	RVVK-DM
tarde el	:RaE;JJ
tardi	>:dUSK>
targa	R]:>MDQ
tarief	FUM[SI=
tarif	FVE6O@^
tarif de	=FQCABa
tariff	MdS?A5F
tariff ⏎	GaVK<B8
tarjeta	:[R:a8N
tarjeta .	P>HDVDX
tarjeta :	;YVMIKF
tarjeta de	JdEFPH7
tarjeta el	F>Y=^F@
tarn	QKAX?TI
tarrant	9GNT?^M
tasa	Z8aG>IB
taux	HWN<:B^
tax	V<8SK@a
tax .	ZUTZ,?D
tax and	E>LS@Ib
tax bill	QHL9MK[
tax code	B>H[9Ia
tax collector	eMNDDJA
tax deduct	=:GI6Fm
tax for	K_@DUH<
tax invoice	U>G3Y?N
tax office	8b;Y8DU
tax on	VeIA/=?
tax payable	HKM@]MK
tax return	P:I=PDb
tax withheld	<IKD>Hi
tax year	U6BC<@e
tax ¤	M@GK36f
tax ⏎	q/ACF<H
taxable	HFKR7J^
taxable income	TILW@MM
taxe	h)PAWN:
taxe ⏎	^GS>TIF
taxpayer	hLGGX@7
taxpayer :	mCKO2LD
tb	XLf:P8-
tds	;XKb>JH
te	NISJ]H@
te betalen	r3B%Y;7
te doen	05ITgCX
te la	RFYWPA7
te lo	SVJa0?G
te maken	aDK>FGT
te voldoen	MC?9[Y<
te zeggen	DJ]@QG9
te zijn	?CbMGNQ
tea	dKO5%DV
tea .	eRK;A<D
tea and	9AJGFYa
teacher	=4Lf?XR
team	:Q[SQPI
team von	R>]EQID
team ⏎	H@aWGOQ
tear	*DD?o[E
tear up	0:MBpE=
teatro	=[TJJOB
technician	V5bBUHI
technicien	COCLHTa
tecnico	?3[E>Qa
tegen	SUYG8KJ
tegen het	?V_NFOH
teilbetrag	SAB[8B?
teilen	H>N].:[
teilen sie	9DBV?Ec
tejado	a=@?5>^
tel	>ISFUK]
telecom	EFH>eLA
telefonata	8_[A>H;
telefonisch	RYBD9IY
telephone	<AF_:aO
television	X@EQN_;
telken	a1CTZJ:
telken met	]<_LEND
tell	0@iMK4a
tell me	Y4[M8<S
tell the	0M_Ya<,
tell us	3KcMP9S
telt	F=cJBLP
teléfono	MXVQDK:
temp	DY4ScDB
tempo	O.5Yb@Q
tempo fino	X87CYDY
tempo indeterminato	SJ?L[ML
temporada	8^VHBL<
temporary	TY><BBK
ten	NTNH_A?
ten instalment	W4FD^D?
ten minut	MNQ>FTV
ten work	HABaCFP
ten year	5f8>e5A
tenancy	#aLIj;F
tenancy agreement	<UE@BK_
tenancy ends	?U:E_HO
tenancy is	6eGK[K/
tenant	PWMMI8Q
tenant .	@R@BEJa
tenant :	6a><RGU
tenant ⏎	zZE4*;6
tenant's	NQK@ZLJ
tendrá	Nh@E:J9
tendría	gFCJ=II
tenemo	@hDD>FG
tener	G@WKVMU
tenga	WP>QUJ>
tenir	>FTIaGV
tenni	_?:<JZ3
tenni club	a4A>K[5
tenth	a;P<?YD
tenzij	L>LBNFZ
tenzij u	CHLC:F^
ter	h;>JKMR
teresa	XN4e1B2
term	aea9B7:
term .	9T]Q;=V
term :	N]J,_6@
term are	kFKA?BA
term date	F>QBSI^
term due	e<>0LE3
term iii	ZBJKTI?
term is	JlKEGD4
term month	KaYALG4
term on	5Ud<<AM
term term	fOOGDMF
term that	OZTMKM@
term to	=UWEEJN
term ⏎	?[Q4];N
terme	,f^B:F5
terme le	CaOKDKA
termijn	Y1oT2G5
termijnen	BCEdRIC
termin	VJ@406a
termina	8RUN]9?
termina el	8ZS>aE*
terminado	_V@LFNI
terminal	V:TBRH]
terminant	6ACTfH@
terminant par	6ACTfH@
terminat	QgTAID+
terminat with	HObOKL>
terminate	Idb@3D)
termination	aOY@PGA
termine	R[b;MD"
termine le	<Wd>RE0
termine per	P9eL:LD
terpstra	TK[RHH?
terrace	E_CD5]K
terug	9H?v@M6
terug .	FLKaMZ)
terug te	AGNe?LG
teruggaaf	.EFn@EA
tessera	@^KETJ;
test	Cg2;"JY
test :	GcIMKKC
test due	:]CC?AM
test from	KcJNMH<
test is	>@EEC@l
test on	<;IaACa
test ⏎	P>CEAAa
tevoren	<QeGIHF
texa	EeN>;=J
text	'Q:EHf^
textform	S@WLVNA
th .	D8M*c4^
th and	3P5[MMZ
th day	.ZBD@Da
th dec	cDJHCAA
th december	H@^8VQO
th feb	JRdD8CS
th february	DOV[NV8
th january	V9ZSFLK
th march	GabO>92
th of	PWK3a<<
th so	a8B]5@=
than	eFmP*K4
than april	R>aZCI?
than days	Q@fHAKK
than december	d?FF??Y
than february	ZYHM3LF
than january	W<RZ8Y3
than march	Wn.DBI<
than one	PAaKION
than that	XSTDMH;
than the	VZQKLJ?
than three	F=_YPLG
than you	h3L8aAD
than your	[VZO9EA
thandeka	DcQIPJ<
thandi	iC30<<V
thank	N;=@q8E
thank !	XFM>W@?
thank .	ebGK;D+
thank for	8VONYIR
thank from	4HKDmG:
thank to	A>]C8=f
thank you	Q/<AjAP
thank ¤	dKIH?AE
that	WlHAN=?
that .	NgAOZ,"
that are	NeOKFJ4
that come	Ml@P4?8
that date	iTL7.?L
that day	JjMM0/I
that has	DTJGIa<
that i	3MaC[IP
that is	hVGH(4N
that it	a^.8.;X
that it's	HOTGGZ5
that make	VEJ?>[P
that morn	[QBL>BQ
that one	ZJY?IU8
that take	S6ZBY>T
that the	OMJKb5K
that time	C^Z:4:R
that unles	baECAH4
that was	11XFgaP
that would	^TR@RF1
that you	P=hQaB:
that you're	,8rCZFI
that your	OiHGFF>
that ¤	m8HU8B6
that ⏎	=WJSE?W
that's	[H<NhB6
that's a	U?G[N>=
that's all	?7DDg@M
that's the	V[ER<FH
that's ¤	X7Fa6M1
the	PQ=NRPW
the above	RZB=RFK
the account	a-GUX7@
the agm	_S@OMCA
the agreement	>Um7FF/
the amount	*FT]pa<
the annual	UM]=<GQ
the aquarium	RHL;FIV
the arrear	ECS[ZL?
the assessment	KDKLbE8
the autumn	G[GX<BP
the back	d.?1>Qe
the balance	uZB:B=1
the bank	W5NZaL<
the bar	a3E8M8W
the bell	F@DX]FJ
the best	JQ>S@O[
the bill	N;ESaA4
the blue	RAWU7@[
the board	C<LQSRX
the boiler	NF?B?Eg
the bond	?TJMQ^;
the book	k:Q@T1@
the bottom	:][J^J:
the box	BH]R39a
the branch	MWU:>YF
the budget	RHL9cK?
the cake	QHM<<C[
the car	>ZCFYSG
the card	@a]b@:6
the case	KYD;BLX
the cash	WUHPNQ;
the certificate	@OTDQZK
the charge	l?D<P?:
the christma	G6U^L;N
the claim	Q7DT;B_
the claimant	a>KRQ@C
the clas	EaHFFAS
the clerk	c6SAEHN
the club	cEU=AR8
the co	L@GIbN7
the code	NODU:XM
the coming	S9aIAHI
the committee	==K:GCm
the company	:UHU2:a
the concert	:9@Va@Z
the content	ePWB7E<
the contract	S7d@^E<
the copper	EdF8];,
the corn	F;FV<ZT
the cost	Y6BWaS8
the cottage	cJIT=@9
the council	/XUP7C]
the counter	WDVTC9Q
the country	Ja?A<]0
the county	PPL2^=M
the course	V-G>28c
the court	[5DOZ;@
the cover	c@W>RD-
the credit	@aQEa:+
the current	5^cYAH/
the cut	C@I_8I^
the date	AUB:cYD
the day	RNQ>S5X
the debt	m;HA@?<
the deposit	aECTaK#
the desk	AlICa>1
the difference	O<FYSH=
the director	:FHgECN
the district	FFMHJMc
the door	T8D.FV_
the draw	TJEa8O3
the driver	>=Kl7EI
the due	LDQ?dJ<
the enclos	?_<VPSF
the estate	Y=Ja9DA
the even	_AI>@BT
the extra	8VGUIAY
the february	W?MDVBL
the fee	l"[=QAE
the file	_SMHJJ?
the final	-MF]WZ=
the fire	8NKT:Ea
the first	gCJ[HJ3
the fixed	Fa=HF?T
the flat	@]6R0?]
the follow	;JF>@Wg
the form	B@R<XXV
the free	.Y?8Z[:
the friday	kNC6=E6
the fridge	RALR;FW
the front	N^QYH@*
the full	_UPa74=
the gate	Ql7A1N@
the green	OYP@ZH5
the half	TJR[;@Q
the hall	e:;8<>Y
the harbour	6[ZH;a8
the hear	^@H7HYE
the holiday	V=HSMFN
the hospital	OUFPS??
the hour	;]EY??K
the house	GWLCY[1
the hut	]FRD:BU
the instalment	97H5rD7
the insurer	@fG[6F5
the invoice	S=K8a'6
the issue	7HV>aDL
the january	>IMcFKC
the keys	OnGLNK%
the landlord	J_Z;0>I
the last	aYIFa8"
the late	V5E^KP8
the latest	o+OW.1=
the law	a^=G0CH
the lease	;]m@:D'
the library	W8E>8SZ
the licence	QRaIWC/
the lift	7@A:3_c
the lighthouse	9I[IOEX
the line	Ug9CCG5
the link	=bFB=f;
the list	aI26VWD
the loan	@aTCRC=
the lobby	?M[FFVT
the lock	Ia9=U7O
the long	XMUJ=TH
the lot	G3]8aa.
the lower	SPVH@VD
the magistrat	gHMIDJ;
the mail	L;GbUC2
the main	>UZE=BU
the matter	l9H<N@A
the meet	SB=A:Fd
the minimum	[<HGMLX
the money	a]JYAO"
the month	h@;WDS1
the monthly	?Y_ISK;
the morn	c1FYJMB
the mud	Z<J<Y?N
the museum	DEBAUCd
the name	Qg4QZC/
the new	<EOSHAf
the next	@AaYNGS
the night	ZUP7F2S
the notice	U=M?bFF
the number	aeRA9J#
the office	JFaRL,R
the old	;K9aA5a
the one	RPFCV0V
the online	TWE=BCW
the open	cJJEA?K
the order	F?GIREa
the other	nLPT@,'
the owner	PWL6V@P
the pack	HOD@cH8
the paper	cD<0XW:
the pass	FcaF5B4
the payment	C?OdA@P
the penalty	dDG?RCK
the period	NP?:XIT
the phone	_Y:U-2H
the place	^NJWEJ?
the plan	*hRUA;L
the plot	>UEE^BK
the policy	b9WGZF7
the pool	WMM@WAK
the position	FDMCKLa
the post	2?@_^NS
the premium	YC8TAK^
the presence	>>QJJKf
the price	74]?MlB
the property	>WY=SJS
the public	Q]BASL>
the rate	LEcLJT:
the receipt	;VTJPJQ
the record	?KJF[IU
the reference	=aHDTET
the register	>YHD]ES
the registrar	H?LKHLb
the remain	kNY4@:2
the reminder	6DJAiGT
the renewal	?8uBT:%
the rent	O=aZ1D]
the respondent	G?JaC>R
the rest	eF@@AGQ
the right	a6NY7HY
the road	Z[;A<BK
the roof	>DPIP:g
the room	^YF@A@D
the said	aIO<BKZ
the salt	6JKI:Pf
the same	JOO@RBY
the scheme	RLaO-BL
the school	d7H9a5D
the season	Y>Z=MNO
the second	d/JZ5>I
the secretary	/cSBCFQ
the sender	bDN:>?a
the service	W]RIEJ:
the shed	HVYB[C4
the shop	bM?8AFL
the sign	;=aTHDT
the site	MaHEHJ@
the slip	Qa<5N<Q
the small	[INJQU:
the spot	OcDDS>9
the spring	UVa8QM+
the st	hI>M/9H
the stair	2G?94Cq
the statement	TCM;aJB
the sum	Y6JCUSK
the summer	A]aBI<A
the system	d=OAGHR
the tax	Rb<,@8S
the tea	YNNGA@S
the tenancy	5SaIVGE
the tenant	9[]9BGR
the term	3]mD<H*
the test	eLHA<@K
the th	UKF?N>U
the then	Q@_OKOE
the third	R5F]R>N
the three	W^A8Z62
the ticket	>W@WV@Q
the till	D8J@?]_
the time	[W<86?T
the tour	f;IWB>8
the town	QBIG=Pa
the treasurer	WAFCaD0
the truste	M>Je;@>
the unit	EL_Q7KT
the usual	SMWW><N
the van	^<I<OSK
the very	aBGB?EX
the wait	UZX9L1B
the wall	VOL?AYJ
the way	K7^XICS
the week	c=XNB?K
the whole	QM^Zb7"
the winter	7MCCASa
the work	R4E6:Sk
the yard	hBJEGBG
the year	a5RJDFT
the yearly	OOUG@GV
the yellow	NVOB=H[
the ¤	^'@Ri54
the ⏎	N0AV.dI
theatre	>VaDWa0
theft	?JGUACa
their	FDYa5(b
them	NbKN@BH
them .	@P[SPCL
them by	<TLb<DJ
them for	QRWY:Q<
them on	hRH599F
them to	JHG[?<[
then	TjW9F==
then .	ZTQV=:C
then and	]Q<=;PX
then be	>MFCYLX
then current	Q@_OKOE
then if	Xe8F?F>
then it	FH[]GG;
then monthly	TGRB5C]
then on	aS_?HK1
then or	eUKDE<>
then roll	YA?JYMH
then the	=Ua>=AS
then you	>_I=VGK
then ¤	AT??Xa=
theory	T=WKWDY
there	&MDeP]L
there .	?XSSVR>
there are	KS:?R[E
there by	?SIfAEF
there is	4AOiKIV
there will	9aJ<@D]
there'll	-Q8SYMW
there'll be	-Q8SYMW
there's	IOMEQ?Z
there's a	Z^E>I=J
there's no	MaZ^7H?
there's noth	#"E6c1s
there's ¤	J_=1UFK
thereafter	aVNAJR5
thereafter .	SPHJZG@
therefore	hNJOK81
these	I]ID91f
they	:bQEL7U
they are	OBJKO7_
they were	_=JC5@]
they'll	I[?RR/G
they're	cK33A[C
thing	KJYTT1N
thing .	2>VVOFa
think	7X=N6fQ
think of	<P?GFg=
third	VETZ<?O
thirty	SYZH9O@
thirty days	^WSB<H<
this	BQJ:WeM
this .	=aSQLKJ
this agreement	>eFB5@R
this amount	e;KS,HJ
this bill	KHL7cE6
this by	i?F>N:?
this card	=hA<-QI
this certificate	??HFWDe
this contract	FKoCHJ?
this email	V;aJQJA
this for	U7E;[Ba
this form	@RIDDEa
this from	GNNMbK>
this has	a[FL=JD
this is	KBF>QJe
this isn't	IDJ6<][
this lease	AbGOKND
this letter	O<GHRM_
this month	^HEWCE4
this month's	aCJ7UFI
this notice	SM9:N>]
this one	aF]PY=#
this page	MaBA7NQ
this period	8MJ_AJT
this plan	Sa?G>IP
this price	;4<EEm6
this receipt	;=H?aXF
this slip	D8Y>XQU
this statement	EJOa?OT
this sum	k<JL<H7
this term	OLGa^C4
this text	AaFJCa;
this th	5JEHEHj
this time	KVTLK5T
this to	E:RW=Ca
this up	W?KAPX>
this visa	GfCI=DC
this week	F@==NeN
this will	@KKM[KR
this year	UDRW[,;
this year's	g9PHL>M
this ⏎	=?SFBHd
thoma	FU=@aJM
thornbury	VBBQF9[
those	jP>S"-L
those who	_7E[?;G
though	Zh:B?<2
thousand	/EGX]ZG
three	d[QD*]3
three days	]IPZ=F;
three instalment	RJMY@FH
three month	J7m8Va3
three week	^dA?65;
three year	6pDPJ8<
through	?^EHSaC
through .	8WRRaND
through :	Q_FF=V9
through february	3eM=PN9
through january	P>YA?WT
through march	=gAKA?J
through on	G9LZWCR
through the	j9WMCT:
through to	=gX>E@4
through your	;M0WaUF
through ⏎	?QK;>Ua
throw	5:D;H_c
thru	?aN)7iH
thru .	D=KDPPb
thru ⏎	;^[E<CP
thu	M>M=G[a
thui	34F@:Am
thur	;;MSP?d
thur jan	<3F<JEl
thursday	e,VOCIR
thursday .	a^JE<K7
thursday february	g1P:89Y
thursday january	F5aXPFT
thursday march	Z8>SaR:
tick	a>HBXDH
ticket	=^D@cIF
ticket .	AI>7W?b
ticket are	ZMS>9WN
ticket office	KVEH[J>
ticket will	YQGXRE7
ticket ¤	O7AL8]Q
ticket ⏎	NBBNJBc
tidewater	N_F9HJP
tidwell	cU>a77(
tidwell fence	ZNG_?F2
tidwell ⏎	PYJ[D??
tidy	W:BCXHX
tie	V?S???^
tiempo	Y?Q:W@L
tien	CdJIIO?
tien que	7]QPMC=
tienda	USFCH[?
tiene	ER3]Y?X
tiene que	:(EaXC_
tienen	I5OHSKc
tient	V@A[JDD
tier	FTLY=CU
tijd	Ad<QRAF
tijd .	?[LEEHS
tijd een	Fh@IGL9
tijden	^BRD<HT
til	8Y@BQ@a
tile	YUC10L[
tiling	RJU>6ZQ
till	@T9AJg>
till .	4@A73]]
till february	7X@ECf5
till march	M[HDXS6
till the	ZR@T6QA
till ⏎	A[QDZW7
tilleul	BV>A4<d
tilleul ⏎	IX9C:>]
time	MQCGL=_
time .	FDODPNa
time :	N5I><Em
time for	Z=Q[;B:
time in	VT<EeF/
time of	[?IKKRL
time on	Sa<BYD2
time to	Tf?L;>B
time ⏎	>VFZCCY
tin	XQK79^A
tip	MSS:Z:H
tips	7JMfHGQ
tire	BDWaH?>
title	]6@=C0k
titre	FaDNPBG
titre de	LfCU<F4
titular	CUI6[DS
titular :	FZH<UFQ
tl	j>E83:9
to	JPD^<Oa
to %	;?GDCbW
to :	IaOQKEF
to a	]WGQ*SA
to all	?RUB<O_
to an	OWI@LQK
to and	NYb3;D9
to another	+Ka:^KU
to answer	?>ECCZa
to any	ObMG7BH
to appear	W?FB<XS
to apply	SW:PN8N
to april	6&;+TGu
to ask	AJZa?AO
to attend	@BKGMEg
to august	DNDF<Ib
to avoid	NGe1@_"
to be	kSDP/BB
to book	1G@A@Pi
to bring	G^>JJGT
to call	6QBZSUQ
to cancel	D7mMK9K
to carry	MW:F@BX
to certify	D?LF?Cl
to change	@HVFE6f
to check	[2Fa29U
to claim	.DQ[P]J
to collect	aCFCVI@
to come	La2UM=T
to confirm	8]I6F>^
to continue	<ZZD;[6
to date	N1NF^DS
to days	WNb=>GI
to dec	];CDFQN
to december	BW9XSU;
to do	:(RLmKX
to drive	ObB<5WK
to end	EJ]B8UT
to every	Q0@N<^a
to expire	EV@LFKX
to extend	Bk>GEG6
to feb	;QRR3aM
to february	"]NTX]D
to fill	;7f]XH5
to find	XIEEQ_7
to finish	JI@Gb@D
to get	WY528IY
to give	cBaJ7R8
to go	ZL""GKg
to have	_^PICL)
to hear	<TGBNJa
to hold	vC?H0.<
to inform	?QMREXS
to it	iJL<3DK
to its	ClU:9B1
to jan	HJEFbY-
to january	/j9X,XM
to july	a=RTK>F
to june	NXBID@V
to keep	L~H>A@"
to know	E3[A@Fd
to leave	9Tl7Y=)
to lift	:9aEaH>
to lose	=YD@[D8
to make	cSC:F=D
to mar	RS@JLGQ
to march	7MY=;aS
to may	P>APOVY
to me	w5G;<:3
to meet	E;KCDaY
to member	<9JUBJd
to midnight	YTCF=Z<
to month	4XXA>BX
to move	O8fMVN?
to mr	fFD30@]
to my	J8ICGBe
to november	=^DTJDK
to offer	VW@:?:Y
to on	=KCFGKc
to other	iNA?>@C
to our	MQ;L9_Q
to pay	H3D8wLH
to pm	R9?8:Fh
to put	J^YQM;@
to r	a=[@>HF
to reach	^L5a*NL
to receive	@HBm5Y(
to remain	Nj9BAJG
to renew	SNf6E:@
to reply	J;JI@Mf
to return	cEU4UJ;
to say	5aWSY57
to school	ZGIIF>Y
to see	[f2AK,G
to sell	?aMV?[-
to send	E@I^Wa.
to september	VHD[:O?
to show	8W[a@F6
to sign	HWNV:AQ
to somebody	TJ]@D?G
to someone	^?DKUDO
to start	cANG;:Z
to stay	OtI?E:#
to stop	5Mf3c>=
to take	ZDPOM^*
to tell	XdBSGBC
to tenant	L9Da7JT
to that	MID_PK6
to the	kCDOHAI
to this	GDNUZ>U
to us	GWeJ-]9
to vacate	;DaBeF6
to vote	YA@KMGU
to whom	D>LHFMd
to withdraw	F>FGBFe
to work	HUV]MF3
to you	&<C~"8>
to your	#7O~RED
to ¤	^;JLQOG
to ⏎	ASH:;Ve
tobia	9aJT^<=
tobia ⏎	@aHKYM?
toch	2XZCaCE
tochter	YP>F>];
todavía	MV@_BJ@
today	CQ<.JcW
today .	;L?5c2[
today and	9TJ>^]8
today ⏎	HBK86Z_
todo	?QQYP;O
todo el	?ESYDG[
together with	@??SXR[
togliamo	Z=DDYGD
token	O]DMa:8
told	=OCIk3F
told .	@W@DTGY
told us	FFFY[;O
toll	K=BDaYH
tollgate	PgHA?D6
tom	aHN</=V
tomador	;XaNGOH
tomasz	PF@XWCF
tomasz ⏎	c=GQDFK
tomato	R7XCPZL
ton	LAKN_6K
tonight	N^EQR?7
tonn	=VLCaDP
too much	c2A<CZX
took	EYHFU0W
took out	CfJHGHB
tool	6FGS]TT
top	_C?.CT[
top of	X9N[8GT
top up	_WI+I/T
torch	RCGEG=a
torna	?hBJGIC
tot	CMR/aGR
tot .	NL]EMJ<
tot april	QMIA^I9
tot februari	O.bE<TS
tot januari	a>HKXLA
tot juni	E@aX?K@
tot maart	?AA@PCe
tot mei	ERNMZN@
tot u	aAVIDKC
tot uur	KVH?9D_
tot ¤	EDaNWNL
totaal	PC9N_J?
totaal ¤	MI@C^LH
total	X?AKYFL
total .	n;?@=D>
total :	H;S8i@;
total a	ZILE7KY
total amount	>ZHh5FO
total charg	<FL5SIe
total chf	c9;@KMV
total deduction	CINbFL?
total due	H=JQ_:I
total payable	VZMQAN@
total rs	Z9K>EEa
total tax	CFM??Jd
total to	XGMG,G^
total ttc	Z<K;JBV
total ¤	WAB?VPJ
total ⏎	U2J6]<O
totale	[=9CWME
totale ¤	SB;>ZEC
touch	G?aUR?S
toujour	aJ5TSE?
toujour pas	aKGLEKJ
tour	dKGCHG7
tour ⏎	bFL6FS4
tournoi	Z:ACWDF
tous	QAPX=VQ
tous les	>HR[EXM
tout le	L@@KX]D
tout moment	=CUU[KC
tout seul	Qc>G9DU
toute	8TG=Ih.
tow	gaD;61E
toward	a@>OPZ%
toward the	j8CNI7/
tower	I[IR>RJ
town	BE<I>Ni
town council	IQJ:WFV
town hall	DOGE7Ad
town of	T;JK??c
toyota	CZBK?JX
tr	7RKIVZY
tra	G:VaKG>
trad	VbK:KCK
trade	=XF-0S]
trade in	P?G:Ad@
trader	^FH9?a8
trae	:PcHCJ?
traer	^>5?R9X
traiga	Se6S<DD
trailer	]YFEC<T
train	>_?QP6T
train on	>8GYa<T
train ⏎	U]AF?NE
tran	aOC;=BV
transaction	N5H8DFi
transcurrido	dAKL@NE
transfer	B(9gGcH
transfer :	RNO7JH]
transfer it	]DHWI?A
transfer on	B?Jk8E<
transfer the	a=GB5[8
transfer this	JFMe8A>
transfer to	MHEa0Z4
transfer ⏎	9JODhL@
transferable	BjLG><;
transferable .	BjLG><;
transferencia	j9:KOC8
transferencia o	fK@K@MM
transport	TYM>V9F
transport ⏎	CXZJ=JS
tranter	B@YTM]9
tras	EaJLGMG
travaux	SCJP9@]
travel	3sHHLQ9
travel card	<gFFVE6
travel cover	=MWH=YV
travel insurance	<bSDEV9
travel ⏎	JbTEUJ5
travell	[SIFE@O
traveller	HFIEEWa
tray	F=WHEB_
tre	KL^U;LD
tre anni	G@YLJZH
tre mesi	UJYSDE3
tre settimane	F^JB<HV
treasurer	j=@Fa+.
treasurer ⏎	PJM>aK;
treasury	WDOS=LT
treat	KS<2<aW
treat as	cFLDIHA
treatment	:[X0KQW
tree	J1C7F^a
tremblay	TYUE@IG
trente	a@IDIUC
trente jour	fAJDIID
tres	ETM8PUT
trial	?Qg2&OM
tribunal	I3SaS@D
tributaria	OGI^@KD
tributi ⏎	YLLW>MJ
tried	aLJRJ=D
tried to	_XCBE?M
trim	mBJ:7=A
trip	Sj;92"^
trip to	eWI;AG>
trip ⏎	UKE?8=a
troi ans	WRKX9JJ
troi fois	b@QT3B<
troi jour	CW=]PLI
troi mois	HEf?TD8
troi semain	T;MCZT@
trop	UILc4E=
trotz	nB<F=NI
trotz unserer	bJDNIPN
truck	bH?7.aB
truly	AcQNFL?
trust	ag;L:B?
trust ⏎	Na=7@>U
truste	W2Ta/9G
try	MB7EAq,
try again	]6?RQ:J
trägt	I:?DOFf
très	:TYJAVB
trésor	j@E>AGB
trésor public	j@E>AGB
trésorier	P@CA^IE
tsv	EI2T^;P
ttc	YNR:IBP
tu	CaPDCJQ
tu peux	lAAEAAB
tu tarjeta	9VaFDG@
tua	EQ7M_SR
tuck	UQLB?^=
tucson	Z<I]9FC
tue	H@Y>[>V
tue jan	9LZFcJL
tues	m1B537R
tuesday	^0SL"O^
tuesday february	9>Se?AN
tuesday from	_9E:91]
tuesday january	J5a77=e
tuition	lB>LO61
tuition fee	>BL]UIM
tuition ¤	aGNT9J>
tuition ⏎	X@J/]F<
tulsa	:EMAaDa
tun	?'TZXBU
tun .	33G_^HS
tuning	uEM;6@>
tuo	;aXUM<1
tuo abbonamento	ZQ@KXLD
turn	K<]NTBN
turn off	O+b9d6K
turn on	S;E];@X
turn up	94WZ[RW
tus	SK5D@aU
tussen	=EM?M^X
tussen en	D5VPNCa
tutor	<4KT>Bl
tutti	0SO?RaL
tutti i	>=QFD]S
tutto	4ZO6S>[
tv	V<A3QZU
tv .	E<MKdLF
tv licence	HJ<CSaN
tva	U>Z?FGV
twaalf	>WVXGNF
twaalf maanden	?XVOMNK
twee	QS8[W>C
twee delen	TGHY<EB
twee jaar	Ka8VIHT
twee maanden	I=QT_EE
twee weken	X^EHFK=
tweede	X8V=XFI
twelfth	WSG2[@I
twelve	BV^W1Q?
twelve month	IKdV5;D
twelve week	ShAI<=9
twice	>ALQp87
twice .	;<GZcLN
two	EfDDQND
two .	T9IR@WX
two days	L,COOX]
two halv	aIX:IBJ
two hour	=OT>A>a
two minut	ZbIHE@2
two month	F0jC_T"
two night	N:BVJ6[
two part	L=I^SE>
two payment	TRFKYA9
two week	O;AIaBZ
two wheeler	WKLB[G:
two year	3u?0.QJ
tx	Ka<U9FT
tx ⏎	B_>Q=K[
tyne	PQMZ;JP
type	4~:;)J=
type :	<eFE>XG
type p	NaOONO@
tyre	VDN2SUK
técnico	C?JJYK[
téléphone	U<^LR?D
término	[DYI9LO
tú	9^Y;:HP
tür	UKWCCV8
u	ODSLM=[
u .	J;OLaGF
u aan	ZOCJ:N[
u bent	J3G8WaM
u betaalt	dER:OKC
u dat	YBeS9D&
u de	P]JMSB=
u deze	D;JEQX[
u dit	dB?C9[A
u een	H[@QFFZ
u hebt	STHP7FX
u heeft	KA6Rf;=
u het	XVO@?ER
u hoeft	7CJUUE_
u in	TVQF5ER
u krijgt	3Q:k:8]
u kunt	Y<VAJFU
u met	>^FK[M>
u moet	dVH?<H:
u niet	J>cDPBN
u nog	PJbH?K@
u ons	CZUHLK?
u ontvangt	CCBaSIA
u s	^:J61Mc
u tot	]THEQH;
u voor	MYT=SG?
u wel	7GEFiLG
u ¤	a9>47Ud
u ⏎	_DBSRH?
ufficio	DNFaSCM
uhr	AJP/;Aq
uhr .	T*PHSB[
uhr im	aOIE>JI
uhr ⏎	O6A9PU_
uit	XH[I=QE
uit .	aS9KENX
uit dan	gJDKBNJ
uit de	GUXGRE;
uitbetaald	3CGj@CA
uiterlijk	[:QJ1.V
uiterlijk februari	bLYK1F9
uiterlijk januari	VMR^090
uiterlijk mei	aAN>@ES
uiterste	F<^G[E=
uiterste betaaldatum	EGFLaHE
uittreksel	:SaNIND
uittreksel uit	=TaNKNF
ultimo	aDEJUMI
um	O7d?J<U
um :	VN:7REW
um ein	P4WJEJW
um monate	J:kJTL/
um uhr	HGZNE>W
un %	=7_Z?a<
un abbraccio	Q=Q?THV
un abrazo	@VQ9R>Y
un altro	8]UJBH?
un an	F<]@ZGQ
un anno	PRU:UQ+
un año	MLfT=O"
un délai	PISK?MZ
un mes	P?XECGX
un mese	@ZCDEG]
un mois	P:XQGDP
un nouveau	Qh;KDL<
un plazo	HGaOKOM
un préavi	T9eKGMF
un rappel	J>@]>KZ
un saldo	WUAW4JA
un saludo	GX@TWGI
un solde	VJFV9KH
una	ZQaK7S7
una antelación	BFhNBOL
una settimana	T:UEYF=
una telefonata	:WZEBJB
una vez	N<GaFMQ
unas	MUSHVK?
und .	GGD=RaR
und am	BOVTZD@
und androhung	cJBKFOM
und danach	>XYGCNJ
und das	aZG=9KO
und der	]SQBOF6
und die	M4c?XJH
und ist	D7kHILM
und müssen	BcUED@3
und sie	<OaCG];
und uhr	;IXIFJa
und verlängert	HbKH<GE
und zwar	aFXEMJ:
und ¤	fEDBHC?
under clause	ZQJQ?H?
under s	QZLCXF>
under section	V?VIAJZ
under the	QJ5R^3E
under your	G?Vd>ID
understand	d:BKKAS
une	TOR;>VO
une fois	R<YKFMY
unhappy	_A<TQKC
union	ISG=HVY
union ⏎	RGT/LV[
unique	<:KACIf
unit	aUP4MJ@
unit .	bNTJ@H<
unit :	aBODKFM
unit b	[WRDDC;
unit c	PK?Ba>9
unit stat	LaNNML>
unit ¤	U7CJCUW
unit ⏎	X]QBQA;
university	^;CC*=f
university of	gMHA3@T
university ⏎	C?MAFKf
unles	X_q1"7D
unles either	D9jNMK8
unles it	XMgA3H2
unles terminat	MCaPMME
unles the	dHIZ2:0
unles we	T<bD1;V
unles you	%gc/"IO
unles you've	V^@@8AV
unlimit	?bCDaB6
unlock	SKI4MYP
uno	[_>A8IU
unpaid	p7C.D]3
unpaid .	g=EDMCE
unpaid after	fGHJAHF
unpaid on	dHMG>ID
unregister	SYJGUI=
uns	K>XGQ>]
uns .	GXaUEL=
uns bis	:H^B@BR
uns bitte	KTP_?L:
uns das	H]EWTN;
uns eingegangen	E?G?hL:
uns nicht	GLaB?IV
unser	ETA3aTQ
unsere	?<FHaXP
unserem	dY2AHE?
unserem konto	kH;H>KJ
unserer	FVCNM?V
unsubscribe	>=IC?k8
unten	iU;<IJE
unter	G>_OOEV
unter angabe	UGHE<LX
unter einhaltung	GFeLLN@
unterlagen	F=GBNKb
unterricht	S<U?@BZ
unterschrieben	D;QISL]
unterschrift	W;aIIMQ
untersuchung	Oe?E<I6
untersuchung ⏎	Oe?E<I6
until	0kX&HcG
until .	Qj7JD7?
until :	7aL@<=P
until april	AJ]>OHS
until august	?Dc[7DI
until feb	H^7YJFC
until february	.nW5*a=
until it	RBV8XLY
until jan	bB7ZTF.
until january	QTL"WMN
until june	CGe<2]H
until mar	MCLKGHc
until march	8eZ&=VK
until may	/X]?N;R
until november	3VSW8TU
until september	EWYF?DP
until the	TF50]VL
until then	A0AN^Cf
until we've	m>H=;Q8
until you	7QcVC?G
until ⏎	3[7HYi"
unus	6i>d08/
up	MaL<VQE
up !	CaD@B:Z
up .	=7FFmRO
up :	C?XWVCP
up a	NKAWU@Q
up again	RbFI>=H
up and	WaOA3Y0
up at	>ENEFV_
up before	d4TQ;]2
up by	lQ8C0R?
up for	J*R7QUh
up from	1OIZ_:>
up front	ZJFRG^(
up in	IMRcO<6
up on	PiV?MI*
up the	=C62n4Y
up to	@nY4DQ:
up with	d9C?;QO
up your	TMUT4=Z
up ¤	Y;P;aG4
up ⏎	eKNA(FU
updat	2JJHXBa
update	OBEX"[[
update your	a79:/f5
update ⏎	<@T[<=d
upgrade	U_I60a1
upholstery	QQQHF]8
upi	>Z:Ci<6
upload	O>I5=Rb
upon	^@T00Fb
upper	JGU;T=[
upright	@SE6[=Z
ups	RT@PSQ:
upto	aOD3IY?
ur	[I@F=@a
us	PO_T=FK
us .	K[<]NS;
us a	D]ZI26V
us about	SE>EWAY
us and	C?ZZ=ZN
us before	XTU83HM
us by	[3o@00W
us days	O<aMaNB
us for	8mXM14;
us have	~2FF/@.
us if	<c7V7SH
us in	0M_BWAc
us know	.HaUK6W
us no	E3]FEJc
us noth	8TGE]aB
us on	IXGXO+L
us or	V_BXDI9
us otherwise	@KeEDJA
us six	K>dOMMC
us so	N[H6[BM
us that	S0JBfAH
us the	bL90IWM
us to	Q]4AOAS
us two	J:[FWLR
us until	J[aD=DB
us with	hALG@G?
us within	Y?YJUI:
us you	46:YVMd
us your	O8@I<Xa
us ¤	a:TSFC5
us ⏎	/?PV;[_
usa	7bTADHL
usa ⏎	?_TEJK?
usage	jUM?5HK
usd	DCG6Pl0
use	D]V"5?c
use .	>IQ<VK]
use by	5RH@^XP
use it	.i703DY
use the	k(a5>5c
use them	;iJDA>5
use ⏎	[VC?=BH
used	>mGVJ,D
used .	:bMb<F?
used up	VYB4S;L
user	E1E:aZ:
using	FDM@a9a
uso	RXLA=JP
ust	N>aC<a<
ust .	MBVE>]@
usted	IB>W^EY
usual	PCQZ1?b
usual .	T4HT3Ab
usually	I9GADaa
usuario	V_LG<J=
utrecht	@[IDBK]
uur	8JMJ@Ki
uur .	ATS>LAX
uur in	?AXCA]N
uw abonnement	KRTHXJ6
uw bank	IEOCaND
uw contract	NLbEHJ;
uw nieuwe	JCJKMFa
uw opzegg	C7UD^IH
uw reken	J4DfQB3
uw verzeker	UKX:3DT
v	@Y7STUO
v ⏎	BTF@A^;
va	YU]F-9I
va a	I=]KJKS
va avanti	Z6eG9IC
va bene	R^IG>J?
vacacion	Q7a<<DZ
vacanc	DYSKSL?
vacat	PJCHaK@
vacate	;DaBeF6
vaccin	?X]CKAQ
vaccination	9=@@5<q
vaccine	Y6IE>?h
vaisselle	8HD>[_6
val	L=;PQO^
valable	AaC9AVK
valable du	<aAA>ZF
vale	JQE?aW4
vale per	9RYJVKG
valid	2aE@=eH
valid after	?dFH=O:
valid for	@UCA?QY
valid from	?GHCXNZ
valid till	PN>7XGT
valid to	;Q;XHCT
valid until	EcNN?Y)
valid with	I?LKLaG
valida	I<KHbKC
validity	BpGIBG1
validity :	KeKLGI<
valido	EdBELA:
valido fino	Fe<FBB<
valle	R@YRMH?
valley	WJJ>>TY
vallon	a@N;TEM
vallon ⏎	WFF<YGR
vallé	ARQV?KW
vallé ⏎	ARQV?KW
valor	[GV3P><
valu	EBGbARG
valuation	K4GNOMa
value	;P?R"ac
value ¤	XA>289e
valuta	;9?dMLY
vamo	=EPI]IN
van	RHMD[Q=
van :	YOVFGK>
van de	S=ZK@>Y
van december	X9IVLGP
van deze	XC@JVLR
van een	J:fA;[;
van euro	NQ[KIN?
van januari	a1e:6Z1
van je	KSS9^@/
van ons	LH9PH?f
van tevoren	?FjGIIG
van tot	GT?MMDa
van u	EOKCaZ3
van uw	^KT1W?A
van wyk	YDGOaI=
van ¤	JHRUWL5
vanaf	?MTS:M^
vanaf april	I=CGELe
vanaf de	eCQK?NI
vanaf januari	BWUYFI;
vanaf maart	9aIRCZL
vanaf zaterdag	:WZLHK@
vanish	?kF<;:5
vanno	O>NUYLD
vanwege	L@]a=I@
vanzelf	/l@:NML
vanzelf .	?S<ETYZ
vanzelf door	A?UKDK[
vanzelf op	Df3LYLB
variabele	IY:WTKF
variable	5kED@S:
variable rate	>hJFC?C
vas	?UJD_E<
vasseur	WBBSV?>
vast	IEaMIZ@
vast .	P<cFCEL
vaste	?FXT<YW
vat	s;J7HK<
vat %	aHMJZL7
vat .	FIEN]Z<
vat at	JSSK;Ha
vat return	GHM5OI_
vat ¤	iIK:NE8
vat ⏎	lAVR,P'
vaut	aL@EEYH
vd	XIFLYN@
ve	=GaCTLN
vecchia	PZ=E@SP
vecchio	ABiKAKD
vece	[XGV7F;
vecino	aa<?IBJ
veel	J=aXPH7
veertien	LQQJYL?
veertien dagen	IQRJZL@
veg	D@_:XIN
vehicl	C^G>/<^
vehicl ⏎	ISHC=FZ
vehicle	DxA=I=<
vehicle :	GYX9B@V
vehicle is	FfE8=<I
vehicle licence	CcMNFOA
vehicle was	fHMHIDA
vehicle ⏎	;MMQZH[
vehículo	]WOF:IB
veit	_TU@=F>
vemo	<TIMMG[
vence	lLZ4*7%
vence el	dMY?2A,
vencida	f>AKNMF
vencimento	Q6?WP?B
vencimento ⏎	Z=F5SAD
vencimiento	aaK4B<<
vencimiento .	E;YNTOY
vencimiento :	cMI6G;7
vendredi	SEJHR9X
vendredi janvier	Q7KPM>a
venerdì	R<OEQ:X
venerdì gennaio	VD>GJ;Z
vengono	D>^CXMA
venir	Z3U<5Da
venta	:ZOW?MO
ventanilla	aCZI?LJ
vente	XQ>S7WK
verbal	CgC?=A4
verbale	O=NFUKU
verbrauch	Z>EUKI=
verde	>^QIFCW
verde .	@[RLPFA
verder	JVWBQG6
verein	BIcHWL8
vereinsheim	^=:SS<<
vereinskonto	kD;J?M>
verfällt	5h899ME
vergeben	Sk2LCNB
verification	GBJ>ELd
verkauf	F;BZ>]>
verleng	;dWC/F9
verlengd	ULK6Q<X
verlengd .	WFT<R>K
verlengd tenzij	J3FETI_
verlengen	'aa88<D
verliert	Uc@I=L;
verloopt	AaRGBJ3
verlängern	)Vf<2::
verlängert	C>W@GAd
verlängert .	R2E@VEa
verlängert sich	>PaF1DS
verlängerung	'eU@R>"
vermeld	lE?>=GE
vermeld van	hGF?>GF
vermieter	JXRQ5IP
vero	PR@GVX>
verpflichtet	WZ@LJOO
verplicht	]?GG@a<
verrechnen	M@Ra?LB
verrà	PSFSXI=
vers	N=9WQAU
vers le	B@=YXDW
versa	aAAE<J[
versamento	X9SBWIF
versare	nAD7JGD
versato	[>BSJIS
verschuldigd	ZCLGXL:
versement	eA<[O5*
verser	oG47QB7
versichert	<g6=2BX
versicherung ag	NYBS7LX
versicherungsschein	J?>aYKA
versicherungsschutz	Nb?JWL<
versicherungsteuer	FGAGcMC
version	=KT?Z8X
verso	eEX<BMK
versé	9KJk5<O
versé le	:TKj3E7
versée	9DCkAAE
vertrag	IMR8S?Z
vertrag :	JQHIaK>
vertrag auf	T@aNENG
vertrag bis	9WLI>FU
vertrag läuft	MDOK?La
vertrag verlängert	=;[J<HZ
vertragsbeginn	;e89HEY
vertragsbeginn ⏎	AVZLUL>
vertragsende	/[dKH8"
vertragsende :	6dEPR@.
vertragsende ⏎	@LgD7?.
vervaldag	JOYESK@
vervaldatum	S7=3V<X
vervallen	eD?KFNG
vervalt	Y^<FVC8
verwarnung	aFFA?HQ
verwarnung mit	jGGBBH5
verwarnungsgeld	Q;B3a:M
verwendungszweck	jH;JBNG
very	TQ=RSGG
very good	?bJ@[BD
very sorry	<dBUNGG
verzeker	]KW:7AO
verzekerd	C^QBXG3
verzekeringen	?]c@9E3
verzend	aKGNIOK
verzoeken	hJGD<HE
verzoeken u	hJGD<HE
verzug	fJMM?NF
verzugszinsen	cLHMFOM
vessel	GbB@VBA
vessel :	D]JCaG9
veterinary	LUQ1i@(
veterinary clinic	EFYDaL<
vets	U.N0U:^
vets ⏎	T;J:U@W
vez	U@WY7IQ
vi	J,U1f8H
via	YLJKXD9
via de	a@2[BSW
via del	;cFJDL@
via mijn	aJQC?H>
via roma	@VRHULB
vicarage	T=MHJF_
vidal	6X<CPDa
vidal ⏎	BPCJFGa
vidange	bGGILMJ
vie	>PNIDXW
vie .	>PNIDXW
viel	9BTcSIA
viele	?_VE@FJ
vielen	=;7M[Eb
vielen dank	>=8PaE^
viene	OF_DSG9
vier weken	TQYE=GL
vier wochen	E=ZAQOT
vieren	<ZOGEGU
viern	aKW<OB6
viern de	YQP?RG9
vieux	[AXHSH>
view	A=H0_aS
vigencia	OXTBK?:
vigencia :	TYOIBH?
vigente	SSaH<K@
vigor	;VKCaG6
vigore	C:_H[KD
vijf	H@HT^LQ
village	MBO=4Gb
village hall	PNRB<=X
ville	Q^>GSK?
vin	;a;<,;j
vin :	>bMF6LZ
vindt plaat	?V]NFOI
vingt	D@hLGMG
vingt jour	=AgNKMG
violation	YFK@ZE:
virement	M-0oI31
visa	<KKQh3H
visa ending	>AYHFEa
visa expir	HeDI>DD
visa on	R:E7eA4
visa ¤	5FK^HAa
visa ⏎	a[;8V:,
visit	JmF9L<G
visit is	?NWMCM[
visit ⏎	HeQT477
visite	UBVGaC=
visitor	Q^KD3:K
vista	S?KW@YF
visto	PP@Y@LW
vite	C_PJDH@
vito	PCM:_EE
vivienda	JSGW<KY
voi	6>bB[Z:
voici	;GYIYKR
void	4a4A^b#
void after	3g?H5U6
voir	RU^J?F@
vol	P:U>Ra9
voldaan	@>EBfFL
voldoen	V<:8YX:
volgende	L;XH>PW
volgt	ZXCV>MA
volta	U9PO?HZ
volte	@[L]=H@
volunteer	BSMDD@_
vom	D=BN_TU
vom .	D:NSXaM
vom bis	GX:-EXZ
vom ⏎	Q66Ja4W
von	J8GQVZO
von allein	HeALIL?
von bis	P=^S7NR
von der	PDKBaI@
von drei	ZBaLDM9
von einem	N9VILLU
von eur	V19T'cD
von euro	Q0/ETaO
von ihnen	VSY<:E3
von ihrem	LET+l>1
von sech	A?eHQH=
von selbst	;d0<4X^
von tagen	_UJQDJ;
von uns	K;8TXJb
von vier	D;aLVGT
von zwei	P;^HSL>
von ¤	S:EbPP"
voor de	EXV7ZAH
voor een	4dIAOUJ
voor het	R9a<XAE
voor je	;NY?U?U
voor maart	a<LXCEM
voor u	;HWC[GW
voor uw	>J>YZBW
voor ¤	9Fb9O_/
voor één	ZZ3MYOD
vooraf	R1QF=JZ
voorschot	fB:CP=A
voortgezet	B>iMHNE
voorwaarden	=UTJBJV
vor .	GU?>WFT
vor dem	TBPMS>R
vor der	>?[BQ]>
voraussichtlich	:TFa9>P
vorauszahlungen	j4<BL52
vorauszahlungen ¤	P=DPZC7
vorauszahlungen ⏎	jFK3<?F
vorbei	2_GUVGT
vorgeworfen	aFFA?HQ
vorgeworfen am	aFFA?HQ
vorher .	>T^I[J5
vorig	Y;VHBIT
vorig jaar	[?OKDJV
vorliegen	D4ZR8EZ
vorliegen .	I9MS<Ga
vorstand	S7B@VC]
vostra	<WZE@Y8
vote	]4;:Z4V
voted	FIO^T;H
votre	5OJUTTT
votre abonnement	JeR928H
votre adhésion	CAaMWNC
votre badge	EdHIBK<
votre carte	5RRSI-V
votre charge	^a=;BE8
votre compte	2PCUc9U
votre contrat	aEJ1J9S
votre cotisation	[>RGRDA
votre demande	@I<AeIM
votre facture	N@>W[E;
votre forfait	9;VM=>Y
votre ligne	WB@DDD_
votre part	IDYK?SX
votre rue	?ELJF[Z
votre titre	MUDV;JS
voucher	:u?REB#
voucher for	=YLd?B?
voucher ⏎	IgEVL08
voulez	R@eKAJ:
vouloir	jCCK6KG
vous .	[<FI:K^
vous a	;[S?aJ@
vous avez	MHPM^?D
vous disposez	^HTF>KJ
vous déménagez	L:dGZK;
vous est	@KK_:AV
vous informon	JAcOLOK
vous le	R^TM9A6
vous metton	aNFMION
vous n'avez	@1DKf@X
vous ne	C4aBL:Z
vous nous	CfHKFH?
vous parviendra	Q@<VPLZ
vous payez	]GaG@IJ
vous pouvez	RDb?F8N
vous prion	nFED6KG
vous préférez	@T^MGIB
vous restez	IaMJAKA
vous sera	85=h[[1
vous seront	@?=d6Ea
vous y	>I_KXJ9
vous êtes	0XG:]c9
vous ⏎	GSaH?UF
vraag	PaWH?K<
vriendelijke groet	GJR@LWV
vriendelijke groeten	IMRXUK:
vrij	9INBBDc
vrijdag	fQS?5=>
vrijdag januari	UMZF<FJ
vroeg	Q<2DfKS
vroom	aO9GFQK
vroom anneli	QLJZRI7
vroom ⏎	eR<4-7Y
vu	HJOV6Aa
vuelta	<;WVAKX
vuoi	M8LB6aa
vuole	2CoD=E9
vystavení	s;?7"?6
válido	9L[P9<X
válido hasta	CUcGHB6
véhicule	]SBF7CY
vélo	M9FF=aT
vóór	IXP<:JX
vóór december	0eT3Z4O
vóór februari	='SB(Yj
vóór januari	VKRV/X=
vóór maart	TVMV<KF
vôtre	aFTG=IH
w	N^N59MQ
w .	VQIS?FT
w e	b?KHALR
w ⏎	aFaL2HK
wa	aLAL@JS
waarborg	aDSIGKC
waarvan	Q=_ASJ<
wage	,;4v@,a
wage on	N?Kh5A2
wait	PYLX9U>
wait .	@N7JVWQ
wait for	aG@a,5N
wait list	YbU?N4/
waiv	<8BQi<G
walk	8Q?Wd[6
walk in	7<L@cUL
wall	TWM5QLC
wallet	IC=HIe?
walt	IFE?_AS
want	]GS)TMJ
want a	JL?GGAb
want it	aNQ<T@8
want the	aaO:2RH
want to	8Jb7aV3
war	@=:Dj8a
war am	M;IVAG[
ward	/N@WI7b
ward ⏎	>UH:8?d
warden	LgIE9CE
warehouse	HH8g"aL
waren	Q8=WTHY
warm	KZZ8MAI
warn	XaHBNA?
warrant	cZG;FQ4
warranty	7cS<[CF
warranty certificate	KgILDH7
wartung	Dl[B<H,
wartungsvertrag	GePFDI5
was	?E5^lAL
was .	^9QE>Ha
was a	YF<QVH<
was approv	GMCf8DE
was cancell	]BAc)GW
was due	71DSqB>
was for	<iBFGB;
was grant	SeHM;B6
was issu	Wb=?ABE
was on	26YTWH]
was paid	a9G+K>^
was park	aJNLJNE
was renew	GC0C<Hk
was return	R@FBZKP
was taken	BP>;N]V
was to	:@MFkMF
was work	ZJNMKG@
was ¤	K"LKGbR
wash	6YC7KL[
wash machine	;Y;DR?V
wasn't	mXAB6B3
wasser	U>RSL;P
waste	DMO2h=L
waste ⏎	jLMG=K=
watch	,_3QcIJ
water	f)P1^+S
water .	]5F<^;5
water arrear	jNOA8L?
water ¤	USE@XDG
water ⏎	VXI=ICP
waterschap	QFFSRC@
wattle	LIC8S@^
way	OAVaU>=
way .	PKaA^7=
way ⏎	E8BY:XU
ways	iRJ9AAM
we agre	nXL4/G4
we are	NaKN6EV
we ask	zHC97G1
we can	a0KD+[Y
we can't	GrO>'2M
we cannot	Sa@O1Z,
we charge	YH>J9@^
we check	=[WI>FZ
we collect	B5@XUb6
we confirm	3:I>mFK
we could	AHEO5dR
we couldn't	gU?>5A<
we do	C[X8GGT
we don't	BiJ1M4M
we expect	g?LAFKR
we get	Y;@BaZ6
we give	aJ=@8=Z
we got	1X?fIEA
we had	[EH>]H>
we have	SC)KoL=
we haven't	[[?<?^/
we hear	QB_K0QF
we hebben	R>HW]N>
we hereby	E>LK@Mf
we het	C+q>QGM
we hold	QI?V-:[
we hope	.EcWP=a
we keep	ZVNO:AK
we know	_MC=:YL
we leave	^EL?BFP
we look	V;?Q6Bb
we may	MkOA9W"
we miss	X>K=<ZW
we must	e4hG48(
we need	^C[8(EY
we never	aHEQ7;V
we niet	TINJXJ?
we notic	DJINYY=
we op	=bMINI8
we owe	8KNg3KP
we paid	f@Y18IT
we pay	=DKm6=B
we receiv	V;IGNIX
we receive	aFK86IZ
we said	WNHXHC9
we schrijven	ODZAaH?
we shall	ZTXMT>,
we should	LGA8;U^
we start	AXH[M6M
we still	M=V?6Ec
we take	i;S:0Aa
we tried	^RB?M?M
we were	JHFW_C<
we will	5CS[bFQ
we wish	a2VUQ:O
we won't	FGV.i=A
we would	PY==?RX
we write	9_D?EAU
we wrote	]OIDUF;
we'd	[Y;=DLO
we'd be	aNA==Y5
we'd hate	PkCA6>6
we'd like	JG9<=Mg
we'd love	O@KaJM=
we'd rather	STFFBY?
we'll	70TP[Rd
we'll be	8FJ;[?b
we'll cancel	fC9A>EX
we'll carry	Y6[E?<U
we'll charge	&EY3p9L
we'll collect	=XS5c?J
we'll give	B<G=RgC
we'll have	h:6L2;Z
we'll hold	>K=Y<=_
we'll keep	c7S4^B.
we'll pay	*UDm/SO
we'll post	B?K@_>]
we'll put	VVVNCC9
we'll refund	DGMY:K_
we'll renew	76iCUFJ
we'll send	E,]_EOQ
we'll take	=O^-aMM
we'll try	]9BSL:L
we'll write	V2PKELc
we're	M8<PWEb
we're chang	:0Y=<9p
we're clos	:_P[Z>3
we're sorry	ILAdQF<
we're work	><JCCaV
we've	MKDBeOC
we've been	VgS@<<4
we've cancell	:7FCeKT
we've got	W5^QQAB
we've had	LJ]T=PO
we've look	;FG_<[M
we've not	aaCA<F;
we've put	CVA3aVH
we've stopp	O^DG2I_
wear	V?;8D1k
weather	NSH5a;H
weather permitt	BGK<dDB
website	]c7CB7K
website .	aG@GFDT
website and	Hl<MDGB
wed	L3C+TAm
wed feb	S>EC<?e
wedd	KUCFAc1
wednesday	J2X@*Ll
wednesday february	8?KLKIg
wednesday january	O9VBFL_
weds	^>KF6>^
week .	8PGgJES
week ahead	aHX=T<D
week and	E][8R>F
week at	[XBPCQ3
week before	aAX:T6B
week for	[=CEIa;
week from	Z^HKIB9
week is	GgGGEH9
week notice	PIBG:Hb
week of	8aIL^CN
week so	NW?Y;CU
week start	P9IL;@c
week to	UYECUP7
week you	bBDHWN?
week ⏎	MN?cE9E
weekday	3<O?]Xa
weekend	PFO*CcL
weekend .	a;J=VMB
weekly	I6[k@?G
weer	ME[XB>M
weer een	U9dFBF6
weg	WaOF/;<
weg .	Tc:R@D<
wegen	:9aSXET
wegen der	C<baDG:
weggooien	9BXMaME
weiter	3Po@H6G
weiter .	7OaCGCT
weiter für	;NaIHFB
weiter jahr	V<ZD9EN
weitere	PGWOZD/
weitere monate	?WeFAJD
weiterhin	Z=aIBME
weiß	VQ:OKIR
weken	FWZL@;T
weken .	RSJU8FU
weken voor	:PaGEH>
wel	9@a9gFE
welcome	>HBOaTa
welcome to	;T?]<A[
weld	^ME^>C3
weld llc	aOHUEG4
welkom	W4OFF[V
well	>6MdKVR
well .	L3GZ8:d
well done	B;GeT;H
welli	K<HBR<c
wenden	NH>K_NI
wenn	e:SA2EW
wenn der	^>TIIL>
wenn er	M@JHLJ_
wenn es	OFaNLOE
wenn sie	NOMMD?T
wenn wir	XYV<=D4
wensen	FW[KEL<
went	90VAc6a
went out	C>[X]K;
went through	8VJ@kG7
wer	daH8HC6
wer das	S>]MKNJ
werden	Q?FKHIa
werden .	N6I>VVY
werden ¤	ZDNU@KC
were	P.>Ki(X
werkdagen	iLLF=J<
werkstatt	CT:IQ@[
werkt	N]4DXZ@
werktagen	M>YKDNZ
west	X:KKOFW
western	Q0@O;aV
wet	N?UAX@Q
weten	;RULK<Y
weten of	A6ZBEE_
weten ⏎	a?AH[LD
wettelijke	fTBI@MD
wettelijke rente	eLFKDNI
wexcombe	UJ?ELCX
wharf	OFW6QWJ
what	6IPKe6a
what happen	?JaG_I@
what is	V[JMNM@
what we	Z<P1M@]
what you	;@HJT:l
what's	PPP2BMX
what's left	FaUHDG@
whatever	B__7M:A
whatever is	7lBGGF:
whatsapp	FG]B=a8
wheel	XKG?TQ8
wheeler	WKLB[G:
when	aB@I&[Y
when :	==IT[D_
when i	r6E5:C7
when it	@[:69YY
when it's	=1TE^_K
when the	RW[-=NK
when we	iLL:P>4
when you	b7A,"bd
whenever	B>0T/_a
whenever you	E@0:6ba
where	@TGIJPW
where the	NdJ8AGF
where they	;UFDVAR
whether	82_M3;j
which	iJa=HH7
which is	aJO<W=G
which mean	c_F5F?A
which must	cFKH@KF
which the	XXY><G<
which was	?IMLaNS
which we	DFNEcKL
which would	<IKFcLV
which you	JG?A?a]
whichever	6DYCaYA
while	Ck8+0[J
while the	MaHHA>O
while we	L;J>6:k
while you	EaE::]>
whisker	CaUJAQ9
whitby	KPU<TFT
whitby ⏎	RLW?VHH
whitcombe	cRKD>IA
white	A_A6Q/a
whitlock	CRG:aHU
who	G;RJCaY
who has	[:_D>@S
who haven't	LD[BZG9
who was	:ISZAWS
whoever	DcQHCBE
whole	HA[aaT2
whole of	IUVIbL4
whole ¤	XFIa6HA
whom	E8WC7Ff
whom it	D>LHFMd
whose	vDB=2>1
why	5=L;caQ
widerspruch	a@DQKG;
wie	D/TNeSD
wie gewohnt	9DYT_L8
wie immer	E,[U]B6
wie sie	L[?UEMS
wieder	SLNSQ:N
wife	EGI:]LX
wij	T>QETNP
wij de	b@OHBI@
wij het	d;AC4?a
wij u	IYDF^K?
wij uw	H6S=5;f
wij verzoeken	hJGD<HE
wil	ZQ]:H=,
wil je	RUXEBC<
will	5ICka9O
will .	YQRA:HQ
will accept	iJJC@GH
will be	A@NUX=[
will bring	P7Fg5AD
will call	B1XS@?e
will collect	Aa@2bGH
will come	-ILXKaM
will drop	R6TWYFT
will end	R[>@ZL9
will follow	B?T4iCL
will get	AGLhBC;
will have	MeLZ*0C
will leave	.RM?]JS
will need	BgHJYJ8
will no	UhKE4B9
will not	W]64^6?
will pay	6R=jT9J
will reach	>4HdYEI
will renew	/%e@aFR
will ring	]LA?<CZ
will see	<aGf;@<
will send	9@CdIIW
will show	B9GhLE3
will still	NaLG=FM
will stop	8o3=KAN
will take	VK[:LAT
will then	OaC>TH6
will work	PGCF]@V
will you	Q9DKIXZ
will ⏎	U?Ma=GC
willen	<NEH@Gc
willkommen	DbJCOD9
willow	8f<<NPQ
wilt	L[YA8>@
wilt u	PaOD<@H
wim	VP8DWCX
win	?@J^:bC
wind	CVQZ4ZB
window	S0="d[H
window done	PCL;_?<
windscreen	EaCM6HJ
wine	8SRK6e1
wing	>KFY<YT
winifr	:[E_[>;
winner	5;DU9eR
winter	>DFBShL
winter .	;KNDDWZ
winter storage	XUIMTB@
wiped	+a?1VFY
wir	CS=LR@b
wir %	aLNJDHN
wir .	F=ZAV@W
wir am	AOGaI?P
wir bestätigen	?UC=aE:
wir bis	WaJ=9DF
wir bitten	f4<-T@X
wir buchen	S<G7c87
wir das	YVFX3G>
wir den	OQB5V>S
wir die	T5T?QAZ
wir fordern	cKDMFOL
wir ihn	RJ=H>Ia
wir ihnen	0ZJ]?aK
wir ihre	HNcAPD8
wir ihren	KR[<9]5
wir kündigen	d[9I<L>
wir leider	Nk8BGL;
wir mit	HFeKIO@
wir nicht	GWQN3GV
wir setzen	kB@AAMI
wir sind	?WUJF_A
wir uns	a9X;TI<
wir wie	::VJbL?
wir ziehen	UQE9aI<
wir überweisen	.DJs5HC
wird	0IKfNIY
wird am	(QT9dAW
wird auf	RFB^NJ?
wird das	RQQG@GU
wird der	NWR<=BU
wird die	RNE=1^N
wird ihnen	J:<g5E<
wird nicht	AaE?QDT
wird vorgeworfen	aFFA?HQ
wireles	CUC<[WH
wirklich	H9aYDLV
wish	G?dRN=P
wish for	<STaAM:
wish to	GLhACLD
wish you	b2U;J8X
wish ⏎	3GFZJEa
wit	IaIZ+;I
wit ⏎	JZHZ-;K
with	OS<JJaG
with a	RR6LObD
with any	T4HKFi;
with best	6JM]OIU
with children	GOEI>I[
with days	?FSMFHZ
with dr	J?DQ8Fd
with effect	?RJUXGN
with fine	bDMLCK@
with interest	N9XcBL9
with it	NsS0:6)
with kind	VIS>ZJ@
with me	hEH=>?P
with no	He;V:U5
with one	;DZFKZS
with our	5^CH9i5
with payment	a>J@V<H
with thank	Q;F/j9)
with the	@MMWT5a
with them	];WF<BX
with this	9@K7Tk>
with us	OhY<8LA
with you	5VA_KLM
with your	?9PaQaP
with ¤	n@WV4:(
withdraw	DKG2CTe
withdrawal	@%aG;Qf
withdrawal ⏎	@BL=VH_
withdrawn	>0>FtL"
withdrawn .	AFL:jD;
withheld	W>G@2Gb
withhold	@EKA:Lf
within	C<SaF[P
within busines	Z<]OMOG
within six	GUNZWH8
within ten	BVIbDKD
within the	EPKV>c6
within two	E8SOJBa
without	jkJ6'=;
without a	McY=;?F
without any	O:WXBIa
without fine	e?JJ>I=
without further	lHTE:J7
without it	MnQ638=
without one	=mHMGG9
witnes	=AMJJHg
woche	F=]@WTP
wochen	PMX.KYB
wochen .	DONF^T<
wochen vor	S1fHTI6
wochen vorher	QYGJ:GW
wochen zum	A9fJ=CP
woensdag	@H^9QAV
woensdag januari	?:X=UC[
wohnbau	QI=STFP
wohnung	aT-K:8_
wohnung .	H><E@Ih
wollen	MT]JCF9
won	+7@m2a0
won't	:]?Bh5N
won't be	IT5;jE@
won't open	Gf@I=HG
won't pay	Q]T@<=D
won't renew	^8EL[KU
won't take	8X6@aDS
woning	PWFH@FV
wood	V@N<,;g
word	<+RS?7l
word ⏎	8>LE5Kl
worden	UQ]BGJ7
wordt	H?^X8CO
wordt het	?9nG<J6
wordt in	2=]c;CN
wordt niet	Ah-FWDJ
wordt op	[7LT<DQ
wordt verlengd	;=TGBJY
work	2WDbMCX
work .	;R@QU-b
work day	BWI^KG<
work days	EASabI5
work in	6UJVB_C
work is	XML:WET
work on	AJ9_6Ma
work out	[3V[;A?
work permit	HP_MMN4
work with	JUC>MHT
work ⏎	O[?PJSA
worker	8W8UVVF
worker :	?ZJX;HL
workshop	G];A_:P
worktop	U=B:6[U
worldwide	?XRFJX@
worri	FU[JBP?
worry	D;@;QIm
worth	8ZOO9b=
worth ¤	(YMV9_K
would	mPP3E>B
would be	hU>790M
would have	6AO;lFQ
would like	WLGM@EY
would rather	BF]a?N=
would you	cMaK7;*
wouter	ALZKVL;
wrap up	:UQG;WT
wren	:SKVUDZ
wrist	GWBU1@W
writ	IHkNT8;
writ by	77cFCF_
writ not	DAeOLOD
writ to	DM];ZEC
writ within	a=WOLOE
write	X9hI88X
write to	Q?jC76Q
written	I9s8]?<
written notice	4)wKCJK
written off	MGMBeL9
wrong	H?9]bO6
wrote	UFF@bE5
wunsch	8S9<WR^
wurde	C"AHk]Q
wurde am	=9DO]?e
wurde maschinell	F:YYMHM
wurden	[ADR:VA
wyk	YDGOaI=
während	dIIKCMH
wäre	PK?8YEX
x	RI:Ja6K
x ray	PJNF:Na
x ¤	dO8OM0<
x ⏎	LK>@gE2
ximena	T<W<8G_
xx	NI5R[KG
xxx	T6CQHUZ
xxx xx	DFLRFKa
xxxx	[TTGQ>5
y	JINDFKe
y .	?PJPUCV
y a	X6?DeI?
y así	J:gNKNJ
y con	UETG>NZ
y de	ZB]J@NC
y despué	VRM?>HW
y diciembre	[F8H]L@
y el	QYDIG;X
y la	eAK.E>V
y las	;;^GDK]
y no	C:YONB^
y que	DPHV_K@
y se	HJT>@Ba
y si	>&d>UVR
y te	G;[JF[B
y ya	d><BTGA
ya	GFX7a7O
ya está	_/H9]HQ
ya no	HR^BSG3
ya pagó	dEMJ?KD
yann	^EIT9KW
yard	_?BAS-U
yd	mHBE7A;
year	Ca[9J?X
year !	^KYHA8N
year .	CQjHKLC
year :	@J9W[MS
year ;	NZaLGN;
year and	ReTK,GA
year are	QVFI@DU
year at	5SjG;Z,
year end	S7SUVI8
year ended	I@JSJKZ
year ending	<T;5.An
year ends	PD7F<Hc
year finish	YCZKAG7
year fixed	;cPBKKA
year from	PZaH=H=
year guarantee	>ZEEZ8J
year if	DP_KIK=
year in	SaSAHD;
year is	_NRF=AJ
year of	HGaI^:E
year old	;aYT@R2
year on	@EE[dD5
year or	=_@]JZ7
year so	>_B>;F[
year to	6XPI>7b
year unles	@,^I@HY
year we	8hFBMFJ
year with	87OBc>Z
year without	:FSYJL[
year ¤	CMV7g<)
year ⏎	VKY-DUO
year's	hOM//(U
year's price	aTAKEB:
yearly	QKROC4[
yearly charge	bKNBINK
yearly plan	<CYI7Ia
yellow	KXI9T?Z
yes	KN:85hO
yes by	C<DIKaN
yet	hUU6,S7
yet .	bYD?5>I
yo	jBVM3:<
yoga	:WSE<XL
you	=QGaYLJ
you !	;KORRaH
you .	IWK[LO;
you :	=SKh26P
you ?	=VeR'V%
you a	GJ>OGL]
you about	_9>XMGO
you accept	8<I_DaK
you agre	eCM<:IZ
you all	<@KaD@a
you and	X9MM[OK
you another	JhCGBB:
you any	BIfL@H>
you are	A3SMPYe
you as	JV=JQa9
you asked	P<2NM2f
you at	/B2bHIa
you back	AO<[>f:
you believe	U_JLJJ6
you book	,FA=RjI
you both	eAECEAP
you bought	-a<KU2P
you by	83Zq6CR
you came	RTUVID>
you can	:F[?Y2c
you can't	4V<3/^_
you cancel	=.[GECa
you change	=>JD]HY
you choose	C_JCFZ:
you chose	[<FRM<N
you could	>W=7FaL
you days	aZDIDL9
you did	OEBDaAR
you disagree	S>EM?B^
you do	VIPOW.I
you don't	GEaaQ7G
you down	LQW:K9X
you drop	iAJCEE9
you earn	ZSLN8DQ
you fancy	8RJXD?Y
you fly	BX@;Z4T
you for	RD;Ta?D
you from	MX@?Y>=
you gave	7EKYa8Q
you get	W5Rg)8R
you give	9@eFMYD
you go	7V<V^?C
you had	Q9[:=Rd
you have	WNM=CPS
you haven't	NaW813P
you hold	7UQQaAJ
you join	==KC]SX
you keep	Q]X?5A;
you leave	KA@:0;l
you left	VXIV:BA
you let	k;TGGB7
you like	LDR0?aU
you may	6W[COQN
you miss	cEKI8QB
you moved	BlD^5B/
you mr	EIK?gI7
you must	LdH?/QM
you need	9SZHW7Q
you needn't	"%E]_=c
you no	;YTD[F9
you now	A=J7dFY
you on	:H?vJ8G
you order	MKG59bI
you out	QMQ[DL@
you overpaid	8AJaZHA
you owe	n<D"^N5
you paid	3:QVlAF
you pay	>[T:U(_
you qualify	ALD]@JZ
you ring	aI9<Ca1
you said	nGA4Q1*
you say	:YNP?WE
you see	VLHCXC:
you send	Ca>A8_S
you should	aL;O,VB
you sign	Y[M(G[5
you so	KQ?>ZCT
you start	;Y^dC>,
you stay	VOZ@V=C
you still	Qk<8F8J
you switch	SQ@IA[=
you take	[NGD@OO
you tell	1<ka;?K
you that	GX;U5US
you the	E7RkOCE
you think	HM>QF:d
you this	6aELSZ<
you through	3bAS8b+
you to	La<6g9H
you told	BH>SMF_
you took	3e=;a<V
you turn	C=8Ff@N
you two	aaCED<5
you until	aQ?TR8.
you up	XdDA7W4
you used	[4DbAE7
you wait	3^C[7[@
you want	^HU4RID
you were	q;L9^5,
you when	:;PaH?b
you will	CT?^K3L
you wish	2T[@aP<
you with	Hb=@7?]
you within	;V][KM<
you would	IV]X=I4
you ¤	=:<|,KH
you ⏎	QC1_LIQ
you'd	I]SD;?X
you'd be	;XFHEUO
you'd have	HdOP@C4
you'd like	8[S4QCW
you'd rather	]*aL59W
you'll	%lDw:"H
you'll be	8g>f#2L
you'll find	>:I^:Ac
you'll get	FKHo-5A
you'll have	0EU^Q8Z
you'll need	QfHD>I<
you'll pay	F^Y@LD>
you'll see	>:GfTF>
you're	NQVSS8H
you're a	AUQOB?Y
you're all	92?YOD]
you're gett	X=bH@QD
you're in	<Lh^G=9
you're leav	EKRQ]K;
you're not	l;:AL>U
you're on	bO7-a2'
you've	N[BFZ5H
you've asked	D=YCgE5
you've got	]Q@ET;F
you've had	]lS9.2-
you've paid	b,PP6Ea
your .	M3BeWS#
your account	CAOqM>@
your addres	2J1R<Vh
your agent	NTKaBG=
your agreement	Bc[AXG)
your alarm	Ke@DXI0
your annual	XNT4YBN
your application	ZF?H6?^
your appointment	;:K:2Fq
your area	>IL>Jg8
your autopay	>FC;LEd
your badge	=X]Y?B2
your balance	/eFN[:;
your bank	9:Cwj:"
your birthday	HPJ@AdB
your boiler	3T8:9<i
your bond	Q5_aEB9
your book	l8S2@>J
your breakdown	=gCJGJA
your car	ZNK:EIT
your card	S:^_T>:
your case	V4LaDFQ
your certificate	IeFMTK4
your check	Y9D^@AE
your cheque	a=E7HU9
your child	K8AW6<g
your child's	^CHY?@K
your claim	:+Dw0PL
your contact	@aDAC_4
your contract	;Pe=ONC
your cover	<iDJA9P
your coverage	XTJIVJ?
your credit	Y1G-];^
your current	[3Ta+LY
your daughter	_WAT>F<
your day	Ja8D8?S
your deposit	SI;aR5.
your detail	ChFSCJ:
your direct	[4B9YGO
your doctor	CKFE:Ha
your door	S=2YT^*
your driv	=_HIE_7
your e	8OW:LXa
your electricity	f:HQ/AZ
your employer	1JAKaBT
your employment	BaL=9HW
your energy	?gEF?>T
your entitlement	VcIABC8
your estimat	gSI1;HL
your faithfully	R1REaLT
your family	[EB:XT4
your father	[;L=RJV
your file	S8V@HFc
your final	W4EGX?S
your first	H4/B5sX
your fixed	4aM9S=O
your flight	bNIR>;@
your fob	?MNKaH<
your for	>GSU?Da
your form	9QGLXLY
your free	0da9")L
your gas	aT@8U9I
your gift	RHX7a;L
your half	e^@7:6;
your health	H?F=Q=d
your id	K]YBA<N
your information	<AJ=^F_
your instalment	aBX4MJ7
your insurance	OH>>4Ee
your insurer	]SF4KHN
your is	VTPX7AI
your landlord	3B;aXE^
your last	@NN5WSU
your late	CaMC^L?
your lease	@W_5MCE
your letter	*AT;k?P
your licence	n>HF/NP
your list	:U?@_LG
your loan	:PF.S[b
your locker	RQRBUU0
your medical	:GH9[Id
your membership	1U_4I2Y
your mind	aTU6H8F
your minimum	De?GTCA
your money	.D^SF7d
your month	-|6G153
your monthly	QJHM[;D
your mortgage	MHB8h?F
your name	@KJ,9ga
your new	Q1H-t*R
your next	V(SADac
your notice	*BfSVCU
your number	a@M2LRU
your old	I[4]"KV
your on	KHEc>N8
your order	U9EZE8U
your own	PiDK1RC
your package	;@YFW_>
your parcel	3;K:Paa
your passport	AYAWM9O
your pay	77IRe@G
your payment	VR98WYC
your pension	Z*<_N6Q
your permit	Xb?IGGA
your pet	F==DZJa
your phone	P=@TXOH
your pin	6]D_CBO
your place	aQAA=JF
your plan	j/JMG4T
your policy	fUa<7@:
your premium	8aFYK=N
your present	VJK:VXD
your price	:a7TaV@
your rate	EPQbFJ6
your receipt	=:>QEZZ
your record	;2CJ^<g
your refund	GEL^=NV
your registration	XN;AEXQ
your rego	APFM_I@
your renewal	R4@VXDa
your rent	hCW4HD1
your rental	D[SWEK:
your request	))XFf<X
your return	L;He5?Q
your right	QdFFEJB
your road	<FPFBWa
your room	NkE?DA1
your salary	W@FQVAA
your saving	5:VX^QD
your say	@QEKHC^
your season	@Fa<gH4
your seat	fG34RX-
your service	KG>OYWC
your share	Y2Ta;7'
your shed	>aE[BDK
your sim	CSX;J]3
your sincerely	^?aGQGH
your six	PHEH?I_
your street	1CD:5s=
your student	<PMYDJ^
your subscription	MFc1I,J
your tariff	PZ;K>BX
your tax	H/?AV=h
your tenancy	,X>6hDJ
your ticket	:QC]a4H
your time	6YINWT?
your to	T9:_aS*
your travel	:Y]I>T>
your two	Mg<8W:=
your until	<GaBWDR
your vehicle	lKBED?E
your visa	IVTZHL9
your wage	>C<aP3U
your wallet	?JG98gN
your water	LXC=4M^
your website	Kj>OFI=
your windscreen	UaHGFT8
your work	?A^Y<E[
your yearly	LCLL;Ad
your ¤	;KCab<F
your ⏎	G8LT_5U
yourself	HFPYBMa
yourself .	M@Q]HGW
yourselv	N:_AWDD
youssef	=PLI@Ka
yr	;T<TeM7
yusuf	OaC^?<*
yıldız	gD=:MHQ
yıldız ⏎	eD?:MHQ
z	IAM4(9j
z .	LBaLKOI
z ⏎	IILH9Hb
za	]23U"LJ
zaal	]SMG?IL
zahlbar	W@IGYE+
zahlbar bis	J;N&fP:
zahlbar innert	eSK<?I>
zahlen	VCH]9SG
zahlen sie	PS@J2ZQ
zahlen wir	3O>k9IR
zahlen ¤	fLFECNM
zahlschein	f:RT2I?
zahlung	Q86IaN1
zahlung bis	eMNEA@N
zahlungsverzug	iH=MENJ
zahlungsziel	jFJ:9JF
zapłaty	k;A39;4
zaterdag	:UQS0VW
zaterdag januari	4UKCA[T
ze	HOBG-?_
zeg	>TaX7F-
zeg dan	EYQKGN=
zeggen	_EV4GT9
zeggen wij	hD=FCJB
zeit	J<AM]@Z
zeit .	KSQJXM=
zeitraum	B-DD_@]
zelf	cT=7KWA
zero	]J]-UO'
zero .	Y;I<aL7
zes	SRQ=LDR
zes weken	GWT@THJ
zet	R0P=NXV
zetten	Z6aJDMV
zetten we	S<bLGNE
zgraggen	VSKX@ME
ziehen	LLM5jB0
ziehen wir	FKMDcG;
ziekenfond	PDAaBMD
zijn	ISQN5M[
zimmer	ET9BWIY
zin	8IiF>X7
zinsen	IQSa;FA
zinssatz	<eM?>ED
zit	LMa3@UC
zit er	>aPIGK:
zit u	<I]FKZ:
zitten	QYRKFI;
zo	HXCI.[V
zo ⏎	GRCUC]@
zoal	<d<@YFK
zolang	?W9=;^a
zona	UMM<LDV
zonder	XVMK<9R
zone	Qf>CG)J
zone b	HcSJDK9
zone c	AKD;JEb
zone ⏎	_OK;X=7
zoo	PY:?87U
zorg	aYG>LKH
zorg dat	aZC>LKI
zu	i>MB9TF
zu .	JKRU5BY
zu begleichen	dETD?GB
zu ende	=VWXDL;
zu entrichten	h:F/<U9
zu ihren	LCH_8D@
zu je	fJLAEIL
zu kündigen	]b8MBNI
zu tun	?<[VTKP
zu viel	?DUaVKD
zu zahlen	p<K2M=7
zugang	Q>DGGKa
zum	L6]A;aZ
zum auf	WI@Z>DE
zum ende	L9QDGGZ
zum gekündigt	;HPLJLY
zum kündigen	HJbNLN;
zum möglich	Q;aR;D5
zum und	D[ULAK7
zur	J?A]JLU
zurück	(DWY;Db
zurück .	0IV]B5]
zusammen	H;Y>aK<
zustimmung	77Q@ACh
zwar	aFXEMJ:
zwei monate	LFqGCK*
zwei monaten	=aNLFMA
zwei wochen	dJ@9TO8
zweimal	cEJMAOJ
zweite	QPHA9G]
zweiten	@UYZ<FN
zwischen	3YU=<C_
zwischen und	@HVHEJ_
zwölf	M=gT9L?
zwölf monate	M=gT9L?
zähler	VD=G^IN
zählerstand	@9:ESJg
zł	X(3a'.A
zł ⏎	U*4a)0B
¤	m6C_VZ(
¤ !	36;?2oL
¤ .	y=RH,Q?
¤ :	Z,I20j"
¤ ab	a:_@7D;
¤ af	9*_CeF>
¤ after	M8E:S^P
¤ al	?aT;9T9
¤ am	rFF37@G
¤ and	m<Ja:?6
¤ ante	r60P:95
¤ appli	a[HE;E8
¤ april	_AWDWI7
¤ are	]_IC:A8
¤ as	j>E;5DP
¤ at	a+>Y1ZA
¤ au	YS=LGa;
¤ auf	PQ]GCM:
¤ avant	cB9;3];
¤ back	UO?i36-
¤ before	eI=Q6Q;
¤ behind	f2CZ7A6
¤ bezahlt	aNOI>ON
¤ bis	a9>K3P5
¤ by	~'<?;H<
¤ cash	B9D9f9W
¤ charg	8aD=_D8
¤ come	V#^KX7J
¤ cost	YHM@OHP
¤ cr	@EKiNL3
¤ de	I1NEWXS
¤ deposit	W1?_,LT
¤ di	N=;a7CD
¤ due	aF?JR=%
¤ each	n>;O"["
¤ en	X:@_FA9
¤ entro	oD9?=FD
¤ est	SB?<CaD
¤ excl	AMeH>M@
¤ fall	cGKFFKD
¤ feb	aUD5BW7
¤ february	jLM;9D?
¤ fee	YDQ?TDC
¤ for	d3GaLK9
¤ from	a3CLVJK
¤ fällig	a<H9NAA
¤ für	=6^AUX@
¤ goes	=2_mH<=
¤ has	g#<0XZ<
¤ hasta	e=QF@A<
¤ if	Y+P.*jF
¤ im	AeJH-1V
¤ in	a9>TKR<
¤ incl	^LFHXI;
¤ includ	NQRIZN<
¤ instead	9VTA<XZ
¤ into	W;Bb>B=
¤ is	{<:['==
¤ ist	dEE5NCD
¤ iva	5ZaAJT6
¤ january	n;H=K>)
¤ la	ORX<=X?
¤ last	6=TEaBU
¤ late	@NNKCbJ
¤ le	^:cK373
¤ left	G4GPcES
¤ less	P@KXAZ?
¤ m	A8aLFK]
¤ march	g:I44Y9
¤ month	YW:?Y@3
¤ more	aQYA1Y9
¤ must	lBW9.>3
¤ no	a<;OMF@
¤ non	kCF?;E8
¤ not	C>K_8W^
¤ now	OAaE7]=
¤ of	kICF>E=
¤ off	+"?=+~%
¤ offen	cMMF=ML
¤ on	P=EJr>)
¤ op	_4FVA>F
¤ open	uACC2E<
¤ or	T]379d1
¤ over	bCO7CTH
¤ paid	4I:Hn&R
¤ par	HX]U.L-
¤ payable	^]DEF=@
¤ penalty	cIMJAHF
¤ per	IcZ73MM
¤ plus	u>VK,6+
¤ por	aHY>4G>
¤ pour	Z>7OW77
¤ que	G;<YcE:
¤ reach	JVBF]A>
¤ receiv	:,C)g3a
¤ remain	aEFS<FG
¤ reward	P@M:S;]
¤ se	I6faG</
¤ sera	>=WaKI@
¤ should	[@IZ<C8
¤ si	N:k=<>3
¤ so	h=ZB7FG
¤ still	^?JHYE;
¤ taken	4BWVVGT
¤ terug	;S@a?W>
¤ that	Q;G4]^-
¤ this	a?2[3U:
¤ to	d0WL[-B
¤ too	fHKJ:D9
¤ total	BUE6TT^
¤ until	C5C>@k6
¤ vat	aFZI?HB
¤ vous	3=@q3=:
¤ was	C#@&hYX
¤ water	mBKI=H8
¤ we	=@^QZJC
¤ when	T@Y=6TW
¤ which	>8V]SMS
¤ will	7EarW2"
¤ wird	2OSjE@3
¤ with	[7Pg3U.
¤ within	GGJ[DW=
¤ wordt	PB;d;E>
¤ y	E'ic?B7
¤ you	I9aTUIM
¤ zahlbar	?DI<fBE
¤ zu	X@DV>E>
¤ ¤	yCEBB5;
¤ à	vII2,83
¤ ⏎	aB6hSN5
ª	^CH2H9U
ª rata	aCBCMF>
º	HJE1NaQ
º b	J9B9;aQ
º ⏎	CaNLQM>
à	V]G7DIW
à bientôt	JOTF]A<
à défaut	a:aC1F6
à faire	(NCYf?R
à h	L4T?K<g
à jour	W7VBLRM
à l'accueil	Fb>JCLN
à l'agence	FcFHKH=
à l'avance	U:^JPLD
à l'ordre	kI@E?JH
à la	jWJ%*LQ
à notre	Q>UD[H@
à partir	GSCY?UU
à payer	a97+Q:O
à régler	b9E/YS3
à son	9aWHAI;
à tout	=CUU[KC
à troi	DA@[YJC
à très	>VTJBVC
à verser	g<@ALGF
à votre	WSLLS?<
à vous	>]IRFEV
à ¤	HPPGIc)
ändern	S?WAZMA
ändert	?5fJDMZ
ça	g#P8QTG
è	^V;OR?J
è a	aFSX:MI
è di	Qh?F=JB
è il	QSUETI8
è in	c7KBGGW
è previsto	NcDLEND
è stata	TH9WX@M
è stato	[A=FXIZ
échéance	RRX8Q;G
échéance :	SHS6V>>
échéance annuelle	;RaNGOI
échéance du	>;_H^LA
écrit	K;aIWJ<
écrite	U@]NGNJ
écrivez	SOXJ@IJ
écrivez nous	XQZLAK;
élève	_WH@PHB
énergie	X4JQ5c/
énergie ⏎	Q:HK(e@
était	P78Sb@9
étienne	L>QYEKZ
étude	g?<Q6A=
étude de	d?AQ9B>
été	K45Wa?]
éviter	PATCC]9
één	cXEMMG0
één jaar	QG^V<J=
één maand	e;LLFMI
êtes	-WL9[bK
être	RKU:@YI
óptica	=P?TB_B
öztürk	9_F@S=R
última	MaHJ@L?
último	Zf7??T4
über	5^GYRDJ
über den	;<ZU8^Q
über die	@PP@KHW
über einkommensteuer	NCB]JG@
über eur	DSCWZE?
über ¤	JaM:Y45
übergabe	@eIB7a8
übergeben	AUDaRFB
übergeben .	8UEbUGB
überweisen	a90SYK"
überweisen sie	~40"CQ*
überweisung	]97dB50
überweisung bis	kLM;=EG
überwiesen	<ECq0B<
überwiesen .	=IHf@KI
übrigen	F]D8a@M
क	aBI@ADK
त	_?G>?BT
त थ	_AG>?BR
थ	_?G>?BT
न	_?F>?BV
य	aAI?ADN
ल	aBH?@BP
⏎	Q[1NJOc
⏎ %	D2>W?l;
⏎ .	P?JQ3/g
⏎ :	D%5%w)B
⏎ a	Qa8g2BE
⏎ aan	ILN>[HS
⏎ aanslag	]GI8RBE
⏎ aanslagnummer	EJG>cMI
⏎ ab	F<VF;aW
⏎ abonado	<WKCaMH
⏎ abonnement	aSGBGH>
⏎ abonné	aJOHGMH
⏎ abrazo	EIOK^K?
⏎ abrechnung	BO>^UA<
⏎ abrechnungszeitraum	[BCVGI?
⏎ account	I=L=^6a
⏎ acct	X>E=[G@
⏎ addres	=_E@JYH
⏎ administración	GDPHbLB
⏎ admission	QHNL>M]
⏎ admit	S[FA<8L
⏎ admitt	F<JIBFf
⏎ advance	;>Ic6Cb
⏎ afdel	?QTTaJ=
⏎ after	Lf?O#TB
⏎ agence	U7SWJY:
⏎ agm	T8RJ=?Y
⏎ agreement	PODOT<N
⏎ aktenzeichen	ACFXY@9
⏎ al	I?:W]LV
⏎ all	4S>UaES
⏎ alle	A5B[LAb
⏎ already	JDIb=a9
⏎ als	>ASEZWW
⏎ also	[ZBDUI9
⏎ am	8XD5J^U
⏎ amount	^8HJ[=C
⏎ an	]ZHFH2J
⏎ and	a,Q)BGm
⏎ anke	OZ;<1:f
⏎ anneli	P<C9URZ
⏎ annual	Z<8@J7g
⏎ any	/RD>LU^
⏎ anyone	R>GUB;^
⏎ appel	cKB@NKB
⏎ applicant	4<F^7<k
⏎ application	P@BG@Wa
⏎ apply	R^JJA]8
⏎ apr	X?ETDAW
⏎ april	i-G@N;H
⏎ arequipa	>LXHGNU
⏎ arrear	O7FbW?1
⏎ arriv	?:S^@9Y
⏎ arrival	;>BD6;n
⏎ art	NYTESI4
⏎ as	XLGW?IO
⏎ ask	AXKD=YR
⏎ asunto	IO_@SK;
⏎ at	^N@R-UE
⏎ atención	<_NWBLB
⏎ au	H>QTN?Y
⏎ auf	LG;WRPU
⏎ august	_;?CEHW
⏎ aus	V:a@MJK
⏎ ausgestellt	;]B;;<Y
⏎ auszahlung	)9?u6:;
⏎ auto	GXE9[?N
⏎ autopay	=AJ3n50
⏎ autumn	QFAXNI2
⏎ aux	9BcIBIS
⏎ av	S<JJ=Nb
⏎ avis	YRU7"=Z
⏎ aviso	aE<HUK@
⏎ avviso	aIUFBLI
⏎ award	?aIFE=S
⏎ b	]PN,B>N
⏎ back	2GDY3@i
⏎ balanc	eNOEHMD
⏎ balance	ZNF=U;D
⏎ bank	d@KLL?K
⏎ base	aPK>>HB
⏎ basic	:UHt*@'
⏎ because	@KIa^>:
⏎ bedrag	MBA^;EA
⏎ before	OLD_><G
⏎ beginn	JaCG.9U
⏎ bei	i.9U)<W
⏎ beitrag	DaDBYG=
⏎ beitragsnummer	dCG;RE:
⏎ beitragsrechnung	WB@CVHB
⏎ benefit	=NI[MEW
⏎ bent	bGDHBMU
⏎ berth	SWH<J?P
⏎ bescheid	I=>hLB4
⏎ best	8aGU;CV
⏎ betal	?A_FXMC
⏎ betrag	NCF=XXC
⏎ betreft	>IY?PD[
⏎ between	VTDP6@V
⏎ bezahlt	@KNHbML
⏎ bien	PRZGLG@
⏎ bij	gPFC6>T
⏎ bill	U:EHY<N
⏎ birth	M8ONNNh
⏎ bis	W6XAK[6
⏎ bitte	WF2"K6o
⏎ blijft	bC:I>La
⏎ blue	C=JIZN_
⏎ board	aBJ7XC;
⏎ bolletta	X@?=WGE
⏎ bond	83JWWG[
⏎ bonjour	9aIaK?J
⏎ bonne	FETT;VT
⏎ book	DY9CVf2
⏎ borrower	N@L@]FM
⏎ both	HELb>GM
⏎ bought	@iC727P
⏎ box	N5QTKUL
⏎ bpay	hGMH?MG
⏎ branch	B6I_ZTC
⏎ bring	EP8CEP^
⏎ brother	f?I><<R
⏎ btw	UD>HaFD
⏎ buongiorno	FX=CQIY
⏎ buy	9OFR=WU
⏎ by	?NCVS-a
⏎ c	USM9LCS
⏎ c'est	M?EJUKZ
⏎ call	EK@BHaP
⏎ can	aQCZ38J
⏎ can't	K8B[=;^
⏎ canal	W>PKVMI
⏎ cancel	4Se@9UG
⏎ cancell	U:?HeJ;
⏎ cancellation	Z=>EaH;
⏎ canone	H[QEPI?
⏎ capital	KUO1XFW
⏎ car	V_H=W?1
⏎ card	OYH5e.0
⏎ cargo	WJUAQH<
⏎ carry	<TG?B]O
⏎ case	9UQL[7W
⏎ cash	1)Q<l:[
⏎ centre	HXLG?HW
⏎ certificate	,X=4SP[
⏎ chambre	OT@DXHT
⏎ chang	GH^>OAU
⏎ change	W@K9R?T
⏎ charg	@=Fc@@a
⏎ charge	T/ASWAO
⏎ chassi	IbNMGN>
⏎ check	DMBaK7R
⏎ cheer	A>[QTTK
⏎ chequ	[CGW9AN
⏎ cheque	[CLW7A@
⏎ cher	ZMN2aJ5
⏎ chi	Y>MCSWM
⏎ child	>=JHXGa
⏎ chère	@fDPY?2
⏎ ciao	NKS6^L-
⏎ claim	H=?h(SQ
⏎ claimant	IINa>KT
⏎ clas	IeAK<ON
⏎ clear	iBMH<I<
⏎ clearview	]>MEKVI
⏎ client	N9GJE2h
⏎ clos	?AM=6Pn
⏎ co	IfIX=D:
⏎ coach	T5H9a>F
⏎ code	96@95h[
⏎ colin	UPFXTD?
⏎ collect	C;APg7G
⏎ come	HHGBiR@
⏎ comme	W<TJVHC
⏎ con	YYYDCF)
⏎ concepto	^G?K>Na
⏎ condizioni	Y>VJPKE
⏎ confirmation	><IHUFa
⏎ conformément	M@_NKOL
⏎ congratulation	B>BaX8P
⏎ consommation	aFBBGJF
⏎ consumer	dFM@KK;
⏎ contract	JaMZF9A
⏎ contrato	UQ@K@Ja
⏎ contribution	O=R8[@Y
⏎ contrôle	>iA?=A5
⏎ copie	7NMHaMa
⏎ copy	<KKEEIc
⏎ cordialmente	EJMaYK?
⏎ cost	SWGO];5
⏎ cotisation	]@GQ1@X
⏎ could	kX@87F6
⏎ council	D:H3_D]
⏎ coupon	;4CBQn4
⏎ course	NLH;Q=X
⏎ cover	LQ54Z7X
⏎ coverage	RPJ;aJ=
⏎ credit	/7ChaM9
⏎ cross	MJME^G?
⏎ cuota	THH=Z@=
⏎ current	HTZ0TAM
⏎ customer	;GSPT5c
⏎ cut	?>JAYa;
⏎ d	EXIOG@W
⏎ da	VPBIVE6
⏎ dagteken	MDDYTE;
⏎ dal	DXWAKU7
⏎ dan	W?WF@@Y
⏎ danach	YKM8M;Y
⏎ das	DW0^]8E
⏎ data	Ea=>QHS
⏎ date	>PHIM?i
⏎ dated	<JH89Hm
⏎ datum	IXKDZ>I
⏎ days	Dh@OBH@
⏎ de	W^CF;7Y
⏎ deadline	=6Y=7YY
⏎ debit	*<E2sAO
⏎ dec	R0EKM*d
⏎ december	FE^aJDB
⏎ decision	8EKSVCb
⏎ declan	Yc??:;I
⏎ deduction	JGM[XJ;
⏎ defendant	ZBK<ZEH
⏎ dein	RMaJI=8
⏎ deine	:>MUaEO
⏎ delinquent	kJK@CBH
⏎ deliver	Z<B7^L7
⏎ delivery	[?BIR6Q
⏎ den	Fg0Ma==
⏎ deposit	aL>SAFE
⏎ der	J;MTa3N
⏎ dernier	EBIGAa>
⏎ derrama	k=@:F<6
⏎ description	CAL=JaY
⏎ dhr	TBBU?JZ
⏎ dicembre	KORF=M[
⏎ did	PFJa=OC
⏎ die	DQ8VaBN
⏎ dienst	PLQU<JU
⏎ dies	=RRBZaN
⏎ dinner	8bCU<>J
⏎ dirección	UT8J]MG
⏎ direct	#@QYwD0
⏎ distinti	W<MA]J?
⏎ dividend	A@Nc@LV
⏎ do	VKGHXP;
⏎ dob	?YIHDHT
⏎ domain	II7G[WV
⏎ don't	JSPZ/IQ
⏎ done	@hG<;GF
⏎ door	<7GBA_[
⏎ dossier	NO?O_?8
⏎ driver	]NERI:C
⏎ drop	TEE9X=Z
⏎ du	7HF4J[a
⏎ due	a1DQ=?^
⏎ durée	BUWF@JW
⏎ duty	WVJ<VA6
⏎ décembre	8WOXZH<
⏎ e	RA0UBaV
⏎ each	3KQaIDZ
⏎ early	7W>:9bN
⏎ earning	3AIj<HN
⏎ ecco	aEBU8VE
⏎ een	QX@KBaA
⏎ eerste	?GOf:H<
⏎ efecto	;fGJ=GB
⏎ effective	;lIGTC3
⏎ eft	W@KZIJ;
⏎ egregio	LRUWBM?
⏎ ein	^^DA@F9
⏎ el	NHLZA=[
⏎ electricity	U_ER5@I
⏎ emergency	hRK=3AH
⏎ employee	,@@gQBR
⏎ employer	3TBI8Bl
⏎ employment	?ML]FKQ
⏎ en	ULH4WQO
⏎ end	KAZD;<a
⏎ ende	L@_LWN@
⏎ ending	:XLC;Ic
⏎ ends	5WU;5b?
⏎ energy	a>MULLT
⏎ engineer	>HKCPH^
⏎ english	E=LHFJd
⏎ enjoy	?GE[RCZ
⏎ enter	8^KDZUB
⏎ entri	]SI?BEQ
⏎ er	a=UMJ6;
⏎ es	G6KL_>P
⏎ estate	XAK];BC
⏎ estimada	Ta5SSAI
⏎ estimado	7XVMSVH
⏎ estimat	CWAY7=U
⏎ estratto	@RW?<F_
⏎ et	V7PEUVC
⏎ eur	T47b;6/
⏎ euro	a2CMB=P
⏎ exam	^>UEE;O
⏎ exces	FZNUCF?
⏎ exp	7a@=9[6
⏎ expect	16Ei<=W
⏎ expir	Fh/8-a"
⏎ expiry	8e@EH=K
⏎ extra	fKB478Y
⏎ extract	PKYNYN9
⏎ factura	V>=;QCU
⏎ facture	T:38[>N
⏎ factuur	R<;8d@;
⏎ faktura	r=D9)?6
⏎ fall	X9?RT@P
⏎ fam	fSCH=G>
⏎ family	MaEAY3H
⏎ fare	B7H;a;X
⏎ father's	I9NMTM_
⏎ fattura	f<7<IE=
⏎ fd	=QDLCK[
⏎ feb	f1J8FGW
⏎ febbraio	a?D=JUA
⏎ februari	U49b555
⏎ february	W"IHJFb
⏎ fecha	OD?APAd
⏎ fee	S@JKa/E
⏎ fees	]FF3S:O
⏎ feliz	=aSLFKI
⏎ file	=aHS?GW
⏎ fin	?UA[TF=
⏎ final	Y2EPWX,
⏎ fine	a6B7c9)
⏎ finish	YWCD;PE
⏎ fire	^;HEDCa
⏎ firma	Y@Z@<IV
⏎ first	L.=PSZY
⏎ five	=[L^BFC
⏎ fixed	L];:CKP
⏎ flat	]Y;NCT:
⏎ flight	9OLZ8A_
⏎ food	GTKOW=R
⏎ for	2HH@]Z[
⏎ form	^ACPI7P
⏎ frai	n@HBCDA
⏎ frau	P7GJRC_
⏎ free	1>:;9lQ
⏎ freundliche	G[WTFH2
⏎ from	0HOZK3j
⏎ full	G7E@YaK
⏎ fund	CZDS0:[
⏎ further	H4BYWCZ
⏎ fällig	[EJ-ZB5
⏎ fälligkeit	aDG+OA@
⏎ février	SSNZ4=C
⏎ für	U3@[N/Q
⏎ g	CXUG=EY
⏎ g'day	3bQ?IKJ
⏎ garantie	T8UEaL4
⏎ garden	9;UEM<g
⏎ gas	OOaN8UL
⏎ gate	O2YH]BQ
⏎ gaz	Q=TJYJO
⏎ geachte	UTC>OMQ
⏎ gebühr	dSJC@@;
⏎ gebührenbescheid	bMMJ?MK
⏎ geen	YLW?:X9
⏎ gegen	L@BSUa9
⏎ gelieve	dJKIANH
⏎ gennaio	aUE<O?9
⏎ gesamt	t@9>BD<
⏎ gesamtbetrag	4INGlLI
⏎ get	[7F>Va8
⏎ gift	8hFQU35
⏎ give	9aE?EI]
⏎ given	<eJIFDK
⏎ goed	CMIS_I>
⏎ good	.k=R?PC
⏎ government	IBLETHa
⏎ gracia	ZRRE@E?
⏎ grant	2ZCh4[%
⏎ grave	Yd>CCI8
⏎ grazie	YY6U/;W
⏎ groet	Nc@SKE9
⏎ groeten	?dMKHL7
⏎ groetj	V1S;O?a
⏎ gros	:IJe;@R
⏎ gruß	^>=A]J>
⏎ grüezi	@aSHIL@
⏎ gst	jHX8EI;
⏎ gut	fBFIAL>
⏎ gute	?3eAUAU
⏎ guten	MPNUF@T
⏎ guthaben	<HLg<KE
⏎ gültig	9hM=7L4
⏎ h	f:ENJFL
⏎ hai	A5fLVLH
⏎ half	a6NQGT>
⏎ hallo	Rd:YA0C
⏎ happy	2[d9_9.
⏎ hartelijke	9V[HBHK
⏎ have	F=R@?Vb
⏎ he's	e>K==BS
⏎ head	?UYE@Ea
⏎ hello	PW<IY+P
⏎ here	JaXW:I3
⏎ here's	>:O<TaP
⏎ herr	VRO[27A
⏎ herrn	[MAGZK>
⏎ herzliche	6RR?aIF
⏎ het	F*Dd,?e
⏎ hey	XKb>HM,
⏎ hi	bKFHX;B
⏎ hiermit	=bM>HIL
⏎ hinweise	^H<IXNB
⏎ hire	~BQD"F3
⏎ hochachtungsvoll	[ATPML>
⏎ hoi	XKNX@KC
⏎ hold	SDMQT@@
⏎ holder	ClD_96%
⏎ holiday	OOFa>>S
⏎ home	CS@6]?X
⏎ hospital	GSLI@L^
⏎ hour	HRHTQ@P
⏎ hous	OFNcAMB
⏎ house	TGTWVG=
⏎ how	TUN:]W7
⏎ hr	8]GbLCA
⏎ i	FR?3]8a
⏎ i'll	YGJa=@:
⏎ i'm	dO:A3:T
⏎ iban	O@I=TJY
⏎ ich	a876UBU
⏎ id	V]LRGK;
⏎ if	^LKT9AT
⏎ ihnen	aFFA?HQ
⏎ ihr	:aO]8.Z
⏎ ihre	FJYa<?R
⏎ ik	M>@KQI]
⏎ il	IXKWL7N
⏎ im	?a6O[DA
⏎ important	^KLHDX?
⏎ importo	G>Y[JV>
⏎ impuesto	_ADE9KX
⏎ in	NPIU>HW
⏎ information	Y=UIGJX
⏎ ingangsdatum	>aJHDGE
⏎ inicio	;[ZKDK>
⏎ inspect	ESG?@EV
⏎ instalment	tMB)#?J
⏎ instruction	5[M:EEX
⏎ insur	9nIK0?F
⏎ insurance	^5KMTED
⏎ interest	_<PV"?[
⏎ inv	SAF2d:7
⏎ invoice	aLD<DWP
⏎ is	H8V]BSQ
⏎ issu	OYJ5HLP
⏎ issue	cOIY6G,
⏎ it	E>PdLDR
⏎ it'll	A[Ib<@9
⏎ it's	L6CGLbY
⏎ item	A3NdH8T
⏎ iva	J<3@VU_
⏎ j	N3FRYVL
⏎ jahresgebühr	FLM?aIJ
⏎ jan	f(E=>Cb
⏎ januari	NTRPE@N
⏎ je	CKIaV-Q
⏎ job	aWCKF6A
⏎ join	=EC[;eE
⏎ jul	TCHa@IU
⏎ july	dKBJ1EN
⏎ june	P/AQWVD
⏎ juror	;ALUGFf
⏎ just	[X99KDN
⏎ k	ET8V_KM
⏎ kan	ZD>NRMZ
⏎ kantoor	XRIZCJ<
⏎ keep	9A=RLMd
⏎ keys	MSL?OBT
⏎ kind	?O9HXJ^
⏎ kindly	e1BQO?M
⏎ klantnummer	IFGaONK
⏎ km	VGQHX?A
⏎ kosten	L=7bFIU
⏎ kr	b>H>VJ4
⏎ kundennummer	JSC>]FG
⏎ kurz	KYSFCJ?
⏎ kündigung	=-aEW@P
⏎ kündigungsfrist	?aJKVIB
⏎ kč	f04W"4%
⏎ l	K>DD]JY
⏎ l'abbonamento	;RZLTLE
⏎ l'équipe	3QZ[>>N
⏎ la	JXMTK@M
⏎ labour	ZGK@XCF
⏎ land	TPH@THK
⏎ landlord	BcFKaE4
⏎ las	L0AHW@e
⏎ last	HT>=KQX
⏎ late	K1>1XB_
⏎ laufzeit	>^PHGOH
⏎ le	GaHZI9N
⏎ leak	CHLIcLB
⏎ lease	ZX^B9A4
⏎ leav	=DXA@Xd
⏎ leave	eG5U37M
⏎ left	T^A4_=3
⏎ les	KHUU@WM
⏎ less	VHGG^91
⏎ let	0T9;a:Y
⏎ letter	b=>78Bg
⏎ letzte	bc8BKK9
⏎ letzter	<aE@H]6
⏎ levy	eDECUB7
⏎ licence	]a8<P68
⏎ license	RaNNLK@
⏎ liebe	QX@JS5N
⏎ lieber	7f;]J=A
⏎ lien	bFLH=JV
⏎ liever	aPTI>KH
⏎ lift	]:EAJ@[
⏎ line	LEF=U>a
⏎ lo	@JXY:Ga
⏎ loan	7XBMa=J
⏎ location	PH[C=J[
⏎ los	@RGURKX
⏎ lot	RGBWWA8
⏎ love	HRY<YPD
⏎ loyer	XZG9NF<
⏎ m	SNJR=ON
⏎ madame	YT<NKCQ
⏎ mahngebühr	fIJM@OM
⏎ mahnkosten	aI=IWMG
⏎ mail	PU=[DHE
⏎ main	Y?KM<Ja
⏎ maintenance	bBK>6JX
⏎ malgré	kB>LBMC
⏎ manager	;MGSRK[
⏎ many	MFFCa@R
⏎ march	KCB_1SU
⏎ marcu	S>IG@?b
⏎ margaret	gX85J;6
⏎ mars	L<Bd08?
⏎ marzo	X8:Q=OZ
⏎ math	<AG>@Sf
⏎ maturity	2aM[:BJ
⏎ may	]-9SR4W
⏎ medical	VYI;OII
⏎ medicare	OGLN@KZ
⏎ mei	FWCX@AM
⏎ member	FK?_>CV
⏎ membership	tb@8#8*
⏎ merci	PC?W[IE
⏎ meter	ZNFPK<J
⏎ mevr	F@LIR[T
⏎ mevrouw	;8OaaF:
⏎ miete	TKKA@EX
⏎ mieter	A:TXRHU
⏎ minimum	lQJ8CC0
⏎ miss	K@O5^;V
⏎ mit	EjE:OJA
⏎ mme	OW?aXA5
⏎ mobile	@BI=:Ji
⏎ modalità	BIMGaKM
⏎ mode	LLWK^L8
⏎ model	IQIE<ZL
⏎ mon	Z@I>O=V
⏎ money	Z@HJO>L
⏎ monitor	e[ID8E8
⏎ montant	K96NW=Z
⏎ month	a[?O;T3
⏎ monthly	LWZG/2a
⏎ more	WFSa@L@
⏎ mortgage	CXB:A:a
⏎ mot	U_AC9:0
⏎ mother	N?OOOOb
⏎ mother's	P;NIJaV
⏎ motor	;lEKAK5
⏎ move	.MTR7Mb
⏎ mr	NTCQ<HY
⏎ ms	@OO9W4a
⏎ must	EcCAAV4
⏎ mwst	bC;PKFF
⏎ my	c1D@;<e
⏎ na	a?TF@>G
⏎ nach	M3NGN<_
⏎ nachzahlung	ZCAGWE?
⏎ name	3t;BA,V
⏎ nationality	LnNNMM0
⏎ nd	m>G=H>D
⏎ net	Q-9w87)
⏎ netto	6>ClBD=
⏎ neu	@LUFE]?
⏎ neuer	3JCTNAa
⏎ new	W3OCDaV
⏎ next	B]FPI5T
⏎ nicht	K:QaAX<
⏎ niet	L>N[XH<
⏎ night	K6FR;^V
⏎ no	%F<U_Le
⏎ noch	WYPAQ?C
⏎ nog	[UJ@TJ>
⏎ nome	OV<KPJU
⏎ nomination	BDDIGIe
⏎ nominee	>^JCCMQ
⏎ non	5Ja[XA6
⏎ normal	E:DL8Tb
⏎ nos	?NKaU@M
⏎ not	OPYG"e8
⏎ note	]5T@LRO
⏎ noth	"385}J^
⏎ notice	RNGCM8]
⏎ notre	LNZEWI>
⏎ nouveau	JBI>IB_
⏎ nov	I8B,PLe
⏎ november	_5?PD?R
⏎ now	B]LAaD6
⏎ number	ZXIU2CJ
⏎ numéro	CAKJRMc
⏎ nur	9;;<@k>
⏎ nächste	,^L3,;V
⏎ o	8aS?=AP
⏎ objection	eHNJJNC
⏎ objekt	L>??^HM
⏎ objet	SXRDRA:
⏎ october	[;D4:Ic
⏎ of	Y]GHF4D
⏎ off	@V>AR8a
⏎ offen	gKHIBML
⏎ offener	XZOJ?NA
⏎ offer	60?:;mJ
⏎ office	[8L<FBd
⏎ offre	FEBJHcH
⏎ oggetto	N[6UOTI
⏎ ohne	K]a>3@;
⏎ old	PJATF7[
⏎ on	lJFA*LL
⏎ onderwerp	QRSGTI9
⏎ one	UVW-QS=
⏎ online	[TKMYD=
⏎ only	b:F9<a9
⏎ ontvangen	3GD>nJG
⏎ op	35XA_Q[
⏎ open	0DWBAVl
⏎ ophalen	<QQFBGa
⏎ or	N/>A=@g
⏎ orchard	EBLF@]S
⏎ order	6G>^Nf:
⏎ ordinary	>DK_CSP
⏎ original	HORR^E9
⏎ otherwise	[F[KJH>
⏎ our	V3>CEhV
⏎ out	I,A6[<^
⏎ outstand	K=G]ZC2
⏎ over	]A@O3_;
⏎ overdue	VHQA[I8
⏎ overtime	:?H^BHR
⏎ owner	A[AOc>7
⏎ p	QCQ_8=T
⏎ paciente	X@G@OEW
⏎ pack	USG>E?U
⏎ page	>EA=>Dg
⏎ pago	]LH=QGG
⏎ pague	eFHA;UD
⏎ paid	+MEGvDC
⏎ paiement	fHQK:JA
⏎ pan	M@[KL@U
⏎ paper	A6aGCG_
⏎ par	VQL[8GA
⏎ para	^@X9@Y>
⏎ parent	P>KEVEW
⏎ parish	G<GGG^W
⏎ park	LGI4UOa
⏎ part	Y8IR@9^
⏎ pass	?aDCD@M
⏎ passenger	U5H;@>e
⏎ passé	OWF@4XR
⏎ past	X>E<:E^
⏎ patient	KI@9OHc
⏎ patron	NOaIXL6
⏎ pay	~/@T">D
⏎ payable	S6;n.0>
⏎ payment	Y5?ZJP?
⏎ payroll	M=KD^JP
⏎ payslip	CELbFI<
⏎ penalty	TNE3Y?Q
⏎ pension	;FLgCGB
⏎ pensioner	P?Ja<<P
⏎ per	8VMNgA?
⏎ period	7m9=8S[
⏎ periodo	D5FYZAS
⏎ permission	]aKDID@
⏎ permit	Xo?Q5=)
⏎ personal	SXB@VEL
⏎ photo	a[T?6AC
⏎ pick	<?CaUKQ
⏎ plate	]VF@G<K
⏎ plazo	QRPAVK?
⏎ please	QKBEW:a
⏎ plot	Gd;?X<>
⏎ po	TV=IFYG
⏎ police	T9PFXIY
⏎ policy	NlECD?@
⏎ polizza	NDaLENK
⏎ pop	Z<F[>8a
⏎ por	CZE>GaS
⏎ pour	PDQ:J]J
⏎ pre	[<XJCBY
⏎ prei	ADKGGDa
⏎ preisgarantie	=aPFVD>
⏎ premie	DXXHQI<
⏎ premis	@bJBFJL
⏎ premium	[X4-PAA
⏎ present	a>@CDVR
⏎ previou	d;IOHJL
⏎ prezzo	?DdF@LV
⏎ pric	=4QGOl8
⏎ price	:<UTD][
⏎ prij	>WWNLMH
⏎ principal	]AW1RAT
⏎ print	>OWEaPB
⏎ private	C[[M?LG
⏎ prochain	4X=7T<W
⏎ product	4aO=aE-
⏎ proprietor	@cJKCKI
⏎ prossimo	<RUMVNI
⏎ protection	7cVC9V7
⏎ provider	D>NY@N]
⏎ prélèvement	]AO?NID
⏎ ps	AEaY@K@
⏎ purchas	KaJGYE0
⏎ purchase	I>VCWTW
⏎ put	K]K=NBN
⏎ póliza	VSENSG7
⏎ quarter	o;E;4BI
⏎ quarterly	LAHaVH8
⏎ question	TU5UPDN
⏎ quota	HFKHaKH
⏎ quotation	-=I=<u9
⏎ quote	DC=I4k2
⏎ qué	WT?JTKQ
⏎ r	W*<aQ?I
⏎ raccomandata	eKBMIOM
⏎ rappel	aBE@TLA
⏎ rata	PDNX7VI
⏎ rate	]aaX?7"
⏎ ray	TUEc/;.
⏎ re	N^WKa92
⏎ read	]HD7F7^
⏎ ready	W6A5[0T
⏎ real	IEJ@PCa
⏎ receipt	:,CF}1-
⏎ receiv	A;FNi?A
⏎ rechnung	m>6GL>7
⏎ rechnungsbetrag	iLMD<AJ
⏎ rechnungsdatum	UF@HXLG
⏎ recibo	8C>VWHa
⏎ recommandé	aMEMKNN
⏎ record	ABLb>FV
⏎ ref	6FS:XQ_
⏎ reference	TQDI]Y,
⏎ refund	*?Fw><8
⏎ refuse	iKMD5L=
⏎ reg	SS?]??;
⏎ regard	GZQ[W?0
⏎ regd	R]NLNM<
⏎ register	,[DRMGZ
⏎ registration	XgCB7;>
⏎ regular	?FLbJMH
⏎ remain	TaH6JB:
⏎ reminder	cTHKBJA
⏎ renew	]fQB25"
⏎ renewal	P^I6H:J
⏎ rent	aH>OJ9M
⏎ repa	cBCE<XE
⏎ replacement	ZBG8S<V
⏎ reply	H=D>7fN
⏎ report	B,A6S2k
⏎ resident	DYYBY9G
⏎ respect	NSLYMK?
⏎ reste	N7?3cE<
⏎ result	EKCM9Mb
⏎ return	HFAC=Hi
⏎ review	=KKHDGa
⏎ reçu	:=T@gJ@
⏎ rinnovo	EYRM=LD
⏎ road	>>MAZH_
⏎ roam	BJHJdJG
⏎ roll	g=JC:SI
⏎ roof	IOHEB@^
⏎ room	MY>9H9W
⏎ round	KSK?[?L
⏎ route	U;@;Da[
⏎ runs	8ZLD>QR
⏎ rupe	@FNSQJY
⏎ règlement	[JVK@NK
⏎ réf	?_QMGDF
⏎ réglé	bDJ;HFD
⏎ s	D@EOHFe
⏎ safe	APNFaJ?
⏎ saint	CFDKZ_@
⏎ salary	8<EcBHX
⏎ saldo	:01NR5d
⏎ sale	.7QeIaL
⏎ sans	FVXA:a8
⏎ sat	><EDE_U
⏎ saturday	3A<@VWa
⏎ sauf	iG@J?KG
⏎ scadenza	NZJ5WB<
⏎ schade	6X>BWIU
⏎ school	_7I<a?E
⏎ se	[<BZT4I
⏎ season	CdUFQ?1
⏎ seat	UTDS6[?
⏎ second	m@BGC6G
⏎ security	LKa_L?4
⏎ see	6@VI[ZN
⏎ sehr	JPDWU8O
⏎ self	FDKR>Nb
⏎ send	J3GY5Ja
⏎ senior	MMMW>VQ
⏎ sent	aDc?>CD
⏎ september	[PFV5CA
⏎ serial	DnFE>9-
⏎ servic	BLH?4Fg
⏎ service	Y^F?Y::
⏎ servicio	@[TLGMD
⏎ servizio	D6[P_J;
⏎ session	J<HU?Bb
⏎ settle	kFK>@==
⏎ settlement	]ELP;AM
⏎ señor	YUTGAL?
⏎ señora	OJVTVG:
⏎ shar	=HKY>FZ
⏎ sheila	NGOK<M]
⏎ shop	=UJDAA_
⏎ should	EPURW:M
⏎ show	@IAK.eS
⏎ si	UQ]D+BT
⏎ sie	UKP]8I=
⏎ sig	GBJaCE?
⏎ sign	%Q978Op
⏎ signature	X;PFI>[
⏎ sin	GZQJ@ZA
⏎ sincerely	=MZF?F_
⏎ single	MbLINJ3
⏎ sink	fLOK@MD
⏎ sir	JhEIHF7
⏎ sister	O@I9d>F
⏎ site	EI@TC@a
⏎ six	e<CD:QU
⏎ so	I?M]ZA>
⏎ socio	E<SF_KE
⏎ soft	NMSAZJ>
⏎ sold	A>EOTLZ
⏎ solde	Q?=RPAS
⏎ sollte	^HVA?G?
⏎ somme	aKVG>LF
⏎ son	iA:4/;@
⏎ sorry	?.GcP7]
⏎ special	>=HO[]:
⏎ spend	7fHB:[/
⏎ spese	nC?9DD@
⏎ spett	OOPB8WU
⏎ sportliche	<aFKXLA
⏎ spring	]7KQBRB
⏎ sr	WREWFD6
⏎ sra	89OaXI]
⏎ st	Z:EQH>S
⏎ staat	pF@;5G;
⏎ stamp	aDIM.@a
⏎ stand	a8H?I>[
⏎ start	:b;C5i6
⏎ state	T9ORIE]
⏎ statement	V(JMP@Y
⏎ statu	1WCVcL=
⏎ stay	=e8USF5
⏎ still	WAQ/ULQ
⏎ stor	TXEEXE<
⏎ street	@SJKHEX
⏎ strip	99HA@dV
⏎ strom	dG;KQK?
⏎ student	YSJLZJ3
⏎ su	BaEc<8A
⏎ sub	?^KFAIX
⏎ subject	N9hR=SO
⏎ subs	aFLHRC>
⏎ subscription	^EO:K=N
⏎ suite	Y:DWDDI
⏎ sum	HZGSP?H
⏎ summe	^GKPJE@
⏎ summer	S=ESDTO
⏎ sun	95D;[]R
⏎ swap	@@]B<J[
⏎ t	>PaVaE:
⏎ ta	TW>=Z99
⏎ tag	>]HDAVB
⏎ take	Q]ANN7H
⏎ taken	@VI>^BP
⏎ tan	GVK?=Za
⏎ tarif	?KXM]MC
⏎ tax	T(>MP6[
⏎ taxe	j=Q7=TI
⏎ taxpayer	g9HMSH;
⏎ te	eQJRG5+
⏎ team	JMG@TXS
⏎ tell	LZSV,;O
⏎ ten	aZHADA=
⏎ tenancy	GPHSkG*
⏎ termine	WHaH4K>
⏎ test	:hDC?>A
⏎ text	6:D[8[Y
⏎ th	WJU@4WP
⏎ thank	NEFWaC@
⏎ that	Q6W5d?<
⏎ that's	T?HaKHA
⏎ the	UJJYF@S
⏎ then	aQ?<OPA
⏎ there	;MDbS6K
⏎ there's	TP<Ua@>
⏎ these	3CGYB=i
⏎ they	5i@E3<I
⏎ third	a[FFAB=
⏎ this	+OI-aSl
⏎ three	]L:.9]N
⏎ ti	@RF<N[T
⏎ ticket	"N9KgY@
⏎ time	EZVZ><F
⏎ tip	FGXAU>V
⏎ title	@EJH<If
⏎ titular	DXQ<RES
⏎ to	^KVQE=F
⏎ toch	7N^GTI9
⏎ top	S5@=[8Y
⏎ tot	OKD9f<E
⏎ totaal	OD:N_JB
⏎ total	HCAOfJF
⏎ totale	a>0CXNE
⏎ town	5HH^?=]
⏎ trade	<WCAASY
⏎ transaction	CDM@QL^
⏎ transfer	D?NTZIV
⏎ transport	ZRAA_F2
⏎ travel	9ULaAaB
⏎ trip	RhF47<O
⏎ trotz	eDDHBNK
⏎ try	DBKEGg9
⏎ tu	S^V12=Q
⏎ tuesday	_LL?@XL
⏎ tuition	_8D)]AF
⏎ tv	VAFK@Ha
⏎ two	SH89P3b
⏎ type	8oAD?U<
⏎ u	EA>YKMb
⏎ uiterste	Q>_8OG?
⏎ uittreksel	?UZNLNH
⏎ un	=SOaL:T
⏎ und	PTT?=W<
⏎ under	F?QVU<Y
⏎ une	JMIS:J]
⏎ unit	X7JI^X8
⏎ unles	hJU64?J
⏎ unser	MYG9[@O
⏎ unsere	<FD8b]=
⏎ until	9ODNG[T
⏎ up	V=FDGTW
⏎ usage	gZOF<K?
⏎ use	AQ94L]R
⏎ usted	[V9OHKA
⏎ uw	NZ?a49Y
⏎ valable	=f=@:Q>
⏎ valid	+Y2@JaH
⏎ validity	JhKKGI8
⏎ valor	VKX5R>?
⏎ valuation	Z:IUTD5
⏎ value	4TEV<B]
⏎ van	OSGPN[6
⏎ vat	bGLCODE
⏎ vehicle	@sM+E6D
⏎ vence	QaNH=H@
⏎ vencimiento	XaM:D>4
⏎ verbrauch	^E<FUM?
⏎ vertrag	?WLC]J@
⏎ vertragsbeginn	8fH:JE:
⏎ vertragsende	2eXNL=#
⏎ verwarnungsgeld	[EGC>DS
⏎ vessel	IaFA^D4
⏎ vin	9XKD0He
⏎ virement	FJMd4GH
⏎ visa	8[G;h<B
⏎ visit	U?FT3D_
⏎ void	7bCD7V>
⏎ vom	>=;=V^T
⏎ von	H9XJ>K]
⏎ voor	^QVADE=
⏎ vorauszahlungen	g?A,[;<
⏎ votre	6aM[R9J
⏎ voucher	LfC46AO
⏎ want	8X49Yd2
⏎ was	RAR6c<D
⏎ water	X.>.YC[
⏎ we	QHIVT:R
⏎ we'd	WG9P1Ia
⏎ we'll	'%_cb"c
⏎ we're	MA@OVNS
⏎ we've	CE=UaIK
⏎ week	GF>BcMH
⏎ weekly	V<KeKE8
⏎ wegen	<8aC?Da
⏎ welcome	F<F^NVU
⏎ wer	bX@=KHD
⏎ what	7UOaX;M
⏎ when	=a;_K6N
⏎ where	OIJDAIb
⏎ why	7@T>eCZ
⏎ wie	BR;L]QW
⏎ wij	TW>OSED
⏎ wilt	ZN[ICL?
⏎ winter	I8I2Y^R
⏎ wir	EF;Ma3T
⏎ wird	E?Rb;<F
⏎ with	M?OPfT5
⏎ withdrawal	a:U98F]
⏎ without	cN=A=HT
⏎ work	<KQ?P>e
⏎ worker	>]HV:FI
⏎ would	XKR[@GF
⏎ x	L/:[UDV
⏎ y	2AaSVFV
⏎ year	^H?SMBK
⏎ you	UG9Ja@W
⏎ you'll	;C<lG2T
⏎ you're	[JSPA:R
⏎ you've	>e>NL>L
⏎ your	RZKUF'Y
⏎ zahlbar	h>7P*K;
⏎ zeitraum	@69A]B^
⏎ zone	=aFG>EM
⏎ ¤	~9*RF5.
⏎ ª	dLG;G@9
⏎ à	^_M=/H7
⏎ échéance	aSW/I>;
⏎ último	a[?I@FH
⏎ ⏎	G>aLTCa`,
};
export const LENGTH_TABLE: LearntTable = {
  scale: 0.04994,
  lines: `a:!	G.2r
a:#	8?Pb
a:%	A89n
a:.	B?Li
a::	5A"~
a:?	6NRQ
a:aan	/NUX
a:ab	[eE6
a:ablauf	l>?C
a:after	9E8o
a:ahead	a@;G
a:almeno	<K;i
a:als	<<En
a:am	HPm;
a:an	=QLZ
a:and	A>[S
a:ander	EBGa
a:ante	a1(P
a:antelación	UG?R
a:anticipación	RD?R
a:anticipo	OG>W
a:aprè	,T,d
a:are	GFCe
a:art	<TVO
a:as	JKAd
a:at	/MYQ
a:auf	kW<;
a:auparavant	aLFD
a:avant	b46I
a:avec	MAAa
a:avis	?9=p
a:aviso	@A@h
a:baja	GaDD
a:bank	IDLa
a:before	WA)V
a:bezorgd	NaM?
a:bij	:PAb
a:bis	9Xh7
a:brief	ahB/
a:but	LMAa
a:by	MV<W
a:calendario	]eD7
a:cancel	FM?f
a:caso	N=@Y
a:ce	>j;?
a:charge	JEGa
a:ci	aZ=C
a:cirugía	GF:g
a:compter	?SQP
a:con	4C:s
a:contract	XCa?
a:contrario	8]>R
a:contratto	_aJ?
a:cover	GJDc
a:d'avance	aEX<
a:da	8dXK
a:daarna	CWd<
a:dag	]aJ8
a:dal	9UOR
a:dalla	1V:^
a:dan	96^Y
a:danach	ZXa4
a:das	Xa?>
a:data	YaV8
a:day	DHEe
a:de	QV;T
a:del	QD?Z
a:della	ab4=
a:delle	8HAk
a:demeure	BALh
a:den	fPCB
a:der	W[9D
a:des	MU=T
a:desde	8bDG
a:despué	==WW
a:deze	EqE1
a:di	a@GK
a:die	X%Di
a:disdetta	7G_L
a:don't	KDEc
a:door	BFcC
a:dopo	Y=>R
a:due	I:9k
a:dénonciation	;LL^
a:each	>UOR
a:een	D7aN
a:ein	G=Cb
a:einde	iK?8
a:einer	?EHc
a:either	DNGa
a:end	:A]S
a:ende	aICC
a:entro	;<1v
a:er	SIc=
a:erhalt	MeL;
a:es	I6QZ
a:está	=EZQ
a:euro	4bj5
a:fecha	S<CW
a:fee	IIJa
a:fin	iAK;
a:frist	S;KP
a:from	<K>i
a:für	T>TQ
a:garantie	FB8j
a:garantía	HFBf
a:geen	H=<j
a:gekündigt	aI:L
a:geschlossen	GJf:
a:grati	I@;j
a:hasta	7;VV
a:have	K>Dg
a:het	aMBH
a:hábil	9V6^
a:if	;75{
a:ihnen	HEDb
a:il	7XQP
a:im	O:5a
a:in	c1LJ
a:intende	ZLW<
a:ist	9DWX
a:je	[J3R
a:kann	=^BK
a:km	IG@i
a:kündigen	aCDE
a:l'envoi	CaBF
a:l'échéance	a@>M
a:la	SY%U
a:lang	72XQ
a:las	4E:w
a:late	KGIa
a:later	:BFl
a:laufzeit	_MJ?
a:lavorativi	M0Ck
a:leave	6HS[
a:les	[R@K
a:letter	?UFT
a:ley	BIJc
a:lo	NU6Y
a:loi	?6Co
a:loopt	E@RT
a:los	EC7n
a:mail	ZbP9
a:may	HC=k
a:me	RC:a
a:melden	D4Kp
a:mes	9KHj
a:met	P.aJ
a:mise	BALh
a:mit	97[a
a:mogen	ECBg
a:moin	ZJ@M
a:mois	?DaG
a:moment	CI=i
a:month	EHEe
a:move	IEHd
a:más	4@4z
a:même	HMBb
a:na	:P0a
a:nach	:Z<S
a:natural	9b6N
a:ne	RB;_
a:netto	IW>M
a:new	EJCc
a:nicht	8UHX
a:niet	F4Am
a:nieuwe	RG>X
a:no	K34f
a:nos	@[DO
a:notice	<B6u
a:nous	S9,c
a:o	ZW1O
a:oder	Y2Kh
a:off	KHBa
a:ohne	D_a8
a:on	+5Rc
a:one	OK;_
a:ons	S@5b
a:op	[Ck0
a:opzegtermijn	UD<S
a:or	gE?@
a:oud	LH:f
a:ouvrabl	X<G^
a:ouvré	@78q
a:par	KDaC
a:para	:m;F
a:part	EELa
a:parti	<MMc
a:party	DNGa
a:pas	D@=g
a:pec	PI;a
a:per	W)>^
a:periodo	WMZ=
a:período	[Ma9
a:peut	I??k
a:plus	1GFk
a:poi	]XR?
a:por	a5]>
a:pour	NW&W
a:preaviso	cH?B
a:preavviso	gF9=
a:presente	IpD/
a:price	HK@b
a:prima	_=-P
a:prior	gKK;
a:prix	KI>e
a:préavi	S=:a
a:puis	H?YO
a:può	<?9o
a:que	#4Ov
a:qui	^c@9
a:raccomandata	=J<k
a:recepción	KaDB
a:rechnungsdatum	NiN6
a:reconduction	?GYS
a:renew	]U]5
a:renewal	KE>a
a:rental	CKGc
a:ricevimento	LbG@
a:rinnovato	ZLW<
a:réception	F[@N
a:s	R@:^
a:sa	L@Ge
a:salvo	1HCn
a:same	DK9g
a:sauf	4GU[
a:scadenza	]7TH
a:schriftlich	fJU:
a:se	JYe<
a:sein	hFA>
a:senza	;_a@
a:sera	VI8a
a:service	DIEd
a:shown	EIFd
a:si	W1WJ
a:sich	P<eC
a:sie	P<OU
a:siempre	?HFf
a:siguient	@UAS
a:sin	XaO:
a:since	I@9l
a:sofern	:IYO
a:solo	T?XI
a:son	V@5a
a:sospendere	KFGa
a:spätesten	FaHC
a:su	d8MD
a:sul	gF@A
a:superada	IH9f
a:sur	ID;g
a:tard	@S=^
a:tempo	F]a:
a:termina	?CTP
a:terug	J6Ij
a:tevoren	X9=P
a:than	9KHh
a:that	[8;P
a:the	H@Hb
a:then	RIc=
a:this	6[SL
a:tien	GG<j
a:time	GH<j
a:to	R,VR
a:tot	GFc?
a:u	1EIg
a:um	]Da:
a:un	fR4A
a:una	5B8x
a:und	SLw%
a:une	B9YV
a:unles	%HMj
a:uns	Y@CV
a:us	M;5g
a:usted	GFBd
a:uw	a9RK
a:van	_WP<
a:vanaf	Jb:L
a:vencimiento	eW;;
a:verlängert	KDaC
a:verlängerung	QJ>T
a:via	e>A@
a:von	D4VV
a:voor	U2aB
a:vooraf	T?<W
a:vor	aDAL
a:vorher	W86T
a:votre	P;OX
a:vous	GS3Z
a:we'll	L;Ii
a:wenn	=KAg
a:weten	W;>R
a:which	>BM^
a:wij	<9Aq
a:wir	RU?O
a:wird	W4Da
a:with	KU<U
a:without	KG<h
a:worden	a/EY
a:wordt	b]C9
a:writ	RE7W
a:written	NG=a
a:y	>GdI
a:ya	<9Ic
a:you	;5Lg
a:your	D=(}
a:zijn	SZ=J
a:zu	6b=K
a:zugang	HaLA
a:zum	eS?@
a:zur	GHIa
a:{x}	A1~8
a:¤	(<Pg
a:à	APaE
a:ça	GE7l
a:è	P/Ma
a:être	J>Ge
aa:# #	RC>c
aa:# %	H.>v
aa:# .	P<WM
aa:# euro	6Vm8
aa:# km	KKAc
aa:# ¤	5=[[
aa:. #	O%_P
aa:a #	@H:l
aa:a la	g=CB
aa:a partir	I<UU
aa:ahead .	aA@J
aa:al {x}	FBdA
aa:am {x}	GJn2
aa:ante .	^@=H
aa:antelación .	bJFB
aa:aprè la	D_@J
aa:aprè mise	BALh
aa:art .	>EZT
aa:at the	AZ8U
aa:au plus	BQ>^
aa:avant .	DAAa
aa:avant la	W?AQ
aa:before the	bK@B
aa:before {x}	fOG:
aa:bij u	L^Y>
aa:bis {x}	ABf>
aa:brief bij	NaM?
aa:compter de	JEDa
aa:compter du	JaV?
aa:dal ricevimento	LbG@
aa:dal {x}	F@XP
aa:date .	eKDM
aa:date of	JhI9
aa:de #	G[a9
aa:de anticipación	SC@Q
aa:de garantía	IGDd
aa:de la	=8?s
aa:de las	;KGj
aa:de preaviso	cH?B
aa:del {x}	Q:RW
aa:della presente	JhF7
aa:della scadenza	fJK9
aa:der laufzeit	_MJ?
aa:desde el	>fS8
aa:deze brief	KhK8
aa:di preavviso	gF9=
aa:du {x}	M6Bg
aa:e si	DKi7
aa:einde van	fL@<
aa:einer frist	FM;f
aa:either party	DNGa
aa:el {x}	1/mA
aa:en demeure	BALh
aa:en el	T9>Z
aa:ende der	fJH9
aa:er nicht	:LAk
aa:es nicht	GM;d
aa:fecha de	^<GO
aa:garantie .	KIBa
aa:gekündigt wird	hLJ8
aa:hasta el	;?TV
aa:het einde	iK?8
aa:il {x}	7Pc@
aa:invoice .	MeK;
aa:jusqu'au {x}	IIa?
aa:kündigen .	dIJ>
aa:l'échéance .	R@?X
aa:la date	6aFU
aa:la fecha	^<GO
aa:la fin	aBBF
aa:la ley	BIJc
aa:las part	?MHe
aa:lavorativi .	IBFd
aa:le {x}	GMf=
aa:met {x}	;IbC
aa:mise en	BALh
aa:mit einer	CM9i
aa:nach rechnungsdatum	NiN6
aa:nadat deze	MeL;
aa:nicht mit	GM<e
aa:nicht {x}	=M?j
aa:notice .	@EBi
aa:notice before	BJFb
aa:on the	BK<f
aa:on {x}	I9YX
aa:op {x}	<=i;
aa:out .	^DY@
aa:para cirugía	GF:g
aa:plus .	;DIk
aa:preavviso .	fK><
aa:presente .	KhF6
aa:prima della	cE@D
aa:prior to	hLL8
aa:ricevimento della	LdG=
aa:rinnovato per	[MU>
aa:salvo disdetta	=MDf
aa:salvo que	@LHa
aa:schriftlich gekündigt	dMCB
aa:se termine	YKY@
aa:sein .	bLGB
aa:si intende	ZLW<
aa:termine le	YKY@
aa:terug .	J9Lg
aa:the date	IoE2
aa:the same	EK;e
aa:this letter	@?Hj
aa:unles you	ANDf
aa:van de	aA?J
aa:van tevoren	Z9>N
aa:vast .	BJEc
aa:vencimiento .	]@II
aa:verlengd .	TJ2g
aa:vor ablauf	jL><
aa:wenn er	<MDg
aa:werden .	;KNg
aa:wird .	_9GQ
aa:with {x}	DNIa
aa:written notice	QI?X
aa:y se	?Io7
aa:zum {x}	aLZ;
aa:{x} .	I5v2
aa:{x} ;	DIf<
aa:{x} e	BIcA
aa:{x} notice	<MFi
aa:{x} vor	?NAh
aa:¤ #	65Rb
aa:à partir	IR=W
b0::	TbU7
b0:a	0_%]
b0:about	=C>m
b0:after	FP7]
b0:al	LAGe
b0:alle	@C6n
b0:almeno	UA?T
b0:als	28=s
b0:altri	8W1]
b0:another	FK3p
b0:aprè	DA?j
b0:auf	FIi7
b0:avez	DR;Z
b0:binnen	4d.N
b0:bis	BFJe
b0:by	>MFf
b0:cada	@E4o
b0:con	U6%a
b0:conservé	FDEa
b0:d	JN>[
b0:da	=E9o
b0:dan	Q?2b
b0:depui	I@:h
b0:di	5DeM
b0:dopo	F6Co
b0:dura	CBd>
b0:durante	@@8q
b0:durée	F=n1
b0:en	>.2}
b0:entro	8],S
b0:every	GH?f
b0:for	->ZY
b0:further	=[8S
b0:für	36ZX
b0:garantie	LJ=d
b0:hasta	HGGa
b0:have	CE>i
b0:in	=9.|
b0:innert	Fi@:
b0:is	;0Q[
b0:jeweil	9IQZ
b0:jusqu'à	BGJb
b0:kündigungsfrist	iD87
b0:last	?E6r
b0:laufzeit	CDe<
b0:least	^E>N
b0:les	;W=T
b0:los	==4p
b0:met	I?Ca
b0:mindesten	Q@?a
b0:minsten	U<=S
b0:mit	U;3U
b0:na	H>YP
b0:net	Di2=
b0:nicht	cLI<
b0:noch	HB=e
b0:nog	7c0O
b0:of	;N_G
b0:ogni	GH6k
b0:on	=JJd
b0:opzegtermijn	R:;U
b0:otro	9G9p
b0:pendant	?8Cj
b0:per	"*V_
b0:por	.7R]
b0:pour	';aW
b0:primero	IHAb
b0:sous	@O;[
b0:term	B7t,
b0:than	QF?Y
b0:tiene	I>Di
b0:to	IABf
b0:tot	G:Ag
b0:trascorsi	G:Cj
b0:u	D=7n
b0:uiterlijk	aD@F
b0:um	1DDm
b0:us	YG?N
b0:vale	D@bA
b0:van	N6aK
b0:von	MQ;V
b0:voor	:?SU
b0:weitere	DJCa
b0:wir	84/z
b0:within	?T:W
b0:you	WDc<
b0:à	>q64
b1:#	9CAj
b1:%	KD=d
b1:a	-NL_
b1:abonnement	EJl4
b1:account	XN;Y
b1:agreement	IHh8
b1:al	^G@Q
b1:at	^E>N
b1:avisando	>DId
b1:bedrag	LgL8
b1:cancel	aNHB
b1:conclu	HLa@
b1:dan	BI>g
b1:dans	;YAP
b1:dat	Ta@E
b1:de	XA?^
b1:duración	HFi7
b1:durata	@>~"
b1:durée	?K=j
b1:délai	@a=G
b1:en	U2>X
b1:es	=BfB
b1:extend	=LDh
b1:for	7F1|
b1:frist	SP8S
b1:het	a8>S
b1:in	K36a
b1:innerhalb	<N@Z
b1:is	QDc?
b1:ist	@aJI
b1:jeweil	<GSX
b1:la	G<ZL
b1:le	a]R7
b1:less	dML<
b1:los	Ef:A
b1:länger	DEGb
b1:mehr	CCHg
b1:moin	8;9s
b1:more	GGDf
b1:más	CB=m
b1:nous	bDCC
b1:of	>L?e
b1:opzegtermijn	4LIk
b1:payable	KiH7
b1:per	J9>c
b1:più	G95q
b1:plazo	:Ek:
b1:plus	M68d
b1:preavviso	UI=S
b1:préavi	Y>8R
b1:que	Z@8T
b1:reconduit	DL@c
b1:renew	8I9t
b1:repart	FK:g
b1:se	N6;b
b1:sich	8J@k
b1:sie	]=BJ
b1:sont	GCBb
b1:term	Be[5
b1:termijn	_CV>
b1:the	N@2e
b1:u	Pj0@
b1:um	<I>g
b1:up	I?VU
b1:verlängerung	@JGa
b1:wird	L5WZ
b1:writ	HBLa
b1:y	6EWR
b1:you	H>K^
b1:{x}	Q=d=
b1:¤	GJ1d
b2:#	:a"a
b2:%	IaZ<
b2::	3"Uj
b2:;	ALIc
b2:and	;RST
b2:are	HR<X
b2:be	=W>T
b2:by	CBJb
b2:da	FDDf
b2:dat	N;Ce
b2:del	GIaC
b2:di	VN7R
b2:die	L0R[
b2:dit	?aLR
b2:du	C>Ge
b2:e	Ia7I
b2:een	T5A[
b2:eine	?VOP
b2:einer	aCDG
b2:el	?3Ki
b2:en	7_2a
b2:er	E>ZS
b2:est	@Be@
b2:for	=?'}
b2:il	W9WJ
b2:in	985}
b2:is	:OFa
b2:ist	LbZ:
b2:it	TF;Z
b2:je	Vb;B
b2:krijgt	@DGe
b2:kunt	HDLa
b2:le	-HSb
b2:no	HH?_
b2:non	KT7W
b2:not	aJHC
b2:notice	aI@D
b2:of	S9U]
b2:on	BD8m
b2:per	dFY:
b2:period	AL@b
b2:please	WfH6
b2:por	N>.f
b2:que	[B@N
b2:se	2U[L
b2:sera	@FCd
b2:si	=;4r
b2:sich	:K?h
b2:sie	T78Z
b2:te	PS>P
b2:tell	DKNa
b2:to	4<=v
b2:una	[5[E
b2:unles	dLM<
b2:uns	gGL:
b2:va	A<9o
b2:vanno	J@Hf
b2:verlängert	BLDa
b2:von	G<Jh
b2:votre	HIe;
b2:vous	JW8T
b2:wordt	IKc<
b2:y	Ca:N
b2:you	T2[U
b2:your	H9M_
b2:{x}	UM.a
b2:¤	ES4^
b2:à	M,Ka
b2:è	:BDh
b:#	4[aF
b:%	;KMX
b:.	@YXI
b::	:H[T
b:a	^dF;
b:aan	PK;]
b:aangegaan	GKg7
b:ab	=?=n
b:ablauf	=IIe
b:abo	Y?SJ
b:about	P>;a
b:account	[L9V
b:after	;LCc
b:agreement	;Do6
b:al	<C)r
b:alla	A<9s
b:alle	>A1r
b:almeno	UA?U
b:alor	>:cC
b:als	W05]
b:altri	8W1]
b:an	/N[Q
b:another	?K4r
b:ante	3:<y
b:antelación	bB5E
b:any	WH@Q
b:apply	9JHi
b:aprè	=O5b
b:are	<Q4a
b:art	?MVQ
b:as	aHAD
b:at	d93I
b:au	YJ,U
b:auch	RgW5
b:auf	2OaJ
b:automatico	YH=Q
b:automatisch	RK;a
b:automáticamente	NJ4c
b:avec	aXR:
b:avez	=MXM
b:avis	X>GQ
b:avisando	>DId
b:avviene	BX;T
b:back	>><n
b:bailleur	@GCf
b:baja	TA3S
b:bank	HDCd
b:be	=NPX
b:been	GF/n
b:before	AOLa
b:bei	J29m
b:betaal	NeM;
b:beträgt	BCbD
b:bewaar	FF;h
b:bezwaar	N:Mg
b:bij	:OQS
b:bill	AaEF
b:binnen	4a-Q
b:bis	F;Ai
b:bitte	KO<Y
b:blijft	;@9o
b:blijven	GA?g
b:brief	jDB;
b:c	EIEd
b:cada	;CJc
b:can	<EVT
b:carencia	DE5l
b:carta	aIHF
b:cas	=<Eo
b:caso	a9:U
b:ce	aF:Z
b:cette	@^JI
b:change	?LGc
b:chaque	XJ7Y
b:charg	H=Hf
b:chi	jT4:
b:ci	W].F
b:claim	HIGa
b:client	[U:L
b:cliente	AE9h
b:cobertura	BB=k
b:come	C=Pd
b:compte	U>Aa
b:comptez	H@?j
b:con	bHS>
b:conclu	GKa?
b:condition	ZWQ@
b:conservé	ECAc
b:contract	QV^=
b:contrario	oJJ0
b:contrat	K=^H
b:contrato	1;T^
b:contratto	8?dJ
b:courrier	ME?W
b:cuando	6IHi
b:d	HI>_
b:da	[9:Z
b:daarna	@T-a
b:dal	79Sc
b:dan	P7<a
b:danach	48Ra
b:dann	KX5S
b:dans	AX4V
b:das	WSa>
b:dass	A@VW
b:dat	_W*G
b:date	>?[S
b:de	6NR[
b:debe	__F<
b:della	M><f
b:delle	g?V7
b:dem	_8XJ
b:demeure	FbEA
b:den	SI>Z
b:dentro	=VAQ
b:deposit	I?If
b:depui	P;8e
b:der	>?Oa
b:derzeit	NF?a
b:des	C5?j
b:descuento	D_:N
b:desistir	GLDb
b:despué	<A9s
b:deuda	MD@d
b:deux	U87i
b:deve	U<IW
b:di	@QRQ
b:dice	cG:I
b:die	G8O^
b:disdetta	gEN9
b:disdetto	aNEC
b:dit	>NA_
b:doce	LId=
b:doit	a9DU
b:donné	cFAC
b:door	AB=j
b:dopo	8,Xa
b:dos	LD?c
b:droit	GAaD
b:dura	@?bC
b:duración	A?q1
b:durante	>@3v
b:durata	37k>
b:durch	CHKb
b:durée	26l;
b:duurt	BDf<
b:délai	QY/T
b:día	AEEh
b:een	QI:Z
b:eerste	P@YJ
b:ein	4]9X
b:eine	4gED
b:einer	^@CK
b:elke	B<;o
b:elle	]C>K
b:en	LS3a
b:end	@MJa
b:ends	QI:X
b:ensuite	LB/k
b:entro	8^+T
b:equipo	G=Ei
b:er	M;Fa
b:es	J>^I
b:essere	=BGf
b:est	>=YY
b:et	]N@K
b:euro	<X1Y
b:every	EG>h
b:extend	WI?R
b:fall	c9AI
b:fino	?@Af
b:for	;>Ta
b:free	8JHk
b:frist	RP6T
b:further	W[7I
b:für	2EQ]
b:gaat	AG=h
b:garanti	LGEb
b:garantie	H?7l
b:garantía	JH;c
b:gegen	G7Hn
b:geht	gF@?
b:get	AGEh
b:gilt	<9aJ
b:give	P>>Z
b:giving	AMKa
b:graag	V?@[
b:ha	;;aL
b:haben	A@PY
b:hace	B=>m
b:hasta	<D@j
b:hat	aHRB
b:have	W;3[
b:heeft	Q[T@
b:huur	7;Ij
b:huurder	U=@c
b:höchsten	GEBd
b:i	3HAi
b:ihnen	3V<Y
b:ihre	>K6j
b:im	Dc@D
b:impayé	?[IL
b:inachtnem	bJ<C
b:initial	DHd>
b:innerhalb	9V?S
b:innert	Fi@:
b:internet	EaY;
b:inviare	aGME
b:invitiamo	NbK>
b:isn't	PdF<
b:ist	4[[H
b:it's	HC6m
b:jederzeit	:FCi
b:junta	aIHC
b:jusqu'au	NE<Y
b:jusqu'à	BGJb
b:kan	Y@9S
b:klachten	I.Em
b:krijgt	4_<T
b:kunnen	DIEb
b:kunt	@BEk
b:können	Q2@c
b:kündigung	NF6[
b:kündigungsfrist	g@6?
b:l'abbonamento	<AaN
b:la	<MCb
b:laat	W;BS
b:las	HL*f
b:last	=C_I
b:laufzeit	K9m8
b:law	B?aN
b:le	SH=Y
b:least	aB:I
b:leest	;Eq/
b:les	7P1e
b:less	f@JC
b:like	JIaC
b:livraison	I5Lk
b:lo	NM0]
b:loopt	1CZT
b:looptijd	FGl4
b:los	4O"l
b:länger	DEGb
b:läuft	:FaI
b:maar	kH^.
b:mail	h80E
b:massimo	D?Af
b:may	;DBn
b:me	f9>B
b:meet	AIBb
b:mehr	S@WL
b:meld	E>>k
b:melden	C?Id
b:member	aIFD
b:meno	aKFA
b:merci	a]I=
b:met	U7HT
b:mezzo	eLF;
b:mindesten	Q@?a
b:minimum	EBf>
b:minsten	U<=S
b:mit	UW.O
b:moet	cREA
b:moin	W44]
b:moment	7FIm
b:momento	8KHg
b:month	FMHa
b:more	GA@h
b:must	_9;Q
b:más	M88i
b:máximo	EB@j
b:médical	HH;i
b:nach	(X5b
b:ne	];>S
b:net	Di2=
b:neue	DIHc
b:new	6>[O
b:next	?H=i
b:nicht	kIB>
b:niet	dV1C
b:no	f-AJ
b:noch	U?IW
b:nog	6Z,Y
b:non	RU*Q
b:nos	a_:B
b:nosotro	>FSY
b:notice	kF>7
b:nouvell	IM?e
b:nuevo	I?Ah
b:numéro	I?YO
b:nur	D8aK
b:o	[R=I
b:obra	HA9j
b:oder	D]?L
b:of	W=[I
b:off	D1_X
b:ogni	BH6n
b:ohne	<[.a
b:oltre	@ZDR
b:om	ER4a
b:on	@IBe
b:once	B:?m
b:ons	Q9[J
b:onze	B9WQ
b:op	IB?d
b:opzegg	aK>N
b:opzeggen	dD=A
b:opzegtermijn	H88b
b:otro	[E8T
b:ou	MN9X
b:out	HD>a
b:over	78<v
b:overeenkomst	>Ie>
b:pagamento	Fd>@
b:paid	Hb?F
b:paiement	@>Ag
b:par	eT*@
b:para	a95L
b:part	[C;M
b:parti	dIIA
b:partir	BA=k
b:party	^WL?
b:pas	a8BS
b:passé	Gd9L
b:payable	KmG3
b:payment	GT@S
b:pec	eD?B
b:pendant	?6>n
b:per	Y;MQ
b:periode	RH5a
b:periodo	@BST
b:permanencia	@Dl7
b:peut	,:Cw
b:più	QR0a
b:plazo	ASi5
b:please	EgFD
b:plus	U00a
b:podrá	>?Ej
b:poi	8EVZ
b:por	T>[H
b:possible	<F@h
b:pour	J@TR
b:preavviso	HG9a
b:presente	A>;l
b:prima	ME<Z
b:primero	IHAb
b:prorroga	TG8Z
b:préavi	p9,;
b:prórroga	iF>;
b:pued	?DBg
b:puede	G8?f
b:può	?7:n
b:périod	IKAa
b:qualsiasi	>KIb
b:quando	=MDa
b:que	a-JN
b:queda	6>]N
b:raccomandata	b[G6
b:recedere	6DIn
b:rechnung	CgD;
b:reclami	L?Ef
b:recommandée	iJE8
b:reconduction	PD?a
b:reconduit	aG4P
b:rendez	GEIb
b:renew	aH6S
b:renewal	7EGk
b:renouvelé	PK9^
b:rent	GG?d
b:rental	BJHd
b:renueva	ZI7Q
b:repart	VK:W
b:resta	BF;m
b:return	Q<Jd
b:ricorso	K6An
b:rien	D<>j
b:rinnova	KJ;_
b:rinnovo	YC8U
b:roll	FK.t
b:réception	fGJ<
b:réclamation	KBGb
b:régler	MaL?
b:résiliation	hLF9
b:salvo	uFF/
b:sans	7:<w
b:sauf	mE@4
b:scadenza	TG>W
b:schriftelijk	j5DB
b:se	LB@_
b:sera	B73r
b:service	HDCb
b:servicio	Y=BV
b:shall	<IDj
b:si	cK4K
b:sich	MD6f
b:sie	^O%P
b:sind	,ARd
b:so	W@ET
b:sofern	lNM4
b:somme	LaJA
b:son	U>Fa
b:sono	?Re?
b:sont	:Z3S
b:sous	?N:_
b:souscrit	KMaA
b:stilzwijgend	OJ6^
b:su	Q;LW
b:subject	F?7i
b:successive	<K7k
b:sur	4:Ne
b:suspension	LGBc
b:tacitamente	BMFa
b:take	9/Qr
b:telken	WE.a
b:tell	Y9F]
b:tenzij	iBC>
b:term	-Hm<
b:termijn	bAS=
b:termine	PZ3L
b:terug	L6Jd
b:than	SA=[
b:that	0WOX
b:the	Q>PT
b:then	NH/g
b:this	E>O]
b:ti	?D9k
b:tiene	<6;q
b:time	J[@P
b:to	?WPR
b:tomador	BMGa
b:tot	E::l
b:tous	LADe
b:tout	2:?y
b:toute	Z?FR
b:trascorsi	E7Cm
b:tu	VBa=
b:tácitamente	@J9m
b:término	TJe9
b:u	:XUJ
b:uiterlijk	[C<P
b:um	SI>a
b:un	U[@H
b:una	]'NO
b:und	SN,[
b:under	@FQW
b:unles	|VB"
b:unpaid	Ka?J
b:uns	l5;>
b:unter	fJM<
b:up	B>YS
b:us	WC4[
b:usted	Qa<H
b:uw	36Ke
b:va	a4-a
b:vale	;7XN
b:vanaf	AF:j
b:vanno	G>>m
b:vast	FHe=
b:vencimiento	?h<E
b:verlengd	aGa=
b:verlängert	SI:]
b:verlängerung	3GBl
b:vez	B7Eq
b:vigencia	UBc=
b:vom	>96s
b:von	IS4X
b:voor	2:YT
b:vos	@9Nd
b:votre	I-o9
b:wait	GG9j
b:was	E?[L
b:we	Y>.[
b:we'll	;cQB
b:weer	FB7l
b:weg	6LGi
b:weitere	DJCa
b:wenn	dTA=
b:wer	G<9d
b:wie	QU7Z
b:wij	9GT[
b:will	GF5c
b:wir	9]BV
b:wird	S]S=
b:with	>BJe
b:within	>V:W
b:worden	?EBh
b:wordt	J;H]
b:writ	rAF6
b:ya	SG<[
b:year	HJDb
b:you	O2[S
b:your	D3kF
b:zeggen	KD:_
b:zij	:K>l
b:zijn	ZfL6
b:zit	GJDa
b:zonder	WG=[
b:zu	@>:o
b:{x}	V9Ea
b:¤	6aDM
b:à	Yg1F
b:été	>?aG
b:être	M9Fd
bb:# and	B?YQ
bb:# der	I8WZ
bb:# die	DJg:
bb:# if	NfL:
bb:# ¤	D^?L
bb:. #	1RQZ
bb:: #	J7_G
bb:: {x}	7>8v
bb:a further	=[8S
bb:a los	D:Ak
bb:a mezzo	eLF;
bb:a été	?DaE
bb:after that	@NNa
bb:al {x}	?K;f
bb:and renew	WJ<V
bb:and you	@LIa
bb:art .	L8QZ
bb:at least	aB:I
bb:avisando con	>DId
bb:aviso de	EFHa
bb:bedrag binnen	LgL8
bb:bis {x}	RG<[
bb:by giving	AMKa
bb:cas de	BFIe
bb:caso di	DCCf
bb:con preavviso	SJ>V
bb:con raccomandata	a_M8
bb:con una	jC_-
bb:conclu pour	HLa@
bb:condition de	]ZE;
bb:contract ends	DLCb
bb:contratto si	LM?^
bb:dans les	<Z>T
bb:de la	<HeA
bb:de moin	DECd
bb:de nous	^XH>
bb:de plus	LJBa
bb:de votre	JLCa
bb:del {x}	FG8k
bb:despué de	FD@i
bb:duración de	JJf9
bb:durata di	BDq/
bb:délai de	WX6J
bb:een termijn	hH=<
bb:el plazo	EZ7Q
bb:el servicio	H=Eh
bb:el {x}	>;XV
bb:en cas	IFHc
bb:en el	G:?m
bb:en la	WD>N
bb:en un	H=?l
bb:ends on	ALAf
bb:er nicht	bAIE
bb:er verlängert	GMEa
bb:es de	>CUU
bb:extend by	>MFf
bb:for a	>FaG
bb:for another	IL9j
bb:for more	JIHa
bb:for successive	<L:m
bb:for the	:H;n
bb:for {x}	dIH?
bb:frist von	YS?I
bb:garantía de	KH=a
bb:give you	9CCn
bb:ha durata	EKd;
bb:het bedrag	NcM=
bb:if you	C2_X
bb:il contratto	>D[O
bb:il {x}	I<e>
bb:in caso	DDCe
bb:in writ	lAG<
bb:inachtnem van	bJ<C
bb:innerhalb von	=Y@O
bb:is extend	=MGf
bb:it will	EMGc
bb:it's been	JH;g
bb:jederzeit mit	4GDo
bb:jeweil um	PM>]
bb:jusqu'au {x}	NE<Y
bb:krijgt u	L?I]
bb:kunt u	DCGh
bb:können sie	ECIe
bb:laat het	X=GR
bb:las obra	ID;h
bb:laufzeit bis	YJ?Q
bb:le bail	ALCf
bb:le délai	AGAa
bb:le {x}	W4^E
bb:less than	gMK:
bb:lettre recommandée	hKE9
bb:lo contrario	eNN9
bb:los primero	IHAb
bb:länger als	DEGb
bb:mehr als	CCHg
bb:merci de	a]I=
bb:met inachtnem	bJ<C
bb:moin de	:<=o
bb:more than	EAAi
bb:must be	A:Dn
bb:más de	C@=l
bb:nicht mit	jML6
bb:not less	dMK=
bb:o pec	cIK=
bb:on {x}	8DXV
bb:op de	QH6c
bb:op met	ZH?M
bb:op {x}	<8?p
bb:over for	LMBa
bb:par lettre	cLI=
bb:per altri	9;3y
bb:period of	9STQ
bb:periodo de	AI7n
bb:più di	G95q
bb:plazo de	ON-_
bb:please pay	LdK<
bb:plus de	D7;r
bb:por otro	?KAf
bb:preavviso di	UI=S
bb:prorroga por	AL=g
bb:préavi d	;LHg
bb:può recedere	;NLe
bb:raccomandata o	aJK@
bb:reclami :	MDFa
bb:reconduit pour	NK?[
bb:rendez vous	GEIb
bb:renew for	MH5e
bb:renew unles	cLL=
bb:repart pour	FK:g
bb:runs until	BMCf
bb:salvo aviso	cMM<
bb:se non	M?D^
bb:se prorroga	IH8c
bb:se renueva	UJ8V
bb:sera reconduit	DMDb
bb:si rinnova	KJ;_
bb:sich um	KJ>a
bb:sie können	^=KN
bb:successive period	@L>e
bb:telken met	TH<Y
bb:tell us	R9Jc
bb:term :	IjK4
bb:term of	BBj:
bb:termijn van	dG7D
bb:termine di	<P8a
bb:the contract	DNIa
bb:the last	AF9o
bb:the renewal	8LIh
bb:to be	<VBT
bb:to you	=X@R
bb:tous les	LADe
bb:tout moment	;KJg
bb:tácitamente por	@J9m
bb:um jeweil	EJ?d
bb:um {x}	^NL>
bb:un délai	[aC=
bb:un plazo	VW8M
bb:una antelación	nG@2
bb:und ist	;_KO
bb:und verlängert	DLBa
bb:unles you	iLL7
bb:until {x}	BMCf
bb:up to	KACf
bb:van de	<>/u
bb:verlengd met	3LaJ
bb:verlängert sich	OI9a
bb:verlängerung um	>JFb
bb:vous avez	DQ9[
bb:we may	DMMa
bb:writ within	C@Ke
bb:y a	BD4o
bb:you give	aLM@
bb:you have	DA7n
bb:you may	?NMc
bb:your account	S:=d
bb:zahlbar innert	MdJ<
bb:{x} ;	FG;a
bb:{x} and	HGEa
bb:{x} con	EAi:
bb:{x} e	RF/e
bb:{x} en	AF4q
bb:{x} et	VJ;R
bb:{x} kündigungsfrist	YJ?Q
bb:{x} pour	A[d8
bb:{x} salvo	cNM<
bb:{x} und	SJ>V
bb:{x} unles	tKH,
bb:{x} wenn	^NM?
bb:{x} y	;A:n
bb:¤ #	AX?R
bb:à tout	CKKa
f:!	U8YI
f:#	=SWO
f:?	?>WV
f:a	;aRI
f:aan	MR8Z
f:abbuchung	B?e@
f:ablauf	:=aJ
f:account	7?aL
f:af	aIS>
f:al	@[QI
f:all	^ZE?
f:alle	KM;b
f:als	BIEa
f:also	@@4p
f:altri	XB@T
f:am	aAJL
f:an	=4-{
f:anche	>6.w
f:anticipación	F@WS
f:any	IS=X
f:app	h:;H
f:as	AFl6
f:at	=PTR
f:atentamente	BH8l
f:auch	Z9EW
f:auf	5S[L
f:avant	O<dC
f:avec	9ARa
f:avez	77VW
f:año	EJ?h
f:b	aJ8P
f:balance	VE>U
f:bank	OR;W
f:be	GfJC
f:before	;@YR
f:beginnt	CA>i
f:bei	M^@J
f:bescheid	>D3o
f:betal	:@=o
f:betalen	Y@DR
f:bien	NF?Y
f:bij	:(%~
f:bis	GN7b
f:bitte	RW4O
f:blijft	VV<M
f:brief	GM<a
f:bureau	?RC_
f:by	80Cy
f:c'est	GWb;
f:cada	_5]D
f:cambia	GJh:
f:can	>IRY
f:card	I'Px
f:carta	8aLO
f:ce	Ze<=
f:change	FLDd
f:charg	:CP]
f:chi	<>*~
f:chiuso	CEDf
f:ci	@9Gm
f:claim	JGCd
f:client	HZ=R
f:cliente	Q8=e
f:clos	_H;I
f:cláusula	P5>g
f:come	<BEi
f:como	AV^@
f:con	:_MM
f:conforme	EDCg
f:consommation	KJEa
f:contrato	B0Q^
f:contratto	?K:d
f:copie	U?FZ
f:cordiali	;:YV
f:cover	HaBB
f:cualquier	OD?Y
f:cuenta	A_6O
f:cuota	U:?a
f:customer	MV@T
f:d	?BQY
f:daarna	TR^>
f:dag	FP:a
f:dal	=MKa
f:dalla	D[]@
f:dan	a[P:
f:danach	@;aO
f:dann	WW<K
f:dans	?NaG
f:das	A<S]
f:date	PF3c
f:della	85Va
f:den	SR5T
f:der	M@XP
f:derecho	GBFf
f:desde	?JXU
f:deuda	NfC=
f:deze	-FNf
f:di	M[>S
f:dice	]K[?
f:die	O[4V
f:diritto	?N6f
f:distinti	LDKa
f:do	CBcB
f:dopo	_[:B
f:dos	];[A
f:due	FfFS
f:durante	>G[U
f:durch	LB@^
f:durée	P:QV
f:défaut	ZiH3
f:e	7lCI
f:een	RS?R
f:ein	Kf?>
f:einde	?JMa
f:einen	OJ@a
f:elle	>GU_
f:en	Ia@P
f:ende	7;bJ
f:ensuite	AXj4
f:er	U;eC
f:es	<PD_
f:escrita	EFCa
f:escrito	F?d@
f:ese	Ea^:
f:está	Dn>5
f:eur	<lU6
f:euro	QaOB
f:factuur	9EIj
f:faire	DD@h
f:fees	=ZON
f:feestdagen	SG@V
f:fermé	T?@[
f:fin	A>XP
f:fino	Z;OP
f:first	EHaD
f:frai	2[3a
f:free	GH@g
f:freundlichen	BCEe
f:frist	WR^<
f:from	S:ZH
f:gaat	cPT?
f:garantie	QZ=K
f:geen	D02{
f:gegen	OY;L
f:geht	FZ8W
f:gekündigt	A;RY
f:geldig	SB5b
f:gesloten	G=Aj
f:gli	DU<a
f:grati	DR4]
f:groet	@@Fh
f:grüße	>FFc
f:grüßen	BCEe
f:h	9:Oi
f:ha	;-1~
f:haben	?:ZS
f:hai	?DaI
f:has	CO2f
f:have	O6WR
f:hay	HDCa
f:hebben	FV;Y
f:heeft	HP6f
f:het	*WZT
f:hoogachtend	NBEa
f:i	1TMU
f:if	CU+e
f:ihnen	K5Fc
f:ihre	@?cE
f:ik	aC=H
f:in	aWP@
f:invoice	L,Dw
f:is	@NPU
f:ist	K<K]
f:it	>:iE
f:iva	I;3n
f:jahr	ReD=
f:je	YV@M
f:jeweil	UFa=
f:junta	E>VQ
f:jusqu'au	T6ZI
f:kan	G@La
f:kann	G6=q
f:karte	SC5c
f:keep	>RSP
f:klachten	@==m
f:kosten	GTaA
f:kostet	B?Cj
f:krijgt	:I8g
f:kunt	?=ZT
f:kündigen	AACi
f:kündigung	aAGE
f:kündigungsfrist	9Bg<
f:l	DR<a
f:l'avance	La];
f:la	Fd=M
f:laatste	:Ah<
f:las	>SIX
f:last	U=;]
f:le	:TRS
f:les	-_>^
f:ley	GW1_
f:licence	G?aI
f:lieu	G@?h
f:lo	=h8J
f:loopt	=ad4
f:ltd	K@La
f:m	S7OX
f:mail	<;VX
f:manutenzione	QD>_
f:may	UV;L
f:me	cHU<
f:merci	D<8o
f:mindestlaufzeit	GIc>
f:mit	?OZL
f:moet	G?=f
f:moment	F9Oc
f:multa	Sa<B
f:must	FaZ=
f:möglich	B?Pa
f:nach	OU@N
f:nada	X9ZG
f:name	:O@f
f:ne	Ng_.
f:nel	H@<i
f:nicht	[)QT
f:niet	V?LN
f:no	9AS]
f:nog	c@a9
f:non	AcIH
f:nos	KBaI
f:nosotro	RZU?
f:noth	L8Pa
f:nous	O?dC
f:nouveau	;>ZR
f:novedad	IG>e
f:nuevo	IIBc
f:nuovo	K><a
f:nächste	bDS?
f:o	5b8R
f:oder	Hab5
f:of	Q6NY
f:om	aX?;
f:on	NPk6
f:one	_Bc7
f:ons	X<=^
f:onze	HX=P
f:ook	[I6X
f:op	/NYQ
f:open	C9VX
f:opzeggen	WBc;
f:opzegtermijn	QKi6
f:or	D[8W
f:ore	?IJb
f:otherwise	XM]@
f:otra	J;RZ
f:otro	Y<ZG
f:ou	L[2Q
f:our	?E7n
f:ouvré	UaS?
f:over	;6Cm
f:p	R5j8
f:paga	?Y7S
f:pago	FK7b
f:paid	J27u
f:par	P?RR
f:para	JQ2]
f:park	E?8o
f:part	Z4OQ
f:partir	>7Sa
f:pas	Ia^;
f:passé	Ra;L
f:pay	AAIc
f:payment	VH>^
f:per	I8Oa
f:period	H@aJ
f:periodo	??d?
f:peut	:LKa
f:più	7cDF
f:place	F]>L
f:plan	>@P^
f:plazo	I_7P
f:polizza	GN:Z
f:por	I.ZT
f:possible	GBBa
f:pour	^?_?
f:precio	?CCi
f:presente	4aPM
f:prezzo	Q@I^
f:prij	>H]H
f:prima	E>>j
f:prix	aG^8
f:prorroga	E=_H
f:prueba	YA8_
f:préavi	?KZQ
f:prórroga	]>GI
f:puede	C:Ka
f:put	<J@j
f:qr	Aa8H
f:quand	AG?i
f:quando	VAa@
f:que	9Vi<
f:queda	KI=a
f:qui	?ERW
f:rata	BADa
f:rate	BUa@
f:recedere	V@KU
f:recesso	I:Ia
f:rechnung	PP@T
f:reconduit	VDe8
f:refundable	?CQa
f:remise	V=AT
f:renew	;F@j
f:renewal	]U?C
f:rental	HB>i
f:resta	=B:p
f:ricevimento	=HWY
f:richiesta	GDCf
f:ricorso	Ic^5
f:rinnovo	dFg0
f:roll	IFg9
f:résiliation	Z:aE
f:saluti	94Wa
f:salvo	GU]?
f:same	RLf9
f:sans	ZN.R
f:scadenza	B9F_
f:sconto	:>6s
f:se	>eRB
f:seguro	M;3k
f:selbst	:RSQ
f:senza	>SBc
f:sera	Fb_7
f:service	UdY7
f:servicio	W_W9
f:sie	.PG^
f:sin	CP0d
f:sind	ZPb7
f:sinistro	JI;d
f:sinon	_E?F
f:so	B2Eh
f:son	JGc?
f:sont	^?ER
f:spese	JnE0
f:spätesten	<ULS
f:staat	WE<Z
f:sus	BH@e
f:suspendue	IY?M
f:t	=BUU
f:tacite	_LW>
f:tacitement	VJb7
f:tard	:GZP
f:tarief	@GTa
f:te	aBAP
f:tell	GGi9
f:tempo	;@Ai
f:ten	D>QX
f:tenga	HICc
f:term	MCaE
f:terme	I;QS
f:tevoren	9FNa
f:textform	=F[S
f:than	=^EP
f:thank	OJ<a
f:the	L^[=
f:then	DUe:
f:there	AF;n
f:thing	LEGb
f:this	F8UU
f:ti	>U4[
f:tiene	N5H]
f:time	9RNW
f:to	;MOU
f:toute	@L<a
f:tu	L9LX
f:u	WK7Y
f:uhr	]?9W
f:uit	SaF@
f:uiterlijk	0?Re
f:um	[9j4
f:una	H&VW
f:und	4T:c
f:une	M/6s
f:unles	LKh9
f:uns	Z3EY
f:us	OCk:
f:usted	A1YQ
f:van	@DWU
f:vanaf	=P:h
f:vencimiento	N8[M
f:verlengd	:DRa
f:verlängert	E>[L
f:vertrag	Sa[;
f:via	6F/x
f:vom	>a>H
f:voor	PNd@
f:vooraf	>YMQ
f:vorher	F^=I
f:vos	STb6
f:votre	V7A^
f:vous	9NVS
f:vriendelijke	DFHb
f:was	^a3K
f:we've	^Hg4
f:weiter	aE]<
f:wer	@RNX
f:werden	:B:n
f:weten	D<WP
f:who	IT<Z
f:wie	VG:]
f:wij	aZ1H
f:wird	U<HV
f:with	]C5T
f:within	G<Ed
f:worden	EG<c
f:wurde	L>Hf
f:y	:Qj<
f:year	EDcA
f:you	G=_L
f:you're	eJZ7
f:your	<OZN
f:ze	E=aL
f:zijn	T5OT
f:zit	YGb:
f:zu	]6QN
f:zum	@SYJ
f:¤	=SKT
f:à	:SZN
f:ça	BX_@
f:être	>AEh
ff:# #	=OUN
ff:# eur	<fU;
ff:# euro	HaIH
ff:# h	:;=q
ff:# uhr	]?9W
ff:# y	AIc@
ff:# {x}	HC<g
ff:: il	Y=>U
ff:: le	E;Q^
ff:: {x}	FQm3
ff:; in	G>UX
ff:a #	8YEP
ff:a la	@aHJ
ff:a las	<a8J
ff:a los	D:bD
ff:a {x}	@;9m
ff:ab {x}	A=VT
ff:after {x}	>?La
ff:al {x}	X7OS
ff:alle #	E?/v
ff:am {x}	aDAP
ff:any time	?WHR
ff:at any	9VGW
ff:at the	KDAb
ff:au plus	AB?i
ff:au {x}	BR;Z
ff:avant le	D@PZ
ff:bent u	[a;G
ff:bis #	JC7h
ff:chiuso il	DGFc
ff:con la	=LXL
ff:con {x}	H1YT
ff:contrato se	H@TS
ff:cordiali saluti	<HZQ
ff:dal ricevimento	=HWY
ff:dan bent	]^K9
ff:date :	Km<K
ff:de anticipación	F@WS
ff:de la	V>JX
ff:de las	V=VL
ff:de una	RG<^
ff:de {x}	I9L_
ff:del #	UP@R
ff:der vertrag	T>UM
ff:di {x}	N><b
ff:distinti saluti	LDKa
ff:doet u	ZZX:
ff:du {x}	>X7W
ff:durante {x}	>G[U
ff:e il	Zb9N
ff:e mail	@D]L
ff:el contrato	E:Oa
ff:el servicio	RaJA
ff:el {x}	VN1_
ff:en cour	R/Ia
ff:en el	O^V>
ff:en la	a<8^
ff:en met	GZa@
ff:en {x}	M89g
ff:ende der	==]M
ff:entro il	]XR=
ff:fino al	[;ON
ff:for you	LIaC
ff:for {x}	>QaI
ff:frai de	GaFC
ff:freundlichen grüßen	BCEe
ff:if the	UE7]
ff:if you	I=3n
ff:il #	]D4]
ff:il se	JHi6
ff:in de	b<:R
ff:in {x}	V5KW
ff:je in	bKU;
ff:jeweil {x}	ZKa:
ff:jusqu'au {x}	V7TM
ff:klachten over	DEEd
ff:krijgt u	FR@X
ff:kunt u	F>[T
ff:l'avance .	La];
ff:la consommation	KJEa
ff:la junta	H@XN
ff:la polizza	GN:Z
ff:la résiliation	V:VL
ff:las #	D]?I
ff:las part	G9Oa
ff:le contrat	HS;_
ff:le {x}	<&Mf
ff:los {x}	Z^a6
ff:m .	B<XV
ff:met een	WB=]
ff:met vriendelijke	DFHb
ff:met {x}	DZd:
ff:mit freundlichen	BCEe
ff:nach der	G@Ge
ff:nicht mehr	HJDc
ff:nicht von	T@GZ
ff:niet dan	]aJ8
ff:no se	I*Qa
ff:not for	LHaA
ff:nous vous	7@Ik
ff:of {x}	HIDa
ff:on a	BBAk
ff:on {x}	UUa;
ff:op {x}	0+jB
ff:ou par	UA>X
ff:par lettre	JHaA
ff:para que	CF@h
ff:pas de	>a;V
ff:pendant {x}	F:XW
ff:per brief	PF>]
ff:per {x}	?QSW
ff:plus tard	;M?g
ff:por escrito	F?d@
ff:pour {x}	b<V=
ff:que no	EB9n
ff:que vous	IEe=
ff:reclami :	IJJa
ff:salvo que	KXa9
ff:se non	>YTL
ff:se prorroga	E=_H
ff:se termine	E;QS
ff:seguro de	N><a
ff:si no	KD;b
ff:sie nicht	UA8c
ff:sie uns	DA=j
ff:tell us	LMc=
ff:termine le	E;QS
ff:than {x}	DaAG
ff:thank you	PJ=Z
ff:that you	JJ>g
ff:there is	LJFa
ff:to pay	CHIc
ff:to the	Q@WK
ff:tot {x}	Z58U
ff:uiterlijk {x}	7ACh
ff:until {x}	WH>R
ff:up to	@VCR
ff:van de	7YUR
ff:van tevoren	>J?h
ff:van {x}	O6aM
ff:van ¤	[Ib:
ff:verlängert sich	HGb@
ff:vom {x}	?=?p
ff:vous avez	7:1x
ff:vriendelijke groet	DFHb
ff:we may	WX@G
ff:wij u	UJ?Y
ff:wird der	JBDa
ff:wird die	LY>X
ff:within #	>GO[
ff:within {x}	QB7a
ff:y la	JmV0
ff:you pay	IG;i
ff:you tell	LMc=
ff:{x} #	H:OX
ff:{x} .	U>HZ
ff:{x} :	M]Z=
ff:{x} ;	^Y8I
ff:{x} a	D?aH
ff:{x} al	F>=o
ff:{x} and	H^a<
ff:{x} aprè	?T?[
ff:{x} auf	?@Bi
ff:{x} avant	HGh9
ff:{x} bis	ED?g
ff:{x} dalla	D[]@
ff:{x} de	2.Kn
ff:{x} e	A>[V
ff:{x} en	8R5h
ff:{x} et	Gab7
ff:{x} in	YQ7S
ff:{x} na	CY<S
ff:{x} no	JCCf
ff:{x} of	Q;6c
ff:{x} opzegtermijn	JLk4
ff:{x} ouvré	UaS?
ff:{x} prima	DGCe
ff:{x} van	=F:l
ff:{x} vooraf	?YNP
ff:{x} vor	>;M^
ff:{x} vorher	F_?G
ff:{x} y	8<4t
ff:{x} zum	KKa?
ff:{x} {x}	a6SG
ff:{x} à	9:a]
ff:¤ .	NL<a
ff:à #	:;=p
ff:à défaut	]jJ0
ff:à l'avance	La];
ff:à la	CW9V
form:false false false	'KXf
form:false false true	&<Tn
form:false ours	*EVn
form:false theirs	"PHg
form:false true false	NK<]
form:false true true	?@Ld
form:true false false	A7;m
form:true false true	~8.(
form:true ours	~1&B
form:true theirs	[L-O
form:true true false	V*"d
form:true true true	~E2,
ka:amount	>k2@
ka:apply	=3[Y
ka:before	m7?K
ka:bill	Ej1A
ka:by	5ac<
ka:can	5L1n
ka:closed	<8aK
ka:contract	ZS[=
ka:cut	QT7R
ka:dated	M_V?
ka:day	Nk4?
ka:debit	_I;O
ka:deliver	1a4X
ka:discount	F.@u
ka:dunning	;VWJ
ka:ends	v-g&
ka:form	Q;PT
ka:free	TD1d
ka:from	4k:K
ka:goeson	@1t:
ka:guarantee	A<0u
ka:instalment	I:YO
ka:insurance	]3DW
ka:itself	AFq4
ka:lateby	AIHa
ka:leave	/K]W
ka:money	2ANd
ka:month	%2Ms
ka:new	;1%~
ka:not	:RO[
ka:notice	X?GT
ka:owed	B^6T
ka:paid	=-Uc
ka:pay	Gy"7
ka:period	gFc.
ka:permit	ZS^9
ka:please	DIGb
ka:premium	5/?u
ka:price	0R9h
ka:received	?aMH
ka:refund	L/;n
ka:renew	J?|+
ka:rent	B/An
ka:send	OM2a
ka:starts	4OYP
ka:subscri	Z>-[
ka:tell	O_?I
ka:trial	AEaD
ka:valid	CBcB
ka:visit	B62v
ka:we	WS5S
ka:within	dARD
kaa:after bill	JmK2
kaa:after goeson	JKl3
kaa:after year	EFJb
kaa:after you	C>ZO
kaa:before ends	vD@5
kaa:before if	WL>O
kaa:before not	:ALg
kaa:before price	?MLc
kaa:before tell	fAK>
kaa:before year	]C>I
kaa:before you	Z7IM
kaa:bill not	KaJB
kaa:by you	=eX:
kaa:can cut	J>Ee
kaa:can not	<FEj
kaa:can you	G>?n
kaa:cancel before	6J_Q
kaa:cancel by	FNFa
kaa:cancel notice	>KaF
kaa:contract if	QD?W
kaa:dated bill	Hs?-
kaa:dated ends	dJF?
kaa:debit you	EGGd
kaa:ends by	7LTa
kaa:ends contract	]FZ<
kaa:ends tell	aLDE
kaa:ends you	_2BV
kaa:from received	JgE:
kaa:from we	EG8l
kaa:from you	;U<Y
kaa:goeson you	B@Gh
kaa:if lateby	YKY@
kaa:if not	<<WY
kaa:if renew	PBr2
kaa:if you	B;Ma
kaa:itself renew	QEf6
kaa:money year	DE>h
kaa:not before	+IV_
kaa:not cancel	<=aL
kaa:not if	?I;g
kaa:not lateby	@L8l
kaa:not new	IGGa
kaa:not paid	EDFa
kaa:not pay	;b7G
kaa:not renew	4GYa
kaa:not tell	AGcC
kaa:not you	__7<
kaa:notice you	eKH<
kaa:price money	:CCm
kaa:renew contract	?MHc
kaa:renew itself	@EhC
kaa:renew not	EKaD
kaa:renew period	FMa?
kaa:renew unless	@KaJ
kaa:rent before	9M=m
kaa:tell cancel	bJR@
kaa:tell not	>H>j
kaa:tell notice	FG;c
kaa:tell we	AK=d
kaa:tell you	:W^B
kaa:unless cancel	/HJi
kaa:unless tell	9HMb
kaa:we by	JdP;
kaa:we contract	RI<a
kaa:we tell	BI;k
kaa:within you	cBJC
kaa:you already	>DFk
kaa:you before	6C:o
kaa:you bill	AV;U
kaa:you can	9TE]
kaa:you cancel	<=dH
kaa:you dated	KT?T
kaa:you debit	aG>O
kaa:you deliver	NaM@
kaa:you ends	h6c3
kaa:you from	AS?Z
kaa:you if	<<@n
kaa:you insurance	^<:[
kaa:you not	T6GU
kaa:you pay	UV?K
kaa:you premium	CB=g
kaa:you received	H>R^
kaa:you renew	7J[a
kaa:you tell	G:Bi
kaa:you we	TA3a
kb:after	#Z:j
kb:already	I=Bc
kb:amount	>k/B
kb:before	?9Na
kb:bill	6~'+
kb:by	DR=_
kb:can	G03y
kb:cancel	kE#J
kb:confirm	W?TO
kb:contract	E=v8
kb:cut	LO1Z
kb:dated	DIdE
kb:day	Z53a
kb:debit	,[VH
kb:deliver	U*2o
kb:discount	Ae-M
kb:dunning	[A?S
kb:form	J+j>
kb:free	35Sa
kb:from	BF;e
kb:goeson	P54k
kb:guarantee	</-~
kb:if	eE=L
kb:instalment	C74s
kb:insurance	P-[M
kb:itself	QH(f
kb:leave	_*,U
kb:money	?]KI
kb:month	:S1e
kb:must	a3<T
kb:not	rG1D
kb:notice	h0"M
kb:offer	>0]N
kb:owed	@b)P
kb:paid	<[8S
kb:pay	:~0"
kb:period	bNIC
kb:permit	D4[S
kb:please	Ho>@
kb:premium	Gc@H
kb:price	"MRk
kb:received	H[)Y
kb:refund	NO4[
kb:renew	kE"W
kb:rent	d%b>
kb:send	B>Ag
kb:starts	,3gJ
kb:subscri	O?]I
kb:tell	q74I
kb:thanks	SD0b
kb:trial	?>k7
kb:unless	~J3)
kb:valid	5:iE
kb:visit	KeS>
kb:want	m>J:
kb:we	UL@S
kb:within	5g3U
kbb:after by	AHKe
kbb:after ends	AGEd
kbb:after goeson	=JEh
kbb:after lateby	3S8j
kbb:after we	KCHc
kbb:after you	6UUO
kbb:already you	R8C_
kbb:amount money	Ka?F
kbb:amount within	IpF0
kbb:before ends	&E7y
kbb:before period	SJ9Z
kbb:before you	(E8~
kbb:bill pay	LpK0
kbb:bill tell	S<M^
kbb:bill within	>^DI
kbb:bill you	@YAP
kbb:by already	BHDa
kbb:by if	@aGM
kbb:by not	8VD^
kbb:by notice	bJ?F
kbb:by renew	VI=V
kbb:by you	A<6s
kbb:can by	JCGd
kbb:can from	@LMa
kbb:can if	VI?Q
kbb:can not	<@Gj
kbb:can tell	X9FN
kbb:can within	I2Ip
kbb:can you	P16i
kbb:cancel can	cKF?
kbb:cancel contract	=L6n
kbb:cancel lateby	YI>O
kbb:cancel must	gFF;
kbb:cancel notice	JB;^
kbb:cancel tell	pYD,
kbb:contract by	S?:V
kbb:contract if	Y?GR
kbb:contract itself	AJ7j
kbb:contract renew	BO5h
kbb:contract you	A61q
kbb:dated you	:9VU
kbb:debit money	HTa?
kbb:deliver within	V=KT
kbb:ends contract	RA5[
kbb:ends goeson	^L?G
kbb:ends if	]I:J
kbb:ends tell	M[@M
kbb:ends you	J1:l
kbb:from contract	CM>f
kbb:from you	[@8O
kbb:goeson after	=LXP
kbb:goeson before	LL?a
kbb:goeson by	WG<S
kbb:goeson you	aJEB
kbb:guarantee you	F@^I
kbb:if bill	:T?Z
kbb:if can	DFId
kbb:if goeson	LJ@a
kbb:if not	l?N;
kbb:if pay	JaGE
kbb:if renew	pB3A
kbb:if rent	OK@X
kbb:if tell	?Aa[
kbb:if we	C_=M
kbb:if you	e?;O
kbb:insurance if	_G@G
kbb:insurance you	?JZS
kbb:itself if	aNM>
kbb:itself period	]K:P
kbb:itself renew	WX5L
kbb:lateby before	7KAg
kbb:lateby you	V9XG
kbb:money if	KbBA
kbb:money rent	Y:HY
kbb:money send	N;Le
kbb:money within	LpI0
kbb:money you	;Mj<
kbb:month you	=KAf
kbb:must tell	f>=G
kbb:must we	aB>L
kbb:must within	G=Hf
kbb:must you	S5[J
kbb:new rent	<I;n
kbb:new you	CK=k
kbb:not before	4C@t
kbb:not can	I<Ac
kbb:not cancel	l;<C
kbb:not if	47ZU
kbb:not lateby	_>BM
kbb:not new	FLAf
kbb:not pay	@jI9
kbb:not tell	^A;L
kbb:not want	jGF9
kbb:not within	6QFW
kbb:pay amount	KeG=
kbb:pay by	FdD@
kbb:pay within	Dv>/
kbb:pay you	@p98
kbb:period unless	gKH;
kbb:permit ends	TJb>
kbb:please pay	LoJ0
kbb:price you	EU8a
kbb:received you	>f?B
kbb:renew can	*KKv
kbb:renew cancel	bLKA
kbb:renew if	vIB+
kbb:renew itself	[A*Z
kbb:renew period	XG:R
kbb:renew tell	gGA;
kbb:renew unless	xC=)
kbb:rent before	SJh6
kbb:rent renew	aLBE
kbb:send within	94Gn
kbb:send you	B7Em
kbb:subscri ends	SM?V
kbb:subscri not	aHHB
kbb:tell already	LI@Z
kbb:tell cancel	@W7]
kbb:tell we	W=/a
kbb:tell within	FC>a
kbb:unless cancel	iWD3
kbb:unless tell	iIF9
kbb:unless you	kEB6
kbb:valid by	?LJ_
kbb:visit pay	MeK;
kbb:visit you	ACGf
kbb:want goeson	>KGf
kbb:want you	gL:>
kbb:we after	EEBi
kbb:we by	LS?U
kbb:we can	;HGi
kbb:we debit	?U^C
kbb:we goeson	<J?o
kbb:we must	aDFB
kbb:we not	==Bn
kbb:we tell	iOC<
kbb:we within	7D?f
kbb:we you	6gDL
kbb:within lateby	AV?R
kbb:within you	X8ZI
kbb:year not	SH?W
kbb:year we	C:Ck
kbb:year you	FC7e
kbb:you after	RA7c
kbb:you already	FCEb
kbb:you apply	@;Sa
kbb:you before	J:aG
kbb:you bill	6i?>
kbb:you by	ID<f
kbb:you can	F2:n
kbb:you cancel	j93?
kbb:you contract	IEm8
kbb:you cut	@?Fj
kbb:you dated	PV6R
kbb:you debit	98aP
kbb:you discount	A@7k
kbb:you ends	@2.w
kbb:you form	CFp0
kbb:you from	Q=>]
kbb:you guarantee	A@QY
kbb:you if	?AHc
kbb:you instalment	DA=j
kbb:you insurance	_@PG
kbb:you lateby	Cb0M
kbb:you leave	a>EM
kbb:you must	VY5K
kbb:you new	O@*f
kbb:you not	aD%T
kbb:you offer	E?LZ
kbb:you owed	Q95g
kbb:you period	C?WU
kbb:you permit	:CLe
kbb:you premium	JX>N
kbb:you renew	W;,W
kbb:you rent	<EMd
kbb:you send	J@H_
kbb:you starts	@CGe
kbb:you subscri	I;ZQ
kbb:you tell	P-2a
kbb:you visit	JbW:
kbb:you want	YD[@
kbb:you we	_Ad7
kbb:you within	=J3a
kf:after	a_N;
kf:amount	GC4i
kf:before	<L[N
kf:bill	G"Rk
kf:by	O7K]
kf:can	IH?a
kf:cancel	R2ZP
kf:closed	H%Rc
kf:contract	;NWN
kf:dated	[M<V
kf:day	K?Ea
kf:debit	L'Jo
kf:deliver	^@ZA
kf:discount	?05v
kf:dunning	QfD>
kf:ends	;?n?
kf:form	TaN<
kf:from	2QQ[
kf:goeson	UVm+
kf:guarantee	ZV*L
kf:if	5bLN
kf:insurance	DZ:Y
kf:itself	f9m'
kf:lateby	G]_;
kf:leave	?=hG
kf:money	=SKT
kf:new	a*KU
kf:notice	P7i=
kf:offer	O44j
kf:owed	Af@I
kf:paid	K/Hp
kf:pay	>aMI
kf:period	7Ko8
kf:premium	Ua3S
kf:received	<BNa
kf:renew	Y9h6
kf:rent	FBi>
kf:send	XS=O
kf:subscri	8MI]
kf:tell	:SYM
kf:thanks	K],S
kf:trial	HMb?
kf:unless	fNd,
kf:valid	QE.e
kf:visit	[42i
kf:want	F<TW
kf:within	<JZQ
kk: {D} already	FD5l
kk: {D} from you	HS<V
kk: {D} not	I@8l
kk: {D} you	=1dB
kk:by {D} 	F(?y
kk:can cancel {D} notice	;MIg
kk:can lateby {D} cancel	aMNA
kk:can within {D} 	K@Ke
kk:can you {D} 	CKBe
kk:can {D} 	CGDc
kk:cancel notice {D} 	BFDb
kk:contract renew {D} 	=J6o
kk:contract {D} 	FEbC
kk:ends {D} 	Geb3
kk:goeson before {D} 	LL?a
kk:guarantee {D} 	F?,y
kk:if renew {D} 	aJ7N
kk:if you {D} 	<D^H
kk:if {D} 	F:>l
kk:insurance {D} 	D>aD
kk:lateby {D} 	7Ta=
kk:must within {D} 	L:Ld
kk:not {D} 	:::m
kk:notice {D} 	n=:2
kk:owed within {D} 	M?Lb
kk:owed within {D} bill dated	KbK>
kk:pay within {D} 	G~C%
kk:pay within {D} after bill	NlM3
kk:pay {D} 	Fs61
kk:renew itself {D} 	;C;j
kk:renew {D} 	DD6n
kk:renew {D} if not	AMBf
kk:tell within {D} 	?*Bw
kk:tell {D} 	DHDd
kk:we tell {D} 	pFE0
kk:we within {D} 	D,Fx
kk:we within {D} bill dated	J:Mg
kk:we you {D} 	HA:m
kk:we {D} 	=;VS
kk:you lateby {D} 	EEEg
kk:you not {D} 	:F?k
kk:you subscri {D} 	FJg9
kk:you {D} 	2%Fn
kk:you {D} you	DC:m
km:	5CKj
km:after	<S<]
km:after bill	JmK2
km:after you	C>[O
km:before	|6)A
km:before ends	~F;"
km:before ends cancel	_MJ>
km:before if	WL?N
km:before not	<H@g
km:before tell	kC;:
km:before you	b:8H
km:before you ends	oHE2
km:by	1Rn4
km:can	=;5v
km:cancel	M;;_
km:closed	?>cD
km:contract	[B_=
km:cut	D9Ek
km:dated	CkQ4
km:deliver	98<n
km:discount	G1Cr
km:ends	P/l:
km:from	4h<K
km:from received	JgE:
km:from you	<P?[
km:goeson	5?aO
km:guarantee	C>6p
km:if not	/GS]
km:if not before	>NDg
km:if renew	YJl,
km:if renew itself	JLi8
km:instalment	EGaD
km:insurance	?HPU
km:itself	9C]L
km:lateby	OE<[
km:leave	7:Mb
km:money	=-cR
km:month	5AFn
km:must	H7X]
km:new	7>;r
km:not	Ca>Q
km:not pay	@e:A
km:not you	Ga@C
km:notice	_>.R
km:notice tell	GG>_
km:notice you	eKH<
km:owed	:L3g
km:pay	4t58
km:permit	GDaD
km:premium	D@<k
km:price	<B1v
km:price money	EKDc
km:received	D@ZN
km:renew	+<aJ
km:rent	;?K^
km:send	9>8p
km:subscri	FHDe
km:tell	XR;O
km:tell we	DCDi
km:tell you	?TXI
km:trial	AEaD
km:unless	:@,u
km:unless cancel	2J:o
km:unless cancel before	>M@e
km:unless tell	<J>i
km:visit	BFCh
km:we	H6.v
km:we you	?ITU
km:year	:TNR
km:you	3IEd
km:you cancel	DBCk
km:you insurance	E>=k
km:you we	2F:q
kn:	=3V^
kn:after	8K;i
kn:after lateby	5VA]
kn:after you	G[7O
kn:already	G00o
kn:already you	B?Gi
kn:amount within	IpF0
kn:apply	J4Eg
kn:before	G4^K
kn:bill	AY,Y
kn:bill pay within	LnK2
kn:by	+S6f
kn:by renew	:K=l
kn:by you	INBc
kn:can	A=0m
kn:can by	JCGd
kn:can cancel	CLFa
kn:can within	J5Jn
kn:can you	@H?j
kn:can you within	I?Md
kn:cancel	[<7R
kn:cancel must	gGJ;
kn:cancel notice	QF?V
kn:cancel tell	nJH1
kn:contract	88~"
kn:contract if renew	9K8o
kn:contract renew	5I3v
kn:debit	<B[L
kn:deliver	a5<c
kn:discount	JlB7
kn:ends	-Ve@
kn:ends by renew	BMCf
kn:ends if renew	ANFb
kn:form	?;j;
kn:from	7PMV
kn:goeson	9;@n
kn:goeson before	LL?a
kn:guarantee	>:"~
kn:if not	HC>e
kn:if not lateby	^@JN
kn:if not within	:FHc
kn:if renew	CE&l
kn:if tell	AKLa
kn:if you	i8Y8
kn:instalment	A@Ah
kn:insurance	Y8b=
kn:itself	+?"~
kn:itself period	CM<i
kn:itself renew	0H>t
kn:lateby	PM@R
kn:lateby you	G?d@
kn:leave	9@Go
kn:money	D%%~
kn:money within	LnI2
kn:must	TM7Q
kn:must tell	lNK4
kn:must we	bLE@
kn:must within	G=Hf
kn:new	S[5O
kn:not	_2"]
kn:not cancel	mDT1
kn:not lateby	g?DD
kn:not within	6QFW
kn:not you	VI>U
kn:notice	g1%I
kn:offer	E>_F
kn:owed	:Z)[
kn:pay	@s<4
kn:pay by	GeE>
kn:pay within	El>:
kn:period	<HLa
kn:permit	]I@P
kn:please	DA;f
kn:please pay within	LkJ3
kn:premium	C4>m
kn:premium money	OIBc
kn:price	>GeB
kn:received	>=9q
kn:refund	^<AZ
kn:renew	3A"~
kn:renew by	>MFf
kn:renew if not	bML8
kn:renew itself	0C6u
kn:renew itself period	CM<i
kn:renew period	8J:n
kn:renew tell	hKL6
kn:rent	I7aP
kn:send	Q<<Y
kn:send within	>6Hi
kn:starts	8?gA
kn:subscri	H*r6
kn:tell	p-%D
kn:tell not	fKJ=
kn:tell we	VD?Q
kn:tell we within	<0Ht
kn:tell within	GD>a
kn:tell you	ZXZ9
kn:unless	aIDH
kn:unless cancel	fKF9
kn:unless tell	gNM9
kn:valid	48q3
kn:visit	ZI[?
kn:want	dH=B
kn:we	X/8_
kn:we by	@UET
kn:we goeson	LLBa
kn:we tell	j>?:
kn:we tell you	7aDP
kn:we within	8F@c
kn:we you	/W,a
kn:within	0e2Z
kn:within lateby	BW?Q
kn:year	=:cF
kn:you already	4DFq
kn:you amount within	NfK:
kn:you before	M@d@
kn:you by	?=Gm
kn:you can	IHBa
kn:you contract	L@i8
kn:you form	CGm3
kn:you guarantee	HG8g
kn:you lateby	FY8T
kn:you not	VB<U
kn:you owed	G@:n
kn:you renew	U@3X
kn:you rent	;HVX
kn:you subscri	DGm3
kn:you tell	L93]
kn:you we	Z7VF
kn:you within	AM;Z
kp:after	Z>EW
kp:already	I.gM
kp:amount	;l:C
kp:apply	8AHg
kp:before	-H8s
kp:bill	5e<P
kp:can	>8Bq
kp:cancel	G<"t
kp:closed	>aBU
kp:contract	c6V?
kp:cut	6H=h
kp:dated	9iH?
kp:day	H9YR
kp:deliver	/I>k
kp:discount	>?T^
kp:dunning	R0;c
kp:ends	W8<^
kp:form	Y6:a
kp:from	*?a^
kp:goeson	e@?J
kp:guarantee	>AJc
kp:if	RB6a
kp:instalment	9X:Z
kp:insurance	gI?F
kp:itself	aA&T
kp:lateby	M6?i
kp:leave	L5I_
kp:money	>]NJ
kp:must	RJ+c
kp:new	RC?^
kp:not	QT?S
kp:notice	*4<~
kp:offer	,9Xe
kp:owed	Gx47
kp:paid	P;RP
kp:pay	FeBG
kp:period	bRS=
kp:permit	T]=I
kp:please	NI9_
kp:price	6LP]
kp:refund	2'Dy
kp:renew	aA:T
kp:rent	V>EU
kp:starts	[Vd2
kp:subscri	Y<VJ
kp:tell	<QAa
kp:thanks	=KSU
kp:trial	N5l6
kp:unless	KE@b
kp:valid	P4WN
kp:visit	DS._
kp:want	PI;]
kp:we	JaND
kp:week	@M-p
kp:within	5UJX
last	bVs"
n:#	6d=Q
n:.	@a7N
n:;	=P3f
n:a	2aMQ
n:aan	TL<Z
n:about	=C<o
n:account	WL:[
n:after	FP6^
n:agreement	IHh8
n:al	JT8X
n:alle	?A5o
n:almeno	UA?T
n:alor	>:cC
n:als	N6:c
n:altri	8W1]
n:and	2YaJ
n:another	FK3p
n:antelación	iC>:
n:aprè	B;<o
n:are	EE9e
n:at	]B:M
n:au	ZQ=I
n:auf	AMe=
n:automatically	CNIa
n:automatisch	GK;f
n:avez	DQ9[
n:avisando	>DId
n:back	IA@g
n:bail	EKaC
n:baja	LH7a
n:be	8W;Y
n:bedrag	LgL8
n:been	HF6m
n:bent	LH?e
n:bezwaar	N?Nb
n:bij	F<>l
n:bill	BKFb
n:binnen	4a-Q
n:bis	W>9]
n:bitte	LR>U
n:blijft	>B=k
n:by	K?@d
n:cada	?CK^
n:can	LKEa
n:cancel	iMC;
n:carencia	GG=e
n:ci	aX:C
n:client	KY>P
n:comptez	H@?j
n:con	a1PK
n:conclu	GKa@
n:conservé	ECAc
n:contract	V]U?
n:contrario	lLK3
n:contrat	=CbD
n:contrato	=FM]
n:contratto	ACh=
n:d	JN>[
n:da	M:0k
n:daarna	F[5S
n:dan	[8+a
n:danach	7?2s
n:dann	LZ;N
n:dans	8[7V
n:dat	LQ7U
n:del	EGh;
n:dentro	=WBO
n:depui	F;8m
n:des	=G<h
n:despué	FB=k
n:deux	W@;a
n:di	>J^N
n:die	G>XU
n:disdetta	rLC.
n:disdetto	aNFC
n:dit	?ZDV
n:door	EC>g
n:dopo	C49r
n:du	GS>X
n:dura	B?d@
n:duración	D@t,
n:durante	@@8q
n:durata	86l;
n:durée	56k<
n:duurt	BDf<
n:délai	SZ6J
n:e	?]RF
n:een	U.GX
n:eine	;]IL
n:el	,L?l
n:elke	H<;m
n:en	7G't
n:entro	8_,R
n:er	M:Ja
n:es	G=aG
n:est	Q.[N
n:et	IO6^
n:every	GH?f
n:extend	;KAl
n:factura	DdG@
n:first	JH@c
n:for	'<Tf
n:frist	RP6T
n:further	=[8S
n:für	01ZX
n:garantie	IC:g
n:garanzia	HJCb
n:get	AJFe
n:gilt	@A[M
n:give	P@?Y
n:giving	AMKa
n:ha	=AYQ
n:hasta	GFFb
n:have	N>;b
n:heeft	CcV:
n:het	X:aD
n:höchsten	GEBd
n:i	4V(c
n:ihre	C?Di
n:impayé	?[IL
n:in	A9"x
n:innerhalb	9L?]
n:innert	Fi@:
n:is	>HOY
n:ist	;dP@
n:it's	JH;g
n:jeweil	0CS]
n:jusqu'à	BGJb
n:kan	>B>l
n:klachten	J8Ge
n:krijgt	3L:m
n:kunt	GBJd
n:kündigung	NI=V
n:kündigungsfrist	iA79
n:laat	9>Im
n:last	?E6r
n:laufzeit	W<k0
n:least	aB:I
n:les	5W9a
n:less	gMK:
n:loopt	EFbA
n:looptijd	FGl4
n:los	:U)_
n:länger	DEGb
n:läuft	8Ge@
n:maar	gK_1
n:mail	]<>L
n:massimo	D?Af
n:may	;LLh
n:me	dJF=
n:mehr	HCHd
n:meno	aLJ@
n:met	J8H]
n:mindesten	Q@?a
n:minimum	GDf<
n:minsten	U<=S
n:mit	X31V
n:moet	cREA
n:moin	O77c
n:moment	BLKa
n:momento	<LJc
n:more	E@Aj
n:muss	aJIC
n:must	J<?g
n:más	<9:s
n:máximo	EB@j
n:mínimo	]E_=
n:na	E=XR
n:nach	=a<P
n:net	Di2=
n:nicht	aL<G
n:no	]9:P
n:noch	E@8i
n:nog	6a-S
n:non	IX4X
n:not	eJG?
n:notice	eG?=
n:nous	d1>K
n:nur	D<_L
n:oder	Ed@D
n:of	7=aT
n:ogni	CH6m
n:om	ER4a
n:on	5>'~
n:once	LBGc
n:ons	T?^D
n:opzegtermijn	H88b
n:otro	9G9p
n:ou	@:@i
n:over	GG:i
n:paid	Kc?C
n:par	R24e
n:para	YD;T
n:payable	KmG3
n:pec	jEB:
n:pendant	?8Cj
n:per	Z*TN
n:periodo	8DWP
n:più	CS1c
n:plazo	CBk;
n:please	WhH4
n:plus	R68_
n:por	61U_
n:pour	;:WW
n:preavviso	LG:a
n:primero	IHAb
n:prorroga	NK=a
n:préavi	q:-8
n:può	:HFh
n:que	f4%S
n:queda	9E?n
n:rate	GDDb
n:reclami	L@Ee
n:reconduit	IK9e
n:renew	AH9m
n:renouvelé	ZL<T
n:renueva	>L9h
n:repart	FK:g
n:resta	DF;l
n:rinnova	9K<j
n:rinnovo	SH?[
n:résiliation	gLF9
n:salvo	fNN9
n:sans	B?Lf
n:sauf	eLD<
n:schriftelijk	d6GQ
n:se	9IIa
n:sera	7@:q
n:si	)8.~
n:sich	9H9p
n:sie	TL0T
n:sind	>R5]
n:sont	CY<P
n:sous	@N:^
n:su	;GYR
n:successive	<K7k
n:take	F??k
n:te	TY8J
n:telken	7I1t
n:term	6Il9
n:termijn	cCU;
n:termine	;]6P
n:than	TA=Y
n:the	F5Fc
n:then	FI2q
n:tiene	C9Aj
n:to	EO0a
n:tot	G:Ag
n:tous	LADe
n:tout	<CBm
n:trascorsi	E7Cm
n:tu	XDb;
n:u	DdBH
n:uiterlijk	aD@F
n:um	;J?i
n:una	T3VM
n:und	RX3O
n:unles	tHI,
n:unpaid	LD@e
n:uns	k;C;
n:up	I?UV
n:us	XD<W
n:uw	BAKa
n:va	V92^
n:vale	?<YK
n:vanno	G?>m
n:vast	FHe=
n:verlengd	HLaD
n:verlängert	:K<k
n:verlängerung	<HCe
n:vez	B7Eq
n:von	MN8Z
n:voor	-=^L
n:votre	;=^J
n:we	d==C
n:weer	FB7l
n:weitere	DJCa
n:wer	YC@U
n:werden	H7La
n:wie	E?7m
n:wij	>4Am
n:will	>HDc
n:wir	K%;m
n:wird	R3XT
n:with	AG?h
n:within	>V:V
n:wordt	;A_H
n:writ	jAG?
n:ya	BG>j
n:you	S*_P
n:your	@7iA
n:zit	GJDa
n:{x}	G;RW
n:¤	AO#g
n:à	Ch?G
n:è	4>Me
p:!	A:VS
p:%	5RPR
p:.	CGHd
p:;	B7:r
p:?	Z&:h
p:a	N+[X
p:ab	6QSR
p:abo	R?VO
p:account	J?OX
p:advance	G@Ed
p:af	T>?a
p:after	I;Ga
p:al	Q9eE
p:alla	C?>j
p:almeno	C>Gj
p:als	7^TF
p:altri	VF?V
p:am	O1SV
p:an	A@Hd
p:and	9CJh
p:année	gI@>
p:ante	L;:h
p:anual	D^<M
p:any	@P=a
p:app	HA;h
p:aprè	V=FV
p:arrive	PB7a
p:art	U1Ma
p:artikel	M5Se
p:assicurazione	J?:h
p:au	RQ0W
p:auch	S:Ga
p:auf	E%aY
p:auszug	NQa?
p:auto	WY<H
p:automatico	a79N
p:aux	PZf5
p:avant	@7=p
p:avez	L>Ag
p:avis	?=Qa
p:año	Z;8X
p:b	D>Q[
p:back	FGaA
p:bail	OF@Y
p:balance	G=XP
p:bank	HHFd
p:be	6ER]
p:bedingungen	KS^@
p:before	1B4}
p:beginn	HEb?
p:beginnt	aHT>
p:bei	2R?c
p:bent	JIIa
p:bescheid	BG?f
p:betaalt	CX?P
p:betal	aW8>
p:betalen	FQ?W
p:bij	2)WY
p:bitte	HK6c
p:blijven	Va_9
p:bonjour	C8h;
p:brauchen	9DEg
p:brief	=>Do
p:buiten	RAf:
p:by	6;S[
p:c	B<:q
p:can	<AO_
p:card	<E_G
p:carga	?;aF
p:cargo	WT;N
p:carta	L;Cj
p:carte	WEc:
p:cas	KEJb
p:casa	>C>g
p:ce	=PGa
p:cette	E5=o
p:che	].NK
p:chf	KhL:
p:chi	D;=q
p:ci	]N[=
p:claim	F>Lg
p:cliente	I<;k
p:clos	WL>W
p:come	cACF
p:como	??El
p:compte	:49w
p:compter	D^:I
p:comune	ACi<
p:conclu	SH9Y
p:contract	L>fC
p:contrat	f27F
p:contrato	V@UI
p:contratto	F4P_
p:correo	I_>F
p:corte	GC>g
p:court	QK;Y
p:cuenta	9M;e
p:cuota	C7>p
p:d	9KQY
p:da	aR.G
p:daarna	V=1]
p:dag	EF>f
p:dal	FBbE
p:dalla	K;Dk
p:dalle	SQ<Z
p:dan	PN.Y
p:dann	Z8@N
p:dat	a8AP
p:date	=m->
p:days	ED>k
p:de	VL?T
p:dear	FFc?
p:dei	H8Ta
p:del	H_%X
p:dem	E:6q
p:des	>FXW
p:desde	94'~
p:despué	<BFj
p:deve	NG5f
p:deze	QS4R
p:die	8g/N
p:direct	<IKf
p:dit	E?@f
p:do	A><p
p:doen	T_=C
p:doet	KBHd
p:don't	TX=K
p:dopo	T8+b
p:due	@c6F
p:dura	bW@?
p:durata	=CU_
p:dus	;[BT
p:duurt	=EYT
p:délai	?]5O
p:día	R=_E
p:e	aWAE
p:een	SE8^
p:eens	F:]M
p:eerste	N:<f
p:ein	JB,j
p:eine	U^S=
p:einer	<7Ar
p:elle	bDHB
p:en	[W@J
p:ende	N.QW
p:ends	=IFi
p:entro	2"Hr
p:equipo	E<;q
p:er	af2:
p:erstellt	GECe
p:essere	FD@i
p:está	a@>Q
p:eur	DRa@
p:euro	Sc^6
p:example	HY:V
p:extrait	KZa>
p:fecha	77bO
p:fee	>M7a
p:fin	[:<S
p:fois	C?dE
p:formule	TK>W
p:fr	F^a8
p:frist	B7V[
p:from	LE8f
p:für	S_3I
p:gaan	ZJ?S
p:garage	XH]>
p:garantie	C>>h
p:garantía	II8l
p:geen	=UZL
p:geht	C]9T
p:geld	RG;b
p:gentile	BC1r
p:geschlossen	RH7^
p:gezahlt	FAFc
p:gli	?:>s
p:goed	H>L]
p:goes	IBaD
p:gracia	LB;g
p:grati	GCc@
p:h	7NGb
p:ha	hX.>
p:haben	J4[M
p:hace	[^5@
p:has	JFFb
p:hasta	Y1/a
p:hat	O@]G
p:have	Q??c
p:hebt	>>ZN
p:heeft	;UcA
p:het	IM2a
p:hora	?DBj
p:i'm	CF5p
p:ich	ZP8O
p:if	?>5{
p:ihnen	VP7T
p:ihr	[4]A
p:ik	C[@J
p:im	H5Gc
p:in	J@K[
p:includ	AGEj
p:indeterminato	?GJc
p:information	;IKf
p:innerhalb	A_>H
p:interest	?V@U
p:is	1ICk
p:ist	WJ,V
p:iva	KiB9
p:jaar	FR=X
p:jahr	bbB9
p:jeden	F=:j
p:jeweil	j]J/
p:jullie	]H=N
p:jusqu'au	I<@d
p:jährlich	aMX<
p:kan	57Mh
p:kann	OR@T
p:karte	MA9f
p:keep	JK8l
p:keine	aDAG
p:kosten	MI6^
p:krijgt	CU4e
p:kunt	?R4c
p:l'anno	Z@=X
p:l'avance	LGEc
p:la	>OVS
p:laat	Ja:L
p:las	H41n
p:later	H=9g
p:laufende	8B^H
p:laufzeit	S=^A
p:lease	aI^8
p:least	GMAe
p:lei	aD:J
p:letra	DGHb
p:lettre	D>@n
p:like	9IIc
p:lo	FR7_
p:loopt	R;0Z
p:los	B1=q
p:läuft	Z7=O
p:m	=RWT
p:ma	J=)u
p:maand	U^0K
p:maar	>^9O
p:mail	D>XQ
p:me	LD5f
p:meer	W/4c
p:mensual	Ua?C
p:merci	]<LJ
p:mese	_>BN
p:met	T%[P
p:mindestlaufzeit	^<DJ
p:mise	?WTH
p:mit	N?7f
p:moin	D=@o
p:mois	<HVZ
p:must	JIEa
p:muy	@BVR
p:más	eZK;
p:müssen	K<=i
p:na	P=K[
p:nach	QaAC
p:nada	bD;C
p:natural	UG>]
p:ne	JECb
p:nel	LC;f
p:new	R*Te
p:nicht	HH&e
p:niet	TV,Q
p:nieuwe	YaM<
p:no	@EO]
p:noch	43aQ
p:nog	3_WE
p:non	]1RL
p:nos	Y]?D
p:nosotro	aEUB
p:nostro	PA;f
p:nota	<XKP
p:notice	@C?m
p:nuevo	UJ9Z
p:nulla	WK;X
p:number	HIBe
p:numero	>=]J
p:nur	Wa<J
p:o	2MTU
p:oder	X>=V
p:off	<UaD
p:oficina	[a:>
p:ohne	]A9V
p:oltre	D]=J
p:on	P>LY
p:one	<@XR
p:ons	6?QZ
p:ook	P:;e
p:op	N,Ka
p:opzeggen	;F4t
p:opzegtermijn	?A3r
p:or	W[4J
p:otro	mA:6
p:our	RS7T
p:over	7b,O
p:overeenkomst	aI2Q
p:pagamento	FAGg
p:pago	DaHD
p:para	R>MR
p:part	Z5SM
p:parte	:SYI
p:partir	E?aM
p:pas	VV@L
p:pay	:?Q]
p:payment	BX=S
p:pec	JDFd
p:per	EJ=c
p:period	VD@[
p:periodo	aUJ@
p:petit	IIi7
p:peut	DCAg
p:pièc	W@A[
p:più	>ISR
p:place	XC?R
p:plan	[8XE
p:plazo	X?9X
p:please	AGBc
p:plus	V8QT
p:poi	hZ?8
p:policy	BD=l
p:polizza	L7]O
p:por	sUH1
p:pour	VG?U
p:preaviso	9HXV
p:preavviso	I>Ig
p:preisgarantie	?BXU
p:premium	KUa;
p:presente	VV6S
p:prezzo	:HT]
p:price	HGGa
p:prima	3FUa
p:print	GKGa
p:próximo	?[>R
p:puede	??Cm
p:può	?<ZN
p:póliza	ZG8O
p:que	VS@O
p:queda	I@Ah
p:qui	GaY>
p:quindi	aBW@
p:rappel	JaU?
p:rata	BZ@O
p:rate	?@UZ
p:read	DHEd
p:recibo	JX=O
p:recommandée	FKCd
p:reconduction	4FAl
p:reconduit	^F=H
p:regola	CE<l
p:reken	bJDB
p:renew	>A;o
p:rent	@DBg
p:resta	LN5a
p:retard	MAKa
p:return	[C?N
p:rinnova	^D@H
p:rinnovo	OC7_
p:s	L>?g
p:salvo	E?Kh
p:samedi	[>@U
p:sans	K9TY
p:sarà	?;=o
p:satzung	WNZ@
p:scade	JG6^
p:schade	T=UL
p:schreiben	FCDf
p:schriftelijk	YD?S
p:schrijven	>CFe
p:sein	GHAc
p:senza	aUD=
p:sera	O<UQ
p:serve	BE=m
p:service	G@]H
p:servicio	Q]<H
p:should	ED?k
p:sich	oaF+
p:sie	@%Cr
p:siempre	Z@MK
p:sin	K<8c
p:sind	Nac3
p:solo	KW_>
p:sono	VbR8
p:sonst	@LSU
p:sont	W5;c
p:sous	EHBb
p:spese	<g3E
p:spätesten	GJEd
p:stand	KEaC
p:sua	>H<j
p:sur	<NI]
p:t	KP1a
p:tacitement	_G=F
p:tard	J?Kf
p:tarde	EEAi
p:tarif	8DTa
p:tarjeta	Na^9
p:team	><@j
p:tecnico	HG@f
p:tegen	P2aO
p:tempo	5BFn
p:ten	IDBc
p:term	KbV6
p:terme	aJGD
p:termijn	=JDe
p:termine	b?HE
p:than	D@5p
p:that	=@Ma
p:this	BAKd
p:ti	_@=V
p:tiene	O?Ba
p:time	A:VW
p:total	Ft+7
p:totale	HV<T
p:tout	V;D[
p:tu	DCf?
p:término	aC=I
p:u	9LFa
p:uhr	:;Pe
p:uit	VaO?
p:um	X[V?
p:un	L">w
p:unbestimmte	Q=MX
p:und	aW1E
p:une	=KaO
p:unit	RG=[
p:uns	7J0o
p:up	F<aI
p:us	8<:w
p:usted	A@=q
p:uur	DR)i
p:uw	.;Qb
p:v	M6Im
p:va	e=KD
p:van	@T"k
p:vanaf	B5Gk
p:vencimiento	WC<Z
p:verlengd	[D?L
p:verlängert	hIL8
p:verzeker	S<Bd
p:vez	L??c
p:via	Q?/a
p:vigente	WI@Y
p:virement	R<NX
p:visit	CI@g
p:vom	[aW5
p:von	aSa9
p:voor	K^8P
p:voorwaarden	8<Og
p:vor	;XJS
p:vorher	>=Bm
p:votre	QIbA
p:vous	J@QX
p:want	EZ=P
p:was	9>Kc
p:we	bPJD
p:weiter	Q2D[
p:weitere	[;@Y
p:wenn	a_?>
p:wer	@KFe
p:werden	=V<T
p:weten	B?TY
p:which	WH>W
p:wij	9e8K
p:will	R;UO
p:wish	IKFa
p:with	7XRP
p:within	?R>_
p:without	LADh
p:wordt	bU-D
p:work	@=.z
p:writ	KIFa
p:wurde	BDBi
p:y	WH6Y
p:ya	C:1q
p:ze	IEDf
p:zeit	JU@R
p:zelf	:A@n
p:zijn	:Y:R
p:zit	DFEc
p:zonder	YiD3
p:zum	P;OX
p:zur	bWF@
p:{x}	W:JY
p:¤	@^KJ
p:ça	XI_?
p:échéance	cD5F
p:été	_Wa7
p:être	F;S[
p:über	K@]H
p:⏎	4JaX
s:# #	N(>h
s:# :	OR:Y
s:# a	;NbD
s:# days	JGDd
s:# de	;8aT
s:# der	EY>S
s:# die	H<fA
s:# in	LD;h
s:# la	7UI^
s:# le	GbU=
s:# les	LbD@
s:# per	I@3s
s:# the	SR^?
s:# your	K9QY
s:# {x}	EV9U
s:# ¤	EO;Z
s:# ⏎	.M=f
s:. #	AJ8e
s:. a	_Z8E
s:. art	?;bH
s:. cas	AGJe
s:. caso	Y==]
s:. contrato	=HaJ
s:. contratto	GJe<
s:. dat	Jd@@
s:. de	;BIb
s:. die	?AZQ
s:. el	=>Hj
s:. en	DDDg
s:. est	<IRa
s:. garantie	ML@b
s:. garanzia	HJ=g
s:. i	G;]J
s:. il	J5]J
s:. in	BS:a
s:. je	_V?B
s:. krijgt	?VFV
s:. kunt	AJHe
s:. la	8_0S
s:. las	KIFa
s:. le	5I>k
s:. non	]aC;
s:. reclami	M5Fm
s:. se	Y=9Q
s:. si	;^UG
s:. sie	a?=H
s:. sind	?XDR
s:. the	<FYP
s:. u	;W>Y
s:. votre	DBj9
s:. vous	NYh3
s:. wer	@A?j
s:. will	B=Hk
s:. you	<F<s
s:. {x}	BEDe
s:. ⏎	JF<d
s:: #	EHCb
s:: de	9HaK
s:: entro	B4YW
s:: {x}	?C4t
s:? het	Y/?]
s:a .	B>Ge
s:a de	K?OY
s:a del	BH@f
s:a indeterminato	>LHc
s:a of	@?ZO
s:a prórroga	hKG9
s:are for	NKBa
s:art #	>BYT
s:au de	@9=q
s:be for	DMDe
s:be in	CAIg
s:bis .	YE?M
s:bis kündigungsfrist	YJ?Q
s:bis ⏎	X>Y?
s:by at	fML:
s:con antelación	nG@2
s:con de	:KEj
s:con di	JHaE
s:contract on	DLCb
s:contratto durata	<IGc
s:dans délai	BW?Q
s:date ⏎	Gh9:
s:de .	G;La
s:de :	OY?L
s:de en	U>>X
s:de is	=XCS
s:de part	RG=X
s:de van	K=_G
s:del .	GW;P
s:del al	_F=J
s:der ist	F7Sd
s:di entro	L?Ed
s:di in	aGAG
s:di non	>G;j
s:die beträgt	EFf=
s:du :	?<Ia
s:du de	=DWW
s:durata il	JKb<
s:een van	YO@L
s:eine von	@WPO
s:einer von	^@DK
s:el .	-UXN
s:el de	A.Kg
s:el del	cJU=
s:el en	H;Cj
s:el podrá	?DFh
s:el que	P?ZK
s:el se	>RaF
s:el y	ME>]
s:el ⏎	K7VP
s:en #	@XOH
s:en daarna	JK<a
s:en plazo	B17x
s:en {x}	;L=l
s:est pour	AEj9
s:for .	CMIb
s:for further	XJ9T
s:for period	AMBe
s:for than	JIHa
s:for to	@D8m
s:for unles	kLK5
s:fr #	Ch<?
s:ha di	AJbC
s:hasta {x}	R:9a
s:het .	@[<N
s:het binnen	=IDb
s:il a	CD3m
s:il di	54>r
s:il ha	GLaC
s:il può	AGCj
s:il è	F_]>
s:in .	VR<O
s:in di	N=@e
s:in e	YF_=
s:in last	DJLa
s:in momento	;KHd
s:in within	C@Ke
s:innerhalb {x}	IfD=
s:is .	EL9a
s:is {x}	@_4O
s:it for	JL@c
s:jederzeit einer	4FJm
s:jeweil {x}	dOM<
s:la .	AP?_
s:la de	8I_J
s:la di	Ba[?
s:la en	<UF_
s:la le	Td@=
s:la se	e=7D
s:la va	bIEC
s:la è	;E=k
s:las se	;VKX
s:laufzeit {x}	^G;J
s:le .	==UT
s:le avec	3FCm
s:le de	=S;W
s:le et	SK<U
s:le peut	8CFm
s:le pour	AIaC
s:le si	FEHd
s:le un	Fa>D
s:les de	K>Ja
s:lo con	JJ=a
s:los de	GD@h
s:los se	EECe
s:met van	bH<D
s:must it	fKF=
s:ne pas	C>Cj
s:nicht .	DFGc
s:nicht einer	eNJ;
s:niet .	<<Fm
s:niet met	G8Jm
s:non disdetto	cOH>
s:not than	gLK:
s:of #	KW=Q
s:of .	A>?o
s:on and	VH9X
s:op .	@J8i
s:op ⏎	a:TE
s:par recommandée	hKF9
s:per .	@B.y
s:peut le	7EHl
s:please within	KfI:
s:por con	aLHA
s:por de	T@TK
s:que de	dLB?
s:renew you	fMH:
s:renew {x}	aKKB
s:runs {x}	MI:_
s:sans de	IJ=f
s:scade {x}	FCaH
s:se a	]aJ;
s:se en	>8=r
s:se par	cGAD
s:se por	=CeM
s:se tous	LCEb
s:sera pour	AJ@c
s:si entro	J?J_
s:si in	LKCb
s:sofern nicht	kOM5
s:su .	ED<i
s:su de	UH@Y
s:successive of	<K7k
s:t {x}	AC=e
s:te .	=T:]
s:termina {x}	MF9a
s:the for	BLBh
s:the has	fIU8
s:the may	@IGd
s:the period	A?ZO
s:to for	BLBh
s:to within	K?Eg
s:total #	Cb%M
s:u niet	WB<V
s:um wenn	^NM>
s:un de	[XU=
s:un di	PO>U
s:un se	A@Ie
s:una de	aB_<
s:und sich	RJ?X
s:unles give	eMM;
s:unter einer	fJM<
s:up {x}	EGaD
s:va entro	K?Ec
s:van .	ICHc
s:van termijn	aKGC
s:votre .	G<VX
s:vous de	D_]:
s:we'll you	IKEa
s:wenn nicht	Z]I;
s:wij u	KbL>
s:wordt voor	RJc:
s:you a	EEEe
s:you us	aLJA
s:your .	DAFd
s:your is	D@aD
s:your runs	FMCc
s:zonder kosten	MaM?
s:zu .	165{
s:zum und	bKH@
s:{x} #	-gY>
s:{x} .	J=@c
s:{x} a	aF_9
s:{x} aprè	HJ>f
s:{x} daarna	6DAn
s:{x} de	/B]a
s:{x} disdetta	aNI@
s:{x} en	>D5q
s:{x} ende	CJ<h
s:{x} er	aKBH
s:{x} het	>DTV
s:{x} il	4FCl
s:{x} is	PI=[
s:{x} kündigungsfrist	fE>:
s:{x} la	A9[V
s:{x} le	@[9Y
s:{x} les	KFEa
s:{x} renew	aJ=P
s:{x} se	GF8c
s:{x} si	]D>K
s:{x} the	YF/[
s:{x} then	@MGd
s:{x} u	O:XR
s:{x} una	FJf;
s:{x} wordt	bKCD
s:{x} {x}	^9'^
s:{x} à	JLCa
s:¤ .	1SaO
s:¤ for	EFAe
s:¤ if	LeC>
s:¤ per	FA7h
s:¤ {x}	DPaF
s:à .	IAIe
s:à de	aV=I
s:à le	FMBc
s:à moment	:EJj
s:à pendant	F==h
s:è per	<HN_
s:échéance {x}	HLDa
s:être dans	M>La
s:⏎ .	7Uf?
s:⏎ de	Hj?=
s:⏎ der	?8Ub
s:⏎ invitiamo	NbK>
s:⏎ is	GW@N
s:⏎ obra	LFCd
s:⏎ pay	M_L?
s:⏎ term	GBe:
s:⏎ u	LFBa
s:⏎ you	KK?d
s:⏎ {x}	=4Oa
t:# # ⏎	Jh9B
t:# . ⏎	G0Rc
t:# durata .	JKb<
t:# eur ⏎	I]^7
t:# euro .	GZ]?
t:# ¤ .	X2=a
t:# ¤ ⏎	EI(e
t:. # :	KRa@
t:. # die	DKbB
t:. # il	EDGa
t:. el contrato	=HaJ
t:. en cas	AGJe
t:. if you	BHHf
t:. il contratto	GJe<
t:. si el	?IGe
t:. we will	C>Kh
t:. ⏎ #	F:.u
t:. ⏎ art	?;bH
t:. ⏎ la	Aa6J
t:. ⏎ las	KIFa
t:. ⏎ le	5U:]
t:. ⏎ se	4><v
t:. ⏎ votre	FCd?
t:: {x} ⏎	Y@FR
t:? laat het	??Jh
t:a la prórroga	hKG9
t:a tempo indeterminato	>LHc
t:a term of	IJb?
t:and renew for	ZJ<S
t:art . #	>BYT
t:bis {x} .	YE?M
t:bis {x} kündigungsfrist	YJ?Q
t:bis {x} ⏎	X>Y?
t:con preavviso di	MJ<a
t:con una antelación	nG@2
t:con {x} de	FMHa
t:contract ends on	DLCb
t:de plus de	LJBa
t:de votre part	HH?f
t:del {x} al	_F=J
t:durata . il	JKb<
t:een termijn van	gG<=
t:el plazo de	H:@l
t:el {x} .	2:WW
t:el {x} y	TE?V
t:el {x} ⏎	K7VP
t:en cas de	=?Fl
t:en el plazo	H:@l
t:en met {x}	;L=l
t:for a further	XJ9T
t:for more than	JIHa
t:for successive period	AMBe
t:for up to	MEDc
t:for {x} unles	kLK5
t:fr . #	Ch<?
t:ha durata di	AJbC
t:hasta el {x}	6=:n
t:het bedrag binnen	NcM=
t:in caso di	B>Bk
t:in qualsiasi momento	>KIb
t:in the last	DJLa
t:in writ within	C@Ke
t:innerhalb von {x}	IfD=
t:is renew for	DKBc
t:jederzeit mit einer	4FJm
t:jeweil um {x}	dOM<
t:laufzeit bis {x}	^G;J
t:le {x} .	=@[M
t:le {x} et	SK<U
t:le {x} pour	EKg9
t:met inachtnem van	bH<D
t:nicht mit einer	cNM=
t:niet eens met	K=Kg
t:not less than	dMK=
t:of ¤ #	KW=Q
t:on {x} and	VH9X
t:op {x} .	@J8i
t:par lettre recommandée	hKF9
t:please pay within	LaK?
t:renew for {x}	aKKB
t:scade il {x}	FEbG
t:se prorroga por	VK=U
t:successive period of	@L>e
t:t m {x}	AC=e
t:termina el {x}	NG<Y
t:total ¤ #	C^%Q
t:um {x} wenn	^NM>
t:un délai de	a]A@
t:un plazo de	TW7O
t:unles you give	eMM;
t:up on {x}	IMc>
t:your membership runs	HMDa
t:zum {x} und	bKH@
t:{x} . #	9=Il
t:{x} . daarna	>IFh
t:{x} . il	CHEc
t:{x} . la	9GaQ
t:{x} . le	HI:k
t:{x} . then	@MGd
t:{x} . ⏎	>FVY
t:{x} al {x}	_F<K
t:{x} and is	SJ?W
t:{x} and renew	]J=O
t:{x} unles you	aON@
t:{x} wenn er	^NN?
t:{x} ⏎ kündigungsfrist	dE?;
t:¤ # .	?M_H
t:¤ # for	EFAe
t:¤ # if	LeC>
t:¤ # per	FA7h
t:à tout moment	:EJj
t:échéance le {x}	HLDa
t:⏎ art .	9LXP
t:⏎ la invitiamo	NbK>
t:⏎ please pay	M_L?
unit:day	Dt"X
unit:month	Z"fO
unit:week	S61i
unit:year	#(ct
w:!	A,/x
w:%	?=Gg
w:.	ABKj
w::	@GM]
w:?	3JPW
w:aan	5NJ^
w:aangegaan	GKg7
w:aangetekend	_?AK
w:ab	O_7H
w:ablauf	_8DR
w:abo	W>SL
w:abonnement	E>YN
w:about	N;Ea
w:account	ZK7X
w:after	>S8a
w:agence	N<=c
w:agreement	IQk6
w:ahead	a@;H
w:al	RU3U
w:all	HCaC
w:alle	O</l
w:alleen	]K<N
w:almeno	K@B_
w:alor	89aN
w:als	S+2e
w:altri	>W1[
w:am	ESfB
w:an	<SUR
w:anche	VA-]
w:ander	D>Bf
w:annual	?T@a
w:another	MI3b
w:ante	T)#a
w:antelación	[@PG
w:any	WF;T
w:appli	DEaB
w:apply	AFCd
w:aprè	5R%j
w:are	TX/N
w:arrendamiento	YJ]@
w:arrive	HLaB
w:article	<NIa
w:as	_E8L
w:ask	<MEh
w:así	WC8W
w:auch	OfV7
w:auf	ZQa>
w:aufhören	fII;
w:auparavant	aLFD
w:auto	<CVW
w:automatisch	QJ;a
w:automática	DKCa
w:aux	F8.v
w:avant	_0=N
w:avez	=LWN
w:avis	I+8j
w:avisa	;KJe
w:avisando	=XGR
w:aviso	T;9[
w:año	I=OW
w:back	?<6r
w:bailleur	@GCf
w:banco	8T5a
w:bank	D=Ak
w:basta	K^d6
w:bedrag	D]9M
w:been	RD+i
w:bei	DH2i
w:bent	;>Q]
w:bericht	9H@k
w:beschwerden	L@Mc
w:betaal	NeM;
w:betaalt	=cII
w:betrag	EaHF
w:beträgt	BCbD
w:bewaar	FF;h
w:bezorgd	NaM?
w:bezwaar	L5Lk
w:bij	/aEW
w:bijna	DEc@
w:bill	Ha>G
w:binnen	9_+T
w:bisogno	DFf=
w:bitte	HL9^
w:bleibt	D?5o
w:blijft	:?8p
w:blijven	GA?g
w:bond	FCaE
w:brief	pd;(
w:but	CI?i
w:c	PY?L
w:c'est	T[W@
w:calendario	]eD7
w:call	FFEa
w:canone	?74s
w:carencia	DE5l
w:carry	AHHf
w:carta	aV@C
w:carte	C57r
w:cas	R3<_
w:casa	6<9r
w:caso	M-1g
w:ce	Xc2J
w:celle	XBd8
w:certificat	HH?f
w:cessazione	K?M[
w:cette	KaFD
w:charg	IM@a
w:chi	fQ1@
w:chiedere	JFGb
w:ci	a_C<
w:cirugía	GF:g
w:claim	DB8p
w:client	_E2Z
w:cliente	;APa
w:close	aBFF
w:cobertura	:X9W
w:code	9EFk
w:come	G6ZT
w:como	L@8_
w:completion	WrK/
w:compte	^Y;C
w:compter	?SQP
w:comptez	H@?j
w:comunica	]Gc5
w:conclu	DJaG
w:condicion	XXV=
w:condition	aZQ;
w:conservé	B;=j
w:consommation	9HHh
w:contester	J7Ek
w:continu	]I_;
w:contract	ZRd5
w:contrario	_T;G
w:contrato	F9aQ
w:contratto	PNg<
w:copertura	Y=?S
w:court	X[Y;
w:cuando	DEEa
w:cuenta	EV=S
w:cuota	E3?m
w:current	^@CM
w:customer	UE=X
w:d	RG>Y
w:d'avance	_DW>
w:da	?aNN
w:daarna	<WSN
w:dag	Z^E?
w:dal	4MO_
w:dalla	M[<P
w:damit	K1Wa
w:dan	I*R^
w:das	[ZQ=
w:data	L^_8
w:dato	F9Dl
w:davon	NJ>]
w:day	PC?]
w:debe	^]_6
w:della	U]2M
w:delle	T5A[
w:demande	XJ=S
w:den	iK7G
w:dentro	<^@I
w:deposit	G?Hh
w:depui	P;8e
w:des	ML3_
w:descuento	CX9V
w:desde	8aCI
w:desistir	GLDb
w:despué	13Ll
w:deuda	MD@d
w:deux	Q85k
w:deve	N:C_
w:deze	>hS:
w:dice	bE4N
w:die	O0Ff
w:diritto	K:<d
w:disdetta	[RZ;
w:dispone	Hl=5
w:dispose	K=Ef
w:disposez	>aAQ
w:dit	=L>b
w:dite	K@F[
w:doce	LId=
w:doen	=B3r
w:doet	fJF<
w:doit	X8BY
w:don't	JBEe
w:donc	F?9l
w:donné	aD=K
w:door	J8UT
w:dopo	J%Q_
w:dos	LD>d
w:droit	?RaF
w:du	MS_@
w:due	LM1a
w:dura	M?aA
w:duración	C>p8
w:durante	>?3v
w:durata	E5g?
w:durch	AGHf
w:durée	E4k>
w:dus	;8<s
w:duurt	?Ce?
w:délai	MW.X
w:dépôt	IaGB
w:día	Qa9I
w:dürfen	ICIc
w:eerste	K@aH
w:ein	=S2b
w:einde	jG7?
w:eine	-d@M
w:einer	W<AV
w:einhaltung	eLL<
w:einmal	EFaD
w:eintrag	K@Ef
w:elke	B<;o
w:elle	e<_7
w:email	QL;Y
w:end	=@XY
w:ende	bGBD
w:ending	GIf<
w:ends	PH9X
w:ensuite	T>>]
w:entenderá	aIX;
w:enter	<LKc
w:entiende	aIY=
w:entre	?aGO
w:entro	5a8S
w:equipo	G=Di
w:er	K<TV
w:erhalt	MeL;
w:erhalten	JdJ?
w:escrito	aC=G
w:essere	;@R_
w:esta	BcO@
w:este	Z@CX
w:está	<D]O
w:euro	@a]>
w:every	EG>h
w:expiry	VJ=V
w:extend	[I?O
w:extract	TVZ@
w:factura	?[DM
w:facture	GeB<
w:fait	Z?XC
w:fall	]5=O
w:fattura	Cg@=
w:faut	aI@F
w:fecha	Y3RN
w:file	FKGb
w:fin	a1MI
w:fine	o@=4
w:fix	KCKa
w:fixed	JHe=
w:for	J?OY
w:fort	UJ;]
w:fr	Cg6A
w:frai	=aBJ
w:frist	TJ?S
w:from	WP7T
w:further	XaS<
w:für	A<R]
w:gaat	@DK]
w:garanti	LGEb
w:garantie	C:-v
w:garantía	FC6k
w:geben	AA:k
w:geen	K:9f
w:gegen	F+Fz
w:geht	jEE<
w:geschlossen	GJf:
w:get	??:r
w:gilt	D3cE
w:give	Q?<[
w:giving	ALKa
w:gli	P[<L
w:go	BJHa
w:graag	V?@[
w:grati	D;7r
w:ha	B0aP
w:haben	N8Ka
w:hace	B=>m
w:had	U=VK
w:hai	;WXI
w:hand	DFCc
w:has	X:QN
w:hasta	0OPa
w:hat	U5J]
w:have	U2/c
w:hebben	b?]:
w:hebt	9]XG
w:herinner	KeJ>
w:hinweise	FAEg
w:home	EJDe
w:house	CH@f
w:huur	I4Fg
w:huurder	Q=;c
w:hábil	7NN]
w:höchsten	GEBd
w:igual	XIa:
w:ihnen	0Q1e
w:ihre	=FEd
w:ihrem	DKGb
w:im	LY@R
w:immer	=CQ_
w:inachtnem	aI:G
w:informe	BHFc
w:initial	NGd<
w:innert	Fi@:
w:internet	EaY;
w:into	I<^L
w:inviata	K;=e
w:invitiamo	NbK>
w:invoice	DZ>L
w:iscritto	cFD?
w:isn't	PdF<
w:issu	Kea4
w:ist	>V[I
w:it's	Z>SJ
w:its	P?@c
w:iva	AA7j
w:jederzeit	:FCi
w:jetzt	?A7n
w:jeweil	OCaC
w:jusqu'au	Q=WK
w:jusqu'à	BGJb
w:kan	a@8O
w:kann	I_@J
w:keine	9F@k
w:kept	LI;g
w:klachten	I.Em
w:km	MD>c
w:kommen	aYG:
w:komt	Q?:c
w:krijgt	3U5]
w:kunnen	DIEb
w:kunt	@BEk
w:können	Q2@c
w:kündigen	bACC
w:kündigungsfrist	g@6?
w:l	77Cq
w:l'abonnement	L;MZ
w:l'anno	[?<Q
w:l'app	PD:b
w:l'envoi	CaBF
w:l'échéance	W?;U
w:laat	W;BS
w:lang	>2]J
w:las	FQ"g
w:last	6?ZR
w:late	GU8W
w:later	6BCp
w:laufzeit	R9k7
w:laut	TA?Z
w:lavorativi	M0Ck
w:lease	QHc>
w:least	WB2X
w:leest	;Eq/
w:left	KGAa
w:lei	=[?N
w:les	5O.j
w:less	^?CO
w:lettera	GI9g
w:ley	K[=O
w:limite	55At
w:livraison	U4Jf
w:llegado	dJG@
w:lo	KT2]
w:location	<DZR
w:loi	?QBZ
w:long	bMF@
w:loopt	N:YM
w:looptijd	FGl4
w:lopende	]HS?
w:los	0R"m
w:luego	F@>k
w:länger	DEGb
w:läuft	N@aI
w:maand	BK@g
w:maar	d?Z:
w:mail	iV;:
w:make	H9;j
w:mancanza	F^9Q
w:massimo	D?Af
w:matter	EKAg
w:may	<A<t
w:me	f29I
w:medico	G?/u
w:meer	T7=i
w:meet	AIBb
w:mehr	V=TM
w:meld	@=;o
w:melden	>.Fv
w:member	[E:Q
w:meno	aH?G
w:merci	a]I=
w:mes	8EEm
w:met	W*JT
w:mindesten	P=>b
w:mindestlaufzeit	UK^>
w:minimum	A?bI
w:minsten	U<=S
w:mismo	O@ZJ
w:mit	O?H]
w:moet	a=BZ
w:mogen	AA@j
w:moin	a4/Z
w:mois	MW^?
w:moment	2B;x
w:momento	8KHg
w:month	?G@m
w:mora	H;8o
w:more	GA>j
w:move	M@C[
w:muss	a??P
w:must	a9OM
w:más	>3+~
w:máximo	B?;o
w:médiateur	L@Ha
w:médiation	MCFa
w:médical	HH;i
w:müssen	OV?O
w:n'a	FCGd
w:na	<PB^
w:naar	WF:X
w:nach	8a/[
w:natural	8b5O
w:ne	R1*f
w:need	AI@e
w:nel	B^9L
w:net	Bp05
w:netto	IW>M
w:neue	CFGe
w:new	3<]P
w:next	:G;n
w:ni	=E>j
w:nicht	cPED
w:niet	]M+P
w:nieuwe	QE=Y
w:no	^&TI
w:noch	?6Fi
w:nog	6Z,Y
w:noi	S@?Z
w:nos	UcG>
w:nosotro	:@Kd
w:not	XC6V
w:notice	PA?_
w:notre	CU;X
w:nouvell	GL?g
w:nuevo	S77i
w:number	QH@a
w:numéro	I?YO
w:nuove	6KBi
w:nur	T6aD
w:o	WY8K
w:obra	G@8m
w:oder	R=>d
w:off	B0a]
w:oggetto	C:bI
w:ogni	A=3u
w:ohne	7dRB
w:old	IH:j
w:oltre	=b9H
w:om	=MF_
w:on	@;YX
w:once	B:?m
w:one	RI7a
w:only	HFaB
w:ons	R2QS
w:onze	:GSV
w:ook	9G>n
w:op	PHaA
w:open	DC?g
w:opgezegd	>F:h
w:opnieuw	FC9k
w:opzegg	dJ<E
w:opzeggen	cC;B
w:opzegtermijn	L5Da
w:otro	U;KS
w:ou	Ha1O
w:oud	LH:f
w:out	Q;IW
w:ouvrabl	P;Ca
w:ouvré	M47i
w:overeenkomst	BGe>
w:paga	]0>W
w:pagamento	=^;L
w:pago	@U=U
w:paid	AM5^
w:paiement	?>;j
w:par	cMX9
w:para	RcDB
w:park	GB@h
w:part	a?IM
w:parte	U9YJ
w:parti	W>>U
w:partir	5P@c
w:partire	L?E]
w:pas	L20i
w:pasado	C=>l
w:pass	J>Dg
w:passé	Fc9L
w:pay	HDAb
w:payable	KmG3
w:payment	GW8S
w:pendant	?6>n
w:per	a/JU
w:periodo	a@XB
w:permanencia	:?gE
w:person	AKFc
w:peut	?25s
w:più	Ja-Y
w:plan	RE@]
w:plazo	>Pi<
w:please	DfLD
w:plus	O53k
w:podrá	P:?_
w:por	aDX@
w:possible	<F@h
w:possono	CDIe
w:posto	C^7N
w:potenza	K@Gf
w:pouvez	Y@KV
w:preaviso	g>7A
w:premium	@CJb
w:presentar	FEEf
w:presente	8i4G
w:previo	f>BC
w:prezzo	;HYV
w:price	?IL]
w:prima	Z:,V
w:primero	DD<i
w:prorogato	UI9]
w:prorrogado	YJa:
w:provider	HJDb
w:préavi	o11>
w:présent	F:R[
w:prévenir	8FAk
w:prórroga	[D8K
w:pued	=BAi
w:puede	DO6a
w:puis	E;XT
w:put	KHAa
w:può	81=v
w:période	<I[V
w:qr	MkK5
w:qualsiasi	>KIb
w:quando	;[9S
w:que	O"S]
w:queda	O8YK
w:qui	b_S5
w:quindi	?T6Z
w:rata	<@Bl
w:rate	J?XO
w:reach	OX@N
w:read	HKEa
w:recedere	4C@q
w:rechnung	>hB>
w:rechnungsdatum	NiN6
w:rechtzeitig	;HFf
w:recibo	?a;H
w:reclami	L?Ef
w:recommandé	fSH;
w:recommandée	dGR:
w:reconduction	M?OT
w:reken	D]Y?
w:remboursement	K:Gj
w:remplacé	IA5n
w:rendez	GEIb
w:renew	aQFC
w:renewal	7O;i
w:renouvelle	^MZ>
w:renouvelé	SI8Y
w:renovado	eJAC
w:rent	LF<b
w:rental	TB@W
w:renueva	eGK?
w:repart	VK:W
w:report	J>Gh
w:rest	?CYM
w:resta	>B8s
w:reste	C;Al
w:return	P8Ce
w:ricevimento	KaGB
w:richiesta	=:Do
w:ricorso	K6An
w:rien	>90t
w:rinnovo	W=aC
w:rispondiamo	LEIa
w:ritardo	K=Df
w:ruht	JCLa
w:rule	aG@L
w:runs	_Ha=
w:règlement	UTV?
w:réception	SV:O
w:réclamation	J:Eg
w:régler	LgI9
w:réponse	KFDa
w:résiliation	fCC@
w:s	M;ZN
w:saisir	MABg
w:salvo	aS>F
w:same	QJ7^
w:sans	45Oi
w:sarà	AR?V
w:sauf	e>MA
w:scade	?Gf<
w:scadenza	a3MO
w:schreiben	OeD<
w:schriftelijk	i4BE
w:sein	c<9L
w:seit	E@Ei
w:senza	/WWP
w:sera	KJ)h
w:service	P>=a
w:servicio	QS8Q
w:si	]H>P
w:sich	J4S]
w:sie	ZI:T
w:siempre	?EDh
w:siguient	;a>M
w:siguiente	UP@M
w:since	I@8m
w:sind	:@WZ
w:solito	MFAa
w:solo	W>VI
w:somme	IgG9
w:son	U4;c
w:sono	;OcC
w:sont	:Z3T
w:sospendere	Ha@L
w:sous	OK8[
w:souscrit	KMaA
w:später	AIBf
w:spätesten	RY=J
w:staat	I>;k
w:stand	JC8h
w:standard	aGIB
w:still	IH>f
w:stoppen	aFAF
w:su	P0SU
w:subject	F?7j
w:sul	fC2K
w:superada	IH9f
w:sus	HD@a
w:take	8/Ot
w:tard	NK5a
w:tarif	?E=j
w:tegen	d@4H
w:tell	X8D_
w:tempo	7ZQV
w:ten	IP;[
w:tenant	G?Fe
w:tenzij	a@6O
w:term	IEm9
w:termijn	b@R>
w:termina	E>PW
w:terug	G?Fc
w:tevoren	X9=P
w:textform	aB8P
w:than	LA8e
w:thank	MM;g
w:the	I:Sa
w:there	[E8Q
w:they	<DBl
w:ti	=D9l
w:tiene	85Kf
w:time	HX4X
w:tomador	MK@W
w:ton	WBc:
w:tour	FGJa
w:tous	LADe
w:tout	@6@p
w:toute	W;[H
w:transcurrido	H]<N
w:tras	J@Ee
w:trascorsi	E7Cm
w:tribunal	K@?j
w:tu	S8aG
w:tutto	T3:i
w:término	bIc2
w:u	0XTO
w:uiterlijk	UL8U
w:un	VY@J
w:und	QMc?
w:under	>DZN
w:une	=JaP
w:unles	lPG9
w:unpaid	Ka?J
w:uns	i/5H
w:unter	iAI@
w:up	K<VT
w:us	U=<_
w:uso	PFg9
w:usted	LX3T
w:uw	R-N]
w:va	Z+HZ
w:vale	B6XN
w:van	]VQ=
w:vanaf	?^0Z
w:vanno	G>>m
w:vanzelf	EBaG
w:vast	D@bE
w:vencimiento	[d.?
w:verlengd	bBV?
w:verlängerung	DD8f
w:versement	BaBE
w:verser	KlI5
w:versé	E8Dk
w:vertragsende	OD=c
w:vez	EV<W
w:vi	IT^@
w:via	_6Z>
w:viene	Z??Q
w:vigencia	SAh7
w:visit	;GCk
w:voldoen	NaN?
w:vom	O7K_
w:von	IO@Y
w:voor	F0aL
w:vooraf	T?<W
w:voortgezet	NJ4d
w:vorher	V7GS
w:vos	Q2Ha
w:votre	Q&gD
w:vraagt	B6Hm
w:vóór	UK;[
w:wait	aF8P
w:was	><VT
w:we	VE;Y
w:we'll	;[_@
w:weer	;?5r
w:weg	6LGi
w:wegen	UB@Y
w:weiter	S?MR
w:wel	eSI9
w:wenn	[P6N
w:wer	N;7]
w:weten	[8:P
w:when	DIHd
w:which	7AR[
w:who	cFDB
w:wie	OR6^
w:wieder	L7Pa
w:wij	1JMb
w:wil	aD@D
w:wilt	>UJ[
w:wir	<a;Y
w:with	DMAa
w:within	>T:Y
w:without	AY9W
w:worden	R,<d
w:would	GMGa
w:writ	d>MD
w:written	bG<G
w:während	K@Ef
w:x	F@8i
w:y	KEaH
w:ya	G6Cf
w:year	_G@J
w:you	I0X[
w:your	F2cN
w:zeggen	VY8K
w:zeit	HZ?O
w:zij	RJ:Y
w:zijn	Za<=
w:zit	AGcC
w:zonder	RF;_
w:zu	:]0U
w:zugang	HaLA
w:zum	fP;B
w:zur	?LG^
w:{x}	S9hC
w:¤	1TLV
w:ça	VE6d
w:è	O:H]
w:été	45_R
w:être	J2Am
w:überweisen	JlL4`,
};
