// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.195, 0.403, 0.112, -0.034, 0.048, -0.054, 0.078, 1.041, 0.019, -0.103, 0.26, 0.078, 0.08, -0.059, 0.696,
    0.052, -0.003, 0.051, -0.004, 0.098, 0.1, 0.115, -0.127, -0.184, -0.238, -0.471, 0.567, -0.094, -0.22,
    0.167, -0.179, -0.219, -0.295, 0.185, -0.08, 0.103, 0.07, -0.05, 0.048, 0.161, 0.071, -0.168, -0.085,
    0.01, -0.429, 0.145, -0.126, -0.111, -0.246, 0.358, 0.185, -0.098, -0.089, -0.091, -0.074, 0.276, 0.579,
    0.043,
  ],
  [
    0.274, 0.277, 0.867, -0.117, -0.231, -0.089, 0.138, -0.023, 0.041, 0.299, -0.006, 0.509, -0.265, 0.093,
    0.064, 0.628, -0.328, 0.072, 0.11, 0.053, 0.089, 0.552, 0.067, -0.442, -0.462, 0.464, 0.011, 1.001, -0.07,
    -0.361, -0.39, 0.11, 0.414, 0.16, 0.123, -0.222, -0.178, 0.505, 0.074, -0.182, 0.068, -0.126, 0.284,
    -0.142, -0.208, 0.081, -0.129, -0.014, 0.063, 1.104, 0.74, 0.929, -0.306, -0.221, -0.501, 0.982, -1.426,
    -0.803,
  ],
  [
    0.117, -0.009, -0.026, 0.558, 0.039, -0.013, 0.087, -0.06, 0.196, -0.007, 0.044, -0.112, 0.266, 0.06,
    -0.094, -0.015, 0.637, 0.038, -0.005, 0.115, 0.07, -0.28, 0.078, -0.061, -0.149, -0.189, -0.178, -0.052,
    0.406, 0.158, -0.13, -0.274, -0.104, -0.095, 0.408, -0.054, 0.105, 0.266, 0.031, 0.011, 0.346, -0.134,
    -0.191, 0.583, -0.105, 0.35, -0.147, -0.083, -0.064, 0.517, -0.208, -0.12, 0.509, 0.014, 0.161, -0.086,
    0.064, 0.059,
  ],
  [
    0.469, 0.06, -0.261, 0.094, 0.667, 0.123, 0.009, 0.266, 0.05, 0.84, -0.194, 0.076, -0.04, 0.15, -0.307,
    -0.271, 0.048, 1.11, 0.317, 0.121, -0.151, -0.572, 0.244, 0.059, 0.09, 0.205, -0.033, -0.25, 0.032, 0.771,
    0.005, -0.227, -0.42, 0.134, -0.084, 0.13, -0.165, 0.416, 0.098, 0.133, -0.463, 0.335, -0.082, 0.018,
    -0.701, -0.18, -0.241, 0.488, -0.201, -0.961, 0.35, -0.061, 0.152, -0.413, 0.051, -0.112, -3.453, -0.221,
  ],
  [
    -0.099, -0.019, -0.08, -0.055, 0.131, 0.562, 0.075, -0.242, 0.023, 0.201, 0.019, -0.038, 0.16, 0.261,
    -0.251, -0.042, -0.011, -0.122, 0.593, 0.073, -0.1, 0.004, -0.008, -0.256, 0.123, -0.204, 0.098, -0.251,
    -0.225, 0.026, 0.55, 0.467, -0.052, -0.282, 0.001, -0.19, 0.795, 0.041, -0.339, -0.051, -0.046, 0.142,
    0.228, 0.514, -0.2, 0.08, -0.116, 0.385, -0.195, 0.332, -0.065, -0.179, -0.117, 0.177, 0.022, -0.255,
    0.127, -0.211,
  ],
  [
    -1.256, -0.047, 0.118, -0.033, 0.053, -0.011, 0.413, -0.222, 0.02, -0.02, 0.056, 0.082, -0.028, -0.022,
    -0.018, 0.099, -0.024, -0.023, -0.045, 0.268, -0.335, -0.039, -0.268, 0.042, -0.031, 0.341, -0.082, 0.05,
    0.051, -0.144, 0.025, 0.374, -0.014, -0.015, -0.165, 0.009, -0.205, 0.136, 0.027, -0.189, -0.079, 0.228,
    -0.078, -0.191, 0.222, -0.634, -0.123, -0.343, 0.092, -0.415, -0.098, 0.014, -0.05, -0.141, -0.08, 0.054,
    -0.685, 0.009,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05709,
  lines: `a:!	6.21K~
a:#	LE7Faf
a:%	J;O>4d
a:.	QDIGVb
a::	5;QCTl
a:;	F7OUNY
a:?	~@*=F-
a:aan	X5SF<[
a:abbiamo	DM>CKg
a:abbuchen	=EJJKg
a:aber	GJSH6d
a:abgeben	VGS;NO
a:abgebucht	1l;EE<
a:ablauf	FJ4S6s
a:abo	^L?Ld8
a:abonnement	WE6VAV
a:about	?AaD?a
a:abzug	tMFIH'
a:accept	bLNKGB
a:acces	eL3I?T
a:account	ZME@XE
a:ach	4>MMOn
a:action	WA@DUR
a:actual	GMHNGc
a:added	AFNC>c
a:addres	DHc@TD
a:advance	WIUC;I
a:af	PfASY1
a:affect	@JGONe
a:afgeschreven	V16@PX
a:afterward	CDa@7S
a:again	C@F@0k
a:agency	aHaC=4
a:agent	DKaKGI
a:agre	W@NLJL
a:agreement	NGWB=Y
a:ahead	-aJI>]
a:al	N>ARJb
a:all	>:E;<r
a:alla	@KBFJc
a:alle	>4.Bt@
a:alleen	7A?C<o
a:allow	I@&H<v
a:along	JH;KaQ
a:already	1C,9G}
a:als	.@X]9X
a:altri	T<T<=T
a:altrimenti	WESc/A
a:altro	IFm=@1
a:alway	bH@K>N
a:am	4CU?R^
a:amende	<MLLIf
a:amount	[?7H=X
a:an	]3PISD
a:anche	9AVTMO
a:ancora	FMA=?h
a:and	LJWF<_
a:ander	@;LnB?
a:anni	ADAD>h
a:anno	>D[C7Z
a:annual	3D6YZP
a:année	D]U=DL
a:another	86p]F:
a:answer	@M=I=l
a:ante	UKa?FA
a:anterior	AF<JDg
a:any	I:T8VQ
a:anyth	E?OES^
a:app	]?[UL<
a:appear	IL@JI^
a:appli	<K9J;o
a:applica	@MPBaI
a:application	QLRHa<
a:apply	-FjADG
a:appointment	9MFFWf
a:approv	6?2H:q
a:aprobó	=H?J5m
a:aprè	[9ZL/L
a:aquí	VJ<aS@
a:are	C6^K[G
a:arrive	YLCN=U
a:art	FIdLCA
a:as	XBN=KS
a:ascensor	>JBMDf
a:asked	=?]E>T
a:assessment	<MWNIa
a:así	>[9?>a
a:at	<@LQ[V
a:atm	8HILEj
a:au	O?ONSQ
a:auch	@GL@7d
a:auction	]J;K[A
a:auf	b2FA%X
a:aus	/:VQFW
a:authority	FMcMK@
a:auto	<KHFHd
a:automatisch	W:FCPV
a:avant	D>a:KK
a:avanti	FMoFE1
a:avec	9::SY[
a:avoid	GB^[_6
a:away	;DNRYT
a:años	QPM83a
a:b	J;?AN]
a:back	G6O0ZS
a:baja	ZCO96T
a:balance	D2X@8c
a:balie	]KFJ8V
a:band	aHBL.O
a:bank	[C8M.Y
a:bar	JC=GZS
a:base	FLCLLc
a:batch	>J?K>m
a:be	V@SHQK
a:beantragen	TGS?JP
a:because	7TaYJI
a:become	7L[IEP
a:been	A@=B9u
a:beforehand	aN]KK>
a:begin	@@ZUMJ
a:beginn	9BDJdK
a:beglichen	>KCFDg
a:bei	S5%MZU
a:beim	3DKOcH
a:being	d@_DA7
a:beitrag	;VLJK^
a:bekannten	EILKKa
a:bel	>HAJAi
a:below	aMCFBD
a:bent	=C[XIA
a:bescheid	<HJWV8
a:betaald	hGJM:>
a:betaalt	SGNA5^
a:betalen	>H9T5l
a:between	GD-GY[
a:bezahlt	DF[R:W
a:bien	BJGKEh
a:bij	Q7(XYJ
a:bill	:MUJVY
a:binnen	M;FTYH
a:birthday	AK_M?T
a:bis	WB0AEi
a:bisogno	ILfKAA
a:bitte	I?6?<e
a:bleibt	U?AWTL
a:bles	b[=JD?
a:blijven	@FYS8M
a:board	<KCLAl
a:book	S?SAaB
a:borrow	FN>IKa
a:both	@IaFa:
a:bought	XK@JZL
a:box	>Xg9IJ
a:boîte	[I9D<[
a:branch	ELYL>X
a:brauchen	@WBH_E
a:bring	R7D6fD
a:british	:CLEFi
a:broadband	FHbNL@
a:burst	;K<K_L
a:bus	9AYX3T
a:busines	aKFMFB
a:but	DF(A2~
a:buy	DEYG:N
a:by	HVYC9W
a:c	(?QD"r
a:c'est	/@3^8m
a:cachet	?JQa:H
a:café	JJAHh<
a:cake	[LHL:L
a:calai	6KKOGk
a:call	G@89Kh
a:came	2J<LAx
a:can	FBIOj>
a:can't	QEWKh5
a:cancel	LZ7aZ?
a:cancelaremo	kLH;@5
a:cancell	G<G46l
a:cannot	BKjGB=
a:car	9GOYk9
a:card	VZPK;F
a:carri	=HaZY7
a:carry	8GjTN@
a:carta	>cbA@3
a:carte	LLW6SQ
a:cash	M<0?4d
a:caso	<:SW]C
a:ce	W=H5LX
a:cent	EJ@YDX
a:centre	5KDMP]
a:chang	;D^:RW
a:change	V<(F^U
a:channel	?HaIHB
a:charg	K^][3;
a:charge	ZKVZ-D
a:chat	;LJN=l
a:che	BVU?NR
a:cheer	9FHJAk
a:chequ	dGBFX8
a:chf	'^a=GF
a:chi	AF5A8r
a:child	4L9Cag
a:chinese	LN@NLe
a:chp	>HDK:l
a:christma	MG?G9g
a:chèque	a64>7N
a:ci	WWF?<T
a:cinco	EL4J@n
a:city	;KBMIj
a:claim	+CiBUC
a:clas	6J@KTY
a:clear	RG6J8_
a:client	aKXG7F
a:clinic	=J9K:r
a:close	^E3D.a
a:club	JE9KlD
a:clubhouse	:LKMaE
a:coach	DD6;UX
a:code	;COAUa
a:collect	DfUE:J
a:collection	FVT;TQ
a:com	IM?NJe
a:come	KPZFc;
a:coming	YEY@f0
a:community	<KIMFh
a:como	aD^5.D
a:company	=LDANh
a:complete	=MALNY
a:compreso	_;MfI/
a:compte	Oa=<7O
a:concern	9MGKFi
a:concert	OLAIBa
a:conexión	6HaKNY
a:contact	3IG@Ke
a:conto	RV5A=Y
a:contract	/Dka8>
a:contrario	;<_Va-
a:contrat	aCQX=4
a:contrato	>K<WaO
a:contratto	[DOG>T
a:cost	W><B4a
a:could	7K?J=q
a:council	BN=K_J
a:count	QL;I_B
a:counter	dLZMG7
a:county	<HRK>e
a:cour	KJAIaF
a:course	?LYNc;
a:court	VG.ULQ
a:cover	XSOX5I
a:coverage	KMe@C=
a:cr	<<LMHn
a:credit	);]@Ch
a:cross	7M?IFn
a:crown	CLGNEh
a:cuenta	jV4?29
a:cuota	/W2;7s
a:current	/KLFDh
a:customer	@MLD:a
a:cut	ZI4DYR
a:d	:H3E6w
a:da	<3k5A_
a:daarna	O<g4T<
a:dag	<BS?WS
a:daily	8K>J_f
a:dal	_:2>TR
a:dalle	BH<IUS
a:damit	8J;DPo
a:dan	]0T:XF
a:dana	EMINDd
a:danach	I?a]H1
a:dank	6FCHFn
a:dann	aRbD+6
a:das	YN/[XG
a:dass	YDR^5@
a:dat	A9ON.h
a:data	AKWJEb
a:date	SDLM;W
a:days	I8H@W[
a:de	YE?1]V
a:deadline	DH>I@e
a:debit	.mUC;E
a:deductible	:KRDD_
a:dei	CL=DVa
a:del	]7I>2a
a:delet	?K_JLY
a:deliver	ZJVF^8
a:delivery	TF;H7a
a:della	<C8DYa
a:delle	HJ7]NX
a:dem	aL*Q+T
a:den	R1I@VU
a:denn	AL[U9P
a:deposit	>AUH9d
a:depot	ENJNEa
a:der	W88aPN
a:des	L@<SM^
a:desk	PF^E9J
a:despué	F=Uc6F
a:detail	EINJ<a
a:deurwaarder	aJ@E@J
a:deux	7JV5>]
a:deuxième	CHFJCe
a:di	MGJ7P]
a:dicht	JM?JDf
a:did	=L4D>t
a:die	BNKdBQ
a:dinner	>H@NLj
a:direct	)pUBN8
a:discharg	BNMNIc
a:disdetta	[Ec;B@
a:does	SKaE=J
a:don't	Q=HXMO
a:donc	8CJ=7h
a:done	>@JCQa
a:door	?FG>Z]
a:dopo	6?mW(A
a:dos	5@E84m
a:dossier	ZA[?U<
a:douze	KV?GD_
a:dover	6KKOGk
a:down	BE_H;K
a:dr	aD8HDM
a:drei	?E[6d<
a:drie	BDW>=^
a:drink	BLCI=g
a:driv	HMbI<L
a:drive	SHXH:O
a:driver	gJ<H=B
a:droit	JC8H>g
a:drop	OX9F<a
a:dry	0CKBBf
a:due	U?JE+a
a:dues	ODAG?]
a:dus	R<=91j
a:dwarka	BIIMHb
a:dès	AJ<HYM
a:délai	_JUFI?
a:día	KPZ8UG
a:días	?RUKHT
a:e	:AXS@a
a:each	nS@GB@
a:early	4JWJXM
a:easter	WN>N:U
a:een	G9ULYK
a:eerste	dC?F_3
a:eight	?L_GQN
a:ein	ZaDMF>
a:eine	1F>5Vj
a:einen	JBKV5Y
a:einer	CLb@IG
a:einfach	f?_U=0
a:eingegangen	CG9M:k
a:eingeht	eJCY<4
a:eingezogen	Ua6DG>
a:el	WA_0?R
a:electricity	ELCLJa
a:elle	@>f>CI
a:else	aIR/TJ
a:emergency	;F>MIp
a:emi	BLLMIb
a:employee	FMCFHf
a:empty	=MgJEN
a:en	Z<aCKJ
a:enclos	:GTILR
a:end	8F_b5H
a:ende	EWcCJ=
a:endet	FI6G:p
a:ending	3kAFEL
a:ends	-EVQEU
a:engineer	:JU?ZS
a:enjoy	@J;KBh
a:enter	eLCJE@
a:entfällt	8<AG[a
a:entra	>BLG>a
a:entrada	HH@GZO
a:entre	8;4AcI
a:entro	bJ;G/Y
a:entry	?M=KBk
a:envelope	OJaFZ;
a:era	:E:B9p
a:erhalten	_FS>>P
a:erreichbar	FKCC@h
a:error	:I:LDn
a:es	<GaM9Q
a:ese	NCF6aM
a:est	2?"2Q~
a:estimat	MOANGd
a:está	@D>IEh
a:eur	b65<KK
a:euro	VMcHCA
a:even	ID<OhG
a:ever	NF8H6d
a:every	Eb?F=V
a:everybody	2IZ>9j
a:everyone	?JFMFg
a:exam	QK_I:G
a:example	&D9@6~
a:except	JN;MUa
a:exception	pMBI^*
a:expir	>JjH:?
a:expiry	=KJJJ_
a:extend	>LeQD@
a:extra	XI=B8a
a:f	AD=CDh
a:factura	a85a4I
a:facturé	=MPS_;
a:factuur	@DBL?j
a:fail	VDJUV?
a:faire	4I79^a
a:fall	SCa@9H
a:fancy	5KbJ@Q
a:faute	VL>Ga?
a:fecha	7HbRAG
a:fee	FVTX6R
a:fees	-GUH9_
a:festivo	FC6E>m
a:file	r<VB08
a:final	/EdH<N
a:find	bFFCEG
a:fine	aCAC9L
a:finish	;H7LCp
a:fire	DKFK@d
a:first	BOS;IY
a:five	3L;[Gf
a:floor	HE@IR[
a:fly	JK_J[@
a:fois	AGNLFc
a:folgebeitrag	EL=MIe
a:follow	RDOA1Z
a:for	BFGPGa
a:forget	dLGMAG
a:form	,CO:dO
a:fort	IKaHBF
a:forward	=G?JBi
a:found	XIOB:Q
a:four	-EQTWS
a:fr	LG6Y=h
a:frai	^I]IX3
a:frau	LL@IaF
a:free	"=H>Ko
a:frei	B;BJ7r
a:fresh	DNbMBB
a:friend	6K[V?S
a:frist	IMaEEC
a:from	Q<^>4Z
a:full	FSVHc=
a:fully	;MBMJd
a:further	Z@m;;<
a:fällig	k6XCP2
a:für	>1YUGR
a:g	;K7M>i
a:gaat	^4NBNK
a:gal	FNJNHc
a:garanti	bMATC>
a:garden	BIHNNa
a:gas	PA<D7_
a:gate	NFWA0W
a:gave	EK:ONi
a:gb	=GRB=W
a:geen	YXE*-Z
a:gegenstandslo	@NADAf
a:geht	8@kV[+
a:gekündigt	FCRU@P
a:geld	kF@@D9
a:general	ELBNDe
a:genügt	DL5hR6
a:gepland	KLKLaA
a:geschlossen	9F/CTa
a:gesloten	CB;I8p
a:get	8@7<Rn
a:gets	<L[MCU
a:geven	KB=EUZ
a:gewoon	@CdEJF
a:gezahlt	^M7IHT
a:geöffnet	FK@I@a
a:gift	4I=@:q
a:gilt	DB6aA^
a:give	=?cM<X
a:given	5GeFQI
a:già	?F^J:M
a:gli	ZF?>EZ
a:go	?TEQN]
a:goes	ROIFf>
a:gold	=G[I=Q
a:gone	:GT@bE
a:good	EFe@FE
a:got	MF8GRW
a:gracia	M7>HDa
a:grade	:L=IcU
a:grati	BH?HRY
a:group	HM:MEj
a:gültigkeit	KJaLI>
a:h	44?QfJ
a:ha	9A/B1}
a:haben	;PO)(q
a:half	PI5=VV
a:hall	B@2DaN
a:hand	[GI@6O
a:happen	a;0C5Y
a:has	J?>9Sf
a:hasta	OFL>4_
a:hat	XG0FTV
a:hate	aIaMK8
a:have	jCDHP@
a:having	UL;LA_
a:hay	/>RPZO
a:hc	<OHOKh
a:he	9KTJSU
a:he's	MM@G]N
a:hear	9JfA9R
a:heard	@KTNIZ
a:hebben	99R]NV
a:heeft	^<EV0N
a:hele	DIDM>g
a:hemo	DHTIe9
a:her	eJMFS=
a:here	HENF5_
a:het	8>L]WQ
a:heur	AHB_X@
a:hire	6JKI?d
a:his	aK3X:P
a:ho	?DZRQD
a:hoeft	YCW9BQ
a:hold	@G-<We
a:holiday	YFKE=Q
a:home	SAK?YK
a:hope	DF7F>j
a:hora	1CV>f=
a:hospital	>MCMaG
a:hour	0HOXaL
a:house	DIEEcL
a:how	^F8DZA
a:hrs	VC,ERY
a:hs	9E3][E
a:höhe	4VDZCX
a:i	^;WJAF
a:i'll	aF2Y3R
a:i'm	fA6U6I
a:i've	TM;[@W
a:ich	]B(T@Y
a:id	=KYL9[
a:if	aDL>NK
a:ignore	aJ7H@I
a:igual	@a9iE0
a:ihn	EKY;^C
a:ihnen	C>TT*]
a:ihr	9:L9Ya
a:ihre	]D1CA_
a:ihrem	LY5CIT
a:ihren	FJEMFa
a:ihrer	8]JR?Q
a:ik	_F]AR7
a:il	[6AQGX
a:im	ODZ,OO
a:immer	YIbEA;
a:importe	]=CIAN
a:in	>EPD_P
a:inc	DJGMMd
a:includ	/BaH@W
a:inclusive	6JTe9@
a:inkl	E_PH=H
a:instalment	U>IMMR
a:instead	V:2@RZ
a:insur	CLhLJ;
a:insurance	N:P@<W
a:interest	PCiC2C
a:internet	?HAL@m
a:into	PIiW5<
a:is	FDKL@e
a:isn't	9IaH<a
a:issu	CIfVG@
a:issue	caAEE?
a:ist	:7HUYY
a:it	9>[EaV
a:it'll	?J?IRe
a:it's	W@KCUK
a:its	aDVL0G
a:j	7IFLGj
a:jaar	8PV[)P
a:jahr	5CT^>J
a:jahre	CD>E<k
a:jan	=NLNKg
a:je	_A<_=K
a:jeweil	BLXD6_
a:job	CMZD?Y
a:join	;J/J>u
a:jour	PKIU5[
a:jusqu'au	NIDKFb
a:just	-ERD8]
a:k	RH=I?^
a:kan	;FNB>g
a:karte	MZ;VTA
a:katja	DJDMk5
a:keep	X@U9<P
a:kein	[L?ACZ
a:keine	4BKY-a
a:keys	6KaJ>a
a:kg	BJCH?f
a:kindly	JLCC@a
a:kitchen	GLAHCd
a:klaar	DK?]:Y
a:km	6@FBPZ
a:know	LJ>D]N
a:komen	3EZ0O]
a:kommt	;FPXCX
a:konto	PXH<6W
a:kort	EM@DDf
a:kosten	QFIV@Y
a:kostenlo	:J?Z6a
a:kostet	HG;LJh
a:kr	h149/@
a:krijgt	7D9C2v
a:kunnen	@JWWX6
a:kunt	7HW84b
a:kwh	,=RHBe
a:können	PE1_KK
a:kündigen	ZC?e:6
a:kündigung	<FX[[.
a:kč	_74=3I
a:l	<IXJBW
a:l'anno	5XPaP=
a:la	UGYPY9
a:laatste	ABhZ83
a:land	;KEMIi
a:landlord	cGVKF;
a:las	G3SZc8
a:last	UK.FEf
a:lastschrift	9kAFH=
a:late	a@7EHL
a:later	XYXST8
a:leav	SA=d5N
a:leave	ZC5j/E
a:left	(EcCQO
a:les	R@D5ZQ
a:less	7MYLAd
a:lesson	4K:W<o
a:letter	WH@C4Y
a:lettre	FLWa?6
a:letzte	?YDaF<
a:level	HMGOBg
a:library	cJBG8Q
a:licence	aHZ@>=
a:life	7CFI>l
a:lift	=KAEHk
a:light	<[CI@[
a:like	7AAMWh
a:limit	]KWLG@
a:lindqvist	BIhLC;
a:line	HIcE7K
a:link	,GA:bm
a:lisbon	5>3Dh@
a:list	YBaV#C
a:little	^M@M<P
a:live	XF6H6Y
a:lo	C0aD^C
a:loan	;LELHj
a:local	aGQJBG
a:lock	YZaT94
a:london	:@7Io0
a:long	RYVF7H
a:longer	?En3BE
a:look	@HVH2[
a:loopt	JGhU?6
a:looptijd	HILG@]
a:los	JVS5RK
a:lose	QKcKA6
a:lost	EFt>//
a:lot	1J:MEs
a:lovely	=K<LaZ
a:lunch	7CHM=o
a:là	@HLVb=
a:läuft	?IM[?R
a:m	#AI@cX
a:ma	:D]B7X
a:maand	:4j58O
a:maanden	==P87j
a:maar	CG?JBh
a:made	YE=<5Z
a:mail	6J<fCS
a:mailbox	^K9L@U
a:main	JMFMAb
a:make	eOSDU7
a:mal	9[DI@T
a:man	]L5F5b
a:many	BMDEcE
a:mar	=NLNKf
a:mat	>EYE<V
a:mate	[AS?NE
a:matter	nK;JA:
a:mattina	AD>Ih<
a:may	ZDA4:b
a:me	a=DE=Q
a:mean	aKBJBJ
a:mediodía	HJPDg8
a:mee	X9Q:WD
a:meer	3:JW3a
a:meet	DNJMaA
a:mehr	PDRS3Y
a:melden	?JD?ZV
a:member	KGVB;S
a:membership	_?6d<F
a:merci	=GXHXN
a:mes	B?KLC]
a:mese	0TRU,V
a:mesi	;;MJ2e
a:met	M6a,RP
a:meter	MHELCb
a:mi	iAL5X<
a:midi	b:3=UJ
a:midnight	SFMJ>V
a:miete	8:PHGk
a:mijn	QCUW+V
a:mile	=HNJ=b
a:minuit	IAaZ<8
a:minut	BLNJ1j
a:miss	aD@NMK
a:mit	G>BGV]
a:mittag	DLBf;?
a:mobile	UDP@?R
a:moet	4GZ>4f
a:moeten	MMHMEb
a:mois	;Sd?LD
a:mon	QI^b'G
a:monat	U@Ga?N
a:monate	:Pa6HQ
a:monatlich	EZdML;
a:monday	7L@ICn
a:montant	hX<?=9
a:month	YMGcHD
a:month's	aJ;GHV
a:more	R=P;FV
a:morn	F@5FXW
a:mortgage	RBcKAD
a:most	DMMKAa
a:move	1EVS1Y
a:moved	YNLJ3]
a:mr	2BLG/r
a:ms	:F=B9k
a:muss	RF^4NC
a:must	]E[@>B
a:my	^F5D.X
a:más	CEHFEc
a:même	]AaLb3
a:möglich	7JX5[M
a:n	];B@6P
a:n'est	4BM@La
a:na	2@79aa
a:naar	T=I6YO
a:nach	JMQD;_
a:nacht	CD6H_Q
a:nada	ZIH]<C
a:name	5InD+O
a:named	OJVL;R
a:nd	=JBIcD
a:ne	X5XJFJ
a:need	D8M9_V
a:neft	CMLNIa
a:nella	AI?CcE
a:neue	1<TP:[
a:new	LLNL,]
a:next	?<aDZF
a:ni	?C6X>c
a:nicht	;EXUOO
a:niente	UGMX;S
a:niet	T/IP2_
a:nieuw	HKIJ@_
a:nieuwe	X]V5X5
a:night	(CMCYZ
a:niks	aBZ@>O
a:nil	+I?I>x
a:no	G0WODX
a:noch	^<+?_F
a:nog	]>RN1J
a:noi	<>P=aX
a:non	N9Ua4I
a:none	CCaA;F
a:noon	"AL>cY
a:normal	MRaG[:
a:nos	<DZ>7Y
a:nostro	PD<A=b
a:not	X2ML:S
a:noth	-3UECg
a:notice	aEV=Z7
a:nous	W>S_L=
a:november	LJBKLa
a:now	X=<E2]
a:number	Y>aB,K
a:nuovo	BEMI7b
a:nur	CL<AGg
a:nächste	5DbZ?@
a:o	cULUR4
a:o'clock	WF>G9W
a:oder	bA0Z?D
a:off	FHXK5V
a:offen	eAAJHC
a:offer	NIN9QW
a:office	^;PF>P
a:ogni	CI7L:j
a:ohne	aB_/IB
a:old	)@]AQO
a:om	F9BIu3
a:on	bNRU3G
a:once	LERZ7S
a:one	9;T>VY
a:ones	9Z<@UZ
a:only	QBEAbD
a:ons	6B2XPX
a:ont	HMEMAc
a:ontvangen	3@TBAa
a:onze	aB09KL
a:ook	9?LA8j
a:op	S4.R9n
a:open	f?>M"P
a:option	6LEWDi
a:opzegt	@KG_GQ
a:or	eCVY[&
a:order	TFN;[I
a:ore	G7"Sr7
a:original	;LOKJ[
a:ort	ABGMFg
a:other	aHZTH8
a:otherwise	WATaM3
a:otro	BSUbD;
a:ou	fBYa*2
a:our	ECZA2a
a:out	^A6IbH
a:outside	aJ<CU@
a:outstand	1F=JIp
a:over	D?N7Ja
a:overdraft	FLBNKa
a:overleaf	PNBK=^
a:owe	CHPFEa
a:owner	BI[H<T
a:p	AD1C_S
a:pack	;J<JDl
a:paga	4G0=So
a:pagado	>A[GK^
a:pagamenti	IKbJ=I
a:page	RD<H8a
a:pago	H7JDCb
a:paid	FB.KKk
a:pancak	KMKN?c
a:paper	jGIE/I
a:par	3B:R@q
a:para	<:SCXY
a:parent	4J=IeE
a:park	CG7Dn:
a:part	'DbPZH
a:parte	aEZHI7
a:party	RJDD?]
a:pas	]5WLMD
a:pasa	^JDA0^
a:pasaremo	6OET?[
a:pass	TFIW9V
a:passano	GHUH4f
a:passe	Y;:GAa
a:passport	KF=H;f
a:pay	k<.RFD
a:payer	[X><9V
a:paying	9NHITf
a:payment	Z.PDZG
a:payroll	JNINbA
a:paz	YB7a7O
a:penalty	_L<JAL
a:pension	=M>@aX
a:people	KMAZc<
a:per	8UAOR^
a:perché	XCUX2H
a:period	SJ?D?c
a:periodo	_CYTF<
a:permitt	HJOJ=^
a:pet	aDSJK@
a:phone	I=aXN8
a:photo	>G_K>O
a:pick	9LaZ:?
a:pipe	;J:K_O
a:più	CM@a?R
a:plac	SM^K:L
a:place	^H=FGU
a:plann	>IAN^O
a:play	<IeHa>
a:plaza	X@7C9a
a:plazo	ZA_G:?
a:please	a@I:a>
a:plot	GL@LAg
a:pls	l>A?_,
a:plus	b?NZE>
a:pm	2@9PVa
a:poi	M:dZ)D
a:point	<MUIC^
a:policy	AGaY];
a:polizza	TH@N?a
a:por	=5TR,e
a:porque	@LOPa=
a:port	DLAL?j
a:porta	>GZDe8
a:portal	CK;I_N
a:posto	DJ<HXQ
a:pot	]LBM@K
a:pour	EY5TTU
a:prei	AHNA9_
a:premium	D9KASa
a:present	]?BH@S
a:price	0VXAJT
a:prima	O?J6M[
a:prime	HLENLa
a:print	<FaS2P
a:pro	FICZ<]
a:property	SCcHAB
a:prosegue	AHdaE7
a:provid	4EVIUR
a:prélèvement	B=;MIf
a:présente	ELELLe
a:pt	HL?b?F
a:public	gHXKC8
a:pump	6K:HEl
a:purch	?LMOOb
a:purchase	2[HKBb
a:put	TSQ8LM
a:può	ZJK<8Y
a:póliza	aDRK?I
a:quai	IL@J:i
a:que	NEG3XY
a:queda	K?KBEa
a:quello	GGg?<E
a:questrade	CHJMLb
a:qui	ZC9S6S
a:quien	>K<E8m
a:quindi	;EGDBe
a:quoi	RJIDd:
a:quote	CK>LDf
a:r	Maa@??
a:rain	BK>K;h
a:rata	OX?YHF
a:rate	W?aD6I
a:rather	^HYQ4E
a:re	U?NJCS
a:reach	2IkG6N
a:read	KI:GLd
a:ready	aHAOEH
a:reason	FLNHaD
a:receipt	GG3GbL
a:receiv	*B@HB{
a:receive	6HaE@N
a:reception	@KJI;c
a:recibo	?U8VAW
a:reconduit	>HWa?3
a:record	EH@HBh
a:refund	BFJ8[Z
a:register	8FXAaK
a:rehearsal	:HHLBj
a:reken	SZ?89R
a:releas	aJ8JCW
a:release	[G@FCQ
a:remain	e<;[:>
a:renew	+P^[ND
a:renewal	TGNi28
a:renueva	;HTRCT
a:reopen	7NMMDp
a:repair	=LMGAa
a:report	QG]F3P
a:request	@H8JDm
a:requir	@D=JbI
a:requirement	;NANJh
a:rest	lB7?a(
a:resta	@Z8d:A
a:reste	9A<D@u
a:result	]ERC5L
a:return	AAP>Ae
a:rien	.[fW<:
a:right	QBa9OG
a:ring	OE==/p
a:rinnovata	DM8c@a
a:risulta	BHELHe
a:road	OLKL=a
a:room	9E<HW^
a:rosenmontag	GI=JeB
a:rs	gD0B7L
a:run	HKBLf=
a:runs	CKY;aB
a:réglée	.CBLHs
a:résilié	hGP<G=
a:s	NTUF3P
a:sa	WK:FA^
a:said	4G9G7y
a:salary	2IEKFu
a:sale	UIOJ:Q
a:salle	FG>Gu.
a:sans	-?79Pn
a:saranno	=JE@De
a:sarà	i7Q8I@
a:saturday	<K:J[Z
a:sauf	DG^9GM
a:save	7H8G=n
a:say	@CMEZX
a:says	[K:IEa
a:schautag	AICLDf
a:scheme	JMCcCA
a:schon	7D<B9o
a:school	IDF?o8
a:schreiben	_GZRH8
a:schriftlich	>H0ae-
a:schrijven	8b=Z:G
a:se	HNY?LO
a:season	8K;YCe
a:seat	XE25fE
a:sec	CIHKFc
a:sech	DGE=Ae
a:second	E=@F=f
a:seconda	LX?GOP
a:security	KOeKa7
a:segunda	aJDHe5
a:sein	a><]U:
a:seine	KJaLI>
a:seis	7?OX=[
a:selbst	IHA@aU
a:sell	_N]IH6
a:semana	A:8@Va
a:sender	JK?JTV
a:sent	DI6ARb
a:senza	WGT62Y
a:sera	cL_R>4
a:serv	8KZLb;
a:servic	?J_KHN
a:service	9CeCAM
a:set	WJM@>Z
a:settl	3GBI:n
a:settle	]BFM@M
a:sgd	^K<MDG
a:shall	YG^5V5
a:she	eHVA5A
a:sho	HLILEa
a:shop	aDdHZ,
a:short	7K8IZa
a:should	FFKGAd
a:shout	:LTI=a
a:show	6A4<Pn
a:shown	QK=KCa
a:si	97VaPI
a:siamo	GFDIAe
a:sich	DCYP>Q
a:sie	HMSW;T
a:siempre	YTOCY@
a:sig	?LLOOc
a:sign	OFT;LS
a:signature	DC5E_]
a:siguiente	51a?>]
a:silver	9KYH>O
a:sim	BKKLCa
a:sin	P5L</b
a:since	N>YHOJ
a:sinon	RI>V:X
a:sister	EJ9IEj
a:sit	fJBJCI
a:site	=[UGAO
a:six	<IWNTV
a:skonto	kK>J@@
a:slot	HLa8EW
a:sluiten	AD>GaF
a:sms	ZH=@ZI
a:so	KL:8a^
a:sofa	DM?JaO
a:soir	:E^Oa4
a:soit	;LTLIa
a:sola	FLfKK>
a:sold	YLFJ];
a:solde	dJKNL?
a:solo	0Ab7@b
a:some	?K=JDh
a:somebody	RLR@d1
a:someone	KK?@fI
a:someth	<HFJMb
a:son	1I9?Vk
a:sono	WERX9E
a:sonst	FF=_HT
a:sont	@LAYEZ
a:soon	9H@J=h
a:sorry	GF:G>h
a:sort	WIOG6R
a:space	<MHMaX
a:sport	BJ^Hj0
a:spring	6XEG;b
a:spätesten	OObHOB
a:st	<LBK;m
a:staat	[E3:aH
a:staff	?L=MBk
a:stamp	RJ:GQZ
a:stand	i=SV*=
a:standard	FHaH6K
a:start	]EIH'X
a:stat	?N_K[A
a:stata	LNANKa
a:state	7NBLIj
a:statement	BI9JCl
a:station	bKOE9K
a:statt	?::E>q
a:statu	;EWG8W
a:stay	ESd5TC
a:still	7BaURK
a:stilzwijgend	IIjFF3
a:stock	DM>LGa
a:stopp	9@FAaa
a:store	Z>[HJF
a:storniert	>JHKHa
a:straße	=C>D?h
a:street	=K6J:s
a:student	TI>KCc
a:studio	?H;K=m
a:su	@DHIMa
a:sua	<B1D?n
a:subject	>K4KDp
a:subscription	H^_FG?
a:suit	iEDB7B
a:suite	DZL]=A
a:sul	UA4D;a
a:sum	l:1G?>
a:summer	?KLB_P
a:sun	AM>L;n
a:sunday	FICK>d
a:suo	7CCSSY
a:supply	]IGD@Z
a:sur	Ac=5NW
a:t	9C2E7u
a:tacitamente	KMY]C:
a:tag	aD>[=?
a:tagen	BNFMLa
a:taken	J.7LSg
a:tard	Y>NaH>
a:tarde	b?8@6U
a:tarif	BEaCHG
a:tarjeta	=c5AXF
a:tax	CQE@Bb
a:te	PN5VZJ
a:tea	VF:I;Z
a:team	8HCJAj
a:tell	>HFRYY
a:teléfono	>J_T7A
a:ten	OD=EZS
a:tenancy	5L;KHl
a:tenzij	;Ib;BK
a:termine	aJ8<?Y
a:terug	8JZVXE
a:text	=JYMDS
a:th	b;IK?H
a:than	JGaAUB
a:thank	PEFF;_
a:that	SAaUP;
a:that's	aADZIC
a:the	bAJLKM
a:their	YDPW+K
a:them	?DG8Pc
a:then	]Hm@E5
a:there's	A>3FZd
a:thereafter	J]^KD>
a:they	MBFFaR
a:they're	5KSKCb
a:third	AMCNKf
a:this	G8PJ.c
a:three	4=LB5l
a:through	7V&F;{
a:thru	HI9LFm
a:thursday	TLEK4d
a:ti	CX7B;_
a:ticket	F@ID.e
a:tiene	FBICBa
a:till	'EEYfJ
a:time	QG[?NJ
a:to	P@?LTb
a:today	8G:LAo
a:todo	7_DZ@H
a:together	?eELDO
a:told	SJ9D<^
a:ton	YDPZ>C
a:too	>LEHYa
a:top	]6XG<H
a:tot	:@)[O^
a:total	Q>FC;]
a:toujour	BJCKKg
a:tout	F>H=Jd
a:trae	DGEHg;
a:train	=G;?Uh
a:transfer	=JKLFj
a:travel	>N6KaN
a:tre	9AI:ZZ
a:troi	7MCCFg
a:tu	FcR8:J
a:tua	=AMGCf
a:turn	)B<a:j
a:tussen	5=8?_P
a:tutto	WCY?TF
a:twee	TBO@<Z
a:tweede	_ZBG8G
a:twelve	>JG^@Y
a:two	%<I;aa
a:type	LNGOKa
a:u	D+^8Ba
a:uhr	A0DLo<
a:uiterlijk	VH[E:M
a:um	7AEMWY
a:un	"K_D6d
a:una	B2"ATq
a:und	^A^N;H
a:under	SGaB6I
a:une	4WK5Df
a:unit	UB[D/N
a:unles	YG|5G&
a:uns	L;-XWV
a:unserem	gFV=C8
a:unten	MaMNL:
a:unterricht	EJ?F9k
a:until	[D)SS[
a:up	[;A9FW
a:upi	.=_HB[
a:upon	[K^LI9
a:upstair	BLIL9j
a:us	O<YJ=T
a:use	UW/GV]
a:used	?HaE2U
a:using	P?1EfH
a:usted	3=V@8d
a:utc	BJGK=c
a:uur	17&Jw;
a:uw	STC?YH
a:v	QD>H:f
a:va	a@N;GN
a:vale	A@HZ2d
a:valid	=KMJF]
a:valt	TDeF:9
a:van	fRLJ7H
a:vanzelf	F_dII1
a:variable	<MmML7
a:vast	ZD=Y/Z
a:vat	,6r@@3
a:vehicle	]FIG?R
a:vereinsheim	]FBL5O
a:vereinskonto	gKA?C>
a:verlengd	ACSS9V
a:verlengen	CKaIa3
a:verlängern	BKG^W1
a:verlängert	AHKU>a
a:verlängerung	@JaS:A
a:verrà	^GPCW<
a:vertrag	QH5aBa
a:very	_I>H=Q
a:vez	=Z9H:]
a:via	^?JKTG
a:vier	@DOHZP
a:vieren	>B7Eh?
a:view	QJDM@Y
a:virement	RB>B@X
a:visa	+_/G=a
a:visit	>K[I]A
a:voi	;J;aUD
a:void	JH*??n
a:vollständig	?IEI>j
a:von	K]<AOW
a:voor	5VI%Pa
a:vor	/OVY?U
a:vorbei	5Ec@PF
a:vorher	>Ek5Z2
a:vorliegen	IF3ZNP
a:vos	PDJM4]
a:votre	_Y%E[D
a:vous	_VZ?W0
a:w	QLWK:O
a:wait	cJRC4@
a:walk	>KXKcF
a:wall	AGAL?f
a:want	QF-XJ_
a:war	1R8G:o
a:warden	CMbMDB
a:warm	HLEDi;
a:was	>@DA5s
a:wasn't	@NHOJe
a:water	6DME2o
a:way	VK9K=d
a:we'd	WFRI:Q
a:we'll	N[V4NK
a:we're	Z>6J<Z
a:we've	7GJEWa
a:weather	:HMJ:d
a:wednesday	AM>I4n
a:week	AVMK,a
a:weekly	<IXHLO
a:weer	O:[V5U
a:weg	QAf>5E
a:wegen	BKAG8g
a:weil	@ZHa@>
a:weiter	8AVS4a
a:weitere	YX8C=V
a:weken	>A<DLl
a:wel	AE@KEh
a:welcome	ED0Eb]
a:well	OI9I9d
a:wenn	DKX4F^
a:went	CJDNKh
a:werden	7=KKVZ
a:were	>H5J=s
a:werkstatt	BLAFVa
a:weten	>HUMTM
a:what	3CcADV
a:whatever	:GcLa6
a:when	^;g@/A
a:where	<Ma@_E
a:whether	NK2-kL
a:whichever	0FSD3d
a:while	=K9JAo
a:white	=KD@]Y
a:who	mI+FLA
a:whole	eF?HBC
a:wie	GIaIGE
a:wieder	UZMR(I
a:wij	7LU:ZZ
a:will	WOcHJ=
a:wim	JMC^;V
a:window	kM9G6I
a:wir	MN5UTP
a:wird	B7SKHa
a:wish	2KJRQW
a:with	2LS>Ya
a:withdrawal	2EILBr
a:withdrawn	bJLKEF
a:within	5K2IQo
a:without	FYX9_A
a:wochen	AFfF?H
a:won't	E;RgCK
a:worden	9B;IBj
a:wordt	N-c[Z2
a:work	+FU@T^
a:worth	9EPK<d
a:would	kFLIG9
a:wrist	HO>M_M
a:write	1Ea84a
a:wurde	@HNMIc
a:x	CB>;El
a:y	FMfK9L
a:ya	4XG]?V
a:year	>7aS7S
a:year's	VLU[@@
a:yearly	;a=@e=
a:yet	kKPLE5
a:you	?AXQQW
a:you'll	;@lEa;
a:you're	Da?cAS
a:you've	Z@G:AT
a:your	LSON>V
a:zaal	EJDDi8
a:zahlbar	=NKNMb
a:zahlen	BKCFId
a:ze	=GW<NR
a:zeggen	gK>ZC=
a:zelf	>G:FNk
a:zijn	_5=LFS
a:zit	FCUa8G
a:zonder	;HcKFE
a:zu	aF7OPJ
a:zum	GC*Z/s
a:zur	PC:C]K
a:zurück	4H:NdS
a:zusammen	;HLNNa
a:zwei	6>K47i
a:zweite	ELBZd9
a:zwischen	=D7BbH
a:zł	d46:.D
a:{x}	JK"L[~
a:¤	]NHH7Y
a:ça	aCTE??
a:è	>J@80x
a:été	?DPDE_
a:être	FHIc0D
a:über	7IOEQ_
a:überweisen	kXHCD/
a:überwiesen	BEDLMd
a:übrigen	@B8ESY
a:⏎	e8S2BL
aa:! !	6B;IPj
aa:# #	NI>F8a
aa:# %	S:O?(]
aa:# .	4J0SjS
aa:# :	"@LJfX
aa:# ;	WE@JaE
aa:# a	:@R<eF
aa:# af	?i@CE;
aa:# alle	DH>IWP
aa:# am	*<V?]V
aa:# and	N</Y]I
aa:# at	=L>I^K
aa:# b	8K7K=u
aa:# bis	aFBG2N
aa:# by	Zc7EY6
aa:# c	=DQKDW
aa:# cr	<<LMIm
aa:# days	Q;FB2c
aa:# de	4_4T8a
aa:# dr	VJIL>V
aa:# due	QLEL=Y
aa:# dwarka	BJJMJa
aa:# e	MD:[TK
aa:# each	kB]L?+
aa:# en	0>;>eK
aa:# eur	b=9?,N
aa:# euro	aLW4T?
aa:# f	;IVHUO
aa:# for	^;+Ag:
aa:# from	_G3A9Z
aa:# gal	FNJNHc
aa:# gb	=GRB=W
aa:# goes	<cDFW=
aa:# h	.68SlF
aa:# heur	AHB_X@
aa:# hour	?LT]CI
aa:# hrs	GC,FSa
aa:# hs	:G9^]@
aa:# in	a<-Em0
aa:# is	DA4DOi
aa:# katja	DJDMk5
aa:# kg	CKCHCc
aa:# km	;CMCSS
aa:# kr	^;:A:I
aa:# kwh	7J5LDs
aa:# kč	_74=3I
aa:# l	ALDNKg
aa:# m	ELGM=i
aa:# maanden	FF6HBo
aa:# monate	FFP@VX
aa:# month	MDJQ9a
aa:# more	fICNJ?
aa:# no	DOKMf<
aa:# noon	KNVN=T
aa:# of	TD9H:a
aa:# off	CJ<LBh
aa:# on	YU-KFM
aa:# open	kFIJC:
aa:# or	=JZXDY
aa:# p	:E6EcL
aa:# paid	0IJLIs
aa:# per	N0V>^H
aa:# plus	aW<HLA
aa:# pm	4?:PW_
aa:# receiv	-GLLGs
aa:# service	<LZMKK
aa:# sho	HLILEa
aa:# till	2I6KbS
aa:# to	0U%NHn
aa:# tot	?G=XQT
aa:# total	CLMNNa
aa:# u	8D8Cq3
aa:# uhr	D2FMi?
aa:# und	=D7BbH
aa:# utc	BJGK=c
aa:# uur	39)Lo@
aa:# vat	07wAB*
aa:# will	]@/W]C
aa:# with	6H4LZY
aa:# x	=GEN>m
aa:# y	FH;GaJ
aa:# year	7?X:0Y
aa:# you	6KULIZ
aa:# zł	d46:.D
aa:# {x}	Qa8H=N
aa:# ¤	aA5A1X
aa:# ⏎	^R2C6T
aa:% .	<I8JBn
aa:% skonto	kK>J@@
aa:. #	]YF>.M
aa:. after	]NcLF4
aa:. ask	6KIK=f
aa:. no	P?LB=]
aa:. please	7M_K6Z
aa:. thank	dIDNLC
aa:. this	fHCLJ>
aa:. you	KCC=.h
aa:. your	L?PC;X
aa:. ¤	Y<BP1T
aa:: #	<=KH^W
aa:: no	VK>F;T
aa:: une	AH6D;l
aa:: {x}	aS4DYB
aa:: ¤	^ISE6J
aa:; #	TKXL<O
aa:; after	FKPV]5
aa:; de	BC6d=Y
aa:; from	MMIH>Z
aa:; if	MZWB5R
aa:; in	6<SUZL
aa:; no	:G8DAm
aa:; otherwise	YMS]83
aa:; si	TITb<7
aa:; we	>K6EWf
aa:; we'll	6LSK<a
aa:a #	J:+DXX
aa:a day	aNSJ^/
aa:a free	>L@@@i
aa:a further	RJiLN4
aa:a la	W;Q[V8
aa:a las	P6Ta[4
aa:a m	=H^FLM
aa:a month	^IOWR?
aa:a new	CEkD5A
aa:a penalty	aOMODB
aa:a week	5E:D=u
aa:a year	YJXTC;
aa:a {x}	,G2JC{
aa:a ¤	B[?IIa
aa:a été	CE>EHi
aa:aan de	bIEH9P
aa:ab #	4<4BBj
aa:ab .	iKP?M6
aa:ab und	?aIKKN
aa:about #	IM>M]K
aa:account is	;aDLGP
aa:ach deposit	;HNNOf
aa:af .	^[P8G>
aa:afgeschreven .	Z9GNKL
aa:after #	JF;GNa
aa:after which	OJUC3V
aa:again .	1H.I=y
aa:agre .	Y@?MLN
aa:ahead .	8=XKGi
aa:al {x}	8D"C*~
aa:alle #	.;5<~*
aa:allow .	JN@OFf
aa:alway .	fIEL?B
aa:am .	/E*HfK
aa:am at	HOAOJe
aa:am to	IM@L5p
aa:am {x}	[WR@/L
aa:amount ¤	<INNOd
aa:an .	6D9WRd
aa:an dem	QIC_E@
aa:an den	>K<D]S
aa:and #	O?4DaN
aa:and a	5GOHSX
aa:and are	=KWMEc
aa:and between	KNCMMd
aa:and bring	^G[KT4
aa:and come	BKANIe
aa:and ending	HM;ONg
aa:and ends	LM9MHj
aa:and get	.H8F9u
aa:and i'll	^H.Z8L
aa:and no	THe]<4
aa:and not	_OeIB.
aa:and noth	TIaD<F
aa:and our	6K;MDq
aa:and pay	AJCU4g
aa:and renew	?]YBLI
aa:and reopen	?NMNEi
aa:and so	dcUMD.
aa:and that	BMMLHa
aa:and the	a:bA"L
aa:and then	DVaFa:
aa:and we	RBMW0Z
aa:and we'll	J//DOk
aa:and we've	>M>NFi
aa:and will	-HXH6a
aa:and you	KERU/W
aa:and you'll	9I[@_H
aa:and your	YOQ3<T
aa:and {x}	QQ5I4i
aa:and ¤	aI@LMF
aa:apply for	LOgOM9
aa:are not	;N5IIn
aa:art .	HKdME?
aa:as alway	[I@M?X
aa:as it	ANhKF:
aa:as its	ZIhGI9
aa:as usual	]T<L?J
aa:as you	A=/;Kv
aa:así que	@D@KBi
aa:at #	(?XHeH
aa:at noon	6I9F^[
aa:at ¤	0?LXC[
aa:au plus	Z?O]J:
aa:au soir	;E_Pa2
aa:au {x}	?I"J4~
aa:auf #	HMCNHb
aa:auf das	aH;A@R
aa:auf dem	j>34:D
aa:auf ihr	5@AKMm
aa:auf ihrem	5KGJIh
aa:auf unserem	jK@?H8
aa:aus .	7>T>QW
aa:aus und	LKeJK>
aa:avoid a	QK@GGX
aa:away .	=FXAN]
aa:back .	2C=?_g
aa:back on	eE=A:M
aa:back to	aFGEa;
aa:balance #	4IDLIi
aa:balance ¤	1@DLNs
aa:be cancell	mKE?G5
aa:be charg	0fNW?<
aa:be offer	KMa<R9
aa:be paid	?JDJaU
aa:be renew	DM?_:X
aa:be sold	aN:Ka5
aa:be taken	Q5;QVY
aa:be the	UKW]F5
aa:be ¤	4@?MLp
aa:beantragen .	BJP?MY
aa:because of	8J8JGo
aa:because the	YEhBQ0
aa:because you	<FFGJi
aa:before then	YL^KC:
aa:before you	OJaJa3
aa:before {x}	WM=MF_
aa:beglichen .	>KCFDg
aa:bei der	TJ?[^5
aa:bei uns	XA3YSH
aa:beitrag von	EILKKa
aa:bent u	CJh??;
aa:betaald .	eNDCL=
aa:betalen .	ELDMGf
aa:between #	O?2D_K
aa:bezahlt .	MMhKB;
aa:bij de	cDM@UA
aa:bij ons	>F;OTW
aa:bij u	GHDJEa
aa:bill ¤	:CLEFi
aa:binnen zijn	LD?LQU
aa:bis #	aGBH4L
aa:bis zum	JNDLLa
aa:bis {x}	JB7BLj
aa:bleibt die	DGGMCg
aa:book .	QG?K?Y
aa:both days	FMaK_8
aa:bring a	>II?k5
aa:bring it	WL@MYF
aa:bring the	aH?KR@
aa:bring your	ME@G>]
aa:british gas	:CLEFi
aa:by a	@MDKVW
aa:by and	KN@MMg
aa:by bank	@NNNHb
aa:by direct	3faII7
aa:by phone	QKXQ<L
aa:by the	*IHG7v
aa:by then	qJXLD*
aa:by your	>NGMMe
aa:by {x}	F@KG&n
aa:c #	CMKNKa
aa:can be	5JQD^U
aa:can you	4LJMaU
aa:can't come	BN7FZf
aa:cancel .	AI<dQB
aa:cancell .	aG>9;Z
aa:card .	:HTU_?
aa:card on	ONbMOA
aa:card will	EaVIF=
aa:carry on	@KUVW@
aa:cash to	VJ<HDO
aa:caso contrario	G=WTW@
aa:chang .	JH@<]X
aa:charge .	aB@aC6
aa:charge your	T?>ZEQ
aa:chf #	'_]BKF
aa:child .	7OGNab
aa:chinese new	LN@NLe
aa:clos .	SJ_Fa3
aa:collect ¤	[dJNI3
aa:come .	RO>EYS
aa:come and	8KaK6L
aa:come first	;KQLRW
aa:come off	]BVKG<
aa:come to	*EbJ?U
aa:con #	KPaJ;L
aa:con el	>H]GWA
aa:con il	THTF=U
aa:con la	<E^IW@
aa:cost ¤	8E<MGs
aa:credit #	;CDLKg
aa:dag .	@G?BaR
aa:dal {x}	[J4GTQ
aa:dalle #	DH>IWP
aa:date .	UK;JHU
aa:date :	DMBMJd
aa:date due	AOOOOa
aa:day .	VEJ=1[
aa:de #	.^8Q[S
aa:de baja	^EA<;U
aa:de bus	BGR[9R
aa:de la	Z9KO.]
aa:de quoi	WM@Ga:
aa:de su	AM8A[U
aa:de visa	CJDNEe
aa:debit .	KGbLKB
aa:del {x}	WM:IB[
aa:dem konto	fA:9BD
aa:dem uns	EILKKa
aa:deposit ¤	;HNNOf
aa:der letzte	?YDaF<
aa:di #	JLAMIb
aa:did not	DN=JDg
aa:direct debit	3f]G@9
aa:do not	SK=EXS
aa:do noth	:L9J;l
aa:do {x}	GKMMDc
aa:does not	:OeNNP
aa:door .	9GV:d@
aa:door open	@NFOJc
aa:douze mois	KV?GD_
aa:drei monate	LMdAKA
aa:due :	AOOOOa
aa:due date	QG@GDX
aa:due {x}	WLFL>R
aa:dès #	BJ=I_G
aa:e il	D=RD5a
aa:e non	>FVa<I
aa:e poi	LIbKEC
aa:e si	HIQ>AY
aa:each month	fWINN0
aa:een jaar	A=UZ4R
aa:een nieuw	HKIJ@_
aa:effective date	IL8MNk
aa:ein .	R_/=X;
aa:eingegangen .	/I>I>t
aa:eingeht .	eJCY<4
aa:eingezogen .	U]6EGA
aa:el {x}	TNI=LR
aa:en #	OT8>TM
aa:en daarna	CCdGKH
aa:en de	YH>@=W
aa:en een	JNHNDb
aa:en el	0?YAXO
aa:en la	XV.6e@
aa:en met	LLBM>j
aa:en wordt	EDg8;E
aa:en {x}	YS;D-W
aa:en ¤	aHGKNG
aa:end of	MKg[<0
aa:ends .	6IPT?U
aa:ends on	LM9MIk
aa:entre #	DHIIcA
aa:entre las	FH;GaJ
aa:et #	BDGHaG
aa:et la	KIcKH@
aa:et le	a]IF5D
aa:et on	VLCa:@
aa:eur #	Q9>B^L
aa:euro #	FJGNGe
aa:euro .	Z]aD>:
aa:even if	UO>M_<
aa:f #	CJ;K;j
aa:fail which	SIVXZ"
aa:fall away	1H_JAU
aa:faute de	WM@Ga:
aa:fee #	@JLLNc
aa:fee .	CMHK?b
aa:fee of	?JYLDX
aa:festivo .	IG>IBd
aa:follow .	[M?LDT
aa:for #	QGURa:
aa:for another	=BOU;Y
aa:for chinese	LN@NLe
aa:for christma	NK;LEd
aa:for good	?JPLFX
aa:for the	Q4MaSI
aa:for twelve	HO@WK]
aa:for you	MF][W-
aa:for your	OZ6D5^
aa:for {x}	ENHOaH
aa:for ¤	cW'VD>
aa:forward #	?GIJGc
aa:fr .	MG=HBh
aa:free .	6I4BaX
aa:friday {x}	JMHNFc
aa:from #	%B-HTd
aa:from the	E2eF?O
aa:from then	KLSH?Q
aa:from your	5>MHCc
aa:from {x}	@LVNJW
aa:from ¤	6D3IDs
aa:fällig .	u;aF4(
aa:gas bill	:CLEFi
aa:gekündigt wird	CMFaLE
aa:geschlossen .	AK9I8r
aa:get a	5LDHXZ
aa:get the	8K6L<q
aa:geöffnet .	GMAJCa
aa:give you	8GRA4j
aa:go ahead	9]?JBT
aa:go on	9JR[QK
aa:go to	TMPJa@
aa:goes back	ZFMGZ@
aa:goes to	eFKD^(
aa:goes up	:IGNLl
aa:gone .	;K>BgR
aa:gültigkeit .	KJaLI>
aa:h #	";=XVZ
aa:h .	R@PQ^;
aa:h salle	MMJMm0
aa:h à	CJFHBc
aa:haben wir	<B4;;t
aa:hall .	0D=K^S
aa:has been	+?JG1y
aa:has to	fLdL>1
aa:have been	[I0CQU
aa:have the	5GCAcY
aa:have to	WHE9bA
aa:have your	cI=@QB
aa:hc #	<OHOKh
aa:hebben wij	>JGMGg
aa:heur .	AHB_X@
aa:holiday .	TL=KLS
aa:home .	cI9GV?
aa:home loan	BLLMIb
aa:hour of	EOY^D<
aa:how many	BMDEcE
aa:höhe von	8AHNGk
aa:if it	@JNHSR
aa:if that	YL=G>S
aa:if the	HI1H7k
aa:if you	_QIMd.
aa:if you're	VH9FIV
aa:ihr konto	5@?KLn
aa:ihrem konto	YY@GC@
aa:il contratto	YEVI?O
aa:il nostro	HJCF@g
aa:il {x}	^1L^)N
aa:im monat	HF:LJj
aa:im vereinsheim	aGCL6L
aa:importe :	T=DLEX
aa:in a	WF5HJX
aa:in by	SL=MUO
aa:in caso	G=WTW@
aa:in de	O<H5]N
aa:in der	*?.aTV
aa:in het	DDKDaD
aa:in höhe	8AHNGk
aa:in the	"@KNa]
aa:in your	_G-F4W
aa:inc .	DIHMMc
aa:instead of	eF?NJC
aa:insurance #	]AYGF?
aa:is #	aMCNHE
aa:is added	?MHMKd
aa:is cancell	DJKD>i
aa:is de	KL_K^;
aa:is enclos	EL@MKa
aa:is er	=]:=KW
aa:is for	ZJ:K@a
aa:is good	JM<KEd
aa:is in	8IUKBb
aa:is no	<L<DCi
aa:is not	VL?IBU
aa:is now	BL@NHg
aa:is on	2G7G;w
aa:is payable	:JIJ_X
aa:is renew	>Mg^J2
aa:is the	jH7[E7
aa:is unpaid	?LLOOc
aa:is your	aHDV=L
aa:is ¤	aH=LFK
aa:ist .	_HJM@L
aa:ist damit	AKEOJf
aa:ist der	<H=_AT
aa:ist die	ZDaB;=
aa:it .	O847Hl
aa:it back	/DRI^a
aa:it for	8KQKFf
aa:it goes	9E9ApB
aa:it in	IL;JU[
aa:it is	;JmJ=?
aa:it to	[L>DXE
aa:it up	8KYMCP
aa:it was	?LSKES
aa:j .	=MLNNd
aa:je reken	8aBGIU
aa:keep the	UMYI^9
aa:keep your	SLOH?W
aa:konto .	AU?@Fa
aa:konto ab	e?KNM=
aa:kr #	a=BB:C
aa:kwh #	:HJMJl
aa:kündigen wir	iLB<L9
aa:la cuenta	aa<C:E
aa:la póliza	dLDNDG
aa:la salle	JKIMIa
aa:las #	E7Nab6
aa:last .	WH<IHU
aa:last one	GJVG=Y
aa:late fee	@BAHFf
aa:latest .	aE,U=R
aa:le #	BA7Hl8
aa:le compte	QTCA;S
aa:le {x}	Y^5A+S
aa:les parent	HNGM7l
aa:level #	KNOODa
aa:lo que	;GWEc@
aa:loan emi	BLLMIb
aa:look at	NJCK7e
aa:m #	=G9H8s
aa:m .	-BZCUP
aa:m {x}	HLFKEd
aa:may be	cLbI@/
aa:mediodía .	HJPDg8
aa:mee .	JK>LBh
aa:met #	EEGMCf
aa:met een	EEa53X
aa:met {x}	LLBM>j
aa:midi .	aC8@[G
aa:minuit .	DKU[><
aa:mit #	gNLNM:
aa:mit .	@MTTMD
aa:mit der	<:@WSb
aa:moeten betalen	MNIMFa
aa:monday {x}	7MMMIk
aa:money in	7M@I[Z
aa:month .	N>4IIp
aa:month to	FNDb=D
aa:month unles	NOjIN8
aa:morn .	2J;L]O
aa:must be	?H^K<O
aa:möglich .	8KJ;]S
aa:n #	hF+JDB
aa:n page	0LINKq
aa:need .	7B:GVl
aa:need do	:L9J;l
aa:need to	L=bDa@
aa:net pay	2NHNMo
aa:new one	;GXS>P
aa:new year	LN9NMi
aa:next one	?M]MJM
aa:niet .	<CRACb
aa:niet meer	DCF[:T
aa:night at	FOGNEa
aa:no hay	EJ<[=d
aa:no longer	"Em9EN
aa:no need	[@BHZG
aa:no se	P@]76R
aa:no te	D:DU@a
aa:noon .	0H[HTO
aa:not a	jNXHA0
aa:not be	*E3Dbf
aa:not take	XN<L?a
aa:noth .	1J;W:n
aa:noth to	7EBNiD
aa:now .	8E?MLm
aa:number of	<O;LKk
aa:of #	cAEE6K
aa:of it	QN6[HY
aa:of rs	aOMOG@
aa:of the	SE@TaC
aa:of this	<MDNKh
aa:of your	;CTa2U
aa:of {x}	hH4MKH
aa:of ¤	V]NE2K
aa:off .	/@dI@g
aa:off your	8^aDU>
aa:offer to	aMW?S:
aa:ohne abzug	lMGKJ,
aa:om #	5?58r6
aa:on #	@GeY0H
aa:on .	6G@hEQ
aa:on for	;BY^KJ
aa:on it	>LNNId
aa:on our	AKDMHa
aa:on the	aT9=>V
aa:on us	7I7D>p
aa:on we	>jKOK7
aa:on your	1S@9Ng
aa:on {x}	PD"aBa
aa:one .	CK1FOl
aa:ons binnen	?H>OWR
aa:ontvangen .	3@TBAa
aa:onze reken	eHABG@
aa:op .	ZDVL7V
aa:op de	<;W>YR
aa:op onze	fG?BF?
aa:op uw	28=EAs
aa:op {x}	QT?G5[
aa:open .	IH>J>a
aa:open again	7N=NJj
aa:or by	?LMGZU
aa:or in	_N]Z9:
aa:or it	<GJBbQ
aa:or ring	bMFKFH
aa:or the	MTNWa9
aa:or we	TK8Cj,
aa:or we'll	eOLM<A
aa:or your	XCQZP5
aa:or {x}	8IEE7t
aa:ore #	G6#Ss6
aa:out .	SL[J?G
aa:out of	BMJNDb
aa:over .	AMa>a8
aa:over to	9MNNJ_
aa:p .	BK;GaH
aa:p m	?JBJcD
aa:pagato il	5JfLIH
aa:page #	WD<H=Y
aa:paid by	CIdMJG
aa:paid for	RM7GDa
aa:paid in	ALFNKb
aa:paid {x}	6NPONk
aa:paid ¤	aIKLBE
aa:par carte	V;GIJU
aa:part of	;M?IaJ
aa:pay #	8K@KFm
aa:pay the	xK:<6-
aa:pay ¤	WL@YBH
aa:payable {x}	;NONKe
aa:payment #	8JLMJk
aa:payment .	YF?M]A
aa:payment by	GIeON=
aa:per l'anno	BLKW?U
aa:per maand	=7OFCa
aa:per un	=LkBIO
aa:perché il	bJ<>@M
aa:permitt .	@LDLBc
aa:plac go	ZNLL=X
aa:please .	aE.ATG
aa:plus tard	[@:aL=
aa:pm #	<AFKXU
aa:pm .	OF/aVL
aa:pm and	COZM^>
aa:poi va	GNmIG3
aa:policy will	]KB^>=
aa:por la	>F<E9n
aa:por un	IKcQK@
aa:pour douze	KV=GDa
aa:pour le	WJ<>]J
aa:pour un	HZSZD9
aa:purch #	?LMOOb
aa:póliza .	dEYMB8
aa:que se	TLE@aD
aa:r #	Nc3DLF
aa:rate .	VK_MK:
aa:reach us	ANLOGd
aa:receiv .	>MHKIc
aa:reken .	2eBEFR
aa:renew automatically	DNa_C=
aa:renew for	=Lb]F<
aa:renew it	AKB>[b
aa:renew your	9_@<eB
aa:renouvelle sauf	JOiHK5
aa:rent :	ANhNM:
aa:rent ¤	,<D<ad
aa:reopen on	?NMNEi
aa:return to	HK<G4f
aa:roll on	>LK_@V
aa:rs #	8L8KJs
aa:rs .	mH?F98
aa:s .	]I;K9S
aa:salle des	LMINe>
aa:same as	KEdNI?
aa:sauf si	IJd?L@
aa:schrijven we	:]>Z:L
aa:se aprobó	=I@J7l
aa:se renueva	<IMUFY
aa:sein .	[C.[Y;
aa:seine gültigkeit	KJaLI>
aa:send it	4LAMUi
aa:send you	IN?U9a
aa:sera reconduit	HIYXE=
aa:sera résilié	fI>AIB
aa:service code	<LZMKK
aa:shall be	JMaEZ:
aa:should be	6LAM=l
aa:si no	7HXf79
aa:si vous	=H]H[?
aa:sich um	MNX?MR
aa:siempre .	HV7G^K
aa:sig purch	?LMOOb
aa:sign .	FMLL>^
aa:six month	=N^J]H
aa:sluiten we	AD@I_J
aa:so don't	ZF@L9N
aa:so on	Q_NOM?
aa:so please	aD^J4<
aa:so that	^Z4E^0
aa:so the	/G9E]l
aa:so there's	9C<NGq
aa:so we	IL>NVZ
aa:so you	VL=K@a
aa:so you're	<J>MIj
aa:soir .	;E_Pa2
aa:staff train	GNGOHa
aa:statt .	EHBJ1l
aa:stilzwijgend verlengd	LMcIK>
aa:stop .	>Mi<W.
aa:subject to	>K4KDp
aa:sun #	DM>MBh
aa:sur le	LSBA9Y
aa:t #	GJFLGa
aa:t m	HLFKEd
aa:take it	KM:;aT
aa:take place	XN<L?a
aa:taken .	?FKNMe
aa:tard .	]G>]U4
aa:tarde .	]EAE8U
aa:tax #	4FEMHo
aa:tell us	6JNU^K
aa:thank .	5LIMLk
aa:that .	YIT];E
aa:that day	NE@KFZ
aa:that is	;JZJB]
aa:that we	VM@D_9
aa:that you	<IYV@S
aa:the #	oF;I<8
aa:the account	L9XJVO
aa:the app	DJaJCA
aa:the balance	ZD_@76
aa:the bank	GI>KV]
aa:the book	aK<G<L
aa:the card	YUbIH4
aa:the clubhouse	<MMNd@
aa:the content	aKBNKJ
aa:the cost	]MEG@M
aa:the day	eI4D<[
aa:the desk	2KbIFH
aa:the door	aK0F6]
aa:the end	MKfZ<1
aa:the fee	^DUHK@
aa:the first	gK=Ja:
aa:the follow	LLaKCD
aa:the full	HHaKIG
aa:the hall	?KKN2r
aa:the holiday	HLAMLa
aa:the house	>KDJ7e
aa:the last	TWKU9K
aa:the library	_JBG:T
aa:the list	PLJG8^
aa:the matter	oLDKA4
aa:the money	FJS:bJ
aa:the monthly	@I?NMi
aa:the morn	?LINQV
aa:the new	@EHOAd
aa:the next	7?]RLN
aa:the old	9H[J@M
aa:the other	ZM?MAL
aa:the phone	9GhDK8
aa:the premium	KL8Daa
aa:the price	;HHFaW
aa:the rest	dH<KY7
aa:the same	WZSHR@
aa:the wait	WL_IB8
aa:the whole	eF?HBD
aa:the {x}	DM:NIk
aa:the ¤	_B6U:K
aa:then .	pEFG67
aa:then it	GNaL[/
aa:then on	VGOH?P
aa:then the	/DdI;K
aa:then you	_KdLG4
aa:there is	TU9HUY
aa:there's noth	?EEOdH
aa:this time	DK9CFg
aa:three month	;LCH>i
aa:through {x}	;W3HEh
aa:thru {x}	HI9LFm
aa:till #	9I7KbH
aa:till {x}	;N]NIV
aa:time .	ZH7KaL
aa:time :	<L?L5s
aa:to #	8F"D9~
aa:to a	aFZE:B
aa:to an	XKbHE;
aa:to another	<O:SaE
aa:to avoid	FB^[_7
aa:to be	bF@CXE
aa:to cancel	7J8dQU
aa:to do	Y@4IZK
aa:to go	OLdIE:
aa:to have	MJaF=P
aa:to keep	hJlG<(
aa:to other	iL<KW5
aa:to our	CKOJ?a
aa:to pay	lC9:V9
aa:to renew	KNA3lB
aa:to stay	]MWHR?
aa:to take	RN?[@Y
aa:to the	_Sa;Q2
aa:to you	YI9?*c
aa:to your	)P>G=s
aa:to {x}	'G'GA~
aa:to ¤	;@HH<l
aa:tot #	DI;XaB
aa:tot en	LLBM>j
aa:tot {x}	KL@LDf
aa:total #	aH4JAW
aa:train .	HM:NDj
aa:transfer to	<MONIf
aa:tussen #	6@=@XV
aa:two year	?NVKHV
aa:u #	?IBJ5p
aa:u .	7@?IiD
aa:u de	BI<I>j
aa:u een	MMcJC@
aa:uhr .	+:FUcC
aa:uhr im	?C=G_H
aa:um #	5@<HaS
aa:un #	JMENId
aa:un año	HKeQJ=
aa:und #	SD8CbB
aa:und am	XXOG:L
aa:und die	EHJM>_
aa:und geht	GJfLI;
aa:und verlängert	JKZ8HP
aa:und {x}	OD?FSY
aa:under the	>NNE@a
aa:unit #	aE:I5L
aa:unles either	NOaMOC
aa:unles terminat	NOaKN:
aa:unles you	&Vy@<0
aa:unpaid .	0GGMLr
aa:unserem konto	aLLGMB
aa:until {x}	NF#ZVa
aa:up .	JHOI?W
aa:up by	CMAOKf
aa:up to	<IOKE_
aa:upi #	1IGKEq
aa:us .	FH=?Re
aa:use the	PI;LaW
aa:usual .	bEENJF
aa:uur .	3=2UTW
aa:uw reken	NV<FBQ
aa:va avanti	GNmIG3
aa:valt de	XGaI><
aa:van #	BG9CaL
aa:van de	MI;X9a
aa:van je	9V>ZGO
aa:van uw	a^OF?;
aa:verlengd .	EFOP=X
aa:via de	ZL85b:
aa:visa b	FJCMDe
aa:von #	U>7;1^
aa:von dem	EILKKa
aa:von ihnen	RIK^C;
aa:von ihrem	_YEKI1
aa:von selbst	IHA@aU
aa:voor de	]E8J;Z
aa:vorliegen .	KH:IQY
aa:votre compte	BZ@JIQ
aa:votre contrat	cG4YC=
aa:vous le	bD_;>6
aa:want to	XM=KVU
aa:was ¤	;GIOMm
aa:we are	JI[Eb5
aa:we can't	EJT;o0
aa:we have	/><J^j
aa:we het	><Va^;
aa:we know	DK?LdA
aa:we need	jKDDE:
aa:we niet	?E>W;c
aa:we shall	WIV>LK
aa:we will	a<N:HK
aa:we won't	CK>]JX
aa:we ¤	>T@GFV
aa:we'll give	5B6E4u
aa:we'll have	eK?GL<
aa:we'll send	LM@SAa
aa:weather permitt	?KALAe
aa:week .	;JKLFh
aa:weg .	EDaK>L
aa:werden .	0A@C^_
aa:when the	fFRO2B
aa:when you	YKJM<O
aa:whether you	JNC8dF
aa:which is	YMaU;;
aa:which mean	6MCKCk
aa:which the	WLaU5/
aa:which we	BL<IT]
aa:wij uw	LMAN_>
aa:will accept	dNOON?
aa:will come	PY6MH]
aa:will go	GaDNLE
aa:will no	HMgKF;
aa:will not	K8L>YR
aa:will renew	DNNbBB
aa:will stop	HL[;RK
aa:will then	@KhMF=
aa:wir #	QG;]CM
aa:wir die	I[<VHK
aa:wird .	>H;aZD
aa:wird der	QG^M:C
aa:wish to	;MNTTE
aa:with a	5aDGOV
aa:with dr	GL>MRZ
aa:with it	YKdLD8
aa:with no	FN9MIl
aa:with thank	2LHLJk
aa:with us	JK@[5^
aa:with your	DKeKDS
aa:without a	6HDFOa
aa:won't be	D?HUC^
aa:wordt het	;7V]W;
aa:wordt stilzwijgend	NMaLL?
aa:work .	MKGH>^
aa:worth ¤	>JRMBa
aa:would be	eJ>J?A
aa:write to	<LT<:c
aa:y despué	WFVZ=>
aa:y el	@Z[G5P
aa:y la	PZTH8I
aa:y las	HJ=ISS
aa:y le	<:RG>a
aa:y no	2Cab+<
aa:y que	9I*>Vg
aa:y se	R=S76W
aa:y {x}	dDDMKB
aa:year #	<LYH_@
aa:year .	RA<9Lc
aa:you !	@NHNHa
aa:you #	IN]L@W
aa:you .	o=?:A=
aa:you a	QMDE7_
aa:you are	SHV^]9
aa:you asked	8@8HJo
aa:you can	KH;__@
aa:you can't	DLbZM8
aa:you do	UL>MEW
aa:you don't	<EWYHR
aa:you for	^Y^;2>
aa:you may	4M_D=P
aa:you must	SNjKD5
aa:you need	LKHG>a
aa:you on	?K_KGK
aa:you owe	8KHNMj
aa:you paid	KL;KE_
aa:you pay	aC3ABU
aa:you the	2K8U:n
aa:you to	aGiA<1
aa:you want	RMD?bA
aa:you were	BJ7LCm
aa:you will	9JjEB>
aa:you wish	<LBSUU
aa:you won't	WM8aCK
aa:you would	3LRQEX
aa:you ¤	.HFMHt
aa:you'd like	5KNFgA
aa:you'll be	1I]@b?
aa:you'll need	DNOL@X
aa:your #	:MZN?[
aa:your .	UI3GBT
aa:your account	*ZFG<f
aa:your bank	)9:IBx
aa:your bill	=LZOLP
aa:your card	Sf"UPI
aa:your first	6]3A;h
aa:your licence	_M_KI7
aa:your money	>NVTYB
aa:your new	Ba1IJe
aa:your next	=J6KZa
aa:your old	7FbH>N
aa:your payment	?HcNNK
aa:your plan	ZA<@BZ
aa:your policy	aK@VT=
aa:zijn .	X@9HTM
aa:zijn wij	EI<I9m
aa:zu .	CL;H?i
aa:zum {x}	@KDKLg
aa:zurück .	6I?:fV
aa:zwischen #	=D7BbH
aa:{x} #	<A"TnP
aa:{x} .	iU%QAS
aa:{x} :	UJ<LYK
aa:{x} ;	?AMU?a
aa:{x} ?	sI?B7-
aa:{x} a	T?9Zn-
aa:{x} alle	CJFKk7
aa:{x} and	YQ;O7V
aa:{x} as	AOcLQ>
aa:{x} at	FL=M]N
aa:{x} con	IKIL5l
aa:{x} de	EHFLd@
aa:{x} en	e>[@E:
aa:{x} for	4KGL[Z
aa:{x} is	=KHNIg
aa:{x} le	G8aaID
aa:{x} om	IJFGe>
aa:{x} ore	HHJGaB
aa:{x} page	AOOOOa
aa:{x} por	0KHMJt
aa:{x} so	?MJNI_
aa:{x} to	AOJN=m
aa:{x} total	AL"ML}
aa:{x} und	cC=GTE
aa:{x} y	]D7T<R
aa:{x} {x}	ad7@&?
aa:{x} ¤	"9HIE~
aa:{x} à	VI5Dv,
aa:{x} ⏎	-JBK@t
aa:¤ #	RT?A>d
aa:¤ .	OdY?S9
aa:¤ bezahlt	5MNOOk
aa:¤ im	FF;MKh
aa:¤ offen	mGMMN3
aa:à #	5<8TdJ
aa:à la	@K6KKi
aa:à minuit	=FgR@=
aa:über #	JNaKD@
aa:überwiesen .	DFFNNb
aa:⏎ #	jEUC*@
aa:⏎ ¤	pW<I>+
b0:!	6FQJ:i
b0:#	a>@B:a
b0:.	S^D;7S
b0:;	>H^OF]
b0:a	X9ON"T
b0:ab	,/%=E~
b0:abbuchung	VV;IG;
b0:ablauf	AJjKG5
b0:abono	/BBMNr
b0:about	=<XH"a
b0:account	K55GAk
b0:added	7GBMFm
b0:admitt	FL?MHf
b0:after	Q@]:?N
b0:again	YECK6Y
b0:agm	<H@FBd
b0:al	C;ZHPO
b0:almansa	aHLLLB
b0:am	RORE9Y
b0:amount	X7GHFQ
b0:and	<K'FB{
b0:approv	7C@MFk
b0:arequipa	BG@LEi
b0:around	1:KE.p
b0:arriv	8HGM:n
b0:arrive	CF<L>k
b0:as	?LmKE4
b0:at	;A6D=p
b0:au	P5M?8h
b0:autumn	8HMKMk
b0:award	@H7H>l
b0:b	2DKI2d
b0:back	.?/CCw
b0:balance	#9AGH~
b0:bank	55?J8v
b0:be	PFXL>L
b0:before	<;a>aQ
b0:began	9H?KHh
b0:begin	3C3D"~
b0:beginn	R7-B'n
b0:bellinzona	8I?MFo
b0:betrag	]=MLKN
b0:between	5G9KEx
b0:beyond	=LfID=
b0:bis	?8bGXK
b0:born	DGAHDh
b0:bought	5C7HAx
b0:busines	iLEKI<
b0:by	_@BIh@
b0:c	HM;NKk
b0:camp	EIAG9k
b0:card	-;ELLw
b0:cash	6JLNMj
b0:charg	L4@HH]
b0:charge	BJ=HFf
b0:check	3F@M>m
b0:chf	^<BG3X
b0:clos	X7S:RH
b0:close	OE>Bd@
b0:collect	;XHL;c
b0:collection	^W?KG;
b0:commenc	AG*I?x
b0:confirmation	>E@E<j
b0:cover	WH?HGV
b0:credit	BHCK@m
b0:da	GZDH;V
b0:dagteken	CGBKFc
b0:dal	:4::"~
b0:data	CHALGk
b0:date	a?IB@R
b0:dated	KC7D>k
b0:datum	YG:D;O
b0:day	P=O1,_
b0:days	kGDLC6
b0:de	SA8<3k
b0:deadline	Y94,UP
b0:debit	Ol:E-'
b0:decorrenza	IHDK>i
b0:del	B=BOOd
b0:deliver	BKJL;k
b0:delivery	8K<K<j
b0:dem	G5O7Mc
b0:den	L*FNUQ
b0:der	Y=Fe(F
b0:des	WFGG=W
b0:di	CG>Ip2
b0:dienstag	=F<Dg?
b0:dinsdag	SJ?Af>
b0:discharg	BLBNGh
b0:do	_8T6F@
b0:dob	AE<J?u
b0:donderdag	7=;DhC
b0:done	7B.E6y
b0:dt	RJKL@T
b0:du	">/A0~
b0:due	a0)?gF
b0:e	HBbJa>
b0:effective	*="B;~
b0:einddatum	FEiJB8
b0:einschließlich	KHDaQ8
b0:el	GRT>>b
b0:en	Mb3?-W
b0:end	1>F5?i
b0:ended	3G-HIx
b0:ending	U-a;7F
b0:ends	/;i6GG
b0:entro	]64__+
b0:er	SC4;8a
b0:et	?JEMYN
b0:eur	m8GG@5
b0:euro	Z)2EH[
b0:even	EKJL=g
b0:exp	1:p?69
b0:expect	_??KEF
b0:expir	*5S<9]
b0:expire	H?fE9;
b0:expiry	1AbECE
b0:factuurdatum	FGHLGd
b0:fecha	;H9IAr
b0:fine	lIDJE3
b0:finish	4=fC4F
b0:fitt	CL?MJh
b0:for	JZ"=La
b0:fr	I@7Ck=
b0:freitag	ZC6R^C
b0:fri	Y:(Ha=
b0:friday	R=aTX@
b0:from	3H.E8~
b0:fällig	G99Laa
b0:fälligkeit	E>_J=O
b0:gebühren	O:HGIU
b0:giovedì	>B=Vg>
b0:given	5G6E6u
b0:grant	?H.G@s
b0:hall	?KKMUU
b0:hasta	6Ch74O
b0:home	LF?K7_
b0:importo	WbFFE3
b0:in	]B/G,_
b0:ingangsdatum	JI;LBk
b0:inspect	DJ9IFj
b0:instalment	aKAEDE
b0:insurance	JL/MFp
b0:is	YC<IA]
b0:issu	4D4IB~
b0:issue	aFNHGE
b0:it	a?JG3I
b0:jusqu'au	I,VZ@R
b0:kč	dEBJF>
b0:l	@A?KDm
b0:laps	GJpKE0
b0:larkmobile	CF;IBp
b0:le	LJHC<h
b0:leav	8BDJ8n
b0:left	JN7O@k
b0:lesson	FGGK>c
b0:lundi	?J>^7b
b0:lune	GBNCaF
b0:lì	FJDNFe
b0:m	8;^UND
b0:maandag	CD8XTS
b0:made	:GBK6r
b0:mail	8B19;s
b0:mardi	<?5DbK
b0:mart	NB2>XX
b0:meet	RDAI"i
b0:mercoledì	V@9S[G
b0:mercredi	@DNIfG
b0:midnight	ZH<H<U
b0:mit	=B]A:Q
b0:mittwoch	^C9V[;
b0:miércol	@G:Uk5
b0:mon	M?8@l6
b0:month	=LKIB^
b0:mulhearne	@ILLKd
b0:notice	@E:1Hq
b0:of	/SGF0{
b0:off	Z9U>/N
b0:on	PPQB>c
b0:one	HB=KAb
b0:op	CXU;5a
b0:open	4DDE+x
b0:or	&A+BTz
b0:out	PDL>-[
b0:over	6FQH=]
b0:owe	:MKNNh
b0:paid	7?-GGr
b0:park	BJ1J_J
b0:part	X9?FAO
b0:pasado	=A<LGi
b0:pass	8E(G9v
b0:past	ZFaIE9
b0:pay	OB@GJV
b0:payable	X8:C>P
b0:payment	KI5@?a
b0:per	"QY+7i
b0:period	KI"EH~
b0:place	CKBK=g
b0:pm	>J^CGT
b0:prepar	=H@JFl
b0:print	7E5D>k
b0:próximo	LUaZ=3
b0:read	7;ZH&[
b0:receipt	FLJL:i
b0:receiv	4:CG<|
b0:rechnungsdatum	CNNOOa
b0:reg	ENJNEe
b0:register	6F>K.t
b0:registration	=H;NLl
b0:repayment	q>AG>.
b0:report	HJENCh
b0:request	HIGD=h
b0:return	EJ;KZO
b0:review	BGFM;i
b0:rond	NN298c
b0:runs	6_8KIW
b0:sabato	7<RBp.
b0:samedi	>BFFaE
b0:samstag	GKC=UY
b0:sat	M:";hD
b0:saturday	^JA@aA
b0:say	lFEA76
b0:says	3=kJ?>
b0:scadenza	aXY:>(
b0:schedul	6j=GE<
b0:schedule	h?LK@<
b0:school	=G4E.}
b0:seit	>?6ACy
b0:servic	EI=G@e
b0:service	:DTGYF
b0:sign	4I>I:n
b0:since	6E#H=~
b0:sind	8E2E1x
b0:so	sE0XB8
b0:stand	<E+BAy
b0:start	;9">?~
b0:statement	@=AI>l
b0:summe	Q<HFFW
b0:sun	:@3E_O
b0:sunday	e99Ta7
b0:taken	>D@KCk
b0:tegen	i;P<T7
b0:term	XAUC=K
b0:terminat	GGf7@<
b0:test	FH)F3x
b0:thank	7NMNKj
b0:that's	p>LD01
b0:this	-D0G6z
b0:through	"1hJ4M
b0:thru	27j?9H
b0:thu	AGDFbC
b0:thur	B>P@TV
b0:thursday	_=8Xa:
b0:ticket	6=)AkA
b0:til	8JYKFY
b0:till	T>V:0T
b0:time	QI9H9e
b0:to	"@~?<J
b0:today	DK>MJg
b0:tot	&3G2Dq
b0:tue	:E8HhC
b0:tues	bC5DWD
b0:tuesday	C89RiM
b0:uiterlijk	d.B[Q7
b0:und	BE<ITc
b0:until	?=hBDR
b0:up	T:c@MF
b0:upto	aD^F8<
b0:us	KD@?@a
b0:utrecht	DG9JCj
b0:valid	EH/ICm
b0:van	";"@>~
b0:vanaf	1QQ>)e
b0:vencimento	V[=IK4
b0:vencimiento	ZXVGH-
b0:vendredi	E=QXNL
b0:versement	<CCKHg
b0:vertragsbeginn	EE3CIl
b0:vertragsende	DA]]?0
b0:viern	bF5]R0
b0:visit	5D>F,u
b0:vom	6E*FE~
b0:voor	XL6Lg:
b0:vorauszahlungen	m>GHJ3
b0:vrijdag	a8]>W7
b0:vóór	A/EOhL
b0:was	;NGLEl
b0:wed	V>1?bC
b0:wednesday	U>.JfD
b0:when	,A[HAb
b0:year	IAaE7Q
b0:you	N7.A.b
b0:your	PE:K=[
b0:za	YF:?d>
b0:zaragoza	DI?MIg
b0:zaterdag	<D@CdG
b0:zeitraum	CJIKKh
b0:zondag	8CHbg-
b0:zum	A>[EH[
b0:{x}	TR]R[1
b0:¤	^F4IJH
b0:º	_a?IA/
b0:échéance	=WYJIT
b0:énergie	HIFKHh
b1:.	8[_?VH
b1::	E=J?iK
b1:;	7HVDTT
b1:a	7;0HHt
b1:ab	Ra2BTB
b1:abbuchung	T_?IE7
b1:ablauf	ZGHH@P
b1:acaba	U=oA3'
b1:accept	SFDEb=
b1:account	U_GN0M
b1:active	?H^EAI
b1:actual	DI:ICm
b1:addebitata	?RBKB[
b1:addebito	BfEMJ:
b1:added	<B@NHh
b1:advance	aLJMHE
b1:af	3aV;PA
b1:after	HJaJ@G
b1:agm	TG9G2[
b1:agreement	5FK;YV
b1:ahead	aKGLEE
b1:all	7Z9I6f
b1:allow	9L<KDi
b1:also	aRD]:4
b1:am	7<MTfE
b1:amount	d@HJGC
b1:and	O=WJJO
b1:annual	DJEM;f
b1:ante	a1FTc;
b1:appear	9LDL9m
b1:appli	AFcINI
b1:application	8K?JaR
b1:apply	9J9J9t
b1:appointment	@J<JNf
b1:approv	JMYF?S
b1:apr	eEHGD<
b1:aprè	?AgR5@
b1:are	^JOKV:
b1:arrear	HCFH;^
b1:arriv	KC4A9n
b1:arrive	J;B=Id
b1:as	#>BHEz
b1:asked	eJ=LHJ
b1:assessment	LI;INY
b1:at	CD*E-s
b1:auction	8LAM@o
b1:auf	<AYF7U
b1:aus	.B]II_
b1:australia	BMOL@a
b1:automatically	Z9I:FW
b1:autopay	8j@FF;
b1:autumn	=IEKLe
b1:available	5BOB@c
b1:avant	Q2GSZE
b1:avez	]H8K[-
b1:away	E7SD;]
b1:b	,AaE%O
b1:back	R@SJTK
b1:balance	RQ>ICX
b1:banco	[c<GA8
b1:bank	Yc.D9D
b1:bedingungen	LL8GHh
b1:bedrag	mEBD:?
b1:before	OF8FSY
b1:began	DI1JCq
b1:begin	3C&HM~
b1:beginnt	FJ9LGk
b1:beitrag	>aJMHO
b1:below	TaLLU3
b1:betalen	VFCF@Q
b1:betrag	UaFHG:
b1:bezahlt	:HZKL[
b1:bill	ILQC:Y
b1:birth	JMGMKa
b1:bis	U=FdQB
b1:bitte	LDUQV-
b1:blood	FIHLBb
b1:board	=KBL]Q
b1:boiler	=J4JS]
b1:book	?@K@<k
b1:born	ELFMHf
b1:both	RKDJ<^
b1:bought	AE;NLk
b1:by	ZA<VET
b1:c	9K0M@w
b1:caduca	69aC=L
b1:call	;FQ@/k
b1:came	>MEOIf
b1:canada	JGg;>5
b1:cancel	7F1ib.
b1:cancell	6C?g8Q
b1:cancellation	@E9KZQ
b1:car	LGaGDF
b1:card	VBN;=Y
b1:carta	Dl@HI3
b1:carte	Aa?KLK
b1:cease	@G^LHG
b1:chang	XHOJ;O
b1:change	=G[FUK
b1:charg	He4>BK
b1:charge	F,JC5p
b1:check	j;CB6F
b1:chiusa	ILJL@a
b1:chiuso	BI@I@j
b1:christma	NE<F<^
b1:cierra	A?gDBA
b1:claim	6a7GbH
b1:clas	>JaKR<
b1:class	AI?K=j
b1:clear	iH;J4M
b1:client	_G>H@G
b1:clinic	:IYISM
b1:clos	2<eB>T
b1:close	FDZ]c2
b1:club	VA]51S
b1:clubhouse	ULGLaA
b1:coach	LIHH>]
b1:code	AL9MFk
b1:collect	Aa3E0T
b1:come	]H"9RP
b1:coming	a?9I:K
b1:commenc	DJ.MMs
b1:commence	EH3GaY
b1:complet	6GnJ;A
b1:compte	L]:>2O
b1:compter	>C;J?t
b1:con	2=/G>}
b1:concert	XLBM5Y
b1:conclud	=IkJC9
b1:conclude	AHiJC:
b1:constaté	;MJL@k
b1:conto	ChDIG>
b1:contract	<HUZ:Q
b1:contrat	DJ];CJ
b1:contrato	JI3HGi
b1:correct	;FFMHg
b1:corso	KKdLD@
b1:cosa	]aADC0
b1:council	AK3LBi
b1:coupon	[E4FD_
b1:cour	=K_KFZ
b1:court	[B^;NA
b1:cover	IFXC@Q
b1:coverage	BHAENj
b1:credit	JC9J:i
b1:cross	BJJNGc
b1:cuenta	[WBJC=
b1:cumple	KFjHK6
b1:current	FNlMC5
b1:cut	aKFLEC
b1:d	:E_ICH
b1:d'ici	e0HYN6
b1:da	9B8EQd
b1:dagteken	AKDNGe
b1:dan	8GOOf0
b1:dance	FJGKGd
b1:das	RG9?@f
b1:dat	DETZ;O
b1:data	T4>GEV
b1:datum	>A7CYZ
b1:day	VXJT9Q
b1:days	4;G?4t
b1:dd	>L@MAl
b1:de	TPF>KV
b1:deadline	GA:8j<
b1:deal	:F]HDM
b1:debit	HS3>NX
b1:decision	;KCIZX
b1:declaration	BI3HWh
b1:del	JC6SX]
b1:delinquent	l=0HE?
b1:deliver	OJ<KVT
b1:delivery	5HCJ>m
b1:demand	aJFJGC
b1:deposit	GE@KEc
b1:depui	2D5D:z
b1:der	0<VD<j
b1:des	lD@H@;
b1:desde	8G#==~
b1:detail	/GiId8
b1:di	S@Sb6C
b1:die	7aWZZ7
b1:dies	TChG<6
b1:direct	NaKMD>
b1:disappear	:?aI];
b1:discharg	aJ:G>O
b1:disdetta	HG<cCD
b1:do	[=eG25
b1:dob	?JDLEj
b1:done	3CVG[T
b1:dose	:JFKYQ
b1:down	)BGG6p
b1:draw	9FAMCo
b1:dt	a@;J;M
b1:du	OVhAP2
b1:dès	?@WD;Z
b1:e	lO-B8D
b1:early	>LBNKe
b1:efecto	BCJ>?a
b1:effect	.CbB=N
b1:effective	aJ4KEM
b1:eindigt	@B[DDN
b1:einlösbar	<DdA9F
b1:el	WF<ab4
b1:emisión	AJ@MGj
b1:empiezan	GG@IMa
b1:employment	EICKGa
b1:en	E9YKFT
b1:encaissé	8JMONh
b1:end	?E^?CN
b1:ended	7G;E>l
b1:endet	1>aO9J
b1:ends	'>fM3J
b1:entre	EEFJ:k
b1:entro	_'?Va5
b1:entry	:J[J=M
b1:er	O19S:a
b1:erfolgt	9WFIHb
b1:estimat	ILCL@c
b1:et	UU9Ea<
b1:eur	Ma8GCU
b1:euro	NE@DHa
b1:even	]J=?^=
b1:exam	4HAIdI
b1:examination	8K7J_T
b1:exchange	DNLOHa
b1:exigible	j=CKE9
b1:exp	6;hD;A
b1:expect	mIDLA5
b1:expir	CA_C;L
b1:expiration	7BhJA>
b1:expire	*<PEaK
b1:expiry	9BaC@L
b1:extend	LMR@K]
b1:factura	<HILG]
b1:facture	AJKNKe
b1:fall	^:,D8N
b1:fattura	CLKMIe
b1:fecha	T9:N6]
b1:fee	P?>@6a
b1:fees	nE:IC6
b1:fermé	MLCNId
b1:fermée	IHFLEc
b1:fest	eBCHAD
b1:file	0WDKFc
b1:filed	:L6HeJ
b1:fill	0C>L?r
b1:fin	9?V=:W
b1:final	a9bF@5
b1:findet	JIJM7e
b1:finisce	@7tD9/
b1:finish	"?pA0I
b1:finit	HBiDA8
b1:fino	O2[VGF
b1:first	Nd'>"V
b1:fitt	PB9J8a
b1:fixed	2FKH6f
b1:flat	:LSJ]F
b1:fly	AHSE7]
b1:follow	CC7I2k
b1:for	P8F<_L
b1:force	:DaE>Q
b1:form	NA1PSR
b1:free	YA/FLa
b1:from	L;(B4r
b1:full	V?5GUQ
b1:fund	AIWB4a
b1:fällig	]BM?U@
b1:fälligkeit	Q99F<V
b1:fälligkeiten	kGILK9
b1:fälligkeitstag	T@@H@V
b1:gaat	Wc9F>D
b1:gate	@LJMEc
b1:gave	>MILIf
b1:geb	CG?MBm
b1:geht	;;lN;A
b1:geld	[Z8C;Q
b1:geschlossen	CIeD5A
b1:gesloten	IIALCe
b1:gilt	8GT:6Y
b1:given	aF:B9T
b1:go	c:HC4T
b1:gone	9GOJ>a
b1:good	@<^?,Q
b1:grace	eHE@L6
b1:grant	@ISJET
b1:guarantee	LNaNM=
b1:gültig	DHEA:e
b1:h	SJVH3Q
b1:had	?M;HTe
b1:half	TT<F3T
b1:hall	?I>JKb
b1:hand	MA@]IW
b1:has	)L.>a]
b1:hasta	T(ULWG
b1:hat	BGAI?i
b1:have	qE;a@5
b1:hear	KL@HUW
b1:held	aA+G6T
b1:here	lHCBCA
b1:herinner	HHFMFa
b1:het	Q3BUaH
b1:him	LLGL?Z
b1:hire	<MSJEV
b1:hold	<G^@4O
b1:home	WJ7KVM
b1:honour	^LTJ>@
b1:hour	JJLK<^
b1:hrs	?JSK^H
b1:ich	4BVE=e
b1:ihnen	3EI?aU
b1:in	L:"ITn
b1:includ	[DWaE5
b1:inspection	CK1LgP
b1:instalment	RX:HHO
b1:insurance	BG=FGj
b1:invoice	7H>IGo
b1:is	P<7L_S
b1:issu	?J3JAz
b1:issue	+HUJGa
b1:ist	S3@CZS
b1:join	=MEJDj
b1:journey	DK^K=Q
b1:judgment	AMLOMa
b1:junta	8CAIS]
b1:jusqu'au	=HMbT9
b1:just	SN4GGa
b1:kan	@DHJJ]
b1:keys	@GeLP>
b1:kitchen	XJ6EXS
b1:know	1HRTa4
b1:kommt	7L8CRV
b1:komt	[:2@KU
b1:kr	ZH?KCK
b1:ksh	mG?ML4
b1:kündigung	GK9V?b
b1:l	AJ=LIj
b1:la	0;,>Oi
b1:laatste	X;OaY2
b1:lady	UL;LGV
b1:laps	3BQC?Z
b1:lapse	7IPIFY
b1:last	NCA0<e
b1:late	EA@KAe
b1:later	WCTJU@
b1:latest	RJQ>YB
b1:laufzeit	JLe?B@
b1:le	M2?Qw3
b1:lease	0AP>ZQ
b1:leav	2?1FLl
b1:leave	9>Ea6c
b1:left	JIgI@?
b1:lesson	UFYI_:
b1:letter	6C=BOi
b1:lieu	>d7ECS
b1:list	@EY>CX
b1:live	@L=KFf
b1:loan	QI7G<b
b1:lock	5:WBe:
b1:lodg	KB;M]P
b1:loi	GLDMFa
b1:lost	>GdIFE
b1:lot	YLKM@S
b1:läuft	DAa=BK
b1:m	3@aX5K
b1:maanden	GKfNJ:
b1:made	;D/HYm
b1:mahnung	DIHMEc
b1:mail	3@'J>y
b1:make	EJBMEc
b1:matur	:GmJE8
b1:maturity	1FgF?A
b1:me	NI3BAe
b1:meet	VB=G+e
b1:member	C@[?9R
b1:met	6GKaNI
b1:meter	@CWIJQ
b1:midnight	OFaF=F
b1:minut	@J@MEh
b1:money	cCG7.M
b1:month	C0E73r
b1:more	8I[FUV
b1:move	UGWI4N
b1:moved	6I<JZ^
b1:mr	mEDIA5
b1:muss	EI;8aO
b1:must	_L8?BR
b1:möglich	:E7XPb
b1:n	oV5HE3
b1:name	8GUCI]
b1:namur	II>MFf
b1:nd	KU=JHV
b1:need	M<]3OD
b1:new	=X^LFK
b1:next	g:;8MG
b1:nicht	hC4K;J
b1:niet	^E-XIP
b1:night	5D:I^R
b1:no	8HO[9X
b1:noch	2DS7US
b1:nog	GI8=-u
b1:noon	RDZNW>
b1:not	dG0?5^
b1:noth	@MFLBh
b1:notice	0DO[SN
b1:now	NF?K7]
b1:number	TH@CaJ
b1:numero	BDeG6E
b1:nur	<DT6WQ
b1:nächste	>^5Ia<
b1:of	XIBA:]
b1:off	TZe8;9
b1:offer	KK>JGc
b1:office	HB7^WT
b1:on	TD8HoB
b1:one	EUT@5]
b1:online	RE4Va@
b1:only	6FXF:a
b1:ons	<HT=Hd
b1:op	P'BYp6
b1:open	ZD>AHX
b1:order	?MU@;^
b1:out	E0f@BN
b1:over	D1aA0V
b1:owe	aOONIC
b1:pagato	SE6BD_
b1:pago	68EHFm
b1:paid	aCTF=K
b1:paiement	aGGILD
b1:paper	?L@I9i
b1:para	H;3R(n
b1:parent	^LGL:O
b1:park	BL9MAo
b1:part	_:.>9T
b1:parte	8O7HEl
b1:partir	:;CC>p
b1:partire	JH2GHo
b1:party	TI@J5^
b1:pas	GGBIDg
b1:passport	EK8LZc
b1:passé	>BWIEU
b1:patient	HLXM?P
b1:pay	TVEG;S
b1:payable	b?=GFG
b1:payment	fV=D4C
b1:payé	D@AMIj
b1:pension	;[ENGR
b1:per	JS-Vd=
b1:period	7<GABm
b1:phone	9I?G6o
b1:place	3HLK5m
b1:plan	ScTBa8
b1:plann	Fc>@EL
b1:play	4GSH8Y
b1:please	_HGb>/
b1:policy	8D*CE{
b1:portal	6HTUIT
b1:post	OC2E5a
b1:pour	m.+LV=
b1:preisgarantie	ILOD?Y
b1:premium	<ERIDa
b1:prepar	@LCNHi
b1:present	P?<LE_
b1:price	*[MH>^
b1:print	aH1G0a
b1:prossimo	>fFJ=;
b1:prélevé	@eGKN<
b1:prélèvement	VU9A8M
b1:prévu	X<JNMU
b1:public	ENGOGb
b1:quarter	]C9F@V
b1:quote	f@AE<C
b1:r	3>ZIEW
b1:rate	]FbE87
b1:read	0E+;am
b1:ready	OF:F:b
b1:receipt	:K;GJd
b1:receiv	XB8VSG
b1:rechnungsdatum	DGHKFc
b1:record	>D>IDl
b1:redeem	DGM@9_
b1:refund	BLHMGd
b1:register	9E5Gd]
b1:registration	=GMF:]
b1:relevé	JHHOFd
b1:reminder	=KKM@l
b1:remit	aNKMJ?
b1:renew	I^R"*V
b1:renewal	2A[D:P
b1:renouvelle	IJd?L@
b1:renovación	;<]T:E
b1:rent	L8RI5^
b1:reopen	<K?L?q
b1:repair	9HaL<H
b1:replac	CNcL@@
b1:reply	9DMMD_
b1:report	?K:M@r
b1:request	OL?KWQ
b1:requir	R@h@7>
b1:rest	SHRI3U
b1:retir	FL:NDj
b1:return	7D8>]S
b1:review	8A>H[c
b1:reward	=IdMJB
b1:reçu	BIDMHg
b1:rhône	HIFKHh
b1:rilasciato	EH8J<p
b1:road	:HRF6g
b1:room	8E6LQm
b1:run	RJ<MI[
b1:runs	+@V>4[
b1:réglée	?<JLMe
b1:s	9I=JXp
b1:s'achève	HFqCB/
b1:s'arrête	GHeIA=
b1:salary	RV;NJN
b1:saldo	9=IKIj
b1:sale	7=8G:w
b1:saving	AA=MHh
b1:scade	_;h>=*
b1:scadenza	_O@<;J
b1:scaduta	6>BLJn
b1:scan	>I;HKa
b1:schedul	ZO<E7N
b1:school	5N;aWQ
b1:season	9EP;WR
b1:second	jJHJA9
b1:secretary	JLCUa5
b1:see	8ICJ<h
b1:seen	AKDL@d
b1:seit	KL?MGc
b1:send	QJ@H0]
b1:sent	;FBJ7o
b1:servic	=L:HRb
b1:service	:DIEQa
b1:será	;KQCHa
b1:session	I@8A^I
b1:set	[D<DKM
b1:settl	yI=G9'
b1:settle	_LEH?N
b1:ship	G:=LEe
b1:shop	IIU?;Z
b1:show	GMFOIc
b1:shut	I?IERY
b1:sie	J8LKCa
b1:sign	SD1D^M
b1:signé	AH>L@k
b1:since	MLILLa
b1:sind	:IR@cF
b1:site	bJ?MEF
b1:slip	9Ma^G8
b1:slot	:I>JNa
b1:so	X9CH^E
b1:soit	gEYA40
b1:sold	<K:F>i
b1:somit	CFbGBK
b1:souscrit	KI;JIi
b1:spent	WAiI;-
b1:spring	=JJNNe
b1:spätesten	X9'd8P
b1:st	M=GLGY
b1:staat	3>@FDp
b1:start	CT%EEs
b1:stay	;HjF4=
b1:stop	<9l/+F
b1:store	>M:KdH
b1:street	EK=L<i
b1:subscription	9T7VI^
b1:summer	@IFLJd
b1:sweep	=DeKA@
b1:t	9<QVPP
b1:take	bA7F6P
b1:taken	PVR=PH
b1:tard	P?MUNJ
b1:tardar	U;4^KF
b1:tarde	I=Ta:=
b1:tardi	[JAdE7
b1:tarihi	dB7G=B
b1:tarjeta	V@6AEf
b1:tax	PQXG>J
b1:tenant	AKaK7U
b1:term	:A_A4X
b1:terme	ECkIB6
b1:termin	QD;E7^
b1:termina	Q9l;8<
b1:terminat	;E_P<J
b1:terminate	DGg@G>
b1:termine	0<q7=>
b1:test	1DJCTZ
b1:th	aJJOHI
b1:than	TM:^HH
b1:that	B:RAUV
b1:the	J=?>"p
b1:them	0AV?]L
b1:there	9AKG0k
b1:this	dZ0EK=
b1:three	e@LNK<
b1:through	4@hA8M
b1:ticket	=KiFF?
b1:till	OK7G[S
b1:time	cPEY'C
b1:to	J<7TEf
b1:total	?JKNNb
b1:train	:K]K@J
b1:transfer	<B@LIk
b1:travel	ZJRI7O
b1:treasurer	iNAK<9
b1:treatment	@JQL[G
b1:trial	ILNM@a
b1:tuesday	HMJMDf
b1:u	C;U1Ea
b1:uhr	CIXK@Q
b1:uiterlijk	M9EQc=
b1:uiterste	aBBCED
b1:und	O:6E5l
b1:unit	4HcF<Q
b1:unpaid	_D;IDI
b1:uns	C?H5a[
b1:up	F1[AOO
b1:us	[>4WTD
b1:use	.DHBEh
b1:used	9FjE9D
b1:v	8F:J4r
b1:va	ZCXA3O
b1:valable	?EQ=/Z
b1:valid	EAZC:T
b1:validity	@DFF>a
b1:value	1B9GdU
b1:vanaf	JGAI5q
b1:vence	i3gA3)
b1:vencimiento	]"WA9E
b1:verliert	KJaLI>
b1:verloopt	??UE?U
b1:vers	9<=HTa
b1:versé	=DELFj
b1:vertrag	6@m73E
b1:vertragsende	BFW>DO
b1:visa	W=HJER
b1:void	2CkI?>
b1:vor	7IS<>b
b1:voraussichtlich	;C@KEn
b1:vos	Y34F:Q
b1:vous	WDUFe8
b1:válida	AHdKK=
b1:wage	Z=8K;Q
b1:want	[H2?LS
b1:war	XE?F4Z
b1:ward	?JCNDg
b1:warranty	EIiJH9
b1:was	/E>I<{
b1:we	AZ<?/e
b1:week	IB<><o
b1:werden	Na4C1;
b1:wet	EJ@L?h
b1:weten	DHROW7
b1:when	ae<K;7
b1:which	WK<;dL
b1:wie	_>TU<?
b1:will	TEVH8M
b1:window	ZI6J>R
b1:winter	BKDMGb
b1:wird	LbK>.I
b1:with	M=*AWX
b1:withdrawal	a_<IE9
b1:withdrawn	XI^NI@
b1:without	cLFL@G
b1:wordt	a.3?7e
b1:work	3DNAQa
b1:writ	AM:Z]7
b1:written	aE=GFN
b1:wurde	;>,D<y
b1:y	,M'BOo
b1:year	J<7:>t
b1:yes	@K:G7n
b1:you	c?1K<W
b1:your	U9T>c=
b1:yourself	gKGK??
b1:zahlbar	M<:D@]
b1:zahlung	cHEIIA
b1:zeitraum	?I>KJl
b1:zijn	[C2W9R
b1:zone	CNINGc
b1:{x}	MQWD3_
b1:¤	bNVED<
b1:è	V;]Fk%
b1:échue	J9GHFa
b1:échéance	g-W??B
b1:édité	CECMCj
b2:#	Q@SCH]
b2:%	9F[<<Z
b2:.	LJH?H[
b2::	-;_HSX
b2:;	XE2J_U
b2:a	M=jBNE
b2:ab	9F^KFQ
b2:abo	IJa9ES
b2:abrechnungszeitraum	BM@JGg
b2:accept	PK>J_E
b2:account	VXRE:G
b2:actual	HLfKD<
b2:after	eD-J5J
b2:again	8CEJaN
b2:against	YG^KH;
b2:agre	8FPB?d
b2:agreement	@KaFFE
b2:al	>U8FPa
b2:all	hGJH6O
b2:allgemeinen	KL@JJd
b2:also	iJCF@=
b2:am	7JPJgG
b2:amount	X?FJ@P
b2:an	F=X9PQ
b2:and	SVwO9,
b2:annual	3@.@Og
b2:any	;BVTZM
b2:app	PJ<S_4
b2:are	a:G9?W
b2:as	>aWF:L
b2:asked	PK@H:Z
b2:at	T@TDIO
b2:au	RHXA;R
b2:aura	CdFL1R
b2:auto	WaIbD5
b2:b	Y>@GYM
b2:back	5H6DNj
b2:balance	EW>KCZ
b2:bank	Pb5A_=
b2:be	BMY=HZ
b2:bedrag	LG>B?a
b2:been	XD>Y(W
b2:before	NA<N?c
b2:begin	]LCNj3
b2:bei	V;R@DO
b2:being	_H_JG?
b2:between	9FLJR]
b2:bij	KJVA6a
b2:bill	B@8HBp
b2:bis	>E.Q/m
b2:bitte	cD0WO2
b2:bloccato	>F:GBn
b2:blood	EK@IcA
b2:boiler	W@OFRK
b2:bond	ZKdLD9
b2:box	a<XH?E
b2:brought	9EHK[Y
b2:buchen	SiAGE/
b2:by	GaX:"]
b2:c	9LgKIE
b2:calendar	bK>L>G
b2:call	KC5IXT
b2:came	TJAJ?W
b2:camp	FLDMAk
b2:can	;D/AgM
b2:cancele	FMAaFC
b2:car	@KcMCA
b2:card	ICR=UT
b2:carri	@JLJ@a
b2:case	7H6@[h
b2:certificate	GHWJ@N
b2:change	;G;K[Y
b2:charg	WR;OGN
b2:charge	aUM>]9
b2:check	5WfDKD
b2:claim	:FGC:i
b2:clas	6CaAQB
b2:clear	tJAF93
b2:client	UK?_BJ
b2:clos	IBAH-l
b2:close	fKAY@;
b2:club	MLHH@Y
b2:code	WJXK=E
b2:collect	cR8GK?
b2:collection	<=YJFa
b2:come	BNRB&b
b2:committee	_KDL<J
b2:con	3W_R?I
b2:contract	EH[5EQ
b2:contrat	CJACHf
b2:contrato	HH@?Xa
b2:corso	BDaG>I
b2:counter	jEDHD;
b2:cour	EGOG:^
b2:course	:K9MAq
b2:court	FJ>KaT
b2:cover	9DTC:X
b2:crown	FL>KbA
b2:cuenta	IP<FA_
b2:current	?<UFZT
b2:cut	cK=KCN
b2:d	AGCKHh
b2:da	6];CQX
b2:dal	,=VUa@
b2:dan	NG6IcH
b2:das	[U7a9=
b2:dat	_R9W.H
b2:data	1fTFGB
b2:datum	TE;C;U
b2:day	S=EWRL
b2:days	kBX>60
b2:de	C=IJW[
b2:dear	dCDDAD
b2:debit	aS7H@M
b2:deduction	qDGLG0
b2:del	X:]M<I
b2:delivery	OLaJ?K
b2:dem	QO.JVW
b2:den	<ZWT;K
b2:der	DLS6QU
b2:des	TE;>Ga
b2:description	?FMLMf
b2:di	3QLS1d
b2:dica	=HQGXP
b2:die	D>9HQf
b2:direct	(N9@Vj
b2:discount	:JfKDD
b2:dit	c=]B=@
b2:do	TA3HQ[
b2:door	8G3a;d
b2:dossier	GL>NEe
b2:down	:M=JZO
b2:draw	?I>L=k
b2:du	LCTF8Z
b2:due	P8GCeE
b2:e	K8a>CP
b2:each	L5=JF]
b2:eerste	BZPH>W
b2:effective	?IaHHF
b2:ein	@]IK[?
b2:el	%nA@8S
b2:electricity	=F:FYb
b2:en	@GOLDa
b2:enclos	LOLN?c
b2:end	TAT8AL
b2:endet	[DK_??
b2:ends	?KBJ5f
b2:enter	BNCIDd
b2:er	eU/86P
b2:era	=CDJIe
b2:es	T4?TbF
b2:est	J9U0@a
b2:eur	^BAJ?Q
b2:euro	O4;DBb
b2:every	>J:LdL
b2:example	JL^ZG>
b2:exchange	CKIOBd
b2:expect	4KRJ;b
b2:expir	:G{KF%
b2:expiration	EJhLI;
b2:f	<@LGW]
b2:facture	AHJKFd
b2:fall	_FNE:G
b2:fecha	1[dU>H
b2:fee	T@<HTO
b2:fell	8LCL@h
b2:final	e64H<K
b2:finish	XIQE<P
b2:fino	UHMW@M
b2:first	P<F@WU
b2:fixed	WJ_K^2
b2:flat	:KYM6X
b2:fois	V@DJ[E
b2:force	?KaH>J
b2:form	fMH[S,
b2:four	=KVC@c
b2:free	/>T3OW
b2:fri	@LJN5m
b2:from	S@WOZ@
b2:fue	GI=KDe
b2:fund	aHKK<C
b2:fällig	O]e?&.
b2:für	;H9B?o
b2:gaat	G96BDo
b2:geht	=JK_?N
b2:geld	mC::B9
b2:geldig	KK@BEc
b2:gesendet	GI@G;h
b2:get	Y@NF-S
b2:gets	]P9DWA
b2:give	kJ9H7A
b2:given	GM;Z>]
b2:go	V6SD/R
b2:goes	L]U=2L
b2:good	RAdG6A
b2:got	UKBK?X
b2:graag	aGDES;
b2:gratuita	?J79aM
b2:grundsteuer	eC>HBC
b2:guarantee	EKAMEb
b2:haben	<?8FZa
b2:had	EaFB:T
b2:half	MW6E^D
b2:hall	?J:GaQ
b2:hand	JL=J_L
b2:hasta	WFMi>.
b2:have	=DYNQU
b2:haven't	PJSQ^1
b2:hear	CKAHAh
b2:her	RDIH1[
b2:het	eKBHGI
b2:hire	2DUIHP
b2:his	ZD/CN]
b2:hold	aC1A[R
b2:home	CI>BW[
b2:hour	>M@MEh
b2:huur	CD;IFi
b2:i	P[1FBQ
b2:if	XB;CaC
b2:ihn	aLZB@4
b2:ihnen	CGFADd
b2:ihr	YH.E6a
b2:ihre	L@E0X[
b2:ihrem	aU9JDA
b2:ihren	=HU?[R
b2:ihrer	HF:DT[
b2:il	QHE;aF
b2:im	7G?H?l
b2:inspection	?CaI(V
b2:instalment	AIJLKc
b2:insurance	<IB>Jj
b2:interest	8F7MJq
b2:into	7I7MBp
b2:invoice	UI>KFW
b2:is	ST[HL@
b2:isn't	dLKB7L
b2:issu	KN1NKq
b2:issue	5G3KEw
b2:ist	:A_;d<
b2:it	_JZ6?E
b2:it's	MAlC0;
b2:its	PCP@GU
b2:jaar	JIfCG=
b2:je	@f3D[@
b2:jour	SF:C^R
b2:junta	9C>IVa
b2:kan	JIY=2d
b2:keep	^K;G9a
b2:kindly	QNHFc:
b2:know	NKFPa>
b2:konto	2YHNL_
b2:kündigung	?KPY=Q
b2:la	YP?E;[
b2:laatste	BB[X,O
b2:landlord	^L9G;P
b2:last	C=c6"Z
b2:late	:DCKBl
b2:later	TM:^HH
b2:le	,XYUTG
b2:lease	TD>E=c
b2:leav	J7]?[F
b2:leave	O<RK1^
b2:left	8F3LHq
b2:les	Q@9>TV
b2:lesson	MI>K8Y
b2:letzte	a]>H<B
b2:lieu	G<HLjO
b2:lift	aKPMBA
b2:list	=IAI^S
b2:lo	ZW6ABP
b2:loan	9JZMES
b2:loopt	E2P7:a
b2:läuft	HIbCGE
b2:m	LUE@XS
b2:mail	1EmHb*
b2:make	aLFM4^
b2:me	oH4QQ(
b2:meet	3JEKm<
b2:member	?B>HDi
b2:membership	>H_AFQ
b2:mesi	GFbBHG
b2:met	AF<FDj
b2:meter	BG=GHk
b2:minimum	_KdLK0
b2:mir	WI8PHT
b2:mit	:BPI@_
b2:mois	ITb6?K
b2:money	qJ<GC3
b2:month	SW>9[I
b2:monthly	aJ;G<I
b2:mot	@JHTUQ
b2:move	>IMH2f
b2:moved	9FVE[P
b2:mr	RG/FUW
b2:mrs	5I6HWe
b2:muss	VJ8a;E
b2:muy	I>U^:?
b2:my	aH?>PK
b2:más	U;4^KF
b2:müssen	AIUO;W
b2:n	<ICMHl
b2:nach	XI<J[F
b2:name	[JQLb6
b2:nd	e8IJDA
b2:need	TJ6@WR
b2:net	iIBH>:
b2:neuer	DNFK>a
b2:new	AcPA(N
b2:next	XEa=X5
b2:nicht	CW'a7T
b2:niet	T::YCY
b2:noch	;Ke<,N
b2:noi	VU?Y4R
b2:non	RACY?R
b2:nos	>B6H?s
b2:not	>@X/N^
b2:notice	:IA[<l
b2:notre	HMGNHd
b2:nous	AFL^M=
b2:number	ZLGN2V
b2:nur	?JFa;W
b2:nächste	@P7KJa
b2:o	YEKD=O
b2:obra	FIaJ<O
b2:off	U<KPWL
b2:offer	EH>KAi
b2:office	KH6>VY
b2:ohne	RL9SDa
b2:old	OCIG9^
b2:on	RG5QKa
b2:only	7JSDWP
b2:ons	<I2ZYB
b2:onze	:C>ICk
b2:op	.UPA3d
b2:open	=GIGSa
b2:or	HLZ:]I
b2:order	/_KIKQ
b2:ordinaria	[HDJi1
b2:ore	<GdDFD
b2:original	@MEMDd
b2:other	GLEK:a
b2:out	X75?*d
b2:owe	NH>KC]
b2:paga	mKBHE3
b2:pagata	aM<FEH
b2:page	=KDNPc
b2:paid	aDSB>K
b2:par	Oc6O=D
b2:para	HH8AdK
b2:park	7IADDk
b2:part	EG2VZW
b2:pas	VD7LFa
b2:pass	BJbEDD
b2:past	]J<KFT
b2:pay	OB>E;a
b2:payment	HY8G?[
b2:pension	PG<LA^
b2:per	XNO@5P
b2:period	GEN^;Q
b2:periodo	KC?GEd
b2:pick	9J9D_Y
b2:più	ZH=dE;
b2:place	8KVK[G
b2:plan	87I7Va
b2:plazo	_A2A:[
b2:please	_HRS4V
b2:plus	OD]TK@
b2:pm	FJ=aYC
b2:policy	:@PCA]
b2:poll	@MDM<j
b2:por	OX:C>W
b2:post	WIAL@Z
b2:pour	OJMEg4
b2:prei	DF7G>k
b2:premium	RGgLJ<
b2:prend	@EdGBB
b2:present	JLbMK<
b2:previou	GLCLLb
b2:previsto	?]GKJQ
b2:pric	DL3IHk
b2:price	D5MGDa
b2:print	@JAM[O
b2:prochain	XS=J_4
b2:que	L=XBAU
b2:r	J4/H5g
b2:rabi	ADNFaE
b2:ran	DM;NLg
b2:rata	P6FH@Z
b2:rate	F=FIGc
b2:rd	LD;LGa
b2:reach	bD<IKL
b2:read	GMCNBd
b2:receipt	>LGKR]
b2:receiv	#HJJC~
b2:record	DM2MGo
b2:register	]?[N9E
b2:registration	_KhHC1
b2:remain	OFh?N5
b2:renew	:>VW@T
b2:renewal	LBMP<]
b2:rent	fB7JUA
b2:report	GN=KRX
b2:resident	DL]U=A
b2:resta	INDFGc
b2:reste	=IDb?L
b2:return	:KYIMO
b2:ring	ZJB9h8
b2:rs	lEEI<9
b2:run	,CfGXF
b2:runs	W>UD>M
b2:régler	bIGGDE
b2:s	0EpF75
b2:sale	BE2FXe
b2:sarà	;<=HU_
b2:saving	La@MGJ
b2:say	0G1UhQ
b2:says	UFEJ>V
b2:scadenza	>EkBE9
b2:school	_F=F;V
b2:se	7RZ/>a
b2:season	3HRG;i
b2:second	RF@H2^
b2:see	SI;K6Y
b2:send	aF.C@Y
b2:sent	FL?LNc
b2:sera	<gA@1T
b2:seront	8DZISO
b2:service	:<bA(T
b2:set	D9AJCi
b2:settle	mL:C=6
b2:shop	XHAJ;_
b2:should	QB4G,b
b2:show	BLBNEf
b2:shut	7KcKAC
b2:si	FFT)US
b2:sie	QC:LbK
b2:sign	0G)QMo
b2:sind	^E=B;T
b2:slip	DNTGa>
b2:so	KE;H:c
b2:son	CHiFH9
b2:sono	KJEHIa
b2:sort	hNELB;
b2:spend	8J^FNN
b2:spring	kI?JBG
b2:st	d9WH]7
b2:stand	GJ]J<U
b2:start	PA^F_;
b2:stata	F=CMGh
b2:statement	7LELHt
b2:station	>L<FXY
b2:stato	E?BICg
b2:stay	7HBD?h
b2:still	qEBIA3
b2:storage	FI<KDi
b2:street	4I9I[V
b2:student	>KBNGd
b2:su	]T?@3L
b2:subscription	;ea@I8
b2:such	TJ:H?_
b2:summer	gH8Gc9
b2:sunday	SKDK=[
b2:switch	@CWFJP
b2:t	DG[Z;A
b2:take	i97C7N
b2:taken	Pa8MDX
b2:tard	aM@C]4
b2:tardar	aJJTC=
b2:tarif	>F?KEf
b2:tarjeta	GgIEF8
b2:tax	SBSF;O
b2:te	SJVY7H
b2:teilen	M@AGJ[
b2:tell	7H4]c,
b2:ten	Q:OQaB
b2:tenancy	IL5MJk
b2:term	DAR=KX
b2:termijn	Xe>G<4
b2:termin	kD3FN<
b2:termine	aK9O]8
b2:test	6@XINP
b2:text	>J;DQY
b2:than	QK=>]B
b2:that	GDHaf8
b2:their	NI9CSa
b2:them	SJTI;P
b2:these	Z@]NM5
b2:they	@KeL<D
b2:this	Y7FMNN
b2:till	NFYD2L
b2:time	]I>AGN
b2:to	OB?HWY
b2:top	BYZG>J
b2:total	/9AFFw
b2:transfer	GLaNLG
b2:trial	?GEIJa
b2:trimestre	SK=FaA
b2:trip	DL2MFm
b2:troi	L8LLL[
b2:tu	=Y=KaK
b2:turn	;N>F9l
b2:tussen	@GCNEh
b2:two	=Ag9^@
b2:u	X8'h4Q
b2:un	WJC<A[
b2:und	+A]V5T
b2:une	@aLIFI
b2:unit	H@1HYa
b2:uns	>HXcM5
b2:until	.HRI9Z
b2:up	SAR?+R
b2:us	.CT]<h
b2:use	0EtD0:
b2:used	<IXMLW
b2:uw	'9GMW_
b2:va	SDd;N>
b2:vale	CKfF9@
b2:valid	;FTCXL
b2:validity	@GpG?1
b2:valido	EMgGD<
b2:van	-=cA+R
b2:via	?CDKGj
b2:vigencia	CICGCf
b2:vigor	@JbIBD
b2:virement	:EKMLg
b2:visit	@KNJ^L
b2:vom	AJRG:a
b2:von	;MaLEN
b2:votre	;_DU0U
b2:vous	Y:+Ej9
b2:válido	DMGECa
b2:was	DD;JHm
b2:wasser	JE>LGi
b2:water	UHPG;Y
b2:we'll	b7TH3G
b2:week	a<QF[8
b2:wenn	LIK^=F
b2:went	?==MGk
b2:were	MF8H<b
b2:when	XMGN>X
b2:which	]X7IZG
b2:who	8L=KSf
b2:wie	KGG;TW
b2:wij	?I?@]S
b2:will	AGK@[S
b2:wind	=J[KCL
b2:winter	FMINFc
b2:wird	3Z0C7i
b2:with	>=W@Cd
b2:withdrawal	XD>Fa?
b2:without	aIB=RK
b2:wordt	>a>IVD
b2:work	BIGHaM
b2:written	:N:^WH
b2:y	EVeZI-
b2:year	=B^B;P
b2:yearly	BE@MGj
b2:you're	5E;DUg
b2:your	YQ<@1d
b2:ziehen	XUGKE@
b2:zijn	=E=]<Y
b2:zone	@L?LHh
b2:zu	fIIHF@
b2:zum	gLAKX7
b2:{x}	YTL>DO
b2:¤	RP8D?b
b2:à	U7HKMU
b2:ça	bIWGE<
b2:è	37*@Zi
b2:échéance	b4TIDD
b2:était	6G:IFo
b2:été	?74SAq
b2:überweisen	DJHIJa
b:!	Q[<<dB
b:#	aLNDEU
b:%	aDM<)X
b:.	VaK@MJ
b:;	[]8-cB
b:?	,X0XV_
b:aa	;FKMDd
b:aan	9L;Y^S
b:aangifte	@K;DTZ
b:aanslag	WG?FAY
b:aanvullende	=CS:BW
b:ab	BV2<Ha
b:abbiamo	CB;D=l
b:abbonamento	B<S;:Y
b:abbuchung	aVD?>-
b:abc	:FaICK
b:abende	6G>H5n
b:abgebucht	:bCIJH
b:abgelesen	BIDLIf
b:ablauf	SCfC=9
b:able	VL]C9F
b:ablesung	DC>LCe
b:abo	=CnA5I
b:abona	fJ;?;K
b:abonado	:K8JJj
b:abonará	L<<D;b
b:abone	jGJFB6
b:abonnement	GBTS5T
b:abono	/8w;7S
b:about	);H=c_
b:above	^DZ@.F
b:abre	;BSH=]
b:abrechnungszeitraum	>J9HDp
b:abri	:KA;k6
b:abroad	WK=CaV
b:abschnitt	ML?F]G
b:acaba	R<v?0"
b:accept	T<PSa3
b:acces	4FqA65
b:accident	7EFDDk
b:accord	?IEH^Q
b:account	^R9MAP
b:accreditato	;AB@<o
b:ach	9GFMFk
b:acompt	rSBID+
b:action	<_9I;X
b:active	?GaEAF
b:activity	?K9KGj
b:actual	8=^A:Y
b:ad	FG:]DX
b:add	aH=KNF
b:addebitata	<a=J>R
b:addebito	4v8B>/
b:added	3R2I8s
b:addres	2DMAGh
b:adeyemi	;i;GCE
b:adjust	HNFNCb
b:admission	WJ;B9d
b:admit	5CdG7J
b:admitt	GHFJ@i
b:adult	ACaH:G
b:advance	aB3I=Q
b:af	*jb8S-
b:afschrijv	3p:G@7
b:afspraak	DJ?Ap1
b:after	TC]5;N
b:again	L<FAPa
b:age	?J;I@k
b:agenc	EDAK=i
b:agent	GGABOa
b:agm	KC2A,i
b:agre	SP_@3G
b:agreement	6EbVBN
b:ah	<DH@XZ
b:ahead	eB3EFK
b:aid	3DVAaM
b:airline	AM@IDc
b:alarm	AKB?Rd
b:all	RNL@FT
b:alla	G6b@LF
b:alle	F8?5Dk
b:alleen	>H[TP@
b:allgemeinen	IL?GDe
b:allo	0BcNZJ
b:allotment	RJ[I?I
b:allow	NCaE5K
b:allowance	=KFLMe
b:almacén	CGANEh
b:almansa	aHLLLB
b:along	SGFK6[
b:already	@K=OLh
b:als	kUSR@2
b:also	RMLR]=
b:alta	;>@KFl
b:altri	Q[X:8N
b:amend	IM@NJf
b:amende	lKFMM5
b:amount	fD7E8N
b:an	KK=IT]
b:anche	5ADaHa
b:ancora	3>a1XQ
b:and	OK]D_@
b:ander	8[DSPR
b:anderen	>f8C=N
b:anfrage	MNDNFa
b:anmeldung	9G0?nI
b:anneli	:A<I<s
b:anni	FHjHY2
b:anno	9Na_Q;
b:annual	J:H:_M
b:annuelle	6UL<RW
b:année	8;T=YO
b:another	U8_MN@
b:ans	3>^<WB
b:answer	?F4A:p
b:ante	Y0LYe3
b:anterior	>BLIGe
b:antiviru	CLdKBF
b:antrag	<F^6]A
b:anträge	@H?DcA
b:anual	DLk;N;
b:anualidad	FZhGA1
b:any	N;3MaS
b:anyone	MK<@cH
b:anyth	fBJ>[5
b:anzahlung	aFAG>K
b:apertura	@L=GWX
b:apk	6BMD<a
b:app	R@@[[;
b:appeal	=<27rB
b:appear	EK9KSY
b:appel	_D@K=G
b:applicable	HH=MKc
b:applicant	8M@LBk
b:application	LE'>Qd
b:apply	DG/A^a
b:appointment	1BLFVT
b:approv	G<ICR_
b:approval	=IcL?E
b:apr	aA7E;G
b:apre	G@9>:m
b:aprè	:>_]2D
b:apt	>N<NJj
b:are	]?MGPK
b:area	LMIOFb
b:arequipa	BG@LEi
b:around	<:GD*q
b:arrangement	aEVH>I
b:arrear	;96@<o
b:arriendo	ELdIHE
b:arriv	O@*A+z
b:arriva	SDgC<D
b:arrival	1;,Cn;
b:arrive	L7[:6[
b:arrivera	E?[LJY
b:art	7?D=aX
b:as	MMcD>M
b:ascensor	aINF>K
b:ask	P@E6cD
b:asked	O>1L*e
b:asking	AK=?9i
b:asks	_I9[AG
b:assess	6D=LFo
b:assessment	PF.9bU
b:association	:KDK]S
b:assurance	L?HW@X
b:atención	D?BJFf
b:attend	M?*@aU
b:attiva	DJa;=U
b:attorney	OMcLI?
b:auction	3J;L9w
b:audition	?LCLZN
b:auf	:<^TJP
b:aunt	[N<NMY
b:aura	Ac?IOI
b:aus	+?^P5b
b:ausgabe	=?PJ?a
b:ausgestellt	CJEMCj
b:aussi	B?YF8b
b:australia	BMOL@a
b:austritt	;G?b=V
b:auszahlung	"7/C2~
b:auszug	JKBHId
b:authority	XM]LM=
b:auto	NSNj88
b:automatic	/g6CAP
b:automatically	FT>SAa
b:autopay	(pGC><
b:autumn	I;Sa5S
b:aux	BNN9?^
b:available	P>QA=V
b:avant	V1IaX<
b:avec	hCN@O<
b:avenue	GNIOJa
b:avez	S6GLUO
b:avis	AB<[=]
b:avise	:L>Bh;
b:aviso	F;+a1e
b:avoid	RH9a3Q
b:avon	@G?F?m
b:avíseno	;M9hP;
b:award	IAPD.[
b:away	E7S<:a
b:año	>IOc8H
b:años	GDkDD<
b:b	B3e=aB
b:baby	>B3FDq
b:back	5<N?iT
b:badge	5?o?=A
b:bail	0?XQ7P
b:baja	/?af)@
b:balance	TIYH:R
b:ballot	-I2FiK
b:banco	TfGE=;
b:bank	P^/;LR
b:bar	ZI5C5]
b:barca	?I_U:C
b:barcode	0L;NCr
b:barn	BMDMDb
b:basta	R3Sl-3
b:bay	>F;WZX
b:be	aMQ@NJ
b:beach	BJTM?]
b:bear	^K:LXE
b:because	T>YF9K
b:bedingungen	IK<ZD_
b:bedrag	^?081[
b:bee	SK=Je?
b:been	QD?PTV
b:before	T=OIQO
b:befristet	>KK>1_
b:began	4C/F>y
b:begin	=@NDQZ
b:beginnen	aZDIU<
b:beginnt	AI@J@i
b:begint	D@>FdE
b:begleichen	qFIBJ1
b:begun	WIYH@F
b:behandlung	6KBNIo
b:behind	MB[@WI
b:bei	TYY4HC
b:beim	NE;BNW
b:being	W:KR*U
b:beitrag	GO<GAa
b:beitragsrechnung	4@=E<q
b:bekommen	-HEBYe
b:bel	BK?YFY
b:bell	_I?I8I
b:bellinzona	[G8F@Q
b:below	=a;[WJ
b:benefit	J=aF9M
b:bent	4a4=TV
b:bereit	=DND?c
b:berth	lCDX?:
b:bescheid	ZD1>aL
b:besprochen	D<ZEYK
b:bestätigen	>GYDOQ
b:betaal	tIA<12
b:betaald	L;X<9U
b:betaaldatum	N:ADDZ
b:betaalt	f[6=5:
b:betal	K^^B6A
b:betalen	d9X>O:
b:betrag	[f454C
b:betreff	CJIMJb
b:between	?E<IPj
b:beurt	??:Hf?
b:beyond	6F^E3O
b:bezahlt	3@PIEm
b:bicycle	9KGI[U
b:bien	a;0?8Z
b:bij	7W]YBE
b:bike	?@ZEaF
b:bill	f==H4U
b:bin	:HSHSP
b:binnen	aCY@:;
b:bins	<C5KAo
b:bird	6E7K>u
b:birth	HLDMJi
b:birthday	OKMJ?X
b:bis	E9[TUJ
b:biscuit's	:I9KAm
b:bit	b;aLF:
b:bitte	_==Qf&
b:bitten	YE@=a5
b:bleibt	AIJABb
b:blijft	RRaB3G
b:bloccato	=P6GAn
b:block	)F^FVQ
b:blood	7B3DaV
b:board	B@1BcU
b:boiler	B:O?QX
b:bolletta	DV?KEa
b:bond	F6YK9V
b:bonifico	Z9798T
b:bonu	=EFC[a
b:book	T>A>La
b:booking	?L?LUT
b:booster	:G9HhD
b:born	AH>IDq
b:borrow	[H^A>@
b:both	qE8EM8
b:bottl	=K>HRa
b:bought	K;;E7h
b:bowl	MKWD5W
b:box	B*^YBO
b:boxe	4D=I]X
b:boîte	[W1B;[
b:branch	?D0G[i
b:brandt	SI@LF_
b:brauchen	U>L]Y1
b:break	@@PTj6
b:breakdown	6I_JKJ
b:breakfast	VJ9LOR
b:bremen	CLFMFf
b:bridge	9GFJ?e
b:brief	4CP5Tf
b:bring	o<":DM
b:broadband	EVII9_
b:broker	Z=<Fb>
b:brought	OC>JWW
b:buchen	_k@DC%
b:budget	>KANFn
b:build	P@SF:R
b:builder	LM0F?l
b:bureau	^KDH<R
b:bureaux	GK<W@_
b:bus	L8JDSY
b:busines	VBOB:Q
b:but	aDL3KK
b:buy	8G-C>t
b:buyer	ZE6IbF
b:by	]A?IaK
b:c	SJL4BW
b:c'est	_X_]6*
b:cad	@TEMMX
b:caduca	69d@;K
b:caja	UB=?<e
b:cake	PH8K9b
b:caldaia	AMc@LP
b:calendar	dB2CSG
b:calendrier	;GDHFi
b:call	fDKN@C
b:calle	BKMI>a
b:came	HA1H:p
b:camp	-@*@fL
b:can	P=FHOZ
b:can't	5;b.XO
b:canada	H>a;7M
b:cancel	-?Dl]=
b:cancele	FMAaFC
b:cancell	G<JZ@W
b:cancellation	CA1eTL
b:cannot	aL_J6@
b:canone	Ee+>2P
b:cantidad	bJFJED
b:cantine	UH@C=S
b:car	==]LHQ
b:card	BI[E?Y
b:care	EDe=LL
b:carga	8m<GC;
b:cargará	aQ?E@F
b:cargo	Fc->UG
b:carol	ALFF=e
b:carri	DS8;Yc
b:carry	PGLh1B
b:carta	*t@G/J
b:carte	HNT3>Y
b:cas	BLT<^Q
b:casa	3F68jR
b:case	H8<dAT
b:cash	o=>@"H
b:cashier	]L=L9T
b:caso	@ZJ83_
b:cassa	[GQ>S?
b:ce	3JRTQK
b:ceas	=DsE?-
b:cease	1BzI8)
b:central	>IWU]=
b:centrale	=Ba@4R
b:centre	EIE<Pa
b:centro	<B:EWY
b:ceremony	>KALXV
b:cerrada	CG@I@e
b:cerrado	=D:C9m
b:cerramo	^F:L>T
b:certificate	'Ad<JO
b:certificato	CHII7b
b:certify	;JTLGa
b:cette	b94V5O
b:chacun	?jDIE9
b:chair	NF<IRU
b:chang	>:B;cZ
b:change	":I1x>
b:chaque	9P4>aa
b:charg	Gd#T6Z
b:charge	aJ6JJO
b:che	KT>POS
b:check	LEN<>_
b:chequ	KeAGCC
b:cheque	dN-:@K
b:chez	3?@4^T
b:chf	h47<6O
b:chi	@?KO+j
b:child	aB9SDJ
b:child's	KFXJ?S
b:childcare	GMdME=
b:chimney	;JE??k
b:chiude	>>iF<>
b:chiusa	7J;G;r
b:chiuso	?G7G8t
b:chiusura	DJ=K<i
b:choir	NH]H;N
b:choose	&DR:n9
b:christma	MZ0C-a
b:church	UK?LEQ
b:ci	DN9K[S
b:ciclo	ILaLFI
b:cierra	;9c=1R
b:cinco	9?gD>C
b:cita	7;BDDk
b:city	LH@L@c
b:claim	<N&;bf
b:claimant	FIJKDa
b:clas	>:Z9OP
b:class	]H7I9Y
b:clean	DBMK9d
b:clear	q<A;=B
b:clearance	7HNGA_
b:clerk	TJBF2c
b:client	[A(Y1R
b:clinic	0EDFaQ
b:clock	GK;J]P
b:clos	V<PAEX
b:close	H7WiZ5
b:cloud	;AeC6C
b:club	B9_S6V
b:clubhouse	SK=K^H
b:coach	RB4BL[
b:cobertura	S;eB<C
b:code	:9S:L[
b:colin	GH@J5i
b:collect	Nr"?Y;
b:collection	]X8D2L
b:college	]G^J=<
b:com	L=[<QI
b:come	WUS=DM
b:coming	L:ABAb
b:comme	8XJDaV
b:commenc	2AUF=_
b:commence	7F9FX]
b:commencement	AH=LBo
b:comment	6I1@rD
b:commission	8FBH?j
b:committee	SG89aO
b:communication	]IAH@N
b:community	7JCJZU
b:como	J_>a+Q
b:company	BD8F7o
b:complaint	NI<H9e
b:complet	/B_H3]
b:complete	TI8=aI
b:completion	YE5G>U
b:compra	;DY??T
b:compte	R]&a@C
b:compter	;BNG=i
b:compteur	CE<@]R
b:comune	EE:JBl
b:comunica	ELJaFI
b:concert	=>;FHi
b:concessione	BGdH:E
b:concierto	JIGJaC
b:conclud	9EtE>0
b:conclude	AHiJC:
b:concluye	G=oEE0
b:condition	GDX?JU
b:condizioni	FY9DId
b:conferr	?I>L?i
b:confidential	AH8JAl
b:confirm	FD'DcZ
b:confirmation	>E@E<j
b:congé	;INN6^
b:consegna	HJDMCe
b:consent	7K]@]L
b:constaté	]DGI<O
b:consultation	OJ8K=c
b:content	1EMHRc
b:contest	YN?KF_
b:continue	aJ]NY1
b:conto	0f831a
b:contract	=BbI=Q
b:contractor	9M;?8j
b:contrat	O?^F4O
b:contrato	J;dPBF
b:contratto	:B^IEN
b:contribution	ZA0C6Z
b:controllo	O==<N[
b:contrôle	4Cg6M@
b:copertura	@Ca?5S
b:copi	JH9DgD
b:copia	BJ>IU^
b:copie	?HOF^K
b:copper	_KTKa5
b:copy	4CNAYZ
b:corn	=MINEh
b:corner	ZFPJ?M
b:cornwall	IOJNIa
b:corporation	ZC8H@O
b:correction	,J<Hl@
b:correo	8J2fFU
b:corso	V8o5'9
b:corte	QE:G9c
b:cosa	aaTAU+
b:cost	]M+DPL
b:costo	=ZVF9Q
b:cotisation	7a?JHR
b:could	p@#<AH
b:council	/BJB)v
b:count	a@4COR
b:counter	d=B?Z>
b:country	BMbID?
b:county	SGMK;V
b:coupon	Y@*ECl
b:coupée	AC<J<n
b:cour	4An@P?
b:courier	5F?J=n
b:courrier	7@?g9U
b:cours	8GLJZW
b:course	-D@ERj
b:court	L;];UL
b:cover	H?eB?K
b:coverage	?Ac=Q?
b:crack	SK_LH@
b:crat	;J4_ZD
b:credit	C4TGEa
b:cros	>LTLFW
b:cross	?IGMDf
b:crouch	IJFMIb
b:crown	.EUG_G
b:cs	AMCMJh
b:cuenta	Ol(0QD
b:cumple	KFjHK6
b:cuota	aaH>9=
b:current	D<jDOA
b:curso	4DaGZ=
b:cut	i>)?NO
b:cv	BJMHBa
b:cycle	:>>HIh
b:d	>;YB0X
b:d'auto	:KA;k6
b:d'envoi	>KEKCf
b:d'expiration	@HPIGU
b:d'hiver	GJML>d
b:d'ici	g0GYN5
b:daarom	ZE[G>G
b:dafür	DI4UVT
b:dag	<[X?VD
b:dagteken	BD;JAj
b:dal	.QCUGa
b:dall	HI@C?g
b:dalla	9k5HCB
b:damage	TE@I^L
b:dan	@;W]W?
b:danach	D[VS=C
b:dance	AHDJDi
b:dankend	D@IMLb
b:dann	JP>cW6
b:dans	ZA[N5H
b:darauf	DLCeAG
b:darin	:M@FHg
b:das	IQ_M/Q
b:dass	JD4>_R
b:dat	IaOa)K
b:data	>_O?4T
b:dated	IF>G@l
b:datum	J8AVPV
b:daughter	MG9K@g
b:day	Q?HFVS
b:days	aGV?4H
b:dd	YA>L@a
b:dead	8KcM<H
b:deadline	R3'Lj>
b:deal	9;V?5a
b:dear	L:V<BV
b:debe	g>PR*B
b:debit	T~&<<(
b:debt	eH:IDE
b:dec	@JHN@i
b:december	CDDKFc
b:decide	CL8A7i
b:decir	@INa8S
b:decision	/I<AOl
b:declan	RGG?LZ
b:declaration	;GQDbJ
b:decorrenza	>ATI2]
b:deduct	Kh=KDF
b:deduction	d;2C1I
b:deed	5H>CGi
b:degree	?J7F]a
b:dei	T<1<Gc
b:dein	?JKD:c
b:deine	=E@6>m
b:deinen	:T;DFe
b:del	@6RJXZ
b:delinquent	l</FB@
b:deliver	9D5ERa
b:deliveri	=J>K?k
b:delivery	G?TB+a
b:della	GTNU?W
b:delle	S?:@]L
b:dello	YKaE=B
b:dem	Q@Q;>a
b:demand	aH?H@H
b:demande	>H:BXX
b:demandé	AHGGCa
b:den	JYZ<VA
b:dental	9GUE1d
b:depart	=J<LaG
b:department	<I5FQc
b:departure	8F9JQ^
b:deposit	c=6B4X
b:depot	KM=KP_
b:depui	MB,W/k
b:dernier	57GUBc
b:dernière	V;aH<E
b:derrama	ja7G>(
b:derzeit	JFaHGH
b:des	N4DDaR
b:description	9FJKLm
b:descuento	>U;D=h
b:desde	HL8V1h
b:deshalb	[Ka@8?
b:desidera	:HaJPO
b:detail	C;[@^I
b:detalle	9G>BaR
b:deux	W9cTD=
b:deuxième	a_BKE8
b:deve	WCQa,I
b:development	>M[KCQ
b:devi	:H5FXj
b:devic	@ETHFT
b:devolución	OC;E]J
b:devuelto	9BFMLl
b:deze	M@EYJX
b:dica	8FLZQA
b:dicht	DI?D9h
b:diciembre	@Q=B@b
b:did	0J1JAx
b:die	@LI@Na
b:died	CLHNHa
b:dienstag	9C:@dE
b:dies	A;iY79
b:diese	UEY@QE
b:diesmal	9XCZGL
b:difference	Q^CK>G
b:digital	FJCNIe
b:dinner	BB<FVZ
b:dinsdag	QE7?bI
b:dir	=I@LGh
b:direct	"c+?Le
b:director	[LFJa=
b:disappear	6;dIa:
b:disc	IKaMIA
b:discharg	WF3F:c
b:discharge	YG4HIU
b:disclosure	CLAJHg
b:disconnect	/@cJHL
b:discount	^>L>3N
b:disdetta	;D<l?F
b:dishwasher	<LBL@g
b:disregard	0LILDs
b:district	;K=F2n
b:dit	^DSXE>
b:dividend	,LGLCr
b:do	cVPXS-
b:dob	8D4I;~
b:doc	?MJNNc
b:dock	MNOOa@
b:document	7F=GaV
b:documento	FGAK<g
b:doe	9G8aYJ
b:doen	O64@aR
b:does	cJGMCF
b:doet	6FGXQU
b:doit	=EDZQR
b:dollar	aE>D+V
b:domain	/Cg=>N
b:domiciliër	8i5A6K
b:don't	1AKaL]
b:donderdag	7=;DhC
b:done	6;N>Ng
b:door	T0=Y%b
b:dopo	AC5FbU
b:dos	hT/:BK
b:dose	(<3FcZ
b:dossier	0I:G?v
b:double	0C0DcX
b:down	Y=L>OO
b:dr	<>4CUf
b:draft	]X5CTD
b:draw	P;EGLa
b:drawn	d<<LFF
b:drei	K?dMVB
b:drie	]?cLE7
b:driv	2GRA^M
b:drive	6DYAIU
b:driver	?KDI[X
b:driver's	LN@CQZ
b:droit	>D]R?I
b:drop	[0K6WF
b:dt	a=9G3S
b:du	@BCLBo
b:due	Z:ECcF
b:dues	V]:F/H
b:dura	CJnC=6
b:durante	JJELAd
b:durata	:E{=9)
b:dus	Y[SQY4
b:duty	[H>B>Q
b:dès	>?UD2_
b:débito	:o6C=7
b:débité	5mDJK7
b:décembre	;C<Hh@
b:défaut	_J@Z=J
b:délai	S?ZV8E
b:déposer	XF<D]C
b:día	WIU](C
b:días	T<[J<K
b:e	aNW;NB
b:each	Y[,CSF
b:earlier	7J^@NU
b:earliest	BG2CW]
b:early	0B<DHt
b:earn	2ERG:a
b:east	ZNIN=S
b:easter	)HV@Ya
b:eat	BK=I9h
b:ecco	HH@MDg
b:edition	@IHMGd
b:ee	<JBE9n
b:een	"FQ[E[
b:eerst	<e<D7S
b:eerste	RaL<KC
b:efecto	<<K:3i
b:effect	;Ab?6M
b:effective	J>DB<a
b:eft	WD>J5U
b:eight	CHKG;h
b:ein	KNEh8E
b:einddatum	:9yA8)
b:einde	ACqT?+
b:eindigt	89_?>O
b:eine	d=EI0P
b:einen	[STS:G
b:einer	UH[S?0
b:eingang	bE>?AR
b:einlösbar	9B_?6O
b:einschließlich	VBCaO5
b:election	6IPJ7a
b:electric	XIJL:Z
b:electrical	GLQM@]
b:electricity	2C_ALK
b:elle	KXQD/R
b:elternabend	BI;IYS
b:elterncafé	BHDJaG
b:em	.<X@>]
b:email	3ES^VF
b:embassy	UKAH;[
b:emergency	@LRLJ^
b:emisión	<G<KAs
b:emissione	BF9KCi
b:empiezan	GG@IMa
b:employer	&I7?<~
b:employment	@HUH@U
b:empti	aH9E]@
b:empty	NDO<DX
b:encaissé	8JMONh
b:enclos	HJ.FaU
b:end	P?QY3Q
b:ende	O;]G8O
b:ended	;C9>9r
b:endet	F4aYN=
b:ending	HJj=:C
b:ends	16v@5B
b:energy	a?BA6P
b:enero	Mj>E9A
b:engineer	+?7GgQ
b:enjoy	0EaC4c
b:enrol	GL:BXX
b:enter	6IPES[
b:entgelt	=E?GIg
b:entitl	5FTKAc
b:entièrement	IJDLDa
b:entre	533ANk
b:entretien	6@I?cD
b:entri	cGF?a,
b:entrichten	dKBHD=
b:entro	h96a^(
b:entry	U@_CHB
b:envelop	SI7K8]
b:envelope	rK<HB2
b:envoyé	@K>I>n
b:era	389C:v
b:erfolgt	7WDIHc
b:erhalten	+=SEBn
b:erinnerung	BEFDEb
b:erste	K]*A4a
b:ersten	hDFE;=
b:erstmal	<ae6C1
b:es	R2IaUI
b:esce	EB=J=h
b:escrito	GH5SWW
b:espace	BHP[=F
b:essensgeld	?^HIDM
b:est	G8OGP[
b:esta	PCR>5[
b:estar	UG4BYP
b:estará	DIEH?g
b:estate	KJAJ;[
b:este	HB:Y[O
b:estimat	3EEEX]
b:estimate	2K,G=w
b:está	:Ai9@N
b:et	=[=.jI
b:eur	mT">(D
b:euro	ee%H"K
b:even	USOX<K
b:event	@KTK_C
b:every	S9;=Ma
b:everybody	IGYF:[
b:everyone	LJ:G6h
b:everyth	RJ6C7i
b:ex	1H8E>q
b:exam	JA4C^M
b:examination	LE-GaP
b:example	.=e]2@
b:exces	^H<IIL
b:exchang	>H5KCm
b:exchange	5B4H9s
b:execut	BK>KEf
b:exemption	<EiKE=
b:exercis	6K4IBr
b:exhibit	@L<LFg
b:exhibition	=L/I=s
b:exigible	l;?IC8
b:exp	(1t:.8
b:expect	T:;<"e
b:expir	6:a@8Q
b:expiration	.=iD<B
b:expire	<6b@a@
b:expiry	">rA;D
b:extend	XDV4=L
b:extension	YJ<LJ[
b:extra	O7OEVR
b:extraordinaria	XI?KGW
b:eye	CJ4M[_
b:eén	YBUY8C
b:f	N:R?YK
b:fa	VS<A9Z
b:facciamo	GGAJ?f
b:factura	LY4<g?
b:facturación	BM:H^R
b:facture	JB=CMc
b:facturée	KMFNLa
b:factuur	U<VGCT
b:factuurdatum	DEFKDh
b:fail	1ESGBo
b:fair	KF1KTa
b:faire	eG8XQ2
b:fait	8AA>0q
b:fall	g8WJ:<
b:famille	FHSB>W
b:family	MBVI;Z
b:far	7HjF>F
b:farm	?FEFMd
b:farmer	NG@KBW
b:fast	;K;MZV
b:fattura	KISD;U
b:fatura	.DDJBr
b:faut	hJ@FF9
b:februari	Xb>KH9
b:february	cGYH<<
b:fecha	U?7OJZ
b:fed	9KFNLj
b:fee	eV7>;J
b:fees	~;<?)0
b:fell	9GHJ;j
b:fence	7D8F7k
b:ferme	aH?JDO
b:fermé	GGOJ=a
b:fermée	GGCLEf
b:ferry	SJ7A8g
b:fest	cATG>C
b:fibra	9F_KES
b:fibre	T@6K>c
b:field	4EPFWS
b:figure	Va@KHJ
b:file	5^@;aW
b:filed	5JDFaT
b:filing	FH2Hh<
b:fill	O?8H_L
b:fin	D6XMOK
b:final	gDN<FA
b:finaliza	FHhGL8
b:financial	;KQLJX
b:find	>Ha:?c
b:fine	kA':FF
b:finisce	;TvA7(
b:finish	9:r<"K
b:finit	?@s=:.
b:fino	N4WUFL
b:fire	<HcJ8F
b:firm	RIGI;U
b:firma	i8+SDA
b:firmado	YHK>[D
b:first	[Y.?<Y
b:fiscal	@L?MIh
b:fish	TKh?E?
b:fissata	GADEcF
b:fit	UKeH:?
b:fitnes	DMAMFb
b:fitt	L@2E2n
b:fitter	PJ;LAb
b:five	]G?@[D
b:fix	_EfE65
b:fixed	8Ao<IA
b:flat	:BS>ZW
b:flight	9H5J,~
b:floor	:I2J9w
b:flower	AM?LaV
b:flu	:L9JaS
b:fly	4AW?ZS
b:flying	YD<J;V
b:fois	MbKCSB
b:follow	T>)BPY
b:food	3EGIMk
b:force	3BbA2N
b:forget	2ITK5n
b:form	?LJPaF
b:formule	B>NX9a
b:fortnight	X_8JEF
b:forward	IF>CbJ
b:found	]@4a:J
b:four	Q>V>:V
b:fr	F^*@h<
b:fra	GHCK=h
b:fraccionado	b]MNM2
b:frai	BA3L_W
b:fram	8D_G<J
b:frame	HMjMK6
b:frau	8@?DNg
b:free	9>V6Ga
b:freiburg	DKBMGe
b:freitag	ZC6R^C
b:fri	W:(G^C
b:friday	T8aQRE
b:friend	9HcD5R
b:frist	c?GL8N
b:front	_HGH<S
b:frost	ZF9K=U
b:fue	BC:A@k
b:fuel	JIRL=V
b:full	d/LQAI
b:fund	Y:X8"R
b:funeral	BF?G5i
b:further	L<OCHW
b:fällig	^LS=O8
b:fälligkeit	W/TA1M
b:fälligkeiten	lDIKJ<
b:fälligkeitstag	T@@H@V
b:fête	^LLK>X
b:für	VDJH?X
b:g	<C]E:S
b:gaat	LiA:,K
b:garage	YAQU-K
b:garanti	7RW8=R
b:garantie	9?p@59
b:garantía	DH[G;N
b:garanzia	@DRAB[
b:garden	8=?=.p
b:gas	8AHDXZ
b:gasto	W<9=]K
b:gate	ID[C)W
b:gave	?E]C/V
b:gaz	EOKOIa
b:gb	GAqJ91
b:geb	CF?MBl
b:geben	?FZ[H6
b:geboren	HHEJEg
b:gebühren	O9HGIV
b:geen	[:YGUB
b:geht	NNeP&D
b:geld	qR6'-G
b:geldig	DEL<8]
b:geldt	<GD<=f
b:gemeente	X@5C0g
b:general	;JFKfC
b:generat	@IDE?g
b:gennaio	aA=KEI
b:geschlossen	@GjA3=
b:geschrieben	=I@LGh
b:gesendet	GI@G;h
b:gesloten	AFBF3p
b:get	X;M3NR
b:gets	tHN=K4
b:gett	:@=M]Q
b:gewohnt	?cLLJ?
b:gezahlt	;GZHIY
b:gibt	TG5?XU
b:gift	@Z.@/g
b:gilt	Q?b/*L
b:giorni	W@>:Aa
b:giorno	DS^I:N
b:giovedì	>B=Vg>
b:gita	:I9CgI
b:give	_?I]O;
b:given	a??R"[
b:giving	=IW[5T
b:già	[>3?1^
b:gli	_G;G;U
b:go	TaJ?2Q
b:goed	CFL97j
b:goes	JcA=#Y
b:going	R:LG;Y
b:gold	AAEH@e
b:gone	*Ac@1S
b:good	J;eA=H
b:goodbye	2GbK@M
b:got	Q9]>^>
b:graag	dCP5X1
b:grace	sB.a7*
b:grand	HMJN?b
b:grant	7:d=*W
b:grateful	pMIK?1
b:grati	6=;2Oo
b:gratuita	7B64Ta
b:gratuite	5H65W[
b:grave	cN^NN5
b:green	6I^JXH
b:gros	7G4KGl
b:ground	^[5H8F
b:group	9KIH<d
b:grundsteuer	eC>H@E
b:gst	5W7Y<a
b:guarante	4ElD8=
b:guarantee	8FhG?@
b:guest	5JVF9[
b:guthaben	8DCHIk
b:gutschrift	;AEMDk
b:gym	6ZiJD?
b:générale	?G>DTV
b:gültig	AF[@7S
b:h	R?X0CS
b:ha	@9QJ@b
b:haben	R5NSLO
b:habitation	DGaCFK
b:hacerlo	<G]]?A
b:had	3T/OCu
b:haftpflichtversicherung	1MLONp
b:hai	^K9KCV
b:half	nK.EP@
b:hamper	4_@MD_
b:hand	O;APTS
b:happen	ka=G@0
b:harbour	R6VU0U
b:hard	;K:e;S
b:hasn't	lH2T0A
b:hasta	R*]YM?
b:hat	.NV44k
b:have	S?MQZD
b:haven't	DAd[I=
b:having	VK>DaD
b:he	U?'<YO
b:he'll	MGaJ0R
b:he's	hG<IT>
b:head	UE?E8a
b:health	(Z?=kP
b:hear	E>8TaR
b:heard	VJWE<N
b:heat	]HOF9I
b:hebben	@UZ4;Z
b:hebt	;<4AaY
b:hedge	9I8>Yc
b:heeft	0:W>8[
b:held	Z>%DF]
b:hello	+EaE=Q
b:help	f@AF<F
b:hem	>?AF8m
b:hemo	AGDLJg
b:her	Q;17Gk
b:here	YB[=JG
b:hereby	HKaE9K
b:herinner	HHFLFb
b:herr	=F;FdI
b:heuer	aA_D=>
b:hi	S4QAPQ
b:hier	_H6]7H
b:hiermit	]HQ=UF
b:hierover	BBAIBi
b:high	KMGLBa
b:hij	?Q>F5l
b:hill	;JBLDj
b:him	DC<@V^
b:hire	[8c?2?
b:his	K<I:SX
b:history	3=>J][
b:ho	>HaEXA
b:hoeft	5Y=:Nd
b:hogar	9EFKLg
b:hold	T:d7P?
b:holiday	XG<C/[
b:home	>?>FVf
b:honour	NF^E:G
b:hope	QJ9J5a
b:hospice	ME>H^I
b:hospital	c@bD0;
b:host	>=_H7N
b:hot	@EVD?T
b:hotel	^9-DVJ
b:hour	6G9FHy
b:house	SA_A7K
b:how	:aRMXF
b:hp	JK;LMd
b:hrs	=HVJ]G
b:huidige	JId?;I
b:hurry	VFBH?[
b:huur	NQNC<X
b:huurovereenkomst	HJYK@P
b:hygienist	AJ>LXM
b:höhe	WZ=HDI
b:i	MIKB9]
b:i'd	zJ9FN(
b:i'll	QB3A-a
b:i'm	)D/A3~
b:i've	TFCH5^
b:ich	a8;L<X
b:id	:DGBbU
b:if	W@CFaJ
b:ignore	"G;G5~
b:igual	fB?KF=
b:ihn	]aUA30
b:ihnen	A4;3^d
b:ihr	/7m4CO
b:ihre	J6VQSO
b:ihrem	RaJG9<
b:ihren	G?RZVD
b:ihrer	)<TCVY
b:ii	^V3F6I
b:iii	eSCKA7
b:ik	O?2?Sa
b:im	;I]HJR
b:importe	YL:?6U
b:importo	Kh;B==
b:incasso	Ih?I?;
b:inception	XL7HEa
b:includ	P8LVJP
b:income	?IKFfP
b:increase	1C@LKs
b:info	=C_GY@
b:inform	=MGFRa
b:information	;][F9E
b:ingangsdatum	HHHLBc
b:inicia	C7^I?K
b:inicio	@C5DT]
b:initial	ULgNN2
b:inleveren	;Bf4Z-
b:innerhalb	e?<WD@
b:ins	ELINMb
b:inscription	=F>BaP
b:inspect	3EQE9j
b:inspection	,7^<GW
b:install	;=9HAr
b:installment	J6HLHa
b:instalment	bX3F?H
b:instead	DF0Gad
b:instruction	7J6j<D
b:insur	KHQC:W
b:insurance	'Al;DP
b:insurer	<GF=8k
b:interest	X5KC4X
b:internet	:FMGAd
b:interview	=H0DZZ
b:into	D<=TJb
b:introductory	1FhJEA
b:inv	:ICKGp
b:invece	WBOT9T
b:inventario	6E4Fa_
b:invit	DL@LK]
b:invitation	EK9HQf
b:invitiamo	jKFCI7
b:invoic	XK>J?R
b:invoice	SA9ICa
b:io	4H9>6o
b:isn't	^BaN8@
b:iss	@KSLGU
b:issu	'EFA3~
b:issue	ECHF4h
b:ist	S/]5aC
b:it	c>aDJ>
b:it'll	/eQDQJ
b:it's	WOf=X0
b:item	1@EEhL
b:its	AN[?6a
b:itself	aY?O/P
b:iva	)kb=<8
b:ja	:[[>8Q
b:jaar	5GlKH>
b:jaarlijkse	@8QC@b
b:jaarnota	GF5GAm
b:jab	<IEEYa
b:jahr	fHDM:D
b:jahre	EGqFC/
b:jahresbeitrag	Ng=U@4
b:jan	TDKJ@R
b:januar	Pb^D?5
b:january	M?@INZ
b:je	TPQ+FX
b:jetzt	FYP67W
b:jeudi	CG@HUT
b:jeweil	Y]RQJ5
b:jo	@DQK?[
b:job	;GVJA^
b:john	:NCMKj
b:join	IBB@+o
b:jour	Q=H1aK
b:judg	DMDNDg
b:judge	XL=IBQ
b:judgment	:MJOKj
b:juev	@E?JeE
b:jullie	:@R6YU
b:jun	iB;F@<
b:junior	aE<I:J
b:junta	A7-AhT
b:jury	?HVHYM
b:jusqu'au	E>T]GL
b:just	HLN]aA
b:k	G<VF6X
b:kan	.;Ga^?
b:kann	9IN1cP
b:kantoor	YALM3T
b:karte	8NH;9d
b:kaution	S?:C@Y
b:keep	dOZ3L:
b:keer	^_8@3I
b:kept	LG9FSa
b:kes	aGCNCC
b:kestrel	AJ8JRc
b:ketel	BJMHBa
b:key	Q?[=a7
b:keys	C@k;S6
b:kg	VD9I@U
b:kick	[>?I>X
b:kids	HBBJ<a
b:kindly	_BN:Y>
b:kit	WG<K<^
b:kitchen	TD@>aK
b:kl	ZI<K?Q
b:km	9J;J;s
b:knock	bEDK>J
b:know	9DVYc/
b:kom	FHEG>h
b:komen	aB>H4_
b:kommt	P?*:hC
b:komt	W8@7aK
b:konto	aS/U;A
b:kontoauszug	CLGLJf
b:kontrolle	CI?KcC
b:kr	cF<J?B
b:kraftfahrtversicherung	DJKLGc
b:krijgt	5<:<2x
b:ksh	fE8J/G
b:kun	IIEHa@
b:kundennummer	CJFNMg
b:kw	;BLLMh
b:kwh	6>_JGU
b:kx	?KOMJ[
b:können	-G[HWB
b:kündigen	EAcU1=
b:kündigung	:FKc*Q
b:kč	dEBJF>
b:l	F;=G?p
b:l'abbonamento	7TUM;V
b:l'addebito	D[?GAS
b:l'agence	LG>W[D
b:l'anno	BQM9aI
b:l'année	X=TL/L
b:l'assemblea	HIFJg<
b:l'eau	JLDK?e
b:l'ultima	3[b@4>
b:l'échéance	[Bd<E7
b:l'étude	eFBJ=C
b:laat	2=XWY1
b:laatste	TIUaC@
b:labour	:GdE6I
b:lads	QLYM>M
b:lady	YL;KCR
b:lamb	]H7K:T
b:lamp	<J<L[Z
b:land	NB/AW[
b:landlord	WA7=0a
b:lane	MEHF2d
b:lang	PB<C5j
b:laps	4>e<8K
b:lapse	3G^G@L
b:laptop	fGMLG;
b:larkmobile	CF;IBp
b:las	;5CDTc
b:last	BMX?KU
b:lastschrift	9MGJHa
b:late	[I>="W
b:later	c7MRW7
b:latest	gCD7IC
b:laufend	;EbHEC
b:laufende	CCt:81
b:laufzeit	AGm<@8
b:launch	<D7Kb[
b:lausanne	IKFLFa
b:lavori	4F=B=o
b:law	YFHH>V
b:lbs	GKELDb
b:leaflet	IM;MKi
b:league	AJEJBa
b:leak	7GUHDa
b:lease	=H]IEN
b:least	DFU>IX
b:leav	IP8.Mb
b:lector	HK<KFd
b:ledger	[I=JEM
b:leed	BJ9K]P
b:left	JOb?8M
b:lei	=DOBcF
b:leistung	8FLKKi
b:lena	JL_F8T
b:lens	GDYH?W
b:lent	@M=M=j
b:les	QU%>M[
b:less	[K=HXG
b:lesson	B8KW^S
b:let	MAaLh)
b:let's	oGBC54
b:lets	;KlKC7
b:lettre	=GMk69
b:lettura	?G<Ag@
b:letzte	Z_+0LK
b:letzter	KJSZ0H
b:level	CK]N>N
b:levy	hD7JAC
b:ley	AF3D;s
b:li	QB@7PW
b:library	5ESFV^
b:licence	=CjH0F
b:licens	:HSBJT
b:license	MNaNMC
b:lieferung	^CWH:H
b:liefst	]J<9d5
b:lieu	9T1CP[
b:life	PK_EY4
b:lift	T@BD.a
b:ligne	[86@RV
b:ligt	;?6<Sf
b:like	pAIJ^)
b:limit	NAFF9a
b:limite	a<Z]91
b:line	+@^:0Y
b:list	"<C6aa
b:litr	:NDL5n
b:little	6FWFMa
b:live	MDRF5X
b:llega	@DaF:W
b:load	GQ?C2f
b:loan	gBCBOA
b:local	@?=I>o
b:location	^EeVD/
b:lock	"1c:e?
b:locker	+Ej:SH
b:loculo	CJ]K@M
b:lodg	@3DAbX
b:lodge	XI5EaM
b:log	BN@>]T
b:loi	DJBKDf
b:long	THRaX?
b:longer	MFc=LB
b:look	<84:ad
b:loopt	?Pa+3I
b:looptijd	FKiMI8
b:lopende	GCoHA0
b:lorry	SFOL8W
b:los	^M8INO
b:loss	=KILDe
b:lost	PBXB<Q
b:lot	hD5IJA
b:love	ZL?HSE
b:low	:LKMYU
b:lower	:HaJ=M
b:loyer	YQ0?<U
b:ltd	MM=NHf
b:ludlow	JL@LHc
b:lump	X5=KH[
b:lundi	<G9a3j
b:lune	GBNCaF
b:längsten	[AY=:N
b:läuft	=?|553
b:lì	FJDNFe
b:límite	[>>^@C
b:línea	NG=XFY
b:m	=?fTBD
b:ma	A@(TaT
b:maak	kD<;Q0
b:maand	9_QPAJ
b:maandag	CD8XTS
b:maanden	/HmB6A
b:machine	AGHHDb
b:madame	BG:IaN
b:made	??:AUl
b:maestra	QI;Ac6
b:mag	aA]F9F
b:mahnung	=EAKAl
b:mail	H8QVHS
b:main	?H4^?_
b:maintenance	WA9HET
b:mairie	^F9B;U
b:make	f:D4JI
b:maken	HJ@<[X
b:malgré	DJHMKf
b:man	KAQ?WP
b:management	PC9CRW
b:manager	>;A<Ee
b:mandate	??BJRd
b:manufacturer's	FM;LKg
b:manutenzione	DJGK(t
b:mar	XC8G;T
b:mardi	<?5DbK
b:margaret	Y=cG8F
b:mark	?HJ[;X
b:market	THXI?K
b:mart	M@1=S]
b:marzo	a=WIFA
b:match	4C6HUb
b:maternity	;JOMJb
b:math	7BIJaH
b:matrícula	jH?<DF
b:matur	M@g?2C
b:maturity	A>r>33
b:me	k:?MDC
b:meal	aLUBS>
b:mean	cPaBV&
b:medical	8EEAiP
b:mee	DL]@]<
b:meer	<I3[TT
b:meet	J>1ET_
b:melden	?H95dU
b:member	]T=?KQ
b:membership	3<cM4O
b:mend	=LXJ<X
b:meno	3Q3_;e
b:mensual	9YRCDS
b:menu	499IMn
b:merci	ZE0Rg3
b:mercoledì	V@9S[G
b:mercredi	@DNIfG
b:mes	Za3cW0
b:mese	?Nb.HL
b:mesi	4RiI'I
b:met	?TLX=Y
b:meter	3@FCRb
b:mi	E:-a%e
b:midnight	VB[D7K
b:miete	aJU@7?
b:mile	8EQMFV
b:mind	TDS@QK
b:mindestlaufzeit	@?oDE6
b:mine	@MGLe?
b:mini	CB@MKe
b:minimum	LEoC@<
b:minut	7G7KY_
b:minute	?LDHQZ
b:mir	nF.LB;
b:mise	9E<I>p
b:miss	o=1<ID
b:mit	<VUDaE
b:mitad	[^?H?7
b:mitgliedschaft	?Jc>CM
b:mittwoch	]B8U[=
b:miércol	@G:Uk5
b:mme	RGK@=Z
b:mo	3:6aRY
b:mobile	N?PE8]
b:mobilfunkvertrag	INaTJ@
b:mode	Ab?FDO
b:modulo	1H:MeF
b:moet	j6(QIC
b:moeten	@?QW2Z
b:moin	:C^49Y
b:mois	(aeQE8
b:mon	U9.MhA
b:monat	WYM>HH
b:monate	6>g^9<
b:monaten	ILaEKB
b:monday	UO0FQY
b:money	~:01&=
b:monitor	<IlKD;
b:montant	=p;FG:
b:monteur	9C>Ch@
b:month's	U;N;9_
b:monthly	cM>:1J
b:more	7TNJGa
b:morning	ZJAN@O
b:mortgage	P;T?2Q
b:most	AH>L]X
b:mot	-=kVG@
b:motor	.CUC=]
b:move	9=M>aX
b:moved	*9@B[g
b:mr	]?3=SS
b:mrs	J?<A@i
b:ms	O?RGOU
b:mulhearne	=F@KFm
b:mum	@KDEKb
b:museum	7HGET_
b:music	LNUa<F
b:muss	XA/aGJ
b:muy	Q<S]:<
b:my	V;<aLS
b:más	XQ2aCA
b:möchten	NGZWG7
b:möglich	8D6]N_
b:müssen	?]QCML
b:n	XCGB9X
b:n'est	_?cA4<
b:na	O?a[1C
b:naar	69B[:g
b:nach	S8G;MW
b:nacht	LLHMDc
b:nachzahlung	Z<JMLR
b:nada	6aXV5@
b:name	:<K:pE
b:namely	fMKNH<
b:namur	II>MFf
b:national	@L>LEf
b:nature	CJFLFa
b:nd	N[9FBO
b:ne	;MUI:Z
b:near	BL4:aa
b:nearly	>JbNKM
b:need	PGMYT?
b:neft	AMLOJc
b:neighbour	<L=H?k
b:nel	VDWE:N
b:nella	DKFH;i
b:net	c>6D=E
b:nets	VG6I9X
b:netto	cBEJIJ
b:neu	AUSG>T
b:neue	a8S7CV
b:neuen	NP_P3C
b:neuer	BZEI=X
b:new	5YH@Hb
b:ni	@K^A<Q
b:nicht	POAa4S
b:niet	H@8cBX
b:nieuwe	-b+T_K
b:nieuwjaarsborrel	IG=@k8
b:night	L<AAdI
b:niks	=:=96o
b:nine	CE:IBf
b:no	>D<WOb
b:noch	CAd1LH
b:nog	(QDY]N
b:noi	L^/].R
b:noleggio	AWaGHB
b:nominat	;IJNIg
b:nomination	4J;=dI
b:non	X4Jh/F
b:nonostante	DKFJEc
b:noon	[CRRS<
b:normal	HaOD2W
b:normally	:K6I;l
b:nos	&KaJ8]
b:nosotro	3CID5l
b:not	K:VFIV
b:nota	C]BJ9Q
b:note	P84U<c
b:noth	?L=A'o
b:notic	=G]K=V
b:notice	5?5rDa
b:notre	T<Y>HM
b:nous	WC<_SB
b:nouveau	=Y5E9^
b:nov	FMHONa
b:novembre	6=@FZf
b:now	Y9U><L
b:nr	6?[LEW
b:nu	OKhFD1
b:nuestro	:C_[CC
b:nuevo	@?/<Sl
b:number	Z8D;dE
b:numero	8;^>*X
b:nummer	AH5GRb
b:numéro	<JrCD3
b:nuova	@>WF<a
b:nuovo	;RA]CW
b:nur	5=HeDV
b:nurse	;LFBDf
b:ny	fDNNL<
b:nächste	DIZ:RI
b:número	X]MHB<
b:o	U9@p6G
b:oben	IFDMKd
b:objection	+H4:{/
b:objet	EJJAGc
b:obra	:CHBMa
b:oder	aL?aL5
b:off	OQQ[>J
b:offence	,E3F;|
b:offer	0D3DTq
b:offert	PD??9^
b:offic	CNFNIf
b:office	NA9T]R
b:officer	<JHEaM
b:offre	BB?E;j
b:oficina	?HAC7n
b:og	FHDKGc
b:oggetto	8BNGWS
b:ogni	:>PD<i
b:oil	N@=KUT
b:ok	>=;LGn
b:old	3MB>8o
b:om	0;I[/Z
b:once	^Bf>M4
b:one	kILPA?
b:one's	1@[B4b
b:online	U74J_L
b:only	??]KNO
b:ons	<:GHTa
b:ont	CJJF<e
b:ontvangen	H?=KW[
b:onze	NA(3Oe
b:ook	79WP1e
b:open	I@@B][
b:operation	HL>IQ]
b:ophalen	HKA@XU
b:opname	KNKOFa
b:opt	5;2LhH
b:optician	JNbM@K
b:option	HO=KVY
b:opzegg	FJ9_:U
b:opzeggen	AFMk'5
b:or	XD?]9T
b:orchard	OI;J?c
b:order	MXB?/b
b:ordinaria	UA;Dl7
b:ordinarie	i=CKL:
b:ordinary	6G8M?r
b:ore	4Eba2A
b:original	9J=KVg
b:other	[=W@IH
b:otherwise	TaRW6<
b:ou	]CXVP%
b:our	NA+BAx
b:out	<TK?Na
b:outage	GL9M>j
b:outside	3GPI1a
b:outstand	aG6KPE
b:ouvert	BGRF:a
b:overdraft	8AdIFO
b:overdue	SB<J6^
b:overtime	3J?Fbc
b:owe	hA0F4J
b:owed	Z<8E3T
b:own	:J9GMh
b:owner	_A3BYJ
b:p	?>G>]U
b:package	TBkE>3
b:paga	c<F2Z9
b:pagada	:=MGBf
b:pagamento	8QAFEh
b:pagar	qF<BB3
b:pagare	^DHX=D
b:pagata	W;QB@R
b:pagato	J?,:;m
b:page	<?AHaX
b:pago	Ob1A<H
b:pague	oG6===
b:paid	WCPD;a
b:paiement	Pa7@EM
b:paint	MF<L<a
b:painter	:K9L:m
b:pair	=LELIh
b:palestra	J@CFEb
b:panel	<F>a6a
b:panne	GL;DBg
b:panto	FFAK4g
b:papel	XHD?]B
b:paper	1D]7XP
b:papier	>TPE9^
b:par	<eBbBA
b:para	a.1^TK
b:parcel	EG3ENi
b:parcela	TDD_<J
b:parent	T>HK@[
b:parish	_IHI6V
b:park	M?HHYR
b:part	i@3M5N
b:parte	9bY@1L
b:parti	OBNH:Y
b:partir	EJNU*Z
b:party	8F;AOi
b:pas	PSAM4Y
b:pasa	7N7EgI
b:pasado	]>4GXJ
b:pasaremo	=hIMK7
b:pass	28vJ,A
b:passa	ZX3?a=
b:passe	8b9I]<
b:passera	8B9Fn:
b:passport	+B8@la
b:passé	5?UD6]
b:past	_AgD93
b:patient	QCJF0]
b:patiënt	INHOJa
b:pay	fF=D7W
b:payable	^<0D<V
b:payer	dVS798
b:payez	g=<=6F
b:paying	]>9;OM
b:payment	Wc1?2W
b:paynow	aIIJ;K
b:payroll	7?ABXl
b:pays	B=1E7j
b:payé	Wa;IBJ
b:pec	FJC]@Y
b:penalty	cHBD@H
b:pencill	9J@KCi
b:people	3HVFFa
b:pequeña	FM[U??
b:periode	?EG?>f
b:periodo	O<[@4R
b:permanecerá	EM@I@g
b:permanencia	>FlKI3
b:permission	9HPFHZ
b:permit	=FqAL6
b:permitt	6GJK8m
b:personalauswei	KLaJG?
b:peso	AFGKJd
b:pet	C?P=EZ
b:peux	gIAF?>
b:phone	U@DKUQ
b:photo	BF=EfH
b:photograph	2L8Eo@
b:piano	RCWB0O
b:pick	1Y?<^^
b:pie	aI?Ea:
b:pileta	>E?FAk
b:piscina	GK=JCh
b:pitch	XFbF>?
b:pizza	?HAKbJ
b:più	N:RZ0P
b:plaat	Ca[>D@
b:plac	6>8=Vb
b:place	MKg=N@
b:plan	HFacT7
b:plann	>^5?<[
b:plant	9I>B8l
b:plate	2BUF:^
b:play	PGSH6R
b:plaza	3>V@8e
b:plazo	H/TPOR
b:pledge	lA9KC9
b:pls	jJ>IO2
b:plumber	HJEI<b
b:plus	SHaYI6
b:podrá	=G;?aR
b:point	)@:BMo
b:poli	3=a<=M
b:police	;HXG[H
b:policy	7FdE=O
b:polizza	W;MIHQ
b:poll	9H;J8m
b:pool	1ES@/b
b:port	FKEK<b
b:portal	4CFScF
b:portion	dL;LBN
b:porto	^A;E>L
b:possession	8HjJ>?
b:post	D=E:Pc
b:postmark	iB4C4F
b:posto	CDdG?H
b:pot	PGAJ;b
b:potato	XJGJ<V
b:pottery	BIKH<a
b:pound	eK@?7H
b:pour	W:XWKD
b:power	FDcH0J
b:practice	ZCYL:G
b:praxi	DN@H@f
b:pre	*aRDaD
b:precio	.:AK2q
b:preferisce	H=T[E@
b:prei	6R,=3s
b:preisgarantie	;Da<4N
b:premie	NW6EBT
b:premier	ZT3>6Q
b:premis	2El@9@
b:premium	j@T>9A
b:première	5eLE7K
b:prend	@DiDA=
b:prepaid	P<QKXO
b:prepar	1E5I@}
b:prescription	AEb??L
b:present	JOyG75
b:presentar	5I2=eO
b:presente	JF3[SP
b:president	>L?MCj
b:pressure	?G;LAh
b:previa	FHAJ>d
b:previou	4D*GA~
b:previsto	9_IF[E
b:prezzo	6QI6-n
b:pric	2F8B2t
b:price	LS:A(k
b:prij	9SDR4c
b:prima	MSIS<V
b:primary	CMBNFg
b:prime	@a>JKU
b:primer	4XRB:a
b:primera	iU<I>4
b:primo	EQYI@N
b:principal	UK7FYM
b:print	S?C>7]
b:printemp	BH>@Za
b:prior	[KS?BJ
b:pris	DIFIIa
b:prix	<BDA8j
b:prize	5I9J8r
b:pro	j5@=<C
b:process	5E<L=t
b:prochain	D^a5O<
b:prochaine	NS;RNS
b:produc	FGDNKg
b:product	2EiW5<
b:program	DNXJ?T
b:programmata	ILDM<g
b:promis	LE5@.a
b:promise	8GjC9C
b:promo	?GMH:[
b:promoción	EJ2JDo
b:promotion	EI7MIk
b:proof	7J3?n<
b:property	]B1GWX
b:prossima	6U6DO^
b:prossimo	Wg.<U4
b:prot	GMGOKc
b:protect	3HmC6=
b:protection	BBsG=/
b:prova	@EjHE8
b:provid	dMJME@
b:provvedere	aI@=BP
b:prueba	GEbJDE
b:prélevé	9s@SF,
b:prélevée	7iBKF=
b:prélèvement	f^+<F7
b:présent	eH<TV;
b:prévenez	?MCNa?
b:prévu	U:=KXR
b:próxima	DaJ<QI
b:próximo	VcMSW)
b:ps	@EWC?[
b:public	2V<M@j
b:publish	;E;E<n
b:pued	ZDT6ES
b:puede	d;*Mc2
b:pune	FLAMEh
b:purch	<LNOOe
b:purchase	>;RE<e
b:put	^K+NLO
b:può	NC8^aA
b:póliza	G;G:9i
b:q	NI=L<c
b:quarter	b>>B8O
b:quarterly	=B[IJ[
b:quay	:N@JEf
b:queda	,9Y?9h
b:quello	8<W:TS
b:questa	DJ@W9Z
b:question	7LU@XP
b:questionnaire	;K<Gq1
b:qui	.NBf4Y
b:quiere	:GWUS6
b:quindi	eTa==1
b:quotation	7L4M=r
b:quote	_@/B9_
b:r	aP7AET
b:rabi	1:O=fE
b:raccomandata	?K@a@S
b:race	UD4J9Z
b:railcard	HIjKD8
b:rain	8E;K<o
b:rais	-D@GXi
b:ran	?K2KEo
b:rappel	;C6IUa
b:rata	aT7<1M
b:rate	TQP=?R
b:rather	SC:ZSA
b:rating	WK=LDS
b:rawcliffe	UL=LF^
b:rc	?BOHYV
b:rd	^T4C<M
b:re	J?7CP^
b:reach	P9VOMN
b:read	7:>>da
b:reader	IJaM=C
b:ready	7N.BRe
b:real	[D?J[A
b:rebate	JE8G:d
b:receipt	QE0DO_
b:receiv	Q<5RKa
b:recepción	MHIOf5
b:recevrez	5AGJ;m
b:rechnung	UN@GET
b:rechnungsdatum	9GFKFl
b:rechnungszeitraum	FLLNJa
b:recibido	;BCKGm
b:recibimo	MD8HYW
b:recibo	Vf/<4@
b:reckon	JGOH<a
b:recommandée	FI[YE@
b:recommend	8CbG5I
b:reconduction	<E4k9B
b:reconfirm	<N^IRJ
b:recordamo	[GH]E<
b:red	@J_L];
b:redeem	CGQ?5_
b:reduc	ZKaKG>
b:ref	1EVICd
b:reference	YF7JON
b:referencia	ZM_IJ:
b:refresher	9IVD9Y
b:refund	,@1EL{
b:reg	?LGL;o
b:regalo	FKgFA:
b:register	@5D@eW
b:registrar	SG<FI[
b:registration	^<a>0E
b:registry	KJ@ITX
b:rego	JDbD5M
b:rehearsal	OG8FJ]
b:reicht	JNYSD@
b:rejeté	?ABNKj
b:reken	6YCE?_
b:releas	:D/K:p
b:release	=FAM?k
b:relevé	342;Wj
b:remain	]YX=>>
b:remboursé	=K>@@g
b:remettre	eIII?A
b:remind	PLaVI7
b:reminder	-E4KOu
b:remise	;JGBfC
b:remit	ZI7E7S
b:remov	:B?G_T
b:ren	:FXHEP
b:rendez	QI?CFa
b:rendre	R@;=q*
b:renew	MRUd.B
b:renewal	@3_a"M
b:renovación	58V]M<
b:rent	eB.;<W
b:renta	AG=B:k
b:rental	>jXCK=
b:renueva	@XMWKI
b:reopen	8G7G:q
b:repa	@JJNMd
b:repair	'DBA1p
b:repay	aJ>C:J
b:repayment	z4+=13
b:repeat	DJaK>Q
b:replac	4END5p
b:replace	_IOG:O
b:replacement	^G@R0O
b:reply	+B=KXa
b:report	@?GCZa
b:request	Z91TZP
b:requir	S<n2*>
b:reserv	9MIKR[
b:residence	BIZF@M
b:resident	6DTS6U
b:rest	n@FG'C
b:resta	5D5b3c
b:reste	[U8b0P
b:restmüll	FKHNFf
b:resto	p=?FF5
b:result	1CKG0r
b:retail	DKEMIb
b:retir	CK8K<q
b:return	7=6Eaa
b:rev	:FBK=p
b:revenue	WE>K?R
b:review	"5"<a}
b:revisión	>B4CT_
b:reward	7C_KHU
b:reçu	+<Ra8_
b:rhône	HIFKHh
b:ricevuto	AE6C?o
b:richiamo	[D?JUC
b:ricordiamo	ILMJ@_
b:rien	4Q]=@[
b:right	XUI=TK
b:rijbewij	NNmIG0
b:rilasciata	HF^H>M
b:rilasciato	CFPI:d
b:ring	ZE/JUK
b:rinnova	=aC?=a
b:rinnovo	D_=YZ8
b:rise	G=:FFj
b:risulta	FV2D@g
b:river	>LZKVJ
b:road	?@T?MR
b:roam	9D;LEo
b:rogamo	bFBAS>
b:roll	8C+EZc
b:rond	XY/73T
b:roof	5BNAHe
b:room	I=R<]I
b:rota	5JAGTb
b:round	S?,DR^
b:row	YHRG7J
b:royalty	WH?K?V
b:rs	YB2CBY
b:rt	2GEKGm
b:rue	_L;IAL
b:rufen	CLSWO;
b:run	K3QBOU
b:runn	7KSKGa
b:runs	FKWB7V
b:règlement	lZ9868
b:régler	mJ>66B
b:réglez	_>C>FI
b:réglée	=VHJLS
b:résiliation	IEO[<K
b:résiliez	;I>k<;
b:résilié	;;M:Ab
b:révision	8@:HaW
b:s	P/a>^=
b:s'achève	HFqCB/
b:s'arrête	GHeIA=
b:sa	4@]EbE
b:sabato	2:G;m>
b:safe	Y@XL=I
b:safety	BJhJF=
b:said	bE;FFF
b:sail	CB[I7O
b:saint	HLENIa
b:salari	CMEOMb
b:salary	FR*KCd
b:saldo	E/Q?>f
b:sale	4K"C@~
b:salle	HK@H=k
b:salt	:K=L[_
b:salvo	LN;dDE
b:same	S[,AMZ
b:samedi	=ADFaG
b:sample	AH<KY]
b:samstag	FJ@<aN
b:sans	O8aJl"
b:sarà	&RP<La
b:sat	D:<;iD
b:saturday	]H@@^B
b:sauf	N?Og95
b:save	:HBLEf
b:saver	:IhHA<
b:saving	B_AD;a
b:saw	8G3KCs
b:say	QaIZY2
b:says	[5Z>W?
b:scade	c7j>;%
b:scadenza	dUXR,-
b:scaduta	>;?IEo
b:scaduto	=H:HW^
b:scaffold	6E;G8p
b:scala	;B5HcI
b:scan	4A/@aY
b:schedul	Tf1@/@
b:schedule	[5:Fe>
b:scheme	2CNB5m
b:schließt	CCn;;4
b:schon	T@=CC]
b:school	<=VHPY
b:schreiben	EL6c9a
b:schriftlich	JNSUV:
b:schrijven	Ls,486
b:scout	LJJK;_
b:screen	5FSDYV
b:scritto	9F;KKd
b:scuolabu	WEaMGA
b:se	J[M@ES
b:seal	5F[I@Q
b:search	>I:J<l
b:season	E7YXDP
b:seat	nG4>V=
b:sech	AKfCDE
b:second	~:,C%9
b:seconda	T41D<^
b:secretary	QEHZa:
b:secur	RIWH?N
b:security	BDWI<W
b:see	e<WC7E
b:seed	ND?EB_
b:seen	LH:C6h
b:seguir	8Je^87
b:seguro	O44I7i
b:sei	A@9Z5g
b:seis	FGfAAB
b:seit	>@1A?z
b:seizoen	S?aZ5=
b:selbst	YXX>M@
b:sell	6GJX7d
b:seller	DI=H<e
b:semana	?I8G7s
b:semester	NE7XWR
b:semestrale	X?<EWL
b:semestre	RYe=<;
b:senior	aE[G6E
b:sent	>A0EHu
b:senza	;KKJbA
b:sera	"gO2"g
b:seront	T5L>TQ
b:serv	2E.b2l
b:servic	1DQ@Ja
b:service	J1]DFQ
b:servicio	5@X:<Y
b:será	3YQ;KY
b:session	Q>HAXL
b:set	c.1;6[
b:settl	WB5@+b
b:settle	~B(:"/
b:settlement	uC:D<0
b:setzen	oA?GE4
b:seven	^BGK?P
b:shall	ESX4;Y
b:shar	:@.CVm
b:share	ORTB7S
b:she	(ISPGc
b:shed	1CeHGU
b:sheet	AK:BdN
b:shift	NIXJ<P
b:ship	a87I?R
b:shop	R9a7'V
b:short	=MRLDb
b:should	J>D+U_
b:shout	7I8ZbA
b:show	QN?FK]
b:shown	:<7<Yi
b:shut	U?OBAS
b:si	b>JQ[6
b:sich	.QWCVW
b:side	3I7I8y
b:sie	aJ?PVD
b:sig	:HCJKj
b:sign	<=JMWX
b:signature	1?SA<_
b:signé	4Aa;FT
b:siguiente	;c2@@Y
b:sim	E?KA>e
b:since	(DBFMx
b:sind	J<9CQc
b:sing	>LCKAh
b:singapore	1D:J_L
b:sit	_M9H6[
b:site	aGhI98
b:six	G=B5jJ
b:skip	ECIa=T
b:skonto	fNMNN;
b:slip	KEaZ_"
b:slot	0G3F]_
b:small	<J7M@t
b:sms	@GB];S
b:snow	MK:K<e
b:so	eG_JC8
b:social	3E8HZ^
b:sociale	>CHYa@
b:socio	U?/6[a
b:sofa	MH?NBe
b:soin	GKDLJa
b:soit	u>W:O"
b:sola	7lBGF:
b:sold	,F.A.~
b:solde	QW?CCR
b:solicitor	2C;G9q
b:solicitud	7DWIJU
b:sollecito	4G8D8s
b:solo	9FJ9_R
b:some	DMBN?i
b:someth	5JaFKU
b:somit	CFbGBK
b:somme	YD697W
b:son	cCb6'?
b:sonntag	@H>XWN
b:sono	O[8C=Z
b:sont	M@E=VV
b:sorry	YD8F7U
b:sort	aI8D3W
b:sortie	6H;GcP
b:souscrit	KI;JIi
b:special	8J2HYf
b:speed	LM?JEa
b:spend	)Ch@JL
b:spent	UAhG34
b:splatnosti	bF@D?A
b:split	hHBM[2
b:sport	KFEE:b
b:sportello	8DZ[3a
b:spread	g@BAT>
b:spring	S<6A@a
b:spätesten	Q99g9R
b:square	KK>J:_
b:staan	_]3E@F
b:staat	>SPG0d
b:staff	0A=BJn
b:stage	gKJKG:
b:stall	3JOIC_
b:stamp	a>aB8:
b:stand	P8R8HX
b:start	N<=?Nc
b:stata	D<9LCo
b:state	JCUF>U
b:statement	3B2IL~
b:station	1G<CSk
b:stationnement	<DaH<R
b:stato	A=9G:o
b:statt	Aa@Ia@
b:statu	6HeIDL
b:stay	LNY:-V
b:stefan	IK]L?H
b:stellplatz	:Jj?K?
b:step	WF9H]D
b:sticker	=<iG<H
b:stijgt	CD2G@o
b:stitch	/B=H;s
b:stop	L=_[C?
b:stopp	-9S>:e
b:stoppen	FFDg>C
b:stopt	?<jO8;
b:storage	>AiAUA
b:store	CHWFaC
b:street	*DDEPg
b:strike	8F2JDv
b:string	8GXI_F
b:strom	9H;J@m
b:student	9=^A.]
b:study	KNeMD>
b:sua	K>U1<a
b:sube	C?BDFi
b:submit	<K?CaM
b:submitt	IH6D]K
b:subs	aFXD=A
b:subscription	GZiJ-<
b:such	TJ:H?_
b:suite	7B7I>u
b:sul	7F=@8n
b:sulla	;a2;N[
b:sum	kRAA0@
b:summary	6E5JJp
b:summe	U<HEFS
b:summer	P?0G]W
b:summon	<L7JdK
b:sun	:@3E_O
b:sunday	X7,PbH
b:suo	.KiDV@
b:supper	4F9IOm
b:supplier	LK:G9a
b:supply	;E6I7u
b:support	BHeJ>D
b:sur	KWH7XN
b:surcharge	bH;J<E
b:sure	mJAH6<
b:surgery	YI6H/c
b:sus	=@5XdI
b:swap	TG6KaB
b:sweep	7Cd?:K
b:swept	>H;LGl
b:swim	EMTI?W
b:swimm	BLLJ@]
b:switch	"3NhLR
b:sábado	BA?Fj?
b:t	H9YZHG
b:ta	;VaD[?
b:tab	hJBNA;
b:table	JG2BaQ
b:tablet	@FaK^:
b:tag	&aWV^:
b:tagen	TI4D@]
b:tagliando	ND<=_;
b:take	fS<8HH
b:taken	Nc>?<U
b:taking	a<7HaG
b:talk	2GRF<g
b:tank	WCbEN8
b:tap	XI@KSM
b:tard	U>JRSG
b:tardar	[:3_GA
b:tarde	W9R_:6
b:tardi	UB;^?K
b:tarif	JP;=9h
b:tarifa	GA8ECk
b:tariff	8?eG?D
b:tarihi	dB7G=B
b:tarjeta	F[]L1B
b:tarn	;IAMaI
b:tas	INJOEc
b:tax	XDW9:Q
b:taxi	OF^H8M
b:tb	?H^II[
b:te	VE,MGa
b:tea	CE;GaV
b:teacher	8JGCQa
b:team	PBR?_C
b:technician	=J=JT[
b:technicien	BC4FdH
b:tecnico	CA@EdB
b:tegen	fOO;Q9
b:teilen	T?KQZE
b:telefonata	@WWR?A
b:telefoontje	@H[_59
b:telephone	KC:B>_
b:tell	"L6ah8
b:teléfono	3BO[=N
b:tempo	]D7@<Z
b:temporada	<GKF;_
b:temporary	1KaD6M
b:ten	J<XTFQ
b:tenancy	5B]E?R
b:tenant	7?;6c_
b:tengo	@IhC==
b:tenth	gA8E8D
b:tenzij	VJ:h>7
b:term	Q@h?2I
b:terme	=?vF<,
b:termijn	PbOB4B
b:termin	l8@98E
b:termina	N+a6PH
b:terminan	AW_HC=
b:terminat	6BnB5:
b:terminate	<Dh[;>
b:termine	N.dVM5
b:terrace	@I>LZQ
b:terug	4a7>]K
b:teruggaaf	2HMMNn
b:tessera	=H^GEQ
b:test	#<E=Re
b:tetanu	@JZI=^
b:text	,ES<aK
b:thank	S><I<_
b:that's	gOa9A/
b:their	HC,I_W
b:them	L7VPRG
b:then	J-JUQ]
b:there	E>J?Cg
b:there's	G@9I;f
b:therefore	c:VICD
b:these	a9aIB:
b:they	?=j?K?
b:they'll	6CNJo0
b:they're	dFUI]5
b:thing	7[MFe@
b:think	<L=>o@
b:third	lE0EQ6
b:thirty	aF_J:<
b:this	VWL>JP
b:those	e>P8?F
b:three	d2K=/P
b:through	F.mH8E
b:thru	47g?6K
b:thu	=F9D_S
b:thur	F>O@RV
b:thursday	W:BV[C
b:ti	MXF9a=
b:tick	aK6EaG
b:ticket	1;V5cK
b:tien	7Z^V0=
b:tiendra	GF?K;i
b:tiene	V=JaEO
b:tient	<L<@@j
b:til	7JaKBR
b:tiling	LB=NJ[
b:till	J<Z75W
b:time	hJ7LCJ
b:timetable	8H6D?o
b:tin	XLIK_:
b:tip	AHQJ?Y
b:title	:J7I2y
b:titre	>DQH8[
b:to	M@XLXM
b:today	LDXC8X
b:todo	X>581g
b:together	TRaL<8
b:told	:H8VMm
b:toll	:ZMCXP
b:ton	5:>APl
b:too	NB8GaM
b:took	1DYI:c
b:top	PdG>/K
b:tope	eC8P>F
b:tot	29SJNa
b:tour	-E1E5x
b:tout	9H]EWF
b:toute	NBF5.g
b:toward	.IWAeJ
b:town	JB9ICf
b:trade	CG]B9Q
b:traer	bE=>^9
b:train	8D]@+Z
b:tram	;KNKEa
b:tran	:K@LHk
b:tranche	f?4>8F
b:transaction	DB9H:j
b:transfer	I=^DDX
b:transferencia	T66<<Z
b:transferr	7ABNLk
b:travaux	SG@J<[
b:travel	9Af?IK
b:tre	T=g>P>
b:treasurer	aALE3J
b:treat	0HJD=j
b:treatment	7DMC]R
b:tree	8A=IY^
b:tres	U5G=YS
b:trial	S=PB7T
b:tried	=GJNJh
b:trimestre	N9L=ST
b:trip	6@^A@T
b:troi	HWT@?U
b:truck	7I8I>n
b:trust	MJbL?I
b:truste	ZMFM<R
b:try	c55F9M
b:ttc	<UAFJ^
b:tu	CZe5EA
b:tue	9D8GcI
b:tues	fC4EVB
b:tuesday	J2AMeO
b:tuition	pGFJ>5
b:tun	7bRTQ7
b:tuo	8RU?RM
b:turn	[=R_,H
b:turno	88OE6i
b:tussen	<C:I4s
b:tv	EJ;H?l
b:twee	hWGC=9
b:tweede	ST9C-a
b:twelve	<E]RAP
b:type	9@;JFo
b:tyre	@JLKA^
b:técnico	<B<Eh>
b:término	?Dq@<5
b:ufficio	7GS_VA
b:uhr	3<O=<j
b:uit	89aSVF
b:uiterlijk	a*=Y^4
b:uiterste	^98a??
b:ultimo	ZOF;4Q
b:um	]F>aK1
b:un	a;BcKD
b:una	WNJe%D
b:under	XLSY+G
b:une	>XT;HW
b:unica	bH?D;S
b:union	BFRKIa
b:unit	7;d?JS
b:university	9GbK=J
b:unles	gM3{J"
b:unpaid	c35@3P
b:uns	0RTZ_5
b:unser	;;Q7VY
b:unsere	8C6ENm
b:unserer	RJZ96W
b:unterricht	_@=F_;
b:unterrichtsvertrag	;Bc<<R
b:untersuchung	@MFLJd
b:until	?=dECV
b:updat	5AZ@@Z
b:update	K:*CU]
b:upi	HLBKDa
b:upload	1I5AvB
b:upon	aM[MJ=
b:upto	dAaD66
b:ur	EAkC9F
b:us	L=H][?
b:usage	FN?MFc
b:usd	T?SE<P
b:use	>6m*EE
b:used	"?l>+Z
b:using	9G^D;T
b:uso	@HOEE]
b:usted	m07@KN
b:usual	b9BMFR
b:utrecht	DG9JCj
b:uur	HLB][9
b:uw	6"cFQV
b:v	H=;BRa
b:va	E4aLVB
b:vacacion	?F9G5n
b:vaccination	2EXDl9
b:valable	8B[<NM
b:vale	)@a5XG
b:valid	7AZACY
b:valida	aZJC=D
b:validity	;=d>JB
b:valido	ZJdFD=
b:valuation	5F8I^S
b:value	8>IC]a
b:valuta	5DA?Hp
b:van	DEV;QX
b:vanaf	0OL<Id
b:vast	;@PSWQ
b:vat	Pa5GDM
b:vehicle	8?kFI@
b:vence	j2g?3(
b:vencida	?ECNLd
b:vencimento	NY7DHL
b:vencimiento	]Ud=2+
b:vendredi	E=QXNL
b:vente	ILGLDb
b:verliert	KJaLI>
b:verloopt	?>XE=S
b:verlängert	=WaJ@=
b:verrà	:fFCW5
b:vers	9<<HTa
b:versare	lILLJ4
b:versato	E@@A=f
b:versement	I6T>:]
b:verser	mB@GE5
b:versicherungsbeginn	IIIHAa
b:versicherungsteuer	>KLOOc
b:version	A?IF:g
b:versé	3<<GDt
b:vertrag	E=REIY
b:vertragsbeginn	BB7=Fp
b:vertragsende	;<]_8<
b:vervaldatum	j?:JCC
b:vervalt	:@dI>D
b:verwachten	c@HM_6
b:very	XD7Ga9
b:verzeker	P@HO?Y
b:vi	=C3G5y
b:viene	9QS4dF
b:vier	KGTYF=
b:viern	bE4aQ4
b:view	<KALVa
b:vigencia	VCdA8?
b:vigente	GLaICB
b:vigor	:CVF>Z
b:vigore	MIALFd
b:vigueur	XDRD<S
b:village	5I[Ia?
b:vindt	A_?JFK
b:virement	24>BCw
b:visa	OOA>4^
b:visit	8?R@P_
b:visita	@FFC^N
b:visite	?J=F_N
b:vivienda	<IUHGS
b:void	6AiDOE
b:volgende	MO9AVI
b:voluntario	aJ7JHG
b:vom	=FADAw
b:von	PF[D?S
b:voorwaarden	EH;K<m
b:vor	]@GE.V
b:voraussichtlich	8AaH?U
b:vorauszahlungen	t=EFE,
b:vorstand	CG<K[R
b:vos	IaT9RC
b:vote	%H4;pW
b:votre	4M_MML
b:voucher	1H9GPo
b:vous	D@4MXb
b:voyage	=DdH;D
b:vrijdag	[8]>V7
b:vuole	SGVi82
b:válida	<D^B@L
b:vóór	N.GQdA
b:vôtre	AJdG=C
b:w	G@UEaA
b:wage	W44FSP
b:wait	WF=AF[
b:walk	6IUG4Z
b:wallet	a=EA?Y
b:want	c<=GY=
b:war	O@-CQ^
b:ward	;H9L>p
b:warehouse	BLHNFa
b:warranty	0@hB.C
b:wartung	>B]HQF
b:was	%D.FA~
b:wash	?ISK:b
b:wasser	Z;7G<b
b:waste	J>CJBe
b:watch	/YN=4_
b:water	PPO@<W
b:wattle	EM;LBh
b:way	2_3=R_
b:we	XW5Q<Y
b:we'd	aG3UKK
b:we'll	Sb,>KO
b:we're	U>D@SS
b:we've	D8ZKPR
b:web	NJ?O_B
b:website	D@eFS<
b:wed	U>/?dB
b:wedd	PE7FOY
b:wednesday	M>,IbO
b:weekend	5F2>3v
b:weer	CBORd:
b:wegen	BI>MHm
b:weight	>KFLCe
b:weiter	OdT9CA
b:wel	PBaQ,J
b:welcome	9J.F[^
b:well	:YUHIR
b:wenn	b<Jc52
b:went	8<2J;t
b:werden	Ja*8(R
b:were	>F<G3x
b:wet	>G?K7n
b:weten	<FPVTB
b:what	Qo+;^9
b:what's	fE>IO;
b:when	yR-<C=
b:where	>LaI8S
b:while	=LTJAW
b:whitlock	;C@NJl
b:whole	OHOT:X
b:whose	qKCI?1
b:wi	DKALHc
b:wie	]NMXH@
b:wieder	<A9C_L
b:wij	dEBLNC
b:wil	WI8c>?
b:will	?WT>=b
b:wilt	VK?Ca;
b:wind	7JaF@L
b:window	NBQF7Y
b:windscreen	TIgLA7
b:winter	S>8BUV
b:wiped	5BaLAH
b:wir	KhKECF
b:wird	Mn55"M
b:wish	XLZaL5
b:with	[LU>TC
b:withdraw	C70Gp<
b:withdrawal	f[1A]1
b:withdrawn	??[J<V
b:withhold	INWL:Y
b:within	L@2@N^
b:without	V91?dM
b:witnes	<LAMEk
b:woche	]I>I@R
b:wochen	_FaU;%
b:wohnung	>ITLHX
b:won	?LENFi
b:won't	E7R8(_
b:wordt	U]/U8V
b:work	0@_<>a
b:workshop	=J?L?k
b:would	f>;9KK
b:writ	3JE_a4
b:write	-J8e[>
b:written	E=@aHT
b:wrong	2M:GoL
b:wrote	7H9KAv
b:wurde	/;I?4q
b:wyke	KKFMIa
b:wäre	DG3FCn
b:x	4AVH8^
b:xx	PVJH@R
b:y	?VRNSI
b:ya	8A=N@g
b:yard	>K4MTk
b:year	NHXN?M
b:year's	?LGBVZ
b:yearly	GQOQ7X
b:yellow	8L_CYB
b:yes	<IS:Da
b:yet	?FOZ>S
b:york	fDNNL<
b:you'd	]D4WLH
b:you'll	.@[7+r
b:you're	^7X,_7
b:your	CHkEMK
b:yourself	aH9Ca7
b:yr	IOjCU1
b:z	PFKI@W
b:za	A?5<aP
b:zaal	NNGNaC
b:zahlbar	i8/=6E
b:zahlen	YB??:X
b:zahlung	[A4;8Y
b:zaragoza	DI?MIg
b:zaterdag	<D@CdG
b:ze	A[aX83
b:zeg	>F;e8O
b:zeggen	OG9]>I
b:zeitraum	Y</FB]
b:zelf	GBY>g7
b:zero	YKaMG=
b:zes	E@6H;o
b:ziehen	Ni@D>4
b:zijn	O8"W^N
b:zinsen	8LFAGj
b:zit	?Fc7TA
b:zo	MED=T[
b:zoal	8baKD5
b:zondag	8CHbg-
b:zone	CFbD4V
b:zu	k?/F/S
b:zum	I;QIRW
b:zur	892@X]
b:zwar	R?M[5N
b:zwei	n9C>1D
b:zwischen	DH=B8o
b:zähler	BIDLAg
b:zählerstand	FL:AbV
b:{x}	LHaDNO
b:¤	e];F<R
b:ª	Y54@RR
b:º	Ma'B[B
b:à	Z;JQb=
b:ça	eTXD@4
b:è	TCZ4_B
b:échue	I9FHEb
b:échéance	WQa=;=
b:écrivez	?IYZL6
b:édité	CECMCj
b:émis	AJDNAg
b:énergie	GHDJGj
b:était	3G9DDr
b:été	83-P8{
b:één	aG]LD<
b:être	@A=DfW
b:última	7@Q95d
b:último	_IOW4J
b:über	7MZ?3Z
b:überweisen	W::65a
b:überweisung	HB9A:b
b:übrigen	3<H;ZY
b:जन	DLLMKa
b:त	cHBIE@
b:थ	dHBIE@
b:द	ZC?G?M
b:म	DLLMKa
bb:# #	DDJN;f
bb:# %	M7S<,a
bb:# .	YhLDQ3
bb:# :	PMtT=3
bb:# ;	ECVK@Z
bb:# a	NY_9)G
bb:# abc	:FaICK
bb:# actual	GMJNLa
bb:# al	'9";lI
bb:# am	O5bAU<
bb:# ante	iI5J5?
bb:# are	OJgJ?:
bb:# au	?K;ICj
bb:# avant	LH9jH6
bb:# b	"?c?XD
bb:# back	<G;@0o
bb:# becom	eMNON<
bb:# before	aD'=YJ
bb:# bill	0K]KLN
bb:# bis	4J6CIt
bb:# by	wM1L9:
bb:# c	6KMMFb
bb:# cad	CHKMNb
bb:# can	QMdLI4
bb:# cash	?GMNOc
bb:# charg	27BKMr
bb:# come	Ua5KJE
bb:# con	W=7JE^
bb:# credit	>IFNLe
bb:# das	EJgHI>
bb:# date	@H6JCt
bb:# dated	7NMNMj
bb:# datum	@NKMDh
bb:# days	^<aIH>
bb:# de	LI@B;b
bb:# del	)CW[DT
bb:# delinquent	bFKON@
bb:# di	9F<[_F
bb:# dollar	iK/F1O
bb:# du	BMENNf
bb:# due	UA@HXM
bb:# e	b&2BRK
bb:# el	RgOI;8
bb:# en	F@K53j
bb:# ends	BMiLK9
bb:# entro	vCEGA-
bb:# er	ZU=FGF
bb:# eur	lX&@,>
bb:# euro	Sa)5"Y
bb:# expir	9GfLLB
bb:# f	[I=G>Q
bb:# first	:HKLL^
bb:# for	WAL@.V
bb:# from	UaK=<D
bb:# gb	CHcKCB
bb:# goes	G]-JEY
bb:# h	TEYF%S
bb:# has	YI6G8R
bb:# hrs	=HVJ]G
bb:# if	[IAS4Q
bb:# il	A^QLZ>
bb:# in	IQ2GUY
bb:# is	{ICE41
bb:# issu	;KTMGc
bb:# ist	<KRLf9
bb:# kg	VD9I@U
bb:# km	@LEMFf
bb:# kr	ZH?KCK
bb:# ksh	jF=LL8
bb:# kwh	?I@MIf
bb:# kč	dEBJF>
bb:# last	QF-HcD
bb:# leav	]Y[EI1
bb:# m	;]OG]F
bb:# maanden	7OmG?6
bb:# mese	=6rDE2
bb:# mesi	@AT:@a
bb:# mo	>D>KEk
bb:# mois	>Cb@Y>
bb:# monate	=GiXE2
bb:# month	=.mF7I
bb:# must	]H;U.N
bb:# nd	N]CG=M
bb:# niet	ZKD=JK
bb:# no	aG<;?Y
bb:# of	KSKE8W
bb:# off	YF4ICV
bb:# on	ajCEE<
bb:# op	P>7AFX
bb:# order	<LDOJj
bb:# p	BCaC:O
bb:# paid	?@4KGk
bb:# parte	?_AMJH
bb:# payable	IE@FG[
bb:# payment	q?MNK2
bb:# per	W3SH@S
bb:# q	@NGOKe
bb:# r	<ITLJU
bb:# reach	@FTHEd
bb:# receiv	0ILMJr
bb:# reduc	bOOOO?
bb:# reward	=JeNN;
bb:# s	S@2FWR
bb:# sat	RF?M:Z
bb:# scadenza	m,VLL7
bb:# scaduta	AJLONa
bb:# se	AbFH;R
bb:# shall	AADHIf
bb:# should	BH>LX[
bb:# so	I_RE8J
bb:# st	TU;H[B
bb:# stand	NN7NCb
bb:# start	aI[NH<
bb:# tagen	VJ4DB[
bb:# te	XHFG<T
bb:# th	FX*IJa
bb:# that	4GJMGm
bb:# the	X<OKaD
bb:# this	9JCLIi
bb:# through	aI6I?G
bb:# till	9H;MGl
bb:# to	tB"CGF
bb:# tot	KNAY^@
bb:# uhr	6AQA)k
bb:# uiterlijk	u;BGA1
bb:# until	<F6MDl
bb:# up	kMALD6
bb:# uur	IMD]T=
bb:# vom	CLFNJh
bb:# was	L8=LGd
bb:# week	LFPIbC
bb:# were	0JMMHq
bb:# when	aFGNFF
bb:# which	HW>JAX
bb:# will	PRGE<U
bb:# wird	5YPDGL
bb:# within	ALCMCc
bb:# x	=BXKFU
bb:# y	<ZIF=Y
bb:# year	">b@/V
bb:# your	?LdNMB
bb:# {x}	JJoC6A
bb:# ¤	]Z9=7R
bb:# ª	R7?GTU
bb:# º	Ra-C[8
bb:% by	bOMOL>
bb:% off	=F:JBn
bb:. #	UYRCR@
bb:. bis	7F2K_]
bb:. by	XL@N^8
bb:. date	AJAMGb
bb:. on	UFcH8@
bb:. {x}	OHSK>S
bb:. ¤	Za9HCC
bb:: #	RRSG2S
bb:: between	GJGNaC
bb:: dal	?G9FZU
bb:: de	UY;@AY
bb:: del	YCHC4U
bb:: der	=ALB>d
bb:: desde	_G1IAS
bb:: die	WH_<T=
bb:: du	?FSI3X
bb:: due	nIBNU,
bb:: el	6i@G<K
bb:: from	@I^KDH
bb:: hasta	aDa:5G
bb:: il	FF_Fl-
bb:: in	UDaLB@
bb:: invoice	5NMOJm
bb:: it	COhNH8
bb:: la	]UNH;G
bb:: last	5EPIDi
bb:: le	@bVKY7
bb:: mr	FMEN<k
bb:: no	GJ7@3k
bb:: on	7E<MGr
bb:: r	pFJOJ2
bb:: saturday	:H=JWS
bb:: the	K_AB*V
bb:: thursday	=L@K[N
bb:: vendredi	AJ@^LN
bb:: we	AVHG9a
bb:: you	hDa<.9
bb:: your	d<bCL0
bb:: {x}	?:pAEF
bb:: ¤	a@8F>L
bb:: à	;J8VaO
bb:; #	cICN<A
bb:; el	:a:H<N
bb:; it	NCDACa
bb:; the	a;aD3D
bb:; we	R@9]9S
bb:; your	EJ?M]Q
bb:a #	ALj@S:
bb:a c	a?@MDE
bb:a card	mGEB8L
bb:a check	fI992P
bb:a cheque	lFBF5A
bb:a copy	<MWJh5
bb:a fine	VOEH[?
bb:a head	fI>KJE
bb:a la	MPQQ4[
bb:a m	=H]D;P
bb:a member	UL_E?E
bb:a más	[:3_GA
bb:a new	L9[>5Q
bb:a pagar	jJIFF6
bb:a payment	n=GKF8
bb:a su	>aWICF
bb:a tu	EZ9KaM
bb:a week	cDILJA
bb:a {x}	aCJW@C
bb:a ¤	S9GJL^
bb:a été	@32@>z
bb:aan de	FC?LVY
bb:aan m	2HMMNn
bb:aanvullende verzeker	=CS:BW
bb:ab :	3jYI=:
bb:ab am	_LNMN9
bb:ab dem	>64E@u
bb:ab {x}	a=>JaN
bb:abc #	:FaICK
bb:ablauf des	ZGPG@K
bb:able to	VL]C9E
bb:abo bis	MOh7JG
bb:abo läuft	NNbHNB
bb:abonnement est	B?Z:HZ
bb:abonnement se	JJeAL@
bb:about our	BL?GbB
bb:about the	7JDJ[U
bb:abre el	;CVJAW
bb:abrechnungszeitraum :	CL?MEh
bb:abrechnungszeitraum {x}	FNCKMa
bb:abzug bis	dMJII>
bb:acaba el	T=pA2&
bb:accept it	TN:Ig7
bb:account #	<?KNNm
bb:account :	-=6JYn
bb:account and	9hBNJB
bb:account are	6IJK]W
bb:account before	VI?]5T
bb:account by	X8SO"V
bb:account ending	GL@NMa
bb:account for	N?<J?c
bb:account number	cMKOJ@
bb:account on	WU.P?P
bb:account to	aC=IBL
bb:account up	aNALDN
bb:ach deposit	;KOOPe
bb:actual read	ILENIc
bb:addebitata il	?RBKB[
bb:addebito in	HaHML@
bb:added to	EY?NJW
bb:af op	2Zh;.>
bb:after the	JC?IXY
bb:after your	AKFMHa
bb:again by	>JALLc
bb:again from	IMHL=g
bb:again on	[EVF"O
bb:agreement come	LNiML8
bb:agreement dated	HM;JJh
bb:agreement is	DKIJHb
bb:agreement sign	;K>LGk
bb:agreement you	3KWLF[
bb:al più	UB;^?K
bb:al {x}	?E;ACi
bb:als u	PLZ_93
bb:also bis	aJVR?5
bb:am :	9=iJ-K
bb:am samstag	HKFLg;
bb:am {x}	dH'?aE
bb:an der	JIDMIc
bb:an end	<IXIDP
bb:ancora fino	?JY>YD
bb:and #	3F7M>v
bb:and a	8J7HJk
bb:and come	YH_L>E
bb:and content	EK6MHm
bb:and ending	?MjNL8
bb:and ends	HLaMKB
bb:and is	o>NJY+
bb:and it	WJIJ9X
bb:and no	iMX@=1
bb:and on	dENKG=
bb:and pay	bH;K<G
bb:and reopen	CLFNDh
bb:and return	?MY@KU
bb:and runs	KMgMK7
bb:and send	3M;Jv,
bb:and should	LK9K6l
bb:and the	X5aD]7
bb:and then	cLJOLF
bb:and we'll	Q:8MaJ
bb:and will	(<X>;h
bb:and you	ZKTI8I
bb:and ¤	cBULK<
bb:annual meet	;IEK*u
bb:another #	AJYH;]
bb:ante de	[GUe;0
bb:ante del	V1ISg9
bb:any day	LH9G1i
bb:any time	WG=^DJ
bb:anzahlung #	OJGH?Y
bb:appear on	9LGL=k
bb:appli from	IL=NLe
bb:appli until	?LgJBA
bb:apply from	KLAMIf
bb:appointment is	NMHNf9
bb:apr jun	kFHHD5
bb:aprè le	?AgR5@
bb:are #	eMGNH?
bb:are back	DOMOHa
bb:are clos	;L<LFq
bb:are due	aE6J]@
bb:are in	AKJK2g
bb:are on	1KPH_J
bb:are open	AM?LaE
bb:are those	KJ>LH_
bb:are to	AL>JOa
bb:are up	PLnNF1
bb:arriv on	5I:MIs
bb:arrive by	ND(=L_
bb:arrive à	<FaFBG
bb:art .	ADVDaC
bb:as a	EIvFY'
bb:as at	:H5KFl
bb:as follow	7JIOMj
bb:as from	<>]KKI
bb:as of	)C;IH~
bb:as on	AJ8NGm
bb:as you	SI_F=E
bb:ask for	KG:D^P
bb:asked for	VA4E4Y
bb:at #	WAjCS3
bb:at :	HNHODd
bb:at any	YJ6Cb?
bb:at least	@GUDJZ
bb:at mine	@MGLe?
bb:at noon	]IWH4G
bb:at our	2LZFQa
bb:at the	kQJ;Q7
bb:at your	R?DF<a
bb:au plus	V?HSTF
bb:auction on	;MGODi
bb:auf den	;AfT8A
bb:auf ihr	1D@AIq
bb:aura lieu	Ac?IOI
bb:aus :	8GBKLl
bb:aus den	KJ6JIj
bb:auszug aus	LL:JJh
bb:automatically on	Z9I:HU
bb:autopay schedul	6n?GE5
bb:avant le	O2ES]F
bb:avez jusqu'au	aH6Ja.
bb:away on	OBaICC
bb:b #	LCWFe4
bb:b .	=GjK@;
bb:b f	6CAMDm
bb:baby is	8JBM4n
bb:back at	6JbEX<
bb:back by	<F%N]Y
bb:back for	OLaH9G
bb:back from	UM>JWJ
bb:back in	XJJFa=
bb:back on	a;PCNB
bb:back the	EL5CdF
bb:back to	?HABcR
bb:back with	MM;LaK
bb:balance #	P9@JF_
bb:balance as	AHFOOe
bb:balance at	:LHMLl
bb:balance by	a<JMIM
bb:balance due	mJKNF3
bb:balance on	&WAMJf
bb:balance ¤	^;KNLI
bb:banco el	Yf<GA5
bb:bank account	2WTOTQ
bb:bank by	RC?DJW
bb:bank holiday	_D>LDJ
bb:bank on	^_5JA;
bb:bank transfer	>GEJDh
bb:bank will	t;:MI/
bb:basta una	B<ZWAA
bb:be able	VL]C9E
bb:be added	DW9ME]
bb:be back	KG,FMc
bb:be bill	mM>MM0
bb:be cancell	>JjIL9
bb:be charg	Ys#GD4
bb:be clear	kLDKC4
bb:be clos	7FGLDb
bb:be collect	/U9J6d
bb:be credit	Q?<LE^
bb:be debit	^V;LDA
bb:be finish	:KDM>d
bb:be given	hNGME:
bb:be grateful	iMKLE8
bb:be hand	8F:DhT
bb:be held	:KHNaM
bb:be here	aMBN;K
bb:be in	Y>LN#^
bb:be lodg	[@4Gc3
bb:be made	VE=CNS
bb:be mail	9L:D<r
bb:be off	6GUE9b
bb:be on	?3:GmE
bb:be out	4H]I5T
bb:be paid	lF"I?M
bb:be post	DM=OGi
bb:be put	N@aG[?
bb:be ready	AH>N^O
bb:be receiv	eJ;CQ<
bb:be releas	BJEOHc
bb:be renew	9B^@BR
bb:be replac	ANaJ;S
bb:be return	9MDJaP
bb:be seen	VMFL=[
bb:be sent	FE>IXW
bb:be settl	cK6I9G
bb:be shut	?L9NIn
bb:be spent	4KiJ;?
bb:be taken	Kk7FMG
bb:be test	LNAOIb
bb:be there	RIFK9a
bb:be used	4FjD5H
bb:be with	FC%ZIb
bb:because you	>F7NBo
bb:bedingungen stand	LL9GJg
bb:bedrag staat	7BLKKi
bb:bedrag uiterlijk	gKIHC:
bb:bedrag van	a6MNNL
bb:been on	KN;NIg
bb:been paid	LNXH_:
bb:been receiv	hNJ]@0
bb:before i	dLLKJ=
bb:before it	:LF[>d
bb:before midnight	@JOKCa
bb:before the	nEEY"A
bb:before we	]C;[M@
bb:before you	pH/I5;
bb:before your	eIH]73
bb:before {x}	TK<@F[
bb:began on	CI8JCm
bb:begin :	JKCLBg
bb:begin on	5DLHeD
bb:beginn balance	?LOOPc
bb:beginnt am	EJAKGe
bb:begint op	GA?G6m
bb:bei uns	HKeG>A
bb:bei zahlung	fMCFB=
bb:beitrag #	4OHLMh
bb:beitrag für	7IIMJl
bb:beitragsrechnung zur	DJLLGa
bb:betrag dankend	EAJMLa
bb:betrag von	4iMNN@
bb:between {x}	<GNKVX
bb:bezahlt am	;HIMNf
bb:bij de	=Wc:N7
bb:bij ons	WKQS6R
bb:bill :	OZ?MGL
bb:bill by	_LDH:J
bb:bill no	=MKNNe
bb:bill period	/DFHGk
bb:bill to	kM<LH8
bb:birth date	JNFNKc
bb:bis #	2G/D5|
bb:bis :	TJa>8J
bb:bis einschließlich	KHDaQ8
bb:bis freitag	bMFU<C
bb:bis zum	T@?ZZH
bb:bis {x}	bD7]8S
bb:bitte bis	S@NUU'
bb:bitte zahlen	nMKF?4
bb:bitte überweisen	kMGGD:
bb:bitten um	HKB?c>
bb:bloccato fino	>F:GBn
bb:blood test	GN?Mc?
bb:board meet	JMKN8i
bb:boiler man	9MIL[J
bb:bond matur	AIaG@J
bb:book #	BM@O?o
bb:book :	AL>N:j
bb:book before	3L?K2w
bb:book by	"IdA:a
bb:book for	JC,JaP
bb:book on	qI5L84
bb:bought on	FEDOOb
bb:box #	1C]@=R
bb:breakdown cover	:JQLLW
bb:bring a	RJ@F:b
bb:bring it	@JFMXZ
bb:bring this	NL<J9i
bb:buchen ihn	<aNMNF
bb:buchen wir	YaAHG-
bb:but only	BMbHY<
bb:by #	KA[V^5
bb:by :	_BNT>K
bb:by bank	@JFLEd
bb:by card	>;BKIj
bb:by close	aJ4GFP
bb:by direct	2bHI=N
bb:by fri	YK>WR:
bb:by our	bM?J?F
bb:by paying	tKCG=,
bb:by sat	mNIJ=4
bb:by the	Z9WS;J
bb:by us	6@XB8b
bb:by you	wC4G31
bb:by your	5GGMGm
bb:by {x}	OD%MDc
bb:c #	]>ZG9B
bb:cad account	CHKMNb
bb:caduca el	69aC=L
bb:calendar year	_LCM=J
bb:call for	d[^C<7
bb:call on	UC4HXW
bb:call us	JHTZX-
bb:came on	BMGOJc
bb:can ask	;N?G_P
bb:can be	6=Z;<^
bb:can do	3H6BLc
bb:can hold	aL8G9Q
bb:can you	ZL[<U.
bb:can't be	:HrL:1
bb:cancel by	7J8da2
bb:cancel your	>JIHNa
bb:cancele ante	FMAaFC
bb:cancellation until	CG;3aP
bb:canone #	:UDLGY
bb:car park	JM>M9h
bb:card #	XF.KJ^
bb:card again	d57KIO
bb:card by	Z4%>HZ
bb:card in	38GJJk
bb:card on	dH,CDP
bb:card payment	Id@LHA
bb:card valid	LJmMJ5
bb:card you	<DPJ]M
bb:cargo a	9X<DJU
bb:carri on	ZFBE7[
bb:carte de	ABbH:T
bb:carte le	Aa?KLK
bb:ce lo	?ERNYC
bb:cease on	@G^LHG
bb:cease to	9JtK<,
bb:cerrado el	KJAKDa
bb:certificate is	GM[K>J
bb:certificate valid	MNbNM;
bb:cette somme	a;AC=L
bb:change on	>JGM>i
bb:change your	6FaBd.
bb:charg for	>KELLh
bb:charg from	HDFKNf
bb:charg on	Ri7DG4
bb:charg to	L_0IKK
bb:charge :	^<;H@R
bb:charge for	^B8I>P
bb:charge of	:<9CAo
bb:charge {x}	7A?MKp
bb:che il	DI>K?g
bb:che la	CE3Hm:
bb:check by	pL<A=.
bb:check date	:LCNKj
bb:check in	IF5KZM
bb:check on	bH:NGF
bb:check out	.CSK@[
bb:check up	9J7LRd
bb:check will	:LCGEi
bb:check ¤	?KKNNa
bb:chez vous	HK9IgS
bb:chf #	c@:@HK
bb:chiuso dal	LMDLGc
bb:chiuso il	CJAKEe
bb:chèque n	=MOPOc
bb:cierra el	A?gDBA
bb:cierra por	FE8F7n
bb:claim of	EMKPMa
bb:class start	HMDNHc
bb:clear by	|J<G3-
bb:clear it	WOCMW:
bb:clear on	?IENGj
bb:clos :	6G>N=p
bb:clos balance	;EELLl
bb:clos for	JI/H.t
bb:clos from	>M=MFq
bb:clos on	9;lCCG
bb:clos to	YM/L<c
bb:clos {x}	FM<MBo
bb:close of	ZEYC8D
bb:close on	6DZWa9
bb:coach leav	>JCJXV
bb:collect :	<ABL<p
bb:collect from	A8=LEi
bb:collect it	E<FMaV
bb:collect on	Ek>K:>
bb:collect this	6kLNI7
bb:collect your	7=BK]^
bb:collect ¤	JdAMLE
bb:come and	4HTKEc
bb:come back	WJPL:N
bb:come by	cI>=-Z
bb:come down	ZK9KEQ
bb:come in	aI9Z5I
bb:come off	LWoA57
bb:come on	"7*D]_
bb:come out	ZO5J>P
bb:come to	@D_FTH
bb:coming up	iDYK>6
bb:commenc on	=IFLIa
bb:commenc {x}	AMkNM6
bb:commence on	9L:GHm
bb:como muy	Q<S]:<
bb:compte le	XP<A?O
bb:compter du	;BNG=i
bb:con efecto	IG6GGk
bb:con fecha	;I6a=e
bb:con la	>BTO/h
bb:concert is	:KIMYQ
bb:conclud on	=IkJC9
bb:confirm that	?NCMDe
bb:confirm your	=L<MJe
bb:constaté le	;MJL@k
bb:conto il	EkDJG5
bb:contract eindigt	NNbKN>
bb:contract ends	MMR?MR
bb:contract period	MNaKMA
bb:contract runs	LNCJJa
bb:contract with	;KO?HY
bb:contrato de	GKhJJ:
bb:contrato vence	NOaNOB
bb:cosa importo	WbFFE3
bb:could you	mK=B9>
bb:coupée le	GEIMDd
bb:cour jusqu'au	MMgKK;
bb:court jusqu'au	@Jp>8;
bb:court on	6I1JbR
bb:cover :	>GUIEQ
bb:cover from	EJ9KIk
bb:cover will	?LTIKR
bb:cover you	DN?IFd
bb:credit card	WG:LIS
bb:credit on	=GCNKh
bb:credit to	XE<K;W
bb:crown court	EM7M[N
bb:cs #	BMHMKd
bb:cuenta de	;fAC=R
bb:cumple el	KFjHK6
bb:cuota #	lT=KH2
bb:current account	G>HLKc
bb:current month	@GDMLg
bb:current term	KMuMI+
bb:cut off	kF;I>;
bb:cv ketel	BJMHBa
bb:d #	:E[HFM
bb:d o	FL5LHm
bb:d'ici au	_7PVP9
bb:d'ici le	_>5UMF
bb:da pagare	iIKJE:
bb:da {x}	HG>G:l
bb:dagteken :	AKDNGe
bb:dal {x}	3@^=OL
bb:dan moet	?MBT0]
bb:dance school	IKHLGa
bb:dankend erhalten	D@IMLb
bb:dans votre	CEGHHc
bb:das geld	gQ.,AJ
bb:das jahr	i;FHK;
bb:dat het	aE?<CH
bb:dat kan	=DZa3H
bb:dat uiterlijk	8I;aAR
bb:data :	]B>KFJ
bb:data de	HHDNKf
bb:data di	?SSECV
bb:date amount	[7HIHJ
bb:date and	HNIODd
bb:date de	8ITKA^
bb:date description	9EKLLm
bb:date detail	=JJMLd
bb:date du	<HYGFQ
bb:date due	iE9FV/
bb:date for	mERIa"
bb:date is	0FMa7X
bb:date issu	JNENMc
bb:date limite	b?MYA9
bb:date of	6EXHIb
bb:date s	4HaICI
bb:date transaction	>JMMLe
bb:date with	hMGOJ:
bb:date without	aMIME@
bb:date {x}	]BZH@B
bb:dated :	;JEMFo
bb:dated as	INBMLc
bb:datum :	5G9H9~
bb:datum splatnosti	bF@D?A
bb:day :	"DMC)n
bb:day before	_[:G9I
bb:day for	c=KA_1
bb:day is	PEcENA
bb:day of	3>[?0V
bb:day on	/MQ^RI
bb:day to	QD4[i&
bb:day with	9JXH7[
bb:days :	bA2L>K
bb:days after	DJBD:e
bb:days and	;I]NWF
bb:days before	?aSX:M
bb:days of	CGMH6e
bb:days so	[L8L@X
bb:days that	DKaBQI
bb:dd :	RFFNBa
bb:de #	V5e74M
bb:de app	HLCY8Z
bb:de baja	;GfS=<
bb:de cargo	XQAK@J
bb:de contrato	HJ>IAd
bb:de eerste	U^@BLC
bb:de emisión	FLIMHb
bb:de facturación	BM:H^R
bb:de février	DLUK6[
bb:de la	@E;?Mn
bb:de laatste	RXcFB8
bb:de las	<HT^TB
bb:de location	MMcMM;
bb:de nacht	LLHMDc
bb:de nota	H_FL=I
bb:de nous	MJR[N5
bb:de pago	aR<FDC
bb:de paiement	VbDHK:
bb:de premie	SY8EBP
bb:de printemp	HIBBFh
bb:de que	aJ;]FC
bb:de su	Ai=W6K
bb:de votre	EfC[]+
bb:de week	GKGM>f
bb:de ¤	g2T@9A
bb:deadline :	RB?;e5
bb:deal on	>K>NLg
bb:dear mr	rEBH@1
bb:debit :	8RILA[
bb:debit credit	DHLMId
bb:debit on	[S;H9F
bb:debit order	Ni<KD4
bb:deduct from	WlFNJ1
bb:deduction date	sFGLI-
bb:del #	MDD<aI
bb:del periodo	:J^I>L
bb:del {x}	L=jHG>
bb:delinquent after	l=0HE?
bb:delinquent if	dMKLK:
bb:deliver by	@NDMVR
bb:deliver on	GNINe?
bb:delivery on	EMBMHd
bb:den betrag	IhGGF?
bb:den vertrag	;H@RZ[
bb:deposit of	^H?L8L
bb:deposit on	;GDOLh
bb:deposit receiv	;MNNNf
bb:deposit ¤	[DKK@I
bb:depui le	0C3D9{
bb:der am	:GGMHj
bb:der betrag	]^=DA>
bb:der vertrag	HKV<EU
bb:derrama #	_a8LC1
bb:derrama para	dIMKJ=
bb:derzeit bis	LOcJK;
bb:des {x}	GMJNIc
bb:description charg	@GLLNf
bb:desde el	OO7O7c
bb:desde las	JN0MGr
bb:detail amount	>KMNMd
bb:detail bill	NOCOOa
bb:di #	LZ@38a
bb:di via	JIRL?]
bb:di ¤	MC>L>e
bb:die #	LaYB?D
bb:die erste	Ka9HAW
bb:die nächste	:S]JPF
bb:die rechnung	dHDFD@
bb:die übrigen	HLFIaA
bb:dies on	TChG<6
bb:direct debit	"c3>Ga
bb:disappear on	:?aI];
bb:disregard the	>NKOJe
bb:do it	;J9T^T
bb:do not	CM9aMP
bb:do so	cIZJP,
bb:dob :	=I=LDo
bb:doc no	?MJNNc
bb:doit nous	PH9^JH
bb:done by	CM2GaS
bb:done on	1FdJ<H
bb:door on	HK@MLc
bb:down for	aHGGW;
bb:down on	5E]KGY
bb:draft on	6[FNNV
bb:draw is	;JFN>m
bb:drop off	QBbD9I
bb:dt .	a@;J<K
bb:du #	1J=MAw
bb:du lundi	JLELBd
bb:du {x}	GBSE:]
bb:due :	TJa;a,
bb:due after	dI=LLI
bb:due around	AJ<L7j
bb:due back	1H9HkB
bb:due before	EHcF-P
bb:due by	I[eC@E
bb:due date	o;8FL=
bb:due dt	bBFJ7F
bb:due for	3@a@FN
bb:due in	<>:CMi
bb:due on	];&HPS
bb:due to	">YE=s
bb:due {x}	1=BHYk
bb:due ¤	mNMON4
bb:dès le	?@WD;Z
bb:e #	jF7F1F
bb:e .	U[XFB8
bb:e f	LFWL>R
bb:e il	LD;MEe
bb:e la	B8;FTa
bb:e mail	7@UUVU
bb:e termijn	N=EMIV
bb:e termina	JNaLHD
bb:each month	5e>LJS
bb:each on	c9LNMB
bb:each payable	]NNNN>
bb:each to	aKGK>M
bb:early bird	>K@MCj
bb:early on	>LBNLe
bb:ee ee	ELEJ?d
bb:een jaar	EWHYW7
bb:effect from	8C[DGP
bb:effect on	9KXKCT
bb:effective :	DM@NGi
bb:effective date	aJ)JIT
bb:effective {x}	KLuLL,
bb:ein jahr	HMTYK@
bb:eindigt op	@BXDEP
bb:einer frist	AJj7F<
bb:einlösbar bis	:Aa?5M
bb:el ascensor	dIMKJ=
bb:el banco	@f?HEB
bb:el contrato	;Bi<9A
bb:el importe	WaHC<G
bb:el mart	SD6AWY
bb:el pasado	=A<LGi
bb:el primer	>_9JBV
bb:el próximo	<_SVG?
bb:el seguro	8FIJGi
bb:el viern	cF5]S.
bb:el {x}	LXLHe9
bb:electric meter	NOCOOa
bb:email of	IMBNMc
bb:emisión :	AJ@MGj
bb:empiezan el	GG@IMa
bb:en #	/CQ??o
bb:en congé	@L5;:j
bb:en cour	FErB>5
bb:en cuenta	SaCJ_3
bb:en dat	;?RBF^
bb:en de	P@=D<c
bb:en dos	VZEI8N
bb:en el	2CMLM^
bb:en is	IFEM@c
bb:en la	ST"^e;
bb:en op	@AZHZC
bb:en recepción	NI5Ug6
bb:en service	KMAMEe
bb:en su	bD=BXE
bb:en troi	L8LLL[
bb:en vigor	:CVF>Z
bb:en vigueur	@JUK?[
bb:encaissé le	8JMONh
bb:end :	6JCFJb
bb:end date	;HbCGB
bb:end of	e?aW;/
bb:ended on	9G/GBt
bb:endet am	1>U^7I
bb:endet mit	BE]Ga.
bb:ends :	>?TD>P
bb:ends and	BOaGFF
bb:ends at	@M_L@F
bb:ends on	%BfO1I
bb:entitl to	;M7MGk
bb:entre el	C?>KCk
bb:entre le	=;=FXX
bb:entro il	a"FTa4
bb:entro {x}	SU2UPN
bb:er ist	YE@C=^
bb:er op	aA>CBP
bb:erste miete	FE@NDa
bb:es am	VC>G>_
bb:es el	]E?Sd8
bb:es nicht	>NFWM]
bb:est en	GK@C<g
bb:est entièrement	IJDLDa
bb:est valable	JMpIA2
bb:est à	^CTCa3
bb:estará en	FL9J@m
bb:et le	Y^MDT;
bb:euro è	g?FLF@
bb:exigible le	g?CKE;
bb:exp .	==LF>[
bb:expect it	DMEF>b
bb:expect to	-J7F2w
bb:expir :	YB]C?A
bb:expir at	<NhNNA
bb:expir on	(CcF=L
bb:expiration :	>EnLC/
bb:expiration date	7DYGFN
bb:expire le	ABWI5P
bb:expire on	.DEIdL
bb:expiry :	>GUGBS
bb:expiry date	*DhECF
bb:expiry of	ELrMM-
bb:f #	KG@LI]
bb:f .	JG^J>G
bb:factura del	?KBFaE
bb:facturación :	EN<MJh
bb:facture #	;LHLFg
bb:facture du	AJJNJf
bb:factuur #	9HHMLl
bb:factuur van	Z@GIFR
bb:fait à	CI;J9k
bb:fall due	vDPE4,
bb:fall on	_?(G=L
bb:fattura #	GLJMLb
bb:fattura del	>I_KCH
bb:fecha :	&B?H?~
bb:fecha de	SIJ>UM
bb:fecha límite	hCA^B0
bb:fecha tope	eC8P>F
bb:fee for	?MEMFd
bb:fee letter	@LMONd
bb:fee period	?IEMMe
bb:fees for	aK@LKD
bb:fell due	>H<J<h
bb:ferme du	MOEOMa
bb:fermé du	LM@MKd
bb:fermé le	IKAL@h
bb:fermée le	IHFLEc
bb:fibre #	FKONHa
bb:file :	=DFMKa
bb:fill in	DNGLc<
bb:fin de	;D{D;'
bb:fin le	9?V=:W
bb:final balance	X_JNI5
bb:final bill	:MMLHg
bb:final date	sIBNG/
bb:final day	IEXJ>N
bb:final instalment	IB?MKa
bb:finaliza el	FHhGL8
bb:findet am	IIIL4h
bb:fine if	hNKLG8
bb:fine of	iKEL><
bb:finisce il	D>kIB8
bb:finish :	aIaIH@
bb:finish by	4G(G0{
bb:finish on	B?tC>8
bb:finit le	HEhBC:
bb:fino a	YDQ[8D
bb:fino al	J1WRGN
bb:first aid	>JDMDg
bb:first day	H?0FMf
bb:first half	N>MNCV
bb:first instalment	Q]NMN5
bb:first lesson	9>@HhJ
bb:first of	gR@LHB
bb:first on	Ic<JDM
bb:first one	eZBM?<
bb:first payment	Q+?JD[
bb:first time	RT>MJR
bb:first ¤	d6BMKJ
bb:fissata per	GADEcF
bb:fixed for	BL4MZY
bb:fixed until	;MVKDS
bb:flat #	>KUM?X
bb:flight from	INGOKa
bb:fois .	L8LLL[
bb:fois le	CfWJA;
bb:follow by	9L@K8j
bb:for #	C7YLGY
bb:for :	1IVJh:
bb:for a	8DFRaZ
bb:for all	<][J_6
bb:for another	:L[H9S
bb:for anyone	?MBN@i
bb:for by	ENEK;b
bb:for free	=FjLV1
bb:for good	bHMLG?
bb:for it	e[%@%I
bb:for jury	LOEOaA
bb:for new	=C2LHr
bb:for one	8KOMIZ
bb:for our	9L^L>T
bb:for payment	d?AJ>A
bb:for renewal	<EXA@P
bb:for service	6KgM;>
bb:for the	ZP7DDa
bb:for three	EOcLHA
bb:for twelve	HJELJa
bb:for two	8CR[BS
bb:for which	aLV]G5
bb:for you	R?a>n1
bb:for your	d8QEDI
bb:for {x}	YB*JSQ
bb:for ¤	E@8R8c
bb:force since	MOBOMa
bb:form #	SJAI5V
bb:form back	BOLab3
bb:form by	TH>TOJ
bb:form of	BIHOKe
bb:forward to	ONJJbC
bb:fr .	Ia8J;K
bb:frai de	8JLMEk
bb:free cancellation	CG:2[S
bb:free entry	8DPK<a
bb:free for	EK8N6o
bb:free trial	HIbMKC
bb:free until	^G3HSM
bb:fri #	BOJNAf
bb:frist von	AJj7F<
bb:from #	*A1Ha]
bb:from :	DM=NJj
bb:from monday	AKAMIj
bb:from the	@NKAfH
bb:from us	LFK9/a
bb:from you	p5NaO&
bb:from your	f_>@74
bb:from {x}	GDnDG<
bb:from ¤	CJKNKb
bb:full amount	kMILJ6
bb:full by	bL?I@H
bb:fund by	TMAD5Z
bb:further to	<E<LFj
bb:fällig :	G6_HQ=
bb:fällig am	[GTCU;
bb:fällig werden	Ob7C31
bb:fälligkeit grundsteuer	dFKJJ=
bb:fälligkeit {x}	bIKNK@
bb:fälligkeitstag :	T@@H@V
bb:für #	W8UVa7
bb:für das	aKB[A:
bb:für den	'YPI;c
bb:für die	(@PA2r
bb:für januar	Q_NNN=
bb:g #	=G^JHJ
bb:gas used	JO=OMc
bb:gate on	@L<NEk
bb:gave on	HNDKDe
bb:geb .	CF?MBl
bb:geben sie	AISaK9
bb:geht am	>=bFKP
bb:geht bis	?IXa1C
bb:geld nicht	ZKE@LT
bb:geldig t	KKG@E[
bb:geldig tot	HIMD?Y
bb:general meet	@LDNSX
bb:geschrieben am	GMHNLa
bb:gesendet :	GI@G;h
bb:gesloten op	BG9H9m
bb:get it	RK4AUV
bb:get the	aI_M7@
bb:get your	FK8HgB
bb:get ¤	kNMMD8
bb:gibt es	:H;DPa
bb:gift card	1>;LEt
bb:gift of	?aTNMI
bb:gilt bis	<IS<8W
bb:give you	dJN@6G
bb:go back	1J:L;t
bb:go on	N^JE8J
bb:go out	EWPL<W
bb:go to	S@9@Ka
bb:go up	376HFw
bb:goes back	7E?LCm
bb:goes off	3j4JDL
bb:goes on	1DMJ<b
bb:goes out	a_(JBD
bb:goes up	5B@LBn
bb:going to	V<KJBV
bb:good after	9L]KIL
bb:good for	8LgLCG
bb:good on	aGMKBA
bb:good through	9C_FCF
bb:good to	9GNLC[
bb:good until	)GXD5U
bb:good up	?G^LHI
bb:got your	1FGMFp
bb:grant on	KK<NMb
bb:grant to	]NZLM<
bb:ground rent	cIDNI?
bb:guarantee on	CKlMJ7
bb:gültig ab	MI<NJg
bb:gültig bis	CJYA:Q
bb:h #	ZL9L9Z
bb:haben sie	CHBI?h
bb:haben wir	W:V;SM
bb:had your	ZI>HAR
bb:half on	^aHND>
bb:half price	9K;LDk
bb:half term	PH4E1f
bb:half year	aGQF?D
bb:half yearly	9AHKEp
bb:half ¤	XYJLE@
bb:hall on	=MCN[U
bb:hand by	PKWaR6
bb:hand in	@KaAd9
bb:hand it	?J>I:l
bb:hand on	aMAK<N
bb:hand out	RG8HEa
bb:hand over	UG=I?Y
bb:has been	^F>UUG
bb:has not	PL@C6]
bb:has until	)L.>a]
bb:hasta el	K)U]TD
bb:hasta las	CMlJE8
bb:hat am	CJDMFc
bb:have a	@M=X[I
bb:have been	>KTB=^
bb:have it	GH2VN_
bb:have not	BKaG=Y
bb:have paid	>MBMLf
bb:have the	BBK.Dg
bb:have this	bNKM=D
bb:have to	OES3d>
bb:have until	pG6^B7
bb:have your	eEU[H/
bb:health form	ENJIh6
bb:hear on	MLBM?a
bb:held on	:LGN<k
bb:held until	dA-F;L
bb:hemo recibido	GIFMJc
bb:here by	uK9D02
bb:here on	EK=NbJ
bb:het bedrag	d;8<9L
bb:het eerst	=f>HDG
bb:het nieuwe	?cCJBD
bb:het ons	BGaPI9
bb:het uiterlijk	9@=_^8
bb:hij is	CHEH=g
bb:him by	;JEFWa
bb:history :	?J?L_I
bb:hogar #	AI?MNf
bb:hold it	ZH:ILR
bb:hold on	AKWH?Y
bb:hold the	eOJOM=
bb:hold until	4IVC6Z
bb:home on	aJ6KZA
bb:hope to	YL@J8W
bb:hp #	JK;LMd
bb:höhe von	a@AMJE
bb:i e	VaZIC2
bb:i have	fLJI<B
bb:i lavori	DJEEGe
bb:i will	ZG7LHN
bb:i'm away	DL@KDg
bb:if it	PJEQ8a
bb:if not	PIQ;OS
bb:if paid	[G?GBL
bb:if this	XJT@MJ
bb:if we	^F[,]<
bb:if you	5BCE;y
bb:if you'd	aJANb2
bb:if your	5MBaEa
bb:if ¤	ZB9@>W
bb:ignore the	3JEKCm
bb:ihnen bis	MJ?=7c
bb:ihr abo	MMk<H>
bb:ihr konto	7ECKKk
bb:ihr personalauswei	KLaJG?
bb:ihr vertrag	KI-AHu
bb:ihre kündigung	@L:_>X
bb:ihre zahlung	QH>C@Y
bb:ihrem konto	WXBJH9
bb:il bonifico	^I=@>Q
bb:il contratto	EGY6AS
bb:il est	DK^E@M
bb:il primo	FFZI@O
bb:il prossimo	bR7E7K
bb:il suo	@Da>BR
bb:il tecnico	EABIf>
bb:il tuo	BGbMFD
bb:il {x}	Z<QE/W
bb:immer zum	d?>IID
bb:in #	fVG>Q@
bb:in :	AJHN?l
bb:in a	_LAJ7R
bb:in advance	_G<LDL
bb:in and	WNCKY@
bb:in any	4L<GKi
bb:in at	SJ?JaA
bb:in balance	AJJNLa
bb:in before	aMIKY;
bb:in by	lE"RY0
bb:in conto	CgGLA9
bb:in corso	8;u=64
bb:in data	CH?LFm
bb:in de	;O-HKi
bb:in der	0A^?KW
bb:in for	YI;K?]
bb:in force	4BaA1O
bb:in full	WC6D:a
bb:in my	XMWZO5
bb:in on	X<.F)_
bb:in one	hE>LB>
bb:in op	F<7BYd
bb:in our	]H8a,N
bb:in studio	@<JR_;
bb:in the	WA/DfN
bb:in three	87AKJs
bb:in writ	8L5]e+
bb:in your	#FPOOj
bb:includ in	L?=MJa
bb:inicia el	C7^I?K
bb:inspection :	LNCNJb
bb:inspection due	<CmD@0
bb:installment due	5HNNJl
bb:installment of	eIDNOB
bb:installment ¤	hJLOM:
bb:instalment are	iJKNF=
bb:instalment of	X=DJJQ
bb:instead of	JG5K?l
bb:insurance :	GMaJFD
bb:insurance is	?JYKZF
bb:insurance you	HNfOM=
bb:interest paid	>NANMh
bb:interest rate	4ETNM]
bb:into a	aJQIK>
bb:into the	XG5IFS
bb:into your	(;EJC}
bb:inv #	?NJOLd
bb:invoice #	3HIKDs
bb:invoice date	FI@JIe
bb:invoice of	BMNONa
bb:is being	4JAG?g
bb:is book	'D?IX_
bb:is by	RJ4Dc?
bb:is clos	*I,J4~
bb:is coming	>GWMTX
bb:is dated	7K_JGR
bb:is due	^PSCQ?
bb:is effective	<KDOHi
bb:is er	BGDMBf
bb:is fixed	GM>N]L
bb:is free	>I>L:j
bb:is gesloten	KK@MEd
bb:is good	5DlI:B
bb:is grant	:MfLF=
bb:is held	aG3J=M
bb:is in	:DKU5c
bb:is left	a[UMH0
bb:is made	UK7LH_
bb:is need	XE.HYW
bb:is no	:KKKF]
bb:is not	0EXBC^
bb:is now	aIBJWG
bb:is on	"M*?mV
bb:is only	<KZG;L
bb:is op	7.4:ag
bb:is open	PJ4JXY
bb:is over	"YdF;F
bb:is paid	nJaIE-
bb:is payable	]F;LCM
bb:is receiv	JJ=HJ^
bb:is register	MOeMH<
bb:is requir	>HTJC^
bb:is shut	:M0M<s
bb:is terminat	FMaWJ8
bb:is to	tF5G1;
bb:is until	WNRa93
bb:is up	"<wC-=
bb:is valid	4JUG?T
bb:is want	aKINJ@
bb:is your	GEpE5?
bb:is ¤	KR?LFW
bb:issu :	FLCMIg
bb:issu by	CI_H<K
bb:issu on	HL1MKo
bb:issu {x}	BKAMIf
bb:issue :	7LKMKf
bb:issue date	%HCJD{
bb:ist ab	ED?L/u
bb:ist am	Z7"5bP
bb:ist bis	1GO7m;
bb:ist der	PDAa,^
bb:ist die	bI@M@D
bb:ist fällig	[B^L8:
bb:ist mit	BHcBAI
bb:it :	YNaNE2
bb:it arriv	fNFJI5
bb:it at	dJaK7=
bb:it back	GIa?OL
bb:it before	Q?N8FW
bb:it by	T;9JTU
bb:it can	7NhI9B
bb:it come	JLdMJ>
bb:it ends	<Hu<A/
bb:it from	U:2C8^
bb:it has	JKaE0P
bb:it in	XCJY@I
bb:it is	X@d^A-
bb:it must	MM7JZQ
bb:it no	[M9:]6
bb:it off	fFYFV-
bb:it open	?NVNFV
bb:it out	UG1ERT
bb:it reach	mNIF:;
bb:it runs	?KjHJ9
bb:it should	PMAJ:_
bb:it stop	7L_HKK
bb:it to	U?J;UK
bb:it until	QE@AeF
bb:it up	iIGW=9
bb:it was	7[HLA_
bb:it will	,@JG8d
bb:it'll be	%[5GW[
bb:its door	=L;LCl
bb:its end	FMpLL5
bb:its mot	NNcOM=
bb:jaar en	MKmKI4
bb:junta del	@KCJVT
bb:junta extraordinaria	@KCMId
bb:junta ordinaria	JHFKo/
bb:jury service	@KaM^=
bb:just after	TN>JJQ
bb:kan tot	AJ*X[L
bb:kan weer	ML=a<a
bb:keep it	IC_J]5
bb:keep the	^KSI<O
bb:keep your	tK4K;/
bb:keer ¤	aZGJK7
bb:kindly pay	bNNOL?
bb:know by	/HRWZ4
bb:kommt am	6K7@aN
bb:komt op	^C;Ib9
bb:konto ab	?^OOOF
bb:kr by	iMFME8
bb:ksh #	hE<K8B
bb:kun je	IIEHa@
bb:kundennummer #	CJFNMg
bb:kunt u	GM4<VW
bb:können sie	1K[G]+
bb:kündigen sie	9N8p<;
bb:kündigung muss	EN<f;;
bb:kündigung vom	NMA?Lg
bb:l #	GF;MLl
bb:la app	[I8bP2
bb:la baja	EM<b@M
bb:la cuenta	TcEH7E
bb:la cuota	a]<F<?
bb:la date	6I[BFS
bb:la disdetta	EG=fA=
bb:la facciamo	HHGLEa
bb:la factura	AEMLKg
bb:la junta	5B5FdR
bb:la ley	DH9E>n
bb:la mitad	a_@H?6
bb:la piscina	GKDKDc
bb:la polizza	?>GB:a
bb:la prossima	:Z?GaJ
bb:la prova	AHdKI@
bb:la próxima	9a=ESM
bb:la période	FJcIHE
bb:la sua	.DZ8NT
bb:laat het	@IVXL6
bb:laatste op	L8N[V@
bb:lady day	UL;LGV
bb:laps on	3CNDAa
bb:lapse on	7IPIFY
bb:las #	8JiF:A
bb:las clas	EE8IYQ
bb:las obra	CE>I8i
bb:last #	EL@LD_
bb:last date	hD@Gi"
bb:last day	N:TLVH
bb:last done	FI>K?g
bb:last instalment	1AFKGn
bb:last on	]M?MFG
bb:last one	OAaFAF
bb:last payment	EACJEa
bb:last service	ALBJEd
bb:last until	.HnH:@
bb:late fee	6GIMIl
bb:late on	VKAL@V
bb:later than	]CIRX;
bb:latest by	aLR@T1
bb:laufzeit bis	JLe?B@
bb:le contrat	@Jn:A:
bb:le mardi	DE?FbH
bb:le vendredi	PF0IR[
bb:le virement	C=EGIf
bb:le {x}	aRQRa2
bb:lease ends	MMfMK7
bb:lease expir	NObON;
bb:lease is	/aJKFO
bb:lease on	;LCF]U
bb:lease term	<JKIL]
bb:leav the	)WY9;]
bb:leav us	;F?FDi
bb:leav your	tX4EF+
bb:leave begin	IKDLGe
bb:leave your	Ja>DGF
bb:left the	7IhC9K
bb:lesson on	aMEMDC
bb:let me	BM>;o5
bb:let the	JJZ:c6
bb:let us	]HRZI,
bb:let you	5J]A/Z
bb:letter of	9GCKGo
bb:ley #	BF5D@p
bb:licence is	KNbNL<
bb:licence was	NN@NOb
bb:lieu le	>d5DXD
bb:like to	^K>]Y:
bb:limite de	RCV^?6
bb:line rental	?IMLJZ
bb:list for	:K9GUa
bb:lo dica	9FOUSD
bb:loan was	INAOLb
bb:lock in	:H^MAT
bb:lodg by	GKBLg6
bb:lodg with	FE>IMb
bb:loi du	GLDMFa
bb:longer be	@MSMHR
bb:look at	*H8EYn
bb:look for	MFEK:b
bb:look out	KE<J4c
bb:loopt af	J4^IDL
bb:loopt t	HGP:AU
bb:loopt tot	EH[;?K
bb:los #	]<_=9M
bb:los días	aC<IHV
bb:lot #	5J>MHp
bb:läuft am	D?YBAM
bb:läuft bis	JNg@J<
bb:m .	N>XB7V
bb:maak het	kF?D?5
bb:made by	DLJNcI
bb:mail by	8J<=Ek
bb:mail date	GK<HFi
bb:mail to	HO@MDe
bb:make payment	dNMOM>
bb:make your	;L;Iab
bb:matur on	5EfE=B
bb:maturity date	0FhE??
bb:me before	[NA_8A
bb:me by	mK7CFC
bb:me have	GOJKd6
bb:me know	BN@<hK
bb:me li	aIFEX7
bb:me lo	fBSR87
bb:meet :	6HEIJb
bb:meet is	=IGLeB
bb:meet on	TG<JTR
bb:melden sie	@KB:j9
bb:member #	BI@MMg
bb:membership runs	OOkIN8
bb:membership will	JE_@MM
bb:membership year	GMoIJ1
bb:merci de	UJ6Zd0
bb:mese y	GEhGH;
bb:mesi prima	AJ]Y8<
bb:meter detail	NOCOOa
bb:meter read	<A;FOc
bb:midnight on	PFaG@I
bb:minimum term	:JqKI.
bb:minut of	CJGMDj
bb:mir bis	dI5S7D
bb:mise en	:F>J?o
bb:mit dem	CCWI?a
bb:mit der	TYLEe3
bb:mit einer	AJj7F<
bb:moet uiterlijk	TIH:a9
bb:moet uw	?MBT0]
bb:mois avant	IJi4E<
bb:money by	dJ6:4O
bb:money in	lMIJ<4
bb:money is	aKDM?F
bb:money on	fG?M<@
bb:month :	3FOIIf
bb:month and	GLjKL6
bb:month before	MLSX==
bb:month commenc	6ERJHX
bb:month ending	>EaKGD
bb:month start	]]CMH:
bb:month to	;KKJI[
bb:month until	<?KLCe
bb:mot runs	LMiNL6
bb:motor insurance	LL<FGg
bb:move in	aH>M>T
bb:move to	QK9H+f
bb:moved out	CMSF>Y
bb:muss bis	SK9Zb0
bb:must be	aCW=a3
bb:must end	AL=HJe
bb:must have	HHiaD"
bb:must reach	DF*aOV
bb:must receive	aMJRH9
bb:must tell	>M8UPY
bb:muy tarde	Q<S]:<
bb:más tardar	[:3_GA
bb:möglich bis	;H7YPa
bb:müssen sie	YJbC>6
bb:n #	Q?EA<a
bb:n .	:@WLHa
bb:n a	hI@LG:
bb:nacht van	LLHMDc
bb:name :	>K@N>o
bb:namur le	II>MFf
bb:nd half	eVLMG1
bb:nd payment	IaOOO6
bb:need before	@ISB:a
bb:need by	MAa2a&
bb:need it	mL>Y/9
bb:need not	.L<LGs
bb:need the	dK[b00
bb:need to	>D]JYN
bb:need your	GI7Ml6
bb:net #	[F>IEI
bb:new amount	<;KONl
bb:new one	aF9GUL
bb:new plan	;kBMK7
bb:new price	ObbK?/
bb:new rate	8V:NLc
bb:new tariff	HF>NJe
bb:new year	HI5K^M
bb:next bill	K3^HAL
bb:next check	,AfE.Y
bb:next inspection	5:d?KD
bb:next meet	0EDJP^
bb:next meter	CIIN:h
bb:next on	_WCNE=
bb:next payment	B/=IBh
bb:next read	IF<MZR
bb:next schedul	@>CL?k
bb:next service	39XFVG
bb:next statement	=8GN?o
bb:nicht bis	pD1a@#
bb:nicht kündigen	FKi;F@
bb:niet op	DJ?FBh
bb:niet vóór	]I6[L@
bb:night of	>M<K;j
bb:no .	1BL?ab
bb:no :	FNHKIb
bb:no later	ZCEVV?
bb:no longer	:JeJEC
bb:no se	H@;=fP
bb:noch bis	-Da0HQ
bb:noon on	aDYTR0
bb:nos bureaux	JLBKDc
bb:nos rappel	JMLNIa
bb:not after	iJDHL0
bb:not be	2FbB5Y
bb:not later	SGS9WH
bb:not paid	sM4IF1
bb:not reach	WLCC8Q
bb:nota van	MMKNFa
bb:noth is	CE4L>j
bb:noth to	7LINKj
bb:notice :	;GT<cB
bb:notice by	COFe=?
bb:notice date	ELCDIi
bb:notice of	FICCJf
bb:notice to	:NRa<N
bb:notre technicien	GL<JQa
bb:nous au	5M:gQ:
bb:nous avant	9K6]S8
bb:nous parvenir	AJ<[NO
bb:nous vous	U^<@:Z
bb:nr .	<B^MFO
bb:number #	[KOL;I
bb:number :	.K7MBu
bb:number by	SK9Ea>
bb:number on	IH?MT[
bb:numero del	GIRG?Y
bb:nur bis	>FE8YX
bb:nur noch	?K]=7R
bb:ny #	fDNNL<
bb:nächste abbuchung	>aSKH>
bb:o b	GL6MHm
bb:o por	SDWY>4
bb:obra del	LNANKc
bb:of #	UZ@B=Q
bb:of account	CIEIIh
bb:of birth	JMHMLc
bb:of busines	TFQF@M
bb:of charge	<CPGZM
bb:of chf	]NNNN>
bb:of each	9d=MJP
bb:of expiry	9IhIH;
bb:of grace	kGA@H/
bb:of issue	^H:IHP
bb:of it	QKXK^:
bb:of its	GOdOO>
bb:of our	8K8HdO
bb:of payment	X<GJHM
bb:of registration	AN8NNo
bb:of term	XKbKM9
bb:of the	<=_QLR
bb:of these	T:aMLA
bb:of this	K>SH?U
bb:of which	BIlNK4
bb:of work	DN6OJm
bb:of your	]XHLT;
bb:of {x}	XFBJ;[
bb:off for	ZJ=LEQ
bb:off from	AL7LHm
bb:off if	>KILFe
bb:off in	HNC_@L
bb:off on	Mah;-9
bb:off the	.Ce<_D
bb:off to	IK<H9a
bb:off your	keHD?-
bb:offer ends	MM?NLa
bb:offic are	CNFNIf
bb:office :	SJEM<a
bb:office by	@IVab0
bb:office clos	[H4D,Y
bb:office hour	COLOKa
bb:office is	[M1H8a
bb:office on	7IENEo
bb:office until	aMaH0J
bb:og recht	GIFLJa
bb:oggetto :	BJBJ>f
bb:ohne abzug	gMIIH;
bb:on :	&5JCRa
bb:on account	k:HMN>
bb:on all	CJ6LAl
bb:on file	FUKG@Y
bb:on friday	UImH>4
bb:on from	AKCMLi
bb:on it	]LaL6H
bb:on monday	H[1EPY
bb:on or	ZJ?WHI
bb:on our	WGaG;D
bb:on sale	?J9I>o
bb:on sat	LJ;KbC
bb:on saturday	OSQHp/
bb:on sunday	_C=J]@
bb:on the	S@X=]D
bb:on this	7JeJ?G
bb:on thur	9KDL8q
bb:on thursday	UERBl0
bb:on to	2HOEWX
bb:on tuesday	Z=2FbA
bb:on until	8JKI@a
bb:on vous	D>AEV]
bb:on wednesday	I@4ErA
bb:on your	<]cBPD
bb:on {x}	QD<PKa
bb:one by	]KGD@T
bb:one go	eE?LAA
bb:one on	P^9MFK
bb:one with	dEAM^6
bb:one year	<KKHEa
bb:online by	^I??VD
bb:online from	DMJM?i
bb:only until	@LbFBK
bb:ons kantoor	LG@IBf
bb:ontvangen op	>EFDJh
bb:onze monteur	KKILbA
bb:op :	ADXKBa
bb:op de	G^YGN?
bb:op dinsdag	NK@B_J
bb:op donderdag	DC@EaG
bb:op maandag	CD8XTS
bb:op vrijdag	W;^AQ?
bb:op {x}	UR@G_D
bb:open balance	7JJMKl
bb:open for	1LOL6l
bb:open from	YL9IaA
bb:open on	0I2J%~
bb:open to	eJ4MCI
bb:open until	aLOFZ@
bb:open {x}	:M>N^P
bb:opzeggen kan	JJMd3:
bb:or about	?IAM@m
bb:or after	,W,GBr
bb:or before	d?MZK3
bb:or by	^MGI8N
bb:or just	TN>JJQ
bb:order :	L>XMJS
bb:order before	4H:G;o
bb:order by	3DMEMf
bb:order date	:aGMJE
bb:order plac	=HBLVX
bb:order until	ELbK=B
bb:ore #	4Eba2A
bb:other ¤	aAMOKF
bb:our account	lIDDB9
bb:our client	fJ@IB@
bb:our hand	YMHZ<F
bb:our office	:K[=Ma
bb:our reminder	>NLOJd
bb:our term	WL;LI^
bb:our van	<NLOBm
bb:our warehouse	GNJOKa
bb:out :	?IjM>9
bb:out at	/FONHh
bb:out by	6O_EWH
bb:out for	H=6I1j
bb:out in	9F<J^]
bb:out of	UU:Ai?
bb:out on	S2RE7X
bb:out to	8DPI;h
bb:out {x}	RI4NFb
bb:over #	4JWKaO
bb:over on	-3^F;X
bb:over the	PKAJ?a
bb:over vóór	NF?D@_
bb:owe by	aOONIC
bb:owe ¤	>INNNd
bb:pagato il	5D9MKr
bb:page #	*H:LMy
bb:pago :	JW=GCV
bb:pago de	j>LOL9
bb:paid at	mNEMJ5
bb:paid by	LE0IAf
bb:paid for	TJaJAA
bb:paid in	WK@KGR
bb:paid no	dNMLK@
bb:paid not	aOCONC
bb:paid on	]C(GAU
bb:paid out	6M8NJq
bb:paid plan	UH6EKZ
bb:paid to	=IXJBR
bb:paid until	gMZHI*
bb:paid up	WLxBB%
bb:paid with	4F@NJq
bb:paid within	mMGNF4
bb:paid you	MK7ABe
bb:paid ¤	4JENLp
bb:paiement :	[[GKL=
bb:papier :	E?>L<m
bb:para el	Z6%MPY
bb:parent even	2J@H'~
bb:part eur	hMNOJ6
bb:part of	T=VI?N
bb:part until	pIIKL/
bb:parte il	6QVF@[
bb:partir du	6T/FDq
bb:party on	bKGMDG
bb:pas de	CJ=I@i
bb:pass is	EMaKIA
bb:pass on	ANCNMe
bb:passport expir	IM:L@h
bb:passé le	<ATG9^
bb:past due	gLBNL>
bb:patient :	AKDMGc
bb:patiënt :	INHOJa
bb:pay :	kJDNN8
bb:pay at	tNNMI/
bb:pay before	WG>DAP
bb:pay by	yHCE72
bb:pay date	6G@KKn
bb:pay in	lGELF7
bb:pay it	RBGK@Y
bb:pay me	dOOOO<
bb:pay noth	/MGNLp
bb:pay on	]YJJE@
bb:pay online	uKII@,
bb:pay period	=K<KMj
bb:pay the	]D?H>M
bb:pay until	2LaMHe
bb:pay without	hMGKG7
bb:pay you	"KJMI~
bb:pay your	iF?K=>
bb:pay ¤	{DILL+
bb:payable by	VG@EDQ
bb:payable on	e=?HFD
bb:payable to	#J?J=~
bb:paying the	ZH?I=M
bb:payment #	a8INKJ
bb:payment :	Wb=IA?
bb:payment by	hFEG?A
bb:payment date	?BILMc
bb:payment due	V4AG9V
bb:payment is	9a8KDf
bb:payment must	OGA/)a
bb:payment of	,^@FAm
bb:payment on	Ba;HIP
bb:payment plan	YD;@FO
bb:payment receiv	8FNMNk
bb:payment to	1IHKDq
bb:payment will	@TVNJW
bb:payment ¤	FiIMN?
bb:per il	aRGW@G
bb:per la	?<3^aC
bb:per person	DLLNBh
bb:period :	7GLF?c
bb:period ending	N9KEIZ
bb:period of	[EfDG6
bb:period {x}	5HdDHI
bb:periodo :	6JIJ?c
bb:periodo de	>KVLCT
bb:periodo voluntario	aJ7JHG
bb:periodo {x}	@M;NLj
bb:phone by	OMDG7a
bb:photo of	:N?Kl6
bb:pick up	6a'DdW
bb:più tardi	UB;^?K
bb:plac on	=LEM=l
bb:place at	CNDOBg
bb:place de	=HdF<N
bb:place on	2G>MBu
bb:plan :	?f^CFA
bb:plan by	aF3Z[2
bb:plan renew	;9>a@_
bb:plan runs	NNaMN@
bb:plann for	Dd<B'Q
bb:please by	NMJc>=
bb:please do	aN<FHB
bb:please let	QNEOU@
bb:please remit	aMKMJC
bb:please return	ONB_M;
bb:please send	aGCFAU
bb:please settle	dNILAF
bb:please tell	ELMAd=
bb:pls pay	eOMON=
bb:plus tard	U?JRTE
bb:po box	:FUHFT
bb:policy effective	GN6LMl
bb:policy hp	JK;LMd
bb:policy period	CGjDG;
bb:policy renew	>AJJL]
bb:policy will	BH?FKi
bb:polizza scade	ELaMK@
bb:por el	:cAGVB
bb:por obra	KM@KFb
bb:portal by	8JUUUE
bb:post by	MK;F>a
bb:post on	EKCMIf
bb:post to	BMEODe
bb:pour le	q-&Ic2
bb:pour les	9LADSY
bb:pour toute	6I8=4p
bb:preisgarantie bis	FL_C:G
bb:premis on	9KkB>;
bb:premium of	aTALH>
bb:premium ¤	gHDNL>
bb:prend fin	@EeGB@
bb:prepar :	FNGOJb
bb:present cover	LOcOO<
bb:previou balance	9HNNNh
bb:price held	:JDNJh
bb:price is	b[6KBK
bb:price until	8JVLFZ
bb:price ¤	?IINOc
bb:prima del	=HNL2e
bb:print on	cKHME@
bb:prochain prélèvement	YXFMB7
bb:promoción válida	JM?MLb
bb:proof of	:L9@n1
bb:prot .	GMGOKc
bb:prova di	AHdKI@
bb:prélevé le	@eGKN<
bb:prélèvement :	[JIL<Q
bb:prélèvement le	N[;CFL
bb:prévenez nous	?MCNa?
bb:prévu le	X<JNMU
bb:próximo recibo	=k?FC6
bb:période du	GN=NOh
bb:période facturée	KMFNLa
bb:q #	CNHOKc
bb:quarter due	gKNNJ:
bb:que el	;B_COL
bb:que lo	DK4cLN
bb:que se	47[A:b
bb:r #	Z[5B-N
bb:rappel des	JMLNIa
bb:rata entro	cJJKBB
bb:rata fr	MbCLF2
bb:rate #	p7DII7
bb:rate of	9ITNL^
bb:rate on	3SgMJ=
bb:re :	9KBLCl
bb:reach the	FHO_V?
bb:reach us	aE/CXI
bb:reach you	&J/=0}
bb:reach your	5;EJAq
bb:read :	aFJN@L
bb:read by	AO@<i=
bb:read date	ENHOMb
bb:read on	?LDOAl
bb:receipt #	GNLOFd
bb:receipt date	JNIOKa
bb:receiv :	@ILKHi
bb:receiv by	]I;Xb-
bb:receiv it	DNLI=a
bb:receiv on	:KB]FY
bb:receiv with	6MNNKm
bb:receiv ¤	;HOOOf
bb:receive it	]K@>X?
bb:rechnungsdatum :	DGHKFc
bb:rechnungszeitraum :	FLLNJa
bb:recibido su	DKGMLc
bb:recibimo su	?D=UGb
bb:recibo de	J>FKGb
bb:record date	<MFNIg
bb:ref :	=J9KDo
bb:refund to	9MBMKj
bb:register on	HL=N<i
bb:registration expir	@MTJNO
bb:registrato il	EGDKFe
bb:releas on	DI?MJa
bb:relevé de	;=;?Rf
bb:remain balance	iMKON8
bb:reminder :	@LKNHd
bb:reminder of	ENMOLa
bb:remit by	aNKMJ?
bb:ren #	:FXHEP
bb:rendez vous	:JIHH^
bb:renew automatically	?<FVDb
bb:renew by	T@i)0<
bb:renew for	KN?XHa
bb:renew on	LY/+9f
bb:renew your	=FSH<]
bb:renewal date	>Hc<HB
bb:renewal on	:FVBAQ
bb:renouvelle le	IJd?L@
bb:rent account	FHEMHb
bb:rent due	HGJN@^
bb:rent is	[_:HAD
bb:reopen on	>KAL?o
bb:replac the	BK>LIh
bb:reply by	9DMMD_
bb:reply to	>M:?Bg
bb:report on	BMEO>k
bb:request to	_M>WGA
bb:requir by	WGcG;0
bb:requir to	9K_95X
bb:retir on	FM;NEi
bb:return by	BNGMe>
bb:return for	=K<JVa
bb:return submitt	JMKM<a
bb:return the	=Na?PP
bb:return this	ZH9aFN
bb:return to	:MBDbP
bb:reward expir	=JeNN;
bb:reçu le	=EaBFN
bb:rhône énergie	HIFKHh
bb:right to	8K@G^Q
bb:rijbewij is	NOgMK6
bb:rilasciato il	EH8J<p
bb:ring us	9NF9k7
bb:road is	;IFJ?g
bb:road tax	KKgK>;
bb:roll over	@I0KLr
bb:room #	+H:CeX
bb:round on	JH?HWT
bb:rs #	O8CE4^
bb:rs .	s?:IR/
bb:rt #	2GEKGm
bb:run of	5LLOLi
bb:run out	aJgL;.
bb:runs from	BF8KGo
bb:runs out	KA}DA*
bb:runs to	1AHD6a
bb:runs until	@IP>8[
bb:runs {x}	BJ7MHl
bb:réglée le	?<JLMe
bb:s :	7I]JDL
bb:s ¤	m>4HD:
bb:s'achève le	HFqCB/
bb:s'arrête le	GHeIA=
bb:salary on	RV;NJN
bb:sale el	E8=HXa
bb:sale until	KNCLEb
bb:salt road	HNJNGb
bb:sans frai	;J9Pe>
bb:sat {x}	?K;MYR
bb:saving account	Ya<MH@
bb:saving on	BFGLFd
bb:scade il	2B~A?'
bb:scaduta il	4=@KFr
bb:schedul for	NTAI<T
bb:schedul read	CEGNIc
bb:schedule of	dCILI>
bb:schrijven we	;e28<K
bb:se acaba	]E[JE5
bb:se cargará	aG@FBL
bb:se ha	FI;JDf
bb:se il	l?7AC=
bb:se la	;:;_YK
bb:se le	4a>IEV
bb:se non	QEQ[A6
bb:se renouvelle	IJd?L@
bb:se termine	==c=9H
bb:se tiendra	GF?K;i
bb:season #	CM@MDh
bb:season on	;LIBB_
bb:season ticket	FKaD6M
bb:second half	fEHID<
bb:seconda rata	D;ILKb
bb:secretary by	LNEU[7
bb:see it	JLAL?a
bb:see you	BIOK,j
bb:seit dem	JL?MEd
bb:send a	KL^F[3
bb:send back	CNFLf9
bb:send by	MJAI2_
bb:send it	PFT><]
bb:send the	bLILV2
bb:send us	UI5W_1
bb:send your	6GFI@i
bb:sent :	LLGJ7g
bb:sera coupée	GHCM@f
bb:sera fermée	MIGNKa
bb:sera prélevé	FjGLM4
bb:sera prélevée	<jIMK7
bb:sera résilié	GJbEGC
bb:servic on	>M@OGe
bb:service :	<KOH:a
bb:service charge	b8/F=S
bb:service date	+EfA8F
bb:service due	9FbIOC
bb:service from	MO>OMe
bb:service on	MKJL;]
bb:service period	IN8MKk
bb:será el	8IOBFa
bb:session #	5F;Gi=
bb:session from	IOIOKb
bb:set for	aHAJQC
bb:set up	a<8C8W
bb:settl by	mKCH<2
bb:settle by	aK@G=I
bb:settle it	fNEE??
bb:settle up	eNAKC?
bb:shall be	<[OC8]
bb:shall commence	CM<HKh
bb:shop by	aKbC>*
bb:should arrive	NF=J9a
bb:should be	XDE<DU
bb:should have	5LEK=l
bb:should reach	-L:;aa
bb:show on	LZ?LCS
bb:shown are	:H:LGi
bb:shut for	_M?NFN
bb:shut to	GMBOHf
bb:si no	_D?Ma9
bb:si vous	RC9Z:X
bb:si è	@K:GWa
bb:sie #	fKIHL9
bb:sie am	W?/AAa
bb:sie bis	5AF[TU
bb:sie bitte	NJSWO<
bb:sie den	bE3L^3
bb:sie haben	PF>^9M
bb:sie mir	_MATK?
bb:sie sich	0Z67aU
bb:sie so	BIMNNa
bb:sie spätesten	[LI@IQ
bb:sie uns	8@RNa3
bb:sign before	CM>IRZ
bb:sign by	:LBFWX
bb:sign for	BILK:e
bb:sign on	QH9IB]
bb:sign up	7JM@1m
bb:signé le	>GSK?]
bb:since {x}	INbMM?
bb:sind bis	SJ:>bB
bb:six month	9G8CfG
bb:slip by	7M@]a8
bb:small busines	DLMOKa
bb:so aus	BIMNNa
bb:so by	BI2SaM
bb:so on	MV_LB?
bb:so that	SL@GXJ
bb:so the	PGID?V
bb:so we	QK_KO?
bb:so you	VKWJ<J
bb:so your	8AT>Aa
bb:son terme	FJhJG9
bb:sort it	fLCI:E
bb:souscrit le	KI;JIi
bb:spend it	4JeDLJ
bb:spend ¤	=KFNDg
bb:spring term	ZJ<JJP
bb:spätesten am	Y:0hI>
bb:st of	iKLON8
bb:staat het	fIEJF>
bb:start :	BH;J8o
bb:start again	V:<K4X
bb:start date	:KKKBa
bb:start of	cH-JFS
bb:start on	EYJJ2[
bb:start {x}	KKoL>4
bb:statement clos	EJ>MLj
bb:statement date	7LHMJq
bb:statement for	>M<NKh
bb:statement is	DLHOHa
bb:statement period	JN>LMh
bb:statement will	CF@NIi
bb:statement {x}	DLFMDj
bb:still be	7JU>OQ
bb:still unpaid	lKFMI4
bb:stop on	K:f01E
bb:stop work	<EaBCF
bb:street on	JKHODd
bb:su abono	CKpDA2
bb:su contrato	XDVN=J
bb:su cuenta	P[>>9M
bb:su pago	;?GMKh
bb:su póliza	<GHEDd
bb:su tarjeta	ZJbGF0
bb:suite à	:DAKAp
bb:sulla carta	Ae>A;N
bb:summer hour	NOBNFb
bb:summer term	RI4Y?Y
bb:summon to	DODN=h
bb:sur votre	FU4SRT
bb:switch off	>BP]GM
bb:t m	6:UaKJ
bb:table for	AM@Nf?
bb:take it	TF@Fh5
bb:take place	,F9L7~
bb:take the	J:?L6m
bb:take this	T3]NDM
bb:taken by	.5^>VV
bb:taken from	6eBNLR
bb:taken on	_Y1H7D
bb:taken out	?a=ONT
bb:tard le	S?KSTF
bb:tardar el	^;4XIE
bb:tarde el	I=Ta:=
bb:tarihi :	dB7G=B
bb:tarjeta el	UK:HGZ
bb:tax #	0KCMIq
bb:tax for	:M]MLH
bb:tax invoice	CLKLIh
bb:tax on	IXcKAA
bb:tax return	<NCMZS
bb:tax year	2H&JG~
bb:te betalen	]@?ACJ
bb:te lo	:?4?@p
bb:teilen aus	2GCKMp
bb:teilen sie	@MQNW>
bb:tell the	2H<XGa
bb:tell us	6H-ea&
bb:tell you	:NGKFj
bb:tempo fino	]E7@=Y
bb:ten laatste	_9LXT7
bb:tenancy is	GMlNL5
bb:tenancy start	GNFOMa
bb:term :	U@WDRD
bb:term begin	DLEN@h
bb:term due	@KMNMa
bb:term ends	>KMF?Y
bb:term is	<K^KGJ
bb:term of	<K>IGg
bb:term on	6KgMJC
bb:terme le	GIfKH;
bb:termina el	U9f@=:
bb:termina il	=E_A>M
bb:terminat on	=Fa<>M
bb:terminate on	DGg@G>
bb:termine :	7Ib?V6
bb:termine le	==c=9H
bb:test :	BL5HTa
bb:test from	KN<NFf
bb:test is	DF6LhD
bb:test on	>K4L8u
bb:th and	_C<NTD
bb:th instalment	jFMNN9
bb:than #	?K:aVS
bb:thank for	6FJKBp
bb:that is	[B>Y[<
bb:that it	eK_FH+
bb:that make	HGVI9S
bb:that the	6J;H[e
bb:that was	QAEI>X
bb:that you	aGVV9?
bb:that your	:HeC9G
bb:the #	]PBB,M
bb:the account	f<>b56
bb:the agm	QI:H6^
bb:the agreement	0IZb7O
bb:the amount	cNNON=
bb:the annual	8LRLdD
bb:the assessment	cOJOKB
bb:the bank	Z8.;QQ
bb:the board	4JBH[a
bb:the boiler	8I4J>n
bb:the book	bETGe-
bb:the budget	BMKNJd
bb:the car	PHbI<?
bb:the card	"dCBFZ
bb:the cash	=L7K;p
bb:the charge	IJALHc
bb:the clubhouse	SK=K^H
bb:the committee	NH:HVS
bb:the concert	QH@IKX
bb:the contract	TMU@JM
bb:the corn	@NLOGd
bb:the council	@EOF2d
bb:the county	]I=MAa
bb:the course	;KTLHa
bb:the court	e?+GJI
bb:the current	@LQHaL
bb:the date	_G;H:K
bb:the day	fb:aD0
bb:the door	ACJOKg
bb:the draw	<LFNEi
bb:the enclos	@NDKST
bb:the end	ZF[X@:
bb:the fee	UD;KRT
bb:the final	3_QMCW
bb:the flat	/IRGSU
bb:the form	cKAB?P
bb:the free	>CdN<F
bb:the full	XIFJ:R
bb:the gate	4KWI:a
bb:the green	;LFM>k
bb:the half	1MZJJa
bb:the hall	5M=M7r
bb:the hear	^J3@@U
bb:the holiday	]H]H9@
bb:the house	ZHIH?M
bb:the hut	[M=LWG
bb:the instalment	^?EJGH
bb:the insurer	4JWHG_
bb:the key	aLHL@E
bb:the landlord	VM=ICY
bb:the last	QUa="E
bb:the late	9LKNHg
bb:the latest	kJCK>8
bb:the lease	:JSDZM
bb:the library	ZLRL/Y
bb:the licence	>NiMH=
bb:the lift	?MGNEd
bb:the lock	;KOK^I
bb:the lot	aMGL=J
bb:the mail	3J^>/]
bb:the money	}@A8#3
bb:the month	mBBD9C
bb:the museum	>JFHZZ
bb:the new	0W^=HP
bb:the next	Ga"W"k
bb:the night	;KRJ9[
bb:the office	QE-[ZB
bb:the old	GVOI;T
bb:the one	%X_G5a
bb:the open	aN7NWL
bb:the original	?NFMaT
bb:the other	hEJFV9
bb:the parish	fMXLE6
bb:the parti	HKUJ@W
bb:the payment	9aDL@a
bb:the plan	;?bQ?H
bb:the pool	;JaD9M
bb:the portal	CM6IfD
bb:the post	6JDJNh
bb:the premis	9LkB;;
bb:the present	@EfKM?
bb:the price	<MKNM_
bb:the public	:J>NAl
bb:the register	]M_M><
bb:the rest	^F<J4O
bb:the road	EIGFMa
bb:the room	aE^D;<
bb:the same	da?I3C
bb:the season	.JDS<g
bb:the second	nJHKB5
bb:the secretary	TMBY[7
bb:the shar	VL=HaA
bb:the shed	:CYKWW
bb:the shop	YK1HK_
bb:the sign	>LDaFN
bb:the slip	6MZA[L
bb:the statement	@NaONI
bb:the sum	jEGLH8
bb:the summer	:LKW>a
bb:the tenancy	;LeMLB
bb:the term	XIgJF9
bb:the third	WK?LaC
bb:the time	XLaEW6
bb:the treasurer	VL=J;Y
bb:the two	:H:N>m
bb:the unit	CLdJ==
bb:the water	>MFM>g
bb:the wedd	VKAJ8U
bb:the week	[G<X3N
bb:the whole	]MXLF?
bb:the work	AMBM;g
bb:the year	ZBHF6U
bb:the ¤	JI>D.d
bb:there by	LN5I8d
bb:there is	;LPMIa
bb:this amount	CLLMGb
bb:this bill	RK=L@]
bb:this by	qg=GM"
bb:this certificate	MOgOL8
bb:this form	9KCG:l
bb:this is	cLBLED
bb:this lease	GIaIIC
bb:this month	IC8HFa
bb:this notice	FK:JFk
bb:this one	]LhW?1
bb:this price	/H5IGr
bb:this slip	ZK7^S4
bb:this sum	cLDNAD
bb:this up	aL@K;N
bb:this visa	MMhOO9
bb:this will	9YVNIJ
bb:this year	eK7MHO
bb:three days	VM@MAS
bb:three installment	jMMOO5
bb:three year	EOiLG;
bb:through :	5GhE?>
bb:through on	LC6KF_
bb:through the	VLVY5N
bb:through to	=MWI?R
bb:through your	TB;H[Q
bb:ticket is	?MDN?c
bb:tiendra le	HG@MFa
bb:tiene que	aH:ETE
bb:till #	9LbJFG
bb:time :	RL@H8a
bb:time on	aTYD89
bb:time up	]MBTR;
bb:tip :	JKDLCe
bb:title title	ENFNKc
bb:to #	<@b>"]
bb:to :	SHaF:H
bb:to a	8HVK<W
bb:to an	=JQJGV
bb:to any	RM:Ga;
bb:to appear	DOAN9l
bb:to be	z=ES]"
bb:to cancel	BNCXT?
bb:to change	2E:Dr0
bb:to clear	_ODK7R
bb:to come	ZBV?LF
bb:to date	hNUI@7
bb:to finish	5L'E:s
bb:to get	GN@HaP
bb:to give	QKRY1X
bb:to have	dKaFJ3
bb:to hold	aMHNBE
bb:to its	2HdF9I
bb:to keep	I]QIX?
bb:to leave	:<VZ8N
bb:to look	>MAKaO
bb:to make	@K>IBf
bb:to me	kM>HGA
bb:to midnight	XNgMJ4
bb:to mr	WM=Ci3
bb:to our	>I@KFk
bb:to pay	KB-B4d
bb:to reach	lI18X4
bb:to remain	IMiG?9
bb:to renew	EI:YIa
bb:to run	@LaMBJ
bb:to see	jL9IZ5
bb:to send	SH@J5c
bb:to stay	MMnJ>,
bb:to stop	PCCa.a
bb:to the	aI8Cb=
bb:to this	9M9Kj@
bb:to us	fG<QW7
bb:to you	"BS?@~
bb:to your	.Q3B?y
bb:to ¤	4V>LDg
bb:told us	AM@ZWQ
bb:top up	J]R=4M
bb:tot #	JMCa];
bb:total #	F>FKLa
bb:total amount	aKKMIC
bb:total to	nNPPP2
bb:total ¤	5?MNNm
bb:town hall	YJIN<R
bb:train on	CK:JFm
bb:tran .	EMMNLa
bb:transfer on	CJGMLc
bb:treasurer by	iNAK<9
bb:trial of	DJrNL.
bb:trip date	=LdMFA
bb:try again	UEGK?S
bb:tu peux	aLFHBC
bb:tu tarjeta	9j>FH<
bb:tuesday from	HMJMDf
bb:turn off	@K6eIL
bb:twelve month	KLaLJD
bb:two days	>_3L=a
bb:two month	OMaQ>=
bb:two year	?KpLD5
bb:u het	aEAY9C
bb:u hierover	CCDJDf
bb:u nog	LNWGd:
bb:u op	>CBL^P
bb:u tot	aMNA[9
bb:uit de	EG3IaR
bb:uiterlijk op	SFYOY3
bb:uiterlijk {x}	SB6KST
bb:uiterste betaaldatum	[>FHHJ
bb:um #	CNS^K?
bb:un an	FKkDD8
bb:una telefonata	B<ZWAA
bb:und #	gKKME<
bb:und am	R:<I<f
bb:und die	8Z?a[;
bb:und zwar	R?N[5M
bb:under the	a=:?:M
bb:unit #	%DPBWe
bb:unles we	SE/eW/
bb:unles you	;>0rP0
bb:unpaid after	QG?KHW
bb:unpaid on	mJFMI2
bb:uns bis	@J/M_Q
bb:until #	/LJJ9j
bb:until :	:GX>6S
bb:until the	]I?[/T
bb:up at	9LPJ;d
bb:up before	XH4G>c
bb:up by	nCI:2O
bb:up for	?L_HEH
bb:up on	5-s>&J
bb:up to	L@ZOWA
bb:up until	DK,Fab
bb:up with	a?;H-U
bb:us a	9M;[h6
bb:us before	VI'?cG
bb:us by	SDBaS7
bb:us have	cJ>CV/
bb:us in	?MI=Nh
bb:us is	8KeH>G
bb:us know	8KU^J8
bb:us no	XM7[QA
bb:us on	M4G6#g
bb:us the	UK3@^F
bb:us to	]K<C_0
bb:us until	3J?OKc
bb:use by	2E;DKk
bb:use code	4K3D_T
bb:use it	/EgE2T
bb:use them	ALkJ85
bb:used by	=KbF>L
bb:used until	HNkLD3
bb:used up	9MaI@P
bb:uur en	JMILe;
bb:uw aanvullende	=CS:BW
bb:uw abonnement	NHBJLa
bb:uw betal	OB9KG[
bb:uw rijbewij	NOhLJ5
bb:valable jusqu'au	>EP=LW
bb:vale fino	DMjG:7
bb:valid for	=L]LDP
bb:valid on	GKCLIa
bb:valid to	EHXH@K
bb:valid until	<GSE;V
bb:valid up	HNlJJ6
bb:validity :	AEUE:T
bb:valido fino	EMgGD<
bb:value date	OG;KG^
bb:van de	P:NR]D
bb:van februari	Xb>KH9
bb:van het	?AX;TR
bb:van uw	CB_G6L
bb:van {x}	PG97Fj
bb:van ¤	I:6BBf
bb:vanaf {x}	JIDK?j
bb:vehicle is	ANdMa4
bb:vence el	b5cB83
bb:vencimiento :	YOMC9G
bb:verliert am	KJaLI>
bb:verloopt op	??UE?U
bb:verlängert sich	JGk2ES
bb:vers le	9<=HTa
bb:versé le	=DELFj
bb:vertrag :	MM?LMb
bb:vertrag bis	ELRUZ/
bb:vertrag vom	IHDMMb
bb:vertragsende :	BFW>DO
bb:vigencia :	[EYG@D
bb:vigor hasta	@JdIB@
bb:village hall	FM_Mg2
bb:visa expir	MMhOO9
bb:visa on	W>CMNP
bb:visit :	CL?M?f
bb:visit of	fIFN>@
bb:visit on	FLBMaG
bb:void after	2CjI@@
bb:voluntario :	aJ7JHG
bb:vom {x}	PGHC5a
bb:von #	V7:5=c
bb:von ihrem	XOILL@
bb:voor de	97E=Nd
bb:voor het	,fK6-a
bb:vor dem	aJT<7M
bb:voraussichtlich am	?EDMEi
bb:votre abonnement	8IUO=S
bb:votre carte	BXkG?8
bb:votre compte	Ce9<UC
bb:votre contrat	QDUK=R
bb:votre espace	BHP[=F
bb:votre part	NGN_Z5
bb:vous avez	W@?FYK
bb:vous est	=IFJ[L
bb:vous le	U?RHSN
bb:vous pouvez	FFKeN+
bb:vous seront	AIJNKa
bb:voyage à	JNGOAe
bb:válida del	KM@MMa
bb:w e	LFWL>R
bb:wage on	b?:K;G
bb:want by	YJ4?LU
bb:want it	eKC?^/
bb:want to	<JPVLW
bb:war am	=G>FUX
bb:ward #	BJDMFg
bb:was cancell	NN2KNn
bb:was due	?I=K7l
bb:was last	FJ5LBn
bb:was on	;KCMGi
bb:was op	MIGLJa
bb:was paid	1MHOMq
bb:was taken	@;COKq
bb:was to	@OAOFj
bb:wash machine	CL_M=Y
bb:wasser wird	FA<JDj
bb:water on	8I4J<t
bb:we af	BZdJ97
bb:we are	VG7E?]
bb:we can	VI/@GY
bb:we close	PL>]S=
bb:we collect	NiKNK9
bb:we don't	NK8LaA
bb:we expect	iHFJAA
bb:we got	8JJNHi
bb:we had	5^ALDT
bb:we have	KVL9OT
bb:we haven't	ZKaB@;
bb:we hear	+IIgRA
bb:we hebben	DEIKGc
bb:we hope	aLKL=L
bb:we inspect	DNFNHd
bb:we last	CF;L?j
bb:we look	DMKNCb
bb:we must	UL2e83
bb:we need	VC>a^&
bb:we op	;aBB1_
bb:we receiv	1DLJEt
bb:we receive	aIARW7
bb:we schrijven	Z]AJI:
bb:we shall	b]WF68
bb:we will	TAKC4X
bb:we wrote	AI>MIl
bb:we'll be	a@GM7W
bb:we'll collect	XaLMF9
bb:we'll have	d>L?7F
bb:we'll keep	RCTJ[8
bb:we'll send	BE@I<g
bb:we'll try	d9=H>H
bb:we're clos	7M^JAO
bb:we're shut	:LJNKh
bb:we've had	bNGXC6
bb:week #	@J5G[[
bb:week ahead	aG@KY<
bb:week before	aI_93@
bb:week ending	7A:KHq
bb:week from	ENJOLc
bb:week of	*G8J:}
bb:week van	GKGM>f
bb:weekend :	CK>NIe
bb:wenn sie	DK:VSX
bb:wenn wir	TKSWH7
bb:went through	<KFNOb
bb:werden :	Qb5A30
bb:were due	7KMOJj
bb:wet van	KKBMGe
bb:weten vóór	IL1QZ=
bb:what is	d[7NJ4
bb:what you	_I=FYB
bb:when :	Vd3FP@
bb:when the	_GUJ<B
bb:when we	dABLIE
bb:when you	oB,D3J
bb:which is	a@KK7L
bb:which was	GNBNKb
bb:which we	LTTE?T
bb:which will	5Z6OaH
bb:which would	?OONMa
bb:which you	OKZHa?
bb:wie gewohnt	?cLLJ?
bb:wie immer	[J<DFR
bb:wieder am	>EBE6n
bb:will be	"ZT@@l
bb:will bring	9LCM6m
bb:will call	7GUKVO
bb:will cease	>HeLA@
bb:will collect	O_MMA@
bb:will come	H6LK7e
bb:will end	8I?KJg
bb:will expire	3D@KfM
bb:will go	b[6LG<
bb:will have	/JVD.e
bb:will leave	#fAIIM
bb:will no	<K[KFM
bb:will not	7I7GFo
bb:will pay	0BaMJ^
bb:will reach	9A;JIn
bb:will renew	^-M<KR
bb:will send	5LLNHk
bb:will stop	:IaKID
bb:will take	bWGMG<
bb:will therefore	>?[LLQ
bb:wilt u	YLGF[=
bb:wind up	7JaFAJ
bb:wir am	UQ/?8W
bb:wir bis	C?bXS.
bb:wir buchen	acIHF,
bb:wir den	3P]79T
bb:wir ihnen	6I?HXc
bb:wir zahlen	BIMNNa
bb:wir überweisen	-CKLKr
bb:wird am	NaPB2E
bb:wish to	NOEaAN
bb:with a	gG5EQA
bb:with effect	8C[DGP
bb:with fine	jK@MD8
bb:with me	iOGM@;
bb:with our	8K=LGn
bb:with thank	1LKMJq
bb:with the	PaG;PG
bb:with us	E?iM'R
bb:with you	#COEGl
bb:with your	4QQFa[
bb:with ¤	aBTL8Q
bb:withdrawal deposit	5MMMLm
bb:within #	WD5GaE
bb:within the	^IMJ9J
bb:without a	>D4Y[S
bb:without fine	dMFMD>
bb:without surcharge	dMFKH;
bb:won't be	1E4HEw
bb:wordt op	d:6@RS
bb:work :	<JIJ=b
bb:work days	=M?L7j
bb:work in	<L?G:l
bb:work on	@IXG<S
bb:work out	DM;NMi
bb:work start	aOHN>F
bb:work until	JNGKaJ
bb:would have	0F9G@u
bb:would you	_OFIW6
bb:wrap up	>LULDX
bb:writ by	@M<^V9
bb:write to	9M6_a9
bb:written notice	=N?i=:
bb:written on	BGCKIf
bb:wrote on	BJINNd
bb:wurde am	@A2FCt
bb:x #	?M=MAf
bb:y #	d^HG94
bb:y el	FR0AX]
bb:y la	UNPB6V
bb:year #	aB)E/]
bb:year and	@LtIA0
bb:year clos	ELnII4
bb:year ended	<J:KKj
bb:year ending	"@ME@c
bb:year ends	IJ=CKe
bb:year from	0L(KG~
bb:year on	9JZKC[
bb:year to	IFHH6b
bb:year unles	BC=iCD
bb:year {x}	-G%H=~
bb:yearly charge	ACOONc
bb:yes by	?J8DOd
bb:york ny	eDNOL=
bb:you #	>I7I:l
bb:you :	V>9G6X
bb:you after	;NHMHg
bb:you and	PM?O^F
bb:you are	4E^;A[
bb:you as	TLiJI3
bb:you at	-JiL9P
bb:you book	0MJFKf
bb:you bought	7KXLEY
bb:you by	<CBU=i
bb:you can	>?@TaQ
bb:you can't	>M45ac
bb:you fly	GK1K]Y
bb:you for	9CEJ9p
bb:you gave	=LWJFZ
bb:you get	]MaIA9
bb:you had	>I>CAp
bb:you have	VBhZI.
bb:you haven't	5HSaRI
bb:you hold	/K|I@+
bb:you in	1F4H]d
bb:you join	FNDLDe
bb:you left	JNFMJa
bb:you let	XM=SY8
bb:you may	9JRWTI
bb:you moved	BM:LCj
bb:you must	HGf4c(
bb:you need	ZKQL?N
bb:you no	8OYa4O
bb:you on	W>"CHb
bb:you order	VK4F9a
bb:you owe	_F;H9Q
bb:you paid	*KJM?w
bb:you pay	gFRJR8
bb:you ring	aLCC<T
bb:you settl	-LCNFr
bb:you should	+K^G6b
bb:you sign	.I]EMT
bb:you sort	fNGKC<
bb:you tell	=K@eJ@
bb:you the	%J9H5~
bb:you through	7MYI@P
bb:you to	[GP=LH
bb:you until	gIN8[8
bb:you up	bLXF?3
bb:you were	NL1I=f
bb:you will	SDOI:R
bb:you ¤	;HFMJg
bb:you'll be	@MBE[a
bb:you'll have	)JP?3u
bb:you're in	BMaMg3
bb:you've been	LKCLIe
bb:your #	eD]<L:
bb:your account	WM<I+[
bb:your addres	;K[LLT
bb:your application	ML?KHa
bb:your appointment	AK>K0x
bb:your area	LMIOGa
bb:your balance	+ZcNME
bb:your bank	?a@HLS
bb:your benefit	_B>L@M
bb:your bill	XX=MHG
bb:your boiler	V?GEDV
bb:your bond	=LaNID
bb:your breakdown	:JSLMU
bb:your car	EGEKBa
bb:your card	]E?O'W
bb:your case	UF4F5_
bb:your check	VF9I7[
bb:your cheque	kaAF;3
bb:your child's	0FZJLT
bb:your claim	>GBN>k
bb:your complaint	AKAI<i
bb:your contract	@JSZBJ
bb:your cover	?J_JIG
bb:your deposit	NO?KC^
bb:your door	5F@E4k
bb:your final	S?aKEF
bb:your first	.CBJTf
bb:your flat	:KEL?f
bb:your flight	MMCOHa
bb:your form	>KBF^O
bb:your free	]@YDV8
bb:your instalment	hD@JD?
bb:your is	@JeNa8
bb:your last	2;9D7r
bb:your late	aNAB>P
bb:your lease	7IWIDP
bb:your letter	?ME^HV
bb:your membership	CAF7Ee
bb:your name	<LeKe2
bb:your new	-^#A^a
bb:your next	aR"Ej;
bb:your nominat	;IJNIg
bb:your notice	>M;n:?
bb:your number	SJ7EWX
bb:your old	MEGH7_
bb:your on	PE9J>_
bb:your passport	=IPJf:
bb:your pay	3gFNJM
bb:your payment	a16BCV
bb:your pet	H@=HJh
bb:your phone	:MULFa
bb:your plan	TGIJ4Z
bb:your policy	ADa;GK
bb:your premium	eIDNH>
bb:your present	FKtMG-
bb:your rent	fBKMBA
bb:your request	@M:XSa
bb:your return	7LDL-u
bb:your road	;I8LOb
bb:your salary	2Y<NJ_
bb:your saving	4]<KEa
bb:your season	FMkHE7
bb:your service	9L^LDO
bb:your share	XV=L=L
bb:your shop	VLYLE@
bb:your storage	JOgOM9
bb:your street	BJ6MCm
bb:your subscription	9ceZG+
bb:your tax	QL3JaF
bb:your tenancy	EI@JEe
bb:your ticket	D@Y?i.
bb:your to	gLBJAF
bb:your trial	GNfNM=
bb:your two	;JgMCK
bb:your until	;MqHA2
bb:your van	GNdMJ=
bb:your vehicle	QGaMB7
bb:your visa	Va;KDG
bb:your wage	c<8IZ@
bb:your wallet	dHMB@J
bb:your was	KNANEf
bb:your water	aL9LFT
bb:your will	8HSN[N
bb:your work	>Lm@>A
bb:your ¤	B<]LFX
bb:yourself by	jLJLB5
bb:zahlbar bis	Z?8B@P
bb:zahlbar ohne	aOLKL@
bb:zahlen sie	kHGC;A
bb:zahlen wir	:JBLMi
bb:zahlung bis	eNIJK8
bb:zeit vom	LOBONa
bb:zeitraum :	GN>LHf
bb:zeitraum vom	aKHNMB
bb:zeitraum {x}	:H8JIp
bb:zes maanden	GD6KDk
bb:ziehen wir	FjDH?:
bb:zu entrichten	dKBHD=
bb:zu zahlen	iKMMM8
bb:zur kraftfahrtversicherung	DJLLGb
bb:zwar bis	OGLY:R
bb:{x} #	c1]A"C
bb:{x} :	_BKH:M
bb:{x} ;	TaA2]G
bb:{x} al	N>W:CW
bb:{x} am	gLGNJ<
bb:{x} at	aL[Md1
bb:{x} au	9ESI>^
bb:{x} bis	AEb<&T
bb:{x} date	kKDL@B
bb:{x} de	cUBLB?
bb:{x} do	=JAMFl
bb:{x} e	E;YD2X
bb:{x} en	YTH@CP
bb:{x} et	WS9H[D
bb:{x} for	;L8NEl
bb:{x} in	[C=MGV
bb:{x} or	IH@FUY
bb:{x} paid	YM_MM@
bb:{x} rechnungszeitraum	FLLNJa
bb:{x} so	QH=K7a
bb:{x} t	?HT>@Q
bb:{x} the	XA=L<T
bb:{x} through	3GGFDb
bb:{x} to	)BaF>]
bb:{x} tot	?J@=Ld
bb:{x} und	a>=@FZ
bb:{x} until	-FWCVM
bb:{x} will	@MGNDh
bb:{x} with	EK>NEf
bb:{x} y	Z[R<(K
bb:{x} you	VNE?GX
bb:{x} your	EI5@Hq
bb:{x} {x}	~m":-"
bb:{x} ¤	w3AJB3
bb:¤ #	aTGG9R
bb:¤ am	cTBKL0
bb:¤ ante	UIH:CU
bb:¤ au	ZJA?BO
bb:¤ avant	^FA<EJ
bb:¤ bis	XF?EBO
bb:¤ chacun	;kEIG<
bb:¤ fällig	fAFNJ@
bb:¤ jusqu'au	mJDNN5
bb:¤ le	a.>GGI
bb:¤ par	EbDIKA
bb:¤ que	1LIKHj
bb:¤ sera	<aDILK
bb:¤ si	M]>aB3
bb:¤ ttc	<UAFJ^
bb:¤ vous	;EKMLe
bb:¤ wird	9TEHJ[
bb:¤ {x}	AFJNOc
bb:¤ à	lCIKA:
bb:ª rata	cJJKBB
bb:à #	0<;H>y
bb:à compter	;BNG=i
bb:à la	k:H7EI
bb:à nous	VJFGb9
bb:à partir	3S+D@u
bb:à payer	aHAA>F
bb:à rendre	JCACl2
bb:à son	BIkIG6
bb:à votre	CJ5[Bj
bb:à échéance	;GYFBO
bb:è bloccato	GMAMFd
bb:è fissata	KEGHi8
bb:è il	X@aGR9
bb:è stata	D<>MFk
bb:è stato	A>;G;m
bb:échue le	J9GHFa
bb:échéance :	g7QJG.
bb:échéance annuelle	A?UIDR
bb:échéance du	5D^DIS
bb:échéance le	<HYHDN
bb:échéance {x}	y:=NN&
bb:écrivez nous	CJ[WC<
bb:édité le	CECMCj
bb:über #	CU@DI^
bb:überweisen ihnen	@KNOL_
bb:überweisen sie	yFA?75
bb:überweisung bis	qKDHE/
bb:übrigen termine	HLFIaA
bb:त थ	dHBIE@
f:!	46IVoI
f:#	JMMGIc
f:%	^DaA;E
f::	:OKJTa
f:;	A8aHaL
f:?	:~Z+B=
f:aan	;[OK]A
f:aangetekend	<DaJAH
f:aanslag	bBBJ[8
f:aanslagnummer	ELGMHb
f:ab	;RZPZF
f:abbiamo	GYUE3Z
f:abbonamento	GGBF@f
f:abbraccio	aN1aH=
f:abbuchung	R6b@CG
f:abgebucht	KRaD@J
f:ablauf	AAWA6[
f:able	_JZB5E
f:abo	BEQ>XQ
f:abone	EGEMLd
f:abonnement	>WEE=d
f:abonné	@I>J@l
f:abono	R8X9WG
f:about	&E_;@f
f:above	N^QI0N
f:abrazo	0RIZaG
f:abre	aG:I:Q
f:acaba	9]E_R<
f:accept	@FBWTa
f:acces	6J<YQ^
f:account	KdFCFR
f:accru	bJ>IHD
f:acct	aMXMa=
f:action	T77FEh
f:actual	?E;G_Z
f:ad	ZI:D8^
f:add	aYaG79
f:addebito	4aOO2X
f:added	lEOGD=
f:addres	4HhKCL
f:adeyemi	HK;HGg
f:adjust	:J>KCo
f:admin	8LAMHn
f:administration	CJENIe
f:admission	cD?NHF
f:adult	CMCN=j
f:advance	-HO[QS
f:advice	UM?OAa
f:af	6[M4LX
f:afraid	9KYa6M
f:afschrijv	?_QW4B
f:after	cH[^<5
f:afterward	GHRA9X
f:again	CKd?1P
f:against	HEdHM@
f:age	8LHY?a
f:agent	]F-J>a
f:agre	^I;KFQ
f:agreement	]VMD?I
f:ah	=HNVZE
f:ahead	<AVDDb
f:ahí	:Ga^<5
f:ai	F>8=hJ
f:aid	9@XMFa
f:alarm	NK_Ic8
f:alguien	DDBBq4
f:alguna	BI??;h
f:all	C<:PGk
f:alla	4Wg71H
f:alle	HMaSDA
f:alleen	aIQY7H
f:allegato	f;=IBJ
f:allen	^E29c?
f:allowance	>J[ONT
f:allzeit	HKH??g
f:almeno	CEaD9L
f:already	W9(C1x
f:als	j3OUAD
f:also	d^AXBB
f:alten	GYX=HU
f:altijd	YHN]T6
f:altri	U@Ah<F
f:altro	78VK*a
f:alway	_CAD<W
f:amende	cJDKV>
f:amici	;]3[PJ
f:amount	>LQCJ]
f:anche	HKH4Gd
f:ancora	8Ga9Ig
f:ander	g?^K&=
f:anderen	bE796c
f:andernfall	aKJUQ4
f:angeben	VG<M@S
f:anmeldung	9Y:HZL
f:anni	SBW7SO
f:anno	NHPU^<
f:annual	l6BBLA
f:annuler	ED<AfF
f:année	4[H:7_
f:another	JWea;4
f:ans	LJD2Na
f:answer	1AOAaa
f:ante	d4EBk7
f:antelación	ATWE?P
f:anterior	S;IAJg
f:anticipación	BFfJEA
f:anticipo	KbPFDA
f:anual	4@SH<^
f:anybody	4FdC5T
f:anyone	U=D;UU
f:apartment	RK;DaS
f:apologi	3JILHn
f:appeal	bEVE0P
f:appear	RIKL>Y
f:appel	XE;J>Y
f:appli	MEfE0E
f:apply	?DMYB]
f:appointment	0EACfM
f:approv	BI9L@p
f:apr	GF9KDb
f:april	>FDN@f
f:aprè	kI2_"H
f:are	aL_WL5
f:area	WJZLZ=
f:aren't	7GfKJN
f:around	8GqG4B
f:arrangement	@ZaH=K
f:arrear	gV<I@<
f:arriv	9I>VWU
f:arriva	SK?SEY
f:arrive	/N9]Ja
f:art	(4SVTT
f:artikel	8=4SV[
f:as	K26IYi
f:ascensor	Q_8DOQ
f:asegurado	DH_L?J
f:ash	KNNO@c
f:ashworth	IL>YE_
f:ask	LLN=NU
f:asked	>B>FaV
f:asking	=I7JZe
f:assessment	>G4E9t
f:assicurata	UH=KF]
f:assur	YJ_L?A
f:assurance	7GVD<f
f:asunto	>B7J;s
f:así	[<YLDF
f:atención	>E5C<n
f:atentamente	JL'.[c
f:attach	Z?5HEV
f:attend	)AF@Y[
f:attestation	<aVKJH
f:attract	gJ5FP3
f:auch	P>_/^1
f:aucun	WW@B;Y
f:aucune	8@AIIm
f:auf	ZURK4F
f:aus	FR)0Lp
f:aussi	SKELe<
f:authority	KKiJEA
f:auto	ATM6[O
f:automatico	.^Z=WL
f:automatiquement	HJBKDb
f:automatisch	P9a53P
f:automática	7SFG@a
f:autopay	P<HMF[
f:autre	cWU<F8
f:aux	7>M<_W
f:außer	=EMCfA
f:available	iX>^S.
f:avant	8]T:f<
f:avec	Z,=[=[
f:avere	9VRZ8M
f:avez	/Sb:3R
f:avis	nU-X2A
f:avise	BUJK@_
f:aviso	[UAX2H
f:avoid	[f=E=:
f:award	6KCNIm
f:away	UPmOF8
f:año	<PLaTD
f:años	;PD0Y_
f:b	8HGL"o
f:baby	aKTM?G
f:back	QHNO8Z
f:badge	>FVKES
f:bag	CKON:h
f:bail	abC>5A
f:bailiff	ONOM@T
f:baja	>bHL/R
f:balanc	aIFKKG
f:balance	@EKOBf
f:banca	KUCA5a
f:bancaria	;g<K@L
f:banco	4aNfM;
f:band	ALQM@b
f:bank	K_7H@a
f:banque	?^LNMN
f:bar	_@G<^8
f:barca	?DTL:_
f:barn	6H5KbM
f:base	<GLLEa
f:basic	4IVLH]
f:basta	=_^[>2
f:bastano	EH=EXV
f:battery	NLdOK<
f:bay	EL8I:n
f:baz	aG<G=F
f:beantragen	LMaKI>
f:because	F7^[:I
f:bed	HBRH5^
f:bedrag	I;4H<j
f:been	LR@>O[
f:beforehand	6N_A=P
f:begin	k>JG7C
f:begleichen	^M>D]>
f:beglichen	FMFNMa
f:behalten	<B]X;O
f:behind	X[EEX>
f:bei	ZA>PLP
f:beim	MDcSW2
f:being	hJ;@-S
f:beitrag	[4RY.H
f:bel	?@4aH]
f:bell	7VXI7U
f:bellen	l?D[95
f:below	9EJGU[
f:ben	Q?PFRK
f:bene	>DD[6_
f:benefit	"a3@7o
f:bent	Q6ID_J
f:bereit	T@JC8a
f:bericht	5SJQYP
f:berth	aEWIO?
f:besoin	:DPVE^
f:best	HE.>Xc
f:beste	3W'B7i
f:bestellt	TN=b=C
f:betaal	DIUa?8
f:betaald	;F3BWf
f:betaalt	8:J^YK
f:betalen	Z;1C.g
f:betalingskenmerk	c_F@<4
f:betrag	N6LT;a
f:betreft	SB2F?j
f:betrifft	BG6JGn
f:beträge	bMCKG?
f:beträgt	MLZ@EO
f:better	WHfF=:
f:between	&V,BZZ
f:beyond	>JcK?I
f:bezahlt	d?KHCD
f:bici	VJG==[
f:bien	MQ+<Ob
f:bientôt	5W;Z8a
f:big	6DG=aM
f:bij	b'@G<^
f:bill	U66LEa
f:bin	P?9KZV
f:binnen	;0GRN_
f:bins	[LHKa?
f:biscuit	@IUFYH
f:bise	@KJF_I
f:bit	=KRMYK
f:bite	iHBMAA
f:bitte	W>Q+F[
f:bitten	CK@D^Q
f:black	6H8BiA
f:bleiben	5;8a8l
f:bleibt	XVS9JB
f:blijft	R6bYC:
f:blijven	=9jC3M
f:bloccato	>@aGXE
f:blood	AKXL<Q
f:board	DDWI8[
f:boat	aaaLC4
f:boete	8JTIAh
f:boiler	6EN7VZ
f:bollettino	a=RIAG
f:bon	E_7=^A
f:bond	_@>BVP
f:bonifico	m8WDD4
f:bonjour	7B==<p
f:bonne	8=I?Ne
f:book	?7:<sJ
f:booking	IMaN?E
f:borrow	:IDIaV
f:both	0D9K]b
f:box	:L4bEa
f:boxe	?Y8F8f
f:boy	HKIOFd
f:bpay	jEHL6<
f:brandt	>LGNYU
f:brauchen	0aeB4H
f:break	UIeV2A
f:brief	U>W7QM
f:british	_]MJH5
f:brother	=LDMXS
f:brought	=E^L@M
f:buchen	C=OA<d
f:buiten	7@8FWW
f:bulletin	b8=X7C
f:buon	AG=CjC
f:buone	>[4WQP
f:bureau	<D7:]_
f:bus	BE9ERk
f:busines	aH>^9B
f:busta	iKFBB7
f:but	P=PCJW
f:buy	M>ZDUM
f:by	TCLCIa
f:bénéficiez	LLKMGa
f:büro	S9a>/U
f:c	S8S=8Y
f:c'est	AN8k=M
f:c'è	9O;DgI
f:cabin	bLALa4
f:cada	M;.a4b
f:cadeau	YDU]9=
f:café	=K8AHb
f:caisse	aA<JTC
f:caja	)5cSIK
f:cake	>GDKk4
f:calendar	6DaHHR
f:call	9POBgG
f:cambia	19G9Za
f:cambio	=[;EYP
f:can	9aQ:PY
f:can't	85ja[3
f:cancel	OeEQo*
f:cancelación	^:JZf5
f:cancelada	BGFNMb
f:cancell	_C->Dc
f:cancellation	RB3al2
f:cannot	P@fA[2
f:canone	L2PTYH
f:car	:CjC@M
f:card	WSXJ]7
f:care	5>aKA[
f:cargará	>H:GGk
f:cargo	ZFT;5Q
f:carico	^97IaD
f:carnevale	ABE_a=
f:carpet	>L?J>h
f:carri	H9>4aZ
f:carry	6PaVX:
f:cars	=D8G8l
f:carta	N6aZ)K
f:carte	;Sdc54
f:cas	:ZD[aA
f:casa	'2ODt3
f:case	AJK@>f
f:cash	hWL;V0
f:caso	eYG:0H
f:cat	GMHNGb
f:caus	?aCKGZ
f:ce	JKJcFI
f:cent	GAaG<R
f:centre	X=QV]9
f:certificado	ZA;aRK
f:certificat	PHXD4S
f:certify	GL=LHj
f:chance	FI[Ja?
f:chang	AZRG;U
f:change	IF]6>U
f:changement	>^>H<d
f:chaque	?[YaF4
f:charg	L]^C?G
f:chat	YHEH?X
f:che	NNaSI>
f:check	Y3H;cC
f:cheer	=E0PIh
f:chequ	fKHMH<
f:cheque	]VID7H
f:cher	7D0J<z
f:chez	XC]8V>
f:chf	;6]<OR
f:chi	cATJV:
f:child	LA2BEn
f:child's	eGHO?B
f:choose	8;pGI<
f:christma	/F;I-~
f:chèque	_4^>V4
f:chère	?D:I>m
f:ci	>XX%aI
f:ciao	KA8>7l
f:cinco	6ZYETI
f:cita	7CKF/l
f:city	[NaMI@
f:claim	EEMF'j
f:clas	X9]?U>
f:class	aKZJ>C
f:clean	GGKI;c
f:clear	E<^BUL
f:clerk	CI=L=l
f:client	B>EICj
f:cliente	.QG>0h
f:clinic	KB4CLg
f:clos	9=JQPb
f:close	QaLD4N
f:cláusula	;XfCC:
f:coach	0E:ER^
f:cobertura	[^KC;@
f:cobra	AA=I?l
f:cod	GM=NKe
f:code	bOKUY7
f:codice	NGCLDb
f:coffee	@EPK_B
f:coin	SZIK>S
f:cold	]L;IYN
f:collect	*QV@Hd
f:collection	NK^I@N
f:college	EK]K?K
f:coming	D=?b[L
f:comme	Q8fD>D
f:comment	HI;JdB
f:committee	GEB?bS
f:como	BQcT&K
f:company	>TaGTL
f:complaint	KN;LKg
f:complete	GLcL@E
f:compost	JK>BDc
f:compreso	?LJ]?S
f:compte	W:E/NY
f:compter	AMKNMc
f:computer	BNcGD?
f:comunale	FFNHAa
f:comune	YX::?V
f:comunidad	i71FZE
f:con	V@JEIZ
f:concern	IH7LEf
f:concerne	CKGNJe
f:concert	XCPG<T
f:concessione	>J8O?e
f:condition	4;]AA]
f:condizioni	Y?1YEY
f:condominio	k>EIA6
f:confirm	7H=L?v
f:confirmation	=F;K@n
f:conforme	;XUE9Y
f:conformément	a[KEI@
f:congé	AHiGA>
f:consulta	;XVF9Q
f:consumo	7YEG^G
f:consumption	HNHOJd
f:contact	>@<EW_
f:container	_G?D8X
f:contatore	WJ9HBd
f:continu	ALDHEf
f:continue	'Vfc5;
f:conto	@dCY1O
f:contract	GW:TNY
f:contrario	rCFAG/
f:contrat	UO(BTd
f:contrato	ZEP7/Y
f:contratto	BV8T3i
f:contribution	0JFM_Y
f:controllo	?KYJEO
f:contrôle	<F1D<t
f:copi	NDRI5_
f:copia	=VhHO9
f:copie	GI>MaL
f:copy	RSID+[
f:cordial	4Z8CWY
f:cordiale	@BCYUM
f:cordiali	5CQ^WH
f:cordialmente	A=8D<s
f:corner	?LXK8X
f:correo	;WS[5N
f:corso	;SB>3b
f:corte	aASKHB
f:cosa	4WWRXA
f:costo	4?K96m
f:costume	fI>G?V
f:cotisation	0DOa@R
f:could	N=REWL
f:council	2BWH6e
f:count	VZTS8B
f:country	CHaC?O
f:county	AFQJ>^
f:coupon	bKALBX
f:cour	PXJ^N?
f:courrier	@MGCW[
f:course	ZEaG+H
f:court	aEBC/]
f:cover	_Ma:)F
f:coverage	GFYE:T
f:cr	EJMNKc
f:credit	.@DEOs
f:cross	PCGF7^
f:cualquier	[VF>8M
f:cuarto	EE@IQ]
f:cuatro	8JJDXW
f:cuenta	^N>4+X
f:cuota	J^X3QE
f:cupo	ZZ?UHA
f:current	.]PRAQ
f:curso	>_DMDQ
f:customer	SASC2U
f:cut	5DVG9]
f:cómo	[G;GJV
f:d	G;L7&p
f:d'année	BEV=]H
f:d'assurance	Z[?JDE
f:d'avance	HLTF>Z
f:d'ici	6>T??a
f:d'un	K<a>a=
f:d'une	TFS@;R
f:d'être	EF<H:j
f:da	XJdE>D
f:daar	<<T?3i
f:daarna	J.dV[6
f:daarvoor	FUbLB<
f:dabei	YGC^9I
f:dafür	aUL<?N
f:dag	:?RDN[
f:dagen	,ZN7LS
f:dahin	h@ML@?
f:daily	aK[KJ>
f:dal	EJSY>R
f:dalla	N:Fa4V
f:dan	a*qTS(
f:danach	YGXc0:
f:dank	O>@F@Z
f:danke	:HTI;_
f:danken	Yb:M?E
f:dankend	@IXJD]
f:dann	H7oO;7
f:dans	ZRWS*D
f:das	TJWR7M
f:dass	X@=B?a
f:dat	VHIJ8[
f:data	VWI^6A
f:date	W?NJQN
f:dated	GI/G<u
f:dati	8IAAaW
f:dato	LDVH8W
f:datum	?HeGDD
f:day	S@_MO>
f:days	MTW^,L
f:deal	AL7M@o
f:dear	%82@da
f:death	@J9MHl
f:debe	9:?VaO
f:debit	>e(Q5e
f:debt	pK8J89
f:december	aEEGIG
f:decorso	MFa>>=
f:deduct	7K:KHr
f:deductible	@JaKIM
f:deduction	HD9LKe
f:default	hGCNN:
f:dei	>E:^OV
f:dein	;[IC8Y
f:deine	:H@HGe
f:dejar	CIWaV:
f:deje	S^5BVD
f:del	]PEJ?S
f:delay	RI;J5e
f:delen	UH=GWM
f:delinquent	kILNN6
f:deliver	IW+L@o
f:delivery	RG1KIZ
f:delle	4?T;-o
f:dello	YA8HO[
f:delà	ZE^R3>
f:dem	PDO=GY
f:demande	=9UROO
f:demandé	QC67Yb
f:demeure	LA>JFa
f:denken	8aBN?X
f:dentro	=F<ZTV
f:departamento	EMBGh@
f:department	@LVMB[
f:departure	:D:KbI
f:deposit	1=*BTp
f:depot	UK=Fd<
f:depui	@VTLCR
f:derrama	R_<H;B
f:des	<I>TbT
f:descuento	LIGH@c
f:desde	Q8cH+M
f:desea	;N<YUW
f:desk	IBmV.<
f:despué	RQS]P5
f:detail	aAaFO=
f:deux	[Ja4=E
f:deve	(V?OLa
f:devez	>CBL_Q
f:devi	<BCV9a
f:devolución	S7aJEC
f:deze	D9N]QM
f:di	>YR0aK
f:dica	GFYM>S
f:dice	N>aJ;J
f:dicha	GGHMJa
f:diciembre	h:0F@L
f:didn't	>DCMBl
f:die	IRjF?F
f:dieci	EI=G>l
f:dies	AK9IZa
f:diese	aUKA@J
f:diesem	b?SCV@
f:dieser	UJ2X?Z
f:diez	GI[G>O
f:diffida	@HALDi
f:diga	7aND[?
f:dinner	4EUHd>
f:dire	@YQa/R
f:dirección	@CaJBM
f:direct	QV+S:i
f:diretto	?a4CHV
f:dis	FWNF?W
f:discharg	aK=EIP
f:discharge	IMAOIf
f:discount	<XAIaQ
f:disdetta	:LYHSH
f:display	;AjJG;
f:disregard	AN7MLo
f:distinti	TNf9=;
f:district	BIBI?g
f:dit	/M-;6z
f:dite	EaYK=H
f:dix	YCOF<T
f:do	'GLVVa
f:doce	CJda?5
f:doch	9a_<Y5
f:doctor	OEoJ9=
f:documento	bHDI@F
f:doen	4NS@=^
f:does	E?bd0G
f:doesn't	R=DREa
f:doet	[@aAU9
f:dog	<KXKaC
f:dogs	7MHL_M
f:doing	?KUL[I
f:dollar	AS5LA_
f:domiciliado	ZZSKF5
f:domiciliation	<D[E@T
f:domicilio	EEQ]:J
f:don	ZEOHe8
f:don't	BNjVP6
f:donc	I=9B?p
f:donderdag	DLCI5k
f:done	D>DSaP
f:donné	BHgBH?
f:door	?-OV>a
f:dopo	M7ah78
f:dose	:FEJ:m
f:dossier	X;;@6d
f:dovuto	=I6]9d
f:down	6^cEMJ
f:dr	0C5B.~
f:draft	_aDNA?
f:draw	LIPK?_
f:drei	T;[ZO:
f:drie	4OS6(c
f:drink	AJAHQa
f:drip	?LELHg
f:driv	SBcG5A
f:drive	NEeDPA
f:driver	eD1EPR
f:droit	FR@KHa
f:drop	NA9FXV
f:du	GSa2MI
f:due	a?@RIT
f:dues	VK<NB]
f:dueño	@KTDC^
f:dura	3X5>W^
f:duración	:GPF6g
f:durata	[C#:>s
f:during	>MFZ@_
f:durée	;BPCQS
f:dus	088<Za
f:duurt	[U7?IN
f:dès	_9LT3Q
f:débito	6^_>V<
f:défaut	eB[_92
f:déjà	eKDA?B
f:délai	S?R]W9
f:démarche	@DBKJh
f:día	E@ZU9X
f:días	,GSUUS
f:dû	3=XIIh
f:dürfen	?KGKGf
f:e	R<OJVM
f:each	bDR8]>
f:earlier	6GtF6?
f:early	5::aUX
f:earning	HN@NM_
f:easter	9PhC,S
f:easy	HLUDd;
f:eat	>E_J/L
f:een	A[Ia3W
f:eens	EV;9UY
f:eerder	;=];BX
f:eerste	^>8T2M
f:efecto	[I9]@D
f:eigen	7TUGXM
f:eight	8aTIZB
f:ein	LN_Z0G
f:eind	IMGMBd
f:einddatum	HJ?H:j
f:eindigt	aD>GXI
f:eine	Z:c0.H
f:einem	DEGJAa
f:einen	:>WLJX
f:einer	S?RERM
f:einfach	:DYaY;
f:eingegangen	aH9M;P
f:einmal	N?_VAH
f:eleven	=KZA3^
f:ella	8AWGMX
f:elle	LMJX3[
f:else	6QPUWO
f:eltern	=E4FbN
f:email	(QDSRc
f:emergency	;MDN[Q
f:employee	EL9MJj
f:employer	>ILJGa
f:employment	=L]H@R
f:empty	2KmLS:
f:en	[WX?Z8
f:enclos	D=aO8Y
f:end	BQO@2d
f:ende	1@DaSL
f:ended	>IVaVA
f:endet	2i/7J]
f:ending	:_PWTH
f:ends	^:@9g?
f:energia	DKCNKe
f:enero	.E0;3y
f:enfant	MH8ZZJ
f:engineer	8B#Ge[
f:enjoy	DIEae;
f:enough	YbXJ<5
f:enroll	aE4JCi
f:enrolment	bI=JBD
f:ensuite	GA~?8%
f:enter	<NLN>j
f:entfällt	b@RGIC
f:entiende	@HR_=F
f:entonc	2:j;.P
f:entra	9BFIFj
f:entrada	EXKK_@
f:entre	:=aDRH
f:entri	OJdGa2
f:entry	4DII[V
f:envelope	OG;GQY
f:equipo	8AI6Na
f:eras	EKoH:6
f:erhalten	>P@DQc
f:erhöht	LDJFHa
f:erneuert	LLaCJF
f:erop	U?Ia5C
f:erste	_FNF=O
f:ervoor	?BFF>e
f:es	OJG"ZW
f:esa	BbaWK6
f:escrito	;YOE;W
f:ese	8*mGQ@
f:esos	4Z4=]X
f:essere	1UIAl@
f:est	<HN^IQ
f:esta	>JYG?W
f:este	Q[@a-I
f:estimado	KAOD?[
f:estimat	VG@F_M
f:está	^V><3R
f:et	^NMV=K
f:eur	[6Q6EN
f:euro	PDST?T
f:even	Q)WUFP
f:ever	@K@HNe
f:every	V<S9i:
f:everybody	SV8FIT
f:everyone	3^SEQS
f:everyth	]H>BNV
f:exam	bG0KVB
f:examination	[G9F5T
f:example	B<PC3_
f:exces	CL>NHg
f:exchange	;J_K@T
f:expect	;CILIf
f:expir	GN=BbO
f:expire	M][I9C
f:expiry	5FKHCk
f:explain	BOGKCf
f:extend	;F]<6R
f:extra	MPWE9X
f:extract	E[=LQW
f:eyes	=GJLVS
f:f	Q7G@g@
f:factura	T3D;SW
f:facture	NPVU2K
f:factuur	>DSG=Z
f:fahrt	GJDM>d
f:fail	fIQI<D
f:fair	DNR[9_
f:faire	0UMC>]
f:fait	U=^>a<
f:fall	^JF3XH
f:fallen	[I7BGa
f:famili	gG^DL1
f:familie	?G=LEi
f:family	4BDJj?
f:fancy	Y?aK@>
f:fare	;]BP<a
f:faschingsdienstag	FJ?IFc
f:fast	=K]GPR
f:fattura	P8Y;8R
f:fatture	BH<H_M
f:fault	BKRL?]
f:faut	@I[JaA
f:favor	e71BbB
f:favore	>IAY^C
f:febbraio	aDFB:L
f:febrero	L?SDDX
f:februar	?E6d8]
f:fecha	AUUM6W
f:fee	PG3RZW
f:fees	R?@OG]
f:feet	9KZIaE
f:feliz	BB>EcI
f:female	=MDNJi
f:fermo	_IVB@D
f:fermé	6HV>_F
f:fest	EC3H@o
f:feste	<[DJPT
f:fetch	@IZN@S
f:fibra	?ZZKCD
f:fibre	?KE@[]
f:field	CGDK>e
f:figura	HLF@Gc
f:file	VVX?X9
f:fill	*CdB:h
f:fin	[@[9.U
f:finance	a?WH:C
f:find	>DFHQg
f:fine	a>DO8X
f:finger	Ca;NDV
f:finish	^BdH5;
f:fino	@G^R_=
f:firm	ULVKa<
f:firma	Ea]L7D
f:first	W:^BRC
f:fissata	EWZOE=
f:fit	aK<I@O
f:five	LZ[?_7
f:fix	^D6L7T
f:fixed	3[.G@m
f:flat	NF2Ij?
f:flight	^IMHY@
f:floor	=IMLaN
f:flower	FLDK8k
f:fly	TJ[K@H
f:fois	[WO;W?
f:folk	PMC]@O
f:follow	m>SBO9
f:fond	XILM;X
f:food	g>DAX1
f:for	=MO]aF
f:force	R[:K7I
f:forfait	SBeH><
f:forget	=L^DEL
f:form	9AV<V[
f:formule	BB>FTa
f:forty	;MUJ6c
f:forward	:I=LCo
f:foto	QUH<UK
f:found	DFaI;O
f:four	]@QBV=
f:fr	CT[Sj-
f:frai	C2JFWW
f:frau	JF8H?k
f:free	@0JKJc
f:frei	FMaCKF
f:freitag	<JVFj7
f:fresh	6I[JE]
f:freundliche	XEZOP=
f:freundlichen	2^;M3c
f:fri	;E1F^W
f:friday	o@BC7H
f:fridge	>KBN=i
f:friend	<IaM>S
f:frist	3=WMTL
f:from	=AIMR^
f:front	I@ZX3N
f:ft	RG?L=b
f:fuel	<GaK?Q
f:full	(3TFYh
f:función	CF?IWT
f:fund	=PLEX[
f:further	Y8@R4^
f:fällig	a?2F<T
f:fälligkeitstag	EJMLHa
f:fête	;]XI5M
f:für	DY^a6C
f:g	-DTG4a
f:gaan	ABbU8G
f:gaat	UXN1"[
f:gap	JNhOM7
f:garage	bL@CKD
f:garanti	UT4X[R
f:garantie	P?F=7d
f:garantía	WU?6eA
f:garden	^Q9H>M
f:garder	A:]B:O
f:gas	IcFVS>
f:gasto	Q4ZG]A
f:gate	WO]AT=
f:gave	?]?IGc
f:gb	<Wn?A:
f:ge	DFSZ4U
f:geachte	AH@LEm
f:geben	[;,FM^
f:gebruik	_GCB@X
f:gebühr	:Ec;U<
f:geehrte	EH?JCh
f:geehrter	BI?KFi
f:geen	>^WOOE
f:gegen	WD?G@_
f:gehen	LI6V>f
f:geht	fGI-NA
f:gekündigt	@Ca5AM
f:geld	S>*B1p
f:geldt	aQaS93
f:general	9JX<F]
f:gennaio	ZIDE=]
f:gent	_F:=aB
f:gentile	'R8:Vq
f:genügt	CDYZU?
f:gern	FAe??M
f:gesamtbetrag	s;2J=2
f:geschlossen	CQ9^>S
f:gesloten	aZLa<0
f:get	?F]C4^
f:gets	JCSDg>
f:gett	IKVH@W
f:gewohnt	BG>NEi
f:gewoon	CFbW;A
f:giada	IKBM=h
f:gift	4DUH:Z
f:gilt	<C<e-_
f:giorno	?BWC9d
f:give	/Xb@5X
f:given	MEcZ1A
f:giving	8[II[H
f:già	T>V?a>
f:glas	[GbKZ0
f:gli	M<T[OK
f:glov	DLCJbE
f:go	XKa1@J
f:goed	=V2C:d
f:goes	V-RPQJ
f:going	F=e>PG
f:gold	?ZA^AJ
f:gone	6_R^DH
f:got	UDaGU=
f:graag	<YaH3C
f:grab	:A[>7T
f:grace	c>JGA<
f:gracia	cJMI1I
f:grant	LEJE-h
f:grati	(5PV^L
f:gratuita	aI7Eh8
f:gratuite	?IQE_C
f:grazie	S=;EQa
f:green	e>Bc0H
f:groet	-TS_5V
f:groeten	9BHW2e
f:groetj	ZWWQC?
f:gros	EF)]2l
f:ground	;K[L:[
f:group	?L@KRa
f:gruß	X<R<RF
f:grüsse	YH[P:C
f:grüße	'RWHbA
f:grüßen	1^9M<_
f:gst	FM<M8n
f:guarante	IY^IN:
f:guarantee	3BFG:o
f:guardamo	AHABaH
f:guest	JI9IaG
f:gut	EN;CTf
f:gute	=EBW5i
f:guten	=C7F;p
f:gültig	EFdE9A
f:h	UO??VN
f:ha	WXBC0^
f:haar	FJDJe>
f:haben	<?DL*p
f:haber	FG]>n-
f:hace	YAAc:C
f:hacer	C^<90_
f:hacerlo	aGI=]2
f:had	2S3@_^
f:haga	]OaG=?
f:hai	CbVJC?
f:half	GEH?cL
f:hall	.D1@]^
f:hallo	5E,G<x
f:hand	]=b=DA
f:happen	ARcD:I
f:happy	&OTTCc
f:hard	mH4Z:5
f:hartelijke	3Ac^-<
f:has	JaTO;M
f:hast	=U=J=g
f:hasta	5XXCaD
f:hat	aD"PcI
f:haven't	[E3EU[
f:having	BKGNEc
f:hay	P8?aQO
f:he'll	3D?IQh
f:he's	2IZH:f
f:head	XJPI1_
f:health	D?TEMZ
f:hear	CRC]c>
f:heat	IH3J]T
f:hebben	>A5F[W
f:hebt	'aRQaE
f:heeft	R2,:,v
f:heer	<D7I<q
f:hele	WF5Z8V
f:hello	FD^D2L
f:hem	2@b7a>
f:hemo	3SN9VV
f:her	MAQ<]J
f:herau	GJFJEa
f:here	V;M<RO
f:herr	NAP>._
f:herzlich	7D<Aa[
f:herzliche	1:U?f?
f:het	WIP8BZ
f:heur	dC<IAG
f:heure	VI<Dc<
f:heute	EJX=?^
f:hi	08';l:
f:hier	@LZD=W
f:hieronder	=L^I+[
f:hiervoor	a@[ID?
f:high	XK[LX?
f:hij	:YW_D>
f:hill	YMDI<[
f:him	YE7Ep7
f:hire	3HTMVQ
f:ho	S@XEY?
f:hochachtungsvoll	WI<EUS
f:hoeft	>T;2:k
f:hola	BH6J>q
f:hold	TUD>MN
f:holiday	Bb=?NW
f:home	G8J:^S
f:hon	hHXGL2
f:hope	9MZa<]
f:hora	,cI;'[
f:horen	FJ[S8F
f:houden	*ZTa0P
f:houdt	DF]D>P
f:hous	;I[MBU
f:house	VUME0R
f:how	:T7INb
f:hoy	CH9JFi
f:hr	1a]MCT
f:hrs	>K;LFm
f:hu	GLBMGf
f:hurry	bMAMJB
f:hut	EJAJaG
f:huur	?@G@V]
f:huurder	IEUJ^?
f:höhe	CGGKCf
f:hören	GZNaC6
f:i'd	[EWF>G
f:i'll	ME3DRh
f:i'm	1EZZ=f
f:i've	OCXEc;
f:iban	Rh>H=2
f:ich	NLT3.X
f:id	=]U>XF
f:identification	?MbKNC
f:iemand	CL[>UN
f:if	kRYNM,
f:igiene	FW>aCQ
f:ignore	@HQHWX
f:igual	7VZ>;Q
f:ihn	GAa8JJ
f:ihre	MVA9=b
f:ihrem	8X9J>g
f:ihren	aDY:<I
f:ihrer	3XZD9U
f:ii	OY?MJN
f:ik	W=@UJR
f:ils	WMVKa9
f:im	8QWROK
f:immer	?ETD=b
f:importe	5@QZ@[
f:importo	E86G5u
f:in	XWPJ_7
f:incasso	KY1A:_
f:inchangé	aHaKG?
f:includ	O[gDI7
f:income	SI3E6j
f:increase	<EANLj
f:indeterminato	HL@JKc
f:information	-=(E.~
f:ingreso	S,aF<K
f:inkl	@IWIER
f:innerhalb	Q@2@Ta
f:innert	I[=D_>
f:inscription	HK?KaG
f:inspect	DJXA<_
f:inspection	aJTKHH
f:inspector	=JdG:G
f:installation	CDFF<e
f:installment	lJKMK7
f:instalment	b4<F@Q
f:instead	<Ha=2a
f:instruction	5CNJ>c
f:insur	?GSYBR
f:insurance	3XdEZC
f:insurer	=DcJ?M
f:intende	a?O>:O
f:interes	ZBgE<5
f:interest	m<XT)5
f:internet	G?ZGZN
f:into	0<YZ4W
f:intérêt	ADbZ=@
f:invece	=SF[WJ
f:invito	KLANJd
f:iron	;H@NGj
f:iscritto	:CXb0J
f:isn't	b<1=BV
f:issu	IANF2b
f:issue	4Ea[5P
f:ist	>JHcUI
f:it	<L^M?[
f:it'll	eDQJA=
f:it's	SHaaH8
f:item	@UMH=a
f:its	,YBV/p
f:itself	X?KC1V
f:iva	FRk:?A
f:j	Y>_G:E
f:j'ai	DKKMIa
f:ja	IAWA6X
f:jaar	NKUZ<M
f:jahr	/HYQ>V
f:jahre	JCR?:Z
f:jahren	9C@[NT
f:jan	Ea=I=Y
f:january	HCWH?X
f:je	XVYG5M
f:jeden	LHaCe9
f:jeder	gFB=P:
f:jetzt	Z<S74R
f:jeweil	;[O>BW
f:jij	BE@K<m
f:join	6I@G9o
f:joint	fSZGB5
f:jour	EC;PMd
f:jullie	T>P=a?
f:junta	U=KE7Y
f:jusqu'à	6I@f<E
f:just	JVaLJ?
f:k	)VEFFi
f:kaffee	JOINaA
f:kan	aDKUEM
f:kann	Q@N::]
f:kannst	=FDKLf
f:kantoor	CZPZT;
f:karte	=@b[8Q
f:katja	EKFMi8
f:kaution	LEAM<]
f:keep	DMfKLE
f:keer	Q>RHKX
f:kein	m.UBZ3
f:keine	ET[T=I
f:kenmerk	>H>LDp
f:kept	;CaEb8
f:ketel	UCBJ?b
f:kettle	8IZK6Z
f:key	eGKHBK
f:kg	GKFN@f
f:kids	BKJM?c
f:kindly	<UW[c?
f:kit	[X:J6O
f:kitchen	bKaHM9
f:kl	FG@L>e
f:klaar	;^;[VE
f:klant	=a9HCX
f:klantnummer	?I5GCk
f:klein	?C>JaO
f:km	@<LCn/
f:know	V8ROML
f:kom	dK<KAA
f:komen	TYc@V0
f:kommen	=C4g[>
f:kommt	NQc=JE
f:komt	V;ABbF
f:konto	VS.C8S
f:kost	]D.L_D
f:kosten	Y:P;8S
f:kostet	8LOG<f
f:kr	h/*:-A
f:krijgt	3RQUUK
f:ksh	fBHH6E
f:kunnen	eFY@C9
f:kunt	B4ORWN
f:kwh	ZDFD*X
f:können	IRa?[B
f:kündigen	iIV?/=
f:kündigung	D<TU5S
f:kündigungsfrist	GJl>E6
f:kč	^::=6I
f:l	8V)E9u
f:l'abbonamento	<>Z9RP
f:l'année	@L=f?G
f:l'importo	:d>LJI
f:l'occasione	;a5=ZQ
f:l'ordre	_JJL^:
f:laat	A=Yb/M
f:laatste	N=LB2a
f:labour	AB[H@R
f:lads	WHCL>O
f:lag	EJHNHa
f:lamb	_JPN?I
f:land	aHFH3P
f:landlord	AF[A1Y
f:lane	UA<ISP
f:lang	aVA>KK
f:laps	cBH@O<
f:large	@F@FWa
f:las	7aY>i6
f:last	a>IP^=
f:lastschrift	5eCNHQ
f:late	a3"UaC
f:laten	6WKF^K
f:later	NDjb98
f:latest	)E2Jb_
f:laufende	=U9GCf
f:laufzeit	@AB@6k
f:laufzeitende	LObJL@
f:lead	eOLMN;
f:lease	P@PE7X
f:least	DRKI@a
f:leav	B?F@S_
f:left	CNHE=d
f:lei	>CdEKO
f:leider	a@m446
f:leistung	JICJGc
f:lens	AGGHDc
f:les	b<3MKQ
f:less	1<aF=]
f:let	6G^KaJ
f:letter	N789Zd
f:letzte	>HDI?m
f:level	=K?NBj
f:li	>F9IQd
f:library	<J8CTj
f:libro	9C<SS[
f:licence	e@G:OH
f:lid	@QGZ9W
f:liebe	3@MSSR
f:lieber	DUAY:V
f:lieferung	<H6C5p
f:liegt	XW0KQQ
f:lieu	]H>C4^
f:liever	cY@8U@
f:lift	TR1C-d
f:light	4G5a:j
f:ligne	W?D9Ma
f:lim	CHBKEe
f:limit	YH4Z=a
f:line	M76BGf
f:lisbon	:D4KeE
f:list	TU^;KD
f:lista	WIa?W@
f:liste	BC1TTX
f:little	BI6K]R
f:live	8BVJ;a
f:llega	ZB?KAX
f:lo	VYU8VA
f:loan	6@UG_I
f:local	bJ>ICF
f:location	;E>8aa
f:lock	@H_DXD
f:locker	:>aZ8W
f:lodg	dEOJ7N
f:london	:D;Li:
f:longer	S8ZSKF
f:look	+SbN@R
f:loopt	+Y?UKU
f:los	UGReS8
f:lose	FKRMd8
f:lot	?DQQbA
f:lower	^CPGa4
f:loyer	<HhC7A
f:ltd	BHdI@J
f:luego	RERg51
f:lugar	fDUE?8
f:lui	VDI@WH
f:lunch	,DLAfT
f:lundi	@JCCaP
f:lune	R>8H:d
f:là	OQPQV@
f:läuft	=MN]3O
f:lì	aMGI4a
f:línea	IHTa=I
f:m	0GaEFX
f:ma	T8R6UJ
f:maak	=AQKdE
f:maand	=TZa9I
f:maanden	>RlI0A
f:maar	a?U>IL
f:maart	TJYI=R
f:machine	<FGJCi
f:madame	";)@H~
f:made	I7UAB[
f:mag	KUbYU1
f:mahnkosten	2GEDFm
f:mahnung	<D9IAn
f:mail	LPa7?P
f:main	PIQ>Ba
f:maintain	ac@MF3
f:maintenant	PCBCd?
f:maken	M_;BNK
f:maker	IMCJKa
f:making	AKbMBC
f:mal	h:M===
f:male	=HBGEf
f:man	>I7XTa
f:manage	aD=MDQ
f:management	L^?NIO
f:manager	<MeJ7M
f:mancanza	WJX[>8
f:mandat	Ia-C9Y
f:mantenimiento	>EeIIM
f:many	1JgK[L
f:march	:IdH]:
f:marcu	NI4I@e
f:mark	Pa3KVN
f:mart	=I>MBi
f:martedì	WETH@N
f:marzo	[<a5QC
f:mat	Y=GIGV
f:match	=DVI;b
f:materia	FLCNLd
f:material	DLIOLa
f:maternity	?M^MIH
f:matter	TM;IUR
f:may	V=XEFK
f:mdm	FJEMAa
f:me	T<J.MZ
f:mean	aHfTW.
f:mediante	>C@HaU
f:medical	<<f;)a
f:medico	DHNG9b
f:mee	F3WNo1
f:meer	PYW88U
f:meet	S<>HN[
f:mehr	5=ZJAX
f:meilleur	E=:GAk
f:melden	@EI?Ua
f:membership	0?@fWO
f:memorial	bBGKAH
f:meneer	<C5JAr
f:meno	aSE@?X
f:mensual	=Faa]1
f:mensualité	>KAXCa
f:menu	]D@KKL
f:merci	26L9>q
f:mes	ZN_6IB
f:mese	?Ac]BC
f:mesi	O-B_;Z
f:message	K]@GBN
f:met	0hI?NR
f:meter	_TY?@A
f:metton	IHHOKe
f:metà	;C8a=[
f:mevrouw	7B)H<~
f:mi	iR?&FQ
f:midi	EKIMCf
f:midnight	QE+H*t
f:miete	ZB4A8f
f:mietzin	LMcJEC
f:migliori	?J;EeC
f:mijn	[?T@7T
f:mile	2=_HMK
f:mileage	AJHOLd
f:min	a?WK?E
f:mind	aSHE@I
f:mindesten	AEPJdB
f:mine	;K>K3n
f:minut	>A@CbQ
f:minute	ANMN2n
f:mir	PKbAEG
f:mise	aT:?>I
f:miss	bT[KL6
f:mit	ZaT=;I
f:mitteilung	>?GNKk
f:mme	Y=.DLc
f:mo	@JJaER
f:modalità	cY4FF2
f:mode	<]FY>U
f:modem	6E7MIr
f:moet	W7Z<NK
f:moeten	_GRJM>
f:mogen	:CT;aB
f:moin	X<MDaD
f:moira	FM@NaD
f:mois	JOeY0?
f:moitié	UJ:Y@S
f:moment	CALS6^
f:momento	CBeGDE
f:mon	PR1<]N
f:monat	XEdE6>
f:monate	9=ZVBS
f:monatlich	@EM7D^
f:monday	HA@F8f
f:monitor	HOHOJb
f:monsieur	4[<;Eb
f:montant	YH@@AW
f:month	_TPM7I
f:month's	JN?LYY
f:monthly	;PWD<V
f:mora	KE@LFd
f:more	JRQ:<W
f:morn	TG=DMX
f:most	5JcJ6M
f:mot	aFSJ7K
f:move	0AaGKS
f:moved	QY4CO[
f:mr	J:7@?o
f:mrs	ZB+C*f
f:ms	4F7IQq
f:much	/[9JEg
f:multa	WE4F=d
f:muss	7UJ?aL
f:must	BNcLa>
f:mutuelle	@I<MGm
f:muy	C:Y<QQ
f:mwst	@aTIAD
f:my	?=d8@W
f:más	6bHTPL
f:märz	EHTI=Z
f:même	HO_^F;
f:möchten	EGi>7B
f:möglich	a>aS49
f:müssen	RYHW<N
f:n	;4R>Qa
f:n'a	9PWR8R
f:n'avez	@8OC>g
f:n'est	SP9EI]
f:na	#c8bGS
f:naar	]_R7N;
f:nach	6N0QFp
f:nada	"_YW%U
f:nadie	4>[DLW
f:named	@I8J?p
f:namen	[G<F@Z
f:navidad	Y@>I;a
f:nd	TX@I;N
f:near	8NNNDi
f:necesita	7>c9PF
f:need	2>TPFa
f:needn't	0R3JEl
f:neem	EJFLi<
f:neighbour	BCQJAa
f:neither	nJ>K8@
f:nel	OSGW3V
f:nella	aDB_5A
f:nessun	?FKH[V
f:nessuno	;GC@Mc
f:net	7H1JRo
f:netto	XGLG=Q
f:neu	aXY?2C
f:neue	OKaUN7
f:neuen	2TMi1B
f:neuer	7AdH@R
f:never	ECLH=b
f:new	?HZYBU
f:next	@[URFL
f:ni	FVlJ<6
f:nicht	QbNF8N
f:niemand	YAF<]<
f:niente	+5R3%u
f:nieuw	>8a5TV
f:night	U=HV[D
f:niks	L>XHWI
f:nil	86PJ?l
f:nine	FU>F>a
f:ninguna	?@MDDc
f:no	BOXS<V
f:nobody	OF_G=N
f:noch	CNJQ*d
f:nodig	3[EDPR
f:nog	Q8U^FF
f:noi	UTU7LI
f:noleggio	AG:HWa
f:none	4D.JkO
f:noon	M?aF?L
f:nor	gJ=J7M
f:normal	J@FG=k
f:normalidad	KL@KEf
f:nos	M6O[KL
f:nota	CA6H7o
f:note	EXFY1T
f:notfälle	NOLODa
f:noth	"?OXAr
f:notice	>GOTRU
f:notre	@]NH^<
f:nous	7STDZN
f:nouveau	>DfW78
f:nouvell	9UIaLD
f:november	ZCUB=M
f:novembre	4D@I_Z
f:now	3V^B>Y
f:nr	H;%CRh
f:nu	c@>E9W
f:nuestra	F@LQ<a
f:nuestro	PO9F;c
f:nueva	MB5KaV
f:nuevo	PUH8ZN
f:nulla	4Y]T5T
f:number	hHY@A:
f:numero	=DQH=Z
f:nummer	LK[CZ@
f:numéro	NC^VA@
f:nuovo	?ICD=j
f:nächste	2=H@5s
f:o	eV?<;M
f:objection	^O^MN:
f:objet	=G;K@t
f:obligatoire	GIJLaD
f:oder	bCV_I0
f:off	JMck'?
f:offence	3GYI[O
f:offer	XEE@QP
f:office	DVS?SR
f:officer	?K:YPZ
f:oficina	KHIL1c
f:oggetto	>C3I;{
f:ogni	6UaBVF
f:ohne	l.XO2B
f:ok	_W7H8J
f:okafor	HL@MKb
f:oktober	HNaWJA
f:old	X?h>M<
f:oltre	2?NTTU
f:om	N4L3VU
f:omschrijv	CJAMEb
f:once	^0Tca+
f:onderwerp	FI<KBn
f:ones	?GjJ<C
f:online	a7qDS/
f:only	a8"JQa
f:ons	]T;DRL
f:ontvangen	A;HKaW
f:onze	2ATa<T
f:ook	X2dL/J
f:op	G@N=WX
f:open	L<IB]S
f:openstaand	>HGNKf
f:opnieuw	=aEA?T
f:opzeggen	X=O<4X
f:opzegt	>@CX<a
f:opzegtermijn	8Xn526
f:or	fEX=W9
f:order	AaGO0X
f:ordinaria	5[<G?h
f:ordinary	UJ=LAV
f:ore	QZIQ7R
f:original	;E=LBn
f:other	Q>PX,V
f:otherwise	lEaZK"
f:otra	STaN0>
f:otro	CIDgDL
f:ou	pN=TS*
f:our	<BTNJ]
f:outside	TE5I:d
f:outstand	8WDJ>j
f:over	>[WZP@
f:overleaf	N<<H=g
f:owe	C=8Z:o
f:owed	E<-CRl
f:owing	3FOLAr
f:own	'VaZR>
f:owner	KCTD>U
f:p	C0X<US
f:paga	F=I:6j
f:pagada	7C;IIk
f:pagamento	JhU9I,
f:pagar	]4/C>a
f:pagare	UN3E<c
f:pagarle	:Y2H@c
f:pagato	_M1AIO
f:page	V>RCTF
f:pago	T]B:=I
f:pagopa	lFANN8
f:pague	UZ?JGG
f:paid	M@BE@f
f:paiement	bCMDX=
f:paper	X9HCWL
f:par	F4_L_A
f:paragraph	8NNONi
f:parcela	Ea[6@H
f:parent	5@GEaV
f:park	)FSPDe
f:part	a@=NFR
f:parte	*L^?UN
f:particular	AD?CZZ
f:partir	VHbIT9
f:partner	FFVGaC
f:party	fKNIa/
f:pas	FMN?OZ
f:pasa	b;C9c>
f:pasar	X<9BUX
f:pasaremo	7X[HEK
f:pass	<EGBNd
f:passa	Z>_J<>
f:passport	_@-HaF
f:passt	:SFF]N
f:passé	Q;PbO@
f:past	;[a@^7
f:patience	:LXH=a
f:patient	AD2BTj
f:patiënt	CHEM?i
f:pay	K>IOMa
f:payable	V:QK.a
f:payer	MJ;JGc
f:paying	TYDD6Q
f:payroll	,Z6JYh
f:pays	2IT^XE
f:pedir	5GMF6h
f:penalty	JA:UEa
f:pendant	RBA@0k
f:pendiente	I7;JJe
f:penney	8LGMMv
f:pensez	>GVECX
f:pension	?K6IYa
f:pensioner	TL<M7c
f:people	B>QMP[
f:period	UUY],E
f:periode	E=WD@a
f:periodo	LaLC;L
f:permanent	@KKN<h
f:permit	HGD?X^
f:person	N;CDK]
f:personal	WKTB3^
f:período	>KTVAN
f:petersen	FM@MIf
f:peut	>FLUOU
f:peux	RI@IFa
f:phone	F3UQTV
f:photo	b:a@].
f:piano	WKZ@=P
f:pick	2EJa8a
f:pickup	=JLKZR
f:pierde	5[XS>L
f:pin	7GHHDk
f:piscina	aB;GCM
f:piso	a=9H_G
f:pièc	?FF<Ya
f:più	SaH,@U
f:plac	TBdCk(
f:placa	:TP?[G
f:place	A8g,PM
f:plan	XY_?P9
f:plann	EICFEm
f:planung	HLFIaA
f:platz	PXW?T=
f:play	KFRJ>]
f:plaza	l:G8[9
f:plot	OJ;UaD
f:pls	k?6J:D
f:plus	AHeR9O
f:pm	*K@JJl
f:po	;NEM]P
f:podrá	XH]C;C
f:point	PDfH6G
f:poli	G;N[;S
f:policy	d=E;KO
f:polizza	^MD;KN
f:pool	g@@I:G
f:pop	=IsIA2
f:port	>HUB;c
f:pos	_<6E7J
f:posizione	CB>M@l
f:possibilité	@ZZJID
f:posso	gG?FBB
f:post	F9^F@U
f:posto	T=DM^I
f:posé	[T;H_<
f:pot	3JENKn
f:pound	FKJK<e
f:pouvez	>5A@eM
f:pp	<HFHaU
f:preavviso	7C_<2Z
f:precio	7aF=7]
f:prefer	dHAMLF
f:prei	=Bl@:?
f:premie	.QeS,@
f:premio	YGU@=K
f:premium	KDb?=E
f:première	Ua;aB@
f:prepayment	[L;K:^
f:presente	<O<8Mm
f:pressure	@HWL@Q
f:presupuesto	>9?JX[
f:prevail	;J]LMK
f:previa	ABRI6]
f:previou	aDAJAN
f:previsto	?CZH[I
f:prezzo	3Dc]-@
f:pric	4=I<Kk
f:prij	49Z^HC
f:prima	<1R1.o
f:prime	]D]KG;
f:primer	U:aF@D
f:principal	UBLV=R
f:print	.@CZYZ
f:printemp	@DbB?T
f:private	?H=FZb
f:prix	AEbP4H
f:prize	WL=Le:
f:prochain	FR4d4S
f:prochaine	e<a=E?
f:product	?F=JDk
f:program	>@eDIE
f:promi	VJ<a9O
f:promise	6G9B;p
f:proof	NGNE3]
f:proper	L<:K<i
f:propriétaire	@I?BeD
f:prorroga	DEUA?X
f:prosegue	>E:_?a
f:prossima	;NPSKS
f:prossimo	T?U37U
f:protea	@aENII
f:protection	6HXMFa
f:provision	^B3?3X
f:préavi	<FkUA6
f:prélevé	@[XJKE
f:prélèvement	>SFAV[
f:présence	GHIKaF
f:présente	:JGL]P
f:próximo	+.aD:a
f:public	Y=c65E
f:pued	KSaHHD
f:puede	LLRJk4
f:pump	6E2FDt
f:puoi	[Z:B?M
f:purchas	?J:MIl
f:purchase	9a3H?i
f:purple	WKZM:K
f:purtroppo	]IMD]6
f:put	<=XQYI
f:può	gLL7X:
f:période	3aU^7=
f:póliza	W>GJA_
f:pünktlich	f8AHDA
f:qr	i68B5C
f:qty	aI<MFR
f:qualora	GEdH=D
f:quand	>KDDU_
f:quando	;K9?Gm
f:quarter	[?3W,Y
f:quatre	a@X@3E
f:quattro	CH>KaS
f:que	K]T1UI
f:queda	GQKh-M
f:quedará	]CH>]5
f:quella	eLBWP3
f:questa	EG>Y6i
f:question	2aTVg@
f:questionnaire	JODO-s
f:qui	[NJT.I
f:quien	cIAWf(
f:quier	E[>LLQ
f:quiere	FBaH9S
f:quiet	aFGH:O
f:quince	JJFIFa
f:quindi	A?Oa:V
f:quinze	;G@C@l
f:quota	9CQABf
f:quote	BLBLHg
f:qué	F@49aa
f:r	?a@EFa
f:ra	AI?LEi
f:rail	JM>OLc
f:rain	EM@^:X
f:rappelon	[I_K[4
f:rata	P]*BSJ
f:rate	;C]>Da
f:raten	bJBHGH
f:rather	D]8AUY
f:ray	GMJOIb
f:re	7B5D:w
f:reach	/<UaA[
f:read	[TIPd5
f:real	;E=H+x
f:reason	TGWG0[
f:recargo	^G2:@T
f:recedere	ILgHD?
f:receipt	S@BDLX
f:receiv	EA9EZa
f:receive	4GKK=h
f:recepción	FG9]aC
f:recesso	>aBE>Y
f:rechnung	1WM<UV
f:rechnungsbetrag	=KGONd
f:rechtzeitig	W?bN=@
f:recibido	4Ba@:b
f:recibo	V^P;,G
f:recital	BMFMGe
f:recommend	=I@LIk
f:reconduction	/_b>@J
f:reconduit	<@P[<S
f:reconduite	FJX[9S
f:record	J<EX^O
f:recordamo	9fYL@6
f:recouvrement	aKI??I
f:red	<La]?D
f:redevance	5CMY@]
f:reducción	BKBMCe
f:reed	<LFLLf
f:ref	@E8H8j
f:reference	j=MG8?
f:referencia	JJGM@^
f:referr	fGDKGA
f:refresher	JMhMB8
f:refund	@?X[JL
f:regard	XUD<OJ
f:register	1DBD3z
f:reken	UMC:7]
f:rekenen	AG8VbF
f:rekent	E>fA3A
f:releas	;ISE?Y
f:release	[M;MDN
f:remain	SC6^]C
f:remboursé	7AFS>h
f:remettre	eJDLa7
f:reminder	>HTG@a
f:remit	Sa:MHL
f:rendez	@EdD^1
f:rendre	FJ@JSa
f:renew	5B^H_F
f:renewal	=]aTH<
f:renouveler	KGiMI:
f:renouvelle	@@>EX_
f:renouvellement	=EQa>L
f:renovación	5XWE@O
f:renovado	JGaMJH
f:renovar	KIHICa
f:renovarlo	E@PICX
f:rent	H@RRIS
f:renta	DIKa>R
f:rental	DL<L^T
f:renueva	DTdE@>
f:reopen	;NKMSd
f:repa	FMFNJc
f:repair	LD>I4h
f:repart	<Z^[?:
f:reparti	8YHf>8
f:repartira	FNVH^=
f:repay	:KAKFf
f:repayment	SGRK_>
f:replac	?^_CN<
f:replacement	8IWI5g
f:reply	>_>a9a
f:report	>ADCaQ
f:request	@TA@Y_
f:requir	8QXDaS
f:reserve	GMJOIb
f:resident	>HPHXS
f:responsabile	LKEK8m
f:rest	j9OCa4
f:resta	X;;Z9Y
f:restant	<M@U_D
f:reste	'5^T<_
f:rester	?Z>c<H
f:restmüll	GKCNGg
f:result	:D8DcR
f:retira	?J[V[4
f:return	@V8@Q_
f:review	u9_C2,
f:reçu	aICMAL
f:ricevuta	_>aE4:
f:rien	4HfL'T
f:right	a<8CUV
f:rijden	YHK@SL
f:ring	OYM?OK
f:rinnova	>FdECE
f:rinnovo	5;k;1I
f:risico	8TTG=U
f:road	MBPG=Z
f:rogamo	c6ENd9
f:roll	JBea.=
f:roma	?DBMIh
f:ron	=I@L=i
f:rond	5WVGaD
f:roof	;H5IQj
f:room	P=YDPH
f:rota	CK9ETe
f:round	QBaR%I
f:row	=J?FTR
f:rue	>K=a>_
f:rule	7>Y[?Z
f:run	K?XFLS
f:règlement	XaLE<3
f:réception	a>5<A^
f:régler	ZC:GET
f:réglé	Q&ZEEL
f:réglée	:NMNKh
f:réponse	[GL:@Z
f:résiliation	>CVBCY
f:résilier	NEABIb
f:résilié	dG<A<D
f:rückseite	[TRKH?
f:s	<>STPW
f:s'arrête	CFUT]6
f:sabato	CI=KZP
f:safe	BTSI;[
f:safety	UIcM6C
f:sagen	@INW^;
f:said	a@=HDN
f:saison	=Hc^7>
f:salary	:KTLFX
f:saldo	LME<QX
f:sale	CGa2L[
f:salle	[@=K;V
f:saludo	YS#+RY
f:salutation	J@WJMR
f:saluti	CF[QZ?
f:saluto	;;:^QR
f:salvo	==]BUJ
f:samedi	AC=JaM
f:sans	X?eF^1
f:sarà	8aTUNL
f:sat	1BK^MW
f:saturday	8XJa4U
f:sauf	:>^>@T
f:save	KCPJ?X
f:saving	8HQMYS
f:say	)VVb=M
f:says	V=WD8N
f:scade	TE8M_F
f:scadenza	d>:A2Y
f:scan	CNFLaL
f:schade	DHZG>M
f:schedul	@GFKEe
f:schicken	SSL>FW
f:schlüssel	HLbIY6
f:schon	8Z5bV;
f:school	a?B>OP
f:schriftelijk	IE9H;l
f:schriftlich	FFdFEI
f:schrijven	GIc:;L
f:sconto	CCDJ1k
f:scritto	jCDI@=
f:scusiamo	;JVLKa
f:se	XVXA=I
f:sea	CFPLCa
f:season	4JWTQK
f:seat	ZAXZ[7
f:sech	;COWSP
f:second	c4?DYL
f:seconda	N=;E<b
f:security	"akB0:
f:see	2KWLFW
f:seen	:HDGiG
f:segreteria	[VPC^4
f:seguir	a]U75>
f:seguito	IDJLAc
f:segundo	J?[=3[
f:según	5E6C^d
f:sehr	?F8I@r
f:sei	GPJ:aF
f:sein	ZX_>]+
f:seis	3QVW];
f:seit	=>I<<l
f:seizoen	X?K@C[
f:selbst	IQ>YVM
f:semana	7@N@SZ
f:semestre	8G5IiD
f:sempre	=ABF]U
f:send	XPB:KS
f:senior	WF[H8Q
f:sent	^WDG+Q
f:senza	<R[Ea@
f:sepa	;o1H>I
f:separate	BGSL>a
f:separately	<[^MHB
f:sept	:L=@[W
f:ser	@BcXU3
f:sera	cOEIFJ
f:seront	c>W9IA
f:serve	4]G;]D
f:servic	CP2IZY
f:service	bND9@Q
f:servicio	8M>a:a
f:será	BE]K=R
f:session	3IDKVY
f:set	>9MHFd
f:settimane	;ARHWS
f:settl	QB.I?f
f:settle	UJQI6T
f:seul	aBbF><
f:señor	2C)I=~
f:señora	6GKY7f
f:sgd	DKANJd
f:shall	O?YdH=
f:shar	7C?H7u
f:share	]I3IAQ
f:she	9GXGfF
f:shed	CFgG;K
f:sheet	DJCK?i
f:shop	a7aD:F
f:shopp	;BaJD^
f:short	HD8CS]
f:should	2<XA=g
f:show	G8VA)a
f:shown	@JGLIb
f:shut	IZZI7K
f:si	<LT[KO
f:sich	QEVQ%R
f:side	?B=KbF
f:siempre	#<a7N[
f:sig	7B5D4v
f:sign	3GU@hJ
f:signora	=D6KAo
f:sigue	18]6:a
f:siguiente	PUbZ,:
f:sin	X@aJE?
f:sincerely	:bBDaH
f:sind	+JJVUW
f:singapore	5BLH_E
f:single	8Ge>CM
f:sinon	b?KUJA
f:sister	<IZJUP
f:sitt	ZbGM@9
f:six	5Mb[NA
f:skip	k9=J<A
f:skonto	aJFJ@G
f:slip	aEXY-F
f:slot	@G=IZY
f:small	BJ@M;i
f:sms	KD;[:a
f:smt	DN:NNj
f:society	6J]HXK
f:socio	7=JS9g
f:sofern	?HX=_3
f:soir	DG@MJg
f:sola	JS/:5j
f:sold	?KaJZE
f:solde	UI?LYN
f:solicitor	eMRLJ:
f:solidarity	<G:FT_
f:solito	<FQH>a
f:sollecito	;GBMEm
f:sollten	@GIHe@
f:solo	KIQ6KV
f:some	QJbJL?
f:somebody	KCUO]>
f:someone	CWU<VG
f:someth	1F]?@Y
f:somewhere	6YBMFY
f:somma	EI>LBe
f:son	68S-Y^
f:sonntag	KLGMHc
f:sono	i36^/H
f:sonst	:>]YR@
f:sont	^PC^5D
f:soon	?@aS4U
f:sooner	VYIJ9N
f:sorgen	X>cIBH
f:sorry	'ROT:p
f:sort	g;WE,?
f:sostituzione	EI;KbG
f:souhaitez	FABIOf
f:sous	YUe<:;
f:souscrite	LLKMGa
f:spare	AJ;MdR
f:spend	6IGKLg
f:spesa	FMDNKd
f:spese	4>4H[^
f:sportello	UQ7I>a
f:spring	YE1GYL
f:später	DMPa<>
f:spätesten	6=WG8]
f:sq	aK>MCX
f:sr	N?DC;f
f:sra	/VOE6b
f:st	o8>B-P
f:staan	W=ST5Z
f:staat	aY'.^E
f:staff	:KGJ<h
f:stage	@KALcF
f:stall	OXHEk0
f:stamp	fFXE3;
f:stand	/CDBBr
f:standard	FLiI>@
f:start	A:AYQ]
f:state	:HWEAV
f:statement	9]DMH[
f:station	MIYK8Q
f:statt	5K?C5o
f:statu	,F?G8y
f:stay	"B^G5f
f:steht	NFQ>k.
f:stellen	J9T@aM
f:step	^L>JET
f:steuer	CM8LIi
f:sticker	OWID?X
f:still	KGl;F>
f:stitch	fLHM=D
f:stop	SXUT(J
f:stopp	CH6DDn
f:stoppen	SaKGX6
f:stopt	[I_KJ=
f:stor	;DHJAk
f:storage	HNANCe
f:store	6a;MBk
f:strand	;JBLaK
f:street	:A3C1v
f:strom	_FJI8M
f:studio	>V8JDh
f:su	?gN2TK
f:sua	F^"5Mb
f:subs	IMJM@_
f:subscription	EC,gIS
f:succede	@DfGBA
f:sue	[DFBa<
f:sufficient	[h7LF5
f:suit	JC<KXY
f:suivante	F[aY@4
f:sul	@iD;2K
f:sulla	?EDW9b
f:sum	kA[G=5
f:summer	XAXQ5G
f:summon	UN<N>_
f:sun	BD7EWT
f:sunday	a_PG[0
f:suo	;S1T*v
f:supply	VL@G>Z
f:sur	C[DF=b
f:surcharge	WLUL@S
f:sure	VUCMa=
f:surgery	<HZKSL
f:sus	9ETP<Y
f:suspend	]_AMC;
f:swap	6=FJ8r
f:switch	4aV^5>
f:system	GG?[aO
f:sì	A@cH6Q
f:sí	5EIBAf
f:t	7WEO@a
f:ta	TU<[2K
f:table	3F7A]Y
f:tablet	?JCMaD
f:tacitamente	_EFH>N
f:tacite	<EWHGZ
f:tacitement	CBHBAa
f:tag	@:W3cF
f:tage	2TSDNa
f:tagen	JY3;QY
f:tags	6aJKf5
f:take	PGZe@@
f:taking	8KZZa<
f:talk	>H^A0R
f:también	>WA@_I
f:tan	C[<MGV
f:tank	MHSJ6Z
f:tanker	<I;J;l
f:tap	SH5FCa
f:taquilla	CLa>FP
f:tard	M@KTPR
f:tardar	2f7BCN
f:tarde	VEcR[+
f:tarif	<Bf99U
f:tarifa	?F6QF_
f:tariff	JJlM^-
f:tarjeta	N+S;AY
f:tasa	GIXaD7
f:tassa	CH;]9Y
f:tax	D9J;Rb
f:taxe	SBH^[>
f:taxpayer	KMJKKa
f:te	;XF]+[
f:tea	eBCCP@
f:teacher	6H7JeI
f:team	7>>@Lq
f:tear	/IAJ>w
f:tegen	>?B:Ud
f:teilbetrag	X=;HCN
f:telefon	KI@E^L
f:telefoon	EMEM1a
f:telephone	NFMH6[
f:telken	:ZCF9a
f:tell	0Y]KEP
f:teléfono	OH]YC=
f:temp	=W[KEH
f:tempo	R=<E<i
f:temporada	>G5eVB
f:ten	dUQ7J>
f:tenancy	9J>XV]
f:tenant	FBOH6^
f:tenemo	BG^aQ5
f:tener	VU?Jj1
f:tenga	QQ]>AK
f:term	CY5BZ[
f:terme	EG?E?i
f:termijn	SV9Y6O
f:termin	PBJ@YQ
f:termina	JRS=bB
f:terminal	MMCNHb
f:termine	NQV<VG
f:terug	JWV:QI
f:test	VNdEK8
f:tevoren	IUPE:W
f:text	0=8GWl
f:th	JFJV<[
f:than	K:bUBI
f:thank	R><JZS
f:that	NFk_G/
f:that's	UEO:GP
f:their	WTUBX<
f:them	RRsU@*
f:then	fHt^1#
f:there	9JCKOc
f:there'll	>I>LDl
f:thereafter	nFT?;+
f:therefore	=L6J?v
f:these	6KU=Sb
f:they	ONIf"T
f:they'll	VN^I<E
f:they're	LGQ=YJ
f:thing	?Z.XZV
f:think	C7HAdL
f:thirty	@HX]QB
f:this	=HHRBh
f:those	cBMF,J
f:three	a:B?>V
f:thu	DH;Jl:
f:thui	:>@HeA
f:thur	=LGJVY
f:ti	>SMW([
f:ticket	/<H7cS
f:tien	cXP;M;
f:tiene	@hB8aF
f:tienen	4a>Vh3
f:tijd	>=Q<[Q
f:till	JU:C)i
f:tin	fNKJ?=
f:tip	;H;a7]
f:title	XH<MDS
f:titre	eG?IFG
f:toch	6W>82_
f:today	1ZICRV
f:todo	R9*US[
f:together	Wa.H:^
f:toi	?FBJEg
f:told	@HMIF]
f:toll	CN<NBm
f:ton	J>XA<V
f:too	_X_](7
f:torna	=GbY6<
f:torneo	HLAK@f
f:tot	0Z:_US
f:total	cSGEJC
f:totale	GD4LHj
f:touch	?J<M?k
f:tour	>GSIe<
f:tous	AD:A9p
f:tout	B.bRKG
f:toute	@CXD7Z
f:towel	XM8LBa
f:town	HIRJ8a
f:train	LAbB>J
f:transfer	Y40@&b
f:transferable	IKgLJ<
f:transferencia	m+2CCE
f:travel	3EdHHJ
f:tre	N@GAVT
f:treasurer	RH4DaO
f:treat	eG4C-_
f:treatment	INcNNA
f:tree	:DAJ-{
f:treinta	GFYF>R
f:trente	_LXJG@
f:treppenhau	GMCJHa
f:tres	aT%3T[
f:trial	IL<LXS
f:trimestre	G4O6&h
f:trip	VHeJB>
f:troi	a<R:[C
f:truck	IJ?K:c
f:try	SQ,A<d
f:très	8XRX7U
f:trésor	dA=HGD
f:ttc	aEVAF;
f:tu	A8Z:=^
f:tua	CDEDOa
f:tues	KNGOFb
f:tuesday	P>1E5h
f:tun	PYA@CZ
f:tuo	=C9Z1a
f:tutti	9JF^BY
f:tutto	;TWG<T
f:tv	XJ>I5a
f:twee	CNW=]B
f:twelve	?JZJSH
f:twice	-LDMah
f:two	"Cb@XQ
f:type	BJfLK>
f:u	?NLTZK
f:uhr	>ZHM_C
f:uit	FSaQ%J
f:uiterlijk	J6TB5f
f:um	-GUIYM
f:un	CWWRa9
f:una	LVSG@R
f:unas	EE?K_Q
f:und	BA=PKd
f:under	ZON@@S
f:unhappy	Z>BHDY
f:unit	B>aTLI
f:unles	?>f=OG
f:uno	UaEC[>
f:unpaid	kV;E>:
f:uns	['Y,"V
f:unser	c<05YN
f:unsere	EH3YUP
f:unter	VG=K<]
f:unterricht	REC[.^
f:unterschrieben	XG7KEa
f:until	Wa:=LP
f:unus	@LSLCU
f:updat	5_XMJO
f:update	eERI?:
f:upload	LLUNa7
f:upon	RNANLa
f:ups	>J@LbI
f:upto	OMAONa
f:us	6Z_KRI
f:usa	ILaL>I
f:use	Z^5AXH
f:used	?=6S7v
f:usted	PRH3ZN
f:usual	SDRJ:V
f:uur	T:*9h@
f:uw	bGDIDN
f:v	>CXH]F
f:vaccination	DLZMn.
f:valable	FHJIEe
f:vale	1?^Rf7
f:valid	N>6=Fn
f:valido	?H:BV]
f:valor	=DUHAX
f:valu	aNCL:a
f:value	YBaG8D
f:valve	AI8KHl
f:vamo	C@TKDU
f:van	C8ODJc
f:vanaf	6RGhHI
f:vanno	TDaIED
f:vans	CL<Z;a
f:vanzelf	E;k>CA
f:variable	BMhLB;
f:vas	>[YF=K
f:vast	6WYYQ<
f:vaste	ZDUW7E
f:vat	-4aA;R
f:vecchio	AKCDaF
f:vehicl	<NbNFE
f:vehicle	7ZeA;@
f:vehículo	RRS?CP
f:vence	CAWK<X
f:vencimiento	bMGE2M
f:venerdì	:IIV_H
f:venir	NF6EaJ
f:ventanilla	^:HNNH
f:verbrauch	9J:W<k
f:verbruik	EL5KJn
f:verbruikt	LL5HDl
f:verder	DVTD<Q
f:verlengd	TB]8UC
f:verlengen	=AsCT5
f:verlängern	?EUDa3
f:verlängert	?;QZ0U
f:verlängerung	9InU?B
f:vero	RY^>:F
f:versamento	bAOJFD
f:versare	?H?L@i
f:versato	aJ6;^L
f:verschuldigd	=E=KGm
f:versement	a9=YCB
f:verser	HI8E>k
f:version	TB=E=h
f:versé	7EaXHF
f:vertrag	TDBa-S
f:vertragsende	?R:B:g
f:verwacht	HG8HbO
f:verwarnungsgeld	EM@MDg
f:very	=FbVCR
f:verzeker	WC??YU
f:verzekerd	DR6Y>a
f:veuillez	M>SLOQ
f:vez	XG]KH;
f:via	NZR@FJ
f:vielen	;IJJX_
f:viene	>H6X5m
f:vier	8FW;6Y
f:view	KXWL:T
f:vigente	<T5[NR
f:virement	V4ACXT
f:visa	M9eC;D
f:visit	=EYDaH
f:visita	6?SBAh
f:vite	>YV@:U
f:void	=][IFG
f:voldoen	AHJNNe
f:volgende	@S[G>O
f:volta	Qa6F7Z
f:vom	@O-ZbF
f:vooraf	c@EMGE
f:voortgezet	LKdGH?
f:voorwaarden	@C=W:e
f:vor	JWa7LE
f:vorauszahlungen	?Z<JFZ
f:vorher	V=bQZ5
f:vorstand	RKME6b
f:vos	MaQO&U
f:vote	[KHNb9
f:votre	1TR7Bh
f:vous	,RbDZF
f:vriendelijke	D]AX9R
f:vuelta	:B:Z9c
f:vuole	=cXD^+
f:véhicule	@K;BfH
f:vóór	;2B=Y^
f:w	MJCL>d
f:wage	]I=D=R
f:wait	U;bD)L
f:waiv	PG=H<e
f:walk	=JHH^M
f:wall	ZD9ICT
f:want	<Re98T
f:war	=H[KBW
f:warden	HMmMK3
f:warm	WI6a^=
f:warrant	fM=KF@
f:was	"LLC>~
f:wash	;HDJ9p
f:wasser	HK:J_J
f:water	KB:H-w
f:way	LVTE5S
f:we	K?WUYF
f:we'd	;@R=Qa
f:we'll	CH>Y?j
f:we're	SS@@GX
f:we've	J?1AdW
f:wear	^H=ELN
f:website	o8U<?<
f:wed	@D>NBl
f:wedd	FHMNGa
f:wednesday	@LFMTZ
f:week	;=UMJ[
f:weekday	Va@N?F
f:weekend	Q@a@6I
f:weekly	FM<NcE
f:weer	O[RVV;
f:weg	IQo15>
f:wegen	HF9aRO
f:weil	;AM?aM
f:weiter	.3ec(;
f:weitere	eH?T:G
f:weiteren	dSAAH;
f:weken	P@a=ES
f:wel	X>;S7W
f:welcome	?VQE6b
f:weld	RMEO>X
f:well	F1CCQd
f:wenn	RDL:WR
f:went	7L=[Ak
f:wer	d66Nn,
f:werden	QQF59[
f:were	>A;CRh
f:werk	WIGN_@
f:werkdagen	YDaF=?
f:wet	UJOD>V
f:weten	=SV;NP
f:what	RRVTS>
f:what's	[a>E<G
f:whatever	MEm<7=
f:whatsapp	e=OIAC
f:when	U7BFTU
f:where	/?GX6b
f:whether	LHQKaA
f:which	AQfSHA
f:while	GBgAHE
f:white	7KGBfG
f:who	a=LX'O
f:whole	NF@dMF
f:whom	AI;MFh
f:whose	FIAKaM
f:why	8ZRG:P
f:widerspruch	aFADEI
f:wie	;OCN^R
f:wieder	I:RNXM
f:wij	SaG'@X
f:wil	aBh@;0
f:will	_?S>JP
f:wilt	B4[CQM
f:window	7D0E3}
f:windscreen	LMaNL:
f:winter	WGCS7Y
f:wird	>@LEfO
f:wish	Q=LWWI
f:withdrawal	;H>[_L
f:withdrawn	<NKOMh
f:within	AASM;d
f:without	W=i:Z4
f:wochen	;5TPJV
f:wollen	V@[H<L
f:won't	D:X3DZ
f:woning	?UIIWS
f:word	[D3HXS
f:worden	N;[>[C
f:wordt	N/bC7R
f:work	.MLLXa
f:worldwide	@K[MEK
f:worth	=JYI;X
f:would	ILa>[?
f:writ	/]_FJK
f:write	]<>FPU
f:written	5ENGZZ
f:wrong	OI?H>a
f:wunsch	AGJH:a
f:wurde	;EJ<6d
f:x	G:"@_a
f:xx	ZE;BZL
f:xxx	_I:IZ@
f:ya	[VAa<B
f:yard	aF6Y[8
f:year	2OHcD[
f:year's	@LjHD<
f:yearly	HMENLb
f:yes	LDaCe8
f:yo	=BDEaN
f:you	<ROGIa
f:you'd	/UdNa=
f:you'll	(7gSZA
f:you're	YGKd4D
f:you've	6=UW,Z
f:yourself	T?<K[N
f:zahlbar	T@ZF7P
f:zahlen	@=SD8]
f:zahlschein	UE@FCV
f:zahlung	G@7D@c
f:ze	PEd@T=
f:zeit	1LEZWR
f:zelf	HaC?RK
f:zes	NBBS)f
f:zet	a>7;YL
f:zetten	dFU@:C
f:zij	TGYO:N
f:zin	BeTKE;
f:zinsen	=I_[;=
f:zit	O>HcS8
f:zo	7EZ>8_
f:zoal	aK@IKY
f:zolang	CBGMGe
f:zonder	a?Y8]9
f:zone	:JeK@F
f:zu	caOMI5
f:zurück	_F:K?S
f:zusätzlich	>K@aCZ
f:zuvor	EKU?DX
f:zwei	1@J>ZZ
f:zweite	WKRH@S
f:zł	];@B7H
f:{x}	NQ@GOa
f:ª	JVYC9H
f:º	O[9A/R
f:à	YNRC@O
f:ça	<XKa-J
f:è	QOKT?S
f:échéance	SY<ITK
f:été	2=LAO_
f:één	<SMC?^
f:última	RC9EYO
f:último	A?bE<M
f:über	PCDX<^
f:überweisen	Sc5>LE
f:überweisung	h;>F>C
f:übrigen	PZRaa,
ff:! !	UBX<b;
ff:# !	5<QC<j
ff:# #	hU6B9L
ff:# %	^DaA;E
ff:# .	KTL>PO
ff:# :	I4FFaQ
ff:# a	<@JXDa
ff:# account	EF?GHe
ff:# al	JAYP5W
ff:# am	XC"[aB
ff:# an	iBFHK<
ff:# and	CS=@iG
ff:# appli	jMCNFA
ff:# años	5=A<Ve
ff:# bis	L]3aAG
ff:# c	NCRD3Z
ff:# cash	RK7NbB
ff:# clos	aJ=LEP
ff:# come	EM7h>G
ff:# cr	HJMOLa
ff:# d	ZK<H?V
ff:# dagen	9Y[?JE
ff:# day	QMCM;c
ff:# days	/Sd_9E
ff:# de	[aU^88
ff:# del	VTNE?O
ff:# deposit	3H6LR_
ff:# di	;F?JZP
ff:# du	GZ4[@N
ff:# due	^JYK?A
ff:# días	4.UR_L
ff:# e	_.N<+O
ff:# each	bBCN9I
ff:# en	bEK@8H
ff:# er	JTWK@R
ff:# eur	O6T5:Z
ff:# f	YG;H^D
ff:# fee	cGTKB>
ff:# first	EL?MU^
ff:# for	E;IX^L
ff:# from	8E=J?n
ff:# gb	<Wn?A:
ff:# giorni	L^XS;F
ff:# goes	HNDNKa
ff:# h	PP=BWN
ff:# has	IK2IWa
ff:# heur	dC<IAG
ff:# hora	9_>F1Z
ff:# hour	ZEWIT=
ff:# hrs	>K;LFm
ff:# if	LJ3I=k
ff:# in	/@,[&z
ff:# instead	FNj?F9
ff:# is	UENEbD
ff:# iva	DI[I?N
ff:# jaar	Q<D<Q^
ff:# jour	3RHQWQ
ff:# k	CH:LFl
ff:# katja	EKFMi8
ff:# km	@=MDo-
ff:# kr	T:.@2W
ff:# ksh	eI@MG@
ff:# kwh	>G"G5~
ff:# kč	^::=6I
ff:# l	@F<L@s
ff:# last	[J>JZK
ff:# left	:K:EEp
ff:# m	CEaD-O
ff:# maanden	BAhC5A
ff:# mese	L0VX+N
ff:# mesi	>;Ed-d
ff:# mile	<FSKOQ
ff:# minut	?F<K[O
ff:# mo	CKLMId
ff:# mois	:AXaBF
ff:# monate	7=QZ2T
ff:# month	+Wa7PL
ff:# more	cC]ME;
ff:# must	iKBZ;B
ff:# nd	TX@I;N
ff:# no	F@ZICO
ff:# of	YAGG:S
ff:# oltre	DK>IM_
ff:# on	aXNVX5
ff:# op	U0HMKR
ff:# open	RG6J_J
ff:# or	6<IE/j
ff:# over	<L?HIk
ff:# p	J9cAP@
ff:# paid	,HcKWM
ff:# parte	>X?LCZ
ff:# per	N<lN5>
ff:# plus	8JfABK
ff:# pm	+LAJKj
ff:# r	:GYKCS
ff:# receiv	8H5K]^
ff:# so	UKXJ=J
ff:# st	k=QKE>
ff:# steht	HLFIaA
ff:# t	KG?KCh
ff:# tage	2TTD9a
ff:# tagen	JY3;QY
ff:# te	7a:HDa
ff:# th	JFJV<[
ff:# the	VKeKZ.
ff:# this	;LLKVe
ff:# to	R>TBDS
ff:# total	?J?L<p
ff:# uhr	AZONa;
ff:# uur	T:*9h@
ff:# vat	7AiHH:
ff:# we	JLAMEa
ff:# week	7IYKUP
ff:# which	;aB_7P
ff:# will	1Z6JPi
ff:# with	;HUK8c
ff:# work	<HSJEa
ff:# x	(C3IVe
ff:# xxx	=NGNLi
ff:# y	0;a[*O
ff:# year	>OP<QW
ff:# zł	];@B7H
ff:# {x}	gVbD:1
ff:# ¤	fKV=7J
ff:# ª	LWYE;E
ff:# º	P[>A1O
ff:% #	>FPHBa
ff:% .	GP_85R
ff:% and	YM_MH:
ff:% by	bONON>
ff:% of	dJTL@<
ff:% off	oF:J5>
ff:% p	hLBLL;
ff:% penalty	MMKL_7
ff:% per	cM9JKI
ff:% skonto	aJFJ@G
ff:% ¤	EN;NLi
ff:. ¤	CC_](O
ff:: #	:HZLZM
ff:: de	CC._3e
ff:: dr	IJHNEd
ff:: el	LcAR?F
ff:: il	U_;BEB
ff:: la	Q=gBB>
ff:: le	@XU]C>
ff:: mise	ELHOMc
ff:: mme	AMINLe
ff:: mrs	AMIMHf
ff:: nil	3BKNLo
ff:: no	3DhG<C
ff:: non	<C[GaA
ff:: none	;G>LFn
ff:: on	GGEE@e
ff:: paid	aLJL;K
ff:: please	8LC@V[
ff:: r	>S:I@d
ff:: rose	8LGMMv
ff:: rs	>JaJGO
ff:: s	]J<J>O
ff:: se	8X[K@I
ff:: t	AaGM=K
ff:: the	eEHE7C
ff:: un	GPaU@F
ff:: uw	7CVY@[
ff:: votre	DL?LYT
ff:: wenn	AJ_Y@H
ff:: yes	dM[NL<
ff:: you	SB9KaH
ff:: your	IJ=MWW
ff:: {x}	OK;DOa
ff:: ¤	T?cHN?
ff:; de	@@KD7g
ff:; it	?LRMIa
ff:; la	DCR;RV
ff:; the	[M:M_S
ff:a #	RXWR8E
ff:a .	[<YH?E
ff:a :	HJAL<h
ff:a bill	;B]I<[
ff:a c	9C=HEl
ff:a check	7@YHk2
ff:a copy	SXGK9U
ff:a day	&>QB^P
ff:a direct	SbEMH=
ff:a fee	SN_O];
ff:a free	NL8I9h
ff:a full	D@^IVD
ff:a head	=LDL=j
ff:a la	Y-aHO@
ff:a las	0bZAa7
ff:a late	cJHMJA
ff:a look	BKiG<@
ff:a m	EIaJ[<
ff:a member	^JJ[3M
ff:a metà	;C8a=[
ff:a month	QQQW0O
ff:a más	1k3?BK
ff:a new	44s@F?
ff:a partir	O3^SZ9
ff:a payment	IH6MY[
ff:a penalty	eKI[:3
ff:a prepayment	[L;K:^
ff:a quarter	JGQ@Ga
ff:a questa	HH>L8n
ff:a second	cKAMIX
ff:a ser	DLiE>:
ff:a short	?LLJN[
ff:a su	(BZ;RV
ff:a sunday	XbAKE8
ff:a suo	Y9QLGW
ff:a table	@JDJaF
ff:a tempo	HL@JKc
ff:a thing	;>LJEi
ff:a time	RH<JVX
ff:a tu	aMUB=C
ff:a un	>JMCTZ
ff:a versare	CIBLDc
ff:a very	AM=[?a
ff:a wait	4KbI@M
ff:a warrant	fM=KF@
ff:a week	3A<H:v
ff:a year	4@Hc0X
ff:a ¤	ZVM[V;
ff:a été	AF4IWa
ff:aan vast	:HFY[D
ff:aanslagnummer #	ELGMHb
ff:ab #	KV5BWN
ff:ab .	8>C]a[
ff:ab dem	PGaL?C
ff:ab {x}	8@gCW=
ff:abgebucht .	9aBJHZ
ff:able to	_JZB5E
ff:abone dicha	HHIMLa
ff:about it	PZ<K?V
ff:about the	0L<FIu
ff:about your	@MIITX
ff:about {x}	8H6K=n
ff:about ¤	ELiML9
ff:abre el	bIDLBE
ff:account .	GaVE@F
ff:account ending	N>EKE]
ff:account is	2D7MCv
ff:account no	>NJOOf
ff:account on	6YHI:g
ff:account the	LMDOIa
ff:add ¤	]^CJI?
ff:addebito diretto	?a4CHV
ff:added to	^LZMM=
ff:after #	B^58Fa
ff:after .	fCNGS:
ff:after due	aOONMA
ff:after easter	GTcHB=
ff:after that	V=acK-
ff:after the	SD>]6T
ff:after {x}	[=J@4W
ff:again .	TB]E+M
ff:again at	JMZN@O
ff:again before	>^eNF5
ff:again by	4AFLIo
ff:again on	AGOJCc
ff:agréer madame	AI>UH]
ff:agréer monsieur	TLWCZ@
ff:ah y	?IQQ[D
ff:ahead .	:ERH;j
ff:al día	6B_=CX
ff:al mes	FMhIC;
ff:al mese	1Yj=6?
ff:al {x}	8R^Uc9
ff:all .	aLWAY=
ff:all at	_J>E<M
ff:all day	HLKI<f
ff:all paid	<LELBf
ff:all the	UI1Y3Z
ff:alle #	L9NCNY
ff:allowance ¤	@OKOOc
ff:allzeit gute	HKH??g
ff:already paid	gKHNI?
ff:als u	YAOG?N
ff:altri #	EL:eN:
ff:altro anno	FGVW?F
ff:alway .	NKTF?S
ff:am .	UH=aZ@
ff:am :	HK@K?i
ff:am on	>BHMEi
ff:amount :	CJ3MGt
ff:amount paid	dN^NM;
ff:amount payable	?E_ONH
ff:amount ¤	9C.J;r
ff:an .	[NOY1K
ff:an account	aA_KE=
ff:an den	AL>KTT
ff:an die	W<VQ5T
ff:an extra	=G^NGO
ff:an hour	:H;J:r
ff:an offence	?MaLa:
ff:anche a	VEIE=a
ff:and #	XA4Ak9
ff:and a	aFRUW8
ff:and all	]L;MIX
ff:and bring	8K]L7W
ff:and cost	aN;FRK
ff:and get	>KBL>j
ff:and go	DKCFWa
ff:and i'll	RJ=LJa
ff:and includ	ILDM;c
ff:and is	WH6JUT
ff:and it	3H[E3a
ff:and it's	OHba>2
ff:and may	bGL_D9
ff:and no	TGaAY:
ff:and noth	:K8JFr
ff:and pay	<GXI=Z
ff:and return	XD8I8Z
ff:and send	EJbNEG
ff:and the	Z=LJAU
ff:and then	F]>D[I
ff:and there's	@I>];]
ff:and we'll	XBLX/S
ff:and will	3YOG5b
ff:and you	UBY5)Z
ff:and you'd	>NTWDJ
ff:and {x}	KV0I6e
ff:and ¤	eMAd=5
ff:anmeldung bis	>Z<JSQ
ff:anni .	HKd<<O
ff:anno .	6BUOXI
ff:annual #	tKNNN)
ff:another year	9P]T=C
ff:another ¤	iNOOO9
ff:ans .	=G?IR^
ff:ante .	=A^=YG
ff:ante de	a75F^F
ff:ante del	Y?<OYM
ff:anterior ¤	?H>MIj
ff:antrag auf	KKcMEB
ff:any more	GK8KHl
ff:any time	L]@XQM
ff:anyth .	F88HDr
ff:app .	=SCFWU
ff:app or	4CSKKi
ff:appli .	HMEMBb
ff:appli for	BN@OEf
ff:apply .	:K8^UZ
ff:apply for	HIBF6f
ff:aprè la	XZbEF6
ff:are .	]C1C:m
ff:are clos	TLaCV8
ff:are free	1FPD4h
ff:are no	<HOHEd
ff:are not	aVM?N=
ff:are on	W[TKT>
ff:are request	SZSLY<
ff:are to	?MCNaE
ff:around {x}	7JVLBb
ff:arriv {x}	BKIM@c
ff:art .	(4LVTZ
ff:artikel #	<>7T[S
ff:as a	1G8[W_
ff:as agre	BN=OMi
ff:as before	LN0MIr
ff:as it	<M@L_R
ff:as reference	gGHNH:
ff:as the	]GMX<G
ff:as usual	RH<K?[
ff:as we	AOiNA=
ff:as well	T@<L:h
ff:as you	SG@CMb
ff:ash wednesday	KNNO@c
ff:ask for	S??CTS
ff:ask us	@a<LHV
ff:asked for	AG<JaW
ff:asunto :	>B7J;s
ff:así que	a=[LEC
ff:at #	PB>OVX
ff:at a	LEMI>[
ff:at all	[MUMT>
ff:at any	MaKXEG
ff:at home	DI:LSZ
ff:at least	DRKI@a
ff:at no	_NYL@<
ff:at noon	=LcN?I
ff:at once	RH7GYQ
ff:at your	^FIF7R
ff:at {x}	YK<KES
ff:attach .	_A=LHJ
ff:au delà	ZE^R3>
ff:au lieu	EMBJCa
ff:au moin	FFSJe?
ff:au tarif	KMmKK3
ff:au {x}	FaT<BG
ff:aucune démarche	@DBKJh
ff:auf #	=cYJ]4
ff:auf dem	a>TEIG
ff:auf den	MJ8F9g
ff:auf der	[T[IE;
ff:auf verlängerung	MOaNHA
ff:aura lieu	aCTI;H
ff:aus .	HHI@Ac
ff:auto renew	=DZG>O
ff:automatically .	@I_KIH
ff:automatico .	9aRJaC
ff:autopay is	F?LONa
ff:avant le	F]E@h:
ff:away .	^D]HU:
ff:año .	7?Cf5N
ff:años .	3AJ5[Y
ff:años de	RZ@DUN
ff:b .	9=KU2a
ff:back .	W=aZ/:
ff:back by	aZU?5M
ff:back for	>NZD5c
ff:back from	=LVK7^
ff:back in	FKXL;W
ff:back on	LK8H=d
ff:back to	D@4BQm
ff:back with	GK_K?H
ff:back ¤	KN<NMf
ff:baja a	Q?EDG^
ff:balance :	:E4NMp
ff:balance nil	6DGLBj
ff:balance of	hG<MDC
ff:balance on	8HJKaM
ff:balance ¤	G@4JCg
ff:bank .	d:aH=@
ff:bank account	NX7KC_
ff:bank by	ENJOLa
ff:bank holiday	CZFLa?
ff:be a	VLUJE@
ff:be able	^JRB6O
ff:be at	YM?LBZ
ff:be back	8LXI4]
ff:be carri	CLXJa8
ff:be collect	DZSL5X
ff:be credit	:L@OEm
ff:be given	9MfKAI
ff:be held	_MAM:J
ff:be in	JE;UaM
ff:be issu	]L?NFQ
ff:be made	2A[LEe
ff:be off	CN@[9c
ff:be offer	XN^MB@
ff:be on	9J7GbO
ff:be paid	aDVKa3
ff:be put	bLTMW@
ff:be refund	BL=]8_
ff:be renew	BTa@XB
ff:be seen	=JOIaH
ff:be sent	[ZAM;G
ff:be there	BF<JYR
ff:be used	BJ>NCl
ff:be with	+HCM6~
ff:because the	<Ma]I>
ff:because you	:C[FGM
ff:been paid	XM9MFa
ff:before .	W><F6c
ff:before departure	;E?L]N
ff:before that	THzJ>"
ff:before then	VFY?/M
ff:before we	8EQL;f
ff:before {x}	AX:D;k
ff:begin on	KNaL;M
ff:begin {x}	m?;JE9
ff:behind .	[^INL;
ff:behind the	MG>GZQ
ff:bei der	XC:AG^
ff:bei uns	M;S;,_
ff:bei zahlung	aKGNJM
ff:beitrag #	^FaH:9
ff:bellen .	g@RJJ<
ff:benefit ¤	BJ<NIj
ff:bent u	S;LEaC
ff:besoin de	?GTY=_
ff:beste meneer	>F@LDj
ff:beste mevrouw	ILANJf
ff:betaal je	DIUa?8
ff:betaalt u	D@<EY]
ff:betalen .	ZD;D2d
ff:betrag eur	hDELH<
ff:betreft :	>D5I@w
ff:between #	4D9GiA
ff:between {x}	:aELDV
ff:bien à	KD1@U^
ff:bij .	cJ:>=M
ff:bij de	^<9=_C
ff:bij ons	V?:H?a
ff:bill .	W9>FOV
ff:bill for	HKALJf
ff:bill to	FMCOMf
ff:bill will	9LaOOV
ff:bill ¤	j]5GF7
ff:binnen #	I?aCQD
ff:bis #	DY-ZKP
ff:bis dahin	h@ML@?
ff:bis spätesten	MLENLa
ff:bis zum	MR4],]
ff:bis {x}	AM[;]C
ff:bitte bis	U7>BQZ
ff:bitte die	CS:IXP
ff:bitte überweisen	bO:I@B
ff:bloccato fino	>@aGXE
ff:book .	CG=J_P
ff:book before	AM;L]]
ff:book by	CIDM9l
ff:both time	?IGNLf
ff:bought {x}	DKDMId
ff:box #	1F9HDu
ff:brauchen nicht	8dWLG>
ff:bring a	fZ-Z?K
ff:bring glov	HLIJbC
ff:bring it	8HXK>_
ff:bring the	7EB>Li
ff:bring this	1DCE[N
ff:bring your	E7aEER
ff:british gas	a^NJI0
ff:buchen wir	9B9BGp
ff:buiten .	8A:FUY
ff:bulletin qr	g=<HE=
ff:but the	@LYNa;
ff:by #	9@FJbO
ff:by a	TL_@Y:
ff:by bank	cKMMJA
ff:by card	b9AM8P
ff:by cheque	cJYME;
ff:by direct	Q?>JHc
ff:by email	@MKOJb
ff:by friday	fM^MG4
ff:by giving	INaMMC
ff:by itself	<EIHC^
ff:by our	<LWMIb
ff:by phone	WFSG8Q
ff:by the	:QVCMZ
ff:by then	vDc?E"
ff:by {x}	DK7GPl
ff:bénéficiez de	LLKMGa
ff:c #	RFLI6W
ff:c .	D>TC>[
ff:call .	IGYL=T
ff:call to	WE8K_E
ff:call us	aZVDS:
ff:can be	.aa6TN
ff:can do	BEaH?Q
ff:can keep	7IANKi
ff:can leave	H>PM_E
ff:can pay	jIFN??
ff:can take	YKDD<a
ff:can you	W?;L7a
ff:can't be	1C[Xd1
ff:can't come	;H:McK
ff:can't make	>J9MMd
ff:can't manage	aE>MEP
ff:cancel .	=g<AW:
ff:cancel by	E[GGe:
ff:cancel with	MKAHLa
ff:cancell .	gH4@KH
ff:card .	b=KA=L
ff:card and	QK=I9h
ff:card ending	C?Na[F
ff:card on	6@KH>n
ff:card or	cG]L;4
ff:card you	=]7H;m
ff:cargará en	?H=HJh
ff:carri on	^>?6H_
ff:carri over	=HNJZT
ff:carry on	CBca;?
ff:carte le	GMIaFD
ff:cas de	DEKB3g
ff:case .	NM@NLb
ff:cash .	bGG;QG
ff:cash in	JY[KI?
ff:cash or	UI;LSQ
ff:caso di	X[DC=H
ff:ce délai	MCQ_[4
ff:ce jour	JHGZ>S
ff:cent .	=IRL@a
ff:certificate is	<JWIWN
ff:certify that	GL=LHj
ff:cette date	WFU[8?
ff:cette somme	CLLNNa
ff:chang .	CJaMIF
ff:chang your	@VJJEX
ff:change .	W?FM?T
ff:change the	8MMNFi
ff:charg #	^L>MFJ
ff:charge #	<EXJ<Y
ff:charge .	0AOBaU
ff:charge and	aFTa=>
ff:charge for	EM?MJh
ff:charge rise	fNOOO=
ff:charge {x}	_MWNL>
ff:charge ¤	2@AF<o
ff:che il	9CRDe?
ff:che lei	KJaFAF
ff:che si	AJNK2j
ff:check .	fGFH<I
ff:check in	?H>LaB
ff:check or	eMQOJ;
ff:check up	ME@K_@
ff:chequ to	fMKNI9
ff:chf #	;6]<OR
ff:chi non	UUcHZ0
ff:choose a	MMkNM5
ff:chère madame	EMHNKa
ff:ci scusiamo	;JVLKa
ff:clear .	eJ>L=M
ff:clear fund	;J<MVc
ff:client #	IKDNJb
ff:cliente #	EJ=MIg
ff:cliente :	<@^GAN
ff:clos balance	GNENJc
ff:clos for	RG>K7[
ff:clos on	PHBJg7
ff:collect from	??^BAP
ff:collect ¤	WL>NLc
ff:come and	BICFGd
ff:come back	9HYFYF
ff:come da	dBSJ?<
ff:come in	aMKMh1
ff:come off	QCQg<=
ff:come on	<LPK6h
ff:come out	JI4J9p
ff:come sempre	AD<HAl
ff:come to	TY>I6X
ff:compte .	>GMLHd
ff:con #	NOUS3N
ff:con el	Q9aCNK
ff:con i	WG6De?
ff:con il	L<=GWY
ff:con la	@aVHRC
ff:con normalidad	KL@KEf
ff:con nosotro	RM3aKX
ff:con preavviso	BLNKBa
ff:con tarjeta	O<1IDc
ff:con un	8D[?aD
ff:concerne :	FKHNKd
ff:confirm that	FMCMLc
ff:consumption #	HNHOJd
ff:copy of	;aQLBS
ff:cordiale saluto	@BCYUM
ff:cordiali saluti	5CQ^WH
ff:cosa succede	@DfGBA
ff:cost .	E>[LEa
ff:cost noth	6I9^SU
ff:cost you	ZVOZG9
ff:cost ¤	FS0SZa
ff:could you	aD:M?O
ff:cover ends	aMJNJJ
ff:credit .	HKGNKa
ff:credit on	:N<LAj
ff:credit to	;LAOFk
ff:cross with	XI@GBS
ff:cuenta de	a,4H>^
ff:cuota #	g;;JAB
ff:d #	EL:M=m
ff:d .	MG3H<c
ff:da .	_MEKW<
ff:da noi	RW[C?E
ff:da pagare	ZD=JE[
ff:da solo	AG[I;W
ff:daarna gaat	aH]?>4
ff:dagen .	D@>GXX
ff:dan ?	><kF<7
ff:dan niet	>B]Fg0
ff:danach verlängert	=EF^?P
ff:dankend erhalten	@IXJD]
ff:dann #	RDX<BR
ff:dans les	?LDMIf
ff:dans votre	<[WG@N
ff:das geld	YH<JAT
ff:dat kan	;J@M.e
ff:dat niet	ZII@TP
ff:dat u	b;MSR@
ff:date .	PD^C]8
ff:date for	9KBJYU
ff:date of	JG<H6l
ff:date {x}	.?8FTx
ff:dated {x}	LK1IAo
ff:day .	=ZD^_=
ff:day :	VJEG=[
ff:day after	GJfH>D
ff:day and	EBWG4Y
ff:day before	MMFNCd
ff:day for	NGPG9]
ff:day is	JKCNGd
ff:day of	GIPM@[
ff:day to	R>aLEK
ff:day weekend	bBGKAH
ff:day {x}	8CMF4f
ff:days .	A[F_4U
ff:days after	YJ@Y@T
ff:days and	9GUIXP
ff:days before	=AJJ;b
ff:days beforehand	JSbFKC
ff:days notice	<Ta[@C
ff:days so	aM@HRK
ff:days written	@LCJ]a
ff:days ¤	aI7M:[
ff:de #	?j>[RF
ff:de ahí	>JaZ?;
ff:de anticipación	BFfJEA
ff:de app	c8aH)H
ff:de auto	H@^KCO
ff:de baja	GZ@>9Z
ff:de cuenta	hFBDA9
ff:de deux	FLKKCa
ff:de devolución	F@^KGM
ff:de eerste	dC@A=E
ff:de enero	7F8@Bo
ff:de ese	PBRV=N
ff:de garantía	^^8FXB
ff:de huur	FFLF?_
ff:de la	W;LRIN
ff:de lo	gH;B[2
ff:de los	:Da?a;
ff:de no	]DG;d3
ff:de nous	@[GI@W
ff:de pago	Ra<GEO
ff:de plus	FJ;YFe
ff:de siempre	3DSE>^
ff:de su	Z:VC9N
ff:de usted	HILFi:
ff:de verser	AMEMHf
ff:de votre	GTZL4R
ff:de vous	?ZSVc/
ff:de ¤	[Di?@1
ff:dear mr	/;GD9i
ff:dear mrs	AI9KFm
ff:dear ms	DKCMHh
ff:dear parent	FLELEd
ff:debit on	V]LMK?
ff:del condominio	k>EIA6
ff:del {x}	FMS:KW
ff:delinquent after	iJLNO7
ff:delivery to	aOPOP@
ff:dem {x}	H>ZI7T
ff:demeure de	@FGNKh
ff:den antrag	LMdNG?
ff:den betrag	B@RY@[
ff:den vertrag	eL=DCG
ff:den {x}	?HfKHB
ff:denken sie	9aHO?T
ff:departure .	;E?L]N
ff:deposit of	;H=L^M
ff:deposit ¤	5IJM;h
ff:der beitrag	V<5CDZ
ff:der betrag	f?QKH9
ff:der rückseite	[TRKH?
ff:der unterricht	BIIa6Y
ff:der vertrag	3GIb8P
ff:desde el	_BWL5J
ff:despué de	GYTZE;
ff:deux ans	EF>KEh
ff:deux mois	CZa=8G
ff:deve fare	@YF>=^
ff:deze brief	XEQ:VJ
ff:di #	T9;;L]
ff:di non	;E:aYT
ff:di preavviso	@Fn>9C
ff:di ¤	6HM@aN
ff:dice nada	ADaT@H
ff:dicha cantidad	GGHMJa
ff:did you	EJVNa?
ff:die #	B[=UGP
ff:die beträge	bMCKG?
ff:die dag	LGcIW6
ff:die planung	HLFIaA
ff:die rechnung	@JVJAX
ff:dieci anni	LLEJBe
ff:diez días	IJaKIE
ff:direct debit	UW/S:b
ff:direct deposit	DLFNKc
ff:discount ¤	@I?NMi
ff:disdetta :	GKfBK@
ff:distinti saluti	TNf9=;
ff:dit bedrag	FIJNMa
ff:dix ans	SD=H=a
ff:do .	Z-GEEZ
ff:do a	;?NKIf
ff:do anyth	5PFEAb
ff:do it	YFhJ?<
ff:do not	&ED;Tp
ff:do noth	<HdY<B
ff:do the	YIS]9>
ff:do {x}	;E=]TK
ff:doen .	?>:KJn
ff:doen ?	EGFLFc
ff:does not	5CY_5]
ff:don't have	3]JAQU
ff:don't hear	PMVaJ3
ff:don't need	4ACI9l
ff:don't want	^J5I]A
ff:donderdag {x}	DLCI5k
ff:done !	<MCJPa
ff:done .	XK9E^P
ff:door .	O:1ZN]
ff:dopo la	cG=YZ5
ff:dos mese	;@FVYQ
ff:dossier #	<E=LGm
ff:down .	;MeMEC
ff:dr .	9EIF8k
ff:drei monate	GGe;BL
ff:drie maanden	8UY:5S
ff:drink .	CMHHaF
ff:driver will	=MBOHh
ff:du code	La>KIO
ff:du {x}	TNO>HQ
ff:due .	9M<j>E
ff:due :	DIKHCf
ff:due by	9JHNIk
ff:due date	1ARI^V
ff:due for	?K=M@n
ff:due giorni	CK9D[S
ff:due mesi	aBU=8?
ff:due {x}	eD8E9I
ff:due ¤	U=PFRN
ff:dus niet	6??HEp
ff:dès le	aDHV5O
ff:défaut de	]GZJK@
ff:démarche à	@DBKJh
ff:día .	<PW]3L
ff:días .	=?]Y=J
ff:días ante	?CM=eB
ff:días de	XEU@ZD
ff:e #	aFWEE@
ff:e .	CGJNIb
ff:e ci	DLWK6U
ff:e il	XLZ64L
ff:e la	YH=BYI
ff:e mail	AWVI1[
ff:e non	J@UZPF
ff:e si	aH;EIM
ff:e transfer	?JEL8j
ff:each .	=MIOWQ
ff:each month	n>H;BQ
ff:each time	UCKL9]
ff:een jaar	QFYa.D
ff:eens met	EZC>]L
ff:eigen risico	9URHCU
ff:ein .	aBR?:R
ff:ein jahr	>BMD3d
ff:ein sepa	3bCMJX
ff:ein weiter	@ETaBG
ff:eind maart	JNHNCc
ff:eine monat	hHHHD;
ff:einen neuen	KGdHBE
ff:el #	TOeEX2
ff:el contrato	WII:4_
ff:el día	aH5H8b
ff:el importe	<A=[Hb
ff:el nuevo	9FDKZV
ff:el primer	]?MICL
ff:el próximo	?@XIAX
ff:el recibo	@<MCCb
ff:eleven people	GNZE?X
ff:en #	<WA9YZ
ff:en cas	@[F@_G
ff:en casa	=C9Eo2
ff:en cour	=[QbS2
ff:en cualquier	bFXLJ;
ff:en dan	K5aD2M
ff:en de	X<hH4:
ff:en demeure	LA>JFa
ff:en el	O49O]W
ff:en la	DLG3:g
ff:en las	7UFLD[
ff:en met	VU0>.b
ff:en su	.fVF?I
ff:en tres	ZF;<OV
ff:en un	Q@O?bD
ff:enclos .	OJ_Q=D
ff:end of	H>OE9a
ff:ende der	?IREBb
ff:endet mit	<a?FGP
ff:ending #	<aWYW>
ff:ends on	aG1Ce>
ff:ends {x}	8@PEDa
ff:engineer .	EK=KBh
ff:enough of	?YONKT
ff:entonc no	7AX=4g
ff:entro #	OYLZ;L
ff:entro e	?GYJ[C
ff:entro il	ZG@9bG
ff:er een	PGF]:R
ff:er nicht	BBW6SS
ff:erhalten .	;L;L@m
ff:erhalten sie	>V=J]L
ff:es de	:[aNC@
ff:es el	9YM=6_
ff:es liegt	^YFMI9
ff:es nicht	AE<A:j
ff:es wird	GJDLg<
ff:esa fecha	CYaWL:
ff:ese día	G6aQMB
ff:est reconduit	AER_?D
ff:est à	:A=Ba[
ff:estimado sr	FM@NNd
ff:et la	ZAQ;=Z
ff:et le	a@bD7@
ff:et les	hLLCL9
ff:et on	?V7^DQ
ff:et rien	AFP;Bb
ff:et sans	VK^IG?
ff:et votre	DEPHHa
ff:et vous	DZ@a]:
ff:et à	CM8aHR
ff:eur #	n@AHU7
ff:euro #	WF<H?^
ff:euro .	Q<%c3b
ff:even if	;MEW2l
ff:expir on	]I;KVY
ff:expir {x}	8S&HdK
ff:expiration date	ENBNJh
ff:expiry date	AJBLFi
ff:expiry {x}	<IIJGe
ff:fail which	UM^MJ@
ff:faire .	B9?JGn
ff:fall away	;NbNLZ
ff:fall due	]L=IJL
ff:famili who	bHYK?;
ff:fare nulla	@Z<Z=W
ff:fecha de	4<RGAk
ff:fee #	;HLKEg
ff:fee .	L]2_7[
ff:fee is	cJ,V6X
ff:fee of	fCGH];
ff:fee rs	_MRMa7
ff:fee ¤	-EUI6h
ff:fees .	ZG=M_:
ff:file .	dKPMa;
ff:fill in	8HOL0o
ff:fin le	cJ@IEQ
ff:final notice	AG9K?o
ff:fine .	:IG[;e
ff:fine of	aHMM>M
ff:fine ¤	9K=MBp
ff:finish {x}	>HaJAH
ff:fino a	O;OC:_
ff:fino al	>MaUd4
ff:first .	ZF<LYG
ff:first day	8LKK^M
ff:first of	aE]LC7
ff:first on	bGONJG
ff:first one	aM^NF9
ff:first payment	<KeNH@
ff:first ¤	HNZA?U
ff:fissata per	EWZOE=
ff:five minut	GOOLf:
ff:five year	@FWIBS
ff:fixed rate	CI>KIh
ff:for #	4NZ]OG
ff:for .	cJ3LAS
ff:for :	9L[NDM
ff:for a	G5TeSA
ff:for another	3KWaG?
ff:for being	aJLNAD
ff:for free	BK>LBe
ff:for it	/IEHUa
ff:for more	@K<IZX
ff:for noth	CJ^G?I
ff:for one	=JUITP
ff:for payment	3MLNJn
ff:for renewal	BL>K@i
ff:for that	NH[H:M
ff:for the	6XW^f6
ff:for this	aJIJFL
ff:for those	;LGNBh
ff:for three	EL8KBm
ff:for two	GJaLRA
ff:for up	EYAL@]
ff:for which	aL^LB;
ff:for you	Q]F;XK
ff:for your	QCE@G^
ff:for {x}	>G:JUc
ff:for ¤	N>iC8D
ff:form back	aNKN>G
ff:form to	SLCOEa
ff:form you	6MDNEn
ff:fr .	MZUV%J
ff:fr {x}	6;[Ar+
ff:free for	<I7]Kc
ff:fresh water	EN@NJg
ff:freundliche grüsse	YH[P:C
ff:freundlichen grüßen	4_AP>X
ff:fri {x}	=F8G_O
ff:friday {x}	hFXH==
ff:frist von	?FPHUP
ff:from #	?LXJ:V
ff:from :	GM:NIj
ff:from the	^;NC^>
ff:from then	/GHj5G
ff:from your	:1UB:_
ff:from {x}	LSS9PL
ff:from ¤	0FNGYX
ff:front desk	KKfZ61
ff:full amount	]MCNZ>
ff:fund .	MIQH^=
ff:fund ¤	:M=NKk
ff:further notice	aKFLGH
ff:fällig .	aGAKEF
ff:fällig {x}	?IINGe
ff:fälligkeitstag :	EJMLHa
ff:für #	?FUQaB
ff:für die	@ZgD4A
ff:für ein	EHJ@@a
ff:gaat niet	/:6BCv
ff:garantía .	V_9JZ>
ff:gas bill	a^NJI0
ff:gasto de	F@^KGM
ff:gate .	VJWI[7
ff:gate on	LO?NGb
ff:geachte heer	FLGOHb
ff:geachte mevrouw	HLGNKb
ff:geben sie	[@3I:g
ff:geehrte frau	EI?KDg
ff:geehrter herr	BJ?LFh
ff:geen zin	BeTKE;
ff:gekündigt wird	GDX9CQ
ff:gentile signora	CE8KDk
ff:gesamtbetrag #	s;2J=2
ff:geschlossen .	JSBaE?
ff:get a	^FWK@G
ff:get in	JN>OKf
ff:get it	OKT;SP
ff:get on	=ELMIf
ff:gibt es	CGHG@g
ff:giorni .	SQNT;S
ff:giorni dalla	?@9Y=f
ff:giorni di	DaaEB8
ff:giorni prima	FFaHDK
ff:give it	7a_H=G
ff:give us	ELfKBA
ff:give you	HL:NGi
ff:given {x}	HMENHd
ff:go .	;KVHA]
ff:go back	WIFI?W
ff:go on	U?[A6J
ff:go out	W?3HcD
ff:go to	KJHJ<c
ff:go up	5^EMJX
ff:goes on	6=Ya.I
ff:goes to	^=Y/RB
ff:goes up	IAJJEe
ff:good until	OZaJE6
ff:grace .	_IHKM5
ff:gute fahrt	GJDM>d
ff:guten tag	>E:J@l
ff:gültig bis	EGfE:>
ff:h #	Z9DBPO
ff:h .	]_RIN6
ff:h et	BI8MWQ
ff:haben wir	?C-Y6m
ff:hacer nada	3fEE:Q
ff:had enough	?YONKT
ff:had from	@M9N_L
ff:half of	KJ@N^K
ff:half off	HLHLDb
ff:half term	<ANH^N
ff:hand in	SMJN<X
ff:hartelijke groet	=F^Y3G
ff:has a	.C9FAu
ff:has been	DW@DEa
ff:hast du	=U=J=g
ff:hasta el	BeK8d9
ff:hasta entonc	CEgF9A
ff:hasta las	KH:M[P
ff:have a	G?VF.^
ff:have been	UI6DaI
ff:have it	3BYIZJ
ff:have no	MKeMM=
ff:have not	iNOOO8
ff:have noth	5H[MGc
ff:have the	Z@WEHM
ff:have to	@aOGTL
ff:have until	9f7EGG
ff:have your	Y>ZIa:
ff:have ¤	@GAOJe
ff:he's coming	CMCMBf
ff:health form	QLAN8X
ff:hear from	HFM^e+
ff:hear noth	_FJUX:
ff:hebt u	9alDD0
ff:help .	TMeK>@
ff:here by	ENFIaC
ff:herzliche grüße	1:U?f?
ff:het bedrag	K?ELEa
ff:het betalingskenmerk	c_F@<4
ff:het niet	ZVNE/O
ff:het nieuwe	GD8JX[
ff:him a	[L8H;U
ff:hoeft niet	:OI:6b
ff:hold the	^G>NGJ
ff:holiday the	7aKLJK
ff:home .	TC?NH[
ff:home and	LNRMe5
ff:home on	SN?N]J
ff:home {x}	ZLHM<X
ff:hon .	hHXGL2
ff:houden .	9aTa;4
ff:hour #	cKINIB
ff:hour .	>LYM@]
ff:house .	RH^K@H
ff:i have	ZJ=J0a
ff:i migliori	?J;EeC
ff:i'm afraid	9KYa6M
ff:id .	[L:K[E
ff:if i	MI?CYT
ff:if it	J6K>[W
ff:if it's	SDWA4N
ff:if not	aLHJDM
ff:if paid	kJ[LF"
ff:if that	Sa3HOM
ff:if the	gCQDL<
ff:if this	gH8K8G
ff:if we	kCA]U2
ff:if you	OFdOO:
ff:if you'd	@aNDTN
ff:if you're	NRL?LO
ff:if your	HcHC5T
ff:ihre zahlung	cIJNLA
ff:il #	SJJI@Y
ff:il canone	]G0[X=
ff:il contratto	IPFX8Z
ff:il est	@AJR9]
ff:il ne	FJgJ^5
ff:il posto	^FERW2
ff:il rinnovo	GKaICG
ff:il sera	AH?ZEc
ff:il sollecito	AKHNHd
ff:il suo	J?@<1m
ff:il tuo	BJ?[6U
ff:il vous	FGaI;U
ff:il y	?T8JYS
ff:il {x}	]N(>iB
ff:im monat	<N[UDE
ff:in #	6@9E7v
ff:in .	>6EQq=
ff:in a	EJ[>3^
ff:in advance	9KW]BK
ff:in and	@H]MHP
ff:in any	XHQM@R
ff:in arrear	c^@MH6
ff:in by	_DULZ7
ff:in cash	bMZC6:
ff:in caso	a[C@8H
ff:in corso	>SHD9[
ff:in de	[2%aKK
ff:in den	^BVCd/
ff:in der	WGDNaA
ff:in die	RBZD:S
ff:in een	NK>MSZ
ff:in for	CG?b5Y
ff:in force	R[:K7I
ff:in full	%E:TUu
ff:in het	EBLJ=b
ff:in it	dIQG>7
ff:in mancanza	WJX[>8
ff:in march	;KfI_6
ff:in my	9K>L<l
ff:in one	fG3FCB
ff:in open	?H>LaB
ff:in our	/BTI9e
ff:in solidarity	JJ;FTU
ff:in the	>gH;JT
ff:in three	ELKOJb
ff:in two	1SRM@]
ff:in writ	5_PIVK
ff:in your	VIE_Z>
ff:includ .	:^aGS?
ff:includ {x}	ILDM<b
ff:ingreso en	Z4EMKR
ff:inkl .	@IWIER
ff:innerhalb von	7D4EXg
ff:inspection due	LMBMLe
ff:installment ¤	cNOOO=
ff:instalment #	bFFNMC
ff:instalment {x}	K@GMMZ
ff:instead .	@JXK:c
ff:instead of	LNgMN:
ff:insurance is	DFILIb
ff:interest .	1JX[EX
ff:interest at	NHaKJ=
ff:into issue	CNZaA>
ff:into your	<H@KHm
ff:invoice #	HLJNKa
ff:is #	a]2>QE
ff:is .	MX<OE[
ff:is a	5[8Z1b
ff:is added	yJQHH(
ff:is an	HJZKa<
ff:is attach	2IAKKr
ff:is clos	=JEM^N
ff:is due	XJYXT=
ff:is for	6I6H=p
ff:is free	;IPIL^
ff:is in	?L=NXa
ff:is left	DL[?[E
ff:is made	LH@LGa
ff:is need	KL5JBd
ff:is no	9@X@<a
ff:is not	4?aU.a
ff:is noth	7IHK[[
ff:is now	<FRKCc
ff:is off	TJ_Ja3
ff:is on	3<a7UV
ff:is op	ZW8G;R
ff:is over	^JR]A<
ff:is owed	<<<JaY
ff:is paid	eI0G@T
ff:is payable	]B@O/d
ff:is requir	@AJMMb
ff:is still	CM]J_9
ff:is the	4J^H9Q
ff:is then	3QgJEF
ff:is up	?K[LKM
ff:is valid	HJOG8[
ff:is your	:JF^YK
ff:is {x}	T:MHIW
ff:is ¤	XFP;4Y
ff:issu on	HL>NAf
ff:issu {x}	;H^NLW
ff:issue #	BIS_?G
ff:ist am	6Y7^aF
ff:ist bis	YD9?;W
ff:ist damit	GKHLJa
ff:ist der	>C>cb7
ff:ist die	TJBa@J
ff:ist nicht	>HTJI_
ff:it .	P1YG1X
ff:it ?	c>LI;F
ff:it a	6a<MF^
ff:it again	CGgN=C
ff:it and	gALZE5
ff:it at	FLDMEa
ff:it back	CZbB5J
ff:it before	Y?WM>J
ff:it by	E>>KTc
ff:it cost	?HaZ@K
ff:it does	=KaI9a
ff:it for	>=VH:Y
ff:it from	>AVHHV
ff:it goes	U=V4[C
ff:it has	WI8J<f
ff:it in	FUH@PU
ff:it is	@Rb4<V
ff:it isn't	NDKK?Z
ff:it may	9HRLF_
ff:it out	PH:a>W
ff:it renew	EG54:r
ff:it runs	JNaTL@
ff:it the	EL4@kI
ff:it then	8D@]G_
ff:it to	TFaF6G
ff:it up	aHFMLI
ff:it will	.GJF<l
ff:it within	ENCOMe
ff:it without	FLbNCD
ff:it won't	YAjJH8
ff:it {x}	<J_OLa
ff:it's your	>abJC?
ff:it's ¤	7JOU:X
ff:item #	;YTLCQ
ff:its mot	JMFNDa
ff:j .	cGcJ=8
ff:jahr .	8DUV9R
ff:jahr wenn	KJM?JY
ff:je dat	aDZJJ<
ff:je hoeft	<5:FDs
ff:je nieuwe	>U<XEQ
ff:je pas	MLENIa
ff:je reken	EKIH4h
ff:je vous	>GCFCh
ff:joint .	i=THF7
ff:jour .	W8=NL]
ff:jour de	BK?LHh
ff:k #	BH:NHm
ff:k .	>]5M_H
ff:kaffee und	JOINaA
ff:kan in	=JZM0W
ff:kan tot	YDTI^<
ff:keep it	3H_G@N
ff:keep the	<>eYQA
ff:keep this	KMFE?^
ff:keep you	3F=GCq
ff:keep your	BHZI5a
ff:kein sepa	q1ENG6
ff:kenmerk :	CI@NFi
ff:kind regard	=[FNEZ
ff:klaar .	EDCJ4n
ff:klantnummer #	?I5GCk
ff:know by	?C]JMO
ff:kommen sie	CG?]YE
ff:konto .	GB<H?b
ff:kosten #	9JFNKl
ff:kr #	k:BF@7
ff:krijgt u	AW@C[N
ff:ksh #	fBHH6E
ff:kunt u	D@GWF[
ff:kwh ¤	FO8OKj
ff:können sie	;WNP[G
ff:können wir	TKo9A.
ff:kündigen .	XFbH8A
ff:kündigen wir	iJ>@E7
ff:l #	IKHOJa
ff:l .	DZ;IFY
ff:l'article l	MY>KIR
ff:l'avance .	GKaDa4
ff:l'ordre du	_JJL^:
ff:la baja	<aa<E:
ff:la bici	VJG==[
ff:la caisse	WM@JWJ
ff:la casa	?D^9QL
ff:la comunidad	i71FZE
ff:la cuenta	XGAA8[
ff:la cuota	B^V;]<
ff:la factura	189A@u
ff:la facture	5Z[W:B
ff:la fecha	@BVMHZ
ff:la liste	CJ<VXJ
ff:la main	XKZ?GI
ff:la oficina	3PU<7e
ff:la piscina	aD=HDK
ff:la polizza	jAPC;?
ff:la prochaine	ZA]?GG
ff:la prossima	?O/Z=d
ff:la présente	>LJNJf
ff:la salle	[@=K;V
ff:la somma	HK@NDd
ff:la sua	WS(<PW
ff:la temporada	?G8_WH
ff:labour #	;H<JLj
ff:large print	FGGLBb
ff:las #	2dN>a9
ff:last .	BNGM=d
ff:last date	bH8F_4
ff:last day	C6L?1m
ff:last one	S::LaI
ff:last year	_ICU?P
ff:late fee	W@=E:S
ff:late payment	LA7GaU
ff:later .	]Rc?73
ff:later than	?>PTK]
ff:latest .	4J@MZ]
ff:le #	DHIY@[
ff:le bail	ca;@;9
ff:le bureau	EH;A:h
ff:le contrat	=G=VWU
ff:le dossier	eEQCBA
ff:le guardamo	AHABaH
ff:le recordamo	9fYL@6
ff:lead to	fOLMN;
ff:leave .	JMWOa?
ff:leave at	@D@L:j
ff:leave it	_BUP1G
ff:left #	JI:CJh
ff:left on	DENHJa
ff:left to	5G>JCn
ff:leider nicht	UHp9=-
ff:less than	KJlJG8
ff:let it	X[[MI:
ff:let the	NIXL7O
ff:let us	4@VBI_
ff:let you	CM]O[?
ff:letzte mahnung	AI<KCk
ff:licence is	aLLCB=
ff:liebe eltern	>F5H[W
ff:liegt bei	JIAQFb
ff:liegt kein	k3KNM=
ff:lieu de	EMCKCa
ff:lieu le	dCXJ>=
ff:like .	PB7AaU
ff:like to	4ZFJ@b
ff:list .	aAQ2TJ
ff:list of	;N^MBO
ff:lo contrario	iHKH>5
ff:lo dica	GFYM>S
ff:lo que	)U^4i:
ff:look again	7]FMZP
ff:look at	;FgAL?
ff:loopt tot	:^7C?V
ff:los recibo	YZMF8D
ff:lost .	YE=NM[
ff:lot #	?JGJJd
ff:lui ne	^L=KDI
ff:là .	;EGYSN
ff:m #	6<aF>T
ff:m .	C3I@8k
ff:m {x}	:a>VWJ
ff:maand .	C@ND>a
ff:maanden .	OBl>7:
ff:maanden voor	GEGJ=a
ff:madame monsieur	DKAMFh
ff:madame nos	AI^T9W
ff:mag u	AFaX_1
ff:mahnkosten #	@MMOKc
ff:mail .	BJa@4]
ff:maintain sufficient	acAMK0
ff:make it	>I7LLg
ff:make sure	VUCMa=
ff:maken .	<a@HY@
ff:mandat vor	^YFMI9
ff:maternity pay	?M^MIH
ff:maturity .	aJ2JWF
ff:maturity value	<MYNMN
ff:may apply	=K[KWM
ff:may ask	KHOL=Y
ff:may be	R9DW/Z
ff:may concern	AK=MIg
ff:may have	bFdK?4
ff:may lead	fOLMN;
ff:me .	aIaIN5
ff:me lo	FEVL=X
ff:mee .	HJ=IaF
ff:meer .	XHW4SJ
ff:meer te	<:5HEq
ff:meet is	DLE=Z^
ff:meet {x}	]I?ETD
ff:mehr .	@CP;@Y
ff:mehr ?	@XaHIA
ff:memorial day	bBGKAH
ff:merci de	<>M>@i
ff:mes .	?HaICQ
ff:mese .	5;La4a
ff:mese más	@HZaA<
ff:mesi .	.;-aV]
ff:mesi di	PCOB=^
ff:mesi prima	DKaFGG
ff:met #	?VbH?A
ff:met de	ROG9g8
ff:met een	Eb^BE6
ff:met het	?M[L/a
ff:met vriendelijke	D]AX9R
ff:met {x}	]K5D5b
ff:meter .	WJ[H<F
ff:midnight on	[J=MCR
ff:migliori saluti	?J;EeC
ff:minut .	PG:IQb
ff:mise en	bT;?>G
ff:mit .	bE9J?M
ff:mit dem	EUDI@^
ff:mit der	faV=P)
ff:mit freundlichen	2^;M3c
ff:mo {x}	ILLMIa
ff:moin #	HJANg:
ff:mois .	7BW]NA
ff:mois à	KKkEF7
ff:mon {x}	>I@ITT
ff:monat möglich	cIIKJ>
ff:monat vorher	GJ^?CJ
ff:monate vorher	IKpFE7
ff:monday {x}	MD:H;c
ff:money .	2Y^ERO
ff:money is	6];_]I
ff:money on	:HBIaM
ff:montant :	JN>ONf
ff:month .	cTNXP9
ff:month and	]KG=CW
ff:month at	GMbSI@
ff:month before	@aTJHM
ff:month to	PY@O=W
ff:month until	iMNLB8
ff:month ¤	@MaOMM
ff:monthly payment	ZI;LL^
ff:more than	]E1ESS
ff:morn .	;LMGUY
ff:mot runs	HK>N=j
ff:move to	?KYMZD
ff:mr .	?<WI=U
ff:ms .	ELFNKe
ff:must be	_Y[UD4
ff:must have	2GOKYZ
ff:must reach	;INNKf
ff:must tell	>B[LFP
ff:mutuelle à	KL?OLc
ff:mwst .	DaWJC@
ff:más tardar	2f7BCN
ff:más tarde	?KVT^8
ff:möchten sie	FBaG?H
ff:möglich .	bCa@;;
ff:n #	:CZI>Z
ff:n .	I9/BKq
ff:n'a pas	;QJT=Z
ff:n'avez aucune	BJBKLe
ff:n'avez rien	;<eG@V
ff:n'est pas	Q?EGOa
ff:na de	<F=Z[O
ff:naar de	ZZZ?4>
ff:nach #	>J=GAl
ff:nach der	>AKG]V
ff:nada .	6][@6L
ff:name :	4HXI?V
ff:name of	fK<L;C
ff:nd payment	N]OOO:
ff:ne le	KBEHFb
ff:ne sera	VDZ]B9
ff:ne vous	7R/5:r
ff:need .	+:2FUm
ff:need a	M=FBJa
ff:need the	IJ?GZT
ff:need to	"5WX8f
ff:new balance	GI9LMi
ff:new card	2=jF?F
ff:new one	9V_A<G
ff:new ones	INfML;
ff:new rate	IMCONc
ff:new year	BHR]8U
ff:next bill	9J[NKX
ff:next day	IGPaC9
ff:next inspection	KK<LKi
ff:next one	CJQ]<Z
ff:next work	PcFMI<
ff:nicht .	<X4M7i
ff:nicht ?	7R6F<d
ff:nicht bis	AHfAII
ff:nicht mehr	??QL0_
ff:nicht mit	dCJAAF
ff:nicht von	ECaY=E
ff:nicht vor	DL7BWc
ff:nicht zu	8cYICB
ff:niente .	7E:@:m
ff:niet .	ARZZ<I
ff:niet ?	<KGEN]
ff:niet eens	EZC>]L
ff:niet meer	PMa@CH
ff:niet nodig	7^KK>N
ff:niet over	>aEKGE
ff:niet te	aNL>=P
ff:niks dan	YI]P4@
ff:no #	@HWKGS
ff:no .	W?5V/d
ff:no :	]J9L?V
ff:no cash	AEaJ=H
ff:no change	8EeF@E
ff:no charge	>K_NZC
ff:no extension	KM7JEk
ff:no fee	aJ0J=a
ff:no further	aDSC<K
ff:no hacerlo	[HI=^7
ff:no hay	S@IaCQ
ff:no la	I<jB8=
ff:no le	=I[FSI
ff:no lesson	TH>W9Y
ff:no lo	VE?[3X
ff:no longer	S<VUPI
ff:no me	XA]@5O
ff:no money	bLIJZ;
ff:no more	UE]D>D
ff:no need	5DJK7i
ff:no obligation	BKFNLd
ff:no quier	E[>LLQ
ff:no se	%/aSRa
ff:no te	9aF_-O
ff:no tien	XODD@W
ff:no tiene	LVA>2]
ff:no use	DX<H:e
ff:nobody will	PMaLBF
ff:noch bis	TH6S>[
ff:nodig .	6^AGUL
ff:nog een	;?QZW@
ff:nog niet	]C:D?Q
ff:non c'è	=R<EgF
ff:non ci	;BS</l
ff:non deve	1Y<40n
ff:non si	8GaZ7C
ff:non è	[<W9[?
ff:nos salutation	7AVLOV
ff:not a	(DcF3l
ff:not be	MJ[G@P
ff:not for	Ga]A:;
ff:not have	BL9MDo
ff:not in	iH=F2>
ff:not later	IKUL<[
ff:not need	G9gJEL
ff:not paid	RG6J=e
ff:not pay	8>;IAt
ff:not receiv	MKdLM6
ff:not renew	LLqLL0
ff:not the	[K>MLQ
ff:not to	JHCK:c
ff:not transferable	IKgLJ<
ff:not valid	>J3I>q
ff:noth .	/=ZAL]
ff:noth and	?K]^<C
ff:noth for	<_>L@S
ff:noth further	?>6LJu
ff:noth has	@NGaBH
ff:noth is	(;?ICv
ff:noth more	G?KKHa
ff:noth to	,5ACLt
ff:noth will	:KgJBA
ff:noth you	?9VHY^
ff:notice .	QB=XRa
ff:nous avant	HO=Ij=
ff:nous vous	QWY>3O
ff:nouvell de	CZIbR5
ff:november #	JLBLFe
ff:now #	@Y_LJA
ff:now .	2FUFVX
ff:now :	[Z[NJ:
ff:now due	8ANNMl
ff:nr .	+<)DUl
ff:nulla .	A;]><f
ff:number #	PI@IHa
ff:number :	;H<MGr
ff:number as	fDGNI=
ff:number of	hGfJF2
ff:nächste abbuchung	:CNKIc
ff:o en	I=WFUP
ff:o por	iBUHC3
ff:objet :	AI?LBo
ff:obligation .	BKFNLd
ff:of #	T:NR;T
ff:of a	KKNG@^
ff:of busines	^KVGB>
ff:of each	gCNJKJ
ff:of expiry	@MAMLg
ff:of grace	X@RHAE
ff:of it	WKUJ;M
ff:of our	ALPMCa
ff:of r	cFEKDF
ff:of rs	QY1G8U
ff:of that	>G9LHk
ff:of this	ZRQa9D
ff:of us	EY?Kg8
ff:of you	PLYL=L
ff:of your	AXLG7_
ff:of {x}	F?-CVp
ff:of ¤	a:LHJP
ff:off .	HAbILI
ff:off for	fEGJ<D
ff:off if	tKNNN)
ff:off the	_I8aQ:
ff:off your	9GPaCX
ff:offence .	@MZLa9
ff:offer to	ZKON8J
ff:office .	^GRM@K
ff:office by	7^aM?E
ff:office clos	;I<HaY
ff:oggetto :	>C3I;{
ff:oltre il	HH[Ka=
ff:om #	XC5Ed>
ff:on #	I[Q^X:
ff:on .	-<Y8Cd
ff:on :	;FaJg<
ff:on a	+?LE2m
ff:on account	cGFMU@
ff:on after	WJhEC,
ff:on as	eM:GEI
ff:on by	=G7JGn
ff:on file	<F^IXD
ff:on for	?ELn(>
ff:on it	QBTK9Y
ff:on ne	:PIDWS
ff:on or	6HZDPW
ff:on saturday	ILH^@K
ff:on that	kJPJB.
ff:on this	;IMIG^
ff:on thursday	DMXK<R
ff:on time	bOHJFA
ff:on to	>MRKB^
ff:on us	?HBLZZ
ff:on vous	BHQE;a
ff:on with	gLTMH:
ff:on {x}	8MMEX_
ff:onderwerp :	FI<KBn
ff:one .	RGS>GR
ff:one ?	P27I6f
ff:one day	ZEUIe3
ff:one go	^J<HDJ
ff:one in	[FfMG7
ff:one of	bMRLCF
ff:one year	@HYG@O
ff:only .	?D3CY[
ff:ons kantoor	CZPZT;
ff:ons niet	g?GJJ@
ff:ontvangen .	KJ@M_G
ff:ook niet	P@9@Ca
ff:op .	BHcBV=
ff:op de	CJ/6lB
ff:op uw	BUaI@C
ff:op {x}	WD?NQR
ff:open #	BI@J_F
ff:open balance	?NENJk
ff:open day	XL^MW:
ff:open memorial	bBGKAH
ff:open on	NL@M@b
ff:open the	ILeICK
ff:opzeggen kan	]ABG>X
ff:opzegtermijn .	NMcFLA
ff:or #	:B9Ij;
ff:or a	Ja<J:W
ff:or at	gB]MC6
ff:or before	<JOIXV
ff:or the	a?GG7Y
ff:order by	BJ=LAi
ff:ore #	R[IQ7O
ff:other half	aNLNEC
ff:other ¤	GN?NBi
ff:otherwise .	bNd;G4
ff:otherwise the	SN=B]G
ff:otro #	CKT^C5
ff:otro año	CCN_:G
ff:otro particular	AD?CZZ
ff:our bank	ZMJNa?
ff:our client	9JEIDl
ff:our company	HLCNKe
ff:our record	eDJ]F<
ff:out .	U>^FKG
ff:out by	5A[JXR
ff:out in	A?=KaU
ff:out of	<@dBVF
ff:out on	XE'Q[U
ff:outstand :	4IOOOm
ff:over #	,ZWXZ@
ff:over .	8F^>ER
ff:over te	<a@HY@
ff:over the	CF=^E_
ff:over ¤	]K5J;[
ff:owe noth	LM@NLb
ff:owe us	D?HLGi
ff:owed at	BC5LBp
ff:owing .	9NUONa
ff:p .	5FYIaL
ff:p a	gK_JB2
ff:p m	Y@KD]J
ff:pack lunch	FMGHc@
ff:pagato il	aQ7FGD
ff:page #	aK;K<T
ff:pague en	@aCLMT
ff:paid .	YJWJ<E
ff:paid :	hM_NL1
ff:paid by	jCDJV?
ff:paid in	-I@K>z
ff:paid on	.I@L=v
ff:paid to	;KOM_H
ff:paid up	;J<L>l
ff:paid with	9M?MY[
ff:paid {x}	@I_J9W
ff:paid ¤	?KWLMS
ff:par chèque	gHULL8
ff:par la	>HD^UI
ff:par mois	@Jn;<4
ff:par virement	aD9E[L
ff:para el	Z^.PEK
ff:para la	DHVaX=
ff:para que	FS>LH^
ff:park .	3LXLF_
ff:part .	TX:IVT
ff:part eur	fNOOM:
ff:part of	3JKMMe
ff:part {x}	N>HLJU
ff:partir de	Q5QRRK
ff:partir del	PCaSZ6
ff:partir du	YY:G<H
ff:pas .	AA8H=o
ff:pas besoin	BHLX8d
ff:pas de	^BVQ5B
ff:pasaremo por	=@ZJGT
ff:passé ce	I@S]Y?
ff:passé cette	aEU]95
ff:patient :	>JELAh
ff:pay .	7UPIU^
ff:pay :	;J:LOi
ff:pay a	SaAbA:
ff:pay at	TECN8V
ff:pay by	X4BF:^
ff:pay date	ENENNc
ff:pay for	>MaI>K
ff:pay in	g<CHCF
ff:pay it	c9?KJL
ff:pay the	XBYIb7
ff:pay until	FLIL@g
ff:pay within	<K]M[G
ff:pay you	7JDK]b
ff:pay ¤	R<S[:O
ff:payable by	MK@J:g
ff:payable in	bJUXD;
ff:payable to	HFCMIa
ff:payable ¤	EGaOOD
ff:payment #	a?JLIH
ff:payment .	;;0ASw
ff:payment :	TC=MIX
ff:payment by	dJ>N@@
ff:payment due	eFLKH?
ff:payment for	EL=[?X
ff:payment must	9JNNYa
ff:payment on	gGLNJ?
ff:payment plan	gM=LZ7
ff:payment ¤	>l[OK8
ff:penalty is	NM@NKX
ff:penalty of	bM<I>D
ff:penalty ¤	9K@M<o
ff:people on	aM9KFK
ff:per altri	:INk64
ff:per chi	?GYHAU
ff:per day	aJSJT<
ff:per il	SR,1La
ff:per iscritto	BG_X4L
ff:per la	:ETT]B
ff:per maand	IH^V>H
ff:per month	gMEKK=
ff:per un	U=PY0M
ff:per {x}	?YRP0S
ff:period .	?LX^CH
ff:period :	_KgJB2
ff:period {x}	aB<JEI
ff:person .	WK>LVK
ff:photo id	RH3D^K
ff:pick up	7GCM<p
ff:place .	8FaF>U
ff:plan .	>G>W>f
ff:plan ¤	4INMGf
ff:planung für	HLFIaA
ff:please !	aD<B0Q
ff:please .	^IWH2N
ff:please bring	aK2?5a
ff:please disregard	AO?MMh
ff:please do	B>BLfK
ff:please don't	6DCLAn
ff:please ignore	@MFLKf
ff:please keep	[?8N>Y
ff:please pay	Z@aJOD
ff:please send	P]IM8Q
ff:please sign	6JVL8i
ff:plus de	RK^VA@
ff:plus rien	;>BD@l
ff:pm .	JX:H5e
ff:poi ?	CUdJF<
ff:poi la	WGW<6W
ff:point .	?L_LEH
ff:poli #	>@UIBX
ff:policy will	YK>KI^
ff:pool open	eAGKAD
ff:por #	:?M::a
ff:por escrito	;YLE<Y
ff:por favor	g9=EWB
ff:por la	>OLCB^
ff:por otro	CGSg?0
ff:por su	2U_CBW
ff:por transferencia	g@;JEB
ff:por un	:Q]M=O
ff:post office	N=:K@^
ff:pour #	XFPZZ;
ff:pour la	=?QAhB
ff:pour le	^93AIa
ff:pour les	<R?F@e
ff:pour un	EPJQ6a
ff:preavviso .	CGh@<K
ff:preavviso di	AJLJAc
ff:premium is	ZHTIL7
ff:previou read	JNGONa
ff:price .	CEUY<V
ff:price is	>E:K]W
ff:price ¤	>N;M;i
ff:proof of	?IbJ:P
ff:préavi de	EL[ZG?
ff:put in	EMi?[9
ff:put the	;GO^WC
ff:que abone	HHIMLa
ff:que el	BXOLb<
ff:que hacer	2ZB>4e
ff:que la	UaX>6@
ff:que le	CYAJ@Z
ff:que lo	6a8?d<
ff:que no	LGV5_C
ff:que nos	@ZNNKS
ff:que se	9CaJ@U
ff:que usted	GYZKJ<
ff:queda sin	bBUHA=
ff:question ?	7aMB8S
ff:question à	HLKLg9
ff:quince días	JJFIFa
ff:quinze jour	;G@C@l
ff:r #	@a8F2]
ff:r .	=A<G=n
ff:rata #	SQ@JES
ff:rate #	9FXIBa
ff:rate of	OM[M@K
ff:rate ¤	FM=OKf
ff:re :	?D4G?q
ff:reach us	8Ec^9E
ff:reach you	@FEMDg
ff:read #	JNGONa
ff:real tree	DHIM6o
ff:receipt .	BKPL@X
ff:receiv .	BI;L]X
ff:receiv after	nM?JB6
ff:receiv from	IOBOLc
ff:receiv it	bNMOJE
ff:receiv your	AOMOKc
ff:receiv {x}	:I:H_U
ff:receiv ¤	dLJOMD
ff:recibo .	XW^KJ7
ff:recibo de	9D9DFs
ff:recibo se	8[QH9T
ff:reconduit pour	GIaXH<
ff:record show	hGDLJ>
ff:recordamo que	:bZLB8
ff:ref :	DK?MJj
ff:rendez vous	@EdD^1
ff:renew .	CKh6O?
ff:renew at	BZfMC6
ff:renew before	NOcOO>
ff:renew in	^KG;_5
ff:renew is	MNkMG6
ff:renew on	WGB^>M
ff:renovación automática	9ZLIHV
ff:rent is	6NBLNf
ff:rent ¤	5CaIAS
ff:repa à	GNGOLb
ff:repart pour	?[]aD7
ff:reply to	FN:a:f
ff:request for	@LGMGd
ff:requir .	6>BKGp
ff:rest by	jIOOM6
ff:reste dû	7?JONj
ff:restmüll #	GKCNGg
ff:return it	BH9NKm
ff:return the	GG;M9n
ff:return to	AJ[Lb:
ff:rien ne	9?SS9V
ff:rien à	DP]>7R
ff:right to	cEFH@K
ff:ring us	_XQHF@
ff:rise to	aMGOd8
ff:roll on	KOaMNG
ff:roll over	=G[aA2
ff:room .	LLaM?H
ff:rose penney	8LGMMv
ff:rs #	7Z@G8m
ff:rs .	f:aCN3
ff:run out	?JdJY?
ff:runs from	]F9KH[
ff:réglé #	R,9MMU
ff:s #	THP_>H
ff:s .	;D4F9t
ff:s ¤	3GZGVP
ff:sagen sie	@INW^;
ff:saldo anterior	?H>MIj
ff:saldo ¤	?GLOOb
ff:salvo que	A@bEDG
ff:same .	J@BNJc
ff:same day	cITIX7
ff:samedi {x}	FGGKaF
ff:sans frai	?=DHaN
ff:sans nouvell	CZIbR5
ff:sans objet	GLFNKa
ff:sat {x}	4C;_MX
ff:saturday {x}	;XOa8N
ff:say so	=[KL<W
ff:scade il	UF<MRR
ff:scadenza :	GJBMFi
ff:schedul for	;KHMJg
ff:schicken wir	AZ<DKc
ff:school {x}	DL@MEg
ff:schrijven we	HK_;<Q
ff:scusiamo per	;KYNL]
ff:se cargará	>H:GGk
ff:se entiende	@HR_=F
ff:se ha	@JaGGI
ff:se invece	ASG[9V
ff:se le	dE7F;O
ff:se lo	=QKH6]
ff:se non	0aL6SS
ff:se prorroga	DEUA?X
ff:se queda	]?aC99
ff:se renouvelle	@@;FYa
ff:se renueva	DTdE@>
ff:se termine	>Q1F=k
ff:seat #	2F4BZM
ff:sech wochen	?ESOVM
ff:second half	P?GH@Z
ff:second payment	qJNNJ2
ff:see it	AFaLHG
ff:see the	aIRK2T
ff:see you	>;HCPd
ff:sehr geehrte	EH?JCh
ff:sehr geehrter	BI?KFi
ff:sei mesi	Q?9CZO
ff:sein .	[GSKW?
ff:seis mese	;AYYLE
ff:seit {x}	GGPJ@a
ff:selbst .	TI?CWW
ff:sell you	HLCLLa
ff:send a	7FVHaK
ff:send it	UXIG;P
ff:send the	Y<T?8W
ff:send us	YQ;JUN
ff:send you	WMaOJ@
ff:sent to	G_AL@N
ff:sepa mandat	N^:JBJ
ff:sera prélevé	KLaLLB
ff:sera reconduit	GICGIa
ff:service .	RGQ?XM
ff:service due	GL;LHi
ff:settl .	WO@LJY
ff:sgd #	DKANJd
ff:shall be	UCDY>Q
ff:shop .	SHdHI>
ff:should be	0DHK8q
ff:show this	:HCLGh
ff:si intende	^DJA>M
ff:si no	T[@lK2
ff:si rinnova	CGbECF
ff:si se	WC@@RS
ff:si su	JL@KAe
ff:si te	<GU^>E
ff:si vous	QFc=X=
ff:si ya	WUM>9Q
ff:sich der	FFMf>,
ff:sich um	DGR7BZ
ff:sie #	5Ag;9P
ff:sie bis	BDDca=
ff:sie bitte	9RSCaI
ff:sie brauchen	5b]E=F
ff:sie das	?JSZDP
ff:sie den	e?QH/K
ff:sie die	a:XHa;
ff:sie es	]GbI<=
ff:sie für	[?=aEZ
ff:sie haben	9PU@CV
ff:sie müssen	S[@>HX
ff:sie nicht	+[aLOG
ff:sie sich	UF]=:I
ff:sie sind	?D;SEg
ff:siempre .	@EWCCX
ff:sig .	?F<F9l
ff:sig ra	AI?LEi
ff:sign .	/H[JZU
ff:sign :	aHCJR@
ff:sign before	KMANb@
ff:sign by	;D;K_W
ff:sign up	9HHJ>d
ff:signature .	@JIG[P
ff:sin otro	AD?CZZ
ff:since {x}	U[PH2K
ff:sind .	LJ?K;f
ff:sind wir	YM@]BF
ff:site monday	aOPOP@
ff:six mois	;UFVUL
ff:six month	?KcaU0
ff:slip below	ONaOL?
ff:slot .	WL?O;b
ff:smt .	DN:NNj
ff:so .	NGJY?Q
ff:so don't	aa@JCE
ff:so it	=MXNMP
ff:so no	?G<K;i
ff:so on	hHGMF>
ff:so please	o9TK[.
ff:so that	>C[HaF
ff:so there's	<@ZK=a
ff:so we	:Ha?BL
ff:so you	9a_H=A
ff:so you're	9^FNKR
ff:so your	aF9I]O
ff:solo .	TGfIB9
ff:soon .	4BfH<Y
ff:sorry !	8JS^?R
ff:sorry to	;JfLHH
ff:sort it	aFAM>K
ff:souscrite le	LLKMGa
ff:spese di	DKCLEg
ff:spätesten am	AHIMFb
ff:spätesten {x}	MLENLa
ff:sr .	PAEC;c
ff:sra .	/VOE6b
ff:st of	bB]NN:
ff:start on	bL1KAa
ff:statt #	AIEI?h
ff:statu :	5KHL:n
ff:stay at	DK>LDh
ff:stay on	8TfJQJ
ff:stay open	FOEODe
ff:stay with	SNdWA<
ff:steht .	HLFIaA
ff:stellen sie	MN^Na;
ff:steuer #	CM8LIi
ff:stop on	<A3G=r
ff:stop work	WC^?=D
ff:straight away	6AXLZW
ff:su abono	GGDJbB
ff:su cuenta	U]2B?R
ff:su póliza	aIALHO
ff:su vencimiento	>Z=JFZ
ff:sua posizione	EE@NAi
ff:subject :	>J?H0t
ff:subject to	aJULN<
ff:sufficient balance	Xc9MG;
ff:sul conto	JdAB<@
ff:sulla carta	@HU[?N
ff:sum insur	@KWLKS
ff:sum of	KO?ONd
ff:sur la	O];IXD
ff:sur le	VH>B3g
ff:sur votre	?@:EXh
ff:surcharge ¤	@MHNKg
ff:switch off	<JcMDP
ff:t .	?GaI4U
ff:t m	2_:URS
ff:tag frau	EJBLFd
ff:take it	6^Qc7D
ff:take the	VI^Y8H
ff:take your	YCVNa:
ff:taken from	PK=NKd
ff:talk to	JMeLC=
ff:tard .	HLBLaE
ff:tard le	VEVE7U
ff:tardar el	4b8BCU
ff:tarjeta .	]EXME?
ff:tax #	JN;OMg
ff:tax deduct	BNAONg
ff:te bellen	g@IKK>
ff:te betalen	=E=IEm
ff:te doen	:QOBB[
ff:te lo	W];C=N
ff:te maken	<a@HY@
ff:te voldoen	AHJNNe
ff:te zijn	=U@A^H
ff:tea .	iGIL4G
ff:tear up	3NKONm
ff:tell the	5GiS9E
ff:tell us	(]XCKP
ff:tell you	IHSMaB
ff:tempo fino	V@EJ@]
ff:tempo indeterminato	HL@JKc
ff:ten minut	QNVK@P
ff:term #	4C*J?~
ff:term .	6]?IbM
ff:term :	aXCMJ?
ff:term {x}	QB8J=Y
ff:termine :	IKALd@
ff:termine le	>Q1F=k
ff:terug .	<[U;IM
ff:th instalment	nIKON6
ff:than {x}	E@RD2^
ff:thank you	RF=?^P
ff:that .	D=l=<A
ff:that date	fJUF]-
ff:that day	c>dRB(
ff:that is	,a7KUQ
ff:that it	aFF5GZ
ff:that it's	DMEb8Q
ff:that the	8^<bQY
ff:that time	LNBNIb
ff:that was	AJ?MKe
ff:that we	a]6B5Z
ff:that you	7HFYXU
ff:that you're	;MIk@3
ff:that your	6Eb?_:
ff:that ¤	aI?NMO
ff:that's ¤	?NFO?j
ff:the #	O<aR7I
ff:the above	=GIMJg
ff:the account	VmBH@1
ff:the agreement	I^YLI@
ff:the amount	=LUNHY
ff:the annual	[KGM@L
ff:the back	hHUI7@
ff:the balance	kIZK@6
ff:the bank	Na=DVH
ff:the bar	]GBEX7
ff:the big	IJ>LZN
ff:the bin	:M<M]U
ff:the board	VKBM>]
ff:the boiler	>M]?YB
ff:the book	gI3Ia6
ff:the box	;aAa9R
ff:the branch	?EWLDV
ff:the card	=c5ZTW
ff:the charge	kKAMF;
ff:the claim	ALFM;k
ff:the committee	IHLAgG
ff:the company	>KDKaa
ff:the cost	@<JNGh
ff:the council	4EYK<d
ff:the counter	V[9KXL
ff:the country	CHaC?N
ff:the course	aK3L4a
ff:the date	EEVM>W
ff:the day	MBaC+S
ff:the deposit	eMCJ>K
ff:the desk	CEaF=R
ff:the door	<KMC]O
ff:the driver	9K?MYU
ff:the enclos	=CSM.h
ff:the end	8ETF=]
ff:the fee	^H?ITE
ff:the file	OaYME@
ff:the first	a<ZD*H
ff:the flower	GMEL=g
ff:the form	4K]CVb
ff:the fridge	>KBN=i
ff:the front	NLeU94
ff:the full	XD=CNU
ff:the half	XKaKAC
ff:the hall	?I=BcI
ff:the hear	CMGOHd
ff:the house	TGVH;T
ff:the keys	@L]K8P
ff:the landlord	>LDJ=e
ff:the last	oCDX-9
ff:the latest	9M;LX]
ff:the lease	@FgH=@
ff:the licence	bJSH7L
ff:the list	>K<?a^
ff:the lot	6K@N]R
ff:the matter	aM<IVK
ff:the name	]CP7:P
ff:the new	"PA_Cg
ff:the next	RaT]E:
ff:the night	aDAL>J
ff:the notice	aJ_NJ<
ff:the number	?aSK;T
ff:the office	3@_AVZ
ff:the old	_HOI6R
ff:the one	eD8I8G
ff:the original	IOFOFd
ff:the other	LHaM>B
ff:the pack	@MQOJ_
ff:the payment	DJHMHa
ff:the policy	mM@IG6
ff:the post	BHAMNa
ff:the price	8D5?Yb
ff:the public	6Ih@5B
ff:the register	@MVOL_
ff:the reminder	?M_LFS
ff:the rest	f>OH>C
ff:the right	bC4IAT
ff:the road	LLeNL<
ff:the roof	GM@MTY
ff:the school	aOINV@
ff:the second	W;AK<Z
ff:the secretary	?KTKLV
ff:the slip	SKbL>C
ff:the summer	FLeW?<
ff:the tax	dD@MBG
ff:the term	CKBKBf
ff:the test	bGaNA:
ff:the two	?MaNIL
ff:the unit	?KQ]a;
ff:the van	DJIFEe
ff:the wait	[EgK&?
ff:the way	EI@L?g
ff:the whole	NF@dMF
ff:the year	4D7e7d
ff:the {x}	f]GG57
ff:the ¤	0F=LjD
ff:them .	%Cha/L
ff:then .	Y@i<>=
ff:then and	aHKH=M
ff:then on	OF9j5I
ff:then the	XIV];@
ff:then you	CYcLL<
ff:there .	<YOLGT
ff:there are	MERH?U
ff:there is	,BLVS^
ff:there'll be	>I>LDl
ff:there's a	<YiE4A
ff:there's noth	42NHUj
ff:they are	[DDZ8U
ff:thing .	3^2F>q
ff:thing we	;G>MaO
ff:this .	GMaNLG
ff:this certificate	DK7I?n
ff:this is	86OBTc
ff:this letter	VC8CUa
ff:this one	R[TF=F
ff:this the	aNS^H7
ff:this time	:H>GUX
ff:those who	^HBI:M
ff:three year	BK6I?q
ff:through .	AME]@V
ff:through the	=H?K^P
ff:through {x}	Ja1[QJ
ff:thu {x}	DI<Jl9
ff:thur {x}	=LGJVY
ff:thursday {x}	RI7JOZ
ff:tien que	AQII>a
ff:tiene que	#aF=M^
ff:till #	CM?OEh
ff:till {x}	PGPK9[
ff:time .	LLL9;c
ff:time :	GLDMaD
ff:time on	A_<aA@
ff:to #	B<bV"S
ff:to :	1KBLK~
ff:to a	m@DB:G
ff:to account	6_HOHW
ff:to all	7J:[7d
ff:to and	ILDM;c
ff:to any	cDdMF/
ff:to avoid	agDGG0
ff:to be	8:MMaU
ff:to book	=E8KeD
ff:to cancel	2fS?_4
ff:to claim	BLHNCh
ff:to come	<LbN?T
ff:to continue	>[uHI"
ff:to date	?ILMK^
ff:to do	'QE@3m
ff:to drive	JKkME7
ff:to extend	KLaMLA
ff:to get	JYWE?K
ff:to go	*V_:-b
ff:to have	UB[YR=
ff:to keep	8@~D>,
ff:to leave	GMkNK9
ff:to look	:^aM?I
ff:to make	5JWNG]
ff:to month	5[FQ>a
ff:to mr	NI7L8i
ff:to our	5Ka@YT
ff:to pay	JR,X:e
ff:to put	GMgNK<
ff:to renew	FLrMH1
ff:to say	CLTa<B
ff:to see	=FaJ?L
ff:to sign	;GYE]D
ff:to site	aOPOP@
ff:to stay	BWqMD.
ff:to stop	7Y_GBE
ff:to tell	EC^K_=
ff:to the	Z4>1]O
ff:to this	FM:a9g
ff:to us	DDcH>N
ff:to you	>?QEN^
ff:to your	M=-R0q
ff:to {x}	S68?An
ff:toch liever	BZK@DN
ff:todo el	CDCL:l
ff:together with	C_5MIb
ff:top up	bBKKEF
ff:tot #	;<3>0x
ff:tot eind	KMJNCb
ff:tot en	WV3?0_
ff:tot {x}	1LMd^8
ff:total #	FB<I;n
ff:total amount	fFaMI7
ff:total charg	@J<LCl
ff:total due	bMBM=I
ff:total now	:ANNMi
ff:total ttc	iH5NM<
ff:total ¤	ja0F%9
ff:totale #	LE5LIe
ff:tout moment	HC7XBd
ff:tout seul	VDdF@>
ff:train on	PHEL<X
ff:transferable .	IKgLJ<
ff:tre mesi	DEKD=b
ff:tres años	U]4?UP
ff:tres mese	aF;LYJ
ff:troi ans	<GZC[D
ff:très vite	>ZS@:V
ff:trésor public	dA=HGD
ff:ttc #	hH2NMA
ff:tu tarjeta	:FeE=F
ff:tues {x}	KNGOFb
ff:tuesday {x}	CIMNAb
ff:tun .	A[8EJa
ff:turn up	=J:LZ^
ff:two days	_EEL<Q
ff:two month	;KgKJL
ff:two week	BJ2LDt
ff:u .	<IXGDY
ff:u aan	GJDD>h
ff:u dat	6@P@Ra
ff:u doen	EGFLFc
ff:u een	EY>B<a
ff:u er	EHS]a2
ff:u hebt	;F2EfW
ff:u het	]=fF7<
ff:u hoeft	G]G8*Z
ff:u krijgt	@OYZ1H
ff:u kunt	QCGCb@
ff:u niet	]Z2_R<
ff:u voor	_^KE9;
ff:u wel	[A8EDS
ff:uhr .	Ra6CSH
ff:uiterlijk {x}	N8QD:h
ff:um #	AS[Ya.
ff:um ein	BFK2Ca
ff:un abbraccio	aN1aH=
ff:un abrazo	5VKa<X
ff:un altro	AEaO8E
ff:un an	:L:U3k
ff:un anno	TRPSU<
ff:un año	6NROMS
ff:un cordiale	@BCYUM
ff:un mes	]L^;9B
ff:un mois	[;D89a
ff:un saludo	VZ/8Aa
ff:und danach	7S3FBg
ff:und ist	BIH@ZS
ff:under the	^EJL[>
ff:une fois	;KZ@aH
ff:unit #	[L>L6X
ff:unles we	@H=FaO
ff:unles you	;BaBCK
ff:unpaid .	EKKNKb
ff:until #	BHTMd>
ff:until :	DGBLGg
ff:until you	CGeIHB
ff:until {x}	Pc6AJS
ff:up .	1>OBDk
ff:up by	^>HJ>Q
ff:up for	:J:UZV
ff:up from	FM@OFf
ff:up front	@KJMJe
ff:up on	/]?MAd
ff:up the	HJ?HBg
ff:us .	@8]ADX
ff:us a	g[<JX:
ff:us before	XN^NN>
ff:us by	=_FCIY
ff:us for	HKaDa<
ff:us have	DKENGg
ff:us in	>]DYGQ
ff:us know	8CeCSN
ff:us on	ZE^MB@
ff:us that	DKBOLf
ff:us to	RXXH9H
ff:us ¤	DAaL>F
ff:use the	fF:IZH
ff:use your	fGIOJ;
ff:used #	DBGMLf
ff:usual .	7LINGk
ff:v .	CIINDc
ff:valid to	HK:JIg
ff:valid until	VCHG7a
ff:value ¤	bK>MJD
ff:van #	M4[B_A
ff:van de	7UJQ^I
ff:van het	<E/U4p
ff:van je	@FAF0p
ff:van ons	;FE;;j
ff:van tevoren	JVJG;Z
ff:van uw	WC:DYL
ff:van {x}	=8MdCQ
ff:van ¤	<CH?8k
ff:vanaf {x}	=WL_QH
ff:variable rate	BNeMG>
ff:vast .	<JLV_=
ff:vence el	EF?OJb
ff:venerdì {x}	:IIV_H
ff:verlengd .	aJaBF;
ff:verlängert sich	<>Wa8I
ff:vers le	aLQLM@
ff:vertrag verlängert	@DOM?Y
ff:vier wochen	:HW?=T
ff:vom {x}	1R2^H[
ff:von #	1@VJ-e
ff:von ihnen	EKG]<V
ff:von selbst	EI_A=N
ff:voor de	:QCEUY
ff:voor een	>^V;Z9
ff:voor het	?G<ERd
ff:voor u	>RQX8T
ff:voor uw	YaNK=>
ff:voor {x}	T<9G4b
ff:vor .	XXH@RG
ff:vorauszahlungen #	AJ>MIj
ff:vorher .	HMYKd:
ff:votre assurance	@KIMHd
ff:votre charge	>G^KEK
ff:votre compte	1B>FUq
ff:votre contrat	VQ1?=g
ff:votre demande	KA=CCg
ff:votre facture	KLDNEc
ff:votre ligne	VI=FEY
ff:votre part	UWUUK?
ff:vous avez	1Hf:6Q
ff:vous bénéficiez	LLKMGa
ff:vous metton	IHHOKe
ff:vous n'avez	@8OC>g
ff:vous ne	<JYA[J
ff:vous pouvez	>9DA]U
ff:vous sera	NXK5=Z
ff:vous souhaitez	G=ALSh
ff:vriendelijke groet	F^PZ=?
ff:vóór {x}	=55@Bs
ff:wait .	8H2DIo
ff:wait list	RCnI"?
ff:want it	c:IIAE
ff:want to	4]bG8D
ff:was a	:AGMHg
ff:was due	GMENLa
ff:wat moet	CEEKEe
ff:water ¤	=K:MCs
ff:way .	EKIL=d
ff:we also	UaTML<
ff:we are	LW^?4J
ff:we can	TD+X.i
ff:we can't	IDb_E<
ff:we do	@abLC8
ff:we don't	KD_Y],
ff:we had	DKAIEg
ff:we have	X=>EVU
ff:we haven't	YM9J@a
ff:we hear	^CDSd4
ff:we hold	5FNLGj
ff:we hope	9MU]<a
ff:we may	WIi?8?
ff:we must	9IVMDa
ff:we need	3V^FXB
ff:we shall	SLS_@A
ff:we will	XF3D5q
ff:we won't	G5P@<]
ff:we'll charge	Ba@IKa
ff:we'll put	@Kc<8L
ff:we'll send	4EGFCg
ff:we'll take	WGQk29
ff:website .	iB<JRA
ff:week .	EHRG4_
ff:week before	VH_I7G
ff:week notice	FJ=JaP
ff:week of	7EFEX[
ff:weekend .	bACJ?M
ff:weer een	ZINa8?
ff:weiter .	ECNe>;
ff:weiter jahr	@ETaBG
ff:weiter und	@K^FCM
ff:well .	T@TKAY
ff:well done	8KAH^Q
ff:wenn er	HDP<FX
ff:wenn sie	5PYJ];
ff:werden .	IY@CIa
ff:werden sie	Z=3A@T
ff:what you	CVI[a@
ff:whatever is	FOiAB9
ff:when it	RJ@L;c
ff:when you	E?9JaS
ff:which is	?MUF@[
ff:who has	QK?[DZ
ff:wie gewohnt	BG>NEi
ff:wij een	DLGNFb
ff:will be	Y@D<ZO
ff:will call	QM?NHd
ff:will collect	LL?NMe
ff:will come	<JZI5T
ff:will go	=KRMHZ
ff:will leave	??ZLF[
ff:will not	YElC;9
ff:will reach	HGGNLa
ff:will ring	^LQK8M
ff:will show	CIKMIb
ff:will still	aM^I;;
ff:wilt u	C5RFTU
ff:wir .	CI?DVa
ff:wir am	>KQAYU
ff:wir auf	QLWIZ@
ff:wir bitten	DLDDJc
ff:wir das	UJdEB6
ff:wir den	]=AP6L
ff:wir ihnen	=ZZQGE
ff:wird .	FCX8AR
ff:wird der	=JPM^J
ff:wird nicht	JE];AL
ff:wish to	EGeJ8J
ff:with any	FK8I@k
ff:with fine	bMGNF@
ff:with it	DN[]K?
ff:with kind	OKJL@a
ff:with our	=LELHg
ff:with thank	TCFJ7X
ff:with the	6?CATj
ff:with this	aF=Fa9
ff:with us	>V@VM]
ff:with you	8H[MEa
ff:with your	O8@B*h
ff:within #	9BAS4t
ff:without a	N>aBQC
ff:without any	INANLb
ff:without further	dLEMGB
ff:without it	EKYJc1
ff:wochen frist	JNaFBH
ff:won't be	ZEI:@[
ff:won't open	ENjFH7
ff:work .	1G:H;u
ff:work day	7cSMKC
ff:work days	3PHERa
ff:write to	aG[JBA
ff:written notice	=HKGZX
ff:x #	9F7IU_
ff:x ray	GMJOIb
ff:x ¤	/G8LaT
ff:y a	IOI=RX
ff:y el	I6W@-]
ff:y le	@C=?Pa
ff:y no	U54aGS
ff:y se	T9?@6g
ff:y si	DT+eY8
ff:ya no	[aOU@1
ff:year #	BJ>FAj
ff:year .	AZQd+H
ff:year and	RC:Z;c
ff:year fixed	LJCKLa
ff:year old	JJaG]:
ff:year on	AIDDFc
ff:year to	@H]F[A
ff:year ¤	JJCJCc
ff:you .	@RcACM
ff:you ?	[__@93
ff:you and	>K*JA{
ff:you are	=aNV.U
ff:you asked	=I=LCk
ff:you book	?BINHi
ff:you can	>aG:aK
ff:you can't	T<XDUF
ff:you cancel	HFEFGa
ff:you come	HL5LT[
ff:you do	?9IJSe
ff:you don't	;O]YDJ
ff:you for	GNB<VZ
ff:you get	<J;HVl
ff:you go	5FBJBl
ff:you had	4X7K^M
ff:you have	Aa6<Kf
ff:you haven't	YGHM]?
ff:you in	C?BCX]
ff:you like	GW9<;e
ff:you may	EHR?NX
ff:you must	P?NK:]
ff:you need	24]RPV
ff:you needn't	0R3JEl
ff:you now	GNFOJd
ff:you on	4>GDWa
ff:you owe	D==[<i
ff:you paid	bHOIS;
ff:you pay	2R[a]=
ff:you sign	1H_K9X
ff:you so	_CWNM=
ff:you still	?WSNET
ff:you the	[FMK]>
ff:you to	.ZYEMO
ff:you wait	<GWLDS
ff:you want	P;AE2k
ff:you will	MGTH;R
ff:you wish	JNVM<V
ff:you won't	YHS>>S
ff:you ¤	8FALHn
ff:you'd have	5IiVV/
ff:you'd like	=XaKAB
ff:you'd rather	3JEIaY
ff:you'll be	=FFOaC
ff:you'll get	;KYMHQ
ff:you'll have	HMaMIF
ff:you'll need	JOfNW6
ff:you're a	EMVM>W
ff:you're on	SAaI;N
ff:you've done	JNAMHb
ff:you've paid	aM:MAb
ff:your #	_LMJ:S
ff:your .	IZ>J=Z
ff:your account	HLXF9R
ff:your badge	ILhNI9
ff:your balance	CFbMLD
ff:your bank	%ZIJBj
ff:your car	>LVIWR
ff:your card	XMT9NG
ff:your check	gIXJ@7
ff:your child's	eGHO?B
ff:your contract	A?>KXa
ff:your cover	]KlB>1
ff:your doctor	HKaMFG
ff:your first	:K:K^Q
ff:your id	IKfL?=
ff:your last	CMP[=R
ff:your licence	fI8@[:
ff:your membership	5DJ^9Z
ff:your mind	Z>MLDN
ff:your money	8IZJ@^
ff:your name	=I>FfB
ff:your new	TT7OAa
ff:your number	VEKI?W
ff:your old	ENpJ?0
ff:your own	7YXGQH
ff:your passport	BLBNaH
ff:your payment	BBHKCf
ff:your pension	LMGOIc
ff:your plan	8YKWUL
ff:your policy	fE<BTW
ff:your saving	=MTNKW
ff:your share	FN@NMf
ff:your sincerely	EcGG]=
ff:your tenancy	@M;YWX
ff:your ticket	AG3C_P
ff:your to	YK?LJW
ff:your visa	>GeIGB
ff:your ¤	VH9L[J
ff:zahlbar bis	[H^HD=
ff:zes maanden	SGQW9N
ff:zijn .	<@>FaN
ff:zu zahlen	AG?ICk
ff:zu überweisen	FdFKG>
ff:zum ende	=JT[>M
ff:zum laufzeitende	LObJL@
ff:zum {x}	WO2P._
ff:zurück .	WH>NCY
ff:zwei monate	CKaG[=
ff:zwei wochen	;E7G>o
ff:{x} !	5HfKQ:
ff:{x} #	kL(G<J
ff:{x} .	NR6DaX
ff:{x} :	]6GaZ>
ff:{x} ;	6VB4iK
ff:{x} ?	J><IWZ
ff:{x} a	3f[=NA
ff:{x} al	.[5TPT
ff:{x} all	DLaE7W
ff:{x} an	>ILWPQ
ff:{x} and	9SRAGc
ff:{x} are	;N=OGn
ff:{x} as	2LcH:Q
ff:{x} ash	KNNO@c
ff:{x} at	MD4EIm
ff:{x} au	)_TAPH
ff:{x} auf	9E<LFj
ff:{x} bei	DH>IRb
ff:{x} bis	6SOaIG
ff:{x} bring	YIAH;Y
ff:{x} british	a^NJI0
ff:{x} but	DLJODa
ff:{x} chf	:B]MBM
ff:{x} con	MD?JXS
ff:{x} de	FI6]E_
ff:{x} do	ILLMIa
ff:{x} e	c@%-K]
ff:{x} en	U/,@Ra
ff:{x} est	FLFNJd
ff:{x} et	Ec1YGN
ff:{x} for	7X]B^?
ff:{x} free	5CdHT@
ff:{x} from	>LRN?d
ff:{x} has	?NKNL^
ff:{x} if	;ZEDZT
ff:{x} il	C>]^C>
ff:{x} im	8Q4NNc
ff:{x} in	TBVJ9O
ff:{x} is	-EHBXc
ff:{x} ist	AYCI:Z
ff:{x} it	BLaLGO
ff:{x} late	6CGIDn
ff:{x} mon	GYJL;[
ff:{x} no	/;3F0~
ff:{x} ohne	aJ9MI_
ff:{x} om	aH9I:Z
ff:{x} on	9FhLV9
ff:{x} or	B?"FFr
ff:{x} ore	UUOR8J
ff:{x} paid	?OMONc
ff:{x} payment	=LLMKe
ff:{x} please	QG=J7_
ff:{x} por	J@HML[
ff:{x} pour	]C8I9P
ff:{x} r	-bBK;L
ff:{x} rent	8DLKIl
ff:{x} si	A@cJ=H
ff:{x} so	'SXGYR
ff:{x} t	DCFZ>Y
ff:{x} the	aD9GWI
ff:{x} through	IX?JAW
ff:{x} to	b^6=/Q
ff:{x} tot	IF>a@N
ff:{x} u	Q==H<j
ff:{x} und	NB.UaR
ff:{x} unterschrieben	ZJ>NLW
ff:{x} van	?JCG0o
ff:{x} was	OI@L_G
ff:{x} we	aJ8LHX
ff:{x} we'll	=JaJFL
ff:{x} whether	RHPM9a
ff:{x} wieder	DKG?aJ
ff:{x} with	jG6I>L
ff:{x} without	JNDNHa
ff:{x} y	TI>IDa
ff:{x} you	PKgNJ9
ff:{x} your	?LCLEh
ff:{x} {x}	)XKJ6n
ff:{x} ¤	pR2GD<
ff:{x} à	aS+@XD
ff:{x} è	6cAJFJ
ff:¤ .	/dZ)ET
ff:¤ am	fFCNZ8
ff:¤ au	_L@HBW
ff:¤ im	>OeVH5
ff:¤ iva	DJbKJB
ff:¤ jusqu'au	bMKNLB
ff:¤ le	X?SLMJ
ff:¤ par	@Ii=<=
ff:¤ se	cF7LIN
ff:¤ sera	9J]EBN
ff:¤ {x}	XQaIF?
ff:ª .	@T^ICA
ff:º {x}	[]EKD6
ff:à #	WLC:SP
ff:à compter	AMKNMc
ff:à défaut	fC^Y95
ff:à faire	5PPGB[
ff:à l'ordre	_JJL^:
ff:à la	OBa.4X
ff:à partir	aW4C:H
ff:à régler	^H=IGM
ff:à tout	HC7XBd
ff:à très	8XRX7U
ff:à votre	U=a@RB
ff:à vous	HD-;Td
ff:è a	]9D^AL
ff:è di	<Je38Z
ff:è fissata	EWZOE=
ff:è in	Ja7JaD
ff:überweisen sie	kLHH<7
first	LJ"VD]
ka:after	GAqQC;
ka:already	@PCE9n
ka:amount	gF6@;U
ka:apply	I;W3_K
ka:before	DGl2CO
ka:bill	?AKZSV
ka:born	;IRK=c
ka:by	CKCHFj
ka:can	J?>WSa
ka:cancel	];IX?N
ka:closed	]84@<c
ka:confirm	]GNG=L
ka:contract	I9Za1L
ka:cut	l71.VG
ka:dated	NBaK+T
ka:day	S?XI@U
ka:debit	RhOC=E
ka:deliver	^7N3BT
ka:discount	YBU>-S
ka:dunning	nBG8G@
ka:ends	9BPHUa
ka:form	G:C=_X
ka:free	"8BDJs
ka:from	UGU?EP
ka:goeson	)GkVFJ
ka:guarantee	IACF1g
ka:instalment	KWbJ<C
ka:insurance	N>XU/R
ka:lateby	]DGO@Q
ka:leave	L.Cv9I
ka:money	]MLG7W
ka:month	FRkJ1G
ka:must	L5e8OK
ka:new	FKgKDE
ka:not	K8ZV@a
ka:notice	[Nc2U6
ka:offer	KFT9OS
ka:owed	XaBH5S
ka:paid	B=@J:t
ka:pay	h5>=?Z
ka:period	Q:OZPK
ka:permit	<YR8%b
ka:please	X=EARP
ka:premium	4QET/n
ka:price	ANV<@_
ka:received	37TADl
ka:refund	2KOVJa
ka:renew	%DcoM:
ka:rent	A?QJJc
ka:send	D9@OXa
ka:starts	[7N]EK
ka:subscri	_HQa;=
ka:tell	:E_PGT
ka:thanks	G;BD8p
ka:trial	<@eVW8
ka:unless	U?aa:E
ka:valid	<:J4-q
ka:visit	A;X9N]
ka:want	M>MZHM
ka:week	0DQ;=n
ka:within	G9<YPX
ka:year	HNUX@M
kaa:after lateby	VJ_7<M
kaa:after money	LEWJaA
kaa:after month	=MZJaH
kaa:after not	TLcb:+
kaa:after renew	GKXS>F
kaa:after we	RT+CcO
kaa:after year	ELHX?]
kaa:after you	CQZ7FR
kaa:already if	IZ:F;b
kaa:already month	;F^_7>
kaa:already not	:BLQRa
kaa:already you	0XGI8d
kaa:amount money	BHSF@a
kaa:amount owed	fLSNM<
kaa:amount you	M<CJ@c
kaa:apply you	VJW=IP
kaa:before month	<Ha9=O
kaa:before new	[IGWT>
kaa:before not	@EZFFO
kaa:before tell	8LT<@]
kaa:before we	eHJJ@B
kaa:before year	?Y=B4b
kaa:before you	HZEaNK
kaa:bill money	0U_9]R
kaa:bill not	:MCIJg
kaa:bill you	HA%ZcM
kaa:by closed	KKLMCa
kaa:by day	?LNJEa
kaa:by from	AMXQ5Y
kaa:by lateby	BMDADk
kaa:by money	hGAK8G
kaa:by new	aM4KAR
kaa:by owed	HnWE65
kaa:by pay	;LJLDj
kaa:by we	AH<J<l
kaa:by year	ENXM>X
kaa:can by	0L:B_f
kaa:can cancel	2K7]ZS
kaa:can not	TH^V1J
kaa:can pay	@N_MEL
kaa:can send	dMJJ;P
kaa:can we	5K3SfE
kaa:can you	:ET2Cf
kaa:cancel before	=_TGLM
kaa:cancel by	MMaIOI
kaa:cancel contract	IK>FKf
kaa:cancel day	JMoGL/
kaa:cancel lateby	EJj;I8
kaa:cancel month	GEG8Gd
kaa:cancel not	>CS@_B
kaa:cancel we	fEW<L7
kaa:cancel you	[A&CEb
kaa:closed we	:B8EXU
kaa:contract cancel	aJ?BKK
kaa:contract goeson	EIUa?G
kaa:contract if	JM?aJP
kaa:contract month	CHSN=^
kaa:contract renew	PK:dA@
kaa:cut you	OIWD<R
kaa:day after	SX<IG]
kaa:day before	,FY;7b
kaa:day from	>N>MBm
kaa:day year	AJ[aE9
kaa:day you	58iCSC
kaa:debit money	al;V90
kaa:debit not	3Dk2[4
kaa:debit you	WdRK;:
kaa:discount you	XJ4IEb
kaa:ends dated	8KGJEi
kaa:ends if	WN9D=]
kaa:ends you	"VjU@B
kaa:from by	HM=NCh
kaa:from money	OB)G:k
kaa:from we	BLdNH>
kaa:from you	kUaB@6
kaa:goeson before	TYe>?4
kaa:goeson by	H_[IF=
kaa:goeson closed	@NFOJc
kaa:goeson money	?M^[G>
kaa:goeson month	>XW=DR
kaa:goeson not	FKgCCH
kaa:goeson you	J=V]V?
kaa:if already	nA5EY4
kaa:if apply	>LI@WX
kaa:if money	E^;LFS
kaa:if not	;C]X=R
kaa:if paid	hL?KB9
kaa:if pay	>FI?ZS
kaa:if renew	6C^T>L
kaa:if tell	=BKCXV
kaa:if want	UKeG9B
kaa:if we	.ClQ2G
kaa:if you	U@bAW>
kaa:insurance by	7M@]I]
kaa:insurance cancel	oJB9G6
kaa:insurance leave	aIW=CF
kaa:insurance premium	>MaMJW
kaa:insurance renew	4M;r8>
kaa:insurance you	IYYA?I
kaa:itself money	CI[aA=
kaa:itself renew	FIWX?L
kaa:itself you	E_<FHV
kaa:lateby day	T@QaO@
kaa:lateby month	;DY>GX
kaa:lateby trial	CDfG>=
kaa:lateby you	aCIa4;
kaa:leave not	^M[KK=
kaa:leave you	Q=UPEO
kaa:money already	8KWa>D
kaa:money before	ZaIG??
kaa:money by	ibVD[%
kaa:money closed	jHGIH:
kaa:money day	aK<NGI
kaa:money debit	bPI@D@
kaa:money from	TdVA;;
kaa:money if	jK@J@9
kaa:money month	?CeOBL
kaa:money new	f?Z^@+
kaa:money not	I;7YPY
kaa:money paid	"DHKI~
kaa:money received	0JKNMp
kaa:money refund	6?aKAX
kaa:money subscri	<LZMKK
kaa:money tell	X_MDA=
kaa:money we	C>aKDW
kaa:money week	0Y3DQ[
kaa:money year	RT^Q/>
kaa:money you	^lF906
kaa:month after	aTaA>9
kaa:month before	09f7FN
kaa:month by	PNW;BQ
kaa:month ends	bF6NEH
kaa:month if	BMhCC>
kaa:month money	.MY^1L
kaa:month premium	@FHNNf
kaa:month price	?L_S>G
kaa:month we	AKDC@h
kaa:month you	?QkBG7
kaa:must by	DJ_K;O
kaa:must new	HNmLI1
kaa:must not	GMGF5e
kaa:must paid	cM8aB8
kaa:must tell	aG]@C<
kaa:must we	aBO>W@
kaa:must you	0KWE=_
kaa:new bill	FMKGaG
kaa:new day	;NGNL^
kaa:new debit	>[YHGH
kaa:new money	@ZVHKI
kaa:new not	?L^FIK
kaa:new premium	;GJLL_
kaa:new starts	<K:IGj
kaa:new subscri	=JK[FU
kaa:new year	YDPb;@
kaa:new you	3Ga4]K
kaa:not after	6MCEEi
kaa:not already	KNcLEB
kaa:not apply	MBBFBa
kaa:not before	JFh@9>
kaa:not by	QK^UF?
kaa:not can	LJWa=B
kaa:not contract	GL<bDK
kaa:not day	dJZC;7
kaa:not debit	3BaS8T
kaa:not dunning	MI6>@a
kaa:not ends	XMUIZ=
kaa:not form	?DHC[Y
kaa:not goeson	ICmG/F
kaa:not if	S=ZX,G
kaa:not insurance	?JvBE,
kaa:not itself	:KaEDS
kaa:not money	NCD_?M
kaa:not must	A96:da
kaa:not new	PJaHT=
kaa:not notice	RL@ID]
kaa:not owed	NJ>GUW
kaa:not paid	s?0@5;
kaa:not pay	AK5RNa
kaa:not premium	pLCGJ3
kaa:not received	1IaC;Q
kaa:not refund	:[Ea?H
kaa:not renew	-Ee@m-
kaa:not send	BL6]QY
kaa:not tell	aCdK1:
kaa:not visit	KLbF7H
kaa:not we	q@CH3E
kaa:not you	E*EbWO
kaa:notice month	IKf<EA
kaa:offer you	CNCKHa
kaa:owed dated	XF9D4T
kaa:owed money	P?FJDY
kaa:owed not	[LWI7H
kaa:owed we	BLKLHc
kaa:owed year	EE7W>c
kaa:owed you	JB@K>h
kaa:paid before	UK=HDa
kaa:paid by	aCXG4H
kaa:paid money	dHDJBF
kaa:paid thanks	?NLNNc
kaa:paid you	@MDKIf
kaa:pay by	XALG=T
kaa:pay debit	TS;IKR
kaa:pay from	LL>NH[
kaa:pay money	WEVS5L
kaa:pay not	KIR?0_
kaa:pay received	FFJNLa
kaa:pay we	aK;V9K
kaa:pay within	:M@KJj
kaa:pay you	OA?GVV
kaa:period month	@LKJFa
kaa:permit debit	AAEMLc
kaa:please pay	fNELF=
kaa:please tell	1KMFUe
kaa:please we	JK=HDc
kaa:please you	OFaXQ:
kaa:premium money	#?UHDu
kaa:premium not	]L>MJL
kaa:premium pay	=GDLNf
kaa:premium we	>IGJJg
kaa:price money	#9cM7W
kaa:price you	aGIB@S
kaa:received thanks	<NNOOd
kaa:received you	>FRX[K
kaa:refund money	JNFOOa
kaa:renew by	BLdKJA
kaa:renew cancel	]LD@KX
kaa:renew if	NOdFN<
kaa:renew itself	BAKY?X
kaa:renew money	:LRhD<
kaa:renew month	CJaY>D
kaa:renew not	KNfEI=
kaa:renew we	>IXcB9
kaa:renew year	GHHLBc
kaa:renew you	+ZOZd2
kaa:rent by	aNGHJD
kaa:rent money	>Tc9[H
kaa:rent month	EL?b;K
kaa:send by	OMSKg7
kaa:send we	SGY@?R
kaa:send you	MC%]M_
kaa:subscri cancel	jHD=G7
kaa:subscri year	aMH]3D
kaa:subscri you	3]8]IU
kaa:tell by	EFQI;f
kaa:tell cancel	DKKg=:
kaa:tell day	GUaDJA
kaa:tell month	;Ee0AF
kaa:tell not	SL4a;S
kaa:tell you	M>L@8c
kaa:thanks you	JDJG@a
kaa:unless can	AOY;f<
kaa:unless cancel	VEU5FT
kaa:unless goeson	WKSh72
kaa:unless if	FIk=E6
kaa:unless renew	KJK^@E
kaa:unless we	OFcQS,
kaa:unless you	ICTV-[
kaa:valid by	DM@KJe
kaa:visit money	aM>NFQ
kaa:visit new	DMdL:G
kaa:visit premium	;MHDWa
kaa:visit you	4HEK6q
kaa:want renew	BM9KdA
kaa:want you	RHNF]?
kaa:we after	;Z[LFD
kaa:we before	TAV72U
kaa:we by	8K]];K
kaa:we can	aFB7XQ
kaa:we cancel	]K=N]5
kaa:we closed	WH;G2e
kaa:we debit	WT+P=[
kaa:we dunning	jG9DW3
kaa:we ends	EL@KCg
kaa:we form	DKaE5a
kaa:we goeson	EKgCa2
kaa:we lateby	YH;I<Q
kaa:we leave	aIN[J3
kaa:we money	NpD]"9
kaa:we month	FKgN?<
kaa:we must	bG@<8Q
kaa:we new	EVJ<I[
kaa:we not	J<W_U?
kaa:we offer	SN]IY6
kaa:we owed	P>MF>[
kaa:we pay	ZDS8a>
kaa:we received	BEF@Ta
kaa:we renew	HL9YHe
kaa:we starts	Q?lJA5
kaa:we subscri	[LTPH?
kaa:we tell	FET5F_
kaa:we thanks	=LIKJe
kaa:we want	KMUZ=M
kaa:we week	INi@F:
kaa:we within	=H<OVV
kaa:we year	EBbN5M
kaa:week before	BKiP:=
kaa:week you	B<NPVU
kaa:within day	4ISJEa
kaa:within you	JG6dKI
kaa:year after	8ELPTR
kaa:year guarantee	IL9NJj
kaa:year money	0FYh9<
kaa:year not	R^K:@Q
kaa:year premium	7J8h9P
kaa:year price	YJF@FX
kaa:year renew	HH@=<h
kaa:year subscri	ZaE<:F
kaa:year unless	BHNP>X
kaa:year you	.;XWEU
kaa:you after	ZC?B?]
kaa:you already	ESK63b
kaa:you amount	TX3TFS
kaa:you apply	ME.O]V
kaa:you before	:SaD@V
kaa:you bill	NIQfEB
kaa:you by	-AIXR]
kaa:you cancel	UP[D3H
kaa:you contract	L?O]IG
kaa:you cut	lE:>]2
kaa:you day	Y:MA7Z
kaa:you debit	NnCGU;
kaa:you ends	?IQXWD
kaa:you form	EFa?_>
kaa:you free	6DZMHP
kaa:you from	gCL@4H
kaa:you goeson	+TO8^a
kaa:you guarantee	[IVQ?H
kaa:you if	)DaGWK
kaa:you instalment	4FWCTW
kaa:you insurance	a;:a:S
kaa:you lateby	K;R:VO
kaa:you leave	2ERiE=
kaa:you money	=JV65j
kaa:you month	#bTRCN
kaa:you must	IHqB>@
kaa:you new	?U@CIj
kaa:you not	BNgQ5G
kaa:you notice	]LYJa1
kaa:you owed	:ZJ=<b
kaa:you paid	DE?A][
kaa:you pay	[6X@:N
kaa:you premium	5TTS:S
kaa:you price	<=Y6H[
kaa:you received	a>G6TH
kaa:you refund	CEDH=i
kaa:you renew	VCaMW5
kaa:you subscri	cIFUR?
kaa:you tell	2AnU6D
kaa:you unless	<FiE=F
kaa:you want	KE@SUT
kaa:you we	?>X[>V
kaa:you week	OH]D<M
kaa:you within	NI?YCV
kaa:you year	=_N['P
kb:after	MJa?7O
kb:amount	ka>>1Q
kb:apply	E5B<Ya
kb:before	a=HO[C
kb:bill	VQ'JFc
kb:born	:E6M=~
kb:by	S>TPZK
kb:can	V;?Uh?
kb:cancel	"-G~R&
kb:closed	;=I=Bx
kb:confirm	5950fa
kb:contract	2@uM5R
kb:cut	K0FF2n
kb:dated	PDJGId
kb:debit	K~A=50
kb:deliver	915@Sq
kb:discount	BN32Rn
kb:dunning	RGE6Fa
kb:ends	NAuE:?
kb:form	A<HEiL
kb:free	;KG6[Y
kb:from	FPEHHf
kb:goeson	:QhQ<C
kb:guarantee	66~-)9
kb:if	WPH^U4
kb:instalment	d[6B3Q
kb:insurance	0?t?3V
kb:itself	<r;YHE
kb:lateby	XAUcR5
kb:leave	DMgmB2
kb:money	ia9F;N
kb:month	LWiN:;
kb:must	gDPZE5
kb:new	;lO?PG
kb:not	N?LiGI
kb:notice	4?2|DX
kb:offer	"G"38~
kb:owed	cO9AVH
kb:paid	U<MA4g
kb:pay	~L3=1R
kb:period	I?YJ;a
kb:permit	1<rEFL
kb:please	lBBFn"
kb:premium	pb,8/M
kb:price	IGF07o
kb:received	8A:NPq
kb:refund	"0O4K~
kb:renew	/TW{)=
kb:rent	UEr?B;
kb:send	-@5Csa
kb:starts	>>E=Ui
kb:subscri	?Jea6F
kb:tell	/CCnWM
kb:thanks	O@0SIa
kb:trial	,Ba;IW
kb:unless	=^B}41
kb:valid	4@r;<N
kb:visit	G:48bc
kb:want	N?aqC/
kb:we	VN=LHa
kb:within	X7HHKS
kb:year	DJgPW8
kb:you	HFhFNO
kbb:after dated	;Y7MBa
kbb:after lateby	9J]E>Q
kbb:after we	2caa8>
kbb:after you	CaX:<P
kbb:already by	;>KV:[
kbb:already from	E^<KHL
kbb:already month	?e@AJN
kbb:already not	;G6F]X
kbb:already paid	7F4GEq
kbb:already period	JLFNLc
kbb:already year	IF?UA_
kbb:already you	X;(KG_
kbb:amount before	cV<?5E
kbb:amount by	f@/4/T
kbb:amount debit	;fKMJG
kbb:amount from	]<YLDD
kbb:amount if	JbKKKA
kbb:amount instalment	;DGLKg
kbb:amount lateby	[BL8;Q
kbb:amount must	gK?D??
kbb:amount not	q2/9/E
kbb:amount owed	c@3C1K
kbb:amount paid	cLHMH?
kbb:amount pay	X@rD75
kbb:amount received	=AJLLf
kbb:amount we	MKRG8Y
kbb:amount you	Db+60^
kbb:apply before	UK@FQN
kbb:apply by	FER:XM
kbb:apply dated	DOHNKd
kbb:apply form	aNPL=I
kbb:apply from	Z;3LGg
kbb:apply renew	9Mf>MD
kbb:apply tell	VLZ6]>
kbb:apply we	>JZ>PU
kbb:apply you	Z@/W@^
kbb:before amount	W_LNM5
kbb:before by	fHN>6L
kbb:before can	PK7;VT
kbb:before debit	>]DKFP
kbb:before ends	NCFV:Z
kbb:before if	aGS8:U
kbb:before money	G[:dC@
kbb:before month	[@]H?A
kbb:before new	YUI]9K
kbb:before not	;XY:=T
kbb:before owed	aMJNIC
kbb:before we	WY4XCE
kbb:before year	WCQ;XD
kbb:before you	yHFIJ/
kbb:bill amount	aWKMN>
kbb:bill by	MC0VWR
kbb:bill dated	HGNHFa
kbb:bill debit	Nm@D@4
kbb:bill ends	F95ECj
kbb:bill from	AKBNJh
kbb:bill if	a_=B:3
kbb:bill money	bM3?AK
kbb:bill not	^F4FCR
kbb:bill owed	?HCI4k
kbb:bill pay	FCEG?a
kbb:bill period	-CLEX]
kbb:bill we	ab=HT5
kbb:bill year	N95d^J
kbb:bill you	YS0ZAO
kbb:born by	JN>^HO
kbb:born dated	HMEMJf
kbb:by after	EJ2EaX
kbb:by amount	p0KHF9
kbb:by before	UK;Dh/
kbb:by contract	]N=MLW
kbb:by dated	kLgKH)
kbb:by day	EE5?Sf
kbb:by debit	>;BKIj
kbb:by ends	FEOb0N
kbb:by from	<IZJ9U
kbb:by if	EL=VE]
kbb:by lateby	LDUK<V
kbb:by owed	.bTH=N
kbb:by pay	^B2@2W
kbb:by permit	;NbJ;O
kbb:by renew	KN?aIJ
kbb:by tell	WK:TTE
kbb:by we	?;J;Rc
kbb:by year	ZL_B>=
kbb:by you	dQM5T;
kbb:can after	9GWJ=X
kbb:can before	YHXLN=
kbb:can bill	DKBJJc
kbb:can by	MARKj3
kbb:can cancel	0F>]l"
kbb:can ends	5I8jRR
kbb:can from	J:UWUG
kbb:can lateby	:Ij@EG
kbb:can leave	cI:e&H
kbb:can money	8BWIVa
kbb:can not	HD>;Kk
kbb:can paid	xK1LA,
kbb:can pay	{G3@<,
kbb:can please	7M>FaS
kbb:can send	/JX>a?
kbb:can tell	UIMH[<
kbb:can trial	EM7M?k
kbb:can visit	:MUK;c
kbb:can you	m;aMJ*
kbb:cancel before	/B;l*K
kbb:cancel by	">#|b-
kbb:cancel can	?IM_T0
kbb:cancel contract	KGk6>?
kbb:cancel day	IML@K[
kbb:cancel ends	8?0OkB
kbb:cancel free	?I;2s+
kbb:cancel from	KKQbI9
kbb:cancel if	^K9X?N
kbb:cancel lateby	9I=m=<
kbb:cancel money	6MNJFj
kbb:cancel month	FV[8AR
kbb:cancel must	<K5l5E
kbb:cancel not	/=7EuG
kbb:cancel tell	FKSm16
kbb:cancel we	ZPV_0;
kbb:cancel you	k>Dh4;
kbb:closed after	ZKhLH2
kbb:closed amount	2IIMKq
kbb:closed by	RBB2XU
kbb:closed day	Q?6FQV
kbb:closed from	QD'EY[
kbb:closed you	THOI@T
kbb:confirm money	<MMNLe
kbb:confirm we	JMDJHe
kbb:confirm you	P@7D^Q
kbb:contract by	%EGaST
kbb:contract can	;JFV;]
kbb:contract cancel	<G[@AQ
kbb:contract closed	CKfF?A
kbb:contract ends	1AX9@a
kbb:contract form	RCHC9a
kbb:contract goeson	KJX>JN
kbb:contract if	b@o2@4
kbb:contract lateby	?N^JEM
kbb:contract money	=JAhQ?
kbb:contract month	8AaPBI
kbb:contract not	<HKW?Y
kbb:contract pay	eK><DJ
kbb:contract period	IMfKL>
kbb:contract rent	;HeS=E
kbb:contract starts	GB,A=y
kbb:contract we	3LKZUW
kbb:contract year	GH}CA%
kbb:contract you	JAwE83
kbb:cut by	WHV@;O
kbb:cut we	4C>DBr
kbb:cut you	]9,>9d
kbb:dated amount	<[EEE_
kbb:dated apply	@NGNLc
kbb:dated bill	1NLNMq
kbb:dated born	HJDLJk
kbb:dated by	cMTG;D
kbb:dated cancel	?J9=<p
kbb:dated debit	VU?J?J
kbb:dated ends	E@fC@E
kbb:dated insurance	IL;KKe
kbb:dated lateby	j9@d81
kbb:dated new	,@iG=K
kbb:dated notice	FMAKJg
kbb:dated owed	l@6DR2
kbb:dated pay	Z=DIDM
kbb:dated premium	VFCJ;S
kbb:dated refund	9KALiA
kbb:dated send	DMDNEg
kbb:dated starts	IM@NKd
kbb:dated tell	5HTPCU
kbb:dated trial	MOFOJa
kbb:dated visit	@KBMaG
kbb:dated we	_K;MGI
kbb:dated you	9PZaGG
kbb:day after	O^VH@@
kbb:day before	[]GA4R
kbb:day by	aAQ>P@
kbb:day ends	+BXH?V
kbb:day from	9G4GX]
kbb:day if	=CND;a
kbb:day not	7I6]c@
kbb:day pay	aD>A:L
kbb:day we	/DPBVX
kbb:day you	=BNAfI
kbb:debit before	3a6F2a
kbb:debit by	I,L0O]
kbb:debit dated	[DbLH;
kbb:debit ends	UBe?>A
kbb:debit from	<MQJFa
kbb:debit if	<Z@Y5Y
kbb:debit insurance	IJ@LJf
kbb:debit leave	57kD?A
kbb:debit money	Wf+a=3
kbb:debit must	LFaD>K
kbb:debit new	6q1HA7
kbb:debit not	86D;bZ
kbb:debit paid	_MUNL?
kbb:debit pay	aa2<2G
kbb:debit period	EJ;KLi
kbb:debit please	gLKIH>
kbb:debit valid	CBdE@E
kbb:debit we	HeXZ5A
kbb:debit year	bW;a>9
kbb:debit you	BpI6[7
kbb:deliver by	:DG>Ei
kbb:deliver you	@F/XaK
kbb:discount by	?ICICd
kbb:discount money	GGQJ?a
kbb:discount you	0aCITW
kbb:dunning by	QHZ7DP
kbb:dunning tell	3KXIVS
kbb:dunning you	UJ?LEa
kbb:ends amount	h@;IFA
kbb:ends by	)IRPQY
kbb:ends contract	4B^b<1
kbb:ends dated	"@pA<B
kbb:ends day	NC_a?>
kbb:ends from	7CVJCT
kbb:ends if	NCXS7K
kbb:ends insurance	KMrMN.
kbb:ends money	K;ENGa
kbb:ends not	a90>>g
kbb:ends pay	Wn6LH.
kbb:ends valid	BIPH?T
kbb:ends we	:ASU6a
kbb:ends year	<Z[W>>
kbb:ends you	aJFWFF
kbb:form before	/F[8VM
kbb:form by	5A&YgO
kbb:form dated	FK@KEa
kbb:form ends	aJAJHR
kbb:form if	AXgDI7
kbb:form money	xWOD'*
kbb:form month	EGgFE>
kbb:form not	LJF;YU
kbb:form owed	YLGKa2
kbb:form pay	/E=Mak
kbb:form permit	<MHH3d
kbb:form send	;Lb>SG
kbb:form we	THaW3I
kbb:form you	":s.g.
kbb:free by	H<)R_S
kbb:free cancel	?C.,cU
kbb:free deliver	KN9NFg
kbb:free ends	IL@NIc
kbb:free if	;M;DRa
kbb:free month	hR?E?B
kbb:free you	UOe?,>
kbb:from already	*<TKbD
kbb:from bill	S_MNN@
kbb:from by	E@MYNT
kbb:from closed	FOLOLa
kbb:from ends	<KaIKL
kbb:from lateby	:JaLY?
kbb:from money	"cNH8a
kbb:from month	bL]NE7
kbb:from not	8bMa[1
kbb:from we	X:Z6FH
kbb:from you	lZ=QL2
kbb:goeson by	F:n9,H
kbb:goeson from	8G]IVH
kbb:goeson money	Um;JH7
kbb:goeson month	4dUP<E
kbb:goeson not	Lad>;>
kbb:goeson tell	FM?aBN
kbb:goeson we	VKLg?8
kbb:goeson year	UGT>^B
kbb:goeson you	E9Xfa1
kbb:guarantee by	):o0'F
kbb:guarantee ends	FJbMK?
kbb:guarantee year	>GUI?V
kbb:guarantee you	:NlES7
kbb:if already	UU-I4^
kbb:if amount	qJ=G@0
kbb:if before	X?3?IX
kbb:if by	[90YUG
kbb:if can	h?SCW3
kbb:if cut	GNAKHd
kbb:if debit	Uh6A:3
kbb:if discount	=c=MIG
kbb:if ends	7JbH_=
kbb:if form	4<bS>L
kbb:if from	=aJG;M
kbb:if lateby	?Ob;9E
kbb:if leave	EII^=Y
kbb:if money	tZ3300
kbb:if not	F<TjP7
kbb:if owed	TA2[8Y
kbb:if paid	dF=F<E
kbb:if pay	I:I?bP
kbb:if received	gJ>WU1
kbb:if renew	,^?N)f
kbb:if starts	>7^H;M
kbb:if tell	9B>VcJ
kbb:if visit	:JDM_Q
kbb:if want	?NnEQ2
kbb:if we	i@WPI6
kbb:if year	0BVc3I
kbb:if you	9R@^]I
kbb:instalment bill	=eCNM?
kbb:instalment by	Z<Q;OG
kbb:instalment ends	PTFI>U
kbb:instalment if	aS7C?K
kbb:instalment money	|;4JF:
kbb:instalment not	Q@KC;^
kbb:instalment owed	EPBJ8_
kbb:instalment premium	@LMONd
kbb:instalment year	6NFOOg
kbb:instalment you	TIiD@>
kbb:insurance by	FWi6S9
kbb:insurance cancel	[GbU;,
kbb:insurance dated	9HCIDg
kbb:insurance ends	3EuA>:
kbb:insurance from	J?aE<H
kbb:insurance goeson	:eGNNG
kbb:insurance if	i63J9a
kbb:insurance leave	1CY;8T
kbb:insurance must	4M?>9o
kbb:insurance not	[FS=[?
kbb:insurance paid	UK7GCY
kbb:insurance pay	9KHMJh
kbb:insurance period	AGhCGB
kbb:insurance permit	HN<OMf
kbb:insurance renew	A4;U6l
kbb:insurance starts	AH:G<j
kbb:insurance tell	9KaK;H
kbb:insurance year	hSPB@;
kbb:insurance you	BEdL/G
kbb:itself from	2^EGYP
kbb:itself lateby	CJA:k5
kbb:itself renew	)TAj>I
kbb:itself we	=W=ABW
kbb:itself you	<;>[=j
kbb:lateby bill	4KX?=^
kbb:lateby by	bLZ,:D
kbb:lateby cancel	2A3o49
kbb:lateby dated	gARFg"
kbb:lateby day	F/_YZ>
kbb:lateby debit	6K;@R]
kbb:lateby instalment	@U=JB_
kbb:lateby money	TgUHJ+
kbb:lateby month	*baO4T
kbb:lateby owed	9i>MA@
kbb:lateby pay	d.28:P
kbb:lateby premium	[^8KE<
kbb:lateby send	aH>[>M
kbb:lateby trial	JGUK@U
kbb:lateby visit	=GUINR
kbb:lateby we	:XH7aM
kbb:lateby year	^ER@R=
kbb:lateby you	IKWY%M
kbb:leave after	;ERGCV
kbb:leave closed	ALjLI6
kbb:leave ends	UJZRX.
kbb:leave from	TH+GZb
kbb:leave starts	=J[KEO
kbb:leave tell	ENGp/C
kbb:leave we	F:-aLZ
kbb:leave you	ii8Q02
kbb:money after	RbDNM<
kbb:money already	Ji?ID<
kbb:money before	YVC:2O
kbb:money bill	kQ@MK5
kbb:money by	fGHA:L
kbb:money can	oETG9.
kbb:money dated	aG:MLV
kbb:money debit	,eBH4Z
kbb:money dunning	RKGN@[
kbb:money ends	ccNFB+
kbb:money form	IEDL<c
kbb:money from	[V%O>L
kbb:money if	MY)aLG
kbb:money instalment	LcMCEC
kbb:money itself	7cHMIL
kbb:money lateby	h?544H
kbb:money month	EgNC<F
kbb:money must	~C<L--
kbb:money new	D:<aFS
kbb:money not	r:'%3G
kbb:money owed	a<>IRK
kbb:money paid	5KWIGf
kbb:money pay	@X@FBb
kbb:money please	jG?D3E
kbb:money price	GDDM@a
kbb:money received	M9>E;a
kbb:money refund	U?_Ge1
kbb:money send	PBWG1Y
kbb:money starts	g6HOM=
kbb:money subscri	cZ>LJ:
kbb:money tell	H[:C>X
kbb:money want	d@EJ?F
kbb:money we	^IK>BL
kbb:money week	^U5XHA
kbb:money within	ALCMCc
kbb:money year	?aWA;L
kbb:money you	QM4O&b
kbb:month amount	W>BHHS
kbb:month before	,JhXC.
kbb:month by	NBc96J
kbb:month debit	La;EHL
kbb:month ends	Q6h@9@
kbb:month free	AL@NAh
kbb:month from	BVGA3^
kbb:month if	U8QSVD
kbb:month instalment	CHKMNb
kbb:month lateby	O4b;]>
kbb:month leave	[;lJJ0
kbb:month money	JP.EE_
kbb:month new	PRCH9X
kbb:month not	1XZDa;
kbb:month notice	7GRWZG
kbb:month owed	5==Jad
kbb:month pay	<G@H?i
kbb:month premium	YQ8JGP
kbb:month rent	^^>MG.
kbb:month starts	XXQB>E
kbb:month tell	a]/X=H
kbb:month we	]^d423
kbb:month you	MRVbF;
kbb:must apply	;MXG[L
kbb:must before	e>[+9B
kbb:must by	G<PaX<
kbb:must cancel	=NTOYK
kbb:must dunning	NK7DcK
kbb:must ends	.FGT+k
kbb:must form	0M[aT3
kbb:must from	JKMW8S
kbb:must lateby	XV6MU;
kbb:must money	~A=><#
kbb:must month	>M6f:R
kbb:must not	/dL-Ng
kbb:must paid	lJ9KC:
kbb:must pay	aB7<,R
kbb:must please	IMeC2N
kbb:must received	]F7IY@
kbb:must refund	tJ2C17
kbb:must send	YK6BJS
kbb:must tell	3HI]NR
kbb:must we	U;K]IG
kbb:must you	S:WJTC
kbb:new amount	0^@IFY
kbb:new before	E?QSQN
kbb:new bill	TaU?2E
kbb:new by	C4a/UM
kbb:new can	4Da?2^
kbb:new closed	MKBNEe
kbb:new day	ZV2E4Q
kbb:new debit	;q2;R8
kbb:new deliver	8FNH6k
kbb:new ends	Y0V@8K
kbb:new from	F>9I>q
kbb:new if	NUX>,W
kbb:new instalment	Uc(F:H
kbb:new lateby	M?g7[*
kbb:new money	M^2]6H
kbb:new month	c@[KF;
kbb:new must	=Ea=R?
kbb:new owed	-P^;[H
kbb:new pay	dB,CLH
kbb:new permit	8EnG4?
kbb:new premium	4oALL7
kbb:new price	DVHD7[
kbb:new renew	NYRCX?
kbb:new rent	JXBB4Z
kbb:new starts	:CfH5J
kbb:new subscri	4iHZ=@
kbb:new trial	7>hEP4
kbb:new visit	79:GcR
kbb:new we	=S6E4k
kbb:new year	3M9dTK
kbb:new you	@_RXJG
kbb:not after	T?]=1F
kbb:not already	[K2^SK
kbb:not amount	gMEJG<
kbb:not apply	:W@P;d
kbb:not before	L>PUHO
kbb:not bill	YG9ZDN
kbb:not by	h;KXH9
kbb:not can	KE>CZ]
kbb:not cancel	<9eN*O
kbb:not closed	6EdE9K
kbb:not contract	?I[VDI
kbb:not cut	a>K:<S
kbb:not day	3HM?V^
kbb:not deliver	SNEa?N
kbb:not dunning	ZM9KC[
kbb:not ends	PCa@TC
kbb:not form	9^Ia^3
kbb:not from	GWI8._
kbb:not goeson	TSQlI(
kbb:not if	E;IT_T
kbb:not insurance	kITEA2
kbb:not lateby	[>:a9I
kbb:not money	5h8P7^
kbb:not must	#;@MXn
kbb:not new	6CfZ/G
kbb:not paid	yA]42-
kbb:not pay	aJP13Q
kbb:not please	DL>[?a
kbb:not premium	PH9B?^
kbb:not price	WG6D_E
kbb:not renew	+G]b/D
kbb:not send	@K:@Ya
kbb:not subscri	cT<[G:
kbb:not tell	"@Nam.
kbb:not valid	9I^G@O
kbb:not visit	2J;GNk
kbb:not want	"U&~"]
kbb:not we	eXMMQ2
kbb:not week	;aWFW@
kbb:not year	5:4;ac
kbb:not you	2LMla9
kbb:notice by	>L9q46
kbb:notice dated	CLBCHl
kbb:notice must	.MM]e0
kbb:notice rent	7NaGJ^
kbb:notice tell	6MPY@c
kbb:notice you	KF[75S
kbb:offer by	6C16Uf
kbb:offer ends	7@:D@m
kbb:offer from	M_@NIG
kbb:offer valid	?H#@:}
kbb:offer you	EMJL@[
kbb:owed after	MKFF>Y
kbb:owed amount	uO;@94
kbb:owed before	EEbC,T
kbb:owed by	aUXEC;
kbb:owed dated	kO7FI>
kbb:owed debit	ZLaMG:
kbb:owed ends	MaVE<?
kbb:owed from	W<<H6X
kbb:owed if	TCJB7]
kbb:owed instalment	Y]@LAA
kbb:owed lateby	CKCKDc
kbb:owed leave	:QGHE_
kbb:owed money	XC;B9[
kbb:owed new	aiFOJ1
kbb:owed not	BHZ@Ca
kbb:owed paid	?NIOMc
kbb:owed pay	aPCF?G
kbb:owed received	?=DNKl
kbb:owed refund	7FIL>o
kbb:owed renew	?FWCAP
kbb:owed we	VgHQS6
kbb:owed you	MV7@TT
kbb:paid after	YJ;GFP
kbb:paid before	qD5>5<
kbb:paid by	bKM?6L
kbb:paid debit	8O?KFa
kbb:paid ends	3L8NJt
kbb:paid money	DC?MEf
kbb:paid not	gIQJJ;
kbb:paid owed	3BILFo
kbb:paid pay	5FJNLl
kbb:paid thanks	@NLONb
kbb:paid we	FH@J9e
kbb:paid within	wLAMC)
kbb:paid you	EOL>5d
kbb:pay amount	^K@>9O
kbb:pay before	d@.8%S
kbb:pay bill	_LJF@I
kbb:pay by	sB=@1L
kbb:pay dated	D<:HEb
kbb:pay day	kCEJB9
kbb:pay debit	3v;HD2
kbb:pay ends	<3UH@d
kbb:pay form	tGSHU(
kbb:pay from	H[:KEW
kbb:pay if	lOX776
kbb:pay instalment	~AJMK"
kbb:pay insurance	*=cLRT
kbb:pay lateby	[:-BIU
kbb:pay leave	HWcKH?
kbb:pay must	f>7.(M
kbb:pay not	e='.'X
kbb:pay owed	VN<G2T
kbb:pay period	CK:JKh
kbb:pay please	kL?>8B
kbb:pay received	+@JJH|
kbb:pay rent	bK:HBI
kbb:pay starts	Be7LQG
kbb:pay subscri	_I3^:>
kbb:pay tell	eL?6UF
kbb:pay we	o1+3-G
kbb:pay year	TB=D<[
kbb:pay you	XL"43i
kbb:period already	aI*IFM
kbb:period bill	;I4JDx
kbb:period by	a?NK8N
kbb:period if	WOaV66
kbb:period insurance	9BhFEA
kbb:period money	C8=DIe
kbb:period month	<GYH_B
kbb:period owed	dJLMH@
kbb:period starts	9E9A@t
kbb:period we	FKIL?c
kbb:permit by	BDb=a;
kbb:permit cancel	INaILB
kbb:permit dated	FM=KCf
kbb:permit ends	2BVQ/V
kbb:permit from	>HVJZG
kbb:permit must	4JjA5J
kbb:permit not	KJ_<Y:
kbb:permit owed	3HkG1P
kbb:permit period	<JVJJV
kbb:permit premium	_F;FEM
kbb:permit valid	FIkI@9
kbb:permit year	<JUY=N
kbb:permit you	;Cs?C:
kbb:please bill	AY>B9d
kbb:please by	R?ETe"
kbb:please form	BI?@f@
kbb:please lateby	^MXF==
kbb:please money	tC<E46
kbb:please not	5C^YJX
kbb:please owed	OLLM@a
kbb:please pay	~GDF4&
kbb:please send	dF0Pc)
kbb:please tell	.VI5_T
kbb:please visit	EJXF5^
kbb:please you	L6H*w;
kbb:premium before	VLE@AU
kbb:premium by	S>;5F_
kbb:premium from	J>=C?j
kbb:premium if	5iCIBE
kbb:premium insurance	CZ@LIY
kbb:premium money	^^*ABG
kbb:premium month	aIBKJE
kbb:premium must	hJ<F6B
kbb:premium new	Wf1[8B
kbb:premium not	_I?BAP
kbb:premium owed	K7BD*b
kbb:premium paid	gI>LF?
kbb:premium period	VVNF@L
kbb:premium received	aK8JFG
kbb:premium tell	@LMONd
kbb:premium we	E_@G>V
kbb:premium year	PVL?AM
kbb:premium you	XTCG?M
kbb:price by	B8L6Gb
kbb:price from	IF?[FV
kbb:price guarantee	<GW>=R
kbb:price if	]>.<6c
kbb:price money	?YF<5c
kbb:price new	<FEKDh
kbb:price owed	g@=M9A
kbb:price paid	cOKNC?
kbb:price you	KBM@>^
kbb:received after	SB<HES
kbb:received before	LH/[4Y
kbb:received by	_CBH[=
kbb:received ends	5aKJGW
kbb:received from	+]_HaA
kbb:received money	;?ECCn
kbb:received not	bH<S5K
kbb:received owed	DM=LGh
kbb:received premium	.CLKJr
kbb:received tell	NJ@AAa
kbb:received thanks	iKJMJ9
kbb:received we	XI3]a5
kbb:received you	F96U;l
kbb:refund amount	WAEG=T
kbb:refund bill	9ORNEZ
kbb:refund by	[K=J8Q
kbb:refund debit	UE4LIW
kbb:refund money	:4UBBg
kbb:refund you	"9JA:|
kbb:renew before	4HbEGJ
kbb:renew by	?<W^9E
kbb:renew contract	BIMJFa
kbb:renew dated	:D_:DH
kbb:renew from	XDCa<J
kbb:renew if	^^M;F@
kbb:renew itself	2VNT8X
kbb:renew money	GIIdG;
kbb:renew month	O@He;K
kbb:renew not	=D=d>V
kbb:renew tell	JLDe7Y
kbb:renew unless	BJT^B3
kbb:renew we	TA@]W:
kbb:renew year	>j=i;*
kbb:renew you	:JSkN;
kbb:rent before	ICa><I
kbb:rent by	8Bj.XF
kbb:rent cancel	EJeGH>
kbb:rent ends	I7^D<L
kbb:rent free	>IYLJT
kbb:rent goeson	HMjJI5
kbb:rent if	ZNK]7B
kbb:rent leave	UHaCC@
kbb:rent money	bZAH@<
kbb:rent month	6@a>YI
kbb:rent must	KM=@Bd
kbb:rent not	_D=a5B
kbb:rent owed	c@4INE
kbb:rent pay	g>;J;E
kbb:rent starts	JGDD=e
kbb:rent we	5Z2KAl
kbb:rent year	*YmHC=
kbb:rent you	Z=kV24
kbb:send before	BEJ:VT
kbb:send by	EC5FmE
kbb:send ends	IKAKEa
kbb:send form	:F_NWG
kbb:send lateby	NI?aOJ
kbb:send money	ZS?H*R
kbb:send owed	1?AKZa
kbb:send pay	fHLK>B
kbb:send we	J@]Rb+
kbb:send year	SL:EHa
kbb:send you	AM*9dZ
kbb:starts amount	=KNOOc
kbb:starts by	NDgD1F
kbb:starts dated	@HGKAe
kbb:starts ends	;HsIF-
kbb:starts from	8GdE<C
kbb:starts month	WWQK<L
kbb:starts you	2ENV9^
kbb:subscri before	6G@?Wb
kbb:subscri cancel	<>X[:Q
kbb:subscri dated	>J:GJm
kbb:subscri goeson	^C]R@9
kbb:subscri if	L?HS?a
kbb:subscri insurance	KMaLNA
kbb:subscri lateby	/BEk<T
kbb:subscri leave	3=G?Ta
kbb:subscri money	^fRVA.
kbb:subscri month	K:]XBA
kbb:subscri not	^<Eg(=
kbb:subscri owed	KaLH=H
kbb:subscri paid	bDhFK0
kbb:subscri renew	*VFUNX
kbb:subscri valid	CMaKGC
kbb:subscri want	QL4aCO
kbb:subscri we	QG7=N]
kbb:subscri year	@ETIZK
kbb:subscri you	S7aJa@
kbb:tell already	?GNO>]
kbb:tell amount	CFS=IZ
kbb:tell before	F=;^QQ
kbb:tell by	'AJa[H
kbb:tell can	^N?@^;
kbb:tell cancel	ELSWN?
kbb:tell contract	9L8G=s
kbb:tell dated	;J8E=s
kbb:tell ends	g9DA:H
kbb:tell from	P=LY_:
kbb:tell if	;<9X.m
kbb:tell insurance	JOdHN@
kbb:tell lateby	-BS_KF
kbb:tell must	,J/qO?
kbb:tell not	(EBhHZ
kbb:tell notice	;N:h:F
kbb:tell pay	jEFXC7
kbb:tell permit	?H.YCm
kbb:tell send	VHX?5T
kbb:tell we	,GCje,
kbb:tell year	ED^LX?
kbb:tell you	F:RGVV
kbb:thanks money	eNOOO;
kbb:thanks you	VA1DUW
kbb:trial by	:JaBIH
kbb:trial from	KN:MBh
kbb:trial owed	AG]KZ3
kbb:trial premium	BFjKH8
kbb:unless cancel	IWH_C>
kbb:unless if	ILCaHG
kbb:unless we	HW<VaE
kbb:unless you	SG5h;A
kbb:valid already	CKdLJ?
kbb:valid by	DDa;>S
kbb:valid from	SCUG=O
kbb:valid month	HKcNAB
kbb:valid you	LIlH>8
kbb:visit before	TL4D5d
kbb:visit by	XCD6VK
kbb:visit from	FKML@e
kbb:visit if	OG?CZM
kbb:visit lateby	?KNBaL
kbb:visit pay	rIFDH/
kbb:visit premium	cHCHAJ
kbb:visit we	6JYGHc
kbb:visit you	OR,<M^
kbb:want by	WA@Jj1
kbb:want goeson	:EjM74
kbb:want if	QJ;Vf2
kbb:want leave	/TAmE>
kbb:want money	eEEG<D
kbb:want must	8Mj;L>
kbb:want not	,YDo2P
kbb:want pay	pK?E>3
kbb:want renew	MMOg5F
kbb:want tell	.GR[PI
kbb:want we	[BOa/L
kbb:want you	K?aaI)
kbb:we after	c>CB.P
kbb:we already	Y]9I<N
kbb:we amount	UX.97S
kbb:we before	N@/TbI
kbb:we bill	OV<H@W
kbb:we by	JH?WWJ
kbb:we cancel	k2[+7C
kbb:we closed	NI7HSa
kbb:we confirm	TDWH;N
kbb:we contract	8@gB:I
kbb:we cut	HB6IBh
kbb:we dated	UK@L>X
kbb:we debit	[dHNE)
kbb:we deliver	BKE]aG
kbb:we ends	h4B90W
kbb:we form	.FWG^M
kbb:we free	FLIM@g
kbb:we from	Pa,?2V
kbb:we goeson	4g]T].
kbb:we if	VgH87J
kbb:we instalment	SSbLF6
kbb:we insurance	7K2J]c
kbb:we leave	Z2>.3f
kbb:we money	QVIB8O
kbb:we month	C9X8,b
kbb:we must	cKDmN%
kbb:we new	gD?O>H
kbb:we not	81cMOY
kbb:we notice	7MYc:M
kbb:we offer	MNCOJb
kbb:we owed	QZ=KIN
kbb:we pay	"2@?D~
kbb:we permit	>KDIT^
kbb:we please	w?DP?*
kbb:we price	GE<HaR
kbb:we refund	.=aBC_
kbb:we renew	L@Fm5B
kbb:we rent	2EUCYO
kbb:we send	*DG76~
kbb:we starts	N?0H[S
kbb:we subscri	.BVVZK
kbb:we tell	(FPaAa
kbb:we valid	:ZK=^L
kbb:we visit	h@MEN@
kbb:we want	SLMC8X
kbb:we week	YG=J=Z
kbb:we within	gKDH<A
kbb:we year	Y@aA/F
kbb:week before	]Ie72;
kbb:week by	QF1?P_
kbb:week from	IJELDi
kbb:week starts	:FOHRY
kbb:week you	jb8F:5
kbb:within by	MH@FaN
kbb:within day	KEWF<P
kbb:within we	dKANKC
kbb:within week	aK?D5R
kbb:year before	9:,RfP
kbb:year by	Q8b?S:
kbb:year debit	SbBLGA
kbb:year ends	IBhC>F
kbb:year from	G7a@TM
kbb:year goeson	GVeJL9
kbb:year guarantee	:EqHY/
kbb:year if	/7Le._
kbb:year instalment	aJ>KFQ
kbb:year insurance	=QCHBc
kbb:year lateby	;MdHa6
kbb:year leave	?FRA7^
kbb:year money	lgGL0&
kbb:year new	SCUHb2
kbb:year not	;JXb>?
kbb:year owed	cDTGT2
kbb:year paid	HMcMJC
kbb:year premium	^T;GCM
kbb:year price	Za[IG6
kbb:year rent	4]=E=Z
kbb:year subscri	YVTQc*
kbb:year tell	II1SCe
kbb:year unless	KL9fEB
kbb:year visit	AH<KYR
kbb:year we	][%8]A
kbb:year you	5Y^c@=
kbb:you after	J=gA5N
kbb:you already	P:7NOb
kbb:you amount	eNh642
kbb:you apply	4AQ=aT
kbb:you before	REJ8cF
kbb:you bill	kQ<OL;
kbb:you born	LLZJ<P
kbb:you by	I>URUL
kbb:you can	>>?fWQ
kbb:you cancel	7@4z:I
kbb:you closed	K@JR-^
kbb:you confirm	<FNFL[
kbb:you contract	S?^Y-K
kbb:you cut	O;MDPW
kbb:you dated	U<aOFC
kbb:you day	CXH7WQ
kbb:you debit	FeZO6B
kbb:you deliver	2;^5NT
kbb:you discount	HCaF7N
kbb:you ends	X8oAM/
kbb:you form	@RbCFP
kbb:you free	TOn6>6
kbb:you from	][4@<Z
kbb:you goeson	DLk0EB
kbb:you guarantee	5:S;;^
kbb:you if	ENH=1j
kbb:you instalment	VV[A8G
kbb:you insurance	M7cE,R
kbb:you itself	"YEP_P
kbb:you lateby	UXYHL@
kbb:you leave	EHjU6>
kbb:you money	AU;=@l
kbb:you month	?A[MTP
kbb:you must	R[PGb1
kbb:you new	Jh,?fD
kbb:you not	(SUbKI
kbb:you notice	/I>oS>
kbb:you offer	>Z.D@d
kbb:you owed	OKJ@C[
kbb:you paid	(SIF0x
kbb:you pay	qEO>1C
kbb:you period	==l^4@
kbb:you permit	2FlHV=
kbb:you please	O<KPb?
kbb:you premium	cgDG.=
kbb:you price	^>Z73G
kbb:you received	=WWLWI
kbb:you refund	0>H6)x
kbb:you rent	d+a>9H
kbb:you send	>F"I_a
kbb:you starts	-L"?Vh
kbb:you tell	JJK^X=
kbb:you trial	X=mA63
kbb:you valid	;GhOS7
kbb:you visit	UI.6]U
kbb:you want	P<a_T"
kbb:you we	5DfNVH
kbb:you week	c<T<LA
kbb:you within	=FUA4f
kbb:you year	LJhJT8
kf:after	[Kbp8'
kf:already	_L>YKH
kf:amount	KK?IBa
kf:apply	4EaOOU
kf:before	DRa>QJ
kf:bill	RS;LE[
kf:born	MBJF@b
kf:can	VJV?a?
kf:cancel	SRXDy"
kf:closed	VA9SMY
kf:confirm	DMTX*Z
kf:contract	OU0W/l
kf:cut	dA?8=a
kf:day	:IZGSR
kf:debit	9j[OFF
kf:deliver	JRH/YS
kf:discount	SP3=U]
kf:dunning	y9B/2M
kf:free	K1FDgL
kf:from	<EYWJS
kf:goeson	>PhbA<
kf:guarantee	[NV=PB
kf:if	aOVIW6
kf:insurance	PZa:-M
kf:itself	9X_<PJ
kf:month	MGlW2?
kf:must	7HTLaL
kf:new	9Ffc7N
kf:not	GRgOBH
kf:notice	5OnHBC
kf:offer	B;AQDh
kf:owed	TB&PEq
kf:paid	O59B=o
kf:pay	aU;FAV
kf:permit	W;W:XH
kf:please	P@Q:^P
kf:received	D9M<Qb
kf:refund	'FRSKf
kf:renew	*H{MH8
kf:send	MZG=?Y
kf:starts	aFNGGI
kf:subscri	CDGc@Y
kf:tell	4LVIXU
kf:thanks	QK/DT^
kf:trial	RLZ?HK
kf:unless	R7dXM7
kf:valid	=>DSGg
kf:visit	GKG<N[
kf:want	H_fB;<
kf:week	3B^DOX
kf:year	=NUaCP
kf:you	<QVKMa
kk: {D} 	C<L:Hp
kk: {D} after	39I;5n
kk: {D} already	;F;FQa
kk: {D} amount	.FCHDs
kk: {D} before	3B/DX[
kk: {D} by	Q:H>aK
kk: {D} by you	:MJNDj
kk: {D} closed	V<,?SV
kk: {D} closed we	@C@HWP
kk: {D} day	A>C@*m
kk: {D} ends	EGRG=a
kk: {D} from	H5%;7r
kk: {D} goeson	WG:F:[
kk: {D} if	SE2ESX
kk: {D} if you	^AG;QG
kk: {D} insurance	>DQE?[
kk: {D} lateby	SB9B0_
kk: {D} lateby trial	CDfG>=
kk: {D} money	jIS=/?
kk: {D} money closed	gHLKI<
kk: {D} money from	9JINBk
kk: {D} money owed	dAEKJA
kk: {D} money paid	"HJLL~
kk: {D} money we	<MFOIk
kk: {D} money you	:c@GFF
kk: {D} month	W=2F@^
kk: {D} new	BH9L=l
kk: {D} not	V?"5"o
kk: {D} paid	)IBIEy
kk: {D} pay	NE>E?a
kk: {D} permit	661B:q
kk: {D} premium	/@aC;]
kk: {D} received	5H>HAo
kk: {D} tell	DIAE>i
kk: {D} thanks you	6J=KJq
kk: {D} visit	=G:JWT
kk: {D} we	%1E>Co
kk: {D} we money	]i4>?3
kk: {D} we you	3B*HSg
kk: {D} year	XAZ<HE
kk: {D} you	Q)&+sG
kk: {D} you before	@L]MCN
kk: {D} you can	<O7a]K
kk: {D} you from	AI=KAl
kk: {D} you money	YY>KBI
kk: {D} you not	DMSI@[
kk: {D} you received	GKEJ>f
kk: {D} you we	<F7@Wa
kk:after {D} 	a1H;NN
kk:already {D} 	&1"3I~
kk:amount before {D} 	XY@DAH
kk:amount by {D} 	o;8=4C
kk:amount lateby {D} 	aMJLFC
kk:amount money {D} 	bC8JIF
kk:amount money {D} money	;6KLMk
kk:amount owed {D} 	_J@L:L
kk:amount {D} 	"R5D<s
kk:amount {D} money	,=ALLy
kk:apply by {D} 	GHM>aM
kk:apply from {D} 	IJANIf
kk:apply {D} 	;I:I7u
kk:before by {D} 	_JS?9O
kk:before ends {D} 	9HA=Gg
kk:before not {D} 	?O^GFT
kk:before we {D} 	V]8;WA
kk:before you {D} 	aZJH5?
kk:before {D} 	:(iS]1
kk:before {D} money	:FHLZ]
kk:bill by {D} 	YE5XPK
kk:bill dated {D} dated owed	AOOOOa
kk:bill ends {D} 	V>:IEX
kk:bill from {D} 	ILEOLa
kk:bill owed {D} 	MJGK9Z
kk:bill period {D} 	:JJEaS
kk:bill you {D} 	>P;IPf
kk:bill {D} 	"B=DNx
kk:born {D} 	=?8C9z
kk:by already {D} 	J1KQOU
kk:by before {D} 	[MBJd4
kk:by dated {D} 	eM^MJ4
kk:by day {D} 	8MEL^[
kk:by debit {D} 	=EENNg
kk:by debit {D} money	7JNNNi
kk:by ends {D} 	YI@G=a
kk:by from {D} 	EKaMED
kk:by lateby {D} 	NG_D1U
kk:by owed {D} 	<^KLAL
kk:by owed {D} money	GaONK9
kk:by we {D} 	Q>YH?R
kk:by you {D} 	gP6H5C
kk:by {D} 	@5P&Bn
kk:by {D} closed	FM9HAe
kk:by {D} free	?KMH4g
kk:by {D} if you	bK=BO6
kk:by {D} money	V=1B9T
kk:by {D} not	QHaRM<
kk:by {D} please	?J=HjE
kk:by {D} we	2F3<Sn
kk:by {D} you	M@4Y%i
kk:by {D} you can	MKKXX@
kk:can after {D} 	9GWJ=X
kk:can by {D} 	FBRVa9
kk:can from {D} 	7FPE(d
kk:can you {D} 	aHLK;M
kk:can {D} 	8<1<>t
kk:cancel before {D} 	BGUJ8[
kk:cancel by {D} 	+?5na0
kk:cancel by {D} you insurance	DODdBG
kk:cancel from {D} 	MLbIM?
kk:cancel lateby {D} 	AL?fBC
kk:cancel you {D} 	FJ;IGh
kk:cancel {D} 	46ZV3N
kk:closed amount {D} 	CLMNLc
kk:closed by {D} 	GBK3TV
kk:closed day {D} 	V@9GUN
kk:closed from {D} 	IG;K?q
kk:closed {D} 	%8<<Cy
kk:closed {D} by	LNIN?e
kk:confirm you {D} 	IF>Jf>
kk:contract by {D} 	2GMM(d
kk:contract dated {D} 	KMAMKa
kk:contract ends {D} 	5BKBC_
kk:contract ends {D} if renew	MMqHM,
kk:contract form {D} 	UF0G;b
kk:contract {D} 	/7[,/]
kk:contract {D} renew year	ONjGO:
kk:cut you {D} 	_>8EBM
kk:cut {D} 	1>6C0{
kk:dated amount {D} 	3?KIIo
kk:dated born {D} 	HJDLJk
kk:dated by {D} 	GNpLD/
kk:dated debit {D} 	JZ@KAM
kk:dated ends {D} 	ZB_DB;
kk:dated lateby {D} 	hG/S=A
kk:dated not {D} 	eMGMC>
kk:dated notice {D} 	FMAKJg
kk:dated owed {D} 	kE9FU,
kk:dated premium {D} 	WGCK<R
kk:dated refund {D} 	@LBMi9
kk:dated send {D} 	DMDNEg
kk:dated tell {D} 	BK=IHl
kk:dated trial {D} 	MOFOJa
kk:dated visit {D} 	BLAMbE
kk:dated you {D} 	5E5bBM
kk:dated {D} 	9A*CD~
kk:dated {D} amount money	<J_LHH
kk:dated {D} dated	?MFMIi
kk:dated {D} pay	8NHNKk
kk:day before {D} 	M_BG@N
kk:day ends {D} 	;EMIAZ
kk:day pay {D} 	qJHNG0
kk:day you {D} 	8FBKY]
kk:day {D} 	"F"9Ly
kk:debit before {D} 	;]7H5a
kk:debit by {D} 	O1F9C_
kk:debit ends {D} 	<4hGAD
kk:debit from {D} 	A@=NJm
kk:debit money {D} 	Jn9GG7
kk:debit new {D} 	>hCID9
kk:debit year {D} money	gIAMH>
kk:debit you {D} 	aa,@RB
kk:debit {D} 	^dB6)8
kk:deliver by {D} 	?E8AMe
kk:deliver {D} 	">)<Ln
kk:dunning {D} 	OS,A)e
kk:ends amount {D} 	aHAKJE
kk:ends by {D} 	67PPSV
kk:ends by {D} renew month	NOjIN8
kk:ends by {D} renew year	NOaHM?
kk:ends contract {D} 	>Ca]C1
kk:ends dated {D} 	3AmA@:
kk:ends day {D} 	HIc]B=
kk:ends from {D} 	9CaKEK
kk:ends insurance {D} 	KMoMN1
kk:ends valid {D} 	BIPH?T
kk:ends year {D} 	=aREBK
kk:ends you {D} 	hRM65;
kk:ends {D} 	OD]4&M
kk:ends {D} money	p7.JF8
kk:form before {D} 	4HS<ZP
kk:form by {D} 	9A(;cY
kk:form by {D} if you	VL<_;L
kk:form you {D} 	6IaEX@
kk:form {D} 	I6-7P_
kk:free by {D} 	(@8V[U
kk:free {D} 	59AC^M
kk:from already {D} 	2?:NeJ
kk:from by {D} 	<DOTYR
kk:from closed {D} 	FOLOLa
kk:from money {D} 	<EIN=n
kk:from you {D} 	ZcAA4A
kk:from you {D} money	[_HNK:
kk:from you {D} you	aBGLCG
kk:from {D} 	F9"EWu
kk:from {D} money	Y:?IFN
kk:from {D} new	MF=JJg
kk:from {D} we	GJELEc
kk:from {D} we money	[eAKJ2
kk:from {D} you	B58?.y
kk:from {D} you subscri	AEK@@a
kk:from {D} you we	II1J;w
kk:goeson by {D} 	DBa3+V
kk:goeson {D} 	*.;QKn
kk:guarantee by {D} 	/:e4,N
kk:guarantee ends {D} 	JLdNM9
kk:guarantee {D} 	=DMC7Y
kk:if already {D} 	a^:H<=
kk:if before {D} 	Q@9ANZ
kk:if by {D} 	C<"OgM
kk:if debit {D} 	@kDJH6
kk:if lateby {D} 	ACVE;S
kk:if not {D} 	OCQ57]
kk:if renew {D} unless if	IJd?L@
kk:if you {D} 	4TG39m
kk:if {D} 	C%/5ad
kk:instalment by {D} 	a=Y>R5
kk:instalment ends {D} 	aWLKC:
kk:instalment money {D} 	k/@LKD
kk:instalment money {D} money	eKPPP>
kk:instalment owed {D} 	IWEL?X
kk:instalment owed {D} money	iJKNF=
kk:instalment pay {D} 	<]KNLV
kk:instalment you {D} 	;:YKFZ
kk:instalment {D} 	Kh%@7T
kk:instalment {D} money	]'IJKL
kk:insurance by {D} 	UHaEJA
kk:insurance cancel {D} 	LL_DJ=
kk:insurance dated {D} 	<IKLH^
kk:insurance ends {D} 	>Gp@C<
kk:insurance from {D} paid by	KIaNN@
kk:insurance from {D} we you	EGaOOD
kk:insurance leave {D} 	;DZ=:P
kk:insurance period {D} 	GIaDGD
kk:insurance renew {D} 	>9MFI[
kk:insurance starts {D} 	GI0J?n
kk:insurance year {D} 	aE?GIL
kk:insurance {D} 	&5c9&P
kk:itself lateby {D} 	:KA;k6
kk:itself {D} 	W=FK@U
kk:lateby by {D} 	X@R;;Q
kk:lateby dated {D} 	QETHi1
kk:lateby day {D} 	M7dJ@E
kk:lateby pay {D} 	V8:;CS
kk:lateby you {D} 	BFSL?T
kk:lateby {D} 	@"'PKq
kk:leave after {D} 	;ERGCV
kk:leave by {D} 	??dMJD
kk:leave we {D} 	G>:B>e
kk:leave you {D} 	eaQ>?3
kk:leave {D} 	&<5^]V
kk:money before {D} 	Q5Q<8X
kk:money by {D} 	aJIC-O
kk:money by {D} money by	gKNNM:
kk:money by {D} you insurance	hLI@K:
kk:money can {D} 	ZFWKA@
kk:money ends {D} 	fPWHE(
kk:money from {D} 	WJ:MLO
kk:money if {D} 	4HAHGi
kk:money lateby {D} 	eB::8I
kk:money month {D} 	5dCJML
kk:money not {D} 	WF:>?V
kk:money owed {D} 	p:DK>;
kk:money paid {D} 	"<aLMp
kk:money pay {D} 	nWKLI+
kk:money received {D} 	/BFKGv
kk:money starts {D} 	]:JONG
kk:money we {D} 	i8BLH?
kk:money you {D} 	a>4C3W
kk:money {D} 	SASB<Q
kk:money {D} money	80GKMm
kk:month before {D} 	<InG72
kk:month by {D} 	2;l=?K
kk:month debit {D} 	a[?GI:
kk:month ends {D} 	V>_EAA
kk:month if {D} 	^@BJEV
kk:month lateby {D} 	[9T=_7
kk:month leave {D} 	DFcLLA
kk:month money {D} 	27HLNp
kk:month new {D} 	SK6J;]
kk:month you {D} 	ZT/F[O
kk:month {D} 	X&C8HY
kk:month {D} money	AKJOOa
kk:must before {D} 	EF];FO
kk:must by {D} 	C;^ZR<
kk:must ends {D} 	>K8EJi
kk:must not {D} 	GKZ7XL
kk:must we {D} 	a@6Y5L
kk:new amount {D} 	2]@JIW
kk:new before {D} 	MAK@XO
kk:new bill {D} 	0R7F=d
kk:new by {D} 	P9N7UP
kk:new day {D} 	^77F4U
kk:new debit {D} 	't4F5=
kk:new deliver {D} 	9F8J:s
kk:new ends {D} 	P3QC:T
kk:new from {D} 	I@:J@t
kk:new instalment {D} 	PO@LGU
kk:new lateby {D} 	N@b7a.
kk:new owed {D} 	8>W>dE
kk:new pay {D} money	o8IKJ2
kk:new rent {D} 	=Z:K=[
kk:new starts {D} 	DD?K>n
kk:new visit {D} 	9<AIYY
kk:new you {D} 	D;=CW]
kk:new {D} 	7?06Ok
kk:new {D} money	n9=I?8
kk:not after {D} 	V@X@6G
kk:not before {D} 	%>^3Ca
kk:not by {D} 	R:3XTS
kk:not by {D} cancel	CN@bJE
kk:not by {D} we	XMEJ@R
kk:not cancel {D} 	?HAaCT
kk:not closed {D} 	@GdM@D
kk:not owed {D} 	YK>L?X
kk:not paid {D} 	LH1JH_
kk:not renew {D} 	8DX]CA
kk:not you {D} 	*=Q>aQ
kk:not {D} 	H81M"|
kk:notice dated {D} 	ELCDIi
kk:notice {D} 	ZA:59Y
kk:offer by {D} 	DI6B5l
kk:offer ends {D} 	9A*GCy
kk:offer {D} 	EG>JDf
kk:owed after {D} 	ULJH@P
kk:owed amount {D} 	nWHHF(
kk:owed before {D} 	8FdG1Y
kk:owed by {D} 	PZK>PI
kk:owed dated {D} 	dQ6FIE
kk:owed dated {D} paid money	wOOOM)
kk:owed ends {D} 	TcZKB.
kk:owed from {D} 	X6JMK_
kk:owed money {D} amount money	4IONOk
kk:owed not {D} 	IJ^A5U
kk:owed paid {D} 	=OJONe
kk:owed pay {D} 	_VMOM>
kk:owed renew {D} 	?FWCAP
kk:owed you {D} 	2bKHQR
kk:owed {D} 	JRE3k?
kk:owed {D} money	807D%q
kk:owed {D} money month	S=LONU
kk:paid before {D} 	eF9B?B
kk:paid by {D} 	bGYE:D
kk:paid money {D} 	4HDNMp
kk:paid not {D} 	hNILJ=
kk:paid owed {D} 	3BILFo
kk:paid pay {D} 	7FKNMj
kk:paid subscri {D} money	-H=HLv
kk:paid you {D} 	>E9LHr
kk:paid {D} 	)=XB?e
kk:paid {D} money	)GHMMx
kk:pay amount {D} 	BGIKJb
kk:pay before {D} 	jC1@4D
kk:pay by {D} 	n?=>3H
kk:pay by {D} discount	fOLNN:
kk:pay by {D} you	CLBHBa
kk:pay dated {D} 	L??JKX
kk:pay dated {D} pay	/NONNq
kk:pay day {D} 	aFILJC
kk:pay debit {D} 	BjCLL6
kk:pay ends {D} 	a=[KG>
kk:pay from {D} 	9MEONk
kk:pay lateby {D} 	c?50V=
kk:pay money {D} 	Z_?DF8
kk:pay not {D} 	mE::5G
kk:pay owed {D} 	W06F0U
kk:pay owed {D} money	sIOML*
kk:pay period {D} 	@K<KLi
kk:pay received {D} 	FFLLHa
kk:pay received {D} money	<EONNg
kk:pay we {D} 	nCKJJ3
kk:pay within {D} 	?JINJc
kk:pay you {D} 	L:=D5b
kk:pay you {D} money	BFLMLc
kk:pay {D} 	Y889*W
kk:pay {D} money	I%ACD^
kk:period already {D} 	bK,KHJ
kk:period bill {D} 	EKCLIh
kk:period by {D} 	]IMN<M
kk:period ends {D} 	YFaIG=
kk:period from {D} 	EKcKJB
kk:period money {D} 	Q?GMNS
kk:period owed {D} money	gKNNJ:
kk:period starts {D} 	@E>AAm
kk:period you {D} 	DJ1MLn
kk:period {D} 	'D.A8~
kk:period {D} already	<MILLh
kk:period {D} by	JMINJa
kk:permit by {D} 	,EiB^6
kk:permit ends {D} 	?DaF;G
kk:permit valid {D} 	DJaJEB
kk:permit you {D} 	5IkF8A
kk:permit {D} 	;>F>8d
kk:please before {D} 	NH]@[%
kk:please by {D} 	R@EV_"
kk:please pay {D} 	_MLML@
kk:please pay {D} money	eKONN@
kk:premium bill {D} 	>JKMIf
kk:premium by {D} 	L?D:K^
kk:premium money {D} 	V9DMLS
kk:premium owed {D} 	K<@K3^
kk:premium period {D} 	9]ZKIB
kk:premium tell {D} 	@LMONd
kk:premium {D} 	G%A=Qc
kk:premium {D} money	u8FHH+
kk:price by {D} 	<7R7K^
kk:price from {D} 	LGDKHc
kk:price money {D} 	86DMNm
kk:price {D} 	M3KE2a
kk:received after {D} 	DG@KIa
kk:received before {D} 	AJ8]8a
kk:received by {D} 	lHR7X)
kk:received by {D} money	DMHJEb
kk:received money {D} 	5FMNMl
kk:received not {D} 	eJDA@E
kk:received {D} 	/E=G9}
kk:received {D} money	>IMMMb
kk:refund by {D} 	]L>J8N
kk:refund money {D} 	N<;MLa
kk:refund you {D} 	;CBOLm
kk:refund {D} 	6F=J?s
kk:refund {D} money	:KJMFj
kk:renew by {D} 	)>UZJH
kk:renew dated {D} 	:D_:DH
kk:renew you {D} 	D=[?ZC
kk:renew {D} 	F^T<DC
kk:rent by {D} 	;Ba3[M
kk:rent ends {D} 	8CQFAX
kk:rent from {D} 	IMFNKa
kk:rent owed {D} 	eGAMZ/
kk:rent we {D} 	:a9MEa
kk:rent {D} 	#1P=,j
kk:send before {D} 	IGN@TM
kk:send by {D} 	ZB"8]K
kk:send you {D} 	ED=K6l
kk:send {D} 	8>2A@q
kk:starts by {D} 	OHhE3C
kk:starts dated {D} 	:I6LGt
kk:starts ends {D} 	>HpKF1
kk:starts from {D} 	;IaMDO
kk:starts {D} 	"6.=aa
kk:starts {D} ends	HJ?H7n
kk:subscri before {D} 	8H3CZd
kk:subscri by {D} 	S;UQEJ
kk:subscri ends {D} 	7C_>CK
kk:subscri from {D} 	JLBNMb
kk:subscri renew {D} 	J8@?>j
kk:subscri {D} 	"&:D"~
kk:tell before {D} 	N?CFOa
kk:tell by {D} 	+8OWaG
kk:tell by {D} if you	@N27p=
kk:tell by {D} money	bLJJAJ
kk:tell by {D} we not	HO<i9K
kk:tell dated {D} 	>LAIAk
kk:tell lateby {D} 	7HXNTH
kk:tell not {D} 	5H1]UW
kk:tell pay {D} money	tHNMN,
kk:tell we {D} 	V>9?XS
kk:tell you {D} 	VKCF7^
kk:tell {D} 	HC@1"x
kk:thanks you {D} 	=MHNGi
kk:trial by {D} 	?KaF8L
kk:trial owed {D} 	AG]KZ3
kk:trial premium {D} 	DGfLI<
kk:trial {D} 	=GGI6l
kk:valid already {D} 	CLhMK;
kk:valid by {D} 	CDa=<R
kk:valid by {D} if renew	NPkGN1
kk:valid you {D} 	BKaKBC
kk:valid {D} 	0:c9+L
kk:valid {D} by	LK3KJm
kk:visit by {D} 	UD<?aF
kk:visit from {D} 	JMDNCg
kk:visit we {D} 	:JCJPa
kk:visit you {D} 	?E7CXT
kk:visit {D} 	8;,@Ip
kk:want by {D} 	gG1:b"
kk:want {D} 	]G792Z
kk:we after {D} 	cF9K9H
kk:we before {D} 	LE<Xg8
kk:we bill {D} 	<IHNJk
kk:we by {D} 	X<@YRD
kk:we by {D} bill money	<NMEFf
kk:we by {D} we can	aOKMP=
kk:we by {D} you	=L7Ca_
kk:we closed {D} 	@KCM@m
kk:we contract {D} 	@KNGHY
kk:we ends {D} 	-H9HEq
kk:we from {D} 	-g7F;M
kk:we lateby {D} 	UVQ@)S
kk:we leave {D} 	8J8IGm
kk:we money {D} 	>/cLJV
kk:we must {D} 	LK]K<L
kk:we new {D} 	i9<H<G
kk:we not {D} 	N;U@=a
kk:we owed {D} 	TIGM@Z
kk:we received {D} 	>IJLFj
kk:we send {D} 	=G^J=Q
kk:we starts {D} 	NJDJbA
kk:we tell {D} 	LD9aUE
kk:we visit {D} 	AKIJ4i
kk:we you {D} 	GaP9[C
kk:we you {D} money	=GGMGh
kk:we {D} 	[-%E7q
kk:we {D} before	=B=F]O
kk:we {D} from	AA=K9k
kk:we {D} money	=JHIDi
kk:we {D} not	KE1G=e
kk:we {D} you	bO4?3H
kk:week by {D} 	RG3@Sa
kk:week from {D} 	IKFMDh
kk:week starts {D} 	;HPISR
kk:week {D} money	@MEOId
kk:year before {D} 	D=1VdJ
kk:year by {D} 	Y9R,UG
kk:year debit {D} money	ACOONc
kk:year ends {D} 	4DaE?Q
kk:year from {D} 	8IKKGa
kk:year owed {D} 	aG@LX7
kk:year {D} 	L(24Tj
kk:you after {D} 	Z@cG;G
kk:you already {D} 	>GQHaK
kk:you amount {D} 	7]CMGW
kk:you apply {D} 	>GLM;a
kk:you before {D} 	F4U<_J
kk:you before {D} pay	]KGI<Q
kk:you bill {D} 	8DEKEt
kk:you by {D} 	D<^LEW
kk:you by {D} after	;MeA8Q
kk:you by {D} apply	CKeBM4
kk:you by {D} lateby	EN?A3g
kk:you by {D} pay	lK784J
kk:you by {D} please	QN<G]<
kk:you by {D} send	:K6=bW
kk:you by {D} we not	<NQ[^3
kk:you by {D} we you	0G4RYa
kk:you by {D} you	0IZR?R
kk:you can {D} 	6B?4Qj
kk:you cancel {D} 	CEIZ>S
kk:you closed {D} 	UEYW>C
kk:you contract {D} 	9FgY;;
kk:you cut {D} 	;JDMFb
kk:you dated {D} 	QC6IAa
kk:you debit {D} 	bSH;8?
kk:you deliver {D} 	DGdF5S
kk:you ends {D} 	T:l?B9
kk:you form {D} 	XXLG-R
kk:you from {D} 	[U.G:[
kk:you from {D} money	=]LONJ
kk:you from {D} you	LL>NGg
kk:you goeson {D} 	>@YE?Q
kk:you if {D} 	6<THQZ
kk:you instalment {D} 	AUlHE7
kk:you insurance {D} 	D<UB@V
kk:you lateby {D} 	J4=QO]
kk:you leave {D} 	[@WF;G
kk:you money {D} 	bW/D:=
kk:you money {D} money	S+IKKT
kk:you month {D} 	OTJC@T
kk:you new {D} 	WL,A^I
kk:you not {D} 	D;XANX
kk:you owed {D} 	MAQI)a
kk:you paid {D} 	CI?LHh
kk:you pay {D} 	RH>C;Z
kk:you period {D} 	YIdDC:
kk:you permit {D} 	[TrJ@&
kk:you price {D} 	@IXFLM
kk:you received {D} 	ADXIa?
kk:you refund {D} 	DKEG;j
kk:you renew {D} 	@B0TV]
kk:you rent {D} 	X7VG9M
kk:you send {D} 	>ABH[U
kk:you starts {D} 	;T.EXQ
kk:you subscri {D} 	V9c:9@
kk:you tell {D} 	6a0B5g
kk:you visit {D} 	EE6HQa
kk:you we {D} 	X4K6:Y
kk:you week {D} 	[GYI?C
kk:you year {D} 	*9R>;f
kk:you {D} 	98J8Sm
kk:you {D} by	LL=OGf
kk:you {D} from	CF:Gu-
kk:you {D} if you	8HMI7e
kk:you {D} money	2"1<ec
kk:you {D} not you	<JYG?S
kk:you {D} we	7A8DaW
kk:you {D} you	?9>?Bs
km:	JDN@Jv
km:after	@>aVGJ
km:after money	MH;KaI
km:after not	UM^c;.
km:after we	BX>;UZ
km:after year	GLJX@Z
km:after you	MD^:II
km:already	"GBFA}
km:already paid	/L[GDg
km:already you	=aYMAG
km:amount	a9==FU
km:amount money	KLWE>T
km:apply	)Da9TV
km:before	G%-G_c
km:before you	V@YaY5
km:bill	CL?:Kf
km:bill money	:CLFFj
km:born	GMIMCb
km:by	9G3AKw
km:by closed	KKLMCa
km:by pay	=MKMDg
km:by we	=H<K>l
km:by you	3EUZ<Z
km:can	?;AMUd
km:can not	RK^D=G
km:can we	7K9TbF
km:can you	<H2?Ue
km:cancel	<2N["i
km:cancel you	QG5L<_
km:cancel you insurance	bJGAGJ
km:closed	C5";Ht
km:closed we	:B8EZQ
km:contract	D@PT4^
km:cut	E8R9@c
km:dated	TC]K/N
km:day	JCL>TV
km:day you	J@fHW8
km:debit	Ai;J7V
km:debit money	8f/[EB
km:debit you	?X_AEB
km:deliver	N<&<*t
km:discount	SC[@0T
km:dunning	W>O9RL
km:ends	-9N>In
km:ends dated	GM2MHm
km:ends not	DM7]^C
km:ends you	(;q6/E
km:form	I>?5dP
km:free	%=5J,~
km:from	H>T>TR
km:from by	MNEOFc
km:from money	SG;KF]
km:from we	CLdOI<
km:goeson	;9WIWQ
km:goeson year	LMjFK5
km:goeson you	;>TRWI
km:guarantee	GH5?:i
km:if not	9@XdFG
km:if not you	=JR[NJ
km:if renew	8D_EBO
km:if renew itself	MIdHL=
km:if renew year	LKD>La
km:if tell	@KHG[P
km:if we	2CiT4E
km:if you	[HC=aB
km:if you not	dVVUM&
km:if you owed	YLBI4Q
km:if you want	VKXLU2
km:instalment	ZXDB3P
km:insurance	F6aL,R
km:insurance premium	>MaMJW
km:insurance you	?KVKEU
km:itself	UPS2YE
km:itself renew	IKbFIB
km:lateby	ZJ@c>M
km:lateby day	WBPaP;
km:lateby trial	CDfG>=
km:lateby you	IHTf<6
km:leave	?0Bd4b
km:money	cC=A9a
km:money by	aFKLID
km:money closed	jHGIH:
km:money debit	a<6BIO
km:money from	1aFMAZ
km:money month	L+GCCe
km:money paid	"DIKK~
km:money pay	aJKNLB
km:money received	0JKNMp
km:money we	EDANDe
km:money week	:?7ISb
km:money year	SCe?5>
km:money you	]]CD:E
km:money you debit	Ya6F@H
km:month	eQH7>R
km:month after	^U_KA4
km:month premium	FKINNa
km:must	);c/Ia
km:new	DRO5E^
km:not	W,EQ:f
km:not bill	:LDSZP
km:not by	aN?MKJ
km:not cancel	NESSW@
km:not day	bNWJB9
km:not debit	8CQO<f
km:not dunning	SI6>A[
km:not ends	XNWKV>
km:not goeson	?GcF?O
km:not if	QFMM3X
km:not money	PH5a?O
km:not must	Y:6CfF
km:not new	RJ^H@D
km:not paid	y@4DF.
km:not pay	FA.7Fj
km:not premium	kNJHM=
km:not received	7M8G<s
km:not renew	;H_<e9
km:not tell	PHQW:R
km:not we	kE2M9R
km:not year	YN@IUM
km:not you	N,3dUP
km:notice	MFg;AB
km:notice month	JLc=FE
km:owed	a>D:?S
km:owed we	CMAMHh
km:paid	19WE)u
km:paid before	UK=HDa
km:paid by	JHaMMF
km:paid by owed	KIaNN@
km:paid money	eJILCB
km:pay	j7%97a
km:pay debit	_@AJLL
km:pay from	9M@OLk
km:pay money	[H;E7Q
km:pay not	@LDEBg
km:pay received	FFJNLa
km:pay you	UE&PRX
km:period	a<GE6R
km:permit	.QK@2l
km:please	a<F<XC
km:please not	YHUF5S
km:please we	NL=HDa
km:please you	NG^HW@
km:premium	1ETE3m
km:premium money	-EULKj
km:premium we	EILKKa
km:premium we debit	EILKKa
km:price	A9#8Dx
km:price money	4E>LAs
km:received	%7XM)t
km:received you	;K^LHQ
km:refund	KEP8PS
km:renew	5Li^-D
km:renew itself year	NOaGOC
km:renew unless	NMTZL=
km:renew year	HJcTD>
km:renew you	6]aRDB
km:rent	.,PM.y
km:rent money	C9b==Y
km:send	;>B=gX
km:send you	EI7>Qf
km:starts	B?Z@9W
km:subscri	U6]G,L
km:tell	/C2ZXi
km:tell you	Q@WMNI
km:thanks	C:CC8s
km:thanks you	;DMFBm
km:unless	a>Qc8@
km:unless if	FIi>D9
km:unless if you	IJd?L@
km:unless renew	TML[K:
km:unless we	OKTTV3
km:unless you	<JU^3^
km:valid	.=L71o
km:valid by	NN?LKc
km:visit	1;>=Dw
km:want	U@CK?_
km:we	NN8;Rb
km:we before	NBV87Z
km:we can	UJE=[O
km:we can you	=N^MDX
km:we cancel	WLC=a:
km:we cancel you	YLEBZ>
km:we closed	YK?H9a
km:we debit	^Y0DAG
km:we debit money	V]9FEG
km:we dunning	aH@EY9
km:we ends	IMBKFc
km:we ends you	KNCLGa
km:we lateby	QKAJ@W
km:we leave	aI@[J7
km:we money	Qs#V%9
km:we money you	aS7DFC
km:we must	YGL=:S
km:we must you	6LFFDk
km:we new	RYK?<U
km:we not	<>S_YG
km:we not you	LJ_aV0
km:we offer	SN]IY6
km:we owed	]@@I@S
km:we pay	aF7@TI
km:we received	HFJC<f
km:we renew	IL5YHg
km:we send	UJL<OQ
km:we tell	<FG>Fi
km:we tell you	JJBC7f
km:we within	>H>OWS
km:we year	HCa=:M
km:we you pay	EGaOOD
km:week	>9<P%t
km:within	Y<?FWR
km:year	G39Ha[
km:year money	7K[c=>
km:year premium	<K@]BY
km:year renew	HIB?<e
km:you	CGMFLe
km:you after	KCBHDe
km:you already	8EBCDh
km:you apply	3H/?ae
km:you before	>DOHEa
km:you bill	aZeEM.
km:you by	6EQaaF
km:you can	QETYU9
km:you can not	FMTJ?X
km:you cancel	ZD];6P
km:you contract	SAQ_N;
km:you debit	WaX2M9
km:you form	ALbFY8
km:you free	;GQa=P
km:you from	^DRD7O
km:you goeson	;HXLD[
km:you if	8HR>aM
km:you insurance	XDC[1U
km:you insurance cancel	lKD=H7
km:you insurance renew	=MAk:?
km:you lateby	WF@H9]
km:you leave	?KkKS4
km:you money	HS[@@P
km:you month	-F7TIl
km:you must	QGaD@I
km:you new	>YF9Pb
km:you not	-PcS,Q
km:you not insurance	CLmHL4
km:you not must	0K:IBt
km:you not pay	XFGaGC
km:you not you	4@J89n
km:you owed	3^9LG^
km:you owed money	8LLOMi
km:you paid	MGJ@UT
km:you pay	V:IG)a
km:you price	>@];=X
km:you received	+BTB;i
km:you rent	LC.ZWP
km:you send	[LIM:P
km:you subscri	X8EHaJ
km:you tell	?H[P<Z
km:you want	MF6FWa
km:you want renew	MOG:bJ
km:you we	I:>aH_
km:you year	(WOV.^
kn:	K=@:C~
kn:after	V;]=BJ
kn:after you	<HGIEb
kn:already	F=PIJZ
kn:already by	>?;ZCa
kn:amount	IT1A:l
kn:amount before	cV<?5E
kn:amount by	f<6=2N
kn:amount debit	8_LNNP
kn:amount from	<I]NKI
kn:amount lateby	aE=;<R
kn:amount money	M:<II^
kn:amount money by	iMMON6
kn:amount money owed	nLNON6
kn:amount not by	gIHDG8
kn:amount owed	fB>I6A
kn:amount pay	<HdMMS
kn:amount pay by	hMHON8
kn:amount pay money	lNPPP4
kn:amount you from	?^OOOF
kn:apply	E;>C"w
kn:apply before	UK@FQN
kn:apply by	GES<]I
kn:apply from	HH;LHl
kn:before	J5QLdG
kn:before by	fHN>6L
kn:before debit	>]DKFP
kn:before ends	TH@=F^
kn:before lateby	OC9KOY
kn:before not	?O^GFT
kn:before we	[a4YM6
kn:before year	EGaC;O
kn:before you	dR;CNF
kn:bill	;K2DBv
kn:bill by	SD3VXJ
kn:bill dated	?GNHHd
kn:bill dated owed	[MJM@H
kn:bill ends	M<8GDc
kn:bill from	ILEOLa
kn:bill money	a1FLLN
kn:bill money ends	JX>MNN
kn:bill money owed	>IMNKd
kn:bill owed	=HEJ7i
kn:bill period	6DJE[W
kn:bill period from	NOCOOa
kn:bill we	Q^GM@E
kn:bill you	PM8HL[
kn:born	CE=HA~
kn:by	T>UPaH
kn:by after	EJ2EaX
kn:by already	K1YSGL
kn:by before	UK;Dh/
kn:by dated	nM^LI-
kn:by day	6M=K]b
kn:by debit	1ACMLs
kn:by ends	XIIB<W
kn:by from	CJ]K;J
kn:by lateby	LDaM=P
kn:by money by	aJGMKC
kn:by owed	9cKK@G
kn:by we	M=]G>T
kn:by you	aO6H5K
kn:can	92<4Pp
kn:can after	9GWJ=X
kn:can by	KAQMd;
kn:can from	5BMC"m
kn:can lateby month	JLaBKC
kn:can pay	iK@KK7
kn:can trial from	KN<NFf
kn:can we	MG@B2j
kn:can we by	iNMJ?5
kn:can you	_EIG5O
kn:can you by	ZE]OM3
kn:cancel	"*ct"A
kn:cancel before	4BBh,K
kn:cancel by	">%zb.
kn:cancel can by	BKHgN5
kn:cancel contract	?Ia@BL
kn:cancel lateby	>K>hAA
kn:cancel month before	ILe;CE
kn:cancel not by	GL<Ie;
kn:cancel we	7ElQC2
kn:cancel you by	PL4fY<
kn:closed	#;LA?{
kn:closed after	aKcMH6
kn:closed amount	7JJMKm
kn:closed by	SBD3ZR
kn:closed day	Q?6FQV
kn:closed from	CG<J<t
kn:closed from already	IK1I5x
kn:confirm	OA5BP[
kn:confirm you	IF>Jf>
kn:contract	0;bE2[
kn:contract by	)EJYYQ
kn:contract cancel	BJbDIF
kn:contract dated	DLGFIa
kn:contract ends	6DX=BV
kn:contract form	SE4E:g
kn:contract goeson by	LNn>K2
kn:contract rent ends	JMaMM=
kn:contract starts	KI&CEz
kn:contract year ends	KMrML.
kn:contract you ends	HMcML;
kn:cut	N3N;6b
kn:cut by	IHV@<U
kn:cut you	a;6CAS
kn:dated	RCFECh
kn:dated amount	7]DDEb
kn:dated born	HJDLJk
kn:dated by	aNVG<F
kn:dated debit	XU?J?G
kn:dated ends	ZBaDB:
kn:dated insurance	JL@KKa
kn:dated lateby	iG/S=?
kn:dated lateby pay	fAEEI?
kn:dated not	fLFMB=
kn:dated notice	FMAKJg
kn:dated owed	gD7EU4
kn:dated pay	W?EJHO
kn:dated premium	VFCJ;S
kn:dated refund	?LALi;
kn:dated send	DMDNEg
kn:dated tell	BK=IHl
kn:dated trial	MOFOJa
kn:dated visit	@KBMaG
kn:dated you	'AXa8K
kn:day	M8QFE[
kn:day before	[_;F9I
kn:day by	dAL@S=
kn:day ends	1DKHAa
kn:day from	?I?H7n
kn:day we	8HUD5a
kn:day you	2F6J__
kn:debit	J~083:
kn:debit before	4[7G4h
kn:debit by	K-L0Oa
kn:debit dated	[EaLI?
kn:debit ends	R2lF@9
kn:debit from	13;KIx
kn:debit leave	6:hE@C
kn:debit money	Bl5DEC
kn:debit new	>lBIA5
kn:debit paid by	bMVOL:
kn:debit pay	>e@MLD
kn:debit period	FK<LMg
kn:debit year	^Y<JFB
kn:debit you	Sk)>a6
kn:deliver	>/*8@y
kn:deliver by	:DG>Ei
kn:deliver you	EI;[e8
kn:discount	=SDHL_
kn:dunning	MG<=Cc
kn:dunning by	SH_<GI
kn:dunning tell	9L[MHP
kn:ends	T<o;1K
kn:ends amount	f@<JHA
kn:ends by	-<QJTY
kn:ends contract	>Ca]C1
kn:ends dated	/ArA@5
kn:ends dated ends	@HNJHV
kn:ends day	PDaaA:
kn:ends from	9CYKDO
kn:ends insurance	KMoMN1
kn:ends valid	BIPH?T
kn:ends year	=[^DB>
kn:ends you	aLQ64E
kn:form	_=%1Bb
kn:form before	/F]8WJ
kn:form by	8A(YhI
kn:form dated	FK@KEa
kn:form ends	aJAJHR
kn:form money by	sIEH/9
kn:form you	5IbDV?
kn:free	&3dAW?
kn:free by	K>5V[N
kn:free cancel by	BG80aN
kn:free you by	aIL@4M
kn:from	1F?C3~
kn:from already	.=WLc@
kn:from by	<AOZPU
kn:from closed	FOLOLa
kn:from ends	<KaIKL
kn:from money	9WGM=b
kn:from we	d<@@<L
kn:from you	bb7@.D
kn:from you by	^BaUW*
kn:from you debit	e79KLM
kn:goeson	2EMDGa
kn:goeson by	HDq#-H
kn:guarantee	1=]71O
kn:guarantee by	,:n4+E
kn:guarantee ends	GKfMK:
kn:guarantee you	?DXJBP
kn:if	JDJ-Ra
kn:if already	[Z1?7U
kn:if before	R?6@M[
kn:if by	X;(UXH
kn:if debit	>iCJH=
kn:if debit you	SZHKI:
kn:if lateby	C=c=9H
kn:if not	J@]D*Z
kn:if not by	IFJb4V
kn:if renew	5X>5;g
kn:if tell by	?H75Za
kn:if we	I?@H6f
kn:if we by	mDJPF7
kn:if you	0YB2@k
kn:if you before	3HQ>/n
kn:if you by	#D"[Tg
kn:instalment	XY>?5Q
kn:instalment by	a=T=R=
kn:instalment ends	PTGI>T
kn:instalment from	AFJMMa
kn:instalment money	i+?KKI
kn:instalment money month	CHKMNb
kn:instalment money owed	jKOOO7
kn:instalment owed	NRCJ9V
kn:instalment pay	<]KNLV
kn:instalment premium tell	@LMONd
kn:instalment you	;:[KFY
kn:insurance	/7_:(c
kn:insurance by	MDk>N7
kn:insurance cancel	<J_UF;
kn:insurance dated	<IDIDe
kn:insurance ends	6Gg@AG
kn:insurance ends by	GMmKH4
kn:insurance from	<@ZHGN
kn:insurance leave	7Da>:P
kn:insurance paid	AL=MJh
kn:insurance period	FIgDG@
kn:insurance period from	INaNMB
kn:insurance renew	24:@Hp
kn:insurance renew itself	IJ7DLk
kn:insurance starts	BH+G=s
kn:insurance you	?JdHAB
kn:insurance you ends	@MrNL2
kn:itself	La?-.Y
kn:itself lateby	CJA:k5
kn:itself renew	EC2eEU
kn:lateby	X/@^PM
kn:lateby by	a<_2>@
kn:lateby dated	QETHi1
kn:lateby dated not	eLGMB>
kn:lateby dated pay	eMKOL;
kn:lateby day	O6aQ<G
kn:lateby day we	;JXE8[
kn:lateby day you	6F?JaP
kn:lateby debit	7K;A=b
kn:lateby month	9CYR>[
kn:lateby pay	S489BW
kn:lateby we	<HAI?k
kn:lateby you	>EPL<Y
kn:leave	)%rTBK
kn:leave after	;ERGCV
kn:leave by	;Sa[GF
kn:leave from	BI4ICm
kn:leave starts	IKDLGe
kn:leave we	E<6@:j
kn:leave you	geJ99+
kn:money	K[@D@X
kn:money after	JbDNMC
kn:money before	X3O:5T
kn:money by	sENA-@
kn:money by lateby	DLLJNa
kn:money can	ZFWKA@
kn:money ends	gJSFD4
kn:money ends you	HgDOM;
kn:money from	L@5HGg
kn:money from you	MR@KLS
kn:money if	4HAHGi
kn:money if by	eMPNG?
kn:money lateby	mA956B
kn:money leave you	4XGLNS
kn:money month	5dCJML
kn:money month by	I<7LLg
kn:money month lateby	]7?MLP
kn:money month starts	Z]HNO:
kn:money must by	UIEY7H
kn:money not	WE:=>W
kn:money not by	lIA7G=
kn:money owed	X7EK<U
kn:money owed by	hABK@A
kn:money paid	0:[KLg
kn:money paid by	AKAMLe
kn:money pay by	>EHKIf
kn:money pay you	9LNPOg
kn:money please by	jKII<@
kn:money received	.AGKGw
kn:money starts	j:JON9
kn:money tell	@^FKKQ
kn:money we	cG<JFD
kn:money we by	UBP@RL
kn:money you	c3/C4X
kn:money you before	mCCG89
kn:money you by	":M>/~
kn:money you debit	/a.EIW
kn:money you pay	E6GMLd
kn:money you tell	0aHKLY
kn:month	RNQ@>S
kn:month before	6IqF6/
kn:month by	G:g;8I
kn:month debit	[a>GI7
kn:month ends	S>dB>?
kn:month from	UD;E@j
kn:month if	^@LICM
kn:month if lateby	LMaLLB
kn:month lateby	S5T<^H
kn:month leave	DFcLLA
kn:month money	,I@JLo
kn:month new	SK6J;]
kn:month starts	WYIB>L
kn:month you	VT:F[M
kn:must	j2R0"M
kn:must before	KE^1?N
kn:must by	K<T]Y5
kn:must ends	8H9=Em
kn:must lateby	_<>PZ(
kn:must money by	sKFID1
kn:must not	5bU0UU
kn:must paid by	WK?MEN
kn:must paid not	fNKLJ?
kn:must tell by	8LPWOM
kn:must we	K:-W/a
kn:must we lateby	aM@YB;
kn:must you by	DIQW,Z
kn:must you lateby	DLDL0c
kn:new	KR'7T^
kn:new amount	2]@JIW
kn:new before	F?S:RR
kn:new bill	0R5F=e
kn:new bill dated	WEcJF9
kn:new by	C4^/WJ
kn:new closed	MKEOEc
kn:new day	ZV2E4Q
kn:new debit	Jl.E55
kn:new deliver	9F8J:s
kn:new ends	Y2NA9Q
kn:new from	G?:I?p
kn:new instalment	PO@LGU
kn:new lateby	N@b7a.
kn:new owed	5HU>bF
kn:new pay	d.AJFD
kn:new pay money	a-DLIL
kn:new price	Ab<LII
kn:new rent	=Z:K=[
kn:new starts	BD8K=t
kn:new visit	9:>GX[
kn:new you	::8Z[R
kn:new you by	aL9HEI
kn:not	F7ID<r
kn:not after	T@Y@5H
kn:not before	M>QUIM
kn:not by	c<G]CA
kn:not cancel	9FLaBH
kn:not cancel by	>K@j>8
kn:not closed	@GdM@D
kn:not dated	ZI=GEM
kn:not from	<aWB>J
kn:not from you	LMENAg
kn:not lateby	WK<c=5
kn:not owed	RI<K>^
kn:not paid by	qL-DB<
kn:not pay	k=>HI8
kn:not pay before	0F8=@u
kn:not pay by	QKY9?P
kn:not received by	YKGA9]
kn:not renew	8DX]CA
kn:not we	X[ZCD9
kn:not we by	PK7U]G
kn:not you	B7>2aa
kn:not you by	IL4a_5
kn:notice	J=F7Ua
kn:notice by	>L9q46
kn:notice dated	DLCCHk
kn:offer	6:8B<u
kn:offer by	6C26Ue
kn:offer ends	8@=EAk
kn:offer valid by	CL-CBq
kn:owed	TF9?fH
kn:owed after	MKFF>Y
kn:owed amount	jQCFD9
kn:owed before	8FcD0[
kn:owed by	ZV[GB@
kn:owed dated	eQ6FKC
kn:owed dated amount	~JNNJ"
kn:owed ends	MaVF>>
kn:owed from	S4ELEg
kn:owed lateby	ELGLHa
kn:owed money	B<GIGf
kn:owed money by	oMMOJ2
kn:owed money owed	R?ENE[
kn:owed not	IJ^A5U
kn:owed paid	=OJONe
kn:owed refund	>ILMHg
kn:owed renew	?FWCAP
kn:owed we	>X^M[<
kn:owed you by	7JCL=m
kn:paid	2/VC?r
kn:paid after	YJ;GFP
kn:paid before	lD8@==
kn:paid by	eCQ=4I
kn:paid by debit	5CCMLn
kn:paid debit	;QAKJZ
kn:paid money	/FCNLu
kn:paid not	hNILJ=
kn:paid owed	3BILFo
kn:paid pay	7FKNMj
kn:paid subscri	UH6EKZ
kn:paid you	7D3KEz
kn:paid you by	9KZJE]
kn:paid you owed	ANMNNa
kn:pay	fK.<1T
kn:pay after	BJJNMa
kn:pay before	a@,8&Z
kn:pay by	nB?@/M
kn:pay by dated	jOOOO6
kn:pay dated	D=>HIa
kn:pay day	aFILJC
kn:pay debit	?lBKI4
kn:pay ends	Z=ZKGA
kn:pay from	1LCMJt
kn:pay instalment money	vJMOO)
kn:pay lateby	a>0CKK
kn:pay money before	XJE@JO
kn:pay money by	a]GHI9
kn:pay money lateby	cMLJM<
kn:pay money owed	lHOPN9
kn:pay must by	qGDFE/
kn:pay not	eD874P
kn:pay not by	_J@DDI
kn:pay owed	[3:F1R
kn:pay owed dated	N=JLFV
kn:pay period	<K<KLk
kn:pay received	6ALKIp
kn:pay starts	6]HN<W
kn:pay we	t;CIF.
kn:pay we by	aFBA9P
kn:pay within	?JINJc
kn:pay you	R2<A4b
kn:pay you by	WE,4"a
kn:pay you money	n>KNN5
kn:pay you not	NM>GC^
kn:period	9COO<i
kn:period already	aI*IFM
kn:period bill	EJBKHh
kn:period by	_?LL:O
kn:period from	6I^KIL
kn:period insurance from	BChLK<
kn:period money	B:BLNc
kn:period owed	gKNNJ:
kn:period starts	:E;AAr
kn:period you	DJ1MLn
kn:permit	<BKI-g
kn:permit by	.D^>d@
kn:permit ends	4ATD5W
kn:permit ends dated	MNcMO>
kn:permit owed by	5IqG19
kn:permit valid	DJbJEA
kn:permit valid by	EM~KG"
kn:permit you	2GnE4=
kn:please	H=0@^S
kn:please before	SFUOY4
kn:please by	O?FUg"
kn:please money by	qKEMC2
kn:please not	@N^CW4
kn:please pay	eILLL;
kn:please pay before	vHGH@,
kn:please pay by	xIJIC-
kn:please pay you	eKKM?=
kn:please send by	JNILb>
kn:please tell by	QJ86H[
kn:please we by	VLa;B&
kn:please you	S88BJY
kn:please you by	=L1?p>
kn:premium	eH=7;M
kn:premium bill	>JKMIf
kn:premium by	S>;5F_
kn:premium from	GFBHCk
kn:premium money	X%>IJ[
kn:premium money owed	mJGON3
kn:premium money paid	4EGOOm
kn:premium owed	J<9G0a
kn:premium period by	bLHNMA
kn:premium tell	@LMONd
kn:premium you	aW<KB?
kn:price	@OI2:e
kn:price by	68P6Ib
kn:price by already	IM:JAh
kn:price from	LGDKHc
kn:price money	65DMNo
kn:received	"CLAF~
kn:received after	SB<HES
kn:received before	SI1[6S
kn:received by	eDDIP?
kn:received money	5EMNMl
kn:received not	eJDA@E
kn:received thanks	7NNNKk
kn:received you by	mJB?6>
kn:received you money	3AJNKm
kn:received you pay	7BFLKm
kn:received you tell	KK<GEh
kn:refund	">.CXp
kn:refund amount	;KKKAg
kn:refund by	[K=J8Q
kn:refund money	J8]MLP
kn:refund you	1C>NLt
kn:renew	AU;T3c
kn:renew by	B<W[?F
kn:renew dated	:D_:DH
kn:renew from	JG<HEj
kn:renew itself	D7?9Fl
kn:renew you	@<X<YH
kn:rent	?JN5:d
kn:rent by	9Be0YH
kn:rent contract	LNANKa
kn:rent ends	5BSE@W
kn:rent from	:GBMIn
kn:rent leave	@HaICD
kn:rent month starts	7GQLIY
kn:rent owed	eE=KS9
kn:rent starts	=G@E?i
kn:rent starts dated	GNCOMb
kn:rent we	:a9MEa
kn:rent year from	AN:NLl
kn:rent you	dDMIEE
kn:rent you ends	JOcOO?
kn:send	1324Mw
kn:send before	BEJ:VT
kn:send by	SC7Hh=
kn:send form by	)I9XMa
kn:send money by	ZADJ1O
kn:send owed	8@DLZV
kn:send we by	KL9Vb.
kn:send you	BC:I3o
kn:send you by	(HG<q<
kn:starts	:=%=au
kn:starts by	NDgD1F
kn:starts dated	7HMKBb
kn:starts ends	;HsIF-
kn:starts from	9H^F>I
kn:subscri	0GZFEZ
kn:subscri before	8H3CZd
kn:subscri by	L8WUGK
kn:subscri cancel	JLaFKC
kn:subscri dated	?L:GJk
kn:subscri ends	/Aa;BM
kn:subscri ends by	OOdHOB
kn:subscri from	JJ=LKh
kn:subscri goeson by	LNkCL4
kn:subscri if renew	H@Y>HU
kn:subscri not	=KR_@D
kn:subscri renew	:[45;a
kn:subscri year	=GWFDO
kn:subscri year ends	MMgNN;
kn:tell	FXO*6b
kn:tell before	J>@YJX
kn:tell before we	@LB^U@
kn:tell by	,:E^]L
kn:tell dated	=L?HAm
kn:tell ends	[JZJE;
kn:tell from	BJ]I?L
kn:tell lateby	1GSaOA
kn:tell not	/GJaMR
kn:tell pay	tHNMN,
kn:tell we	V>9?XS
kn:tell we before	9J8Nh5
kn:tell we by	"EImQ@
kn:tell we lateby	7KS]O9
kn:tell you	[@LA>T
kn:tell you after	:N=KFm
kn:tell you before	@JW<d6
kn:tell you by	/H,Paa
kn:thanks	1KFKBs
kn:thanks you	<MHMFk
kn:thanks you money	uCMNN+
kn:trial	*;8ALs
kn:trial by	;J]CJL
kn:trial from	KN=NFf
kn:trial owed	AG]KZ3
kn:trial premium	DGfLI<
kn:valid	"7b5%Y
kn:valid already	CLeMK>
kn:valid by	>Dc:6T
kn:valid by already	ZHQ94P
kn:valid from	EDFJCc
kn:valid you	BKaKBC
kn:visit	<4%=Zn
kn:visit by	XDH9XG
kn:visit from	HMBM@k
kn:visit we	:JBJLc
kn:visit you	M?AASU
kn:want	]>*34^
kn:want before	=L7MI_
kn:want by	XA@Lf4
kn:want tell by	5KTQQS
kn:we	[P0<5h
kn:we after	bCGG2K
kn:we amount	^ZCED5
kn:we before	BB:PhE
kn:we bill	5GFLIr
kn:we by	J>@Y[G
kn:we by owed	EfONH4
kn:we can by	gKBY@?
kn:we closed	>J@L<r
kn:we contract	@KNGHY
kn:we debit	]_@EJ9
kn:we ends	*G9GDq
kn:we from	-g2F;W
kn:we from you	i1JLMA
kn:we leave	7HBIBh
kn:we money	@V_AGI
kn:we money by	cHFJED
kn:we money you	3=KKLj
kn:we must	LK]K<L
kn:we must by	eK5SJ1
kn:we new	f79G8N
kn:we not	L:S;Ec
kn:we owed	GFDJ<m
kn:we pay	5>?LAq
kn:we pay by	FJCJ@a
kn:we pay you	4FKNLm
kn:we please by	XLRZ?>
kn:we received	3^JHDT
kn:we rent	;HaLBL
kn:we send	LF[G<P
kn:we send by	9JEI1o
kn:we starts	8GDJaS
kn:we tell	M@JQIW
kn:we tell before	DHSXO8
kn:we tell by	5FVRNQ
kn:we tell you	@M?LGi
kn:we year	_GaK6>
kn:we you	9UG;YW
kn:we you before	7J)^aH
kn:we you by	a@V&m%
kn:we you debit	_;:MJL
kn:we you from	ILCNGc
kn:we you lateby	AF<Y>[
kn:we you tell	KK?LJe
kn:week	W6I9DZ
kn:week before	]Ke:97
kn:week by	QF2@S]
kn:week from	DJEMDl
kn:week starts	9GOHRU
kn:within	K=EU=Z
kn:within by	MH@FaN
kn:within week by	[K?D5S
kn:year	EAR2Ae
kn:year before	><-SeN
kn:year by	X8VDNE
kn:year debit	<^IMJP
kn:year ends	DDfE@H
kn:year from	1F?IBr
kn:year goeson by	ONdLN?
kn:year insurance	JV5LHh
kn:year money	cR4LHA
kn:year owed	fF?HV2
kn:year starts	UI=NJR
kn:year we	;]=HEV
kn:year you	J@XFaD
kn:year you by	KHVR.[
kn:you	OEI:Qe
kn:you after	N>fD:M
kn:you already	7=GEVZ
kn:you amount	+Z=LFd
kn:you amount by	cHFGF?
kn:you apply	8ERI3_
kn:you apply by	NLaFa<
kn:you before	O3F:iH
kn:you bill	HV?IC^
kn:you bill by	RJ:[_=
kn:you by	E=UTUL
kn:you by already	8Jt9/7
kn:you can	6B?4Qj
kn:you can by	;Eb(LN
kn:you can from	CLCI5r
kn:you can pay	eL@KK=
kn:you cancel	4@1^5d
kn:you cancel by	CI7]GU
kn:you closed	TEPW;M
kn:you contract	6DiS7?
kn:you contract by	<K+g9b
kn:you contract ends	:FMBE]
kn:you contract starts	LK+GIt
kn:you cut	-@FGTb
kn:you dated	ZA0D7a
kn:you day	@GUDLa
kn:you debit	]W@KHB
kn:you debit by	S7?E3^
kn:you debit ends	A8VGBV
kn:you deliver	CEaD2X
kn:you ends	I;l=N;
kn:you ends by	aKMCEG
kn:you form	QVDE)_
kn:you form by	8KA@<l
kn:you from	SZ5C4_
kn:you goeson	:;YA9T
kn:you goeson by	8KnG5A
kn:you if	-:NFIh
kn:you if by	3JTF?f
kn:you if you	:BBHdP
kn:you instalment	NLiC??
kn:you instalment money	5DKOOl
kn:you instalment owed	oIJNE4
kn:you insurance	>;U@@Z
kn:you insurance cancel	=LfKJA
kn:you insurance ends	=IpAE:
kn:you insurance leave	EFVA=R
kn:you insurance renew	:=?DJg
kn:you lateby	B4HP:h
kn:you lateby by	hBd@9+
kn:you lateby day	?@lI?7
kn:you leave	U=e=0>
kn:you money	a^+D;D
kn:you money by	4?YC;k
kn:you money ends	XCaMM2
kn:you money from	>?BONk
kn:you money lateby	aNKKL>
kn:you money owed	=KHNKd
kn:you money pay	1JMOMo
kn:you money you	U@CKDT
kn:you month	NTQC?O
kn:you must by	EHZ4b0
kn:you must not	8cYB>A
kn:you new	RU'A[K
kn:you new bill	=BKNKc
kn:you new by	<IMIaQ
kn:you new owed	;d?NUC
kn:you new visit	LLJOc=
kn:you not	F8VD[N
kn:you not before	=KcZ6B
kn:you not by	9HPIQX
kn:you not you	:@Y?:S
kn:you owed	F5TG%h
kn:you owed by	YDHDg&
kn:you owed money	3EMNOm
kn:you paid	5G9LGw
kn:you paid by	0@bJBa
kn:you paid money	>MNPOc
kn:you pay	SL3?9]
kn:you pay before	OG7C4Y
kn:you pay by	nFcA7*
kn:you pay lateby	hHA>;A
kn:you pay money	D9DMLd
kn:you period	MF[b68
kn:you permit	PNLU8R
kn:you permit by	@HdEg&
kn:you permit ends	EIhKB=
kn:you please by	ZHBC^8
kn:you premium	h@AGF>
kn:you premium by	gMJFC;
kn:you premium money	@:BLLg
kn:you premium period	Ta]MK;
kn:you price	>HZDJM
kn:you price by	ZKJJ?P
kn:you received	>CWI_C
kn:you received by	NK4CMa
kn:you refund	CKCG:i
kn:you renew	8<EOQ]
kn:you renew by	>LNK4a
kn:you rent	a/PBTH
kn:you rent by	3L^H:O
kn:you rent ends	@JOKHV
kn:you send	=@6AX_
kn:you send by	ZJ5Cc;
kn:you send owed	9BFMWZ
kn:you starts	8T*EWU
kn:you subscri	P3a15N
kn:you subscri ends	;HYFHO
kn:you subscri renew	?c3?HR
kn:you tell	#WG:Ub
kn:you tell before	JL<Ig6
kn:you tell by	IG;dV?
kn:you trial ends	FJkNK6
kn:you valid by	DKkC4>
kn:you visit	D>)C]V
kn:you visit you	cHCJMG
kn:you we	P.J32e
kn:you we by	6DU9VU
kn:you we from	KFDOEh
kn:you we you	>A3HU^
kn:you week	VFSE9N
kn:you year	I8a?6X
kn:you year by	:LPI?b
kn:you year ends	DGvJD.
kp:after	KCS:ZP
kp:amount	Y^>@ER
kp:apply	W=,FTb
kp:before	_CW8RD
kp:bill	uH2>9O
kp:born	%6M?Ml
kp:can	Z6IFRS
kp:cancel	&QGAAu
kp:closed	H5C@hO
kp:confirm	"5E@1~
kp:contract	CJ^^Q=
kp:cut	_Z86LT
kp:day	?AN5]a
kp:debit	FcYXF>
kp:discount	:>AHOk
kp:form	CSFJcG
kp:free	6H.XNm
kp:from	@LaHTJ
kp:goeson	/kKoJ<
kp:guarantee	"=r6IK
kp:if	@MCV_L
kp:instalment	tWOED,
kp:insurance	@TgM3J
kp:itself	8pG_=F
kp:lateby	RKX9QM
kp:leave	3UKlNK
kp:money	oX8H4P
kp:must	B;T<_T
kp:new	7^:N]U
kp:offer	*GQCAq
kp:owed	k_2:HF
kp:paid	ZLL<ES
kp:pay	pY=5MC
kp:permit	0:qILH
kp:premium	kaAO4=
kp:price	PSJY>R
kp:received	@?LH@l
kp:refund	(CB9I~
kp:renew	>DTtB@
kp:rent	ZFaNC?
kp:starts	>JgFa9
kp:subscri	LTKjU9
kp:tell	6KAM]]
kp:thanks	.N=@cb
kp:trial	>Rd_K8
kp:unless	K1^7WM
kp:valid	-GgN:M
kp:visit	H<Q8bN
kp:want	8KUgOB
kp:week	6aN=jG
kp:within	.LZ=_Q
kp:year	<UaUFJ
last	EBe;=k
n:!	NDKH6a
n:#	[FICFa
n:%	J8W?=Y
n:.	OZL>AU
n:;	OI7:P^
n:?	?a:Z<K
n:a	N9VK;]
n:ab	?O3<Hf
n:abbuchung	X^2D?.
n:abc	:FaICK
n:abgelesen	BIDLIf
n:ablauf	SCfC=9
n:ablesung	EF?MEh
n:abo	GJc3@W
n:abonnement	=?EX9a
n:abono	+<XGCr
n:about	3=NGOa
n:above	OM>MHc
n:abre	?G6J?m
n:abrechnungszeitraum	>J9HDp
n:abschnitt	@NAG_K
n:abzug	dMJII>
n:acaba	T=pA2&
n:accept	^C8Af5
n:acces	;GgB=>
n:accident	<FJKFe
n:account	P_9M@S
n:active	?GaEAF
n:activity	CL>JHe
n:actual	>GaF<O
n:addebitata	=WAK@V
n:addebito	8s=HD-
n:added	,<9JAw
n:addres	=I/HHl
n:adeyemi	4j@GC<
n:admission	:K?E;l
n:admit	6C]K<N
n:admitt	@J<MDm
n:adult	ACaH:G
n:advance	RC;KDY
n:af	,fc8N2
n:afschrijv	>bEKHB
n:after	S?[;?P
n:again	O=F@TX
n:against	UG^KG@
n:agent	OI9CU]
n:agm	KC2A,i
n:agre	KCUA<U
n:agreement	CFG<Oa
n:ahead	_C:GTF
n:al	D>SJMU
n:all	aUM=BJ
n:alla	NDgHO7
n:alle	:CIDVX
n:allgemeinen	IL?GDe
n:allow	ODUE;Q
n:almansa	aHLLLB
n:als	QJXX9D
n:also	oP@Z:-
n:amount	d5AFAK
n:an	GHK<M[
n:ancora	>K_@Z>
n:and	PEbAGM
n:anmeldung	:G2AkK
n:anno	@DJFXW
n:annual	C=5;Od
n:annuelle	A=UGBS
n:another	L?O=4a
n:answer	4K>17s
n:ante	^1ETb:
n:antrag	CJ:EaQ
n:anual	1DhE:D
n:any	V;CMMS
n:anyone	?MGMFe
n:apertura	@L=GWX
n:app	LC1U_B
n:appeal	,I:=aZ
n:appear	8LDK8o
n:appli	?F^HJP
n:application	1G1FZa
n:apply	9J8J9u
n:appointment	4BQFVQ
n:approv	2BPCU^
n:apr	aB?E=E
n:apre	G@9>:m
n:aprè	?AgR5@
n:are	f9I;GL
n:area	LMIOFb
n:arequipa	BG@LEi
n:around	6:IE-p
n:arrear	GCDH;a
n:arriv	G@1A/z
n:arriva	TDcF=G
n:arrival	2;.Ci@
n:arrive	B8S;Bb
n:as	.OSDBd
n:ascensor	dIMKJ=
n:asked	RF5F4]
n:assessment	IH;HL_
n:at	K>BA?o
n:attend	ZJCI;U
n:attiva	HLdGBH
n:au	N?UI?Z
n:auction	4K=M=u
n:auf	<8f9:L
n:aura	BaDJW@
n:aus	.ATHHe
n:ausgabe	@@8KBl
n:australia	BMOL@a
n:auszahlung	(9>H8y
n:auto	PaEaC9
n:automatically	Y7B:F^
n:autopay	3m?FE:
n:autumn	L?YECQ
n:aux	>RYE=L
n:available	4BTA>^
n:avant	U1G[Y>
n:avec	@JTHBV
n:avez	[FHH].
n:avis	FCBDAe
n:award	aBOD2N
n:away	N6N<Da
n:b	92a?MP
n:baby	FE?H1l
n:back	F>C?aY
n:bail	@GeDF@
n:baja	=Ga_6>
n:balance	HLKH?a
n:banco	ae;E@5
n:bank	Ml%@GL
n:bar	6JCK>p
n:be	HOa=@X
n:bedingungen	LL8GHh
n:bedrag	^=6=3Z
n:before	C:U@WW
n:began	5D,G?y
n:begin	<@"DSj
n:beginn	N6-BCg
n:beginnt	CI9K@n
n:begint	D@>FdE
n:begleichen	lHJEL5
n:behandlung	6KBNJn
n:bei	ZHW8GG
n:beim	OGAF<a
n:being	P=ZI8P
n:beitrag	2_EKEX
n:beitragsrechnung	:ABHEg
n:bellinzona	[G8F@Q
n:benefit	P@ZIEK
n:bereit	AENE@a
n:bescheid	JIDKEb
n:betaal	lJJ@;8
n:betaald	N>R@=T
n:betaaldatum	N:ADDZ
n:betal	<c-FET
n:betalen	^A@C>J
n:betrag	gU99;C
n:between	2FCJLo
n:beyond	=LfID=
n:bezahlt	5AQIHi
n:bien	W>7HB[
n:bij	7SSZLE
n:bike	WFDJ<X
n:bill	G@ID:g
n:birth	IMFMJe
n:bis	G:[UVG
n:biscuit	?JQLHa
n:bitte	f@KRP"
n:bleibt	CJJC6f
n:blijft	CD1H>o
n:bloccato	>F:GBn
n:block	DL8K_S
n:blood	:B:EVX
n:board	+D7F^a
n:boiler	P=PBUL
n:bond	ABXE:W
n:bonifico	Q?@D?W
n:book	?>Y>Ea
n:booster	?H;K_M
n:born	BH@IDo
n:both	YJ=INS
n:bought	8:4E9|
n:box	C5R;*f
n:boxe	:F>I^R
n:branch	CI=HaR
n:break	KGJ>eB
n:brief	IH8?Zb
n:bring	QE:AHY
n:brought	8EGK[Z
n:buchen	Qn@FD+
n:budget	CLHOJd
n:build	?J=LGf
n:bureau	JMLNDa
n:bureaux	HL@YCY
n:busines	ZCQB:K
n:but	aKaD8<
n:by	]BBIbG
n:c	QFG<VT
n:caduca	69d@;K
n:caja	?C=H>h
n:calendar	aI9La=
n:call	J4DLTV
n:came	LF5I<g
n:camp	0A6BeG
n:can	G=2>_^
n:can't	8IeJ9K
n:canada	H>a:8O
n:cancel	/B"vTG
n:cancele	FMAaFC
n:cancell	/8CaLX
n:cancellation	>D7PXU
n:canone	R_7D8H
n:car	CBXC8V
n:card	EFZ;KX
n:care	CE_D8S
n:cargo	LZ7B<P
n:carol	DMGG>c
n:carri	6>FD;c
n:carta	@s<GD+
n:carte	=Y.E?f
n:case	MDFeKG
n:cash	YC;E5U
n:cashier	DMEM>i
n:ce	NHUC=Z
n:ceas	AElGB4
n:cease	<DgK@=
n:centrale	=Ba@4R
n:centre	9LYENQ
n:centro	FH@I_L
n:ceremony	>KALXV
n:cerrada	GLDJCa
n:cerrado	BF>IAf
n:certificate	<AQ?VT
n:chang	P?AG/e
n:change	,?XAWR
n:chaque	@A7?Ti
n:charg	Kd%A=U
n:charge	@Q=5Kj
n:che	67Q?TX
n:check	aK]=4D
n:chf	l65D1A
n:chiusa	BJ<G;k
n:chiuso	BH;H=p
n:christma	EA7E5j
n:ci	T@KOaB
n:cierra	?;fA>G
n:claim	LY:@SW
n:clas	7<f;V;
n:class	AI?K<k
n:clean	9BML;j
n:clear	a=-@=V
n:client	bD4[8E
n:clinic	3EFFYV
n:clos	T;W@IS
n:close	>9Uha4
n:club	R?TMJM
n:clubhouse	SK=K^H
n:co	;DXJZJ
n:coach	JE<DRY
n:code	IAWE*S
n:collect	aa%>>D
n:collection	^QIF=A
n:com	bBU=1I
n:come	PGH5?a
n:coming	S;1D-a
n:commenc	7C3G>{
n:commence	CG3GYa
n:commencement	AH=LBo
n:commission	AHCI@b
n:committee	XI<J4X
n:como	NMK_7D
n:company	@HWMG[
n:complaint	AKAI<i
n:complet	2DcI6S
n:complete	7LIHSa
n:completion	WE8I@U
n:compte	H_-aH?
n:compter	;B9I>v
n:concert	DA<HP^
n:conclud	9EpE>3
n:conclude	AHiJC:
n:confirm	OI6GdF
n:confirmation	>E@E<j
n:constaté	;MJL@k
n:conto	5e>>8V
n:contract	/BTF9a
n:contrat	4C^3>R
n:contrato	>A;UMe
n:contratto	=DVM?T
n:contribution	OI9F;c
n:contrôle	DI4LAm
n:copy	9HRHEb
n:correct	;FFMHg
n:corso	8:p@4;
n:corte	QF<G9a
n:cosa	]aADC0
n:cost	EI;H[X
n:council	@GOH9a
n:count	@E:FUc
n:counter	U=JDTM
n:county	ML?M@f
n:coupon	RC5>1l
n:cour	8EXB5^
n:cours	>KHL[S
n:course	5I@J:p
n:court	R?S;MQ
n:cover	NAW@:U
n:coverage	9CPBAZ
n:credit	C:WF3a
n:cross	@JINFe
n:crouch	IJFMIb
n:crown	5F9IdE
n:cs	CMCMJf
n:cuenta	Ua2@4H
n:cumple	KFjHK6
n:cuota	DCCIGd
n:current	K<cETA
n:customer	HK9NJj
n:cut	hF4G5M
n:cycle	:>>HIh
n:d	0@WF<W
n:d'envoi	>KEKCf
n:d'hiver	IJOL?a
n:d'ici	g0GYN5
n:da	>XCLTT
n:dag	=?ZAXL
n:dagteken	<E<JAl
n:dal	/RDLIa
n:dall	HI@C?g
n:dan	NS<Ih8
n:dance	AHDJDi
n:dankend	D@IMLb
n:dann	ITFU[:
n:das	_MH^"D
n:dass	PN;HFc
n:dat	YI<X:U
n:data	?a:>3[
n:dated	MF;F@k
n:datum	M9D;QY
n:day	SEOL;V
n:days	W8X69P
n:dd	RF?MAd
n:deadline	P2)Mk=
n:deal	0A_EBS
n:dear	dCDDAD
n:debit	Rg#:8D
n:decision	5I>BSf
n:declan	BH=?Oa
n:declaration	=GTE]O
n:decorrenza	>ATI2]
n:deduction	w=;G<0
n:deine	IL;<Fi
n:del	C:KLMa
n:delinquent	j;/GBD
n:deliver	BE7F]Q
n:deliveri	>J@K@i
n:delivery	P?RB-a
n:della	<HYH@S
n:dem	V;U6BY
n:depart	@K>MXQ
n:departure	=G:JQa
n:deposit	S<9CFa
n:depot	SN<KPY
n:depui	OC2A4k
n:der	>QMKTS
n:dernier	.:IW.d
n:derrama	ba8JB/
n:derzeit	JFaHGH
n:des	T7AF=[
n:description	;ELKLj
n:desde	6Q"<8x
n:detail	'B_CdG
n:devi	FM>G[]
n:di	E@A_i:
n:dica	<HPMXI
n:dicht	FJCI>b
n:did	6L5JEr
n:die	:E:JQf
n:died	CLHNHa
n:dienstag	:C;AeC
n:dies	A;iY79
n:diese	UEY@QE
n:diesmal	9XCZGL
n:dinner	EG>FXV
n:dinsdag	SI=@eA
n:direct	-Y7@Pa
n:disappear	8>_Ia=
n:discharg	^G3F:]
n:discharge	YI7I7W
n:disconnect	6GgMK@
n:disdetta	BE4dLL
n:disregard	CNKOJa
n:dit	X9Z96R
n:do	f-V;P7
n:dob	9D8I<~
n:document	?I?KWa
n:doe	;H?_[>
n:doen	K8=CIb
n:domain	2DUAEf
n:domiciliër	9f8B7N
n:donc	?FM[TC
n:donderdag	7=;DhC
n:done	E=F@V]
n:door	<?,T.w
n:dopo	AC5FbU
n:dos	ZT?GTD
n:dose	(<3FcZ
n:dossier	DK<NEh
n:down	?@LBO^
n:dr	GA6FaQ
n:draft	SZ6C>Q
n:draw	)B6I4~
n:drei	IEUA@Z
n:driv	5H;DbO
n:drive	3F]CMN
n:drop	U;?AaB
n:dropp	>L:MDn
n:dt	a=9G3S
n:du	=AI@<u
n:due	Z9@AaJ
n:dura	FMfE@=
n:dès	?@WD;Z
n:délai	TAJW9N
n:día	TMFU3S
n:días	Y?_HE@
n:dû	3EHLEn
n:each	ZW6F<J
n:early	DG0IAp
n:earn	=KTJBX
n:easter	:LAJVb
n:edition	@IHMHc
n:ee	>JDH>i
n:een	:AJ<9m
n:eerst	?[IHBW
n:efecto	=?F=6i
n:effect	-AcA5P
n:effective	L>GC<^
n:eft	EJBKDb
n:ein	VYUXN4
n:einddatum	:9yA8)
n:eindigt	8:^?>P
n:eine	aIP=CG
n:einen	aB]B<G
n:einlösbar	;Dc@9H
n:einschließlich	VBCaO5
n:electric	ZKGL>R
n:electricity	6CYCPP
n:elle	GRhJG9
n:em	4=ZCDU
n:email	=H:RU_
n:emisión	<G<KAs
n:empiezan	GG@IMa
n:employer	CMDOKb
n:employment	DIFJDa
n:empty	FE-@Ld
n:encaissé	8JMONh
n:enclos	?MIKL]
n:end	C?TD=W
n:ende	P;YG9S
n:ended	(B5C=v
n:endet	G7cY*@
n:ending	OIi=:@
n:ends	%=qA9F
n:engineer	3B;JaV
n:enter	@ISF>]
n:entre	EEFJ:k
n:entretien	@BRDaC
n:entro	g-6^b)
n:entry	YGNF8O
n:envelope	kLFLU1
n:er	aK-E%[
n:era	;?@I@k
n:erfolgt	7WDIHc
n:erhalten	3=BHCr
n:erinnerung	CEGDEa
n:erstmal	@af7E3
n:es	N7B^WI
n:esce	EB=J=h
n:est	L1P+@f
n:estimat	8FGFPa
n:et	KM6B]Q
n:eur	aX.@1J
n:euro	]=%80a
n:even	VC5;JZ
n:event	CL=LaF
n:every	BC2F[Z
n:everyth	9L>F>l
n:ex	ELHGIb
n:exam	-C;F]W
n:examination	3F4IaZ
n:example	;BlR5;
n:exchang	?I;KEg
n:exchange	:GBM=n
n:exercis	<L6JBo
n:exigible	i=BID;
n:exp	(1q:.;
n:expect	a9HC,M
n:expir	/:e?8N
n:expiration	3?sG?4
n:expire	<6d@a>
n:expiry	*>oA>>
n:extend	=Ja<DN
n:extra	P;:HWT
n:extraordinaria	XI?KGW
n:eye	CJ=M[T
n:f	@:NCWZ
n:factura	W=@FYL
n:facture	LCBHCc
n:factuur	=HFMFl
n:factuurdatum	DEFKDh
n:fair	;LJMXR
n:faire	bKDSA>
n:fait	AC7G6o
n:fall	d9D@/H
n:family	GHIMCd
n:far	:IgIAH
n:farm	8GIH?k
n:fattura	<==HCu
n:fatura	/GDJCq
n:february	fIFI?<
n:fee	Z5/<<V
n:fees	u>2D<4
n:fell	BK@K?d
n:ferme	aH?JDO
n:fermé	HJ9K@p
n:fermée	GGCLEe
n:fest	eBCHAD
n:fetch	IEYHa?
n:fibre	HLLOIa
n:field	@JJK_K
n:file	JL:=T]
n:filed	7K0GcV
n:fill	U?9K:Z
n:fin	M:W5.S
n:final	XLS:.N
n:finaliza	FHhGL8
n:financial	>KRLEX
n:fine	aA0CHI
n:finisce	;TtA8*
n:finish	%<r<"O
n:finit	?@s=:.
n:fino	P2[XEF
n:fire	?IZK:Q
n:firma	k>;B0=
n:first	Z[%>JR
n:fissata	GADEcF
n:fitt	H@3F4o
n:five	XIGC?S
n:fix	]MaG;@
n:fixed	6BZBNQ
n:flat	)FTGNZ
n:flight	<J<L7u
n:fly	4AW?ZS
n:flying	XD<J;V
n:follow	QA4G0a
n:food	;HBM@k
n:for	JI@>Ua
n:force	3BbA2N
n:form	O?(U_C
n:formule	C?AY<c
n:forward	5GAG[c
n:four	BFV@-i
n:fr	Ha1Ai8
n:frai	5G8OdJ
n:fram	<EaI@E
n:frau	AH=K?l
n:free	?5H3Hg
n:freitag	ZC6R^C
n:fri	X9(G_B
n:friday	T:_STA
n:frist	eC4;>M
n:from	BNGDFj
n:frost	ZF9K=U
n:fue	BC:A@k
n:full	P?KAVR
n:fund	PBO>+[
n:funeral	;HAJ:n
n:further	WG8LJV
n:fällig	_NT<P4
n:fälligkeit	W/TA1M
n:fälligkeiten	lDIKJ<
n:fälligkeitstag	T@@H@V
n:fête	^LLK>X
n:für	W0"TM]
n:g	7G0ICv
n:gaat	Qe,;6V
n:garage	aI[E>A
n:garanti	=AW==R
n:gas	I@7ESa
n:gate	IIUI4^
n:gave	QI<H?[
n:geb	CG?MBm
n:geboren	JHGKId
n:gebühren	O:HGIU
n:geht	=6iV.C
n:geld	sR&01F
n:geldig	DEL<8]
n:geldt	?J0?@o
n:generat	@IDE?g
n:geschlossen	AHhB3@
n:geschrieben	@JAMHf
n:gesendet	GI@G;h
n:gesloten	BG8G8n
n:get	P<]:LI
n:gets	eOGBR<
n:gift	RE<G>Y
n:gilt	S@Y4-Q
n:giovedì	>B=Vg>
n:give	aFDQ0L
n:given	UA*T%i
n:già	<C9A4t
n:go	f-M<"T
n:goes	YZY<-C
n:gold	JH?KCe
n:gone	,B[D5a
n:good	B9d?%M
n:got	WH4GNT
n:graag	cE:>Z3
n:grace	nC=[>(
n:grant	ICGC:b
n:grati	=@05Zg
n:gratuita	?J79aM
n:green	9JVKYL
n:grundsteuer	eC>H@E
n:gst	<IFFFj
n:guarante	9FlF=9
n:guest	ENAI?g
n:gym	@[hKF:
n:gültig	BE[A9R
n:h	LD^E*S
n:ha	BCaG>M
n:haben	V<2B^N
n:had	I[1N=_
n:half	YR%@YK
n:hall	0CSDXX
n:halv	X@KMLN
n:hand	K@:ZVW
n:harbour	:@M[7_
n:hasn't	VI@Z6Q
n:hasta	T)YZN@
n:hat	=DLF2l
n:have	bBUMBB
n:health	3[>BhK
n:hear	N@.T[K
n:heard	aK=K@X
n:hebben	AD@JGg
n:hebt	;=4ATb
n:heeft	>HGJIb
n:held	a?)F+U
n:hem	?HEK<j
n:her	T>5=XV
n:here	WE[@FI
n:herinner	HHFMFa
n:herr	@I?JT^
n:him	=F;EY_
n:hire	M@YA:K
n:his	ZC-ATW
n:history	6>EK;p
n:hold	X>N9OM
n:holiday	R>UD4S
n:home	GA9>Ta
n:honour	YJTJ>G
n:hospital	_EXKF@
n:hot	@EXD?R
n:hotel	@D:GXY
n:hour	EH;GKi
n:house	WFQG:N
n:hp	JL?LMa
n:hrs	=HQJ]L
n:huur	@B9HCn
n:hygienist	AJ>LXM
n:i	CU]A7P
n:i'm	3IAIAo
n:ich	S<O>FX
n:id	>GUCdB
n:if	QB<:QY
n:ignore	3KCLGm
n:ihn	c]S542
n:ihnen	2AA8Ui
n:ihr	A8UEHY
n:ihre	46PRWZ
n:ihrem	V^9JD;
n:ihren	7FVZY>
n:ihrer	ED9D[S
n:im	5USFMY
n:importe	a@=A9O
n:importo	IaBCAI
n:in	BB@GUd
n:includ	WARWL@
n:income	6KFGaa
n:increase	5EJMMn
n:ingangsdatum	II;LBl
n:inicio	@C5DT]
n:ins	FKINMa
n:inspect	;FUF=_
n:inspection	4<LAS[
n:install	;=?IAn
n:instalment	fK4C@E
n:insur	@ILD;]
n:insurance	4CG9>m
n:interest	J<WGAX
n:internet	EJ=JBh
n:interview	BJ8GbI
n:into	3?RH;i
n:inv	?JFMJh
n:invoice	JA<IDf
n:isn't	RJR7BS
n:issu	1G8I@~
n:issue	OCRF7Y
n:ist	H3Y7fE
n:it	bCHAFN
n:it's	^;j?G2
n:its	R?X@FO
n:itself	WS@H9R
n:iva	9b^KH9
n:jaar	<9m21K
n:jaarnota	GF5GAm
n:jab	>J>GZ_
n:jahr	WUK<BK
n:jan	UH>MHP
n:january	OCEJ?Y
n:je	G[03WZ
n:jetzt	;YQ87X
n:join	2H;F9x
n:jour	PBL<aJ
n:journey	DI_J:S
n:judg	DMDNDg
n:judgment	AMLOMb
n:juev	@E?JeE
n:jun	gC=FA>
n:junta	E;7CbS
n:jusqu'au	G,V^BO
n:just	RM2RWT
n:k	8B]G?P
n:kan	:@DLOa
n:kann	AK?6fS
n:karte	@@;IIm
n:keep	a<BAMQ
n:keer	TQ=C7a
n:key	[C^DM6
n:keys	@GeLP>
n:kindly	_LGBc2
n:kitchen	YG<@YP
n:km	<KCK?l
n:know	/FVXa&
n:kommt	2I3=^N
n:komt	Y91?UP
n:konto	aT2W=D
n:kontoauszug	CKHLJd
n:kr	ZH?KCK
n:krijgt	:B??5r
n:ksh	hE<K9@
n:kundennummer	HMHONa
n:kunt	BJ]3MR
n:kwh	>I_MHL
n:können	9MH5^R
n:kündigen	:K6iET
n:kündigung	;GKd1K
n:kč	dEBJF>
n:l	8>5I?{
n:l'agence	BG@XaC
n:l'année	[B@<3W
n:l'échéance	aD_@I:
n:la	RE3QN]
n:laat	<E_JY1
n:laatste	U4V]DA
n:labour	>IiI:@
n:lady	UL;LGV
n:land	UI8F;b
n:landlord	aE=B9S
n:laps	1AcB;K
n:lapse	3G^G@L
n:larkmobile	CF;IBp
n:las	J=U>JV
n:last	K;P=3f
n:lastschrift	<NHJI^
n:late	Q8KB-Z
n:later	WBPMY>
n:latest	dCE7LD
n:laufende	DGn:C6
n:laufzeit	CHk?@9
n:lausanne	IKFLFa
n:lavori	DKFEHc
n:le	GIHFNa
n:league	<JEJBc
n:lease	=7K8P^
n:least	aGHD9T
n:leav	HNE1N[
n:leave	=EHW"o
n:left	,=WE0n
n:leistung	8FLKKi
n:les	HTA.WS
n:lesson	K;X@QQ
n:let	IJUUV3
n:letter	]@6?KP
n:letzte	PY35-Z
n:letzter	P6VQ2L
n:ley	AF5D@p
n:li	MGC<XS
n:library	OHVJ^@
n:licence	@FeBCD
n:licens	;HTCJS
n:lieferung	_CXH:F
n:lieu	;S4DXR
n:lift	JDNE2_
n:like	eJ_FU,
n:limit	XC:I>U
n:limite	dBUW>1
n:line	2HR=>^
n:list	5>K;R]
n:little	>IIL@c
n:live	?L6JBm
n:llega	HJUH@X
n:loan	V:FDVP
n:lock	,4b=j4
n:lodg	=<6JXd
n:lodge	VK:IVX
n:loi	GLDMFa
n:look	QC5AVT
n:loopt	A3W27V
n:los	T8?AQZ
n:loss	@NGMFb
n:lost	:FbHCK
n:lot	ZI:J:Z
n:ludlow	JL@LHc
n:lundi	?I:]6e
n:lune	GBNCaF
n:längsten	[AY=:N
n:läuft	B@j9?C
n:lì	FJDNFe
n:límite	a?@YAE
n:m	/?gVH?
n:ma	FD1KdE
n:maandag	CD8XTS
n:maanden	:2XE>[
n:made	5@+@R|
n:mahnung	>EBKAk
n:mail	"9[=Id
n:make	a@OD'R
n:man	MH;DUT
n:management	TD=DXO
n:manager	@;7<Fk
n:manutenzione	FK@L-r
n:mardi	<?5DbK
n:mart	M@1=S]
n:match	0C8JWa
n:matur	Q@g@8>
n:maturity	B@s>32
n:may	GI[F>T
n:me	]A1MQM
n:mean	X?<G]<
n:medical	>GHGMa
n:meet	N?5DGd
n:member	HYG7NU
n:membership	4?]7?T
n:meno	8:>BDo
n:menu	<I8K8q
n:mercoledì	V@9S[G
n:mercredi	@DNIfG
n:mese	;<YD>X
n:mesi	?;c4;U
n:met	B<WZHM
n:meter	9@MDDa
n:midnight	VDaD7J
n:mindestlaufzeit	@?oDE6
n:mine	@MGLe?
n:minimum	JHeKGF
n:minut	=H=LAm
n:mir	iH1N??
n:mise	:F?JBm
n:miss	TC1CQV
n:mit	#]X9[A
n:mitgliedschaft	JKa>IW
n:mittwoch	]B8U[=
n:miércol	@G:Uk5
n:mo	<C:]VN
n:moet	d;=IX9
n:mois	=I^2UL
n:mon	V:-9m=
n:monat	_XQCK;
n:monate	BFn>E6
n:monaten	ILaEKB
n:monday	SO9GTV
n:money	p@<5,D
n:monitor	BJhLE>
n:montant	AgDJM8
n:monteur	>GBI^I
n:month	OaI?FT
n:monthly	aD3D7R
n:more	5GaCL]
n:mortgage	.K[GBZ
n:mot	1CiVI<
n:moved	-BFB]^
n:mr	i?(BLE
n:mrs	4G3GUi
n:ms	ZK?M?[
n:mulhearne	=F@KFm
n:mum	@KDEKb
n:muss	SC,^UE
n:mutuelle	FI>LLb
n:muy	Q<S]:<
n:my	a?3<NY
n:más	^89^G=
n:möglich	8D6]N_
n:müssen	CaX;R=
n:n	^LHF?J
n:na	@C[]3L
n:nach	Z?=AXK
n:nada	:]JQ?P
n:name	>?K>iE
n:namely	fMKNH<
n:namur	II>MFf
n:nd	R_9E=H
n:need	Q:Q-JV
n:neemt	CL=C4q
n:nella	LMHN<e
n:net	h=7F=>
n:neuer	BZEI=X
n:new	=_F?4]
n:next	[4^8NA
n:nicht	]S"]/R
n:niet	O5%aEa
n:nieuwjaarsborrel	IG=@k8
n:night	I?QA_E
n:no	FBIQ>e
n:noch	>Be0DL
n:nog	=>GY>_
n:noi	TS;P2a
n:non	a@AW>F
n:noon	UCTSU?
n:normal	Ua3J>J
n:nos	;A3W:p
n:not	G:N-Fg
n:noth	J@,F/j
n:notic	>HAMAj
n:notice	"?0q;d
n:nous	E>9dOI
n:now	[<M?BO
n:nr	>F4NFt
n:number	IB+=iL
n:numero	;;[?+Z
n:nummer	CK:IDe
n:nuova	CB[I?T
n:nuovo	@C9<Qb
n:nur	/@NUL[
n:nächste	,aDBaM
n:o	X@@AOY
n:obra	AEPH7^
n:of	DKKDDi
n:off	QQbP9B
n:offence	.I8G?u
n:offer	5D.DXj
n:offic	CNFNIf
n:office	D@AR[W
n:officer	?KQFbE
n:ohne	UJ3IWW
n:old	G?DD6h
n:om	EFTH<a
n:once	7HeKTD
n:one	SOP82[
n:one's	2@LE4o
n:online	X@.Og=
n:only	"@ZUI[
n:ons	.?QKQY
n:ontvangen	H@BCCe
n:onze	UA<HBY
n:ook	>;O;@g
n:opname	KNKOFa
n:opt	:>6NcM
n:opzeggen	CHXZ88
n:orchard	OI;J?c
n:order	@WM?5b
n:ordinaria	UA;Dl7
n:ordinarie	lAIKM6
n:ore	8Gb[=B
n:original	=J@L@j
n:other	RH:HNU
n:our	W?NNLN
n:out	FEU;-a
n:outstand	hK@LE;
n:ouvert	HJ=G<h
n:over	G0e="U
n:owe	UH<J=[
n:own	=L?GP_
n:owner	ID:I8k
n:p	;@UBgA
n:pack	:JFKZT
n:package	WFfHC7
n:paga	rJ@GC-
n:pagada	:=MGBf
n:pagamento	/LKKLp
n:pagar	lH<GD7
n:pagata	[?7DCV
n:pagato	XC4AAZ
n:page	B@DJaR
n:pago	Ia6D@L
n:paid	XCOD?X
n:paiement	Ec<@FN
n:panel	AHB]=Y
n:paper	9J:H4q
n:papier	C><K<o
n:par	F](c2I
n:para	>8PHQa
n:parish	XLGK9a
n:park	-D<AYa
n:part	h0)LHH
n:parte	=^TC7R
n:parti	QBRI<T
n:partir	.O?X0j
n:partire	JH2GHo
n:party	?G>B-o
n:pas	U=+@1p
n:pasado	^>8I>R
n:pass	.@Q=1d
n:passport	9F:FUi
n:passé	9@LF7f
n:past	aBZE>>
n:patient	AGRI=^
n:pay	gM<F<N
n:payable	a;6E@O
n:payer	RGY;@N
n:paying	XGH@MM
n:payment	[Y)D8T
n:payroll	8@BCZj
n:pays	OH:J=[
n:payé	Z?=JCU
n:penalty	_H@G>H
n:pension	NTBG8]
n:people	:MIJ9j
n:per	9P;RP]
n:period	ICFOCg
n:periode	@EK??b
n:periodo	>>YB;a
n:person	BJJNJg
n:phone	LH5:Ck
n:photo	OJ=JIZ
n:pick	8<.Ac]
n:più	TA7]?M
n:plac	)@8CcZ
n:place	MAJD8d
n:plan	@UULYL
n:plann	?_7?BX
n:play	4GSH8Y
n:plaza	<C>GBl
n:plazo	78]6Ua
n:please	bEJa@I
n:plot	EJbI=F
n:pls	mMGJ?4
n:plus	RB_PN;
n:pm	PAOUa>
n:point	;FJH[T
n:poli	7?aA?K
n:policy	6?TA@_
n:polizza	?>HB:a
n:poll	>JCK;e
n:pool	?IYF=U
n:por	T[H>YJ
n:port	FKEK<b
n:portal	4CFScF
n:post	O>+D>f
n:postmark	fB6D7G
n:pour	g/0Q_>
n:practical	ILaL=J
n:praxi	DN@H@f
n:pre	6d<Ja=
n:precio	>EB?<h
n:prei	<B0=5s
n:preisgarantie	;D]=5M
n:premis	5HmA=;
n:premium	R<[C=O
n:prend	@DhDB>
n:prepar	6F9IAw
n:present	DVeF<B
n:previou	7E5ICw
n:previsto	=aFJJM
n:pric	=I6D9r
n:price	KT=@.d
n:print	M@G?<^
n:printemp	BH>@Za
n:prior	AMS?Ca
n:pris	JLCJMa
n:pro	]BTB>D
n:process	?F=MBl
n:prochain	RU9Ie5
n:prochaine	B?EK]L
n:produc	FGDNKg
n:programmata	ILDM<g
n:promotion	GJ>MLe
n:property	YC7HZV
n:prossima	BV?I9a
n:prossimo	3b;@Z?
n:prot	INHOLa
n:protect	5IjC8?
n:protection	HDkK@4
n:prélevé	@eGKN<
n:prélèvement	V_6?6A
n:prévu	W<HNC[
n:prévue	CG9CQb
n:próxima	LVR@(W
n:próximo	Q]QVD8
n:public	;MDNFj
n:publish	BE>NHi
n:pump	VC5G[N
n:pune	FMEMEf
n:purchas	3FOJBd
n:purchase	5FNHCf
n:put	dHND5K
n:période	DKAJJg
n:q	CKFN@h
n:quarter	a=/D?S
n:que	_1LBKR
n:qui	CUK8D^
n:quote	b?0B9]
n:r	R:CC1a
n:rabi	7=DDfD
n:rais	3FHKGo
n:ran	?K2KEo
n:rappel	=F<I6p
n:rata	OZ=D7P
n:rate	]@U@6L
n:rating	WK=LDS
n:rd	WV6C=S
n:reach	N<TR?V
n:read	);F<Vf
n:ready	F96D-p
n:receipt	0F7DHq
n:receiv	=;;UDo
n:receive	QEW;KN
n:rechnungsdatum	9GFKFl
n:rechnungszeitraum	FLLNJa
n:recibido	BHGMHd
n:recibo	4d7A>L
n:record	SA>F2c
n:redeem	DGL@7a
n:reference	OG;LTY
n:refresher	9IVD9Y
n:refund	*D=GVk
n:reg	ALGL<m
n:register	B79Cb]
n:registration	N@_@3I
n:rehearsal	9H?FSa
n:releas	KH;MHa
n:relevé	556>Ks
n:remain	NEd=K@
n:reminder	3IBL<v
n:remit	_J?H?L
n:ren	:FXHEP
n:rendre	OB@Bl1
n:renew	RVIG"Z
n:renewal	2:VL2X
n:renouvelle	IJd?L@
n:renovación	9<YX6D
n:rent	XP4?QO
n:rental	RFaJCC
n:reopen	<G8G<o
n:repa	DMLOMa
n:repair	0FVD5[
n:repayment	k;9A6@
n:replac	9IYH:d
n:reply	/CEHKc
n:report	J@@G@l
n:request	BF5N_Q
n:requir	X>h@79
n:resident	CIMU=Y
n:rest	[CLH4S
n:resta	<I1[8d
n:reste	SH@f<E
n:restmüll	FKHNFf
n:result	CJ:I?j
n:retir	DK8M@o
n:return	#A:QeV
n:rev	:FBK=p
n:review	*9+@]t
n:reward	<EaLIM
n:reçu	3A^@DY
n:rhône	HIFKHh
n:richiamo	BIFMBg
n:right	NH1F]T
n:rilasciato	EH8J<p
n:ring	SG75TU
n:road	:D^C?N
n:rond	YL075[
n:roof	5JFIRa
n:room	J=1<eP
n:rota	9K;IQc
n:round	aD9FOM
n:row	>JUKET
n:rs	P@;G5Z
n:run	M9NCQT
n:runs	@KUA7[
n:régler	fGGGDA
n:réglé	Q:BEId
n:réglée	=VHJLS
n:résiliation	6I8fEL
n:s	0AeCRH
n:s'achève	HFqCB/
n:s'arrête	GHeIA=
n:sa	@GOIYN
n:sabato	7<RBp.
n:sail	LC^I:F
n:salary	MU8MDV
n:saldo	E5CHEg
n:sale	2O(DFz
n:same	U]4GVI
n:samedi	=ADFaG
n:samstag	FJ@<aN
n:sans	KEMRc4
n:sarà	;;;H[Z
n:sat	L:";gE
n:saturday	]I?@a?
n:saving	Ea9JA_
n:saw	>H4KDo
n:say	^?.XX5
n:says	E8]C.U
n:scade	d7f>;(
n:scadenza	eVTS..
n:scaduta	6>BLJn
n:scala	<C5HeE
n:scan	;C:G_N
n:schedul	Uf2?.>
n:schedule	i8AGa-
n:scheme	>EYHEX
n:schließt	CCn;;4
n:school	M@%Q@k
n:schreiben	FM9a>^
n:schriftlich	JNSUV:
n:schrijven	Vc>B?<
n:screen	:KaL]C
n:scritto	>H?@Na
n:se	6OX"K_
n:seal	>IaKJC
n:season	'AO7Q_
n:second	m>8A)E
n:secretary	EH7Wc9
n:section	@FaHUD
n:security	DHSJ<Z
n:seen	JI;E7h
n:seit	?@2A@y
n:semana	CK=H<l
n:semester	JG>LFa
n:semestre	AEeG@C
n:send	b?Q92W
n:sent	3C:G7}
n:sera	-bI<+]
n:seront	G@XDNQ
n:serv	;G8E=q
n:servic	3FDAJj
n:service	(<V?Ha
n:será	9JK>Ga
n:session	R>0AXN
n:set	^31=AY
n:settl	[E.E5_
n:settle	yE2>.4
n:settlement	sGCJA/
n:shall	M:a@>N
n:shar	;L@KaM
n:shed	:CYKWW
n:sheet	5MGLYh
n:shift	NIXJ<P
n:ship	a97I?R
n:shop	I9];/X
n:should	:>I=&w
n:shout	;J=[d6
n:show	OD<J5f
n:shut	D?VBJT
n:si	e?GAWF
n:sich	<JM9eR
n:side	6J9K=r
n:sie	P:EQWQ
n:sign	;>;KIl
n:signature	7AaCHQ
n:signé	6BZ;GX
n:sim	TF:DCg
n:sin	P3X5PP
n:since	7E"G=~
n:sind	G<=5Qe
n:singapore	9FBLaF
n:site	aIRJBF
n:six	XA5?dD
n:slip	<GdXO:
n:slot	8I<HU[
n:sms	BHC]<P
n:so	l8<TM=
n:socio	UKCJ=[
n:sofa	DJHNHc
n:soit	fBVAR-
n:sold	4I3E2w
n:solo	CJ6>Dk
n:somit	CFbGBK
n:somme	Q:CFHV
n:son	b9X<+D
n:sonntag	@H>XWN
n:sono	KJEHIa
n:sont	?HKMJc
n:sort	aK=E7P
n:souscrit	KI;JIi
n:spend	2FgCDH
n:spent	VAmG6*
n:splatnosti	bF@D?A
n:sportello	;JaF?X
n:spring	U>:F<W
n:spätesten	Q99g9R
n:staat	EX08=c
n:staff	3J=INh
n:stand	C:I8;h
n:standard	BHGHHc
n:start	SD:AN]
n:stata	E=AMFj
n:statement	>B@ICp
n:station	3GJDTa
n:stationnement	=D]H=Q
n:stato	B>AH>i
n:statu	<KTKF_
n:stay	)@W;'a
n:stefan	IK]L?H
n:stellplatz	=KcICG
n:step	PF?H]L
n:still	c<;WSC
n:stop	H5o/(@
n:stopt	D>l9?8
n:stor	CIALCe
n:storage	>F>DPl
n:street	0E.FTh
n:strom	;M>LCi
n:student	1G5K@u
n:studio	C;NS<[
n:su	RN;;OV
n:sua	@HFBYZ
n:submitt	PH:HWM
n:subscription	PaKL6I
n:such	TJ:H?_
n:sum	eIAKD@
n:summary	9HBLLf
n:summe	Q<HFFW
n:summer	S>.?]S
n:summon	ENCMbM
n:sun	:@3E_O
n:sunday	X70QdD
n:suo	CWWF9N
n:supper	5G?IPh
n:supply	CFBKKf
n:sur	Q[B:EL
n:surcharge	dMEKG<
n:surgery	aJ?H<T
n:sweep	=DeKA@
n:switch	5=aAAM
n:sábado	BA?Fj?
n:t	4:W[JJ
n:table	HI=K4f
n:tag	3@WXRL
n:take	^M@:"X
n:taken	MSC=JY
n:talk	<KUG=_
n:tank	;G8IVf
n:tard	U?JRTE
n:tardar	[:3_GA
n:tarde	W9R_:6
n:tardi	UB;^?K
n:tarif	6?VCA_
n:tariff	@C_ICG
n:tarihi	dB7G=B
n:tarjeta	SR6;?X
n:tax	VJTC4N
n:tb	AMaIIS
n:te	a@F[7I
n:teacher	CL8GT]
n:team	<HPHbC
n:technician	AJ?J6k
n:tegen	i;P<T7
n:teilbetrag	L5DGEY
n:teilen	M?>VDY
n:telefoontje	@H[_59
n:telephone	:D;C?i
n:tell	3GDaa"
n:tempo	]E7@=Y
n:ten	P6VWOD
n:tenancy	<E=GAk
n:tenant	8DUEK]
n:tenzij	VJ:h>7
n:term	9?Z;8a
n:terme	@@sG=/
n:termijn	QaQD8B
n:termin	j;)=@F
n:termina	P8o;3:
n:terminat	:BoB66
n:terminate	@Fla;8
n:termine	S9gHM2
n:terrace	@I>LZQ
n:terug	6B<@aQ
n:test	'<B>Nj
n:text	9I9@XT
n:th	P@?L8a
n:thank	1LKLCs
n:that	NMRXb9
n:that's	r:Z>+*
n:their	HF17;q
n:them	8?W;aK
n:then	PBHG8^
n:there	7AWF/b
n:these	Z@]NM5
n:they	*?jF1F
n:they're	[JaK9D
n:third	PLHL@V
n:this	YD9CB^
n:those	NC@DN[
n:three	d6RF8D
n:through	;0mD%L
n:thru	47i?8I
n:thu	=F6D_T
n:thur	G>O@TT
n:thursday	W:0V[H
n:ti	;[VF?I
n:ticket	)<S9hA
n:tiendra	HG@MFa
n:tiene	8JD_QT
n:til	7JaKBR
n:tiling	LB=NJ[
n:till	O;X57U
n:time	bK:O6N
n:timetable	9H6D?o
n:title	EL@K8m
n:to	H?eAUN
n:today	9JOLIe
n:told	AM@ZWO
n:took	>I7K=m
n:top	JUJC4Z
n:tot	38PKIa
n:total	L-;DDb
n:toute	;HQ;8b
n:town	XFCK7Z
n:trade	GJAMKd
n:train	9IaH:P
n:transaction	OE=I:_
n:transfer	K;VE=Z
n:transferencia	N;8>?]
n:transport	>YCLJY
n:travaux	CJEMEf
n:travel	MDaB,M
n:treasurer	bF7H6N
n:treatment	@IPK[J
n:trial	8BFF=h
n:trimestre	W=CBUL
n:trip	*?TC.a
n:troi	K7IJI^
n:truste	:NIN>n
n:try	c99G<J
n:tu	6b/DaQ
n:tue	:E8HhC
n:tues	fC5DWA
n:tuesday	P40OdM
n:turn	AIKA6g
n:tussen	=D?K<p
n:tweede	WU<E2Y
n:two	a=a9VA
n:término	@Ep@A4
n:u	^0GXAP
n:uhr	7@RB*i
n:uiterlijk	a+>Y^2
n:uiterste	a;?BDF
n:ultimo	ZO3<4W
n:um	hLD?;H
n:un	V:OAGY
n:una	_DMQ>C
n:und	L@TP9Z
n:under	4@KX7h
n:une	N^HF:S
n:unit	<<fAHJ
n:unles	_I@^;=
n:unpaid	^:2F:O
n:uns	)RPaNJ
n:unser	BBT<:e
n:unserer	IMFLDa
n:unterricht	_B?GWA
n:untersuchung	@MFLJd
n:until	;=hDCT
n:updat	6BZAAY
n:update	eD5F?P
n:upto	_CcE78
n:us	F=>aNT
n:usage	FN@MGc
n:use	>;h0;N
n:used	-?fA4T
n:using	:IaD<Q
n:usted	f?AC8O
n:usual	]:CMHX
n:utrecht	DG9JCj
n:uur	IMD]T=
n:uw	"2SGOb
n:v	1B2FWc
n:va	]8ZDQ7
n:vaccination	4FIGhE
n:valable	=Ca=.Q
n:vale	3Em@X7
n:valid	>AYBAX
n:validity	4=^?3M
n:valido	EMgGD<
n:valuation	9G:JXS
n:value	0B2FcX
n:valuta	6DB?Ho
n:van	4GN@9l
n:vanaf	1OO>"l
n:vast	=@KTYQ
n:vat	7a=IJI
n:vehicle	?C]K>U
n:vence	j2g?3(
n:vencimento	NY7DHL
n:vencimiento	bJa=65
n:vendredi	E=QXNL
n:verliert	KJaLI>
n:verloopt	?>XE=S
n:verrà	<eMFY0
n:vers	9<<HTa
n:versement	@85B<j
n:versicherungsbeginn	JIDI@c
n:versé	=DELFj
n:vertrag	4?PHNW
n:vertragsbeginn	CB.AGt
n:vertragsende	;<]_8<
n:vervaldatum	j?:JCC
n:verzeker	=CF=Da
n:via	QY3B4Y
n:viern	bF5]R0
n:vigencia	@GPF>a
n:vigor	:CVF>Z
n:village	<J<JdC
n:virement	AEJLKd
n:visit	H?LBJY
n:visita	GHJD6e
n:void	2CkI?>
n:volgende	K.<BWT
n:vom	1F7F@~
n:von	^-f34P
n:voor	]J?HaD
n:vor	LCKH7a
n:voraussichtlich	;C;JDq
n:vorauszahlungen	t=EGF,
n:vos	X3FE:O
n:votre	3a:XSQ
n:vous	Q,DKfD
n:vrijdag	a8]>W7
n:válida	<E^B@K
n:vóór	K.INdE
n:wage	R=8H9Y
n:wait	eL5IPA
n:walk	@K8I7n
n:want	f<20LG
n:war	UA6D0c
n:ward	<I;MAn
n:warehouse	BLHNFa
n:warranty	?D^F;G
n:wartung	>B]HQF
n:was	6E/JB~
n:wash	?IVK;_
n:wasser	a<8I>^
n:watch	>GT=9Z
n:water	JF5C3r
n:way	6A=L=q
n:we	JaFFNM
n:we're	GCZF7Z
n:website	@BaKYC
n:wed	U>/?dB
n:wedd	YH8JVJ
n:wednesday	T>-IdI
n:week	J:E<O^
n:weekend	>I9KBi
n:weer	IGVZR@
n:wel	[JWW57
n:well	:[[J;O
n:wenn	UII]<B
n:went	6<5JCu
n:werden	Jb/>.H
n:were	HE7H;i
n:wet	EJ@L?h
n:weten	?GTUS3
n:what	RHCFcB
n:which	YN;4bJ
n:who	DH/SQa
n:wie	W?JNSJ
n:wieder	=A?CaH
n:wij	HP2IYR
n:will	IIV>@[
n:wind	7JaF@L
n:window	SE:H=[
n:winter	3E8G0{
n:wir	BiHGFK
n:wird	@a<8']
n:with	HSO?MT
n:withdrawal	^a2A^4
n:withdrawn	XI^NI@
n:within	GA9H1c
n:without	]D90aK
n:woche	aJ@JAL
n:wochen	ULb:@5
n:won't	9BNGCh
n:wordt	ZL+9Eb
n:work	2CU@YU
n:workshop	KL=MJe
n:would	A?2C/t
n:wrap	>LULDX
n:writ	?L8aW5
n:write	:L<eV4
n:written	O<&XOY
n:wurde	;=)C;{
n:wäre	EI4HDl
n:x	BDBMKi
n:year	F<N=6h
n:year's	BUSL9T
n:yearly	=;HECk
n:yes	>I5CGj
n:you	R?9K@j
n:you'll	'GaH6o
n:you're	a??;FX
n:you've	XJWKT=
n:your	TV?AIY
n:yourself	gKGK??
n:yr	1VbH=A
n:z	PG;JBY
n:za	GB9=bJ
n:zahlbar	T=8A?W
n:zahlen	rIHDD3
n:zahlung	WB9@<Y
n:zaragoza	DI?MIg
n:zaterdag	<D@CdG
n:zeg	?G?_AU
n:zeitraum	1E1FB~
n:zelf	BC]Cj/
n:ziehen	UaEHB<
n:zijn	Q9&[Ca
n:zo	RGGD?^
n:zondag	8CHbg-
n:zone	5INJ?i
n:zu	e?=D9H
n:zum	G=WDSU
n:zur	=A:AUZ
n:zwar	X@?a6R
n:zählerstand	FL:AbV
n:¤	gOAC>N
n:ª	T:>I=^
n:º	Wa4F78
n:à	L=WHVH
n:ça	dHUEC:
n:è	;GS.jF
n:échue	I9FHEb
n:échéance	YBa=;A
n:édité	CECMCj
n:énergie	GHDJGj
n:était	6G:IFo
n:été	?74SAq
n:être	<EGS<a
n:última	>BR>;]
n:über	FJhK>:
n:überweisen	M>DCBa
n:überweisung	IB:B;a
n:übrigen	7=UCXN
n:त	dHBIE@
n:थ	dHBIE@
p:!	9=F5al
p:#	bLLCIT
p:%	IDZ>6a
p:;	ER97aW
p:?	#<E~X=
p:a	;UPOSR
p:aan	KP]]<E
p:aangetekend	GJd>?I
p:aangifte	;ENHaF
p:aanslag	UE@@bB
p:ab	?VITWJ
p:abbiamo	^E<?9b
p:abbonamento	@RVX8T
p:abbuchung	6::TfE
p:aber	Z@Q:WF
p:abgabeart	AJAMEk
p:abgebucht	8_IAa=
p:abgelesen	JN<KEd
p:ablauf	9BO>0b
p:able	GZ>LaA
p:abo	;:2_[P
p:abonado	KL_I:P
p:abonar	f>?LE@
p:abonnement	IZ7j4M
p:abono	3aKDcK
p:about	)FL4oM
p:abrechnung	Z@AME]
p:abroad	5MZJ]V
p:abschlag	MX<F<P
p:abschläge	_[EKF9
p:academic	[D:HAK
p:acc	DhGMC9
p:accept	M?;?%r
p:acces	=L>M]U
p:acceso	AFaE<Q
p:accident	?GBH;j
p:accolta	SB@K?X
p:acct	COMOOa
p:achebe	EJ;LUY
p:acht	2AOA1n
p:acorn	aH<L?M
p:act	MLDLEb
p:action	?X<Y9a
p:active	CKaJIL
p:actual	[^:BAF
p:add	aI7KRO
p:addebito	,JIO0i
p:added	W:>aSG
p:addres	;BT?Jc
p:adeyemi	CQIIJa
p:adjust	<F8KUh
p:admin	aHJMBD
p:administration	@GAMIf
p:admission	PI5I)p
p:adult	L<k=2>
p:advice	2HAMIr
p:af	0j:@MD
p:affect	8Z>JPe
p:afschrijv	>=Jh:>
p:after	RNKCaB
p:ag	YG?K=N
p:again	P2DNaJ
p:against	FH]I7P
p:age	>D2INj
p:agence	:H<F9m
p:agency	XB^DN;
p:agenda	FG=HYT
p:agent	4HfG8L
p:agm	]I4EOM
p:agre	[8VEFF
p:agreement	H5JLcL
p:ahead	+;AVnK
p:ahoy	@NRK8d
p:ahí	a@:Q5]
p:ai	B8b9=T
p:aid	DE_Hh3
p:air	?OZN@Q
p:al	?NWE<_
p:alarm	3A^?a8
p:all	HO7@X_
p:alla	SVGD-a
p:alle	WC9OQT
p:alleen	CC[Ic3
p:allegato	fE^G68
p:allemaal	aJCK?P
p:allen	DASK6_
p:allotment	WM9GbH
p:allow	^<TWW<
p:allowance	:aaKOA
p:almeno	DCSB9a
p:almost	33aL@f
p:along	5GVJPY
p:already	;CZP*l
p:als	QHL8SQ
p:also	0SH3dU
p:alte	VY3>^B
p:alto	FNHO8k
p:altogether	FaHLDK
p:altri	:41P<t
p:altro	1P@mCD
p:am	9HV6aL
p:amt	V@[C7J
p:an	=JRA7m
p:anbei	7VRF7]
p:anche	'HLGPY
p:ancora	lRYK09
p:ander	DU?HUM
p:andere	UX0f5<
p:anderen	9G:HR[
p:angekommen	=ELEYS
p:angepasst	?LMNLa
p:angestellt	?M<KSV
p:anke	8AP@Pa
p:anneli	a9a@R>
p:anni	,1R;UY
p:annika	9YLHaB
p:anniversary	DJpG75
p:anno	6WYY?I
p:annual	XYP>DI
p:annuelle	?dRA?H
p:année	0[7_PR
p:another	GXDb4X
p:ans	7<]8^G
p:answer	UK<HPX
p:ante	LV[37Q
p:anterior	CWOJ;Z
p:anticipación	=KBU_I
p:antrag	;DRBNa
p:anual	UIE[7L
p:anulada	/T<H:j
p:any	"Y:UNt
p:anyone	8JSG5d
p:anyth	.aUUc<
p:app	ZP<c,L
p:appareil	;GaLEK
p:appeal	8JDL3q
p:appear	RI:JUa
p:appli	TD5],_
p:applicable	Sa=NHK
p:applicant	8JFH[]
p:application	WO?DWL
p:apply	7HQHEh
p:appointment	QF:@8i
p:approv	7H1CTl
p:apr	SH1H?d
p:apre	=HBLi;
p:april	G][>;H
p:aprè	C=M8Jd
p:apt	=KLMDc
p:aquí	VG<FaB
p:are	L<UC_I
p:area	CGPL>e
p:arequipa	@IALCg
p:around	;G=IcM
p:arrear	d8/G;K
p:arriv	:XICF^
p:arrival	>F:<l>
p:arrive	W:SZ"U
p:arrivé	HZMKa<
p:arrivée	@J>7]S
p:art	GXAdZ9
p:artikel	:FOEaN
p:as	LT7>La
p:ascensor	UaEGHA
p:ash	COMNKa
p:ask	WD[EW>
p:asked	Y@IPKP
p:asks	>MSa8M
p:assess	hGCM@<
p:assessment	q>+CZ?
p:assistance	9NSBM]
p:association	/bJLUM
p:assur	8GYIJR
p:assurance	SK9TYI
p:así	"^OP5]
p:at	J@HHeL
p:atención	DGGJBe
p:attach	:MAJda
p:attend	4J4B]]
p:attestation	FLDLFi
p:au	DXFIbE
p:auch	NZE['V
p:auction	H]<C1_
p:aucun	^Tj:@0
p:aucune	6_6WMX
p:auf	fPHC8Q
p:aunt	[@aZ6=
p:auparavant	MMfII8
p:aussi	W=N@WJ
p:authority	:TdJFM
p:authoriz	DH7KHl
p:auto	aRM@CK
p:autodraft	bBGKAH
p:automatic	.rCLE;
p:automatically	[T?d4J
p:automatico	LVaD=D
p:automatisch	8_1[MO
p:automatische	AG4EVf
p:autopay	6m=KHB
p:autr	OH>JYR
p:autumn	ADRKAb
p:aux	56S=E_
p:available	]DYK<D
p:avant	>QN8NX
p:ave	[K>MBR
p:avec	"GdR2Z
p:avez	iZ-d80
p:avis	DR9D>h
p:aviso	HRA>WV
p:avoid	3FGMb]
p:avon	9>@9]c
p:avviso	_?UIFG
p:award	"9gC7f
p:away	N<@4Lc
p:aydın	Y@FNKP
p:ayuda	.:9DTk
p:az	aKYI9=
p:año	"aJOJR
p:años	%,R9XZ
p:aún	DGCNj6
p:b	D9YGcC
p:baby	;JeIX<
p:back	BV:MTY
p:bad	CHaH9X
p:badge	N>qA/8
p:bags	:ZND@a
p:bail	>@bP7J
p:baja	4PQJbG
p:bajo	1@0]5c
p:bal	dB=K@D
p:balanc	RGANCa
p:balance	F3IK3j
p:balcony	;I@MaQ
p:ballot	<I?J[N
p:banco	jPPB'=
p:band	SK<L9_
p:bank	NY2JLa
p:barca	[EYJ6F
p:barn	MDbHFE
p:base	VK:Ed>
p:basic	<a5IGf
p:basta	GJ>H@j
p:batch	HK6H;i
p:bathroom	dNMLX8
p:baumbach	aKHNMB
p:bay	RJ5L;m
p:be	@QE;aS
p:beach	INFMEe
p:beatrix	HL?Hh=
p:because	<VXDUS
p:becom	aK;H=U
p:bedankt	D<XAYJ
p:bedrag	IQP9WN
p:been	JBg8FK
p:before	gBD:=M
p:beforehand	?LG_SH
p:begin	a1X;IC
p:beginn	5>hEXC
p:behalten	AIo2O0
p:behind	cBH?QA
p:bei	L9X0JY
p:beim	AD_@SD
p:being	ECT:ZO
p:beitrag	QZ=YNI
p:beitragsrechnung	ZC<>;Y
p:beiträge	NaJMN@
p:bekommen	SGFD:^
p:bel	9?LAVX
p:beleg	4HJMDl
p:bell	IKGI2f
p:bellen	HFIL<c
p:ben	aT<HDL
p:bene	@GVA>V
p:beneficiary	?L8NKm
p:benefit	B;3CHx
p:bent	EV'1gR
p:berechnen	j>8E]3
p:bereit	7G6@=q
p:berth	QF,X5p
p:bescheid	@aALDS
p:besoin	eE;@5U
p:best	aIGJ>L
p:beste	DOI1WS
p:bestätigen	@HGE=c
p:betaald	gOORW1
p:betaalt	hY8<4<
p:betal	]L]J[9
p:betalen	UPM0@W
p:betrag	Y9F:YM
p:betreibung	BFiKY0
p:beträge	3a>H>V
p:beträgt	cSD>7I
p:better	AJTH=d
p:between	8X@8Pa
p:beur	3:HMIq
p:beurt	:Q>HbB
p:bewoner	@GBISW
p:bezahlen	aICL]9
p:bezahlt	NS,<[M
p:bic	DDIMJd
p:bien	59N6[X
p:bij	.GO9fN
p:bijdrage	[Z8D>O
p:bijna	CG_Ea:
p:bike	SIgBc+
p:bill	kU*BBH
p:bin	<aHNHY
p:binnen	"QS1Fa
p:bins	KJ:L<d
p:bird	:LCF[P
p:birth	8JSJ]K
p:birthday	?MUK=Y
p:bis	GV1HT[
p:biscuit	GC<@fV
p:bisher	S]6=TN
p:bist	EJYI_7
p:bit	NaQI2M
p:bite	m@KNL4
p:bitte	LI/EMa
p:bleibt	MK9Q+f
p:blijft	ESN[5L
p:blijven	4MZV1Y
p:blk	=LYNHS
p:block	PF?INY
p:blood	)>BE[]
p:blue	PFhJ:>
p:board	gS%GEH
p:boat	CIVKaA
p:body	?LMOJg
p:boete	aJ;KCS
p:boiler	HDbG_5
p:bolletta	QZ4JC]
p:bollettino	k<L]38
p:bon	NHEA9c
p:bond	N6DORY
p:bonifico	^>NB<K
p:bonjour	06K7a]
p:bonne	FJ<D9j
p:bono	3Ad>M?
p:bonu	5B>HVj
p:book	LI9:aS
p:boot	<M@MEl
p:booth	[NBM;Z
p:born	:D<IV[
p:borrow	fM@L9B
p:bote	?@f?:E
p:both	ac:II@
p:bought	N9t=)4
p:bovengenoemde	LDAFFb
p:bowl	VJUGb5
p:box	GQ<bFT
p:boxe	:GUE?Y
p:boy	_GELa;
p:boîte	5Ua<SI
p:bramble	IIa@X7
p:branch	%DOaPV
p:brandt	DDTE6]
p:bravo	F?^JCR
p:break	jADX-<
p:breakdown	9]UNLR
p:breakfast	BJ?DWa
p:bridge	e?5KBB
p:brief	5<P<]P
p:bring	4VICjB
p:broadband	D?PUaA
p:broken	Q@AM9a
p:brother	gC=H9I
p:brought	OITJ>S
p:btw	W][C[/
p:buchen	H]aL=;
p:budget	Z]8Ja;
p:build	>BdJCG
p:buiten	EAaK=Q
p:bulletin	XCk7:8
p:bundle	BM_M_3
p:bureau	SAZG4Z
p:burial	iFNJ>6
p:bursary	%FRH=w
p:bus	aFXV2F
p:but	y8:HM2
p:buy	?C%BH{
p:buyer	0aBJ>e
p:c	D8OQNX
p:c'est	GJWD<a
p:ca	;AQAHc
p:cabin	^M@K>P
p:cabinet	@<>IEj
p:cada	N@KF:d
p:cadeau	P7[B7V
p:caduca	>IU6?a
p:caduff	KL?JJd
p:caffè	^IW@X:
p:caja	-SP7Ca
p:caldaia	ATOB@X
p:calendar	<_H[<Q
p:calendario	>[:Cc?
p:call	R[eTL0
p:calle	EIaF=L
p:callum	:MZKBW
p:came	I7dA>Q
p:camp	g?4Aa;
p:campo	>J:EVZ
p:can	RTUP?L
p:can't	N=N<VV
p:canada	>J^L<L
p:cancel	?ZQh;E
p:cancell	:E4=/~
p:cancellation	:_a]@7
p:canone	>be?'A
p:cantidad	_?a:7H
p:capital	GUaR/R
p:car	Ra@DGU
p:caravan	VMMM>V
p:card	MAlU8=
p:care	@D<B_Y
p:carer	?LbJ_6
p:carga	;A9g>L
p:cargo	/oRb'A
p:cari	?E<DXW
p:carico	hQ>D;A
p:carol	KL5J[a
p:carpet	<L<I]]
p:carri	6VKMaC
p:carry	_;WJY9
p:carta	0aCJN]
p:carte	=-sEE;
p:cas	=DNJBe
p:casa	8=G]RU
p:case	46@P-y
p:cash	Q=B>?_
p:cashier	<L@I3r
p:caso	VZ,9aC
p:ce	"EVOPY
p:cello	@K]Oa<
p:cent	U>aV,@
p:center	IN>LIh
p:central	U^ZF:<
p:centre	:GR]MO
p:certificado	>CZJGS
p:certificat	DJXJ@X
p:certificate	"G]>L_
p:certificato	FLULa?
p:certify	GKENDe
p:cette	8[4P^L
p:cfa	_KBG?L
p:chambre	EEX?HX
p:chang	KQ*hLT
p:change	C7_72Z
p:chapel	@NGOGd
p:chaque	@KG]LN
p:charg	X9RF2Z
p:charge	yJ5J:>
p:chaudière	7AQI]I
p:che	CXUK@S
p:check	QaG7TH
p:chemin	JMFLBf
p:cheque	ie;:D/
p:cher	ZAW?<M
p:chez	<VPZMG
p:chf	ce^V0)
p:chi	LIH4^L
p:chiedere	>CYCa?
p:chien	>FQBVV
p:child	ZBC<i9
p:children	:HGHYY
p:chimney	JDjK@6
p:chip	?DbJ<E
p:choos	4fHLGQ
p:choose	7G?5dZ
p:chose	WYIL?H
p:chosen	4iDK;Q
p:chp	RJEK?^
p:christma	dB@EBN
p:church	jH6G0F
p:chèque	U:4>9a
p:chère	EH_J>K
p:ci	#FNb;Z
p:ciao	2:]5MR
p:ciclo	GXUMZ@
p:cierre	A8aI:I
p:cimitero	?K9G:o
p:cinq	KIPI?_
p:circolazione	AANJ<d
p:circular	PN>M_@
p:circulation	EM8MGj
p:cita	5B6BbM
p:city	>J4JEw
p:claim	"7D>a}
p:claimant	AH6JRf
p:clas	<5b9g9
p:clause	JOT[?M
p:clean	AE1DUi
p:clear	eL9<5L
p:clearance	_KLL@I
p:clerk	?MCMaK
p:client	YNR9PI
p:cliente	/HXDTR
p:clienti	B@UITM
p:clinic	4E2DaU
p:clos	?<AQXZ
p:close	^ORA'J
p:club	R?7PSY
p:cm	:E:LSi
p:co	IPOE6[
p:coach	K@RDb@
p:coast	BLCMIg
p:coat	II<K8k
p:cobertura	WVG<4X
p:cobra	UHDX;S
p:coche	]B1L8X
p:code	8N<WDg
p:codice	LLGMHa
p:col	?KH@Ae
p:cold	YI<OaA
p:cole	@TBMGa
p:coli	:J>AS^
p:collect	MKHU@Z
p:collection	eV=BC<
p:college	AI]F4Y
p:com	_F4H[E
p:come	aP"MVO
p:comedor	X7BI?U
p:comincia	<KU?aA
p:coming	EVXS=U
p:comme	;<?TGh
p:commenc	8LaJWH
p:commencement	;JIMH^
p:comment	=JSCUS
p:commission	6APHW_
p:committee	SI=I^O
p:common	>]bMG>
p:communication	JM?NKe
p:community	JNGNEa
p:como	)ZJWUF
p:company	6BT=Qa
p:compensation	2B;LCt
p:complaint	8L@MCn
p:complet	,DaE9e
p:complete	>DaG;M
p:completion	Y_aJ;;
p:compresa	ESZFX>
p:compreso	YW9<MR
p:compte	,M[UKQ
p:compter	;BJG_K
p:comptoir	BFCEj<
p:comunicamo	1QJKGj
p:comunidad	];C<[J
p:con	NT=SSQ
p:concepto	L;;MI_
p:concern	>N:L;l
p:concerne	AFaNGF
p:concert	QMb@H5
p:concession	bGRBD@
p:condicion	CVRE=W
p:condition	GGDJ9j
p:condizioni	BB>BUa
p:condominio	aH@H>K
p:confidentiality	JN@MHe
p:confirm	%7XBMe
p:confirmation	BK8K9s
p:congratulation	1I@JLt
p:consent	GJ_G?Q
p:consideración	AGaEAL
p:consommation	DKAgE;
p:consumo	KL;GFe
p:contact	7KbG>S
p:continu	IZ@KEV
p:continue	BF;JSe
p:continuent	=fFK3E
p:conto	#Y9?Wj
p:contract	d1ca*6
p:contrario	LGKKk5
p:contrat	<IFaPW
p:contrato	H4JVNV
p:contratto	<_ZTI:
p:contravention	ZKGL@Q
p:contributie	h<;A<I
p:contribution	NiFO.F
p:controllo	KDW?]A
p:contrôle	;Gd@1U
p:cook	IN?NEf
p:copertura	HIBMDd
p:copi	]Ma=S;
p:copie	,a;HCh
p:copre	FTBF?a
p:copy	DHVH2a
p:cordial	HM?KFd
p:corn	_L7F5V
p:corner	M[;I;V
p:corporation	FM@NMd
p:correo	5[QATK
p:corriente	Da>La:
p:corso	:FQVOP
p:corte	a@:HCL
p:cosa	7a6<2a
p:cost	qS0Y>7
p:costume	rGEG>/
p:cotisation	sR1:M<
p:could	e9>53P
p:couldn't	eENJH>
p:council	]WHS;D
p:count	XJ3IdA
p:counter	gC;[7>
p:country	;MA@Ue
p:county	HF>F]Z
p:coupon	dB)W4h
p:cour	5SSVRJ
p:courrier	:El<V8
p:course	_;D>QE
p:court	[E>BAY
p:cover	Sa]O+=
p:coverage	MFhG>>
p:cr	,FGK4u
p:crat	6aEL[A
p:credit	RJME"Z
p:creek	;JALaO
p:crew	;^@NEU
p:cros	>DaK>P
p:cross	QD9KSV
p:crown	]?QGPC
p:cs	?KCLBk
p:cuatro	;C:BQa
p:cuenta	TE^dF4
p:cuota	aa=["<
p:current	>9QCKd
p:currently	>H[JZE
p:curti	EL@MKb
p:custom	HK?H=d
p:customer	^A;DEZ
p:cut	a>8D+d
p:cómo	V<U;;V
p:d	S7a@5S
p:d'acier	?TEJF]
p:d'ici	ACM@J[
p:d'un	8=I;Tf
p:daar	7[=a2W
p:daarna	<NGR_K
p:dafür	<I3a;g
p:dag	4@(RdP
p:dagen	(2P6ZX
p:dagteken	BJZK?R
p:dal	fBZ+V8
p:dalla	TASE2Y
p:damit	_eG^?3
p:dan	;C3LLh
p:danach	ORX#>U
p:dance	eL?KV?
p:daniel	A_XL;I
p:dank	?<@?bJ
p:danke	BGKF?e
p:dann	W^<_+J
p:dass	E:LKH_
p:dat	VNVPY:
p:data	"A[GAx
p:date	hHMBQA
p:dated	1D>F9x
p:dati	4_>KGY
p:datum	[6E=KM
p:daughter	TIRK7W
p:day	aA,<R^
p:days	P0XOPL
p:deadline	5I:MHq
p:dear	9KABZh
p:debe	YC<E7a
p:deberá	DEZaa0
p:debit	"~MPI6
p:debt	jA8AR8
p:dec	>J?LBh
p:december	WT=7*a
p:decid	ELLL>]
p:declin	dHCE8N
p:decorrenza	0@kBRC
p:deduct	CU6J@a
p:dei	K;=9kD
p:dein	2V0Y=e
p:deine	@_NE<R
p:del	XJK6VJ
p:delay	;KAL@j
p:delen	K3AH^V
p:delight	:KEKGd
p:delinquent	DHIM?h
p:deliver	C@B@Ke
p:delivery	BH9E7m
p:della	L9NKJX
p:delle	7@H@7v
p:delphine	EL[K>L
p:demand	qIAKB4
p:demande	BF<C:m
p:demander	BCIMJa
p:demeure	dHU<AD
p:dental	SGPE6Y
p:dentro	[D4B1h
p:department	?JYJHT
p:deposit	g:=@HL
p:depui	RCR:3Y
p:der	4FGHUa
p:dermot	?LFMh<
p:dernier	a<dC9<
p:dernière	9abF<>
p:derrama	b]/D,?
p:des	Q5D9fM
p:description	(>BLE}
p:desde	^Q9X/V
p:deshalb	Q9;H_O
p:deshkar	aM@MBQ
p:desk	L;MYaH
p:despué	9VPBVO
p:detail	,BIFNf
p:deux	D7Q@_Q
p:devant	@^RNJG
p:deve	FHaBFD
p:development	[MBI?O
p:devez	aH6C?]
p:devi	OF=G@h
p:devuelto	T>H<?a
p:deze	6>;AV^
p:dezember	XN=G9V
p:dhr	=CSHDU
p:di	MEK@[M
p:diary	[MFMd6
p:dice	_N/B;S
p:dicembre	9BXJCa
p:diciembre	l9L15E
p:did	VEZF=L
p:didn't	cDRDG@
p:die	CPM;aL
p:dienst	=F4I=r
p:dienstag	<H4?dK
p:diese	=D<J_P
p:dieser	IKPQ@X
p:diez	]?2C/i
p:difference	FgBMH<
p:different	7F<We<
p:digital	XHMK=Y
p:dinero	?E7^2k
p:dinner	/A^;9h
p:dinsdag	FG_JW@
p:dir	P;a@VC
p:dire	7VZU;J
p:direct	%rBR@P
p:director	,A8H[s
p:diritto	=FaH^:
p:disc	ALgJIL
p:discharg	cDGOMH
p:disclosure	FMEMKf
p:discount	?F^MIU
p:discretionary	UD<ONS
p:disdetta	7@RIJX
p:disfrutar	DGCNj6
p:district	JH@GZS
p:dit	O4"Y5j
p:dite	BL=hX2
p:dividend	%>;Jat
p:dlamini	FMBODf
p:do	TF2AaU
p:dob	:AaF4P
p:doc	CK@MIg
p:dock	?M9E^S
p:doctor	NF8DVX
p:documento	AHAJAi
p:doen	,Z"aL_
p:does	1^W6LU
p:doesn't	iBAEe-
p:doet	LJaF];
p:dog	[Ua:9A
p:doing	1J5X^a
p:doit	HI9I:l
p:dollar	LDaD:L
p:domain	N8c7/F
p:domicilio	EVCKCa
p:don	TH@;XX
p:don't	aHPO1O
p:donc	CMW3RY
p:donderdag	FJ?C<g
p:done	GQD7ZR
p:door	>ZGGWQ
p:dopo	.BK5Uc
p:dos	"HJ6Y_
p:dose	+=4GMs
p:dossier	F3;@Qg
p:double	PGX8^9
p:douze	8?_S4T
p:dove	;^QJCK
p:down	W;>T%^
p:dozen	FM8LLj
p:dr	>8/=[g
p:draft	cC3G]N
p:drain	PIBE9]
p:draw	B@9E2q
p:drei	S.KGi=
p:drie	L0a69[
p:drive	5GAFgH
p:droit	NAkZ/5
p:drop	[A5H7[
p:dropp	AL:L[a
p:dry	PFDI3i
p:du	GNY@ZE
p:due	V>>CMW
p:dues	[@8FUH
p:duración	,On@;;
p:durata	6@nI;C
p:durch	9E7^e8
p:during	W[OH9K
p:durée	=>fEW:
p:dus	STN/;a
p:duty	pE>H4<
p:dwayne	@JhMG:
p:dès	8BHFl<
p:débiteur	2F?LIl
p:décembre	fAM<X>
p:décompte	>?9DYa
p:délai	SN8DH^
p:démarche	B[AJ<]
p:déménagez	>L<^>[
p:dépôt	CIDJ>e
p:día	QV:11i
p:días	W:_BGE
p:dû	_G1>7S
p:early	XCSF5R
p:earn	8@TH]K
p:earning	>KHNLe
p:east	8J:LNq
p:easter	6IAHOn
p:easy	KI3IZR
p:eat	;MaL8a
p:eb	IMXM>L
p:edificio	B<IG_L
p:een	5KJWRU
p:eens	BM?8aR
p:eerder	GIPK>b
p:eerste	A8J72h
p:efecto	1^mJ@.
p:effect	6DII;n
p:effective	>7l9,H
p:egregio	CKJJDc
p:eigenaar	;FmJD8
p:eight	[GUJ;J
p:ein	JL[X8M
p:eindigt	FFUZ@M
p:eine	C?Y,Fb
p:einem	?=OL;g
p:einen	2Zf7C@
p:einer	BE/C[[
p:einfach	^Q?G;M
p:eingang	;FYA>T
p:eingegangen	JDBC>h
p:einkommensteuer	HMHOMa
p:einmal	SVSX6G
p:einschließlich	=Y:?[N
p:election	GG=Jf>
p:electric	*HVLHk
p:electricity	ZH=L=S
p:eleven	=HeHQI
p:eligible	9LKMGi
p:elke	DIh<N<
p:elle	=@eNLA
p:elm	UL>N>^
p:eltern	>FPAB_
p:email	:JNJXY
p:emessa	=KLONe
p:emil	[@]?5G
p:emisión	JOXM?P
p:employ	LK9MP_
p:employee	3G"I?~
p:employer	.>X?eP
p:employment	+FCCXk
p:empty	XJ=FB^
p:enclos	_:%CSZ
p:encore	T?3?]Q
p:end	QK_L7I
p:ende	7J%adS
p:ended	EI@FNd
p:endet	76XUDP
p:ending	+h^BOF
p:ends	R1VRQC
p:energy	4SYD5a
p:enero	WKd87>
p:enfant	=EPKBj
p:engineer	XF;KIV
p:enjoy	?_9KJ_
p:enough	<K5iGK
p:enroll	aADJ@L
p:enter	WDa>BI
p:entonc	NB=AP^
p:entrada	@GYPVC
p:entre	J:9<Qh
p:entretien	?R:IaD
p:entri	ZK@_S6
p:entro	d=aFH>
p:entré	PHaCX9
p:equipment	9[a:ZC
p:er	Q<DOVT
p:era	_@?94^
p:ergibt	[9@IKQ
p:erhalten	E?=<-p
p:erinnerung	K;-Y2l
p:erreur	_DQ@=K
p:erstattung	<ICKGf
p:erste	JUVF3W
p:ersten	aSYB4G
p:erteilen	EILKKa
p:erteilt	gNUD:8
p:es	<?MI?f
p:esa	@eDKF@
p:escrito	BCVAe;
p:ese	7OG?^P
p:essensgeld	aSFMK=
p:essere	BK6G0p
p:esta	7<aAHN
p:estado	G?aBHU
p:este	2EPSZL
p:estimada	@1Q@VX
p:estimado	*>^E0d
p:estimat	rG<JV+
p:estimate	YG7K<]
p:estratto	9FHL?o
p:está	LWWQ"Q
p:están	1A:AWh
p:et	E8aKDU
p:etwa	@GKBKa
p:eu	NB?IAa
p:euch	BFPU@X
p:eur	rL"<-K
p:euro	eZ0QID
p:even	]<T/VE
p:event	7LHLEa
p:ever	GLEW@_
p:every	,:5Z[a
p:everybody	:LAMbM
p:everyone	0IWa7V
p:everyth	OG@GIa
p:examination	pF7I0>
p:example	/M]U-S
p:exces	GBCK=a
p:exchange	YM9KQH
p:excursión	ZHC?[E
p:exemption	=K_MWC
p:exigible	iF7F9K
p:exp	=HaL>J
p:expect	6H?Bv+
p:expens	7]>LFb
p:expir	Z7gF;9
p:expire	:F]=a@
p:expiry	T:iC08
p:extend	"@iS'Q
p:extension	eE8EU>
p:extra	]L?=3X
p:eye	EKEDBg
p:eyes	7[>HRW
p:f	_6H@>U
p:fa	7WBUTP
p:factura	XVP?'U
p:facture	oP*>2H
p:factuur	R5Y=CP
p:fail	QKVIc8
p:fair	?N@_GX
p:faire	MaDR]:
p:fais	@DID_M
p:fait	=8XNh4
p:faktura	a<5A9M
p:fall	]8<AIQ
p:fallen	ERTL=Y
p:faltan	aKGBa?
p:fam	9CaIAM
p:famiglia	BXBE6d
p:famili	dE.IUL
p:familie	O;XA'a
p:famille	@L_HFL
p:family	U5X9f8
p:far	dJKC8N
p:fare	D<M7W[
p:farm	MGbK4D
p:fattura	X(C@MV
p:fatture	@L9LDm
p:fd	?NZNLL
p:febbraio	?B:a6^
p:febrero	[[LP=<
p:februar	TAOU@S
p:februari	CC8c=R
p:february	;:<a<g
p:federal	cFCMIB
p:fee	eLJJFB
p:feeling	;IB]b<
p:fees	iR7?+J
p:feet	@K>Lf>
p:fehlen	aI?BQO
p:fehlt	hF<BF@
p:femi	>KGN7j
p:fence	[DaI<C
p:fermo	9W:CRR
p:ferrante	INIOHb
p:ferreira	6LPMGa
p:ferri	l?AIB7
p:ferry	TK_JB=
p:feste	CI>E;j
p:festgesetzt	m>9J<A
p:fetch	V]>KX>
p:few	58BEUb
p:fibre	PFEF>e
p:field	QF7@[K
p:fiesta	LNAOLa
p:fila	15X9(g
p:file	VGME=U
p:filed	?LIMFd
p:filing	VL9MIe
p:fill	Nf0V,W
p:film	HaXG=D
p:fils	=I@NIl
p:fin	V<SXW?
p:final	:aF@Qa
p:finance	g>AL=>
p:finanzamt	@G>KHk
p:finch	6]JK=Z
p:find	]HJ@?U
p:findet	8C.@Lj
p:fine	h?9H[?
p:finger	S][JL5
p:fino	+TVDHW
p:finocchi	DV:M>[
p:fire	/?bA[C
p:firma	3XP[CS
p:first	ZN7?@^
p:fish	>I]H8a
p:fisioterapia	2C9>Rf
p:fit	aHOLHI
p:fitnes	>LdE@K
p:fitt	6CG=>o
p:five	[>bC'E
p:fix	5Ea=DW
p:fixed	S:rOK*
p:fk	BEIJFa
p:flat	b2^5V5
p:fleur	EKDEJa
p:flexible	:J3GfH
p:flight	JC3FJf
p:flood	?CNH4l
p:floor	E@IJKc
p:flown	aFcL>9
p:flue	WK9MF[
p:fois	_66DaF
p:follow	^4IOKN
p:fond	jQEKI6
p:fondo	Z?FMYJ
p:food	:D]F^A
p:for	WO<SQM
p:forfait	>Y:f4F
p:form	?S6Qs7
p:formulario	;ER:UY
p:formule	/]a94U
p:fort	GF9MFi
p:fortnight	^J]IV5
p:found	GIbJ=J
p:four	Y;YAAM
p:fr	IT5Vl=
p:frai	iCIU>;
p:frau	<KU;J[
p:free	?K/BAv
p:freeze	R;@E;b
p:freitag	=JBKS^
p:fri	?=;BaQ
p:friday	FNC@Jc
p:fridge	3FLGcH
p:friend	V9QD&Z
p:from	7DXFL_
p:front	I>HXOT
p:frozen	]NLJ>J
p:ft	aBWIM:
p:fuel	[D;MI[
p:full	N:aQOA
p:fully	1HD>Xn
p:fumi	=@cDa7
p:fund	_WAD?I
p:fuori	=FJH:d
p:furniture	EIDLHb
p:further	1EMWTa
p:fällig	:GHF4p
p:fälligkeiten	bh@KB(
p:fällt	INCNIe
p:fête	?@V=VK
p:fünf	CGWH=Y
p:für	SUNR8N
p:fürs	2EW?T^
p:g	NESE3X
p:g'day	>JLL[P
p:gaat	O^NUT;
p:galette	E;IN?l
p:ganz	?ETOaA
p:ganze	@COX?V
p:gar	DI<^?^
p:garage	_5IP+U
p:garanti	CZ[IU@
p:garantie	6@U?Cd
p:garantía	@CQCHX
p:garanzia	<H;CVX
p:garden	EU?A]Z
p:gas	4@QDN_
p:gasto	bCFH?P
p:gate	FS^>Y@
p:gb	L:Q<KW
p:ge	AE_J)b
p:geachte	O7I=M[
p:geb	EI9I<q
p:geben	DX<a7V
p:geboren	DEUL?[
p:gebühr	R4^F@Y
p:geehrte	GROA8Z
p:geehrter	UDV@MM
p:geen	T8H]BO
p:gegen	WL=H[G
p:geht	2O+[bG
p:gekündigt	;@e<2G
p:geld	09B[6i
p:geldt	]?P?ET
p:gelijke	Sd<B9A
p:gemachtigd	?cIMI@
p:gemeente	2DYB0o
p:gemeinde	:L;IPc
p:general	>HJGSW
p:genitori	LA6IVX
p:gennaio	_>aHU;
p:gentile	A=T5L_
p:genügt	HE[I<Y
p:gesamt	n@DE=;
p:gesamtbetrag	CCCLKb
p:geschlossen	BJEZa<
p:geschrieben	KIaC@H
p:get	03MP"r
p:gets	^D0CSL
p:gett	7E]HIS
p:geven	GI]YW9
p:gewoon	C^2bU<
p:gibt	0@W2?i
p:gift	*9gW0N
p:gilt	3[)QbO
p:gimnasio	?ROFAW
p:giorni	?0X3UR
p:giro	aFEM^8
p:giustizia	KMDNHc
p:give	]=NQFJ
p:given	R;O:ZC
p:giving	%a<CRd
p:già	bM?@EI
p:glas	;HaM<F
p:glass	FL:FKb
p:gli	3:L;Id
p:gmbh	KH=L@b
p:go	WR=VMK
p:godelieve	bI>Fb8
p:goed	<TQ?:_
p:goes	Ia;LSM
p:going	*>b[*U
p:gold	>^2Z?a
p:gone	GT2X*e
p:good	D:d<DN
p:goodbye	=M:LBk
p:got	<AGPT]
p:gov	;ICI<k
p:govern	<LFNJl
p:graag	aYSYB3
p:grab	@Hm=9;
p:grace	SJV[==
p:gracia	I<a4TG
p:grado	FL>MGg
p:grand	8I6Z;b
p:grant	=ATF6d
p:grati	Ha9-He
p:gratuit	7BNe<H
p:gratuita	4F;]^B
p:grazie	AA@JbD
p:green	?AlC?=
p:gros	;FYK=a
p:ground	WG8HNT
p:group	[@7LYK
p:grove	RJAN7d
p:grupo	@GEK9k
p:grüezi	ILaJJD
p:gst	aH;I7a
p:guarante	=HaLW>
p:guarantee	@K^K[@
p:guest	5F5LfD
p:guten	=HJF<b
p:guthaben	%U7A[l
p:gv	MNsNJ0
p:gwen	<IJLD_
p:gym	aVQOD@
p:gültig	L<[a9C
p:h	TDJ-ST
p:ha	KV52Ii
p:haar	8AR<YP
p:haben	LS:C"m
p:hace	CR7L:b
p:hacer	6E4YZR
p:had	hIbU;1
p:haga	6=MHCe
p:hai	;ZG_3I
p:halbzeit	HLFIaA
p:hale	]M?N@L
p:half	q=8F8K
p:hall	J@HNd@
p:hallo	R:c95O
p:halv	pTAK=(
p:hand	Y?9Q@a
p:handl	Z=HNJZ
p:hang	aFe>;?
p:hannah	JJ8MFj
p:happen	lW<7ID
p:happy	_Ib[<5
p:hard	8D7aRV
p:hart	?NYNKR
p:has	QDR5@^
p:hasn't	^JdC67
p:hast	?]RCc7
p:hasta	@>H4Qc
p:hat	;aB.S_
p:hatchback	BLXM@W
p:haus	YJDMb=
p:hausratversicherung	EK_H8M
p:have	6STEbM
p:haven't	B<k;^2
p:having	?LZNCV
p:hay	WOa;a6
p:hb	>KHDHa
p:he	JK<JWS
p:he's	PMXG]>
p:head	iTVG42
p:health	6C_Ea=
p:hear	4?=bSa
p:heard	aIcGP0
p:heat	<C^ZKR
p:heb	G@]Hj+
p:hedge	HGVL>X
p:heeft	Oi81]=
p:heer	+;M@2l
p:hello	-9r?g4
p:help	/?[>If
p:hemo	H6=M2i
p:her	aDNN=M
p:here	J>THQQ
p:here's	BXQ?VN
p:hereby	VMEMe;
p:herinner	AI<MHi
p:heron	CLTNCa
p:herr	JCi9BG
p:herrn	?FRJ?^
p:heuer	;G]AHP
p:heur	WBNG?X
p:heute	R[8@;S
p:hey	YAR>OH
p:hi	B@UDdL
p:hier	6@ZZ3I
p:hierbij	_B[A><
p:hiermit	TA[@=K
p:high	Q^:I[C
p:hij	;[cYB6
p:him	WH5F/_
p:hire	o>LHN7
p:his	_D6=:[
p:hiya	IFaH<K
p:hm	<KUNAY
p:ho	XRUB4N
p:hoa	gKFLT:
p:hoeft	3RXW%Z
p:hoekstra	DE^D=N
p:hogar	S6LC?b
p:hoi	S<cA-V
p:hola	:/V5N_
p:hold	[6B8US
p:holder	9E]A2N
p:holiday	T<&BaX
p:home	T?I1aN
p:honda	HN3NNn
p:hope	;<cE:P
p:hora	7HRF[L
p:hospital	PaMHY@
p:host	9aaIF=
p:hot	TI6E8X
p:hotel	'5'@w1
p:hour	2VQ?Qa
p:hous	Va+HHQ
p:house	TLG@YG
p:household	O;0GV_
p:how	=[_A<Q
p:hr	4H.I8}
p:hrs	?ZUI<P
p:hst	4[ONLW
p:hut	HA:;^J
p:huur	a<)<Sd
p:huurder	DHQAi5
p:huurt	9=iFW6
p:hábil	E<=CV_
p:höhe	DY:DaF
p:i'd	gC7CH?
p:i'll	_EL]/A
p:i've	aD]G_+
p:iban	@>AK[U
p:ich	aO]1R7
p:id	,<d=VK
p:if	a7-eGL
p:ignore	<UGNA^
p:igual	MX0O1a
p:ihn	Z]<A/S
p:ihnen	A:aW5P
p:ihr	:GMXB[
p:ihrem	4^a?BI
p:ihren	DMW8DU
p:ihrer	/AG]D]
p:ii	XUGE?P
p:iii	7EWI@c
p:ik	X:/9n2
p:il	DOa?NH
p:im	@<aVQG
p:immer	LQ9@VU
p:impayée	[I4<CX
p:important	8HENKl
p:importe	?1RD[]
p:importo	_F,50Q
p:impôt	aKZNL=
p:in	QM@KQV
p:inc	>Q6KCq
p:incasso	HJ;DT_
p:incl	V^3EFR
p:inclu	UG=ICb
p:includ	Ta]D8A
p:incluido	:WVZAH
p:income	8E7EIl
p:indicando	;B]DXE
p:inform	fMaOB4
p:información	GH=Z:a
p:information	3>Z@/Y
p:ingangsdatum	FCiG>8
p:inkl	>i/Y0T
p:ins	8T_aP<
p:inscripción	VFgIC2
p:inscription	=LJMGi
p:insieme	>KaBZB
p:inspect	;?YFIS
p:inspection	=XLIKU
p:install	1B_I<X
p:installment	c@VI9F
p:instalment	vQFN2/
p:instead	0E^KVL
p:institution	,DbA@h
p:instruct	FI8KEi
p:instruction	:U@H7e
p:instrument	<JAMaI
p:insur	7AZF@Y
p:insurance	H>h?@G
p:insurer	fE:E]@
p:int	0G8KFs
p:interest	L<GBAa
p:internet	2:TK?j
p:into	Y=HaW=
p:intérêt	FM;MaU
p:inv	MFAJ8^
p:investment	=F9MHm
p:invit	=L_LWE
p:invitiamo	bAqA2,
p:invoice	kA;F3J
p:io	]IO@:O
p:ip	@ILNMf
p:iqbal	LL;OKi
p:iron	[FDN@N
p:irs	EHGFLb
p:iscritto	?JgCS7
p:island	AH=LEk
p:isn't	KCHCh@
p:issu	Z9^I@B
p:issue	e>cT-7
p:ist	[NVER<
p:it	[IJVO@
p:it'll	:JZDKQ
p:it's	RTa6p'
p:item	Y7SCYA
p:itemiz	5NKNCm
p:its	IJ>>O_
p:itself	BF9ZHa
p:iva	:Y5S>b
p:j	.:[E,c
p:j'ai	[IH;8Z
p:ja	9KJIaK
p:jaar	(FNPEa
p:jahr	RZL^5K
p:jahre	B8NQTR
p:jahren	>SbE@C
p:jahresabrechnung	JM@J^J
p:jahresbeitrag	^=BF?[
p:jan	jI>LF=
p:januari	7N^MEV
p:january	TY+C+a
p:janvier	RUL@8Y
p:je	<aK=H[
p:jetzt	=J9CiB
p:jeudi	BC8BX^
p:jeweil	T^PEO?
p:job	0=;G6z
p:john	;M>MGn
p:join	,C@>Yb
p:joint	AHi6CA
p:jone	;I]NLQ
p:joseph	@KEOHd
p:jour	'4UMPa
p:jullie	.JO8aL
p:june	MH>I9f
p:juni	FIWC=Z
p:junior	eJ4Ga;
p:junta	d7O7a9
p:juror	>L<NVY
p:jury	<K2E]]
p:jusqu'au	RaW:%K
p:just	1]]VII
p:k	I7X8"]
p:ka	DL5NHp
p:kaartje	BE-]3^
p:kan	R-N(ZT
p:kantoor	DG=IXZ
p:karte	9PcG:I
p:kaution	QEEKe:
p:kd	@HaHBK
p:keep	C[ZXO>
p:keer	_6bDR4
p:kein	eNX=T1
p:keine	1:'e*n
p:keinen	fWZ?49
p:kennel	8LQIA_
p:kenneth	IMHOAc
p:kenteken	8AP?;b
p:kestrel	KNENGb
p:kettle	<]DN?Y
p:keys	L^YH=J
p:kids	CJ:HY[
p:kind	BAR[0Y
p:kindly	:aOFKV
p:kit	8EQHeD
p:kitchen	HD?=-n
p:kl	<IUI;Y
p:klaar	475Y[V
p:klant	P<=I>j
p:km	LQH;aB
p:know	>>QQJZ
p:komen	=@X9KU
p:kommt	.OYRRI
p:komt	JUV8IN
p:konto	STX%LJ
p:kort	B@mGE4
p:kost	DGA[>[
p:kosten	J=^=RI
p:kostet	O[-hX/
p:kowalchuk	LCaICG
p:kowalczyk	@L^LGG
p:kr	|2V?)"
p:krijg	TD7H?e
p:krijgt	"3>2P{
p:ksh	t>2?"F
p:kunt	iK33?[
p:kurz	8HbT;G
p:kw	;L;MAr
p:kwartaal	>aYGY<
p:kwh	XAb<9E
p:kx	IJ]Fa>
p:können	<A]P,[
p:kündigen	dGVG<<
p:kündigung	/O>@Kj
p:l	18[JB^
p:l'abbonamento	JB=F5l
p:l'addebito	@V=GTV
p:l'anno	?AJAH_
p:l'année	?D<NOa
p:l'avance	?ISGSP
p:l'hiver	JM>MHf
p:l'échéance	<Ie=QA
p:la	]L=URG
p:laat	?@0]MY
p:laatste	17VVPW
p:laid	eIXL:8
p:lamb	AMEJKa
p:landlord	HGaVEJ
p:lane	GE2FWd
p:lang	9XfB7@
p:lantern	;GAI6n
p:laptop	GFII=_
p:larch	=HQKIY
p:las	BS2(cX
p:lassen	<H=V5k
p:last	KNW7UM
p:lastschrift	CaTE?D
p:late	WK1:QR
p:later	&T"aMg
p:latest	3?7EIt
p:laufzeit	:QaD=?
p:laut	ZG?Lg4
p:law	<ECZZQ
p:lawn	>F<G?l
p:ld	<MEONf
p:le	dFJATF
p:learn	DJCK=i
p:lease	&3aTOS
p:least	?J9a[M
p:leav	;^OZOI
p:leave	:QHV_M
p:leclerc	QHbHEA
p:leed	<KCLg@
p:leest	BBnF<2
p:left	4P~5H5
p:legal	8FYDZS
p:lei	Y<7P<b
p:leider	Z;6F[M
p:leistung	CIaEAG
p:lemon	9MBa=T
p:leo	NLBCd>
p:les	Y@/@aP
p:lesen	@IWB9a
p:less	JY1D1g
p:lessen	5CCD?q
p:lesson	dL)PCF
p:let	f>WfM-
p:lets	?Ma[C>
p:lett	:JTK<X
p:letter	_X.PRI
p:lettre	<DK<3h
p:letture	=K:LEo
p:letzte	O@^;5L
p:letzten	5GJ>U[
p:leur	?CWLc@
p:level	[D^G;B
p:levy	k<5A/B
p:lezioni	9HTKTN
p:li	3G:D^S
p:liable	pLAK@2
p:library	L?E:_J
p:licence	P5SUFN
p:licens	AK_JX@
p:liebe	FOB7Af
p:lieber	a8a=P=
p:liegt	40k<6G
p:lieu	JdC>W?
p:liever	*STtJ"
p:life	;<_AKO
p:light	-FVH9c
p:lighthouse	?NCMV]
p:ligne	XD@:FY
p:ligt	<IPCaM
p:like	GbXSU8
p:lim	WNWNX@
p:limit	e?VF2J
p:limpieza	S^EFF8
p:lindqvist	BDOJ6c
p:line	A;%:af
p:link	K?M[YC
p:lis	AK>Mj9
p:lisbon	GM>NAf
p:list	0@DRa^
p:listo	XZ8[4G
p:litr	]IDJ@P
p:little	U7R>@V
p:living	DKTM=^
p:llega	YUQDY:
p:lleno	DGCNj6
p:lleva	>[aMFD
p:ln	?K>MAg
p:loan	N1H?fH
p:local	5>0@2{
p:locataire	BFW]??
p:location	QAZW3K
p:loculo	BDQF:a
p:lodge	;_XNED
p:loft	JL=KJe
p:logement	aED];O
p:london	_M_N:<
p:long	=U_Ab9
p:look	E;j=FF
p:loopt	:LX_?A
p:looptijd	::bd2<
p:los	HP+FfU
p:lost	QEaI>J
p:lot	[97E._
p:lots	aF;La@
p:love	L=bTLC
p:lovely	6H]@XL
p:low	J?TG<W
p:lowe	?KGNJg
p:lower	UF5IKS
p:loyer	FP;F7i
p:lr	FNANBk
p:ltd	-Y8F=p
p:luc	=GSJ^I
p:lucky	<KBL?i
p:luego	@@A7Rd
p:lunch	FG>IEi
p:lund	ACLH7d
p:lundi	9FQ=f?
p:lune	6?IASa
p:là	?BXWPI
p:länger	EF:M@i
p:línea	@XbFV9
p:m	9TJVXO
p:ma	KBM;0h
p:maand	PKRG/Y
p:maandag	MK?MWR
p:maanden	JUU4d<
p:maar	d?T8XC
p:machen	<GMHLa
p:machine	JFb?SE
p:macht	^E4;JQ
p:machtig	WhALA1
p:madame	Q:O9D]
p:made	XZD?[A
p:mag	7?RV1_
p:mahnung	L[P@8N
p:mail	75VQST
p:mailtje	@:9DV_
p:main	[D>BVR
p:maintenance	qC:T4;
p:maintenant	@FBL_N
p:mais	_GL?8S
p:make	C=R3@g
p:making	SL:JUX
p:mal	MBTI5[
p:male	?H9X<o
p:malte	GMHNLa
p:man	[GTF5Q
p:management	?JDMBl
p:manager	<N5L>o
p:manca	UE78d;
p:mandat	_8SY]4
p:mando	a9TH5L
p:manque	U?8FdB
p:mantenimiento	1TTCCU
p:many	2C4>hU
p:mar	VK<LCa
p:march	g^?a07
p:marché	SJAM@a
p:mardi	JAA<Ed
p:margaret	L>bF5N
p:marine	@NYJKU
p:marisol	BFjC;D
p:mark	5HYI:[
p:market	FG>HY]
p:marriage	UMEL?X
p:marta	[?FAHW
p:masern	AJELAi
p:match	UG@L7c
p:mateo	VIGD<a
p:material	2BBMDt
p:maternity	4HVFR]
p:math	1FBJgI
p:matrícula	K9,B3j
p:matter	SL8J_G
p:matur	.JWPbF
p:maturity	1JZ]DO
p:may	S=RHNN
p:mdm	HMRM>a
p:me	Z*DJQQ
p:medical	3@D9Sm
p:mee	47N?aX
p:meer	/;lQ7I
p:meet	CA)?x3
p:mehr	B5TfH@
p:mei	FKWGd:
p:meisterbetrieb	GL?MEf
p:melden	EHQ?8g
p:member	CM9<kT
p:membership	aRL^;H
p:meneer	BYZF@G
p:mensen	]L?K=R
p:mensual	1]?8Ka
p:mensualidad	ZGVLZ=
p:mention	SG9G=_
p:menu	9Y9D]I
p:merci	PV?9ZK
p:mes	aP>1GQ
p:mese	5ZYO8T
p:mesi	AIdMJG
p:message	;G-Ha]
p:met	*FQ]TN
p:meter	MZA?SP
p:method	LdUAO:
p:meubl	HLaFBP
p:mevrouw	OO9@Ra
p:mick	CMAJCd
p:midi	HHKL@b
p:midnight	GD-FbQ
p:miete	4<EGa[
p:mieter	9DJF?e
p:mijn	<B]=WI
p:mijnheer	DHGMKc
p:mil	XT;F@S
p:mile	<COFXS
p:mileage	8a@GD^
p:milk	_FAH?G
p:mill	P@1JaM
p:millbrook	>FIJ@n
p:million	1GAKDs
p:min	l@ZC93
p:mini	IL>NEf
p:minimum	^Rg<-@
p:minut	)C;I3~
p:minute	<HDL6o
p:mir	cDN@DH
p:mis	@I?^SG
p:misma	=Tf=?B
p:mismo	8BF94k
p:miss	A7.SDw
p:mit	2UIDFf
p:mme	.?KAiF
p:mn	HN8NLj
p:mo	3@KG1n
p:mobile	QdTB9D
p:mode	bB7F9L
p:modem	=K>JQd
p:modification	JGDNCh
p:moet	Z8UAZD
p:moeten	PI2>S]
p:mogen	7F?F:n
p:moin	,BA@.{
p:mois	"NbLMN
p:moitié	MK@KaL
p:mollet	?TEJF]
p:moment	]K]F=?
p:mon	1;.aMT
p:monat	Ja=TFW
p:monate	KVh=I:
p:monaten	?FR@WO
p:monatlich	A64G:m
p:monatslinsen	>aTMDJ
p:monday	>C5VT]
p:money	n9<P7D
p:monitor	>YYLIM
p:monsieur	G:e95U
p:montant	S3FA=^
p:month	OBTR4Y
p:month's	^F9J8a
p:moor	aMZJ@@
p:mora	@D<GaO
p:more	_3Zi(D
p:morn	)VXE_B
p:moroso	NJ;FZR
p:mortgage	?JOJWY
p:moss	6G_JAI
p:most	RJ>VMS
p:mot	CBhEM?
p:motor	3<Z<<c
p:move	NCOU6^
p:moved	Z>SIPG
p:moving	)4I^=m
p:moyennant	MNaNKB
p:mr	%NIFg[
p:mrs	?XQ?MS
p:ms	'NACSo
p:much	XcT?A<
p:mulhearne	PAbE6J
p:mum	;KVLeB
p:mump	AJELAi
p:musclée	LLKMGa
p:museum	THb?Y6
p:music	BLaYF=
p:muss	0XL>YN
p:must	b;U8OB
p:mutual	5g@LA@
p:mutuelle	SCCK6c
p:muy	AD,>Fq
p:mwst	8Q@J7m
p:my	U=9aLL
p:más	ESK:fA
p:même	?VN@YI
p:möchten	8EnRK-
p:möglich	5Ab6BR
p:müssen	2N_]GC
p:n	]@N==V
p:n'a	K8J:O^
p:n'avez	L[Y>HH
p:n'ont	<XFNC[
p:n'y	FL;FP[
p:na	2:OFTV
p:naar	JSS?c=
p:nach	f2BSCI
p:nachzahlung	U?AKH]
p:nada	'd%YCW
p:nadie	DF>J>j
p:name	5A^?B_
p:national	7ITG<]
p:natural	jG8Z;8
p:nd	TR7E]D
p:ne	BPSg8N
p:nearly	S5u?38
p:nee	9>WIZN
p:need	3<Z;_Z
p:neem	GHHX9Y
p:neighbour	ID1CQa
p:nel	7R>h8P
p:net	IS%:,e
p:netto	47[@7d
p:network	>FWJ@S
p:neu	U>RK-a
p:neue	_?':fB
p:neuen	P^YS6@
p:neuer	WS7QNI
p:never	gF_B22
p:new	NJ=N?f
p:news	'CSD]R
p:newsletter	1H>KFr
p:next	AW9e^C
p:ngozi	;NbMKG
p:nguyen	KJbJH@
p:ni	IN)I3k
p:nicht	E9GsMB
p:niente	3G=YRV
p:nieuw	<SZ;QN
p:nieuwe	8TS;^K
p:night	F?K8TV
p:niks	=a6f-U
p:nil	T7DC4a
p:ningún	BaNH>N
p:no	.RWOXT
p:nobody	YaTI@<
p:noch	aBZ4QH
p:nog	hYL"S6
p:noi	AU7_3a
p:noleggio	DDJH>c
p:none	SD4HXS
p:nooit	@G=IUX
p:noon	AG4BRc
p:noreen	VLfL>=
p:normal	7UZB6[
p:normally	ENJNEc
p:northern	>L;M]Z
p:nos	[I<G;^
p:nosotro	<>a3NM
p:not	BaYW8K
p:nota	TH;E[L
p:notary	6K;HTl
p:note	JAK<bL
p:noth	+kGT2b
p:notic	BZDH1a
p:notice	JN7>Rb
p:notifica	GM]M?J
p:nous	0AaQGS
p:nouveau	4<-9]_
p:nouvell	AI8F[]
p:nouvelle	DP>GAd
p:november	m=a625
p:novembre	eLM=7E
p:noviembre	iB<D:C
p:nr	?:bOMU
p:nu	*bNX,R
p:nuestra	;BO@7d
p:nuestro	FL:a@W
p:nuevo	NZ9PRL
p:nulla	=_KPTF
p:number	^=_E'I
p:numero	2CH^8a
p:nummer	1b/X6Y
p:numéro	[^k;8/
p:nun	@KJ=YV
p:nuovo	1S[5TG
p:nur	4QO/Jc
p:nursery	gMHJ?G
p:nutzungsrecht	HJL;VZ
p:nächste	9WRWHK
p:número	,SX7:d
p:o	N-Hr0L
p:ob	WEKE?O
p:obra	<GU=d:
p:ochoa	GKaIBD
p:october	^[FG8E
p:oder	5>HeLE
p:off	L=2I<t
p:offen	h1J7LF
p:offence	FE5IXY
p:offener	QD:?>b
p:offer	1FQ@Jk
p:offerte	DFOG>[
p:officer	DK>LW^
p:official	>FSNI_
p:oficina	;@I]7X
p:og	WG;IQU
p:oggetto	JP[94S
p:ogni	BGUI_=
p:oh	<JWM>Z
p:ohne	D1aU7X
p:oil	O=ILDg
p:ok	^XBKY:
p:okafor	?CBG]W
p:okonjo	?K_MGG
p:okoro	?MZM;X
p:old	A4a=XO
p:oltre	HV[<_<
p:oluwaseun	>NbLFH
p:om	4/OI>h
p:omaggio	?]=LHO
p:once	S?.F;i
p:onder	ZWTX2D
p:ones	0f:KDZ
p:online	[<)RaB
p:only	F7G?0m
p:ons	8ZbU=I
p:ont	CEaIb4
p:ontvangen	C@J76i
p:ontvangt	5EEI[e
p:onze	V;N9RO
p:ook	aL;HUH
p:op	;ATDVY
p:opdracht	MZ<VCP
p:open	N7A>U[
p:opnieuw	DC_;6a
p:optician	7GPLaM
p:option	UJ7XA_
p:opzegg	?@6:2r
p:opzeggen	CCX;VN
p:opzegtermijn	GD6JFl
p:or	LH0TSZ
p:ora	HB@EP_
p:orchard	TDNK?R
p:order	Lo":>T
p:ore	LUN:^E
p:ort	=F@NCo
p:osei	VD?FBV
p:other	T>,CKa
p:otherwise	8>FD3l
p:otoño	DGCNj6
p:otra	BD_R_/
p:otro	4aCXMM
p:ou	YU9aNB
p:ouder	K<K=v)
p:oui	@JiGEG
p:ours	8GRJUZ
p:out	:fDGKZ
p:outage	DMDMGf
p:outside	XX]D3C
p:outstand	Q:%?VZ
p:oven	6H@F3u
p:over	NC=ZYO
p:overdraft	ZCaK>E
p:overdue	a@5F5N
p:overeenkomst	IIbAGC
p:overleaf	SK;b:C
p:overmaken	iC[>08
p:overpaid	;]:I;a
p:owe	hNL=<E
p:owed	5F=H;p
p:owing	b78H6Y
p:own	BDL;>o
p:owner	fB?AOO
p:oyelaran	DM<N@j
p:p	+RYKYP
p:pa	8@mH=8
p:pack	Z5WE/K
p:package	5bNQFW
p:padre	AKfEI?
p:paga	^6B5JQ
p:pagado	5BaLFd
p:pagamento	^;VU5A
p:pagar	USQB:E
p:pagare	iV4Z4>
p:pagata	YW:B@N
p:pagato	Y;CA5b
p:page	VI*SWT
p:pago	JhZ2E@
p:pague	VD3APX
p:paid	O;PABa
p:paiement	QM7B6a
p:paint	CNDOHc
p:paket	2Z2QU_
p:panel	<EkJA;
p:papadaki	GMJO?f
p:paper	^@5=[E
p:papier	>B7J=q
p:par	;8aECZ
p:para	jFR@a7
p:parcel	HD;IJa
p:parcela	GBJ54n
p:parent	X9#McH
p:park	1RZ=bO
p:parqu	S^EFF8
p:part	fHX=S9
p:parte	HK@b)^
p:parti	>HDNJh
p:partie	SY:E7W
p:partir	0VHV1i
p:partner	bXSMK>
p:party	NH7@_I
p:pas	8RNa>T
p:pasa	.MP@cE
p:pasado	^H9Ae4
p:pasaremo	WGZ;;J
p:paso	2?GE<j
p:pass	B+oMC@
p:passa	?X8ERa
p:passe	6BPL5g
p:passenger	=GKHk8
p:passport	KB^?CN
p:passt	EJSbD7
p:passé	<]IFNP
p:past	OEC<Ka
p:patente	BEeIA@
p:patient	A>1FTk
p:patio	KMWL@T
p:patiënt	aB;J8N
p:patrol	BCTK@a
p:patron	?J<M6m
p:pauline	<MUV=Y
p:paws	Z=GNKO
p:pax	DMJNCj
p:pay	XH;@B_
p:payable	I+>BZ]
p:payer	O7.7aX
p:paying	Y:Q?UF
p:payment	jjN>L&
p:paynow	9AULVO
p:payroll	:MCM^a
p:peak	CHfM>C
p:pec	DJDD=e
p:peeter	GICKFe
p:pena	:X/fY8
p:penalty	MD1BPa
p:pendiente	dP;F7F
p:penhallow	@CZKIR
p:pension	-F+GP|
p:people	^A<D]A
p:per	^SQ1AN
p:perché	VY[5O2
p:period	AGaILP
p:periode	;a6]EQ
p:periodo	6QgNRG
p:permit	T=h<S:
p:pero	aA3aS3
p:person	DC/>+s
p:pesa	9L[M=[
p:pet	Z8JCFX
p:peter	@LHM<k
p:petersen	@HYC^D
p:petit	OCe?9>
p:peux	aMBG^:
p:phon	II=KS_
p:photo	,ED<^U
p:photograph	>KCFZY
p:pianist	aNJO?E
p:piano	sSQJ.6
p:pick	I>59aT
p:pina	W[?KY@
p:piso	d9:HVE
p:pitch	K[RZ=E
p:più	+7Fa[N
p:plac	HKVF=_
p:place	PEG0cH
p:plan	JVgVN6
p:plann	RK?J:h
p:plant	ZAVE>K
p:plate	IIhIQ;
p:platz	CFa[5?
p:play	,?dDLP
p:plazo	QMKV6W
p:pleas	<FUKXV
p:please	DaJ<cI
p:pleasure	AL;MMc
p:pledg	a>?J<Q
p:pln	ZJ?MAQ
p:plot	YCH>OP
p:plus	8hPMEM
p:pm	1VE>eL
p:po	cIVLC>
p:poi	WVa.V8
p:point	<>a:5a
p:poli	I5bC7F
p:police	HP^C=I
p:policy	LSaMCB
p:policyholder	M[3JGc
p:polizza	aX/e(N
p:poll	:NEGZM
p:pool	=G:I/r
p:pop	JA9]5[
p:por	VYQ>VC
p:porque	;[MG]?
p:port	7]GE;X
p:portal	cBHIRB
p:portion	WG<I4X
p:portrait	^J@LSC
p:pos	9F]C0W
p:pose	j>LNK9
p:position	@L:[Af
p:possible	:HVC4]
p:post	@=]=bC
p:postale	W[<LBQ
p:pot	F@aCKT
p:potrà	EF3BaO
p:pottery	HKPLc<
p:pound	oF;HJ-
p:pounder	BLANCe
p:pour	[B>SRQ
p:pp	>D8UXX
p:pr	JL=KYR
p:practis	LNaN[9
p:prairie	AIbHCD
p:pre	@J1I4u
p:preavviso	=HUCHa
p:precio	>KHSVS
p:pregunta	EFDB7k
p:prei	@WSQ<T
p:preise	@CDKJh
p:premie	5TQX^@
p:premio	SXQA9U
p:premis	DLmI@6
p:premium	aHaK<:
p:première	RQZH<O
p:prepaid	9BeI>F
p:prepar	]LT[B;
p:pres	PK>LVO
p:prescription	9G_F7b
p:present	*XBXDk
p:presenta	?@TISV
p:presentar	KHDLl5
p:presente	[B_;%H
p:president	>JAMBm
p:prestation	?HCJaZ
p:preventivo	>FBA8m
p:previou	6EDKGm
p:prezzo	6UIR8^
p:pric	aJ=LCV
p:price	L5AQ%f
p:prij	6[V8/^
p:prima	N;VLPL
p:primary	9NBLSe
p:prime	77_7RY
p:primer	bYSPA-
p:primera	=K8aaD
p:primo	D>RC7a
p:principal	:H[IYH
p:print	BB=?_W
p:prix	?X<@8d
p:priya	;ENKDa
p:prize	NC:I=^
p:pro	LXMY9M
p:probeabo	@SHUIX
p:process	2J]KGU
p:prochain	>FC;Kg
p:prochaine	<ISBaG
p:product	:@[@5V
p:proef	>>nCL0
p:program	9I<C6r
p:programme	?IEK:j
p:promise	]YcKD1
p:proof	2J>>aO
p:property	iDTEK9
p:proprietor	;NdKKI
p:prossima	@UaE>C
p:prossimo	ASN=]D
p:protection	M8aA>E
p:prova	LYGXY<
p:provider	4ahFA8
p:provision	mE5F:K
p:provisional	cCGHd3
p:prueba	LWSR8I
p:préavi	=^RCXI
p:prélevé	?T:J?d
p:prélevée	B@AGT_
p:prélèvement	Lb2aR>
p:présente	TDQ?:S
p:prévu	6MB_XT
p:próxima	=THZSK
p:public	7E6Caa
p:puede	Q+/Z)j
p:pugh	<FFOMl
p:pump	3FL^XL
p:puoi	Ya>[=?
p:purchas	MKaG5N
p:purchase	H;LB@a
p:pure	GF6AZY
p:purpose	<JHK<d
p:pvt	JK:OIi
p:période	?^6ZBQ
p:póliza	R<IO4a
p:qr	S;QRGQ
p:qualify	>LSML]
p:quand	:DY@ZP
p:quando	DEFD7g
p:quartal	ZGBH@[
p:quarter	_MIR*K
p:quarterly	]9aG7A
p:quatre	]<aAI>
p:quay	CJaL=Q
p:que	3a[=AV
p:queda	U_"TVJ
p:quedan	]5V?e6
p:quello	4AaNb3
p:querido	:G1F8s
p:questa	CV9MKY
p:question	1DBBXY
p:questo	>^>EXM
p:qui	4QXQYH
p:quick	WaaJ6=
p:quien	9G7Z^I
p:quindi	F@OdEI
p:quite	8K<KJn
p:quot	@KKMEd
p:quota	XJ[=5F
p:quote	SF==<_
p:r	sZ4@6A
p:ra	?CAKaU
p:rabi	6>GFj@
p:raccomandata	<F?EYa
p:rack	FKEL=d
p:rahul	CLINJc
p:rais	aNLLEB
p:raison	<FCF;j
p:ramiro	JH@NIc
p:rappel	Z7[4[;
p:rata	pQ>9?4
p:rather	S[JW^-
p:raus	EIOD;a
p:rawcliffe	QFWD=P
p:ray	6EEDZa
p:rd	_G=H>U
p:re	XEaU<C
p:reach	XKT>II
p:read	>;.FXh
p:reader	7EBIX_
p:ready	^Y==h*
p:real	LJKMaK
p:reason	ID6ERc
p:rebate	WF<J[I
p:recall	0K2Fba
p:recargo	]>EKEN
p:recedere	AKCZ?_
p:receipt	=>6EUh
p:receiv	F;SB<c
p:receive	FEYF=W
p:recepción	9<6B/t
p:reception	WH4DTT
p:rechnung	Z2"S+[
p:rechnungsbetrag	mJIML4
p:rechnungszeitraum	T@@H@V
p:recht	CGY?LX
p:recibido	YV>Y?L
p:recibo	TFa<EM
p:reckon	K@FNJ]
p:record	4RQAJa
p:recordamo	bCEL]8
p:recycl	^OaOI8
p:red	XHb@2H
p:redevance	O^9F_;
p:ref	?DHJ@g
p:reference	JCTG>W
p:refund	2;2@an
p:refundable	qMBJA9
p:refuse	dHJJa9
p:reg	8JcJ<I
p:regard	eH:J;F
p:register	6<H:Ya
p:registration	a9f9/B
p:registro	?;IB9k
p:registry	QMIM>^
p:regret	WGAE:V
p:regular	aa;KU3
p:rehearsal	9G:G<u
p:reken	FCR:6i
p:rekenen	DaGM]?
p:releas	5IXI<^
p:relevé	BKDMFh
p:relief	<MIOMg
p:remain	Z8O=[@
p:remboursement	MGA@Ab
p:remind	bD>IYC
p:reminder	dCiF//
p:remittance	8HCNKk
p:renew	QHGr8E
p:renewal	]3;a@Y
p:renouvelle	<BX]R8
p:renovación	4aMaS<
p:renovado	cKA9a8
p:rent	s6DB@<
p:rental	EU[@UF
p:rente	D6IIT^
p:renter	BKdMFA
p:renueva	;Yag5.
p:reopen	ANLNj8
p:repa	gC9G:H
p:repaid	]?FMGH
p:repair	[D6DYL
p:repart	?ESVQL
p:repayment	o4<H97
p:replac	BIfIa8
p:replacement	BK>I=i
p:reply	NA6=+k
p:report	AEODaL
p:reprise	DKHNc?
p:republic	<IEMAj
p:request	R="QMk
p:requir	9K9LCl
p:reserv	hF8Ga0
p:resident	+@[A3a
p:residential	EIGJ<f
p:resignation	DM/JFr
p:respect	@XSNJR
p:rest	P9.E[L
p:resta	[Q6SPQ
p:restano	fa2F<>
p:reste	f@d0Q1
p:result	[G>DVI
p:retainer	aJLa;F
p:retard	CMHNJa
p:retention	aKDN@F
p:retir	?IHK]K
p:retta	e9:I_9
p:return	aV@2JK
p:revenu	GLENAe
p:revenue	]L?IBM
p:review	U<TKDS
p:reçu	b>=:;W
p:riceve	?]=K@R
p:ricevimento	ZFaH0@
p:richiesta	RBaJ>L
p:rien	8]LJQO
p:riesgo	Y[;I]7
p:rifatto	EFb>LF
p:right	JAX4D[
p:rimborso	9GWLAa
p:ring	NEPaBF
p:rinnova	2^XQM<
p:rinnovo	8UV>1e
p:rise	M@YGXF
p:risulta	_9*9?Z
p:river	>K9H<j
p:road	9XKA[S
p:rod	CNaL@F
p:rogamo	EFRJ@V
p:roll	)>;g.h
p:roof	c@HH<O
p:room	KJZ:e7
p:rosa	XD<LB^
p:rosalind	IMaI=I
p:rose	8KCL]a
p:rota	:ICJXe
p:route	@J9KAl
p:rowan	?LgLE>
p:rs	m6F>8H
p:rue	FAE@Ef
p:rule	iCUWN,
p:run	U[E?@Q
p:runs	Tc78YD
p:règlement	>RW;JP
p:réception	<@[];G
p:référence	;M@ZLW
p:régler	a;GBNL
p:réglé	?KVAGW
p:réglée	WB0><b
p:régularisation	GMBFHb
p:réponse	EK6aVT
p:résiliation	FGN@;^
p:rôle	AM@FcD
p:röteln	AJELAi
p:s	>LW7Ha
p:s'annonce	LLKMGa
p:s'élève	VaEFCA
p:sa	;D*S5u
p:sabato	UGV@a9
p:sache	@E^BIJ
p:safety	<EaHNL
p:sagen	GI9HYQ
p:said	sUW?&,
p:salary	?E2IBt
p:saldo	_TQ5CC
p:sale	M>)ZMd
p:salle	8I<VaG
p:salt	>?8Ik9
p:saludo	HM?KFd
p:salvo	EU_@:I
p:same	+TEKiK
p:san	JIOAcG
p:sanitaria	9J;?aT
p:sans	RI?N]G
p:sarà	aZX>A8
p:sat	M8R>IY
p:sauf	Z@Y;1Q
p:save	KD4F/l
p:saver	:NULDa
p:saving	(D1C8~
p:say	.?WlGI
p:says	a:)@A]
p:sc	SHPI7X
p:scade	9^HgK7
p:scadenza	M'NWGX
p:scaduta	F@2?;q
p:scaffold	<MFN<j
p:scala	EC>J9l
p:scan	TI;DJT
p:schade	:DGX:Y
p:schedul	=G:FYa
p:schedule	XQXG>G
p:scheme	jE7J.D
p:schicken	V<<a8Q
p:scholarship	/ANKi@
p:schon	0?U:ZV
p:school	M<?@Ib
p:schreiben	6U8C7m
p:schriftlich	EH>a:T
p:schriftwechsel	aKHNMB
p:schrijven	1lCK?<
p:scout	aKAIa>
p:screen	;HAK=l
p:se	BQEaDQ
p:sea	>LCIaI
p:season	LO_["K
p:seat	R=h8Q=
p:sech	aB<<NO
p:second	TIG=c?
p:seconda	_?@>UF
p:secretaría	;MaK@F
p:section	UH*H3k
p:security	Ba]D8S
p:see	HA?CJa
p:segreteria	<>9FaV
p:seguimo	6G=HT[
p:seguir	6X]PW:
p:segundo	aAVKK>
p:según	PZ<B_<
p:sehr	ML[5LO
p:sei	.NZ3XP
p:sein	C8IMdF
p:seis	;DTC7f
p:seit	J<n@*?
p:seizoen	DW0[]C
p:selbst	9<V5.s
p:select	>K<MAn
p:self	]E:J@N
p:sell	9HH>3i
p:semain	<GZEaB
p:semana	BB=An8
p:semester	J=VWWK
p:semestre	<^W_Z.
p:sempre	4FPa[B
p:send	BfLW>J
p:sensi	I@cB9B
p:sent	VUU8PC
p:senza	gQGOMA
p:sepa	^;IEOI
p:separate	;NFNIh
p:serena	FT<CAf
p:serenazgo	S^EFF8
p:serial	;DaKAM
p:seront	?C^IZE
p:serv	cI;HCQ
p:serve	>?SVSH
p:server	7EFKFo
p:servic	=EaHSI
p:service	6FQAMa
p:servicio	2R7B-s
p:servizi	HM:IWS
p:servono	9DX;WP
p:session	aH@I8P
p:set	Sa";TU
p:settimana	<UADXR
p:settimane	BEQE7_
p:settl	B>WEDd
p:settle	YS?E8U
p:settlement	UI<GBT
p:setzen	mHJGL2
p:seul	Z=Z2BP
p:seven	2JQKSZ
p:severn	EOIONb
p:sewer	fLAML:
p:sex	>JPK<a
p:shall	=Dn;BC
p:shar	L?=9S_
p:share	^8F;ML
p:she	2E8EcO
p:shed	5ZiENH
p:sheet	6IDJ5q
p:shift	>J<NDk
p:ship	jF>MD;
p:shirt	QG8Ug:
p:shop	GT^?CP
p:short	aD-CZH
p:should	Q<F5s4
p:show	D@">B~
p:shown	KI5F?c
p:shri	6FDLHn
p:shut	0H@IaV
p:sia	]EOD<D
p:siamo	8WZZ<G
p:sicher	XC7RTV
p:side	6XQHE[
p:sie	K6Aa=c
p:siempre	ECcCAJ
p:sig	.8FUaR
p:sign	EZSVd3
p:signature	e>/:AT
p:signor	9BWCLU
p:signora	GB[@3a
p:signore	>LILEd
p:sigu	0BTa_1
p:sigue	aVH:7T
p:siguient	?D<FRb
p:siguiente	PN>?8g
p:silver	;B7H_a
p:sim	4EcQ4R
p:simply	<LBMCe
p:since	d9g;B6
p:sind	>J@BLf
p:singapore	dF9J]:
p:single	K_>KaC
p:sink	gF1H8K
p:sint	^C@HHF
p:siobhan	2H5MEu
p:sister	E@8I7s
p:sit	=aEMEP
p:site	6WbXBH
p:sitt	UFX^/C
p:situation	7LHM=o
p:six	PLMMaH
p:sixty	aO@NJZ
p:sk	6EaJ9D
p:ski	aF_JA?
p:skiing	FMDM?h
p:skip	DaMUT@
p:sleep	7EZK=V
p:slip	X@UF6Q
p:slipp	_HVJ=G
p:small	LFP@OV
p:smart	7fLF>N
p:smith	AOEOKf
p:smt	9J4MCu
p:snow	XG=M?Q
p:so	K_6ZUL
p:socia	9=0;aa
p:social	W?1LE[
p:society	_ADIa:
p:socio	T>3NMa
p:sofa	8]=IMd
p:software	>KAMCm
p:soin	?C>HY[
p:sol	@M;CdF
p:sola	6^FXQE
p:solange	FMI<[R
p:sold	1?DD[^
p:solde	=Z)D4k
p:solicitud	DD:ANa
p:sollecito	9=CLKj
p:solo	@T[JU=
p:solène	EHHNLa
p:somebody	:M?ITX
p:someth	*G:?gX
p:somme	Q>@ER[
p:son	bLO1WA
p:sono	[M6AKZ
p:sons	3G8K^h
p:sonst	9?3>aO
p:sont	cAP?8T
p:soon	<ZYPTJ
p:sooner	9KJdOC
p:sorry	PT%=Gk
p:sort	PD8GSZ
p:souhaitez	:IYM9Z
p:sous	WCCE3_
p:souscrit	BES:<W
p:soy	RAZA?S
p:space	S[aNE;
p:special	K5=ETb
p:speed	9J?Ma]
p:spend	1>1@ba
p:spent	BLcKSC
p:spese	GR?CCa
p:split	l5=J><
p:sport	VKXJa?
p:spread	fb5A[*
p:spring	[P9SZH
p:spätesten	c5YAG>
p:square	FK:IW]
p:sr	D;5=1z
p:sra	@8?J6s
p:st	MZ7EUO
p:staan	aE2BUS
p:staat	]0Y0SE
p:staff	6_XJ=M
p:stage	XE?K?T
p:stagione	IFIJ6f
p:stair	7KZISN
p:stamp	KJGE4h
p:stand	c7=AKJ
p:standard	8S_;1U
p:start	?MOM;a
p:stata	[JK?UF
p:state	HGSD>a
p:statement	SG"CAw
p:station	/AAEYZ
p:stationnement	G=Y<GT
p:stato	8LNBcP
p:statt	:X65Ta
p:statu	Q8Z>3T
p:stay	WBSHZ?
p:steht	B?3afM
p:steigt	MVEa?J
p:stellen	RFC;Ca
p:stellplatz	6DaGAS
p:still	rMO1Q0
p:stilzwijgend	HDVV=R
p:stopp	fGSG7D
p:stoppen	EIR];P
p:stopt	6Q4Y8^
p:stor	K_UME@
p:storage	_WYD3>
p:store	RGXH5O
p:storm	KIAJ@[
p:straat	Y]>J4W
p:straight	;EGMCi
p:strand	DMcOG>
p:strata	hBFK@<
p:street	OBT>KV
p:strom	BEa>[>
p:student	hCBBMH
p:studio	S7S2<[
p:sua	@KE;Ei
p:sub	W>_I=C
p:sube	EKBgP=
p:subject	[HEI*i
p:submitt	XL;LWE
p:subs	[KcF7C
p:subscription	kS?e":
p:suffit	IWZLa<
p:suit	=>4EXc
p:suite	bT?>NH
p:suivant	8@ZE>[
p:sul	<Y8@O^
p:sum	Z;HBMM
p:summary	=IALEl
p:summe	aC?HEP
p:summer	b;_RP4
p:summon	UM@KUM
p:sun	=I9Ha_
p:sunday	LD/FO]
p:suo	<SaH6a
p:super	=FBMMj
p:supply	aGJI=P
p:support	X[RH<G
p:sur	F3CF?k
p:surcharge	]M>MJL
p:sure	FI?LZU
p:surf	<C8KBo
p:surgery	YI0F>d
p:survey	;H:@Md
p:surveyor	SJIM?X
p:sus	.?O:Re
p:susan	ENKOJb
p:suscripción	VIK[9I
p:suspend	RK<JVQ
p:suya	5C3>9s
p:svwz	3=>K8v
p:swap	6a?[[@
p:swept	SChK=5
p:swim	BLTU<[
p:swimmer	[NYLQ=
p:swing	@OFN]N
p:switch	2TEXIY
p:számla	l:/A/9
p:sé	>Sf;7I
p:sérénité	<DX=F^
p:sì	<K_AVA
p:t	(RVHS[
p:ta	PCHa3X
p:tab	dK8K;J
p:table	cB-8UI
p:tacitamente	FBYR8M
p:tacitement	HIOb=J
p:tag	46]@CZ
p:tage	5V.GYQ
p:tagen	@bZ<LB
p:take	T3'KT]
p:taken	8ebPIA
p:taking	9E_H8O
p:talisman	;IBH_U
p:talk	=J4LVk
p:también	>?SXGT
p:tan	9C/I9u
p:tank	DDaEND
p:tanvi	U>_J9D
p:tap	;K<@Ig
p:tard	M;"7@v
p:tardar	Q8S8aF
p:tarde	5=-5kJ
p:targa	@EMI>g
p:tarif	DUb04K
p:tarifa	RC<E]M
p:tariff	JHWV7S
p:tarjeta	*KGeFQ
p:tassa	CI>c_6
p:tax	a>9B8Z
p:taxe	ONCC8]
p:taxpayer	:LDNKk
p:tb	?dTE<G
p:tds	;IINHi
p:te	ZW]C;D
p:tea	BH9M8o
p:teacher	7JQK[O
p:team	J>FBbH
p:tejado	Z45B4[
p:telefonata	>D;b6Z
p:telephone	IaRDOA
p:television	CLBNJd
p:telken	BLK>=e
p:temporada	<E_7f=
p:tenancy	FF_Y@E
p:tenant	ZCcEO<
p:tenzij	EB^Aa>
p:ter	aVZDU1
p:term	k:XS5?
p:termijn	B^7H>U
p:termijnbedrag	aNNJI<
p:termijnen	Oj:=R7
p:termin	@LY?MW
p:termina	TjPM29
p:terminat	ZZ>D8X
p:termine	/TNa^?
p:terrace	GJTK9[
p:terug	%9J8E|
p:test	.@b6YL
p:tevoren	ECKCKa
p:th	^[R<a)
p:than	NO9[7a
p:thank	>T=KFg
p:that	=Z6HdW
p:that's	G<AP%q
p:their	4X[@a>
p:then	)Q+OPl
p:there	9_<<Hi
p:there's	HmI;QC
p:therm	GNHNBf
p:these	V?_JL@
p:thing	">GgFW
p:think	7J2CPs
p:thirty	:aLICS
p:thoma	DMKKFb
p:those	UJVG6O
p:three	fAi=0;
p:through	Eaa<HC
p:thru	=LNL=]
p:thu	5E9:k>
p:thui	:D1/mL
p:thur	7G8ETm
p:thursday	bC?KWC
p:tick	RS4^4W
p:ticket	><a;KX
p:tidwell	fMYMC6
p:tien	1@dZ^3
p:tienda	GHBLAh
p:tiene	RR5.aT
p:tijd	?Ff=7M
p:till	o;"?6W
p:tilleul	RJLJa?
p:time	C[MMg?
p:tin	TALG0a
p:title	1C/I.{
p:titular	:CRE:e
p:toch	/>]i58
p:todavía	Q@]7XL
p:today	V9CCOX
p:todo	G5UT-_
p:together	PGGD3_
p:togliamo	EITF:Y
p:told	IW?:S]
p:tom	UKXMa=
p:ton	G]AV,a
p:too	>]6<aQ
p:took	3GaK>U
p:top	D9L:ZV
p:tot	)M[[8Y
p:totaal	eaCJH6
p:total	[n.B;B
p:totale	LR,=SZ
p:touch	JJYI=T
p:toujour	UAMG>a
p:tour	TF0Xe<
p:tout	3J_.8e
p:toute	4JBA>k
p:toward	FC9L6f
p:town	8C4J@o
p:train	J?DGQ[
p:tran	:JDLAl
p:transaction	4E3J7q
p:transfer	B56:Jn
p:transferencia	/9b8g;
p:travaux	_C>JVB
p:travel	->n8PA
p:tre	BQS9]G
p:treasurer	NHWG3V
p:treat	F@%G2r
p:treatment	GJ?MHh
p:tree	NE=KD^
p:treinta	9]YY[2
p:tremblay	EKSK@V
p:trente	O>FF9b
p:tres	NWX%g9
p:trial	YMJ[L>
p:tributaria	KMDNHc
p:tried	nBFD8;
p:trimestre	o=-T1B
p:trip	O;N:NW
p:troi	aIO>X@
p:trotz	a?4<<a
p:truck	FIjI9:
p:trust	_<QH_5
p:try	<Ia<)d
p:tu	FQRY8R
p:tua	NB-UVa
p:tue	6KE<Sa
p:tuesday	SE9BbA
p:tuition	cANF7F
p:tun	ZF.a2W
p:tuo	<S=_UH
p:turn	E=R=G^
p:tutti	XK=FRM
p:tv	O1R;VO
p:tva	[bGEB6
p:twee	?[R5fB
p:tweede	cDeGa,
p:twelve	9?SO@a
p:twenty	cJUFa3
p:twice	6[JH<b
p:two	KN_8AO
p:type	'8j>X?
p:tyre	XZ9I;O
p:técnico	?J<Fm:
p:u	=YPEB[
p:ufficio	>FID^O
p:uhr	94O5eL
p:uit	LKAc7W
p:uiterlijk	W?N2YK
p:ulteriore	cDQEO@
p:un	H8KPSV
p:una	GMV<.a
p:under	2;O@Mo
p:union	XEaKA>
p:unit	ZLY;/J
p:university	BK^I^?
p:unles	FD@]ZL
p:unpaid	U?M<*X
p:uns	J<QGUS
p:unser	-?L39n
p:unsere	a<EA=T
p:unserem	d9nFQ#
p:unserer	1B9C6t
p:unter	:D6UGh
p:until	QOP9FS
p:updat	-I4Aea
p:update	8IAHTa
p:upkeep	aM@MAK
p:upper	HJ[Z5L
p:ups	IKdCa5
p:ur	XM>Na=
p:uren	IJ:[=]
p:ursina	KL?JJd
p:us	RDTQ([
p:usage	T;TI:T
p:usd	GA<P1a
p:use	D>?a:e
p:used	J8U<PP
p:user	AHDKGc
p:using	IM>]Ha
p:uso	SGa::L
p:ust	S^6ZKC
p:usted	5b.Ve@
p:usual	WJ8GTU
p:usually	BNBMaL
p:usuario	<HnF>6
p:uur	*]39cO
p:uw	K@7LaR
p:v	W=C7MX
p:va	]dQ-A<
p:vacacion	<KNWUJ
p:vaccination	=CJBl8
p:vaccine	6=5J0z
p:val	KMJJ9j
p:valable	>U<D>e
p:vale	1=DHOa
p:valencia	CJ8LGj
p:valley	@JDOJh
p:valor	Ea7W<O
p:valt	@G<Z6g
p:valu	1K@L9w
p:value	A;4K_Z
p:valuta	aG==CP
p:van	?GOCPa
p:vanaf	3[GBLV
p:vanzelf	HU>Z@U
p:varie	BCKAcB
p:vast	>=VVES
p:vat	fN,C^H
p:ve	GJ@]^@
p:vece	MJa<a1
p:vecino	NE:@Ta
p:veertien	?EU>cB
p:veg	EHUW7W
p:vehicle	J<aD3L
p:vehículo	T@T^AE
p:vence	r"6[W<
p:vencimiento	UI4:/a
p:vendredi	;B7?Il
p:vengono	:]MKHU
p:vente	YL;LF[
p:verandert	DH]E6[
p:verano	=FE>eF
p:verde	JBUY>R
p:verein	XH1T[C
p:verleng	GKe:O@
p:verlengd	R6M]W@
p:verlengen	<T3RQU
p:verlängert	OPUU=F
p:versare	j7I=.J
p:versement	a0I?4M
p:version	DL9OJj
p:versé	?Ga=Y?
p:vertrag	?LNY3Z
p:vertragsbeginn	DHgFB;
p:vertragsende	=IYaH7
p:vertragskonto	JN@LIa
p:vervaldatum	V@@JCU
p:verwarnungsgeld	gJBGC?
p:very	#:7FYc
p:verzeker	I@bVS6
p:vez	R5TL*^
p:vi	RBYY7K
p:via	9NL>Ha
p:vice	CNFNKd
p:vidal	DIQMi7
p:viene	5<dYII
p:vient	=W?AdC
p:vier	UX(?,b
p:viern	@TTCSH
p:view	?JJI_J
p:vigencia	BUUF@S
p:vigueur	:LK@h9
p:vijf	>aSJ8N
p:village	WNFN>Y
p:vin	<KfJI<
p:virement	^>==PQ
p:visa	C;PBMX
p:visit	NAeF1G
p:voir	M<=a>C
p:vol	?J;I5p
p:voldoen	XB_?6G
p:volgende	6m9Y7<
p:volta	I_<K<R
p:vom	AOCI6j
p:von	NUb&:R
p:voortgezet	LGEKCd
p:vor	b>F7QE
p:vorher	.RV:aA
p:vorst	GH?K?l
p:vorstand	]]MA<C
p:vos	&aj5GH
p:voted	?=aDAa
p:votre	7TTTJR
p:voucher	l<c?-/
p:vous	=?S]CY
p:vragen	TIVJ[@
p:vrij	ABUk49
p:vrijdag	LLFMe?
p:vroeg	=GI@Cg
p:vroom	:F]K<S
p:vuole	DJ?DaM
p:vystavení	eEAF?>
p:véhicule	0H8>Tb
p:vóór	W.IIDV
p:w	6;jA;C
p:waarvan	=>IJ;h
p:wage	,@-:Yz
p:wait	]:VUDD
p:walk	8D<DdN
p:wall	LNbLL>
p:war	9QV@Ka
p:ward	9HZH7]
p:waren	UJ4@=b
p:warm	6C_CZD
p:warrant	<IaI;M
p:warranty	?IhK=?
p:wartung	B@aK5X
p:was	IYC-P[
p:wasn't	}JKB4#
p:wasser	^E2GUI
p:waste	aVJLC@
p:wat	27P6.m
p:watch	FLcNDI
p:water	eAB9#X
p:wattle	GJ_MZ@
p:way	QA2V-b
p:we	ZJK>aH
p:we'd	W@i5L7
p:we'll	0O"aUb
p:we're	X0:OOa
p:we've	R/WI1]
p:web	AMaCGJ
p:wed	HKD=cJ
p:wedd	XC[GP<
p:wednesday	.IROQY
p:week	7ZaFRR
p:weekly	Q@DJSS
p:weer	;P??Fh
p:wegen	@D>^6_
p:wei	CK?LIh
p:weiter	PO9bBR
p:weitere	6@XZ,X
p:weken	3M^;c:
p:wel	;=R;UQ
p:welcome	4IEBUd
p:well	6CECIh
p:wenn	>9V;RY
p:wensen	LLDI?d
p:went	Q=4H-j
p:wer	1WmL>7
p:werden	/X*:X^
p:were	[ZJC'O
p:werkdagen	4CPB5i
p:werken	ETh>_,
p:werkt	aY<LE?
p:weten	:>,VPa
p:what	W_:9<S
p:what's	NJOJ0h
p:whatever	WL;^LB
p:when	L3HICa
p:whenever	FK>LHg
p:whether	@HRK3b
p:which	^9W;1S
p:while	.AJGLa
p:whitby	?I8MEn
p:white	?CfF[5
p:who	.PC3ha
p:whole	BV.YBc
p:whom	HNDAVd
p:why	7I8@/r
p:wie	GNRDaA
p:wieder	O/[PW?
p:wij	LW<?OX
p:wil	cERK2I
p:will	2[ESfI
p:willkommen	AJZJ^:
p:wilt	0>SYAX
p:windscreen	>K[L8[
p:winifr	=KDMDh
p:winner	9KKNGi
p:winter	J<3S'z
p:wird	BDR6bJ
p:wish	<BSEIY
p:wissen	GGKGAa
p:with	;[PIZL
p:withdrawal	2D7HSj
p:withdrawn	*G>HWg
p:within	H?KCaM
p:without	W37QM[
p:woche	GJ<MHh
p:wochen	9ZH.bK
p:woensdag	;APEVR
p:wohnung	FJ<EX]
p:wollen	A^>YBK
p:won	9F9HMi
p:won't	X6T6MM
p:word	+HVHt5
p:worden	@AXNc<
p:wordt	&VEX8l
p:work	D4>>]b
p:worker	:FXJ=a
p:worth	*Y[KRX
p:would	>P^YN?
p:wouter	GI=JEh
p:writ	HHK<8d
p:write	WGSV4X
p:written	UJUX2S
p:wrong	=FDFMl
p:wrote	_I^G:>
p:wunsch	<F8GLh
p:wurde	GP--.p
p:www	DIJK?f
p:wäre	VHX>;K
p:x	lET83C
p:xx	?HSE:d
p:xxx	_J?JCH
p:y	I;<YEd
p:ya	GO@TeB
p:year	OKyPC2
p:year's	l?WZ]#
p:yearly	]DTZJ:
p:yes	UCA>PT
p:yet	c=aG5<
p:yildiz	CDAH=k
p:you'd	JaZQS?
p:you'll	;T,V8r
p:you're	U0bNS?
p:you've	=YiIO=
p:your	JSWH]?
p:yourself	8FQF_N
p:yusuf	[LeKC6
p:z	,CFEMp
p:za	a?ETS@
p:zahlbar	JZ1BGS
p:zahlen	^IH>d7
p:ze	):c<3a
p:zeggen	XAH=]J
p:zeitraum	:CaD;U
p:zelf	kW^/"@
p:zero	bJEI:F
p:zes	ED^H0c
p:zet	=a6W7U
p:ziehen	8a[T5G
p:zijn	0<QW<c
p:zin	ENB]?S
p:zinssatz	@C[EDL
p:zit	6Xa<CD
p:zoal	GIHCGc
p:zona	ZGNI7S
p:zonder	Z;K9QX
p:zone	W8_A)E
p:zoo	[@_NG<
p:zu	^/<aWG
p:zur	R?KNVI
p:zurück	6SYGTM
p:zusammen	YX:@AJ
p:zustellung	9CWI;]
p:zusätzliche	AIMNOc
p:zwar	6DVBNW
p:zweite	5Ca?c>
p:zwischen	>GaE[?
p:zählerstand	CH=I]S
p:{x}	@OSCeM
p:¤	rW9H1P
p:º	a[8?,K
p:à	bJaDR7
p:ça	G;GSPU
p:è	j3Z"Y?
p:échéance	=]XVBG
p:était	fG6E9O
p:été	HHQ*UX
p:één	@4Y1VY
p:êtes	/VKX0d
p:être	@HNJ^H
p:última	aE7F_A
p:último	SHVB9S
p:účtu	XC6G9O
p:über	M5c6?Q
p:übergeben	<IZINV
p:überweisen	V/M85[
p:überwiesen	<@3=aZ
p:क	dIDKF>
p:ब	ZC?G?M
p:ल	ZC?G?M
p:⏎	IFS@Uh
s:! #	TX?C^F
s:! for	kEGNI:
s:! il	JLBHDc
s:! it	ML2H=d
s:! je	GHaIa5
s:! last	QC-BT]
s:! your	:I]LQO
s:! ¤	Q>KIHW
s:! ⏎	SB4DaG
s:# !	OA7GTY
s:# #	U>VKBV
s:# .	XG^E3K
s:# :	XIR;k0
s:# ;	CH7H2l
s:# a	@2BSLi
s:# aan	0YCLYX
s:# ab	a?FMJE
s:# abgelesen	IK>KHc
s:# account	VT>JEL
s:# addebito	AaAKIC
s:# advance	=IJNLf
s:# after	^@<HRJ
s:# ahead	AG8ZTW
s:# al	Kb;@5S
s:# all	KHDJ9_
s:# am	_MbB29
s:# and	X7HEbE
s:# ante	ND:6?c
s:# any	;H@LJf
s:# are	ea9I=>
s:# arrive	HA@LHf
s:# at	fA1B:U
s:# au	QGd7=H
s:# auf	XG2GBc
s:# avant	XD6g8;
s:# ave	RKaJ@H
s:# b	T;1CTa
s:# back	OG=L9^
s:# band	JO@NOd
s:# bank	QFBK<X
s:# be	aZKE0C
s:# before	R?@YVF
s:# bei	bEaCJ4
s:# being	LJ]L@R
s:# betalen	jF]MM+
s:# bezahlt	JA?LCa
s:# bill	;@aIFQ
s:# bis	CON6aK
s:# bitte	[C:]:A
s:# book	@M^LSD
s:# both	jJKNJ6
s:# bought	;HKMIf
s:# bring	dKILP9
s:# by	f?4Q/O
s:# c	;GRI4a
s:# card	E46F>q
s:# cash	lLJLX0
s:# chacun	?jDIE9
s:# charg	RK[@@L
s:# charge	o9@LH<
s:# child	bKDDS8
s:# chiuso	KNBMAf
s:# claim	:DVLGS
s:# clear	eLLOL<
s:# clos	,F4Jac
s:# close	QG@JK_
s:# collect	.dALCU
s:# come	V4:D2^
s:# commenc	3EZIGQ
s:# con	2DhE?Q
s:# contract	bJIE<M
s:# court	F@SH;^
s:# cover	AGaLKC
s:# credit	4?fMJN
s:# current	XMaNK@
s:# d	aKWLI:
s:# da	ZaFIJ6
s:# dagteken	CKBMFh
s:# dal	_@6>4Q
s:# dalla	>f7IDE
s:# data	>CUIB[
s:# date	VW:GKR
s:# dated	3LINJl
s:# datum	?J>KDs
s:# days	._eD9P
s:# de	HTV=RH
s:# deadline	R?C?YK
s:# deal	@ICIId
s:# debit	Wa;H99
s:# del	XCe@%C
s:# delinquent	hJBMK5
s:# deliver	ALMMDe
s:# deposit	EIDLAf
s:# des	aKFI=K
s:# desde	FDIMMa
s:# di	PCT@6[
s:# die	CC@GU^
s:# direct	?]HKGN
s:# dose	8DBKaL
s:# down	4LaNJ^
s:# dr	XF>KaE
s:# du	CL?LKh
s:# due	dI9DMA
s:# e	6Y8IBj
s:# each	[:8I<U
s:# effective	<G:MLp
s:# el	V2AEH^
s:# emitida	@JHLLb
s:# ending	0=hJIC
s:# ends	FLnLC3
s:# entro	pG@<A4
s:# exp	@HoKE2
s:# expect	bB?LDC
s:# expiry	:G[JGL
s:# f	SG<E<[
s:# facture	CILNId
s:# fecha	CZ?BD]
s:# fee	OO;G=X
s:# filed	GMFOAe
s:# filing	HL;NLe
s:# final	pG]LK*
s:# finish	eIaI@:
s:# fino	7PK@<c
s:# first	Yf9H>8
s:# fixed	<LaMIN
s:# for	S<E>cI
s:# fr	BIDIFj
s:# free	TH4G4k
s:# from	E;?F<l
s:# ft	bBXH6>
s:# full	cJ@JIE
s:# fällig	R69K>Y
s:# für	7B3H;u
s:# gas	GM@NIe
s:# go	Se2H4H
s:# goes	JB<MFb
s:# good	2A]JDN
s:# graag	eIJKE>
s:# guarantee	FNdNL<
s:# h	=ISK;b
s:# half	KR>D6a
s:# has	[IVJ7I
s:# hasta	IC=TXR
s:# have	OJ=K;e
s:# head	fB7G8N
s:# held	]G>L?H
s:# het	RXU=BM
s:# i	FCNJCa
s:# if	aH;EQJ
s:# il	RK:D7b
s:# im	@LMFVZ
s:# in	E@E=Oa
s:# installment	9FMMIi
s:# instalment	Q4HKIW
s:# interest	VG8LJS
s:# is	]=SG0J
s:# iss	@KSMIU
s:# issu	FL;NLl
s:# issue	<JENMh
s:# ist	a<aC5>
s:# it	]9LT)Q
s:# it's	fL:HDL
s:# iva	7f;D<U
s:# je	?TEKKa
s:# jeweil	aZEKF5
s:# jusqu'au	hIRE8C
s:# kindly	gHHJ:@
s:# kun	IIEHa@
s:# la	@Z-J#s
s:# last	Q<P@VL
s:# later	JI@?Aa
s:# le	P(8RBc
s:# leave	aL:F?Q
s:# left	3@_KYE
s:# m	C5XXJP
s:# maand	6R@O>a
s:# mahnung	=DCLDg
s:# meter	INLOHa
s:# minimum	NLcMN;
s:# money	kLGK?9
s:# month	8WXb7N
s:# mrs	IL?NKg
s:# must	bJ5B7T
s:# nd	<F>KGk
s:# need	cMFM>N
s:# net	MA@F@Y
s:# new	w>BKC1
s:# next	BGSC(e
s:# nicht	e:9KIU
s:# niet	hK=GDA
s:# no	?9F7/o
s:# not	RE9F8_
s:# notice	=J4G?o
s:# o	DJ:HGj
s:# off	<["@0z
s:# office	9MEMHk
s:# og	AE;HP^
s:# one	GA?KIb
s:# op	BSIZ4^
s:# open	]K7M@P
s:# or	JZQBa:
s:# order	MX?MEQ
s:# our	bGGLGE
s:# out	dM3LGB
s:# p	H>^B<K
s:# pagado	CDLONa
s:# pagato	5D=MLq
s:# pago	DcHMI<
s:# paid	I@MHC_
s:# par	6XEQ?Y
s:# park	FMFNEa
s:# part	a3;FAJ
s:# past	kI?NH7
s:# patiënt	INHOJa
s:# pay	nG3E?@
s:# payable	^?@H@K
s:# payment	GdAFAR
s:# per	FL[K3R
s:# period	1FiEFC
s:# periodo	]K9KHK
s:# person	<FDL9o
s:# plan	9?ZG=a
s:# policy	4IXIHT
s:# por	Y?GV=N
s:# pour	Z>GLHN
s:# premium	>H;M:h
s:# price	@MAOMe
s:# print	DNHNGf
s:# prossimo	9cCDU<
s:# quartal	?IGMFh
s:# quarter	m?ALH:
s:# que	:JUA7g
s:# r	m/LE<<
s:# rata	][AG=A
s:# rate	~/VFD"
s:# rd	gJ=MLO
s:# reach	DH7W3i
s:# read	AMCNJi
s:# receipt	8KDMaI
s:# rechnungsdatum	EIEMLe
s:# refund	EMJNKa
s:# registration	^E^KE=
s:# return	XF1AEb
s:# rise	;GCKFi
s:# road	6IaJ;O
s:# row	SI1MDi
s:# runs	?MPNMS
s:# s	S@DI:Z
s:# sat	<HEJT[
s:# schedul	R1CNKZ
s:# se	WaH[4<
s:# sent	BNMOEa
s:# sera	<_AHGO
s:# settl	fK=K?]
s:# settle	oJCKA2
s:# settlement	aFGNNA
s:# share	aMHMIB
s:# si	RYTVW/
s:# skonto	oMHLJ1
s:# so	UEAI<X
s:# special	bE;KaJ
s:# st	5JLLGm
s:# start	WA^J?C
s:# statement	AMHNMh
s:# still	VK]HB7
s:# street	OE-AaS
s:# su	8?NI5o
s:# sur	aCDIFP
s:# t	7HZGJa
s:# take	^M;N?O
s:# taken	SZ?LDN
s:# tax	4WANGk
s:# tb	?HJMNb
s:# te	]FAH<K
s:# term	NA^G<M
s:# termijn	N=EMIV
s:# termine	CLEAn2
s:# the	^W?Q0N
s:# then	BECMLb
s:# this	_CP:0M
s:# through	0EENJr
s:# to	]9=?;]
s:# total	]X6C<G
s:# trimestre	DC?KKa
s:# ttc	5MX@9[
s:# two	TEGMf>
s:# u	;C6_UR
s:# uhr	AKCJEg
s:# uiterste	H@FKL]
s:# und	:NAIHa
s:# until	JF]I>K
s:# up	>JnJ=<
s:# us	PGDF<a
s:# use	9HWF5Z
s:# v	ALFNFe
s:# valid	7DEGBc
s:# van	EB9C8k
s:# vanaf	JJ8J<k
s:# vencimiento	X]3LM2
s:# vi	HE=LJg
s:# visa	@B<MGk
s:# vom	GMHONa
s:# vous	8B6T]V
s:# vóór	nHB=G4
s:# was	NL;MC]
s:# way	YF>LIW
s:# we	fD/AKI
s:# we'd	aLF>6T
s:# we'll	4f1EVX
s:# week	LQ2C7^
s:# wenn	>MCdKE
s:# when	d;:I7N
s:# which	b=@I:L
s:# will	8SaJYK
s:# wir	_[CKF:
s:# wird	%a[EDK
s:# with	)?eDUa
s:# withdrawal	w7?KJ*
s:# xx	LNEOHa
s:# y	:TjHF7
s:# yard	IM7ONj
s:# year	][KF=E
s:# you	T<?PIU
s:# your	[?EZ'W
s:# zahlbar	r@9F?4
s:# ziehen	Y^JML1
s:# zu	TH=ABU
s:# ¤	REMB8a
s:# º	1F>KCs
s:# à	b95B[G
s:# è	c<4KDT
s:# échéance	H@XMLT
s:# ⏎	aIY<OG
s:% .	<BcD?D
s:% for	OKDK?X
s:% new	@EaLLF
s:% on	PJcJDA
s:% the	aJ]N=@
s:% until	=MZMIO
s:% with	aMKNJC
s:% ⏎	VCAI7c
s:. !	=EVDm-
s:. .	BOgN"I
s:. :	YDQ3FS
s:. a	9VXaX6
s:. abonnement	EDDAIc
s:. account	jJ<D<I
s:. agreement	HNfLL;
s:. all	YK@K?S
s:. am	&R7<]R
s:. amount	a;ELIC
s:. an	YC@NNR
s:. and	KCfGO;
s:. ante	_H4ZT0
s:. are	SBT?([
s:. as	GM:M]L
s:. at	TI9FaR
s:. auf	DL3VCf
s:. avoid	3L>_<l
s:. away	FLALEe
s:. b	JJ6I_L
s:. be	X^,F]9
s:. before	[F/OQO
s:. begin	7HXJ5a
s:. betrag	]aKLM9
s:. bill	FG?LHa
s:. bitte	AI.5y+
s:. bitten	aGFHW=
s:. blijft	@VaHB?
s:. bolletta	HLKNLa
s:. book	<JNAPY
s:. born	IL@MMc
s:. bring	OL9JVZ
s:. buchen	/eEIID
s:. by	T;]6KF
s:. c	OI>=Sa
s:. call	ZK9E8Y
s:. can't	;IhHV0
s:. charg	?F=KLi
s:. charge	SW<G@P
s:. check	1C;KUe
s:. clos	1G,H4x
s:. collect	_F>Lb5
s:. come	MEWK5Y
s:. concierto	JIGJaC
s:. could	WJBKY>
s:. cover	?KbKHF
s:. current	IMpMH0
s:. da	HEBH?i
s:. dal	GH>IBn
s:. das	=:a;<R
s:. date	[=SO"O
s:. dated	?IJNEh
s:. day	d_JH?/
s:. de	a*L-aM
s:. del	/Ec@2V
s:. dem	CB;FBo
s:. den	P<V@KY
s:. deposit	RIDJeB
s:. der	KO7;Na
s:. di	>SBB;a
s:. die	AHR4;e
s:. do	jF)K5S
s:. dob	LJJMGa
s:. due	U>>I"b
s:. e	OK5E;j
s:. eerste	T[OA7F
s:. el	V"SKh<
s:. en	m?R3'E
s:. ends	?De>>B
s:. entro	HK=[UB
s:. erste	NW0GA]
s:. est	<WL><_
s:. este	ZIC?^?
s:. exam	YHCK2[
s:. expect	RM>I<]
s:. f	CLDMf=
s:. fait	ILCMAf
s:. fecha	^FBF=O
s:. fee	cKFMHA
s:. fees	JF5F:n
s:. fibre	GKHNLb
s:. first	>RFGYX
s:. for	J??X;a
s:. free	@DUN9a
s:. from	[>6J<S
s:. geld	M===Cb
s:. get	>LFIaU
s:. good	;L;JGj
s:. got	aNRMC?
s:. haben	5HT_7W
s:. had	>H=HEn
s:. half	LJHMAh
s:. hand	EJHJFd
s:. has	7JXGdD
s:. hasta	LL:f@L
s:. have	;8Qb_H
s:. het	W4EW=Z
s:. huur	YYZIH6
s:. i	]=/C2U
s:. if	aC;HSG
s:. ihr	<EmG8<
s:. ihre	2MXLRQ
s:. il	j1TLH;
s:. in	UaTTR;
s:. instalment	B9FJHh
s:. insurer	7JfNKF
s:. is	]WI@/T
s:. ist	_4P1UL
s:. it	T>XDa<
s:. je	D9A9dN
s:. join	ALaH=[
s:. kan	JJP^:<
s:. keep	ZBgG48
s:. kunt	OJW6KS
s:. können	FMC?T[
s:. kündigung	IMLU>V
s:. l'assemblea	HIGJi8
s:. la	,IcEKU
s:. landlord	VF?L<X
s:. las	DF=HJa
s:. last	d<Z?K;
s:. le	a.AGXG
s:. les	d;6:.a
s:. let	KMTC_<
s:. like	aM@HSE
s:. link	HKALaH
s:. los	WS<F6[
s:. mail	GI9G?l
s:. make	UCPA-S
s:. maturity	6IgKE@
s:. may	FDO@6f
s:. me	_GZ9T4
s:. meet	6FHKQ[
s:. money	kLGJ<6
s:. mot	LMcOM<
s:. must	TEhPB3
s:. müssen	9a38ZQ
s:. need	[C%aEL
s:. new	+X^J6S
s:. next	VID@"d
s:. nicht	KI3XZG
s:. no	WDYQL>
s:. non	SI9ZQ<
s:. nos	FG=H@m
s:. not	^H(C^F
s:. nota	LMKMDb
s:. notice	8KDP?e
s:. nuevo	GF>KHg
s:. nuovo	MKHNCb
s:. of	j^;C=>
s:. off	hE>I=?
s:. offer	LMCLCa
s:. office	6J=G4s
s:. old	GK2LKo
s:. on	9_L[HK
s:. one	h>mD4%
s:. ons	GD7<aW
s:. op	T3"]m7
s:. open	8B0IcI
s:. or	YM_G;8
s:. order	4a?J:Q
s:. other	lMFMB6
s:. out	C?5J^W
s:. owe	cNFMA@
s:. pas	EMCKBe
s:. payment	g=?A@@
s:. per	[B[@8H
s:. period	aG=KJO
s:. peux	cKDF@B
s:. por	;C5CUb
s:. pouvez	:JSZU3
s:. precio	<G:@Ak
s:. present	?DdKAG
s:. prezzo	HM7HFi
s:. prossima	D[AL8]
s:. próxima	Ra?CY@
s:. que	dX65a3
s:. r	<HXJDX
s:. rate	;DRKHa
s:. read	KKINh8
s:. receiv	4KGNKl
s:. recht	EHWG9a
s:. renew	[AC_F>
s:. runs	ZI_GA=
s:. scadenza	X.RIEV
s:. scala	FK=L<h
s:. schrijven	SbGIJ6
s:. se	?ZN><U
s:. send	HF?GXU
s:. service	2GRJ<a
s:. shall	@XAJ>a
s:. share	T:@LAT
s:. should	0H=HKm
s:. si	0@FVeA
s:. sie	US"SQS
s:. sign	:G7H7t
s:. sind	S]?B8N
s:. start	RH7KXP
s:. still	YGK]7M
s:. stop	UA]Ma:
s:. studio	DIELFe
s:. su	S7i>1L
s:. suo	BLcB^3
s:. swap	WG>IUI
s:. take	bY5EY9
s:. tell	HNJ;fB
s:. term	IFKG=_
s:. termine	[>4a=O
s:. that	TeQB:D
s:. the	iHFUCA
s:. them	NNdJ:=
s:. this	WX@<9[
s:. time	PCV@^A
s:. tip	MKGOGa
s:. to	L;H3aL
s:. toward	/I@MX_
s:. transfer	bNGH@D
s:. tu	JQfEC6
s:. u	RY5Qa5
s:. unles	gLCDF<
s:. up	jJ?E3O
s:. us	YEMFe.
s:. uw	ODTB1^
s:. valid	DI0I^_
s:. van	ZF;D4Z
s:. vanaf	MHAMCf
s:. vertrag	JK9FIj
s:. vom	MMFNHa
s:. votre	7KW@_H
s:. vous	S?V8aD
s:. was	<I]LBR
s:. we	aV=NXB
s:. we'll	Hf8JVC
s:. we're	.FBL@s
s:. when	cJ<LAG
s:. who	RMaLF@
s:. wij	eITP5;
s:. will	YBU?JJ
s:. wird	>PTI@Z
s:. wit	UFaKLB
s:. würden	EILKKa
s:. y	;>V@:^
s:. year	;GJH<_
s:. you	eB?OZ<
s:. you'd	AMFeI?
s:. you've	BN^@a=
s:. your	U@LJGU
s:. zahlen	6F]LDc
s:. zijn	IKCD<h
s:. zum	7I25[_
s:. {x}	CTT;HR
s:. ¤	KM?5Da
s:. à	B:Si%E
s:. último	8UV[:E
s:. überweisen	Y7DE9U
s:. übrigen	AE=F[U
s:. ⏎	>U^H4T
s:: #	RUIE7Y
s:: %	KAOF<X
s:: .	8Db;DS
s:: :	4K1J;{
s:: am	GDhHN<
s:: and	.GeEMH
s:: b	>LJMEa
s:: bill	<L=LKk
s:: bis	@>WHXM
s:: clos	DOcOK?
s:: d	AJgJ?>
s:: date	RCGH4a
s:: days	bETJ@7
s:: de	QC1E)u
s:: del	?KEX[C
s:: der	?IBK?k
s:: e	aG5E-e
s:: el	h2Q>IB
s:: en	CD9G.q
s:: eur	oR<H:3
s:: euro	bE:H>K
s:: f	DMIOGf
s:: first	m>CMI<
s:: for	=LCNX]
s:: hrs	;F[HZF
s:: in	CR/^XR
s:: is	VH:E9^
s:: j	EM?NEg
s:: la	>@BHOb
s:: las	CJXJ<S
s:: le	SSF>k9
s:: m	XG5ca5
s:: month	YCGF9Z
s:: n	?H=M<j
s:: of	J:R<h:
s:: office	>MEJ=d
s:: on	Q7^@UA
s:: p	<CYa4D
s:: pay	cKBMCA
s:: payment	I:DJJ^
s:: pays	aHJJDC
s:: plus	eLZA78
s:: pm	9CaHIL
s:: premium	=K=MLg
s:: president	DNENJe
s:: prima	_VIMD>
s:: rent	8NKNBl
s:: su	AG]I>P
s:: t	>FNB9Z
s:: tax	_L:L<O
s:: the	aL=LSN
s:: to	@CaFFR
s:: uhr	FH5K1r
s:: visit	:EVL;[
s:: year	ODoIA4
s:: you	BI?I7i
s:: your	FHaEYD
s:: {x}	mN_U>.
s:: ¤	d^/>E?
s:: ⏎	]5WIMB
s:; #	GGBN?b
s:; by	]MJN[>
s:; is	T_4J]B
s:; la	PN]D<N
s:; le	;IO>YQ
s:? bitte	?M8YQG
s:? by	ZISTN2
s:? dan	=J;X[<
s:? de	;F6OQd
s:? het	;FGZV=
s:? it	4IO:[S
s:? moet	?MBT0]
s:? ons	<G36gO
s:? sie	>JLRa8
s:? the	=K6cY5
s:? us	9L<S_6
s:a !	W^GIQ>
s:a #	YQ"N1d
s:a :	*?@OMl
s:a a	>I=F9n
s:a abc	=F[KFI
s:a agreement	ML4LMn
s:a ahead	KE@J^@
s:a and	SASS@K
s:a at	_J6I/a
s:a before	aH/]2^
s:a by	bBMYV%
s:a date	@KIIG_
s:a del	>DOC8e
s:a en	f7JFa=
s:a entro	dEUO??
s:a fee	jHKBa7
s:a for	%FM;aW
s:a from	AHON4e
s:a in	A@8aR_
s:a le	BV7EdA
s:a of	9?X=oG
s:a off	[M@BYO
s:a on	-AW=C_
s:a one	XGVR6J
s:a or	9KZZOH
s:a payment	aLOOO?
s:a period	]JVc7'
s:a tardar	Y:-^AK
s:a tarjeta	?h9JJ>
s:a term	?Mm@F5
s:a until	5LPB:a
s:a up	=GLKZ[
s:a will	^U=F4N
s:a with	TI;HaK
s:a year	:BoF:3
s:a {x}	2?sH@2
s:a ¤	3_NL=Z
s:a ⏎	*OTM%g
s:aan .	2GC@^f
s:ab {x}	:_EKa<
s:ab ⏎	IRJH;^
s:abbiamo la	GJ9EGi
s:abc {x}	8EmJD6
s:abgabeart betrag	AJAMEk
s:abgebucht ⏎	3aAEb;
s:abo zum	JNh<J=
s:about .	@KCD_N
s:abrechnungszeitraum bis	DKAKKf
s:abschläge #	cNFMH9
s:academic #	XD<ILL
s:account #	TN3J9b
s:account :	oC6GT;
s:account account	?KIMF^
s:account as	7HJOMk
s:account on	Y^HNL<
s:account or	a;BZCN
s:account the	jP1H=?
s:account to	[M<GZG
s:account {x}	[-3ER^
s:account ¤	=>HKHh
s:account ⏎	PeM?,H
s:ach ¤	;KOOPe
s:achebe ⏎	HLKO<j
s:activity to	>MAMHe
s:add to	dIDNAD
s:addebito ⏎	:RK??[
s:added your	ZJ>K>N
s:addres #	[JNL>M
s:addres ⏎	ALBMDd
s:adeyemi {x}	LLCNIb
s:advice ⏎	6JLOMj
s:after .	NBIW@a
s:after :	@L;NaQ
s:after ⏎	E@]GNL
s:again the	aMYND@
s:again {x}	;LDM/s
s:again ⏎	=K<KaT
s:agm {x}	<LBJZR
s:agre the	3CCNLp
s:agreement #	=H6ADq
s:agreement :	GM8MDk
s:agreement dated	JMGLLa
s:agreement made	FL<LHh
s:agreement on	=LYMMO
s:agreement sign	LH@NM]
s:agreement the	GNdLK>
s:agreement this	KMBMLa
s:agreement to	MOfNL:
s:agreement {x}	Q?7I^J
s:agreement ⏎	SI3G]K
s:ahead the	OK[L;L
s:al del	?>eAU=
s:al el	Qa9CEN
s:al jaar	JJBJ@i
s:al tardi	UB;^?K
s:al ⏎	4L]Q9P
s:all .	cG1?4^
s:all by	qL6L89
s:all ⏎	5K7MBt
s:alla entro	PIWIT:
s:alle #	ILdLFA
s:alle monate	>D0I:r
s:already ⏎	=NdC=J
s:am #	Q8,FMa
s:am .	->N7T_
s:am und	]>AUKL
s:am {x}	[X%BCT
s:am ⏎	T1m=N0
s:amount #	X<JD7R
s:amount :	?X@I-d
s:amount be	4ZAGBg
s:amount on	@6GNGg
s:amount pay	nDJOL2
s:amount {x}	4GKNIn
s:amount ¤	SJUW6K
s:amount ⏎	aBGJFD
s:an by	aIXCO6
s:an on	2IREOV
s:ancora al	?JY>YD
s:and .	8?T<Ob
s:and :	IbJE3O
s:and a	=GRI=a
s:and again	BLGN?k
s:and agreement	>M?NLi
s:and are	YLbH6A
s:and back	EM:HeI
s:and bathroom	gNPON:
s:and be	=TBE7p
s:and before	BIJH6f
s:and by	XHhH43
s:and can	KKbH8E
s:and cover	MN;NNf
s:and due	jIWK79
s:and first	V^@NLA
s:and for	GN?^E[
s:and have	UN;KBY
s:and in	>KaFa@
s:and into	aNBMMD
s:and is	]JYM@<
s:and it	ID&<u7
s:and last	aVeL>/
s:and later	iMX@=1
s:and new	@I6NCq
s:and on	LJkBb/
s:and runs	KNdNJ>
s:and the	L>FW2k
s:and to	IEgD@H
s:and until	RLtH3(
s:and up	ZJ-G;b
s:and work	BLDLFe
s:and you	8]OZ2X
s:and your	5A@a@g
s:and {x}	SAQK@O
s:and ¤	>=QTAd
s:and ⏎	X8=AbH
s:anno corso	ELdKH?
s:annual :	aF?KSG
s:annual meet	6H<JaP
s:annual statement	HL:MFi
s:annual ⏎	EIKJCa
s:another .	?AX[@M
s:another by	mFIKK5
s:another on	ZE>LHP
s:ante que	bH>]E;
s:ante {x}	Q:g:P:
s:anual ¤	7TdX@3
s:any .	LNXLa@
s:any after	3GaI9U
s:any by	PK79g;
s:any in	TK8DQV
s:any until	SNaWA?
s:any up	bL2SHQ
s:any with	XI?LWD
s:appointment on	KMFGi9
s:approv #	3HBMGn
s:approv ⏎	V;9JWS
s:apt ⏎	DL?NFh
s:are #	]GAG:P
s:are .	m>h<+4
s:are be	:M>GWd
s:are by	IMWI=V
s:are days	jLCNF;
s:are for	cD1HMI
s:are from	TI5J[K
s:are in	XZ5I?R
s:are on	N<bYMC
s:are the	8ITIS[
s:are to	MDUI9X
s:are until	]G3<"e
s:are up	RNWHY?
s:are with	9K<I;k
s:are your	PMaLW;
s:arrear #	fBJMI=
s:arriv {x}	3EMI9h
s:arrive échéance	=Ha>:R
s:art #	7QG[YH
s:as .	5aBFYR
s:as :	qB=ME<
s:as as	;^h[:/
s:as asked	_>=HCW
s:as {x}	KK=MGb
s:ask a	GK>EaI
s:ask the	^HDI3S
s:ask to	NLYG[,
s:asked by	FNILAa
s:asked to	;K]DG[
s:asking to	<N?D@i
s:assessment #	aNDOND
s:assessment payable	aMNOP?
s:assessment {x}	bLDNGG
s:at #	P;N["U
s:at %	aGQKEF
s:at .	BA76Ua
s:at :	VFa?M?
s:at addres	FLaCKH
s:at agm	>NINJh
s:at am	[IPK/M
s:at charge	?KBJYZ
s:at corn	ANJOHc
s:at counter	^LOHS@
s:at crown	INCOaB
s:at desk	EEIR2f
s:at end	YJRQ5O
s:at home	PMAMJa
s:at lane	SN;KN^
s:at latest	aI?IUB
s:at of	NL]I]8
s:at office	;K^>XE
s:at on	AAOD"f
s:at price	OJ;IC]
s:at street	<L=MYQ
s:at ⏎	dCNJ0E
s:au .	.PU>[H
s:au :	TH?H_@
s:au de	:cRFFE
s:au du	8D^EBK
s:au le	UKdFX2
s:au tard	T>FQNO
s:au ⏎	:_GI?O
s:auf konto	a94B@Q
s:auf ¤	dGCUM7
s:aura le	BdBIV?
s:ausgestellt :	HM@N?h
s:auszug den	LLFJJa
s:auto ⏎	@C[??Q
s:automatically your	8=;LMn
s:autopay for	:VVLIU
s:aux handicapé	B<b@:D
s:avant {x}	LBWI;X
s:año termina	CTX=DP
s:años ⏎	<@JH[M
s:b #	]>[E-G
s:b .	@E8JcO
s:b {x}	CKNL@a
s:b ¤	.>oJ=D
s:b ⏎	UHSJ<N
s:baby due	8IAMMa
s:back on	:]ZFDH
s:back the	0EWAeD
s:back you	LGbB:N
s:back your	<=LCMi
s:back {x}	8GNJR[
s:back ⏎	ID:J:h
s:balance #	L/WENY
s:balance your	aLDL@I
s:balance ¤	S;XI;S
s:balance ⏎	DF.J?r
s:band ⏎	JO@NOd
s:bank .	Y]WG[3
s:bank be	W<7F_C
s:bank by	@A>DZ^
s:bank on	KS?IBU
s:bank or	hF=I<C
s:bank the	8YWNHS
s:bank your	]F?HAS
s:bank ⏎	8L?JAl
s:basta telefonata	B<ZWAA
s:bathroom #	gNPON:
s:be #	BcLJAH
s:be .	FEBH0k
s:be :	QA7MAa
s:be after	ME[I:P
s:be and	9HoF1;
s:be around	TGaNN@
s:be as	gMTND8
s:be at	dCVF'C
s:be automatically	@@4LIq
s:be back	TK7GaE
s:be by	G1V<TX
s:be for	O4FaXK
s:be from	nLBEU:
s:be in	_07=h=
s:be no	jLG>DB
s:be of	5GUJ=]
s:be on	TVDE6W
s:be online	QLJL;a
s:be our	jK<V6=
s:be out	3_0MDg
s:be over	UJ=L^L
s:be the	LC9:aU
s:be through	eE9KGA
s:be to	MbE5XF
s:be until	^EU6W:
s:be us	QG4_-V
s:be with	K?OVVJ
s:be within	dN?MY7
s:be you	/INGDm
s:be your	5>KE/p
s:be ¤	D^?J^A
s:be ⏎	3WWLId
s:bedrag #	J?AJHa
s:bedrag ¤	W4dML?
s:been .	9:a<0T
s:been at	aNSH<E
s:been by	NFH]5T
s:been for	KEcGSC
s:been on	bHGKAF
s:been to	7G>FWd
s:before .	I6=B?g
s:before and	@KWM[A
s:before close	PL>]S=
s:before ends	CObAFH
s:before on	PC>ZPQ
s:before whether	ELcLM@
s:begin :	?J3KgG
s:begin {x}	=HVBRQ
s:begin ⏎	LMiM?<
s:bei am	^>VJ<B
s:bei bis	TG4DOU
s:being .	5KGD[]
s:beitrag #	O8>XH]
s:beitrag den	aKHNMB
s:beitragsrechnung kraftfahrtversicherung	bEEICF
s:benefit #	5IGMGn
s:berth #	^G:M@R
s:beste ⏎	35@?fL
s:betal op	Wb6LI?
s:betalen #	bIBEY7
s:betrag ihrem	>[MNML
s:betrag spätesten	cGFE?C
s:betrag ¤	@YEEI_
s:betrag ⏎	V@HKFO
s:between and	IDDICf
s:bij .	C>CGaJ
s:bill #	b::IOD
s:bill :	KG/I=n
s:bill for	CNBNLf
s:bill from	NOCOOa
s:bill is	aMNOLC
s:bill rs	bMFJFA
s:bill the	]Z<LID
s:bill your	e45IWF
s:bill {x}	a8[G4H
s:bill ¤	aGCJFG
s:bill ⏎	2F5EUp
s:birth {x}	KN<NFj
s:bis .	+^NFTN
s:bis mit	bNBIBQ
s:bis uhr	:K9EUa
s:bis {x}	]5N>UG
s:bis ⏎	KZUL;K
s:bitte sie	X:3-t>
s:bitte zum	UF7WX8
s:bloccato al	>Q:GBj
s:bolletta .	BK@NJh
s:bond #	:GTMaZ
s:bond on	;HaEUJ
s:bond ¤	BLKMFb
s:book #	5HXKJa
s:book :	AMDOIh
s:book on	JIQD8W
s:book the	aKBL1W
s:book {x}	TC2KSU
s:book ⏎	YF7Jl8
s:born {x}	EL?M=n
s:born ⏎	@G5I[U
s:bought {x}	INDLIa
s:bought ⏎	WDiH=6
s:bring account	mNCLF4
s:bring on	;JFMaS
s:buchen ab	5iJKK;
s:buchen am	XYBIJ4
s:buchen betrag	?^OOOF
s:by #	TF8H=a
s:by .	3DY>If
s:by :	QI<H:Z
s:by ;	QLFN5a
s:by am	5GQGcA
s:by and	gE8EV>
s:by bank	KE<G<f
s:by before	QHCK<Z
s:by board	=L@L:k
s:by by	mMGJ?5
s:by debit	'd?I;X
s:by in	[JIM@N
s:by of	TI4GEZ
s:by on	8^F<3p
s:by or	R?AFHV
s:by pm	VG1Y[=
s:by the	eNKMA>
s:by transfer	7JFLFj
s:by until	KMTC:X
s:by year	BNbDFE
s:by your	=IX>WN
s:by {x}	VAJF+W
s:by ¤	u>DKF/
s:by ⏎	U5B@@]
s:c #	cN;F4G
s:c date	GOGOJd
s:c your	JFLNf6
s:c ⏎	?G:L^O
s:ca #	@DVD;]
s:cad :	CHKMNb
s:cada mese	86HA<j
s:caduff .	JJ?KHe
s:call .	AIHKAi
s:call by	3LEQXX
s:came on	-JCLCx
s:camp ¤	aOPPP?
s:can be	2IS@RU
s:can from	?ODNHh
s:can get	_JEH>P
s:can have	UNJGW:
s:can it	lDK:EB
s:can on	5IVDYP
s:can seen	DMGLAa
s:can the	IIQ])V
s:can used	2G^F6Y
s:can without	:K;^T[
s:can your	^F>L?R
s:can't it	INE9aS
s:cancele del	FMAaFC
s:card #	JMYF9O
s:card .	d=a?>8
s:card :	;SeKI3
s:card be	aZMLJ8
s:card file	]a@HG0
s:card on	cG7JGP
s:card paid	?LKLE_
s:card the	Q:THAU
s:card to	OH[L:T
s:card you	I>cEAK
s:card your	;F^KGL
s:card {x}	<PUR5U
s:card ⏎	9K]LDY
s:cargará su	aEBFDO
s:cargo tarjeta	7PV[>L
s:carol candlelight	CLBG;g
s:casa ⏎	IK?JGd
s:cash #	DECLEb
s:cash card	PI=J=a
s:ce dica	@J4R[G
s:certificate #	@KaI:H
s:certificate valid	MNcNJ?
s:certificate your	GMsMG/
s:certify the	=JXMG[
s:chang term	DL?MJe
s:chang the	9J8KbO
s:change #	5GBM8q
s:charg #	Jb<_@9
s:charg .	?MNOOc
s:charg :	3EALCp
s:charg the	/R<UGi
s:charg your	/YSH@R
s:charg {x}	YD<KHU
s:charg ⏎	b83HVI
s:charge #	aT<R@I
s:charge .	DI=ICc
s:charge automatically	aEJMKE
s:charge pay	kOPPP6
s:charge the	dF=J^7
s:charge to	;EVTWB
s:charge {x}	LH?LHd
s:charge ¤	cY5CB=
s:charge ⏎	SI@ICa
s:check :	LHaJ?A
s:check be	:LCGEi
s:check is	;D/Iaa
s:check on	7a6NGU
s:check out	UGWJ>J
s:check room	@HCM>i
s:check {x}	bE3G9a
s:check ⏎	<EXL_;
s:cheque .	BMHNLb
s:chf each	]NNNN>
s:chf ⏎	acL646
s:chiuso {x}	KMDMGe
s:ci entro	0H8UTT
s:ciao ⏎	8DdB>F
s:cimitero alle	DK>L?i
s:claim #	5ANJ=b
s:claim the	;KDGAe
s:claim {x}	GAGOAf
s:claim ⏎	6JJNAm
s:clear by	uJAG91
s:clear {x}	8KBOJk
s:client #	XK=MKP
s:clos #	QHOK2c
s:clos :	;M1G^T
s:clos book	xJ6L<)
s:clos for	UGCMa;
s:clos on	3GSNI[
s:clos {x}	7J2JVu
s:close account	5DUi5G
s:close busines	TFQF@M
s:co #	XC]I?E
s:code #	2D>B/o
s:collect #	Ob?JJ@
s:collect by	<MCL]U
s:collect on	]XKMI;
s:com #	]K7L8P
s:come .	MMCMCe
s:come a	;JXK[D
s:come an	>IPJDW
s:come by	YDFI9U
s:come for	dD?A^;
s:come it	NKSKaA
s:come its	5EgG9F
s:come of	Sa<NIB
s:come on	N4OH4[
s:come the	LEdA-M
s:come to	VMaM<F
s:come your	Za3E>G
s:come {x}	DF:GU_
s:come ¤	THHL@V
s:comme :	CDDMGb
s:comme nous	;;KKFi
s:commenc {x}	CKoNL1
s:committee on	WL@M=R
s:como tarde	Q9Qa7D
s:con #	aG?H>N
s:con .	EL=G]N
s:con días	BGTO:a
s:con el	9IRJG^
s:con es	FHPBh9
s:con il	>]SIHM
s:confirm the	=NKNEb
s:consegna :	KKFMEc
s:contract #	5DhFHB
s:contract date	=IaFIG
s:contract on	JKG=Ia
s:contract the	UM=NMa
s:contract your	?NjNL8
s:contract {x}	:JGbCL
s:contract ¤	fE:^F:
s:contrat le	CF.GHs
s:contrat n	EM1JKq
s:contrato el	XGF>8_
s:contratto #	CK?aHb
s:contratto il	EIDDDd
s:contribution #	a^ENG2
s:contribution ¤	MB>NLZ
s:copy the	DNDMEa
s:corso {x}	CKcKBB
s:cost #	T<GY8R
s:cost .	]ADL]?
s:cotisation #	jbHLM'
s:could be	FLBNJc
s:could have	BMHK;c
s:council #	nGANN8
s:cour le	HJkGA9
s:course on	?L>MEh
s:court ⏎	>GOKA]
s:cover out	CMAFXb
s:cover stop	>NGNN]
s:cover the	gKYEE7
s:cover to	9G]FZE
s:cover until	FNALLa
s:cover your	:KZLHO
s:cover {x}	?K>^<b
s:credit #	LA<KFb
s:credit your	8EFMGl
s:credit ¤	?F_NKU
s:crouch mrs	JKANLc
s:crown on	INANaD
s:cs date	AMFNKd
s:cs ⏎	BMFMBh
s:cuenta la	^]FJ@7
s:cuota #	aU[@F8
s:cuota :	KY9JKW
s:cuota de	?8>XHf
s:cuota limpieza	S^EFF8
s:cuota ¤	CFFJLa
s:current :	?GVLLY
s:customer #	^M^MB@
s:customer :	GN=LLg
s:cut on	@M>MJh
s:d #	BKOM:a
s:d .	aGNJG?
s:d b	DK*LCx
s:d pringle	JM@NNc
s:d ⏎	8HPI@_
s:da #	T;aG=4
s:da .	A@_Ke/
s:da entro	a69;XH
s:da il	<_?I9X
s:da ⏎	?J9;Bl
s:dag ⏎	IMBMAi
s:dal .	^KVI@E
s:dal al	U:TKa;
s:dan de	@EmA=6
s:dan uw	8HWR-X
s:dan vóór	>L>Kf9
s:dank ihre	GHABh=
s:dann bis	<KVZP5
s:das #	QR.><X
s:das .	9[;FXL
s:das am	=[aE>F
s:das an	JHDJJd
s:das bis	SI1j4=
s:das endet	GIoMG1
s:das für	=^=G_@
s:das von	0EGLAs
s:das wird	6=<F=u
s:dat op	VX;Z?C
s:date #	C?aH8P
s:date .	XJ9LIQ
s:date :	T@TD'W
s:date amount	1ILMNq
s:date birth	HM@MHl
s:date charg	AGNMNc
s:date commencement	CM7MIm
s:date date	O?8H=X
s:date de	[E<_H>
s:date debit	EIMNJb
s:date description	CMMMNa
s:date detail	>GHMJh
s:date due	a>BGAI
s:date expiration	@GSJGQ
s:date expiry	8HqHF1
s:date fine	bMHMD@
s:date garage	bHLOJ?
s:date issue	_E9GBX
s:date maturity	6K]LHK
s:date on	?KCMJk
s:date paid	gKFL;B
s:date payment	Z?9G?M
s:date registration	?M3MLs
s:date service	FNBOMg
s:date the	SJ9_X>
s:date this	>HiBBA
s:date time	?MGN@i
s:date to	9L@MGl
s:date your	6KAJ@n
s:date {x}	X?a?8D
s:date ⏎	dYREF;
s:dated .	RL;KCa
s:dated amount	1KMONo
s:dated of	INBMLc
s:datum :	UF>D>R
s:datum ⏎	LBaH<O
s:day .	6J5G9s
s:day :	>K3LAq
s:day day	AGJK8n
s:day payment	FF@LAa
s:day the	b>AC+V
s:day us	8JWFJX
s:day {x}	5F=MT^
s:days #	8L[OKW
s:days .	@Gaa:J
s:days grace	cJIHH4
s:days pay	aMFL]0
s:days the	DKYL4V
s:days {x}	bF.J:Q
s:de #	UGF1QS
s:de %	YK:LIS
s:de .	d69>XR
s:de :	G@]JaC
s:de ?	>FRBOZ
s:de a	4<N@>m
s:de avant	TJ5VHO
s:de begint	FF@K^J
s:de compte	9m?JH7
s:de comunidad	_ZEH>A
s:de con	CG>KGg
s:de de	+UPKaO
s:de del	^@NI7N
s:de du	CK>KEk
s:de el	,;]=FW
s:de en	GNf[)?
s:de est	8DWDaK
s:de hasta	[FJO=T
s:de in	AA@aa@
s:de is	58FDcQ
s:de jusqu'au	5?2Yk5
s:de komt	^C8IRF
s:de la	SPA<VS
s:de le	^9GJGO
s:de les	6FaGYB
s:de ley	DH:FAl
s:de loopt	FXH@BW
s:de met	DE5?__
s:de mois	@BcT;D
s:de n	3E]A5X
s:de niet	XG[=<I
s:de op	MQ=<Fa
s:de part	V>M^Y6
s:de por	=XBLJX
s:de que	5<K>:f
s:de se	6fH>UH
s:de termina	]FRIG>
s:de van	FJJ6I^
s:de voor	OQG;RS
s:de votre	LM=B_O
s:de vóór	^?]SP)
s:de wordt	4aO=7V
s:de y	:P-DTe
s:de {x}	bEZIT5
s:de ¤	PV:P)U
s:de à	ZC3E:c
s:de ⏎	9J99Yd
s:deal on	BJaMMD
s:dear and	@ICG_R
s:dear of	=MYN?a
s:dear the	=M=KFf
s:dear your	6IjLG<
s:dear ⏎	UF7HN^
s:debit #	DdLNK;
s:debit next	<eUa95
s:debit the	WdDLG3
s:debit we	-_LNLX
s:debit your	EiBJB;
s:debit ⏎	)paI<3
s:december #	GFJJBc
s:december ⏎	@K]KAX
s:deduct your	WlFNJ1
s:del #	b=KG<L
s:del .	(5U8]R
s:del :	^8ITHL
s:del al	R>O:JS
s:del ante	ZKaAa0
s:del de	;DTKTS
s:del hasta	ENpH@0
s:del trimestre	a?>E]?
s:del y	]A/ART
s:del ⏎	OU^?*E
s:della .	DES@:a
s:dem am	SQ2G7d
s:den #	WCaGC@
s:den .	OHCE;f
s:den am	:a:X7O
s:den bis	MBPZb0
s:den für	[>[FV9
s:den geht	EI>GBf
s:den ihrer	GL@ILe
s:den vom	aJGNLC
s:den {x}	X@FMJR
s:dental ⏎	3TUFD]
s:deposit #	cBHIW>
s:deposit :	PI3F;d
s:deposit the	aMAIAG
s:deposit {x}	?NEK]X
s:deposit ¤	V==H9U
s:der #	EJE>Qa
s:der .	=TV</Z
s:der :	<AUEbH
s:der am	UVD8c8
s:der auf	gHaFD2
s:der bis	SCI;)f
s:der ist	g?I@ID
s:der kommt	?=<GHc
s:der läuft	JMiDI6
s:der vom	>AME^L
s:der von	aWS9BB
s:der wird	/fHMHA
s:der wurde	:GM?8c
s:derrama #	Zb:MF2
s:derrama el	jDJHH7
s:des #	]G:FMH
s:des .	CMWF_>
s:des de	OFAH2c
s:des du	GJVN?W
s:des et	>H=I9m
s:des le	;I=XQV
s:des ⏎	6B?C]O
s:description ins	ANMNNa
s:desde {x}	S7T?0Z
s:detail credit	DJJNKc
s:detail in	CHGM?f
s:detail period	NOCOOa
s:detail ⏎	EK>MGc
s:devuelto recibo	FFGMLb
s:deze is	FI8a=a
s:di #	?D%=Yb
s:di .	2PHX3j
s:di :	8O7BOi
s:di anni	KMgLE:
s:di del	@GYGBO
s:di entro	ZB4aAJ
s:di euro	b;:E5K
s:di mesi	AFY;=X
s:di ¤	R^@DFG
s:di è	GI@KaH
s:di ⏎	?EOG:h
s:die #	L::C:k
s:die .	AD[A]?
s:die :	SFGJ:Z
s:die am	=C5;Za
s:die beträge	9EGNAi
s:die bis	dJ;WKA
s:die den	?_<JFP
s:die der	?HBM@d
s:die für	WXY;P<
s:die gilt	;GbB9G
s:die haben	CHCIBe
s:die halbzeit	HLFIaA
s:die ist	SAbAO?
s:die op	@EDJDi
s:die rate	]aHNG:
s:die sind	TK<IBa
s:die termine	HLFIaA
s:die vom	HM<LGl
s:die von	<[Y<AU
s:die wird	XI6I@[
s:die ¤	WdDF@<
s:diese bis	WK<@^E
s:direct .	@X>J>]
s:direct :	=KMMI_
s:direct of	7QGMLg
s:direct on	4ZEHXR
s:dit uiterlijk	eMKBH@
s:dividend #	>OMOId
s:do #	n?6G56
s:do .	IB;GV_
s:do before	WL8=a6
s:do by	aK<WL<
s:do want	LN]_;@
s:do ⏎	UH@K;d
s:dob ⏎	>AQI8b
s:doc .	DNHOLc
s:document :	AL:I_X
s:doit parvenir	7J<[MW
s:domain invoice	gKOMN:
s:don't card	aEJMKE
s:don't it	>LaY:F
s:don't the	DK59gU
s:don't to	<F6e3c
s:door #	;JHH:h
s:dossier #	2JEHDp
s:down the	fGML[5
s:dr .	:HCL8o
s:draw on	8JCMZW
s:drie op	EE_I;J
s:du #	6B9I>q
s:du .	:V=D,i
s:du :	3VYY9F
s:du au	HSLG5a
s:du soit	iJXGA6
s:du ⏎	O8l9I9
s:due #	cL;GL@
s:due .	Q83GZO
s:due :	a:JDh.
s:due amount	wAKMI.
s:due be	@J3K6o
s:due flat	bHLOJ?
s:due of	-JCJ?w
s:due paid	<NOOOd
s:due renewal	?FWCAP
s:due you	7B:J5r
s:due your	8=9KPf
s:due {x}	14HD_i
s:due ¤	5Z<K4l
s:due ⏎	^90G7O
s:duración el	B7ZHCO
s:durata #	>FmDD7
s:dépense .	KGFNMa
s:días .	GF:M<l
s:dû #	BDFBEd
s:e #	cT5A>C
s:e .	L;HX.a
s:e by	_MAIa7
s:e il	8;TEYV
s:e ⏎	GFJJ1l
s:each .	[@Q[;C
s:each by	]NNNN>
s:each the	WW@LEI
s:each these	n=AMK6
s:each ⏎	]W=KCE
s:ee ee	=K?I?k
s:een .	T8T:WK
s:een op	EET[<M
s:een van	@FLWC^
s:eerste :	.P8D9p
s:effective :	7HGIDf
s:effective ⏎	FGgA>=
s:ein am	@^VKKB
s:ein jahr	W=<WCV
s:ein von	]<FCHT
s:ein wir	2@K;Cl
s:ein ⏎	BHSJ9c
s:eine von	R:aBCP
s:einer von	=I]TC8
s:eingang kündigung	NM@IMc
s:el #	U_8E[A
s:el .	WJ?HcE
s:el a	;A6a/n
s:el ante	fH7<OJ
s:el con	<R6@l;
s:el de	?;R/<k
s:el del	SI6=Ia
s:el el	-hH4QM
s:el en	1A;GbL
s:el es	aAU@a2
s:el que	bE/>6W
s:el recibo	<b@EBH
s:el se	;OS=0a
s:el sr	aHLLLB
s:el vence	DKgKJ9
s:el y	CYM5DX
s:el {x}	a]NO2B
s:el ⏎	K>[?5V
s:electric detail	NOCOOa
s:emessa scaduta	=KLONe
s:employee :	JNCONb
s:en .	I>V8bB
s:en :	LNY?e:
s:en a	2?.83z
s:en app	]E8b2I
s:en cuenta	SV7H#Y
s:en del	BL=MKi
s:en el	7S9ES^
s:en fois	aR=F;F
s:en hasta	:G_XT9
s:en junta	<I@IaK
s:en jusqu'au	7Fa32_
s:en le	E<IV/g
s:en o	PCUa:A
s:en op	A?VHTP
s:en pago	S]KNJ5
s:en tv	@BdJ>E
s:en {x}	<:>aM_
s:en ¤	6BDY[P
s:en ⏎	<B<D7u
s:end :	=ISFIS
s:end contract	VNSaH3
s:end the	WG:^;V
s:end {x}	6KmR@6
s:end ⏎	aDaC:9
s:endet am	ZBOE9Q
s:ending #	=b<ILN
s:ending on	YS5LGH
s:ending ⏎	M^[L@<
s:ends #	:JeH<A
s:ends the	O6VJ@T
s:ends {x}	[A:PES
s:ends ⏎	[<aXE:
s:entre {x}	@<@IWX
s:entro giorni	RF7F3i
s:entro {x}	aQ-7OV
s:er #	TX[KK@
s:er bis	XK5P<^
s:er fällig	h9ILF?
s:er op	CBcMFA
s:erteilen wir	EILKKa
s:erteilt bitte	e?HIC?
s:es #	MGGX?V
s:es .	9GY8K]
s:es am	BGXa<C
s:es bis	<FCVRY
s:es hasta	FMZ<AT
s:es {x}	SE9BaR
s:est .	?<7;/v
s:est au	BK:K8r
s:est en	9^CMD_
s:est jusqu'au	89h2KJ
s:est le	P>,GP_
s:est pour	VHjBEE
s:esta .	CD?ISX
s:estimada :	T?WEWD
s:estimat ⏎	gLOOM5
s:está para	BIY@GT
s:et la	aC9@a?
s:et ⏎	AL>NHi
s:eur .	[]FLF=
s:eur am	BBDLEg
s:eur by	hJCMDC
s:eur due	jLNOC;
s:eur ⏎	h@9E?G
s:euro .	X=7=7a
s:euro la	ZJHM>V
s:euro meno	7X;aYF
s:euro ⏎	B<R8Ta
s:even of	=IZYR8
s:every .	=L8a<^
s:example :	DE@?9n
s:exces #	EH=KLa
s:exercis to	8I>LbO
s:exigible montant	dLLMN<
s:expir .	aL>?QJ
s:expir the	9MnMJ9
s:expir ⏎	MLaJ?H
s:expiration :	FKfLJ<
s:expiry :	?G]IFG
s:expiry next	VG>JDO
s:f #	)<SF>o
s:f ⏎	CNFOMd
s:factura #	4EDJIp
s:facture #	^E>KGL
s:facture le	EHIKBb
s:facture échéance	hG4LL@
s:factuur #	ZB=KIN
s:faktura datum	'IEHDz
s:fall be	hNWMJ6
s:fall on	fFXH<8
s:fall the	>M8NGp
s:familie #	:I[KFR
s:familie ⏎	CJ>K8l
s:family ⏎	YC@H2T
s:fattura del	QF8MKa
s:fattura il	:JHKGl
s:fatura :	dB7G=B
s:fecha cargo	XQAK@J
s:fecha de	gGKKM9
s:fecha emisión	FLIMHb
s:fecha nacimiento	GMGMFe
s:fee #	FEL@1e
s:fee .	_F;KJP
s:fee be	aF=JZ9
s:fee of	iHEMH9
s:fee the	>a@JGQ
s:fee you	@GCDAg
s:fee ⏎	W=6E?U
s:fees #	qIDKF3
s:fees amount	P@GIHS
s:fees the	>_8C<R
s:fell on	OM@MKZ
s:ferien es	EI>GBf
s:fermé {x}	MN@NMa
s:festgesetzt ¤	lEJMI5
s:fibra #	;HaLJL
s:file #	XZ?J7K
s:fill the	CNHMf9
s:final for	eIAKZ4
s:final is	a^YOF/
s:final on	W@=NDW
s:final ¤	?TIMJ]
s:fine #	UI>IDO
s:fine .	YL9MH_
s:fine paid	cNMON<
s:fine rs	hMEND;
s:finish friday	cJWIG=
s:first #	b]:LI8
s:first :	h:DH7E
s:first at	QY=L6T
s:first certificate	ELaL>F
s:first each	a=ENOS
s:first is	IJ@N@b
s:first of	Y>NI=U
s:first on	]VFH6L
s:first {x}	ZNB?,U
s:first ¤	X8IMIQ
s:fit ¤	gNPON:
s:five .	QHiKA7
s:fix up	iO?M><
s:fixed ⏎	PMaN_:
s:flat #	GM7MGk
s:flat total	bHLOJ?
s:flight #	EKDL<m
s:follow ⏎	pELNK1
s:for #	D2a[HQ
s:for .	L=S;VP
s:for :	aPCYY6
s:for ?	BJ>h;I
s:for and	e?<CUD
s:for book	UJaKg8
s:for by	@V-9Fh
s:for days	?HIH7f
s:for first	OJ7JYP
s:for fixed	JMlBF6
s:for flat	YJaLZ6
s:for fridge	EKSJaA
s:for from	FKMM>Z
s:for full	MI;Le6
s:for half	dHALA>
s:for house	:ISMGW
s:for in	dLENe1
s:for is	cAOEU:
s:for late	VNaEC@
s:for month	=7_V,W
s:for new	.DMBaU
s:for next	3]?]:Y
s:for of	bGML8C
s:for on	]TG=PJ
s:for payment	MDOK>[
s:for period	9IPIB[
s:for price	>K4LBq
s:for quarter	YJ>JEQ
s:for review	LN<Eg1
s:for runs	aFCLCG
s:for school	VLnKD/
s:for season	:Ja]W9
s:for service	BM7MVW
s:for so	?>?J>m
s:for spring	aCEKe7
s:for tax	8ME>Ye
s:for the	XH/J[N
s:for to	QB4DRa
s:for two	DIJN;b
s:for until	aIWET;
s:for up	GFJC8_
s:for us	KKELCc
s:for week	aJaJ:9
s:for who	3K@J>p
s:for winter	?L?NFg
s:for year	;;a]CO
s:for {x}	2@,GVa
s:for ¤	W>;B9U
s:for ⏎	V71XJW
s:force to	EMhKD:
s:form #	AK7KVm
s:form by	SH@YJJ
s:form the	<MGDSS
s:form {x}	REU@PL
s:four :	<KCOJg
s:fr #	@^+>YR
s:frai #	5H>ICo
s:frau .	<BSG6_
s:frau caduff	JJ?KHe
s:frau ⏎	4WS=5Y
s:free for	KNLOEc
s:free is	4Y^N@B
s:free of	1YcD?C
s:free on	CJSM5W
s:free until	;F^2Z@
s:free with	7=NJ;b
s:free ⏎	DK/KXa
s:fri mon	FGJM5k
s:friday .	8ICMBi
s:friday monday	<KDMAl
s:friday ⏎	iJEMKF
s:friend the	8?ZKDO
s:from #	<MaA<O
s:from .	iBN9;G
s:from :	Z;bD4G
s:from account	bN>IG@
s:from am	:J@MGh
s:from and	DJ]J=O
s:from bank	>f<QFD
s:from card	aK3GGJ
s:from on	m;(<3B
s:from pm	BJ;MNa
s:from through	<KSICY
s:from until	/GICVZ
s:from {x}	<LHK7n
s:from ⏎	a@iB)6
s:fue el	GI=KDe
s:full #	PLIL<Z
s:full by	M<EM[W
s:full must	gNFHG8
s:full {x}	=JCM^T
s:full ⏎	;JaMGM
s:fällig :	D]_>%E
s:fällig am	BCGMBg
s:fällig {x}	W6EKEZ
s:fälligkeiten ⏎	bh@KB(
s:für #	HbWWO=
s:für bis	KZ;DPV
s:für jahr	i;OFK:
s:für nächste	JH:HIk
s:gaat op	D[4AB^
s:garage ⏎	bHLOJ?
s:gas {x}	GL?MSR
s:gas ⏎	JN=MFg
s:geb {x}	FI:K=o
s:geen .	<JYA>^
s:geen op	Z<8C0c
s:geht am	EI>GBf
s:geld bis	qJ9;B1
s:geldig m	KKG@E[
s:general on	DMINGd
s:general ⏎	HLNM=f
s:gesamtbetrag ¤	@CDMLd
s:gesloten {x}	MNBMEe
s:get #	MB;HAa
s:get by	SJ8H1a
s:get free	IN8MAi
s:get to	^L<BLL
s:gets on	eP<D9?
s:gift ¤	<WRNMS
s:gilt bis	EFhEAA
s:giorni ⏎	HLCLCa
s:give ¤	ML<HD^
s:given ⏎	SF>IOZ
s:già .	j>;GL7
s:go on	S5NG3V
s:go the	hB9J;C
s:go to	4H:AQr
s:go your	B^BK?W
s:goed te	IJBBCe
s:goes #	AKDOMd
s:goes by	GN?LDa
s:goes of	IdGMM7
s:goes on	P^M>5K
s:goes the	SE9GFb
s:goes to	B<LD6g
s:goes your	9<<LJm
s:good #	=N6NJm
s:good .	9JHG9i
s:good are	WN@M<^
s:good to	=BYKDP
s:good {x}	GG_J1M
s:grant the	JMmMK2
s:grant to	4MiG9O
s:grant you	BNdJF>
s:grundsteuer summe	dFKJJ=
s:guarantee your	CLkNJ7
s:guten frau	EL@JBg
s:guthaben #	5IGKLk
s:guthaben ¤	1CCJJo
s:gültig {x}	HKdSE=
s:h à	ZJBM6a
s:h ⏎	9IM?YS
s:ha di	LNaIJD
s:haben am	>E@HBl
s:haben dir	GMHNLa
s:haben sie	TG;>8_
s:had #	UEaH@H
s:haftpflichtversicherung der	1MMONp
s:halbzeit die	HLFIaA
s:half #	UVBH];
s:half .	ML7H_U
s:half charge	@CFNMg
s:half on	1GYJ>^
s:half the	^F>G3R
s:half to	aGWIBB
s:half until	AM?MFf
s:half {x}	JULJ7^
s:half ¤	eNKNI>
s:hall {x}	]NDO=V
s:hand on	WL@M>U
s:hand to	_L=JLK
s:hand ⏎	LOMOBa
s:harbour #	ANbAJF
s:has .	LIRGc=
s:has be	mD=]b"
s:has been	jMBLD6
s:has extend	GMdIG?
s:has reach	JJFE2a
s:has receiv	bLCa6=
s:has renew	HKCJKa
s:has to	CJ:J=e
s:has us	NI>G>_
s:hasta #	:HjI=A
s:hasta {x}	Q6XK[?
s:hausratversicherung beginn	EK_H8M
s:have #	[C06*]
s:have be	PLgXN,
s:have check	fLEI9D
s:have cheque	hNIJ9@
s:have direct	pGLID3
s:have in	MJ=TF[
s:have money	RN<?8]
s:have on	CDG@WY
s:have out	[EbE6@
s:have pay	SN8G@V
s:have payable	BOONLa
s:have receiv	=NMMId
s:have the	Z9h>2?
s:have this	FMCNJd
s:have to	gMXL=6
s:have you	9MCMBn
s:have your	7GE@?l
s:have ¤	WK<H^A
s:haven't by	PJSQ^1
s:health to	ENTLb?
s:health ⏎	GJGMIc
s:hear for	GNGMEc
s:hear you	+CQa[H
s:hebben op	>CELGh
s:heer ⏎	4AXF<a
s:hello !	IOJObA
s:hello your	GLALNc
s:hello ⏎	4DTHo8
s:hemo su	AE>KJh
s:her on	OH1I5j
s:here the	1L]KAh
s:hereby that	AMINMc
s:hereby to	AOaI:U
s:herr ⏎	=Da>;Y
s:het .	]PM?IJ
s:het af	;gQKF:
s:het bedrag	RT=B;Y
s:het is	<BQE<]
s:het loopt	GEjYA7
s:het op	bD(Q%Y
s:het uiterlijk	VG[H7M
s:het van	MQa76K
s:het vóór	YK5LW:
s:het weten	EKT[L:
s:hi ⏎	<@]CWF
s:hire #	VE;MCX
s:hire ¤	~GKLF"
s:his on	LH7HWa
s:ho #	GNbMK@
s:hola !	E@XK=S
s:hola :	3FIIV[
s:hold date	iMLON7
s:hold the	@MaL=Q
s:hold until	RF(D_[
s:home is	@LFM<c
s:home on	:LH:a]
s:home your	=H:H]^
s:home ⏎	CLSJaB
s:house ⏎	XH<HPO
s:hrs cerrado	LKAMGb
s:höhe #	R@GKFX
s:i .	WZZF?8
s:i it	ZKFJ<R
s:i sono	JLFHIa
s:i that	MKbK?>
s:i the	OL@HAc
s:i to	?NJNId
s:i you	.LVL?f
s:i your	RI>H9c
s:i ¤	2?jEBL
s:i ⏎	/E_FRJ
s:i'd it	oM>J<5
s:i'll the	=NENCi
s:i'll you	YMRK>L
s:id #	0JJM=l
s:id de	@H@N@e
s:if #	ZB9@>W
s:if book	5LDG9n
s:if by	UFADd?
s:if can't	?OE>i:
s:if could	tM>F3,
s:if do	HJ7iKB
s:if don't	5HPcW8
s:if has	<N^L>a
s:if have	RIY<IP
s:if isn't	HHa>YD
s:if like	WFRRX=
s:if money	fOEFD?
s:if order	?M8F:o
s:if rather	[NG^=?
s:if sign	GOJJ?c
s:if want	CL_b<>
s:if ¤	rMMLF/
s:ihn am	;aKLKD
s:ihr #	aCWH=O
s:ihr :	9H>H8n
s:ihr bis	_MJPL;
s:ihr endet	?FL?]O
s:ihr ist	?[aG]+
s:ihr vom	IM;KGj
s:ihr ⏎	FG8F<n
s:ihre #	PLfNM:
s:ihre .	>F4<lF
s:ihre bis	VKM8aC
s:ihre endet	FKPXY8
s:ihre für	m3<UE2
s:ihre ist	6FbGTC
s:ihre vom	9DG@>l
s:ihrem ab	?^OOOF
s:ihrem ein	;iBGI9
s:ihren bis	AM6^]:
s:ihrer wird	1MMONp
s:il #	VLDI?[
s:il .	%N28gU
s:il abbonamento	C=S<8Y
s:il chiude	DK>L?i
s:il con	[GZD:G
s:il del	7GWBXO
s:il di	R64>UZ
s:il e	DBHH>f
s:il entro	LFC;aJ
s:il il	=UKNM[
s:il in	]D[G?E
s:il la	[C?FOP
s:il medico	GIJH=_
s:il numero	GC@J@e
s:il per	AHJZ>a
s:il posto	ILaKa=
s:il può	GKPV;X
s:il resta	CJ9B?m
s:il scade	DJpGG1
s:il à	JIdIY6
s:il è	9Df;RA
s:il ⏎	5QX=ZI
s:im #	1E5A[^
s:im .	@9@UQa
s:im ⏎	ZE:I=R
s:importe #	T:5JF_
s:importo #	W]=A=G
s:importo ⏎	hFJOO<
s:in !	GIXBa@
s:in #	1<R?Q^
s:in .	L+ZXYB
s:in :	mN>DH>
s:in a	XLD];D
s:in account	FD=LP]
s:in and	IHiUQ7
s:in app	=GUdE=
s:in area	KLGN>f
s:in bank	5::G3x
s:in bite	n@MNM2
s:in book	TLBMa>
s:in by	oDCUB>
s:in dal	BDbE:H
s:in delen	M2JNLY
s:in draw	<KFLIg
s:in entro	ATDab/
s:in fino	>L_Q;G
s:in from	=KDNHo
s:in go	hD?L@=
s:in hall	FMWM6_
s:in hand	[KEW]3
s:in house	WNZG[6
s:in il	Ng"?4Z
s:in installment	eDHMNG
s:in instalment	@KOOPa
s:in is	?F]G?K
s:in keer	fBDLB@
s:in lane	CNXM@V
s:in lump	]9FKIS
s:in name	ALfLa8
s:in of	PIRJ7a
s:in office	LI5PSV
s:in on	C?1DOj
s:in part	XQ9LEN
s:in parti	P>DMEX
s:in payment	gCNOO;
s:in post	7JBKUb
s:in road	@L3KXa
s:in shop	aJU@CA
s:in since	MNBNMb
s:in street	AM:M>q
s:in teilen	[F?F@M
s:in termijnen	=aFJZ<
s:in the	mI1I3S
s:in to	=KPJOS
s:in until	/FU=?X
s:in up	<MQI=X
s:in von	[?>IDR
s:in we	bLJHBE
s:in week	UF@J3d
s:in with	9MXHXL
s:in year	EN:NJk
s:in your	aWQIS:
s:in zweite	HLFIaA
s:in {x}	KSO;GV
s:in ¤	hLMM=D
s:in ⏎	IS3;El
s:incluido el	=bMGFG
s:ingangsdatum ⏎	FCiG>8
s:inkomstenbelast teruggaaf	2HMMNn
s:inscription #	=MOPOc
s:inspection :	AEvK)5
s:installment #	f<HNLF
s:installment ¤	cIDOOE
s:instalment #	bUCHH8
s:instalment be	/UBMGh
s:instalment chf	]NNNN>
s:instalment date	dGMON?
s:instalment due	jIJNE<
s:instalment of	IA?KIa
s:instalment on	@LNOMb
s:instalment {x}	mJOPO4
s:insurance your	LOoNL1
s:insurance {x}	MOoON1
s:int #	EKFNKc
s:interest #	_JaMK7
s:interest to	;M:MJl
s:into account	,DEL[g
s:into bank	>IJLEe
s:into on	:J;NFn
s:inv :	CMFLFj
s:invoice #	eC8G@C
s:invoice .	HLFLFk
s:invoice date	?MKNKh
s:invoice due	YBEJ:M
s:invoice {x}	YK;L<W
s:invoice ⏎	TEAI:P
s:ip server	CHLNOa
s:is !	SI9G9c
s:is #	tI1?&?
s:is .	aT>4a@
s:is :	a86I4[
s:is ;	,_6@K]
s:is a	6Ca<3a
s:is after	4H^MN]
s:is and	OW@H4]
s:is at	pEVI0-
s:is be	}E0I30
s:is before	NH0I:a
s:is by	a[EaN*
s:is due	eLJOJ>
s:is for	R4_@=N
s:is from	a?&F.h
s:is good	ZHAH>U
s:is in	i?:P6Q
s:is its	=HBK;i
s:is not	QO]NN@
s:is one	6KjMJ:
s:is op	3XYC0N
s:is paid	_K^MK7
s:is so	gKaG53
s:is the	a=5VSE
s:is through	WLmKE2
s:is till	QLNJ>U
s:is to	<AWL"f
s:is tot	<;a;7O
s:is until	HDY@BP
s:is up	F<wF94
s:is your	7E?KMc
s:is {x}	B@XFBa
s:is ¤	Bb>JFO
s:is ⏎	3>S;3g
s:isn't by	iN4D8P
s:issu :	?HQF?Z
s:issu {x}	[F^IH?
s:issu ⏎	gDSG8@
s:issue :	?LBMJd
s:issue expiry	VG>JDO
s:issue {x}	fITMD=
s:issue ⏎	GFbH=H
s:ist am	Z59H[J
s:ist bis	=[j@N4
s:ist der	;IfC>E
s:ist uns	GMFJEa
s:ist zum	GNFFaF
s:ist {x}	,@]<9Z
s:it .	CEU<_R
s:it :	Q[^NH3
s:it a	[McH;=
s:it and	TNXFZ:
s:it any	WJ]KX4
s:it at	NI<HYP
s:it be	K=_A>O
s:it before	hIaF42
s:it by	[;&;XO
s:it due	2JhL7N
s:it for	_KaG9;
s:it from	BMWN?[
s:it here	XNZF<=
s:it later	cK89Z6
s:it me	nODK6;
s:it not	<KcH:S
s:it on	CP_J*P
s:it or	aLEE7H
s:it out	?KZMBS
s:it paid	gNXLJ5
s:it tell	CMBWT<
s:it the	Q:"7Z_
s:it to	WGa95F
s:it until	LHcH:K
s:it us	JJ3WZJ
s:it we	]J<BY9
s:it you	gNBIB?
s:it your	R)K@PW
s:it {x}	<CEE^a
s:it ¤	WY;K=S
s:it ⏎	Z?TD/O
s:it's on	4FcK;K
s:it's until	;JWJ?R
s:its .	@MWKGX
s:its on	PDQD8U
s:its runs	NNcOM=
s:iva ⏎	:<SLFc
s:jaar .	FCSS8X
s:jaar en	FVP?:W
s:jahr .	:a@Y:S
s:jahresbeitrag #	D_DYE@
s:je .	K?4T;d
s:je :	6>NLAn
s:je is	E<@=?j
s:je op	;g6a@?
s:jeweil lastschrift	>cJMJ@
s:jeweil ¤	WaGMI=
s:john ⏎	AOEOKf
s:juror ⏎	@M=OZT
s:jury on	LO@OCh
s:jury ⏎	DM9HZS
s:just the	IOKOaC
s:k ⏎	8D[L7X
s:kan en	FM4[b2
s:kaution #	dGHGFC
s:keer #	bXFIJ7
s:kindly by	RNHFc9
s:kindly payment	aNNOKE
s:kindly the	SM9LPU
s:kindly this	aNJJU:
s:kindly us	EJ[@SV
s:kl ⏎	@KYKFL
s:konto :	4aLNNX
s:kontoauszug #	ELJNLb
s:kraftfahrtversicherung rechnungszeitraum	eGFKF?
s:krijgt #	6D>=;m
s:ksh ⏎	[E7B6X
s:kyle born	LJBMId
s:können bis	9MH5^R
s:kündigung bis	CN@eA>
s:l #	JNBNMb
s:l'eau coupée	JLDK?e
s:la #	ca;O5B
s:la .	PI+MYX
s:la :	0?Lf3M
s:la a	UA6T4^
s:la abre	AH@L>h
s:la ante	WB3R_@
s:la avant	QM<Di1
s:la con	^F<QKL
s:la de	][?HEO
s:la del	-N'BZi
s:la della	?FWDXG
s:la des	SD<X0f
s:la di	l]a7/+
s:la disdetta	DJ1AIn
s:la du	Y?OXMF
s:la el	WdT6P8
s:la en	CUaT3H
s:la entro	QI9j3>
s:la est	BYQJ=R
s:la hasta	SGFaLB
s:la il	a5H>4Z
s:la in	<XZJCM
s:la la	9EX>RW
s:la le	SQa9FM
s:la per	BFSR;_
s:la pour	RETFa@
s:la que	,<WXET
s:la rata	a60A:a
s:la se	C=6MOc
s:la sera	>aBL>W
s:la termina	FG_L?J
s:la à	QDIDa>
s:la è	;@0]VS
s:la ⏎	<E=HZP
s:laat ons	CIU]I8
s:landlord safety	NNDMMb
s:lane ⏎	EK9KVU
s:larch ⏎	:HMLKa
s:las :	;FTCTQ
s:las de	dBFMBD
s:las del	?F4[XK
s:las empiezan	GG@IMa
s:last #	JbEMK=
s:last .	ONiNK4
s:last :	FBL?,a
s:last by	VD:H4]
s:last day	H@mE8=
s:last for	a8O?]7
s:last is	MJdGO=
s:last of	S>W<)N
s:last receiv	>MDMJg
s:last to	B>7bj5
s:last was	;H;H=n
s:last with	FJaIZ<
s:last without	aMIME@
s:last work	CL2K<q
s:last year	>IZM8V
s:last you	TL_M@>
s:last your	9D^J=O
s:lastschrift {x}	?aJMKB
s:late of	fEINK?
s:later #	MH=h?<
s:later the	cKEJ@B
s:later {x}	<IDLMg
s:latest .	9FIK<m
s:laufzeit monate	>V^E@<
s:lawn ⏎	AF=H@i
s:le #	Q=Sd/E
s:le .	ZQC=FV
s:le :	X<LFPH
s:le a	CA3A7s
s:le au	5IaQ5O
s:le avant	NL:aMF
s:le che	JIRJ^?
s:le d'ici	c?>@:P
s:le de	GMV3'a
s:le del	HJ=a9]
s:le des	FKFGcC
s:le du	3?KH7l
s:le el	MZVC5N
s:le est	HJV6D^
s:le ferme	MOEOMa
s:le la	1THb2a
s:le le	HX7W[A
s:le pour	XIOH^=
s:le que	VABBh;
s:le sera	:SHAPa
s:le vous	RL_G<G
s:le {x}	BG=LR]
s:le à	DK=FdB
s:le ⏎	U1LW9X
s:lease is	:KbMKC
s:lease on	EJgDQ;
s:lease the	;KOLHY
s:lease up	=KYLGM
s:lease {x}	TD:];U
s:lease ⏎	IM;IJh
s:leav account	kW@IJ*
s:leav bank	bRCF[5
s:leav on	3BVE@c
s:leave in	hI;?7F
s:leave on	VDUK8P
s:left #	FLeLK>
s:left on	JNGMIa
s:left the	]L^L=9
s:left your	Q[]ME:
s:left ⏎	6B_C/X
s:leistung netto	CIaEAG
s:les .	L>K<PW
s:les de	X=2QLQ
s:les du	bD<J6P
s:les le	[B=D8a
s:les pour	PG?@XQ
s:lesson back	KOLNBc
s:lesson on	NL[Z:L
s:lesson {x}	8HGL<l
s:lesson ¤	FI<G?j
s:let have	TG-9cF
s:let know	+HP[^5
s:letter reach	;E>_YD
s:letter {x}	[J?MKN
s:levy #	iJIKG9
s:li entro	EJD>[W
s:licence #	=KfK<>
s:licence from	ON:NNg
s:licence the	8HCJ@f
s:licence your	XN^MK=
s:liebe ⏎	ABPB4c
s:lieu #	;dBHJF
s:liever ?	9;TbO4
s:lift ⏎	aG?@5U
s:lighthouse on	GN8NGg
s:limite paiement	aHHILC
s:limpieza serenazgo	S^EFF8
s:line #	7DSK?^
s:line ⏎	HLDNIf
s:list ⏎	;H9KZg
s:lo a	YK@_U<
s:lo ante	GL;[OS
s:lo hasta	:HF_@Q
s:loan #	V@.G[O
s:loan on	<IZMFR
s:loan paid	?LJNMc
s:lodg the	aD9JGF
s:loft ⏎	LM?LNa
s:look for	K>>I1d
s:look it	LF=JI_
s:look the	BMAM7k
s:look to	ONJJbC
s:look your	9FAK3n
s:loopt m	GGP8>W
s:loopt op	J4^IDL
s:los #	?H?I?m
s:los .	d;:@8M
s:lot ⏎	UHAK7b
s:lr kxd	@L]L;O
s:läuft {x}	EJPTZ;
s:m #	CLDNBi
s:m .	:NNF>^
s:m on	UFcH8@
s:m ⏎	Z;1>aL
s:maak bedrag	fGGJE:
s:maanden .	HB6F?k
s:madame ⏎	7AQEIb
s:made to	aMGM?K
s:made {x}	?IaNFM
s:maintenance the	YOaKM=
s:make #	@NJMHc
s:mar .	gNJNG;
s:may .	aNKKS8
s:me #	PE=KYO
s:me by	OJ;S_9
s:me it	LNCJc2
s:me {x}	<IDK=n
s:medical ⏎	MNHO:i
s:member {x}	DMbIX<
s:member ⏎	8LULI[
s:membership #	kN_NM4
s:membership been	>KPGLY
s:membership on	VH8I?a
s:membership until	OObJOC
s:merci nous	]L=XT9
s:mese el	<8XH>]
s:mese ⏎	IH>IAf
s:mesi ⏎	GC<HS[
s:met .	@:9W<m
s:met jaar	HKIe?7
s:meter bill	NOCOOa
s:mevrouw ⏎	?HEF=k
s:mill ⏎	:A8KaT
s:minimum #	WGaD>I
s:minimum due	SE@GDT
s:minimum ¤	H>IID^
s:mit frist	=I]TC8
s:mit ⏎	JMINFa
s:mme ⏎	9FELj=
s:mo #	BG<K9j
s:mo do	CIFLEh
s:mois décembre	FI@LAh
s:mois le	CLd5CO
s:mois à	HLaZH7
s:mois ⏎	B@,]:l
s:mon #	FOBNBj
s:monat wir	;VFH[T
s:money by	jNDI>8
s:money on	FJEMDa
s:money the	jMXI;3
s:money {x}	:KBMBh
s:monsieur votre	IIeJI=
s:monteur op	>GBIXO
s:month #	O=GGBY
s:month .	a<SF?H
s:month be	]=?LIO
s:month first	,f?LJX
s:month last	c=>NLW
s:month on	LcHLFI
s:month the	)BZEVT
s:month your	8=WbCX
s:month {x}	_@mJJ)
s:month ⏎	Y>&B2g
s:monthly #	c3:J?H
s:monthly fee	?IEMMe
s:monthly ¤	T^9EHB
s:more on	iKLON8
s:more ⏎	>IG_<a
s:mot out	LMhNL8
s:motor ⏎	<LVOId
s:moved on	<G;MGm
s:mr .	<9YE5d
s:mr mrs	:AGJFe
s:mr your	<JbLUB
s:mr ⏎	<FHDR_
s:mrs .	Cd7E3O
s:mrs ⏎	6GUJ@Z
s:ms .	BFFKBc
s:ms your	>@LG^[
s:ms ⏎	KHFL4i
s:mump #	DKFMCg
s:muss bis	EK<W5^
s:muss zum	RM>ZAO
s:must back	_MRJN6
s:must in	yL<>5,
s:must it	>KCaNU
s:must left	7MkA5D
s:must lodg	EMYJ]4
s:must paid	aK=KBH
s:must receiv	]K=BWA
s:must the	,ALY[Z
s:must to	ULC@YL
s:must us	PG,K]L
s:must with	GF5TD]
s:must you	4LUD7n
s:muy el	I<R]7G
s:my by	mMHAT.
s:más el	Y:1[FI
s:müssen bis	CIh>9:
s:n #	A>3HBz
s:n .	CL?K8s
s:n osei	XD<ILL
s:n ⏎	]ATF6K
s:nach ferien	EI>GBf
s:nd #	e<JMJD
s:nd due	K@MMEY
s:nd ¤	1hKLJa
s:ne pas	F:'I@q
s:ne plus	ED^TE@
s:need #	vCBB:-
s:need be	8KbCYI
s:need by	qL?F6:
s:need know	FL]^<A
s:need pay	BJ=GDf
s:net #	#BIMJ}
s:net days	fKFLI:
s:net ¤	9aNNN[
s:net ⏎	nF;J:9
s:netto #	9C_DBV
s:new #	Wa8H?S
s:new :	8e4FST
s:new apply	MKAMLc
s:new by	UA]D8G
s:new from	_E=GTQ
s:new in	4?^E?[
s:new is	V_7G9R
s:new ny	fDNNL<
s:new on	OLEE4a
s:new start	EHbNED
s:new will	-16L=~
s:new ¤	kWMHH7
s:new ⏎	AHAK8t
s:next #	bM@IAJ
s:next .	8S>D[L
s:next :	O_[TG;
s:next date	[?aG>?
s:next due	;2p;JA
s:next is	>.1GTa
s:next of	5RYJVN
s:next on	OE8M9e
s:next payment	hR6ID;
s:next read	7==G5v
s:next test	GE;Mk4
s:next to	WLAM:Z
s:next up	9D=KbL
s:next will	?e;MHE
s:next {x}	aE=_6I
s:next ¤	Q6D^;P
s:nicht .	QXK<PK
s:nicht verlängert	LNk5GB
s:nicht zum	RM=aH=
s:niet .	h3E<^8
s:niet ?	A?RVY<
s:night ¤	?IGMFe
s:no #	>DdB?X
s:no .	]82=UY
s:no :	e8+N5P
s:no a	IIaHZ8
s:no after	:JcIDE
s:no be	@MSMHR
s:no cs	GMJMIb
s:no date	lBGML6
s:no el	GAZ;VP
s:no fee	;K@E<k
s:no feeling	:J=kW4
s:no for	C@;H@j
s:no from	BK?JAm
s:no in	:L5cNQ
s:no la	AI8aXM
s:no need	AOG>[_
s:no on	KGLA5b
s:no ⏎	IC0CTi
s:noch .	lI@>=7
s:noch zum	AGa?0U
s:nog tot	DHW<TL
s:non agreement	KOGLMa
s:non più	>@[D;U
s:normally #	FOFNKa
s:nos des	FKIMGf
s:nos du	KGENJf
s:nos el	A?EHEf
s:not .	QGYIe8
s:not :	SJdBG<
s:not after	+H]IDP
s:not bill	FI<MDf
s:not by	FFd8EQ
s:not for	^LfG@5
s:not on	AI.HDr
s:not paid	DNANLa
s:not than	OFP9]H
s:not the	aI;Z5F
s:not to	@K/a5m
s:not you	>KSl8=
s:not ⏎	8<@JFt
s:note #	ENHOMa
s:note the	_K:YEB
s:noth pay	6IDMAo
s:notice #	CJ>HFl
s:notice :	DJ2AAs
s:notice the	9IRE=e
s:notice you	FLY;SS
s:notice {x}	FN@NLg
s:notice ⏎	R^9H4S
s:nous bien	ZG?E<V
s:nous le	T?NXQ?
s:nous parvenir	aKNKID
s:nous plus	5K8fPG
s:nous pour	ZFGN>P
s:novembre #	>BCNIk
s:now #	m<RD^+
s:now .	FLGL=d
s:now until	dMXF<7
s:nr #	,=bH=a
s:number #	[EPG=M
s:number {x}	PLaM<L
s:number ⏎	SFNI9W
s:nummer #	AJCNJj
s:nur bis	<HU[1S
s:nur {x}	MNFOJa
s:nur ¤	BH6F@f
s:nächste fällig	75bJO>
s:nächste {x}	E>cBUB
s:o #	VL4J@a
s:o a	RMBd>9
s:o box	GL>KIe
s:o transferencia	aG@DFT
s:obra el	FIaJ<O
s:of #	XQJE<P
s:of %	TJRJ<R
s:of .	VR;>JW
s:of account	Mg=JI7
s:of and	J?:GZV
s:of are	aK0G:Y
s:of bank	W9WLEK
s:of company	=MGKQb
s:of date	3B^F;L
s:of days	_CXMH?
s:of expir	7B[KEK
s:of is	aETJ=@
s:of lease	EL;NNh
s:of minut	9G<MDl
s:of month	R[N@=H
s:of must	HM^;LR
s:of new	<I:HaN
s:of on	N[^G+D
s:of premium	HZfHK4
s:of season	=MDTBa
s:of to	GEYK@R
s:of was	9BGNJm
s:of will	NE)LYg
s:of {x}	X@ZE6K
s:of ¤	M59MK]
s:of ⏎	d9j?A1
s:off #	CIRL4a
s:off card	IS-C<a
s:off paid	=KKLKe
s:off the	ZH=]9J
s:off you	ZJ;I8a
s:off {x}	,B.FXa
s:off ⏎	<LTASR
s:offen ⏎	Q=@L7[
s:offic clos	CNFNIf
s:office #	9MU_BG
s:office at	<NKNHi
s:office clos	DMBLDg
s:office friday	^MI@7_
s:office on	TM_L>F
s:office the	aJ7H;S
s:office {x}	8J7LS[
s:ohne bis	ZK8RAY
s:old #	IN9OMi
s:old .	LLgFCB
s:old :	?C5JAq
s:om weten	IJFACd
s:on !	N_5A^A
s:on #	7TXDOV
s:on .	K@WNNO
s:on :	17IF9m
s:on ;	b<1?VL
s:on about	?IAM@m
s:on account	T:dG;?
s:on after	%UDD:t
s:on and	SSUH/R
s:on at	:EWGI]
s:on back	_BAJ>K
s:on before	a=AYHF
s:on by	VI<JMV
s:on card	23[_9]
s:on date	aFHOFF
s:on day	eD9I9H
s:on days	6K6LBn
s:on first	k7:JX5
s:on for	SF^_4<
s:on half	?XaI@J
s:on if	8ME^>a
s:on it	:IKKYR
s:on just	TM>HES
s:on last	0RSJE]
s:on new	5iKI>E
s:on of	VUSK?F
s:on or	AKGIJf
s:on register	7LaMXL
s:on roof	CLaM_7
s:on so	fF[F.9
s:on statement	ZIFN_;
s:on the	?WMR^K
s:on to	Q<fIY4
s:on two	7HELEi
s:on unles	YMWX<:
s:on until	*D?7/q
s:on van	OL7KZN
s:on way	;aAJ:b
s:on with	5GaLAI
s:on year's	ZH2Fi=
s:on you	QM9J_U
s:on your	ZH_C8@
s:on {x}	;LI>Pb
s:on ¤	iaBKG2
s:on ⏎	DUY8PI
s:one .	2HIK>s
s:one :	aH>H<T
s:one and	K>GMcI
s:one by	pNIMJ1
s:one on	?6^E@S
s:one out	7aBNHX
s:one the	A@SIZR
s:one your	;K_M>T
s:one ⏎	MI5HAj
s:only #	.IJF=r
s:only the	aNdJC0
s:only up	=LlMI5
s:only {x}	BL;L@k
s:ons .	FULJ=Y
s:ons in	MK<ISX
s:ons op	GJaX8H
s:ons vóór	CM8ZV<
s:onze op	=BUHBZ
s:onze van	CIFMFg
s:op #	:;dL=I
s:op .	]3(4aP
s:op de	ZU>L@J
s:op voor	8S^HBQ
s:op {x}	W?=JSS
s:op ⏎	FGW?<a
s:open #	CF9FVc
s:open :	:C<JXQ
s:open the	>N4MUc
s:open {x}	TK@Jl5
s:open ¤	@FCNJe
s:open ⏎	]@L@WB
s:opzeggen tot	MN:i8E
s:or #	BG9FcK
s:or .	IG=FRa
s:or a	gMIKD>
s:or after	TM>HES
s:or by	KD^=_/
s:or it	hNH@Q>
s:or on	aKDD=W
s:or the	]I>:FS
s:or {x}	PBM76c
s:or ⏎	[:;GTG
s:order #	_U=MBD
s:order :	3aFMBN
s:order the	:HENZc
s:order your	BJcOEC
s:order {x}	C<GM<m
s:ordinaria el	aHFKf2
s:ore del	<GdDFD
s:original date	CLENBb
s:other #	O=BLB^
s:our #	T?>MNU
s:our .	GAYG4X
s:our :	.IEKEt
s:our at	BM>MEg
s:our by	RHZZO<
s:our for	7J=L[V
s:our from	=JEL@j
s:our no	JN?@=a
s:our of	IK9JDm
s:our on	PDII8Z
s:our to	ALcLA@
s:our will	4I@K>t
s:out #	*<MImJ
s:out .	O[EH:]
s:out date	BLnNF3
s:out in	@CNOOe
s:out the	8W8BeS
s:out your	Qe1C@O
s:out {x}	_B8BLL
s:out ⏎	:?4IDu
s:outstand #	_J=M:K
s:over #	9JVL]L
s:over ⏎	;GFL=k
s:owe #	eB@GCC
s:owe service	>MZLGK
s:owe ¤	?BGLIh
s:owing #	oDNOH5
s:p .	@5W]QJ
s:p a	@DaEDE
s:pagar del	SDAJ?W
s:pagato {x}	1G>DDn
s:page of	QB%H=f
s:page ⏎	>I=MY[
s:pago ¤	RWHNJ>
s:paid #	F:2G9g
s:paid .	T<RD=R
s:paid :	=HXIIT
s:paid balance	gDNOND
s:paid by	ZK9J:T
s:paid card	;<HJAl
s:paid full	MJcJDB
s:paid later	hNILJ=
s:paid on	eM1LOI
s:paid or	bNJJKD
s:paid owe	BNMNNa
s:paid paid	EENOOa
s:paid thank	AMKOJb
s:paid the	YG*FXJ
s:paid to	<HmHG<
s:paid you	[F4HUO
s:paid your	5E>LEq
s:paid {x}	NBWD9T
s:paid ¤	eIJNDC
s:paid ⏎	N7JI6[
s:par .	O@AT1k
s:par le	OcV?:E
s:para ascensor	dIMKJ=
s:para el	aJYX5A
s:para la	bI/]9J
s:para tejado	aHLLLB
s:para {x}	CB7CU[
s:parent le	GIZHa>
s:park #	FE_H8S
s:park a	INBM=f
s:park ⏎	9KDN:m
s:parqu total	S^EFF8
s:part date	bHLOJ?
s:part labour	:L_GDM
s:part the	YD9K[D
s:part {x}	eF]LK5
s:part ⏎	a:PG=H
s:partir {x}	B[SB0^
s:parvenir le	TF=THQ
s:pas .	=@F96m
s:pas le	TA4LDe
s:pass to	?NGOEg
s:pass ⏎	:ITF6W
s:passport on	FLML@Y
s:past .	=MGO>k
s:pay #	Z8CH;V
s:pay .	>_aLUK
s:pay :	2J7KHs
s:pay amount	jJCLG8
s:pay before	MMAJ>Y
s:pay by	cIQHEC
s:pay first	IaMON>
s:pay follow	mFMNL4
s:pay in	:CJKSd
s:pay later	gLKDJ9
s:pay on	?DBKFe
s:pay premium	^NcOI4
s:pay the	PHEH8W
s:pay to	bD@MLD
s:pay until	6NTKKe
s:pay your	2]?H:d
s:pay {x}	1G<Hbg
s:pay ¤	VN?HYI
s:pay ⏎	=;8LAj
s:payable #	Z:;KWM
s:payable two	kKLOJ6
s:payable you	TK?LAS
s:payable {x}	=BaMHa
s:payment #	Uh:E3?
s:payment .	g=:=GE
s:payment :	:78J>n
s:payment account	r;KMF5
s:payment be	?Z8C?^
s:payment by	qGAKG/
s:payment date	]7EKCH
s:payment due	@aCMDU
s:payment for	a;FLMN
s:payment on	.caLKN
s:payment reach	CHE21g
s:payment to	O@DKAX
s:payment you	BCBJBc
s:payment your	CmaLJ*
s:payment {x}	N<7IN[
s:payment ¤	JP?FWR
s:payment ⏎	j65D6C
s:penalty ¤	lKGLJ7
s:pension #	)JJMNw
s:pension ⏎	EI>L_F
s:per #	<aW<WF
s:per .	aGbGK7
s:per mesi	@BVGAX
s:per {x}	?aJMKB
s:per ¤	e>SaA4
s:per ⏎	ZQUE8D
s:period #	<I]NJV
s:period :	?L3LLo
s:period on	_IH_K6
s:period the	@JNGB_
s:period to	U?Z_?B
s:period {x}	KJaE7J
s:periodo facturación	EN<MJh
s:permit the	GNaMEA
s:permit to	NOlOM4
s:pet ⏎	Y:GC@W
s:place the	VLaLY6
s:place to	QKBDb=
s:plan #	VU^T0<
s:plan .	BIg>>A
s:plan :	a3=EWI
s:plan by	@@2?Zc
s:plan on	W2G<=]
s:plazo :	8?f<1K
s:plazo el	oH@G>0
s:please :	eKONN@
s:please and	>MZG@_
s:please as	mFMNL4
s:please before	QLXXO3
s:please by	bG>L:V
s:please in	PM@Me5
s:please it	JGD=k'
s:please that	aM=HOB
s:please the	0[G?wG
s:please this	^IR^7A
s:please us	qG1JJ>
s:please within	6KdNM^
s:please your	CEbCi5
s:please ¤	bEHJBE
s:plot b	@L<KFj
s:plus .	<TBD<d
s:plus le	P=IQNQ
s:pm {x}	6I7YaK
s:pm ⏎	:F@LRa
s:point #	>I9C?n
s:policy #	?FGHIc
s:policy .	7HXHKW
s:policy :	BIeRC@
s:policy date	@LZJEN
s:policy on	O@QT@Q
s:policy renew	DGAQCh
s:policy {x}	]JsJJ(
s:policy ⏎	AJ5KIp
s:por #	@YULJN
s:por ante	aA7aa0
s:por años	IEcICD
s:por banco	UgDJG1
s:por con	CY;]?L
s:por de	W9QB8a
s:por del	FK6K;r
s:por el	8YL=:X
s:por hasta	@J5Q[U
s:por mese	GEaFAH
s:por ¤	<J;fAH
s:portal we	aEJMKE
s:pos zeitraum	CIaEAG
s:post you	BKZK9W
s:pour ans	AJhBV1
s:pour le	MGdW6A
s:pour mois	@WUY;E
s:pour {x}	gABIR>
s:precio hasta	<AH;3g
s:premium #	aRZGC:
s:premium {x}	9I^M;Z
s:premium ⏎	Y<<IDT
s:prend le	@EdGBB
s:present runs	LObOO>
s:president title	DNENJe
s:prestation montant	AIKNMc
s:previou ¤	3GNNKn
s:price #	dANFDH
s:price one	CM@NCe
s:price to	NH>KIZ
s:price until	?HUKIQ
s:prima ⏎	KK?KCf
s:primo del	JNCNJb
s:print :	>MGM;n
s:prochain :	XI8Ib>
s:prochaine vers	GIIKDa
s:promoción del	KM@MMa
s:property #	9MDMKl
s:property ⏎	nMHL?9
s:prossima cialde	KKFMEc
s:prot #	HMGOLb
s:prélèvement #	dUFKM1
s:próxima :	1S[D5a
s:próximo :	SSM;3Q
s:puede en	Y=DCPP
s:pump ⏎	CJ6M_Z
s:put on	eB7EPA
s:put right	e]@J?8
s:période du	DW3LJg
s:période {x}	IJ>NIg
s:période ⏎	AIKNMc
s:quarterly ⏎	cJDLHE
s:que a	ST7R6]
s:que avez	>F?F<j
s:que el	WIVO1L
s:que en	7T4XaI
s:r #	jB=D3F
s:r .	aJ@KBJ
s:r adeyemi	4lIII7
s:r ⏎	TL6F2Z
s:ra ⏎	@FELAi
s:ran on	DM;NLg
s:rata .	KaBLE:
s:rata euro	H6HKJ^
s:rata il	XCDI=X
s:rata importo	Z8BG>J
s:rate from	9D>NMm
s:rate the	aJZNK;
s:rate your	0XnLH5
s:rate ¤	pD>MH4
s:rate ⏎	<?QJ@f
s:re #	7MIMIh
s:reach .	eF:FBD
s:reach end	FNcLND
s:reach no	RM?>VS
s:reach on	;ISG@b
s:reach secretary	BE?V_B
s:read :	DK>MaP
s:read {x}	PI:L]M
s:read ⏎	AC<G?j
s:receipt #	AMENEk
s:receipt :	DMFNEj
s:receiv by	=NMMId
s:receiv payment	?MPPPa
s:receiv you	cLMMN>
s:recepción por	PE?[BR
s:rechnung #	5@6FBu
s:rechnung .	@L@_DP
s:rechnung fällig	s;2J=2
s:rechnungsbetrag ¤	eKJNM<
s:rechnungszeitraum {x}	R@?G?Y
s:recibo #	Z:FIHV
s:record that	HNaNIC
s:ref #	7GKJBf
s:ref debit	DJJNKc
s:reference #	jI7I@=
s:refund #	CFCH;f
s:refund ¤	9IINHi
s:register :	>J_K5N
s:register ⏎	LN:NKi
s:registration on	aL^JD9
s:registration {x}	aHhK@0
s:reiseversicherung am	DHW=WL
s:relevé compteur	CE<@]R
s:remain #	UHbL?/
s:remain until	=NTKCU
s:remain ¤	L_DNM;
s:remind that	SMaKD;
s:renew a	FOBbFH
s:renew it	:IZFJO
s:renew on	F>Q?Ka
s:renew your	A?_>IG
s:renew {x}	DE:gP:
s:renew ⏎	_VHIJ<
s:renewal policy	NO:LOf
s:renewal ¤	[KGa@4
s:renewal ⏎	m<FFI8
s:rent #	j62J?F
s:rent due	eLKOF;
s:rent plot	GNENLb
s:rent the	^E8H9N
s:rent to	UG?NFT
s:rent we	BNKOLa
s:rent ⏎	<OJOOf
s:resident the	BK:KHj
s:resta fino	@K4]<a
s:reste jusqu'au	>HFa=T
s:result be	AHCN?j
s:return #	hGIM<>
s:return by	;KHMbG
s:return slip	SKYZN1
s:return the	WK;JKU
s:return you	7ICM9m
s:return ⏎	FL^K?E
s:reward statement	LJANNc
s:road ⏎	<aPLc7
s:roll for	AKCLMb
s:rs #	gJ'DW>
s:rs .	_IDL=F
s:rs is	eMIMI:
s:rs ⏎	^C4G1P
s:runs on	a@kAI2
s:runs to	TH7KHg
s:runs {x}	a?5SJZ
s:röteln :	DKFMCg
s:s #	WV<A^?
s:s .	YA@E<^
s:s date	DMBH>n
s:s {x}	@KoLG1
s:s ⏎	XF@NEQ
s:sa ⏎	LL>MKb
s:said .	gFPKD8
s:saldo #	b=CLLD
s:saldo .	@GGMIc
s:sale :	CLAMJe
s:sale the	BK?NFd
s:sale {x}	<C5M>r
s:salt ⏎	9JALh;
s:sans de	ZFSSZ4
s:sat #	<IDJ5s
s:sauf vous	ILCaHG
s:saving ⏎	?L8IDl
s:say by	2G28gY
s:sc ⏎	=LRLJU
s:scadenza ⏎	Q%9AOV
s:scaduta importo	7IKNMl
s:scan on	4FFMTa
s:schedul date	O>?FXU
s:schedule payment	eCMLJ=
s:schedule period	KM2OOp
s:school by	^NLK?Z
s:se .	AE6CZa
s:se ante	?C<E<g
s:se cada	<8IX;d
s:se el	4PPH@a
s:se en	TF3QWR
s:se la	9aP^88
s:se le	8Ka97P
s:se por	S7FaHN
s:se renovado	cKA9a8
s:season #	@V_^=:
s:second #	lHELE4
s:second due	GLKL=^
s:second on	eDCIBA
s:second ¤	T@JN^;
s:second ⏎	dHXJ;;
s:see by	_JBK8I
s:see in	_NBL<K
s:see on	XG9L3U
s:see one	IMHOMa
s:sehr frau	<ZQB6R
s:sehr herr	@HX?SO
s:seit ⏎	CKaFAI
s:send #	dIIH5S
s:send a	:N<ae8
s:send back	6KaE@R
s:send by	^H8FIH
s:send the	KM<FcB
s:send to	RG?MA[
s:send your	WLRK^5
s:send ¤	SEHK<U
s:sent your	=KCM=j
s:sepa erteilen	EILKKa
s:sera .	a?NDIH
s:sera de	?[dFH<
s:sera le	:fCB/T
s:sera pour	>O8IBk
s:sera sur	7a<@VU
s:serenazgo s	S^EFF8
s:serial #	@GVLDR
s:seront le	9>ZH9Z
s:server #	CHLNOa
s:service #	iLQLD=
s:service .	DL?McE
s:service :	1>Z>-^
s:service for	gIAMH>
s:service on	6HpK<3
s:service s	4HaICI
s:service {x}	3FaJ8S
s:service ⏎	.BaE2R
s:session #	ZL[OG=
s:set on	K:AJ=d
s:settle before	LMCL@Z
s:settle by	bL?D>J
s:sex ⏎	LNANKa
s:shall credit	@FGMGe
s:shall on	3EUADX
s:shall the	[A[H@B
s:share #	aJHNIB
s:share the	E[=J>a
s:share ¤	F@KNK]
s:should by	UE6H2[
s:should in	VKGG,Z
s:should it	1LFLCn
s:should with	ML<HPZ
s:show #	=L=K^P
s:show the	_ZKJ<E
s:show your	4GaMAW
s:shut #	_LFL@G
s:shut {x}	HNAOBi
s:si il	/K^-"[
s:si le	?H?O@b
s:si ne	TJDTO?
s:sich .	AJ<WNW
s:sich bis	=L=<cS
s:sie #	EE:A3j
s:sie am	FCJ=WY
s:sie aus	BIMNNa
s:sie bis	C@0WZY
s:sie bitte	aK7:e7
s:sie das	[CG9@]
s:sie den	a:A[[.
s:sie die	TU=[W@
s:sie ihn	bDQFJ>
s:sie im	DHbR2;
s:sie kündigen	MNc?KC
s:sie nicht	3a5cFE
s:sie uns	AKAh6N
s:sie zu	h7IKG=
s:sie zum	ND/W_H
s:sie ¤	lR<BE6
s:sie ⏎	aJBNKF
s:sign before	>N;IU[
s:sign by	9I2SNg
s:sign the	:[?J6f
s:sign {x}	RG;G?^
s:signor ⏎	?K=GW_
s:signora ⏎	XI>I@[
s:sin #	?K?MKi
s:sin .	68KY7c
s:since .	FIeI^4
s:since ⏎	;IPI>[
s:skip #	DNDONb
s:slip ¤	kMKM9A
s:so #	d?EKED
s:so have	SNX?NK
s:so is	RL?L<]
s:so it	cKZFM0
s:so sie	TJPY9N
s:so the	?V_Z8F
s:so will	2aaMEA
s:soc mutuelle	KGFNMa
s:son le	<EaD7X
s:sono dal	KLCMDe
s:sort by	iNIKB:
s:sort out	[NDJ?P
s:spend #	:ICM@m
s:spring :	aMNON<
s:sr almansa	aHLLLB
s:st #	d>@NKP
s:st due	qMOOO/
s:st hospital	>CALeB
s:st notic	GLKL@c
s:st paid	BCHMFc
s:st scout	KMFMAc
s:st ¤	DkILJ*
s:staat op	@Y[FPF
s:stand on	QMcMJA
s:stand ¤	W>AMMN
s:stand ⏎	>J:M;s
s:start .	VFKJ@X
s:start and	CNbNEB
s:start on	V<;Jc@
s:start {x}	.[O?;W
s:start ⏎	>D_F>J
s:stata il	CL?L?d
s:statement :	GH:MFn
s:statement account	6K>MHr
s:statement be	CFANHj
s:statement for	?MCNJh
s:statement the	?OCOaM
s:statement this	GNAOLc
s:statement to	LMANCf
s:statement {x}	>J8JEr
s:statu #	a@5HHI
s:statu ⏎	GM=NBe
s:stay until	9K:C@m
s:stellplatz geschlossen	KNdID<
s:steuernummer #	BMENMb
s:still .	dNBKFC
s:still after	cJ:LEC
s:still on	aKFMIA
s:still the	P[@^T4
s:stop midnight	=MNMMW
s:stop tell	CNEf0]
s:stop the	;V[KIJ
s:street #	EJ>KFh
s:street {x}	GNAN>f
s:street ⏎	eIFJ2D
s:student is	FMPG9Z
s:su .	689]XW
s:su ante	LL=Je5
s:su de	:Rj<5P
s:su del	DGCFAf
s:su el	^QA<TC
s:su es	<BmECJ
s:su está	GNZH9Z
s:su se	A@RNAV
s:sua è	<FIC9e
s:subscription on	7eVaF2
s:such .	9I:K?m
s:suit ⏎	CDDMGb
s:sum #	V@@KIT
s:summer :	bOOOEL
s:summer {x}	nKKOK3
s:summon appear	DODN=h
s:supply fit	gNOON:
s:sur compte	QQ5:VP
s:switch on	@CWFJP
s:számla :	l:/A/9
s:séc soc	KGFNMa
s:séjour le	EESAaC
s:t {x}	I>8[=]
s:take #	>k:FHA
s:take from	[/FLK]
s:take on	V9;I:b
s:take to	cILBN<
s:taken of	[_ALC?
s:taken the	RB=LBY
s:taken your	QgAFS<
s:taken {x}	FK@M_G
s:tard {x}	[F9>?h
s:tard ⏎	GKCN?g
s:tardar {x}	IH:X6a
s:tarif #	<USAGS
s:tax #	NA>H>]
s:tax first	dLOON;
s:tax for	AL5LBn
s:tax if	lNJMI4
s:tax payment	gLOOM5
s:tax the	SKYL@H
s:tax to	5JZLEK
s:tax ¤	JH>MLZ
s:tax ⏎	[EOI<N
s:te :	IS.]RK
s:te el	2Rb=3R
s:te la	@G=GM]
s:te op	rX8D/7
s:te tegen	dECKE@
s:te vóór	ACZE;^
s:te ¤	aKKJK>
s:teilen uns	BMQH[>
s:tejado .	aHLLLB
s:tel #	DNDNIg
s:tell before	JNGDaB
s:tell by	3H1a_*
s:tell office	7KEU:e
s:tempo a	]E7@=Y
s:ten days	2M5DFp
s:ten op	L7R[V>
s:tenancy on	IL3MIm
s:tenancy the	8LaMIH
s:term #	r=UDL2
s:term :	0HFE;h
s:term date	Y@CHGK
s:term due	qI?L94
s:term fees	I@AID[
s:term for	VK_K>@
s:term on	:JkL>F
s:term this	EL@NNc
s:term to	NLTJ>P
s:term {x}	0GPF6k
s:term ¤	pKNNM+
s:termijnen ¤	FgEKF8
s:termina {x}	C_9>BS
s:termine elterncafé	BHDJaG
s:terug ⏎	9H@?Sg
s:teruggaaf m	2HMMNn
s:test on	DC4JaT
s:test {x}	DLdNEB
s:than .	NHAGEd
s:thank !	BHHM>i
s:thank .	VK9LQS
s:thank choos	lDAOM:
s:thank for	LD@IPY
s:thank your	<LFN^U
s:thank ¤	rLNOO.
s:thank ⏎	IJ=J;^
s:that #	kCDG9C
s:that by	ZH/>_=
s:that can	9MKE-h
s:that due	QM<L?Z
s:that have	XK7Ya@
s:that hold	TKXH6Q
s:that is	TGf^=0
s:that passport	MOrME.
s:that the	6HYHd=
s:that to	BJJI7f
s:that will	BNKNLa
s:that {x}	_H=J=N
s:the !	CI8EXT
s:the #	W8W?CP
s:the .	Z)KPGS
s:the :	X:M@AR
s:the ;	WMN^6@
s:the ?	ZL@GBV
s:the about	3L8KaZ
s:the above	[JSQ6N
s:the account	kG7DT9
s:the after	dXZ@M-
s:the amount	T9=E@a
s:the and	M;V9]D
s:the are	FCA9Bg
s:the as	SM_J=J
s:the asking	/MFG?p
s:the at	nE@?&G
s:the back	FDm>7C
s:the before	hP1GR?
s:the begin	[K]L@@
s:the being	P@aH=K
s:the below	KH8ZG]
s:the book	iJ7K?>
s:the box	Z=PJ9Q
s:the branch	FMCN?j
s:the by	P>HMc@
s:the call	aJDD[?
s:the came	CLHNJb
s:the card	-VpD7>
s:the centre	5HLB4k
s:the certificate	GLcNFB
s:the clos	nGMHV/
s:the club	OL[M=O
s:the come	[D^I<@
s:the company	]L9LFS
s:the contract	UIN;6X
s:the cost	pMFMA.
s:the course	<I<L]S
s:the date	MH9?Jd
s:the dated	JI7IEb
s:the day	YSY@Q>
s:the days	gL3JAG
s:the debit	6YEGGW
s:the deposit	IJHOBa
s:the desk	XK7J[G
s:the due	?F6J/p
s:the ended	@L>NLg
s:the ending	UcWD?9
s:the family	ILeMJ@
s:the fee	_V5A9I
s:the finish	8LkNI8
s:the flat	7L:NDl
s:the for	PB5MZW
s:the form	7J>Yd4
s:the from	?CTHRV
s:the fund	cLAJ6H
s:the gate	;KDMGf
s:the gets	aG=FZ;
s:the give	]J8I<M
s:the go	BGYI7_
s:the goes	W@IJ9T
s:the half	lKJN=8
s:the has	SC<."m
s:the holiday	PG>LDa
s:the home	NM<W<e
s:the house	TI@KGX
s:the if	=I>ORa
s:the in	H@KYNR
s:the insurance	IKlNK5
s:the isn't	mMCE@7
s:the itself	VBJG;Y
s:the know	<M=:dT
s:the last	;JFKAc
s:the latest	UJ6IOW
s:the lease	:aPKAI
s:the leav	S;=JE^
s:the lesson	OHZG<O
s:the letter	fGKMH<
s:the licence	AMUM@S
s:the line	DJEM@g
s:the list	8GGFdM
s:the man	[JDK6M
s:the meet	^IBK5L
s:the money	aF>K>F
s:the month	>IYKCV
s:the must	<EEL*p
s:the no	6IGJaY
s:the not	UL@I4V
s:the number	EK_I8K
s:the of	[NON>L
s:the off	ELFMEb
s:the office	aFFQe*
s:the officer	DNRFg4
s:the open	;J?J9o
s:the or	mKLb-/
s:the orchard	;KHK@j
s:the out	XJ9IPU
s:the park	EN=F@f
s:the part	;G4D7n
s:the payment	EWbK5H
s:the period	XD>DBa
s:the person	?KRME^
s:the plan	=HdG;B
s:the please	UJIL;a
s:the pool	CLUL@V
s:the portal	OGUUS?
s:the premium	AcGNNB
s:the price	WZbG;6
s:the r	_JAM:L
s:the rate	AcZMHA
s:the rent	_H4MHJ
s:the report	2JaIaI
s:the road	DB=K^L
s:the runs	0GJF@a
s:the safety	KOaNSA
s:the service	XMTKa?
s:the shall	BEEIDc
s:the should	/KFEUe
s:the shown	ACNNKd
s:the shut	ZETI;J
s:the side	:NANBl
s:the slip	TEXBa<
s:the so	JBP<ST
s:the st	lG@MJ8
s:the start	UIAM+a
s:the stop	:D^FAO
s:the sum	XA<D?X
s:the tax	eI7MHA
s:the term	ECNR7[
s:the th	Va3H7K
s:the that	DB.@Sj
s:the the	a98H7M
s:the three	[L<M@[
s:the time	VUQH@G
s:the to	T;UM@M
s:the two	bIaLH6
s:the under	OIXa=9
s:the until	9<S=ZO
s:the was	%IXJO[
s:the we	da@G?@
s:the which	cMDK=H
s:the will	B05@:|
s:the with	W?R9a?
s:the year	R;VUSB
s:the you	Q>KC1[
s:the {x}	OKCJ=a
s:the ¤	ag5F96
s:the ⏎	Q3H8^H
s:their to	JJ>JTa
s:then #	X;HMJX
s:then on	c;EOHJ
s:then until	aJLNNO
s:there be	@KCM<l
s:there noth	?H?ODk
s:therefore on	aNYLL<
s:these :	n=AMK6
s:this .	jN#9VE
s:this :	OCQ>9Z
s:this agreement	KM?NKd
s:this cover	YG-DFp
s:this ends	LLfFM<
s:this expir	<JSLJU
s:this is	?CaE.V
s:this shall	9GVF?V
s:this since	FNDNLc
s:this the	]FVI:C
s:this to	CJFEId
s:this what	1hFNKF
s:this will	9KWNKV
s:this with	NJXK=S
s:this your	EZ?LFT
s:this ⏎	HL9MGi
s:three .	YAOA1S
s:three :	H4AHGd
s:three ⏎	iFKOE<
s:through .	ZKXK=H
s:through door	P??IBc
s:through {x}	fV;MD:
s:thu #	GNDN>d
s:ticket #	=KXNA[
s:ticket the	NLYJ6S
s:ticket to	=ILGbA
s:tien el	>KZ^=2
s:time to	aMASQ?
s:time ⏎	SGSF8]
s:tip de	MKCMIa
s:to #	aZT=P=
s:to %	CJ7NDn
s:to a	E>>-pG
s:to about	KNGMHa
s:to account	&S;K@r
s:to again	9K7HcT
s:to am	AK@NAm
s:to are	^M>b7>
s:to as	BMHKaD
s:to at	AHaPMP
s:to back	^L<KVB
s:to bank	B7MGT]
s:to before	KF.RKZ
s:to by	IB*J[[
s:to card	BO9a3b
s:to check	8IVOMc
s:to clear	lMJNE6
s:to clos	<NGM^N
s:to close	=JRHAT
s:to dr	HLKM@a
s:to effect	EMcLBA
s:to end	0F[F?R
s:to for	9[QDdA
s:to form	WLBJ7R
s:to free	>MVLIR
s:to from	RH?JJa
s:to given	cK>Ha0
s:to hand	JHAFaD
s:to here	cOFNCA
s:to in	aM9]CL
s:to it	c2"^2a
s:to lodg	UI?JXC
s:to no	KbGGJF
s:to of	AM^L_<
s:to office	ONFH^=
s:to on	L=B<Ag
s:to our	7K]@SM
s:to out	4D_K<O
s:to paid	e@:F;F
s:to pm	AM_J]=
s:to public	AN?OCg
s:to r	<MKOIf
s:to saving	>aENKH
s:to settl	vJ:K7,
s:to so	9KaOVF
s:to tell	?OLb;_
s:to that	KJ@]5^
s:to the	==L]L[
s:to this	hI:H3F
s:to to	^^SNa5
s:to until	%D^:k;
s:to up	,<[D[G
s:to visa	VT9LCN
s:to we	8K4OaX
s:to who	@NENWW
s:to with	_IOVH7
s:to without	aMEL[:
s:to you	"F;?T{
s:to your	a-YB7N
s:to {x}	3G[@;a
s:to ¤	WF?D4X
s:to ⏎	9R2a[N
s:toll :	A_6HaD
s:toll ⏎	RE@NJ[
s:too ⏎	=^CFHP
s:top up	jC>NF<
s:tot met	F6Z]HH
s:tot uur	KJZJ_;
s:total #	S_:E4M
s:total .	aHJM@D
s:total :	::FM@n
s:total pagar	m7:NN:
s:total pay	uGOON-
s:total ¤	Ic+BVI
s:total ⏎	Xa=E@9
s:totale ¤	KU4KLX
s:tour #	OKCL?b
s:travel ⏎	5ENB[R
s:tre .	SB<I;]
s:tre prima	IJi><=
s:tres de	^R<HV@
s:tres igual	W[CML7
s:tres ⏎	ALYF7U
s:trial on	[?MFEO
s:trip #	GF@D^U
s:trip :	>KeMH?
s:trip the	ZIBI<Z
s:trip ⏎	ILaMEC
s:troi .	S4?FXT
s:troi :	T?9KIT
s:ttc ¤	Z7ILLW
s:tu .	;I1[U[
s:tu el	EZ=Ka@
s:turn on	HM>NKf
s:tussen en	?F=K:l
s:twee termijnen	OeCH?>
s:twelve month	;I]LKI
s:two #	LF7NEd
s:two .	T8rI=7
s:two :	l?=LA?
s:two and	9KLHUZ
s:two before	J__<>8
s:two for	4K@I^P
s:two from	DJ>LcE
s:two of	O_<KFL
s:two ¤	Q<_GLH
s:type .	7K?K<p
s:u #	c:MJa;
s:u .	>E<F:n
s:u :	?E;K:p
s:u ?	@I:7Sm
s:u dan	TU:D>U
s:u de	H=M[4Z
s:u een	BF5b]C
s:u het	FS>E@a
s:u niet	7A=UVV
s:u nog	TF5U1h
s:u op	a:6XII
s:u tot	G[>GSN
s:u vóór	CE4fAa
s:uhr ⏎	=GPD[P
s:um bis	jLE?:G
s:um monate	DN?cJF
s:un .	+/WORS
s:un a	aLIV_2
s:un ante	ULdN6;
s:un avant	;DUGSP
s:un de	BD+cXI
s:un à	OMZYA@
s:una .	VEUX4E
s:und bis	NGUW9N
s:und ⏎	9B.C5y
s:under #	?LHLK^
s:under plan	GBAd>P
s:under s	YF<JDU
s:une de	IKcJF@
s:unit #	M54ID^
s:unit on	?J<NAj
s:unit ⏎	:a[L@E
s:unles #	gM@LI?
s:unles hear	2J<gU<
s:unles is	[I6cA7
s:unles tell	CLEd7H
s:uns .	DK5JBm
s:uns bitte	JMVa5H
s:unsere vom	IL=JJe
s:until .	3WJDHa
s:until :	;MdLH@
s:until and	HN<^[@
s:up #	DZQ<*V
s:up .	F[?J<X
s:up date	]NWJB@
s:up due	6C9Ko2
s:up the	aDYD-H
s:up {x}	<>7F)x
s:up ¤	2.>L]j
s:up ⏎	aA_J7C
s:ursina geb	JJ?KHe
s:us #	^<IE_B
s:us by	SHV^C7
s:us close	AKTe7F
s:us later	[M;RTC
s:us look	@NHLcA
s:us or	QN_GA;
s:us that	BJ:LDl
s:us the	dVUZ+:
s:us this	cLYI8=
s:us you	IM:EeG
s:us your	^G>AKX
s:us {x}	.G]:+n
s:us ⏎	ZI=I@T
s:usd #	CHKMNb
s:use by	4HnF8A
s:uw #	FJZB8S
s:uw .	8<QCSZ
s:uw :	ZJ]KP>
s:uw is	=7P9Id
s:uw op	S@AV7]
s:uw uiterlijk	>M[L/X
s:uw van	8D,D]Y
s:uw verloopt	KLhFU4
s:uw verzeker	=CS:BW
s:uw voor	9LO^AQ
s:uw vóór	8L2AXX
s:uw wordt	SF<UA^
s:uw ⏎	JI<L@i
s:v #	=MBJ;j
s:v ⏎	EI7L@m
s:va entro	WCIIc9
s:va {x}	=_?IAQ
s:valable {x}	ELWJe>
s:vale al	?FZ;3T
s:valid :	>HWG?N
s:valid {x}	GIdI9B
s:validity {x}	KMkNH3
s:valido al	EMgGD<
s:value #	6FaLbC
s:van .	=D4FZY
s:van jaar	BC]E?R
s:van the	]HFK]=
s:van tot	=EUQUJ
s:van ⏎	XG7HW_
s:vat #	XT:NJZ
s:vehicle #	:JJK7h
s:vehicle for	;L[KLJ
s:vence {x}	SKIM^=
s:verlengd opzeggen	MN:d?E
s:verlängert um	CM@aKF
s:versement #	Z9?GLI
s:vertrag bis	JMhCC:
s:verwachten op	c@HM_6
s:via #	:DRG>f
s:vigor el	<F^E9R
s:visa #	2YFLF_
s:visa a	GHCLHd
s:visa this	MMhOO9
s:visit #	CFSL@^
s:vom bis	O>KA/a
s:vom und	IMDLIa
s:von #	IUhJ@5
s:von bis	SHWF6Q
s:von eur	S/BIEd
s:von euro	TZ=>BN
s:von konto	S^@GH5
s:von monaten	CIgAF;
s:von wochen	>JNYBO
s:von ¤	W0/M;b
s:voor #	3EO[>X
s:voor eerst	=f>HDG
s:voor jaar	HSPD5a
s:vote the	=LAKaT
s:votre .	6>>RaU
s:votre :	HgQ9^9
s:votre a	<E@AAi
s:votre au	?J6W^T
s:votre avant	TE:Ic8
s:votre de	EFZ:MT
s:votre du	CA;GFs
s:votre en	JHTJ9_
s:votre est	H0F2:p
s:votre le	KSA>>X
s:votre qui	LIO@J]
s:votre se	AGcSC;
s:votre sera	?HaC=L
s:votre ⏎	>TJC=a
s:voucher amount	yEKNM&
s:vous #	7W9@=h
s:vous de	S;.VP[
s:vous jusqu'au	dD1Fe#
s:vous la	lBKW>J
s:vous le	SD=ULT
s:vous versé	@BDMGf
s:vous à	RD9?bL
s:válido el	DMGECa
s:w f	JG^J>G
s:want #	gJ?F<B
s:want money	RLCL>V
s:want renew	QLhT>;
s:want stop	AMZZ8[
s:was #	1^PJC[
s:was .	UC@>YN
s:was and	CNdMKE
s:was before	MO>NNb
s:was by	<A7GRl
s:was for	7LeKGJ
s:was from	?JSNMX
s:was in	4J=Iad
s:was on	MDYJ<T
s:was out	GO>ONe
s:was to	S@.I<h
s:was {x}	PG@N<c
s:water be	HL>OMe
s:we #	_8VC8H
s:we .	ZXYEa3
s:we after	aGUKBC
s:we ask	[L^K84
s:we at	SIBL<]
s:we by	MT@HDW
s:we charge	mAFJI6
s:we clos	:L]LEM
s:we collect	JhDJH@
s:we de	<dFG@G
s:we for	aAME.J
s:we from	8B-ePO
s:we have	JIIkC>
s:we hold	[K5FTJ
s:we in	TH9DTV
s:we it	W>:LG[
s:we off	TCEG;^
s:we on	NX5YGP
s:we op	,S]@WB
s:we pay	/KKLam
s:we receive	[MGMX;
s:we send	:LENJi
s:we the	a9?WHI
s:we to	M>2J>n
s:we uw	FGOA>[
s:we written	FNINLa
s:we you	.;c@>a
s:we your	R7(LUa
s:we'd grateful	iMKLC8
s:we'd to	<L:[IZ
s:we'll again	TCFJ;V
s:we'll it	C*R=^S
s:we'll on	_<UIb6
s:we'll the	TL3S,Y
s:we'll this	4cIMGN
s:we'll to	UER@4]
s:we'll you	5I6LJs
s:we'll your	T^5B3M
s:we'll ¤	=l;HGB
s:we're from	EKKOMa
s:we're on	RNCI8[
s:we're our	9KRKHa
s:we're the	]L;ICR
s:we're to	^G>M]>
s:we've you	<MZH:a
s:we've your	C@)C@s
s:week .	[?_BZ/
s:week hour	:KOOOe
s:week it	FOaDHG
s:week on	aaPDg&
s:week the	GDbM@M
s:week you	ME4I9g
s:week {x}	>JaM-]
s:week ⏎	REBL;Y
s:welcome ⏎	KN=OJf
s:wenn bis	LIK^=F
s:wenn nicht	@JmC=4
s:went on	==:LDm
s:were for	ZO=MGV
s:were on	GE:JAd
s:were until	aO?NFM
s:what left	d[<MH4
s:when spend	JNBONa
s:where stand	JNFKHa
s:which #	6CdMHA
s:which be	_X8L<I
s:which due	;LJLDc
s:which had	BNIOMc
s:which have	?OONMa
s:which on	ZZ<JVI
s:which to	aL?MCQ
s:wie am	6NPCcG
s:wieder .	:DX^7J
s:wij het	GS>[>R
s:wij u	kB6APD
s:wij uw	ZERZ7E
s:will a	<IBNFk
s:will added	RW9LDT
s:will at	4EVFSX
s:will automatically	+fS@KK
s:will back	:KIOCl
s:will be	S5OD=[
s:will between	IJANEh
s:will by	2^AL?a
s:will cancell	SJcEG=
s:will charg	"sGQ=9
s:will clos	:FSLBZ
s:will collect	<a@L@Q
s:will credit	:CBNLj
s:will debit	gG3I>I
s:will for	UAbI<?
s:will from	Xe9E?:
s:will hand	6I?NGo
s:will held	<LHN]L
s:will in	H=QC=^
s:will it	X=-BHa
s:will longer	:JbJDE
s:will made	6JKOMk
s:will mail	@L9EaP
s:will off	b;IJ=J
s:will on	X>A@ZL
s:will open	]IaL@:
s:will out	>PIJ9c
s:will paid	BB;LIh
s:will post	@M=NCj
s:will put	h>@LD<
s:will ready	AH>N^O
s:will releas	@I@NBg
s:will renew	FE@EHh
s:will sent	TEFN?Y
s:will shut	;K6MEr
s:will taken	]d7LB;
s:will the	PQUB3S
s:will to	B;oEW4
s:will with	@HYMGQ
s:will you	8AaE0d
s:will your	L[E@.T
s:will ¤	Ba9[GO
s:wind on	=J[KCL
s:winter ashore	DKENHb
s:winter is	]KVN?C
s:winter payment	4MFMDl
s:winter {x}	FM9LBm
s:wir #	a6EICM
s:wir :	R;=E;a
s:wir ab	;cGIBF
s:wir am	5Y:[9W
s:wir dann	EILKKa
s:wir den	EZUHW?
s:wir ihn	Je@FE:
s:wir ihnen	Y@:EaH
s:wir ihre	cJ5JEV
s:wir sie	h@@F9B
s:wir um	JIA>bE
s:wird .	FLAMJb
s:wird am	;a7DLQ
s:wird beitrag	aKHNMB
s:wird bis	?CAICg
s:wit uw	JI?KHe
s:with #	T:bJOF
s:with .	aEAEYA
s:with :	[K8NET
s:with before	eI4BQI
s:with by	YCOQ@K
s:with card	YAHD8Y
s:with check	eE]MJ7
s:with employer	MNAOLc
s:with from	7BXEDX
s:with is	V:WITH
s:with of	cMHOH>
s:with on	aB[YT5
s:with payment	PcGNK<
s:with wage	3FBK9m
s:with will	BIjK]3
s:with ¤	9DALJl
s:with ⏎	GL?J_J
s:within days	V@HEYJ
s:within week	CMHM:e
s:without up	HKQ>c3
s:wochen .	DKEM=g
s:word due	+JAKt4
s:wordt op	8a8F9V
s:wordt voor	FKdYK8
s:work .	_@2JTN
s:work :	@KeL=B
s:work on	MNCPLa
s:work the	=LGJ?c
s:work your	EM<OHh
s:work {x}	@ICJaV
s:world day	@I<LVV
s:worth #	=E^NKN
s:would been	:NMNKg
s:write us	ANBaQ?
s:wrong us	ANHKf<
s:würden zu	EILKKa
s:x #	kU[IM0
s:x ⏎	WGaGW:
s:xxx ⏎	KMDOHb
s:y #	aE[>6D
s:y .	/Y.aKS
s:y de	YAU;1Q
s:y el	OXkC?,
s:year .	=GjGZ.
s:year and	B]_GG7
s:year it	>KbYF;
s:year n	XD<ILL
s:year on	SEYH6M
s:year the	.aaW9D
s:year to	3GRYMT
s:year we	:JaKKP
s:year you	>B^dC7
s:year your	;F[X8O
s:year {x}	aE4E=Z
s:year ⏎	J3Y:UK
s:yearly of	UX:NLN
s:york #	fDNNL<
s:you #	%=ZA+{
s:you .	U5a3ZA
s:you :	^AREP>
s:you ;	/ITL:f
s:you a	2?FWRd
s:you after	;GOGAa
s:you ask	<OFJcJ
s:you at	9L]L;a
s:you be	6?iCW?
s:you before	BD-LOb
s:you book	?NWNAT
s:you by	TH3PJV
s:you cancel	6JIJUY
s:you come	6KEH]a
s:you do	@Z3EfQ
s:you for	O<P?JU
s:you get	ML4K3l
s:you have	EA[5"e
s:you her	aI@KZ@
s:you in	aAlB/<
s:you is	9OmKZ.
s:you it	|=R8G"
s:you later	3LXa4W
s:you leave	CNHa6X
s:you make	^N;C^<
s:you me	dG2I5T
s:you more	INNcG7
s:you no	<K_J;Z
s:you not	)FUX@e
s:you noth	.@FKDu
s:you on	^<8<LV
s:you our	aMBNCD
s:you out	7@U[[<
s:you paid	XH;M?S
s:you pay	iS6@4B
s:you requir	VJdE@<
s:you see	1BGNDs
s:you send	4J^D-g
s:you stay	=NhKBB
s:you still	=KNN6b
s:you tell	BM5Sa;
s:you the	o7M3T:
s:you through	cK=GAF
s:you to	SPgW?7
s:you two	6IYJ>Z
s:you until	ZaD]F?
s:you up	_G9A>V
s:you us	KQF^<Q
s:you use	BHfK:I
s:you will	<[]LCA
s:you with	/Da>GU
s:you you	4JOJbK
s:you your	_BK5LN
s:you {x}	5BPJSZ
s:you ¤	669C0w
s:you ⏎	V@/^EL
s:you'd to	[IY];E
s:you'll it	9MVMGd
s:you'll paid	1DDNLp
s:you'll the	/LQJBk
s:you'll ¤	=DDMNg
s:you're .	XG<ADY
s:you're for	aLCLKG
s:you're the	WL?Le:
s:you're to	)@J=[b
s:your !	8I:KfH
s:your #	W.fB.G
s:your .	N2^=OM
s:your ?	AI<<fN
s:your account	KdNINA
s:your again	f6:JCN
s:your agreement	i?aMM1
s:your aid	DM@NZa
s:your and	JaH;UM
s:your are	[GkI36
s:your as	KaZF?D
s:your at	^DY@_4
s:your back	_I,XPD
s:your balance	>K^OOE
s:your before	@CNSGV
s:your begin	IK:M[R
s:your bill	^>6J;Y
s:your box	9EaX7G
s:your by	E7%IJp
s:your can	EK@L>h
s:your car	>HTLB]
s:your card	Y@H@VO
s:your certificate	FG8D]c
s:your charge	@>AMHh
s:your check	R<UK[>
s:your come	>GcKEH
s:your cover	Q>QDNQ
s:your credit	CIiMC8
s:your dated	-HJNLu
s:your day	4CEGJd
s:your debit	?d>MGF
s:your detail	5I6CdT
s:your direct	5iANED
s:your ends	P>zA:(
s:your finish	DGeLH?
s:your for	?2MNZU
s:your from	OX:G[M
s:your goes	B@UDIS
s:your has	>9HQAf
s:your in	H1OBWX
s:your instalment	Gh=LE<
s:your is	H0W@KW
s:your laps	aLMESD
s:your last	CM]K?K
s:your lease	>DUAcF
s:your licence	PKNV=S
s:your matur	HKhMH9
s:your meter	?IGKS[
s:your month	R;N?dC
s:your must	[I)[WI
s:your no	<GaHQP
s:your of	<*d93i
s:your order	XB6LVT
s:your park	DNmKB6
s:your pass	5GaGUG
s:your passport	HKHL>a
s:your pay	EE;MKd
s:your payment	FT<B4e
s:your pension	=I7NDn
s:your phone	EIABRb
s:your plan	Tg=WQB
s:your policy	DL@J[a
s:your portal	aEJMKE
s:your premium	=<ZMNS
s:your price	<MNMKX
s:your rate	8C[LKP
s:your renew	KaPa78
s:your rent	Z<CJDT
s:your return	2I@GdS
s:your says	9<^JAK
s:your service	:L3NKt
s:your start	AJ0KEr
s:your statement	WB:L@_
s:your stop	DKaJJD
s:your subscription	P]P>7P
s:your term	AMdNK?
s:your test	FLCI:e
s:your the	[XAC9R
s:your ticket	FJ^C=U
s:your to	<:da2L
s:your trial	BZfLK5
s:your until	XHa_(8
s:your up	[K?]2X
s:your vaccination	HN>Fe@
s:your visa	^I_K;;
s:your visit	GNCNaF
s:your wage	HB@LFb
s:your was	DF?GRe
s:your will	aHa4)A
s:your with	0aeGEF
s:your within	5I>M>o
s:your year	aBaF=;
s:your {x}	5G6GQf
s:your ¤	TX8H2P
s:your ⏎	U4ABaN
s:zahlbar abzug	aOLKL@
s:zahlbar {x}	aEGJHI
s:zahlen #	q6JKK4
s:zahlen so	BIMNNa
s:zahlen spätesten	YNCK^=
s:zeitraum {x}	_K;KHL
s:zeitraum ⏎	:EaD;S
s:ziehen wie	>aKLLC
s:zijn op	<C?a6[
s:zone ⏎	ADUF3T
s:zu %	8I8BDl
s:zu .	JHR70a
s:zu :	cJJLH>
s:zum .	9VX@5V
s:zur {x}	eGFKF?
s:zusätzliche #	CHLNOa
s:zweite .	HLFIaA
s:zwischen und	IKAKFd
s:zählerstand am	IK>KHc
s:{x} #	ZPJ>AN
s:{x} .	AQK+Be
s:{x} :	8>S?UW
s:{x} ;	;j<;^6
s:{x} a	f>NCO?
s:{x} account	CJ@MBf
s:{x} after	3]XOJ_
s:{x} am	GV0EPW
s:{x} and	]ILH7L
s:{x} annual	4HEL:r
s:{x} are	HFX::[
s:{x} at	_M@N@N
s:{x} b	EKgNK:
s:{x} balance	eFBL>C
s:{x} be	_?0J7Q
s:{x} bill	FK?MFl
s:{x} bis	?N=I^a
s:{x} by	4LCF=l
s:{x} can	gN>LF?
s:{x} charge	CIHOId
s:{x} class	ILHMCa
s:{x} clos	IL>N<k
s:{x} collect	Q;:KZW
s:{x} cover	?KEJLa
s:{x} cuota	c@ANMA
s:{x} dal	FH5I;p
s:{x} das	?WVD?N
s:{x} date	cC@X0H
s:{x} day	1F7JKo
s:{x} de	OQYX0N
s:{x} den	@aRKDU
s:{x} deposit	RF<LJW
s:{x} der	8OeLC?
s:{x} die	6>ILRa
s:{x} due	a@.GOE
s:{x} el	Nb9:*[
s:{x} en	K:@5Of
s:{x} end	CKsKM.
s:{x} ending	V<dNL?
s:{x} ends	6EhER?
s:{x} expir	EGrJF%
s:{x} fecha	SF6PAX
s:{x} first	_99C+]
s:{x} for	?M@NGj
s:{x} free	DKDAdE
s:{x} friday	6G9J:s
s:{x} from	,f%J>[
s:{x} fälligkeitstag	T@@H@V
s:{x} half	ZIBL_@
s:{x} have	eI<H4I
s:{x} het	@BFA:h
s:{x} i	-HaJ<c
s:{x} if	-?P@c]
s:{x} ihre	KOBKIa
s:{x} il	-;a>9h
s:{x} in	GTN9QU
s:{x} instalment	dIOOO>
s:{x} invoice	<NLONg
s:{x} is	PI[L9M
s:{x} it	6CN[%b
s:{x} l	JKANLc
s:{x} la	CNP3KW
s:{x} las	EFb@+R
s:{x} last	XOE=TI
s:{x} le	KYU>NH
s:{x} m	IFN<@X
s:{x} member	UD7F7e
s:{x} new	RX5LAZ
s:{x} no	7ZK;XU
s:{x} notice	GKCCHf
s:{x} nächste	?NUJS=
s:{x} of	?JaLEI
s:{x} on	VXBE8U
s:{x} op	D:1D^_
s:{x} open	=L@A@q
s:{x} our	:KINAe
s:{x} paid	^H6G@S
s:{x} pay	vHSIC+
s:{x} payment	Y[?KB=
s:{x} period	AI5MLq
s:{x} please	RJS=PN
s:{x} pm	FJ>M4n
s:{x} période	JM;MLi
s:{x} receiv	8MILCk
s:{x} reminder	@LLOOa
s:{x} renew	;FJ^DU
s:{x} reopen	CLFNDh
s:{x} rest	dJ=K>H
s:{x} scadenza	@8iAEH
s:{x} se	3YRIa?
s:{x} second	gAGI5I
s:{x} seconda	Q?LMJQ
s:{x} service	5HZH5S
s:{x} should	;IaI1X
s:{x} si	YFFiG,
s:{x} sign	ALaJ7Z
s:{x} so	VUAK;R
s:{x} start	9K>b;G
s:{x} tax	DKaMKI
s:{x} term	NJ/KAn
s:{x} that	7LbL=^
s:{x} the	bJ?D<S
s:{x} then	d@EL];
s:{x} through	DMANGf
s:{x} ticket	AI@NGk
s:{x} to	26rNa3
s:{x} tuesday	*EIK3x
s:{x} u	:;9<]^
s:{x} uhr	4:d>S@
s:{x} und	LE5EPf
s:{x} until	ALlKE6
s:{x} valid	>FrF@5
s:{x} vencimiento	F:WIFP
s:{x} vertragsende	FEl>C7
s:{x} votre	<CUAYM
s:{x} we	a8LL?J
s:{x} we'll	]2/CbE
s:{x} we're	QICM>]
s:{x} wij	JIFHDb
s:{x} y	K>3@^R
s:{x} you	aBJUEG
s:{x} your	G9>Ea[
s:{x} zum	aLJHFG
s:{x} {x}	En%<LS
s:{x} ¤	[?7SLN
s:{x} à	AJh?4C
s:{x} ⏎	<IG?Z]
s:¤ !	;I>K8n
s:¤ .	gJ>K+L
s:¤ :	Wl7W?+
s:¤ a	PaIH,P
s:¤ and	^M0IVD
s:¤ are	]ITJ=H
s:¤ at	ZH?MDO
s:¤ au	>@EJLe
s:¤ back	2HEI:p
s:¤ before	fI@II@
s:¤ bezahlt	BECNMc
s:¤ bis	jE?2BC
s:¤ bitte	eLJIG>
s:¤ cad	AGGLMd
s:¤ cash	7DZLFZ
s:¤ charg	97FKNl
s:¤ chèque	=MOPOc
s:¤ clear	BJIOKb
s:¤ come	Ja2IHQ
s:¤ con	hC;J?B
s:¤ das	BAC<Gj
s:¤ del	UIH:CU
s:¤ deposit	UKHI=S
s:¤ der	@KDJFa
s:¤ die	TK:CDZ
s:¤ due	HC9K;c
s:¤ each	]R<G:I
s:¤ el	LY4AWN
s:¤ en	KaaLK3
s:¤ entro	a^E?>.
s:¤ er	h9ILF?
s:¤ est	9H;LMn
s:¤ excl	2a?KNR
s:¤ for	X>)QIX
s:¤ from	Pc7??F
s:¤ fällig	^.1L<M
s:¤ fälligkeit	[>CLFK
s:¤ goes	NN:LJY
s:¤ has	aEAG6P
s:¤ if	cF@S2H
s:¤ il	^HEVG>
s:¤ in	W=/DZP
s:¤ is	^U7F5M
s:¤ iva	-VeBCI
s:¤ la	FL:P2a
s:¤ last	DJFKIa
s:¤ le	SaI8>F
s:¤ leav	X_HLL;
s:¤ lieferung	fGGON<
s:¤ mes	<cLDAG
s:¤ mois	;UER@T
s:¤ must	hJHZ=*
s:¤ niet	ZKD=JK
s:¤ no	PI?^CL
s:¤ noch	pG=@@3
s:¤ nous	^B_8@;
s:¤ now	fBDOK<
s:¤ off	=C1JEt
s:¤ one	UF9MKT
s:¤ op	P=;BDY
s:¤ open	hJDI@8
s:¤ or	aKII=L
s:¤ over	YFIK=N
s:¤ payable	F?bKKU
s:¤ per	NW[I@D
s:¤ please	lMMLD6
s:¤ plus	[T5>=N
s:¤ pp	DFIMCc
s:¤ reduc	bOOOO?
s:¤ reward	=JeNN;
s:¤ scadenza	Hc2IKC
s:¤ se	SR=D.S
s:¤ seront	U;FLGU
s:¤ should	OHGL>Z
s:¤ sie	[ECQ<M
s:¤ so	ZMGM@S
s:¤ taken	;3FNLo
s:¤ te	OEEB=Y
s:¤ that	4GJMGn
s:¤ the	F?HMGa
s:¤ this	ZK?J?X
s:¤ through	aJ<I@E
s:¤ to	kELZ*9
s:¤ troi	L8LLL[
s:¤ uiterlijk	jKLMM8
s:¤ until	7D5LFp
s:¤ usd	aGJMLI
s:¤ vencimento	V[=IK4
s:¤ vencimiento	UV"GIS
s:¤ votre	g1@HES
s:¤ vous	jHCSB4
s:¤ want	RDJLa4
s:¤ was	QR8HCT
s:¤ when	aDEH]9
s:¤ which	?V@E:h
s:¤ will	;_EL>U
s:¤ with	RX9KEQ
s:¤ within	QJ:LBY
s:¤ wordt	c:GMKB
s:¤ you	8GRL;j
s:¤ zum	a4aF?B
s:¤ ¤	0R/DDt
s:¤ à	aQC@<E
s:¤ échéance	ZT&JIG
s:¤ ⏎	WRJB/[
s:ª :	WDACY:
s:ª entro	cJJKBB
s:º #	IW?NNY
s:º ⏎	X]7H?=
s:à #	aD5E[K
s:à .	7Df;EM
s:à :	EQIHDa
s:à au	=I:bXG
s:à avant	HAd*?O
s:à de	K?0M@g
s:à du	9KD:Ni
s:à h	HD5;VZ
s:à le	^=RXa7
s:à pour	TF>WVD
s:à terme	FJhJG9
s:à ¤	BV]O:H
s:à à	hI@F^/
s:à ⏎	^K^ME<
s:ça le	aHXIF<
s:è fino	6He6+K
s:è il	V7>B1a
s:è in	dD^Ga*
s:è per	?YNAh8
s:échéance :	>>NJGY
s:échéance {x}	ZP@JII
s:échéance ⏎	Q=[F@G
s:été .	^E<:g7
s:été le	=3-Q>w
s:über #	DG>NJf
s:über ¤	R:^DHH
s:überweisen den	fHII>I
s:übrigen :	HLFIaA
s:द क	ZC?G?M
s:न :	ZC?G?M
s:ल न	ZC?G?M
s:⏎ %	bB2E=M
s:⏎ .	=PT=HV
s:⏎ :	NAL?Qa
s:⏎ a	G[RN<P
s:⏎ ab	HC<LGg
s:⏎ abbuchung	=d?KFA
s:⏎ abonnement	HIcEID
s:⏎ actual	CHXI?Q
s:⏎ after	[>RF=F
s:⏎ agreement	.HSICk
s:⏎ al	D8.A2r
s:⏎ am	BHT?"a
s:⏎ and	E4[?(a
s:⏎ annual	:FSJH^
s:⏎ ante	iKbD23
s:⏎ application	?L>L:j
s:⏎ as	@ECKGk
s:⏎ at	QENH<Y
s:⏎ au	<F598n
s:⏎ aus	LLEJJa
s:⏎ avez	QKV<VF
s:⏎ away	5I8LCs
s:⏎ b	6?uG03
s:⏎ back	>L=IaR
s:⏎ balance	W=;LIZ
s:⏎ bank	faKNI3
s:⏎ be	F;GA4j
s:⏎ before	O?gSA;
s:⏎ begin	>HCK9i
s:⏎ betaaldatum	hBJKK8
s:⏎ betal	I<aKDK
s:⏎ betrag	O]?IDG
s:⏎ between	LMHOEc
s:⏎ bill	GE?LDg
s:⏎ bis	@<XaEL
s:⏎ bitten	bLLJI@
s:⏎ book	YE2KaB
s:⏎ bought	>IFKHh
s:⏎ box	YA8>5a
s:⏎ break	HL?LEg
s:⏎ by	I4f61[
s:⏎ camp	KMFMAc
s:⏎ can	SB:NTV
s:⏎ cancellation	>MD[d5
s:⏎ card	:bPG?I
s:⏎ carte	ICjLG7
s:⏎ certificate	HKaLFD
s:⏎ change	?J>EcE
s:⏎ charg	i<ILL?
s:⏎ charge	8^,FDa
s:⏎ check	/B]A=[
s:⏎ clas	FF:KbG
s:⏎ clear	GJBK@b
s:⏎ clos	'E1GaQ
s:⏎ code	5I/M8w
s:⏎ collect	IfHK=B
s:⏎ come	7I@N?l
s:⏎ committee	VK@M;T
s:⏎ compter	HNHMJa
s:⏎ con	9?UCVV
s:⏎ confirm	<MIN>k
s:⏎ contract	=LKHF]
s:⏎ contrat	YFTC@J
s:⏎ contratto	KKBJFe
s:⏎ contrôle	;HeA_,
s:⏎ court	7I@NDn
s:⏎ cover	=IHKH_
s:⏎ cuota	;a9LES
s:⏎ da	:EADaZ
s:⏎ das	=AQGDb
s:⏎ data	MMFNHa
s:⏎ day	E9P9eH
s:⏎ de	?BUIfJ
s:⏎ deadline	MC?;QU
s:⏎ debit	0iYH>D
s:⏎ del	ICQ=E[
s:⏎ deliveri	DL@MBf
s:⏎ dem	FK8HGf
s:⏎ den	/8%BIq
s:⏎ deposit	L=DLFY
s:⏎ der	W<B@dB
s:⏎ des	6F0FaW
s:⏎ di	472BkF
s:⏎ die	>Ee>8I
s:⏎ disregard	ANOOIa
s:⏎ do	PF:I]H
s:⏎ domain	JKbIFC
s:⏎ draw	EHCNEe
s:⏎ dt	KFJL?[
s:⏎ due	I3]CNQ
s:⏎ e	b/%B3N
s:⏎ eerste	=RUKUJ
s:⏎ effective	DM0MMr
s:⏎ el	A3O=ZQ
s:⏎ en	@VTA4W
s:⏎ end	.FG>Fb
s:⏎ ending	=CQKJX
s:⏎ ends	>DuGA/
s:⏎ even	AIDKJa
s:⏎ expect	cGIM?F
s:⏎ expir	<DREAT
s:⏎ fee	TKHM<S
s:⏎ fino	ENjFF7
s:⏎ first	@@8LCq
s:⏎ for	&8<AUu
s:⏎ form	VLAFd?
s:⏎ fr	=AELh=
s:⏎ from	aDEG<S
s:⏎ für	;A:^FS
s:⏎ go	OJ@NHZ
s:⏎ générale	BH@GLa
s:⏎ haben	?D?K@n
s:⏎ had	DNKNHb
s:⏎ half	^;CH?I
s:⏎ hall	GMJL5m
s:⏎ has	^M5HBM
s:⏎ hasta	fFlA:%
s:⏎ have	aEADJL
s:⏎ hear	INEKCc
s:⏎ held	<MDMIg
s:⏎ hold	[LMJY9
s:⏎ holiday	;KFOLi
s:⏎ home	:JCKEj
s:⏎ hope	BMNNAd
s:⏎ hour	CNJOHe
s:⏎ huur	HGCLGc
s:⏎ i	DFbKH@
s:⏎ if	[EX>T?
s:⏎ il	ZB&;VT
s:⏎ in	@;U7L[
s:⏎ inspection	;@@FX[
s:⏎ invoice	-<DLD|
s:⏎ is	Xa-APN
s:⏎ issu	>L>BDm
s:⏎ ist	KDNGd>
s:⏎ it	JWa:JJ
s:⏎ jusqu'au	FKqDD.
s:⏎ k	<L]MHK
s:⏎ kan	DH;;]T
s:⏎ kr	iMFME8
s:⏎ kündigung	LN@SK[
s:⏎ la	h9+DEN
s:⏎ last	[b@H=@
s:⏎ later	vL9H9*
s:⏎ le	L=F<N]
s:⏎ lease	9AaC>R
s:⏎ leave	UBa=;B
s:⏎ left	JNDNJa
s:⏎ lesson	,BCKaO
s:⏎ let	fMGJT2
s:⏎ licence	DKaJCF
s:⏎ lift	aH?I8K
s:⏎ ligne	GEEMHd
s:⏎ limite	WCR^F4
s:⏎ look	[F>Ja?
s:⏎ límite	iEJCM9
s:⏎ m	@B]ICL
s:⏎ made	EIAL@h
s:⏎ mail	7H9<8o
s:⏎ may	IJHAi<
s:⏎ me	]KBFY>
s:⏎ meet	/C?ICj
s:⏎ membership	AKFFLa
s:⏎ mit	E=?JV^
s:⏎ mo	DIGLFh
s:⏎ monteur	JKILbB
s:⏎ month	CK9JHj
s:⏎ more	gJENAK
s:⏎ mot	;AgJ?G
s:⏎ move	=I<JX]
s:⏎ must	mD94p"
s:⏎ n	[=-JDU
s:⏎ nach	8HSLa@
s:⏎ nd	SaDG>G
s:⏎ need	QHa2,X
s:⏎ neuen	EUaF?F
s:⏎ new	Q:TK7]
s:⏎ next	Tb0Gd6
s:⏎ night	;GaJl0
s:⏎ no	MGO;MY
s:⏎ non	VL?NBZ
s:⏎ not	AJ?F]a
s:⏎ notice	LFA:@f
s:⏎ nr	BG/NGv
s:⏎ number	3N9NFx
s:⏎ nächste	EYGM=V
s:⏎ o	YH9C>]
s:⏎ obra	BG?J;j
s:⏎ of	YCEQ@Y
s:⏎ off	9I7Kab
s:⏎ office	CMJMCj
s:⏎ ohne	QL:DAb
s:⏎ old	CJ;NEk
s:⏎ on	S5D@QX
s:⏎ one	ZG5GUW
s:⏎ online	8FaITU
s:⏎ op	**a<,^
s:⏎ open	:H7H+|
s:⏎ or	LJ<?XP
s:⏎ our	cK?KBC
s:⏎ out	E6SB3a
s:⏎ paid	GH7JGd
s:⏎ part	kHFKH4
s:⏎ partir	FKGMKc
s:⏎ payer	cJEGG>
s:⏎ payment	H"BJDe
s:⏎ pension	DJAOJd
s:⏎ per	;ABa[D
s:⏎ period	?IaFDT
s:⏎ periodo	BLhLE9
s:⏎ plan	>FdH_8
s:⏎ policy	6@gFJC
s:⏎ post	EMIN<h
s:⏎ prepar	:I=KIn
s:⏎ present	KLhOM7
s:⏎ price	T:1IDc
s:⏎ prueba	HKfKH<
s:⏎ próximo	WPa@T2
s:⏎ rate	6@HLKg
s:⏎ reach	tIa<.5
s:⏎ read	aG7K3Y
s:⏎ ready	>IIM[L
s:⏎ receiv	?GJKBh
s:⏎ rechnung	;IMNMg
s:⏎ record	@KaMXE
s:⏎ registration	XF6J@a
s:⏎ reminder	?KFNIe
s:⏎ remit	aMKMJC
s:⏎ renew	<GhAK:
s:⏎ rent	bI@NIE
s:⏎ report	WL@MRJ
s:⏎ request	FJ?=Jg
s:⏎ return	7L@_KU
s:⏎ review	DH<M:k
s:⏎ room	=M=Ni;
s:⏎ runs	EHfIJ?
s:⏎ régler	hKJLI9
s:⏎ saldo	P9DKG[
s:⏎ sale	HMELIb
s:⏎ schedul	7j?HF9
s:⏎ second	]J?KEL
s:⏎ seit	DCELKj
s:⏎ send	:KCKYR
s:⏎ sera	GUHK>^
s:⏎ service	6=_DDN
s:⏎ set	?JFNBh
s:⏎ should	:M@JPc
s:⏎ shut	WJCJ=S
s:⏎ si	>A7?ZT
s:⏎ sie	OJD@Q^
s:⏎ sign	?KTJc@
s:⏎ small	FOHOKc
s:⏎ splatnosti	bF@D?A
s:⏎ start	&G/IKv
s:⏎ statement	>>=L@s
s:⏎ still	VL9LJT
s:⏎ suo	@BMFaP
s:⏎ take	8[=LA_
s:⏎ tax	9L@M6p
s:⏎ technicien	EI?IaN
s:⏎ term	Z?EB;T
s:⏎ th	hFNON;
s:⏎ the	O@Y:YE
s:⏎ this	^@_<D@
s:⏎ through	0ClC>9
s:⏎ thru	AJcJC@
s:⏎ thursday	@LCJ]I
s:⏎ till	8IVJ]G
s:⏎ time	M@7G3l
s:⏎ to	LIB=aU
s:⏎ told	HMCKFe
s:⏎ tot	BGeFHS
s:⏎ total	_<@NNM
s:⏎ transfer	ALJOJf
s:⏎ tuesday	BHDL@j
s:⏎ tuo	<<VD<U
s:⏎ two	eJaMF5
s:⏎ u	V>B>F_
s:⏎ un	XAEA;[
s:⏎ und	3D8G[^
s:⏎ until	GBg?7?
s:⏎ up	]=P;Y@
s:⏎ us	?CFfFK
s:⏎ used	GJAJEc
s:⏎ v	CD<K=o
s:⏎ valable	GM2K>o
s:⏎ valid	?HbH>E
s:⏎ van	BH_M>I
s:⏎ vencimiento	j<VKH2
s:⏎ vertrag	ML8KLj
s:⏎ via	;]EGaD
s:⏎ visa	MMhOO9
s:⏎ vom	BEbJFE
s:⏎ vous	]F@@1d
s:⏎ was	8K=MDt
s:⏎ wasser	GD>JHh
s:⏎ we	iAYDH?
s:⏎ week	VC.H_I
s:⏎ were	UM8ME[
s:⏎ will	4e.F.m
s:⏎ wird	:=<G<p
s:⏎ with	_;.F[D
s:⏎ work	[I[L<D
s:⏎ wrote	CLGOLd
s:⏎ x	BLCNGf
s:⏎ y	>BSG]K
s:⏎ year	fC*@5a
s:⏎ year's	TJ9NLg
s:⏎ yearly	85MFIk
s:⏎ yes	@J9G8m
s:⏎ you	4D&Gba
s:⏎ you're	CN=Iq0
s:⏎ your	9WM;fA
s:⏎ zahlen	dNNLLA
s:⏎ zahlung	CJJMJa
s:⏎ {x}	_WV?6C
s:⏎ ¤	gJ=E?E
s:⏎ ª	Z8@J?W
s:⏎ º	Va=H?5
s:⏎ à	X@4E0j
s:⏎ म	DLLMKa
t:! ! ⏎	TC6EbD
t:! ¤ #	Oa=I:O
t:! ⏎ #	6F;LfF
t:! ⏎ je	GHaIa5
t:! ⏎ your	:I]LQO
t:# ! ⏎	DL?N;m
t:# # #	P?FX8b
t:# # .	FZR>TJ
t:# # :	BFIM8l
t:# # band	JO@NOd
t:# # bill	9LJNNl
t:# # date	DNLOOa
t:# # datum	CMJNJc
t:# # del	<I:LEs
t:# # emitida	@JHLLb
t:# # f	aJ=E;L
t:# # m	RANG@V
t:# # on	Ve1F9K
t:# # r	:HWJIS
t:# # tb	?HJMNb
t:# # uhr	AKCJEg
t:# # van	:HHNNg
t:# # will	@J_ONE
t:# # {x}	a-LF7K
t:# # ¤	R:5D>a
t:# # º	2G?KDq
t:# # ⏎	H?WD7d
t:# % #	dJ]KC8
t:# % .	-LcH?I
t:# % auf	EN7IEh
t:# % by	bOMOL>
t:# % fixed	=M^MIK
t:# % off	5B-E6~
t:# % on	JHVH<T
t:# % p	L>aB?E
t:# % penalty	CKFLGd
t:# % receiv	aOPOP@
t:# % skonto	oMHLJ1
t:# % to	cOFL@L
t:# % ¤	YG]KN<
t:# % à	lJMOO4
t:# % ⏎	H7aE9I
t:# . bis	7F2K_]
t:# . could	=LGLWa
t:# . date	:FMH<k
t:# . de	Sba@96
t:# . deposit	aOPPP?
t:# . due	dDFK5D
t:# . if	YMFHb3
t:# . it	W=LLGT
t:# . kindly	eMLK>@
t:# . kun	IIEHa@
t:# . mahnung	>FEMDe
t:# . next	S??I8Z
t:# . og	AE;HP^
t:# . please	PJ;Od*
t:# . quartal	?IGMFh
t:# . rate	~03HH"
t:# . termine	CMDAn2
t:# . the	YW.B5U
t:# . we	aFBL:J
t:# . you	EC4d9W
t:# . your	5FQI<d
t:# . {x}	V]VLC9
t:# . ⏎	K<C=ZX
t:# : #	H;ZQSH
t:# : {x}	3N<gj0
t:# : ¤	fA9JDD
t:# : ⏎	eX9JEA
t:# a #	*R[CZD
t:# a .	8CjKA<
t:# a head	hH=I@D
t:# a iss	@KSMIU
t:# a m	<EhA]8
t:# a month	8Rae4E
t:# a week	ZU4D;O
t:# a year	>^SJJE
t:# a ⏎	>HTKRR
t:# abc #	3CfG?A
t:# am .	<[DM[N
t:# am to	CMYN^@
t:# am {x}	^F9E<[
t:# and #	?H9FXa
t:# and we'll	H97L_X
t:# ante del	jH3J4>
t:# at the	WE>IaE
t:# b #	GN=MaI
t:# b .	RGkLC4
t:# b :	BGBGg9
t:# b exp	DLgMI;
t:# b ⏎	BIEK;i
t:# bill period	AMeLL=
t:# bis #	2I2CJw
t:# by direct	DkKNJ.
t:# by friday	nMJNL:
t:# by {x}	6VIFQe
t:# c #	4J?L8y
t:# c ⏎	AE?KeB
t:# cad account	CHKMNb
t:# can be	PMdLI4
t:# come off	SZ7HEN
t:# come out	^Q=NLB
t:# current month	FGDLLd
t:# d #	?IXHGR
t:# date :	5K>MEt
t:# date of	BNDONf
t:# datum {x}	@IALEe
t:# days so	bL:MEK
t:# days that	DMZJY@
t:# days ⏎	YKIL=V
t:# de #	U?DLLU
t:# de la	AG9E:q
t:# delinquent after	bFKON@
t:# desde el	@HAIBg
t:# due date	~J?M7"
t:# due {x}	LF8MJa
t:# e #	]G;LFJ
t:# e termijn	N=EMIV
t:# each .	oKBI=7
t:# each on	l5INK:
t:# each payable	]NNNN>
t:# emitida el	@JHLLb
t:# entro il	rABF?9
t:# er pago	J[OOO:
t:# er versement	BCKNNa
t:# eur .	T1AGFa
t:# eur bis	;TDJFa
t:# eur ⏎	lN(7*=
t:# euro .	k;M/:C
t:# euro è	g?FLF@
t:# euro ⏎	XeCH@7
t:# excl .	2a?KNR
t:# f #	ENCNHf
t:# fino al	>L<KAk
t:# for #	K=5G5p
t:# for the	aL+T*V
t:# for your	M:7IH^
t:# for ¤	2LILLo
t:# from you	nJ=>F8
t:# from your	iHUA>7
t:# gb ⏎	CK;LKh
t:# giorni dalla	BJGMIe
t:# giorni di	ZISI>P
t:# goes out	aK=MLL
t:# h #	KB>?He
t:# h .	;H>IZ[
t:# h ⏎	<IZL8a
t:# has not	aOOOM@
t:# hrs .	LKAMGb
t:# if you	3I<E3t
t:# in #	p;FLE8
t:# in the	BGFL=e
t:# is due	~:6L60
t:# is on	[HAM@O
t:# is paid	fM?MM?
t:# is to	aJ=H7H
t:# k #	<K6M=s
t:# k ⏎	VF2KCa
t:# kg ⏎	;EUMFZ
t:# km h	>JWM=]
t:# kr by	iMFME8
t:# kr ⏎	}7"D1%
t:# ksh #	jF=LL8
t:# l ⏎	IMFNNa
t:# last date	aJ7Md,
t:# m ⏎	<J:LEn
t:# mesi ⏎	8<eG@K
t:# mile ⏎	>H]M?P
t:# mo {x}	EIHMHg
t:# mois ⏎	:Z]A<E
t:# monate ⏎	7XaF@<
t:# month .	:INI^F
t:# month commenc	3E[IGP
t:# month ⏎	3F_JGY
t:# more due	iKLON8
t:# must be	bH;B6L
t:# must reach	WMG[81
t:# n .	]D9IGG
t:# nd half	[TGK?C
t:# nd instalment	<FNNNf
t:# nd part	Z>CHEL
t:# nd payment	ChNOO2
t:# no later	bJB?BI
t:# of #	dQLC3?
t:# of your	Y@HJ<N
t:# off a	AK<KFe
t:# off when	JNBONa
t:# on or	[];E]/
t:# on the	a3FLAV
t:# on your	1XaLDZ
t:# on {x}	SePCP<
t:# op {x}	T'CJJU
t:# p m	O@5_WK
t:# p per	:FcKJT
t:# pax s	DMJNCj
t:# payable by	DJaHIX
t:# payment of	w8KNL+
t:# per child	bKDDS8
t:# per maand	6R@O>a
t:# per person	>FDL9m
t:# pm .	J>7KCd
t:# pm ⏎	5CaHQG
t:# pound .	eIBMB:
t:# r #	5JNLMc
t:# rd part	UG?KFT
t:# reach us	GKFIDa
t:# receiv on	>NOONd
t:# reward expir	=JeNN;
t:# rue des	aMWMD@
t:# scaduta il	@JKONa
t:# server #	CHLNOa
t:# shall be	;VELFb
t:# should be	hJ=LR7
t:# st of	iKLON8
t:# st part	P@GKHT
t:# st payment	<jOOO7
t:# t #	4GbKJQ
t:# te betalen	jF]MM+
t:# teruggaaf aan	2HMMNn
t:# th and	_C<NTD
t:# th ave	aN_LI9
t:# th instalment	gFKNL@
t:# th of	3dGNIN
t:# to #	,="Bea
t:# to be	h:3H5F
t:# to the	pJJM;5
t:# to your	/C@d@Y
t:# to ¤	2XaIHF
t:# total ¤	8KNONi
t:# uhr .	MHU>WL
t:# uhr ⏎	ELaL8H
t:# uiterlijk {x}	iGDIB;
t:# up to	kMALD6
t:# usd ¤	CHKMNb
t:# v #	BORI@[
t:# vom {x}	FMHNIb
t:# will be	N^PJ1G
t:# will go	JbEMKH
t:# will leave	2MFKN_
t:# with the	^YKNL8
t:# within #	eM;MEA
t:# word ⏎	+JAKt4
t:# x #	R:N@/a
t:# x ¤	BGaLIM
t:# year .	=JYIFY
t:# zählerstand abgelesen	IK>KHc
t:# {x} #	Q9*I<a
t:# {x} pagato	;JJOOf
t:# {x} {x}	/(_D8a
t:# {x} ¤	ED?NMa
t:# {x} ⏎	FWfBOA
t:# ¤ #	D>_R:Z
t:# ¤ .	aE<X"R
t:# ¤ :	V[HLH>
t:# ¤ a	Q>@K@Z
t:# ¤ am	nN@JJ*
t:# ¤ ante	UIH:CU
t:# ¤ au	ZJA?BO
t:# ¤ avant	^FA<EJ
t:# ¤ bei	fGGON<
t:# ¤ bis	SC[C<I
t:# ¤ chacun	?jDIE9
t:# ¤ con	8HcIMM
t:# ¤ fällig	fAFNJ@
t:# ¤ für	:D8IIl
t:# ¤ hasta	XDEE^@
t:# ¤ ist	e@=GEC
t:# ¤ jeweil	aZEKF5
t:# ¤ jusqu'au	mJDNN5
t:# ¤ le	^-8[:K
t:# ¤ par	9XEQ?S
t:# ¤ pour	Z>GLIN
t:# ¤ que	;KHJDe
t:# ¤ se	RR>^;C
t:# ¤ sera	<_AHGO
t:# ¤ si	Ea:ca/
t:# ¤ ttc	5MX@9[
t:# ¤ vous	;EKMLe
t:# ¤ wird	4[CGIV
t:# ¤ à	_?DJ<L
t:# ¤ ⏎	[Z,5/V
t:# ª rata	cJJKBB
t:# º b	XG2J<a
t:# ⏎ #	NQQD8R
t:# ⏎ account	X_BNL=
t:# ⏎ bill	?K6KKo
t:# ⏎ bitte	bOONMB
t:# ⏎ by	fC;F7A
t:# ⏎ charg	6ADMLl
t:# ⏎ clos	1GBM_Q
t:# ⏎ dagteken	CKBMFh
t:# ⏎ data	BE@KBi
t:# ⏎ date	QD8G?d
t:# ⏎ datum	ALELGl
t:# ⏎ de	CV=MFW
t:# ⏎ debit	JcBJB6
t:# ⏎ delinquent	fKCMM8
t:# ⏎ deposit	:IGMJj
t:# ⏎ die	<KKNKc
t:# ⏎ direct	4NLMJ^
t:# ⏎ due	TO3CNP
t:# ⏎ effective	@H;MLm
t:# ⏎ expir	=HAGIb
t:# ⏎ fee	aSDLK:
t:# ⏎ final	kH^MK.
t:# ⏎ first	Pc:I>D
t:# ⏎ gas	IMFOIb
t:# ⏎ good	;JYKIM
t:# ⏎ half	@COONd
t:# ⏎ if	FKHJCa
t:# ⏎ in	UH^J=E
t:# ⏎ instalment	oCOOO2
t:# ⏎ last	P=PAZJ
t:# ⏎ net	.BDGAv
t:# ⏎ new	jEJNH8
t:# ⏎ next	>LWG4a
t:# ⏎ paid	"C3LK~
t:# ⏎ patiënt	INHOJa
t:# ⏎ pay	}F>GI+
t:# ⏎ payable	N?EHHW
t:# ⏎ payment	LRCF@X
t:# ⏎ period	:FRGIX
t:# ⏎ periodo	^L4KHL
t:# ⏎ please	PG[V1Q
t:# ⏎ print	GNHOHd
t:# ⏎ prossimo	9cCDU<
t:# ⏎ receipt	DMHOLd
t:# ⏎ refund	EMJNKa
t:# ⏎ settlement	aFGNNA
t:# ⏎ statement	EMIONd
t:# ⏎ term	WF^J@C
t:# ⏎ the	IUGH:[
t:# ⏎ this	bIBKGM
t:# ⏎ to	WEPB5Q
t:# ⏎ total	a]GIH9
t:# ⏎ use	;HYG7V
t:# ⏎ valid	9DGHDa
t:# ⏎ we	]O5?3Q
t:# ⏎ we'll	%oFHBR
t:# ⏎ you	HJ2E_T
t:# ⏎ your	WP=H@a
t:# ⏎ zahlbar	sL@ID/
t:# ⏎ {x}	Y*#B2a
t:# ⏎ ¤	_?FKKI
t:% # #	COFOJe
t:% . ⏎	CLDNKb
t:% off on	INEOHb
t:% off ⏎	HMDNEd
t:% p .	@C[EDL
t:% receiv with	aOPOP@
t:% ¤ #	YG]KN<
t:. # #	(AWI?j
t:. # .	McMD;B
t:. # :	RE9J8^
t:. # del	:K;KDp
t:. # for	JE@I?a
t:. # is	gMRMD9
t:. # last	pLEN84
t:. # per	[E>N@M
t:. # shall	1YJMJf
t:. # toward	/I@MX_
t:. # up	eNGNG=
t:. # {x}	2b?LD_
t:. # ¤	dQR;9@
t:. # ⏎	M<YQ*X
t:. . .	@JWMLQ
t:. a .	>BZDBN
t:. ab dem	EC>JGj
t:. bitte überweisen	dBHG;C
t:. box #	GL>KIe
t:. can you	_MaH88
t:. cerrado el	KJAKDa
t:. chf #	6D=MLl
t:. could you	gJ:AJ?
t:. das geld	O?C>H]
t:. date amount	_@HMKE
t:. de eerste	^]PB8:
t:. de huur	ZYRKJ:
t:. de nota	LMKMDb
t:. de wit	UFaKLB
t:. deposit of	aOPPP?
t:. die übrigen	HLFIaA
t:. el último	9Y9a=N
t:. er ist	d8>A<X
t:. i'm away	FLALEe
t:. if it	TM<DMR
t:. if we	IH[[U=
t:. if you	DEHYc@
t:. if you'd	AMFeI?
t:. il suo	BLcB^3
t:. it is	EIXI7Q
t:. it runs	BLcML?
t:. it should	>NHMBd
t:. it was	DNcMHF
t:. it will	7CRIEU
t:. it'll be	-d<KYE
t:. kun je	IIEHa@
t:. la próxima	<bEI_4
t:. maak het	iF@E@6
t:. me li	ZKGGZ=
t:. merci de	fKCCT5
t:. no .	;KbLKC
t:. og link	HKALaH
t:. og recht	EHDK:l
t:. opzeggen kan	JJP^:<
t:. pay by	aMGHU,
t:. please pay	hKeLG,
t:. pringle born	JM@NNc
t:. rate #	y76JI+
t:. se non	ZK9SS>
t:. si no	aJPSV+
t:. sie können	FMC?T[
t:. soc .	KGFNMa
t:. tell us	GLH2p;
t:. termine ⏎	BHDJaG
t:. the current	JNmMI2
t:. the first	(_CLD]
t:. the insurer	7JfNKF
t:. the last	JAbHZ<
t:. the new	6adK<A
t:. the next	H[4I.b
t:. the other	lMFMB6
t:. the ¤	BYAK<^
t:. there is	bN>NJO
t:. to avoid	3L>_<l
t:. tu peux	cKDF@B
t:. u kunt	ELa8MP
t:. unles you	@NHWYH
t:. use it	BGaK9K
t:. vencimiento :	K=aG>G
t:. vous pouvez	:JSZU3
t:. we don't	aEJMKE
t:. we have	W<YCa5
t:. we hebben	ABHKGf
t:. we must	YM@^;@
t:. we need	LJBbO8
t:. we will	O6FEAf
t:. wir bitten	aGFHW=
t:. wir buchen	1bHJIG
t:. wir würden	EILKKa
t:. wir zahlen	BIMNNa
t:. wir überweisen	0CLMKp
t:. would you	fNDL>;
t:. y el	?E>FbH
t:. you are	TMRE>T
t:. you have	KJQhC7
t:. you may	6LZC9e
t:. you must	3Ko4L4
t:. you need	XK9GLP
t:. you owe	cNFMA@
t:. you will	?GTLIV
t:. you'll have	5KSI=h
t:. your is	>KeOEK
t:. your next	?A=JPc
t:. your policy	NOhNN9
t:. your share	I@JNM[
t:. {x} ⏎	PaMB@B
t:. ¤ #	d]AB9?
t:. ⏎ #	SRaDa9
t:. ⏎ a	=IDL>l
t:. ⏎ am	+V(>Ra
t:. ⏎ bitte	FJ2:t,
t:. ⏎ bolletta	HLKNLa
t:. ⏎ call	DL>J=j
t:. ⏎ can	QNDDc7
t:. ⏎ could	dNIMA?
t:. ⏎ da	HEBH?i
t:. ⏎ das	B<>A?q
t:. ⏎ date	TEOT1U
t:. ⏎ dated	@IJNDg
t:. ⏎ de	V5_>U@
t:. ⏎ deposit	]LOM?F
t:. ⏎ der	KR@BWR
t:. ⏎ die	DKW;7_
t:. ⏎ due	MFDL'g
t:. ⏎ el	P,RRaF
t:. ⏎ en	_CDH=U
t:. ⏎ exam	^JFN=J
t:. ⏎ fait	ILCMAf
t:. ⏎ fibre	GKHNLb
t:. ⏎ first	N,;H]S
t:. ⏎ from	9HHNKn
t:. ⏎ half	:KLOBk
t:. ⏎ het	6<NB8m
t:. ⏎ i	X>3G:V
t:. ⏎ if	dD?ITB
t:. ⏎ ihr	<EmG8<
t:. ⏎ ihre	3MYCRQ
t:. ⏎ il	U;TUU?
t:. ⏎ in	WIBL:X
t:. ⏎ l'assemblea	HIGJi8
t:. ⏎ la	.PU59f
t:. ⏎ las	DF=HJa
t:. ⏎ last	?G6GTe
t:. ⏎ le	T6J;WQ
t:. ⏎ les	BD;E8k
t:. ⏎ mail	GJ:H@k
t:. ⏎ new	CGIODl
t:. ⏎ next	[5SD"X
t:. ⏎ no	@KEK<k
t:. ⏎ nos	HG>I@j
t:. ⏎ office	<K@H6n
t:. ⏎ on	UA^>4I
t:. ⏎ op	;<2Fl@
t:. ⏎ order	<HCMAk
t:. ⏎ pas	EMCKBe
t:. ⏎ pay	eF>JDH
t:. ⏎ send	WNIL^9
t:. ⏎ si	0@FVeA
t:. ⏎ sie	ZG;D?T
t:. ⏎ sign	ALAK9j
t:. ⏎ su	V;nF@0
t:. ⏎ tell	KOK>eC
t:. ⏎ the	iM8B>L
t:. ⏎ this	aH6LAL
t:. ⏎ tip	MKGOGa
t:. ⏎ to	ML@:m9
t:. ⏎ tu	DSdKF;
t:. ⏎ unles	gLCDF<
t:. ⏎ uw	VF[D7M
t:. ⏎ votre	7MaBXI
t:. ⏎ vous	XGN8[C
t:. ⏎ we	cZ-?Q@
t:. ⏎ we'll	Jg9KV@
t:. ⏎ wij	aJVD;F
t:. ⏎ you	TG"8Xa
t:. ⏎ your	1IPHGb
t:. ⏎ {x}	@FTLBW
t:. ⏎ ¤	0<EL@w
t:. ⏎ à	aLPH4V
t:. ⏎ übrigen	EHCL=h
t:: # #	;9<E.y
t:: # %	KAOF<X
t:: # :	9L3J<v
t:: # a	>HYC?U
t:: # am	HGiIO9
t:: # days	cEYKB)
t:: # eur	oR<H;2
t:: # euro	bE:H>K
t:: # hrs	;F[HZF
t:: # month	YCGF9Z
t:: # on	M<ZG<M
t:: # p	CGOa:E
t:: # pm	9CaHIL
t:: # to	PO=OKa
t:: # uhr	FH5K1r
t:: # year	7EkJD<
t:: # ¤	Ta18EP
t:: # ⏎	O2I<K^
t:: c #	:M;NIq
t:: cs #	GNJNJa
t:: de #	@H@N@e
t:: del {x}	bH_H?8
t:: du {x}	:VkK@9
t:: from #	BBcMMB
t:: from {x}	MOiNM7
t:: invoice #	@NOOLb
t:: m .	@C^IWD
t:: we're clos	GOaOLA
t:: {x} #	IB^C(Z
t:: {x} .	3B3JMn
t:: {x} bis	7@LQ:a
t:: {x} date	kKTL?6
t:: {x} to	2IVI9T
t:: {x} {x}	4J"]Fo
t:: {x} ¤	K@JNLY
t:: {x} ⏎	o?CW:?
t:: ¤ #	YUQL5H
t:: ⏎ #	aa5F<8
t:: ⏎ el	X;MCPN
t:: ⏎ en	RG@H3d
t:: ⏎ la	>CEHO_
t:: ⏎ le	<G7JBn
t:: ⏎ su	AG]I>P
t:: ⏎ the	MOGOIa
t:: ⏎ {x}	yUDC<)
t:: ⏎ ¤	c]:IE2
t:? dan moet	?MBT0]
t:? laat het	DJUSQ9
t:a # abc	=F[KFI
t:a # zone	JNGOHb
t:a # ¤	2VRM?Z
t:a # ⏎	=C9LIo
t:a . ⏎	48[@9T
t:a c #	KIGL=b
t:a cheque for	5KLLFk
t:a copy of	>N>Lk;
t:a fine of	eOEJF?
t:a m .	9E^B]B
t:a month .	?AYT<Z
t:a más tardar	Y:-^AK
t:a new one	[H>S@O
t:a partir del	BETF?a
t:a second payment	aLOOO?
t:a week ⏎	;H<IBk
t:a year .	>DEY5e
t:a ¤ #	NF<D6c
t:aan m .	2HMMNn
t:ab am {x}	<aKLKE
t:abc # {x}	8EmJD6
t:abgabeart zeitraum betrag	AJAMEk
t:abrechnungszeitraum {x} bis	DKAKKf
t:academic year #	XD<ILL
t:account # #	9=BMMn
t:account : #	@GCMLh
t:account balance :	~E?KA%
t:account ending #	=a9LA[
t:account for #	hMLOJ>
t:account for the	Z@>MKW
t:account number :	?OKOMf
t:account on or	U;CZDW
t:account on {x}	L/HMLi
t:account statement ⏎	GH7LEq
t:account up to	aNALDN
t:account ¤ #	aELLBG
t:ach deposit ¤	;KOOPe
t:addebito {x} ⏎	ESNC?U
t:added to your	ZJ>K>N
t:addres : #	]J8L?T
t:after {x} .	SITI:a
t:again on {x}	DNHN>h
t:agm on {x}	<LBJZR
t:agreement come to	MOfNL:
t:agreement is made	FL<LIg
t:agreement sign :	LNBNGb
t:agreement you sign	LH@NM]
t:agreement ⏎ this	KMBMLa
t:al mes .	>YNFBV
t:al più tardi	UB;^?K
t:al vier jaar	KKFLBe
t:al {x} .	^9@WGM
t:al {x} ⏎	4G^R<R
t:alle ore #	ILdLFA
t:alle sech monate	CL6J=l
t:am . ⏎	?L<N][
t:am : {x}	6>0J:s
t:am {x} .	.?J8W^
t:am {x} und	_?EB:T
t:am {x} {x}	aTEHDD
t:am {x} ⏎	[3mC34
t:am ⏎ {x}	XZGMI>
t:amount due #	9LJN@h
t:amount due :	=[FL,c
t:amount due ¤	u>JLA0
t:amount rs #	AMDNIa
t:amount to pay	lEJOM4
t:amount will be	9AKNLi
t:amount ¤ #	XHVC<L
t:amount ⏎ #	c5DKIB
t:amount ⏎ {x}	4GKNIn
t:an end on	6JaIEL
t:ancora fino al	?JY>YD
t:and come to	NOeNN;
t:and ends on	HLaMKB
t:and fit bathroom	gNPON:
t:and no later	iMX@=1
t:and open again	MOLOEa
t:and reopen on	BLEMaG
t:and send it	<NGMf>
t:and should be	UK8I7f
t:and the first	V^@NLA
t:and the last	aVRMD<
t:and will be	3Y2MFq
t:and {x} .	=A;CIh
t:and {x} ⏎	=I?L:m
t:and ¤ #	b[MJ>;
t:anno in corso	ELdKH?
t:annual general meet	=J@LXS
t:annual meet :	HLJN:g
t:ante de que	bH>]E;
t:ante del {x}	Q:g:P:
t:appointment is on	KMFGi9
t:approv ¤ #	5IDNLj
t:apt # ⏎	DL?NFh
t:are # days	hLENG=
t:are clos from	NNCNMa
t:are due on	XIHNa7
t:are requir to	VJdE@<
t:are to be	:M>GWd
t:are up on	RMlNF2
t:are ¤ #	]HEH>M
t:arrive à échéance	=Ha>:R
t:art . #	7QG[YH
t:as follow :	oEKNK4
t:as you asked	_>=HCW
t:ask for a	GK>EaI
t:ask for the	aIHL=G
t:ask us to	@NHLcA
t:ask you to	WNaKF2
t:asked for by	FNILAa
t:assessment is payable	aMNOP?
t:at # #	1HX^CN
t:at # %	aGQKEF
t:at # .	8H1??s
t:at # :	UH]?O;
t:at # am	[IPK/M
t:at # on	5H;N;o
t:at midnight on	0J^JIK
t:at no charge	?KBJYZ
t:at noon on	]IXG8E
t:at the agm	>NINJh
t:at the corn	ANJOHc
t:at the desk	FEOS5a
t:at the latest	eIAK9D
t:at the office	LL?DYR
t:at your home	PMAMJa
t:at ¤ #	i@5WA?
t:au lieu de	;dBHJF
t:au plus tard	T>FQNO
t:au {x} .	8TTH_A
t:au {x} ⏎	;_GI?N
t:auf # ¤	dGCUM7
t:auf ihr konto	6A?KCo
t:auf unserem konto	sCAFK.
t:aura lieu le	BdBIV?
t:ausgestellt am :	HM@N?h
t:auszug aus den	LLFJJa
t:automatically . ⏎	aEJMKE
t:aux adult handicapé	B<b@:D
t:avant le {x}	LBWI;X
t:años . ⏎	<@JH[M
t:b # #	XH>LIS
t:b # ⏎	@M=NIm
t:b a #	GHCLHd
t:baby is due	8IAMMa
t:back . ⏎	ILCMBa
t:back on your	LE@L=^
t:back on {x}	ALGMAe
t:back to the	>JRJPU
t:back to you	6K@K@o
t:back to your	;IVNCZ
t:balance # ⏎	FF.JFp
t:balance : ¤	[?UI;I
t:balance ¤ #	D1KFQd
t:bank account by	:FHK>l
t:bank will be	a=:Ib5
t:basta una telefonata	B<ZWAA
t:bathroom ¤ #	gNPON:
t:be able to	UL]C9F
t:be at the	;KAN[X
t:be back on	ELFO>e
t:be charg to	LcQG@>
t:be clos for	@L5NFm
t:be collect on	;e?MKD
t:be credit to	aF?L>O
t:be debit on	W.8MIa
t:be done by	MM2IaQ
t:be finish by	:M0M<r
t:be hand in	ML?Ef/
t:be in by	OK:F?a
t:be in our	gK<V6@
t:be in the	cI@G1R
t:be in your	<@PE5g
t:be lodg by	@KELh8
t:be out of	8HQJ>_
t:be paid by	FHJJCa
t:be paid in	oKFMI2
t:be paid no	dNMLK@
t:be paid on	hE+IHE
t:be post to	=LZK6Z
t:be receiv by	dNCDQ7
t:be shut on	DMEPNd
t:be shut to	GMBOHf
t:be taken on	U_DMF@
t:be used until	HNkLD3
t:be with the	7K?D^T
t:be with us	XI7a4E
t:be with you	0I6HGv
t:bedrag van ¤	[5KNMP
t:been payable by	BOONLa
t:before it ends	CObAFH
t:before we close	PL>]S=
t:before {x} .	,DPJGm
t:before {x} whether	ELcLM@
t:begin on :	?J3KgG
t:begin on {x}	MM_GW<
t:begin {x} ⏎	LMiM?<
t:bei lieferung am	fGGON<
t:bei zahlung bis	dMLMM7
t:beitrag für den	aKHNMB
t:beitrag von #	V:@XJS
t:beitragsrechnung zur kraftfahrtversicherung	bEEICF
t:beste klant ⏎	A=FLEi
t:beste ouder ⏎	>F=Ir/
t:betalen ¤ #	aKKJK>
t:betrag bis spätesten	]JHL@G
t:betrag statu ⏎	aFKMMA
t:betrag von #	aKILJ?
t:betrag von ihrem	?^OOOF
t:between # and	CKFOEb
t:between {x} and	:EMKO_
t:bill date :	NI9JAb
t:bill date {x}	sL=M@4
t:bill no .	/KBMKt
t:bill period :	DM9MLo
t:bill period from	NOCOOa
t:bill period {x}	[>bJH<
t:bill ¤ #	Q>HLaJ
t:bill ⏎ bill	DNIONb
t:birth : {x}	LOBOGe
t:bis # uhr	:K9EUa
t:bis zum {x}	X;P>ZD
t:bis {x} .	1YVGVH
t:bis {x} ⏎	([WM>]
t:bitte bis zum	UF7WX8
t:bitte überweisen sie	n=EF:;
t:bloccato fino al	>Q:GBj
t:bolletta n .	BK@NJh
t:bond matur on	<IaEVH
t:book . ⏎	aKJL9H
t:book for {x}	aLFO[<
t:born : {x}	HMFNCd
t:born {x} ⏎	@G5I[U
t:bought {x} ⏎	<HiI>;
t:bring it on	;JFMaS
t:buchen den betrag	?^OOOF
t:buchen ihn ab	;aKLKD
t:buchen wir am	[UBJJ5
t:by # am	5GQGcA
t:by # pm	VG1Y[=
t:by bank transfer	<JGLGe
t:by card on	GM>NOg
t:by card ⏎	=JeNN;
t:by close of	[J4HFP
t:by direct debit	'd?I;X
t:by you on	oIEMF2
t:by your bank	HHDMKc
t:by {x} .	"HU?Ns
t:by {x} ;	QLFN5a
t:by {x} and	XG8GVJ
t:by {x} your	FJ;@Kj
t:by {x} {x}	]K?KDJ
t:by {x} ¤	eKKMJ<
t:by {x} ⏎	6>RBFk
t:by ¤ #	AIGOGf
t:c # #	XI4LDQ
t:c # ⏎	GJFMGh
t:c ⏎ your	JFLNf6
t:cad account :	CHKMNb
t:caduff geb .	JJ?KHe
t:call us by	9MGV[=
t:came in on	3LFMHq
t:camp cost ¤	aOPPP?
t:can be seen	DMGLAa
t:can be used	2G^F6Y
t:can't make it	YOA;a8
t:cancele ante del	FMAaFC
t:card automatically .	aEJMKE
t:card on file	]a@HG0
t:card on {x}	?UNV;X
t:card will be	c[;LK:
t:card ¤ #	O=UI@U
t:card ⏎ your	=JeNN;
t:cargará en su	a>IHFQ
t:cargo a tarjeta	7PV[>L
t:carol by candlelight	CLBG;g
t:cash or card	PI=J=a
t:ce lo dica	@J4R[G
t:certificate for your	JNeNK=
t:certify that the	=JXMG[
t:chang our term	DL?MJe
t:charg to your	3YSH@P
t:charg ¤ #	Kc>aA2
t:charge . ⏎	>K8LFj
t:charge card automatically	aEJMKE
t:charge for the	dF=J^7
t:charge of #	WI=EFX
t:charge of ¤	P@KMLV
t:charge ⏎ pay	kOPPP6
t:check out room	@HCM>i
t:check will be	:LCGEi
t:check ¤ #	=JKNNa
t:cheque no .	BMHNLb
t:chf # each	]NNNN>
t:chf # ⏎	acL646
t:chiuso dal {x}	MNDMHd
t:chèque n #	=MOPOc
t:cimitero chiude alle	DK>L?i
t:client # #	XK=MKP
t:clos : #	ANHODj
t:clos from {x}	EN>NCm
t:clos on {x}	?NEL]a
t:close of busines	TFQF@M
t:collect ¤ #	U[?KKA
t:come in on	<KANCi
t:come off the	5GjH?B
t:come off your	]a5E?E
t:come out of	Sa<NIB
t:come out on	^?GLAH
t:come to a	<KXL?Q
t:come to an	>IPJDW
t:come to its	7IdG9G
t:comme suit :	CDDMGb
t:commenc on {x}	DKnNL2
t:como muy tarde	Q9Qa7D
t:confirm that the	=NKNEb
t:consegna cialde :	KKFMEc
t:contract eindigt op	MMYaD;
t:contract ends on	MMR?MR
t:contract price ¤	gE=IN>
t:contrato vence el	NOaNOB
t:cost ¤ #	R=HY8S
t:council tax #	nHBNN8
t:council tax ⏎	dIJON>
t:cover : from	KM2OOp
t:cover start :	KM:NJg
t:cover will stop	@NDNO_
t:credit to your	AFINHd
t:crouch {x} mrs	JKANLc
t:crown court on	INANaD
t:cs # date	AMFNKd
t:cs # ⏎	BMFMBh
t:cuenta de la	^]FJ@7
t:cuota # ¤	CFFJLa
t:current month :	@GDMLg
t:customer name :	MO@NNa
t:cut off on	COKONa
t:d . pringle	JM@NNc
t:d o b	GL5LHn
t:da pagare entro	s@JLE/
t:dal {x} al	W<X=MI
t:dan moet uw	?MBT0]
t:dank für ihre	GHABh=
t:das geld nicht	VGY;KM
t:das wasser wird	DD>I=l
t:date : {x}	?CZE<W
t:date amount ⏎	mfELD'
t:date description charg	AGNMNc
t:date due :	oNKNB1
t:date expiry date	VG>JDO
t:date fees due	P@GIHS
t:date flat garage	bHLOJ?
t:date for payment	iJHMI7
t:date limite de	[E<_H>
t:date next payment	VG>JDO
t:date of birth	HM@MHl
t:date of commencement	CM7MIm
t:date of expiry	8HqHF1
t:date of issue	_E9GBX
t:date of maturity	6K]LHK
t:date of registration	?M3MLs
t:date of service	FNBOMg
t:date of this	4IcBCK
t:date ref detail	DJJNKc
t:date s :	7I]JDL
t:date {x} {x}	ZH<MHR
t:date {x} ⏎	N6NDMW
t:dated as of	INBMLc
t:dated due amount	1KMONo
t:dated {x} .	RL;KCa
t:datum vystavení :	hJCIC:
t:datum {x} ⏎	;H^JCK
t:day . ⏎	WK@LQN
t:day for payment	GF@LAa
t:day new day	AGJK8n
t:day with us	9JXH7[
t:day work :	GL4LDm
t:day {x} ⏎	8IMK5a
t:days . ⏎	THbIM>
t:days of grace	cJIHH4
t:de # %	YK:LIS
t:de # mois	DF^@DK
t:de # ¤	PV;P)T
t:de chf #	h<;FB?
t:de facturación :	EN<MJh
t:de la comunidad	_ZEH>A
t:de la ley	DH:FAl
t:de nacht van	LLHMDc
t:de pago :	RZ:I?N
t:de paiement :	[[GKL=
t:de votre part	NGN_Z5
t:de week van	GKGM>f
t:de ¤ #	aOZ81=
t:dear customer your	:KYNKM
t:dear tenant ⏎	rMLNC.
t:deduct from your	WlFNJ1
t:del # al	4D%Baa
t:del {x} .	2:O@O]
t:del {x} al	YB[>%L
t:del {x} ⏎	[CKI<I
t:den betrag von	GeIMK;
t:den eingang ihrer	GL@ILe
t:den ferien geht	EI>GBf
t:den zeitraum vom	aKHNMB
t:deposit ¤ #	kCFL@;
t:der betrag wird	0]JMJM
t:der vertrag läuft	MOaIMB
t:derrama # #	Zb:MF2
t:derrama para el	jDJHH7
t:des tilleul ⏎	GLPLc@
t:des {x} et	GMJNIc
t:desde el {x}	S7T?0Z
t:detail bill period	NOCOOa
t:detail debit credit	DJJNKc
t:di # euro	b;:E5K
t:di # mesi	BGQ;?_
t:di # ¤	SdADH>
t:di ¤ #	RU7A=]
t:die # ¤	WdDF@<
t:die zweite halbzeit	HLFIaA
t:die übrigen termine	HLFIaA
t:direct debit .	@X>J>]
t:direct debit :	=KMMI_
t:direct debit of	<RIMMa
t:direct debit on	6[KK@T
t:dit bedrag uiterlijk	aMMLJB
t:dividend of #	>OMOId
t:do not want	MOK_<L
t:do {x} ⏎	FJIMJe
t:dob {x} ⏎	>AQI8b
t:doc no .	DNHOLc
t:doit nous parvenir	AJ<[NO
t:domain renewal invoice	gKOMN:
t:don't charge card	aEJMKE
t:dossier # #	GMGOHa
t:down . ⏎	<MMOMf
t:dr f .	AKLOGg
t:draw is on	<JCM[R
t:du # au	FMEOKc
t:du contrat :	>GHaHT
t:du {x} .	=Y8F1b
t:du {x} au	<SMI8a
t:du {x} ⏎	JBl<.?
t:due # ⏎	?KGK;e
t:due : #	RHDM]7
t:due : ¤	5[>L5k
t:due amount ⏎	S8DHGT
t:due by {x}	EMDNLb
t:due date :	_<,Ec9
t:due date amount	~CLMJ"
t:due date flat	bHLOJ?
t:due date of	3LDJ?q
t:due date {x}	"98FT~
t:due for renewal	?FWCAP
t:due in your	3FHM<o
t:due on :	kKBN@;
t:due on the	jKLON8
t:due on {x}	aJIN^?
t:due to be	?M6M7n
t:due to you	.D?K:v
t:due {x} .	3D@NDp
t:due {x} :	hOPPO8
t:due {x} paid	<NOOOd
t:due {x} {x}	?JLNLb
t:due {x} ⏎	[E3KG[
t:due ¤ #	^OBJ=H
t:duración . el	B7ZHCO
t:dépense séc .	KGFNMa
t:e # #	aKCMID
t:e f .	LFWL>R
t:each . ⏎	gNFMH:
t:each on these	fFJOL=
t:each payable by	]NNNN>
t:effective date :	9IIJDc
t:effective {x} ⏎	FGgA>=
t:ein . ⏎	CHVL;^
t:ein weiter jahr	W=<WCV
t:einer frist von	=I]TC8
t:eingang ihrer kündigung	NM@IMc
t:el banco el	Bc?JFF
t:el recibo de	FJBFBa
t:el tejado sr	aHLLLB
t:el {x} .	UUCCbC
t:el {x} y	F[P:<U
t:el {x} ⏎	VBUA9P
t:electric meter detail	NOCOOa
t:emessa il scaduta	=KLONe
t:en cour jusqu'au	MMgKK;
t:en la app	]E8b2I
t:en la cuenta	T_?;0S
t:en la junta	<I@IaK
t:en met {x}	=:?a<d
t:en recepción o	PE?[BR
t:en service le	>LZNEU
t:en su cuenta	SOJ<7U
t:en tres pago	YTLOL9
t:en troi fois	a6IKJL
t:en une fois	X_EK>C
t:en vigor hasta	@JdIB@
t:end date :	>JTHJP
t:end of the	WGB_<M
t:end on {x}	7LgS@<
t:ending # on	ZS5LGF
t:ending # ⏎	>a]NB?
t:ends on {x}	aA?PFN
t:ends {x} ⏎	d>JLKI
t:entre el {x}	JIHOJb
t:entro il {x}	^40@P[
t:er bijna op	DCcMG>
t:er ist fällig	h9ILF?
t:er pago #	J[OOO:
t:erteilen . wir	EILKKa
t:erteilt . bitte	e?HIC?
t:es am {x}	FJAHLa
t:es el {x}	XHAGa<
t:est valable jusqu'au	GMjIW/
t:estimat tax ⏎	gLOOM5
t:eur # by	hJCMDC
t:eur # ⏎	eG@HAC
t:eur ⏎ due	jLNOC;
t:euro # .	iB>EG8
t:euro . ⏎	BHT8UT
t:exigible le montant	dLLMN<
t:expir soon .	NOH?^K
t:expiration date :	FKfLJ<
t:expiry date :	DIdJI?
t:expiry date next	VG>JDO
t:f # #	4DVHG^
t:facture vers le	GIIKDa
t:facture ⏎ échéance	iH5NM<
t:factuur # #	VB=KJR
t:faktura ⏎ datum	'IEHDz
t:fall due on	rG:K=3
t:fall to be	hNWMJ6
t:fattura # del	QF8MKa
t:fatura tarihi :	dB7G=B
t:fecha de cargo	XQAK@J
t:fecha de emisión	FLIMHb
t:fecha de nacimiento	GMGMFe
t:fecha límite de	gGKKM9
t:fee for the	JaENLG
t:fee letter of	aJLNLB
t:fee of #	bLGIIA
t:fee ¤ #	=IRF?c
t:fees due amount	P@GIHS
t:fees ¤ #	oKILJ4
t:fell due on	OM@MKZ
t:ferien geht es	EI>GBf
t:fermé du {x}	MN@NMa
t:festgesetzt # ¤	lEJMI5
t:fill in the	ENIMc<
t:final balance ¤	Q@IMJW
t:final date for	aJAKa9
t:fine if paid	cNMON<
t:fine of rs	hMEND;
t:fino a {x}	UHMW@M
t:fino al {x}	:X?GI[
t:first aid certificate	ELaL>F
t:first installment ¤	eOPPO;
t:first of each	a=ENOS
t:first payment :	gFOOM;
t:first payment on	dIOPN>
t:first ¤ #	[X?MJB
t:fit bathroom ¤	gNPON:
t:flat # #	CN7OKl
t:flat garage total	bHLOJ?
t:follow : ⏎	pELNK1
t:for # #	fJ_MH6
t:for # days	-HMJ?j
t:for # month	.<eR;P
t:for # on	BMFNaE
t:for # year	7KAJCk
t:for # ⏎	;K6J?o
t:for a fixed	JMlBF6
t:for a new	8L]D9Z
t:for a year	AL[aB7
t:for another year	9H4e<b
t:for good on	cGMK=D
t:for it on	PaBMFD
t:for jury service	JN=MXN
t:for one year	7KjLJ;
t:for payment :	eCCMAC
t:for payment by	BMNOJa
t:for renewal on	?GWBAO
t:for the #	aMJMGG
t:for the first	OJ7JYP
t:for the new	?H@K[X
t:for the next	<^@]<R
t:for the period	:ILIBa
t:for the price	>K4LBq
t:for the spring	UIHNf6
t:for the winter	@MANGd
t:for the year	[BDE6W
t:for this month	PK=KIa
t:for three year	8IfEBI
t:for two year	:HqK=4
t:for you ?	DL?i=A
t:for you on	4J<LaX
t:for you to	XJ7L[M
t:for you until	bM^IV*
t:for your book	WJLLh:
t:for {x} and	dHALP=
t:for {x} to	1H5MZa
t:for ¤ #	03"bJq
t:fr # #	AIEKGh
t:fr . #	Ca/?1[
t:frai de #	5H>ICo
t:frau ursina caduff	JJ?KHe
t:free cancellation until	CG;3aP
t:fri {x} mon	FGJM5k
t:friday {x} .	8ICMBi
t:friday {x} monday	<KDMAl
t:friday {x} ⏎	gMENMH
t:friend of the	8?ZKDO
t:from # :	:@dG9N
t:from # am	:J@MGh
t:from # pm	BJ;MNa
t:from # to	>I:KhA
t:from you by	aBOVY/
t:from you on	[E?IGL
t:from your account	XU?IIF
t:from your bank	@f=QFA
t:from your card	d:5GGN
t:from {x} #	JMpM<1
t:from {x} .	gDC?=N
t:from {x} and	DK[J>Q
t:from {x} so	aMWMD=
t:from {x} to	KBaEDF
t:from {x} until	8GOEVS
t:from {x} ⏎	_B^C+=
t:from ¤ #	"PKD6u
t:fund ¤ #	aCCLCD
t:fällig am :	04eH4Q
t:fällig am {x}	a7GLGL
t:fällig werden :	Ob7C31
t:fälligkeiten : ⏎	bh@KB(
t:für das jahr	i;FHK;
t:gaat in op	EV7BB_
t:garage total ⏎	bHLOJ?
t:geb . {x}	FI:K=o
t:geht es am	EI>GBf
t:geld nicht bis	cNF@MB
t:geldig t m	KKG@E[
t:gesamtbetrag # ¤	@CDMLd
t:get it to	]MBDR=
t:get one free	IN9MAg
t:gilt noch bis	GGbGEI
t:go out on	HD5N?f
t:goed om te	IJBBCe
t:goes back to	=JENDf
t:goes off on	4j8KEC
t:goes out of	IdGMM7
t:goes out on	e91MJI
t:good up to	;BYKDP
t:guarantee on your	CLkNJ7
t:guten tag frau	EL@JBg
t:guthaben von #	5IGKLk
t:gültig bis :	EIgML?
t:gültig vom {x}	KLdLI>
t:h # #	aLSKI@
t:h . ⏎	>LUIa>
t:ha durata di	LNaIJD
t:haben wir am	GHDKHd
t:haben wir dir	GMHNLa
t:haftpflichtversicherung wird der	1MMONp
t:halbzeit . die	HLFIaA
t:half of the	ZH>G4U
t:half yearly charge	@CFNMg
t:has been extend	GMdIG?
t:has been receiv	bLCa6=
t:has been renew	HKCJKa
t:has not been	jMCLD5
t:has to be	mD=]b"
t:hasta el {x}	S7SL]@
t:hasta las #	:HjI=A
t:hausratversicherung ⏎ beginn	EK_H8M
t:have been payable	BOONLa
t:have it by	FI-UNc
t:have not receiv	=NMMId
t:have the money	KNAD;_
t:have the ¤	oMIID5
t:have to be	RMaYQ0
t:have to pay	SN8G@V
t:have your check	jNHK>5
t:hear from you	+CK]aL
t:hemo recibido su	DKGMLc
t:het bedrag van	a6MNNL
t:hire charge ¤	~GKLF"
t:hire ¤ #	XG;MCU
t:ho # #	GNbMK@
t:hold it until	SH4JPX
t:hold the date	iMLON7
t:hrs . cerrado	LKAMGb
t:höhe von #	R@GKFX
t:i e .	U[ZHC5
t:id : #	ENFOLd
t:id : de	@H@N@e
t:if it is	bJMKDC
t:if it isn't	FKbA];
t:if the money	fOEFD?
t:if we don't	@JWK_?
t:if we have	bLGI>G
t:if we haven't	ZKaB@;
t:if you book	5LDG9n
t:if you can't	?OE>i:
t:if you do	EK=cFS
t:if you don't	@MMi5C
t:if you have	:La>RW
t:if you haven't	:J;aLP
t:if you order	?M8F:o
t:if you sign	GOJJ?c
t:if you want	CL_b<>
t:if you'd like	WFRRX=
t:if you'd rather	[NG^=?
t:if ¤ #	ZB9@>W
t:ihn ab am	;aKLKD
t:ihre anfrage vom	MNDNFa
t:ihrem konto ab	?^OOOF
t:ihrem konto ein	;iBGI9
t:ihrer haftpflichtversicherung wird	1MMONp
t:il certificato medico	GIJH=_
t:il cimitero chiude	DK>L?i
t:il contratto è	LLc@DA
t:il importo ⏎	;KLONg
t:il scaduta il	=KLONe
t:il suo abbonamento	EEaA<H
t:il {x} .	(R2;aZ
t:il {x} e	DBFI>g
t:il {x} ⏎	ATH=RS
t:im monat .	J@XLSK
t:importo ⏎ #	W8BG?N
t:in # payment	hCNOO:
t:in . ⏎	a_FL??
t:in a #	INFOFe
t:in by {x}	NI9J3c
t:in corso dal	ELdKH?
t:in de app	FLB_:K
t:in de week	GKGM>f
t:in die zweite	HLFIaA
t:in force since	MOBOMa
t:in full by	fL>I@E
t:in höhe von	[?>IDR
t:in one go	hD?L@=
t:in our hand	YMHZ<F
t:in the book	TLBMa>
t:in the draw	BNJOMa
t:in the hall	IMDN8m
t:in the office	JK@UWL
t:in the post	7JBKUb
t:in the week	9IEL=r
t:in three instalment	@KOOPa
t:in tre parti	P>DMEX
t:in twee delen	K9LNMZ
t:in two part	PB@NJX
t:in writ by	:K3aQV
t:in your account	"D>GUp
t:in your area	KLGN>f
t:in your bank	*::H4}
t:in your name	ALfLa8
t:in your road	CM:MaV
t:in your street	IODOIb
t:in ¤ #	HEcNLC
t:ingangsdatum {x} ⏎	FCiG>8
t:inkomstenbelast # teruggaaf	2HMMNn
t:inscription . #	=MOPOc
t:inspection due :	BFoL*?
t:installment of ¤	cIDOOE
t:installment ¤ #	f<HNLF
t:instalment # of	JA@KI[
t:instalment # ¤	^^OOO0
t:instalment : {x}	mJOPO4
t:instalment are due	iJKNF=
t:instalment due date	dGMON?
t:instalment of chf	]NNNN>
t:instalment of ¤	B4IMMh
t:instalment will be	/UBMGh
t:instalment ¤ #	?_LMMU
t:instalment ⏎ #	nBFIJ4
t:int . #	EKFNKc
t:into your account	0FEL[a
t:inv no :	CMFLFj
t:invoice # #	;LFMGh
t:invoice # due	6MNNFm
t:invoice # ⏎	TEAI:P
t:invoice no .	7LGMMx
t:invoice no :	3LJMGt
t:invoice number #	oMHMM2
t:invoice ⏎ date	@NKNKg
t:invoice ⏎ due	~JHL>"
t:ip # server	CHLNOa
t:is book for	MB/JR[
t:is clos on	7K9N:r
t:is due by	BaSH](
t:is due for	9G]H<J
t:is due on	T:/K_L
t:is due to	0JeI<Q
t:is enclos .	cJ;NGX
t:is fixed for	GM>N]L
t:is for one	:KdMKA
t:is free for	=M;M3o
t:is good for	ANmLF5
t:is good until	@MdMGA
t:is held until	VI7LJW
t:is made on	ZL;MKY
t:is not a	;H9H8n
t:is now due	eLJOJ>
t:is on its	=HBK;i
t:is on {x}	BI?I?f
t:is over on	I5aIAN
t:is paid by	fL@LL?
t:is paid in	hMJNL8
t:is payable on	ELDMIa
t:is ready .	4aFNaC
t:is to be	}E0I30
t:is up on	#=lF5D
t:is your to	XN]IC?
t:is your until	<NnKF5
t:is ¤ #	eJ(@(M
t:issu {x} ⏎	gEQG9@
t:issue date :	BMDNKe
t:issue date expiry	VG>JDO
t:issue date {x}	aIUMDB
t:issue {x} ⏎	OGaJCD
t:ist am {x}	3IZAI[
t:ist bei uns	GMFJEa
t:ist bis zum	GNFFaF
t:ist fällig am	m8CKB9
t:it . ⏎	EH:J8j
t:it by {x}	@IAKTb
t:it can be	9LfJ8H
t:it ends on	FIiRC6
t:it has to	TNJF4W
t:it in the	YK?FNG
t:it in your	.LEI>p
t:it must be	JN8KaS
t:it no later	^L99a9
t:it off by	O;FHXV
t:it on {x}	;L^K9[
t:it out by	SL>F9Z
t:it reach us	mNIF:;
t:it runs out	DMdNN?
t:it stop on	8MaKLN
t:it to me	lOEK8<
t:it to the	CJ:KBk
t:it to us	IM?Bi2
t:it to your	WB@NHQ
t:it up by	lM7K:B
t:it was due	6MHNFj
t:it will be	2AQI;]
t:its end on	FMpLL5
t:its mot runs	NNcOM=
t:jaar tot en	LLZC?P
t:je # ¤	aYHMK;
t:jeweil # ¤	WaGMI=
t:jeweil per lastschrift	>cJMJ@
t:john smith ⏎	AOEOKf
t:jury service on	LO@OCh
t:k # ⏎	=IAN?k
t:kan tot en	FM4[b2
t:keer ¤ #	bXFIJ7
t:kindly let us	_LBGQ;
t:kl # ⏎	@KYKFL
t:konto ab :	?^OOOF
t:kraftfahrtversicherung {x} rechnungszeitraum	eGFKF?
t:ksh # ⏎	[E7B6X
t:kyle renshaw born	LJBMId
t:können sie bis	:NQ6e1
t:l # #	JNBNMb
t:la cuenta de	^]FJ@7
t:la junta del	@KCJVT
t:la ley #	EH:EEk
t:la prova di	?YbJG:
t:la période du	HJLNIa
t:laat het ons	CIU]I8
t:landlord gas safety	NNDMMb
t:las # :	=I]DKN
t:last date for	XIXKb.
t:last date without	aMIME@
t:last day :	3IQE=[
t:last day for	^:I@LJ
t:last day of	&F^@2R
t:last day to	CB3Zl5
t:last day with	=LPK;b
t:last day work	GL4LDm
t:last service :	@KWK>R
t:last time on	YKaKD?
t:lastschrift {x} {x}	?aJMKB
t:lastschriftmandat erteilen .	EILKKa
t:later than #	MH=h?<
t:later than {x}	<IDLMg
t:laufzeit # monate	>V^E@<
t:le montant ⏎	dLLMN<
t:le {x} et	WU=GPJ
t:le {x} ⏎	G2QY=[
t:lease : {x}	HE=LBj
t:lease ends on	MNaMM=
t:lease expir on	MO]I[9
t:lease is up	>LQMIU
t:leav us on	;F?FDi
t:leav your account	kW@IJ*
t:leav your bank	bRCF[5
t:left on your	TaRNH=
t:leistung zeitraum netto	CIaEAG
t:let me have	KOIKb6
t:let me know	BN@<hK
t:let us have	fH8?V+
t:let us know	6JQ]IK
t:letter of {x}	[J?MKN
t:lieu de #	;dBHJF
t:liever niet ?	;GXe76
t:limite de paiement	aHHILC
t:limpieza parqu serenazgo	S^EFF8
t:line . ⏎	IMHOMa
t:lodg with the	LF?KQZ
t:look at your	?J@N:n
t:look for it	PHFL<^
t:look forward to	ONJJbC
t:look out for	K>;I1d
t:loopt af op	J4^IDL
t:loopt t m	GGP8>W
t:lr # kxd	@L]L;O
t:m . on	UFcH8@
t:m . ⏎	@NCKi;
t:maak het bedrag	eGGKE:
t:me have it	GOJKd6
t:me know by	BN@<hK
t:member # #	JM?MJd
t:member since {x}	HNcKI@
t:membership has been	>KPGLY
t:membership runs until	OObJOC
t:merci de nous	]L=XT9
t:mese . ⏎	IH>IAf
t:mesi . ⏎	HC<HSZ
t:met {x} .	E=BYDc
t:meter # #	HNGOLa
t:meter detail bill	NOCOOa
t:minimum payment ¤	E>JIEa
t:mit einer frist	=I]TC8
t:mo {x} do	EIHMHg
t:mois . ⏎	C@-]=i
t:mois de décembre	FI@LAh
t:monat . wir	=IGI[[
t:money in by	aOLMFB
t:monsieur ⏎ votre	IIeJI=
t:montant : #	BCBKMe
t:month . the	=JTKa:
t:month . ⏎	LA0C;k
t:month commenc {x}	AMkNM6
t:month ¤ #	kECLG=
t:monthly service fee	?IEMMe
t:more due on	iKLON8
t:mot runs out	LMhNL8
t:mr b .	=IAMHh
t:mr t .	KIKMEc
t:mrs a .	NM@NLc
t:mrs d .	^G@MNN
t:mump röteln #	DKFMCg
t:muss bis zum	UN@^C:
t:must be in	uM@BA-
t:must be lodg	EMYJ]4
t:must be paid	aK=KBH
t:must be receiv	]K=BWA
t:must be with	GF5TD]
t:must have left	7MkA5D
t:must have your	TL@aW8
t:must pay the	BOILIb
t:must reach the	8CIaWF
t:must reach us	KG;ASZ
t:must tell us	FN:VXA
t:muy tarde el	I<R]7G
t:más tardar el	^;4XIE
t:n # #	8J>JHm
t:n # ⏎	aBZG<B
t:n . #	O;GJAc
t:n . osei	XD<ILL
t:nach den ferien	EI>GBf
t:need it by	mNBG8?
t:need to be	CLgDY,
t:need to know	FL]^<A
t:need to pay	PK>IEY
t:net # days	fKFLI:
t:net # ⏎	nF;J:8
t:net pay #	.IIMJs
t:netto ⏎ #	CIaEAG
t:new balance ¤	lMNJI2
t:new day ⏎	EKKM9l
t:new york ny	fDNNL<
t:next bill date	YGdKG7
t:next check up	9D=KbL
t:next inspection due	>DjDA5
t:next meter read	CIIN:h
t:next payment due	XF=ICM
t:next scan is	4FFMTa
t:next schedul read	<@?GDl
t:next statement will	IGKOKa
t:nicht bis zum	RM=aH=
t:nicht tun .	>c<X@A
t:night from ¤	EKJNHa
t:no # #	;KFMCk
t:no . #	GChACK
t:no . :	;LGMJe
t:no : #	3K<K?{
t:no : cs	GNJMJa
t:no cs #	BNINMa
t:no earlier than	:LaA4]
t:no hard feeling	:J=kW4
t:no later than	ZAC]S=
t:no longer be	@MSMHR
t:noch bis zum	AGa?0U
t:non disclosure agreement	KOGLMa
t:non oltre il	PBFX<V
t:noon on {x}	UMBY=V
t:normally ¤ #	FOFNKa
t:nos rappel des	JMLNIa
t:not a bill	FI<MDf
t:not for you	GL=o5<
t:not later than	QFR9XJ
t:not paid by	VM?LJP
t:not receiv it	=NMMId
t:noth to pay	6IDMAo
t:notice . ⏎	Q_:I7Q
t:notice date :	JMHIKb
t:nous au plus	5K8fPG
t:nous avant le	9K6]S9
t:nous faire parvenir	aKNKID
t:now due on	aMKOKE
t:now ¤ #	NBZHb8
t:nr . #	,=bH=a
t:number # #	dIUIF;
t:number # ⏎	aGVK;I
t:number . ⏎	;NDMKh
t:number ending #	@LLOHc
t:nur # ¤	BH6F@f
t:nur noch bis	=I[>4W
t:nur vom {x}	MNFOJa
t:o # #	WL8KBX
t:o . box	GL>KIe
t:o b .	GL5LHn
t:o por transferencia	aG@DFT
t:of # %	TJRJ<R
t:of # :	^H9MBN
t:of # is	TL9MIU
t:of # minut	9G<MDl
t:of # month	HMgLL>
t:of # on	9b9NLO
t:of # was	GDJONb
t:of # will	SF9MD]
t:of # ¤	U<DNNQ
t:of # ⏎	r?LC/=
t:of birth :	IMBNHf
t:of chf #	]NNNN>
t:of each month	:a=LIT
t:of eur #	eNMMF?
t:of expiry :	KNaNN<
t:of expiry date	HKhMB7
t:of issue :	FLKMKa
t:of issue {x}	QFbIAF
t:of r #	aV@KBF
t:of rs #	PCNK>X
t:of rs .	RU=I^B
t:of the month	aCEDCK
t:of the season	=MDTBa
t:of your account	OgBKJ1
t:of {x} .	MH7KMb
t:of {x} and	WM=NIU
t:of {x} to	aLaON:
t:of ¤ #	RTIG?U
t:off if paid	=KKLKe
t:off on {x}	=F@K>o
t:off when you	JNBONa
t:off your card	MX3D>X
t:offic are clos	CNFNIf
t:office by friday	aOJ@7]
t:ohne abzug bis	dMJII>
t:om te weten	IJFACd
t:on : {x}	DH?H(m
t:on account for	hMLOJ>
t:on file :	=DFMKa
t:on its way	3aBK<b
t:on or about	?IAM@m
t:on or after	*VDE?q
t:on or before	^>LZJ=
t:on or just	TM>HES
t:on our account	aLMMM@
t:on sale until	KNCLEb
t:on the back	_BAJ>K
t:on the day	WGAL@T
t:on the first	p8<JA7
t:on the last	0RMJFb
t:on the register	7LaMXL
t:on these date	fFJOL=
t:on your account	?;hJ@H
t:on your bill	T[EON?
t:on your card	54]H;d
t:on {x} .	G4UOTQ
t:on {x} :	BGTK>^
t:on {x} ;	M<3?Wa
t:on {x} and	SSTH/S
t:on {x} at	>EXGLY
t:on {x} for	PK5a;R
t:on {x} or	AKGIJf
t:on {x} so	aHaI2A
t:on {x} to	CBoNE6
t:on {x} with	6HaLBH
t:on {x} {x}	SU9K=[
t:on {x} ⏎	CXa7TB
t:on ⏎ #	*<MLDo
t:one line .	IMHOMa
t:op {x} .	Z5,5eN
t:op {x} {x}	ZABM>V
t:open balance #	<KKMFi
t:opzeggen kan tot	MN:i8E
t:or after {x}	FN[K<^
t:or before {x}	SB3>6a
t:or just after	TM>HES
t:ore # del	<GdDFD
t:other ¤ #	i@JNG>
t:our account by	jLFEC=
t:our hand by	RMJ[=K
t:our record show	TMdL[5
t:our ref :	BMHNLb
t:our ¤ #	T?>MNU
t:out . ⏎	CL>KRc
t:out of date	FLoNI2
t:out of the	1HNDk8
t:out of your	Ph4GG?
t:out paid in	EDNOOa
t:owe you ¤	8LHNJj
t:owe ⏎ service	>MZLGK
t:owing ¤ #	oDNOH5
t:p . a	@C[EDL
t:p m .	TD=a[@
t:p o .	GL>KIe
t:p s .	CGGM?g
t:page # of	QB%H=f
t:pago # ¤	J[OOO:
t:pago de ¤	c:HNJI
t:paid . ⏎	aM;LAC
t:paid by card	<?IJDi
t:paid by the	1NENJp
t:paid by {x}	aHWHA@
t:paid for by	JNFM>]
t:paid in balance	EDNOOa
t:paid in full	MJcJDB
t:paid into your	<JJNNi
t:paid no later	dNMLK@
t:paid on or	bNJJKD
t:paid out paid	EDNOOa
t:paid to you	2J9KEw
t:paid up to	>NoHH4
t:paid with thank	AMKOJb
t:paid you owe	BNMNNa
t:paid ¤ #	'C<J=|
t:paid ⏎ #	N@ILJU
t:paid ⏎ balance	sNOPO-
t:par mois .	@A1V;k
t:para el ascensor	dIMKJ=
t:para el tejado	aHLLLB
t:parent portal .	aEJMKE
t:parqu serenazgo total	S^EFF8
t:part and labour	:L_GDM
t:part due date	bHLOJ?
t:part eur #	bKDNHI
t:part {x} ⏎	X?AGBM
t:partir du {x}	IaVG:P
t:parvenir pour le	VFHM8X
t:pass on to	?NGOEg
t:pay # ⏎	0IJNJq
t:pay : ¤	lBOOH6
t:pay as follow	mFMNL4
t:pay at the	jOMNE9
t:pay by :	fONOO;
t:pay by {x}	AJIJdK
t:pay it by	aKYNJ;
t:pay no later	gLKDJ9
t:pay on or	bHIMNE
t:pay period {x}	:L@MMk
t:pay the first	OaOON;
t:pay this amount	hICLG9
t:pay within #	BIbMGV
t:pay your premium	aNdOJ5
t:pay ¤ #	b8>I>N
t:payable by you	kNLNI4
t:payable by {x}	AJdMIV
t:payable in two	kKLOJ6
t:payable to you	2LAMDo
t:payable ¤ #	[<CNAS
t:payment : {x}	=GGNDg
t:payment : ¤	nDOOO4
t:payment date :	4ILNNl
t:payment due :	C?BK@b
t:payment due date	R7EKBT
t:payment due {x}	}IMNI&
t:payment due ¤	lMPPP5
t:payment is due	JcFNG6
t:payment must reach	CHE21g
t:payment of #	aHLNJB
t:payment of ¤	=VBFFa
t:payment on account	r;KMF5
t:payment on {x}	HEDMCc
t:payment to you	/FFLFs
t:payment will be	7aBMC]
t:payment ¤ #	Cg<F;P
t:penalty of ¤	cLGLJA
t:penalty ¤ #	jKLNG:
t:per lastschrift {x}	?bJMKA
t:per maand .	>UTUHO
t:period from {x}	LNkNM5
t:period {x} to	U?aEGD
t:period {x} {x}	YA>MMQ
t:periodo de facturación	EN<MJh
t:periodo voluntario :	aJ7JHG
t:plan ¤ #	Ea>[BH
t:plazo hasta el	oH@G>0
t:please bring the	aMKMb3
t:please disregard the	ANOOIa
t:please ignore the	8MGMAj
t:please let us	lNFN;?
t:please pay :	eKONN@
t:please pay as	mFMNL4
t:please pay by	bHKJW7
t:please pay the	f_NNH2
t:please pay within	6KdNM^
t:please pay your	bLaNG3
t:plot # b	@L<KFj
t:plus tard le	Q>IRNO
t:pm on {x}	;J;Y=c
t:policy effective date	DM4LLo
t:policy hp #	JK;LMd
t:policy no .	;KGMLd
t:policy number :	@KZKHL
t:policy period :	KKaHIB
t:policy period {x}	WMtKL(
t:policy renew on	T@EWGV
t:policy start date	JOaNI@
t:policy will be	XI:EKc
t:por # ¤	<J;fAH
t:por ¤ #	@YIMLQ
t:portal . we	aEJMKE
t:pos leistung zeitraum	CIaEAG
t:post to you	BKZK9W
t:pour le {x}	hBDIS<
t:precio garantizado hasta	DJTB;U
t:premium of ¤	^:HNNN
t:premium ¤ #	bSaHD5
t:prend fin le	@EdGBB
t:present cover runs	LObOO>
t:prestation période montant	AIKNMc
t:previou balance ¤	3GNNKn
t:price of #	ALBLDc
t:price of one	CM@NCe
t:price ¤ #	hBaHL5
t:prima . ⏎	KK?KCf
t:prochaine facture vers	GIIKDa
t:promoción válida del	KM@MMa
t:property tax ⏎	oNJMI1
t:prossima consegna cialde	KKFMEc
t:prot . #	HMGOLb
t:période du {x}	IJ>NIg
t:période montant ⏎	AIKNMc
t:quarterly tax ⏎	gKNNJ:
t:que vous avez	>F?F<j
t:r # #	iC>C1G
t:r # ⏎	OM>G6[
t:r . adeyemi	4lIII7
t:r . ⏎	2M>NEt
t:r l .	CKGNKc
t:rata # euro	H6HKJ^
t:rata entro il	cJJKBB
t:rata fr .	MbCLF2
t:rata scadenza importo	Z8BG>J
t:rata scaduta il	?GGNGf
t:rate # ¤	cHLNN>
t:rate of #	;KMNI_
t:rate on your	7JcNKE
t:rate ¤ #	<>8JIj
t:reach the secretary	BE?V_B
t:reach us .	hKAIE;
t:reach us no	^NFBZ:
t:reach us on	@J@HCi
t:reach you by	.I4A8w
t:read date ⏎	BGDHId
t:receipt date :	JNIOKa
t:receipt no :	GMGNHf
t:receiv it by	=NMMId
t:receiv your payment	?MPPPa
t:recepción o por	PE?[BR
t:rechnung # #	,E>LEv
t:rechnung nr .	GMINMb
t:rechnung ⏎ fällig	s;2J=2
t:rechnungsbetrag # ¤	eKJNM<
t:rechnungszeitraum : {x}	R@?G?Y
t:recibo de #	O;HJK^
t:record show that	HNaNIC
t:ref detail debit	DJJNKc
t:refund ¤ #	DFFH;c
t:remain balance ¤	fNOPO<
t:remain ¤ #	UH^MB4
t:remind you that	OMbKG;
t:renew automatically on	F>Q?Ka
t:renew for a	FOBbFH
t:renew on {x}	JJ9dQ4
t:renewal invoice ⏎	gKOMN:
t:rent for the	eG9I9F
t:rent this plot	GNENLb
t:rent ¤ #	dCHMJ>
t:result will be	GIEOGe
t:return the slip	YN^BH?
t:return this slip	LK>^T8
t:return to you	;JDM;i
t:reward card statement	LJANNc
t:roll over for	AKCLMb
t:rs # .	_IDL=F
t:rs # is	eMIMI:
t:rs # ⏎	^C4G1P
t:rs . #	gJ'DW>
t:runs from {x}	aD9HQQ
t:runs out on	LFhAJ>
t:runs {x} to	ZI9NLa
t:röteln # :	DKFMCg
t:s # #	>L:LKf
t:s : {x}	@LoMI1
t:s ¤ #	_5JGUE
t:s ⏎ #	S^EFF8
t:s ⏎ date	HMHIAg
t:said no .	gFPKD8
t:sauf si vous	ILCaHG
t:sc # ⏎	=LRLJU
t:scadenza importo ⏎	V2AF<O
t:scadenza {x} ⏎	N4@HYW
t:scaduta il importo	7IKNMl
t:scan is on	4FFMTa
t:schedul read date	>FBHHh
t:schedule of payment	eCMLJ=
t:schedule ⏎ period	KM2OOp
t:school fees ⏎	cGOOO?
t:se acaba el	]E[JE5
t:se ha renovado	cKA9a8
t:se renouvelle le	HIbFK?
t:se termine le	=<e=9H
t:se tiendra le	HG@MFa
t:second payment of	cNOON=
t:second payment on	aFNNKB
t:see it by	MKCL<]
t:see the one	IMHOMa
t:see you on	2K@M7q
t:sehr geehrte frau	<ZQB6R
t:sehr geehrter herr	@HX?SO
t:send it back	6KaE@R
t:send us a	:N<ae8
t:sent to your	CMDN>e
t:sepa lastschriftmandat erteilen	EILKKa
t:serenazgo total s	S^EFF8
t:server # #	CHLNOa
t:service charge for	gIAMH>
t:service date :	;J]D=K
t:service date s	4HaICI
t:service period :	KO8MKi
t:shall be credit	@FGMGe
t:shall commence on	CM<HKh
t:share is ¤	C@MNL_
t:share ¤ #	aJHNIB
t:should arrive by	RGBK<Y
t:should be in	MLHJ1a
t:should be with	ML<HPZ
t:shut at #	_LFL@F
t:si vous le	?H?O@b
t:sie # ¤	lR<BE6
t:sie bis zum	GE0WYS
t:sie haben zu	h7IKG=
t:sie so aus	BIMNNa
t:sie spätesten am	HG=?[X
t:sie uns bis	GL8Oc6
t:sign on {x}	TI>HGX
t:sign up by	@L=D7n
t:since {x} .	JJ]J^7
t:since {x} ⏎	=JEJ?f
t:slip with ¤	kMKM9A
t:so aus :	BIMNNa
t:so that it	fLDJQ>
t:so ¤ #	d?EKED
t:soc . mutuelle	KGFNMa
t:son terme le	GJdKI=
t:sort it by	iNIKB:
t:spend ¤ #	:ICM@m
t:sr . almansa	aHLLLB
t:st half paid	BCHMFc
t:st half ¤	T^JMJ1
t:start : {x}	;]E?CY
t:start again on	Z>GN8P
t:start on {x}	>L^MLI
t:start {x} .	VFKJ@X
t:start {x} ⏎	AFfF@B
t:statement date :	JLANIc
t:statement date {x}	DMLNIa
t:statement of account	EK>MHi
t:statement period {x}	GN?MNh
t:statement will be	CF@NIi
t:statement {x} to	LNINFa
t:statement ⏎ this	GNAOLc
t:statu ⏎ #	bAHIHB
t:stellplatz vertrag geschlossen	KNdID<
t:steuernummer # #	BMENMb
t:stop at midnight	=MNMMW
t:subscription renew on	:f;]H8
t:suit : ⏎	CDDMGb
t:summon to appear	DODN=h
t:supply and fit	gNOON:
t:sur votre compte	GT@?TT
t:switch off on	@CWFJP
t:számla kelte :	l:/A/9
t:séc . soc	KGFNMa
t:t m {x}	I>8[=]
t:take place on	2G>MBu
t:take ¤ #	?k:FH@
t:taken from your	GcEMKH
t:taken off your	][GGW<
t:tard le {x}	[F9>?h
t:tardar el {x}	RIBZ?S
t:tax invoice ⏎	(MFMC|
t:tax year to	GN9OKi
t:tax ¤ #	?GKNKc
t:tax ⏎ #	nIMNJ3
t:tax ⏎ first	dLOON;
t:tax ⏎ if	lNJMI4
t:tax ⏎ payment	gLOOM5
t:te betalen vóór	?F[IGa
t:te betalen ¤	aKKJK>
t:teilen sie uns	BMQH[>
t:tejado sr .	aHLLLB
t:tell the office	7KEU:e
t:tell us before	JNGDaB
t:tell us by	;I:gJ9
t:tempo fino a	]E7@=Y
t:ten laatste op	L8N[VA
t:ten work days	5N<KIl
t:term # :	?N?NIi
t:term # {x}	CL6MJk
t:term : #	kBVI76
t:term : due	oI@M:6
t:term : ¤	lMNOM.
t:term are #	kLFOL5
t:term begin :	AK6KFl
t:term begin on	CMINBd
t:term date fees	P@GIHS
t:term date {x}	DO=MJf
t:term of this	EL@NNc
t:term term date	P@GIHS
t:term {x} to	?M/LBs
t:termijnen van ¤	FgEKF8
t:termine ⏎ elterncafé	BHDJaG
t:teruggaaf aan m	2HMMNn
t:than {x} .	=JDLNf
t:thank for choos	lDAOM:
t:thank for the	ANNOMb
t:thank for your	<LFN^U
t:thank you !	CHIM@g
t:thank you .	VK9LQS
t:thank you for	LD@IPY
t:thank you ⏎	KKKM?X
t:that is by	RJ4DaA
t:that was due	[N@NJM
t:that we have	ZNFIZ5
t:that ¤ #	eEFKDB
t:the # st	lG@MJ8
t:the # th	Va3H7K
t:the agm on	MJ@FWS
t:the agreement is	AN>MKi
t:the agreement you	LH@NM]
t:the amount due	hOGON:
t:the annual meet	CNNNAe
t:the balance of	aGHNLG
t:the bank holiday	PG>LDa
t:the book for	>NIOh<
t:the camp cost	aOPPP?
t:the card ending	0n>IK9
t:the card on	3Y<JLW
t:the card you	:I2KAo
t:the close of	hKPJ?8
t:the date of	ZK]LG?
t:the day before	g[>K:7
t:the desk by	DJbQDM
t:the direct debit	6YEGGW
t:the due date	GLDJ@b
t:the end of	YDTa9A
t:the first of	nR<KG7
t:the first on	DaMLDQ
t:the first ¤	hYDMJ1
t:the full amount	gNKMK:
t:the gate on	?KOMCa
t:the instalment of	X@GKKN
t:the last #	EL@LD_
t:the last day	7IaEXB
t:the last on	]M?MFG
t:the last time	YKaKD?
t:the lease term	6JaGJM
t:the lot .	]NKM<W
t:the money by	WMAE;V
t:the new amount	87JNMp
t:the new rate	?aFOLJ
t:the next one	LZ@MAR
t:the next ¤	YaBLK7
t:the night of	^H>G;N
t:the office clos	hL@LB;
t:the one line	IMHOMa
t:the other ¤	i@JNH<
t:the payment of	+bGMB_
t:the period :	DM>NKg
t:the price of	<G-KBy
t:the remain ¤	dKNOD?
t:the reminder dated	>NOOId
t:the road is	OJ:MHe
t:the salt road	DB=K^L
t:the school office	dNJKI=
t:the season on	=LSBFV
t:the secretary by	>E>Uc?
t:the term of	?LaMKE
t:the treasurer by	iNAK<9
t:the week of	4IDL@u
t:the year #	iJEMJ:
t:the year ending	6HXLEQ
t:the year to	VL7K?d
t:the ¤ #	NB/BBd
t:then ¤ #	X;HMJX
t:there is noth	?H?ODk
t:there will be	@KCM<l
t:these date :	fFJOL=
t:this agreement is	IMBMLa
t:this contract ends	ONjGO:
t:this is not	BIAERb
t:this lease agreement	MNBNLa
t:this letter .	SMAH_@
t:this plot since	GNENLb
t:this visa expir	MMhOO9
t:this will be	?aWNLD
t:this year .	fB7IDH
t:this year's cover	_I5EHd
t:three installment of	jMMOO5
t:three part :	;FINMg
t:three year .	9HXFGX
t:three year and	EHaMIB
t:thu # #	GNDN>d
t:ticket for the	QL[J9O
t:tien hasta el	>KZ^=2
t:time . ⏎	WKUG9X
t:time up to	]MASR<
t:tip : de	MKCMIa
t:to # %	CJ7NDn
t:to # :	9BkK8@
t:to # am	AK@NAm
t:to # clos	<NGM^N
t:to # pm	AM_J]=
t:to # ⏎	1=:FgE
t:to an end	5HXHAR
t:to be clear	lMJNE6
t:to be given	cK>Ha0
t:to be hand	JHAFaD
t:to be here	cOFNCA
t:to be in	dK<YE<
t:to be lodg	UI?JXC
t:to be on	aNDMV=
t:to be paid	lG;F<>
t:to be settl	sJ:L;.
t:to be with	QK6[a7
t:to do :	Ha@NIL
t:to end on	:KYHGO
t:to have effect	EMcLBA
t:to have it	rNJK@/
t:to hold the	gMJOM:
t:to its end	INqNN/
t:to keep the	VLVJ?R
t:to keep your	a?OX2G
t:to make your	AKDMFf
t:to me by	ZJ@FCR
t:to pay .	gFGM>A
t:to pay :	s?AND1
t:to pay in	[]IMK:
t:to pay it	W;DMBZ
t:to pay the	HK?J=_
t:to pay you	'NGMIy
t:to pay ¤	r9<I>=
t:to reach us	eI@<^2
t:to reach you	=KDM<g
t:to renew .	ELbLID
t:to tell you	MNVN?]
t:to the card	0a0J?g
t:to the end	BKBJGb
t:to the public	AN?OCg
t:to us by	_J-Y[.
t:to you .	:KHMEf
t:to you :	"?AJ@~
t:to you by	-L=I5y
t:to you on	>ESD1i
t:to you up	@NaLIK
t:to you ¤	8KKNMh
t:to your account	+S<LDk
t:to your bank	J<TK;Z
t:to your card	@EMa:[
t:to your saving	>aENKH
t:to your visa	VT9LCN
t:to {x} :	hK>KH;
t:to {x} ⏎	Z6,C'd
t:to ¤ #	9XUBaP
t:top it up	jC>NF<
t:tot # uur	KJZJ_;
t:tot en met	F6Z]HH
t:tot {x} .	DW[KR>
t:total # #	=BJNLi
t:total # ¤	Wa&EDD
t:total # ⏎	dGDLGF
t:total a pagar	m7:NN:
t:total amount due	<@KLIg
t:total s ⏎	S^EFF8
t:total to pay	sIOON/
t:total ¤ #	I^7E6W
t:total ⏎ #	bHLOJ?
t:tre mesi prima	IJi><=
t:trip date :	>KeMH?
t:troi fois .	L8LLL[
t:ttc # ¤	Z7ILLW
t:twee gelijke termijnen	OeCH?>
t:twelve # month	;I]LKI
t:two halv :	pFJMI1
t:two month before	FMf<BD
t:two year .	AIoMI2
t:u dat niet	DJKf7Q
t:u ¤ #	d:BJ]<
t:uhr . ⏎	>KSDaJ
t:und zwar bis	OGLY:R
t:under # s	YF<JDU
t:unit # ⏎	A^>NJQ
t:unles it is	RJ9cB;
t:unles we hear	2J<gU<
t:unles you tell	CLEd7H
t:unles ¤ #	gM@LI?
t:uns eingegangen .	DK>MEf
t:unsere mahnung vom	JL=JJd
t:until {x} .	4XJDI_
t:until {x} and	HN<^[@
t:up by {x}	<LCM<k
t:up on {x}	:KRLHX
t:up to #	<Lf@=G
t:up to date	]NWJB@
t:up to {x}	aB-K;_
t:up to ¤	5AKN_Y
t:ursina caduff geb	JJ?KHe
t:us by {x}	/GZ9-n
t:us have the	bOLMHC
t:us have this	hMHJ9@
t:us know by	@LNZNA
t:us no later	[M;RTC
t:us on or	QN_GA;
t:us to look	@NHLcA
t:us ¤ #	a=ELHF
t:usd ¤ #	CHKMNb
t:uw aanvullende verzeker	=CS:BW
t:uw rijbewij is	NOgMK6
t:v # #	@MCJ;h
t:vale fino al	AGdB4H
t:valid from {x}	JJaJ?C
t:valid up to	HNlJJ6
t:validity : {x}	KMkNH3
t:valido fino al	EMgGD<
t:value ¤ #	6FaLbC
t:van # tot	IIXI]@
t:van {x} tot	?I?UMZ
t:van ¤ #	PKEN9W
t:vehicle tax for	;L[KLJ
t:vence el {x}	SKIM^=
t:verlengd . opzeggen	MN:d?E
t:verlängert sich um	CM@aKF
t:versement ⏎ #	S;BMMP
t:vertrag geschlossen bis	KNdID<
t:vertrag läuft bis	NOaJNE
t:vigor hasta el	<FaE9P
t:visa b a	GHCLHd
t:visa expir on	MMhOO9
t:visa ⏎ this	MMhOO9
t:vom {x} bis	O>KA/a
t:von # eur	S/BIEd
t:von # euro	TZ=>BN
t:von # ¤	W0/M;b
t:von ihrem konto	S^@GH5
t:voor het eerst	=f>HDG
t:voor ¤ #	3EO[>X
t:votre abonnement est	A?a:GS
t:votre carte de	JFaLHE
t:voucher due amount	yEKNM&
t:vous avez jusqu'au	aH6Ja.
t:válido hasta el	DMGECa
t:w e f	LFWL>R
t:want to renew	QLhT>;
t:want to stop	AMZZ8[
t:was approv on	NOANLa
t:was cancell on	NO9KNh
t:was paid in	BNKONa
t:was servic on	=LjN?7
t:was taken on	GDIOMe
t:was ¤ #	=_9KFV
t:water will be	HL>OMe
t:we are clos	:L]LEM
t:we ask for	aFEK:F
t:we can hold	bL8G8P
t:we close on	PL>]S=
t:we don't charge	aEJMKE
t:we got your	:JJNHg
t:we have it	@K7Baa
t:we have not	=NMMId
t:we have written	FNINLa
t:we have your	mJHH<B
t:we hear from	)F,eQQ
t:we hebben uw	FGOA>[
t:we hope to	[LHL;O
t:we look at	HNEOEb
t:we must have	PJ,iL2
t:we must receive	aNKRH?
t:we need it	_LH[9?
t:we need the	^MF[P7
t:we need to	PJPUP<
t:we need your	GI7Ml6
t:we owe you	4HFNLn
t:we receiv your	:KNOMf
t:we set off	WDGH?X
t:we tried to	BJMOOa
t:we will collect	MmELI2
t:we will pay	3KMMNn
t:we wrote on	CJJNNc
t:we'd be grateful	iMKLC8
t:we'd like to	@MELTT
t:we'll take ¤	Jg@LM8
t:we'll try again	UEGK?S
t:we're chang our	>L>LJh
t:week . the	>FJOKd
t:week . ⏎	XIBL;Q
t:wenn sie nicht	FLn4@<
t:what is left	d[<MH4
t:when you spend	JNBONa
t:where you stand	JNFKHa
t:which must be	eMHOG<
t:which was due	GODNMa
t:which would have	?OONMa
t:will be added	RW9LDT
t:will be at	5H[LXR
t:will be cancell	SJcEG=
t:will be charg	"sGQ=9
t:will be clos	<FSLBY
t:will be collect	<a@L@Q
t:will be credit	:CBNLj
t:will be debit	aJ4JBO
t:will be hand	6I?NGo
t:will be held	<LHN]L
t:will be in	*BXG/g
t:will be made	6JKOMk
t:will be mail	@L9EaP
t:will be off	@INK>b
t:will be on	*8CJ[[
t:will be out	EKCNJb
t:will be paid	BB;LIh
t:will be post	@M=NCj
t:will be put	h>@LD<
t:will be ready	AH>N^O
t:will be releas	@I@NBg
t:will be renew	GH1HJq
t:will be sent	TEFN?Y
t:will be shut	;K6MEr
t:will be taken	]d7LB;
t:will be with	EKINIa
t:will bring it	>LHM;k
t:will collect ¤	^WGNM:
t:will expire on	3D>KfO
t:will leave your	Ad@IIG
t:will no longer	:JbJDE
t:will pay you	5KMNNk
t:will reach you	;M;JJh
t:will renew automatically	G?S?KY
t:will show on	;KDMCk
t:will stop at	@NDNO_
t:wind up on	=J[KCL
t:winter storage ashore	DKENHb
t:wir bitten um	JIA>bE
t:wir buchen ihn	5fJLKC
t:wir ihnen :	HJ>H>h
t:wir würden dann	EILKKa
t:wir zahlen sie	BIMNNa
t:wir überweisen ihnen	@KNOL_
t:wird der beitrag	aKHNMB
t:wit ⏎ uw	JI?KHe
t:with effect from	9CYDES
t:with me by	iOGM@;
t:with the employer	MNAOLc
t:with us by	^G_Z3"
t:with us on	ULeL?>
t:with you by	.I1G?|
t:with you on	>L;N_J
t:with ¤ #	W<KK1]
t:word ⏎ due	+JAKt4
t:world book day	@I<LVV
t:worth ¤ #	=E^NKN
t:would have been	:NMNKg
t:write to us	ANBaQ?
t:würden dann zu	EILKKa
t:x ¤ #	@Z_LIG
t:xxx xx ⏎	LNEOHa
t:year # n	XD<ILL
t:year # ⏎	ZE@@e9
t:year . it	?KgNH;
t:year . the	:@]JAX
t:year . your	@HUZAN
t:year . ⏎	-<:F3}
t:year unles you	CCAeDD
t:year {x} to	5K1LIw
t:york ny #	fDNNL<
t:you . ⏎	KE7EJa
t:you any more	KORd=?
t:you are requir	VJdE@<
t:you asked on	BJ:LBk
t:you at the	-JTLY[
t:you book by	2NBHRa
t:you by {x}	6E2NdN
t:you can still	ELSN8X
t:you chose to	;KDNJh
t:you do not	0L9aJc
t:you down for	?MQKXJ
t:you for the	GIUL=Z
t:you for your	UG>KXL
t:you have #	WLjJ?1
t:you have a	5I1_Y[
t:you have the	QEM>4Z
t:you have to	JMO:a6
t:you have until	aHB_J8
t:you let me	bOHIS<
t:you moved out	FN>NId
t:you must have	5Lp=1;
t:you must tell	CN9Ta?
t:you need to	haFAK3
t:you no later	8OYa4O
t:you on {x}	6L]J5^
t:you order by	CNFJ@g
t:you owe by	aOONIC
t:you owe us	dNILG>
t:you paid on	7NKOFl
t:you pay by	bMOOOC
t:you pay the	^KJI_7
t:you should see	9MINGh
t:you sign on	LH@NM]
t:you sign up	FNHI>e
t:you sort it	hJIL;:
t:you tell us	@XCa?F
t:you that the	SN>K=d
t:you through to	=MQJCW
t:you told us	HMCKFe
t:you up to	_HWE?9
t:you want to	OLfd6:
t:you will be	RBbKFC
t:you will have	;NZMFZ
t:you wish to	WLj@?:
t:you ¤ #	,>0C=~
t:you'd like to	[IY];E
t:you'll be paid	1DDNLp
t:you'll have the	7NUKCb
t:your # month	AKzKI(
t:your account :	@fGLHC
t:your account by	.ECDZd
t:your account on	ZH5@CV
t:your assessment is	aMNOP?
t:your bank account	1^YNSG
t:your bank by	2C>G5u
t:your bank on	aa6HB7
t:your bill of	Z:IONX
t:your breakdown cover	:JSLLU
t:your card by	T;7H=[
t:your card on	VTDP;N
t:your card will	bZILK7
t:your contract ends	NOeFN>
t:your current account	Y@BMHY
t:your driv licence	OOcON>
t:your form of	FMHOLb
t:your free month	aB4CDa
t:your free trial	BZfLK5
t:your instalment are	iJKNF=
t:your instalment of	:KNOOf
t:your letter of	LN?NLe
t:your membership runs	OOkIN8
t:your new plan	;kBMK7
t:your next bill	:@INIf
t:your parent portal	aEJMKE
t:your payment of	<AEFLk
t:your plan renew	>MR]@H
t:your policy renew	?IPLNU
t:your policy runs	OObOO>
t:your policy will	YJ;@J_
t:your premium by	aNdOJ5
t:your premium of	AMLOOa
t:your salary on	6[=OK[
t:your saving account	[]=MJ<
t:your season ticket	PMaDLC
t:your state pension	HMFOFa
t:your subscription renew	:f;]H8
t:your tax return	5LDHbQ
t:your visa ⏎	MMhOO9
t:your wage on	iA>L<>
t:your yearly plan	9[D_BI
t:your ¤ #	W2[F5K
t:zahlbar bis {x}	aEGJHI
t:zahlbar ohne abzug	aOLKL@
t:zahlen sie so	BIMNNa
t:zahlen sie spätesten	YNCK^=
t:zeitraum betrag ⏎	AJAMEk
t:zeitraum netto ⏎	CIaEAG
t:zeitraum vom {x}	bLHNMA
t:zone c ⏎	LNUN;Z
t:zu # %	8I8BDl
t:zu je #	eEJNN@
t:zum {x} .	:<Y@6a
t:zur kraftfahrtversicherung {x}	eGFKF?
t:zusätzliche ip #	CHLNOa
t:zweite halbzeit .	HLFIaA
t:zählerstand abgelesen am	IK>KHc
t:{x} ! ⏎	aFEJXD
t:{x} # #	@[6DWX
t:{x} # :	8;W?WO
t:{x} # am	8F<J[X
t:{x} # pm	FJ>M4n
t:{x} # to	GK<IMZ
t:{x} # uhr	4:d>S@
t:{x} # ¤	a65G[B
t:{x} # ⏎	6PXHGX
t:{x} . #	Oe:L=<
t:{x} . de	?VbJ@D
t:{x} . el	9Z=><[
t:{x} . first	b;?F4I
t:{x} . from	5h6KAG
t:{x} . if	"BRFal
t:{x} . il	KEdKAI
t:{x} . it	CHUO2V
t:{x} . la	0MH@3j
t:{x} . no	>^<D@Y
t:{x} . pay	vMHLH+
t:{x} . please	QKV?FX
t:{x} . se	@_EOV<
t:{x} . si	UKRaF4
t:{x} . to	XA;aJH
t:{x} . we	YEWB;K
t:{x} . we'll	5F;G[]
t:{x} . you	aG9[IS
t:{x} . your	R:@H1a
t:{x} . ⏎	65A=bh
t:{x} : #	U6EIPV
t:{x} : paid	hOPPO8
t:{x} : ¤	VF2JIW
t:{x} ; the	hDTJ;;
t:{x} ; ⏎	3Q79.t
t:{x} ach deposit	;KOOPe
t:{x} al {x}	[<XI4H
t:{x} and ending	WFjNL4
t:{x} and ends	KMoNI/
t:{x} and renew	JJ?cIH
t:{x} and reopen	CLFNDh
t:{x} and should	>K=K9o
t:{x} and the	^C1K0Z
t:{x} and then	aKFN]?
t:{x} and we	aJBI;F
t:{x} and your	@L1K[i
t:{x} and {x}	+=-?=~
t:{x} at #	2AW:P]
t:{x} at the	THFL;Z
t:{x} au {x}	Pa;Da8
t:{x} bis zum	aLJHFG
t:{x} bis {x}	DK=R=h
t:{x} date :	AN?OKi
t:{x} date due	oNKNB1
t:{x} do {x}	FJIMJe
t:{x} e il	?D:LEm
t:{x} et le	Vb=GPA
t:{x} for ¤	=NGaIH
t:{x} from #	BKGMEb
t:{x} mrs l	JKANLc
t:{x} pagato il	;JJOOf
t:{x} r #	5DBNHp
t:{x} so the	5LKNAl
t:{x} t m	?HT>@Q
t:{x} to #	DCrNN.
t:{x} to {x}	a5?CRT
t:{x} tot en	=G+=Si
t:{x} und am	YGCK>V
t:{x} whether you	ELcLM@
t:{x} y el	LX:H7_
t:{x} y la	ZT<F<P
t:{x} {x} #	7^;I.c
t:{x} {x} .	8^LEIR
t:{x} {x} and	UM;KAW
t:{x} {x} {x}	D}+?,0
t:{x} {x} ¤	BCHMLa
t:{x} {x} ⏎	6gQZ"I
t:{x} ¤ #	W%6DaN
t:{x} ⏎ #	kaKB"4
t:{x} ⏎ account	CJ@MBf
t:{x} ⏎ annual	5HFL=q
t:{x} ⏎ balance	bHJNG@
t:{x} ⏎ bill	FK?MFl
t:{x} ⏎ collect	T<?LA]
t:{x} ⏎ cuota	iBCNM9
t:{x} ⏎ date	ZFBZ:N
t:{x} ⏎ die	>C>G8l
t:{x} ⏎ due	R@/HRS
t:{x} ⏎ ends	@H]J4K
t:{x} ⏎ expir	EGqJF&
t:{x} ⏎ fecha	SF6PAX
t:{x} ⏎ for	AM@NHh
t:{x} ⏎ friday	<GEL<l
t:{x} ⏎ fälligkeitstag	T@@H@V
t:{x} ⏎ if	JLS<WK
t:{x} ⏎ ihre	KOBKIa
t:{x} ⏎ instalment	dIOOO>
t:{x} ⏎ invoice	<NLONg
t:{x} ⏎ last	_QF>T@
t:{x} ⏎ new	SY8MBR
t:{x} ⏎ next	?P[DRE
t:{x} ⏎ notice	GKCCHf
t:{x} ⏎ nächste	?NUJS=
t:{x} ⏎ paid	1KBHFs
t:{x} ⏎ pay	eNFNMD
t:{x} ⏎ payment	k<ILE;
t:{x} ⏎ period	AI5MLq
t:{x} ⏎ please	VNLH[@
t:{x} ⏎ période	JM;MLi
t:{x} ⏎ receiv	8MMLFh
t:{x} ⏎ reminder	@LLOOa
t:{x} ⏎ scadenza	@8iAEH
t:{x} ⏎ second	^BIJ6R
t:{x} ⏎ service	9IaK=N
t:{x} ⏎ term	PK0MCl
t:{x} ⏎ the	I@UITR
t:{x} ⏎ to	3Dq??7
t:{x} ⏎ tuesday	*EIK3x
t:{x} ⏎ u	FEAK:k
t:{x} ⏎ valid	@FvGA0
t:{x} ⏎ vencimiento	F:WIFP
t:{x} ⏎ vertragsende	FEl>C7
t:{x} ⏎ you	UG1WRV
t:{x} ⏎ your	5H[K9S
t:{x} ⏎ {x}	Ms1C,3
t:¤ # !	;I>K8n
t:¤ # #	A<XII_
t:¤ # .	bK=O#R
t:¤ # :	iY;XA1
t:¤ # a	PaUH,G
t:¤ # and	^M0IVD
t:¤ # are	]ITJ=H
t:¤ # at	ZH?MDO
t:¤ # back	3HEI9p
t:¤ # before	fI@II@
t:¤ # cad	AGGLMd
t:¤ # cash	7DZLFZ
t:¤ # clear	BJIOKb
t:¤ # come	Ja2IHQ
t:¤ # deposit	UKHI=S
t:¤ # due	HC9K;c
t:¤ # each	]R<G:I
t:¤ # entro	eMONO?
t:¤ # excl	2a?KNR
t:¤ # for	X>)QIX
t:¤ # from	Ta7??J
t:¤ # goes	NN:LJY
t:¤ # has	aEAG6P
t:¤ # if	cF@S2H
t:¤ # in	X=1F[N
t:¤ # is	^U7F5M
t:¤ # iva	3ZUFDO
t:¤ # last	DJFKIa
t:¤ # leav	X_HLL;
t:¤ # must	hJHZ=*
t:¤ # niet	ZKD=JK
t:¤ # now	fBDOK<
t:¤ # off	=C1JEt
t:¤ # one	UF9MKT
t:¤ # op	P=;BDY
t:¤ # open	hJDI@8
t:¤ # or	aKII=L
t:¤ # over	YFIK=N
t:¤ # payable	BFcLLX
t:¤ # per	SAa>CK
t:¤ # please	lMMLD6
t:¤ # plus	SX;MGP
t:¤ # pp	DFIMCc
t:¤ # reduc	bOOOO?
t:¤ # reward	=JeNN;
t:¤ # should	OHGL>Z
t:¤ # so	ZMGM@S
t:¤ # that	4GJMGn
t:¤ # the	F?HMGa
t:¤ # this	ZK?J?X
t:¤ # through	aJ<I@E
t:¤ # to	kELZ*9
t:¤ # uiterlijk	jKLMM8
t:¤ # until	7D5LFp
t:¤ # usd	aGJMLI
t:¤ # want	RDJLa4
t:¤ # was	QR8HCT
t:¤ # when	aDEH]9
t:¤ # which	?V@E:h
t:¤ # will	;_EL>U
t:¤ # with	RX9KEQ
t:¤ # within	QJ:LBY
t:¤ # wordt	c:GMKB
t:¤ # you	8GBL;n
t:¤ # {x}	=NcE[O
t:¤ # ¤	0R/DDt
t:¤ # ⏎	TSLD1Z
t:¤ . das	EDD=Hg
t:¤ . die	R^?GIJ
t:¤ . er	h9ILF?
t:¤ . se	[QHOI;
t:¤ . ⏎	a5L6.S
t:¤ al mes	<cLDAG
t:¤ am {x}	p=HLL1
t:¤ ante del	UIH:CU
t:¤ au plus	ZJA?BO
t:¤ avant le	^FA<EJ
t:¤ bei lieferung	fGGON<
t:¤ en troi	L8LLL[
t:¤ fällig am	eELOM?
t:¤ hasta el	XDEE^@
t:¤ jeweil per	>cJMJ@
t:¤ le {x}	R=@]<P
t:¤ par mois	;UER@T
t:¤ pour le	dFNNM>
t:¤ wird am	>cLNO@
t:¤ ⏎ bezahlt	CFDNMa
t:¤ ⏎ bitte	aMLKIA
t:¤ ⏎ chèque	=MOPOc
t:¤ ⏎ der	>KDJFb
t:¤ ⏎ fällig	^.1L<M
t:¤ ⏎ fälligkeit	W?DLFO
t:¤ ⏎ scadenza	He4JM/
t:¤ ⏎ vencimiento	TY+JJK
t:¤ ⏎ à	mHGGE8
t:¤ ⏎ échéance	ZT&JIG
t:ª rata entro	cJJKBB
t:à # h	HD5;VZ
t:à # ¤	BV]O:H
t:à compter du	;BSF<e
t:à partir du	6REB7j
t:à son terme	FJhJG9
t:à échéance le	@IUHEQ
t:è fissata per	KEGHi8
t:über # ¤	R:^DHH
t:überweisen sie den	fHII>I
t:übrigen termine :	HLFIaA
t:द न क	ZC?G?M
t:न क :	ZC?G?M
t:ल द न	ZC?G?M
t:⏎ # #	V-.FCV
t:⏎ # %	bB2E=M
t:⏎ # .	A[;G+Y
t:⏎ # a	>[aH>H
t:⏎ # b	BHmMA4
t:⏎ # e	b0/E8I
t:⏎ # kr	iMFME8
t:⏎ # mo	EIHLGg
t:⏎ # more	iKLON8
t:⏎ # nd	SaDG>G
t:⏎ # of	aDANNB
t:⏎ # th	hFNON;
t:⏎ # week	8H7K^R
t:⏎ # x	BMENHd
t:⏎ # {x}	jW"F<8
t:⏎ # ¤	j(2CFF
t:⏎ # ª	Z8@J?W
t:⏎ # º	Va=H?5
t:⏎ a second	cMNON=
t:⏎ abrechnungszeitraum :	CL?MEh
t:⏎ annual meet	CJGM1m
t:⏎ art .	DFCEaK
t:⏎ at the	7MGNFm
t:⏎ auszug aus	LLEJJa
t:⏎ autopay schedul	8k@HF8
t:⏎ balance of	CLFNJb
t:⏎ balance ¤	gHNON<
t:⏎ bill date	JH5IDd
t:⏎ bill period	EM-KJv
t:⏎ bitte zahlen	dNNLLA
t:⏎ bitte überweisen	jNILI8
t:⏎ book #	FMBOCk
t:⏎ book by	=LaI=O
t:⏎ book for	JOIOBd
t:⏎ can you	KODDd;
t:⏎ chèque n	=MOPOc
t:⏎ clos :	9LEOAp
t:⏎ clos for	ENBO8m
t:⏎ contract period	MNaKMA
t:⏎ could you	jNHLA5
t:⏎ cover :	GLeMH<
t:⏎ cover from	KL@MMc
t:⏎ cuota #	h<@MM;
t:⏎ dagteken :	GLFNJc
t:⏎ data :	CJFNKg
t:⏎ date :	"C"GS~
t:⏎ date de	?LDNEi
t:⏎ date due	^I>I[-
t:⏎ date issu	KNGNMa
t:⏎ date limite	WCR^F4
t:⏎ dated :	;JEMFo
t:⏎ datum :	:I?J<}
t:⏎ datum splatnosti	bF@D?A
t:⏎ dd :	?MGNBi
t:⏎ delinquent after	hI>MK6
t:⏎ delinquent if	aNKNM;
t:⏎ deposit of	cMLOM=
t:⏎ deposit receiv	<NOONf
t:⏎ deposit ¤	aHLM?C
t:⏎ der am	ENGMHa
t:⏎ derrama #	Zb:MF2
t:⏎ die rechnung	?KNONb
t:⏎ direct debit	3UHLEZ
t:⏎ dob :	IMEOHb
t:⏎ doc no	?MJNNc
t:⏎ du {x}	LN=OMe
t:⏎ due :	YS"=r%
t:⏎ due by	LB?J3^
t:⏎ due date	V<:GZM
t:⏎ due on	iKEME:
t:⏎ effective date	CM<MKg
t:⏎ elterncafé :	BHDJaG
t:⏎ en la	AIFK9l
t:⏎ ends :	EBaJ@B
t:⏎ ends on	AJWK5Q
t:⏎ facture #	<MJMFf
t:⏎ factuur #	=KJNMg
t:⏎ fait à	HJ?K;f
t:⏎ fattura #	GLJMLb
t:⏎ fecha :	/EAJCv
t:⏎ fecha de	JQ)DZP
t:⏎ fecha límite	iEJCM9
t:⏎ fees are	eOOOO;
t:⏎ fibre #	FKFNHg
t:⏎ final balance	eJLOJ;
t:⏎ final payment	C>KNN_
t:⏎ first day	:E>K=l
t:⏎ first half	M>MNGW
t:⏎ first instalment	FaOOO?
t:⏎ first lesson	3EIMcF
t:⏎ first payment	W2JMJR
t:⏎ flat #	aI.K9W
t:⏎ for the	@M8NKm
t:⏎ from {x}	;HfH7@
t:⏎ fällig am	XSRE*D
t:⏎ fälligkeit {x}	bIKNK@
t:⏎ fälligkeitstag :	T@@H@V
t:⏎ gültig ab	MJ>NJe
t:⏎ gültig vom	MMfNM;
t:⏎ half term	CNDMDe
t:⏎ half yearly	;ALMLj
t:⏎ if paid	sMILH,
t:⏎ if the	eK?J>D
t:⏎ if we	eM_@L-
t:⏎ if you	0J6LZW
t:⏎ ihr vertrag	NL5LLm
t:⏎ il contratto	KKBJFe
t:⏎ il suo	@BMFaP
t:⏎ il tuo	<<VD<U
t:⏎ in de	JMFN;j
t:⏎ instalment #	aBMNLC
t:⏎ invoice #	;KJMJi
t:⏎ issue date	RL@NG^
t:⏎ it was	JNDOKa
t:⏎ it'll be	?BCKHh
t:⏎ las clas	FF:KbG
t:⏎ las obra	IJHLAb
t:⏎ last date	aG3Ia;
t:⏎ last day	H=V:]G
t:⏎ maturity date	:KaIBF
t:⏎ member #	HJ@MNc
t:⏎ merci de	CKIJaJ
t:⏎ meter read	LNHNCb
t:⏎ mit der	KLQLe:
t:⏎ next inspection	@BDH^P
t:⏎ next payment	I6GMH^
t:⏎ next service	=>dJI@
t:⏎ notice date	FLDFJf
t:⏎ notice of	IJDDKf
t:⏎ nächste abbuchung	GaDMIE
t:⏎ office clos	6JAH7o
t:⏎ office hour	COLOKa
t:⏎ op {x}	>C8HUX
t:⏎ our record	CL^N[=
t:⏎ page #	CLBNMf
t:⏎ paid by	7KKNNi
t:⏎ paid to	COCONa
t:⏎ pas de	EMCKBe
t:⏎ patiënt :	INHOJa
t:⏎ pay by	}LKML#
t:⏎ pay date	/LFNLr
t:⏎ pay period	?M?MMh
t:⏎ pay ¤	iGJNM:
t:⏎ payable by	gMLNM4
t:⏎ payable in	lNKMN5
t:⏎ payable on	sLKMN-
t:⏎ payable to	.MLNLr
t:⏎ payment date	:JNOOg
t:⏎ payment due	]9FJ@I
t:⏎ payment must	~JKCA"
t:⏎ period :	GKAKHc
t:⏎ period of	<FGIGb
t:⏎ period {x}	@I%IL~
t:⏎ periodo :	8N3MHs
t:⏎ pick up	>G5J[R
t:⏎ please disregard	ANOOIa
t:⏎ please let	aNGKY:
t:⏎ please return	=OD_O@
t:⏎ policy effective	IN8NNk
t:⏎ premium ¤	eJENN?
t:⏎ promoción válida	JM?MLb
t:⏎ ps :	BL:IBi
t:⏎ quarter #	bK?NHI
t:⏎ r #	X48JES
t:⏎ re :	>NINIc
t:⏎ receipt date	JNIOKa
t:⏎ receiv by	=LONKb
t:⏎ rechnung #	@MLONb
t:⏎ rechnungsdatum :	GJIMJa
t:⏎ record date	@NHNLe
t:⏎ ref :	IN@NHh
t:⏎ remain balance	fNOPO<
t:⏎ reminder :	@LLOOa
t:⏎ ren #	:FXHEP
t:⏎ renewal date	?Hd>H?
t:⏎ second half	bGFIEB
t:⏎ service date	,EgA8D
t:⏎ service from	MO>ONd
t:⏎ service period	LN@NNb
t:⏎ start :	HKFN>j
t:⏎ start {x}	CKpLI/
t:⏎ statement date	<MJNKn
t:⏎ suite à	=EEKFk
t:⏎ summer term	TI>LHS
t:⏎ tax year	GM3MIo
t:⏎ tell us	HMHhB?
t:⏎ term :	^FWJ@@
t:⏎ term date	HOANLd
t:⏎ thank for	<GLNKg
t:⏎ thank you	:JENHl
t:⏎ the balance	fNLONB
t:⏎ the committee	VK@M;T
t:⏎ the court	:JBNEj
t:⏎ the new	JJ<NJi
t:⏎ the next	9bDL8Q
t:⏎ the office	IOLOHa
t:⏎ the payment	:JNONh
t:⏎ this certificate	MOcOL<
t:⏎ this is	ANKOKa
t:⏎ this lease	KLaJLC
t:⏎ this visa	MMhOO9
t:⏎ tip :	JKDLCe
t:⏎ to reach	lMFE7D
t:⏎ total amount	rNNOM.
t:⏎ total ¤	bDNOO?
t:⏎ trip date	=LdMFA
t:⏎ uiterste betaaldatum	hBJKK8
t:⏎ unles we	aKBJZ=
t:⏎ use by	=IJH8b
t:⏎ valable jusqu'au	JNiII6
t:⏎ valid till	EMMMaJ
t:⏎ validity :	AEUE:T
t:⏎ vertragsende :	BFV>DP
t:⏎ vom {x}	JO?MJf
t:⏎ votre abonnement	JMaJKB
t:⏎ votre ligne	GEEMHd
t:⏎ vous avez	QKV<VF
t:⏎ we are	NIBK<d
t:⏎ we can	]L=J[?
t:⏎ we have	@LDMBi
t:⏎ we hope	BMNNAd
t:⏎ we need	lMDA>7
t:⏎ we receiv	?MOPOc
t:⏎ we will	?hPGBM
t:⏎ we wrote	GLJONa
t:⏎ we'll be	JMJO8j
t:⏎ we'll collect	RaMNG:
t:⏎ when :	RF;HUP
t:⏎ wir bitten	bLLJI@
t:⏎ you are	>LaI%[
t:⏎ you can	RH<PUS
t:⏎ you have	bJJFR?
t:⏎ you may	KLMAf9
t:⏎ you must	PL4Gj;
t:⏎ you told	HMCKFe
t:⏎ you were	aO=NNP
t:⏎ you will	:F=NHm
t:⏎ your bill	BMGOKd
t:⏎ your first	LC=MFh
t:⏎ your last	9d<KAN
t:⏎ your lease	CNjOK?
t:⏎ your membership	AKFFLa
t:⏎ your new	Y@_OJA
t:⏎ your next	1[5Jl8
t:⏎ your policy	<FUILR
t:⏎ your ¤	SEcML4
t:⏎ zahlbar bis	VJ@FFP
t:⏎ zeitraum :	GN>LHf
t:⏎ zeitraum {x}	AK;KKi
t:⏎ {x} #	T;iHB;
t:⏎ {x} to	7JGL?c
t:⏎ {x} {x}	eh)E9/
t:⏎ {x} ¤	mJOPP4
t:⏎ ¤ #	nT*C:9
t:⏎ à compter	HNHMJa
t:⏎ à payer	cJEGG>
t:⏎ à régler	hKJLI9
t:⏎ échéance :	f;LKH2
t:⏎ échéance du	?HIML_
t:⏎ échéance {x}	y:=NN&
t:⏎ जन म	DLLMKa
w:!	AE00Xn
w:%	X=E=*h
w:.	SELGSa
w:?	~H*EG2
w:aa	8EHK=k
w:aangifte	@K:DS[
w:aanslag	WG?FAY
w:aanvullende	=CS:BW
w:ab	M_4EGT
w:abbiamo	<A5;;w
w:abbonamento	B<S;:Y
w:abbuchen	=EJJKg
w:abbuchung	aVC9<2
w:abc	8F[IAO
w:abende	6G>H5n
w:aber	WFbC-I
w:abgeben	VGS;NO
w:abgebucht	+s5AA:
w:abgegeben	HN;M;j
w:abgelesen	AIDLHg
w:ablauf	OBZK.Q
w:able	MIW>5P
w:ablesung	DC>LCe
w:abo	OCfHV=
w:abona	fJ;?;K
w:abonado	5ISPBd
w:abonar	aGH?5H
w:abonará	L<<D;b
w:abone	jGJFB6
w:abonnement	JIL[1T
w:abono	76pK1S
w:about	%<U=We
w:above	YCY@+O
w:abre	9BPE4d
w:abrechnungszeitraum	=H8GCq
w:abri	8J@:i?
w:abroad	WK=CaV
w:abschlag	NbAICD
w:abschnitt	ML?F]G
w:abzug	gJAECA
w:acaba	L;y8Q"
w:accept	U>JPg1
w:acces	OEm?/8
w:accesso	IN>K6p
w:accommodation	;C_DTP
w:accord	=IIG]O
w:account	cO8IEL
w:accreditato	7@@<;r
w:accè	B]:J_?
w:ach	/<ELFu
w:achetée	@F>NGi
w:achterberg	]N@LJX
w:acompt	rSBID+
w:acquitter	jKAAB8
w:acros	_E7GAU
w:act	DNJNMb
w:action	G]2AIV
w:active	>F_D?J
w:activity	>K8JGl
w:actual	8=^A8[
w:ad	^?UZ<>
w:addebitata	<a=J>R
w:addebiteremo	=]PVC=
w:addebito	0x@@;-
w:added	1P?C3u
w:additional	UCUE;R
w:addres	*Da:Fa
w:adeyemi	;i7F9I
w:adjust	BMANCh
w:adjustment	<@HHKi
w:administration	QE:FDa
w:admission	VI;B8h
w:admit	5CdG7J
w:admitt	GHEJ>j
w:adult	;B_G7M
w:advance	k?H@1C
w:af	BqYMV"
w:affect	<G7MFr
w:afgeschreven	TQ4?OQ
w:afgesloten	VI<GXL
w:afgesproken	=AkHB4
w:afschrijv	.p8A;=
w:afspraak	DJ?Ap1
w:after	SDa=@M
w:afternoon	=MGNaH
w:afterward	ACZ@5V
w:ag	QJ;KFa
w:again	ACM>Eg
w:against	aDODLC
w:age	>J9I?m
w:agenc	EDAK=i
w:agence	WKa<;D
w:agency	^FaAR1
w:agent	@ER@Ka
w:agm	NB2ASZ
w:agre	_J_?,@
w:agree	PM>I[N
w:agreement	7DfPFN
w:agua	a9KA3a
w:ah	<CQ@WS
w:ahorro	O:=C9d
w:ai	UIR?:[
w:aid	B;Y@aF
w:aids	ALcKIE
w:airline	AM@IDc
w:alarm	NF=>a[
w:all	JBD:@h
w:alla	D5a=MJ
w:alle	D80:qL
w:alleen	.<SKUU
w:allegato	dG6:NI
w:allergi	9NFGl6
w:allgemeinen	IL?GDe
w:allo	D?aLQE
w:allotment	RJ[I?I
w:allow	J;VA,Z
w:allowance	:KAKCj
w:almacén	CGANEh
w:almansa	aHLLLB
w:along	PB7HOY
w:already	6A#8C~
w:als	^MV[6B
w:also	SISN^;
w:alta	;>@KFl
w:alter	CIJLFa
w:altijd	6d<LFP
w:altri	SRS0/Y
w:altrimenti	UBQaCB
w:altro	E[hU=(
w:alway	_H>Y;M
w:ambulance	ZK=MF[
w:amend	FM>NJi
w:amount	aA;F8X
w:an	W@IDWN
w:anche	'6FaEa
w:ancora	0LY*Q[
w:ander	5]AlCF
w:andere	S@P=VL
w:anderen	<f4A=Q
w:angekommen	8G:?9q
w:anmeldung	6E-<qF
w:anneli	/^LI;T
w:anni	<;_@MM
w:annika	DJCM8n
w:anno	3F^[@K
w:announc	=L:NJj
w:annual	EVAIcH
w:annuelle	KPK;MV
w:année	3a^-SD
w:another	CSlaC6
w:anruf	HMQ[D=
w:ans	1>[:[C
w:answer	;E-@7w
w:ante	V0OWi4
w:antelación	>CVJ:W
w:anterior	9=?EAo
w:antiviru	CLdKBF
w:antrag	9EY1e<
w:anträge	@H?DcA
w:antwort	5I4SWY
w:anual	QEaJEG
w:anualidad	DY[C?F
w:any	H8AFhR
w:anybody	QLaL;D
w:anyone	[I5<]C
w:anyth	Y7D9bD
w:anzahlung	aFAG>K
w:aperti	FF@G>l
w:apertura	@L=GWX
w:apk	4BHA:e
w:app	X5T]T5
w:appareil	?KPG^G
w:appeal	?<16sC
w:appear	NH3EOa
w:appel	b??K;D
w:appli	MA[C:R
w:applica	?LMAXR
w:applicable	>A<KKi
w:applicant	8M@LBk
w:application	L?A;U[
w:apply	3Da;UP
w:appointment	6ANAWS
w:approv	F84AIq
w:approval	=IcL?E
w:approvato	KNIN@c
w:apr	_A6E;K
w:apre	D=2Y-j
w:aprobó	<G?J6o
w:aprè	S2bZ"C
w:apt	;KNJ?c
w:aquí	UI;aQ?
w:area	=JOL5m
w:aren't	;JLB;e
w:arequipa	BG@LEi
w:around	9NED)o
w:arrangement	_BTH>H
w:arrear	=W6@;e
w:arrendamiento	FLjGF:
w:arriv	R@*A*y
w:arriva	SCjB;@
w:arrival	Q6*Bn9
w:arrivata	T?:VBV
w:arrive	R7X;3a
w:arrivera	E?[LJY
w:art	C<UMaF
w:ascensor	WECE7]
w:ash	:LAK=o
w:aside	VMPK4N
w:ask	O>NC^G
w:asked	IEDG'f
w:asking	CJ9:5i
w:asks	bI8Z>E
w:assembly	@J<LPa
w:assess	UC<I@a
w:assessment	GF99aY
w:assistant	LM8NKi
w:assurance	I?PS?U
w:así	M_NJ6K
w:atención	D?BJFf
w:atm	8FILEk
w:attach	dIAGQO
w:attend	T@&>XV
w:attention	@GTGVP
w:attiva	DJa;=U
w:attorney	YLdJD:
w:auch	4<S5/h
w:auction	@F/ILn
w:audition	?LCLZN
w:auf	S2SN7W
w:auffrischung	@G?HZP
w:aufhören	GLTa;?
w:aug	GMHNMb
w:aunt	ZN=MLX
w:auntie	9G?Je@
w:aura	Ac?HOI
w:aus	"8gS1[
w:ausgabe	=?PJ?a
w:ausgeführt	@I?MGg
w:ausgestellt	CJEMCj
w:aussi	8=K@^N
w:australia	@MNL@a
w:austritt	;G?b=V
w:auswei	QKcIF:
w:auszahlung	"6.C1~
w:author	<IBL7m
w:authority	SKfJI6
w:auto	@OKi5N
w:automatic	)g/@=Z
w:automatically	FO?d;U
w:automatico	HVZ>GG
w:automatisch	RQQ;VH
w:automática	IKX[H=
w:autopay	%sZA;4
w:autr	I=A=<f
w:autumn	H:Pa5V
w:aux	JLJ8D^
w:available	O>VA=T
w:avant	R0SZW<
w:avanti	DMa?DG
w:ave	aLeLF6
w:avec	a7AM[G
w:avenue	ENHNGd
w:avez	LW@XRJ
w:avis	G@Ra:O
w:avise	9KRAf6
w:aviso	<:B],e
w:avoid	PAPbR<
w:avon	9B9DWa
w:avviso	X?IA9[
w:avíseno	:M8iO:
w:award	B@TDMW
w:away	G7QGN[
w:año	ERHi/M
w:años	MKaB0K
w:b	D3d<]C
w:baby	>@.DBs
w:bachelor	?KAM?g
w:back	29R>jV
w:badge	N<m:5?
w:bags	:M8L;o
w:bail	A>XP1Q
w:baja	L9a^5C
w:balance	UDZF8T
w:balie	WHS=QJ
w:ballot	.G.EjK
w:bancaire	=LZIDR
w:banco	GaK85U
w:band	jC<I*E
w:bank	ZZ6@=Q
w:bar	O?<=M^
w:barca	?I_U:C
w:barcode	0L;NCr
w:barn	FJ@I<d
w:base	4?NA8m
w:based	[L2MGh
w:basic	@IXG]>
w:basta	QQQi,2
w:batch	9H<J=r
w:bath	:IaK:V
w:battery	>GbIY?
w:bay	1^KUNO
w:bb	AMDNKd
w:be	aKVDKE
w:beach	BJTM?]
w:beantragen	TGS>ES
w:bear	VH/GL]
w:because	BTaUBJ
w:become	7FbEWJ
w:bedarf	CNbEJD
w:bedingungen	IK<ZD_
w:bedrag	aI(6/]
w:bee	SK=Je?
w:been	DB@IHl
w:beforehand	aLZKH:
w:befristet	9GR;,^
w:began	P?.F>n
w:begin	9;TKQW
w:beginn	BaX?QH
w:beginnen	aZDIU<
w:beginnt	@IEI@f
w:begint	C@HEcD
w:begleichen	tEX>F*
w:beglichen	=KCFDh
w:begonnen	A?Ra@T
w:begun	VCNG@O
w:behandlung	6KBNIo
w:behind	KAg@ME
w:beim	C>GK]Q
w:being	_5ZN%G
w:beitrag	DR>FBb
w:beitragsrechnung	4@=E<q
w:bekannten	EILKKa
w:bekommen	,HB@Vi
w:bel	8F7XAh
w:belastung	>=JMJh
w:bell	_I?I8I
w:bellinzona	[G8F@Q
w:below	S[6WPE
w:benefit	E=dE6M
w:bent	&WMY^@
w:bereit	=CMD?d
w:bericht	CD;>5p
w:berth	gCQa65
w:bescheid	U@<QaB
w:besprochen	D<ZEYK
w:best	2I@E:k
w:bestätigen	>GYDOQ
w:betaal	oG:P/:
w:betaald	j7QE,A
w:betaaldatum	N:ADDZ
w:betaalt	hXB6I>
w:betal	HZcB2A
w:betalen	a8MH?I
w:betrag	Zc24N?
w:betreff	BIHKGb
w:betrifft	EH<CCh
w:between	BF/HYf
w:beurt	??:Hf?
w:beyond	1GhD1C
w:bezahlt	2=WP8j
w:bezwaar	;G65a]
w:bicycl	6L:Lk=
w:bicycle	9KGI[U
w:bien	i5*:GO
w:big	=M9KFi
w:bijna	CBaLFE
w:bike	9WXD_J
w:bilbao	:A?H@k
w:bill	cD<G<S
w:billet	=@??aX
w:bimestre	EMENLc
w:binnen	X6OQTB
w:bins	;C5J@q
w:bird	KD6K<d
w:birth	?LALRh
w:birthday	?GUF-]
w:bis	D;TQSV
w:biscuit	EGVJ;[
w:biscuit's	HI7I@l
w:bisogno	aYTT<@
w:bit	ZF]BU?
w:bitte	_:9Pa6
w:bitten	^E?<_1
w:bizum	gC:<:K
w:black	=H?HaQ
w:bleiben	:Gj62I
w:bleibt	O=DPKZ
w:bles	b[=JD?
w:blijft	NPa?/K
w:blijven	<EaP4J
w:bloccato	;O5FVd
w:block	;E]E[K
w:blood	6B2D[X
w:blue	[AR@BM
w:board	B?.Baa
w:body	LJ=GcI
w:boiler	O:J?NV
w:bolletta	DV?KEa
w:bollettino	e@6F=O
w:bollino	DFXD<X
w:bond	M5VF1V
w:bonifico	a9688S
w:bonu	2B@@Zi
w:book	V=F?[P
w:booking	<L8K^M
w:booster	9GQEg@
w:born	BH>IDq
w:borrow	SGY>CK
w:both	aDO@c6
w:bottl	<J=ENf
w:bought	Q3ICH_
w:bound	5N5bUP
w:bowl	MKWD6X
w:box	/Op[H@
w:boxe	0BUFXQ
w:boîte	]Q792_
w:branch	7BDFUn
w:brandt	SI?LEa
w:bras	AICK8j
w:brauchen	NPHac3
w:break	9@JadA
w:breakdown	1BhEGA
w:breakfast	PG5IM[
w:bridge	5EBG;k
w:brief	.=RHMb
w:briefje	9DSbT>
w:bring	e714bC
w:british	:DLFYb
w:broadband	?aZH8T
w:broker	Z<9DaO
w:brother	6LCJ8n
w:brought	M@:GPa
w:btw	<NFH=d
w:buchen	[o7XA"
w:budget	>KANFn
w:build	V?PF8O
w:builder	IL0E=n
w:built	:J7I9q
w:bulb	SLCM>Z
w:bureau	iJ=D3Y
w:bureaux	GK<W@_
w:burial	VNcNL;
w:burn	<HDM:n
w:burst	5I7IZZ
w:bus	J1PNBY
w:buse	=GAG;k
w:busines	aBJB9I
w:but	SC8A<j
w:buy	8@I>6k
w:buyer	LB2E_T
w:büro	NGW>4_
w:c	VCM51_
w:c'est	TPHd-F
w:c'è	9IO]7Q
w:cachet	?JQa:H
w:cad	@TEMMX
w:cada	977@8t
w:cadeau	TABB4g
w:caduca	58b@8N
w:café	RE6AfF
w:caja	S?P=;^
w:cake	ME5H,h
w:calai	6KKOGk
w:caldaia	>Ka:NR
w:caldera	DE=J9i
w:calendar	bA/@QM
w:calendario	BD=J>k
w:calendrier	;GDHFi
w:california	FOGNAf
w:call	]?HU?K
w:calle	AKMI>b
w:calçotada	=EAHm4
w:cambia	7VaM<E
w:cambiar	FNANEg
w:cambio	KKEKc?
w:came	:@,G3~
w:camp	6@)@fL
w:can	Q?HIaN
w:can't	>>c8k<
w:canada	H?a;8N
w:canal	<DCHYY
w:cancel	:P5t^8
w:cancelaremo	uKE9>+
w:cancell	P6?S6c
w:cancellation	LA)dRM
w:candidat	TN@KDT
w:candlelight	>H?E8j
w:cannot	WHqA.0
w:canone	Ad0=/U
w:cantidad	hI@IA?
w:cantine	UH@C=S
w:capital	C==GGe
w:caption	IcJ]H4
w:car	0T^U]C
w:card	FS[J:P
w:cardio	LLKMGa
w:care	C?i:EI
w:caretaker	GL9B_O
w:carga	5i3<8S
w:cargará	ZS>E?G
w:cargo	BbU;KC
w:carico	JM>LEc
w:carol	4GW?=i
w:carri	;Y@RaU
w:carry	@CjfP1
w:carta	+xJ?'F
w:carte	FNU)NW
w:cas	9IB1Rh
w:casa	1A67oK
w:case	H82c5_
w:casella	GKb@GF
w:cash	n8.<"S
w:cashback	8HAOLk
w:cashier	ZK;J8Z
w:caso	1VINVS
w:cassa	ZFO<PE
w:castle	CL]I>J
w:ceas	6DuC>,
w:cease	1C|I7'
w:celebrada	CJDMJa
w:cellar	<G:_=U
w:cent	9FFV7g
w:centrale	:@e<0N
w:centre	8FC<Qd
w:centro	<B:EV[
w:ceremony	>KALXV
w:cerrada	CG@I@e
w:cerrado	=D:C9m
w:cerramo	^F:L>T
w:certificado	BL@a@Z
w:certificate	.Ae<IM
w:certificato	CHII7b
w:certify	7J>J>p
w:cessa	EHmHG4
w:cessera	G@bA@E
w:cesserà	?F^E:K
w:cette	cL-IRG
w:chacun	>j:C@F
w:chair	KE:GSX
w:chambre	EK<I_J
w:chang	:NM2dU
w:change	5279zG
w:channel	Y?[FBD
w:chaque	4U89Ya
w:charg	Al>Y0L
w:charge	dI>T>J
w:charity	BH6IeZ
w:chat	5I<CZg
w:check	LCK;?b
w:cheer	9FHJAk
w:chequ	_d9AS3
w:cheque	aL79HK
w:chez	';9NYa
w:chf	ZWW69F
w:chi	87MY5e
w:child's	TEXG<O
w:childcare	XLcMD9
w:children	=HSJCZ
w:chimney	;JE??k
w:chinese	JM=MaH
w:chiude	<QgA/G
w:chiusa	7J;G;r
w:chiusi	JKELCa
w:chiuso	NE6@6r
w:chiusura	DJ=K<i
w:choir	ZGYG7I
w:choose	#?Z8l6
w:chp	>HDK:l
w:christma	KX.@'g
w:church	SH9J:Z
w:chèque	aP.82O
w:ci	TR<FUS
w:cialde	IKbJ@D
w:ciclo	ILaLFI
w:cierra	78a=1V
w:cimitero	FN9G2r
w:cinco	4>Z?5V
w:cita	7;ADDl
w:citation	XN_JB<
w:citizen	VMACaD
w:city	>E9J=q
w:civil	AJ@LbE
w:claim	0PO9iU
w:clas	A9V9QR
w:class	aG3H8^
w:classe	?G>BNa
w:clause	OHKL?W
w:clean	NAEJ6d
w:clear	n;9;9L
w:clearance	0GLG@d
w:clerk	YH7D/d
w:client	a?OOGD
w:client's	@N;NFi
w:cliente	?CRBLY
w:clinic	*C;C[^
w:cliënte	>A]C9O
w:clock	HK;J]O
w:clos	Q=NARX
w:close	R6PgU:
w:cloud	;AeC6C
w:club	F7LWXM
w:clubhouse	NH<IfB
w:co	a9MCZD
w:coach	T=+5P[
w:cobertura	M:]?4Q
w:cobran	aD>N=V
w:cobrará	2]OI@S
w:cobro	W^=DD<
w:code	;9R8Ta
w:colin	GH@J5i
w:collect	Jx)BR;
w:collection	SXA8CS
w:college	eF^H4<
w:colour	:HXE6f
w:com	H>W<OQ
w:come	UT[<KD
w:coming	N7ZJSL
w:comité	BGGYg7
w:comme	N_RT_7
w:commenc	2AUF=_
w:commence	7F9FX]
w:commencement	?H9LBr
w:comment	6I1@rD
w:commission	1BEE>l
w:committee	OE+8Y^
w:communication	aE:C<P
w:communion	HMLODb
w:community	=F?HVZ
w:como	XUQS"J
w:company	GD4>8s
w:compañía	CECT8b
w:competition	<K?GYT
w:complaint	NI<H9e
w:complet	-B]G2a
w:complete	TG3<_K
w:completion	[CRG>L
w:compra	;DY??T
w:compreso	[PSdE0
w:compri	=FaD_8
w:comprobante	:G?A_U
w:compte	Oc;U6E
w:compter	DAJ@ZV
w:compteur	CE<@]R
w:comune	<ESB=f
w:comunidad	UYTF;K
w:con	BKZ=OR
w:concedida	0D_GIj
w:concern	7M>JBo
w:concert	<>6CQc
w:concessione	BGdH:E
w:concierto	JIGJaC
w:conclud	9EtE>0
w:conclude	@HaIBG
w:concluye	B5eA@E
w:condition	DCU>H[
w:condizioni	@U9XBc
w:conexión	6HaKNY
w:confermiamo	FG<Jh?
w:conferr	?J>L?i
w:confidential	AH7JAm
w:confidentiality	GLBKKb
w:confirm	KB%D_[
w:confirmation	>E@E<j
w:conforme	<=0LOj
w:congé	8DWN3[
w:connection	BGVK@a
w:consegna	DD?K=k
w:consent	1Kc<bD
w:constaté	dCFI<G
w:consular	dMAJZ3
w:consult	?LaJAV
w:consultation	LI7J=g
w:consumer	;NJJaS
w:contact	.GKKUa
w:content	=ANFM_
w:contest	SN<<^a
w:continu	:JDY>_
w:continue	ZHgVR(
w:continuou	>I7IFj
w:conto	>e%R*a
w:contract	5AkS5L
w:contractor	9L:?8k
w:contrario	.PWKSL
w:contrassegno	?J^I9O
w:contrat	W<aN/H
w:contrato	A8aPKI
w:contratto	D>]M<O
w:contribute	>G>I^Q
w:contributie	hE=UA5
w:contribution	b@.C4S
w:contributo	2KJNHn
w:control	9X<HYa
w:controllo	>7.8Y_
w:contrôle	3Bf5KF
w:convenu	XJ_E=E
w:convocazione	@LBMHa
w:cook	AE>JaF
w:copertura	9U[5RE
w:copi	AG7BkI
w:copia	BGQ6aI
w:copie	;FRO[I
w:copre	EWiAC5
w:copy	2CF@X_
w:corn	LKAN:f
w:corner	YFFJ=X
w:cornwall	IOJNIa
w:corporate	OJ?HE_
w:corporation	]D5G?P
w:correction	II<Gk8
w:correo	/GTe<E
w:corriente	>E^?SJ
w:corso	TIl4%=
w:corte	QE:G9c
w:cortesia	WH?Ia?
w:cortile	GJDJd>
w:cosa	f^PBK/
w:cost	cG5@CQ
w:costi	AI6]A^
w:costo	6aRBHP
w:così	3A4TO^
w:cotisation	3aXFEN
w:cottage	fHGK?F
w:cough	cMTLX7
w:could	m@"<;S
w:council	4AMABl
w:count	a?,?aN
w:counter	m<K?X1
w:country	=LaGCJ
w:county	ICMH3_
w:coupon	P?)DBq
w:coupée	?B;H6r
w:cour	3@l>X=
w:courier	3F:I9q
w:courrier	6?Ef7T
w:cours	@FHGXY
w:course	'ALD]Z
w:court	S;WCTK
w:couvert	OF[78P
w:cover	JHiL=A
w:coverage	G@h5M:
w:cr	;<LMHo
w:crack	RKbKG>
w:crane	CMEMCa
w:crat	;J4_ZD
w:credit	;2aC?a
w:credito	@^[D:L
w:cros	aKGJ>N
w:cross	0H;H@w
w:crouch	IJFMIb
w:crown	*CPGeF
w:créneau	LLKMGa
w:cs	:K5J?p
w:ct	MOGNKa
w:cubierta	=IeF<B
w:cubre	3Ka?AQ
w:cuenta	^l#*DA
w:cumple	BChBE?
w:cuota	Sd33-W
w:current	C=_BIO
w:currently	JKDMIa
w:curso	R>[CX=
w:customer	H<VB2[
w:cut	l=";TQ
w:cutt	NJAN:a
w:cv	BJMHBa
w:cycle	:?>HHi
w:cylinder	XL=L:X
w:d	5:V?*a
w:d'accordo	ED@E4l
w:d'auto	8J@:i?
w:d'eau	>GZI^C
w:d'effet	@I:MAo
w:d'envoi	>KEKCf
w:d'expiration	@GOIFU
w:d'hiver	GJML>d
w:d'ici	g/FXM8
w:d'identité	AI[Bc4
w:d'office	<KSa@B
w:d'un	NWJWV@
w:d'une	9K9CYa
w:daar	BHB?aS
w:daarna	JRj2N;
w:daarom	ZE[G>G
w:dafür	DI4UVT
w:dag	2VU8ZJ
w:dagen	QDdF=?
w:dagteken	BD;JAj
w:daily	1H0COs
w:dal	?KEUJ]
w:dall	HI@C?g
w:dalla	6hC??L
w:dalle	;CKPTS
w:damage	TE@I^L
w:damit	?UNHTU
w:dan	ZDbK_+
w:dana	AKAKCj
w:danach	HXa_D+
w:dance	AG>HAn
w:dank	6FAGEo
w:dankend	C@IMLc
w:dann	aQP]J*
w:dans	Z<O[-M
w:darauf	BKFh=A
w:dare	@FK?bE
w:darin	8L=?Fj
w:dark	8>kA?9
w:das	KRYS<K
w:dass	T=@VWK
w:dat	GXQa"Q
w:data	:^S=2V
w:dated	IF>G@m
w:datum	I8OWKT
w:daughter	EG8I?j
w:daughter's	TL?MF^
w:davon	_D;]<B
w:day	X?FCPS
w:days	ZBW=MJ
w:dazu	AQ:G^N
w:dd	YA>L@a
w:de	PMI>QZ
w:dead	/ApJ:>
w:deadline	N2#KgE
w:deal	7;T?3a
w:dear	SJN:;X
w:death	<L^KJH
w:debe	g>PR*B
w:deberá	ZFT>a3
w:debit	H~5=9-
w:debito	n?9L>6
w:debt	dE6C^9
w:dec	?IFM?l
w:december	@CAZ=b
w:decide	CL8A7i
w:decir	?BJ[7Z
w:decision	*F@>Jo
w:declan	eFF@KO
w:declar	EK<MHk
w:declaration	;GQDbJ
w:decorrenza	=ATH2^
w:decreto	DKBMBb
w:deduct	Kh=KDF
w:deductible	8JPDCc
w:deduction	_:2C1N
w:deed	LH>BF^
w:defendant	<J:G8k
w:degree	?J7F]a
w:dei	L;45Pd
w:dein	?IBA8k
w:deine	9D=48q
w:deinen	9SP@@a
w:del	G3QET^
w:delay	7K8KWk
w:delet	=HYII_
w:delhi	BHGLHd
w:delinquent	i:/E?E
w:deliver	AB>SUX
w:deliveri	=J>K?k
w:delivery	H=NA#k
w:della	>NAPO^
w:delle	P=5U[S
w:dello	HJ_B;W
w:dem	aARG3W
w:demand	gH?H@@
w:demande	9SN<aF
w:demandé	7TOC=[
w:demeure	aCCGBL
w:den	QSS:VD
w:denise	eI@?]=
w:denn	:DTd3I
w:dental	8DZD*a
w:dentro	@HN:XY
w:dep	@?BN9l
w:depart	5IMK^J
w:department	OI4DQa
w:departure	6F6JPb
w:deposit	f=AC/U
w:depot	DL:JJi
w:depui	LA(T.p
w:derecho	AAaE8L
w:dernier	P6FT@Y
w:dernière	U:aG;F
w:derrama	ge4F7+
w:des	K:<IW[
w:description	7FGKJq
w:descuento	;TEA8d
w:desde	=K?U?g
w:desea	@JZW=I
w:deshalb	SIh>6:
w:desidera	8CdCIQ
w:design	ALENBg
w:desk	a@aN<A
w:despué	K;Y^2E
w:detail	BAY@YS
w:detalle	9G>BaT
w:deurwaarder	aJ@E@J
w:deux	W@aG<K
w:deuxième	[]<G=D
w:deve	VB]_,A
w:development	>M[KCQ
w:devez	cIABGG
w:devi	:H5FXj
w:devic	?EUHDS
w:device	A>cMNF
w:devolución	NA:EaK
w:devuelto	4>>LKr
w:dex	HLCGIa
w:deze	K<JVTR
w:diary	VM;IaO
w:dica	8FLZQA
w:dice	:BRY5W
w:dicembre	OY>AAQ
w:dicht	BH;D6l
w:diciembre	:N6>X_
w:did	(H*B3~
w:didn't	:K8K?m
w:died	BLFMEd
w:dienst	9H=L?m
w:dienstag	;B3AaM
w:dient	fJa?=6
w:dies	@:oY63
w:diese	TCa?O@
w:diesem	9X=?T]
w:diesen	UKL@b2
w:dieser	aIZGa4
w:difference	X]?J9C
w:dinner	=>4ETg
w:dinsdag	NB1=bP
w:dir	9Ga?CV
w:dire	YJ[]>4
w:direct	"t=>SY
w:directly	ENINJa
w:director	ZL?JaC
w:dis	>Je[55
w:disappear	/7YDZJ
w:disc	EJeLG<
w:discharg	QE3F8l
w:discharge	WF0?aM
w:disclosure	BK?GEj
w:disconnect	0@ZIFU
w:disconnection	sNFLH-
w:discount	]>O>3M
w:disdetta	MJJa9P
w:disdetto	RK^>FM
w:dishwasher	<LBL@g
w:display	?KQL<c
w:disponibile	dFJNAC
w:disregard	%KCF>}
w:district	5F7C-v
w:dividend	+LFLCs
w:dni	:H_=UJ
w:do	ZRQSW7
w:dob	8D4I;~
w:doc	?MJNNc
w:doce	BB?d?O
w:dochter	RGUK@P
w:dock	LNTN_@
w:doctor	;KJLSZ
w:document	2D9CeW
w:documento	FGAK<g
w:doe	QC7ZXC
w:doen	T478^M
w:does	bFa?+?
w:doesn't	[IR@XA
w:dog	@IUH<X
w:doing	?M?NJj
w:doivent	ZDFCa?
w:dollar	aDED+S
w:domain	JS^:;L
w:domanda	<LV;aB
w:domenica	NE26hC
w:domiciliër	6n1A4G
w:don't	F:GaKR
w:donation	5Y@I6i
w:donc	IRLP@X
w:donderdag	7=;DhC
w:done	?9L<Nd
w:donnerstag	HN<M?f
w:donné	>Fh3=M
w:door	LE=ILc
w:dopo	/6^YCL
w:dort	JMDLDb
w:dos	^N<D7[
w:dose	+8O@fO
w:dossier	><P<aZ
w:double	.B.Ca]
w:dover	6KKOGk
w:down	Y:T<LK
w:download	?JbEX5
w:dr	L;<?Ra
w:draft	dW2=R;
w:dran	ZB4?R[
w:drauf	TIZ?<O
w:draw	Z;HDGU
w:drawn	b<8KDJ
w:drei	H9f?d<
w:drie	X:a=8J
w:drink	.HKB4p
w:driv	8Fd>XH
w:drive	DA[>?T
w:driver	YF?DVM
w:driver's	LN@CQZ
w:droit	N9XO3R
w:dropp	Q@PH;U
w:dry	/BVBNa
w:dt	Y=8F3V
w:du	GACHIj
w:dublin	AMJM2o
w:due	Y:FC_J
w:dues	^a4@&J
w:dura	?E^R5P
w:durante	CI=J=j
w:durarán	EI>I?h
w:durata	9Cy<80
w:durch	CE[]B=
w:durée	@CS:7_
w:duty	UGD@;V
w:dwarka	@GGLGe
w:dès	7QK?SS
w:débito	:o6C=7
w:débité	2l@]C2
w:décembre	E<7CgD
w:défaut	UB^]78
w:délai	WQVS4D
w:déposer	aEP@Y:
w:día	OFYS?M
w:días	HHg=1K
w:dürfen	fFZA^(
w:each	hZ:CJ=
w:earlier	@BV>Ja
w:earliest	BG2CW]
w:early	'ACCVj
w:earn	,C^F9W
w:east	C:II7m
w:easter	>HQ?Pa
w:eat	AK<FKe
w:ebenso	DOGDKa
w:ecco	aE>KDM
w:edition	<DDLGg
w:ee	8E<E7q
w:eee	BIBK@g
w:een	8:UUSQ
w:eens	AHBCaH
w:eerst	<e;C6U
w:eerste	^_H9X5
w:efecto	9;H81n
w:effect	8@]?2W
w:effective	G>GC=a
w:eft	aB=J5I
w:eight	8E_B@a
w:ein	Oa>_9K
w:einddatum	87v?2-
w:einde	?@gZW&
w:eindigt	,8^:<Z
w:eine	W:<EHb
w:einem	EJS@HW
w:einen	QLPX-S
w:einer	ZDcO>3
w:einfach	]Z[J6?
w:eingang	iD4R=F
w:eingegangen	>F8L9p
w:eingehende	=HJLLd
w:eingeht	eJCY<4
w:eingezogen	Qf5DF:
w:einlösbar	9B_?6O
w:einmal	ZF;GAa
w:einschließlich	VBCaO5
w:einspruch	>N:>o3
w:einverstanden	QJAe?<
w:either	TBa@BK
w:election	5HPJ6b
w:electric	QH:J6k
w:electrical	FKRM@a
w:electricity	F>[AJQ
w:electronic	8IRN]P
w:elk	GJR=F[
w:elke	TEc78H
w:elle	EXf<+H
w:else	RGa/LP
w:eltern	8H@G4l
w:elternabend	@G9HcF
w:elterncafé	BHDJaG
w:em	J8P<3Z
w:email	,DXa]I
w:embassy	aKAG9K
w:emergency	5DBJEt
w:emi	aR7H>J
w:emisión	<G<KAs
w:emissione	AE9JAj
w:empieza	^<TTZ<
w:empiezan	GG@IMa
w:employee	=L<FFq
w:employer	#I>?;~
w:employment	=F[>:S
w:empti	cH7Ea>
w:empty	FC[:BW
w:encaissé	7JMOMi
w:encore	X@KATK
w:end	L?V^-O
w:ende	JHf?6F
w:ended	9C1>8z
w:endet	D3]XHE
w:ending	<ag>:A
w:endorsement	CK=MEh
w:ends	,6vD3D
w:energy	aO?@4U
w:enero	Nf2:*S
w:enfant	JLZIe8
w:engineer	#>M=hP
w:enjoy	*AXA/o
w:enough	Ha9d5M
w:enrol	GL:BXX
w:enrollment	DI@F?g
w:ensuite	A[TB>Q
w:entfällt	@;>CZa
w:entgelt	5C<GIm
w:entitl	/DgI;O
w:entièrement	IJDKDb
w:entra	<>QD:a
w:entrada	<>1a^G
w:entre	-.)<aa
w:entrega	DI8YaA
w:entretien	6@I?cD
w:entri	_DP=]5
w:entrichten	hI:D>>
w:entro	g95a^+
w:entry	]@V@AG
w:envelop	GI7K3f
w:envelope	nGVBO+
w:envoyé	@K>I>n
w:equal	bFBG^7
w:er	[K<RJN
w:era	*40:.~
w:erfolgt	9VCD^T
w:erhalten	?;T;8e
w:erinnerung	BEFDEb
w:erlischt	CFe^H0
w:erneuern	FT6CEc
w:erreichbar	FKCC@h
w:error	<H6Ce_
w:erst	<X;];_
w:erste	Ic)@4T
w:ersten	eXBE;<
w:erstlaufzeit	HKa9IM
w:erstmal	<ae6C1
w:es	K?PbJH
w:esa	0;^Q;X
w:esce	EB=J=h
w:escrito	C@SLSR
w:ese	Z>>M^I
w:espace	<FKb4F
w:espera	VGa>a2
w:espèc	aFEC>R
w:essensgeld	=aHHDJ
w:essere	JBaUP@
w:est	9=HCNh
w:esta	W?QLIM
w:establish	AI9NGj
w:estará	CGDH>h
w:estate	SI?J:T
w:este	>>4caF
w:estimat	0E=EVe
w:estimate	/I*CTr
w:estratto	HLW?BV
w:estudio	/A?GBt
w:está	4;b7=a
w:et	HaRDa=
w:etwa	9B<D9m
w:eur	sJ"<=E
w:euro	gfJC'?
w:evaluation	DMFMFb
w:event	5JGI^O
w:ever	JEEG5a
w:every	KYC<LY
w:everybody	9C_:/k
w:everyone	KF7E3j
w:everyone's	aIEKBG
w:everyth	NF3>3n
w:ex	0G4E>s
w:exam	P@MAYH
w:examen	?G]H[>
w:examin	AMCHGf
w:examination	aD1D]G
w:example	"9aY&f
w:except	IM:LTc
w:exces	a>6GFL
w:exchang	>H5KCm
w:exchange	5?3H9t
w:excl	8IHJJc
w:execut	<JJJAd
w:execution	AMANLi
w:exemption	;EmIE:
w:exercis	4K/IAw
w:exhibit	KJ8J>g
w:exhibition	UK.I;i
w:exigible	l;>HC8
w:exist	DKbMEL
w:exit	3CaRWG
w:exp	&1s:.9
w:expect	V98;&d
w:expens	@MLPMb
w:expir	4:d?5P
w:expiration	+<k>9D
w:expire	<6a@[A
w:expiry	">rA;D
w:expres	<JBJGh
w:extend	PDfA7A
w:extension	LHZGc7
w:extra	Q6C=MZ
w:extraordinaria	UG?KGZ
w:eye	JJ6K_X
w:eén	YBUY8C
w:f	J:L=QY
w:fa	RP=>VT
w:facciamo	@B9GLd
w:factura	VY(Va<
w:facturación	>I8G^W
w:facture	IB=CTa
w:facturé	/DJQ^W
w:facturée	KMFNLa
w:factuur	PGOE:a
w:factuurdatum	DEFKDh
w:fail	F?USSN
w:fair	7=?FRk
w:faire	hF)MZ>
w:fait	/NF9Ej
w:fall	g7_D2:
w:falta	<F>;9n
w:famili	QL<KKW
w:famill	eDCA>A
w:famille	FDRA;Z
w:family	M>YAHV
w:far	2Fha8F
w:fare	_@LQR<
w:farm	?FEFMd
w:farmer	NG@KBW
w:fast	8IBIV^
w:fattura	JHVU7S
w:fatura	.DDJBr
w:fault	6NVI@_
w:faut	aH_9<2
w:faute	NFP?^K
w:favore	3=88q@
w:favour	]HVL:M
w:feb	eKELH@
w:febbraio	_[[X@5
w:febrero	ObRKDA
w:februar	SeSJB9
w:februari	Wa7JDB
w:february	aFZF:@
w:fecha	Q>CPHY
w:fed	9KFNLj
w:fee	i[?J/F
w:feeling	:M4t65
w:fees	{<I?"8
w:fell	8GBIOh
w:femi	NHCJ?c
w:fence	7D8F7k
w:ferme	XD9F@Y
w:fermé	GGOJ=a
w:fermée	GGCLEf
w:ferry	II1A6o
w:fertig	:C8XDg
w:fest	^>FCYC
w:festivo	FC6E>m
w:fetch	>BXFWT
w:few	:KOI?c
w:fibra	9F_KES
w:fibre	R?5I>e
w:field	4EPFWS
w:fifty	9HVJEY
w:figur	=IGIWc
w:figura	kIAE?7
w:figure	aZ?HEE
w:fila	5]JT3W
w:file	QXK:UJ
w:filed	.HPE[R
w:filiale	>J>[?[
w:filing	FH2Hh<
w:fill	I?UEm7
w:fin	B6XJaG
w:final	ZAT:IH
w:finaliza	FHhGL8
w:finally	CK@_?T
w:financial	;KQLJX
w:find	RBT6<W
w:findet	AF?HSW
w:fine	l=37;H
w:finisce	;WuA6'
w:finish	6:n="Q
w:finit	C>s86;
w:fire	8EaF1N
w:firm	RIOI9R
w:firma	i8+SDA
w:firmado	YHK>[D
w:first	XW;>:[
w:fiscal	@L?MIh
w:fish	PHc;KC
w:fissata	GADEcF
w:fit	ZGcDD<
w:fitnes	CM@LFc
w:fitt	A@.C'{
w:fitter	FI8KW]
w:five	PF5SYS
w:fix	YCcD4?
w:fixed	<Bq=L?
w:flat	:Ba;[I
w:flight	6GSIRV
w:flood	<IIJ>b
w:floor	>A,EEr
w:flower	>L<LVa
w:flu	:L9JaS
w:fly	8@_>aE
w:flying	YD<J;V
w:fob	9GeKBF
w:fois	NaNBQE
w:folgebeitrag	AK=MFh
w:follow	S=8?Dc
w:fond	cD<B:K
w:food	9=NEZY
w:force	2BaA/Q
w:forecast	SG:F=Y
w:forfait	3BEIFo
w:forfeit	KHcH:A
w:forget	MEJG+b
w:form	4HRKeE
w:forma	9WAX6_
w:formule	<U[U6L
w:fort	@I_F;P
w:fortnight	O^VI>D
w:forward	?C7BaY
w:found	d7DW*J
w:four	I:[HNM
w:foyer	VD>>1d
w:fr	Oa#Md>
w:fra	GHCK=h
w:fraccionado	b]MNM2
w:frai	I>LGaL
w:fram	8D_G<J
w:frame	aKjMD/
w:frau	B?9AZ]
w:free	.KS3Gg
w:frei	=9WI4e
w:freiburg	DKBMGe
w:freitag	XC7UaB
w:fresh	7GhK5F
w:fri	Y:LFa;
w:friday	X8WPPF
w:friend	*DiP.Q
w:frist	_?ZG2F
w:front	dEOE2J
w:frost	WEKG;T
w:frozen	VILG9W
w:frühesten	EJQ=<Z
w:ft	2DYI:V
w:fue	<R6><j
w:fuel	QDHG4Y
w:full	R=XMUD
w:fully	-KKIB_
w:fund	^2V9)O
w:funeral	LD7D0d
w:further	MHm8=C
w:fx	AHIMJe
w:fällig	iHU<O+
w:fälligkeit	W/TA1M
w:fälligkeiten	lDIKJ<
w:fälligkeitstag	T@@H@V
w:février	;JRAL[
w:fünf	>IYKDU
w:für	QTQK=O
w:g	2AUD5d
w:g'day	7J>KBg
w:gaat	XaCH?I
w:gal	>KDMEh
w:game	JBCI8d
w:gap	a[0GZT
w:garag	9NaGf0
w:garage	[@QTCF
w:garanti	UQUF7N
w:garantie	8?p@5:
w:garantiert	>H6?@l
w:garantía	>?VD8W
w:garanzia	>BV@?Y
w:garden	=:>=.q
w:garder	ZEh<97
w:gas	P/@AP_
w:gasto	V:6<bH
w:gate	R@_<"U
w:gave	=CXD/]
w:gb	<=k@/C
w:ge	UFIO7a
w:geb	CF?MBl
w:geben	REV_B1
w:geboren	HHEJEg
w:gebucht	<KINFg
w:gebühr	GT;Q7a
w:gebühren	O9GGIV
w:gegenstandslo	>M>>@i
w:geht	BMkSA;
w:geld	wOB"*@
w:geldig	>DO:6a
w:geldt	3AH:8l
w:gelieve	XH_AX/
w:gelöscht	7H^F?T
w:gemaild	6DAMHo
w:gemeente	N@5=Sb
w:gemäß	EFaMGG
w:genannten	>aRHCV
w:general	7HHJbK
w:generat	JH@E=f
w:gennaio	aA=KEI
w:genügt	6I0eXB
w:geplaatst	B>Z@=W
w:geschlossen	4Ba=LR
w:geschrieben	<H;JEl
w:gesendet	GI@G;h
w:gesloten	;>7C)~
w:gestione	DH:]:[
w:get	I;>5Te
w:gets	rGX=F3
w:gett	H=QF^E
w:geven	a@5BQW
w:gewohnt	?cLLJ?
w:gewoon	Ma]DG:
w:gewähren	aMMNM;
w:geöffnet	FK@I@a
w:gibt	RF4>O_
w:gift	<T%8;u
w:gigoptix	DNBNLh
w:gilt	O9[N'P
w:giorni	JUKR4X
w:giorno	>O^E5S
w:giovedì	8A9T[P
w:girl	KJDM<c
w:giro	O;EMGX
w:gita	PF6>^D
w:give	a8[]E;
w:given	Q>RN9V
w:giving	2YRZRJ
w:già	a8OB'V
w:glas	>HZE2O
w:gli	c@3:6[
w:goed	BBG74o
w:goede	@J:[;a
w:goes	QaA@SJ
w:going	Z4LC5V
w:gold	6=PD6a
w:golf	XIUXM;
w:gone	%>a9YL
w:good	SCj>9>
w:goodbye	1GgJ=H
w:got	HUZ;aB
w:graag	i@LGT*
w:grab	TG6C4a
w:grace	uA-a4)
w:gracia	J59^=a
w:grade	=J3Gda
w:grande	@B9G^N
w:grant	>:d>)W
w:grateful	hLFJ;@
w:grati	2:5/Rr
w:gratuit	ILDa;J
w:gratuita	7B64Ta
w:gratuite	5F63[V
w:gratuito	BH:?Oc
w:grave	YL]NM>
w:grazie	?HD^=U
w:great	YMCM@P
w:green	2Fk;LF
w:gros	5F8IEl
w:grote	?DZ?I_
w:ground	_Z2@>G
w:group	0HCF8t
w:gru	@B=A:k
w:grundsteuer	eC>H@E
w:gst	;WCX;[
w:guarante	4ElD9<
w:guarantee	1EhF=C
w:guest	AD[@XH
w:guthaben	8DCHIk
w:gutschrift	RA?HC^
w:gym	>ZfH??
w:générale	?G>DTV
w:gültig	7EZ<5X
w:gültigkeit	JIcLH<
w:h	@5JIeJ
w:ha	24<I3~
w:haar	A>YEc?
w:hab	ZE@JDN
w:haben	GDJF=e
w:había	=IZDHT
w:hace	LaG66X
w:hacerlo	5CQd5L
w:had	2P=UIk
w:haftpflichtversicherung	aKGNLC
w:haggi	ELGJKb
w:hai	]JQF@I
w:halen	Be>E]7
w:half	kF'B[B
w:hall	=?I<_V
w:hamper	4_@MD_
w:hand	X;=WLO
w:handl	>IaNBD
w:hanno	3IbD;S
w:happen	nV,=/G
w:happy	_K5J0X
w:harbour	R7ST,Y
w:hard	3J/s4I
w:has	GBLABf
w:hasn't	eG.T.N
w:hasta	P1YZKD
w:hat	CJI3Aj
w:hate	aIaMK8
w:have	Y@HPVK
w:having	[I4CaI
w:hay	>;UI^J
w:hdfc	BLLNIa
w:he	J>E;YU
w:he's	bB.CZD
w:head	UE?E8a
w:health	%Y?=jR
w:hear	=>JQ_N
w:heard	IGKC9c
w:heat	[HLE7P
w:heb	>E:EUa
w:hebben	@MWPAX
w:hebt	6TD=XS
w:hecho	OJ=F=_
w:hedge	9I8>Yd
w:heeft	Y/PN%T
w:held	U=5CSX
w:hele	:F?KU]
w:helften	fEJNE=
w:hello	NC]B6N
w:help	_>WE7C
w:hem	9>6=Wj
w:hemo	;AKGcJ
w:henrike	JK?MJe
w:her	];AHFV
w:here	U>[;CO
w:herinner	6DRG?g
w:herr	;D7DaR
w:herrn	@DJES^
w:heuer	Y@aa9;
w:heur	AHB_X@
w:heure	BIbFf1
w:hi	XLM:LO
w:hier	]EMW0I
w:hiermit	ZGO<b=
w:hierover	BBAIBi
w:high	DKEK=h
w:hij	9P8B0q
w:hill	;JBLDj
w:him	<A7@Uj
w:hip	DNAMGd
w:hire	TTa<9@
w:his	N>GUGY
w:history	0<7I]^
w:ho	5@cOV=
w:hoeft	@TM.Ic
w:hogar	8E@HAm
w:hola	@HTG>X
w:hold	R;a1QF
w:holiday	ZE:A,^
w:home	B?@AZ_
w:honing	HGDLBd
w:honour	NF^E:G
w:hope	HB.C1p
w:hora	,@c9f7
w:hospice	[;;G[E
w:hospital	^=aBL@
w:host	><eG5I
w:hot	8ERD=a
w:hotel	f8*BQG
w:houden	US[<3I
w:houdt	Z:e89M
w:hour	,FEPTj
w:house	R?Q=bE
w:household	:MOL:]
w:how	UhGC^4
w:hoy	FH<QHa
w:hp	JK;LMd
w:hr	=KIGaH
w:hrs	G@PB[J
w:hs	7EQ][>
w:htm	HLCGIa
w:huidige	JId?;I
w:hull	BKFJBd
w:hundr	+IIL;q
w:hurry	aFAG>V
w:huur	KORB7Y
w:huurovereenkomst	FFTI=W
w:hygienist	8HaJVI
w:höhe	La8V=O
w:i	PF[C/W
w:i'd	lG?VK5
w:i'll	Y?'S#c
w:i'm	U<"G"q
w:i've	NCCV*a
w:iban	?B?GSe
w:ich	iK8Q4Q
w:id	/BMAaX
w:iets	<^;LDV
w:if	VDGOaB
w:ignore	:D/D0u
w:igual	aa.b<5
w:ihn	Za[8K,
w:ihnen	B0@@Oj
w:ihr	(Cg<OQ
w:ihre	R4VMPO
w:ihrem	Ob<A>F
w:ihren	D=PXRL
w:ii	^V0F6L
w:iii	kR@J;4
w:ik	f:G5PH
w:im	HBb8IO
w:immer	aF_<9@
w:importe	P>0:Xa
w:importo	Th:B=8
w:impos	6H>K>m
w:inc	?GJKDj
w:incasso	De:@W?
w:inception	ZL7HD_
w:include	>L:M>n
w:incluido	=Z=B<^
w:inclusive	<JTe9?
w:income	<FNBcV
w:increase	@C?LIh
w:info	=C_GY@
w:informamo	H7^<[M
w:information	5[QB.T
w:informiamo	GIbLKA
w:ingang	ZJ?BAW
w:ingangsdatum	HHHLBc
w:ingresar	iLECC;
w:ingrese	^FBG;N
w:ingreso	T@DIGW
w:inicia	C7^I?K
w:inicio	@C5DT]
w:initial	TK_LK?
w:inkl	E_PH=H
w:inleveren	;Bf4Z-
w:innerhalb	]?MUBG
w:inscription	:B6@Sa
w:inspect	3EQE9j
w:inspection	*6^:MS
w:install	;=@HAo
w:installation	:I:G7o
w:installment	J5XKEZ
w:instalment	hV2F>C
w:instead	SL#=a_
w:instruct	jL?J@9
w:instruction	5JXi;;
w:insur	EFbB8I
w:insurance	@:k8<M
w:insurer	9WR;3d
w:interest	aE_B+G
w:international	HKVK5Z
w:internet	1BIF9p
w:interruption	AEaDES
w:interview	=H0DZZ
w:into	@:PW>^
w:introductory	/DhJDB
w:inv	9HCKEr
w:invece	Q@KS3]
w:inventario	0@.AWh
w:invit	=KNKE_
w:invitation	:H6EKn
w:invitiamo	jKFCI7
w:invoic	XK>J?R
w:invoice	YA4H>_
w:io	.C=<Pg
w:ip	BHLNLa
w:ipc	HFBFGa
w:iscritto	]=aMQ1
w:isn't	T>bL/I
w:iss	?KSLFV
w:issu	1ESD2r
w:issue	JIHC>a
w:ist	G1a=aL
w:it	bCbEK=
w:it'll	)jJARP
w:it's	LM_BW@
w:item	+ADFeU
w:itemiz	FNIM@a
w:iterra	ENDMLc
w:its	OK_@*S
w:itself	]U?P-S
w:iva	.sH45B
w:j	3F=I@q
w:j'ai	CHUJd:
w:ja	YZY80K
w:jaar	*JhU5G
w:jaarlijkse	@8QC@b
w:jaarnota	GF5GAm
w:jab	<HHDXZ
w:jahr	YQM]3@
w:jahre	5>dR3L
w:jahren	@E>G;k
w:jahresabo	FWbBH<
w:jahresbeitrag	Ng=U@4
w:jan	PCHI>Y
w:januar	FaaB>D
w:january	I>>HGa
w:je	bRKK=L
w:jetzt	=V]35S
w:jeudi	=E<ERa
w:jeweil	QZYH5I
w:jij	GC1VQ_
w:jo	:CQK?a
w:job	4ESA8i
w:john	:MCMKj
w:join	CSC?%o
w:jonna	]JZLI@
w:joseph	@MCKS]
w:jr	AHCKDj
w:judg	DMDNDg
w:judge	XL=IBQ
w:judgment	8LGJZc
w:juev	@E?JeE
w:jullie	5<^1ST
w:jun	fA8E<C
w:junior	_D;H9L
w:junta	=6F@eV
w:jury	>HUH_I
w:jusqu'au	E=R]FO
w:just	6NaWVE
w:k	=0YA1b
w:kaart	QJTYX5
w:kan	>7EaaA
w:kann	3CM/cU
w:kantoor	X@JL1X
w:kanzlei	?I9_;W
w:karim	aK<LCV
w:kassenzeichen	TBEH>S
w:katja	DJDMk5
w:kaution	S?:C@Y
w:keep	lLa,D:
w:keer	aZ2:LF
w:kein	aE9:8a
w:keine	3BHWB_
w:kept	MF8@Z[
w:kes	kFANB7
w:kestrel	LJ8IP_
w:ketel	BJMHBa
w:kettle	OI2L]W
w:key	V6X;a8
w:keys	3>m7XA
w:kg	S@3C8a
w:kick	[>?I>X
w:kids	B??I3j
w:kinderen	;FAJNg
w:kindly	UPO6aC
w:kit	bF8F9S
w:kita	<WGKCa
w:kitchen	PB;;ZU
w:kl	ZI<K?Q
w:klaar	=[4ZSF
w:klassen	:G8=Za
w:kleine	DHa=l-
w:klick	0HTXNK
w:km	>?A@Ka
w:knee	3JK^1Z
w:knock	YDVG7L
w:know	<CPWd8
w:known	6EXKEV
w:kom	FHEG>h
w:komen	O;U/=e
w:kommt	D;BPcG
w:komt	T2?3dF
w:konto	ZX=D2N
w:kontoauszug	AKGLIg
w:kontonummer	DMINKa
w:kontostand	4H>MBk
w:kontrolle	?D9F]O
w:kort	?I;CDk
w:kosten	ZCRP7N
w:kostenlo	VG:YOJ
w:kostet	YF7@Hb
w:kowalchuk	=HaJHF
w:kr	p209+:
w:kraftfahrtversicherung	DJKLGc
w:krijgt	+T.5"~
w:krokusvakantie	OOFNHa
w:ksh	gE8J/G
w:kuchenspenden	BHDJaG
w:kun	QGQE]:
w:kundennummer	@IEMGl
w:kunnen	/D[S[:
w:kunt	D@ORDX
w:kw	;BLLMh
w:kwh	B;TG:_
w:kx	>IMLF^
w:können	;=MYWF
w:kündbar	?B_W=.
w:kündigen	Q=Wf+0
w:kündigung	2CLjG?
w:kündigungsfrist	EH9gED
w:kč	_74=3I
w:l	BTJE9c
w:l'abbonamento	:[OT9Q
w:l'acte	JKHLAb
w:l'addebito	B[MF<R
w:l'agence	LG>W[D
w:l'amende	VJA84a
w:l'an	AIVC>Z
w:l'anno	/U;dZF
w:l'année	W<OK+R
w:l'assemblea	GIEJg=
w:l'eau	FJBI8k
w:l'indice	BC<KCk
w:l'iscrizione	SI^LT<
w:l'ultima	3[b@4>
w:l'échéance	[Be;E6
w:l'état	FJ=H[W
w:l'étude	aB@I:M
w:laat	/:aZV2
w:laatst	3<1[3g
w:laatste	PEa]=>
w:label	JDLQc<
w:labour	2E_D2Q
w:ladi	]JdMC;
w:lads	[JVK:G
w:lady	VKTG>M
w:lake	?LBL?f
w:lamb	]H7K:T
w:lamp	6J:LXa
w:lampada	;CaY6U
w:lance	LLKMGa
w:land	AA=@Ug
w:landlord	a>D=.Q
w:lane	QEOE/]
w:lang	K@2V+o
w:lantern	:J<C=j
w:laps	0<b;5S
w:lapse	1B]F@N
w:larkmobile	CF;IBp
w:las	<<KPaL
w:last	GLP?OW
w:lastschrift	0e=CDS
w:late	dK5>,R
w:later	d>PSW0
w:latest	eAHEEE
w:laufend	;EbHEC
w:laufende	CCt:81
w:laufzeit	@Ck<?>
w:launch	<D7Kb[
w:lausanne	IKFLFa
w:laut	AILa8Y
w:lave	;IED<d
w:lavori	2D7A7u
w:lawyer	RL8DVV
w:lbs	GKELDb
w:leaflet	IM;MKi
w:league	3IYH?_
w:leak	JGN@?]
w:learn	DK6I^O
w:lease	?FaQBJ
w:leaseholder	aHGKa@
w:least	IER>GZ
w:leav	QN8UGX
w:leave	MaDjQ6
w:leclerc	DIaJIE
w:lector	HK<KFd
w:leden	GJ6V9a
w:ledger	[I=JEM
w:leed	>I1GR]
w:left	@Jj=>J
w:lei	5RFMbH
w:leistung	5D[IFZ
w:lemon	KNLOBc
w:lena	BL]F7Z
w:lens	;DjE8H
w:lent	=L<L:m
w:les	SL*3V[
w:lesen	DLR<Sa
w:lessen	AHKMBh
w:lesson	>:CZUa
w:let	QAaId+
w:let's	jFABQ-
w:lets	MJkJ@7
w:lett	9LJH]N
w:letter	NA:RL^
w:lettre	7DRp0/
w:lettura	?F;@gA
w:letzte	Vb)SJE
w:letzter	KJRY.J
w:leur	[G4@8c
w:level	@IYM7X
w:levi	VKZLE@
w:levy	m@1H<@
w:ley	@E2BQi
w:li	QB?6PX
w:liability	@JdGQ?
w:liable	RN=KFa
w:licence	J?lC.C
w:licens	69O<Ea
w:license	<MaMMZ
w:lieber	EK@b>Q
w:lieferung	]BTG9L
w:liefst	]J<9d5
w:liegt	WIZ;<K
w:lien	aCKF<G
w:lieu	ES5=Oa
w:life	C@NAbJ
w:lift	OABA0e
w:light	MV5H:b
w:ligne	_P1YII
w:ligt	9<1XZS
w:like	[=LQ]:
w:limit	T@ND6U
w:limite	Z<Xa69
w:limpieza	UE9>VR
w:lindqvist	KHhKB;
w:line	5?a5%a
w:linea	<HcH6H
w:link	:>D8cc
w:lisbon	<>=Cg?
w:list	C;TINT
w:lista	[Ba=7;
w:listen	=K;]]?
w:litr	5KAJ/v
w:live	R>FA'a
w:llamar	FL>NCa
w:llc	>LUKJS
w:llega	@DaF:W
w:lo	>CdOHK
w:load	EQ>CO_
w:loan	gAHBMA
w:local	YWGF7P
w:location	XDcUB8
w:lock	8IhK_4
w:locker	;D^8RM
w:loculo	;JeC>H
w:lodg	@3DAbX
w:log	HM>MZT
w:loi	DJBKDf
w:london	:@7Io0
w:long	QUVWZ;
w:longer	MAr-B;
w:look	<GC:Ya
w:loopt	>OeE,A
w:looptijd	AEaF<I
w:lopende	FCmGA4
w:lorry	SFOL8W
w:los	ZQ<8JY
w:lose	OJVJ@K
w:loss	VJGI?T
w:lost	A;s7'@
w:lot	aA)FCa
w:love	aI=FQK
w:lovely	:K:KlC
w:low	6JMKT[
w:lowe	BLJONa
w:lower	HBZC7R
w:loyer	VO/?<Z
w:ltd	DJ9MCn
w:luca	MHAE>b
w:ludlow	IL8KDl
w:lui	_BcA>6
w:lump	M5=J@c
w:lunch	2ABJ8s
w:lundi	<G9a2j
w:lune	?AJA[P
w:lyon	IIDMCb
w:là	?GJaa;
w:längsten	[AY=:N
w:läuft	8?wR15
w:lì	>BH@WY
w:límite	[>>^@C
w:línea	LG;W=b
w:m	->cNZI
w:ma	9:EOZ[
w:maak	oC6;P.
w:maakt	h?6H5L
w:maand	,Rs30F
w:maandag	>B4XQY
w:maanden	)Cj3,P
w:maar	SWM;5V
w:machine	6CK>Je
w:macht	b@:YW7
w:madame	T?9HaK
w:made	B?9<Rl
w:madrid	WD4F>a
w:maestra	QI;Ac6
w:mag	Y=P:.a
w:mahnung	:EBKAn
w:mail	E9N_BS
w:mailbox	]AaE<=
w:mailtje	FKRTS?
w:main	;F:a6i
w:maintain	bCFOL@
w:maintenance	Q>PCAU
w:mairie	^F9B;U
w:mais	>DNM<b
w:make	lNB2M?
w:maken	VF?9VQ
w:making	MIDOJb
w:mal	-eJ[9D
w:male	CB:IFc
w:malgré	:IFLJl
w:man	SAO>KU
w:manage	ZH?UX@
w:management	S<5@OY
w:manager	5:@;Dj
w:mancanza	5Fd?:I
w:mandamo	6C:X9i
w:mandat	<aUE6K
w:mandate	UW=HOU
w:mano	9GVBg;
w:manque	]D>H_8
w:mantenimiento	JH?IAe
w:manufacture	aOPOP@
w:manufacturer's	CL9LIi
w:manutenzione	DIFI(u
w:many	?MDEbK
w:mar	TB8F:Z
w:mardi	9:4BaP
w:margaret	J<aFOH
w:marina	5FTM?Y
w:mark	IHIZ4Z
w:market	QFWG<P
w:marri	5=.E3v
w:marriage	ENGNLa
w:mart	Y=;7PW
w:marzo	]Qg>==
w:mastercard	aP9FN?
w:mat	>EYE<V
w:mate	]?X=FC
w:material	KG8C=b
w:maternity	;JOMJb
w:math	6BIG^L
w:matrícula	mBI3;G
w:matter	kJ9H<B
w:mattina	?C;Gg@
w:mattres	6KOH:f
w:matur	J@e?3G
w:maturity	?>r=L2
w:max	4B@GWj
w:may	SB>LH^
w:mayor	5BL>aP
w:me	p:FG;G
w:meal	[LS<X>
w:mean	hNc;N'
w:meant	QMZ?>T
w:medical	/DEAia
w:mediodía	EHIae4
w:mee	S8XI[?
w:meer	H7:_FZ
w:meet	M?0E[X
w:mehr	MBSX0W
w:mei	?a[KI=
w:melden	6C<1eY
w:member	YQ?OAV
w:membership	DAa^-I
w:men	?I@L@j
w:mend	8IaE:O
w:meno	1PD]:b
w:mensa	R@BJSQ
w:mensual	6_YAAF
w:mention	IFaH>H
w:menu	191HKu
w:merci	Y??Kf;
w:mercoledì	V@9S[G
w:mercredi	@DNIfG
w:meridian	]C_IG<
w:mese	,SaO5N
w:mesi	+H_E?X
w:message	/I;f6a
w:messr	9MWNKV
w:meter	G?>CNf
w:mi	[J7T;V
w:midi	Y9-bNC
w:midnight	W@ZD4M
w:miete	X?_<4L
w:mietvertrag	ELiF;6
w:mijn	M@O^#Z
w:mile	/@QH9^
w:milk	@;>FGl
w:mill	RFPG>U
w:min	R?UI@T
w:mindestlaufzeit	=NmCE5
w:mine	;KDJcE
w:mini	CB@MKe
w:minimum	JEnB>A
w:minuit	EVaZ;5
w:minut	1EAGIm
w:minute	?LDHQZ
w:mir	n=5PG3
w:mis	<KPEYP
w:mise	;E;H=q
w:misma	6]P>RL
w:mismo	O@fM6/
w:miss	p;+FJE
w:mit	@LMAcI
w:mitad	[^>G>=
w:mitgli	ALhI:<
w:mitgliedschaft	NFaD@K
w:mittag	DLBf;?
w:mittwoch	]B8U[=
w:miércol	>F5Tj:
w:mlk	<LEL:i
w:mm	AL=JBl
w:mme	MFFZ9V
w:mo	B:4[RW
w:mobile	Q:O;1a
w:mobilfunkvertrag	INaTJ@
w:mode	?a?FCR
w:modulo	1G8MdH
w:moet	a3?NBO
w:moeten	:ZNT.X
w:mogen	HJ5FaT
w:moin	:Ba39W
w:mois	"aqFC:
w:mon	T8IZ]=
w:monat	XSGY=I
w:monate	.ToL<;
w:monaten	:GO9Bf
w:monatlich	EZdML;
w:monday	NK-CLf
w:money	u:BG-B
w:moneylink	<JNNOe
w:monitor	^GiH<3
w:montant	Uq2<:3
w:monteur	7A;BgC
w:month	YUTaC<
w:month's	a9?87a
w:monthly	_IM;-L
w:more	?LN@Dc
w:morn	Y>1CTO
w:morning	YJ>N@Q
w:mortgage	P6]=-J
w:most	4EGDTe
w:mot	-=kVG@
w:motivo	@KBY=a
w:motor	-BSC:Z
w:move	/<THUZ
w:moved	;7D@Sf
w:mr	X<9=D_
w:mrs	D=@@Lh
w:ms	><@>Do
w:much	0GUDaW
w:mulhearne	=F@KFm
w:multa	EET?TY
w:mum	ZJ;?:Y
w:museum	3GJDNa
w:music	KMRaV=
w:muss	Y=VYE;
w:must	UB_LK?
w:mustermann	8CGKJj
w:muy	a5Ua62
w:my	a<<W<R
w:más	SN=ZII
w:même	]RdIa.
w:möchte	>IVUJL
w:möchten	KEN_M4
w:möglich	;@IOXV
w:müssen	;ZNPPI
w:n'avez	Pc4[=E
w:n'est	Y8_7?K
w:na	B6YaUE
w:naam	TKaH^:
w:naar	J0DCaZ
w:nach	M8Q5GZ
w:nacht	AB3Fa[
w:nachzahlung	Z<JMLR
w:nada	K^U[*=
w:nadie	bEDLBG
w:name	A>a6f@
w:named	YFVH0O
w:namely	eLKNG=
w:namur	GH>MEg
w:napoli	=F:JAl
w:national	TK;KCa
w:nationality	KNCNKc
w:natural	AKfG9B
w:nature	AJELFb
w:nd	LZ5C[H
w:ne	AXVL@N
w:near	>J06]b
w:nearly	AJbNKL
w:needful	ENeNA8
w:needn't	6K9H>o
w:neem	8D8FcI
w:neft	9JJMFj
w:neighbour	9J<G8p
w:nel	]>N@PH
w:nella	<E:?[V
w:net	a>3C<N
w:nets	VG6I9X
w:netto	bX@IHA
w:neu	;OJ>8d
w:neue	L._A<X
w:neuen	FY_O2B
w:neuer	AaCI=P
w:never	]?;G9U
w:new	7WSB>a
w:news	WJQG<N
w:ni	5@TW5Z
w:nicht	FIQ[?Q
w:niemand	@JFNEc
w:niente	NCEa9T
w:niet	V3>c<V
w:nieuw	FWIJ@[
w:nieuwe	Dm6U_7
w:nieuwjaarsborrel	GG8Vi4
w:night	<:F=eS
w:niks	W9L43e
w:nil	(IUH<u
w:nine	<CDCNg
w:nitrom	JNGOCc
w:no	C>IYH]
w:noch	R7Y/VM
w:noi	@Z=YHU
w:noleggio	AVfEH>
w:nome	HI>CXY
w:nominat	6GIMCl
w:nomination	4J;;eH
w:non	R8Pp'I
w:none	>AaA8J
w:nonostante	CJEJEe
w:noon	<?PJdI
w:normal	D_a>CL
w:normally	:K6I;l
w:northbound	:H>NCk
w:nos	"@eG/_
w:nosotro	+?TLMa
w:nostra	:A;?WZ
w:nostri	FKAJAe
w:nostro	LCMY5Y
w:not	O8TX?S
w:nota	BaAI8T
w:notdienst	>FGJ?f
w:note	FLAT;c
w:noth	-QN@=o
w:notic	=G]K=V
w:notice	=CHoKM
w:notificato	JH@FPZ
w:notre	G:Z<CW
w:notwithstand	COCNMf
w:nous	XBQaZ2
w:nouveau	;aK:4[
w:nouvell	9==[6c
w:nouvelle	=GN8N[
w:nov	@KENLi
w:november	?E=KBm
w:novembre	4<?FYi
w:noviembre	?ABKJh
w:now	a=K@1U
w:nr	2>XI>_
w:nu	O=eC<E
w:nuestra	YG2=[M
w:nuestro	:C_[CC
w:nueva	9SHIZQ
w:nueve	KNTY=X
w:nuevo	.:a2D[
w:number	U7O<WN
w:numero	S9Y6PK
w:nummer	CGO;Pa
w:numéro	;XpBC1
w:nun	TJ?>;_
w:nuova	<=_<4^
w:nuovo	5M?Y8g
w:nur	1<NbAY
w:nurse	:KDB?m
w:nursery	aDcI@<
w:nutzungsrecht	CEcGGC
w:ny	bDMNKC
w:nächste	;JdPPB
w:nächsten	X^J]@1
w:nämlich	_HfDA.
w:née	IKGKFa
w:número	P]JH>H
w:o	]GHoG2
w:o'clock	WF>G9W
w:objection	%H.8~1
w:objet	;F><=o
w:oblig	ZMJI:U
w:obra	7BDAKe
w:observ	GOIOIb
w:oct	BKHNMc
w:oder	g@+a@;
w:oduya	FN?J^X
w:off	GNXW:P
w:offen	b@>IEG
w:offence	5E2F;w
w:offer	:D@9Ql
w:offert	O@@<5a
w:offerta	E_7H@R
w:offerte	GJBE>d
w:offic	CNFNIf
w:office	R=<R[Q
w:officer	/IDBac
w:offre	AA=D:m
w:oficina	5E7:]^
w:og	FHDKGc
w:oggetto	,9SDSZ
w:ogni	5:7GMm
w:ohne	_?X@HE
w:oil	M@6JRY
w:ok	>;DICk
w:old	9@M<?f
w:oltre	[AJW@I
w:om	72CRm=
w:once	WNbQ?=
w:ondank	>HJLMe
w:one	aFRNIB
w:one's	0?R>Oa
w:ones	?X8@Ra
w:online	ZG2R[J
w:only	<HYF_J
w:ons	;7GNR_
w:ont	>HDE5m
w:ontslag	GL?_BL
w:ontvangen	=7NFRd
w:onze	];1'L^
w:ook	*0cJ&e
w:open	[??CQU
w:operation	ZA8FMT
w:opgezegd	TFLWX=
w:ophalen	HKA@XU
w:opname	KNKOFa
w:opt	5;2LhH
w:optician	JNbM@K
w:option	PJ>UMX
w:opzegg	AH7d8R
w:opzeggen	?ASl&/
w:opzegt	@JWaGE
w:or	_AFaO>
w:orario	MLAL?h
w:orchard	MH:I9g
w:order	QUE;Aa
w:ordinaria	R@7DfB
w:ordinarie	i=CKL:
w:ordinary	1EML=e
w:ore	95Q]j3
w:original	1FEGNl
w:originally	2GILGm
w:ort	ABGMFg
w:other	e=[KE<
w:otherwise	WVU_F.
w:otra	U]HFY>
w:otro	PM]^:9
w:ou	kK]]="
w:oud	GH=HPa
w:ouder	=IEFCi
w:our	O@7B?s
w:ours	PHJE;Y
w:out	CQF?WX
w:outage	GL9M>j
w:outside	YCI@KQ
w:outstand	VA-FaM
w:ouvert	BGRF:a
w:ouverte	LLKMGa
w:over	NPX;>P
w:overdraft	4?aHCW
w:overdue	KA;I4c
w:overeenkomst	BC_F;J
w:overleaf	XM>FKV
w:overmaken	gFGH>?
w:overpaid	TL<NFV
w:overtime	2H9Caf
w:owe	bA8D1S
w:owed	Y<6D3X
w:owing	Z=9FZE
w:own	CFDBPa
w:owner	^7N@RI
w:p	<>;=dT
w:package	RAiO:8
w:paga	[8?)YM
w:pagada	+<LEBs
w:pagado	D3VBFa
w:pagamenti	;HeG4I
w:pagamento	=N>EAe
w:pagar	jBT69=
w:pagare	^DHX=D
w:pagata	S;PB@V
w:pagato	M;P55_
w:page	D=IFXa
w:paghi	SK@T?V
w:pago	Lb5<4Q
w:pagopa	vDC==*
w:pague	oG6===
w:paid	UBFE;g
w:paiement	F^E>AV
w:paint	AD3<aa
w:painter	7K9LTa
w:pair	7H9H=s
w:palestra	ER>C:c
w:pan	[M<KAa
w:pancak	JLKN>d
w:panel	RUF[+U
w:panne	GL;DBg
w:panto	FFAK4g
w:papel	XHD?]B
w:paper	HAa3TJ
w:papier	>TUC8[
w:par	/aL^<U
w:para	T+GYSN
w:parade	<H:I<k
w:paragraph	@JXH]J
w:parcel	CF2DKj
w:parcela	OCFY8V
w:parent	Y>AI[H
w:park	G@DDjJ
w:parkeervergunn	I[oGF4
w:part	^@>K@S
w:parte	Hg]<.>
w:parti	HCKB4e
w:partie	@I5B>m
w:partir	AONR/a
w:partire	?HW?FY
w:partito	:I]G@X
w:partner	LL;KCc
w:party	OEM=HZ
w:parvenu	<KELKg
w:pasa	Qa.9UN
w:pasado	a>@AWK
w:pasaremo	,bJR=L
w:paso	TEXQ:N
w:pass	66vO%C
w:passa	XV0>_B
w:passano	GHUH4f
w:passe	Pa.BYH
w:passer	fE9?@K
w:passera	8@3Em@
w:passerà	B9NKaI
w:passport	J?4>fa
w:passé	HPW=1V
w:past	_>kC23
w:patient	LAG>7d
w:patiënt	INHOJa
w:pay	tD5F?L
w:payable	[>=DBX
w:payer	h[J0.@
w:payez	cS:<4H
w:paying	X=G8KR
w:payment	[]5?<R
w:paynow	WHDJ;Q
w:paypal	J?^NLK
w:paypoint	nJBMI4
w:payroll	7?>Bdc
w:pays	<<0C7p
w:payé	PZ8H=T
w:paz	XA6a7Q
w:pec	@IKa?R
w:pedimo	WKBBd;
w:pedir	;E_;2V
w:penalty	[G7BWH
w:pencill	8I=JBl
w:pendiente	a@IKIH
w:penny	aLY]H5
w:pensez	[DbGa/
w:pension	AP<;Z^
w:people	3FUU[K
w:pequeña	FM[U??
w:perché	NTNT+W
w:periode	>CK=<b
w:periodo	W8[D3M
w:permanecerá	EL@H?i
w:permanencia	<AgJEA
w:permanent	KM<MFf
w:permiso	8HlH[1
w:permission	1FiCJ>
w:permit	IEe@GB
w:permitimo	LMAMHa
w:permitt	9CJG0n
w:pero	JCS_8E
w:person	KC?A]R
w:persona	>DFUNW
w:personal	>J@I@i
w:personalauswei	KLaJG?
w:período	@JLIJb
w:peso	AFFKJe
w:pet	^:M:CR
w:petit	ADZ<YJ
w:petrol	RIXK?K
w:peut	>FKaS7
w:peux	jG;C<>
w:phil	5MMKaV
w:phon	OKHMHa
w:phone	X5VSRC
w:photo	9?aCaD
w:photograph	1K6Dr=
w:piano	L?Q<<Y
w:pick	(aOQYR
w:pie	aH?CZ;
w:pieza	4LTCEY
w:pilat	JIFJ<a
w:pileta	WE<B;^
w:pipe	8J9IZW
w:piscina	DI7F9q
w:pitch	EEaF=M
w:pizza	>G=KaM
w:pièc	<MSEaI
w:più	D9Wi%H
w:plaat	B_Y>@G
w:plac	8?G<Ra
w:place	TI^=JF
w:plan	SI[^L:
w:plann	7]I<F[
w:plant	7G<B5o
w:plate	:?UC5_
w:platz	3BgS0G
w:play	:B^CNN
w:plaza	I5W8+_
w:pleas	HMHNHc
w:pledge	jA5J:?
w:plein	QGbAAE
w:plek	]MhD?-
w:plot	QBOZ<P
w:pls	u=6=Z"
w:plumber	HJEI<b
w:plus	aDaa@7
w:pm	8@;SaT
w:po	aBZC8F
w:podrá	7B]8^B
w:poi	ISXW(L
w:point	"?B>Ir
w:poli	Q<a67I
w:police	2GPEWZ
w:policy	8EeSEI
w:polizza	W6SIAP
w:poll	9H;J8m
w:pool	,EV>MY
w:pop	b[DAS=
w:por	:CV]:Y
w:porcelain	ELJNId
w:porque	>GGO^M
w:port	>HAH4j
w:porta	QDSA^?
w:portal	+A?PnG
w:portion	aJ9J=T
w:porto	^A;E>L
w:portugal	RN>ME[
w:pos	5M@LCo
w:possession	5HnD;<
w:possible	ZM>L?S
w:post	<<;OXc
w:postal	=LcJSB
w:poste	?KR]??
w:poster	<G^DZF
w:postmark	iB4C4F
w:posto	:>d9LN
w:pot	ZD7H3[
w:potato	WJGJ:X
w:pottery	BIKH<a
w:pound	XJ=?2W
w:power	;YiG/B
w:practice	XBQK7N
w:praxi	DN?H?h
w:pre	*aRDaD
w:precio	(1DM,t
w:preferisce	EWPVC@
w:prefiere	BIYYa6
w:preghiamo	kF@S59
w:prei	/I76*v
w:preisgarantie	;Da<4N
w:premie	KVM?>T
w:premier	[SE=5O
w:premio	>e@C>V
w:premis	/Eo=7?
w:premium	^GP;AM
w:première	0eI>3U
w:prend	?TkB;8
w:prepaid	T;WIWJ
w:prepar	<E4G>w
w:prepayment	]G7KEb
w:prescription	?Dd>=L
w:present	UPkC=;
w:presenta	AJ@HEh
w:presentar	1EN3_Q
w:president	8K8J<t
w:pressure	:F6J>o
w:prevent	aK5W>K
w:preventivo	@I=H>j
w:previa	FHAJ>d
w:previou	=C)ID}
w:previsto	8^JD[F
w:prezzo	4ZJ2(g
w:pric	,D*?.~
w:price	BOK?1g
w:prij	APOD)h
w:primary	BMAN=m
w:prime	:d8IHT
w:primer	3bO@9R
w:primera	jS2AO;
w:primo	DQYH?O
w:principal	SI1CWU
w:print	L=TI+[
w:printemp	:FGYUP
w:prior	TKV??P
w:pris	@HBG?h
w:private	;JZI@J
w:prix	G?A82o
w:prize	LE4G4k
w:pro	h0LQ2A
w:proceeding	aNaJC?
w:process	0B<L<y
w:prochain	C]a4NB
w:prochaine	YR1PKT
w:produc	FGDNKg
w:product	/DgW2C
w:professional	aMaNF5
w:program	VKWG>M
w:programada	FZ9G0h
w:programmata	ILDM<g
w:promis	IEL@/a
w:promise	5FhC8L
w:promo	?GMH:[
w:promoción	DH0JDq
w:promotion	EI7MIk
w:promptly	8LYLUS
w:proof	5IV?k4
w:property	V<V?UG
w:propriétaire	AJUL@a
w:prorroga	KMe?KF
w:prosegue	>YSYBG
w:prossima	6U5DO_
w:prossimo	Ug+;T8
w:prot	GMGOKc
w:protect	3HmB6=
w:protection	;?sC94
w:prova	@EjHE8
w:provision	jFI?5A
w:provvedere	aI@=BP
w:prueba	GEbJDE
w:préavi	GIgW>2
w:prélevé	9s@SF,
w:prélevée	Kl@FC7
w:prélèvement	a_%<D?
w:présence	<=>GU[
w:présent	[EGXS?
w:présente	BFaIDN
w:prévenez	=LXK[9
w:prévu	T9:KWV
w:prévue	>?MAJa
w:próxima	DaJ<QI
w:próximo	NkMSV%
w:ps	@EWC?[
w:pt	EK>b=J
w:pub	AMXL@a
w:public	XTRG9J
w:publicada	@K@J<k
w:publish	;E;E<n
w:pued	OACa<U
w:puede	d38CaE
w:puis	9?cFEK
w:pulizia	DC5CX[
w:pump	I?K@Q[
w:pune	FLAMEh
w:pupil	PM:J<e
w:purch	:KMOOh
w:purchas	PEJI>a
w:purchase	LOJB1a
w:pursuant	XI_NK>
w:put	XO3LRR
w:può	XA9XUJ
w:période	AFbFCJ
w:póliza	T7FA+f
w:q	JFLH6d
w:qf	WK:K@S
w:qu'on	?HUT7Z
w:quai	IL@J:i
w:quale	ZI:@WL
w:qualify	aL8@@d
w:quando	W]@?R?
w:quarter	c>;A2Q
w:quarterly	:?WBaP
w:quatre	XHAB:W
w:quay	7M?HCi
w:que	R=UJWJ
w:queda	81U93l
w:quedará	HBkTA4
w:quel	AGh6DD
w:quello	47c2OP
w:quest'anno	:HRe56
w:questa	DJ@W9Z
w:question	1HP?VX
w:questionnaire	;K<Gu,
w:questo	EVUA?P
w:questrade	CHJMLb
w:qui	BG<j'W
w:quid	kL>F0B
w:quien	7A4=Li
w:quiere	4EfTL*
w:quimper	HKAE?k
w:quindi	_P[/2G
w:quoi	MIECbG
w:quot	PL?LC^
w:quota	SA3W9]
w:quotation	7L4M=r
w:quote	]?/A3c
w:r	SaKA=K
w:rabi	,5K7jF
w:raccomandata	=JK^?U
w:race	UD4J9Z
w:raffle	1H8FYe
w:rahul	KNMM?a
w:railcard	HIjKD8
w:rain	2B4H1x
w:rais	*C>FTo
w:ran	:I1JCr
w:rappel	6B3HTe
w:rata	]W3J0H
w:rate	PMS?>W
w:rather	W;ac<>
w:rating	VK=IYM
w:ravi	PMBI3^
w:rawcliffe	TL<LFa
w:ray	@JaKCX
w:raymond	[?[I^5
w:rc	?BSGXS
w:rd	[S1B8T
w:re	U66AKZ
w:reach	K4bMGP
w:read	+;=>bl
w:reader	9I[KVI
w:ready	BK'BY_
w:real	ZD=IZC
w:reason	6IWEh=
w:rebate	JE8G:e
w:rec'd	BGEKHd
w:recargo	lEZ;:/
w:receipt	LB9AYX
w:receiv	E<7PIi
w:recepción	FCJMe=
w:reception	UHDY=[
w:recevoir	4C]?YZ
w:recevrez	5AGJ;m
w:rechnung	VKQD@R
w:rechnungsbetrag	CJKLJa
w:rechnungsdatum	5FDJEo
w:rechnungszeitraum	DJKLGc
w:recht	AGT?C]
w:rechtzeitig	@K^<aC
w:recibido	8<LJEm
w:recibimo	MD8HYW
w:recibirá	>CYKBX
w:recibo	Qf"PAD
w:reckon	OFJH<Y
w:recommandée	EH^aA;
w:recommend	8CbG5I
w:reconduction	;CEi8>
w:reconduit	9WPa9A
w:reconfirm	<N^IRJ
w:record	F;JCHb
w:recordamo	RDTZ6H
w:recover	T]^HC;
w:recovery	aJAKAF
w:red	+CX@N]
w:redeem	CGQ?5_
w:redevance	SBLH=[
w:reduc	fIXJC>
w:reducción	iI@H:;
w:ref	?DTH@b
w:referencia	ZM_IJ:
w:referr	=L^GWA
w:refresher	7HYC6Y
w:refund	'>87S|
w:refus	a<fK@7
w:refusée	C@^?;Z
w:reg	WJDJ5]
w:regalo	>Jk>5E
w:register	75H<hU
w:registrar	PE6EGe
w:registration	k6^?);
w:registro	2APMaP
w:registry	WH:DaI
w:rego	JDbD5M
w:regolamento	GLPD=a
w:regular	Si8G2<
w:rehearsal	BC7DEj
w:rejeté	:=;LIj
w:reken	Na=54Y
w:relative	JL<IJe
w:releas	DB&G5o
w:release	FA9E8f
w:relevé	342;Wj
w:remain	jJYL46
w:remboursement	ACBIDg
w:remboursé	:A;@>m
w:remettre	aH6G;V
w:remi	FD1a?a
w:remind	QJkUC2
w:reminder	0EF@Hs
w:remise	7G9>^a
w:remit	ZI7E7S
w:remov	5@SCYU
w:remove	6JABaX
w:remplacé	LLKMGa
w:ren	:FXHEP
w:rendez	NH=BLY
w:rendre	R@;=q*
w:renew	8O]l9=
w:renewal	C4^h*E
w:renovación	58V]M<
w:renovar	9KL>eC
w:rent	gC9@HL
w:renta	@G=B:l
w:rental	4qTBI>
w:renueva	1_Nb<G
w:reopen	+F7F6x
w:repa	@JJNMd
w:repaid	WJ>KBU
w:repair	+CF>-o
w:repart	HRQ]F<
w:repay	aJ>C:J
w:repayment	~1)<-2
w:repeat	DJaK>Q
w:replac	0DSC0m
w:replace	WEOF9W
w:replacement	aEGR0J
w:reply	@@;JV[
w:report	;>NAaY
w:reprise	=KBNAj
w:request	N7/P[_
w:requir	Q8f0Q?
w:requirement	5N=LDn
w:reserve	:I5F6q
w:residence	BIYG@O
w:resident	3DRS6Y
w:residential	HOCOKd
w:respond	3J3E9q
w:rest	|H>=O+
w:resta	+S6q(S
w:reste	dL3])T
w:restmüll	FKHNFf
w:resto	p73C@E
w:result	M=K@:c
w:resume	TJ>H;c
w:retail	BIALEe
w:retainer	@DK]CX
w:retest	BKQJd<
w:retir	CK8K<q
w:retour	DKRY3b
w:return	2=9Aac
w:rev	6E9JZZ
w:revenue	_B9I:M
w:review	,5);Yx
w:revis	;K?LHf
w:revisión	9ADCSa
w:reward	7C_KHU
w:reçu	'<RZ7e
w:reçue	6E5a@f
w:rhône	HIFKHh
w:riceve	<K@F]T
w:ricevuto	AE6C?o
w:richiamo	bB:CQ@
w:ricordiamo	CGPFaF
w:ridgefield	GLkMK4
w:rien	"^eL3G
w:right	]OU3RB
w:rijbewij	NNmIG0
w:rilasciata	GE]H>N
w:rilasciato	CFPI:d
w:ring	a@.CD[
w:rinnova	:XY?7R
w:rinnovata	QLD_=U
w:rinnovo	?]>aT;
w:riparte	?VGZAT
w:riscontro	:IaEVE
w:rise	X<6C@d
w:risulta	?SHB=e
w:river	>LZKVJ
w:road	E<R?JT
w:roam	9D;LEo
w:rogamo	hD8WK5
w:roll	2_;UTa
w:roma	9@XD>c
w:roman	:GDK:l
w:rond	VY?4JN
w:roof	ACKAFb
w:room	B>O:aO
w:rosenmontag	<C4GYS
w:rota	4JNGLa
w:round	T?1CU[
w:route	DG0If]
w:rover	@MRL>a
w:row	P7LC3^
w:royalty	WH?K?V
w:rs	eJ"O8R
w:rt	3GEKGm
w:rue	^K:H;O
w:rufen	>KQVOH
w:rugby	AK@JaF
w:ruht	PJ<IIc
w:rule	?GOHbH
w:run	J3NAcL
w:rundfunkbeitrag	Y@FNKP
w:règle	?M@FIg
w:règlement	gWa422
w:réception	:C:a?a
w:régler	tI;53:
w:réglez	_>C>FI
w:réglée	'S>HFi
w:résiliation	GDQY:O
w:résilier	<LJS6V
w:résiliez	9FTg;6
w:résilié	a7N2>Z
w:révision	8>9EgP
w:rückzahlung	,FAJHu
w:s	MIbAQC
w:s'achève	HFqCB/
w:s'arrête	?Fa]:6
w:sa	C?U@^L
w:sabato	.9W6j<
w:sabrina	@D6DaS
w:safe	S?MJ:U
w:safety	AJgJF>
w:said	YA8B1b
w:saint	HLENIa
w:salari	CMEOMb
w:salary	<P)I?p
w:saldo	ECLJ9e
w:sale	:J)B9~
w:salle	AE6BiD
w:salt	:K=KZ_
w:salvo	AQHd=P
w:samedi	;ADEaH
w:sample	@H;JXa
w:samstag	FJ@<aN
w:san	ZHD>b<
w:sans	A<^Bg=
w:santa	HNCNJa
w:santé	OM4J]_
w:saranno	=JD?Bf
w:sarà	TIP/FU
w:sat	D:B;hD
w:saturday	aG6?]I
w:sauf	E=Ya8B
w:save	,C/E8x
w:saver	6GgG@?
w:saving	A_DD:a
w:saw	5FUJ@[
w:say	G]Wa[3
w:saying	4KGNGn
w:says	a5Q:ZD
w:scade	c7f=:,
w:scadenza	cUVQ+0
w:scaduta	>;?IEo
w:scaduto	=H7GQd
w:scaffold	0E;G6r
w:scala	9A1FZV
w:scale	FK<J=k
w:scan	1A-?cX
w:schautag	AICLDf
w:schedul	_f/?.9
w:schedule	R4/?bR
w:scheme	0AS]1a
w:schicken	=Gc@Z<
w:schilder	FJ?[4^
w:schließt	CCn;;4
w:schon	K;2:5q
w:school	?=QCeI
w:schreiben	aBEb6C
w:schriftelijk	HFZa@5
w:schriftlich	<GDad%
w:schrijven	Fx'K.4
w:schutz	CGkKD8
w:scorso	;_1Z]:
w:scout	HFIJ2g
w:scrap	VM<MGU
w:screen	4BYCWP
w:scritta	JKaS><
w:scritto	8D7I@m
w:scrutineer	:L8Kl6
w:scuolabu	WEaMGA
w:se	Da[H@J
w:seal	5E[I@Q
w:search	>I:J<m
w:season	D0TZ?W
w:seat	m51-d>
w:sec	?HFJ@h
w:sech	8DW7:a
w:second	x4)A"F
w:seconda	SL1?>^
w:section	7BWDRR
w:secur	RIWH?N
w:security	=EeEOG
w:see	b<NC8N
w:seed	EBR>Bb
w:seen	PG2?Ff
w:segreteria	4ENNQW
w:seguir	0Fea2A
w:seguito	EJAX:a
w:segunda	fD@Bc0
w:seguro	T4>E1d
w:según	=@JE?b
w:sei	<>MW.e
w:sein	j67WL=
w:seine	JI_VG>
w:seis	4;_R5T
w:seit	=?0B?y
w:seizoen	M<RaKD
w:selbst	SW>0^R
w:self	[H:F@^
w:sell	ABWU2[
w:seller	DI=H<e
w:semain	^EH@6R
w:semana	3M=GSc
w:semester	LE7XWT
w:semesterferien	GMHMEb
w:semestrale	X?<EWL
w:semestre	L]aW77
w:sempre	Ra]I>3
w:send	NBI@ZM
w:sender	EJ>IT[
w:senior	aFZH7F
w:sent	9A'@Jz
w:senza	ODO?WQ
w:separate	?LWME[
w:separately	EMEM@f
w:september	@H[ERK
w:septembre	=]^KHA
w:sera	EfRE%V
w:seront	U3SJTL
w:serv	)COaNT
w:servic	+@Z>G]
w:service	B3^BBX
w:servicio	I;[77X
w:servizio	AG5L;i
w:será	0WO8H^
w:session	M=Q@UK
w:set	Za?50S
w:settembre	<YaAAK
w:settimane	:ASEQV
w:settl	K?3?%q
w:settle	~<%9"7
w:settlement	q@1C59
w:setzen	r@;CD1
w:seul	=Tb@U;
w:seven	YBDJ9Z
w:sewer	PFWJ;R
w:señora	WM<RJS
w:sg	KO?NIc
w:sgd	aJ;M?G
w:shall	QVXK?I
w:shar	M6-CdT
w:share	YOKB0O
w:sharma	INLM?b
w:sharp	HL=K9l
w:she	SC]K@N
w:she'll	aLV>DC
w:shed	/BaGAa
w:sheet	CJ7@aU
w:shelf	3BDIgG
w:shift	HHPI9Y
w:ship	S97I?Z
w:sho	HLILEa
w:shoe	6HAJbU
w:shop	T7a84M
w:shopp	PKUG>S
w:short	'GAEZa
w:should	O?G/O_
w:shout	-FHW]P
w:show	KF4?Ni
w:shown	D:-:Um
w:showroom	HM<OKf
w:shut	S=UA=Q
w:si	O@R^X9
w:sia	h;<]=6
w:siamo	9?IC8m
w:sich	8PVFTR
w:sick	9M^MOX
w:side	IG3E3n
w:siempre	PaJAVA
w:siete	?L?ELa
w:sig	8HBKKm
w:sign	D=SG]N
w:signature	39F;Pe
w:signé	4Aa;FT
w:sigue	<?PXTI
w:siguiente	)RT35[
w:silver	0GXF5V
w:sim	A=H@7m
w:simple	@K[YEJ
w:simply	4gM[AH
w:sin	MXV=LK
w:since	0@REMj
w:sind	O:FQOU
w:sing	=KCK=j
w:singapore	/C1I^Q
w:sink	1DWKDX
w:sinon	NV7TOR
w:sister	GI:HCj
w:sit	oG0C-O
w:site	ZV_C2B
w:sits	WJ<JKV
w:situation	cM;DCH
w:six	=>IBiM
w:sixty	7FBNIj
w:size	SMCN@a
w:skip	IDHb6R
w:skonto	rJ=I@8
w:sleutel	9?:@]R
w:slip	WB^VX-
w:slot	7ET5U^
w:sluiten	:;aEX=
w:small	PH2K<b
w:smart	<MFM^R
w:sms	NY6WQH
w:smt	KO;NMf
w:snow	MK:K<e
w:snowdrop	:LBN?l
w:so	YIM@PN
w:social	MA5GYV
w:sociale	U@BWaG
w:society	aJCJ?M
w:socio	NJ=VOY
w:sofa	DF4IX]
w:soin	DJ>KFe
w:soir	9D^Oa6
w:soit	q<U9L)
w:sola	0hVC>D
w:sold	9E1?It
w:solde	cT;A@D
w:soldé	]ECL@I
w:solicitor	aA3E6T
w:solicitud	7DWIJU
w:solito	@U]KJI
w:sollecito	2D7D8t
w:sollte	f?RZ8/
w:solo	'>N*Mh
w:solution	CK:[C[
w:some	9H8CIr
w:somebody	FIK?_O
w:someone	8IW?]W
w:someth	-DXCIa
w:somit	=F_A>S
w:somma	aA5=:V
w:somme	_NM74I
w:son	^@a0;H
w:sonntag	;G7VWT
w:sono	Ya@S0G
w:sonst	BX9^DV
w:sont	H@FLWU
w:soon	6G?I;j
w:sooner	3J]AST
w:sorry	]?I@)W
w:sort	aEH@'T
w:sorteo	=G>G9l
w:sortie	KE8DeD
w:souhaitez	JNEdCG
w:sous	^JNC@P
w:souscrit	GX<GEb
w:space	<LPKYR
w:spare	7FUFF]
w:speak	QKTJ@Q
w:special	>J2H^a
w:speed	HK?H?f
w:spend	'Bk@II
w:spent	R@dE1=
w:sperren	DC?CDh
w:spese	YEC5bA
w:splatnosti	bF@D?A
w:split	oG@LV.
w:sport	GCW@dB
w:sportello	<CXZ/^
w:spot	SKYI?P
w:spouse	HMGLIa
w:spread	^?>@QI
w:spring	SI6>9b
w:spätesten	P;@f9O
w:square	OC6H8_
w:sr	SL9I@a
w:st	TN@EIQ
w:staan	Z[0<=Q
w:staat	DL==U]
w:staff	J@6ACk
w:stage	lF9G5B
w:stair	@L;M]U
w:stall	>IOH>^
w:stamp	U;U:@M
w:stand	Z<QLCO
w:standard	?DaC4U
w:start	W:9=Ka
w:stat	:N^K[C
w:stata	7<4J@y
w:state	8BPC8g
w:statement	7B.IQ}
w:station	ND=<Id
w:stationnement	JC[H<O
w:stato	A=9G:o
w:statt	8W3AOa
w:statu	.AcD4P
w:stay	ITd9:J
w:steed	@K@LLh
w:stefan	IK]L?H
w:stehen	CG@?Ae
w:steht	;K?MIl
w:steigt	>F?LEi
w:stellen	BD@DaT
w:stellplatz	:Jj?K?
w:step	TE7EZN
w:sticker	9LoB4C
w:stijgt	@@0F>r
w:stilzwijgend	IIjFF3
w:stitch	/B=H;s
w:stock	7G,FBq
w:stood	9G9Ka_
w:stop	NH_[J8
w:stopp	+3O7[h
w:stoppen	?B:dNN
w:stopt	E5b].@
w:stor	<GQJ9d
w:storage	K>n@M9
w:store	E7X?^J
w:storniert	:IEBFf
w:straße	Y?=D>a
w:street	&D:DMt
w:strike	8F2JDv
w:string	5F[GXH
w:strom	4F7D?o
w:student	=<M@Ge
w:study	INgMC;
w:stuurden	GEAJ?h
w:sua	?8LGIb
w:sube	C?BDFi
w:subject	LIHF=_
w:submit	;K?CaN
w:submitt	DF3C[T
w:subs	cEWC:B
w:subscription	C^fG+B
w:successivo	;aBX[;
w:such	EI.F=t
w:suffit	?KSY;P
w:suit	hDD<IC
w:suite	HQ9Y/f
w:suivant	BY?J?]
w:sul	@A/:/u
w:sulla	5l;7AM
w:sum	wL&?'@
w:summary	5D5JJq
w:summe	Y;GEFP
w:summer	K@6CbU
w:summon	ZL4IbA
w:sun	5@-CaW
w:sunday	WJ(O^L
w:suo	&CbGWK
w:supper	3E8IOn
w:suppli	@JjJ<@
w:supplier	LK:G9a
w:supply	AA9A2w
w:support	ECaB8L
w:sur	IaA:RO
w:surcharge	bG7I:G
w:sure	pP>G07
w:surgery	XGDB)b
w:surplu	RL>J@X
w:survey	@J5H_]
w:surveyor	LL=NIa
w:sus	5;3TbS
w:suscripción	VLXSC=
w:suspend	aJCK>L
w:suspendu	SISC>R
w:suspensión	aKCECH
w:svp	NK5T^>
w:swap	C@QSbA
w:sweep	7Cd?:K
w:swept	>H;LGl
w:swim	ELWI?T
w:swimm	BLLJ@]
w:switch	"3OiIQ
w:system	RF8EVR
w:sábado	;@8DfI
w:t	;8WX>R
w:ta	NTa=a;
w:tab	aH<L:M
w:table	IG3AZT
w:tablet	7DZDaF
w:tacitamente	IKcO=9
w:tag	GaOaV7
w:tage	DF=D8l
w:tagen	LGHB=^
w:tagliando	ND<=_;
w:take	_Q=MIK
w:taken	LY8AB^
w:taking	p36CY<
w:talk	LG_E8P
w:taller	^DMEa>
w:tan	:JBU:h
w:tank	TC_Dd0
w:tanto	@ZOH<U
w:tap	_G;IPO
w:tard	X<IXME
w:tardar	Y:/aQA
w:tarde	a2M]+@
w:tardi	N?6Z6X
w:tarif	FMK87a
w:tarifa	B@LA>a
w:tariff	B?eF?C
w:tariffa	DIa7OP
w:tarihi	dB7G=B
w:tarjeta	AcUCEA
w:tarn	4H<LaN
w:tas	INJOEc
w:tax	_HP96Q
w:taxe	?_?H@U
w:taxi	OF^H8M
w:tb	?H^II[
w:te	PU,WKW
w:tea	L?2CSa
w:teacher	4HBCaW
w:team	V9J>aJ
w:technician	8H<IaU
w:technicien	ABDDdE
w:tecnico	BA>DcF
w:tegen	fOO;Q9
w:teilen	R?KP]B
w:tel	FNBMKd
w:telefonata	?WWR?E
w:telefono	HHASAa
w:telefoontje	@H[_4;
w:telephone	JB9B;a
w:television	]LcMN8
w:telken	F]W[B5
w:tell	"KAaj;
w:telt	FB<C9n
w:teléfono	,?aa.E
w:tempo	aCH?<U
w:temporada	4]VA5N
w:temporair	=KC@eA
w:temporary	0JbE6L
w:ten	Q8URNK
w:tenancy	>B_D;Q
w:tenant	G>HM]Q
w:tenant's	:GaG;T
w:tenga	AIF>bJ
w:tengo	[Ae@3=
w:tenth	fA7D2J
w:tenzij	NEXb7>
w:term	Q@kK@B
w:terme	=?zF<(
w:termijn	Ta];2;
w:termin	k7>76I
w:terminal	XH@Ee7
w:terminan	AW_HC=
w:terminat	=Al>5?
w:terminate	CCbZ9F
w:termine	R@aPI9
w:terrace	>H9KYT
w:terug	8YLO^C
w:teruggaaf	2HMMNn
w:terza	iBBNG;
w:test	'=F>Va
w:tetanu	@JZI=^
w:text	"ZU=^M
w:than	ZAPPY=
w:thandi	aHHLCE
w:thank	QB9H9i
w:that	UIbSK<
w:that's	jPRPB4
w:theatre	7CV??W
w:their	L>1SVX
w:then	aCjEE:
w:there	QGG<M[
w:there'll	7LYJ?Z
w:there's	<M9ALl
w:therefore	_9SHCI
w:therm	?JEL>i
w:these	W7[IAD
w:they	9Xb?YA
w:they'll	/AaDe5
w:they're	_BUEY;
w:thing	3aOB_C
w:think	0CLJs<
w:third	rC,EP2
w:this	WRQ<DS
w:those	p>HJH:
w:thousand	1KMMFh
w:three	[/C;C]
w:through	@=aG4X
w:throw	7H<L;r
w:thru	<6c?3N
w:thu	;E8CmC
w:thur	F>O@RV
w:thursday	Z:AUXE
w:ti	G_M.XA
w:tick	UH4Df@
w:ticket	39U6]T
w:tiempo	iI/c+:
w:tien	5U[QR<
w:tiendra	GF?K;i
w:tiene	H5CaQU
w:tient	<L<@@j
w:tier	SDWA9V
w:tijden	OOFNHa
w:til	5I^BOU
w:tiling	KA<ME]
w:till	F=WCOR
w:time	aFMEEI
w:timetable	6F4D=r
w:tin	gI=I[4
w:tip	GBMH?^
w:tisch	CH;YBa
w:title	JI2HZT
w:titre	>DQH8[
w:today	??QA2h
w:todo	OY?O*a
w:toestel	FL>NJh
w:together	HaaJ7=
w:told	GD3P@m
w:toll	5ZKBVY
w:tomorrow	RC@M?]
w:ton	L5JUYO
w:too	G];BaL
w:took	K@RF8X
w:tooth	>JQNHZ
w:top	W_J<%L
w:tope	eC8P>F
w:torneo	WF<Da@
w:tot	0:PQMa
w:total	PF=@=d
w:touch	.JKY3a
w:toujour	4EOHDn
w:tour	CD;D-o
w:tournoi	VB5B9e
w:tous	EHBLDe
w:tout	H;U8PX
w:toute	L=M3+f
w:toward	P=O?]G
w:town	FA6F7r
w:tractor	^>8J_B
w:trade	AE]A9S
w:trae	@F8EbO
w:traer	bE=>^9
w:train	1AOO@d
w:tram	:JNJC]
w:tranche	f?4>8F
w:transaction	?C9H8o
w:transfer	G?[D?_
w:transferencia	X66<;V
w:transferr	7ABNLk
w:travaux	SG@J<[
w:travel	5Ac>UJ
w:tre	PDW2a@
w:treasurer	kAID-@
w:treat	BD@>Qc
w:treatment	5DNBaS
w:tree	5A<FWd
w:tres	_/M>PP
w:trial	MVNW7O
w:tried	<EINJj
w:trimestre	L8W=QR
w:trip	K@a=9O
w:troi	?SQR5[
w:truck	@GMC6d
w:trust	H@]E1S
w:try	d53F6N
w:ttc	GT@EJZ
w:tu	Bck,;>
w:tua	:YDA=[
w:tue	7D8GbJ
w:tues	fC4EVB
w:tuesday	ICAMeN
w:tuition	nG@J:=
w:tun	7bQTO:
w:tuo	8RT?QP
w:turn	S5Jf%Q
w:turno	67OE6k
w:tus	<:aH?M
w:tussen	08.=^]
w:tutti	BCcCAE
w:tutto	f=Q;OA
w:tv	?F<D9o
w:twee	jQK:2B
w:tweede	bZ1="T
w:twelve	3CT]8V
w:twenty	NLSG7X
w:two	<IZE_L
w:tx	UK?NGY
w:type	9@9JCr
w:tyre	?IJJ@a
w:técnico	;B;DgA
w:término	=AfVP7
w:ufficio	6EQ]UF
w:uhr	<.<JmE
w:uit	F4_QUC
w:uiterlijk	a?@Xa5
w:uiterste	^98a??
w:ultimo	ZOF;4Q
w:un	:C[TDT
w:una	UI3O@f
w:und	YCaM<N
w:under	TGZR>I
w:une	>aY(CV
w:unica	bH?D;S
w:unit	C:g?=Q
w:university	OCfK<@
w:unles	bPjkM"
w:uno	=JQ;Na
w:unpaid	^G2A6U
w:uns	AGEaaB
w:unser	=9U6SY
w:unsere	3R3ELm
w:unserem	mES8A3
w:unserer	MJW5FX
w:unten	H^aEH5
w:unter	?FMbH8
w:unterricht	[>4?WI
w:unterrichtsvertrag	;Ba<<V
w:unterschrieben	D]9EYJ
w:untersuchung	;GEJHi
w:until	B=aFDX
w:unus	:J^KUR
w:updat	2;]=<[
w:update	J:7BT]
w:upi	2<[F;b
w:upkeep	PJ7F@X
w:upload	1I5AvB
w:upon	bHeD=0
w:upper	AJ=LBi
w:upstair	;K:K6r
w:upto	dAaE67
w:ur	EAk>BF
w:us	P@SZRA
w:usage	@M9LEj
w:usd	PUMB:R
w:use	IDe+FE
w:used	+<n="[
w:user	CK<K;j
w:using	I<P>]M
w:uso	>FaAAL
w:usted	a,AGFV
w:utc	@IEY<^
w:utrecht	DG9JCj
w:uur	/6;Xt6
w:uw	@DZ<]Q
w:v	Q8@?Dd
w:va	K0MKVK
w:vacacion	:]9G3d
w:vacat	5KlH8@
w:vacate	DMWbB6
w:vaccination	1COAfG
w:vaccine	69,<1z
w:valable	8AY<MQ
w:vale	&9aINO
w:valentine's	;HBGAg
w:valid	3AaHBW
w:valida	aZJC=D
w:validity	;=d>JB
w:valido	ZJdFD=
w:valley	8G6LAp
w:valt	M?i@4C
w:valuation	5F8I^S
w:value	5=7Aaj
w:valuta	5D>?Gr
w:van	QQQ?IN
w:vanaf	0NJ<ZY
w:vanzelf	9Z^9@G
w:variable	<MmML7
w:vast	O:EZAX
w:vat	9[i:88
w:ve	9IQ^9L
w:vece	Z<>JCT
w:vehicle	M<bCBD
w:vence	k,o6)%
w:vencida	>DAL]X
w:vencimento	NY7DHL
w:vencimiento	]Ud=2+
w:vendredi	E=QXNM
w:venir	TMLN^@
w:vente	ILFLDc
w:verandert	HJ9>>l
w:verano	=FOH2a
w:verde	QFS@[B
w:verder	<gQD8@
w:vereinsheim	]F?Y3M
w:vereinskonto	bJY=A8
w:verifi	JN>MGe
w:verification	GNBM@e
w:verlengd	;AMU4^
w:verlengen	;CUaY2
w:verliert	KJaLI>
w:verloopt	?>XE=S
w:verlängern	;JFbV/
w:verlängert	:SXS8P
w:verlängerung	;IXUL<
w:verrà	UdI;a.
w:vers	2<<DRg
w:versammlung	EMEKHb
w:versare	nHIJF4
w:versato	E@@A=f
w:versement	M5[=8W
w:verser	tV9@<*
w:versicherungsbeginn	IIIHAa
w:versicherungsteuer	>KLOOc
w:version	7=?E9q
w:versé	I::E?d
w:vertrag	J<MOE[
w:vertragsbeginn	BB7=Fp
w:vertragsende	;<]_8<
w:vervaldatum	j?:JCC
w:vervallen	6AdH^;
w:vervalt	9:cI:L
w:verwachten	b@FLh/
w:verwendungszweck	nB;GH5
w:very	_@/A[<
w:verzeker	R@GW9W
w:verzichten	WI1g7O
w:verzonden	<D5?9q
w:vet	?KW@XP
w:vez	4^H@7a
w:vi	5?>T]a
w:viene	2MP-lA
w:vier	D@UTUD
w:vieren	=@5AeG
w:viern	_E2[O=
w:view	CF=JOd
w:vigencia	UCm@67
w:vigente	:IV?[J
w:vigor	:BUF>[
w:vigore	KE6J>l
w:vigueur	VCJC8a
w:villa	?MDNHd
w:village	5I[Ia?
w:vindt	>_=I=R
w:violation	FLHNJa
w:virement	:/5:9u
w:visa	B[F>0^
w:visit	8@V@WX
w:visita	=EMAaL
w:visite	;B<D_R
w:voi	9F7^OS
w:void	8>a:GU
w:voisin	8G<@2n
w:voldoen	WHCH=R
w:volgende	RM=>[E
w:vollständig	WI?E=a
w:volstaat	=JY_::
w:voluntario	aJ7JHG
w:vom	;FCDCv
w:von	KRL=FZ
w:voor	>R@ET]
w:voorwaarden	EH;K<m
w:vor	RJTM.V
w:voraussichtlich	8AaH?V
w:vorauszahlungen	u=EFE+
w:vorbei	5Ec@PF
w:vorher	PBnAS(
w:vorliegen	GE1_LN
w:vorstand	A@XJUM
w:vos	H_S?IH
w:vostra	DJaC5L
w:vote	=G39pO
w:voted	NJ?MBa
w:voting	aJ>I<[
w:voucher	2G?FJo
w:vouloir	jL>C@9
w:vous	UP<RWJ
w:voyage	;DbFU?
w:vraag	GIU@ZM
w:vrijdag	b5a9V3
w:vuol	YFK<ZF
w:vuole	LEPoE.
w:válida	<D^B@L
w:válido	;GPR;Y
w:véhicule	@NDBcD
w:vóór	M.EQeB
w:vôtre	=I_ETC
w:w	J?XA[B
w:wage	]5.EKQ
w:wait	[BJ7@Q
w:waiv	>GFL]W
w:walk	2FXD[O
w:wall	>FUJS[
w:wallet	a=EA?Y
w:want	e?7RPD
w:war	<L%?Hn
w:ward	7D8K9v
w:warden	DMbMDA
w:warehouse	?LGNEc
w:warm	HLEDi;
w:warn	BKWI?]
w:warranty	9=e?OD
w:wartung	;<aDNP
w:was	)B5F:~
w:wash	<IKJAd
w:washington	3KjLK:
w:wasn't	8MFNEn
w:wasser	Z;5G<d
w:waste	N=SI=[
w:wat	EDP_7J
w:watch	.YQ<4]
w:water	PLM>/_
w:wattle	CL;LAi
w:way	9^2HGe
w:wdl	CJJMKa
w:we'd	hB=SEF
w:we'll	Qk7KMF
w:we're	c99?NQ
w:we've	F2MFSa
w:weather	5GXH6[
w:web	II6NaX
w:website	B?d@Y9
w:wed	T>7>eA
w:wedd	A>7FOe
w:wednesday	J>'G_V
w:wee	FLKMGa
w:weekend	4F.=/z
w:weekly	4DaE=T
w:weer	J6WWVD
w:weg	O@iK3@
w:wegen	9EKE5j
w:weight	:HAH?j
w:weil	<Yb_<3
w:weiter	:]WN3T
w:weitere	]W1Y:M
w:weken	:;@?Cr
w:wel	K<aP(Y
w:welcome	9B#@fa
w:well	AVJE@^
w:wenn	Z<Sa/?
w:went	0:/D4~
w:werden	@aIHFX
w:were	6J8N.~
w:werken	>F9D2r
w:werkstatt	AKAETe
w:wet	<FAK7l
w:weten	0?[TSC
w:what	BkQ8SF
w:what's	a>SGKB
w:whatever	7F]Gg5
w:whatsapp	Y?DdZ1
w:when	tPX:48
w:whenever	VM9H8f
w:where	3Jf=UK
w:whereof	<MBMAj
w:whether	KJ--nK
w:which	RSNBbA
w:whichever	/FWD3b
w:while	BGCF6k
w:white	;JA@[]
w:whitlock	;C@NJl
w:whole	_B>P2V
w:whom	ZMJY=D
w:whose	sK:H>0
w:why	<MCDSc
w:wi	CKALGd
w:wie	^RN[D=
w:wife	SM?L:W
w:wij	UON@NM
w:wil	P?a]42
w:willkommen	BHDJaG
w:wim	GJ=^7a
w:wind	3I^D;R
w:window	aBDA)T
w:windscreen	PFeK9?
w:winter	U>??QU
w:wiped	+@hH3I
w:wir	Nd@BKK
w:wird	GiD>.V
w:wish	@IL^W<
w:with	TNR<WK
w:withdraw	?7NFp4
w:withdrawal	aY0AZ?
w:withdrawn	I=]E5R
w:withhold	EMVK:]
w:within	HA(@[_
w:without	QLG8gC
w:witnes	2L=L][
w:woche	aG9G=X
w:wochen	aAkO4)
w:wohnung	;HSJ9d
w:wollen	9KX]C>
w:won	?LENFi
w:won't	>/a_4Y
w:woning	B@2K<r
w:wood	@MAEaR
w:word	@J=aXK
w:worden	4Z1?YV
w:work	)=Y;@j
w:workshop	VJ?K>_
w:world	>LPLVQ
w:worth	G>[D5V
w:would	m>CFEB
w:writ	.IEbaF
w:write	.DS^SP
w:written	><P^TI
w:wrong	/J8GnR
w:wrote	4FLJ:n
w:wurde	?9H>3p
w:wurden	AFCKDg
w:www	6N@MIo
w:wyke	HJCL;j
w:während	<G>G=k
w:wäre	@F1FBq
w:würden	DHJJHc
w:x	8DM:>m
w:xx	NUIG?V
w:y	CTbM@G
w:ya	'YES4a
w:yanni	LLKMGa
w:yard	:I>KKi
w:year	GI[S?M
w:yellow	1KXBj3
w:yes	ECX8>a
w:yet	gCRX:=
w:yo	T=WI4O
w:york	_CEK6X
w:you'd	X@WWN<
w:you'll	3>l;K[
w:you're	SbMVU:
w:your	KIlEIF
w:yourself	^G7C_7
w:yr	ZGh:T,
w:z	NFIH:[
w:za	A?5<aP
w:zaal	DI<Co4
w:zahlbar	g80>6I
w:zahlen	ZA8H7Y
w:zahlung	_?4;8U
w:zaragoza	DI?MIg
w:zaterdag	MB:@aI
w:zazzl	BI>KEe
w:ze	8YYSJC
w:zeg	>F8i6J
w:zeggen	aB;a4E
w:zeit	SBIB8a
w:zeitraum	Y</FB]
w:zelf	7=L6cQ
w:zero	b@O>8G
w:zes	C>2B3u
w:zet	QI6[AU
w:zettel	:GTa2K
w:ziehen	Lk8B=3
w:zij	@GfZ;6
w:zijn	_.)SVN
w:zinsen	8LC?Bl
w:zit	:=cUI?
w:zo	X=S5JS
w:zoal	1dj@90
w:zona	=MDLFj
w:zondag	Q=Eaf.
w:zonder	5EdDPC
w:zone	CF_C2Z
w:zu	q=:P?G
w:zum	I:JMO^
w:zur	?4=;]X
w:zurück	1H8LiP
w:zusammen	:LJMM_
w:zusätzliche	DGLNMa
w:zwar	T>KZT>
w:zwei	j1GC&Q
w:zweite	L[8Y[>
w:zwischen	8@/:]U
w:zähler	:F@J@l
w:zählerstand	CJ8>fP
w:zł	h33:-@
w:{x}	CH=HUr
w:¤	iaAG:P
w:ª	aK/=PK
w:º	J[J=UE
w:à	[?LPa<
w:änderung	=IHMLc
w:ça	oNU=6/
w:è	JAP+P]
w:échue	I9FHEc
w:échéance	WQa=;>
w:écrit	BHVa@9
w:écrivez	?IYZL6
w:édité	CECMCj
w:émis	AJDNAg
w:énergie	>CBJGm
w:était	3F8ECs
w:été	201L4~
w:één	eAcI?0
w:êtes	9Ye;_/
w:être	<==a[O
w:última	3?OO5b
w:último	aMMV3L
w:über	+Ka=DZ
w:überschnitten	INDGEa
w:überweisen	eD:44R
w:überweisung	KB5>8a
w:überwiesen	38@IKs
w:übrigen	-5B6Z]
w:क	-GEJBt
w:जन	DLLMKa
w:त	cHBIBB
w:थ	dHBIE@
w:द	ZC?G?M
w:म	DLLMKa
w:⏎	e8S2BL`,
};
