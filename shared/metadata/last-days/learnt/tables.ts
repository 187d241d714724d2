// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.148, 0.427, 0.108, -0.058, 0.017, -0.047, -0.054, 1.091, -0.009, -0.131, 0.285, 0.033, 0.081, -0.066,
    0.664, 0.013, -0.018, 0.133, 0.012, -0.074, 0.173, 0.282, -0.161, -0.16, -0.042, -0.314, 0.404, 0.078,
    -0.148, 0.21, -0.138, -0.256, -0.321, 0.403, 0.056, 0.219, 0.076, 0.075, 0.129, 0.265, 0.067, -0.238,
    0.007, 0.178, -0.44, 0.399, 0.002, 0.114, -0.108, 0.047, 0.369, -0.085, -0.146, -0.052, 0.148, 0.416,
    0.653, 0.019,
  ],
  [
    0.243, 0.155, 0.836, -0.2, -0.334, -0.139, -0.087, 0.082, -0.103, 0.338, -0.022, 0.529, -0.224, 0.101,
    -0.039, 0.834, -0.237, -0.05, 0.322, 0.089, 0.026, 0.676, 0.265, -0.2, -0.286, 0.233, 0.196, 1.11, -0.145,
    -0.182, -0.213, -0.275, 0.484, 0.428, 0.21, 0.016, -0.088, 0.625, 0.28, -0.128, 0.231, 0.079, 0.326,
    -0.492, 0.078, 0.001, 0.038, 0.271, 0.403, 1.263, 0.827, 1.378, -0.321, -0.125, -0.378, 1.535, -1.326,
    -0.795,
  ],
  [
    0.226, 0.039, 0.029, 0.65, 0.137, 0.073, -0.021, -0.002, 0.227, -0.015, 0.002, -0.134, 0.256, 0.022,
    -0.151, 0.019, 0.509, 0.006, -0.181, 0.023, 0.14, -0.172, 0.037, -0.056, -0.089, -0.086, -0.219, -0.136,
    0.417, 0.07, -0.074, -0.093, 0.116, -0.084, 0.32, -0.136, 0.301, -0.23, 0.058, 0.036, 0.088, -0.207,
    -0.159, 0.705, -0.046, 0.336, -0.002, -0.003, 0.067, 0.534, -0.173, -0.074, 0.334, 0.006, 0.171, -0.174,
    0.19, -0.01,
  ],
  [
    0.378, 0.03, -0.313, 0.022, 0.735, 0.122, -0.069, 0.133, 0.09, 0.717, -0.252, 0.158, -0.003, 0.201,
    -0.295, -0.226, -0.079, 1.099, 0.221, -0.189, 0.274, -0.517, 0.397, 0.449, 0.107, -0.108, 0.089, -0.226,
    0.103, 0.662, 0.025, -0.041, -0.423, -0.062, 0.267, 0.357, 0.077, 0.166, 0.153, 0.14, -0.045, 0.428,
    0.046, -0.04, -0.641, 0.066, 0.05, 0.537, 0.064, -0.741, 0.245, 0.222, 0.096, -0.206, 0.229, -0.261,
    -2.555, -0.281,
  ],
  [
    -0.094, -0.085, -0.111, -0.121, 0.072, 0.588, 0.007, -0.133, 0.048, 0.195, -0.028, 0.027, 0.113, 0.247,
    -0.174, -0.074, 0.052, -0.097, 0.603, -0.05, 0.023, 0.128, -0.044, -0.041, 0.279, -0.256, 0.187, -0.073,
    -0.225, -0.034, 0.593, 0.341, 0.216, -0.083, 0.134, -0.146, 0.855, -0.389, -0.211, 0.105, -0.054, 0.222,
    0.228, 0.775, 0.065, 0.3, 0.155, 0.479, -0.291, 0.003, 0.078, -0.173, -0.064, 0.31, 0.107, -0.313, 0.099,
    -0.183,
  ],
  [
    -1.208, -0.155, 0.006, -0.155, -0.055, -0.058, 0.196, -0.145, -0.01, 0.025, 0.062, 0.054, -0.07, -0.033,
    0.111, 0.228, 0.057, 0.105, -0.02, 0.389, -0.084, 0.201, -0.147, 0.207, 0.172, 0.411, 0.057, 0.247, 0.234,
    -0.084, 0.168, 0.597, 0.302, 0.082, 0.076, 0.254, -0.075, 0.265, 0.184, -0.007, 0.003, 0.338, 0.055,
    -0.324, 0.42, -0.374, 0.075, -0.086, 0.272, -0.403, 0.08, 0.219, 0.106, -0.09, 0.139, 0.288, -0.689,
    -0.022,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05705,
  lines: `a:!	30/1J~
a:#	ME7E_h
a:%	I=S@7_
a:.	RDIFUc
a::	2;PCXl
a:;	E:RSNW
a:?	~=)@H-
a:aan	b9RD<S
a:abbuchen	3?GFGn
a:abgeben	SGS=NP
a:abgebucht	3m:DD>
a:ablauf	FK7T8p
a:abo	aK:Jd7
a:abonnement	YD5U?U
a:above	RLGM@Z
a:abzug	sMDIG+
a:accept	dLKKGB
a:acces	gL2I>S
a:account	ZPH@ZE
a:ach	1>LMNn
a:action	VA@DUT
a:actual	GMINFf
a:added	CG9D@g
a:addres	DIa@TF
a:advance	[HVB:G
a:af	Vd,XU4
a:affect	AJGONd
a:afgeschreven	W9;J=Y
a:after	OD]?MD
a:afterward	CC]@7P
a:again	B@G?,k
a:agency	aHbC<6
a:agent	HKbKFG
a:agre	U@NLKO
a:agreement	KGUB<Z
a:ahead	*aKI>^
a:al	O?BOPZ
a:all	=;E:;r
a:alla	ILNJ7d
a:alle	&3(@tF
a:alleen	9@=A7o
a:allow	J@'I;t
a:along	HH<K^P
a:already	0D)9E~
a:als	3CG^G[
a:also	VD_BS?
a:altri	V9P;9X
a:altrimenti	TDRd/A
a:alway	aI>K?M
a:am	3ER?Oa
a:amende	=LKLIe
a:amount	[?7H=U
a:an	W5VNJI
a:anche	9?OUOT
a:ancora	FMD>@f
a:and	PJSE=^
a:ander	D?DlH;
a:anni	BIEJCd
a:anno	@DQG9_
a:annual	0E6[[R
a:another	76o]D9
a:answer	@M>J=k
a:ante	UJa=GB
a:any	L;Q9VS
a:anyth	E>PDSa
a:app	ZA_VL:
a:appear	JL@KJ]
a:appli	AL:K<l
a:application	RLSJb:
a:apply	0FlCFF
a:appointment	:MFHWc
a:approv	5?3H:q
a:aprobó	>H?KAi
a:aprè	S;YO7N
a:are	B6^N]G
a:arrive	[MBN=T
a:art	FIaMAE
a:as	WCM=NR
a:asked	A@]D=U
a:assessment	=MYNH]
a:así	:[?FB[
a:at	<@OQ[W
a:atm	8IIMFk
a:au	O=QIOT
a:auch	?G6B7r
a:auction	aMALY3
a:auf	a2KC%X
a:aus	4<W=MX
a:authority	EMeMK@
a:auto	:KLGHa
a:automatisch	Y@?DMX
a:avant	6Aa>QJ
a:avec	<9@SYS
a:avez	KNGOMa
a:avoid	HB_[Y9
a:away	:EOTYT
a:año	QZ=HB[
a:años	RRL95Z
a:b	P<@ASV
a:back	K6P0aN
a:bag	RKVI@R
a:baja	[ER76R
a:balance	C2YA9b
a:band	cIBL/K
a:bank	ZD6M.Z
a:bar	IB=H@c
a:base	EKCKLd
a:batch	>I>K>n
a:be	S>RJQK
a:beantragen	FK_CM<
a:because	9T]WJL
a:become	9L]HEN
a:been	C@9C9v
a:beforehand	ZM[JJ=
a:befristet	BK_I?K
a:begin	F@ZVND
a:bei	V7'PZS
a:beim	7DQRcA
a:being	dA_DA7
a:beitrag	5UHFHe
a:below	cMDGAB
a:betaald	eHJK8B
a:betaalt	TJ9C5e
a:betalen	3H8U=j
a:between	LE0HUa
a:bezahlt	DFYV:W
a:bien	DIHKFd
a:bij	W5/TUO
a:bill	9MVHUX
a:binnen	R:KHaB
a:birthday	@K^M?T
a:bis	ZB/AJd
a:bisogno	JKfIC?
a:bitte	HA:@/i
a:bles	aY<JD?
a:blijven	BE[U:I
a:board	=KEMAl
a:book	S@SB^C
a:borrow	FN?JI_
a:both	@I_Fa>
a:bought	ZK@J[K
a:box	CXb>MJ
a:branch	DLWL>X
a:brauchen	?WJG^C
a:bring	Q7G6^L
a:british	8DLFHk
a:burst	;J;K_N
a:bus	:DZD=U
a:busines	aKFMFA
a:but	EF%A1|
a:buy	BEYG<N
a:by	GVXD:V
a:c	*@ND#s
a:c'est	3E9[Ai
a:cachet	AKR];I
a:café	IHAIg<
a:cake	]LJL<I
a:calai	6JKOFl
a:call	G@;:Lf
a:came	0J<LBw
a:can	FBFLi?
a:can't	UFWKi3
a:cancel	LY;a[7
a:cancelaremo	jLG;=;
a:cancell	B=F56m
a:cannot	@KiGB?
a:car	:GRYc@
a:card	Z[ON=D
a:carri	AJYYY<
a:carry	7FfSMA
a:carta	>]_DA@
a:carte	LSV7TL
a:cash	L=/?3e
a:caso	;8RR_H
a:ce	O>K7N]
a:cent	DI>XCa
a:centre	8LGN;n
a:chang	9E_9RY
a:change	S;'H[W
a:channel	>HaIIB
a:charg	H]aa3;
a:charge	[KVY)C
a:chat	=MHN=i
a:che	3F^KHS
a:check	UA?FLY
a:cheer	8FIJAl
a:chequ	dGAGX:
a:chf	*ba=K@
a:chi	CE:C9n
a:child	7N:Dbe
a:chinese	LNANLd
a:chp	>IEK:l
a:christma	MG>G9i
a:chèque	dA?F>C
a:ci	ZXE@;Q
a:cinco	DL2JIm
a:city	=KBMIh
a:claim	,ClCTB
a:clas	6JBKUX
a:clear	RG;KAW
a:client	_JWJ8H
a:clinic	=J7J:r
a:clos	FB?BXa
a:close	bJ2F.]
a:club	JE:JpD
a:clubhouse	=LKMXO
a:coach	DD6<TY
a:code	<AN?V]
a:collect	FfUF:H
a:collection	MVT<RP
a:com	JNANJd
a:come	MQWHg:
a:coming	ZGYBd2
a:community	=KJNHe
a:como	[OW65J
a:company	=LBAPf
a:complete	>MALKa
a:compreso	X>IaM:
a:compte	Rb=A9H
a:con	@7TFVU
a:conexión	9J[LNZ
a:consommé	KNGOMa
a:contact	3IG@Kg
a:content	_K?LIO
a:conto	:Y>GCa
a:contract	.Fn]7@
a:contrario	=:ZV^.
a:contrat	aBPX96
a:contrato	=J=V]Q
a:cost	R?<B6b
a:could	9K=J<p
a:council	AM=J_K
a:count	QM<I_B
a:counter	dKaLE8
a:county	=HQK>c
a:course	>LXMc<
a:court	UG0UOP
a:cover	WTPZ4F
a:coverage	IMf@A<
a:cr	<<LMIo
a:credit	);]ADf
a:cross	4MAIFl
a:crown	BLGNDi
a:cuenta	gQ9@6B
a:cuota	2G8<8w
a:current	0KNFEh
a:customer	>MLC;c
a:cut	[H2DYT
a:d	=J=G;o
a:d'électricité	KNGOMa
a:da	03o3-a
a:daarna	=>l;X:
a:dag	;CU=WR
a:daily	5K?J_f
a:dal	W<5>XV
a:dalle	DG=I[L
a:damit	;J;DQk
a:dan	U;S?SO
a:dana	DLINDb
a:danach	4Ca^/<
a:dank	7FAGGm
a:dann	d@cI-1
a:dans	WC>WDT
a:das	ZR=_Q<
a:dass	aDVS9F
a:dat	C9TN3a
a:date	RDPN<V
a:day	aDNCDK
a:days	K8L@XZ
a:de	LG?4_Y
a:deadline	DI>J>e
a:debit	1lVD;C
a:deductible	;JRDE]
a:dei	BL=EVa
a:del	a5M>-W
a:delet	:K]KLW
a:deliver	ZJTE]9
a:delivery	XF:G:a
a:della	EB9FXa
a:delle	GH4]RT
a:dem	_L%S)R
a:den	U/R3[M
a:deposit	;AXG7b
a:depot	DNJOEa
a:der	Y8;aEP
a:des	FB=VM^
a:desk	PFaE8G
a:despué	LDaV::
a:detail	HHMI;a
a:deux	:KV5=a
a:deuxième	?KDKDg
a:di	BLA9Tf
a:dicht	JL?IDe
a:did	>K4D=s
a:die	/KXZIQ
a:dinner	@I@NMh
a:direct	*pWCR8
a:discharg	DNMOIa
a:disdetta	aC_7@E
a:does	NKbE>P
a:don't	O>DVNT
a:donc	9DKD3h
a:done	;APDP_
a:door	?HN9aZ
a:dopo	5=mW(<
a:dos	>BH:<f
a:douze	IV?FD]
a:dover	6JKOFl
a:down	?EaH;J
a:dr	aE:HFJ
a:drei	EHa<^=
a:drie	ACY>?]
a:drink	BKCI;h
a:driv	HLbH;L
a:drive	SGZH:N
a:driver	eJ=I=B
a:droit	LD:H=f
a:drop	PY9H:[
a:dry	/BIB:i
a:due	UAHG._
a:dues	NEAH>a
a:durata	LK<LKg
a:dus	O=@94f
a:dwarka	BJIMIb
a:délai	bHWDI:
a:día	SRT?6Q
a:días	@HMMHa
a:e	27ZUJV
a:each	iS>GCA
a:early	6JXJZK
a:easter	VN@M9V
a:een	B1SLST
a:eerste	eB@Ea0
a:effective	@KUJKR
a:ein	a_DJ.D
a:eine	1EB4Ug
a:einen	6ELZ8^
a:einer	DKc@IG
a:einfach	eA[T@3
a:eingegangen	FH=K<g
a:eingeht	dIAZ;4
a:eingezogen	Ua4CG<
a:either	RDNF?X
a:el	LG^6GM
a:electricity	BLAMIf
a:elle	C=kBD;
a:else	[HQ.RH
a:emergency	:E@MJn
a:emi	BLLNJa
a:employee	FLDFHa
a:empty	>MhIEP
a:en	W6aJKG
a:enclos	9GVIMS
a:end	<Fad3C
a:ende	CYf@J6
a:endet	EI8G;o
a:ending	1jGGFJ
a:ends	+EYRFS
a:energy	T@IKLW
a:engineer	8IS?ZU
a:enjoy	@K?JBh
a:enter	gMDJE=
a:entfällt	:>?F^^
a:entrada	HH?FXQ
a:entre	;?2CbI
a:entro	]K=J5U
a:entry	?M>LAi
a:envelope	OJ^Fa7
a:er	)UCYB^
a:era	BG@G@g
a:erhalten	aFV=;L
a:erreichbar	GLDD@d
a:error	8J8LEp
a:es	=J^N?P
a:ese	WGJ=YO
a:est	%?#4R~
a:estimat	MNANGd
a:et	VNaEFC
a:eur	c73;KK
a:euro	TIaL=H
a:even	FE=>jE
a:ever	MG8H5d
a:every	Fa>F>V
a:everybody	1HZ?9i
a:everyone	=JEMFh
a:exam	OK^I;H
a:example	'D<@9}
a:exception	pMAI^*
a:expir	>JhG:A
a:expiry	?LIJJ_
a:extend	=LhQD<
a:extra	YKAD;[
a:f	BEHDFd
a:factura	@:6b<X
a:facturé	<LRQa;
a:factuur	HFELAa
a:fail	YELVT:
a:faire	4I7<^a
a:fall	UDaA7G
a:fancy	5KcJAM
a:faute	WL=Ca>
a:fecha	9K^SAH
a:fee	FTRS:T
a:fees	+FTH9a
a:festivo	C?4C<n
a:file	p=UB0;
a:final	2FbH<O
a:find	aEFDGI
a:fine	aB/D8Q
a:finish	7G7LAs
a:fire	CKCK@f
a:first	BNT<LX
a:five	4L<[If
a:fly	KK_JZ?
a:follow	TCOA1X
a:for	DGEPHa
a:forget	eLGM?I
a:form	.EG:eR
a:forward	:H@JAm
a:found	XILB8T
a:four	-DSTUT
a:fr	LI8X=d
a:free	"<K?Mo
a:frei	@<AJ9p
a:fresh	DMcMBB
a:friend	7JZW>R
a:frist	IMaDGD
a:from	R<Y@9X
a:full	JTY8e=
a:fully	<MBNJd
a:further	X@m<;<
a:fällig	j6XAS0
a:für	@6aVLF
a:g	;K6L?j
a:gaat	]>MCQJ
a:gal	GNJOGa
a:garanti	bL@SD@
a:gas	PA=D8_
a:gate	MFVB1X
a:gb	=GSB<W
a:geen	aXG*2O
a:gegenstandslo	@NAEAe
a:geht	=FkB]-
a:gekündigt	JDOR?R
a:geld	jG@AB8
a:general	DL>NGh
a:genügt	BJ5hP6
a:gepland	JLKMaB
a:geschlossen	9C1BU_
a:gesloten	FH:I<k
a:get	9@:<Tk
a:gets	>LaMDV
a:gevraagd	@@XICZ
a:gezahlt	_L8JIU
a:geöffnet	FK@I>d
a:gift	5H<?;r
a:gilt	ED6_?]
a:giorni	GKaCIO
a:give	<=cM;Z
a:given	5GeGOI
a:goes	RSHGi=
a:going	]@UIAG
a:gold	=HaH?M
a:gone	6GV@dE
a:good	CGg@HC
a:got	JF9HRY
a:gracia	Q=>GBZ
a:grade	8L<IaU
a:grati	EL@IXQ
a:gültigkeit	JIaKI=
a:h	'3GTbP
a:ha	6@)?1~
a:haben	>=Q,)u
a:half	RJ:>TU
a:hall	B@3DaO
a:hand	aFKB7L
a:happen	_;1B5Y
a:has	K?>:Ue
a:hasta	PEQ=8Z
a:hat	[G2G9e
a:hate	YI^MK9
a:have	jB@KQA
a:having	VL;L@_
a:hay	0=P?aR
a:he	:KTJSU
a:he's	LM@H^N
a:hear	@LcA=P
a:heard	CJCONe
a:hebben	=9RVPX
a:heeft	[;CW0P
a:hele	CHCL:i
a:hemo	BGTIf6
a:her	dJNGT=
a:here	GFPF5_
a:het	@5KbRN
a:heur	@FA_Y>
a:hire	8JOJ?a
a:his	^K4J>T
a:hoeft	RDU=CY
a:hold	BG-:Xa
a:holiday	WELF<R
a:home	UAH>^J
a:hope	DE8E>j
a:hora	2BY>l7
a:hospital	=LDMaH
a:hour	/GSBcL
a:house	CIDEdK
a:how	_F9EZ>
a:hrs	YG.H5c
a:höhe	6VDZEV
a:i	a;MQGH
a:i'll	eF/C6W
a:i'm	eB;V6F
a:i've	QM9]?W
a:ich	YD6MD]
a:id	=KXL:Y
a:if	bDG?PI
a:ignore	cJ:G@G
a:igual	Bb9eC3
a:ihn	FKW:^E
a:ihnen	F>TT*Z
a:ihr	:<P:XY
a:ihre	aF9CDU
a:ihrem	LZ5BLR
a:ihrer	:^LS>I
a:il	Z;<S*f
a:im	PFS.NR
a:immer	FIbDCC
a:importe	];?JAM
a:in	?JUIVQ
a:inc	DJGMMe
a:inclu	WJ?LHZ
a:includ	1DaHA]
a:inclusive	<KYR@P
a:instalment	W?JMMQ
a:instead	Y:4@NX
a:insur	BLiLI9
a:insurance	N:OA=X
a:interest	NDcC3J
a:internet	BLMOJb
a:into	PIiW58
a:is	BBMIDc
a:isn't	4I^H=]
a:issu	AIgUG@
a:issue	a[AEG@
a:ist	:8@RKd
a:it	:>[GaR
a:it'll	=J>IQf
a:it's	X@MARM
a:its	aDYK.I
a:j	8JFLGm
a:jaar	;<T]*U
a:jahr	8FE_BW
a:jan	=NLNLf
a:je	VN;aHG
a:jetzt	LLaILG
a:jeweil	CMNI:d
a:job	CMZD>Y
a:join	=J/J@t
a:jour	TM=V:X
a:jusqu'au	LJDKHb
a:just	.FMF8a
a:k	SG>I@a
a:karte	J[<WU?
a:katja	ELDNm4
a:keep	W>U;;O
a:kein	XL@@EY
a:keine	;D3Z1k
a:keys	6LTL?j
a:kg	BIEH@d
a:kindly	HLFC?a
a:kitchen	FKAIDc
a:km	4@EATZ
a:komen	6Da/QY
a:konto	Q[B83T
a:kort	GL@DEg
a:kosten	SFHU?X
a:kostet	GH;KKh
a:kr	g44:.>
a:krijgt	8E;E5s
a:kunt	:K=?=k
a:kwh	0<PHAg
a:können	UE0bLG
a:kündigen	^E@h81
a:kündigung	>FX[Z/
a:kündigungsfrist	KKZ?KT
a:kč	a96?3H
a:l	<HXKAW
a:l'anno	6YRUUB
a:la	U=aRa5
a:laatste	@ChZ:2
a:land	;KDMHi
a:landlord	eHWKE:
a:las	B5WY_=
a:last	U>.IKf
a:lastschrift	7k@FH>
a:late	a@7EKJ
a:later	WYYTS9
a:lease	I@S]BK
a:leav	QA;c4P
a:leave	aB3k1J
a:left	%EeCOO
a:les	VA>7RX
a:less	8LYLAa
a:lesson	9L:XBm
a:letter	UIFD4Y
a:lettre	FKZ_?8
a:letzte	?YDaF<
a:level	HMGOCf
a:library	cIBF6S
a:licence	bH[@=;
a:life	6CDI@l
a:lift	@LEGJe
a:light	;[@IBa
a:like	:BJLVc
a:lindqvist	CJiLD9
a:line	IHcE5J
a:link	*GD8cl
a:lisbon	3>3Dg@
a:list	ZCa?&L
a:little	^M@N=P
a:live	VF7I6[
a:lo	(0nCJB
a:loan	;LFMIi
a:lock	]ZcD<3
a:london	9@8Io1
a:long	RZUG7G
a:longer	@Do3AD
a:look	AHXH4Y
a:los	NYO=FN
a:lose	OLdKA7
a:lost	GFt>.0
a:lunch	8DHM<n
a:là	AKVZa6
a:läuft	DLZYB<
a:m	"AMAaZ
a:ma	>FBG>l
a:maand	;7h46R
a:maanden	B@T89d
a:maar	CH@KDe
a:made	YE;<4]
a:mail	5K>fBT
a:mailbox	^K9L?P
a:maintenance	@KYIJM
a:make	cPSDU6
a:man	aL3G8a
a:many	AMDFbF
a:mar	=NLNLg
a:mat	=EaE?Q
a:mate	XCT?OE
a:matter	lK;K@;
a:may	VDA48f
a:mean	aK?JAI
a:mediodía	GFRFh5
a:mee	[>V?2M
a:meer	9<L:9i
a:meet	CNJMc@
a:mehr	ODPT1W
a:melden	=JG<ZW
a:member	LFUA;R
a:membership	a?6d;E
a:mese	2SOU.W
a:mesi	:9IK.j
a:met	J;X.ZR
a:meter	OJEMEa
a:midi	b<2DZC
a:mijn	?DX]-S
a:mile	>HNJ>a
a:minuit	SDWa:7
a:minut	@LNH0j
a:miss	aD@OMM
a:mit	:>IJKl
a:mobile	UDO@@S
a:moet	4HX=3f
a:mois	8VfCJ>
a:mon	OI]a%D
a:monat	U?F]>M
a:monate	=Ua7>Q
a:monday	3L?IDm
a:montant	cZ>A<@
a:month	UMJdIC
a:month's	[J=GHV
a:more	Q>P=GW
a:morn	GB=HN]
a:mortgage	RBbKBB
a:most	DMNKBa
a:move	*DVS1Z
a:moved	YNKJ3a
a:mr	3COH1o
a:ms	9F<B9l
a:muss	VF_6RA
a:must	ZE^@=A
a:my	ZG7D.^
a:más	AF?JCf
a:möglich	4IX3]M
a:n	^A"C8R
a:n'est	7BKAKb
a:na	7?;:[d
a:naar	M<L7WU
a:nach	LMPE<^
a:nacht	=B4G_R
a:nada	[HH[:B
a:name	7JhF/S
a:named	PJUL;Q
a:nd	=IBJaG
a:ne	V5^SO6
a:need	@6M8aV
a:neue	9BWS@Q
a:new	MLNN/a
a:next	A;aF_H
a:ni	>E6WCb
a:nicht	=HNVMU
a:niente	XJHZ<N
a:niet	H0NI4h
a:nieuw	GLMK?a
a:night	-DKEWZ
a:nil	'I?H?|
a:no	I1WMJV
a:nobody	NN@MV_
a:noch	aD3?TL
a:nog	a=5Q3S
a:noi	:=9B]a
a:non	K<Ub0L
a:none	DCaA:G
a:noon	"AG@eY
a:normal	LSaH[?
a:nos	?EWA?V
a:nostro	;HAECl
a:not	V3OJ<U
a:noth	+1WDBh
a:notice	fEX<X1
a:nous	T?U^T2
a:november	LJBKKa
a:now	W<;D3a
a:number	T=cB+J
a:nuovo	HHCJ:g
a:nur	HM@F7g
a:nächste	7D^X@D
a:o	bTKVT3
a:o'clock	WF<G9V
a:oder	iI7HGD
a:off	EHa37U
a:offen	jEILJ;
a:offer	MIM9ST
a:office	]=OF@P
a:ohne	^C^/KE
a:old	,?aC4T
a:om	H8DLu.
a:on	cNQS2G
a:once	JES[8T
a:one	<<P?La
a:ones	9Z<?V[
a:only	RBDAaF
a:ons	=B8VXQ
a:ontvangen	4@RA>e
a:onze	ZD69SQ
a:ook	<>3C:r
a:op	M=2U%q
a:open	f==@"R
a:option	7K>VBg
a:opzegt	@KF^FP
a:or	gCTZY%
a:order	ZFF=^G
a:ore	H4%Tv.
a:original	=LQKNY
a:ort	ADFMFf
a:other	aIXXE6
a:otherwise	VAU[K8
a:otra	SZK@TI
a:otro	@XWaG>
a:ou	eFW]*0
a:our	GC]B2X
a:out	^B4HeD
a:outside	]I<CVB
a:outstand	2E<IHm
a:over	E@L6Ma
a:overdraft	FLDNLa
a:overleaf	RNCK<a
a:owner	EIaH=Q
a:p	EB.DaP
a:pack	:I<JCm
a:paga	8F-=Um
a:pagato	SE9FFa
a:page	QC9H8b
a:pago	J<9CDd
a:paid	EA2LJi
a:pancak	KMKN@c
a:paper	iGIF0G
a:par	;H5W%r
a:para	A=VEWU
a:parent	1J=KbK
a:park	EH7Fh@
a:part	%CaPXH
a:pas	U5SPLD
a:pasa	_I@@/a
a:pass	VEGV8V
a:passano	JHUI7a
a:passport	LG?H;c
a:pay	o<0RHB
a:payer	ZY?;8Y
a:paying	<NGHUd
a:payment	Y/PEZE
a:payroll	JMINaC
a:penalty	bK=IBJ
a:pension	<M>@aX
a:people	HM?ab>
a:per	3S<SId
a:perché	^FW;>D
a:period	QJHD?^
a:permitt	HJKJ>a
a:pet	aCQJKB
a:phone	G=aYM7
a:photo	@F^J?O
a:pick	:LaY9A
a:pipe	;J9K^P
a:più	EJ<a@R
a:plac	SLRK;X
a:place	^J4ILW
a:plann	>I@NaM
a:play	>JeH^=
a:plaza	Y@:B:_
a:please	a@K;a8
a:pls	j@AAa,
a:plus	f>OMBC
a:pm	3@9RUa
a:poi	KC^Z7A
a:point	?MUHCa
a:policy	@GZ[a9
a:por	C?MW.b
a:port	EL@L?e
a:post	E@KQUV
a:pour	CT0WTZ
a:prei	@INA:_
a:premium	C:NAT_
a:present	a>BH@T
a:price	1VZANS
a:prima	QAY8NN
a:prime	HLDNLe
a:print	<F_T0P
a:pro	FIAZ;]
a:property	UCcHBB
a:provid	4DUHXP
a:pt	HL>b?G
a:public	bJYLC9
a:pump	6K9HFn
a:purch	@MMOOb
a:purchase	3XCKBc
a:put	PTS8NJ
a:póliza	aLBN@L
a:quai	HL;H7l
a:que	GHS9SU
a:queda	M?KJDa
a:questrade	CIKMLb
a:quien	>K<D9l
a:quindi	AHCGFe
a:quoi	UM;Ag1
a:quote	EK>LDf
a:r	Ka[@A=
a:rain	AK>K:i
a:rate	U>]C6I
a:rather	^H[R6F
a:reach	3IjF5N
a:read	JH=FLc
a:ready	aG@OEF
a:reason	ELOHaC
a:receipt	GG4GbK
a:receiv	&D@HA~
a:receive	8GZE@Q
a:reception	?KNI:b
a:recibo	?T6V?W
a:reconduit	=Gaa>/
a:record	DIBJAh
a:refund	?GK9][
a:register	:FX@ZM
a:rehearsal	<IHLAi
a:reken	MZ089Y
a:releas	^J8KDV
a:release	[G@GAQ
a:remain	i=:[:<
a:remov	CNaJ@E
a:renew	(P_ZOB
a:renewal	SGPh49
a:reopen	9NMNFl
a:repair	>LLHAa
a:replac	@LXKBT
a:report	QH^G4N
a:request	BH8KEk
a:requir	@E<JbI
a:requirement	;O@OIi
a:rest	iB9Cc+
a:resta	?Z7e8@
a:reste	:@;CAp
a:result	^DSC2I
a:return	BAH?Ch
a:rien	3VcY=?
a:right	TB^;PB
a:ring	RE<>0m
a:rinnovata	EM9a@Y
a:risulta	DJHLIe
a:road	MLKL=^
a:room	<E=H]Y
a:rosenmontag	GH>Jj>
a:rs	gD0B7N
a:rt	DLIMKa
a:run	HKCLh:
a:runs	DLa8a?
a:réglée	1EELJq
a:résilié	jFN9F<
a:s	OSVF4M
a:said	4G8G7w
a:salary	3IELGt
a:saldo	JS@WBU
a:sale	UINJ:Q
a:salle	FG;Fq3
a:same	GTPD@X
a:sans	0>4;Oq
a:sarà	[=U<IQ
a:saturday	>K9J[X
a:sauf	CF_9GK
a:save	8H7G>l
a:says	[J7IEa
a:schautag	AICLFd
a:scheme	IMDbB@
a:schon	:D=C<l
a:school	JEI?o7
a:schreiben	_G[SG8
a:schriftlich	;I-]e2
a:schrijven	=a?[<I
a:season	:K9YCf
a:seat	XE22eD
a:sec	EJIKGa
a:second	G>EG?b
a:security	JNbJ[7
a:sein	a>CaP5
a:seine	JIaKI=
a:seis	8?KX;a
a:selbst	GHC=aU
a:sell	_N^IG4
a:semana	B99GXa
a:sender	FK@IUY
a:sent	BI7@Tc
a:senza	WDY:3S
a:sera	[J^Q<=
a:serv	8K[Lc;
a:servic	=J_LJM
a:service	<CdDFJ
a:set	YJNA>Y
a:settl	2FCI:n
a:settle	^CFM@J
a:sgd	aL;NDF
a:shall	YGa6V6
a:she	dGSB5A
a:sho	HLILDb
a:shop	aDdHY/
a:short	6K7Haa
a:should	FFQHBa
a:shout	;LUJ=a
a:show	5@3<Or
a:shown	RL>KB^
a:si	/6W]MO
a:sich	CG[S?K
a:sie	JDUM=X
a:siempre	]_;Fa.
a:sig	@MMOOb
a:sign	PFO>OS
a:signature	EC4E]^
a:silver	;JZH=P
a:sim	CKILCa
a:sin	Q5N>4]
a:since	M>YGOL
a:sinon	OI=W9[
a:sister	BJ;HDk
a:sit	eI@JAJ
a:site	=ZUGAM
a:six	<ITMVX
a:skonto	oJ<I@?
a:slot	GLa7CX
a:sluiten	GGDIe<
a:small	QK@LIX
a:sms	XI>>]G
a:so	IH;9__
a:sofa	BN@KaP
a:soir	=EaTR:
a:sold	ZMHI_6
a:solo	8DM8+p
a:some	@K?KDh
a:somebody	QLS@e1
a:someone	KJ??bI
a:someth	?HHJM_
a:son	:K:CZb
a:sono	MHN[7M
a:sonst	DGAaJK
a:sont	BKDLDe
a:soon	8IAJ>g
a:sorry	PH<H>b
a:sort	WJQH5N
a:space	=MFMaX
a:sport	AI_Hj1
a:spring	5XEG;c
a:st	<KAK;m
a:staat	]E7:f@
a:stamp	QJ9FQY
a:stand	j=YE.;
a:standard	FH_H6K
a:start	[EHI*X
a:stat	@N_KZA
a:stata	LNANKa
a:state	5N@LGk
a:statement	CI9JCm
a:station	aKPE9L
a:statt	@;:F<u
a:statu	;EVG9W
a:stay	FSe6EH
a:still	7BaTRL
a:stilzwijgend	JKnGH3
a:stock	DN@LEd
a:stopp	8@CAaa
a:store	Y?ZIIF
a:storniert	>JIKIc
a:straight	NLDI8k
a:street	>J5J9s
a:student	TI@KCa
a:studio	?F:K>l
a:su	B4:MPf
a:subject	=L7KCn
a:suit	jDGC9<
a:suivant	AV@K@a
a:sul	AK>J?j
a:sum	l:1G>@
a:sun	AM>M;p
a:sunday	EJCL<e
a:suo	CJNX=Y
a:sur	@eA9SO
a:t	9D1F8t
a:tag	bFF[>7
a:tagen	BNEMLb
a:taken	I.8MRf
a:tard	^BTO9C
a:tarde	a?7=4Y
a:tarif	FHdHJ@
a:tarjeta	?^8BYN
a:tax	FQFAGa
a:te	UP:X[@
a:tea	WE;I<X
a:team	9JIKIe
a:tell	9HGSYX
a:ten	QD:DYQ
a:tenzij	=LY=JS
a:termine	aJ6<?Z
a:terug	<J[WX?
a:text	>JYMER
a:th	c<IL?F
a:thank	QEGF;_
a:that	T@bRR6
a:that's	bA2ZHF
a:the	bAKJKN
a:their	YEYX1A
a:them	AEA8Re
a:then	aFj?@5
a:there	XGQ@BO
a:there's	A=5Gab
a:thereafter	K^ZLF@
a:they're	5KSKBb
a:third	DMBNKc
a:this	H8PH,a
a:three	4>NA4i
a:through	5Y%F:}
a:thru	ILAMFi
a:thursday	RKEK4b
a:ti	CX8A8]
a:ticket	EAID.g
a:tiene	CCIDBa
a:till	%FEYiH
a:time	SIX?PK
a:to	P@=LTa
a:today	8G<MBo
a:todo	6a4]?L
a:together	FcEMEK
a:told	TJ?H=X
a:ton	aEI^A=
a:too	?LEGX]
a:top	]8XG;I
a:tot	:?.]O[
a:total	P?FD<a
a:trae	CGEHe>
a:train	;G8?Xf
a:transfer	9JKLGl
a:travel	@N5K^O
a:tre	6?I8ZX
a:troi	8MDEGg
a:tu	OaW>>A
a:turn	(B<b9i
a:tussen	2>6AaO
a:twee	VCQ@@X
a:tweede	^ZAI:H
a:twelve	;JI_?X
a:two	%<K:aY
a:type	KNGOKa
a:u	H.T:Fc
a:uhr	B/?Om>
a:uiterlijk	XI]D:J
a:um	4AFLR_
a:un	"N_H8]
a:una	E5"KQr
a:under	SGaC4G
a:une	9@Q9Ih
a:unit	VBZD1J
a:unles	WEx5E'
a:uns	K7&YLc
a:unserem	eDS>D=
a:unten	P_KNL;
a:until	XD(SS[
a:up	X;I:JY
a:upi	0>^ICZ
a:upon	aK]LI<
a:us	Q;WL=T
a:use	TV,GW[
a:used	AH_F0V
a:using	R@1EgE
a:usted	4?NA6h
a:utc	AJGL<a
a:uur	77-:w8
a:uw	YS=CUI
a:v	TDBH<a
a:va	^>J>+S
a:vale	CFM^8S
a:valid	<JLJF]
a:valt	TEeG<9
a:vanzelf	NNgIL7
a:variable	<MjML:
a:vast	DG2a5a
a:vat	*6r@A3
a:vehicle	]HKG=R
a:vereinsheim	]FCL8O
a:vereinskonto	iK@@C<
a:verlengd	ADUQ:U
a:verlengen	AK]L^5
a:verlängern	BKH_V3
a:verlängert	AIJU:a
a:verlängerung	BJ]R=B
a:vertrag	YK6ZFQ
a:very	aI@I>Q
a:via	^>HOT@
a:vier	AHPILa
a:view	QIEL@Y
a:visa	,a/H=_
a:visit	>LZI_B
a:voi	<I9_WG
a:void	II5@Bk
a:vollständig	@KFJ@j
a:von	L_>AMR
a:voor	#RL%Ob
a:vor	4QBQDa
a:vorher	@Fq5A7
a:vorliegen	EG8[YJ
a:vos	SA>N4d
a:votre	^O+H^E
a:vous	ZJa<X3
a:w	RKWK:Q
a:wait	cJTD3@
a:walk	>KVKcH
a:wall	AHBL@f
a:want	OF1YFb
a:war	6TAJ=j
a:warden	CMdMDA
a:warm	GLDDh;
a:was	>?GA7p
a:wasn't	BNHNJb
a:water	4EMG4n
a:way	TK9L<e
a:we	JKLEaL
a:we'd	WGSI:N
a:we'll	PYR9RJ
a:we're	Y<4I=Z
a:we've	:FDEYb
a:weather	;HLK<e
a:wednesday	AL=J3o
a:week	AUMJ-b
a:weekly	=HXHLQ
a:weer	[CH[>L
a:weg	TCg?:?
a:wegen	@J=F7l
a:weiter	:E[S7L
a:weken	BC5EPi
a:welcome	CD0FZd
a:well	OI7I9e
a:wenn	DJa5EX
a:went	CIBNKi
a:werden	2?LLT^
a:were	=G6J>t
a:werkstatt	CL?EX_
a:weten	>IWMPL
a:what	6Cc?DW
a:whatever	9GaKa7
a:when	a:eD)?
a:whether	SK1.kN
a:whichever	1GVD3_
a:while	@J9J@n
a:white	=LD?^[
a:who	jI7FLC
a:whole	dG?IBC
a:wieder	[SCV2I
a:wij	3PX;[Y
a:will	UOcFL:
a:window	jM:H7I
a:wir	KK:PKa
a:wird	7:AOIi
a:wish	2KJSQX
a:with	/NM?]a
a:withdrawal	1FHLDq
a:withdrawn	aJNLDD
a:within	;J1JDo
a:without	FYW8^A
a:wochen	@JgG?E
a:won't	F:VhBB
a:wordt	D6h^/<
a:work	-HS@U_
a:worth	:E>L;s
a:would	lFNFC9
a:wrist	HO=M^L
a:write	.F[84d
a:wurde	>G=NIm
a:x	C@>=Gl
a:y	SMaH:I
a:ya	3ZHZ<W
a:year	;8aV<N
a:yearly	<a?Bd=
a:yet	nKRLE3
a:you'd	QGW>WI
a:you'll	;@kCa=
a:you're	A^9b@V
a:you've	Z?G;@U
a:your	LTON;V
a:zahlbar	<NKNMd
a:zahlen	FJCFHa
a:ze	<IW=OR
a:zeggen	cJ=ZB?
a:zelf	>F8EQc
a:zijn	a2?QPJ
a:zit	FDXa7F
a:zonder	>HaKFH
a:zu	aJ<RVC
a:zum	PE.T1o
a:zur	PB:D^I
a:zurück	3H;QdR
a:zusammen	;GLMOb
a:zwei	4?J58j
a:zweite	DM=Ze9
a:zwischen	=D8CaG
a:zł	d57<.D
a:{x}	KL"JV~
a:¤	^NGH7X
a:è	CM<6"{
a:être	FFKb/D
a:über	8IVETY
a:übergeben	@MINLd
a:überweisen	mYFBC0
a:überwiesen	DEELMa
a:übrigen	CB;EVX
a:⏎	e6U1>K
aa:! !	5B<IPj
aa:# #	NF;B:a
aa:# %	S=RB-Y
aa:# .	;K5ObY
aa:# :	"@PGg[
aa:# ;	WD=K]F
aa:# a	?=W<aG
aa:# af	CdFGJ?
aa:# alle	EH@J]I
aa:# am	/>VBXW
aa:# and	S>4HZM
aa:# at	@L?JaH
aa:# b	8K7K?w
aa:# bis	aEAG1M
aa:# by	Xb7DZ6
aa:# c	=ENKD[
aa:# cr	<<LMJo
aa:# days	P;DC3e
aa:# de	8^.T5_
aa:# dr	VJIL>T
aa:# due	SLFM=W
aa:# dwarka	CJJMKa
aa:# e	JA8YWJ
aa:# each	lB]L@+
aa:# en	5@<B_O
aa:# eur	b?8?*N
aa:# euro	aPL8OF
aa:# f	=IUIUM
aa:# for	_;+Ah9
aa:# from	]G3A7]
aa:# gal	GNJOGa
aa:# gb	=GSB<W
aa:# goes	=cEHW?
aa:# h	"3<VfN
aa:# heur	@FA_Y>
aa:# hour	<MRNIa
aa:# hrs	LG.H9n
aa:# in	c=/Eh5
aa:# is	A?5EQk
aa:# katja	ELDNm4
aa:# km	9CMCVR
aa:# kr	^>:B9H
aa:# kwh	:J4KEp
aa:# kč	a96?3H
aa:# l	BLENKf
aa:# m	DKGM=g
aa:# maanden	LJ@LFc
aa:# month	PE?R;a
aa:# more	fJENJ>
aa:# no	ENKMf=
aa:# of	TD8I:^
aa:# on	YV-KEM
aa:# open	lEHKA7
aa:# or	9KXZEY
aa:# p	9D2FeJ
aa:# paid	1IILJs
aa:# per	P4LA[N
aa:# plus	aX=ILA
aa:# pm	4?:RV_
aa:# receiv	+HKMGu
aa:# service	<KYMKN
aa:# sho	HLILDb
aa:# till	1I8KbU
aa:# to	3U&NCq
aa:# tot	?F>XST
aa:# total	BLMNNb
aa:# u	5E=Ar2
aa:# uhr	D/BPj?
aa:# und	=D8CaG
aa:# utc	AJGL<a
aa:# uur	88.:q=
aa:# vat	.6wAC*
aa:# will	Z?0X_C
aa:# with	7H4LaX
aa:# x	>FFM=f
aa:# y	HH9HZK
aa:# year	8?[:1V
aa:# you	9LVMIZ
aa:# zł	d57<.D
aa:# {x}	M><JAa
aa:# ¤	_A0B2[
aa:# ⏎	_T7B6S
aa:% skonto	oJ<I@?
aa:. #	WIE?4[
aa:. after	aMaMG7
aa:. ask	5KNJ>d
aa:. no	P>NB:a
aa:. please	4McL6Y
aa:. thank	cHDNLE
aa:. this	fHBMJ>
aa:. you	KCA<,i
aa:. your	L>OC:Y
aa:. ¤	X<.P3Z
aa:: #	>?LFaW
aa:: no	ZL>G:R
aa:: {x}	bT4DZ@
aa:: ¤	WKTE3N
aa:; #	UJWK<M
aa:; after	KKPOa5
aa:; de	C@7a@Y
aa:; from	MLJI@[
aa:; if	IZYA4R
aa:; in	5:QS[K
aa:; otherwise	[MR]71
aa:; si	VHTb:4
aa:; the	ZGVC=I
aa:; we	=J5CXh
aa:; we'll	5LTK<d
aa:; your	LF@HG[
aa:a #	O9+HWU
aa:a day	bNTJ^1
aa:a free	@K@@?h
aa:a further	SKhLO5
aa:a la	Y<JaS8
aa:a las	I:T_X<
aa:a m	=IaGGM
aa:a month	_HVXR:
aa:a new	FDnD4?
aa:a penalty	bOLOD@
aa:a week	8F9E>s
aa:a year	YJZVD;
aa:a {x}	2J7KHt
aa:a ¤	BY?HH]
aa:a été	EF>FIh
aa:aan de	aIEI:O
aa:ab #	2:5?Em
aa:ab .	j?S@P:
aa:about #	HM>M]K
aa:account is	:aCKFR
aa:ach deposit	8IMMNf
aa:af .	aV<?PC
aa:afgeschreven .	Z:HMLL
aa:after #	KF:HRZ
aa:after which	NJUC3V
aa:again .	1H1I<w
aa:again on	GLNOJa
aa:agre .	W@?MMQ
aa:ahead .	6=YKFj
aa:ahead of	CNLOKa
aa:al {x}	8D"B+~
aa:alle #	073?{0
aa:allow .	JN@OFd
aa:alway .	eIDL@?
aa:am .	-E*IiH
aa:am at	HOBOJf
aa:am to	HMAL5j
aa:am {x}	Za0F7P
aa:amount ¤	:JNOOg
aa:an .	8E6XRc
aa:an den	?J=H]T
aa:and #	R@7GWO
aa:and a	2GPGTW
aa:and are	=KUMFa
aa:and between	KNEMMa
aa:and bring	^HaLB:
aa:and come	AK@NJf
aa:and ending	HM=ONe
aa:and get	1I5F9v
aa:and i'll	aH0D;T
aa:and no	WJiJG5
aa:and not	^OdIA/
aa:and noth	QI]D;F
aa:and our	7K:MFo
aa:and pay	HKCW3b
aa:and renew	?][@MI
aa:and so	aZVNG6
aa:and the	]<aB"I
aa:and then	AXbEa:
aa:and we	TBIV/Y
aa:and we'll	K.2FSg
aa:and we've	>M<NHj
aa:and will	<ITK=Z
aa:and you	IEVW,Q
aa:and you'll	9HZA^H
aa:and your	WPO3=V
aa:and {x}	RQ6J<e
aa:and ¤	aJ@MNE
aa:apply for	LOeNM;
aa:are not	:N2HIp
aa:art .	GJcMCB
aa:as alway	YJ?M?W
aa:as it	@NhKF:
aa:as its	ZKgHI9
aa:as usual	]V=L@I
aa:as you	A>0;Kv
aa:así que	<FAMEj
aa:at #	#@[K_N
aa:at noon	7I9G^V
aa:at ¤	3@RYDU
aa:au plus	_CUP@?
aa:au soir	>EaUR8
aa:au {x}	BH"J6~
aa:auf #	ILAMGa
aa:auf das	cIDDCH
aa:auf dem	l?079C
aa:auf ihr	5@AJLm
aa:auf ihrem	6KHJHj
aa:auf unserem	hI?AH8
aa:aus .	8?VASS
aa:avez consommé	KNGOMa
aa:avoid a	RK@FHV
aa:away .	>GXBOa
aa:año salvo	LKL?LY
aa:back .	0C=?_h
aa:back on	eE<A9M
aa:back to	[EFDa>
aa:balance #	6IDKJi
aa:balance ¤	/?ELOt
aa:bank transfer	FMMMFa
aa:be cancell	pLE>G5
aa:be charg	/fNW>=
aa:be offer	LMa;S;
aa:be renew	CMDa;T
aa:be sold	]N;Ka2
aa:be taken	Q5;RTY
aa:be the	ULW^E6
aa:be ¤	4@?MLq
aa:because of	;J8KGm
aa:because the	XFgEP1
aa:because you	<FEFJj
aa:before then	ZLaKB;
aa:before you	MJ_Ka5
aa:before {x}	XN>NE^
aa:bei der	SK?a_3
aa:bei uns	YA2YQH
aa:between #	R@5GaJ
aa:bezahlt .	MMfJB;
aa:bij de	cCSCY;
aa:bij ons	DH?=aS
aa:bill ¤	8DLFHk
aa:bis #	aGAH4L
aa:bis zum	NODLKa
aa:bis {x}	OB7BNf
aa:bleibt die	GLKODa
aa:book .	RG?KAW
aa:both days	FMdL^6
aa:bring a	>JKAg9
aa:bring it	XL@MZC
aa:bring your	MEEG@a
aa:british gas	8DLFHk
aa:brought forward	BKKMJa
aa:by a	@MCKXW
aa:by and	JMBMMd
aa:by bank	ANNNIb
aa:by direct	5eaIJ8
aa:by phone	PJWQ;L
aa:by the	(IFG7y
aa:by then	qJZKC)
aa:by your	ANGMMa
aa:by {x}	BAMF(o
aa:c #	CLJNJa
aa:can be	7JRDaV
aa:can you	5LJMaU
aa:can't come	DN8E[e
aa:cancel .	CI>bPD
aa:cancell .	aG=8:Z
aa:card .	8ISSa>
aa:card on	ONaMOA
aa:card will	HaVHF@
aa:carry on	@JSVUB
aa:cash to	VJ=IEN
aa:caso contrario	G;VUY>
aa:chang .	II;;_W
aa:charge .	bBD[B5
aa:charge your	U??XCO
aa:chf #	*caAMA
aa:child .	:OGM[a
aa:chinese new	LNANLd
aa:clos .	SJXFa7
aa:collect ¤	[cINJ3
aa:come .	RN?DWS
aa:come and	8KfK6H
aa:come first	<KSLSS
aa:come off	_ATKE<
aa:come to	*EcI@O
aa:con #	LRZI;M
aa:cost ¤	9F<LHr
aa:credit #	:DDLJg
aa:dag .	>H=AaR
aa:dal {x}	FL5JZ]
aa:dalle #	EH@J]I
aa:date .	VK;KFR
aa:date :	DMAMIf
aa:date due	AOOONa
aa:day .	VEI>1a
aa:days .	WMBK@R
aa:de #	3a>UVP
aa:de baja	aHE<;Q
aa:de la	P<WS4X
aa:de quoi	XM?Da8
aa:de su	AM;@[V
aa:de visa	FJDNEf
aa:debit .	IGbLKB
aa:dem konto	iB8;AB
aa:deposit ¤	8IMMNf
aa:der letzte	?YDaF<
aa:di #	KKENJa
aa:did not	EO<JDi
aa:direct debit	3f]G@8
aa:do noth	:K7J9m
aa:does not	:OfNNR
aa:door .	;GZ:d<
aa:douze mois	IV?FD]
aa:due :	AOOONa
aa:due date	RH>ICV
aa:due {x}	XLFL>R
aa:e #	INENEd
aa:e il	IBXF;W
aa:e non	@GVa9H
aa:e si	JJV>IR
aa:each month	gWION0
aa:een jaar	CCQ[6R
aa:een nieuw	GLMK?a
aa:effective date	IL9MNk
aa:ein .	Wa3@FB
aa:eingegangen .	7KDJ@l
aa:eingeht .	dIAZ;4
aa:eingezogen .	V]4CG?
aa:el {x}	RML;RN
aa:en #	QP7@XM
aa:en daarna	ECaJLQ
aa:en el	4BJOYV
aa:en la	ZV2<[L
aa:en met	LMEMAh
aa:en wordt	FFi7>E
aa:en {x}	XU<C1S
aa:en ¤	cHGJNG
aa:end of	JKfa91
aa:ends .	4IPV?V
aa:entre las	HH9HZK
aa:et le	^[RI:B
aa:eur #	R:=B_K
aa:euro .	Ya]C=9
aa:even if	VN>M_<
aa:f #	DKAL<f
aa:fail which	SIVXX"
aa:fall away	1H_JBV
aa:faute de	XM?Da8
aa:fee #	?JKLM^
aa:fee .	EMJL@_
aa:fee of	?KZMGW
aa:festivo .	HD:HAg
aa:follow .	ZM?LDU
aa:for #	QHVSb:
aa:for another	=BQS9W
aa:for chinese	LNANLd
aa:for christma	PK;KDd
aa:for good	?JOLFZ
aa:for the	T5O]RE
aa:for twelve	EO@ZJ^
aa:for you	JFY]W1
aa:for your	MZ8D3_
aa:for {x}	CNIOaG
aa:for ¤	aY%WD?
aa:forward #	<HIKHh
aa:fr .	MJ>HCg
aa:free .	3H4BaV
aa:friday {x}	IMJNGc
aa:from #	%B-HZa
aa:from the	C4fF>N
aa:from then	IKTH@S
aa:from your	7>OIF^
aa:from {x}	?LYNJS
aa:from ¤	;F9LEk
aa:fällig .	u<aF7#
aa:gas bill	8DLFHk
aa:geschlossen .	BI;I7p
aa:get a	8LFHYZ
aa:get the	7K9L<p
aa:give you	6FQB5f
aa:go ahead	8]@JAU
aa:go on	7IRaPK
aa:goes to	fG+Dd-
aa:goes up	:HGNMm
aa:gone .	:K?ChO
aa:gültigkeit .	JIaKI=
aa:h #	"=@ZTX
aa:h .	2?PVd@
aa:haben wir	>D2<?s
aa:hall .	2E>LUa
aa:has been	/?GH3{
aa:has to	eM[M?6
aa:have been	ZI0CQX
aa:have the	6FCAbZ
aa:have to	VGH:a@
aa:have your	aI<APC
aa:hebben wij	>IHMEf
aa:heur .	@FA_Y>
aa:holiday .	UK=KLR
aa:home .	eI9GX;
aa:home loan	BLLNJa
aa:how many	AMDFbF
aa:höhe von	:AJMIh
aa:if it	>JOGQT
aa:if that	XL=H?S
aa:if the	KK:MBa
aa:if you	ZPLJc0
aa:if you're	WH8EFV
aa:ihr konto	5@@JKn
aa:ihrem konto	WY?FBA
aa:il nostro	KJEHDe
aa:il {x}	]0"[5[
aa:im monat	HF:LKg
aa:im vereinsheim	_GCL8L
aa:importe :	S<CLFW
aa:in a	XG7HJU
aa:in by	UL<MUM
aa:in caso	G;VUY>
aa:in de	S?G5[L
aa:in der	+@.aMa
aa:in het	FF>EXQ
aa:in höhe	:AJMIh
aa:in our	aJKLCG
aa:in the	&@JNTb
aa:in your	]H,G5a
aa:inc .	DJHMMc
aa:insurance #	^AZHG?
aa:is #	aMCOID
aa:is added	AMJMKb
aa:is cancell	GJJC=g
aa:is de	LL^Ka:
aa:is enclos	EL?MLd
aa:is er	=]?<LU
aa:is for	ZI9K@a
aa:is good	KN<KFc
aa:is in	6ITJ@b
aa:is no	>M=EAh
aa:is not	YM@JBP
aa:is now	DL@NHd
aa:is on	4G8G;t
aa:is payable	:JMK_U
aa:is renew	=Mh^I2
aa:is the	fH8ZD<
aa:is unpaid	;JKOOh
aa:is your	_HEV;M
aa:is ¤	aG=LFK
aa:ist damit	CKENJc
aa:ist der	:G=^BS
aa:ist die	[CaC<=
aa:it .	M858Jk
aa:it back	.DSH]a
aa:it for	8KPKFe
aa:it goes	8E:@qB
aa:it in	FL;KU]
aa:it is	=InI>;
aa:it to	^K@DWE
aa:it up	9KXMBR
aa:it was	?LSLEU
aa:j .	>MLNNc
aa:je reken	9a@GGP
aa:keep the	UMUH]8
aa:keep your	MLNH@Y
aa:konto .	=T?@De
aa:konto ab	dAKNN>
aa:kr #	b>BC:@
aa:kwh #	<IIMKk
aa:kündigen wir	fK@<L>
aa:la cuenta	^];C;C
aa:la póliza	aLBN@L
aa:las #	#:Q_b=
aa:last .	YJ@IHU
aa:last one	ELXH@W
aa:late fee	?CBHFf
aa:latest .	YF-V?V
aa:le #	BA6Ii>
aa:le compte	SVDI@M
aa:le {x}	TZ>C/V
aa:loan emi	BLLNJa
aa:look at	MKGK9b
aa:m #	=G<H:o
aa:m .	+C]DUO
aa:m {x}	HLFLFb
aa:may be	gLeI>*
aa:mediodía .	GFRFh5
aa:met #	FFLMCb
aa:met een	EFc44V
aa:met {x}	LMEMAh
aa:minuit .	BJWa<9
aa:monday {x}	3MMMJk
aa:money in	7MAJ[[
aa:month .	O>3IJq
aa:month to	FNDc=E
aa:month unles	NOkIO8
aa:morn .	8LGMUT
aa:must be	?HaK<M
aa:möglich .	7JK9^R
aa:n #	hG/IDB
aa:n page	/LINKr
aa:need .	7B:FTj
aa:need do	:K7J9m
aa:need to	J;cC[@
aa:net pay	2MGNMo
aa:new one	:GZR>N
aa:new year	LN9NLj
aa:niet .	:CUAD_
aa:no longer	"En:DM
aa:no need	]?CHYE
aa:no se	S@_98K
aa:no te	B:DU=a
aa:noon .	.HaIXK
aa:not a	iNXH@3
aa:not be	)E:Dbf
aa:not take	XO=M>b
aa:noth .	4J9X9m
aa:noth to	4DANiD
aa:now .	5D?LLm
aa:number of	;O:LJl
aa:of #	cAJF7H
aa:of it	ON6aGZ
aa:of rs	dOKOF<
aa:of the	SD7=bK
aa:of your	8CR[0W
aa:of {x}	gG3MKH
aa:of ¤	SaLF2L
aa:off .	/@bI>g
aa:off your	:][FS?
aa:offer to	]MW>T8
aa:ohne abzug	lMFJH3
aa:om #	0>6>w0
aa:on #	AHaZ.M
aa:on .	5G<hCU
aa:on for	:BV^KJ
aa:on it	>MMNJd
aa:on our	@KBMGd
aa:on the	^J8?=V
aa:on us	8I9D>n
aa:on we	?jKNL7
aa:on your	1T@:Ng
aa:on {x}	SA"aG_
aa:one .	DK0FSl
aa:ontvangen .	4@RA>e
aa:op .	aDDJ:Y
aa:op de	=<YB6a
aa:op uw	4=AEBp
aa:op {x}	UY?GBN
aa:open .	JG=K>a
aa:open again	6M=NIk
aa:or by	@MMFXU
aa:or in	^Na[79
aa:or it	=GJAaS
aa:or ring	aMGKFI
aa:or the	OUNY^6
aa:or we	RK8Dj-
aa:or we'll	eNLM<A
aa:or your	XCP[J5
aa:or {x}	9IGF9r
aa:ore #	H4%Tw-
aa:otherwise we'll	LI]WC@
aa:out .	SL[I?G
aa:out of	AMKNDc
aa:over .	@Mb>a5
aa:p .	AI:HaI
aa:p m	=IBJcE
aa:page #	XD:H=Z
aa:paid by	GHcMJH
aa:paid for	RM7GDa
aa:paid in	@LENKe
aa:paid {x}	7NPOOi
aa:paid ¤	bIKMCD
aa:par carte	W?GIKT
aa:part of	:M>IaL
aa:pay #	:K?LFl
aa:pay the	vJ:>50
aa:pay ¤	ZK?ZCF
aa:payable {x}	=OONLe
aa:payable ¤	DLMNNa
aa:payment #	;JLMJi
aa:payment .	aEAM^=
aa:payment by	HIeON?
aa:penalty of	aOMODB
aa:per l'anno	CLFW?V
aa:per maand	=:4IDp
aa:per un	<LfGLW
aa:perché il	bJ?BDH
aa:permitt .	?LDLBe
aa:plac go	XMNL=U
aa:please .	aE/ATG
aa:plus tard	aEDW@B
aa:pm #	<@GJZU
aa:pm .	MG,aYI
aa:policy will	aK@^==
aa:pour douze	IW=GD_
aa:pour le	ZK<?]H
aa:purch #	@MMOOb
aa:póliza .	bMHQE;
aa:r #	Id4DNF
aa:rate .	VKbMK7
aa:reach us	DNMOHc
aa:reken .	5]FEFX
aa:renew automatically	DN^^C<
aa:renew for	<Mc_F=
aa:renew it	@KA>[c
aa:renew your	7_?8fC
aa:renouvelle sauf	HOiHK5
aa:rent #	FMKMKa
aa:rent :	@NgNL;
aa:rent ¤	-<D<_f
aa:return to	IJ=G4c
aa:rs #	:K9KJp
aa:rs .	pI?G85
aa:rt #	DLIMKa
aa:s .	_I9K7O
aa:same as	JFdNI?
aa:sauf si	IJbAL@
aa:schrijven we	?U@a=P
aa:se aprobó	>H@KBh
aa:sein .	aF4[U3
aa:seine gültigkeit	JIaKI=
aa:send it	5LBMTi
aa:send you	JM?U7a
aa:sera reconduit	IIaXC<
aa:sera résilié	gH<?H@
aa:service code	<KYMKN
aa:shall be	HMaEZ9
aa:should be	;KAM=i
aa:si no	8GWf4;
aa:si vous	@I[KY=
aa:sich um	MNX?MS
aa:sig purch	@MMOOb
aa:sign .	EMLL=_
aa:sind die	HN@_CM
aa:sluiten we	IGEKd>
aa:so don't	ZH@K:L
aa:so please	cDaI38
aa:so that	aY5FZ0
aa:so the	.G9E]k
aa:so we	IL=NW[
aa:so you're	;K@NIj
aa:soir .	>EaUR8
aa:statt .	EHCI2o
aa:stilzwijgend verlengd	LMgHK9
aa:stop .	>Lj;V1
aa:subject to	=L7KCn
aa:sun #	DN>MCj
aa:sur le	OUCI=S
aa:t #	GKELFa
aa:t m	HLFLFb
aa:take it	KM:;bQ
aa:take place	XO=M>b
aa:taken .	>FKNMf
aa:tard .	cICaG7
aa:tax #	3FCMGo
aa:tell us	5JMU^I
aa:thank .	6LIMLl
aa:that .	VIQa;E
aa:that is	<J[JA^
aa:that the	BK^7^E
aa:that we	XM@D_8
aa:that you	>I[X@P
aa:the #	oG<J=6
aa:the account	O:YJTL
aa:the app	CJcKE?
aa:the balance	[EaA86
aa:the bank	GJ=KV]
aa:the book	aK=H<M
aa:the card	[YgJI.
aa:the day	dI0D<Z
aa:the desk	1JdJEH
aa:the door	[J-E4^
aa:the end	JKfa92
aa:the fee	^DYIL=
aa:the first	hJ>KZ:
aa:the follow	NKaKDD
aa:the hall	?KJN6n
aa:the holiday	IL@ML^
aa:the house	=KDK6h
aa:the last	TCIV:Q
aa:the library	^IBG8W
aa:the list	PLLI6a
aa:the matter	lLEKA5
aa:the money	FIR;bJ
aa:the morn	=LHMVQ
aa:the new	AEJODa
aa:the next	3@VSSV
aa:the old	9HZJAO
aa:the other	[M?MBJ
aa:the phone	9GiEM7
aa:the premium	KM9E[b
aa:the price	=HHGaW
aa:the rest	cH=K[7
aa:the wait	XM_JA9
aa:the whole	cG?IBD
aa:the {x}	DM<NJj
aa:the ¤	aB6U;J
aa:then .	qEEH75
aa:then it	JNYM[7
aa:then on	THPI@S
aa:then the	.DeI<J
aa:then you	_LaLG6
aa:there is	TU6HR[
aa:this time	CL:DEg
aa:three month	=LEH=g
aa:through {x}	8X1HEg
aa:thru {x}	ILAMFi
aa:till #	:J9KcH
aa:till {x}	9N[MIW
aa:time .	XI7KaI
aa:time :	<L@M5s
aa:to #	8F%E6~
aa:to a	]FZE:A
aa:to an	XKbGD>
aa:to another	=O;QaF
aa:to avoid	HA_[Y9
aa:to be	aF@CWG
aa:to cancel	6J>cQM
aa:to do	Z?5JZJ
aa:to go	LLdHD:
aa:to have	MJ_F<O
aa:to keep	eJjG<*
aa:to other	fL=LT7
aa:to our	ALKJ?c
aa:to pay	lB::Y9
aa:to renew	JN?1nD
aa:to stay	[MXHT>
aa:to take	RNA[?Z
aa:to the	aTV;T5
aa:to you	ZI<?,b
aa:to your	-P@G>r
aa:to {x}	(H+HB~
aa:to ¤	?@JH<g
aa:tot #	CJ<Xb?
aa:tot en	LMEMAh
aa:tot {x}	KL@MGd
aa:total #	aH6JBX
aa:total payable	DLMNNa
aa:transfer to	<MONIg
aa:tussen #	4@<B[S
aa:two year	=NUJGW
aa:u #	>JDJ4q
aa:u de	BI8H=k
aa:u een	MMcIC@
aa:uhr .	'8KUeD
aa:uhr im	>B?GYP
aa:um #	3@AHWY
aa:un #	HKDMIe
aa:und #	RC9CaC
aa:und am	;ZTG;S
aa:und verlängert	IL[9GO
aa:und {x}	MC@GUZ
aa:under the	?NOG?]
aa:unit #	_D:I7M
aa:unles terminat	NOjLO8
aa:unles you	&Uy@<0
aa:unpaid .	2FGNLq
aa:unserem konto	aJKFLA
aa:until {x}	MG'XUa
aa:up .	GHPJ?Y
aa:up by	CM@NKf
aa:up to	9HPLE^
aa:upi #	4IGLGl
aa:us .	GH>?Qe
aa:us to	_KWJ@E
aa:use the	QI9LaS
aa:usual .	aEENIE
aa:uur .	2?9?Lf
aa:uur in	EHFJaB
aa:valt de	WHaI?<
aa:van #	AF9DaM
aa:van de	OG:X7e
aa:van uw	]WRD9A
aa:verlengd .	DFSN>V
aa:via de	ZK:5c7
aa:visa b	HJBNDf
aa:von #	V>6</^
aa:von ihrem	aZDJJ4
aa:von selbst	GHC=aU
aa:vorliegen .	II?H[T
aa:votre contrat	cF1[B?
aa:vous avez	KNGOMa
aa:vous le	bE^=<7
aa:want to	UM:NTV
aa:was ¤	9FHOMk
aa:we are	LI[Fd4
aa:we can't	GJP<n2
aa:we have	0>?J_j
aa:we het	@>F^b9
aa:we need	mKICD9
aa:we niet	AF>Y<^
aa:we shall	VIV?KK
aa:we will	a<N;LJ
aa:we won't	CJ@ZHW
aa:we'll give	5A6G5r
aa:we'll have	eK?FL?
aa:we'll send	ML?REZ
aa:weather permitt	>KALBg
aa:week .	9IKLFg
aa:werden .	/C@F[b
aa:when the	bFRQ.@
aa:when you	XLIM<R
aa:whether you	KNC8hF
aa:which is	XMZW9;
aa:which mean	7MAJCm
aa:which the	WLcV52
aa:which we	DL<IT]
aa:wij uw	OM@N]?
aa:will accept	dNNON>
aa:will come	OX7MH_
aa:will go	HaCNLD
aa:will no	HLhKF9
aa:will not	G8M>YU
aa:will renew	DNNaBB
aa:will stop	:L];RM
aa:will then	?L_NHG
aa:wir #	SL@^L>
aa:wird .	=G:]YD
aa:wird die	8HYCTa
aa:wish to	:MMUUE
aa:with a	9aDGOT
aa:with dr	GL@MTW
aa:with it	XJdKC9
aa:with no	HO=MKd
aa:with thank	3LILJm
aa:with the	7HWJ_F
aa:with us	KJBZ4[
aa:with your	CJbJES
aa:without a	<HBEPa
aa:won't be	D>MWE[
aa:work .	OJBG=c
aa:would be	dJ<K?C
aa:write to	9LT<;b
aa:y el	G^_F7D
aa:y la	ZDTK;M
aa:y le	;8SE>b
aa:y no	4F[c,?
aa:y que	=L4H:t
aa:y se	X=V3:N
aa:year #	:LZIa?
aa:year .	RC>:P_
aa:you !	ANHOIb
aa:you .	o=B9@?
aa:you a	QM;F6b
aa:you are	NHS_]9
aa:you asked	7A5HJr
aa:you can	KG;__?
aa:you can't	DMaYM7
aa:you don't	=DYXFS
aa:you for	YY[;2>
aa:you may	4MaC:N
aa:you must	QMhKD6
aa:you need	LJHG8c
aa:you on	>K_LGK
aa:you owe	8KGNLl
aa:you paid	MM<KFa
aa:you pay	bC5CBV
aa:you the	3K9U9m
aa:you to	_GhB=0
aa:you want	QMCDa:
aa:you were	@I8LCo
aa:you will	7IjDA=
aa:you wish	;L@TUX
aa:you would	6KVRCV
aa:you ¤	+IFMIx
aa:you'd like	4KPCfA
aa:you'll be	2I]?c=
aa:you'll need	DNOL>Y
aa:your #	:MYN?[
aa:your .	WI1GAS
aa:your account	,[FG>c
aa:your bank	'98HA|
aa:your bill	?KZOLO
aa:your card	Vg"XQD
aa:your first	9]0B;j
aa:your licence	_M_KI7
aa:your money	=MWTVD
aa:your new	@a/IIg
aa:your next	>J5JXa
aa:your old	8FaH?N
aa:your payment	?HdNNG
aa:your plan	[@>>@X
aa:your policy	^K>WU<
aa:zijn .	Y>:OWC
aa:zijn wij	EG9H8n
aa:zurück .	4H>:eW
aa:zwischen #	=D8CaG
aa:{x} #	AC)SfP
aa:{x} .	hP"OEa
aa:{x} :	;KIM^J
aa:{x} ?	xI>B7*
aa:{x} a	VA9Wi4
aa:{x} alle	EKHLc?
aa:{x} and	ZD?P8W
aa:{x} as	?OcLS?
aa:{x} at	FL?NEk
aa:{x} de	FHEKf>
aa:{x} en	f<a@G8
aa:{x} for	5LHLa^
aa:{x} is	=LIOHi
aa:{x} le	F8]]IC
aa:{x} om	HJIJg:
aa:{x} page	AOOONa
aa:{x} por	0KGMKs
aa:{x} so	@NJNHd
aa:{x} total	@K#ML~
aa:{x} und	cD?GUE
aa:{x} y	ZG8CA]
aa:{x} {x}	Yf;B2B
aa:{x} ¤	":HIF~
aa:{x} à	UJ7Gq1
aa:{x} ⏎	.JDK@r
aa:¤ #	QTB@>a
aa:¤ .	Taa@T9
aa:¤ bezahlt	7MNOOi
aa:¤ im	FG<MLh
aa:¤ offen	lGLMM4
aa:à #	:9:XeH
aa:à la	AJ9KPb
aa:⏎ #	iFSB+?
aa:⏎ ¤	pV;I?-
b0:!	7FSK:h
b0:#	a7BC9]
b0:.	TWH=:Q
b0:;	=I^NE_
b0:a	a7AN%X
b0:ab	/%(@2~
b0:abbuchung	XX;IF=
b0:ablauf	DKgLH:
b0:about	==VH%a
b0:account	L64FAk
b0:actual	GMKOMa
b0:added	:GBLFl
b0:admitt	FL?NIg
b0:after	Q?^;>O
b0:again	VEBK7Z
b0:agm	;H?FCg
b0:al	G3UFTQ
b0:am	QNOF2Z
b0:amount	Y7HHGQ
b0:and	>N#GA|
b0:approv	9EAMEi
b0:arequipa	BG?LDh
b0:around	.;MD-q
b0:arriv	8HFM:q
b0:arrive	CG<L@g
b0:as	?LlKE6
b0:at	:@:D<s
b0:au	L1LD9f
b0:autumn	8GLKLe
b0:award	AI6H>k
b0:b	1ENI1a
b0:back	(@1DCx
b0:balance	%;BGH~
b0:bank	96>J8s
b0:be	PFYL?L
b0:bedrag	P@OMNT
b0:before	<<_BZR
b0:began	8H?KGl
b0:begin	2C1E"~
b0:beginn	R94C*i
b0:bellinzona	7I?MGn
b0:betrag	]>MLKJ
b0:between	7H9KNr
b0:beyond	=LgID<
b0:bis	=8aGYK
b0:born	CGBGDf
b0:bought	5C9H@p
b0:busines	aLFKI?
b0:by	^@BJhB
b0:camp	FJBG:k
b0:card	/:DLLt
b0:cash	9JLNMg
b0:charg	I3>GH^
b0:charge	?L=GFd
b0:check	6ECL=g
b0:chf	b:AG1Q
b0:clos	a7R:LJ
b0:close	MF@Ce>
b0:collection	_W?KF9
b0:commenc	AG,HAv
b0:confirmation	>F@F=j
b0:cover	VH=HHW
b0:credit	DFCJ>e
b0:da	H[GJ;Q
b0:dagteken	DIENJd
b0:dal	:0=6#~
b0:data	CF?KFj
b0:date	a@HB;R
b0:dated	HC;C=i
b0:datum	ZH7D<O
b0:day	O?N21^
b0:days	jHDLD7
b0:de	Q??=3f
b0:deadline	Y86-TN
b0:debit	No;E.'
b0:del	A@BQR^
b0:deliver	CKIL8j
b0:delivery	9K=K<h
b0:dem	H3L6Nb
b0:den	L+<ATZ
b0:der	Y=Ge+D
b0:di	DI@Mq0
b0:dienstag	=F>Dg>
b0:discharg	CKCNGd
b0:do	b9S:(C
b0:dob	AE;J>r
b0:donderdag	8<:BhA
b0:done	8B1D6s
b0:dt	RIJL@U
b0:du	"=2B1~
b0:due	a3'@hF
b0:e	GCbI]<
b0:effective	*>"B<~
b0:einddatum	GGhJC7
b0:einschließlich	LIB^S>
b0:el	EOT@@^
b0:en	RY6A4Y
b0:end	9?E5>h
b0:ended	4H,HIw
b0:ending	V-a;8F
b0:ends	.:h5CF
b0:entro	^24Z_.
b0:et	EMHNCb
b0:eur	n@HI?2
b0:euro	[+5HGY
b0:even	EKKL?f
b0:exp	2:p>59
b0:expect	b@?KEE
b0:expir	+6Q=9a
b0:expire	H@hE78
b0:expiry	2CaFDE
b0:fecha	>J=KEm
b0:fine	nJBJE3
b0:finish	1>dD4F
b0:fitt	DMAMJh
b0:for	M["=K^
b0:fr	KB4Ak>
b0:freitag	[I?R_:
b0:fri	a;*7d>
b0:friday	T>QVVD
b0:from	7J/D8~
b0:fällig	J::L]X
b0:gebühren	N:IGHV
b0:given	4G8E6t
b0:grant	?H+I@w
b0:hall	>KJMXS
b0:hasta	5Ga=5U
b0:home	MG>L9a
b0:il	:WIGS[
b0:importo	UaFFG4
b0:in	_D/H/]
b0:ingangsdatum	KJ;LCk
b0:inspect	EK:IGg
b0:instalment	]J@EDG
b0:is	XE9LGZ
b0:issu	3C3H@y
b0:it	a?HG4H
b0:jusqu'au	H,X[DP
b0:kč	dFAJF>
b0:l	CBAMDk
b0:laps	HKmKD3
b0:larkmobile	AE:H@n
b0:le	LIHBDf
b0:leav	7BEJ<n
b0:left	JN7O?m
b0:lesson	HHFK<a
b0:lundi	CKAU;c
b0:lì	GKDNGc
b0:m	69_UMB
b0:maandag	DE9YSR
b0:made	;HAJ6p
b0:mail	:B18;y
b0:mardi	:?4DaL
b0:meet	SE@I"h
b0:midnight	[I=H<S
b0:mittwoch	^E?E^8
b0:miércol	CF;Vk5
b0:mon	N?;@l9
b0:month	=LLIB]
b0:mulhearne	@IKLLc
b0:notice	AF:0Hs
b0:of	0RAF/{
b0:off	Y8T>/O
b0:on	QPRB>a
b0:one	IB>LAa
b0:op	G[S?)]
b0:open	5EGF,t
b0:or	(B+AUz
b0:out	PGK>.X
b0:over	6FNH=a
b0:owe	9MKNNf
b0:paid	5>/GGs
b0:park	BJ1K_L
b0:part	X9>F@N
b0:pasado	@C;LGi
b0:pass	6E*G8x
b0:past	ZFbJE9
b0:pay	RB?GIS
b0:payable	Y9:D?N
b0:payment	HQ2>=[
b0:per	"Ka-Ga
b0:period	KI"EH~
b0:pm	>KaFHT
b0:prepar	=GAJFk
b0:print	7E7C<q
b0:read	8=XH'a
b0:receipt	ELIM8j
b0:receiv	3:BG9~
b0:reg	ENINEb
b0:register	8F?K+u
b0:registration	<I:MJk
b0:repayment	p@AG>/
b0:report	HKDNDi
b0:request	HIFC=f
b0:return	EK<LZN
b0:review	DGEM;f
b0:rond	RR298_
b0:runs	5a6LKT
b0:sabato	;BAFm5
b0:samedi	@D<IaI
b0:sat	M;"=hC
b0:saturday	^K9?Y@
b0:say	mGDC66
b0:says	2>kJ@=
b0:scadenza	X^W;>,
b0:schedul	4j=GD<
b0:schedule	eALKB;
b0:school	=G4E3z
b0:seit	@@6BCs
b0:servic	HJ:HAd
b0:service	;EVGYF
b0:sign	6I>I:o
b0:since	7D"G;~
b0:sind	BF7J:o
b0:so	qE1XB7
b0:spätesten	KERR6U
b0:stand	?E.DCs
b0:start	>8">@}
b0:statement	??@J>k
b0:summe	Q=IGEW
b0:sun	9B6F_N
b0:sunday	f;0M_8
b0:taken	>E@KAn
b0:tegen	g>S=U9
b0:term	XATC<L
b0:terminat	GGh7@=
b0:test	GJ,F5t
b0:thank	7MLMJb
b0:that's	pAKC3/
b0:the	V;O:GP
b0:this	.E2G7x
b0:through	"2gI4P
b0:thru	07g?9I
b0:thu	>GDFaF
b0:thur	B>P@SV
b0:thursday	b=7Yc7
b0:ticket	5>4Fl;
b0:till	R>W90T
b0:time	QH6H6f
b0:to	"A}?=J
b0:today	EJ=NKh
b0:tot	*3C:Gt
b0:tue	8E8HjB
b0:tues	aD9FWC
b0:tuesday	A8;UbQ
b0:uiterlijk	a4FaQ:
b0:und	GD<IT_
b0:until	@>gCDP
b0:up	S:cAO?
b0:upto	aD]F9<
b0:us	KD??@a
b0:utrecht	EH:KDh
b0:valid	DH1JEi
b0:van	%;"@A~
b0:vanaf	2LR?.b
b0:vencimento	Va<IL4
b0:vencimiento	ZYUGI-
b0:vendredi	D<QZRH
b0:versement	=CGKHf
b0:vertragsbeginn	EE1BJm
b0:vertragsende	EA[]@0
b0:viern	]G8bP7
b0:visit	3E@H/x
b0:vom	5E2ED~
b0:voor	Y9?Qc:
b0:vorauszahlungen	l>HHJ4
b0:vrijdag	a?MDX?
b0:vóór	?1HSdI
b0:wed	T=/?bC
b0:wednesday	U?-JbI
b0:weds	ZEDL_?
b0:when	.C[HBb
b0:woensdag	@GNSXN
b0:y	YA=LI[
b0:year	MAaD8N
b0:you	L9/B/b
b0:your	PE<K>a
b0:za	ZH<@i5
b0:zaterdag	:A@BdH
b0:zeitraum	FJJLJc
b0:zondag	<F;Xj3
b0:zum	F=YEKU
b0:{x}	TXaPV3
b0:¤	XJ;JJL
b0:º	]a>H>1
b0:échéance	;XZJIV
b0:énergie	FHEIFc
b1:.	E=a?YF
b1::	C>EAgN
b1:;	4HVEVS
b1:a	9;2EGr
b1:ab	R^3AAE
b1:abbuchung	UXELH?
b1:abfall	aJMLLC
b1:abzug	cOMLM@
b1:acaba	X?kA8*
b1:accept	UGEF_;
b1:account	UaGN-J
b1:active	>H]FAH
b1:actual	GJ9NHm
b1:added	;BBNHi
b1:advance	aMKNIB
b1:af	2c];O<
b1:after	ILbM@C
b1:agm	VG:G2Z
b1:agreement	7FH<XX
b1:ahead	bKHMFF
b1:all	7Z:I;d
b1:allow	8L9KBm
b1:also	aTH^<4
b1:am	59OVgB
b1:amount	d?HJFB
b1:and	M<VHKP
b1:annual	CIEM:j
b1:ante	].EVb:
b1:appear	=MEM?h
b1:appli	AEbHNI
b1:application	8L>J]Q
b1:apply	;I8J9s
b1:appointment	BJ=KOf
b1:approv	ILWG@U
b1:apr	fFIHD<
b1:aprè	AEhV@1
b1:are	[KOJV9
b1:arrear	ICGH>a
b1:arriv	KD3C:m
b1:arrive	L>;?Lc
b1:as	'=DIE|
b1:asked	eK<LGL
b1:assessment	OI<JMX
b1:at	AD*E*u
b1:auction	8LAM@l
b1:aus	/B]HIa
b1:automatically	Y9I9EV
b1:autopay	7j?FF;
b1:autumn	?IELLd
b1:available	7AMB>d
b1:avant	N1HXWG
b1:avez	aI9LY0
b1:away	C5SC<a
b1:b	2DaF'L
b1:back	P?SJRI
b1:balance	OO?IBY
b1:banco	Xc<GA8
b1:bank	Ud/E<D
b1:bedingungen	KK9GFi
b1:bedrag	jJ@C9A
b1:before	PG5GSU
b1:began	DI7JBl
b1:begin	1B*GLz
b1:beginnt	EI:KGj
b1:beitrag	>aININ
b1:below	UaLMU6
b1:betalen	SFCF@T
b1:betrag	VbEIF9
b1:bezahlt	:ILMOf
b1:bill	HNOC:Z
b1:birth	KNHNLa
b1:bis	Z<=eOG
b1:bitte	FEVRX*
b1:blood	FIGLCe
b1:board	;LBL_P
b1:boiler	AK5LDh
b1:book	>?J@<k
b1:born	FLEMHe
b1:both	TLAL?a
b1:bought	AE<NKj
b1:by	ZB>UFS
b1:c	7K4M<t
b1:caduca	49aB:L
b1:call	8FRB.l
b1:came	>NFOLg
b1:canada	JGg:=7
b1:cancel	7F3h_-
b1:cancell	6C>g9Q
b1:cancellation	=D8IZQ
b1:card	WAM;=X
b1:cease	@F_LHF
b1:chang	WHKK;Q
b1:change	;HaGTK
b1:charg	Ib2>BM
b1:charge	D,JC7o
b1:check	l;DD4E
b1:chiusa	FKIK@c
b1:chiuso	LKHLHb
b1:christma	LE<F;a
b1:claim	5a9GaK
b1:class	AJ@K>i
b1:clear	hH=I5N
b1:client	aE=F@F
b1:clinic	9IYIUL
b1:clos	-;fBBS
b1:close	CDY]d5
b1:club	TAa42S
b1:clubhouse	VLEMb@
b1:code	@L:MFk
b1:collect	?c3F2X
b1:come	]I":SO
b1:coming	a?9I:J
b1:commenc	CK/MMs
b1:commence	DG2Ga^
b1:complet	4HkJ;D
b1:compte	E_>?3M
b1:compter	CD=K@m
b1:con	2=0HCz
b1:concert	YLCN8U
b1:conclud	<IkKE9
b1:conclude	BGhIE:
b1:constaté	<LIL?l
b1:conto	AhEJF;
b1:contract	<HTZ9Q
b1:contrat	BI_=BJ
b1:correct	<FFLGg
b1:cosa	aa@CE0
b1:council	DK1MHl
b1:coupon	aE6EC^
b1:court	YBZ<LC
b1:cover	KGaC@N
b1:coverage	?G;EPl
b1:credit	KD8I:i
b1:cross	BIJMFa
b1:cuenta	[WDKF9
b1:current	FNjND7
b1:cut	aKGLDF
b1:d	:F_JCG
b1:d'ici	e7IVR2
b1:da	<BAHLc
b1:dagteken	@KDNGh
b1:dan	9HPPd/
b1:dance	FJGKHc
b1:dat	?CQZ9S
b1:data	T3=HEW
b1:datum	@?2BYa
b1:day	UYKS8N
b1:days	3;B>4w
b1:dd	>L>M@m
b1:de	UQK?8S
b1:deadline	IA;7i<
b1:deal	>F_HEJ
b1:debit	GP4?NX
b1:decision	:JDIWX
b1:declaration	BJ6IWf
b1:del	HEA>^R
b1:delinquent	k=2HD>
b1:deliver	NJ?KWS
b1:delivery	2HBJ>r
b1:demand	aJEIFE
b1:den	=HYJJ[
b1:deposit	HDBKDc
b1:depui	;G;G>p
b1:der	1=ZE:h
b1:des	jDFGB<
b1:desde	3F";;~
b1:detail	0GhIb9
b1:di	[@YK>I
b1:die	7FYFaF
b1:dies	QChH:7
b1:direct	JaKME>
b1:disappear	:?aI]<
b1:discharg	bJ9G>P
b1:disdetta	GH<bDH
b1:do	a=fI33
b1:dob	>JDLEj
b1:done	7CVG[P
b1:dose	:JGKWS
b1:down	&CGG5s
b1:draw	8FANBp
b1:dt	aC;J>L
b1:du	PWj?U/
b1:dès	@@WD>Y
b1:e	lO%@5G
b1:early	?LANLe
b1:effect	-CbB>L
b1:effective	aI8KEM
b1:eindigt	?DXCES
b1:einlösbar	=EdB7G
b1:el	W=4ae<
b1:emisión	?I>LBj
b1:empiezan	FF>IO[
b1:employment	EJCKHd
b1:en	>7YOET
b1:encaissé	7KMOMj
b1:end	@E]?BO
b1:ended	7G=E>l
b1:endet	5>^M:L
b1:ends	'=gM5H
b1:entre	DGGK<h
b1:entro	a"CZa6
b1:entry	<I[K=N
b1:er	Q/7P7b
b1:erfolgt	9WDIIb
b1:estimat	HLEK@_
b1:et	RU;Hc<
b1:eur	RD>JCV
b1:euro	NE?HIa
b1:even	aK@E[?
b1:exam	3ICIdJ
b1:examination	4K8JbX
b1:exchange	CNKOHa
b1:exigible	p=HLG1
b1:exp	7=gD<@
b1:expect	mICL@7
b1:expir	EA^C;L
b1:expiration	5BgJ@@
b1:expire	)=OFaK
b1:expiry	8BYD@P
b1:f	PCQI?T
b1:factura	:IIMFo
b1:fall	a:-E8O
b1:fecha	Q89B6a
b1:fee	M><A3a
b1:fees	mE;ID8
b1:fest	eBDHBC
b1:file	0XBKGa
b1:filed	;L6IdL
b1:fill	1D?L?o
b1:fin	=AW=:S
b1:final	a;cG@6
b1:findet	IJKM7j
b1:finisce	C>lJ?6
b1:finish	">qA0G
b1:fino	I:^TEE
b1:first	N]'>"V
b1:fitt	OB:J9a
b1:fixed	1FKH5g
b1:flat	9LTJ]E
b1:fly	?ISF8^
b1:fois	HaVHBE
b1:follow	AC7I3l
b1:for	Q8H;^H
b1:force	6D]E;S
b1:form	LC3RSQ
b1:free	W@/FL_
b1:from	K:*B5r
b1:full	S@6HVQ
b1:fund	?IZC6a
b1:fällig	^?J?P>
b1:fälligkeit	R9BF<U
b1:fälligkeiten	jEIKJ>
b1:garanti	HKCHHb
b1:gate	@LKMDd
b1:gave	?MIKHg
b1:geb	DH?MCm
b1:geht	:<eS?K
b1:geld	XY8B;U
b1:geldig	IGOI?Y
b1:geschlossen	CIeC3D
b1:gesloten	IHBLCe
b1:gilt	9FR95Y
b1:given	^H8B9U
b1:go	b9FC4V
b1:going	ZL]MD@
b1:gone	8GNJ>a
b1:good	?<a@+N
b1:grace	eHG@L4
b1:guarantee	LN_NM?
b1:gültig	CGF@9c
b1:h	XK4L7X
b1:had	?M;HUf
b1:half	TU;F5S
b1:hall	@I?JKc
b1:hand	NB>]IV
b1:has	'M0?[^
b1:hasta	V-SLTG
b1:hat	@F?J?h
b1:have	qE;_E-
b1:hear	IL@HVX
b1:held	_A)G7T
b1:here	mI=B2E
b1:herinner	HHGLGa
b1:het	I4FWaH
b1:him	ILGK@a
b1:hire	?MTKFT
b1:hold	9G^@4P
b1:home	VI9JUN
b1:honour	]KUJ>A
b1:hour	JKML;a
b1:hp	JM@LMa
b1:hrs	@KTK^F
b1:ich	4ATG;e
b1:ihnen	7F=FbS
b1:in	J<"MSn
b1:inspection	DK3LgQ
b1:instalment	OZ:HHQ
b1:insurance	AF=FGl
b1:invoice	9H=IGs
b1:is	O;;MWV
b1:issu	?I:JDv
b1:issue	*GTIFa
b1:ist	V5KFZH
b1:join	=LDICe
b1:journey	DK]K=S
b1:judgment	@MLONc
b1:junta	9EAL8l
b1:jusqu'au	@GOcS5
b1:just	PP1HF[
b1:kan	LMPNX:
b1:kitchen	YJ9GXO
b1:know	5ISQa8
b1:kommt	?P=G5j
b1:komt	[:6BVK
b1:kr	[I?KBI
b1:ksh	mI@NL4
b1:kündigung	GJ9T>d
b1:laatste	]AOUT7
b1:lady	UM;LFT
b1:laps	3BQC@[
b1:lapse	6JOIFY
b1:last	OA>0>e
b1:late	E@BKAe
b1:latest	QJQ?WC
b1:laufzeit	IKc<BB
b1:le	Q,AFu7
b1:lease	2BP>YR
b1:leav	2?2H:z
b1:leave	7?Ea7d
b1:left	JIgJ?<
b1:lesson	UFXI^=
b1:letter	7C;APh
b1:lieu	?e9F'Z
b1:list	AEV@HY
b1:live	AL>KEe
b1:loan	SH;G:a
b1:lock	39UCd:
b1:lodg	MC;M^O
b1:loi	FK@MFg
b1:lost	>HeIGD
b1:läuft	DC[=CO
b1:m	0@T[:P
b1:made	;C0GVk
b1:mail	1C)N:w
b1:make	EJBMEc
b1:matur	8GoKD6
b1:maturity	0FgF@B
b1:me	NI1C>g
b1:meet	VA<G"e
b1:member	DA]?8P
b1:met	@JJ[UF
b1:meter	@DWIMP
b1:midnight	PFaG>G
b1:minut	?JAMDh
b1:money	bDH9+M
b1:month	G/B62p
b1:more	7J[ETV
b1:move	SGYI3N
b1:moved	6I<J[_
b1:mr	lFEJA7
b1:must	]M;>BS
b1:möglich	:F@YP]
b1:n	pU5HE0
b1:name	7IWFI]
b1:namur	IIAMFd
b1:nd	HT?JGX
b1:need	M>]2MH
b1:new	=Y]LEJ
b1:next	c988QK
b1:nicht	g@4K<G
b1:niet	aE*WHN
b1:night	5D8IaR
b1:no	>I=ZCa
b1:noch	.DO8VV
b1:noon	ODZ@X@
b1:not	aH/A6_
b1:noth	BMDLAe
b1:notice	/CPaSM
b1:now	ME<K9^
b1:number	RH@D]K
b1:nur	@FS;<Z
b1:nächste	=]5H]?
b1:of	[I=A>a
b1:off	TYb8>9
b1:offer	KK?JFc
b1:office	HC7^WS
b1:oltre	XDIW?J
b1:on	YE0CnE
b1:one	DUV?;[
b1:online	QD7VaB
b1:only	3FVG7[
b1:ons	<HTABc
b1:op	L*7Ws;
b1:or	a@GaGH
b1:order	?NT?;]
b1:out	E0e@CN
b1:over	=1eC/U
b1:pagato	WF>EFW
b1:pago	9:CIEj
b1:paid	aBSF=H
b1:paiement	bFFHLD
b1:paper	?L@I8i
b1:para	N:8W)h
b1:parent	]LHL<M
b1:park	BM;NCl
b1:part	_>1C<P
b1:parte	:P:IEj
b1:partir	77BB;r
b1:party	SI@I3_
b1:pas	GFBHEc
b1:passport	EK6L[f
b1:passé	>AXIDW
b1:patient	HMZN?O
b1:pay	UWEG;S
b1:payable	b?<GFG
b1:payment	fO>C4D
b1:pension	9[GOGS
b1:per	6U+>fF
b1:period	7=EACl
b1:phone	8I?I7o
b1:place	2GJL6n
b1:plan	ObUF[6
b1:plann	Gb<@EK
b1:play	9GUH8X
b1:please	bHGa?.
b1:point	@KSLWN
b1:policy	8E)CEz
b1:portal	5HTWGU
b1:post	RD5F4_
b1:pour	l0*Oa6
b1:preisgarantie	ILMB>Z
b1:premium	<ESJCb
b1:prepar	@LCNHg
b1:present	R?;KG]
b1:pric	FNHMDa
b1:price	*[NI<]
b1:prima	PDOM6a
b1:print	aH1H.a
b1:prossimo	=hFJ@8
b1:prélèvement	UO9B8R
b1:prévu	W<JNMS
b1:public	ENGOFd
b1:quarter	^C8E?R
b1:quote	f@DG=C
b1:r	6B[JFU
b1:rate	_4dF:6
b1:read	3D-<bh
b1:ready	ME9F:c
b1:receipt	<K9GJc
b1:receiv	XB;VSG
b1:rechnungsdatum	DHHLGd
b1:record	<D>IEn
b1:redeem	EGN@:^
b1:refund	@LGMGd
b1:register	:E3GfZ
b1:registration	;GKF9a
b1:reminder	@JJM?d
b1:remit	cNKMK?
b1:renew	I^Q"*W
b1:renewal	2A[E;P
b1:renouvelle	IJbAL@
b1:rent	L9TI5Z
b1:reopen	>K=L@m
b1:repair	:G_K<K
b1:replac	DNbLAC
b1:reply	<EKPDa
b1:report	?K9M@r
b1:request	RL?KVR
b1:requir	R?g@8;
b1:rest	PISI2X
b1:retir	FL@NGd
b1:return	7D:>aV
b1:review	6?>HZd
b1:reward	;JdMKA
b1:reçu	BIHMIc
b1:rhône	FHEIFc
b1:rilasciato	FG8J;m
b1:road	8IQG6i
b1:room	9E5LQm
b1:run	SJ?MIW
b1:runs	*@S>4a
b1:réglée	?@KMNd
b1:s	7H=IXp
b1:s'achève	GGmCA3
b1:salary	RU;NIO
b1:saldo	:=IKIk
b1:sale	9C9H:u
b1:saving	A@;MGi
b1:scade	];g?=%
b1:scadenza	aQ:;9I
b1:scaduta	8ACLKk
b1:scan	?H=GKa
b1:schedul	XP<E6N
b1:school	7N=[XM
b1:season	:HQ?]M
b1:second	kIGJA7
b1:secretary	JLBUb5
b1:see	4HBJ:k
b1:seen	AKBLAe
b1:seit	JL?MGh
b1:send	QJ>I0^
b1:sent	=EFK7k
b1:servic	=L9HSc
b1:service	9DFDOc
b1:session	GA8B^L
b1:set	aC<FNM
b1:settl	{I=G8'
b1:settle	^KDH?M
b1:shop	JIV?<W
b1:show	FMEOId
b1:shut	G>IETY
b1:sie	H:KREa
b1:sign	SE/E]N
b1:signé	>G<LBm
b1:since	LLHLMa
b1:sind	:HR>bI
b1:site	cJ>MDD
b1:slip	:Ma^G7
b1:slot	:I>IMa
b1:so	Y:CHaE
b1:soit	hEZB4/
b1:sold	=L:F?i
b1:somit	FHaGAI
b1:souscrit	LJBKHc
b1:spent	YAhI;-
b1:spring	;JINNg
b1:spätesten	X:0dIC
b1:st	M<FLHZ
b1:staat	5@JEFm
b1:start	BU&EJq
b1:stay	8HiE4?
b1:stop	;9o0,D
b1:store	>M;KcE
b1:street	CK<L;l
b1:subscription	<R5UH]
b1:summer	>HFLJe
b1:sweep	>CeK@>
b1:t	7;PVPP
b1:take	bA9H6N
b1:taken	PVR?PE
b1:tard	P>MVNI
b1:tardar	V<8_8H
b1:tarde	J=Ra;<
b1:tardi	[HAbD7
b1:tarihi	dB8F=B
b1:tarjeta	T>8BDf
b1:tax	TEXH?I
b1:tenant	=J[K9V
b1:term	;CaB6V
b1:terme	JDeKC<
b1:termin	QD;F7^
b1:termina	Q8f98A
b1:terminat	:E_Q<I
b1:terminate	CGg@G>
b1:termine	9:k:E@
b1:test	3ELDWY
b1:than	UM=VMK
b1:that	C;RBYS
b1:the	M==="n
b1:them	3B[?[H
b1:there	:@KG0l
b1:this	f[/EK<
b1:three	gAKNL:
b1:through	2@eA7O
b1:ticket	>LhFH=
b1:till	PK7HXQ
b1:time	cPFZ%C
b1:to	J;8TCg
b1:total	=JKNNe
b1:train	=J_J@J
b1:transfer	=B@LIk
b1:travel	[JOJ8P
b1:treasurer	kNBL=7
b1:treatment	>JSL]I
b1:tuesday	JMKMFd
b1:u	H@Z1B^
b1:uiterlijk	I8COg7
b1:uiterste	aCADGE
b1:und	4:6F6y
b1:unit	3JcG=T
b1:unpaid	^C8IBJ
b1:uns	@?H3a[
b1:until	DAQ9LU
b1:up	H2YANR
b1:us	]>5WTE
b1:use	-DGBEf
b1:used	7FjD9E
b1:v	;I?L5s
b1:va	ZCPC5T
b1:valable	?GW?4W
b1:valid	EAWC:V
b1:validity	@DEF?b
b1:value	1C:GcQ
b1:vanaf	KHBI7n
b1:vence	e6d@32
b1:vencimiento	a(TB8C
b1:verliert	JIaKI=
b1:verloopt	?>WD@R
b1:vers	:=<JV_
b1:versé	ADGMGg
b1:vertrag	>Em:7?
b1:vertragsende	BEX=DP
b1:visa	V>GKES
b1:void	1CmI>@
b1:vor	3GP<=e
b1:vos	Y49G:P
b1:vous	TDXFd<
b1:wage	Z=9K;Q
b1:want	ZH0@NR
b1:war	XE>F2Z
b1:ward	?KBNDf
b1:warranty	DIfIH:
b1:was	+G@J=z
b1:we	>a<@/a
b1:week	LA==<m
b1:werden	Ma6D1:
b1:wet	CI>K@i
b1:weten	DIROW7
b1:when	ae?K<9
b1:which	VK<<cP
b1:will	TEVH9M
b1:window	XI7K>S
b1:winter	BLDLFa
b1:wird	McM;/D
b1:with	O>+?WY
b1:withdrawal	a_<IF;
b1:without	eMFKAF
b1:wordt	a15@7a
b1:work	4DMARa
b1:writ	AM<[Z9
b1:written	^D=GGN
b1:wurde	;>,C>w
b1:y	/P(?Qk
b1:year	H<8;,v
b1:yes	@K<H5m
b1:you	a?3M;[
b1:your	V5P>aA
b1:yourself	hKFJ>?
b1:zahlbar	N<8C?[
b1:zahlung	fJCHH>
b1:zeitraum	CJ>LIi
b1:zijn	ZC3W=S
b1:zone	CNINIc
b1:{x}	KRTD1a
b1:¤	dDXFE>
b1:è	Y?^Ib-
b1:échue	I;GIEa
b1:échéance	m-T@>:
b1:édité	CGDMCh
b2:%	9FaHGM
b2:.	C?L@Nc
b2::	-;aIYV
b2:;	WF2J_T
b2:a	N5iEMD
b2:ab	>CaLJM
b2:abo	IK[7Fa
b2:abrechnungszeitraum	EM>KHg
b2:accept	PK>IaD
b2:account	RZQG;G
b2:after	eD.K4K
b2:again	6CEJbP
b2:against	[G^LI:
b2:agre	8FRC>b
b2:agreement	BKhFH=
b2:al	@W7CWX
b2:all	jHLH8K
b2:allgemeinen	JL@JJd
b2:also	hHDF@=
b2:am	8KSKeH
b2:amount	X?EI>N
b2:an	H>U9SR
b2:and	QUrQ;,
b2:annual	.?.@Mh
b2:any	;BWRYO
b2:are	]:C8AW
b2:as	=]VG:M
b2:asked	NK@H:a
b2:at	U@SEJM
b2:au	QGX@8R
b2:aura	CdEK0Q
b2:auto	W^PaF7
b2:b	Z?>GZK
b2:back	;J?IQh
b2:balance	DW>KBZ
b2:bank	Sc5D_<
b2:be	@J[=JY
b2:bedrag	QE>B=]
b2:been	YD=X(X
b2:before	NA?:Ca
b2:begin	aLDNj4
b2:bei	W8K>IQ
b2:being	]H^KG@
b2:between	;GLKId
b2:bij	KKZB8]
b2:bill	C?9IBq
b2:bis	@H3H<q
b2:bitte	aD.[N4
b2:bloccato	@F6GEn
b2:blood	GKBId?
b2:boiler	W@SHLJ
b2:bond	YKeMD7
b2:box	]<VH@E
b2:brought	;GIK[W
b2:buchen	VdBFG-
b2:by	EaV;'a
b2:c	@LeJJ@
b2:calendar	bK>L?G
b2:call	KB4HYV
b2:came	UJAJ>W
b2:camp	ELDLBj
b2:can	>C2AgN
b2:cancele	FMAbHB
b2:car	@KbMBC
b2:card	H;R=VW
b2:carri	>JMK?Z
b2:case	7I9D[f
b2:certificate	GHZJ@K
b2:change	=H;KaX
b2:charg	TR;PHP
b2:charge	^VO>^8
b2:check	4WdDID
b2:claim	9FGC<j
b2:clas	4CbBTB
b2:clear	sJAF:1
b2:client	VK?]DK
b2:clos	IBAH,i
b2:close	_KBZ@;
b2:club	OLJG@X
b2:code	XIXL=F
b2:collect	cU7GL=
b2:collection	;=[JFa
b2:come	@MRA%c
b2:commenc	BLaNMH
b2:con	4XeDBE
b2:contract	FH[5EQ
b2:contrat	FKFFIa
b2:contrato	GGB>Df
b2:contratto	EH?SBc
b2:corso	AC_I<J
b2:counter	jHEIC9
b2:cour	EHLH<a
b2:course	<J8MAr
b2:court	FJ>K[V
b2:cover	8CUD<T
b2:coverage	HJCJEa
b2:crown	FM>Jc@
b2:cuenta	IR<FC^
b2:current	@<XHHZ
b2:cut	cJ<KCM
b2:d	AGCKHf
b2:da	7]8DZO
b2:dal	2>RU]D
b2:dan	BJ6MaO
b2:das	]U:^?:
b2:dat	aV7[1>
b2:data	1gSHGB
b2:datum	SE:B;V
b2:day	Y<CYML
b2:days	hBa>72
b2:de	C@OPXS
b2:dear	dCEEAC
b2:debit	_V9HAL
b2:deduction	qCGLG2
b2:del	U<^BBK
b2:delivery	LLaJ=L
b2:dem	TO/IXP
b2:den	9a]=KE
b2:der	FOY7TH
b2:des	WF;B:_
b2:description	?FMKMe
b2:di	:S:E6h
b2:dica	>HNIYP
b2:die	E@<LU^
b2:direct	'K9@Wk
b2:discount	;JfKCF
b2:dit	c<aC:B
b2:do	T?47QY
b2:door	8G4a<c
b2:dossier	GL@NBc
b2:down	8MAKYQ
b2:dr	QJJL=Z
b2:draw	?J>L>k
b2:du	NBOF9[
b2:due	Q8ECdD
b2:e	N<_>EI
b2:each	M4<JF[
b2:eerste	@ZMHAY
b2:effective	@IeHHC
b2:ein	=aHI[>
b2:el	-iLJ=J
b2:electricity	=F@GYc
b2:enclos	KOMO@b
b2:end	TAV9@J
b2:endet	YDI^>D
b2:ends	@KDK5d
b2:enter	BNCICd
b2:er	fW0<>I
b2:era	>BCJGf
b2:es	X24VYL
b2:est	M?T3C_
b2:euro	R4?EB[
b2:every	>J;LeM
b2:example	JL][G<
b2:exchange	BLJOBd
b2:expect	6KQJ?a
b2:expir	;HzLF%
b2:expiration	EJjKI9
b2:f	@BOHHa
b2:facture	CHILFd
b2:fall	_FME:J
b2:fecha	7YaH@N
b2:fee	TA=ISN
b2:final	e72H:L
b2:finish	YJ;G>Y
b2:fino	VFLW@L
b2:first	O>GAVV
b2:fixed	WJaK_2
b2:flat	9K[M7V
b2:force	?LYI?M
b2:form	hMIZT*
b2:four	=KVBBa
b2:free	-=V3RS
b2:fri	BKIN6l
b2:from	N@[QaA
b2:fällig	LXd?",
b2:für	=I<E4p
b2:gaat	F;8BDk
b2:geld	hD=;F?
b2:geldig	KKB>Da
b2:general	CMHNIe
b2:get	ZANF1V
b2:gets	dJ<EX=
b2:give	kJ8H7B
b2:given	HL;Z>^
b2:go	X6PE.Q
b2:goes	IaV=2L
b2:good	RBbG7D
b2:got	VJCK>U
b2:graag	eJFH??
b2:gratuita	AJ<8cH
b2:grundsteuer	eEGIE=
b2:guarantee	FKEMEa
b2:h	[L]MJ?
b2:haben	=D9F[Z
b2:had	E_HB<T
b2:half	LX9FaE
b2:hall	>I9FaQ
b2:hand	JL<JaM
b2:hasta	aF<iE+
b2:have	7DXRTV
b2:haven't	NJVRa1
b2:hear	BK?G?g
b2:her	RDHH1Y
b2:het	a+FLMR
b2:his	[C.CNZ
b2:hold	^D0DaR
b2:home	BJ@K7l
b2:hour	?NANEf
b2:i	P]3GCP
b2:if	VB:CaD
b2:ihn	[QaDC7
b2:ihnen	CGDAEc
b2:ihr	?H4I>n
b2:ihre	P@D2XX
b2:ihrem	]R:LDD
b2:ihrer	IG>DWV
b2:il	QH2?cC
b2:im	7H@IDj
b2:inspection	>DaI'W
b2:instalment	CIJLJb
b2:insurance	<IA=Ik
b2:interest	7G8MJp
b2:into	6H9MBs
b2:invoice	TH>KFW
b2:is	RTaIR@
b2:isn't	fLMC8H
b2:issu	KM3OKo
b2:issue	3H2KEx
b2:ist	;A[>bB
b2:it	^KY6DF
b2:it's	OAgD2>
b2:its	QAO?GQ
b2:je	>g9G];
b2:join	INJMIa
b2:jour	QF7C^Q
b2:keep	^L;G9[
b2:kindly	QNHHa9
b2:konto	4YINM[
b2:kündigung	>LNY?N
b2:la	a;AQ)a
b2:laatste	EBW[.L
b2:landlord	]L;H;O
b2:last	D=d4"W
b2:late	;DCKDm
b2:later	UM=VMK
b2:le	3ZZVX6
b2:lease	UC>F>a
b2:leav	I7^?aD
b2:leave	P<RJ/a
b2:left	7E3LGr
b2:les	OD8AJ]
b2:lesson	NI?K9X
b2:letzte	a]=H<B
b2:licence	SK@FPa
b2:lieu	G<FLfN
b2:lift	aJNMBB
b2:list	>J?K]V
b2:loan	:IZMDQ
b2:loopt	B0R79^
b2:läuft	GHd@FC
b2:made	MNCNDa
b2:mail	1EmJ](
b2:make	aLEM5a
b2:me	kI4TN,
b2:meet	>KKLj:
b2:member	@A=IDi
b2:membership	:Ga@EP
b2:mesi	LMbBM>
b2:meter	CG;GOf
b2:minimum	_KeMK2
b2:mir	ZI6THS
b2:mit	?CQIAa
b2:mois	IUZ6>T
b2:money	oK>HD3
b2:month	SY>9ZK
b2:monthly	_5;G<L
b2:mot	@IJVTL
b2:move	?IKH2d
b2:moved	7GUDXQ
b2:mr	QG/FVU
b2:mrs	4I6GWf
b2:muss	UI8_<G
b2:muy	J>T^;?
b2:my	aH>=PL
b2:más	V<8_8H
b2:müssen	AHTM<Z
b2:n	=JCNHi
b2:name	ZJSMb7
b2:nd	h8HJD>
b2:need	TK5AWR
b2:net	kICI@7
b2:neuer	CNFK>e
b2:new	=bUB*O
b2:next	RH_=X3
b2:nicht	K^*Z9N
b2:niet	Q;;WCZ
b2:noch	;Kb?.Q
b2:non	NAAY<V
b2:nos	AB8JFn
b2:not	>@a/La
b2:notice	5JAZ<p
b2:notre	HMENFe
b2:nous	EFL]N;
b2:number	YLGN3U
b2:nur	>JB_>W
b2:obra	EH[J<R
b2:off	T;LQWM
b2:offer	DH;KBj
b2:office	JH7=Wa
b2:ohne	UL:UBZ
b2:old	PCGG:a
b2:on	RC9SO[
b2:only	7JREVP
b2:ons	>J1aZ:
b2:onze	=D@IDj
b2:op	/URC8a
b2:open	@GMGSW
b2:or	GNZ:aH
b2:order	._NILO
b2:ore	=IcEDD
b2:original	>MELCe
b2:other	DLEJ9d
b2:out	[7>A+]
b2:owe	OH>KC]
b2:paga	jLBGD6
b2:pagata	_L>FBJ
b2:page	?KCMOc
b2:paid	]DPA>L
b2:par	Q_6UAH
b2:para	AI9EgK
b2:park	7LCKOf
b2:part	HF3U[W
b2:parvenir	SICV<O
b2:pas	VC8ND_
b2:pass	EKeHI>
b2:pay	QB=E;^
b2:payment	Ha6G>Z
b2:pension	PG>LB_
b2:per	V?LA1W
b2:period	HDP_<N
b2:periodo	ID,HFm
b2:pick	9J9EaW
b2:più	[G<bD<
b2:place	9K[MFO
b2:plan	98J7Va
b2:please	^HPV6U
b2:plus	O=_ULB
b2:pm	HJ>XZD
b2:policy	9APCA[
b2:poll	@MDM=i
b2:post	UIBL?X
b2:pour	MHPDc9
b2:premium	RHeMJ<
b2:prend	CEaHCF
b2:present	ILdMK=
b2:previsto	@aEJIS
b2:pric	DL6IFk
b2:price	D5JFCc
b2:print	?KBLaL
b2:prochain	VU=Ja4
b2:que	:B[CET
b2:r	M;1H6a
b2:ran	EL9MKf
b2:rata	S=EIBW
b2:rate	C?FIFc
b2:rd	MD;LGa
b2:reach	fD<JHH
b2:read	GNCOCb
b2:receipt	>LGKUY
b2:receiv	'HKJC{
b2:record	DM4MGo
b2:register	a?aM8F
b2:registration	^JgHD1
b2:reiseversicherung	DHZ?EO
b2:remain	LEi@P7
b2:renew	9>WWBR
b2:renewal	LDKR<]
b2:rent	f?5JV@
b2:rental	VJbLD=
b2:report	IM?KQW
b2:resident	CK^W>C
b2:return	?KYJQK
b2:ring	XIC:g8
b2:round	GI@KN]
b2:rs	lIEI<8
b2:run	-BbGYH
b2:runs	Z?SD?L
b2:s	.DmF77
b2:sale	BF1EYd
b2:saving	Ma@MGI
b2:say	0F5ViN
b2:says	WFEJ=U
b2:scadenza	>DgCD;
b2:school	aF=E8V
b2:se	=VX,?V
b2:season	2ISG;k
b2:second	RE>G2]
b2:see	TI;K7W
b2:send	_G.B?Y
b2:sent	DK>KNd
b2:sera	:h@A2R
b2:seront	9F]LDQ
b2:service	:=dA)U
b2:set	E:?ICj
b2:settle	oL;B<5
b2:shall	FDN@BZ
b2:shop	YICJ=^
b2:should	QC7H/_
b2:show	CLDOFf
b2:shut	8K_LBG
b2:si	HJV2PP
b2:sie	OB7I^Q
b2:sign	1G+RMl
b2:sind	aK?F:N
b2:slip	BNTGe;
b2:so	SF>I<Z
b2:son	FGgDH;
b2:sort	jNELC:
b2:spend	8J]ENL
b2:spring	iICJBG
b2:st	e8VH^4
b2:stand	IJ_J<Q
b2:start	R@aFb9
b2:stata	G=DMGf
b2:statement	8KDLHt
b2:station	=L<EXZ
b2:stay	8HFD>d
b2:still	mEEI@9
b2:storage	FI=JCj
b2:street	3I9IaU
b2:student	?K@NGf
b2:su	aWGC5A
b2:subscription	;ea@I5
b2:such	TL:H@_
b2:summer	hH9Fd6
b2:sunday	SLDL<[
b2:switch	?BWFJR
b2:take	j:*E:N
b2:taken	S[8MCU
b2:tarif	;E>LGl
b2:tarjeta	FgJDF8
b2:tax	QEPF;S
b2:te	QLQ]8J
b2:tell	6H3^a)
b2:ten	T?QTSA
b2:tenancy	IL6MJm
b2:term	BAX?MT
b2:termin	jE1EN=
b2:test	4@THOQ
b2:text	?J<DTZ
b2:than	TK>BaA
b2:that	GCIch6
b2:their	OI9CTa
b2:them	SJUH:N
b2:then	]I5LEb
b2:these	a@]MM4
b2:they	AKeL>F
b2:this	W8HMOP
b2:till	OE[E0L
b2:to	LB@IWY
b2:top	BYaG>I
b2:total	/;@EEw
b2:transfer	GLaNKI
b2:trial	?GFIJa
b2:trip	DL1MGq
b2:troi	L<LLLY
b2:turn	:N;D;l
b2:tussen	@FBMDg
b2:two	7?d9^D
b2:u	N<(i<Q
b2:und	-AZV5T
b2:under	@LYCET
b2:une	?aKHBL
b2:unit	IB0HZ]
b2:uns	>H[bH4
b2:unserer	JNGMBa
b2:until	.HSI9Z
b2:up	U@RA.Q
b2:us	/CQ_:i
b2:use	0EtC0<
b2:used	<KXMMX
b2:uw	(9@OZa
b2:va	VDbA>B
b2:vale	CJcE7F
b2:valid	:FTCYL
b2:validity	@GqHA1
b2:valido	GMeFF<
b2:van	.>eA4N
b2:via	AKHNIe
b2:vigencia	CHEGCf
b2:virement	;FKNLh
b2:votre	=^DX/S
b2:vous	X8.Hg:
b2:was	GE7JHn
b2:water	XINF<U
b2:we	EYIH@U
b2:we'll	b7TJ5G
b2:week	a<TF]7
b2:wenn	NIJ_=F
b2:went	>><MGo
b2:were	MF9I;a
b2:when	VMIN@V
b2:which	]Y4IaE
b2:who	5K<KSf
b2:wie	WC9AHZ
b2:will	@HJA]Q
b2:wind	<J]JDK
b2:winter	FNINFd
b2:wird	4R3C9n
b2:with	==ZA?f
b2:withdrawal	XD>G_?
b2:without	dIF=QJ
b2:written	:N:_VI
b2:y	9Ug[K/
b2:year	>AaA;M
b2:yearly	AD@MGi
b2:you	VB@UIR
b2:you're	5F>EWe
b2:your	XO9C5b
b2:ziehen	WYEJF>
b2:zijn	<E>a>Z
b2:zone	>LBLGe
b2:zu	dGHGDA
b2:{x}	XYM=EL
b2:¤	PQ8C>d
b2:à	P5G@VW
b2:ça	aIZHE:
b2:è	37+@_a
b2:échéance	e:KIEK
b2:était	7G:IGl
b2:été	B87FCs
b2:überweisen	AIJJLb
b:!	T]@>^B
b:#	aJNCGW
b:%	ZFM@*V
b:;	]]?2a@
b:?	,[1WWa
b:aa	;GKMDd
b:aan	<P@Z[Q
b:aanslag	WF>D?Y
b:ab	DY3<:e
b:abbiamo	EB<E=l
b:abbonamento	E>FA>c
b:abbuchung	aUEA?2
b:abc	;GaJDI
b:abende	7G;H5n
b:abfall	aJMLLC
b:abgelesen	BJDLJe
b:ablauf	?FeF?D
b:able	UL]E8E
b:ablesung	FGEMFd
b:abo	;AjC0N
b:abona	jLFA<8
b:abonado	8K9JIj
b:abonará	M><C:a
b:abone	kGKEC7
b:abonnement	FIRP:U
b:abono	/7w95M
b:about	&;J=d^
b:above	^D[@-E
b:abre	:API<^
b:abrechnungszeitraum	?J9IDq
b:abri	;J;<l7
b:abroad	WK;D]U
b:abschnitt	NL?G]F
b:acaba	U=r>4#
b:accept	U<RTa2
b:acces	4GsA44
b:accident	5EDECk
b:accord	?JDGaR
b:account	]S6NAP
b:accreditato	?>>>:m
b:acct	H^@NHJ
b:ach	5GEMGo
b:acompt	tTEJE)
b:action	>a;I9V
b:active	>GaFAF
b:activity	?J8JGh
b:actual	?G^ICQ
b:add	^H<LLH
b:addebitata	>a@J<M
b:addebito	4s6A<5
b:added	3Q3I8r
b:addres	4ELAFi
b:adeyemi	=i<GDC
b:adhésion	CD=M[a
b:admission	WI;C9d
b:admit	4CcG6I
b:admitt	FIDK@j
b:adult	BCaH9H
b:advance	^B4I>Q
b:af	,nZ9[.
b:afschrijv	3q;G@6
b:afspraak	AJ@@q/
b:after	UC^8;M
b:again	N>EAPa
b:age	@J<I@l
b:agent	HH@CR^
b:agm	MB2A,h
b:agre	SQa@3G
b:agreement	5EeVDL
b:ah	BFI@ZT
b:ahead	fB6DGL
b:aid	3DVAaN
b:airline	>MAJCe
b:alarm	AJD>Ra
b:alla	F6[ARE
b:alle	L:M8>a
b:allgemeinen	IL>HEg
b:allo	,AaM]H
b:allotment	QIZI?J
b:allow	MD]E5J
b:allowance	;KELMi
b:along	RGGK9[
b:already	AK=OKi
b:als	i<XR=5
b:also	PN<VaB
b:altri	F]];>J
b:amende	iLEML9
b:amount	dC7E7P
b:anche	4@B]M[
b:ancora	2@X1aP
b:and	NKaE^@
b:ander	8]QUW>
b:anderen	<f8C?N
b:anmeldung	8F/>lH
b:anneli	9A=J?s
b:anni	DHiIV5
b:anno	;@NYUP
b:annual	L8K:aN
b:annuelle	<9L>UY
b:année	9?YAaG
b:another	T8^PO?
b:ans	7Ca?Y9
b:answer	=F4B6s
b:ante	V.KYf5
b:anterior	=BMIEe
b:antiviru	BLbKBI
b:antrag	;F]6aF
b:anual	2YZ@SI
b:any	M<3QcQ
b:anyone	NK=AcH
b:anyth	hCM>[2
b:anzahlung	_GDG>L
b:apertura	?I;FVZ
b:apk	4COD<_
b:app	YAGYX>
b:appeal	?<17qD
b:appear	FK8LWX
b:appel	dC>J<C
b:applicable	EF<NLi
b:applicant	9M?KBh
b:application	OE(?Qc
b:apply	EH:DUd
b:appointment	1AMF[Q
b:approv	E>HCT_
b:approval	=IcL?D
b:apr	dC9F<E
b:aprè	:Bb_::
b:apt	=N=NIl
b:are	^>MGPJ
b:arequipa	BG?LDh
b:around	=:HD*r
b:arrangement	]FWG?H
b:arrear	<87?0p
b:arriv	O@*B.w
b:arrival	1;+Co;
b:arrive	O9S<8a
b:arrivera	F>aKIW
b:art	:?F<_V
b:as	LLdE@K
b:ascensor	dHKHG?
b:ask	P@G7cD
b:asked	Q>2N+e
b:asking	BK;?9h
b:asks	^J8[BF
b:assess	5F=MDq
b:assessment	QF1:aU
b:association	@LFKIa
b:assurance	N?IY>U
b:attend	L@,A]V
b:attorney	OMgMI=
b:auction	2J<L;u
b:auf	=BQXQQ
b:aunt	[N:NLX
b:aura	AdAIWA
b:aus	+=_Q4d
b:ausgabe	A?RKAY
b:ausgestellt	DKENEh
b:austritt	:H=a>Y
b:auszahlung	"80D5~
b:auszug	JKCIIc
b:authority	YN^LO=
b:auto	QXLg78
b:automatic	.h6C@N
b:automatically	GS=TCa
b:autopay	'qEC>:
b:autumn	I;Ta9Q
b:aux	GPR>MP
b:available	M=QB<X
b:avant	S0KXXB
b:ave	OMaMGB
b:avec	aBPAU?
b:avenue	HNIOKa
b:avez	UC>IYJ
b:avis	A?9[5c
b:avise	8L=Bi9
b:aviso	I>/c9a
b:avoid	QH9a5P
b:avon	AI=H@k
b:avíseno	<N:dR@
b:award	HANE.a
b:away	F5T<=]
b:año	<HNe7H
b:años	GDlFD9
b:b	@4e=]D
b:baby	=B.FDq
b:back	4<MAiT
b:badge	6?p>=@
b:bail	/;[N7Q
b:baja	3@ad*>
b:balance	THWH:Q
b:ballot	/H1FhN
b:banco	Xf6E=;
b:bank	R_.:KQ
b:bar	aH<I7O
b:barca	>I^W;@
b:barcode	1M=NDo
b:barn	AMHMDa
b:basta	<8Pj0?
b:bay	=G=XZY
b:bear	aL9LZA
b:because	Q=ZF:N
b:bedingungen	II:[Ba
b:bedrag	aE160X
b:before	U?NJQO
b:befristet	@KM>1^
b:began	2C)G=~
b:begin	??LDTY
b:beginn	JaXAHG
b:beginnen	[ZAGY<
b:beginnt	?H?JCi
b:begint	F@AG[N
b:begleichen	rHIBJ1
b:begun	VJZH?F
b:behandlung	BLFNKe
b:behind	NB]@TJ
b:bei	OaU5GH
b:beim	LE<BNW
b:being	X:IR,V
b:beitrag	;P?GCk
b:bekommen	0HE@Yd
b:bell	_I>H7J
b:bellinzona	]G8D@P
b:below	@^;J]I
b:benefit	K>bF:K
b:bent	5a8APU
b:bereit	;DWIA^
b:berth	lBDW>:
b:bescheid	XD4=[L
b:bestätigen	?GTAQU
b:betaal	pJBA71
b:betaald	M=^=:N
b:betaaldatum	N=BHHY
b:betaalt	dWD@7;
b:betal	Ma]A7>
b:betalen	b9X?N=
b:betrag	Zc453H
b:betreff	BJIMJc
b:between	>F;JQm
b:beyond	7KaE6K
b:bezahlt	1B?KHs
b:bicycle	;KHI[V
b:bien	a;2A7[
b:bij	;XVOJM
b:bike	=>ZD_E
b:bill	hA:H5U
b:bin	>ISITQ
b:binnen	dDVB98
b:bins	?D:MFj
b:bird	7F7KAo
b:birth	HLDMJk
b:birthday	RKMJ?W
b:bis	C9[TWI
b:biscuit's	AICK@f
b:bit	b:aLF:
b:bitte	b??Jd(
b:bitten	[EA<a4
b:blijft	VU]B4D
b:bloccato	?P1GCo
b:block	(D]FUS
b:blood	9B3D^V
b:board	E@1BdV
b:boiler	F;OA;_
b:bolletta	EV>JC_
b:bond	H8WK:Y
b:bonifico	LB>@?b
b:bonu	>DGB[Y
b:book	V>C@L]
b:booking	?L?LVS
b:booster	9F9HiB
b:born	AH>IDn
b:borrow	ZI^A?A
b:both	pF>GI8
b:bought	J<9E7g
b:bowl	MJWE8Y
b:box	D-^KAS
b:boxe	3D<IaX
b:boîte	ZX2C=Y
b:branch	@C.Fag
b:brandt	RH@LDa
b:brauchen	R=I^X2
b:break	AAPRi8
b:breakfast	UJ:LPQ
b:bremen	CLFMGd
b:bridge	7FGJ>d
b:brief	3CR2Ub
b:bring	n<%:JI
b:broadband	BTJI7_
b:broker	[>=Fa=
b:brought	NE>JWW
b:buchen	aj@CF"
b:budget	=L?NFk
b:build	RBRG:Q
b:builder	KM2F?j
b:bureau	_JCH=S
b:bureaux	EL?ZDX
b:bursary	FLJLAa
b:bus	J7KERY
b:busines	XAPB:P
b:but	aDL2HJ
b:buy	5F,B?u
b:buyer	ZE5IaG
b:by	]B@JaK
b:c	UIJ6CS
b:c'est	^Z^]4,
b:cabin	@M_MIX
b:cad	?WDLMV
b:caduca	49b@9J
b:caja	HB?F@e
b:cake	QH8K:c
b:calendar	eD3BUE
b:call	fGLL@E
b:came	JB1H:n
b:camp	*@)@eL
b:can	P=CIP[
b:can't	6>d-SR
b:canada	HAb:7L
b:cancel	/@Aka>
b:cancele	FMAbHB
b:cancell	H;LZ?X
b:cancellation	CB0dVJ
b:cannot	^LaI8=
b:canone	Cg/>3J
b:cantidad	aJDJIF
b:car	=>ZMKR
b:care	FDb;ML
b:carga	?e?GGA
b:cargará	aR=D@E
b:cargo	Ea/ATH
b:carol	@LFF>h
b:carri	CT9=Xb
b:carry	OHMh1D
b:carta	*tLI3>
b:carte	EKc5@P
b:casa	>H<<o9
b:case	K9>^BZ
b:cash	o==A"G
b:cashier	^L=M9W
b:ce	2LUVVE
b:ceas	>CsE>.
b:cease	1ByI9*
b:cemetery	DJDI@c
b:central	=ISVa>
b:centre	HJ4=Ya
b:centro	=B:DVa
b:ceremony	>K@LZS
b:cerrada	BKAH@d
b:cerrado	=F7B:p
b:certificate	)Ae=MN
b:certificato	DFHH9c
b:certify	;KULG^
b:cette	a8:J8N
b:chacun	?lELJ2
b:chair	KF:IRU
b:chang	=9B:fZ
b:change	":G2z?
b:chaque	:S3?^]
b:charg	Fb#T6a
b:charge	aM6JLN
b:check	JGO=B]
b:chequ	KdAHCC
b:cheque	fO/;AJ
b:chez	8B:6V_
b:chf	c4=>:T
b:chi	0ANQ#k
b:child	aB9TDI
b:childcare	FNeME?
b:chimney	:J@??l
b:chiude	=:gE:B
b:chiusa	7I=F:q
b:chiuso	HIAJEk
b:choir	NHaH=O
b:choose	(DS<m9
b:christma	LY.C-_
b:church	SK?LDR
b:ci	EK6LVZ
b:cierra	=<gB7G
b:cinco	9>iC=?
b:cita	7>AEFg
b:city	LI<LBc
b:claim	:M%;bd
b:claimant	DJIKDa
b:clas	?;[;LQ
b:class	^H8I9W
b:clean	GBKJ8b
b:clear	r<><=@
b:clearance	6HGG@c
b:clerk	SJBH0b
b:client	a@)X4R
b:cliente	DJ=GXT
b:clinic	1EDFbS
b:clock	GK;J_M
b:clos	U;P@HW
b:close	J9Uk]5
b:cloud	=CbG8G
b:club	B9aU6U
b:clubhouse	TL=LaG
b:coach	UC3C4b
b:cobertura	W>eE?B
b:code	;>S>NW
b:colin	FH=J7j
b:collect	Po"@W<
b:collection	aW6D0L
b:college	[G]J<?
b:com	O?Z=QH
b:come	UXR>CL
b:coming	K:>BDc
b:comme	;a;FGc
b:commenc	0ASG?_
b:commence	9E=FX]
b:commencement	AH<LDn
b:comment	6J2@rB
b:commission	8FDI@h
b:committee	YG;:[I
b:communication	_I@J@M
b:community	8JBH[W
b:como	MaE_/E
b:company	CD8F8o
b:complaint	OI<I9d
b:complet	.D_I6W
b:complete	QI6=aH
b:completion	VD5G=X
b:compra	:AV?@Y
b:compte	Na+OBI
b:compter	>CNH=e
b:compteur	DF<?^R
b:concert	>?:GAn
b:concessione	@FdI:H
b:concierto	IJEIaD
b:conclud	9EsF@0
b:conclude	BGhIE:
b:condition	FDW?JV
b:condizioni	FY8CIb
b:conferr	?I>L>h
b:confidential	AH8I@j
b:confidentiality	JNDMNa
b:confirm	EE*DbZ
b:confirmation	>F@F=j
b:congé	BKXTE?
b:consegna	FHCMAf
b:consent	:La@[K
b:constaté	]EGJ<M
b:consultation	QK7L?a
b:contact	FLYS]?
b:content	1FNHBc
b:contest	ZN>KE^
b:continue	YL[OV/
b:conto	0b324]
b:contract	;BaI=P
b:contractor	7M:B8k
b:contrat	U>Z:3T
b:contrato	J9cO0H
b:contratto	??[IHQ
b:contribution	[@/C5X
b:controllo	T;=C[L
b:contrôle	4De9DI
b:copi	IG8EeF
b:copie	?HOI^H
b:copper	^JUKa2
b:copy	5CNAY[
b:corn	=MHNFg
b:corner	ZGRK@L
b:corporation	aD9H@N
b:correction	-I;Im?
b:corso	Z7l9,7
b:corte	<E?I;l
b:cosa	[aSA@.
b:cost	aN.DPL
b:cotisation	9c>IFR
b:could	pA%=CE
b:council	.BJC*u
b:count	a?2COR
b:counter	b=@AY?
b:country	BNbJDA
b:county	RHNK:V
b:coupon	X?)HEl
b:cour	3Ak@SB
b:courier	7F?J>l
b:courrier	8CFi>F
b:cours	:FLIZV
b:course	.D:FRn
b:court	M:a;SK
b:cover	I?bA>M
b:coverage	@>b<RA
b:crack	SK_LI@
b:crat	=J4aZE
b:credit	C4SFBa
b:cros	>MVMGS
b:cross	@IGMDd
b:crouch	IJENIc
b:crown	0GVGaD
b:cs	BMDMIg
b:cuenta	Sj+3GE
b:cuota	ab,?8B
b:current	F<mE=B
b:curso	5C_GZ@
b:cut	g;)?NQ
b:cycle	9>@HJh
b:d	>;aB2T
b:d'auto	;J;<l7
b:d'envoi	>KELCg
b:d'hiver	GKANCd
b:d'ici	g7HVQ1
b:d'un	YGIJ^?
b:da	QX>AXL
b:dafür	@I5VXU
b:dagteken	EE=LCk
b:dal	/V>XG]
b:dall	HJDH@c
b:dalla	<i:KFB
b:dalle	@IOVFV
b:damit	JW4NUS
b:dan	:+aY^6
b:dance	AHDIDf
b:dankend	D@JMLa
b:dann	G8>dU@
b:dans	YAZQ8H
b:darin	:M@GJg
b:das	JQYL7R
b:dass	JC7=aP
b:dat	M^Ob(E
b:data	<aNA1T
b:dated	HF=F?l
b:datum	I7CXOV
b:daughter	MG9K?f
b:day	N@IFWS
b:days	bGU?3F
b:dd	XA=K?^
b:dead	6JcM=I
b:deadline	R1(Mj;
b:deal	7;U?4^
b:dear	L:U<CX
b:debe	f>NQ*D
b:debit	V~)<7,
b:debt	cH9HDG
b:dec	BJGM?f
b:december	EDCLFb
b:decide	BM8A7j
b:decir	?HNa:Q
b:decision	.I>@Lh
b:declan	UHLA8]
b:declaration	<HOEaL
b:decorrenza	@AUJ9Z
b:deduct	Ni=KCC
b:deduction	d92C1I
b:deed	3J>EHk
b:degree	>J7G]]
b:dei	Y<4@[O
b:dein	;INC<b
b:deine	>E78@r
b:deinen	=R9CGe
b:del	>3NHU_
b:delinquent	j<2GAA
b:deliver	6C6FSc
b:delivery	E?QC+e
b:delle	T=6>[S
b:dello	ZK^F;D
b:dem	S@Q<Aa
b:demand	bG>H?F
b:demande	>H:BVX
b:den	I_]6T@
b:dental	9GQC0h
b:depart	>J>LaI
b:department	9J7GQh
b:departure	8G8KP^
b:deposit	c=7B5W
b:depot	KM>LP^
b:depui	5D0Y9q
b:der	TR8ATV
b:dernier	98AWIf
b:dernière	C=aI<H
b:derrama	ia6E;&
b:derzeit	KHeGIG
b:des	P2IJaO
b:description	6EJKKo
b:descuento	;W>D<g
b:desde	GM8Z0c
b:desidera	;HZKPM
b:detail	C=ZA^F
b:detalle	:F=CaR
b:deux	S9dRJ:
b:deve	[BQZ0L
b:development	>M[KCS
b:devolución	<I>E^O
b:devuelto	9CIMLk
b:dica	;FIWVB
b:dicht	FKCFAc
b:diciembre	C=?CFh
b:did	.L3JCw
b:die	BJP?L]
b:died	CMHNGc
b:dienstag	9A<AfC
b:dies	KAmP@2
b:diese	SEW?RJ
b:diesmal	<YDWIK
b:difference	R^CL?E
b:digital	FJBNHd
b:dinner	BB;EUZ
b:dinsdag	TD;AaK
b:dir	@JAKIf
b:direct	"c*>If
b:director	[KFJa?
b:disappear	5:dIa:
b:discharg	XF3F;d
b:discharge	WG1GGU
b:disclosure	CM@JHi
b:disconnect	9HdMJA
b:discount	]=K>3O
b:disdetta	9D:kAJ
b:dishwasher	=K@L@g
b:disregard	0LJKEr
b:district	;K:F0o
b:dit	bBOS@@
b:dividend	-LGLDu
b:do	dWSXS*
b:dob	8D4H;~
b:doc	=MJNMe
b:document	7F@GaV
b:doe	@K=_CM
b:does	cJHMDF
b:doit	?GMXNO
b:dollar	_E?D-U
b:domain	.Ce<<N
b:domiciliër	<a7C;X
b:don't	1ALaM]
b:donderdag	8<:BhA
b:done	9<M?Qd
b:door	V0=Z%a
b:dopo	AA3GcU
b:dos	g[1=-I
b:dose	&=4Fa[
b:dossier	3I=J=s
b:double	-D.CdV
b:down	Z>H?QN
b:dr	>C:F,w
b:draft	aY5BRE
b:draw	M;FHP]
b:drawn	h=?NK>
b:drei	K>eNJF
b:drie	]B^LF<
b:driv	2GRBaM
b:drive	5F[EMP
b:droit	?EWQ?Q
b:drop	]1K8XA
b:dt	a>9G6S
b:du	;B@MEo
b:due	Z9HCcE
b:dues	W^:E0H
b:dura	BIlB=8
b:durante	IIDLCc
b:durata	;Gu@<2
b:dus	Z[PSY7
b:duty	[H=B>Q
b:dès	@@WD>Y
b:débito	9h5C@E
b:défaut	bKKW@9
b:délai	N=^V7G
b:día	NJ[^*F
b:días	P>c><F
b:e	[MaAK?
b:each	X],CVG
b:earlier	7J_@OT
b:earliest	CG4CW]
b:early	*D;DDv
b:earn	2EQF;a
b:east	[NFN=S
b:easter	)HVA[^
b:eat	EL;I:h
b:ecco	GHBMIg
b:edition	?JHMGh
b:ee	<H@D6m
b:een	"HTZHW
b:eerst	>d;E9Q
b:eerste	QbQ?G>
b:efecto	BB3D9q
b:effect	>Ab?5L
b:effective	J?HC=b
b:eft	XD=J4U
b:eight	BGIF=h
b:ein	MNGk:>
b:einddatum	;<xB9'
b:einde	BBtT=)
b:eindigt	>BaBBK
b:eine	f;EG0M
b:einen	]TXC=I
b:einer	WH[S?3
b:eingang	aG??AN
b:einlösbar	<Ba@3N
b:einschließlich	VDA^R:
b:election	7IPJ6a
b:electric	WILK:[
b:electrical	ELPM@^
b:electricity	2BbALH
b:elle	7ZJ>:W
b:em	5<VBB[
b:email	5FUXYJ
b:embassy	UKAI:[
b:emergency	?LQLIa
b:emisión	?G=J?e
b:emitida	GL@LLc
b:empiezan	FF>IO[
b:employee	EOLNMa
b:employer	%I6@<~
b:employment	?HTHAX
b:empti	^G:FaA
b:empty	NEP>DW
b:encaissé	7KMOMj
b:enclos	JJ.F[V
b:end	L@RX2R
b:ende	N9aG7P
b:ended	=C9>:s
b:endet	I4ZYN?
b:ending	IKj=:E
b:ends	16uB2B
b:energy	b@B@4N
b:enero	Mj>C:A
b:engineer	2@?H_U
b:enjoy	0EaD5b
b:enrol	IL9AXY
b:enter	7INFUa
b:entgelt	@F>GJj
b:entitl	1GVKAb
b:entièrement	JKDLDc
b:entre	446ALj
b:entretien	8APDaJ
b:entri	dGG@^+
b:entrichten	eLBIC=
b:entro	k:;a](
b:entry	W@_CFB
b:envelop	PJ:K8a
b:envelope	sK>HD1
b:era	4<6F?u
b:erfolgt	8WBHHc
b:erhalten	*=BFAw
b:erinnerung	CCECDb
b:erste	Jb2F?Q
b:ersten	kCFD;;
b:erstmal	8ce6E2
b:es	T8E_SH
b:esce	ICAKBh
b:espace	BFPa>F
b:essensgeld	?_GHDJ
b:essere	SI9<TV
b:est	M>MIL[
b:esta	QEG>:_
b:estará	CGEH@g
b:estate	NJAJ@Y
b:este	JB:U]T
b:estimat	3EEEV]
b:estimate	2K.I=w
b:está	5@g7DO
b:et	BX>2eL
b:eur	oI%?&F
b:euro	bd,3"N
b:even	TRQS;O
b:every	R;?=MZ
b:everybody	OGZG<Q
b:everyone	LJ9F9g
b:everyth	UJ6D7h
b:ex	0H8F=r
b:exam	JA4C^L
b:examination	ME/GcS
b:example	-=h_,B
b:exces	_H=IIK
b:exchang	<H5KDq
b:exchange	4D5H:s
b:execut	BL=KEi
b:exemption	;GjLC?
b:exercis	6K4IAq
b:exhibit	>L>KEf
b:exhibition	=L/I=t
b:exigible	q;CJD2
b:exp	'2s:.7
b:expect	S:;;"d
b:expir	9<b@9Q
b:expiration	-<hD;A
b:expire	>7aAa?
b:expiry	"?qB;D
b:extend	TEW3<L
b:extra	L7QFVT
b:eye	CK3M]]
b:eén	XBXZ7A
b:f	M=TC7W
b:fa	TV;B>X
b:factura	MS1;i?
b:facturación	AM;H_O
b:facturado	ILHNMa
b:facture	?C=DNh
b:factuurdatum	CCEIDb
b:fail	2FRICp
b:fair	KJ8KWZ
b:faire	eG9XU/
b:fait	8C4@0s
b:fall	g8UK9=
b:family	MCVI:Y
b:far	5HjE?E
b:fare	FEX@WK
b:farm	@HEGLe
b:fast	=K;M[Y
b:fattura	PK>G@^
b:fatura	-FBJBs
b:februari	VdAKF8
b:february	cGYI=;
b:fecha	V@5KOZ
b:fed	8LFNKj
b:fee	hV4?9H
b:fees	~;>@'1
b:fell	7FDJ;k
b:fence	:C:F9h
b:ferme	aH=KDP
b:fermé	EGTJ<a
b:fermée	GFCLDc
b:ferry	TI8A7e
b:fest	cBVF?A
b:fibra	9GcLIF
b:fibre	V@6K>a
b:field	6EOGWU
b:figure	Ua@LHI
b:file	6YC;aW
b:filed	6JDG^T
b:filing	GH2Ii:
b:fill	LA7H_L
b:fin	G8UPTI
b:final	gGM<HA
b:financial	=LRMLZ
b:find	?Ia<Dc
b:fine	kA*?JC
b:finisce	>WkG=/
b:finish	99p=#J
b:fino	K<aVBG
b:fire	;HgJ7D
b:firm	SIFJ9U
b:firma	l:7C2?
b:firmado	XJC?[E
b:first	Ya->=Y
b:fish	VKf?H@
b:fissata	GACFbE
b:fit	UKbH<A
b:fitnes	DM@LHc
b:fitt	N@1E3k
b:fitter	PJ:LAd
b:five	]HB@YE
b:fix	aFeE65
b:fixed	9@m<I@
b:flat	>AS=YT
b:flight	8G2J-z
b:floor	:J2J<v
b:flower	@M>LdT
b:flu	@L6JbR
b:fly	1CV@ZR
b:flying	XD;I:U
b:fois	GaNDXB
b:follow	T>+AL[
b:food	3FGJKl
b:force	0CaB2Q
b:forget	3IUK5l
b:form	CA8RdK
b:formule	B>PY8X
b:fortnight	Z_7KDB
b:forward	HG>CcJ
b:found	aA2a9F
b:four	Q?V>=V
b:fr	?S+@iD
b:fraccionado	aaMNN5
b:frai	@A1M_Y
b:fram	6D^H<K
b:frame	HLkMK4
b:frau	:@GCPa
b:free	7=V4Db
b:freiburg	AK@MDh
b:freitag	[I?R_:
b:fri	Z<)8aE
b:friday	V9TSQH
b:friend	9HaF7Q
b:frist	c?FK8M
b:front	bHGH;S
b:fue	>C9BCi
b:fuel	JIRL<W
b:full	c1KSBI
b:fund	Z;X:"Q
b:funeral	BG>G7i
b:further	L=VDFU
b:fällig	[MS<L5
b:fälligkeit	Y1?C7R
b:fälligkeiten	i>GGGD
b:g	>CaF:S
b:gaat	NcH:-N
b:garage	WCTS.J
b:garanti	;UW9>P
b:garantie	9@tB54
b:garanzia	?HUADW
b:garden	6=@>/o
b:gas	<CJDXU
b:gate	HDaC&W
b:gave	?D_C0T
b:gaz	DOJOJb
b:gb	GApI83
b:geb	DH?MCm
b:geben	@FY]H6
b:geboren	IIFJGf
b:gebühren	M9IGHX
b:geht	TQ_W38
b:geld	pO:'0H
b:geldig	DEG87b
b:geldt	>GF=Cc
b:general	<JJKi>
b:generat	AJEF=h
b:gennaio	bB@MIE
b:geschlossen	AGjA2?
b:geschrieben	@JAKIf
b:gesloten	ADJE5j
b:get	X;J5OR
b:gets	uAP>L1
b:gett	:ACMaQ
b:gezahlt	:GYIIY
b:gibt	QF4>WW
b:gift	?[-?/f
b:gilt	Q?^.(N
b:giorni	W>J>>X
b:give	_?L^P9
b:given	a?>R"[
b:giving	<HWZ7T
b:già	Y>4A1_
b:gli	aF;G=R
b:go	S_MA5Q
b:goes	Ic>=#X
b:going	S:NF<V
b:gold	@@DH?f
b:gone	*BcB1R
b:good	G<cB=I
b:goodbye	1GcLAK
b:got	T:T@_B
b:graag	hCO7S2
b:grace	tB0a7*
b:grand	EMKN@d
b:grande	AD>KXT
b:grant	9:e>)X
b:grateful	nMJK?3
b:grati	3>=1Qo
b:gratuita	7B92V_
b:gratuite	5I26Ta
b:grave	cM]NN5
b:green	7IaJYG
b:gros	7I6LGm
b:ground	]a3I7H
b:group	:KIG;d
b:grundsteuer	eEGIE=
b:gst	3X6[=a
b:guarante	1EjD9@
b:guarantee	:FgH@A
b:guest	5IYF9X
b:guthaben	8EFIKj
b:gutschrift	=BDMDi
b:gym	7[gJD@
b:générale	@F?DNa
b:gültig	@DV>7T
b:h	PAR3OV
b:ha	C8XLBY
b:haben	S8OQJN
b:had	0U/PGs
b:hai	^J8JHV
b:half	mK0ENB
b:hall	FAS@PU
b:hamper	6_@ME_
b:hand	M;CQTV
b:happen	j]=HA0
b:harbour	P6VS.V
b:hasn't	iH4U/E
b:hasta	U/aXL=
b:hat	1MR39i
b:have	R<RJZE
b:haven't	DAeaG<
b:having	UJ>DaD
b:he	Z?)<MR
b:he'll	KGZJ3U
b:he's	hG;IT=
b:head	SEEE7]
b:health	(X@=jQ
b:hear	E?<U[U
b:heard	VJWD:M
b:heat	aGLE9L
b:hebben	AU_3;S
b:hebt	>>5@]X
b:hedge	7I6?Xd
b:heeft	2>Z?;V
b:held	Z=#EE^
b:hello	*EaE>Q
b:help	cACG<G
b:hemo	BIDLJe
b:her	Q;16El
b:here	YBZ=;L
b:here's	GcBNIM
b:hereby	GKaE:K
b:herinner	GHGLFa
b:herr	>G>HaM
b:hey	@KMH]L
b:hi	S5MBSQ
b:hiermit	[HV>UD
b:hierover	@DBJCh
b:high	JMHL@a
b:hij	@SAG9b
b:hill	9JBLCk
b:him	CC<AW]
b:hire	Z8a@4C
b:his	I<I;TX
b:history	2>=J_X
b:ho	<GZEXI
b:hoeft	6C>=Ug
b:hogar	:FLKLc
b:hold	T:e8N>
b:holiday	WG8C/^
b:home	B@>HHk
b:honour	MF_F:H
b:hope	PJ9J5a
b:hospice	LE?H^I
b:hospital	c@aE1<
b:host	>=aG7O
b:hot	@EVE@T
b:hotel	]9.ESK
b:hour	2H6GG}
b:house	QBaB<I
b:how	9aPMYG
b:hp	JM@LMa
b:hrs	>IYJ^E
b:huidige	JKa@>P
b:hurry	TFAI?a
b:höhe	WZ;HCL
b:i	PEP?9a
b:i'd	yJ:GM'
b:i'll	QB3D0a
b:i'm	*D.B3~
b:i've	UH4J7^
b:ich	_7;O:X
b:id	7EJBbT
b:if	W@CIaJ
b:ignore	#H;H7~
b:igual	eDALH>
b:ihn	]aY?76
b:ihnen	C3&6]h
b:ihr	"7k<GQ
b:ihre	H/XPVM
b:ihrem	S]HG<?
b:ihren	TESQY;
b:ihrer	C=TBYN
b:ii	aC5H6M
b:iii	gHFMC;
b:ik	VG?E;_
b:im	=N[O-X
b:importe	ZL<=4R
b:importo	Xd?DA2
b:incasso	Ge?H>>
b:inception	WL8IEd
b:includ	N8KWKQ
b:income	=ILEfR
b:increase	2D?LJr
b:inform	=MHES_
b:information	=][F9C
b:ingangsdatum	IIGLCc
b:inicia	D6_H?I
b:inicio	GE:G=m
b:initial	VMjNN.
b:innerhalb	a>:XCB
b:ins	ELINMc
b:inscription	=F?A]O
b:inspect	3GQE<i
b:inspection	)7^;FW
b:install	:>9HAp
b:installment	G6HLHa
b:instalment	cY2F?G
b:instead	@G-Iac
b:insur	KGOC<Z
b:insurance	'Ai:DR
b:insurer	;GJ>9i
b:interest	W4NC4U
b:internet	<EKG@h
b:interview	>I0E[X
b:into	C::SGf
b:introductory	0EjJE?
b:inv	:JCKHp
b:invece	ZCQS<P
b:invit	DL@MM]
b:invitation	DK9FQi
b:invoice	PD9ICb
b:io	;H@E;m
b:ip	CHMNOa
b:isn't	[C^M6A
b:iss	@KSMGT
b:issu	'DGA4z
b:issue	DBJE5d
b:ist	V.]3]D
b:it	b>^EK=
b:it'll	4eOEOL
b:it's	ZOe>Z1
b:item	5BEFhK
b:its	>NY>5Y
b:itself	aZFN2I
b:iva	2jSGA=
b:ja	<[^=8K
b:jaar	5ImOL:
b:jaarlijkse	<:MD?d
b:jaarnota	FE4H@l
b:jab	>JDFZ]
b:jahr	eGAP:F
b:jahre	EGpEA3
b:jahresbeitrag	Pf>V>1
b:jan	TEIJ?R
b:januar	Qb[E?5
b:january	N?AJNY
b:je	NRP%IW
b:jetzt	FXW78R
b:jeweil	U^RRI3
b:jo	@CQK@Z
b:job	>HZLBW
b:john	:NCNLj
b:join	FCD@+l
b:jour	U>L3aG
b:journey	?IaIMN
b:judg	CMCNFh
b:judge	YL=I@O
b:judgment	=LJNKg
b:jullie	=@O7XU
b:jun	kC<G@<
b:junior	bD9H;I
b:junta	B8+BfV
b:jury	=HWH[L
b:jusqu'au	D8V_GL
b:just	GNOQ_@
b:k	G>TG6X
b:kan	1>Jba-
b:kann	6IP2dM
b:kantoor	aGKP5P
b:karte	<;R?>]
b:kaution	cD=DAH
b:keep	dOZ4N7
b:keer	Xb;C>@
b:kept	KG9FTa
b:kestrel	>K8JUe
b:key	RAa=W?
b:keys	EAk?P3
b:kg	UD:H?V
b:kick	a>?I>W
b:kids	GB@K=c
b:kindly	^CM:Z>
b:kit	YH=K<Y
b:kitchen	VD>?aJ
b:kl	aI:K=R
b:km	8K<L?s
b:knock	aF8K?M
b:know	;EVWe0
b:kom	FHDI<j
b:komen	]B>H4_
b:kommt	TC2=^N
b:komt	W7A;aI
b:konto	_L4V=B
b:kontoauszug	ALELId
b:kontrolle	AH>JeA
b:kr	dG<J?A
b:krijgt	:@:<2v
b:ksh	fG9J/H
b:kun	KHEG_>
b:kundennummer	CLFNMe
b:kw	:BKLMi
b:kwh	5>_JEW
b:kx	@KNMJ]
b:können	,GYJXF
b:kündigen	GCiY3-
b:kündigung	8FHc)U
b:kč	dFAJF>
b:l	E;<G=q
b:l'abbonamento	6XMM9a
b:l'addebito	EY>HAT
b:l'agence	NG?G^H
b:l'année	_BaS<5
b:l'assemblea	GGCLf>
b:l'assemblée	IJDL;f
b:l'échéance	ZFaEE>
b:l'étude	eG?J@A
b:laat	6@XRa1
b:laatste	TKUY;E
b:labour	;GbF8H
b:lads	NLWL@P
b:lady	YL;KBP
b:lamb	]H8L=S
b:lamp	=J;MYZ
b:land	NB0@Xa
b:landlord	VA3>3d
b:lane	MEEG4c
b:lang	QB=F5i
b:laps	4?e<8K
b:lapse	2H]G@M
b:laptop	fHOMH<
b:larkmobile	AE:H@n
b:las	>5F0X[
b:lastschrift	:NGJH]
b:late	[H?="Y
b:later	b6MTV5
b:latest	hCE8I@
b:laufende	DBp976
b:laufzeit	AHk8?;
b:launch	:D5KbZ
b:lausanne	IKELFa
b:law	VHHI?W
b:lbs	HKELCb
b:leaflet	IM<MKf
b:league	BKEKDc
b:leak	7FVGCa
b:lease	<J]JCL
b:least	DFV=JW
b:leav	IQ9/Kb
b:ledger	ZJ?KFL
b:leed	AK:K^M
b:left	HQa@9K
b:leistung	7GLKLj
b:lena	KMaF=M
b:lens	FAWI>[
b:lent	?M=M?l
b:les	WY27GZ
b:less	ZJ>HZF
b:lesson	D8IWaQ
b:let	J@[Kj)
b:let's	pGCD41
b:lets	;LjLD:
b:lettre	@I>j<;
b:letzte	Za+2MK
b:letzter	MOP[0I
b:level	BK]N?M
b:levy	gC5J@B
b:ley	?D3C:u
b:li	S@;5SW
b:library	9ESFVa
b:licence	>CjI2F
b:licens	=ISBKU
b:lieferung	_I]KH;
b:liefst	aJ88f4
b:lieu	9V3DPX
b:life	OK^EY6
b:lift	U?9C-c
b:ligne	a=8AUL
b:ligt	?A;AaY
b:like	oBJJa)
b:limit	NBEF:a
b:limite	a:Z]80
b:line	&?]:.Y
b:list	"==;ba
b:litr	;NEM6l
b:little	5EWFPY
b:live	MDTF5X
b:llega	FG^H>O
b:lo	KQTN:V
b:load	I;CD3h
b:loan	gD?BRA
b:location	aGfHD3
b:lock	"1a=d?
b:locker	*Ek<UI
b:loculo	BJZL@R
b:lodg	?4CBdX
b:lodge	WI4DbJ
b:log	BNB>ZV
b:loi	CI>LDl
b:longer	OFc=KA
b:look	;8;8ac
b:loopt	>Pd*2K
b:looptijd	FKiNJ8
b:lopende	GBpGB1
b:lorry	SFQL9T
b:los	bP80JO
b:loss	=KIMDg
b:lost	QCWB=O
b:lot	iF6J;A
b:love	YL?HVF
b:low	9LLMXT
b:lower	9H[J;P
b:loyer	]R6B=M
b:ltd	LN=NHf
b:ludlow	JL@MHc
b:lump	W5=KGZ
b:lunch	BKFLEa
b:lundi	BI<T9g
b:längsten	^AT=;K
b:läuft	<?w396
b:lì	GKDNGc
b:límite	a@EVFD
b:m	?BbSAE
b:ma	CF7O^N
b:maak	iE@@W2
b:maand	;_RPAL
b:maandag	DE9YSR
b:maanden	0MjC8A
b:machine	>FFHGa
b:made	??7BVk
b:maestra	OI:Ae6
b:mag	[A^F<D
b:mahnung	?DAJAe
b:mail	I9PVHU
b:main	?H4_>c
b:maintenance	VA:HFS
b:mairie	^G:C<W
b:make	f=E5JI
b:maken	IJ?;aY
b:malgré	HKJNLa
b:management	QC8CSX
b:manager	?:A>Ef
b:mandate	8@BJSe
b:manufacturer's	FM:LKg
b:manutenzione	DJ@J.p
b:mar	WB7F:S
b:mardi	:?3DaL
b:margaret	X>aH8F
b:mark	BHID?c
b:market	UGXI>K
b:mart	TF?CD^
b:marzo	a>WJHA
b:match	:C7HTa
b:maternity	:INMJd
b:math	7BHJbG
b:matrícula	iHC;1H
b:matur	QAdC8B
b:maturity	C?s>44
b:me	n:COF;
b:mean	aNbCX#
b:medical	8FC@iN
b:mee	EMaBY<
b:meer	?J7SW[
b:meet	L=0DT_
b:melden	@H74bT
b:member	[SB@MN
b:membership	1<fO2M
b:mend	>LZI<V
b:mensual	<^XKGE
b:menu	19:HQn
b:merci	XC2Qf3
b:mes	Za6d@7
b:mese	GSb11J
b:mesi	6VjH/A
b:met	=XJX;X
b:meter	4@HDOd
b:mi	I?6Q+k
b:midnight	VBaD8I
b:miete	aJHB9C
b:mile	9EQLGY
b:mill	PFOG@V
b:mindestlaufzeit	?=nCD8
b:mine	@LGLeA
b:minimum	MErE>;
b:minut	5G7KY^
b:minute	>L@HQa
b:mir	fG1QKG
b:mise	8D;H?q
b:miss	o>3<KC
b:mitgliedschaft	>Nd?AK
b:mittwoch	]D=E_:
b:miércol	CF;Vk5
b:mo	9D:]WN
b:mobile	N?UF9Z
b:modulo	;I<8aP
b:moet	i4)WQ9
b:moeten	?@QX3[
b:mois	%c]RC?
b:mon	T;/RhC
b:monat	UZK=HH
b:monate	6>fa:<
b:monaten	IMaELF
b:monday	UP1GRW
b:money	~:.2'>
b:monitor	<HkJD:
b:montant	<q?GG5
b:monteur	7D@Ej9
b:month's	[<B=;_
b:monthly	bM?:1M
b:more	6=SNHb
b:morning	XJAM@P
b:mortgage	R;Q>2U
b:most	FL?M]T
b:mot	/<kSFC
b:motor	.CUC<]
b:move	;>M>[T
b:moved	'<?BZg
b:mr	a?1>SV
b:mrs	H@;A>h
b:ms	N?OFQU
b:mulhearne	=F=KHm
b:multa	HIBDGb
b:mum	CKDEKa
b:museum	7HGEUa
b:music	LNS[>F
b:muss	UC+dKB
b:muy	R<R^;<
b:my	T<<]MP
b:más	aU2b2=
b:möchten	LFXXF:
b:möglich	8F>_O[
b:müssen	?aSGQC
b:n	aFKE;R
b:n'est	[DdF>;
b:na	KB[D;K
b:naar	8<Ga?a
b:nach	N;RCUK
b:nacht	LKFNBd
b:nachzahlung	]=GLKP
b:nada	6]ZU5?
b:name	9=L<mI
b:namely	eMKNH=
b:namur	IIAMFd
b:national	AM=MEg
b:nature	BLFLGe
b:nd	Na;FEO
b:ne	:OSK7^
b:near	BL6:]]
b:nearly	>J_NLL
b:need	QHJZY>
b:neft	AMLOJa
b:neighbour	:L>I>k
b:net	b?7E>G
b:nets	WI5J9V
b:netto	cEEJHH
b:neue	[9T8DS
b:neuen	OR]T3=
b:neuer	BZDJ=a
b:new	7WG?Kc
b:ni	@Ja@;U
b:nicht	ORKV,R
b:niet	J0>gAQ
b:nieuwe	5d1WOL
b:night	L<BAfH
b:niks	>;=;6n
b:nine	EE;IDd
b:no	>CCUOc
b:noch	JBa2DM
b:nog	5UJLaL
b:noi	9a2Y3S
b:nominat	;IJNJg
b:nomination	7J;>dJ
b:non	V/Sb4H
b:nonostante	EJGJBb
b:noon	[CU>V=
b:normal	JbPE5S
b:normally	9L7I;m
b:nos	%LUG=b
b:nosotro	3AIG7l
b:not	L:THIT
b:nota	IJGN?f
b:note	P::P+e
b:noth	?M?A%m
b:notic	=G^K>W
b:notice	6?7tDZ
b:notre	R<X<RJ
b:nous	U;BcPF
b:nouveau	@^9H@U
b:nov	FNHONa
b:novembre	4=?GZf
b:now	Z8V>?L
b:nr	3AXLCY
b:nuestro	5B]ZAK
b:nuevo	CD5=>q
b:number	^:@<eC
b:numero	:<Z>/Y
b:nummer	@I9IBi
b:numéro	BEjEF;
b:nuovo	9QESG^
b:nur	4>Kb<Z
b:nurse	;LIBGa
b:ny	fENNL;
b:nächste	9LY=OL
b:o	R9Bp"L
b:oben	HEBLId
b:objection	+H9;z/
b:objet	CJKBFa
b:obra	@FQF6b
b:oder	]K>^J9
b:off	OQM^<G
b:offence	-E7F<w
b:offer	.C1CSq
b:offert	RD??;]
b:offic	CNFNIe
b:office	LA:W_P
b:officer	9JHFcO
b:offre	BA?EAh
b:oficina	?J>C;j
b:og	FHCKHb
b:oggetto	:E5GW[
b:ohne	aGLFOH
b:oil	O@>KVV
b:ok	>>;LHl
b:old	1NB>9m
b:oltre	WBIW>L
b:om	0=I]/Z
b:once	]Ba>O7
b:one	iKLOD>
b:one's	3AMF6j
b:online	S75KaK
b:only	?>]GQM
b:ons	>>CKOc
b:ont	?IKG;c
b:ontvangen	H>=KVZ
b:onze	N:,4Rd
b:ook	:9Z;3f
b:open	HA?B^[
b:operation	IL>JR]
b:ophalen	GI>>WW
b:opname	KNJOEb
b:opt	5<2LhG
b:optician	JN[L@J
b:option	IN=KU[
b:opzegg	CI8_5U
b:opzeggen	BFNk)8
b:or	UA@a@R
b:orchard	OI;J@d
b:order	JYB?3a
b:ordinaria	DD;Ek<
b:ordinarie	i>BKL:
b:ordinary	8G8M?r
b:ore	;Gb[;<
b:original	7J=JSg
b:other	Z=U@IJ
b:otherwise	ZaQ[9/
b:ou	]BXUT"
b:our	MA+AC|
b:out	:UM?L]
b:outage	FK9M>k
b:outside	3HQI2a
b:outstand	bF7JPD
b:ouvert	LKFLAe
b:overdraft	8AdIFP
b:overdue	QD=J7a
b:overtime	3JAGbc
b:owe	jA0F4J
b:owed	X=9E3T
b:own	<K>GPf
b:owner	aA/AKO
b:p	@@MAZR
b:package	UDfHB9
b:paga	fEH1]+
b:pagamento	9RAFCd
b:pagar	iG?DE;
b:pagare	ZAGX;I
b:pagata	X>QB>P
b:pagato	D@2>?m
b:page	<@CHbW
b:pago	ZZ8D;D
b:pague	tK=@D.
b:paid	VCOD;]
b:paiement	Ia:@EO
b:paint	NG;L>a
b:painter	:K9L;n
b:pair	?KELHe
b:panel	=G5J:p
b:panto	DE?K4j
b:papel	VIG?]@
b:paper	/Ca8ZQ
b:papier	@UQE;Y
b:par	<h6aJJ
b:para	R,-bWN
b:parcel	FH3ELf
b:parent	T>EO2a
b:parish	^III7Q
b:park	K@H<aP
b:part	h;4N6O
b:parte	<dMC3Q
b:parti	QBNG9W
b:partir	HJNT*[
b:party	9F;ASh
b:parvenir	[DGX3H
b:pas	KSCM5a
b:pasa	7R9FcN
b:pasado	@C;LGi
b:pass	/7uH+B
b:passa	AW:Ge;
b:passera	:F9HgF
b:passport	+A8Aj[
b:passé	7?XD7Z
b:past	cAhF90
b:patient	SCKG0]
b:pay	fF=D7W
b:payable	]<.D<W
b:payer	dYT988
b:payez	e>>@:G
b:paying	]?6:QL
b:payment	Wa1@2X
b:paynow	[JIK<K
b:payroll	5?ADTl
b:pays	B<0E7k
b:penalty	dHAC>G
b:pencill	8K?LEh
b:people	5HWFNZ
b:pequeña	DLaT=A
b:per	MUXJQ>
b:periode	@EM@>_
b:periodo	N;ZA6T
b:permanecerá	BMAH@e
b:permanencia	<EpJG0
b:permission	:HPGJZ
b:permit	=FqBL6
b:permitt	;GPM;g
b:personalauswei	KLaJH=
b:peso	@EGKHb
b:pet	C?R<EZ
b:peux	hIAG>=
b:phone	T@C5TW
b:photo	BF7DhH
b:photograph	4L8DnA
b:piano	PBRC0U
b:pick	5Y?<^a
b:piscina	MMAMFa
b:pitch	YHfH>;
b:pizza	?HAKaM
b:più	O8PZ0R
b:plaat	D^a=E>
b:plac	:?<Baa
b:place	LMj<L?
b:plan	HDadT5
b:plann	@]5?>]
b:plant	;I@C9i
b:plate	3BVE<_
b:play	NGUH6S
b:plaza	7BOE;g
b:plazo	L6FS[P
b:pledge	k@9KC:
b:pls	hJ>IP5
b:plumber	JKEI;a
b:plus	PJ_aG:
b:podrá	=G:=bP
b:point	&A<CMl
b:poli	5?a?@H
b:police	=K^Ha=
b:policy	7FdD=Q
b:polizza	X>LCPO
b:poll	9H:K9p
b:pool	4ET@1_
b:port	EKFK;b
b:portal	5DGUbH
b:portion	fL:LBL
b:porto	^A;F@L
b:possession	7HhJ>A
b:post	C=D;Od
b:postal	CMaMTD
b:postmark	iB4B3F
b:posto	DIeKBB
b:pot	RGBK9a
b:potato	XKGJ>X
b:pottery	DJJH@^
b:pound	cKA?7J
b:pour	Q@NZLJ
b:pouvez	?FHRYK
b:power	FDaH/L
b:practice	[CYL;H
b:pre	,dQDaC
b:precio	,9DH4q
b:preferisce	I;R]FA
b:prei	8V1=;q
b:preisgarantie	:C[;2O
b:premie	9a:JEQ
b:premier	ZS5@7Q
b:premis	.Em@9?
b:premium	j<W?8@
b:première	8eND7J
b:prend	CDeDBA
b:prepaid	P>QJVO
b:prepar	0E6I@{
b:prescription	AEa?>O
b:present	JPvG96
b:presente	TF4EWU
b:president	=L@LCh
b:pressure	?H;LAi
b:previou	1E,HA~
b:previsto	<_RF]:
b:prezzo	8BK82o
b:pric	2H8B1t
b:price	KR:@(j
b:prij	:UBQ2d
b:prima	TSSW%Q
b:primary	BMANEh
b:primer	5YSD9X
b:principal	WK7GZL
b:print	S>@>;^
b:printemp	BH>BZX
b:prior	YKT?BK
b:pris	DJAIHd
b:prix	>EBA<j
b:prize	4I;J8p
b:pro	j6A><C
b:process	5F>L=t
b:prochain	Eab7L<
b:prochaine	QP;SQQ
b:produc	FGDNJd
b:product	2FhY5;
b:program	DNYI@S
b:programmata	HLFM=g
b:promis	ME5@0_
b:promise	9GkD8A
b:promo	=FLG9^
b:promoción	DJ4KEm
b:promotion	FI7LIi
b:proof	6I5?mA
b:property	aB2GXX
b:prossima	<R8GJa
b:prossimo	Wj1@P.
b:prot	HNGOLa
b:protect	3IoD6:
b:protection	CAtG</
b:prova	?DiIE9
b:provid	eMJMF?
b:provision	dKMOM>
b:provvedere	^G;=@P
b:prélevé	9s?SE*
b:prélevée	9hAKE=
b:prélèvement	aZ*<K;
b:présent	cG;RV;
b:prévenez	?MAM]=
b:prévu	U9<KWR
b:próxima	HNL;WQ
b:próximo	^g7VJ(
b:ps	>IQCB]
b:public	3V;M@h
b:publish	;E<F=l
b:pued	YDT8DS
b:puede	c=+Ke4
b:pune	ELBMFg
b:purch	<MOOOd
b:purchase	;=SD;e
b:put	]L*QQM
b:può	QD5^[F
b:période	BFaGCL
b:póliza	N;D:=e
b:q	MJ?M<a
b:quarter	a>@A7N
b:quarterly	<AaHIX
b:quay	8MAJDd
b:que	X>NLRH
b:queda	+9TA:k
b:quello	98]?VO
b:question	;LVEVM
b:questionnaire	<K<Go2
b:qui	0QK_0a
b:quiere	;GVXR6
b:quindi	fSY>=5
b:quotation	7L5M=s
b:quote	_@-C:a
b:r	ZM4ACV
b:rabi	1<P=fD
b:race	SD5J5[
b:railcard	HIkKD7
b:rain	6D:L=n
b:rais	0DAHXj
b:ran	AK.KDq
b:rappel	:A7HTb
b:rata	aI7=4X
b:rate	TQN=@Q
b:raten	[IKNX?
b:rather	QD;YRB
b:rating	WK>LFS
b:rawcliffe	UL<LE[
b:rc	<AIHXZ
b:rd	^S2C;M
b:re	L?6BP[
b:reach	O9WPNM
b:read	6;:>da
b:reader	JJbM=@
b:ready	7N.CSd
b:real	aD>I[@
b:rebate	IE7G9c
b:receipt	PE.DNa
b:receiv	R<6SN[
b:recepción	LGHQg4
b:recevrez	6@IJ8m
b:rechnungsdatum	:GFKGj
b:recibido	=ECLEj
b:recibimo	ME;HZU
b:recibo	Tc6<6C
b:reckon	JFOH=[
b:recommend	8BcG5H
b:reconduction	;C8j:E
b:reconfirm	=N_JPJ
b:recordamo	ZHK]D?
b:red	@L_M^<
b:redeem	CGR@5a
b:redirection	LNaNNA
b:reduc	[KbKE;
b:ref	/DVIC^
b:reference	YH9KPN
b:referencia	^MaIL7
b:refresher	9IUD:[
b:refund	-A0EKy
b:reg	@LGM:m
b:register	A6C@hU
b:registrar	SG=FJY
b:registration	_<]?/C
b:registrato	GK@GYX
b:registry	MJ?JVV
b:rego	JDdE6J
b:rehearsal	QG8FNZ
b:reiseversicherung	DHZ?EO
b:rejeté	>BCNLg
b:reken	8ZCC=a
b:releas	=D.K;m
b:release	=G@M?k
b:relevé	366>Tj
b:remain	aZW=>@
b:remboursé	>J>@@g
b:remind	PMbVJ7
b:reminder	,D4KNs
b:remise	:HNCg@
b:remit	[I8D6Q
b:remov	;BFG_Q
b:ren	7HYIEP
b:rendre	TA;Am)
b:renew	NTTc+A
b:renewal	@6aa"L
b:renovación	7@OaO?
b:rent	eF0<<V
b:rental	=iVDL>
b:renueva	>ZNVKJ
b:reopen	9F9G;m
b:repair	+CAA1o
b:repay	cK=C;H
b:repayment	z5*=/3
b:repeat	CKaL>S
b:replac	4DOC4o
b:replace	_ING:R
b:replacement	^G@S2O
b:reply	,C=BW^
b:report	@@DC[Z
b:request	X;1U[P
b:requir	R<p3,=
b:reserv	9MIKRZ
b:residence	DI]G?L
b:resident	5ETT6X
b:rest	n@GG(F
b:resta	8F;a:g
b:reste	dW9]7B
b:resto	p<=EC8
b:result	1DJH1r
b:retail	CLDMIc
b:retir	CJ=K>l
b:return	5>8Fb[
b:rev	<HBK<m
b:revenue	VD=L?R
b:review	"4";Xy
b:reward	5CaKIQ
b:reçu	,<S[6_
b:rhône	FHEIFc
b:ricevuto	@C4B>o
b:richiamo	[A;IUG
b:rien	9R^@GT
b:right	XUE=UJ
b:rijbewij	MNoIH.
b:rilasciata	GEaI>I
b:rilasciato	DENJ9c
b:ring	WD1NVJ
b:rinnova	>VB?<c
b:rinnovo	C^;YZ9
b:rise	H>>FGe
b:risulta	GV5E@f
b:river	;L[KXL
b:road	@AVAKT
b:rogamo	dFCCU;
b:roll	=C-FZ_
b:rond	ZX073U
b:roof	3CQAGc
b:room	F=T<aK
b:rota	4JAHTa
b:round	P?,ET_
b:row	ZHQF8H
b:royalty	XI?K?T
b:rs	ZD1DDW
b:rt	3IFLHl
b:rue	aL8FBL
b:run	N5OCPS
b:runn	7KTKF_
b:runs	HKYC8V
b:règlement	kZ9979
b:régler	lK;96B
b:réglez	c@C?EE
b:réglée	?@KMNd
b:résiliation	NEP];A
b:résiliez	<J;k:;
b:résilié	><T>B[
b:révision	6?;HcS
b:s	P0a>]>
b:s'achève	GGmCA3
b:sa	5@aFb?
b:sabato	4?4?jI
b:safe	W?VL<K
b:safety	@KhJD<
b:said	bF=HJF
b:sail	BB[I7P
b:salari	BMDOMb
b:salary	ES*KCg
b:saldo	E2R>?e
b:sale	4?"BD~
b:salt	:K<L[]
b:salvo	MN=cCE
b:same	S[5BPV
b:samedi	?C:IaK
b:sample	BH<LW^
b:samstag	GJDJh:
b:sans	R6cKc%
b:sarà	(SR;J^
b:sat	C;:=iE
b:saturday	aI:?a?
b:sauf	O@Tg91
b:save	:HBLFi
b:saver	6HgHA>
b:saving	B^ED9Z
b:saw	7H5KDs
b:say	SdLWY1
b:says	[6Y>U?
b:scade	e8f?:"
b:scadenza	a[US.0
b:scaduta	B>AIHj
b:scaduto	?H:HW_
b:scaffold	5E=G9o
b:scala	?D8IT]
b:scan	2A1@aX
b:schedul	Se1@.B
b:schedule	[6<Fe=
b:scheme	2CNB6l
b:schicken	CKVE]?
b:schon	UB=CDa
b:school	>=YK?_
b:schreiben	EL5c8^
b:schriftlich	IMPVT=
b:schrijven	Ks0575
b:scout	MJJL>]
b:screen	6EQDZV
b:scritto	9E=IPa
b:seal	6EaI@O
b:search	?I=J<g
b:season	D8aXCM
b:seat	pG6?Y:
b:second	}:+C%;
b:seconda	T61D9_
b:secretary	NEIaa;
b:security	CDUH<X
b:see	g<VC4D
b:seen	LG8C6h
b:seguir	9JeX>8
b:seguro	P:5I8g
b:seis	FFbACH
b:seit	>@1B=|
b:sell	2GKX6a
b:seller	CI=G;e
b:semana	DK>J?j
b:semester	TL7YWO
b:semesterferien	GNDNIa
b:semestrale	V=;DYM
b:senior	[E[H7H
b:sent	=@1DGq
b:senza	=JIM_C
b:sera	"iO4"a
b:seront	W;SD7Q
b:serv	3F/b2l
b:servic	5DS@I_
b:service	F2_EFR
b:servicio	5?Y9;[
b:será	5[S;JU
b:session	P?HBYH
b:set	b0.;7]
b:settl	XA6@+b
b:settle	~A)9"0
b:settlement	uC:D</
b:setzen	p@@FE2
b:seven	]DGK>Q
b:shall	ESY3>W
b:shar	:@.DWm
b:share	QRLE7U
b:she	)JTRHa
b:shed	1CcIFV
b:sheet	AL<DeJ
b:shift	NJYK9O
b:ship	]:8I@P
b:shop	R9[8+W
b:short	>LRLG]
b:should	L>D.Ta
b:shout	5I8Za?
b:show	QP9GM]
b:shown	9=3<Zl
b:shut	V>NCES
b:si	a<NQZ7
b:sich	0AUGZV
b:side	7I8H8u
b:sie	aI@PXC
b:sig	:ICKKl
b:sign	>=GOYW
b:signature	/?UA9a
b:signé	4D_=LP
b:since	(D@ELv
b:sind	M=@GVY
b:sing	<KEKAf
b:singapore	5G;K_M
b:sit	]M9H6^
b:site	aGhI66
b:six	J<>4kI
b:skip	FCIa@T
b:skonto	bNLNM=
b:slip	MEaRa"
b:slot	2G5Fa^
b:small	;J8MAt
b:sms	@GB];T
b:snow	OK;M=a
b:so	eH_KD8
b:socio	W?->]V
b:sofa	LH=NEf
b:soin	FKCLIc
b:soit	v>T<L"
b:sola	7mBGE9
b:sold	+F0B0~
b:solicitor	2B;G9p
b:solicitud	6EUK/a
b:solo	9HL;cL
b:someth	5K[GKX
b:somit	FHaGAI
b:somme	TH;=9W
b:son	aJ]7%B
b:sono	P]?HAJ
b:sont	LA7AaU
b:sorry	XF9G9T
b:sort	[J9E4W
b:souscrit	LJBKHc
b:special	7J1IYb
b:speed	NM=JE^
b:spend	*Cg@JL
b:spent	VAgG35
b:splatnosti	cF?C?A
b:split	iIBM^1
b:sport	LGEE9b
b:sportello	9CZZ1Z
b:spot	NMaK?P
b:spread	g@DBUA
b:spring	P<:BAa
b:spätesten	P9<f>L
b:square	LLDK=Z
b:staat	8KDJ=k
b:staff	5B;AHp
b:stage	fKILG;
b:stair	DMHMaE
b:stall	5JPIDa
b:stamp	]?aB98
b:stand	P7N9LX
b:start	P=:>Mc
b:stata	E=9LCm
b:state	KDWH>R
b:statement	1C3IK~
b:station	0G;CSj
b:stationnement	:B[H9Q
b:statu	6IeJDK
b:stay	LNX;1V
b:step	VF8H^F
b:sticker	99jF9E
b:stitch	2A:H<r
b:stop	O=aa?>
b:stopp	-:S><c
b:stoppen	BCEf:G
b:stopt	A?iP=;
b:stor	>IXLAa
b:storage	:?i@W>
b:store	CHYFaA
b:street	+DCEOf
b:strike	8F3JCt
b:string	7GVHaF
b:strom	<M>LCk
b:student	:<^B.a
b:studio	QP^H.K
b:study	KNdME>
b:su	GVU=PM
b:sua	N=Q8A]
b:submit	=LABaM
b:submitt	GH6C_M
b:subs	bFYE<B
b:subscription	DaiL.>
b:such	TL:H@_
b:suite	6B9J>t
b:sul	8F;@;o
b:sulla	<c3=NQ
b:sum	kT@C/?
b:summary	7E8KKq
b:summe	T=IFFT
b:summer	R@,KaU
b:summon	;L9KcN
b:sun	9B6F_N
b:sunday	Y9#JbH
b:suo	0NdJSE
b:supper	4E:HPi
b:supplier	JK;G9a
b:supply	5F4I9u
b:support	@GdI=C
b:sur	MRN?^G
b:surcharge	cG:J;F
b:sure	kLAI5<
b:surgery	XI8H0a
b:swap	TG<I^E
b:sweep	7Bd?:K
b:swept	=H<KHe
b:swim	CMTI>U
b:swimm	AKMJ?]
b:switch	"2NiMO
b:system	@IFLZa
b:t	L6U[HH
b:ta	:XXF[?
b:tab	hJDMB<
b:table	IF2B^P
b:tablet	?FaK^8
b:tag	(bUVa=
b:tagen	VK4FA^
b:take	dT=:GJ
b:taken	Lc=?=U
b:taking	[=7HaF
b:talk	3GQF<j
b:tank	XCcDP9
b:tard	U>LTQE
b:tardar	[;8_7D
b:tarde	W9Pa;7
b:tardi	WD>a@C
b:tarif	LP?;9e
b:tarifa	HD7FHj
b:tariff	9@eG@C
b:tarihi	dB8F=B
b:tarjeta	C^YK-D
b:tarn	:IAMaK
b:tax	V@Y97Q
b:taxi	MG]I9L
b:tb	=HaIIY
b:te	[D6P<Z
b:tea	CG:G]U
b:teacher	8JIDS]
b:team	PDG@]L
b:technician	;J<JUZ
b:technicien	BE5HcF
b:tecnico	B@>EaI
b:tegen	dNP<R>
b:teilen	U@HUWD
b:telefonata	BWVR??
b:telephone	NC8C=[
b:tell	"N7ah:
b:tempo	]D6A>X
b:temporary	1JaE7N
b:ten	J+WX>S
b:tenancy	7AZEER
b:tenant	2?B7__
b:tenth	hA8E:B
b:term	S@f@4L
b:terme	BAtG<-
b:termijn	OOaG?J
b:termin	l9?8=F
b:termina	N5^6RH
b:terminan	>UaHD=
b:terminat	2AqC5;
b:terminate	>Dha9>
b:termine	G/daH9
b:terrace	?I>L[P
b:terug	9EBA]R
b:teruggaaf	0HLMNn
b:tessera	?H^HEM
b:test	%>G>Qj
b:tetanu	AKYJ>a
b:text	0FR=aJ
b:thank	Q>;H?_
b:that's	gQ];E-
b:their	JC,JaV
b:them	L8ZTPD
b:then	J+DWR^
b:there	>=M@Ai
b:there's	GB9J=g
b:therefore	c<TIDD
b:these	_:aJB=
b:they	==g@MB
b:they'll	6FNKn1
b:they're	cGTJ^6
b:thing	8ZPEe>
b:think	<L>>o;
b:third	mE0ER7
b:thirty	aFaJ9>
b:this	UUL@HR
b:those	f?R<H?
b:three	c4K=0P
b:through	G.lH7D
b:thru	17d?5L
b:thu	<F;DaR
b:thur	F>P@QV
b:thursday	Z;DUaD
b:ti	MZA;a?
b:ticket	.;X7eH
b:tien	6[_X39
b:tiendra	GC<JDd
b:tiene	U<H]ML
b:tient	<K:@Ak
b:til	:J[K@W
b:tiling	IB;NJa
b:till	K=Y86X
b:time	hB:NEK
b:timetable	8I5D?p
b:tin	XMJK^:
b:tip	@JNJ@[
b:title	<J7H3w
b:titre	AEPH:[
b:today	JDUB7[
b:todo	XB:9;]
b:together	URbL<9
b:told	;H7VNm
b:toll	;ZOCWO
b:ton	>@@HCj
b:too	KA8G^O
b:took	4EXH:e
b:top	PcF>0K
b:tope	eB9P=F
b:tot	07RKJ^
b:total	RF@ABX
b:totale	RZ?GJB
b:tour	/F/F5z
b:toute	7FI6-l
b:toward	.IXBdL
b:town	HC9IAd
b:trade	?F^B9P
b:traer	aFA>]6
b:train	;C]@,[
b:tram	<KNKGZ
b:tran	:KBLHd
b:tranche	a>8B?H
b:transaction	EC;H:j
b:transfer	J=[DCY
b:transferr	9ABNKj
b:travaux	UE@K:Y
b:travel	7Af@LL
b:tre	X;h>M=
b:treasurer	aANE3I
b:treat	0HLE>i
b:treatment	8EJC^R
b:tree	8A;HYa
b:tres	c@IJFD
b:trial	R=QC8S
b:tried	;FKNKk
b:trimestre	O9K=TR
b:trip	6@aA>S
b:troi	FSY@BT
b:truck	8I7I>n
b:trust	LJ_L>J
b:truste	[MFM=O
b:try	e65G:L
b:tu	HZa6BC
b:tue	7E8HeG
b:tues	eD8FVA
b:tuesday	H2EQ^Q
b:tuition	qHEJ=5
b:tun	>cV@S;
b:tuo	8PV?RO
b:turn	Z?Wa.E
b:tussen	>C9I5s
b:tv	DJ=I?k
b:twee	fXJD@:
b:tweede	TT<C/]
b:twelve	>EaRBN
b:type	8C<JFn
b:tyre	<JKK@a
b:término	EGjG>>
b:u	V=IQVH
b:uhr	8@RA<d
b:uit	58]=XH
b:uiterlijk	Y.@Yb3
b:uiterste	];9aA@
b:ultimo	RQ9@9[
b:um	^F=bL2
b:un	X@LdT7
b:una	[PPa'B
b:under	XLRZ+I
b:une	2[X?DT
b:union	BESKHa
b:unit	9;a@JU
b:university	9GbL=L
b:unles	gM8|J"
b:unpaid	c49A3L
b:uns	2PW[a)
b:unser	<<R7YU
b:unsere	8E8FVg
b:unserer	TJW;4[
b:untersuchung	?MFLJe
b:until	?>cDBU
b:up	R@ZJDK
b:updat	6CZB@Z
b:update	J;*CU^
b:upi	GLBKDb
b:upload	/J5CvD
b:upon	[LZMJ=
b:upto	cBaE76
b:ur	BAlB9I
b:us	L=I_[@
b:usage	EM?LFc
b:usd	U?SE;Q
b:use	>8n+GG
b:used	"@l>+]
b:using	8GaD;U
b:uso	?HPCD^
b:usted	n30BLM
b:usual	a8AMFQ
b:utrecht	EH:KDh
b:uur	IMGLg:
b:uw	6%aHaR
b:v	I??CR^
b:va	F4XP^B
b:vacacion	CM9F<k
b:vaccination	4DWDl9
b:valable	;D_=HL
b:vale	(@f9YA
b:valid	7AXAEZ
b:valida	aYGD=H
b:validity	==d?JB
b:valido	GMeFF<
b:valuation	6F7I_R
b:value	3>JC_]
b:valuta	4C@>Fs
b:van	II[<IS
b:vanaf	1IO=8h
b:vast	;?LTYR
b:vat	Na4HDK
b:vehicle	8?kFK=
b:vence	g4e?30
b:vencimento	QZ6CHJ
b:vencimiento	aMd=1,
b:vendredi	D<QZRH
b:vente	ILHMBd
b:verliert	JIaKI=
b:verloopt	?=YD>P
b:verlängert	<IaL?C
b:verrà	8hIDV0
b:vers	:=<JV_
b:versare	jJLML7
b:versato	H@?@?b
b:versement	L4S?9[
b:verser	mA?FF7
b:versicherungsteuer	@KJOOb
b:version	??JE;g
b:versé	9=?GEn
b:vertrag	I?PEIW
b:vertragsbeginn	CB2<Gr
b:vertragsende	;<a^9=
b:vervaldatum	j@<JBB
b:vervalt	;AbI?F
b:verwachten	c?IM^6
b:very	WG7Hc;
b:verzeker	UAGJ<X
b:vi	?B2F5y
b:via	P6E?/e
b:viene	;TQ=_E
b:vier	MFUXF=
b:viern	aG6aO<
b:view	<KCLW^
b:vigencia	WAc?7B
b:vigor	=DYG=R
b:vigore	MIEMHb
b:vigueur	AIVI?Z
b:village	6IZJa@
b:vindt	?^>JDP
b:virement	15>BBw
b:visa	PPA>2a
b:visit	9@QBMb
b:visita	=DFC_K
b:void	4BjENF
b:volgende	PP9B_?
b:voluntario	aK;JGE
b:vom	5F@BFy
b:von	QE[D:R
b:voorwaarden	EH:K=j
b:vor	_@DE/Q
b:voraussichtlich	7E_J@R
b:vorauszahlungen	t>FGE,
b:vos	FdT<W@
b:vote	%H5=oY
b:votre	9TZOJO
b:voucher	2H8GOn
b:vous	K?)M[a
b:vrijdag	a?MDX?
b:vuole	<KYe<7
b:válida	<D^@AK
b:vóór	N1FQd@
b:w	F@TDaC
b:wage	V34ESR
b:wait	UF=BEa
b:walk	4JWH6X
b:wallet	[>FB>Y
b:want	e=@IW<
b:war	TD4ETW
b:ward	;I8L>p
b:warehouse	BMGNFd
b:warranty	0@fB/E
b:wartung	>B^HSE
b:was	"D.GB~
b:wash	=HPK<d
b:wasser	Y:9G>_
b:waste	H>EJBd
b:watch	.ZP>5^
b:water	SPO?@T
b:wattle	HM<KCg
b:way	2a4=V^
b:we	ZU5P:[
b:we'd	YH2UJL
b:we'll	Sd,>JO
b:we're	SAF@SR
b:we've	E8YJPP
b:web	NI<O_B
b:website	D?fFQ>
b:wed	V=.?e?
b:wedd	PE8GN[
b:wednesday	N?*I_Q
b:weds	ZEDL_?
b:weekend	0G2=5x
b:weer	EESR[?
b:wegen	AG@LIm
b:weight	?KFLCf
b:weiter	KbU9DE
b:wel	7@bT1J
b:welcome	9J/Fa^
b:well	9ZWHJO
b:wenn	b?Ia;3
b:went	8<2L?w
b:wer	OQH5Ka
b:werden	Ka+9(R
b:were	<E;H4w
b:wet	<F=K8p
b:weten	<GPUTC
b:what	Nq.<^6
b:what's	gD?HP;
b:when	yQ-;E>
b:where	?McK=K
b:while	<LTICW
b:whitlock	:D@NIl
b:whole	RHPT:T
b:whose	oKCJ@2
b:wi	EKALGc
b:wij	gBEKL?
b:wil	ZH:b=@
b:will	?XT=:a
b:wilt	VMFGa?
b:wind	<IaIBL
b:window	ICQF6[
b:windscreen	TIiMA6
b:winter	T>;BRU
b:wiped	7BbLAG
b:wir	KhMKFB
b:wird	FkA4"M
b:wish	XMa^G3
b:with	ZKV?SB
b:withdraw	C91Fq=
b:withdrawal	eZ0Ba1
b:withdrawn	B@^LBP
b:withhold	INVK9X
b:within	IA2@Na
b:without	U94BdO
b:witnes	=L@NEh
b:woche	^K>ICO
b:wochen	bFbT:(
b:woensdag	@GNSXN
b:wohnung	<JVLGW
b:won	>KFNEi
b:won't	C8R:'a
b:wordt	ZT.aAU
b:work	1@a=9a
b:workshop	=K@L?h
b:would	e><9NJ
b:writ	6KCaa7
b:write	,I:f[<
b:written	G<BaGT
b:wrong	2M<FoI
b:wrote	6I:L@w
b:wurde	0;K>5o
b:x	6AUH:a
b:xx	QVKH?P
b:y	8SRQUK
b:yard	<J4MUj
b:year	PDYN=P
b:yearly	FQNQ7Y
b:yellow	9MaDZ@
b:yes	=J6CGk
b:yet	@INY<U
b:york	fENNL;
b:you'd	]E6VJG
b:you'll	,>[7)n
b:you're	_8Z-]5
b:your	AIkEMJ
b:yourself	[H:Ca6
b:yr	KOiCT4
b:z	PGIJ?V
b:za	??5>eM
b:zahlbar	d;.>4J
b:zahlen	VB@A<X
b:zahlung	WB7><X
b:zaterdag	:A@BdH
b:zeg	@F;d7P
b:zeggen	PG:^=H
b:zeitraum	R<0GAi
b:zelf	QGY>XC
b:zero	WJbMH;
b:zes	C@4H<p
b:ziehen	Nj>CB2
b:zijn	R7%Z[O
b:zinsen	9KFAFh
b:zit	?Fa;XA
b:zo	OEE=XV
b:zondag	<F;Xj3
b:zone	AF^D4U
b:zu	k@,E.S
b:zum	F;SKQU
b:zur	;@5@Qc
b:zusätzliche	CHMNOa
b:zwar	U@NR9Q
b:zwei	c>E?2R
b:zwischen	JMAFDc
b:zähler	BHBK@i
b:zählerstand	FL:CaU
b:{x}	MGbDKP
b:¤	e]:G<S
b:ª	Z63@WO
b:º	La*A[B
b:à	a;UFc7
b:ça	fGXFA7
b:è	XCa:Z<
b:échue	H:FIEb
b:échéance	YT]=;;
b:écrivez	?I[XN1
b:édité	CGDMCh
b:émis	AKENAh
b:énergie	FGBIEf
b:était	4F9EDp
b:été	940D9~
b:één	bFaLA8
b:être	BCBEiH
b:última	6?Q67e
b:último	TIUX7M
b:über	8PN?;f
b:überweisen	U9;74b
b:überweisung	IB7A8b
b:übrigen	6=G=Wa
b:जन	CLKMKa
b:त	cHBIEA
b:थ	cHBIEA
b:द	ZD>G?M
b:म	CLKMKa
bb:# #	HEKG<d
bb:# %	N@TA/Z
bb:# .	YaOGT<
bb:# :	PSqOI1
bb:# a	OYa;-E
bb:# abc	;GaJDI
bb:# actual	GMJNLa
bb:# al	(;#:kJ
bb:# am	P:cAX:
bb:# ante	dJ6K7D
bb:# are	OKgK=8
bb:# au	;I7G@q
bb:# b	"@a@XD
bb:# back	<G=@/q
bb:# becom	fNNON;
bb:# before	]E%@WL
bb:# bill	0K^KLL
bb:# bis	4K5EMq
bb:# by	uI3K:;
bb:# cad	CHKMNb
bb:# can	PMfKI4
bb:# cash	=HMNOe
bb:# charg	/6BJMt
bb:# come	VZ7KJI
bb:# con	S?<KK[
bb:# credit	<JFNLh
bb:# das	EIhFH=
bb:# date	:I6JCx
bb:# dated	6NLNMi
bb:# datum	>NJMDj
bb:# days	_=[JF=
bb:# de	MIBA:a
bb:# del	*DW^'Y
bb:# delinquent	eEJON>
bb:# di	;H@HbG
bb:# dollar	hK0G3N
bb:# du	BMDMMg
bb:# due	UA?HUM
bb:# e	d/6CSD
bb:# el	<i@LB@
bb:# en	IAJ67h
bb:# ends	BMgLK:
bb:# entro	kDHIG6
bb:# er	ZV:DDF
bb:# eur	nM)A,A
bb:# euro	U^29%U
bb:# expir	9HfLLC
bb:# first	:HMLL_
bb:# for	ZBF@0T
bb:# from	VaK=;B
bb:# gb	BIcJBB
bb:# goes	Ca-JEV
bb:# h	ZHRJ-Q
bb:# has	[J5H8Q
bb:# hrs	>IYJ^E
bb:# if	ZIAT4R
bb:# in	DT1GTa
bb:# is	~I?E71
bb:# issu	:LTMFb
bb:# kg	UD:H?V
bb:# km	>LDMCj
bb:# kr	[I?KBI
bb:# ksh	jH>ML8
bb:# kwh	=J?MGi
bb:# kč	dFAJF>
bb:# last	QG0HcG
bb:# leav	]YaEH/
bb:# m	9]QI[D
bb:# maanden	7SlGA6
bb:# mese	:4qCF6
bb:# mesi	CDN9?c
bb:# mois	=@b?Y=
bb:# monate	=HhWD3
bb:# month	>/nF6G
bb:# must	[H;V0O
bb:# nd	O^BG<L
bb:# niet	ZKD<KJ
bb:# no	[G;>@Y
bb:# of	NTKE7T
bb:# off	WE4ICX
bb:# on	[jBEE:
bb:# op	P>8?EY
bb:# order	>LCOHh
bb:# p	@EcE;O
bb:# paid	=B5KHk
bb:# parte	?aEMKF
bb:# payable	JF@GF[
bb:# payment	m@LNK5
bb:# per	V4OH?R
bb:# q	@NFOIe
bb:# r	<JTMIV
bb:# reach	@ETHDb
bb:# receiv	4ILMJo
bb:# reduc	cNOOO?
bb:# reward	<JeNN=
bb:# s	SA.FVT
bb:# sat	RF@M;Z
bb:# shall	ACBIIg
bb:# should	BH@LX[
bb:# so	K^TF8J
bb:# st	TX:H]A
bb:# stand	NN:NEa
bb:# start	aIaNI;
bb:# th	HW*IK[
bb:# that	4GKNGo
bb:# the	P>OJ]J
bb:# this	9JDLHj
bb:# through	aI6I@H
bb:# till	5I<MHr
bb:# to	tD"DED
bb:# tot	KN@Z^A
bb:# uhr	=EUG/c
bb:# uiterlijk	lIKLK6
bb:# until	=G7MEj
bb:# up	jMBKD7
bb:# vence	eD?NJA
bb:# vom	DMFNMc
bb:# was	I9;LHd
bb:# week	LFPHbD
bb:# when	aFINGE
bb:# which	KX>K?X
bb:# will	OQEE;U
bb:# wird	8X_MIB
bb:# within	@LCMCd
bb:# x	>BVKFX
bb:# y	?[JF<V
bb:# year	"?b@2U
bb:# your	?MfNL@
bb:# {x}	M3qE8@
bb:# ¤	aY=<7R
bb:# ª	R9AGXR
bb:# º	Qa/B[9
bb:% by	eOMOL=
bb:% off	?E8JAl
bb:. bis	4I/K]a
bb:. by	VM?M^9
bb:. date	>LBNGj
bb:. on	TIeK8?
bb:. {x}	PIQL>Q
bb:. ¤	[Z=HBE
bb:: #	SFVL4R
bb:: between	FKGObD
bb:: dal	?F:F^P
bb:: de	VA:?Ia
bb:: del	YDID;R
bb:: der	?@JA=e
bb:: desde	_F7HBO
bb:: die	_JaE9:
bb:: du	>EVI3V
bb:: due	qIDNU*
bb:: el	5hBE:L
bb:: from	?I_KDI
bb:: il	FDVFl0
bb:: in	UDaMCA
bb:: invoice	6MMOJk
bb:: it	AOgMG9
bb:: la	^UPH;F
bb:: last	5EQHCg
bb:: mr	EMEN=j
bb:: no	GJ:A3i
bb:: on	9E;NGp
bb:: r	jHJOK7
bb:: saturday	9H?JYR
bb:: the	J_@B)[
bb:: thursday	<L@K[M
bb:: vendredi	AJ?^ML
bb:: we	AXIH:a
bb:: you	hEZ;/:
bb:: your	d;dBL0
bb:: {x}	B<jAGH
bb:: ¤	aC8F?L
bb:: à	=I6WbM
bb:; #	dIBM<@
bb:; it	MCBABb
bb:; the	Z<^E4F
bb:; we	PA7^9U
bb:; your	DJ<L]R
bb:a #	AKhAR;
bb:a c	b?@MCD
bb:a card	nHFA7I
bb:a check	iI9<1O
bb:a cheque	kGBF5A
bb:a copy	;MXJk3
bb:a head	dI>KJF
bb:a la	JSNP7Z
bb:a m	;H]F:N
bb:a member	VLaE>B
bb:a más	[;8_7D
bb:a new	K:a>7S
bb:a pagar	jIHFG6
bb:a payment	o=FJF5
bb:a su	@aWKFA
bb:a tu	CZ8JaM
bb:a week	eCJLJ@
bb:a {x}	VFLW@L
bb:a ¤	S9IMLa
bb:a été	A43E@x
bb:aan m	0HLMNn
bb:ab :	.lWHA7
bb:ab am	^KNMO8
bb:ab dem	:53DCy
bb:abc #	;GaJDI
bb:abfall summe	aJMLLC
bb:able to	UL]D8E
bb:abo bis	MOj6KD
bb:abo läuft	MNfGM<
bb:abonnement est	A@^:GV
bb:abonnement se	KJaCLA
bb:about our	CL@HaD
bb:about the	7KCJaV
bb:abrechnungszeitraum :	DL@MEh
bb:abrechnungszeitraum {x}	HOBLMb
bb:abzug bis	dMJJG?
bb:acaba el	W?mA7)
bb:accept it	UN;Hh6
bb:account #	<@KNMm
bb:account :	,=:IXl
bb:account and	:hBMIA
bb:account are	3JKK^U
bb:account before	VJ?^8T
bb:account by	X8TQ"W
bb:account for	N?<J@d
bb:account number	bMJOI@
bb:account on	WU-R?O
bb:account to	aC=IAL
bb:account up	aNAKEM
bb:ach deposit	8KOOOh
bb:actual read	HKFNGd
bb:added to	EY@NIX
bb:advance charge	DLMNNa
bb:af op	7_a<7A
bb:again by	@J@LOc
bb:again from	IMHM=h
bb:again on	XFRG#R
bb:agreement come	LNhLL9
bb:agreement dated	HL:IJb
bb:agreement is	DLJKJa
bb:agreement sign	<K>LHk
bb:agreement you	3KWMGZ
bb:ahead of	^ICM@K
bb:aid certificate	KN@N[T
bb:al più	WD>a@C
bb:also bis	aJVQ?8
bb:am :	:=hJ'M
bb:am samstag	GJDJh:
bb:am {x}	cH-BbB
bb:an die	[E>JZE
bb:an end	<JWJDP
bb:and #	8G6NAr
bb:and a	8I7ILi
bb:and come	ZH_K=D
bb:and content	DL8LHk
bb:and ending	?LkOL7
bb:and is	m>OJ[+
bb:and it	XKJK:T
bb:and no	kMW?>/
bb:and on	dDPLG:
bb:and pay	aH:K<J
bb:and reopen	GMEOFc
bb:and runs	JMjNK6
bb:and send	5M:Jt,
bb:and should	MK9K7l
bb:and the	X6aD_6
bb:and then	bLJOMD
bb:and we'll	P99MaL
bb:and will	&<W><g
bb:and you	ZKRJ9J
bb:and your	OZ>ISX
bb:and ¤	dCULK:
bb:annual meet	7HEK,w
bb:another #	FKYH<[
bb:ante del	V.IUg8
bb:any day	NH8H0h
bb:any time	YH;^EJ
bb:anyone who	JMGMDa
bb:anzahlung #	PKIG?X
bb:appear on	=MHMCe
bb:appli until	>LgK@?
bb:apply from	KL?NJf
bb:appointment is	MMGOg9
bb:apr jun	mGHID3
bb:aprè le	AEhV@1
bb:are #	cMENGC
bb:are clos	<L=LEo
bb:are due	XE5JaA
bb:are in	?LJK1f
bb:are on	3KRH_H
bb:are to	CM?JP_
bb:are up	NLnNF0
bb:arriv by	OJ@FJY
bb:arriv on	4I<LHs
bb:arrive by	OD,=N]
bb:arrive à	=G_HDI
bb:art .	;EXCaC
bb:as a	GIsFZ,
bb:as at	9G3LFy
bb:as follow	5KJOMl
bb:as from	;=]KJK
bb:as of	.C?JH}
bb:as on	@K6NIo
bb:as you	SJ^F=E
bb:ask for	JG<E_P
bb:asked for	XA4E4W
bb:at #	YAmEV0
bb:at :	INIODd
bb:at any	XK5Cb@
bb:at mine	@LGLeA
bb:at noon	]HWK4D
bb:at our	2LZHP^
bb:at the	jSB?W8
bb:at your	N?GE=b
bb:au plus	U>JURF
bb:auction on	:MFODh
bb:auf den	:CaX>E
bb:auf ihr	4DBAIl
bb:aura lieu	AdAIWA
bb:aus :	:FCJLj
bb:aus den	KI6JIi
bb:auszug aus	ML<KJe
bb:automatically on	[9I9HT
bb:autopay schedul	4n?GE6
bb:avant le	G1FYZJ
bb:avez jusqu'au	[I6K]/
bb:away on	OAaIHB
bb:b #	IDXGe6
bb:b .	<HgK@>
bb:b f	7FBMKl
bb:baby is	7JDM3n
bb:back at	6JYG]C
bb:back by	=G'OU^
bb:back for	NLbI8D
bb:back from	XN@KWF
bb:back in	YKLFa;
bb:back on	a<QCPC
bb:back the	FM5DcG
bb:back to	;HDAeP
bb:back with	OM;M]J
bb:balance #	P;?JE]
bb:balance as	CHGOOa
bb:balance at	:LHMLi
bb:balance by	^<KMIO
bb:balance due	lJKME3
bb:balance on	'UBMJf
bb:balance ¤	_=KNLI
bb:banco el	Wf<GA6
bb:bank account	2XVNTO
bb:bank by	OD?GLW
bb:bank holiday	aB>LDH
bb:bank on	^[6J@=
bb:bank transfer	?HEKDf
bb:bank will	t;:MI/
bb:basta una	E;YWAB
bb:be able	UL]D8E
bb:be added	FW;MEa
bb:be back	LH0HPc
bb:be bill	lM>MN0
bb:be cancell	@JjIL:
bb:be charg	Zs"GE3
bb:be clear	mLCJC4
bb:be clos	9FDLFf
bb:be collect	0W:J7c
bb:be credit	T?:LEa
bb:be debit	^T<LE@
bb:be done	TJ@IXN
bb:be finish	;K@L?g
bb:be given	gNGMD;
bb:be grateful	gMKLE:
bb:be hand	9F:EhV
bb:be held	:KHN]N
bb:be here	_MBN?L
bb:be in	Y@L='_
bb:be lodg	YA4Gc4
bb:be made	UD?DOR
bb:be mail	9L:E?p
bb:be off	6FWE9b
bb:be on	:5:HnE
bb:be out	3H_I5T
bb:be paid	lF"I@L
bb:be post	DM@OHf
bb:be put	P@]HZ?
bb:be ready	AH>N]N
bb:be receiv	eK<BP=
bb:be releas	AJFOIe
bb:be renew	7C]>BS
bb:be replac	ANaJ;R
bb:be return	9LEJaP
bb:be seen	VMDK=]
bb:be sent	CD=HWa
bb:be settl	cK6I7I
bb:be shut	>K8MHi
bb:be spent	2KhJ:A
bb:be taken	Jj9FLE
bb:be there	PHKK9]
bb:be used	2FkD5I
bb:be with	GC#[H^
bb:because you	=F7NBn
bb:bedrag staat	9DLKKg
bb:bedrag uiterlijk	iKHGE7
bb:bedrag van	[6LMNL
bb:been on	JN;NHh
bb:been paid	NNXH]:
bb:been receiv	iNK]@0
bb:before i	eLLLI<
bb:before it	9LE[=d
bb:before the	oE,Z"C
bb:before we	[D;aMA
bb:before you	pI1I6=
bb:before your	fIH]74
bb:before {x}	SL=@FZ
bb:began on	CH7JBn
bb:begin :	IJAKAe
bb:begin on	3CLIhC
bb:beginnt am	CIAJGe
bb:bei zahlung	aOMNN?
bb:beitrag #	4QILMg
bb:betrag bis	aEDDBI
bb:betrag von	6iLNND
bb:between {x}	>GNLN^
bb:bezahlt am	:ILMOf
bb:bij ons	WJSR6V
bb:bill :	NY@MFN
bb:bill by	_LDH;H
bb:bill no	=NLOOe
bb:bill period	0CGHHl
bb:bill to	lN<LH5
bb:bis #	/H-F7|
bb:bis :	WI]<7F
bb:bis einschließlich	LIB^S>
bb:bis freitag	bMFT=F
bb:bis spätesten	OEUO7R
bb:bis zum	Q?;ZZN
bb:bis {x}	eF=]HC
bb:bitte bis	R@MZV&
bb:bitte zahlen	fLIG?:
bb:bitte überweisen	cMJLI?
bb:bitten um	HKC>c?
bb:bloccato fino	@F6GEn
bb:blood test	HNAMa=
bb:board meet	IMKN8i
bb:bond matur	AJXK@N
bb:book #	BM@O>q
bb:book :	@L<N<l
bb:book before	/L>K2z
bb:book by	"IeA8_
bb:book for	MB+JbO
bb:book on	qI5L83
bb:bought on	FFDOOa
bb:box #	2ETE>[
bb:bring a	QI@G;a
bb:bring it	>JEMZY
bb:bring this	QL<I8i
bb:buchen ihn	:dNMOB
bb:buchen wir	[]BHI0
bb:but only	BM^IX?
bb:by #	JB[?a6
bb:by :	aBMT?M
bb:by bank	AKGLDd
bb:by card	=<AKIj
bb:by close	[J7GFP
bb:by direct	0^GJ?R
bb:by fri	aL@DU<
bb:by our	bM?J@E
bb:by paying	rKCF?.
bb:by sat	nOIJ<5
bb:by the	^9XR>E
bb:by us	7@WB:a
bb:by you	xE6G3/
bb:by your	4IGNHn
bb:by {x}	KD"ODf
bb:c #	^?VJ:B
bb:cad account	CHKMNb
bb:caduca el	49aB:L
bb:call for	dZaC85
bb:call on	UE6JXT
bb:call us	IHT[W.
bb:came on	CNGOMb
bb:can ask	9NAH^P
bb:can be	6<W;=c
bb:can do	4G7BLc
bb:can hold	bL8I4Q
bb:can you	YLZ=T-
bb:can't be	9HtL;.
bb:cancel by	:J9b_0
bb:cancele ante	FMAbHB
bb:cancellation until	BG:2aP
bb:car park	JM>M6j
bb:card #	WJ/KI^
bb:card again	e65KHO
bb:card by	]5%=HW
bb:card in	48HKIg
bb:card on	bL,BDN
bb:card valid	LKfMK;
bb:card you	<DOK]N
bb:carri on	YECG8Z
bb:carte de	?C]H=X
bb:cease on	@F_LHF
bb:cease to	9JsL=,
bb:certificate is	GMaK=K
bb:certificate valid	MNeNM9
bb:cette somme	a8@D<N
bb:change your	7E]Dd.
bb:charg for	>LGLLe
bb:charg from	HEFKNd
bb:charg on	Se7DF8
bb:charg to	Ja-HKL
bb:charg {x}	@EYHJN
bb:charge :	_;<HAP
bb:charge for	^B7H?R
bb:charge of	9<:DBp
bb:charge {x}	7A?MLq
bb:che la	FE6Ij<
bb:check by	qL<D;.
bb:check date	:LCNIn
bb:check in	IG5LZO
bb:check on	bG9MEH
bb:check out	/DQL=a
bb:check up	8J;LUd
bb:check will	:KBGEj
bb:check ¤	?KKOOb
bb:chiuso dal	MMGLKa
bb:chiuso il	JKHMHa
bb:chèque n	=MOPOc
bb:cierra por	EK9H<p
bb:class start	HMDNHd
bb:clear by	{J;G4+
bb:clear it	WOEMX<
bb:clear on	:JFNHl
bb:clear the	SM@F^F
bb:clos :	6H=N<p
bb:clos balance	<EELLk
bb:clos for	JI3H.r
bb:clos from	<M=MEq
bb:clos on	69lCGE
bb:clos to	YM/L<b
bb:clos {x}	EN;MBo
bb:close of	ZEYC8F
bb:close on	5D[Yc:
bb:collect :	<BDM<o
bb:collect from	B8=LEi
bb:collect it	D;FMaX
bb:collect on	Em>L<=
bb:collect the	^FILZ>
bb:collect your	6=AKa^
bb:collect ¤	Ee@LLE
bb:come and	6HTKFc
bb:come back	XKQL;M
bb:come by	cI>?*X
bb:come down	[K;KFO
bb:come in	aI<[4M
bb:come off	MVp@66
bb:come on	"6)E_^
bb:come out	XP4J>R
bb:come to	BCaEUC
bb:coming up	iCYK>5
bb:commenc on	=JHMJ^
bb:commenc {x}	ALkNM4
bb:commence on	;K>GGj
bb:como muy	R<R^;<
bb:compter du	>CNH=e
bb:con la	@BPC/k
bb:conclud on	<IkKE9
bb:confirm that	=MCMBf
bb:confirm your	=L<MKd
bb:constaté le	<LIL?l
bb:conto il	EkEJF4
bb:contract eindigt	NNhJN8
bb:contract ends	MMO?MT
bb:contract period	LNaKMB
bb:contract runs	LN@JKb
bb:contract with	;KN=HZ
bb:contrato de	GKaJIE
bb:contrato vence	MNbLO=
bb:cosa importo	UaFFG4
bb:could you	nK=C7@
bb:council on	DLAOKa
bb:court jusqu'au	?Jm>8?
bb:court on	6I1JaU
bb:cover :	?HSIES
bb:cover from	FJ4LJp
bb:cover on	TMaKH?
bb:cover you	EN?JFc
bb:credit card	YG:MJQ
bb:credit on	>GBNKg
bb:credit to	ZD:K:U
bb:crown court	DM7M[N
bb:cs #	CNINKc
bb:cuenta de	;eAC?T
bb:cuenta el	aHCEDI
bb:cuota #	kW@KH3
bb:current account	G=GLLc
bb:current month	?HCLMh
bb:current term	LMsML-
bb:cut off	kE:I><
bb:d #	9EZHDM
bb:d o	EL4LHl
bb:d'ici au	c?QWO,
bb:d'ici le	VA9PSO
bb:dagteken :	@KDNGh
bb:dal {x}	:C^?*Y
bb:dance school	ILHLIa
bb:dankend erhalten	D@JMLa
bb:das geld	hO1+@K
bb:das jahr	i=FHK<
bb:dat het	cDA<CE
bb:dat uiterlijk	:H=a>S
bb:data :	aB>JGI
bb:data de	HFCNKi
bb:date amount	]6IIHH
bb:date and	HNINCb
bb:date de	>HTJCZ
bb:date description	8EJKKl
bb:date detail	<JJNLi
bb:date du	;HYFFT
bb:date due	iE9FT0
bb:date for	mEPIa"
bb:date is	-CNa7V
bb:date issu	INDNLe
bb:date limite	a=O[@8
bb:date of	5EVHIc
bb:date s	4G_ICJ
bb:date transaction	;JMMKi
bb:date with	fMGNI:
bb:date without	cNIME@
bb:date {x}	aA[IA>
bb:dated :	<IDLEh
bb:dated as	INBMLg
bb:datum :	6G6H9~
bb:datum splatnosti	cF?C?A
bb:day :	"DJB*p
bb:day before	_a:G9I
bb:day for	b=L@a2
bb:day is	QEdD3B
bb:day of	6?Y>/T
bb:day on	0LO_TI
bb:day to	RD5aj'
bb:day with	9JWG8[
bb:days :	a@3K>O
bb:days after	CKBD9g
bb:days ahead	aJDKDG
bb:days and	;JaNWG
bb:days before	>aRX:L
bb:days of	DGNH6b
bb:days so	ZL7L?V
bb:days that	EKbCRG
bb:de #	X%f52M
bb:de app	HL@]6a
bb:de baja	9GfT;=
bb:de cargo	XQAK@I
bb:de contrato	FI?GDf
bb:de eerste	TbBF;?
bb:de facturación	AM;H_O
bb:de la	=H9@Sj
bb:de location	MMfNL;
bb:de nacht	LKFNBd
bb:de nous	PIPaN3
bb:de paiement	WaBGJ:
bb:de printemp	HICDFf
bb:de su	ChDX5D
bb:de séjour	HFVK@V
bb:de volgende	XX@DOD
bb:de votre	LhF]O1
bb:de ¤	l2?B;B
bb:deadline :	SAA;d8
bb:deal on	>K>MLe
bb:dear mr	rECIB1
bb:debit :	7SJLAZ
bb:debit of	ZXGKI@
bb:debit on	ZQ<H9D
bb:debit order	Lk<LE4
bb:deduct from	VlFNI1
bb:deduction date	sEGLI/
bb:del #	NEF:aG
bb:del periodo	<KYJAQ
bb:del {x}	O@a:TC
bb:delinquent after	k=2HD>
bb:delinquent if	iNKLK7
bb:deliver by	@NEMVS
bb:deliver on	EMHNe?
bb:delivery on	DL@MFc
bb:den betrag	HjGHG?
bb:deposit of	^H?M8M
bb:deposit on	:HDOMh
bb:deposit receiv	=NONNe
bb:deposit ¤	_FKK?F
bb:depui le	8F9F=s
bb:der am	:FHMIi
bb:der betrag	aa=C@<
bb:der vertrag	GJV;EW
bb:derrama #	^d7LA/
bb:derrama para	dHMIH=
bb:description charg	@FLLMe
bb:desde el	NR7O6a
bb:desde las	KN5NIl
bb:detail amount	=JMML^
bb:detail bill	MOCONa
bb:di #	J[?4:e
bb:di ¤	MD>MDb
bb:die #	J^YB@C
bb:die erste	Ha7HCX
bb:die rechnung	aHEFEC
bb:die übrigen	HLGJa@
bb:dies on	QChH:7
bb:direct debit	"a2?J]
bb:disappear on	:?aI]<
bb:disdetta entro	IMGaDG
bb:disregard the	ANKOJc
bb:do it	=J;CaW
bb:do not	BM8aLQ
bb:do so	bJYLR*
bb:dob :	<I>LDn
bb:doc no	=MJNMe
bb:doit nous	TI9[8M
bb:done by	AL4HaT
bb:done on	1FiK?B
bb:door on	FI@MLc
bb:door open	COJOJd
bb:down for	aJ9HY>
bb:down on	3F]LHZ
bb:draft on	6aFNNW
bb:draw is	;KFN?l
bb:draw of	EMJONa
bb:drop off	NAbE8L
bb:dt .	aC;K>K
bb:du #	<K<MAr
bb:du {x}	J@WC:Y
bb:due :	PHa;_+
bb:due around	AK=L7h
bb:due back	.H:Hk@
bb:due before	DIbF.R
bb:due by	N[dC?D
bb:due date	m;8FK?
bb:due dt	bDFK8E
bb:due for	5@a@BM
bb:due in	:@:DGl
bb:due on	]:(HPV
bb:due to	"?WD9v
bb:due {x}	2<@I[j
bb:due ¤	lNMON5
bb:dès le	@@WD>Y
bb:e #	jG6G5F
bb:e .	S]VFA>
bb:e il	JB:KDc
bb:e mail	7BTRTW
bb:each month	6f>LJR
bb:each on	c:LNMA
bb:each payable	eNNON<
bb:each to	]LHK?K
bb:early bird	>KAMEi
bb:early on	?LANMd
bb:ee ee	EKEJ=d
bb:een jaar	EYFaY3
bb:effect from	6CZCFQ
bb:effect on	9KZLER
bb:effective :	DM?NHk
bb:effective date	]J%JIS
bb:effective {x}	KMrLL.
bb:eindigt op	?DTCFV
bb:einer frist	?Kj6G@
bb:einlösbar bis	<Ba@3L
bb:el ascensor	dHMIH=
bb:el banco	?e>IFB
bb:el contrato	<Bh;?B
bb:el día	MQWX@F
bb:el importe	UaGA:J
bb:el pasado	@C;LGi
bb:el primer	=_7JBS
bb:el próximo	Jf<XQ0
bb:el viern	^H8bP4
bb:el {x}	LVMBh:
bb:electric meter	MOCONa
bb:email of	HMBNMd
bb:emisión :	?I>LBj
bb:empiezan el	FF>IO[
bb:en #	0ERACm
bb:en cour	EEpB<6
bb:en dos	VYEI9M
bb:en el	3CKMQ[
bb:en is	HEEMCd
bb:en junta	aJILIF
bb:en la	SV"WcF
bb:en op	@?aH[B
bb:en recepción	NH5Wh5
bb:en service	KM@NHd
bb:en su	bE<BZD
bb:en troi	L<LLLY
bb:en vigor	=DYG=R
bb:en vigueur	AIVI?Z
bb:encaissé le	7KMOMj
bb:end :	7JFFI_
bb:end date	;HfCF?
bb:end of	d>aW:0
bb:ended on	:G/HBt
bb:endet am	4>T^9J
bb:endet mit	EEZHa/
bb:ends :	??UC=P
bb:ends and	BObHGE
bb:ends at	=M_M@F
bb:ends on	%AdP1K
bb:entitl to	9M;MGm
bb:entre el	A@=KAk
bb:entre le	=<AGaQ
bb:entro il	e"FXZ6
bb:entro {x}	TU4LQS
bb:er op	a@?ACS
bb:erste miete	DC?MGb
bb:es el	aNDV^2
bb:es nicht	?MEXM^
bb:est entièrement	JKDLDc
bb:est valable	KMjJH8
bb:est à	bCTGZ8
bb:et le	X[9GZ>
bb:eur #	cJIKBD
bb:euro è	h>FMG=
bb:exp .	>DLF@[
bb:expect it	CMBF<b
bb:expect to	.K5F3w
bb:expir :	XDaC?A
bb:expir at	<NcNNB
bb:expir on	'CdF=J
bb:expiration :	=EnLD3
bb:expiration date	7CYGFN
bb:expire le	ADVI6Q
bb:expire on	-DCIeN
bb:expiry :	>GRHBU
bb:expiry date	+DjFCG
bb:expiry of	ELqMN/
bb:factura del	?KAGaD
bb:facturación :	DN>MIh
bb:factuur #	6HFMLn
bb:fait à	BI:K9n
bb:fall due	tEQF50
bb:fall on	_?)G=K
bb:fecha :	'A>K?}
bb:fecha de	SJG?TO
bb:fecha límite	fEHVJ4
bb:fecha tope	eB9P=F
bb:fee for	>LDLHd
bb:fee letter	ALNONb
bb:fee of	CHHMHa
bb:fee period	?JFMNf
bb:fees for	aK>LLF
bb:fell due	<G;K=i
bb:fermé du	LMBNLc
bb:fibre #	EKMNIc
bb:file :	=EGMLb
bb:fill in	DOGLc<
bb:fin de	<CvC;+
bb:fin le	=AW=:S
bb:final balance	W_INI6
bb:final bill	9MMMHg
bb:final date	sIANI-
bb:final day	HEZJ=O
bb:final instalment	JB>MKb
bb:findet am	HIIL4m
bb:fine if	iNLLE9
bb:fine of	iLEL=;
bb:finisce il	D?iKA9
bb:finish :	]IaIG?
bb:finish by	6H)H5y
bb:finish on	@>pC>:
bb:fino a	YAR[8B
bb:fino al	B:[QGK
bb:first aid	>JDMCg
bb:first day	F@/FMg
bb:first half	M>LMDX
bb:first instalment	Q_ONO5
bb:first lesson	;?AHhK
bb:first of	eS@KHC
bb:first on	Ca;JGS
bb:first one	d[BM>=
bb:first payment	P,@JE[
bb:first time	SS>MIQ
bb:first ¤	b7BMKL
bb:fissata per	GACFbE
bb:fixed for	@L3MaW
bb:fixed until	<LUJCU
bb:flat #	>JUL=X
bb:flight from	JNGOLa
bb:fois .	L<LLLY
bb:fois le	EfWKD3
bb:follow by	;L@K:g
bb:for #	D9WLIX
bb:for :	4IRIi<
bb:for a	<EHR^S
bb:for another	9L[I9S
bb:for anyone	<MCM@j
bb:for by	ENDK;c
bb:for free	=GgLV1
bb:for good	cGLKE?
bb:for it	gZ(A%I
bb:for jury	LODOaA
bb:for new	<D4MIn
bb:for one	9JOLIY
bb:for our	8L^L?U
bb:for payment	f@AJ=@
bb:for renewal	<EXAAO
bb:for service	6KhM;>
bb:for the	aS5EA[
bb:for three	FOaMIB
bb:for two	8DU[CN
bb:for which	aKY]F7
bb:for you	I?ZAo4
bb:for your	a7SECE
bb:for {x}	XB-JSR
bb:for ¤	G@7Q7c
bb:force since	LNAOLa
bb:force until	ELQI@U
bb:form #	TLDJ5U
bb:form back	COM[c3
bb:form by	SJ=VNJ
bb:forward to	ONIJbC
bb:frai de	9KLNFi
bb:free cancellation	BG92aQ
bb:free entry	9EPK=[
bb:free for	EL7N8n
bb:free trial	HHcMJB
bb:free until	]F7ISL
bb:fri #	COJNAe
bb:frist von	?Kj6G@
bb:from #	)B.Ha^
bb:from :	EM=NKj
bb:from monday	BLFMJf
bb:from the	FNK@fG
bb:from us	OFO8/]
bb:from you	q6O_N%
bb:from your	f]??77
bb:from {x}	HDoDH;
bb:from ¤	CKKNKc
bb:full amount	hMILK8
bb:full by	eL>KCC
bb:fund by	TM@E8[
bb:further to	<E:LFn
bb:fällig :	H6aHT8
bb:fällig am	ZFTBP;
bb:fällig werden	Ma:D30
bb:fälligkeit grundsteuer	bGKJJ?
bb:fälligkeit {x}	aHLNK@
bb:für #	Y9ZXb0
bb:für das	d9DYA;
bb:für den	=YCK<Z
bb:für die	'CRC<j
bb:für januar	R^MNM;
bb:g #	<H_KHH
bb:garanti jusqu'au	HKCHHb
bb:gas used	IO<ONf
bb:gate on	@L=NDk
bb:gave on	HNCKDg
bb:geb .	DH?MCm
bb:geben sie	AIT]K9
bb:geht am	==bCJQ
bb:geht bis	?LFd;C
bb:geldig tot	HHPC?W
bb:gesloten op	BFAH:k
bb:get it	SK7AUV
bb:get the	]J_L6B
bb:get your	EK:GgB
bb:get ¤	jNMLD8
bb:gift card	4?<KEs
bb:gilt bis	=IP;6Y
bb:give you	gKNB8E
bb:go back	1I9L;x
bb:go on	N]KE8L
bb:go out	EYOL;W
bb:go to	TA6AK[
bb:go up	576IGu
bb:goes back	3F>LBt
bb:goes off	3i5JDK
bb:goes on	1DRJ;_
bb:goes out	Za(IAD
bb:goes up	5C;LFk
bb:going to	W<MICU
bb:good after	:M]KHL
bb:good for	8LcLCJ
bb:good on	bFMJAA
bb:good through	9C^FCH
bb:good to	:HOLDY
bb:good until	)HVE4X
bb:good up	?G_LIG
bb:got your	0EIMEo
bb:grant on	LK;NMe
bb:grant to	aNaLM<
bb:ground rent	eHCNI?
bb:grundsteuer abfall	aJMLLC
bb:guarantee on	CKkNK7
bb:gültig ab	LI:MLi
bb:gültig bis	BJU@8Q
bb:h #	[L=M:X
bb:haben sie	CIAG=g
bb:haben wir	Y?R=TJ
bb:haben zu	aJLMHA
bb:had your	ZH?I@R
bb:half on	_aFNF<
bb:half price	<K<LFf
bb:half term	QH6D3f
bb:half yearly	7AHLGr
bb:hall on	<LCN[S
bb:hand by	LLUaT7
bb:hand in	BK[Bf9
bb:hand it	=J>I<m
bb:hand on	aMAK<O
bb:hand out	SH6IF_
bb:hand over	UG<H?Z
bb:has been	aF<UUK
bb:has not	NLAD7]
bb:has to	aCRNFC
bb:has until	'M0?[^
bb:hasta el	K-QZSH
bb:hasta las	BLjJD9
bb:have a	?M<ZZI
bb:have been	=JPCA_
bb:have it	EH1XMb
bb:have not	@L]G;[
bb:have paid	=MBNLg
bb:have the	FBN/Da
bb:have this	iNLM<B
bb:have to	NER5cA
bb:have until	oG8aH.
bb:have your	eFXNP2
bb:health form	DNJJh4
bb:hear from	ICKaRB
bb:hear on	LMBM?c
bb:held on	:LGN>k
bb:held until	eA*G=I
bb:hemo recibido	IKFMJa
bb:here by	tK9E6/
bb:het bedrag	g7997K
bb:het eerst	>d>IFH
bb:het nieuwe	@eDJBA
bb:het ons	BIaSE7
bb:het uiterlijk	;A<_a8
bb:hij is	AHCG;j
bb:him by	9JEFTc
bb:history :	?J>MaH
bb:hold it	[I<JLT
bb:hold on	?KWH?Z
bb:hold the	dOJOM=
bb:hold until	5IVC5a
bb:home on	_J5KZB
bb:hope to	YL@K8V
bb:hp #	JM@LMa
bb:i e	T^ZHC6
bb:i have	gMIJ<D
bb:i will	ZH6LIN
bb:i'm away	FMELIa
bb:if it	OJDR8a
bb:if not	OJP;NT
bb:if paid	aG?GBK
bb:if this	XJT?LI
bb:if we	]F[+a<
bb:if you	2BCG<x
bb:if you'd	]JBLc3
bb:if your	5MB[Ca
bb:if ¤	aA9@>U
bb:ignore the	3KELCm
bb:ihnen bis	OJBE<Z
bb:ihr abo	MOi:K@
bb:ihr konto	:EELLf
bb:ihr personalauswei	KLaJH=
bb:ihr vertrag	JI1?Gs
bb:ihre kündigung	?L7^>Z
bb:ihre zahlung	RI=B@X
bb:ihrem konto	YRGKM?
bb:il contratto	EFW5AV
bb:il primo	KNFNIa
bb:il prossimo	cR9E7E
bb:il suo	@DQDHY
bb:il tecnico	DAAIdC
bb:il tuo	BFdMFB
bb:il {x}	a;SE4P
bb:in #	gUTEQ2
bb:in :	BJHN@j
bb:in a	aLAJ6S
bb:in advance	aG<LEM
bb:in and	UNCKY>
bb:in any	2L;HKj
bb:in at	TJ@JaA
bb:in balance	BKJNLc
bb:in before	aMILa9
bb:in by	kE"WU2
bb:in conto	DgFLC7
bb:in corso	99n?:9
bb:in data	CF=KEl
bb:in de	=Q.KKd
bb:in der	3D_>0a
bb:in for	YJ;KAa
bb:in force	1CaA2Q
bb:in full	XC5E<Z
bb:in my	QNX[N4
bb:in on	Z<-F*_
bb:in one	hF?LA>
bb:in op	D<8BYb
bb:in our	dI:V0K
bb:in the	SA0EhK
bb:in three	98AKIr
bb:in time	HMJL@^
bb:in writ	:L8^b+
bb:in your	&8PEWm
bb:includ in	N@>LIY
bb:inicia el	D6_H?I
bb:inspection :	LNCNJc
bb:inspection due	:DlDA-
bb:installment due	4HNNIl
bb:installment of	cHDNNC
bb:installment ¤	hKLOM:
bb:instalment :	aCOOOC
bb:instalment are	dIJNF?
bb:instalment of	W=DKJR
bb:instead of	GH2K@n
bb:insurance :	GMaJGC
bb:insurance is	>IXKaG
bb:insurance you	HMiNM;
bb:interest paid	=NAOMj
bb:interest rate	4ERMKa
bb:into a	aJOIK?
bb:into the	YG:IER
bb:into your	':DJC|
bb:inv #	?NIOMd
bb:invoice #	5IILDr
bb:invoice date	DH?JIg
bb:invoice of	@NNONb
bb:is being	4JAG@h
bb:is book	%DAIZ]
bb:is by	TJ4De=
bb:is clos	&I)J0~
bb:is coming	?GXMVV
bb:is dated	8K^KHP
bb:is due	]OQCQ@
bb:is effective	;JCNGh
bb:is er	BGBL?h
bb:is fixed	EM<N_I
bb:is free	>H;M;l
bb:is geldig	KJaIFE
bb:is gesloten	LK@NIf
bb:is good	5DkI:A
bb:is grant	:MiLI;
bb:is held	_G1K>M
bb:is in	?EMV7a
bb:is left	b[UMG/
bb:is made	VK8KI_
bb:is need	UF.IWa
bb:is no	:KMKEZ
bb:is not	3FNDNc
bb:is now	aI?JZE
bb:is on	"L)?nV
bb:is only	;KaG8K
bb:is op	.28<ab
bb:is open	PJ4KZW
bb:is over	"[aG;J
bb:is paid	lK^JF,
bb:is payable	]E8KCK
bb:is receiv	JJ;HI^
bb:is register	LOgMH:
bb:is requir	>HSJD^
bb:is shut	;M0M<t
bb:is still	PK?NIX
bb:is terminat	DMaWJ:
bb:is to	wF4G08
bb:is until	XNNa95
bb:is up	"<xD/:
bb:is valid	4KSH@U
bb:is want	eLINK>
bb:is your	IFoF3>
bb:is ¤	L;?LGa
bb:issu :	FLBMIh
bb:issu by	BJ]I<K
bb:issu on	HL1NKr
bb:issu {x}	AK@LIe
bb:issue :	8KJLJh
bb:issue date	(HEJCx
bb:ist ab	IKCN?g
bb:ist am	a:19aL
bb:ist bis	3GT;q/
bb:ist der	RDBa1[
bb:ist fällig	]A^K96
bb:it :	YNaME3
bb:it arriv	fNEIJ8
bb:it at	bJ]K9=
bb:it back	GJ]>LO
bb:it before	R@I:FZ
bb:it by	T:3IUW
bb:it can	7NkI8E
bb:it ends	;Hx;B.
bb:it from	U:3D8^
bb:it has	HL_G0P
bb:it is	XAd^C.
bb:it must	MM7I[R
bb:it no	]L:;[7
bb:it off	eFYET+
bb:it open	@NVNEV
bb:it out	TG1ETV
bb:it reach	mNHF;9
bb:it runs	>KjHJ9
bb:it should	OMBK<a
bb:it stop	5MbIKI
bb:it to	Y>J;ZE
bb:it until	RE>CeF
bb:it up	kIGV99
bb:it was	8aIM@]
bb:it will	+?IG9c
bb:it'll be	%[4IVZ
bb:its close	@JHHAa
bb:its door	;L<KDl
bb:its end	FMkLL:
bb:jaar en	LJgJH:
bb:je #	aRLNN@
bb:junta del	CLFMBd
bb:jury service	?L[M^>
bb:just after	QP>JIP
bb:kan tot	CI-Yb9
bb:kan weer	ML;]=]
bb:keep it	HB]J^7
bb:keep the	]LRJ;O
bb:keep your	sK4K;0
bb:keer ¤	_[FLJ9
bb:kindly pay	aONOLA
bb:km h	HNIOFa
bb:know by	3IST_8
bb:kommt am	=N<DT[
bb:komt op	^C<Id6
bb:konto ab	=^OOOG
bb:kr by	hMFLE8
bb:ksh #	hG=K7A
bb:kun je	KHEG_>
bb:kundennummer #	CLFNMe
bb:können sie	2KXN]-
bb:kündigen sie	8N8m;@
bb:kündigung muss	FN<e;B
bb:kündigung vom	NLB>Kd
bb:l #	FE;MMk
bb:l'assemblée générale	IJDL;f
bb:la app	aL<_;6
bb:la cuenta	UaDH9F
bb:la cuota	_V?E=E
bb:la date	6IZDEW
bb:la disdetta	EH=eA@
bb:la factura	BGLLKe
bb:la junta	8B2G_W
bb:la ley	CF7E>p
bb:la prossima	@YCJWM
bb:la prova	@HdKH?
bb:la próxima	AQ>GaL
bb:la période	EKaIHI
bb:la sua	2DZ<LU
bb:laat het	AJTXJ7
bb:laatste op	P<P^M=
bb:lady day	UM;LFT
bb:laps on	3CODBa
bb:lapse on	6JOIFY
bb:las #	@JdI?D
bb:las clas	ED7IaO
bb:las obra	FHBJ=d
bb:last #	DL@LDa
bb:last date	gEAGi%
bb:last day	O:WMXD
bb:last done	GI=K>g
bb:last instalment	2AEKHp
bb:last on	a9CNHH
bb:last one	PAbEAE
bb:last payment	ABBJDc
bb:last service	DMDIDa
bb:last until	.ImG5B
bb:late fee	6FIMIl
bb:later than	[CHUW<
bb:latest by	ZLQ@T0
bb:laufzeit bis	IKc<BB
bb:le bail	IGfCF;
bb:le contrat	FKf=DC
bb:le mardi	BC=GaJ
bb:le samedi	DHGLaD
bb:le vendredi	OF1LUX
bb:le virement	C>DHHe
bb:le {x}	_QMGd4
bb:lease ends	MMiMK7
bb:lease expir	NOaON>
bb:lease is	0aJKFN
bb:lease on	;LEGaW
bb:lease term	=JIIK^
bb:leav the	'XV:;_
bb:leav us	6F@FCj
bb:leav your	uW4DF)
bb:leave begin	HJCKFe
bb:leave your	Ka=CFG
bb:left the	9IhC8M
bb:lesson on	bLFMDC
bb:let me	BN>=o8
bb:let the	JJZ<a7
bb:let us	ZHS_G*
bb:let you	5J^A/Z
bb:letter of	<GCKHj
bb:ley #	@E4D@r
bb:licence is	JNcNL<
bb:licence was	NN>NOc
bb:lieu le	>e6DQJ
bb:like to	]K=aW9
bb:limite de	TBU^>7
bb:line rental	>ILLJZ
bb:list for	:K<HWW
bb:lo dica	<GLRXF
bb:loan was	INBOLa
bb:lock in	9G]NBU
bb:lodg by	HKBLg5
bb:lodg with	GF?IMa
bb:loi du	FK@MFg
bb:longer be	@MRMFS
bb:look after	aMRLAG
bb:look at	,H9DZl
bb:look for	LGCK9a
bb:look out	IE;J5d
bb:loopt af	I4cHDH
bb:loopt t	GGS:AS
bb:loopt tot	GG_;BI
bb:los #	[;^?9K
bb:los días	WB;JIZ
bb:lot #	5L?MJo
bb:läuft bis	JMl?I8
bb:m .	N@YC7Q
bb:maak het	hFFIB7
bb:made by	FLKNbG
bb:mahnung vom	FMLOKa
bb:mail by	7K;=Ej
bb:mail date	GL<HFg
bb:mail to	IOBMFb
bb:make payment	aOMOM@
bb:make your	9L:Hab
bb:matur on	4EdH<F
bb:maturity date	/FhF@A
bb:me by	rL8CE?
bb:me have	GOILe8
bb:me know	@O@>gL
bb:me li	bGCDY3
bb:me lo	gBNR95
bb:meet :	5GDIL_
bb:meet is	<JJMj9
bb:meet on	[I@L5Q
bb:melden sie	BLA:h<
bb:membership runs	NNcHN>
bb:membership will	JE]@LM
bb:membership year	GMkIK3
bb:merci de	SI:Za5
bb:mese y	GDbGJC
bb:mesi prima	?I^Y;9
bb:meter detail	MOCONa
bb:meter read	=B<GEm
bb:midnight on	QF[G@J
bb:minimum term	8JvKI,
bb:minut of	CJHMCf
bb:mise en	9E=IAp
bb:mit dem	ICUH=Z
bb:mit der	S[NCg0
bb:mit einer	?Kj6G@
bb:moet uiterlijk	TIF;^>
bb:mois avant	FFj3B>
bb:money by	bJ4;1Q
bb:money in	kNHJ=3
bb:money is	bKDM@E
bb:money on	dG?M<B
bb:month :	1FPHJf
bb:month and	GLjLL5
bb:month before	OMRZ=>
bb:month commenc	5DPJH[
bb:month start	]^DMG9
bb:month to	;KJIH^
bb:month until	<@JLDf
bb:mot runs	KMgNK9
bb:motor insurance	LK>EDe
bb:move in	ZH?M?S
bb:move to	VL9J-e
bb:moved out	DMTF?X
bb:muss bis	TK>ZX4
bb:must be	[CSB[6
bb:must end	CM=HKd
bb:must have	IIg]B"
bb:must reach	EF/[OZ
bb:must receive	^MIUI>
bb:must tell	=N8VNZ
bb:muy tarde	R<R^;<
bb:más tardar	[;8_7D
bb:müssen sie	XJbC>:
bb:n #	N@HGBa
bb:n .	9ESNHd
bb:n a	iGAKH8
bb:nacht van	LKFNBd
bb:name :	?K?N>l
bb:namur le	IIAMFd
bb:nd half	bWKNG5
bb:nd payment	HaNOO7
bb:need before	>JQC9_
bb:need by	KB]1[*
bb:need it	iL=Y08
bb:need not	/L>LFq
bb:need the	eKZc/,
bb:need to	?E]HUQ
bb:need your	CJ8Nm3
bb:net #	]G?IFH
bb:new amount	<<KONj
bb:new one	aF=HRL
bb:new plan	=kCML7
bb:new price	ObaK?3
bb:new rate	9N=NLj
bb:new tariff	GF?NJc
bb:new year	DI5K^N
bb:next bill	I2]G?K
bb:next check	,AfD1W
bb:next inspection	2;d>JF
bb:next meet	0ECIN_
bb:next meter	DHHN;e
bb:next payment	@/<HAi
bb:next read	II>MZO
bb:next schedul	A>EL@j
bb:next service	4:VGXI
bb:next statement	>9FN?n
bb:nicht bis	nC._>(
bb:nicht kündigen	GJh<F@
bb:niet vóór	_J3[K=
bb:night of	>M:K:l
bb:no .	2EQ@Qe
bb:no :	FNHLHa
bb:no later	ZCEYU>
bb:no longer	:JdJCC
bb:no se	L???^S
bb:noch bis	+Da2JT
bb:nog tot	FDP[9P
bb:non oltre	XDIW?J
bb:noon on	aDZ?V2
bb:not after	iKCIK/
bb:not be	5FaB3W
bb:not later	SFQ8UI
bb:not paid	tM7JF0
bb:not reach	XMEE8O
bb:noth is	CF4L>k
bb:noth to	6LGNKl
bb:notice :	@FV;cA
bb:notice by	COEf>>
bb:notice date	ELCDIj
bb:notice of	FICBJf
bb:notice to	<NRa=P
bb:notre technicien	EK:I[P
bb:nous au	6M0fS;
bb:nous avant	;K4]U9
bb:nous parvenir	FI=a<Q
bb:nous vous	aJ9?;_
bb:nr .	:E[MDQ
bb:number #	aKML:J
bb:number :	.L8MBv
bb:number by	QL;Fa@
bb:number on	JI?MVZ
bb:numero del	HJ9HAh
bb:nur noch	>Ka>9O
bb:ny #	fENNL;
bb:nächste abbuchung	A_SJH<
bb:o b	EL4LHk
bb:o por	SDYRF;
bb:obra del	KN@MKd
bb:of #	Qa@C?U
bb:of account	DIEHIl
bb:of birth	JMINLd
bb:of busines	TFRF@O
bb:of charge	;CPGZO
bb:of chf	eNNON<
bb:of cover	@JQKIW
bb:of each	:d=LIO
bb:of expiry	8HiHG<
bb:of grace	lGB@I.
bb:of issue	_G<HGM
bb:of it	QJWJ]:
bb:of join	HNLOKa
bb:of our	5K8IfN
bb:of payment	T=GJHP
bb:of registration	AM:NMk
bb:of rs	WGCM?Q
bb:of term	YLfKM3
bb:of the	?<_OPP
bb:of these	V;aMLA
bb:of this	K@TG=V
bb:of which	CIkNJ5
bb:of work	EN6OKl
bb:of your	^XKKS8
bb:of {x}	VF?J<]
bb:off for	]K>MDO
bb:off from	BK8LIl
bb:off if	>JHLFe
bb:off in	HNC_?L
bb:off on	OZf:,9
bb:off the	/Df=_C
bb:off to	JL<I7b
bb:off your	kbIC?.
bb:offer ends	MM?NLb
bb:offic are	CNFNIe
bb:office :	SJEM<a
bb:office by	@ISaa1
bb:office clos	^H3D+V
bb:office hour	BOLOKa
bb:office is	]M2H7_
bb:office on	7IFNFl
bb:office until	^MZI.K
bb:oggetto :	EJEI<e
bb:ohne abzug	fMIJG<
bb:oltre il	XDIW?J
bb:on :	-7IET^
bb:on account	i:GMM?
bb:on from	AKDNLg
bb:on it	ZLYL4J
bb:on monday	I[2ENW
bb:on or	[G?ZHJ
bb:on our	TGYG;H
bb:on sale	@K9J=n
bb:on sat	IJ;KeA
bb:on saturday	OSHJi5
bb:on sunday	aE<K^A
bb:on the	Q>a>_A
bb:on this	5JeJ@H
bb:on thur	9KEM:t
bb:on thursday	TFSEp/
bb:on to	0IQDWU
bb:on tuesday	[?6FYE
bb:on until	8JLJC^
bb:on wednesday	KB5HmF
bb:on your	=a_BLC
bb:on {x}	PA<JLc
bb:one go	eF?L@A
bb:one on	P]@NFJ
bb:one with	cFAM^8
bb:one year	;KPJEZ
bb:online by	]I?@TF
bb:online from	BLJM>i
bb:only until	>L_H@L
bb:ontvangen op	@DHCJd
bb:op :	CCYK@a
bb:op maandag	DE9YSR
bb:op vrijdag	TD>E_G
bb:open again	COJOFe
bb:open balance	8KKMKi
bb:open for	0LOL6n
bb:open from	XM9JbB
bb:open on	0I9K(}
bb:open to	cJ5MBK
bb:open until	aLNFZ@
bb:open {x}	<M?N^O
bb:opzeggen kan	JILc3=
bb:or about	AIBL?j
bb:or after	2D/IDx
bb:or before	eAMaL4
bb:or by	]MGJ:Q
bb:or just	QP>JIP
bb:order :	K?XMIT
bb:order before	5G9F<o
bb:order by	3CMEMf
bb:order date	:aGMJE
bb:order plac	<GAKTY
bb:order until	DLaK<C
bb:ore #	;Gb[;<
bb:other ¤	aAMOKC
bb:our account	rIDGC4
bb:our client	fJ@JC@
bb:our hand	VMGa<F
bb:our office	=KWAL[
bb:our reminder	<NKNJf
bb:our term	VK<MIZ
bb:our warehouse	GNJOJa
bb:out :	?ImM=6
bb:out at	.GLNIm
bb:out by	7P^FZG
bb:out for	H=4I2i
bb:out in	8G<Ja_
bb:out of	SW>Aj>
bb:out on	T2RE8V
bb:out to	8CPK;h
bb:out {x}	QJ3MGb
bb:over #	5KWL]P
bb:over on	14^G;X
bb:over to	aMDL?Q
bb:owe ¤	<JNOOe
bb:pagato il	7E@MJm
bb:page #	+I9LMy
bb:pago de	k<MOM9
bb:paid at	kNFMI8
bb:paid by	ME2IAd
bb:paid for	SJaIA@
bb:paid in	YL@KHP
bb:paid no	cNLLK@
bb:paid not	aODONB
bb:paid on	]C+GBV
bb:paid out	8M8NJq
bb:paid plan	UF6FL[
bb:paid to	;IVJDT
bb:paid until	eMaII(
bb:paid up	TLxEB%
bb:paid with	4GBMJl
bb:paid within	nMGMG3
bb:paid you	LK7@Bd
bb:paid ¤	8KBNLl
bb:paiement :	][EJK;
bb:papier :	DA>L=l
bb:para el	W5'QST
bb:parent even	2JBI+y
bb:part eur	gMONJ8
bb:part of	S<TI?P
bb:part until	oIHKL2
bb:parte il	8RWG?a
bb:partir du	5S.FAs
bb:party on	aKGMDH
bb:pass is	FMbLJC
bb:pass on	@NBOMh
bb:passport expir	KM8LBi
bb:passé le	;@VG9_
bb:patient :	ALEMHe
bb:pay :	fICNN<
bb:pay at	tNNMG/
bb:pay before	WG>DAO
bb:pay by	{ICF63
bb:pay date	3G@KKp
bb:pay in	jFELE:
bb:pay it	SAGL@Z
bb:pay me	aOOOO?
bb:pay noth	2MENLo
bb:pay on	^XJJE@
bb:pay online	xKII?)
bb:pay period	;K<LLm
bb:pay the	[D?H=O
bb:pay until	0L[MHg
bb:pay without	jNFKF7
bb:pay you	"KIMI~
bb:pay your	iE<L<=
bb:pay ¤	{EILL*
bb:payable by	TG@ECU
bb:payable on	d=<GED
bb:payable to	&J>I=|
bb:paying the	XI=I=O
bb:payment #	]:HNJH
bb:payment by	iGDE@?
bb:payment date	?CILMe
bb:payment due	X5@G8V
bb:payment is	:a8JCe
bb:payment must	OG@0-c
bb:payment of	1_@G?j
bb:payment on	>a;HIU
bb:payment plan	YC;AEP
bb:payment receiv	7GNMNk
bb:payment to	3IGKDo
bb:payment will	@RWNIY
bb:payment ¤	DkHMN@
bb:per il	TUA@GU
bb:per la	AA;a]<
bb:per person	ELLNBf
bb:period :	7HOE@^
bb:period ending	N9MEHX
bb:period from	KMaMLC
bb:period of	YEcDG:
bb:period {x}	6HbDHK
bb:periodo :	5KMJB_
bb:periodo de	>KYLBR
bb:periodo facturado	ILHNMa
bb:periodo voluntario	aK;JGE
bb:periodo {x}	@M=NMj
bb:phone by	LMEI8c
bb:photo of	:N?Kl5
bb:pick up	;a&DdT
bb:più tardi	WD>a@C
bb:plac on	=LEN?k
bb:place at	CMEN@h
bb:place on	1G?MCr
bb:plan :	>gaBF?
bb:plan by	aF4[Z0
bb:plan renew	;9=a@a
bb:plan runs	NOgMN:
bb:plann for	Ec<B'S
bb:please by	QMJa@;
bb:please do	_M<HJB
bb:please remit	aMLNJA
bb:please return	PNC_L9
bb:please settle	dNIK@E
bb:please tell	DMM=k;
bb:pls pay	fOLON<
bb:plus tard	U>LTQE
bb:po box	:GVIET
bb:policy effective	HM3LMm
bb:policy hp	JM@LMa
bb:policy period	CHiCG<
bb:policy renew	>BJJL]
bb:policy will	CG>EKh
bb:poll day	CLILAd
bb:por el	:a?GYE
bb:por obra	KL@KHg
bb:portal by	7JVVRF
bb:post by	ML?G?^
bb:post on	FKDNHc
bb:post to	@MFOCc
bb:pour le	j0%Me0
bb:pour les	7K=FWV
bb:preisgarantie bis	GL^B9H
bb:premis on	6KjA>=
bb:premium of	aWAMH=
bb:premium ¤	hJCNM<
bb:prend fin	CEbHCD
bb:prepar :	FNGOJa
bb:present cover	LNaNN:
bb:previou balance	7INNOj
bb:previsto para	@FEHZO
bb:price held	8JDNKl
bb:price is	c[8LCG
bb:price until	8JULGY
bb:price ¤	@JHNOa
bb:prima del	?GOM7c
bb:print on	cKIME@
bb:prochain prélèvement	YQIMD?
bb:promoción válida	IM>MLa
bb:proof of	;K9@n2
bb:prot .	HNGOLa
bb:prova di	@HdKH?
bb:prélèvement :	WMIK>N
bb:prélèvement le	OQ=DEU
bb:prévenez nous	?MAM]=
bb:prévu le	W<JNMS
bb:période :	JKANMe
bb:période du	HNCNOc
bb:q #	BNGOId
bb:quarter due	fKNNJ;
bb:que el	=GcEBF
bb:que lo	=M;WSU
bb:que se	25_B;a
bb:r #	XY8C-R
bb:rata #	NW?HCQ
bb:rata entro	dKIJC?
bb:rate #	r:BJI3
bb:rate of	:HUML]
bb:rate on	3?gMIB
bb:re :	9K@KBn
bb:reach the	FIM^U?
bb:reach us	[E/CUM
bb:reach you	%J0>2~
bb:reach your	69DKAq
bb:read :	^FJN@L
bb:read by	AO@>j<
bb:read on	?LEOBk
bb:receipt #	GNKODg
bb:receiv :	?HLLHi
bb:receiv by	aH;Xc,
bb:receiv it	DNLI=a
bb:receiv on	=KB^FY
bb:receiv with	1LNNKq
bb:receiv ¤	;IOOOg
bb:receive it	aKA@W?
bb:rechnung #	FNLONa
bb:rechnungsdatum :	DHHLGd
bb:recibido su	CJFMKd
bb:recibo de	F>GIFe
bb:record date	:MGNIk
bb:ref :	<I?KFj
bb:refund to	;MANKh
bb:register on	HL;N:n
bb:registration expir	@MTJNO
bb:registrato il	JKCLGc
bb:releas on	EI?MJ_
bb:relevé de	==;>Pf
bb:remain balance	jNKON7
bb:reminder :	=KKOGg
bb:reminder dated	ANOOJa
bb:reminder of	FNLOLa
bb:remit by	cNKMK?
bb:ren #	7HYIEP
bb:rendez vous	9HGHL]
bb:renew automatically	><GXGa
bb:renew by	SAi*2=
bb:renew on	NY1+:f
bb:renew your	<FQL=a
bb:renewal date	>Hc<GB
bb:renewal on	9FVBBQ
bb:renouvelle le	IJbAL@
bb:rent account	GFDLHa
bb:rent due	GHJN@^
bb:rent is	Y_;I@D
bb:reopen on	@K?L@k
bb:replac the	CK=KHg
bb:reply by	<EKPDa
bb:reply to	=M;ABg
bb:report on	BMEO?l
bb:request to	_M=WIB
bb:requir by	VGbF<0
bb:requir to	9L^:7X
bb:rest by	TNDL@W
bb:return by	BNHMf=
bb:return for	<K;JWa
bb:return submitt	ILKM;b
bb:return the	:M[?NS
bb:return this	ZH:aHK
bb:return to	8MADbO
bb:reward expir	<JeNN=
bb:reçu le	?EaCGL
bb:rhône énergie	FHEIFc
bb:right to	8LCGaR
bb:rijbewij is	NOiLL4
bb:rilasciato il	FG8J;m
bb:ring us	8MG:j:
bb:road is	:IDJ@e
bb:road tax	ILhK?;
bb:roll over	GK3LLo
bb:room #	,H8DfW
bb:round on	IH?IXT
bb:rs #	M:AE1_
bb:rs .	uC<IS-
bb:rt #	3IFLHl
bb:run of	5LPOLi
bb:run out	]JgL:0
bb:runs from	CG;KHl
bb:runs out	KA}DA+
bb:runs to	0BJE8b
bb:runs until	@JM=6^
bb:runs {x}	BL6MJl
bb:réglée le	?@KMNd
bb:s #	@FZJGN
bb:s :	7H]JDL
bb:s ¤	n?5IE7
bb:s'achève le	GGmCA3
bb:salary on	RU;NIO
bb:sale el	G?;GZV
bb:sale until	KNCLEb
bb:salt road	GNINGd
bb:sans frai	9J9Pe=
bb:sat {x}	BK;MWT
bb:saving account	Z]=MH>
bb:saving on	CEGMEe
bb:scade il	3B}A>,
bb:scadenza :	_M=A@I
bb:scaduta il	8@CLKl
bb:schedul for	MUBJ>U
bb:schedul read	CEHNHc
bb:schedule of	eCILI=
bb:schrijven we	9j58:H
bb:se acaba	aC[GC6
bb:se cargará	aH?EAK
bb:se ha	DJ:JFh
bb:se le	2a9HCW
bb:se non	UDQZ<1
bb:se renouvelle	IJbAL@
bb:se termine	>;d<:H
bb:se tiendra	GC<JDd
bb:season #	CN@MCi
bb:season on	<MHAAa
bb:second half	fEHJF>
bb:seconda rata	D?HMJa
bb:secretary by	KNDUa9
bb:see it	JLBM@a
bb:see you	CINK+f
bb:seit dem	IL?MDg
bb:send a	LM_FZ2
bb:send back	BOFLh9
bb:send by	LJ?I2a
bb:send it	TFS=?W
bb:send the	aKIKZ0
bb:send us	VI5U]+
bb:send your	7GHI@i
bb:sent :	LLGJ7f
bb:sera prélevé	FjHKL4
bb:sera prélevée	>iGMJ7
bb:sera résilié	JIfGH>
bb:server #	CHMNOa
bb:servic on	ANAOJc
bb:service :	?KNG9[
bb:service charge	a8.E>X
bb:service date	+DgA9F
bb:service due	9HcIPA
bb:service from	LO=ONe
bb:service on	JKJL;^
bb:service period	IM8MKj
bb:será el	?PRBBa
bb:session #	6I=Hh@
bb:session from	HOIOJc
bb:set for	aHAKTA
bb:set up	a=8B:X
bb:settl at	_M?LCH
bb:settl by	oKBG;3
bb:settle by	bJ@G=G
bb:settle up	gNAJC<
bb:shall be	<[PC8a
bb:shall commence	DL@GKe
bb:shop by	[KcC>-
bb:should arrive	PG@K:]
bb:should be	UDF>FW
bb:should have	8LEL=l
bb:should reach	/L;<_^
bb:shut for	]N>NGN
bb:shut from	KOFOLa
bb:shut on	TA[GY?
bb:shut to	EMANFa
bb:si no	aC@PY=
bb:si vous	RC7Z8T
bb:sie #	cKJHL=
bb:sie am	TA/@I_
bb:sie bis	/ABaUW
bb:sie bitte	PKTQS8
bb:sie den	cD3S_2
bb:sie haben	QF;^8L
bb:sie mir	aM=WK;
bb:sie sich	4I99^Y
bb:sie so	CIMMMa
bb:sie spätesten	XKI?HS
bb:sie uns	7APS[>
bb:sign before	BN>KQ[
bb:sign by	8LAGYX
bb:sign for	AJKL9e
bb:sign on	QH7IB^
bb:sign up	8IN@/l
bb:signé le	;FML@b
bb:since {x}	JNcMM>
bb:sind bis	SI7=aF
bb:six month	7F9CfG
bb:slip by	6M@^Z5
bb:small busines	CMMOLa
bb:so aus	CIMMMa
bb:so by	CI3SaL
bb:so that	UL@FWI
bb:so the	QGKE>S
bb:so we	OL^KO?
bb:so you	TKTK=M
bb:so your	:AT>@_
bb:son terme	JKdKH=
bb:sort it	iLCI;E
bb:souscrit le	LJBKHc
bb:spend it	3JdDKG
bb:spend ¤	=KFNDf
bb:spring term	[K>KKQ
bb:spätesten am	V:0dID
bb:st of	hLLON9
bb:start :	CH;K:o
bb:start again	X:;K7V
bb:start date	8JOKCa
bb:start of	eH,JFN
bb:start on	FZGJ5a
bb:start {x}	LKnL@7
bb:statement clos	DJ=MLk
bb:statement date	8KHMIr
bb:statement for	>L>NKg
bb:statement is	DMGOHa
bb:statement period	JN<LMc
bb:statement will	DFDNJe
bb:statement {x}	DLEMGh
bb:still be	8JT>QR
bb:still unpaid	nJDMH1
bb:stop on	J:i12E
bb:stop work	;EbCBG
bb:street on	IKINEa
bb:su abono	BJoC?3
bb:su contrato	XG]M@>
bb:su cuenta	QZ=?9M
bb:su pago	;?EMKj
bb:su póliza	CJEGIa
bb:su tarjeta	]LeEC*
bb:suite à	<DCLAn
bb:sulla carta	?c8>:Q
bb:summer hour	OOCOFa
bb:summer term	TI3W>V
bb:summon to	BOCN>h
bb:sur votre	FS7URR
bb:switch off	<BO]FN
bb:t m	48O]MO
bb:table for	@M?Mg@
bb:take it	UF@Fh7
bb:take place	+E;L9z
bb:take the	K:>L7n
bb:take this	Q4aNCN
bb:taken by	,5_?UU
bb:taken from	7cBNLT
bb:taken on	_X0H7F
bb:taken out	?_<OMT
bb:tard le	R>LURF
bb:tardar el	a<9V9H
bb:tarde el	J=Ra;<
bb:tarihi :	dB8F=B
bb:tarjeta el	TN9FEX
bb:tax #	-M?NIu
bb:tax for	<MaMMH
bb:tax invoice	BMLMIi
bb:tax return	<NDMYU
bb:tax year	2I&JHy
bb:tb #	DILKLa
bb:te betalen	^@@ADH
bb:teilen aus	/HDKNq
bb:teilen sie	@MOST@
bb:tell the	3I<YHa
bb:tell us	6G.f_%
bb:tell you	;OHKHh
bb:tempo fino	]D6A>X
bb:ten laatste	a<OaJ4
bb:tenancy is	FMlNK5
bb:tenancy start	GNEOLd
bb:term begin	CLCN@k
bb:term date	BN=MIj
bb:term due	BKMNMa
bb:term ends	>JOE?V
bb:term is	;KaKGH
bb:term of	<K@JHe
bb:term on	5JdMJE
bb:terme le	KJaKH?
bb:termina el	U9d>?;
bb:termina il	@DW@=V
bb:terminat on	=F_<=M
bb:terminate on	CGg@G>
bb:termine :	AJaG]:
bb:termine le	>;d<:H
bb:test :	EL8IUb
bb:test from	KN>NFb
bb:test is	DE8MiC
bb:test on	>K5L9s
bb:th and	^E:NUE
bb:th instalment	aHLNM?
bb:than #	?J8^UQ
bb:thank for	6EIKCp
bb:that is	]C@[a9
bb:that it	eLaFG-
bb:that make	HGUI:V
bb:that the	3J;I[e
bb:that was	P@EH?Y
bb:that you	aGWU:?
bb:that your	=K]F=O
bb:the #	aOCC,N
bb:the account	b;=c7<
bb:the agm	QI9G6]
bb:the agreement	2Jaa8L
bb:the amount	aONON@
bb:the annual	6LTLbD
bb:the assessment	bOJOJC
bb:the bank	[8/<OQ
bb:the board	/K?G]a
bb:the boiler	;K3KCl
bb:the book	cFUIe/
bb:the budget	BNKOKc
bb:the car	PHaI=A
bb:the card	"eDAGY
bb:the cash	=K8K;o
bb:the charge	GJ@LKg
bb:the clubhouse	TL=LaG
bb:the committee	VI@IWI
bb:the concert	SJBK'b
bb:the contract	VNT?KM
bb:the corn	@MKOHb
bb:the council	BEUG5a
bb:the county	aJ@M@[
bb:the course	>LCNKg
bb:the court	e?-FHJ
bb:the date	_G:G:J
bb:the day	fb7aH2
bb:the door	?CIOKh
bb:the draw	<MGNEk
bb:the enclos	@NCKRV
bb:the end	YF[X=;
bb:the fee	TD<KRS
bb:the final	2_SMCV
bb:the flat	-IRGQU
bb:the form	cLBB=Q
bb:the free	=BdM;F
bb:the full	aJFJ:J
bb:the gate	7KYJ9^
bb:the green	;LEM?j
bb:the half	1M[JLa
bb:the hall	5M<M8r
bb:the hear	aJ4ABW
bb:the holiday	aI^H:A
bb:the house	ZILG?M
bb:the hut	[N<LXF
bb:the instalment	_?FJGG
bb:the insurer	4IXIF]
bb:the landlord	YM?JCY
bb:the last	QSc="E
bb:the late	8LJNHi
bb:the latest	oJDL=7
bb:the lease	7JRD[M
bb:the library	WLSL1W
bb:the lift	?LFNDc
bb:the lock	:KOK^H
bb:the lot	^MGL>K
bb:the mail	3J]=2a
bb:the money	z@?:%4
bb:the month	nADE9A
bb:the museum	>JEH[]
bb:the new	.Sa>JR
bb:the next	C]"W"n
bb:the night	:KSJ6[
bb:the notice	ZNA?VI
bb:the office	NE,^XD
bb:the old	FVNH;T
bb:the one	#X^G5a
bb:the original	@OGMZW
bb:the other	gEKEX9
bb:the parish	cMWLF;
bb:the parti	GKSI?W
bb:the payment	9aDM?a
bb:the plan	;?bR=J
bb:the policy	?MZWFI
bb:the pool	<JaE9N
bb:the portal	CM6JfD
bb:the post	7KCKPg
bb:the premis	7LjA;>
bb:the price	;MJNMa
bb:the public	;J=NAn
bb:the quarter	XJ@JHO
bb:the register	^NaL=:
bb:the rest	aG<K4P
bb:the road	FIDFNa
bb:the room	aE_C;;
bb:the same	c]@I2C
bb:the season	-KDS<i
bb:the second	sJGLB.
bb:the secretary	RMAZ[6
bb:the shar	VL=HaA
bb:the shed	7CXKWW
bb:the shop	XK0HIa
bb:the sign	=LFbDP
bb:the slip	5MZAYK
bb:the statement	@NaONH
bb:the sum	lEHLH6
bb:the summer	CM:Y@b
bb:the tenancy	;LgNK@
bb:the term	YJgKF6
bb:the third	VL?MaC
bb:the time	XLaFV8
bb:the treasurer	SL>J;[
bb:the two	:H9N>n
bb:the unit	BMeJ>>
bb:the wedd	WKAJ:T
bb:the week	]G=Y3I
bb:the whole	[NYLF?
bb:the work	AL@L;g
bb:the year	^BEF7S
bb:the ¤	KL?E.a
bb:there by	KN4I7f
bb:there is	;LPLIb
bb:this amount	DLLMEa
bb:this bill	OK>LB_
bb:this by	nf>GM#
bb:this certificate	MOhOL8
bb:this form	8MDG=i
bb:this is	aKBLDD
bb:this lease	FIaIIE
bb:this month	IC<JH^
bb:this notice	EK;IFk
bb:this on	LaJLCF
bb:this one	aLbW?1
bb:this price	-G6GEt
bb:this slip	YK8_Q4
bb:this sum	cMENAB
bb:this up	aL?L<O
bb:this visa	NMgOO9
bb:this will	9YXNIH
bb:this year	eK8MIN
bb:three days	WM=MAQ
bb:three installment	kLMOO5
bb:three year	FOgMH<
bb:through :	6GhE?>
bb:through on	NB3LF^
bb:through the	WLWZ8N
bb:through to	<MXI@O
bb:through your	UA;HaQ
bb:till #	9LbJDH
bb:time :	QL@I9b
bb:time on	aSZE8:
bb:time up	^MDSR;
bb:tip :	KMGMEa
bb:to #	=@a?"^
bb:to :	QHaF;H
bb:to a	7HYK:U
bb:to an	?JOJGV
bb:to any	SM;Gb:
bb:to appear	BN@N;l
bb:to be	x=FM_"
bb:to cancel	BNDXV@
bb:to change	5E;Dr1
bb:to clear	_NBJ9Q
bb:to collect	CINONb
bb:to come	ZAU>IF
bb:to date	gNXI?6
bb:to finish	7L)F:r
bb:to give	PLSZ2Y
bb:to have	aK^EJ7
bb:to hold	aNHNBE
bb:to its	1FbF7L
bb:to know	@MFaXA
bb:to leave	6=U[9O
bb:to look	?M>KaN
bb:to make	BL?JAc
bb:to me	sNBIJ-
bb:to midnight	YNgMK4
bb:to mr	WM;Cj4
bb:to our	@J@KFl
bb:to pay	QC+B5^
bb:to reach	lI18Y/
bb:to remain	ILhH?9
bb:to renew	CJ6ZH^
bb:to run	@LaMAI
bb:to see	iL8IY5
bb:to send	RH?J7e
bb:to stay	OMnJ?,
bb:to stop	RDEa/b
bb:to the	_K;;f@
bb:to this	;M:Lj?
bb:to us	hH=QX6
bb:to you	"AO?A~
bb:to your	1O2BCy
bb:to {x}	WDIG>W
bb:to ¤	5WCMGa
bb:told us	?M>YXR
bb:top up	J]Q=3M
bb:tot #	IMA]]<
bb:total #	B?FKLc
bb:total amount	aKKMIB
bb:total to	fNPOP9
bb:total ¤	5AMNMl
bb:town hall	ZJIN<Q
bb:train on	DK:JFl
bb:transfer on	CJHMLa
bb:treasurer by	kNBL=7
bb:trial of	EIpNK/
bb:trip date	<LdMGA
bb:troi fois	L<LLLY
bb:try again	UDHK?S
bb:tu peux	aLFIAC
bb:tu tarjeta	9g@EJ?
bb:tuesday from	JMKMFd
bb:turn off	BL9gJ?
bb:twelve month	JLaLJD
bb:two days	;a2K=e
bb:two month	PM^R=>
bb:two year	?KsLE0
bb:u het	VGB[:M
bb:u hierover	BFEJDe
bb:u tot	_MP>X9
bb:uit de	BF0J_S
bb:uiterlijk op	SFUSU4
bb:uiterlijk {x}	SA:P[E
bb:uiterste betaaldatum	]@EIJH
bb:um #	CNSaJ@
bb:um ein	HNBaJE
bb:un an	EJmDE6
bb:una telefonata	E;YWAB
bb:und am	8;>I>t
bb:und die	9Z>]^:
bb:und zwar	V@PR9O
bb:under the	a>8>;M
bb:unit #	)EHCZg
bb:unles we	PE/fW/
bb:unles you	;?0rR0
bb:unpaid after	QG=KFW
bb:unpaid on	jIEMI6
bb:uns bis	DK/Pf7
bb:until #	.MML8g
bb:until :	9FZ?5O
bb:until the	]J=E3[
bb:up at	7LPI:c
bb:up before	WI7H>f
bb:up by	lCI93N
bb:up front	cMIMM@
bb:up on	4/r?)K
bb:up to	K?]PY=
bb:up until	BK,Gae
bb:up with	c?7H/Q
bb:us a	6M;Zf2
bb:us before	XI'@dH
bb:us by	QDBbS;
bb:us have	gJ>CT.
bb:us in	DMJ?Pc
bb:us is	7KdG?I
bb:us know	:KUaF9
bb:us no	XN9]O>
bb:us on	R5K7'b
bb:us the	SK6@_G
bb:us to	_K>Da1
bb:us until	2J;NGh
bb:use by	1E=CKh
bb:use code	5K2G_R
bb:use it	0EgF2Q
bb:use them	@LkI85
bb:used by	<LcF?K
bb:used until	HMkLD2
bb:used up	8MaI?P
bb:uur en	IMGLg:
bb:uw rijbewij	NOjLK4
bb:valable jusqu'au	>GT?PS
bb:vale fino	DLjG:8
bb:valid for	=LZLFQ
bb:valid on	GKBLJa
bb:valid until	;FRE:W
bb:valid up	HNfJK6
bb:validity :	@DVF;R
bb:valido fino	GMeFF<
bb:value date	PG:LE^
bb:van de	R=ZWND
bb:van februari	VdAKF8
bb:van het	;>V:TT
bb:van uw	FCcH:E
bb:van {x}	UGA7/h
bb:van ¤	MB:??]
bb:vanaf {x}	LKGMHa
bb:vehicle is	@OfM]4
bb:vence el	^8cA:8
bb:vencimiento :	_,KC9F
bb:verliert am	JIaKI=
bb:verloopt op	?>WD@R
bb:verlängert sich	IJh2CT
bb:vers le	:=<JV_
bb:versé le	ADGMGg
bb:vertrag :	LM;KMf
bb:vertrag bis	DLPVY/
bb:vertragsende :	BEX=DP
bb:vigencia :	aCZG?D
bb:village hall	DM^Mg1
bb:visa expir	NMgOO9
bb:visa on	V?DMNP
bb:visit :	DM?M@e
bb:visit of	eIHMA@
bb:visit on	HMIOCf
bb:void after	1ClJ?B
bb:voluntario :	aK;JGE
bb:vom {x}	CJFD9g
bb:von #	U<>6@a
bb:von ihrem	YRGKM?
bb:voor de	:8H?Qa
bb:voor het	.fK71Z
bb:vor dem	YJS;8M
bb:votre abonnement	7NUP;R
bb:votre carte	EUhH@@
bb:votre compte	Be;<T@
bb:votre contrat	YDXL=K
bb:votre espace	BFPa>F
bb:votre part	PFK^Z4
bb:vous est	=GEI[N
bb:vous le	S@VHKO
bb:vous pouvez	BGKdK+
bb:vous seront	@JKNLb
bb:wage on	c?9L;F
bb:want by	YJ1@MR
bb:want it	dLC@^2
bb:want to	;JSVNS
bb:war am	=G=FUZ
bb:ward #	BKDMEh
bb:was cancell	NN2JNn
bb:was due	<I>K5o
bb:was issu	NNCOMa
bb:was last	EK9LDk
bb:was on	<KBLGe
bb:was paid	0MHNMm
bb:was taken	A:AOJn
bb:was to	AOCOEi
bb:wash machine	BL^M>X
bb:water on	9H5J<r
bb:we are	SH7F?a
bb:we can	VJ/CKY
bb:we close	OL>_S=
bb:we don't	MK7Na?
bb:we expect	jHKMD;
bb:we got	6IKNHi
bb:we had	4]BLGU
bb:we have	LEL;OX
bb:we haven't	XKaB?<
bb:we hear	,IGiQ@
bb:we hebben	BDHIGf
bb:we hope	aMKL>K
bb:we inspect	DNGNJc
bb:we last	BF=KAh
bb:we look	DNKNDc
bb:we must	UL1g69
bb:we need	UD>]_"
bb:we op	7^BD1[
bb:we receiv	/CMKFw
bb:we receive	aIAPY6
bb:we schrijven	X^DIH9
bb:we shall	c]UF67
bb:we will	T@UD3R
bb:we wrote	@J?MJl
bb:we'll be	[AGM9U
bb:we'll collect	UaLNG7
bb:we'll have	c>LA7D
bb:we'll keep	SCRJ[:
bb:we'll send	?DBI:j
bb:we'll try	d:=I>H
bb:we're clos	6L]KCN
bb:we're shut	9LJNKi
bb:we've had	cNHYB8
bb:week #	CK5GYZ
bb:week ahead	aG@KY:
bb:week before	aJa93?
bb:week commenc	ELJMJa
bb:week ending	:C<KHl
bb:week from	ENLOMa
bb:week of	*G;J:}
bb:weekend :	BL=NIf
bb:wenn sie	FL9ZSU
bb:wenn wir	UKQVG:
bb:went through	?KFOOc
bb:werden :	Oa7B3.
bb:wet van	IJ?LEg
bb:weten vóór	IM0PZ>
bb:what is	e[7NI4
bb:what we	FdNNJ?
bb:what you	_I?EWC
bb:when :	Vd5FQB
bb:when the	aFSI:C
bb:when we	eBCLJD
bb:when you	pA.D3G
bb:which is	b@KK8J
bb:which was	DODNLc
bb:which we	KTTF>R
bb:which will	5Y8OaJ
bb:which would	@ONNLa
bb:which you	NKYH[?
bb:who haven't	IKQX@P
bb:will be	"YR@Bl
bb:will bring	:LBM9k
bb:will call	5FYJWK
bb:will cease	>GeLB?
bb:will collect	SaLMC?
bb:will come	H5GK7g
bb:will expire	2D>KgN
bb:will go	a[6LG=
bb:will have	/JUE,g
bb:will leave	%fAIIN
bb:will no	;K[KCK
bb:will not	6I8HFn
bb:will pay	1BaNKa
bb:will reach	9@<KIn
bb:will renew	]-N;KR
bb:will send	6LLNHk
bb:will stop	DJfLI<
bb:will take	bZIML:
bb:will therefore	=@ZLLR
bb:wilt u	VMFGa?
bb:wind up	<J]JDK
bb:wir am	TR3A:S
bb:wir bis	H>aWQ/
bb:wir bitten	YKDFZ>
bb:wir buchen	acIGI'
bb:wir den	7SfAA?
bb:wir ihnen	3IBHXe
bb:wir zahlen	CIMMMa
bb:wir überweisen	0CJKKq
bb:wird am	MbO?2A
bb:wish to	LODa?M
bb:with a	hH6DQA
bb:with effect	6CZCFQ
bb:with fine	hL@MB:
bb:with it	@IaBaL
bb:with me	iOFL?=
bb:with our	7K=MHn
bb:with thank	0KKLJk
bb:with the	LbJ;VJ
bb:with us	D?iN*Q
bb:with you	(ERF(t
bb:with your	5SQE]X
bb:with ¤	_BUL:N
bb:withdrawal deposit	5MMMKl
bb:within #	YE3GaD
bb:within the	_INJ9I
bb:without a	>D4WZS
bb:without fine	eNGMD>
bb:without surcharge	iNEKH9
bb:won't be	0F:IEs
bb:wordt op	e=:BVO
bb:work :	<KKI?a
bb:work days	@M>L8j
bb:work in	:L>G9m
bb:work on	?HXG=S
bb:work out	DL<NMg
bb:work start	aOGN?E
bb:would have	0F8G?v
bb:would you	^NFLX8
bb:wrap up	?KULEW
bb:writ by	@M<^T;
bb:write to	8L4_b:
bb:written notice	<O>j=9
bb:wrote on	BKJNNd
bb:wurde am	@A/ECu
bb:x #	@M=MBf
bb:y el	IW(?aV
bb:y la	Y<NC8W
bb:year #	_C*G/a
bb:year and	?LqHB1
bb:year clos	ELkII4
bb:year ended	<K8KLm
bb:year ending	"AMEBb
bb:year ends	GI:CLh
bb:year from	/K)KG}
bb:year on	9JZKDa
bb:year to	LFFH8a
bb:year unles	BD>gBD
bb:year {x}	2G#H@~
bb:yearly charge	ACOOOd
bb:yearly in	DLMNNa
bb:yes by	@J:EPc
bb:york ny	eENOL<
bb:you #	?I7I:j
bb:you :	W?7G6V
bb:you after	;NMMIc
bb:you and	QM=O^F
bb:you are	3F^;CZ
bb:you as	SLiJH4
bb:you at	,JjL7O
bb:you book	2MJGKf
bb:you bought	6KWLEX
bb:you by	;D@WAh
bb:you can	?@@TcU
bb:you can't	?M33ad
bb:you fly	GK3K]Y
bb:you for	<CDJ=m
bb:you gave	>MUJG]
bb:you get	aN]JA:
bb:you had	AK>EAl
bb:you have	SCfaI-
bb:you haven't	3IU]QI
bb:you hold	.KzI@-
bb:you in	-G5Had
bb:you join	FMDKDa
bb:you left	JNEMIa
bb:you let	WM?TX:
bb:you may	;JNYVK
bb:you moved	DM:KCf
bb:you must	FGf6a(
bb:you need	YKPM=O
bb:you no	8OYa5N
bb:you on	Y?%C>d
bb:you order	VK6F9[
bb:you owe	aF<H8P
bb:you paid	*KIM?u
bb:you pay	dERJR9
bb:you ring	[LCA=U
bb:you sent	CONNFa
bb:you settl	.LENGq
bb:you should	.L^G6a
bb:you sign	.I]FOT
bb:you sort	eNHKD:
bb:you tell	>K?gJ<
bb:you the	%J;J6~
bb:you through	6M[J@O
bb:you to	[HL=LK
bb:you until	iJL<_5
bb:you up	[MZF@8
bb:you were	IL2J?i
bb:you will	SEOI;Q
bb:you ¤	;IFMJg
bb:you'll be	@MBD[b
bb:you'll have	'IL?3v
bb:you're in	AM^Mg2
bb:you've been	LKAKIh
bb:your #	fD]<L9
bb:your account	YO>J*W
bb:your addres	<KaLJT
bb:your application	NL?KCa
bb:your appointment	BK=K5x
bb:your balance	+YdNMF
bb:your bank	@_@HMU
bb:your benefit	]B>LAO
bb:your bill	XX?MHG
bb:your boiler	T>IFGV
bb:your car	EIEKBa
bb:your card	aCBM%Z
bb:your case	VG6I4_
bb:your check	WG:I7Z
bb:your cheque	k[BH<4
bb:your child's	3F[KMR
bb:your claim	<GBN=l
bb:your complaint	@K@J<h
bb:your cover	=JaIIJ
bb:your deposit	OO>LB_
bb:your door	5ECE3j
bb:your final	R?]KEF
bb:your first	/DCJTg
bb:your flat	9KHL@c
bb:your flight	KMBOJa
bb:your form	>KCH_O
bb:your free	[?[CW7
bb:your instalment	iFBJC<
bb:your is	=IdNa<
bb:your last	5=;G?n
bb:your late	aN@C>N
bb:your lease	7GVIDS
bb:your letter	>MF^HV
bb:your membership	=CL7Ea
bb:your name	<LeLe1
bb:your new	-](B^a
bb:your next	[S%Em:
bb:your nominat	;IJNJg
bb:your notice	=M<n:=
bb:your number	RJ6EUY
bb:your old	NDJH9]
bb:your on	OD9L=a
bb:your passport	<INJe=
bb:your pay	3gHNJO
bb:your payment	a15CCU
bb:your pet	I@?HJf
bb:your phone	;MTMF]
bb:your plan	SGLJ3W
bb:your policy	CD^9GN
bb:your premium	gHCNH>
bb:your present	IKlMI5
bb:your rent	f@GMBC
bb:your request	AM:XV[
bb:your return	7LCK-v
bb:your road	7J6LNd
bb:your salary	2Y<MIa
bb:your saving	1];KDa
bb:your season	EMjGD7
bb:your service	8LaKCR
bb:your share	XX=K<L
bb:your shop	XMaME9
bb:your street	AJ5MBo
bb:your subscription	:ceZG*
bb:your tax	SM3KbD
bb:your tenancy	DI>JCf
bb:your ticket	D@Y?j0
bb:your to	hKBJAG
bb:your trial	HNcNM?
bb:your two	;JgNDH
bb:your until	;MoJ@3
bb:your van	FNbMI?
bb:your vehicle	PFaMA:
bb:your visa	U]=KEH
bb:your wage	b=8IZ@
bb:your wallet	dIMB?J
bb:your was	JNANDe
bb:your water	]K;LFP
bb:your will	9GUMZM
bb:your work	>LkB=@
bb:your ¤	E;aLFU
bb:yourself by	iLILB5
bb:zahlbar bis	Z?7A>P
bb:zahlbar ohne	cOLKL?
bb:zahlen sie	gGFB;C
bb:zahlen wir	;JCKMg
bb:zahlung bis	iNGJK8
bb:zeit vom	MO@OMc
bb:zeitraum :	JN?MId
bb:zeitraum {x}	?H8KIm
bb:zes maanden	FC5KEk
bb:ziehen wir	FjBHD9
bb:zu entrichten	eLBIC=
bb:zu zahlen	iLLMN8
bb:{x} #	_6^B"D
bb:{x} :	_DQI:I
bb:{x} ;	SSD8aF
bb:{x} a	>LNLJZ
bb:{x} al	O?V:"a
bb:{x} at	aL[Nc3
bb:{x} au	7DWH=X
bb:{x} bis	0Fa<(W
bb:{x} date	kJEL@A
bb:{x} de	aT@LA?
bb:{x} e	B<[C6U
bb:{x} en	XSO?GL
bb:{x} et	WV>JUG
bb:{x} for	8L7MEo
bb:{x} in	aB=MHT
bb:{x} or	HH?ET[
bb:{x} paid	YN_MM=
bb:{x} rt	CKIMKa
bb:{x} so	NI;K9a
bb:{x} t	?IZ@?K
bb:{x} the	YE=L=T
bb:{x} through	4GFGEb
bb:{x} to	,B^E:]
bb:{x} tot	EKI@8d
bb:{x} und	Z?ADKZ
bb:{x} until	.FWCXL
bb:{x} will	@MFODh
bb:{x} with	GK<NFf
bb:{x} y	^[T:+E
bb:{x} you	TOE@FY
bb:{x} your	DI5?Ip
bb:{x} {x}	~l":3"
bb:{x} ¤	w5BJB3
bb:¤ #	cSGG9S
bb:¤ am	gS@KL+
bb:¤ ante	TIG:AU
bb:¤ au	]J>?AN
bb:¤ avant	WHD?FP
bb:¤ bis	ZF@E@M
bb:¤ en	V4IJKR
bb:¤ fällig	dAFNJC
bb:¤ jusqu'au	jKBMM9
bb:¤ le	^.<GEL
bb:¤ par	CdDHJ?
bb:¤ que	1RIKGi
bb:¤ se	YO@aAF
bb:¤ si	N]=_A4
bb:¤ vous	9FLMLf
bb:¤ wird	<UEHKY
bb:¤ {x}	AIKNOa
bb:¤ à	hDJLA@
bb:ª rata	dKIJC?
bb:à #	5?=K>t
bb:à compter	>CNH=e
bb:à la	g;K;JG
bb:à partir	5S.FAs
bb:à payer	aH>C=I
bb:à régler	ZFED@O
bb:à son	EIgIG:
bb:à votre	DJ4aAh
bb:à échéance	;GXGDP
bb:è fissata	JEFHg:
bb:è il	X?aIY:
bb:è stata	E=>MFj
bb:échue le	I;GIEa
bb:échéance :	k9HJG/
bb:échéance du	0>aAGU
bb:échéance le	:HZIEN
bb:échéance {x}	y7>NN'
bb:écrivez nous	BI]TE9
bb:édité le	CGDMCh
bb:über #	@WAEI_
bb:überweisen ihnen	@KNOLa
bb:überweisen sie	wEBA95
bb:überweisung bis	oKCGD/
bb:übrigen termine	HLGJa@
bb:त थ	cHBIEA
f:!	5:DTpM
f:#	KMNFIc
f:%	aHc:<A
f::	9LLHUb
f:;	F<aAZJ
f:?	>~[*H:
f:aan	FZVPT?
f:aangetekend	;EaKAF
f:aanslag	hE@Ka8
f:ab	>D^XVD
f:abbiamo	JY@G7Z
f:abbraccio	YM5]NB
f:abbuchung	T8_?CI
f:ablauf	BDRD>[
f:able	aIYB6F
f:abo	BEP=B]
f:abonnement	<XDG@b
f:abonné	CI>KCl
f:abono	X<YBa9
f:about	%8a<9f
f:above	M_PH2M
f:abrazo	2RFaXG
f:acaba	6]>aR:
f:accept	@ECWQ^
f:acces	5J;[T[
f:account	KeGD?S
f:accru	aJ>KHF
f:acct	aMXMa;
f:action	T79GEe
f:actual	BFPIaG
f:ad	=H;H:j
f:add	bY^F89
f:addebito	1aIT:]
f:added	iDNGE?
f:addres	4IeKCO
f:adeyemi	GK;IGg
f:adjust	:I>LEo
f:admin	<LBMHm
f:administration	CIENIi
f:adult	DMCN=k
f:advance	/IS[PO
f:advice	VN<OAa
f:af	6[P:XH
f:afraid	9JXa6L
f:afschrijv	AKWW7K
f:after	dIZ^>2
f:afterward	FIVB:V
f:again	BMaB/R
f:against	GFeHMA
f:age	:LJIEd
f:agent	aG0KE[
f:agre	aJ9KDK
f:agréer	SFWQ=R
f:ahead	>AVDG]
f:ahí	9GZ_>9
f:ai	M?B@bG
f:aid	8@WME]
f:alguien	EDHEp,
f:all	D?<RBm
f:alla	5Yd8-J
f:alleen	bIEX7J
f:allegato	f7<I?O
f:allen	ZH<CVR
f:allowance	=KZOMW
f:allzeit	JJHB?e
f:almeno	ADaE:M
f:already	V9'D2y
f:als	n6EWE>
f:also	c_9YCF
f:altijd	[JT^E7
f:altri	FADeEJ
f:altro	;:RL+d
f:alway	^DAD<X
f:amende	aJCKWA
f:amici	:]3]OM
f:amount	=LTDI_
f:anche	XOH<>]
f:ander	i@ZM'8
f:anderen	aE7;3^
f:andernfall	aKFLS5
f:angeben	VJ=NAS
f:anmeldung	8[9HaM
f:anni	S@K:VX
f:anno	X=XOLA
f:annual	m7GES:
f:annuale	@GPIF]
f:annuler	GG@CaJ
f:année	=^I?9W
f:another	IYgaA1
f:ans	INH8aQ
f:answer	4CRBa[
f:ante	d;JGY<
f:anterior	S;OC<d
f:anticipación	CEcKGD
f:antrag	DH[G@S
f:anual	:EdJ?N
f:anybody	5GeE4W
f:anyone	U?G?OV
f:apartment	TK;E]P
f:apologi	4IIMHo
f:appeal	cHDH7S
f:appear	UJJL>V
f:appel	^E:L<T
f:appli	KGdF1J
f:apply	>EKYB_
f:appointment	-EACfK
f:approv	CI9L@o
f:apr	FF:JCa
f:april	=FFN@d
f:aprè	kK91%T
f:are	aK[VJ6
f:area	VJ]La9
f:aren't	8HdKJO
f:around	:HrI3@
f:arrangement	AY_I=I
f:arrear	hW;I@:
f:arriv	7I?VWV
f:arrive	0M8^K^
f:art	&4PWWQ
f:artikel	<A5=X^
f:as	C59KXl
f:ascensor	R^9GZB
f:asegurado	CI]K=M
f:ash	LONOBb
f:ashworth	HL=WD_
f:ask	CPS?IX
f:asked	>CAGdQ
f:asking	AJ:LGn
f:assessment	>G2F9x
f:assicurata	TG:KG^
f:assur	ZJ_L>@
f:assurance	;GWD<d
f:asunto	=C8K<r
f:así	a=[KCB
f:atentamente	OP(0_[
f:attach	Y@5HEW
f:attend	+AGB[W
f:attestation	?aBMKO
f:attract	gJ2EP6
f:au	R>THaG
f:auch	P>R7e9
f:aucun	XWFC<U
f:aucune	:A:JJs
f:auf	_WTO8:
f:aura	aAMJ7L
f:aus	HS.4.t
f:authority	JKgJFE
f:auto	EYS;1Q
f:automatico	1_[><T
f:automatisch	Q;Q:7_
f:automática	9TMH?a
f:autopay	P<GLF[
f:autre	bXM<F;
f:aux	:@LCCb
f:außer	AHPFf<
f:available	hZCAS8
f:avant	;aN8j7
f:avec	V+AYC[
f:avere	7UPa7P
f:avez	3ZZ;6V
f:avis	jX0X28
f:aviso	^W>R6I
f:avoid	]b<F==
f:award	7KDNHm
f:away	USjPH7
f:año	EYHV-U
f:años	<OD1V^
f:b	/LHN"o
f:baby	]KSM@H
f:back	RHOG8]
f:badge	<EWKDS
f:bag	DKLN:j
f:bail	_[LC8A
f:baja	E^KN3P
f:balanc	cIGLLB
f:balance	?FLICi
f:bancaria	9f<KBO
f:banco	:_Q_<I
f:band	ALQM?b
f:bank	PX9ID[
f:bar	aDL=T>
f:barca	=EYLBU
f:barn	8I5KdK
f:base	<HKMDd
f:basic	4JWLI]
f:basta	>bLa>:
f:battery	MLcNK?
f:bay	FM:I<k
f:baz	aG;J=E
f:beantragen	LMdKJ;
f:because	D;a]:K
f:bed	MDBI7d
f:bedrag	G:3H:o
f:been	KU@?I^
f:beforehand	2O_A9R
f:begin	k?IG<C
f:beglichen	ELCMKa
f:behalten	;BWY;U
f:behind	W[GFY>
f:bei	dC-CKV
f:beim	NAbRW4
f:being	gO=@-P
f:beitrag	P6TY0L
f:bel	>@3aGa
f:bell	5WXI6X
f:bellen	o@MG>5
f:below	;FHGVa
f:ben	Q?PGRI
f:bene	=C@a7_
f:benefit	#a.?5q
f:bent	R6IDZL
f:bereit	EBLF;c
f:bericht	3SIPYQ
f:berth	aEVIQ?
f:besoin	<DIH6o
f:best	HE->Yd
f:beste	:B6G=q
f:bestellt	RN<b:E
f:betaal	DHTa>4
f:betaald	EK0CUc
f:betaalt	:;/XZY
f:betalen	a=8F2]
f:betalingskenmerk	aaDA;5
f:betrag	O3IG?[
f:betreft	SC4G>i
f:betrifft	GI:JHc
f:better	UHfF=:
f:between	,B-DZZ
f:beyond	>KbK?J
f:bien	CR4@Pd
f:big	4DF>cJ
f:bij	h(ED>V
f:bill	V98LG^
f:bin	R?7KZU
f:binnen	91HTR]
f:bird	TI@MDa
f:bit	<KUMZI
f:bite	hIBMA@
f:bitte	X1T,BY
f:bitten	DJ>C^O
f:black	5H8ChB
f:bleiben	8><Q;q
f:bleibt	YHB>TJ
f:blijft	Q6aXC;
f:blijven	C?pD<8
f:bloccato	?AgHa;
f:blood	AKWL;R
f:board	AEZJ8Y
f:boat	aaaLD5
f:boete	9KXJAe
f:boiler	4EO9UY
f:bollettino	a:BI?U
f:bon	Ma;?Z?
f:bond	aCFFXG
f:bonifico	c8XKE>
f:bonjour	=FB?>g
f:book	:7;=vH
f:booking	HMaM?D
f:borrow	<IEI[W
f:both	3D;K^[
f:box	=79cF^
f:boxe	?W7F8e
f:boy	GKIODb
f:bpay	gDHK6>
f:brandt	=LFNZW
f:brauchen	5aeC;?
f:break	VIeW1>
f:brief	WAX9SE
f:bring	EBD5aQ
f:british	^^NJH4
f:brother	<MDMWT
f:brought	<F^M?M
f:btw	IZ[MJ@
f:buchen	C=P@?a
f:bulletin	9FIY>[
f:bureau	<D:=aZ
f:bus	EG;FRg
f:busines	aH=]:D
f:but	O>QDLS
f:buy	N>[FUH
f:by	SCJDKa
f:c	O<R>@X
f:c'est	PTGW:T
f:c'è	@P;FcI
f:cabin	_LAL^7
f:cada	W=9R>c
f:café	=K:BIa
f:caisse	cC=KX=
f:cake	?GDLk4
f:calendar	6G^IHS
f:call	:RMCiE
f:cambia	08K9a[
f:cambio	EJINId
f:can	5[Q;La
f:can't	55j_a2
f:cancel	NfCRp*
f:cancelación	^:HZg5
f:cancelada	BHHOMb
f:cancell	_A->=c
f:cancellation	XC4_l1
f:cannot	NAdC]2
f:canone	L1WZSE
f:car	:DkDAI
f:card	WUUKX:
f:care	4@aJAY
f:cargará	?G9GHm
f:cargo	aJX<5J
f:carpet	>M=J?j
f:carri	F8A4cZ
f:carry	7R]XP>
f:cars	=D7I9m
f:carta	L5[[)J
f:carte	EVe[55
f:cas	<YCZ]D
f:casa	(5CKy/
f:case	AJM@?d
f:cash	hWL;Z0
f:caso	U[G>7P
f:cat	FMHNHc
f:ce	KLObFF
f:cent	IC[G<Q
f:centre	X>UW]3
f:certificat	QGWE6T
f:certify	EL<KHk
f:chance	EJ[J^=
f:chang	B[PG:V
f:change	JFa7BV
f:chaque	A]IaG8
f:charg	KaYD1K
f:chat	XHII=Z
f:che	HSdQB@
f:check	V4M?b@
f:cheer	>G1S8t
f:chequ	fLIMF=
f:cheque	^WJE5F
f:cher	9D4I;m
f:chez	[D_9Z4
f:chf	14a?GZ
f:chi	XKZOT=
f:child	MC1CFr
f:choose	5;qGK:
f:christma	+H=J1~
f:chèque	^5a>W6
f:chère	?D8H;o
f:ci	BVT+WO
f:ciao	LB<B6i
f:cinco	5YXD9W
f:cita	AEPJ:b
f:city	]NaMJ?
f:claim	CEMG'j
f:claimant	GNFNHd
f:clas	L<b?Y>
f:class	[LYK=B
f:clean	JGKJ<a
f:clear	F=aCMS
f:clerk	DI<L=l
f:client	C@?HDl
f:cliente	,PK>+i
f:clinic	HC5DLd
f:clos	?<GPPa
f:close	Q[NF5N
f:cloth	RK@FTS
f:cláusula	;XeA@>
f:coach	.F8GR^
f:cobertura	Z_OC9@
f:cod	EN>NKd
f:code	aRKVD@
f:codice	PFBLEa
f:cold	aM:JXO
f:collect	.OW@Ia
f:collection	NK]I@N
f:coming	A>=c[L
f:comme	:8bD>N
f:comment	GH:JfA
f:committee	CFE?aQ
f:como	HVgG-E
f:company	>U^HUI
f:complete	FLcLAC
f:compost	II:BEc
f:compte	Z:G0UP
f:computer	DNcIFA
f:comune	ZW7;@V
f:comunidad	l@9IU5
f:con	[?LBNO
f:concern	>K<MGk
f:concerne	BKENIe
f:concert	XE7H9a
f:concessione	>I7N>d
f:condition	3>cBJS
f:condizioni	^@7?3b
f:condominio	kBEJB5
f:confirm	7H=L>u
f:confirmation	=F;K@n
f:congé	DLiGI7
f:consulta	:aSE8R
f:consumo	9[8J]I
f:consumption	HNHOJa
f:contact	?@>IXa
f:container	]G?D<W
f:contatore	WJ8GGa
f:continu	CLAJEe
f:continue	,@ge6=
f:conto	Ad@Y2P
f:contract	KX:WJZ
f:contrario	iGJF?6
f:contrat	ST.JNb
f:contrato	RFR66[
f:contratto	FQ8F6m
f:contribution	/JGM_V
f:controllo	?IYKDR
f:contrôle	AG4GCp
f:copi	NFAK6e
f:copia	CYfIW3
f:copy	SUFE.[
f:cordiale	>ACZXK
f:cordiali	8FU^a7
f:cordialmente	DA9F<o
f:corner	@LXK:W
f:correo	<A]]9L
f:corte	aERJFB
f:cosa	7N_V>B
f:costume	dJ<I>S
f:cotisation	5FYc>C
f:could	L>RFVL
f:council	1BVI6d
f:count	VZQU9D
f:country	BHaC@M
f:county	BGVJ@a
f:coupon	cKALAX
f:cour	UYNX0E
f:course	[F]G+F
f:court	]E7E/a
f:cover	^O^9+C
f:coverage	IFWG:R
f:cr	EKMNKc
f:credit	3@HFQp
f:cross	WCGH8Z
f:cualquier	YVAB>P
f:cuenta	aO84(V
f:cuota	Kaa6+H
f:current	1_PSAS
f:curso	<aBMFN
f:customer	UBKC2W
f:cut	4DVH;^
f:cómo	YH;FIZ
f:d	@<8@'|
f:d'année	>DY?BU
f:d'avance	FLTF=[
f:d'ici	:@VAFZ
f:d'un	[BaAV<
f:d'une	UFRA>P
f:d'être	CF@K=g
f:da	RLaD-M
f:daar	ID9H=j
f:daarna	O.iOR:
f:dafür	ZV==DT
f:dag	9>OD7d
f:dagen	-aR;UI
f:dahin	eALP>F
f:daily	^KZLI=
f:dal	>PYT:P
f:dalla	J<.b7]
f:damit	JQXC9Q
f:dan	X.jZP-
f:danach	^HWd85
f:dank	S>@EAW
f:danken	Za<L?F
f:dann	>:jL5C
f:dans	WSYT+D
f:das	XJXQ0F
f:dass	Z?<CAa
f:data	9XGa:G
f:date	W@NHSO
f:dated	IJ4H>o
f:dato	MAVI7V
f:datum	AHdGEF
f:day	W9^KPA
f:days	RVVZ+K
f:deal	AK<MAi
f:dear	"85?a^
f:death	?J6MIo
f:debe	9:@VbJ
f:debit	>f)P6e
f:debt	pL7J97
f:december	cDBGGD
f:decision	OI>HZM
f:deduct	7K<JGp
f:deductible	?JaLIN
f:deduction	ED9LLf
f:default	fHCNN<
f:dei	>G<_QS
f:dein	>[KD<W
f:deine	<G@ILe
f:dejar	@GWaW4
f:del	e?BP=S
f:delay	TJ>J5h
f:delen	CI>JWR
f:delinquent	oHLNO3
f:deliver	HV,LAk
f:delivery	QG1KHa
f:della	2JZSLR
f:delle	4>P;*t
f:delà	aD_R5=
f:dem	N3L?I^
f:demande	?;V=PQ
f:demandé	:B48]d
f:demeure	NB@KF]
f:departamento	CK>Gi?
f:department	?KWMB[
f:departure	:D:KdF
f:deposit	2>)CTp
f:depot	YL@L^B
f:derrama	Ra9H>@
f:des	:O@SfL
f:descuento	JIIHDa
f:desde	H@fI.L
f:desidera	AH>@Ae
f:desk	PBkW%>
f:despué	UTDaY6
f:detail	aBcFO9
f:deux	GQ_73N
f:deve	+X3SRZ
f:devez	<CBL_R
f:devi	;DEW:a
f:devolución	P<]NLQ
f:deze	A;S[QL
f:di	F[V,^D
f:dice	PBbM>F
f:diciembre	j=0F@G
f:did	XG>MZJ
f:didn't	>EBMAj
f:die	PJmI6C
f:dieci	EJ>HCj
f:diesem	bC]H[0
f:dieser	VI4X>X
f:diffida	@KBMDg
f:dinner	0EUId?
f:dire	?a=a6M
f:dirección	?D_HAP
f:direct	OW)R9i
f:diritto	UC^ED@
f:discharg	aL=FFP
f:discharge	HMCOHe
f:discount	;W?I]P
f:disdetta	7JaIXC
f:display	:@lJF;
f:disregard	AO6MLo
f:distingué	SFbQ>G
f:distinti	]SY?8A
f:district	CIDK>f
f:dit	/O+<4w
f:dite	EaVK<K
f:do	,JGROh
f:doch	;^_<[0
f:doctor	MFnJ:@
f:document	KIaJEH
f:documento	_ICJ?K
f:doen	5=W@<d
f:does	H?ca1I
f:doesn't	P=HTFZ
f:doet	YA^AR;
f:dog	;KaK^D
f:dogs	7MIMaL
f:doing	;KWL[H
f:dollar	>V5LB[
f:domiciliado	X[OKF6
f:domiciliation	=F[D@S
f:domicilio	EEO^:J
f:don	[B>Kh4
f:don't	BPjYL6
f:donc	K>0DBp
f:done	C?DUaO
f:donné	FIgBH<
f:door	A0EXGa
f:dopo	K6[k?2
f:dose	9GFK:q
f:dossier	X;:A3c
f:down	4_eDNI
f:dr	6D7E4}
f:draft	_aDNC?
f:draw	MJRL?Z
f:drei	N@PaP@
f:drie	5SV7+Y
f:drink	@KAHTa
f:drip	?LEMGg
f:driv	QDaH3D
f:drive	PEeEMA
f:driver	dD0ERO
f:droit	FS@LHb
f:drop	PA4FUZ
f:du	NYW5NE
f:due	W@=TLX
f:dues	UK<MC[
f:dura	4I7?Z_
f:durata	]B#;>q
f:during	=MBaCa
f:durée	:AXCUL
f:dus	19:>Z_
f:duurt	VWAB<P
f:dès	[;KU5Q
f:débito	7^^@CC
f:défaut	eCX^93
f:délai	Q?QaW7
f:démarche	AF;LKm
f:día	L,XY9Y
f:días	3SYZNE
f:dû	6?[GJg
f:e	K?OMUQ
f:each	_CS9^?
f:earlier	6GsH8@
f:early	9;;aYV
f:easter	9SgB.S
f:easy	HMTEf8
f:eat	>EaL0H
f:een	JSC_>S
f:eens	HA@?Md
f:eerder	EFb<HJ
f:eerste	U>>W7Q
f:eigen	8TWF[J
f:eight	=]VL[>
f:ein	MOYV9E
f:eine	Y9a..K
f:einen	5=WMLW
f:einfach	<EabX9
f:eingegangen	aJ@M@G
f:einmal	M@^VCF
f:el	NRL@PP
f:eleven	5L^A8W
f:elke	OXPI^?
f:elle	OP<Z3a
f:else	7<PVWS
f:eltern	?F4GbL
f:email	'SIUR]
f:emergency	>NFO[L
f:employee	FM6NJj
f:employer	?IMJG_
f:employment	@L]H?P
f:empty	3KkMT<
f:en	YXU7V@
f:enclos	F>aN4[
f:end	BSMA4b
f:ende	?FKaX@
f:ended	<IY[V@
f:endet	4i+8JY
f:ending	;aHXUI
f:ends	^9=9iA
f:energia	DJBNKb
f:energy	LHBCQa
f:enero	/C);5}
f:enfant	QJ9[CP
f:engineer	;E*JfT
f:enough	Xb]JA3
f:enroll	[E4JCj
f:enrolment	dI<J@D
f:ensuite	:@|?8)
f:enter	<NKN>j
f:entfällt	b@RFID
f:entonc	8<k>1K
f:entrada	EYJLa>
f:entre	8=aCQK
f:entri	NJcGa/
f:entry	0EHIYY
f:envelope	OG;HRY
f:equipo	8AO67f
f:erhalten	?Q;DQe
f:es	VLA"[U
f:esa	BdVUK8
f:escrito	@VQFCS
f:ese	B1kJTA
f:essere	3AHAlA
f:est	@KPe<O
f:este	UZ,_3J
f:estimado	KBSF@V
f:estimat	UH@G^O
f:está	^WA<8O
f:eur	_8J;GN
f:even	Q,?XKa
f:ever	?K@HNf
f:every	T<T9aC
f:everybody	TB8HJZ
f:everyone	1_VFSN
f:everyth	[H?CLV
f:exam	aH/KVD
f:examination	]H;G5P
f:example	E>RE5Y
f:exces	DL=NGh
f:exchange	:J]K?W
f:expect	6DLLHg
f:expir	IO9BdP
f:expiration	FMANJi
f:expire	M]ZJ;A
f:expiry	8FMHBk
f:explain	AOFJCg
f:extend	6G]<5S
f:extra	PQVD:T
f:extract	D[<LQV
f:eyes	@IJM[N
f:f	O:HAi>
f:factura	V4H>9Z
f:facture	NPUU5J
f:factuur	DKHMJe
f:fahrt	GJCS=b
f:fail	fHPI;B
f:fair	DNSZ;]
f:faire	1WMHKa
f:fait	WC^A^9
f:fall	_ME3aA
f:fallen	aH=BF^
f:famili	fGaEJ1
f:family	4CCIj?
f:fancy	Y@aLAB
f:fare	>UKS;^
f:fast	<J[GQR
f:fattura	]:T@=H
f:fault	CKRM?a
f:favor	d7/BbC
f:favore	@JBKcD
f:febbraio	dG:K?J
f:febrero	O?QDDW
f:februar	?F5c9^
f:fecha	6VSO4W
f:fee	PF0Q[X
f:fees	DCEQHb
f:feet	8K[I]C
f:female	=LDMIg
f:fermo	aH7G@V
f:fermé	9H[?b?
f:fetch	@IZN@Q
f:fibra	=ZYI>D
f:fibre	@LFBaX
f:field	GHFL@c
f:figura	HLDAFc
f:file	ZW^@[1
f:fill	)DdC9d
f:fin	T>U71[
f:finance	^?VI;F
f:find	=DCJQg
f:fine	a@DO;U
f:finger	Ca>NDT
f:finish	^BbG6<
f:fino	CK[Vc5
f:firm	SLWK_;
f:first	P;^CSF
f:fit	bK=J?O
f:five	M]XAY@
f:fixed	8G7JAs
f:flat	OI4K_Q
f:floor	<JPLYN
f:flower	GLCL:j
f:fly	SKYL?M
f:fois	VXP<ZA
f:folk	PMB^?N
f:follow	l>QCP<
f:fond	XIPM?R
f:food	h>@BW4
f:for	=NOa]G
f:force	T[9L8H
f:forfait	<DgI?A
f:forget	;L^CDL
f:form	=CU?UZ
f:formule	@C<HVa
f:fort	BQcHI=
f:fortnight	>MVNBY
f:forty	;MUK7b
f:forward	9J?MBn
f:foto	UUM<SH
f:found	FGaJ;O
f:four	^?SBV:
f:fr	G7_Uk-
f:frai	D1HMT[
f:frau	ME7G>i
f:free	?1ILKc
f:freitag	<IUEi7
f:fresh	5J[KF[
f:freundliche	GJdVX/
f:freundlichen	9_>M5[
f:fri	<E0G]X
f:friday	oABC8D
f:fridge	=LBN>h
f:friend	=IaM@T
f:frist	9=aJXI
f:from	=DIQR^
f:front	J?ZY2P
f:ft	TI?L>^
f:fuel	:GaK?S
f:full	"4VHXi
f:función	BF=FWV
f:fund	@RJEXW
f:further	Z7<T4^
f:fällig	WA4HA[
f:fête	>^XK9J
f:für	GV_]/G
f:g	/ETH5b
f:gaan	?CgU=@
f:gaat	^YI-#W
f:gap	JNgNL7
f:garage	gMDHT7
f:garanti	UV:]FT
f:garantie	?CLCCh
f:garantía	W[G<b5
f:garden	]Q?H?M
f:gas	Kb2YW=
f:gasto	N;:K]L
f:gate	YA^AS>
f:gave	?aAIFa
f:gb	<Wm@A8
f:ge	BFSZ5T
f:geachte	BI@MDk
f:geben	Z?4I7c
f:gebruik	aH<EAZ
f:gebühr	=Eb;TA
f:geehrte	EH@JEd
f:geehrter	BI?KDf
f:geen	CbLSW@
f:gegen	SD@HA^
f:geht	aJE0VH
f:gekündigt	?Bc2@I
f:geld	WE5G;e
f:geldt	[T_J?9
f:general	AV^;HP
f:gent	aF:=aA
f:gentile	%SF?Wg
f:gern	QEcCL?
f:gesamtbetrag	s:3K?/
f:geschlossen	@Q9a?P
f:get	@:aE7a
f:gets	ICWFh<
f:gewohnt	@H?NGh
f:gewoon	GIeX@4
f:gibt	aC9IZ@
f:gift	4DUG:[
f:gilt	CB2a/f
f:giorno	>@TB:h
f:give	+ZcA6V
f:given	NFdF6G
f:giving	7[JI[G
f:già	aG[FU<
f:glas	aGdL_.
f:gli	_=SI[<
f:glov	AMAKbC
f:go	YMZ29K
f:goed	7Z1B9d
f:goes	W0VQPD
f:going	E=bCNJ
f:gold	>[A^AJ
f:gone	2_P_DF
f:got	UDaGT=
f:grab	;A[?9S
f:grace	c@IHB@
f:gracia	aG3M9W
f:grant	MEGE-h
f:grati	'4XV^I
f:gratuita	aL6Dh6
f:gratuite	AHPDaA
f:grazie	V;6ERY
f:green	f?@c0F
f:groet	,YTa"Z
f:groeten	8CLX6a
f:groetj	U[7=UD
f:gros	JG&Q7s
f:group	<L>KRb
f:gruß	a>Z?LC
f:grüße	1XKKaD
f:grüßen	;_DO@R
f:gst	EM?M7m
f:guarantee	1BEG:t
f:guardamo	AI?AaI
f:guest	FH;IcE
f:gut	DN;BXe
f:gute	;EAX5f
f:guten	=A0B6r
f:gültig	CFgE8>
f:h	YS=CQM
f:ha	Sa<F7]
f:haben	@GEP-g
f:haber	LKBMq/
f:hace	WAEd8C
f:hacer	BaBA8a
f:hacerlo	jJSEH3
f:had	3W6BbV
f:haga	aLWI>D
f:hai	@bSH@D
f:half	IIJAfF
f:hall	5D/@Vg
f:hallo	5G-H=w
f:hand	a=b>GB
f:happen	DTaF<J
f:happy	%ORSGc
f:hard	nI4Z;7
f:hartelijke	3@ea07
f:has	K]YF7L
f:hast	;V<H=h
f:hasta	>PVKZG
f:hat	_I*Tf>
f:haven't	ZE0FS]
f:having	CMENJc
f:hay	U7Db3R
f:he	aCXEb5
f:he'll	4D?JSf
f:he's	2I]J:c
f:head	XJPJ3^
f:health	B>UFLZ
f:hear	F?C^e@
f:heat	FG4J]W
f:hebben	@@FGYS
f:hebt	(]S<_C
f:heeft	T7-=+u
f:heer	?I:I?m
f:hello	CBaE3I
f:hem	6Ah8QB
f:hemo	:ZXB=L
f:her	LBM=]L
f:here	V>O=NO
f:herr	R@O=-_
f:herzlich	8C9AaY
f:herzliche	=IBH_G
f:het	aHR.JN
f:heute	IL[>@U
f:hi	89*<h?
f:hier	>LaB=U
f:hiervoor	a>ZHD>
f:high	YKZLY@
f:hij	:ZW_F>
f:hill	WMCJ<a
f:him	XG:GYN
f:hire	2HTNWN
f:hoeft	FQ=5;h
f:hold	TVF?MR
f:holiday	FUB@RY
f:home	G7C<aU
f:hon	gGWHM5
f:hoogachtend	FHaDU@
f:hope	8Laa?^
f:hora	-bS=.U
f:houden	*aUa.P
f:hour	H>QCGa
f:hous	;JZMAV
f:house	]=PF3R
f:how	>U>KQZ
f:hr	3a[MEV
f:hrs	=J;LEl
f:hu	GMBMFf
f:hurry	aL@MJD
f:hut	@JCJbI
f:huur	=AG>V^
f:höhe	?EEIEh
f:hören	HVM_A>
f:i'd	YEWG@F
f:i'll	NE4DQi
f:i'm	0FXa@b
f:i've	NCXFc:
f:iban	Pj?H>1
f:ich	Q6a8/O
f:id	;aU?WG
f:identification	@MaM>H
f:if	mP[MJ+
f:igiene	EX@[AP
f:igual	9WM@?[
f:ihn	HAX?QJ
f:ihnen	=LMXaG
f:ihr	5PLVMX
f:ihre	LU;8Bc
f:ihrem	<ZBK?_
f:ihren	aB[:>H
f:ihrer	5XaF;S
f:im	=USUAR
f:immer	>FWC?b
f:importe	6BS[@V
f:importo	@>;J7p
f:in	WWOF_:
f:incasso	I[0=8_
f:incl	THAKFa
f:includ	R]jDL3
f:income	^I4H6a
f:increase	<FDNLg
f:indeterminato	FL?JId
f:information	.?,G/~
f:ingreso	U*aE?J
f:inkl	?JUJDU
f:innerhalb	WB/AT]
f:inside	CNaLBC
f:inspect	BJVA;a
f:inspection	aJRKGI
f:inspector	;KaH;J
f:installment	oJKMK5
f:instalment	^6<FBT
f:instead	<Hb=2a
f:instruction	3EMJ>c
f:insur	>GPXAT
f:insurance	2XbE[D
f:insurer	=C_J>R
f:intende	_A>A?U
f:interes	aI]HB;
f:interest	l<ZU,5
f:internet	G>[E[K
f:into	.>[F:^
f:intérêt	CCcLBB
f:invece	?RJa]A
f:is	?J[JXO
f:iscritto	@DXb0E
f:isn't	a=4=CT
f:issu	KBNF3b
f:issue	8I[I=X
f:ist	INLaKG
f:it	<J]JBY
f:it'll	fERJA<
f:it's	PIaaJ7
f:item	?VOH=]
f:its	/YC>4r
f:itself	V?NC3T
f:iva	GSe<CD
f:j	ZA]G9E
f:j'ai	CLKMJb
f:ja	K@VA6V
f:jaar	HNRX>O
f:jahr	1IYS*T
f:jahre	@DOF@]
f:jahren	:C>aOR
f:jan	G]@I?V
f:january	IDWI=X
f:je	_QZB8D
f:jeden	LH]Ce:
f:jeder	fH?=R<
f:jetzt	T?[88P
f:jeweil	<aU@FM
f:jij	@E>L>m
f:join	7I@F9p
f:joint	?Z]LHC
f:jour	KD=8U_
f:junta	^IXK=E
f:jusqu'à	FKELId
f:just	IX_NM@
f:k	)UDGGh
f:kaffee	LOHNaA
f:kan	gGKFNH
f:kann	LFO<H[
f:karte	<@a[9Q
f:katja	ELFOi8
f:kaution	GNBN?i
f:keep	FOfGLE
f:keer	P?RGIX
f:kein	i-SA[5
f:keine	GV]XJ9
f:kenmerk	GI@MEi
f:kept	<D^Ga9
f:ketel	SEDJ@_
f:kettle	5I[M5^
f:key	gHFIQ=
f:kg	DK@M>i
f:kids	BKKM@c
f:kindly	;WVaUM
f:kit	VZ:K8W
f:kitchen	aK[HK:
f:kl	FGAM=j
f:klaar	<a>YW=
f:klantnummer	>J6HCr
f:km	@>NDq0
f:know	W9YSCL
f:komen	8[aDX7
f:kommen	=F6iS@
f:kommt	DPaENH
f:komt	O<TFc?
f:konto	ST/C8V
f:kost	_C-N]C
f:kosten	K;R=8_
f:kr	g1,<-B
f:krijgt	3U>XWS
f:ksh	gDHI6D
f:kunnen	eEWAB9
f:kunt	F9TVUK
f:kwh	ZCEE-Y
f:können	MQ]=Z@
f:kündigen	aLX;.J
f:kündigung	C:WU4Q
f:kündigungsfrist	GIg=E;
f:kč	]<:>5J
f:l	7X)E8s
f:l'abbonamento	ADa<BS
f:l'année	AL9fAF
f:l'ordre	^IIL_:
f:laat	C;[Z3Q
f:laatste	N<KA0d
f:lag	FJFMFc
f:laissez	HLEMaG
f:lamb	_JQN>H
f:land	^IJI4R
f:landlord	AFXA1[
f:lane	TA:ISR
f:lang	aZB@OD
f:laps	eDFAP;
f:large	?G@HYa
f:las	:[ZBj5
f:last	_>GO^>
f:lastschrift	4fDMIP
f:late	a4"Ud?
f:laten	6UOE^K
f:later	VHj['8
f:latest	'F3Ja_
f:laufzeit	EFLA9b
f:laufzeitende	MNaILB
f:lead	fOKMN;
f:lease	M>PF7W
f:least	CSHJ@^
f:leav	B?ABTa
f:left	AQG3?g
f:lei	EDY3LW
f:leider	[Ap783
f:leistung	LJBJGb
f:lens	?FGIDe
f:les	ZF:TJT
f:less	1=aH?a
f:let	5IaLPT
f:letter	K7:=Vf
f:lettre	HIaFFE
f:letzte	<GII>k
f:level	<K@NAk
f:li	=F9HPf
f:library	<K:DVk
f:libro	8D9SVa
f:licence	g@H:NH
f:lid	BQEZ8Y
f:liebe	6EQTWK
f:lieferung	?K7D9m
f:liegt	ZX5KWA
f:lieu	_H=E8[
f:liever	^]@;YA
f:lift	SU-C.c
f:light	5G5a:l
f:ligne	W?D;L]
f:lim	AHCKCe
f:limit	aG6KC[
f:line	L79BNd
f:lisbon	9D5JdG
f:list	VRa>HH
f:lista	AJa@ZG
f:liste	AA2VVV
f:little	BI6L^Q
f:live	:CVJ;_
f:loan	4AUF_H
f:location	<H:8a]
f:lock	CIbFIF
f:locker	;?]Y9S
f:lodg	bFQJ5L
f:london	:D<Kh<
f:long	CI]B4U
f:longer	T:aSLC
f:look	/TaPAS
f:loopt	*ZCUHQ
f:los	TPaXK7
f:lose	ELRNe7
f:lot	>ENPcG
f:lower	aCOIc4
f:loyer	<IhB9D
f:ltd	AHcI@M
f:luego	VFFcA<
f:lugar	]E]E?<
f:lunch	/EJAfX
f:lune	R@9J;b
f:là	PQI7_F
f:läuft	4KMa5R
f:línea	NPT[;F
f:m	2GcJDR
f:ma	6:U9YQ
f:maak	@?PLbH
f:maand	;R]a;E
f:maanden	5WjL"C
f:maar	TCV?JP
f:machine	8GHKAh
f:madame	(<*DKw
f:made	J9VC@X
f:mag	HUhX;5
f:mahnkosten	4FCDFq
f:mahnung	>C7HAo
f:mail	MKU?@W
f:main	RL;ICf
f:maintain	_b@MF4
f:maken	Oa:CNE
f:maker	IMCJKb
f:making	@KbMAD
f:mal	jARBA3
f:male	=GAGEg
f:man	=I2[Ta
f:manage	aE>MCS
f:management	H^>NHQ
f:manager	=MeJ7M
f:mandat	Ia,D8X
f:mantenimiento	<GcIHN
f:many	0JgJ[K
f:march	;IaH^:
f:marcu	LJ4I@g
f:mark	QH8MVV
f:mart	>H=MCi
f:martedì	XESH?N
f:marzo	^=d9:C
f:mat	Z?FIFR
f:match	>EWI<b
f:materia	EKCNLd
f:material	DMHNLa
f:maternity	?M_LHH
f:maturity	XE]IV=
f:maureen	?H^BXC
f:may	U?YHII
f:mdm	EJFMBa
f:me	T/Q2EZ
f:mean	[HeUX0
f:medical	><j;(a
f:medico	AFLE:d
f:mee	G6IPs3
f:meer	SOU%<a
f:meet	T=EJPT
f:mehr	5GcLIK
f:meilleur	E=9ICm
f:melden	?EJ@Ua
f:membership	/@AfYN
f:memorial	aDGLAG
f:meneer	<E5KAo
f:meno	^FJ@CT
f:mensual	?EbaI6
f:mensualité	<L?ZC[
f:merci	06J:?o
f:mes	RMb5MB
f:mese	AIf^&@
f:mesi	P1DaJR
f:message	LKCJDa
f:met	/eK;US
f:meter	cAZAGB
f:metton	IHJOKb
f:mevrouw	7D-I=z
f:mi	bOX3'I
f:midnight	TG*I+o
f:miete	VEFA=Y
f:migliori	@I:FbF
f:mijn	^BU@7O
f:mile	3>^HMJ
f:mileage	?IHNKe
f:min	[?YLDC
f:mind	aSFE>I
f:mindesten	@FKJdE
f:mine	<K<K3p
f:minut	=B?CdN
f:minute	@NMN3m
f:mir	SMZ?EP
f:mise	aV7?<D
f:misma	XG=JaI
f:miss	aU_MK4
f:mit	T^Z@@B
f:mitteilung	?>GNKj
f:mme	X:-CP[
f:modalità	dY3FC3
f:mode	9]GZ=W
f:modem	8G<NLq
f:moet	T;aAUE
f:moin	Z<IDaI
f:mois	IQf^"=
f:moment	CBNV5Y
f:mon	QT-?_I
f:monat	XDbA;F
f:monate	;=XSFS
f:monatlich	BHS8FW
f:monday	GA=I8g
f:money	CTI<[V
f:monitor	HOHOJc
f:monsieur	8aE@0V
f:montant	XI5DAX
f:month	]TRJ3H
f:month's	HM=LZ[
f:monthly	:QXD>W
f:more	KSL>-[
f:morn	TG<DLZ
f:most	5JcJ7M
f:mot	aHMJ;M
f:move	5BaH3a
f:moved	]A5FN[
f:mr	M;:?Cj
f:mrs	YB+C-d
f:ms	5G6IRn
f:much	1[9JEi
f:multa	ZG6FBa
f:muss	FESB:a
f:must	@MbIUE
f:muy	F;a?4U
f:mwst	>aOJ=F
f:my	DAe:?R
f:más	=aMMMK
f:même	N@Z]L>
f:möchten	=JjA=?
f:möglich	a<]T49
f:müssen	PXGW<P
f:n	>6PADa
f:n'a	>CSU;U
f:n'avez	C<HE?h
f:n'est	ET/GPd
f:na	'c=^5X
f:naar	bXJ8AC
f:nach	5O5S0s
f:nada	"a[Y,P
f:name	FL:NaT
f:named	?J8J=n
f:navidad	Z@BKA[
f:nd	SZ@I:M
f:ne	BQcEJK
f:near	7NPNDe
f:need	/BRSTZ
f:needn't	0R5KEn
f:neem	CIDLl8
f:neither	mJ=K8A
f:nel	WT6C=V
f:nella	aJ>XA?
f:net	:H2KSo
f:neu	;FYE6]
f:neue	SJaX1:
f:neuen	2TMj1B
f:neuer	9FaIBU
f:never	CDMI=a
f:new	CBZV>T
f:next	?UTSHP
f:ni	IWo:<3
f:nicht	HdMLEM
f:niemand	W@H=_A
f:niente	+6O5+t
f:niet	HKS>QS
f:nieuw	=8_5QV
f:night	V=GVZE
f:niks	8>YMUN
f:nil	88PK?m
f:nine	DX@E>^
f:ninguna	=@MDEe
f:ningún	DICKBe
f:no	EHXS3[
f:nobody	MFaH=O
f:noch	?ROP(a
f:nodig	1aHDRP
f:nog	D>]VUA
f:noi	STO8RL
f:non	TMW=IN
f:none	9E5KcW
f:noon	M?_GEJ
f:nor	eJ=J8L
f:normal	KBFH<h
f:normalidad	KLBLGe
f:nos	W;TXHH
f:note	HZEY2R
f:noth	"DLTHu
f:notice	=HNWLW
f:nous	,PXJ[L
f:nouveau	>CiX84
f:nouvell	6XAbPH
f:nouvelle	HCeIE?
f:november	[EUC=L
f:novembre	4FAI^Y
f:now	8UaB?Y
f:nr	/?%EUi
f:nu	e@AA9T
f:nuestra	H@SSCR
f:nuestro	OR7F?_
f:nueva	UE7O?Z
f:nuevo	SUB:VR
f:nulla	5YWV6U
f:number	aM[@A@
f:numero	=BVI?U
f:numéro	QE^YB<
f:nuovo	GM?G@h
f:nächste	2@IA9r
f:o	dZ?<-J
f:objection	^O_MN9
f:objet	?H9K>t
f:obligatoire	HIIKe=
f:obra	N@VBYG
f:oder	bG[]L/
f:off	HMak*?
f:offence	4H[I]K
f:offer	XDG@SP
f:office	CXU?FU
f:officer	>K9YQ[
f:oficina	IILM6^
f:oggetto	>E3J>v
f:ogni	:?aBWG
f:ohne	k/XN4=
f:ok	aX6G9I
f:oktober	INaUK=
f:old	V?f?N>
f:oltre	:AJXWP
f:om	06N8ZV
f:omschrijv	?K@MCg
f:once	_1UfX+
f:onderwerp	FI:KAm
f:ones	?HkK==
f:online	_9pER,
f:only	W9"OY^
f:ons	]S3HUL
f:ontvangen	E=<L_U
f:onze	6EUWEa
f:ook	V1cM.L
f:op	F>H>]X
f:open	M?DDZV
f:opnieuw	=^@@=W
f:opzeggen	Z>P=0Z
f:opzegt	@?GC=d
f:opzegtermijn	7Vl947
f:or	i?S>V8
f:order	D[EP1Z
f:ordinary	VJ=MAU
f:ore	RTIR7V
f:original	<F>MCm
f:other	RARZ/R
f:otherwise	kFbZL"
f:otra	TUaN2@
f:otro	FSCeNG
f:ou	oQ<UR*
f:our	@BOOM^
f:outside	TD3J:b
f:outstand	7WDJ?k
f:over	6^aYO>
f:overdue	cMKNK?
f:overleaf	O<:H;h
f:owe	A<;Z<o
f:owed	E<0CQk
f:owing	2FPKAp
f:own	,WcER@
f:owner	IDSC?U
f:p	D3Y?WN
f:paga	>;M@:g
f:pagada	5E;IHm
f:pagamento	LgP9K.
f:pagar	a55EA]
f:pagare	KP6G=h
f:pagato	bN4CPD
f:page	V=UCW@
f:pago	U]B8=G
f:pague	@aBMLT
f:paid	NA@EAg
f:paper	X:GC[I
f:par	N7VQXG
f:para	TReC=B
f:parcel	aJ?IBR
f:parcela	QG[7CT
f:parent	4B;EeT
f:park	-GNAIi
f:part	a@?PGM
f:parte	-M[@>Y
f:parti	@EDIT]
f:partir	TMhOR1
f:partner	EFVHaB
f:party	gKNIa/
f:pas	N<I;RZ
f:pasa	b:F:]@
f:pasar	X?7BVW
f:pasaremo	8YYIFL
f:pass	?EG@Mf
f:passa	Z?aI>3
f:passe	?aWHCJ
f:passport	_B/H^E
f:passt	;TGG[J
f:passé	L;NbMF
f:past	:FaC_<
f:patient	AD4CDs
f:patiënt	IJFN@g
f:pay	N@LPPX
f:payable	U:QL.Z
f:payer	MJ<KHc
f:paying	TaED5O
f:payroll	.Z5JWi
f:pays	5JWL[I
f:penalty	GB=UCc
f:pendant	WELF1^
f:pendiente	K:<IKd
f:penney	7LGMMs
f:pension	?L7IZY
f:pensioner	UM<M8c
f:people	A@ROG_
f:per	WJYaM;
f:period	YW[V0B
f:periodo	L]MC=J
f:permanent	AKGO?k
f:permit	FHF?X^
f:person	J;GEL[
f:personal	HLTK9W
f:peux	QH>JE_
f:phone	F4SRVT
f:photo	a;aB_.
f:pick	1EHa:a
f:pierde	2ZVT=O
f:pin	7HGIEk
f:piso	^>9H@[
f:più	UcV1BB
f:plac	RE[Ih4
f:placa	:UL@aH
f:place	A:i0NI
f:plan	WZdBO3
f:plann	EJCFEn
f:planung	HLGJa@
f:platz	PZRGX4
f:play	HGQK?]
f:plaza	q><<Z4
f:plot	LK8VaD
f:pls	m@5J9B
f:plus	8BeM5V
f:pm	+B2LIq
f:po	;NFN]R
f:podrá	ZHaB=G
f:poi	RLk6,@
f:point	UEgH8@
f:poli	H<Q[AM
f:policy	d=A:JT
f:polizza	ZNHA:U
f:pool	hC@J9F
f:pop	=IrJA4
f:por	SRQM:K
f:port	?JVA:c
f:portal	_GZJF?
f:pos	a<6E6I
f:posso	gICIF:
f:post	E:^G?V
f:posé	[U9H_9
f:pot	3JENLn
f:pound	FLNL>b
f:pouvez	?6=BfN
f:pp	>HGIaW
f:preaviso	FW^EG@
f:preavviso	?G]>;U
f:precio	5XF;7a
f:prefer	eHBMLC
f:prei	?Ei@?D
f:premie	1T_T4D
f:premio	YHW?<L
f:premium	HCb?>H
f:prepayment	[M:K;^
f:presente	:Q87Nm
f:presidente	@BRB]F
f:pressure	@HXL@Q
f:prevail	:K]LLL
f:previou	_D?JBO
f:previsto	@D[I]F
f:prezzo	5C]_/@
f:pric	4>6;Mp
f:prij	28a]I>
f:prima	@2L21q
f:prime	[E]KH;
f:primer	X=^E?E
f:principal	VBHU=S
f:print	3@BZZZ
f:private	@I<HVc
f:prix	?G[T5O
f:prize	VM=Lf:
f:prochain	KV8@Aa
f:prochaine	e>a<F>
f:program	>BfEI@
f:promise	6G8A=q
f:proof	NGQD1[
f:proper	I=:L<i
f:propriétaire	IKFLbC
f:prorroga	BDX>@U
f:prossima	=NTQQL
f:prossimo	T?T69U
f:protea	@]FNHK
f:protection	7IXME]
f:provision	aA1>1V
f:préavi	;Gs?F3
f:prélevée	D>T^EQ
f:prélèvement	?UDAWY
f:présence	HHHKe>
f:présente	DLGMaE
f:próximo	47fGDL
f:public	[>_77F
f:puede	PPUNo"
f:puoi	a[:B<F
f:purchas	?J9MIl
f:purchase	;[3H?f
f:purple	XK[N<G
f:purtroppo	^J;G^:
f:put	??Z<ZM
f:può	l1K7V8
f:période	FJFa;I
f:póliza	=BIJBi
f:pünktlich	e:BJE@
f:qr	YC<E9_
f:qty	aJ<MES
f:quale	_GAHZ>
f:qualora	ECeI;F
f:quarter	^B<[7N
f:quatre	[@X@2H
f:que	TZT(VF
f:queda	>VJb9K
f:quella	ZM@ZT8
f:questa	CE>X2j
f:question	.ZYXc>
f:questionnaire	IODO/r
f:qui	XQVZ8=
f:quien	_JK[A9
f:quiere	DE[I8U
f:quiet	eINL>?
f:quindi	?ATb=L
f:quota	<DHCEh
f:quote	BKALHi
f:qué	8@2@[b
f:r	=^?EG[
f:rail	JN>OMg
f:rain	DMB^<U
f:rais	aK@FTD
f:rappelon	YH]L[4
f:rata	UV,BTQ
f:rate	8E_?FW
f:raten	bLAMHL
f:rather	G]>CUT
f:ray	ENKOIa
f:re	5D6E?t
f:reach	1>UIF^
f:read	aAETc8
f:real	>F?H/s
f:reason	RGXH1Z
f:recargo	^K6>BN
f:receipt	S@BELV
f:receiv	F@<DX^
f:receive	1FKK=h
f:rechnung	0W5;Xa
f:rechnungsbetrag	;LKOOe
f:rechtzeitig	Y@fO<<
f:recibido	5C[@8b
f:recibo	NaP;0K
f:recommend	=J@KHk
f:reconduction	:be?@B
f:reconduit	:BPY:S
f:reconduite	FJVZ8R
f:record	K=CX^O
f:recordamo	8fUM?7
f:red	<L_^?D
f:redevance	7DSHBc
f:reducción	DJAMCc
f:reed	>MLNNc
f:ref	>E;I7k
f:reference	aBPH8I
f:referencia	HJGMCa
f:referr	fGELGA
f:refresher	IMiM@8
f:refund	>?T[IM
f:regard	ZUG<NF
f:register	1DAE3|
f:reken	ONG93a
f:rekenen	?F9RaF
f:releas	7ITD?Y
f:release	aN;MEJ
f:remain	VF9E^J
f:remboursé	:BIXAc
f:reminder	?ITGAb
f:remit	Ua:MJI
f:rendez	?DcF^0
f:renew	3CaH_F
f:renewal	=]aSK=
f:renouveler	JIfMI:
f:renouvelle	@@8EZd
f:renouvellement	>DSa<K
f:renovación	7YZF?L
f:rent	LATS.Y
f:rental	CL:L^V
f:reopen	<NLNDh
f:repair	KE?I5g
f:repart	AYZaF8
f:repartira	FNSK^;
f:repay	<LBLEh
f:repayment	UHPL_<
f:replac	@]]DN=
f:replacement	7JXI5c
f:reply	?a?_8^
f:report	<A@CbT
f:request	BTB@W]
f:requir	5RWER[
f:reserve	GMJOJc
f:resident	?IPIXR
f:responsabile	MKHK<h
f:rest	k9RDW6
f:resta	[=5Z<Y
f:reste	,9GN@v
f:rester	AX2e=I
f:result	9F9EeS
f:retard	RBDJ@]
f:retira	=HZUa2
f:return	=W4BS_
f:review	s9^B4/
f:reçu	bIAM@N
f:ricevuta	a;aB4;
f:rien	8IcL+V
f:right	[>9DUW
f:ring	PXN@PK
f:rinnova	<EgE@I
f:rinnovo	28i82O
f:rise	aIDJ<S
f:risico	8TWE;U
f:risposta	DG?D_P
f:road	NESH?W
f:roll	GEe].8
f:roma	@EBMJh
f:ron	=IAL>j
f:rond	6WWHaE
f:roof	9H6HQj
f:room	P>[ETE
f:rota	DK7FSc
f:round	QAdV%F
f:row	?JBHSS
f:rue	?J7^:^
f:rule	:?[LFa
f:run	M?ZGPK
f:règlement	ZaCGA*
f:réception	_C@BDZ
f:régler	[C=GFT
f:réglé	Q"_GGJ
f:réglée	<MLNKf
f:résiliation	>CXCDW
f:résilier	MEADIa
f:rückseite	[SQKH>
f:s	+>QUQY
f:safe	@RTJ<a
f:safety	VJaM8F
f:sagen	@HNU^;
f:said	aA=HDL
f:saison	=I^_7B
f:salary	:KRMFa
f:saldo	PUC;PO
f:sale	EL^4Ba
f:saludo	1Y4A-q
f:salutation	N@YN9W
f:saluti	OKTV^4
f:saluto	:::^SS
f:salvo	D<YJFU
f:same	TO>BE^
f:samedi	CE>K_J
f:sans	VEfE[4
f:sarà	4aV<UM
f:sat	/CLYQZ
f:saturday	8XLa6O
f:sauf	;=a=?W
f:save	KDNJ@X
f:saving	5GSLYR
f:say	)VSd>N
f:says	T?YE9P
f:scade	=E8LdH
f:scadenza	XK=B/a
f:scan	BMFLaL
f:schedul	BGELEe
f:schicken	UUL?HU
f:schlüssel	HLeHZ3
f:schon	7a7eS4
f:school	PCA=QY
f:schriftlich	DFeEEK
f:schrijven	HIc=>I
f:sconto	CBDI4i
f:scusiamo	?MHMJe
f:se	QTZM7L
f:sea	BGLLDb
f:season	3JXSRH
f:seat	XAXZZ7
f:sech	9BNTRQ
f:second	e3=CXG
f:seconda	P@;E;b
f:section	YK?IPP
f:security	#[iC1<
f:see	5MVM>a
f:seen	9H@HiG
f:seguir	GQ_:4I
f:seguito	HBKK;e
f:segundo	<@[E5Z
f:sehr	@F9I@m
f:sei	QTS=b>
f:sein	^Ba?V2
f:seis	3SWX_9
f:seit	>=D>?n
f:seizoen	X>QGQJ
f:selbst	MD:_[D
f:sell	@VQIFR
f:selon	HMINMa
f:semana	9?I@[X
f:sempre	@?DE^T
f:send	[K?>MU
f:senior	VGYI8T
f:sent	aVDG2N
f:senza	CTWG_>
f:sepa	9p2H?H
f:separately	?NaNJG
f:sept	:L=B]S
f:ser	<FjAZ4
f:sera	dMDJ8Q
f:seront	e=Y9M<
f:serve	8STHPP
f:servic	DP1HYZ
f:service	cSE;AK
f:servicio	9P:a9a
f:será	BE^K=R
f:session	2KELVY
f:set	B:DIIh
f:settl	QB4KD_
f:settle	TJXJ9N
f:seul	_BcE?8
f:señor	8D1JAs
f:señora	;HQ[8W
f:sgd	DL?NIg
f:shall	S@[[KA
f:shar	7C>J8v
f:share	[H4IAT
f:sharp	?MEJaK
f:she	9HWGfF
f:shed	BGfI;N
f:sheet	CKDKAg
f:shop	Z:aD<F
f:shopp	9C^JD^
f:short	HE<CSZ
f:should	0=RB?l
f:show	G7TB,b
f:shown	@JHMIa
f:shut	IZYJ8J
f:sich	TDVQ%O
f:side	>D=LcF
f:siempre	'?Z7HY
f:sig	7C4F1s
f:sign	5GRBgP
f:signature	8CWEVM
f:sigue	>>RGEa
f:siguiente	VWYa/:
f:sin	YBaLP?
f:sincerely	,a3F[M
f:sind	(IBaQ]
f:singapore	5EJIaC
f:single	7Fg>CM
f:sinon	aBLW5D
f:sister	<IYJTQ
f:sitt	XbGNC9
f:six	;Dg]2@
f:skip	j:<J=@
f:skonto	gNJMC;
f:slip	gGWG1G
f:slot	>G>I]W
f:small	BK@N<k
f:sms	UHCFAa
f:smt	CN:NNj
f:society	7L]IVI
f:socio	7?EV9i
f:sofern	BKZAa.
f:sola	MT5?9c
f:sold	>L]J[D
f:solicitor	eMSML:
f:solidarity	;G:GRa
f:sollecito	@IELHc
f:sollten	@GMFf>
f:solo	RSG;DZ
f:some	RKcLO=
f:somebody	GESU]=
f:someone	@YT=YF
f:someth	0F]B?X
f:somewhere	7YCNGa
f:somma	CH?L>h
f:somme	KHFLJa
f:son	<7U0Ua
f:sono	i58V-M
f:sonst	3CZYX:
f:soon	?AaS3U
f:sooner	UYIJ;O
f:sorry	%SQH:q
f:sort	j=XE0;
f:souhaitez	ECAIPd
f:sous	[WjDA)
f:spare	BL9NFl
f:spend	5IHKOf
f:spesa	ELDOKc
f:spese	5?5GZ]
f:sportello	TY9J?S
f:spring	ZG2H[G
f:spätesten	9AXJ9W
f:sq	[J?MCY
f:sr	OADC;b
f:sra	2WTD3Y
f:st	j9AD.P
f:staan	^L>Y8M
f:staat	Za%0a?
f:staff	;KIJ=h
f:stage	AKALaF
f:stall	PXJGl.
f:stamp	eGZE4;
f:stand	/CJDLf
f:standard	FLiI<B
f:start	A;DYQa
f:state	>HVEAX
f:statement	;^DMHY
f:station	NJZL:Q
f:statt	:NBB6j
f:statu	,F@G9v
f:stay	"8_I8b
f:steht	RHXHa7
f:stellen	L9OB]N
f:step	]M?KER
f:steuer	DM8LHk
f:sticker	MXFE@W
f:still	JJl;H?
f:stitch	dLHL=E
f:stock	JMaJBJ
f:stop	S[VK,J
f:stopp	CI7EDq
f:stopt	ZJaKJ<
f:storage	HN=NCf
f:store	4]:MBm
f:strand	;KBL_L
f:street	;B3E4v
f:strom	_G?L:P
f:su	;iM:RL
f:sua	A["8Qc
f:subs	JMJM?b
f:subscription	FD,gLP
f:sufficient	Zg9MG5
f:suit	GE:KW[
f:suivante	GaS[>;
f:sul	9iC;5O
f:sulla	=EEW9a
f:sum	m@ZH=4
f:summer	VA_R6E
f:summon	VN;N>]
f:sun	DE7FUU
f:sunday	bEPH]4
f:suo	=T5Y0l
f:supply	JMBM@e
f:sur	D]@LDa
f:surcharge	WLUM?T
f:sure	UUCN]>
f:surgery	>HXKRM
f:sus	=FJVA[
f:suspend	^aANC<
f:swap	5<DJ7n
f:switch	5cWa7:
f:sì	B?YJ9^
f:sí	4HJCAf
f:t	=ZNSAW
f:ta	QWAa3M
f:table	2G9BaZ
f:tablet	@KBMaF
f:tacitamente	aDFIEI
f:tacitement	BEFABa
f:tag	C>e>YB
f:tagen	OZ2<PU
f:tags	5aKKe6
f:take	O1ZdDD
f:taking	7KY[a;
f:talk	=I^A1Q
f:tank	OHRJ4Z
f:tanker	=J;J:k
f:tap	PH7GG^
f:taquilla	BK]@FO
f:tard	I@PYNO
f:tardar	3g5BDO
f:tarde	ZFbA]+
f:tarief	?IaHAL
f:tarif	=Bg;6R
f:tariff	IJmMa,
f:tarjeta	Q-S<GU
f:tasa	IIYaB3
f:tassa	BG8]8[
f:tax	D9@<Tj
f:taxe	BDK_a=
f:te	9YMe1O
f:tea	eBBBSA
f:teacher	7H8JeJ
f:team	7=B?Ri
f:tear	,IBJ?y
f:tegen	?AA<Tc
f:teilbetrag	X?=IDO
f:telephone	PGMI7Z
f:telken	=ZBH<a
f:tell	.Z_LGP
f:teléfono	QG]YD=
f:tempo	P=;E9l
f:temporada	FI?[ZE
f:ten	aXT8O@
f:tenancy	8K<XV]
f:tenant	DEPI:a
f:tener	YT?Ka;
f:tenga	OTW@DM
f:term	FS2BaY
f:terme	GH>FDh
f:termijn	XE3[8S
f:termina	NJJ<aJ
f:terminal	KLBNGa
f:termine	TJT<WD
f:terug	K@a;LK
f:test	Z>dEP9
f:text	6D<JYf
f:th	JGNW=Y
f:than	U?aS=A
f:thank	Q>;JaQ
f:that	QAm^N*
f:that's	VFS>KM
f:their	[CXCX>
f:them	SIpUC1
f:then	gPub""
f:there	7JCMUc
f:there'll	=J?MEm
f:thereafter	nGR>;/
f:therefore	=L8JBt
f:these	4LU<Uc
f:they	PPGf"U
f:they'll	VN_J<C
f:they're	IHK?XQ
f:thing	=[4A^U
f:think	A8GAfM
f:thirty	?MU^R=
f:this	>JHOBg
f:those	fCME.F
f:three	a;=@=[
f:thu	DH:Jl:
f:thui	5>?Fj<
f:thur	>LGKWV
f:ti	B9?V*i
f:ticket	-<M:gK
f:tien	aZN;W3
f:tienda	@[HMMV
f:tiene	BiD9_@
f:tijd	?;U<YP
f:till	EV6E(k
f:tin	fNKK>>
f:tip	;G<Y<g
f:title	ZJ<MDR
f:titre	cE>ICI
f:to	JPaGCP
f:toch	7a@;=Y
f:today	1ZKEPV
f:todo	S=.W3h
f:together	W[-J:^
f:told	@IKJG_
f:toll	BN<NBo
f:ton	J>VA@X
f:too	]X^])6
f:top	bUHG7U
f:torna	FGfA:F
f:tot	2[AYVO
f:total	bVHEIA
f:totale	IC3LHf
f:touch	CK;L=m
f:tour	=JIJg?
f:tous	AE;D7r
f:tout	I1eY"H
f:toute	BC[H8V
f:towel	XM:LCa
f:town	KIUK8Z
f:traiga	RCIHaD
f:train	NAaA@J
f:transfer	Z32A'a
f:transferable	JKfLK?
f:transferencia	t+1BB:
f:travaux	_HCL?O
f:travel	1EfHIG
f:treasurer	PH5EaP
f:treat	fIAF-R
f:treatment	INaNND
f:tree	<EBK2x
f:tres	]R"1P[
f:trial	GM<MYT
f:trimestre	H6F:*g
f:trip	VIcIC@
f:troi	V;I;_J
f:truck	JJ?J:a
f:try	QQ.A>c
f:très	:YR[7P
f:trésor	dB?HGB
f:ttc	]EPKE@
f:tu	J?X<AY
f:tues	KOGOGa
f:tuesday	P=1F9g
f:tun	SFDBDa
f:tuo	>@9X0a
f:turn	QY?PLT
f:tutto	<U[G>P
f:tv	ZI>I6[
f:twee	JOX>e:
f:twice	,KCMaj
f:two	(Ba@[O
f:type	DIfLI?
f:uit	D8^T&Q
f:uiterlijk	F>VB6f
f:um	.JYJHR
f:un	;YQYc8
f:una	UTPF>L
f:unbestimmte	@PM]GD
f:une	YLVE[;
f:unit	@@aUDM
f:unles	@>f=NF
f:uno	R]MC[<
f:unpaid	jX<D>;
f:uns	_*Z.&Q
f:unser	e<37[I
f:unsere	LJ8[;U
f:unterschrieben	ZF8KEb
f:until	V^A?LO
f:updat	5_ZNMN
f:update	eDQI>;
f:upload	MMSNa6
f:us	7Y]GOM
f:usa	ILaL>J
f:use	L_8A[O
f:used	><9S8q
f:usted	QSJ6dB
f:usual	UDSJ;R
f:uur	2;6:cJ
f:uw	_P<JLN
f:v	<BVGaJ
f:vaccination	DLaMm1
f:vale	4>PUd@
f:valid	M@8@Jj
f:valido	@F:EV]
f:valu	_NAL:[
f:value	]B[G7B
f:valve	AI7KHm
f:van	J1KLJ[
f:vanaf	6TDc?Q
f:vanzelf	D<j>F@
f:variable	ANiMD:
f:vast	7X]]T2
f:vaste	[AXW3C
f:vat	*4aB:P
f:vecchio	>J@EbF
f:vehicl	=MaNFE
f:vehicle	4[b?;E
f:vehículo	USR>DQ
f:vencimiento	[PKF3R
f:venir	WJ<I]H
f:ventanilla	^:GNNH
f:verbrauch	:J:W=k
f:verbruikt	MM6JHk
f:verde	SB>K?]
f:verder	DXUD=M
f:verlengd	UBZ8TF
f:verlengen	=AnBT6
f:verlängern	?D[Ca2
f:verlängert	?<KX0Z
f:verlängerung	7HjT?G
f:vero	RXa?9J
f:vers	XRTKM;
f:versamento	c>PJEC
f:versare	@I?L>g
f:versato	^J2:aL
f:verschuldigd	=E<IFj
f:versement	a9=ZCA
f:verser	LH:E<f
f:version	TD<F?g
f:versé	5CbVHE
f:vertrag	IDD_1U
f:vertragsende	@R4A;i
f:verwacht	JF9HcM
f:verwarnungsgeld	CMAMAi
f:very	=FcEDT
f:verzekerd	CU8Y@Y
f:veuillez	Q@XO:U
f:vez	UI^LJ:
f:via	NZQ@BM
f:vier	8FT;8a
f:view	JYWK;S
f:vigente	DV?IaK
f:virement	T2CBXT
f:visa	M:_D:J
f:visit	8EYD]J
f:visita	4>WBQ]
f:vite	DZXD9R
f:voldoen	AFHNMc
f:vom	ES-ZYM
f:von	CEQP;^
f:voor	CaT@QG
f:vooraf	b>JLFD
f:vor	QTN>WI
f:vorauszahlungen	GZ:JDW
f:vorher	T>c6^9
f:vorstand	QKMD7d
f:vos	SaWQ)E
f:votre	.TW7Cd
f:vous	0Qa0^L
f:vriendelijke	Db2X=W
f:vuelta	8B7]<c
f:vuole	>aSHW8
f:vóór	B4H?If
f:w	MJDM=e
f:wage	]H>E<R
f:wait	V=cH+I
f:waiv	PG;G<e
f:walk	=KHI^M
f:wall	aE<ICQ
f:want	@Me<<V
f:war	<HaKEU
f:warden	IMlNL4
f:warm	XI8a];
f:warrant	fM;KFA
f:was	"ICHI~
f:wash	;HEK:k
f:wasser	GK<J^I
f:water	IC/I/w
f:way	LXQE2U
f:we	M@XVQH
f:we'd	9AT?Sa
f:we'll	DH<WAk
f:we're	US@?DV
f:we've	N?5BcS
f:wear	_I>EKR
f:website	o:S=.?
f:wed	@F>NAl
f:week	;<XO:a
f:weekend	RBaE;A
f:weekly	KMCNKb
f:weer	P^XV@?
f:weg	LSe36D
f:wegen	FF:_SP
f:weiter	)4ac*>
f:weitere	cK?@AP
f:weiteren	cRABI<
f:weken	P@W?OQ
f:wel	[?FT9Q
f:welcome	?V9F7h
f:weld	RNEO?W
f:well	F3CDQe
f:wenn	U>J:WR
f:went	7L<[Aj
f:wer	c9=<b=
f:werden	SJ37=c
f:were	1A;BRl
f:werkdagen	[GaG<<
f:wet	VIQD<U
f:weten	=RY;RK
f:what	QUTTT>
f:what's	^E>F<R
f:whatever	HDm;7@
f:whatsapp	f=AJAA
f:when	T6BFRV
f:where	.AJY4a
f:whether	KGRKaA
f:which	@RlA0I
f:while	DBeBFG
f:white	<LFC]R
f:who	a>MY(O
f:whom	AK;MEj
f:why	6[RG;O
f:widerspruch	_E?EDJ
f:wie	@H=I]Z
f:wieder	Q=M[NK
f:wij	Ta=*2^
f:wil	aCgA=0
f:will	^=S>JP
f:wilt	A5aDAR
f:window	6D1F4{
f:windscreen	LNhON8
f:winter	IIEU;b
f:wird	@>JJiK
f:wish	O>LYWI
f:withdrawal	=J?[Dc
f:withdrawn	=NKOMe
f:within	FASB>a
f:without	X>h8[4
f:wochen	,>WTFS
f:wollen	VEaI?F
f:won't	E=X5FW
f:woning	@XHISP
f:word	^D7K^E
f:worden	N@TDXK
f:wordt	Q1]G<R
f:work	2<Q;]a
f:worth	:IYI:W
f:would	IOcBSA
f:writ	.]]GIN
f:write	a=?FQT
f:written	6HHI]_
f:wrong	RHBH>a
f:wurde	BGZD>R
f:x	I;#@Z_
f:xx	ZF8AXM
f:ya	VQFX<L
f:yard	aH7[a8
f:year	3RGfCY
f:year's	@LkIC<
f:yearly	HMDNKb
f:yes	JFaE[>
f:yo	<@CHaN
f:you	=RNGKa
f:you'd	*VdNZ?
f:you'll	)8gTZC
f:you're	]HKg9B
f:you've	6=TW.]
f:your	@FHN]Z
f:yourself	T@DL[M
f:zahlbar	W@XE7T
f:zahlen	>?OF:a
f:zahlung	H@:DCc
f:ze	VGeA;?
f:zeit	4KFZWP
f:zelf	I^3BLQ
f:zes	@E@W/h
f:zet	aF=<a?
f:zetten	eFNA;D
f:zij	UFYP:L
f:zijn	GRDZe:
f:zit	R<HfS2
f:zolang	ECIMFc
f:zonder	X?[?^7
f:zone	;JeJ@D
f:zu	^ZQHL;
f:zum	IJ]YP=
f:zurück	XG:MCa
f:zwei	7CNB^O
f:zweite	WJTF>T
f:zł	]<AC7H
f:{x}	NPAFRa
f:ª	KUZB7J
f:º	Sa0G:?
f:à	[HUH5S
f:ça	CUXB4U
f:échéance	XB1JXT
f:été	0:N?Ta
f:één	:UNC@[
f:última	>E;FYW
f:último	@?aD<Q
f:über	QCHD@a
f:überweisen	Rd7A7K
f:überweisung	l;@LA;
f:übrigen	PZO[c+
ff:# !	<KVI>^
ff:# #	jI6@:P
ff:# %	aHc:<A
ff:# .	IYT<NP
ff:# :	L8IG^K
ff:# a	>CBVIc
ff:# al	J@XO6V
ff:# am	V6&TfC
ff:# an	hCHHK@
ff:# and	=T.AhL
ff:# appli	iMCNGA
ff:# au	OJaIV@
ff:# años	2<?<Ve
ff:# bis	K]/^AG
ff:# c	RFPD1X
ff:# clos	_J<LEO
ff:# come	EM7h?I
ff:# cost	PMFMDa
ff:# cr	GKMOLa
ff:# dagen	9YaCP?
ff:# day	NM@M<g
ff:# days	5YeY;D
ff:# de	[[V^86
ff:# del	UBOC@Q
ff:# deposit	2H5LV]
ff:# di	<GAIYR
ff:# du	E[6[@M
ff:# due	aIZK>A
ff:# días	@3YYYA
ff:# e	^.Q<.N
ff:# each	cAEN9F
ff:# en	ZGPD<P
ff:# er	JTSL>U
ff:# eur	P8L9A[
ff:# f	UH=I_B
ff:# fee	dFTLD=
ff:# first	DK>MS_
ff:# for	E;FX^I
ff:# from	9D@J?m
ff:# gb	<Wm@A8
ff:# giorni	IXWV?G
ff:# goes	GNFMKa
ff:# h	VU<FSL
ff:# has	LK1IXa
ff:# hora	9aDI8a
ff:# hour	XFYIT<
ff:# hrs	=J;LEl
ff:# if	OK4J=l
ff:# in	1D1I+~
ff:# instead	ENi?F:
ff:# is	TEOEaC
ff:# jaar	N<J=U[
ff:# jour	8VLA[M
ff:# k	CH9LGh
ff:# katja	ELFOi8
ff:# kl	JHEMIa
ff:# km	@>NDq0
ff:# kr	S;0A3X
ff:# ksh	eLANH?
ff:# kwh	;G"H8~
ff:# kč	]<:>5J
ff:# l	?I:M?s
ff:# last	[K=JZK
ff:# left	<J:EEo
ff:# m	@EbE-M
ff:# maanden	D?bD9J
ff:# mese	F7[a9H
ff:# mesi	O:Fa5V
ff:# mile	=GUKOP
ff:# minut	<F;K^M
ff:# mois	<BQaDM
ff:# monate	;>UT6U
ff:# month	-V[8QO
ff:# more	gDaNG3
ff:# must	kKFN?D
ff:# nd	SZ@I:M
ff:# of	a@EG:R
ff:# oltre	CI:GLb
ff:# on	_aLVY4
ff:# op	W3JMKN
ff:# open	OI6JaG
ff:# or	5<GF2l
ff:# over	<L>HHl
ff:# p	K9gDG=
ff:# paid	.HcKVO
ff:# parte	>YBLGV
ff:# payable	FNIONb
ff:# per	L<lN4?
ff:# plus	9KbADY
ff:# pm	+B2LJp
ff:# r	:I[LEO
ff:# receiv	8H7K]_
ff:# si	DWPI]?
ff:# so	VLVK=K
ff:# st	k?SLE>
ff:# steht	HLGJa@
ff:# t	IF;JCg
ff:# tagen	OZ2<PU
ff:# te	6a7GDa
ff:# th	JGNW=Y
ff:# the	DMbKa9
ff:# this	;MLKWd
ff:# to	O>RBGT
ff:# total	@K@L<r
ff:# uur	2;6:cJ
ff:# vat	7@jIH7
ff:# we	HLBMBa
ff:# week	7I[KXK
ff:# which	DaEM@W
ff:# will	1Y6JQf
ff:# with	;GTJ8c
ff:# x	+C4IYa
ff:# y	/;aZ(R
ff:# you	ELaMDK
ff:# zł	]<AC7H
ff:# {x}	lDbE92
ff:# ¤	fMT?7I
ff:# ª	OVZD;E
ff:# º	Ta=H?:
ff:% .	CU^84T
ff:% and	ZMaMI>
ff:% by	bONOM@
ff:% of	dJUL?=
ff:% off	oF9K5?
ff:% p	lKCML7
ff:% per	aL7KKL
ff:% skonto	gNJMC;
ff:% ¤	DM:NKj
ff:. #	[<FJAZ
ff:. {x}	I]PH]?
ff:. ¤	FDZ^(T
ff:: #	9@[I^K
ff:: de	BH3_9]
ff:: dr	IJINDe
ff:: el	McGT>C
ff:: il	T_:CDD
ff:: la	N;iBA>
ff:: mme	DNKNMa
ff:: mrs	@MHMHf
ff:: nil	1DKNLp
ff:: no	3GiG=A
ff:: non	<D_IJI
ff:: none	<G=LGm
ff:: on	GIFE@e
ff:: paid	_LJL;M
ff:: please	8LA@U[
ff:: r	HV:J>]
ff:: rose	7LGMMs
ff:: rs	?J^JGP
ff:: se	8XWK@L
ff:: t	AaFM=J
ff:: the	bFGE:G
ff:: un	KH_XE>
ff:: uw	7BVZ>Z
ff:: votre	EM?M]M
ff:: wenn	AJ^Z<F
ff:: yes	cL[ML:
ff:: you	TC8L_H
ff:: your	IJ<MWW
ff:: {x}	OB?GOa
ff:: ¤	Q>hIQ;
ff:; de	=?JD8h
ff:; it	?LPMJa
ff:; la	?AP9TX
ff:; the	YM9M^U
ff:a #	QYWV7E
ff:a .	aCXJ@D
ff:a :	HJ@M<g
ff:a bill	:B^J<Y
ff:a cent	@MaNBS
ff:a check	9AVIj2
ff:a copy	TYFK:T
ff:a day	'BQCaK
ff:a direct	UbFMI>
ff:a fee	VNaO]6
ff:a free	NK6J8k
ff:a full	E@]IXC
ff:a further	COXaF@
ff:a head	<MEM>m
ff:a la	X3bJ>D
ff:a las	/cZ?e1
ff:a late	cJGMJB
ff:a look	@KiH<@
ff:a m	CIaKZ?
ff:a member	]JJ[3L
ff:a month	QSPW3O
ff:a más	3g5BDO
ff:a new	75rBJ=
ff:a partir	S8dXY-
ff:a payment	LL;NZV
ff:a penalty	eKJ[:3
ff:a prepayment	[M:K;^
ff:a quarter	JIP@F]
ff:a questa	GF?L5o
ff:a second	cK=MIZ
ff:a ser	AKjC?:
ff:a short	@LOJPX
ff:a su	2O^D6N
ff:a suo	Z8QKFV
ff:a table	@KEJaD
ff:a tempo	FL?JId
ff:a thing	:>MKFf
ff:a tu	]NPD?B
ff:a un	=IGAV]
ff:a very	CMCMAc
ff:a warrant	fM;KFA
ff:a week	6A9G<v
ff:a year	7@Fd0Z
ff:a ¤	XVIaZ=
ff:a été	=C2GXe
ff:aan vast	<IG]a:
ff:ab #	JW3AZJ
ff:ab .	6=A^aX
ff:ab dem	OGaL?D
ff:ab {x}	=AeO9F
ff:abgebucht .	;[?HH]
ff:able to	aIYB6F
ff:about it	WJ>MBa
ff:about the	1LAEIv
ff:about your	?MHJBc
ff:about {x}	6I9L>r
ff:about ¤	DKhLL9
ff:account .	GaTFBF
ff:account is	4E8MAv
ff:account no	>NJNOd
ff:account on	0YLK;b
ff:account the	LNBOKc
ff:add ¤	[]CIH@
ff:added to	^LZNM>
ff:after #	H^1=HW
ff:after .	eDMFT:
ff:after easter	GWbGC>
ff:after that	U?_aO.
ff:after the	QF=_6U
ff:after {x}	]?GA5X
ff:again .	QB]G.M
ff:again at	JN[O@M
ff:again before	?^eNG5
ff:again by	5CFLIn
ff:again on	AFQKCa
ff:ahead .	8EQH=g
ff:al día	0A_=BZ
ff:al mese	5[_A=E
ff:al {x}	@I]Rf6
ff:all .	[LVBZ=
ff:all at	_I=G=N
ff:all day	GLGI<e
ff:all paid	<MELAi
ff:all the	TJ2a2[
ff:alle #	M<MEQV
ff:allowance ¤	@OJOOd
ff:allzeit gute	JJHB?e
ff:already paid	kKHNH<
ff:altro anno	JMW[@>
ff:alway .	LKSF@T
ff:am .	TJ<^Z?
ff:am :	HL?L?m
ff:am on	>EINEh
ff:am {x}	NBZ<CU
ff:amount :	DK2MFu
ff:amount due	U@MCTL
ff:amount paid	cN]OL:
ff:amount payable	@E]ONL
ff:amount ¤	7C+J:t
ff:an .	]SLR=H
ff:an account	[A^LF>
ff:an die	X>RQ8S
ff:an extra	<H^NGN
ff:an hour	:I:K9s
ff:an offence	?M[La<
ff:and #	SD4Dk7
ff:and a	cFWEW9
ff:and all	aL;MJX
ff:and bring	8L^M7X
ff:and cost	bN9FTF
ff:and get	;LBLAh
ff:and i'll	QJ=MHa
ff:and includ	IMDM=g
ff:and is	VI8KUU
ff:and it	5IVG2f
ff:and it's	PHba?2
ff:and may	aGI_C=
ff:and no	PH^B[:
ff:and noth	:L8JEq
ff:and pay	:GXJ<[
ff:and return	XE8J8[
ff:and send	GKbNEJ
ff:and the	Z@JKDU
ff:and there's	AJ;]=a
ff:and we'll	^CME0R
ff:and will	5KQH5o
ff:and you	XBZ7*X
ff:and you'd	=NUWAJ
ff:and {x}	ID2I8u
ff:and ¤	fNAd>5
ff:anmeldung bis	=a=KSQ
ff:anni .	LKa?=^
ff:anno .	<GYSSE
ff:annual #	qKNOO-
ff:another year	7Q]T:C
ff:another ¤	gNNOO9
ff:ante .	=F^AB]
ff:ante de	b57DbA
ff:ante del	WE:QWM
ff:anterior ¤	>JDMMh
ff:antrag auf	JKdMCB
ff:any more	FL<KIh
ff:any time	M^>XQL
ff:anyth .	D=9IDs
ff:app .	=THFYT
ff:appli for	CN?OFf
ff:apply .	:K;_Ta
ff:apply for	FIBF7h
ff:aprè la	W[aFE3
ff:are .	^E4C;j
ff:are clos	RLaCX6
ff:are free	0GQE4e
ff:are no	AHNHFb
ff:are not	cXN@L=
ff:are request	RZSMY<
ff:are to	>MANaG
ff:around {x}	8KWLAa
ff:arriv {x}	BLJM@e
ff:art .	&4GWWX
ff:artikel #	AB:>ZX
ff:as a	3H7ZX^
ff:as agre	BO<OMj
ff:as before	NN0MJq
ff:as it	=MAL_R
ff:as long	CLaK?M
ff:as the	aHPX=>
ff:as usual	TH=L@Z
ff:as we	BOhNA=
ff:as well	WA;L:f
ff:as you	VGAC7e
ff:ash wednesday	LONOBb
ff:ask us	B]<LHT
ff:asked for	@H<J[X
ff:asunto :	=C8K<r
ff:así que	a=[KCB
ff:at #	QA7RYX
ff:at a	NHTL@T
ff:at all	ZMQLX>
ff:at any	NbMXCF
ff:at home	DI9LTY
ff:at least	CSHJ@^
ff:at no	^NVL@@
ff:at noon	<LcM?I
ff:at once	QH9H[R
ff:at your	^FHG7O
ff:at {x}	XK9KEV
ff:attach .	aB=LHI
ff:au delà	aD_R5=
ff:au lieu	EMAICa
ff:au moin	HJRJc@
ff:au plus	LASE8^
ff:aucune démarche	AF;LKm
ff:auf #	=bZIa5
ff:auf dem	]?MF?K
ff:auf der	[SYIF;
ff:auf unbestimmte	@PM]GD
ff:auf verlängerung	LOcNFA
ff:aura lieu	bBUK?B
ff:auto renew	;D[GAO
ff:automatically .	@H_KIG
ff:automatico .	:aZKGH
ff:autopay is	H?LON_
ff:avant le	E_A@i8
ff:away .	aD[IV>
ff:año .	>FQV?U
ff:años .	4@M7VW
ff:años de	OY@DWN
ff:b .	<?HV/c
ff:back .	X?cF2C
ff:back by	aJL?5U
ff:back for	>N[E5d
ff:back from	?MSL8a
ff:back in	FKXM:Y
ff:back on	PK;J>c
ff:back to	G@6DSe
ff:back ¤	JN:OLh
ff:baja a	WC@KKX
ff:balance :	8F5NLp
ff:balance nil	4DGNCm
ff:balance of	hG<MDD
ff:balance on	9IJLaM
ff:balance ¤	E@3KCh
ff:bank .	a;[H<B
ff:bank account	KY7LE^
ff:bank holiday	CaFLc;
ff:be able	^JRB7P
ff:be at	[M@LAX
ff:be back	;M]K6Y
ff:be carri	ELYKZ?
ff:be charg	JEZH?R
ff:be collect	EYRL5X
ff:be credit	9L?OGn
ff:be given	:NeKBK
ff:be held	_MAM:J
ff:be in	LE>YaJ
ff:be issu	aL>NES
ff:be made	0@YMFd
ff:be off	GNDN@d
ff:be on	:K9IbK
ff:be paid	bEWKa2
ff:be put	dMANYC
ff:be refund	BK<a8a
ff:be renew	BUY@XC
ff:be seen	=JMJaJ
ff:be there	DJ@LZN
ff:be used	BJ=MCj
ff:be with	-IBN5}
ff:because the	9Na^H?
ff:because you	;E]HHK
ff:been paid	XN8ME]
ff:before .	V<@F7a
ff:before departure	;E>L]N
ff:before it	DL^K]=
ff:before that	TJwK>&
ff:before then	VJ]A1I
ff:before we	8EPL:g
ff:before you	XKDN>U
ff:before {x}	AX;E<k
ff:begin {x}	o@<KE9
ff:behind .	[_INL<
ff:behind the	NG=GZN
ff:bei der	WC;AH]
ff:bei uns	X?Z;1O
ff:beitrag #	9LbK?G
ff:bellen .	gASJJ;
ff:benefit ¤	CJ:MJj
ff:bent u	U=LG]C
ff:beste meneer	>G@LDh
ff:beste mevrouw	HM@NJd
ff:betaal je	DHTa>4
ff:betaalt u	?@;BYa
ff:betalen .	[FBH7]
ff:betrag eur	hDGMH;
ff:betreft :	>D6K>v
ff:between #	6H:IfA
ff:between {x}	DNEMEf
ff:bien à	KG<FVW
ff:bij .	dK@>=F
ff:bij de	^<<?aA
ff:bij ons	VA9I>a
ff:bill .	W5>FOT
ff:bill for	HKAMMf
ff:bill to	FMBOLe
ff:bill will	;KaOOU
ff:bill ¤	k]5GG5
ff:binnen #	FCbFV@
ff:binnen de	FI@M^H
ff:bis #	F[/^;P
ff:bis dahin	eALP>F
ff:bis zum	JT6a-a
ff:bis {x}	EM];b;
ff:bitte bis	V;>DWR
ff:bitte überweisen	aM<I@D
ff:bloccato fino	?AgHa;
ff:book .	=H?J_R
ff:book before	AM9M]a
ff:book by	CIDN8r
ff:box #	1H6IDz
ff:brauchen nicht	9dTLFA
ff:bring a	j[0DAJ
ff:bring glov	FMHLbA
ff:bring it	8IXL=a
ff:bring the	9GC?Jg
ff:bring this	3EAF]N
ff:bring your	F7cGEO
ff:british gas	_^NJI1
ff:buchen wir	7A7AHp
ff:but the	ALWNa;
ff:by #	9CDKcM
ff:by a	VMd?Z5
ff:by bank	aKLMJC
ff:by card	a:AM9Q
ff:by cheque	eKWMD>
ff:by direct	P?=JGe
ff:by email	?MKOKd
ff:by friday	gM^MH3
ff:by giving	HMbMMA
ff:by itself	<EJHD^
ff:by our	<MXNIb
ff:by phone	UHSG9R
ff:by the	>?UEMZ
ff:by then	uE^A4'
ff:by {x}	DL:GPi
ff:c #	UGNI4X
ff:c .	H@QB;Z
ff:call .	DH[L<S
ff:call to	WF8L^F
ff:call us	^[VEQ:
ff:can be	0]_7SM
ff:can do	@E_I?R
ff:can keep	6I?NKl
ff:can leave	F>NM_I
ff:can pay	iJGOA>
ff:can take	ZLAD<a
ff:can you	U?;L6[
ff:can't be	4CYXc3
ff:can't come	:I:MbN
ff:can't make	?J8MNc
ff:can't manage	]F>MDP
ff:cancel .	=i9BX9
ff:cancel by	EZFHd9
ff:cancel with	MJ?HLb
ff:cancell .	jH4AFG
ff:card .	a=LBBK
ff:card and	PKAI8f
ff:card ending	G>O[[G
ff:card on	6@MG=l
ff:card or	aG]L<9
ff:card you	=]8H;l
ff:cargará en	?H<HJj
ff:carri on	]>=5Ja
ff:carri over	8GQJXV
ff:carry on	ABd]<?
ff:cas de	FDJA8f
ff:case .	NM?NLc
ff:cash .	aHG<QF
ff:cash in	IZZLI>
ff:cash or	VJ:LWM
ff:caso di	Z]FG@=
ff:ce délai	LCSbY5
ff:ce jour	HHJB@a
ff:cent .	?L[LBV
ff:certificate is	;JUIVN
ff:certify that	EL<KHk
ff:cette date	RFVV7E
ff:chang .	BKaMIF
ff:charg #	]M=MGI
ff:charge #	<FWI;Y
ff:charge .	0AAA_Y
ff:charge and	_FTa=>
ff:charge for	EL@MIe
ff:charge rise	hNOOO:
ff:charge you	CMNI?Z
ff:charge {x}	^MXNL@
ff:charge ¤	2?DF;l
ff:che si	GJSM7e
ff:check .	gGEH;H
ff:check in	?H=Kc@
ff:check or	gMQOK;
ff:check up	IF@KaA
ff:chequ to	kMLNH7
ff:chf #	14a?GZ
ff:chi non	TU_Ia3
ff:choose a	LMiNN7
ff:chère cliente	HJCLGa
ff:ci scusiamo	?MHMJe
ff:clear .	fI?K<M
ff:clear fund	<K=NIl
ff:cliente #	EK@MJd
ff:cliente :	<A]H@O
ff:clos for	RG@K8X
ff:clos on	QHBJi6
ff:collect from	B>]BBQ
ff:collect ¤	WK>MLc
ff:come and	AJBGIc
ff:come back	AJaH;M
ff:come da	cETJ?>
ff:come in	aNOMe3
ff:come off	UBPg<;
ff:come on	;LRJ8g
ff:come out	LI5J:n
ff:come sempre	CC=GDj
ff:come to	TY@I:U
ff:compte .	<HMLGf
ff:comptez deux	HMINMa
ff:con #	P?VV8J
ff:con el	V:_G9N
ff:con i	XE6EaD
ff:con il	S=@LYN
ff:con la	<[^JUA
ff:con normalidad	KLBLGe
ff:con nosotro	QC7]L]
ff:con tarjeta	P?9KGa
ff:con un	=ERB]I
ff:concerne :	FLGNJb
ff:confirm that	FNCMLb
ff:consumption #	HNHOJa
ff:copy of	:aRMBR
ff:cordiale saluto	>ACZXK
ff:cordiali saluti	8FU^a7
ff:cost .	C=ZKEd
ff:cost noth	6J7_TV
ff:cost you	YVPZF9
ff:cost ¤	FR-RWa
ff:could you	_D=N?L
ff:cover ends	eNJOJ@
ff:credit .	IKHNLc
ff:credit on	JNEOIa
ff:credit to	:M?OGl
ff:cuenta de	_,4I@a
ff:cuota #	f<>JEA
ff:d #	FL=M;m
ff:d .	NG9I<a
ff:da .	^KCJZ>
ff:da noi	BV[D?J
ff:da pagare	GF>MFe
ff:da solo	?G]I;Y
ff:dal {x}	7T^=KL
ff:dan ?	?<kG@7
ff:danach verlängert	=EFa@T
ff:dann #	SFW=HM
ff:dans votre	=ZXG@P
ff:dat niet	aIK?TM
ff:dat u	a9OSSB
ff:date .	RE^D]6
ff:date :	QC;GcG
ff:date for	:KBJXU
ff:date of	NHAI6f
ff:date payable	DLMNNa
ff:date {x}	.@9GTv
ff:dated {x}	NK6IBi
ff:day :	ULEF=^
ff:day after	OLnKF0
ff:day and	CEUG4Z
ff:day before	KMEODd
ff:day for	MGMF9a
ff:day is	MLANEa
ff:day to	P@aKDN
ff:day weekend	aDGLAG
ff:day {x}	7FJG4k
ff:days .	F]LV8T
ff:days after	WK>Z>T
ff:days and	8JXKBZ
ff:days before	>CHLJa
ff:days notice	;T_a@A
ff:days of	RET[Q@
ff:days so	[M?HRL
ff:days ¤	[I7M;]
ff:de #	>i7aLI
ff:de ahí	<Ga[?;
ff:de anticipación	CEcKGD
ff:de app	d8^=8:
ff:de baja	P]BF>M
ff:de ce	aS@GFN
ff:de cuenta	jF@DA7
ff:de deux	HKJKEa
ff:de eerste	^GEC@K
ff:de enero	8E3?Br
ff:de garantía	a]5EYB
ff:de huur	FEMF=a
ff:de la	Q?G]TJ
ff:de lo	fI:C]2
ff:de los	>EcA9J
ff:de no	fFOCI?
ff:de nous	CWJI?Z
ff:de pago	Qa<FCO
ff:de plus	DIDWDa
ff:de su	W<]I;I
ff:de verser	DMFMGc
ff:de ¤	]Ck=E.
ff:dear mr	.<HE=j
ff:dear mrs	?I9JFj
ff:dear ms	FLFMIa
ff:del condominio	kBEJB5
ff:del {x}	L;S@PT
ff:delinquent after	mJLNO5
ff:dem {x}	C?XG7V
ff:demeure de	?GHNKh
ff:den antrag	KMfME>
ff:den betrag	B?QLH]
ff:den platz	J]FIZ=
ff:den {x}	<GfIHC
ff:departure .	;E>L]N
ff:deposit of	<I=L^L
ff:deposit ¤	5JLM<g
ff:der beitrag	W=4BCX
ff:der betrag	g?NKG;
ff:der rückseite	[SQKH>
ff:der vertrag	3GJc9N
ff:desde el	SHUL:Q
ff:desk .	THPI4Y
ff:desk or	SK^MM@
ff:despué de	FYT[E<
ff:deux mois	E[]>>C
ff:deux à	HMINMa
ff:deve fare	@YG?=^
ff:deze brief	VFQ;UK
ff:di #	]?GD?N
ff:di preavviso	DKl?=>
ff:di ¤	4HN>aO
ff:dice nada	@G_TAH
ff:die #	B[:XFP
ff:die planung	HLGJa@
ff:dieci anni	LLFKGb
ff:direct debit	SX.R:a
ff:direct deposit	ELINKa
ff:discount ¤	@H>MMj
ff:disdetta :	GJcCJC
ff:distingué .	SFbQ>G
ff:distinti saluti	]SY?8A
ff:dit bedrag	EIJMLc
ff:do .	Z//JIe
ff:do a	;?OLId
ff:do anyth	7THEBa
ff:do it	WFeK?=
ff:do not	&GI>Wm
ff:do noth	;HdY<D
ff:do the	ZIV^:<
ff:doen .	BA9KJk
ff:doen ?	CHGLEd
ff:does not	5CX_4a
ff:don't have	3^GARW
ff:don't hear	PMTaK7
ff:don't need	4CDI9k
ff:don't want	^L6I]@
ff:done !	=NDJP_
ff:done .	[L<J^E
ff:door .	RA.XO[
ff:dopo la	cG<Xa4
ff:dossier #	;E<LEo
ff:down .	:MeNEE
ff:dr .	<FII;o
ff:drei monate	JKc?FL
ff:drie maanden	9Xa;5L
ff:drink .	BMGHcE
ff:driver will	>MBOHh
ff:du code	Ja@KJM
ff:du {x}	XQ+@CX
ff:due .	<M:iAB
ff:due :	BIJHCg
ff:due by	7KHNIo
ff:due date	5BSIaS
ff:due for	@K?MCl
ff:due giorni	BJ8ESa
ff:due on	XDSM]@
ff:due {x}	eD7D7H
ff:due ¤	W<NFRM
ff:dus niet	6A?HFo
ff:dès le	WFHW7R
ff:démarche à	AF;LKm
ff:día .	>HV^6K
ff:días .	?@WZ@Q
ff:días de	XCZ=Z=
ff:e #	aIYIF@
ff:e .	DFINIb
ff:e ci	BKTK4Y
ff:e il	UMY63Q
ff:e mail	>WUI2[
ff:e non	PBR@UL
ff:e si	_H9FIP
ff:e transfer	>JFM:i
ff:each .	=MJOXN
ff:each month	l>I;CP
ff:each time	UCJM8]
ff:een jaar	QKZ].A
ff:een nieuw	GHYI@S
ff:eigen risico	9UUG?S
ff:ein .	[BMC<T
ff:ein jahr	=DMG4a
ff:ein sepa	2aBMIY
ff:ein weiter	BEU]D>
ff:eine monat	jGHIE9
ff:einen monat	JIV?IR
ff:einen neuen	KFaHDF
ff:el #	WRfEY.
ff:el contrato	ZJG79]
ff:el día	a:6K9k
ff:el recibo	C<MBDb
ff:en #	@VC:[U
ff:en cas	AZF?aG
ff:en cour	?[U]8:
ff:en cualquier	aGWNL?
ff:en dan	I3bD5K
ff:en demeure	NB@KF]
ff:en el	Y4=0fM
ff:en la	DKI1Ib
ff:en las	6WALFZ
ff:en met	VZ'@-^
ff:en su	;_IJFT
ff:en tienda	@[HMMV
ff:en tres	[F9;>X
ff:en wordt	aI8CYO
ff:enclos .	PIaR>H
ff:end of	G=OG<_
ff:endet mit	;b?LIH
ff:ending #	<bMZXA
ff:ends on	aG.CfA
ff:ends {x}	3>OECa
ff:entro #	BTJa>O
ff:entro e	:FYKaF
ff:entro il	^ME7aD
ff:er een	PHM]=G
ff:er nicht	FDT7VQ
ff:erhalten .	?L9LAm
ff:erhalten sie	?U9HaN
ff:es de	9[aMG@
ff:es el	<ZN?=Y
ff:es liegt	aYFMH;
ff:es wird	EI?Jh=
ff:ese día	T?aUO=
ff:est reconduit	?HK^?M
ff:est à	CCBJCf
ff:et la	QCT;Aa
ff:et le	]?aC5I
ff:et rien	BHC=Bi
ff:et vous	JZFMa;
ff:eur #	mAEHU4
ff:euro .	WF,f;S
ff:even .	[EC^C@
ff:even if	<NGW2k
ff:expir on	]I;KUX
ff:expir {x}	7T'HfK
ff:expiration date	GNCNKg
ff:expiry date	AICLEk
ff:expiry {x}	>IIJGh
ff:extend by	IOe@EG
ff:extend it	HNaMGD
ff:fail which	WMaMJ@
ff:faire .	C=9KHo
ff:fall away	<NcNLZ
ff:fall due	aL;HJL
ff:famili who	aGZK?<
ff:fare nulla	@Y:[=Y
ff:fecha de	3;RE=i
ff:fee #	;HKKEf
ff:fee .	K]4^7a
ff:fee is	bJ-V7W
ff:fee of	eDFIa:
ff:fee rs	aMSM_7
ff:fee ¤	/DUI6e
ff:file .	bKPMa=
ff:fill in	7IOL2j
ff:final notice	@F9KAm
ff:fine .	;LTa=]
ff:fine of	aJOL?L
ff:fine ¤	8K<MAp
ff:finish {x}	?H^JBJ
ff:fino a	O=MF>b
ff:fino al	DP^Yi'
ff:first day	7LLKaN
ff:first of	eDaLE8
ff:first one	aM]NH:
ff:first payment	>KcNIC
ff:first ¤	HNaA?T
ff:five minut	HNPLe;
ff:five year	>I[ICQ
ff:fixed rate	CM@NJg
ff:for #	7QXQQN
ff:for .	dJ5L@T
ff:for :	9LaNEN
ff:for a	D6MfUE
ff:for another	0N[bM5
ff:for being	aILMAF
ff:for free	AK=LAi
ff:for it	;JGKX[
ff:for noth	BL]H@H
ff:for payment	5MLNJl
ff:for renewal	BLCKBe
ff:for that	LIaI9L
ff:for the	2[Yae4
ff:for this	bJHJFM
ff:for those	BNFNDe
ff:for three	EL6KBo
ff:for two	GKcL;E
ff:for up	DZCL@Z
ff:for which	aM[MC>
ff:for you	Oa><WM
ff:for your	UCF@GZ
ff:for {x}	?G:JVa
ff:for ¤	N>iD9B
ff:form back	bNKO>F
ff:form you	5NFNFo
ff:fr .	WCZW'H
ff:fr {x}	5>[Dp,
ff:frai de	ICVU9V
ff:free for	=J6]Mb
ff:fresh water	FMAMJc
ff:freundlichen grüßen	;_DO@R
ff:fri {x}	>F7H]Q
ff:friday {x}	gFYG>=
ff:from #	>LYJ9T
ff:from :	GM;NHj
ff:from the	[<QB^<
ff:from then	/GKj5H
ff:from you	TDM]a8
ff:from your	</SB9b
ff:from {x}	IVT:NO
ff:from ¤	/EOFZX
ff:front desk	JKga72
ff:full amount	_MBN]=
ff:fund .	MIQIa;
ff:fund ¤	?N<NKi
ff:further notice	aLFMFI
ff:fällig {x}	BHHMHb
ff:für #	>FTOaF
ff:für das	?JKGBc
ff:für die	>[bE4E
ff:gaat niet	4@7=Bo
ff:gas bill	_^NJI1
ff:gate .	ZKWIa7
ff:gate on	NO?MHa
ff:geachte heer	FLFNGc
ff:geehrte frau	FIAKFc
ff:geehrter herr	CJ?LEe
ff:gekündigt wird	HDV8DS
ff:gesamtbetrag #	s:3K?/
ff:geschlossen .	EUBaFB
ff:get in	JN>NKb
ff:get it	KKR=RS
ff:get on	>ILNJe
ff:giorni .	CTPV?Q
ff:giorni dalla	@C7Y>f
ff:give it	8]_I<G
ff:give us	GLgLD@
ff:give you	IM:OJg
ff:given {x}	IMDNHb
ff:go .	=KVGA]
ff:go back	UJGJ?U
ff:go on	S>aA8I
ff:go out	X?9J[J
ff:go to	JKKK?_
ff:go up	6_GMKX
ff:goes on	-@Zb:@
ff:goes to	]?].CG
ff:goes up	IBIIEe
ff:good until	RZaLF6
ff:grace .	aJHKM;
ff:gracia por	RL9RKX
ff:gute fahrt	GJCS=b
ff:guten tag	>D7H?k
ff:gültig bis	CFgE8>
ff:h #	a9EF1T
ff:h .	_aQKS1
ff:h et	@I7MXR
ff:haben wir	@F*a6n
ff:hacer nada	8fLJEI
ff:had from	?N8N_L
ff:half of	II@N]O
ff:half off	GLFLCg
ff:half term	>BRIaG
ff:hand in	SMGN;[
ff:hartelijke groet	=Db[4C
ff:has a	5H;JCr
ff:has been	CY?E8i
ff:has to	W@aFPB
ff:hast du	;V<H=h
ff:hasta el	F_S7c8
ff:hasta las	IG8KaR
ff:have a	GAZG/]
ff:have been	VI4DaI
ff:have it	9CWJYP
ff:have no	MLfMM<
ff:have not	hNOOO9
ff:have noth	5G[MHc
ff:have the	]@XG+O
ff:have to	?aQHZI
ff:have until	;h5EIC
ff:have your	V>ZI_9
ff:have ¤	?HBOKg
ff:he's coming	CM@MBf
ff:health form	QMAN7Y
ff:hear from	IFM^e'
ff:hear noth	]GIWX:
ff:hebt u	8bkED/
ff:help .	TLcL=>
ff:here by	FNFIaC
ff:herzliche grüße	=IBH_G
ff:het bedrag	S?DLEX
ff:het betalingskenmerk	aaDA;5
ff:het niet	aCTK=C
ff:het nieuwe	FD6JTa
ff:him a	[L8I?S
ff:hoeft niet	;BJ;7k
ff:hold the	aG=NHG
ff:home .	RE?NG]
ff:home and	HNTNg5
ff:home {x}	XLIN>V
ff:hon .	gGWHM5
ff:houden .	9aWa:2
ff:hour #	aKINIC
ff:hour .	>LZN@[
ff:i migliori	@I:FbF
ff:i'm afraid	9JXa6L
ff:id .	ZL<L[E
ff:if i	II:FaU
ff:if it	H7PAaT
ff:if it's	TEY@4L
ff:if not	aLIKCL
ff:if paid	hJYLF+
ff:if that	aI8KWI
ff:if the	jCRFM:
ff:if this	gH9K;B
ff:if we	kCE_S3
ff:if you	PDeSR;
ff:if you'd	<aPESN
ff:if you're	NTL@KQ
ff:if your	GcHC6S
ff:il #	CJLH?a
ff:il contratto	LCLK>]
ff:il est	ABEW=a
ff:il ne	FLfLD>
ff:il presente	CFHDBc
ff:il presidente	@BKB]M
ff:il rinnovo	FKaGAI
ff:il sera	>HCYCa
ff:il suo	LB6@7k
ff:il tuo	BH>Y5X
ff:il vous	DGaJ:T
ff:il y	@W7JTV
ff:il {x}	_M,BhB
ff:im monat	:O_PEE
ff:in #	=?:F7u
ff:in .	E:ATgI
ff:in a	AJa>3^
ff:in advance	;KXaCH
ff:in and	?HaNGP
ff:in any	WHSN@Q
ff:in arrear	b^@NG8
ff:in by	aDTL[5
ff:in cash	aM[D49
ff:in caso	Z]FG@=
ff:in de	_2*[WA
ff:in den	^@UAc/
ff:in der	UK2PaD
ff:in die	QBYE9R
ff:in for	@G?c3[
ff:in force	T[9L8H
ff:in full	&G?TSo
ff:in it	eIOG=7
ff:in march	<JcI_6
ff:in my	9J=L;o
ff:in one	fF3FBA
ff:in open	?H=Kc@
ff:in our	-ASI9d
ff:in solidarity	JK;GSV
ff:in the	GiI=FN
ff:in three	EMKOJb
ff:in two	1STM?^
ff:in writ	5^QIVL
ff:in your	Z3@aWA
ff:includ .	9_aHT@
ff:includ {x}	IMDM=g
ff:ingreso en	a1CLJS
ff:inkl .	?JUJDU
ff:innerhalb von	>G3FXb
ff:inspection due	LMBLLb
ff:installment ¤	eNOOO;
ff:instalment #	eGFNM>
ff:instalment of	8EVLHc
ff:instalment {x}	J@GMMa
ff:instead .	AKXJ:b
ff:instead of	LNhMN:
ff:insurance is	DHHLIb
ff:interest .	/IX[BY
ff:interest at	LIaKJ@
ff:into your	>I>LHl
ff:invoice #	GLJMKd
ff:is #	aa4?RF
ff:is .	7XCTE^
ff:is a	@<;[3m
ff:is added	uJQHH,
ff:is an	FJYKa>
ff:is attach	1J@JKr
ff:is due	aJaYW5
ff:is for	7H7G<p
ff:is free	=JMINa
ff:is in	>K=MZ[
ff:is left	<La?[G
ff:is need	KM7KBe
ff:is no	5BZ@=Z
ff:is not	3?aA4g
ff:is noth	:J=La^
ff:is now	9FRKBf
ff:is off	YJaK[3
ff:is on	7=a7VT
ff:is over	^JR]A<
ff:is owed	;<=K]X
ff:is paid	eI/G>T
ff:is payable	_BAP0b
ff:is requir	@BKMMb
ff:is still	?NaIa8
ff:is the	:KfIBE
ff:is then	3RgJEE
ff:is unpaid	KLJNJa
ff:is your	:IH^YI
ff:is {x}	T;LHKT
ff:is ¤	ZFP;0W
ff:issu on	HL@N@f
ff:issu {x}	;H^NLW
ff:ist bis	YE6A?Y
ff:ist damit	GKHKLa
ff:ist der	;F@eHA
ff:ist die	QMEc?E
ff:ist nicht	<ERHH_
ff:it .	R3ZI8N
ff:it ?	b?EJ>I
ff:it a	7a<ME_
ff:it again	CGeN<D
ff:it and	gCO[D4
ff:it at	FLDMGb
ff:it back	CZaD5J
ff:it before	X?UM>J
ff:it by	G?=KTa
ff:it cost	?H_Y>J
ff:it does	<L[J6a
ff:it doesn't	V@HKIS
ff:it for	==QI=a
ff:it from	@AVIHW
ff:it goes	U@Y4RG
ff:it has	WJ:K>g
ff:it is	CT_3<U
ff:it isn't	JDKJ?^
ff:it may	9IMLEe
ff:it out	QH9a?X
ff:it renew	FF93:o
ff:it runs	KNaSO;
ff:it the	DM3@kI
ff:it then	9E:]Hd
ff:it to	SG[H6N
ff:it was	LF?CVb
ff:it will	,GEG=m
ff:it without	FLbNCC
ff:it won't	XAhJH:
ff:it {x}	=KbNK[
ff:it's your	>ZaJDA
ff:it's ¤	8JPT:X
ff:item #	<YULDP
ff:j .	bGaI=<
ff:jahr .	>EYQCK
ff:jahr wenn	LJK=KZ
ff:je dat	aEVLK?
ff:je hoeft	>5:FDq
ff:je nieuwe	>X>ZEI
ff:je pas	MLCNIb
ff:je reken	DKLG3g
ff:je vous	<IEGEd
ff:jour .	a=6DXS
ff:jour de	FM>MKe
ff:k #	BI9NHn
ff:k .	>]4M_I
ff:kaffee und	LOHNaA
ff:kan tot	XBSI^>
ff:keep it	3GaH@O
ff:keep the	ABdDTC
ff:keep this	GLDD?b
ff:keep you	2F=HDq
ff:keep your	CHWJ6b
ff:kein sepa	o1DNH8
ff:kind regard	=[GMFX
ff:klantnummer #	>J6HBr
ff:know by	<C]JPL
ff:konto .	HC;H@b
ff:kosten #	8IENKl
ff:kr #	k<BG@7
ff:krijgt u	@XHD[L
ff:ksh #	gDHI6D
ff:kwh #	<MHNJf
ff:kwh ¤	GO9OLj
ff:können sie	7WIOXM
ff:können wir	WKm:A0
ff:kündigen .	YF^D6G
ff:l .	B[<IGZ
ff:l'article l	K[@LJQ
ff:l'avance .	HIfDZ4
ff:l'ordre du	^IIL_:
ff:la casa	AGa>TK
ff:la comunidad	l@9IU5
ff:la cuenta	aD=A7[
ff:la cuota	IaY@<@
ff:la disdetta	BSVC=R
ff:la factura	78>CCn
ff:la facture	4YXW8F
ff:la fecha	>AUKFZ
ff:la liste	@I;XZH
ff:la niña	ZIBJ^@
ff:la oficina	3PV9:a
ff:la polizza	aBSECA
ff:la presente	QD>GYR
ff:la prochaine	Z@a>HH
ff:la prossima	BP/YAa
ff:la présente	FMJNJa
ff:la somma	FIAMAg
ff:la sua	UC+?UY
ff:la tua	EDUJ?W
ff:lang .	WHUE>R
ff:large print	FHFLDg
ff:las #	1aP?a?
ff:last .	BOGM=g
ff:last date	cI8F^5
ff:last day	>8K>0o
ff:last one	R<8LbH
ff:last year	aIBS@P
ff:late fee	WA=E:S
ff:late payment	LA6HaW
ff:later .	[Rb@87
ff:latest .	4JAMZ^
ff:le bail	a]BF=9
ff:le bureau	FIDDAb
ff:le contrat	>I@W[N
ff:le dossier	cDPDAA
ff:le guardamo	AI?AaI
ff:le recordamo	8fUM?7
ff:lead to	fOLMN;
ff:leave .	JMSOaA
ff:leave at	AFBM;k
ff:leave it	aBVP0E
ff:left #	JH8DJj
ff:left to	6F>KCo
ff:leider nicht	@Ir;A1
ff:less than	LNhLI6
ff:let it	X[aMI9
ff:let the	MJYL<K
ff:let us	4AWAK_
ff:let you	AMaO[@
ff:letzte mahnung	>H9JBp
ff:licence is	aLJCB=
ff:liegt kein	g3KNLA
ff:lieu de	EMCKDa
ff:lieu le	d@ZJ>=
ff:like .	PB3A_S
ff:like to	4ZHKAa
ff:list .	[BU1VD
ff:list of	:N]M@P
ff:lo contrario	hHJI?7
ff:lo que	.Vb6d8
ff:long as	CLaK?M
ff:look again	9]FM]O
ff:look at	<GdBNB
ff:loopt tot	9_7C>R
ff:los recibo	XZPE;B
ff:lost .	YF<NMa
ff:lui ne	_L=LDH
ff:là .	?GG@YU
ff:m #	5<aD=U
ff:m .	?2HB>j
ff:m {x}	9cBXUF
ff:maand .	B@OCA_
ff:maanden .	DChGD8
ff:mag u	CJdY>1
ff:mail .	DM?M8j
ff:maintain sufficient	abBML0
ff:make it	>I7LMe
ff:make sure	UUCN]>
ff:maken .	;b@IX?
ff:mandat vor	aYFMH;
ff:maternity pay	?M_LHH
ff:maturity value	:MWNMQ
ff:may apply	<LaKXK
ff:may ask	KGML>Z
ff:may be	S9AX3Z
ff:may concern	BL=NGi
ff:may have	aFcK?5
ff:may lead	fOLMN;
ff:me .	dKcL=7
ff:mee .	FI@IbD
ff:meer .	ZIK6SR
ff:meer te	=<6IEo
ff:meet is	GMK=_W
ff:meet {x}	ZI@HSF
ff:mehr .	GIgAEB
ff:memorial day	aDGLAG
ff:merci de	=?IA<l
ff:mes .	>HbICK
ff:mese .	@J:^DS
ff:mesi .	8>0dYO
ff:mesi di	QGQB>Z
ff:met #	BXaLM@
ff:met de	W<JBa@
ff:met een	LSeAH=
ff:met vriendelijke	Db2X=W
ff:met {x}	]L3F5_
ff:meter .	UJYH=G
ff:midnight on	[L=MCQ
ff:migliori saluti	@I:FbF
ff:minut .	OG<JPa
ff:mise en	bV8?<B
ff:mit .	YE:LEU
ff:mit dem	HE?IBj
ff:mit der	_dZ>T+
ff:mit freundlichen	9_>M5[
ff:mois .	:D[b:5
ff:mon {x}	>I?JSU
ff:monat möglich	bHJLK>
ff:monate vorher	JKoFF:
ff:monday {x}	KC:J;d
ff:money .	2Y^GSP
ff:money on	<JAJbK
ff:month .	aTQXI=
ff:month and	]JH>DV
ff:month at	HMbUI>
ff:month before	@[TJHL
ff:month to	O[CO=V
ff:month until	iLNKB8
ff:monthly payment	ZH<LL_
ff:more than	]G5I@Z
ff:morn .	9LPGUY
ff:mot runs	HKAM>e
ff:mr .	>>YI>S
ff:mr ashworth	JM?LMa
ff:ms .	DLCNIg
ff:must be	^YaOC4
ff:must have	3INLZX
ff:must reach	9JNOLh
ff:must tell	=C]MFO
ff:mwst .	CaUJ?@
ff:más tardar	3g5BDO
ff:möchten sie	ECaJIC
ff:möglich .	bBZA<=
ff:n #	:EaJEU
ff:n .	N<3D2r
ff:n'a pas	@DFW>]
ff:n'avez aucune	CK<LMi
ff:n'avez rien	<?aIBX
ff:n'est pas	TF<IT[
ff:naar de	_ER?9J
ff:nach #	>J<GCk
ff:nada .	;VWFAO
ff:name :	6HXJ>V
ff:name of	eK=L;C
ff:nd payment	L]OOO<
ff:ne le	LBBIDd
ff:ne sera	WDT^B?
ff:ne vous	9=299w
ff:need .	,:8GVj
ff:need a	K>FEIa
ff:need the	LJAHbG
ff:need to	"7XZ8e
ff:new balance	EI:LMd
ff:new card	2=jG@F
ff:new one	7V]D?J
ff:new ones	HNdMK:
ff:new rate	JMCONc
ff:new year	@HR]:U
ff:next bill	9K[NJY
ff:next day	IJPaE8
ff:next inspection	KL<LKg
ff:next one	INQ^>Q
ff:nicht .	=V0M8j
ff:nicht ?	7T9G=a
ff:nicht bis	CIaAII
ff:nicht drei	NLfCM?
ff:nicht mehr	>BYL6Y
ff:nicht von	GGOa>M
ff:nicht vor	IN?H[T
ff:nicht zu	8cXKBA
ff:niente .	6E;@9l
ff:niet ?	<PAFP_
ff:niet mee	VA@LA]
ff:niet meer	P6^-KS
ff:niet nodig	6_MJ=L
ff:niet over	>cEKGC
ff:niet te	a?P>>R
ff:niet voor	IKNM>a
ff:niks dan	FK^S5B
ff:no .	UB5W1_
ff:no :	]K9L?V
ff:no cash	?FaJ=I
ff:no change	7FcFAE
ff:no charge	=KaMYB
ff:no extension	LN8KHi
ff:no fee	cK/K>d
ff:no further	]FSE>I
ff:no hace	@DXaEH
ff:no hacerlo	eJUGK9
ff:no hay	XAK_:I
ff:no le	B@SHVP
ff:no lesson	THBW;V
ff:no lo	TG5]3[
ff:no longer	T>UUQF
ff:no me	XEYA5N
ff:no money	cMHK]9
ff:no more	WG[D@D
ff:no need	6FLK9e
ff:no obligation	CKFNLb
ff:no se	&0VUT[
ff:no te	8ZF^.P
ff:no tiene	NSB?1a
ff:no use	DY<I:g
ff:nobody will	OMaLCF
ff:noch bis	TJ4Q>a
ff:nodig .	5^FGVI
ff:nog een	<>RZVB
ff:non ci	:DW=2i
ff:non deve	4Z<44j
ff:non oltre	@EYKaE
ff:non si	BKiDB=
ff:non è	Z>^=a9
ff:nos salutation	<AWQ;]
ff:not a	+E[H;l
ff:not be	NJYG?Q
ff:not for	HaaC<=
ff:not have	CL8NIn
ff:not later	JKTL<Z
ff:not need	G9gKEI
ff:not paid	UH6J>c
ff:not pay	6?<KBv
ff:not receiv	MKcMM5
ff:not renew	KKrLL.
ff:not the	aM>MLR
ff:not to	<LAK:g
ff:not transferable	JKfLK?
ff:not valid	@J2I>q
ff:noth .	0>[BL[
ff:noth and	>K]_<A
ff:noth for	=a@MBP
ff:noth further	>=8LJt
ff:noth is	):AJCx
ff:noth more	H?>LIj
ff:noth to	.59EPx
ff:noth will	?LcKBE
ff:noth you	?:YIY]
ff:notice .	OA:YS_
ff:notice :	GL@JFc
ff:nous avant	FP=Jh?
ff:nous vous	RY[A5G
ff:nouvell de	A[AaW8
ff:november #	ILALFe
ff:now #	ALaMJF
ff:now .	0GTFVZ
ff:now :	a[ZNI9
ff:now due	:@NNNi
ff:nr .	0?*FVe
ff:nulla .	?<]><d
ff:number #	SJ?JH_
ff:number :	>I=MFp
ff:number of	jGfJF1
ff:nächste abbuchung	;FMKHe
ff:o en	H@]F@S
ff:o por	j@SGC1
ff:objet :	DK?M@l
ff:obligation .	CKFNLb
ff:of #	S9JU;T
ff:of a	LLLG@^
ff:of each	fDRJKF
ff:of expiry	@M@NLn
ff:of it	UKUJ;L
ff:of rs	QY2H8T
ff:of that	;G8LHo
ff:of the	OJ@>^P
ff:of this	[SOH>O
ff:of us	L[UN]:
ff:of your	AWMH8^
ff:of {x}	D@1FIy
ff:of ¤	a;NHML
ff:off .	GBcINI
ff:off for	gEEJ<G
ff:off if	qKNOO-
ff:off the	aJ;aU;
ff:off your	:GNaCY
ff:offence .	?MZLb:
ff:offer to	aKPN8I
ff:office .	aHSL@L
ff:office by	6^[M@F
ff:office clos	?H<H^Y
ff:oggetto :	>E3J>v
ff:oltre il	CGaL]?
ff:om #	BD>GcE
ff:on #	HaS^Z:
ff:on .	-=W6Fc
ff:on :	;GbJh8
ff:on a	4DMH5e
ff:on account	aFEMUE
ff:on after	XJfDC/
ff:on as	eM;FDM
ff:on by	=G6JGp
ff:on file	<G]HYD
ff:on for	?HOo2,
ff:on it	QBTK7V
ff:on ne	>=NGYR
ff:on or	8J[DQV
ff:on that	jKSJB.
ff:on this	8IOHF]
ff:on time	aNHJFC
ff:on {x}	7OKEYa
ff:onderwerp :	FI:KAm
ff:one .	RGR?HP
ff:one ?	N27I8h
ff:one day	YFZK];
ff:one go	]I<HCL
ff:one in	ZGdMG:
ff:one of	bMQLDF
ff:one year	?G[I?O
ff:only .	6D4DZ]
ff:ons niet	f@FJJ@
ff:op de	HO07j=
ff:op {x}	U@?QMW
ff:open balance	?NENLk
ff:open day	VLaMW;
ff:open memorial	aDGLAG
ff:open on	NM;MAf
ff:open the	HMgHCM
ff:opzeggen kan	aCBG=Y
ff:opzegtermijn .	MMgCK>
ff:or #	;C5Ij>
ff:or a	VG=L<b
ff:or ask	]NXOK@
ff:or at	eDZMC9
ff:or before	>LPIXV
ff:or card	QM@N]G
ff:or ring	@]XNDN
ff:or the	Z@=I6Z
ff:order by	CJ=MBk
ff:ore #	TUHR8R
ff:other half	bNLNEC
ff:other ¤	GN?NDj
ff:otherwise .	dNe9F2
ff:otherwise the	QN<B]J
ff:our bank	[MKN]=
ff:our client	9JEJDl
ff:our company	GMBNKe
ff:our record	dEI]F>
ff:out .	S>[FKI
ff:out at	CJ@LRX
ff:out by	4CYJWT
ff:out in	B@=L^S
ff:out of	?>dBUG
ff:out on	ZE'P[U
ff:outstand :	4IOOOl
ff:over #	/[WYa>
ff:over .	8F^?CS
ff:over te	;b@IX?
ff:over the	CH<_Da
ff:over ¤	[J4L:^
ff:owe us	D?KNHf
ff:owed at	CC4LCo
ff:owing .	9NVON]
ff:p .	7GZIaG
ff:p a	kK^KB/
ff:p m	Y?QGQI
ff:pack lunch	EMFGe>
ff:pagato il	cQ7FDA
ff:page #	bK;K<V
ff:pago :	@^LMLN
ff:pague en	@aBMLT
ff:paid #	JNKNEa
ff:paid .	ZJWJ:C
ff:paid :	jM_NL1
ff:paid by	mDFJY:
ff:paid in	,I@LAv
ff:paid on	+J@L>w
ff:paid to	;KNM^K
ff:paid up	:K<L=o
ff:paid with	7M?MXZ
ff:paid {x}	=I^J9a
ff:paid ¤	?KWLOT
ff:par chèque	dHULJ8
ff:par la	@I5_XM
ff:par mois	>Jn:=8
ff:par virement	aD:EaK
ff:para el	^V,@LR
ff:para la	@IV]V=
ff:park .	4LXLFa
ff:part eur	eNOOM;
ff:part of	6JKMMf
ff:part {x}	O>GLIU
ff:partir de	S>ZW:B
ff:partir del	OCaTa0
ff:partir du	YX8E;H
ff:pas .	IGCNGf
ff:pas de	]DNS2I
ff:pasaremo por	?BXJGS
ff:passé ce	H@TaW?
ff:passé cette	ZFXW99
ff:patient :	?LEMBf
ff:pay .	6TPJVZ
ff:pay :	=I9LMj
ff:pay a	RaDa@9
ff:pay at	SFCM:V
ff:pay by	Z6BF:]
ff:pay date	FMCMMb
ff:pay for	=MaI=L
ff:pay in	qDGKE/
ff:pay it	b9=KIP
ff:pay the	WCYJc:
ff:pay until	FLHKAe
ff:pay within	:IZNZK
ff:pay you	6KEL]b
ff:pay ¤	Q;SZ<Q
ff:payable :	DLMNNa
ff:payable by	ML>M9f
ff:payable in	aJUVD?
ff:payable to	HFCMJa
ff:payment #	a@KLJG
ff:payment .	<<1BUu
ff:payment :	UD<NLX
ff:payment by	dI?OA@
ff:payment due	eFKKGA
ff:payment for	EL?a?X
ff:payment on	gGLMKB
ff:payment plan	jL<LZ4
ff:payment ¤	>lZOK9
ff:penalty is	PM>NJX
ff:penalty of	bM;H?D
ff:penalty ¤	;K?M=l
ff:per day	_LTJT:
ff:per il	SU164[
ff:per iscritto	AE_X5L
ff:per la	;EHE_M
ff:per maand	HIaW@D
ff:per month	gLFLL=
ff:per un	]BTR8B
ff:per {x}	>aTP/O
ff:period :	_LhKB2
ff:period {x}	^C?KEI
ff:person .	WL=MWJ
ff:photo id	QH4E^L
ff:pick up	6GDM=p
ff:place .	9FaF?U
ff:plan .	=F?U=d
ff:plan ¤	4IKLIi
ff:planung für	HLGJa@
ff:please !	aE;D0Q
ff:please .	_JWI5K
ff:please bring	]K1@5a
ff:please disregard	AO>NMh
ff:please do	A?CMgN
ff:please don't	7DCMAm
ff:please ignore	@NFLKf
ff:please keep	Z>7N?Z
ff:please pay	Y@aJPC
ff:please sign	7LUM9f
ff:plus de	SKZV>B
ff:plus rien	;@EHDi
ff:pm .	LL@I5f
ff:poi ?	FTaJF@
ff:poi la	XGU>7V
ff:point .	@LbMGC
ff:policy will	YJ@KI]
ff:pool open	eDGLAC
ff:por #	=@F>?d
ff:por escrito	@VQFCS
ff:por favor	g:<EXA
ff:por la	?POCEa
ff:por otro	BFY_B2
ff:por su	5W_DER
ff:por transferencia	f>;IEC
ff:por un	;TZO@K
ff:post office	L@9K@a
ff:pour #	XFLZZ=
ff:pour la	=AR@_J
ff:pour le	OA9GGe
ff:pour les	;R<F>e
ff:pour un	FVHR7X
ff:preavviso .	FMj@@F
ff:premium :	@M]MLI
ff:premium is	YHUJL5
ff:premium ¤	CMaLKC
ff:price .	BEVZ;T
ff:price is	DI:M]R
ff:price ¤	<N;M9k
ff:prima .	>IaDPG
ff:proof of	>JaJ:O
ff:provid .	^MVMQ@
ff:préavi de	HMaKOG
ff:put in	DNi?[7
ff:put the	@GWK[F
ff:que el	CZLLe9
ff:que hacer	2XHB;d
ff:que la	S]Z?8?
ff:que no	8O>CZa
ff:que se	9BVJCY
ff:que usted	EV^JJ=
ff:question ?	7_PB7T
ff:r #	@b7F1]
ff:r .	=?:G;n
ff:rata entro	aLLLEC
ff:rate #	:FUJB[
ff:rate ¤	FM<NKf
ff:re :	@F6G@n
ff:reach us	<FfLAH
ff:reach you	BIENCe
ff:real tree	EIIM7n
ff:receipt .	AKQM?W
ff:receiv .	AI<L]Y
ff:receiv after	oM?JA5
ff:receiv from	IOAOLb
ff:receiv it	aNMOIE
ff:receiv {x}	8H:G_U
ff:receiv ¤	bKJOLC
ff:recibo de	<E9DFq
ff:recibo se	8[TG=P
ff:reconduit pour	FIcUF:
ff:record show	gHEMJ>
ff:ref :	DL?NIh
ff:reference .	aLVLEC
ff:remain ¤	TI@HaI
ff:rendez vous	?DcF^0
ff:renew .	CLi8NC
ff:renew at	AZeLB8
ff:renew before	NOdOO>
ff:renew in	^LG<_7
ff:renew is	MNlMH5
ff:renew on	VG?^?N
ff:rent ¤	7C_JEQ
ff:repart pour	D[X^J1
ff:reply to	EN:a;g
ff:request for	@LHMGc
ff:requir .	4?CKHq
ff:rest by	iJOOM8
ff:reste dû	9BKONi
ff:return it	?H9NKo
ff:return the	HG<M:m
ff:return to	BKaLa8
ff:rien ne	<CST;U
ff:rien à	EPRA:Z
ff:right to	aDFH@L
ff:ring us	^XSIE>
ff:rinnova da	GMcLKC
ff:rise to	hNOOO:
ff:roll over	<I[aA2
ff:rose penney	7LGMMs
ff:rs #	7Z@G8l
ff:rs .	f<aCM3
ff:run out	>JcJY>
ff:runs from	]F8KI[
ff:réglé #	R':MMV
ff:s #	=HRa>L
ff:s .	?D2F:t
ff:s ¤	4G[GUO
ff:sagen sie	@HNU^;
ff:salary #	BMCNKa
ff:saldo anterior	>JDMMh
ff:salutation distingué	TGUR>Q
ff:same .	K@BNJa
ff:same day	bKUIV:
ff:sans frai	>=DH]M
ff:sans nouvell	A[AaW8
ff:sans objet	GLDNKc
ff:sat {x}	2C=YR[
ff:saturday {x}	8YN]8M
ff:say so	=aLL<V
ff:scadenza :	HJDMEg
ff:schedul for	=KINKf
ff:schicken wir	B[3DMh
ff:school {x}	DMAMFf
ff:se cargará	?G9GHm
ff:se invece	ASG]?N
ff:se le	VJ:G@_
ff:se lo	?UQI8Y
ff:se non	1UT;RR
ff:se prorroga	BDX>@U
ff:se renouvelle	@@8EZd
ff:se termine	FB7I?l
ff:seat #	4G6EYP
ff:sech wochen	>ESMUM
ff:second half	Q@HG@U
ff:second payment	mJNNJ4
ff:see it	BGaLHF
ff:see the	aJPK3R
ff:see you	><GDNe
ff:sehr geehrte	EH@JEd
ff:sehr geehrter	BI?KDf
ff:sei mesi	]EAK^;
ff:sein .	[HUL=E
ff:seis mese	:CZZCC
ff:seit {x}	IFOICa
ff:selbst .	SI;BWW
ff:sell you	GLBLLc
ff:send a	6FVIaK
ff:send it	XYGJ<M
ff:send the	U=SA6W
ff:send us	a<<JTS
ff:send you	WMaOJ?
ff:sent to	D^BL@R
ff:sepa mandat	L^:JBL
ff:service .	RGQ@VM
ff:service due	HM:LHk
ff:sgd #	DL?NIg
ff:shall be	UDEY>R
ff:shop .	SIdHI=
ff:should be	0EDL6w
ff:show this	9HEKGi
ff:si no	OY8jT6
ff:si rinnova	AFcFAK
ff:si su	HK>J@g
ff:si te	>FQ_<F
ff:si vous	N2a?WA
ff:si ya	W>P>9U
ff:sich der	HGOe=0
ff:sich um	GGV8BS
ff:sie #	6Ac;7V
ff:sie bis	ADCcY>
ff:sie bitte	8EUF_G
ff:sie brauchen	5aZE;H
ff:sie das	@JT[DK
ff:sie den	aCRJ2M
ff:sie die	[9WH]<
ff:sie es	YF^J;A
ff:sie für	Z?=YEX
ff:sie haben	8OaBEM
ff:sie müssen	U[<>GY
ff:sie nicht	0afKNC
ff:sie sich	UF[?8L
ff:sie sind	>C:TFe
ff:sig .	;G:H7p
ff:sign .	/ITLaY
ff:sign :	aICJT@
ff:sign before	KMBNbC
ff:sign by	<F:KaU
ff:sign up	:HGJ?c
ff:signature .	@JGIaP
ff:since {x}	TZNH4K
ff:sind wir	YL@a@J
ff:six month	?Kc[B5
ff:slip below	OOaOLA
ff:slot .	UM>N;c
ff:smt .	CN:NNj
ff:so .	CGNZ@N
ff:so it	=MWNMQ
ff:so no	?I=K;k
ff:so please	p8VL[,
ff:so that	;EYIaG
ff:so there's	;?YL>_
ff:so we	9H_?AN
ff:so you	7aaJ=>
ff:so you're	9_ENKS
ff:so your	aF9I]N
ff:solo .	XDcKH;
ff:soon .	6CgI;W
ff:sorry to	;JeLIH
ff:sort it	^EAM>K
ff:spese di	FKFLHa
ff:spätesten am	>HJMGa
ff:sr .	QCFC=^
ff:sra .	2WTD3Y
ff:st of	aCaMN@
ff:standard rate	KNaONB
ff:start again	@DXJHY
ff:start on	aL1KB]
ff:statt #	?HIH?e
ff:statu :	6KHL;l
ff:stay at	CL=LEj
ff:stay on	9GiJRF
ff:stay open	FOFOEd
ff:stay with	ROdX@;
ff:steht .	HLGJa@
ff:stellen sie	MN]Na<
ff:steuer #	DM8LHk
ff:stop on	?C2G<m
ff:stop work	XD_A=D
ff:straight away	7BZMYX
ff:su abono	FGAIaC
ff:su cuenta	U^2C>P
ff:subject :	FKAJ1s
ff:subject to	_JXMO;
ff:sufficient balance	Yc;NH<
ff:sul conto	Id@B<B
ff:sulla carta	?HU[@M
ff:sum of	JO>OOe
ff:sur la	T^@K[>
ff:sur le	WH<E4b
ff:sur les	J[]LI=
ff:sur votre	=?9DWi
ff:surcharge ¤	@MHNKg
ff:switch off	=KfMEM
ff:t .	?GaI4T
ff:t m	/a<WQR
ff:tag frau	BI>KCi
ff:take it	NCQ]>O
ff:take the	TJaY8F
ff:take your	WFVMa<
ff:taken from	QK;NKa
ff:talk to	JMdLD>
ff:tard le	SEZG=S
ff:tardar el	6a6BDY
ff:tarjeta .	]FXLF?
ff:tax #	JN;OMg
ff:tax deduct	DNCONc
ff:te bellen	gBHKK=
ff:te betalen	CFAKGf
ff:te doen	=BSCCa
ff:te lo	Y]9BAK
ff:te maken	;b@IX?
ff:te voldoen	AFHNMc
ff:tea .	iGJL5E
ff:tear up	2NLONn
ff:tell the	6GjU;H
ff:tell us	)^VEIT
ff:tempo fino	V@BKA_
ff:tempo indeterminato	FL?JId
ff:term #	4E+JB~
ff:term .	;KAJdQ
ff:term :	eYCMJ=
ff:term {x}	RC:J=W
ff:termine le	FB7I?l
ff:terug .	@I[<ES
ff:th instalment	lKKON6
ff:than {x}	RETF4R
ff:thank you	RF<?_O
ff:that .	A?m>;>
ff:that date	hKVG[+
ff:that day	dAbRA,
ff:that is	;H@N[O
ff:that it	aGE5Ga
ff:that it's	?MEc8Q
ff:that the	7_>[S_
ff:that was	@K@MKl
ff:that we	]_8C6V
ff:that you	@IGFZW
ff:that you're	9NGm?4
ff:that your	6Ga?_>
ff:that ¤	bI>MMO
ff:that's ¤	?NGO@j
ff:the #	Q?YT;L
ff:the above	<HKMJh
ff:the account	TnGIA3
ff:the agreement	L^^LJ:
ff:the back	kHUJ9A
ff:the balance	nIZK?6
ff:the bank	UU?F[J
ff:the bar	_GBEZ8
ff:the big	HJ=M[L
ff:the bin	8L;MaW
ff:the board	ULDN>a
ff:the boiler	<M^@ZB
ff:the book	fH3Jb6
ff:the box	?HH]<S
ff:the branch	>EWLEV
ff:the card	:a<ZSS
ff:the charge	lLBMF:
ff:the claim	@KEM:l
ff:the committee	FHMAdF
ff:the company	>LDKa]
ff:the cost	?<IMGl
ff:the council	3EXL<d
ff:the counter	S[7JXK
ff:the country	BHaC@M
ff:the course	aL3L4a
ff:the date	JF[M@P
ff:the day	MEbE.O
ff:the deposit	cMCJ<L
ff:the desk	EE^G0V
ff:the door	=JOBaK
ff:the driver	:K?M[R
ff:the enclos	=DUM/i
ff:the end	8FSHA]
ff:the file	O]YNI<
ff:the first	W<[D,M
ff:the flower	GMEL>f
ff:the form	3KaCVa
ff:the fridge	=LBN>h
ff:the front	MLfW:5
ff:the hall	BJ<BcF
ff:the hear	BNHOHd
ff:the house	UHUH<S
ff:the keys	?KaK8R
ff:the landlord	<LEI=e
ff:the last	nCEW/8
ff:the latest	9M;MX_
ff:the licence	bJSI6J
ff:the list	=L:>a[
ff:the lock	MMaM9Y
ff:the lot	5K?M]T
ff:the name	aDJ@<S
ff:the new	%Q?[He
ff:the next	OTX^B>
ff:the night	aC@M>J
ff:the number	A^SK<P
ff:the office	4BbB1d
ff:the old	^HKI5S
ff:the one	eD7I:E
ff:the original	IOFOFd
ff:the other	MJaM>B
ff:the pack	?MPOJ_
ff:the payment	DKHNHe
ff:the plan	@CKEDa
ff:the policy	mMCJG8
ff:the price	8D3>We
ff:the public	7If?5D
ff:the reminder	>M^MFQ
ff:the rest	f?OI?B
ff:the right	bC5IAW
ff:the road	LLgNL:
ff:the roof	EM@LTZ
ff:the school	aOINV=
ff:the second	X:AK>X
ff:the secretary	@KTLOT
ff:the slip	SLbL>D
ff:the summer	GMeW@<
ff:the tax	dD@MAG
ff:the test	aH]NA:
ff:the unit	ALR][<
ff:the wait	]GgO-<
ff:the way	DJ>L?g
ff:the week	FESH2f
ff:the year	8G8f7[
ff:the {x}	m@<H7>
ff:the ¤	-F;Lk@
ff:them .	"Eia2J
ff:then .	X@g</>
ff:then and	aGHI?Q
ff:then on	NE9j5I
ff:then the	WIW];@
ff:then you	CWdLL=
ff:there .	=ZVNJM
ff:there is	/DIUTa
ff:there'll be	=J?MEm
ff:there's a	9ZlF3>
ff:there's noth	52MIUl
ff:they are	aHG[:S
ff:thing .	0^2H?p
ff:this .	GMaNLF
ff:this certificate	DK8I>j
ff:this is	:7QDPd
ff:this letter	VB;ET[
ff:this one	Q[SF=G
ff:this page	Y@^LDD
ff:this time	9G?GU[
ff:those who	^IAH:O
ff:three month	LMaNMD
ff:three year	BK4I>t
ff:through the	>IAK_Q
ff:through {x}	I[/[QK
ff:thu {x}	EI;Km8
ff:thur {x}	>LGKWV
ff:thursday {x}	SI8JTS
ff:tiene que	)aJ?SW
ff:till #	BN>OFi
ff:till {x}	OGPK9[
ff:time .	MLM:9e
ff:time :	GMBMaB
ff:time on	@^:a@B
ff:to #	DBdU"M
ff:to :	4KALKw
ff:to a	nABD:I
ff:to account	6_HOJX
ff:to all	7L9a7c
ff:to and	IMDM=g
ff:to any	cGeLF.
ff:to avoid	_cCHH4
ff:to be	7:NPaS
ff:to book	=E:LfC
ff:to cancel	2gR?a4
ff:to claim	CMGNDg
ff:to come	=LaM@U
ff:to continue	DHtKM,
ff:to do	)SAB4m
ff:to drive	KLkMF5
ff:to extend	LMbNLA
ff:to get	OLVF?V
ff:to give	IZ?OKW
ff:to go	(Va9/a
ff:to have	TBaZ:A
ff:to keep	7B~F?,
ff:to leave	GNhOK=
ff:to look	<^bM?H
ff:to make	4JXMHZ
ff:to month	6]HR>Z
ff:to mr	MI7L7k
ff:to our	5J]@ZU
ff:to pay	IV.X9c
ff:to put	GNfNK>
ff:to renew	ELrMH2
ff:to say	CLTa=B
ff:to see	<FaJ@M
ff:to sign	?JVJWJ
ff:to stay	DMpME2
ff:to stop	7X_HBD
ff:to tell	GGfLa2
ff:to the	^7C2VQ
ff:to this	EM9a:h
ff:to us	CEbI?N
ff:to you	E?KF6d
ff:to your	P=0U0n
ff:to {x}	S84@@l
ff:to ¤	YAMF8P
ff:todo el	EFCL?h
ff:together with	C^6MIb
ff:top up	bCMLDF
ff:tot #	>?9A2q
ff:tot en	VZ+A0Z
ff:tot {x}	.NR^a;
ff:total #	HD<J:j
ff:total amount	fG[NI8
ff:total charg	@J<LEo
ff:total due	_LCL<K
ff:total now	=AONNf
ff:total ttc	fH9NL?
ff:total ¤	ka-F&<
ff:totale #	MC4LHa
ff:tout seul	TDdEA;
ff:train on	RHDK=T
ff:transferable .	JKfLK?
ff:tre mesi	GIKC?^
ff:tres años	Sa3?VP
ff:troi jour	HMINMa
ff:très vite	D[TD9T
ff:trésor public	dB?HGB
ff:ttc #	fH9NL?
ff:tu tarjeta	=IeH>E
ff:tues {x}	KOGOGa
ff:tuesday {x}	AHLMDd
ff:turn up	=J;LZ[
ff:two month	:KiJIN
ff:two week	CJ4LFr
ff:u .	>GVCBZ
ff:u aan	GICC>i
ff:u dat	1?J?Ne
ff:u de	HA_U>F
ff:u doen	CHGLEd
ff:u een	DYG@=a
ff:u hebt	;F2GfW
ff:u het	_AcH9:
ff:u hoeft	NYL9,X
ff:u krijgt	CSBa6U
ff:u niet	ZaAV<B
ff:u voor	^_PG<8
ff:uhr .	Pa7BXE
ff:uiterlijk {x}	I?SF9f
ff:um #	BTZZ<<
ff:um ein	CGL1E^
ff:un abbraccio	YM5]NB
ff:un abrazo	7UH].Z
ff:un altro	ELaQ:=
ff:un an	8P9T2k
ff:un anno	]BQ<TE
ff:un año	;SOR;V
ff:un cordiale	>ACZXK
ff:un mes	VF^=?G
ff:un mois	[;O:;V
ff:unbestimmte zeit	@PM]GD
ff:und danach	4U4FAh
ff:under the	^FML[<
ff:une fois	9Ka@aI
ff:unit #	aM?L8X
ff:unles we	EJ;FaN
ff:unles you	:AcABI
ff:unpaid .	EJJNLd
ff:until #	BISMd>
ff:until :	DH@LFj
ff:until you	BHgIGB
ff:until {x}	Me<CIT
ff:up .	2>MBFl
ff:up by	^>HJ>Q
ff:up for	9I:VYX
ff:up from	FMANFe
ff:up front	@JJMIf
ff:up on	0^>MAf
ff:up the	JK>IDh
ff:us .	A9]BDU
ff:us a	jF>KVB
ff:us before	XN]ON?
ff:us by	;aIEGV
ff:us for	ILcCa>
ff:us have	DKDNGg
ff:us in	<aDZHQ
ff:us know	8DdDVO
ff:us on	YE_MA?
ff:us that	CLBOLg
ff:us to	PXYH9H
ff:us ¤	EAaMAG
ff:use the	hE;JYE
ff:used #	CAHMLh
ff:usual .	7LIOHk
ff:v .	BHHMCe
ff:valid to	HK<KJc
ff:value ¤	cK>MKA
ff:van #	R9aGFM
ff:van de	C>P@bE
ff:van het	9D-U4p
ff:van je	>EEE.n
ff:van ons	<K6<>m
ff:van uw	ZE>CYJ
ff:van {x}	<=UgE>
ff:van ¤	:CH?9j
ff:variable rate	BNeMH=
ff:vast .	=JLY_3
ff:vence el	FD>NJc
ff:verlengd .	]K_AF>
ff:verlängert .	QK:TD_
ff:verlängert sich	=?U[8I
ff:vers le	XRTKM;
ff:vertrag verlängert	AFHO@^
ff:vertragsende {x}	ET>EBa
ff:veuillez agréer	SFWQ=R
ff:vier wochen	:HU?>W
ff:vom {x}	9T1]JY
ff:von #	6AUM1a
ff:von ihnen	KMU_B7
ff:von selbst	HNVG=Y
ff:voor de	:R@DRZ
ff:voor een	>_L<[?
ff:voor u	<OQV9V
ff:voor uw	AaPL=F
ff:vor .	YXOFY7
ff:vorauszahlungen #	AI=LIi
ff:votre charge	?FaJHH
ff:votre compte	3B<EUo
ff:votre contrat	MR5?;h
ff:votre demande	KA;DCg
ff:votre part	WWUSQ;
ff:vous avez	7L^<8X
ff:vous metton	IHJOKb
ff:vous n'avez	C<HE?h
ff:vous ne	9LZAYG
ff:vous pouvez	?9AB_U
ff:vous sera	PY;9>a
ff:vous souhaitez	G=@MTg
ff:vriendelijke groet	Fc9ZAD
ff:vóór {x}	C79ADl
ff:wait .	7H2EGp
ff:wait list	TErM(6
ff:want it	c;JIAE
ff:want to	4[cI9F
ff:was a	9BGMGh
ff:was due	GNFNLb
ff:wat moet	BGFKDd
ff:water ¤	>J;MDn
ff:way .	FKGL=e
ff:we are	LX^?7J
ff:we can	SE)X.k
ff:we can't	HDaaD8
ff:we do	?abMC8
ff:we don't	DGe]O5
ff:we had	CKAJDj
ff:we have	Z@IEZH
ff:we haven't	WM8L@a
ff:we hear	aCDUe4
ff:we hold	7FNLFi
ff:we hope	9MWa?b
ff:we may	XJf@8@
ff:we must	8IUMF^
ff:we need	5XaHXB
ff:we will	VF6D7q
ff:we won't	E7Q@<a
ff:we'll put	?Ke>9H
ff:we'll send	8HLJJb
ff:we'll take	ZHSe8:
ff:website .	hC@K=G
ff:week .	FI[G:S
ff:week before	VIZK;I
ff:week notice	GJ;KKh
ff:week of	:FOIBf
ff:weekend .	aDCK?N
ff:weer een	ZIM_5@
ff:weiter .	=BDdBF
ff:weiter jahr	BEU]D>
ff:weiter und	?L[JDP
ff:well .	V@TLBW
ff:well done	8KAH_N
ff:wenn er	IDN:HY
ff:wenn sie	7KZK_9
ff:werden sie	Z>4><V
ff:what you	BVLa[@
ff:when it	SJAM=a
ff:when you	C?>J^Q
ff:who has	OL=aE[
ff:widerspruch ist	^E?DDK
ff:wie gewohnt	@H?NGh
ff:will be	UAE=]O
ff:will call	QM=NGe
ff:will collect	LJAMLc
ff:will come	9JYI5U
ff:will go	@LSMHY
ff:will have	RKaLBD
ff:will leave	A@aLFY
ff:will not	ZEkD:7
ff:will reach	GJGNLc
ff:will ring	]KQK8O
ff:will show	DILMIb
ff:will still	aM_K<9
ff:wilt u	B6UEDW
ff:wir am	<ITBYR
ff:wir auf	QKUH[@
ff:wir das	TJbHD7
ff:wir den	W<G<>T
ff:wir nicht	EUN]@E
ff:wird .	GCU7AV
ff:wird der	=JPNXQ
ff:wish to	EHhJ:H
ff:with a	YVTES@
ff:with any	GL6JBk
ff:with fine	aNGNFB
ff:with it	BN[^J?
ff:with kind	OKJL@[
ff:with our	=LKLJd
ff:with thank	RCGI5[
ff:with the	3?GAUf
ff:with this	aF=G];
ff:with us	<W>VL]
ff:with you	8I[MEa
ff:with your	M9@C(j
ff:within #	>CGG:n
ff:without a	O@^CQC
ff:without any	IN@NLc
ff:without further	eMEMFA
ff:without it	GKWHb1
ff:wochen vorher	KLa?KL
ff:won't be	[FT;>P
ff:won't open	ENmFH3
ff:work .	2I9JDr
ff:work days	8QHGUZ
ff:worth ¤	?L]NJM
ff:write to	bH^JC>
ff:written notice	>LGJ][
ff:x #	<H=JXX
ff:x ray	ENKOIa
ff:x ¤	0F8LaR
ff:y a	NRK=AX
ff:y el	M8ZC2W
ff:y le	>B8?Ob
ff:y no	Q71dJS
ff:y se	T:JA9a
ff:y si	ET*g[4
ff:ya no	<YaWF6
ff:year #	AJ?FCi
ff:year .	@aQb+J
ff:year and	QD9Z;d
ff:year old	IJ_H_8
ff:year on	CJ7JGm
ff:year ¤	HJBJBd
ff:you .	=XeACJ
ff:you ?	[a_B;4
ff:you and	>K,J?y
ff:you are	FbTE3J
ff:you asked	<I>MFj
ff:you book	@BJNHg
ff:you can	?aH:^K
ff:you can't	U=WGRI
ff:you cancel	IEDEGa
ff:you do	>8IKRe
ff:you don't	9Q][FH
ff:you for	GOB;WW
ff:you get	>K:IUk
ff:you go	6FCJBk
ff:you had	4Y5L^O
ff:you have	Ba1<Ii
ff:you like	GW7==d
ff:you may	BJQ@OX
ff:you must	N@ML<_
ff:you need	15aSNX
ff:you needn't	0R5KEn
ff:you now	HOGOKb
ff:you on	3?HEVa
ff:you owe	D=Aa>g
ff:you paid	cHPIR7
ff:you pay	3R]a[?
ff:you sign	2H^K:X
ff:you so	aCWNM?
ff:you still	=URNES
ff:you tell	BCUK@V
ff:you the	[FKL^<
ff:you to	/^XI4P
ff:you told	ONBONa
ff:you wait	;GVLET
ff:you want	P>>F3m
ff:you were	FIEFaG
ff:you will	OHOI:W
ff:you wish	JNXN>V
ff:you won't	WHS>=U
ff:you ¤	7FALHp
ff:you'd have	4JjVT+
ff:you'd like	<WaKAC
ff:you'd rather	3KHJaW
ff:you'll be	=GDPaE
ff:you'll get	=LYMHT
ff:you'll have	GMaMIF
ff:you'll need	KOfNU;
ff:you're a	ENTL?Z
ff:you're on	SAaK<N
ff:you've done	JN?MHd
ff:you've paid	[M;MAb
ff:your #	^LLK8U
ff:your .	HX>J;[
ff:your account	JL]F9P
ff:your badge	HLiNI8
ff:your balance	CFaNLD
ff:your bank	%ZKJCj
ff:your car	?MYJVO
ff:your card	XNQ:QI
ff:your check	fIVJ?9
ff:your cover	aKlB>/
ff:your doctor	HKbMFF
ff:your first	:L:L^S
ff:your id	HLjL>;
ff:your last	DMPZ<Q
ff:your licence	gI8AZ9
ff:your membership	5FJ_8Z
ff:your mind	Z>MKDM
ff:your money	7I[JB[
ff:your name	?JBGgA
ff:your new	SU5M@b
ff:your number	WDLJ>V
ff:your old	DMqK>/
ff:your own	<YWJOF
ff:your passport	ALDNaF
ff:your payment	C@FKCe
ff:your pension	LLFOHb
ff:your plan	8YIVTL
ff:your policy	gE:@T]
ff:your saving	;LVNIT
ff:your share	ENAOMf
ff:your sincerely	8b8HaC
ff:your subscription	VL@PSF
ff:your tenancy	@N9YXV
ff:your ticket	AJ@IcD
ff:your visa	>GdIFD
ff:your wage	FJGLKa
ff:your ¤	WH8LZL
ff:zahlbar bis	_IaHF=
ff:zahlbar innerhalb	CILMMa
ff:zijn .	HKHNg:
ff:zu überweisen	GdEJF>
ff:zum ende	FLTaD@
ff:zum laufzeitende	MNaILB
ff:zum {x}	NP8R0a
ff:zurück .	YG;NDZ
ff:zwei wochen	AI:LIj
ff:{x} !	5IgNS7
ff:{x} #	kG&?AK
ff:{x} .	KR5F_[
ff:{x} :	c9K[^9
ff:{x} ;	9XB2dP
ff:{x} ?	I=>IUa
ff:{x} a	2hX<PA
ff:{x} al	9D9?Bm
ff:{x} all	BLZE6V
ff:{x} an	<JLVRP
ff:{x} and	5HXCFd
ff:{x} are	9M?NHk
ff:{x} as	2LdH:O
ff:{x} ash	LONOBb
ff:{x} at	OC"EMo
ff:{x} au	@KCGTb
ff:{x} auf	8F<LFl
ff:{x} bis	7TO_LE
ff:{x} bring	ZIAI;W
ff:{x} british	_^NJI1
ff:{x} but	ELKNEa
ff:{x} chf	>@]LBM
ff:{x} con	TH@L^H
ff:{x} de	HH5^F^
ff:{x} e	^G097a
ff:{x} en	X0,@-q
ff:{x} est	FKDNIe
ff:{x} et	;_5aLN
ff:{x} for	6X]C_?
ff:{x} free	6CbHU?
ff:{x} from	>JSMAc
ff:{x} if	=ZHF[N
ff:{x} il	>@WaJ:
ff:{x} im	9T3SPa
ff:{x} in	VAZK7H
ff:{x} is	0FIDWc
ff:{x} ist	>[HI?U
ff:{x} it	ALaLFO
ff:{x} late	8DGJCk
ff:{x} mon	FYHM:a
ff:{x} no	.<3G2~
ff:{x} ohne	aLAMJQ
ff:{x} on	8FhLW9
ff:{x} or	?A"GFs
ff:{x} ore	VVNR8F
ff:{x} paid	?OMONc
ff:{x} payment	;KKMKj
ff:{x} please	PH=K9_
ff:{x} pour	aA6H8T
ff:{x} r	0cDK:L
ff:{x} rent	:DLLKj
ff:{x} se	P@OFAX
ff:{x} si	BBeJ?C
ff:{x} so	(UXGXQ
ff:{x} the	TG<HYN
ff:{x} through	HX>IAX
ff:{x} to	aW6=1U
ff:{x} und	L@/[_F
ff:{x} unterschrieben	aI?NLW
ff:{x} van	=J@F0r
ff:{x} was	YJBL_?
ff:{x} we	NJ=MJd
ff:{x} we'll	;IaKFO
ff:{x} whether	QHRM7Z
ff:{x} will	_GCI@N
ff:{x} with	hG7I>M
ff:{x} without	JNBNIa
ff:{x} y	U=@QGX
ff:{x} you	QKfNI:
ff:{x} your	ALGLEc
ff:{x} {x}	(ZND-o
ff:{x} ¤	qQ3GC<
ff:{x} à	h9.A9M
ff:{x} è	:ZBIC[
ff:¤ .	2d]+EO
ff:¤ am	eGGOM=
ff:¤ au	cL>GBT
ff:¤ im	<OjQH0
ff:¤ iva	CIaIHC
ff:¤ le	V?ILMN
ff:¤ par	=Jj<=>
ff:¤ se	dF7LIM
ff:¤ sera	:IaDCK
ff:ª .	>TaHBB
ff:ª rata	VX@HCI
ff:º {x}	X]CJ@8
ff:à #	YOI;2X
ff:à défaut	fCZY:6
ff:à faire	7PMIEa
ff:à l'ordre	^IIL_:
ff:à la	SBa0AT
ff:à partir	YX8E;H
ff:à régler	^G>IHM
ff:à très	:YR[7P
ff:à votre	O@eD=B
ff:à vous	IF6AU]
ff:è a	^8Ga>H
ff:è di	<Jd47^
ff:überweisen sie	jJEG>9
first	KL#WFZ
ka:after	CBpQ<>
ka:already	<C@D>r
ka:amount	eC7A;W
ka:apply	D=Y,aN
ka:before	HJf1DQ
ka:bill	;EKaTU
ka:born	;IQK>d
ka:by	EIBIFi
ka:can	M>?TWW
ka:cancel	b=IZ?I
ka:closed	Z66;Ea
ka:contract	K>Ya3I
ka:cut	q:3.UE
ka:dated	MCaO-S
ka:day	T=PL?U
ka:debit	OhMD=H
ka:deliver	Y;W4EQ
ka:discount	Y@W=-R
ka:dunning	fGI;JG
ka:ends	7:LJa[
ka:form	K:??_V
ka:free	":EGJs
ka:goeson	%Db[KO
ka:guarantee	KADJ6e
ka:instalment	IWbK;D
ka:insurance	PAZQ3P
ka:itself	F8TIPT
ka:lateby	aAHK=Q
ka:leave	R/Fu?E
ka:money	]NKG8W
ka:month	DOmG/G
ka:must	M4d6RI
ka:new	BIeOKG
ka:not	J7WWAZ
ka:notice	^Of0R2
ka:offer	JET9RP
ka:owed	X_CH<O
ka:paid	B>7I6w
ka:pay	e7<<>]
ka:period	R8F[SN
ka:permit	>QO8%g
ka:please	X=BCUR
ka:premium	6PCR.o
ka:price	?LS<5f
ka:received	66V?Ik
ka:refund	5KPRK_
ka:renew	&DelL6
ka:rent	>@QML^
ka:send	F:CPVa
ka:starts	Y6M^2P
ka:subscri	aMPb=;
ka:tell	<=WRMW
ka:thanks	G=AD9o
ka:trial	>AdVV7
ka:unless	Q>][>B
ka:valid	E:O4,h
ka:visit	@>Z9H^
ka:want	M=QWLL
ka:week	-EQ<Dk
ka:within	K7:WVW
kaa:after lateby	WIa7>K
kaa:after money	MDYJb@
kaa:after not	WL^^<4
kaa:after we	PV2KYT
kaa:after year	HLGIGa
kaa:after you	BRZ95U
kaa:already month	9Eaa9@
kaa:already not	:C@DVd
kaa:already you	1YHJ5b
kaa:amount owed	eLSML;
kaa:amount you	L;BJ@c
kaa:apply you	WIT>LO
kaa:before month	;F_9<O
kaa:before tell	9KS??a
kaa:before we	dHJJ>B
kaa:before year	FDCI8f
kaa:bill before	^FDL?L
kaa:bill money	0Va;^O
kaa:bill not	8NBJJj
kaa:bill you	G@#YcP
kaa:by closed	KJKLCd
kaa:by day	@MQIIa
kaa:by from	CMYQ4W
kaa:by lateby	CNFADj
kaa:by money	hG@K9G
kaa:by new	_M5K@T
kaa:by owed	HnYF75
kaa:by pay	:LJLEl
kaa:by we	@G<J<n
kaa:can by	/M9A^h
kaa:can cancel	2J6]ZU
kaa:can not	RH]W1K
kaa:can pay	9N_MEL
kaa:can we	5N:<gN
kaa:can you	:FS6Fi
kaa:cancel before	>^YGMB
kaa:cancel contract	PM?GLb
kaa:cancel day	JLrGL,
kaa:cancel lateby	EJk=J5
kaa:cancel month	HDF4Hc
kaa:cancel not	<CV>_>
kaa:cancel notice	XZUDG@
kaa:cancel we	cCU<L9
kaa:cancel you	bD,1H^
kaa:closed we	>E>H^K
kaa:contract cancel	aI>AIK
kaa:contract month	CGQN=a
kaa:contract renew	TJ7cA@
kaa:cut you	XKVG<H
kaa:day after	UY;IFa
kaa:day before	2GC@:o
kaa:day from	?N@MEi
kaa:day year	@JZaE:
kaa:day you	59kCQA
kaa:debit money	biBW;/
kaa:debit not	4Dg4]6
kaa:debit you	Z[WN9;
kaa:discount you	WJ5HCb
kaa:ends dated	7KGICi
kaa:ends not	?J?[aE
kaa:ends you	-EfWGC
kaa:from by	IL=NCf
kaa:from money	@D0I;s
kaa:from we	BLdNH=
kaa:from you	lWXF'5
kaa:goeson after	ENaFTB
kaa:goeson by	INaKHF
kaa:goeson month	AYS=ES
kaa:goeson not	IMcACH
kaa:if already	iC8FZ8
kaa:if apply	>KDAYZ
kaa:if not	9C_aEI
kaa:if pay	=DG>ZV
kaa:if renew	=EZR@N
kaa:if tell	:AJAWX
kaa:if want	SLcH<A
kaa:if we	0GfV9D
kaa:if you	U@a@X?
kaa:insurance by	7M?^H]
kaa:insurance cancel	qJ@8E6
kaa:insurance ends	LOU=]I
kaa:insurance premium	>MaMJW
kaa:insurance renew	5M9p8?
kaa:insurance you	K[ZD?D
kaa:itself money	DNLaBC
kaa:itself renew	FJWY@J
kaa:itself you	KI>GJf
kaa:lateby day	QBQaO<
kaa:lateby month	;DW@I[
kaa:lateby trial	BEfHB<
kaa:lateby you	UGPV9H
kaa:leave not	^L[IJ?
kaa:leave you	O<QSDR
kaa:money already	8KXa@D
kaa:money before	][KJA>
kaa:money by	hbUDa(
kaa:money closed	jGFJG7
kaa:money day	]K=NJH
kaa:money debit	aQP?F<
kaa:money from	VaPA;>
kaa:money if	gMDLE?
kaa:money month	BBdUCH
kaa:money new	f@Z^@,
kaa:money not	J>:ZST
kaa:money paid	"DIKJ~
kaa:money received	1JKNMo
kaa:money refund	7CaKBW
kaa:money subscri	<KYMKN
kaa:money we	2?^LHZ
kaa:money week	2W2DT^
kaa:money year	VT_Q0=
kaa:money you	ah8:/>
kaa:month after	]Sa??9
kaa:month before	/7c9EV
kaa:month by	PM^;@L
kaa:month money	1<^^3H
kaa:month premium	>FGNNh
kaa:month price	@LaP?G
kaa:month we	ALCC?j
kaa:month you	?QkBG5
kaa:must by	BIaJ<L
kaa:must new	HNpLH.
kaa:must not	GMEE4g
kaa:must paid	dM5_B8
kaa:must tell	_Ha?@;
kaa:must we	^DQ@Z<
kaa:must you	1KXE>[
kaa:new day	<NHNLa
kaa:new debit	@_aJJ;
kaa:new not	>MYKLQ
kaa:new premium	;H4LOo
kaa:new starts	;K=IGg
kaa:new subscri	>JGaEU
kaa:new year	[FRb:<
kaa:new you	6Ia4[J
kaa:not after	8MCEDh
kaa:not apply	NEDF@_
kaa:not before	LIdMEA
kaa:not by	ULaUH8
kaa:not can	QIXY?F
kaa:not contract	GK;aDK
kaa:not cut	aMFJIO
kaa:not day	fKND9>
kaa:not debit	2CaT7S
kaa:not dunning	NI8?>_
kaa:not ends	WMVIX=
kaa:not form	AF?CZ_
kaa:not goeson	BDmK-E
kaa:not if	T=aY,D
kaa:not insurance	>HvBD+
kaa:not itself	:KdDDU
kaa:not lateby	INHCNa
kaa:not money	ACF_=W
kaa:not must	@7+;c_
kaa:not new	<JcGU>
kaa:not owed	]M?IYG
kaa:not paid	q@5B4:
kaa:not pay	=N9QOd
kaa:not premium	pLDGI1
kaa:not received	3I^D;Q
kaa:not refund	;aRaA>
kaa:not renew	*Ef@n,
kaa:not send	CL8]SV
kaa:not tell	bDYN3@
kaa:not visit	HLaD6L
kaa:not we	cEDJ4P
kaa:not year	XMaE@C
kaa:not you	G,JaON
kaa:notice month	IKd:EC
kaa:offer you	CN@LGd
kaa:owed dated	YF9E3R
kaa:owed money	O>GJCY
kaa:owed not	ZLWJ7I
kaa:owed year	FK9ZE]
kaa:owed you	LCBK>f
kaa:paid before	VK=JFX
kaa:paid by	XCWG4J
kaa:paid money	dHFKCF
kaa:paid thanks	?MMNO_
kaa:pay by	VBOG>S
kaa:pay debit	UY<IKM
kaa:pay from	LL=MH[
kaa:pay money	[DVS3H
kaa:pay not	GIT@/a
kaa:pay received	EFINLb
kaa:pay we	bL;W9G
kaa:pay within	9L@LJl
kaa:period month	@LQKEW
kaa:permit debit	BDEMMe
kaa:please pay	gNEMF:
kaa:please tell	3LOHUb
kaa:please we	JK>GFe
kaa:premium money	'?TIEt
kaa:premium pay	>GILNa
kaa:premium period	FNHOOa
kaa:premium we	/BDEFp
kaa:price money	%:aL9W
kaa:received thanks	:NNOOg
kaa:received you	?FTXYJ
kaa:renew by	BLfKL=
kaa:renew cancel	aKC>JU
kaa:renew if	NOfDN=
kaa:renew money	;KOfD=
kaa:renew month	@J^Y@D
kaa:renew not	LNeEH>
kaa:renew we	=LQfH6
kaa:renew year	FGBMBi
kaa:renew you	)YM[c2
kaa:rent by	aNHIKC
kaa:rent money	?S_9[K
kaa:rent month	FL>b;J
kaa:send by	QM?Kg<
kaa:send we	RHTC@U
kaa:send you	QC(XJ^
kaa:subscri cancel	jGB:F9
kaa:subscri year	aNGa2D
kaa:subscri you	4]8]IT
kaa:tell by	DGTI<c
kaa:tell cancel	BMLh:9
kaa:tell month	CEa0BK
kaa:tell not	TL9a:M
kaa:tell you	O=OA9a
kaa:thanks you	IDKF@a
kaa:unless can	COY:a=
kaa:unless cancel	XCS4ET
kaa:unless goeson	WKSf4/
kaa:unless if	FIl?F3
kaa:unless renew	NJIa@K
kaa:unless we	OG_IV2
kaa:unless you	JETV,Y
kaa:valid by	CL@JJe
kaa:visit money	[N>NJO
kaa:visit new	EMdM=G
kaa:visit premium	<NHFX_
kaa:visit you	5HFL?j
kaa:want renew	@M8IeA
kaa:want you	SINJ]>
kaa:we before	IB[74Y
kaa:we by	8Jc^:I
kaa:we can	aF@5XN
kaa:we cancel	^J;P[6
kaa:we closed	VG:F1a
kaa:we day	HMHNKa
kaa:we debit	ST(P9_
kaa:we dunning	eH9EW9
kaa:we ends	EM@KCh
kaa:we form	KLTI6b
kaa:we goeson	ELbC]6
kaa:we lateby	RK>K@W
kaa:we leave	^ILaI6
kaa:we money	LmD^#9
kaa:we month	FKdM=>
kaa:we must	bGB<5P
kaa:we new	KAN>Ga
kaa:we not	@=V[ZE
kaa:we offer	TNYKW;
kaa:we owed	G>NH@_
kaa:we pay	VEQ:aB
kaa:we received	BEI>X_
kaa:we renew	HK:[Fc
kaa:we starts	S?iJC9
kaa:we tell	IET6F[
kaa:we thanks	>LILJe
kaa:we week	KNfAF=
kaa:we within	EJC?cG
kaa:we year	GG^O9K
kaa:we you	PLW>SI
kaa:week before	?KiN:A
kaa:within day	2HTIC_
kaa:within you	KG6dCL
kaa:year after	>EPT/]
kaa:year cancel	NOcJNA
kaa:year guarantee	HL;MKg
kaa:year if	DKa;JN
kaa:year money	2HVg:?
kaa:year not	S_N<AK
kaa:year premium	:L;c>S
kaa:year price	WIF@EX
kaa:year renew	GIF?=b
kaa:year subscri	ZaC=9H
kaa:year visit	ELGIaD
kaa:year you	/<VXDR
kaa:you after	KC8EAl
kaa:you already	G?I93f
kaa:you amount	DY5WE^
kaa:you apply	PF-A_Y
kaa:you before	=VVG?Y
kaa:you bill	*KNgJG
kaa:you by	0@AVW_
kaa:you cancel	XQYD2I
kaa:you contract	P?S_ED
kaa:you cut	oD7=[0
kaa:you day	]9N@=U
kaa:you debit	NlEIV=
kaa:you ends	?JVYVB
kaa:you form	DFa?]@
kaa:you free	8EZMFP
kaa:you from	dEO@4E
kaa:you goeson	3Y[;bL
kaa:you guarantee	[GVP?I
kaa:you if	,Ed=YG
kaa:you instalment	8G[FUO
kaa:you insurance	e?5a:O
kaa:you lateby	PCK=VR
kaa:you leave	3EQhE=
kaa:you money	2:]89p
kaa:you month	%_QPBR
kaa:you must	DGsB9?
kaa:you new	>V>EHk
kaa:you not	BNeR2H
kaa:you notice	aMYIZ0
kaa:you owed	;[N=@_
kaa:you paid	BF?A]Z
kaa:you pay	Z8V>:Q
kaa:you permit	VE[C@G
kaa:you premium	9CSU;W
kaa:you price	??]9JS
kaa:you received	b>E8ZB
kaa:you refund	CE<H=k
kaa:you renew	VCaPU8
kaa:you subscri	^KGUT@
kaa:you tell	4ArW5@
kaa:you unless	?FiF=B
kaa:you want	NE@UVN
kaa:you we	A=T^?W
kaa:you week	UIUD;S
kaa:you year	BWMa)T
kb:after	LHb;>O
kb:amount	j]:>0Q
kb:apply	C4JAWa
kb:before	[>KOaC
kb:bill	WO&JEf
kb:born	;F5N>~
kb:by	T>VPZI
kb:can	V;CVi<
kb:cancel	",F~Q"
kb:closed	==@>Ew
kb:confirm	4819fa
kb:contract	0?uK/Q
kb:cut	S.I75c
kb:dated	PDIFJc
kb:debit	L~F?3/
kb:deliver	;24@Vo
kb:discount	DO23Uk
kb:dunning	QFF5F[
kb:ends	O@wE;>
kb:form	D;EAkO
kb:free	<JF8aW
kb:from	FQDHFe
kb:goeson	@TeNBA
kb:guarantee	45~+'5
kb:if	VQJZY7
kb:instalment	bX;B5T
kb:insurance	1?v@4S
kb:itself	?p<]HC
kb:lateby	VDRbR6
kb:leave	@McrF3
kb:money	ia9G;M
kb:month	LXgP9;
kb:must	gDRZG4
kb:new	>lP>OE
kb:not	O@MfFJ
kb:notice	/?4}CW
kb:offer	"I"1:~
kb:owed	cP:@WH
kb:paid	V:MA5h
kb:pay	~N3=3Q
kb:period	G>VI;a
kb:permit	.=uGCH
kb:please	lCE@m%
kb:premium	pa+81K
kb:price	LFI0:i
kb:received	:B3ONt
kb:refund	"0O6N~
kb:renew	1NW|'>
kb:rent	WFq=B9
kb:send	.>2Dr^
kb:starts	<@H=Pi
kb:subscri	@Le[9G
kb:tell	0CGo[I
kb:thanks	P?2Y7a
kb:trial	+A^<J[
kb:unless	NdFz4"
kb:valid	0?s;2M
kb:visit	H956ba
kb:want	P=_rD(
kb:we	WN<MIZ
kb:within	X7DKHR
kb:year	HMhMZ7
kb:you	HFgENQ
kbb:after we	3d][:<
kbb:after you	EZL::Z
kbb:already month	CeCILC
kbb:already not	DL>;aK
kbb:already paid	9J?JHf
kbb:already period	JLFNLc
kbb:already you	X<,M1c
kbb:amount before	cV;>2E
kbb:amount by	h?05,P
kbb:amount debit	8fLMJH
kbb:amount from	^=aMD?
kbb:amount if	JeJKJ<
kbb:amount instalment	:EGLKh
kbb:amount lateby	aBI7=P
kbb:amount must	hK@F?A
kbb:amount not	j31;1J
kbb:amount owed	c?3D1K
kbb:amount paid	aLGMHD
kbb:amount pay	Z@qG62
kbb:amount received	>AJLKc
kbb:amount we	HLSH9[
kbb:amount you	Dd,42]
kbb:apply before	;K@IWX
kbb:apply by	FEU:aK
kbb:apply dated	ENINKa
kbb:apply form	aNRL:H
kbb:apply from	Y;/LGj
kbb:apply renew	9Le=MC
kbb:apply tell	WLZ8_=
kbb:apply we	;JW>OZ
kbb:apply you	Y>/WAa
kbb:before amount	R_MNM<
kbb:before by	cHO>7I
kbb:before can	OL9=UT
kbb:before debit	=^CKFP
kbb:before ends	RA?W<a
kbb:before if	aHN:>U
kbb:before lateby	KHT9KX
kbb:before money	HZ<bB?
kbb:before month	aAXI@F
kbb:before new	YWJW8J
kbb:before not	:Xf@AB
kbb:before owed	aMINID
kbb:before we	V[2ZBE
kbb:before year	XAV<Z<
kbb:before you	zIKKM)
kbb:bill amount	bVLMN<
kbb:bill by	MD1VUR
kbb:bill debit	Kn=EA5
kbb:bill ends	G=5HEg
kbb:bill from	AKCNKh
kbb:bill if	a^BE=*
kbb:bill money	aB3?@S
kbb:bill not	XJ6IEZ
kbb:bill owed	BGDI3j
kbb:bill pay	DCDH?b
kbb:bill period	+CNEYZ
kbb:bill we	]X?IW<
kbb:bill year	M85e^E
kbb:bill you	UR0YCQ
kbb:born before	JOHNFa
kbb:born by	JN>_HM
kbb:born dated	IMFMJa
kbb:by after	FK2FaU
kbb:by already	A?[QFK
kbb:by amount	o0JHG:
kbb:by before	TK?Fi1
kbb:by dated	jKfKH)
kbb:by day	BC2=Tj
kbb:by debit	=<AKIj
kbb:by ends	GEOd0L
kbb:by from	;H]J8T
kbb:by if	EL=WEa
kbb:by lateby	NCYL2R
kbb:by owed	-^SI>R
kbb:by pay	ZC2?1Z
kbb:by permit	;MaJ:O
kbb:by renew	JO?aJJ
kbb:by tell	VL;STG
kbb:by we	=<I;Rd
kbb:by year	aLZAB@
kbb:by you	eMH6Y;
kbb:can after	8GVJ<X
kbb:can before	WHVPN>
kbb:can bill	DJDJKd
kbb:can by	MAUGj.
kbb:can cancel	/F@aj"
kbb:can ends	7J8jSS
kbb:can from	M<VWVD
kbb:can lateby	;Jl?EF
kbb:can leave	]J=g-H
kbb:can money	9BWHV_
kbb:can not	HC==Mk
kbb:can paid	xJ2KB*
kbb:can pay	}G2@:*
kbb:can please	4M@GaQ
kbb:can send	1HV>cA
kbb:can tell	UIHG]?
kbb:can trial	FM9M?h
kbb:can we	aBSK?J
kbb:can you	o<[MJ+
kbb:cancel before	-C9l)J
kbb:cancel by	">"~a-
kbb:cancel can	@HNaQ0
kbb:cancel contract	RIg9A=
kbb:cancel ends	8?-NiH
kbb:cancel free	@J91s+
kbb:cancel from	KKSaG;
kbb:cancel lateby	9I<n>7
kbb:cancel money	6MMJEk
kbb:cancel month	FWZ7@T
kbb:cancel must	;K4k6H
kbb:cancel not	2<5FsH
kbb:cancel renew	KO]ID@
kbb:cancel tell	ELDo1;
kbb:cancel we	XQba1,
kbb:cancel you	h>?h8:
kbb:closed after	DLkMI6
kbb:closed amount	5IJMKm
kbb:closed by	SAB2aR
kbb:closed day	UA9FKU
kbb:closed from	RF,EZT
kbb:closed you	WGQI?P
kbb:confirm money	9NMNLi
kbb:confirm we	IKBFEe
kbb:confirm you	Q>6DaO
kbb:contract by	%DFaQU
kbb:contract can	=JHQ:a
kbb:contract cancel	=F]A>M
kbb:contract closed	BKkE<9
kbb:contract ends	2BW4@Y
kbb:contract form	RAJB:[
kbb:contract goeson	KJZ>JM
kbb:contract if	cBl8C2
kbb:contract money	;K@jQ;
kbb:contract month	9FaRFH
kbb:contract pay	aJ>:AN
kbb:contract period	LMdKL?
kbb:contract rent	:HfE<L
kbb:contract starts	G?+@=z
kbb:contract we	5LG[UX
kbb:contract year	GHzDB)
kbb:contract you	MBrH98
kbb:cut by	UHYC<J
kbb:cut you	fB3B=S
kbb:dated amount	8]EEDc
kbb:dated apply	?NGNLd
kbb:dated bill	6MKNLj
kbb:dated born	HIELIm
kbb:dated by	bMSG9E
kbb:dated cancel	?I8<;r
kbb:dated debit	VV@J>H
kbb:dated ends	C?fC?B
kbb:dated insurance	IM<LKf
kbb:dated lateby	i8D_94
kbb:dated new	/@kH=J
kbb:dated not	YLFK@P
kbb:dated notice	FMCJJh
kbb:dated owed	h@7EO8
kbb:dated pay	a=DIDL
kbb:dated premium	VFCJ<T
kbb:dated refund	7JAKhA
kbb:dated send	DMDNFf
kbb:dated starts	IM?NKg
kbb:dated tell	7HTPBV
kbb:dated trial	MOGOJa
kbb:dated visit	?KBMaE
kbb:dated we	_K;MFI
kbb:dated you	6QX]IG
kbb:day after	P^WH?@
kbb:day before	Z]X94C
kbb:day by	aBN?SB
kbb:day ends	+CYH?W
kbb:day from	9H3IW]
kbb:day if	=DQJ:Z
kbb:day not	5F6]cB
kbb:day pay	VFBC;P
kbb:day we	/CPAWX
kbb:day you	;BOAeJ
kbb:debit before	3V8I4m
kbb:debit by	L-I/P^
kbb:debit dated	aDbKG;
kbb:debit ends	W-lE>:
kbb:debit from	5NOIEf
kbb:debit if	;[?Y9]
kbb:debit insurance	IJ@LNf
kbb:debit leave	47jG>A
kbb:debit money	Yd0a=*
kbb:debit must	FGaD=K
kbb:debit new	8o4HA8
kbb:debit not	@:J@V[
kbb:debit paid	_MTNL=
kbb:debit pay	aa3<3H
kbb:debit period	FJ:KLi
kbb:debit please	hKJIH<
kbb:debit valid	CDsFA1
kbb:debit we	N^XY5I
kbb:debit year	aW9^>9
kbb:debit you	?nH6[<
kbb:deliver by	7DF>Gh
kbb:deliver you	<F-YbN
kbb:discount by	BKAIBb
kbb:discount you	1bDHQW
kbb:dunning by	QGW8DS
kbb:dunning tell	2JZHVS
kbb:ends amount	f@>IE=
kbb:ends by	+JRSUZ
kbb:ends contract	6@Zb<9
kbb:ends dated	"ArA<C
kbb:ends day	PDc[A9
kbb:ends from	8DXJDS
kbb:ends if	]FJU=Q
kbb:ends insurance	KMrMN.
kbb:ends money	M<CNHa
kbb:ends month	]IIBU@
kbb:ends not	[G8D?a
kbb:ends pay	af8MI8
kbb:ends valid	CHOH>V
kbb:ends we	:@TW5c
kbb:ends year	=BYa>G
kbb:ends you	bMF]DA
kbb:form before	0F[;WN
kbb:form by	8B,YfO
kbb:form dated	DL@KDf
kbb:form ends	aJAIHS
kbb:form if	AXjDI2
kbb:form money	yCRE&/
kbb:form month	DFgFE?
kbb:form not	QL4?bZ
kbb:form owed	ZMHKd2
kbb:form pay	0G=M[i
kbb:form send	=MY?TM
kbb:form we	[HaP4H
kbb:form you	":r/l,
kbb:free by	G=+RaQ
kbb:free cancel	?C.+cQ
kbb:free debit	@GKHXR
kbb:free deliver	JM:NEg
kbb:free ends	IM@NJc
kbb:free if	<M;EUX
kbb:free month	hQDD?A
kbb:free you	VPg?,=
kbb:from already	1>SJaG
kbb:from by	E?KaKR
kbb:from ends	=L]HJK
kbb:from lateby	?K^KY?
kbb:from money	"dNG9^
kbb:from not	7dIaZ1
kbb:from we	[;^5GF
kbb:from you	mX?OO4
kbb:goeson by	EBr<+C
kbb:goeson closed	COJOJd
kbb:goeson ends	@APEAX
kbb:goeson from	7G[IXK
kbb:goeson money	Tk;JI3
kbb:goeson month	7cYP=;
kbb:goeson we	TJNc<9
kbb:goeson year	SES=_F
kbb:goeson you	H4aVe1
kbb:guarantee by	%:t/'A
kbb:guarantee ends	GJdMK>
kbb:guarantee year	@LXLCN
kbb:guarantee you	:OnDR7
kbb:if already	ZZ0>5X
kbb:if amount	pK=F@1
kbb:if before	W@1?IX
kbb:if by	[;7SVH
kbb:if can	fCQBW3
kbb:if cut	ENAKHe
kbb:if debit	Tg7@:4
kbb:if discount	<e=MHG
kbb:if ends	5IaG_>
kbb:if form	7?aEDS
kbb:if from	<aFG>N
kbb:if lateby	?Pc;:E
kbb:if leave	DJG]>Z
kbb:if money	u^15.0
kbb:if not	H<UeU6
kbb:if owed	YA<I?O
kbb:if paid	eF<F<C
kbb:if pay	H8D>cT
kbb:if received	eJ>YU1
kbb:if renew	,Z@M(h
kbb:if starts	=6_G9M
kbb:if tell	=A<QaP
kbb:if visit	8KCNaO
kbb:if want	)MnHO1
kbb:if we	cCVNL:
kbb:if year	0CVc7I
kbb:if you	7PA]]M
kbb:instalment bill	9fBNLB
kbb:instalment by	W@V=QD
kbb:instalment ends	4aFKDT
kbb:instalment money	z86JG@
kbb:instalment not	SBGD<^
kbb:instalment owed	IQ@I7a
kbb:instalment premium	ALNONb
kbb:instalment you	RBhC=B
kbb:insurance by	MDc7W=
kbb:insurance cancel	ZFeV:0
kbb:insurance dated	;ICIDg
kbb:insurance ends	4GrA@;
kbb:insurance from	I@aD;K
kbb:insurance if	i71H:a
kbb:insurance leave	5Ca4;O
kbb:insurance must	5N>?:o
kbb:insurance not	YER=XB
kbb:insurance paid	TK9GAW
kbb:insurance pay	8LHMJk
kbb:insurance period	AGhCG>
kbb:insurance permit	IM:OMg
kbb:insurance renew	?4>T7k
kbb:insurance starts	@G<G=k
kbb:insurance tell	9KbJ:G
kbb:insurance year	gVRB@8
kbb:insurance you	@DbN0F
kbb:itself ends	EFaJIG
kbb:itself from	0]BHXR
kbb:itself lateby	?I;<k6
kbb:itself renew	)EAj>N
kbb:itself we	@U>CDY
kbb:itself you	;?;XAj
kbb:lateby bill	3AHGIq
kbb:lateby by	aNa/B>
kbb:lateby cancel	6D1p75
kbb:lateby dated	gBUEg"
kbb:lateby day	D.a[a?
kbb:lateby debit	4K9>U^
kbb:lateby instalment	?X;JCa
kbb:lateby money	YiBJI+
kbb:lateby month	)a[Q5T
kbb:lateby owed	8i>MAA
kbb:lateby pay	a/078Q
kbb:lateby premium	Ya8LF>
kbb:lateby send	_I?[>M
kbb:lateby visit	;GWHPP
kbb:lateby we	<XH6aM
kbb:lateby week	NENXW?
kbb:lateby year	ZFRBS=
kbb:lateby you	FLUW%M
kbb:leave after	;GQGCX
kbb:leave by	@R[]CC
kbb:leave closed	@LjLI6
kbb:leave ends	VKaRW.
kbb:leave from	TH*G[d
kbb:leave starts	=J[KDQ
kbb:leave tell	DMOl1E
kbb:leave we	F;-aKZ
kbb:leave you	hh6S/0
kbb:money after	RcCNM:
kbb:money already	QaDJGB
kbb:money before	WWB:1P
kbb:money bill	gR@MK7
kbb:money by	gFGB8N
kbb:money can	qETH9/
kbb:money dated	]G;MLW
kbb:money debit	,bBH1_
kbb:money dunning	RLGN?[
kbb:money ends	fdJFA,
kbb:money form	GFCMAb
kbb:money from	aW&K@K
kbb:money if	L[.cOC
kbb:money instalment	NhTKH2
kbb:money itself	6aFLIQ
kbb:money lateby	i?436E
kbb:money month	GfI?;M
kbb:money must	zD9L-3
kbb:money new	C:;bEU
kbb:money not	w:')2?
kbb:money owed	a:=IPI
kbb:money paid	5LYIGe
kbb:money pay	AT?GAe
kbb:money please	iG?E2E
kbb:money price	GCBN@c
kbb:money received	K8>D:b
kbb:money refund	V?]Ff1
kbb:money send	RC@H4b
kbb:money starts	f6GNM>
kbb:money subscri	aY>LJ9
kbb:money want	c@DJ@G
kbb:money we	ZGL>BR
kbb:money week	aV:YI?
kbb:money within	@LCMCd
kbb:money year	;aUD9P
kbb:money you	OP,O(f
kbb:month amount	V>BHIR
kbb:month before	1McaH+
kbb:month by	OCa75L
kbb:month debit	Fa>DIK
kbb:month ends	U5dA:B
kbb:month free	BL@MAh
kbb:month from	?UI91a
kbb:month if	W9PYMA
kbb:month instalment	CHKMNb
kbb:month lateby	T5fAF=
kbb:month leave	[;kJJ3
kbb:month money	IP-EE_
kbb:month not	0WYE]@
kbb:month notice	8GPWYI
kbb:month owed	6=?Jab
kbb:month pay	?H@IAf
kbb:month premium	XT8KGO
kbb:month rent	]a=MG0
kbb:month starts	YYPB=F
kbb:month we	^_c541
kbb:month you	HVSaI;
kbb:must apply	:MWG[M
kbb:must before	d@].:@
kbb:must by	H=SaV<
kbb:must cancel	=NUQXJ
kbb:must dunning	LK7EcN
kbb:must ends	0FFV+i
kbb:must form	/MaaU1
kbb:must from	HKNY5S
kbb:must lateby	WV3OV>
kbb:must money	~B>>;&
kbb:must month	>N6f<R
kbb:must not	"cL/Th
kbb:must paid	oJ;KC;
kbb:must pay	bB7:-P
kbb:must please	HNdD2M
kbb:must received	]F8HYA
kbb:must refund	sI4D29
kbb:must send	WJ6BMT
kbb:must tell	3IG]PS
kbb:must we	W?Q]F@
kbb:must you	U9YBVC
kbb:new amount	2_@IGX
kbb:new bill	O]U>1B
kbb:new by	E7[4MS
kbb:new can	3C^@3a
kbb:new closed	LKCNDe
kbb:new day	ZV3E5P
kbb:new debit	?g5;UA
kbb:new deliver	<HTK>c
kbb:new ends	Z0V@8J
kbb:new from	HCAKCl
kbb:new if	LXV>-W
kbb:new instalment	R_,F:O
kbb:new lateby	IFf>S3
kbb:new money	KZ9[7L
kbb:new month	c?ULG?
kbb:new owed	-M[:XJ
kbb:new pay	bD.DMI
kbb:new permit	7DnG2A
kbb:new premium	7lALL9
kbb:new price	?V@C7a
kbb:new renew	KZTAY>
kbb:new rent	JW@C4[
kbb:new starts	9CeI5K
kbb:new subscri	6iEY=B
kbb:new trial	7>dER1
kbb:new visit	698HfO
kbb:new we	9V6E6i
kbb:new year	:U/dZH
kbb:new you	>bRZJA
kbb:not after	OAY?1L
kbb:not already	[J6_V;
kbb:not amount	gLEIF=
kbb:not apply	<X@Q<a
kbb:not before	I=RPHR
kbb:not bill	[H<KKN
kbb:not by	i;DUM:
kbb:not can	KD5H]Y
kbb:not cancel	>9bN.Q
kbb:not closed	7DdE<J
kbb:not contract	@MUYII
kbb:not cut	Z<O@@S
kbb:not day	5GJAW_
kbb:not deliver	QNDa@P
kbb:not from	GVI71_
kbb:not goeson	WUV^O0
kbb:not if	G;EP[X
kbb:not insurance	lJSEB0
kbb:not lateby	V=;a>T
kbb:not money	:e5O7^
kbb:not month	LIM^;J
kbb:not must	%>@QNs
kbb:not new	7CdZ2I
kbb:not paid	{@X30+
kbb:not pay	VMS89Q
kbb:not please	GL<]>Y
kbb:not premium	OH8C?_
kbb:not price	YI8D^F
kbb:not renew	-Sf_07
kbb:not send	>L:@Z]
kbb:not subscri	cU<]E:
kbb:not tell	"CKdl0
kbb:not valid	:I]G?O
kbb:not visit	1J:FKn
kbb:not want	"V&~"a
kbb:not we	cZJPR1
kbb:not week	9aUFY?
kbb:not year	9I1B^c
kbb:not you	7LTjf0
kbb:notice by	=M<q64
kbb:notice dated	BLBBHn
kbb:notice must	-MK^e1
kbb:notice rent	4MaFKa
kbb:notice tell	7MRZAc
kbb:notice you	LEZ76S
kbb:offer by	2B38Yc
kbb:offer ends	=B;DAl
kbb:offer from	M_@NIF
kbb:offer valid	=H%?:{
kbb:offer you	ELIK@a
kbb:owed after	PMBH=U
kbb:owed amount	rN9@64
kbb:owed before	DGaC-V
kbb:owed by	aTVHF<
kbb:owed dated	kP7FI?
kbb:owed debit	XLaMF:
kbb:owed ends	LaVE<C
kbb:owed from	Y?BH8R
kbb:owed if	VBHB7]
kbb:owed instalment	ZV=LBI
kbb:owed lateby	CJBKCc
kbb:owed leave	9PHGF^
kbb:owed money	YE;B8Y
kbb:owed new	[iEOJ0
kbb:owed not	DHZ@>]
kbb:owed paid	>NIONc
kbb:owed pay	_NAF?H
kbb:owed received	>=DNKk
kbb:owed refund	6EHK=k
kbb:owed renew	?FVDAP
kbb:owed we	YiTAa(
kbb:owed you	KS5@RX
kbb:paid after	VJ<IFS
kbb:paid before	oE2>4>
kbb:paid by	bEHA8O
kbb:paid debit	:8ALFm
kbb:paid ends	3L8NJu
kbb:paid money	DD=LCd
kbb:paid not	gIPJJ<
kbb:paid owed	4DILGl
kbb:paid pay	6HINKl
kbb:paid thanks	?MLNM^
kbb:paid we	HLCK;b
kbb:paid within	wLAMD)
kbb:paid you	FOM=5b
kbb:pay amount	]O@?;M
kbb:pay before	d@+7"T
kbb:pay bill	aKIF@I
kbb:pay by	tB=@1I
kbb:pay dated	D<;HEb
kbb:pay day	jA?JA<
kbb:pay debit	4u9GC1
kbb:pay ends	:3SH@g
kbb:pay form	wFUGU%
kbb:pay from	H[9KDX
kbb:pay if	eRX:8;
kbb:pay instalment	~AIMK"
kbb:pay insurance	1HfMTL
kbb:pay lateby	[:--OS
kbb:pay leave	IVcJF=
kbb:pay must	h?9.,L
kbb:pay not	^='3(Z
kbb:pay owed	XN;F2S
kbb:pay period	CK;JKi
kbb:pay received	,@IJGz
kbb:pay rent	aK:G@J
kbb:pay starts	Cf8LTB
kbb:pay subscri	aT8??D
kbb:pay tell	aL?6TH
kbb:pay we	n3*3+H
kbb:pay year	UB?E:[
kbb:pay you	WJ"57i
kbb:period already	_J.IFL
kbb:period bill	<I5JEv
kbb:period by	T?QM7S
kbb:period from	GIaHGG
kbb:period if	WP]U69
kbb:period insurance	9BjGE>
kbb:period money	B=@EJf
kbb:period month	?HMJaL
kbb:period owed	bJLMHB
kbb:period starts	9G<CBs
kbb:period we	DKHJ>f
kbb:permit by	?Ca>]<
kbb:permit cancel	JNaIKC
kbb:permit dated	FM<KAg
kbb:permit ends	4AUP.X
kbb:permit from	@HVIYH
kbb:permit must	?LlD6=
kbb:permit not	II_>X<
kbb:permit owed	4HkG.O
kbb:permit period	>KVJKU
kbb:permit premium	^F7GEL
kbb:permit valid	IIkIB:
kbb:permit year	<IRY@Q
kbb:permit you	:Bp?<=
kbb:please bill	CY=D=c
kbb:please by	P?DWf"
kbb:please form	AI>@h@
kbb:please lateby	^MWG;<
kbb:please money	tD>F64
kbb:please not	5Gb>L]
kbb:please owed	MKLL?^
kbb:please pay	~GDG5%
kbb:please send	aG1Sa+
kbb:please tell	-VG0aS
kbb:please visit	FJXF7]
kbb:please you	J7J1nB
kbb:premium before	aMFB@Q
kbb:premium by	S<:5Da
kbb:premium from	H>=D?l
kbb:premium if	4iDIAE
kbb:premium money	]_*A@G
kbb:premium month	aHAKJC
kbb:premium must	iJ=I6@
kbb:premium new	Ze:LF?
kbb:premium owed	L8@C,c
kbb:premium paid	iNENJ9
kbb:premium period	D@VFBY
kbb:premium received	aK9JFI
kbb:premium tell	ALNONb
kbb:premium we	PW@H>R
kbb:premium year	[K9GFP
kbb:premium you	XWGG?J
kbb:price by	@8I5Ec
kbb:price from	GF<aGY
kbb:price guarantee	CG]??L
kbb:price if	[<+=7e
kbb:price money	@]IB7[
kbb:price new	<FBLEh
kbb:price owed	e@<L9C
kbb:price paid	dOKNC@
kbb:price you	LAJ>:a
kbb:received after	SD>JFR
kbb:received before	MI-a3Y
kbb:received by	aCBIY>
kbb:received ends	3aHJHY
kbb:received from	+^_H]A
kbb:received money	<@ECBl
kbb:received not	eH=S5L
kbb:received owed	EM=LGg
kbb:received premium	+CLJIt
kbb:received tell	OJ>BAa
kbb:received thanks	iJKMK:
kbb:received we	YI0a[4
kbb:received you	F94U=l
kbb:refund amount	YBEF<R
kbb:refund bill	9ORNEZ
kbb:refund by	ZK=I9S
kbb:refund debit	UF3MIW
kbb:refund money	08VAAn
kbb:refund you	";LI;w
kbb:renew before	3I_JJG
kbb:renew by	>=[a-H
kbb:renew contract	@HNKDa
kbb:renew dated	:Ca9DF
kbb:renew from	UDAa;M
kbb:renew if	__Q<F>
kbb:renew itself	1QFY:_
kbb:renew money	FJHbG=
kbb:renew month	NCMg@;
kbb:renew not	;G:d>Z
kbb:renew please	QN@[MI
kbb:renew tell	GKC_:W
kbb:renew unless	@HV^A5
kbb:renew we	VB?aX<
kbb:renew year	D]Ji=/
kbb:renew you	9IWhO6
kbb:rent before	DEb>;M
kbb:rent by	8Bg/TE
kbb:rent ends	H9ZE<N
kbb:rent free	=HaMJR
kbb:rent goeson	HLjKH5
kbb:rent if	TNO]8H
kbb:rent money	b[DI@;
kbb:rent month	5>W>YN
kbb:rent must	IM=AAd
kbb:rent not	_C;[6I
kbb:rent owed	d@4IKI
kbb:rent pay	g=7J:D
kbb:rent starts	IEFD<c
kbb:rent we	5Z3K@j
kbb:rent year	(YnHE>
kbb:rent you	[>dV/6
kbb:send before	DFO<UR
kbb:send by	EC6ElE
kbb:send form	;GYPWH
kbb:send lateby	LK?aPL
kbb:send money	[T@H,Q
kbb:send owed	1ACKZc
kbb:send pay	bHHI<H
kbb:send we	O@^P_*
kbb:send year	RL8HH^
kbb:send you	BN*6eY
kbb:starts amount	>KNOOc
kbb:starts by	KCgD2E
kbb:starts dated	BHKJBb
kbb:starts ends	<HuIF+
kbb:starts from	9GeD>D
kbb:starts you	2EMG:c
kbb:subscri before	6G?@Sc
kbb:subscri by	M6UWGK
kbb:subscri cancel	:>Y[8O
kbb:subscri dated	>I7FHl
kbb:subscri goeson	^DaS@8
kbb:subscri if	L>HT=a
kbb:subscri insurance	KMbLN@
kbb:subscri lateby	2CKfDW
kbb:subscri leave	3=H>T]
kbb:subscri money	]fOWA+
kbb:subscri month	J:^X@?
kbb:subscri not	_?Ec+?
kbb:subscri owed	IaLH?J
kbb:subscri paid	aEaHL6
kbb:subscri renew	*VFTMZ
kbb:subscri valid	DLaJGC
kbb:subscri want	SN9cE:
kbb:subscri we	UG:>RT
kbb:subscri year	8GSJZM
kbb:subscri you	P8aN]<
kbb:tell already	>GSMFZ
kbb:tell before	D=<aQM
kbb:tell by	)AMaaJ
kbb:tell can	_N?@[:
kbb:tell cancel	EKRUN>
kbb:tell contract	:L/H=u
kbb:tell dated	<K8E=r
kbb:tell ends	gFNF;6
kbb:tell from	P>Oa_8
kbb:tell if	<:6Y.o
kbb:tell lateby	0AVaJC
kbb:tell must	,J/oOF
kbb:tell not	(DEdGa
kbb:tell notice	:N8h:H
kbb:tell pay	lGIBJ;
kbb:tell permit	?L3[Gg
kbb:tell send	VGa>4O
kbb:tell we	,IFid.
kbb:tell you	B<NLWX
kbb:thanks money	dNOOO=
kbb:thanks you	WA5IAZ
kbb:trial by	<JaBJH
kbb:trial from	KM<MBf
kbb:trial owed	@GYKZ0
kbb:trial premium	BEhLH9
kbb:unless cancel	IWG^B@
kbb:unless if	HL@bGG
kbb:unless we	SZBCa9
kbb:unless you	VJ6i:8
kbb:valid already	CLcNK?
kbb:valid by	DC_99Q
kbb:valid from	TCVF>O
kbb:valid month	GKeMC?
kbb:valid you	PJjIB9
kbb:visit before	VL4F5b
kbb:visit by	WBB6ZM
kbb:visit from	FLMM@a
kbb:visit if	MG=F[N
kbb:visit lateby	?L@@^P
kbb:visit pay	mICAH2
kbb:visit premium	dHBHAH
kbb:visit we	7JYGIa
kbb:visit you	PQ,<P[
kbb:want by	XCC<j5
kbb:want goeson	;EiO57
kbb:want if	TI;Bm0
kbb:want leave	.U>qE@
kbb:want money	eEFI=E
kbb:want must	7Mk=K;
kbb:want not	/Y3p3P
kbb:want pay	pJ?F=2
kbb:want renew	KLLg4D
kbb:want tell	.FTaOG
kbb:want we	[BNf/5
kbb:want you	PA]]M+
kbb:we after	d?GC.N
kbb:we already	[^;D<J
kbb:we amount	SX2;:X
kbb:we before	QA1T^I
kbb:we bill	NY?H?T
kbb:we can	SFV;QJ
kbb:we cancel	k3X,7E
kbb:we closed	MH6HS[
kbb:we confirm	VDRG9R
kbb:we contract	6?lF9A
kbb:we cut	QL6MBa
kbb:we dated	XKAL>V
kbb:we day	aZ@IHD
kbb:we debit	agGKC)
kbb:we deliver	BKDaaF
kbb:we ends	l4C9/O
kbb:we form	.GWI^L
kbb:we free	DKFN?j
kbb:we from	VX,@6Z
kbb:we goeson	2e]T]0
kbb:we if	VhM;:C
kbb:we instalment	VAeMF;
kbb:we insurance	7K3J]f
kbb:we lateby	KRXT<H
kbb:we leave	Y3@.2f
kbb:we money	RYHD8N
kbb:we month	O?T=/_
kbb:we must	eLElM%
kbb:we new	gH?P0L
kbb:we not	71bROW
kbb:we notice	7MYb>M
kbb:we offer	LNCOIc
kbb:we owed	OX?NGT
kbb:we pay	"1AAF~
kbb:we permit	>KEIUa
kbb:we please	{@GPB)
kbb:we refund	0=aCD]
kbb:we renew	KAGm3A
kbb:we rent	7HZD?S
kbb:we send	,FE77~
kbb:we starts	M>/H^Q
kbb:we subscri	/AVXaG
kbb:we tell	.GO]Aa
kbb:we visit	h@MEM>
kbb:we want	QLND8V
kbb:we week	WG>I=]
kbb:we within	hJCF;G
kbb:we year	X@WB7J
kbb:week before	_Ig81;
kbb:week by	TF0?Qa
kbb:week ends	6KLKBb
kbb:week starts	9FPHSW
kbb:week you	ha9D;9
kbb:within by	KH?FaN
kbb:within day	OHTG=O
kbb:within we	gLANKA
kbb:within week	]K=E3R
kbb:year before	;=/VbR
kbb:year by	R9a*Z;
kbb:year debit	RbCLHA
kbb:year ends	J@hC>G
kbb:year from	K9WB?X
kbb:year goeson	GVdIL:
kbb:year guarantee	<EnHY1
kbb:year if	18Qa5b
kbb:year instalment	]J>KEQ
kbb:year insurance	>S@IAd
kbb:year leave	=CTA6a
kbb:year money	hh;S/,
kbb:year new	SCMKc7
kbb:year owed	aCTHU3
kbb:year paid	FMcMJD
kbb:year pay	@KLONa
kbb:year premium	]S;HDM
kbb:year price	ZWZIG9
kbb:year rent	7^CJDO
kbb:year subscri	YWXQf(
kbb:year tell	IG0UBc
kbb:year unless	KM8gCA
kbb:year visit	AH<LZR
kbb:year we	[a%7XC
kbb:year you	8CbeB?
kbb:you after	M/hC6P
kbb:you already	Q;5?Sc
kbb:you amount	aQg874
kbb:you apply	3AN=]X
kbb:you before	RFN9aD
kbb:you bill	eN6OQB
kbb:you born	MMYJ<P
kbb:you by	M>WMUM
kbb:you can	:?BdYT
kbb:you cancel	9@8|;D
kbb:you closed	M@FT._
kbb:you confirm	=DOHMZ
kbb:you contract	R=]Y)G
kbb:you cut	U>PCQO
kbb:you dated	S=c:MB
kbb:you day	ENL:TW
kbb:you debit	IaXS:B
kbb:you deliver	9A_9AU
kbb:you discount	E@bF9O
kbb:you ends	V8n@I6
kbb:you form	BWa,NM
kbb:you free	UOn5@8
kbb:you from	a[3@<Y
kbb:you goeson	BHj2EC
kbb:you guarantee	45S>9_
kbb:you if	FVFD"j
kbb:you instalment	WUW@6F
kbb:you insurance	Q7bE,N
kbb:you itself	%MN;aZ
kbb:you lateby	VXVPM=
kbb:you leave	KJhW8>
kbb:you money	=W<=@k
kbb:you month	@FYLSP
kbb:you must	PXSNd%
kbb:you new	Hf(BiE
kbb:you not	.JY_JO
kbb:you notice	,I=oT:
kbb:you offer	=Z-C?e
kbb:you owed	MML?>[
kbb:you paid	&CJF0z
kbb:you pay	sKK>/@
kbb:you period	A>f_6E
kbb:you permit	5HlFV8
kbb:you please	P=QIa=
kbb:you premium	bjE;0;
kbb:you price	]=[63F
kbb:you received	?WSOZM
kbb:you refund	1>I5)x
kbb:you renew	GB7bG[
kbb:you rent	d-Z=9K
kbb:you send	>I&Na_
kbb:you starts	.K"@Zh
kbb:you tell	INGaY>
kbb:you trial	T>kB82
kbb:you valid	;GfMI>
kbb:you visit	ZJ56WS
kbb:you want	V=^[V"
kbb:you we	0CcPWH
kbb:you week	a@V?NB
kbb:you within	<FR@3j
kbb:you year	KNk=L=
kf:after	]Hbp2*
kf:apply	9AZPLU
kf:before	ES]:TI
kf:bill	UP9LA]
kf:born	RCLH?a
kf:can	XJW<e;
kf:cancel	PTaBz"
kf:closed	Y<;TKX
kf:confirm	DMNY+a
kf:contract	JV3W,l
kf:cut	cHE03[
kf:day	EGaJSF
kf:debit	;iYQID
kf:deliver	JGE.aW
kf:discount	WR6>K^
kf:dunning	}8=-6E
kf:form	CEO>XW
kf:free	K2HGiJ
kf:from	8GaYGQ
kf:goeson	>PdbA;
kf:guarantee	aVaDL2
kf:if	_MYG[5
kf:instalment	PDIL@^
kf:insurance	Jad<'J
kf:itself	?aa?EJ
kf:month	HLnY(@
kf:must	8JULaL
kf:new	:Ega6M
kf:not	GOgMBG
kf:notice	2SkJ?A
kf:offer	>:@SFg
kf:owed	PC&S>r
kf:paid	N69BAn
kf:pay	^X=EDT
kf:permit	Y;V=TH
kf:please	P=M:XW
kf:received	C<H=Ud
kf:refund	(GLWQf
kf:renew	)DwQK:
kf:send	QYK7GS
kf:starts	]FSG>N
kf:subscri	EHFk9W
kf:tell	7NRI[U
kf:thanks	RL+DUY
kf:trial	V>[@JL
kf:unless	R.bYN7
kf:valid	@>LFHd
kf:visit	HKI?UV
kf:want	J_gA.@
kf:week	-J_K@X
kf:year	ANUY@R
kf:you	:RVJO[
kk: {D} 	D<K:Jq
kk: {D} after	29H;7m
kk: {D} already	=H;HZQ
kk: {D} amount	.FEIEr
kk: {D} before	9F7JQ_
kk: {D} by	P9G=[N
kk: {D} closed	X;,?TS
kk: {D} day	F>D@'k
kk: {D} ends	EGTF?]
kk: {D} from	I8#:?l
kk: {D} goeson	VG=F8[
kk: {D} if	QF5F:b
kk: {D} if you	aAD;SG
kk: {D} insurance	=EQG@Z
kk: {D} lateby	UD8C/]
kk: {D} lateby trial	BEfHB<
kk: {D} money	jHV=1>
kk: {D} money closed	hFLLH9
kk: {D} money from	9IJNBk
kk: {D} money owed	gAGKK;
kk: {D} money paid	"IJLM~
kk: {D} money we	=LFOJk
kk: {D} money you	;cCIFE
kk: {D} month	[>4G?Y
kk: {D} new	DJ@MEi
kk: {D} not	S@"6%p
kk: {D} paid	,JBJFu
kk: {D} pay	DG@GBd
kk: {D} permit	7:1C;o
kk: {D} premium	.A^C;V
kk: {D} tell	EJDG>c
kk: {D} thanks you	3I=JIn
kk: {D} visit	@L@MAh
kk: {D} we	*3M@Mb
kk: {D} we money	af8BD0
kk: {D} we you	7B/I4y
kk: {D} year	WBU=JG
kk: {D} you	V)"-oJ
kk: {D} you before	@L_MBP
kk: {D} you can	<O8aaL
kk: {D} you from	AI=KAl
kk: {D} you money	ZI>LBM
kk: {D} you not	ELSI@[
kk: {D} you we	@E<AWW
kk:after {D} 	a3C?OL
kk:already {D} 	'5"7Qw
kk:amount before {D} 	WY?C?H
kk:amount by {D} 	l;8=2D
kk:amount money {D} 	bG8JHD
kk:amount money {D} money	<8KLMj
kk:amount owed {D} 	aJAL;N
kk:amount {D} 	&T5D;j
kk:amount {D} money	0<BLLu
kk:apply by {D} 	GHL?_L
kk:apply from {D} 	HI?NJd
kk:apply {D} 	:I:I7u
kk:before by {D} 	^JV@;I
kk:before debit {D} money amount	DLMNNa
kk:before ends {D} 	9G@>Fi
kk:before not {D} 	>N^GGU
kk:before we {D} 	U^7<X@
kk:before you {D} 	aYKH8=
kk:before {D} 	B/e5d/
kk:before {D} money	9EGLYa
kk:bill by {D} 	XE6XIL
kk:bill dated {D} dated owed	AOOONa
kk:bill ends {D} 	VA9KFW
kk:bill from {D} 	IMFOMb
kk:bill owed {D} 	MJGL9[
kk:bill period {D} 	9JFF^T
kk:bill you {D} 	;R<IQa
kk:bill {D} 	"C;CMx
kk:born {D} 	=?7D9~
kk:by already {D} 	G;RQMN
kk:by before {D} 	XMDLe5
kk:by dated {D} 	hM^LI3
kk:by day {D} 	9MFM^a
kk:by debit {D} 	AFENNd
kk:by debit {D} money	7INNNi
kk:by ends {D} 	YJ@I>]
kk:by from {D} 	DJaLDD
kk:by lateby {D} 	MGb;@L
kk:by owed {D} 	;YKLDQ
kk:by owed {D} money	HcOOL9
kk:by we {D} 	R?YH@O
kk:by you {D} 	gC5H5E
kk:by {D} 	@6M+Cn
kk:by {D} by	WN@LFX
kk:by {D} closed	EM8G>h
kk:by {D} free	?JMG5f
kk:by {D} if you	bK>CR7
kk:by {D} money	MC9EA[
kk:by {D} not	EJcWQ9
kk:by {D} please	?K=GjE
kk:by {D} we	3E6>Rl
kk:by {D} you	P?6a#e
kk:can after {D} 	8GVJ<X
kk:can by {D} 	EBSRa8
kk:can from {D} 	8EQE(c
kk:can you {D} 	[IKK:O
kk:can {D} 	?@4@?o
kk:cancel before {D} 	@HTK8[
kk:cancel by {D} 	*?4ob3
kk:cancel by {D} you insurance	ENCcAG
kk:cancel from {D} 	MLbIM@
kk:cancel lateby {D} 	@L@hB>
kk:cancel {D} 	36[U6L
kk:closed amount {D} 	BMMNMd
kk:closed by {D} 	HBJ4WU
kk:closed day {D} 	YB<HOP
kk:closed from {D} 	II;KCj
kk:closed {D} 	&9+>Jy
kk:closed {D} by	KNJNBb
kk:confirm you {D} 	GD;IcC
kk:contract by {D} 	1GJP*h
kk:contract ends {D} 	7DHACa
kk:contract ends {D} if renew	LLyFL%
kk:contract form {D} 	UF0G=c
kk:contract {D} 	+6]+0Z
kk:contract {D} renew year	ONlGO:
kk:cut {D} 	:B:I2u
kk:dated amount {D} 	5?KJHm
kk:dated born {D} 	HIELIn
kk:dated debit {D} 	L[AK?L
kk:dated ends {D} 	YAaDB;
kk:dated lateby {D} 	jH2<AD
kk:dated not {D} 	fMGMB>
kk:dated notice {D} 	FMCJJh
kk:dated owed {D} 	kE9FT-
kk:dated premium {D} 	WGCK<R
kk:dated refund {D} 	@KBLi;
kk:dated send {D} 	DMDNFf
kk:dated tell {D} 	CK>IHl
kk:dated trial {D} 	MOGOJa
kk:dated visit {D} 	ALAMaE
kk:dated you {D} 	5F7aBM
kk:dated {D} 	:@0CD~
kk:dated {D} amount money	<I^LHH
kk:dated {D} dated	?LGLHg
kk:dated {D} pay	9MGMKk
kk:day before {D} 	LaBH>M
kk:day ends {D} 	<FMH@[
kk:day pay {D} 	nKJNG3
kk:day you {D} 	7F@KX^
kk:day {D} 	#I"9Oz
kk:debit by {D} 	K2F9Fa
kk:debit ends {D} 	=4gGAF
kk:debit from {D} 	=>;MJn
kk:debit money {D} 	Km8FH6
kk:debit new {D} 	>iCIC7
kk:debit year {D} money	gIALH>
kk:debit you {D} 	Y^,?QD
kk:debit {D} 	[c<8*:
kk:deliver by {D} 	<E:AOc
kk:deliver {D} 	"='=Pn
kk:dunning {D} 	MS-A(d
kk:ends by {D} 	69QPTY
kk:ends by {D} renew month	NOkIO8
kk:ends by {D} renew year	NOgGN>
kk:ends contract {D} 	=AaaC5
kk:ends dated {D} 	3AoA@;
kk:ends day {D} 	IHf]A<
kk:ends from {D} 	9D^KGK
kk:ends insurance {D} 	KMoMN1
kk:ends valid {D} 	CHOH>V
kk:ends year {D} 	>CUGCQ
kk:ends you {D} 	fTI84>
kk:ends {D} 	QD[5*O
kk:ends {D} money	p8/KH7
kk:form before {D} 	5HT>ZS
kk:form by {D} 	8B+>aa
kk:form by {D} if you	TM>_<M
kk:form {D} 	H4,9Ob
kk:free by {D} 	(@7U[W
kk:free {D} 	9:ED_J
kk:from already {D} 	8ANLaD
kk:from by {D} 	<CRXXM
kk:from money {D} 	<GIN=m
kk:from you {D} 	]cDA:;
kk:from you {D} money	Z_GNL=
kk:from {D} 	F:"EOy
kk:from {D} money	];@IGJ
kk:from {D} new	LF>JKd
kk:from {D} we	HJEMHd
kk:from {D} we money	]e?KJ1
kk:from {D} you	@7C?0t
kk:from {D} you subscri	BDH??^
kk:from {D} you we	JI3J@t
kk:goeson by {D} 	BAa4,V
kk:goeson by {D} renew year	OPaHOE
kk:goeson {D} 	,0=T.q
kk:guarantee by {D} 	+;h3,L
kk:guarantee ends {D} 	JKdML:
kk:guarantee {D} 	<CNB8Y
kk:if already {D} 	a]:G;?
kk:if before {D} 	QB8ANY
kk:if by {D} 	E=%PeP
kk:if debit {D} 	BeDJJ;
kk:if lateby {D} 	ABUD=S
kk:if not {D} 	NBN76_
kk:if renew {D} unless if	IJbAL@
kk:if you {D} 	9RE7"v
kk:if {D} 	L+86Y]
kk:instalment by {D} 	Z@Z?T7
kk:instalment ends {D} 	@bLMEA
kk:instalment money {D} 	m/>LKC
kk:instalment owed {D} 	IWCK?W
kk:instalment owed {D} money	dIJNF?
kk:instalment pay {D} 	@aKOLU
kk:instalment you {D} 	7:WKFY
kk:instalment {D} 	Pd%@6U
kk:instalment {D} money	a)HJKM
kk:insurance cancel {D} 	LLcEJ>
kk:insurance dated {D} 	=IKLG]
kk:insurance ends {D} 	BJn@G9
kk:insurance from {D} paid by	JIbNN@
kk:insurance leave {D} 	BEe9=D
kk:insurance period {D} 	GHaCGD
kk:insurance renew {D} 	>9LFHa
kk:insurance starts {D} 	FH2K?q
kk:insurance year {D} 	aH@HIK
kk:insurance {D} 	"3g:%L
kk:itself lateby {D} 	;J;<l7
kk:itself {D} 	V>DKAV
kk:lateby by {D} 	[BQ=CI
kk:lateby dated {D} 	REWHh1
kk:lateby day {D} 	K7cJ@E
kk:lateby pay {D} 	W9:;AR
kk:lateby you {D} 	AFTL@T
kk:lateby {D} 	>""NVq
kk:leave after {D} 	;GQGCX
kk:leave by {D} 	<?cSFC
kk:leave we {D} 	G>:B>e
kk:leave you {D} 	daQ=@2
kk:leave {D} 	%=5aWZ
kk:money before {D} 	Q9Q=7V
kk:money by {D} 	bKLC-O
kk:money by {D} money by	eLONN<
kk:money by {D} you insurance	kLH?J:
kk:money ends {D} 	fSYHD+
kk:money from {D} 	VK;LLO
kk:money if {D} 	4IBGGj
kk:money lateby {D} 	eB8:9G
kk:money month {D} 	7aBIMN
kk:money not {D} 	VF:@>W
kk:money owed {D} 	p:DK=;
kk:money paid {D} 	"=aLMo
kk:money pay {D} 	oXJLH-
kk:money received {D} 	1BFKGu
kk:money starts {D} 	]9IONH
kk:money we {D} 	d:CMKC
kk:money you {D} 	Z>;C5Z
kk:money {D} 	UETB=P
kk:money {D} money	63FKLo
kk:month before {D} 	<HnF75
kk:month by {D} 	4<k<?M
kk:month debit {D} 	[aAFJ6
kk:month ends {D} 	W=[D@E
kk:month if {D} 	]=FHFU
kk:month lateby {D} 	d;ZCI9
kk:month money {D} 	27GLNq
kk:month you {D} 	XU,DZT
kk:month {D} 	V'H7GT
kk:month {D} money	@LJNOc
kk:must before {D} 	GIb?FH
kk:must by {D} 	B;aWP?
kk:must ends {D} 	?L7EJi
kk:must not {D} 	FKX7YL
kk:must we {D} 	[C9V=K
kk:new amount {D} 	5]@JJX
kk:new bill {D} 	2N9H?h
kk:new by {D} 	S=H;NW
kk:new day {D} 	^86F5R
kk:new debit {D} 	1q3E5?
kk:new deliver {D} 	>HCMBj
kk:new ends {D} 	Q3OC:V
kk:new from {D} 	JFALDn
kk:new lateby {D} 	KGa>T7
kk:new owed {D} 	7=S>dD
kk:new pay {D} money	q9HKJ/
kk:new rent {D} 	<Z7K=]
kk:new starts {D} 	DE@L@m
kk:new visit {D} 	8=AJXZ
kk:new you {D} 	CD>HZW
kk:new {D} 	9?17Sj
kk:new {D} money	n7=I?7
kk:not after {D} 	RBYB6G
kk:not before {D} 	(?[;F_
kk:not by {D} 	R:6QXT
kk:not by {D} cancel	BN?aIF
kk:not cancel {D} 	?G@^DT
kk:not closed {D} 	AHdMBD
kk:not owed {D} 	YL?L?W
kk:not paid {D} 	JH4IHa
kk:not renew {D} 	6DY^CA
kk:not you {D} 	)<P=aQ
kk:not {D} 	E:0O#y
kk:notice dated {D} 	ELCDIj
kk:notice {D} 	YB;4:W
kk:offer ends {D} 	>B-GDu
kk:offer {D} 	EH>KEg
kk:owed after {D} 	VNEH>N
kk:owed amount {D} 	lUHHE)
kk:owed before {D} 	8GcG2Y
kk:owed by {D} 	OZJ>QM
kk:owed dated {D} 	eR5FIC
kk:owed dated {D} paid money	xOOOM(
kk:owed ends {D} 	Ud^KC.
kk:owed money {D} amount money	3JNOOm
kk:owed not {D} 	LJa@8V
kk:owed paid {D} 	<NKONd
kk:owed pay {D} 	aTLOM>
kk:owed renew {D} 	?FVDAP
kk:owed you {D} 	.cKHRQ
kk:owed {D} 	KS=4i@
kk:owed {D} money	908E'q
kk:owed {D} money month	U=LONS
kk:paid before {D} 	gG8B>?
kk:paid by {D} 	aGSE:E
kk:paid money {D} 	7HANMn
kk:paid not {D} 	hNILJ<
kk:paid owed {D} 	4DILGl
kk:paid pay {D} 	8HJNLj
kk:paid subscri {D} money	.G<IMu
kk:paid you {D} 	;D9LHo
kk:paid {D} 	*=TC?i
kk:paid {D} money	*EIMMw
kk:pay amount {D} 	CGHKIa
kk:pay before {D} 	jC0@4D
kk:pay by {D} 	l>@?4J
kk:pay by {D} discount	fNJMM6
kk:pay by {D} you	BLBHAb
kk:pay dated {D} 	N@@JJW
kk:pay dated {D} pay	0MNNNp
kk:pay day {D} 	aDCLJF
kk:pay debit {D} 	BjALK3
kk:pay ends {D} 	a=ZKG?
kk:pay from {D} 	9MEONj
kk:pay lateby {D} 	^?48ZA
kk:pay money {D} 	Ya@DG9
kk:pay not {D} 	iD:A9I
kk:pay owed {D} 	U16F/W
kk:pay owed {D} money	rINML.
kk:pay period {D} 	>L<LLm
kk:pay received {D} 	@EKLFe
kk:pay received {D} money	>GONOc
kk:pay within {D} 	?JJNJc
kk:pay you {D} 	J9;F5d
kk:pay you {D} money	CELMLb
kk:pay {D} 	X<;:+V
kk:pay {D} money	L'BBE[
kk:period already {D} 	cL0KGG
kk:period bill {D} 	HKFMKd
kk:period by {D} 	NJOQ<V
kk:period ends {D} 	XE^IG?
kk:period from {D} 	EKdKK?
kk:period owed {D} money	fKNNJ;
kk:period starts {D} 	AHACCk
kk:period you {D} 	EJ9MMn
kk:period {D} 	'C2A7~
kk:period {D} already	=MJLKh
kk:period {D} by	JMJMIa
kk:permit by {D} 	+EgB]7
kk:permit ends {D} 	@DaG:H
kk:permit valid {D} 	DKdKF@
kk:permit you {D} 	5HhG6D
kk:permit {D} 	8;G>6e
kk:please before {D} 	TJ]CX*
kk:please by {D} 	O@C[_"
kk:premium by {D} 	K>C:L_
kk:premium money {D} 	X;ENLQ
kk:premium owed {D} 	K<AK4_
kk:premium tell {D} 	ALNONb
kk:premium {D} 	K0FATZ
kk:premium {D} money	t8GHF-
kk:price by {D} 	98N6Ha
kk:price money {D} 	55CLNo
kk:price {D} 	P<OG<V
kk:received after {D} 	BI?LHc
kk:received before {D} 	AK8^8[
kk:received by {D} 	kIQ7W)
kk:received by {D} money	FMJJBb
kk:received money {D} 	6GMNMk
kk:received not {D} 	eIFCAH
kk:received {D} 	6F?H9t
kk:received {D} money	;GMMMc
kk:refund by {D} 	[K=J9Q
kk:refund you {D} 	9CANKp
kk:refund {D} 	:F;I=n
kk:refund {D} money	8KKMGk
kk:renew by {D} 	%?XY<I
kk:renew dated {D} 	:Ca9DF
kk:renew you {D} 	B<Y>ZG
kk:renew {D} 	F]S;EE
kk:rent by {D} 	:C_3VI
kk:rent ends {D} 	9DPGBW
kk:rent from {D} 	ILENKb
kk:rent owed {D} 	gGAMZ.
kk:rent starts {D} 	@HRJAX
kk:rent we {D} 	:a:LE[
kk:rent {D} 	&6R?-g
kk:send by {D} 	XB":aJ
kk:send you {D} 	GB;I5j
kk:send {D} 	9>2@Cn
kk:starts by {D} 	LGhD3C
kk:starts dated {D} 	;H3LFw
kk:starts ends {D} 	>IqKF/
kk:starts from {D} 	;IaMEP
kk:starts {D} 	"62?[f
kk:starts {D} ends	HKBH7q
kk:subscri before {D} 	8H3DWe
kk:subscri by {D} 	R<STAL
kk:subscri ends {D} 	7Ba>BK
kk:subscri from {D} 	JKANLd
kk:subscri renew {D} 	I8@>>j
kk:subscri {D} 	"&5F"~
kk:tell before {D} 	O@AFPa
kk:tell by {D} 	,6MZ^I
kk:tell by {D} if you	DN2;m<
kk:tell by {D} money	cLIJ?L
kk:tell by {D} we not	HO<g7J
kk:tell dated {D} 	>M@IBm
kk:tell lateby {D} 	:GXQQF
kk:tell not {D} 	5H2^TY
kk:tell pay {D} money	uJNMN)
kk:tell we {D} 	U>9?ZQ
kk:tell you {D} 	VJ@F6b
kk:tell {D} 	EIB6"v
kk:thanks you {D} 	:MHNHk
kk:trial by {D} 	?J_E8K
kk:trial owed {D} 	@GYKZ/
kk:trial premium {D} 	DFdMI=
kk:trial {D} 	AHDI7m
kk:valid already {D} 	CLcNK?
kk:valid by {D} 	DCa<=M
kk:valid you {D} 	CKaKDD
kk:valid {D} 	19e8-L
kk:valid {D} by	KJ3IJh
kk:visit by {D} 	VC=@bC
kk:visit from {D} 	KNDODh
kk:visit we {D} 	<KBKQa
kk:visit you {D} 	@D8DYS
kk:visit {D} 	8;,AHp
kk:want by {D} 	gH/=a'
kk:want {D} 	]G993Y
kk:we after {D} 	eF8K8F
kk:we before {D} 	ME<Xc:
kk:we bill {D} 	<KKNKg
kk:we by {D} 	Z<?aS@
kk:we by {D} bill money	:NLFGh
kk:we by {D} we can	aOLLN=
kk:we by {D} you	<M61ca
kk:we closed {D} 	@JCM?h
kk:we ends {D} 	-H7GEr
kk:we from {D} 	+i9F@N
kk:we lateby {D} 	UNQC+S
kk:we leave {D} 	8J7KGn
kk:we money {D} 	>0bLJU
kk:we must {D} 	KKaJ<M
kk:we new {D} 	h8>H<J
kk:we not {D} 	P;S@:^
kk:we received {D} 	>IKMHj
kk:we send {D} 	:G^J>R
kk:we starts {D} 	MICKdA
kk:we tell {D} 	JC7aTG
kk:we visit {D} 	ALJK6l
kk:we you {D} 	JVK=aJ
kk:we you {D} money	9DFLGo
kk:we {D} 	a5';%q
kk:we {D} before	=@>HaK
kk:we {D} from	AA=J8j
kk:we {D} money	9LHIFi
kk:we {D} not	IE1E=h
kk:we {D} you	_P2>6M
kk:week by {D} 	UF1?TZ
kk:week from {D} 	ILGMIe
kk:week starts {D} 	<HRIUP
kk:week {D} money	>MFOJh
kk:within you {D} 	aJ@LHQ
kk:year before {D} 	EA5Y]J
kk:year by {D} 	V9O2VI
kk:year debit {D} money	ACOOOd
kk:year ends {D} 	3DaF?P
kk:year from {D} 	7IOJIa
kk:year owed {D} 	_FALX5
kk:year {D} 	O+27Td
kk:you after {D} 	a2cG=M
kk:you already {D} 	>HPI]I
kk:you amount {D} 	6aBLFY
kk:you apply {D} 	<GJN;a
kk:you before {D} 	F5X?WM
kk:you bill {D} 	8EDJCm
kk:you by {D} 	D=aAGY
kk:you by {D} after	=MeA9M
kk:you by {D} apply	CKeBK:
kk:you by {D} lateby	DO>@3h
kk:you by {D} pay	mK874M
kk:you by {D} please	RM=Ja9
kk:you by {D} send	>KB@X[
kk:you by {D} we not	<NQaa2
kk:you by {D} we you	4I<:a_
kk:you by {D} you	1IYSDR
kk:you can {D} 	:B@3Pi
kk:you cancel {D} 	CEHY?T
kk:you closed {D} 	TCZY<D
kk:you contract {D} 	:HjY=4
kk:you cut {D} 	9ICMFc
kk:you dated {D} 	QC5J@b
kk:you debit {D} 	aTN;9?
kk:you deliver {D} 	BIbD6O
kk:you ends {D} 	N<n?I5
kk:you form {D} 	XZPI0J
kk:you from {D} 	ZS.G9[
kk:you from {D} money	:^MOOJ
kk:you goeson {D} 	=@aD=M
kk:you if {D} 	5:SHSZ
kk:you instalment {D} 	:VmGD9
kk:you insurance {D} 	L?[FBK
kk:you lateby {D} 	K4:UI^
kk:you leave {D} 	[>ZE;D
kk:you money {D} 	a_/F;;
kk:you money {D} money	W.IKKN
kk:you new {D} 	Z?1CZK
kk:you not {D} 	G<YC:]
kk:you owed {D} 	L@NI(a
kk:you paid {D} 	@I@MHi
kk:you pay {D} 	PH?C<Z
kk:you period {D} 	ZKaGH=
kk:you permit {D} 	[TpK@)
kk:you price {D} 	?GYDJM
kk:you received {D} 	>BVIa@
kk:you refund {D} 	DKDG<h
kk:you renew {D} 	@B3UVX
kk:you rent {D} 	W4VF4M
kk:you send {D} 	<CBGYW
kk:you starts {D} 	;T.F[O
kk:you subscri {D} 	T8a;:C
kk:you tell {D} 	6_0D7d
kk:you visit {D} 	BE7IN_
kk:you we {D} 	W6M5;Y
kk:you week {D} 	_H^LG8
kk:you year {D} 	,8MB=f
kk:you {D} 	<7I7Gr
kk:you {D} by	KK=OFg
kk:you {D} from	AD7Es/
kk:you {D} if you	9HUJ=]
kk:you {D} money	1#"<ci
kk:you {D} not you	:HWE?U
kk:you {D} valid	JIaKI=
kk:you {D} we	:B8EYa
kk:you {D} you	@<<?=t
km:	JDO@Jv
km:after	@?]UHJ
km:after money	OH:LbH
km:after not	YMXa>7
km:after we	EYB=VU
km:after you	LDa;9L
km:already	"FF:Jv
km:already paid	/L]HDd
km:already you	<]YN>F
km:amount	a><=EU
km:amount money	KOUD?Q
km:apply	,Db;TQ
km:before	I%/:ad
km:before you	W@aJ]7
km:bill	CNC;Jb
km:bill money	7CKFGl
km:born	GMIMCc
km:by	7F7BMt
km:by closed	KJKLCd
km:by pay	<MKMEi
km:by we	<G9J=o
km:by you	/ETX=Y
km:can	@;AEY_
km:can not	TL]F>F
km:can you	<H7AWa
km:cancel	?8R_#]
km:cancel you	WK=;>a
km:closed	B5"<Oo
km:closed we	?E>H^J
km:contract	IERV<R
km:cut	Q>T=0_
km:dated	TDaM-N
km:day	IDP?OV
km:day you	KAeGV;
km:debit	>h=N/Z
km:debit money	9_2[GH
km:debit you	AGaCFE
km:deliver	<A-=0y
km:discount	TB[?/R
km:dunning	U>N:UM
km:ends	/;HBNm
km:ends dated	FM0LFq
km:ends not	BM7^^B
km:ends you	6Gl=4C
km:form	J?;7eP
km:free	%?6M+~
km:from	I;U>QV
km:from by	LNEOFa
km:from money	VG<KF[
km:from we	CLeNI;
km:from you	QQ[C?G
km:goeson	;:BG[a
km:goeson you	;CBRYR
km:guarantee	KI:HBc
km:if not	<AOfJG
km:if not you	=IP[MN
km:if renew	?GZDDQ
km:if renew itself	NNbKM@
km:if renew year	KJF;L_
km:if tell	>JHFZR
km:if we	1GdY:E
km:if you	ZGB7bD
km:if you not	bWTTM'
km:if you owed	XMDJ4Q
km:if you want	UKYJU/
km:instalment	WWGC3Q
km:insurance	G7]P-U
km:insurance premium	>MaMJW
km:insurance you	?LVKFS
km:itself	Y7I2[O
km:itself renew	ILcEIB
km:lateby	aDE^>K
km:lateby day	UCOaQ7
km:lateby trial	BEfHB<
km:leave	B4Dd:a
km:money	dF:@:_
km:money amount pay	DLMNNa
km:money by	aEKLIF
km:money closed	jGFJG7
km:money debit	_<=@KH
km:money from	2aGMBY
km:money if	aNJLIG
km:money month	P-0EDl
km:money paid	"DJKL~
km:money received	1JKNMo
km:money we	4ECNIp
km:money week	:>6HWc
km:money year	SCe?6<
km:money you	a]5F;L
km:money you debit	Xa8GAI
km:month	bON<;O
km:month after	aT]LA6
km:month premium	EKINNb
km:must	(;b0La
km:new	@QN5L^
km:not	S*BT?e
km:not by	[N@MKJ
km:not day	cNWJA9
km:not debit	8DKO<k
km:not dunning	SI8??Z
km:not ends	YNYKT?
km:not goeson	?H^H@W
km:not if	SGOM5T
km:not money	DI6a>U
km:not must	X86BfG
km:not new	@JaHAE
km:not paid	wB:FF,
km:not pay	AA07Ho
km:not premium	mNKHL;
km:not received	7L7F<q
km:not renew	:Ha<g8
km:not tell	QHSW9M
km:not we	_H2N;]
km:not you	P/7dTJ
km:notice	JFf9BB
km:notice month	JLa;GF
km:owed	a?C;FQ
km:owed money	V@KKFR
km:owed we	GNDNMb
km:paid	5;KC)y
km:paid before	VK=JFX
km:paid by	KHaMLH
km:paid by owed	JIbNN@
km:paid money	eKLMEA
km:pay	h:&97a
km:pay from	9M?OKk
km:pay money	aG:F6Q
km:pay not	7MGJDk
km:pay received	EFINLb
km:pay you	XF%PSU
km:period	^;LF8M
km:permit	.NLA3k
km:please	c<E?ZC
km:please not	XHUF5S
km:please we	NL>GFb
km:premium	.GXD0l
km:premium money	/FULKi
km:price	E9#9(~
km:price money	5F?LCs
km:received	(9XL*o
km:received you	;L^MIN
km:refund	MEQ9PU
km:renew	4Lha*C
km:renew itself year	MObGN?
km:renew unless	MLVXK>
km:renew year	HJcVCC
km:renew year cancel	NOcJNA
km:renew you	6]bTEA
km:rent	.+PM/y
km:rent money	D9b=?Z
km:send	<@BAe[
km:send you	GI8>Qe
km:starts	D?[@9U
km:subscri	T3_H,K
km:tell	2=/[[e
km:tell you	R@VMNI
km:thanks	C<EC:p
km:thanks you	9DMEBl
km:unless	X>Tb7@
km:unless if	FJg?F:
km:unless if you	IJbAL@
km:unless renew	VMKZK?
km:unless we	OLWKW5
km:unless you	>JU^2[
km:valid	4<R70h
km:valid by	MN=KKd
km:visit	5?=>"~
km:want	U?DNB^
km:we	KP:9Pd
km:we before	=CY9;a
km:we can	VJE<[O
km:we can you	<N^LCZ
km:we cancel	YKD>^<
km:we cancel you	ZLFCY@
km:we closed	XKAH8X
km:we debit	aY0DBG
km:we debit money	X]9GGH
km:we dunning	aH@FY8
km:we ends	JNCLFc
km:we ends you	KODLGa
km:we lateby	RK@KAV
km:we leave	^I?aI8
km:we money	Up'V'7
km:we money you	bX:EG<
km:we must	ZGM=8R
km:we must you	7LDFEj
km:we new	WJK@=Z
km:we not	7>RaXG
km:we not you	MI]^W/
km:we offer	TNYKW;
km:we pay	YF=AXL
km:we received	GEMB<d
km:we renew	HK5[Fg
km:we send	UIM<PO
km:we tell	=FI>Ee
km:we tell you	KJEB7e
km:we year	JH^??M
km:we you	JRT'OW
km:week	@=CS(m
km:within	U:<IP[
km:year	N47BaY
km:year money	8Kab><
km:year renew	GIC?=d
km:year you	DC=DO_
km:you	@FKHRa
km:you after	KC9HBi
km:you already	8FEFCg
km:you apply	5H.Bae
km:you before	?DQHCa
km:you bill	=[gGT3
km:you by	9ET]aB
km:you can	RFO[S<
km:you can not	EMSK=Y
km:you cancel	[C]94P
km:you contract	WAS_L:
km:you debit	Zb[2M6
km:you ends	JLL[a?
km:you form	@LbFX9
km:you free	=GQ[>P
km:you from	aFQC6O
km:you if	>JVEbB
km:you insurance	ZCDY0S
km:you insurance cancel	nJB;F7
km:you insurance renew	=M@i:A
km:you lateby	UGAH:_
km:you leave	?KmJR5
km:you month	,J7SGl
km:you must	NFbD=J
km:you new	=ZF:Q_
km:you not	(McS(R
km:you not insurance	CKnGK3
km:you not must	.J:G@t
km:you not pay	XFJaFC
km:you not you	>EN:;d
km:you owed	3_?MI]
km:you paid	NHJ@TR
km:you pay	W>?F'a
km:you permit	aIHJHF
km:you price	BCa>=P
km:you received	/CSEHe
km:you refund	GIDJEa
km:you rent	KE2[WK
km:you send	YLLL9Q
km:you subscri	[6BFcG
km:you tell	?I[Q;a
km:you visit	HGaHLD
km:you want	QG9G_Z
km:you want renew	NOF;dJ
km:you we	I8=^Ha
km:you year	+@KZ1h
kn:	J<C:D~
kn:after	V:^:FL
kn:after you	9GDHCd
kn:already	H7KGL]
kn:amount	FS1A9k
kn:amount before	cV;>2E
kn:amount by	h<7=0J
kn:amount lateby	cE>;>M
kn:amount money	P>=IIZ
kn:amount money by	hNMOO8
kn:amount money owed	qKNON2
kn:amount not by	hIGEH7
kn:amount owed	gA?I6A
kn:amount pay	;IeMMQ
kn:amount pay by	iNGON:
kn:amount pay money	eNPPP:
kn:amount you from	=^OOOG
kn:apply	H:=C"s
kn:apply before	;K@IWX
kn:apply by	GEV<aF
kn:apply from	FG8LHk
kn:before	G7SIdK
kn:before by	cHO>7I
kn:before debit	=^CKFP
kn:before ends	WG?=E]
kn:before not	>N^GGU
kn:before we	X]3[M6
kn:before you	eTCDP>
kn:bill	:O0D@w
kn:bill by	SD4WVJ
kn:bill dated	=GPHHc
kn:bill ends	VA9KFW
kn:bill from	IMFOMb
kn:bill money	[8DLLL
kn:bill money ends	MZ?MNI
kn:bill money owed	?JMNKc
kn:bill not	FOKNMa
kn:bill owed	<GFJ6k
kn:bill period	6CKFaU
kn:bill period from	MOCONa
kn:bill you	MO8GNY
kn:born	DE=H?}
kn:born before	JOHNFa
kn:by	U>VPaG
kn:by after	FK2FaU
kn:by already	B:[QGK
kn:by before	TK?Fi1
kn:by dated	pL^LI,
kn:by day	7M=L]c
kn:by debit	1ADMLq
kn:by ends	XIJC=V
kn:by from	BI^J;I
kn:by lateby	OC_O4K
kn:by money by	cKIMKA
kn:by owed	9_KKBL
kn:by we	N>^G?P
kn:by you	bA4H5L
kn:can	<2>4Pn
kn:can after	8GVJ<X
kn:can by	JATId7
kn:can from	6BOC"j
kn:can lateby month	JMbALE
kn:can pay	lL@KJ5
kn:can trial from	KN>NFb
kn:can we	PF<C2i
kn:can we by	fOLI?;
kn:can you	_GKI9K
kn:can you by	[F[KO6
kn:cancel	"(gt"B
kn:cancel before	2C@i*I
kn:cancel by	">%|b.
kn:cancel can by	CKHgL5
kn:cancel lateby	=J>jA;
kn:cancel month before	ILf;CE
kn:cancel not by	KL9Gd;
kn:cancel we	7DjRC6
kn:cancel you by	PM2cX9
kn:closed	":FCAy
kn:closed amount	8JJMKj
kn:closed by	TAD3]O
kn:closed day	UA9FKU
kn:closed from	DI<J?n
kn:closed from already	JK7J@p
kn:confirm	QB6CH_
kn:confirm you	GD;IcC
kn:contract	/;bE,Z
kn:contract by	)DDYWV
kn:contract cancel	FJfGJ=
kn:contract ends	8DT;BX
kn:contract form	SD2E<h
kn:contract goeson by	LNo?J.
kn:contract rent ends	IMgNM:
kn:contract starts	KG%BF{
kn:contract year ends	LMpML0
kn:cut	Q3M?8_
kn:cut by	HHYC<P
kn:dated	QCDEDi
kn:dated amount	6]EEEc
kn:dated born	HIELIm
kn:dated by	[MUG:H
kn:dated debit	XV@J>E
kn:dated ends	XAaDA:
kn:dated insurance	KMALLa
kn:dated lateby	kH2<@C
kn:dated lateby pay	f@CEH@
kn:dated not	gMGLB=
kn:dated notice	FMCJJh
kn:dated owed	fD8ES7
kn:dated pay	W?EJHO
kn:dated premium	VFCJ<T
kn:dated refund	?JALh=
kn:dated send	DMDNFf
kn:dated starts	LNEOLa
kn:dated tell	CK>IHl
kn:dated trial	MOGOJa
kn:dated visit	?KBMaE
kn:dated you	'BXa8L
kn:day	O:QI@X
kn:day after	M]OK@H
kn:day before	[_:F8I
kn:day by	fCIAV<
kn:day ends	1EKH@b
kn:day from	>I>J6o
kn:day we	7HVB4a
kn:day you	1E8J_^
kn:debit	I~)80=
kn:debit before	499J6u
kn:debit by	N.I/P]
kn:debit dated	aFaLG?
kn:debit ends	O2lF@:
kn:debit from	/39JHz
kn:debit leave	5:gG>D
kn:debit money	Dh6DFF
kn:debit new	>lCHA3
kn:debit paid by	aMUNL:
kn:debit period	FJ<LMg
kn:debit valid by	DFtFD/
kn:debit year	]Y:IFC
kn:debit you	Ok)<]6
kn:deliver	?/-8Hq
kn:deliver by	7DF>Gh
kn:deliver you	CJ;[e9
kn:discount	<U?HN^
kn:dunning	KI9<Fc
kn:dunning by	SH^=EJ
kn:dunning tell	:KaLHN
kn:ends	N=p;1M
kn:ends amount	e@?IH=
kn:ends by	/=QKWa
kn:ends contract	=AaaC5
kn:ends dated	.AtA@6
kn:ends day	QDd[A7
kn:ends from	9D[KDO
kn:ends insurance	KMoMN1
kn:ends valid	CHOH>V
kn:ends year	>CaFCE
kn:ends you	_NP71E
kn:form	ZA+5Gb
kn:form before	0F^;WK
kn:form by	;B-ZgJ
kn:form dated	DL@KDf
kn:form ends	aJAIHS
kn:form money by	sJGH/9
kn:form you	8IeH]7
kn:free	*3dBZ=
kn:free by	H>5TZP
kn:free cancel by	BG8/aN
kn:free you by	aHMA4K
kn:from	2F@C1~
kn:from already	4?TJaD
kn:from by	;@NaNS
kn:from ends	=L]HJK
kn:from money	8WGM=a
kn:from we	f<A@<H
kn:from you	bb4@0C
kn:from you by	_A[YW)
kn:from you debit	f9:KKM
kn:goeson	3ENHAc
kn:goeson by	GBq#-J
kn:goeson ends	@BRFDU
kn:guarantee	1<^60O
kn:guarantee by	'9p3*D
kn:guarantee ends	GKeMK;
kn:guarantee you	@CXJAR
kn:if	GII6P^
kn:if already	ZZ1?6V
kn:if before	R@5?LZ
kn:if by	Z<*UXJ
kn:if debit	BeDJJ;
kn:if debit you	Q[GKH7
kn:if lateby	D;d<:H
kn:if not	G@]F-Y
kn:if not by	HGN]8W
kn:if renew	4X=4;g
kn:if tell by	?G;5Sb
kn:if we by	lDHOH:
kn:if you	7PA67r
kn:if you before	5HN=/n
kn:if you by	(E"aOh
kn:instalment	aU??4O
kn:instalment by	Z@Z?T7
kn:instalment ends	4aFKDT
kn:instalment from	BGKMMa
kn:instalment money	k/=KKF
kn:instalment money month	CHKMNb
kn:instalment money owed	kKNON7
kn:instalment owed	NRBJ9V
kn:instalment pay	@aKOLU
kn:instalment premium tell	ALNONb
kn:instalment you	7:YKFX
kn:insurance	38a:(^
kn:insurance by	OGe?R;
kn:insurance cancel	9JaXE>
kn:insurance dated	=IDJEe
kn:insurance ends	8If@BE
kn:insurance ends by	HNeKH;
kn:insurance from	<@ZIGP
kn:insurance leave	;Ed9=G
kn:insurance paid	BL?NKf
kn:insurance period	FIhDG=
kn:insurance renew	35;@Go
kn:insurance renew itself	HJ7CMl
kn:insurance starts	AG,G=u
kn:insurance you	?JbHAD
kn:insurance you ends	@MoNL3
kn:itself	L]C.0Y
kn:itself lateby	?I;<k6
kn:itself renew	FI7aFW
kn:lateby	W1?aQQ
kn:lateby by	d<_3D9
kn:lateby dated	REWHh1
kn:lateby dated not	gMGMB>
kn:lateby dated pay	eMKNL;
kn:lateby day	M6^S;F
kn:lateby day we	;IYD6Y
kn:lateby day you	6F@JaN
kn:lateby debit	5L9?<d
kn:lateby month	:EXT?a
kn:lateby pay	V488@U
kn:lateby you	>EOK=Z
kn:leave	.#pNBL
kn:leave after	;GQGCX
kn:leave by	8S[]DD
kn:leave from	AI3IBs
kn:leave starts	HJCKFe
kn:leave we	E=7@;j
kn:leave you	fdH89+
kn:money after	IcCNMC
kn:money before	X6N:4S
kn:money by	tHMB,@
kn:money by lateby	?LKINc
kn:money ends	jNPFC3
kn:money ends you	IgCOL=
kn:money from	JA4JGf
kn:money from you	MS@LLS
kn:money if	4IBGGj
kn:money if by	dMPNF?
kn:money lateby	o@748@
kn:money leave you	5WHLNU
kn:money month	7aBIMN
kn:money month by	K<8LMe
kn:money month lateby	a7@MMN
kn:money month starts	[^HNO9
kn:money must by	UICY7J
kn:money not	VE;?>W
kn:money not by	oJB<I5
kn:money owed	Y7DK<T
kn:money owed by	iBAJ?@
kn:money paid	1<ZKLe
kn:money paid by	@K@MMe
kn:money pay by	?CGJHe
kn:money pay you	8LNPOh
kn:money please by	lKII<?
kn:money received	0AGKGv
kn:money starts	i9JON:
kn:money we	]M=JHE
kn:money we by	SBO@PP
kn:money you	a46C6Z
kn:money you before	mDBG88
kn:money you by	":P@/~
kn:money you debit	0^/FHZ
kn:money you pay	C6HNNd
kn:money you tell	2aGKLX
kn:month	NNOD:T
kn:month before	<HnF75
kn:month by	H:f98J
kn:month debit	Xd@FJ4
kn:month ends	U<cB??
kn:month from	SC:EAj
kn:month if	a=OGDM
kn:month lateby	W6[BGJ
kn:month money	-L?JJl
kn:month starts	XYIB=K
kn:month you	TT<DZP
kn:must	l3Q0"F
kn:must before	IGa3?K
kn:must by	M=W]W4
kn:must ends	7I7>Fm
kn:must lateby	a<<SY,
kn:must money by	pLGID4
kn:must not	1aR0UX
kn:must paid not	fNKLJ>
kn:must tell by	8LOXQO
kn:must we	LB6W;W
kn:must we lateby	^M@VD<
kn:must you by	IJS?/]
kn:new	HR%7Ya
kn:new amount	5]@JJX
kn:new before	JDV>KP
kn:new bill	2M8G?h
kn:new bill dated	WCbIF9
kn:new by	E7a5OQ
kn:new closed	MLFOEb
kn:new day	ZV3E5P
kn:new debit	Jk-D55
kn:new deliver	>HCMBj
kn:new ends	[1L@9Q
kn:new from	IEAKDj
kn:new lateby	KGa>T7
kn:new owed	5ER>bF
kn:new pay	c.AJFE
kn:new pay money	a/HMJL
kn:new price	Ab>MII
kn:new rent	<Z7K=]
kn:new starts	AE9K>s
kn:new visit	8;>HYZ
kn:new you	9A9[]M
kn:new you by	aL:HEJ
kn:not	A:EG9x
kn:not after	PB[A5G
kn:not before	K=RPIP
kn:not by	e<=ZGE
kn:not cancel	<EL^CN
kn:not cancel by	>J?j>9
kn:not closed	AHdMBD
kn:not dated	]I?HEK
kn:not from	=[WA<M
kn:not lateby	PN=_B@
kn:not owed	RJ=K>^
kn:not paid by	tL.DB8
kn:not pay	k<;GH8
kn:not pay before	4E7?>s
kn:not pay by	OJY8>Q
kn:not received by	YJE@9]
kn:not renew	6DY^CA
kn:not we	QZWCE@
kn:not we by	QJ7SaG
kn:not you	A9?3aZ
kn:not you by	KM5Za:
kn:notice	L=D8Ta
kn:notice by	=M<q64
kn:notice dated	DLBCHm
kn:offer	7:?A<u
kn:offer by	3B48Yb
kn:offer ends	=B>EAi
kn:offer valid by	BK,@Br
kn:owed	TI7?gK
kn:owed after	PMBH=U
kn:owed amount	iPCFC6
kn:owed before	8GaD0a
kn:owed dated	fQ5FJC
kn:owed dated amount	~INNJ"
kn:owed ends	LaVF?A
kn:owed from	U4DMHd
kn:owed money	A<HJFg
kn:owed money by	oNMOJ2
kn:owed money owed	T?ENEZ
kn:owed not	LJa@8V
kn:owed paid	<NKONd
kn:owed refund	>GLLFb
kn:owed renew	?FVDAP
kn:owed we	;Z]Ma;
kn:owed you by	9JCM=j
kn:paid	72SC?p
kn:paid after	VJ<IFS
kn:paid before	iE6?<@
kn:paid by	dFK@6I
kn:paid by debit	5DDMMn
kn:paid debit	?:BLJg
kn:paid money	1GANLu
kn:paid not	hNILJ<
kn:paid owed	4DILGl
kn:paid pay	8HJNLj
kn:paid subscri	UF6FL[
kn:paid you	6D7KGt
kn:paid you by	:L[KEZ
kn:pay	hD0=2T
kn:pay before	]?)7#[
kn:pay by	oBAA0L
kn:pay by dated	kOOOO4
kn:pay dated	D=?HIa
kn:pay day	aDCLJF
kn:pay debit	?m@KH1
kn:pay ends	Z=YKGD
kn:pay from	0LCMJs
kn:pay instalment money	sJMOO-
kn:pay lateby	a=/.QJ
kn:pay money	Y_CGI?
kn:pay money before	]JF@JI
kn:pay money by	c]GHJ6
kn:pay money lateby	bMMIM@
kn:pay money owed	iHOPN<
kn:pay must by	lHDEE3
kn:pay not	cD8<8O
kn:pay owed	a49F1R
kn:pay owed dated	M=ILEX
kn:pay period	;K<KLm
kn:pay received	7AKLHo
kn:pay starts	7^HN>S
kn:pay we	r?BME2
kn:pay we by	aFBB;J
kn:pay within	?JJNJc
kn:pay you	R1:A4a
kn:pay you by	UE09"a
kn:pay you money	m?KNN8
kn:pay you not	OM?GD]
kn:period	:ANO>g
kn:period already	_J.IFL
kn:period bill	GKELJe
kn:period by	W?NO:T
kn:period from	:I_KII
kn:period insurance from	BCiLK;
kn:period money	>?ENNf
kn:period owed	fKNNJ;
kn:period starts	9G>CBq
kn:period you	EJ9MMn
kn:permit	=@K=.i
kn:permit by	/D[?aA
kn:permit ends	5ASE5Y
kn:permit ends dated	MNaNO@
kn:permit owed by	5IrG/6
kn:permit valid	DKeKF>
kn:permit valid by	EN}LI"
kn:permit you	3FkE3@
kn:permit you by	EN]H@I
kn:please	E<1?cQ
kn:please before	XHRRV5
kn:please by	M?FWg"
kn:please money by	mLFME4
kn:please not	BNaEX4
kn:please pay	fIMMM:
kn:please pay before	tJGHB-
kn:please pay by	yIIJD.
kn:please pay you	gKKN?<
kn:please send by	JOHMf6
kn:please tell by	NJ87H^
kn:please we by	RKa;G)
kn:please you	T:6CNT
kn:please you by	CL/Bm>
kn:premium	gM@8?F
kn:premium by	S<:5Da
kn:premium from	GEBICj
kn:premium money	W'?JJZ
kn:premium money ends	a@CNNH
kn:premium money owed	pJFNN2
kn:premium money paid	3FHNOm
kn:premium owed	J<8G1b
kn:premium tell	ALNONb
kn:premium you	bY;KC=
kn:price	?PO1Fa
kn:price by	38N6Gc
kn:price by already	JL6KBl
kn:price from	LGDLKb
kn:price money	34CLNq
kn:received	"DM@H}
kn:received after	SD>JFR
kn:received before	RJ/a5S
kn:received by	gDDJM?
kn:received money	6FMNMl
kn:received not	eIFCAH
kn:received thanks	3MNNKo
kn:received you by	kJAA6@
kn:received you money	3CLNLk
kn:received you pay	7CEKKl
kn:refund	"=-CWp
kn:refund amount	;KKJ@f
kn:refund by	ZK=I9S
kn:refund money	6=^MMX
kn:refund you	/C>NKw
kn:renew	:S;W7d
kn:renew by	A<Y[2G
kn:renew dated	:Ca9DF
kn:renew from	IG<GEi
kn:renew itself	B7>8Fk
kn:renew you	>;V:YN
kn:rent	BIT4<^
kn:rent by	9Bd1TG
kn:rent contract	LNBNKa
kn:rent ends	6COFAZ
kn:rent from	:EAMHo
kn:rent month starts	7GQLIX
kn:rent owed	fD=KS;
kn:rent starts	:F<D?m
kn:rent starts dated	GNBOLf
kn:rent we	:a:LE[
kn:rent year from	@N:NMf
kn:rent you	cCPIDC
kn:send	.516Nu
kn:send before	DFO<UR
kn:send by	SB8Gg<
kn:send form by	(J9YN[
kn:send money by	WCEJ2Q
kn:send owed	9AELZX
kn:send we by	JL9Uc-
kn:send you	EB8H3o
kn:send you by	+HG<q=
kn:starts	9?%>Zx
kn:starts by	KCgD2E
kn:starts dated	7HQKCa
kn:starts ends	<HuIF+
kn:starts from	:G]EAL
kn:subscri	.OY17a
kn:subscri before	8H3DWe
kn:subscri by	I9WWGK
kn:subscri dated	?K8FHk
kn:subscri ends	/@a;AO
kn:subscri ends by	OOcHNC
kn:subscri from	II<LKk
kn:subscri goeson by	MNnCL1
kn:subscri if renew	H?X?EV
kn:subscri not	;JO^<G
kn:subscri renew	;[45<a
kn:subscri year	=GXFEO
kn:subscri year ends	MNgMN:
kn:tell	EXO/6c
kn:tell before	I>BaIU
kn:tell before we	>MB_U@
kn:tell by	.8I]]N
kn:tell dated	>L?HAo
kn:tell ends	aJWJF<
kn:tell lateby	6FT]NA
kn:tell not	2HM^NS
kn:tell pay	uJNMN)
kn:tell we	U>9?ZQ
kn:tell we before	6J7Oj1
kn:tell we by	"DHoRC
kn:tell we lateby	9LS_M7
kn:tell you	[@IAFS
kn:tell you after	:N>KGj
kn:tell you before	AKW:f4
kn:tell you by	/H'P]Z
kn:thanks	0JEJCo
kn:thanks you	9MHMHl
kn:thanks you money	tCMNO,
kn:trial	.<:AKs
kn:trial by	=JaCKL
kn:trial from	KN?NEb
kn:trial owed	@GYKZ0
kn:trial premium	DFdMI=
kn:valid	"7c4'X
kn:valid already	CLcNK?
kn:valid by	>Ca77Q
kn:valid by already	ZHN85R
kn:valid from	EDGJDb
kn:valid you	CKaKDD
kn:visit	<4"=Zq
kn:visit by	WCG:[H
kn:visit from	HMBNAf
kn:visit we	;JAKN_
kn:visit you	K?>@SU
kn:want	[<-38]
kn:want by	ZCD?f8
kn:want tell by	5KTQUQ
kn:we	aO/;3l
kn:we after	dCDG1K
kn:we amount	YaIKI8
kn:we before	EB;PeG
kn:we bill	7JIMJm
kn:we by	L>AZ]G
kn:we by owed	EgNNH5
kn:we can by	iLEDI?
kn:we closed	?H?J<i
kn:we debit	]^AGJ7
kn:we ends	+G8FCr
kn:we from	,e2G>[
kn:we from you	i1JLMA
kn:we leave	6IDJCg
kn:we money	>Va@GM
kn:we money by	dIHJEB
kn:we money you	1?KLLk
kn:we must	KKaJ<M
kn:we must by	eK5WM0
kn:we new	e7;G8P
kn:we not	L;P=Ba
kn:we owed	=AAG:t
kn:we pay	5@@K@q
kn:we pay by	HICI@_
kn:we pay you	6EKMKl
kn:we received	0]KIES
kn:we send	LFZF<Q
kn:we starts	8GCJcR
kn:we tell	M>JPGX
kn:we tell before	DIRZM6
kn:we tell by	7ERTOQ
kn:we tell you	@MALHh
kn:we visit	^A?FSH
kn:we year	^FbJ?8
kn:we you	@OH=aU
kn:we you before	:K*aTU
kn:we you by	]AV(p&
kn:we you debit	_:9MIK
kn:we you form	HMKOKa
kn:we you from	HMDOHh
kn:we you lateby	EG:W<a
kn:we you money	D8KLJa
kn:we you pay	DGBLIc
kn:we you tell	JL@LJd
kn:week	Z6K:FT
kn:week before	^Lf;89
kn:week by	TF1?T[
kn:week ends	7LKLDc
kn:week from	CKFLHa
kn:week starts	9GQHST
kn:within	O>FW>S
kn:within by	KH?FaN
kn:within week by	aK=E3S
kn:within you	[J>LGS
kn:year	D@Q3I_
kn:year before	??/W_P
kn:year before debit	DLMNNa
kn:year by	Y9V0TC
kn:year debit	;^IMKN
kn:year ends	EDfF@H
kn:year from	/FEHFj
kn:year goeson by	NMbLM?
kn:year insurance	JW3LGg
kn:year money	XT?MJJ
kn:year owed	dE?IV2
kn:year starts	UH?NKR
kn:year we	7^=GCV
kn:year you by	LJZV/Q
kn:you	QGJ:Pb
kn:you after	Q/fE:O
kn:you already	9@GGXX
kn:you amount	+Y<KFe
kn:you amount by	gHFHD=
kn:you apply	7EQJ2_
kn:you apply by	NL]G^<
kn:you before	N4I=eG
kn:you bill	GW@IA]
kn:you bill by	RJ8Za;
kn:you by	H>XNUN
kn:you by already	CLqE90
kn:you can	:B@3Pi
kn:you can by	<Ea+LP
kn:you can from	DLEJ5o
kn:you can pay	lL@KK6
kn:you cancel	8A4^2c
kn:you cancel by	BJ9]ES
kn:you cancel lateby	HNCaKD
kn:you closed	SCQX9M
kn:you contract	7DmT88
kn:you contract by	<K-g8d
kn:you contract ends	<HFAEb
kn:you contract starts	LJ+FIu
kn:you cut	)ADGUc
kn:you dated	ZB2G9Z
kn:you day	?GVCMa
kn:you debit by	V8=D1a
kn:you debit ends	B<UGAV
kn:you deliver	BF_B3T
kn:you ends	D<j=M?
kn:you ends by	cKNDCF
kn:you form	PWHG,Y
kn:you form by	7KAB=n
kn:you from	TZ2D8a
kn:you goeson	9;^@8O
kn:you goeson by	6JjH6F
kn:you guarantee by	ELEKJa
kn:you if	,7IDOg
kn:you if by	6KUH>e
kn:you instalment	INjC>?
kn:you instalment money	4CKNOm
kn:you instalment owed	nIJNE4
kn:you insurance	D<XBAU
kn:you insurance cancel	>LdLKD
kn:you insurance ends	@KqAH6
kn:you insurance leave	AFZ;BO
kn:you insurance renew	:=BDIf
kn:you lateby	F3EW?a
kn:you lateby by	iAd?6,
kn:you lateby day	?@kHB8
kn:you leave	W<d<3@
kn:you money	_],E=A
kn:you money by	6?^D9g
kn:you money ends	VBbLL3
kn:you money from	>@BONj
kn:you money lateby	aNJKL?
kn:you money owed	>KJNKd
kn:you money pay	1KMOMo
kn:you month	OUTD@N
kn:you must by	CIX4d3
kn:you must not	9cYB>C
kn:you new	UR-BZJ
kn:you new bill	>BJNKe
kn:you new by	<JNIWV
kn:you new owed	>aANTD
kn:you new visit	KKIOc<
kn:you not	K:RGPT
kn:you not before	<KcZ7?
kn:you not by	:ITHPX
kn:you not you	:@W?9V
kn:you owed	B4SG%j
kn:you owed by	ZDHDg%
kn:you owed money	1EKNNp
kn:you paid	2G:KHw
kn:you paid by	/LbLD^
kn:you paid money	?NNPOb
kn:you pay	RL3?9]
kn:you pay before	QF:B4V
kn:you pay by	pEa@6'
kn:you pay lateby	gGC@8A
kn:you pay money	G;HNN_
kn:you period	UJPc<9
kn:you permit	RNMF;T
kn:you permit by	AGcEe%
kn:you permit ends	EIhKD>
kn:you please by	WICFa5
kn:you premium	f?AFF?
kn:you premium by	iLIHA8
kn:you premium money	B;DMLe
kn:you price	=F[CHL
kn:you price by	[LLK?L
kn:you received	:AUHaD
kn:you received by	PK6DPY
kn:you refund	BKCF;j
kn:you renew	;@*XU]
kn:you renew by	<LSK7a
kn:you rent	a.PBSH
kn:you rent by	6LZI<R
kn:you rent ends	@JJLIZ
kn:you send	;B:FXa
kn:you send by	^L=Da4
kn:you send owed	:BGMV[
kn:you starts	:T+FZS
kn:you subscri	N3^25M
kn:you subscri ends	;HZFHN
kn:you subscri renew	?c2?HR
kn:you tell	(ZH;Wa
kn:you tell before	IL<Mg5
kn:you tell by	JF:fV?
kn:you trial ends	EKhMK8
kn:you valid by	CJeA4F
kn:you visit	EA.DVa
kn:you visit by	@L^FJU
kn:you we	N.N36d
kn:you we by	5DW@[M
kn:you we from	JGCOFg
kn:you we tell	LNHJDa
kn:you we you	?B4FS^
kn:you week	YGUH?H
kn:you year	F6YA9Z
kn:you year ends	EHyKD*
kp:after	IBZ:[K
kp:already	@OLJIY
kp:amount	ZZ@@EQ
kp:apply	Y>%GOd
kp:before	_BY6SF
kp:bill	uD/>=P
kp:born	"9KAPn
kp:can	a7LETP
kp:cancel	"WBG9y
kp:closed	I4FCfO
kp:confirm	"5AD:~
kp:contract	FDYaS=
kp:cut	T_>6QO
kp:day	?@T5VZ
kp:debit	M[YUF?
kp:discount	6?:JPr
kp:form	DN?>bL
kp:free	4J3XLl
kp:from	@QbJHM
kp:goeson	.sKhE>
kp:guarantee	">o6OI
kp:if	?PBWaP
kp:instalment	wRQHC,
kp:insurance	AQkQ0K
kp:itself	;mD]?H
kp:lateby	PNP=TL
kp:leave	0XBnKM
kp:money	oZ7H3P
kp:must	A;T?]P
kp:new	7e8LXT
kp:offer	)HQECn
kp:owed	i]6:GH
kp:paid	aOF<9W
kp:pay	rX?7R>
kp:permit	/<t<QD
kp:premium	m]?O4?
kp:price	MMLY:V
kp:received	A=IL?l
kp:refund	,C?8H~
kp:renew	B@RwC?
kp:rent	[BbO>C
kp:starts	@FfB_9
kp:subscri	KWIkW8
kp:tell	4M<O]a
kp:thanks	/Q8Bga
kp:trial	ASg_H5
kp:unless	P3Z&aH
kp:valid	+AdGCP
kp:visit	M>T;aK
kp:want	;OQeKB
kp:week	8^NAaN
kp:within	2NV5]T
kp:year	<VcTFI
last	EAg;>k
n:!	NDMI6Y
n:#	[BICGb
n:.	STK?AU
n:;	KA6;Ub
n:?	@];Y<M
n:a	L=QN9_
n:ab	@R6=3l
n:abbuchung	Z]5FA3
n:abc	;GaJDI
n:abfall	aJMLLC
n:abgelesen	BJDLJe
n:ablauf	?FeF?D
n:abo	FJ^/Aa
n:abonnement	=>KP>b
n:abono	.=XFAm
n:about	4=NGOa
n:above	PM<MIb
n:abrechnungszeitraum	?J9IDq
n:abschnitt	?NAHaK
n:abzug	dMJJG?
n:acaba	W?mA7)
n:accept	_C;Be4
n:acces	:HhB<<
n:accident	:FJKFe
n:account	M_9OBT
n:active	>GaFAF
n:activity	CK>JHc
n:actual	?G^ICQ
n:addebitata	?aEK>Q
n:addebito	9r@HE,
n:added	.<:JAx
n:addres	?I/HHk
n:adeyemi	4iAHE;
n:admission	9K?F;l
n:admit	6C]J;M
n:admitt	@K<MDl
n:adult	BCaH9H
n:advance	QD;KE[
n:af	/ia:U3
n:afschrijv	=eCKG@
n:after	T=[<@P
n:again	L?D@UY
n:against	VG^LH?
n:agent	OJ8CTZ
n:agm	MB2A,h
n:agre	NCWA:R
n:agreement	AFK<P^
n:ahead	_C:GUG
n:aid	?KAHXS
n:al	J:MIQU
n:all	aVO="L
n:alla	NDdHU3
n:alle	>HYHYJ
n:allgemeinen	IL>HEg
n:allow	NEUE9Q
n:als	=KZY:I
n:also	mQC[=-
n:amount	f4BF@K
n:an	H:R5QW
n:and	OEb@GJ
n:anmeldung	:F0@jI
n:anno	=CPFXR
n:annual	D<4;Nh
n:annuelle	?BSFAU
n:année	@KUEUO
n:another	M?O=5]
n:answer	/K?25s
n:ante	_.DVb9
n:antrag	CI:C]S
n:any	W<@JMV
n:anyone	=MGMEh
n:apertura	?I;FVZ
n:app	UE3OaG
n:appeal	.I:>[[
n:appear	<MDL>j
n:appli	@EaHJP
n:application	0H0FZa
n:apply	;J7J9t
n:appointment	5BPGVQ
n:approv	4CODV]
n:apr	aD?F>D
n:aprè	AEhV@1
n:are	i9A;IM
n:arequipa	BG?LDh
n:around	8;KD,p
n:arrear	HBDH>^
n:arriv	HA0C1x
n:arrival	2<.Cj?
n:arrive	C:N>Dd
n:as	0OUFFb
n:ascensor	dHMIH=
n:asked	QG5F4_
n:assessment	JH;HLa
n:at	I>@B=p
n:attend	YJDH;V
n:auction	2J>L>s
n:auf	1<V>D]
n:aura	AbBIXC
n:aus	.@WGGd
n:ausgabe	A?6KAm
n:auszahlung	'9>H:z
n:auto	PcM[E7
n:automatically	Y8B9E]
n:autopay	2m?EE9
n:autumn	K?YEBR
n:aux	<RXC<M
n:available	6ARB<_
n:avant	T0FWYD
n:avez	ZGIJZ/
n:avis	E@?D:n
n:award	YBNE2O
n:away	K4M<D[
n:b	@4_?QM
n:baby	FE:H0l
n:back	E>C@]V
n:bail	=FfBE?
n:baja	?G]_3A
n:balance	HLKH?_
n:banco	[f;F@4
n:bank	Lk%BHK
n:bar	6JDK=o
n:be	IMa>BT
n:bedingungen	KK9GFi
n:bedrag	_?6;1Y
n:before	E;UAXW
n:began	3D1G>w
n:begin	<?"DUh
n:beginn	M83CKb
n:beginnt	DI:KFk
n:begint	F@AG[N
n:begleichen	mJJDL5
n:behandlung	BLFNLd
n:bei	UFU9NG
n:beim	NGCF<a
n:being	Q?YM8L
n:beitrag	3aEKGT
n:bellinzona	]G8D@P
n:below	D^?JVL
n:bescheid	JIGKCe
n:betaal	hJIC>8
n:betaald	O?YA>O
n:betaaldatum	N=BHHY
n:betal	7e,DFV
n:betalen	aAAC?L
n:betrag	eT9<:C
n:between	3FBKKr
n:beyond	=LgID<
n:bezahlt	4DBLMn
n:bien	X?8JAX
n:bij	9UUKPL
n:bike	XEEJ=W
n:bill	GAJE<h
n:birth	IMGMKg
n:bis	D9XUVJ
n:biscuit	@JUMJ^
n:bitte	e@JWR"
n:bleibt	CJJD5e
n:bloccato	@F6GEn
n:block	BL6K^S
n:blood	<B9DYW
n:board	,D7F_a
n:boiler	N=TEAU
n:bolletta	Ha@KFP
n:bond	CBSH:[
n:book	=?Z?F_
n:booster	?G<KaK
n:born	BH@ICm
n:both	UK?L>a
n:bought	6<5E8y
n:box	E7X?-^
n:boxe	9F=I]S
n:branch	@I=HaQ
n:break	LHK>eB
n:bring	SF=BMX
n:brought	;FGK[X
n:buchen	TjAEF(
n:build	?K>LHh
n:bureau	IMKNBb
n:busines	aBQC:K
n:but	aK^E9=
n:by	]B@JbH
n:c	TEH<SR
n:caduca	49b@9J
n:calendar	bI:La=
n:call	L5AKVX
n:came	NF6I<e
n:camp	0B5BgF
n:can	E<1>]a
n:can't	8JgJ9I
n:canada	HAa:7M
n:cancel	/B"tTI
n:cancele	FMAbHB
n:cancell	.8F_LX
n:cancellation	:E7NZR
n:canone	Oa7C9F
n:car	DBXD;V
n:card	ID[;KX
n:care	CF^D9T
n:cargo	LU<F<R
n:carol	BMFG?f
n:carri	5?ID:a
n:carta	=r;GE.
n:carte	=V;E>a
n:cash	YC;E7U
n:cashier	DMDM>k
n:ceas	AEmGB5
n:cease	;CiK@<
n:centre	:L@FWX
n:centro	EH?G]P
n:ceremony	>K@LZS
n:cerrado	CG=IBg
n:certificate	=AO@WV
n:chang	O>>G.e
n:change	,@VAXU
n:chaque	?@7@Sh
n:charg	Lc"F<V
n:charge	=Q;5Mk
n:che	54U>XP
n:check	_M[?6F
n:chf	f66E0K
n:chiusa	=J>G;k
n:chiuso	KICJFi
n:christma	CA6F4k
n:cierra	C?jGC9
n:claim	IX8@SY
n:clas	<>f=R@
n:class	AJ?K>j
n:clean	:BLK:h
n:clear	b=,@;T
n:client	bB4Z;G
n:clinic	2EFF[X
n:clos	Q:T?KT
n:close	A;Tib4
n:club	Q@SMHO
n:clubhouse	TL=LaG
n:co	;DWJ[L
n:coach	LF=E<e
n:code	J@WD+R
n:collect	_b%@>E
n:collection	aSIF<?
n:com	bBU>1H
n:come	LGI4@a
n:coming	T;/D/a
n:commenc	5B5G?x
n:commence	CF1GYa
n:commencement	AH<LDn
n:commission	AIDI@a
n:committee	aJEK4L
n:como	MMJa7D
n:complaint	@K@J<h
n:complet	1EaI6T
n:complete	<LIJT]
n:completion	UE8I>W
n:compte	Bb6TJD
n:compter	?C:J>p
n:con	?MU7JY
n:concert	EB;IIc
n:conclud	9FpF@3
n:conclude	BGhIE:
n:confirm	NI8HcF
n:confirmation	>F@F=j
n:constaté	<LIL?l
n:conto	6c<>:T
n:contract	0BVE8]
n:contrat	7C]5=R
n:contrato	;ABT8d
n:contratto	>CUM>U
n:contribution	JI8E;e
n:contrôle	EJ5LEm
n:copy	6HRGEe
n:correct	<FFLGg
n:corso	98fB4E
n:corte	<FAJ;l
n:cosa	aa@CE0
n:cost	BI?HZY
n:council	CGNI>^
n:count	@D9EUc
n:counter	T>HERN
n:county	KMBNAc
n:coupon	RB5=1m
n:cour	7EUB8b
n:cours	>LGLZT
n:course	6H?I9q
n:court	O>S:NP
n:cover	MAWA;T
n:coverage	5AMAC^
n:credit	C:TF2a
n:cross	AIHMEb
n:crouch	IJENIc
n:crown	:I:If@
n:cs	DMEMJe
n:cuenta	Wb4@6D
n:cuota	EACHFc
n:current	N<hF@C
n:customer	GM=NKc
n:cut	fE5G6N
n:cycle	9>@HJh
n:d	/AVE:W
n:d'envoi	>KELCg
n:d'hiver	GKCNCc
n:d'ici	g7HVQ1
n:da	9[+6_U
n:dagteken	:F>LCp
n:dal	0W>OJa
n:dall	HJDH@c
n:dan	AC<NeD
n:dance	AHDIDf
n:dankend	D@JMLa
n:dann	F?HV[@
n:das	bMQY'<
n:dass	QN:IDd
n:dat	aM:Z=M
n:data	<a<@0a
n:dated	LE>F>i
n:datum	L7E9PY
n:day	VFNL?T
n:days	S8Z58R
n:dd	RF>M@a
n:deadline	O0*Mk;
n:deal	4AaECQ
n:dear	dCEEAC
n:debit	Uf%;;F
n:decision	4I?BOb
n:declaration	=IRF]P
n:decorrenza	@AUJ9Z
n:deduction	w;:G;/
n:deine	HL<=Gj
n:del	B<KLRa
n:delinquent	h;2HAD
n:deliver	?E9F]U
n:delivery	N?PB,_
n:della	?EXH?U
n:dem	W9R4EV
n:den	CMR=XQ
n:depart	@K@MYP
n:departure	<G9KQa
n:deposit	S<6CH[
n:depot	SM=KPX
n:depui	8F9F=s
n:der	>RILXP
n:dernier	0<FY1h
n:derrama	ab6I@-
n:derzeit	KHeGIG
n:des	T6CL,a
n:description	;DLJLh
n:desde	0R":7v
n:detail	'B_DcE
n:di	LDENfA
n:dica	=HMNXJ
n:did	5M8KHo
n:die	A><HQg
n:died	CMHNGc
n:dienstag	9A<AfC
n:dies	KAmP@2
n:diese	SEW?RJ
n:diesmal	<YDWIK
n:dinner	DG=FWT
n:direct	)Y7@Ra
n:disappear	7>aI]>
n:discharg	^G4F;^
n:discharge	WH4H5X
n:discount	ZEMF@M
n:disdetta	BF3bNO
n:disregard	BNLOKa
n:dit	Y9X:1T
n:do	g*W*N6
n:dob	9D7H;{
n:document	@I>JXa
n:domain	1DR@Cf
n:donderdag	8<:BhA
n:done	E=F@Wa
n:door	9?.T.v
n:dopo	AA3GcU
n:dos	]SAG:M
n:dose	&=4Fa[
n:dossier	CK>NBe
n:down	B@LCN]
n:dr	LH=K:f
n:draft	S[6C>R
n:draw	)B5I4~
n:drei	KDT@AZ
n:driv	5H;EdO
n:drive	6G_HQG
n:drop	Q;?CcD
n:dropp	=L:MDo
n:dt	a>9G6S
n:du	;@H@>s
n:due	a9BBbH
n:dura	CLhC@=
n:dès	@@WD>Y
n:délai	O?NW8Q
n:día	VOLV8K
n:días	T?_IDC
n:dû	6DILEk
n:e	bB^C?<
n:each	[X5F=J
n:early	5G3JBw
n:earn	=KTJBW
n:easter	9KAJVb
n:edition	@JHNGg
n:ee	?JDH<h
n:een	8BL:9l
n:eerste	>_VD9N
n:efecto	DDAE<h
n:effect	5BaA6P
n:effective	L?JC=_
n:eft	DJBKBe
n:ein	RaTZM0
n:einddatum	;<xB9'
n:eindigt	>C^CCM
n:eine	bHM>AI
n:einen	aD^C=D
n:einlösbar	=EcB7H
n:einschließlich	VDA^R:
n:electric	YLGL>S
n:electricity	5BaCPM
n:elle	HShLI;
n:em	5<VBB[
n:email	<I:SU]
n:emisión	?G=J?e
n:emitida	JL@LLa
n:empiezan	FF>IO[
n:employer	BMCOKe
n:employment	DIEKEc
n:empty	DG+BLd
n:encaissé	7KMOMj
n:enclos	?MIKM[
n:end	@?SF<[
n:ende	O:WH8V
n:ended	*C2C>w
n:endet	I7aZ-C
n:ending	PLh=:@
n:ends	%<qC5F
n:engineer	2B9K]S
n:enter	AJRF>^
n:entre	DGGK<h
n:entretien	>ARD]F
n:entro	h49_a*
n:entry	YGOF8N
n:envelope	kMGLT2
n:er	^L9N.P
n:era	>BCJGf
n:erfolgt	8WBHHc
n:erhalten	2=DHDo
n:erinnerung	CCECDb
n:erstmal	<]f6G5
n:es	T@;_QL
n:esce	ICAKBh
n:est	N3Q0Fb
n:estimat	8FGFOa
n:et	JP2DWX
n:eur	aN5A1L
n:euro	aB*<1Y
n:even	ZC9@HZ
n:event	CL=LbF
n:every	DB2F[^
n:ex	CLGGIb
n:exam	+C:FaY
n:examination	0G6Jb_
n:example	:AmS/=
n:exchang	>I<LFi
n:exchange	:GBM=n
n:exercis	;L8JAm
n:exigible	n<FJF5
n:exp	(2q:.;
n:expect	a:GC/M
n:expir	1;f@9O
n:expiration	1?tG=3
n:expire	>7c@a<
n:expiry	+@nB?@
n:extend	=Kc;CK
n:extra	O;:IWV
n:eye	DK=M]Q
n:f	F=OE=a
n:factura	W>=EZI
n:facturado	ILHNMa
n:facture	7DBHCk
n:factuur	:HCMEp
n:factuurdatum	CCEIDb
n:fair	@LKLYQ
n:faire	aKERD=
n:fait	AD9I6n
n:fall	c9@@0K
n:family	GKINEc
n:far	9IfIBG
n:farm	7HJI@k
n:fattura	A?EJDf
n:fatura	.GBJBr
n:february	eIEJA=
n:fecha	TGF=LT
n:fee	[4/=:U
n:fees	u=3D<4
n:fell	AJ@K@d
n:ferme	aH=KDP
n:fermé	HKAL@k
n:fermée	HGDLEb
n:fest	eBDHBC
n:fetch	HEXHa?
n:fibre	HMKOIa
n:file	KF=>U]
n:filed	8K0HbW
n:fill	T@;K:Z
n:fin	O:S70R
n:final	ZJQ:,M
n:financial	>LRMFY
n:fine	_B1CJK
n:finisce	>WkG=/
n:finish	%<p=#N
n:fino	L9^WCD
n:fire	?I^K9L
n:firma	l>:D3=
n:first	[T%>NP
n:fissata	GACFbE
n:fitt	J@2F6l
n:five	WJIC=U
n:fix	^MaG:@
n:fixed	6BXBNS
n:flat	'FUGNY
n:flight	;J9L8p
n:fly	1CV@ZR
n:flying	WD;I;V
n:fois	DbREY?
n:follow	PB3H1a
n:food	9HBM@k
n:for	JIA>Y[
n:force	0CaB2Q
n:form	QA,W_A
n:formule	C?DZ;_
n:fortnight	WK@MRN
n:forward	7HBG[a
n:four	>EU@.h
n:fr	B@3AkA
n:frai	5H7PdI
n:fram	;FaJ@F
n:frau	ELCNFg
n:free	>4I2Ie
n:freitag	[I?R_:
n:fri	[;)7aC
n:friday	W;WUSB
n:frist	gC5=>L
n:from	=MDDEk
n:front	aJAKFL
n:fue	>C9BCi
n:full	O?LBWP
n:fund	PCS?-Y
n:funeral	;J@J<k
n:fällig	aNS;L2
n:fälligkeit	Y1?C7R
n:fälligkeiten	i>GGGD
n:für	[2"TF[
n:g	7G/JBu
n:gaat	Sa0<4]
n:garage	aI[F>@
n:garanti	>@P;?[
n:gas	KD;GYS
n:gate	GHTH3a
n:gave	PI=G?a
n:geb	DH?MCm
n:geboren	JIHKId
n:gebühren	N:IGHV
n:geht	E9^a6F
n:geld	nR)05H
n:geldig	DEG87b
n:general	CMHNIe
n:generat	AJEF=h
n:geschlossen	BHgC2C
n:geschrieben	AKBLJd
n:gesloten	BF?G8m
n:get	P>Z<LJ
n:gets	hIHCT:
n:gift	OE<G=^
n:gilt	RAW3,R
n:give	aFBR/N
n:given	UB(T&i
n:già	>D9D3s
n:go	f,J<"U
n:goes	XYV<.C
n:gold	II>JCf
n:gone	,CZE4a
n:good	C:b?%O
n:got	ZH5GQP
n:graag	gG:?V5
n:grace	nC>[?'
n:grant	JDJD9a
n:grati	<@34Yl
n:gratuita	AJ<8cH
n:green	:JTKZJ
n:grundsteuer	eEGIE=
n:gst	=IFGFh
n:guarante	9FiF=>
n:gym	>[hKF;
n:gültig	ADV?8S
n:h	OGXI.T
n:ha	BCbHBJ
n:haben	U@3@]P
n:had	F[3N>^
n:half	[R(AXJ
n:hall	1BPCY[
n:halv	[?JMKM
n:hand	JA8ZTV
n:harbour	9@LZ6_
n:hasn't	TIAZ5U
n:hasta	W-TXLC
n:hat	:CFF3l
n:have	aBVQA?
n:health	5[<AgH
n:hear	M@-UZP
n:heard	aJ>K?W
n:hebben	AC=HFi
n:heeft	?HGHHb
n:held	a?'F.T
n:her	S>8<WU
n:here	VE^@,O
n:herinner	HHGLGa
n:herr	@J?KS^
n:het	V=PHWK
n:him	;F:E[^
n:hire	NAVB<O
n:his	YB,ATW
n:history	6?FL<p
n:hold	X?O;NN
n:holiday	T>SD4R
n:home	FB;BJe
n:honour	YJUJ=G
n:hospital	_EYKE@
n:hot	@EXE@R
n:hotel	BC:GVX
n:hour	DI>HLj
n:house	WFUF;M
n:hp	JM@LMa
n:hrs	>ISJ^J
n:i	@X^B7Q
n:i'm	6IAI@p
n:ich	R:O>GV
n:id	=GXCd>
n:if	NB<:Sa
n:ignore	4KCLGn
n:ihn	cUT68;
n:ihnen	4A6<Zg
n:ihr	.;YDHZ
n:ihre	77NQXZ
n:ihrem	WZ:LD?
n:ihren	BIWNZ<
n:ihrer	FE=DaQ
n:il	9UEHT^
n:im	5XTH?Y
n:importe	_?>>6N
n:importo	TaDEC8
n:in	E>?EVc
n:income	6KFGa_
n:increase	6EIMLl
n:ingangsdatum	JJ;LCk
n:inicio	GE:G=m
n:ins	GLJNMb
n:inspect	;GUF?_
n:inspection	4=JATa
n:install	;>@IAl
n:instalment	eO4C?D
n:insur	=HJD=_
n:insurance	4BF8<l
n:interest	K=UFBW
n:internet	HJ<I@g
n:interview	@J8GcF
n:into	2=QH;i
n:inv	>KFMKi
n:invoice	JD<IDf
n:isn't	TJS8?R
n:issu	1F9H@~
n:issue	NCLF7Y
n:ist	K2T9aI
n:it's	_<h@F2
n:its	P>W?EM
n:itself	VS<H:Q
n:jaar	<9m3/L
n:jaarnota	FE4H@l
n:jab	?J;H[a
n:jahr	VVH=CN
n:jan	TH>MHQ
n:january	PCFK>Y
n:je	HY77VW
n:jetzt	9XY98S
n:jeweil	]PLNN@
n:join	3I;F9u
n:jour	OAM;aI
n:journey	BI]J8S
n:judg	CMCNFh
n:judgment	@MLONc
n:jun	fC>GA@
n:junta	H=8F]U
n:jusqu'au	F,X_EM
n:just	OP/QWS
n:k	6CaH?O
n:kann	@K@7fR
n:karte	@>6FIm
n:keep	a;A@MQ
n:keer	VU?D@P
n:key	aDZCP8
n:kindly	]LFAb5
n:kitchen	[G;BYN
n:km	;LFNEj
n:know	2GWWc+
n:kommt	7L8AXY
n:komt	Z95AZH
n:konto	ZL6Y?E
n:kontoauszug	ALELIe
n:kr	[I?KBI
n:krijgt	=F>>5q
n:ksh	hG=K9A
n:kunt	CL]4LR
n:kwh	=KaMHK
n:können	9MH4[U
n:kündigen	@N:gFA
n:kündigung	9GDe1O
n:kč	dFAJF>
n:l	8?6J=z
n:l'échéance	aGXKJ?
n:la	V@7XC[
n:laat	=G_JX1
n:laatste	Y7VY<D
n:labour	@IiJ=<
n:lady	UM;LFT
n:land	SJ9E:d
n:landlord	[E@C:Q
n:laps	2AcB<J
n:lapse	2H]G@M
n:larkmobile	AE:H@n
n:las	T>SCIT
n:last	I:P@1f
n:lastschrift	>OHJJZ
n:late	N8NC.[
n:later	VBQMY>
n:latest	fCF8LA
n:laufende	EFj9D;
n:laufzeit	DIi;@<
n:lausanne	IKELFa
n:league	<KFKDf
n:lease	>6K9O^
n:least	_GHC9S
n:leav	ING2KZ
n:leave	AEHU"k
n:left	/=XF0n
n:leistung	7GLKLj
n:les	NVJ6RN
n:lesson	K;V?NS
n:let	IKWNa5
n:letter	[@5>KQ
n:letzte	QZ25-]
n:letzter	Q7TR3M
n:ley	@E4D@q
n:li	PE?:ZS
n:library	NHUJ^?
n:licence	AFfBEE
n:licens	=IUCKS
n:lieferung	_I]KH:
n:lieu	;U5DQW
n:lift	MCJE0^
n:like	eK]FV,
n:limit	ZD7J>R
n:limite	cASX=2
n:line	0GS<>^
n:list	5?E>Ta
n:little	;IILBh
n:live	@L7JBk
n:llega	HJTI?Y
n:lo	UH<IN^
n:loan	X:FDXM
n:lock	*2a?j5
n:lodg	>>7JXe
n:lodge	UK9IUW
n:loi	FK@MFg
n:look	QC5AUW
n:loopt	?1[05X
n:los	Y=8C<_
n:loss	ANHMFc
n:lost	:GcHDH
n:lot	[K;K=W
n:ludlow	JL@MHc
n:lundi	BJ=T:f
n:längsten	^AT=;K
n:läuft	AAe8?G
n:lì	GKDNGc
n:límite	_@FFGG
n:m	-@dVG@
n:maandag	DE9YSR
n:maanden	;4QG@a
n:machine	?FJHHa
n:made	3A)ATz
n:mahnung	?DBJAd
n:mail	":YBGg
n:make	aBND*Q
n:man	PJ<G:a
n:management	TD=DWS
n:manager	@;5?Ek
n:manutenzione	FKAK4k
n:mardi	:?3DaL
n:mart	TF?CD^
n:match	3D8JV^
n:matur	RAcC8C
n:maturity	CAs>43
n:me	]@0KPP
n:mean	W>@F^:
n:medical	=HGHL^
n:meet	Q>5DGa
n:member	DWL7NV
n:membership	3?a7>P
n:menu	:I9K7t
n:mese	<:SA@]
n:mesi	CDc5>Q
n:met	B;VXGM
n:meter	:@MDL]
n:midnight	WDaE8H
n:mindestlaufzeit	?=nCD8
n:mine	@LGLeA
n:minimum	IHfKFF
n:minut	<H>LAm
n:mir	aH5SGM
n:mise	9E>ICo
n:miss	UD4CQU
n:mit	)V];]?
n:mittwoch	]D=E_:
n:miércol	CF;Vk5
n:moet	c9;MZ1
n:mois	<MU4TR
n:mon	R=.;nC
n:monat	^XOBJ:
n:monate	BGk=F8
n:monaten	IMaELF
n:monday	PP:HSU
n:money	oA=6-D
n:monitor	AIgKE@
n:month	OaG@DU
n:monthly	a.4D8S
n:more	5I[BKa
n:morn	[I@KAL
n:mortgage	0KXGAa
n:mot	3CiSI>
n:moved	+BEA]_
n:mr	d?*BMG
n:mrs	3G4FTh
n:ms	ZLAM?Y
n:mulhearne	=F=KHm
n:mum	CKDEKa
n:muss	UC0aME
n:mutuelle	FIALKb
n:muy	R<R^;<
n:my	a@2<NZ
n:más	_97_7A
n:möglich	8F>_O[
n:müssen	@aV:RE
n:n	_MIF=I
n:na	1F^G>T
n:nada	<]KP@P
n:name	?@M@dI
n:namely	eMKNH=
n:namur	IIAMFd
n:nd	P_:F=J
n:need	T<Q-IT
n:net	h?8G>?
n:neuer	BZDJ=a
n:new	9[NA3_
n:next	Y1d8LB
n:nicht	aY"W2I
n:niet	P5#ZD_
n:night	H?PAaF
n:no	GBHPAf
n:noch	ABa2EO
n:nog	@>KOPU
n:non	Y@@W:M
n:noon	UCV>WA
n:normal	W]4J>H
n:nos	;A6Z@l
n:not	G:Q-Ee
n:noth	J@*E.m
n:notic	=HBMBh
n:notice	"?1r=f
n:notre	AF[I@P
n:nous	>@<cMJ
n:now	^;L?EM
n:nr	>J7NFr
n:number	LC,>kI
n:numero	==V>/a
n:nummer	BL<KEe
n:nuovo	AB;@R_
n:nur	-AOWA]
n:nächste	.YA@WR
n:o	Z@DE3Z
n:obra	BGVI:Y
n:of	EKGDDk
n:off	QNaN;A
n:offence	.H<G?s
n:offer	4D+CXj
n:offic	CNFNIe
n:office	DA@T[V
n:officer	<KPGeD
n:ohne	VI3NXU
n:old	F?AD7k
n:oltre	XDIW?J
n:om	EFVJ<Z
n:once	7HhJUB
n:one	SPO66X
n:one's	3AMF6j
n:online	S@1Ph?
n:only	"@ZPJY
n:ons	.@PNN[
n:ontvangen	F?DBDd
n:onze	XB>ICU
n:ook	=:P=>g
n:open	@CFBT_
n:opname	KNJOEb
n:opt	:?6McN
n:opzeggen	CHXZ8>
n:orchard	OI;J@d
n:order	?VM>7_
n:ordinaria	DD;Ek<
n:ordinarie	lBJKM5
n:ore	=IcEDD
n:original	;J?L@i
n:other	PH:GNW
n:our	X?RGPK
n:out	FFV=/^
n:outstand	hJ?LE;
n:over	B0g?"U
n:owe	UG<J=[
n:own	=L=HR^
n:owner	IF>I9g
n:p	9CXEgB
n:pack	:IIKZS
n:package	WEgHB6
n:paga	pJAEA0
n:pagamento	/NLKLo
n:pagar	eJ?IG?
n:pagata	Z@8D?V
n:pagato	UE<EFZ
n:page	BAHJaR
n:pago	OU<E?S
n:paid	XCND?Y
n:paiement	Eb<@FQ
n:panel	DH9LBi
n:paper	9J:I4p
n:papier	DA>L=l
n:par	J^*Y6Q
n:para	>7SMVZ
n:parish	WLGL:_
n:park	,FAGaZ
n:part	h2/MKG
n:parte	@a8G:W
n:parti	SASH:R
n:partir	/NAX0i
n:party	@G>B,o
n:parvenir	SHAX<N
n:pas	X=0=6k
n:pasado	@C;LGi
n:pass	.@R=1a
n:passport	:E9FUj
n:passé	9@LE7g
n:past	dA[F>;
n:patient	?GTJ=^
n:pay	fM<F<M
n:payable	^;6D@P
n:payer	OIY=?Q
n:paying	WGH@NN
n:payment	aS*C7T
n:payroll	7@CEUi
n:pays	NH9J;^
n:penalty	bH?F<E
n:pension	MSEG8]
n:per	7LDOQa
n:period	HCDQCf
n:periode	AEQA?Y
n:periodo	<=WB=^
n:person	AJINIf
n:phone	KG5<An
n:photo	NJ@JMZ
n:pick	6<-Bda
n:più	VC:a?F
n:plac	+@6Ca^
n:place	LANF'c
n:plan	8RTNXL
n:plann	B^6?BX
n:play	9GUH8X
n:plaza	?HDLFd
n:plazo	;@DCb]
n:please	bEI]@H
n:plot	FKbJ;D
n:pls	kMFK?6
n:plus	R<bRM=
n:point	;GKI[R
n:poli	5?a@@I
n:policy	7@RAAb
n:poll	>KBK<j
n:pool	@HVE<X
n:por	VVE;ZH
n:port	EKFK;b
n:portal	6DGUcH
n:post	O?/EAc
n:postmark	fB6C7F
n:pour	e07T_6
n:practical	IL[L@K
n:pre	5e<J_:
n:precio	?GJ@Aa
n:prei	>E3>;p
n:preisgarantie	;Ca<4N
n:premis	2HmA=<
n:premium	R<_C<K
n:prend	CEdECB
n:prepar	6E:IAu
n:prescription	GFU@DV
n:present	FVhG<A
n:previou	5F6ICw
n:previsto	>aDIIN
n:pric	<I4D6t
n:price	MS:@.e
n:prima	ONKL5Z
n:print	M?C?=a
n:printemp	BH>BZX
n:prior	=MT?Ca
n:pris	ILCJKa
n:pro	]BXC>C
n:process	>G?LBk
n:prochain	PW:Ib4
n:produc	FGDNJd
n:programmata	HLFM=g
n:promotion	GI>MLc
n:property	YC7H[W
n:prossima	FSEL>^
n:prossimo	8e>EW:
n:protect	5IkD8>
n:protection	IClK@4
n:prélèvement	Sa6@6C
n:prévu	V;HNCY
n:próxima	KDU@*a
n:próximo	[a:ZQ4
n:public	;MDOEl
n:publish	BF?NHh
n:pump	UD7GYM
n:pune	FMFNFf
n:purchas	2FPKBe
n:purchase	4FNGCf
n:put	dHLD3O
n:période	EKFKKg
n:q	DLFN@b
n:quarter	a=-D>R
n:que	a3NALO
n:qui	CXJ;D]
n:quote	b@/D:]
n:r	O4DD0d
n:rabi	6>DDfE
n:rais	5FGLHl
n:ran	AK.KDq
n:rappel	<E=H9p
n:rata	W2@G>W
n:rate	_@TA6I
n:rating	WK>LFS
n:rd	WT4C=R
n:reach	Q;VQ@T
n:read	+<B=Si
n:ready	E96D/p
n:receipt	0G4EHp
n:receiv	>;<VEn
n:receive	SFX;JM
n:rechnungsdatum	:GFKGj
n:recibo	8i@DB@
n:record	TA?F3c
n:redeem	DGMA8a
n:reference	MH?LSZ
n:refresher	9IUD:[
n:refund	+C>GUk
n:reg	AMGM;l
n:register	B76Ce]
n:registration	J@_@2M
n:rehearsal	:H>FSZ
n:reiseversicherung	DHZ?EO
n:releas	LH:MH[
n:relevé	367>Iu
n:remain	KEf>L@
n:reminder	2HAK=q
n:remit	_I?G>K
n:ren	7HYIEP
n:renew	MVFK%Z
n:renewal	0;UM1Y
n:renouvelle	IJbAL@
n:renovación	=FR[=H
n:rent	UR7>RO
n:rental	SHiKC7
n:reopen	<G:G=k
n:repair	2ETD5a
n:repayment	k=9B5>
n:replac	9HYG:d
n:reply	0CDKLa
n:report	KABG?h
n:request	CF4K_S
n:requir	Z=g@87
n:resident	AINV=Z
n:rest	XCLI3W
n:resta	CK8C@k
n:reste	YK@_EF
n:result	CJ;J@h
n:retir	DJ=MCi
n:return	%B9QdW
n:rev	<HBK<m
n:review	+9/@[n
n:reward	:EaLJJ
n:reçu	4A_AEW
n:rhône	FHEIFc
n:richiamo	?IBL>l
n:right	OH1DaU
n:rilasciato	FG8J;m
n:ring	OF:5VU
n:road	;E_CAL
n:rond	ZP176Z
n:roof	4JGJRY
n:room	J=4<dP
n:rota	8K9JPc
n:round	ZC9GPN
n:row	<JUKES
n:rs	QB<G4Z
n:run	N9KCQS
n:runs	AKWA8[
n:régler	gFEGBA
n:réglé	P;CFHa
n:réglée	?@KMNd
n:s	,@eCPE
n:s'achève	GGmCA3
n:sa	@GPJZM
n:sabato	;BAFm5
n:sail	KC^I9G
n:salary	KU8MEY
n:saldo	C6DHFg
n:sale	3?)CH~
n:same	T]:HXC
n:samedi	?C:IaK
n:samstag	GJDJh:
n:sans	NCOSb1
n:sat	K;"=gF
n:saturday	aJ6?^=
n:saving	G]6J@]
n:saw	>H5KEn
n:say	a?1ZZ4
n:says	C9]C/T
n:scade	e7d>;"
n:scadenza	a[SS/0
n:scaduta	8ACLKk
n:scala	?D8IT]
n:scan	<C<GaN
n:schedul	Uf2?.?
n:schedule	h:DHa,
n:scheme	?EXHDW
n:school	LA%S5q
n:schreiben	FM8a=a
n:schriftlich	IMPVT=
n:schrijven	XbBD>>
n:screen	;K[L_B
n:se	0VY"@_
n:seal	=IaKLB
n:season	&CQ9T[
n:second	m=6A(D
n:secretary	DI8Wb>
n:security	EHSJ<Y
n:seen	JH9D7g
n:seit	?@1B?{
n:semana	KNFLGa
n:send	a?R93V
n:sent	3B:G7w
n:sera	-cG;)]
n:seront	HA[G<R
n:serv	=H8F=o
n:servic	8GHAJf
n:service	-=X?Cb
n:será	?QO>C^
n:session	R@/BYL
n:set	_41>CY
n:settl	aD/E4^
n:settle	yE2=-4
n:settlement	sFCI@.
n:shall	O:Y@=O
n:shar	>L@JaK
n:shed	7CXKWW
n:sheet	4MGMWh
n:shift	NJYK9O
n:ship	[:8I@Q
n:shop	I9[:2Y
n:should	;>I>)w
n:shout	9J=ad2
n:show	ND?I3c
n:shut	C>TBKV
n:si	hCJ(LK
n:sich	=LR;kA
n:side	6J:K=r
n:sie	M:>VXO
n:sign	8>:KIo
n:signature	5A^CGM
n:signé	6EZ=NU
n:sin	G6S:TZ
n:since	7D"F<~
n:sind	J=B7S[
n:singapore	9IBMaE
n:site	aHRJ@D
n:six	[A6?e?
n:slip	6GdZM;
n:slot	8I<HTa
n:sms	BHC]=Q
n:so	o9;UJ:
n:socio	UJ@K>a
n:sofa	BJHOJe
n:soit	gAWAO+
n:sold	4I3E3w
n:solo	DK7@Jg
n:somit	FHaGAI
n:somme	R8DFFW
n:son	a7U:(F
n:sort	^L>F8Q
n:souscrit	LJBKHc
n:spend	4FgCFG
n:spent	WAmG7*
n:splatnosti	cF?C?A
n:sportello	=IaE>R
n:spring	U=>E=V
n:spätesten	P9<f>L
n:staat	3Q8:Do
n:staff	4J=IMj
n:stand	G9E9=g
n:standard	BGFGHa
n:start	RE:AQa
n:stata	F=BMFh
n:statement	?C?IDp
n:station	3HIDTa
n:stationnement	:CaH;P
n:statu	=KSLF_
n:stay	&AV;%a
n:step	OF>H^M
n:still	^;>WSH
n:stop	L6q0'@
n:stopt	A?k4A;
n:stor	@IALAi
n:storage	?F@CPh
n:store	PIaHY=
n:street	4E,FTf
n:strom	<M>LCk
n:student	1G5J@w
n:studio	A9OTAY
n:su	QO?9QV
n:submitt	OH:HXO
n:subscription	MaNL7H
n:such	TL:H@_
n:sum	iJBKC=
n:summary	9H?LLi
n:summe	Q=IGEW
n:summer	N>0?^U
n:sun	9B6F_N
n:sunday	Y9'JdE
n:suo	BUUE:O
n:supper	5F?HQe
n:sur	RV8@3R
n:surcharge	jMEKG8
n:surgery	aJ?I<S
n:sweep	>CeK@>
n:switch	4=_A@Q
n:t	38SaLK
n:table	HI=L3m
n:tag	5CPXVQ
n:take	aL>=%X
n:taken	LUC>JW
n:talk	<KTF?a
n:tank	5G5GVd
n:tard	U>LTQE
n:tardar	[;8_7D
n:tarde	W9Pa;7
n:tardi	WD>a@C
n:tarif	3>ZAC[
n:tarihi	dB8F=B
n:tarjeta	OR9;>W
n:tax	YAQC5N
n:te	_BCa@I
n:teacher	CL5HWa
n:team	;INHaH
n:technician	@K=J5m
n:tegen	g>S=U9
n:teilbetrag	M5CGEX
n:teilen	NA=XBX
n:telephone	:D;C?i
n:tell	2FEaa"
n:tempo	]D6A>X
n:ten	P:UZGD
n:tenancy	;E=G>l
n:tenant	4E[FMV
n:term	9?X;;d
n:terme	CAqH=0
n:termijn	P:aJEK
n:termin	i=(=CH
n:termina	P7j94@
n:terminat	5@rC77
n:terminate	BEka:8
n:termine	L8fRE:
n:terrace	?I>L[P
n:test	)=B?Nm
n:text	;I:@[U
n:th	O@>L7]
n:thank	0KJKCm
n:that	POTZc8
n:that's	s?NB/)
n:their	JG3:=m
n:them	<@a<VH
n:then	PE?H:c
n:there	8@XG/c
n:these	a@]MM4
n:they	,?hF2I
n:they're	[I[K:D
n:third	OLIM?X
n:this	XG:CH]
n:three	c6RF:D
n:through	;1kC%M
n:thru	27g?8J
n:thu	=F5DaS
n:thur	G>P@RT
n:thursday	Z;/UaI
n:ti	;]PG@J
n:ticket	&<V<k@
n:tiene	7IC_TQ
n:til	:J[K@W
n:tiling	IB;NJa
n:till	Q;X68T
n:time	cK<P<N
n:timetable	9I6D?o
n:title	EL?J8o
n:to	F?dBSP
n:today	9IOLIe
n:told	@M?YYP
n:took	=I6I<l
n:top	KUJC4Z
n:tot	27MMGc
n:total	J-:DDc
n:town	XFCK8X
n:trade	GI@MKc
n:train	=H]H;R
n:transaction	PF>I:_
n:transfer	K;TE;Z
n:transport	<[BLIV
n:travel	LEaC-M
n:tre	T@^BAL
n:treasurer	bE5H7M
n:trial	:CDF>i
n:trimestre	X=7CXJ
n:trip	)@RD/b
n:troi	K<RKLX
n:truste	:MIN?o
n:try	c:;H=K
n:tu	;a3D]L
n:tue	8E8HjB
n:tues	eD8EV@
n:tuesday	N63RaO
n:turn	AIL?6f
n:tussen	>C=K;o
n:tweede	WV?E5U
n:two	X<[8VD
n:término	FHhHF<
n:u	]6KY<K
n:uhr	?EVH0a
n:uiterlijk	Z/AZb1
n:uiterste	a<>CFF
n:ultimo	RQ9@9[
n:um	iLD>;F
n:un	T:UGEP
n:und	FBSQ?Z
n:under	1@LZ9f
n:une	;_GF:Z
n:unit	<>eBGK
n:unles	^IA^:=
n:unpaid	[9/F9S
n:uns	+QQ]S>
n:unser	DDa<<[
n:unserer	HMFLBb
n:untersuchung	?MFLJe
n:until	<=gBCT
n:updat	6C[CAY
n:update	cE5F@N
n:upto	_CcE87
n:us	H=B]PS
n:usage	EM@LFb
n:use	=<h0=O
n:used	+AfA5W
n:using	8IbD;S
n:usted	gC@D9O
n:usual	a9CMHW
n:utrecht	EH:KDh
n:uw	"0NHXb
n:v	4D5GWb
n:va	a8RIQB
n:vacacion	DMAG?e
n:vaccination	6EMGhE
n:valable	=Ea>2L
n:vale	2Dk?W9
n:valid	>AXBCX
n:validity	5=a?5M
n:valido	GMeFF<
n:valuation	9F9JZU
n:value	/C1GbV
n:valuta	5C@>Fr
n:van	;KOA=i
n:vanaf	2JO>%j
n:vast	<@GUZS
n:vat	8a=JJH
n:vence	g4e?30
n:vencimento	QZ6CHJ
n:vencimiento	bMY>53
n:vendredi	D<QZRH
n:verliert	JIaKI=
n:verloopt	?=YD>P
n:verrà	:eIEW3
n:vers	:=<JV_
n:versement	@78D;j
n:versé	ADGMGg
n:vertrag	8BOGLY
n:vertragsbeginn	CB,@Gu
n:vertragsende	;<a^9=
n:vervaldatum	j@<JBB
n:verzeker	FFG<F_
n:via	TD6G6]
n:viern	]G8bP7
n:vigencia	?FRF?]
n:vigor	=DYG=R
n:village	;J;JeD
n:virement	?EJMKf
n:visit	J?MCG]
n:visita	GGJD6e
n:void	1CmI>@
n:volgende	N0<D]J
n:vom	7F:E@~
n:von	a/f35I
n:voor	a/CMXB
n:vor	NBGH6a
n:voraussichtlich	:HBMGk
n:vorauszahlungen	s>FGF,
n:vos	X35G9S
n:votre	:b6ZZK
n:vous	Q/@Mh@
n:vrijdag	a?MDX?
n:válida	<D^@AK
n:vóór	J1GRcC
n:wage	Q<7H9a
n:wait	dL4IQB
n:walk	@L4I:p
n:want	e<00KJ
n:war	XE=F2a
n:ward	<J9MAn
n:warehouse	BMGNFd
n:warranty	>D]E:I
n:wartung	>B^HSE
n:was	2E0JB~
n:wash	>IVL<a
n:wasser	[;;IAZ
n:watch	=GU>9W
n:water	OG3C5p
n:way	6B>M@q
n:we	M^>EKO
n:we're	EBZG7X
n:website	@B]LXC
n:wed	V=.?e?
n:wedd	ZH6KWJ
n:wednesday	U?,JaJ
n:weds	ZEDL_?
n:week	J:H;Ta
n:weekend	?J9KAj
n:weer	JIZ[4P
n:well	6a]K>N
n:wenn	VHG];B
n:went	:=6LFt
n:werden	Kb1?.H
n:were	IE7H;f
n:wet	CI>K@i
n:weten	@HSTT5
n:what	THBGc?
n:which	aN:6dG
n:who	GH.SSY
n:wie	a6BRJK
n:wij	I8,JZX
n:will	FHT>>a
n:wind	<IaIBL
n:window	RE;H<a
n:winter	4F7G3v
n:wir	?iMILE
n:wird	@cB9(V
n:withdrawal	a[2Ba4
n:within	FB<H1e
n:without	]D=0_L
n:wochen	ULb<>7
n:woensdag	@GNSXN
n:won't	8CLGCi
n:wordt	^H0<Na
n:work	4CVATW
n:workshop	KL@MJa
n:would	>?1D.w
n:wrap	?KULEW
n:writ	?M;aU7
n:write	:L9eU7
n:written	Q;(YO[
n:wrote	ELKNNa
n:wurde	;>,C>w
n:x	CDBMKh
n:y	@OQVKQ
n:yard	@LBMU^
n:year	D<P<*h
n:year's	AUSM8T
n:yearly	<:HFDk
n:yes	>J6DHi
n:you	Q?:MCi
n:you'll	&GaG5n
n:you're	^@@;HV
n:you've	YJXJW<
n:your	UW??KW
n:yourself	hKFJ>?
n:yr	2WbH>C
n:z	QG<K@X
n:za	GC;?gD
n:zahlbar	U<6@>V
n:zahlen	pJGGE2
n:zahlung	PC=EBY
n:zaterdag	:A@BdH
n:zeg	AF@aAT
n:zeitraum	:E1GBz
n:zelf	QI]D^3
n:ziehen	T_BGD:
n:zijn	V:+]-]
n:zondag	<F;Xj3
n:zone	4ILJ?g
n:zu	e<:@9H
n:zum	F=VEPU
n:zwar	]AAS;S
n:zählerstand	FL:CaU
n:{x}	OJbE@Q
n:¤	hOBC>M
n:ª	U=BI@]
n:º	Va6E29
n:à	L>aHY>
n:ça	bIYFC9
n:è	AFN+cN
n:échue	H:FIEb
n:échéance	aG^=;>
n:édité	CGDMCh
n:énergie	FGBIEf
n:était	7G:IGl
n:été	B87FCs
n:última	=@R=9^
n:überweisen	L>DECa
n:überweisung	JC8A9a
n:übrigen	;?VDSR
n:त	cHBIEA
n:थ	cHBIEA
p:!	8=B7Xm
p:#	aMNCHT
p:%	EIZ>;W
p:;	DO56hT
p:?	"D@|[?
p:a	<RORTS
p:aan	GFi]6E
p:aangifte	:ENHcD
p:aanslag	UD=AaE
p:abbiamo	]D><9_
p:abbuchung	9<7:gF
p:aber	^DQ<TF
p:abgebucht	;_LB_;
p:abgelesen	JN<LDg
p:ablauf	<CS?1^
p:able	IZ?M^A
p:abo	:80_XP
p:abonado	LMHL;g
p:abonnement	Ka8k9G
p:abono	7aLFc;
p:about	*JQ3lI
p:abroad	4N[KaT
p:abschlag	JX;F=Q
p:abschläge	^[GLG9
p:academic	ZD:H@K
p:acc	BhGMB9
p:accept	O?:?%p
p:acces	=M>NaR
p:accident	>IBK;j
p:accolta	UA?J?W
p:account	PM>CJa
p:acct	AOMOOa
p:achebe	EJ;KUa
p:acht	5DRE7d
p:acorn	aG?K>O
p:act	KLELEa
p:action	?H;[9g
p:active	ALaKII
p:actual	U^9FAL
p:add	WJ9LTV
p:addebito	+ML<6f
p:added	X9?]5T
p:addres	:CX?Ga
p:adjust	=F7L^a
p:admin	aHJMBD
p:administration	BGCMHb
p:admission	OI4J(m
p:adult	J<f>3B
p:advice	1GAMIs
p:af	3g>ARA
p:affect	9Z>JQd
p:afraid	WG<ZSF
p:afschrijv	==Jh9?
p:ag	YF<J<P
p:again	S5JPaF
p:against	=H]J8V
p:age	<D2JLn
p:agence	9G;F7l
p:agency	[C]EN9
p:agenda	FG;IZO
p:agent	8IfH8M
p:agm	]H3EOM
p:agre	a:VFDE
p:agree	aLIOFN
p:agreement	B6IMcN
p:ahead	-=?UoH
p:ahoy	?NQL:a
p:ahí	_B8C5^
p:ai	5:e:AQ
p:aid	BEaHi1
p:air	=OYN@R
p:al	9STG=]
p:alarm	2Bb@^/
p:all	HI9BUb
p:alla	VY+F/g
p:alle	[F?HNR
p:alleen	BDaHf.
p:allegato	fCZE68
p:allen	CBRK4a
p:allotment	WM9HaH
p:allow	a=TXW<
p:allowance	7aaKP>
p:almeno	CCOG<a
p:almost	34[L?e
p:along	4HWJSU
p:already	;CYP-h
p:als	SJN5VK
p:also	2TG4fP
p:alte	UY3=_C
p:alto	ENIO9k
p:altogether	FcGLEH
p:altri	71,J7w
p:altro	5T.bKV
p:am	5LX*eM
p:amount	@XHJK[
p:amt	VB]D<H
p:an	:MQJ;j
p:anbei	?YIJ8[
p:anche	*KIL[P
p:ancora	lV]N3,
p:ander	DW>IYI
p:andere	XY3W>F
p:anderen	;E6FTZ
p:angepasst	?LMNLb
p:angestellt	=L:LXT
p:anke	3@R@Sc
p:anneli	b8cAS:
p:anni	05a>>a
p:annika	9[KIaE
p:anno	9_XAOC
p:annual	T[J>EO
p:annuelle	IfK@AC
p:année	8V0bMR
p:another	FPEc8Y
p:ans	7=a:WH
p:answer	SL<IOZ
p:ante	QRa5<M
p:anticipación	BL7T_L
p:antrag	8CRARZ
p:anual	7>:a;e
p:any	"Y<TMt
p:anyone	9KNH7e
p:anyth	.]SVc<
p:app	XP>e)H
p:appareil	:GaLCI
p:appear	RJ9JTa
p:appli	PE8^-_
p:applicable	Q]<NHK
p:applicant	7IHHZZ
p:application	UO>DYK
p:apply	8JWH@g
p:appointment	NF=?6h
p:approv	7K1CVl
p:apr	RG0H?e
p:april	J_b=:?
p:aprè	B?W:Ea
p:apt	<LLMFb
p:are	K;V=cG
p:area	DGLL?d
p:aren't	GMaDER
p:arequipa	?G?KCg
p:around	<G>IdK
p:arrear	c:/G<J
p:arriv	:XGDHa
p:arrival	>G:<k<
p:arrive	X=SX"T
p:arrivée	@J<8^V
p:art	@XDea5
p:artikel	;FRFZN
p:as	LU5>Pa
p:ascensor	W]HGM=
p:ash	CNMNKa
p:ask	XFQFY@
p:asked	_@FTLL
p:asks	BMRa7L
p:assess	hGBM?=
p:assessment	o?,Ca@
p:assistance	8NUBL^
p:association	5a7MZU
p:assur	8GaIJP
p:assurance	ZK8W;X
p:así	"aRG5c
p:at	K?EMdM
p:attach	7MAKd_
p:attend	5I2B]_
p:attestation	KLDMJa
p:auch	QaOK0N
p:auction	Ca?K7_
p:aucun	^Th9?.
p:aucune	3a9Y>[
p:auf	^RII8S
p:aunt	]@ZZ6?
p:auparavant	LMdII;
p:aussi	XB:CXQ
p:authority	9RaJGN
p:authoriz	CJ9LHj
p:autodraft	aDGLAG
p:automatic	,rBME9
p:automatically	YU@e4H
p:automatico	NYZC9E
p:automatisch	>^:HVN
p:automatische	DE1EXd
p:autopay	B_>MIN
p:autr	OH>J]O
p:autumn	9DHLAh
p:aux	56U>Ba
p:available	]DZL>D
p:avant	9LG9X[
p:ave	aK>MAS
p:avec	"3bU7W
p:avez	_Y3c89
p:aviso	LSE@MY
p:avoid	3HFMa]
p:avon	<>;@]a
p:avviso	a>aKO9
p:award	";eB3g
p:away	M=@7Qa
p:aydın	[?HNLM
p:ayuda	1=;DZc
p:az	aKXJ:>
p:año	#bIHLS
p:años	%.R>R^
p:aún	EGBNi7
p:b	::_?jB
p:baby	8KdKX=
p:back	FV=;Q^
p:bad	BI_I7Y
p:badge	M>rA08
p:bags	9YME@a
p:bail	<@aP6M
p:baja	8SPMh>
p:bajo	5B1]4b
p:bal	cC>KBE
p:balanc	RG?NCb
p:balance	G2IK7k
p:balcony	?I@M[R
p:ballot	=I@KZO
p:banco	l0TG1;
p:band	TK<L9_
p:bank	N^3CN[
p:bar	MHZG8V
p:barn	JEeIEB
p:basic	@G9LHm
p:basta	GICIAf
p:batch	HK5H<i
p:bathroom	aMLMV:
p:bay	QK6L=j
p:be	BTJ;_S
p:beatrix	JL>Jh=
p:because	;UZEVR
p:bedrag	IY^D:D
p:been	JEi9AL
p:before	iDC;=M
p:beforehand	=LGaSG
p:begin	]3L>HK
p:beginn	;DaF^G
p:behalten	AIm3P2
p:behind	aCK@OD
p:bei	<1]'L[
p:beim	FG^GW=
p:being	BCT9[Q
p:beitrag	SaAXP>
p:beiträge	NaJMN>
p:bel	:@UEIY
p:beleg	5JJNCo
p:bell	JKFI1f
p:beneficiary	@L8NJm
p:benefit	B;7CIr
p:bent	HY.6iK
p:berechnen	k=9Fa5
p:bereit	8G6A?q
p:berth	RF+X2n
p:beste	FV>/TX
p:bestätigen	@H@E>i
p:betaald	kRET94
p:betaalt	ea7;3>
p:betalen	^RS3EI
p:betrag	W<F;[D
p:betreibung	BFhKZ4
p:beträge	6a<I@V
p:beträgt	eS6@:G
p:better	AKVH>c
p:between	:X<;Q_
p:beur	3>LNJn
p:beurt	8Q<Ge@
p:bezahlen	^ICK]<
p:bezahlt	U=1?4b
p:bic	FEJMKa
p:bien	6:K9[U
p:bij	0NL9]T
p:bijdrage	YZ4B;T
p:bijna	BJYHa=
p:bike	OHiDc,
p:bill	iT)CCI
p:bin	>]HNIX
p:binnen	(TP6Ja
p:bins	PL<N?_
p:bird	:MBG]Q
p:birth	:ISKaK
p:birthday	>MXJ;Y
p:bis	MR6PAa
p:biscuit	GC<AeV
p:bist	DJZJa8
p:bit	MaKJ5O
p:bite	p@KNM3
p:bitte	MI)HU_
p:bleibt	T8AY1_
p:blijft	ETMZ5P
p:blijven	5O[W.U
p:blk	<KZNHR
p:block	RF=IMZ
p:blood	*@;F^a
p:blue	QFjJ;:
p:board	^V(HKI
p:boat	FJVLb?
p:body	ALNOLc
p:boiler	KEdGV8
p:bolletta	N[5LC_
p:bollettino	j:H^27
p:bon	NIEA@]
p:bond	N4DOPZ
p:bonifico	aDSDF>
p:bonjour	.7O<^U
p:bonne	IK?D?g
p:bono	2Ac=LA
p:bonu	7D>HTg
p:book	MI8;aU
p:boot	;L>MAm
p:booth	ZNCM=X
p:born	9E:IV_
p:borrow	eMAL>A
p:borrower	YM@NJL
p:both	ac;JK>
p:bought	P;r=*2
p:bovengenoemde	JDAEHb
p:bowl	UJVGc4
p:box	KV8fEQ
p:boxe	:GSFCZ
p:boy	aGCM];
p:boîte	7WR?XN
p:bramble	KI]BW8
p:branch	'EMXU[
p:brandt	GBQC4_
p:brauchen	ECHbGG
p:break	iBEW.>
p:breakdown	9]VNLQ
p:breakfast	@K=BY]
p:bridge	d?6KCC
p:brief	7=K@bK
p:bring	9VMHk@
p:broadband	@@SVa=
p:broken	O@AM9a
p:brother	hD>I7I
p:brought	QJSJ=Q
p:btw	R^UCZ.
p:buchen	E]]L<<
p:budget	Z]7Ja;
p:build	@BbKBJ
p:buiten	G@]J?O
p:bulletin	YBi799
p:bureau	VCaF6S
p:burial	hGMJ@5
p:bursary	%GTH<x
p:bus	aGVU4D
p:but	y9;JN4
p:buy	>D+CIz
p:buyer	/aAK>f
p:c	C9NIQ[
p:c'est	;T^H@T
p:ca	>BTBI_
p:cabin	_M@L?L
p:cada	,APG?i
p:cadeau	:9[C7_
p:caduca	=HW5?_
p:caduff	KK>JIc
p:caja	:>WCF[
p:cake	<KTMHX
p:calendar	:_Ga=Q
p:call	T]cYP*
p:callum	;M[LCS
p:came	I6cBAQ
p:camp	i?3Aa7
p:can	RTYS?K
p:can't	O=N>VQ
p:canada	>I]L=K
p:cancel	BZRi=E
p:cancell	<G2<.~
p:cancellation	<a^]A:
p:canone	CcUB*J
p:cantidad	b@_C?8
p:capital	HU^>6U
p:car	QaCFKQ
p:caravan	XMML?Y
p:card	NBqQ6@
p:care	BD<AaX
p:carer	=LbL_8
p:cargo	R=Ud89
p:carico	j==B;A
p:carol	LL6Jab
p:carpet	?MAIaX
p:carri	5XNQYE
p:carrowbeg	@GQKWP
p:carry	^<RLME
p:carta	/[FJP[
p:carte	'0rIB>
p:cas	=DMKDd
p:casa	8??WSa
p:case	36CQ-w
p:cash	S=?><a
p:cashier	=LAJ2r
p:caso	WY,7aF
p:ce	(HWO<a
p:cent	/GbX-R
p:center	KN?NJf
p:central	W_WF9=
p:centre	6HN^OP
p:certificate	"Ga?La
p:certify	FLDNFe
p:cette	:a7Qc@
p:cfa	aJAH=H
p:chambre	DCW>GX
p:chang	KR*jAY
p:change	F7a73Z
p:chapel	ANGOGf
p:charg	[<OJ6V
p:charge	uO2L<>
p:chaudière	7?SI]H
p:check	XJJ7TL
p:cheque	ef<;J+
p:cher	[@U>CM
p:chez	?WSARM
p:chf	eZ[Q31
p:chi	QK:8]Q
p:chien	?FQBXU
p:child	ZC?=_C
p:children	9IIIYW
p:chimney	JCiK@7
p:chip	<CcJ=E
p:choos	2f;MHT
p:choose	8G?7cX
p:chose	VY4LAN
p:chosen	AaEL?Z
p:chp	SJEK=_
p:christma	cC>FBQ
p:church	kJ:J2A
p:chèque	@A?ECi
p:chère	EH_J<K
p:ci	)8PZ@]
p:ciao	69_5TI
p:cinco	AWKC6^
p:circolazione	BAMK>e
p:circular	ON>M_B
p:circulation	DM9MHj
p:cita	3?0@aO
p:city	>J5KCu
p:claim	"9B>b|
p:claimant	AJ6JQg
p:clas	86d9c=
p:clause	KNU[?M
p:clean	=F/BVm
p:clear	gM==8J
p:clearance	^KOM@F
p:clerk	=NEMcK
p:client	ZQM>IM
p:cliente	0KWDUQ
p:clinic	6E0E]S
p:clos	<=BTUc
p:close	]ORC(G
p:club	U@:RF_
p:cm	7E9LWh
p:co	IQOE6Y
p:coach	I@TDaC
p:coast	BLDMJg
p:coat	HI;K8l
p:cobertura	YTB<7Z
p:cobra	VGAZ=P
p:coche	>G9L>j
p:code	:L;YGg
p:col	GKCKCa
p:cold	YH;NaB
p:coli	9J>ARa
p:collect	QLGU1a
p:collection	bU=BC@
p:college	=H[E4]
p:com	^G4HZC
p:come	eW"GOK
p:comedor	W:CJBT
p:comme	>>4YPf
p:commenc	9LaKUI
p:commencement	;KHMHa
p:comment	=HVBSS
p:commission	9COI>j
p:committee	RH9IaS
p:common	>]cMG=
p:communication	HM@NKd
p:community	HNHNDa
p:como	.^MPXC
p:company	4BL>Se
p:compensation	4B;LBr
p:complet	,D^F:f
p:complete	@F[H;M
p:completion	[aaK@8
p:compresa	FUXFX@
p:compreso	ZY<=RL
p:compte	4L]VCN
p:compter	;CLGUT
p:comunicamo	4QJLHh
p:comunidad	a<E?[G
p:concepto	M=:LH]
p:concern	IOENEe
p:concert	PMb?G7
p:concession	bHQDD@
p:condicion	BXRC=T
p:condition	GHAK;k
p:confidentiality	JNAMHa
p:confirm	"8YAPb
p:confirmation	CK:J;s
p:congratulation	/IAKLr
p:consent	DJ]I?S
p:consideración	GHeFCB
p:consommation	DK?gE;
p:contact	8K_F=U
p:continuent	;eEJ3I
p:conto	#N;?Xn
p:contract	f1]a,6
p:contrario	KEGJj6
p:contrat	<IB]K[
p:contrato	I3ITMY
p:contratto	>b[TQ,
p:contravention	YKFL@P
p:contributie	h::@;K
p:contribution	UeFO0D
p:controllo	UIZ@@N
p:contrôle	=GbA5S
p:cook	JO@NFd
p:copper	ELaEAR
p:copy	DHVI3a
p:cordial	HM?LFf
p:corn	^L8G6U
p:corner	L[<I>V
p:corporation	GMANMe
p:correo	6[PBVK
p:corriente	E_>Mb:
p:corso	@JQZ9V
p:corte	[A@JFP
p:cosa	:EAC7p
p:cost	pT2a>6
p:costume	qGFH?1
p:cotisation	rU%=P<
p:could	c<<89Q
p:couldn't	fEPJH<
p:council	aWGU8C
p:count	WJ6Jd?
p:counter	gE9[7@
p:country	;M@AUf
p:county	IF<G[Y
p:coupon	YF*J6o
p:cour	=WHZ.^
p:courrier	9Ei;U9
p:course	]=B?QF
p:court	aH@ABY
p:cover	U[bK0?
p:coverage	OGfG>?
p:cr	*FFL6w
p:credit	TJKF"Z
p:creek	;KAM]M
p:crew	;]ANFU
p:cros	>D^LAQ
p:cross	SD=L?Z
p:crown	b?QGR;
p:cs	>LCMBl
p:cuatro	;C=EGe
p:cuenta	NCa_Q9
p:cuota	ePCS%D
p:current	9;TELa
p:curti	EMBMKb
p:custom	GJ>H=e
p:customer	a@<DGV
p:cut	^?7F*g
p:cómo	X>U:HQ
p:d	T8SB"Z
p:d'acier	>WDKF[
p:d'un	8<D?Za
p:daar	>[IY?P
p:dafür	;I0c:h
p:dag	2@*QhQ
p:dagen	+1Q8ZU
p:dal	]A[/JE
p:dalla	VALD5a
p:damit	bePT42
p:dan	8G3PEk
p:danach	QSU)/]
p:dance	dL?KU>
p:daniel	B_WL;J
p:dank	:?@?fG
p:danke	@GNG>b
p:dann	H_@Z3Q
p:dans	NII9aI
p:dass	?<FMKc
p:data	"@YFA{
p:date	iJMBP<
p:dated	3E@G<w
p:datum	X8F<LO
p:daughter	UIPL7W
p:day	ZA-<W]
p:days	R/VSTH
p:deadline	5J;MGs
p:dear	;K@B[f
p:debe	aC;C7^
p:deberá	DDW[a1
p:debit	"~JOK6
p:debt	hA7@P;
p:dec	@MFMBe
p:december	XVJ:+U
p:declin	bHGE9M
p:decorrenza	6>_I[J
p:deduct	ET7K?c
p:dei	M;D>gD
p:dein	2V3W?b
p:del	YNR5]>
p:delay	<KAL>j
p:delen	L7AH^S
p:delight	;KEKGd
p:delinquent	DHIM@g
p:deliver	D@B@Nd
p:delivery	>H:F6o
p:della	P*OTFU
p:delle	2@BA8v
p:delphine	FL[L?K
p:demand	oIBKC6
p:demande	BF=D<k
p:demeure	fH[=A7
p:dental	T6DJ9]
p:department	?J[JGQ
p:deposit	h:;AIK
p:depui	TDN<5a
p:der	7EBKSd
p:dermot	ALFNh<
p:dernier	_=WHAG
p:dernière	;bYF;B
p:derrama	_]1D.<
p:derung	GLGOJb
p:des	D6:=_a
p:description	(ACLDz
p:desde	_TB_"J
p:deshalb	R7<I]O
p:deshkar	aN?MBP
p:desk	N;OY^C
p:despué	7XRF[I
p:detail	,BJGQg
p:deux	H9OBUW
p:deve	JHa?FC
p:development	aMBH@N
p:devez	[G5C>a
p:devuelto	U?B<?]
p:deze	:DFFSU
p:dezember	YL:G=U
p:dhr	>DTIDT
p:diary	YMEMe7
p:dicembre	;CELFj
p:diciembre	d9M>=H
p:did	WEZG=J
p:didn't	dEQEG>
p:die	@YJ4aL
p:dienstag	BH7DdH
p:diese	<H5IbK
p:dieser	KMBQGa
p:difference	FgCMH<
p:different	6G=We<
p:digital	ZHKL<[
p:dinero	@G8a6b
p:dinner	3A];:f
p:dir	N:aAWB
p:dire	6VXX:H
p:direct	&t@QCP
p:director	+B7IZt
p:disc	@MfJIL
p:discharg	aGFOMH
p:disclosure	FMDMLe
p:discount	8HaNHU
p:discretionary	VE>ONR
p:disdetta	=BQK5^
p:disfrutar	EGBNi7
p:district	GI>GYV
p:dit	N5)Q=e
p:dite	DL<gV4
p:dividend	%?=JZq
p:dlamini	GOBODe
p:do	T36GaP
p:dob	;C^F4T
p:doc	DKBMId
p:dock	@M:D^P
p:doctor	QE5CTW
p:doen	5V'[S]
p:does	3_W7KU
p:doesn't	gC:Ed3
p:doet	KJZD]?
p:dog	YUa;9B
p:doing	2K5Y^_
p:dollar	LD^F:J
p:domain	L9a90I
p:domicilio	CWCJAa
p:don	JI?H[S
p:don't	g9LO=J
p:donc	4PQ8UX
p:donderdag	EJ>E>h
p:done	JRE9_I
p:dopo	0@M5Sf
p:dos	"KI:Ji
p:dose	,=4GKs
p:dossier	A5=@Vf
p:double	RGZ8^:
p:douze	<?aU5L
p:dove	;^PJBL
p:down	W<@T&]
p:dozen	GM8MKj
p:dr	<;4AWh
p:draft	aE1HaO
p:drain	QIAD;a
p:draw	E@8F1n
p:drei	U2G3k@
p:drie	L3c6?S
p:drive	7H?GeL
p:droit	N?jZ06
p:drop	[A8J<U
p:dropp	AL;L[a
p:dry	NFDK5f
p:due	X@<DGX
p:dues	Z?:GUI
p:duración	*Io?:>
p:durata	;DhE>@
p:during	XaPG:J
p:durée	;>jCY4
p:dus	VUH/;b
p:duty	qD>I78
p:dwayne	@JhMG;
p:dès	AENKd@
p:décembre	gD:@9I
p:décompte	AB>LGi
p:déjà	REQF;Z
p:délai	SM>GMW
p:démarche	?[=J@a
p:déménagez	@K8a:W
p:dépôt	BHHJ<c
p:día	TU>5?a
p:días	X%aGP@
p:dû	b83?7R
p:e	>KVKJX
p:each	^@MP@J
p:early	VDTF5Q
p:earn	6ASH_I
p:earning	=KHNLe
p:east	7I:LOs
p:easter	4H?IQo
p:easy	LJ4I[Q
p:eat	:M]L;[
p:eaux	MNMOCa
p:eb	JMYM?M
p:edificio	E>6HbL
p:een	:DLOWU
p:eens	CM=;aP
p:eerste	B8M84f
p:efecto	5_jKA2
p:effect	:ELJ<j
p:effective	@8j;0I
p:egregio	BJKIDa
p:eigenaar	=EmIB8
p:eigenanteil	fLMMJ>
p:eight	]GVK>E
p:ein	DLW]?M
p:eindigt	CEUY=L
p:eine	D?U/Fd
p:einem	>?PL>d
p:einen	5Yd8J>
p:einer	FG1E;o
p:einfach	_RDJ?F
p:eingang	<ERC?[
p:eingegangen	8EKJ?g
p:einmal	STTW7G
p:election	JI<Kf=
p:electric	,IWMGi
p:electricity	YGAK<S
p:eleven	<IfGQH
p:eligible	:LJMHg
p:elke	DIh<N<
p:elle	<CaST?
p:elm	RL>N@]
p:emessa	>LKONd
p:emil	[A^>9E
p:emisión	KOZM?P
p:employ	NK7MPa
p:employee	4G"I?~
p:employer	/>V>dS
p:employment	,FADYm
p:empty	WJ>FB^
p:enclos	_:"CRZ
p:encore	U>,AaJ
p:end	TLaOD=
p:ende	6K&aeU
p:ended	9H>EOi
p:endet	87aVBL
p:ending	,i]BPG
p:ends	T/WTRG
p:energy	5TaD7a
p:enero	YPb8:>
p:engineer	VG7KIX
p:enjoy	>_;KJ_
p:enough	<M8e;Y
p:enroll	aDDK@J
p:enter	VDY>EL
p:entrada	@EWPYC
p:entre	M=ABS[
p:entretien	=Q9IaD
p:entri	ZMDLV>
p:entro	d@^MC;
p:entré	SGbDX9
p:equipment	8Za9aB
p:er	N=FNZT
p:era	^>=76_
p:ergibt	[9AKKR
p:erhalten	B><;,r
p:erinnerung	F:5Z6h
p:erreur	]?PA;O
p:erstattung	=ICJFf
p:erste	MUUG3U
p:ersten	aTDC4O
p:erteilt	iQTE:5
p:es	='GR:q
p:escrito	C?WDf9
p:ese	4R5AaO
p:essensgeld	bTBLJ>
p:est	NUSI7S
p:esta	7>b@LL
p:estado	SEdHJ?
p:este	4IS6]P
p:estimada	/7EDFr
p:estimado	->aF2a
p:estimat	tG:JY*
p:estimate	VG3K;^
p:está	RYCF*_
p:et	F8ZN6Y
p:eu	SK@ME[
p:eur	lT%B.H
p:euro	][;G>S
p:even	X<L3YG
p:event	5LGLEa
p:every	,;<]Ep
p:everybody	;LAMbM
p:everyone	/IUa:V
p:everyth	YG?HLR
p:examination	oG6J0@
p:example	0PfZ,H
p:exces	JCBK>^
p:exchange	aM9KRH
p:excursión	YIE?[D
p:exemption	?LaMLG
p:exigible	eE9H;N
p:exp	=IaM?K
p:expect	7I@Dt*
p:expens	8]<LGa
p:expir	^8iD::
p:expire	;F[>aA
p:expiry	S9hB.6
p:extend	"@kU'L
p:extension	hI8FS6
p:extra	aP;>0Y
p:extract	ELdMIF
p:eye	DKMECf
p:eyes	7a=ISW
p:f	Y8GADT
p:fa	:DHZXM
p:factura	P;WE5[
p:facture	rS"A1D
p:factuur	O:S@4W
p:fahrzeug	DAUJ@S
p:fail	QLRJc8
p:fair	>N>aFV
p:faire	VXFW4T
p:fais	=BHEeG
p:fait	;>S9k6
p:faktura	]<6B9L
p:fall	[9;?LR
p:fallen	FRSL>Z
p:faltan	]KFAa>
p:fam	8D_HBJ
p:famiglia	EKFH7k
p:famili	cF,IVK
p:familie	P=YC.S
p:family	V6Z9e8
p:far	dKHD7M
p:fare	A<H7U_
p:farm	NHaK5C
p:fattura	a)3:SV
p:fatture	?K6JBp
p:fd	=N[NKL
p:febbraio	EJD]>W
p:febrero	=aUQAC
p:february	:9=_<f
p:fecha	B5EUMd
p:federal	bGDMHC
p:fee	cOGJ>F
p:feel	YK?WAI
p:fees	jU5?(F
p:feet	AK?Le>
p:fehlen	_I?BNM
p:fehlt	jF9AF>
p:femi	>KFN6m
p:fence	aDaI<A
p:ferrante	INHOGc
p:ferreira	6LOMGb
p:ferri	m>?IB7
p:festgesetzt	l>;J=B
p:fetch	W]=KW?
p:few	68AFUc
p:fibre	SF7G=g
p:field	QE7@[K
p:fiesta	KNAOLb
p:fila	45K9-q
p:filed	?LJMHd
p:filing	UL9MHc
p:fill	Kf.Y-S
p:film	Gb[G=@
p:fin	DFZa7H
p:final	5YE@S_
p:finance	g>@L=?
p:finanzamt	CF>KFl
p:finch	7]IK=Z
p:findet	8B0CNk
p:fine	kC6Ga<
p:finger	VSaKN<
p:fino	8SXF2^
p:finocchi	DX<MCW
p:fire	+>aAZD
p:firm	QM@MRU
p:firma	6XWG9U
p:first	ZO6?D[
p:fish	?I_J9Z
p:fit	aJLLIH
p:fitnes	>LeE?I
p:fitt	8CJ;=m
p:five	a>^C(F
p:fix	4Ea=CY
p:fixed	R:sN=.
p:fk	BGIIGa
p:flat	a5d6T7
p:fleur	DJBEGe
p:flexible	9K3GfI
p:flight	GD1FHi
p:flood	ACOH3i
p:floor	E@IJJc
p:flown	aFdL>8
p:flue	XK7MFZ
p:fois	a:7DcE
p:follow	]5JCPP
p:fond	jQFKG5
p:food	6D[F_C
p:for	WM?UPN
p:forfait	?Y9e4H
p:form	DY2Gp7
p:formulario	:GS=SY
p:formule	.aa92M
p:fort	JG;MGg
p:fortnight	aIYKW2
p:found	CIcK>J
p:four	V;^B=J
p:fr	>88Yl<
p:frai	fHQTE5
p:frau	COR=OS
p:free	>L3@Fr
p:freeze	P:>E<b
p:freitag	9K?JVa
p:fri	?=:D[P
p:friday	@OCAHc
p:fridge	2FKGbI
p:friend	Q9QD&a
p:frist	[X9@NN
p:from	:FVGL_
p:front	H>HXQT
p:frozen	aMJK>L
p:ft	aEWJN9
p:fuel	XD>MHa
p:full	G:_SMH
p:fully	/IC@Wp
p:fund	]X>E;L
p:furniture	GJCMIc
p:further	2EDUOd
p:fällig	7JDF3p
p:fälligkeiten	d?FKB?
p:fête	?DW@:U
p:für	RXOS@F
p:g	OEPF2X
p:g'day	=JOLaO
p:gaat	RaHVR5
p:gafa	IM>MLa
p:galette	D<IM@e
p:gar	BI9]A[
p:garage	_=JQ-K
p:garanti	@ZWIYB
p:garantie	5CR?Fd
p:garantía	@CKENY
p:garanzia	9E4AUa
p:garden	AV<A]a
p:gas	2AZENW
p:gasto	aBGG?N
p:gate	HSaB]>
p:gb	L<L?MY
p:ge	@EaK(_
p:geachte	X:E=RT
p:geb	FI:I=n
p:gebühr	b:HIGW
p:geehrte	MVQB9Q
p:geehrter	BFW=QU
p:geen	U7GWLP
p:geht	<H4EaP
p:gekündigt	?D]<5O
p:geld	9=HWG_
p:geldt	a?I?IW
p:gelijke	T_=D;H
p:gemachtigd	>dHMI=
p:gemeente	4BX?.h
p:gemeinde	:L:JRa
p:general	?INI?i
p:genitori	BD:KaP
p:gennaio	a<WLW@
p:gentile	<@K7Sa
p:gesamt	j?DF=@
p:gesamtbetrag	DDFKKb
p:geschlossen	AIDZa9
p:geschrieben	JIaD?F
p:get	05OQ'p
p:gets	bD2CFN
p:gett	6E]IKS
p:geven	JKa[A?
p:gewoon	D[6aXA
p:gibt	4Ca=4h
p:gift	':jX2K
p:gilt	4Q.QZa
p:giorni	B/V1F]
p:giro	aEEM]:
p:give	[<SR7N
p:given	V;K=aF
p:giving	%_5DTf
p:già	d<HCJ@
p:glas	<HaN<G
p:glass	FM:HKc
p:gli	7:P<WZ
p:gmbh	CI>NAj
p:go	XR=XRI
p:godelieve	aH>Eb9
p:goed	<PUA=a
p:goes	NP;ORU
p:going	*@b:)^
p:gold	<_/Z>a
p:gone	KT1@)i
p:good	D:d<FK
p:goodbye	<M;NBk
p:got	:BLPQa
p:gov	<JBI;i
p:govern	>LFNLi
p:graag	dA[YG-
p:grab	@Ii>@>
p:grace	PKV[>>
p:gracia	J?^5SJ
p:grand	@K>a@V
p:grant	<BQF6d
p:grati	I[9,Hb
p:gratuit	:CNf=E
p:gratuita	7H?]UN
p:green	=BnD@:
p:gros	=HaNK[
p:ground	VH8HQR
p:group	]A8L=R
p:grove	RIAN8c
p:grupo	;F@J9m
p:gst	_H<I6^
p:guarante	<GaLW>
p:guarantee	?K_K[?
p:guest	6H6LfD
p:guten	AHIE=a
p:guthaben	(V8A^k
p:gv	LMqNJ0
p:gwen	<IILFa
p:gültig	N>Z[8E
p:h	X6S0EX
p:ha	LV96N_
p:haar	;@;<Y[
p:haben	QS<L"c
p:hace	BR9L>c
p:hacer	5C2ZYS
p:had	gJaO55
p:haga	6@LJ4f
p:hai	9ZF^0J
p:halbzeit	HLGJa@
p:half	r?5F9L
p:hall	H@LNcD
p:hallo	I>g>AG
p:halv	fVCJ>/
p:hand	Y@:>E_
p:handl	V>HNJ[
p:hang	[Fe?;=
p:hannah	JI6NEl
p:happen	kW:7HG
p:happy	^Jc[?4
p:hard	7F9^7f
p:hart	?OYNKR
p:has	QIT6AY
p:hasn't	_IcC63
p:hast	>]TAb7
p:hasta	GC@6Kj
p:hat	'^>5X]
p:hatchback	@LXMAU
p:hausratversicherung	FL_I8K
p:have	8DSDaT
p:haven't	B>j;a3
p:having	?KaMAW
p:hay	^O.=a?
p:hb	>KJDH^
p:he's	QMYG^<
p:head	iTUG62
p:health	4BaE_<
p:hear	4@>aYX
p:heard	_HaIQ2
p:heat	@DaC6a
p:hebben	U@/:Ud
p:hedge	IHWL@W
p:heeft	S^;3SI
p:heer	5BFE9p
p:hello	2:q@e5
p:help	/?a?Ie
p:hemo	H5>K4i
p:her	bDNO;L
p:here	H?VKTN
p:here's	@VQ@WP
p:hereby	SNEMd=
p:herinner	?F=MGi
p:heron	CLRNDa
p:herr	6Ci7IL
p:herrn	DITL?[
p:heuer	;G^AJQ
p:heute	R[9A;R
p:hey	YAR=OE
p:hi	@>XEgG
p:hier	;C[[8A
p:hiermit	S@W?<O
p:high	O^9I[F
p:hij	:[aXC9
p:him	WH5F0a
p:hire	o?KHO5
p:his	^D4>9[
p:hiya	HGbH?L
p:hm	;KTNAZ
p:ho	[CQF<P
p:hoa	fLGMS8
p:hoeft	=@YN,a
p:hoekstra	JLFNKa
p:hogar	T4LC?a
p:hoi	S@_E0U
p:hola	=.W4L_
p:hold	Z6E8TO
p:holder	9F]C2N
p:holiday	U>+D][
p:home	R?J2_K
p:honda	GN2NMp
p:hope	=<eE7N
p:hora	=M^H^9
p:hospital	R[KIY@
p:host	8aaIE<
p:hotel	+7'Aw2
p:hour	1YQ@R^
p:hous	Va'ICR
p:household	P:/GW^
p:how	C]aE;J
p:hr	6H2J7x
p:hrs	A[TJ>N
p:hst	4ZNNLX
p:hut	FA:BbF
p:huur	]<.:Ra
p:huurder	DKMCj4
p:huurt	=>jF5@
p:höhe	DY:EaE
p:i	I=ZHCW
p:i'd	eE:DL?
p:i'll	_FL]0B
p:i'm	]E=TMI
p:i've	aFaHb+
p:iban	DCDLFe
p:ich	]N]2^1
p:id	*<c>XI
p:if	d6+dMI
p:ignore	>VGNB]
p:igual	LZ4P0Z
p:ihn	Z]?D.M
p:ihnen	F+hR>H
p:ihr	9BHRPc
p:ihre	@QADZa
p:ihrem	3^a?AG
p:ihren	E3^=MS
p:ihrer	4AELPc
p:ik	T?1Bi;
p:il	EUe@II
p:im	H@aRKI
p:immer	TU@BBY
p:impayée	aI=<BQ
p:important	7HGNKh
p:importe	;60F^j
p:importo	bI)6.O
p:impôt	_J[MJ=
p:inc	DT6KCi
p:incasso	KG:DVa
p:incl	U^6EEQ
p:includ	V]aF9=
p:incluido	7WUZAH
p:income	9E8EHk
p:inform	hM]OC2
p:información	EH>Y>_
p:information	3?a@.Q
p:initial	VIcNJ=
p:inkl	Bf5C5Q
p:ins	>IKJaO
p:inscripción	WHhHC1
p:inscription	=KJNFi
p:inspect	9AYFIQ
p:inspection	;YLIKS
p:install	2B^I<X
p:installment	cBUH:D
p:instalment	yCGN2.
p:instead	/F^KVL
p:institution	,Eb@@e
p:instruct	EH8KEk
p:instruction	:T?H6i
p:instrument	<JAMbH
p:insur	5AZG@Y
p:insurance	I?g??I
p:insurer	eF:E]@
p:int	/G7KDu
p:interest	L;HC=a
p:internet	1:SJ=k
p:into	Z?MR[=
p:inv	NGAK9a
p:investment	<G8MJm
p:invit	=K_LXD
p:invitiamo	eDp@5#
p:invoice	kB=F2G
p:io	GISJ?V
p:ip	AIKONd
p:iqbal	LL=OKg
p:iron	XGDN@P
p:irs	DIGFNa
p:iscritto	>HjAQ5
p:island	@G=LDl
p:isn't	MDGDi@
p:issu	Z;]JDA
p:issue	e=bS/8
p:it'll	:IZDLP
p:it's	PV[9s)
p:item	W7PCXG
p:itemiz	6NKNCl
p:its	AN=@Ta
p:itself	CG6ZI[
p:iva	=[9UFX
p:j	+<ZF+a
p:ja	<<?MdP
p:jaar	%ERS?b
p:jahre	E8SKSS
p:jahren	=SaF?J
p:jahresabrechnung	JO?J_I
p:jahresbeitrag	_:AHB[
p:jan	jI?MF=
p:januar	^HJM@J
p:januari	:?aMEV
p:january	VY+B-Y
p:janvier	RXP@<Q
p:je	<aM>Ca
p:jetzt	AI;FdE
p:jeudi	PC;FKa
p:jeweil	Z]PGI:
p:job	2?<I8u
p:john	;M>MGo
p:join	/C;@ac
p:joint	DHj7B>
p:jone	<JZNLO
p:joseph	ALEOHb
p:jour	/6WP@a
p:jullie	:P;9V_
p:june	LH>H9g
p:juni	FIVC>Z
p:junior	gJ5Ga9
p:junta	g7X:/F
p:juror	>L<NVX
p:jury	=K2E]_
p:jusqu'au	TaX=%G
p:just	B>ZZIN
p:jährlich	INaAKG
p:k	H9W9"a
p:ka	DL5NHp
p:kan	U/D(VZ
p:karte	4RcI9F
p:keer	a7^ET7
p:kein	fPW?T,
p:keine	6D/a9e
p:keinen	dW[@1:
p:kennel	7LNJAa
p:kenneth	INHOBc
p:kenteken	9>U><_
p:kettle	:]FM?X
p:kids	DJ9HZa
p:kind	CASa2U
p:kindly	9^MFIU
p:kit	6ERHdG
p:kitchen	GEA=,n
p:kl	;IVI:V
p:klaar	164aZY
p:km	QSJ>ZF
p:know	:?PRK]
p:komen	:A[5HW
p:kommt	0O_IRJ
p:komt	J]Q<QG
p:konto	OQW)LL
p:kort	C>kEF7
p:kost	BEE]=a
p:kosten	K?[@LN
p:kostet	*_*iZ:
p:kowalchuk	MEaJBG
p:kowalczyk	?L_LEF
p:kr	|2S@*"
p:krijg	GD:MCi
p:krijgt	"2</N{
p:ksh	t>/A#E
p:kundennummer	CGEIGa
p:kunt	cO18G[
p:kurz	9HaS;H
p:kw	<L<MCp
p:kwartaal	=aYHZ=
p:kwh	VCc<9F
p:kx	MKaF]6
p:können	?C]Q1W
p:kündigen	dGTE==
p:kündigung	2Q8AMj
p:l	/4aLBa
p:l'abbonamento	N?;G4j
p:l'addebito	AW=HVO
p:l'anno	A@MANa
p:l'année	=C9RR]
p:la	aMATXA
p:laat	DD7IS^
p:laatste	8;GT/g
p:land	]HTGT@
p:lane	FD2GXb
p:lang	:[hD=8
p:lantern	9H@I6o
p:laptop	IFJI=Z
p:larch	?IPKJX
p:las	@V=)ZV
p:lassen	<IAV8i
p:last	JNW7QO
p:lastschrift	?aAJAJ
p:late	[N3;UL
p:later	&Z%BPl
p:latest	3@7EJu
p:laufzeit	7TgE>6
p:law	CHJZ@Y
p:lawn	>E<G>k
p:ld	<NGONg
p:le	cKHCZ@
p:learn	AJBJ=j
p:lease	)4]TLR
p:leav	:^A]PN
p:leave	8TIY]L
p:leclerc	THaHEA
p:leed	>KBLf@
p:leest	BCmG@2
p:left	5V~5D0
p:legal	8HaH=Z
p:leider	Z=7HaL
p:leistung	BH_E@H
p:lemon	8MAa>T
p:leo	NK?Dh<
p:les	^9)@]V
p:lesen	@KVC8]
p:less	KY2E3f
p:lessen	6DED@n
p:lesson	dN*QFE
p:let	d@Ve@2
p:lets	>Na[DC
p:lett	:JWK<W
p:letter	cX7PRC
p:lettre	@G8I:o
p:letture	>J7MHo
p:letzte	[AO;:U
p:letzten	7EK>YW
p:level	[F_G<@
p:levy	k<4A2B
p:lezioni	BJaJ@M
p:li	4F7CaR
p:liable	qL@KA1
p:library	L@C:aN
p:licence	M6TGJS
p:liebe	OR);M]
p:lieber	d:P?=N
p:liegt	82l=7C
p:lieu	Jd@=X<
p:liever	-WYkG"
p:life	8<aAHO
p:lift	_;MKLG
p:light	.EYH:d
p:lighthouse	>NCMXa
p:ligne	EBA;Je
p:ligt	;HQD^J
p:like	EcWVR;
p:limit	b?TF4P
p:lindqvist	CEMK7d
p:line	A:';Zh
p:link	YFXE]<
p:lis	BK>Nj9
p:lisbon	GN?NAg
p:list	.@J?ca
p:listen	HOIN@e
p:listo	YX9a8C
p:litr	aIBK=Q
p:little	R7Q>AY
p:live	KISBbF
p:living	BJUN?^
p:lleno	EGBNi7
p:lleva	:[[MDE
p:ln	=K>MAh
p:lo	GCHKcL
p:loan	P3F@eH
p:location	TCXW5F
p:lodge	;_XNFC
p:loft	JM=KJf
p:logement	aEBa;O
p:london	_M_N==
p:long	=U_Ca8
p:look	E>k=KC
p:loopt	=PWa@?
p:los	GS2JbU
p:lot	_=;G0Y
p:lots	aG;La>
p:love	J>aTJB
p:lovely	5I]AYJ
p:low	K?TG>W
p:lowe	>JHNIf
p:lower	VF7JLP
p:loyer	DQ;F5e
p:lr	FMANBj
p:ltd	+Y7H>o
p:lucky	>LBM@g
p:luego	?C>9Ta
p:lunch	GF>HFj
p:lund	ACLH6c
p:lundi	=G<FbJ
p:lune	8AQG8c
p:luz	>HSJC[
p:läuft	<Q]LP?
p:límite	7LDMLp
p:línea	=X_DX<
p:m	9SPLYQ
p:ma	NCA=3k
p:maand	NPLE-W
p:maanden	NUY5f1
p:maar	]?W:WC
p:machine	HFb@TB
p:macht	PKA>@_
p:madame	N8N=8d
p:made	V^A?XB
p:mag	8DW<2^
p:mahnung	I[XA:I
p:mail	47KRXW
p:mailtje	>8:EYa
p:main	aE<CWQ
p:maintenance	qD;T3:
p:mais	aER?7O
p:make	E?J8Ah
p:making	PK:JVX
p:male	=H8Z;o
p:man	aINJ7Q
p:management	?ICLCf
p:mandat	a:QZ[1
p:manque	WG>IaG
p:many	3D5?kR
p:mar	SK>LC[
p:march	e_F^.5
p:mardi	LA7C4j
p:margaret	NAbG6M
p:marine	@NXKLV
p:marisol	EFjC9E
p:mark	8IYI;a
p:market	DG?HZa
p:marriage	UMFL?X
p:marta	a?FAGT
p:marzo	9TNZ8P
p:masern	BKFLDh
p:match	TG?L6b
p:mateo	WKJD@W
p:material	2CAMCt
p:maternity	8HVEPY
p:math	2GBKgI
p:matrícula	J@3E9l
p:matter	RM7JaF
p:matur	/KWRaH
p:maturity	1KZ]DO
p:may	P>QHNR
p:mdm	HMRM>[
p:me	Y,3PLX
p:medical	5@C9Um
p:mee	7;EB[^
p:meer	1@k7DF
p:meet	EA(?{1
p:mehr	<4OfKI
p:mei	FLWGd6
p:meisterbetrieb	HL>MFg
p:melden	DGO?6i
p:member	BM5;kV
p:membership	ZPI^=I
p:mensual	8EH8Z]
p:mention	UH;H>a
p:merci	?8F>[S
p:mes	UT80IY
p:mese	1PXNA[
p:mesi	BJbKHI
p:message	>I+H^Z
p:met	1D^TRJ
p:method	JdSBP:
p:mevrouw	MQ9@Ra
p:mi	/PMYKQ
p:mick	BM@KCe
p:midnight	GD.FbO
p:miete	DG>L]P
p:mieter	9DRG?^
p:mietverhältni	FJPX@S
p:mijn	>Ca>XH
p:mijnheer	DGFLJb
p:mil	XU:DAT
p:mile	:BOGZO
p:mileage	7]?GCZ
p:milk	aEAG?G
p:mill	OA3JaN
p:millbrook	=FIICk
p:million	3JGNFo
p:min	jA[A94
p:mini	IL>NEg
p:minimum	]Rd<.C
p:minut	'E<I4~
p:minute	;HEL6r
p:mis	BH@_Q>
p:misma	>Vg<>=
p:mismo	>DPC<e
p:miss	C91SCt
p:mit	<M:5Ol
p:mme	*?JAgI
p:mo	4EOJ8i
p:mobile	ReUE:D
p:mode	aH?L<R
p:modem	@J<IRb
p:modification	JFCNBi
p:moet	a8YDLG
p:moeten	?H3?Sa
p:mogen	<E>D:k
p:moin	4FCF:o
p:mois	%IdQIL
p:mollet	>WDKF[
p:moment	aKWF>E
p:mon	/;-cOT
p:monat	HY@SGU
p:monate	IWk%M:
p:monatlich	A::H?j
p:monatslinsen	=[QMDN
p:monday	>C4UV[
p:money	r9>Q6A
p:monitor	=ZXMIN
p:monsieur	=;c<9a
p:montant	S8IC<[
p:month	S<SU%Z
p:month's	]F8I8a
p:monthly	WWJHZ@
p:moor	aMaK?>
p:mora	CF>IWa
p:more	a5]c/C
p:morn	-BUF]N
p:mortgage	?KNJWX
p:moss	5GaJAI
p:most	QJ>VJU
p:mot	ABkEK;
p:motor	7;X<;j
p:move	ODPU5^
p:moved	Z<QIOI
p:moving	*6H^=m
p:moyennant	NNaONA
p:mr	(MFHf]
p:mrs	<^P@QO
p:ms	&NDBRk
p:much	WbW?C<
p:mulhearne	N@eE6H
p:mum	<LXMf?
p:mump	BKFLDh
p:museum	PHc@Y5
p:music	?M]XJC
p:muss	2VK>ZM
p:must	c;T8QA
p:mutual	6hBL@>
p:mutuelle	XCFL7a
p:muy	=C,=Ep
p:mwst	9Q>K8l
p:my	VA;BQU
p:möchten	4DjWL.
p:möglich	7Ca:HO
p:müssen	2PbaC<
p:n	a<QB6V
p:n'a	R<C=UV
p:n'avez	IaZ?=J
p:n'est	GQbN/H
p:n'ont	>YINDZ
p:na	8:SI^G
p:nach	g5IT?E
p:nachzahlung	V>AKI]
p:nada	*d#[AY
p:name	3Aa?B^
p:namur	JJ@MHd
p:national	9IVH<Z
p:natural	jF8Z<7
p:nd	TS5E[F
p:ne	9JRfCO
p:nearly	T7r?33
p:need	42V=^]
p:neighbour	HD2CMc
p:nel	=VHG@Y
p:net	FT&:+h
p:netto	29Y@6f
p:network	>JWK>S
p:neu	Y?[;4]
p:neue	TF-;^T
p:neuen	P]VT6@
p:neuer	UT9QPJ
p:never	fGaB33
p:new	NG<RCa
p:news	(CTDaP
p:newsletter	1H>KFq
p:next	AX2e^F
p:ngozi	;MaMLG
p:ni	JP(K5m
p:nicht	D7EuMA
p:niente	@PBEVU
p:nieuw	=Va=MF
p:nieuwe	8VU;aG
p:night	G>K9UU
p:niks	=a.a2]
p:nil	Q8DC4a
p:nine	MKaKRA
p:ningún	B^MI@O
p:no	+SZGWW
p:nobody	Z[SJ@>
p:noch	].Y7JN
p:nog	^ZT(P>
p:noi	@U7a3a
p:noleggio	DBJI:e
p:non	@<TRJY
p:none	SG5IZQ
p:nooit	@I>I[O
p:noon	:F5CRf
p:nord	FKOKaE
p:noreen	VMgM>;
p:normal	;UXB5a
p:normally	DNJNEc
p:northern	=L=L[X
p:nos	MNAIAe
p:nosotro	:<]3NQ
p:not	DVZZ4P
p:nota	UI9DaK
p:notary	7L;HSn
p:note	IAO<dH
p:noth	3d<U4d
p:notic	AZBI4a
p:notice	KO7?Qb
p:nous	*FbKNT
p:nouveau	48-;a^
p:nouvelle	HRBGAa
p:november	o>Y945
p:novembre	dNN<8F
p:nr	B<_Q-]
p:nu	,XQ[/V
p:nuestra	>CT@9[
p:nuevo	QZ4QXH
p:nulla	CYYVW6
p:number	Z@aH)H
p:numero	1C@^:b
p:nummer	4a1Y5U
p:numéro	T]l></
p:nuovo	@UX=KS
p:nur	5OO5UX
p:nursery	hMIK?E
p:nächste	=SDDO]
p:número	/Ta6;_
p:o	L,Hq5J
p:ob	ZF<IAP
p:obra	:FQ;h7
p:october	b[9H:D
p:oder	5:FbQH
p:off	I@,A?x
p:offen	h3J8-N
p:offence	GF6IYX
p:offer	0FP?Jm
p:offerte	DEMH>^
p:officer	CK<LWb
p:official	?GTOIa
p:oficina	<AJ^5U
p:og	UF:JRV
p:oggetto	LR[93T
p:oh	<JXM>Y
p:ohne	E7^YBH
p:oil	O=IMCf
p:ok	aX@KY7
p:okonjo	>JaLIE
p:okoro	>MYM<W
p:old	C7X@[P
p:oltre	V[bDY.
p:oluwaseun	?NcKDG
p:om	54<N4w
p:omaggio	@]DLJL
p:once	XA+G?e
p:onder	ZXQY7@
p:online	^<'<ZE
p:only	L8<?7i
p:ons	;^dG7G
p:ont	EEaJIC
p:ontvangen	BAM74g
p:onze	[@P>4R
p:ook	^4;OaH
p:op	=EVFUT
p:opdracht	KY>VCQ
p:open	O7@?W[
p:operator	<I]AEK
p:opnieuw	BC^;6[
p:optician	:HNL^Q
p:option	PJ8W@a
p:opzegg	AB3>0t
p:opzeggen	A?W;UO
p:or	KJ/RVa
p:ora	HD?GUa
p:order	Nl"9>S
p:ore	JSM<_B
p:ort	@K@OCl
p:osei	VD>FAW
p:other	V?/DKb
p:otherwise	>?5D5u
p:otoño	EGBNi7
p:otro	;]2aTO
p:ou	aV/VQG
p:ouder	;=N>p2
p:ours	:INKUa
p:outage	ENENFe
p:outside	WX]F4C
p:outstand	O<'?Ua
p:oven	7H@G4q
p:over	LG7WTW
p:overdraft	ZCaK=D
p:overdue	pC6H5>
p:overmaken	kD[B12
p:overpaid	:]8I;a
p:owe	dNJ<=G
p:owed	7F9H:q
p:owing	b7;H6Y
p:own	@CI;@p
p:owner	jBAA=Q
p:oyelaran	CL;M@i
p:p	-T]9YP
p:pa	5?mH=:
p:paar	GJ@MTX
p:pack	Z7UF0N
p:package	7ZWSI[
p:paga	_4@3NP
p:pagado	5BaLEd
p:pagamento	[@WW;9
p:pagar	_4TB:M
p:pagare	iX4[51
p:pagata	N[<DBT
p:pagato	[?6@4c
p:page	YJ-@XS
p:pago	Eja>P)
p:paid	M;NAH]
p:paiement	PM=D4Y
p:paint	CNENIa
p:panel	7EkIA<
p:papadaki	HMKO>h
p:paper	_@6>[C
p:par	?3cBKQ
p:para	q9BBV=
p:parcel	CD:IMc
p:parcela	IEN54h
p:parent	[9#NaG
p:park	-R[?WV
p:part	gEW=T9
p:parte	EJ*a2i
p:parti	@IENJf
p:partie	V[=H:N
p:partir	/XI=+n
p:party	NI9?]M
p:pas	;WCZ@]
p:pasa	/PM>VY
p:pasaremo	VG[;8K
p:pass	>*pMC<
p:passa	AW;HU]
p:passe	9EPN8d
p:passenger	>HJIk8
p:passport	LB]@AN
p:passt	CISc?:
p:passé	=VEGRU
p:past	ODF=RZ
p:patente	@EdIAD
p:patient	@?5DVj
p:patron	@L;M6n
p:pauline	<MUW;W
p:paws	Z=HNLO
p:pay	U@9@Dd
p:payable	J,;A^Z
p:payer	O807_U
p:paying	Y<M?TG
p:payment	ilL=K'
p:paynow	5BXLUP
p:payroll	>MAMaa
p:pec	BIEF=e
p:pena	<X-hZ7
p:penalty	JE0CQc
p:pendiente	aR=H:H
p:penhallow	@DaKHP
p:pension	"E2JL~
p:people	_B<D]A
p:per	ZXL3@N
p:perché	]>_5L-
p:period	?K^JJQ
p:periode	8a1]FQ
p:periodo	7TVPWQ
p:permit	Q>h>S:
p:person	FC-?,{
p:pesa	9K[M<[
p:pet	]9IBCY
p:peter	?LGM<i
p:petersen	CK]D9K
p:petit	RGe?:8
p:peux	_LAGb6
p:photo	-FG=_R
p:photograph	@KEHaZ
p:pianist	aNJODD
p:piano	pSMJ.;
p:pick	L>4:]S
p:piso	aHAK^=
p:più	56GdKS
p:plac	KKCH=b
p:place	NK?1cN
p:plan	JWdNQ9
p:plann	SK<I8j
p:plate	GJgJQ9
p:platz	NHcL=>
p:play	+>dDLQ
p:plazo	UPH[?J
p:pleas	?GUKYU
p:please	B_N>aG
p:pleasure	AL8MOa
p:pledg	a??J=P
p:pln	[J@M@P
p:plot	YCP>UF
p:plus	3hSJIJ
p:pm	2XH@iD
p:po	dJULD@
p:point	=?]92a
p:poli	L9VA@V
p:police	6W_IBJ
p:policyholder	LZ4JHb
p:polizza	UR+h(W
p:poll	:NELaL
p:pool	;G:I0w
p:por	YMO=[A
p:porque	=]SMJI
p:port	>LNF=e
p:portal	dEJJT=
p:portion	RHBJ5[
p:pos	9FaC/W
p:pose	j?KOI8
p:position	@L9ZAe
p:possible	;KXD7X
p:post	C=^>aC
p:postale	^A9LB^
p:posto	)JUGIZ
p:potrà	GD4B^O
p:pottery	FLPLc>
p:pound	pG=IK+
p:pounder	@LENCd
p:pp	=D8VYT
p:pr	JL>LZQ
p:practis	LNaNZ9
p:prairie	?IaGCE
p:pre	>J3J3v
p:precio	=O0TWX
p:prei	BTVR<O
p:preise	ADBKLh
p:premie	6aZZD>
p:premio	NYHB@W
p:premis	@KkI@:
p:premium	bJ^LA8
p:première	HB[J<Z
p:prepaid	8BfJ>F
p:prepar	aLQ[B<
p:pres	RK>LWN
p:prescription	5HaF6a
p:present	+Y?YFh
p:presenta	?AQHVU
p:presente	]Ca<(F
p:president	?I@MBl
p:preventivo	=GBD9j
p:previou	5EDKGp
p:prezzo	<WR@>S
p:price	L7@T(f
p:prij	6[V81b
p:prima	LFC5Ra
p:primary	;NCLWc
p:prime	A;W?TU
p:primer	dWRQ@.
p:primo	HD;KCi
p:principal	7HYH[M
p:print	BB?@aV
p:priv	GLFMMa
p:prix	CH<A;i
p:priya	>DNKDb
p:prize	MC;J>]
p:pro	NDM]?P
p:probeabo	>SLQIV
p:process	1I]KFV
p:prochaine	:GTBdB
p:product	:AZ@6V
p:proef	A@oF?0
p:program	9J>C9n
p:programme	=HCK9o
p:promise	]YcKC0
p:proof	0JA>cM
p:property	hDWFM;
p:proprietor	:NeKJH
p:prossima	@TbE=C
p:prossimo	DTW>?N
p:protection	P8aA=E
p:prova	NZJX?F
p:provider	6_iHA5
p:provision	mH>H@C
p:provisional	dMMNHD
p:prueba	LYTP9I
p:prélèvement	Nc1]>=
p:présente	]BQ@:N
p:prévu	7MA^XT
p:public	5E4B]c
p:puede	R./Q-k
p:pugh	;GEOLi
p:pump	9HMLZT
p:puoi	B^>^:E
p:purchas	LK_H6P
p:purchase	H<MB@]
p:purpose	:JHKAa
p:pvt	IL9OIj
p:période	N_;[=C
p:póliza	TAOP6X
p:qualify	?LQML^
p:quando	DAID8c
p:quartal	AFBM@k
p:quarter	aNJR+H
p:quarterly	Y8aH8D
p:quay	CJ[L>R
p:que	4eXB8Z
p:queda	Wa'XT;
p:quedan	W8WGe7
p:quello	3DPRaB
p:questa	DX<MCW
p:question	0CGBXY
p:qui	8R]VKH
p:quick	VaaJ6<
p:quien	AI6^VL
p:quite	8K:LJm
p:quot	?LLNGi
p:quote	VF=?=_
p:qué	CES]?K
p:r	p_3C/B
p:ra	@B>KZW
p:rabi	7?DGjA
p:rack	FKEM?e
p:rahul	CLINKc
p:rais	dNLLG?
p:raison	=H?E:l
p:rappel	W4Z1^:
p:rata	rMC<G2
p:rate	KEOS5X
p:rather	YZOO^*
p:rating	GLbOKE
p:rawcliffe	RGSD=T
p:ray	7DGEZ^
p:rd	cG@H>Q
p:re	aF[X:A
p:reach	YKT>IC
p:read	=>1FYe
p:reader	7G@JY_
p:ready	^Z?=i*
p:real	KJKMbJ
p:reason	GE8FOc
p:recall	1K2Ec^
p:recargo	[=EIGS
p:recedere	AKAZ=a
p:receipt	9?3FRl
p:receiv	E<RB?c
p:reception	ZJ7FTM
p:rechnung	X4(?2_
p:rechnungsbetrag	kIHMK5
p:recht	AGW@J[
p:recibido	XW@Y?I
p:recibo	OHR7JU
p:reconduit	QPQaD@
p:record	4SQ@Ja
p:recycl	^OaOI9
p:red	UHaB2H
p:ref	4EMK?i
p:reference	JCUH?X
p:refund	2;0?[o
p:refundable	pNBJA8
p:refuse	eHJJa6
p:reg	:JbJ=L
p:regard	eH8J;G
p:register	6<J<aY
p:registration	[:a9.D
p:registry	PLHM=a
p:regret	WIBE;X
p:regular	[a9KU3
p:rehearsal	7H;G<t
p:reken	JFZ<7_
p:rekenen	B^GL^;
p:releas	6IWI<^
p:relevé	BIBMCj
p:relief	;MJONg
p:remain	Z8N>^?
p:remboursement	PE>=>a
p:remind	aD=HYC
p:reminder	dDfG04
p:remittance	8HDNKk
p:renew	QDIr4H
p:renewal	]5=ZAX
p:renouvelle	>EUaT5
p:renovación	:F9^UD
p:renovado	aL>9[9
p:rent	u8CCC;
p:rental	<V_FWA
p:rente	D7OI7c
p:renter	AMeMF?
p:renueva	9Z[i41
p:repa	aF?J>M
p:repaid	^@EMGG
p:repair	]E6DYL
p:repayment	p5=H97
p:replac	AIfJIB
p:replacement	CK=I<h
p:reply	HD:=-p
p:report	>FSDaL
p:republic	?MFNCg
p:request	Q="POh
p:requir	9L=LCm
p:reserv	gG7Ha/
p:resident	+BaA2[
p:residential	FK?K>g
p:resignation	EM/IFq
p:rest	D:0H]O
p:resta	YR8TSL
p:restano	j^5HC4
p:reste	k>h5I.
p:result	YG=DWI
p:retard	BMHNKb
p:retention	aLDN@E
p:retir	<KNKaE
p:retta	d<BKH>
p:return	aXB1LG
p:revenu	GKDNBf
p:revenue	]L?HAN
p:review	S<TKGR
p:reçu	d?9C9V
p:ricevimento	^IaH4:
p:richiesta	UBWK@N
p:rien	DJP7/i
p:riesgo	[[:I_5
p:rifatto	EDc>PC
p:right	IBP8Da
p:rimborso	9FXKB^
p:ring	NEQaDC
p:rinnova	6aUQP<
p:rinnovo	7XR<.d
p:risulta	X?+>MS
p:river	>L8H<k
p:road	9XKB]Q
p:roll	,<8f.g
p:roof	b?HG>N
p:room	KKX8a9
p:rosa	UC;KDa
p:rosalind	IM]J?K
p:rose	8LCLab
p:rota	8ICIYe
p:round	aaKFAB
p:rowan	?LfLF<
p:rs	m7D>8G
p:rue	BBC@Fi
p:rule	kCTXA0
p:runs	Tf:8ZD
p:règlement	6SX<OP
p:réception	=BR]=O
p:régler	e>EF9H
p:réglé	5BSAOV
p:réglée	WA2@;a
p:réponse	EK6[SY
p:résiliation	EFKA:a
p:rôle	@M=GdB
p:röteln	BKFLDh
p:s	86[>Kc
p:sa	8C)T4w
p:safety	9FZINN
p:said	pUW@'/
p:salary	?C2ICq
p:saldo	a)V6HI
p:sale	N>)SOd
p:salle	9I<ZaJ
p:salt	>A:Ij:
p:saludo	HM?LFf
p:salvo	GYaCA@
p:same	-WBJdS
p:sanitaria	9I9>bV
p:sans	YM>PSK
p:sarà	aZU;F:
p:sat	M8R>IY
p:saturday	HA.DVe
p:sauf	Y<Z=0P
p:save	ND.G4k
p:saver	:MVLD]
p:saving	1D8G?v
p:say	,@VlAL
p:says	];*@CY
p:sc	PHPJ8V
p:scade	?_OaW-
p:scadenza	L2GXNW
p:scaduta	CC5BEm
p:scaffold	;LFN=j
p:scan	TI:EIT
p:schade	;EIT:[
p:schedul	<G:FWc
p:schedule	WQYH>F
p:scheme	kE6J/A
p:scholarship	1APKiC
p:schon	:AL=aO
p:school	O=;?Cd
p:schreiben	7S9C6i
p:schrijven	5hFKB=
p:scout	^KAK]:
p:sea	>LEIaG
p:season	OP^Y"I
p:seat	R>a:W<
p:second	W3;>cA
p:seconda	WD?AVM
p:secretaría	<LbKBE
p:section	RH+I4j
p:see	IA@C=l
p:seen	7JMCV_
p:seguimo	8JCJ[U
p:seguir	9XZR=?
p:segundo	aBSKK<
p:seguro	WM:LUP
p:según	NZ:@^?
p:sehr	FO[4MP
p:sei	-QG6Za
p:sein	H8H7dM
p:seis	;DUB6d
p:seit	I:o?)?
p:seizoen	AY1ZaC
p:selbst	6=V50o
p:select	@L=M@l
p:self	]D;J@N
p:sell	9HI>4h
p:semana	CIGCaG
p:semester	RIRYW?
p:semestre	KW?[c1
p:sempre	:FRYYD
p:sensi	M?dA7?
p:sent	[UG:ZB
p:senza	aRKOFL
p:sepa	Z9HAOM
p:separate	;NENHh
p:serena	ILAIJb
p:serial	9EaJBL
p:seront	@DaKaA
p:serv	_H2GES
p:serve	@ATW[>
p:server	9CDKEn
p:servic	:E_GUL
p:service	7FR@R^
p:servicio	7V)B4t
p:servizi	IL9IZR
p:session	_IAI9P
p:set	Sa">UO
p:settimana	@WEI=[
p:settimane	GM>LBg
p:settl	@@UEBd
p:settle	YSMF<J
p:settlement	XJ?HDQ
p:setzen	mGJGJ0
p:seul	Z@Z0CN
p:seven	4JQMTV
p:sewer	gL?LK9
p:sex	>JQK;a
p:shall	<Dm;DF
p:shar	N?:9T^
p:share	Y<1=KU
p:sharma	EMKNLa
p:she	2G9DcO
p:shed	8FeGPR
p:sheet	5IDI5p
p:shift	<J;NDl
p:ship	iG=MD<
p:shirt	QF7Ug:
p:shop	HTa>EN
p:short	cD,CPK
p:should	O<D7s7
p:show	IA#>@y
p:shown	NI7IA]
p:shri	8GGLIl
p:shut	1H>IeR
p:si	UPNQY?
p:siamo	AH]a=>
p:side	7XQIJW
p:sie	O:H]@Z
p:sig	0:AEcW
p:sign	JCXXe3
p:signature	dA1<DQ
p:signor	5BYBLU
p:signora	>GZG=[
p:sigue	=XJE6a
p:siguiente	Q6DB9d
p:silver	:C7I^_
p:sim	7EcQ3S
p:simply	=PDNDd
p:since	d8g>E4
p:sind	FOKF=_
p:singapore	dG;J^=
p:single	La=Ka@
p:sink	hF1H8L
p:sint	aD?HHI
p:siobhan	5H5MGr
p:sir	@WMHRX
p:sister	FA7J9r
p:sit	;]DNFM
p:site	5WfX.M
p:sitt	TFX^2C
p:situation	@LHMAh
p:sk	6G_J9F
p:skiing	ENFM?i
p:skip	CbLWV@
p:sleep	6FZK?U
p:slip	VATG8Q
p:slipp	_JVJ<F
p:slot	LJZTY9
p:smith	ANEOKf
p:smt	7K1MEv
p:snow	XG>L@R
p:so	KK;VZP
p:socia	=?0<Tp
p:social	W@1KDY
p:society	_ABJa:
p:socio	WC5SRR
p:sofa	8]=HOd
p:software	?KCMBj
p:soin	=C@G@j
p:soit	YC@FQR
p:sola	9_JY:L
p:sold	3@FEZ^
p:solde	Ca.E5b
p:solicitud	AA9?Jd
p:sollecito	9<BLKj
p:solo	2U_NNA
p:solène	CHINKa
p:somebody	:LAITU
p:someth	-G<@gX
p:somme	N><EQa
p:son	_OF5VD
p:sono	MS"KS_
p:sons	3H8K]h
p:sonst	;?8AdJ
p:soon	<[ZNUG
p:sooner	8KJdND
p:sorry	LT'=?o
p:sort	QE7IDb
p:souhaitez	;HWP:Y
p:sous	ZBFF9W
p:souscrit	?HK@<^
p:soy	QBa@AQ
p:space	S[]NE:
p:special	K9?ETa
p:speed	9LAM]Z
p:spend	/?.Aba
p:spent	BLbKSA
p:spese	LQ>GCX
p:split	h;;K>@
p:sport	WKYKa>
p:spread	gd6Aa)
p:spring	[Q;S[E
p:spätesten	b1XAJA
p:square	FK>JY[
p:sr	I;1E8s
p:sra	E8:K8q
p:st	M[7FYL
p:staan	aF8H]F
p:staat	_0]0@K
p:staff	6aYJBM
p:stage	XF>K?U
p:stair	7KZJRO
p:stamp	LKIF3h
p:stand	^9>@QI
p:standard	9>^>1Z
p:start	DDMQ<_
p:stata	WMM>[E
p:state	JGTF>Y
p:statement	RI"CBr
p:station	2FCJZV
p:stationnement	N=V;HS
p:stato	8KIAdM
p:statt	=R46Va
p:statu	M:[=1R
p:stay	XBUJa<
p:steht	;A8]aY
p:steigt	MaDa?F
p:stellen	AKPG;e
p:stellplatz	?IaJEP
p:still	rNO1Q.
p:stopp	fFSF6A
p:stoppen	FHQ[:R
p:stopt	7Q2Z7a
p:storage	c[YE64
p:store	PGWI4Q
p:storm	KI?JBa
p:straat	_a>I1V
p:straight	;FGMBg
p:strand	DNcOF?
p:strata	fDEK@@
p:street	OCR=KW
p:strom	AD_>[@
p:student	iCCBPI
p:studio	X7R1CT
p:sua	CIM=M^
p:sub	WAbKF>
p:sube	AIDiC7
p:subject	[HBH+k
p:submitt	WL;LVG
p:subs	[KdF5@
p:subscription	jT=g"7
p:successivo	B=KAQ]
p:suit	><7FZa
p:suite	cU9ERD
p:suivant	;@aHDS
p:sul	??7AQf
p:sum	X;HCNM
p:summary	;IBMFp
p:summe	]C?HES
p:summer	a<bSS6
p:summon	TN?KTO
p:sun	AI:H^^
p:sunday	PF/GTZ
p:super	=FAMMk
p:supply	_ILI=L
p:support	XZRH<C
p:sur	Q3?EAg
p:surcharge	aM=NJJ
p:surf	=C9KDn
p:surgery	YI2H@e
p:survey	?G7?Ne
p:sus	/DM:Vc
p:suscripción	YJOa8:
p:suspend	QJ;JVS
p:svp	@L_KBH
p:svwz	6J@K7t
p:swap	4c?a_>
p:swept	SBgJ=7
p:swim	ALSV=a
p:swimmer	YOXMP?
p:swing	?OEN^J
p:switch	4UFBHf
p:számla	l</@.8
p:sé	<Tf;7H
p:t	*QUNM]
p:ta	TDP]9K
p:tab	bK9K:L
p:table	bB.9UI
p:tacitamente	ECUR;O
p:tacitement	IK<bAM
p:tag	8:_A,^
p:tage	:[>LAT
p:tagen	Dc^=I;
p:take	P4)MS^
p:taken	9ecOKB
p:taking	8G^H9P
p:talisman	=IDJ_V
p:talk	=I4KWj
p:también	>DVYIN
p:tan	:I2K?v
p:tanvi	V>^J;F
p:tap	;L<AIg
p:tard	B8%9Et
p:tardar	S9S:ZH
p:tarde	6;/6bS
p:targa	AGOI?h
p:tarif	2Vf05J
p:tariff	JHWV8P
p:tarjeta	.OVbLD
p:tassa	BI@a^8
p:tax	^@;B7a
p:taxe	M<MD8a
p:taxpayer	:LENKi
p:tb	=dPD<G
p:tds	:HINGj
p:te	WT_?/I
p:tea	BH9M:o
p:teacher	<J?KaR
p:team	L?ADZR
p:tejado	Q?:E7_
p:telefonata	>D:a7Z
p:telephone	JbPEQ?
p:television	BLCNJe
p:telken	EQQ?=]
p:tell	SCY@UE
p:temp	QJ<GQ^
p:temporada	?G_:]H
p:ten	T/VOKH
p:tenancy	IG^Y@D
p:tenant	aCcEL<
p:tenga	?KIKMa
p:tenzij	DHXD^>
p:term	j:YT7?
p:termijnbedrag	aSPKI:
p:termijnen	Ph;=R<
p:termin	BKX?JY
p:termina	TjLJ1:
p:terminat	HZAO@[
p:termine	.SO]a;
p:terrace	GKTK:a
p:terug	(8J5Cy
p:test	+?b7[K
p:tevoren	FBIBLa
p:th	^[R<c'
p:than	PO=M?a
p:thank	>U;LKh
p:that	>V<KbS
p:that's	N>6G+u
p:their	4XX@_@
p:then	)S)PRh
p:there	AU@=Gg
p:there's	FmL=S=
p:therm	GMINAa
p:these	V@_JJ>
p:thing	#?EhGV
p:think	9J2CPq
p:thirty	;]GLIQ
p:thoma	DLIJFb
p:those	XLZJ?@
p:three	dAi>":
p:through	EX^=JJ
p:thru	=LOM<[
p:thu	5E8=k=
p:thui	?G72n>
p:thur	9H9GWg
p:thursday	aB>NXC
p:ti	M[+XCT
p:tick	UU7I;]
p:ticket	=<_;QT
p:tidwell	dMZMB7
p:tien	1Bd[6?
p:tiene	AT'0a[
p:tijd	AH^C9P
p:till	o<"A7U
p:tilleul	TJPJa?
p:time	DZNOf>
p:tin	SAKG/a
p:title	1E0I/v
p:titular	7CNF8i
p:toch	2>cj;*
p:todavía	RCA;^Q
p:today	V9@DMZ
p:todo	E5TT-a
p:together	OGFE3a
p:togliamo	FHRF<Z
p:told	EWC:RY
p:ton	JaAX.R
p:too	8_2=_S
p:took	3G_K>S
p:top	C;O:Ma
p:tot	*QVY6[
p:totaal	dGELI>
p:total	]i.C8E
p:totale	NT':QY
p:touch	IJYI>Q
p:tour	ZI:Ii5
p:tout	7Ma.A^
p:toute	5J=C:n
p:toward	FD:L6d
p:town	9D2K?y
p:tran	;JDMBm
p:transaction	4F4I6s
p:transfer	E54<Jk
p:transferencia	0<a7g6
p:travaux	]C@KaA
p:travel	)?l;RA
p:tre	;AK?X[
p:treasurer	OJWG3V
p:treat	F@'H/p
p:treatment	FJ>MHi
p:tree	MG?KC]
p:tres	RSW%a=
p:trial	ZOH[N@
p:tried	oBAE:=
p:trimestre	nAAP6:
p:trip	Q;M:PS
p:troi	^PSB]:
p:trotz	Y??C@X
p:truck	FJiJ9;
p:trust	_>RH_6
p:try	?IY<*h
p:tu	FRPU>P
p:tua	QC+W<d
p:tue	6KC>Qb
p:tuesday	QE:BbC
p:tuition	aBMG9F
p:tun	ZG-b5W
p:turn	F>FDMb
p:tutto	AU=KE^
p:tv	O2R<UN
p:tva	VgIHC2
p:twee	DXN6UR
p:tweede	^DbHZ.
p:twelve	=>PNB]
p:twice	3aHI=c
p:two	FUc8>O
p:type	):i@W?
p:tyre	YZ5I;P
p:término	@KHO>[
p:tür	JK[IZ?
p:u	6POKJ^
p:uhr	;6L6dN
p:uit	KICd%Z
p:uiterlijk	Y>X6Y?
p:ulteriore	dBAKQA
p:un	Q;IHVU
p:una	IWZF(W
p:und	;TFES[
p:under	3<O@Nm
p:une	U72XM[
p:union	XFaLB@
p:unit	ZNa:-G
p:university	?K^I_?
p:unles	GD@]YJ
p:unpaid	W@T>*R
p:uns	E6ML[Q
p:unser	-?I6;o
p:unsere	a@LEDP
p:unserem	d7mER%
p:unserer	5A7D9r
p:unter	=E9DOj
p:until	RON:IU
p:up	SVLK>S
p:updat	-J6Fgb
p:update	9IFHSa
p:upkeep	aM@M@J
p:upper	KJ[Z3G
p:ups	KKaC^8
p:upstair	YIEN:a
p:ur	aM=Oa;
p:uren	GK9[?[
p:ursina	KK>JIc
p:us	THUM"Z
p:usage	Q;TI:U
p:usd	IB<Q1b
p:use	H?3_Bf
p:used	K9V<SP
p:user	@IELHd
p:using	GL>[Ha
p:uso	SI[8:M
p:ust	S]9EOH
p:usted	9d/?n9
p:usual	XJ9HTU
p:usuario	BIiID:
p:uur	-a=<TU
p:uw	N@2OgN
p:v	N>F8L]
p:va	OaW1D?
p:vaccination	=DKCm5
p:vaccine	7?5K.{
p:val	KMKK;g
p:valable	?U<H>d
p:vale	3BHG,r
p:valencia	DJ8LGj
p:valley	@JCOIe
p:valor	F[=Y<O
p:valt	CJ<Y;_
p:valu	2LCL:s
p:value	A:1Ka[
p:valuta	aF<;BS
p:van	9EEIZ_
p:vanaf	5_ZHV@
p:varie	@@I@e@
p:vast	?=TV4W
p:vat	eQ-C^G
p:vece	MGc;Z2
p:vecino	VHMG@T
p:veertien	>EU?d@
p:veg	FITY9X
p:vehicle	D<aD4R
p:vence	UM:^BK
p:vencimiento	XS*B8^
p:vendredi	>B;I4r
p:vente	XK:KHZ
p:verein	>J6Y^G
p:verleng	HJf;S<
p:verlengd	X:L^W7
p:verlengen	>C2SSY
p:verlängert	OPWU=F
p:versare	n:L<8;
p:versement	]17@2N
p:version	FM;OKi
p:versé	@G_=Y?
p:vertrag	G>PX4Z
p:vertragsbeginn	CHgFA;
p:vertragsende	;I[bH7
p:vertragskonto	JN?MHd
p:verwarnungsgeld	hJ@EB?
p:very	)>9Ga]
p:verzeker	LA_UT7
p:vez	VAUP2P
p:vi	QCXY.O
p:via	=PUAIY
p:vice	CMFNKe
p:vidal	FJRMj6
p:viene	9AaO;[
p:vient	>Y=Bg<
p:vier	WZ+A>X
p:viern	?VSAWF
p:view	?JII_J
p:vigencia	CXaJ>F
p:vigueur	9LFAj8
p:vijf	@^RK<I
p:village	XNGN>X
p:vin	;KgJJ<
p:virement	]C:>XJ
p:visa	D;MCQX
p:visit	KBfG9F
p:voldoen	WB]>5I
p:volgende	6j=DE?
p:vom	7SDJ@g
p:von	RUg-0K
p:voor	L:XAYJ
p:vor	aAH:NG
p:vorher	.UX:aE
p:vorst	FIAL@i
p:vos	"al5EH
p:voted	??aEBa
p:votre	/YQVRR
p:voucher	m=f?-/
p:vous	<FTT>_
p:vrij	FAW[?I
p:vrijdag	KLGMaB
p:vroeg	@GDFHf
p:vroom	:F^K=R
p:vystavení	eGAF@@
p:véhicule	7H:FcR
p:vóór	Z2FJ;W
p:w	5;iA?B
p:waarvan	=<MJ=c
p:wage	/@);Xy
p:wait	]<Z>EB
p:walk	:E@EdF
p:wall	KNbKL?
p:war	9SO?Ga
p:ward	;IYI6]
p:waren	VJ3@>c
p:warm	:IaFa;
p:warrant	;JaI<M
p:warranty	?JfJ=@
p:wartung	C@_K2V
p:was	LTE0UW
p:wasn't	{JMA4#
p:wasser	ZC.GWN
p:waste	aWILCA
p:wat	48R:8f
p:watch	DLcNDJ
p:water	aAD:%]
p:wattle	FJaL[>
p:way	SA=W,a
p:we	YHA?XN
p:we'd	W@k6M4
p:we'll	3/"aRf
p:we're	V1<SJ^
p:we've	O.WI4a
p:wed	GJC>bL
p:wedd	XD[GS;
p:wednesday	.JKPP^
p:week	8]YIUN
p:weekend	[E>EYF
p:weekly	P?3JUV
p:weer	@EOBRa
p:weg	CU;K]G
p:wegen	?B@_4a
p:wei	CJ>LHj
p:weiter	;V-aHP
p:weitere	:BaF4Q
p:weken	7:aATF
p:wel	B>=BeG
p:welcome	4IEATf
p:well	2DFEJg
p:wenn	>4^BOS
p:went	Z@<I/^
p:wer	2YdOF>
p:werden	3X*;Wa
p:were	ZYKD'O
p:werkdagen	5I8F9n
p:werkt	^Z;LDD
p:weten	=?.<Tf
p:what	TY8:=a
p:what's	RMRL4e
p:whatever	PL;_KK
p:when	N4IH?]
p:whether	@HQJ7a
p:which	]8W<7R
p:while	5C?J5n
p:whitby	<I:MEo
p:white	CDhKF:
p:who	->?3nY
p:whole	?W+ZAb
p:whom	IND@We
p:why	7I8A/q
p:wieder	V<P7RO
p:wij	=X7FLb
p:will	0aFUdO
p:willkommen	?IYG]>
p:wilt	9C][D9
p:windscreen	?K[L9a
p:winifr	:KDMDk
p:winner	:LKOIi
p:winter	L=-:1}
p:wir	W[QB^7
p:wird	D?S8fD
p:wish	8BUDHY
p:wissen	JHIHCa
p:with	5aQKWR
p:withdrawal	0D8HPl
p:withdrawn	+G>I8y
p:within	H@OE]J
p:without	W68KQY
p:woche	GL<MQ^
p:wochen	@]O2SN
p:woensdag	ADMG;a
p:wohnung	BK@EX]
p:won	=F6HLh
p:won't	Y6T6NL
p:word	+ITJs6
p:worden	BCRQa?
p:wordt	%[DaEa
p:work	G4?>_]
p:worker	;FXJ=a
p:worth	(ZaKQU
p:would	@Q^XP;
p:writ	HHM;7b
p:write	[H5X6Z
p:written	LJSW2[
p:wrong	:GEFMi
p:wrote	]IXK;D
p:wunsch	=F;J;m
p:wurde	HO+,,r
p:www	DIJL?d
p:wäre	VGT;9R
p:x	oHR84?
p:xx	=IXD:d
p:y	G:?YG_
p:ya	>T@ZaK
p:year	OHxMK/
p:year's	n?XZ^#
p:yearly	ZCWZK8
p:yes	XC.CRU
p:yet	b=[G5;
p:yildiz	GGGLJa
p:yoga	LNANKb
p:you'd	LcURPA
p:you'll	=7-U;r
p:you're	V2[QSD
p:you've	AYhJL=
p:your	KR[HZ@
p:yourself	AHRHaB
p:yusuf	aLeLC6
p:z	,DDFNn
p:za	Y?CUVA
p:zahlbar	Xa:ING
p:zahlen	_IG?e8
p:zahlung	0B2CPn
p:ze	'?d>4^
p:zeitraum	AF^E@K
p:zelf	jYZ3&2
p:zero	cKEI:E
p:zes	DDaH.[
p:zet	<a5Y7T
p:ziehen	6aaU2E
p:zijn	4<Q@La
p:zin	FM>a=T
p:zit	:ZVBPJ
p:zoal	FGGFFd
p:zona	ZJQK;O
p:zonder	[>M:MT
p:zone	W:aB)F
p:zoo	aA_NH:
p:zu	f4CSDJ
p:zum	NY@Hd?
p:zur	3@IPXV
p:zurück	8UZG@P
p:zusammen	OX=BGQ
p:zusätzliche	BIMOOb
p:zwar	6DSC5b
p:zweite	4DB@fP
p:zwischen	@E_Ba=
p:zählerstand	BF:I]W
p:{x}	?QVDcL
p:¤	qZ8H0O
p:º	U[GE5@
p:à	dE^HCA
p:è	X?a"RM
p:échéance	)aaXEB
p:édité	MNCNLa
p:était	hG8E9K
p:été	LJN,XV
p:één	D2V1SY
p:êtes	2WK[5b
p:être	=GRIbD
p:último	RHVC7S
p:účtu	WC7G:Q
p:über	M:[:2[
p:übergeben	9GWIPX
p:überweisen	]8=CCS
p:überwiesen	<A7>^Z
p:částka	aGCGBE
p:क	eIDJF<
p:ब	ZD>G?M
p:ल	ZD>G?M
p:⏎	IES@Vi
s:! #	U[<D_E
s:! for	jFGMH9
s:! il	JLAGBd
s:! it	NM3H;g
s:! je	HL_L_9
s:! last	PE,BV]
s:! your	;H]L<S
s:! ¤	Q=LIIV
s:! ⏎	UC3E^J
s:# !	P@5GUX
s:# .	ZHaE1O
s:# :	THP=j6
s:# ;	EH:H5i
s:# a	C2A9Rg
s:# aan	/ZGLLa
s:# abgelesen	HL=LGf
s:# actual	GMKOMa
s:# advance	<JJOMg
s:# after	^?<IRH
s:# ahead	@G8ZVV
s:# al	Lc;?5P
s:# all	KHBI;a
s:# am	aLeB42
s:# and	T8KFbF
s:# ante	MGD:@a
s:# any	=H=KIe
s:# are	fG?L=D
s:# arrive	FCAMJd
s:# at	hA/A9T
s:# au	NGb9<O
s:# auf	YG6GBb
s:# avant	VG>VBM
s:# ave	SJ]J?G
s:# b	N<1FVa
s:# back	NH;L7_
s:# band	IOANOc
s:# bank	TGAK;S
s:# be	cYJD0B
s:# bei	cG[DK8
s:# bezahlt	LC@LE_
s:# bill	@>aIFP
s:# bis	DRC8aP
s:# bitte	gHDI>C
s:# both	jJKNJ6
s:# bought	=GFLHa
s:# bring	dKIMQ9
s:# by	e@7P+R
s:# c	:GQI3a
s:# card	D55F<p
s:# cash	mLJMX1
s:# chacun	?lELJ2
s:# charg	RQ[@@H
s:# charge	n:@KH=
s:# check	QL@MBY
s:# child	cKDCS7
s:# claim	7CWLGR
s:# clear	gLMNL;
s:# clos	-F2Jac
s:# collect	0eALCV
s:# come	W38D2a
s:# commenc	2EYIGQ
s:# con	8?SIAf
s:# contract	cJLC=I
s:# could	=LFKVa
s:# court	I@SHA[
s:# cover	AHbLKA
s:# credit	6?fMIN
s:# current	ULaNL=
s:# d	aKULJ9
s:# da	VaGKH:
s:# dagteken	GLFNJe
s:# dalla	>c;JGJ
s:# data	>ATJ>]
s:# date	SX;GKQ
s:# dated	2LINJq
s:# datum	AJ=KEm
s:# days	.aeD9Q
s:# de	DTZ0IP
s:# deadline	V@D?YG
s:# deal	?IGIIa
s:# debit	U_;H96
s:# del	[B_A%F
s:# delinquent	fJ@MK5
s:# deliver	BLLMBc
s:# deposit	CHDL?f
s:# desde	CBLLMa
s:# di	QDVB7W
s:# die	CC>GWa
s:# direct	:aGKFP
s:# dose	7DBK_M
s:# down	3L[NJ]
s:# du	DL?LLk
s:# due	eJ9EMC
s:# e	<X6IHg
s:# each	a<9I>T
s:# effective	:G;MLo
s:# el	W2<IJa
s:# emitida	AJGLJc
s:# ending	6>eKIH
s:# ends	ELpLC2
s:# entro	oF@DA3
s:# exp	@InLE3
s:# expect	dC?MDB
s:# expiry	;HYJHM
s:# fee	MP;G<Z
s:# filed	GMEOAe
s:# filing	JM;NLe
s:# final	qHaLK)
s:# finish	eJ_IA9
s:# fino	7QH@<e
s:# first	We8G=<
s:# fixed	<LXMIR
s:# for	T<C=cD
s:# fr	CJDKHf
s:# free	SH4G2k
s:# from	D;@F<m
s:# ft	aEYI7:
s:# full	bJAJIF
s:# fällig	Q79KAZ
s:# für	6D7H<n
s:# gas	EM=NIh
s:# go	Rf2H3K
s:# goes	IB<MFb
s:# good	1A_JDL
s:# graag	bKKLGA
s:# guarantee	FNcNL=
s:# h	;JRL<b
s:# half	LT<E9[
s:# has	ZIVJ7K
s:# hasta	TDE[a9
s:# have	PJ?K;h
s:# head	eC6G:O
s:# held	]G@K?H
s:# het	BYX=FQ
s:# i	EFNJCa
s:# if	_H:FRF
s:# il	NOBF9_
s:# in	I7C?Ke
s:# installment	7ELMIk
s:# instalment	R8GKIU
s:# interest	TF<LJT
s:# ip	CHMNOa
s:# is	_=UG1G
s:# iss	@KRMJU
s:# issu	EK:NKn
s:# issue	=JENMi
s:# ist	_@NH@H
s:# it	a:KV*U
s:# it's	fL9HDI
s:# iva	3e0F<a
s:# je	<UDKKb
s:# jeweil	^ZFLF6
s:# jusqu'au	eHTE8D
s:# kindly	hHHJ:?
s:# kun	KHEG_>
s:# la	Ea%N&h
s:# last	S<O?SL
s:# le	K'AVDb
s:# leave	XM:F>S
s:# left	5@bK[A
s:# m	D9]<KS
s:# maand	9SBN=c
s:# mahnung	?DCJBd
s:# money	iLHK?:
s:# month	:YXa8K
s:# mrs	IK@MI^
s:# must	cJ5B7Q
s:# nd	=I@MHh
s:# need	aMGM>M
s:# net	MB@GAY
s:# new	u@BKB1
s:# next	EHOB)d
s:# nicht	fJ>QI<
s:# no	E:E83j
s:# not	SE:E6^
s:# notice	@J:HAl
s:# o	FL:IIh
s:# off	=["@.y
s:# offer	EKCMJb
s:# office	8MDMHl
s:# og	AE;HO_
s:# one	GA<LJc
s:# op	BW8H?a
s:# open	aL9M@K
s:# or	LaMCb7
s:# order	LY>MBR
s:# our	bIJMFC
s:# out	_P1LFG
s:# p	G?dG?C
s:# pagado	CFLOOa
s:# pagato	8GFNNk
s:# pago	FdHLG;
s:# par	4VNT@V
s:# part	a3:F@H
s:# past	lH;NH8
s:# pay	oI3E??
s:# payable	^@>H?K
s:# payment	Ge@FAS
s:# per	@M[N2X
s:# period	/EiEFC
s:# periodo	aL>KIL
s:# person	;EDL8q
s:# plan	6>]F;d
s:# policy	4IWIHV
s:# por	[@9T<L
s:# pour	]=HLIJ
s:# premium	>I;M9g
s:# price	AM?NMd
s:# print	DNHOHg
s:# quarter	k?ALH:
s:# que	<NXA6d
s:# r	k3MF>=
s:# rata	aa@F>?
s:# rate	~2WFE"
s:# rd	iJ=NLM
s:# reach	EH8X3h
s:# read	DNEOKf
s:# receipt	:KEMaG
s:# registration	aE_KE9
s:# return	YH1BDb
s:# road	4IaJ;N
s:# row	RJ6MEb
s:# runs	@MPNMS
s:# s	RACI9Z
s:# sale	IMELMa
s:# sat	=IEKQ[
s:# schedul	R0CMJa
s:# se	Y_H[2=
s:# sent	ANNNEc
s:# sera	@[@HFT
s:# settl	eK=K?a
s:# settle	oIBK@3
s:# settlement	aGGMM@
s:# share	bLHMH@
s:# si	PXOXW-
s:# skonto	kMGLI5
s:# so	UFCI;W
s:# special	_H9K_K
s:# st	4JKMFn
s:# start	VB^J?D
s:# statement	AMGNMh
s:# still	UK]HB6
s:# street	OG,@aR
s:# su	8>AJ7p
s:# sur	d5GIHX
s:# t	6JZGJX
s:# take	^N;N>N
s:# taken	RZ=LCM
s:# tax	5MBNGo
s:# tb	=HJNNe
s:# te	]GAH;I
s:# term	PAaG<N
s:# termine	JMPMm2
s:# the	ZZAQ3N
s:# then	CFDNLa
s:# this	bCT8.I
s:# through	2EEOJp
s:# to	_85B>[
s:# total	][6C<E
s:# ttc	7QYB:Y
s:# two	VFFNf<
s:# u	9G6^UR
s:# uhr	BKCLDh
s:# uiterste	K@EJLZ
s:# until	IG[I>L
s:# up	=KqJ=9
s:# us	RHDF<[
s:# use	;GWF6[
s:# valid	7DFGCc
s:# van	FA9C8j
s:# vencimiento	j@9MN=
s:# vi	KE?KJd
s:# visa	AA<MGk
s:# vous	6B3W^Q
s:# vóór	nIA<E5
s:# was	QK;MCZ
s:# way	YF>LIY
s:# we	j<0>OG
s:# we'd	]LF=6S
s:# we'll	3f3FXY
s:# week	MQ1B9[
s:# wenn	=MAbJF
s:# were	GLIOOa
s:# when	c;7I9K
s:# which	b=@I:M
s:# wij	=UCJId
s:# will	7T_JYK
s:# wir	aTDJG?
s:# wird	*^YEEK
s:# with	,@bDTa
s:# withdrawal	v7>KJ+
s:# work	DKaMKC
s:# would	ENFMEa
s:# x	PB@FD_
s:# y	:ThHH9
s:# yard	IM7ONj
s:# year	_[IE;B
s:# you	X<>PGT
s:# your	YEEY%V
s:# zahlbar	kG:H@<
s:# zu	VG:AAT
s:# ¤	PDPB8]
s:# º	3F@LEo
s:# à	c=5DbC
s:# è	d=3KER
s:# ⏎	[LX=OG
s:% #	MaRF@E
s:% .	=BkJB7
s:% new	?HaMLG
s:% on	OIbJCB
s:% the	[JaN>B
s:% until	=MXMIR
s:% ⏎	ZD@I;c
s:. !	@H[Gg4
s:. .	@Dn=#F
s:. :	WIL7IO
s:. a	:WYaZ6
s:. abonnement	HGCGJc
s:. account	lJ;C<H
s:. agreement	HNiML7
s:. all	XK@L?U
s:. am	)U*>bK
s:. amount	d=ELI?
s:. an	ZC@NMR
s:. and	JBdFO=
s:. ante	YJ4XZ7
s:. are	SBQ>+[
s:. as	HM:N^L
s:. at	PH9F^R
s:. avoid	3L=^=j
s:. be	V_,G^9
s:. before	aF/OPO
s:. begin	6HYJ7]
s:. betrag	a^JJL4
s:. bill	FF?LIa
s:. bitte	?J8;o0
s:. bitten	^GEHX9
s:. blijft	?WaFA@
s:. bolletta	HMKOMa
s:. book	;KOF2a
s:. born	JL@NNe
s:. bring	PL9JZU
s:. buchen	1gDIJB
s:. by	X:a5N?
s:. c	@K<>Ug
s:. call	[L:F8X
s:. can't	;JgIT2
s:. charge	SX<GBO
s:. check	2C>KWa
s:. clos	2G/H4|
s:. collect	^E=Lb7
s:. come	NEWK6V
s:. concierto	IJEIaD
s:. could	WKDLZ?
s:. course	NL>OGe
s:. cover	@L_LII
s:. current	HMnMK2
s:. da	HDDI<j
s:. dal	HE=IEk
s:. das	?:b<>O
s:. date	[=UP"M
s:. dated	?IIMDd
s:. day	g_HG=0
s:. de	].G2LX
s:. del	9J]F>X
s:. dem	AB<ECn
s:. den	Q<V@PW
s:. deposit	QIDJgA
s:. der	KO=;T[
s:. die	CJL6<i
s:. do	hG)M9V
s:. due	T>>J"c
s:. eerste	U]QF;@
s:. el	J"Y-hD
s:. en	h>J=5G
s:. ends	>Fg@A?
s:. erste	LW7JDY
s:. este	YJG?]=
s:. exam	XGEK0[
s:. fait	HLCN@e
s:. fecha	]E@F<T
s:. fee	cKGMHB
s:. fees	JF6G:m
s:. fibre	FLHOLc
s:. first	>UDFXX
s:. for	HABY@]
s:. free	?CVN9a
s:. from	a=7K=R
s:. garantie	DMbJBA
s:. geld	I=@:Cf
s:. get	>KFH_R
s:. good	<M?KHf
s:. got	^NTNB@
s:. haben	4HT^8U
s:. had	AI?JHl
s:. half	JJFM@e
s:. hand	CJHJFf
s:. has	7KYIdC
s:. have	;8Mb_H
s:. hebben	LAHJGb
s:. het	S:-KOc
s:. huur	WZaIF6
s:. i	]<1C1X
s:. if	bC;KQF
s:. ihr	<DiG:?
s:. ihre	3LVKUT
s:. il	g1[6P:
s:. instalment	E;FKJe
s:. insurer	6IeNKD
s:. is	[VJ?7Q
s:. ist	b4Y7PE
s:. it	U>SEa;
s:. je	F<F9^T
s:. join	BL[H>X
s:. kan	JJQ^9=
s:. kantoor	LLAMGd
s:. keep	aCfG58
s:. kunt	NKV9LV
s:. können	EM@>Ua
s:. kündigung	HMNS>X
s:. la	(6hP=T
s:. landlord	XG=L>X
s:. las	GG?JSX
s:. last	d=Z?L:
s:. le	]1<LUG
s:. les	fH>>:Q
s:. let	IMVE]<
s:. like	aM>GRD
s:. link	HJALaJ
s:. los	UV=F<S
s:. mail	HJ;H>m
s:. make	TDPB.X
s:. maturity	4JfLEB
s:. may	GGLA9d
s:. me	^EY:V4
s:. meet	5EHKQ[
s:. money	lLFJ<6
s:. mot	LMeOM<
s:. must	RFjCH6
s:. need	[E&aDM
s:. new	*R_K6S
s:. next	WLF@"a
s:. no	WDXRN>
s:. non	TH6YR=
s:. not	]I+D_D
s:. notice	8LCQ?g
s:. nuevo	EG;LIh
s:. of	k]?E>=
s:. off	gD>I=?
s:. office	:LBI6r
s:. old	GK1MKp
s:. on	;_P=KO
s:. one	i>hC3'
s:. ons	HJ6<^X
s:. op	U6,]g6
s:. open	=E5JaK
s:. or	YL_G;5
s:. order	5a?K;R
s:. other	iLFMB8
s:. out	C?3J^W
s:. owe	cNFMA?
s:. payment	i?BB??
s:. per	aC]@:@
s:. period	aI2LJU
s:. peux	cLEG?C
s:. pouvez	;JRZR1
s:. present	?DfKAC
s:. prossima	CZ?L7^
s:. próxima	RK<DaH
s:. que	dX33[<
s:. r	<IWJD[
s:. rate	?HUMKZ
s:. read	JKINi8
s:. receiv	=LNOMe
s:. recht	EHUG9a
s:. runs	ZK[JE?
s:. schrijven	RbHIJ5
s:. se	?[R@?Q
s:. second	bIMNK@
s:. service	2GSJ:_
s:. shall	@XAJ=b
s:. share	T<ALAR
s:. should	/H>ILo
s:. si	7CGYZK
s:. sie	aS"XNI
s:. sign	<H6I:t
s:. sind	Q];B6Q
s:. start	RG:L3a
s:. still	VGK]6P
s:. stop	UBZL[;
s:. studio	BIBLIh
s:. su	S6d?2S
s:. take	aZ5F[7
s:. tell	HNJ8jA
s:. term	HFLG@]
s:. termine	Z?8[=N
s:. that	QfRB;C
s:. the	kIDXAA
s:. them	MNcJ;<
s:. this	YXD<7U
s:. time	QEWA^@
s:. to	P@I3aG
s:. toward	0J@MX_
s:. transfer	aNHIBB
s:. try	aDIMGF
s:. tu	JTgFB3
s:. u	GK8Vd:
s:. up	iK1E3T
s:. us	XEJFf+
s:. uw	RBR@2_
s:. valid	EJ1J^]
s:. van	XF;D6a
s:. vanaf	NIAMDh
s:. votre	<NaBNK
s:. vous	bAO8a>
s:. was	:KaLCR
s:. we	[R?QX@
s:. we'll	Hh:KV=
s:. we're	/FCL?r
s:. when	bJ<K@J
s:. who	QMaLF?
s:. wij	gIPN65
s:. will	ZAV@'O
s:. wir	OF[Q?I
s:. wit	UGaKLC
s:. work	EM[L?P
s:. would	PKEEaH
s:. y	>@U@8]
s:. year	:IJJ;a
s:. you	eA=QX?
s:. you'd	BMGdH=
s:. you've	BNa>d:
s:. your	V@KKDU
s:. zahlen	7F]KFa
s:. zahlung	EIDLFa
s:. zijn	HK@C?h
s:. {x}	O8V:KP
s:. ¤	MN@6D^
s:. à	KIY;7a
s:. überweisen	X9CF9V
s:. übrigen	DF?HaQ
s:. ⏎	;XaH;S
s:: #	OPJE9a
s:: %	H@NE;]
s:: .	85h<BS
s:: :	3K3J9{
s:: am	IHkJN:
s:: and	/GdFOF
s:: bill	=L?MKk
s:: bis	D@UGWM
s:: clos	COcOJ>
s:: d	@JhJ@>
s:: date	QCCH8]
s:: days	aGYKB.
s:: de	OB,B/u
s:: e	cH7F4^
s:: el	]9M@LO
s:: en	6G>I9s
s:: eur	lB>K:?
s:: euro	aI@JBH
s:: f	EMIOGe
s:: first	n<CLH9
s:: for	<L@NX_
s:: have	@NMFYW
s:: hrs	<HaHaD
s:: in	PT;KH^
s:: is	SH>E9]
s:: la	?DPJQS
s:: le	URG>l5
s:: m	[F6eb1
s:: month	VCFD9^
s:: of	H:Q<j:
s:: office	;NDL:k
s:: on	Q8]ATA
s:: p	>F]K:N
s:: pay	aKAMAC
s:: payment	J;DII]
s:: pays	aHJJDC
s:: plus	WL]C;E
s:: pm	6BbHIL
s:: premium	:J=MKi
s:: president	EMENIa
s:: prima	aVFLD=
s:: rent	8MKOCk
s:: su	FIaKBH
s:: t	AHFC;a
s:: tax	^L9L;P
s:: the	]L=KSL
s:: to	?C_FKM
s:: uhr	EJ6K0s
s:: until	@LaIYA
s:: visit	;HWM;a
s:: year	PEnIA5
s:: you	CI?I8g
s:: your	IIcFWB
s:: {x}	mQ[SC.
s:: ¤	fT)?GC
s:: ⏎	_2SLO@
s:; #	FJENCa
s:; a	TM@HUQ
s:; by	aMJN[=
s:; is	R_2JZD
s:; la	SPaF=L
s:; le	9HO=XT
s:? bitte	<N5aNF
s:? by	ZISTN5
s:? dan	>K9YZ:
s:? de	8F6NTd
s:? het	<FHYR>
s:? it	4IN<[T
s:? ons	=E27eS
s:? sie	?IOUZ;
s:? the	>K7cV7
s:? us	7L=T]6
s:a !	Y_FHS?
s:a #	MY"Q4g
s:a .	P)KSWL
s:a :	)4@TKn
s:a abc	?HaLFH
s:a agreement	MM8LMh
s:a and	T@TR?M
s:a at	]I5H,b
s:a before	aH/a5^
s:a by	aBQZX#
s:a dal	GEaAEG
s:a date	AK<MHj
s:a del	AESE>a
s:a en	g7KGBH
s:a entro	]EWT4F
s:a fee	hHKBa9
s:a for	&FM;cV
s:a from	DHLM4i
s:a in	4@:GYb
s:a le	BV7GaI
s:a of	;?W>oE
s:a off	ZM@CZQ
s:a on	4AV>I_
s:a one	WFVS8L
s:a or	:K[ZNH
s:a payment	aKOOO@
s:a period	[JTc7-
s:a tardar	Z;2_/O
s:a tarjeta	>j9HI:
s:a term	?Mm@F4
s:a until	5LSB8^
s:a up	<IKKYZ
s:a will	aS;G4P
s:a with	TI;I^J
s:a year	8BpF<3
s:a {x}	2ArH@3
s:a ¤	>TOO<Y
s:a ⏎	)MXR)e
s:aan .	0GA@_e
s:ab {x}	<aJLJG
s:ab ⏎	IQDG9b
s:abbiamo la	HJ9DFi
s:abc {x}	9GmKD6
s:abgebucht ⏎	3a?Fa?
s:abo zum	KNi<I;
s:about .	?KCD_N
s:abrechnungszeitraum bis	DJ?KKf
s:abschläge #	aPGMH9
s:academic #	WE<JKM
s:account #	UQ2J:a
s:account :	oC7GV<
s:account account	?LKNGh
s:account as	5IKOMl
s:account on	W^GNL<
s:account or	Y<BaCN
s:account the	jP1G=@
s:account to	aL<GZH
s:account {x}	Y/3FR]
s:account ¤	=>HKHh
s:account ⏎	]XHC/K
s:ach ¤	8KOOOh
s:achebe ⏎	HLJO<i
s:activity to	=MALIg
s:add to	aJDM@F
s:addebito ⏎	:SN@?X
s:added your	[L>L?L
s:addres #	ZJOL>M
s:addres ⏎	ALAMBd
s:advice ⏎	6ILOMj
s:after .	M@IXGY
s:after :	@L;NaQ
s:after ⏎	LCaHPE
s:again the	_M[ND?
s:again {x}	;LEM2s
s:again ⏎	?NFLaM
s:agm {x}	:KAJ[T
s:agre the	4DDNLo
s:agreement #	?H2@Dq
s:agreement :	LNANHd
s:agreement agreement	GMDMJh
s:agreement dated	LN@NNe
s:agreement made	GL<LIk
s:agreement on	?L[MMM
s:agreement sign	MH>NMa
s:agreement the	GNdLL?
s:agreement this	KMAMLc
s:agreement {x}	R@8I_H
s:agreement ⏎	TI4G^J
s:ahead the	PKaL:J
s:al .	4MIQG^
s:al del	=<dBW=
s:al el	Qa;ADO
s:al jaar	JKELBf
s:al tardi	WD>a@C
s:al ⏎	5O_S;G
s:all .	cH4B5Z
s:all by	rL5K:7
s:all ⏎	7K6MCr
s:alla entro	OHUIX=
s:alle monate	@B-I9r
s:already ⏎	=MdB>L
s:am #	N@0JSY
s:am .	.=P9S_
s:am {x}	aW%CDT
s:am ⏎	R2l?S-
s:amount #	V=JD7T
s:amount :	<X?I,g
s:amount be	4[@IAf
s:amount by	aIFJ?G
s:amount on	=;FNHh
s:amount pay	nFKOM0
s:amount {x}	6GJNJl
s:amount ¤	[KSW8C
s:amount ⏎	aCFJEC
s:an .	XBMH?N
s:an by	bJWEP4
s:an on	6IOFPZ
s:and .	6?R=Pe
s:and :	KbGI2R
s:and a	=GNI>_
s:and again	BLGN?k
s:and agreement	=M>NKi
s:and are	ZMcH7E
s:and at	GK_Ja?
s:and back	CM9GfJ
s:and bathroom	dNOON;
s:and be	?T@F-n
s:and before	AKIH5e
s:and by	YHgH41
s:and can	MKbH9E
s:and cover	LN<NNe
s:and due	hHWL9=
s:and first	V_AML?
s:and for	GN>]FY
s:and have	SN;KBY
s:and in	>LaHa>
s:and into	aNCMME
s:and is	_JXMA?
s:and it	HD%=v5
s:and last	_WfL>*
s:and later	kMW?>/
s:and new	@I8NCn
s:and on	H>lBa4
s:and runs	JOgNJ;
s:and the	M@FV6i
s:and to	IFhEAJ
s:and until	QLqI3+
s:and up	[I.F<d
s:and work	@KALFh
s:and you	<]NZ5X
s:and your	<FAa?a
s:and {x}	XEQM?K
s:and ¤	@=OTBa
s:and ⏎	X:@BbE
s:annual :	aF?KSH
s:annual meet	7H>KaL
s:annual statement	IM<MGh
s:another .	=AWa>O
s:another by	iFIJK7
s:another on	YD>LHS
s:ante {x}	O<g:T;
s:any after	0HbI8T
s:any by	QK7:g<
s:any in	SL9DPU
s:any until	RN]X?@
s:any up	bL3RIP
s:any with	XK?LWF
s:appointment on	JMFFj8
s:approv #	4HBLFn
s:approv ⏎	S>9JXS
s:apt ⏎	CM?NGj
s:are #	]HAG8P
s:are .	m?g=22
s:are be	;M?HWd
s:are by	JMRI>Z
s:are days	fLDNE@
s:are for	bD4HMH
s:are from	SJ5K]L
s:are in	WG:LCW
s:are on	O=bZM@
s:are the	;KVL;b
s:are to	KEUL<X
s:are until	aI1=#e
s:are up	RNUGZ?
s:are with	:K;H=k
s:are your	NL[LV>
s:arrear #	eAJMJ?
s:arriv {x}	4EMJ8h
s:arrive échéance	<H]@;Q
s:art #	/UIZWJ
s:as .	;a?HWP
s:as :	rD>ME;
s:as as	9^h[:1
s:as asked	^=?ICV
s:as {x}	NL>NGe
s:ask a	HK@GaI
s:ask the	^HDJ4Q
s:ask to	PM[HX2
s:asked by	DNIL@b
s:asked to	9LaEF[
s:asking to	=N>C@h
s:assessment payable	bMNOO?
s:assessment {x}	bLCNFG
s:at #	Q=LZ#W
s:at %	cGQLDD
s:at .	GB=6U]
s:at :	UG]?O=
s:at addres	FKbCJG
s:at agm	=NINJh
s:at am	aIOK0M
s:at charge	>KCJYY
s:at corn	ANJOHe
s:at counter	aLNIT@
s:at crown	HNBOaB
s:at desk	GDJS0e
s:at end	_KQQ;E
s:at home	PM@MJ_
s:at lane	QN=JQa
s:at of	ML]I^:
s:at office	0K^FZI
s:at on	BAPF#e
s:at price	LH<GB_
s:at street	<L<MYP
s:at ⏎	eBKJ0F
s:au .	:TVFOO
s:au :	CKAJaG
s:au de	;dSEDE
s:au du	9B^D@M
s:au tard	T<GTKN
s:au ⏎	8^HJCS
s:auf konto	d:6CBN
s:auf ¤	eGCVM6
s:aura le	AdAIWA
s:aus ⏎	CA@E[]
s:ausgestellt :	IMAN?j
s:auto ⏎	AC[A?P
s:automatically your	8>;MLo
s:autopay for	;WVLIQ
s:aux handicapé	C<aA:E
s:avant {x}	AB]I7X
s:año termina	EUZ=DO
s:b #	_@ZF0E
s:b .	@F8JbO
s:b {x}	CKHMAc
s:b ¤	/@nKCE
s:b ⏎	2JVL=X
s:baby due	7JCMNa
s:back on	9]YFCH
s:back the	4FQEfI
s:back you	MHbC<L
s:back your	:>5COo
s:back {x}	8HNKUX
s:back ⏎	HE:K;h
s:balance #	I1VFNZ
s:balance your	_LDM@L
s:balance ¤	V<WI;M
s:balance ⏎	AG.J@u
s:band ⏎	IOANOc
s:bank be	V;7G_D
s:bank by	CA>F[[
s:bank on	KU@JCU
s:bank or	k2=J=D
s:bank the	8ZXNIT
s:bank ⏎	8K>I@m
s:basta telefonata	E;YWAB
s:bathroom #	dNOON;
s:be #	AdKKAG
s:be .	EECH1h
s:be :	RA6LB^
s:be after	IEZJ8R
s:be and	8HoF3;
s:be around	SFaNM@
s:be as	hMTNE7
s:be at	dCTF%D
s:be automatically	@A4LHr
s:be back	VK7FaD
s:be by	G3T=UW
s:be for	R2EZ]H
s:be from	iKDEV;
s:be in	a38>f;
s:be no	jLF@CA
s:be of	4HUJ=^
s:be on	PUDE5Z
s:be online	PKJL;b
s:be our	mL=@;>
s:be out	4^0MDg
s:be over	VI<M]J
s:be the	N4::_Q
s:be through	eE9KFA
s:be to	MaG6UI
s:be until	YEU6V;
s:be us	OG3_0U
s:be with	L@QUUI
s:be within	eN?MY6
s:be you	1IMGHj
s:be your	0?KH/q
s:be ¤	D^?K^B
s:be ⏎	3XULJe
s:bedrag ¤	V3cLL>
s:been .	8:c;1S
s:been at	^MRG>F
s:been by	MFE]5W
s:been for	LEdHRD
s:been on	bHGLBG
s:been since	@GaIAL
s:been to	9H@FXc
s:before .	G8<C@j
s:before close	OL>_S=
s:before ends	COc@FI
s:before whether	ELaLMB
s:before ⏎	RF[K@H
s:began {x}	LNCOKa
s:begin :	?K2LgG
s:begin {x}	>ISCSQ
s:begin ⏎	KLhL?8
s:bei am	^<VJ=C
s:bei bis	XE3BSR
s:being .	3KFE[]
s:beitrag #	P7@VG]
s:benefit #	6HFMKm
s:berth #	^G9L?R
s:beste ⏎	;9=<bP
s:betalen #	cJDGY:
s:betrag ihrem	<aNONK
s:betrag spätesten	]FEI>J
s:betrag ¤	?XCDHa
s:between and	IDDJ8k
s:bill #	a=:IOD
s:bill :	LG/I>o
s:bill for	BN@NLg
s:bill from	MOCONa
s:bill rs	bMFJFB
s:bill the	[X=LID
s:bill your	d77JYF
s:bill {x}	a7ZG6G
s:bill ⏎	2G5FWr
s:birth {x}	KN;NGj
s:bis #	UH<AFY
s:bis .	0WTG6Z
s:bis mit	aNAJAN
s:bis {x}	P?4EaO
s:bis ⏎	L^QK;K
s:bitte sie	X=61o<
s:bitte zum	UF5YT9
s:bloccato al	@P6GEk
s:boiler on	X@GMMN
s:bolletta .	BLBNKi
s:bond #	9GSNaZ
s:bond on	:IWGWO
s:bond ¤	DLKMDb
s:book #	2IYJKZ
s:book :	BNEOIf
s:book midnight	GNCNEf
s:book on	JIRH8V
s:book the	^J?L1X
s:book {x}	RC2KTV
s:book ⏎	ZG7Jk:
s:born {x}	FL?M=m
s:born ⏎	@G4J[V
s:bought {x}	GN@LHe
s:bought ⏎	XEgI=6
s:bring account	mNBLE3
s:bring on	;JELaT
s:buchen ab	9fILL>
s:buchen am	ZWCIK3
s:buchen betrag	=^OOOG
s:busines ¤	BLMOOa
s:by #	UE8H<]
s:by .	4CU=Kj
s:by :	NJ<H:^
s:by ;	PLDM5a
s:by am	6HQHdB
s:by and	dG;HPE
s:by bank	HF=H=g
s:by before	RICL<Y
s:by board	9LAL8l
s:by by	nMFK@4
s:by debit	&a?I=Z
s:by in	aLIM@K
s:by of	VI3HDW
s:by on	5[C?6r
s:by or	R@@EGV
s:by pm	ZH6D^?
s:by the	fNKMB;
s:by transfer	9JFLEj
s:by until	MMQC;Y
s:by your	;IX>XO
s:by {x}	WAHF-X
s:by ¤	sADLG3
s:by ⏎	T4>?DZ
s:c #	fM>H4@
s:c date	FOHOId
s:c your	JFLNg4
s:c ⏎	?H;L]Q
s:ca #	BFYF@X
s:cad :	CHKMNb
s:caduff .	JI>KHd
s:call .	?JGKCh
s:call by	3LERV[
s:came on	0JCLCv
s:camp ¤	cOPPP>
s:can be	3ISATT
s:can from	?OENIi
s:can get	_KEJ?Q
s:can have	UNIJW;
s:can it	mFH;EF
s:can on	5HQDaQ
s:can seen	CLELAc
s:can the	JIM](X
s:can used	0G^F6Z
s:can without	;K;]SZ
s:can your	]G?L>Q
s:can't it	HMM9[U
s:cancele del	FMAbHB
s:card #	LPXF9Q
s:card .	d?_B?8
s:card :	BAiLL6
s:card be	a[MKJ6
s:card file	XaCHG4
s:card on	dI8IGN
s:card paid	@LMLD^
s:card the	O:SI@V
s:card to	NI[K:S
s:card you	K>bFAK
s:card your	9G^KFK
s:card {x}	=RUR5V
s:card ⏎	9L_MEY
s:cargará su	aCBFCM
s:carol candlelight	BMAG<i
s:cash #	FFCLEa
s:cash card	OI=K<]
s:ce dica	BI3TaF
s:certificate #	=JaI9H
s:certificate valid	NNbNJ@
s:certificate your	FMoMG2
s:certify the	>KXMHY
s:chang term	DM@MKf
s:change #	3GCM7t
s:charg #	Kb<_?9
s:charg :	5FBMBn
s:charg the	0S=VIj
s:charg your	/ZUGAR
s:charg {x}	[D;LHV
s:charg ⏎	b85HXH
s:charge #	aU<R?G
s:charge .	@I<IBf
s:charge automatically	aGJNKE
s:charge half	DLMNNa
s:charge pay	hOPPO8
s:charge the	dG=J^7
s:charge to	8FVUVE
s:charge {x}	NH?MJb
s:charge ¤	cV9EB=
s:charge ⏎	RI?JCa
s:check :	KGaJ?D
s:check be	:KBGEj
s:check is	=D4Ia_
s:check on	7a6NGT
s:check out	SGUJ@N
s:check room	@IAN>j
s:check {x}	cE2H9_
s:check ⏎	;FXL_:
s:cheque .	ANHNLb
s:chf each	eNNON<
s:chf ⏎	[]P:8B
s:chiuso {x}	KMFMJa
s:ci entro	3G5VVT
s:ciao ⏎	;FfEA?
s:cierra obra	MMCNLa
s:cimitero alle	FK<L?i
s:claim #	5AMK<d
s:claim the	;KFH@f
s:claim {x}	HDGO@h
s:claim ⏎	7JJOAm
s:clear by	tJAG:0
s:clear {x}	7KCOKm
s:cliente #	HMEONa
s:clos #	QJMK2_
s:clos :	;M2I^Q
s:clos book	xI4L;)
s:clos for	SGBMa;
s:clos on	2FTNH[
s:clos {x}	6I0IXt
s:close busines	TFRF@O
s:co #	WD[I@E
s:cod cliente	INEONa
s:code #	6D@B/n
s:collect #	O]>KKA
s:collect by	;PBLaU
s:collect on	[ZKNJ;
s:com #	[M9M8P
s:come .	LMBMDc
s:come a	;IZKaD
s:come an	?IOKEY
s:come for	bD>B_=
s:come it	NKSJb@
s:come its	4EeF7G
s:come of	Ra<NIC
s:come on	O2VH5V
s:come the	LEeA/J
s:come to	UM_M<D
s:come your	[Z5F>H
s:come {x}	AF;HW^
s:come ¤	UHHL@V
s:comme :	EBCNHc
s:commenc {x}	DKpNL0
s:como tarde	Q9Pa7G
s:con #	bF>I@N
s:con .	FN=G]M
s:con :	FK]H@J
s:con el	8IMJFa
s:con es	ECODi7
s:con il	@]OHGN
s:consegna :	JHDMDd
s:contract #	6CdGIC
s:contract .	HMJLFa
s:contract date	>H_FHD
s:contract on	JKF=I_
s:contract op	KHWU@K
s:contract the	TM?MMa
s:contract to	aNGAaD
s:contract your	@NhNM:
s:contract {x}	:KGbEK
s:contract ¤	dF=aG<
s:contrat n	EM5KLn
s:contrato el	YFI=<a
s:contratto il	FHFCEb
s:contribution #	__FNH3
s:contribution ¤	ND?NKX
s:copy the	DNCMFa
s:cost #	R<FZ8R
s:cost .	aABL[?
s:cotisation #	gaJKK*
s:could be	HLBMJb
s:could have	=MGL;g
s:council #	lHBMM;
s:council ⏎	aH@MGK
s:cour le	FKfG?A
s:course on	=L@MEi
s:court ⏎	>HWKDU
s:cover out	CM>EYe
s:cover the	hLVEC9
s:cover to	9GaF[E
s:cover until	GMCKKa
s:cover your	9JZLHN
s:cover {x}	=KA^>b
s:credit #	KB;KFd
s:credit your	9DFMGk
s:credit ¤	?GaNKU
s:crouch mrs	JJANLe
s:crown on	JNANaD
s:cs date	BMGNKd
s:cs ⏎	BMFNBh
s:cuenta la	]]FJA;
s:cuota #	fZ6CF;
s:cuota de	>9@WId
s:cuota ¤	ADIKLb
s:current :	>GTLMZ
s:customer #	^M]MA?
s:customer .	[N@OLL
s:customer :	FM=LLh
s:cut on	GM>MId
s:d #	DLPN;_
s:d .	aGLJF@
s:d b	CK*LBv
s:d pringle	JL@NNd
s:d ⏎	:GOIA^
s:da #	Y9aF<4
s:da entro	b38@b:
s:da il	>a?JDP
s:da ⏎	@I8<Hi
s:dal al	4?TJaD
s:dan de	BDmB<8
s:dann bis	8LT[N5
s:das #	LU5@=W
s:das am	=Z]B;E
s:das bis	WK6b;@
s:das endet	HHoKG1
s:das für	?]>G_?
s:das von	0DEKAt
s:das wird	7<AF>s
s:dat op	VZ<Z>B
s:date #	B?_H7M
s:date .	WI:KHQ
s:date :	S@UD&X
s:date amount	3HLMMo
s:date birth	HMAMIl
s:date charg	AGNMNc
s:date commencement	CM8NIo
s:date date	P>9H>X
s:date de	[D9aH>
s:date debit	EIMNIa
s:date detail	=FHLIc
s:date due	]=AHBH
s:date expiry	8GrHF3
s:date fine	dMIMC@
s:date garage	bJLOK?
s:date issue	]D<FAW
s:date join	HNLOKa
s:date maturity	8LaLHN
s:date on	=KCNHi
s:date paid	cKGL;C
s:date payment	Z?9G?M
s:date registration	@M2MLr
s:date service	ENAOLg
s:date the	UJ8aY>
s:date this	;Hj@A>
s:date time	?NGN?k
s:date to	8L>MCk
s:date your	5KAJ?o
s:date {x}	W?a>7E
s:date ⏎	bYPDF:
s:dated .	UL;LCa
s:dated amount	2LMONn
s:dated of	INBMLg
s:datum :	UF=D>S
s:datum ⏎	LC[H;P
s:day .	7J6G:s
s:day :	?L1KCt
s:day day	AGIL8o
s:day payment	EFALAb
s:day the	a>EC)V
s:day us	7JVFMV
s:day {x}	5F?MTa
s:day ⏎	IDPE?]
s:days #	8M]NKX
s:days .	?Gaa:I
s:days grace	cJIIH4
s:days pay	[NGK]0
s:days the	BKYL3X
s:days {x}	aE-I:R
s:days ⏎	PI^JP?
s:de #	CN=4Kh
s:de %	WK7KJY
s:de .	[;BHHY
s:de :	D?]LbB
s:de ?	>DTFL[
s:de a	4<P@Bk
s:de avant	WJ3LJS
s:de compte	8m?JI6
s:de comunidad	aZEG>D
s:de de	/VIJfM
s:de del	^BKI9M
s:de du	AJAJGf
s:de el	7C_@5R
s:de en	JOh]/9
s:de est	?DVFUP
s:de hasta	/FHTBc
s:de in	AB>aZD
s:de is	;=JFaM
s:de jusqu'au	8=.Yl4
s:de komt	]B8HXD
s:de la	TR1>TU
s:de le	^8IN-Q
s:de les	6FaJZF
s:de ley	DH:EAm
s:de loopt	EYF?@[
s:de mese	B?VJIT
s:de met	DD5A]a
s:de mois	?BaR>I
s:de n	9FdJ>N
s:de niet	GIaCDG
s:de op	STI>ER
s:de part	W?J]Y8
s:de que	:>GE=e
s:de se	5fF<WC
s:de van	HQN1RV
s:de voor	MTI;RS
s:de vóór	cBNUV.
s:de wordt	3_5?8[
s:de y	<R7G<k
s:de ¤	NU>Q(W
s:de ⏎	8MA9V^
s:deal on	BJbMMC
s:dear and	?IDH]S
s:dear of	=MXN?^
s:dear the	=L=KEg
s:dear your	5HlLF:
s:dear ⏎	TF9HOa
s:debit #	FeLNL;
s:debit next	<fVa;4
s:debit the	YdCLF4
s:debit we	+aLNLU
s:debit your	DjDKD:
s:debit ⏎	*q]I=2
s:deduct your	VlFNI1
s:del #	bBQIBE
s:del .	'6X7_L
s:del :	c8PQID
s:del al	R>S:PP
s:del ante	XKb@a.
s:del de	;IYL?Z
s:del trimestre	aB?G];
s:del y	]@.?WS
s:del ⏎	OU_D0B
s:dem am	VP2H8a
s:den .	OHCF=d
s:den am	<b=K9Q
s:den bis	RBROa7
s:den für	a>YFU;
s:den {x}	V=FKJT
s:deposit #	dDGIT?
s:deposit :	QH2G:e
s:deposit the	_MAJ@I
s:deposit {x}	=MFKaY
s:deposit ¤	V=>H8U
s:der #	DK8DTa
s:der .	CUEE=_
s:der :	;>XFaG
s:der am	TWE6f3
s:der auf	jJIGJ5
s:der bis	UEO=._
s:der für	9X=IE^
s:der ist	hAJAQ>
s:der kommt	=?;HQ^
s:der läuft	JLmBG5
s:der vom	@CQDaH
s:der von	aWR9BC
s:der wird	0eGLHC
s:der wurde	9FL=5e
s:der ⏎	;HBKEg
s:derrama #	Ye8ME1
s:derrama el	jDJFF7
s:des de	OD?G3b
s:des du	GKVN?W
s:des et	BLINAd
s:des ⏎	9EHGXS
s:desde {x}	T8W>5T
s:detail in	CJGN@i
s:detail period	MOCONa
s:detail ⏎	EL@MGe
s:deux :	TE?ZDN
s:deze is	JI9LAi
s:di #	BK%?Y_
s:di .	5RHZ8_
s:di :	0P:ISf
s:di al	RB?GOY
s:di anni	KMfLF;
s:di entro	YC7WHO
s:di euro	W@?K7W
s:di mesi	ACY9:Z
s:di ⏎	>CLF4j
s:die #	P99E>g
s:die .	@CX@_?
s:die :	SFEK;Z
s:die am	8F2;Z_
s:die beträge	<CFNDg
s:die bis	bJ8YK@
s:die der	?HAM<k
s:die für	^B[AU4
s:die gilt	=GaC9H
s:die halbzeit	HLGJa@
s:die ist	TDbBL@
s:die op	CDDKDe
s:die rate	a]GMH9
s:die sind	TI8I?b
s:die termine	HLGJa@
s:die vom	JM>LGh
s:die von	>][=BP
s:die ¤	UbBF?>
s:diese bis	TJ7?_F
s:direct .	@X?J?^
s:direct :	=LMMI]
s:direct of	9QHMLe
s:direct on	5XDHXQ
s:disdetta il	IM@^EZ
s:disregard reminder	ANNOJa
s:dit uiterlijk	cMJCIA
s:dividend #	@OLOJb
s:do #	p>4H23
s:do .	IC9GU]
s:do before	XL8@a3
s:do want	JNY]?@
s:dob ⏎	>COI8g
s:doc .	ENHOMa
s:document :	AL9IaX
s:doit parvenir	:I<a;Z
s:domain invoice	hLOMO9
s:don't card	aGJNKE
s:don't it	@LaZ=F
s:don't the	BK59eT
s:don't to	@G8f4a
s:door #	:IFI9j
s:dossier #	3JDJDq
s:down the	eHNKa4
s:dr .	;IDM9q
s:draw on	9JBM[T
s:drop your	@H[LFM
s:du #	4D9K?t
s:du .	=VIE-b
s:du :	5XRZ=K
s:du au	HTOF5Y
s:du de	UGMWa>
s:du soit	hIWGA:
s:du ⏎	O7j;M:
s:due #	aM=HMD
s:due .	S<9J6a
s:due :	^;GDg/
s:due amount	tBKMI1
s:due be	?I2K8n
s:due flat	bJLOK?
s:due of	/KCJ?t
s:due paid	=NOOOc
s:due renewal	?FVDAP
s:due you	8B;J6r
s:due your	6>;LNg
s:due {x}	52IDaf
s:due ¤	9Y<K5i
s:due ⏎	a:1G8M
s:duración el	B6[GBN
s:durata #	AHgDA=
s:dû #	AEFDDe
s:e #	^E8BCK
s:e .	RAMY4P
s:e by	aM@H]9
s:e il	79TC[U
s:e ⏎	GGPL5g
s:each .	[AR[;C
s:each by	eNNON<
s:each these	o=BMK4
s:each ⏎	ZV?KDF
s:ee ee	>KAI?g
s:een .	P7U<RO
s:een van	@GNVB[
s:eerste :	-P9D;p
s:effective :	7HIICf
s:effective ⏎	FGfA@<
s:ein am	>aUJK@
s:ein jahr	S==XCW
s:ein von	]<DBHT
s:ein ⏎	@FTK7c
s:eine von	P<OFFW
s:einer von	<I]TE<
s:eingegangen ⏎	EKKNEa
s:el #	Fa@LIL
s:el .	TE3MXX
s:el a	6C9^2k
s:el ante	gF6<PJ
s:el con	>T4DgB
s:el de	D>T.>d
s:el del	OJ3=O]
s:el el	3dW8W=
s:el que	cF.?5U
s:el se	;MX<.Y
s:el vence	CJfIJ<
s:el y	GYV4JJ
s:el {x}	]]KQ1C
s:el ⏎	N=ZA7T
s:electric detail	MOCONa
s:emessa scaduta	>LKONd
s:employee :	JNCONa
s:en .	VAP9[G
s:en a	1>/:7x
s:en app	]E7Z8P
s:en cuenta	UV;3(W
s:en del	AL>MKi
s:en el	9M?FXX
s:en fois	aW<F?F
s:en hasta	9GaGZ:
s:en junta	=H?JXX
s:en jusqu'au	BJaD>S
s:en le	E;JV0c
s:en o	PDVY>H
s:en op	C?QIYO
s:en pago	TaKNK:
s:en tv	=BdJ<E
s:en {x}	<;<]M]
s:en ¤	2@CZ^P
s:en ⏎	:A?C8s
s:end :	>ISFIS
s:end contract	UNT[H2
s:end its	IOaNO@
s:end the	VG8_<Z
s:end {x}	6LlSC8
s:endet am	YAPD7P
s:ending #	;b<HKO
s:ending on	YS4LGH
s:ending ⏎	N^[L@9
s:ends #	7KgJ;B
s:ends the	Q6TJBR
s:ends {x}	[@=QBR
s:ends ⏎	a:[YE=
s:entre {x}	@>AJZS
s:entro giorni	UD6C9d
s:entro {x}	aT-:0]
s:er bis	[L:SEK
s:er fällig	h8HLH>
s:er op	EAdMH>
s:erteilt bitte	gCHKB<
s:es #	MFJX>U
s:es bis	>F4TUa
s:es hasta	BKW9?V
s:es {x}	WG?Ic:
s:est .	EA:<3l
s:est au	BI:J6q
s:est en	9]CNGa
s:est jusqu'au	?Dc5>P
s:est le	P=+GS]
s:est pour	VIfB6R
s:est à	KKZKa@
s:esta .	EE=KRW
s:estimat ⏎	jLOOM7
s:et ⏎	AM=NKi
s:eur .	Y[CLG>
s:eur am	FDEMHb
s:eur by	iJCMDA
s:eur due	oLNOB6
s:eur ⏎	g;:F>J
s:euro .	e>6H=K
s:euro ⏎	C@O;Va
s:even of	<IY[U5
s:every .	=M:]>[
s:example :	BE?=2o
s:exces #	GI?KL^
s:exercis to	8J>LaQ
s:exigible montant	dKLMM=
s:expir .	^L??SF
s:expir the	:MnMJ8
s:expir ⏎	PL[J>I
s:expiration :	FKeLJ=
s:expiry :	?H]IFI
s:expiry next	UF?IDP
s:f #	,@WDEg
s:f ⏎	DNGOMe
s:factura #	7GCKGp
s:facture #	^G?KHM
s:facture le	EHGKAd
s:facture échéance	eF7LKD
s:factuur #	YB<KJO
s:faktura datum	'IEHEy
s:fall be	iNZMI2
s:fall on	eFWH<<
s:fall the	@M8NGp
s:familie #	=IXKFR
s:familie ⏎	AI>K;k
s:family ⏎	ZCAH4T
s:fattura del	NE7LK]
s:fattura il	;MLOMg
s:fatura :	dB8F=B
s:fecha cargo	XQAK@I
s:fecha de	fGKLL:
s:fecha nacimiento	GLFLCc
s:fee #	EFNA1e
s:fee .	^H>KJQ
s:fee be	aH>J[8
s:fee of	gHEMH;
s:fee the	Ga>JGO
s:fee you	@HDE@h
s:fee ⏎	W?<E>S
s:fees #	qIDJF1
s:fees amount	P?GJIT
s:fees the	@_7C:Q
s:festgesetzt ¤	kEKMI5
s:fetch on	aHGMCF
s:fibra #	9GcLIF
s:file #	WMDK8P
s:fill the	EOHMe:
s:final for	fH@K[4
s:final is	a^[NE/
s:final on	U@<NDY
s:final ¤	=SIMK_
s:fine #	UJ?ICO
s:fine .	WL8MHa
s:fine paid	bNMON>
s:fine rs	fMFNC=
s:fino {x}	NXGU6R
s:first #	_^8LH=
s:first :	h;EH8D
s:first at	QY<M5S
s:first certificate	EL_K=F
s:first each	_>ENOQ
s:first free	G@OGA_
s:first is	HJ@MAb
s:first of	X>NH;S
s:first on	[WHI6K
s:first {x}	YQA>-W
s:first ¤	W8JMJO
s:fit ¤	dNOON;
s:five .	QHgJA6
s:fix up	gO?M?>
s:flat #	JMBMIb
s:flat total	bJLOK?
s:flight #	DJBL:k
s:follow ⏎	qFLNK2
s:for #	D2[[GO
s:for .	L>S<NX
s:for :	^QAY[7
s:for ?	BJ<k:H
s:for a	YL@MDZ
s:for and	d@>DU@
s:for book	VJaKf8
s:for by	BW.:Ef
s:for days	?IIJ9d
s:for first	NL8IYP
s:for fixed	JMkBF7
s:for flat	ZJ_LX6
s:for fridge	ELSJa?
s:for from	FJOM@W
s:for full	KJ;Kf6
s:for half	cG@LA@
s:for house	<IQMGZ
s:for in	cLENe3
s:for is	eAKFV<
s:for late	VNaFCB
s:for month	@8_V/U
s:for new	.DQBaQ
s:for next	3_?a;X
s:for of	cHKL8A
s:for on	[SI=SG
s:for period	9INIC]
s:for price	@L2LCr
s:for quarter	WJ=IDR
s:for review	LN>Dh0
s:for runs	aGBLCG
s:for school	WLkKF0
s:for season	<J^]V9
s:for service	AL7MV[
s:for so	:?>J=r
s:for spring	YCDKe:
s:for tax	7MD=[h
s:for the	ZI/J[M
s:for to	RC/DSa
s:for two	CHHN;d
s:for until	aJTFX9
s:for up	0JME9e
s:for week	aJaK:9
s:for who	8L@I;l
s:for winter	?L=MEe
s:for year	8:a_@L
s:for {x}	/A,GW_
s:for ¤	T=;A:Y
s:for ⏎	Z81ZKQ
s:force to	EMeLF?
s:form #	?L6LWo
s:form the	?LIEVP
s:form {x}	QEY@OJ
s:four :	>JDMJa
s:fr #	DR0BaR
s:frau .	<G[H8S
s:frau caduff	JI>KHd
s:frau ⏎	2YGA7a
s:free charge	?GPGWP
s:free for	JNLODc
s:free is	3Z^M@C
s:free of	0YcD?D
s:free on	CITM5V
s:free until	:F]1[A
s:free with	6=LJ;b
s:free ⏎	CL2KYa
s:fri mon	GHIM8l
s:friday .	8JCMBj
s:friday monday	=JELCl
s:friday ⏎	iKELJE
s:friend the	8?ZKDP
s:from #	=OfAFL
s:from .	gAM:CD
s:from :	Y<aE4G
s:from account	aO>IFB
s:from am	=J@MIh
s:from and	DK^J>Q
s:from bank	Ed=QFD
s:from card	aJ4GFK
s:from on	n:+<3D
s:from pm	BJ<MPa
s:from through	<KTICV
s:from until	1GICXY
s:from {x}	:KFL7m
s:from ⏎	[>iB*4
s:full #	PMIM<Y
s:full by	M<ELZV
s:full must	nNFKG6
s:full {x}	>IBL_R
s:full ⏎	;JaMHI
s:fällig :	FZ]>"E
s:fällig am	CAGMCg
s:fällig {x}	W5DKF[
s:fälligkeit abfall	aJMLLC
s:für #	NaUY>5
s:für bis	O[>GAW
s:für jahr	i=FHK<
s:g #	AIaLHF
s:gaat op	AZ5AB^
s:garage ⏎	bJLOK?
s:gas {x}	GL?MUR
s:geb {x}	FJ;K>l
s:geen .	>I[@=[
s:geld bis	nJ;=E4
s:general on	CMHNIe
s:general ⏎	HLNN=d
s:gentile ⏎	KLHHDd
s:gesamtbetrag ¤	@DGMMc
s:geschlossen {x}	NObNLB
s:gesloten {x}	LMBMGc
s:get #	MC:GAa
s:get by	UK7I6_
s:get free	IN:MAg
s:get to	eL=CM?
s:gets on	iJ?F;<
s:gewesene ist	BKLOFb
s:gift ¤	9WRNMS
s:gilt bis	GGcFDD
s:give ¤	OL<IE[
s:given ⏎	RG?JPZ
s:già .	jA<GO5
s:go on	U4NG1T
s:go the	iD7K:D
s:go to	5G9CQq
s:go your	C^@K>W
s:goed te	GJA@Ag
s:goes #	AKDOMd
s:goes by	GO?LE]
s:goes on	P^O=5G
s:goes the	SF9GDc
s:goes to	B;NE6h
s:goes your	<<:LIl
s:good .	9KJG:f
s:good are	VO@M<a
s:good to	=BZKFO
s:good {x}	HH_J3N
s:grant the	JMoNK2
s:grant to	5MjG:O
s:grant you	ANfKG>
s:grundsteuer summe	bGKJJ?
s:guarantee your	DKkNK7
s:guten frau	DJ=HBh
s:guthaben #	4IGKLm
s:guthaben ¤	3BFIIl
s:gültig {x}	IKeSG<
s:h ⏎	7IM?[P
s:ha di	KMbHJB
s:haben am	?D?GAj
s:haben sie	VF:>7]
s:had #	UE[I@I
s:halbzeit die	HLGJa@
s:half #	WXAIa:
s:half .	LL9IaQ
s:half charge	@CGNNh
s:half in	aI[KD=
s:half on	2HXKA]
s:half the	aG>G2N
s:half to	aHEKDC
s:half {x}	IULJ6_
s:half ¤	eNKNI>
s:hall {x}	[NCO?U
s:hand on	XM@N@S
s:hand to	aM;JNJ
s:harbour #	@NaAJH
s:has .	MIPFb=
s:has be	mEAWc"
s:has been	kMBME6
s:has extend	FLdHG?
s:has reach	IKEF3a
s:has receiv	bLC]6?
s:has renew	HLCJKa
s:has to	@H:J=g
s:has us	MG=G>]
s:hasta #	:GiI=A
s:hasta {x}	X7VM_8
s:hausratversicherung beginn	FL_I8K
s:have #	aC36+a
s:have be	MLjYP)
s:have check	gMEK8C
s:have cheque	iNHL8@
s:have direct	qILJE3
s:have in	LK=UD^
s:have money	ON<@8^
s:have pay	SM9HAX
s:have receiv	?NNNIb
s:have the	Z:m?4:
s:have this	FMANId
s:have to	lNWL<7
s:have you	8NDNDm
s:have your	8HGA>j
s:have ¤	WL;I]A
s:haven't by	NJVRa1
s:health ⏎	GKHMIc
s:hear for	FNGLBd
s:hear you	-CR_YI
s:heer ⏎	>HBLAi
s:hello !	HOKOc?
s:hello your	GLBLNb
s:hello ⏎	3DRHn9
s:hemo su	AF=KIi
s:her on	OH4J5h
s:here the	2L]LAg
s:hereby that	CLHNLa
s:hereby to	?N[I;U
s:herr ⏎	BE_<:T
s:het af	:iSJG7
s:het bedrag	NV=B9X
s:het is	>E>J>h
s:het loopt	GEiYC5
s:het op	X%'S+g
s:het uiterlijk	]GZN7E
s:het van	QRc75C
s:hi your	NH]I@G
s:hi ⏎	<?]DXG
s:hire #	VE;MDY
s:hire ¤	~GKME"
s:his on	LG7IWY
s:ho #	GNcML?
s:hola !	CBVI<T
s:hola :	9HJIYT
s:hold date	hMLON8
s:hold the	?M[L<Q
s:hold until	XG,GaZ
s:home is	@MGM>b
s:home on	9LI:b[
s:home your	;I:I^a
s:home ⏎	DKQJaA
s:house ⏎	VI<HON
s:höhe #	R?EKFW
s:i .	V[ZE?:
s:i it	aLGKEH
s:i that	LLcK?>
s:i the	PL?HBc
s:i to	?NINId
s:i you	.LUL?g
s:i your	RJ>I7d
s:i ¤	4?jFBJ
s:i ⏎	.F_FTI
s:i'd it	oM?K<7
s:i'll the	>NENDg
s:i'll you	ZMRL?K
s:id #	1JHM=n
s:id de	AGBN@c
s:if #	aA9@>U
s:if after	aH@LGI
s:if book	:LDH8m
s:if by	SE@Dd@
s:if can't	@OD=j<
s:if could	uM=F3+
s:if do	GJ7hJB
s:if don't	5HPdX7
s:if has	<M^L?a
s:if have	PJX;KO
s:if is	aHTCK>
s:if isn't	GHa?XG
s:if like	YGBSX>
s:if order	BM9F;m
s:if paid	aLJKJF
s:if rather	WNIa@@
s:if sign	FOKJ>c
s:if want	@Mab:=
s:if ¤	qNLMF/
s:ihn am	;bJLLC
s:ihr #	]CXH=L
s:ihr :	<G@H7l
s:ihr bis	JOQR@Q
s:ihr endet	AEM<^M
s:ihr ist	CM_G_,
s:ihr vom	LM>KGh
s:ihr ⏎	GH8G<o
s:ihre #	OLfML9
s:ihre .	<D7=oE
s:ihre bis	WKH@_A
s:ihre endet	EKSWX8
s:ihre für	n5:TE3
s:ihre ist	7EbEVG
s:ihre vom	:JQ>@e
s:ihrem ab	=^OOOG
s:ihrem ein	:j?GH8
s:ihren bis	GN=T]F
s:il .	'N28kP
s:il abbonamento	F=FA:c
s:il chiude	FK<L?i
s:il del	@F=HTa
s:il di	J6(@Ya
s:il e	ABMICb
s:il entro	NC?<aI
s:il il	=UJNMZ
s:il in	^CZF>F
s:il medico	HIMH>a
s:il numero	ICAKBh
s:il scade	BInEE2
s:il à	IIfH[4
s:il è	=Dn;6=
s:il ⏎	:O[=PQ
s:im #	9J@KAl
s:im .	=8AXT]
s:im ⏎	YE:H=R
s:importe #	V:9JFa
s:importo #	XP?F<J
s:importo ⏎	hIJOO;
s:in !	GJWB_?
s:in #	0>U?N[
s:in .	N/QMWL
s:in :	mP=DI=
s:in a	WLCa;C
s:in account	ED=NTZ
s:in and	HHfUQ7
s:in app	<GWfE<
s:in area	KLHN?e
s:in bank	0=<J4{
s:in bite	p@LOM1
s:in book	VLBMa>
s:in by	pDBWD=
s:in charge	DLMNNa
s:in dal	KGBKFg
s:in days	UMWM@N
s:in delen	L5JMMZ
s:in draw	=LFMIh
s:in entro	GVIQa4
s:in from	>KDNFm
s:in go	hE>L??
s:in hall	FMWM6^
s:in hand	WLCYa6
s:in house	YNUHV?
s:in il	Sb'?8Y
s:in installment	eDHNND
s:in instalment	@KNOOa
s:in is	AIaI?G
s:in lump	a:ELHQ
s:in name	BMfMa7
s:in of	NJSJ6a
s:in office	NJ7ROY
s:in on	B?0EPj
s:in part	Z=8MGP
s:in parti	T?EMET
s:in payment	eDMOO;
s:in post	7LELEl
s:in road	@L3LXa
s:in shop	bKSACB
s:in since	LNAOLa
s:in street	AM:M=p
s:in teilen	[F?FAM
s:in termijnen	;cDKY;
s:in the	mI0J3R
s:in to	AKO5RX
s:in until	-GU>AW
s:in up	<MRI=W
s:in von	[=<ICS
s:in we	bLIHBC
s:in week	VG?J1a
s:in with	;NYHYL
s:in year	CN:NJl
s:in your	aWOIS:
s:in zweite	HLGJa@
s:in {x}	NSM:LU
s:in ¤	gMMM?C
s:in ⏎	N:4<Jj
s:incluido el	;aOFFF
s:inkomstenbelast teruggaaf	0HLMNn
s:inscription #	=MOPOc
s:inspection :	@FvK(5
s:installment #	f>HNLG
s:installment ¤	bHDNOE
s:instalment #	bUBGH:
s:instalment be	-VBMFh
s:instalment chf	eNNON<
s:instalment date	eHMOO=
s:instalment due	fHJNE=
s:instalment of	JA@LIZ
s:instalment on	?LNNLc
s:instalment {x}	kLOPO5
s:insurance your	MOnOM3
s:insurance {x}	MOmON3
s:interest #	aJ_MK:
s:interest to	<M9LIk
s:into account	*BCKaf
s:into bank	>IJMEc
s:into on	9I=NEn
s:inv :	CMFLGi
s:invoice #	fC7G?B
s:invoice .	HKFLFk
s:invoice date	>MJNJh
s:invoice due	VDDJ9P
s:invoice of	FMMOOa
s:invoice {x}	cL;L;L
s:invoice ⏎	VE@I;P
s:ip server	CHLNOa
s:is !	UI4G6e
s:is #	uE0@'A
s:is .	bS<6a@
s:is :	]8<I3[
s:is ;	*a4AL_
s:is a	6E_<4[
s:is after	1I[MP_
s:is and	PY?H5]
s:is as	YHaLH:
s:is at	lEYI1+
s:is back	SH4JaF
s:is be	~E/I2/
s:is before	KH1I;e
s:is by	b[GaJ,
s:is due	eLJOK>
s:is for	P5a@=N
s:is force	BLWI@R
s:is from	_?%G/d
s:is good	ZHCI?T
s:is in	h?6P9Q
s:is its	<HCL:o
s:is not	QO^NN@
s:is of	[CaNJB
s:is one	7KjMJ9
s:is op	5XZD2N
s:is paid	_L_MJ5
s:is so	eKYH73
s:is the	_?9WTB
s:is through	VLmLD2
s:is thursday	DMaEb9
s:is till	QLQJ<S
s:is to	:BZO"b
s:is tot	><a<:O
s:is up	D=|G:2
s:is with	JFCMAa
s:is your	9F@KQa
s:is {x}	A?UFCa
s:is ¤	@e;JDK
s:is ⏎	2?T;4d
s:isn't by	jN3E8M
s:issu {x}	aF_IF>
s:issu ⏎	lDRG9A
s:issue :	?LBMJe
s:issue expiry	UF?IDP
s:issue {x}	gISME@
s:issue ⏎	GEbH=I
s:ist am	^4=I>V
s:ist bis	?LhDQ:
s:ist zum	INFEaE
s:ist {x}	.B]><V
s:it .	EFT<^P
s:it a	ZMaG;?
s:it and	XNVGZ<
s:it any	VL]KW4
s:it at	MH=HYO
s:it be	N>[A>P
s:it before	fIaF38
s:it by	Z<&;YO
s:it due	8JjL7I
s:it for	^LbH;9
s:it from	AMVN@Z
s:it here	WN[G><
s:it later	eK99Z-
s:it me	nOEK7;
s:it not	:LdH:Q
s:it on	AQ^J,O
s:it or	aMEE8G
s:it out	?KXLCS
s:it paid	hOXLJ6
s:it take	NB:GP_
s:it tell	@M@VV9
s:it the	O:"7^a
s:it to	VH_<5G
s:it until	LHbG9M
s:it us	IJ3UZL
s:it we	^K>BX;
s:it you	fNBIB>
s:it your	O)MBSY
s:it {x}	=CLE]V
s:it ¤	WY;K>S
s:it ⏎	X@SF1O
s:it's on	4FaL<M
s:it's until	<KWK?R
s:its on	QBPC5R
s:iva ⏎	:AUMK_
s:jaar .	HFTR;S
s:jaar en	FWR@:T
s:jahresbeitrag #	EaDYCA
s:je .	OC9X>Z
s:je :	4@NMBn
s:je is	F>D??e
s:je loopt	KEeKK:
s:je op	?f8^@@
s:jeweil lastschrift	BbJMK?
s:jeweil ¤	UaFMH?
s:john ⏎	ANEOKf
s:juror ⏎	?M>NZU
s:jury on	LOAOEg
s:jury ⏎	EM9G[T
s:just the	HOJOaB
s:k ⏎	4EaL8W
s:kan en	FL1Zb3
s:keer #	cYFKI6
s:kindly by	RNHHa9
s:kindly the	QM8LQW
s:kindly this	]NJKV:
s:kindly us	EJ[=QW
s:kl ⏎	@KZKEL
s:konto :	5aMNOU
s:kontoauszug #	CLIMKa
s:ksh ⏎	ZE5D8Y
s:kundennummer #	@HEIGc
s:kyle born	LKAMJd
s:können bis	9MH4[U
s:kündigung bis	AN@dC?
s:l #	JNDNMa
s:la #	ac5R7F
s:la .	Q;2M]T
s:la :	1?Je6M
s:la a	WG;V@O
s:la abre	@G:K?k
s:la ante	WF7VPE
s:la de	aX<DBQ
s:la del	.;2.ef
s:la des	SGA[4a
s:la di	c^^<12
s:la disdetta	EJ0?Gp
s:la du	X@NVTC
s:la el	bRU4>A
s:la en	EWh=:B
s:la entro	RI5k1=
s:la est	GZ;K>Z
s:la il	c:I><S
s:la in	?KVJDR
s:la la	:G[=ZN
s:la le	TQR;GO
s:la pour	ODSF[@
s:la que	4?T@Qa
s:la rata	Z:2C;X
s:la se	DH?:3m
s:la sera	>a@K>U
s:la termina	FG_L@L
s:la è	<@/]WQ
s:la ⏎	?G:GZQ
s:laat ons	GLXUI=
s:lane ⏎	HK9KVU
s:larch ⏎	;IJLKc
s:las :	<I]EKP
s:las de	bCELAD
s:las del	BH=G_J
s:las empiezan	FF>IO[
s:last #	HdEML<
s:last .	NNkNK4
s:last :	CBO=*b
s:last by	VE8H6[
s:last day	EAmE7=
s:last for	_9N>^9
s:last is	KIdGP=
s:last of	M?V;(Q
s:last receiv	AMCMJe
s:last to	G@;ck0
s:last was	;H<G<k
s:last with	HJ_G[=
s:last without	cNIME@
s:last work	CL/J>u
s:last year	?K[MBO
s:last you	UM^MA@
s:last your	9EaI<M
s:lastschrift {x}	BaKNL@
s:lastschriftmandat .	O=EDCb
s:late of	dEINJ@
s:later #	LLAaCI
s:later {x}	<JCMOe
s:latest .	7GIK;n
s:lawn ⏎	@F=H?i
s:le #	W<Va/@
s:le :	[??GQJ
s:le a	CA2B8t
s:le au	6HbP3K
s:le avant	RK8aO@
s:le d'ici	]CDH>X
s:le de	EOS7+^
s:le del	HG>[:W
s:le du	8AOI8c
s:le el	Q[KD6O
s:le est	HIU6C^
s:le et	ST6GVK
s:le la	4I?c3b
s:le le	<S5Z[E
s:le pour	YIQGa7
s:le que	TBIDb@
s:le sera	;QPBUW
s:le vous	QMaKBC
s:le {x}	DH@MUT
s:le à	CJ<Ge@
s:le ⏎	X2GY=X
s:lease is	:KaMKE
s:lease on	CKjET:
s:lease the	;MMNJZ
s:lease up	=KYLHM
s:lease {x}	UE8^;S
s:lease ⏎	IM;IJf
s:leav account	jW@II*
s:leav bank	cRBF]2
s:leav on	/AXEAa
s:leave in	hJ;A8E
s:leave on	WDTJ7M
s:left #	DLfKI9
s:left on	JNFMFb
s:left the	aL^L<9
s:left your	Q[_ME8
s:left ⏎	4B_C.W
s:leistung netto	BH_E@H
s:les de	XA8A0W
s:les du	XF=M<d
s:les le	XEAH@X
s:lesson on	NLYZ;L
s:lesson {x}	7HHL>n
s:lesson ¤	EI<F?j
s:let have	WG,8_E
s:let know	/ISWc4
s:letter reach	9E>_WF
s:letter {x}	ZJ>MKO
s:levy #	gJHKH<
s:li entro	FH@<]X
s:licence #	>KeK;@
s:licence from	ON=NNd
s:licence the	8HDJ@f
s:licence your	XN]MK=
s:lieu #	<eAGIE
s:liever ?	<HXaA5
s:lift ⏎	]I=@5T
s:lighthouse on	FN8NGm
s:limite paiement	bFFHLD
s:line #	6ASK?d
s:line ⏎	GMENJe
s:list ⏎	7I:LYh
s:lo ante	:M9aSR
s:loan #	VA-GZN
s:loan on	=IZMEQ
s:loan paid	=MKNMd
s:lodg the	bE:JID
s:loft ⏎	LM?LNb
s:look for	J>BI2a
s:look it	KF;JJ_
s:look the	BM@L7k
s:look to	ONIJbC
s:look your	:GHL8e
s:loopt m	EFR7=W
s:loopt op	I4cHDH
s:los #	BKCLGe
s:lot ⏎	XIBL9]
s:lr kxd	@LaL;O
s:läuft zum	LNaDKC
s:läuft {x}	DJPWY<
s:m #	CLCNBi
s:m on	TIeK8?
s:m ⏎	X:.>_N
s:maak bedrag	iFEHB6
s:madame ⏎	9?GIOb
s:maintenance the	[ObKN9
s:make #	=NJMHe
s:mar .	eOLNF>
s:may .	_NJLR7
s:me #	QD>K[M
s:me by	QJ;VZ;
s:me it	MOBKc4
s:me {x}	:JEL>l
s:medical ⏎	MNHO>g
s:member {x}	GMaJW<
s:member ⏎	:KXLJ]
s:membership #	lN_NM5
s:membership been	>KNFKY
s:membership on	WH8H?a
s:membership until	OOaJOD
s:merci nous	^K=WT9
s:mese ⏎	IF=I@f
s:mesi ⏎	D@9GR^
s:met .	A;<W@h
s:met jaar	JMJg=8
s:meter #	XKEN@W
s:meter bill	MOCONa
s:mevrouw ⏎	@HPG=b
s:midnight {x}	UG@MB]
s:mill ⏎	;B8KaU
s:minimum #	XIZE@L
s:minimum due	UE?IDR
s:minimum ¤	G=HHD^
s:mit frist	<I]TE<
s:mit ⏎	JNJNGa
s:mme ⏎	5FDLj<
s:mo #	CH=L9j
s:mois décembre	EJAMAf
s:mois le	BOa5BT
s:mois à	HKa[H9
s:mois ⏎	CG1^4g
s:mon #	EOANAm
s:monat wir	=VEHaV
s:money by	jNDJ>8
s:money the	fMZI>2
s:money {x}	;LCNBg
s:monsieur votre	JIgKF=
s:montant #	W@EKKS
s:month #	N<DGD[
s:month .	];JEAK
s:month be	_>>LIN
s:month first	+gAKIW
s:month last	_>>NMW
s:month on	KcKLFH
s:month the	/D]F5b
s:month you	@NZWFF
s:month your	7=UbCX
s:month {x}	aAnJJ(
s:month ⏎	WA'A5m
s:monthly #	d3:J?G
s:monthly fee	?JFMNf
s:monthly ¤	Ta9FHB
s:more on	hLLON9
s:more ⏎	<KH^=b
s:mot out	KMfOL:
s:motor ⏎	=LUOHc
s:moved on	;H<LGk
s:mr .	;<QF5j
s:mr mrs	9BHKGc
s:mr your	=JbMVA
s:mr ⏎	:GICSa
s:mrs .	Ff8E4J
s:mrs ⏎	6GSJA[
s:ms .	BFFKAa
s:ms your	<@HG__
s:ms ⏎	JHGM4i
s:mump #	DLEMEg
s:muss zum	QL?YBP
s:must in	wL<B6/
s:must it	?KC[NT
s:must left	9MkB4G
s:must lodg	BMZJ^4
s:must paid	bK?KBI
s:must receiv	aK>CXB
s:must the	3BJZZW
s:must to	VLC@VN
s:must us	PG-K^O
s:must with	EG4UC_
s:must you	2LWE9m
s:muy el	I;Q]7I
s:my by	oMI@U+
s:más el	^;5Z4J
s:müssen bis	CIh@9<
s:n #	@?0I@~
s:n .	DMAK<n
s:n osei	WE<JKM
s:n ⏎	^@QE5N
s:nd #	c?INJE
s:nd due	M@MMEW
s:nd ¤	0iIMJa
s:ne pas	I91LAi
s:need #	uDDB;-
s:need be	7KbDWL
s:need by	nL?G7=
s:need know	EL]]=@
s:need pay	AJ<GBe
s:net #	#CILI|
s:net days	gKFLI9
s:net ¤	9_MNNZ
s:net ⏎	mF<J;9
s:netto #	:D^D@W
s:new #	Wa:IAR
s:new :	7f5FTT
s:new apply	MK@NLd
s:new by	UA]D:E
s:new from	_F<ISR
s:new in	4A^G>]
s:new is	YX5H7U
s:new ny	fENNL;
s:new on	R7CG3d
s:new start	DJbNGE
s:new will	-27L?~
s:new ¤	lVMIH9
s:new ⏎	BGAK8o
s:next #	aP@HAK
s:next .	<C@GaJ
s:next :	Na_UL4
s:next date	Z=[G>?
s:next due	<4o;HC
s:next is	:21GWb
s:next of	4S[JTN
s:next on	OF9M7e
s:next payment	k3:JE?
s:next read	7=>F6r
s:next test	HE=Lk2
s:next to	VLAL:Z
s:next up	9E<KbL
s:next will	?c;MHJ
s:next ¤	R5D^<N
s:nicht verlängert	KOi7FC
s:nicht zum	QM;bG@
s:niet .	j8D<IA
s:niet ?	?ARSY>
s:night ¤	?IFMEh
s:no #	@EdD8Z
s:no .	]A1C,f
s:no :	e9.O6R
s:no after	:JcJCE
s:no be	@MRMFS
s:no cs	GNJNIc
s:no date	lDGML6
s:no el	HEY>WM
s:no fee	;L@E;l
s:no for	FA:H@j
s:no from	CK?KCn
s:no in	:L>]IU
s:no la	EK>_a9
s:no need	@OH@Za
s:no on	KFIC6a
s:no ⏎	LD2CQi
s:noch zum	AG]>2S
s:nog tot	EHM@UQ
s:non agreement	KOFLMa
s:non il	XDIW?J
s:non più	>=XD:Z
s:normally #	EOFNLb
s:nos du	JHGNJc
s:nos el	=>EHFf
s:not .	NIYJ[@
s:not :	TJdBF<
s:not after	1H]ICO
s:not bill	GK=MDe
s:not by	CFa8DU
s:not for	aLeHA3
s:not on	>I/HCr
s:not than	PEO8^G
s:not the	aI:Z4F
s:not to	=K-a5n
s:not you	<LRm7<
s:not ⏎	6=@JFt
s:note #	CMHOMb
s:note the	bL?KKB
s:noth pay	4JCMAp
s:notice #	CK=GEm
s:notice :	AK2@@s
s:notice the	9IPD=d
s:notice you	DLY7RS
s:notice ⏎	T_:I5P
s:notre du	YKAH@X
s:nous bien	aGBG;Q
s:nous le	IBOZU;
s:nous parvenir	aKNJIA
s:nous plus	6K/eQG
s:novembre #	=BBNIh
s:now #	m<SDa*
s:now .	GLHL=d
s:now until	eMYG:6
s:nr #	-<^H:[
s:number #	XEOH=O
s:number the	aIaLD@
s:number {x}	SM]M<J
s:number ⏎	VFLJ:W
s:nummer #	AJBMJe
s:nur bis	;IV[5N
s:nur ¤	AI5G?i
s:nächste fällig	85bIR7
s:o #	XL5KAZ
s:o box	FM>MId
s:obra el	EH[J<R
s:of #	USIF;S
s:of %	RIOJ:T
s:of .	VT:?IW
s:of account	U]?LJ=
s:of and	L?6H[U
s:of are	bL/G:X
s:of bank	X:WLDG
s:of by	RL?HaA
s:of company	>MFKQb
s:of date	6CaF;P
s:of days	aBYMH?
s:of expir	7C^LEH
s:of is	aDSJ<A
s:of lease	DL<NMf
s:of minut	8I<MDn
s:of month	QaL@;K
s:of must	IMa<KR
s:of new	<I<HaL
s:of on	J[aG-D
s:of premium	IZeHK6
s:of pro	]HMB@H
s:of season	;NBTCa
s:of was	8BHNIn
s:of will	MD)LXe
s:of {x}	Y?aE6H
s:of ¤	K5;MK^
s:of ⏎	f:k@@0
s:off #	CITM4[
s:off card	HS.C<]
s:off paid	<KKLKe
s:off the	ZI@]9I
s:off you	ZJ9I9c
s:off {x}	.B0FY^
s:offen ⏎	R<?K=Z
s:offic clos	CNFNIe
s:office #	9MS_AH
s:office clos	CNBLCe
s:office friday	^MJ@7_
s:office the	aJ6H8U
s:office {x}	7I8LWW
s:ohne bis	aK8T?V
s:old #	HN9ONj
s:old :	>D3JBv
s:om weten	GJE>Ae
s:on !	M_7B]B
s:on #	3SRDS]
s:on .	G@XPMP
s:on :	77GF;m
s:on ;	a=0AWM
s:on about	AIBL?j
s:on account	O:bG;C
s:on after	)CGF<w
s:on and	SUSK.P
s:on at	9EWGK[
s:on back	_D@K>K
s:on before	]?C[HG
s:on by	VI=KOT
s:on card	/5a_8^
s:on date	aFHNGE
s:on day	dE9I9E
s:on first	i89JW8
s:on for	SF[^3>
s:on half	?XaJBG
s:on it	9IKKZP
s:on just	QP>IER
s:on last	3BOKGe
s:on new	8jGJ>F
s:on of	WURK?E
s:on or	DKFJIe
s:on register	8L]MWL
s:on roof	BLaM^6
s:on so	fGZG0;
s:on statement	ZHCN^<
s:on the	1YNT]L
s:on to	O=dIY5
s:on two	8HHLCf
s:on unles	[MVX<9
s:on until	-D?7,q
s:on van	NL8L[N
s:on way	<aBK8b
s:on with	9HaLAH
s:on year's	ZH3Gi>
s:on you	QM9K_U
s:on your	XH_C8A
s:on {x}	6<N<Pe
s:on ¤	l^BLH0
s:on ⏎	BZX9PJ
s:one .	3IPK?o
s:one :	aH@I<R
s:one by	qMIMM,
s:one on	B7ZFAU
s:one out	6a@MHX
s:one the	>ARHaU
s:one your	<K]M@T
s:one ⏎	LJ6IBl
s:only #	/JLF>r
s:only the	^NdKC0
s:only up	<LnNI6
s:only {x}	BL=M@h
s:ons in	KI:IPa
s:ons op	FJaY:H
s:ons vóór	DM7YV;
s:onze van	EHGMJb
s:op #	:<cP;I
s:op .	a6(5bK
s:op de	ZT>L@I
s:op voor	7T_HDO
s:op {x}	V@AKUP
s:op ⏎	GIX=<Y
s:open #	EG9FVa
s:open :	9EAJYP
s:open the	?N3NUa
s:open {x}	VKEJm2
s:open ¤	@FCNKe
s:open ⏎	^@L@WA
s:opzeggen tot	LM;d8I
s:or #	CG=GaK
s:or .	LH>GT^
s:or a	hMIKE;
s:or after	QP>IER
s:or by	KD_=_,
s:or it	gMG@R@
s:or on	YKCD<X
s:or the	]I=;DT
s:or {x}	OCN7@b
s:or ⏎	[:;GSJ
s:order #	_U<M@C
s:order :	3aGMCK
s:order by	>JFKQX
s:order the	=IFN[a
s:order your	AJcOCC
s:order {x}	C?GM<l
s:ore del	=IcEDD
s:original date	ALFMAb
s:other #	L<BKA_
s:our #	T?=MMV
s:our .	BAZG1W
s:our :	-IELFt
s:our at	GL=MGd
s:our by	YI[RM:
s:our for	5J;LZW
s:our from	<KDL?j
s:our no	KO>A>a
s:our of	IK:KCk
s:our on	LEKI9^
s:our to	@LdLA>
s:our will	6IAK?p
s:out #	+?NJlL
s:out .	L[CH:a
s:out date	CKnNF4
s:out in	@GNOOc
s:out the	=X:BhO
s:out your	YZ-ECR
s:out {x}	aB5BMN
s:out ⏎	8?5JHs
s:outstand #	^J=M9L
s:over #	9JTL]P
s:over ⏎	:HGM?j
s:owe #	dB@FCD
s:owe service	?LYLGL
s:owe ¤	<CGLIj
s:owing #	mFMOG6
s:p .	@:WESR
s:p a	ADlKG3
s:pagato {x}	2H?EFm
s:page of	TB#H=b
s:page ⏎	>J=MZ]
s:pago ¤	SWINK@
s:paid #	D;2H7f
s:paid .	W>CF<X
s:paid :	<IYIIU
s:paid balance	fHNONC
s:paid by	YK?I:T
s:paid card	;>IJAk
s:paid full	KKcJE@
s:paid later	hNILJ<
s:paid on	eM1LOJ
s:paid or	dNIJKB
s:paid thank	@MKNK^
s:paid the	XG,FXL
s:paid to	@IjKH@
s:paid you	aH5HUJ
s:paid your	1E@LEq
s:paid {x}	MBUE9U
s:paid ¤	aIINCF
s:paid ⏎	P=LI7X
s:par .	MB=V0i
s:par le	P_XC:E
s:para ascensor	dHMIH=
s:para la	^I,]7M
s:parent .	^G@M[@
s:park #	CE^I6T
s:park a	JOCMAe
s:park ⏎	<KEN=j
s:part date	bJLOK?
s:part labour	<L[HEN
s:part the	XF8K[D
s:part {x}	bE]KJ6
s:part ⏎	]=OG=G
s:partir {x}	CZPD2a
s:parvenir le	TE<U6T
s:pas .	B?NA:f
s:pas le	VC8ND_
s:pass to	>NHOEi
s:pass ⏎	:JSF6X
s:passport on	GMOM@V
s:past .	=MGO>j
s:pay #	X9AH;W
s:pay :	3J9KGu
s:pay amount	hJCMF9
s:pay before	NMAJ=Z
s:pay by	gJQHD>
s:pay first	KaLON>
s:pay follow	sGMNL1
s:pay on	@EBKFc
s:pay premium	^MaOI7
s:pay the	NIEH6Y
s:pay to	cC?MMD
s:pay until	6NSLKe
s:pay your	3a>H:f
s:pay {x}	0G<Gag
s:pay ¤	V7?HXP
s:pay ⏎	>?8LAh
s:payable #	X9;JUP
s:payable two	gKLNJ:
s:payable you	VJ>L@T
s:payable {x}	8BaNIb
s:payment #	Tj9E2>
s:payment .	iB:>FF
s:payment :	988I<n
s:payment account	r;KMF5
s:payment be	B]8E=[
s:payment by	tH@JG,
s:payment date	a7DKBI
s:payment due	@aCMCW
s:payment for	[;DLLN
s:payment on	-daLKQ
s:payment reach	CHE33i
s:payment to	N@DKBY
s:payment you	FCBJAa
s:payment your	DlaLJ(
s:payment {x}	O<6IK[
s:payment ¤	KO?GVT
s:payment ⏎	j57C8A
s:penalty ¤	nLFLJ5
s:penalty ⏎	UNGM@[
s:pension #	&JJMMz
s:pension ⏎	FI=K]I
s:per #	;[V<ZD
s:per .	bIXHT:
s:per {x}	AbKML@
s:per ¤	g>T_B4
s:per ⏎	[PSD5G
s:period :	?K3KLo
s:period the	@KNHB^
s:period to	S?[^?A
s:period {x}	HKaD8I
s:period ⏎	?J_IaA
s:periodo :	XD8GCQ
s:periodo facturación	DN>MIh
s:permit the	GNbMCB
s:permit to	NOoOM1
s:pet ⏎	Z;KD@V
s:place the	TLaLY9
s:place to	SK@Cc>
s:plan #	UW_U/?
s:plan .	CJh>>@
s:plan :	^89FUK
s:plan by	@A1>[a
s:plan on	V2I=<[
s:plazo el	mF?E>3
s:please and	@MYHC^
s:please as	sGMNL1
s:please before	PM[a;1
s:please by	dH>M;W
s:please in	NN@Mg3
s:please it	HGA=j#
s:please that	aM=IOC
s:please the	.[FAyF
s:please this	aJS_8;
s:please us	sG1K>C
s:please within	6KdNMa
s:please your	AFfDb<
s:please ¤	aEHIBG
s:plot b	BL7KDl
s:plus .	;AKE<e
s:plus le	Q<ITKO
s:pm #	DLEMOa
s:pm {x}	8I<N^N
s:pm ⏎	8F@MSa
s:point #	BH9B>n
s:policy #	>GEHJb
s:policy .	6IXHKU
s:policy :	BIgRB=
s:policy renew	DGBPCg
s:policy {x}	^KuJK&
s:policy ⏎	AK1KIu
s:por ante	YB<?d8
s:por años	GCdIDB
s:por banco	SfFKF2
s:por de	V7NA:b
s:por del	EK4K;s
s:por hasta	=J8UP[
s:por ¤	=L:f@D
s:portal we	aGJNKE
s:pos zeitraum	BH_E@H
s:post you	@LYL8Y
s:pour an	ATWO@O
s:pour ans	@KgAW2
s:pour le	OFdW6:
s:pour mois	>ZM[>I
s:pour {x}	bBAIS?
s:precio hasta	=BD=8i
s:premium #	aT[HC<
s:premium {x}	8JaM;Z
s:premium ⏎	Z<<IDP
s:prend le	CEaHCF
s:present runs	LNaNN;
s:president title	EMENIa
s:previou ¤	4GNNKl
s:previsto el	@FEHZO
s:price #	cCNEEF
s:price one	DM>NDf
s:price to	MG>IHa
s:price until	?IVLKP
s:prima ⏎	KK;LGg
s:primo del	KNFNIa
s:print :	=MGM<o
s:prochain :	WK9Ia?
s:prochaine vers	FHHKBc
s:property #	9MCMLn
s:property ⏎	rMGL?9
s:prossima cialde	JHDMDd
s:prot #	INGOLa
s:puede en	X@CAPQ
s:pump ⏎	FJ8N]X
s:put on	hC7FN>
s:put right	c[BJ><
s:période du	CX0LIk
s:période {x}	IHBNJg
s:quarterly ⏎	aICLHF
s:que a	WV5T:U
s:que el	LNQS8S
s:que en	5Y4YdE
s:r #	k<:C3G
s:r .	_J@KBI
s:r adeyemi	4kHII8
s:r ⏎	UL:G5Y
s:ra ⏎	BEEMDg
s:ran on	EL9MKf
s:rata euro	J<GMJa
s:rata importo	[;BF<I
s:rate from	9D=NMp
s:rate your	0XnLG6
s:rate ¤	gCJNL=
s:rate ⏎	<APICf
s:reach .	dE:FAE
s:reach by	TB@DNV
s:reach no	SNA=UT
s:reach on	;IRG@e
s:reach secretary	BE>U_C
s:read #	aLIMEE
s:read :	DK>MaN
s:read {x}	TK;MD_
s:read ⏎	@F>G@f
s:receipt #	CMENEh
s:receipt :	FMGNFi
s:receiv #	QECL?Y
s:receiv by	?NNNIb
s:receiv payment	?MPPPb
s:receiv you	cLLMM?
s:rechnung #	8A8GBq
s:rechnung fällig	s:3K?/
s:rechnungsbetrag ¤	iJJNM:
s:recibo #	Y:EHHX
s:ref #	:HLKAd
s:reference #	kI7JA:
s:refund #	CFAG:f
s:refund ¤	:JJNIg
s:register :	>KaK4P
s:registration on	aKZIE:
s:registration {x}	aHiK@/
s:reiseversicherung am	CHY<VM
s:relevé compteur	DF<?^R
s:remain #	THcL?1
s:remain until	=NSLEV
s:remain ¤	JaCNN6
s:remind that	TMcKD;
s:reminder your	JKHOJa
s:renew a	DOBbFH
s:renew it	:IXEJP
s:renew on	D>R>L[
s:renew your	B?_?IF
s:renew {x}	EF;jP8
s:renew ⏎	_WKIK:
s:renewal policy	MO;LOg
s:renewal ¤	YKGa@6
s:renewal ⏎	l>LFJ9
s:rent #	k72J?C
s:rent due	gLKOF:
s:rent plot	GNENMa
s:rent the	_H=J<K
s:rent we	@NJOLc
s:rent ⏎	;OKOOf
s:resident the	CK;KGi
s:result be	@ICN@j
s:return #	gIJN?>
s:return by	?LHMaH
s:return slip	SKZZL/
s:return the	XK:JJU
s:return you	7IDM:m
s:return ⏎	GL^L?F
s:reward statement	LJ@NNc
s:road ⏎	<_NLc8
s:rs #	fL(EX?
s:rs .	]IDL>I
s:rs is	hNIMH9
s:rs ⏎	^C4G1Q
s:runs on	^Al@I/
s:runs to	SI5KIi
s:runs {x}	b?.TJ[
s:régler le	TFBG@U
s:röteln :	DLEMEg
s:s #	W8AEbG
s:s .	XD@E:^
s:s date	DMBH=m
s:s {x}	@JpLG1
s:sa ⏎	LLBMKa
s:said .	iFOLD6
s:saldo .	@JFMGe
s:sale :	AL?MJh
s:salt ⏎	7LCLg<
s:sans de	^FPS[2
s:sat #	=IEJ7p
s:sauf vous	HL@bGG
s:saving ⏎	AL:LEi
s:say by	2G39hX
s:sc ⏎	=KRLIU
s:scadenza ⏎	O4;CUT
s:scaduta importo	7KJOMk
s:scan on	3FFLVZ
s:schedul date	N?@FVY
s:schedule payment	eCMLI<
s:schedule period	KM2OOp
s:school by	^NMK>X
s:se .	DG?IBj
s:se ante	DD<C=e
s:se el	=PTHGS
s:se en	TG4>aP
s:se le	9Ma:?R
s:se por	U8F^1O
s:se renovado	aL>9[9
s:season #	CWa^>8
s:second #	nJFKD3
s:second due	IKKK=]
s:second on	fDCJB?
s:second ¤	TBJN^8
s:second ⏎	bJXK;<
s:see by	aJCK9H
s:see in	_NBL=L
s:see on	XG9L3U
s:see one	HMIOMa
s:sehr frau	<[PA5S
s:sehr herr	DIY>UM
s:send #	dJIH5T
s:send a	7N<Zb7
s:send back	6LaE>R
s:send by	aI8FJH
s:send the	MM<GdC
s:send to	WG?MNP
s:send your	VLQLZ5
s:send ¤	QEHK<V
s:sent your	=KBM<k
s:sera .	a>MEMJ
s:sera de	<YbFH@
s:sera le	;hAC/Q
s:sera pour	<P8I@h
s:sera sur	8[@DTQ
s:serial #	>HVLDS
s:seront le	8@]JDU
s:server #	CHLNOa
s:service #	eLQLDB
s:service .	CL>MbI
s:service :	0?X>-a
s:service done	MNFOMa
s:service for	gIALH>
s:service on	6GqK<3
s:service s	4G_ICJ
s:service {x}	5FdJ8N
s:service ⏎	.D_E1S
s:session #	ZL[NE>
s:set on	M<BJ>e
s:settle by	aL?C=M
s:sex ⏎	LNANKa
s:shall credit	@FHNHe
s:shall on	3DUACW
s:shall the	[AZH@C
s:share #	aJGNHA
s:share the	H[>J>[
s:should by	UF8I3Z
s:should in	WLGI-Z
s:should it	3LELCo
s:should with	MM;HQX
s:show #	?K?J^O
s:show the	^ZOK<B
s:show your	7GDNBj
s:shut #	^LDM>H
s:shut {x}	HNBOCh
s:si il	0N]6*T
s:si le	?I>O?b
s:si ne	TJBVO@
s:sich .	@I;WMV
s:sich bis	;L9;eR
s:sie #	AE<B3k
s:sie am	HBJ;UZ
s:sie aus	CIMMMa
s:sie bis	FF2[YR
s:sie bitte	aK88a6
s:sie das	YEI;GY
s:sie den	e=:][*
s:sie die	VU?GaA
s:sie im	DHaT3@
s:sie kündigen	LNaAJE
s:sie nicht	3a1cHH
s:sie uns	DK?c8U
s:sie zu	h7ILG>
s:sie zum	LJ3Wa?
s:sie ¤	jS:AD:
s:sie ⏎	aJANJF
s:sign before	@N<IUZ
s:sign by	8I3TMe
s:sign the	<K>J6n
s:sign {x}	TH;F?a
s:signor ⏎	<K=FVb
s:signora ⏎	IJDJCe
s:sin #	?KCMLh
s:since .	EHeJ^4
s:since ⏎	<HPJ@Z
s:skip #	CNEONc
s:slip ¤	jNLM:@
s:small check	BLMOOa
s:so #	d@EKED
s:so have	TNU?ML
s:so is	PL>L;a
s:so it	bKYFO1
s:so sie	DMO^8W
s:so the	DLa[7G
s:so we	aK@FME
s:so will	1abMEA
s:so you	WIRGW@
s:son le	?EQE6a
s:sort by	iNILB;
s:sort out	aNFK@O
s:spend #	;JCMAk
s:spring :	hNOON:
s:st #	]A@NKO
s:st due	sLOON-
s:st hospital	?CALeB
s:st notic	GMKLAb
s:st paid	BBIMFf
s:st scout	LNFMBh
s:st ¤	AlHMJ(
s:staat op	?ZaFPE
s:stand on	QMeMM<
s:stand ¤	X@BMML
s:stand ⏎	=N:OCo
s:start .	UHLJ?X
s:start and	CNcNGA
s:start on	W<;Jd>
s:start {x}	1FOA;]
s:start ⏎	<F_F>N
s:stata il	DLCLBa
s:statement :	GK:MGh
s:statement account	8K>MIp
s:statement be	CFDNIf
s:statement for	@MBNJh
s:statement the	?OCNaK
s:statement this	HN@OMe
s:statement to	LM@NFd
s:statement {x}	AI8JFm
s:statu #	^B5HGK
s:statu ⏎	GM>NBe
s:stay until	9K?C?i
s:stellplatz geschlossen	INgHA9
s:steuernummer #	ANEOMe
s:still .	cNBLFC
s:still after	aK=LEI
s:still on	aIDMIB
s:still the	R[=^T4
s:stop tell	BNFf0^
s:stop the	<W]KHH
s:street #	CK>LGf
s:street {x}	GN@N=i
s:street ⏎	fJ=J4F
s:student is	HLOH9[
s:su .	:9?CVa
s:su ante	OL<Kd9
s:su de	>Si<3U
s:su del	DIGHDb
s:su el	aRF=Q?
s:su es	:@hCAK
s:subscription on	6eVaF3
s:such .	9J;J@l
s:suit ⏎	DBCNHd
s:sum #	V@@KIT
s:summer {x}	mKKOK4
s:summon appear	BOCN>h
s:supply fit	dNOON;
s:sur compte	KR9<YN
s:switch on	?BWFJR
s:számla :	l</@.8
s:t {x}	G>7[;a
s:take #	?k:GIB
s:take from	Z0HLKY
s:take on	S:;I;a
s:take to	iK=DP6
s:taken the	RA?MAW
s:taken your	Qf?FR?
s:taken {x}	FL@M_G
s:tard {x}	]C9A.k
s:tard ⏎	HJAN?g
s:tarif #	<WQCFS
s:tax #	PA<H>a
s:tax first	dMOOO<
s:tax for	@L4MBp
s:tax if	pOJMI0
s:tax payment	jLOOM7
s:tax to	4KVMFO
s:tax ¤	HH>ML[
s:tax ⏎	XENI;P
s:tb #	?]RILG
s:te .	OCED=c
s:te :	N;7]6T
s:te el	5>^@6W
s:te op	qW9C07
s:te tegen	hGDLE:
s:te vóór	EHFE<a
s:te ¤	fKJJJ=
s:te ⏎	HBRD@[
s:tel #	DNDNIe
s:tell before	INFJb?
s:tell by	3G0a^'
s:tell office	8KFW9f
s:tempo a	]D6A>X
s:ten days	2N6DIq
s:ten op	P;T^M;
s:tenancy on	IM4NIm
s:tenancy the	7K^LHG
s:term #	q>UDK1
s:term :	2HHE9d
s:term date	Y?AHGM
s:term due	uIAL93
s:term fees	I>@IDa
s:term for	ULaLA?
s:term month	@K_IKG
s:term on	9JhL>I
s:term rs	aODNLB
s:term this	DLCNNa
s:term to	KLRJ<S
s:term {x}	2IMG4l
s:term ¤	mKMNM)
s:termina {x}	E_6=AS
s:teruggaaf m	0HLMNn
s:test on	DC5KaS
s:test {x}	CLaNFE
s:test ⏎	?IFKWX
s:than .	OI@JFc
s:thank !	CHHM>h
s:thank .	WK8LOS
s:thank choos	jDBNM;
s:thank for	KD@IPa
s:thank your	<MGN]S
s:thank ¤	rLNOO.
s:thank ⏎	II=I:_
s:that #	jCGG9D
s:that by	[I/?a<
s:that can	:MJE,i
s:that due	PM;L?[
s:that have	[L:Y[B
s:that hold	SJYH5P
s:that is	QFd^=3
s:that passport	NOrME.
s:that the	7HZId<
s:that to	EIKI5c
s:that will	@NKOMc
s:the !	CI9FYS
s:the #	X<Z?BO
s:the .	a(INHQ
s:the :	V;O@DR
s:the ;	VMM^6A
s:the ?	YK@GAW
s:the about	3L9LaY
s:the above	[JRS4K
s:the account	nG7DW4
s:the after	cY[AN.
s:the amount	V:=F@a
s:the and	P<S9]H
s:the are	FD)9?l
s:the as	TMWK>O
s:the asking	0MEH?p
s:the at	nE@?&G
s:the back	HDn?7C
s:the before	iQ4KO>
s:the begin	]MbNC;
s:the being	RA^I?E
s:the below	PI:FN_
s:the book	iK6L?>
s:the box	Z<PK9R
s:the by	Q>FMd=
s:the call	aJDE[>
s:the card	-XpF6>
s:the centre	9J9C:q
s:the certificate	FMbNGC
s:the clos	oGOHY+
s:the club	NKZM>Q
s:the come	aD_I:>
s:the company	[L6LET
s:the cost	qMGMA*
s:the course	;J:L]S
s:the date	II:@Gi
s:the dated	KH6IEb
s:the days	fK2I@G
s:the debit	4WDFFX
s:the desk	YL9JYF
s:the due	@G7J/n
s:the ended	AM?NLe
s:the ending	VdWC?8
s:the family	ILdMIB
s:the fee	bV6C;F
s:the finish	9LmMI7
s:the flat	8L:NEl
s:the for	NB7NYY
s:the form	7K?[c2
s:the from	=DUHUS
s:the fund	bL?J8J
s:the gate	:LDLGf
s:the give	^K9J<K
s:the go	AGYI9a
s:the goes	V@GJ;U
s:the half	mLJN?5
s:the has	PB;."q
s:the holiday	QG>LDY
s:the home	MM=W=e
s:the house	TJ?KIX
s:the if	BJ?PS[
s:the insurance	IKlNL5
s:the isn't	mNCF?6
s:the itself	VBTG=Q
s:the know	BM@<aT
s:the last	<KDJ@c
s:the latest	VJ4JPT
s:the lease	9aPKAJ
s:the leav	R;<KFa
s:the lesson	QIZG9K
s:the letter	fIKMJ<
s:the licence	@MVL?Q
s:the line	BKGMAd
s:the list	4HEGcL
s:the man	ZJEK;M
s:the meet	bKIL9E
s:the money	bE>K>E
s:the month	>IYKES
s:the must	;FCP(r
s:the no	7HM0aa
s:the not	SL@I3W
s:the number	GKaJ>B
s:the off	BKEMEe
s:the office	bFIJg*
s:the officer	ANPFj3
s:the op	TLCM@S
s:the open	<J?J9o
s:the or	jKQ_41
s:the orchard	9KHKAm
s:the out	ZL8JQR
s:the park	FN=FAe
s:the part	<G7D8m
s:the payment	FXcK4I
s:the period	XE@FC[
s:the person	@KQME]
s:the plan	@HgG;@
s:the please	VJIM:_
s:the portal	PGTWT?
s:the price	YY_G;7
s:the r	_J?L:L
s:the rate	EaaMHA
s:the rent	aG6LGK
s:the report	1J[IaF
s:the road	EB=J_K
s:the runs	/GFF?d
s:the safety	KO_NT?
s:the service	WMSK[>
s:the shall	@ECJCg
s:the should	/KEFVd
s:the shown	ACNNLc
s:the shut	YETI:K
s:the side	<NAMBj
s:the slip	RFWC]:
s:the so	LCR=TS
s:the st	jH@MJ:
s:the start	WHAM-[
s:the stop	9EaG@L
s:the sum	UB<F@X
s:the tax	dI9LI@
s:the term	BCLR8]
s:the th	Xa1H5L
s:the that	BC/ATi
s:the the	^9=G9M
s:the three	ZL:MBZ
s:the time	VTPH@I
s:the to	U;PODM
s:the two	bH^LG6
s:the under	MIZc@6
s:the until	7>V>aI
s:the was	(IVJQX
s:the we	gE@I?C
s:the which	dMEL?B
s:the will	A/2A<|
s:the with	W?S:a<
s:the year	Q<]V9C
s:the you	P>JC1^
s:the {x}	UKBJ>a
s:the ¤	ci6F96
s:the ⏎	W6G9_I
s:their to	JK<KSa
s:then #	X9HMJU
s:then on	c<FOII
s:there be	@JBM>j
s:there noth	>I=ODk
s:therefore on	aNYLL=
s:these :	o=BMK4
s:this .	m;%9YG
s:this :	PCT>7U
s:this agreement	KM?MKd
s:this cover	XG*CFn
s:this ends	LLpGM;
s:this expir	=JSLJU
s:this for	@LaLEK
s:this is	ACYD1Z
s:this shall	8GXF?T
s:this since	FNBNLd
s:this the	]GWH9E
s:this to	DJGEIc
s:this what	1hHNKG
s:this will	;KYNKT
s:this with	LKWJ<V
s:this your	KS@MEV
s:this ⏎	HL?MGc
s:three .	XALB3T
s:three :	I5@IFa
s:three of	XGCL@S
s:three ⏎	kILOF9
s:through .	YKVK>I
s:through door	O??HAe
s:ticket #	<KYN@a
s:ticket the	QLZJ6R
s:ticket to	>JJHbA
s:tien el	<KY]@6
s:time to	]MCSP>
s:time ⏎	THRG9^
s:tip de	LK@MHb
s:to !	UFaIDE
s:to #	YaU=N?
s:to %	BI7NCn
s:to a	@>:-qF
s:to about	KNFMGe
s:to account	'Q<KAt
s:to again	:N@IeM
s:to am	AL?NAn
s:to are	^N?c8?
s:to as	@MHLbF
s:to back	^M=LUC
s:to bank	E7:HTa
s:to before	NF/RJ[
s:to by	GB,JXa
s:to card	AP:_2b
s:to check	6JVOLa
s:to clear	iNJND8
s:to clos	:NFN_N
s:to close	<IRG@U
s:to effect	ELbLBB
s:to end	3FaF?P
s:to for	8[REdA
s:to form	UMEK7R
s:to free	>MTLFU
s:to from	RH?KJ]
s:to given	cK=H]1
s:to hand	KIAFbE
s:to here	bOFNE@
s:to in	a9>YEM
s:to it	e4"a1W
s:to lodg	VJAJV@
s:to no	LdGGJ@
s:to of	AM_Ma:
s:to office	NNFI]?
s:to on	J<E;Df
s:to our	4K]ASK
s:to out	3D_K<P
s:to paid	eD:F;F
s:to pm	CN_L^;
s:to public	BN>OBi
s:to r	<MMOIf
s:to saving	<aDNKH
s:to settl	xJ:K7+
s:to so	9MaPWB
s:to tell	>OL[?a
s:to that	KJA]6^
s:to the	=<KYHa
s:to this	gI:I2F
s:to to	^^SOa4
s:to until	#D[;i=
s:to up	/<[C]F
s:to visa	TT:MDQ
s:to we	7L5Qa[
s:to who	?NCNUX
s:to with	_INVI8
s:to without	aMDKZ;
s:to you	"F<@Q~
s:to your	b/YF9K
s:to {x}	4GY@;]
s:to ¤	TC?D5Y
s:to ⏎	9R2Z^P
s:toll :	Ba4G]C
s:too ⏎	?]DHHO
s:top up	iD>NG<
s:tot .	I[TLZ=
s:tot met	B7W[FJ
s:tot uur	JH[J_;
s:total #	S[;E5R
s:total .	aIJM@E
s:total :	>;IM@j
s:total pagar	n>:NN9
s:total pay	pINON0
s:total ¤	Jb-BUJ
s:total ⏎	bG@LFG
s:totale ¤	IV2JKX
s:tour #	PLELAa
s:travel ⏎	5EMAZR
s:tre .	VB@L>V
s:tres de	aSIL[/
s:tres igual	U]FMK8
s:tres ⏎	?JZD7T
s:trial on	a?PFEM
s:tried collect	DKOOOa
s:trip :	=LeMH@
s:trip the	]IAI;X
s:troi .	I;AJ]U
s:troi :	U@9KGS
s:ttc ¤	Z=JLMT
s:tu .	;F.[ZW
s:tussen en	@F;K=l
s:twee termijnen	QaEKAD
s:twelve month	:I[MKK
s:two #	JF7NFf
s:two .	T7oI;8
s:two :	h@=K@D
s:two and	:KMHVZ
s:two before	Ga^<=8
s:two for	3JAIaP
s:two from	EK>MdC
s:two of	Q_>KFH
s:two ¤	R>_GLG
s:type .	:KAK>h
s:u #	c:LJa<
s:u .	DGEJ@e
s:u de	MFOa4O
s:u een	BH4bYC
s:u het	GU;E@a
s:u niet	=DBWRQ
s:u op	]=9XNF
s:u vóór	7L6gCQ
s:uhr ⏎	@I<JYZ
s:um bis	hLD>;G
s:um jahr	HNAaKF
s:um monate	DN>aIH
s:un .	*0aRMM
s:un a	aJHVa5
s:un ante	UKbP6<
s:un avant	9AXKQJ
s:un de	CF0[e?
s:una .	ZEPX7D
s:und bis	TJWH?Q
s:und ⏎	9D1G6u
s:under #	>LGLKa
s:under plan	FAAe>O
s:under s	XG;JDU
s:unit #	L73HD^
s:unit on	=J;NAl
s:unit ⏎	:]aL?C
s:unles #	hM?LG>
s:unles hear	2J<hT;
s:unles is	aI5d@7
s:unles receive	QH@PYJ
s:unles tell	BLEg:H
s:uns .	CK7JCm
s:until .	4WGCHa
s:until :	:MeLG?
s:until and	GN<][@
s:up #	F[T=.Q
s:up .	E[?J<Z
s:up date	^NYJB=
s:up due	5C<Jo1
s:up the	cCPH1H
s:up {x}	>>5F)x
s:up ¤	1.?L]i
s:up ⏎	UH_K8I
s:ursina geb	JI>KHd
s:us #	^;JF_B
s:us by	QITaC4
s:us close	BKTe8F
s:us later	^N>SSA
s:us look	@NHLcA
s:us or	QN^GB9
s:us that	BI:KDm
s:us the	aWVY-<
s:us this	kMHJ9=
s:us you	JM:EdH
s:us your	^J8BL]
s:us {x}	/Fa:-m
s:us ⏎	ZH<I@U
s:usd #	CHKMNb
s:use by	5GnD6B
s:uw .	9=9FRa
s:uw :	ZK[JQ@
s:uw is	>7W8H^
s:uw op	QBIT5Y
s:uw van	;E.C]W
s:uw verloopt	JLhET5
s:uw voor	;MP_GK
s:uw vóór	8L4EYV
s:uw wordt	SH;TAa
s:v #	>L@J:g
s:v ⏎	GI8M@j
s:va entro	REHJaD
s:va {x}	<b:I?N
s:vale al	AGbB4J
s:valid :	<HWG?N
s:valid {x}	FIeJ9B
s:validity {x}	LMjNI5
s:valido al	GMeFF<
s:value #	9F[KbC
s:van .	BF9HOc
s:van auto	ZF^KG?
s:van jaar	@D_FCN
s:van the	aIEL^:
s:van ⏎	TK:Ia[
s:vat #	ZV;NJZ
s:vehicle #	=JKL9d
s:vehicle for	?L[KLJ
s:verlengd opzeggen	MN;d>E
s:verlängert um	BN?aJH
s:versement #	];?GKG
s:vertrag bis	HMlC@4
s:verwachten op	c?IM^6
s:via #	>HPH=e
s:vigor el	8FaD9P
s:visa #	3XHME]
s:visa a	HIALHd
s:visa this	NMgOO9
s:vom bis	?@KA4d
s:vom und	IMCLJb
s:von #	LViIA3
s:von bis	VGWG7M
s:von eur	P0BIFe
s:von euro	T[;>BP
s:von konto	R_>GG6
s:von monaten	IMaELF
s:von wochen	>KQZDH
s:von ¤	V30N9d
s:voor #	4EOZ=U
s:voor eerst	>d>IFH
s:voor jaar	FUOE6Z
s:votre .	6=BTRa
s:votre :	DhS7]7
s:votre a	;F@@Ah
s:votre avant	WE;Ic8
s:votre de	IN]>QM
s:votre du	DHALHh
s:votre est	L6E4<j
s:votre le	LR;@=Y
s:votre qui	LIP@J]
s:votre se	BGbUC8
s:votre sera	FI^C>M
s:votre ⏎	=TGE<a
s:voucher amount	wGKNN(
s:vous #	>B<GFi
s:vous de	U=/a4^
s:vous jusqu'au	dE2Ha"
s:vous la	mDJV=J
s:vous le	QD=VPO
s:vous versé	BEGNJc
s:vous à	PD8@^V
s:want #	hK@F;@
s:want money	PLDK>X
s:want renew	OLcUB;
s:want stop	@M[[8[
s:was #	3_OKB^
s:was .	SDE?YK
s:was before	MO?NNb
s:was by	<B8GNn
s:was for	6LgKHI
s:was from	>JSNMZ
s:was in	4K@J[c
s:was on	PDYJ=U
s:was out	HO=OMf
s:was to	S?/H<g
s:was with	DKKMFa
s:was {x}	QH?N;b
s:water be	HL>OLf
s:we #	^<XD8F
s:we .	YY[E]0
s:we ask	[K_K:6
s:we at	TIAM<Z
s:we by	JT?HCV
s:we charge	lCFJI6
s:we clos	:LaLEK
s:we collect	GeDKHC
s:we de	>bHH?H
s:we for	aAMF.J
s:we from	5C.fOQ
s:we have	JIJgFC
s:we hold	]K6HTI
s:we in	RH9EUW
s:we it	X@BLEV
s:we off	SCHH<a
s:we on	TD6[ES
s:we op	9Y<CQP
s:we pay	/JKLZk
s:we send	:LFNKi
s:we the	a9?VHH
s:we to	J>4KBk
s:we you	.?cD1b
s:we your	U8*KUc
s:we'd grateful	gMLLC;
s:we'd to	<L8aH[
s:we'll again	SBGK<W
s:we'll it	D*O=_R
s:we'll on	_;UJc4
s:we'll the	TO4S,X
s:we'll this	2dHLFJ
s:we'll to	WFSA5^
s:we'll you	4I6LJs
s:we'll your	Z]7C4G
s:we'll ¤	<n;II@
s:we're from	ELKOLb
s:we're on	QMBI8[
s:we're our	9KQKI]
s:we're the	[L;JFP
s:we're to	^G>Na>
s:we've on	?IZMJV
s:we've you	<MZI=[
s:we've your	C@,DBo
s:week .	Z@WC]2
s:week hour	<KOOOe
s:week on	aaOEg&
s:week the	JDeN@G
s:week you	KE4I9h
s:week {x}	;J[M-_
s:week ⏎	RFDK>W
s:welcome ⏎	KN=OKg
s:wenn bis	NIJ_=F
s:wenn nicht	?KlG:2
s:went on	>>=NGn
s:were for	[O;MEW
s:were on	HE;JAe
s:were until	aO?NFN
s:what left	e[?MH3
s:when spend	JNBOOb
s:which #	7DcMGC
s:which be	bX:M=H
s:which due	8LLMDc
s:which have	@ONNLa
s:which on	Z[9KYJ
s:which to	aL>MCO
s:wij het	GW<a=O
s:wij u	mG7AT8
s:wij uw	XEPY5H
s:will a	>IANGh
s:will added	TW;MES
s:will at	9F[HUP
s:will automatically	*gR?KM
s:will back	:JINBg
s:will be	Q6QD>Z
s:will between	IIBOGh
s:will by	3cBLAb
s:will cancell	RJdEG>
s:will charg	"rHR=9
s:will clos	<FPMC]
s:will collect	>_@L@M
s:will credit	8CANMl
s:will debit	gJ3I?D
s:will for	T@dH<>
s:will from	Xd9E@;
s:will hand	7I>NGn
s:will held	<KIN^L
s:will in	G>QC7a
s:will it	W;/B,i
s:will longer	9JbKBE
s:will made	4JLOMm
s:will mail	@L;E[O
s:will off	a:JI=M
s:will on	a>@AaJ
s:will open	aJaLA>
s:will out	APHJ:b
s:will paid	BB<LIg
s:will post	>M@OCi
s:will put	i>@LD=
s:will ready	AH>N]N
s:will releas	@IANCh
s:will renew	GFAEIg
s:will sent	REEM?[
s:will shut	:J5LCm
s:will taken	ab5KB7
s:will the	PQWC2O
s:will to	E;nGX4
s:will with	@I[MHO
s:will you	4AaF0g
s:will your	KYK@3O
s:will ¤	@b:[GJ
s:wind on	<J]JDK
s:winter ashore	EKENHb
s:winter is	aKUN@C
s:winter payment	4MGMDm
s:winter {x}	EL:LDm
s:wir #	a5EJDO
s:wir :	Q;?F;]
s:wir ab	9dGHDD
s:wir am	5Z7[8U
s:wir den	F[VJX@
s:wir ihn	MbDGI@
s:wir ihnen	a?;DaF
s:wir ihre	cI8JCW
s:wir sie	b?@G7I
s:wir um	HJB=bF
s:wird am	>a<GIV
s:wird bis	?C@IDf
s:wit uw	JH?IGd
s:with #	U;_JQH
s:with .	aF@E[D
s:with :	[L:MEU
s:with before	dI3BSG
s:with card	WBLB7X
s:with check	bFXLI9
s:with employer	MN@OKd
s:with for	KKSI8a
s:with from	2AWDCW
s:with is	T:UITI
s:with of	bNHOG@
s:with on	_C^X69
s:with payment	RdGOL;
s:with wage	5FAJ:m
s:with will	AHkI]1
s:with ¤	:EBLJj
s:with ⏎	GLAJaH
s:within hour	?OKLZa
s:without up	GJO=b5
s:word due	+JBKt5
s:work .	^@2JRO
s:work :	@KdL=C
s:work on	MNCPLa
s:work the	;MFJ=c
s:work your	CM;NHj
s:work {x}	?HAJYW
s:world day	@J;LXU
s:worth #	<E^NJM
s:would been	:NLNKg
s:write us	AMHaP:
s:wrong us	BNHKf<
s:wrote you	KNINKa
s:x #	jWZJP.
s:x ⏎	TGaGX<
s:y #	QG[=6S
s:y .	5X0cMJ
s:y de	>I[;5V
s:y el	=XnBA-
s:year .	<HiGZ-
s:year it	?J^YF:
s:year n	WE<JKM
s:year on	TF[H;F
s:year the	/^XY:H
s:year to	9GRYOP
s:year you	?C]bB7
s:year your	7FZW8R
s:year {x}	bE8E>U
s:year ⏎	K6Y<ZE
s:yearly advance	DLMNNa
s:yearly of	WW;NLM
s:york #	fENNL;
s:you #	%>YB,|
s:you .	S6]5RG
s:you :	aARER@
s:you ;	2ITK<e
s:you a	3AJXQ_
s:you after	;GNH@d
s:you ask	9OFJcI
s:you at	7K^M;Z
s:you be	=BhCW<
s:you before	DC-NNa
s:you book	?NWNBS
s:you by	SI2PGY
s:you cancel	7JJITY
s:you come	5KEF][
s:you do	;Z0EeR
s:you for	N>P@LU
s:you get	NL3K2k
s:you have	BCa5%c
s:you her	_I?K[A
s:you in	_AkB/7
s:you is	:OjLY3
s:you it	x>R9K"
s:you later	4MXa5V
s:you leave	DNH_9X
s:you make	]N8E]<
s:you me	cH5J1U
s:you more	INLbF9
s:you no	<L_J;]
s:you not	&FSZAe
s:you noth	0ALLDo
s:you on	^=?<KU
s:you our	aMBNDE
s:you out	9BT[[>
s:you paid	VI;M?U
s:you pay	iH5?5E
s:you requir	XKdE@;
s:you see	/CGNFs
s:you send	6JaE,i
s:you stay	<NhJBB
s:you still	<JMP5a
s:you tell	BM6Sa>
s:you the	p8I4U:
s:you through	dK<HBD
s:you to	OQhTC5
s:you two	7J[K?X
s:you until	X[B_F>
s:you up	_G<BBT
s:you us	JSDa?Q
s:you use	DJcL;J
s:you will	;[]MDA
s:you with	0E[>FW
s:you you	4IPLbI
s:you your	_CG7MM
s:you {x}	5ANLUW
s:you ¤	579C/x
s:you ⏎	XA/_CL
s:you'd to	]JJ^>H
s:you'll it	8MUMGd
s:you'll paid	1DBNKq
s:you'll the	/KOKAl
s:you'll ¤	;FDMNh
s:you're .	VG?BHV
s:you're the	WL?Le:
s:you're to	%AL=[^
s:your !	8I9LfH
s:your #	W/fB/F
s:your .	N4aARK
s:your :	aICBIJ
s:your ?	>J??gM
s:your account	JcEGNG
s:your again	f76JCM
s:your agreement	h?aMM4
s:your aid	EM?NZZ
s:your and	KaF<UQ
s:your are	ZFhI16
s:your as	M[ZF>E
s:your at	aB]@^3
s:your back	^G.WPD
s:your balance	?J^ONG
s:your before	>EOSIW
s:your begin	HJ:MZS
s:your bill	Z?6J9[
s:your box	8EaY8J
s:your by	A7,@No
s:your can	DK@L>e
s:your car	?HTLC^
s:your card	aCH@WM
s:your certificate	GG7E^d
s:your charge	B=ALGi
s:your check	P=RKa>
s:your come	@FaKEM
s:your cover	U?REPM
s:your credit	BHgLA;
s:your dated	,HJNLv
s:your day	0DFGJg
s:your debit	Ac>MGF
s:your detail	6J7EdR
s:your direct	6hAMFC
s:your ends	Q=x@:-
s:your finish	BGfLH<
s:your for	?3POQW
s:your from	PX8GaO
s:your goes	@AUCHT
s:your has	79JTBk
s:your in	J1PDXT
s:your instalment	Fg?LE<
s:your is	G2W@OV
s:your laps	aLMESE
s:your last	BM]K>M
s:your lease	<BZAbA
s:your licence	OKMV<R
s:your loan	JJUL@U
s:your meter	?IHKQ[
s:your month	R:N?cC
s:your must	ZH(aYH
s:your no	@H^ERO
s:your of	9-e;5g
s:your order	WE6MWS
s:your park	EMiLD6
s:your pass	6GaFUH
s:your passport	HJJL@]
s:your pay	>C:LKh
s:your payment	DS;A6f
s:your pension	=H7MDl
s:your phone	DIBCRc
s:your plan	Uf=UPD
s:your policy	DL?Iaa
s:your portal	aGJNKE
s:your rate	7DZLKQ
s:your reach	EIaJHR
s:your renew	IaSa77
s:your rent	Z<DKER
s:your return	0I>GeU
s:your says	9=aJAL
s:your service	<K4NLs
s:your start	@I1KFr
s:your statement	XB:L@a
s:your stop	CKaKJE
s:your subscription	PaQ?5P
s:your term	?LdNJA
s:your test	FMAK;l
s:your the	]>DF:S
s:your ticket	JIaB7T
s:your to	=:ba5P
s:your trial	BZeLJ6
s:your until	YHZX*>
s:your up	[JAa3W
s:your vaccination	GM;Ef?
s:your visa	_HaL<9
s:your wage	IA?KFa
s:your was	EFBGQb
s:your will	]I^4(D
s:your with	-^gEJA
s:your within	5I=M=o
s:your year	aB[I??
s:your {x}	5F6GSe
s:your ¤	TX9H3P
s:your ⏎	U3BBZM
s:zahlbar abzug	cOLKL?
s:zahlbar {x}	aFGKIG
s:zahlen #	l7JKJ8
s:zahlen so	CIMMMa
s:zahlen spätesten	WNBK]>
s:zeitraum bis	Z@BMKQ
s:zeitraum ⏎	BH_E@H
s:zijn op	<EAa:Y
s:zone ⏎	ADSG5U
s:zu %	7H9@Em
s:zu .	JGO?2_
s:zu :	cKJLH?
s:zusätzliche #	CHLNOa
s:zweite .	HLGJa@
s:zwischen und	HJ@LEa
s:zählerstand am	HL=LGf
s:{x} #	^NK>?O
s:{x} .	COU*HX
s:{x} :	+?PAQa
s:{x} a	e>PDQ=
s:{x} account	FI@LBd
s:{x} after	2^XOKa
s:{x} am	2D5GTc
s:{x} and	_7JI8N
s:{x} annual	7GEL:o
s:{x} are	HHV:9[
s:{x} at	^M@MBL
s:{x} b	EKhNJ;
s:{x} balance	fGAL>D
s:{x} be	b@.K7M
s:{x} bill	EL?MGl
s:{x} bis	>M9Ha[
s:{x} by	5LBF<m
s:{x} can	gN>LF?
s:{x} charge	CJHOId
s:{x} class	IMGMEa
s:{x} clos	JM@N>i
s:{x} collect	Q=:K[T
s:{x} cuota	aAENNC
s:{x} dal	EE5F;r
s:{x} das	@XbHG=
s:{x} date	bBAY.F
s:{x} day	0F7INl
s:{x} de	RWUY6J
s:{x} den	?^QLAU
s:{x} deposit	TH<LIW
s:{x} die	>A:N8l
s:{x} due	_@/GNH
s:{x} el	FZ;9,a
s:{x} en	M;J5>h
s:{x} end	DKoKL0
s:{x} ending	U;eNL>
s:{x} ends	8FgEQ@
s:{x} expir	DI{KF%
s:{x} fecha	UD6Q>X
s:{x} first	a98C+Z
s:{x} for	?M>NGk
s:{x} free	BKCBcC
s:{x} friday	8G<I<r
s:{x} from	1g,LEW
s:{x} half	aI@La>
s:{x} have	eJ<I3H
s:{x} het	?AHA;g
s:{x} i	-JaJ=c
s:{x} if	/>Q?a[
s:{x} ihre	KN@LGb
s:{x} il	48Z@9d
s:{x} in	KXU;TK
s:{x} instalment	eJNOO>
s:{x} invoice	;MLOMh
s:{x} is	QJ[M:K
s:{x} it	6CK[(f
s:{x} l	JJANLe
s:{x} la	FFH8Ra
s:{x} las	DEaA+S
s:{x} last	ZQE;RH
s:{x} le	JPX>RI
s:{x} m	HFR=>T
s:{x} member	UC7G8g
s:{x} new	RY6M@Z
s:{x} next	>,ZDPQ
s:{x} no	=[K>KY
s:{x} notice	FLCCHe
s:{x} nächste	@JTJW:
s:{x} of	@K_MFI
s:{x} on	VXCF7S
s:{x} op	D;4E>s
s:{x} open	<LBA@q
s:{x} our	9KGO@j
s:{x} paid	_H,J@T
s:{x} pay	rIRHC+
s:{x} payment	Y[>KB@
s:{x} period	@H6MMo
s:{x} please	QIS;QL
s:{x} pm	EI>M5p
s:{x} receiv	9MILBl
s:{x} reminder	>KLOOe
s:{x} renew	:FK]CP
s:{x} reopen	GMEOFc
s:{x} rest	fJ<K?F
s:{x} scadenza	@5jBCH
s:{x} se	2[SId9
s:{x} second	f@GI5M
s:{x} service	7HXH6U
s:{x} should	=IaJ2W
s:{x} si	UFEhM0
s:{x} sign	>M]J7[
s:{x} start	8K>b<H
s:{x} tax	BLaMKJ
s:{x} term	PK0MBh
s:{x} that	7LaM>[
s:{x} the	bN<D=R
s:{x} then	f>GM]<
s:{x} through	BMANGh
s:{x} ticket	BJ?NFj
s:{x} to	55oOZ4
s:{x} tuesday	*DIK8w
s:{x} u	9=8=aW
s:{x} uhr	3;e>SC
s:{x} und	QF6GPa
s:{x} until	BMmKD6
s:{x} valid	=ErF@1
s:{x} vertragsende	FEq?C2
s:{x} votre	@GYCaE
s:{x} we	_9NLAJ
s:{x} we'll	a11CaH
s:{x} we're	SHAM>^
s:{x} wij	HIDGFd
s:{x} y	I=2?aQ
s:{x} your	I9<EY]
s:{x} {x}	:l*<FZ
s:{x} ¤	VJ:UPM
s:{x} ⏎	:LF=Z]
s:¤ !	=I>K9m
s:¤ .	fL@N#N
s:¤ :	Up7W@(
s:¤ a	NaIJ.N
s:¤ and	]P1IVE
s:¤ are	[JTK<J
s:¤ at	ZG?LCQ
s:¤ back	1HEJ9s
s:¤ before	fIAII?
s:¤ bezahlt	BFGNNb
s:¤ bis	jD?4BD
s:¤ bitte	cLIIG@
s:¤ cad	AGFMMf
s:¤ cash	4E[MFa
s:¤ chèque	=MOPOc
s:¤ clear	AJJOLc
s:¤ come	L[3IHQ
s:¤ con	cC<J?F
s:¤ das	?@C8Dn
s:¤ del	TIG:AU
s:¤ deposit	UKGJ=S
s:¤ der	AJFJGa
s:¤ die	TM9CEX
s:¤ due	IC;J;b
s:¤ each	]R>G<G
s:¤ el	LX3>YM
s:¤ entro	^]C==0
s:¤ er	h8HLH>
s:¤ for	V?)QIW
s:¤ from	Qd8@AC
s:¤ fällig	_/2L?O
s:¤ fälligkeit	[>HLEK
s:¤ goes	OQ9MJV
s:¤ has	YEBG5Q
s:¤ if	dF?S2H
s:¤ il	_HBWE;
s:¤ in	V?0DXR
s:¤ is	^U;G6L
s:¤ iva	5SXEFQ
s:¤ la	IO=P4a
s:¤ last	DJFKIa
s:¤ le	ZS7;@M
s:¤ leav	W_ILL9
s:¤ lieferung	eGGOM=
s:¤ mes	=dOD@F
s:¤ mois	:TNUAS
s:¤ must	iKHZ=&
s:¤ niet	ZKD<KJ
s:¤ no	NI@]AK
s:¤ nous	TGa;EB
s:¤ now	gBCOK=
s:¤ off	=B1JEq
s:¤ one	UE9MLT
s:¤ op	P=;@DY
s:¤ open	hKBFB:
s:¤ or	_LII>L
s:¤ over	WFIK>P
s:¤ paid	?CTKYX
s:¤ payable	H?aKKT
s:¤ per	PVYI@C
s:¤ please	oMNMC5
s:¤ plus	^H3><P
s:¤ pp	DGIMDf
s:¤ reduc	cNOOO?
s:¤ reward	<JeNN=
s:¤ scadenza	Jc4JI>
s:¤ se	Y7?B2[
s:¤ seront	T;FMJT
s:¤ should	PIHM?[
s:¤ sie	YDCR<O
s:¤ so	WNHM@T
s:¤ taken	<3FNLn
s:¤ te	HEDA<_
s:¤ that	3GJNGp
s:¤ the	H?IMH_
s:¤ this	YK@J>[
s:¤ through	aJ=JAE
s:¤ to	kGNY+:
s:¤ troi	L<LLLY
s:¤ uiterlijk	lIKLK6
s:¤ until	:E6MGm
s:¤ usd	bGIMLH
s:¤ vence	aIEONC
s:¤ vencimento	Va<IL4
s:¤ vencimiento	QX"FHR
s:¤ votre	f4BHCU
s:¤ vous	cLFUC:
s:¤ want	PDKLb6
s:¤ was	TT9HCS
s:¤ when	bEGH^4
s:¤ which	>WAE:i
s:¤ will	>aFL>S
s:¤ wir	QTB?DR
s:¤ with	QY8KFQ
s:¤ within	PJ9LCZ
s:¤ wordt	c;HMLA
s:¤ you	8FQL;i
s:¤ zum	a6@HFH
s:¤ ¤	1T/EDu
s:¤ à	dOAC>@
s:¤ échéance	ZU*JIH
s:¤ ⏎	XPKB/Y
s:ª :	XD=Ca=
s:ª entro	dKIJC?
s:º ⏎	Za6G=>
s:à #	aB3DYM
s:à .	>Fg@7N
s:à au	FI<;^W
s:à avant	HBj4?H
s:à de	NB2IAg
s:à du	7JC<Mj
s:à h	KG4=WV
s:à le	V<TDe:
s:à pour	RF;WUF
s:à terme	JKdKH=
s:à ¤	CV_R:A
s:à à	hI?Ia.
s:à ⏎	aKaMG:
s:ça le	_IaJG;
s:è .	aHB@XG
s:è fino	7Ha72M
s:è il	W7>A3^
s:è in	gDbKD-
s:è per	?WO@l4
s:échéance ⏎	=D]LFK
s:édité {x}	MNCNLa
s:été .	aG?;d6
s:été le	@40D?z
s:über #	DG@NIe
s:über ¤	Q9_DHH
s:überweisen den	gGHH=H
s:übrigen :	HLGJa@
s:částka #	aGCGBE
s:द क	ZD>G?M
s:न :	ZD>G?M
s:ल न	ZD>G?M
s:⏎ %	dC5J@J
s:⏎ .	8/X?J[
s:⏎ :	M?K>P[
s:⏎ a	CaTS=O
s:⏎ ab	GC:LIl
s:⏎ abbuchung	>f?JF?
s:⏎ addebito	DaHLK?
s:⏎ after	]>OH<F
s:⏎ agreement	,ISICn
s:⏎ am	BHW@#a
s:⏎ and	C4[>+a
s:⏎ annual	9GYLQW
s:⏎ ante	hKbC24
s:⏎ application	>L>K:k
s:⏎ as	?EAKGm
s:⏎ at	QELH@Y
s:⏎ au	<F5;8m
s:⏎ avez	QJT=WG
s:⏎ away	6J8LEs
s:⏎ b	9BxJ1.
s:⏎ back	<L>I^T
s:⏎ balance	T<<LIZ
s:⏎ bank	faLNJ2
s:⏎ be	I=GC=e
s:⏎ before	N?fUC>
s:⏎ begin	>IAL;p
s:⏎ beginn	JLHMJa
s:⏎ betal	O<bKDE
s:⏎ betrag	Ma@IEF
s:⏎ between	MNJOHa
s:⏎ bill	EE@LEg
s:⏎ bis	@:X[LK
s:⏎ bitten	eMLKHA
s:⏎ book	XF1LaF
s:⏎ bought	=JFKIh
s:⏎ box	]I>JAL
s:⏎ break	HM@MGe
s:⏎ by	F4b7/_
s:⏎ c	aB:NYF
s:⏎ camp	LNFMBh
s:⏎ can	QB6OTZ
s:⏎ card	=aOG?I
s:⏎ carte	IDgLG;
s:⏎ certificate	HLbLFD
s:⏎ change	<J>FeF
s:⏎ charg	c;ILLD
s:⏎ charge	6]-FDa
s:⏎ check	/B[B=a
s:⏎ clas	FE9JcF
s:⏎ clear	HIALBb
s:⏎ clos	'F0G[T
s:⏎ code	5H-M:x
s:⏎ collect	MaIL=B
s:⏎ come	8I?N?l
s:⏎ compter	FMFMIa
s:⏎ con	8>WBST
s:⏎ confirm	;MIN>l
s:⏎ contract	=LIHFa
s:⏎ contratto	KKFKGb
s:⏎ contrôle	>IeAV6
s:⏎ court	5IBNEn
s:⏎ cover	<HEKHa
s:⏎ dal	GKGLGf
s:⏎ data	LLEMHc
s:⏎ day	E9Q7dJ
s:⏎ de	<FWIiE
s:⏎ deadline	MC?;PW
s:⏎ debit	2iYH?B
s:⏎ del	KDV@-Z
s:⏎ dem	BI4HGn
s:⏎ den	39'IHo
s:⏎ deposit	K=DLG[
s:⏎ der	Y:H?i5
s:⏎ des	8F1H]a
s:⏎ di	44/EiJ
s:⏎ die	AEd?8I
s:⏎ disregard	@NOOJb
s:⏎ do	RH?JSR
s:⏎ draw	FGCODe
s:⏎ dt	MFJL@Z
s:⏎ due	K4aCNP
s:⏎ e	]2&D4R
s:⏎ eerste	=RWKEO
s:⏎ effective	DL/MMq
s:⏎ el	*3O=^R
s:⏎ en	EYGC9a
s:⏎ end	/GF?Eb
s:⏎ ending	=CQKIW
s:⏎ ends	<EvGB.
s:⏎ er	ZO@GEI
s:⏎ expect	aGIL?H
s:⏎ expir	=EREAT
s:⏎ facturado	ILHNMa
s:⏎ fee	RKIN<T
s:⏎ first	?@8LBs
s:⏎ for	%8:AUu
s:⏎ force	JIaKAB
s:⏎ form	TMCGbA
s:⏎ fr	>KFMi:
s:⏎ from	VEGG=T
s:⏎ für	9@6]RQ
s:⏎ go	PJ?NIX
s:⏎ générale	CICI?f
s:⏎ haben	@D@J>p
s:⏎ had	CNKNHc
s:⏎ half	]:CH?K
s:⏎ hall	EMIM4o
s:⏎ has	eM4JGG
s:⏎ hasta	[McKG6
s:⏎ have	bEBEMJ
s:⏎ hear	INDKBf
s:⏎ held	;MCNIi
s:⏎ hold	ZLPKX9
s:⏎ holiday	;JGOLi
s:⏎ home	9KDLFo
s:⏎ hope	BMNNCc
s:⏎ hour	BNJOHe
s:⏎ i	FGaKEA
s:⏎ if	[EZ>U?
s:⏎ iii	aOMOIC
s:⏎ il	JG';Nd
s:⏎ in	A=J9Ka
s:⏎ inspection	;B@FX[
s:⏎ instalment	RaCHF?
s:⏎ invoice	.@ELEy
s:⏎ is	[a-ARI
s:⏎ issu	?K=ACk
s:⏎ it	GWa:IO
s:⏎ jusqu'au	GKoDE0
s:⏎ k	>K^MGI
s:⏎ kan	AF:;]W
s:⏎ kr	hMFLE8
s:⏎ kündigung	LN@TJY
s:⏎ la	k9)DFK
s:⏎ last	[cGKC8
s:⏎ later	sL9F8-
s:⏎ le	I?A=RZ
s:⏎ lease	9@^B?N
s:⏎ leave	UBb;;A
s:⏎ left	JNCNIb
s:⏎ lesson	*BCKaP
s:⏎ let	dMFKS6
s:⏎ lift	aH@J9K
s:⏎ limite	WAU_F2
s:⏎ look	ZE@Ja@
s:⏎ límite	gFJIL9
s:⏎ made	EJAL?i
s:⏎ mail	:H9<6s
s:⏎ may	IJH@i=
s:⏎ meet	+B:IDm
s:⏎ mit	B=@JWa
s:⏎ month	CK9JIj
s:⏎ more	fKDMBK
s:⏎ mot	:AhJ?J
s:⏎ move	:I7J^a
s:⏎ must	mD94o"
s:⏎ n	^?-IDT
s:⏎ nach	<HRLaA
s:⏎ nd	SaCG=G
s:⏎ need	PHa2+X
s:⏎ neuen	GT]G@I
s:⏎ new	N<QK7a
s:⏎ next	Tc1Hh3
s:⏎ night	;HaJm/
s:⏎ no	SGR:RR
s:⏎ non	TL=MC[
s:⏎ not	BK=F]a
s:⏎ notice	MF?:Cg
s:⏎ nr	AJ2NGu
s:⏎ number	3M:NFz
s:⏎ o	XI6EDa
s:⏎ obra	HIEL?b
s:⏎ off	9I9La_
s:⏎ ohne	SK;D>b
s:⏎ old	CJ<NFj
s:⏎ on	Q2E@VX
s:⏎ one	YH4JUT
s:⏎ online	6F]ISU
s:⏎ op	*)a9)_
s:⏎ open	9I:I-}
s:⏎ or	KJ;?UR
s:⏎ order	TP@MaF
s:⏎ our	fJ?LC?
s:⏎ out	B6RE3^
s:⏎ paid	GH7JGc
s:⏎ part	lHEKG4
s:⏎ partir	EJBKHb
s:⏎ payer	eKDHF>
s:⏎ payment	F"BIDf
s:⏎ pension	DK@OJj
s:⏎ per	:CC__>
s:⏎ period	@IaEFQ
s:⏎ plan	<EfI_7
s:⏎ policy	7@gFIB
s:⏎ post	EMHN;h
s:⏎ prepar	9H>KIn
s:⏎ present	KLnOM2
s:⏎ price	R90HEg
s:⏎ prueba	FKeIG=
s:⏎ rata	K?IMLZ
s:⏎ rate	8CFMLh
s:⏎ reach	pJa=16
s:⏎ read	[I;K5Z
s:⏎ ready	=GHMZN
s:⏎ receiv	>GJKBh
s:⏎ rechnung	>JMNNc
s:⏎ registration	ZG6J?_
s:⏎ reminder	>JFNIb
s:⏎ renew	;Gh@J=
s:⏎ rent	jMEOJ9
s:⏎ report	XL@MSH
s:⏎ request	FJ><Jh
s:⏎ return	5K@_IX
s:⏎ review	AG:M:l
s:⏎ room	=M=Oi;
s:⏎ runs	EJgIJ>
s:⏎ régler	iKILG7
s:⏎ saldo	O;FKH[
s:⏎ sale	GNEMIb
s:⏎ schedul	7i?HE;
s:⏎ second	aJ?KDM
s:⏎ seit	EDCKJf
s:⏎ send	9KCMTY
s:⏎ service	:?aCGM
s:⏎ set	=KGNCj
s:⏎ should	<M?KQb
s:⏎ shut	XKBL9V
s:⏎ si	AD;@XV
s:⏎ sign	AJUJb?
s:⏎ small	FOHOKc
s:⏎ splatnosti	cF?C?A
s:⏎ start	'F1IMs
s:⏎ statement	??<L@s
s:⏎ sua	KK?IDe
s:⏎ take	5a>L@_
s:⏎ tarif	JHAMLb
s:⏎ tax	9MAM7o
s:⏎ term	ZA?B:V
s:⏎ the	KA[:aE
s:⏎ this	_AU=KB
s:⏎ through	0DkD=<
s:⏎ thru	@JdJC?
s:⏎ thursday	?LDK]J
s:⏎ till	8IUJ^F
s:⏎ time	N@8H2l
s:⏎ to	IJE=aV
s:⏎ told	HMCKDf
s:⏎ tot	CGdEHP
s:⏎ total	a=@MML
s:⏎ transfer	BKJOJb
s:⏎ tuesday	CGELCi
s:⏎ tuo	<;WC;V
s:⏎ un	BEDD9i
s:⏎ und	3B7GZc
s:⏎ until	GBg?6?
s:⏎ up	]=Q>Y;
s:⏎ us	?BEfEO
s:⏎ used	FJAKDe
s:⏎ v	DD;L?o
s:⏎ valable	FM0J>q
s:⏎ valid	AHaI@E
s:⏎ van	AH^L?I
s:⏎ vencimiento	k<UKG2
s:⏎ vertrag	NM6JMk
s:⏎ visa	NMgOO9
s:⏎ vom	EIaJDI
s:⏎ vous	bF==4Z
s:⏎ válida	IM>MLa
s:⏎ was	;L=NEp
s:⏎ wasser	GB@JJf
s:⏎ we	f@YDH?
s:⏎ week	VD-HaH
s:⏎ were	WM9MD[
s:⏎ will	6c-G/m
s:⏎ wird	<<>F<o
s:⏎ with	c<.FZA
s:⏎ work	[JYL=F
s:⏎ wrote	CLHOMe
s:⏎ x	BMDNHe
s:⏎ year	eC+A7a
s:⏎ year's	RK5NLg
s:⏎ yearly	85MGIl
s:⏎ yes	@J:G7l
s:⏎ you	3D&Jbd
s:⏎ you're	CN;Kr0
s:⏎ your	:XN<g@
s:⏎ zahlung	AJIMIc
s:⏎ {x}	aRU@>C
s:⏎ ¤	dE:F?L
s:⏎ ª	a:BJAV
s:⏎ º	Ua=G<8
s:⏎ à	[?4G2j
s:⏎ म	CLKMKa
t:! ! ⏎	WC4E_G
t:! ¤ #	Pb>I<K
t:! ⏎ #	7I<MgE
t:! ⏎ je	HL_L_9
t:! ⏎ your	;H]L<S
t:# ! ⏎	DL>N<k
t:# # #	R@EP9a
t:# # .	C[R@OM
t:# # :	DIKM8h
t:# # actual	GMKOMa
t:# # au	DMFOMb
t:# # band	IOANOc
t:# # bill	8LJNNk
t:# # by	=MTaDP
t:# # date	DOLONa
t:# # datum	CMINJa
t:# # del	:I:MEr
t:# # di	ENHNLa
t:# # emitida	AJGLJc
t:# # on	^W0H9R
t:# # r	:IWKIT
t:# # tb	=HJNNe
t:# # uhr	BKCLDh
t:# # van	8GGNNi
t:# # will	?J^ONG
t:# # {x}	W3PG9O
t:# # ¤	S;2E?Z
t:# # º	4GALEm
t:# # ⏎	I@UD3c
t:# % #	gJ_KF3
t:# % .	-VbI@H
t:# % auf	GN;IEg
t:# % by	eOMOL=
t:# % fixed	=MZMJO
t:# % off	7A,D4~
t:# % on	GHVH>U
t:# % p	J?eHA>
t:# % penalty	?KFLHe
t:# % skonto	kMGLI5
t:# % to	aNFLAM
t:# % ¤	ZG[KN=
t:# % à	mJMOO3
t:# % ⏎	F9aD8K
t:# . #	HLdNE>
t:# . bis	4I/K]a
t:# . could	9LGLXc
t:# . date	9FKG<h
t:# . de	Sca@<1
t:# . deposit	cOPPP>
t:# . due	fDFL6D
t:# . if	[MGJb2
t:# . it	Y=KLGW
t:# . kindly	fMLK?=
t:# . kun	KHEG_>
t:# . mahnung	?FDLDc
t:# . next	U?@I9X
t:# . og	AE;HO_
t:# . please	QJ<Pc,
t:# . rate	~42IH"
t:# . the	WW+A4T
t:# . we	aIAJ;J
t:# . you	HD6d8V
t:# . your	4EOJ<h
t:# . {x}	UaUMB8
t:# . ⏎	I<D=U]
t:# : #	L7aLPG
t:# : {x}	6P@hm-
t:# : ¤	dA<JFE
t:# : ⏎	_]8LFA
t:# a #	-QUD[E
t:# a .	7FlMC9
t:# a head	iH=H?F
t:# a iss	@KRMJU
t:# a m	;GgCa8
t:# a month	9Rac4C
t:# a week	YU4D=N
t:# a year	=_RIJC
t:# a ⏎	>HUKPS
t:# abc #	3EfI@?
t:# am .	@[BMZP
t:# am to	CMaN_>
t:# and #	EJ5GY^
t:# and we'll	I87L_X
t:# ante del	jH3I3?
t:# at the	XD>I]C
t:# b .	VHlMA2
t:# b :	FHBGf:
t:# b exp	DLfNI;
t:# b ⏎	GKGL;e
t:# bill period	AMfLL<
t:# bis #	0I.DKw
t:# by direct	DeKNJ;
t:# by friday	pMKNM7
t:# by {x}	8V<FOg
t:# c #	<LBM8r
t:# c ⏎	AD@LeA
t:# cad account	CHKMNb
t:# can be	PMeKI5
t:# come off	RY:IEN
t:# come out	]Q<NLC
t:# current month	GHCLMd
t:# d #	?HVIHR
t:# date :	3K?MFx
t:# date of	BNEONe
t:# datum {x}	<IALBi
t:# days .	YHTGY4
t:# days so	_L;LEK
t:# days ⏎	WJML=S
t:# de #	V>DKLR
t:# de la	?F8E:r
t:# delinquent after	eEJON>
t:# due date	~J>M6"
t:# due {x}	MF:LJ^
t:# e #	_G:KFJ
t:# each .	lKDJ?7
t:# each on	k6INK9
t:# each payable	eNNON<
t:# emitida el	AJGLJc
t:# entro il	hCFIG=
t:# eur .	R1>EEa
t:# eur bis	:UCKFb
t:# eur ⏎	mQ'7);
t:# euro .	f=R6?I
t:# euro è	h>FMG=
t:# euro ⏎	acAF>6
t:# f #	FNBNLg
t:# fino al	<K8K@o
t:# for #	J>5G6o
t:# for the	]M+S*T
t:# for your	J:8IHb
t:# for ¤	3MHLLn
t:# from you	mJ>>E9
t:# from your	hKWB>9
t:# gb ⏎	CK<LLi
t:# giorni di	[JTH?O
t:# goes back	GLKOKa
t:# goes out	YO<MLL
t:# h #	LC>?Ga
t:# h .	=H>I[V
t:# h ⏎	=JYL;Y
t:# has not	bOOON>
t:# has to	aNIK?I
t:# if it	dOJLM?
t:# if you	4I=D4t
t:# in #	o<ELD8
t:# in the	DHFL?c
t:# is due	~;8L61
t:# is on	YHBM@Q
t:# is paid	dM?MMA
t:# is to	bL>I6H
t:# k #	=K6N>r
t:# k ⏎	UG3KD]
t:# kg ⏎	;ETMG[
t:# km h	>JTM=]
t:# kr by	hMFLE8
t:# kr ⏎	}7"E1%
t:# ksh #	jH>ML8
t:# l ⏎	IMGONa
t:# last date	^K8Md-
t:# m ⏎	>I:NEo
t:# mile ⏎	<GaM>Q
t:# mois ⏎	B@aC=G
t:# monate bis	EZZHH@
t:# monate ⏎	8acG?9
t:# month commenc	3EZIGP
t:# month ⏎	3F^IGZ
t:# more due	hLLON9
t:# must be	aI<B6O
t:# must reach	WMGa93
t:# n .	]D9IFH
t:# nd instalment	=FNNNe
t:# nd part	X?CHEM
t:# nd payment	BgNNN3
t:# of #	cRJD3B
t:# of the	@MRMIa
t:# of your	[>GI;M
t:# off a	@K;LFg
t:# off when	JNBOOb
t:# on or	[^:E^.
t:# on the	a4FLBS
t:# on your	.U_KCY
t:# on {x}	W^ODS<
t:# op {x}	S%CJJV
t:# p m	PE9GYV
t:# payable by	EJaHHW
t:# payment of	s8KNM.
t:# per child	cKDCS7
t:# per maand	9SBN=c
t:# per person	=FEL8o
t:# pm .	K>8LCb
t:# pm ⏎	3AbHSG
t:# pound .	eJCMD:
t:# r #	6KPMMa
t:# rd part	UG?KER
t:# reach us	HLGHDa
t:# receiv on	>NOONc
t:# reward expir	<JeNN=
t:# scaduta il	ALKOMa
t:# server #	CHLNOa
t:# shall be	;VFLFc
t:# should be	gK=LR8
t:# st of	hLLON9
t:# st part	S@FKHQ
t:# st payment	:iOOO:
t:# t #	5IaLLQ
t:# tb #	CIKOOa
t:# teruggaaf aan	0HLMNn
t:# th and	^E:NUE
t:# th ave	bMaLI:
t:# th of	5eGNIP
t:# th so	PKIL@W
t:# to #	-=%DgX
t:# to be	e:3H6H
t:# to the	tKJM=2
t:# to your	/C?dAa
t:# to ¤	3YaIIF
t:# total ¤	7LOONj
t:# uhr ⏎	CL^K8L
t:# up to	jMBKD7
t:# usd ¤	CHKMNb
t:# vence el	eD?NJA
t:# when you	XKEG]@
t:# will be	L]PJ0F
t:# will go	JcFMKG
t:# will leave	3MGKN^
t:# with the	a[KNL7
t:# within #	cL;MEC
t:# word ⏎	+JBKt5
t:# x #	T;N@._
t:# x ¤	?FaLIL
t:# year .	?KYLFV
t:# zusätzliche ip	CHMNOa
t:# zählerstand abgelesen	HL=LGf
t:# {x} #	M<)J;_
t:# {x} pagato	;KKOOf
t:# {x} {x}	.2_E:]
t:# {x} ¤	EF?NM_
t:# {x} ⏎	NNgBR>
t:# ¤ #	>EaS:a
t:# ¤ .	ZG@Y"V
t:# ¤ :	S^GLG<
t:# ¤ a	M@?L>a
t:# ¤ al	CaNFAJ
t:# ¤ am	oL?IJ)
t:# ¤ ante	TIG:AU
t:# ¤ au	]J>?AN
t:# ¤ avant	WHD?FP
t:# ¤ bei	eGGOM=
t:# ¤ bis	ZF@E@M
t:# ¤ chacun	?lELJ2
t:# ¤ fällig	dAFNJC
t:# ¤ für	9E:HJg
t:# ¤ hasta	WDDE^@
t:# ¤ ist	bDHJFC
t:# ¤ jeweil	^ZFLF6
t:# ¤ jusqu'au	jKBMM9
t:# ¤ le	a-9^9I
t:# ¤ par	9WNT?Q
t:# ¤ pour	]=HLIJ
t:# ¤ que	=QIKCc
t:# ¤ se	VT>a:C
t:# ¤ sera	@[@HFT
t:# ¤ si	D[;aa/
t:# ¤ ttc	7QYB:Y
t:# ¤ vous	9FLMLf
t:# ¤ wird	8]DGJS
t:# ¤ à	XBEK=S
t:# ¤ ⏎	a^+50T
t:# ª rata	dKIJC?
t:# º b	7I;L=n
t:# ⏎ #	NWTD8N
t:# ⏎ bill	@K6KKk
t:# ⏎ by	dC:F5B
t:# ⏎ charg	6AENMn
t:# ⏎ clos	1GBM_R
t:# ⏎ dagteken	GLFNJe
t:# ⏎ data	BC=L?m
t:# ⏎ date	RC5F?b
t:# ⏎ datum	CLELIf
t:# ⏎ debit	KeBJC7
t:# ⏎ delinquent	dKBML8
t:# ⏎ deposit	9HFMJk
t:# ⏎ die	<KKNLg
t:# ⏎ direct	4MKMKa
t:# ⏎ due	TO3DMR
t:# ⏎ effective	?H;MLl
t:# ⏎ expir	>IAHJc
t:# ⏎ fee	cUELJ;
t:# ⏎ final	kIaMK.
t:# ⏎ first	Sc:I>C
t:# ⏎ gas	HMDOIc
t:# ⏎ good	;J[KIL
t:# ⏎ half	@COOOd
t:# ⏎ in	TI^J=E
t:# ⏎ instalment	sFOOO.
t:# ⏎ issu	FMJNMb
t:# ⏎ last	O>QAYK
t:# ⏎ net	1CFIBu
t:# ⏎ new	iGJNF9
t:# ⏎ next	@MTF4a
t:# ⏎ paid	%E4LK~
t:# ⏎ pay	~F=GH+
t:# ⏎ payable	N?EGGW
t:# ⏎ payment	LSBF@X
t:# ⏎ period	9ETGHV
t:# ⏎ periodo	]L8LIL
t:# ⏎ please	QHYX2P
t:# ⏎ print	GNHOHe
t:# ⏎ receipt	DNHOLe
t:# ⏎ return	RJ@EMZ
t:# ⏎ settlement	aGGMM@
t:# ⏎ statement	FMHOMc
t:# ⏎ term	XG^K@C
t:# ⏎ the	GWDI<Z
t:# ⏎ this	bJBJGN
t:# ⏎ to	TEPA5S
t:# ⏎ total	b_FIG7
t:# ⏎ use	=HYG8W
t:# ⏎ valid	9EFHEa
t:# ⏎ we	a97A5Q
t:# ⏎ we'll	%oFIBR
t:# ⏎ you	HJ0D_X
t:# ⏎ your	RP>H@^
t:# ⏎ zahlbar	oL>JD2
t:# ⏎ {x}	P2%E7h
t:# ⏎ ¤	^@FKKI
t:% # #	AOCOIi
t:% off on	IMEOGb
t:% off ⏎	GMENEc
t:% ¤ #	ZG[KN=
t:. # #	)CWI@f
t:. # .	QY<F<S
t:. # :	PF9J7^
t:. # del	=L?KEm
t:. # for	IF@I?a
t:. # is	fNSMC8
t:. # last	qMFN64
t:. # per	]G>NBK
t:. # shall	0YJNIi
t:. # toward	0J@MX_
t:. # up	bNHNG?
t:. # {x}	CE<LAg
t:. # ¤	^SS?9E
t:. # ⏎	N>WQ-W
t:. ab dem	DC@IIh
t:. bitte überweisen	gCHJ=?
t:. box #	FM>MId
t:. can you	[MaH9:
t:. chf #	:E>MKj
t:. cliente #	INEONa
t:. could you	hJ:BI?
t:. das geld	K>C<Gc
t:. date amount	aCHNLC
t:. de eerste	__SG<0
t:. de huur	YZTKI;
t:. de wit	UGaKLC
t:. deposit of	cOPPP>
t:. die übrigen	HLGJa@
t:. er ist	h8HLH>
t:. if it	RM;DNT
t:. if this	KLW@NS
t:. if we	JHZ]S=
t:. if you	CEH]b@
t:. if you'd	BMGdH=
t:. it is	GIVI6T
t:. it runs	BLcML@
t:. it should	?NINAe
t:. it was	CMcMHD
t:. it will	7BQIFV
t:. it'll be	*e;KZD
t:. kun je	KHEG_>
t:. la próxima	F[EJj2
t:. me li	ZIDH[8
t:. merci de	bJDCW7
t:. no .	=LaMLE
t:. og link	HJALaJ
t:. og recht	FIDK:k
t:. opzeggen kan	JJQ^9=
t:. pay by	aMGHU,
t:. please pay	dKdLH.
t:. pringle born	JL@NNd
t:. rate #	x;6KJ*
t:. se non	[J6RT?
t:. si no	aJNUV,
t:. sie können	EM@>Ua
t:. tell us	GKG2q9
t:. the balance	aOOPOA
t:. the first	(_CLB_
t:. the insurer	6IeNKD
t:. the last	IAaH[=
t:. the new	6VdL;C
t:. the next	Ga4I-a
t:. the other	iLFMB8
t:. the ¤	AZAK=^
t:. there is	aN=NKO
t:. to avoid	3L=^=j
t:. tu peux	cLEG?C
t:. u kunt	DLa:MQ
t:. unles you	@NFXYI
t:. use it	@GaK8J
t:. vencimiento :	KBcG>?
t:. vous pouvez	;JRZR1
t:. we don't	aGJNKE
t:. we have	V=ZCa6
t:. we hebben	>CHKHi
t:. we must	aNEPDE
t:. we need	JKCbO7
t:. we will	M4FFCg
t:. we'll try	aDIMGF
t:. wir bitten	^GEHX9
t:. wir buchen	3dIJKE
t:. wir zahlen	CIMMMa
t:. wir überweisen	3CLMJn
t:. would you	hOAM<;
t:. y el	<C<EdI
t:. you are	VMQE>S
t:. you can	GDMaOM
t:. you have	MJOgB8
t:. you may	5LWC=c
t:. you must	1Ko0J7
t:. you need	UK9GJR
t:. you owe	cNFMA?
t:. you will	?ITMJW
t:. you'll have	5JQJ>h
t:. your is	=KcODJ
t:. your next	>A>JOd
t:. your policy	MOeNN<
t:. {x} ⏎	NcJC@C
t:. ¤ #	fZGD;;
t:. ⏎ #	STXDV=
t:. ⏎ a	<HBLAm
t:. ⏎ all	aLBMDG
t:. ⏎ am	0X2@XT
t:. ⏎ bitte	@K;@l1
t:. ⏎ bolletta	HMKOMa
t:. ⏎ call	DM>K<m
t:. ⏎ can	PNCEc5
t:. ⏎ could	dNJMA?
t:. ⏎ da	HDDI<j
t:. ⏎ das	D=BBBk
t:. ⏎ date	RDQT1T
t:. ⏎ dated	AIJNDc
t:. ⏎ de	Y;UA;P
t:. ⏎ deposit	]LOM>F
t:. ⏎ die	ELR<A_
t:. ⏎ due	LFEL&g
t:. ⏎ el	W.Z6XF
t:. ⏎ exam	^JFN>J
t:. ⏎ fait	HLCN@e
t:. ⏎ fibre	FLHOLc
t:. ⏎ first	P.9H]Q
t:. ⏎ from	9GGNKp
t:. ⏎ half	=KKOCh
t:. ⏎ het	7A7EAt
t:. ⏎ i	Y=5G:T
t:. ⏎ if	fD?KRA
t:. ⏎ ihr	<DiG:?
t:. ⏎ ihre	4LVCUT
t:. ⏎ il	U:_A^8
t:. ⏎ in	XJBL:V
t:. ⏎ la	/;Y6:g
t:. ⏎ las	GG?JSX
t:. ⏎ last	?H7GUc
t:. ⏎ le	Y:F?PR
t:. ⏎ mail	HK;H@k
t:. ⏎ new	CGJOGi
t:. ⏎ next	]5UF#T
t:. ⏎ no	@KFK?h
t:. ⏎ office	;LCI7q
t:. ⏎ on	ZEcD8>
t:. ⏎ op	AB;KfB
t:. ⏎ order	>GCMAj
t:. ⏎ pay	eG?JDE
t:. ⏎ send	XNHLb7
t:. ⏎ si	7CGYZK
t:. ⏎ sie	ZF:D?W
t:. ⏎ sign	ALAL:j
t:. ⏎ su	W:jGA4
t:. ⏎ tell	KOK=eC
t:. ⏎ the	lO8B6M
t:. ⏎ this	_H7LAM
t:. ⏎ to	OL@9o9
t:. ⏎ uw	XDWC9P
t:. ⏎ votre	<PaD8L
t:. ⏎ vous	aFL8YD
t:. ⏎ we	bV+@V>
t:. ⏎ we'll	Hh:KV=
t:. ⏎ you	TH"8Xa
t:. ⏎ your	/IMI>g
t:. ⏎ {x}	?GWLBQ
t:. ⏎ ¤	0>EL@v
t:: # #	8?DF/u
t:: # %	H@NE;]
t:: # :	8L5K:u
t:: # a	=IWD@T
t:: # am	IHkJN:
t:: # days	aGYKB.
t:: # eur	mB?K:<
t:: # euro	aI@JBH
t:: # hrs	<HaHaD
t:: # month	VCFD9^
t:: # on	L>ZH;L
t:: # pm	6BbHIL
t:: # to	PO;OJb
t:: # uhr	EJ6K0s
t:: # year	6FkJC>
t:: # ¤	VQ(8IS
t:: # ⏎	R3F<L]
t:: c #	;L:NIp
t:: cs #	HNKNJa
t:: de #	AGBN@c
t:: del {x}	bI^HC8
t:: du {x}	:WlJ?9
t:: from #	CBcNMB
t:: from {x}	MOiOM7
t:: invoice #	@NOOLa
t:: m .	?E]JXE
t:: we will	DaNOKC
t:: we're clos	FOaOKB
t:: {x} #	FC^D/V
t:: {x} .	1C3JNj
t:: {x} bis	;BHQ;d
t:: {x} date	kKRL@7
t:: {x} to	0IXH:U
t:: {x} {x}	"H"]Fu
t:: {x} ⏎	p9FY:?
t:: ¤ #	VYQJ1G
t:: ⏎ #	aG7E;J
t:: ⏎ a	cNKNLI
t:: ⏎ el	>EDIS]
t:: ⏎ en	@JCJ=j
t:: ⏎ la	@HTJRO
t:: ⏎ le	<G<LAn
t:: ⏎ su	FIaKBH
t:: ⏎ the	LOFOIa
t:: ⏎ {x}	zWFC@&
t:: ⏎ ¤	iW;KD5
t:? laat het	FKTSP:
t:a # abc	?HaLFH
t:a # zone	INGOHa
t:a # ¤	/WTO?V
t:a # ⏎	=D6LHp
t:a . ⏎	6:_E;N
t:a c #	IIFL?f
t:a cheque for	7KLMEj
t:a copy of	@N>Mk;
t:a fine of	aNGKFC
t:a m .	9G^CaA
t:a month .	>EWT=X
t:a más tardar	Z;2_/O
t:a new one	aHAU@P
t:a partir del	BEUE@Y
t:a second payment	aKOOO@
t:a week ⏎	;H<IEl
t:a year .	<FBZ4f
t:a ¤ #	QJ<F6_
t:aan m .	0HLMNn
t:ab am {x}	=bJMLD
t:abc # {x}	9GmKD6
t:abrechnungszeitraum {x} bis	DJ?KKf
t:abschlag beträgt #	ZVKLJ@
t:academic year #	WE<JKM
t:account # #	:>AMMp
t:account : #	?HCLMh
t:account balance :	~F@LA#
t:account ending #	Aa=MCV
t:account for #	gMLNJ=
t:account for the	X?>LKX
t:account number :	@OLOMe
t:account on or	S<BaDX
t:account on {x}	P1HMMe
t:account statement ⏎	HK:MHp
t:account up to	aNAKEM
t:ach deposit ¤	8KOOOh
t:addebito {x} ⏎	FTQD@Q
t:added to your	[L>L?L
t:addres : #	aK9M?U
t:again on {x}	ENIOAf
t:agm on {x}	:KAJ[T
t:agreement is made	GL<LJj
t:agreement sign :	LNANHd
t:agreement you sign	MH>NMa
t:agreement ⏎ this	KMAMLc
t:al mes .	?ZOE@S
t:al più tardi	WD>a@C
t:al vier jaar	JKELBf
t:al {x} .	FCJX7^
t:al {x} ⏎	4K^S?J
t:alle sech monate	DL6J=k
t:am . ⏎	CM:N[]
t:am : {x}	5?2J9t
t:am {x} .	.>L9Ua
t:am {x} in	HLENBe
t:am {x} und	]AKH;U
t:am {x} {x}	aTEKH;
t:am {x} ⏎	[3nE:1
t:am ⏎ {x}	WZGNH@
t:amount due #	:LIN@h
t:amount due :	<ZFK-d
t:amount due ¤	|>JLB+
t:amount rs #	AMDNIb
t:amount to pay	mGKON1
t:amount will be	;DLNLh
t:amount ¤ #	ZIUD=I
t:amount ⏎ #	b:CKID
t:amount ⏎ {x}	6GJNJl
t:an end on	8J[JEM
t:and come to	MOdNN<
t:and fit bathroom	dNOON;
t:and no later	kMW?>/
t:and open again	LOLODa
t:and send it	>NFMe>
t:and should be	SK8J9e
t:and the first	V_AML?
t:and the last	aXTMD6
t:and will be	1X3MGm
t:and {x} .	>B:CKi
t:and {x} ⏎	?I>L:j
t:and ¤ #	c[NJ>;
t:annual general meet	>JDMaM
t:annual meet :	FKJN:g
t:ante del {x}	O<g:T;
t:appointment is on	JMFFj8
t:approv ¤ #	6IDMKj
t:apt # ⏎	CM?NGj
t:are # days	dLENGA
t:are clos from	NNDNMa
t:are due on	VHHN]6
t:are requir to	XKdE@;
t:are to be	;M?HWd
t:are up on	PMmNG1
t:are ¤ #	aHEH=M
t:arrive à échéance	<H]@;Q
t:art . #	/UIZWJ
t:as follow :	pFKNK4
t:as you asked	^=?ICV
t:ask for a	HK@GaI
t:ask for the	aHHL=E
t:ask us to	@NHLcA
t:ask you to	UO_L89
t:asked for by	DNIL@b
t:assessment is payable	bMNOO?
t:at # #	1IX^@O
t:at # %	cGQLDD
t:at # .	9G3=>t
t:at # :	TH^@Q:
t:at # am	aIOK0M
t:at # on	2H;N;r
t:at midnight on	4K_JJG
t:at no charge	>KCJYY
t:at noon on	]HWK9C
t:at the agm	=NINJh
t:at the corn	ANJOHe
t:at the desk	HEOT3_
t:at the latest	gICK8E
t:at your home	PM@MJ_
t:at ¤ #	fB7TCB
t:au lieu de	<eAGIE
t:au plus tard	T<GTKN
t:au {x} .	AVWJ]>
t:au {x} ⏎	9^HJCQ
t:auf # ¤	eGCVM6
t:auf ihr konto	8BAKFi
t:auf unserem konto	uC?FJ,
t:aura lieu le	AdAIWA
t:aus . ⏎	CA@E[]
t:ausgestellt am :	IMAN?j
t:automatically . ⏎	aGJNKE
t:aux adult handicapé	C<aA:E
t:avant le {x}	AB]I7X
t:b # ⏎	CM=NIl
t:b a #	HIALHd
t:baby is due	7JCMNa
t:back . ⏎	GMDMBa
t:back on your	LF?L=]
t:back on {x}	ALFNCf
t:back to the	;JUJRR
t:back to you	1L@K@q
t:back to your	;KCNEh
t:balance # ⏎	DH.KFs
t:balance : ¤	Z@VJ;J
t:balance ¤ #	C2IFPe
t:bank account by	9FIL?m
t:bank on or	a:ALHP
t:bank will be	a<:Ib5
t:basta una telefonata	E;YWAB
t:bathroom ¤ #	dNOON;
t:be able to	UL]E8E
t:be back on	FMEO@h
t:be charg to	JdSG@>
t:be clos for	?L5NFn
t:be collect on	=e@MKC
t:be credit to	]E@L>M
t:be debit on	V.9LJa
t:be done by	KM3JZU
t:be finish by	;M/M=q
t:be hand in	NM@Fd0
t:be in by	MK8G?_
t:be in our	iL=A<C
t:be in the	aJ?H0O
t:be in your	8BPH5h
t:be lodg by	ALEMh7
t:be out of	7IQK>a
t:be paid by	DHJJBa
t:be paid in	oKFMJ0
t:be paid no	cNLLK@
t:be paid on	fE.IGG
t:be post to	:L[K6[
t:be receiv by	dNCEP6
t:be shut to	EMANFa
t:be taken on	Y^DNG=
t:be used until	HMkLD2
t:be with the	6K?C_V
t:be with us	UI6b4G
t:be with you	2J6HJt
t:bedrag van ¤	Z5JMMN
t:before it ends	COc@FI
t:before we close	OL>_S=
t:before {x} .	,DOKGn
t:before {x} whether	ELaLMB
t:before {x} ⏎	RF[K@H
t:began on {x}	LNCOKa
t:begin on :	?K2LgG
t:begin on {x}	OMYGX?
t:begin {x} ⏎	KLhL?8
t:bei lieferung am	eGGOM=
t:bei zahlung bis	hMKMM7
t:beitrag von #	V9@VJS
t:beste ouder ⏎	DFBJl4
t:betalen ¤ #	fKJJJ=
t:betrag bis spätesten	ZHFL?L
t:betrag statu ⏎	aFKLMB
t:betrag von ihrem	=^OOOG
t:between # and	CLDOEg
t:between {x} and	=FMLGd
t:bill date :	NH7KAc
t:bill date {x}	qL=M@6
t:bill no .	/LCMLw
t:bill period :	DM9MLo
t:bill period from	MOCONa
t:bill period {x}	Z=bJI;
t:bill ¤ #	Q?HMaJ
t:bill ⏎ bill	DNIONa
t:birth : {x}	LOAOHf
t:bis zum {x}	>F9EaO
t:bis {x} .	;GaI;R
t:bis {x} ⏎	,_TL?Y
t:bitte bis zum	UF5YT9
t:bitte überweisen sie	p@EI<7
t:bloccato fino al	@P6GEk
t:boiler service ⏎	MNFOMa
t:bolletta n .	BLBNKi
t:bond matur on	<JXGWL
t:book . ⏎	aKJL9H
t:book by midnight	GNCNEf
t:book for {x}	]LEO]<
t:born : {x}	HMFNBe
t:born {x} ⏎	@G4J[V
t:bought {x} ⏎	;IhJ><
t:bring it on	;JELaT
t:buchen den betrag	=^OOOG
t:buchen ihn ab	;bJLLC
t:buchen wir am	]RCIL5
t:busines check ¤	BLMOOa
t:by # am	6HQHdB
t:by # pm	ZH6D^?
t:by bank transfer	>KGLFe
t:by card on	IM>NOd
t:by card ⏎	<JeNN=
t:by close of	ZJ7HGP
t:by direct debit	&a?I=Z
t:by you on	nJFME2
t:by {x} .	"GT>Os
t:by {x} ;	PLDM5a
t:by {x} and	SH9JHY
t:by {x} or	YE@INK
t:by {x} your	EJ;?Kk
t:by {x} {x}	_K>LDI
t:by {x} ¤	eKLMK@
t:by {x} ⏎	6=OAIf
t:by ¤ #	@HGOIf
t:c # #	YJ8LDN
t:c # ⏎	GJFMGd
t:c ⏎ your	JFLNg4
t:cad account :	CHKMNb
t:caduff geb .	JI>KHd
t:call us by	8MGWY:
t:came in on	9LFMIk
t:camp cost ¤	cOPPP>
t:can be seen	CLELAc
t:can be used	0G^F6Z
t:can't make it	ZOA<Y9
t:cancele ante del	FMAbHB
t:card automatically .	aGJNKE
t:card on file	XaCHG4
t:card on {x}	>VMU;V
t:card will be	b[9LJ9
t:card ¤ #	O>UI@T
t:card ⏎ your	<JeNN=
t:cargará en su	b=HHFP
t:carol by candlelight	BMAG<i
t:cash or card	OI=K<]
t:ce lo dica	BI3TaF
t:certificate for your	IMbNK@
t:certify that the	>KXMHY
t:chang our term	DM@MKf
t:charg to your	2[UG@P
t:charg ¤ #	Kc>aA2
t:charge . ⏎	=K8LFl
t:charge card automatically	aGJNKE
t:charge for the	dG=J^7
t:charge of #	XJ=FFX
t:charge of ¤	R@KMLT
t:charge ⏎ half	DLMNNa
t:charge ⏎ pay	hOPPO8
t:check out room	@IAN>j
t:check will be	:KBGEj
t:check ¤ #	>KKOOd
t:cheque no .	ANHNLb
t:chf # each	eNNON<
t:chf # ⏎	[]P:8B
t:chèque n #	=MOPOc
t:cierra por obra	MMCNLa
t:cimitero chiude alle	FK<L?i
t:cliente # #	HMEONa
t:clos : #	ANHOCg
t:clos from {x}	DN=MBm
t:clos on {x}	?NGMaR
t:close of busines	TFRF@O
t:cod . cliente	INEONa
t:collect ¤ #	P]>KK@
t:come off the	5GjG?B
t:come off your	]Z8F?E
t:come out of	Ra<NIC
t:come out on	^?HMBI
t:come to a	<JZK@O
t:come to an	?IOKEY
t:come to its	6GcF8H
t:comme suit :	EBCNHc
t:commenc on {x}	ELnNM3
t:como muy tarde	Q9Pa7G
t:consegna cialde :	JHDMDd
t:contract eindigt op	LL[ZB8
t:contract ends on	MMO?MT
t:contract price ¤	fFAIN>
t:contrato vence el	MNbLO=
t:cost ¤ #	P>H[8S
t:council tax #	nHBNO8
t:council tax ⏎	dIJON?
t:cover : from	KM2OOp
t:cover start :	KM9NKi
t:credit to your	?EINHg
t:crouch {x} mrs	JJANLe
t:crown court on	JNANaD
t:cs # date	BMGNKd
t:cs # ⏎	BMFNBh
t:cuenta de la	]]FJA;
t:cuota # ¤	ADIKLb
t:current month :	?HCLMh
t:customer name :	MO@NNa
t:customer no .	[N@OLL
t:d . pringle	JL@NNd
t:d o b	FL3LHm
t:da pagare entro	s?ILB1
t:dal {x} al	:BW?*a
t:das geld nicht	YDU=KK
t:date : {x}	@CXD;V
t:date amount ⏎	kfELD&
t:date description charg	AGNMNc
t:date due :	oMKNC0
t:date expiry date	UF?IDP
t:date fees due	P?GJIT
t:date flat garage	bJLOK?
t:date for payment	kJGMH5
t:date for the	QLBLa@
t:date limite de	[D9aH>
t:date next payment	UF?IDP
t:date of birth	HMAMIl
t:date of commencement	CM8NIo
t:date of expiry	8GrHF3
t:date of issue	]D<FAW
t:date of join	HNLOKa
t:date of maturity	8LaLHN
t:date of registration	@M2MLr
t:date of service	ENAOLg
t:date of this	4JdABI
t:date s :	7H]JDL
t:date without fine	aNKMGB
t:date {x} {x}	YH=LGQ
t:date {x} ⏎	Q5JCNV
t:dated as of	INBMLg
t:dated due amount	2LMONn
t:dated {x} .	UL;LCa
t:datum vystavení :	hJCIC;
t:datum {x} ⏎	8G^JAM
t:day . ⏎	XK?LPN
t:day for payment	EFAL@b
t:day new day	AGIL8o
t:day with us	9JWG8[
t:day work :	HL2KFp
t:day {x} ⏎	8IMK3_
t:days . ⏎	UKcLR1
t:days of grace	cJIIH4
t:de # %	WK7KJY
t:de # mois	BC_?EJ
t:de # ¤	PT@Q(U
t:de afschrijv van	@RBBGa
t:de emisión :	DLINFf
t:de facturación :	DN>MIh
t:de la comunidad	aZEG>D
t:de la ley	DH:EAm
t:de nacht van	LKFNBd
t:de pago :	Ka?I=S
t:de paiement :	][EJK;
t:de votre part	PFK^Z4
t:de ¤ #	fPR93=
t:dear customer your	9J[NJK
t:dear member ⏎	>JYNKZ
t:dear tenant ⏎	sMLNC.
t:deduct from your	VlFNI1
t:del # al	1F&Ba]
t:del {x} .	2<U?Ma
t:del {x} al	XB_?*H
t:del {x} ⏎	YAKI;K
t:den betrag von	JeGMK<
t:deposit ¤ #	lDFL@;
t:der betrag wird	2]JMJM
t:der vertrag läuft	MOcIK=
t:derrama # #	Ye8ME1
t:derrama para el	jDJFF7
t:des tilleul ⏎	HLSLc>
t:desde el {x}	T8W>5T
t:detail bill period	MOCONa
t:di # euro	W@?K7W
t:di # mesi	BDS9;a
t:di # ¤	WdADF9
t:di ¤ #	RU6B@a
t:die # ¤	UbBF?>
t:die zeit vom	MOAONa
t:die zweite halbzeit	HLGJa@
t:die übrigen termine	HLGJa@
t:direct debit .	@X?J?^
t:direct debit :	=LMMI]
t:direct debit of	;RIMMa
t:direct debit on	7XKK@T
t:disregard the reminder	ANNOJa
t:dividend of #	@OLOJb
t:do not want	KOJ^?K
t:dob {x} ⏎	>COI8g
t:doc no .	ENHOMa
t:doit nous parvenir	FI=a<Q
t:domain renewal invoice	hLOMO9
t:don't charge card	aGJNKE
t:dossier # #	GMFOHb
t:down . ⏎	<MLOMf
t:dr f .	AKKOGf
t:draw is on	=KCNaO
t:du # au	FMFOKe
t:du contrat :	?GHaHS
t:du {x} .	AXDH3^
t:du {x} au	>UQH7Y
t:du {x} ⏎	NBk>1:
t:due # ⏎	>JEK;e
t:due : #	RHDM]2
t:due : ¤	6Z>L6j
t:due amount ⏎	S:CHHS
t:due by {x}	DLDOLb
t:due date :	];,Dc9
t:due date amount	~ELMJ"
t:due date flat	bJLOK?
t:due date of	4LCJ?o
t:due date {x}	"87FV~
t:due for renewal	?FVDAP
t:due in your	3GIN<p
t:due on :	fK@NA>
t:due on the	gKLON9
t:due on {x}	^KIN^<
t:due to be	?M5M9l
t:due to you	/E?K:v
t:due {x} .	2D@NGp
t:due {x} :	jOPPO7
t:due {x} paid	=NOOOc
t:due {x} {x}	BJKNKa
t:due {x} ⏎	ZE5KGZ
t:due ¤ #	aPBJ=J
t:duración . el	B6[GBN
t:e # #	cK@MJA
t:each . ⏎	dNGMI:
t:each on these	dGKOL>
t:each payable by	eNNON<
t:effective date :	9IIJDe
t:effective {x} ⏎	FGfA@<
t:ein . ⏎	@FWM:_
t:ein weiter jahr	S==XCW
t:einer frist von	<I]TE<
t:eingegangen . ⏎	EKKNEa
t:el contrato de	EIaHID
t:el recibo de	HJBEAa
t:el {x} .	MPBEaK
t:el {x} y	J[X:BG
t:el {x} ⏎	W?RB9Q
t:electric meter detail	MOCONa
t:emessa il scaduta	>LKONd
t:en la app	]E7Z8P
t:en la cuenta	T_B>7N
t:en la junta	=H?JXX
t:en met {x}	=;<^=e
t:en service le	=L[NEU
t:en su cuenta	SOJ=7U
t:en tres pago	WSLOM?
t:en troi fois	Z:JKKL
t:end date :	>JTHIP
t:end of its	IOaNO@
t:end of the	XH@a=P
t:end on {x}	7MeSC=
t:ending # on	[T5LGE
t:ending # ⏎	?_^NC<
t:ends {x} ⏎	e;GKKK
t:entro il {x}	_93E1a
t:er bijna op	EAdMH>
t:er ist fällig	h8HLH>
t:erteilt . bitte	gCHKB<
t:es el {x}	XGAIa;
t:est valable jusqu'au	LNgLI<
t:estimat tax ⏎	jLOOM7
t:eur # by	iJCMDA
t:eur # ⏎	cGBJAG
t:eur ⏎ due	oLNOB6
t:euro . ⏎	EGQ;WS
t:exigible le montant	dKLMM=
t:expir soon .	NOH@aK
t:expiration date :	FKeLJ=
t:expiry date :	DIeJH?
t:expiry date next	UF?IDP
t:f # #	6GZEIV
t:facture vers le	FHHKBc
t:facture ⏎ échéance	fH9NL?
t:factuur # #	YB<KJO
t:faktura ⏎ datum	'IEHEy
t:fall due on	oG;K>8
t:fall to be	iNZMI2
t:fattura # del	NE7LK]
t:fatura tarihi :	dB8F=B
t:fecha de cargo	XQAK@I
t:fecha de nacimiento	GLFLCc
t:fecha límite de	fGKLL:
t:fee for the	NbBMLF
t:fee of #	cLDKHB
t:fee ¤ #	>JQGAb
t:fees due amount	P?GJIT
t:fees ¤ #	mKIKJ3
t:festgesetzt # ¤	kEKMI5
t:fill in the	FOIMb=
t:final date for	aIAK[9
t:fine if paid	bNMON>
t:fine of rs	fMFNC=
t:fino a {x}	VFLW@L
t:fino al {x}	EZGN>U
t:first aid certificate	EL_K=F
t:first installment ¤	eOPPO;
t:first of each	_>ENOQ
t:first payment :	hGOON:
t:first payment on	bJOPN?
t:first ¤ #	YX?MIE
t:fit bathroom ¤	dNOON;
t:flat garage total	bJLOK?
t:follow : ⏎	qFLNK2
t:for # #	iK_MH3
t:for # days	-IOKCe
t:for # month	/=cQ>T
t:for # on	BMFNbB
t:for # year	6K@KCk
t:for # ⏎	=L7KEl
t:for a fixed	JMkBF7
t:for a new	8L_E7Y
t:for a year	>LZaB5
t:for another year	;H1f:f
t:for good on	dGKJ>C
t:for jury service	JN=MXO
t:for one year	7LhLI=
t:for payment :	fECM@B
t:for payment by	AMNOKa
t:for renewal on	@FWBBO
t:for the first	NL8IYP
t:for the new	?H@K]T
t:for the next	<a@]<P
t:for the period	:JIICb
t:for the price	@L2LCr
t:for the quarter	XJ@JHO
t:for the spring	SIHNf9
t:for the winter	AM@MGb
t:for the year	_BCE6V
t:for three year	7HdFCJ
t:for two year	<HqKB0
t:for you ?	DL=k<@
t:for you on	8K?M]V
t:for you to	YK5L[L
t:for you until	cM[JY)
t:for your book	YJLLh:
t:for {x} and	cH@LQ?
t:for {x} to	0H6M[a
t:for ¤ #	02"bLq
t:fr # #	BLELHf
t:fr . #	MT5C8e
t:frau ursina caduff	JI>KHd
t:free cancellation until	BG:2aP
t:free of charge	?GPGWP
t:fri {x} mon	GHIM8l
t:friday {x} .	8JCMBj
t:friday {x} monday	=JELCl
t:friday {x} ⏎	gMEMMF
t:friend of the	8?ZKDP
t:from # :	9@cG9N
t:from # am	=J@MIh
t:from # pm	BJ<MPa
t:from # to	>I:KgA
t:from you by	aCOYY/
t:from you on	]D@III
t:from your account	YV?IHG
t:from your bank	Gd>QFA
t:from your card	c;6GFP
t:from {x} #	IMoM;2
t:from {x} .	eDC?DL
t:from {x} and	DKaJ>S
t:from {x} so	aMVMEA
t:from {x} to	NBaEHF
t:from {x} until	9GNDXQ
t:from {x} ⏎	_@]C,=
t:from ¤ #	#QKD6u
t:fällig am :	25dG/R
t:fällig am {x}	a6FLHO
t:fällig werden :	Ma:D30
t:fälligkeit grundsteuer abfall	aJMLLC
t:für das jahr	i=FHK<
t:g # #	AIaLHF
t:gaat in op	DV7BBa
t:garage total ⏎	bJLOK?
t:geb . {x}	FJ;K>l
t:gesamtbetrag # ¤	@DGMMc
t:get it to	^MBDQ?
t:get one free	IN:MAf
t:get ¤ #	OE@HA]
t:gewesene folgebeitrag ist	BKLOFb
t:go out on	GD3M?f
t:goed om te	GJA@Ag
t:goes back to	?KFNDg
t:goes off on	4i9KEB
t:goes out on	e7/LJG
t:good up to	<BZKFP
t:grant to you	FObMMB
t:grundsteuer abfall summe	aJMLLC
t:guarantee on your	DKkNK7
t:guten tag frau	DJ=HBh
t:guthaben von #	4IGKLm
t:gültig bis :	FLgML@
t:gültig vom {x}	LLfMJ<
t:h # ⏎	?L?BO]
t:h . ⏎	@MTIa?
t:ha durata di	KMbHJB
t:haben wir am	FFCJGf
t:halbzeit . die	HLGJa@
t:half of the	ZH>G2U
t:half yearly charge	@CGNNh
t:half yearly in	DLMNNa
t:has been extend	FLdHG?
t:has been receiv	bLC]6?
t:has been renew	HLCJKa
t:has not been	lMCMD4
t:has to be	mEAWc"
t:hasta el {x}	X7VM_8
t:hasta las #	:GiI=A
t:hausratversicherung ⏎ beginn	FL_I8K
t:have it by	HJ1WOY
t:have not receiv	?NNNIb
t:have the money	JNAE;a
t:have the ¤	kMJJD7
t:have to be	OMaZQ/
t:have to pay	SM9HAX
t:have your check	kNHL>6
t:hear from you	.CL_YM
t:hemo recibido su	CJFMKd
t:het bedrag van	[6LMNL
t:hire charge ¤	~GKME"
t:hire ¤ #	WG;MDW
t:ho # #	GNcML?
t:hold it until	TI6KPZ
t:hold the date	hMLON8
t:höhe von #	R?EKFW
t:i e .	S]ZHC8
t:id : #	ENFOKc
t:id : de	AGBN@c
t:if it is	eMZLE5
t:if it isn't	EKdB]<
t:if we don't	?JXM_>
t:if we have	aLGI=H
t:if we haven't	XKaB?<
t:if you book	:LDH8m
t:if you can't	@OD=j<
t:if you do	CK<bGR
t:if you don't	@MMh6B
t:if you have	8MZ=RU
t:if you haven't	9J;aLQ
t:if you order	BM9F;m
t:if you sign	FOKJ>c
t:if you want	@Mab:=
t:if you'd like	YGBSX>
t:if you'd rather	WNIa@@
t:if ¤ #	aA9@>U
t:ihn ab am	;bJLLC
t:ihrem konto ab	=^OOOG
t:ihrem konto ein	:j?GH8
t:il certificato medico	HIMH>a
t:il cimitero chiude	FK<L?i
t:il contratto è	LKe>GA
t:il importo ⏎	;LLONg
t:il scaduta il	>LKONd
t:il {x} .	,T0;fR
t:il {x} e	ABHICd
t:il {x} ⏎	ERN<0_
t:im monat .	J@YLTL
t:importo ⏎ #	X;AF=L
t:in # payment	fDMOO:
t:in . ⏎	fMJNB?
t:in a #	INFOEd
t:in advance charge	DLMNNa
t:in by {x}	NI9I2c
t:in de app	DL?b8K
t:in die zweite	HLGJa@
t:in force since	LNAOLa
t:in force until	ELQI@U
t:in full by	hL>JC@
t:in höhe von	[=<ICS
t:in one go	hE>L??
t:in our account	lNKKG6
t:in our hand	VMGa<F
t:in the book	VLBMa>
t:in the draw	DNJOLa
t:in the hall	IMDN9j
t:in the post	7LELEl
t:in the week	:IFM=r
t:in three instalment	@KNOOa
t:in tre parti	T?EMET
t:in twee delen	M<MNNW
t:in two part	PC@NJY
t:in writ by	;K1aOW
t:in your account	%D?HYo
t:in your area	KLHN?e
t:in your bank	+=<J4}
t:in your name	BMfMa7
t:in your road	CM9NaV
t:in your street	IOBOHe
t:in ¤ #	HDcNLB
t:inkomstenbelast # teruggaaf	0HLMNn
t:inscription . #	=MOPOc
t:inspection due :	AGpL*;
t:installment of ¤	bHDNOE
t:installment ¤ #	f>HNLG
t:instalment # ¤	X^OOO4
t:instalment : {x}	kLOPO5
t:instalment are due	dIJNF?
t:instalment due date	eHMOO=
t:instalment of chf	eNNON<
t:instalment of ¤	C3HMMf
t:instalment will be	-VBMFh
t:instalment ¤ #	=aLMMV
t:instalment ⏎ #	jDEIJ8
t:into your account	.CCKaa
t:inv no :	CMFLGi
t:invoice # #	:MFNHl
t:invoice # due	8MMNEi
t:invoice # of	FMMOOa
t:invoice # ⏎	VE@I:P
t:invoice no .	7LFMMu
t:invoice no :	5MKNGr
t:invoice number #	pMHMM1
t:invoice ⏎ date	?NJNJg
t:invoice ⏎ due	~JFM<"
t:ip # server	CHLNOa
t:is book for	NA,JTa
t:is due by	@aSHa+
t:is due for	9FaH;L
t:is due on	X;2K_J
t:is due to	1IfI<Q
t:is enclos .	dK;NGX
t:is fixed for	EM<N_I
t:is for one	:LdMK@
t:is free for	9M8M7n
t:is good for	@NmLE5
t:is good until	AMdMGC
t:is held until	UI4LJX
t:is in force	BLWI@R
t:is made on	YL=MKW
t:is not a	<J:I9m
t:is now due	eLJOK>
t:is on its	<HCL:o
t:is on thursday	DMaEb9
t:is on {x}	@H?HCf
t:is over on	I5ZJBP
t:is paid by	gL?ML>
t:is paid in	jMJNK5
t:is ready .	6aFMb?
t:is to be	~E/I2/
t:is up on	#=mF6B
t:is your to	VMaHC?
t:is your until	=NkLG6
t:is ¤ #	hG(@)L
t:issu {x} ⏎	lEPH:A
t:issue date :	CMDNKg
t:issue date expiry	UF?IDP
t:issue date {x}	bISMEC
t:issue {x} ⏎	OFaJDE
t:ist am {x}	3J[BIZ
t:ist bis zum	INFEaE
t:ist fällig am	o7BKD6
t:it . ⏎	CI6J9k
t:it can be	8LkJ5I
t:it ends on	FImQD4
t:it has to	SNKI3W
t:it in the	[M@FP9
t:it in your	.LBJ=s
t:it must be	KM8JaS
t:it no later	aL::[3
t:it off by	P<FHVV
t:it on {x}	9KZK:]
t:it out by	VK?G:Z
t:it reach us	mNHF;9
t:it runs out	DMaNMB
t:it stop on	6M^KLL
t:it to me	lOEL9<
t:it to the	HL9LJe
t:it to us	IN>Aj2
t:it to your	W@ANGQ
t:it up by	kM8J9B
t:it was due	6MGNFj
t:it will be	2AQI<[
t:its close on	@JHHAa
t:its end on	FMkLL:
t:jaar tot en	MK[D>O
t:je # ¤	^XGML;
t:jeweil # ¤	UaFMH?
t:jeweil per lastschrift	BbJMK?
t:john smith ⏎	ANEOKf
t:jury service on	LOAOEg
t:k # ⏎	:KAN@k
t:kan tot en	FL1Zb3
t:keer ¤ #	cYFKI6
t:kindly let us	bLBHO8
t:kl # ⏎	@KZKEL
t:konto ab :	=^OOOG
t:ksh # ⏎	ZE5D8Y
t:kundennummer # #	@HFIGb
t:kyle renshaw born	LKAMJd
t:können sie bis	;NP6c4
t:l # #	JNDNMa
t:la cuenta de	]]FJA;
t:la junta del	CLFMBd
t:la ley #	DF8EFm
t:la prova di	>[cJG9
t:la période du	GHKNJc
t:laat het ons	GLXUI=
t:las # :	<I]EKP
t:last date for	WIVKc.
t:last date without	cNIME@
t:last day :	2JOC<^
t:last day for	a:I?OK
t:last day of	&F]@1S
t:last day to	GB4[m6
t:last day with	=MOJ<b
t:last day work	HL2KFp
t:last service :	CKXK=R
t:last time on	YLaKD?
t:lastschrift {x} {x}	BaKNL@
t:later than #	LLAaCI
t:later than {x}	<JCMOe
t:le montant ⏎	dKLMM=
t:le {x} et	XW?HRG
t:le {x} ⏎	N4JZ@^
t:lease : {x}	HF<LDk
t:lease ends on	NNfNN:
t:lease expir on	LOaIa<
t:lease is up	=LQMIT
t:leav us on	6F@FCj
t:leav your account	jW@II*
t:leav your bank	cRBF]2
t:left on your	S[RMG>
t:leistung zeitraum netto	BH_E@H
t:let me have	KOIKb9
t:let me know	@O@>gL
t:let us have	jI8@T*
t:let us know	8JQaEJ
t:letter of {x}	ZJ>MKO
t:lieu de #	<eAGIE
t:liever niet ?	<HXaA5
t:limite de paiement	bFFHLD
t:line . ⏎	HMIOMa
t:lodg with the	MG@KPY
t:look at your	?J?N:o
t:look for it	OHDL:^
t:look forward to	ONIJbC
t:look out for	L>9I2c
t:loopt af op	I4cHDH
t:loopt t m	EFR7=W
t:lr # kxd	@LaL;O
t:läuft bis zum	LNaDKC
t:m . on	TIeK8?
t:m . ⏎	?NBLh<
t:maak het bedrag	hFFIB7
t:me have it	GOILe8
t:me know by	@O@>gL
t:member # #	JL=LIc
t:member since {x}	INbKH@
t:membership has been	>KNFKY
t:membership runs until	OOaJOD
t:merci de nous	^K=WT9
t:mese . ⏎	IF=I@f
t:mesi . ⏎	F@9HR]
t:met {x} .	E>BXDa
t:meter # #	HNHOLb
t:meter detail bill	MOCONa
t:midnight on {x}	UG@MB]
t:minimum payment ¤	D=IHDa
t:mit einer frist	<I]TE<
t:mois . ⏎	DG3_8d
t:mois de décembre	EJAMAf
t:monat . wir	?HFHaa
t:money in by	aOKMFB
t:monsieur ⏎ votre	JIgKF=
t:montant : #	E;FLMd
t:month . ⏎	JC/C=n
t:month commenc {x}	ALkNM4
t:month ¤ #	kDBLJ=
t:monthly service fee	?JFMNf
t:more due on	hLLON9
t:mot runs out	KMfOL:
t:mr b .	>JBMGi
t:mr t .	KIKMDa
t:mrs a .	MLANKd
t:mrs d .	^G@MNM
t:mump röteln #	DLEMEg
t:muss bis zum	UN@aD>
t:must be in	sN@FB/
t:must be lodg	BMZJ^4
t:must be paid	bK?KBI
t:must be receiv	aK>CXB
t:must be with	EG4UC_
t:must have left	9MkB4G
t:must pay the	BOILIa
t:must reach the	9CIaUG
t:must reach us	LG:>SZ
t:must tell us	FN:WWB
t:muy tarde el	I;Q]7I
t:más tardar el	a<9V9H
t:n # #	:J;JGo
t:n # ⏎	cBYF<B
t:n . #	P>BLAd
t:n . osei	WE<JKM
t:need it by	lNAH9@
t:need to be	CLhDW-
t:need to know	EL]]=@
t:need to pay	OK=ICZ
t:net # days	gKFLI9
t:net # ⏎	nF<J;9
t:net pay #	.IIMIq
t:netto ⏎ #	BH_E@H
t:new balance ¤	oMOJI2
t:new day ⏎	EJJM9l
t:new york ny	fENNL;
t:next bill date	XFcJG6
t:next check up	9E<KbL
t:next inspection due	<EjDA1
t:next meter read	DHHN;e
t:next payment due	WD>ICN
t:next scan is	3FFLVZ
t:next schedul read	;@AGDi
t:nicht bis zum	QM;bG@
t:nicht tun .	>c<X@C
t:night from ¤	EKJNHd
t:no # #	;LFMEk
t:no . #	IDhC<M
t:no . :	;NFMKi
t:no : #	6K=K@x
t:no : cs	GNKNIb
t:no cs #	BNINNb
t:no earlier than	9LcA6Z
t:no longer be	@MRMFS
t:noch bis zum	AG]>2S
t:non disclosure agreement	KOFLMa
t:non oltre il	XDIW?J
t:normally ¤ #	EOFNLb
t:not a bill	GK=MDe
t:not for you	HL;o5=
t:not later than	RFP8XI
t:not receiv it	?NNNIb
t:noth to pay	4JCMAp
t:notice . ⏎	Sa;I8O
t:notice date :	KNHJKb
t:nous au plus	6K/eQG
t:nous avant le	;K4]U;
t:nous faire parvenir	aKNJIA
t:now due on	aMKOLD
t:now ¤ #	NB[Hb7
t:nr . #	-<^H:[
t:number # #	eIUJG<
t:number # ⏎	]GUK:J
t:number . ⏎	;NDNLi
t:number ending #	@LLOHc
t:nur # ¤	AI5G?i
t:nur noch bis	<J]>7S
t:o # #	ZL8LCV
t:o . box	FM>MId
t:o b .	FL3LHm
t:of # %	RIOJ:T
t:of # :	aI8MAN
t:of # is	UL;MHU
t:of # minut	8I<MDn
t:of # month	INaMLF
t:of # on	:b9NMN
t:of # was	GDKONc
t:of # will	SE8MD[
t:of # ¤	U;ENNQ
t:of # ⏎	r?JE/<
t:of birth :	JMBNIh
t:of chf #	eNNON<
t:of each month	;a>LHT
t:of eur #	eNMMF?
t:of expiry :	LNcNM<
t:of expiry date	GJhLA9
t:of issue :	GKJLJa
t:of issue {x}	OEcI@G
t:of r #	VZ@KBJ
t:of rs #	PCNK?W
t:of rs .	SV?I^A
t:of the month	bCFEBJ
t:of the season	;NBTCa
t:of your account	W]DMK9
t:of {x} .	LH8JLb
t:of {x} and	WL<NIV
t:of {x} to	aMcON7
t:of ¤ #	QVHH?V
t:off if paid	<KKLKe
t:off on {x}	DGAL>k
t:off when you	JNBOOb
t:off your card	KV5D?Z
t:offic are clos	CNFNIe
t:office by friday	aOK@7^
t:ohne abzug bis	dMJJG?
t:om te weten	GJE>Ae
t:on : {x}	CIDH'm
t:on account for	gMLNJ=
t:on file :	=EGMLb
t:on its way	2aCL:c
t:on or about	AIBL?j
t:on or after	/DEGAv
t:on or before	_@LaI>
t:on or just	QP>IER
t:on sale until	KNCLEb
t:on the #	L^@IQJ
t:on the back	_D@K>K
t:on the day	UG@L?T
t:on the first	o9<JB:
t:on the last	3BOKGe
t:on the register	8L]MWL
t:on these date	dGKOL>
t:on your account	<;fJ?J
t:on your bill	T[FOM@
t:on your card	25^H:d
t:on {x} .	F5TQRR
t:on {x} :	BFSK?_
t:on {x} ;	K>1AX^
t:on {x} and	SURK.Q
t:on {x} at	<EWHNX
t:on {x} for	NK4_:U
t:on {x} or	DKFJIe
t:on {x} so	]I[J4A
t:on {x} the	AHGOKc
t:on {x} to	CCnNE6
t:on {x} with	:IaLBG
t:on {x} {x}	RA>LAc
t:on {x} ⏎	DaZ9TC
t:on ⏎ #	*CMLEl
t:one line .	HMIOMa
t:op {x} .	]8,6gH
t:op {x} en	LYMWU>
t:open balance #	=KKMGg
t:open {x} ⏎	ZHWFQ@
t:opzeggen kan tot	LM;d8I
t:or before {x}	QD5>7d
t:or just after	QP>IER
t:ore # del	=IcEDD
t:other ¤ #	h@JMG?
t:our account by	oLEHD2
t:our hand by	PMIa=L
t:our record show	[N]Ka:
t:our ref :	AMHNKc
t:our ¤ #	T?=MMV
t:out . ⏎	AK>LRc
t:out of date	GLnNI2
t:out of the	3HLDk;
t:out of your	V]5IJG
t:owe you ¤	8LGNJj
t:owe ⏎ service	?LYLGL
t:owing ¤ #	mFMOG6
t:p o .	FM>MId
t:p s .	BHGNDb
t:page # of	TB#H=b
t:pago de ¤	e9JNLG
t:paid . ⏎	cM;LBB
t:paid by card	=?JJDi
t:paid by the	0NFNIq
t:paid for by	LNFM>a
t:paid in full	KKcJE@
t:paid into your	;IIMMc
t:paid no later	cNLLK@
t:paid on or	dNIJKB
t:paid to you	0K9KEy
t:paid up to	>NnLI4
t:paid with thank	@MKNK^
t:paid ¤ #	'C:J<|
t:paid ⏎ balance	uNPPO+
t:par mois .	AC2X=h
t:para el ascensor	dHMIH=
t:parent portal .	aGJNKE
t:part and labour	<L[HEN
t:part due date	bJLOK?
t:part eur #	bKDMGH
t:part {x} ⏎	X@@GAM
t:partir du {x}	J[UI<O
t:parvenir pour le	TEHN=V
t:pass on to	>NHOEi
t:pay # ⏎	0IJNIo
t:pay : ¤	rEOOH/
t:pay as follow	sGMNL1
t:pay at the	jOMMC:
t:pay by :	fONOO<
t:pay by {x}	?JHJdL
t:pay it by	eLYNJ8
t:pay on or	aIIMNC
t:pay period {x}	:L@MMj
t:pay the first	QaOON9
t:pay this amount	gICMG;
t:pay within #	?IaMGZ
t:pay your premium	aMaOI8
t:pay ¤ #	a9?I?N
t:payable by you	lNLNI3
t:payable by {x}	<JdNIY
t:payable in two	gKLNJ:
t:payable to you	3L?MCp
t:payable ¤ #	Y;DNAU
t:payment : {x}	=HGNDg
t:payment : ¤	lDNON7
t:payment date :	5JMNNk
t:payment due :	E?AK?a
t:payment due date	P8DKBV
t:payment due {x}	uHLNI*
t:payment due ¤	nMPPP3
t:payment is due	IcFNG4
t:payment must reach	CHE33i
t:payment of #	aILNHB
t:payment of ¤	?TCGFa
t:payment on account	r;KMF5
t:payment on {x}	IECMBd
t:payment to you	0FFKEq
t:payment will be	5^BMCa
t:payment ¤ #	Ah;F:Q
t:penalty of ¤	eMFLJA
t:penalty ¤ #	kKKMG8
t:per lastschrift {x}	AbKML@
t:per maand .	>SSTGQ
t:period from {x}	LNkNN6
t:period {x} to	T?aEHC
t:period {x} {x}	Y@>MMQ
t:periodo de facturación	DN>MIh
t:periodo voluntario :	aK;JGE
t:plan ¤ #	@b?[AF
t:plazo hasta el	mF?E>3
t:please bring the	aLKMc0
t:please disregard the	@NOOJb
t:please ignore the	8MGNBi
t:please let us	lNER;A
t:please pay as	sGMNL1
t:please pay by	eIJJW8
t:please pay the	k_NNI/
t:please pay within	6KdNMa
t:please pay your	aLaNG6
t:plot # b	BL7KDl
t:plus tard le	Q<ITKO
t:pm on {x}	=K=NBo
t:policy effective date	EM1LLp
t:policy expir on	LOaOJA
t:policy hp #	JM@LMa
t:policy no .	;KFMLc
t:policy number :	@KZKHM
t:policy period :	KKaHHA
t:policy period {x}	XMuKM)
t:policy renew on	W@EWGU
t:policy start date	JObNJ@
t:policy will be	WI:EJc
t:por # ¤	=L:f@D
t:portal . we	aGJNKE
t:pos leistung zeitraum	BH_E@H
t:post to you	@LYL8Y
t:pour le {x}	cCCIT=
t:pour un an	BIYO@R
t:premium of ¤	a>HNNG
t:premium ¤ #	dU]HE5
t:prend fin le	CEaHCF
t:present cover runs	LNaNN;
t:previou balance ¤	4GNNKl
t:previsto para el	@FEHZO
t:price of #	BMCLDb
t:price of one	DM>NDf
t:price ¤ #	fD_GM5
t:prima . ⏎	KK;LGg
t:prochaine facture vers	FHHKBc
t:property tax ⏎	sNJMI-
t:prossima consegna cialde	JHDMDd
t:prot . #	INGOLa
t:période : du	CY@MIX
t:période du {x}	IHBNJg
t:quarterly tax ⏎	fKNNJ;
t:r # #	i=;B1H
t:r # ⏎	NMBG8a
t:r . adeyemi	4kHII8
t:r . ⏎	3M>OGt
t:r l .	DLGNMc
t:rata # euro	J<GMJa
t:rata entro il	dKIJC?
t:rata scadenza importo	[;BF<I
t:rate # ¤	eIMOO=
t:rate of #	;JKMH_
t:rate on your	8JcNKE
t:rate ¤ #	;>7KJl
t:reach the secretary	BE>U_C
t:reach us .	fJAHD=
t:reach us no	aNGAZ9
t:reach us on	@K@GCj
t:reach you by	.I5B9v
t:read date ⏎	BGDHIa
t:receipt no :	HNHOIe
t:receiv it by	?NNNIb
t:receiv your payment	?MPPPb
t:rechnung # #	.E>LEu
t:rechnung ⏎ fällig	s:3K?/
t:rechnungsbetrag # ¤	iJJNM:
t:refund ¤ #	CFEG:d
t:remain balance ¤	fOOPO<
t:remain ¤ #	TH^MB6
t:remind you that	ONdKG;
t:renew automatically on	D>R>L[
t:renew for a	DOBbFH
t:renew on {x}	KJ:fR3
t:renewal invoice ⏎	hLOMO9
t:rent for the	eJ>K<C
t:rent this plot	GNENMa
t:rent ¤ #	dDHMJ?
t:result will be	HJEOHd
t:return the slip	YN^BG9
t:return this slip	LL?_Q8
t:return to you	;JDN;j
t:reward card statement	LJ@NNc
t:rs # .	]IDL>I
t:rs # is	hNIMH9
t:rs # ⏎	^C4G1Q
t:rs . #	fL(EX?
t:runs from {x}	aD<GSQ
t:runs out on	IFiAJ=
t:runs {x} to	ZK9NMa
t:röteln # :	DLEMEg
t:s # #	=N;LLi
t:s : {x}	AKoMI1
t:s ¤ #	_9MGVD
t:s ⏎ date	GNHIAg
t:said no .	iFOLD6
t:sauf si vous	HL@bGG
t:sc # ⏎	=KRLIU
t:scadenza importo ⏎	T8AF<Q
t:scaduta il importo	7KJOMk
t:scan is on	3FFLVZ
t:schedul read date	=GCHHe
t:schedule of payment	eCMLI<
t:schedule ⏎ period	KM2OOp
t:school fees ⏎	aHOOOB
t:se acaba el	aC[GC6
t:se ha renovado	aL>9[9
t:se renouvelle le	IJaIK@
t:se termine le	>:e<:H
t:second half ¤	IIKN_@
t:second payment of	eNOPN<
t:second payment on	aFMNLC
t:see it by	MKDL=_
t:see the one	HMIOMa
t:see you on	1KAM7s
t:sehr geehrte frau	<[PA5S
t:sehr geehrter herr	DIY>UM
t:send it back	6LaE>R
t:send us a	7N<Zb7
t:sent to your	CMCN?f
t:server # #	CHLNOa
t:service charge for	gIALH>
t:service charge ⏎	DLMNNa
t:service date :	<J^D>J
t:service date s	4G_ICJ
t:service period :	KN9MKi
t:service ⏎ done	MNFOMa
t:shall be credit	@FHNHe
t:shall commence on	DL@GKe
t:share is ¤	BCLNLa
t:share ¤ #	aJGNHA
t:should arrive by	SHDK;Y
t:should be in	NMGK3_
t:should be with	MM;HQX
t:shut at #	^LDM=H
t:si vous le	?I>O?b
t:sie # ¤	jS:AD:
t:sie bis zum	EL4XaG
t:sie haben zu	h7ILG>
t:sie so aus	CIMMMa
t:sie spätesten am	IF<>ZX
t:sie uns bis	HM7Qa<
t:sign on {x}	VJ>GFW
t:sign up by	?K>D5m
t:since {x} .	JJ]J_7
t:since {x} ⏎	>ICKAg
t:slip with ¤	jNLM:@
t:small busines check	BLMOOa
t:so aus :	CIMMMa
t:so that it	eLDJR?
t:so ¤ #	d@EKED
t:sort it by	iNILB;
t:spend ¤ #	;JCMAk
t:st half paid	BBIMFf
t:st half ¤	P_IMJ0
t:start : {x}	DKECDa
t:start again on	[>HN<N
t:start on {x}	=L^NLI
t:start {x} .	UHLJ?X
t:start {x} ⏎	@GhF@C
t:statement date :	HK@MIc
t:statement of account	EL>MHi
t:statement period {x}	HN=LNa
t:statement will be	DFDNJe
t:statement ⏎ this	HN@OMe
t:statu ⏎ #	aBGIGD
t:stellplatz vertrag geschlossen	INgHA9
t:steuernummer # #	ANEOMe
t:su cuenta el	aEEEDJ
t:subscription renew on	:f<]I9
t:suit : ⏎	EBCNHc
t:summon to appear	BOCN>h
t:supply and fit	dNOON;
t:sur votre compte	GTA>SR
t:switch off on	?BWFJR
t:számla kelte :	l</@.8
t:t m {x}	G>7[;a
t:take place on	1G?MCr
t:take ¤ #	@k:GIA
t:taken from your	GbCMJJ
t:taken off your	_ZHGV;
t:tard le {x}	]C9A.k
t:tax invoice ⏎	+MEMBz
t:tax year to	FN6OKk
t:tax ¤ #	AGKNLa
t:tax ⏎ #	lHMNJ4
t:tax ⏎ first	dMOOO<
t:tax ⏎ if	pOJMI0
t:tax ⏎ payment	jLOOM7
t:tb # #	CIKOOa
t:te betalen vóór	BMHIIa
t:te betalen ¤	fKJJJ=
t:tell the office	8KFW9f
t:tell us before	INFJb?
t:tell us by	;I;hJ9
t:tempo fino a	]D6A>X
t:ten laatste op	P<P^M>
t:ten work days	5N=LKm
t:term # :	?N@NHi
t:term # month	@K_IKG
t:term # {x}	AL5NIn
t:term : #	kDVI86
t:term : due	sIBM94
t:term : ¤	jMMNM+
t:term are #	gMFOL8
t:term begin :	@L5JEm
t:term begin on	CMINBb
t:term date fees	P?GJIT
t:term date {x}	CO?MJg
t:term of this	DLCNNa
t:term term date	P?GJIT
t:term {x} to	>M.LBv
t:teruggaaf aan m	0HLMNn
t:than {x} .	<JCMPe
t:thank for choos	jDBNM;
t:thank for the	AONONb
t:thank for your	<MGN]S
t:thank you !	CHIM?f
t:thank you .	WK8LOS
t:thank you for	KD@IPa
t:thank you ⏎	KKJM>Y
t:that is by	SJ4Dc@
t:that was due	[N?NJM
t:that we have	YOEJY5
t:that ¤ #	dDEKDC
t:the # st	jH@MJ:
t:the # th	Xa1H5L
t:the agm on	NI@FVR
t:the agreement is	ANDMLf
t:the agreement you	MH>NMa
t:the amount due	iOGON:
t:the balance of	bGHNLE
t:the bank holiday	QG>LDY
t:the book for	?NIOi<
t:the camp cost	cOPPP>
t:the card ending	1n>HJ9
t:the card on	4Y:JKU
t:the card you	;I1L@q
t:the close of	gKQJ>;
t:the co op	TLCM@S
t:the date of	ZK^LF?
t:the day .	EMDNEa
t:the day before	fa>K:8
t:the desk by	EJdPEH
t:the direct debit	4WDFFX
t:the due date	CLDJ?d
t:the end of	ZDU]8A
t:the first of	kS<KG8
t:the first on	?]QLGV
t:the first ¤	f[EMJ4
t:the full amount	cNJLK<
t:the gate on	?LQMC]
t:the instalment of	Z@GKKM
t:the last #	DL@LDa
t:the last day	2JbEY@
t:the last on	a9CNHH
t:the last time	YLaKD?
t:the lease term	7J[GJM
t:the lot .	[NKM>S
t:the money by	SMBF;W
t:the new amount	89JNMn
t:the new rate	?[JOLN
t:the next one	MZ@MAR
t:the next ¤	XbBLK7
t:the night of	^H<F9N
t:the one line	HMIOMa
t:the other ¤	jAKNH;
t:the payment of	,dFNA_
t:the period :	FN>NLh
t:the price of	:G*KC{
t:the remain ¤	eKNOD>
t:the reminder dated	;NOOJf
t:the rest by	TNDL@W
t:the road is	OJ9LIb
t:the salt road	EB=J_K
t:the school office	eNJKI9
t:the season on	>MRAEW
t:the secretary by	=E=Tc@
t:the term of	?LaMKD
t:the treasurer by	kNBL=7
t:the week of	4IEL@v
t:the year #	kKEMK8
t:the year ending	5HXKFR
t:the year to	WL-KAh
t:the ¤ #	OD0A<d
t:then ¤ #	X9HMJU
t:there is noth	>I=ODk
t:there will be	@JBM>j
t:these date :	dGKOL>
t:this agreement is	IMBMLd
t:this contract ends	ONlGO:
t:this is not	BKBFQb
t:this letter .	RMAIa=
t:this plot since	GNENMa
t:this visa expir	NMgOO9
t:this will be	?aYOKB
t:this year .	gC9JEF
t:this year's cover	_I1DHe
t:three installment of	kLMOO5
t:three part :	=IINMd
t:three year .	8GWGGY
t:three year and	EIaMKB
t:ticket for the	RL[J8O
t:tien hasta el	<KY]@6
t:time . ⏎	YKTH9X
t:time up to	]MDSQ<
t:tip : de	LK@MHb
t:to # %	BI7NCn
t:to # :	:CnL8?
t:to # am	AL?NAn
t:to # clos	:NFN_N
t:to # pm	CN_L^;
t:to # ⏎	3>:GhE
t:to an end	7HYIBQ
t:to be clear	iNJND8
t:to be given	cK=H]1
t:to be hand	KIAFbE
t:to be here	bOFNE@
t:to be in	fL<EIA
t:to be lodg	VJAJV@
t:to be on	dNCNU9
t:to be paid	jG;F<?
t:to be settl	uJ:L:-
t:to be with	QK6[Y>
t:to do :	Fb?NJK
t:to end on	;KXHFQ
t:to have effect	ELbLBB
t:to have it	rMIJ>0
t:to hold the	fMJOM;
t:to its close	@JHHAa
t:to its end	IMpNM0
t:to keep the	VLTK?R
t:to keep your	dBOZ6B
t:to make your	@KCMEg
t:to pay .	gIGM>C
t:to pay :	sBANC1
t:to pay by	CLIIEa
t:to pay it	V<EMCZ
t:to pay the	HK?J=_
t:to pay you	(NGMIw
t:to pay ¤	p:=I>>
t:to reach us	bJ>;^4
t:to reach you	;KCN<k
t:to renew .	ELaKJD
t:to tell you	MOXN@[
t:to the card	2a/K?h
t:to the public	BN>OBi
t:to us by	aI,XZ2
t:to you .	;MINEg
t:to you :	"@BI@~
t:to you by	,L?J8z
t:to you on	AEQD1h
t:to you up	?O^LIK
t:to you ¤	9KKNNg
t:to your account	-R>LEm
t:to your bank	M=BL<a
t:to your card	CGNa9Y
t:to your saving	<aDNKH
t:to your visa	TT:MDQ
t:to {x} .	@_RCRJ
t:to {x} :	gK>LI<
t:to {x} ⏎	]6.D+a
t:to ¤ #	7ZWC]P
t:top it up	iD>NG<
t:tot # uur	JH[J_;
t:tot en met	B7W[FJ
t:total # #	<BJNMj
t:total # ¤	W[)EDC
t:total # ⏎	cHAMFD
t:total a pagar	n>:NN9
t:total amount due	<AJLHg
t:total to pay	nKNON2
t:total ¤ #	Ia6E7X
t:total ⏎ #	bJLOK?
t:tried to collect	DKOOOa
t:trip date :	=LeMH@
t:troi fois .	L<LLLY
t:ttc # ¤	Z=JLMT
t:twee gelijke termijnen	QaEKAD
t:twelve # month	:I[MKK
t:two halv :	qEKLI0
t:two month before	FMe<BE
t:two year .	AImMH4
t:u dat niet	JMRf4B
t:u ¤ #	d:AJ]=
t:um ein jahr	HNAaKF
t:under # s	XG;JDU
t:unit # ⏎	@^<MJP
t:unles it is	SJ8dB;
t:unles we hear	2J<hT;
t:unles we receive	QH@PYJ
t:unles you tell	BLEg:H
t:unles ¤ #	hM?LG>
t:uns eingegangen .	DK@NEe
t:until {x} .	7WHCJ^
t:until {x} and	GN<][@
t:up by {x}	>LCM<h
t:up on {x}	;KQLHZ
t:up to #	;LgA=F
t:up to date	^NYJB=
t:up to {x}	[B,K;_
t:up to ¤	3AJM_Y
t:ursina caduff geb	JI>KHd
t:us by {x}	1FZ9.l
t:us have this	kMHJ9=
t:us know by	@LL]MA
t:us no later	^N>SSA
t:us on or	QN^GB9
t:us to look	@NHLcA
t:us ¤ #	^;GKIH
t:usd ¤ #	CHKMNb
t:uw rijbewij is	NOiLL4
t:v # #	@MAJ:e
t:vale fino al	AGbB4J
t:valid from {x}	JJcL@C
t:valid up to	HNfJK6
t:validity : {x}	LMjNI5
t:valido fino al	GMeFF<
t:value ¤ #	9F[KbC
t:van uw auto	ZF^KG?
t:van {x} tot	EIGX8Z
t:van ¤ #	JKFM8Y
t:vehicle tax for	?L[KLJ
t:verlengd . opzeggen	MN;d>E
t:verlängert sich um	BN?aJH
t:versement ⏎ #	S=CMMO
t:vertrag geschlossen bis	INgHA9
t:vigor hasta el	8FaD9P
t:visa b a	HIALHd
t:visa expir on	NMgOO9
t:visa ⏎ this	NMgOO9
t:vom {x} bis	?@KA4d
t:von # eur	P0BIFe
t:von # euro	T[;>BP
t:von # ¤	V30N9d
t:von ihrem konto	R_>GG6
t:voor het eerst	>d>IFH
t:voor ¤ #	4EOZ=U
t:votre abonnement est	A@^:GV
t:votre abonnement se	DIaXD?
t:votre carte de	JFaMHI
t:votre compte le	RTDD@M
t:voucher due amount	wGKNN(
t:vous avez jusqu'au	[I6K]/
t:want to renew	OLcUB;
t:want to stop	@M[[8[
t:was approv on	NOBNMa
t:was cancell on	NO9JNi
t:was paid in	BNLONa
t:was servic on	=LlM>4
t:was taken on	HDHOLb
t:was ¤ #	>a8KEX
t:water will be	HL>OLf
t:we are clos	:LaLEK
t:we ask for	bGFL:F
t:we can hold	cL8H4O
t:we close on	OL>_S=
t:we don't charge	aGJNKE
t:we got your	8IKNHg
t:we have it	>MCCaZ
t:we have not	?NNNIb
t:we have your	lKIJ;E
t:we hear from	*F.gPR
t:we hope to	[LHL<O
t:we look at	INDODf
t:we must have	PK/eQ0
t:we need it	^LH[9:
t:we need the	^MFZR4
t:we need to	PKPUR<
t:we need your	CJ8Nm3
t:we owe you	5IENMm
t:we receiv your	9KOOMj
t:we set off	WCII@V
t:we tried to	AJNOOc
t:we will collect	NjELI5
t:we will pay	3JMMNn
t:we wrote on	CKKONc
t:we'd be grateful	gMLLC;
t:we'd like to	?MCLTU
t:we'll take ¤	Hg@MM6
t:we'll try again	UDHK?S
t:we're chang our	>L>MJi
t:week . ⏎	YJDL>P
t:wenn sie nicht	FLo5=;
t:what is left	e[?MH3
t:when you spend	JNBOOb
t:which must be	eMHOH<
t:which was due	DODNMb
t:which would have	@ONNLa
t:will be added	TW;MES
t:will be at	5H[LZR
t:will be cancell	RJdEG>
t:will be charg	"rHR=9
t:will be clos	>GQMDa
t:will be collect	>_@L@M
t:will be credit	8CANMl
t:will be debit	aM5JCL
t:will be hand	7I>NGn
t:will be held	<KIN^L
t:will be in	,BWH2g
t:will be made	4JLOMm
t:will be mail	@L;E[O
t:will be off	?INJ>a
t:will be on	'9CJ[Z
t:will be out	EKCOJb
t:will be paid	BB<LIg
t:will be post	>M@OCi
t:will be put	i>@LD=
t:will be ready	AH>N]N
t:will be releas	@IANCh
t:will be renew	HH3HKn
t:will be sent	REEM?[
t:will be shut	:J5LCm
t:will be taken	ab5KB7
t:will be with	DLJNJc
t:will bring it	>LHL=g
t:will collect ¤	aYFNM9
t:will expire on	2D<KgO
t:will leave your	Ac@HHH
t:will no longer	9JbKBE
t:will pay you	5KMNNk
t:will reach you	;M<KJh
t:will renew automatically	F?T>LY
t:will show on	=KFNCe
t:wind up on	<J]JDK
t:winter storage ashore	EKENHb
t:wir bitten um	HJB=bF
t:wir buchen ihn	4hJLL@
t:wir ihnen :	GI@J>g
t:wir zahlen sie	CIMMMa
t:wir überweisen ihnen	@KNOLa
t:wit ⏎ uw	JH?IGd
t:with effect from	7BXCDT
t:with me by	iOFL?=
t:with the employer	MN@OKd
t:with us by	aH^[/#
t:with us on	TLcLA>
t:with you by	0I1GBz
t:with ¤ #	X=MK2a
t:within # days	aBIG[=
t:within # hour	?OKLZa
t:word ⏎ due	+JBKt5
t:world book day	@J;LXU
t:worth ¤ #	<E^NJM
t:would have been	:NLNKg
t:write to us	AMHaP:
t:x ¤ #	<Z^LIE
t:year # n	WE<JKM
t:year # ⏎	YFBAe8
t:year . it	@KfNH;
t:year . the	:@]J@W
t:year . your	=GWZBM
t:year . ⏎	+=7G<}
t:year unles you	CDBdDD
t:year {x} to	:K1KIu
t:yearly in advance	DLMNNa
t:york ny #	fENNL;
t:you . ⏎	LF6EJa
t:you any more	KOOb=B
t:you are requir	XKdE@;
t:you asked on	AK9LBk
t:you at the	-JULY[
t:you book by	8NBHSb
t:you by {x}	9E4OdM
t:you can still	ELQP7X
t:you chose to	>LENIf
t:you do not	.L7aJd
t:you down for	>MSKXK
t:you for your	UF>KXL
t:you have #	SLhI?1
t:you have a	5J6_[S
t:you have the	RFC>5a
t:you have to	MMM9_5
t:you have until	^H>aJ;
t:you let me	aOHJQ?
t:you moved out	GN?NIc
t:you must have	8Lp</<
t:you must tell	CN9Ta@
t:you need to	f]FAK/
t:you no later	8OYa5N
t:you on {x}	8M]J6Z
t:you order by	FOILAb
t:you owe us	bNIMGA
t:you paid on	7NJOFm
t:you pay by	aNOOOB
t:you pay the	aKJI_5
t:you should see	7LINIj
t:you sign on	MH>NMa
t:you sign up	ENII=e
t:you sort it	gKHL<<
t:you tell us	?YBbBF
t:you that the	TNAK?a
t:you through to	<MTJAS
t:you told us	HMCKDf
t:you up to	[MZF@8
t:you want to	QLec9<
t:you will be	RDaJFB
t:you will have	<NXMFa
t:you wish to	VLi?=:
t:you ¤ #	,?0D=}
t:you'd like to	]JJ^>H
t:you'll be paid	1DBNKq
t:you'll have the	8NSLCb
t:your # month	AKuKH-
t:your account by	.EAF[f
t:your account on	]J4@CP
t:your assessment is	bMNOO?
t:your bank account	0aTNSK
t:your bank by	4E=J6v
t:your bank on	_a9JC:
t:your bill of	Z;IONU
t:your card by	T<7H=[
t:your card on	TRCQ:M
t:your card will	b[FLJ7
t:your contract ends	NOcFN?
t:your driv licence	OOeON;
t:your form of	GMIOKc
t:your free month	_@8CDa
t:your free trial	BZeLJ6
t:your instalment are	dIJNF?
t:your instalment of	8KNOOi
t:your letter of	LM?NLe
t:your membership runs	NNcHN>
t:your new plan	=kCML7
t:your next bill	;@HNIi
t:your parent portal	aGJNKE
t:your payment of	<BFHKk
t:your plan renew	?MSa@H
t:your policy expir	OOaE[@
t:your policy renew	?IRLNT
t:your policy runs	NOdOO=
t:your policy will	WIE@Ia
t:your premium by	aMaOI8
t:your premium of	?KLOOc
t:your salary on	6[=OJa
t:your saving account	[]=NJ=
t:your season ticket	QMaBHC
t:your state pension	GLGOFa
t:your subscription renew	:f<]I9
t:your tax return	5LDHbP
t:your visa ⏎	NMgOO9
t:your wage on	iA>L<>
t:your yearly plan	8[D_AI
t:your ¤ #	Y3ZF5J
t:zahlbar bis {x}	aFGKIG
t:zahlbar ohne abzug	cOLKL?
t:zahlen sie so	CIMMMa
t:zahlen sie spätesten	WNBK]>
t:zeitraum netto ⏎	BH_E@H
t:zeitraum {x} bis	Z@BMKQ
t:zone c ⏎	LNUN=X
t:zu # %	7H9@Em
t:zu je #	fBINN=
t:zusätzliche ip #	CHLNOa
t:zweite halbzeit .	HLGJa@
t:zählerstand abgelesen am	HL=LGf
t:{x} # #	D]:HA[
t:{x} # :	<<TAUO
t:{x} # am	:G<K[U
t:{x} # pm	EI>M5p
t:{x} # to	HK>JPX
t:{x} # uhr	3;e>SC
t:{x} # ¤	E@EK_O
t:{x} # ⏎	4RXJJW
t:{x} . el	<S<>=_
t:{x} . first	c;?F5H
t:{x} . from	:h@NK@
t:{x} . if	"BTGak
t:{x} . it	CHSQ7Y
t:{x} . la	3PAH5k
t:{x} . no	?^=DAW
t:{x} . pay	vMHLH,
t:{x} . please	PKV=GW
t:{x} . se	?aCOW<
t:{x} . si	TKRaH5
t:{x} . to	WA;]KI
t:{x} . we	XFWC:K
t:{x} . we'll	4F<GXa
t:{x} . you	aG5aLS
t:{x} . your	S<:I3d
t:{x} . ⏎	24A<cj
t:{x} : #	N<@KQY
t:{x} : paid	jOPPO7
t:{x} : ¤	XD2JIX
t:{x} ; the	hETJ>;
t:{x} ; ⏎	1Q6:-t
t:{x} ach deposit	8KOOOh
t:{x} al {x}	D@_K>M
t:{x} and ending	VGjNL2
t:{x} and renew	JK?aJI
t:{x} and reopen	GMEOFc
t:{x} and should	@K>L<k
t:{x} and the	aD0K1V
t:{x} and then	aLIN]@
t:{x} and we	aJBJ=F
t:{x} and your	?L1L^k
t:{x} and {x}	,=.@>~
t:{x} at #	2AY:O]
t:{x} at the	SHGL<[
t:{x} au {x}	Ka=G^<
t:{x} bis {x}	HM;Q?b
t:{x} date :	AM?OKe
t:{x} date due	oMKNC0
t:{x} e il	BB:KCh
t:{x} et le	XW?HRG
t:{x} for ¤	>NFaIJ
t:{x} from #	DJGMHa
t:{x} mrs l	JJANLe
t:{x} pagato il	;KKOOf
t:{x} r #	5GCMHo
t:{x} rt #	CKIMKa
t:{x} so the	4LKNAn
t:{x} t m	?IZ@?K
t:{x} to #	EDsNN-
t:{x} to {x}	^5>CGX
t:{x} tot en	>G3A>t
t:{x} und am	EKFL?g
t:{x} whether you	ELaLMB
t:{x} y el	Q[=H6W
t:{x} y la	_B>G?Q
t:{x} {x} #	8_<I1f
t:{x} {x} .	9aRG(Q
t:{x} {x} and	V>=LBX
t:{x} {x} {x}	C|,@0-
t:{x} {x} ¤	AEINNb
t:{x} {x} ⏎	0iP["M
t:{x} ¤ #	]&8DbJ
t:{x} ⏎ #	maHB"2
t:{x} ⏎ account	FI@LBd
t:{x} ⏎ annual	7GEL=n
t:{x} ⏎ balance	eIING=
t:{x} ⏎ bill	EL?MGl
t:{x} ⏎ collect	V=?M@[
t:{x} ⏎ cuota	gDFON;
t:{x} ⏎ date	[DBZ8H
t:{x} ⏎ due	P@1GPV
t:{x} ⏎ ends	CJ^J4J
t:{x} ⏎ expir	EI{KF%
t:{x} ⏎ fecha	UD6Q>X
t:{x} ⏎ for	AM?NGh
t:{x} ⏎ friday	?HGK>i
t:{x} ⏎ if	JLS:VL
t:{x} ⏎ ihre	KN@LGb
t:{x} ⏎ instalment	eJNOO>
t:{x} ⏎ invoice	;MLOMh
t:{x} ⏎ last	aSF<T>
t:{x} ⏎ new	SY7MBR
t:{x} ⏎ next	D/[DSH
t:{x} ⏎ notice	FLCCHe
t:{x} ⏎ nächste	@JTJW:
t:{x} ⏎ paid	/L9LFx
t:{x} ⏎ payment	h=HLD?
t:{x} ⏎ period	@H6MMo
t:{x} ⏎ receiv	9MMLFj
t:{x} ⏎ reminder	>KLOOe
t:{x} ⏎ scadenza	@5jBCH
t:{x} ⏎ second	aBHJ5U
t:{x} ⏎ service	;IZK>O
t:{x} ⏎ term	PK0MBh
t:{x} ⏎ to	0Dp??9
t:{x} ⏎ tuesday	*DIK8w
t:{x} ⏎ u	EGAK=k
t:{x} ⏎ valid	?EwGA*
t:{x} ⏎ vertragsende	FEq?C2
t:{x} ⏎ you	UG4XQU
t:{x} ⏎ your	4GaJ9R
t:{x} ⏎ {x}	Ms/E,1
t:¤ # !	=I>K9m
t:¤ # #	B;WJIa
t:¤ # .	aM=P%S
t:¤ # :	j^:XB.
t:¤ # a	OaUJ.E
t:¤ # and	]P1IVE
t:¤ # are	[JTK<J
t:¤ # at	ZG?LCQ
t:¤ # back	1GFJ9s
t:¤ # before	fIAII?
t:¤ # cad	AGFMMf
t:¤ # cash	4E[MFa
t:¤ # clear	AJJOLc
t:¤ # come	L[3IHQ
t:¤ # deposit	UKGJ=S
t:¤ # due	IC;J;b
t:¤ # each	]R>G<G
t:¤ # entro	aLNMNA
t:¤ # for	V?)QIW
t:¤ # from	U]8@@H
t:¤ # goes	OQ9MJV
t:¤ # has	YEBG5Q
t:¤ # if	dF?S2H
t:¤ # in	W@1GYO
t:¤ # is	^U;G6L
t:¤ # iva	5SXEFQ
t:¤ # last	DJFKIa
t:¤ # leav	W_ILL9
t:¤ # must	iKHZ=&
t:¤ # niet	ZKD<KJ
t:¤ # now	gBCOK=
t:¤ # off	=B1JEq
t:¤ # one	UE9MLT
t:¤ # op	P=;@DY
t:¤ # open	hKBFB:
t:¤ # or	_LII>L
t:¤ # over	WFIK>P
t:¤ # paid	?CTKYX
t:¤ # payable	DFbLLW
t:¤ # per	U@[<DJ
t:¤ # please	oMNMC5
t:¤ # pp	DGIMDf
t:¤ # reduc	cNOOO?
t:¤ # reward	<JeNN=
t:¤ # should	PIHM?[
t:¤ # so	WNHM@T
t:¤ # that	3GJNGp
t:¤ # the	H?IMH_
t:¤ # this	YK@J>[
t:¤ # through	aJ=JAE
t:¤ # to	kGNY+:
t:¤ # uiterlijk	lIKLK6
t:¤ # until	:E6MGm
t:¤ # usd	bGIMLH
t:¤ # vence	aIEONC
t:¤ # want	PDKLb6
t:¤ # was	TT9HCS
t:¤ # when	bEGH^4
t:¤ # which	>WAE:i
t:¤ # will	>aFL>S
t:¤ # with	QY8KFQ
t:¤ # within	PJ9LCZ
t:¤ # wordt	c;HMLA
t:¤ # you	8FBL;n
t:¤ # {x}	<SdF]L
t:¤ # ¤	1T/EDu
t:¤ # ⏎	UPLD1Z
t:¤ . das	BCD:Dj
t:¤ . er	h8HLH>
t:¤ . ⏎	a7M5.Q
t:¤ al mes	=dOD@F
t:¤ am {x}	t<GLL/
t:¤ ante del	TIG:AU
t:¤ au plus	]J>?AN
t:¤ avant le	WHD?FP
t:¤ bei lieferung	eGGOM=
t:¤ en troi	L<LLLY
t:¤ fällig am	bELONC
t:¤ hasta el	WDDE^@
t:¤ jeweil per	BbJMK?
t:¤ le {x}	R=Da<L
t:¤ par mois	:TNUAS
t:¤ pour le	fFNNM;
t:¤ wird am	AbLNO@
t:¤ ⏎ bezahlt	CFGNNa
t:¤ ⏎ chèque	=MOPOc
t:¤ ⏎ der	?JFJGb
t:¤ ⏎ fällig	_/2L?O
t:¤ ⏎ fälligkeit	V?IMFO
t:¤ ⏎ scadenza	Hd5KM6
t:¤ ⏎ vencimiento	QZ*JJK
t:¤ ⏎ à	jGFHD;
t:¤ ⏎ échéance	ZU*JIH
t:ª rata entro	dKIJC?
t:à # h	KG4=WV
t:à # ¤	CV_R:A
t:à compter du	>CUG=_
t:à partir du	4QAC7o
t:à son terme	JKdKH=
t:à échéance le	?IWIGP
t:è fissata per	JEFHg:
t:édité le {x}	MNCNLa
t:über # ¤	Q9_DHH
t:überweisen sie den	gGHH=H
t:übrigen termine :	HLGJa@
t:द न क	ZD>G?M
t:न क :	ZD>G?M
t:ल द न	ZD>G?M
t:⏎ # #	U1.GDV
t:⏎ # %	dC5J@J
t:⏎ # .	&>>J4~
t:⏎ # a	DaaH?D
t:⏎ # b	CJnN?3
t:⏎ # e	_2.F;L
t:⏎ # er	ZO@GEI
t:⏎ # kr	hMFLE8
t:⏎ # more	hLLON9
t:⏎ # nd	SaCG=G
t:⏎ # of	aEBONB
t:⏎ # week	5H6K^S
t:⏎ # x	CMFOJc
t:⏎ # {x}	p5"G=:
t:⏎ # ¤	j(0DEE
t:⏎ # ª	a:BJAV
t:⏎ # º	Ua=G<8
t:⏎ a second	aMNOO?
t:⏎ abrechnungszeitraum :	DL@MEh
t:⏎ annual meet	@IFM3o
t:⏎ art .	BGCDaJ
t:⏎ at the	5LHNGn
t:⏎ autopay schedul	9j@HF8
t:⏎ balance of	EMGOKa
t:⏎ balance ¤	eINON<
t:⏎ bill date	LG3JEc
t:⏎ bill period	EM,LK{
t:⏎ bitte überweisen	aNKNK@
t:⏎ book #	FMAOCk
t:⏎ book by	?LaI=N
t:⏎ book for	JOIOBe
t:⏎ can you	JODFd8
t:⏎ chèque n	=MOPOc
t:⏎ clos :	:MDO@m
t:⏎ clos for	FOBO8l
t:⏎ contract period	LNaKMB
t:⏎ could you	lNHMA4
t:⏎ cover :	GLcMI>
t:⏎ cover from	JL=MMf
t:⏎ cuota #	g>CNN<
t:⏎ dagteken :	GLFNJe
t:⏎ date :	"B"FS~
t:⏎ date de	AKCMEi
t:⏎ date due	_I?IZ/
t:⏎ date issu	JNFNMc
t:⏎ date limite	WAU_F2
t:⏎ dated :	<IDLEh
t:⏎ datum :	;J>J;x
t:⏎ datum splatnosti	cF?C?A
t:⏎ dd :	?MFNAh
t:⏎ delinquent after	hJ<LK5
t:⏎ delinquent if	eNKNL:
t:⏎ deposit of	dNLON=
t:⏎ deposit receiv	=NOONd
t:⏎ deposit ¤	aILM?A
t:⏎ der am	EMIMJa
t:⏎ derrama #	Ye8ME1
t:⏎ direct debit	3TGLFY
t:⏎ dob :	IMENGc
t:⏎ doc no	>MJNNe
t:⏎ done on	MNFOMa
t:⏎ du {x}	KN;OKe
t:⏎ due :	[R"=o#
t:⏎ due by	NC@J3a
t:⏎ due date	U<:GYN
t:⏎ due on	hLCMF;
t:⏎ effective date	CL9MKj
t:⏎ en la	DKEK>g
t:⏎ ends :	EBbI@A
t:⏎ ends on	CJYK5O
t:⏎ factuur #	;LHNMh
t:⏎ fait à	GJ>L;i
t:⏎ fecha :	0FBLCu
t:⏎ fecha de	KR)DYN
t:⏎ fecha límite	gFJIL9
t:⏎ fees are	aOOOO?
t:⏎ fibre #	EKFNHg
t:⏎ final balance	bKKOJ=
t:⏎ final payment	D>JNN_
t:⏎ first day	9G?L;m
t:⏎ first half	M?MNHX
t:⏎ first instalment	FaOOO?
t:⏎ first lesson	2FIMcH
t:⏎ first payment	V2IMJR
t:⏎ flat #	aJ-J8T
t:⏎ for the	?N7NKo
t:⏎ from {x}	;HfI8@
t:⏎ fällig am	XRQE/D
t:⏎ fälligkeit {x}	aHLNK@
t:⏎ gültig ab	LJ<MLg
t:⏎ gültig vom	NMfNM;
t:⏎ half term	BNDMEg
t:⏎ half yearly	;AMNMk
t:⏎ if paid	wMILH(
t:⏎ if the	bK@K>I
t:⏎ if we	fM_?I+
t:⏎ if you	3K7NYV
t:⏎ ihr vertrag	NM3KMm
t:⏎ il contratto	KKFKGb
t:⏎ il tuo	<;WC;V
t:⏎ in force	JIaKAB
t:⏎ instalment #	cDMNN?
t:⏎ invoice #	?LJNJf
t:⏎ issue date	RL?NGa
t:⏎ it was	JNBOJc
t:⏎ it'll be	>CBMGh
t:⏎ la sua	KM@IGc
t:⏎ las clas	FE9JcF
t:⏎ las obra	HIEL?b
t:⏎ last date	YH2Ia=
t:⏎ last day	K=V8aH
t:⏎ maturity date	9KaJCF
t:⏎ next inspection	@DCG]P
t:⏎ next payment	G6FMH_
t:⏎ next service	=?aJMB
t:⏎ notice date	GLDGJg
t:⏎ notice of	IJECLf
t:⏎ office clos	5KAH7u
t:⏎ office hour	BOLOKa
t:⏎ op {x}	CD?HQY
t:⏎ our record	FM[Oa@
t:⏎ page #	CMBNMe
t:⏎ paid by	8KLNNh
t:⏎ paid to	COCONd
t:⏎ pay by	}LKML#
t:⏎ pay date	/LGNLq
t:⏎ pay period	?M@MMh
t:⏎ pay ¤	lGKNM7
t:⏎ payable by	sNMNN-
t:⏎ payable in	lNKMN4
t:⏎ payable on	rLJLM-
t:⏎ payable to	1MLNLo
t:⏎ payment date	9JNOOh
t:⏎ payment due	[9FJ@N
t:⏎ payment must	~KKCA"
t:⏎ payment receiv	AJOOOa
t:⏎ period :	HK@KHc
t:⏎ period of	=EJIG_
t:⏎ period {x}	?I&JK~
t:⏎ periodo :	7N5NGu
t:⏎ periodo facturado	ILHNMa
t:⏎ pick up	=G5J[S
t:⏎ please disregard	@NOOJb
t:⏎ please let	[NFLY<
t:⏎ please return	:OEaN<
t:⏎ policy effective	IN6NNh
t:⏎ premium ¤	hKDNN=
t:⏎ promoción válida	IM>MLa
t:⏎ ps :	AK=HGc
t:⏎ période :	JKANMe
t:⏎ quarter #	^L@NGK
t:⏎ r #	Z77JEQ
t:⏎ re :	?NHOId
t:⏎ receiv by	?LONKb
t:⏎ rechnung #	ANLONc
t:⏎ rechnungsdatum :	GJJMJa
t:⏎ record date	@NIOLe
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>KLOOe
t:⏎ ren #	7HYIEP
t:⏎ renewal date	>He>H>
t:⏎ second half	aFFIED
t:⏎ service date	,DhA9C
t:⏎ service from	LO=ONe
t:⏎ service period	KN@NNb
t:⏎ start {x}	CKrMJ/
t:⏎ statement date	=LINKk
t:⏎ statement period	OOBNNb
t:⏎ summer term	VI?KGQ
t:⏎ tax year	EM0MIq
t:⏎ tell us	IMIhA;
t:⏎ term #	?LQMHX
t:⏎ term :	^FVK@?
t:⏎ term date	GOENLb
t:⏎ term iii	aOMOIC
t:⏎ thank for	<GLNLf
t:⏎ thank you	:JENJk
t:⏎ the balance	iNLOO?
t:⏎ the court	8JCNFk
t:⏎ the new	JK=NJh
t:⏎ the next	9bFL9P
t:⏎ the payment	;KMOMd
t:⏎ this certificate	NPdOL=
t:⏎ this is	@NMOJa
t:⏎ this visa	NMgOO9
t:⏎ tip :	KMGMEa
t:⏎ to reach	iMFD8F
t:⏎ total amount	pNNOM/
t:⏎ total ¤	cGNOO?
t:⏎ trip date	<LdMGA
t:⏎ unles we	YLEKa=
t:⏎ use by	;HLG:b
t:⏎ valable jusqu'au	KNgJJ7
t:⏎ valid till	EMLNaI
t:⏎ validity :	@DVF;R
t:⏎ vencimiento :	V4AGFT
t:⏎ vertragsende :	BEV>DP
t:⏎ vom {x}	NNAMJc
t:⏎ vous avez	QJT=WG
t:⏎ we are	KJDK=d
t:⏎ we can	aL>La@
t:⏎ we have	?MFNDj
t:⏎ we hope	BMNNCc
t:⏎ we need	kMDA>7
t:⏎ we receiv	?MOPOc
t:⏎ we will	BdPHBQ
t:⏎ we wrote	FLKONb
t:⏎ we'll be	JMKO:j
t:⏎ we'll collect	PbLNG9
t:⏎ when :	SH<HUO
t:⏎ wir bitten	eMLKHA
t:⏎ you are	<MaI%Z
t:⏎ you can	RH9QUV
t:⏎ you have	bJIGSA
t:⏎ you may	LLMAg9
t:⏎ you must	PL5Fh=
t:⏎ you told	HMCKDf
t:⏎ you were	aO<NMO
t:⏎ you will	;F<NIm
t:⏎ your cover	?KQMLS
t:⏎ your first	MD=NFg
t:⏎ your last	;dBNJG
t:⏎ your lease	CMfNK@
t:⏎ your new	Z@^OKA
t:⏎ your next	4[6Ko5
t:⏎ your policy	=FVIKR
t:⏎ your present	MNcON>
t:⏎ your ¤	TEcML5
t:⏎ zahlbar bis	VI>FDP
t:⏎ zeitraum :	JN?MId
t:⏎ zeitraum {x}	DK;KJh
t:⏎ {x} #	V?jJD4
t:⏎ {x} to	7KFLBc
t:⏎ {x} {x}	ci,G:1
t:⏎ {x} ¤	pLOPP1
t:⏎ ¤ #	pS(D8<
t:⏎ à compter	FMFMIa
t:⏎ à payer	eKDHF>
t:⏎ à régler	iKILG7
t:⏎ échéance :	j>BLH4
t:⏎ échéance du	:EJNKc
t:⏎ échéance {x}	y7>NN'
t:⏎ जन म	CLKMKa
w:!	AF/2Wp
w:%	T@F@-f
w:.	SDKGSa
w:?	~G+BI0
w:aa	7EHK?k
w:aanslag	WF>D?Y
w:ab	Qa5G;T
w:abbiamo	CA8C<r
w:abbonamento	E>FA>c
w:abbuchen	3?GFGn
w:abbuchung	aUD;>6
w:abc	8GZJBN
w:abende	7G;H5n
w:aber	YH^I=A
w:abfall	aJMLLC
w:abgeben	SGS=NP
w:abgebucht	-p6BB?
w:abgegeben	HM<M;l
w:abgelesen	@JDLIf
w:ablauf	;DXN0Z
w:able	KIW?4P
w:ablesung	FGEMFd
w:abo	OAdFR?
w:abona	jLFA<8
w:abonado	3HSR@c
w:abonar	cGG>3G
w:abonará	M><C:a
w:abone	kGKEC7
w:abonnement	JDSV5R
w:abono	85pK.O
w:about	&<T=[b
w:above	YCY@(M
w:abre	8ANE5d
w:abrechnungszeitraum	>H8HDo
w:abri	9I:<j>
w:abroad	WK;D]U
w:abschlag	MdAHBA
w:abschnitt	NL?G]F
w:abzug	hJ@DA@
w:acaba	O<w6W"
w:accept	U>LRe2
w:acces	PEm?.8
w:accommodation	;F^ERM
w:accord	>IHGaP
w:account	aP;KDL
w:accreditato	;;<:8p
w:acct	H^@NHJ
w:accè	HJ<KaI
w:ach	-;DLGu
w:achetée	AE=NGk
w:achterberg	[M>LK[
w:acompt	tTEJE)
w:acquitter	gLEHC;
w:acros	]E5HAU
w:act	DNIMLa
w:action	G^3@IU
w:active	=F^E@H
w:activity	?K8JGh
w:actual	?G]I?T
w:ad	a@X[>7
w:add	ZD?FNN
w:addebitata	>a@J<M
w:addebiteremo	=]QVC>
w:addebito	0u2@:7
w:added	2N+C4z
w:additional	QCVE;S
w:addres	,D[;Ja
w:adeyemi	<i9G9G
w:adhésion	BD=O[a
w:adjust	FMFONa
w:adjustment	=?IGKg
w:administration	MD9GCc
w:admission	VI8C8i
w:admit	4CcG6I
w:admitt	FICK?k
w:adult	:B_G7N
w:advance	l?I@1B
w:af	FtKSZ#
w:affect	>G9MEp
w:afgeschreven	UM:J<V
w:afschrijv	.p8@:@
w:afspraak	AJ@@q/
w:after	TDa;>L
w:afternoon	=LDNaG
w:afterward	ABa?5T
w:ag	SI<LCZ
w:again	DBM?Fd
w:against	bDQFN>
w:age	?K9I@o
w:agency	^FcBS2
w:agm	PA1@UW
w:agre	]I]?+E
w:agree	KM>IaO
w:agreement	6DfRDP
w:agua	Z9I@2c
w:ah	AEO@ZO
w:ahead	UW>CBV
w:ahorro	Q?=C9a
w:ai	YJE>8b
w:aid	B:Y?aG
w:aids	BLdKHI
w:airline	>MAJCe
w:alarm	MG>=^Y
w:all	HDF;>i
w:alla	D5_@KJ
w:alle	@>77qK
w:alleen	/=TIST
w:allegato	hF5:8P
w:allergi	9NGGh:
w:allgemeinen	IL>HEg
w:allo	B>_LTD
w:allotment	QIZI?J
w:allow	H<XA+X
w:allowance	;KELMi
w:along	NA8HPZ
w:already	6B"8@~
w:als	]7R[:F
w:also	RKISa>
w:alter	DIJMHa
w:altri	PSY30T
w:altrimenti	SARd@>
w:altro	IWaX@/
w:alway	^I<Y;K
w:ambulance	ZK>MF]
w:amend	FNENKd
w:amount	^A;F8W
w:an	U@LFMN
w:anche	)2<[Jg
w:ancora	.PT,WZ
w:ander	;UIlO3
w:andere	WDX;XA
w:anderen	;f4A>R
w:angekommen	9H;?Bo
w:anmeldung	4D+;oE
w:anneli	.]KI=V
w:anni	;<aEOJ
w:annika	DJEM8o
w:anno	4;JZHZ
w:announc	>L9NJk
w:annual	DXDKdH
w:annuelle	:7L=Ra
w:année	2R]4XI
w:another	ATjaB8
w:anruf	GLO[C@
w:ans	4B^<a;
w:answer	9E.A3y
w:ante	S.QVd8
w:antelación	=DZL<S
w:anterior	9<EEAj
w:antiviru	BLbKBI
w:antrag	8EV3dA
w:antwort	2J6TVX
w:any	H9BHgR
w:anybody	PKbK:D
w:anyone	aI6=]C
w:anyth	Z6F9bB
w:anzahlung	_GDG>L
w:aperti	GECHAi
w:apertura	?I;FVZ
w:apk	3CLA;c
w:app	[7[YS8
w:appeal	@<17qD
w:appear	OH1ESX
w:appel	g==J;@
w:appli	KA[D;R
w:applica	@KJCZR
w:applicable	;A;LLo
w:applicant	9M?KBh
w:application	K=<=U^
w:apply	2Dd=MS
w:appointment	7ASBaN
w:approv	D84AKo
w:approval	=IcL?D
w:approvato	INHMAd
w:apr	aB7F<K
w:aprobó	>H?KAi
w:aprè	K5c]+=
w:apt	<KQJ?b
w:are	Q>XGYH
w:area	>KRM8g
w:aren't	:JIC;g
w:arequipa	BG?LDh
w:around	9NGD)o
w:arrangement	aBTG?F
w:arrear	@W6?0e
w:arriv	R@,C-v
w:arrival	R6*Co8
w:arrive	R:R<5a
w:arrivera	F>aKIW
w:art	D;VO]E
w:ascensor	[D<F@V
w:ash	:K@K?n
w:aside	WMLK6P
w:ask	N?LF^G
w:asked	KDAI'h
w:asking	CJ7;5k
w:asks	cI8Z?C
w:assembly	BJ;LYY
w:assess	TD<J>a
w:assessment	HF;:aY
w:assistant	LM8NLj
w:assurance	M?PX>N
w:así	PYRA9L
w:atm	7HHLEl
w:attach	dJBHQO
w:attend	R@)@YY
w:attention	=FXFUP
w:attorney	[LgKC7
w:auch	19J70s
w:auction	CH5ILj
w:auf	O7LPAZ
w:auffrischung	@GAG[N
w:aufhören	DLSb8A
w:aug	HMHNMa
w:aunt	[N=MKW
w:auntie	7G>KdB
w:aura	AdAIWA
w:aus	"7iM7Z
w:ausgabe	A?RKAY
w:ausgeführt	?J@MIh
w:ausgestellt	DKENEh
w:aussi	=IQD_D
w:australia	@MOMBb
w:austritt	:H=a>Y
w:auswei	OLeJG<
w:auszahlung	"70D3~
w:author	<ICL9m
w:authority	UKfJL8
w:auto	ATLf4L
w:automatic	*h0@=V
w:automatically	DO?f>R
w:automatisch	V?T>UJ
w:autopay	#saA;0
w:autr	J;:?;f
w:autumn	I:Pa8T
w:aux	NNN<TP
w:available	L=TB<V
w:avant	P/QV[A
w:ave	_KfLE3
w:avec	Y5COaC
w:avenue	GNHNGc
w:avez	QT8TVF
w:avis	H?S]3M
w:avise	7KRAh2
w:aviso	?<F]4a
w:avoid	QATcL:
w:avon	=D6GX]
w:avviso	Z>H@=Y
w:avíseno	<N:dR@
w:award	B@RDMX
w:away	G6RJPX
w:año	FV;h0S
w:años	OM]51O
w:b	A3g<^B
w:baby	>?*CCs
w:bachelor	@LAM@g
w:back	29Q=kT
w:badge	L;n:5?
w:bags	:M8L;q
w:bail	@;YM1S
w:baja	J:aa6@
w:balance	VCYF8T
w:balie	YJV?QC
w:ballot	1G-EiO
w:bancaire	=PYIDQ
w:banco	Oc,<7T
w:band	nC<I+>
w:bank	[Z8?;Q
w:bar	Q>1C.b
w:barca	>I^W;@
w:barcode	1M=NDo
w:barn	FJCI<b
w:base	4>NB9m
w:based	[L4MGh
w:basta	:UOf0=
w:batch	9H;J=s
w:bath	9I]K:V
w:battery	:FbJY?
w:bay	2^;VVT
w:bb	AMCMKe
w:be	aKUFJD
w:bear	[I0HMY
w:because	DT[Q?M
w:becom	]FSH?I
w:become	5FcDVI
w:bed	JNHFIa
w:bedarf	EMaEJD
w:bedingungen	II:[Ba
w:bedrag	]H)5.]
w:been	BABIGj
w:beforehand	aLYJG9
w:befristet	:GT;,^
w:began	P>(F=r
w:begin	?9UMVR
w:beginn	C^V@GN
w:beginnen	[ZAGY<
w:beginnt	>HDHCg
w:begint	F@AG[N
w:begleichen	uGX>F*
w:begonnen	@=P]>U
w:begun	UCNG>P
w:behandlung	BLFNKe
w:behind	KAh@ND
w:bei	]N@GZF
w:beim	C>KM^J
w:being	c5ZO%B
w:beitrag	4S=B?p
w:bekommen	/HB?Xf
w:bel	;H5ANh
w:belastung	?@JLJe
w:bell	_I>H7J
w:bellinzona	]G8D@P
w:below	V]8CXD
w:benefit	E=cD7M
w:bent	)ZDU]F
w:bereit	;CVIA_
w:berth	hBO[55
w:bescheid	S@@M_@
w:best	4JBF;j
w:bestätigen	?GTAQU
w:betaal	nH=R50
w:betaald	a9ZB+D
w:betaaldatum	N=BHHY
w:betaalt	hS59HA
w:betal	J[aA5<
w:betalen	]7NJCL
w:betrag	Zb24MD
w:betreff	AHDJDg
w:between	CF/IZi
w:beyond	2KjD3?
w:bezahlt	3?ST9l
w:bezwaar	;G45_a
w:bicycl	8L9Ll=
w:bicycle	;KHI[V
w:bien	d6,<JQ
w:big	=L9KGi
w:bijna	C@bKFD
w:bike	6VXD]K
w:bilbao	;C=JAm
w:bill	eG<F:S
w:billet	;B=?[Y
w:bimestre	DLEOLc
w:binnen	_5QD[9
w:bins	<D:MDl
w:bird	OE6K>_
w:birth	@LAMQj
w:birthday	@GVF-[
w:bis	B:UQVR
w:biscuit	FHYL=]
w:biscuit's	AICK@f
w:bisogno	[WTR=A
w:bit	[GaBU=
w:bitte	c<;I_7
w:bitten	aD@;a0
w:bizum	h@8=<K
w:black	=I?HaR
w:bleiben	9Ij73H
w:bleibt	O@EQPW
w:bles	aY<JD?
w:blijft	PR^?0I
w:blijven	?EbS4G
w:bloccato	?P1GCo
w:block	9DaE[N
w:blood	8A2D]X
w:board	F?/AaZ
w:boat	LHZJ[@
w:body	MJ<HaJ
w:boiler	S;IA6a
w:bolletta	EV>JC_
w:bollettino	g>4D:K
w:bond	O6VF2X
w:bonifico	QB:=>_
w:bonu	2BB?[g
w:book	W>G@ZN
w:booking	=L9K]L
w:booster	8FNFh?
w:born	BH>IDn
w:borrow	UHY>?K
w:both	]DNAb8
w:bottl	=J?GMb
w:bought	O2HCH^
w:bound	6N6bUP
w:bowl	MJVE8Z
w:box	3RpRI@
w:boxe	0BUFXP
w:boîte	XT9:2e
w:branch	9AAEWl
w:brandt	QH@LDa
w:bras	?IBJ9k
w:brauchen	JQHaa2
w:break	<@EadE
w:breakdown	>EkFH9
w:breakfast	PG6JOX
w:bridge	4DBH;k
w:brief	,>SGOa
w:bring	h714aG
w:british	8DKFXa
w:broadband	Aa[H6N
w:broker	Z=:EaO
w:brother	6LDJ9l
w:brought	LB;HSa
w:buchen	am7XD"
w:budget	=L?NFk
w:build	V@OF8Q
w:builder	GL2E<l
w:built	;J7I<o
w:bulb	RKBM>[
w:bureau	iI:E4Y
w:bureaux	EL?ZDX
w:burial	TMdNL9
w:burn	?IEM;h
w:burst	4I5IY]
w:bus	J2S8GW
w:buse	>G@F;i
w:busines	cALC9H
w:but	QC8A8k
w:buy	5@K=8i
w:buyer	JB1E]U
w:c	ODM53a
w:c'est	URKb.D
w:c'è	;HM]9Q
w:cachet	AKR];I
w:cad	?WDLMV
w:cada	@F:@=l
w:caduca	38a@5M
w:café	PC5CeG
w:caja	HB?F@e
w:cake	NF6H.h
w:calai	6JKOFl
w:caldera	FF=J:h
w:calendar	cC0@SK
w:calendario	HIBLBg
w:california	FOGOCg
w:call	^AGW=L
w:cambia	:T^P>B
w:cambiar	FNBMHb
w:came	;A+G4~
w:camp	5@)@eL
w:can	Q?EHaO
w:can't	=?e7h>
w:canada	HAb:7L
w:canal	<FBHZZ
w:cancel	7P5s_6
w:cancelaremo	rKC8;0
w:cancell	K5@R5h
w:cancellation	G@*cUM
w:candidat	TN@KDU
w:candlelight	<H>D7l
w:cannot	XGqA00
w:canone	@f%;/S
w:cantidad	gI?HEA
w:cap	HMUNa@
w:capital	D<;FFf
w:caption	HcL_I3
w:car	/T^UXF
w:card	ERZJ<R
w:care	C@g8GI
w:caretaker	GL:FaQ
w:carga	;a6==X
w:cargará	YT=C?G
w:cargo	AaV<KF
w:carico	IL?JDd
w:carol	5GV@Di
w:carri	>R=RaW
w:carry	@DjeN1
w:carta	+uUE,>
w:carte	DN_+OM
w:cas	CMB;a[
w:casa	;B7;t8
w:case	K94]6e
w:cash	l9.="R
w:cashback	8IAOKh
w:cashier	[L;K7a
w:caso	1XWOZA
w:castle	CLaJ=J
w:ce	=QOPTO
w:ceas	7CvC>,
w:cease	0BzI7(
w:cellar	:G9_=T
w:cemetery	EJDI?b
w:cent	;EEV7h
w:centrale	;Dg@.N
w:centre	=H1=Po
w:centro	=B9DU^
w:ceremony	>K@LZS
w:cerrada	BKAH@d
w:cerrado	=F7B:p
w:certificado	AK@[>Z
w:certificate	0Af=LL
w:certificato	DFHH9c
w:certify	7J?K?p
w:cessera	F@aC@E
w:cette	dL9?X>
w:chacun	>l8FBC
w:chair	HE8GRX
w:chang	8ON1hT
w:change	118;|G
w:channel	W?[GCE
w:chaque	4W2:Yf
w:charg	@jA[0L
w:charge	dK?U?H
w:charity	@I4Je[
w:chat	6J=DYb
w:check	JDK<Ab
w:cheer	8FIJAl
w:chequ	]c8AR5
w:cheque	dM9:IJ
w:chez	-<3PPg
w:chf	Ta[7>A
w:chi	"6Na9_
w:child	YB.NPP
w:child's	TEXH?M
w:childcare	XMdMC;
w:children	=ISKEX
w:chimney	:J@??l
w:chinese	JM>NaE
w:chiude	;Pe@0F
w:chiusa	7I=F:q
w:chiuso	GD?HAm
w:choir	[GYG:G
w:choose	%?[9k5
w:chp	>IEK:l
w:chrg	DLIMKa
w:christma	LW,A'i
w:church	RH:J:[
w:chèque	aV4>5H
w:ci	UO7GQW
w:cialde	GIaK?F
w:cierra	6;eA5M
w:cimitero	GM8G4p
w:cinco	3=Z>9U
w:cita	6=@EFh
w:citation	YN^IA=
w:citizen	UM?CaC
w:city	>E6J>q
w:civil	AJ@KaF
w:claim	0OK9kS
w:claimant	@G@BW_
w:clas	D;U;OQ
w:class	]H4H9[
w:classe	?IDG<h
w:clause	OHKL>X
w:clean	NACI5b
w:clear	l;=<:K
w:clearance	0FFG>g
w:clerk	WH6F.d
w:client	d?QV(G
w:client's	@N:NFh
w:cliente	@ETCQP
w:clinic	+B:Daa
w:cliënte	?B[E;R
w:clock	IK<J^K
w:clos	P=L@RX
w:close	U9NhW6
w:cloud	=CbG8G
w:club	D7LU^M
w:club's	AKbLFE
w:clubhouse	NH;JcH
w:co	a:PDXB
w:coach	S>46G]
w:cobertura	W>eE?B
w:cobrará	3]NH?S
w:cobro	X_>DE<
w:code	<;Q9TY
w:codice	ADRE?a
w:colin	FH=J7j
w:collect	Mt'AQ;
w:collection	UW@:AR
w:college	dG_H3;
w:colour	5IVD8h
w:com	K@U>PO
w:come	TXW>LE
w:coming	N7ZMSI
w:comme	N_NTV?
w:commenc	0ASG?_
w:commence	9E=FX]
w:commencement	@H7LCr
w:comment	6J2@rB
w:commission	1CEE>l
w:committee	ND18Y_
w:communication	aE9F;Q
w:communion	HNLOFb
w:community	;G>GWa
w:como	RYQY"F
w:company	CD7?:u
w:competition	<K@GYU
w:complaint	OI<I9d
w:complet	,D]H5[
w:complete	QG1<aK
w:completion	YCSG<L
w:compra	:AV?@Y
w:compreso	V>UaJ5
w:compri	=FaDa6
w:compte	Ng(J<H
w:compter	8BKB[U
w:compteur	DF<?^R
w:comune	9GSA?h
w:comunidad	V[UE;G
w:con	@LaBJN
w:concedida	1C^IIk
w:concern	8N>JDo
w:concert	>@5DMg
w:concessione	@FdI:H
w:concierto	IJEIaD
w:conclud	9EsF@0
w:conclude	BGaHDE
w:condition	BDU>G]
w:condizioni	AU3XAe
w:conexión	9J[LNZ
w:confermiamo	DF<KfA
w:conferr	?I>L>i
w:confidential	AH8I@k
w:confidentiality	GMBKLe
w:confirm	LB&D_Z
w:confirmation	>F@F=j
w:conforme	==4Q6o
w:congé	>H[T@B
w:consegna	FHCMAf
w:consent	4Kb:aC
w:consommé	KNGOMa
w:constaté	dDEJ<D
w:consular	eLDJZ2
w:consult	?MaKBS
w:consultation	NJ6K?d
w:consumer	>NJIaT
w:contact	.GMIV_
w:content	BCJF?a
w:contest	UN:=^[
w:continu	:JGX?_
w:continue	YKaLT1
w:continuou	>I7IGl
w:conto	'd%Q.b
w:contract	3AjP4K
w:contractor	7M:A8k
w:contrario	-S^MV=
w:contrassegno	?J^H:N
w:contrat	a;ZM-K
w:contrato	C6aQFI
w:contratto	E>aPCG
w:contribute	<H?I_P
w:contributie	jF=V>5
w:contribution	a?.B3S
w:contributo	0JHNFp
w:control	:X;HVc
w:controllo	D6-=]^
w:contrôle	3Be7CM
w:convenu	WMaF?C
w:convocazione	=L?LIb
w:cook	CF=J^J
w:copertura	8Ta7VA
w:copi	AG7BkG
w:copia	GHT4_I
w:copie	<GRQ[F
w:copy	2CFAXa
w:corn	KJAM;g
w:corner	XEDJ=Y
w:corporate	NJ?IF^
w:corporation	^D5G>P
w:correction	JI;Hl8
w:correo	/FWcAB
w:corso	XMi7*:
w:corte	<E?I;l
w:cortesia	YG>Ia:
w:cosa	[aT>=4
w:cost	bH6@FR
w:costi	BF4a?_
w:costo	9[SC9R
w:cotisation	6aMFCT
w:cottage	dHFL@E
w:cough	dLTLY6
w:could	kA"==Q
w:council	1AMBBk
w:count	a>,?aK
w:counter	k<J@V3
w:country	=LaHDN
w:county	ICNH1]
w:coupon	O>)GEp
w:coupée	HIEK6l
w:cour	2?h>^?
w:courier	4F:J9p
w:courrier	6ALh;D
w:cours	@FHGXY
w:course	'BIEaa
w:court	V:UCRH
w:couvert	RGY:;N
w:cover	HIhK=B
w:coverage	H>h5M;
w:cr	;<LMIp
w:crack	SK_LI@
w:crane	CNDMBb
w:crat	=J4aZE
w:credit	<2aCA_
w:cros	aLIL>L
w:cross	/G>H?s
w:crouch	IJENIc
w:crown	+DQFfE
w:cs	;L6JAn
w:cuenta	_i"-:D
w:cumple	AAhEF=
w:cuota	Sc"6+X
w:current	E=aC7R
w:currently	IJDMIb
w:curso	O>ZCY?
w:customer	K<VB2X
w:cut	h:":SU
w:cutt	NKAN;_
w:cycle	8>?HJi
w:cylinder	ZLBL;U
w:d	5:a?+[
w:d'auto	9I:<j>
w:d'eau	?GXI^C
w:d'effet	AK;MBn
w:d'envoi	>KELCg
w:d'hiver	GKANCd
w:d'ici	g7HUQ4
w:d'identité	@JXBc4
w:d'un	PVSF[>
w:d'une	8K8BXd
w:d'électricité	JMGOMa
w:da	EQY=HU
w:daarna	6Uk8P=
w:dafür	@I5VXU
w:dag	8:M:^S
w:dagen	SFdH?;
w:dagteken	EE=LCk
w:daily	/H2DQu
w:dal	;MAXK[
w:dall	HJDH@c
w:dalla	9f@BAO
w:dalle	:CGRZO
w:damit	=SLHUY
w:dan	SBlIa(
w:dana	@J@KBi
w:danach	>R]a,4
w:dance	@G=HBk
w:dank	7FAGGm
w:dankend	C@IMKa
w:dann	a3U_G-
w:dans	W;M]0M
w:darauf	ILIaAI
w:dare	>CK?cD
w:darin	9M=@Hj
w:dark	7>lA>9
w:das	LUUU<I
w:dass	V<DIZN
w:dat	IZSb%H
w:data	8aR>0W
w:dated	GF=F?n
w:datum	I7NYIT
w:daughter	DG9J>k
w:daughter's	TL=MG^
w:days	aDT>KG
w:dd	XA=K?^
w:de	MNH>QY
w:dead	,@nJ;>
w:deadline	N1%LhC
w:deal	6;Q?3b
w:dear	SJK:;Z
w:death	=L^KIH
w:debe	f>NQ*D
w:debit	J~8=5/
w:debt	eE4C[:
w:dec	@HEM?i
w:december	AD@a=a
w:decide	BM8A7j
w:decir	>BJa9W
w:decision	*G<>Gn
w:declan	eGLA7P
w:declar	EK>MIj
w:declaration	<HOEaL
w:decorrenza	@AUJ8a
w:deduct	Ni=KCC
w:deductible	9IPDDa
w:deduction	^82D0O
w:deed	LI=EG]
w:defendant	<J9F8j
w:degree	>J7G]^
w:dei	P;5:aU
w:dein	BHE@;i
w:deine	;D47<v
w:deinen	<RP>@^
w:del	I0PCO^
w:delay	:K6LWk
w:delet	9HXJI]
w:delhi	CIHMHe
w:delinquent	h:1F?E
w:deliver	DA@RVW
w:delivery	I=LA&l
w:delle	P:3T[U
w:dello	ZK^F;D
w:dem	YASJ6S
w:demand	iG>H??
w:demande	9SQ<^G
w:demandé	@IHHDb
w:den	RZW2VB
w:denise	cHA@a@
w:denn	CLYZ6O
w:dental	8BVD(c
w:dentro	>LR=[M
w:dep	?@AN9m
w:depart	6IHK_K
w:department	QI5DP^
w:departure	5F5JOb
w:deposit	e=BB0T
w:depot	DK;KKf
w:depto	@HUFBU
w:depui	4D/X8s
w:der	aO<JPM
w:derecho	AHcIAD
w:dernier	S7?UGa
w:dernière	B<aI:J
w:derrama	gg2E6'
w:derzeit	KHaGIK
w:des	L;ANYX
w:description	4EGJJr
w:descuento	8VHA7c
w:desde	:N9UAg
w:desea	>IWZ=I
w:deshalb	UIg@;4
w:desidera	9CbDJO
w:desk	]?aP<=
w:despué	KBfU78
w:detail	@CW@[O
w:detalle	:F=C_S
w:deux	U@aD@J
w:deuxième	T[=J>J
w:deve	ZAYW/F
w:development	>M[KCS
w:devez	aI>AFK
w:device	@>cLOG
w:devolución	;G=E]P
w:devuelto	4?BLKr
w:dex	HLCGJa
w:deze	@>P>XR
w:di	KII<[T
w:diary	WN;JG]
w:dica	;FIWVB
w:dice	:ASV7V
w:dicembre	NX<B@S
w:dicht	DI>E>h
w:diciembre	;75?Yf
w:did	)H'B4~
w:die	@ITHG[
w:died	BLDMCh
w:dienstag	9@<AfC
w:dient	jJ^?<4
w:dies	JArP?,
w:diese	QD^?QD
w:diesem	;Z<@U[
w:diesen	VJK?a5
w:difference	Y^>J9A
w:dinner	<>3ESg
w:dinsdag	OB3>aT
w:dir	@JAKIf
w:direct	"t;?SU
w:directly	ENINJa
w:director	ZK<IaE
w:dis	?Jd[69
w:disappear	-7[E[H
w:disc	DKfMG=
w:discharg	PE4F9k
w:discharge	WF-@[M
w:disclosure	AL?FEk
w:disconnect	:GXLHP
w:disconnection	nNGLJ0
w:discount	]=Q>3L
w:disdetta	QMFa;P
w:disdetto	SJ[=BS
w:dishwasher	=K@L@g
w:display	=KQL=b
w:disregard	%KBG>}
w:district	6F5B,v
w:dit	aASQ>@
w:dividend	-LFLDv
w:dni	>Ha=;Q
w:do	YVRSV7
w:dob	8D4H;~
w:doc	=MJNMe
w:doce	DA=aH[
w:doctor	;JKKR[
w:document	3D<BfV
w:doe	VE;^?F
w:doen	R;89Dg
w:does	_G_@.B
w:doesn't	aJQ@[<
w:doet	7DTY[;
w:dog	@JUH=]
w:doing	<M>NJl
w:dollar	]DGD,R
w:domain	KRa9:L
w:domanda	=KV<bE
w:domiciliër	;e4C9R
w:don	aG=G[E
w:don't	I;EaNS
w:donation	6Y@I7f
w:donc	O;ITBY
w:donderdag	8<:BhA
w:done	;:L=Of
w:donné	?Ia5>U
w:door	OE@IN]
w:dopo	/3^YHG
w:dos	aW>F&T
w:dose	*:M@fN
w:dossier	-@SA_[
w:double	,B,Aaa
w:dover	6JKOFl
w:down	Z:T<NJ
w:download	>KdFX5
w:dr	O>>A?a
w:draft	cX2=S;
w:drauf	TIYA>O
w:draw	W<IDLU
w:drawn	f<<LHD
w:drei	L8eDZ@
w:drie	V;a=;M
w:drink	0GNA4n
w:driv	9Fe>YG
w:droit	O;ON2Z
w:drop	aBF8RH
w:dropp	Q?PH;T
w:dry	.AVBI]
w:dt	Y>9G6V
w:du	BB@IIj
w:dublin	AMLN3l
w:due	Y9HCaH
w:dues	a[5?&L
w:dura	?DeS6G
w:durante	IIDLCc
w:durarán	CI:I?h
w:durata	:Dp?:<
w:durch	PKaJI@
w:durée	EFID;c
w:duty	UGC@:V
w:dwarka	AHHLHe
w:dès	:RO?QT
w:débito	9h5C@E
w:décembre	L@<EZU
w:défaut	WAba80
w:délai	TPYQ3C
w:déposer	dFABVC
w:día	JHYW"T
w:días	I;e:1M
w:dürfen	gJaKA.
w:e	QJaMIC
w:each	ga8CM?
w:earlier	ECV>HZ
w:earliest	CG4CW]
w:early	"CCBTl
w:earn	+C]F:V
w:east	G:PK;g
w:easter	>GQ@Q]
w:eat	DK:GKe
w:ebenso	COFDKb
w:ecco	aE@LHJ
w:edition	<EDLFb
w:ee	8D:D5q
w:eee	BIAI?h
w:een	16SSQX
w:eerst	=d:D8S
w:eerste	^aN;X.
w:efecto	=A1@6t
w:effect	<@]?1S
w:effective	G?KC>b
w:eft	aB=J3J
w:eight	6D[AE_
w:ein	YZAa'G
w:einddatum	;<xB9'
w:einde	@?gaW%
w:eindigt	0A^<@X
w:eine	Y8=CF^
w:einem	GJS?IW
w:einen	GNST0X
w:einer	XDdM>3
w:einfach	aXWJ:B
w:eingang	gE5Q=C
w:eingegangen	AF<J<l
w:eingehende	;IILLf
w:eingeht	dIAZ;4
w:eingezogen	Qg3BF7
w:einlösbar	<Ba@3N
w:einschließlich	VDA^R:
w:einspruch	?N;?n1
w:election	6HPJ5a
w:electric	NH<J6m
w:electrical	DKRL@a
w:electricity	H=^AIM
w:electronic	8HQO]P
w:elke	SCf7:F
w:elle	6[i21D
w:else	TGZ-LJ
w:eltern	6H=G3o
w:elternabend	@G;I^L
w:em	/8S@<b
w:email	/E[U_K
w:embassy	aK@H8K
w:emergency	2CHJDn
w:emi	ZR9J?L
w:emisión	?G=J?e
w:emitida	GL@LLc
w:empieza	_:OFa@
w:empiezan	FF>IO[
w:employ	VM@LCW
w:employee	=K>FFi
w:employer	%I=@;~
w:employment	<F[>;U
w:empti	aG9E[?
w:empty	FD];BW
w:encaissé	6JLOMl
w:encore	:CLEW[
w:end	G>X_0M
w:ende	HJg<4D
w:ended	<C1=9z
w:endet	G3XXHF
w:ending	=ae=:C
w:endorsement	CK>MFh
w:ends	,6vC6C
w:energy	_N>@2U
w:enero	Pg1;/M
w:engineer	)>N<bS
w:enjoy	+BXA0m
w:enough	Ia7f5N
w:enrol	IL9AXY
w:enrollment	BI@G@i
w:entfällt	B=<Ca^
w:entgelt	6E;FIq
w:entitl	+EgI;N
w:entièrement	JJDLDd
w:entra	9>OB<]
w:entrada	;?0[_J
w:entre	-0(<a]
w:entrega	DI5YcA
w:entretien	8APDaJ
w:entri	bCP>[1
w:entrichten	gI<G>?
w:entro	i::_],
w:entry	]@WA?H
w:envelop	EJ9K3h
w:envelope	oGWBT'
w:equal	dFCG^5
w:era	/80A6}
w:erfolgt	;V@C_Q
w:erhalten	@:O:6g
w:erinnerung	CCECDb
w:erlischt	AEd_G0
w:erreichbar	GLDD@d
w:error	:I5Ceb
w:erst	;X<[<^
w:erste	Gg0D>K
w:ersten	gXBD;;
w:erstlaufzeit	HK^8IP
w:erstmal	8ce6E2
w:es	NGMdID
w:esa	2<VS;_
w:esce	ICAKBh
w:escrito	EBPR@X
w:ese	_?=RUM
w:espace	<CKc5L
w:espera	VFa<]0
w:espèc	ZFCD>S
w:essensgeld	<cGHDF
w:essere	OCX5QI
w:est	;9EELm
w:esta	Z@KQ4T
w:establish	@I:NIk
w:estar	ZFKAaA
w:estará	CGDH@h
w:estate	VI>J?R
w:este	C>3eZP
w:estimat	/E=ETd
w:estimate	/J*DMw
w:estratto	ILWC@V
w:estudio	/?=GAu
w:está	1:c6CW
w:esté	GC9SVV
w:et	MUWCa@
w:eur	r?";=G
w:euro	hc?>"G
w:evaluation	CMFMFc
w:event	8JHI^P
w:ever	IEGG3b
w:every	IX@;I[
w:everybody	<B_:1d
w:everyone	IF5E6k
w:everyth	QG4>4l
w:ex	/H4E=t
w:exam	N@IAYI
w:examen	@GZEYB
w:examin	BMFGGc
w:examination	^E2D_G
w:example	"8aW"i
w:exception	TK@BZJ
w:exces	a?7GEL
w:exchang	<H5KDq
w:exchange	4@4H:t
w:execut	>IKJAc
w:execution	@M@NLh
w:exemption	:FmIC<
w:exercis	3J/H@v
w:exhibit	JK;J>h
w:exhibition	TK/I;k
w:exigible	p;BIC4
w:exist	EKaMEM
w:exit	5B^SWE
w:exp	&2s:-8
w:expect	V:8;&b
w:expens	@MLPMb
w:expir	5<d@6R
w:expiration	)<k>8A
w:expire	=7a@a@
w:expiry	"?qB;E
w:expres	@KBJFd
w:extend	MEf@6A
w:extension	OL[He4
w:extra	O6H?MY
w:eye	IJ4KaX
w:eén	XBXZ7A
w:f	I=R@=a
w:fa	RT?@9a
w:facciamo	FA9IP^
w:factura	GU&Ye>
w:facturación	>I9H^T
w:facturado	ILHNMa
w:facture	>C<CTf
w:facturé	<LRQa;
w:factuur	O>QE:[
w:factuurdatum	CCEIDb
w:fail	I@WURH
w:fair	<@3JVi
w:faire	aH*M]A
w:fait	0?A<Cq
w:fall	g7]F1;
w:famili	OL<MIY
w:famill	eECB?@
w:famille	HGQB>X
w:family	L=Y@KW
w:far	1Ffa7F
w:fare	aAL?T?
w:farm	@HEGLe
w:fast	:I?IWa
w:fattura	OJ8V:^
w:fatura	-FBJBs
w:fault	7MUJ@_
w:faut	aI^:<0
w:faute	PJ7B_N
w:favour	aHWK:I
w:feb	bLFMIA
w:febrero	P_OJE@
w:februar	UdQJ@;
w:februari	Uc8IAA
w:february	aFYF:=
w:fecha	S?BLMY
w:fed	8LFNKj
w:fee	iZ<H0I
w:fees	|;B@"<
w:fell	5F>JPi
w:femi	RJEK@a
w:fence	:C:F9h
w:ferme	XD7FBZ
w:fermé	EGTJ<a
w:fermée	GFCLDc
w:ferry	KH2A5m
w:fertig	?I:aEb
w:fest	aBMD:N
w:festivo	C?4C<n
w:fetch	=AWFXU
w:few	8JNJ=f
w:fibra	9GcLIF
w:fibre	T?5I>d
w:field	6EOGWU
w:fiesta	FKFLAc
w:fifty	:HXJEV
w:figur	<HFIUd
w:figure	[[?JFD
w:fila	5^LW7O
w:file	RTM:SJ
w:filed	.IQF]Q
w:filiale	?K@[@X
w:filing	GH2Ii:
w:fill	EASEm9
w:fin	D8UMaD
w:final	[CX:JF
w:finally	DL?_?T
w:financial	=LRMLZ
w:find	RBU8@X
w:findet	@F?GUW
w:fine	l<2;AG
w:finisce	<ZkG<.
w:finish	79m="O
w:fino	K<aVBG
w:fire	6EcG0N
w:firm	RINJ7R
w:firma	l:7C2?
w:firmado	XJC?[E
w:first	XZ:><Z
w:fish	RHa;MF
w:fissata	GACFbE
w:fit	XGdDC<
w:fitnes	CM?LHe
w:fitt	@@-C(y
w:fitter	GI8KY^
w:five	PF7SWT
w:fix	[DcC4<
w:fixed	;@p<M<
w:flat	;Aa;YJ
w:flight	5FPIRV
w:flood	;IGK?d
w:floor	<B.EGp
w:flower	;L;KXa
w:flu	@L6JbR
w:fly	6Aa>aC
w:flying	XD;I:U
w:fob	9GbKBK
w:folgebeitrag	EMIMJa
w:follow	T=9>>c
w:fond	cE8A8O
w:food	7=OEY[
w:force	/C_A/T
w:forecast	UH:F?V
w:forfait	4A<JCr
w:forfeit	LHcG9@
w:forget	JEJG)d
w:form	9@FLiK
w:forma	9VDW7^
w:formule	<USX7R
w:fort	@J]I<N
w:fortnight	Q_WJ=@
w:forward	<D8C_[
w:found	f7?W)J
w:four	I:^HON
w:foyer	XC?>3e
w:fr	SQ%NdF
w:fraccionado	aaMNN5
w:frai	K>MHaK
w:fram	6D^H<K
w:frame	^KkME.
w:frau	D?B@[X
w:free	.JQ4Ei
w:frei	::SH6h
w:freiburg	AK@MDh
w:freitag	ZI>U_:
w:fresh	9FhK5C
w:fri	a<K7_=
w:friday	Y9OROH
w:friend	+DfR/P
w:frist	]>WE4H
w:front	gEOF1J
w:frost	WDJG9T
w:frühesten	EJP<<a
w:ft	4HZJ<R
w:fue	9>6?>o
w:fuel	NEIG3]
w:full	S<[JUC
w:fully	.KKIB_
w:fund	a1U;)N
w:funeral	JD6E0f
w:further	LIq8<A
w:fx	AHIMKd
w:fällig	fJV;L'
w:fälligkeit	Y1?C7R
w:fälligkeiten	i>GGGD
w:février	<K7B3n
w:fünf	>IXKCW
w:g	4ATE6c
w:g'day	8J=KDi
w:gal	=KDNEj
w:game	IC>I8f
w:gap	aZ0GXS
w:garanti	SSVD9M
w:garantie	7@sA56
w:garantía	;=YD9V
w:garanzia	=DZ@AS
w:garden	;:<=/p
w:gas	P0BBP_
w:gasto	M=2=eO
w:gate	P@_<"T
w:gave	>DaD1W
w:gb	=<j@.A
w:geb	DH?MCm
w:geben	TFX[F3
w:geboren	IIFJGf
w:gebucht	=KKNGd
w:gebühr	J?:P7a
w:gebühren	M:HGHX
w:gegenstandslo	>M=>@i
w:geht	OSmRL'
w:gekündigt	IDOO@W
w:geld	wLE",=
w:geldig	ADJ75a
w:geldt	5CI:?i
w:gelieve	ZH_AX0
w:gelöscht	9IaG@S
w:gemaild	6EBMHl
w:gemeente	QD6>Q_
w:genannten	>[OGBW
w:general	7HKJfE
w:generat	JIBF<f
w:gennaio	bB@MIE
w:genügt	=I0eY3
w:geplaatst	@>Z>=X
w:geschlossen	5@^<NR
w:geschrieben	>I:GFk
w:gesloten	=@@B,v
w:get	J<=6Vb
w:gets	t@Z=I.
w:gett	F>PE]H
w:gevraagd	@@XICZ
w:gewoon	NcVHJ=
w:gewähren	eNLNM;
w:geöffnet	FK@I>d
w:gibt	OF3=Q^
w:gift	;U#79u
w:gigoptix	CMANKg
w:gilt	N:VO#R
w:giorni	IVOT3U
w:giorno	>OZD6Z
w:giovedì	:E<F_J
w:girl	HJEM<e
w:giro	Q?DMHU
w:gita	NG:@b;
w:give	[8W^E=
w:given	Q?TN:S
w:giving	0YSXPI
w:già	_:UG'O
w:glas	?HZE1N
w:gli	e@3>9R
w:goed	@D4:2u
w:goes	Pa<AUJ
w:going	W4OC5U
w:gold	5<QB6_
w:golf	ZJUWM<
w:gone	">d:[J
w:good	R=j?9?
w:goodbye	0GhJ>E
w:got	ITP=bG
w:graag	mBKJO,
w:grab	TG4C5a
w:grace	vA/a4)
w:gracia	P;9Y;Y
w:grade	9K1Fa]
w:grande	@C<GdD
w:grant	::d>)X
w:grateful	hLFI:@
w:grati	0=:/Sn
w:gratuit	IKDa;K
w:gratuita	7B92V_
w:gratuite	5G05ZZ
w:gratuito	CG6?Me
w:grave	ZLaMM?
w:great	YMAM>S
w:green	*Fj;LG
w:gros	5H5KFo
w:grote	BFZ>JX
w:ground	a[0@?K
w:group	1HBF7s
w:grundsteuer	eEGIE=
w:gst	<XDZ=X
w:guarante	2EkD9>
w:guarantee	2DfF>E
w:guest	@D_?UH
w:guthaben	8EFIKj
w:gutschrift	PB?GB^
w:gym	@ZdH@@
w:générale	@F?DNa
w:gültig	@DY>7Q
w:gültigkeit	JIbKH;
w:h	75JKbP
w:ha	42DN4y
w:haar	E@WFYG
w:haben	I7LB;i
w:había	>IYDIT
w:hace	LaD49Y
w:hacerlo	9Dad<;
w:had	/R>WJi
w:haggi	DLGHKf
w:halen	E^?Hb;
w:half	lF+BVB
w:hall	>>I<aS
w:hamper	6_@ME_
w:hand	W:BULR
w:handl	>HaNBC
w:hanno	2K^D:W
w:happen	nX+=/F
w:happy	_J4K1X
w:harbour	Q7TS+Y
w:hard	:K7f:Z
w:has	KBJ>Df
w:hasn't	gH3U.I
w:hasta	R/YXJD
w:hat	EHG22p
w:hate	YI^MK9
w:have	Z?HLXH
w:having	ZH3C[K
w:hay	@:UDbD
w:hdfc	CLLNJa
w:he	N>F;O[
w:he's	bB/D[C
w:head	SEEE7]
w:health	%WB<iR
w:hear	@?JR_Q
w:heard	LFFC9c
w:heat	ZGJD8Q
w:hebt	9WF<YP
w:hecho	PI;F<_
w:hedge	7I7?Xd
w:heeft	P1RS(V
w:held	U=5CRY
w:hele	8E?KRa
w:helften	iEGMC9
w:hello	NC]C7M
w:help	^?VF6F
w:hemo	:BKGdG
w:henrike	IJ@MHe
w:her	^;@HDX
w:here	W?[;1R
w:here's	Q[@KBN
w:herinner	9CTG?c
w:herr	<D;F_U
w:heur	@FA_Y>
w:hi	XKK;NM
w:hier	XINY:H
w:hiermit	ZGU<b:
w:hierover	@DBJCh
w:high	CKFL;i
w:hij	@SAG9b
w:hill	9JBLCk
w:him	<A4@Vi
w:hip	DNBMGd
w:hire	RS_<.E
w:his	K>HNHZ
w:history	/>7I^^
w:ho	3AbSX9
w:hoeft	:<L6Rh
w:hogar	8FEIDj
w:hola	>HTEBW
w:hold	S:b1RD
w:holiday	ZE8B,^
w:home	E??BWa
w:honour	LF^F:I
w:hope	GB0C1q
w:hora	->c;i3
w:hospice	Y;<GaE
w:hospital	^>ZCO@
w:host	><eF5I
w:hot	9ERE=a
w:hotel	d9,CNJ
w:houden	6Ua=7O
w:houdt	^=a87M
w:hour	+FGBWl
w:house	O?P=eC
w:household	9MRK9^
w:how	WgHD_4
w:hp	JM@LMa
w:hr	=KIHbK
w:htm	HLCGJa
w:huidige	JKa@>P
w:hull	BKFJBd
w:hundr	-HJK=k
w:hurry	[E@H=W
w:hut	TJPG^>
w:huur	RUQC9O
w:höhe	Ma6V=P
w:i	PBZC4X
w:i'd	mG>YJ3
w:i'll	a>#>'d
w:i'm	S<"H"n
w:i've	ND@Y)_
w:iban	AAAGPd
w:ich	cL<M7T
w:id	,CNAaX
w:if	YBDQd>
w:ignore	=E1C2r
w:igual	a^3c>,
w:ihn	[[a5O3
w:ihnen	B.;CNk
w:ihr	">g@MT
w:ihre	N/ZMSL
w:ihrem	Pa9ADE
w:ihren	TDQQV@
w:ihrer	3VPNUK
w:ii	aD2H6Q
w:iii	nFBK<4
w:ik	iD7AIE
w:ill	=MFITa
w:im	OH]@?Q
w:immer	RLb==E
w:importe	R=08WX
w:importo	Xd?DA2
w:impos	7H>J?l
w:inc	@HJLDg
w:incasso	Ee:?V=
w:inception	XL8IEc
w:inclu	WJ?LHZ
w:include	=K<L@n
w:incluido	>[7C=^
w:inclusive	EJYR@N
w:income	:FNBdW
w:increase	AC>LIf
w:informamo	M6bD@L
w:information	5[QB,T
w:ingangsdatum	IIGLCc
w:ingresar	iLDCC;
w:ingrese	]EAH<P
w:ingreso	U@DIGW
w:inicia	D6_H?I
w:inicio	GE:G=m
w:initial	TLaLK>
w:innerhalb	]>JUBG
w:inscription	:C8?V[
w:inspect	3GQE<i
w:inspection	'6]:NS
w:install	:>AHAm
w:installation	:HAH7l
w:installment	F7WKD]
w:instalment	gX2F>D
w:instead	SM">Z^
w:instruct	lL>K@6
w:instruction	8LYdC>
w:insur	DEbB:H
w:insurance	9:i8<R
w:insurer	;EM;4j
w:interest	]GZB,H
w:international	HLUL5[
w:internet	5DJG?p
w:interruption	@EaEFQ
w:interview	>I0E[X
w:into	>:NV<b
w:introductory	/DjJDA
w:inv	9ICKFr
w:invece	WAMR4W
w:inventario	4G4F8s
w:invit	;KOKH^
w:invitation	;H6CIq
w:invoice	ZD5I?]
w:io	9EJBUV
w:ip	BHLNMb
w:iscritto	9@^PU:
w:isn't	P?aJ-M
w:iss	?KSMFU
w:issu	0DOE3p
w:issue	KIHC=a
w:ist	K/X=XR
w:it	bAbGJ:
w:it'll	-jIBRS
w:item	0BEGgS
w:itemiz	FNIN?a
w:iterra	DMCMMf
w:its	KK_>/P
w:itself	^XAP0M
w:iva	?mPC:8
w:j	4G<I@v
w:j'ai	BHWKf3
w:ja	ZY[82D
w:jaar	,@kZ<G
w:jaarlijkse	<:MD?d
w:jaarnota	FE4H@l
w:jab	>IHEZZ
w:jahr	YBF_5K
w:jahre	7BbT6K
w:jahresabo	FUbBDA
w:jahresbeitrag	Pf>V>1
w:jan	OCGI>X
w:januar	DaZC=G
w:january	J>?HIa
w:jetzt	=Wf45L
w:jeudi	@E?FUY
w:jeweil	Q]QM8H
w:jij	HE3VOa
w:jo	:BQKA]
w:joan	MF?JTU
w:job	6FWB7e
w:john	:MBMLk
w:join	AS=?'n
w:joseph	>LBJT]
w:journey	?IaIMN
w:judg	CMCNFh
w:judge	YL=I@O
w:judgment	:LGI[c
w:jullie	8=^1SR
w:jun	hA9F<B
w:junior	aD9H:L
w:junta	?7HAdS
w:jury	;HTHbI
w:jusqu'au	E7T_FN
w:just	9KaMVG
w:k	<1WB2b
w:kan	E;H^^1
w:kann	/BN1eR
w:kantoor	aGKP5P
w:kanzlei	?J:^<Y
w:karte	=QJQLV
w:kassenzeichen	WDFJ?Q
w:katja	ELDNm4
w:kaution	cD=DAH
w:keep	lLa,B5
w:keer	^a:B<=
w:kein	aE;;;[
w:keine	9C1Y@k
w:kept	KE:@[Z
w:kes	iF?NB:
w:kestrel	NJ8IPa
w:kettle	NI1KaX
w:key	V6Y;W@
w:keys	5?k;V@
w:kg	Q@5B8_
w:kick	a>?I>W
w:kids	B>=I5l
w:kind	RZXFU8
w:kinderen	<FBJNe
w:kindly	TQN6_C
w:kit	bG8F:O
w:kita	;WFKC[
w:kitchen	PB8<[V
w:kl	aI:K=R
w:klaar	BI@^@V
w:klick	1JT[6O
w:km	A?>AP_
w:knee	0JLa2Z
w:knock	YEQG7N
w:know	?CUUf6
w:known	4HXLFS
w:kom	FHDI<j
w:komen	P;W-Ca
w:komt	S1D6cE
w:konto	[U:@/M
w:kontoauszug	@KELHd
w:kontostand	6H?MCk
w:kontrolle	=C7DaN
w:kort	AJ?DEl
w:kosten	[DQO6P
w:kostenlo	UG8YSI
w:kostet	YG7@I_
w:kowalchuk	>IaKHE
w:kr	n50:+8
w:krijgt	/:07&~
w:ksh	fG9J/H
w:kun	VFQDa6
w:kundennummer	@KEMHi
w:kunnen	3Fa7a;
w:kw	:BKLMi
w:kwh	C;UG7_
w:kx	?JLLEa
w:können	C;KaZD
w:kündbar	>CaW?1
w:kündigen	V?ah*"
w:kündigung	1CLkBB
w:kündigungsfrist	EH=fGB
w:kč	a96?3H
w:l	BWHD7a
w:l'abbonamento	;WGW6Y
w:l'acte	IJIMAd
w:l'addebito	CXMG=T
w:l'agence	NG?G^H
w:l'amende	VJA73a
w:l'an	AJTB>a
w:l'anno	1Y<^_B
w:l'année	_BaS<5
w:l'assemblea	FGBKf?
w:l'assemblée	IJDL;f
w:l'iscrizione	SIaKT:
w:l'échéance	ZF_CD;
w:l'étude	_B=I<L
w:laat	0>WUX;
w:laatst	4@4a6e
w:laatste	NG_Z4A
w:label	HDKRc<
w:labour	3E_D3O
w:ladi	aKaMD<
w:lads	YJTK=I
w:lady	TLTF=N
w:lake	>LCL>h
w:lamb	]H8L=S
w:lamp	7J8LWa
w:lampada	:BaY6W
w:land	=A<?Wg
w:landlord	^>C=0T
w:lane	PENF1]
w:lang	O@8B.q
w:lantern	:J;E=i
w:laps	0=c<5S
w:lapse	0CaF@O
w:larkmobile	AE:H@n
w:las	3<NL^Q
w:last	JGQ@PU
w:lastschrift	-h<CCM
w:late	dK7>-T
w:later	c?PUX/
w:latest	fBGGED
w:laufende	DBp976
w:laufzeit	AHk8?;
w:launch	:D5KbZ
w:lausanne	IKELFa
w:laut	@GN[6V
w:lave	?HAD<f
w:lavori	;H8G7o
w:lawyer	TL:FWV
w:lbs	HKELCb
w:leaflet	IM<MKf
w:league	4IXIAb
w:leak	IFOA>_
w:learn	DL6J^N
w:lease	=HaQ@H
w:least	HET=GW
w:leav	RN;UEW
w:leave	O[DiS9
w:leclerc	EIaKIE
w:leden	HI4V8b
w:ledger	ZJ?KFL
w:leed	<J1GUY
w:left	>Lj>AI
w:lei	;XP?e=
w:leider	BCRM?^
w:leistung	4EXJH_
w:lemon	KNLOEa
w:lena	CLaE<T
w:lens	;AiE7L
w:lent	<M:L;o
w:les	[P&.Qa
w:lesen	BLQ=Ta
w:lessen	AHKLDh
w:lesson	?9@ZZY
w:let	N@aHf,
w:let's	lGBCQ*
w:lets	NJiKA9
w:lett	8LKH]O
w:letter	KA=SJ^
w:lettre	;FKo4/
w:letzte	Wc(TJD
w:letzter	LNOZ.L
w:leur	<F3B7s
w:level	>I[M7V
w:levi	XKYLE<
w:levy	k@0G<B
w:ley	=C1ASi
w:li	S@:5RX
w:liability	?JbFSC
w:liable	PN<LGa
w:licence	I>mD/D
w:licens	7;O<Eb
w:license	=M^NN[
w:liefst	aJ88f4
w:lien	_DIF<H
w:lieu	EU9COW
w:life	CAOAaJ
w:lift	O@?A1c
w:light	MU3G<c
w:ligne	aS1YM?
w:ligt	<>5[]H
w:like	[>NLa:
w:limit	UAMD6T
w:limite	Z:Xa58
w:lindqvist	KJiLD8
w:line	0>a5"a
w:link	;?A7dd
w:lisbon	>>=CfA
w:list	E<S6RU
w:lista	_@_;:9
w:litr	7KAK/t
w:live	S>GB'^
w:llc	>LTKIT
w:llega	FG^H>O
w:lo	=GiO3O
w:load	G;CDNb
w:loan	fCEBPC
w:local	[EME<O
w:location	ZFcGA?
w:lock	9Kg:_4
w:locker	<D_:SN
w:loculo	:JcB=N
w:lodg	?4CBdX
w:log	FM>NXS
w:loi	CI>LDl
w:london	9@8Io1
w:long	NUSVY?
w:longer	PAu.A7
w:look	9HH9Xa
w:loopt	>OeL-F
w:looptijd	DHgJF=
w:lopende	GAnGA4
w:lorry	SFQL9T
w:los	aY:%GS
w:lose	NJUJ?O
w:loss	VIGJ>S
w:lost	C=r7(@
w:lot	[C(G6g
w:love	aI;FSL
w:lovely	@L;LgI
w:low	4KMKT[
w:lowe	AMKONb
w:lower	GCXD6S
w:loyer	ZN3B=S
w:ltd	CK8MCp
w:ludlow	IK7LEk
w:lump	L5=K@b
w:lunch	4CAJ7r
w:lundi	AI<T8h
w:lyon	JJBMDi
w:là	?JNa_3
w:längsten	^AT=;K
w:läuft	8?vQ51
w:lì	=ADAX[
w:límite	a@EVFD
w:línea	MF:X>_
w:m	/?aLXK
w:ma	=?2La_
w:maak	iE@@W2
w:maakt	i@6H7M
w:maand	.Oq2/F
w:maandag	@A4YOY
w:maanden	,Hi4.M
w:maar	UWJ;7W
w:machine	4CJ?Lb
w:madame	WC:IH]
w:made	B?4=Tm
w:maestra	OI:Ae6
w:mag	X<U91Y
w:mahnung	<CAJ@h
w:mail	G:N^CU
w:mailbox	[AaF;>
w:mailtje	HJTUR;
w:main	9G9a7h
w:maintain	cCGOL@
w:maintenance	P?MBAV
w:mairie	^G:C<W
w:mais	@EMQG_
w:make	lEF4M?
w:maken	UF>9US
w:making	NHDOJb
w:mal	*eJ[9C
w:male	DC;IEb
w:malgré	=JHKKi
w:man	XDNB>W
w:manage	aG=WW>
w:management	S<4@PZ
w:manager	69?>Dj
w:mandamo	8E;X9e
w:mandat	;aRA2N
w:mandate	UV<HNU
w:mano	<GVD^E
w:manufacturer's	DL8LIi
w:manutenzione	DI?J-r
w:many	?MDFbK
w:mar	SB6E9Y
w:mardi	9<3C^Q
w:margaret	J=aFOG
w:mark	HHHD7d
w:market	REWG;P
w:marri	8?0D3q
w:marriage	DMGNLa
w:mart	aD;@BU
w:marzo	]Rd>?=
w:mastercard	aQ9FM=
w:mat	=EaE?Q
w:match	HC>HSX
w:mate	[AY=EC
w:material	MH9C=a
w:maternity	:INMJd
w:math	6BGG^N
w:matrícula	iBM2&O
w:matter	iJ9H<A
w:mattres	7LQI:c
w:matur	OAcC8D
w:maturity	A?s=K3
w:max	5E@HXj
w:mayor	@IXLTL
w:me	p9FK?@
w:meal	[LP>[A
w:mean	gLf;P&
w:meant	QM[?>V
w:mediante	][A?GC
w:medical	1DC@iZ
w:mediodía	GFRFh5
w:mee	T<]MCC
w:meer	T97PKa
w:meet	M>0E]W
w:mehr	MBRS/X
w:mei	>cZJI9
w:melden	7D<-eX
w:member	ZO?OAT
w:membership	@Cca*F
w:mend	8IbE:N
w:meno	FW@DB^
w:mensa	R@CKAY
w:mensual	9a^ID8
w:mention	IGaI?I
w:menu	/93GOu
w:merci	Z>+Md=
w:meridian	]DaJG<
w:mes	NUI[4O
w:mese	2X_R"M
w:mesi	,J_GFT
w:message	1I6f9]
w:messr	9MWNKU
w:met	>PNMGY
w:meter	F@@DMg
w:mi	X92JF[
w:midi	a;0BXH
w:midnight	V@aD5K
w:miete	X<Y>6O
w:mijn	>BSe(N
w:mile	1@PH:b
w:milk	@;?FGl
w:mill	OFNG=X
w:min	TATI>Q
w:mindestlaufzeit	<OlBD5
w:mine	;KDJcG
w:minimum	KEqD<?
w:minuit	NVVa96
w:minut	/F@FLm
w:minute	>L@HQa
w:mir	hA6HS;
w:mise	8C9G=s
w:misma	8]N>SK
w:mismo	RHaU@1
w:miss	o=-FJH
w:mit	<FTD_M
w:mitad	dB>F=F
w:mitgli	ALgI9<
w:mitgliedschaft	TK_F>B
w:mittwoch	]D=E_:
w:miércol	CF;Vk5
w:mlk	:LEM<k
w:mm	@L<HAl
w:mme	OFGZ<R
w:mo	JB7aVL
w:mobile	R9Q;2X
w:mode	MbGKF?
w:modulo	:G87aT
w:moet	a2?SHJ
w:moeten	:[NT2V
w:mogen	KL9K;k
w:moin	:DY<9b
w:mois	"bmG?<
w:mon	R:Ia^;
w:monat	ZSEX;H
w:monate	0JnN3?
w:monaten	>IY@HZ
w:monday	ML.DOd
w:money	x:@E/?
w:moneylink	=JNNOb
w:monitor	aGhH;0
w:montant	Lr6>94
w:monteur	4A=Di>
w:month	XXVZF8
w:month's	a::98^
w:monthly	aGL:-L
w:more	>7RDCd
w:morn	[?:DLR
w:morning	XJ>M@R
w:mortgage	S6a=-M
w:most	:IKFUa
w:mot	/<kSFC
w:motor	-BUC:Z
w:move	-<UHSY
w:moved	<9D?Qe
w:mr	a<7>F]
w:mrs	B>A@Lf
w:ms	<<>>Ep
w:much	0FTDaX
w:mulhearne	=F=KHm
w:multa	CES=WY
w:mum	YJ<@;X
w:museum	4HKEOc
w:music	JMP[V>
w:muss	X?X]K2
w:mustermann	:EGKJj
w:muy	_5Sa66
w:my	]=;X;S
w:más	XQ<^EB
w:même	]UaKH6
w:möchten	IDJcJ8
w:möglich	7?POaR
w:müssen	<^OTQA
w:n	aJGCFL
w:n'avez	S]4a>K
w:n'est	W:_;CI
w:na	@7aOON
w:naar	D1FGaZ
w:nach	H:Y<OP
w:nacht	;@1FZa
w:nachzahlung	]=GLKP
w:nada	NaU[+7
w:name	A?]8gA
w:named	WGUH0P
w:namely	dLKNH>
w:namur	IIAMFd
w:national	TL;KBa
w:nationality	KNCNKb
w:natural	ALfH9B
w:nature	@LELGg
w:nd	L[6D]J
w:ne	;[TSEJ
w:near	@J16]^
w:nearly	@J_NLK
w:needful	HNeNB6
w:needn't	6J8G=n
w:neem	GK<IOa
w:neft	:JIMFi
w:neighbour	7J=G6p
w:nel	^<P@X>
w:nella	;B8<[W
w:net	Z?3D=O
w:nets	WI5J9V
w:netto	fDEJHE
w:neu	JHELFb
w:neue	N2cG=L
w:neuen	Fa]S2=
w:neuer	AaBI=R
w:never	aACI<R
w:new	;UQB?c
w:news	WJQG<N
w:ni	6BQV8[
w:nicht	ETPT;R
w:niente	PD<c9P
w:niet	P%Bb9V
w:nieuw	GLMK?a
w:nieuwe	/m0ZSB
w:night	=;E>eS
w:niks	>;J:6k
w:nil	%IVH<v
w:nine	?BCCNg
w:nitrom	JNGOCc
w:no	C>HWOa
w:nobody	HM?LSb
w:noch	V;W-AT
w:nog	UN<LQT
w:noi	0](SQ[
w:noleggio	AXcCG?
w:nominat	7GINDm
w:nomination	6J;<eI
w:non	O5Rk'M
w:none	>@aA7K
w:nonostante	EJGJBb
w:noon	@?P;fH
w:normal	Fa[?AL
w:normally	9L7I;m
w:northbound	8H=NCo
w:nos	"DaB8a
w:nosotro	+?TCO^
w:nostra	?I;?[Q
w:nostro	9GVC?a
w:not	R7RSCV
w:nota	HIDL=i
w:notdienst	CG9K?m
w:note	HMEO+d
w:noth	)LQ@;n
w:notic	=G^K>W
w:notice	<DHpJJ
w:notre	G:[:MS
w:notwithstand	COCNNf
w:nous	T:SdX1
w:nouveau	?aL;7W
w:nouvell	8<=[5c
w:nov	@KFNLh
w:november	?E>KCm
w:novembre	3<>FZh
w:noviembre	<@?KIk
w:now	Z=L@3V
w:nr	0@WI<_
w:nu	T@aE>H
w:nuestro	5B]ZAK
w:nuevo	.<c2+]
w:nuit	?LLFaO
w:number	V9Q=XL
w:numero	V:V6RJ
w:nummer	DGT<=]
w:numéro	AZhDF6
w:nuova	::Z:2c
w:nuovo	7N?Q@h
w:nur	1=N_5^
w:nurse	;KGBAg
w:nursery	]DaI@=
w:nutzungsrecht	@CaFEH
w:ny	bDMNKD
w:nächste	1M_QLD
w:nämlich	_HcED/
w:née	ILGLGa
w:número	T^KH@@
w:o	[EJrA3
w:o'clock	WF<G9V
w:objection	%G38}/
w:objet	9F;<9o
w:oblig	YMKH;S
w:obra	<FKD3h
w:observ	FOJOIa
w:oct	CKHNMc
w:oder	lF0XF9
w:oduya	DN>K_a
w:off	DNYV:O
w:offen	hBBJI?
w:offence	6E7F<r
w:offer	7D?8Wj
w:offert	PBE>7_
w:offerta	I^:KEO
w:offerte	EK@DAg
w:offic	CNFNIe
w:office	O=?S_M
w:officer	/IECdd
w:offre	BA?EAh
w:oficina	>J9BSa
w:og	FHCKHb
w:oggetto	.9EDRd
w:ogni	5D6ISh
w:ohne	^?Y4KI
w:oil	O@7IR[
w:ok	>;CGBk
w:old	<BN<.f
w:oltre	V>HW=O
w:om	;1AXn:
w:one	aHPMGD
w:one's	1@CBOh
w:ones	?X7>Sb
w:online	ZG3S]F
w:only	>HZCZG
w:ons	@9GLT[
w:ont	>HHF:g
w:ontslag	HL@^CK
w:ontvangen	=6JFPe
w:onze	U54'Ua
w:ook	0/_4(j
w:open	Y@AARW
w:operation	YA9GNT
w:ophalen	GI>>WW
w:opname	KNJOEb
w:opt	5<2LhG
w:optician	JN[L@J
w:option	PJ6TJ[
w:opzegg	CI8_5U
w:opzeggen	@BTl'1
w:opzegt	?KW[FE
w:or	_@DdN<
w:ora	CENL@_
w:orchard	MH:I:h
w:order	PWA:<[
w:ordinaria	;C4DeI
w:ordinarie	i>BKL:
w:ordinary	3ENL>c
w:ore	<3PZq,
w:original	/FFGPk
w:ort	ADFMFf
w:other	d>XMF:
w:otherwise	ZYV_C*
w:otro	OScV?5
w:ou	iO[]D"
w:oud	GG=JOa
w:ouder	>GAD?j
w:our	Q?9A@t
w:ours	PHME;X
w:out	CRG?UY
w:outage	FK9M>k
w:outside	TCL@JQ
w:outstand	S@.E_P
w:ouvert	LKFLAe
w:over	RPX<EL
w:overdraft	5?aHDW
w:overdue	HB<I4f
w:overeenkomst	CC]E:L
w:overleaf	XL?GLU
w:overmaken	eGFH>@
w:overpaid	TM<NFU
w:overtime	3H:Daf
w:owe	cA9D4R
w:owed	X<7D3V
w:owing	[?8GaC
w:owner	b8N@EJ
w:p	A>D?gP
w:package	SCeQ<<
w:paga	]<='^K
w:pagada	+>9GCx
w:pagado	G7WAF]
w:pagamenti	<HWI4Z
w:pagamento	=O>E@e
w:pagar	eAR5:D
w:pagare	ZAGX;I
w:pagará	[J@X>I
w:pagata	V>QC>R
w:pagato	J;):<o
w:page	A>JFW[
w:pago	Va+<2P
w:pague	tK=@D.
w:paid	TBHE:e
w:paiement	@_O?AV
w:paint	CE3<a^
w:painter	8J8LV_
w:pair	:G8I<q
w:pan	[M<KAa
w:pancak	JMKN?d
w:panel	RVCF.^
w:panto	DE?K4j
w:papel	VIG?]@
w:paper	IA]4QK
w:papier	@UQE;Y
w:par	4aFa5a
w:para	K)H]SN
w:parade	<I;J=l
w:paragraph	=JYI]I
w:parcel	CG2DJh
w:parcela	VEI>=]
w:parent	^=?LUI
w:parish	ZDCG/Z
w:park	J@F;hK
w:parkeervergunn	H]mFE0
w:part	a=AK=S
w:parte	KjP?0B
w:parti	KBIB3b
w:partir	DPJR7a
w:partire	>F[>FX
w:partner	ML<LDb
w:party	MES=MT
w:parvenu	=JFLKg
w:pas	QOGP?Q
w:pasa	P^/9NT
w:pasado	@C;LGi
w:pasaremo	4f6V>G
w:pass	44uO#D
w:passa	>T6Dd@
w:passano	JHUI7a
w:passer	hD8C=I
w:passera	:E4GfK
w:passerà	C7MIaM
w:passport	I?5?e[
w:passé	JQ[=2O
w:past	a=kD03
w:patente	JIFIDa
w:patient	M@G>6f
w:pay	tD5F>L
w:payable	[>?DBU
w:payer	h]J1.D
w:payez	aT<?7G
w:paying	Y>G7NO
w:payment	[_7@:R
w:paynow	XIDJ;P
w:paypal	J@_NLJ
w:paypoint	lKDMH7
w:payroll	4>>Cac
w:pays	=;/C5p
w:payé	UIBJ>T
w:pec	>HLa?R
w:pedimo	VL?Be<
w:pedir	:D]92[
w:penalty	aH8BWH
w:pencill	7J>KCj
w:pendiente	_=GKIG
w:penny	_LY]G8
w:pensez	YD_G_.
w:pension	AP<:a]
w:people	3ETW^I
w:pequeña	DLaT=A
w:per	?_METM
w:perché	PTQ46V
w:period	@BYQEU
w:periode	@CF?<e
w:periodo	V6YE6O
w:permanecerá	BMAH@e
w:permanencia	:AjIC=
w:permanent	LN?NFe
w:permiso	;HjHZ3
w:permission	4GiDK?
w:permit	EEfAEC
w:permitimo	MMAMGb
w:permitt	;DKH3n
w:pero	:EYbG8
w:person	KDA@^P
w:personal	=IBI?i
w:personalauswei	KLaJH=
w:período	>ILIKc
w:peso	@EFKHc
w:pet	a8Q9BO
w:petrol	UIWK@J
w:peut	<EKa9A
w:peux	iF;C;B
w:phil	4MNK]T
w:phon	NKGMHa
w:phone	V6UMRE
w:photo	9=ZAdC
w:photograph	2L6Cr=
w:physiotherapy	@MZKDP
w:piano	L?M=6]
w:pick	-aNPXR
w:pie	fJCEB@
w:pilat	KHEL>g
w:pipe	7I8IZY
w:piscina	HK:G;k
w:pitch	GFdH=L
w:pizza	>H<KaO
w:più	G6Vg)J
w:plaat	D^Z=AE
w:plac	?>>AW_
w:place	RKa=KD
w:plan	QK[aM5
w:plann	9aI<H[
w:plant	9G>B6l
w:plate	8@SC7c
w:plateau	KLJMGa
w:play	:CaCQN
w:plaza	J7R<-_
w:pleas	GMGOHe
w:pledge	i@5J;@
w:pls	t>6>Z"
w:plumber	JKEI;a
w:plus	^EaY>9
w:pm	9@=PaT
w:po	[CaE:E
w:podrá	4AZ4aE
w:poi	HR]Z7?
w:point	%@C?Jn
w:poli	C=a:9I
w:police	3IUEXU
w:policy	4EeSFL
w:polizza	[:TEIK
w:poll	9H:K9p
w:pool	/EW?LW
w:pop	b[EAS<
w:por	D@R^8T
w:porcelain	CNJOHe
w:port	?HAH2j
w:porta	VIXC7U
w:portal	-DDSmA
w:portion	bJ8J=Q
w:porto	^A;F@L
w:portugal	RM?ME[
w:pos	5N@MEp
w:position	@MXKFP
w:possession	4HlE;>
w:possible	ZN=L@Q
w:post	<<;OVe
w:postal	=LfJSD
w:poste	BKQ]?D
w:poster	<F^E[F
w:postmark	iB4B4E
w:posto	;Ac;1Y
w:pot	PF@K9c
w:potato	WJGJ<Y
w:pottery	DJJH@^
w:pound	TJ>?1Z
w:pouvez	=ECW[G
w:power	<XgG/C
w:practice	ZANK8N
w:praxi	CN=D<i
w:pre	,dQDaC
w:precio	'9JN/m
w:preferisce	FXNWD?
w:prefiere	AFX[^4
w:prei	0J=70s
w:preisgarantie	:C[;2O
w:premie	8[RGCM
w:premier	YQK?5P
w:premio	7_?CA_
w:premis	,Ep=6>
w:premium	^FS;@M
w:première	4eL>2S
w:prend	AUeC?=
w:prepaid	T=VIUJ
w:prepar	9E4F>x
w:prepayment	]H7KFa
w:prescription	?Eb==N
w:present	XNhD/<
w:presenta	BI?HEg
w:presentar	2FJ5cP
w:presente	VCU9TK
w:president	7J9I=q
w:pressure	9F6J>p
w:prevent	_J4V<J
w:preventivo	BI;G<j
w:previou	;D+ID|
w:previsto	:^RDa=
w:prezzo	6XN50e
w:pric	,E+?,~
w:price	AOJ>4f
w:prij	DRND&h
w:primary	AMAN=m
w:prime	>a8IGX
w:primer	4bPB8Q
w:primera	bW8C=G
w:principal	SI2EWU
w:print	K<TL.a
w:printemp	:F:ZWQ
w:prior	RJV>?P
w:pris	DI@IGe
w:private	;JZIAK
w:prix	CA@84o
w:prize	PE8H4h
w:pro	e1LR1C
w:proceeding	_NaLC?
w:process	0C>L<u
w:prochain	E[a7KA
w:prochaine	ZO8SPM
w:produc	FGDNJd
w:product	.CfY3B
w:professional	[MdMF3
w:program	VKVG?O
w:programada	II;I1r
w:programmata	HLFM=g
w:promis	JEM@0^
w:promise	4FhD7L
w:promo	=FLG9^
w:promoción	CH3KEn
w:promotion	FI7LIi
w:proof	5IU?l9
w:property	V<S?WH
w:prorroga	KLdAKG
w:prossima	<R8GJa
w:prossimo	Ui-=O6
w:prot	HNGOLa
w:protect	3HnC6;
w:protection	=@uC93
w:prova	?DiIE9
w:provision	jFH?5@
w:provvedere	^G;=@P
w:préavi	FIcS?8
w:prélevé	9s?SE*
w:prélevée	Kl>EA6
w:prélèvement	_Z'<J?
w:présence	>??EYX
w:présent	ZDHVR?
w:présente	AHaHEP
w:prévenez	=KYJa:
w:prévu	T9:KVU
w:próxima	HNL;WQ
w:próximo	Un6UJ%
w:ps	>IQCB]
w:pt	EK<b>J
w:pub	BMXL?]
w:public	RTSH9L
w:publicada	@K@J>i
w:publish	;E<F=l
w:pued	N@A^;S
w:puede	b4<Bc?
w:puis	>BfJLE
w:pump	H@G?S[
w:pune	ELBMFg
w:pupil	PM:J;c
w:purch	9LMOOh
w:purchas	QEJI=a
w:purchase	LMIB1a
w:pursuant	XI^MJ?
w:put	WO4JUR
w:può	ZB>aY>
w:période	BEeGCF
w:póliza	Z:??.e
w:q	JFIG5a
w:qf	XK:KBQ
w:quai	HL;H7l
w:quale	[G6@WJ
w:qualify	aL8BAf
w:quando	V]=?R;
w:quarter	c=:?0P
w:quarterly	:>YB_M
w:quay	5L@IAh
w:que	M>ZISI
w:queda	91QB3m
w:quedará	MFjUD2
w:quel	BGi8DA
w:quello	65g5QL
w:question	4HQCRX
w:questionnaire	<K<Gs-
w:questrade	CIKMLb
w:qui	8LMb+V
w:quid	jM>H2@
w:quien	5?4:Mh
w:quiere	5FcWM0
w:quimper	HKBE=j
w:quindi	aOQ24J
w:quoi	OJ6@fB
w:quota	UF9@A_
w:quotation	7L5M=s
w:quote	a?0B3c
w:r	S_J@;I
w:rabi	,7M8jE
w:raccomandata	@KMcAC
w:race	SD5J5[
w:rahul	KNMM@a
w:railcard	HIkKD7
w:rain	0A3H2x
w:rais	-C>GTq
w:ran	;J-JCt
w:rappel	7@4GRh
w:rata	_Q3L3P
w:rate	PMR??V
w:raten	^EELW@
w:rather	X;Wd=@
w:rating	VJ=JYN
w:ravi	OMBI3_
w:rawcliffe	TK;LE]
w:ray	=K]KBX
w:raymond	a?[I_7
w:rc	<AQGWU
w:rd	[R0B7S
w:re	U52@JZ
w:reach	J5aNIO
w:read	*<8>cm
w:reader	;H]KRH
w:ready	AK&C[^
w:real	[D<IZD
w:reason	5HWEh>
w:rebate	IE7G9c
w:rec'd	?GJKJd
w:receipt	JB8AZY
w:receiv	F<8QLh
w:recepción	FBLOe=
w:reception	TGHX>Z
w:recevoir	5BaBYX
w:recevrez	6@IJ8m
w:rechnungsbetrag	BIKKJa
w:rechnungsdatum	5GDJFn
w:recht	@HR=B_
w:rechtzeitig	AKY;ZK
w:recibido	:>KKDk
w:recibimo	ME;HZU
w:recibirá	:BWK>]
w:recibo	Pd%TFE
w:reckon	NFLH=Y
w:recommandée	HIUaB;
w:recommend	8BcG5H
w:reconduction	;C8j:E
w:reconduit	7XO_8F
w:reconfirm	=N_JPJ
w:record	H:HDCd
w:recordamo	QDVY5I
w:recover	Ta_HC:
w:recovery	bJBKBE
w:red	)DY@PZ
w:redeem	CGR@5a
w:redirection	LNaNNA
w:reducción	iH?H;;
w:ref	ACSH@]
w:referencia	^MaIL7
w:referr	=MaGXC
w:refresher	8HWC7[
w:refund	)>58S}
w:refus	_<dK@8
w:refusée	EA]A<a
w:reg	VKDJ7a
w:regalo	=Ik<5B
w:register	95F<lT
w:registrar	QE:EH_
w:registration	l7^?(7
w:registro	4CSN[L
w:registry	XH9E]F
w:rego	JDdE6J
w:regolamento	FMMD:f
w:regular	Rh=I3>
w:rehearsal	DC6DJf
w:reiseversicherung	DHZ?EO
w:rejeté	7<;MHp
w:reken	H[743_
w:relative	IK8HIh
w:releas	CB&G6n
w:release	HA9F6f
w:relevé	366>Tj
w:remain	lMXN45
w:remboursement	CEAHDe
w:remboursé	;E;@?l
w:remettre	YK7G;a
w:remind	RKmUD4
w:reminder	/DH@Gp
w:remise	6E>?aY
w:remit	[I8D6Q
w:remov	4AXCYQ
w:ren	7HYIEP
w:rendez	NH>CRR
w:rendre	TA;Am)
w:renew	:Ram7<
w:renewal	C7]g,D
w:renovación	7@OaO?
w:rent	dG;AHL
w:renta	?E2D;p
w:rental	7qUBK;
w:renueva	4_Ma?G
w:reopen	,F9G7t
w:repaid	XK?LCV
w:repair	,CE>-n
w:repay	cK=C;H
w:repayment	}1(<,2
w:repeat	CKaL>S
w:replac	/DRB0m
w:replace	XFNF9Y
w:replacement	aEGR2I
w:reply	B@<BVa
w:report	:?LA^X
w:request	M9.Q[^
w:requir	R8h1L<
w:requirement	7N<MEp
w:reserve	>H5F6p
w:residence	DIaG?L
w:resident	3DRS6[
w:residential	HOBOLd
w:respect	?NZONQ
w:respond	5J1E:m
w:rest	zK@@O,
w:resta	1T4i.a
w:reste	dO.Y/V
w:resterà	JLJMKa
w:resto	s;<EB3
w:result	O>LA6e
w:resume	WJ>H<a
w:retail	@KALGh
w:retainer	@EM^DY
w:retest	@KQKe=
w:retir	CJ=K>l
w:return	2>7Bba
w:rev	9G9JZY
w:revenue	_B8I:J
w:review	)5-:Ut
w:revis	:K>LHh
w:reward	5CaKIQ
w:reçu	*<OY5f
w:rhône	FHEIFc
w:riceverà	SFSSW>
w:ricevuto	@C4B>o
w:richiamo	d@6BNC
w:ridgefield	FKjLJ5
w:rien	(adN6G
w:right	]PV4R@
w:rijbewij	MNoIH.
w:rilasciata	FD_I>K
w:rilasciato	DENJ9c
w:ring	a@-HFX
w:rinnova	:RX=3X
w:rinnovata	QKE^=T
w:rinnovato	XI>IDc
w:rinnovo	=]:aS=
w:riscontro	<GZDUH
w:rise	Z=8DA^
w:risulta	ATJD=c
w:river	;L[KXL
w:road	D<V@GV
w:rogamo	lC<?S5
w:roll	2a3UT^
w:roma	:BXE@d
w:roman	9ECL:m
w:rond	XX?4IO
w:roof	?CNAFb
w:room	><Q:eK
w:rosenmontag	>B5FZR
w:rota	3JMGLa
w:round	R>1CWa
w:rover	ALSL>a
w:row	Q8MC4[
w:royalty	XI?K?T
w:rs	fL"O;P
w:rt	3IFLGl
w:rue	_K7E;O
w:rugby	ALCKcD
w:ruht	QJ<IHa
w:rule	@HLHbH
w:run	L4MBbJ
w:rundfunkbeitrag	[?HNLM
w:règle	@M>HGg
w:règlement	fW_42/
w:régler	tI772:
w:réglez	c@C?EE
w:réglée	,;CJIx
w:résiliation	LDS[:F
w:résilier	<KKS5X
w:résiliez	;GRh97
w:résilié	e8S2=R
w:révision	6>9FiM
w:rückzahlung	0FAJIr
w:s	JJa@QB
w:s'achève	GGmCA3
w:s'arrête	>Gaa:3
w:sa	F>XA_G
w:sabato	/<S8fD
w:safe	S?MK8V
w:safety	?KhJD=
w:said	[A5C4c
w:sail	>AZHYL
w:salari	BMDOMb
w:salary	:P*I@t
w:saldo	FELK:c
w:sale	;>+B?~
w:salle	DG7FgB
w:salt	9K<K[^
w:salvo	AQJb=O
w:same	SaELBP
w:samedi	=C9GaM
w:sample	@H<JWa
w:samstag	GJDJh:
w:san	^JD<[>
w:sans	BAaD^@
w:santa	GNCNIa
w:santé	PM6J^^
w:sarà	:MU2Eb
w:sat	C;@=iD
w:saturday	YG2>ZH
w:sauf	F<]a8=
w:save	-C.E9y
w:saver	3GfG@A
w:saving	@^GD7Z
w:saw	4GUJA[
w:say	I_XZY5
w:saying	5LGNHl
w:says	[5L;ZH
w:scade	d8c>9%
w:scadenza	aZTQ,3
w:scaduta	B>AIHj
w:scaduto	?G5FRe
w:scaffold	0D=G7q
w:scala	=B5HKh
w:scan	0@/?aY
w:schautag	AICLFd
w:schedul	^d/?.:
w:schedule	R50@aQ
w:scheme	0@Ra1a
w:schicken	=GbA[9
w:schon	K;3;7n
w:school	?=UF_J
w:schreiben	aCDc6C
w:schriftlich	9H;^e,
w:schrijven	Ev,M/4
w:schutz	EGjJH7
w:scorso	;^/Y_6
w:scout	HFIK5f
w:scrap	XM>LGS
w:screen	5BWCZQ
w:scritto	8C7HCi
w:scrutineer	9M7Km7
w:se	<b[J@J
w:seal	5EaI@O
w:search	?I=J<g
w:season	C2WZ>T
w:seat	m51,f:
w:sec	?IJKAe
w:sech	=Jb=AP
w:second	y5*B"C
w:seconda	VM4@;a
w:section	5CUDTT
w:security	>DdENE
w:see	c<PC:N
w:seed	MD?D<f
w:seen	OF0>If
w:segreteria	7JTNVO
w:seguir	1GiR:?
w:seguito	DKDV?_
w:segunda	hEBC]/
w:seguro	V:9I2b
w:según	=@II@d
w:sei	BCO[3Z
w:sein	m4=WG7
w:seine	HI^WF=
w:seis	4:YS5X
w:seit	=?/B=~
w:seizoen	Q?FXRK
w:selbst	W?F6aO
w:self	]I;F?_
w:sell	BBWV1X
w:seller	CI=G;e
w:semain	_F<G:R
w:semana	5N>?Z[
w:semester	RK7XWR
w:semesterferien	EMDMHd
w:semestrale	V=;DYM
w:semestre	PTVX?@
w:sempre	Vd>ND:
w:sender	BK?IT]
w:senior	[E[H8H
w:sent	8@(?Jw
w:separate	@LVME[
w:september	>IaGNJ
w:sera	=iRG%V
w:seront	U6WNAP
w:serv	+COaOU
w:servic	.@V>Gb
w:service	@3_CGX
w:servicio	J;Y58Y
w:será	1ZQ8F[
w:session	N>Q@WH
w:set	Xa:60Q
w:settembre	<Z[BBJ
w:settimane	@CXIVM
w:settl	H?4?%s
w:settle	~<%9"6
w:settlement	q@0B58
w:setzen	r@<DD0
w:seven	WCEJ9Y
w:sewer	PGVJ<S
w:sex	JNCNKa
w:sg	KO?OJe
w:sgd	aK:M?E
w:shar	N8-DdS
w:share	ZOED0Q
w:sharma	INKM@b
w:sharp	HL<L9l
w:she'll	aLX?I@
w:she's	YKDK_@
w:shed	1CcIFV
w:sheet	AK8BcR
w:shelf	3DEHgH
w:shift	GIRJ7Y
w:ship	U:8I@X
w:sho	HLILDb
w:shoe	6HAJbX
w:shop	V8_86L
w:shopp	PKUH=R
w:short	)GEEaa
w:should	P?G)Q^
w:shout	-FHY]M
w:show	MH0?Nh
w:shown	?<*:Wr
w:showroom	HM;OJi
w:shut	S=TBAQ
w:si	KCWaP>
w:siamo	=>MD8h
w:sich	=AaK[H
w:sick	9M^NOZ
w:side	JG3E2m
w:siempre	Vg5CY4
w:siete	@J@DLa
w:sig	8IBKKo
w:sign	I=SI]L
w:signature	19I;Mc
w:signé	4D_=LP
w:sigue	BHZ]A?
w:silver	1GYF5V
w:sim	MCLB<a
w:simple	=JaXEJ
w:simply	5fFZAL
w:sin	JVV>LM
w:since	/?PDKi
w:sind	U:KISP
w:sing	;KDK=h
w:singapore	3F2J]Q
w:sink	1DXKCX
w:sinon	MW8TQP
w:sister	EI<GBj
w:sit	oG0C+S
w:site	ZWaB0>
w:sits	WJ<JIW
w:situation	aM=ECK
w:six	@=H@jM
w:sixty	<FMOLa
w:size	SMAN@a
w:skip	ICHa9S
w:skonto	tI;H@7
w:sleutel	7=;A^R
w:slip	WC_M[0
w:slot	6FR4Ta
w:sluiten	GGDIe<
w:small	QH2J=c
w:smart	<MFL]S
w:sms	L[7WTE
w:smt	KO:NMg
w:snow	OK;M=a
w:snowdrop	9LAM?l
w:social	MB<KEa
w:sociale	YDJ=[E
w:society	[JCJ@P
w:socio	OM?QTT
w:sofa	BG3IX^
w:soin	DJ<JEi
w:soir	=EaTR:
w:soit	p<P:J-
w:sola	/hQB=D
w:sold	8E3AJs
w:solde	[X@EED
w:solicitor	ZA3E5X
w:solicitud	6EUK/a
w:solito	=VaJLF
w:sollecito	6C;I>p
w:sollte	g<UX:.
w:solo	-CI.Nf
w:solution	HM?OJg
w:some	8H;CIn
w:somebody	EJM?aP
w:someone	8HU>YV
w:someth	/EWCKa
w:somit	@G]B>P
w:somma	aH:@;R
w:somme	YR8:5O
w:son	aHX2>H
w:sonntag	?I9DT[
w:sono	Rc@X0A
w:sonst	BZ@aIG
w:sont	G@3>^Z
w:soon	6H?I<j
w:sooner	4JYATW
w:sorry	aBHB*S
w:sort	aFJA(R
w:sorteo	9D=G9k
w:sortie	PE8F^K
w:souhaitez	INEaGF
w:sous	aILD@S
w:space	<KOKZQ
w:spare	4FYED]
w:speak	PKVJ@R
w:special	>I0IXb
w:speed	JK2H?k
w:spend	(Bl@II
w:spent	T@dE1=
w:spese	<MI7eE
w:splatnosti	cF?C?A
w:split	qH@LX-
w:sport	IBV@dB
w:sportello	>BYY0Z
w:spot	RKZJ>N
w:spouse	HMFLIc
w:spread	]@AARM
w:spring	PJ:?:b
w:spätesten	P:Be>J
w:square	NC:H:a
w:sr	QL6I@_
w:st	TO@DIS
w:staan	UC-<A_
w:staat	@F2@Ti
w:staff	J@3?Al
w:stage	lF9I2A
w:stair	?K<M^T
w:stall	>JOH?_
w:stamp	V<V:@K
w:stand	Z>PGGN
w:standard	?DZC4U
w:start	Y;7>Ib
w:stat	:N^KZC
w:stata	9<4J@w
w:state	6CQC8i
w:statement	2C1IP|
w:station	NEB=Ib
w:stationnement	GB[H9N
w:statt	;R3BPa
w:statu	/BbD4Q
w:stay	JTc82M
w:stehen	CG>@Af
w:steigt	AD>KEf
w:stellen	AB?C^V
w:step	SE7F[P
w:sticker	2NpA5?
w:stijgt	?@4E<n
w:stilzwijgend	JKnGH3
w:stitch	2A:H<r
w:stock	7G0E?u
w:stood	:F;Ka^
w:stop	MEa]L8
w:stopp	+3M7ag
w:stoppen	<@=eOJ
w:stopt	I7a^0B
w:stor	9GRJ9d
w:storage	I=m?O5
w:store	F8[?^G
w:storniert	;IEBFg
w:straße	aA>D>X
w:street	'D:DJs
w:strike	8F3JCt
w:string	3F[FaG
w:strom	5J9E?n
w:student	;;O@Gc
w:studio	LMZF(V
w:study	INgMD;
w:stuurden	FFBJ?f
w:sua	D8J3T]
w:subject	JIMF<_
w:submit	=LABaM
w:submitt	CF3C]V
w:subs	bFWD9D
w:subscription	@ahJ-@
w:successivo	:c<X[;
w:such	DJ-E=u
w:suffit	FLS[@;
w:suit	jCH>I>
w:suite	JS/Z0d
w:suivant	@Z>J=^
w:sul	-E4=4{
w:sulla	7iD8BL
w:sum	uK#A&C
w:summary	6E8KJr
w:summe	X;HFEQ
w:summer	O@6GcT
w:summon	XL7IbB
w:sun	3A0DaT
w:sunday	U9"IaN
w:suo	,DaNMS
w:supper	3E9HPj
w:suppli	AKhI@?
w:supplier	JK;G9a
w:supply	AC8B6v
w:support	DCbE:J
w:sur	J^F=ZH
w:surcharge	cG7I:H
w:sure	oQ>H19
w:surgery	WGAD*b
w:surplu	SL<K@X
w:survey	>J5Hb[
w:surveyor	KL<NJe
w:sus	9A:>kK
w:suspend	aJ@K=P
w:suspendu	WJYH@G
w:suspensión	bJCEDF
w:svp	OJ2W^<
w:sweep	7Bd?:K
w:swept	=H<KHe
w:swim	CMXH>Q
w:swimm	AKMJ?]
w:switch	"2NkKL
w:system	RG<FVS
w:t	?6SW?T
w:ta	NVU?^;
w:tab	[H<L<O
w:table	HF2AaS
w:tablet	5DWE[G
w:tacitamente	JLaN;>
w:tag	F]O]Y7
w:tagen	OIGC=a
w:take	_Q<FIN
w:taken	GZ6CEa
w:taking	q42CY7
w:talk	JF_E9S
w:tank	VCaCd0
w:tanto	@ZQHAO
w:tap	aG<IMS
w:tard	[<KTJE
w:tardar	Z;7_N?
w:tarde	a1I]*D
w:tardi	P@8[6V
w:tarif	JNM98a
w:tariff	BAeF@B
w:tariffa	FI^9QQ
w:tarihi	dB8F=B
w:tarjeta	?cPCHF
w:tarn	4H<L_P
w:tax	_DS95P
w:taxe	<_?H@W
w:taxi	MG]I9L
w:tb	=HaIIY
w:te	XN2WHQ
w:tea	N@1CWY
w:teacher	2HCD^S
w:team	U;D>[M
w:technician	5I;I]T
w:technicien	AE@FcE
w:tecnico	A@=EaJ
w:tegen	dNP<R>
w:teilen	U@JUZC
w:tel	FNBMJd
w:telefonata	AWUQ>F
w:telephone	MB7C;_
w:television	]LbMM8
w:telken	F]VaA4
w:tell	"M?ai?
w:teléfono	7EeM6?
w:temp	ZAaIE=
w:tempo	[CJ?>S
w:temporada	7^TA9L
w:temporair	:K@BeB
w:temporary	0JcE7M
w:ten	M+TUKO
w:tenancy	>AaCBP
w:tenant	F>MMWR
w:tenant's	;GYG=S
w:tengo	^?^@5@
w:tenth	gA7D4F
w:tenzij	RIKa=E
w:term	R@kKBC
w:terme	A@xG<(
w:termijn	SMf=;C
w:termin	k8=6<H
w:termina	H2aKQJ
w:terminal	WH=Ee7
w:terminan	>UaHD=
w:terminat	;Bn@5A
w:terminate	DCb[7F
w:termine	PBaUE=
w:terrace	>H8K[R
w:terug	;ASQ]J
w:teruggaaf	0HLMNn
w:tessera	?H]HEN
w:test	)>H>Uf
w:tetanu	AKYJ>a
w:text	&YW=^K
w:than	Z@NSY:
w:thank	PA:G:h
w:that	VJaRJ;
w:that's	jPORB2
w:theatre	6CX>=V
w:their	M>6PYV
w:them	Q8TJTI
w:then	ZCfEA:
w:there	JHM=NY
w:there'll	7L[J?Z
w:there's	=L;BNj
w:therefore	^;PHCL
w:therm	@KEM?j
w:these	U7[IBH
w:they	8ZaAX@
w:they'll	/C_Ed4
w:they're	]BSF[=
w:thing	3aOB]E
w:think	2CONs:
w:third	sD+EP2
w:this	VPN>HU
w:those	v?M9P0
w:thousand	0KMMFg
w:three	Y2E;C^
w:through	==aF4U
w:throw	7H;K:t
w:thru	:7c?2L
w:thu	9E:CnA
w:thur	F>P@QV
w:thursday	[;BTZF
w:ti	H]L.YE
w:tick	XK<Ef6
w:ticket	19V7_S
w:tien	6[_X39
w:tiendra	GC<JDd
w:tiene	G3@]WR
w:tient	<K:@Ak
w:tier	:DYB=X
w:til	8IYCOX
w:tiling	IB;NJa
w:till	E>VDQR
w:time	aCJHHK
w:timetable	5G4D<s
w:tin	fI>JY6
w:tip	FCKH@a
w:tisch	BH:[@c
w:title	KH2GYS
w:titre	AEPH:[
w:today	=>OA1j
w:todo	O[9P1X
w:toestel	DL?NJg
w:together	N__J5;
w:token	_KVLG@
w:told	FE3RBl
w:toll	5YKBTY
w:tomorrow	QCAN?]
w:ton	P8M[YG
w:too	B_<AaK
w:took	I@RE8Z
w:tooth	>JQNG[
w:top	V^K<%P
w:tope	eB9P=F
w:torneo	XF:F_C
w:tot	-8NUH_
w:total	OI>@>a
w:totale	RZ?GJB
w:touch	-JIY3c
w:toujour	7HEIIo
w:tour	CE/F.u
w:tournoi	T@3B7f
w:tous	KJENGd
w:tout	N@<AWY
w:toute	3AP4+k
w:toward	Q=Q@]G
w:town	DA6F6o
w:tra	IE@I^H
w:tractor	]?8JaA
w:trade	=D]B8R
w:trae	?E7DaT
w:traer	aFA>]6
w:train	5?PO@e
w:tram	:JMKF]
w:tranche	a>8B?H
w:transaction	AC:H8o
w:transfer	G?XD@a
w:transferencia	bBD@CH
w:transferr	9ABNKj
w:travaux	UE@K:Y
w:travel	4Ac?VK
w:tre	UBU2b@
w:treasurer	h@JD-C
w:treat	EDC?R^
w:treatment	7DKB]T
w:tree	3A:EXb
w:tres	^:TC>O
w:trial	JTPW8O
w:tried	:EJNJk
w:trimestre	L8N=ST
w:trip	L@c=6O
w:troi	9QRU7a
w:truck	CGLC7d
w:trust	FA]F0R
w:truste	TK@LYF
w:try	f64F7M
w:ttc	IW>GHX
w:tu	Hai-8<
w:tua	>ZHB>W
w:tue	5D7GdI
w:tues	eD8FVA
w:tuition	nG@J9@
w:tun	=cV@S?
w:tuo	8PV?RO
w:turn	T7Ph'L
w:tussen	08,?aa
w:tutto	]=P<SG
w:tv	?F>D9n
w:twee	hRN;7C
w:tweede	ba4?%P
w:twelve	4DQ]8Z
w:twenty	MLRH8a
w:two	:L[G]K
w:tx	TJ=NFY
w:type	6B9JCs
w:tyre	<IIK?d
w:término	BEeZV5
w:u	a9JMTH
w:ufficio	<FYZ<N
w:uhr	?-9NkF
w:uit	N4a:VF
w:uiterlijk	W@EXa2
w:uiterste	];9aA@
w:ultimo	RQ9@9[
w:un	8LZWLK
w:una	XL5N;b
w:under	TGXU>I
w:une	=]a0CV
w:unit	D:g??M
w:university	LCfK<B
w:unles	^NnjL"
w:unpaid	aG4B6Q
w:unser	B:Q7WX
w:unsere	4T4ESe
w:unserem	lCQ:A6
w:unserer	QJT7B[
w:unten	K^aFG5
w:unter	DEOdE6
w:unterricht	a@7A3Z
w:unterschrieben	C]:EZJ
w:untersuchung	9HEJHl
w:until	@=_FC[
w:unus	9KaKTR
w:updat	3=_?=X
w:update	I;8BT]
w:upi	1=[G=a
w:upkeep	PJ8G?Z
w:upload	/J5CvD
w:upon	aGdE<4
w:upper	AJ>KAg
w:upstair	9J;J6q
w:upto	cBaE76
w:ur	A@k=DF
w:us	P?PaSB
w:usage	?L8LDi
w:usd	QUMC8S
w:use	IEf-JE
w:used	1=n="Z
w:user	DK<L<h
w:using	J<Q>_M
w:uso	<E_@@O
w:usted	d-:CHY
w:utc	?HD[:a
w:utrecht	EH:KDh
w:uur	55BOu2
w:uw	D>Z@aP
w:v	U9D@D_
w:va	Q-OKZI
w:vacacion	<a8F9_
w:vacat	1KnH9>
w:vacate	GMWbB8
w:vaccin	BG[La?
w:vaccination	3BOAeG
w:vaccine	1;-=2x
w:valable	;Da=GQ
w:vale	'<cRRC
w:valentine's	;IBH@h
w:valid	2AZHBY
w:valida	aYGD=H
w:valide	BKV@CO
w:validity	==d?JB
w:valido	GMeFF<
w:valley	8H5LAp
w:valt	N@iB6?
w:valuation	6F7I_R
w:value	.<7A]l
w:valuta	4C=>Ft
w:vanaf	0IN=K_
w:vanzelf	<T_:BP
w:variable	<MjML:
w:vast	7;?aM]
w:vat	6[l;83
w:ve	CL8a>S
w:vehicle	K=dBEB
w:vence	g3i>2-
w:vencimento	QZ6CHJ
w:vencimiento	aMd=1,
w:vendredi	D<QZRH
w:vente	HLGLBe
w:verano	@JRH6Y
w:verde	OEV@a@
w:verder	>i9I@C
w:vereinsheim	]FCL8O
w:vereinskonto	bIY?@6
w:verifi	IN=MGe
w:verification	GNDNBe
w:verlengd	<AMU4^
w:verlengen	8DNbZ3
w:verliert	JIaKI=
w:verloopt	?=YD>P
w:verlängern	:JFdU0
w:verlängert	9FWU4T
w:verlängerung	=IZUJ?
w:verrà	EgM<[.
w:vers	4<<GSe
w:versare	nHIKJ3
w:versato	H@?@?b
w:versement	N3Y>6W
w:verser	vW6@=)
w:versicherungsteuer	@KJOOb
w:version	5>@E9r
w:versé	7<=G?q
w:vertrag	O?KREV
w:vertragsbeginn	CB2<Gr
w:vertragsende	;<a^9=
w:vervaldatum	j@<JBB
w:vervallen	9BdHa:
w:vervalt	:<bI?L
w:verwachten	c?IM^6
w:verwendungszweck	nC?HI4
w:very	_B0Ca>
w:verzeker	WAFS5U
w:vet	?LJ>[^
w:vez	8aSA=O
w:vi	9?8VUc
w:via	a0CKIW
w:viene	2QU7j8
w:vieren	CB=EaJ
w:viern	aG6aO<
w:view	AF@JQb
w:vigencia	VAn>58
w:vigente	DJZG>M
w:vigor	=CXG=S
w:vigore	IE9I=i
w:vigueur	?GNG9d
w:villa	@MENHd
w:village	6IZJa@
w:vindt	;^<G=V
w:violation	GKGNIa
w:virement	51:=;w
w:visa	EaE>/a
w:visit	7ATAT[
w:visita	;CNB]K
w:visite	=EAGeE
w:voi	6C5]QU
w:void	5?d;GT
w:voldoen	WGDI=R
w:volgende	SO6@a>
w:vollständig	YJ@E?X
w:volstaat	=IWa>8
w:voluntario	aK;JGE
w:vom	2FBBIw
w:von	MTO<@S
w:voor	9RBJU[
w:voorwaarden	EH:K=j
w:vor	YJDG0X
w:voraussichtlich	7E_J@R
w:vorauszahlungen	t>FGE+
w:vorher	SDrC8+
w:vorliegen	CF3aVG
w:vos	FdRAND
w:vostra	ELbE6L
w:vote	=H4;oP
w:voted	MJ>MEb
w:voting	aI?I:a
w:voucher	2G@FIn
w:vouloir	jK?D?9
w:vous	XN9TXG
w:vrijdag	b;L=W;
w:vuol	YDJ=[E
w:vuole	8HUeQ5
w:válida	<D^@AK
w:válido	;GRS?S
w:vóór	M1EQeA
w:w	I?XAYE
w:wage	[4.DJS
w:wait	ZBO9@N
w:waiv	?GEL]W
w:walk	4GZE^N
w:wall	>GUJT[
w:wallet	[>FB>Y
w:want	f@9ULI
w:war	CP/CMe
w:ward	7E7K:v
w:warden	ELcME@
w:warehouse	?MGNEf
w:warm	GLDDh;
w:warn	LLCNBc
w:warranty	7=d>MD
w:wartung	==]EQO
w:was	'B5F;~
w:wash	9HGJAf
w:washington	3JjLJ9
w:wasn't	@MFNEf
w:wasser	X:7G?a
w:waste	M=TI<[
w:watch	-YS=5[
w:water	QKL>2a
w:wattle	DL<KBi
w:way	;_,FKi
w:wdl	CJJMKa
w:we'd	gC@SCC
w:we'll	Ql6HPE
w:we're	d<>?MN
w:we've	G1MEQ[
w:weather	5GYJ8a
w:web	HI2OaT
w:website	A?fAW;
w:wed	T=9>f<
w:wedd	>?8GNh
w:wednesday	I?%GaY
w:weds	ZEDL_?
w:weekend	.F.<0}
w:weekly	7F_G?O
w:weer	V>N[QB
w:weg	RChM8:
w:wegen	7CEC4p
w:weight	<HBH=i
w:weil	?XbTD4
w:weiter	;^[M5F
w:weitere	TZ2Z;V
w:weken	=<0AFs
w:wel	3<_S/V
w:welcome	6B#@_h
w:wenn	Z?YX7?
w:went	/9.E7~
w:wer	JNO@MZ
w:were	3K5O.~
w:werken	AF;E4n
w:werkstatt	BK?EWb
w:wet	:E@J8o
w:weten	0BVTRH
w:what	@nN8VE
w:what's	]>SFLD
w:whatever	6F^He7
w:whatsapp	Z?Dd[/
w:when	uOT=39
w:where	4Ji>QI
w:whereof	=MBNBh
w:whether	QJ-.pJ
w:which	RTNBa@
w:whichever	1GVD3_
w:while	CGBE5j
w:white	;KB>a]
w:whitlock	:D@NIl
w:whole	aCAO0R
w:whom	aMIY@E
w:whose	qK;I>1
w:why	>MAFSc
w:wi	DK@LFc
w:wie	QWQ^=C
w:wieder	RT:R,Z
w:wife	MM@L:a
w:wij	TOT@OK
w:wil	R=_^34
w:wilt	PJOSa7
w:wind	<IaIBL
w:window	aBBB(S
w:windscreen	NFhK9@
w:winter	U><APU
w:wiped	0@gI5K
w:wir	IeGEFM
w:wird	;f?E0]
w:wish	DIObU:
w:with	TNQ>XI
w:withdraw	?8PEp6
w:withdrawal	aX/AZ<
w:withdrawn	K>]G:P
w:withhold	FMVK9a
w:within	GA(?Wa
w:without	PMH;fD
w:witnes	2L=M[a
w:wk	KMJMEa
w:woche	]I9G@T
w:wochen	]ClN3)
w:woensdag	@GNSXN
w:wohnung	;HTJ9d
w:wollen	>LXXKB
w:won	>KFNEi
w:won't	:.^a/U
w:woning	@@2I9r
w:wood	@MAF]N
w:word	>I<aWJ
w:worden	6a5B[O
w:wordt	XLOb2E
w:work	*>[<?j
w:workshop	UK@K>a
w:world	>LNLVP
w:worth	I=WE4^
w:would	o>DCH@
w:wrist	@MTJXJ
w:writ	0JC_aI
w:write	*DRaSK
w:written	@;O_TJ
w:wrong	1J:FnR
w:wrote	2GLK:m
w:wurde	A8F>4n
w:wurden	CIENGe
w:www	5NBNIo
w:während	<E>F@j
w:wäre	@I0E?r
w:x	7FK:@n
w:xx	LUJG=V
w:ya	%UCT4j
w:yard	8H=KLj
w:year	IHaU>N
w:yellow	3LZDk2
w:yes	KCO@C]
w:yet	gFOX8?
w:yo	U;V?3N
w:york	_CEL6Y
w:you'd	ZARZI@
w:you'll	2=m:KX
w:you're	TaNWT:
w:you've	O_OMW@
w:your	JJlFIF
w:yourself	]G9Ca6
w:yr	ZGh9T/
w:z	OGHI:Y
w:za	??5>eM
w:zaal	LNBMbC
w:zahlbar	b<.>5M
w:zahlen	Z@:J8X
w:zahlung	[@7><V
w:zaterdag	I?9?bI
w:zazzl	BI=KEe
w:ze	9BZSMI
w:zeg	@F7i5L
w:zeggen	aB?_2C
w:zeit	WFKE>U
w:zeitraum	R<0GAi
w:zelf	A@I5U^
w:zero	a@Q@9D
w:zes	A>0A4u
w:ziehen	Mi:CB6
w:zij	@Fg[;1
w:zijn	a+.[WG
w:zinsen	9KC?Aj
w:zit	:>cXM>
w:zo	a@B;TP
w:zoal	6_g>?8
w:zona	=LDLFj
w:zondag	R>6Vi4
w:zonder	8EdFOD
w:zone	BF]D3U
w:zu	k@?RFE
w:zum	H;LMOZ
w:zur	D9=:[X
w:zurück	0G7PiO
w:zusammen	:LIMNa
w:zusätzliche	CHLNNa
w:zwar	Y@MQ8P
w:zwei	]5GF&a
w:zweite	UI5Y^?
w:zwischen	<C2=^Q
w:zähler	BHBK@i
w:zählerstand	CJ7AeO
w:zł	h44;-@
w:{x}	DH>GQt
w:¤	iaAG:P
w:ª	aO.=UI
w:º	L_:A[A
w:à	aBSEb8
w:änderung	;LHMLg
w:ça	oDUC:2
w:è	SCQ-JX
w:échue	H:FIEb
w:échéance	YT]=:<
w:écrivez	?I[XN1
w:édité	CGDMCh
w:émis	AKENAh
w:énergie	<CAIEk
w:était	3F8ECr
w:été	412>4~
w:één	g@eH<,
w:êtes	8Ze;a,
w:être	?>D[]C
w:última	1>OO7c
w:último	NNTW6M
w:über	,N]<J^
w:übergeben	@MINLd
w:überschnitten	IODGEa
w:überweisen	dF942S
w:überweisung	NB4?7a
w:überwiesen	78AIKo
w:übrigen	16A8Y_
w:क	-HFJBt
w:जन	CLKMKa
w:त	cHBIBB
w:थ	cHBIEA
w:द	ZD>G?M
w:म	CLKMKa
w:⏎	e6U1>K`,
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
  scale: 0.04992,
  lines: `a:!	G.2r
a:#	7?Pb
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
a:bank	HDLa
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
a:cirugía	FF:g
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
a:des	MV=T
a:desde	8bDG
a:despué	==WW
a:deze	EqE1
a:di	a@GK
a:die	X%Di
a:disdetta	7G_L
a:don't	KDEc
a:door	BFcC
a:dopo	Y=>R
a:due	I:9l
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
a:onze	@UA]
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
a:s	R@9^
a:sa	L@Ge
a:salvo	1HCn
a:same	DK9g
a:sauf	3GU[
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
a:{x}	A1~9
a:¤	(<Pg
a:à	APaE
a:ça	GE7l
a:è	P/Ma
a:être	J>Ge
aa:# #	RC>c
aa:# %	H.>v
aa:# .	P<WM
aa:# euro	5Vm8
aa:# km	KKAc
aa:# ¤	5=[[
aa:. #	O%_P
aa:a #	@H:l
aa:a la	g=CB
aa:a partir	I<UU
aa:ahead .	aA@J
aa:al {x}	FBd@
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
aa:de las	;KFj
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
aa:einer frist	FM;g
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
aa:jusqu'au {x}	IIa@
aa:kündigen .	dIJ>
aa:l'échéance .	R@?X
aa:la date	6aFU
aa:la fecha	^<GO
aa:la fin	aBCF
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
aa:para cirugía	FF:g
aa:plus .	;DIk
aa:preavviso .	fK=<
aa:presente .	KhF6
aa:prima della	cE@D
aa:prior to	hLL8
aa:ricevimento della	LdG=
aa:rinnovato per	[MU>
aa:salvo disdetta	=MDf
aa:salvo que	@LHa
aa:schriftlich gekündigt	dMCB
aa:se termine	YKY@
aa:sein .	bLGA
aa:si intende	ZLW<
aa:termine le	YKY@
aa:terug .	J9Lg
aa:the date	IoE2
aa:the same	EK;e
aa:this letter	@?Hj
aa:unles you	ANDf
aa:van de	aA>J
aa:van tevoren	Z9>N
aa:vast .	BJEc
aa:vencimiento .	]@II
aa:verlengd .	SJ2g
aa:vor ablauf	kL><
aa:wenn er	<MDg
aa:werden .	;KNg
aa:wird .	_9GQ
aa:with {x}	DNIa
aa:written notice	QI?X
aa:y se	?Io7
aa:zum {x}	aLZ;
aa:{x} .	I5v3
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
b0:d	IN>[
b0:da	=E9p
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
b0:à	>q54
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
b1:is	PDc?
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
b:alla	A<8s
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
b:au	YJ,T
b:auch	RgW5
b:auf	2OaJ
b:automatico	YH=Q
b:automatisch	RK;a
b:automáticamente	NJ4c
b:avec	aXQ:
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
b:bis	F:Ai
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
b:dan	Q7<a
b:danach	48Ra
b:dann	KX5S
b:dans	AX4V
b:das	WSa>
b:dass	A@UW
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
b:every	EG>i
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
b:giving	ALKa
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
b:paiement	@?Ag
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
b:please	DgFD
b:plus	V00a
b:podrá	>?Ej
b:poi	8EVZ
b:por	T>[H
b:possible	<F@h
b:pour	J@UR
b:preavviso	HF9a
b:presente	A>;l
b:prima	ME<Z
b:primero	IHAb
b:prorroga	TG8Z
b:préavi	p9,;
b:prórroga	iF>;
b:pued	?DAg
b:puede	G8?f
b:può	?7:n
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
b:renouvelé	QK9^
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
b:sofern	lNM3
b:somme	LaJA
b:son	U>Fa
b:sono	?Re?
b:sont	:Z3R
b:sous	>N:_
b:souscrit	KMaA
b:stilzwijgend	OJ6^
b:su	Q;LW
b:subject	F?7i
b:successive	<K7k
b:sur	59Ne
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
b:uw	36Le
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
b:wait	GG9k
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
b:été	>?aH
b:être	N9Fd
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
bb:con una	jCa-
bb:conclu pour	HLa@
bb:condition de	]ZE;
bb:contract ends	DLCc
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
bb:for another	IL8j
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
bb:you have	DA7m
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
f:!	V8YI
f:#	=SVO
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
f:before	;@YQ
f:beginnt	CA>i
f:bei	M^@J
f:bescheid	>D3o
f:betal	:@<o
f:betalen	Y@DR
f:bien	NF?Y
f:bij	:(%~
f:bis	GN7b
f:bitte	RW4O
f:blijft	VV<M
f:brief	GM<a
f:bureau	?RB_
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
f:dann	WW;K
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
f:do	CBcA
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
f:fermé	T??a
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
f:mindestlaufzeit	FIc>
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
f:ouvré	UaR?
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
f:passé	Ra:L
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
f:recedere	V?KU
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
f:the	L^[<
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
f:weten	D<XP
f:who	IT<Z
f:wie	VG:]
f:wij	aZ1H
f:wird	U<HV
f:with	]C5T
f:within	G<Ed
f:worden	EG<d
f:wordt	@LMa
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
ff:# #	=OSO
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
ff:au plus	AB>i
ff:au {x}	BR:[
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
ff:de {x}	I9La
ff:del #	UP@R
ff:der vertrag	T>UM
ff:di {x}	N><b
ff:distinti saluti	LDKa
ff:doet u	ZZX:
ff:du {x}	?X:T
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
ff:jusqu'au {x}	V7UM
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
ff:wij u	VJ?Y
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
ff:{x} bis	ED>g
ff:{x} dalla	D[]@
ff:{x} de	2.Kn
ff:{x} e	A>ZV
ff:{x} en	8R5h
ff:{x} et	Gab7
ff:{x} in	YQ7S
ff:{x} na	CY<S
ff:{x} no	JCCf
ff:{x} of	Q;6c
ff:{x} opzegtermijn	JLk4
ff:{x} ouvré	UaR?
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
ka:premium	5/>u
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
kaa:renew contract	?MGc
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
kb:amount	>k.B
kb:before	?9Na
kb:bill	6~'+
kb:by	DR=_
kb:can	G03y
kb:cancel	kE#J
kb:confirm	W?TO
kb:contract	E=v8
kb:cut	LO1Z
kb:dated	DIeE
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
kb:want	m=J:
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
kbb:bill pay	LpK/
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
kbb:can not	<@Gk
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
kbb:ends you	J0:l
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
kbb:rent before	SJh5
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
kbb:you discount	A?7k
kbb:you ends	@2.w
kbb:you form	CFp0
kbb:you from	Q=>]
kbb:you guarantee	A@QY
kbb:you if	?AHc
kbb:you instalment	DA=k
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
kf:deliver	^?ZA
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
kk:can you {D} 	CKBf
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
km:by	1Rn5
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
km:owed	:L2g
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
km:unless	:@+u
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
kn:insurance	Y7b=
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
kn:pay by	GeE=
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
kn:rent	I6aP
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
kn:valid	58q3
kn:visit	ZI[?
kn:want	dH=B
kn:we	X/9_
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
kn:you if	F@PW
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
kp:can	>8Aq
kp:cancel	G<"t
kp:closed	>aBU
kp:contract	c6V?
kp:cut	5H=h
kp:dated	9iH?
kp:day	H9YR
kp:deliver	/I>k
kp:discount	>?T^
kp:dunning	R0;c
kp:ends	W8;^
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
kp:owed	Gx46
kp:paid	P;RP
kp:pay	FeBG
kp:period	bRS=
kp:permit	T]=I
kp:please	NI9_
kp:price	6LP]
kp:refund	2'Dy
kp:renew	a@:T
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
kp:week	@N-p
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
n:bitte	LS>U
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
n:d	IN>[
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
n:eine	:]IL
n:el	,L?l
n:elke	H<;m
n:en	7G't
n:entro	8_,R
n:er	M:Ja
n:es	G=aG
n:est	Q.[N
n:et	IP6^
n:every	GH?f
n:extend	;KAl
n:factura	DdG@
n:first	JH@c
n:for	'<Tf
n:frist	RP6T
n:further	=[8S
n:für	01ZX
n:garantie	IC9h
n:garanzia	HJCb
n:get	AJFe
n:gilt	@A[M
n:give	P@?Y
n:giving	ALKa
n:ha	=AYQ
n:hasta	GFFb
n:have	N>:b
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
n:mail	]<>K
n:massimo	D?Af
n:may	:LLh
n:me	dJF=
n:mehr	HCHd
n:meno	aLJ@
n:met	J8H]
n:mindesten	Q@?a
n:minimum	GDf<
n:minsten	U<=S
n:mit	Y31V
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
n:può	:HFi
n:que	f4%S
n:queda	9E?n
n:rate	GDDb
n:reclami	L@Ee
n:reconduit	IK9e
n:renew	AH9m
n:renouvelé	ZL=T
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
n:wer	YC@T
n:werden	H7La
n:wie	E?7m
n:wij	>4Am
n:will	>HDd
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
p:carga	?;aE
p:cargo	WT;N
p:carta	L;Cj
p:carte	WEc:
p:cas	KEIb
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
p:contratto	F3P_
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
p:dura	bWA?
p:durata	=CU_
p:dus	;[CT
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
p:faire	F@TW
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
p:interest	?W@U
p:is	1ICk
p:ist	WJ,V
p:iva	KiB9
p:jaar	FR=X
p:jahr	bbB9
p:jeden	F=:j
p:jeweil	j]J/
p:jullie	]H=N
p:jusqu'au	I<@d
p:jährlich	aMY<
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
p:mise	?XTH
p:mit	N?7f
p:moin	D=@o
p:mois	<HVZ
p:must	JIEa
p:muy	@BVR
p:más	eZK;
p:müssen	K<=i
p:na	P<K[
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
p:noch	33aQ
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
p:para	R=MR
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
p:plazo	X?8X
p:please	AGBc
p:plus	V8QT
p:poi	hZ?8
p:policy	BD=l
p:polizza	L7]O
p:por	sUH1
p:pour	VG?U
p:preaviso	9HXV
p:preavviso	I>Ig
p:preisgarantie	?BWU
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
p:samedi	[>@V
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
p:serve	BE<m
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
p:ça	XI_>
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
s:. contratto	GJf<
s:. dat	Jd@@
s:. de	;BIb
s:. die	?AZQ
s:. el	=>Hj
s:. en	DDDg
s:. est	<IRa
s:. garantie	ML?b
s:. garanzia	HJ=g
s:. i	G:]J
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
s:. {x}	BEDd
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
s:contract on	DLCc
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
s:du de	=DXW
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
s:en #	@XOI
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
s:hasta {x}	R:8a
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
s:sera pour	@J@c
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
s:the must	aKGF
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
s:your runs	FMCd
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
s:{x} le	?[9Y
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
t:. il contratto	GJf<
t:. si el	?IGe
t:. we will	C>Kh
t:. ⏎ #	F:.u
t:. ⏎ art	?;bH
t:. ⏎ la	Aa5J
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
t:contract ends on	DLCc
t:de plus de	LJBa
t:de votre part	HH?f
t:del {x} al	_F=J
t:durata . il	JKb<
t:een termijn van	gG<=
t:el plazo de	H:@l
t:el {x} .	2:WW
t:el {x} y	TE?V
t:el {x} ⏎	K7VP
t:en cas de	=?Gl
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
t:{x} . le	HI9k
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
w:avez	=MWN
w:avis	I+8k
w:avisa	;KJe
w:avisando	=XGR
w:aviso	T:9[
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
w:cirugía	FF:g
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
w:conservé	B:=j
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
w:cuota	E2?m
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
w:eine	,d@M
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
w:every	EG>i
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
w:grati	D;7q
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
w:jusqu'au	Q=VK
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
w:l'app	PD9b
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
w:melden	>-Fw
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
w:más	>2*~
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
w:paiement	?>;i
w:par	cMX9
w:para	RcDB
w:park	GB@h
w:part	a?IM
w:parte	U9YJ
w:parti	W>>U
w:partir	5P@c
w:partire	L?E]
w:pas	K20i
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
w:puede	CO6a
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
w:rechtzeitig	;HEf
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
w:renovado	fJAC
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
w:règlement	UTW?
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
w:scade	?Ff<
w:scadenza	a3MO
w:schreiben	OeD<
w:schriftelijk	i4BE
w:sein	c<9L
w:seit	E@Ei
w:senza	/WWP
w:sera	KJ)h
w:service	P>=a
w:servicio	QS8R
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
w:stand	JC8i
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
w:toute	W;[G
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
