// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.292, 0.496, 0.083, 0.017, -0.004, -0.063, -0.061, 0.954, 0.07, -0.159, 0.212, 0.108, 0.115, -0.009,
    0.584, -0.01, 0.055, 0.155, 0.019, -0.19, 0.071, 0.037, -0.142, -0.07, 0.056, -0.1, 0.627, 0.175, -0.185,
    0.004, -0.094, -0.284, -0.456, 0.252, -0.001, 0.166, 0.004, -0.356, 0.209, 0.251, 0.2, -0.262, -0.072,
    0.257, -0.437, 0.307, -0.115, -0.027, -0.113, 0.441, 0.157, -0.003, 0.032, -0.009, 0.071, 0.333, 0.582,
    0.075,
  ],
  [
    0.378, 0.203, 0.842, -0.049, -0.191, -0.093, 0.04, 0.137, -0.039, 0.301, 0.108, 0.524, -0.363, 0.142,
    0.219, 0.591, -0.119, 0.015, 0.038, 0.128, -0.066, 0.529, 0.178, -0.393, -0.314, 0.408, 0.235, 1.157,
    -0.156, -0.459, -0.224, -0.403, 0.308, 0.329, 0.121, -0.211, -0.224, 0.778, 0.097, 0.09, -0.046, 0.065,
    0.221, -0.477, -0.396, 0.061, -0.169, -0.032, 0.04, 1.237, 0.758, 1.171, -0.367, -0.082, -0.586, 1.224,
    -0.621, -0.878,
  ],
  [
    0.253, -0.008, -0.06, 0.586, -0.006, -0.037, -0.101, -0.007, 0.272, 0.016, 0.001, -0.157, 0.288, 0.044,
    -0.088, 0.111, 0.605, 0.12, -0.003, -0.062, 0.142, -0.13, 0.14, -0.104, 0.03, -0.108, -0.114, 0.091,
    0.507, 0.18, 0.045, -0.185, 0.268, -0.307, 0.489, -0.149, 0.102, -0.325, 0.093, 0.008, 0.309, 0.018,
    -0.128, 0.556, -0.043, 0.401, -0.128, -0.002, 0.101, 0.716, -0.148, 0.076, 0.636, 0.12, 0.21, 0.044,
    -0.056, -0.016,
  ],
  [
    0.445, 0.126, -0.199, 0.144, 0.736, 0.158, -0.111, 0.26, 0.129, 0.767, -0.326, 0.118, -0.024, 0.212,
    -0.24, -0.377, -0.022, 1.128, 0.31, -0.012, -0.128, -0.437, 0.187, 0.156, -0.013, 0.166, 0.075, -0.164,
    -0.016, 0.648, -0.014, -0.19, -0.898, 0.249, -0.227, 0.112, -0.083, 0.382, 0.083, 0.031, -0.308, 0.595,
    -0.277, 0.175, -0.572, -0.039, -0.12, 0.512, -0.564, -0.498, 0.482, 0.024, 0.248, -0.326, 0.192, -0.379,
    -3.418, -0.282,
  ],
  [
    -0.293, 0.014, -0.085, -0.008, 0.068, 0.608, -0.095, -0.196, 0.133, 0.154, -0.002, 0.018, 0.11, 0.226,
    -0.258, -0.12, 0.126, -0.111, 0.529, -0.135, -0.065, 0.074, 0.003, -0.141, 0.179, -0.176, 0.229, -0.274,
    -0.139, 0.037, 0.616, 0.435, -0.112, -0.235, -0.074, -0.106, 0.619, 0.028, -0.253, 0.057, -0.013, 0.007,
    0.319, 0.447, -0.054, 0.028, 0.078, 0.665, -0.532, -0.643, 0.001, -0.002, -0.167, 0.136, 0.126, -0.167,
    0.131, -0.198,
  ],
  [
    -1.325, -0.087, 0.045, -0.084, -0.033, -0.041, 0.135, -0.159, 0.021, -0.044, 0.127, 0.031, 0.022, -0.086,
    0.038, 0.139, 0.16, 0.033, 0.011, 0.352, -0.158, 0.158, -0.226, 0.098, 0.02, 0.306, 0.005, 0.222, 0.21,
    -0.077, 0.18, 0.449, 0.068, 0.132, -0.199, 0.137, -0.126, 0.449, 0.148, -0.082, -0.016, 0.255, 0.015,
    -0.149, 0.229, -0.428, 0.125, -0.253, 0.173, -0.418, 0.042, 0.018, 0.128, -0.026, 0.032, 0.266, -0.769,
    0.053,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05718,
  lines: `a:!	A-*0I{
a:#	KE6Efd
a:%	I:O?6f
a:.	REJGVa
a::	68KDVn
a:;	F8NWMX
a:?	~?)BE.
a:aan	a5TE=X
a:abbiamo	FL?DLe
a:abbuchen	>EJKKf
a:aber	FKTI7_
a:abgeben	WGS:PJ
a:abgebucht	5l<EC=
a:ablauf	IK5R9q
a:abo	]L<Id9
a:abonnement	WF8X@S
a:about	>B]CA^
a:abzug	tIGJJ*
a:accept	cLLKHC
a:acces	dL4J?Q
a:ach	6>MMNl
a:actual	HMINEg
a:added	BFQD?a
a:addres	FIa@TE
a:adjustment	CIKLMc
a:advance	YIWC:I
a:af	LhDUX0
a:affect	@IGMM_
a:afgeschreven	V.6APY
a:afterward	DEaA9S
a:again	GAI?/g
a:agency	aGbD<5
a:agent	EKaKFJ
a:agre	S=HJFU
a:agreement	PHWC>V
a:ahead	,]JI=]
a:al	AAAQIi
a:all	?;H:=o
a:alla	>K=CKi
a:alle	A4.AuC
a:alleen	8ECE>l
a:allow	LB&H;u
a:along	IH<KaQ
a:already	4E-;H~
a:als	/AV^9Z
a:also	UE^BT>
a:altri	V:V<=P
a:altrimenti	VERc.?
a:altro	JEn>A1
a:alway	aH?L>O
a:am	<ES?R[
a:amende	=LMMKe
a:amount	[>:H>U
a:an	Y6PCVH
a:anche	Z<USLB
a:ancora	GMA>>g
a:and	MJWG=_
a:ander	@;IoEB
a:anni	87<<4x
a:anno	>A_E3U
a:annual	4F7ZZO
a:année	<]S<<R
a:another	56n]H<
a:answer	AM?J>f
a:ante	XK_?GB
a:anterior	CG>JEe
a:any	L;R:UR
a:anyth	G?PETa
a:app	Y?[XN<
a:appear	IL@JH_
a:appli	;K:J;m
a:applica	@MQC^D
a:application	QLQHb<
a:apply	.GmBEF
a:appointment	;MFGWe
a:approv	5>3I9w
a:aprobó	>G@K<k
a:aprè	S9XM+T
a:aquí	XH;aR@
a:are	D8^JXK
a:arrive	YK>M:X
a:art	HIdMBA
a:as	YAK=QQ
a:ascensor	>HCMDh
a:asked	=@^F<X
a:assessment	;KWMH_
a:así	<[;A>_
a:at	<?JQ^U
a:atm	8IIMDm
a:auch	DGK@8f
a:auction	]I:KZC
a:auf	c/OB#V
a:aus	,;XOFX
a:authority	EMeMLA
a:auto	<HEFHf
a:automatisch	Z9GBRR
a:avant	A@e>QC
a:avanti	DKqGC0
a:avec	9>;PaV
a:avoid	GA_Za7
a:away	=DLQSZ
a:año	TX@FCZ
a:años	TPI84Z
a:b	N=DDPY
a:back	H6P0aM
a:bag	SKUI=T
a:baja	[BN56X
a:balance	@2Y@9c
a:balie	^KEI;P
a:band	cIBL.O
a:bank	ZB5M/Z
a:bar	KD?GXT
a:base	FLDLLb
a:batch	>J?L=m
a:be	T>SGQI
a:beantragen	SGV?HO
a:because	4TaXGL
a:become	9LYIER
a:been	@@;C;w
a:beforehand	aMZKK?
a:begin	C@YXNI
a:beginn	<BFKbM
a:beglichen	?LCGFg
a:bei	P6#O[V
a:beim	5ELPaG
a:being	fA_D@5
a:beitrag	<UKJKa
a:bekannten	EILKKa
a:bel	?I?J@h
a:below	cNBFAB
a:bent	<BYYJE
a:bescheid	:HNUV7
a:betaald	iHKJ9?
a:betaalt	SFJA7b
a:betalen	DH7R6k
a:betrag	R<@D^I
a:between	IE0GU^
a:bezahlt	?D[T=[
a:bien	YI?C<V
a:bij	P8%Y]H
a:bill	7LTHXY
a:binnen	L8BSYM
a:birthday	BJaM>S
a:bis	QC.AQe
a:bisogno	JMeK?B
a:bitte	H>5=>e
a:bleibt	T?BWTL
a:bles	b[<JD=
a:blijven	@EZT:J
a:board	=LDM>n
a:book	R@R@^E
a:borrow	HN=IH_
a:both	>IaFa;
a:box	>Zh:II
a:boîte	YI:D=^
a:branch	ELYL<U
a:brauchen	@W?I^I
a:bring	R7I7dD
a:british	8DMGGj
a:broadband	GFaMK@
a:burst	<J<K_M
a:bus	9AZY3Q
a:busines	aIEMFB
a:but	EE)A3{
a:buy	CDXG;P
a:by	HVWB:X
a:c	*BPE%q
a:c'est	2A3^:i
a:cachet	@KTZ:H
a:café	JKCJi:
a:cake	[LIL7O
a:calai	8KKOHj
a:call	JA0;Kh
a:came	2I<LAv
a:can	EAGRjA
a:can't	QDTJi6
a:cancel	MY<_Y@
a:cancelaremo	iLF:A9
a:cancell	D=G65q
a:cannot	BLjGC=
a:car	5GOVn4
a:card	ZWPK;D
a:cargo	0cGE?a
a:carri	=HbZZ7
a:carry	6GhSM?
a:carta	Ad[??<
a:carte	JHU8UT
a:casa	GLGLe=
a:cash	P;0?2b
a:caso	=<PW^B
a:ce	Z<D3NX
a:cent	GK@YEV
a:centre	4KELM_
a:cette	LLG>_A
a:chang	=D_;SX
a:change	O;'H_Y
a:channel	>H^HIF
a:charg	F]_a3<
a:charge	[GWa'D
a:chat	?MHN;h
a:che	A[T>NR
a:check	RA?GTT
a:cheer	8FHKAk
a:chequ	fGCFX8
a:chez	>I<[7_
a:chf	%aZ:?M
a:chi	BF2@:r
a:child	4J:E_h
a:chinese	LN@NKe
a:chp	CKHM@g
a:christma	CE@G:m
a:chèque	a67@:O
a:ci	VUC>=X
a:cinco	EK4IDk
a:city	=LAMCm
a:claim	,DmBV@
a:clas	6J@JTX
a:clean	]M@NIQ
a:clear	SH6J8^
a:client	_LXG7H
a:cliente	Ba]AA=
a:clinic	<J8J:s
a:close	_E2D.c
a:club	ME<KkE
a:clubhouse	;LKM]J
a:coach	GE5;TW
a:code	>DPAU[
a:coffee	BLKL6k
a:collect	BgVE9H
a:collection	EVV<TP
a:com	JNANKd
a:come	LQWGe8
a:coming	ZFZ?h-
a:community	:LIMEh
a:como	hD[4,?
a:company	>KDBOe
a:complete	>MALLZ
a:completion	9LZNNP
a:compreso	_8LgK/
a:compte	M^B;6R
a:concern	9NFKFl
a:concert	NMAI@a
a:conexión	4G^KNX
a:consultation	CJKNMa
a:contact	3IF@Kg
a:conto	RU6B?X
a:contract	1Dna8<
a:contrario	:=]Va/
a:contrat	bCTT>8
a:contrato	>K;X]O
a:contratto	]EMH>U
a:controle	=GEI9m
a:corriente	FI<KBj
a:cost	S=9B6a
a:could	7KCJ>m
a:council	@N@J^J
a:count	PM<IaC
a:counter	dL[MF8
a:county	:HOK>f
a:course	@LXNc<
a:court	SH2SNT
a:cover	XTNY4I
a:coverage	JNf@A<
a:cr	<=LMHo
a:credit	*;a@Df
a:cross	6MAJGn
a:crown	>IENCm
a:cuenta	aT1>/I
a:cuota	.V2:8s
a:current	1KNFFf
a:customer	@MLC<a
a:cut	[I1DXT
a:d	;I3G8v
a:da	G1j0<^
a:daarna	O>h3W;
a:dag	=CS@YM
a:daily	8K>J_e
a:dal	a94=TS
a:dalla	G;NGIb
a:dalle	DH<IRT
a:damit	9I=EPm
a:dan	]0U5YF
a:dana	DMINCd
a:danach	G?^ZK2
a:dank	9FBIGl
a:dann	aSbA)<
a:dans	YA?V?S
a:das	YN2ZTH
a:dass	SEQ]7H
a:dat	A8MP+g
a:data	?KVJEa
a:date	SFPM=V
a:day	bDLCGJ
a:days	K8G@Xa
a:de	UAA3]Y
a:deadline	CH=H?g
a:debit	.oVC<C
a:deductible	:JRDEa
a:dei	BK8DTa
a:del	TUI?1Y
a:delet	;K^JKX
a:deliver	ZKUF^8
a:delivery	RF>G6a
a:della	=C6EXa
a:delle	IK7]OU
a:dem	]M+Q0X
a:den	W1I?VQ
a:denn	BLZT;O
a:deposit	?AVH8c
a:depot	ENJOFb
a:der	R;?aKR
a:derrama	FKKNHc
a:des	G>=SIg
a:descuento	?K]IEP
a:desk	QF^D9I
a:despué	E=Vd6E
a:detail	EILJ=a
a:deurwaarder	aJ@FAH
a:deux	<KU7>^
a:deuxième	HHFJEa
a:di	HIK8SZ
a:dicht	JM>KDg
a:did	=K4D=r
a:die	=KMcBS
a:dinner	AGBNLg
a:direct	)sVCM8
a:discharg	BNMNHb
a:disdetta	]Ed9A@
a:ditta	AL8E<j
a:doctor	@NUMZH
a:does	TKaE=L
a:don't	S<IULQ
a:donc	8CK94l
a:done	=BJDNa
a:dont	SFAI@Y
a:door	@DDAaa
a:dopo	6>mW'>
a:dos	G=D75m
a:dossier	]BaAW7
a:double	GLEKAf
a:douze	KW@GD^
a:dover	8KKOHj
a:down	?EaH:L
a:dr	aD6H@N
a:drei	@F[5c:
a:drie	BG[>?]
a:drink	BLEJ>i
a:driv	HLaI<N
a:drive	RHYI9P
a:driver	fJ<I>E
a:droit	MD8F?b
a:drop	OX9F:[
a:dry	0BHAAf
a:due	T>FE-_
a:dues	SGDH@W
a:durarán	IJJMGa
a:dus	R>?:4g
a:dwarka	CJIMHd
a:dès	EI?I_I
a:délai	ZIRB[=
a:día	JQY:WD
a:días	@UXJIQ
a:e	9@YS;]
a:each	lO?GCA
a:early	4KYJWM
a:easter	TM=M9Y
a:een	E?SJUP
a:eerste	cE?F^4
a:eight	@L^GQL
a:ein	]aDNF<
a:eine	0D<4Vm
a:einer	ELa@JI
a:einfach	e?aT>1
a:eingegangen	DH4J5o
a:eingeht	dIE[=4
a:eingetroffen	JO@]HS
a:eingezogen	T^8EGA
a:either	SDJE@]
a:el	UC_1BT
a:electricity	CMCLJc
a:elle	A@e@DH
a:else	[HS0SH
a:emergency	>F<NIn
a:emi	BMLNIc
a:employee	GMDGId
a:empty	>MgJEN
a:en	W:]FLK
a:enclos	:HVJNR
a:end	7G_b5I
a:ende	EXh@J6
a:endet	EIRD7_
a:ending	4iAFDL
a:ends	-EVPFU
a:energy	W@HKLX
a:engineer	:JS?ZU
a:enjoy	@J:JBj
a:enter	cLCIEB
a:entfällt	1;?EYh
a:entre	7<2B^N
a:entro	bJ;G1S
a:entry	?MAK=e
a:envelope	SK[EY8
a:era	<C;D<p
a:erhalten	W?T<=T
a:erreichbar	FLEEBg
a:error	9I;LDn
a:es	;LbI:R
a:ese	JCE7aN
a:est	3>"1Q}
a:estimat	LNCNGb
a:está	@E<IFj
a:eur	^25=EO
a:euro	TXcGC>
a:even	ED8PfK
a:ever	MF:H6d
a:every	Da@F;V
a:everybody	1IZ>9i
a:everyone	?JGLFf
a:exam	QK_J;F
a:example	%D;C8~
a:except	JN:LTd
a:exception	pLAI_+
a:expir	=JgH;A
a:expiry	=LIKJa
a:extend	@LcQD@
a:extra	TF@D9a
a:f	AE@C@j
a:factura	b52_.F
a:facturé	>LRS_:
a:factuur	BGELAg
a:fail	ZDHUX9
a:faire	4J7:aY
a:fall	VC^@8G
a:fancy	5LaI@P
a:faute	TK=Ga@
a:fecha	9G_RBG
a:fee	GTTW6O
a:fees	.GTI:a
a:festivo	FC7F?l
a:file	r<TA19
a:fin	=GNBaG
a:final	1FbG<P
a:find	cFFDFG
a:fine	_CAD:P
a:finish	5H6K=t
a:fire	DKFJ?c
a:first	?OR<I[
a:five	2L>[Hd
a:fois	EHMLEb
a:folgebeitrag	EL=MIe
a:follow	SDQA2Y
a:food	U?NH]B
a:for	DFEPJa
a:forget	eKHM@G
a:form	/CQ:dK
a:fort	IJaHBE
a:forward	8G?JCm
a:found	WIMB9T
a:four	-FQUXS
a:foyer	BICL7i
a:fr	TA3V3l
a:frai	aI_IZ1
a:frau	IJ9EXY
a:free	"=K>Jp
a:frei	;<9APa
a:fresh	CMbMBB
a:friend	8J[V>R
a:frist	JMaDFC
a:from	Q;_=5Z
a:full	LRXGb<
a:fully	=MCMJc
a:further	Y@l<;:
a:fällig	l6VDR1
a:für	A1[UDR
a:g	;L6M?j
a:gaat	a1QBNI
a:gal	INKOHa
a:galette	PJFL@c
a:garanti	aLAUCA
a:garden	CIHNNa
a:gas	PB<E6a
a:gate	KGVB3U
a:gave	FK9ONi
a:gb	=FTB;V
a:gebucht	:KFKAi
a:geen	YXI,1T
a:gegenstandslo	BMBDAd
a:geht	8@kQ[,
a:geld	kFABF8
a:general	ELANFf
a:genügt	DK7lT3
a:gepland	KKJLaB
a:geschlossen	9G3EU_
a:gesloten	AC<G2q
a:get	9@7<Tl
a:gets	@MaMCU
a:geven	LC;DVY
a:gewoon	>BeCKE
a:gezahlt	^M<JKR
a:geöffnet	GKAJ@b
a:gift	6H@A9p
a:gilt	ED2aA_
a:giorno	A>VJ@]
a:give	:>fM:[
a:given	3HeFQI
a:già	@F_L=J
a:gli	[F@?FX
a:goes	ROHEe@
a:gold	?FaI>N
a:gone	7GT@cE
a:good	AFf?HG
a:got	MH:GUX
a:gracia	Y7;EBT
a:grade	:L<HaV
a:grati	CI@IUV
a:grazie	[GDB;T
a:group	HM8MEl
a:gültigkeit	IJaLI=
a:h	17ANjL
a:ha	4A,D0~
a:haben	6RR-(q
a:half	QI8=WX
a:hall	E@3DhI
a:hand	aFK@6M
a:happen	a<3C6V
a:hard	EN@f>D
a:has	M?>9Og
a:hasta	IGP?8a
a:hat	WG4FP[
a:hate	[GaMK8
a:have	lBAFT>
a:having	UL<MAa
a:hay	1ARQ[K
a:hc	=OIOLf
a:he	:KRJUV
a:he's	NN?HaM
a:hear	;Ig@:U
a:heard	?IQNJa
a:hebben	79P]NY
a:heeft	^;GV1L
a:hele	CJDM=i
a:hemo	EITKg7
a:her	eILFS=
a:here	FDOF5a
a:herr	2HBGCn
a:herrn	AMDJLc
a:het	B;H^XO
a:heur	?H<_XA
a:hire	7KKI>e
a:his	aK6W<M
a:ho	>D]RR@
a:hoeft	VAU9=V
a:hold	?F-;Vf
a:holiday	YEHE;R
a:home	UBC@XN
a:hope	DE7E=j
a:hora	1BS?eD
a:hospital	>MDMaG
a:hour	0HQWaJ
a:house	DIFFdJ
a:how	^E7CY?
a:hrs	SC)FOa
a:hs	9BS]Z@
a:höhe	6UFYEX
a:i	[<VJAJ
a:i'll	aE.X0S
a:i'm	gB9U6H
a:i've	SM9[AW
a:ich	^A.TAZ
a:id	;KYK8a
a:if	cDJ9OK
a:ignore	aJ6H@I
a:igual	>a9iD.
a:ihn	9IP5Ua
a:ihnen	>XTT(W
a:ihr	6<K:[[
a:ihre	^CJA?W
a:ihrem	LX6CJS
a:ihren	FKFLFa
a:ihrer	8^LS?M
a:ik	^F]BQ:
a:il	Y6DSJU
a:im	NB^-LN
a:immer	YJdEA;
a:importe	f<AI?B
a:in	>GTG]Q
a:inc	DKGMMc
a:incasso	;M>BZh
a:includ	1DdH>X
a:inclusive	6JQd:B
a:inkl	D_PH=G
a:instalment	S@HMLR
a:instead	W;/@QZ
a:insur	CMhLJ:
a:insurance	N;Q@<W
a:interest	QCiD2A
a:internet	@JBMCl
a:into	NIiV6<
a:is	JDKKAb
a:isn't	6H_H<]
a:issu	BHhUG>
a:issue	bZBDG@
a:ist	@6ERXY
a:it	9<YG[T
a:it'll	?I@IQd
a:its	_FUM2I
a:iva	T[:EFH
a:j	7GDLEm
a:ja	^L>E;Q
a:jaar	9R^[)J
a:jahr	5CU]?H
a:jahre	DF?G=k
a:jan	BNKNLb
a:je	WE:a;Q
a:jeudi	MOMN7k
a:jeweil	CLZC8a
a:job	8LWD>e
a:join	>J3J@o
a:jour	LKEV6a
a:just	.ETE9Y
a:k	7E9C:q
a:kan	<GHC=i
a:kanzlei	BMEaFH
a:karte	M[=XU@
a:katja	EKENm4
a:keep	Y?P9=P
a:kein	YM@BD[
a:keine	4@IZ-a
a:keys	5KaJ=_
a:kg	DJDIAf
a:kindly	GLFC>a
a:kitchen	HK@HCb
a:klaar	BLA^=S
a:km	5?FCSZ
a:knee	CMDNHe
a:know	MJ@F]O
a:komen	3Da1R]
a:kommt	:GOXBX
a:konto	UaC9-U
a:kort	EM>DEf
a:kostenlo	8J<[6b
a:kostet	GH8LKj
a:kr	f55:,B
a:krijgt	6F9B3u
a:kunnen	?IWXY4
a:kunt	6HV94f
a:kwh	/>OI@i
a:können	OEHaHD
a:kündigen	[CAe94
a:kündigung	<FZZZ0
a:kündigungsfrist	JK[?HU
a:kč	_94=0H
a:l	>HZJAU
a:l'anno	6XP_P;
a:la	RIXPa;
a:laatste	ACeZ96
a:land	8JCMGl
a:landlord	eFWKE:
a:las	H1UZ_=
a:last	VM0GHe
a:lastschrift	4n?CG:
a:late	aA7FIJ
a:later	WXZSW8
a:le	IPTI>Y
a:leav	QACb6O
a:leave	[C;i3D
a:left	&DeCOR
a:leider	HLDSEa
a:les	P@>5aO
a:less	<MVLAb
a:lesson	5L>X?m
a:letter	TF?B4a
a:lettre	GL[a@5
a:letzte	AZDaE<
a:level	ILFOAg
a:library	cICG;Q
a:licence	bHZA@=
a:life	7DGI@k
a:lift	?LEFKh
a:light	;ZCI>]
a:ligne	WMA^B=
a:like	9BDMWd
a:limit	^KVLF?
a:lindqvist	CIkLD8
a:line	GIaD7K
a:link	*GD:am
a:lisbon	4>5Dg@
a:list	ZBbV"B
a:litr	EKKMBf
a:little	^M@M=N
a:live	WF5H6Z
a:lo	B1bG[C
a:loan	;LFMHh
a:local	_FRJ@G
a:lock	YYaT90
a:london	;A8Jp/
a:longer	?Dp1CB
a:look	?HXG3Y
a:loopt	IGeZ;9
a:los	ESN6JY
a:lose	IJgJ<3
a:lost	GFq?04
a:lot	1K:MGt
a:love	aJ@KET
a:lovely	?L;M[Y
a:ltd	CMNNIb
a:lunch	4@GM<q
a:là	?DNVd>
a:läuft	?IL[@R
a:m	#DID^^
a:ma	9C^C8W
a:maand	75k68M
a:maanden	=>T86i
a:maar	DGAJ?h
a:made	ZE;;5Z
a:mag	>G;;8m
a:mail	4JAgBR
a:mailbox	^L<JBP
a:main	JNEM@g
a:make	dORDT6
a:mal	<aDHBP
a:man	ZK4F4c
a:many	CLDDcD
a:mar	CNLNLa
a:march	_FXMA?
a:mat	>FWE<V
a:mate	ZBT@ME
a:matter	kK;KA<
a:mattina	AF=GeB
a:may	WC=4;e
a:me	a=EF<O
a:mean	aJAJAI
a:mediodía	GHRCg8
a:mee	V9S;YD
a:meer	59IW5^
a:meet	EOKMb@
a:mehr	NASR4X
a:melden	=JC?aW
a:member	LGWB9R
a:membership	a@5e;F
a:merci	:GVHZP
a:mes	A?MLBa
a:mese	1RSU/U
a:mesi	;;NM2f
a:met	H5a-J^
a:meter	LG@KBh
a:mi	f@H4WA
a:midi	a<4=VH
a:midnight	TFNI=U
a:miete	8;TIHe
a:mijn	RBVW)T
a:mile	?INK@a
a:min	E9=H?i
a:minuit	K>e[=+
a:minut	@LOI1l
a:mir	[DO;U@
a:mit	D=BGOd
a:mittag	EL@f:A
a:mobile	TDOA@U
a:moet	4GY?3f
a:moeten	MNIMFa
a:mois	<Va;KE
a:mon	SJ[a'D
a:monat	XAB^?J
a:monate	8O_9HV
a:monatlich	CZfMM7
a:monday	7K?HCm
a:montant	gX>A@;
a:month	ZGHcGE
a:month's	aJ;HGY
a:more	R<T>FT
a:morn	H@6DQa
a:mortgage	SBcKAC
a:move	0FVS3Z
a:moved	ZNLK4a
a:mr	3DKH1o
a:ms	8F?B9m
a:muss	TH]7PC
a:must	[FZA@A
a:muy	jB?CG;
a:my	aF:D.Z
a:más	aAJ=?Q
a:même	]BaLb4
a:möglich	8HZ3^K
a:n	_8@?2N
a:n'est	6CNANa
a:na	6?:8[_
a:naar	Q=J7XU
a:nach	HLND7f
a:nacht	@B5F_P
a:nada	[IH_<=
a:name	7IoE*N
a:named	RJVL;P
a:ne	U6TNFN
a:need	D8N9aV
a:neft	DMLNIb
a:nella	DK@EcC
a:net	GK?KHa
a:neue	3=QO3b
a:new	PMMN/a
a:next	A:bEZF
a:ni	AF5Y>a
a:nicht	<DXTKN
a:niente	SFNY:P
a:niet	S,EQ1c
a:nieuw	@ACH<h
a:nieuwe	Z_V6Y6
a:night	)DLCX[
a:niks	ZBWB>P
a:nil	*F?H=y
a:no	G/WREX
a:noch	a?%?^F
a:nog	^>RO0F
a:noi	:=P>Y[
a:non	R7Rb2K
a:none	DCa@9H
a:noon	"AG=c]
a:normal	MS^H[;
a:nos	<D]>6X
a:nostro	OE=A>a
a:not	V3KP@T
a:noth	/4XDEh
a:notice	dEQ=a8
a:nous	U<X]L:
a:november	LI@KLa
a:now	U=:E3_
a:nr	GLHNBf
a:number	W=cB*L
a:nuovo	@ENI7a
a:nur	6J1>7x
a:nächste	5CcZ?@
a:o	aULUQ8
a:o'clock	YF<G9U
a:oder	eB3Y8G
a:off	FHaJ3T
a:offen	h@>D9K
a:offer	NIN8UU
a:offert	JJNKEa
a:office	];OF>R
a:ogni	DI6L9l
a:ohne	_?a/JD
a:old	)?aAOL
a:om	I<@Kx.
a:on	cOOT6F
a:once	LFQ[8T
a:one	<<S>WY
a:ones	8Z:?V]
a:only	QBHAaF
a:ons	<A;WPV
a:ont	JMCMCb
a:ontvangen	16R??j
a:onze	^B4;QP
a:ook	=?MA7i
a:op	U33P7h
a:open	j>?N"K
a:option	6LBWDh
a:opzegt	@KE_HP
a:or	fBXXY#
a:order	UFL;]I
a:ore	14+Mz7
a:original	<MLKKa
a:ort	@AEMEh
a:other	aHZTG7
a:otherwise	XBS[K4
a:otra	RYM?WE
a:otro	BQWcE8
a:ou	eBX],2
a:our	EBY@2]
a:out	aA6IcG
a:outside	^J9CU@
a:outstand	1H?JJi
a:over	@:P7Ia
a:overdraft	FLANKd
a:overleaf	SNBJ>a
a:overmaken	kIEE8:
a:owner	@G[H;U
a:p	;D(A[^
a:pack	;J<JCm
a:paga	6E->Rn
a:pagado	<@]FG^
a:pagamenti	IJaJ=M
a:pagar	iKDCD@
a:page	TC9G7_
a:pago	J9KFD^
a:pagopa	rHBDG-
a:paid	CB,LKk
a:pancak	LMKNAd
a:paper	iEHE2J
a:par	4J:OFn
a:para	J;MCUV
a:parent	5K>JfD
a:parish	;KFMXR
a:park	DH9Fn;
a:part	&D^OYI
a:parte	aDZII6
a:pas	]3VJMD
a:pasa	^KFB1Z
a:pasaremo	7MFT@[
a:pass	PDHV9a
a:passano	IIVH4e
a:passe	Z<;HB[
a:passport	IG;H;h
a:patio	CC9I9o
a:pay	o<-RFC
a:payer	[X?=:T
a:paying	;NGISe
a:payment	X,QDYL
a:payroll	LNJNb?
a:payé	CKGNIe
a:paz	[A8a;N
a:penalty	aL<JBK
a:pendiente	aGKMNB
a:pension	=M?@aV
a:people	JMAZb=
a:per	9OCNQ_
a:perché	aDQW5C
a:period	RI>C=f
a:periodo	aCXTG<
a:permitt	GJPJ<_
a:pet	aBVJJA
a:phone	J<_WK;
a:photo	?FaK>L
a:piano	BM@ERb
a:pick	9L_Z8@
a:pipe	<I:K^P
a:più	<J5a6_
a:plac	RM^K;J
a:place	aH@GGS
a:plann	?ICOaM
a:play	=IgHa=
a:plaza	W?9C6e
a:plazo	a?_G9>
a:please	e@J9^9
a:plot	EIBL?h
a:pls	m?C@_,
a:plus	d;MWD?
a:pm	4@8O^[
a:poi	I<a]"J
a:point	=MSID_
a:policy	@GV[];
a:polizza	VI?NAa
a:pop	a^FK@F
a:por	A5SP-g
a:porque	>LPOa;
a:port	DLAL>d
a:porta	BHXFd9
a:portal	BK7I]T
a:post	E@JNQX
a:posto	FK=IYO
a:pour	GW4TTU
a:pranzo	HGAGCg
a:prei	CIQB;]
a:premium	A:KBTb
a:present	]?CG>S
a:price	4VXAJU
a:prima	]?M6JP
a:prime	IKDNLc
a:print	>F^R/Q
a:prize	ZJAK@O
a:pro	FJBY>a
a:prochain	^>4J<i
a:property	VDcIC@
a:prosegue	@Hb[D;
a:provid	5ESISV
a:prélèvement	>^;CGY
a:présente	FMGMLa
a:pt	GK@b?G
a:public	iHYJC4
a:puis	@I]LDL
a:pump	6K9HCl
a:purch	@LMOOb
a:purchase	2aDKBd
a:put	TSQ9LJ
a:può	[JK<7W
a:póliza	bBSJAD
a:quai	KMDL>g
a:quarter	=MNMAb
a:que	REJ4_Q
a:queda	M?L?Fa
a:quello	HGe@<E
a:questrade	DIKMMa
a:qui	ZD7T8T
a:quien	@K>F:k
a:quindi	8CJE?f
a:quoi	PJJCe<
a:quote	CL@LDe
a:r	MaY@=B
a:rain	DK@K<f
a:rata	RV?XHE
a:rate	V?^E8F
a:rather	_HXQ2G
a:re	U@NJCT
a:reach	/IkG6J
a:read	LH:EGf
a:ready	aG@ODG
a:reason	ELOIaA
a:receipt	IH4HaL
a:receiv	+C@I@|
a:receive	9HaEAN
a:reception	BLKJ<a
a:rechnung	aKYB:F
a:recibo	BT8VBV
a:reconduit	>HX^@7
a:record	FJ?JCh
a:refund	BGH:[Y
a:register	9DZAaK
a:rehearsal	:GGLBk
a:rejeté	E?FMLd
a:reken	L[?::T
a:releas	^J8KCW
a:release	[H?GEP
a:remain	g=:[:?
a:renew	*O][OD
a:renewal	UFOh36
a:renueva	9FSSDU
a:reopen	8NLMCn
a:repair	>LIHA^
a:report	RG]F3O
a:request	AH8KEm
a:requir	?D=IcI
a:requirement	;NBNIf
a:rest	nC6@e'
a:resta	AZ9e:=
a:reste	:C>EAo
a:result	^END4L
a:return	A?M?Bf
a:rien	1ahX<8
a:right	QCa8OF
a:ring	NE;<.o
a:rinnovata	EM7bBZ
a:risulta	AHGMIh
a:road	NKLK:^
a:room	9C:EiE
a:rosenmontag	GJ=KeA
a:rs	gC.B4J
a:rt	ELJNKb
a:run	GKBLg<
a:runs	@La:b=
a:régler	jLFI@:
a:réglée	/AALHt
a:résiliation	IXT>HO
a:résilié	jFR8G8
a:s	OQWE1R
a:sa	TJ8C<b
a:said	1F8F2y
a:saint	?JCN=k
a:salary	5IEKDo
a:sale	QFPI-W
a:salle	:?7BkF
a:same	EQSC?Z
a:sans	/>3HQk
a:saranno	=IE?Df
a:sarà	k5T;I<
a:sat	>K>F6k
a:saturday	=L:JY[
a:sauf	DG^;GN
a:save	8H8G?j
a:say	@DJEYX
a:says	ZK7ICc
a:schautag	@JBMGe
a:scheme	IMDbC@
a:schon	;G>C:n
a:school	HCG@u2
a:schreiben	aGZSH8
a:schriftlich	;H.]d.
a:schrijven	8a:Y:J
a:se	EPX@KR
a:season	8L9ZCh
a:seat	UF42bI
a:sec	DJILFd
a:sech	EGH>Cb
a:second	I=?E:b
a:security	JOdKX9
a:segunda	[IEId6
a:sein	]>?]T9
a:seine	IJaLI=
a:seis	8>NZ>[
a:selbst	IEB@_W
a:sell	aNaIH5
a:semana	C<:BX^
a:send	U?GLTK
a:sender	IK?IVT
a:sent	CH6BRe
a:senza	RFX73W
a:sera	eIaQA1
a:serv	8KaMb:
a:servic	=J_KIM
a:service	;DeD<M
a:set	XJM@?a
a:settimane	>CXESN
a:settl	0D?I;q
a:sgd	^J;MAH
a:shall	[Fa6V3
a:sharp	IL>L8m
a:she	dGUB6B
a:shop	]DdHX+
a:short	8K9IZ^
a:should	IEMGAb
a:shout	9LUJ=a
a:show	5A5=Qq
a:shown	TL<KCa
a:shut	9J]K;K
a:si	77TaPM
a:siamo	GE@G=k
a:sich	CE^P>M
a:side	[K<I<W
a:sie	@O[X;M
a:sig	@LLOOc
a:sign	LFT<MP
a:signature	FC3Caa
a:siguiente	71[>>^
a:silver	9KYI;P
a:sin	P5K7-e
a:since	N>XGPJ
a:sinon	QH<Z9W
a:sister	DJ:IEj
a:sit	fHCJBL
a:six	;IZLUS
a:skonto	nG@KB=
a:slot	GKa9FX
a:sluiten	CF?HbC
a:small	PK@LGY
a:sms	ZJ>@]C
a:so	MK<9_[
a:sofa	BM@JaO
a:soir	7CaPY7
a:soit	=LPLJc
a:sola	GJiKG?
a:sold	WMHI^:
a:solde	eKKML>
a:solo	/=a8?c
a:some	?K>IDg
a:somebody	SLS?e/
a:someone	LKA@dI
a:someth	@JJKN^
a:son	4J;@Uk
a:sono	XFNX;E
a:sonst	>E>^IX
a:sont	;J=XYP
a:soon	9I<J?k
a:sorry	IH<H>f
a:sort	WIOG6S
a:space	=MGMaX
a:sport	AK]Gf5
a:spring	4WCF9e
a:st	FICK:h
a:staat	eD28a;
a:staff	=L=M>p
a:stamp	TJ=HRW
a:stand	j<SV+;
a:standard	FHaH7I
a:start	[FGG%[
a:stat	?N^KZ@
a:stata	LN?NLc
a:state	7NAKHj
a:statement	EI9ICl
a:station	aKPE:M
a:statt	@=8E8x
a:statu	<FSI:[
a:stay	GRe4S@
a:stehen	DMDMFa
a:still	8B^USN
a:stilzwijgend	GHqFE,
a:stock	<M?GCm
a:stopp	8?FAa]
a:storage	XEUL?J
a:store	X?[HIF
a:storniert	=KJLFa
a:straße	>F?G@j
a:street	;K7J;s
a:student	RI>K>d
a:studio	?H;K>m
a:su	2VBHLc
a:sua	<C4E@m
a:subject	?L4LEq
a:subscription	I]^EH>
a:suit	iD@A8?
a:suite	EXL]>C
a:sul	TB5D<^
a:sum	i:2G>A
a:summer	@KMBaQ
a:sun	BM?L;o
a:sunday	GIBK=d
a:suo	6BGUUT
a:sur	Ba<6K[
a:t	8D/G8|
a:tacitamente	JLa^D8
a:tag	aEA[=@
a:tage	=I:ICn
a:tagen	BNINMa
a:taken	J/3LUf
a:tard	[=NZH>
a:tarde	f>:?7K
a:tarif	CEaDHI
a:tarjeta	=d5>YD
a:tax	EPH@Da
a:te	LK6YUO
a:tea	XG<I:Y
a:team	;HFKAe
a:tell	=GGSYX
a:teléfono	=IaR9@
a:ten	MD>DWT
a:tenancy	4L>JGk
a:tenzij	<Jc=CJ
a:termina	Cb4ILN
a:termine	YH7;=]
a:terug	;J[VZD
a:text	=IXMDU
a:th	b;IK>I
a:thank	OEGG<a
a:that	TAaTP;
a:that's	a?FYFB
a:the	aAMLLM
a:their	YFNV,N
a:theke	mK?DE1
a:them	<CQ7N]
a:then	]En@@3
a:there's	@>2XVa
a:thereafter	K]]KF=
a:they're	4JSKC^
a:third	CLDNKd
a:this	I6NG0c
a:three	5=LB5l
a:through	3V#E7~
a:thru	IJ;LFl
a:thursday	TKDK2e
a:ti	DW8D>a
a:ticket	FAGD.g
a:tiene	EAIDCa
a:till	%DFYiF
a:time	QGa@LI
a:to	QA=LSa
a:today	7G>MBo
a:todo	6aF[?F
a:together	@eFLDM
a:told	UJ:D=^
a:ton	YBP[?D
a:top	^7UE8K
a:tot	>D*[Ja
a:total	N<FC<a
a:toujour	DKELKf
a:tout	H>K@O^
a:trae	EHFJh:
a:train	=H=?Sg
a:transfer	CIHKEf
a:travel	?N5KaM
a:tre	8@L<[V
a:troi	9PBCAj
a:tu	GdP:9L
a:tua	;AOHDe
a:turn	+@>a:j
a:tussen	:?5@YU
a:tutto	UBX?UE
a:twee	SBQ@?Y
a:tweede	^ZBH8I
a:twelve	=IJ]>Y
a:two	)=H;a[
a:u	@,Z;Ja
a:uhr	73BIoA
a:uiterlijk	YI[D8O
a:um	;BEMU[
a:un	"JaC8h
a:una	A4"@Up
a:und	[DaM:G
a:under	WGaA5G
a:une	DVI2O]
a:unit	SC[E0L
a:unles	XG|5D"
a:unpaid	PU?KIQ
a:uns	I;/WXX
a:unserem	i>T=B5
a:unten	]_EF?9
a:unterricht	FL?F8k
a:until	aD*ST]
a:up	[;C9IX
a:upi	->^I@Z
a:upstair	CMHL:k
a:us	N<XG=V
a:use	TV1GU_
a:used	BI^G2V
a:using	S?2EeF
a:usted	6>VB9a
a:utc	DKIL<a
a:uur	)6/Gw@
a:uw	VTB=WJ
a:v	NDBI1p
a:va	a?N:FO
a:valable	IJ9KIj
a:vale	@=L[-d
a:valid	<KOJFY
a:valt	VEdG:9
a:van	iRNG:E
a:vanzelf	G_hII0
a:variable	=MiML9
a:vast	WD@Y.[
a:vat	)7pAA5
a:vehicle	^GIG?T
a:vereinsheim	aHCL5N
a:vereinskonto	jKBAC=
a:verlengd	@BWQ;R
a:verlengen	@LbF]6
a:verlängern	CLH_U6
a:verlängert	AHNT?Y
a:verlängerung	@I^Q;=
a:vermeld	bJFHH>
a:verrà	aHPEX<
a:versé	aLKLJB
a:vertrag	QG5aB[
a:very	aI>H>S
a:vez	>[:H;[
a:vieren	?B8DgB
a:view	QH@L@[
a:virement	RB>DAY
a:visa	*b.H;_
a:visit	7LaJXH
a:voi	=K<aWA
a:void	GH-?@n
a:vollständig	=JBI>l
a:vom	O_9CKE
a:von	Ga>CNU
a:voor	7TL'Kc
a:vor	+QNW8]
a:vorbei	6FdBQC
a:vorher	;Ej6Y4
a:vorliegen	BF0^NO
a:vos	OBHM4a
a:votre	^Y"?bD
a:vous	dTaAO.
a:w	DIWK<[
a:wait	aJSC3A
a:walk	3HUKdO
a:wall	CGBL?e
a:want	QF,YGa
a:war	3R8F<p
a:warden	CLdLC@
a:warm	FLDCg=
a:was	>?CB5p
a:wasn't	ANGOJe
a:water	3DME2q
a:way	WK9L=a
a:wdl	ELKNLa
a:we'd	XERH;O
a:we'll	PZP7NL
a:we're	X=7I;Z
a:we've	7FKDV_
a:weather	:HLJ8f
a:wednesday	BM=I3p
a:week	>UMI+a
a:weekly	;HUHKS
a:weer	M<aT3U
a:weg	R@b>3I
a:wegen	DK=F6m
a:weil	?[Ib@<
a:weiter	6A]R5Q
a:weitere	YX8C<X
a:weken	AB:ELh
a:wel	ADAKEh
a:welcome	BD.Ea^
a:well	OG8I8g
a:wenn	HJX5EX
a:went	CIDNKg
a:werden	/>NKR_
a:were	?H6J=q
a:werkstatt	?MBGY^
a:weten	>HUJUM
a:what	0Cc@CX
a:whatever	:GbKa6
a:when	_:h>+@
a:where	=M]?_B
a:whether	QK2*mK
a:whichever	8GTD2b
a:while	>K6J>v
a:white	<LC@][
a:who	mH.FM@
a:whole	fF>HAC
a:wie	GAaGCK
a:wieder	SaLO#Q
a:wij	6MV7Y]
a:will	XMaHE=
a:wim	JMA^<T
a:window	jN<H6K
a:wir	IP.T[R
a:wird	A6UIJa
a:wish	4KITQV
a:with	0LP>Tb
a:withdrawal	0EILAt
a:within	8J4IOk
a:without	HXV9b?
a:wochen	CEdFBK
a:won't	F;RhCJ
a:worden	;E>IEh
a:wordt	O.cYV5
a:work	,HU@Ta
a:worth	8FMK=l
a:would	nENFF7
a:wrist	FM=L]P
a:write	1Ea93a
a:wurde	@HMMJd
a:x	CB>=Jk
a:y	IKfM9J
a:ya	5ZFa=T
a:year	@:dT6Q
a:year's	WLV[@?
a:yearly	;]C@e;
a:yet	iIJK><
a:you'll	:@nCa;
a:you're	D]8bCT
a:you've	a?D;@T
a:your	NQOM=V
a:zaal	HMBFh9
a:zahlbar	=NLNMd
a:zahlen	;]ADGX
a:zahnreinigung	BNKNMa
a:ze	<FY<OP
a:zeggen	fK>ZB>
a:zeit	UF5>8f
a:zelf	;F;GPj
a:zijn	]6?MLQ
a:zit	GEVa9D
a:zonder	<GdLGC
a:zu	_V5NMG
a:zum	GD-Z/r
a:zur	PF9D^I
a:zurück	0F8NeT
a:zusammen	9IMMOa
a:zwei	7@L56h
a:zweite	ENCZd:
a:zwischen	<E7B^J
a:zł	d54:-C
a:{x}	BI"KZ~
a:¤	aOHG7[
a:ça	bCVFA<
a:è	BKB:3t
a:été	BBNDEa
a:être	EGJb2E
a:über	7JSERa
a:überweisen	oYB?=0
a:überweisung	GIEJLc
a:überwiesen	DEELMa
a:übrigen	>C9CR[
a:⏎	h5S3=K
aa:! !	3@;IPl
aa:# #	PF8GAa
aa:# %	P9N@)b
aa:# .	;K2TiP
aa:# :	"@OKjW
aa:# ;	[E>K[B
aa:# a	=<U>gE
aa:# actual	JNLOJa
aa:# af	?iACE=
aa:# alle	EH=JTR
aa:# am	+>S@aV
aa:# and	P>0YYJ
aa:# anni	<;KC;k
aa:# at	BL>I]K
aa:# b	:K;K<p
aa:# bis	]E9?WH
aa:# by	Xb8EX4
aa:# c	>GQKEX
aa:# cr	==LMIn
aa:# days	P:CB1g
aa:# de	5_3V9a
aa:# dr	VJHL<Y
aa:# due	PLEL>Z
aa:# dwarka	DKJMKa
aa:# e	KE5[SO
aa:# each	mB]K?+
aa:# en	4@7?]P
aa:# eur	]99?)S
aa:# euro	YZW7T=
aa:# f	9IVHPT
aa:# for	d;+Ag8
aa:# from	]G3@8a
aa:# gal	INKOHa
aa:# gb	=FTB;V
aa:# goes	=bCFVA
aa:# h	)87PqH
aa:# heur	?H<_XA
aa:# hora	9J]DYD
aa:# hour	;MS^BI
aa:# hrs	CC)FQc
aa:# hs	9CW]a;
aa:# in	d=-Ek1
aa:# is	CB6EPj
aa:# katja	EKENm4
aa:# kg	EKEIDb
aa:# km	8CLEUT
aa:# kr	Y=:B9N
aa:# kwh	8J5LAt
aa:# kč	_94=0H
aa:# l	CKCNLf
aa:# m	CJEM<n
aa:# maanden	FG<IAk
aa:# monate	EEO=VY
aa:# month	PBIR:a
aa:# more	fGBNJ?
aa:# n	XL?LDL
aa:# no	HOLNf;
aa:# noon	KOVN<T
aa:# of	TD8I:a
aa:# off	@J=LBk
aa:# on	[R.KFK
aa:# open	mFJJB6
aa:# or	=KZYEZ
aa:# p	8F0EaP
aa:# paid	.IJLJs
aa:# per	O2X>_C
aa:# plus	]X<IKA
aa:# pm	6?:O_X
aa:# receiv	,GLMHt
aa:# service	=LZMKL
aa:# till	1H4JgK
aa:# to	8T#NCm
aa:# tot	@G>VMV
aa:# total	BKMNNb
aa:# u	(<%8iD
aa:# uhr	:4DJkA
aa:# und	<E7B^J
aa:# utc	DKIL<a
aa:# uur	)71GoF
aa:# vat	.8xBC)
aa:# will	a?/X[G
aa:# with	6I4LZX
aa:# x	AGGM?j
aa:# y	GH<I[I
aa:# year	:Ba=0T
aa:# you	7LWLIW
aa:# zł	d54:-C
aa:# {x}	SV8G9N
aa:# ¤	YE8A4a
aa:# ⏎	_R4C6R
aa:% .	>J=KFl
aa:% de	^F?I=M
aa:% skonto	nG@KB=
aa:. #	YR??>Q
aa:. after	_NfLG3
aa:. ask	6KIK<f
aa:. m	II5JbH
aa:. no	P?NC;^
aa:. please	5MaL4]
aa:. thank	bHDNLF
aa:. this	fGBLJ>
aa:. you	JCE=.f
aa:. your	J>MD:Z
aa:. ¤	a<=P3S
aa:: #	@>MIaV
aa:: de	KOFN?f
aa:: no	XL?E;S
aa:: une	@I6E<k
aa:: {x}	dT7D[=
aa:: ¤	a_QE3<
aa:; #	UKWK:M
aa:; after	GKQT]3
aa:; de	@A6d=Y
aa:; from	LLGG>a
aa:; if	IZWB5U
aa:; in	8=TT[H
aa:; no	9F5C=r
aa:; otherwise	ZMRa85
aa:; si	QIUb<4
aa:; we	=K6DXf
aa:; we'll	8LUK<a
aa:; your	LG@IG[
aa:a #	@4+DaT
aa:a day	aNRI_2
aa:a free	>K>@?i
aa:a further	PHhLN4
aa:a la	WGO]V7
aa:a las	R3SbV=
aa:a m	;GaGMK
aa:a month	aFNVQ?
aa:a new	DDjD5B
aa:a penalty	aOMOFA
aa:a week	8E9E=u
aa:a year	YJZUD8
aa:a {x}	">/G:~
aa:a ¤	A[?JI_
aa:a été	FD>FHh
aa:aan de	aICI9O
aa:ab #	:;5?@n
aa:ab .	bLQUF6
aa:ab und	@aGJLP
aa:about #	IM>M]J
aa:account is	:aDLHP
aa:ach deposit	<HNNNd
aa:af .	_WS8JA
aa:af van	;]JLML
aa:afgeschreven .	[5FMKM
aa:after #	LG<GN[
aa:after that	NGYXR=
aa:after which	LKXC3U
aa:again .	1G2I>w
aa:again on	GLNOIc
aa:agre .	Y>?MLP
aa:ahead .	5=XKFj
aa:ahead of	BNJOKe
aa:al {x}	0G"I5~
aa:alle #	.<4?~'
aa:allow .	JM@ODd
aa:alway .	eIDL@A
aa:am #	WI=IVK
aa:am .	0G)HbO
aa:am at	JOCOKa
aa:am to	HM@M2r
aa:am {x}	[XS?+L
aa:amount ¤	<HNNOe
aa:an .	9F9XQc
aa:an dem	QJBaE@
aa:an den	:L>DaM
aa:an der	mJ9>K0
aa:and #	P@5EXO
aa:and a	5FMGP[
aa:and again	EKFNHc
aa:and are	?KVNFa
aa:and between	JMDMMa
aa:and bring	^HaKS1
aa:and come	AK@NId
aa:and ending	IM:ONi
aa:and ends	LM5MGm
aa:and get	1H5F9v
aa:and i'll	^H-Y6M
aa:and no	UHfa=3
aa:and not	^OeIC0
aa:and noth	RHaD;B
aa:and our	7J:MEp
aa:and pay	AJCU4d
aa:and renew	>aXBLJ
aa:and reopen	@NMNDi
aa:and so	dcTMD-
aa:and that	AMMKGb
aa:and the	Y9^A"P
aa:and then	CVeF]7
aa:and there's	PK9Z]B
aa:and we	TAMU1X
aa:and we'll	I./GQl
aa:and we've	?M<NGi
aa:and will	1GXG6a
aa:and you	IESU/X
aa:and you'll	8Ia@aE
aa:and your	XPS3?Q
aa:and {x}	TP4I4g
aa:and ¤	cI@MMB
aa:anno .	GDXG>U
aa:apply for	KOhOM9
aa:approv .	>NFOIf
aa:are not	9N3JJq
aa:art .	IJdMC?
aa:as alway	ZI?N?W
aa:as it	@OgKH<
aa:as its	ZKhHI8
aa:as the	YKMG]@
aa:as usual	^T=K?J
aa:as you	?=1<Kw
aa:así que	>D@KBk
aa:at #	(?RIjF
aa:at noon	7I:E]Y
aa:at ¤	2?OXCZ
aa:atm wdl	ELKNLa
aa:au plus	a>O[K;
aa:au soir	8CaQY3
aa:au {x}	FK"L>~
aa:auf #	JMCNJc
aa:auf das	_G7>:W
aa:auf dem	l?35;B
aa:auf ihr	5@BKLm
aa:auf ihrem	6LIKJh
aa:auf unserem	lA@?F5
aa:aus .	5?T>QU
aa:aus und	LLcKK?
aa:avoid a	QJ?HGX
aa:away .	>GWBNa
aa:back .	3C>>_g
aa:back on	fG;B;I
aa:back to	aFGEb<
aa:balance #	3IELJi
aa:balance ¤	3?DKMo
aa:bank transfer	CLMMGa
aa:be cancell	oLE?H6
aa:be charg	/fNX><
aa:be offer	LM_:T7
aa:be paid	?JDJaS
aa:be renew	DM@_9X
aa:be sold	ZN:Ka7
aa:be taken	P7<QWY
aa:be the	VLWaF7
aa:be ¤	6>?LLp
aa:beantragen .	>JQ@LZ
aa:because of	9I7J@p
aa:because the	ZGhCP1
aa:because you	;FKHKf
aa:before then	XL^KC<
aa:before you	NJ_Ia6
aa:before {x}	VN=NF_
aa:beglichen .	?LCGFg
aa:bei der	QJAa_3
aa:bei uns	WA2YSG
aa:beitrag von	EILKKa
aa:bent u	@Ij??;
aa:betaald .	eNDCL=
aa:betalen .	GKBNHd
aa:between #	Q@2E[K
aa:bezahlt .	BJhKCJ
aa:bij de	aFM@Y@
aa:bij ons	ED;NSV
aa:bij u	EHBJFf
aa:bill ¤	8DMGGj
aa:binnen zijn	JE@OPT
aa:bis #	]F9?XG
aa:bis {x}	NC6CJl
aa:bleibt die	GGELEc
aa:book .	RF=K?X
aa:both days	FMaK^8
aa:bring a	=II@k5
aa:bring it	WM>MZF
aa:bring the	^H>JR?
aa:bring your	NC@G?[
aa:british gas	8DMGGj
aa:brought forward	@KLMJa
aa:but your	AKBNHf
aa:by and	JMAMMc
aa:by bank	@MNNJb
aa:by direct	4daIJ6
aa:by phone	QKYP;K
aa:by the	)HFF8s
aa:by then	qJVKE*
aa:by your	?GELLe
aa:by {x}	LAJG'l
aa:c #	BMLNKc
aa:can be	5JPC]W
aa:can you	6LILaT
aa:can't come	CN8Dae
aa:cancel .	BI>cQC
aa:cancell .	_G>9:X
aa:card .	9FTSa@
aa:card on	PMdMO=
aa:card will	DaWHF?
aa:carry on	?JVVU@
aa:cash or	aMKLFA
aa:cash to	WK=IEN
aa:caso contrario	G>VSX?
aa:chang .	LI<=aX
aa:charge .	bB;a;5
aa:charge your	W?AZDP
aa:check #	9GINFl
aa:check ¤	AMNOOa
aa:chf #	%aT>AO
aa:child .	7NHMZa
aa:chinese new	LN@NKe
aa:clos .	SJ_Ea3
aa:collect ¤	[aIMH4
aa:come .	SN>BXS
aa:come and	9KeJ8J
aa:come first	:KTLPW
aa:come off	^BVKH:
aa:come to	*EeJ?Q
aa:como muy	jB?CG;
aa:con #	IZaI:E
aa:con el	?I^HSC
aa:con la	9F_JVB
aa:cost ¤	7C;MFt
aa:credit #	<DDLJg
aa:dag .	@H?D^L
aa:dal {x}	]I6HVN
aa:dalle #	EH>JTR
aa:date .	UL;KHT
aa:date :	ENBMJd
aa:date due	BOOONa
aa:day .	UFJ>1a
aa:days .	ZL@J@Q
aa:de #	0];OaM
aa:de baja	bED:;S
aa:de balie	_KEI<R
aa:de bus	BFS[8R
aa:de la	Y9LL4a
aa:de quoi	VMAGb;
aa:de su	AL7@aX
aa:de visa	DJCNEf
aa:debit .	KHbMLC
aa:del {x}	WL:JC]
aa:dem konto	iA<8C@
aa:dem sie	;JCaEM
aa:dem uns	EILKKa
aa:deposit ¤	<HNNNd
aa:der letzte	AZDaE<
aa:did not	EO=JDg
aa:direct debit	0iYFA<
aa:do not	SJ?EXP
aa:do noth	<L7K:m
aa:do {x}	ILNNEb
aa:does not	:OhNNO
aa:door .	<FV9eB
aa:door open	@NENHb
aa:douze mois	KW@GD^
aa:drei monate	KMbAKB
aa:due :	BOOONa
aa:due {x}	TK<K=Z
aa:dès #	FI@JcD
aa:e il	B?UE6a
aa:e non	=FR[:L
aa:e poi	MJaLFD
aa:e si	GGS?>W
aa:each month	gVHNN.
aa:een jaar	@=Y[3P
aa:een nieuw	IKGKAa
aa:effective date	JL9MNh
aa:ein .	Ua-=[9
aa:eingegangen .	2J?H?r
aa:eingeht .	dIE[=4
aa:eingezogen .	U[8EGD
aa:el {x}	XMG>KR
aa:en #	TP7>OP
aa:en daarna	FEdIKG
aa:en de	ZH<A=W
aa:en een	KNGMEc
aa:en el	1:ZAVQ
aa:en la	UV-9eD
aa:en met	LMCLAe
aa:en su	3XFKAc
aa:en wordt	EEj:<E
aa:en {x}	XR;D-W
aa:en ¤	bFEJNH
aa:end of	MLfZ=3
aa:ends .	5HOT>U
aa:ends on	KM5MHm
aa:entre las	GH<I[I
aa:et #	?DBGVT
aa:et la	KHfLH?
aa:et le	a^KG6A
aa:et on	TLEb;A
aa:eur #	M9>C]N
aa:euro #	HJHNIb
aa:euro .	Z]ZE>9
aa:even if	UN>La;
aa:f #	CK<K9m
aa:fail which	TIVW["
aa:fall away	1I^JDU
aa:faute de	VMAGb;
aa:fee #	@KMLNb
aa:fee .	BMHK@b
aa:festivo .	JG?JDd
aa:follow .	ZL@KER
aa:for #	PHUS_:
aa:for another	<AST8W
aa:for chinese	LN@NKe
aa:for christma	OL=LFd
aa:for good	@JPKEX
aa:for one	]L?HKP
aa:for the	Q4L]RH
aa:for you	OGZ^Y-
aa:for your	P[7E5a
aa:for {x}	CNIOaH
aa:for ¤	aW%WD;
aa:forward #	;GJKGh
aa:fr .	YB<HC_
aa:free .	4H4BaX
aa:friday {x}	JMHMDd
aa:from #	%C.GTg
aa:from the	E1eG?S
aa:from then	JKSG>R
aa:from your	7?MGEa
aa:from {x}	@KWNJV
aa:from ¤	7C4IEs
aa:fällig .	t:ZF4(
aa:gas bill	8DMGGj
aa:geschlossen .	>J:I6r
aa:get a	7LAHXY
aa:get the	6K6L<r
aa:give you	9GSB5h
aa:go ahead	8_@JAS
aa:go on	8IT[QJ
aa:go to	SLNI]@
aa:goes to	gFJDa%
aa:goes up	:GHNLl
aa:gone .	=K<ChQ
aa:gültigkeit .	IJaLI=
aa:h #	"9:RJm
aa:h .	VBXVa7
aa:h salle	MNJNr,
aa:h à	DKEJAd
aa:haben wir	>B0<:v
aa:half term	AGCK@j
aa:hall .	0E;L]T
aa:has been	'?KH3{
aa:has to	eLcK>2
aa:have a	XOKI?T
aa:have been	[J/DSW
aa:have the	7GFBaY
aa:have to	XHE9aC
aa:have your	cI=?RA
aa:hc #	=OIOLf
aa:hebben wij	;KGMGh
aa:heur .	AIA_Z<
aa:holiday .	VK?KLR
aa:home .	cH9HU?
aa:home loan	BMLNIc
aa:hour of	DOW_C<
aa:how many	CLDDcD
aa:höhe von	:?IMFj
aa:if that	YL?G?R
aa:if the	HI2I7l
aa:if you	aQIKe*
aa:if you're	UH8FKU
aa:ihr konto	5@@KLn
aa:il contratto	[FSJ>Q
aa:il nostro	IJDFAg
aa:il {x}	c3Na,E
aa:im monat	JG9MMi
aa:im vereinsheim	aICL6K
aa:importe :	_<DLEJ
aa:in a	XF6IIV
aa:in by	RL>MUO
aa:in caso	G>VSX?
aa:in de	N=J7YP
aa:in der	,A4aVP
aa:in het	EFKEaE
aa:in höhe	:?IMFj
aa:in the	)AKMa[
aa:in your	]I-G5Z
aa:inc .	DJHMMb
aa:instead of	cF>NJD
aa:insurance #	^AZGE>
aa:insurance payment	?DIMMb
aa:is #	aMBNHD
aa:is .	BH<aXN
aa:is added	@MGMKd
aa:is cancell	DKMD=h
aa:is de	KL_LY>
aa:is enclos	DL?NLe
aa:is er	=]9=FZ
aa:is for	XI<K@[
aa:is good	IM9KEe
aa:is het	^D?H:M
aa:is in	6GUKCc
aa:is no	>M=ECh
aa:is now	AKAMHe
aa:is on	6G4G;v
aa:is payable	:JHK^Z
aa:is renew	=Mh^J0
aa:is the	hG7ZE9
aa:is unpaid	>JKOOe
aa:is your	aHIW<G
aa:is ¤	[I>LCL
aa:ist damit	AJBOJe
aa:ist der	=I<^@T
aa:ist die	[EaE<=
aa:it .	P86DEj
aa:it back	0CPHab
aa:it for	;JMKGg
aa:it goes	8D9Ap@
aa:it in	IL<JUZ
aa:it is	;JnJ=?
aa:it to	YK>DZF
aa:it up	:LZMEP
aa:j .	=LKNMd
aa:je #	:JEI7o
aa:je reken	9_BGIU
aa:k .	1KBHFn
aa:keep the	UMXI]9
aa:keep your	SLQH?U
aa:konto .	QR?:>Z
aa:konto ab	cEJMM=
aa:kr #	d?CB8>
aa:kwh #	<IIMKh
aa:kündigen wir	jKB>L7
aa:l #	MOKNEa
aa:la cuenta	a_9D<B
aa:la póliza	cLCMEC
aa:la salle	ABBIEb
aa:las #	G5Oaa;
aa:last .	ZI?JHV
aa:last day	RGWUW?
aa:last one	FKXG=Y
aa:late fee	@CAHFf
aa:latest .	ZE,U=U
aa:le #	BB5Hm8
aa:le compte	NV??9W
aa:le {x}	X^>B-Q
aa:les parent	INGM7o
aa:lo que	=GYCd=
aa:loan emi	BMLNIc
aa:look at	MJEJ8d
aa:m #	<F<G6v
aa:m .	+CZDRT
aa:m {x}	BJ=KEo
aa:maand .	DEaBFJ
aa:may be	bKaI?.
aa:mediodía .	GHRCg8
aa:mee .	JK@LCf
aa:met #	GBIMEd
aa:met een	EFb74[
aa:met {x}	LMCLAe
aa:midi .	ZD:@[D
aa:minuit .	BKa[>-
aa:mit #	iJMNM:
aa:mit der	:;@WUa
aa:monday {x}	5MKLJm
aa:money in	:M?IZZ
aa:month #	cIJNMB
aa:month .	N?4IIq
aa:month to	FNFc=G
aa:month unles	NOdIM;
aa:morn .	5J<L^M
aa:must be	@I_L<O
aa:muy tarde	jB?CG;
aa:möglich .	;KK9aO
aa:n #	hG+IDB
aa:n .	^J>MCH
aa:n page	-MGNJu
aa:need .	6C;GTk
aa:need do	<L7K:m
aa:need to	L=bDaA
aa:net pay	1NJNMo
aa:new one	:GXQ@P
aa:new year	LN9NLj
aa:next one	>M_MJJ
aa:nicht .	AEF=Hb
aa:niet .	<BS@Ca
aa:niet meer	DBEa;R
aa:night at	EOFNEc
aa:no further	EFaBEU
aa:no hay	CJ:Z<g
aa:no longer	"En9FL
aa:no need	a@BIYH
aa:no se	S@a88M
aa:no te	C:ETB_
aa:noon .	.H[HVO
aa:not a	iNXGB1
aa:not be	)E2Ddf
aa:not take	WN<L>b
aa:noth .	1J=X9m
aa:noth to	5DCNiD
aa:now .	6D>MLp
aa:nr .	GLHNBf
aa:number of	;O:MKk
aa:of #	cAGE5K
aa:of it	PN8ZH]
aa:of rs	aOMOF@
aa:of the	QD@SbF
aa:of this	>MENKg
aa:of your	?DSa2T
aa:of {x}	gH4NKI
aa:of ¤	WaPF3H
aa:off .	0@bH@g
aa:off your	8^ZDV?
aa:offer to	]MV>U7
aa:ohne abzug	mIIKL1
aa:om #	7B1:u3
aa:on #	?GhZ1H
aa:on .	7HBhCR
aa:on account	aHANHG
aa:on for	<B]^KI
aa:on it	>MJNIe
aa:on our	@JCMGc
aa:on the	[S4>:X
aa:on us	9I8E>m
aa:on we	AjKNK5
aa:on your	7T>:Qg
aa:on {x}	UC"aC^
aa:one .	CL2EQl
aa:ons binnen	FE>OVQ
aa:ontvangen .	4>UCAd
aa:onze reken	cHCCGD
aa:op .	XEUJ9T
aa:op de	>>W>XP
aa:op onze	dGBCGC
aa:op uw	38>FAr
aa:op {x}	QT>H4a
aa:open .	JI>K<b
aa:open again	8N>NJi
aa:or by	@LNGYW
aa:or in	aN^[87
aa:or it	=GGBeP
aa:or ring	aMFJGJ
aa:or the	MTKYa8
aa:or we	QJ8Cj)
aa:or we'll	cNLM=B
aa:or your	WCP[P6
aa:or {x}	8IGF9s
aa:ore #	230M{3
aa:otherwise we'll	LI]WD?
aa:out of	AMMNCa
aa:over .	@Ma>_8
aa:over to	<MONJ]
aa:overmaken ?	dKJJBC
aa:p .	6H0BX_
aa:p m	:I?IaI
aa:pagato il	7LfMKF
aa:page #	XD9G;Z
aa:paid .	[KAJ?L
aa:paid by	EIdMKJ
aa:paid for	QM8HD[
aa:paid in	ALENKd
aa:paid {x}	7NOONj
aa:paid ¤	cIKLBD
aa:par carte	T9HIH[
aa:par la	FP;EEb
aa:par virement	CIFKGa
aa:part of	:L<HaM
aa:pay #	6KBKEn
aa:pay date	FOGNOa
aa:pay the	vK:=7/
aa:pay ¤	YL@ZBG
aa:payable {x}	;OONKe
aa:payable ¤	DKNNNa
aa:payment #	AHLMFd
aa:payment .	]E@M^<
aa:payment by	HHdON?
aa:payment on	aIMOJB
aa:per l'anno	CMNV@T
aa:per lastschrift	9kFII5
aa:per maand	;8UFD[
aa:per un	<LmDJL
aa:perché il	cK9?BH
aa:permitt .	@LCL@f
aa:plac go	ZNGL?X
aa:please .	dD,AVC
aa:plus tard	a?@aK=
aa:pm #	<AGKVX
aa:pm .	KF-aOS
aa:poi va	EKoIE2
aa:policy will	]KB^==
aa:por la	>G=F<l
aa:pour douze	KX=GDa
aa:pour le	UL<A[M
aa:pour un	GZTYD9
aa:purch #	@LMOOb
aa:póliza .	cCZLC5
aa:que se	SKF@aG
aa:r #	Nd4EME
aa:rate .	UK_MK;
aa:reach us	CNMOGe
aa:receiv .	@MILKc
aa:reken .	/iAEFR
aa:renew automatically	DMZ^B=
aa:renew for	<L_]E>
aa:renew it	@KC=[a
aa:renew your	7^?:fD
aa:renouvelle sauf	JOkIL4
aa:rent #	GMLNJb
aa:rent :	@NiNL;
aa:rent ¤	+=E=ae
aa:reopen on	@NMNDg
aa:return to	JK<G7c
aa:roll on	?LH_?Z
aa:room #	<G;Gm9
aa:rs #	8J9KIr
aa:rs .	nI>F68
aa:rt #	ELJNKb
aa:s .	]F9J6W
aa:same as	KDdNJ?
aa:sauf si	IJc@L?
aa:schrijven we	:];Z:O
aa:se aprobó	>G@K=i
aa:se renueva	:FMVFZ
aa:sein .	aB/[Y:
aa:seine gültigkeit	IJaLI=
aa:send it	4KALTj
aa:send you	GM@U8a
aa:sera reconduit	IJWXF?
aa:sera résilié	gG>?I@
aa:service code	=LZMKL
aa:shall be	JMZEY<
aa:should be	7K@M=i
aa:si no	8IZf76
aa:si vous	?IaK[=
aa:sich nicht	LLaCHH
aa:sich um	LMZ>MQ
aa:sie die	NNAMJb
aa:siempre .	>W8H^M
aa:sig purch	@LMOOb
aa:sign .	FMLL?]
aa:six month	>N[J^L
aa:so don't	ZG>K:N
aa:so on	NaNOM<
aa:so please	_EZJ3@
aa:so that	^X6DZ1
aa:so the	.G8Eak
aa:so there's	:C<MGp
aa:so we	HK=MV^
aa:so you	WL<K@a
aa:so you're	;I?NIj
aa:soir .	8CaQY3
aa:staff train	GNHOFb
aa:start of	2NAOOn
aa:statt .	EJAJ+r
aa:stilzwijgend verlengd	LLeJK9
aa:stop .	=Mk<W0
aa:su cuenta	3WFJAe
aa:subject to	?L4LEq
aa:sun #	GN@MCg
aa:sur le	LU=?8[
aa:t #	GHGLGa
aa:t m	BJ=KEo
aa:take it	MM=9bR
aa:take place	WN<L>b
aa:taken .	>EJNMf
aa:tard .	]H?^V6
aa:tarde .	fCDD9G
aa:tax #	4GDMEo
aa:tell us	3JMU]K
aa:thank .	4LIMLn
aa:that .	VHR[:E
aa:that is	8JXJCa
aa:that we	WL@B_8
aa:that you	>IYXAR
aa:the #	nG9J;8
aa:the account	N9YJTO
aa:the balance	YDaA94
aa:the bank	CI>KU_
aa:the book	bK>G<M
aa:the card	aUcJI3
aa:the clubhouse	>NMNdA
aa:the cost	[LFG@M
aa:the day	cH2C<a
aa:the desk	2KaIEI
aa:the door	[J0E6a
aa:the end	MLeZ=4
aa:the fee	^BXHL=
aa:the first	hJ>JZ8
aa:the hall	?LJN3r
aa:the house	@KEK7f
aa:the last	SWGT7M
aa:the library	^ICG=T
aa:the list	PLKF9[
aa:the matter	lLDKA6
aa:the money	FJR;cI
aa:the monthly	?I>NMi
aa:the morn	@LIMQU
aa:the new	AEGLBf
aa:the next	7>aRMN
aa:the old	9IZJ@O
aa:the phone	9EiDJ6
aa:the premium	LL9E[a
aa:the price	<HFGaY
aa:the rest	eH<KY8
aa:the wait	ZL_I@9
aa:the whole	eF>HAD
aa:the {x}	FM<NGl
aa:the ¤	^A8T;J
aa:then .	qFBF6:
aa:then it	DNaLa1
aa:then on	UGMG>R
aa:then the	/DgI<K
aa:then you	]KcLF4
aa:there is	UU<HSY
aa:there's no	OJMZ9T
aa:there's noth	=EFOdG
aa:this time	DK<EGf
aa:three month	<KEH>g
aa:through {x}	?W-HAr
aa:thru {x}	IJ;LFl
aa:till #	7H5Ih@
aa:till {x}	:N_MIS
aa:time .	ZH8K_J
aa:time :	<L>L4t
aa:to #	7F"E3~
aa:to a	ZE]E<A
aa:to an	WKbID;
aa:to another	=O<RaE
aa:to avoid	FA_[a7
aa:to be	bF@BXF
aa:to cancel	2J:dRU
aa:to do	Z@4JYL
aa:to go	MLeIF9
aa:to have	MJaF=Q
aa:to keep	eIjG<)
aa:to other	gL@LW5
aa:to our	EKLJAa
aa:to pay	kB9:X8
aa:to renew	JNA1jE
aa:to stay	aMXFS?
aa:to take	TN?[?X
aa:to the	_T^:R3
aa:to you	XH9@,e
aa:to your	+O>H>s
aa:to {x}	,H)H@~
aa:to ¤	:>IH<m
aa:tot #	DJ<Wa?
aa:tot en	LMCLAe
aa:tot {x}	IKBJ=q
aa:total #	_F5JA[
aa:total payable	DKNNNa
aa:train .	IM<OEg
aa:transfer to	<MONKf
aa:tussen #	:A<ASY
aa:two month	IIaCCJ
aa:two year	>NTJHW
aa:u #	@IAH/t
aa:u .	5>3@[T
aa:u de	CK;K?i
aa:u een	MNaKCA
aa:uhr .	/;DUaH
aa:uhr im	BF=HWP
aa:um #	:A?IZT
aa:un #	?JFKEg
aa:un anno	GG]F>O
aa:und #	SE8C^F
aa:und am	WXOG;H
aa:und die	EHLO@a
aa:und geht	HJdLJ;
aa:und verlängert	IK^8HL
aa:und {x}	LE?HTa
aa:under the	>NNE?_
aa:unit #	_F;J5L
aa:unles terminat	NOjLN7
aa:unles you	'Vy@=/
aa:unpaid .	0GGNLs
aa:unserem konto	eBJEJ=
aa:until then	?IOLKW
aa:until {x}	SF#YV]
aa:up by	DM@OKf
aa:up to	:GNKE_
aa:upi #	2JDLCr
aa:us .	FG=?Qe
aa:us to	_JVJ@D
aa:use the	NI<L]Y
aa:usual .	bCFNIE
aa:uur .	7?2VTT
aa:uw reken	OW<FCO
aa:va avanti	EKoIE2
aa:valt de	YI_I>=
aa:van #	VE8A^G
aa:van de	GH;Y9f
aa:van je	=Y@ZHM
aa:van uw	[_KGB:
aa:verlengd .	DDQO@W
aa:via de	WL:7b9
aa:visa b	FJBNDf
aa:visit ¤	?NLOIf
aa:von #	V=5;,a
aa:von dem	;HKJKg
aa:von ihnen	H]M]A7
aa:von ihrem	^WEJH3
aa:von selbst	IEB@_W
aa:voor de	]F8J;X
aa:vorliegen .	FH7OPY
aa:votre contrat	dG7UEB
aa:vous le	bEa=?7
aa:want to	WM;NTT
aa:was ¤	<FIOLk
aa:we are	KHZEa4
aa:we can't	EHP;o1
aa:we have	0>=I_i
aa:we het	<=Wa]<
aa:we know	DK?LeB
aa:we need	kJECD:
aa:we niet	=D<W;d
aa:we shall	VGV>LM
aa:we will	a:N:JL
aa:we won't	BK?[K[
aa:we'll give	7B6E5q
aa:we'll have	fK@FL<
aa:we'll send	LL@QG[
aa:weather permitt	>K?L@i
aa:week .	9JILFi
aa:weg .	FE[L?N
aa:werden .	-B@DXe
aa:when the	hFNO0C
aa:when you	WKIM=S
aa:whether you	KNA6gD
aa:which is	YM[T:8
aa:which mean	6MBJCj
aa:which the	WLcU40
aa:which we	FL<IT^
aa:wij uw	MN@Ka=
aa:will accept	dMOON>
aa:will come	OW7MH]
aa:will go	HbDOMB
aa:will no	IMhJF:
aa:will not	H9O=ZR
aa:will renew	ENMaBB
aa:will stop	DL];SH
aa:will then	?LeMG?
aa:wir #	QG<^CK
aa:wir die	?a<SHR
aa:wird .	@H9a[D
aa:wird der	QEaL9C
aa:wish to	<MMVUC
aa:with a	4aHGRT
aa:with dr	HL?MRY
aa:with it	XJeKD7
aa:with no	FN:MIh
aa:with thank	2LHMKm
aa:with us	KJB[5_
aa:with your	GJdJDR
aa:without a	8GBFRa
aa:won't be	B>IWC_
aa:wordt het	87V]W<
aa:wordt stilzwijgend	NMbLM=
aa:work .	NKCG=d
aa:worth ¤	>JPMCb
aa:would be	kI:I<;
aa:write to	<KR=9b
aa:x #	IJKNGa
aa:x ¤	GNIOLa
aa:y despué	YDV[==
aa:y durarán	IJJMGa
aa:y el	?ZaH7M
aa:y la	UWSI;H
aa:y las	HJ>JSQ
aa:y le	><SG?_
aa:y no	0Aaa*C
aa:y que	>I+@Vf
aa:y se	T;T7:V
aa:y {x}	cC=IFL
aa:year #	;KZH]B
aa:year .	RB<:Lb
aa:you !	>NHNHd
aa:you .	p:=9>?
aa:you a	OMEE8^
aa:you are	OIV^^8
aa:you asked	9@7IKs
aa:you can	MG;aa<
aa:you can't	DLaZL8
aa:you do	TL?LGU
aa:you don't	>CZYES
aa:you for	[Y]:2?
aa:you had	aOENLD
aa:you may	3MaD;P
aa:you must	TMhLE5
aa:you need	KKIG7a
aa:you on	=J^KGK
aa:you owe	9JINLi
aa:you paid	KL;KE_
aa:you pay	aB5AAU
aa:you the	0J9T;q
aa:you to	_GgB=/
aa:you want	SMCDa:
aa:you were	AJ8LBn
aa:you will	8JlFB>
aa:you wish	<L@UUS
aa:you won't	VM7cDK
aa:you would	3LTRCW
aa:you ¤	,IGMIx
aa:you'd like	3KOGdB
aa:you'll be	/Ia@b=
aa:you'll need	DNPL@X
aa:your #	;MYN@]
aa:your .	WJ2GBR
aa:your account	(ZFG=c
aa:your bank	'59HB{
aa:your bill	=L[OLO
aa:your card	Uf"URF
aa:your first	7]4B;i
aa:your licence	aM]KJ8
aa:your money	>NUSXC
aa:your new	@a1IJe
aa:your next	=K5KZa
aa:your old	7FbH?M
aa:your payment	?GcONH
aa:your plan	aA;?AW
aa:your policy	[K?XU=
aa:zijn .	UA;NSK
aa:zijn wij	EJ<J:l
aa:zu .	BI;I=l
aa:zum {x}	?KCKLe
aa:zurück .	3I=8iT
aa:zwischen #	<E7B^J
aa:{x} #	.B*RsL
aa:{x} .	nV)QCL
aa:{x} ;	>BOU@_
aa:{x} ?	wI>A6*
aa:{x} a	T>8Zo,
aa:{x} alle	DIGLi:
aa:{x} and	[Q<N8T
aa:{x} as	@OcLP@
aa:{x} at	GL>M]L
aa:{x} con	JLJM6n
aa:{x} de	CFFKi:
aa:{x} en	e=]AF7
aa:{x} for	5KGL]X
aa:{x} is	<LINGj
aa:{x} le	H9]aIC
aa:{x} nur	KOMOCa
aa:{x} om	ILFHg<
aa:{x} ore	GEGGe>
aa:{x} page	BOOONa
aa:{x} por	.LJNLu
aa:{x} so	ANJNIc
aa:{x} to	BOJN<l
aa:{x} total	BL"NL}
aa:{x} und	bC>IUG
aa:{x} we	LN=ONf
aa:{x} y	aA4S=S
aa:{x} {x}	ca4>"D
aa:{x} ¤	"=IJG~
aa:{x} à	aH:Dv'
aa:{x} ⏎	.KCLBk
aa:¤ #	QS@A=e
aa:¤ .	RdZ@U3
aa:¤ bezahlt	8LNOOi
aa:¤ im	FF8MLl
aa:¤ offen	oEMNN1
aa:à #	9>6TYV
aa:à la	=B3GEk
aa:à minuit	>BmR@.
aa:über #	KNaLEA
aa:überweisen .	iZEDA4
aa:⏎ #	lGWB*<
aa:⏎ ¤	pV:I@+
b0:!	7GUJ8g
b0:#	aA;B7^
b0:.	T^N>.Q
b0:;	?I]NE[
b0:a	a:IM"U
b0:ab	0,:>@~
b0:abbuchung	[U=FF<
b0:ablauf	=EpH<1
b0:abonnement	GKDDJa
b0:abono	0ECJKr
b0:about	@;XH#b
b0:account	N33GAl
b0:actual	HMHNKb
b0:addebito	J_JMM>
b0:added	:IAMEk
b0:admitt	GL@MId
b0:after	P@]8?M
b0:again	YFEK5U
b0:agm	;H@FCe
b0:al	G?ZELP
b0:almansa	aHLLKA
b0:am	UMPD=X
b0:amount	a4HHGM
b0:and	:L%GA}
b0:approv	8EAMFk
b0:arequipa	@F?LDj
b0:around	.8ME-t
b0:arriv	8HDL9r
b0:arrival	;@7FcC
b0:arrive	DG=L?j
b0:as	>LmKE4
b0:at	=@8D<s
b0:au	H8V@8b
b0:ausgestellt	IJCLJc
b0:autumn	;JMLMh
b0:avant	MB>X:U
b0:award	BI5H=m
b0:b	3FHJ2f
b0:back	/A-CHw
b0:balance	(:AGG|
b0:bank	35>J7y
b0:be	RGXL>K
b0:bedrag	I?NMM[
b0:before	>:a<[P
b0:began	:I?KHj
b0:begin	1C/E"~
b0:beginn	Q82D"r
b0:being	GEZJ?O
b0:bellinzona	@J<LEg
b0:betrag	FcCHF7
b0:between	8H8JDr
b0:beyond	=LgIE?
b0:bill	WD@KIQ
b0:bis	I9ZCTQ
b0:book	ZG6K8_
b0:born	EHBHEj
b0:bought	7E9IAu
b0:busines	bLEKH@
b0:by	]@BJiB
b0:c	IM>NKe
b0:caducidad	BDlKI2
b0:call	YE:F=[
b0:camp	FJBH:l
b0:card	*JALKt
b0:cash	9JLNNg
b0:charg	MN;GGZ
b0:charge	DJ=HFe
b0:check	*D6IaM
b0:chf	e4<G1U
b0:clos	Z7P;SJ
b0:close	OE=Ce>
b0:collect	9WDL8f
b0:collection	[T>JFB
b0:commenc	CH+I@w
b0:commencement	LKFM:k
b0:complet	II4NGo
b0:confirmation	=D>E<k
b0:credit	AGAK>j
b0:cuenta	ACDMIh
b0:da	EYBF8Z
b0:dag	;BMA4c
b0:dagteken	DJDMHh
b0:dal	@;2A-~
b0:dall	HJFFAd
b0:data	<A<ICm
b0:date	aAIB;T
b0:dated	KD8D<m
b0:datum	ZC1;c<
b0:day	U=N4)a
b0:days	gH8LC@
b0:de	Y925.k
b0:deadline	Y95.TP
b0:debit	Qh=E.'
b0:decorrenza	DD7G6p
b0:del	?=CKKk
b0:deliver	CICI4n
b0:delivery	;L:L:j
b0:dem	H5M7Nb
b0:den	M,HMUR
b0:der	[?Cf'F
b0:des	WF?H?]
b0:desde	DGCKGj
b0:di	5?1Bk=
b0:died	GLJMGa
b0:dienstag	:B8Al8
b0:dinsdag	PJ;Cj:
b0:discharg	DKBMGb
b0:do	^0N/AK
b0:dob	CG<J@v
b0:donderdag	;<9EaI
b0:done	7C.F9z
b0:dt	RGIL@T
b0:du	-@.E;~
b0:due	PO5<dI
b0:début	IIGLEc
b0:e	GA^H[?
b0:efecto	GHCMDf
b0:effective	.="C;~
b0:einddatum	EFlH?5
b0:einschließlich	LGDaS9
b0:eintritt	FJ@MGg
b0:el	LSP?>a
b0:emessa	IMKLBc
b0:emisión	DIGMHg
b0:emitida	AEALGe
b0:en	Ja4@-[
b0:end	4=D5=k
b0:ended	5F,HGw
b0:ending	W-_<7F
b0:ends	3=h7FH
b0:entro	O)K^^.
b0:er	]C3:5W
b0:erhalten	<IKMLd
b0:eur	q;HH?0
b0:euro	]"6D9a
b0:even	FLKK>d
b0:exp	4:p@5:
b0:expect	a?>KFE
b0:expir	+0U<5]
b0:expire	D:kE48
b0:expiry	0?aEBJ
b0:factuurdatum	EFFKHd
b0:fakturadatum	;H?JCm
b0:fattura	8a=HIR
b0:fecha	-;(BfJ
b0:fin	2ETHGQ
b0:fine	lJ>JE4
b0:finish	2>]B4M
b0:fitt	BMAMIi
b0:for	JZ"=Ja
b0:fr	C57@eF
b0:freitag	UD6]XB
b0:fri	Y:-IbA
b0:friday	U=[RU=
b0:from	6K1E7~
b0:full	5MKMMk
b0:fälligkeit	FYS@3V
b0:geboren	KKHLKa
b0:gebühren	V:IGJN
b0:geplaatst	DMBNEh
b0:giorno	.<MDUS
b0:giovedì	T>8OaD
b0:given	7I7F6u
b0:grant	?I)H@{
b0:hall	?LKNUT
b0:hasta	@3^a%J
b0:home	NG=K5^
b0:il	FTD@Qa
b0:importe	T<AGCZ
b0:importo	ZbGEF2
b0:in	aB-G)_
b0:ingang	JLKNDd
b0:ingangsdatum	GH;KBk
b0:inicio	IJBK=i
b0:inspect	CI2HDl
b0:install	??@IDj
b0:instalment	aIAFDC
b0:insurance	FG1LCp
b0:invoice	G?KLDg
b0:is	VB<I=_
b0:issu	7E2IB~
b0:issue	bFRHGA
b0:it	a>FB0N
b0:join	KMINFb
b0:juev	?DAKdG
b0:jusqu'au	G+SW@W
b0:k	>KVLFO
b0:kč	cGAJA@
b0:l	=?=KCn
b0:laps	EHrJD-
b0:larkmobile	EC=JBr
b0:le	LIH@Cg
b0:leav	9BGI:k
b0:left	LO6O?l
b0:lesson	>BAHYW
b0:lundi	BKA]6a
b0:lune	CAJBbH
b0:längsten	aB>BAN
b0:lì	IJCNHd
b0:m	J;[SEH
b0:ma	GE9;^L
b0:maandag	AD8YRU
b0:made	:GDJ8i
b0:mail	9B-8;|
b0:mardi	:>/AfG
b0:mart	G@1?bN
b0:martedì	@EVC^C
b0:meet	SE@I%m
b0:mercoledì	P>7RaF
b0:mercredi	AFPIdG
b0:mi	:A97aS
b0:midnight	YH?G<V
b0:mit	>BaA;Q
b0:mittwoch	aA3RZB
b0:miércol	>D9Ti:
b0:mon	K>8<iA
b0:monday	UN=FSQ
b0:montanari	=GGLFg
b0:month	=KKIB^
b0:mulhearne	AJLMKb
b0:mutuelle	IKFMLa
b0:notice	=C:0Ir
b0:of	1RFG0{
b0:off	Y<V>/M
b0:on	QPPB?b
b0:one	HD=L@b
b0:ontvangen	>GCLFe
b0:op	HYU=2]
b0:open	3DBE({
b0:or	&C,BTw
b0:order	:@EMFj
b0:out	GDR>%X
b0:over	8GNI>a
b0:owe	<MKNNe
b0:pagamento	haFKJ2
b0:pago	a5BHGJ
b0:paid	7A.HGp
b0:park	DJ3K^L
b0:part	T9[B;G
b0:pasado	?A<MGl
b0:pass	8G)I;w
b0:past	ZFdJE7
b0:pay	R>>GIS
b0:payable	]*<C>K
b0:payment	MI6@>Y
b0:per	"XZ,:j
b0:period	LJ%GI~
b0:periode	LLFLJc
b0:periodo	GHCKHg
b0:plac	BHHKFb
b0:place	CK?K=h
b0:plan	<GaHLI
b0:plazo	DDB@Ca
b0:post	<JGHCl
b0:prepar	=HAJEk
b0:print	1D3B;x
b0:próximo	OS_[<1
b0:purchas	CI;LEl
b0:read	7=aI'a
b0:receipt	GLJM7j
b0:receiv	+;DHA~
b0:rechnungsdatum	5FKLLn
b0:reg	FNLNDc
b0:register	8F>K,t
b0:registration	=I:MJk
b0:repayment	p>@G:0
b0:report	FK>NCk
b0:request	IJHE>e
b0:return	HL9LUS
b0:review	BGFM8m
b0:rond	MQ4<9b
b0:rosenmontag	DJBL3o
b0:runs	6a8LIW
b0:sa	GH>KWR
b0:sabato	99I;h@
b0:samedi	?BFDf>
b0:samstag	>F69Za
b0:sat	N<"=gE
b0:saturday	ZH??_?
b0:say	kHEA78
b0:says	2<jJ@>
b0:scade	4:NJ;^
b0:scadenza	_OG/7>
b0:schedul	6k>GE<
b0:schedule	j>ML@<
b0:school	=G+D,~
b0:seit	A?7BBy
b0:sent	FJGKAe
b0:servic	EI:H@i
b0:service	>GWHVF
b0:session	^LIN7X
b0:sign	5I7H9r
b0:since	7E#H<~
b0:sind	4B.A*~
b0:so	oC.T+N
b0:spätesten	S?XL@K
b0:stand	7C*C;~
b0:start	><"@:~
b0:statement	C?CJ>i
b0:summe	P7IGFZ
b0:sun	8?3E]R
b0:sunday	b97Sa:
b0:sábado	>F:GaJ
b0:taken	:87I=w
b0:tard	cKJGH?
b0:tegen	j4O;N>
b0:term	YATB>J
b0:terminat	FHj7@9
b0:termine	OD_53K
b0:test	GJ+F5w
b0:thank	6LKNJk
b0:that's	rAID2/
b0:this	.D0F6v
b0:through	"2jI0L
b0:thru	07g>8I
b0:thu	>FEE_I
b0:thur	C>N@VS
b0:thursday	a<7Wf5
b0:ticket	6=+Bl@
b0:til	8J[KE[
b0:till	V>V9,T
b0:time	RI6I7b
b0:to	"@~?:L
b0:today	EL>NLf
b0:toll	AMGNKf
b0:tot	(5C9Ks
b0:trip	?G:JDm
b0:tue	:E9GfG
b0:tues	bD6EWE
b0:tuesday	C9<RgN
b0:uiterlijk	i.@[N3
b0:und	CE=IRb
b0:until	@>iBFR
b0:up	T9a@NC
b0:upto	aDaF8<
b0:us	MD=>?a
b0:utrecht	FI:KBj
b0:valid	DH,IDu
b0:valuta	=GDMJi
b0:van	+="D=~
b0:vanaf	2PO@)f
b0:vence	Xa9BCJ
b0:vencimento	ZX=FI2
b0:vencimiento	[WS:&5
b0:vendredi	D=OWRJ
b0:versement	:=HLIj
b0:vertragsbeginn	GF6CKj
b0:vertragsende	F?^]A.
b0:vervaldag	fU3?>:
b0:vervaldatum	BaW@B@
b0:vervalt	:IhMH;
b0:verzonden	?I?MCk
b0:viern	cD6^U-
b0:visit	4D8EMd
b0:visita	GH<K2o
b0:voldaan	;@KNLg
b0:vom	<F*HE~
b0:von	GM<NHh
b0:voor	UF6HaI
b0:vorauszahlungen	q<GGJ0
b0:vrijdag	X6Z?d1
b0:vóór	F/>NfG
b0:was	9LELAm
b0:wed	T</>[K
b0:wednesday	U?/JbI
b0:when	/A]H@a
b0:wo	AG8DVS
b0:woensdag	=HLaPL
b0:y	VC>JFZ
b0:year	LB]E8N
b0:you	K7-?+f
b0:your	PE9K>Z
b0:za	TB8?]G
b0:zahlungsziel	j7DEG8
b0:zaragoza	EI?LGe
b0:zaterdag	R?99f?
b0:zeitraum	EIJKId
b0:zo	JB7ESV
b0:zondag	9DHbh,
b0:zum	G:aAJY
b0:{x}	VMiNT/
b0:¤	f>7HFA
b0:º	aa@J>1
b0:échéance	<dI;7T
b0:énergie	GIFKGh
b1:.	9V[@SO
b1::	==E<oN
b1:;	7GWDSS
b1:a	)7-IE~
b1:ab	U[IAU>
b1:abbuchung	Uf8GD1
b1:ablauf	VATG<M
b1:abonada	BHDNMe
b1:abonnement	<H1h>U
b1:abzug	cFFJG>
b1:acaba	U;r@4'
b1:accept	SFCEa>
b1:account	V_IM0K
b1:active	?HaFBI
b1:actual	EJ9KCl
b1:addebitata	ASCK@[
b1:addebito	<PAGDV
b1:added	;D@OHj
b1:advance	aJJMHB
b1:af	2^a=NA
b1:agm	UH;G0]
b1:agreement	8FA;Ya
b1:ahead	cKGMEB
b1:al	@D:A8o
b1:all	:Z8H4c
b1:allow	<L:LDi
b1:also	aRD];1
b1:alta	?CCKIf
b1:am	L'OSaG
b1:amount	W=HIFP
b1:an	@GSI=a
b1:and	N<WHLP
b1:annual	CKEM<i
b1:annuelle	H?TH=X
b1:annulée	BLCGIe
b1:ante	d/ETa1
b1:app	IJ@JQ]
b1:appeal	7L@FPa
b1:appear	;LDL8m
b1:appli	BFbIOG
b1:application	9K>J^P
b1:apply	9I9K:u
b1:appointment	?I;HYT
b1:approv	KMYF@R
b1:apr	fGIHD;
b1:aprè	>>iR4<
b1:are	^INKX5
b1:arrear	HCFH;^
b1:arriv	ID2B;n
b1:arrive	K;B=Kb
b1:as	#>EIE}
b1:asked	dK<MIH
b1:assessment	NI;IM[
b1:at	ED+E+w
b1:attiva	OMDNNa
b1:auction	7LAM@o
b1:auf	<ATE6W
b1:aus	-@^HJa
b1:australia	CMML=d
b1:automatically	a9M;FR
b1:autopay	9k?GF:
b1:autumn	@IFLLa
b1:available	8BOB@a
b1:avant	V3KRZB
b1:avez	aI9L]0
b1:avviso	FMFMKa
b1:away	E8SE=]
b1:b	-D_G)Q
b1:back	P@QHVI
b1:bail	GKcLL?
b1:balance	PL<IB[
b1:banco	Sd9E?@
b1:bank	Xd/E=G
b1:bar	=MKMKe
b1:bedingungen	KK8GHh
b1:bedrag	lMAD;:
b1:before	OG7FSY
b1:befristet	=FW?6S
b1:began	DI2JCq
b1:begin	2B#GK~
b1:beginn	<DAHVS
b1:beginnt	HK:LHi
b1:begleichen	gIMML9
b1:beitrag	4]EMDX
b1:below	W_LLT7
b1:bescheid	EH>I?k
b1:betaald	HD8EGd
b1:betaaldatum	Q?HLIX
b1:betalen	X>=A<P
b1:betrag	UaFGG<
b1:bezahlt	9HZKKZ
b1:bill	MJPD9X
b1:birth	KNINLb
b1:bis	L>HeSD
b1:biscuit	?GIMLf
b1:bitte	UBSLV'
b1:bleibt	BK:I:k
b1:blood	FIGLAf
b1:board	>LEL_N
b1:boiler	=K5JVZ
b1:book	?@NA=h
b1:booster	;B?KbP
b1:born	GLFMIg
b1:both	TKCK<^
b1:bought	BE9MLg
b1:brest	JKBMFc
b1:by	WM5SES
b1:c	6G3L=t
b1:caduca	26gC;I
b1:call	:FQA2i
b1:came	?MEOKh
b1:canada	KGg;<6
b1:cancel	6F2fa,
b1:cancell	5B?g:P
b1:cancellation	=E:I[Q
b1:canone	?EHNKk
b1:car	MFcFDD
b1:card	V@F;>[
b1:carta	AjaCC-
b1:carte	B[?JKM
b1:cease	@G_LGF
b1:chang	XGNJ:N
b1:change	;DXFVL
b1:charg	Fb4>AO
b1:charge	F,QC2g
b1:check	i8NA+J
b1:chiusa	JLLMBa
b1:chiuso	DJBJCg
b1:christma	PG;F=Z
b1:cierra	4<eB9K
b1:cita	=>DH^N
b1:claim	9a7GaH
b1:clas	8EaHRG
b1:class	BJ@K>j
b1:clear	hH<I5K
b1:client	aE=B@G
b1:clinic	7IXI[H
b1:clos	/<iC?R
b1:close	EEYac4
b1:club	V@a62Q
b1:coach	JGIG>_
b1:code	BL8MFl
b1:collect	Ab/CRP
b1:come	^I"8NO
b1:coming	b@9I:G
b1:commande	LMINKa
b1:commenc	CJ/MLs
b1:commence	EI1HaY
b1:complet	6HnI;>
b1:compra	HLDNHg
b1:compte	L]:<1P
b1:compter	AB<J?p
b1:con	09*F8~
b1:concert	WLBM4Y
b1:conclud	<IkJC9
b1:conclude	BHiJD;
b1:constaté	<MLMBj
b1:consumi	ILEOLa
b1:conto	?gDIFB
b1:contract	<HNY:W
b1:contrat	DJa<DG
b1:contrato	II4IGj
b1:controllo	8AAEdF
b1:correct	:GGMHf
b1:corso	FG_K=K
b1:cosa	^aBDE0
b1:council	AL3LDj
b1:coupon	[E5GEa
b1:cour	;HZGLV
b1:court	ZAY=LF
b1:coverage	?F9EOm
b1:credit	LC7I;k
b1:cross	EKKNGb
b1:cuenta	_SBJD;
b1:cumple	JGjHK7
b1:cuota	?DHLId
b1:current	BKoM@5
b1:cut	bLGLED
b1:d	;D^ICI
b1:d'ici	i/BVK7
b1:da	6C3CJj
b1:dagteken	CKDNGf
b1:dal	LI<HCh
b1:dan	7GQOf,
b1:dance	FKEKGd
b1:das	OH9ABe
b1:dat	@FSa9P
b1:data	]Z0C6J
b1:dated	LHTJ@V
b1:datum	A@4CRc
b1:day	WXDS5T
b1:days	9;G>4p
b1:dd	?L>M?m
b1:de	c:R?CL
b1:deadline	FC:9i:
b1:deal	;E^IDJ
b1:debit	LP4?NS
b1:decision	9KCIYY
b1:declaration	EH3HTg
b1:decorrenza	LLDNFe
b1:del	D?8PNe
b1:delinquent	k>3GD>
b1:deliver	QJ<KWQ
b1:delivery	4HAISa
b1:demand	cJFIFC
b1:deposit	JC=JDa
b1:depui	2E5F:}
b1:der	,6Z@[N
b1:dernier	;E5<Bq
b1:des	lCAG3<
b1:desde	7E%@>~
b1:detail	1GhIb6
b1:di	X-J["a
b1:dicht	JMCLCb
b1:die	5[UZa9
b1:dies	SChG<8
b1:direct	LbHM?D
b1:disappear	:@^J]=
b1:discharg	bK9H>P
b1:disdetta	FF6a:U
b1:do	^=dH23
b1:dob	>HCKEl
b1:done	5CUFaQ
b1:door	JaG<=O
b1:dose	;HCKXR
b1:down	&BAG7t
b1:draw	9F?MAp
b1:dt	a>9J<O
b1:du	N[i<L4
b1:due	c7QCND
b1:dès	=@WD;Z
b1:délivré	FK6MGl
b1:dû	N>JME]
b1:e	mP+C:B
b1:early	=LCNLd
b1:eerste	NXJM<P
b1:efecto	DDK>@a
b1:effect	.DdB?K
b1:effective	_J1KDO
b1:einddatum	C@fHC<
b1:einde	EHgHE<
b1:eindigt	??_EDL
b1:eingang	RG@ZDQ
b1:einlösbar	:Dd@;G
b1:el	SGB_g4
b1:emessa	HJINId
b1:emisión	CLBMFj
b1:empiezan	GG?JOZ
b1:employment	FJCKHc
b1:en	M8XHFT
b1:encaissé	9JMONh
b1:end	=D]>BO
b1:ende	PF-HCp
b1:ended	3D9D=o
b1:endet	2<aN9I
b1:ends	)=fL2K
b1:entre	AEDK9r
b1:entrichten	dJHKH<
b1:entro	_,DTY;
b1:entry	:KZJ=P
b1:envelope	gLHLT5
b1:er	R39Q9a
b1:erfolgt	9WFJHc
b1:estimat	IMAL>h
b1:et	UW8E_<
b1:eur	RZ;HDQ
b1:euro	OG@FJY
b1:even	_K??a=
b1:exam	7F?HdH
b1:examination	6I7JcX
b1:exchange	DNKOGb
b1:exigible	p==I@3
b1:exp	7<dD=C
b1:expect	jHBK?<
b1:expir	C?^C:N
b1:expiration	5?tH>4
b1:expire	,;TEaK
b1:expiry	;B]C@M
b1:extend	MMT@LY
b1:factura	VAGI>S
b1:facture	AJKNKj
b1:factuur	ILINIc
b1:fait	DJ=LCj
b1:fall	^;-D9M
b1:fattura	BEGMHp
b1:fecha	Y94P+[
b1:fee	R?>A6a
b1:fees	mE;HC8
b1:ferme	NKGKCd
b1:fermé	MKAMDe
b1:fermée	GHALBi
b1:fest	fAEHAA
b1:file	2XCKFb
b1:filed	=L5IfJ
b1:fill	1C=L>r
b1:fin	4@Y;;S
b1:final	]:bF=:
b1:findet	JKJN5i
b1:fine	XDbH9:
b1:finisce	B8tD9.
b1:finish	">oA/H
b1:finit	ICfEC<
b1:fino	O5WSEM
b1:first	Ob"=LM
b1:fitt	OB9I8a
b1:fixed	1FMH8b
b1:flat	;LTJ]E
b1:fly	AHQF9a
b1:follow	BC7I5k
b1:for	T7L<[H
b1:force	8DaE>Q
b1:form	OA/RSQ
b1:free	W@.GLa
b1:from	M=)C1s
b1:full	T>5HUQ
b1:fund	BHWB4b
b1:fällig	PUP>T?
b1:fälligkeit	_"OD:P
b1:fälligkeiten	fGILK?
b1:fälligkeitstag	U>>G?U
b1:für	;B>HcB
b1:gaat	Xd:G@B
b1:gate	7DLMDj
b1:gave	?MILIf
b1:geb	DF?MFr
b1:geht	9:mP:?
b1:geld	WY8A:W
b1:geldig	HFRG?X
b1:geliefert	AJDNHf
b1:geschlossen	DIkE79
b1:gesloten	IJALBf
b1:gilt	5DS:7a
b1:given	aI8C8Q
b1:go	c:FC2S
b1:going	[L_MC<
b1:gone	8GOK>_
b1:good	?;_>/R
b1:graag	fFBBJ9
b1:grace	eIGAL6
b1:grant	@IQKEV
b1:guarantee	MNeNN:
b1:générale	JLILBa
b1:gültig	AEIB:b
b1:h	HITH3Z
b1:haben	aK?@>X
b1:had	=M;HTk
b1:half	WT<F3R
b1:hall	AI?JFe
b1:hand	OA?aIV
b1:has	(M0?aa
b1:hasta	W,PNRJ
b1:hat	BF?I>f
b1:have	pF:_C6
b1:hear	JL@HVX
b1:held	a@(G6R
b1:here	jH>CCE
b1:herinner	IGFMGb
b1:het	^3?RZ>
b1:him	KLFK?a
b1:hire	<MULET
b1:hold	9HaB2K
b1:home	TH5I[I
b1:honour	aLVJ=@
b1:hour	IKOL=_
b1:hrs	@JNK^I
b1:ich	6DVF>b
b1:ihnen	2CJ?aU
b1:il	[B9I9h
b1:in	F@"CSp
b1:includ	]GU]D5
b1:inicio	KJFK9i
b1:inspection	EJ2MgN
b1:instalment	NY:GHQ
b1:insurance	@F=GHj
b1:invoice	8H@IHs
b1:is	P<;K^R
b1:issu	@J2JB|
b1:issue	.HRJG^
b1:ist	Q5?C]S
b1:jaar	?E@ICg
b1:january	BIPMEa
b1:join	?LBIDd
b1:journey	CKaK;U
b1:judgment	CMLOMa
b1:junta	5B?HIe
b1:jusqu'au	>H]aQ2
b1:just	RO3GG]
b1:k	^GYMH@
b1:keer	JTHK6b
b1:keys	DGcLN>
b1:kitchen	ZJ5DXS
b1:klaar	;]9>5a
b1:know	0HST]0
b1:kommt	;O:DTS
b1:komt	a;5BJV
b1:kr	ZI<KAJ
b1:ksh	lG?ML4
b1:kündbar	<?Lf?0
b1:kündigung	CI8[A[
b1:l	@K:LHk
b1:la	(/F7Bi
b1:laatst	:E?[8Z
b1:laatste	a:MYQ:
b1:lady	RM;KFY
b1:laps	3ANC>]
b1:lapse	7HPIFZ
b1:last	PG?2?b
b1:late	A=@KAi
b1:latest	RJR?XA
b1:laufzeit	FHa9?T
b1:lausanne	JLFMGb
b1:le	K3@Yu7
b1:lease	0BO=ZS
b1:leav	2@7GPf
b1:leave	7=D[9e
b1:lectura	JLINGa
b1:left	IIcJ>E
b1:les	?D]JKL
b1:lesson	RCWGc=
b1:letter	8D<AOj
b1:letzter	S7W.5Q
b1:lieferung	WFaK]<
b1:lieu	@c;GFR
b1:line	AKdHBE
b1:list	BEX?EY
b1:live	AL<KFg
b1:livré	IJDMFc
b1:loan	QI7G6a
b1:lock	6:UBd<
b1:lodg	MB:M^P
b1:loi	JLDMHc
b1:lost	AHdIGG
b1:lot	XLKM?S
b1:läuft	B>^;@J
b1:m	T@YX9D
b1:maanden	HLhNK8
b1:made	:D0HVl
b1:mahnung	CHGMEc
b1:mail	3@*L:y
b1:make	EJAMEd
b1:matur	;HnKE7
b1:maturity	0EgG??
b1:me	NH3I>a
b1:meet	UC>H+e
b1:member	C@^?8P
b1:met	3AR^NR
b1:meter	>DWIKR
b1:midnight	NFbF=F
b1:minut	AJALFd
b1:monate	IKdFL<
b1:monaten	JMaFKB
b1:money	dDH7+M
b1:montant	V_DJJ8
b1:month	B1F81t
b1:more	8IaFUU
b1:motor	HGNK?Y
b1:move	UGZI6L
b1:moved	6H?J][
b1:mr	nEEJ@4
b1:mrs	CGJMDe
b1:muss	KF:8bL
b1:must	^L7=BT
b1:möglich	:D7aR_
b1:n	mU4HA7
b1:name	6HWECa
b1:namur	JKBNHc
b1:nata	EFBHCe
b1:nato	HJHLCb
b1:nd	HV<JGX
b1:need	N;^3LI
b1:new	=W^LFM
b1:next	h5<9QI
b1:nicht	gC6M:I
b1:niet	^B,YIN
b1:night	5E8IaN
b1:no	6GLZ;Z
b1:noch	0BO8RY
b1:nog	CI6:*y
b1:noon	RD]OW;
b1:not	_H/?5b
b1:noth	@MEMBg
b1:notice	3DOZSL
b1:now	OE;K8]
b1:number	SG@C]I
b1:numero	CDfG6C
b1:nur	=ET9XN
b1:nächste	:U)@cJ
b1:né	IHEIGe
b1:née	HIFLGe
b1:obra	HKCMDb
b1:of	_KAA:Y
b1:off	TZe9;:
b1:offer	LL>HGf
b1:office	FB5_YV
b1:on	VC6Ht>
b1:one	APU@3a
b1:online	QC7SaD
b1:only	7GZG9[
b1:ons	;HS<Hb
b1:op	D*DVv5
b1:open	ZC@AHV
b1:order	@NTA:_
b1:out	D/cACR
b1:ouvert	LK@JBc
b1:over	G1bA-U
b1:pagamento	N>IGEZ
b1:pagata	5C?JKm
b1:pagato	PC:BE^
b1:pago	3.>BEu
b1:paid	]BPG>K
b1:paiement	U=CFHV
b1:panne	IM>GEd
b1:paper	@L>I8j
b1:para	U:4Q(a
b1:parent	^LHL;M
b1:park	AL9M<r
b1:part	a9H<5S
b1:parte	7O7GAm
b1:partir	<;CD<u
b1:partire	IH2HHp
b1:party	UI>I2_
b1:pas	EEBGBg
b1:passage	@LENJi
b1:passport	EK4LZh
b1:passé	;BTH@Z
b1:patient	HK[M@M
b1:pay	S]EF;Q
b1:payable	V0:ECR
b1:payer	6c[=CU
b1:payment	fU;C4E
b1:paypal	L?HOMZ
b1:payé	A@AMHk
b1:pension	8aDNCV
b1:per	lL)T^.
b1:period	5<DBCp
b1:periodo	BFJIDb
b1:phone	:I@H7o
b1:place	7HLK6k
b1:plan	RaVBX:
b1:plann	Gb<@FK
b1:play	5IUH8X
b1:please	]IGb=0
b1:plus	cKJGH?
b1:point	@KRLXL
b1:policy	<C-DEw
b1:portal	7GUTIT
b1:post	PB3E/a
b1:pour	r+%TU3
b1:preisgarantie	HKOC?Y
b1:premium	6DRHEd
b1:prepar	BL@MGi
b1:present	S>9KD]
b1:previou	KNFNHa
b1:pric	?M?K:g
b1:price	+[JI=a
b1:print	]H3H/[
b1:prossima	?B=HXX
b1:prossimo	Ab>EEF
b1:prélevé	>gGKM9
b1:prélèvement	ZP9=7Q
b1:prévu	V9KMLa
b1:prévue	@G5A8p
b1:próximo	4:3BMj
b1:public	DNFOHa
b1:période	HMHNLa
b1:quarter	[?;F@Y
b1:quote	f@@E=C
b1:r	*?ZID_
b1:rate	_DaE89
b1:read	2E,;[m
b1:ready	OF:F;b
b1:receipt	;K;HNa
b1:receiv	WB8UTJ
b1:rechnungsdatum	BIFKFf
b1:recibo	DiCKI8
b1:record	=E<JDm
b1:redeem	BFN@9_
b1:refund	CLIMHb
b1:register	9F5Fd^
b1:registration	9FKF8a
b1:registrato	EG;LDk
b1:reken	gT9G>?
b1:relevé	IIGOGe
b1:reminder	@JIMAg
b1:remit	eLKMJ>
b1:renew	J]P"+W
b1:renewal	/RYP6M
b1:renouvelle	IJc@L?
b1:renovación	9[IW5J
b1:rent	W4RH5Q
b1:reopen	>K?L?m
b1:repair	9HaK<J
b1:replac	DNcL@@
b1:reply	<DMLCa
b1:report	@K9M@r
b1:reprend	AB?LCi
b1:request	PK?KZP
b1:requir	R?f@7>
b1:rest	^AIE0U
b1:retir	FL:NCh
b1:return	8D9>_S
b1:review	7@>H[c
b1:reward	<IcMJB
b1:reçu	=GAKIi
b1:rhône	GIFKGh
b1:rilasciato	IK>LCh
b1:ring	=KAY5g
b1:road	9HRG6g
b1:roof	=I@M?m
b1:room	6E6LMm
b1:run	QI<MHY
b1:runs	*>R=3_
b1:réglée	@:LLKe
b1:s	7H8FWu
b1:s'achève	FFsDA-
b1:s'arrête	GIcJD>
b1:salary	RT;NJO
b1:saldo	D:<CAi
b1:sale	6;8G7x
b1:saving	??:MHj
b1:scad	]T<ML;
b1:scade	VSZ9]"
b1:scadenza	XLT:9C
b1:scaduta	6>DLKo
b1:scan	?I<GLa
b1:schedul	[N;E7M
b1:school	6KaZQB
b1:season	7DO;XR
b1:second	aIGG=F
b1:secretary	KMCTb5
b1:see	6IBK=m
b1:seen	?K?K>j
b1:seit	KL@MIc
b1:send	RI?I._
b1:sent	;FAI5r
b1:servic	>M:HTa
b1:service	;CHFSa
b1:será	:LPCF^
b1:session	IA=B^H
b1:set	]C:EKN
b1:settl	xH<G6)
b1:settle	ZJFG=P
b1:settlement	dFHLI@
b1:ship	I;:LDd
b1:shop	FIY?9Y
b1:show	GMGOJa
b1:shut	I@IERZ
b1:si	LHEHcC
b1:sie	O:LKE^
b1:sign	WE0E]N
b1:signé	DG=L@k
b1:sind	9GR?cE
b1:site	bI>LDE
b1:slip	8Kf]A4
b1:slot	9I>INa
b1:so	W8DG^A
b1:soit	fEY@50
b1:sold	>K=H@g
b1:somit	DHdHCG
b1:souscrit	LK=JJf
b1:spent	XCgI:-
b1:splatnosti	YHAG@M
b1:spring	=KJNMd
b1:spätesten	Z;%c9M
b1:st	L<DLHZ
b1:staat	2;AEDq
b1:start	DT'FDu
b1:stay	9HjE5=
b1:stop	<9q&-C
b1:store	=L;KdI
b1:storten	hIJLE8
b1:street	DK:L:o
b1:subscription	;P7TH_
b1:summer	BIFLHb
b1:sweep	>FeLC>
b1:t	K<OUGS
b1:take	aA7G6Q
b1:taken	MVT=PF
b1:tard	P?LXQK
b1:tardar	X<5aJD
b1:tarde	B<Ob;D
b1:tardi	XJCdF7
b1:tarihi	eD6F<A
b1:tarjeta	ZD8CFa
b1:tax	MSWG=M
b1:teacher	BN9HYT
b1:tenant	@JZK9W
b1:term	<?aA4V
b1:terme	CBqH?2
b1:termin	PC;EPS
b1:termina	J4r<6:
b1:terminat	;F_Q<J
b1:terminate	CHiAH;
b1:termine	7=k8;K
b1:terug	<?>?fE
b1:test	3CIDU]
b1:th	aKKOGH
b1:than	TM<]JI
b1:that	D;RAVT
b1:the	HX;>"l
b1:them	1BW?]J
b1:there	>BJG1i
b1:this	hW2EE=
b1:three	i?LNJ9
b1:through	4?f@9O
b1:ticket	?JhFG>
b1:till	MK8FaT
b1:time	bPCX'D
b1:to	M8@Q?c
b1:tot	9@hBN;
b1:total	2bJMMa
b1:train	:J]J?K
b1:transfer	P??KCZ
b1:travel	YKPI9Q
b1:treasurer	jNAK=8
b1:treatment	?FQK]H
b1:trip	<K-J;x
b1:u	@=Y1Ba
b1:uhr	EJSK@T
b1:uiterlijk	K9CSc>
b1:uiterste	b5>:8F
b1:und	M:4C5k
b1:unit	4IdF<T
b1:unpaid	]D;HDK
b1:uns	Q=G1_U
b1:until	D=UTIP
b1:up	I0ZANO
b1:us	a>7YSE
b1:use	+CVA?a
b1:used	8FkE9E
b1:uw	F3>LIj
b1:v	:F8J0v
b1:va	YBXB3R
b1:valable	7@N;._
b1:valid	FASB;Y
b1:validity	AEBG>d
b1:validité	AIhGD:
b1:valt	AEaGCL
b1:value	1B=GbS
b1:van	XIRDa@
b1:vanaf	JHAH5r
b1:vence	c&pB3*
b1:vencimiento	X5N?^@
b1:verfällt	8BnJ?3
b1:verliert	IJaLI=
b1:verloopt	;=cF;K
b1:vers	:=<ITa
b1:versement	7a;K<X
b1:versé	?BFMFi
b1:vertrag	6Bn64D
b1:vertragsende	CEX>CN
b1:vervaldatum	m2XIG*
b1:vervallen	7BPG>W
b1:visa	V;DJCV
b1:void	1ClH>?
b1:volgende	KU@I6a
b1:voor	VE=I]A
b1:vor	9IU<>^
b1:voraussichtlich	:EALEm
b1:vos	^/7G;L
b1:vous	U>NBbA
b1:válida	AHcJK>
b1:wage	[=7K;P
b1:want	YI1?OS
b1:war	[EAH6T
b1:ward	AJCMCe
b1:warranty	DJgJI;
b1:was	-B<I=}
b1:we	Aa:?.d
b1:week	IB=?<r
b1:werden	Q]6E4:
b1:wet	FK@LAg
b1:weten	FIUOU;
b1:when	]f?K<7
b1:which	WJ<;dO
b1:wie	^=TV<A
b1:will	TEWH9M
b1:window	XJ8J@S
b1:wird	MbJ?1J
b1:with	P>,AXZ
b1:withdrawal	]^?IC:
b1:without	gLDK>E
b1:wordt	d+5?6b
b1:work	4DM@Pa
b1:writ	BM<[a7
b1:written	]C<FGN
b1:wurde	==0D<u
b1:y	KK'DMe
b1:year	I<8;@t
b1:yes	@J9F6l
b1:you	a>2LA[
b1:your	V?S>e;
b1:yourself	hJGJ>A
b1:zahlbar	KY7?>V
b1:zahlen	kMJLN6
b1:zahlung	gGFII=
b1:zeitraum	@I?KHo
b1:zijn	aB3U;L
b1:zimmer	BMINHd
b1:zur	AD]K8b
b1:{x}	WMPC5_
b1:º	:?@LCn
b1:à	3?0=[b
b1:è	S<_Fm&
b1:échue	O<GJH[
b1:échéance	k4S>;>
b1:édité	AGBMBk
b1:émis	CLFNIe
b1:émise	>JGMJd
b1:último	9U@FDf
b1:überweisung	aFFIGE
b1:überwiesen	=IENMg
b2:#	S=TCGa
b2:%	%F]=>b
b2:.	PME@EX
b2::	19[LN]
b2:;	XD1I^T
b2:a	I;gAPK
b2:ab	9ITJGW
b2:abo	IJd9FO
b2:abono	:AWG?Z
b2:abrechnungszeitraum	CM@KGf
b2:accept	QK>IaC
b2:account	OVPE9O
b2:addebito	AkDMK5
b2:after	dF1J8I
b2:again	8CFJaP
b2:against	ZI^LH<
b2:agre	7ESC>d
b2:agreement	AJaFGE
b2:al	CT5HQa
b2:all	UFIE3V
b2:alla	M?cCM>
b2:also	fJPS=9
b2:am	1FPJfO
b2:amount	[<FI?N
b2:an	J<V8QP
b2:and	UUuP=(
b2:annual	3B.BSf
b2:any	>CUSZL
b2:app	NH9Sa4
b2:are	^:C9@Y
b2:as	<]TG:Q
b2:asked	NK>H:a
b2:at	U>RDJR
b2:au	UES=7V
b2:aura	DcHL1Q
b2:auto	VYGaB:
b2:avant	7IYaP5
b2:avis	?<GJDg
b2:b	W>=@LX
b2:back	3G0EJq
b2:baja	@L7U=a
b2:balance	HV=KCX
b2:bank	Ua5B^:
b2:bar	<HEMGg
b2:be	CJZ=H[
b2:bedrag	OF>C@[
b2:been	VD?Y(Y
b2:before	KA:LAb
b2:begin	]MDMk1
b2:bei	a9O<DJ
b2:beim	Xa@KFI
b2:being	QHaIFM
b2:betal	Kg7FD;
b2:between	:GKJR]
b2:bij	IIWC5a
b2:bill	@?;ICp
b2:bis	BG0T3k
b2:bitte	bD3]I6
b2:bloccato	AG9HCo
b2:blood	GKAHb@
b2:boiler	W>RFRJ
b2:bond	ZKdMD8
b2:bonifico	J<FGEa
b2:box	^=VH?E
b2:brought	9FIK]U
b2:buchen	ShBEE-
b2:by	H_V:%Z
b2:c	4JeJGJ
b2:calendar	bJ=L>E
b2:call	MC3IXU
b2:came	SIAJ?Z
b2:camp	FLDMBi
b2:can	>D/@fO
b2:cancele	FN@cGC
b2:car	?JdM=B
b2:card	HBT>RT
b2:carri	?KNJ?Y
b2:case	7H9AZd
b2:change	=H;KZZ
b2:charg	XP;OHN
b2:charge	]SL>a9
b2:che	:_VFY=
b2:check	4VdFKG
b2:chiuso	JNFLGb
b2:claim	>GGC=j
b2:clas	6E_BOG
b2:clear	sIBF:1
b2:client	UL@^BK
b2:clos	HCAH+m
b2:close	aK@Y@?
b2:club	OLLH>U
b2:code	XJTK:K
b2:collect	dQ8HG?
b2:collection	;=[JGa
b2:come	CORA%a
b2:commenc	ALaOMI
b2:committee	^KEK;K
b2:como	]RA[I8
b2:con	DW]Q@G
b2:contract	FH[6EQ
b2:contrat	DKADHd
b2:contrato	HI@@Xa
b2:contratto	DHAUBa
b2:corso	@CXF<Q
b2:counter	nEDHB:
b2:cour	@CND>_
b2:course	9I7L=u
b2:court	FF>I[V
b2:cover	9CUC9X
b2:crown	EL>Jc@
b2:cuenta	QO;E>[
b2:current	><EEYb
b2:cut	dK<KCL
b2:d	DGDKId
b2:d'hiver	CKJK>c
b2:dal	1>WR]D
b2:dan	NH8GaH
b2:das	ZS9a8@
b2:dat	^S:X-J
b2:data	+dWFEC
b2:datum	RB7=(a
b2:day	R?CXSP
b2:days	lBY>71
b2:dear	cCEEAD
b2:debit	_U7HAM
b2:deduction	pDGLF2
b2:del	a>YLCF
b2:delivery	NKaJ=O
b2:dem	RP.IWS
b2:den	4ZRS:P
b2:der	HOO3NX
b2:derzeit	LFaHIL
b2:des	SB6?YQ
b2:description	ACNLMf
b2:devi	HM=NGf
b2:di	3KeQ&^
b2:dica	<INGZR
b2:die	MB3IQ_
b2:direct	)N9AVg
b2:discount	;IeKDD
b2:dit	gKZA69
b2:do	R@5IRW
b2:door	:B4[;d
b2:dossier	GM=OGe
b2:down	8K>JWS
b2:draw	=J?L<k
b2:du	KFVI>W
b2:due	Q3DBeB
b2:délai	_CT]?3
b2:día	aC=FOI
b2:días	;GRHC^
b2:e	N:Z:<P
b2:each	Q4;JFX
b2:eerste	?XQGVO
b2:effective	>IeHGB
b2:ein	?_IKZ@
b2:el	&n=<=X
b2:electricity	>G=FZb
b2:en	<DUHAa
b2:enclos	LOMNAa
b2:end	Q?W6@K
b2:endet	YFJ_?A
b2:ends	AL?K6g
b2:enter	BNDIEd
b2:er	dU0:5Q
b2:era	7DEJIj
b2:es	NMAQdD
b2:est	C8Y1?_
b2:et	CBPJ6Z
b2:eur	]B@KBS
b2:euro	P6@FAa
b2:every	>I8LdL
b2:example	IJ_WF=
b2:exchange	CLHOCb
b2:expect	6KSJ=_
b2:expir	;GxKE(
b2:extra	_C?JZB
b2:f	5?MGVf
b2:facture	>GJLIm
b2:factuur	DMMNMa
b2:fall	_DND;J
b2:fase	FMFNId
b2:fattura	FGHMGb
b2:fecha	-N]R3Z
b2:fee	X?>ISK
b2:fell	6LCLAj
b2:fibre	DNMOKa
b2:fin	Z?AC:]
b2:final	f62H:J
b2:finish	YIQD<O
b2:fino	PHFV<W
b2:first	Q:Q@MQ
b2:fixed	WJaJ^3
b2:flat	9KZM6X
b2:force	@K]H>H
b2:form	fLGZS+
b2:four	>LWCAc
b2:fr	7hJNH>
b2:free	.>Q4PY
b2:fri	BMJN7k
b2:from	NDaPZ?
b2:fue	@??LDj
b2:fund	cHIK<@
b2:fällig	_Me@#%
b2:für	;G;B=n
b2:gaat	F72CCq
b2:geb	IMKOLa
b2:geht	=JLa?J
b2:geld	nC<9D:
b2:geldig	GKI@G[
b2:gesendet	HI>H;k
b2:get	[@PG2Q
b2:gets	_P8CX@
b2:give	lJ5H8C
b2:given	IL<Z?_
b2:go	X7SD-P
b2:goes	I^V<2J
b2:good	TBdF7@
b2:got	VJ?I>V
b2:graag	aJFHU8
b2:grati	@H<>Rg
b2:gratuita	@J6;eJ
b2:grundsteuer	fA?ICC
b2:guarantee	EKCMGb
b2:h	bHRK>B
b2:haben	:>8BY^
b2:had	BaEA:U
b2:half	PW7E_D
b2:hall	=G9G]S
b2:hand	IK?JaN
b2:hasta	ZFOi>3
b2:haven't	PJRQ^2
b2:hear	BK?H;m
b2:held	aKJN>G
b2:her	REFH3a
b2:het	eHCILH
b2:hire	3DUIGQ
b2:his	YB-CL[
b2:hold	[B.A]T
b2:home	@J>CWa
b2:hour	@N@NEi
b2:huur	GEAJGd
b2:i	P[1FBR
b2:if	[A9Ba?
b2:ihn	]SXCA8
b2:ihnen	AGJBEd
b2:ihr	YI1H9X
b2:ihre	N8I1Ua
b2:ihrem	aU;KF?
b2:ihren	<IS@aT
b2:ihrer	HG<ET[
b2:il	QH9WZC
b2:im	aC?H@O
b2:importe	[LHD>M
b2:inspection	@DaI(W
b2:instalment	@IJLKd
b2:insurance	>HC=Jg
b2:interest	5F6MJu
b2:into	8H6MBq
b2:invoice	WH<KFV
b2:isn't	cLIB7L
b2:issu	KN2NKn
b2:issue	3G1KDy
b2:ist	:@_;c?
b2:it's	NAkC2:
b2:its	SAP@ES
b2:jaar	HHkCH7
b2:je	8f0CYE
b2:jour	RD>Y[H
b2:junta	;CBJW]
b2:kan	GHUQ0X
b2:keep	]K<F9a
b2:kindly	SMHE^8
b2:kitchen	PJ8HT_
b2:know	OKGO^?
b2:konto	5WGML_
b2:kündigung	>KM^=J
b2:la	Wf?E2P
b2:laatste	<BaW,G
b2:landlord	]L<H;P
b2:last	>4_8"a
b2:late	<CEKBj
b2:later	TM<]JI
b2:le	SRVRO<
b2:lease	UDDF;_
b2:leav	H8]?[J
b2:leave	P=PH-Z
b2:left	7D/LGt
b2:leistung	=KLKGh
b2:les	LC2<R]
b2:lesson	OJ>K4Y
b2:letzte	K]>D:W
b2:letzter	NC_WC;
b2:lieu	G=GLhN
b2:lift	bLRMB>
b2:line	@I7KDh
b2:list	;I@HWX
b2:lo	NT2B?a
b2:loan	5HTL?Y
b2:loopt	</R7=]
b2:läuft	DFeAFB
b2:límite	sGHLM-
b2:m	@SE=UZ
b2:made	NNCNCa
b2:mail	1ElEa+
b2:make	aJAM6a
b2:me	mH3SR'
b2:meet	2IDJh?
b2:member	AB<HEi
b2:membership	=G[AFQ
b2:mesi	EFaAGG
b2:met	DE>GFi
b2:meter	CG:FEi
b2:minimum	_KeML2
b2:mir	TJ:QJU
b2:mit	:DYF8X
b2:mme	4F=IFo
b2:mois	JU_5?L
b2:money	pJ;HE4
b2:month	SX?:[H
b2:monthly	bJ:F<E
b2:mot	>IKTUM
b2:move	@JLI3f
b2:moved	8GXE[N
b2:mr	QF.ESX
b2:mrs	8J8IVd
b2:muss	WK9_<F
b2:muy	F?Ra:H
b2:my	aGA>RM
b2:más	X<5aJD
b2:müssen	AISQ9W
b2:n	4G9LGz
b2:nach	ZH<JZE
b2:name	[JQLb8
b2:nd	i6FKC;
b2:need	WJ5@US
b2:net	kFBH?9
b2:neuer	CPGL=d
b2:new	>cSC)O
b2:next	UKd=T0
b2:nicht	EW(_7X
b2:niet	Q87V>^
b2:noch	=Kg>0L
b2:nog	KH=CWW
b2:noi	SU>a4R
b2:non	W@DW?O
b2:nos	=B5H@r
b2:not	>?[/K]
b2:notice	8JB[<o
b2:notre	IMHNIb
b2:nous	>FI_O<
b2:nr	JLANKb
b2:number	[KGN3T
b2:nur	>JC_9Y
b2:nächste	3JaA3X
b2:o	VFOC>N
b2:obra	DIaJ:P
b2:off	U<FQWN
b2:offer	DH=J?j
b2:office	PH7=TY
b2:offre	LK@KKa
b2:ohne	[E6Q?V
b2:old	PDFH:a
b2:on	QG6RK^
b2:one	aNSBKA
b2:only	7JRDWQ
b2:ons	<I2[ZA
b2:onze	Z@;D<a
b2:op	,TKASa
b2:open	?GLGR[
b2:opzeggen	EJ;f;@
b2:or	NL[;[D
b2:order	/_FIIS
b2:ordinaria	]GCIj0
b2:ore	:ChA@D
b2:original	@LEMDd
b2:other	DJDJ:f
b2:out	Z37?*e
b2:ouvert	NMFMGa
b2:owe	PG@KDa
b2:paga	oFDGF4
b2:pagabile	kJ:BB5
b2:pagar	nKGGF5
b2:pagare	fJIIEA
b2:pagata	aL<FEI
b2:page	>KENNc
b2:paid	^DVC@G
b2:par	I[3Q:N
b2:para	HI8CdG
b2:parish	OKFI?]
b2:park	<I?DIm
b2:parvenir	SH@TOM
b2:pas	SB3M@g
b2:pass	CJbFDE
b2:past	]J:KFU
b2:pay	M<@F<c
b2:payable	EbJLLC
b2:payer	Q?BEAX
b2:payment	HW7G@a
b2:pension	PG<L@]
b2:per	WNOA7R
b2:period	JEP^;Q
b2:periodo	5ACGCq
b2:pick	@I8E]X
b2:più	VI@dF<
b2:place	6JRGWQ
b2:plan	59G9Ub
b2:plazo	iB4A;N
b2:please	^FQS8X
b2:pm	FI=]XC
b2:policy	;>PCA]
b2:poll	AMEM<i
b2:por	NX2>;_
b2:post	SI=K>_
b2:pour	THMDg1
b2:prei	DG9G@i
b2:premium	WGfMK8
b2:prend	?EfHBB
b2:previou	FLCLMb
b2:previsto	@aJKLJ
b2:pric	EL7IIi
b2:price	B3REA^
b2:print	@KAM[N
b2:prochain	T^9?]3
b2:próxima	12QCaP
b2:próximo	Pb4FCB
b2:période	ILIKLc
b2:que	M>VBAV
b2:r	R40H5a
b2:rabi	:@=CaM
b2:ran	EM:NKg
b2:rata	[7DH@Q
b2:rate	?>EHEf
b2:rd	ND=LG]
b2:reach	eC>JJG
b2:read	GMDOAd
b2:receipt	>LGLO]
b2:receiv	)GJJB{
b2:recibo	6BFIFk
b2:record	>K?LGf
b2:register	[@[M9E
b2:registration	]KgHC3
b2:reiseversicherung	EEV?ES
b2:relevé	BCJM:g
b2:remain	LEj>O4
b2:renew	78UT@W
b2:renewal	I;XM;R
b2:rent	eA9KT@
b2:report	IN@LOX
b2:resident	FK_U=@
b2:resta	BKFGHf
b2:reste	<J@bAN
b2:return	9KWJQP
b2:ring	[JA7l9
b2:roof	=MRL<f
b2:rota	=L<K7n
b2:round	II@KJ^
b2:rs	mEDI<8
b2:run	*AeGYH
b2:runs	W>SE?Q
b2:régler	lEBC6>
b2:résiliation	=?8eDJ
b2:s	3ElF49
b2:saldare	dMIHD@
b2:saldo	b>FHIA
b2:sale	BC4EYd
b2:sans	NE7R_?
b2:sarà	<;:HRc
b2:saving	Ma>MFI
b2:say	0G3SfQ
b2:says	WGCJ>V
b2:scadenza	;[hCF/
b2:school	]E7E7^
b2:se	9RZ19Y
b2:season	4JTH=j
b2:second	NC>G3c
b2:see	RH;K7X
b2:semestre	6AUKCf
b2:send	aE/A=Y
b2:sera	=iBA3P
b2:seront	7BZIVM
b2:service	<;aB)X
b2:set	F;AJDg
b2:settle	rK:C<1
b2:shop	YICK=]
b2:should	QC5G-a
b2:show	BLBOEi
b2:shut	2K_K<K
b2:si	QIU*WJ
b2:sie	UB;GcK
b2:sign	4G*RMi
b2:sind	^H=B:S
b2:slip	DNSFa?
b2:so	LC;F9c
b2:solde	a8;DCQ
b2:somme	dKGHI<
b2:son	BFgDD?
b2:sort	gMDKB<
b2:spend	7J]EMN
b2:spring	fI>JBN
b2:st	c7WI^8
b2:stand	GJ]J>S
b2:start	P@]Fa<
b2:stata	G<FMHf
b2:statement	8LDMHs
b2:station	=L>GYX
b2:stato	CADJCg
b2:stay	8HEE>e
b2:still	rECHA3
b2:storage	HJ=LCj
b2:street	3I9I[T
b2:student	?KANGf
b2:su	_N<A4Q
b2:subscription	>eaAI4
b2:such	TK8I@]
b2:summer	gJ7Gc:
b2:sunday	SKEK;a
b2:suo	H_YJA@
b2:switch	@CXFJQ
b2:t	7BTY6P
b2:take	h:6D8L
b2:taken	Ra6MEX
b2:tard	aLBF[3
b2:tardar	aJITB<
b2:tarif	?D=LDi
b2:tarjeta	EhIFE6
b2:tax	SBPG<S
b2:te	TITa8I
b2:teilen	N>@GIZ
b2:tell	7H5a_)
b2:tempo	cH<DAJ
b2:ten	Z:IMZ@
b2:tenancy	IL6NLk
b2:term	@AW>JU
b2:termijn	Td7G?G
b2:termin	mD3FE=
b2:termine	eG8Na-
b2:test	7AVIPP
b2:text	AJ<DVV
b2:than	RK@?aD
b2:that	HDKbf9
b2:their	NI8BR[
b2:them	QJUH;Q
b2:then	]G?KYT
b2:these	aA[MM7
b2:they	@JdL<E
b2:this	Y7LLQL
b2:thursday	6H5I1s
b2:ticket	DMRN<W
b2:tiene	aJ<]BO
b2:till	NGaE3I
b2:time	_I>@EN
b2:to	MK?IWV
b2:top	@Z[H=I
b2:tot	VDaUF@
b2:total	@+@DCk
b2:transfer	IJaNLH
b2:trial	?GDHJa
b2:trimestre	LJ:F_J
b2:trip	EM3NFn
b2:troi	K7HLK]
b2:tu	8d;J[B
b2:turn	<N<F:k
b2:tussen	@FDMDg
b2:two	5?e:ZH
b2:u	V5&f7T
b2:ultimo	a=3A6[
b2:um	mHHC=4
b2:un	ZGA;=[
b2:und	=@XV2U
b2:une	AaOIEK
b2:unit	NB1HZY
b2:uns	?HXcL2
b2:until	/HMI4^
b2:up	RAV?+R
b2:us	,CR[@j
b2:use	0FrC/<
b2:used	=IWMLX
b2:uw	&5IOY^
b2:va	RBa:PC
b2:vale	=J[D5O
b2:valid	<FTCXM
b2:valida	]LZJB7
b2:validity	AHsH@.
b2:valido	;ITDAU
b2:van	/3^C+a
b2:versement	Q9AHFX
b2:vervaldag	.cNKET
b2:via	?<CJCk
b2:vigor	?JgID<
b2:virement	Z?HEFM
b2:visit	>HLIaK
b2:visita	EESG<a
b2:volgende	M9DIYL
b2:vom	AJVG>Z
b2:von	;MXLHQ
b2:votre	6YGV0Z
b2:vous	X:-Fk6
b2:válido	CMGEEa
b2:was	ED8JHk
b2:wasser	HG>LFh
b2:water	QIPH<Y
b2:we'll	a7TI5H
b2:week	_=TF]8
b2:wenn	MGI^>H
b2:went	@==MGj
b2:were	NF4I=d
b2:when	WLDN>X
b2:which	]X3IZH
b2:who	7K?KRa
b2:wie	LJG:UV
b2:wij	>I?@ZU
b2:will	CKF@aW
b2:wind	>J[KCL
b2:wird	1]1C;h
b2:with	>=TA?h
b2:withdrawal	XE>Fa>
b2:without	aIC<SI
b2:wordt	:a=HVG
b2:work	BHEIaN
b2:written	>M<]UH
b2:x	EMIOLb
b2:y	JUc[M/
b2:year	<AaC:N
b2:yearly	?EANHk
b2:you're	<F;ETf
b2:your	WM9A4f
b2:zeitraum	ALAMKg
b2:zijn	=E?]<X
b2:zone	?KALFc
b2:zu	eGZGC4
b2:zum	_G:HZB
b2:{x}	VUD?NO
b2:¤	LL8C>i
b2:à	9M?PYY
b2:ça	bIWGE?
b2:è	28(@Xm
b2:échéance	b/bHD;
b2:était	6F;IFo
b2:été	>95T@o
b2:última	?ET<AZ
b2:überweisung	XLIH@V
b:!	NY>=cF
b:#	aLPEEV
b:%	ZCM>,W
b:;	Z]C/]D
b:?	0X1WWa
b:aa	;FHMDe
b:aan	2M@YXZ
b:aangifte	8F8DTb
b:aankomst	AC7IdA
b:aanslag	VF:F>a
b:aanvullende	>>T:BY
b:ab	CU>=Dc
b:abbiamo	@D@F>i
b:abbonamento	@:O:7_
b:abbuchung	dYA==*
b:abc	:FaJCJ
b:abende	7G?G6m
b:abgebucht	;dCIJB
b:abgeholt	CJ9MDn
b:abgelesen	=HCLHl
b:ablauf	M=oB36
b:able	UL]D8F
b:ablesung	A=<K7n
b:abo	=DqB7E
b:abona	iH;<<J
b:abonada	BHDNMe
b:abonado	7E=JJo
b:abonar	dD<AAF
b:abonará	J<;B;b
b:abone	pHJFB1
b:abonnement	ADRR4X
b:abono	,6r;6O
b:about	*;H>d_
b:above	_CY@.G
b:abre	8DPD:_
b:abrechnung	<K@LIl
b:abrechnungszeitraum	>J8IDq
b:abri	:L@<l7
b:abroad	VJ=DaX
b:abschnitt	HJ8E]U
b:acaba	T:w>2"
b:accept	R=RQc4
b:acces	5GtA55
b:accesso	LODM3p
b:accident	5F?DCn
b:acconto	8?KKLk
b:accord	=GE?fL
b:account	aS6LAR
b:accreditato	<AA@<n
b:accredito	=8=F9r
b:ach	5HGNIo
b:acompt	rPDJC,
b:acompte	EAJMKa
b:acros	jG;IE<
b:action	<_=I:X
b:active	?H^FBH
b:activity	@K:KHm
b:actual	8>YA:]
b:ad	HG:]EV
b:add	^G;KQG
b:addebitata	>]?J=R
b:addebito	.g3?9G
b:added	6R2I7r
b:addres	2ELAIh
b:adeyemi	=j<GD@
b:adhérent	GLCLKd
b:adjust	GNFNDa
b:admission	UI<B8b
b:admit	5DaG6L
b:admitt	HIIK?f
b:adult	DFaH:H
b:advance	a@8I>M
b:af	Eff3P+
b:afgesloten	[H3DYM
b:afschrijv	2v<F@/
b:afspraak	BJ?Ap1
b:after	UBa99N
b:again	L>EBR_
b:age	@J:I?l
b:agenc	BE@L<j
b:agent	ED?AOa
b:agm	LC4A,j
b:agre	VQa@3E
b:agreement	7F^VBR
b:ah	>DHAYX
b:ahead	dB1DIM
b:aid	3>a?^G
b:airline	@M@JDd
b:alarm	@KH>Ta
b:alla	EW_?NB
b:alle	D:D8Cg
b:alleen	>F]RNA
b:allegato	dE3=QF
b:allgemeinen	HL@GCc
b:allo	.AaLYI
b:allotment	RIaI?I
b:allow	NB[E2K
b:allowance	;KFLNf
b:almacén	AFANFk
b:almansa	aHLLKA
b:along	RFEK9]
b:already	?H=OKk
b:als	nVRPB,
b:also	OKNUZ>
b:alta	<A?JEl
b:alter	@HKMKa
b:altri	P[a;9J
b:amend	IM?NKf
b:amende	kKFMM7
b:amount	cF6E9P
b:an	LJ<JV_
b:anche	5A?aKa
b:ancora	L=[0UL
b:and	PKaD]@
b:ander	7ZFSNR
b:anderen	<e9C=Q
b:anfrage	KNFNGa
b:angebot	FL>IGe
b:anmeldung	8G/>nD
b:anneli	8B>I=s
b:anni	DHjIW5
b:anno	:Q[aS:
b:annual	K:I;aN
b:annuale	FCCKEb
b:annuel	=YdIB;
b:annuelle	7QM<J[
b:annulée	BLCGIe
b:année	8<S=[O
b:another	R9aMQ>
b:anreise	:C:JeB
b:ans	1@a<YH
b:answer	?F6?9r
b:ante	a.H[c+
b:anterior	>ALKEg
b:antigüedad	9H<C]Z
b:antiviru	EMaKDF
b:antrag	;E]7aE
b:anträge	@H=EcB
b:anual	DMj:L;
b:anualidad	BYaSA;
b:any	N;:NbQ
b:anyone	LK@?cI
b:anyth	fCH>[5
b:anzahlung	aEBG9I
b:apertura	BL?HXW
b:apk	3:RD:a
b:app	Q?CZa:
b:appeal	@<36qA
b:appear	EJ8JRa
b:appel	^E@J>H
b:appli	QDaG@J
b:applicable	HF>NLg
b:applicant	7M?KBl
b:application	NE)>Qd
b:apply	DG3A_[
b:appointment	1BHEYR
b:approv	G=HBR^
b:approval	>JdL@C
b:approvato	FMHNBe
b:apr	cB8F8E
b:apre	HA;>9m
b:aprè	6;e]2>
b:apt	>O=NJm
b:are	^>LFRK
b:area	LMIOGa
b:arequipa	@F?LDj
b:around	@8ID+r
b:arrangement	ZEUH=I
b:arrear	;;7?8p
b:arriendo	DKeIHD
b:arriv	N@(A,z
b:arriva	DB^>7Y
b:arrival	1<+Ck?
b:arrive	L6Y:4[
b:arrivera	H?YLJX
b:arrivée	AE7IbC
b:art	5?D=aY
b:as	MLaD=L
b:ascensor	]DJF=P
b:ask	O@G7aD
b:asked	O=5M+c
b:asking	AJ=?9h
b:asks	]I:ZBF
b:assess	4E>LFp
b:assessment	RF-9aS
b:association	:KFK]R
b:assurance	K=NW?T
b:atención	=?BKFk
b:attend	H>-@]X
b:attendiamo	hAIHJ8
b:attendu	kCDG[2
b:attestation	@EQMFa
b:attiva	GI^<?T
b:attorney	NMgLI?
b:auction	2I;L9x
b:auf	;<ZVLO
b:aufnahme	LMDOLa
b:auftrag	EMO==c
b:aunt	[N;NLX
b:aura	Bb<IPK
b:aus	'=_P3f
b:ausgabe	=9OJ@^
b:ausgeführt	AJ>MGj
b:ausgestellt	BH<J=q
b:ausgleich	dKHD=G
b:aussi	AAZG<a
b:australia	CMML=d
b:austritt	9GBa?W
b:auszahlung	"4.D5~
b:auszug	KKAHHd
b:author	GKBM8i
b:authority	ZN_LM=
b:auto	QUKk85
b:automatic	0h6EAN
b:automatically	HT@TC^
b:autopay	(qGC=9
b:autumn	K=Sa4P
b:aux	CPL9B_
b:available	Q<QB=U
b:avant	S1N]T?
b:avec	fBNAS<
b:avenue	IOJODd
b:avez	S8GNUN
b:avis	69:Z;h
b:avise	7L>Cj9
b:aviso	E:&d2^
b:avoid	NH9_4W
b:avoir	:IHMJi
b:avon	@G<G>o
b:avviso	>G?FAk
b:avíseno	8M8gO>
b:award	JBMD-]
b:away	F8T<=a
b:año	>IQc:E
b:años	DEjEC>
b:b	C4d;SI
b:baby	?@1FFp
b:back	6;L?hU
b:badge	6>o?>C
b:bag	=JeFT=
b:bail	2@XR9S
b:baja	);Ts"?
b:balance	SJZG9Q
b:ballot	,I1FiK
b:banco	KfGC<D
b:bancomat	AIKNMa
b:bank	O_-;NS
b:banque	X6;LFa
b:bar	UF0D7b
b:barca	=BbU7;
b:barcode	0L>NEp
b:barn	ALEMCb
b:basta	_3Tm/-
b:bath	>L]MAR
b:bay	CG?V[S
b:be	]MN@NI
b:beach	BISM?]
b:bear	_K:LZC
b:beat	?F9KBo
b:because	V>[G;H
b:becom	aHNLKI
b:bedingungen	II;YCa
b:bedrag	^B1:5X
b:bee	QL<Ke=
b:before	V>MHPM
b:befristet	;ER>6Z
b:began	4D1G>y
b:begin	A@PCRW
b:beginnen	aZDIV:
b:beginnt	DJBK@f
b:begint	DA>GdE
b:begleichen	pDI@H1
b:begun	UIWH@G
b:behandel	GGFMGc
b:behandlung	9K@MHq
b:behind	MAa@UJ
b:bei	]ZU3K>
b:beim	P[8CGU
b:being	S9MQ*W
b:beitrag	CQ;F>d
b:beitragsrechnung	4B=F=r
b:bekommen	0HEBYe
b:bel	DM=YHX
b:bell	^G8G6N
b:bellinzona	TI:JC[
b:below	<[:[WH
b:benefit	L=cF9K
b:bent	6^5@WQ
b:bereit	<ENE@d
b:berth	lCFW>:
b:bescheid	WD.<[V
b:besprochen	F<[EZG
b:besteld	AE<K<o
b:bestellt	FC=I;d
b:bestätigen	@IZDPM
b:betaal	rGA=32
b:betaald	O8U<9W
b:betaaldatum	JW>@CR
b:betaalt	bg6?63
b:betaaltermijn	kB:HL<
b:betal	Lc]>17
b:betalen	Y6U=HK
b:betrag	Ri786?
b:betriebsferien	FL<JCf
b:between	=F8IQi
b:beurt	>==I_I
b:beyond	5F^F4P
b:bezahlt	0ALGDm
b:bezwaar	;J:9aU
b:biblioteca	BJ=G@g
b:bicycle	;KGI[V
b:bien	a=2@8X
b:bij	IS]Z=A
b:bijdrage	a>?IGF
b:bike	?AYEcC
b:bill	cE<H5U
b:bin	9CTGQV
b:binnen	g=X>97
b:bins	=B2K?r
b:birch	CMIONb
b:bird	0C6JXh
b:birth	IMEMKj
b:birthday	NKOK>W
b:bis	I8USSM
b:biscuit's	9G>KAk
b:bisher	LM8KIj
b:bit	c:aLF9
b:bitte	^>>Sg'
b:bitten	XD@<a6
b:bizum	oJE;;3
b:bleiben	9Ga?0X
b:bleibt	=HKBFa
b:blijft	QPaA2M
b:bloccato	@S6HBl
b:block	+E_GWM
b:blood	7C6CaP
b:board	D?/BdV
b:boiler	B9L@R[
b:bon	:I_@^A
b:bond	E8[K9W
b:bonifico	]0596R
b:bonu	;EICZY
b:book	U?@>M[
b:booking	@L?LUT
b:booster	3>3Gq@
b:born	CI?IEo
b:borrow	ZH^A>@
b:both	sE=FM4
b:bottl	>K>HSa
b:bought	K=8F9i
b:bowl	LKXD6Y
b:box	B,[ZCP
b:boxe	5D?HaW
b:boîte	YX1C<]
b:branch	?D.F[i
b:brauchen	T<O_X0
b:break	BAOSi8
b:breakdown	6F^JKL
b:breakfast	WI9LOP
b:bremen	DMGMEe
b:brest	JKBMFc
b:bridge	9GFI@e
b:brief	3BM2Te
b:bring	l=":GM
b:broadband	CULI8_
b:broker	Z<<Fb?
b:brought	ND?JYU
b:buchen	]mACC"
b:budget	@JANFo
b:build	OASG:T
b:builder	NL0F=j
b:bulletin	;G;KNa
b:bureau	^JEH>O
b:bureaux	GK=W@a
b:burgo	EM<<Fg
b:burn	HMHN?d
b:bus	M7H<L]
b:buse	BJGJ>b
b:busines	WBQB;P
b:but	aDL2IL
b:buy	3G0C?w
b:buyer	XD6IbG
b:by	aD?JaJ
b:c	QHJ6DY
b:c'est	aW_^5*
b:c'è	;H=B<i
b:cabinet	K^HJX;
b:caduca	16m@9E
b:caducidad	:<kGA>
b:café	UH=F?Z
b:caisse	=f9JCE
b:caja	QB=@=j
b:cake	OH7L:d
b:caldaia	DNdBIN
b:calendar	cC1BSG
b:calendrier	;HEIEk
b:call	cENO@F
b:calle	BFOH?b
b:cambia	;TF[DX
b:came	G@4H;r
b:camera	DLBM:m
b:camp	-B*BfK
b:can	S>FELZ
b:can't	4;b-XM
b:canada	I?[:6R
b:cancel	1@BiX:
b:cancelar	cG?EW6
b:cancele	FN@cGC
b:cancell	H;LW<[
b:cancellation	FB2dVI
b:cannot	^L]I4C
b:canone	Eg.A1L
b:cantidad	aBGIBK
b:cantine	VE8?;W
b:car	=:^MFT
b:card	DIaD@W
b:care	ECc<LK
b:carga	7j;FAA
b:cargará	[U@E>C
b:cargo	Ke/?RB
b:carnaval	KLINDb
b:carnevale	GJ:JUV
b:carol	ALGG>g
b:carri	EP99Zb
b:carry	PGHg4E
b:cars	CJ6KaL
b:carta	+rOD*<
b:carte	LNR5>Y
b:cas	DKT:]Q
b:casa	5F87hT
b:case	H8<dDT
b:cash	p<;A"F
b:cashier	]L=L8T
b:caso	@ZN:4]
b:castle	ALaJ@K
b:ceas	>DtE?-
b:cease	2BzI9)
b:celle	BIaJFG
b:central	=IVVa=
b:centrale	AB_@4R
b:centre	HJD=Q]
b:centro	=DQCRU
b:ceremony	>KALVV
b:cerrada	AH?JAk
b:cerrado	<E9D<n
b:cerramo	_F<MBK
b:certificate	*Ba=KR
b:certificato	9GWG7[
b:certify	;JSLI_
b:cette	_=KT7I
b:chacun	AhEIE:
b:chair	ND8IST
b:chang	?:?9e[
b:change	"8F2y@
b:chaque	7P3?_]
b:charg	Hd"T5X
b:charge	aM6IHM
b:chat	:D?D]a
b:che	Fa;NNR
b:check	ODO;EY
b:chequ	Me?FCA
b:cheque	gN-9BI
b:chez	3><5_V
b:chf	m/8>5L
b:chi	F=LR-a
b:chiediamo	fKBDL7
b:child	aA7SDJ
b:childcare	EMfME=
b:chimney	:KG>?i
b:chiude	B>iF>:
b:chiusa	8J5G:y
b:chiuso	?H8F<p
b:chiusura	>F:J<o
b:choir	LG]H:O
b:choose	(DR;n7
b:christma	PY/B'^
b:church	QD;J=Y
b:chèque	jR=94C
b:ci	AJ7KaR
b:ciclo	ILdKGC
b:cierra	28e=.U
b:cinco	9@eD?D
b:cita	5;<BR]
b:city	NF<L8g
b:claim	:L";af
b:claimant	DHHJCa
b:clas	89Z:MS
b:class	^H7I:X
b:classe	@I>L[T
b:clean	CAKJ5g
b:clear	r<?;?D
b:clearance	8HIG@a
b:clerk	XI?D/_
b:client	ZA(W0S
b:clinic	/FDFbQ
b:clock	GL9J]P
b:clos	S=OBEa
b:close	H7Xi[5
b:cloud	;BgD6B
b:club	A8aT9W
b:clubhouse	SK@K]J
b:co	U@QFXG
b:coach	RB5ALZ
b:cobertura	O:iA=C
b:cobro	TU?D>J
b:code	9;S:G[
b:codice	CGKHDa
b:colin	HG<J1h
b:collect	Ns"?Z:
b:collecte	?ICM2s
b:collection	aU7C2Q
b:college	aG]K<<
b:colonia	=D4K<t
b:com	L>Z;OK
b:come	TVU=BK
b:coming	L<DC>a
b:comme	9WKEaX
b:commenc	/BTF>a
b:commence	8G6FX_
b:commencement	CG>K7v
b:comment	6H1AsB
b:commission	7D@H@k
b:committee	RG9:aR
b:community	8JFIZT
b:como	Oa<].M
b:company	<_4E6c
b:complaint	MI:I:e
b:complet	/AbG2Z
b:complete	RI5=aI
b:completion	XC5G?V
b:compra	8BT?=a
b:compte	Oa'[<I
b:compter	=AMF<i
b:compteur	DF=AaR
b:comune	<@2D4w
b:con	G?YPES
b:concedida	6FMLIl
b:concert	@@8GEk
b:concessione	9EoE39
b:concierto	KJGKaA
b:conclud	8ErE>2
b:conclude	BHiJD;
b:concluye	F>oFD1
b:condition	DAX?HS
b:condizioni	I[;GJa
b:conferr	@K;M?k
b:confidential	CI:JBi
b:confirm	DE'Dba
b:confirmamo	DEVMaD
b:confirmation	=D>E<k
b:congé	(AkN/J
b:consegna	DG>HP[
b:consent	:KZ@^I
b:constaté	aCIJ<H
b:consultation	NJ6J:f
b:consumi	AJBNJj
b:contact	ELZR]>
b:content	/DLHRb
b:contest	[N?KF_
b:continue	XJYTU1
b:conto	,_763_
b:contract	:BaI>Q
b:contractor	9M;A9j
b:contrat	M<_E4M
b:contrato	J;eNAD
b:contratto	>AaKGJ
b:contre	:[lB63
b:contributie	W;DEHa
b:contribution	[A/D6W
b:contributo	>IIMGh
b:controllo	A87=]Q
b:contrôle	1Dc9VD
b:copertura	=?e?0K
b:copi	GH6CgG
b:copia	CJ?KW^
b:copie	=HLE_N
b:copper	_JUKa2
b:copy	4CNBX[
b:corn	=MINEi
b:corner	ZFPJ@M
b:cornwall	IOKNIa
b:corporation	aC7G=O
b:correction	,J:Gl>
b:correo	9K4fKP
b:corso	R7j8%B
b:corte	SF;J9d
b:cosa	aaVAW*
b:cost	aN)DOK
b:costo	=YWF:Q
b:cotisation	F^6A>a
b:could	o@#<DI
b:council	0@LC*x
b:count	a?3BNQ
b:counter	c;A@Y>
b:country	BNdID?
b:county	SFOJ:U
b:coupon	Y@)FCm
b:coupure	SKCJ<a
b:coupée	CF;L?o
b:cour	3>e>LI
b:courier	6F>J:n
b:courrier	6?>g7X
b:cours	:HMJZV
b:course	,D>ESk
b:court	L9a<TP
b:cover	H=dB=N
b:coverage	:=f>P?
b:crack	SJ_LI@
b:crat	=J4_YD
b:credit	E4SGHa
b:cros	>LTMGV
b:cross	AJEMDi
b:crouch	JLENIc
b:crown	.ESGaF
b:crédito	>^9K^E
b:cs	ALCLIe
b:cuenta	Pl'3QF
b:cumple	HFgEG>
b:cuota	^aH?;A
b:current	D<aCOJ
b:curso	2DaGWE
b:cut	k>(@OJ
b:cv	@KUHBa
b:cycle	;;<HFk
b:d	><YB2X
b:d'assurance	GEaJDF
b:d'auto	:L@<l7
b:d'effet	FJ:LFm
b:d'envoi	?KCJCe
b:d'expiration	<HTJGQ
b:d'hiver	CKGK=f
b:d'ici	j/BVJ7
b:d'inverno	>DKJaF
b:daarom	aDZG:F
b:dafür	<J6XVV
b:dag	1XU6HR
b:dagen	aHaJA5
b:dagteken	AG>KCq
b:dal	9OBRFd
b:dall	FIAE>h
b:dalla	Gb.E8T
b:dan	>;YaU@
b:danach	D[TT<F
b:dance	BIBJCi
b:dankend	D?HLKb
b:dann	JQ>a[6
b:dans	b?[M0D
b:darauf	ELEe@G
b:darin	<MAFHf
b:das	GRaM0M
b:dass	FE8?aO
b:dat	E]Sa+J
b:data	BeC>+Q
b:date	RDPEGa
b:dated	JF>G>l
b:datum	C8AU]S
b:dauert	DJhDBD
b:daughter	LF;KAe
b:day	N@EDVW
b:days	cHR?4E
b:dd	ZC<K>^
b:dead	8JbM<J
b:deadline	P3(Nk=
b:deal	8;X@3Y
b:dear	O:U<DV
b:debe	d>OR-E
b:debit	Sz%=9*
b:debt	eG:HEF
b:dec	BKGN@e
b:december	ADCLGg
b:decide	BL7@6j
b:decir	?IOX:T
b:decision	/I<@Pk
b:declan	THD@Ka
b:declaration	?EODaK
b:decorrenza	8@]C0Q
b:deduct	Mh>KDD
b:deductible	ALCNLf
b:deduction	f93B0G
b:deed	5I>BFi
b:degree	>K7G^^
b:dei	TA1>Ja
b:dein	>HND;a
b:deine	?FD5@i
b:deinen	8T7DBi
b:del	@6RGT_
b:delinquent	l=2EAB
b:deliver	:B3DSb
b:deliveri	?K;K?m
b:delivery	H?RB;^
b:della	BTNV=W
b:delle	U=:AdE
b:dello	ZKZF@D
b:dem	RBP==a
b:demand	[E:F;S
b:demande	CH9B[S
b:demandé	BHHFDa
b:den	IV[>WC
b:dental	?GVF2a
b:depart	>K=MbF
b:department	:I7FRg
b:departure	9E;KP]
b:deposit	c<7C6V
b:depot	LM<KPa
b:depui	IC+X/p
b:der	SND@WP
b:dernier	<5DZCb
b:dernière	S9]G:K
b:derrama	ja5G@)
b:derzeit	KFeFHH
b:des	P5BDaR
b:description	9CJKLl
b:descuento	8U@D?f
b:desde	HJ5W4j
b:deshalb	]K_B::
b:desidera	<JZJRL
b:desk	aCQZE@
b:detail	E<ZB^H
b:detalle	8G?AaO
b:deux	U:dSI?
b:deuxième	Xa=J?B
b:deve	ZCOa*E
b:development	>M[KCP
b:devi	?G5FWj
b:devic	>DRHEU
b:devolución	SC:D]G
b:devuelto	04BKIy
b:dica	7FIYTD
b:dicht	EJ5D:r
b:diciembre	CP?A>a
b:did	/K3JCx
b:die	DOFCLa
b:died	FKGMEc
b:dienst	FJCMBg
b:dienstag	6?5?j<
b:dies	A;k[98
b:diese	VEX>RG
b:diesmal	:]CZII
b:difference	S^DL>B
b:digital	GIFNIb
b:dinner	BC:EUY
b:dinsdag	NE6AhC
b:dir	<I@LHh
b:direct	"b*?Ig
b:directly	HNJOKa
b:director	aLFI_>
b:disappear	6;bIa<
b:disc	HKaNHA
b:discharg	VG2G;c
b:discharge	WG2HIV
b:disclosure	CKAJHd
b:disconnect	.?cKHO
b:discount	]=J=4L
b:disdetta	9AAn<F
b:dishwasher	=K?L>g
b:disregard	/KIKCp
b:district	>K<F2l
b:dit	aFQU>?
b:dite	>K4MUe
b:dividend	-KHLCs
b:do	dVNWR+
b:dob	:E5I<~
b:doc	=MINMf
b:document	8GAGaU
b:documento	;F;C8l
b:doe	9G9^YI
b:doen	O72@aQ
b:does	aKEMDJ
b:doet	7EGWQX
b:dollar	aD>D+U
b:dom	DF@J>h
b:domain	/Cd=>L
b:domiciliation	V[;KBH
b:domicilio	6>7>kF
b:domiciliër	4k4B6G
b:don	[F<HCV
b:don't	4@J_La
b:donation	3E>I9q
b:donderdag	;<9EaI
b:done	4<M>Nh
b:door	PS<U"^
b:dopo	CB1FbV
b:dos	gU.<HH
b:dose	(:1DgX
b:dossier	1I:G=v
b:double	/D/EdX
b:down	W;W=NF
b:dr	;>4CWa
b:draft	aX5CTD
b:draw	N<EGL^
b:drawn	e<:MCE
b:drei	L?eKXB
b:drie	^@dKE7
b:driv	1HRBaM
b:drive	6DYAIU
b:driver's	LM?CQ[
b:droit	:A[R<M
b:drop	_1K7YC
b:dt	a:7G4T
b:du	@DAKDt
b:due	Y?GBaC
b:dues	QZ7E/R
b:dura	AJgC>D
b:durante	LKFMDd
b:durata	;D~>9&
b:dus	[[TO[0
b:duty	]E<C?Q
b:dès	<@VD0a
b:débit	Ee6GDL
b:débito	<n8C=7
b:débité	5lDKJ6
b:début	=PFE<a
b:décembre	:C;HhA
b:défaut	^ICY=H
b:délai	[<[U8@
b:délivrée	HF>MEf
b:départ	FK5KUd
b:dépense	IKFMLa
b:déposer	]D:BaC
b:déposé	B]<L=T
b:dépôt	JG>NDj
b:días	L<bH9H
b:dû	QW>GVD
b:e	aKV;NE
b:each	Z^*CTE
b:earlier	<Ka@PU
b:earliest	CF1BY]
b:early	0C:CEv
b:earn	5EQF:a
b:east	ZNFN;U
b:easter	)IWA[]
b:eat	AK<I:h
b:ecco	IJBNJc
b:edition	>IGLEc
b:ee	<JBE7m
b:een	%BQ^GV
b:eerst	<f<D8P
b:eerste	OaE;RF
b:efecto	=<N;3g
b:effect	;Aa@2Q
b:effective	L>GC<b
b:eft	XE?J5T
b:egger	DH>MId
b:eight	DHLG;g
b:ein	JLIf8L
b:einddatum	;:zA8'
b:einde	<@wR;(
b:eindigt	56Z?;V
b:eine	g<ID.K
b:einen	]SUS8D
b:einer	WH[SA1
b:eingang	[@<T?S
b:einlösbar	8Ba>7O
b:einschließlich	WAB_Q8
b:eintritt	FJ@MGg
b:election	6IQJ8a
b:electric	YIJL9a
b:electricity	.?aALM
b:eleven	CHELGa
b:elle	GWOH1V
b:elterncafé	FKHLbB
b:em	/>XB@^
b:email	4EQ]WI
b:embassy	ULAH:a
b:emessa	CHFK?l
b:emisión	;G=KAv
b:emissione	=C6J:o
b:emitida	>EAKGg
b:emitido	:F9K>n
b:empiezan	GG?JOZ
b:employee	FOKNMa
b:employer	%I8@@~
b:employment	@HUH@V
b:empti	^G9E[B
b:empty	NEL<EX
b:encaissé	9JMONh
b:encargo	C:^JBJ
b:enclos	GJ0EaV
b:end	N>QY3S
b:ende	D4TA1V
b:ended	:@9>8u
b:endet	C3^ZK>
b:ending	HMi>:E
b:ends	16t@5E
b:energy	_>=A3T
b:enero	Mj@E<?
b:engineer	)?8GhO
b:enjoy	0EcE5b
b:enrol	KM;BXV
b:enter	6HNETZ
b:entgelt	>E?GHh
b:entitl	1D^K@U
b:entièrement	JKEMDc
b:entrada	=B5^XK
b:entre	R11BNb
b:entrega	9>-WcG
b:entregado	EHDNAi
b:entretien	;CK?bD
b:entri	bHHAb+
b:entrichten	iJ@HC8
b:entro	b4F_Z,
b:entrée	GIBNFh
b:envelop	RJ7K9^
b:envelope	kG=F@>
b:envoyé	@H@I?k
b:er	aG@CKP
b:era	.98D:z
b:erfolgt	7WEIHd
b:erhalten	&=SECp
b:erlischt	@Fi^A.
b:erste	Ka+B2^
b:ersten	iCEF;<
b:erstmal	5de1B7
b:es	S<L[VC
b:esce	ED>K;k
b:escrito	EG4ZTQ
b:eseguito	691BSZ
b:espace	BFP[>H
b:essensgeld	@]IHFM
b:est	L9QBQW
b:esta	Z@R<4S
b:estar	QF5AZS
b:estará	DIAI?k
b:estate	JIAJ:a
b:este	KC;X[H
b:estimat	6DCEWa
b:estimate	0H-H>y
b:está	7Bg3;U
b:et	9YQ2dF
b:eu	EIJLDa
b:eur	mR"?*E
b:euro	fb+H"J
b:even	TQOY=K
b:every	U8=<MY
b:everybody	LIZE9W
b:everyone	NJ9G7f
b:everyth	RJ8D7e
b:ex	4H7E<p
b:exam	K@-CaL
b:examen	<D;CWU
b:examination	NB-GbQ
b:example	/>g^1>
b:exces	gD;HCF
b:exchang	=H7LDp
b:exchange	6B4H9q
b:execut	CL=LFj
b:exemption	?DhKE>
b:exercis	7K4HAr
b:exhibit	?L=LFh
b:exhibition	>L3I=o
b:exigible	q<:G?2
b:exp	+1s;/9
b:expect	T9:<"d
b:expir	57a?7S
b:expiration	,8[@7S
b:expire	83fA[?
b:expiry	"=pB;G
b:exposition	GN:IDf
b:extend	UEX3=J
b:extension	ZI<KIZ
b:extra	J7ODWV
b:extrait	AJ@LAm
b:extraordinaria	YH@IGR
b:eye	CI3MYa
b:eén	WBUW8D
b:f	Q:T@aC
b:fa	^W>C9J
b:facciamo	IG?JAg
b:factura	MU08hB
b:facturación	AM<H^O
b:facturado	HJHMJa
b:facturée	MNGNLa
b:factuur	T;SEDW
b:factuurdatum	DDEKGg
b:fahren	IO@MT^
b:fail	2DSHCn
b:fair	JE2KV_
b:faire	iH6TS3
b:fait	6?P=,i
b:fakturadatum	;H?JCm
b:fall	f8UW7>
b:famiglia	=GBLHi
b:famille	GKTD@T
b:family	EAVI=a
b:far	8IjE?H
b:farm	@GEGNa
b:fase	DLBNEk
b:fast	;L;MZV
b:fattura	>aMC;L
b:fatura	-EEJCt
b:faut	gK@GG;
b:februari	Ye>KF7
b:february	fFZI=8
b:fecha	HE=KXS
b:fed	@MHNKb
b:fee	fT9?<I
b:fees	{:=?(7
b:fell	9FFJ<l
b:fence	5C9E8n
b:ferien	<JXHCQ
b:ferme	aG=HAT
b:fermeture	EI=XA_
b:fermo	BMYC?O
b:fermé	HGNJ?a
b:fermée	FH?LBm
b:ferry	SI7A7f
b:fertig	DI?NFj
b:fest	dAVG<?
b:fetch	CDXGd>
b:feuille	YB:FZF
b:fibra	9C_JDP
b:fibre	R@7K@a
b:field	4EOGUU
b:fiesta	FL@NEg
b:figure	Va@LHI
b:file	5^E;aT
b:filed	8KGG]R
b:filing	GH3Hh>
b:fill	N@6H_L
b:fin	O3TJKJ
b:final	hCK=FD
b:finale	DH?K5p
b:finaliza	DGfFH:
b:finance	OEAMEa
b:financial	<LRLKX
b:find	>Ga:Ea
b:fine	h=J:E@
b:finisce	>TvA7(
b:finish	9:n<"L
b:finit	AAp?<2
b:fino	N6URGP
b:fire	:IgJ7E
b:firm	QGHI:V
b:firma	c8DREC
b:firmado	WAG>[L
b:first	ZX3><W
b:fiscal	DL@MJe
b:fish	UJh@I>
b:fissata	AAFEaJ
b:fit	XKaH;B
b:fitnes	EMBMHb
b:fitt	L@0D2m
b:fitter	QH:LAd
b:fix	^EeE68
b:fixed	:Ao<I>
b:flat	:BQ=WU
b:flight	:H3J,~
b:floor	9J1J;u
b:flower	?M>LeW
b:flu	;M:KaS
b:fly	4DUAYT
b:flying	[D<J;S
b:fois	PaMCT?
b:follow	T?(@La
b:fond	^FAD=M
b:food	2EJINj
b:force	2CbA2M
b:forfait	6FSLHe
b:forget	2ITK7n
b:form	?MJNbH
b:formule	C?MW8Z
b:fortnight	W_8KCF
b:forward	KE=CaI
b:found	a@3a9H
b:four	U?V?;T
b:fr	D^+?aG
b:fra	EHDK<h
b:fraccionado	gaNNN2
b:frai	AA3N_U
b:fram	9F^H=J
b:frame	CIsFD-
b:frau	9BFFLg
b:free	:>X6H_
b:freiburg	DLAMFh
b:freitag	UD:]XA
b:fri	W;,I_F
b:friday	U8ZONE
b:friend	7GdF5L
b:frist	X=GL7S
b:front	_GER:V
b:frost	ZF8K;W
b:frühesten	FIM?=^
b:fue	;<9CAn
b:fuel	KHOL>X
b:full	d0KQ?I
b:fund	Z:W8"Q
b:funeral	BF?H5l
b:further	N<ODMV
b:fv	:HbKGC
b:fällig	U^[;F3
b:fälligkeit	]AP<,M
b:fälligkeiten	iBIKJ>
b:fälligkeitstag	U>>G?U
b:fête	]MML?Z
b:g	<CaE:W
b:gaat	Hh@:-O
b:garage	XAQR6L
b:garanti	6Q[6<P
b:garantie	7?v>85
b:garantía	<CaG:G
b:garanzia	8?b@?J
b:garden	7<==/p
b:gas	;BIDXX
b:gasto	V=8=]L
b:gate	J?[C%Y
b:gave	AF_D0T
b:gb	F@lK9:
b:geb	BE>LEv
b:geben	CFZYN5
b:geboren	FFAIDb
b:gebühr	KQ?HBZ
b:gebühren	V9HGIO
b:gedaan	CBVK8[
b:geen	S:ZFVG
b:geht	NNfP'B
b:gekauft	?G<MCl
b:geld	xP4%+C
b:geldig	BEQ<:Z
b:geldt	;GB>>i
b:geliefert	<H<KBo
b:gelieve	[HGBX:
b:gemeente	R@9D-n
b:general	<IJKeA
b:generat	@ICF=k
b:gennaio	^=?JDK
b:geplaatst	CH:E@n
b:geschlossen	?GhB3>
b:geschrieben	<I@LHh
b:gesendet	HI>H;k
b:gesloten	CFFF2o
b:gesperrt	EL@KBf
b:gestione	FJ9^>U
b:get	Y;K3KT
b:gets	tFN<L1
b:gett	:@=M]R
b:gewohnt	>dKLJ=
b:gezahlt	8HZGJZ
b:gibt	SG4?XT
b:gift	?Z1@.g
b:gilt	M>i.)G
b:ging	<?>K?k
b:giorni	]<;;>X
b:giorno	YJS=PA
b:giovedì	T>8OaD
b:gita	5D3@aZ
b:give	_?L]O9
b:given	[A=T"[
b:giving	=HXY6W
b:già	W:1?1d
b:gli	aF9G:U
b:go	R^LA9Q
b:goed	CGN97h
b:goes	Kf?="X
b:going	T:MG<V
b:gold	AAFH?d
b:gone	'Ac@/S
b:good	G;cI;H
b:goodbye	3GbLBM
b:got	K:a;ZD
b:graag	l@M8T*
b:grace	sB.a5,
b:grand	HMIN?c
b:grant	78c=)X
b:grateful	lLIJ>2
b:grati	2?71Rp
b:gratuita	4A56Y[
b:gratuite	5I17YZ
b:grave	aNZNN:
b:green	7IYFWJ
b:gribouille	>EIJ]T
b:gros	/H4KAv
b:ground	]]5I9F
b:group	8JKI=d
b:grundabgabenbescheid	cGEMJB
b:grundsteuer	fA?IAF
b:gst	4X9[;_
b:guarante	4FhE:?
b:guarantee	:GaHAE
b:guest	6JSF8_
b:guthaben	5C[ED_
b:gutschrift	;@ELEj
b:gym	5ZfICA
b:générale	@F>CRV
b:gültig	@CWA9V
b:h	WA[3CO
b:ha	U7RJ;[
b:haben	T6INIW
b:habitation	DIfEFA
b:hacerlo	<E^]<C
b:had	0T)NGt
b:haftpflichtversicherung	1MLOMo
b:hai	^J;KIR
b:half	nJ-EQ@
b:hamper	6_@MDa
b:hand	P:@PTT
b:hanno	+JZB=a
b:happen	l[=GB/
b:harbour	Q7WT.S
b:hard	:K<e<R
b:harold	CLDMDe
b:hasn't	lH3T1A
b:hasta	P+YaFD
b:hat	.LT56l
b:have	R?PPXE
b:haven't	EAb]K<
b:having	RK>DaD
b:he	W?'=YN
b:he'll	LGaJ1S
b:he's	fF>IRA
b:head	TDAD7_
b:health	)YD=jN
b:hear	I>;UZR
b:heard	SKVE:N
b:heat	WC_C3B
b:hebben	:Ua5;Y
b:hebt	>=4A[a
b:hecho	4ABJBq
b:hedge	7J6?Zb
b:heeft	0:Y>5[
b:held	[=#DB_
b:hello	-DaE=P
b:help	g@CF:C
b:hem	<@AG6n
b:hemo	AHFLJe
b:her	P:/6Dm
b:here	YBY=JI
b:hereby	IKcE:I
b:herinner	DCDKDf
b:herr	?H@GgA
b:heuer	ZB^D=B
b:hey	>KQH^H
b:hi	U4P@OQ
b:hier	ZH4]9N
b:hiermit	^HN=SI
b:hierover	AA@JBh
b:hij	>S<G6n
b:hill	8I=MFo
b:him	EA=@V]
b:hire	a8c@6?
b:his	G<J:PY
b:history	3>=Ka]
b:ho	AIaGY@
b:hoeft	8Z=;Oa
b:hoekstra	<IINLi
b:hof	AIYB?X
b:hogar	<FFLLf
b:hoja	GM<FYa
b:hold	S9f8R;
b:holiday	TEKC.U
b:home	;?>DZc
b:honour	MFaE:E
b:hope	PI;I5a
b:hospice	MF>H_H
b:hospital	a@aD-?
b:host	A?_G7L
b:hot	@FUE?V
b:hotel	_7.DVK
b:hour	6H7FI{
b:house	Q@a@6I
b:how	;^RLXD
b:hp	JK;LMb
b:hrs	6FaI]F
b:huidige	IHdA=H
b:hurry	WF?G>]
b:huur	KPJD8^
b:hygienist	EH>LWO
b:höhe	WZ?IEJ
b:i	LIOC9_
b:i'd	zJ8FL%
b:i'll	RB4A/a
b:i'm	0C.B1~
b:i've	TH?H7^
b:ice	<KKJEf
b:ich	_::N>X
b:id	7FLCbR
b:if	U?BGaK
b:ignore	"H:G6~
b:igual	eA?LF?
b:ihn	^bW<40
b:ihnen	B1@3_a
b:ihr	87m6=O
b:ihrem	T_LE:;
b:ihren	H@RZVF
b:ihrer	*;TCU^
b:ii	]W4G5I
b:iii	hRDLB7
b:ik	G=2>_O
b:importe	UE;?5]
b:importo	Dj;A<D
b:incasso	DW>F>Q
b:inception	WK8IEa
b:includ	N7MWMO
b:income	=FNEeM
b:increase	.D>LKs
b:info	<CaH[>
b:inform	=MGFSa
b:information	;]YD8H
b:ingang	AHCG>m
b:ingangsdatum	GHFKAf
b:ingresar	oHGFB6
b:inicia	B9]I@K
b:inicio	:B7DSa
b:initial	VMgNN2
b:inleveren	7Ce3a0
b:innerhalb	c@;VEB
b:inscription	:FWE^C
b:inspect	1DYD2_
b:inspection	-9_=HW
b:install	8:2G@u
b:installment	J4ILH^
b:instalment	dS3F?I
b:instead	GF1G_b
b:instruction	7I6k<B
b:insur	LEQC;X
b:insurance	%?j;CS
b:insurer	8bE=6^
b:interac	7:GMMl
b:interest	X5KC3W
b:internet	>EVE@a
b:interview	<H0DX]
b:into	H:<SIc
b:introductory	1FkJD?
b:inv	:IDJFk
b:invece	UCPQ:R
b:inventario	6E7H]_
b:invierno	AN<I?g
b:invit	EL@MJ^
b:invitation	EK8DSh
b:invitiamo	hLHFK8
b:invoic	YL<J?P
b:invoice	TB9ICa
b:io	6G9>6p
b:ip	CILNOa
b:isn't	aB]L7@
b:issu	)FGB4~
b:issue	GBEF4g
b:ist	M1]8bB
b:it	c@^DJ?
b:it'll	4fOEPI
b:it's	YNe<S2
b:item	3=GEjG
b:its	ALZ>8[
b:itself	aW<H2Q
b:iva	*ka><4
b:ja	<a[>;L
b:jaar	2CaLHH
b:jaarlijkse	<6XB=a
b:jaarnota	HG9JFh
b:jab	=GBEZ]
b:jahr	dHBM<G
b:jahre	?EpC@7
b:jahresbeitrag	Pf<V@4
b:jahresrechnung	FLBLGb
b:jan	SBHI>U
b:januar	Pc_D?4
b:january	N>AINZ
b:je	RRR*FX
b:jetzt	HYN77X
b:jeudi	@G>GVV
b:jeweil	M[>]FF
b:jo	?DQK;a
b:job	<GXJBa
b:john	:NCNKk
b:join	GC?@,l
b:joint	@HSCZQ
b:jour	J:WL[E
b:journey	>I]IFR
b:judg	CMCNDh
b:judge	XL<H@P
b:judgment	=LJNKh
b:juev	?D?JcI
b:jullie	9@V6ZR
b:jun	iD;G@<
b:junior	aD8H9K
b:junta	C7-BaU
b:jury	:HWHYM
b:jusqu'au	C<SZCO
b:k	U<VG5O
b:kaart	CAaWT@
b:kan	-;Fc]:
b:kann	7IO3_U
b:kantoor	ZBJK3W
b:karte	8HL;:f
b:kaufdatum	CK>NHk
b:kaution	P>:EBa
b:keep	dM]3N6
b:keer	^^;A0P
b:kept	MG:FWW
b:kes	aFBNEC
b:kestrel	CL7JSf
b:ketel	@KUHBa
b:key	S@Y=b7
b:keys	C@h9Q<
b:kg	VB:H@U
b:kick	[>?J=X
b:kids	HC@J<c
b:kindly	[BL;YA
b:kit	UH>K<]
b:kitchen	RAV=]C
b:kl	ZI;K<S
b:klaar	9a2<M^
b:klasse	,D4I^^
b:km	9J9I:w
b:knock	bFCK@J
b:know	9DTYb0
b:kom	=E@D[M
b:komen	]BAG2b
b:kommt	HB(;cM
b:komt	V8D9]F
b:konto	]Q0V<A
b:kontoauszug	BLFLIf
b:kontrolle	<F;G]M
b:kr	cG9J=B
b:kraftfahrtversicherung	EKJLHd
b:krijgt	9=9=0y
b:ksh	fE8I1E
b:kun	HHEGa?
b:kundennummer	CKFNMf
b:kw	=AMLMg
b:kwh	5>]JFV
b:können	-GXHYF
b:kündbar	:=Gj=.
b:kündigen	BAa[5<
b:kündigung	9DHj(J
b:kč	cGAJA@
b:l	C:;G>o
b:l'abbonamento	7VSN8T
b:l'addebito	AaAG@L
b:l'agence	JD=W[C
b:l'anno	?TK9]J
b:l'année	XBVL0O
b:l'assemblea	HJGKe=
b:l'eau	IK@D:i
b:l'ultima	7[bA7<
b:l'échéance	[Ae<E9
b:l'étude	eFAJ=@
b:laat	6@XWY.
b:laatst	:E?[8Z
b:laatste	WIYZ><
b:labour	;HaF8K
b:lads	OMXL?O
b:lady	XL;KBS
b:lamb	]I7K:T
b:lamp	=K>L[X
b:land	K@-?eF
b:landlord	VA5=/c
b:lane	MFIG3d
b:lang	PB<A.m
b:laps	6=c=7O
b:lapse	4E^G?M
b:laptop	eHOLH=
b:larkmobile	EC=JBr
b:las	=7FFWa
b:last	@LWAIW
b:lastschrift	9LGJGa
b:late	ZG?>"Y
b:later	c7MQX7
b:latest	gCE7JD
b:laufend	;D^HEH
b:laufende	@Cc80I
b:laufzeit	<AUP9U
b:launch	;D6IcZ
b:lausanne	IKFMFc
b:laut	CK]G@Q
b:lavori	6G<B=n
b:lavoro	?E9D6m
b:law	WGJI?U
b:lbs	HLFLDa
b:leaflet	JM:MJf
b:league	CJDKCe
b:leak	6GUHEa
b:lease	;K^KHL
b:least	BFU=KY
b:leav	LP8.Ha
b:leave	ATKZ^@
b:lector	FL=LFg
b:lectura	8<<DT_
b:lecture	GLDIcB
b:ledger	aJ>KEJ
b:leed	?K8K]Q
b:left	GMh?9E
b:lei	:BQAcG
b:leistung	:DKJEl
b:lena	E?[G>]
b:lens	GFXI>W
b:lent	AN?MBi
b:les	QV)=Cb
b:less	aK=HVH
b:lessen	?MHNHf
b:lesson	@6HVcP
b:let	KBZNh(
b:let's	nHBC45
b:lets	:LlLD9
b:lettre	;GPj6:
b:lettura	;D6=eH
b:letzte	M_-2LT
b:letzter	JEVX%L
b:level	AK^N=N
b:lever	BG;JJ_
b:levy	gA5H@C
b:ley	BF3E<s
b:li	UC;8ST
b:library	5DPFTa
b:licence	?CjH2H
b:licens	;HPBKW
b:license	MNbNMA
b:liefst	ZJ=:f4
b:liegt	QGS=:S
b:lieu	;S5DSX
b:life	OJaFZ1
b:lift	VA@D/^
b:ligne	V92;Hd
b:ligt	<@3=Sf
b:like	pBGDa+
b:limit	P?CE6Z
b:limite	Z=Xa?0
b:line	+?^;2[
b:linea	:E]G:O
b:liquidación	JODOLb
b:list	%=@7]a
b:listino	CA>KDi
b:litr	;NEL6n
b:little	8EVFM^
b:live	LDWF5U
b:livré	FH@K>i
b:llega	@C[F:Z
b:llegada	FIENaC
b:load	HP@C1e
b:loan	fCABPC
b:local	>=<JV]
b:location	aDfWE1
b:locazione	AGeKA?
b:lock	"1c;d?
b:locker	+Fk:TI
b:loculo	HI]K=M
b:lodg	B3ABbW
b:lodge	VG6DaM
b:log	BNC?[V
b:loi	GJBLGg
b:longer	NFb<MA
b:look	=85:^e
b:loonstrook	NOBNNa
b:loopt	KI_,6M
b:looptijd	CIpJD3
b:lopende	CC_F@F
b:lorry	UEQL8T
b:los	]K8HLP
b:loss	<KKMCe
b:lost	KB_@7M
b:lot	cE5IFH
b:low	;KLMXT
b:lower	;HaJ=O
b:loyer	ZQ/A>U
b:ltd	ML<NGa
b:ludlow	JL@LHa
b:lump	X5<KH[
b:lunch	BKELBc
b:lundi	@H:[1k
b:lune	CAJBbH
b:längsten	^@V=;J
b:läuft	:<y364
b:lì	IJCNHd
b:límite	U:Sa?G
b:línea	KH?YHZ
b:m	H>aR>G
b:ma	><(T^Q
b:maak	pD9=O0
b:maakt	dG9I9J
b:maand	<]SLCJ
b:maandag	AD8YRU
b:maanden	0KkC6A
b:machine	@FEHDd
b:madame	?G:JbN
b:made	>?;BRj
b:maestra	RH6@e4
b:mag	aAaH9D
b:mahnung	=CAKAk
b:mail	H9QVGT
b:main	9BSa3R
b:maintenance	YB:IER
b:mairie	aE;B5a
b:maison	@KEI>j
b:make	g9E4IG
b:maken	DI@>[[
b:mal	8_<]CD
b:malgré	HKIMLc
b:man	NAR?WM
b:management	QB5CMX
b:manager	?;?=Ee
b:mandat	@[U@RF
b:mandate	9>CJRf
b:manufacturer's	FM=MLe
b:manutenzione	EIIK's
b:mar	WD8H;V
b:march	8IRL_O
b:marché	FM;JAk
b:mardi	9>/BfH
b:margaret	Y>bG:G
b:mark	AHL[<W
b:market	TGYI=L
b:mart	F?0?^S
b:martedì	@EVC^C
b:marzo	b>UIE>
b:match	8D6HSb
b:maternity	;GPMJd
b:math	9CKJaG
b:matrícula	iHC=BG
b:matur	L?e?4F
b:maturity	A=s>33
b:me	k;<QCB
b:meal	^MRBT@
b:mean	dMbBV'
b:medical	9EAAjS
b:mee	@KT=XL
b:meer	<I3YTS
b:meet	J@2FPa
b:melden	=H94dV
b:member	]S?>KP
b:membership	7;dN3M
b:mend	=JTI:]
b:meno	3R2a<b
b:mensa	UI>KCY
b:mensual	9ZSEEQ
b:mensualité	@MIKFa
b:menu	4:9ILo
b:merci	cE,Mb,
b:mercoledì	O=5QaI
b:mercredi	;CKH_R
b:mes	Z[4aW1
b:mese	=Ma0IP
b:mesi	3PiJ'G
b:messe	CLCJBg
b:met	DSLW:W
b:meter	3ADDPc
b:mi	R2'_OV
b:mid	IO8NGm
b:midnight	UBaD7L
b:miete	hHA@3D
b:mijn	CI<[8a
b:mile	;EPMGX
b:mill	PDNG@W
b:mindestlaufzeit	A>nBD6
b:mine	?MHLdA
b:mini	BA@KId
b:minimum	NAsB?9
b:minut	5F8HVb
b:minute	;LBIRY
b:mir	lG2LF<
b:mise	8G<JBs
b:miss	p>4<IB
b:mit	<TZDaD
b:mitad	_a@H@7
b:mitgliedschaft	>Kc=AK
b:mittwoch	[@2RaB
b:miércol	>D9Ti:
b:mme	G@X>8T
b:mo	4<3ZQZ
b:mobile	R@QF:Y
b:mode	?_AGDS
b:modulo	3G5IgC
b:moet	d6-SKG
b:moeten	?>QW4Z
b:moin	<Fa5;W
b:mois	(_eUA9
b:mon	T8/JhG
b:monat	RWL=HQ
b:monate	9=da;7
b:monaten	IMaEK@
b:monday	ZL-DOW
b:money	~:/2&=
b:monitor	;HlJC:
b:montanari	=GGLFg
b:montant	Pn9;8:
b:monteur	:D?Ch?
b:month's	U<M;:^
b:monthly	cK;:1L
b:more	7TMJIb
b:mortgage	S:P>2R
b:most	AI@L]W
b:mot	0>lWF@
b:motor	.AVA9]
b:move	;=N>[V
b:moved	(:<@[l
b:mr	a>/=ST
b:mrs	H=<A@k
b:ms	M@TGQR
b:mulhearne	?G=KFm
b:mum	@KBEJd
b:museum	9GGESa
b:music	KNTa;I
b:muss	Y?3aHH
b:mutuelle	X=VIHJ
b:muy	N:Q[:F
b:my	W<<[HT
b:más	aQ5_C=
b:möchten	LHYZF8
b:möglich	8D6ePa
b:müssen	>^QEMK
b:n	RETC6V
b:n'est	a?bB7<
b:na	M?Wa2F
b:naar	7;>Z9j
b:nach	P7G;PX
b:nacht	LLGMDa
b:nachzahlung	a<HMLL
b:nacimiento	KLIMKa
b:nada	5]WU7B
b:name	8=M<nF
b:named	iMJK;=
b:namely	eMLNG>
b:namur	FI;MDi
b:nata	EFBHCe
b:national	CL?MFe
b:nato	GIGKBe
b:nature	CJFLGc
b:nd	P[8FEM
b:ne	;OUI;^
b:near	CM6:a^
b:nearly	=JbMJN
b:need	REKWZ?
b:neft	AMMOJc
b:neighbour	:L@H?k
b:nel	UBZE:N
b:nella	CKGH;j
b:net	a=4C<H
b:nets	UH5J8X
b:netto	E9CFBe
b:neu	AVVG=S
b:neue	a:T8ES
b:neuen	IPaN??
b:neuer	JYCJ=a
b:new	7ZF@Hb
b:ni	AK^B<Q
b:nicht	OOEa:R
b:niet	FA=cDW
b:nieuwe	(a>RUP
b:nieuwjaarsborrel	KH=?l7
b:night	K=AAfH
b:niks	;9;86q
b:nine	DF<I@e
b:niño	BK>HaQ
b:no	=D?[Ob
b:noch	AAd3JK
b:nog	%PFXaP
b:noi	Ia0^.R
b:noleggio	BYaFG?
b:nominat	<HJNJf
b:nomination	3J:=cI
b:non	X6Kg/G
b:nonostante	EKGKGd
b:noon	[CNSS@
b:normal	HbNE1Z
b:normally	9L6I;n
b:nos	3LZH7a
b:nosotro	3DLG6j
b:not	L:WIHR
b:nota	@a9D8Y
b:note	P36U8c
b:noth	AK:B&r
b:notic	<GaK=V
b:notice	6?4tB[
b:notificato	IF=FR[
b:notre	T?Z@JK
b:nous	[E;]QC
b:nouveau	>X6F7a
b:nouvell	=@@^7^
b:nov	DMCONg
b:novembre	0;=F[m
b:now	Z8X>=K
b:nr	6>^KAU
b:nuestra	^K<F@U
b:nuestro	8Ba[DD
b:nuevo	>>,>][
b:number	X8?:gD
b:numero	4;a?+W
b:nummer	@H4FRd
b:numéro	=LkBC:
b:nuova	;<UA2e
b:nuovo	QQ1[8_
b:nur	1?IdFV
b:nurse	:LIAEc
b:ny	gDNOL;
b:nächste	BEV3RK
b:né	HG>aEU
b:née	GIELFf
b:número	V^LJD?
b:o	Y::p:@
b:oben	IGFMKa
b:objection	+I6:z1
b:objet	XHI@FV
b:obra	2DGBMe
b:oder	aM?aN7
b:oduya	INVK^?
b:off	QQQa:J
b:offen	FLINKd
b:offence	+C3F<|
b:offer	0D5BTo
b:offert	MC:>8b
b:offerte	AA9G?n
b:offic	CNFNJc
b:office	NA6V^N
b:officer	:JIFbO
b:offre	CB<E>l
b:oficina	@IAD;m
b:og	HIELHc
b:oggetto	<DQHZM
b:ogni	:=PC:g
b:ohne	aALOOA
b:oil	QB=KWS
b:ok	@A;LFk
b:old	4NA?6q
b:olmo	BJLKFa
b:oltre	aDJTAD
b:om	0<K].Y
b:once	]Bg>N3
b:one	kFJN>C
b:one's	0@[B5a
b:online	X76E_L
b:only	<?aLSN
b:ons	><GHSa
b:ont	FKOG?a
b:ontvangen	M<7FO_
b:onze	VD(1Ic
b:ook	69VO2i
b:open	KA@B[Z
b:operation	HK?IRa
b:opgehaald	@C<G<m
b:opgemaakt	;C9L;r
b:opgezegd	:GKWaD
b:ophalen	FJ@=XW
b:opname	GLCNAh
b:opt	5=5MiD
b:optician	JNaM@J
b:option	JN=KVZ
b:opvang	<@SHD]
b:opzegg	DI:a:R
b:opzeggen	9CGr%0
b:or	ZCA^8S
b:orario	DI<K6o
b:orchard	NJ=J@b
b:order	NXC@5_
b:ordinaria	YA:Do2
b:ordinarie	k@HLL6
b:ordinary	6G9N?s
b:ordine	@JGHEe
b:ore	2A^_0G
b:original	9H9IUi
b:other	]<T@HH
b:otherwise	S]RY:>
b:ou	_AWSP"
b:oud	IJ=K@i
b:our	MA/DBy
b:out	=RM?Ka
b:outage	GK:M>i
b:outside	1GPI/a
b:outstand	aF8JPE
b:ouvert	DGOG;a
b:overdraft	7AdIFP
b:overdue	V?<I9]
b:overmaken	iEJKF:
b:overtime	2I?Fbc
b:owe	hA3G5K
b:owed	[;8E3Q
b:own	:J:FKk
b:owner	a>,AXI
b:p	C?H?[W
b:package	SBlE>3
b:paga	aiE.^)
b:pagabile	qC5:92
b:pagada	7>QFCa
b:pagado	U<8GC[
b:pagamento	I^<;:R
b:pagar	]=:?AI
b:pagare	dCET<B
b:pagata	T=KA@X
b:pagato	G</:9o
b:page	A?=HbY
b:pago	M[7@?V
b:pague	k>7=@E
b:paid	YBRE<Z
b:paiement	YY5>AM
b:paint	OF;L>_
b:painter	9J7L8q
b:pair	?KIMIe
b:palestra	E?>C=i
b:panel	:FGa6a
b:panne	HL<GCh
b:panto	CE@K4h
b:papel	ZIFA_<
b:paper	1BZ7aR
b:papier	>UKE9a
b:par	=eCe?=
b:para	X(1bWK
b:parcel	DF1FMg
b:parcela	VFA_>I
b:parent	U@EJ>]
b:parish	WHIG3a
b:part	f@HM3H
b:parte	3cWA0H
b:parti	OBQH9X
b:partir	GFPU)^
b:party	6E9@Qj
b:pas	PU;N4^
b:pasa	8O7C[U
b:pasado	[?4GWK
b:pasaremo	6qFLH1
b:pass	28tH-A
b:passa	XY4@a=
b:passage	@LENJi
b:passe	5c8E]A
b:passera	:B8Dl?
b:passport	+@E?fV
b:passé	1=SA1d
b:past	^AjD92
b:patente	EBaE;C
b:patient	SDKG1_
b:patiënt	JNGOJa
b:pay	dG<D6W
b:payable	ZG0B:U
b:payer	VaM12E
b:payez	h<:94F
b:paying	]<99OL
b:payment	Z^2@3Y
b:paynow	YHJK=L
b:paypal	L?HOMZ
b:payroll	7?CDXl
b:pays	=a1D5a
b:payé	OXOH@N
b:pec	FEI^=X
b:pedimo	cKCDc/
b:penalty	eGAD?G
b:pencill	:J@KAj
b:people	1FVFDa
b:pequeña	CM]U@@
b:perdu	9CaFa:
b:periode	>FUDA]
b:periodo	Q=aD<T
b:permanecerá	EMCJDc
b:permanencia	<DnKI3
b:permiso	;GkJB=
b:permission	9IPFGa
b:permit	<FqAL8
b:permitt	:HGL9m
b:person	H@?D]X
b:personal	DKFLFa
b:personalauswei	ILaKH?
b:período	_D@IIQ
b:peso	:?FKIi
b:pet	>?S<E[
b:petit	BCU:WN
b:petra	kIBG?6
b:peux	hI?D@=
b:phone	V@CJSR
b:photo	BG5CdL
b:photograph	3L9En@
b:piano	M=VB1W
b:pick	5W?>]a
b:pie	_J>GZ?
b:pileta	>E@HCk
b:piscina	IKAKBe
b:pitch	XEbF>@
b:pizza	?IBLaK
b:pièc	DHbHAB
b:più	K;PZ0M
b:plaat	BaZ>C=
b:plac	8?4=Vd
b:place	OKb<OB
b:plan	JFaaR3
b:plann	A]7??a
b:plant	7J>B:n
b:plate	7CUF;^
b:play	OHTH6T
b:plaza	3>XA:a
b:plazo	a,RJPD
b:pledge	lA8JC9
b:plein	OF^?AH
b:pls	fI?HQ4
b:plumber	IJDJ:b
b:plus	RK_ZK8
b:pm	N@LSYI
b:podrá	>H>@aO
b:point	(?9BNo
b:poli	6?b>=M
b:police	<HZHaD
b:policy	:EcE?P
b:polizza	V7MFIS
b:poll	9H;J5p
b:pool	2FTA.a
b:port	FKFL>a
b:portal	4BHReD
b:portion	gL<LBO
b:porto	^A9C?N
b:pos	:FBKCj
b:pose	Z@<I<V
b:possession	8HiI>@
b:possible	cA9_9=
b:post	B=G8Oe
b:postmark	jC5C4G
b:posto	@>kH9F
b:posé	AFCMHg
b:pot	QGBJ;a
b:potato	XJGK=V
b:pottery	EJJH<a
b:pound	dK@?6I
b:pour	]9ZXO;
b:power	GDbH0L
b:practice	[BWL:E
b:praxi	BN@I?g
b:pre	*bUDaC
b:precio	.<CI3q
b:preferisce	H>TYFD
b:preghiamo	jHEB7<
b:prei	4R.>6u
b:preisgarantie	9Aa<4O
b:premie	I[6EBS
b:premier	aS2=8M
b:premis	1EmA8@
b:premium	hAV>;A
b:première	9eMF8K
b:prend	=CiE<D
b:prepaid	R<RJWN
b:prepar	4D5H?z
b:prescription	AFbA?O
b:present	KOkE6?
b:presentar	5I4>eK
b:presente	IC1ZST
b:president	=K?MAl
b:pressure	@G;LAh
b:presupuesto	=J:LDk
b:preventivo	AK@JBg
b:previa	EHBK?f
b:previou	3F-HB~
b:previsto	3_4CYa
b:prezzo	6UL90h
b:pric	0F:B-t
b:price	JQ?@'j
b:prij	:SEP2b
b:prima	APBS;e
b:primary	CL@MEh
b:prime	B^=IKU
b:primer	2XNA4b
b:primera	gR>IA6
b:primo	<ORE:Z
b:principal	UK7FYN
b:print	T>B=5a
b:printemp	?I:BWa
b:prior	[KT>BI
b:pris	>ITHG[
b:private	GKAICd
b:prix	<C?@9l
b:prize	7I9I8q
b:pro	l6B>=A
b:process	6G<L?p
b:prochain	@cYDV7
b:prochaine	PQ;RE]
b:produc	EFDNJg
b:product	1EjY6<
b:program	CNXH@T
b:programmata	ILCM<h
b:promis	LE5A.a
b:promise	<HhE;G
b:promo	ADJH8_
b:promoción	EI0JEo
b:promotion	FJ7LJi
b:proof	5I2?o>
b:property	aA2GXY
b:prossima	3R1BXW
b:prossimo	Uf';a0
b:prot	FLDOLf
b:protect	5JnC7;
b:protection	B>uE;/
b:prova	@CjIE9
b:provid	fMKNG?
b:provision	aKKNMC
b:provvedere	aI?><O
b:prämie	BEDNJd
b:prélevé	9t@TF)
b:prélevée	9hBKF>
b:prélèvement	ea)JE;
b:présent	eH9TW:
b:prévenez	?MBO[?
b:prévu	RV4HVI
b:prévue	>B@@Nb
b:próxima	DaA<bA
b:próximo	J^?QOG
b:ps	?C[E:Z
b:public	1Y<M@j
b:publish	=E8D;l
b:pued	XFT6FQ
b:puede	a;-Gg4
b:pune	FLBMDg
b:purch	<LNOOe
b:purchase	<;QD:i
b:put	[M&PQQ
b:può	SC5^_=
b:póliza	C7R;9]
b:q	PJ<L;b
b:quarter	a8BB8R
b:quay	9NAJEe
b:queda	+7U?3n
b:quello	7>T<XP
b:questa	EIAW;[
b:question	6KS>WS
b:questionnaire	BK:Gm1
b:qui	+MRd2T
b:quiere	9FWVT>
b:quimper	KKBFCh
b:quindi	cTa>=2
b:quot	5H?MHo
b:quota	e=9Z8A
b:quotation	9L7M?o
b:quote	a@/B:]
b:r	aP4BDR
b:ra	HKDJEb
b:rabi	/8W;dA
b:raccomandata	=LCa?S
b:race	VE5J5Z
b:railcard	DFmI>4
b:rain	7E:K>p
b:rais	.E@GVm
b:ran	AK0KDr
b:rappel	;C8HVa
b:rata	aa.>3L
b:rate	WQR>@M
b:raten	aJLNY?
b:rather	OC:]QA
b:rating	ZL>MFO
b:rawcliffe	VK<LF]
b:rc	@BOIXW
b:rd	_T3C<J
b:re	J>4CQ^
b:reach	P9TONO
b:read	5;??e^
b:reader	GJaM=C
b:ready	6M,BTe
b:real	[@=G[B
b:rebate	LE6G8a
b:receipt	ND1DMb
b:receiv	Q>6RNa
b:recepción	]CGMe.
b:reception	aKD[BC
b:recevrez	3?EJ;o
b:rechnungsdatum	J>CHEa
b:rechnungszeitraum	GMJMJa
b:recibido	8DELGn
b:recibimo	KF9GZS
b:recibo	Vf3>6B
b:reckon	JGOG<Y
b:recommandée	IJ[XF?
b:recommend	:DaH6K
b:reconduction	:=1g9S
b:reconduit	CR@T?]
b:reconfirm	=NaITJ
b:recordamo	ZDJ^F;
b:red	=H^L]?
b:redeem	AFR>4_
b:redirection	LNaNN@
b:reduc	[KaKF;
b:reducción	mF@F:5
b:ref	0ERHCe
b:reference	ZE5JPM
b:referencia	ZLaJK:
b:refresher	8DaD4W
b:refund	,?-DH{
b:refusée	V4;IEa
b:reg	<LEL:q
b:regalo	GKfHB<
b:register	B5E@fT
b:registrar	TH=GJW
b:registration	a<^?-B
b:registry	NK>HVT
b:rego	L>cD7I
b:rehearsal	OF7EZN
b:reicht	HNZSD@
b:reiseversicherung	EEV?ES
b:rejeté	=EENLh
b:reken	cO>90L
b:releas	<D.K:n
b:release	>E?M@j
b:relevé	565<Ui
b:remain	^YY<<=
b:remboursé	<G>@@i
b:remercion	[LDC[:
b:remettre	sG=933
b:remi	DD8H=q
b:remind	RLcVJ6
b:reminder	-D5JPs
b:remise	8ECAaR
b:remit	YG8E8S
b:remov	>CAG]U
b:ren	8GXHDP
b:rendez	NH>CIZ
b:rendre	S<2;u&
b:rendu	<DDJ?m
b:renew	MQUb-B
b:renewal	<Dca"G
b:renouvellement	CS?TWI
b:renovación	.WT]A=
b:rent	eD.<:U
b:renta	@H@C<j
b:rental	;iYDJ=
b:reopen	9H8G9q
b:repa	CKHNMe
b:repair	+BH@.j
b:repay	bJ>C9I
b:repayment	z5)=12
b:repeat	DJYK>U
b:replac	4DKE4r
b:replace	_ING:P
b:replacement	aGAS/P
b:reply	*B?IW^
b:report	A>CCY_
b:reprend	;@ZC8X
b:reprise	8F<GZS
b:request	X93SZO
b:requir	S;p3+=
b:reserv	:MKJSX
b:residence	DIaG@L
b:resident	7BTQ4Y
b:rest	m7SB"?
b:resta	4A2b2d
b:restaurant	BMCHDc
b:reste	^QJa*I
b:restmüll	GLINHd
b:resto	n>@GF7
b:result	1DJG/p
b:retail	DLENJe
b:retir	CJ7J;o
b:retiro	>G9[A_
b:retour	?H;X0q
b:retrait	2i:H>P
b:return	9=>E]]
b:rev	;GBJ?l
b:revenue	XD=K?R
b:review	"4"<[}
b:revisión	;A3DV]
b:reward	6DaLHP
b:reye	XC;?WE
b:reçu	)8MY9f
b:reçue	=D5_B_
b:rhône	GIFKGh
b:ricevuta	@[A<?_
b:ricevuto	CE6D?j
b:richiamo	aD?KUC
b:rien	5P_?BY
b:right	YVG<UK
b:rijbewij	MOnLH2
b:rilasciata	CAWG4Z
b:rilasciato	CGMJ=e
b:ring	VD-SXH
b:rinnova	@aE>@Y
b:rinnovo	:P+aUR
b:rise	G<9EEj
b:risposta	9M6Wa5
b:risulta	PU0C=d
b:river	=LUKYO
b:road	AAS@KW
b:roam	=F;LHm
b:rogamo	rFB6N1
b:roll	8B)DZe
b:rond	UY1:3U
b:roof	3ALAJe
b:room	H=R;]L
b:rosario	;EAMGm
b:rosenmontag	DJBL3o
b:rota	4IBGTc
b:round	U?.DP_
b:row	WHSG5L
b:royalty	WH?K?U
b:rs	ZA0CEW
b:rt	3HGLGm
b:rue	_L<JEJ
b:rufen	@KTRW9
b:run	K3NBPY
b:runn	7JTKG^
b:runs	IJUB7Y
b:règlement	pW8982
b:régler	i>;6GA
b:réglez	a;C=GH
b:réglée	>UJJJU
b:réouverture	IHDL:l
b:réservée	FGaDFP
b:résiliation	?;Kh4@
b:résilier	<KIU?V
b:résiliez	=J<j<;
b:résilié	8:I9@e
b:révision	9A8GbV
b:rückgabe	6?3EkH
b:s	P0_=^?
b:s'achève	FFsDA-
b:s'arrête	GIcJD>
b:sa	5@WE^K
b:sabato	58C7fF
b:safe	VAYL>J
b:safety	?JiJC=
b:said	dF<GKD
b:sail	BBYI7P
b:sailing	EMKMKb
b:saint	HLFMIa
b:saison	<CBC5j
b:salary	FQ*KCd
b:saldare	nC@BA5
b:saldo	U,Q:9X
b:sale	7K"B?~
b:salida	@K=MCn
b:salle	FK<E<n
b:salt	7I=JbQ
b:salvo	LN:eFF
b:same	S[-ANZ
b:samedi	:A>AdE
b:sampl	EL=LBg
b:sample	BI<KX]
b:samstag	=F59cX
b:sans	Q5_H^6
b:santa	HMBNKe
b:sarà	%RN=Mb
b:sat	G<==iD
b:saturday	ZF<?_@
b:sauf	QBJj;3
b:save	9IBLEl
b:saver	8IhH@<
b:saving	C_?D:^
b:saw	6G6KBn
b:say	QcMXW/
b:says	[3U?VA
b:scad	]T<ML;
b:scade	YPY9[(
b:scadenza	aPUJ.1
b:scaduta	9;AJFq
b:scadute	;EENLh
b:scaduto	=H9IY]
b:scaffold	7E9G7q
b:scala	9B3GcJ
b:scale	GL>LAj
b:scan	4B1@aY
b:schedul	Vf1@.@
b:schedule	a3;Fd?
b:scheme	4CPC4l
b:schicken	CKWE^?
b:schilder	HJAC7i
b:schließt	CDm<<6
b:schon	SB>BDa
b:school	;<aGLU
b:schreiben	DL5d7^
b:schriftlich	GMPWS9
b:schrijven	It,684
b:scout	SKKL<Z
b:screen	6ETE[U
b:scritto	;E9HMc
b:scuola	@IXR>S
b:seal	6E[IDQ
b:search	>J9J<m
b:season	F7VXCO
b:seat	nG8?V<
b:sech	AKcADH
b:second	~:,C#=
b:seconda	X31DTS
b:secretary	PEI[];
b:secur	SIUH@L
b:security	BDWI<W
b:see	e<UD6H
b:seed	PE?F@_
b:seen	MH6D5o
b:segreteria	BF;TWW
b:seguir	9Jda=5
b:seguro	L-6J8j
b:sei	B?:[6e
b:seis	EHeBCB
b:seit	@A3A;|
b:seizoen	T@]Z7;
b:selbst	ZXW=O@
b:sell	3FKV5a
b:seller	CH>G<f
b:semana	@E7G6r
b:semester	ND4XWT
b:semestrale	YC=GWJ
b:semestre	BVa9SG
b:senior	ZEXG7I
b:sent	@@1DHr
b:senza	<JMLc:
b:sera	"iJ3"k
b:seront	SAM>RR
b:serv	2F5a2k
b:servic	1DQAI_
b:service	G3]EIR
b:servicio	18X84a
b:será	2XT;KW
b:session	Q?GBWM
b:set	b2.;5_
b:settl	VA8@)b
b:settle	~B):"1
b:settlement	tA:D<1
b:setzen	q??GC2
b:seven	aCIK<M
b:shall	FUX4<W
b:shar	:@0EWl
b:share	NPUC6V
b:she	+IUPHa
b:shed	2BbHFW
b:sheet	@I:CdO
b:shift	RHYJ:N
b:ship	a94I?R
b:shop	R9a7'U
b:short	;MLKCd
b:shot	>G5KXX
b:should	K?D.V_
b:shout	7I9YaB
b:show	RO?FLa
b:shown	:<7<Yi
b:shut	U>LBBX
b:si	_>IMVA
b:siamo	AIJE?b
b:sich	-QVJUU
b:side	3J6H:x
b:sie	[J@SXD
b:sig	9ICJEk
b:sign	B>JJWX
b:signature	2AUB;]
b:signé	:@[=JW
b:siguiente	9e3P?X
b:sim	E?JA<g
b:since	(E>FMw
b:sind	G<;=Qd
b:sing	>KBKAh
b:singapore	3E9KaM
b:sit	^M:G7a
b:site	_FhI:8
b:sitzung	=CXH9]
b:six	F<A5iL
b:ski	ZI@IJ[
b:skip	FDJ_<V
b:slip	KDeY]"
b:slot	2G3F_[
b:small	<J9MAs
b:sms	?GCa=S
b:snow	NK:J;d
b:so	dEaKA;
b:social	3D4Ha]
b:sociale	?ADZd?
b:socio	M>+6Zc
b:sofa	NG>NCg
b:soin	WF@L>Y
b:soit	u?V:O"
b:sola	6m?HF9
b:sold	-E0D/~
b:solde	PP_?;F
b:solicitor	3C:G:r
b:solicitud	6FWMQN
b:sollecito	5G9F<r
b:solo	8HG:^T
b:soluzione	cV=GEB
b:some	CM@N>i
b:someth	5K[FIU
b:somit	DHdHCG
b:somme	eG381K
b:sommer	LN=NFg
b:son	d=a4%>
b:sonntag	@I;XUO
b:sono	Q[8D?U
b:sont	N>@=WT
b:sorry	ZE7G:T
b:sort	_I8C4V
b:sortie	7I;GaT
b:souscrit	LK=JJf
b:special	7J2IZd
b:spedito	?GEE?g
b:speed	MM:JDa
b:spend	(Ch@KL
b:spent	TCgG23
b:splatnosti	dF>D;A
b:split	iGBMa3
b:sport	KHEF;b
b:sportello	8EYY2Y
b:spot	OMaI@Q
b:spread	f@B@SD
b:spring	R=;B@^
b:spätesten	Y9=d6L
b:square	JJ=H9a
b:staan	aa6FBC
b:staat	;TOH5a
b:staff	7A<?Il
b:stage	fKHKG9
b:stairwell	<KMME_
b:stall	5JOICa
b:stamp	Z=aA8<
b:stand	P9O8F[
b:standard	@GTEEW
b:start	N;?@Pb
b:stata	F<<LEl
b:state	NCTG?S
b:statement	.C4IJ~
b:station	1G;DTj
b:stationnement	?GZI<S
b:stato	@?:H9n
b:statt	?bAJ^?
b:statu	6EbFBQ
b:stay	GOV<.Y
b:stellen	FGDDbH
b:stellplatz	9Jl@J8
b:step	XF;H_D
b:sticker	>9gF9H
b:stijgt	CD4H>o
b:still	aMFQEJ
b:stitch	,=:E]T
b:stop	G<[f=?
b:stopp	.:V>;a
b:stoppen	FFFi@>
b:stopt	B:kM9;
b:stor	?JTLC]
b:storage	;BjCW=
b:store	DHZFaA
b:storniert	?G;<Ih
b:storten	pG?@?3
b:street	*ECFMh
b:strike	8F6JDt
b:string	8IWI^F
b:strom	;I<KAm
b:student	9:_A,[
b:study	KNeMD>
b:su	IQX=NO
b:sua	O:U39a
b:sube	A@FEGj
b:submit	<K@CcI
b:submitt	IH7C_L
b:subs	iDUC7<
b:subscription	HagJ,=
b:such	TK8I@]
b:suffit	EM9i=?
b:suite	5D5H?x
b:suivant	9^>IAR
b:suivante	FV8HVW
b:sul	8H=C<o
b:sulla	;^/:NZ
b:sum	iP=A/A
b:summary	8D5JJo
b:summe	W6HFFR
b:summer	NA2EaX
b:summon	=L9KdM
b:sun	8@3E]R
b:sunday	V7+PdG
b:suo	BJoCW6
b:supper	5G9INl
b:supplier	LK:F9a
b:supply	3D3I9x
b:support	AHeJ=B
b:sur	IXI;YL
b:surcharge	cF:I;F
b:sure	kJ@H4?
b:surgery	XI8I/b
b:survey	@J>IaT
b:sus	:B2ZdE
b:swap	SG8Ia?
b:sweep	8Ed?<M
b:swept	4H;LDs
b:swim	GMRI@W
b:swimm	@KHI7e
b:switch	"3PgOQ
b:sábado	<>8EaO
b:t	N9VX@M
b:ta	>WXFZ@
b:tab	iKCMA:
b:table	KG3C]Q
b:tablet	?GaL_7
b:tag	#^OQb?
b:tagen	TI5GBa
b:tagliando	PC9=b7
b:take	fR?8DI
b:taken	LaP><O
b:taking	^<7HaE
b:talk	1EOE9j
b:taller	WC3EUO
b:tank	ZDdEM6
b:tap	XI>KTL
b:tard	W>ITTG
b:tardar	]<4]G@
b:tarde	R7Na:?
b:tardi	RB<^AJ
b:tarif	NN;=8h
b:tarifa	BB5ECn
b:tariff	8>fG=C
b:tarihi	eD6G=A
b:tarjeta	DYZN0J
b:tarn	<IBMaI
b:tas	IOJOFa
b:tax	VDY:6O
b:taxi	PG[I8N
b:tb	>H]IIZ
b:te	ZE-JE[
b:tea	BG;GZW
b:teacher	6JHDSa
b:team	OCR@aC
b:teatro	JKFK=f
b:technician	=I>IRa
b:technicien	AC6EaN
b:tecnico	DC?CcD
b:tegen	iGQ:K=
b:teilbetrag	QJAF@R
b:teilen	W>LP[C
b:telefonata	AXXQA>
b:telefoontje	BH]^67
b:telephone	MC;C=_
b:tell	"L5bg:
b:teléfono	6CN[=O
b:tempo	eD2>;P
b:temporada	:ELF6b
b:temporary	3JaD8O
b:ten	Q>QTEO
b:tenancy	4CaE@R
b:tenant	8?<7b^
b:tenant's	;G]H?O
b:tengo	@HhB=<
b:tenth	f@8E9D
b:tenzij	TJ9gA7
b:term	S@d?1K
b:terme	<>tC92
b:termijn	U^A>6K
b:termin	j7=8KD
b:termina	G)l7K@
b:terminan	?UaGC=
b:terminat	2BsD59
b:terminate	=EkX;<
b:termine	X+gQD5
b:terrace	@H@LXR
b:terug	8[8=cE
b:teruggaaf	5HMNNm
b:tessera	=EfCBA
b:test	%>D>Sk
b:tetanu	AKXI=Z
b:text	/EP=aJ
b:thank	O>:I<b
b:that's	fOa9@.
b:their	IC,GaY
b:them	K7UQPG
b:then	I,ETV^
b:there	E=I@Bg
b:there's	EA;I<h
b:therefore	b:UHCD
b:these	[8cI@7
b:they	@>f?LB
b:they'll	7ELKn2
b:they're	dFTJ]4
b:thing	8[MFdA
b:think	:L=@p>
b:third	nD/ES4
b:thirty	]F_I:=
b:this	UXN>FO
b:those	f=M9CF
b:three	b2M</Q
b:through	D-mI7E
b:throw	?NFOLe
b:thru	17f>5J
b:thu	;E8C^U
b:thur	F>N@TS
b:thursday	Y:=Ta@
b:ti	LVK9c<
b:tick	[J8EaH
b:ticket	0;W4eJ
b:tien	6Z]W0@
b:tiendra	GF?K@f
b:tiene	[<HWIL
b:tient	=L=AAk
b:tier	?d:I:P
b:til	7JaKBT
b:tiling	O@:NLW
b:till	J<Z74W
b:time	fJ9L@J
b:timetable	8H4C=r
b:tip	?ISI>W
b:title	:K7I0z
b:titre	AELD=a
b:today	LEUC7Z
b:todo	RA7:7f
b:together	VTaL=:
b:told	8H4WMo
b:toll	;ZOCVP
b:tom	>IPJ8a
b:ton	7JBAPb
b:too	KB:HaL
b:took	3DZJ9e
b:top	LcB@/R
b:tope	g@8P;E
b:tot	99ZGQW
b:total	QOAA?W
b:tour	,E1E4z
b:tous	GJDLId
b:tout	0DgAX@
b:toute	NBG6.d
b:toward	0JXAdJ
b:town	NC6IAd
b:trade	AH]B:R
b:traer	aF@?_6
b:train	:CYA,]
b:tram	<JNJ;^
b:tran	;K@MGk
b:tranche	eA3A7F
b:transaction	DC:H9k
b:transfer	I:[DCX
b:transferencia	S11:9a
b:transferr	:?ANKi
b:travaux	UH?K@Y
b:travel	:Cg?JL
b:tre	U=h>M>
b:treasurer	^@JD2N
b:treat	1IJC<i
b:treatment	5AKB_R
b:tree	5@;HUb
b:tregear	@GKNHd
b:tres	S3E?WY
b:trial	U=QB8R
b:tried	=EKNJi
b:trimestre	L9K=SV
b:trip	8?^BBS
b:troi	HVU?@S
b:trotz	JMFMMc
b:truck	8J8I?m
b:trust	JJdL@G
b:truste	aMFM=N
b:try	b76F8O
b:ttc	;U=FI_
b:tu	<ai6H<
b:tue	:E9GaM
b:tues	fD5EWC
b:tuesday	I3CNaQ
b:tuition	rGEJ?5
b:tun	9bSQQ7
b:tuo	7RX@SJ
b:turn	Z<N^,G
b:turno	::JD6j
b:tussen	=C:J6s
b:tv	HJ:I>l
b:twee	iXIC=7
b:tweede	RT;D.a
b:twelve	>EaR@M
b:type	;@<JGm
b:tyre	>JMKB]
b:técnico	;C<Eh=
b:término	<Cx=6+
b:ue	=I_J?G
b:ufficio	9HUaZ<
b:uhr	7@K@@j
b:uit	47aSUF
b:uiterlijk	e+<[Z1
b:uiterste	a.9_4@
b:ultimo	^KM6-M
b:um	[D7gT%
b:un	TAFcGE
b:una	VNKd&A
b:under	WLSW,H
b:une	?YT:KV
b:unica	c=:G>P
b:union	CDTKHa
b:unit	<<a@IT
b:university	9GaK=K
b:unles	gM6zH"
b:unpaid	d31@5P
b:uns	=OVYa.
b:unser	:<P7La
b:unsere	5B5FNm
b:unserer	QJZ;9W
b:unterricht	^B<G^;
b:unterrichtsvertrag	<Cb<>N
b:untersuchung	=LEK@j
b:until	@>dDCX
b:updat	4CXA?a
b:update	H8)CRd
b:upi	HLAKCa
b:upload	1J4BwC
b:upon	[KYMJ?
b:upper	EIALAf
b:upto	cBaE65
b:ur	FAlA9C
b:us	K=J]]A
b:usage	ENALEa
b:usd	T>UE;R
b:use	>7p*JD
b:used	"@k>*a
b:using	8F_C;R
b:uso	9I]ADX
b:usted	k-6EKS
b:usual	c:@MFM
b:utrecht	FI:KBj
b:uur	BJaaX1
b:uw	);_FXX
b:v	F?;BW[
b:va	R5^LV<
b:vacacion	7CTF0b
b:vaccin	9FXK^K
b:vaccination	5CSDk<
b:valable	3?a:KN
b:vale	(A]5XL
b:valid	8AUADZ
b:valida	YXVB;A
b:validity	@>a?JC
b:validità	@GjFD;
b:validité	>GdE@B
b:valido	TCaB>B
b:valt	AEaGCL
b:valuation	:G=I_R
b:value	4=KC^]
b:valuta	5D@@Gq
b:van	BCY>P]
b:vanaf	1NI=Df
b:vast	:@QTWO
b:vat	P_5GDL
b:vehicle	;?gFMA
b:vence	cNY<1.
b:vencida	>CCNKe
b:vencimento	SW7BGL
b:vencimiento	]QY7Q+
b:vendredi	D=OWRJ
b:vente	KMJMFa
b:verbale	INFM8m
b:verfällt	2@sH<-
b:verlengd	C?CTBb
b:verliert	IJaLI=
b:verloopt	45^A3P
b:verlängert	;VMK8a
b:verrà	;gFEX8
b:vers	:=;ITa
b:versamento	??AJJd
b:versammlung	FNINIa
b:versare	aBCBBE
b:versato	W==<8[
b:versement	KJK=2^
b:verser	s=?B=2
b:versicherungsbeginn	JIEJBb
b:versicherungsteuer	@KMOOa
b:version	BAIF;e
b:versé	2Z8D@a
b:vertrag	H>PDHX
b:vertragsbeginn	DC7<Go
b:vertragsende	=:a^98
b:vervaldag	ea/:27
b:vervaldatum	UYQ=9<
b:vervallen	/;QE5Y
b:vervalt	P6qE73
b:verwacht	KMELBb
b:verwachten	c@IM^6
b:very	aF9Hb6
b:verzeker	N9JM>Z
b:verzonden	<D9I<r
b:vi	[B2C.g
b:viene	<RQ4cF
b:vier	MHS[F:
b:viern	cD4]T2
b:view	<KDKT_
b:vigencia	V?d@9C
b:vigente	CJaGDE
b:vigor	8@XF7X
b:vigore	FJ=I?j
b:vigueur	XEQF>T
b:village	6J[J^A
b:vindt	@a>JEK
b:virement	C1>=>k
b:visa	LL@=1d
b:visit	9=MAT_
b:visita	;?LBWW
b:visite	8E[<NL
b:vivienda	<FVHFT
b:void	5AhBNG
b:voldaan	18?GAs
b:voldoen	b?<D@G
b:volgende	HV6@QS
b:voluntario	e=7DCK
b:vom	>ECFDy
b:von	NFVD;Y
b:voorwaarden	EI<K=k
b:vor	Z@I@0W
b:voraussichtlich	7AaH<X
b:vorauszahlungen	y<FFE(
b:vorstand	CG<J[Q
b:vos	R]R9V@
b:vostro	;HcKCT
b:vote	%H<=oU
b:votre	>H_LOK
b:voucher	/H7GPp
b:vouloir	aMAGHD
b:vous	D:0LUc
b:voyage	>GcI:E
b:vrijdag	X7Y?d1
b:vto	Y9aLKA
b:vuole	QGSi70
b:válida	:D_@AI
b:válido	@L_?AM
b:véhicule	@MEDcE
b:vóór	V/DRc:
b:vôtre	AJfG@A
b:w	C@SEaF
b:wage	V15EUP
b:wait	WG<BGZ
b:walk	8HWG6_
b:wallet	a<EA>Y
b:want	d<@DY<
b:war	O@/CQa
b:ward	>H:L?m
b:warehouse	DKENFa
b:warranty	3AbB/K
b:wartung	;A]HRL
b:was	#D-FA~
b:wash	>IRK9b
b:wasser	X86G;^
b:waste	I>FJ@c
b:watch	1YP=5a
b:water	QPP@;V
b:wattle	DL;LBh
b:way	2a5<Ua
b:we	WW8P<Z
b:we'd	aG6UMJ
b:we'll	Sb->JO
b:we're	W>BAUS
b:we've	D8XIPQ
b:web	FG=Q^G
b:website	B?eES?
b:wed	T<.>_H
b:wedd	LD7FOa
b:wednesday	N?+I^Q
b:weekend	0G4>4w
b:weer	CCMSe:
b:wegen	?F@LFp
b:weight	<KFLCg
b:weiter	ObT7BC
b:wel	NB_Q,K
b:welcome	8J0FZ_
b:well	<XVGIQ
b:wenn	e<La8.
b:went	:<1J;t
b:werden	O],:+U
b:were	;E7H4y
b:wet	@I?K9n
b:weten	=GRVTA
b:what	Uo);^1
b:what's	fE=IQ:
b:when	yQ-<@<
b:where	;K_I9U
b:while	=LUJCV
b:whitlock	?GCNLi
b:whole	NHQU;Y
b:whose	pKDJA0
b:wi	FLALIb
b:wie	[RNWH>
b:wieder	9C5C]Q
b:wij	dK@MMD
b:wil	WI6a:F
b:will	=YS><a
b:wilt	ZLAAa;
b:wind	7IaF?L
b:window	NCRF8W
b:windscreen	SHiLA7
b:winter	S@8CPX
b:wiped	6BbL?G
b:wir	QhJEGD
b:wird	Mo98%P
b:wish	YL[ZK0
b:with	]KU>TB
b:withdraw	A91Fp=
b:withdrawal	fZ2B[2
b:withdrawn	??ZI;X
b:withhold	JMVK;Y
b:within	I@3?Oa
b:without	W93@fM
b:witnes	;L@MFl
b:wo	6E7=UY
b:woche	aI?IBJ
b:wochen	_GaV<(
b:woensdag	=HLaPL
b:won	AKGNGf
b:won't	G6S9(a
b:wordt	U]1V6T
b:work	0@_<@a
b:workshop	;J@K=i
b:would	d>=9LI
b:writ	4KCab5
b:write	-H8iY?
b:written	G=A_HT
b:wrong	1L9FoK
b:wrote	7I:LBv
b:wurde	0;H?4r
b:wyke	KJFMId
b:wäre	U<2D@f
b:x	8ATH:_
b:xx	SVDH@Q
b:ya	3=;Q@o
b:yard	>K9MRi
b:year	OHXM@P
b:year's	@JJBVX
b:yearly	JOMQ8X
b:yellow	:MaCYG
b:yes	<HP:Da
b:yet	>FQ[>S
b:york	gDNOL;
b:you	P@]GHV
b:you'd	]D3XJH
b:you'll	0?Z6,q
b:you're	]6[,]4
b:you've	TQ@I_I
b:your	CHlEML
b:yourself	]E:Ca6
b:yr	KNlBM4
b:za	@>4=ZU
b:zaal	GI=Ke?
b:zahlbar	cU-95F
b:zahlen	Z?>?=X
b:zahlung	V=7<9[
b:zahlungsziel	i.=B<=
b:zaragoza	EI?LGe
b:zaterdag	R?99f?
b:ze	Aa_X94
b:zeg	?I<g8N
b:zeggen	MG;_=I
b:zeitraum	Y>0GB_
b:zelf	_>U?e1
b:zero	ZJaMC;
b:zes	D@5H;n
b:ziehen	Mh@E=6
b:zijn	U:%X^H
b:zimmer	BMINHd
b:zinsen	9LHCHg
b:zit	=Dd6T@
b:zo	C?@<VV
b:zoal	7cbKB0
b:zona	?LFMGh
b:zondag	9DHbh,
b:zone	DF_D4T
b:zu	p@:C*N
b:zum	J8PIRW
b:zur	26V>WS
b:zurück	?LEH[Q
b:zusätzliche	CILNOa
b:zwar	P@La4N
b:zwei	k8E?2G
b:zwischen	GK>E>n
b:zähler	DJCLCh
b:zählerstand	FM<CaS
b:{x}	MFbCOM
b:¤	d];F<Q
b:ª	]52@SO
b:º	Va(Ca=
b:à	W?RT_:
b:ça	eTYCA6
b:è	OCa5aD
b:échue	O<GIH]
b:échéance	SYY:5<
b:écrivez	>JZYO8
b:édité	AGBMBk
b:élève	9IaH@a
b:émis	AKDNFi
b:émise	;IBLHj
b:énergie	GHCJFi
b:établi	DI@MIc
b:était	3F:DCp
b:été	86/Q;w
b:één	bEaLD7
b:être	BB>FgS
b:última	5AJ66j
b:último	VJ?Q.Y
b:über	9MY>3Y
b:übergabe	=H<K;k
b:überweisen	]8=95a
b:überweist	cLIEEE
b:überweisung	G>8<4h
b:überwiesen	9=BKJn
b:übrigen	6>D=[V
b:जन	BLKMKa
b:त	eGAID>
b:थ	eGAID>
b:द	ZE>G@L
b:म	BLKMKa
bb:# #	JDNL9b
bb:# %	I8Q>/c
bb:# .	YjIDQ4
bb:# :	TNsV;0
bb:# ;	GDVL@Y
bb:# a	R[X;+J
bb:# abc	:FaJCJ
bb:# al	*:"=nE
bb:# am	O;cAU<
bb:# and	XN?EJS
bb:# ante	hJ9I2@
bb:# are	TJgK@8
bb:# au	?I;JFj
bb:# avant	JH9hG:
bb:# b	"AeAa@
bb:# back	<H<A0p
bb:# becom	eMMOM;
bb:# before	aD'?WK
bb:# bill	5KaKLO
bb:# bis	2J4BEu
bb:# by	yL1K9:
bb:# c	2KEK?k
bb:# cad	DIKMNa
bb:# can	QMdKI6
bb:# card	>:UGJ[
bb:# cash	AGMNNc
bb:# charg	/6DKMt
bb:# come	W[7KJD
bb:# con	Y=8JFZ
bb:# credit	=IGNKi
bb:# dal	DKJOOb
bb:# das	GKgIJ;
bb:# date	>H5JAp
bb:# dated	4NMNMo
bb:# datum	BNLM>j
bb:# days	];ZIF?
bb:# de	MLCC<_
bb:# del	-CVXCa
bb:# delinquent	cGKOM=
bb:# di	8F>abC
bb:# dollar	iJ1F2N
bb:# du	EMFNMg
bb:# due	X;;HXM
bb:# días	<EqKG/
bb:# e	b(0CSL
bb:# el	HnMG5;
bb:# en	EAG64l
bb:# ends	AMhLK:
bb:# entro	}EDG?%
bb:# er	aP=GFI
bb:# eur	oW%A1=
bb:# euro	Sf(7%V
bb:# expir	9FaLKH
bb:# f	YHNG;O
bb:# first	8FJKJa
bb:# for	X=L@-W
bb:# from	V^J=;B
bb:# gb	?HaKBH
bb:# giorni	[@KGDN
bb:# goes	H^/JDW
bb:# h	REUF#Y
bb:# has	aI5G8P
bb:# hasta	XK9ZBL
bb:# hrs	6FaI]F
bb:# if	]H@T3P
bb:# il	;]PKTH
bb:# in	ET3GVZ
bb:# is	|GHE6/
bb:# issu	=LSMFa
bb:# ist	;LULf7
bb:# kg	VB:H@U
bb:# km	>MCLBk
bb:# kr	ZI<KAJ
bb:# ksh	jG=LK8
bb:# kwh	>IBMHe
bb:# kč	cGAJA@
bb:# l	NH>KB^
bb:# last	PG0HcG
bb:# le	;HGMHf
bb:# leav	_YZEH0
bb:# left	HGbL@A
bb:# lessen	?MHNHf
bb:# maanden	9QjG>7
bb:# mese	>6rDF3
bb:# mesi	?@V;?X
bb:# mo	@GALGi
bb:# mois	=Bc@X=
bb:# monate	?Fc^E-
bb:# month	?.nD7K
bb:# must	aH:V-M
bb:# nd	Oa@G=L
bb:# niet	[KE=JK
bb:# no	aF=;?Z
bb:# of	LUUE6Q
bb:# off	XE6IBW
bb:# on	_kADD=
bb:# op	N>4ADa
bb:# order	<LDOIi
bb:# p	FBcC<K
bb:# paid	@B2JFi
bb:# parte	=_BMJJ
bb:# payable	I??FF[
bb:# payment	s>MNK0
bb:# per	T2RIAV
bb:# pm	Q@NU[D
bb:# q	@NEOJf
bb:# r	<JTLJV
bb:# reach	<FTIDe
bb:# receiv	.HLMKv
bb:# reduc	aNOOOB
bb:# reward	=JdNN=
bb:# s	SA4EWT
bb:# sat	TGAN<W
bb:# scade	O9GMa9
bb:# scadenza	v-SLL)
bb:# scaduta	@JKONb
bb:# se	@cFG;P
bb:# shall	BBCIIe
bb:# should	@H=LX]
bb:# so	JaRE7I
bb:# st	VU9HaC
bb:# stand	NN7NDc
bb:# start	_IaNH=
bb:# tagen	WK5GDX
bb:# taken	1<^NLZ
bb:# te	YJII@O
bb:# th	IY)IF^
bb:# that	9FIMGn
bb:# the	X=OK]C
bb:# this	8JBMIh
bb:# through	aG3H>H
bb:# till	6H9MFo
bb:# to	sH"BDG
bb:# tot	KN@Y^A
bb:# uhr	:DND,j
bb:# uiterlijk	r;FID4
bb:# until	=G2MCo
bb:# up	lMALD5
bb:# uur	DMcaP3
bb:# van	INJOLa
bb:# vence	a<ONK@
bb:# vencimento	aHNOPD
bb:# vom	BMGNKi
bb:# vóór	E@ILG^
bb:# was	N8=LGa
bb:# week	MGNIaE
bb:# were	-IMMHt
bb:# which	IX=KAY
bb:# will	PPIF;U
bb:# wird	5YRFFL
bb:# within	ALAMBc
bb:# y	YXJF=J
bb:# year	"Ab@/S
bb:# your	?MdNMB
bb:# yr	57qH34
bb:# {x}	cIcC,8
bb:# ¤	^X6>7Q
bb:# ª	W8>GTP
bb:# º	Za-Ca6
bb:# à	>KeF>F
bb:% #	<NDOMj
bb:% by	hNMOL9
bb:% off	@F;JCl
bb:. bis	)C&Hah
bb:. by	YMBM_8
bb:. date	ALBNHh
bb:. on	SGdI;?
bb:. {x}	LEOJ<X
bb:. ¤	[a8HC@
bb:: #	SNWI1S
bb:: am	GLEJ:h
bb:: between	GKHNaC
bb:: bis	VKFD2a
bb:: dal	AH7I]Q
bb:: de	V[<@DS
bb:: del	U@HF6X
bb:: der	=BKB:f
bb:: desde	_H2IBR
bb:: die	UF_;X>
bb:: du	CF_J8I
bb:: due	nF>NW,
bb:: el	3h@G;O
bb:: from	@IaKCH
bb:: hasta	MF]X7D
bb:: il	FGaGl,
bb:: in	T?YJ;M
bb:: invoice	7MMNJj
bb:: it	COhNI8
bb:: la	WaLH7?
bb:: last	8HQJFg
bb:: le	RbSHX4
bb:: mr	GMFN<j
bb:: no	FJ9@3i
bb:: on	:G<NIp
bb:: r	oGJOJ3
bb:: saturday	5F>JR[
bb:: the	M^AB+W
bb:: thursday	<MBKXO
bb:: tuesday	bIDLJB
bb:: votre	DIRa>P
bb:: we	@WHH:b
bb:: you	iE[<.8
bb:: your	f:eCM.
bb:: {x}	J>gDMD
bb:: ¤	a?0F<Q
bb:: à	;K8VaM
bb:; #	]G[M=:
bb:; el	;c8I8P
bb:; it	NCE@Ca
bb:; the	Z;aD4F
bb:; we	O@8]9V
bb:; your	EJ>M]Q
bb:a #	XMbAT5
bb:a c	b@BMFB
bb:a card	lGEA9I
bb:a check	kI88+L
bb:a cheque	jGBF4C
bb:a copy	;MWKj5
bb:a fine	UOBI[?
bb:a head	cH>KJF
bb:a la	KNQR5Y
bb:a m	9G_E>M
bb:a member	TKaG>D
bb:a más	]<4]G@
bb:a new	I9_>4R
bb:a pagar	gBDDC<
bb:a payment	n=GKE8
bb:a place	KOMOHa
bb:a su	>aYIBD
bb:a tu	EY8KaN
bb:a week	bCILIC
bb:a {x}	aDJX=E
bb:a ¤	S:GJLa
bb:a été	?74A?v
bb:aan m	5HMNNm
bb:aanvullende verzeker	>>T:BY
bb:ab :	.i^H=7
bb:ab am	aLNMN:
bb:ab dem	>7-EA|
bb:ab {x}	Z?<H[P
bb:abbuchung :	ZY@JI9
bb:abc #	:FaJCJ
bb:ablauf :	AHkMH7
bb:able to	UL]D8F
bb:abo bis	MOh8KG
bb:abo läuft	MNcIM<
bb:abonada el	BHDNMe
bb:abonnement est	C@[;GY
bb:abonnement se	IKbBLA
bb:abono en	ACDMIh
bb:about our	BL?GbB
bb:about the	5KDKaW
bb:abre el	=EUJDT
bb:abrechnungszeitraum :	BM?MFi
bb:abrechnungszeitraum {x}	GMAKLb
bb:abzug bis	aMKJJB
bb:acaba el	U;s@3&
bb:accept it	VN9Hg9
bb:account #	4>JMMn
bb:account :	/>7JXl
bb:account and	9gBMKA
bb:account are	3JKK_S
bb:account before	TIA^6U
bb:account by	X7SM"X
bb:account ending	GM@NM_
bb:account for	Q?=J?a
bb:account no	?NIVJ_
bb:account number	cLKOJ?
bb:account on	ZU,P?M
bb:account to	aC=IBK
bb:ach deposit	7JOOPi
bb:actual read	JMHOIa
bb:addebitata il	ASCK@[
bb:addebito in	?TFLJS
bb:advance charge	DKNNNa
bb:af op	2Zk=->
bb:after the	KE?HWY
bb:again by	=JBMPd
bb:again from	IMIM>h
bb:again on	ZERG"S
bb:agreement come	LNhML:
bb:agreement dated	IM;JKl
bb:agreement sign	=K:LGl
bb:agreement you	2KWLFZ
bb:ahead of	aHBM@N
bb:aid certificate	KN@N[T
bb:al più	RB;^@K
bb:al {x}	?C5>:v
bb:alle ore	LMiLI7
bb:als u	QKZ_90
bb:also bis	^IaT?1
bb:alter saldo	@HKMKa
bb:am :	I<iI&C
bb:am mittwoch	>G;BNa
bb:am samstag	HKHLh;
bb:am {x}	bJ*@]I
bb:amount due	T?FIAT
bb:an der	HJEMJa
bb:an end	;IZICN
bb:ancora fino	=Ja?a?
bb:and #	5F5M>v
bb:and a	9J8HLj
bb:and come	ZIbL>D
bb:and content	EK6MHm
bb:and ending	?LjNL8
bb:and ends	GMaMJB
bb:and is	p>NJ[+
bb:and it	XJFJ:W
bb:and no	hLX>=0
bb:and on	eDQKG:
bb:and pay	_D;J<J
bb:and reopen	DMDNCi
bb:and return	?MX@MT
bb:and runs	JMnMK3
bb:and send	4L<Ju+
bb:and should	LK:K8h
bb:and the	T6bD^8
bb:and then	cLJOLF
bb:and we'll	Q9:MaK
bb:and will	%<Y>8i
bb:and you	[KSI7I
bb:and your	OY@ISU
bb:and ¤	cBTLJ:
bb:annual meet	:IFK(v
bb:annuelle :	?aIKaJ
bb:annulée le	BLCGIe
bb:another #	BKXH:a
bb:ante de	hCRd:)
bb:ante del	[/HTe2
bb:any branch	UL@JYG
bb:any day	LI8H1i
bb:any time	XH9aEL
bb:anzahlung #	OKIH@Y
bb:appear on	;LFL;k
bb:appli from	IL>OLf
bb:appli until	@MfKC@
bb:apply from	KLANHf
bb:appointment is	MMHNd;
bb:apr jun	kHHID6
bb:aprè le	>>iR4<
bb:are #	bMHNJA
bb:are back	BOLOGc
bb:are clos	;L<LFo
bb:are due	YD3JaA
bb:are in	?KKK2h
bb:are on	2KPI^L
bb:are those	JJ>MHa
bb:are to	@L?JRa
bb:are up	PLpNF1
bb:arriv on	5I9MJt
bb:arrive by	OD(<N^
bb:arrive à	<BaFBF
bb:art .	=EWDaC
bb:as a	BIsG['
bb:as at	8H3LGy
bb:as follow	5JJOMl
bb:as from	<>_KKG
bb:as of	+C>JH~
bb:as on	AK8NHl
bb:as you	TJ^F>D
bb:ask for	LG;E[P
bb:asked for	V@2E4Y
bb:asking for	DLJHAa
bb:at #	[AmCU/
bb:at :	INIOCd
bb:at any	YI6Ba@
bb:at least	>GUDLY
bb:at mine	?MHLdA
bb:at noon	]IYH3E
bb:at our	1LXEQ^
bb:at the	jSH:Q9
bb:at your	P@FF:a
bb:attendiamo il	hAIHJ8
bb:attiva dal	OMDNNa
bb:au plus	X?HUTE
bb:auction on	:MGODj
bb:auf den	8AcU6A
bb:auf ihr	3EABJm
bb:aura lieu	Bc@IQF
bb:aus :	7DAJLn
bb:aus den	LK6JJj
bb:ausgeführt am	ELDNKb
bb:australia day	DMEL=g
bb:auszug aus	ML;KJe
bb:automatically on	a9M;IQ
bb:autopay schedul	5o?GF5
bb:avant le	O3LU[B
bb:avez jusqu'au	[I7Ka/
bb:aviso de	@A4Y;a
bb:avviso del	FMFMKa
bb:away from	?CAMHk
bb:b #	OBZGg0
bb:b .	SHcK<@
bb:b f	3DDMFp
bb:baby is	6HCL2n
bb:back at	4IdDW>
bb:back by	=E%L^Z
bb:back for	OKaI8F
bb:back from	UN=JVK
bb:back in	YJMFb:
bb:back on	_<QDNC
bb:back the	EL5CeH
bb:back to	<F@AaV
bb:back with	LM9LaH
bb:balance #	H7WJDW
bb:balance as	?GFOOg
bb:balance at	<LHMKh
bb:balance by	_<KMJN
bb:balance due	k@GME5
bb:balance on	)U@MIe
bb:balance ¤	e=KNKB
bb:banco el	Rg9E>=
bb:bank account	3VSNTS
bb:bank holiday	aC=LEH
bb:bank on	^a4J?;
bb:bank transfer	FDEJAb
bb:bank will	s:9MI1
bb:bar erhalten	=MLNMe
bb:basta una	D=ZVCA
bb:be able	UL]D8F
bb:be added	EX9MEa
bb:be back	JG+ENf
bb:be bill	nN?MM/
bb:be cancell	?JkIM8
bb:be charg	Vs%ED4
bb:be clear	mLBJC4
bb:be clos	7FFLEb
bb:be collect	.U:J4b
bb:be credit	R@;LE^
bb:be debit	_T;LEB
bb:be finish	;KBL>f
bb:be given	gNGMD:
bb:be grateful	eMKLE9
bb:be hand	9F=EhT
bb:be held	:KHN^M
bb:be here	]LAM:T
bb:be in	Y?PO#[
bb:be lodg	ZA5Gb3
bb:be made	UD?DNS
bb:be mail	9L9C=q
bb:be off	5FUE9d
bb:be on	<38GlI
bb:be out	4HaIDS
bb:be paid	lE"I?M
bb:be post	FM=NGc
bb:be put	O@aH[A
bb:be ready	@H>NaP
bb:be receiv	eJ;BO>
bb:be releas	AJGOHc
bb:be renew	7C^?AS
bb:be replac	BNaJ;Q
bb:be return	;MDKaO
bb:be seen	VMEL?[
bb:be sent	EE?HWX
bb:be settl	dK5H7H
bb:be shut	?L:MIk
bb:be spent	4KiJ;?
bb:be taken	Jl4FMH
bb:be test	LNAOHc
bb:be there	RIEK;]
bb:be used	2FiC3J
bb:be with	GC&XJc
bb:because you	>G8NCm
bb:bedingungen stand	LL9GJg
bb:bedrag staat	8?KKKi
bb:bedrag uiterlijk	eKJID>
bb:bedrag van	[4LNNN
bb:bedrag vóór	eKKJ@>
bb:been on	KN;NHg
bb:been paid	NNXI_:
bb:been receiv	jNK^@1
bb:before i	fLKKJ:
bb:before it	9LGZ>d
bb:before the	kEFX"C
bb:before we	ZD<[LB
bb:before you	pI/I5;
bb:before your	gIGa83
bb:before {x}	TL<@GX
bb:befristet bis	=FW?6S
bb:began on	BI9JCl
bb:begin :	FJBK=h
bb:begin on	5DNHgD
bb:beginn balance	BLOOOa
bb:beginnt am	GKBKHb
bb:begint op	GB@H8k
bb:bei uns	ZHcF<=
bb:bei zahlung	fMGHD;
bb:beitrag #	3RJLMf
bb:beitrag für	3JJNKn
bb:beitragsrechnung zur	EKLLIb
bb:bescheid vom	LLIMJa
bb:betaald op	HC9JJc
bb:betalen op	oGKKO1
bb:betalen voor	?CGJEc
bb:betrag bis	aEGDCJ
bb:betrag dankend	E@KMLa
bb:betrag von	5kMNN@
bb:betrag wird	4[JMKO
bb:between {x}	=GMKUZ
bb:bezahlt am	9IEMMi
bb:bij de	YSb9R1
bb:bij ons	TKRS6T
bb:bill :	QX?MFK
bb:bill by	]LEH8K
bb:bill date	=CVFBa
bb:bill for	KNCMKa
bb:bill no	=NLNNf
bb:bill period	4DEHHl
bb:bill to	mL=LH5
bb:birth date	KNGNLa
bb:bis #	2H/B5{
bb:bis :	RCaU2B
bb:bis einschließlich	LGDaS9
bb:bis freitag	[LD_7C
bb:bis längsten	aB>BAN
bb:bis spätesten	IDRI?a
bb:bis {x}	NA/ZAa
bb:bitte bis	[?KVQ%
bb:bitte zahlen	hLKFA=
bb:bitte überweisen	jLGGB7
bb:bitten um	KIA=a@
bb:bloccato fino	AG9HCo
bb:blood test	GM>Mb?
bb:board meet	KMKN8i
bb:boiler man	;NIL[I
bb:book #	DMAO?p
bb:book :	BL=N;k
bb:book before	5L@J2v
bb:book by	"IfA9a
bb:book for	NC,JaN
bb:book on	pI6K75
bb:bought on	DFCOOd
bb:box #	0Ba?:T
bb:breakdown cover	:GNLLY
bb:brest le	JKBMFc
bb:bring a	MKCH;a
bb:bring it	=JFLW[
bb:bring this	ML<J9j
bb:buchen den	]PNNO=
bb:buchen ihn	8dMMNC
bb:buchen wir	XaBGH-
bb:bus pass	CLeMH<
bb:but only	AMcHY;
bb:by #	HBaW_5
bb:by :	d=JR8L
bb:by bank	AJGLDd
bb:by card	>;BKHl
bb:by close	[J5GFO
bb:by direct	.aEI;S
bb:by fri	XJ=WT8
bb:by our	bL=J@F
bb:by paying	tKDF=,
bb:by sat	mNII=4
bb:by the	X8UP@L
bb:by us	8?WC:a
bb:by you	vC7D,4
bb:by your	0GHNGt
bb:by {x}	QC"N@c
bb:c #	[>WG9G
bb:cad account	DIKMNa
bb:caduca :	@HiMI7
bb:caduca el	79^C=Q
bb:calendar year	_KCM>G
bb:call for	cZaC93
bb:call on	TC6HWX
bb:call us	NHSZW+
bb:came on	BMGOKe
bb:can ask	:NAH^O
bb:can be	9>Z;=a
bb:can do	2I6@Nd
bb:can hold	eK:H7P
bb:can you	ZL[;S,
bb:can't be	:HsL:/
bb:cancel by	<I9^a0
bb:cancel your	=IFHL]
bb:cancele ante	FN@cGC
bb:cancell on	<HKBMd
bb:cancellation until	BG<3aQ
bb:car park	JL@M5j
bb:card #	XH/LI]
bb:card again	d48KHP
bb:card by	Y2"<HZ
bb:card in	48HIJj
bb:card on	bF+CDR
bb:card payment	MbALH>
bb:card valid	JIiLI6
bb:card you	;DRK]L
bb:cargo a	:]?FIQ
bb:carri on	[FEC6X
bb:carte de	BAdI9Z
bb:carte le	C[?JLL
bb:cash or	oIIMI1
bb:ce lo	=FQKYH
bb:ce montant	^TJKL?
bb:cease on	@G_LGF
bb:cease to	;IuL=+
bb:cerrado el	JJELDb
bb:certificate is	GMaK>I
bb:certificate valid	NOnOM2
bb:cette somme	a>>C?N
bb:change on	@KGM<h
bb:change your	7FaCd0
bb:charg for	<KGLLf
bb:charg from	HBIKNe
bb:charg on	Pg9CF8
bb:charg to	G_0HJL
bb:charg {x}	@EXHJR
bb:charge :	a<6H?T
bb:charge for	^C9I@P
bb:charge of	9=:D@q
bb:charge {x}	3A?MKt
bb:che il	GG@K?e
bb:che la	CB4Hm8
bb:check by	rL>@:/
bb:check date	8K@NCq
bb:check in	VI3KZI
bb:check on	bH9MFG
bb:check out	,ANK9a
bb:check up	8I8LOg
bb:check will	9KCFEj
bb:check ¤	?KKOOd
bb:chez vous	CF4DaW
bb:chf #	d?>BKJ
bb:chiuso il	DKCKFc
bb:chèque n	<NOPPe
bb:chèque à	hKE@>=
bb:cierra el	4<eB9K
bb:cierra por	HF:H:p
bb:clas :	:H4JWV
bb:class start	IMFOHc
bb:classe de	BJAONc
bb:clear by	|J;F4*
bb:clear it	WOEMX:
bb:clear on	<JENFm
bb:clos :	9H=N<o
bb:clos balance	;EELLk
bb:clos for	KI1H/q
bb:clos from	@M=MFs
bb:clos on	6:nCED
bb:clos to	YL+K;f
bb:clos {x}	DM1L<w
bb:close of	ZEWC7D
bb:close on	:E[Xa:
bb:coach leav	;ICK[S
bb:collect :	=@CM7s
bb:collect by	>PFL_J
bb:collect from	E7<LBh
bb:collect on	Fl>K9?
bb:collect the	^EILY?
bb:collect this	5jLMI4
bb:collect your	7=ALa_
bb:collect ¤	IbAMLB
bb:come and	4HTKBd
bb:come back	XJPL:N
bb:come by	dI==.Y
bb:come down	YK7KDT
bb:come in	bH9[4G
bb:come off	LXoA66
bb:come on	"7,Da^
bb:come out	YQ3J:Q
bb:come to	?D^ERJ
bb:coming up	iDYK>6
bb:commande du	LMHNJa
bb:commenc on	=IILI^
bb:commenc {x}	AMkNM6
bb:commence on	:L8GGo
bb:como muy	N:Q[:F
bb:compte le	WN:A>S
bb:compter du	=AMF<i
bb:con efecto	JH6HIk
bb:con fecha	<H1^8h
bb:con la	=@QP1j
bb:con tarjeta	E<BLKd
bb:con vencimiento	S@RKJP
bb:concert is	;LIMWS
bb:conclud on	<IkJC9
bb:confirm that	>MBMDd
bb:confirm your	>L<MJd
bb:constaté le	<MLMBj
bb:conto il	DmEJG2
bb:contract eindigt	NMdKN:
bb:contract ends	MMQ@LS
bb:contract is	DNaMLE
bb:contract loopt	NOhNN9
bb:contract period	MNaMMB
bb:contract runs	MNAKJb
bb:contract with	<KM>H[
bb:contrato de	FKeJI?
bb:contrato vence	NNbMO?
bb:contratto scade	NMaLKC
bb:corso :	BIDL=i
bb:corso dal	LLdML>
bb:cosa importo	ZbGEF2
bb:could start	?KNOFf
bb:could you	oK=B;>
bb:council on	DL@OLb
bb:coupée le	JIINGb
bb:cour jusqu'au	LMdHK<
bb:court jusqu'au	BIl@8=
bb:court on	6I5KaS
bb:cover ends	DIbLK@
bb:cover from	FK6LIn
bb:cover start	LMANJb
bb:cover will	>LUILQ
bb:cover you	CN?JGd
bb:credit card	YG:MHS
bb:credit on	;GCNKk
bb:credit to	YD;K:W
bb:crown court	DN8M[L
bb:cs #	CMHMJa
bb:cuenta de	;dCC?S
bb:cumple el	JGjHK7
bb:cuota #	gT=KH9
bb:current account	G@JMKb
bb:current month	AHEMMe
bb:cut off	mG<I=9
bb:cv ketel	@KUHBa
bb:d #	;FaIGK
bb:d o	EL6MIn
bb:d'ici au	b7NUO7
bb:d'ici le	a:3UIH
bb:da pagare	lHJGF9
bb:da {x}	?F:E8r
bb:dagteken :	CKDNGf
bb:dal {x}	6@^=FN
bb:dan moet	ANCW0[
bb:dance school	ILEKGb
bb:dankend erhalten	E@HMLa
bb:dans votre	ACGHGg
bb:das geld	lO/+?F
bb:das jahr	i=EHK<
bb:dat het	cAA<BF
bb:dat kan	=D[Z4K
bb:dat uiterlijk	5J=aAU
bb:data :	Y9;J<T
bb:data de	EFDNLg
bb:data di	.Y[EBN
bb:date amount	X:IIHK
bb:date and	JOJOBd
bb:date d'expiration	>I^JJG
bb:date de	3CTKBh
bb:date description	<CKLLk
bb:date detail	@IJNLe
bb:date du	7XTDDN
bb:date due	[=7DSE
bb:date for	p@PI_"
bb:date gros	9MMNMi
bb:date is	0EOa6V
bb:date limite	[>VXA3
bb:date of	:ETHHb
bb:date s	6H_JBI
bb:date transaction	?JMMKc
bb:date tuition	aMONKB
bb:date with	hMENJ9
bb:date without	bMGMFA
bb:date {x}	gBXH?8
bb:dated :	;JBLCp
bb:dated as	JMBMLa
bb:datum :	8G6H*~
bb:datum bedrag	3CONMn
bb:datum splatnosti	dF>D;A
bb:day :	"ELC)o
bb:day before	^[:G:L
bb:day for	a?NBa3
bb:day is	LFaELE
bb:day of	0?Z@1Y
bb:day on	0MP_UH
bb:day to	QD5[k%
bb:day with	9JVH7Z
bb:days :	bA2K@K
bb:days after	AKBC:f
bb:days ahead	aIDKBH
bb:days and	;I]NXH
bb:days before	A_RV;K
bb:days of	DFLH6d
bb:days so	[L8K?S
bb:days that	EJaCRH
bb:dd :	SGDM?_
bb:de #	Y8d82K
bb:de app	GM@Y:]
bb:de baja	7EdV3E
bb:de cargo	aNAJ>H
bb:de compra	GJBMFh
bb:de contrato	GKDIEa
bb:de eerste	X_E@LC
bb:de emisión	CLIMGg
bb:de facturación	AM<H^O
bb:de février	GLUL;V
bb:de garantie	HMdMK=
bb:de invierno	AN<I?g
bb:de la	5<G>Im
bb:de laatste	QXcHB9
bb:de las	@IQ_U@
bb:de location	MNgNM:
bb:de nacht	LLGMDa
bb:de nota	J_HM?G
bb:de nous	OIO_N1
bb:de pago	SI9CDS
bb:de premie	V[9EBL
bb:de printemp	EI@D@l
bb:de que	_J;]F>
bb:de su	Ch=X9L
bb:de validité	CJhIG7
bb:de vencimiento	RDdK?5
bb:de verser	cKFIG?
bb:de votre	Mg@aZ)
bb:de week	GLFL=h
bb:de ¤	k0U@7>
bb:deadline :	OC@<e7
bb:deal on	>J?NLd
bb:dear mr	rEFIB/
bb:debit :	7PJLA[
bb:debit on	[Q:H8F
bb:debit order	Kj=KD3
bb:decorrenza :	LLDNFe
bb:deduct from	VlFNI1
bb:deduction date	sGHMH.
bb:del #	LDG=bF
bb:del periodo	:KdICF
bb:del {x}	N?^GLH
bb:delinquent after	k>3GD>
bb:delinquent if	fMJLK7
bb:deliver on	GNIOf<
bb:delivery on	DMBMEe
bb:den betrag	KeHFF@
bb:den ferien	DJ=IHd
bb:den vertrag	:G<SZa
bb:deposit date	5JBNJo
bb:deposit of	]H?L9M
bb:deposit on	9HCOMi
bb:deposit receiv	:MONNg
bb:deposit ¤	^DKK?F
bb:depui le	.D4F9~
bb:der am	;HGMIh
bb:der betrag	aa=C?<
bb:der vertrag	GK]:DO
bb:dernier jour	MDJW8U
bb:derrama #	_b5LE1
bb:derrama para	dINKK=
bb:derzeit bis	MOjJL6
bb:des {x}	HMJNIc
bb:description charg	BELLMa
bb:description charge	FJLONa
bb:desde el	PN6O9b
bb:desde las	JN,MHv
bb:detail amount	AKNNMb
bb:di #	LZ?59_
bb:di pagamento	iDFKG8
bb:di scadenza	4YeKL5
bb:di via	KITL?Y
bb:di ¤	LC=L>f
bb:die #	Ga[?@C
bb:die erste	Ja;I9a
bb:die nächste	:VZJQF
bb:die übrigen	GLFJaB
bb:dies on	SChG<8
bb:direct debit	"a2?La
bb:disappear on	:@^J]=
bb:disdetta del	MMa=HP
bb:disdetta entro	FKBd<B
bb:disregard the	@MJOIa
bb:do it	:J9S_Q
bb:do not	EM;aNM
bb:do so	_JZJU+
bb:dob :	=J<KCm
bb:doc no	>MJNMd
bb:doit nous	SG8]IH
bb:done by	@M2EaS
bb:done on	0EgJ;D
bb:door on	FF@NLf
bb:door open	COKOKc
bb:down for	aHEHV>
bb:down on	4EYKGa
bb:draft on	8aGNNV
bb:draw is	:JEN=l
bb:draw of	DMIONb
bb:drei teilen	NF@HJY
bb:drop in	RMHM0k
bb:drop it	XK8JXJ
bb:drop off	NBaD:L
bb:dt .	a>9J=N
bb:du #	3K@MDw
bb:du lundi	IKBHAj
bb:du {x}	HFVI@Y
bb:due :	W>c;a)
bb:due after	fI<MLH
bb:due around	?I:L7j
bb:due back	7F9Hj=
bb:due before	EIaG/S
bb:due by	MXcCAE
bb:due date	m69FI@
bb:due dt	a>CJ7H
bb:due for	2:d>@P
bb:due in	<:8CJk
bb:due on	_6%GRS
bb:due to	";VC8v
bb:due {x}	.9=HZl
bb:due ¤	kMLON5
bb:dura hasta	CM]E@M
bb:dès le	=@WD;Z
bb:día :	:?SBQR
bb:día de	Z9SF.U
bb:dû le	N>JME]
bb:e #	kE5F2F
bb:e .	U[XFD7
bb:e f	JGWL>T
bb:e il	OE?LEa
bb:e la	>79GVd
bb:e mail	6AURSZ
bb:e termijn	O=FMHU
bb:each month	8f=LIR
bb:each on	a9MOMC
bb:each payable	dMOOO=
bb:each to	^JFJ>L
bb:early bird	;K@MAm
bb:early on	=LCNMc
bb:ee ee	DKFI>d
bb:een jaar	DYHYY6
bb:effect from	8C[DFP
bb:effect on	9KZLER
bb:effective :	DM<MFl
bb:effective date	_K'JHR
bb:effective {x}	JKuLK+
bb:ein jahr	FNUZK@
bb:eindigt op	?@aEDO
bb:einer frist	AJj6F;
bb:einlösbar bis	8Aa>7M
bb:einzahlung bis	hLJKI7
bb:el #	kABKF<
bb:el ascensor	cGHJHB
bb:el banco	Ah>HG?
bb:el contrato	;Bi;9@
bb:el día	MQUX9I
bb:el importe	RaHC=L
bb:el mart	TE5ARZ
bb:el pasado	?A<MGl
bb:el primer	@_<ICS
bb:el próximo	A_VWL7
bb:el seguro	6AKJGj
bb:el viern	dD6_V+
bb:el {x}	FYH>gB
bb:emessa il	HJINId
bb:emisión :	CLBMFj
bb:empiezan el	GG?JOZ
bb:en #	-DSA@n
bb:en congé	BL5=<j
bb:en cour	EBk?9?
bb:en cuenta	OY<H^@
bb:en dat	:@SBF^
bb:en de	QD@F=c
bb:en dos	WZDJ8M
bb:en is	JGFN@e
bb:en la	VQ"ag8
bb:en ligne	a@AFVI
bb:en met	UCaWI:
bb:en op	>AZHYD
bb:en recepción	FI7Vh7
bb:en service	LN@NGd
bb:en su	aI?CVB
bb:en troi	K7MLM[
bb:en tu	?gDIH9
bb:en vigor	8@XF7X
bb:encaissé le	9JMONh
bb:end :	7JBFIc
bb:end date	=GfCF>
bb:end of	c<_W9/
bb:end {x}	BM;ILf
bb:ende :	9F*K:v
bb:ended on	9E/GBs
bb:endet am	1<U_8H
bb:endet mit	DEXI[-
bb:ends :	D?UF>Q
bb:ends and	CObGFD
bb:ends at	>M^L@G
bb:ends on	&BkP1D
bb:entitl to	:L7MGl
bb:entre el	[;;K>Y
bb:entre le	=9<FX[
bb:entro :	<H]RR0
bb:entro il	_"DQY?
bb:entro {x}	XU.SPL
bb:envelope by	gLHKP7
bb:er ist	YDAD>a
bb:er op	]B>C?P
bb:erlischt am	@Fi^A.
bb:es am	TD=G;b
bb:es el	^ABSc9
bb:es nicht	@NE[N^
bb:est en	HKEF?d
bb:est entièrement	JKEMDc
bb:est valable	JMsJB/
bb:est à	aAOCa3
bb:estará en	FL7K@m
bb:et le	W]OET:
bb:eur fällig	^>CNHI
bb:euro è	g=EMF@
bb:exam :	FMFMaB
bb:exigible le	n?=I@5
bb:exp .	<@MFBX
bb:expect it	CMDG>b
bb:expect to	,I5E2z
bb:expir :	YBaC<=
bb:expir at	;NgNNA
bb:expir on	)@aF=P
bb:expiration :	;AsJA,
bb:expiration date	6CNFCY
bb:expire le	<A^H.J
bb:expire on	3BBIeQ
bb:expiry :	?HRHBT
bb:expiry date	-BlFCC
bb:expiry of	EKsMM-
bb:f #	UG@LFR
bb:factura #	;GKNJo
bb:factura del	;HBD^K
bb:facturación :	DN@NKf
bb:facture #	9KHKHi
bb:facture du	CJKNKg
bb:facture n	CMGONf
bb:factuur #	KFFKJa
bb:faire parvenir	eKKGB?
bb:fait le	AHZK@P
bb:fait à	FG5H9o
bb:fall due	wAJE60
bb:fall on	^@*G>L
bb:fase #	DLBNEk
bb:fattura #	@DFLHg
bb:fecha :	)B<H6~
bb:fecha de	CRL>OT
bb:fecha del	GNCIDg
bb:fecha límite	Y;T]?B
bb:fecha tope	g@8P;E
bb:fee for	>LDLFd
bb:fee letter	@LNONc
bb:fee period	=HEMMh
bb:fees are	aJCMHG
bb:fees for	cL@MKB
bb:fell due	>G<K>i
bb:fermé du	MM=NKj
bb:fermé le	KJALDi
bb:fermée le	JIINGc
bb:fibre #	?KMNHe
bb:file :	=EFMLb
bb:fill in	DNGLd=
bb:fin de	/@r@:8
bb:fin du	aISHDE
bb:fin le	6@V;<V
bb:final balance	Y^GNI8
bb:final bill	6KLLGi
bb:final date	tHCND,
bb:final day	FFVJ;S
bb:final instalment	KB@LK_
bb:finaliza el	DGfFH:
bb:findet am	JJIM2k
bb:fine if	hMHLF9
bb:fine of	fJCL>@
bb:finisce il	F?kIB7
bb:finish by	6G&G0z
bb:finish on	A>vC=5
bb:finit le	IEgBC<
bb:fino a	UDO[6H
bb:fino al	M4TOES
bb:first aid	9CaK:L
bb:first day	E@'FLl
bb:first half	Q=MNCT
bb:first instalment	Q]NMN8
bb:first lesson	==?GkD
bb:first of	gR@LGA
bb:first on	Hd9JAN
bb:first one	fZBM>:
bb:first payment	R*@JD[
bb:first quarter	V<HLKP
bb:first time	ST<LJR
bb:first ¤	e6DNKI
bb:fissata per	AAFEaJ
bb:fixed for	@L2M[Y
bb:fixed until	<MVKFQ
bb:flat #	>JQL>Y
bb:fois .	K7MLM[
bb:fois le	CeXKB;
bb:follow by	;L@J:i
bb:for #	F8VKFX
bb:for :	+DVIhA
bb:for a	8DKP[V
bb:for all	>]ZI_6
bb:for another	:L]I8R
bb:for anyone	>MDMAi
bb:for by	FNCK;a
bb:for free	=FhLU4
bb:for good	bFLKFB
bb:for it	gZ)?%I
bb:for jury	MOFOaB
bb:for new	?@1LGr
bb:for one	:JMLH[
bb:for our	:L^L?U
bb:for payment	i<AJ==
bb:for renewal	=?a>BP
bb:for service	6KiM<=
bb:for the	]Q4EGZ
bb:for three	FObMI@
bb:for twelve	IJELIa
bb:for two	:ET[DN
bb:for which	aLZ]G7
bb:for you	Q>_@m-
bb:for your	^7UEBF
bb:for {x}	XC*JQS
bb:for ¤	M=8P6_
bb:force since	MN@OMb
bb:form #	UK@I5U
bb:form back	BNKYa2
bb:form by	TH<UNI
bb:form of	CHFNGg
bb:form to	@NKGTS
bb:forward to	RMGJa@
bb:fr .	La:K>G
bb:frai de	8KMNHj
bb:free cancellation	BG;3aR
bb:free entry	8EQL=Z
bb:free for	EK6N6p
bb:free of	FH_IX?
bb:free trial	GIbMKA
bb:free until	]F3JSN
bb:fri #	COKNBd
bb:friday {x}	=L@MHj
bb:frist von	AJj6F;
bb:from #	)B0Ha^
bb:from :	EM:NJh
bb:from monday	?KAMHk
bb:from sunday	=KKLHh
bb:from the	=PJAlC
bb:from us	NFN9.^
bb:from you	p6M^N&
bb:from your	fa=@66
bb:from {x}	EDpEE;
bb:from ¤	EKMOLa
bb:full amount	mMFKI5
bb:full by	aK>IAH
bb:fund by	SMCE7[
bb:further to	=E=LFk
bb:fv #	:HbKGC
bb:fällig :	T-aHT2
bb:fällig am	r"RBT2
bb:fällig betrag	%yMNN>
bb:fällig werden	Q]8E70
bb:fälligkeit betrag	r'JKJ<
bb:fälligkeit grundsteuer	hDLKK9
bb:fälligkeit {x}	bIKNL?
bb:fälligkeitstag :	U>>G?U
bb:für #	X8VU_8
bb:für das	^LOZ<7
bb:für den	)VRJ7g
bb:für die	'?SA1r
bb:für ihre	aLYHF<
bb:für januar	N^NON>
bb:g #	<I^KIJ
bb:gas used	KO=ON_
bb:gate on	@L?NDk
bb:gave on	INELCf
bb:geb .	BE>LEv
bb:geben sie	<IR[R;
bb:geht am	<=eEJM
bb:geht bis	>HXa0C
bb:gekauft am	?G<MCl
bb:geldig t	GKK?IY
bb:geldig tot	FIQE=Z
bb:geldig van	MKbKLA
bb:general meet	@LEMQX
bb:gesendet :	HI>H;k
bb:gesloten op	CH:I8n
bb:get it	UJ5?VR
bb:get the	aJ]L7>
bb:get your	BK9GhB
bb:get ¤	kNMMD6
bb:gibt es	9H;DS_
bb:gift card	3?:KDv
bb:gift of	@ZTNMK
bb:gilt bis	8Ga97P
bb:give you	gJNA8E
bb:go back	2J:M:t
bb:go on	O_JE6I
bb:go out	GWPL=W
bb:go to	T?8@M[
bb:go up	585HEu
bb:goes back	5E>LEp
bb:goes off	2j5IEL
bb:goes on	3CNJ<a
bb:goes out	Zb'JAD
bb:goes to	KJaKLJ
bb:goes up	6A=LBo
bb:going to	U<MJCV
bb:good after	:LaZ=I
bb:good for	9LgLCD
bb:good on	bELJBC
bb:good through	0@[DDP
bb:good till	@M@LId
bb:good to	9HOKCY
bb:good until	+GWD7U
bb:got it	]M<E;S
bb:got your	.FGNFq
bb:graag uiterlijk	aMGF@G
bb:grant on	KK;NMf
bb:grant to	^MZLM<
bb:grateful to	bNKLF=
bb:ground rent	cIDNI@
bb:grundabgabenbescheid #	cGEMJB
bb:guarantee on	CKlMJ8
bb:gültig ab	JH0KHn
bb:gültig bis	AI_@9J
bb:h #	aISJ6K
bb:h del	@NaKDC
bb:haben bis	aK?@>X
bb:haben sie	@I?J>i
bb:haben wir	S9U:UO
bb:had your	YI=JAP
bb:half on	_]FND=
bb:half price	8K9KCl
bb:half term	NH3E1h
bb:half year	aFPF>C
bb:half yearly	8AILFq
bb:half ¤	YYJLE>
bb:hall on	?MDNaR
bb:hand by	LKVaT6
bb:hand in	CKaBe:
bb:hand it	=I<H:m
bb:hand on	]M@K<N
bb:hand out	QF6HDd
bb:hand over	SG>I?Z
bb:hanno tempo	/L:GFm
bb:has been	ZF@UVL
bb:has not	LLAE6^
bb:has to	]BMS@H
bb:has until	(M0?aa
bb:hasta :	:M]@9M
bb:hasta el	R,JWQM
bb:hasta las	CMoKF4
bb:hat am	BHCLEb
bb:have a	AM>[YI
bb:have been	=JSA?a
bb:have it	IG2VP_
bb:have not	BK[G>[
bb:have paid	?MDMMf
bb:have the	DBK/Cf
bb:have this	nMKJ6>
bb:have to	NDT3e<
bb:have until	pG6aE8
bb:have your	bEU[N0
bb:health form	CMHIj4
bb:hear on	LMBM?_
bb:held on	=LHN5p
bb:held until	d?(F=L
bb:hemo recibido	HJGMJa
bb:here by	rK8D/:
bb:here on	EK>NbJ
bb:het bedrag	e97;9L
bb:het eerst	<f?GCF
bb:het nieuwe	?gBJC@
bb:het ons	CHaPG:
bb:het uiterlijk	C@<]^5
bb:hij is	CIEI?h
bb:him by	=HDEXa
bb:history :	@K=M^J
bb:hogar #	@JBNNh
bb:hold it	[G9INS
bb:hold on	?JXH>Z
bb:hold the	dOJOM>
bb:hold until	4J_D5O
bb:holiday :	GKaLHJ
bb:home on	bJ4KXC
bb:hope to	XK@J8V
bb:hp #	JK;LMb
bb:höhe von	a@CMJE
bb:i #	GFbJM<
bb:i e	Va[HE0
bb:i have	lLJI;@
bb:i lavori	CJEEHd
bb:i will	YG6LGN
bb:i'm away	DLAKFf
bb:if it	RJCQ8]
bb:if not	MHY8FQ
bb:if paid	[F>GBL
bb:if this	YJS>NI
bb:if we	]FY+]<
bb:if you	2ABE>x
bb:if you'd	[J@Lb4
bb:if your	7MC[B^
bb:if ¤	ZB8@>U
bb:ignore the	5KELDm
bb:ihnen bis	LJ?>7c
bb:ihr abo	LNl<H<
bb:ihr konto	:FDKLg
bb:ihr personalauswei	ILaKH?
bb:ihr vertrag	JI5?Gn
bb:ihre kündigung	?J5a<[
bb:ihre zahlung	TF?CAW
bb:ihrem konto	XXDJJ9
bb:il bonifico	^H>@>P
bb:il contratto	EGZ7@S
bb:il est	DJ[E?P
bb:il prossimo	bU7G4I
bb:il saldo	k@=BC7
bb:il suo	T@^@BJ
bb:il tecnico	FCCGe?
bb:il tuo	CFcMBB
bb:il {x}	]<RF-U
bb:immer zum	f?>IHA
bb:importe ante	[LHD>M
bb:in #	caE?R=
bb:in :	DLIO>k
bb:in a	eLCI3P
bb:in advance	aF@KEH
bb:in and	UNCKZ<
bb:in any	3L;GLi
bb:in at	YH<I_?
bb:in balance	BJKNLb
bb:in before	aMJLZ9
bb:in by	iE"KZ5
bb:in conto	9aHJ?M
bb:in corso	79u>:4
bb:in data	AE?KEm
bb:in de	:P,EKc
bb:in der	1C^?JY
bb:in drei	NF@HJY
bb:in for	WI:K>a
bb:in force	3CbA2M
bb:in full	VA5E<a
bb:in my	XMZZQ3
bb:in on	Z<0G(]
bb:in one	lE@LB8
bb:in op	G>4CWc
bb:in our	aH8a.M
bb:in studio	?=IRa:
bb:in the	TA6DeO
bb:in three	;8AKKn
bb:in twee	bMMOL>
bb:in vigore	GLAJCf
bb:in writ	9L7]e*
bb:in your	#EPOPi
bb:includ in	M>=LJ[
bb:inicia el	B9]I@K
bb:inicio :	KJFK9i
bb:inspection :	LNCOIc
bb:inspection due	<BlDB.
bb:installment due	4GNNIl
bb:installment of	gIDNOA
bb:installment ¤	gJKOM<
bb:instalment :	cANOO?
bb:instalment are	eIJNF?
bb:instalment of	X>DJJO
bb:instead of	LG5J=i
bb:insurance :	GNaJFD
bb:insurance is	>JZK[E
bb:insurance you	HMjOM8
bb:interest paid	<NANMi
bb:interest rate	2DTNM]
bb:into a	aIRIJ=
bb:into the	XF7IDT
bb:into your	(;FJC}
bb:inv #	?NKOLf
bb:invoice #	4HJLEs
bb:invoice date	HIAJId
bb:invoice of	BNOOOa
bb:is being	5KEH@e
bb:is book	&E@JX_
bb:is by	QJ3De?
bb:is clos	+J(J3~
bb:is coming	>HXMSX
bb:is dated	8J]JFP
bb:is effective	;KCOIi
bb:is er	CIENDg
bb:is fixed	FN=N_I
bb:is free	=H<L:l
bb:is gesloten	LL?MDg
bb:is good	/EkI;C
bb:is grant	:MhLH;
bb:is held	aH/K=L
bb:is in	9APT7b
bb:is left	aZTMF0
bb:is made	WK7LI_
bb:is need	XF-IWX
bb:is no	7JKIC^
bb:is not	3EXBD[
bb:is now	aIAJWE
bb:is on	%N,@iV
bb:is only	<K[F:K
bb:is op	8-;<ac
bb:is open	QJ6JXW
bb:is over	"aeF9H
bb:is paid	mJaIE.
bb:is payable	^@9LBK
bb:is receiv	LK=IJ[
bb:is register	LOcMH>
bb:is requir	;IUJCa
bb:is shut	;N1M>r
bb:is still	OL?MJY
bb:is terminat	EMaWJ:
bb:is to	vE4F/7
bb:is until	WNQ_:9
bb:is up	"<wD.=
bb:is valid	5JUH?U
bb:is want	bLINKA
bb:is your	GEqF3=
bb:is ¤	KS<LFW
bb:issu :	GM@MIk
bb:issu by	DI^G:M
bb:issu on	HL2NKp
bb:issu {x}	CLFLIa
bb:issue :	6LILJi
bb:issue date	)FHJDx
bb:issue of	?GQJHU
bb:ist ab	GG=K4q
bb:ist am	Y7%6aP
bb:ist bis	.FK8o=
bb:ist der	PF?]+a
bb:ist die	dH@MA@
bb:ist fällig	_?aL88
bb:ist mit	CJdABC
bb:ist vom	MOENEc
bb:it :	[NaME0
bb:it arriv	gNFHK5
bb:it at	cJ]K:;
bb:it back	GIa<NN
bb:it before	R@L8DZ
bb:it by	UB8JUU
bb:it can	6NkH:A
bb:it come	DLfMJ>
bb:it ends	=Iu:B1
bb:it from	W;5D9]
bb:it has	JKaD1P
bb:it is	X>c^B0
bb:it must	LM8J[S
bb:it no	aL99^7
bb:it off	fFYEV-
bb:it open	?NWMFU
bb:it out	TH1DTU
bb:it reach	mNHF;9
bb:it runs	?JoGJ3
bb:it should	RMCK;^
bb:it stop	6L_ELL
bb:it to	V<I9WL
bb:it until	QDBAgE
bb:it up	iIIV:;
bb:it was	5aDL@_
bb:it will	-?KF7c
bb:it'll be	%a5HWX
bb:its door	=I;LAo
bb:its end	FLnLL4
bb:its mot	NOcON=
bb:jaar en	LJlJH3
bb:jaar tot	LM_E?I
bb:je #	aRLNN>
bb:junta extraordinaria	?KDMHf
bb:junta ordinaria	IHFKo1
bb:jury service	?L[Ma=
bb:jusqu'au :	BIaaB6
bb:jusqu'au {x}	KM5XaE
bb:just after	SO?JJP
bb:k #	^G:MKM
bb:kan tot	?I)ZaH
bb:kan weer	MM:^<a
bb:keep it	HB_J^6
bb:keep the	^JSI<M
bb:keep your	tJ3K:0
bb:keer ¤	a[FJK8
bb:keys on	CHdK8D
bb:klasse #	9I9K_R
bb:know by	/HSVa0
bb:kommt am	8N8AVS
bb:komt op	^E<Ia8
bb:konto ab	>aOOOE
bb:kr by	fMELF;
bb:ksh #	gF<J8A
bb:kun je	HHEGa?
bb:kundennummer #	CKFNMf
bb:kunt u	GM1=Qa
bb:können sie	3KYJ]/
bb:kündigen sie	8N8n>=
bb:kündigung muss	EN=k:<
bb:kündigung möglich	KMIaF@
bb:kündigung spätesten	GLBaLB
bb:kündigung vom	NND@Lb
bb:l #	IG<NLm
bb:la app	WH5cQ.
bb:la cuenta	Y_FH6E
bb:la cuota	__<G?>
bb:la date	7F[CGS
bb:la disdetta	DI<eEA
bb:la facciamo	JHFLFa
bb:la factura	?FLKLh
bb:la facture	FLDLKe
bb:la junta	5?4FcR
bb:la ley	FH8F?m
bb:la mairie	aIGH9W
bb:la mitad	_]@H@6
bb:la piscina	IKEKCb
bb:la polizza	@;HD9c
bb:la preghiamo	fIFD<=
bb:la prossima	<ZAGZI
bb:la prova	AFcKHB
bb:la próxima	9[?GQL
bb:la période	GJcIHB
bb:la semana	GIAJ>e
bb:la sua	0C]9NR
bb:laat het	?IVXK9
bb:laatste dag	9Ib<9L
bb:laatste op	H9M[XB
bb:lady day	RM;KFY
bb:lang op	CHHF8i
bb:laps on	3AMD@]
bb:lapse on	7HPIFZ
bb:las #	;KjH<>
bb:las clas	FG:JZQ
bb:las obra	FF@J9i
bb:last #	FL@KC_
bb:last date	kB@Gj"
bb:last day	K=UMZE
bb:last done	GJ>KAf
bb:last instalment	1AFLIq
bb:last on	^M?MFD
bb:last one	M8^E@P
bb:last payment	@?DJFe
bb:last service	@MDJFd
bb:last until	,HnH8?
bb:late fee	6IJMKk
bb:late on	XL?L@T
bb:later than	]CIRY=
bb:latest by	aLR@U/
bb:laufzeit bis	FIa9?K
bb:le :	L@ZV0K
bb:le contrat	CIm<B9
bb:le mardi	DE=HbE
bb:le montant	aVGAF>
bb:le vendredi	OG3HVY
bb:le virement	;>FGHj
bb:le {x}	]OQTd0
bb:lease ends	MNnMK3
bb:lease expir	NOgON9
bb:lease is	1aJKFM
bb:lease on	:LCF^V
bb:lease term	=KOILY
bb:leav the	'VV9<_
bb:leav us	9F?FDj
bb:leav your	vV3EF,
bb:leave begin	HJCKFc
bb:leave your	La;CGG
bb:left the	8IgC8M
bb:lesson on	bLDLCC
bb:let me	CM<Il4
bb:let the	KJZ:_<
bb:let us	aHRYK+
bb:let you	6J]A0Z
bb:letter of	:GCJBr
bb:letzter tag	6FKX6Z
bb:ley #	BG4EBq
bb:licence for	AKCLHb
bb:licence is	JNbNL=
bb:licence was	MN?NOa
bb:lieu le	?d9FYD
bb:like to	^K=Y[8
bb:limite de	_CE_G6
bb:line rental	>DJLHa
bb:list for	7K8GKc
bb:livré le	IJBMEf
bb:llega hasta	MNaKJ>
bb:lo dica	9GKTVG
bb:loan was	JNBOLb
bb:lock in	9H_M@R
bb:lodg by	HKALh5
bb:lodg with	GE>INa
bb:loi du	JLDMHc
bb:longer be	?LSMGR
bb:look again	>LJLaP
bb:look at	+H9FZl
bb:look for	LFDK:a
bb:look forward	SNGJa?
bb:look out	ID;J5e
bb:loonstrook periode	NOBNNa
bb:loopt af	E0fHBE
bb:loopt t	AGT9DS
bb:loopt tot	UGY9?K
bb:los #	]<^:9M
bb:los días	aD:IHT
bb:lot #	8K>MIl
bb:läuft am	D>ZBBM
bb:läuft bis	GKP>FY
bb:límite de	O?Z@EP
bb:m #	aB[JD?
bb:m .	J:[B;U
bb:maak het	lF>D<7
bb:made by	ELINbH
bb:mahnung vom	FLLNKa
bb:mail by	:J<>Bl
bb:mail date	HJ<IFh
bb:mail to	IOAMDf
bb:mail you	5LFLDl
bb:make it	OG@CUS
bb:make payment	aNMOMB
bb:make your	8K:Iae
bb:matur on	6EgE=A
bb:maturity date	.EiF>=
bb:me before	ZMB^9B
bb:me by	lJ6KCB
bb:me have	KNIIa5
bb:me know	=N>JdH
bb:me li	dHCCX3
bb:me lo	jCQP72
bb:meet :	9HDHGd
bb:meet is	<JHMcB
bb:meet on	VF=JSN
bb:melden sie	>KD:l8
bb:member #	CI:LMj
bb:membership runs	NNdIN;
bb:membership will	JEc?LI
bb:membership year	HMnIJ3
bb:merci de	[I4Wd/
bb:mese y	GCgHI<
bb:mesi prima	AI[[89
bb:meter read	:B>FLe
bb:mi #	VMGM>X
bb:mid term	IO8NGm
bb:midnight on	OF]F?J
bb:minimum term	8JsKJ/
bb:minut of	DJGM?d
bb:mir bis	cJ7S9D
bb:mise en	9H>KCq
bb:mit dem	GDUI@Z
bb:mit der	UXMGg3
bb:mit einer	AJj6F;
bb:mo {x}	DLDK?g
bb:moet uiterlijk	QJH<b9
bb:moet uw	ANCW0[
bb:mois avant	IIj2F@
bb:money by	bI6:1Q
bb:money in	mNIJ<3
bb:money is	aKCM@E
bb:money on	eF?M<A
bb:month :	1GRIIf
bb:month and	GMmLL3
bb:month before	MMSV>=
bb:month commenc	6FQJHZ
bb:month ending	>FaKHD
bb:month of	@KVGGU
bb:month start	a^ENH;
bb:month to	>KLJI[
bb:month until	;@KKBe
bb:mot due	<GmI69
bb:mot runs	LNlOL4
bb:motor insurance	LJ<EDg
bb:move in	[I@M@Q
bb:move to	RL:I,m
bb:moved out	DMSG?W
bb:moved to	>@9GaV
bb:muss bis	UI9Xa.
bb:must be	]CX?]1
bb:must end	>K:DJh
bb:must have	JHfaD"
bb:must reach	GF([NX
bb:must receive	eMJSH:
bb:must tell	>M8TQY
bb:muy tarde	N:Q[:F
bb:más tardar	]<4]G@
bb:möglich bis	:G7aR^
bb:müssen sie	UJbC<:
bb:n #	QA?C<e
bb:n .	;BQMJg
bb:n a	eI<KG@
bb:nach den	DJ=IHd
bb:nacht van	LLGMDa
bb:name :	@L?N?n
bb:namur le	JKBNHc
bb:nata il	EFBHCe
bb:nato il	GIGKBe
bb:nd half	_XKMG/
bb:nd payment	KaOOO6
bb:need before	DIRC:[
bb:need by	N?^4[&
bb:need it	gK8V,K
bb:need not	/M=LGr
bb:need the	gJ[b0-
bb:need to	?C]IXO
bb:need your	FI7Nm5
bb:net #	^E?HDF
bb:new amount	<;KNMh
bb:new one	aF:HTL
bb:new plan	<jBMK7
bb:new price	RbaK?-
bb:new rate	5S;NLc
bb:new tariff	GG>NKd
bb:new year	FI4K^M
bb:next bill	L0^H>K
bb:next check	'=kE%X
bb:next inspection	5<d?KF
bb:next meet	0ECIEd
bb:next meter	DHIN:c
bb:next on	_XDND;
bb:next payment	BI;HAd
bb:next read	JI>MXQ
bb:next schedul	?>DL<i
bb:next service	69VGUI
bb:next statement	C9GN>j
bb:nicht bis	nC4Z@&
bb:nicht kündigen	DJiBC>
bb:niet op	CH@F@i
bb:niet vóór	]I4[L?
bb:night of	=M<K;n
bb:no .	5BM?[a
bb:no good	:LPWWJ
bb:no later	]CFUV?
bb:no lesson	<MHMCi
bb:no longer	:IdIDD
bb:no school	CLAH7j
bb:no se	I?=>dQ
bb:noch bis	,Ca2FT
bb:nog tot	@GQUEV
bb:non oltre	aEJTAB
bb:noon on	aDaUS0
bb:nos bureaux	ILCKDe
bb:nos rappel	KMKNIa
bb:not after	hKEGL0
bb:not be	5GbA4W
bb:not later	RFS8VG
bb:not paid	sM5IG3
bb:not reach	ULDD8S
bb:noth is	CE3L>j
bb:noth to	6JINJk
bb:notice :	=FX<bA
bb:notice by	FNFe==
bb:notice date	ELDDHi
bb:notice issu	FMLJKa
bb:notice of	FJCCKf
bb:notice to	7JOf8G
bb:notre technicien	HL?KTW
bb:nous au	8M5fP9
bb:nous avant	8K5]U7
bb:nous faire	aLLGFC
bb:nous le	AHbLU8
bb:nous parvenir	II:ZNO
bb:nous vous	Y]9@7U
bb:nr .	;BaLBM
bb:number #	ZKPL:K
bb:number :	.L8M@t
bb:number by	QK=Ea>
bb:number on	JH@MS]
bb:numero del	GISH@W
bb:nur bis	>GF9WX
bb:nur noch	@La?;M
bb:ny #	gDNOL;
bb:nächste abbuchung	@dQIG:
bb:né le	IHEIGe
bb:née le	GIELFf
bb:o b	FM6MIm
bb:o por	OFVa?6
bb:of #	TZ@B@R
bb:of account	DIDHJd
bb:of assessment	GMGMLa
bb:of birth	KMINMc
bb:of busines	TFPF@N
bb:of charge	;AWGXJ
bb:of chf	dMOOO=
bb:of cover	;HYJIN
bb:of each	;e=LIO
bb:of expiry	9IdII@
bb:of grace	lG@AH0
bb:of hire	AMaNDE
bb:of issue	^H=IHN
bb:of it	SKWJ^9
bb:of its	HObNO>
bb:of our	7K9HdO
bb:of payment	Z7HKHL
bb:of r	Na@LFM
bb:of registration	BM9NMk
bb:of term	XIbIM:
bb:of the	:=aQXO
bb:of these	P9bLK<
bb:of this	L>RH?W
bb:of which	BHlNJ4
bb:of work	EM6OKl
bb:of your	aYFKT9
bb:of {x}	XFBJ=Z
bb:off for	aK=MFN
bb:off from	BL7LHm
bb:off if	@KILGc
bb:off in	GNDa@L
bb:off on	M[g;-<
bb:off the	3Ee<]F
bb:off to	HK<H9b
bb:off your	kdFC@.
bb:offic are	CNFNJc
bb:office :	RJFM=a
bb:office by	CIS_a1
bb:office clos	[H4D*[
bb:office hour	ANLOKd
bb:office is	[M3H9_
bb:office on	7HDMBq
bb:office until	aM[H/E
bb:offre valable	KL?KHb
bb:oggetto :	EKHK?c
bb:ohne abzug	iEDHD8
bb:on :	,8ACOc
bb:on account	l:INN:
bb:on all	CI7L>k
bb:on file	GUIG@Z
bb:on friday	THmH:9
bb:on from	ALDNLh
bb:on it	aL[L5J
bb:on its	FJMONa
bb:on monday	GZ2DMZ
bb:on our	UGYG;H
bb:on sale	?J:I>k
bb:on sat	KK=KaD
bb:on saturday	LSSHl1
bb:on sunday	^D=J]B
bb:on the	O@Z=VF
bb:on this	8IeJBD
bb:on thur	7KDL8u
bb:on thursday	UESDf6
bb:on to	2HODXU
bb:on tuesday	X=2FaC
bb:on until	8JNJA^
bb:on vous	C@AFVa
bb:on wednesday	JA5Er@
bb:on your	>]cBRE
bb:on {x}	OB7PU^
bb:one by	^KGE>U
bb:one go	iF?LA;
bb:one on	P^=NGI
bb:one with	dF?M_7
bb:one year	;KNHD[
bb:online by	^G?ATG
bb:online from	BLJN?j
bb:only until	>LbGAK
bb:ons kantoor	LH@IBf
bb:ontvangen op	9GGFJj
bb:onze monteur	JJJLdA
bb:op :	1=VGe>
bb:op de	]]YGN9
bb:op donderdag	FECGbC
bb:op maandag	AD8YRU
bb:op onze	mACC<:
bb:op vrijdag	V>^DKE
bb:op zaterdag	9EDGaL
bb:open again	FOKOFd
bb:open balance	7JJMJm
bb:open for	0LOL6m
bb:open from	XL9HaB
bb:open on	/I3J%~
bb:open to	eK5MDJ
bb:open until	aLOGZ@
bb:open {x}	<N=N^P
bb:opzeggen kan	FHHi/7
bb:or about	@IBM?j
bb:or after	*X/GAr
bb:or before	e@P[N2
bb:or by	]MGI9O
bb:or just	SO?JJP
bb:or transfer	sGKLG1
bb:order before	4H9F<m
bb:order by	4CMEKd
bb:order date	;bFMHB
bb:order of	CMJNHd
bb:order plac	>GALTX
bb:order until	BLcK9A
bb:ore #	2A__1E
bb:other amount	aMONKB
bb:other ¤	bAMOKE
bb:our account	mHDDB9
bb:our client	eKAIB@
bb:our hand	XLHZ<G
bb:our office	;KZ<M[
bb:our reminder	=NJNJe
bb:our term	VK<LIX
bb:our van	<NJN?m
bb:our warehouse	FMIOJb
bb:out :	@HjL9:
bb:out at	.FJNGl
bb:out by	3QaEZK
bb:out for	F<5I1k
bb:out in	8E;J_[
bb:out of	TU9Bj?
bb:out on	S1QE7Y
bb:out to	8EOI<h
bb:out {x}	RI5NGb
bb:ouvert le	MLEMDa
bb:over #	3JXKZQ
bb:over on	-4_F9Y
bb:over the	MLDJ?^
bb:over vóór	PF;D>a
bb:owe ¤	<HNNNe
bb:p #	:H5L_U
bb:pagabile fino	kJ:BB5
bb:pagar ante	bIGLJE
bb:pagare entro	bEFGDK
bb:pagato il	:D?MLj
bb:page #	*H9LKz
bb:pago :	YS>FFK
bb:pago de	k@MOK8
bb:paid at	lNEMJ6
bb:paid by	LD0IAf
bb:paid for	TKaJBA
bb:paid in	]K>KHL
bb:paid no	hNKJJ?
bb:paid not	aODONC
bb:paid on	[D(GAV
bb:paid out	7L7NJp
bb:paid plan	WH6FKX
bb:paid to	=GWIBU
bb:paid until	gMYIJ*
bb:paid up	VLwCB#
bb:paid with	4E@NJp
bb:paid within	mMFMF4
bb:paid you	KK8AAe
bb:paid ¤	7JCNLl
bb:papier :	GC;M?m
bb:para el	Z1)LMX
bb:parcela :	aHNOPD
bb:parent even	2KCI*|
bb:part and	>LUMHS
bb:part eur	kMNOK6
bb:part of	U>SI>P
bb:part until	jEcIE-
bb:parte il	5RVG>[
bb:partir du	9P-EBv
bb:party on	cKEMCG
bb:parvenir pour	YIJL<S
bb:pas de	?J:F@n
bb:pass is	FNeLJ>
bb:pass on	BNEONe
bb:passport expir	IM4LBl
bb:passé le	9ARF7a
bb:past due	fK@NL@
bb:patient :	>KFMHg
bb:patiënt :	JNGOJa
bb:pay :	nIDNM3
bb:pay at	sNNMH0
bb:pay before	WF?C@P
bb:pay by	rZBD62
bb:pay date	0D@JIt
bb:pay in	oEDLF4
bb:pay it	O?HL@]
bb:pay me	bOOOO?
bb:pay no	lNLEJ4
bb:pay noth	1MFNLp
bb:pay on	^XHJD@
bb:pay online	tIII?-
bb:pay period	?L=LMp
bb:pay the	[A>G=O
bb:pay until	1K[MHf
bb:pay within	BKJNJa
bb:pay without	iMFJF8
bb:pay you	"IJMH~
bb:pay your	iA=K<>
bb:pay ¤	~?HLL'
bb:payable au	dLEDHK
bb:payable by	F^=C?W
bb:payable on	h:=HF@
bb:payable to	%C?H;~
bb:payer pour	W@GJDP
bb:paying the	ZG=I>M
bb:payment #	_5GMJG
bb:payment :	Ya>I@?
bb:payment by	jDEF?A
bb:payment date	@AHMMe
bb:payment due	W?>G8U
bb:payment is	8a8KCd
bb:payment must	NGB2+b
bb:payment of	._>F?j
bb:payment on	F_<GIO
bb:payment plan	YC8@EP
bb:payment receiv	+FNLMt
bb:payment to	1FGJCr
bb:payment will	?TUMIW
bb:payment ¤	GhINN>
bb:paypal on	L?HOMZ
bb:per il	xI>U40
bb:per la	>;3^bA
bb:per person	ELMNBf
bb:period :	7HLF?c
bb:period end	>M:MOh
bb:period ending	O9KEHa
bb:period of	ZDfEG7
bb:period {x}	3HdEHJ
bb:periode #	MOBNNa
bb:periode :	KN<NGi
bb:periode {x}	EK)JIz
bb:periodo :	;LMKB_
bb:periodo de	>LYMEP
bb:periodo voluntario	aB8GFL
bb:periodo {x}	=E+KH{
bb:permit for	JNaMIB
bb:phone by	QMEH:a
bb:photo of	9N?Km6
bb:piano lesson	VG<J>T
bb:pick up	:Z)EbV
bb:più tardi	RB<^AJ
bb:plac on	>LDN<m
bb:place at	CNFOCh
bb:place de	@GdG?K
bb:place on	3H?NAu
bb:plan :	Fg_DE;
bb:plan by	aE4ZZ/
bb:plan renew	8:B_B_
bb:plan runs	NOaMN?
bb:plan {x}	2H2IKv
bb:plann for	Gc:B*R
bb:plazo de	q@8HA;
bb:please by	MMJc><
bb:please do	_N<GIA
bb:please remit	dMLNLB
bb:please return	LNB_O9
bb:please send	aHCGAT
bb:please settle	bNJKAG
bb:please tell	FMM<e@
bb:pls pay	fNLON=
bb:plus tard	X?ITTE
bb:po box	:FTGEW
bb:policy effective	HN5LMm
bb:policy expiry	KNaOO@
bb:policy hp	JK;LMb
bb:policy period	DFjCF;
bb:policy renew	?BJJMa
bb:policy will	CG<FKj
bb:polizza scade	EHjMC:
bb:poll day	BMFL?e
bb:pool is	NODOJa
bb:por el	=e?Ga>
bb:por escrito	FI8XVM
bb:por la	;F@VDa
bb:por obra	JMALHf
bb:portal by	9IWTTG
bb:post by	KK<F<a
bb:post on	FLENJe
bb:post to	BLEOEc
bb:pour la	DDZG:Z
bb:pour le	x*"Dd*
bb:pour les	8L@ETY
bb:pour toute	8I5=4o
bb:preghiamo di	jHEB7<
bb:preisgarantie bis	EJ^C:H
bb:premis on	8KjB>=
bb:premium of	aVALH=
bb:premium ¤	dDBNLB
bb:prend fin	?EhGB@
bb:prepar :	HNDNIa
bb:present cover	LNeOO:
bb:previou balance	:IOOOh
bb:price held	=JCMJc
bb:price is	b[3LBK
bb:price until	8JRLE]
bb:price ¤	AIHNOa
bb:prima del	OGNL3_
bb:prima rata	K>JLLZ
bb:print on	cLIMD?
bb:prochain prélèvement	aUFLA7
bb:promoción válida	KM<MMe
bb:proof of	:L8?o3
bb:prot .	FLDOLf
bb:prova di	AFcKHB
bb:provvedere entro	_L@?=P
bb:prélevé le	>gGKM9
bb:prélevé sur	IeNNN;
bb:prélèvement :	[GEJ<W
bb:prélèvement le	RX=AEL
bb:prévenez nous	?MBO[?
bb:prévu le	V9KMLa
bb:próximo recibo	@lBHE4
bb:période :	JK?NLj
bb:période du	HM?NNf
bb:période facturée	MNGNLa
bb:période {x}	INCONb
bb:q #	BNFNJd
bb:quarter due	mJNNI3
bb:que el	>C]DPK
bb:que lo	SJEaFH
bb:que se	48]A:b
bb:r #	Y[6B-Q
bb:r ¤	aHNOPD
bb:rabi #	;BVFaA
bb:rappel des	KMKNIa
bb:rata #	TT<GCO
bb:rata entro	bJKKBB
bb:rata fr	OaEMH2
bb:rate #	p6EHI6
bb:rate of	:IUNM[
bb:rate on	3QhMJ=
bb:re :	;KCLCj
bb:reach the	KHN^U<
bb:reach us	aE0DWJ
bb:reach you	%J.=1~
bb:reach your	6;EKBo
bb:read :	_FJM?K
bb:read by	BO@<h=
bb:read date	DNHOLd
bb:read on	>LCO@k
bb:receipt #	HNMODe
bb:receipt for	;LHNMi
bb:receiv :	?JLLId
bb:receiv by	aH;Vc*
bb:receiv it	BNKI>b
bb:receiv on	;KC]FY
bb:receiv with	5MMNKk
bb:receiv ¤	:HOOOf
bb:receive it	^J@>Y<
bb:recepción o	aKCaH?
bb:rechnung #	8QILJh
bb:rechnungsdatum :	BIFKFf
bb:rechnungszeitraum :	GMJMJa
bb:recibido su	DJHMKa
bb:recibimo su	@F?VIb
bb:recibo de	I:FKGg
bb:record date	<MENGh
bb:ref :	=I:JEn
bb:refund to	=MBMKe
bb:refusée le	FCFKJa
bb:register on	HL<N=k
bb:registration expir	@JUJNO
bb:registrato il	DEEKAg
bb:releas on	FJ>MI_
bb:relevé de	<=<@Qe
bb:relevé du	NIGOJb
bb:remain balance	cMJON<
bb:reminder :	>KJNHf
bb:remit by	eLKMJ>
bb:ren #	8GXHDP
bb:rendez vous	8IGIK]
bb:rendre le	7G9Go3
bb:renew automatically	><HWF_
bb:renew by	S;g)/D
bb:renew for	LN?YH[
bb:renew on	MX4/;d
bb:renew your	<GTJ>[
bb:renewal date	7Xf7E:
bb:renewal on	;CQCFW
bb:renouvelle le	IJc@L?
bb:renovación :	?aIU;@
bb:rent account	GEELHc
bb:rent due	GEIN?a
bb:rent is	Z_:H?D
bb:reopen on	?K@L?k
bb:replac the	CL>LHh
bb:reply by	<DMLCa
bb:reply to	>M9AAg
bb:report on	CMFO>j
bb:reprend le	@BMLBe
bb:reprise des	:JCK]M
bb:request to	_M<WJB
bb:requir by	UEcF;2
bb:requir to	:K^:5Y
bb:resta chiuso	LMILGa
bb:retir on	FL:NCg
bb:return by	ANHMf=
bb:return for	>L=KVa
bb:return submitt	JMJM<d
bb:return the	=M[?PP
bb:return this	[G4aHN
bb:return to	:M?BcP
bb:reward expir	=JdNN=
bb:reçu le	7C^CGS
bb:rhône énergie	GIFKGh
bb:right to	8KAG^R
bb:rijbewij is	OOhNL7
bb:rilasciato il	IK>LCh
bb:ring us	8NF7n6
bb:road is	<KFKAd
bb:road tax	JKhK?<
bb:roll over	?H-JIu
bb:room #	+H9CfW
bb:round on	GH=HVV
bb:rs #	O7?D3^
bb:rs .	uA9IT-
bb:rt #	3HGLGm
bb:run of	6KKNLh
bb:run out	aJhM;/
bb:runs from	BF9KEp
bb:runs out	N@~EB(
bb:runs to	/>CB6f
bb:runs until	?IQ>6Y
bb:runs {x}	BK5MIm
bb:régler avant	fIBDAA
bb:régler pour	UFLKZ<
bb:réglé par	>OFKMW
bb:réglée le	@:LLKe
bb:résiliation avant	EK@bG=
bb:s :	9I[KCL
bb:s ¤	l?4HE:
bb:s'achève le	FFsDA-
bb:s'arrête le	GIcJD>
bb:salary on	RT;NJO
bb:saldare entro	kLHFF<
bb:sale el	E7<HW]
bb:salt road	HNJNEd
bb:sans frai	:K9Qf9
bb:sat {x}	AL>MaL
bb:saving account	Y]>MI>
bb:saving on	AFHLFc
bb:scad .	]T<ML;
bb:scade il	>]a;b"
bb:scadenza :	Z6[@=@
bb:scaduta il	4=BLGr
bb:scadute il	;EENLh
bb:schedul for	OTAI=S
bb:schedul read	BEGMGa
bb:schedule of	dCJMJ?
bb:school office	jOHIE4
bb:schrijven dit	TUNNO=
bb:schrijven we	<f3:<K
bb:se acaba	_CYJD5
bb:se cargará	^MAF?I
bb:se ha	CK<JGg
bb:se il	k?8@B>
bb:se la	:9<_aJ
bb:se le	4c<IET
bb:se non	RFQaA3
bb:se renouvelle	IJc@L?
bb:se termine	=?h?>G
bb:se tiendra	GF?K@f
bb:season #	DNAMDg
bb:season on	;LHAAa
bb:season ticket	FK^D6N
bb:second half	hEHJE:
bb:second payment	bFNOM@
bb:seconda rata	H=HLK_
bb:secretary by	LNEU]5
bb:see it	MKAL@^
bb:see the	RJFM_@
bb:see you	BINL.i
bb:seit dem	IL@MGd
bb:send a	ML^F]3
bb:send back	BOELh7
bb:send by	NJ@I0a
bb:send it	SES;;[
bb:send the	_LILX5
bb:send us	UI6V_1
bb:send your	8FFJ?m
bb:sent :	MLGI5i
bb:sent out	MMCOIa
bb:sera coupée	GKCNDe
bb:sera prélevé	EjFLL3
bb:sera prélevée	>kHMK5
bb:sera résilié	FHcDFC
bb:server #	CILNOa
bb:servic on	>M@OGg
bb:service :	<KPI;Z
bb:service charge	b7,F<T
bb:service date	-EeA8F
bb:service due	:C]JRD
bb:service from	JN:OLm
bb:service on	MKLL:a
bb:service period	KN8MKk
bb:será el	8JNCEa
bb:session #	8G<Hg?
bb:session :	FKEL0k
bb:session from	IOIOKa
bb:session {x}	aK<O?S
bb:set for	bH?JSC
bb:set up	a>7C7Y
bb:settl at	aM?LBH
bb:settl by	mJBG:4
bb:settle by	bJ@F;I
bb:settle it	gNFD@>
bb:settle up	fNBKC=
bb:settlement date	gFGMK:
bb:shall be	;aRC9[
bb:shall commence	DM:HKj
bb:shop by	ZJcC=,
bb:should arrive	OF=J9a
bb:should be	UEF>JU
bb:should have	8LDL<l
bb:should reach	-L:;aa
bb:shown are	9G;KGh
bb:shut to	HNAOHe
bb:si no	bC<[a*
bb:si vous	RD9[;T
bb:si è	=J<H][
bb:sie #	jKHIM7
bb:sie am	VB.@Ed
bb:sie bis	@AMZRL
bb:sie bitte	@IPaN8
bb:sie den	_D2Me5
bb:sie die	XK>Y:M
bb:sie haben	XE5Z3Q
bb:sie mir	aMBUL?
bb:sie sich	0Z56_W
bb:sie so	BHLMNb
bb:sie uns	8AROb5
bb:sig ra	HKDJEb
bb:sign before	DN?ISZ
bb:sign by	7LBGV[
bb:sign for	BINL:b
bb:sign on	SH9JB^
bb:sign up	:ILA0k
bb:signé le	AEOL>a
bb:since {x}	INbMMA
bb:sind bis	SG8>bB
bb:six month	9F4CeL
bb:slip by	8M;]]7
bb:small busines	DLMOLa
bb:so aus	BHLMNb
bb:so by	BI1QaJ
bb:so on	MWaLB<
bb:so the	RHMC>S
bb:so we	aJ]II<
bb:so you	XKUJ=J
bb:so your	:BS>@_
bb:soit jusqu'au	cJTC85
bb:son terme	FJjJH7
bb:sort it	gLDH<E
bb:souscrit le	LK=JJf
bb:spend it	3IcCKI
bb:spend ¤	=LDNDh
bb:splatnosti :	YHAG@M
bb:spring term	ZJ=KJP
bb:spätesten am	a;.eK=
bb:st of	jJKON8
bb:staat het	eIDJD@
bb:start :	DI>K:n
bb:start again	V:=K2Z
bb:start date	:JLKAa
bb:start of	bH.JGS
bb:start on	FXGJ1a
bb:start {x}	JKnLA6
bb:statement clos	GKBNLf
bb:statement date	0IGKBt
bb:statement for	BN>NLd
bb:statement is	CLHOHb
bb:statement period	KN=LMg
bb:statement will	DF?NIk
bb:statement {x}	HMFMGg
bb:stay up	DM4MDm
bb:still be	8KU>QO
bb:still unpaid	jJFMH4
bb:stop it	YN@a5;
bb:stop on	L:k)2@
bb:stop work	;Eb?BE
bb:street on	JLHOFb
bb:su abono	GLoEC2
bb:su contrato	YDWO<H
bb:su cuenta	L]@?9M
bb:su pago	AAJMKd
bb:su póliza	:DEEDd
bb:su tarjeta	[BdGCA
bb:suite à	;FBJCp
bb:sulla carta	?b:?:P
bb:summer hour	NOCNEa
bb:summer term	TI5X?V
bb:summon to	DODN=g
bb:suo abbonamento	HHfB@C
bb:sur votre	ER0TQV
bb:swept on	>LDOLg
bb:switch off	=BO^GM
bb:séjour du	MMAOLd
bb:t m	I:QZDP
bb:table for	@MAMdC
bb:take it	WE@Ej5
bb:take place	-G;M7~
bb:take the	L;<K7k
bb:take this	R2]NEP
bb:taken by	.4a>VT
bb:taken from	8g>NKO
bb:taken on	aX.G5H
bb:taken out	>a<OMS
bb:tard le	S@JVUG
bb:tardar el	a<6UHD
bb:tarde el	B<Ob;D
bb:tarihi :	eD6F<A
bb:tarjeta el	ZM;IEU
bb:tax #	1LBMGs
bb:tax for	<LZMLK
bb:tax invoice	BMKLIi
bb:tax on	IXbKAB
bb:tax return	=NDM[T
bb:tax year	6H%KH~
bb:tb #	EIKKMa
bb:te betalen	P@CBEV
bb:te lo	4@5>Bq
bb:te storten	kHIJC5
bb:te voldoen	YA>FGN
bb:teilen aus	1EBKMp
bb:teilen sie	>NRNW?
bb:tell the	5H<XIa
bb:tell us	5H-h_%
bb:tell you	:NHKEi
bb:tempo fino	eE2?<O
bb:ten laatste	c9IWR4
bb:tenancy is	FMmNL4
bb:tenancy start	GNDOLa
bb:term :	T@ZDRG
bb:term begin	CMGN?j
bb:term date	@NYIHN
bb:term ends	@JPE>U
bb:term is	;K^KFK
bb:term of	:KAJGd
bb:term on	5JfMJC
bb:term start	IODN?i
bb:term {x}	8L]KDH
bb:terme le	GIfKI;
bb:termijn #	cc=I@/
bb:termina el	P5hA=?
bb:termina il	<C_?<M
bb:terminat on	=Ga<=M
bb:terminate on	CHiAH;
bb:termine :	:K_Da8
bb:termine di	aCMIEF
bb:termine le	=?h?>G
bb:termine per	]E6aB<
bb:test :	CM7IVa
bb:test from	KN<NEg
bb:test is	EG8MhC
bb:test on	>K4M9r
bb:th and	^D:NUD
bb:th instalment	iGMNN9
bb:than #	?J:]TU
bb:thank for	5EJKCq
bb:that is	aBAXa<
bb:that it	eK^FL-
bb:that make	HETH:W
bb:that the	8J:HZd
bb:that was	QADI>Y
bb:that you	aGTV;>
bb:that your	9HjD8C
bb:the #	ZRBB,R
bb:the account	h<>b77
bb:the agm	RI;G5^
bb:the agreement	0Iab8M
bb:the amount	dNNOM=
bb:the annual	7KRL_I
bb:the assessment	aOKOIB
bb:the bank	X9.<RR
bb:the board	3JBG]_
bb:the boiler	:I3J?n
bb:the book	bEVHf+
bb:the budget	DLKOJe
bb:the car	OGdI:>
bb:the card	"eHAHW
bb:the cash	?K8K;n
bb:the charge	HJ@LHd
bb:the clerk	YMEF6a
bb:the clubhouse	SK@K]J
bb:the committee	OH;HXQ
bb:the contract	UMR@KO
bb:the corn	@NLNGd
bb:the council	AEQF2e
bb:the course	;KTMHa
bb:the court	g@,GJE
bb:the current	@LSH]G
bb:the date	aH>I:I
bb:the day	ec:aE3
bb:the door	;AFNJk
bb:the draw	>MFNEi
bb:the enclos	@NCJRU
bb:the end	XE[X>;
bb:the fee	RB=KRT
bb:the final	2_RMCU
bb:the flat	-ITGRS
bb:the form	dKAC?N
bb:the free	>CfM:D
bb:the full	ZJDJ:R
bb:the gate	8KZI7^
bb:the green	;L>I<k
bb:the half	0M]JJa
bb:the hall	4L;L5t
bb:the hear	]I4@CT
bb:the holiday	^IZH8A
bb:the house	aHLG?J
bb:the hut	ZM=L_>
bb:the instalment	]@EJGI
bb:the insurer	5HWGF_
bb:the issue	@HRJIS
bb:the key	_LKL?E
bb:the landlord	YM?ICW
bb:the last	SUc>"C
bb:the late	:MLNIg
bb:the latest	mJBL<8
bb:the lease	:JSDZN
bb:the library	[LSK.X
bb:the licence	<NkMG:
bb:the lift	>MINGg
bb:the lock	;KQK_G
bb:the lot	aMGL<J
bb:the mail	4J^>/_
bb:the money	|@?9#5
bb:the month	nBBD8@
bb:the museum	@JHHZY
bb:the new	2W^?GO
bb:the next	Ja"Y"l
bb:the night	:KUJ7Z
bb:the notice	WMA?WL
bb:the office	NE/YYC
bb:the old	GWNI:V
bb:the one	&Y_G5a
bb:the open	]M6NVL
bb:the original	>NFL]U
bb:the other	eEGEV=
bb:the parish	eMXLE6
bb:the parti	LKVJ>S
bb:the payment	:aCL?X
bb:the plan	:?aQ>J
bb:the policy	@MZWEJ
bb:the pool	;JaD:L
bb:the portal	CM7IgC
bb:the post	8IDKQf
bb:the premis	8LjB;>
bb:the present	?CmJM6
bb:the public	:J>NBk
bb:the register	^NaM=<
bb:the rest	aH9K5O
bb:the room	aE_D9:
bb:the same	ea>I4A
bb:the school	aJNAMF
bb:the season	/JDQ;e
bb:the second	oJGKA4
bb:the secretary	TMBY]5
bb:the shar	UM>Ha@
bb:the shed	7CYKXU
bb:the shop	UK2HHa
bb:the sign	<LCbEL
bb:the slip	7NY@[H
bb:the statement	?NaONG
bb:the sum	iEGKH:
bb:the summer	=LLU>_
bb:the tenancy	:MgNL?
bb:the term	XJhKF5
bb:the third	WK?L]B
bb:the time	YLbDX7
bb:the treasurer	TL>J<Z
bb:the two	=I:N@k
bb:the unit	BLfJ><
bb:the water	=MHM>c
bb:the wedd	WKAJ9T
bb:the week	WE8Y3S
bb:the whole	aMZLE>
bb:the work	BMAM<f
bb:the year	[AGF5S
bb:the ¤	IL=E0e
bb:there by	KM5I7d
bb:there is	9INLFf
bb:this amount	AKLNGb
bb:this bill	RK=L@^
bb:this by	ye=FG"
bb:this certificate	MObOL;
bb:this estimate	2J8IBn
bb:this form	7KCG;k
bb:this is	cLBMFC
bb:this lease	HIaIID
bb:this month	JB;IFb
bb:this notice	FL:JGl
bb:this one	aLhW?/
bb:this price	,FTHE[
bb:this slip	XIT]Q4
bb:this sum	dKBNBF
bb:this time	[IEI@L
bb:this up	dL>K=J
bb:this visa	MLfON8
bb:this will	:YVNJI
bb:this year	dK8MHO
bb:three days	UM=MBS
bb:three installment	iMNOO7
bb:three year	ENgLH:
bb:through :	8HfD@@
bb:through on	MA1KF_
bb:through the	WKXY5M
bb:through to	=MYH>P
bb:through your	T?=G]Q
bb:ticket #	9LYK9]
bb:ticket is	?MEN?a
bb:tiene que	YI=FTM
bb:till #	:L_IEL
bb:time :	SL@H7c
bb:time on	aT[D99
bb:time up	^MBRT:
bb:tip :	JKBLBf
bb:title title	ENFNIa
bb:to #	;@b>"^
bb:to :	VFeE:<
bb:to a	7HZK:S
bb:to an	=JRJGT
bb:to any	SL9Fa<
bb:to appear	DOBN:j
bb:to be	{;EP_"
bb:to cancel	AMDaS?
bb:to change	4F<Cr0
bb:to clear	]NDJ9U
bb:to come	[AW?IF
bb:to date	jMSIA6
bb:to finish	3L)D:u
bb:to follow	HM=I8c
bb:to get	@M8DUa
bb:to give	QKTZ3W
bb:to have	hJ^EI.
bb:to hold	aMGNAE
bb:to its	3GbF8L
bb:to keep	IaRHX>
bb:to know	CLFZU@
bb:to leave	7<T[<N
bb:to look	=M?KaN
bb:to make	FK?ICa
bb:to me	fL>UE>
bb:to midnight	YNfMJ6
bb:to mr	UM;Ai4
bb:to our	BIAKGj
bb:to pay	KY+A1]
bb:to reach	nH27X/
bb:to remain	LMiF@9
bb:to renew	DI9ZJa
bb:to see	hK8I[6
bb:to send	TG@I5d
bb:to stay	NLoJ>.
bb:to stop	FAEd'^
bb:to the	]G7Lc@
bb:to this	8L;Kk=
bb:to us	gF;OX8
bb:to you	"?R?@~
bb:to your	5R.A?w
bb:to ¤	7W>LBb
bb:told us	BM?ZVP
bb:top #	DK;NIj
bb:top up	K^S?4I
bb:tot #	JMAa];
bb:tot en	UCaWI:
bb:total #	D=FJJc
bb:total amount	dGKLI?
bb:total due	OaCJE?
bb:total to	nLPPP3
bb:total ¤	1;MNMq
bb:town hall	^KHN=N
bb:train on	CK=JFh
bb:transfer by	mDKMG6
bb:transfer on	BIIMMb
bb:treasurer by	jNAK=8
bb:trial of	CIoNL0
bb:trip date	>LcMEA
bb:try again	TEHK>T
bb:tu peux	aLEGCC
bb:tu tarjeta	;f@HJA
bb:tuition other	aMONKB
bb:turn #	7FcGDE
bb:turn off	CK8dJI
bb:two days	A_2K?a
bb:two month	PM_P?<
bb:two year	?KqLD2
bb:u dit	cKMKH@
bb:u het	aDAW8E
bb:u hierover	CBEJDe
bb:u kunt	VIZLN@
bb:u nog	LNTIc<
bb:u op	?EDL]O
bb:u tot	[NJBZ=
bb:uit de	CD1I_S
bb:uiterlijk op	XFXN[0
bb:uiterlijk {x}	OB6NUT
bb:uiterste betaaldatum	e2GEIC
bb:ultimo giorno	a;ZD?2
bb:um #	EMFdK;
bb:um ausgleich	dKHD=G
bb:um ein	IODaKG
bb:um überweisung	hMMKL9
bb:un an	FGhDBA
bb:una telefonata	D=ZVCA
bb:und #	hKLNG;
bb:und am	Q:<I<c
bb:und die	6a@^^9
bb:und zwar	P@Ma4M
bb:under the	a<=@:O
bb:unit #	)ENBVh
bb:unles we	RC.eW.
bb:unles you	<=1rO-
bb:unpaid after	PH?JHX
bb:unpaid on	iIFMI6
bb:uns bis	QG.LaG
bb:uns das	M];]A?
bb:uns den	JMGBc>
bb:until #	0LLJ<e
bb:until :	;GR>4V
bb:until the	]J?[/T
bb:until {x}	>I3JWb
bb:up :	^H<K7R
bb:up at	6LPI;c
bb:up before	SF6G@c
bb:up by	mBD94Q
bb:up front	bLHLMA
bb:up on	40r>'L
bb:up to	L?ZOX?
bb:up until	?J+Faf
bb:up with	^?;H.U
bb:us a	9M;Zf5
bb:us before	VI(=dH
bb:us by	SDFcS9
bb:us have	gJ?BT.
bb:us in	>MJ=Ne
bb:us is	8KbI?I
bb:us know	<JU[L8
bb:us no	[M8ZP<
bb:us on	K4F6#i
bb:us the	VJ3@aH
bb:us to	]K;Ca1
bb:us until	5J=PJd
bb:use by	.DWBF]
bb:use code	5K3D^U
bb:use it	/EfE/R
bb:use them	BKiJ97
bb:used by	;KbF?N
bb:used until	GNmMD1
bb:used up	:M^H@Q
bb:uur en	JMGLf:
bb:uw aanvullende	>>T:BY
bb:uw abonnement	NH@JKc
bb:uw betal	O<:KE]
bb:uw contract	BJdHIJ
bb:uw rijbewij	NOiNL7
bb:vacacion del	MOCOKa
bb:valable du	JLdLG?
bb:valable jusqu'au	5?Q9IY
bb:vale fino	DLnH=2
bb:valid for	;L]LEN
bb:valid to	GFaF?I
bb:valid until	=GME;[
bb:valid up	HNrJK2
bb:valida fino	aJ_I@4
bb:validity :	AFVF:R
bb:validité :	BKhHF8
bb:valido fino	<K^GFK
bb:value date	QE=LC_
bb:van de	N<QR]?
bb:van februari	Ye>KF7
bb:van het	=AU:TX
bb:van uw	@.[F6X
bb:van {x}	JIN;C_
bb:van ¤	I74ABg
bb:vanaf {x}	KIDJAi
bb:vehicle is	BNdM^3
bb:vence el	a)mB72
bb:vencimiento :	VIE@_B
bb:verfällt am	8BnJ?3
bb:verliert am	IJaLI=
bb:verloopt op	D>RGCU
bb:verlängert sich	IGaEDN
bb:vers le	:=<ITa
bb:versement #	N?LNOU
bb:versé le	?BFMFi
bb:vertrag :	MM=LMd
bb:vertrag bis	FKSTY1
bb:vertrag läuft	KL<FKh
bb:vertragsende :	CEX>CN
bb:vervaldatum :	o:9LL2
bb:vigencia :	[AaE=D
bb:vigencia hasta	FOkJI7
bb:vigente hasta	ILcIE@
bb:vigor hasta	?JgID;
bb:village hall	FN_Nf2
bb:visa expir	MLfON8
bb:visa on	X>DNNN
bb:visit :	FM<MP_
bb:visit of	gJFM<>
bb:visit on	ELCNaH
bb:visit {x}	UMDM:_
bb:void after	2CjH>B
bb:voluntario :	aF9HGH
bb:vom {x}	OIME9^
bb:von #	S5:6<g
bb:von ihrem	ZOILM@
bb:voor de	99I=Pa
bb:voor het	-hL8.T
bb:vor dem	ZIV;8O
bb:voraussichtlich am	=IFNFg
bb:votre abonnement	9JTN=U
bb:votre carte	DWfG@;
bb:votre chèque	cJGJ=B
bb:votre compte	Bc6;SH
bb:votre contrat	PCTM<S
bb:votre espace	BFP[>H
bb:votre part	OGKaZ4
bb:vous avez	WA@GYJ
bb:vous est	<IEK[M
bb:vous le	P<PILV
bb:vous pouvez	EFPcO*
bb:vous sera	:@GL;n
bb:vous seront	BHIMKb
bb:voyage à	KNGO=i
bb:vto .	Y9aLKA
bb:válida del	KM@NMa
bb:válido hasta	@L[?AQ
bb:w e	JGWL>T
bb:wage on	b?9K;H
bb:want by	YJ2?NT
bb:want it	fKD?a0
bb:want to	=IRRMX
bb:war am	=H@GWU
bb:ward #	CKEMGg
bb:was cancell	NN2KNl
bb:was due	>E=K8m
bb:was last	GJ6LDm
bb:was on	:L>MHr
bb:was paid	4MGOMl
bb:was taken	@:AOJn
bb:was to	ANBNDh
bb:wash machine	BK]L=Y
bb:wasser wird	DD<KEi
bb:water on	9I5J<q
bb:we af	BZdK9:
bb:we are	UF7E?^
bb:we can	XI2@KX
bb:we close	OL?_R=
bb:we collect	MiLNJ9
bb:we don't	PJ9Ma=
bb:we expect	gGGKBD
bb:we got	7JINGi
bb:we had	2^ALDS
bb:we have	QWK9NR
bb:we haven't	XKaC?=
bb:we hear	.HHiR?
bb:we hebben	CEJKGc
bb:we hope	[LKK<M
bb:we inspect	CNENHf
bb:we last	DG;LBi
bb:we must	VL2f65
bb:we need	XBAa_#
bb:we op	:^AC0_
bb:we receiv	2ELKEr
bb:we receive	^HAQY8
bb:we schrijven	[X@IH:
bb:we shall	a]XF67
bb:we will	S>LD4Z
bb:we wrote	@J>MJl
bb:we'll be	[AHN7U
bb:we'll collect	VaKLB5
bb:we'll have	c>M?9F
bb:we'll keep	SCTJZ:
bb:we'll send	AD@J;m
bb:we'll take	ZI@JLJ
bb:we'll try	e:=I=G
bb:we're clos	8L]JBP
bb:we're shut	:LINJf
bb:we've had	bNFXB=
bb:week #	CK5G[Z
bb:week ahead	_H?KX>
bb:week before	aJ_93?
bb:week commenc	ELKMJb
bb:week ending	8B;KHp
bb:week from	DNIOKa
bb:week of	&F5J;~
bb:week to	@MDMEe
bb:week van	GLFL=h
bb:weekend :	CL>NJf
bb:wenn sie	CL;UVZ
bb:wenn wir	UITWI8
bb:went through	=KENOe
bb:werden :	S]6C6/
bb:were due	6KNOJl
bb:wet van	LLBLIb
bb:weten vóór	JM2QX=
bb:what is	eZ6NH4
bb:what you	_H=EXB
bb:when :	Ve5EQA
bb:when the	_GTJ=C
bb:when we	eAALIE
bb:when you	nA,E3I
bb:which is	aAHK7L
bb:which was	FNBNJd
bb:which we	NTUE>Q
bb:which will	7Y6OaH
bb:which would	@NONLa
bb:which you	OK[H[=
bb:wie gewohnt	>dKLJ=
bb:wie immer	ZN<EFP
bb:wieder am	@HEG7j
bb:will be	"XU@>m
bb:will bring	9LCM7k
bb:will call	8FTKUO
bb:will cease	>GgLA>
bb:will come	I5IK6i
bb:will end	9G@KJf
bb:will expire	5C;KfR
bb:will go	b[5LG=
bb:will have	-HWD,e
bb:will leave	"g?IJN
bb:will no	;J[JDM
bb:will not	7H7GFp
bb:will pay	1?aMJ_
bb:will reach	9A;KIo
bb:will renew	_-R=KP
bb:will send	7KLNHj
bb:will stop	:IbJHD
bb:will take	aUHME>
bb:will therefore	=?ZLKQ
bb:wilt u	[LGC[<
bb:wind up	7JaFAJ
bb:wir am	TR/<5Y
bb:wir bis	F6aU_*
bb:wir bitten	]HCBS@
bb:wir buchen	^eHGF)
bb:wir den	3R[8:S
bb:wir ihnen	6IMEX_
bb:wir zahlen	BHLMNb
bb:wir überweisen	-BLLKr
bb:wird am	NcRC5A
bb:wird bis	:B?EEi
bb:wish to	MOFaAN
bb:with a	eG6EQD
bb:with effect	8C[DFP
bb:with fine	jM<ME8
bb:with me	jOFLA:
bb:with our	:K<KGk
bb:with thank	/KIMIs
bb:with the	LaL:OK
bb:with this	CJQBaE
bb:with us	C?kN*P
bb:with you	%DJDFo
bb:with your	5TOFaZ
bb:with ¤	[CSL8P
bb:withdrawal deposit	6MMMJh
bb:within #	VD3GbF
bb:within the	]IPJ:J
bb:without a	<D5XaQ
bb:without fine	fMCMD>
bb:without surcharge	fMEKH<
bb:won't be	0E2IDx
bb:wordt op	e68>SU
bb:work :	<LLJ@a
bb:work days	<M?L5k
bb:work in	;LAG8l
bb:work on	@HWE<U
bb:work out	DL=NMh
bb:work start	_OGN?G
bb:would have	1E:F=u
bb:would you	eNFIU6
bb:wrap up	>KVLDV
bb:writ by	AM>^V:
bb:write to	;K9b]9
bb:written notice	@N@h<:
bb:written on	BECKIk
bb:wrote on	BKJNNd
bb:wurde am	C@5GCo
bb:x #	AL<LAe
bb:y #	b_KH:5
bb:y el	SQ,BYU
bb:y la	VMRD8S
bb:year #	[@%E0b
bb:year and	?LwIB.
bb:year clos	FLnII2
bb:year ended	>J:KJj
bb:year ending	%@PE?a
bb:year ends	IJ:AJi
bb:year from	/K(KE~
bb:year on	8I]LEY
bb:year to	JGFH6c
bb:year unles	CC?gCC
bb:year {x}	,H"I>~
bb:yearly charge	@COOMe
bb:yearly in	DKNNNa
bb:yes by	@J8CPc
bb:york ny	fDNOL<
bb:you #	?F6H8k
bb:you :	X=6G7U
bb:you after	<NGMHe
bb:you and	PM>N^H
bb:you are	7Ea;@a
bb:you as	SLiJH3
bb:you at	,JjL8Q
bb:you book	1NLFJd
bb:you bought	6KXLEY
bb:you by	<BAW;k
bb:you can	<@BRcS
bb:you can't	?M64ab
bb:you fly	IK3K[X
bb:you for	6CIJ9o
bb:you gave	>MXKGZ
bb:you get	ZLZHB<
bb:you had	<J=D@r
bb:you have	QAgaK/
bb:you haven't	9HP]RG
bb:you hold	.K}I@*
bb:you in	0F5H^e
bb:you join	GM@KDa
bb:you let	YM=QX9
bb:you may	:JPXVK
bb:you moved	CM>LDf
bb:you must	HFf1e&
bb:you need	ZKPJ?O
bb:you no	9OXa4P
bb:you on	X>"CFb
bb:you order	XK5E9Z
bb:you owe	_F=I9Q
bb:you paid	*JIL@s
bb:you pay	hERIQ7
bb:you ring	aLC@<V
bb:you settl	.LBNFo
bb:you should	.K]G6a
bb:you sign	1I]ENS
bb:you sort	fNGKD8
bb:you tell	=K@eJ<
bb:you the	%I;I7~
bb:you through	7MZIAO
bb:you to	ZDP=JH
bb:you until	gIM:a7
bb:you up	aLWF?5
bb:you were	LL0I<h
bb:you will	UDPI;Q
bb:you ¤	9GFMIi
bb:you'll be	@MCC]a
bb:you'll have	(JP?4v
bb:you're in	BM]Nh3
bb:you've been	LLDLHc
bb:your #	bDa=J9
bb:your account	VO9I+a
bb:your addres	<K]LKS
bb:your application	PM=KCc
bb:your appointment	AK=J-y
bb:your area	LMIOHa
bb:your balance	+ZcNME
bb:your bank	;a>GMY
bb:your benefit	_B=M?N
bb:your bill	XW<MIH
bb:your boiler	W=FFFV
bb:your bond	=LaMIC
bb:your breakdown	9GQLMV
bb:your car	DFEK?b
bb:your card	[JBN&V
bb:your case	UG5F5^
bb:your check	aG8F.R
bb:your cheque	k[BG<4
bb:your child's	2FVKLY
bb:your claim	>HAN>j
bb:your complaint	@K@J<h
bb:your contract	@JRZBK
bb:your cover	@IaJHF
bb:your deposit	NO=LBa
bb:your door	2ABD3k
bb:your final	R@^KDF
bb:your first	.D@KTh
bb:your flat	9KFL@f
bb:your flight	LNCOIa
bb:your form	?KCH_O
bb:your free	a?ZEV:
bb:your instalment	lA@JC;
bb:your is	?IeMa8
bb:your last	1;8D8s
bb:your late	bN@C=M
bb:your lease	7HUIDS
bb:your letter	?MF^HV
bb:your membership	E@H7Dc
bb:your mortgage	aJFEBB
bb:your name	<LeKd2
bb:your new	/^"Ba^
bb:your next	aR"Ek9
bb:your nominat	<HJNJf
bb:your notice	=M<o:>
bb:your number	SJ6FUY
bb:your old	LEIH9a
bb:your on	PF8J>^
bb:your passport	<ILKg?
bb:your pay	4fGNIP
bb:your payment	].3BDW
bb:your pet	IA=HJg
bb:your phone	9LVMHa
bb:your plan	SGII3Y
bb:your policy	BBa;GK
bb:your premium	cIDNI@
bb:your present	FJxMF)
bb:your rent	e>IMCB
bb:your request	?M:WT]
bb:your return	6KCK/q
bb:your road	9I:LMd
bb:your salary	4X<NJ_
bb:your saving	1];KEb
bb:your season	FMlIF5
bb:your service	7LaMCL
bb:your share	ZV<L<K
bb:your shop	VMZME@
bb:your storage	KOeOM<
bb:your street	AK6LCm
bb:your student	HIWL?U
bb:your subscription	<ce[G(
bb:your tax	RL1KbE
bb:your tenancy	DIAKDc
bb:your ticket	C@[Ak-
bb:your to	hK@IAH
bb:your trial	FNdNM@
bb:your two	;IfMDI
bb:your until	:NqJ@3
bb:your van	HNcLJ<
bb:your vehicle	QG_MB9
bb:your visa	W[:KEI
bb:your wage	c=9Ia<
bb:your wallet	dHMB@I
bb:your was	KMCNCc
bb:your water	aK:LHS
bb:your will	9HSMXO
bb:your work	=Mo@??
bb:your ¤	D;aLFR
bb:yourself by	nIJKA1
bb:zahlbar bis	WZ6=>J
bb:zahlen bis	kMJLN6
bb:zahlen sie	mFH@<A
bb:zahlen wir	9IALMi
bb:zahlung bis	jMJKL4
bb:zeit vom	LOAOMd
bb:zeitraum :	@M:MFn
bb:zeitraum vom	aKINLC
bb:zeitraum {x}	9H7IHt
bb:zelf over	aMJLDC
bb:zes maanden	FC5KDj
bb:ziehen wir	BkDH?<
bb:zijn op	aB5U<I
bb:zimmer #	BMINHd
bb:zu entrichten	iJ@HC8
bb:zu zahlen	kILNN7
bb:zum {x}	dK;GAJ
bb:zur kraftfahrtversicherung	EKLLIb
bb:zwar bis	OHNY9M
bb:{x} #	a1a@T3
bb:{x} :	bEMH9H
bb:{x} ;	SZ=4]I
bb:{x} a	bAVF?B
bb:{x} al	P@R@9[
bb:{x} am	eLCME@
bb:{x} at	[LaNc2
bb:{x} au	>HQJBa
bb:{x} bis	9FU<%e
bb:{x} date	jKEL?A
bb:{x} de	bUBL@@
bb:{x} do	=LBMFj
bb:{x} due	bI_L<6
bb:{x} e	E>VE1Z
bb:{x} en	TSJ@BT
bb:{x} et	VW6HVD
bb:{x} for	8L8MDo
bb:{x} hasta	GNeIH?
bb:{x} in	aC?NIS
bb:{x} or	KH@ESX
bb:{x} paid	YN_MM>
bb:{x} rechnungszeitraum	GMJMJa
bb:{x} rt	EKJNKa
bb:{x} so	QI?J8]
bb:{x} t	#GP;@a
bb:{x} the	ZB=M=R
bb:{x} through	1FKDBa
bb:{x} to	'BaF:_
bb:{x} tot	9K2@Ks
bb:{x} und	Z?@AHY
bb:{x} until	'CTAUQ
bb:{x} will	@MGNDj
bb:{x} with	GL?NDe
bb:{x} y	WZT>*J
bb:{x} you	XOD@GW
bb:{x} your	DJ4AIr
bb:{x} {x}	~j"9/#
bb:{x} ¤	g-=IBB
bb:¤ #	aVHF9S
bb:¤ am	iPCLM-
bb:¤ ante	MDC8<^
bb:¤ au	TE6>BY
bb:¤ avant	_F>=FJ
bb:¤ chacun	;iGIH<
bb:¤ fällig	d:@MJF
bb:¤ jusqu'au	lJDMN6
bb:¤ le	c2>GFF
bb:¤ par	EaFJKB
bb:¤ que	2HGKFm
bb:¤ se	VO@ZAH
bb:¤ sera	<eDHLJ
bb:¤ si	O]>aC3
bb:¤ ttc	;U=FI_
bb:¤ vous	>GLMLc
bb:¤ wird	=VFJK[
bb:¤ {x}	?GHNOe
bb:¤ à	V@FGSL
bb:ª parcela	aHNOPD
bb:ª rata	gIKKC;
bb:à #	;<6I<w
bb:à compter	=AMF<i
bb:à la	h7C3=V
bb:à nous	]HEAa9
bb:à partir	6O*D?z
bb:à payer	Na595R
bb:à rendre	I>6@t,
bb:à régler	Y:?>NM
bb:à son	@HkHA;
bb:à verser	jBFJE8
bb:à votre	DJ1[Bh
bb:à échéance	;?[F@N
bb:è bloccato	GMCMGc
bb:è fissata	LEHHi9
bb:è il	W?dGU7
bb:è stata	F<ALHi
bb:è stato	@?<H:l
bb:échue le	O<GJH[
bb:échéance :	mBQE>"
bb:échéance annuelle	?6QFDV
bb:échéance du	:=dCIL
bb:échéance le	<A[GBN
bb:échéance {x}	z58NN'
bb:écrivez nous	BJ]WE;
bb:édité le	AGBMBk
bb:émis le	CLFNIe
bb:émise le	BLHNJa
bb:établi le	DI@MIc
bb:último día	l<VCB3
bb:último pago	<ELMLd
bb:überweisen sie	zDA?76
bb:überweisung bis	yIGHG'
bb:übrigen termine	GLFJaB
bb:त थ	eGAID>
f:!	L*FVnE
f:#	JPKENb
f:%	^A^@=G
f::	?LLIPc
f:;	C9ZKYK
f:?	8~[.G9
f:aan	0WLIfC
f:aangetekend	<DbI?G
f:aanslag	d@BKY?
f:aanslagnummer	DLFMHd
f:aanwezig	BG3H[V
f:ab	;NRLTT
f:abbiamo	GZUF4W
f:abbonamento	GE?<@n
f:abbraccio	[P,ZGI
f:abbuchung	T5f>DA
f:ablauf	;>YA%f
f:able	aIWA6H
f:ablesung	EJBKFe
f:abo	BDR>YN
f:abona	7h7LHJ
f:abonar	[@9ECV
f:abone	DGELKg
f:abonnement	=UDF@f
f:abonné	:a:H<W
f:abono	]4Z;X@
f:about	"F_;Ah
f:above	O]PI1O
f:abrazo	0QF[aJ
f:abre	bF2G0Z
f:absent	;ILX@Y
f:acaba	8^D_U8
f:accept	:ECVV_
f:accepté	LJEMKa
f:acces	3I6XNg
f:account	NeECCO
f:accru	aF<JGF
f:acct	^LUL[=
f:accè	FJaKa@
f:achter	?>?F=k
f:action	W66FFf
f:actual	AG:G_[
f:ad	ZH8F:[
f:add	aW^G77
f:addebito	1n<O1Q
f:addres	2FiKBL
f:adeyemi	HL:HGh
f:adjust	<I=LDo
f:admin	9FCMGk
f:administration	BJENHh
f:admission	bB;L?N
f:adult	CK>LTW
f:adulto	HK>Mi;
f:advance	2HQZQS
f:advice	UN=OAa
f:af	,aN4NW
f:afraid	;K[a4M
f:afschrijv	=[RW4F
f:after	fEZa96
f:afterward	GIVA9U
f:again	AKh@-M
f:against	GFfHLA
f:age	9LHZ?c
f:agent	aC/J?a
f:agre	_H9JEO
f:agree	MGCMCa
f:agreement	^VLD?J
f:agua	?C9D8p
f:ah	=HNYZD
f:ahead	;AVDC_
f:ahí	;Fa^>6
f:ai	J=:=gI
f:aid	.<dH<J
f:alarm	OJeGb4
f:alguien	FEGCs2
f:alguna	BJ>@<i
f:all	E>=O=m
f:alla	+To8(F
f:alle	IQaP:L
f:alleen	bIVX6E
f:allegato	j;:GBD
f:allen	]G2;cC
f:allo	RVWI@C
f:allowance	=J[NNT
f:allzeit	GKG?=g
f:almeno	EEaE<J
f:already	W:%C1z
f:als	m2MUDB
f:also	f^@[DC
f:alten	GXW>HX
f:altri	XE>i@=
f:altro	97WF+b
f:alumno	Q<[KGL
f:alway	]DDE<T
f:amende	bI>LX@
f:amici	=]6^SE
f:anche	FKI6Hd
f:ancora	;Ha<Hd
f:ander	dRaG&8
f:anderen	^F8;6d
f:andernfall	]KLWR-
f:angeben	WG>M>S
f:anmeldung	?aBJc@
f:anni	Q?U9UT
f:anno	NHYVZ4
f:annual	l2FAKC
f:annuelle	JHTW9V
f:annuler	EE?BdG
f:annulée	6-/JEu
f:annuo	9HdLKJ
f:année	2XA<7i
f:another	FYda;9
f:ans	NKC5RY
f:answer	3@N@[a
f:ante	c6KAh6
f:antelación	AVZF@N
f:anterior	W8HCMa
f:anticipación	CFcJFC
f:anticipo	KdSED<
f:anual	2<[E3^
f:anualidad	DEUA<Z
f:anybody	5GeD4S
f:anyone	U=D:SW
f:apartment	QK:FaQ
f:apk	=B;H7n
f:apologi	3IJLHn
f:app	UOTG>N
f:appeal	ICSE0a
f:appear	SIKL>Y
f:appli	IDgE0H
f:apply	?DHXC_
f:appointment	3E=BeO
f:approv	BJ9M@n
f:apr	KG;KB]
f:april	@DHN@c
f:aprè	lI1_"J
f:are	aM]UN5
f:area	YKaM]8
f:aren't	8IhKJN
f:around	8GrH5C
f:arrangement	DZaH?G
f:arrear	hU9H?<
f:arriv	5I;UWU
f:arriva	PK?TDY
f:arrival	JMANBh
f:arrive	1N<]JY
f:art	)3QVTU
f:articl	FJEM4n
f:artikel	9=3TXU
f:as	J/4HVm
f:ascensor	K]5DRT
f:asegurado	FI_K?I
f:ash	LOMOBb
f:ashworth	IK>XE^
f:ask	IMQ=JV
f:asked	?@AGbR
f:asking	<H8J[c
f:assemblée	fCKNI;
f:assessment	?I5G:z
f:assicurata	TH:KGa
f:assicurazione	BaBH8I
f:assur	ZIaL>=
f:assurance	6]NC<[
f:asunto	AD:J:t
f:así	[>ZKCG
f:atención	@E5C=o
f:atentamente	EM&0Wf
f:atiende	@IBZD_
f:att	u=2H7,
f:attach	Z@5IFS
f:attend	.BDAZX
f:attestation	=aULKI
f:attract	hJ4EO3
f:auch	Z=_2].
f:aucun	QUGA8Y
f:aucune	6<@HHq
f:auf	WYaM0;
f:auftrag	aHFIBP
f:aura	]AIFb=
f:aus	@N+/Ks
f:ausgenommen	?IY>:T
f:aussi	UIDLf;
f:australia	JNCNFe
f:author	BM=MPZ
f:authority	GFeIEJ
f:auto	EQP6eB
f:automatico	(dT9UN
f:automatique	Hf4A_D
f:automatiquement	JGBKBb
f:automatisch	Q9U51Z
f:automatische	4iQC@A
f:automática	8U9B=n
f:autopay	S9GMFZ
f:autre	fUR=D6
f:aux	7BR=XU
f:außer	@ANDf?
f:available	cX>]Q0
f:avant	7aM;^H
f:avec	_-K[?Q
f:avere	;XQ[:I
f:avez	1Na93U
f:avis	iV.a3?
f:avise	DRMK>^
f:aviso	VREa6I
f:avoid	Yf>E><
f:avviso	aCXF;D
f:award	6KCOIn
f:away	VMjNA>
f:año	?QLaT@
f:años	;OK2]S
f:b	@EHJ"n
f:baby	[LQL?K
f:bacheca	aAaCR4
f:back	VJHN<[
f:bad	ALZK7c
f:badge	>DbKEE
f:bag	:HgL5@
f:bail	bcA>1?
f:bailiff	MNPM?V
f:baja	3bEMPO
f:balanc	cGFLKC
f:balance	CFHPCc
f:ball	VI9E]D
f:banca	RQ@B7a
f:bancaria	3q8I9J
f:banco	,Z^bL6
f:bancontact	5?ANEo
f:band	@MQNBa
f:bank	O]3H?a
f:banque	=ZYLKG
f:bar	a9^2Q7
f:barca	?DRL9_
f:barn	7H9KcN
f:base	=H?LCn
f:basic	4GULI]
f:basta	<a_[>0
f:bastano	DB?BVX
f:battery	NMeOK=
f:bay	?EWH1R
f:baz	^G=G=I
f:beantragen	KMfKJ9
f:because	F5Z[9P
f:bed	JATH3[
f:bedrag	P5)@Sa
f:been	OP<?O]
f:beforehand	8O_?9Q
f:begin	o@<G6N
f:begleichen	]M@F]=
f:behalten	>D^[:P
f:behandlung	HLFMJc
f:behind	W[CFY>
f:beim	MCdSX1
f:being	eM;A-S
f:beitrag	a2RU-D
f:bel	AC7[Ha
f:bell	8U[I4T
f:bellen	l=C[:5
f:below	;DJHU]
f:belt	XB;JFS
f:ben	Q?MGQH
f:bene	>DBa6_
f:benefit	"a1A8p
f:bent	O9LD_F
f:bereit	T?GC8d
f:bericht	1RHNXV
f:berth	aDVIN=
f:bescheid	IIBHCc
f:besoin	<ENVKX
f:best	NE,>Wa
f:beste	0Y,A5m
f:bestellt	SN<b=D
f:besten	@NIOKc
f:betaal	?HXb@5
f:betaald	:D;AYW
f:betaalt	<2K^YK
f:betaalwijze	4l9LM:
f:betalen	MI.B-g
f:betalingskenmerk	baE@:7
f:betrag	H,LS<d
f:betreft	PC3G=p
f:betrifft	BJ9JIj
f:beträge	bIDLG>
f:beträgt	ELX?SM
f:better	UHgF=:
f:between	,X*AYY
f:beyond	>KaJ?K
f:bezahlt	^>[G<A
f:bezwaar	JCCI<b
f:bici	WHB=<^
f:bien	LN)<Mg
f:bientôt	4V:Z9b
f:big	6EI>cH
f:bij	])LIAY
f:bike	ALDN;i
f:bill	SI6IE_
f:bin	N>6IWZ
f:binnen	82ISO^
f:bins	aJHJa?
f:bird	FG?L[O
f:biscuit	@JWFaG
f:bise	:JICaJ
f:bist	<[]=BI
f:bit	=KSLZJ
f:bite	fGAL?E
f:bitte	VBY,LN
f:black	5I5ChD
f:bleiben	4;:a7m
f:bleibt	aWQ;L?
f:blijft	N6dXB<
f:blijven	B=lE5G
f:bloccato	ED]JZ@
f:blood	@JUL9V
f:board	EDXI7X
f:boat	b[aLC4
f:boete	6JVKCi
f:boiler	2DQ7TY
f:boise	FLFMHa
f:bollettino	d=QF@A
f:bollo	:PQI_E
f:bon	F_W>[;
f:bond	_@=AZM
f:bonifico	W+TADR
f:bonjour	7CB?:k
f:bonne	6@M@Pe
f:book	<9:=wH
f:booking	GNaN?D
f:boot	ML]JW?
f:borrow	:ICI[W
f:both	/E9Kaa
f:bowl	;K>KBn
f:box	6Q5dC_
f:boxe	@Y8G8d
f:boy	HLIOEd
f:bpay	m=GK79
f:brandt	>M=MY_
f:brauchen	.c]A2L
f:break	QHaU1H
f:brengen	NMILCb
f:brief	R?TGQM
f:bring	E?EDYV
f:british	d]NKI6
f:brother	<LDMWU
f:brought	:F[K>R
f:brut	KM>NNf
f:brutto	LLDMKa
f:btw	<YHJ;_
f:buchen	G<S@<a
f:building	NOcOO=
f:buiten	:E:GXU
f:bulletin	c:;X6D
f:buon	@F?DiA
f:buone	?a4ZTO
f:bureau	:G8;^^
f:burn	VI2E=a
f:bus	FH9EQh
f:buse	HNDM;h
f:busines	bG9^8B
f:busta	lK@?C6
f:but	Q=NCLU
f:buy	M>ZEUL
f:büro	W9a?0L
f:c	CSO=3a
f:c'est	CP7i@L
f:c'è	9R:EhG
f:ca	5F3@*}
f:cabin	aK@L^7
f:cada	J<1a6a
f:cadeau	WaRa78
f:caduca	CHNLCb
f:café	?J7CKa
f:caisse	^AQHU?
f:caja	%3aRFU
f:cake	8C;JiE
f:calendar	7CaHGR
f:call	7OIDgM
f:cambia	T8@8aR
f:cambio	:Z:F[Q
f:came	MD@HWP
f:can	:YR:KX
f:can't	=6hbZ1
f:cancel	NiHRp%
f:cancelación	a:LYg0
f:cancell	R9-='r
f:cancellation	U@1Zk7
f:cannot	R@dB[1
f:canone	P6[SW?
f:car	>AmB:F
f:card	YJ]IU7
f:care	5?^KBY
f:cargará	CF?GHh
f:cargo	[[N81H
f:carico	M[6Ha>
f:carnaval	=Y;K=^
f:carnevale	PB@_a@
f:caro	AD<XN_
f:carpet	BM?K@g
f:carri	K6<6dY
f:carry	8L]TV=
f:cars	>G7I5n
f:carta	J/gZ"?
f:carte	?Mbc48
f:cas	6_FYZ>
f:casa	*6PFu2
f:case	@JH@>i
f:cash	gVL;W7
f:caso	aWJ;1G
f:cassa	HJBK@h
f:cassetta	UKYC=H
f:cat	HNINHb
f:caus	<]AKH[
f:ce	HGNaJK
f:cent	FAhF9@
f:centre	U<RVa8
f:certificado	[@8aQK
f:certificat	ND^D5N
f:certificate	AO_=?L
f:certify	FL>KFi
f:chair	cHJLDG
f:chance	EIaJa?
f:chang	CZNG9W
f:change	HB[6>Y
f:changement	<[=I9f
f:chaque	>a[aE4
f:charg	IaZD<K
f:chat	[IGI@Y
f:che	RMdVK6
f:check	Z2G<f?
f:cheer	=C/PKg
f:chequ	qGCF?3
f:cheque	[VGB5N
f:cher	:E0K;|
f:chf	>NTPEU
f:chi	cDZIX6
f:chiamate	;F^JEI
f:child	PC7BDm
f:child's	fIHOA?
f:chiusa	RK?;8d
f:chiuso	>H<>]T
f:chiusura	kIGGI?
f:choose	3:sGJ8
f:christma	+H>I/~
f:church	MNGOFa
f:chèque	h3a<c*
f:chère	=C6H<s
f:ci	CUT'^L
f:ciao	LA5;2p
f:cierra	dI=E>M
f:cinco	8XWFUH
f:cita	8DHG0n
f:city	^NaMI?
f:claim	JAVF&a
f:claimant	GNENJe
f:clas	U5_<UA
f:class	ZKYJ<E
f:clean	JGJI;_
f:clear	H=ZCUL
f:clerk	TE:K:a
f:client	D?LGCg
f:cliente	&bD=0X
f:clinic	LB6CLd
f:clos	M5KOF_
f:close	T[OE4M
f:club	PA@FJ_
f:cláusula	9ZfCA<
f:cm	AICH;m
f:coach	-F3HMg
f:cobertura	Z]QD<A
f:cobra	CB;IDm
f:cobranza	]H9C9[
f:cod	CL;NIi
f:code	dOMUT8
f:coffee	>EOJaG
f:coin	UaGK>Q
f:cold	]L9HXS
f:colin	UK@K@X
f:collect	)OYAJa
f:collecte	=LBF[V
f:college	EL[K=L
f:comandante	KNEKHa
f:comedor	;E5K3x
f:coming	F=Aa^I
f:comité	>EXHZE
f:comme	R9fD?D
f:comment	FJ=Jf@
f:committee	GEE?aT
f:communication	r>4E@2
f:como	BO^W*N
f:company	BTaHWD
f:complaint	JM:LJc
f:complete	GLcLAG
f:compost	JJ;AFa
f:compreso	BJN^@L
f:compte	OQ:0Ja
f:compter	DLJNLa
f:computer	@NdID?
f:comune	QXC:9^
f:comunidad	j73GZD
f:concern	II9LDg
f:concerne	ELENIf
f:concert	ZEOH5T
f:concession	:8RJ=i
f:concessione	CL4N?g
f:condition	4=ZAH[
f:condizioni	Z?1YIU
f:condominio	h?EJA9
f:confirm	6H=L?v
f:confirmation	@H<K@n
f:conforme	:VQF7a
f:conformément	a[KFI?
f:congé	:EhGBF
f:consulta	=YWF1X
f:consumi	IN?M@h
f:consumo	7W;IaQ
f:consumption	HNHOJc
f:contact	<@;EVa
f:container	eJBG?S
f:contant	;H@IMl
f:contanti	CIT=:a
f:contatore	UL9KCg
f:continu	DKCGEd
f:continue	)Zdc5:
f:conto	Bo;V1F
f:contract	<aBTNR
f:contrario	pDECK-
f:contrat	XL-CV_
f:contrato	[HP:4U
f:contratto	EV6U3h
f:contribution	0IGM_V
f:contrôle	=I?F@i
f:copi	MDQI4b
f:copia	7TiGM=
f:copie	aG;K]D
f:copy	SSJB+a
f:cordial	5Y8CVa
f:cordiale	A@BYUN
f:cordiali	4?U]YE
f:cordialmente	@<6C<t
f:corner	@MYL8W
f:correo	;XU]5I
f:corso	5MD>7j
f:corte	b=WLHC
f:cosa	5VTSZB
f:costo	8CO<;f
f:costume	dI;H?W
f:cotisation	/:b^7I
f:couch	IK:KEi
f:could	N=QFWL
f:council	0AXH6b
f:count	TZSS:C
f:counter	ZY<EbA
f:county	?GNJ>d
f:coupon	cJ?LB[
f:cour	UYG^P=
f:courrier	@KLRTQ
f:course	aHaH*H
f:court	YDAD.a
f:cover	aF[:-G
f:coverage	FC^C:O
f:cr	EJLNJa
f:credit	2@CEOt
f:credito	X_<L@I
f:cross	PCGE:a
f:crown	[E]FT>
f:cualquier	UWD?;P
f:cuatro	7IME]P
f:cubre	9DZC8V
f:cuenta	Y];6,R
f:cuota	MZJ-aE
f:cupo	RVTWH>
f:current	0^JRBU
f:curso	=aBMHK
f:customer	S?SB1V
f:cut	5EXG:Z
f:côté	M@SS8P
f:d	C4G9%r
f:d'année	@Da>^E
f:d'assurance	XZ?JFH
f:d'avance	EKaF=N
f:d'ici	/>N:N^
f:d'un	S;a?d9
f:d'une	TFTA:T
f:d'été	MMJMb?
f:d'être	@G@I:k
f:da	ODkCT;
f:daar	D=T?0d
f:daarna	D/QWXI
f:daarvoor	HVbLB9
f:dabei	aFB]:H
f:dafür	YUJ<@P
f:dag	7<ICHd
f:dagen	+XN7MZ
f:dahin	jAKLA?
f:daily	_HdJG5
f:dal	@ZJV=T
f:dalla	O?G_4R
f:dalle	UC:K3g
f:dan	a&rXT"
f:danach	TF[_+>
f:dank	j--D;O
f:danke	NIPE4a
f:danken	_c:M?B
f:dankend	=@CI=l
f:dann	D7o[74
f:dans	[OaS)B
f:das	QJYL<L
f:dass	aA<DC]
f:dat	WELK9Y
f:data	JTF^8M
f:date	U=LISS
f:dated	II/G<r
f:dati	8J@CbW
f:dato	RFUH8T
f:datum	BJcGCE
f:davon	DZ]KM@
f:day	VAaMQ?
f:days	PRW]+M
f:deal	AL9MAl
f:dear	%:3?ac
f:death	AJ8NHl
f:debe	:;<VaK
f:debit	2x)Q1[
f:debt	oK7J8:
f:december	dCEGID
f:declan	_D<<:Z
f:decorso	NG_>>=
f:deduct	:J9KIp
f:deductible	=JeLIC
f:deduction	DC9LKg
f:default	gHENN;
f:dei	>D7^I^
f:dein	8ZKA8]
f:deine	;G?JLg
f:deinen	gD?JJ=
f:dejar	BHW[V8
f:deje	Wa5DUD
f:del	cI>H:Y
f:delay	TI<J5g
f:delen	VG>HVM
f:delinquent	pIMNO2
f:deliver	HV,L?o
f:delivery	RG2KJY
f:delle	0;L:Uh
f:dello	XB8ITU
f:delà	cD^R57
f:dem	NFN?JY
f:demande	?=VSQM
f:demander	FGMF6a
f:demandé	I@A9Za
f:demeure	KC>JFb
f:denken	8^BN<W
f:dentro	;G;ZVR
f:departamento	DM@FgB
f:departure	<E;LbG
f:deposit	3;B>Vf
f:deposito	XBTI=H
f:depot	SH;Gd?
f:depui	RVKH<U
f:der	I@SVZG
f:dernier	SHaCD>
f:derrama	Sa:H=>
f:des	7F?QiQ
f:descrizione	HIENKa
f:descuento	GJHICc
f:desde	Q3^T'K
f:desea	;O;aVT
f:desk	IRjT-;
f:despué	OSaZP-
f:detail	a@dFO=
f:deux	ZNd6<A
f:deve	(W;QQ[
f:devengado	GM<NEk
f:devez	@EBLaN
f:devi	;AZV9Q
f:devolución	Q5eJFG
f:devuelto	BBHMLh
f:deze	?8Q]SM
f:di	8TV2aS
f:dica	HEYM>S
f:dice	N<aO;L
f:dicembre	9B_NE^
f:dicha	FGHLJe
f:dicht	GE8EXa
f:diciembre	i81G=H
f:didn't	?EBMAl
f:die	GNlG;H
f:dieci	GJ=G>l
f:dies	@FKHXa
f:diesem	b?[BV<
f:dieser	RJ2Y?Z
f:diffida	EIALEe
f:diga	8aVD]9
f:dikke	AC<CVW
f:dinner	:FVIc>
f:dios	WC=GB^
f:dir	GJTJ;a
f:dire	>XR]/S
f:dirección	BA[I@T
f:direct	9r*R5a
f:direction	IKGDDa
f:diretto	Fb+ACU
f:discharg	aL;EHQ
f:discharge	IM@OFh
f:discount	=W>I[U
f:disdetta	7LWMNP
f:display	>@lIF8
f:disregard	BN9MLl
f:distinti	UMe:A;
f:district	DICI>e
f:dit	M['85a
f:dite	GaWL>I
f:diversion	GL:JNa
f:dix	XDNF<S
f:do	/NJVN^
f:doce	CJa]?6
f:doch	:[^=Y4
f:dock	HNGN@c
f:doctor	PDpI7<
f:documento	dJGKDE
f:dodici	@FG^UD
f:doen	1QSA>a
f:does	F:gc1F
f:doesn't	N=FRD_
f:doet	[?aAV6
f:dog	=HbJ]@
f:dogs	5MGL_N
f:dollar	DS7ME_
f:domiciliación	Ui7@H2
f:domiciliado	ElDHC8
f:domiciliation	=[XA?M
f:domicilio	EAQ]<J
f:domiciliër	BZ6U:Y
f:don	]ESG]5
f:don't	ELfVM9
f:donc	K>8C>n
f:donderdag	FLBI6k
f:done	G@ARaN
f:donne	UH_J>K
f:donné	CGgBI>
f:door	6_HU<S
f:dopo	N9aj81
f:dos	<FaL]Q
f:dose	8FCIU[
f:dossier	T9J@8_
f:dott	QD5I6k
f:dovuto	3^-Y6Z
f:down	3^[DLR
f:dr	/D0C.~
f:draft	aaEND>
f:drei	S:Z]S9
f:drie	3O[7*a
f:drip	?LEMHf
f:driv	T<dG2A
f:drive	PFgEO@
f:driver	dD1FRQ
f:droit	CRCKIc
f:drop	O?6EYY
f:due	_<ATMP
f:dues	UK>NB]
f:dura	7Y5@]T
f:duración	@GOI9h
f:durata	aB%=?o
f:durch	U>GLKN
f:during	;MD[A_
f:durée	?CVDQP
f:dus	39<=[a
f:duurt	]U;@IL
f:dwell	JMbKKB
f:dès	O=IUZB
f:débit	8fJKE9
f:débito	GX[>W9
f:défaut	eCZ^90
f:déjà	eLCB?C
f:délai	P;PYZ:
f:démarche	?@@JIk
f:départ	CYYE;N
f:día	E=TRPR
f:días	*ISUTQ
f:dû	59VHHm
f:dürfen	AKEKGd
f:e	W>OMVI
f:each	bFQ9a@
f:earlier	7GtF8=
f:early	697aS^
f:easter	=RgD/N
f:easy	IMSDd;
f:eat	>FaK0J
f:een	AXIZ.Z
f:eens	DR<;X[
f:eerder	=Aa;CR
f:eerste	^>PS-J
f:efectivo	U?<KBa
f:efecto	[K>_B@
f:eft	aF?KEK
f:eigen	;VRHXO
f:eight	9]SJZ@
f:ein	QFa]3C
f:eind	JMFMBe
f:einddatum	EG=G7o
f:einde	[D6H3a
f:eindigt	[D=HZI
f:eine	W9e1/I
f:einen	X6KKBN
f:einer	T>T=RO
f:einfach	8D[aW6
f:eingegangen	aE7L:Q
f:einmal	MAaWCB
f:eintritt	IK=NEk
f:electricity	XD[J?F
f:eleven	=K[A3]
f:elke	NYUIa@
f:ella	8AXGMX
f:elle	FKHV1c
f:else	>MPUUN
f:eltern	AD4EaM
f:email	%QBPQd
f:emergency	>NENZO
f:employee	FL6NJl
f:employer	>HLJF_
f:employment	@M^HAO
f:empty	1KkLQ<
f:en	P[]@T=
f:enclos	G=]N:Z
f:encore	EGGJ@c
f:end	FNT@3a
f:ende	6@HaNQ
f:ended	;IZ[V@
f:endet	3m=5EV
f:ending	8_OUQI
f:ends	];D:hB
f:energia	?I6MBr
f:energy	MHBDQa
f:enero	.D.<5z
f:enfant	LG3YWN
f:engineer	.>PESS
f:enjoy	DGFab9
f:enough	WbTI<:
f:enroll	^B:JCd
f:enrolment	cF=IAC
f:ensuite	O;~=7%
f:enter	9LJL>l
f:entfällt	a>SF7Z
f:entiende	?HU]AC
f:entonc	4:j=1O
f:entra	:CGIGi
f:entre	5=^DHR
f:entrega	;H]@7U
f:entri	NIcGa.
f:entry	4FUIVW
f:entrée	AN8IDj
f:envelope	LH9FP^
f:environ	fE=H>@
f:equipo	;BH8P^
f:eras	DLnH95
f:erhalten	5KRENe
f:erledigt	;K@GaG
f:erneuert	IKaCJG
f:erop	XAGa9B
f:erste	aCLE;O
f:ervoor	?EGFAa
f:erwachsene	=TTJ9_
f:es	AUN"Q[
f:esa	?b^VK6
f:escrito	:aMD=X
f:ese	8)oGP>
f:esos	3Z3=_X
f:essere	2THDl>
f:est	BHOaJN
f:esta	=GXIC[
f:este	T[@b0E
f:estimado	ODKE?[
f:estimat	UH@G_M
f:está	aY@>7J
f:et	aMRS8L
f:eur	]6K;ER
f:euro	Q@OV;U
f:even	N)UVCP
f:ever	@KBGPc
f:every	X<Q8f=
f:everybody	TW5FHS
f:everyone	3^SEPW
f:everyth	^H=BOU
f:exam	cI1KU@
f:examen	MI^E;H
f:examination	[H=F3R
f:example	E<RD2[
f:exchange	7I^K@W
f:excl	KMgM@C
f:exigible	;NHMMj
f:expect	4DELJm
f:expir	JP5DbQ
f:expiration	@IRLDZ
f:expire	N[VI8G
f:expiry	7GOHCj
f:explain	BNGKCf
f:extend	9Ha<7M
f:extra	QQWE9R
f:extract	F[=LQV
f:eyes	@IJMUT
f:f	N:F?dE
f:fa	@Aa>X@
f:factura	S1E>TW
f:factuur	JAQG:]
f:fahrt	WHAK:a
f:fail	gIRI=B
f:fair	CNQ[9a
f:faire	/_H@CR
f:fait	f6]=Y5
f:fall	_JE3]D
f:fallen	[H;CFb
f:fam	HJBNEe
f:famiglia	AHbFW>
f:famili	hH_EL1
f:familie	>H<LEi
f:family	6A?IiA
f:fancy	Z?aL@?
f:far	SH:L?h
f:fare	;^BO;a
f:faschingsdienstag	HLAKIa
f:fase	JMJOJa
f:fast	;KaGQQ
f:fattura	U-R97[
f:fatture	PD<F_H
f:fault	CKMM>_
f:faut	AJYKaB
f:favor	f91BeB
f:favore	=I@Z]A
f:febbraio	aDGC<I
f:febrero	S=VDER
f:februar	AFOe9J
f:fecha	OQOa3B
f:fee	QF9PQY
f:fees	S?COIa
f:feet	;K[H^B
f:feliz	>B>EaK
f:female	?MCNJi
f:fermo	aJZC@D
f:fermé	9JW=aG
f:fermée	ILDK?g
f:fest	HG6JDl
f:feste	=[KKSQ
f:fetch	?HZN?R
f:fibra	<Z]JAB
f:fibre	<JDAXa
f:field	GHHK>c
f:figura	HKC@Gf
f:figure	NM<aBL
f:file	ZUX@Z5
f:fill	(DbB<f
f:fin	P?Q:,f
f:finale	M;?JDa
f:finance	b@WI:A
f:finca	V^@K]9
f:find	@CFISd
f:fine	_=BM5Y
f:finger	E[=MCV
f:finish	_@dF1:
f:fino	:BZOVL
f:firm	SMXLa<
f:firma	AaWJ];
f:first	a8dAR;
f:fissata	EX[MF<
f:fit	dL>I@L
f:five	MX[@a:
f:fix	^D5L8S
f:fixed	2[1G9n
f:flat	LE1IkB
f:flight	_GLIX@
f:floor	<FMKZQ
f:flower	?LAL9p
f:fois	_UI=W@
f:folk	MNC]?Q
f:follow	j=TAN=
f:fond	WHGG8_
f:food	h?=@W6
f:for	?MM]_H
f:force	VU8J8N
f:forfait	_DgJC6
f:forget	<L]EFL
f:form	=@U;U^
f:forma	=j6JCO
f:formule	CB:GVa
f:fort	@Q]CFM
f:fortnight	>MUNA[
f:forty	:MVJ6d
f:forward	;I?MDm
f:foto	QVH;YH
f:found	DDaH:J
f:four	Z@QBQ?
f:fr	=SXP]A
f:frai	A/SEYQ
f:frame	<ImDY1
f:frau	JF1H=q
f:free	@1LKJa
f:frei	?G]E6b
f:freitag	<DTFc>
f:fresh	5I[KE]
f:freundliche	VDZPS>
f:freundlichen	8_<O5]
f:fri	=E3FV^
f:friday	mAAC8G
f:fridge	>LBN>g
f:friend	=IaM?T
f:frist	4<^KVG
f:from	B?JOU]
f:front	GRdU/>
f:ft	QH?M<b
f:fuel	?HaL?R
f:full	,0OFUh
f:función	EF?IXS
f:further	X7@R3_
f:fällig	X?.F=[
f:fälligkeitstag	FKLLIa
f:fête	>]YJ8K
f:für	GV]XN;
f:g	/DYG3]
f:gaan	?CaU7J
f:gaat	VVO3'V
f:galette	aF7[3O
f:game	RLYK4R
f:gap	JNkOM5
f:garage	aE6CFP
f:garanti	VT5TZU
f:garantie	K8F?1l
f:garantía	HTV8e>
f:garanzia	EG9E:g
f:garden	^P:G@M
f:garder	@8bB:I
f:gas	Ic@VOD
f:gasto	F2YG]K
f:gate	XN[CS<
f:gave	@aCHF_
f:gb	9Sk??=
f:ge	DGVY4Q
f:geachte	BI@LDj
f:geben	^:/FNa
f:gebruik	aH?C?a
f:gebühr	/?i<S=
f:geehrte	DH@JBg
f:geehrter	AH>JDd
f:geen	;Y[OLH
f:gefragt	EH?J@i
f:gegen	YC@FCa
f:gehen	KK8XAe
f:geht	fIJ.OD
f:gekündigt	CBb7BL
f:geld	L<+@XY
f:geldt	aQ]S83
f:gemeinde	EMAMEd
f:general	7IV=C_
f:gent	]F7>ZG
f:gentile	%R9;Qo
f:genügt	ACaYU=
f:gern	EDgABH
f:gesamt	@LDNKf
f:gesamtbetrag	r84KB1
f:geschlossen	RM6X/[
f:gesloten	UYUa99
f:gesperrt	@KDD7d
f:get	AF_B7[
f:gets	HBSDg?
f:gett	HJZH?V
f:gewohnt	BF=MAl
f:gewoon	=AaX6I
f:giada	JLDM>e
f:gibt	aEFDXD
f:gift	3CUH9a
f:gilt	>B<b-a
f:giorno	.4gA4Y
f:giovedì	4XSE6]
f:give	/XbA6Y
f:given	OEaY0@
f:giving	9[LI[G
f:già	K<a:^;
f:glas	]IdLX2
f:gli	O>BZNS
f:glov	DMCLcC
f:go	[KZ2@G
f:god	7JGKFk
f:goed	9Y6D<b
f:goes	X/PQRG
f:going	J=c?LI
f:gold	?Z@^BM
f:gone	6]O]AI
f:got	VD_GR?
f:graag	;YdH2D
f:grab	8A[=8U
f:grace	e;IGB=
f:gracia	j?EF+O
f:grant	LFIE.i
f:grati	%2ZU^L
f:gratuita	^L9Fk1
f:gratuite	GKRFe=
f:gratuitement	IV>FaJ
f:gratuito	7DWJ:]
f:grazie	j4.@KQ
f:green	c>Bb+O
f:groet	FSR^0Q
f:groeten	4<HX+i
f:groetj	[XVOC@
f:gros	FF(^2k
f:ground	;LaL;Y
f:group	>LAKT_
f:grund	VKNF6d
f:grupo	I@NCaH
f:gruß	Y?S<VA
f:grüsse	WF[P;D
f:grüße	*STIbB
f:grüßen	7^;N=[
f:gst	FM>M:m
f:gto	>F=MBl
f:guarante	HZ_HO7
f:guarantee	6DIH=j
f:guard	XL?JFT
f:guardamo	BJACbF
f:guest	=b<Ha?
f:gut	=HP@Oa
f:gute	aE@V3U
f:guten	<D6G;q
f:générale	bJCKEC
f:gültig	CBaD:J
f:ha	ZY>>1_
f:haar	HKCKd?
f:haben	@BEM-l
f:haber	GC_>m.
f:hace	WBEc<D
f:hacer	F[>93_
f:hacerlo	]HK?]2
f:had	4T.@^^
f:haga	]LaF?A
f:hai	GcXKB?
f:hairdresser	aMEJDG
f:half	IGL@dK
f:hall	TC.A[U
f:halle	Fa;JDT
f:hallo	8G,H:y
f:hand	]9a<FC
f:handset	@LRHGZ
f:happen	CPeE<H
f:happy	%KVYCa
f:hard	mG8W:8
f:hartelijke	1Ab_,;
f:has	KaPP:M
f:hast	;V<H<h
f:hasta	2TNCZS
f:hat	]C"NZ[
f:haus	AGRG9e
f:hausrat	>aELHQ
f:haven't	[D0ET]
f:having	DJDNIb
f:hay	J:BaPP
f:he	a@RCV@
f:he'll	4E?IPi
f:he's	6IaH;b
f:head	YJQJ4^
f:health	L6ODMW
f:hear	EPAadB
f:heard	]GIG@Q
f:heat	EB0Haa
f:hebben	=A9F[V
f:hebt	)[PTaD
f:heeft	S3.;.v
f:heer	>F4I;t
f:held	ERg=T<
f:hele	XF7Z6W
f:helft	>]FMGM
f:hello	GD^D3L
f:hem	0Aa6a?
f:hemo	3UM8WV
f:her	MBR>ZH
f:here	U<L<RO
f:herr	_?L@.Q
f:herzlich	6D<AYa
f:herzliche	4<P?bD
f:het	QJO9Da
f:heur	_E9F?T
f:heure	WH7Bj3
f:heute	EKX=>_
f:hi	0:+;k;
f:hier	@M[C=V
f:hieronder	>L]H,_
f:hiervoor	a?[IC=
f:high	YLZMY?
f:hij	9X[_E<
f:hill	WMBH;]
f:him	ZG7Ep6
f:hinter	AGcEQK
f:hire	4HXHXP
f:ho	Q=XDZA
f:hochachtungsvoll	UJ>FWN
f:hoeft	9U5/5n
f:hola	@G4H:u
f:hold	RTJ?KQ
f:holiday	Ab@@MW
f:home	H7H9aU
f:hon	gHXHL4
f:honorair	?Y>I>a
f:hope	8LWa<_
f:hora	"^A5m9
f:horen	EJaV8E
f:hors	CJBNNf
f:houden	.XT[0N
f:hour	FHHCGb
f:hous	9IYMBT
f:house	OQKD-Z
f:how	4a8GNU
f:hoy	BI;JGg
f:hr	-[ZI;a
f:hrs	6H8KBy
f:hs	>FNXDX
f:hu	aI>J<S
f:hurry	cMAMI@
f:hut	CKDJdD
f:huur	P?K@UV
f:huurder	JGUK^=
f:hängt	=ITI@]
f:höhe	BGEI>j
f:hören	GZQaB6
f:i'd	[FVF=I
f:i'll	NE3DSf
f:i'm	.E[Z<h
f:i've	NEYFb<
f:iban	[g@C:,
f:ich	LKS5+_
f:id	=ZT>WG
f:identification	=MgKL<
f:iemand	AJa>UQ
f:if	mSUOM,
f:igiene	EY<[CQ
f:igual	6UZ>=O
f:ihn	BCa:NH
f:ihre	SQDD6^
f:ihrem	:X>K?f
f:ihren	cD[:=E
f:ihrer	3WZD7U
f:ii	NY?NKO
f:ik	S=AVLP
f:ils	VLWL_=
f:im	=UYIMP
f:immer	>EUC:d
f:importe	)=DWAl
f:importo	WK>D0_
f:in	QTXI^:
f:incasso	4l+?;T
f:includ	PalDH3
f:incluido	?IX^FA
f:income	VI2F6f
f:increase	:DBMLj
f:indeterminato	HMBKKa
f:info	RdO@9.
f:information	+=)E.~
f:ingreso	Z+aE8G
f:inkl	?HXICQ
f:innerhalb	OA2@Ra
f:innert	LZ?Fa<
f:inscription	JLBMaC
f:inside	EMaKB@
f:inspect	DJVA<b
f:inspection	aIUJHF
f:inspector	=KdI<H
f:installation	BFBF=g
f:installment	iJKML<
f:instalment	a4;EAP
f:instead	;Gb=3_
f:instruction	3DMJ>e
f:insurance	1VfEYA
f:insurer	@D_I?Q
f:intende	]>P?9L
f:interdit	COKOLb
f:interes	a?eF=6
f:interest	n9YV'5
f:internet	O<XGWL
f:into	*<XZ4Z
f:intérêt	FAdZ?9
f:invece	<RG[YG
f:invito	LKDOLa
f:iron	;IANFl
f:iscritto	IBZa/B
f:isn't	c=4=CS
f:issu	OBKE/_
f:issue	5F]a7M
f:ist	FHNgNC
f:it	<L_K@X
f:it'll	g@RKB<
f:it's	UH^aJ:
f:item	=SGESX
f:its	-YFU0n
f:itself	X6MB0V
f:iva	@Kn6R=
f:j	^<aE8F
f:j'ai	GLLNJa
f:ja	@@f>.F
f:jaar	KI@Y>a
f:jahr	CEYW9M
f:jahre	IALA1d
f:jahren	9DAaMU
f:jan	E[;H:[
f:january	EBVH>]
f:je	WUWF6M
f:jean	QIFH@a
f:jeden	KG_De:
f:jeder	hG??Q:
f:jetzt	Z<Q71S
f:jeweil	;aU>CP
f:jij	?CBL?o
f:join	7JCF:l
f:joint	gRXHB6
f:jour	HB;QPa
f:journalier	MOCONa
f:jullie	WAM?aA
f:junta	c:<E5Y
f:jusqu'à	8JBf=C
f:just	IVgKH>
f:k	NNUC=T
f:kaart	B:YI>W
f:kaffee	KOJOb@
f:kalender	BKIOJe
f:kann	Q<W=>T
f:kannst	?HDLMf
f:kantoor	D[PZU:
f:karte	9QoY2>
f:kassenzeichen	XE;K@R
f:katja	DKGNj7
f:kaution	LDaM<J
f:keep	ANpLH:
f:keer	R?RGHU
f:kein	d+W?Z;
f:keine	DQVU?O
f:kenmerk	CF>K9n
f:kept	;C^Dc6
f:kettle	8IWK7]
f:key	fGFH@M
f:kg	-9jAMF
f:kids	?LMM>d
f:kindly	<VR[bD
f:kit	aX9I3G
f:kitchen	[EaGJ=
f:kl	DH@M:n
f:klaar	5_2WUK
f:klant	@]9HCV
f:klantnummer	<F8I:t
f:klein	NB;HaL
f:km	,9T=k<
f:know	T6UONJ
f:koffie	?EbDDN
f:kom	dK=KC@
f:komen	OX_AV7
f:kommen	;C3i[@
f:kommt	NN^@MF
f:komt	X>?CbE
f:konto	TT.C2V
f:kost	[C0LbF
f:kosten	[7N<8Q
f:kostet	1LF?7n
f:kr	w'%7#0
f:krijgt	3SPSSM
f:ksh	fCJH6C
f:kunnen	eFY@C:
f:kunt	D6QRWO
f:kus	AJ<D_K
f:kwh	YAVE,L
f:können	ERa8YC
f:küche	]99F1T
f:kündbar	EGVK]@
f:kündigen	iJY819
f:kündigung	8^JR-W
f:kündigungsfrist	FHk;D5
f:kč	_<:>2H
f:l	OU,C0f
f:l'abbonamento	@>a:SI
f:l'année	>L<e4[
f:l'avance	^@N@]C
f:l'importo	;cFLKF
f:l'occasione	;b5<[P
f:l'ordre	aJGJ[9
f:la	PL_JS@
f:laat	><Yb-L
f:laatste	GYEB-Z
f:labor	YI=KAW
f:labour	?C^H=O
f:lads	YICL<N
f:lag	DKHNHc
f:lamb	^JQN@D
f:lamp	Ca@J?U
f:land	]A?D[B
f:landlord	@F[B2X
f:lane	T@7IRY
f:lang	aW=?KM
f:laps	dCIAQ:
f:large	@H@GXa
f:las	2a[Bj3
f:last	a;KOa<
f:lastschrift	)qBKFH
f:late	a0"TaF
f:laten	8VXG[I
f:later	OIhb:6
f:latest	'D2Jb]
f:laufende	?W8HEd
f:laufzeit	CDF@8g
f:laufzeitende	MOdHL?
f:lavoro	j?CLE=
f:le	P=WOIQ
f:lead	gOLMN;
f:leaflet	NNAJ>a
f:leak	;LaNHR
f:lease	P?QF6W
f:least	EQNJ@Z
f:leav	C=D@Pb
f:lectura	CIFLCl
f:left	ILDD>a
f:legen	;Fac8>
f:lei	>CcGGO
f:leider	[Bl566
f:leistung	GJBJGe
f:lens	AHHIDd
f:les	a@5SLR
f:less	2;dG=[
f:let	5E^JaJ
f:letter	L8<8Xd
f:lettura	GLFKBe
f:letzte	W@IH;T
f:letzter	8YBI6a
f:level	>K?N@l
f:li	>F:JRe
f:library	;J9DSk
f:libre	=Ja8UM
f:libro	/@XTSW
f:licence	fA@:OO
f:lid	@OFY9Y
f:liebe	1=JSRX
f:lieber	>U;Z9]
f:lief	@I=IKe
f:lieferung	:G8E5r
f:liegt	cFD>FS
f:lieu	YD@C5a
f:liever	[[C:XB
f:lift	VU.D,b
f:light	6H6a=i
f:ligne	P>Y:GT
f:lim	DICKEd
f:limit	ZG6Y=a
f:line	N72BGk
f:lisbon	9D5KdI
f:list	UT[=JB
f:lista	ZJ[?Z?
f:listino	gK]LF3
f:little	DK6L^P
f:live	9CXJ:_
f:llega	U@9J8f
f:lo	TY^:U;
f:loan	2>TFeC
f:local	YH>H[?
f:location	9E;8Zg
f:lock	@HaCYB
f:locker	:>aX9S
f:lodg	eFQJ8I
f:loft	JOIO@c
f:london	:D<Lj;
f:longer	Q8aQIG
f:look	/TaO>S
f:loopt	'[AUOS
f:lordo	=EaHFN
f:los	ODVcT8
f:lose	EJRLk4
f:lost	Q@QUHM
f:lot	DCUQa>
f:lower	aCOHb3
f:loyer	AGnA;:
f:ltd	EHaJCM
f:luca	EHNK:g
f:luego	RFVf6.
f:lugar	gFWGA7
f:lui	WEJ@ZF
f:lun	GMAKGe
f:lunch	.CIAeX
f:lundi	>K?AcH
f:lune	Q=5F9g
f:läuft	;KAa-Z
f:lì	]MDJ6a
f:límite	FJGMJd
f:línea	KJT[:I
f:m	AFXC9]
f:ma	P8U6aD
f:maak	DDMLdC
f:maand	<R[^9D
f:maanden	>RkG0A
f:maar	^@U@KG
f:maart	UKSJ?X
f:machen	IaTFX?
f:machine	:FGKDg
f:madame	&=&@Fz
f:made	J4S@>_
f:mag	FRaVR@
f:mahnkosten	6IFDGm
f:mahnung	=A:JAo
f:mail	PTb??I
f:main	MHG>=h
f:maintain	acBMG3
f:maintenant	ODBCd?
f:mairie	aHbI@;
f:maken	N_;BMI
f:maker	IMBJKa
f:making	AKaLCD
f:mal	j:N=;:
f:male	=IBGEg
f:man	>J5YU_
f:manage	]D>MFP
f:manager	<NdK8Q
f:mancanza	YKT_=6
f:mandat	PZ.A8S
f:mando	>A;_CT
f:mantenimiento	>DfHDL
f:many	0JhJ[L
f:march	9FbHVE
f:marcu	OI3I?g
f:mardi	@WXKCM
f:mark	Pa4KUM
f:mart	;H@NDl
f:martedì	YA_C9D
f:marzo	];d7R=
f:mat	Q=EIG^
f:match	CFUI<^
f:materia	ILCOGh
f:material	FNJOMa
f:maternity	?L]LHJ
f:matrícula	XK5AAf
f:matter	UM;IWP
f:may	V=XGKK
f:mdm	FJFMBa
f:me	[6J.LX
f:mean	ZHfSX.
f:mededel	kHAAG:
f:mediante	@EAH]R
f:medical	:<k;*a
f:medico	EGKH<b
f:mee	=3aOv'
f:meer	PXZ98P
f:meet	T=@II^
f:mehr	.A[LDV
f:meilleur	E@=HDg
f:melden	BEH@Wa
f:member	aAQ]I?
f:membership	-=EfWM
f:memorial	bBHKAG
f:meneer	:C3JAs
f:meno	]WE@AR
f:mensile	2:mHFW
f:mensual	;Caaa2
f:mensualité	@OAXDY
f:mention	?Fd[A:
f:menu	^E@KLK
f:merci	^%:8L_
f:mercoledì	BBAX8c
f:mercredi	GK]I:K
f:mes	aLZ1HE
f:mese	Q?_ZC<
f:mesi	P+7b?a
f:message	J^?GBM
f:met	"fJ>R]
f:method	%zJI:9
f:metton	IIJOKc
f:metà	=F:a=T
f:mevrouw	<C/H<y
f:mi	gS7'B[
f:mid	7MGNIk
f:midnight	QE+I,s
f:miete	Q;0<aT
f:mietzin	JMcKCA
f:migliori	@K=GcF
f:mijn	]>R?5T
f:mile	1?^HIK
f:mileage	BKIOLd
f:milk	aK@F5V
f:min	P>WI<R
f:mind	aTJE>H
f:mindesten	AGPJbE
f:mine	?L=K5l
f:minut	>A@CcP
f:minute	ANJN2o
f:mir	OKcAEE
f:mise	aS9??H
f:miss	cQ]LV3
f:misschien	INGI:g
f:mit	T[W92P
f:mitbringen	?F4L^L
f:mitteilung	>>HNKj
f:mme	W?/EMd
f:modalità	hV3GD,
f:mode	1oBV<B
f:modem	8F7MJo
f:moet	a9Z=PH
f:moeten	_GSKJ@
f:mogen	<DU=aB
f:moin	a7OBaA
f:moira	FN@ObC
f:mois	BQfX.B
f:moitié	UG8Y;Z
f:moment	DCRT6V
f:momento	BDfGBB
f:mon	MS0>aO
f:monat	VCfG6=
f:monate	9DNVDa
f:monatlich	BGN>Fa
f:monday	HB=F6i
f:monitor	JOIOJa
f:monsieur	3Z:<De
f:montant	U;:?6b
f:month	^UMJ6L
f:month's	HM@L[[
f:monthly	7N[D;T
f:mora	TG@LG[
f:more	HOR9>U
f:morn	QH<DKa
f:morning	dL@KE@
f:most	5JdJ7M
f:mot	aFZI5E
f:motivo	.JHB=p
f:motor	AETK?a
f:move	2A^GGZ
f:moved	SZ5EOZ
f:mr	K<9@@p
f:mrs	dA(B%a
f:ms	4G6IQs
f:much	0[:JFc
f:multa	XG6GAa
f:muss	8WN?[H
f:must	AKbM_<
f:mutuelle	DA:JFo
f:muy	A:Y=LV
f:mwst	9]LC9T
f:my	E?c9>T
f:más	5bQTPF
f:même	HM[_E?
f:mí	e9NEGG
f:móvil	CHQMaD
f:möchten	?Ii?9A
f:möglich	_W[S22
f:müssen	PVDW;U
f:n	C0d3@T
f:n'a	7KZS9V
f:n'avez	DPK@;Z
f:n'est	SM;FHa
f:na	(a8bJS
f:naar	a^P8J@
f:nach	3OEQ@k
f:nachtvissen	GBcMLC
f:nada	"hUT%P
f:nadie	39ZDLa
f:name	HJ;IaT
f:named	BH8J>n
f:navidad	Z?<H6a
f:nd	XW>I:K
f:near	8NONEi
f:necesita	3?b9RH
f:need	4=RPGc
f:needn't	1N5KFo
f:neem	FLFLi;
f:neige	UJ9JFe
f:neighbour	@BPJ>b
f:neither	mJ<L9A
f:nel	QTHV4R
f:nella	_B=_1E
f:nessun	<DNH]S
f:nessuno	<G?@Nc
f:net	:J4KGu
f:netto	VFQG<N
f:neu	aXY?4A
f:neuen	2UMh/C
f:neuer	AAfHBF
f:never	IALI=a
f:new	<EXWBY
f:ni	DVuG4-
f:nicht	T]WJ7C
f:niemand	WAE;]A
f:niente	)3P3&u
f:nieuw	87]6R]
f:night	U<OPYF
f:niks	K?UJXI
f:nil	:2RJAk
f:nine	BTAF?b
f:ninguna	;AMDDe
f:ningún	JHJKCa
f:no	HKZS7V
f:nobody	OEaG?M
f:noch	INSP)]
f:nodig	3ZODQM
f:nog	E=VaHK
f:noi	RWR9NM
f:noleggio	@G:HX^
f:non	D=^FHW
f:none	5A,IjT
f:noon	J=eC:I
f:nor	eJ<K8M
f:normal	K@EF<j
f:normalidad	LKALGd
f:nos	N4RaFQ
f:nota	89.F1z
f:note	EXEY2V
f:noth	"MRY@l
f:notre	@cLG[6
f:nous	8SRAZP
f:nouveau	=EkS83
f:nouvell	:WJaN>
f:nouvelle	==fFCE
f:november	[DVC>H
f:novembre	/<@J_a
f:now	8SaAA[
f:nr	Q>"DOd
f:nu	e?CD=Q
f:nuestra	BBKU=Z
f:nuestro	PP8F:d
f:nueva	J50Jag
f:nuevo	SSE7ZR
f:nulla	*SWQ3h
f:number	cG[A:C
f:numero	>DR>ZR
f:nummer	LI[CY?
f:numéro	IC]Z:@
f:nuovo	<BCC1r
f:nur	JFFR>a
f:nuts	DLHGaJ
f:nächste	K9<a.b
f:o	aKDG.Q
f:objection	bO^MN8
f:objet	?G8J:r
f:obligatoire	:EfBa6
f:october	GM?K[Y
f:oder	_Ba_E,
f:off	KKaj&@
f:offen	Q?S?9X
f:offence	3HSIaS
f:offer	YEE@QS
f:office	FUO?QV
f:officer	?K;YSW
f:oficina	LHEQ2b
f:oggetto	?C1I7}
f:ogni	6Rb?VC
f:ohne	k.RJ3I
f:ok	_V5I9I
f:okafor	JMANLe
f:oktober	JNbWL>
f:old	Z>f>@D
f:oltre	;ANTVP
f:om	P9K6_I
f:omschrijv	FLENGc
f:once	^0Sba&
f:onderhoud	OV9I@U
f:onderwerp	HI=KCm
f:ones	?HjK=?
f:online	a3tBN/
f:only	_7(LO[
f:ons	]R>FQJ
f:ontvangen	E3VEcM
f:onze	3?Qb:S
f:ook	U.fK&H
f:op	B9U8XY
f:open	K7BB]Z
f:openstaand	5D<K^M
f:opnieuw	?[=>?a
f:opzeggen	OcR64C
f:opzegt	D?IX@[
f:opzegtermijn	<Wp986
f:or	hCW=S8
f:orario	R;NC]B
f:order	ChGN,O
f:ordinaria	6Z9G@g
f:ordinary	WJ>MBS
f:ore	OU:N*g
f:original	YE:K@Q
f:other	P>MZ.Y
f:otherwise	kDaYQ"
f:otra	NUdN3=
f:otro	>KIfAK
f:ou	tE9WN,
f:oude	CB7@fG
f:our	@@VME]
f:outside	RD3H;g
f:outstand	6U<J?m
f:ouvert	7K7>Dj
f:ouverture	@F:LbW
f:over	:YYXKA
f:overdue	bMKNJ@
f:overleaf	Q:;G<i
f:owe	D:;Y;n
f:owed	@5GAOd
f:owing	*8NI@y
f:own	'Va[S>
f:owner	JBTD>V
f:p	J2a:CN
f:pack	LH@EU[
f:padre	6B7M9u
f:paga	DVJ<6b
f:pagada	9:;GBk
f:pagado	.@aC?_
f:pagamento	CnQ:I'
f:pagar	Y,-C=g
f:pagare	Y<6E;k
f:pagarle	<Y3I?a
f:pagato	QOP=GM
f:page	T?PDRK
f:pago	Mf8::K
f:pagopa	kF<LL<
f:pague	aY?JFB
f:paid	Q<@EEf
f:paiement	aWRAT4
f:panel	:]MKGP
f:paper	L7a?RI
f:papier	CKLHBd
f:para	KX]RM?
f:paragraph	9NNPNh
f:parc	KMEM;i
f:parcela	G_[6BH
f:parent	2BFEaW
f:park	,FMNIc
f:part	a:QNFG
f:parte	+^a@RH
f:particular	AD?CW[
f:partir	RCgLQ7
f:partner	DGTGaD
f:party	gLNIa0
f:pas	BJI@R]
f:pasa	b:H9e9
f:pasar	W<:CWZ
f:pasaremo	:YYIFI
f:paso	5E9KaW
f:pass	@DFAOc
f:passa	Z>^I;<
f:passer	@aGMFT
f:passport	^=UEY?
f:passt	;UFF_I
f:passé	N8Y]Q9
f:past	9a^Aa8
f:patience	;LYF<a
f:patient	/r.?JB
f:patiënt	:b>K=H
f:payable	VWLH,P
f:payer	8X6<Sa
f:payez	PB>HAd
f:paying	SWEB6R
f:payment	JS@IUX
f:payroll	/Z4IXh
f:pays	3HV_XB
f:payé	H>VG?X
f:pedir	6GQF8f
f:penalty	EA>SFf
f:pendant	SB@?/i
f:pendiente	K17<Ak
f:penney	7LHMNu
f:penningmeester	gHDGX4
f:pensez	<ETBA[
f:pension	AK7IY^
f:pensioner	XL=M8a
f:people	B?PMO]
f:per	NCaa>D
f:period	WRZ],C
f:periode	A<KDAd
f:periodo	H^?@=Y
f:permanent	ALFN=l
f:permission	dM>M8O
f:permit	IGJ>XX
f:person	L9>EL_
f:personal	SKSA3_
f:personen	AK6M^V
f:período	7HZV@N
f:pete	/^BJ?g
f:petersen	GM@LId
f:petit	<I;H9p
f:peux	NH?IFa
f:phone	F1UQTV
f:photo	a5h?X1
f:piano	Z?L8]C
f:pick	3FJa9a
f:pickup	:JMJWS
f:pide	@BAJYR
f:pierde	3YWW>O
f:pin	7FGI<m
f:piscina	b@MG?H
f:piso	]>:I_G
f:pièc	;FJ9W^
f:più	Sa@0?Y
f:plaat	GFRJbA
f:plac	RCeCj)
f:placa	:PO@aH
f:place	A5n-JJ
f:plan	cWT:J;
f:plann	HGDHDj
f:planung	GLFJaB
f:platz	SVW?V<
f:play	LFPK@a
f:plaza	d;?9SI
f:plazo	Q@IBQV
f:plenty	@MCN?k
f:plot	RH6U^E
f:pls	k@7J9D
f:plus	>GeR7Q
f:pm	1GBFZZ
f:po	:MEM^Q
f:podrá	ZI[D>E
f:poi	VScK?:
f:point	PCeH8E
f:poli	M8PZ5O
f:policy	g4D:GO
f:polizza	ZM>=NU
f:pool	jA<I6I
f:pop	:IpJ@9
f:popcorn	@JYJAT
f:porque	9SLHCY
f:port	?IZF>_
f:porto	@M;KLg
f:pos	^65F9K
f:posizione	BC>M@m
f:possible	MIZIa2
f:posso	hIAHDA
f:post	G6VFA]
f:posto	V=<R]J
f:posé	aS;F_5
f:pot	2KFOLp
f:pound	GKHL;f
f:pouvez	>8BCcM
f:pp	<IGG^R
f:preavviso	8Cc>2T
f:precio	1aS:4Z
f:prefer	dG@LKJ
f:prei	=@l><@
f:premie	.JpR%7
f:premio	IAb?8K
f:premium	OA^A=H
f:première	Za:YB;
f:prend	aG@HBO
f:prepayment	aL;L;a
f:present	Q?>EFa
f:presente	7O89Pn
f:presidente	?@a@WA
f:pressure	CFSK<X
f:presto	YJX@8K
f:presupuesto	=::KWd
f:prevail	:K_MLJ
f:previa	BBQJ5a
f:previou	aFDJBM
f:previsto	>BZHYL
f:prezzo	6Ac^.<
f:pric	4>I;Kk
f:prij	27Y^NF
f:prima	6+X1Ab
f:prime	Y>MJGQ
f:primer	O6]D=P
f:principal	UALU>Q
f:print	.?;bV[
f:printemp	<Fb@CS
f:pris	FHDJGh
f:private	@G;EXc
f:prix	3C^a,?
f:prize	WL=Lf:
f:pro	CEKH=a
f:prochain	MQ;d0N
f:prochaine	bAM<DO
f:product	?E>JBm
f:profilo	EIQa9I
f:program	?BfEHA
f:promi	UJ<_:M
f:promise	7I8B>r
f:proof	OHMD1_
f:proper	N=;L<f
f:property	URQXR?
f:propriétaire	>JAEeG
f:prosegue	>D<_@a
f:prossimo	P@U6;T
f:protection	7EMLCd
f:provision	aC4@4U
f:préavi	=BmVA5
f:préférez	]XCLI9
f:prélevé	@[YJKD
f:prélevée	O@TZHM
f:prélèvement	;e@TNJ
f:présence	IJJMaC
f:présente	8HACgF
f:présenter	GKcJD?
f:prévenez	BV6Hl<
f:prórroga	EEUA>W
f:próxima	tC8E;4
f:próximo	*,N>9n
f:public	a@^5:I
f:pued	JRaHHD
f:puede	OMQLl7
f:puesto	0Ia:ZA
f:pulizia	WLUZ@B
f:pump	6F2F>w
f:puoi	XZ9DAL
f:purchas	>K<MJk
f:purchase	;a5H?g
f:purple	YKYM:L
f:purtroppo	ZKOG]6
f:put	C>WQYE
f:può	kGN9X3
f:période	/_V^4>
f:póliza	O7JI?b
f:pünktlich	e9?HDB
f:qr	h88D7E
f:qty	[J8J=Z
f:quale	aI@FYA
f:qualora	HFeI?C
f:quand	?KBEVa
f:quando	=J8CJl
f:quarter	]<1Y/V
f:quatre	aAZ>2C
f:quay	JOHN>b
f:que	GXV5YH
f:queda	JPGf)K
f:quedamo	@GKEYR
f:quedará	[DK@]4
f:quella	dL?US3
f:quello	DF4DYZ
f:questa	EG<Y5g
f:question	1YRUh<
f:questionnaire	HOFO-s
f:qui	[OMO2K
f:quien	dFAWg*
f:quier	E^@MMO
f:quiere	F?]I9R
f:quiet	aGFH<Q
f:quince	IIGIFb
f:quindi	D@Pa<Q
f:quinze	9JACBk
f:quota	/;8=3w
f:quote	IK@LFe
f:qué	AB3:]a
f:ra	XB;I?U
f:rabi	IGJGaD
f:rail	IM>OMh
f:rain	CM@^;Y
f:rappel	O?PAVQ
f:rappelon	aH_JZ4
f:rata	a^CCS<
f:rate	8B_?D]
f:raten	fJBJIF
f:rather	C^7AT[
f:ray	GMKOHb
f:re	4B3E9|
f:reach	.;TaB]
f:read	WSCPc;
f:real	=H>I.u
f:reason	RGJG0e
f:recargo	^K5;BO
f:recedere	IKdJE?
f:receipt	R>KELR
f:receiv	H>7EVc
f:receive	4EMK=i
f:recepción	G=7]_H
f:recesso	AaGG?R
f:rechnung	CJI1V^
f:rechnungsbetrag	<MIONf
f:rechtzeitig	YA_N=;
f:recibido	6A[A:c
f:recibo	ZaS=1@
f:recital	ANEMDh
f:recommend	=JBLJi
f:reconduction	-bD9>b
f:reconduit	@@N[<S
f:reconduite	EJU[9T
f:record	I;KW]K
f:recordamo	:eaM?5
f:recouvrement	aKI?AH
f:recuerde	^VDJ@D
f:red	=La]@F
f:redevance	6?CO>h
f:reducción	GHDMFb
f:reed	;KDLKg
f:ref	L@3G7c
f:reference	m;LG4<
f:referencia	RIFM>Y
f:referr	fGDLGA
f:refresher	FMhLA:
f:regard	]UB<MH
f:register	1EBE2z
f:registration	DJfKZ:
f:regular	5]aLKG
f:rehearsal	[I?I-b
f:rejeté	EFJNMd
f:reken	ZU@96T
f:rekenen	?G:TaH
f:rekent	D>fA2A
f:releas	:HRE<Z
f:release	[L:MEL
f:relevé	GaJLMB
f:remain	V@6^^>
f:remboursé	8AKR?b
f:remettre	dH?Kg0
f:reminder	?HVF?c
f:remit	T[<MHJ
f:remplacement	GJBL:m
f:rendez	aBaD^*
f:renew	8>aF_G
f:renewal	8cYPI?
f:renouvellement	@ARaAK
f:renovación	7YPC@V
f:renovado	JHaNJE
f:renta	BIMa;T
f:rental	BL:Ma[
f:renueva	;a[DA<
f:reopen	;NJMPf
f:repa	HNHOKb
f:repair	MD;J8k
f:repart	?[_[@6
f:reparti	8YJf>9
f:repartira	BNJBd9
f:repay	:KDLGh
f:repayment	UITKa9
f:replac	=^_DN?
f:replacement	7FOH4i
f:reply	<a?^9c
f:report	@A?CaU
f:reprend	XH>FEb
f:request	=RB@Ya
f:requir	7RVDaV
f:reserve	DLKOKd
f:responsabile	MMGM;i
f:rest	Z(J@aG
f:resta	Q;<Z;[
f:restant	@NCU]C
f:reste	'ROTH_
f:rester	=WCb<I
f:restmüll	DK?NGh
f:result	8F>DbS
f:retail	8M<IAk
f:retira	AIaW[1
f:retour	B?FK9m
f:retro	aEBDBJ
f:return	ET:AQ^
f:review	t;^C0.
f:reçu	dG9I?O
f:ricevuta	a>]F-B
f:ricevuto	AA?ICe
f:ridotto	IK=M9k
f:rien	1WaG%U
f:right	[;6CQ[
f:rijdt	LHdLG?
f:ring	OYL=PO
f:rinnova	=>qF<@
f:rinnovo	.Le6+O
f:risico	;UOH@Y
f:risposta	=@;@aa
f:rita	MB@F9_
f:road	LCPG>[
f:rogamo	b5ENd9
f:roll	;Wd].>
f:roma	2:4CaL
f:ron	>JBL<j
f:rond	7XVHbC
f:roof	9H6INn
f:room	O=UDMN
f:rope	HODNIe
f:rota	EK6FPj
f:round	TBaR&G
f:route	7GTT>^
f:router	9?BLGk
f:row	>JAGPV
f:rt	9MHOMj
f:rue	@K;]?]
f:rule	8>Y[>[
f:run	K@VGHV
f:runs	aMPLJC
f:règlement	PfGB:/
f:réception	[@7?C]
f:régler	W>:GBZ
f:réglé	P"jGDE
f:réglée	:MVNJa
f:réponse	UGM;?^
f:résiliation	>;T;A^
f:résilié	fG:B<C
f:rückseite	aQRHF:
f:s	:9YRPS
f:s'arrête	BDRT]8
f:sa	[FMF9R
f:sabato	=G7GXX
f:safe	BRPI;^
f:safety	UJaM9G
f:sagen	?HMX_<
f:said	a@<HDN
f:saison	9GU^6N
f:sala	BKTSa@
f:salario	GO=NKh
f:salary	9KUMFY
f:saldo	GUG<PX
f:sale	<Ca4Dg
f:salle	WA7HWP
f:saludo	VQ#-WR
f:saluti	CC[Pa;
f:saluto	<;;]OU
f:salvo	<;_AVJ
f:samedi	@GAK_I
f:samen	@@CJ:l
f:samstag	Q[2Y6P
f:san	AL8K:p
f:sanitaria	IE_Gb4
f:sans	TE^Hf-
f:sarà	>_RQOH
f:sat	'?G^Fh
f:saturday	5VXZ0L
f:sauf	;>b?@O
f:save	K@PJ>Y
f:saving	8HQMZR
f:say	%S_b=J
f:says	X=VE8P
f:scade	I93KfN
f:scadenza	P;5A2k
f:schade	FHaH@I
f:schedul	FFELEc
f:schedule	KMXU>Q
f:schicken	URQ>GS
f:schlüssel	GKgIZ4
f:schon	F[1aQ;
f:school	b;X<IE
f:schriftelijk	JE9G?k
f:schriftlich	DGaEFK
f:schrijven	;_b:<>
f:sconto	D@AJ0o
f:scritto	jCDI@<
f:scuola	aDPH4G
f:scusiamo	<ITLKc
f:se	UZZE9F
f:season	0IWRQP
f:seat	WA[ZT;
f:sech	;DMWQS
f:second	f3<DUL
f:seconda	V?=F?]
f:security	%ajC0;
f:sede	GHNG6e
f:see	4KWJOV
f:seed	>[UMEL
f:seen	:IBHlB
f:segreteria	DBmAYG
f:seguir	]aV96<
f:segundo	G@]>6W
f:seguro	EaPC>J
f:según	7E5D]b
f:sehr	>F8H>n
f:sei	KSK=e@
f:sein	[W_>])
f:seis	2PaW]3
f:seit	<><=:u
f:selbst	OO=ZWR
f:semana	7<K?Pa
f:semestre	6F6JjG
f:sempre	@?FF^Q
f:send	XL?;MW
f:senior	WEYI8V
f:sent	aXC[.T
f:senza	:SdD]8
f:sepa	8{0D:=
f:separate	CGTK=^
f:separately	?[^MHA
f:sept	:M?AaT
f:ser	A>cYX4
f:sera	cOFHBN
f:seront	b>W:>I
f:serv	KJcHHD
f:serve	6aG=]H
f:servic	>NLHYQ
f:service	^VG;>M
f:servicio	RK9a9X
f:será	BDaL@M
f:session	1J?LPa
f:set	R.HHHa
f:settimane	>ARHUT
f:settl	QE1J@c
f:settle	RGRI8W
f:settlement	JF?LE_
f:seul	_?cD><
f:seule	VI=a?I
f:señor	7G+J<}
f:señora	TGFW1^
f:sgd	DK?NGg
f:shall	P@acH<
f:shar	:A@I8q
f:share	XF3ICV
f:she	9FVGfH
f:shed	BGdH9M
f:sheet	DJDJAf
f:shop	]7bD9B
f:shopp	9B]JE_
f:short	HD<CR[
f:shot	LFaK>B
f:should	2<VB=i
f:show	F7^A*Y
f:shown	AJHMJa
f:shut	GYRH1T
f:si	:MaaJK
f:siamo	AL>IYQ
f:sich	TIXL'Q
f:side	=ESJaD
f:sie	YPKA<U
f:siempre	"9[9PW
f:sig	Q<1C2h
f:sign	3CR?kM
f:signora	?B8I>m
f:sigue	07T49g
f:siguiente	SOWZ+F
f:sim	W?HJFZ
f:sin	P;cMJD
f:sincerely	5bBD[J
f:sind	+KJXUU
f:singapore	7EHJbA
f:single	7Ee>CN
f:sinon	b>MTL@
f:sister	;IZJTO
f:site	aGLIWE
f:sitt	ZbFNA9
f:six	5MYYNJ
f:size	>M[YCH
f:skip	k;@J<A
f:sleutel	WGMIi4
f:slip	cFXZ)F
f:slot	9E:Ia[
f:small	CK@M:j
f:smc	LM@NKe
f:sms	E@8Z8f
f:smt	CN:NNj
f:snow	<@:LWc
f:so	HPQ>?]
f:social	RE9IbD
f:society	6I]HWK
f:socio	C9KS4e
f:sofern	>Ea=]1
f:soin	MIP:c@
f:soir	DIDNKf
f:sola	HT2:6l
f:sold	<KaJYG
f:solde	=?:FWg
f:solicitor	eMRLJ:
f:solidarity	<F;FTb
f:solito	>FSIB^
f:sollecito	>HCMEl
f:sollten	?HKHdA
f:solo	<VR5MX
f:some	QJcJM@
f:somebody	P?WQY>
f:someone	DXU<XG
f:someth	0F]@>Y
f:somewhere	7XAMFa
f:somma	BH?LCi
f:somme	IHFKJa
f:son	5:X.[Z
f:sonntag	DK=KBj
f:sono	j68a/D
f:sonst	;>WaP<
f:sont	_P?_;E
f:soon	@AaR5X
f:sooner	UYQI:J
f:sorgen	Z?bJAI
f:sorry	*QOT7p
f:sort	k>RC+?
f:sostituzione	:HLFaI
f:souhaitez	FCEHOa
f:soup	=H@K7p
f:sous	[Vg:8:
f:spare	CJ7MbW
f:spend	5IKKQc
f:spesa	FM=OJi
f:spese	4>0Ha[
f:spielzeit	LLCNdB
f:sport	?K?GQf
f:spring	XF0GZJ
f:später	CMP_;@
f:spätesten	/<GDWW
f:sq	ZJ=MDZ
f:sr	OAGB7f
f:sra	0VNE4d
f:st	m7DC0O
f:staan	UBUT<T
f:staat	[[(/]B
f:staff	:KKJ<j
f:stage	ALBMbE
f:stair	BK=M4q
f:stall	NXDFl/
f:stamp	cGaD3=
f:stand	+]CC@g
f:standard	FKiI>A
f:start	@9FVPa
f:state	;IWE@X
f:statement	;^EMIY
f:station	LI]L8P
f:stationnement	@F[KEK
f:stato	bJ=I?K
f:statt	8R?A4i
f:statu	#<8G5~
f:stay	"C[F3g
f:std	>L?NJk
f:steht	LFTAh0
f:stellen	O;VA^H
f:stempel	@HhI;>
f:step	aM?KDT
f:steuer	CN9MIj
f:sticker	PWID@W
f:still	KHl;F?
f:stilzwijgend	<YTCFL
f:stitch	lIFL:;
f:stop	PfSR-C
f:stopp	CH3GDs
f:stoppen	VbMHW3
f:stopt	aHaJI<
f:stor	<DHJBk
f:storage	INANEc
f:store	4[8Ka^
f:storniert	9B[H9[
f:strand	;J@L_O
f:street	9D1D;w
f:strom	^FcI3;
f:stroom	YB5>8m
f:studio	?U:I@g
f:su	>kM7TH
f:sua	J]"6O_
f:subs	KMIM?_
f:subscription	EB.fIU
f:succede	@DeFC@
f:sue	_EHDZ;
f:sufficient	Zh9LF6
f:suit	KC<KU[
f:suivant	JDWX<K
f:suivante	AZWX?@
f:sul	QjE8/9
f:sulla	?BHU7^
f:sum	m@]H<1
f:summe	HABJHe
f:summer	ZB[Q1D
f:summon	UO;N>_
f:sun	9B5DR[
f:sunday	]_KFY4
f:suo	8_0S+l
f:supply	VMAG<a
f:sur	@^BFCa
f:surcharge	XLVM@Q
f:sure	UVBM]>
f:surgery	;GXKPP
f:sus	;C]Q>N
f:suspend	^^CND;
f:suspendu	aFFH@U
f:swap	5<DI6u
f:swimm	MM@H=g
f:switch	3aU_5?
f:sábado	<J6X<j
f:sé	aKCL?P
f:séance	aC>KCO
f:séjour	aKJMLD
f:sì	<NfG5I
f:sí	-AU@9a
f:t	HTGJ6^
f:t'embrasse	LLDNGa
f:ta	TRX[/?
f:table	2G9A]X
f:tablet	FMBNaA
f:tacitamente	_DHG>I
f:tacite	7V9ACk
f:tacito	:JYE?P
f:tag	<:R5eL
f:tage	.TOEOa
f:tagen	LX6<RX
f:tags	7aKKd7
f:take	SEadD?
f:taken	N@CWGZ
f:taking	6LZ[]<
f:talk	;GX@/[
f:taller	^FaU4F
f:también	=W?@_J
f:tan	Da;MFV
f:tank	RIUK5V
f:tanker	=K=J9j
f:tap	SH5GDa
f:taquilla	FM[?IO
f:tard	L<JRQU
f:tardar	1h5BBM
f:tarde	S?_S[2
f:tarief	@KaD;V
f:tarif	:@i87O
f:tarifa	BG6QFa
f:tariff	JKlM^,
f:tarjeta	FRO6TP
f:tasa	8Ae_C1
f:tassa	CH>a<X
f:taux	UW=MFS
f:tax	E8H<Uc
f:taxe	W@N^Z9
f:te	6aH]+V
f:tea	gCIBN?
f:teacher	IH2IbN
f:team	8=6?Ks
f:tear	.H?I<x
f:tegen	;AF;Re
f:teilbetrag	S<=ICT
f:telefoon	EMDN1b
f:telephone	LFMG8]
f:telken	9[LF;U
f:tell	+^[IFQ
f:teléfono	TI[ZF=
f:temp	@WXLFK
f:tempo	S>=F<h
f:temporada	>G5eXC
f:ten	^UT7JC
f:tenancy	;K<YT_
f:tenant	GAOH7^
f:tenemo	BH[^S7
f:tener	S^?Jh,
f:ter	2cAHZF
f:term	A[.DXd
f:terme	CE8E:r
f:termijn	WV6Z6N
f:termin	SBJ@ZN
f:termina	ITQ?aB
f:terminal	MMDOIa
f:termine	GMY=QK
f:terug	IWR9^A
f:tessera	G?aDRC
f:test	XMdEN8
f:tevoren	GUQE;V
f:text	/:7GXn
f:th	KFKW<Y
f:thank	Y<9ISR
f:that	PFjaK-
f:that's	UHO;FR
f:their	XUUCY<
f:them	RQqS?-
f:then	jIq^2"
f:there	9HCJPe
f:there'll	>J=MEl
f:thereafter	nHV@;,
f:therefore	?M8J@t
f:these	7MW=T^
f:they	MLLd"T
f:they'll	VN]I<C
f:they're	GIS>WJ
f:thing	@Y3YZU
f:think	C5GAgN
f:thirty	@IZaNB
f:this	;GOQ<g
f:those	dBMF/J
f:three	[<=@C]
f:thu	?G8Ii?
f:thui	8>=GfC
f:thursday	WCXC@L
f:ti	>SPX)Y
f:ticket	4<L8cP
f:tien	bYR9M;
f:tiene	?f@:^G
f:tienen	4a:Vi4
f:tijd	=<Q>M[
f:till	ESFC%d
f:time	CP<SjG
f:timetable	JOCNIc
f:timing	aJKNHC
f:tin	eLaH99
f:tip	6H:a9^
f:title	YI;MCR
f:titre	R:.<:c
f:titular	DG>EGg
f:toch	8ZC93]
f:today	0[LCSS
f:todo	S=-RSY
f:together	Z].I:^
f:toi	BHCKGd
f:toll	BN>NAo
f:tom	6AaI4Q
f:ton	G?XC=X
f:too	_X^])5
f:top	TQ=E@a
f:torna	<FbY6?
f:torneo	BJ@K7j
f:tot	*]D[MV
f:totaal	8FHLKk
f:totale	CA4KEn
f:touch	?J:MAm
f:tour	?HSIg:
f:tous	AF;C9q
f:tout	>*hQEG
f:toute	[>WE9R
f:towel	UL8LBa
f:town	XFSJ7T
f:traer	IL:Lo3
f:train	M<hA?D
f:transfer	]-/A'a
f:transferable	KLfMK<
f:transferencia	t*4AAA
f:travaux	]H8H:T
f:travel	3EdHDK
f:tre	JB<AZ^
f:treasurer	LF5DeA
f:treat	fH9C.[
f:treatment	INcNNB
f:tree	<GAK0y
f:trente	aKXIG>
f:treppenhau	FM=JFd
f:tres	YQ%5T[
f:trial	HM;MYR
f:trimestre	L8T7*_
f:trip	]IcI;=
f:troi	]7O;aD
f:truck	LIAJ<a
f:try	RP,@>g
f:très	7VQX6W
f:trésor	iD>FE?
f:trésorier	@E<IFi
f:trésorière	ZI=F=a
f:ttc	a>SAF?
f:tu	E?[=:[
f:tues	KOHOHa
f:tuesday	S>1F6e
f:tuition	9LKNJj
f:tun	M]>@CX
f:tuo	=D4Z._
f:turno	<E3_0]
f:tussen	GFaK;X
f:tutte	CLDNFg
f:tutti	5GC]:_
f:tutto	=QXF<W
f:tv	WJ>I5a
f:twee	IPZ?_=
f:twelve	@K]KUD
f:twice	+IAKaj
f:two	#AaA[P
f:type	CJhLJ;
f:tyre	8IIJ=b
f:técnico	;KaaWA
f:término	KL>MFf
f:título	8CDJaE
f:u	<OIR^N
f:uit	7TaQ#O
f:uiterlijk	?VWB3_
f:ultimo	JB8HCk
f:um	.LYJ[H
f:un	HTUVY8
f:unas	GEAKaL
f:und	N>IO;a
f:une	ZDSDa:
f:unhappy	[>CHCX
f:unica	PD[@^=
f:unit	=?]TLN
f:unles	@=m>N@
f:uno	KaSCY?
f:unpaid	oV<E:5
f:uns	a#R+/U
f:unser	c;/6[K
f:unsere	ZG4WWE
f:unter	TG<L>c
f:unterricht	SHCa0X
f:unterschrieben	YG7KEa
f:until	XaA?KP
f:unverändert	?MALGi
f:updat	3_[MKP
f:update	dCPH@=
f:upload	LLTN_8
f:ups	=LALbI
f:upto	QM?ON]
f:us	5[aKPK
f:usa	KM_M>K
f:use	Y]4AWK
f:used	:;;S9w
f:usted	QMJ4ZP
f:usual	UETJ<R
f:uur	I-@/jC
f:uw	^V?LEK
f:v	J;VDSO
f:vacacion	Ca8D8Y
f:vaccination	AI[Ln1
f:vacuna	^IAK7T
f:valable	EGJJEa
f:vale	1>^Pe<
f:valid	Q@A?Fd
f:valido	?I2AXb
f:valor	UAYF@K
f:valu	aNDL:X
f:value	aB[G8A
f:valve	ND2H;a
f:van	=HJLHa
f:vanaf	.LCf?V
f:vanno	QEaIFD
f:vans	CM<a;b
f:vanzelf	C:c?DJ
f:variable	BMkLB9
f:vas	CaZI>E
f:vast	7V_ZT6
f:vaste	XCSX8G
f:vat	,7aD>O
f:vecchio	BL:DcH
f:vehicl	>MaNEG
f:vehicle	5[hA<=
f:vence	KASK;V
f:vencimiento	_GLD2R
f:venir	PD9E]L
f:ventanilla	b8ULKG
f:verband	@@^E;F
f:verbrauch	<K9RAp
f:verbruik	GM<MGk
f:verbruikt	KM9KHj
f:verde	UB;@]M
f:verder	ESVC>N
f:verfällt	;=KNNi
f:verleng	F>REDW
f:verlengd	KUY=TC
f:verlengen	=FqCX/
f:verlof	>C]MFM
f:verloopt	AGAN=l
f:verlängern	<D^@_-
f:verlängert	ACTS3U
f:verlängerung	4CRZ9X
f:vero	QYa?8L
f:versamento	b@LGDE
f:versare	<B?LAm
f:versato	aL5=^K
f:verschuldigd	?B@KHk
f:versement	a95X@G
f:verser	DF:D<k
f:versichert	IMbEGA
f:versicherung	V]RNL?
f:version	TD?F>d
f:versé	7<aVFE
f:vertrag	RBGa/W
f:vertragsende	@S9D<h
f:vervallen	5IHNDm
f:vervalt	8@UB:Z
f:verwacht	EG>I_J
f:verwarnungsgeld	JMENEe
f:very	:DdUEQ
f:verzeker	ZCA@YQ
f:verzekerd	DO;W>^
f:veuillez	I=SKMV
f:vez	MEhKG7
f:vi	=H3C=o
f:vidange	INJNKa
f:viene	>I4Y;i
f:vier	8F^99T
f:view	LXVK8W
f:vigente	?U8[OR
f:virement	Z(=@Sa
f:visa	E9cC9I
f:visit	99UDQ]
f:visita	G8L=;h
f:vite	<WW?8X
f:voce	VFZK@N
f:void	<YZG=Z
f:voldaan	(XfEHV
f:voldoen	??HMMi
f:volgende	@PaG>U
f:volta	Ka6G6]
f:vom	7K%WU^
f:von	?WKID^
f:vooraf	_>QKCG
f:voortgezet	KLgIH<
f:voorwaarden	AC=X<d
f:vor	ZIW8NH
f:vorauszahlungen	AZ@KGX
f:vorher	P?bPZ9
f:vorstand	RLPD9^
f:vos	O_QL7Q
f:vote	aKGNa:
f:votre	'eM:J^
f:vous	8UeIZ>
f:vragen	;P;L?d
f:vriendelijke	B^BZ;S
f:vrijdag	FL8Y9c
f:vuelta	:D>a<a
f:vuole	=e[EY,
f:véhicule	=J9CcL
f:vóór	7J95We
f:w	MJ^L?I
f:wage	^I<D=S
f:wait	W<aE+L
f:waiv	NG=G>e
f:walk	8BVE]J
f:wall	aD7HDR
f:want	=Qe:8T
f:war	<HaKDV
f:warden	HLhMK6
f:warm	WI2aj1
f:warrant	gK;KF@
f:was	"JID>~
f:wash	=JDK:m
f:wasser	@J_I];
f:wat	PZA@SL
f:water	LE/I.|
f:way	KWWF7S
f:we	N>XUYD
f:we'd	;AR>Oa
f:we'll	GJAX>f
f:we're	RR?@GX
f:we've	J>7AdV
f:wear	aHBDIS
f:website	p9Q<B=
f:wed	?D:K7u
f:wedd	FGMNGa
f:week	;?VLJ[
f:weekday	U^AN>H
f:weekend	Q@Y>4T
f:weekly	FM>NbF
f:weer	OY;UVP
f:weg	HPq36<
f:wegen	FG6^BZ
f:weil	?DOB]H
f:weiter	01df*7
f:weitere	iE4U;W
f:weiteren	cRABG;
f:weken	RBa>JM
f:wel	U><T7_
f:welcome	?VRE1b
f:weld	TMFO>U
f:well	E0ECSc
f:wenn	REL;ZP
f:went	8K<aAk
f:wer	d8DMo'
f:werden	PRB69a
f:were	AB<DUd
f:werkdagen	[FaE<=
f:werkstatt	cEZD?=
f:wet	UISE<R
f:weten	;Q[;KP
f:what	UOUSS?
f:what's	Z_=D<I
f:whatever	KEl<8?
f:whatsapp	d>SH>A
f:when	U4BFTU
f:whenever	=M?ADl
f:where	0AIY7b
f:whether	MGSJa@
f:which	?PfUGA
f:while	EAdBFI
f:white	9LFDeG
f:who	_>NX,R
f:whole	RFBeKD
f:whom	AI;MCh
f:whose	HI@KaK
f:why	8YQG;P
f:widerspruch	bF>CEF
f:wie	;NEMZU
f:wieder	G9]RXC
f:wij	NeE(=U
f:wil	a@h?83
f:will	^=T?HN
f:wilt	@6aCQL
f:window	2?8F2|
f:windscreen	JKdLK7
f:winter	VHDS6Y
f:wird	9HFDeV
f:wish	Q>LYWH
f:withdraw	[@RGEJ
f:withdrawal	<H=[^P
f:withdrawn	>NJOMe
f:within	@@SM8e
f:without	U9i6]2
f:wo	DI;HaH
f:wochen	<5YQKR
f:wollen	TBWJ:Q
f:won't	G=V4F]
f:word	YE4HXU
f:worden	@<[@ZJ
f:wordt	JIaC6P
f:work	,NRJVa
f:worth	;J[I9V
f:would	LL_>X?
f:writ	.a^FJL
f:write	aJ<DQT
f:written	7FNHZ]
f:wrong	ECCF8d
f:wunsch	?FIG9a
f:wurde	;EN<6a
f:während	FI@KYQ
f:x	G@"FWg
f:xx	Y?=BZN
f:xxx	_B>JYB
f:y	SG;RUR
f:ya	_TAa:?
f:yard	aF8ZVC
f:year	6NKbAZ
f:year's	>DeADJ
f:yearly	HL@NIh
f:yes	ICgAd3
f:yo	>ABDaK
f:you	=OPGKb
f:you'd	.VdO^<
f:you'll	+6iRaB
f:you're	_DHd7F
f:you've	:=RV.^
f:your	@FIM]Y
f:yourself	S=AKZQ
f:zaal	DH9[]D
f:zahlbar	W9ZF9Q
f:zahlen	-YO?7]
f:zahlschein	UC@GCU
f:zahlung	O66C>a
f:ze	L@U>QM
f:zegt	Fa@KBU
f:zeit	4LD]VS
f:zelf	NW@>QM
f:zes	PBGS+b
f:zet	^B8<ZF
f:zetten	aHUC;C
f:ziekenfond	5D3K6w
f:zij	RCaN:G
f:zijn	@NEVaD
f:zin	BgTKE:
f:zinsen	=G]]??
f:zit	R?HcR5
f:zo	7D[>9a
f:zolang	FCHNHc
f:zondag	VLaIC?
f:zonder	[>]9a6
f:zone	;HjK;<
f:zu	VdIHI:
f:zurück	]E4JBY
f:zusätzlich	=L@]FX
f:zutritt	;ZAG:c
f:zuvor	FLU?CY
f:zwei	1@XAZM
f:zł	^<@B7G
f:{x}	JKBHIo
f:¤	RMOCBa
f:ª	KVUC7J
f:º	Ta4?)R
f:ça	9ULa2K
f:è	MILX@S
f:échéance	MW=HPU
f:été	5CRDOZ
f:één	ARWC?V
f:última	SC;CYN
f:último	Y3^E<I
f:über	PC7W:g
f:überweisen	Y]2<LF
f:überweisung	g2=G>H
f:übrigen	R[S]c+
ff:! !	SDZ=a=
ff:# !	2?RE>m
ff:# #	e]0>=Q
ff:# %	^A^@=G
ff:# .	KQO?QS
ff:# :	NA1Br<
ff:# a	6<HX8j
ff:# account	JE@FFd
ff:# al	OB^Q8G
ff:# am	[B"Y^F
ff:# an	fB8FKN
ff:# and	FS;AgH
ff:# anni	[H;H@X
ff:# appli	gMCNF?
ff:# auto	EE6MbF
ff:# años	5=B=Xa
ff:# b	a?WI@J
ff:# bis	APcX/=
ff:# by	P@DKMZ
ff:# c	Q?WC3U
ff:# cash	SL9NbA
ff:# cent	NChHA:
ff:# clos	eJ=LBM
ff:# cm	BIDH;k
ff:# come	EM6h>H
ff:# d	aL>I@R
ff:# dagen	9WZ@JJ
ff:# day	>J?M:q
ff:# days	/Ufa9I
ff:# de	XaW^67
ff:# del	WQAD;Z
ff:# deposit	2G4LU^
ff:# di	=HAL]K
ff:# du	B[6a>N
ff:# due	cIZK==
ff:# días	2,XR]K
ff:# e	^0M=-Q
ff:# each	cBDN9H
ff:# en	bAJ?6I
ff:# eur	L6M:@_
ff:# f	WE;IaF
ff:# fee	dGULB=
ff:# first	DG>MT^
ff:# for	F9MW^E
ff:# from	7E<J?q
ff:# gb	;Tl?@;
ff:# giorni	LaZV=@
ff:# go	aMEOMB
ff:# gst	INBN@f
ff:# h	QN@CRV
ff:# has	KK2IX_
ff:# heur	cF=KDG
ff:# hora	2a=C)_
ff:# hour	YEVIS<
ff:# hrs	6H8KBy
ff:# if	MJ2J>m
ff:# in	)=Qa"a
ff:# instead	DNj?E;
ff:# is	WDQFaA
ff:# iva	=?XG[C
ff:# jaar	I=-:St
ff:# jahre	OHIF7b
ff:# jour	2SLQZN
ff:# k	?H7LFu
ff:# katja	DKGNj7
ff:# kg	.9gBNI
ff:# kl	JIENIb
ff:# km	/:KAm<
ff:# kr	m2';(:
ff:# ksh	dI?MH?
ff:# kwh	EH"I9~
ff:# kč	_<:>2H
ff:# l	VAFI6V
ff:# left	8J9DCs
ff:# m	R?^C"X
ff:# maanden	@@XC:R
ff:# mese	U1LU.K
ff:# mesi	C5<d.g
ff:# mile	9FRKLT
ff:# minut	;G:KaR
ff:# mois	:=F^@a
ff:# monate	:IF[5_
ff:# month	+aQ8PX
ff:# more	eA]ME;
ff:# must	fKC[:D
ff:# nd	XW>I:K
ff:# night	@E7AW[
ff:# no	>=VG?U
ff:# noch	FK@NGk
ff:# nr	EL=LWT
ff:# of	XAJF9S
ff:# oltre	EK>JQ]
ff:# on	_XNUW7
ff:# op	[1GNKK
ff:# open	TI:K^H
ff:# or	5=IG2i
ff:# over	<L@IIk
ff:# p	H:Z?OK
ff:# paid	+IbKSO
ff:# parte	>Y=MC[
ff:# per	M=qL99
ff:# plus	9HgABI
ff:# pm	2GBFZZ
ff:# r	5FYK@W
ff:# rate	CKDNKe
ff:# receiv	:H8L^a
ff:# smc	MN@NKd
ff:# so	UKXK<I
ff:# st	e;PJFE
ff:# std	>L?NJk
ff:# steht	GLFJaB
ff:# t	?F7J?q
ff:# tage	/TPF6g
ff:# tagen	LX6<RX
ff:# te	6[7HD]
ff:# th	KFKW<Y
ff:# the	SJfK[.
ff:# this	;LLKSe
ff:# to	U:SA9U
ff:# total	CK@M>n
ff:# u	5=LAWU
ff:# uhr	EQUAY@
ff:# und	>QAIVT
ff:# uur	J-B1kA
ff:# van	>C5Z9g
ff:# vat	7BjIJ8
ff:# visit	:FaMHM
ff:# we	KLBNEb
ff:# week	6IWKVS
ff:# which	>aB_8M
ff:# will	1Z7JPe
ff:# with	9ERK9h
ff:# wochen	DKkB>9
ff:# work	<GSIEb
ff:# x	AB2HNi
ff:# xxx	=NIOMh
ff:# y	1=_[+N
ff:# year	AMO=OY
ff:# zł	^<@B7G
ff:# {x}	h][DZ%
ff:# ¤	aTKA9R
ff:# ª	NXVE;E
ff:# º	P]?A-M
ff:# à	;H>FX]
ff:% #	4?GA5k
ff:% .	KOc85L
ff:% and	[LaMG<
ff:% by	dONON<
ff:% of	cGUL?>
ff:% off	qCEK59
ff:% p	kGAML8
ff:% per	aK9JJJ
ff:% ¤	;L5MLs
ff:. #	P>WG=V
ff:. .	=BALBj
ff:. gracia	a?<GAP
ff:. van	BM>LHk
ff:. ¤	A@_]+P
ff:: #	?QUFcB
ff:: bis	KZ>KEY
ff:: de	=A)]-l
ff:: dr	EI?L=h
ff:: du	>B]KCP
ff:: el	Fb;V4R
ff:: il	Y[9CDB
ff:: ja	ALbK@@
ff:: la	O?hCC?
ff:: le	@XW]B<
ff:: m	KHBKAd
ff:: mme	CNINLd
ff:: mrs	BMHMHd
ff:: n	GKfEH>
ff:: nil	2CKNMq
ff:: no	S:dG=B
ff:: non	C?cEa;
ff:: none	<H=MHl
ff:: on	JFGCAe
ff:: paid	aICL:M
ff:: please	7LA@V]
ff:: r	>UAH@a
ff:: rose	7LHMNu
ff:: rs	9J_JGS
ff:: se	=V[KBH
ff:: see	aFCMBK
ff:: t	@bFM?G
ff:: the	eCID7D
ff:: un	FQZU>E
ff:: uw	9@VYA[
ff:: votre	EJ<KZU
ff:: wenn	AJaYAF
ff:: yes	bK^LK:
ff:: you	TC9KaG
ff:: your	IK<MWX
ff:: {x}	UG3KHa
ff:: ¤	M8jHS:
ff:; de	D>LE;h
ff:; la	CCQ:TU
ff:; the	ZM:M_T
ff:a #	HVTR-V
ff:a .	]9^B6@
ff:a :	HK@L8n
ff:a bill	==]I;[
ff:a c	:C>JFk
ff:a check	9ASHj4
ff:a copy	TXMH8P
ff:a day	(?RBYO
ff:a fee	VN_O]9
ff:a free	NK8I7h
ff:a full	E@aIVF
ff:a head	?MEM@h
ff:a la	a3dGI<
ff:a las	2daCa5
ff:a late	eIGMI@
ff:a look	BLiH<?
ff:a m	DJbKZ<
ff:a member	^JI[2Q
ff:a metà	=F:a=T
ff:a month	SPUW2H
ff:a más	0l3@AJ
ff:a mí	g;:GHL
ff:a new	34u@F;
ff:a pagar	AAJNLf
ff:a partir	N0dUY6
ff:a payment	HW6MZR
ff:a penalty	eKM[:3
ff:a prepayment	aL;L;a
ff:a quarter	IDQ@G^
ff:a questa	GH>L8n
ff:a second	cJ?MIW
ff:a ser	FLgF@;
ff:a su	+AX=RV
ff:a sunday	WbBKE7
ff:a suo	Ma@JEJ
ff:a table	=KDJaC
ff:a tempo	HMBKKa
ff:a thing	9=OJFg
ff:a time	RH=JTX
ff:a un	>ILCUZ
ff:a versare	DHCLEe
ff:a very	>K>Z?a
ff:a wait	4KcG?O
ff:a warrant	gK;KF@
ff:a week	7C:H;u
ff:a year	4@Hc2X
ff:a {x}	9=9G?s
ff:a ¤	XTM[Y;
ff:a été	@I3IVb
ff:aan de	HO1=aI
ff:aan vast	:HGZZB
ff:aanslagnummer #	DLFMHd
ff:ab #	JW7EYL
ff:ab .	9>I]]V
ff:ab {x}	1?S<Gb
ff:abgebucht .	9[@JH]
ff:ablauf :	EJGN;m
ff:ablauf {x}	HJGM2r
ff:able to	aIWA6H
ff:ablesung der	EJBKFe
ff:abone dicha	FHIMKd
ff:abonnement #	JLDNMb
ff:about it	OY>L@V
ff:about the	1L<EEv
ff:about your	?MHHSZ
ff:about {x}	8I6L=t
ff:about ¤	EJjLL8
ff:abre el	eJBKD?
ff:account .	I_UF@F
ff:account is	2E9MBv
ff:account no	?MJNOa
ff:account on	3VJI;e
ff:account the	LNDOJa
ff:add ¤	Z]CKJ@
ff:addebito diretto	Fb+ACU
ff:addebito in	=aXDCQ
ff:added .	aOJNLC
ff:af op	><8COe
ff:after #	A^49H_
ff:after .	hDLGS7
ff:after due	jNNNL7
ff:after easter	LYcHB6
ff:after that	X?acK,
ff:after the	QFD]7U
ff:after {x}	Z@HA3[
ff:again .	S@]E,N
ff:again at	KNZN@N
ff:again before	?_eNG4
ff:again by	5?FLKm
ff:agréer madame	BI>UF_
ff:agréer monsieur	ULYC[?
ff:ahead .	8ETI;e
ff:al banco	7[[[?7
ff:al día	3?I>aK
ff:al mes	FMhJE9
ff:al mese	6Xd>8@
ff:al {x}	8KMOSW
ff:all .	aLWAZ;
ff:all at	]G<D7R
ff:all day	ELHJ9g
ff:all paid	:MBMAi
ff:all the	TI2Z5]
ff:alle #	K9LCM[
ff:allo sportello	TWVKI<
ff:allowance ¤	AOLOOa
ff:allzeit gute	GKG?=g
ff:already paid	hKGNI@
ff:als u	YAPF>P
ff:also bis	AFDJ<o
ff:altri #	FM:eP5
ff:alway .	LLVG?S
ff:am #	EX;KAc
ff:am .	QJ=aZ?
ff:am :	ENFL@m
ff:am on	@EHNFg
ff:am to	JNFLDa
ff:amount due	Z@MDSJ
ff:amount paid	dNXOM<
ff:amount ¤	==+H2r
ff:an #	HK>JIf
ff:an .	aMK[2L
ff:an account	a?_LE=
ff:an den	EM?KYN
ff:an die	W@TR7R
ff:an extra	;GaNGP
ff:an hour	<J8K:r
ff:an offence	@MYLa=
ff:anche a	SGMF>[
ff:and #	Y?3Ck:
ff:and a	aFPTV9
ff:and all	aL:MJY
ff:and bring	9KaL9X
ff:and cost	aN;FOK
ff:and get	=JCL@h
ff:and i'll	RK>LJa
ff:and includ	DL<M<l
ff:and is	WI7IVV
ff:and it	8HXD2a
ff:and it's	OHba>5
ff:and may	aFM^C9
ff:and mrs	IMGMJa
ff:and no	TFZ@a<
ff:and noth	9J8JFq
ff:and pay	:FWJ=]
ff:and return	VD6I6]
ff:and send	FIfNEF
ff:and the	X>KJAX
ff:and then	Ga<D[I
ff:and there's	AI;];]
ff:and we'll	WQKW/Q
ff:and will	1XPG3g
ff:and you	XAZ6*Y
ff:and you'd	@MSXBM
ff:and your	C@ZE[D
ff:and {x}	MX0I7d
ff:and ¤	fMAd>5
ff:anni .	IKe><J
ff:anno .	8BRSYG
ff:annual #	wFOON)
ff:annual rent	IMaMGE
ff:another #	B^_NN:
ff:another year	9N]T<B
ff:another ¤	jMOOO7
ff:ans .	>H>JR^
ff:ante .	=?c;ZC
ff:ante de	a55E^F
ff:ante del	Y=<PZL
ff:anterior ¤	@HDNLh
ff:antrag auf	KKcMEC
ff:any more	FL8KIk
ff:any time	L]?WPO
ff:anyth .	C;4HCv
ff:app .	<R?FW[
ff:app or	3ARLJi
ff:appli .	LMFNCa
ff:appli for	CN?OEf
ff:apply .	:K8]UY
ff:apply for	IIAG7f
ff:aprè .	KHIMLa
ff:aprè la	aacEF1
ff:aprè on	_G;B?Q
ff:are .	]C2D<m
ff:are clos	SMaCU7
ff:are free	4GPE4f
ff:are no	;HPIFf
ff:are not	aVO@LB
ff:are request	SYSLX;
ff:are to	@MDN_H
ff:around {x}	8IXLBa
ff:arriv {x}	@LCL@j
ff:art .	)3JWU[
ff:artikel #	<>8UaO
ff:as a	0H5ZV_
ff:as agre	DN=ONg
ff:as before	MN1MJq
ff:as it	>NAL_R
ff:as reference	iIINI9
ff:as the	aBOW;C
ff:as usual	UH=L?Z
ff:as we	AOkN@;
ff:as well	S??K:g
ff:as you	TC9CNf
ff:ash wednesday	LOMOBb
ff:ask for	S@@CUS
ff:ask us	@a<LHW
ff:asked for	DH<KZV
ff:asunto :	AD:J:t
ff:así que	a?aKFB
ff:at #	MP6OeI
ff:at a	O@JI?X
ff:at home	CI9KTY
ff:at least	EQNJ@Z
ff:at no	_NYL@<
ff:at noon	;LcN>I
ff:at once	PG7G[Q
ff:at your	^CPC5M
ff:at {x}	aK<KFO
ff:at ¤	W@CCSU
ff:attach .	aA=LHG
ff:au delà	cD^R57
ff:au moin	IEaIe8
ff:au même	HLN[>U
ff:au plus	M<K?Ha
ff:au tarif	LLeKK;
ff:au {x}	Nb=89W
ff:aucune démarche	?@@JIk
ff:auf #	:g[EV3
ff:auf dem	Y>TFHJ
ff:auf den	LCKF7_
ff:auf verlängerung	MObNHA
ff:aura lieu	aCTI;H
ff:aus .	;7F94j
ff:australia day	JNCNFe
ff:auto renew	<C^G<L
ff:auto renewal	J^SIM@
ff:automatically .	CEcKJE
ff:automatico .	9aYJa;
ff:automatische incasso	8o7FHB
ff:autopay is	H>KON_
ff:aux même	HMGFGa
ff:avant le	@^;@_G
ff:avec le	a<XKGA
ff:aviso de	RaNZF8
ff:away .	]DZHU<
ff:año .	7@Dg8K
ff:años .	4@Q7_O
ff:b #	PSPE;T
ff:b .	=?VS2T
ff:back .	U?c[.<
ff:back by	aYW?3I
ff:back for	BMZC3b
ff:back from	;LSK7a
ff:back in	FJXM:U
ff:back on	VJ8G9]
ff:back to	C=5BRi
ff:back with	YJ^J9F
ff:back ¤	KN>OMe
ff:baja a	R@ICF[
ff:balance :	:F5NMs
ff:balance nil	7DGNDj
ff:balance of	hH=MCC
ff:balance on	7IMKaI
ff:balance ¤	LA5KDc
ff:banco el	@@GKLj
ff:bank .	f6]H=>
ff:bank account	MW7KB_
ff:bank by	GNLOMa
ff:bank holiday	B[GLb<
ff:bank transfer	Z>LKHO
ff:base #	BK;MFm
ff:basic #	7JINNk
ff:be #	k8;G=C
ff:be able	^JQA7P
ff:be at	WM>MAZ
ff:be back	LKWH-^
ff:be carri	ELWKa8
ff:be collect	DZTM6W
ff:be credit	6L?ODq
ff:be given	8NgKAJ
ff:be held	_M?M:L
ff:be in	LE5VbK
ff:be issu	[L=NES
ff:be lodg	^JWK@J
ff:be made	0>[LFd
ff:be off	ANAa8d
ff:be offer	YNaM@>
ff:be on	7J8GbN
ff:be paid	aBQK_9
ff:be put	bLRMXB
ff:be refund	AM=]9a
ff:be renew	DT]AX>
ff:be seen	>KNI_J
ff:be sent	ZaCM<J
ff:be serv	TN@LTL
ff:be taken	aHLIKG
ff:be there	AH=KYP
ff:be used	CK?NEh
ff:be with	,GDN6~
ff:because of	@EDLGi
ff:because the	;M_]I?
ff:because you	;@XFGQ
ff:bedrag :	CN9J]H
ff:bedrag ¤	V>>C7X
ff:been paid	YM6MD]
ff:before .	X<?F8a
ff:before departure	=F?L^M
ff:before it	@K]JWD
ff:before that	SHwJ<&
ff:before then	TFX@1N
ff:before we	7EOL:e
ff:before {x}	EW;D:k
ff:begin :	HLGNGa
ff:begin on	JN]L>L
ff:begin {x}	qB5IFI
ff:beginn {x}	UK@MIX
ff:behind .	[^INL<
ff:behind the	NH<H[O
ff:bei der	XB8CHa
ff:bei uns	I<R:BY
ff:beitrag #	aCaC;7
ff:bellen .	h>QIJ<
ff:benefit ¤	CK=NKk
ff:bent u	P<MFaA
ff:besoin de	CHQX<]
ff:beste meneer	;F>LDm
ff:beste mevrouw	JLENIa
ff:besten dank	@NIOKc
ff:betaal je	?HXb@5
ff:betaalt u	I8=DY]
ff:betaalwijze automatische	7i?MN=
ff:betalen .	[B:E3d
ff:betalen :	DCINMf
ff:betalen ¤	EFHOHg
ff:betrag #	4DBJIq
ff:betrag eur	mCHLI4
ff:betreft :	@D5I=w
ff:beträge werden	XTIMJ@
ff:beträgt #	FLa?TH
ff:between #	4F7HhB
ff:between {x}	;^FMDV
ff:bien à	KC0@Sb
ff:bij .	cK=?<I
ff:bij de	[<H9^C
ff:bij ons	PB<IAd
ff:bill .	Z39FLV
ff:bill for	HJ@LJd
ff:bill to	:a=IAX
ff:bill will	;K^OOW
ff:bill ¤	i[7HH8
ff:binnen de	FI?M_F
ff:bis #	@NVWCK
ff:bis :	MK9NMj
ff:bis dahin	jAKLA?
ff:bis spätesten	NMEOKa
ff:bis zum	LQ9^,[
ff:bis {x}	>TQ8YP
ff:bitte bis	S9;CVZ
ff:bitte die	EX7JZM
ff:bitte nicht	>^:I?a
ff:bitte überweisen	bJ<I@D
ff:bleibt die	V^HJK=
ff:bloccato fino	ED]JZ@
ff:book .	=H>KaR
ff:book before	BM9M^]
ff:book by	DIGN:q
ff:both time	>IHNKh
ff:bought {x}	DLDNIg
ff:box #	2E5HCu
ff:brauchen nicht	4gULG;
ff:bring a	g[-Y=K
ff:bring glov	HNJLc@
ff:bring it	8JWL@a
ff:bring the	6CD?Lg
ff:bring this	5CMD]M
ff:bring your	E7aEGR
ff:british gas	e]OKJ5
ff:brutto #	LLDMKa
ff:buchen wir	8B:AFo
ff:buiten .	:F;GVV
ff:bulletin qr	h?>HE=
ff:but the	@LVNa;
ff:by #	8AEJbL
ff:by a	TLa@X9
ff:by bank	aIMMIE
ff:by card	d4AM9T
ff:by cheque	aIYLD@
ff:by direct	T3;JHg
ff:by email	@LKNJb
ff:by friday	fM_MG5
ff:by giving	JNaMLA
ff:by itself	:<IGAa
ff:by our	=KXMHa
ff:by phone	PARG8X
ff:by the	:QXDMX
ff:by then	vCa?B#
ff:by you	aBAN;[
ff:by {x}	FP6FMh
ff:c #	@cAG4Y
ff:c .	C=YB;V
ff:c c	Jd=EHC
ff:c ¤	GO@OIg
ff:caduca :	FMENFg
ff:call .	HGZL;T
ff:call to	SC.J]O
ff:call us	aVVDR<
ff:can be	1[a8RN
ff:can do	CEaH@N
ff:can keep	7IBOKi
ff:can leave	G=QM_G
ff:can pay	mEEN=>
ff:can take	YKCE<]
ff:can you	V?<M8Z
ff:can't be	3DWXe2
ff:can't come	:H;MdJ
ff:can't do	VDZJ<Q
ff:can't make	>J9LKc
ff:can't manage	^F>MGN
ff:cancel .	Ah:BX8
ff:cancel by	GZLHf7
ff:cancel with	MK@ILb
ff:cancell .	jG2@EB
ff:cancell on	9BGNLi
ff:canone #	?G[MGM
ff:card .	a6L?<P
ff:card :	f]CGG1
ff:card and	NF]G9K
ff:card ending	C;LZYK
ff:card on	4;WG:i
ff:card or	dAaK;7
ff:card you	<a:G;l
ff:cargará en	CG@HJg
ff:carnevale :	YJJLa:
ff:carri on	_;?7I_
ff:carri over	8HMJZU
ff:carry on	BBda<?
ff:carte le	GLMaF@
ff:cas de	@VOA3Z
ff:case .	ML=NKd
ff:cash .	cFF;TD
ff:cash in	KY[KI=
ff:cash or	YH:JSQ
ff:caso di	ZZFD>E
ff:ce délai	M@S[_3
ff:ce jour	HID[?T
ff:cent .	?JQLAa
ff:certificate is	=KPJXP
ff:certify that	FL>KFi
ff:cette date	SBW[8B
ff:chang .	DLbMIE
ff:change .	XAFM@S
ff:change the	7MMNGh
ff:charg #	[L>MEN
ff:charg {x}	HMdON<
ff:charg ¤	OGOK@X
ff:charge #	0aI=3V
ff:charge .	0:MAaW
ff:charge and	aDVa<=
ff:charge for	RJ@MHa
ff:charge of	aJGL?O
ff:charge rise	bMOOOA
ff:charge {x}	^L[NM=
ff:charge ¤	28HF9j
ff:che il	<FPEg=
ff:che si	CKOL2i
ff:check #	8HILHk
ff:check .	eGBG;M
ff:check in	BI>LbB
ff:check to	=FXK^I
ff:check up	LF>K_C
ff:chequ to	mIJMG3
ff:chf #	>NTPEU
ff:chi non	STdGX/
ff:choose a	LMiMM7
ff:chèque à	aIFJa9
ff:chère madame	FMHNKc
ff:ci scusiamo	<ITLKc
ff:clas :	dE<JAD
ff:clear .	eI@L=M
ff:clear fund	;J<NUe
ff:client #	JLDNJa
ff:cliente #	?a9KFK
ff:cliente :	;?^GBO
ff:clos #	;HBM8p
ff:clos balance	HOCNKd
ff:clos for	QF9K6a
ff:clos on	QGBJi4
ff:clos {x}	l8[FQ2
ff:code #	eHALA?
ff:collect from	>>^CBQ
ff:collect ¤	YJ?NLa
ff:come and	>HAFHg
ff:come back	8GZFWE
ff:come da	cCVJ<=
ff:come in	]MJMi1
ff:come off	SCQg;<
ff:come on	=LRK8f
ff:come out	LI3J;n
ff:come prima	?C9>9m
ff:come sempre	DC<IAj
ff:come to	QXDI5V
ff:como muy	BGgFHA
ff:compte .	=BMLHe
ff:comptez deux	HKHNLb
ff:con #	PPYU6G
ff:con el	P9^CPH
ff:con i	SE9FbC
ff:con il	P?LGYP
ff:con la	B_YIR?
ff:con normalidad	LKALGd
ff:con nosotro	TM0[IV
ff:con tarjeta	CR.E;h
ff:con un	8E_@[A
ff:concerne :	HLGOKb
ff:confirm that	FNAMLc
ff:conformément à	a[BGJ@
ff:consumo #	HL<MJj
ff:consumption #	HNHOJc
ff:copy of	:aOLAS
ff:cordiale saluto	A@BYUN
ff:cordiali saluti	4?U]YE
ff:cosa succede	@DeFC@
ff:cost .	C?VLHa
ff:cost noth	4I9^OW
ff:cost you	[UOZE8
ff:cost ¤	HQ'R[a
ff:could you	aC>M?O
ff:cover ends	fLGOKF
ff:credit .	ILGNKa
ff:credit on	:N<LCj
ff:credit to	7MAOEo
ff:cross with	VI@FCW
ff:cuenta de	b+5I=a
ff:cuota #	k67@?I
ff:d #	IM<N>j
ff:d .	MH3I:f
ff:d'ici le	<G1IS]
ff:d'un an	BBbLGN
ff:da .	^LCIY?
ff:da noi	QVYC>H
ff:da pagare	ZC>KBa
ff:da solo	CF[J7]
ff:daarna gaat	aIc@?2
ff:dagen .	FD=IXW
ff:dal {x}	BEJOGa
ff:dan ?	>>kG;8
ff:dan niet	=C]Ed0
ff:danach verlängert	>FKYCP
ff:dank !	t14ID.
ff:dankend erhalten	?AFJAh
ff:dann #	UDY<BM
ff:dans les	9KCLGm
ff:dans votre	;ZWG?S
ff:das geld	VG>JBa
ff:dat kan	=J@M.g
ff:dat niet	ZII@TS
ff:dat u	a;QSNB
ff:date .	SEaC^:
ff:date :	NC;FaO
ff:date for	7LBJXU
ff:date of	LIAI7g
ff:date payable	DKNNNa
ff:date {x}	2:6FRy
ff:dated {x}	MJ2I@m
ff:day .	=ZJ^b<
ff:day :	VLHH@X
ff:day after	IKhI?B
ff:day and	EBYG4W
ff:day before	NMFNCb
ff:day for	SIPH:]
ff:day is	FLBNDg
ff:day of	DHJL?a
ff:day to	S?^JDF
ff:day weekend	bBHKAG
ff:day {x}	=FOF3c
ff:days .	@ZU^2L
ff:days and	8FUIXQ
ff:days before	>@KJ<b
ff:days beforehand	ISaDKB
ff:days notice	:Taa>?
ff:days so	aL9HSY
ff:days written	@MAK]_
ff:days ¤	XD4M;e
ff:de #	Db?ZJN
ff:de ahí	AIaZA=
ff:de anticipación	CFcJFC
ff:de app	d;[H)H
ff:de auto	J?_LDO
ff:de baja	K]E>8S
ff:de clas	]?;GCP
ff:de cobranza	]H9C9[
ff:de cuenta	iCBEA9
ff:de devolución	C;aKHQ
ff:de eerste	eCW?:>
ff:de enero	7E7@Bo
ff:de ese	OCST<O
ff:de garantía	Z]7FYB
ff:de huur	FDNH?a
ff:de la	U6KPMT
ff:de lo	fI<Ba5
ff:de los	;D_@a=
ff:de navidad	]@ELEQ
ff:de no	[EI>c5
ff:de nous	>bEH>V
ff:de nuevo	aERE<J
ff:de pago	Pd6E?L
ff:de plus	DI>UFe
ff:de printemp	>G[IZD
ff:de siempre	3AQG@[
ff:de su	Z;aD;H
ff:de usted	HJLFh:
ff:de versement	aF@[CB
ff:de verser	@KELFh
ff:de votre	?VYK9P
ff:de vous	?[QXb/
ff:de ¤	Z=i@B5
ff:dear mr	1<HD:l
ff:dear mrs	?J:KEq
ff:dear ms	FLCMIe
ff:dear parent	CLCKCh
ff:debe haber	LNHNl5
ff:debit .	OCGNFa
ff:debit so	T<HKIX
ff:del #	aQWK7>
ff:del condominio	h?EJA9
ff:del {x}	KOI=H]
ff:delinquent after	nKMNO4
ff:delivery to	aOPOP?
ff:dem {x}	GAXJ9U
ff:demeure de	AHINKe
ff:den antrag	LMeMG@
ff:den betrag	F>TZAX
ff:den vertrag	iK=EBA
ff:den {x}	@IgKJ@
ff:denken sie	8^FO<R
ff:departure .	=F?L^M
ff:deposit of	:J=M_M
ff:deposit ¤	6GMM;h
ff:depui le	XY?IBP
ff:der beitrag	Z>0BCY
ff:der betrag	j>TJI4
ff:der rückseite	[TOKG>
ff:der unterricht	CJI]6W
ff:der vertrag	4EM_8R
ff:desde el	[=FX.O
ff:desde la	QGHMIa
ff:despué de	FYUZF=
ff:deux ans	HG>KGf
ff:deux mois	CZd=:A
ff:deux à	HKHNLb
ff:deve fare	@YE?;^
ff:devengado #	GM<NEk
ff:devolución #	D;aKHO
ff:deze brief	TEO:VL
ff:di #	V9:=M]
ff:di non	;F9]YR
ff:di preavviso	@Fq@9;
ff:di via	@G=F4n
ff:di {x}	;C>D[N
ff:di ¤	9HPBaH
ff:dice nada	A@dV>I
ff:dicha cantidad	FGHLJe
ff:did you	FJVNa@
ff:die #	B[?VHO
ff:die beträge	bIDLG>
ff:die dag	KGbJX7
ff:die erste	FINE<_
ff:die planung	GLFJaB
ff:die rechnung	<?VJBa
ff:die weiteren	aUELH@
ff:dieci anni	LLDIBh
ff:diez días	IIaLIF
ff:dikke kus	CL?GYO
ff:direct debit	<s0S6S
ff:direct deposit	EIDNKb
ff:discount ¤	AF>NMj
ff:disdetta :	JJfEK@
ff:distinti saluti	UMe:A;
ff:dit bedrag	AGJMLf
ff:dix ans	RE>H=[
ff:do .	Y+GFC]
ff:do a	:=RKId
ff:do anyth	9PADBg
ff:do it	UEfI?=
ff:do not	'IC;Sr
ff:do noth	<GeY=E
ff:do the	[HS]9=
ff:do {x}	5<5]JZ
ff:dodici mesi	@FG^UD
ff:doen .	=<9KJq
ff:doen ?	DEFLFd
ff:does not	4<_^5[
ff:domiciliado en	8hQMJ<
ff:don't have	2]I@NW
ff:don't hear	MMWaJ6
ff:don't need	4C@H8m
ff:don't want	aF6I^?
ff:donderdag {x}	FLBI6k
ff:done !	;NCJQa
ff:done .	XL8F^M
ff:door .	Q72YM]
ff:dopo la	cG<YY4
ff:dos mese	=AITYQ
ff:dossier #	:?:KFn
ff:down .	<McNEH
ff:dr .	6F@F4t
ff:drei monate	HFb<CN
ff:drie maanden	7Vb;5K
ff:drink .	DMHHaE
ff:driver :	aLKMDE
ff:driver will	>MBOHi
ff:du code	G]@KIO
ff:du trésor	aLLLIA
ff:du {x}	SGEX9U
ff:due .	RE7i>?
ff:due :	@GKH@i
ff:due by	7JINKn
ff:due date	4BUI^S
ff:due for	=K>M?q
ff:due giorni	DL:CYV
ff:due mesi	aAa?4B
ff:due {x}	d;5DUE
ff:due ¤	]=QGQG
ff:dus niet	9A?IEm
ff:défaut de	_G^IK=
ff:délai il	<N9>i<
ff:démarche à	?@@JIk
ff:día .	>TV]4K
ff:día de	<A7I>o
ff:días .	=<^X=L
ff:días ante	AAM=e?
ff:dû #	EHKNMa
ff:e #	]FRE@G
ff:e .	@EVLGa
ff:e ci	ELXL6T
ff:e il	VQ[85J
ff:e la	[F>EaD
ff:e mail	=VUH1]
ff:e non	L@SZQF
ff:e si	_I;FHK
ff:e transfer	AICM<h
ff:each .	=NKOXO
ff:each month	j?J<BQ
ff:each time	VDLL7[
ff:een jaar	SGS]/G
ff:een nieuw	IHSH@X
ff:eens met	DVD>_N
ff:eigen risico	;VLIFX
ff:ein .	XDLA8Z
ff:ein jahr	:@JT3]
ff:ein sepa	@W@LIV
ff:ein weiter	?AXZBD
ff:eind maart	JNGNDc
ff:einddatum {x}	IJDK>k
ff:eine monat	gGHFD;
ff:einen neuen	IFaIAI
ff:eingegangen .	XK@OKX
ff:el #	TPeEY1
ff:el ascensor	R_;J;U
ff:el contrato	VKJ<9^
ff:el día	]I4G:a
ff:el equipo	@FS;9_
ff:el importe	>C=[J_
ff:el nuevo	:HDKaQ
ff:el primer	^>JIDM
ff:el próximo	=@ZIAX
ff:el recibo	@=PCCa
ff:eleven people	HN[E>X
ff:en #	4_E:aT
ff:en cas	<aH?^B
ff:en casa	=D:Fn4
ff:en cour	<[NbV2
ff:en cualquier	Z@XKIF
ff:en cuenta	9dWMJA
ff:en dan	K6_C0Q
ff:en de	X;fH/A
ff:en demeure	KC>JFb
ff:en el	P0:RZX
ff:en la	JHM69b
ff:en las	8SEKFa
ff:en ligne	LEcIAC
ff:en met	T]3B3Y
ff:en su	+fRE;L
ff:en tres	YD:>QW
ff:en un	T@P?cA
ff:en {x}	KJGNaD
ff:enclos .	RJ^R>E
ff:end of	J:PE9a
ff:endet auf	7iAICA
ff:endet mit	<bCFHO
ff:ending #	:aVWS@
ff:ends on	fF2Dh?
ff:ends {x}	;AQE?^
ff:engineer .	EJ9JBe
ff:enough of	>XNMKS
ff:entonc no	7AU>6h
ff:entro #	QXOa@D
ff:entro e	?HWJaC
ff:entro il	ZMD<aE
ff:entro {x}	4NM@Qa
ff:er een	PGF]9O
ff:er nicht	BAW8US
ff:erhalten .	<M?L@l
ff:erhalten sie	>V;J]M
ff:es de	9ZfI><
ff:es el	8YP>8a
ff:es ist	@==JJj
ff:es liegt	Y]EMI8
ff:es nicht	@E<B8k
ff:es wird	JLFLi9
ff:esa fecha	?X^WL=
ff:ese día	H5dPLB
ff:est due	[F8eD5
ff:est en	?K9]5e
ff:est reconduit	DEVa@?
ff:est à	8@;@Wb
ff:estimado sr	HM@NNb
ff:et la	[DP;?U
ff:et le	aCcE;=
ff:et les	gJJA;J
ff:et on	@W9^EQ
ff:et rien	@EO<Ad
ff:et sans	RJaGGB
ff:et votre	IDPIFa
ff:et vous	DX@a_:
ff:et à	CL9aIS
ff:eur #	p??GT2
ff:euro #	QG>I@a
ff:euro .	P:)d5_
ff:even if	:MFU3l
ff:excl .	KMgM@C
ff:exigible le	;NHMMj
ff:expir :	IK@JI^
ff:expir on	aJ8KVZ
ff:expir {x}	:U)IfG
ff:expiration date	ENENHf
ff:expiry date	@IAKFm
ff:expiry {x}	=JLKHc
ff:extend by	IOcAFH
ff:f .	TG7HLZ
ff:factuur #	MGEJEb
ff:faire .	AW:GDZ
ff:fait à	HKgLE=
ff:fall away	>NcNMY
ff:fall due	[L<IJN
ff:fam .	HJBNEe
ff:famili who	cIYK?;
ff:fare nulla	AY=Y<U
ff:fase #	JMJOJa
ff:fecha de	P:NC>Y
ff:fee #	=ILLEd
ff:fee .	N]3^7]
ff:fee :	HM;Mh?
ff:fee is	bK+T5S
ff:fee of	hCJIa7
ff:fee rs	aNPM_8
ff:fee ¤	)B^C,a
ff:fees .	aH=M_9
ff:fermé le	DNDFcB
ff:fibre #	DKHNLa
ff:file .	_JMMa=
ff:fill in	7IML1p
ff:fin de	AGPFDa
ff:fin le	aJAJFN
ff:final notice	CG8LAm
ff:fine .	>JGY;d
ff:fine of	[GNL?L
ff:fine ¤	9K=MBq
ff:finish {x}	>H_I>J
ff:fino a	P<RC7^
ff:fino al	7G[SaC
ff:first .	XG@LYG
ff:first day	8LLKaK
ff:first of	aF]ME8
ff:first on	bGNNKJ
ff:first one	bM^NH8
ff:first payment	?JdNGC
ff:first ¤	HM[A?V
ff:fissata per	EX[MF<
ff:five minut	GOOMd;
ff:five year	=HXIBR
ff:fixed rate	AH>KHl
ff:flat #	EICLGd
ff:for #	6NO^OM
ff:for .	dJ3LAU
ff:for :	9M[NEO
ff:for a	F5UdQ?
ff:for another	3IWaEC
ff:for free	AL?MBf
ff:for it	0JGIT_
ff:for more	?K;IZW
ff:for noth	CJ^H?H
ff:for one	;HUITO
ff:for payment	4LLNJl
ff:for renewal	BKAK?g
ff:for that	MIYI:L
ff:for the	:XW]e9
ff:for this	gHCJFQ
ff:for those	>MGNCj
ff:for three	FL6LDn
ff:for two	FJfKR=
ff:for up	EZBL?]
ff:for which	[K^LB;
ff:for you	P]=<VQ
ff:for your	QBD@Dc
ff:for {x}	@F<JWa
ff:for ¤	P>nC8<
ff:forfait journalier	MOCONa
ff:form back	hNKN=?
ff:form to	SLBOEa
ff:form you	4MCNDp
ff:forma de	>k9KJ7
ff:fr .	JZUW"O
ff:fr {x}	.6U6f>
ff:frai de	=CSMRY
ff:free for	;J6]Jc
ff:free of	K?R[OM
ff:fresh water	FNCNKf
ff:freundliche grüsse	WF[P;D
ff:freundlichen grüßen	:_BQ>U
ff:fri {x}	?F:GWX
ff:friday {x}	eGYH=<
ff:frist von	>ESBVQ
ff:from #	;J[I1S
ff:from :	HN>NIf
ff:from the	^:QC_=
ff:from then	.FJj3G
ff:from you	S@O[a<
ff:from your	9/UB7a
ff:from {x}	JSN:OU
ff:from ¤	/ESHYS
ff:front desk	JXaX41
ff:fund .	XDMH_7
ff:fund ¤	8L?NLk
ff:further notice	aLFLFI
ff:fällig .	bHALDE
ff:fällig am	[G9LKT
ff:fällig {x}	5FGKHn
ff:fälligkeitstag :	FKLLIa
ff:für #	=EYQa?
ff:für das	@JSF=a
ff:für die	1WX=-S
ff:für ein	BHH@?b
ff:gaat niet	055BCt
ff:garantía .	U^:J[>
ff:gas #	LLKOGa
ff:gas bill	e]OKJ5
ff:gasto de	C;aKHQ
ff:gate .	XKUJZ;
ff:gate on	NN@MG_
ff:geachte heer	HMGOIc
ff:geben sie	ZA6K<f
ff:gebühr #	;E[EVB
ff:geehrte frau	EI?KBh
ff:geehrter herr	BI>JEd
ff:geen zin	BgTKE:
ff:gekündigt wird	IDZ<DP
ff:geldig tot	@EHLHg
ff:gentile cliente	?[?MJN
ff:gentile signora	CC9JAj
ff:gesamtbetrag #	r84KB1
ff:geschlossen .	]RB_C9
ff:get a	^EZK?D
ff:get in	JN>OKg
ff:get it	LJU;QQ
ff:get on	=GMNJh
ff:gibt es	BIJG=e
ff:giorni .	UQOT>N
ff:giorni dalla	DF:Y@a
ff:giorni di	EcbFC5
ff:giorni prima	GGaHDL
ff:give it	8]^I=G
ff:give us	ELiLB=
ff:give you	HM:NFj
ff:given {x}	IMCNHe
ff:go .	;HXH@_
ff:go ahead	<MDNMf
ff:go back	VGGI>W
ff:go on	X?[B7H
ff:go out	V?1HbE
ff:go to	KJJK?_
ff:go up	6^EMJY
ff:goes on	4@Ra.K
ff:goes to	_=W-OB
ff:goes up	JAKIEe
ff:good through	@HRLYK
ff:good until	QZaJE5
ff:grace .	_JIKM3
ff:gracia !	^41B;a
ff:gute fahrt	]IBL;W
ff:guten tag	=E9K?m
ff:gültig bis	DCcE;E
ff:h #	V55@QY
ff:h .	_]aLY*
ff:h et	HK6LWR
ff:h à	aC=KCX
ff:haben wir	<D+[8n
ff:hacer nada	6dEF;R
ff:had enough	>XNMKS
ff:had from	@M9M]Q
ff:half of	JJ@N^M
ff:half off	HMGMFc
ff:half term	=BMHZQ
ff:hand in	UMHN;Y
ff:hand over	cMMK?A
ff:hartelijke groet	;E_X3G
ff:has a	/D8G@u
ff:has been	HS@DEb
ff:has to	SS_FO>
ff:hast du	;V<H<h
ff:hasta :	FT?MAd
ff:hasta el	>a?6ZI
ff:hasta entonc	CFgH<A
ff:hasta las	KG6MaS
ff:hasta {x}	888a=i
ff:have a	F=UG0a
ff:have been	VI5EaJ
ff:have it	3AYIYO
ff:have no	KJfML=
ff:have not	jNOOO6
ff:have noth	4G[MHd
ff:have the	Z@WDEP
ff:have to	?_PIRK
ff:have until	>g5FHG
ff:have your	W>aI^;
ff:have ¤	AFBOKe
ff:he's coming	ELDLCc
ff:health form	OM@N8Z
ff:hear from	GEOae)
ff:hear noth	_FFWV=
ff:hebt u	:akEB1
ff:help .	TLbL>@
ff:here by	BMEIaE
ff:herzliche grüße	4<P?bD
ff:het bedrag	FCGLEe
ff:het betalingskenmerk	baE@:7
ff:het niet	^XNF3I
ff:het nieuwe	FD:IW[
ff:heur #	_M?NME
ff:him a	aL9H;S
ff:hinter die	BGcEGL
ff:hoeft niet	0QC7.j
ff:hoeft ons	aBFJIL
ff:hold the	_H?NII
ff:holiday the	8bLMIJ
ff:home .	OD>MF_
ff:home and	INTNg4
ff:home on	SN?N]I
ff:home {x}	ZLGM<V
ff:hon .	gHXHL4
ff:houden .	9[Ua;3
ff:hour #	XG4LFf
ff:hour .	>LYN@a
ff:house .	RI_K@G
ff:how your	=b@ISC
ff:hrs #	DMIOOa
ff:hrs ¤	AL;MIl
ff:i #	?FVIHQ
ff:i have	aJ;J1_
ff:i migliori	@K=GcF
ff:i'm afraid	;K[a4M
ff:i'm sorry	CNPJFa
ff:id .	ZL9K[G
ff:if i	NI?CYT
ff:if it	K7K>YW
ff:if it's	YGUA6P
ff:if paid	mFYMF#
ff:if that	Na3HLR
ff:if the	gBNCM;
ff:if this	gH6J;F
ff:if we	mAD]Q1
ff:if you	PEdPL<
ff:if you'd	=^NCSP
ff:if you're	RPM?MO
ff:if your	GcGB5U
ff:ihr vertrag	EK=A?i
ff:ihre zahlung	dGJNK?
ff:il canone	[G.[Y>
ff:il comandante	KNEKHa
ff:il contratto	JRCX8Y
ff:il est	B@NT:X
ff:il ne	JJdK_7
ff:il posto	_FAVX2
ff:il premio	?LQC=_
ff:il presente	EFGGDb
ff:il presidente	@AZ@WB
ff:il repartira	BNBBe=
ff:il rinnovo	HHdI?E
ff:il sera	AI>XFc
ff:il sollecito	BKINId
ff:il suo	F@@?3p
ff:il tuo	DK;a5U
ff:il vous	ERYJ=W
ff:il y	AU:KaN
ff:il {x}	MN0?mM
ff:im monat	?O_UH>
ff:importe #	=E=NJh
ff:importe :	FNDNLb
ff:importo #	fA9KK?
ff:importo ¤	4UOH<W
ff:in #	8@9E6w
ff:in .	?9EQs:
ff:in a	EJ_=1Z
ff:in advance	<JVaDN
ff:in and	@I]MHO
ff:in any	YEQM?S
ff:in arrear	b^=MF9
ff:in by	cCPKV7
ff:in casa	EDAJf>
ff:in cash	cMYB59
ff:in caso	^YEB:E
ff:in conto	LbELJ@
ff:in corso	CXKE<W
ff:in de	W3#^JK
ff:in den	]CUEc0
ff:in der	aG@Oa>
ff:in die	TBXD9R
ff:in een	NM?MT]
ff:in for	AHCa5[
ff:in force	VU8J8N
ff:in full	*>8RTp
ff:in het	FEKJ=a
ff:in it	eIQG?6
ff:in mancanza	YKT_=6
ff:in march	=KfI_7
ff:in my	9K;L<n
ff:in october	GM?K[Y
ff:in one	gF5FC@
ff:in open	BI>LbB
ff:in our	/CUI:a
ff:in segreteria	=EaHFV
ff:in solidarity	LK<GUT
ff:in the	@dV<EP
ff:in three	EJKOKa
ff:in two	2TSM@]
ff:in writ	5^PIWJ
ff:in your	YGCaXA
ff:includ .	<^bHR=
ff:includ {x}	DL=M=k
ff:income ¤	JOGNOa
ff:ingreso en	b2CLKM
ff:inkl .	?HXICQ
ff:innerhalb von	9D5FVf
ff:innert #	RZDKY@
ff:inspection due	LMCLLc
ff:installment ¤	fNOOO:
ff:instalment #	bCCLMD
ff:instead .	?JXK;d
ff:instead of	LNgMN:
ff:insurance is	EFMLIa
ff:insurance ¤	KNaOMB
ff:interest .	0JX[CZ
ff:interest at	LEaKJ?
ff:into issue	DMYa@>
ff:into your	<I@LHi
ff:invoice #	HLKNLb
ff:is #	_^9ASB
ff:is .	PX?PIU
ff:is a	6Z6Z2d
ff:is added	fHPHE?
ff:is an	KKWKa>
ff:is attach	3JAKKq
ff:is clos	<ICLV]
ff:is due	[I[YV6
ff:is een	>@aD8Q
ff:is fine	gNIZ59
ff:is for	5I2H=u
ff:is free	:KJIS]
ff:is in	?L>MXZ
ff:is left	?Ka?aD
ff:is made	MH?KFa
ff:is need	FM5KCg
ff:is no	<AUA=Z
ff:is not	2>]V-d
ff:is noth	7GHJX^
ff:is now	9GNKCj
ff:is off	SH]Ja5
ff:is on	8>c8QT
ff:is op	[Y7I<S
ff:is over	^JP^A=
ff:is owed	:9YIZM
ff:is paid	fG/H?W
ff:is payable	^<=N0d
ff:is requir	@BJMLd
ff:is still	FM_Ia9
ff:is the	2K]I8S
ff:is then	3OhJEG
ff:is unpaid	KMJNIc
ff:is up	@K[LKM
ff:is valid	IJOH9Y
ff:is your	;IF^XK
ff:is {x}	W;EFFZ
ff:is ¤	[FS;5S
ff:issu on	GM>N@h
ff:issue #	BHS_>G
ff:ist am	DZ4]aA
ff:ist bis	[C5>=X
ff:ist der	;CEda2
ff:ist die	TJCcAH
ff:ist nicht	6;^HEa
ff:it .	K<XI1W
ff:it ?	c=II;K
ff:it a	6a<MF_
ff:it again	BHgN=A
ff:it and	gAMZD6
ff:it at	FLDMGa
ff:it back	CZdB5F
ff:it before	[@WM>H
ff:it by	G<?KVa
ff:it cost	@H_Z@I
ff:it does	;KaI8a
ff:it for	B<TH;Z
ff:it from	@AYGHT
ff:it goes	T=U3XE
ff:it has	WH9K=g
ff:it is	ESa3;V
ff:it isn't	NCLJ@[
ff:it may	:HMLEf
ff:it out	OH:[<W
ff:it renew	DG85:q
ff:it runs	JN^UN;
ff:it the	CL3@jH
ff:it then	7E?]G_
ff:it to	WEbF6F
ff:it up	aHFMLJ
ff:it will	+FIF<j
ff:it within	EMEOLa
ff:it without	FLaNBD
ff:it won't	ZBjKI9
ff:it {x}	=I_NLY
ff:it's your	;]bJC>
ff:it's ¤	8JRU:T
ff:item #	=XVKBO
ff:its mot	JNFNEb
ff:itself .	Y9JIBT
ff:iva #	SV<IAO
ff:j .	aD_H;=
ff:jaar .	XOZG@C
ff:jahr .	8CXV;O
ff:jahr wenn	LJK@K[
ff:je #	J[;K@^
ff:je dat	aEWKJ>
ff:je hoeft	?59FEr
ff:je ne	ZHEI>S
ff:je nieuwe	;X>XEN
ff:je pas	MMDNIa
ff:je reken	GLLI9c
ff:je t'embrasse	LLDNGa
ff:je vous	?GEFDf
ff:joint .	hAUIG8
ff:jour .	Z98OHa
ff:jour de	TJ<HFc
ff:journalier #	MOCONa
ff:k #	:EUMEY
ff:k .	eSRHT1
ff:kaffee und	KOJOb@
ff:kan in	?JZN1X
ff:kassenzeichen #	:K?MFn
ff:keep a	GJeKK<
ff:keep it	5G^H@P
ff:keep the	>>aYNE
ff:keep this	CMOA;_
ff:keep you	3F>GDq
ff:keep your	BGVI4b
ff:kein sepa	o2CIF6
ff:kenmerk :	DHBMEe
ff:kind regard	>[ENCY
ff:klaar .	GGCK7k
ff:klantnummer #	<F8I9t
ff:know by	<?^IMQ
ff:kommen sie	BG=^YH
ff:konto .	HC:H@b
ff:kosten #	:KGNKl
ff:kr #	h9EG?;
ff:krijgt u	@WCBXP
ff:ksh #	fCJH6C
ff:kunt u	C@JVHZ
ff:kwh #	<L>NHo
ff:kwh ¤	DN5NJn
ff:können sie	6WHK]L
ff:können wir	SKn:@0
ff:kündigen .	[FbD:?
ff:kündigen wir	iK?AF7
ff:l #	>GULEa
ff:l .	<Z9IBb
ff:l ¤	GMFM?i
ff:l'article l	HZ@KIS
ff:l'avance .	HI_C_4
ff:l'ordre du	_KJLa:
ff:la baja	Aaa=D9
ff:la bici	WHB=<^
ff:la caisse	WM?KYH
ff:la casa	@Eb:TE
ff:la comunidad	j73GZD
ff:la cotisation	?I:b:S
ff:la cuenta	aB@A7U
ff:la cuota	G^V<^8
ff:la direction	IKGDDa
ff:la factura	089CCs
ff:la facture	VZXX7;
ff:la fecha	@ESLF[
ff:la liste	@J9WZJ
ff:la main	YLY>HH
ff:la oficina	8NS;7d
ff:la piscina	bANH?F
ff:la place	7Gb<@U
ff:la polizza	e>VE=@
ff:la prochaine	YA^?GF
ff:la prossima	BQ/YA_
ff:la présente	;JDDaZ
ff:la salle	[CAL=U
ff:la somma	IKAMEc
ff:la sua	[Q)>SS
ff:la tarjeta	E=QK[K
ff:la temporada	@G9_YG
ff:la trésorière	aI>GBW
ff:la última	]HBG[@
ff:labour #	8H7KJp
ff:large print	EIELBi
ff:las #	1eP?a;
ff:last .	BOHM>e
ff:last date	aI7F]8
ff:last day	A9KA/k
ff:last one	T:<MbH
ff:late fee	]B=F:L
ff:late payment	I<7FZZ
ff:later .	[Qc?82
ff:latest .	4I?MZ]
ff:le bail	fb9@:5
ff:le bureau	EK>A>e
ff:le contrat	>H>XVU
ff:le dossier	dHQCD@
ff:le guardamo	BJACbF
ff:le prélèvement	d3UJJZ
ff:le recordamo	:eaM?5
ff:le trésorier	@E<IFi
ff:lead to	gOLMN:
ff:leave .	JL[Na?
ff:leave at	?EAL:l
ff:leave it	^ASQ2I
ff:left #	CH9BJm
ff:left to	2@<GDs
ff:left {x}	MNMOEa
ff:leider nicht	VIn:=.
ff:less than	KJmJF6
ff:let it	ZZ[LG:
ff:let the	MJZL9L
ff:let us	3=W@Ia
ff:let you	CM_O[>
ff:letter .	ZK>LEa
ff:letzte mahnung	=I=LBo
ff:licence is	aMJCB>
ff:liebe eltern	AF6G[S
ff:liegt bei	DGZO?K
ff:liegt kein	g7KNM?
ff:liegt nicht	d=<HB[
ff:lieu le	cCWJ?=
ff:lift out	IMMOGb
ff:like .	RC6AaT
ff:like to	4YIK@b
ff:list .	[>R1OI
ff:list of	;N]MAO
ff:lo contrario	hIKH@7
ff:lo dica	HEYM>S
ff:lo que	,Ta5j5
ff:look again	9]FMaQ
ff:look at	:EeALB
ff:loopt af	><7Ja]
ff:loopt tot	7e4C?M
ff:los recibo	aWQG<@
ff:lost .	XE>NM[
ff:lot #	=JTIIa
ff:lui ne	^M>LFH
ff:là .	7FEWMV
ff:läuft er	KMWWI;
ff:límite de	FJGMJd
ff:m #	K6ZG5S
ff:m .	K98?=t
ff:m {x}	@]OPMJ
ff:maand .	DBSE@a
ff:maanden .	PAl@89
ff:madame monsieur	EK?NHh
ff:madame nos	AH]T9X
ff:mag u	AH_W_-
ff:mail .	@K]@6Z
ff:main .	VN@IH[
ff:maintain sufficient	acCMK0
ff:make it	>I7LJf
ff:make sure	UVBM]>
ff:maken .	<aAHY@
ff:mandat vor	Y]EMI8
ff:maternity pay	?L]LHJ
ff:maturity .	aH0IWD
ff:maturity value	;MWNMP
ff:may apply	=KaKWK
ff:may ask	LHNL;X
ff:may be	S9@X1a
ff:may concern	BJ<MFh
ff:may have	cCdK>5
ff:may lead	gOLMN:
ff:me .	^IaHP5
ff:me lo	FEWK=V
ff:mee .	GJ9IbI
ff:meer .	UHV4RP
ff:meer te	=:5GEq
ff:meet :	aLGOJE
ff:meet is	AME=Za
ff:mehr .	BDP<@X
ff:memorial day	bBHKAG
ff:meno che	aHHCBU
ff:merci de	9>G?S_
ff:mercoledì {x}	CGHY:[
ff:mes .	EKaJFE
ff:mes de	]TVFC@
ff:mese .	3;Oa6a
ff:mese más	?HY_B;
ff:mesi .	0=2bVW
ff:mesi di	RESB;a
ff:mesi prima	BGfG?F
ff:met #	@S[G>K
ff:met de	OPH9g7
ff:met een	CaaDF4
ff:met het	AMaN0a
ff:met vriendelijke	B^BZ;S
ff:met {x}	XS/F8a
ff:meter .	XJ[I<F
ff:meter read	9^GNIQ
ff:method direct	*{NK?#
ff:midnight on	ZH<MDS
ff:migliori saluti	@K=GcF
ff:minut .	PF<IOa
ff:mise en	bT9??G
ff:mit .	cF7JAM
ff:mit der	fbW<P'
ff:mit freundlichen	8_<O5]
ff:mo {x}	IMLNJa
ff:mode de	H_VKK0
ff:moin #	KJBNh:
ff:moin de	c<9IFJ
ff:mois .	5>YaMB
ff:mois à	JIjCG6
ff:mon {x}	>J>IPX
ff:monat vorher	FK^@EJ
ff:monat zum	GKcEJH
ff:monate vorher	HKqFE8
ff:monday {x}	MD;H9c
ff:money .	4W_FQQ
ff:money is	7^;a]J
ff:money on	<JBJbL
ff:montant #	]C3@;R
ff:montant :	GN@ONg
ff:month .	cRRXO7
ff:month and	^JJ=CU
ff:month at	GLeUH=
ff:month before	@aVKHK
ff:month to	PZCP<Y
ff:month until	hKPLC9
ff:monthly charge	LBdNMF
ff:monthly payment	XF:MLa
ff:more than	]E1ETS
ff:morn .	:LNFU[
ff:mot runs	HL>N?j
ff:motivo :	CFNL?Z
ff:move to	@LaNZD
ff:mr .	<=XI=T
ff:ms .	CLENJe
ff:must be	^X_VM/
ff:must have	1FNKZX
ff:must reach	:HMNIi
ff:must tell	?B^MFN
ff:mutuelle à	LK?OLb
ff:muy tarde	BGaKJG
ff:mwst #	=A4F>k
ff:mwst .	DaYKD=
ff:más tardar	1h5BBM
ff:más tarde	=KUU^:
ff:möchten sie	GE_H@G
ff:möglich .	aCa?><
ff:n #	6;oA6B
ff:n .	@8K9An
ff:n v	bKVKF<
ff:n'a pas	8LPU=a
ff:n'avez aucune	AGAJKg
ff:n'avez rien	8T_D>L
ff:na de	;H;Z[L
ff:naar de	ZZZ?5?
ff:nach #	?J<G@l
ff:nach der	;@IGW]
ff:nada .	2eX?8C
ff:name :	5IUJ>a
ff:name of	hK;L:A
ff:navidad .	]@ELEQ
ff:nd payment	R[OON:
ff:ne le	JBCIDd
ff:ne pas	MKCKGa
ff:ne sera	VBZ]B<
ff:ne souhaitez	M^_NM7
ff:ne vous	7Q179r
ff:need .	-:3FSl
ff:need a	O<DBJa
ff:need to	&5TX3i
ff:new balance	HJ?MNf
ff:new card	0;jF?C
ff:new one	8VcB=C
ff:new ones	HNgMK:
ff:new price	KM:[Bf
ff:new rate	GMEOMb
ff:new year	AHU]8R
ff:next bill	9JaNKY
ff:next day	IGQaD4
ff:next inspection	KL>LKh
ff:next one	CJVa=X
ff:next work	NcFMF=
ff:nicht .	:U,L1r
ff:nicht ?	8U7E=b
ff:nicht bis	BGhCJC
ff:nicht mehr	8AUM0]
ff:nicht mit	cCIBBG
ff:nicht von	F@aY=F
ff:nicht vor	i34BV[
ff:nicht zu	1]THBP
ff:niente .	7G:@:l
ff:niet .	BPYZ=G
ff:niet ?	;IFDN^
ff:niet door	O<;GIe
ff:niet eens	DVD>_N
ff:niet meer	POa@DG
ff:niet nodig	9^JK<P
ff:niet over	>aDLFF
ff:niet te	[PI>=P
ff:niet voor	JLRM@_
ff:niks dan	VJZR5@
ff:no .	W?(W-n
ff:no :	^J:L?V
ff:no action	8;FNLn
ff:no cash	CG_J<J
ff:no change	8EeFAC
ff:no charge	II^MW?
ff:no extension	LN8JHj
ff:no fee	cJ/I<b
ff:no further	]DQC=K
ff:no hace	?EXaFI
ff:no hacerlo	XIK@^3
ff:no la	H:jB7C
ff:no le	<GZFVJ
ff:no lesson	THAU7U
ff:no lo	QF@[4X
ff:no longer	Q;WSNJ
ff:no me	d6W?7M
ff:no money	dLFIY<
ff:no more	UEYC>H
ff:no need	3DJK7h
ff:no obligation	CKFNLc
ff:no quier	E^@MMO
ff:no school	=G5I;r
ff:no se	%1aTSZ
ff:no te	:aF^/N
ff:no tiene	MVA?2]
ff:no use	FV<J;f
ff:nobody will	PMaLBE
ff:noch #	HLaNKD
ff:noch bis	TI4U>X
ff:nodig .	6]IGUI
ff:nog een	;=RYYC
ff:nog niet	]E9D?Q
ff:non c'è	=T;EiD
ff:non ci	;CR=1k
ff:non deve	1Z961m
ff:non lo	WaSGB>
ff:non si	:Eaa:E
ff:non è	_>U9Y>
ff:nos salutation	8BVLNY
ff:not a	+BbF4j
ff:not an	CF<KKh
ff:not be	NJ^G@N
ff:not for	JbaB::
ff:not have	@K9M?q
ff:not in	kI=G3=
ff:not later	JKWM<X
ff:not need	H8hKFL
ff:not paid	UG6J:h
ff:not pay	9<;H>t
ff:not receiv	OIcLL2
ff:not renew	JByKM(
ff:not the	aK>MLR
ff:not to	JHDK:a
ff:not transferable	KLfMK<
ff:not valid	=HCG>c
ff:note .	GL?]FS
ff:noth .	/;XBI^
ff:noth and	=J^^<A
ff:noth for	?aAL>V
ff:noth further	:=9LJt
ff:noth has	@MGaBI
ff:noth is	%6PI?h
ff:noth more	G>IKHa
ff:noth to	,X@BIj
ff:noth will	<JfKBC
ff:noth you	>9ZHYa
ff:notice .	OA;YS[
ff:nous avant	HS=Ji>
ff:nous devez	AFEMGc
ff:nous vous	QVa>4H
ff:nouvell de	CZLaS4
ff:november #	ILCMFf
ff:now #	AYbLJ@
ff:now .	4GVFWW
ff:now :	Z[aNI9
ff:now due	:AONMj
ff:now ¤	6:aJHU
ff:nr .	A?&EQj
ff:nulla .	?;]=;c
ff:number #	SI@IG]
ff:number :	:H<MEr
ff:number as	iFENJ:
ff:number of	jCfJF3
ff:nur mit	AJeL;C
ff:nächste abbuchung	;COIJf
ff:o en	O<YGUM
ff:o por	k@PIE4
ff:objet :	DI;K;l
ff:obligation .	CKFNLc
ff:of #	T8QQ9S
ff:of a	JJNF>a
ff:of charge	J?R[OM
ff:of each	fDOJKH
ff:of expiry	ANDNMl
ff:of grace	[<OHBF
ff:of it	YKUJ:L
ff:of our	@LQMCa
ff:of payment	S?FNNW
ff:of r	bFDKFG
ff:of rs	QY/G7W
ff:of that	>G6LGm
ff:of this	ZRO[9B
ff:of us	FX@Kf8
ff:of you	OKWL@K
ff:of your	BWMG5^
ff:of {x}	F@/CWo
ff:of ¤	c8KHKM
ff:off .	M?bIMF
ff:off for	gFCK=E
ff:off if	wFOON)
ff:off the	]J:aP<
ff:off your	9FOaCY
ff:offen .	<IbLLO
ff:offence .	@NXMb;
ff:offer to	[KPM7J
ff:office by	4][M@O
ff:office clos	9K<Ib[
ff:oggetto :	?C1I7}
ff:ohne kündigung	IJ1aJX
ff:oltre il	QHZK]:
ff:om #	WE4GaC
ff:on #	J[V^Y7
ff:on .	/<W7Di
ff:on :	<IdJi6
ff:on a	+AJF2p
ff:on account	f?GMT@
ff:on after	YKgED-
ff:on as	fM<FFI
ff:on by	?G9KGl
ff:on file	=EaIYE
ff:on for	=EMm)?
ff:on it	QAPK8a
ff:on ne	<QGDZP
ff:on or	9F[DQW
ff:on sale	LK_BQ@
ff:on saturday	GKE^?M
ff:on that	kIOIA0
ff:on this	8JOJGa
ff:on thursday	ALRJ;Z
ff:on time	aOHJFB
ff:on to	@MUKB^
ff:on us	@HCM[[
ff:on vous	BHRE>_
ff:on with	gLSMI:
ff:on {x}	8NMDYa
ff:onderwerp :	HI=KCm
ff:one .	RFT>IN
ff:one ?	Q37I5e
ff:one day	YGUHe4
ff:one go	_J=HDH
ff:one in	[GdMG8
ff:one of	aMTLBE
ff:one year	AGXF?Q
ff:online .	=HOLZL
ff:only .	?D3CXa
ff:ons kantoor	D[PZU:
ff:ons niet	h=GJJ?
ff:ontvangen {x}	bKaI:7
ff:ook niet	PA:AE_
ff:op .	DJaCU>
ff:op de	>HH6jF
ff:op uw	CV]I@D
ff:op {x}	T:;KP]
ff:open #	CH2I^Y
ff:open balance	CNGOLf
ff:open day	XM_MY6
ff:open memorial	bBHKAG
ff:open on	RM>MAc
ff:open the	IMgIDK
ff:openstaand :	>HHOIh
ff:opzeggen kan	VS>D>V
ff:opzegtermijn .	MMbGL?
ff:or #	>A4Ji<
ff:or a	Ia:K;U
ff:or at	b;]LB=
ff:or before	>HPIXW
ff:or card	QK@N]G
ff:or ring	;]XNCK
ff:or the	Z@IG6Z
ff:or transfer	@IGNMc
ff:or your	W?HARR
ff:order by	AH=LAn
ff:ore #	TV:O*a
ff:other half	dNLNE@
ff:other ¤	GN@OBi
ff:otherwise .	bNe:G4
ff:otherwise the	PN?C]I
ff:otro #	AJX]E6
ff:otro año	DCPa<E
ff:otro particular	AD?CW[
ff:our bank	aMKN]=
ff:our client	9KDIEk
ff:our company	GLCNJd
ff:our record	eBG]G>
ff:out .	T?_FIG
ff:out at	CJ@LQW
ff:out by	3A[JXN
ff:out in	B?;K]T
ff:out of	=@fDSG
ff:out on	ZG&O[S
ff:outstand :	5IOOOl
ff:ouvert le	EMEGAc
ff:over #	-ZYWZ@
ff:over .	:G]?ER
ff:over te	<aAHY@
ff:over the	@E>_C_
ff:over ¤	[J6K;Z
ff:owe noth	LMBNLa
ff:owe us	D=GMGj
ff:owed at	CB3LAp
ff:owing .	8NTON_
ff:p #	FL@NCk
ff:p .	L=jBF=
ff:p a	jF_JB1
ff:p m	VA7A^^
ff:pack lunch	ILGGb>
ff:pagar en	V>ILJR
ff:pagato il	aS6HEB
ff:page #	aI7J:W
ff:paid .	^IPK=A
ff:paid :	jM[OM2
ff:paid by	rAEKW:
ff:paid in	)E8IWr
ff:paid on	,J>L=z
ff:paid online	qBAK8=
ff:paid to	;LLN_H
ff:paid up	7G]L:N
ff:paid with	4M>MYa
ff:paid {x}	DH]J;T
ff:par chèque	gBXJK5
ff:par la	;aBaRA
ff:par le	;KSaa=
ff:par mois	@Iv8;/
ff:par virement	b23BWP
ff:para el	Z[-SGL
ff:para la	EIXaY;
ff:para que	DT?LGb
ff:park .	6LXLG^
ff:part .	WT;JUV
ff:part and	aHQJBH
ff:part eur	cNOON=
ff:part of	3JKMLf
ff:part until	dIGMK@
ff:part {x}	J<aIFF
ff:partir de	T2USQG
ff:partir del	ICdTY7
ff:partir du	YX:E>K
ff:pas .	BD9I>n
ff:pas besoin	BHIW6f
ff:pas de	aDVQ4G
ff:passé ce	H?VXa=
ff:passé cette	ZEYa93
ff:patient :	?HCKAf
ff:pay .	5OOHS^
ff:pay :	?H;LRh
ff:pay a	S_Ba@:
ff:pay at	P?BM8a
ff:pay by	],=E:a
ff:pay date	GMCMMf
ff:pay for	BLaI=M
ff:pay in	i9BHAG
ff:pay it	a6@KJP
ff:pay the	a8WHb3
ff:pay until	FJIKAe
ff:pay within	;J[M[I
ff:pay you	7HBK^d
ff:pay ¤	HcRZ2D
ff:payable :	DKNNNa
ff:payable by	>c>H9O
ff:payable in	bHUVC9
ff:payable on	]EaDC@
ff:payable to	WB@G@Z
ff:payable ¤	FFaOOD
ff:payment #	b8KLIH
ff:payment .	8I.BRt
ff:payment :	V<>MJZ
ff:payment by	eG?N?@
ff:payment due	h7LKCA
ff:payment for	CLA]@V
ff:payment must	9INNYb
ff:payment on	j?LMH>
ff:payment plan	hK=L[5
ff:payment receiv	aDALFJ
ff:payment ¤	>k[NK;
ff:penalty is	HK@MI]
ff:penalty of	bM;H>E
ff:penalty ¤	;KBN<m
ff:people on	aM;LEH
ff:per altri	<JLk72
ff:per chi	CHXI@V
ff:per day	_LUJU9
ff:per il	SS(3Ja
ff:per iscritto	?FaW3I
ff:per la	9@XTXG
ff:per maand	GI^X?C
ff:per month	eKEKK>
ff:per un	U7S[-J
ff:per {x}	=[SP2T
ff:period .	@LX^CF
ff:period :	_LiJB1
ff:period {x}	d>>KED
ff:person .	UK>LUK
ff:pick up	8IBN=p
ff:place .	8CgE?M
ff:plan .	<FAX=d
ff:plan ¤	2JOLHf
ff:planung für	GLFJaB
ff:please !	aG=C1Q
ff:please .	ZGSI+Y
ff:please bring	]K4@4a
ff:please disregard	BN?MMg
ff:please do	>NALeJ
ff:please don't	5ACLBo
ff:please ignore	@MFLJe
ff:please keep	X?4M=^
ff:please pay	]7aJQC
ff:please send	N^IM9P
ff:please sign	6KTL8f
ff:plus de	RK]VB?
ff:plus rien	>@AD?k
ff:plus tard	M<K?TX
ff:pm .	FW9H)q
ff:poi ?	FVeKH8
ff:poi la	ZFW<7T
ff:point .	@K]LFI
ff:poli #	<=VI=Y
ff:policy will	[G<KJ]
ff:pool open	fBHKAA
ff:por #	>?P;:a
ff:por el	:DZ?]F
ff:por escrito	:aJD=Z
ff:por favor	g:<EXC
ff:por la	>OLDF_
ff:por otro	BFVf@0
ff:por su	5T_CCW
ff:por transferencia	h><JEB
ff:por un	9O[O;O
ff:post office	N:;KA_
ff:pour #	WFTZ[6
ff:pour la	=?QOi?
ff:pour le	X:DBJ[
ff:pour les	?S@G8j
ff:pour un	HPHR5a
ff:preavviso .	CGnA=D
ff:preavviso di	BJLKAb
ff:premie ¤	B:hE9@
ff:premium :	@M_MKE
ff:premium is	]FRJK6
ff:premium ¤	EMaLKC
ff:present :	HLKMAa
ff:previou read	KNHOLa
ff:price .	CGTZ=V
ff:price is	@E8K^V
ff:price ¤	;CLB7a
ff:prima .	CGaHTG
ff:print {x}	IM=_LO
ff:prion de	IMJNKa
ff:proof of	=JaJ:R
ff:provid .	]NTMQ@
ff:préavi de	EH^ZG=
ff:prélèvement automatique	KaFCZ-
ff:puede pagar	[=6EDY
ff:put in	IMg>Y9
ff:put the	;FO_WC
ff:que abone	FHIMKd
ff:que el	BWMLa?
ff:que hacer	2ZD@6e
ff:que la	[[W?5?
ff:que le	BZCJ?[
ff:que lo	6a8Ad>
ff:que no	MFW4_D
ff:que se	:CaI@U
ff:que usted	GVaKJ>
ff:queda sin	cBSHB=
ff:question ?	<_LA7T
ff:question à	ILKLe:
ff:quince días	IIGIFb
ff:quinze jour	9JACBk
ff:r #	?a8G0b
ff:r .	:AIF8l
ff:rata #	aPAJGB
ff:rata entro	bLMLGA
ff:rate #	4FXJBa
ff:rate ¤	GM>OLf
ff:rather not	8cMHKL
ff:re :	BE2H?t
ff:reach us	7Cc^9G
ff:reach you	BGRMDc
ff:read {x}	PLCNEb
ff:ready .	SMEY@X
ff:real tree	EJHM8n
ff:receipt .	CKVM@O
ff:receiv .	BJ;L[X
ff:receiv after	nM>JA6
ff:receiv from	KOCOLd
ff:receiv it	eNMOJB
ff:receiv your	BOMOKb
ff:receiv {x}	7G8H_]
ff:receiv ¤	eJKOMA
ff:recibo .	[XaLJ7
ff:recibo de	=E8DGq
ff:recibo se	:ZVI?L
ff:reconduction tacite	@[.GKk
ff:reconduit pour	IJbXH9
ff:record show	iGFLJ>
ff:recordamo que	:a]M@7
ff:ref :	CK>MGj
ff:regular #	CMEONd
ff:remain ¤	TH@G]H
ff:rendez vous	aBaD^*
ff:renew .	CLj7O?
ff:renew at	B[hMC4
ff:renew before	NNcOO>
ff:renew by	?@IHAa
ff:renew for	HF[aB@
ff:renew in	]KE<_8
ff:renew is	LNhMF8
ff:renew on	]ED_>G
ff:renovación automática	:YAEEa
ff:rent is	6MBLNf
ff:rent ¤	6BeI;I
ff:renueva solo	<fQKE9
ff:repart pour	A]aaE2
ff:reply to	EN:[:e
ff:request for	=KGMHf
ff:requir .	8>BKGm
ff:rest #	5DCKCn
ff:rest by	hHNNM5
ff:reste dû	:;HMLm
ff:reste en	CLAN>k
ff:reste à	8a:NXS
ff:restmüll #	DK?NGh
ff:return it	@G:NKl
ff:return the	JG7M9m
ff:return to	CH[K_:
ff:rien .	?E?IGg
ff:rien ne	7?TR:X
ff:rien à	>aX=5M
ff:right to	cCDG?I
ff:ring us	^XSGF?
ff:rinnovo tacito	EB=JLg
ff:rise to	^LGOc7
ff:risposta entro	@D?IUa
ff:roll on	@^XLMC
ff:roll over	?GZaA3
ff:room #	<H9NaU
ff:rose penney	7LHMNu
ff:rs #	4[AG7k
ff:rs .	f<]DK5
ff:run out	>KcJY>
ff:runs from	]F:KEV
ff:réglé #	U%4MMW
ff:rückseite .	aUELH@
ff:s #	YHM_<F
ff:s .	1=@B8y
ff:s ¤	7GaHVL
ff:sagen sie	?HMX_<
ff:salario base	IOAOLd
ff:salary #	DMCNKf
ff:saldo :	8H@LFn
ff:saldo anterior	@HDNLh
ff:saldo ¤	>DGJMf
ff:salle des	DLBL>g
ff:salvo que	??eDDE
ff:same .	K@COKc
ff:same as	IMEOIa
ff:same day	bFUHU;
ff:samedi {x}	DIHMaE
ff:samen ¤	ABEK=h
ff:samstag {x}	W]=[=>
ff:sans frai	@>EHbE
ff:sans nouvell	CZLaS4
ff:sans objet	FLFMKc
ff:sat {x}	0B9_Ha
ff:saturday {x}	;XOa9L
ff:say so	>[JL;Y
ff:scade il	L;7LbR
ff:scadenza :	@JCMGe
ff:scadenza {x}	a.5F?X
ff:schedul for	?KINKe
ff:schicken wir	CY?EKa
ff:school {x}	CL?MEf
ff:schrijven we	FKc;=I
ff:scusiamo per	<MXNL_
ff:se cargará	CF?GHh
ff:se entiende	?HU]AC
ff:se ha	@JbGFG
ff:se invece	@SH[:T
ff:se le	fE6F=H
ff:se lo	<PHB4c
ff:se non	2[N7RR
ff:se queda	[<]B3D
ff:se renouvelle	CA>G[_
ff:se renueva	;a[DA<
ff:se termine	@R1G=j
ff:seat #	5G8ETS
ff:sech wochen	>ERNTQ
ff:second half	R>GHAV
ff:second payment	rFNNK1
ff:see the	]JTK1P
ff:see you	>;GDKd
ff:sehr geehrte	DH@JBg
ff:sehr geehrter	AH>JDd
ff:sei mesi	XB=E[M
ff:sein .	aGTKU=
ff:seis mese	9BbXO9
ff:seit {x}	EFAH=k
ff:selbst .	WG=EWP
ff:sell you	GLCLKb
ff:send a	7EXHaL
ff:send it	RYKH9R
ff:send the	S<S?8Y
ff:send us	WT;JUO
ff:send you	WMaOI?
ff:sent to	F_@LAP
ff:sepa lastschrift	2nDMG9
ff:sepa mandat	Ua:FAF
ff:sera prélevé	KJaLLB
ff:sera reconduit	IJAGIc
ff:service .	QGV@WK
ff:service due	GL=LHi
ff:service {x}	MIIL?a
ff:set up	i:QMEE
ff:sgd #	DK?NGg
ff:shall be	TDEY>S
ff:shop .	TIcHI?
ff:should be	1DAK9w
ff:show this	9GBKHi
ff:si intende	_DMB>I
ff:si no	PaBlP3
ff:si rinnova	DEkFBB
ff:si se	YAB>SR
ff:si su	KKBLCc
ff:si te	?HS_AA
ff:si vous	MMb>Y=
ff:si ya	XTL@<N
ff:sich der	JGNc>-
ff:sich um	CRS8BW
ff:sie #	:@g<9M
ff:sie auf	aUELH@
ff:sie bis	DFIcZ=
ff:sie bitte	:TUB]E
ff:sie brauchen	1eYD8I
ff:sie das	?JTZCO
ff:sie den	g@PI2G
ff:sie die	W9SDYJ
ff:sie es	]EaJ9@
ff:sie für	a?>[DY
ff:sie haben	:QT@DU
ff:sie ist	KLAKKc
ff:sie müssen	R[@=HY
ff:sie nicht	/a^NPG
ff:sie sich	UF^@;F
ff:sie sind	>E9UEj
ff:siempre .	>DWDCY
ff:sig .	>F9G;l
ff:sig ra	XB;I?U
ff:sign .	.GaIaQ
ff:sign :	[H=HOK
ff:sign before	KNANbA
ff:sign by	;F7KaU
ff:sign up	9HHJ@d
ff:sin otro	AD?CW[
ff:since {x}	WUNG2L
ff:sind #	LK7D8i
ff:sind .	MI<K9g
ff:sind noch	NOaLMB
ff:sind wir	ZNA^@C
ff:site monday	aOPOP?
ff:six mois	;VEUVM
ff:six month	=JQ[VI
ff:slip below	ONaOL@
ff:slot .	WM>O<d
ff:smt .	CN:NNj
ff:so .	OGK[?O
ff:so don't	_]@KDD
ff:so it	=LUNMR
ff:so no	AH<L;h
ff:so on	jIGNF>
ff:so please	o6UK[-
ff:so that	<C[HaE
ff:so there's	>;ZK=a
ff:so we	;H_ADL
ff:so you	:^aJ?@
ff:so you're	:^EOKT
ff:so your	[E;J]N
ff:sofern er	LJmFH3
ff:solde #	8B>HIq
ff:solo .	UDhIB7
ff:soon .	5BgH<Z
ff:sorry !	9AV]9^
ff:sorry to	;JfKHG
ff:sort code	gHAKA=
ff:sort it	^EAM>I
ff:spese di	FLBMEg
ff:spring term	VK@MMN
ff:spätesten am	@HKMF_
ff:spätesten {x}	?H7H^U
ff:sr .	PBIB8c
ff:sra .	0VNE4d
ff:st .	8CAG=i
ff:st of	cCaNN;
ff:staat klaar	GHEK6k
ff:start on	bL2LAa
ff:statt #	BIFF=d
ff:statu :	5HAL:n
ff:stay at	DK=MDk
ff:stay on	7UgJRG
ff:stay open	FOFOEf
ff:stay up	KNBO?h
ff:stay with	SNbUA=
ff:std .	>L?NJk
ff:steht .	GLFJaB
ff:stellen sie	MN_Na<
ff:steuer #	CN9MIj
ff:still to	?LEOMf
ff:stop it	@Y?_DH
ff:stop on	@A4G>o
ff:stop work	ZC^>=E
ff:straight away	7BXMZW
ff:su abono	HHDKc?
ff:su cuenta	X^3B>Q
ff:su vencimiento	>Z=KGU
ff:sua posizione	ED?NAj
ff:subject :	>J?I-v
ff:subject to	aIYLN;
ff:sufficient balance	Xc;MG<
ff:suivant :	<JR[AN
ff:sul conto	^b9C;=
ff:sulla carta	AFYX>M
ff:sum of	KO?POd
ff:sur la	P];HXC
ff:sur le	RD7C3h
ff:sur votre	;T:BVg
ff:surcharge ¤	AMIOLf
ff:switch off	<IdMDM
ff:t #	XL>MHS
ff:t .	?HVJ6a
ff:t m	;[LOIQ
ff:tacite #	IG1GLo
ff:tacito rinnovo	?NnH@3
ff:tag frau	EKCMFe
ff:take it	5]Qc7G
ff:take the	WIaZ7D
ff:take your	WBXNa;
ff:taken from	SK=NKb
ff:talk to	IMfLD<
ff:tard .	IMDMbB
ff:tard le	SAT@3a
ff:tardar el	3b7CBT
ff:tarjeta :	=aZNJH
ff:tax #	CM9NMl
ff:tax deduct	DNAONh
ff:te bellen	h?HJJ=
ff:te betalen	0[6FBV
ff:te doen	7TNCDX
ff:te lo	Va:E=N
ff:te maken	<aAHY@
ff:te voldoen	??HMMi
ff:te zijn	?UA@^J
ff:tea .	iGJL4J
ff:tear up	1NJOMo
ff:tegen {x}	DJ5D:n
ff:tell the	4XdQ8D
ff:tell us	'_YCJS
ff:tell you	HHVMaA
ff:tempo indeterminato	HMBKKa
ff:ten minut	QNVJ@O
ff:ten work	>LVNQR
ff:term #	2B+IB~
ff:term .	5]=JaO
ff:term :	eYEMI=
ff:term {x}	RD;J=X
ff:termine :	JMAMe>
ff:termine finden	aUELH@
ff:termine le	@R1G=j
ff:terug .	;[R:DT
ff:th instalment	eJKON=
ff:than #	_EYFW>
ff:than {x}	FOKC2^
ff:thank for	>CUG[V
ff:thank you	TE;?[O
ff:that .	F?k?<>
ff:that come	YE]IH@
ff:that date	eJVFa.
ff:that day	d>aQH*
ff:that is	/a9LXR
ff:that it	^FF5EZ
ff:that it's	?MDc8Q
ff:that the	7_;cPZ
ff:that time	JL:LEl
ff:that was	@K?NKl
ff:that we	a^6B5Y
ff:that you	9HFZWS
ff:that you're	;NJl@1
ff:that your	8F_>a=
ff:that ¤	bJ@NMJ
ff:that's ¤	?NHO?l
ff:the #	P<^S7F
ff:the above	=GLMJe
ff:the account	]lDH?/
ff:the agreement	L^ZKH>
ff:the amount	?MUNIV
ff:the back	jHVI8@
ff:the balance	mJ[J?7
ff:the bank	Oa;DVG
ff:the bar	aGXFY2
ff:the big	IK>M[L
ff:the bill	]<SJEI
ff:the bin	9L<M]S
ff:the board	UKDM=[
ff:the boiler	;La>YC
ff:the book	bI4Ja6
ff:the bowl	=LCLIi
ff:the box	<aAa;T
ff:the branch	>FXLET
ff:the card	<_7YR]
ff:the charge	jJ@ME<
ff:the claim	AJFM8m
ff:the committee	IGMAfI
ff:the company	?LFL]Z
ff:the cost	==IMHj
ff:the council	2DZJ;e
ff:the counter	Wa9KXL
ff:the course	bL6M5c
ff:the date	GEZM@U
ff:the day	JD_C+W
ff:the deposit	fMBI?H
ff:the desk	DBcF=R
ff:the door	=GLBZP
ff:the driver	:L@N[Q
ff:the enclos	:BTM.k
ff:the end	:FVF<[
ff:the file	N^YMF?
ff:the first	]=[E-G
ff:the flower	HNGL?f
ff:the form	3J]CVb
ff:the fridge	>LBN>g
ff:the front	MZaT83
ff:the full	WB>COW
ff:the half	YKaLAA
ff:the hall	=J:CbN
ff:the hear	DNGOIf
ff:the house	TFSH;X
ff:the keys	@L[L9R
ff:the landlord	>LGK>b
ff:the last	nBCW,;
ff:the latest	:M<LXa
ff:the lease	@EgH<A
ff:the licence	aKQI6L
ff:the list	<K>>a_
ff:the lot	5K@N^P
ff:the matter	aM=JWI
ff:the name	]DP7:N
ff:the new	"PC_Ce
ff:the next	P]Z]F6
ff:the night	aEAM>I
ff:the notice	ZJ_OJ?
ff:the number	<aSK<S
ff:the office	4?_?V]
ff:the old	]FKH%a
ff:the one	gC<I7E
ff:the original	GNDODg
ff:the other	MIaM=C
ff:the pack	@LOOIa
ff:the payment	DJHNGe
ff:the plan	ADHGDb
ff:the policy	mLAIF6
ff:the post	:GCLOh
ff:the price	9E5?Ya
ff:the public	7KgA7C
ff:the reminder	?M_MES
ff:the rest	f=OH>@
ff:the right	cB6IAT
ff:the road	LKhNM8
ff:the roof	FN@MRa
ff:the school	aOGOT@
ff:the second	U<AK<[
ff:the secretary	?IUKPT
ff:the slip	QKdL>E
ff:the summer	SLcU8<
ff:the tax	dB>MAG
ff:the term	ELEKAc
ff:the test	cB[N@:
ff:the two	?NaNIN
ff:the unit	=KQ^b8
ff:the van	EJJFEd
ff:the vehicle	DJaMDL
ff:the wait	aFeL*?
ff:the way	DJALAf
ff:the whole	RFBeKD
ff:the year	9D5e7f
ff:the {x}	e^DF59
ff:the ¤	/D?Lk?
ff:them .	*Ega1Q
ff:then .	[>i;::
ff:then and	aGJH=P
ff:then on	LE<j3H
ff:then the	[IW[<>
ff:then you	EUdLL?
ff:there .	>YQMHT
ff:there are	PEVH@R
ff:there is	1ALSO^
ff:there'll be	>J=MEl
ff:there's a	=VjD4B
ff:there's no	A@RA]L
ff:there's noth	7/OHTm
ff:they are	ZDCZ:W
ff:thing .	1a3HAs
ff:thing we	=G>MaO
ff:this card	RBbI<@
ff:this certificate	;IMI<k
ff:this is	;3QBSd
ff:this letter	VB8BR^
ff:this one	R[UF<G
ff:this policy	JDaMMD
ff:this the	aNR_H5
ff:this time	;H>GTY
ff:this week	JN>LAf
ff:those who	]HAI;P
ff:three month	KMcMIE
ff:three year	DL5J@q
ff:through .	BMF]@T
ff:through the	>H@K^R
ff:through {x}	IZ)YMT
ff:thu {x}	@H9Jj>
ff:thursday {x}	RG6JLa
ff:tien que	BQGJ>b
ff:tiene que	#YG?Q_
ff:till #	CN=OGj
ff:till {x}	GGLJ3d
ff:time .	NLF95k
ff:time :	@IAIg=
ff:time on	?^=_AA
ff:to #	@<[TOL
ff:to :	2KBLL|
ff:to a	oABD:D
ff:to account	7_IOHU
ff:to all	6I;a8f
ff:to and	DL<M<l
ff:to any	eBdME-
ff:to avoid	agEHG1
ff:to be	>8ONaU
ff:to book	=F8LeD
ff:to cancel	2jT>a0
ff:to claim	BLINCi
ff:to come	=KaN>S
ff:to continue	?ZvHI"
ff:to date	@JKMK^
ff:to do	)ZA@2i
ff:to drive	JKlMF6
ff:to extend	KMaNKA
ff:to get	LYWE>J
ff:to give	IY@NGW
ff:to go	+Ub9.a
ff:to have	VAaXQ=
ff:to keep	;?|E@/
ff:to leave	FLmNL7
ff:to look	;]aM?K
ff:to make	4KWNH^
ff:to mobil	IJCOIe
ff:to month	7aGS=]
ff:to mr	OH:M7j
ff:to our	4J_@ZU
ff:to pay	Dg,V/W
ff:to put	GMfNK=
ff:to renew	FKpMH2
ff:to say	DKSa:G
ff:to see	:DdJ>M
ff:to sign	:E[Cb@
ff:to site	aOPOP?
ff:to stay	AWpLC0
ff:to stop	8^ZFAB
ff:to take	BLFLJa
ff:to tell	DBaJ_<
ff:to the	Z3=1]U
ff:to this	DL:Z8g
ff:to us	DCcH=L
ff:to you	?;SDL^
ff:to your	Q;.S/m
ff:to {x}	R69A>o
ff:to ¤	Z?MFXF
ff:toch liever	BaM@DL
ff:todo el	DGBL:o
ff:together with	B_4MIf
ff:top #	7H:K9u
ff:top up	bDMLED
ff:tot #	A<6B4u
ff:tot eind	KNJNDb
ff:tot en	T]5B5W
ff:tot {x}	*Q>a[M
ff:totaal ¤	8FHLKk
ff:total #	B96I6{
ff:total :	DKHOMd
ff:total amount	cF[MJ6
ff:total charg	BL@MGl
ff:total due	cMCM>G
ff:total now	=BOOMh
ff:total ttc	iB8NM:
ff:total ¤	d_/F'<
ff:totale #	HA6LGg
ff:totale ¤	AKDNJe
ff:tout moment	JE8YCa
ff:tout seul	VBdD@?
ff:train on	PGEL=V
ff:transfer the	9D?OIk
ff:transferable .	KLfMK<
ff:tre mesi	EF>C>j
ff:tres años	Sa4@WM
ff:tres mese	VF<LZM
ff:troi ans	=HaDZA
ff:troi jour	HKHNLb
ff:try again	VT@MLI
ff:très vite	<WS@8[
ff:trésor public	iD>FE?
ff:ttc #	hA3MLG
ff:tu tarjeta	;DgF@B
ff:tues {x}	KOHOHa
ff:tuesday {x}	EIMNCa
ff:tun .	@_6EJ^
ff:turn up	=J:LZ]
ff:two days	^C?K<W
ff:two month	;JfLIJ
ff:two week	BJ2LDr
ff:u #	JLHL;g
ff:u .	=GRB:e
ff:u aan	HKDF=g
ff:u dat	4?Q@UZ
ff:u de	C>_TRB
ff:u doen	DEFLFd
ff:u een	CXFB=a
ff:u er	EIR^_1
ff:u hebt	@G6IcX
ff:u het	[:iF8:
ff:u hoeft	H]D7*Y
ff:u krijgt	APWY2J
ff:u kunt	SFHDaB
ff:u niet	ZY5^S>
ff:u voor	^[MF9<
ff:u wel	ZC9IFY
ff:uhr .	U^1CUG
ff:uhr im	YWBJe5
ff:uiterlijk {x}	BWPD8^
ff:um #	EWTaa2
ff:um ein	@ES1CY
ff:un abbraccio	[P,ZGI
ff:un abrazo	4TGa>a
ff:un altro	AEdL:F
ff:un an	;L;S1k
ff:un anno	TSPWT4
ff:un año	7MTNKS
ff:un cordiale	A@BYUN
ff:un mes	]Na:9;
ff:un mois	[:G89^
ff:un saludo	S[08DZ
ff:und danach	6V3E?j
ff:und die	UI;Y7a
ff:und {x}	KMBMe=
ff:under the	^FKM[=
ff:une fois	?JW@[M
ff:unit #	YL?I7^
ff:unles we	@G?FaN
ff:unles you	:AhBAD
ff:unpaid .	DKKNKf
ff:until #	CIUMd@
ff:until :	GIAKGe
ff:until you	DFgHGB
ff:until {x}	Nd=CIT
ff:up .	3?LCFk
ff:up by	^=IJ?P
ff:up for	:J=VZW
ff:up from	ELAOFd
ff:up front	=EcKFE
ff:up on	1^>M@g
ff:up the	GJ?IBi
ff:up until	:H?M;p
ff:uren #	HNANKf
ff:us .	>9]BBW
ff:us a	gZ<IX<
ff:us by	>bICHV
ff:us for	ILbCa;
ff:us have	BJENGh
ff:us in	>]DYGR
ff:us know	7@fCVM
ff:us that	FLCOMc
ff:us to	RSYH:I
ff:us ¤	G@bL?E
ff:use the	gE;HYJ
ff:use your	hIIOK:
ff:used #	D?INLh
ff:usual .	7KIOHl
ff:uw contract	=]GLCU
ff:uw reken	HaSKDF
ff:v .	bG?J:G
ff:valid to	IK9KKi
ff:valid until	YDHG8V
ff:valido fino	JJ8IDo
ff:value ¤	cJ?LKA
ff:van #	K0WA[L
ff:van de	8VPOZI
ff:van het	<D,T4q
ff:van je	CGEH5k
ff:van ons	=GF<<i
ff:van tevoren	IVKF<Z
ff:van uw	P]4E^D
ff:van {x}	86Jd5X
ff:van ¤	??HA;k
ff:vanaf #	:B;I.v
ff:vanaf {x}	:TLZIQ
ff:variable rate	CNfMF=
ff:vast .	<IMW]>
ff:vence el	PG@OK[
ff:vencimiento :	N@ANJa
ff:vencimiento {x}	X=8HAZ
ff:venerdì {x}	8FLWUQ
ff:verbrauch #	>MENIh
ff:verlengd .	[JeKE6
ff:verlängert sich	<HXX9I
ff:vertragsende {x}	FV@FE^
ff:via dei	HLIM?f
ff:via roma	9@<DaE
ff:vier wochen	9G_;<Q
ff:visit {x}	WI;JTN
ff:vom {x}	1L'Z5r
ff:von #	1>aJ+b
ff:von ihnen	:dH[;D
ff:von selbst	CFMA<a
ff:voor de	7SKGUW
ff:voor een	=^Y<Z4
ff:voor het	?KBDQ^
ff:voor u	>QRW7P
ff:voor uw	VaOK>?
ff:voor {x}	N46G5l
ff:vor .	_QE@SF
ff:vor ablauf	FEaDCK
ff:vorauszahlungen #	DLBMKh
ff:vorher .	GMZKb;
ff:votre abonnement	MIbLKE
ff:votre assurance	;_7LGW
ff:votre carte	K@_IEH
ff:votre charge	:aRIEA
ff:votre compte	/^9DRi
ff:votre contrat	ZO3@=e
ff:votre demande	LE@FFd
ff:votre facture	KJDNCc
ff:votre ligne	VI>GDY
ff:vous avez	3Ed:6T
ff:vous metton	IIJOKc
ff:vous n'avez	DPK@;Z
ff:vous ne	=LWBWM
ff:vous pouvez	?;ECaU
ff:vous préférez	]XCLI9
ff:vous sera	OYH7<[
ff:vous souhaitez	H=AKRd
ff:vriendelijke groet	D_P[>@
ff:vrijdag {x}	FL8Y9c
ff:vóór {x}	9L16Aw
ff:wait .	8H2CGp
ff:wait list	SClJ&@
ff:want it	c:IIBD
ff:want to	3acG8F
ff:was a	<@FMFf
ff:was due	EMENLe
ff:wat moet	CCEKEf
ff:water ¤	>L<NFs
ff:way .	ELHM>d
ff:we also	UaTML;
ff:we are	MY^@6J
ff:we can	VE*W.h
ff:we can't	IEaaF:
ff:we do	?aaLC9
ff:we don't	LDbXa+
ff:we had	DIAIDh
ff:we have	W:?EVW
ff:we haven't	YM9JA^
ff:we hear	^BAVc6
ff:we hold	6FWLGe
ff:we hope	8LR]<b
ff:we may	ZIf?6>
ff:we must	8IVMD_
ff:we need	3V^EYA
ff:we shall	SKS_?@
ff:we will	YB2D7s
ff:we won't	I3Q@>a
ff:we'll put	CKe=8I
ff:we'll send	6DGFBg
ff:we'll take	WGRk2<
ff:website .	jB>KS?
ff:wed {x}	?E<L9s
ff:week .	GHSG4_
ff:week before	UHaI8G
ff:week notice	EI:JaT
ff:week of	:FJEYV
ff:weekend .	aBDJ?N
ff:weer een	[IPa9;
ff:weiter .	GCEi>;
ff:weiter jahr	?AXZBD
ff:weiter und	?KaIEN
ff:weiteren termine	aUELH@
ff:well .	R?QKAY
ff:well done	6K@H_P
ff:wenn er	JDO>HY
ff:wenn sie	4RZJ^;
ff:werden .	IW>CG^
ff:werden sie	a?/?>T
ff:what happen	UUYLL:
ff:what you	AVI[]>
ff:whatever is	BOhAC<
ff:when it	RICL<b
ff:when you	A<9JaS
ff:which is	@MWE@a
ff:who has	OK<aD]
ff:widerspruch ist	aF>CEH
ff:wie gewohnt	BF=MAl
ff:wij een	EMHOHa
ff:will be	X@I>ZL
ff:will call	QL?NGd
ff:will collect	MHAMMc
ff:will come	:KZJ3U
ff:will go	=KRMHY
ff:will leave	??aLGZ
ff:will not	aCkD<8
ff:will reach	HGHNLd
ff:will ring	]LQJ8O
ff:will show	BIKMJb
ff:will still	_M_I;<
ff:wilt u	B7QFTU
ff:wir .	FJ@EQ]
ff:wir am	;KSBZR
ff:wir bitten	ELFEKa
ff:wir das	TKgEC4
ff:wir den	_=DQ8I
ff:wir ihnen	>XaSEF
ff:wird .	HCY;CQ
ff:wird am	CFBKDf
ff:wird der	<JSM_D
ff:wird nicht	JD];CL
ff:wish to	FFhJ8I
ff:with #	DJFGHa
ff:with any	FK5IAn
ff:with fine	bMCNGA
ff:with it	CNaaK?
ff:with kind	NKIL?]
ff:with our	<LDLHi
ff:with thank	S>EJ6W
ff:with the	6@BASk
ff:with this	bEFDa9
ff:with us	5U@TLb
ff:with you	9FWMHc
ff:with your	G4TA&d
ff:within #	6@AT3x
ff:without a	P;]CPD
ff:without any	JN@NLc
ff:without further	cLFMFC
ff:without it	EKXIc5
ff:wochen .	?KJCZR
ff:wochen frist	KNaHEE
ff:won't be	[EL:>W
ff:won't open	CNnGI2
ff:work .	-EHF9k
ff:work day	8bTMIG
ff:work days	3NREQ]
ff:worth ¤	@M^OKJ
ff:would be	@LXHIR
ff:write to	_F^IA@
ff:written notice	>IJH[Y
ff:während der	GIDL@e
ff:x #	HE+IKi
ff:x ray	GMKOHb
ff:x ¤	.F<L_S
ff:y #	PIDLAa
ff:y a	HOJ>SW
ff:y el	E;S=%h
ff:y la	Y?XHHH
ff:y le	BC;AMb
ff:y no	P75cJT
ff:y se	V8DA;d
ff:y si	AT+fZ;
ff:y {x}	_IAY>@
ff:ya no	]aPSB1
ff:year #	BJ=G@m
ff:year .	DaOd,H
ff:year :	GFIGaL
ff:year and	TA8Z:d
ff:year fixed	KICLKd
ff:year old	JKcH^7
ff:year on	BJCFFd
ff:year to	@GaFa?
ff:you !	dC@IP<
ff:you #	WDYJ?N
ff:you .	>T_@DQ
ff:you ?	]a^B91
ff:you and	>J+K@z
ff:you are	>_NW/S
ff:you asked	@I<LBm
ff:you book	>AJNIi
ff:you by	T@JAYM
ff:you can	>aG:_J
ff:you can't	V=XDTG
ff:you come	EL6LU^
ff:you do	?7KJQc
ff:you don't	:MZZBO
ff:you for	?OA<X]
ff:you get	=J=IVl
ff:you go	3ADJAl
ff:you had	5Y8L_K
ff:you have	Ba7<Kd
ff:you haven't	YFFM]?
ff:you in	F@CDV]
ff:you like	HU7;<d
ff:you may	GGQ@NU
ff:you must	Q=MK9_
ff:you need	03]RNY
ff:you needn't	1N5KFo
ff:you now	GNEOId
ff:you on	6@GETa
ff:you owe	F:?[=h
ff:you paid	bDHJT<
ff:you pay	2JY]]B
ff:you say	HNdEZ;
ff:you sign	2G_K8Z
ff:you so	_BXNM=
ff:you think	J?HHZT
ff:you to	1XYEHR
ff:you wait	;GWLES
ff:you want	P:?E1m
ff:you will	PG^H8G
ff:you wish	JNVM<Y
ff:you won't	YGR>>U
ff:you ¤	9EDMIi
ff:you'd have	7HhVV.
ff:you'd like	=V_KCF
ff:you'd rather	3RFHaV
ff:you'll be	>GEPaF
ff:you'll get	;LYNIS
ff:you'll need	KOgNU6
ff:you're a	ENVM@X
ff:you're on	T>]I:Q
ff:you've done	JN>NHe
ff:you've paid	[M8MAa
ff:your #	aLNK:Q
ff:your .	KY<J:Z
ff:your account	MF[F9R
ff:your badge	JMjNI6
ff:your balance	DGbMMC
ff:your bank	"ZJJBj
ff:your car	=MYIVR
ff:your card	VFQ9OK
ff:your check	fHUJ?9
ff:your child's	fIHOA?
ff:your contract	C?=KW_
ff:your cover	_JmB>0
ff:your doctor	HLbLDF
ff:your first	:K9L^R
ff:your id	JKeL@>
ff:your insurer	GIKLIa
ff:your last	DLNZ=T
ff:your licence	hI7A[8
ff:your membership	4CL_8X
ff:your mind	Z?NLDN
ff:your money	8IZIAa
ff:your name	=J<GfE
ff:your new	US:NAa
ff:your number	XEMJ?U
ff:your old	DNqJ>0
ff:your own	7YVHTH
ff:your passport	AK?M_J
ff:your payment	@>JKBi
ff:your pension	MMGOIb
ff:your plan	8YMXTI
ff:your policy	i?8BSa
ff:your saving	=MTNKV
ff:your share	?J@NLl
ff:your sincerely	DcHHa=
ff:your tenancy	@M<ZWY
ff:your ticket	AH3D^P
ff:your to	XJ>KIX
ff:your visa	;GeIGA
ff:your ¤	WH9L[K
ff:zahlbar bis	Z@]GCB
ff:zes maanden	TFSW8L
ff:zijn .	>A?EaL
ff:zu .	cDLG5E
ff:zu zahlen	0[4C?a
ff:zu überweisen	DfEKH<
ff:zum ende	>JU[<F
ff:zum laufzeitende	MOdHL?
ff:zum {x}	UM6O/a
ff:zurück .	ZH>NGU
ff:zwei monate	CLXHZ>
ff:zwei wochen	9D6H>q
ff:{x} !	3IfJS7
ff:{x} #	uM-E5F
ff:{x} .	VS5FgL
ff:{x} :	X99^LT
ff:{x} ;	;WC3iH
ff:{x} ?	L:<IVY
ff:{x} a	,gZ=PF
ff:{x} al	:T%P7r
ff:{x} all	DM^F8P
ff:{x} an	@IJVVO
ff:{x} and	:TUBH^
ff:{x} aprè	aE;IBL
ff:{x} are	:N=NEo
ff:{x} as	4MaH:O
ff:{x} ash	LOMOBb
ff:{x} at	X@2EDf
ff:{x} au	JYG9@V
ff:{x} auf	3E=LFo
ff:{x} bis	0RM_IK
ff:{x} bleibt	V^HJK=
ff:{x} bring	]JAI=T
ff:{x} british	e]OKJ5
ff:{x} chf	@<W^DG
ff:{x} con	I?6FT]
ff:{x} de	BI:]E^
ff:{x} do	IMLNJa
ff:{x} e	dC'1LX
ff:{x} en	U,,CT]
ff:{x} est	ELHNKc
ff:{x} et	Gd/ZFJ
ff:{x} for	6Z]Ca;
ff:{x} free	4DeHU>
ff:{x} from	@LVN=e
ff:{x} geschlossen	_LFX>C
ff:{x} has	DNKOMa
ff:{x} home	>HFBcA
ff:{x} if	=ZGD[Q
ff:{x} il	E>Y_D@
ff:{x} im	7V:MPc
ff:{x} in	WDVK:N
ff:{x} insurance	=JMNMd
ff:{x} is	1FGCYa
ff:{x} ist	@[GJ=X
ff:{x} it	BLaLGI
ff:{x} je	aI;D;Y
ff:{x} la	DV^XG@
ff:{x} late	9GIKEi
ff:{x} le	S?QIBU
ff:{x} mon	IaIM>U
ff:{x} no	0>8G1~
ff:{x} nur	>F5a8S
ff:{x} ohne	bG<MLY
ff:{x} om	]K8K;Z
ff:{x} on	9EhMW9
ff:{x} op	@K?L@j
ff:{x} or	E?%FJn
ff:{x} ore	[RNQ,K
ff:{x} paid	<OLONf
ff:{x} payment	8HIMIn
ff:{x} please	NF?J.i
ff:{x} por	?95G?k
ff:{x} pour	]E8G;S
ff:{x} r	/c?K8P
ff:{x} rent	:DLLJm
ff:{x} se	T=MHCX
ff:{x} si	@BeK=C
ff:{x} sin	BEAHHf
ff:{x} so	%SWDVX
ff:{x} t	S@CY:W
ff:{x} thank	LMEO:g
ff:{x} the	bE7GWF
ff:{x} through	JV?H=Z
ff:{x} to	c[1?2S
ff:{x} tot	HG5a;[
ff:{x} u	V@@I?d
ff:{x} um	OWDKe7
ff:{x} und	JB-SV]
ff:{x} unterschrieben	[I>NMY
ff:{x} van	AKDH6m
ff:{x} von	FI[aD@
ff:{x} was	RIALaB
ff:{x} we	_I9LHW
ff:{x} we'll	>I^JGJ
ff:{x} weer	HL=XYJ
ff:{x} whether	RHRL8X
ff:{x} wieder	BKD>aK
ff:{x} will	aEBIAJ
ff:{x} with	gG6J?N
ff:{x} without	KNBNHa
ff:{x} y	LNCP>a
ff:{x} you	RKgNJ9
ff:{x} your	?LDMEg
ff:{x} {x}	&TZH%i
ff:{x} ¤	{M4GH1
ff:{x} à	iW+C[<
ff:{x} è	8eCKID
ff:¤ .	6b_+GJ
ff:¤ a	a<6KFf
ff:¤ am	fHFN[6
ff:¤ au	eNGHCR
ff:¤ en	BIGNJd
ff:¤ im	?OeUI5
ff:¤ iva	=AdH=H
ff:¤ jusqu'au	aMLNM@
ff:¤ offen	_IdNN8
ff:¤ par	8Gj^12
ff:¤ se	bE6LKL
ff:¤ sera	;HaFCI
ff:¤ ttc	=HhAIB
ff:¤ {x}	aR^IH7
ff:ª .	@VaICB
ff:º {x}	WaELB6
ff:à #	RI??N^
ff:à compter	DLJNLa
ff:à défaut	eC]Y:3
ff:à faire	4]LC=P
ff:à l'avance	^@N@]C
ff:à l'ordre	aJGJ[9
ff:à la	O=].9^
ff:à partir	YV5A;M
ff:à payer	.Y<>X_
ff:à présenter	GMaKFA
ff:à régler	[A>IER
ff:à tout	JE8YCa
ff:à très	7VQX6W
ff:à votre	QaQNR:
ff:à vous	FB+;Sh
ff:à ¤	KN>NNe
ff:è a	a;KaE?
ff:è di	>Je59X
ff:è dovuto	6:2Z:m
ff:è fissata	EX[MF<
ff:è in	La9J[A
ff:échéance :	?^DMEQ
ff:échéance {x}	aIEM?K
ff:último día	?G@KAg
ff:überweisen sie	mEGG<7
first	OJ"XEa
ka:after	H?pNB=
ka:already	:KGG>p
ka:amount	gD6@:U
ka:apply	I<Y3^L
ka:before	GHj5HL
ka:bill	K>GYNT
ka:born	9EPJ:f
ka:by	CLAHEj
ka:can	KA?WRY
ka:cancel	U>MZ@R
ka:closed	a;5B;f
ka:confirm	^HOH?J
ka:contract	I8a_0N
ka:cut	k92-YJ
ka:dated	MCdL-Q
ka:day	S=TJ>U
ka:debit	JtLA:C
ka:deliver	^:N5AS
ka:discount	S?Y?.V
ka:dunning	rDH6G<
ka:ends	:ASIV[
ka:form	F:B@]X
ka:free	"9EDJt
ka:goeson	*FnXJF
ka:guarantee	H?KE0e
ka:instalment	LUaK?C
ka:insurance	P=[S0Q
ka:itself	>TYIKH
ka:lateby	a@HN=N
ka:leave	O/Eu9H
ka:money	aOLG8Y
ka:month	GSnH1E
ka:must	M5e7QK
ka:new	FKfL@J
ka:not	L8aU=a
ka:notice	[Mc2U8
ka:offer	IFU7PT
ka:owed	XUBG2X
ka:paid	A=BI9s
ka:pay	j8==<Z
ka:period	O;L[OM
ka:permit	=aQ:%a
ka:please	a=E@VO
ka:premium	5OGT1l
ka:price	AMU<@a
ka:received	31U?=q
ka:refund	7KKUIa
ka:renew	&DfmN8
ka:rent	A<PML_
ka:send	C6BMV_
ka:starts	W8M[EN
ka:subscri	aJPa?<
ka:tell	8E_PGS
ka:thanks	L;B@0m
ka:trial	=BbVW9
ka:unless	P?[[>E
ka:valid	<<M6-p
ka:visit	>=T9Gd
ka:want	K=N[IM
ka:week	.DU>=i
ka:within	F86XOa
kaa:after lateby	WJa9;I
kaa:after money	MDWIb@
kaa:after month	=MaJ[H
kaa:after not	SLac:+
kaa:after renew	EJ[R=@
kaa:after we	TT-AbM
kaa:after year	BMKX?a
kaa:after you	DRY9AT
kaa:already if	J[7F<a
kaa:already month	;G^a:;
kaa:already not	<CPPQa
kaa:already you	4[HJ9_
kaa:amount money	CKSF@_
kaa:amount owed	eLSNM:
kaa:amount you	K:BI@g
kaa:apply you	VIW>LL
kaa:before money	>B^A?V
kaa:before month	;Ga9;P
kaa:before new	aIFWT>
kaa:before not	?F]GGN
kaa:before tell	9LU=Aa
kaa:before we	dHJI>B
kaa:before year	AXAC8a
kaa:bill money	/Ua;]Q
kaa:bill not	:MCIJi
kaa:bill you	D@#ZeT
kaa:by day	=LOJGa
kaa:by from	AMZP5W
kaa:by lateby	CMCADk
kaa:by money	hGBK9D
kaa:by new	]M4KAU
kaa:by owed	HnZE62
kaa:by pay	<KILEi
kaa:by we	>H=J<n
kaa:by year	ENYM=X
kaa:by you	R?RQTH
kaa:can by	0Y9;^a
kaa:can cancel	6J;a[P
kaa:can debit	]M[K@?
kaa:can not	TGaW1H
kaa:can pay	9N_NDN
kaa:can send	dMJJ9Q
kaa:can we	8J2TfD
kaa:can you	7D]3?c
kaa:cancel before	<^SHKL
kaa:cancel contract	GK=FKh
kaa:cancel day	<KnGM;
kaa:cancel lateby	FJj;J7
kaa:cancel month	FEH8Gb
kaa:cancel not	>AS@_?
kaa:cancel we	gDW>K5
kaa:cancel you	a@%AEb
kaa:closed we	<D:FYT
kaa:contract cancel	gG?BJG
kaa:contract goeson	DJSa?I
kaa:contract if	JM?aKP
kaa:contract month	CGUO=]
kaa:contract renew	TK:cB>
kaa:cut you	OIWF;Q
kaa:day after	RY>IG^
kaa:day before	-GW;7c
kaa:day from	?NAMDi
kaa:day year	CKXaE9
kaa:day you	0:jDSC
kaa:debit money	ak:T86
kaa:debit not	5Eh5^5
kaa:debit you	WkMH96
kaa:discount you	XJ4IDa
kaa:ends dated	7KEKEi
kaa:ends if	WM:E>a
kaa:ends you	%UiV@D
kaa:from by	IM>NDh
kaa:from money	R?+G;h
kaa:from we	BKcNG?
kaa:from you	kT^B?3
kaa:goeson before	TXd@?4
kaa:goeson by	I]YIF?
kaa:goeson closed	@NEL@h
kaa:goeson money	@Ma[G@
kaa:goeson month	>WX<CS
kaa:goeson not	GJhCDD
kaa:goeson you	K<X]W=
kaa:if already	nB5FY1
kaa:if apply	?LKA[S
kaa:if money	G^<LGQ
kaa:if not	=C]X?Q
kaa:if paid	jL@KC8
kaa:if pay	=DG>XV
kaa:if permit	GMKONa
kaa:if renew	4@_S=L
kaa:if tell	:AGBZX
kaa:if want	UIeH<?
kaa:if we	1DlQ1E
kaa:if you	U?a?X=
kaa:insurance by	8M@]I]
kaa:insurance cancel	pJA6G5
kaa:insurance ends	LOT?aK
kaa:insurance leave	]JW=C?
kaa:insurance money	@N>N]_
kaa:insurance pay	?DIMMb
kaa:insurance premium	=N]MIW
kaa:insurance renew	6M<n8>
kaa:insurance you	HZWA>K
kaa:itself money	DIZ_@<
kaa:itself year	CA^B?R
kaa:itself you	B^8GIX
kaa:lateby day	R;R_P@
kaa:lateby month	9A]>HU
kaa:lateby trial	CEeH>>
kaa:lateby year	QI@DTW
kaa:lateby you	]EIa4:
kaa:leave not	^MaKK<
kaa:leave you	Q=TPFO
kaa:money already	:LX^@A
kaa:money before	ZaGG@@
kaa:money by	icVE[%
kaa:money closed	lHGJH6
kaa:money day	^K=NHH
kaa:money debit	aOI@D@
kaa:money from	SeV@;9
kaa:money if	jLAKA9
kaa:money month	B>fOAJ
kaa:money new	g=[^?*
kaa:money not	H<6YSX
kaa:money paid	"DHKI~
kaa:money received	1JKNMo
kaa:money refund	8AaL@V
kaa:money subscri	=LZMKL
kaa:money tell	Z_PE@<
kaa:money we	E>aKDU
kaa:money week	0Y2DR^
kaa:money year	WUaP/8
kaa:money you	bkG:05
kaa:month after	]Sa@>8
kaa:month before	.8i2FN
kaa:month by	UKW<BP
kaa:month ends	cI6NFE
kaa:month if	BMfBD?
kaa:month money	,LZ_1M
kaa:month premium	@EGNNg
kaa:month price	@L_S?G
kaa:month rent	ZMZJK>
kaa:month we	CLCC@f
kaa:month you	?PkCG6
kaa:must by	CJaK=N
kaa:must new	GNnLI0
kaa:must not	IMFF5e
kaa:must paid	dM7]E8
kaa:must tell	aGa@D:
kaa:must we	]DRAW<
kaa:must you	/KWE<]
kaa:new bill	EMLFaF
kaa:new day	<MFNLa
kaa:new debit	?[aIHC
kaa:new money	@aSIKE
kaa:new not	=K_GII
kaa:new premium	;GHLL_
kaa:new starts	<L8IGk
kaa:new subscri	>KHaFW
kaa:new year	WCSb<?
kaa:new you	4GZ4aL
kaa:not after	8M@EDj
kaa:not already	LNaLEE
kaa:not apply	ND?EBa
kaa:not before	KFmA;:
kaa:not can	MJRa;E
kaa:not contract	KL;bFI
kaa:not day	cIYC<:
kaa:not debit	1CdW2K
kaa:not dunning	MH8=?^
kaa:not ends	WMVI]:
kaa:not form	@DGCZX
kaa:not goeson	HAmH/B
kaa:not if	V=^W-B
kaa:not insurance	@IwBF)
kaa:not itself	9K_EDT
kaa:not money	QCC]>M
kaa:not must	A99;c]
kaa:not new	PIcHT;
kaa:not notice	PL?IEb
kaa:not owed	HF9FWa
kaa:not paid	u=2A39
kaa:not pay	@L5RQ^
kaa:not premium	rKCEI0
kaa:not received	2IaD<Q
kaa:not refund	>[Da?H
kaa:not renew	,EeAk/
kaa:not send	?K6]Ta
kaa:not tell	]CcN2=
kaa:not visit	KLaE8J
kaa:not want	OETY?M
kaa:not we	o@AI4H
kaa:not you	D*E_TQ
kaa:notice month	GKf;E>
kaa:offer you	DNCLHa
kaa:owed dated	ZF9E4R
kaa:owed money	P>BJCX
kaa:owed not	]LUJ7H
kaa:owed year	DE6W?c
kaa:owed you	LC?K>f
kaa:paid before	WK:IFX
kaa:paid by	ZDVG4L
kaa:paid money	eHDKBD
kaa:paid thanks	@NLNOb
kaa:paid you	ALEKIg
kaa:pay amount	dKFF?C
kaa:pay before	aJZKC@
kaa:pay by	V@OG>U
kaa:pay dated	EOGMNa
kaa:pay debit	WS=JLN
kaa:pay from	ML>NH[
kaa:pay money	QDUS7Q
kaa:pay not	KHU@1_
kaa:pay we	[J<T;L
kaa:pay within	9LBLJm
kaa:pay you	L@?HXV
kaa:period month	?LLJEa
kaa:permit debit	A@EMJf
kaa:please pay	iMBKB;
kaa:please tell	0KMHWd
kaa:please we	JK?HFc
kaa:please you	NGaXR:
kaa:premium money	+=VHEq
kaa:premium not	]K@MJL
kaa:premium pay	>GDLNd
kaa:premium period	ENGOOa
kaa:premium we	>HHJKf
kaa:price money	(9cN8W
kaa:received thanks	;OOOOf
kaa:received you	?GRY[J
kaa:renew by	BLbKJB
kaa:renew if	MNfEN:
kaa:renew itself	BANX?U
kaa:renew money	=LUeE9
kaa:renew month	BJ_X>A
kaa:renew not	LNjFI:
kaa:renew we	>H[bE4
kaa:renew year	DHJOBb
kaa:renew you	*ZNXe3
kaa:rent by	bNFIJC
kaa:rent money	ATd:[J
kaa:rent month	EL?c;M
kaa:send by	OFQJe=
kaa:send we	QEX@@R
kaa:send you	MD&^QY
kaa:subscri cancel	jGD<H7
kaa:subscri money	O@aMBG
kaa:subscri year	_NEa3G
kaa:subscri you	1a6aIW
kaa:tell by	EFPJ=f
kaa:tell cancel	BLJf>>
kaa:tell day	EXcCJ>
kaa:tell month	;Dg0AF
kaa:tell not	RK6c:P
kaa:tell we	C@XVPG
kaa:tell you	M<MC:b
kaa:unless can	BOY;c?
kaa:unless cancel	XEU6ES
kaa:unless goeson	WKRh6.
kaa:unless if	EJk?D5
kaa:unless renew	LIMa>@
kaa:unless we	FFaRT:
kaa:unless you	JCQW-]
kaa:valid by	BH@JJf
kaa:visit money	TL?NIY
kaa:visit new	EMfM:E
kaa:visit premium	=MHEV]
kaa:visit you	5HEL9o
kaa:want renew	@L8KaC
kaa:we after	;[YKDJ
kaa:we before	U@U70V
kaa:we by	3I]]7S
kaa:we can	[F?5XP
kaa:we cancel	_J>N]1
kaa:we closed	VH:G2c
kaa:we debit	YS)N?a
kaa:we dunning	mF:DX4
kaa:we ends	EL@KDg
kaa:we form	EK^E7^
kaa:we goeson	EJhCa0
kaa:we lateby	YI;H<P
kaa:we leave	]IN^F4
kaa:we money	PoBa"6
kaa:we month	EKeO>=
kaa:we must	dF@<6P
kaa:we new	HWI;HZ
kaa:we not	I;V_UA
kaa:we offer	QN[Ja7
kaa:we owed	T>MG?X
kaa:we pay	ZCT7]?
kaa:we received	GFI@S]
kaa:we renew	JL8UIg
kaa:we starts	Q?lIA3
kaa:we subscri	[JWOI=
kaa:we tell	FDU7Ea
kaa:we thanks	?MILKd
kaa:we want	MMRZ>N
kaa:we week	JNhAH8
kaa:we within	DE=NTU
kaa:we year	DBdL3K
kaa:week before	DKgM>?
kaa:week you	E=POWR
kaa:within day	3ITJE^
kaa:within you	JH6cNF
kaa:year after	:EJQSR
kaa:year cancel	NOaKNA
kaa:year ends	BKaLHD
kaa:year guarantee	IL;NKf
kaa:year if	AJaTF@
kaa:year money	/<Xg5G
kaa:year not	R^M;?O
kaa:year premium	7I9f9T
kaa:year renew	FRC?=d
kaa:year subscri	ZaD=;G
kaa:year unless	BHOQ>X
kaa:year we	AKL>aQ
kaa:year you	/<ZWBQ
kaa:you after	ZE8C@]
kaa:you already	GSK73a
kaa:you amount	UV3VFR
kaa:you apply	ND,N^U
kaa:you before	;T^DRM
kaa:you bill	GHSfCB
kaa:you by	3BHYVY
kaa:you cancel	ZQ[D3F
kaa:you contract	M@RaIJ
kaa:you cut	iD6=[7
kaa:you day	Y=KC;Y
kaa:you debit	LlBEU=
kaa:you ends	?WRXV@
kaa:you form	CF[@_?
kaa:you free	;E[JJO
kaa:you from	fGL@6G
kaa:you goeson	-QZ6]P
kaa:you guarantee	[GTR?H
kaa:you if	*BcHXJ
kaa:you instalment	6FUCUV
kaa:you insurance	d:=Z;R
kaa:you lateby	O<R;UN
kaa:you leave	0DSiD<
kaa:you money	9GZ96j
kaa:you month	&eMR@N
kaa:you must	GHrB;@
kaa:you new	BVBFHe
kaa:you not	BNiN3G
kaa:you notice	[L[Ja1
kaa:you owed	>ZF=@b
kaa:you paid	AE@A_[
kaa:you pay	XNX?<K
kaa:you premium	6SWT:Q
kaa:you price	A<X7JZ
kaa:you received	a=G:TH
kaa:you refund	DD<G=i
kaa:you renew	WA[OW:
kaa:you subscri	fKDTT<
kaa:you tell	6SkW8E
kaa:you unless	=FjD<H
kaa:you we	<<Za=T
kaa:you week	OHaD<M
kaa:you within	LIAY>Y
kaa:you year	AaO['M
kb:after	MIaB7N
kb:amount	lZ@?2L
kb:apply	A5F=ab
kb:before	W=FR[E
kb:bill	UV)JCd
kb:born	;E7L>~
kb:by	T?TPXM
kb:can	T:AXi=
kb:cancel	",A~M*
kb:closed	:@G@By
kb:confirm	/87/ja
kb:contract	3?tK6P
kb:cut	F1?@0v
kb:dated	MGJFNc
kb:debit	I~?>9/
kb:deliver	909>Ul
kb:discount	BM22Po
kb:dunning	SEG7G^
kb:ends	OEuC;9
kb:form	><MHkO
kb:free	;JH6_V
kb:from	GPDHJg
kb:goeson	:VfS<A
kb:guarantee	35~/)3
kb:if	XOK^U8
kb:instalment	eZ6C4T
kb:insurance	2Gt?3S
kb:itself	<m2TIR
kb:lateby	a?T_L9
kb:leave	?Kcw?/
kb:money	ha9G;L
kb:month	KVhO=;
kb:must	dETZF4
kb:new	9iK=XK
kb:not	N@JhGK
kb:notice	0>0~BY
kb:offer	"F"4:~
kb:owed	aT>@RC
kb:paid	U?MA6j
kb:pay	~Z1=4M
kb:period	K@ZI@^
kb:permit	19xCKC
kb:please	qBBCj"
kb:premium	p_(6+O
kb:price	OFB/<l
kb:received	?@:KJo
kb:refund	"/T5K~
kb:renew	/TVz)D
kb:rent	ZDr>B9
kb:send	)@7Es^
kb:starts	>>C?Xh
kb:subscri	?Fe];D
kb:tell	.BDq[K
kb:thanks	]?.P@X
kb:trial	0?]<Ga
kb:unless	C_?~3.
kb:valid	3?w<:G
kb:visit	E6@8]c
kb:want	M=YrE*
kb:we	VP<LI]
kb:within	_5CHDM
kb:year	EIgRW<
kb:you	IHfFNP
kbb:after by	UIYEU?
kbb:after dated	=Z9MCa
kbb:after lateby	6K^E>P
kbb:after tell	PHSZ6N
kbb:after we	3ca[:>
kbb:after year	:V@MJe
kbb:after you	AZW87V
kbb:already by	<?OW?X
kbb:already from	F^<KIL
kbb:already month	EdCDKI
kbb:already not	9I5G]Z
kbb:already paid	5F7GFq
kbb:already year	IF>UB_
kbb:already you	RX*OLT
kbb:amount before	aQZ<1A
kbb:amount by	k=/4.N
kbb:amount debit	CeJKJB
kbb:amount from	^<aMCA
kbb:amount if	KcLKL>
kbb:amount instalment	:EILJg
kbb:amount lateby	UBK9<V
kbb:amount must	iHA>>?
kbb:amount not	r3/91D
kbb:amount owed	bR0B0G
kbb:amount pay	Y:oF85
kbb:amount received	=@JLLf
kbb:amount we	RHQG9V
kbb:amount you	DcF92Y
kbb:apply before	UJ=EOQ
kbb:apply by	IDT;XL
kbb:apply dated	ENHNJa
kbb:apply form	aNQL8L
kbb:apply from	Z:4LEh
kbb:apply renew	7Mf=NE
kbb:apply tell	WMY8]?
kbb:apply we	?KZ?PR
kbb:apply you	Z?/UP[
kbb:before amount	XaKNM:
kbb:before by	fHQ@7G
kbb:before can	ML5<WS
kbb:before debit	=^ELGN
kbb:before ends	NBDW:Y
kbb:before if	[FW8:P
kbb:before instalment	K5FLK_
kbb:before money	CY4cAN
kbb:before month	aA^H<?
kbb:before new	YUG]8I
kbb:before not	<YZ;=V
kbb:before owed	bLINJA
kbb:before we	UZ5XDF
kbb:before year	VBV;Y?
kbb:before you	xGHII-
kbb:bill amount	bULMN<
kbb:bill by	MB/TUQ
kbb:bill dated	DGLIFd
kbb:bill debit	Nf@B<>
kbb:bill ends	D4/F?m
kbb:bill from	BJANKh
kbb:bill if	b_AD;2
kbb:bill money	dI2@@L
kbb:bill not	dE4GDK
kbb:bill owed	@BAH4l
kbb:bill pay	GeAD<L
kbb:bill period	/CKEXa
kbb:bill we	ab=HT5
kbb:bill year	J84daK
kbb:bill you	WU0YBN
kbb:born before	JOHNFa
kbb:born by	JN@^IL
kbb:born dated	IMFNKd
kbb:by after	GK2EaU
kbb:by already	L@SNJR
kbb:by amount	b0JGGH
kbb:by before	UK=Dg2
kbb:by contract	aO=NLW
kbb:by dated	lKgKH)
kbb:by day	AF3@Rj
kbb:by debit	>;BKHl
kbb:by ends	FEQb/K
kbb:by from	=I[K7U
kbb:by if	EK:WE_
kbb:by itself	QZ;PAP
kbb:by lateby	JCQG;^
kbb:by owed	+aRH:R
kbb:by pay	[=1@1Z
kbb:by permit	<NbK;L
kbb:by please	2L@Jad
kbb:by renew	JO@bJJ
kbb:by tell	VK9SSH
kbb:by we	>;G<Pc
kbb:by year	YL_B?=
kbb:by you	eRF4T;
kbb:can after	8HYI<V
kbb:can before	VFUYK:
kbb:can bill	BJ@JIe
kbb:can by	O>QNh3
kbb:can cancel	.GDWm"
kbb:can ends	6I6jQS
kbb:can from	H:SXTJ
kbb:can lateby	;IiAED
kbb:can leave	bJ:e(I
kbb:can money	9BWHTa
kbb:can not	JD><Mg
kbb:can paid	yK2LB)
kbb:can pay	~F4@>*
kbb:can please	4M@GaR
kbb:can send	-IY>c=
kbb:can tell	TJOG^<
kbb:can trial	FN7M@k
kbb:can visit	9NTK<a
kbb:can you	n;YMH*
kbb:cancel before	,A:n)H
kbb:cancel by	"?"~^0
kbb:cancel can	>?KgV,
kbb:cancel contract	MGi7?>
kbb:cancel ends	8?2Ok?
kbb:cancel free	?J94t+
kbb:cancel from	JKUbI<
kbb:cancel if	]L;UBN
kbb:cancel lateby	MH5l:5
kbb:cancel money	:MNKGg
kbb:cancel month	GXY7BQ
kbb:cancel must	;L4p3H
kbb:cancel not	)<2NtG
kbb:cancel renew	KNbEF=
kbb:cancel tell	=IHy*2
kbb:cancel we	ZOVa29
kbb:cancel you	i=Hf76
kbb:closed after	ZKiLG2
kbb:closed already	IM?LHh
kbb:closed amount	3IIMJq
kbb:closed by	KB@3V_
kbb:closed day	QA7GST
kbb:closed from	QG+F[V
kbb:confirm by	6M4CeS
kbb:confirm money	=MMNKe
kbb:confirm we	HLCIGd
kbb:confirm you	P?ABaM
kbb:contract by	%CJ^UQ
kbb:contract can	=KHS:_
kbb:contract cancel	<FT<@W
kbb:contract closed	DJjF@;
kbb:contract ends	1@Z:>Y
kbb:contract form	UDGD:[
kbb:contract goeson	IJM;I[
kbb:contract if	dAp2@1
kbb:contract lateby	=NaIEJ
kbb:contract money	=JAgQ=
kbb:contract month	:BaMCH
kbb:contract not	>IKXAW
kbb:contract pay	dJ=;BJ
kbb:contract period	KMeLM>
kbb:contract rent	9FdU<E
kbb:contract starts	HB,B>x
kbb:contract we	5LLaXS
kbb:contract year	GH~DC"
kbb:contract you	LAuE83
kbb:cut by	WGP?7V
kbb:cut we	4C?ECr
kbb:cut you	^9'@9d
kbb:dated amount	8WFE=h
kbb:dated apply	?NHNLc
kbb:dated bill	3@HLJq
kbb:dated born	IIDMKl
kbb:dated by	bLUF:B
kbb:dated cancel	@K:??o
kbb:dated cut	9H[MLR
kbb:dated debit	YR?I>J
kbb:dated ends	?KnB;=
kbb:dated insurance	IL>LKe
kbb:dated lateby	a6Qa76
kbb:dated new	/>kI?I
kbb:dated notice	EMBKJi
kbb:dated owed	c;4COB
kbb:dated premium	WGCJ;R
kbb:dated received	CKJMHd
kbb:dated refund	8J@LhA
kbb:dated send	GMEOHe
kbb:dated starts	IM@NLf
kbb:dated tell	8GUQDS
kbb:dated trial	HMFNJb
kbb:dated visit	?JAL_J
kbb:dated we	]K;MFK
kbb:dated you	7WW^BF
kbb:day after	MaWHA?
kbb:day before	VaRA1O
kbb:day by	YA[=JB
kbb:day ends	'@]D?T
kbb:day from	9H5GVa
kbb:day if	=CNC<a
kbb:day not	6I6ac@
kbb:day pay	h=>?;@
kbb:day we	/DNAVY
kbb:day you	8BLAeK
kbb:debit before	4d9G2^
kbb:debit bill	Z@IKHN
kbb:debit by	I+Q1N[
kbb:debit dated	ZBbKG<
kbb:debit ends	TBhA=?
kbb:debit from	7IPIDc
kbb:debit if	=Z@Z8X
kbb:debit insurance	IJ?LJd
kbb:debit lateby	gW?EA9
kbb:debit leave	58mE?@
kbb:debit money	Yh+a>-
kbb:debit must	GF_E=N
kbb:debit new	8t3H@3
kbb:debit not	94G<a]
kbb:debit paid	aMTNL>
kbb:debit pay	_^6=1F
kbb:debit period	FI9KLi
kbb:debit please	bMMKJA
kbb:debit valid	CCaEAC
kbb:debit we	DfZZ7E
kbb:debit year	cVG[?5
kbb:debit you	EqI6V5
kbb:deliver by	8CJ?Dh
kbb:deliver owed	:GKMAi
kbb:deliver you	]E/VTG
kbb:discount by	@HBFDc
kbb:discount money	EESI?_
kbb:discount you	.bAHTW
kbb:dunning by	SGa:DM
kbb:dunning money	aDBNIE
kbb:dunning tell	1KWIWW
kbb:dunning you	SH@LEa
kbb:ends amount	n8=IE8
kbb:ends by	,JSRXV
kbb:ends contract	5B]c=0
kbb:ends dated	"@mB<E
kbb:ends day	OC_[<@
kbb:ends from	6EWKAV
kbb:ends if	RCQT9L
kbb:ends insurance	KMnMM1
kbb:ends lateby	_NfLL3
kbb:ends money	L:ENF_
kbb:ends not	Y91?>k
kbb:ends pay	Yl7LH0
kbb:ends period	aBEAEE
kbb:ends we	9?RU5d
kbb:ends year	8VQW?M
kbb:form before	2EY9WP
kbb:form by	5@%YiM
kbb:form dated	DL?LEg
kbb:form ends	aI@JHT
kbb:form if	BYiEI4
kbb:form money	tVME%/
kbb:form month	EGhGD;
kbb:form must	;M;eR5
kbb:form not	PKE<[T
kbb:form owed	]KDKf3
kbb:form pay	0C=Mal
kbb:form permit	<MIH3c
kbb:form send	;Ka=RG
kbb:form we	RH[X/K
kbb:form you	":v.g+
kbb:free by	H=5QcL
kbb:free cancel	>C0/eR
kbb:free deliver	JM9NFh
kbb:free ends	GMANJb
kbb:free if	<M:EQ[
kbb:free month	hQ?E?D
kbb:free you	UQgA,=
kbb:from already	0<SH^K
kbb:from bill	UaMNOA
kbb:from ends	9J]IJL
kbb:from lateby	:K]JZ>
kbb:from money	"dMH:a
kbb:from month	cL]NF5
kbb:from not	6dJaZ0
kbb:from we	Y<]6EF
kbb:from you	o[>RN/
kbb:goeson by	J7b>,S
kbb:goeson closed	CNHNJe
kbb:goeson ends	@@LF@[
kbb:goeson from	7@kGV8
kbb:goeson money	Vi<II4
kbb:goeson month	1bUN<F
kbb:goeson not	JXc==D
kbb:goeson tell	@L>d=M
kbb:goeson we	VJLf=:
kbb:goeson year	UGS?^C
kbb:goeson you	C?Xf_(
kbb:guarantee by	'<k/*K
kbb:guarantee ends	EJiMK;
kbb:guarantee goeson	MHiMK5
kbb:guarantee year	=IOIAY
kbb:guarantee you	;MjER8
kbb:if already	VV0K7a
kbb:if amount	rJ=GA.
kbb:if before	Y?2=IV
kbb:if by	[:/VPO
kbb:if can	h?SCW1
kbb:if cut	HNELJb
kbb:if debit	Ri9@69
kbb:if discount	>e?MJD
kbb:if ends	4IcH]=
kbb:if form	4=cS<H
kbb:if from	?aLH=I
kbb:if lateby	?Rg==D
kbb:if leave	FIL[=X
kbb:if money	t]15/1
kbb:if not	B<WnT6
kbb:if owed	T?2W7Y
kbb:if paid	dE:E<C
kbb:if pay	G2B=dV
kbb:if received	hI?WT/
kbb:if renew	/^CM,e
kbb:if starts	=9[H;O
kbb:if tell	6C;TcL
kbb:if visit	9J=M^U
kbb:if want	@NrBO,
kbb:if we	gAWOI:
kbb:if year	2CXc5G
kbb:if you	7SB_^H
kbb:instalment bill	=eDNL?
kbb:instalment by	W?S=OE
kbb:instalment ends	cRAI=F
kbb:instalment if	aU8D=L
kbb:instalment lateby	6ZKIF^
kbb:instalment money	y47JF>
kbb:instalment new	aIFOJD
kbb:instalment not	N>IC<a
kbb:instalment owed	FL?J8a
kbb:instalment premium	@LNONc
kbb:instalment received	;MJNLg
kbb:instalment year	6NFOOf
kbb:instalment you	TMfD@>
kbb:insurance by	EVh7W9
kbb:insurance cancel	aFeU<*
kbb:insurance dated	:F>ICl
kbb:insurance ends	0BxB:9
kbb:insurance from	K?_E;I
kbb:insurance goeson	:eONMC
kbb:insurance if	h76K=^
kbb:insurance leave	3BY:9T
kbb:insurance must	3L??7n
kbb:insurance not	[CS<YA
kbb:insurance paid	VJ7HCW
kbb:insurance pay	BECLHb
kbb:insurance period	CFgCF@
kbb:insurance permit	HM>OMd
kbb:insurance renew	B3=U7j
kbb:insurance starts	@H:G<l
kbb:insurance tell	9JbK:G
kbb:insurance year	jSRA?9
kbb:insurance you	ACfN0B
kbb:itself from	2_GGZP
kbb:itself lateby	?K?;k7
kbb:itself renew	'PAe;R
kbb:itself we	=V>CAW
kbb:itself you	<=;W@k
kbb:lateby bill	:RYCBR
kbb:lateby by	dOX-?A
kbb:lateby cancel	1D/r86
kbb:lateby dated	j?QEh"
kbb:lateby day	N._YU;
kbb:lateby debit	8O=@VZ
kbb:lateby instalment	CW>KC]
kbb:lateby money	VhVIJ*
kbb:lateby month	+aaO4T
kbb:lateby owed	7fAMCB
kbb:lateby pay	^*+:<W
kbb:lateby premium	]a:LG=
kbb:lateby send	aH>a>N
kbb:lateby visit	/CaBIQ
kbb:lateby we	6XF7aN
kbb:lateby year	aFPAU=
kbb:lateby you	FJSZ)Q
kbb:leave after	<FSDDW
kbb:leave by	=RVYFJ
kbb:leave can	TI4bV7
kbb:leave closed	@LlJI5
kbb:leave ends	UKXOY4
kbb:leave from	RH2Faa
kbb:leave starts	=IZJCR
kbb:leave tell	=LGr(=
kbb:leave we	F:-aOZ
kbb:leave you	hh?P/2
kbb:money after	RaDNM:
kbb:money already	Ki;ID;
kbb:money before	ZYC92M
kbb:money bill	jP@MJ5
kbb:money by	hDHB8L
kbb:money can	pETG8.
kbb:money closed	[NNO_;
kbb:money dated	^G;MLS
kbb:money debit	,d>H3[
kbb:money dunning	RLFN?[
kbb:money ends	caNFA-
kbb:money form	JE?L;d
kbb:money from	aW%N?J
kbb:money if	Na)aRC
kbb:money instalment	LdPEE>
kbb:money itself	6fINIJ
kbb:money lateby	h?754E
kbb:money leave	MX@HJO
kbb:money month	CeL?:K
kbb:money must	zD<N,2
kbb:money new	D8;bDV
kbb:money not	r8''2H
kbb:money owed	c;<IRJ
kbb:money paid	8HZIGc
kbb:money pay	9Q?FKh
kbb:money please	gG@E5H
kbb:money price	FBCM?c
kbb:money received	K:9E=d
kbb:money refund	U@_Ge1
kbb:money send	MBVG2^
kbb:money starts	h6FOL<
kbb:money subscri	bY>LJ:
kbb:money tell	J]7C>V
kbb:money want	b@DJ?H
kbb:money we	aGN>CK
kbb:money week	aV7ZF@
kbb:money within	ALAMBc
kbb:money year	@cYA;K
kbb:money you	SP1O(a
kbb:month amount	U?BHIT
kbb:month before	/Lg[F-
kbb:month by	K;aQ5H
kbb:month debit	L[;DFM
kbb:month ends	Q5fA9C
kbb:month free	ALANAh
kbb:month from	EU@?3b
kbb:month if	V8POXF
kbb:month instalment	DIKMNa
kbb:month lateby	O5c<a<
kbb:month leave	[:oII0
kbb:month money	HP/FD^
kbb:month new	QTBH:V
kbb:month not	4VZEa>
kbb:month notice	7HPWZH
kbb:month owed	3=>Kae
kbb:month pay	=I@H>h
kbb:month premium	YM9JGT
kbb:month rent	__@MG1
kbb:month starts	XXOC;J
kbb:month tell	]]1W=I
kbb:month we	Z_c430
kbb:month you	IQYaC>
kbb:must apply	9MYGaJ
kbb:must before	f?Y,7B
kbb:must by	J<OaX;
kbb:must cancel	<MVOXJ
kbb:must dunning	NL;FdF
kbb:must ends	-EEU5h
kbb:must form	2La^T1
kbb:must from	HLNX5S
kbb:must lateby	UX6OZ<
kbb:must money	~B=?<&
kbb:must month	@M8b>R
kbb:must not	,cK.Rg
kbb:must paid	oJ8KC:
kbb:must pay	^@7;.T
kbb:must please	HMeD3K
kbb:must received	aF7EX>
kbb:must refund	qI2C2:
kbb:must send	ZK6?KR
kbb:must tell	4HJ[NU
kbb:must we	W;LaFG
kbb:must you	Q9SNSF
kbb:new amount	/^@JFZ
kbb:new apply	;G>KDj
kbb:new before	J?PSOM
kbb:new bill	T]U@0B
kbb:new by	@3]/RO
kbb:new can	3Db?1^
kbb:new closed	GI?M>i
kbb:new day	[W4G3R
kbb:new debit	@r/9S6
kbb:new deliver	9GOI3m
kbb:new ends	NJT:2S
kbb:new from	F>:I>s
kbb:new if	HSY>*a
kbb:new instalment	Vc,E9F
kbb:new lateby	Q6a.PB
kbb:new money	M_1^4D
kbb:new month	a?TJBD
kbb:new must	?Ec=N>
kbb:new owed	.OX<ZJ
kbb:new pay	bB+CMJ
kbb:new period	d@;K>G
kbb:new permit	8:_EU<
kbb:new premium	1oBLL7
kbb:new price	DVJC7a
kbb:new rent	LYCB5a
kbb:new starts	;CeH6L
kbb:new subscri	6iHY>=
kbb:new trial	8?iFR4
kbb:new visit	01TC[K
kbb:new we	<S5E5l
kbb:new year	3L<fRM
kbb:not after	O@aP-G
kbb:not already	ZH1]SF
kbb:not amount	fLFJE=
kbb:not apply	6U;NPc
kbb:not before	G=PTJR
kbb:not bill	SB8XDS
kbb:not by	h<JYL6
kbb:not can	JD=E^a
kbb:not cancel	<9gK*N
kbb:not closed	7EfF;H
kbb:not contract	?I[UDH
kbb:not cut	a>M<>R
kbb:not dated	aHHG>L
kbb:not day	5GJ?Gh
kbb:not dunning	ZM:KEX
kbb:not ends	PAdASD
kbb:not form	9]Ia^4
kbb:not from	GVK6H[
kbb:not goeson	LQPoG(
kbb:not if	C9FV_S
kbb:not insurance	iITFB5
kbb:not lateby	ZA9c;F
kbb:not money	9i6N8a
kbb:not must	"<<IUr
kbb:not new	6CfZ0F
kbb:not paid	y?V20-
kbb:not pay	XIO78Q
kbb:not please	GL>[@Z
kbb:not premium	PI;C@^
kbb:not price	YH5D^F
kbb:not renew	*F]e0@
kbb:not send	>K<?Z_
kbb:not subscri	cS<]E:
kbb:not tell	"@O_l2
kbb:not valid	;J^GAP
kbb:not visit	3J;GKk
kbb:not want	"T"~"]
kbb:not we	dVPLQ1
kbb:not week	<aUFVC
kbb:not year	7:5=ad
kbb:not you	7QOlc:
kbb:notice by	>J8t0/
kbb:notice dated	CKCCGl
kbb:notice must	+MMaf0
kbb:notice rent	7N[HK_
kbb:notice tell	6LRYBe
kbb:notice you	JFZ77U
kbb:offer by	2D78Ve
kbb:offer ends	:<8D:o
kbb:offer from	LaENHG
kbb:offer valid	@G#B?}
kbb:offer you	FMKL@[
kbb:owed after	NKGE?X
kbb:owed amount	]b6?8.
kbb:owed before	EBaC-X
kbb:owed by	aPVCE>
kbb:owed dated	hM7FF@
kbb:owed day	c;bLB1
kbb:owed debit	[LcMG7
kbb:owed ends	MaSE=C
kbb:owed from	[@<H7U
kbb:owed if	VDJC8a
kbb:owed instalment	Y^AKB>
kbb:owed lateby	>=@KDk
kbb:owed leave	9RHFE_
kbb:owed money	aB;AKU
kbb:owed new	aiEOK0
kbb:owed not	BGX?C^
kbb:owed paid	=NIONe
kbb:owed pay	bOCG@E
kbb:owed received	A>DNLj
kbb:owed refund	7FHK>l
kbb:owed renew	>>a@>H
kbb:owed we	UfIQV4
kbb:owed you	KT4ASW
kbb:paid after	XJ:FFQ
kbb:paid before	pF6>58
kbb:paid by	cKN?6K
kbb:paid debit	7N>IFa
kbb:paid ends	3K6MIr
kbb:paid money	??;LDh
kbb:paid not	hIQHI<
kbb:paid owed	4CILGm
kbb:paid pay	7EJNMj
kbb:paid thanks	>NLONd
kbb:paid we	FHAK:e
kbb:paid within	xLBMB(
kbb:paid you	CXG=3a
kbb:pay already	a]GMC.
kbb:pay amount	aK?@9J
kbb:pay before	i>/9(Q
kbb:pay bill	aGHG>O
kbb:pay by	qP=>2H
kbb:pay dated	C;;HEe
kbb:pay day	s?BI?0
kbb:pay debit	3u?HD1
kbb:pay ends	?.NG=e
kbb:pay form	tESGT'
kbb:pay from	FZ8KBY
kbb:pay goeson	l_NEI'
kbb:pay if	nMV885
kbb:pay instalment	~?JMK"
kbb:pay insurance	)6dLQU
kbb:pay lateby	]:0APO
kbb:pay leave	GVcKH?
kbb:pay month	AAFLKb
kbb:pay must	h;8/*L
kbb:pay new	>MHD]W
kbb:pay not	b>&.'a
kbb:pay owed	WT7F1O
kbb:pay period	GK<JKk
kbb:pay please	nLA;3C
kbb:pay received	>=IHGi
kbb:pay refund	ANNOMa
kbb:pay rent	aK<HAJ
kbb:pay starts	Nf8LR?
kbb:pay subscri	aH2^:@
kbb:pay tell	dK@6UI
kbb:pay we	r1.3+G
kbb:pay year	VA<D<[
kbb:pay you	Ne"67e
kbb:period already	aH1KIK
kbb:period bill	=K9LFu
kbb:period by	Z>UK8K
kbb:period ends	TCaG@G
kbb:period if	UQ[T6=
kbb:period insurance	:BjGD>
kbb:period money	E;?EId
kbb:period month	<GaI_A
kbb:period owed	T>HLET
kbb:period pay	J>DLL]
kbb:period starts	>C9B=r
kbb:period we	GKKL?d
kbb:permit by	?Da=^:
kbb:permit cancel	HNaIKE
kbb:permit dated	FL:KBh
kbb:permit ends	3BSR0Y
kbb:permit from	?HYJZF
kbb:permit insurance	FKaKHA
kbb:permit must	7KlB4F
kbb:permit not	HJc<Y8
kbb:permit owed	6DmF-N
kbb:permit period	>KTKJV
kbb:permit premium	]G8GEL
kbb:permit valid	FIlI@:
kbb:permit year	;IWY>L
kbb:permit you	:Dp@A>
kbb:please amount	cJIK@?
kbb:please bill	>V<B8h
kbb:please by	S?ETe"
kbb:please form	>I=Ai?
kbb:please lateby	aLVB;>
kbb:please money	rD>H87
kbb:please not	2B_XJa
kbb:please owed	HKKM?a
kbb:please pay	~FFG:(
kbb:please send	dG.Qc(
kbb:please tell	=WE6_N
kbb:please visit	EKXG7]
kbb:please we	[CHYK?
kbb:please within	eK@@8G
kbb:please you	I8E,v;
kbb:premium before	SH=@@Z
kbb:premium by	Z=93Aa
kbb:premium debit	G[?IFK
kbb:premium ends	@]DOML
kbb:premium from	I>=C?m
kbb:premium if	1kDJAD
kbb:premium lateby	bI<B@J
kbb:premium money	RW-BDX
kbb:premium month	aICLJD
kbb:premium must	jI;E6A
kbb:premium new	Yd0a9=
kbb:premium not	cJ@?CH
kbb:premium owed	M4BD.c
kbb:premium paid	jF<JD@
kbb:premium pay	GV@HD[
kbb:premium period	XWQF>H
kbb:premium received	aL9KHF
kbb:premium tell	@LNONc
kbb:premium we	FaBG@T
kbb:premium year	WVO>@I
kbb:price apply	IEBNJe
kbb:price by	A8L6Ga
kbb:price from	HG?aGU
kbb:price guarantee	?GY?@P
kbb:price if	_?2<8Z
kbb:price money	>YH=4b
kbb:price new	<FFLCf
kbb:price owed	i<;M9C
kbb:price paid	cOKMC?
kbb:price you	LBMA>]
kbb:received after	PB:HEU
kbb:received before	LG.[4Z
kbb:received by	aB?PY>
kbb:received ends	5aLJHV
kbb:received from	,a]H]A
kbb:received money	<@EDBm
kbb:received not	fH<S6H
kbb:received owed	?L<LGl
kbb:received paid	=NANKk
kbb:received pay	aLLJHA
kbb:received premium	(CKKKw
kbb:received tell	LIAABb
kbb:received thanks	iKJMK:
kbb:received we	WJ2^a6
kbb:received you	H76P?l
kbb:refund amount	Q>DH@X
kbb:refund bill	9ORMEa
kbb:refund by	[J=I9T
kbb:refund debit	WF5LGV
kbb:refund money	:4SABh
kbb:refund you	":IC:|
kbb:renew before	1HbCGL
kbb:renew by	:5Ob<N
kbb:renew contract	@HMKEa
kbb:renew dated	5Wc5A?
kbb:renew from	XBDa=I
kbb:renew if	a_O:G=
kbb:renew itself	-OES4g
kbb:renew money	LIGbF@
kbb:renew month	P>Bi<E
kbb:renew not	<D=e=T
kbb:renew please	QN@[NK
kbb:renew tell	HK@c7S
kbb:renew unless	BJObD4
kbb:renew we	VB>_X;
kbb:renew year	>j<k=%
kbb:renew you	:M[kJ6
kbb:rent before	IEb=:I
kbb:rent by	A@b.YG
kbb:rent cancel	FKgHI;
kbb:rent ends	K5[D9M
kbb:rent free	<HYLIV
kbb:rent goeson	FMoJI0
kbb:rent if	ZNK]6C
kbb:rent lateby	iLZ@F3
kbb:rent money	[[@H=C
kbb:rent month	4A^?[F
kbb:rent must	IM>ADc
kbb:rent not	^C>a6C
kbb:rent owed	c<7IMG
kbb:rent pay	e<8J;F
kbb:rent period	aLZMK@
kbb:rent received	WL@J@[
kbb:rent starts	IHFD=d
kbb:rent we	2Z6K@l
kbb:rent year	)ZjHD@
kbb:rent you	a<mT0.
kbb:send before	<BHR[P
kbb:send by	DB0CnD
kbb:send ends	IJ?KDd
kbb:send form	:DdNUD
kbb:send lateby	LI@[OK
kbb:send money	TQ;F([
kbb:send owed	1>@K[b
kbb:send pay	UFKH<T
kbb:send we	J?ZRg)
kbb:send year	RL;FL_
kbb:send you	@N*=eW
kbb:starts amount	>KNOOe
kbb:starts by	LBgE2E
kbb:starts dated	CHJKAb
kbb:starts ends	6BkEB9
kbb:starts from	8HeE=B
kbb:starts month	WUQK=L
kbb:starts you	3EKT:a
kbb:subscri before	5G?@Ub
kbb:subscri cancel	7=XZ9S
kbb:subscri dated	?J8EHl
kbb:subscri ends	PA^F@E
kbb:subscri goeson	]EaQ@7
kbb:subscri if	L>ITAX
kbb:subscri insurance	JMaLMB
kbb:subscri lateby	-EEm;R
kbb:subscri leave	4>J>Qa
kbb:subscri money	deRVB'
kbb:subscri month	K8^XAA
kbb:subscri not	_=Ch*>
kbb:subscri owed	I_II>M
kbb:subscri paid	aEhGK1
kbb:subscri renew	*UFSNY
kbb:subscri want	QL7bAP
kbb:subscri we	OH;=M]
kbb:subscri year	9GVKXK
kbb:subscri you	M8[K[@
kbb:tell already	BGJLAa
kbb:tell amount	@GR@J[
kbb:tell before	D:?]SM
kbb:tell by	&AIc]F
kbb:tell can	]N=?^;
kbb:tell cancel	CKRUS@
kbb:tell contract	;K9H=r
kbb:tell dated	=I7E>q
kbb:tell ends	h8CB9H
kbb:tell from	O=J[]=
kbb:tell if	?<:X0k
kbb:tell insurance	JOfGN>
kbb:tell lateby	(CUbID
kbb:tell must	)I/qO@
kbb:tell not	'DBlCS
kbb:tell notice	?N;g:F
kbb:tell pay	kEHYD7
kbb:tell permit	=I0XDn
kbb:tell send	WGV?3V
kbb:tell we	,GGle,
kbb:tell year	CD[NX?
kbb:tell you	C8OEVW
kbb:thanks money	cNOPO>
kbb:thanks you	[A2CNV
kbb:trial by	<JaCLF
kbb:trial from	KN:MBj
kbb:trial owed	ADXKa2
kbb:trial premium	CFhLJ:
kbb:unless cancel	JYFaD?
kbb:unless if	HMBaHG
kbb:unless we	RW;Ua=
kbb:unless you	QF7f=C
kbb:valid already	BKeML>
kbb:valid by	=Ce;=O
kbb:valid from	RAZD=M
kbb:valid month	HKdNB@
kbb:valid you	JHlH>8
kbb:visit before	OIZ;>N
kbb:visit by	UBF7WL
kbb:visit from	EKLL=b
kbb:visit if	OH=C]J
kbb:visit lateby	>LLB]K
kbb:visit pay	mJHGI1
kbb:visit premium	dIAHAG
kbb:visit we	5JYGFd
kbb:visit you	SR+>K]
kbb:want by	VACJh/
kbb:want goeson	9E_Q2M
kbb:want if	RJ=Ti-
kbb:want leave	0SEiHB
kbb:want money	eFFG=E
kbb:want must	9MhBP=
kbb:want not	)X@r*T
kbb:want pay	qK?E=1
kbb:want renew	LMLf6F
kbb:want tell	-GVZRG
kbb:want we	^BIa+I
kbb:want you	M?f^I"
kbb:we after	d@BB.Q
kbb:we already	Y]8I=L
kbb:we amount	XW0;:V
kbb:we before	R?1PcF
kbb:we bill	NV>IAU
kbb:we by	KH<WVN
kbb:we cancel	l1Z,8D
kbb:we closed	NI8IS[
kbb:we confirm	TFXH<L
kbb:we contract	5@eB9K
kbb:we cut	KA3JCf
kbb:we dated	XKCL@U
kbb:we debit	_lAMD&
kbb:we deliver	BJC]aH
kbb:we ends	g5B:1W
kbb:we form	,GWG^L
kbb:we free	DKaL=J
kbb:we from	Va*?3U
kbb:we goeson	0b]RZ6
kbb:we if	TgG97K
kbb:we instalment	URaKF9
kbb:we insurance	7K8J]a
kbb:we leave	[2>-4d
kbb:we money	TXHB8H
kbb:we month	G8W8-a
kbb:we must	cKGmM#
kbb:we new	fG>P?J
kbb:we not	;/aNM[
kbb:we notice	7MXb;N
kbb:we offer	MNDOJb
kbb:we owed	OX?MIQ
kbb:we pay	"-??E~
kbb:we permit	?LEJTa
kbb:we please	v@GRE&
kbb:we price	FE<IaS
kbb:we refund	/=aCC^
kbb:we renew	N?Cn5B
kbb:we rent	/FVBZP
kbb:we send	+BH4C}
kbb:we starts	L=0HaU
kbb:we subscri	/CXWYI
kbb:we tell	(GS^Ga
kbb:we valid	<YM>^M
kbb:we visit	k@MEM<
kbb:we want	RLLC9U
kbb:we week	XG=J>Z
kbb:we within	iKEH<B
kbb:we year	W?aC1I
kbb:week already	FK?NDj
kbb:week before	^Ig819
kbb:week by	RG6AR^
kbb:week from	GJEMDi
kbb:week paid	5AGKJm
kbb:week starts	8ERHRU
kbb:week you	ia:F88
kbb:within by	JG?F]P
kbb:within day	FGZH>R
kbb:within we	aKBNLE
kbb:within week	[K@F6R
kbb:within you	S?ZDMK
kbb:year before	;;'QdT
kbb:year by	P7dAU7
kbb:year debit	SdBLE>
kbb:year ends	H>gC<I
kbb:year from	G;VBUS
kbb:year goeson	GUdIK5
kbb:year guarantee	9DrFV1
kbb:year if	.8Rf2Z
kbb:year insurance	@R?IDe
kbb:year lateby	9MbJa9
kbb:year leave	>EWA8Y
kbb:year money	ogFQ0'
kbb:year new	SEUIb0
kbb:year not	9KYc?>
kbb:year owed	cATGV0
kbb:year paid	HMcMKB
kbb:year premium	aR9GCQ
kbb:year price	Z][JG4
kbb:year rent	5^=F>X
kbb:year subscri	YVTPd+
kbb:year tell	IH/RCe
kbb:year unless	JM7eHE
kbb:year visit	BI;LZR
kbb:year we	Z]%6aB
kbb:year you	5X^dB>
kbb:you after	I>gA6O
kbb:you already	EU8NOa
kbb:you amount	bPh:85
kbb:you apply	2BVBbO
kbb:you before	TDH9bD
kbb:you bill	lQ<NO:
kbb:you born	HL[J=O
kbb:you by	L>WPUJ
kbb:you can	;>BeYP
kbb:you cancel	7>:w?H
kbb:you closed	L?MQ.a
kbb:you confirm	<DKGJ^
kbb:you contract	R=bY+F
kbb:you cut	I:N?KZ
kbb:you dated	V7aRBD
kbb:you day	DZI5US
kbb:you debit	HgWP5B
kbb:you deliver	2<_7QP
kbb:you discount	JAcF6S
kbb:you ends	SCm@E1
kbb:you form	AUaBIL
kbb:you free	SOr6@6
kbb:you from	^Z5@;Y
kbb:you goeson	FHl1DA
kbb:you guarantee	78S;;_
kbb:you if	BPFA5j
kbb:you instalment	XS[A7F
kbb:you insurance	R8aE*M
kbb:you itself	#ZHR_L
kbb:you leave	GHiS8>
kbb:you money	?V:=Cm
kbb:you month	?@^LPO
kbb:you must	PYSJ_/
kbb:you new	Gh*@f?
kbb:you not	(UXaMI
kbb:you notice	-I<mU;
kbb:you offer	=[1E?b
kbb:you owed	OEI@D^
kbb:you paid	&SIF0y
kbb:you pay	mLN?2D
kbb:you period	><naI8
kbb:you permit	4EjITB
kbb:you please	P=HXa<
kbb:you premium	oiFF(1
kbb:you price	Z>]70H
kbb:you received	?XVMZJ
kbb:you refund	0<F6+y
kbb:you renew	HMH[@V
kbb:you rent	g']>3F
kbb:you send	<F"Hab
kbb:you starts	/J#@ac
kbb:you tell	KPI]Y@
kbb:you trial	Z;nB60
kbb:you valid	;GeOR<
kbb:you visit	WJ46XV
kbb:you want	N=aaV"
kbb:you we	6EfLYG
kbb:you week	a<Q>LE
kbb:you within	;FVC3j
kbb:you year	JIjIR4
kf:after	ZDbo:,
kf:amount	IDAHCn
kf:apply	3IYMOX
kf:before	HMb>PK
kf:bill	RR7KH[
kf:born	E5PC:b
kf:can	UHU<d?
kf:cancel	*ZS>sE
kf:closed	R<1NEj
kf:confirm	;IQW'b
kf:contract	OX6Q5f
kf:cut	e>9:6d
kf:dated	Q@LWKP
kf:day	;EZIVU
kf:debit	3~SPC5
kf:deliver	ERM3XU
kf:discount	OO9?XY
kf:dunning	|7=/4F
kf:ends	GK@HRb
kf:free	O4IEhD
kf:from	9HUVNV
kf:goeson	9e]aA:
kf:guarantee	PKY;TG
kf:if	^RZKW3
kf:insurance	Hfa;+L
kf:itself	7hM8NO
kf:leave	QfGOND
kf:money	RMOCBa
kf:month	SEdW3A
kf:must	8JTLbK
kf:new	IFUb5S
kf:not	DOhOAI
kf:notice	:OmIHB
kf:offer	A:<QFi
kf:owed	ON(OMg
kf:paid	A.[ACi
kf:pay	Wm5DEL
kf:period	KXRUU?
kf:permit	O2i9UA
kf:please	X@L:aK
kf:received	:;M=Zc
kf:refund	9;OSLd
kf:renew	)QrOF>
kf:starts	bGNEEN
kf:subscri	MJFeAQ
kf:tell	?MRMXO
kf:thanks	j;)BLS
kf:unless	S5d]O1
kf:valid	;>FN>o
kf:visit	EEN=N^
kf:want	L^cAA>
kf:week	2E^QLU
kf:year	>OR[FR
kf:you	;WTLNY
kk: {D} 	C:M:On
kk: {D} after	19I81r
kk: {D} already	=G=HNe
kk: {D} amount	0FFIFo
kk: {D} before	S?+@XT
kk: {D} by	P?G?aK
kk: {D} by you	9MJMCk
kk: {D} closed	V<-?UU
kk: {D} day	@?F@,o
kk: {D} ends	@FTE7b
kk: {D} form	EGHJ9f
kk: {D} from	K7%86r
kk: {D} goeson	TG8F=^
kk: {D} if	QC/FN_
kk: {D} if you	]CH<QE
kk: {D} insurance	<FQF?Y
kk: {D} lateby	W<5=,^
kk: {D} lateby trial	CEeH>>
kk: {D} money	iAP?3E
kk: {D} money closed	iHLLI8
kk: {D} money from	;IJNBi
kk: {D} money owed	h@FKK;
kk: {D} money paid	"FJLL~
kk: {D} money pay	dKLON<
kk: {D} money we	=LDNIi
kk: {D} money you	:c@GFG
kk: {D} month	Y>2F@[
kk: {D} new	AG;K3v
kk: {D} not	M@"5"x
kk: {D} paid	+HBIFv
kk: {D} pay	PF;E@[
kk: {D} permit	682B;q
kk: {D} please	SCBE7X
kk: {D} premium	.C]C:a
kk: {D} received	1>:D@s
kk: {D} send	CB8B8o
kk: {D} starts	=LRJ=[
kk: {D} tell	CF?D=l
kk: {D} thanks you	4J=LIt
kk: {D} visit	<G;HRZ
kk: {D} we	"3A=Ct
kk: {D} we money	]k5=>0
kk: {D} we you	7D+HRd
kk: {D} year	UAT<GM
kk: {D} you	I("-cY
kk: {D} you before	AL_M@O
kk: {D} you can	<O8]^I
kk: {D} you from	CJ>KBk
kk: {D} you money	aZ=LCF
kk: {D} you received	ILFJ=g
kk: {D} you we	@G7BU]
kk:after {D} 	a1I9IO
kk:already by {D} 	@@BDHh
kk:already {D} 	"0F7@r
kk:amount before {D} 	RU]@:B
kk:amount by {D} 	r;7<2@
kk:amount money {D} 	gE7JHB
kk:amount money {D} money	<6LLMk
kk:amount owed {D} 	f>?K:F
kk:amount {D} 	=L1?6k
kk:amount {D} money	-;@LLx
kk:apply before {D} 	ZL@ITF
kk:apply by {D} 	IIN?aK
kk:apply from {D} 	IHANHk
kk:apply {D} 	8I;I7v
kk:before by {D} 	^ITA;L
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	7G>=Fj
kk:before not {D} 	?O^GFU
kk:before we {D} 	S]9<WB
kk:before you {D} 	^XFH4E
kk:before {D} 	8)gI^;
kk:before {D} money	0@FGMm
kk:bill by {D} 	XC4WOJ
kk:bill dated {D} dated owed	BOOONa
kk:bill ends {D} 	T:5JBa
kk:bill from {D} 	IKDOLb
kk:bill not {D} 	FOLNNa
kk:bill owed {D} 	LGDK8a
kk:bill period {D} 	:JHFaT
kk:bill you {D} 	>M?JQf
kk:bill {D} 	/@?FK~
kk:bill {D} money	HDMNOb
kk:born {D} 	@B:F>y
kk:by already {D} 	F4NMOX
kk:by before {D} 	aMDJa7
kk:by dated {D} 	fM^MJ4
kk:by day {D} 	9MFL^a
kk:by debit {D} 	>FFNNf
kk:by debit {D} money	6HNOOj
kk:by ends {D} 	XHBG<[
kk:by lateby {D} 	ME[>/^
kk:by owed {D} 	:aJK>J
kk:by owed {D} money	IcONL9
kk:by pay {D} 	R>?HIW
kk:by we {D} 	R>ZH@O
kk:by you {D} 	gP6E-F
kk:by {D} 	:2V0>m
kk:by {D} by	aMCLGH
kk:by {D} closed	FM8ICe
kk:by {D} free	?KMH6f
kk:by {D} if you	bK?CP5
kk:by {D} money	X;/@;U
kk:by {D} not	QHZRN>
kk:by {D} pay	YL@EDP
kk:by {D} please	9I;GoE
kk:by {D} we	3E-;Oo
kk:by {D} you	P@8a'c
kk:by {D} you can	NKIZW?
kk:can after {D} 	8HYI<V
kk:can before {D} 	QK=YSD
kk:can by {D} 	C>MXa=
kk:can from {D} 	6FOB&f
kk:can you {D} 	ZGMK;O
kk:can {D} 	8:29?u
kk:cancel before {D} 	>DOV7S
kk:cancel by {D} 	,?.r^1
kk:cancel by {D} you insurance	ENEaCF
kk:cancel from {D} 	MLaIMB
kk:cancel lateby {D} 	SI:b>:
kk:cancel you {D} 	HK9IIg
kk:cancel {D} 	%(RK&m
kk:closed already {D} 	KMBMId
kk:closed amount {D} 	@LLNLf
kk:closed by {D} 	@BN5TX
kk:closed day {D} 	VB9HVM
kk:closed from {D} 	HH:J?r
kk:closed {D} 	';;?Dz
kk:closed {D} by	LMJN;j
kk:confirm you {D} 	HE?Je@
kk:contract by {D} 	1FQO(b
kk:contract ends {D} 	5BIBCa
kk:contract ends {D} if renew	MLwHM(
kk:contract form {D} 	XG0H<b
kk:contract {D} 	35S.5a
kk:contract {D} renew year	ONjHO9
kk:cut by {D} 	;HUA>Y
kk:cut you {D} 	]>:FCO
kk:cut {D} 	1?4C-~
kk:dated amount {D} 	-3IF9|
kk:dated bill {D} 	6@HLJo
kk:dated born {D} 	IIDMKl
kk:dated by {D} 	ENoKC-
kk:dated debit {D} 	PYAK@L
kk:dated ends {D} 	X3gC<2
kk:dated lateby {D} 	YA[R:9
kk:dated not {D} 	fMDMC?
kk:dated notice {D} 	EMBKJi
kk:dated owed {D} 	r>6EU%
kk:dated premium {D} 	WHDK<P
kk:dated received {D} 	CKJMHd
kk:dated refund {D} 	@K@Mi<
kk:dated send {D} 	GMEOHe
kk:dated tell {D} 	BK<IHl
kk:dated trial {D} 	HMFNJb
kk:dated visit {D} 	@JAL_I
kk:dated you {D} 	6B2aBO
kk:dated {D} 	6>-BV|
kk:dated {D} amount money	<I^LGG
kk:dated {D} dated	@MGMHf
kk:dated {D} pay	7NINKl
kk:day before {D} 	I_SE;I
kk:day ends {D} 	5BSDBU
kk:day pay {D} 	}?CFE#
kk:day you {D} 	9FBKY[
kk:day {D} 	":).ah
kk:debit before {D} 	;a:I6]
kk:debit by {D} 	M0M<EZ
kk:debit ends {D} 	<3kG@B
kk:debit from {D} 	@@=MHh
kk:debit money {D} 	Lm:GH3
kk:debit new {D} 	>lDID3
kk:debit not {D} 	L8@E9f
kk:debit pay {D} 	JeALK9
kk:debit year {D} money	gIAMH=
kk:debit you {D} 	Xa+?SF
kk:debit {D} 	YdA3#@
kk:deliver by {D} 	=D9BKe
kk:deliver you {D} 	HMFa=X
kk:deliver {D} 	"5D;El
kk:discount {D} 	FG@LaU
kk:dunning {D} 	OS)A'h
kk:ends amount {D} 	aEBKJC
kk:ends by {D} 	77QRWU
kk:ends by {D} renew month	NOdIM;
kk:ends by {D} renew year	NObHN>
kk:ends contract {D} 	?C^]D-
kk:ends dated {D} 	3AlA?=
kk:ends day {D} 	HId]>?
kk:ends from {D} 	8EaLFJ
kk:ends insurance {D} 	LMnNN2
kk:ends period {D} 	bBHAE=
kk:ends year {D} 	8XGAAY
kk:ends you {D} 	hQR32=
kk:ends {D} 	RMa5<B
kk:ends {D} money	u0/KD2
kk:form before {D} 	7GQ<ZT
kk:form by {D} 	8A(@dX
kk:form by {D} if you	SL;_>J
kk:form you {D} 	6IaEXA
kk:form {D} 	@5*9Ol
kk:free by {D} 	)ADSaO
kk:free {D} 	39DBbI
kk:from already {D} 	5=FKaP
kk:from by {D} 	;DLVXR
kk:from money {D} 	>FKN>j
kk:from you {D} 	Zd?A2B
kk:from you {D} money	a^HNK9
kk:from you {D} you	aBGLCE
kk:from {D} 	E<%FSw
kk:from {D} already	OMLNGa
kk:from {D} closed	DKLNHe
kk:from {D} if	KFEK@i
kk:from {D} money	[9@HGL
kk:from {D} new	MH:KIi
kk:from {D} we	GKELEc
kk:from {D} we money	ac@JI2
kk:from {D} you	C89B0{
kk:from {D} you subscri	BEJB>]
kk:from {D} you we	JG1I:v
kk:goeson by {D} 	M;M?*b
kk:goeson closed {D} 	DNINLb
kk:goeson from {D} 	JEfLF<
kk:goeson {D} 	*)=PGo
kk:guarantee by {D} 	.<i3.K
kk:guarantee ends {D} 	IKiMM5
kk:guarantee {D} 	6?XA5O
kk:if already {D} 	a]<H=<
kk:if before {D} 	PA8@OX
kk:if by {D} 	F="H^Z
kk:if debit {D} 	?jEJG6
kk:if lateby {D} 	AEYG?R
kk:if not {D} 	OCQ67^
kk:if renew {D} 	=a6BCb
kk:if renew {D} unless if	IJc@L?
kk:if you {D} 	7SG4<l
kk:if {D} 	D#,2Zh
kk:instalment by {D} 	Z?Y@S4
kk:instalment ends {D} 	mUDJA4
kk:instalment money {D} 	b/BLKI
kk:instalment money {D} money	_KOOO?
kk:instalment owed {D} 	KSAK>X
kk:instalment owed {D} money	eIJNF?
kk:instalment pay {D} 	;]LOMW
kk:instalment you {D} 	6;ZKFW
kk:instalment {D} 	Kh#?6U
kk:instalment {D} money	](HJJN
kk:insurance by {D} 	VFbEG@
kk:insurance cancel {D} 	KLdEK;
kk:insurance dated {D} 	<FGLGb
kk:insurance ends {D} 	>CpA?=
kk:insurance from {D} paid by	KJbNN@
kk:insurance from {D} we you	FFaOOD
kk:insurance leave {D} 	<DZ>;P
kk:insurance period {D} 	HIaDGD
kk:insurance renew {D} 	>8PGIY
kk:insurance starts {D} 	FH/J=r
kk:insurance year {D} 	aFAGIJ
kk:insurance you {D} 	CLaJCC
kk:insurance {D} 	(+a9&W
kk:itself lateby {D} 	:L@<l7
kk:itself renew {D} 	E?7_Da
kk:itself {D} 	Z>GLBQ
kk:lateby by {D} 	[@P;>N
kk:lateby dated {D} 	RFSGj.
kk:lateby day {D} 	S3bB7H
kk:lateby pay {D} 	g/-9=G
kk:lateby pay {D} money	-BJJMs
kk:lateby visit {D} 	3CWCKU
kk:lateby {D} 	N"#GOo
kk:leave after {D} 	<FSDDW
kk:leave by {D} 	;>^LIM
kk:leave we {D} 	G=9A>g
kk:leave you {D} 	f[Q<>2
kk:leave {D} 	%8.]X_
kk:money before {D} 	R5Q<7W
kk:money by {D} 	dJIC.L
kk:money by {D} money by	hKNNM9
kk:money by {D} you insurance	kLI?K9
kk:money can {D} 	aFVJ@A
kk:money ends {D} 	eMVHC/
kk:money from {D} 	VJ8LKP
kk:money if {D} 	4KAHGk
kk:money lateby {D} 	gA;;7F
kk:money month {D} 	3aCJLQ
kk:money not {D} 	WE:>>X
kk:money owed {D} 	v5AK=8
kk:money paid {D} 	";XKLu
kk:money received {D} 	/A?KHy
kk:money starts {D} 	^:IONF
kk:money we {D} 	h9CLG@
kk:money you {D} 	_A5B1S
kk:money {D} 	PGVA9R
kk:money {D} money	5+HKLq
kk:month before {D} 	>JmK:6
kk:month by {D} 	19gV>D
kk:month debit {D} 	[]?FG8
kk:month ends {D} 	V;^EAD
kk:month if {D} 	_?CJFU
kk:month lateby {D} 	Z9T=^7
kk:month leave {D} 	EFdLKA
kk:month money {D} 	28ILMo
kk:month new {D} 	TM7K<a
kk:month you {D} 	YR.FYQ
kk:month {D} 	a(D8EV
kk:month {D} money	BKIOOb
kk:must before {D} 	HG]<DL
kk:must by {D} 	@:aYS>
kk:must ends {D} 	<I7BIj
kk:must not {D} 	DLZ7ZL
kk:must we {D} 	a>7W3N
kk:new amount {D} 	1aAKIY
kk:new before {D} 	OAJ?VP
kk:new bill {D} 	0P6G;e
kk:new by {D} 	M9L6WR
kk:new closed {D} 	HJAN>g
kk:new day {D} 	_99G4T
kk:new debit {D} 	)v1D4<
kk:new deliver {D} 	;G8J7t
kk:new ends {D} 	DKP<4Z
kk:new from {D} 	H@;J?o
kk:new instalment {D} 	QL>JDW
kk:new lateby {D} 	Q7a.QE
kk:new owed {D} 	9CQ@fB
kk:new pay {D} 	I7HML]
kk:new pay {D} money	p7ILJ1
kk:new rent {D} 	=[4K>]
kk:new starts {D} 	FFAK@m
kk:new visit {D} 	7;<EVT
kk:new you {D} 	D==BWZ
kk:new {D} 	73#7ah
kk:new {D} money	o7;I>5
kk:not after {D} 	SAW=7I
kk:not before {D} 	&>[0Hb
kk:not by {D} 	R;6YTP
kk:not by {D} we	WLEJ@R
kk:not cancel {D} 	?H@]DU
kk:not closed {D} 	@GcMAE
kk:not owed {D} 	]D9J=S
kk:not paid {D} 	FH.GGe
kk:not renew {D} 	8ET^GA
kk:not you {D} 	,=P?_Q
kk:not {D} 	I7/G"~
kk:notice dated {D} 	ELDDHi
kk:notice {D} 	YB:3:X
kk:offer by {D} 	AI;B6l
kk:offer ends {D} 	;>+F?x
kk:offer {D} 	EG=JCi
kk:owed amount {D} 	{AFGD)
kk:owed amount {D} money	?kFKI*
kk:owed before {D} 	<DcG3Y
kk:owed by {D} 	RWM;OK
kk:owed by {D} money	S@DJ@S
kk:owed dated {D} 	cO7EGD
kk:owed dated {D} paid money	yOOOM'
kk:owed ends {D} 	Td]KD+
kk:owed from {D} 	Y7JNK^
kk:owed money {D} amount money	4HNNOl
kk:owed not {D} 	KH]@9V
kk:owed paid {D} 	;NKONg
kk:owed pay {D} 	aUMOM=
kk:owed renew {D} 	>>a@>H
kk:owed you {D} 	0aIHRR
kk:owed {D} 	NTG2f;
kk:owed {D} money	7%3D't
kk:owed {D} money month	V<KONT
kk:paid before {D} 	hH<B@<
kk:paid by {D} 	aEYD8F
kk:paid debit {D} 	@O@IJ[
kk:paid money {D} 	/AANMs
kk:paid not {D} 	kNHJJ=
kk:paid owed {D} 	4CILGm
kk:paid pay {D} 	6ELONj
kk:paid subscri {D} money	0I=ILr
kk:paid you {D} 	>Z5JF[
kk:paid {D} 	%6VB?p
kk:paid {D} money	)DJMNw
kk:pay before {D} 	p=1=3B
kk:pay before {D} money	rNMLK.
kk:pay by {D} 	kM<<2K
kk:pay by {D} discount	lJMNN4
kk:pay by {D} you	BIBHAa
kk:pay dated {D} 	J=?JI[
kk:pay dated {D} pay	/NOONq
kk:pay day {D} 	lADKG8
kk:pay debit {D} 	BiGLK2
kk:pay ends {D} 	a7UID?
kk:pay from {D} 	9LANKm
kk:pay lateby {D} 	g>5.Y;
kk:pay money {D} 	Z^?DE<
kk:pay money {D} money	a@NNOC
kk:pay not {D} 	pE::4F
kk:pay owed {D} 	W=3E.U
kk:pay owed {D} money	z@NML*
kk:pay period {D} 	AL=LMo
kk:pay received {D} 	[?IIFK
kk:pay received {D} money	2EONNn
kk:pay we {D} 	mEKKJ5
kk:pay within {D} 	;JJNKg
kk:pay you {D} 	KT:B5a
kk:pay you {D} money	?CLLLg
kk:pay {D} 	VH48*Y
kk:pay {D} money	F"DEEa
kk:period already {D} 	cJ3LJG
kk:period bill {D} 	GMFMJe
kk:period by {D} 	XHQN;N
kk:period ends {D} 	YCaHA?
kk:period owed {D} money	mJNNI3
kk:period starts {D} 	AD=B>o
kk:period you {D} 	FJ3NMs
kk:period {D} 	5F-E<~
kk:period {D} already	ALLMLe
kk:period {D} by	KMJMHc
kk:period {D} money	P;BHKV
kk:permit by {D} 	-FfC_5
kk:permit ends {D} 	?DaG<H
kk:permit you {D} 	3IcF7J
kk:permit {D} 	/3f5"H
kk:please before {D} 	UF]@Z%
kk:please by {D} 	V?@Ra"
kk:please pay {D} 	dMMML>
kk:please pay {D} money	gJONO>
kk:please you {D} 	LF?F@^
kk:premium bill {D} 	>KJMJg
kk:premium by {D} 	T>@7Ea
kk:premium debit {D} 	G[?IFK
kk:premium money {D} 	F/BHKc
kk:premium owed {D} 	N:AK6]
kk:premium period {D} 	8]ZKGD
kk:premium tell {D} 	@LNONc
kk:premium {D} 	D%?=Ki
kk:premium {D} money	l8GHG6
kk:price by {D} 	:8U7Ka
kk:price from {D} 	LIELIb
kk:price money {D} 	57BLNp
kk:price {D} 	K1KC0a
kk:received after {D} 	EG?KIa
kk:received before {D} 	AJ8]8]
kk:received by {D} 	lFLRX+
kk:received by {D} money	FMIIDb
kk:received money {D} 	4FMNMl
kk:received not {D} 	fIEAAE
kk:received {D} 	M<4>1g
kk:received {D} money	8FNMMk
kk:refund by {D} 	aJ>I9R
kk:refund money {D} 	R>:MLX
kk:refund you {D} 	:BCNKl
kk:refund {D} 	6F:I?q
kk:refund {D} money	8JKMGk
kk:renew by {D} 	(8KaIO
kk:renew dated {D} 	5Wc5A?
kk:renew itself {D} 	E6.7>u
kk:renew itself {D} money	B9Z>GZ
kk:renew you {D} 	D;]?YE
kk:renew {D} 	9aU07P
kk:rent by {D} 	C@U1[N
kk:rent ends {D} 	8BOF>a
kk:rent owed {D} 	eC@M[1
kk:rent we {D} 	8a9MEa
kk:rent {D} 	",^:%[
kk:rent {D} money	K@2MGa
kk:send by {D} 	ZB"8^H
kk:send you {D} 	DE>K7l
kk:send {D} 	3;-AHo
kk:starts by {D} 	MFhE3B
kk:starts dated {D} 	<H6LFs
kk:starts ends {D} 	9BhFB<
kk:starts from {D} 	;JaMDP
kk:starts {D} 	'<0Aae
kk:starts {D} ends	HI@H6r
kk:starts {D} week	JJHMGa
kk:subscri before {D} 	8H1DXd
kk:subscri by {D} 	P<VPCI
kk:subscri ends {D} 	7Ba=AK
kk:subscri from {D} 	JLBNLc
kk:subscri renew {D} 	I8BA?i
kk:subscri {D} 	"(=B"}
kk:subscri {D} money	9G3ILu
kk:tell before {D} 	M;CIO^
kk:tell by {D} 	)8KXeC
kk:tell by {D} if you	?N29r>
kk:tell by {D} money	aMJJBI
kk:tell by {D} we not	IO>i:L
kk:tell dated {D} 	@L?IBj
kk:tell lateby {D} 	6HYMUF
kk:tell not {D} 	4G0_TU
kk:tell pay {D} money	tHNMN*
kk:tell we {D} 	U?8>ZO
kk:tell you {D} 	TJBF7b
kk:tell {D} 	E9L/"x
kk:thanks you {D} 	MLELBa
kk:trial by {D} 	AK_F9K
kk:trial owed {D} 	BDYKa1
kk:trial premium {D} 	EGdLK>
kk:trial {D} 	=FHI2r
kk:valid already {D} 	CKiML9
kk:valid by {D} 	>Ce<<M
kk:valid by {D} if renew	NOjGN3
kk:valid from {D} already	NL8LNh
kk:valid you {D} 	BIaI@C
kk:valid {D} 	/8f9+K
kk:valid {D} by	LJ0JIq
kk:visit before {D} 	7La?3T
kk:visit by {D} 	WD<@bB
kk:visit from {D} 	JNCNAj
kk:visit we {D} 	;KAJOa
kk:visit you {D} 	>E7EWU
kk:visit {D} 	6="@Tj
kk:visit {D} money	<IMNGg
kk:want by {D} 	fF1:a"
kk:want {D} 	ZF6:3X
kk:we after {D} 	eG9I7H
kk:we amount {D} you	TXLNL;
kk:we before {D} 	MB:Ug7
kk:we bill {D} 	=HINKj
kk:we by {D} 	];;WRC
kk:we by {D} bill money	9NMGGg
kk:we by {D} please	eNOLGA
kk:we by {D} we can	aOLLQ>
kk:we by {D} you	=K6Bc]
kk:we closed {D} 	@LEMBk
kk:we contract {D} 	@KOGHZ
kk:we ends {D} 	1H6HDp
kk:we from {D} 	+g2E;Q
kk:we lateby {D} 	TVS@(R
kk:we leave {D} 	8H9HGm
kk:we money {D} 	?/cLGU
kk:we must {D} 	HK]K<L
kk:we new {D} 	g:>I<J
kk:we not {D} 	S<T><_
kk:we received {D} 	<HJLGd
kk:we send {D} 	<H_K<P
kk:we starts {D} 	PJDJbB
kk:we tell {D} 	ME8aVG
kk:we visit {D} 	BMIK2o
kk:we year {D} 	:I>O>o
kk:we you {D} 	MYM9WF
kk:we you {D} money	<GHMFl
kk:we {D} 	[3%G0r
kk:we {D} before	@DBHcF
kk:we {D} by	[ICI@P
kk:we {D} closed	DEJM?c
kk:we {D} from	BB?I7k
kk:we {D} money	>EHIDh
kk:we {D} not	IE2G>g
kk:we {D} you	^O4?W?
kk:week by {D} 	RG7AUa
kk:week from {D} 	IKFNEj
kk:week starts {D} 	;GTITO
kk:week {D} money	AMGOKe
kk:within you {D} 	aEKHEH
kk:year before {D} 	C>+UaP
kk:year by {D} 	X8U.WC
kk:year debit {D} money	@COOMe
kk:year ends {D} 	3@aE;V
kk:year from {D} 	8JLKFa
kk:year owed {D} 	aD?KX6
kk:year {D} 	M+96Sg
kk:year {D} money	-FaKFQ
kk:year {D} year	DI7G>k
kk:you after {D} 	Y@cG;I
kk:you already {D} 	:EOHaL
kk:you amount {D} 	6]DNIV
kk:you apply {D} 	;HWP6Y
kk:you before {D} 	G3R8[O
kk:you before {D} pay	aKEI;U
kk:you bill {D} 	8EFJGt
kk:you by {D} 	D<]KGW
kk:you by {D} after	;NeB9N
kk:you by {D} apply	BKfBK9
kk:you by {D} lateby	BN@B3i
kk:you by {D} pay	iK796J
kk:you by {D} pay amount	dLHG@A
kk:you by {D} please	TM=Ga5
kk:you by {D} send	;K5=dX
kk:you by {D} we not	?NN[a2
kk:you by {D} we you	/F6RW^
kk:you by {D} you	7IXP:W
kk:you can {D} 	7C>3Qm
kk:you closed {D} 	TCaW>B
kk:you contract {D} 	9EfX<;
kk:you cut {D} 	;JGMFa
kk:you dated {D} 	UA5I?_
kk:you debit {D} 	bVK<9@
kk:you deliver {D} 	DFbG3R
kk:you ends {D} 	KMj>B6
kk:you form {D} 	VYKH.Q
kk:you from {D} 	ZU0G8Y
kk:you from {D} money	;_LONK
kk:you from {D} you	LM>NIg
kk:you goeson {D} 	=>YE?Q
kk:you if {D} 	6<RIR[
kk:you instalment {D} 	5XmHF:
kk:you insurance {D} 	APUB>R
kk:you lateby {D} 	G77SPa
kk:you leave {D} 	XAWE<F
kk:you money {D} 	fX/E:<
kk:you money {D} money	V,IKLQ
kk:you new {D} 	UO/AYJ
kk:you not {D} 	E:VBOV
kk:you owed {D} 	O>KI(b
kk:you paid {D} 	BH@LHf
kk:you pay {D} 	SC<A:[
kk:you period {D} 	WIgCB8
kk:you permit {D} 	[TqJ?,
kk:you price {D} 	@JXFKP
kk:you received {D} 	@CYJ_A
kk:you refund {D} 	DKCF<i
kk:you renew {D} 	@A0VV^
kk:you rent {D} 	X7XG:I
kk:you send {D} 	<?BHXY
kk:you starts {D} 	=T-FZM
kk:you subscri {D} 	V9e<9A
kk:you tell {D} 	4b0B6a
kk:you visit {D} 	BE2IN^
kk:you we {D} 	X4K7:Z
kk:you week {D} 	ZFYI?E
kk:you year {D} 	)7Q?5e
kk:you {D} 	79F;Qs
kk:you {D} already	NNBNIa
kk:you {D} by	KK<ODf
kk:you {D} from	EE7Gt.
kk:you {D} if you	8GMI9d
kk:you {D} money	;"2=d^
kk:you {D} not you	>HVE=V
kk:you {D} we	7?7D[_
kk:you {D} you	B:<@Dq
km:	IDN@Lw
km:after	@=_TFM
km:after money	NG:KcG
km:after not	TL]c;-
km:after we	BX?:V[
km:after year	EMMX?X
km:after you	ND^;DK
km:already	"HFIE~
km:already paid	0M[HFb
km:already you	>_ZOBA
km:amount	e=:=DS
km:amount money	OPWE>O
km:amount pay	fMKGI<
km:apply	)D_:TT
km:before	P%%F]d
km:before money	@EENFg
km:before you	WBZaX5
km:bill	RG;5Ca
km:bill money	7DLGGk
km:born	DIFL?d
km:by	:E8COr
km:by pay	?LJMEf
km:by we	>I?K>k
km:by you	3EUW=X
km:can	?;GMU_
km:can not	SK^D=G
km:can we	9K8VbE
km:can you	:GL?Ua
km:cancel	52R]#h
km:cancel you	UF5L<_
km:cancel you insurance	aJF@GJ
km:closed	A9">Iw
km:closed we	<D:FZR
km:contract	F@OU3a
km:cut	E;R9?c
km:dated	UD^L0M
km:day	JBN>PV
km:day you	FBhIX5
km:debit	5w5E5T
km:debit money	2d)YAN
km:debit you	=bZ?D<
km:deliver	P?)=,p
km:discount	M?[@2X
km:dunning	V>M9SM
km:ends	-5R<Km
km:ends dated	GN2MHo
km:ends not	DM6a]F
km:ends you	*;r8/E
km:form	G?<6aS
km:free	%=7K,~
km:from	H?RJPS
km:from by	LNFOFa
km:from money	UF;KG[
km:from we	CKeNH;
km:goeson	38XMXQ
km:goeson year	LMjFJ5
km:goeson you	;=VQYF
km:guarantee	EH8A;i
km:if not	8AYeGG
km:if not you	>KTaQF
km:if renew	6AaG@P
km:if renew itself	LHcIK>
km:if renew year	LKC>Lc
km:if tell	>LFFaR
km:if we	4DhT4F
km:if you	]FC=aD
km:if you not	eVVVL'
km:if you owed	[LAJ4O
km:if you want	TKVNW.
km:instalment	YWFC4N
km:insurance	F6aP.S
km:insurance pay	?DIMMb
km:insurance premium	=N]MIW
km:insurance you	@LWLFQ
km:itself	TUP3VF
km:itself renew	IJaFIC
km:lateby	aE=aAL
km:lateby day	V<OaR;
km:lateby trial	CEeH>>
km:lateby you	HISe<6
km:leave	@2>d5d
km:money	cE>B9]
km:money amount pay	DKNNNa
km:money by	aELLJD
km:money closed	lHGJH6
km:money debit	^;6BJN
km:money from	4[FLBX
km:money month	M,LDCb
km:money paid	"DHKK~
km:money pay	gFHLB=
km:money received	1JKNMo
km:money we	GC?MDb
km:money week	9>7HUe
km:money year	UDf?59
km:money you	]]CE;F
km:money you debit	Xa6FAK
km:month	fPH5@O
km:month after	bT]LA5
km:month premium	DKINNe
km:must	&<d0H[
km:new	AOL5Dc
km:not	S,FT=e
km:not bill	:MDSZQ
km:not by	[N@LKL
km:not cancel	MEUTY>
km:not cut	aOLMKD
km:not day	bNWJB9
km:not debit	5CST6a
km:not dunning	SH8>@Z
km:not ends	XNXKX;
km:not goeson	>EbE?O
km:not if	TGOL5S
km:not money	QH2^?N
km:not must	Z;8CeI
km:not new	RIaI?A
km:not notice	?NQMKa
km:not paid	z=7DD-
km:not pay	E@/7Ig
km:not premium	lMKGM=
km:not received	7M:G>r
km:not renew	;Ga:f=
km:not tell	HIOX;W
km:not want	DGLA?_
km:not we	kD4M:S
km:not year	ZN>ITO
km:not you	L+5dSO
km:notice	OEh:A@
km:notice month	HKd<FB
km:owed	^7?97a
km:owed money	U@FKET
km:owed we	FNCNJf
km:paid	4:WC+s
km:paid before	WK:IFX
km:paid by	KIaMMH
km:paid by owed	KJbNN@
km:paid money	eJIMCB
km:pay	i9(92b
km:pay amount	cLHG@E
km:pay dated	EOGMNa
km:pay from	7MAOLl
km:pay from money	FNFPPa
km:pay money	VF=F9T
km:pay not	@LCFBf
km:pay you	UE#STZ
km:period	^=HF5S
km:permit	0ONA2j
km:please	d<D=ZB
km:please not	UHSE5V
km:please we	MK?HFa
km:please you	MG_HW>
km:premium	/EVD5j
km:premium money	.DULLj
km:premium we	EILKKa
km:premium we debit	EILKKa
km:price	B:":Cx
km:price money	4E>LAv
km:received	#2UI(x
km:received you	>LaMIK
km:refund	LFR8QU
km:renew	8Lka1>
km:renew itself year	LOaGNA
km:renew unless	MMRZL=
km:renew year	GJcTDA
km:renew year cancel	NOaKNA
km:renew you	5]_SDC
km:rent	2-OK/w
km:rent money	E;b>=Z
km:send	6;C=c_
km:send you	EJ7@Ue
km:starts	D?W@2a
km:subscri	S4aG,Q
km:tell	.A1YVk
km:tell you	P?XMQF
km:thanks	J:D>1o
km:thanks you	:DNFBm
km:unless	W?Mc<>
km:unless if	EJi?D8
km:unless if you	IJc@L?
km:unless renew	RLG_I9
km:unless you	=JS_4]
km:valid	.=N:1n
km:valid by	II>KJd
km:visit	5==<Ay
km:want	S?EKB]
km:we	MQ9=Pd
km:we before	OAT96[
km:we by	<LWL?a
km:we can	TIB:aP
km:we can you	<M]LBZ
km:we cancel	WKC>a;
km:we cancel you	XLDC[?
km:we closed	WK>G9[
km:we debit	aW0DCG
km:we debit money	X[8GGI
km:we dunning	fG@EZ7
km:we ends	IMCLGb
km:we ends you	KNDMHa
km:we lateby	QKAI@W
km:we leave	]I>^F8
km:we money	Rr%U%6
km:we money you	aT8EFD
km:we must	aGL=9R
km:we must you	6LFGDj
km:we new	T[H><W
km:we not	==S_YH
km:we not you	LJ^]W/
km:we offer	QN[Ja7
km:we owed	]@@IAU
km:we pay	]E7>VI
km:we received	KFMC>b
km:we renew	KL5UIi
km:we send	TIN;QN
km:we tell	<EF?Ff
km:we tell you	JICB6f
km:we within	EE>OUS
km:we year	GDb=8L
km:we you pay	FFaOOD
km:week	;9:O'u
km:within	U::ISW
km:year	E-7Bda
km:year money	6>Wc8K
km:year premium	<J@]B]
km:year renew	IHBA>e
km:you	?HJFLh
km:you after	LE>IDe
km:you already	8ECBCj
km:you apply	5H.?af
km:you before	?DMGWV
km:you bill	ZZeDL2
km:you by	=FRab@
km:you can	PEQ[U8
km:you can not	FMUK@Z
km:you cancel	[Da:7N
km:you contract	T@S^N<
km:you debit	W_Z3O:
km:you ends	GXG[a=
km:you form	BLbGY9
km:you free	>GR[>P
km:you from	^HQD9N
km:you goeson	<HYKC[
km:you if	:GU@aL
km:you insurance	ZDBZ2S
km:you insurance cancel	mKC:H6
km:you insurance renew	>MAh:@
km:you lateby	UGAH:a
km:you leave	>IjLP5
km:you month	.H8TEm
km:you must	PGbD<I
km:you new	>YI:R^
km:you not	1PdQ*Q
km:you not insurance	DLmHK3
km:you not must	0J9JBr
km:you not pay	XIIaGA
km:you not you	6AJ;>j
km:you owed	5^;LF^
km:you owed money	9KLOMh
km:you paid	JGI@UW
km:you pay	WSHF+V
km:you permit	bIEJHE
km:you price	@?a<=Y
km:you received	.AVD?h
km:you refund	HGDKFa
km:you rent	L>2[VQ
km:you send	ZKKM:Q
km:you subscri	[9BGbG
km:you tell	AH[P=Z
km:you visit	IGaIGG
km:you want	NE4GVa
km:you want renew	MNG:aJ
km:you we	F8?aGa
km:you year	%XQU-^
kn:	I;C:G~
kn:after	W:]=DH
kn:after you	:CFF>f
kn:already	F?RHFa
kn:already by	>@=ZE]
kn:already from	MLDMLb
kn:already paid	BL@NMg
kn:already you	@aCLEH
kn:amount	LX.@9g
kn:amount before	aQ[<1A
kn:amount by	l;4;1G
kn:amount debit	8aLMMN
kn:amount from	>H^NKG
kn:amount lateby	XE?<=V
kn:amount money	S8<IH[
kn:amount money by	gMMNN4
kn:amount money owed	nINOM5
kn:amount not	ZFBF?R
kn:amount not by	hHHCF9
kn:amount owed	bW<G6<
kn:amount owed by	N?EJ@X
kn:amount pay	@DdMMR
kn:amount pay before	bNNNL?
kn:amount pay by	nHFNM7
kn:amount pay money	lLPPP4
kn:amount you	PaEKF?
kn:amount you from	>aOOOE
kn:apply	A:DD"y
kn:apply before	UJ=EOQ
kn:apply by	IDT=aH
kn:apply from	HG;MFp
kn:before	I5OMcJ
kn:before by	fHQ@7G
kn:before debit	=^ELGN
kn:before ends	TG>=Ea
kn:before lateby	PG;KVP
kn:before not	?O^GFU
kn:before we	Xa5ZN7
kn:before year	EGbB<L
kn:before you	bP9BLG
kn:bill	6N6FB}
kn:bill by	SB2UVK
kn:bill dated	BGMIHb
kn:bill ends	J84HAg
kn:bill from	IKDOLb
kn:bill money	_3ELLK
kn:bill money ends	SS<MNJ
kn:bill money owed	9FKMJi
kn:bill owed	>BBI6k
kn:bill pay	QgDFE=
kn:bill period	7DIE[W
kn:bill you	OK<INa
kn:born	DE<HA~
kn:born before	JOHNFa
kn:by	U=VQZH
kn:by after	GK2EaU
kn:by already	M5TOES
kn:by amount	c/JGGG
kn:by before	UK=Dg2
kn:by dated	oM^LI-
kn:by day	8M=L]c
kn:by debit	/@DMLt
kn:by ends	WHJC;V
kn:by from	CJ]K:J
kn:by lateby	ICYH;Z
kn:by money by	bJHMKB
kn:by owed	8fJK<E
kn:by pay	N?@HHa
kn:by we	N=]G?R
kn:by we by	ALSC8^
kn:by you	bN6E-L
kn:can	8.<ELn
kn:can after	8HYI<V
kn:can before	QK=YSD
kn:can by	K>POb;
kn:can from	4BK@"p
kn:can lateby month	JLaCK@
kn:can pay	nKALK4
kn:can trial from	KN<NEg
kn:can we	NG>B3j
kn:can we by	lNMI>7
kn:can you	]DIG6Q
kn:can you by	ZEZPM1
kn:cancel	"%]o"V
kn:cancel before	1A@j*H
kn:cancel by	">"}a.
kn:cancel can by	BBGjP3
kn:cancel contract	>IaACN
kn:cancel lateby	OH7f=8
kn:cancel month before	IMe:DD
kn:cancel not by	?K4Ve3
kn:cancel tell by	IM<l9;
kn:cancel we	7DkJB9
kn:cancel you by	PM3eX:
kn:closed	%=FA9~
kn:closed after	[LcLG7
kn:closed already	JMAMIe
kn:closed amount	7IIMJn
kn:closed by	QBG4ZT
kn:closed by already	8K3C:q
kn:closed day	QA7GST
kn:closed from	CH<J;u
kn:closed from already	JL4K>s
kn:confirm	OB3CQa
kn:confirm you	HE?Je@
kn:contract	0;^D3a
kn:contract by	)CKW[P
kn:contract dated	ELKGIb
kn:contract ends	6CZ>AU
kn:contract form	VF5F;e
kn:contract goeson by	IMX;IO
kn:contract rent ends	ILbNK>
kn:contract starts	KI%DEz
kn:contract year ends	KLqML/
kn:contract you ends	ILcML:
kn:cut	J5K?3h
kn:cut by	HHQ?7]
kn:cut you	Y;8EAV
kn:dated	RBDDMg
kn:dated amount	<YEE=b
kn:dated amount owed	?LONKc
kn:dated bill	6@HLJo
kn:dated born	IIDMKl
kn:dated by	ZMXF;D
kn:dated cut	9H[MLR
kn:dated debit	[S?J>F
kn:dated ends	X3hC<2
kn:dated insurance	JLCLKa
kn:dated lateby	ZA[R99
kn:dated lateby pay	_=>BGH
kn:dated not	gMDMB=
kn:dated notice	EMBKJi
kn:dated owed	m=4DT.
kn:dated owed dated	XKIK?L
kn:dated premium	WGCJ;R
kn:dated received	CKJMHd
kn:dated refund	@K@Lh=
kn:dated send	GMEOHe
kn:dated starts	LNFOLa
kn:dated tell	BK<IHl
kn:dated trial	HMFNJb
kn:dated visit	?JAL_J
kn:dated you	'=Va9J
kn:day	Q3PANS
kn:day before	W^ND5F
kn:day by	^AX>M>
kn:day ends	,AQDA]
kn:day from	>J?H6m
kn:day pay	h>BDC>
kn:day we	7ISB4_
kn:day you	3F7I_]
kn:debit	K~08=<
kn:debit before	5^:H4d
kn:debit by	K,Q1NY
kn:debit ends	R0oF?7
kn:debit from	14<JGs
kn:debit leave	6;iF@C
kn:debit money	Ek5DF?
kn:debit new	=oCI@0
kn:debit not	L8@E9f
kn:debit paid by	dMTNL:
kn:debit pay	EdAKK?
kn:debit period	GJ;KLg
kn:debit year	aY<JF@
kn:debit you	Lh(<a>
kn:deliver	6-<9?w
kn:deliver by	8CJ?Dh
kn:deliver owed	:GKMAi
kn:deliver you	DJ=Z^C
kn:discount	:R9HMe
kn:discount by	9IEGDh
kn:dunning	LG:>De
kn:dunning by	TG_>EH
kn:dunning tell	:LZMHR
kn:ends	RCq:4E
kn:ends amount	m8>IH9
kn:ends by	/;RMYX
kn:ends contract	?C^]D-
kn:ends dated	/AqA?9
kn:ends day	QDb[=<
kn:ends from	8E^KEM
kn:ends insurance	LMnNN2
kn:ends period	bBHAE=
kn:ends year	9WR@BN
kn:ends you	aKU30E
kn:form	W=71Ae
kn:form before	2E[9WN
kn:form by	7@'ZjJ
kn:form dated	DL?LEg
kn:form ends	aI@JHT
kn:form money by	qIDH/:
kn:form you	6IcDV@
kn:free	%2aAa?
kn:free by	J?BS[J
kn:free cancel by	BG:3aN
kn:free you by	aJNB4K
kn:from	5F?D6~
kn:from already	2=TH_H
kn:from by	;BIZNV
kn:from ends	9J]IJL
kn:from money	:WIM>_
kn:from we	e>C@;J
kn:from you	ab8A+C
kn:from you by	^A[XV'
kn:from you debit	dA8KJM
kn:goeson	,POCG[
kn:goeson by	L>d-,T
kn:goeson closed	DNINLb
kn:goeson ends	@@NGDY
kn:goeson from	B@eJE?
kn:guarantee	,9j60A
kn:guarantee by	*<q2-C
kn:guarantee by already	@LDBCa
kn:guarantee ends	FJjMK8
kn:guarantee you	?DTJBS
kn:if	HHI0RZ
kn:if already	aZ3A9S
kn:if before	P?5>MZ
kn:if by	Z<%PRR
kn:if debit	=hDJG<
kn:if debit you	P^HJI8
kn:if lateby	C@g?=G
kn:if not	HA^D+Z
kn:if not by	HFS_1S
kn:if pay by	fLIKH=
kn:if renew	9U?6>g
kn:if tell by	?H65[^
kn:if we	LBBI6d
kn:if we by	lCKOL5
kn:if you	4YC4Ch
kn:if you before	3IN=/p
kn:if you by	&D"]Vf
kn:instalment	Y^;?6O
kn:instalment by	Y?U?R:
kn:instalment ends	cSAI=E
kn:instalment from	?DHMLb
kn:instalment money	b,AKKK
kn:instalment money by	mMNON4
kn:instalment money month	DIKMNa
kn:instalment money owed	nFNON7
kn:instalment owed	PN?J9V
kn:instalment pay	;]LOMW
kn:instalment premium tell	@LNONc
kn:instalment received	=MLNNd
kn:instalment you	3:[KFX
kn:insurance	%S]:)a
kn:insurance by	KBn?N5
kn:insurance cancel	:JbUG:
kn:insurance dated	;F?JDj
kn:insurance ends	6CfB=J
kn:insurance ends by	FLoKH1
kn:insurance from	=@YHGQ
kn:insurance leave	8Da>;O
kn:insurance owed renew	IIALKb
kn:insurance paid	@K>MJh
kn:insurance period	GJgDG=
kn:insurance renew	43<AHo
kn:insurance renew itself	IK8EMk
kn:insurance starts	AH)G<t
kn:insurance year	aFQGGB
kn:insurance you	>KfIA@
kn:insurance you ends	AKmNL7
kn:itself	M]5%+b
kn:itself lateby	?K?;k7
kn:itself renew	B61^@f
kn:lateby	[-?ZMO
kn:lateby by	c=]3A>
kn:lateby dated	RFSGj.
kn:lateby dated not	fMDMB>
kn:lateby dated pay	gGINJ:
kn:lateby day	O2aK3I
kn:lateby day pay	h>BDC>
kn:lateby day we	:JWD7[
kn:lateby day you	6GBJbL
kn:lateby debit	8P>@>a
kn:lateby month	9CZS>Y
kn:lateby pay	S,-9>]
kn:lateby pay by	kKGMM5
kn:lateby pay received	:JLLLh
kn:lateby visit	3CWCKU
kn:lateby we	<G?I@k
kn:lateby you	@GQL?X
kn:leave	&%pN;P
kn:leave after	<FSDDW
kn:leave by	7SWYFK
kn:leave from	BJ4HCr
kn:leave starts	HJCKFc
kn:leave we	D<5>:m
kn:leave you	heJ7:*
kn:money	L[AC?a
kn:money after	LbDNMA
kn:money before	Y3N95S
kn:money by	uEMA.?
kn:money by lateby	@LLJNb
kn:money can	aFVJ@A
kn:money debit	?UQDEQ
kn:money debit you	IhNNM8
kn:money ends	hGSGB6
kn:money ends you	FhBOM<
kn:money from	MA3HGf
kn:money from you	MT?KKQ
kn:money if	4KAHGk
kn:money if by	eMPNG?
kn:money lateby	nA:65?
kn:money leave you	3XFLNU
kn:money month	3aCJLQ
kn:money month by	J;8JKf
kn:money month lateby	a7>MLO
kn:money month starts	[^JNO:
kn:money must by	VIDY6F
kn:money not	WD:=>Y
kn:money not by	lIC;F;
kn:money owed	a3BK<T
kn:money owed by	eAAKAD
kn:money paid	3;WJKh
kn:money paid by	@K?MMe
kn:money pay	PJDI<V
kn:money pay by	:<FJGk
kn:money pay you	9INOOf
kn:money please by	iKJH>@
kn:money received	.A?KHz
kn:money starts	k;ION8
kn:money tell	?_DKKP
kn:money we	cG=JEC
kn:money we by	U@P@PL
kn:money you	f8/B1Q
kn:money you before	lEFH:<
kn:money you by	"<MA2~
kn:money you debit	0d.EHS
kn:money you pay	E6INNd
kn:money you tell	3_HKL[
kn:month	OQQD8V
kn:month before	7IqJ93
kn:month by	D9bS7F
kn:month debit	Ya>FG6
kn:month ends	T;cC>A
kn:month from	RE5GBk
kn:month if	^?KIDN
kn:month if lateby	LMaMMB
kn:month lateby	S6U=]G
kn:month leave	EFdLKA
kn:month money	,H@KKo
kn:month new	TM7K<a
kn:month pay	I?EIF_
kn:month starts	WYHC<O
kn:month you	TR<FYO
kn:must	j2P/"Q
kn:must before	KF^2=O
kn:must by	N;TaY4
kn:must ends	5G6<En
kn:must lateby	]=>Q]'
kn:must money by	qLEIE2
kn:must not	2aU1WV
kn:must paid by	ZK>MDL
kn:must paid not	fOKMK@
kn:must received by	TMFD_9
kn:must tell by	7LOUPN
kn:must we	L8-V.a
kn:must we lateby	aM@[A<
kn:must you by	DIPW*Z
kn:must you lateby	AMCL1f
kn:new	FK%7__
kn:new amount	1aAKIY
kn:new before	J@R8QR
kn:new bill	/R5G;d
kn:new bill dated	WCbIE:
kn:new by	@3]0TM
kn:new closed	HJAN>g
kn:new day	[W4G3R
kn:new debit	Nm,C44
kn:new deliver	;G8J7t
kn:new ends	NKM:3X
kn:new from	G?:J>r
kn:new if by	SL:J=_
kn:new instalment	PR=IDS
kn:new lateby	Q7a.QE
kn:new owed	6HP@cG
kn:new pay	c)CJEG
kn:new pay money	b+ELGN
kn:new price	Bb<LIK
kn:new rent	=[4K>]
kn:new starts	DE8K>u
kn:new visit	7:8DWT
kn:new you	;<8ZYQ
kn:new you by	aM<IFH
kn:not	G6FE=u
kn:not after	QAY<6J
kn:not before	I=QTKP
kn:not by	b=F]E@
kn:not cancel	9FMaCG
kn:not cancel by	=KBi?:
kn:not closed	@GcMAE
kn:not dated	]H<G?L
kn:not from	;[ZB;K
kn:not from you	LMEN=k
kn:not lateby	WL:e>5
kn:not owed	XC8I<Y
kn:not paid	CGNFEa
kn:not paid by	uK*C@8
kn:not pay	l<>HH7
kn:not pay before	1G8@@t
kn:not pay by	TIY:>N
kn:not received by	ZJF?:[
kn:not renew	8ET^GA
kn:not we	X[XBE;
kn:not we by	OK5UaH
kn:not you	B7=1aZ
kn:not you by	FJ-_aA
kn:notice	L=B5Va
kn:notice by	>J8t0/
kn:notice dated	DKDCGk
kn:offer	58<B;w
kn:offer by	3D78We
kn:offer ends	:<:D:m
kn:offer valid by	DJ.CEq
kn:owed	RM?=bI
kn:owed after	NKGE?X
kn:owed amount	Xc>DA-
kn:owed before	9CaD1]
kn:owed dated	dN6FHD
kn:owed dated amount	~HLMJ"
kn:owed ends	MaSF?B
kn:owed from	V6EMFd
kn:owed lateby	?>DLGi
kn:owed money	J8HJC_
kn:owed money by	oMMOK2
kn:owed money owed	Q=CMD]
kn:owed not	KH]@9V
kn:owed paid	;NKONg
kn:owed refund	?HKMFc
kn:owed renew	>>a@>H
kn:owed we	=Y^MZ=
kn:owed you by	7JDL=n
kn:paid	0/TD@x
kn:paid after	XJ:FFQ
kn:paid before	lF:?>9
kn:paid by	eCR=3I
kn:paid by debit	3BDMLp
kn:paid debit	<O@IH]
kn:paid money	*A?NLx
kn:paid not	kNHJJ=
kn:paid owed	4CILGm
kn:paid pay	6ELONj
kn:paid subscri	WH6FKX
kn:paid you	9Y/JCa
kn:paid you by	:L[KDa
kn:paid you owed	ANMNNa
kn:pay	bQ+=2Z
kn:pay after	BJJNMa
kn:pay already	a]GMC.
kn:pay amount	U@FHER
kn:pay before	d=.8)U
kn:pay by	nI>>0N
kn:pay by dated	iOOON7
kn:pay dated	C<>HHc
kn:pay day	lADKG8
kn:pay debit	@lFKI0
kn:pay ends	]7TIDD
kn:pay from	2K?MGv
kn:pay instalment money	vJMOO+
kn:pay lateby	b>3BQF
kn:pay money before	YJD?IN
kn:pay money by	aaGGI8
kn:pay money lateby	iMNIN:
kn:pay money owed	aHOPNC
kn:pay must by	nDCEE2
kn:pay not	eD873O
kn:pay not by	aI@@CI
kn:pay owed	[B5E0Q
kn:pay owed dated	N8ILEW
kn:pay period	?L=LLp
kn:pay please by	lLA;4E
kn:pay received	J=JIHa
kn:pay starts	7^HN<U
kn:pay we	u=DJG/
kn:pay we by	aBB@5L
kn:pay within	;JJNKg
kn:pay you	QM9?5]
kn:pay you by	ZB-5"_
kn:pay you money	l;KNN7
kn:pay you not	ML>GC]
kn:period	?CMN?j
kn:period already	aH1KIK
kn:period bill	GMEMJf
kn:period by	[?PM:N
kn:period ends	TCaG@A
kn:period from	9I]KIK
kn:period if	C>bFDD
kn:period insurance from	CCiLK<
kn:period money	C<CLMc
kn:period owed	Q>IMGW
kn:period pay	>>GLLf
kn:period starts	>C;B>p
kn:period you	FJ3NMs
kn:permit	37VEFZ
kn:permit by	/E[>b?
kn:permit ends	4BQE6[
kn:permit ends dated	MNbMO>
kn:permit owed by	8GpG08
kn:permit valid	DKaKED
kn:permit valid by	FL~LG"
kn:permit you	1GiE4C
kn:please	J=2@]R
kn:please before	[CUOW2
kn:please by	Q?FTf"
kn:please lateby	aMGD@F
kn:please money by	rKEMC0
kn:please not	BN]CX5
kn:please pay	lIMML8
kn:please pay before	vIFJB+
kn:please pay by	~GKJC-
kn:please pay you	eILNA>
kn:please send by	UNHK_1
kn:please tell by	RI5GF[
kn:please we by	VKa;D)
kn:please you	U86@FW
kn:please you before	aL;I_2
kn:please you by	KL->n9
kn:premium	cE:58S
kn:premium bill	>KJMJg
kn:premium by	Y=94Aa
kn:premium debit	G[?IFK
kn:premium ends	IJEONa
kn:premium from	GEBHCk
kn:premium money	O">FJe
kn:premium money debit	<QAKM[
kn:premium money ends	a@?NNH
kn:premium money owed	nHFON1
kn:premium money paid	0EGNOs
kn:premium owed	M98H3a
kn:premium paid	=GCMNg
kn:premium paid by	kNELF4
kn:premium period by	aLHNMB
kn:premium tell	@LNONc
kn:premium you	bV=KD?
kn:price	<LJ38g
kn:price by	48P7Ib
kn:price by already	JM8KDi
kn:price from	KHDLIb
kn:price money	36BLNq
kn:price owed	a=CNBJ
kn:received	,?E<@}
kn:received after	PB:HEU
kn:received before	QI0[6T
kn:received by	eB@PNA
kn:received money	4FMNMl
kn:received not	fIEAAE
kn:received thanks	6NMNKj
kn:received you by	pH@>57
kn:received you money	0CKNLq
kn:received you pay	6DIMKj
kn:received you tell	LJAHFe
kn:refund	"=*BSs
kn:refund amount	9KKLCh
kn:refund by	[J=I9T
kn:refund money	M:aLLQ
kn:refund you	2A@NKq
kn:renew	;YDK*f
kn:renew before	4Jg5HF
kn:renew by	>8PbAH
kn:renew dated	5Wc5A?
kn:renew from	JE3HDq
kn:renew itself	<+5.;z
kn:renew you	@:Y<XK
kn:rent	9GV6:c
kn:rent by	A@_/YI
kn:rent contract	LNANKc
kn:rent ends	5AQE=[
kn:rent from	:GBMIl
kn:rent leave	@IaIEG
kn:rent month starts	7HSLIV
kn:rent owed	e@<KS<
kn:rent starts	@HAE?i
kn:rent starts dated	GNBOLc
kn:rent we	8a9MEa
kn:rent year from	AO9OLm
kn:rent you	dCOHEA
kn:rent you ends	JNbOOA
kn:send	64,5Mw
kn:send before	<BHR[P
kn:send by	TB2Ei;
kn:send form by	)H6WN]
kn:send money by	]BDJ0L
kn:send owed	:?BL[V
kn:send we by	KL:Va-
kn:send you	AE<J4q
kn:send you by	,HG=q=
kn:starts	;?"@ax
kn:starts by	LBgE2E
kn:starts dated	8HOKAa
kn:starts ends	6BkEB9
kn:starts from	9I]F?K
kn:starts you	FL9MAj
kn:subscri	.EYGA_
kn:subscri before	8H1DXd
kn:subscri by	J9XTIG
kn:subscri dated	@L9FHk
kn:subscri ends	.>a:?M
kn:subscri from	IJ=LJg
kn:subscri goeson by	KNmEK1
kn:subscri if renew	H@Y?HU
kn:subscri not	;KQa@C
kn:subscri renew	>Z98<a
kn:subscri year	<BZDAP
kn:subscri year ends	MMiMM7
kn:tell	HWP/7c
kn:tell already	DHAMCa
kn:tell before	H:EYJU
kn:tell before we	?MBaT?
kn:tell by	+;Ca_J
kn:tell dated	?L>IAl
kn:tell ends	]IZJE:
kn:tell from	CJ[J@N
kn:tell lateby	-GT^N?
kn:tell not	-GKbJP
kn:tell pay	tHNMN*
kn:tell we	U?8>ZO
kn:tell we before	5K7Oj3
kn:tell we by	"EJpRA
kn:tell we lateby	9KUZN7
kn:tell you	[BLB=U
kn:tell you after	<NBKFf
kn:tell you before	?KX;e6
kn:tell you by	2H*R^W
kn:thanks	.IBJBx
kn:thanks you	KLEKBc
kn:thanks you money	sDMOO-
kn:trial	*<;AIu
kn:trial by	<JaDLK
kn:trial from	KN<NEg
kn:trial owed	ADXKa2
kn:trial premium	EGdLK>
kn:valid	%8c8+W
kn:valid already	BKhML;
kn:valid by	:Ch:7N
kn:valid by already	MEK;6a
kn:valid from	CB@HDj
kn:valid from already	JJhGC:
kn:valid you	BIaI@C
kn:visit	47"=^o
kn:visit before	5K^<BR
kn:visit by	WCJ9YF
kn:visit from	GM@M?e
kn:visit we	;JAJJd
kn:visit year	FJ;IN]
kn:visit you	N??BRU
kn:want	[<'49]
kn:want before	;J0IXa
kn:want by	WADLd1
kn:want tell by	6KUMSR
kn:we	aQ1=7g
kn:we after	dDDF2L
kn:we amount	ZaCGF6
kn:we amount before	?WGHGb
kn:we before	GA:MiE
kn:we bill	8GGMJq
kn:we by	L<=Z[J
kn:we by owed	EiMMB2
kn:we can by	jKCYD<
kn:we closed	?JBL>o
kn:we contract	@KOGHZ
kn:we debit	^aBFI7
kn:we ends	.G7GCp
kn:we from	-h.E:Y
kn:we from you	i2JMMA
kn:we leave	6GDHCg
kn:we money by	eHDICC
kn:we money you	2?KLMk
kn:we must	HK]K<L
kn:we must by	hI5TL-
kn:we new	d9=H7Q
kn:we not	N<R:Da
kn:we owed	FFCJ=n
kn:we pay	2>BK@r
kn:we pay before	bNNKK?
kn:we pay you	3AKMKq
kn:we received	1]EIDS
kn:we rent	8HaLBO
kn:we send	MGaG;N
kn:we send by	9IDI1q
kn:we starts	=GCJaU
kn:we tell	M@IQJY
kn:we tell before	EIUYM:
kn:we tell by	9FSORQ
kn:we tell you	@MBLHg
kn:we visit	aA@GRF
kn:we year	aEbK8A
kn:we you	AQG<VW
kn:we you before	2J+__L
kn:we you by	]@V)r"
kn:we you debit	a<;MJI
kn:we you from	ILBNGc
kn:we you lateby	=G>[CY
kn:we you tell	KL?LJa
kn:week	W8I9UQ
kn:week before	^Lf<96
kn:week by	QG7AU]
kn:week from	CJDMCk
kn:week starts	:FRHRR
kn:within	N8AU;W
kn:within by	JG@F]P
kn:within week by	ZK@F6R
kn:within you	aEIHEJ
kn:year	C>P4Ai
kn:year before	>='RbS
kn:year before debit	DKNNNa
kn:year by	W7WEPC
kn:year debit	9aINIO
kn:year ends	AAbE=N
kn:year from	/G@IBq
kn:year from already	LNhLE9
kn:year goeson by	LNaLL=
kn:year insurance	LW7MJg
kn:year money	bP7KHB
kn:year owed	eC=HW1
kn:year we	9a:GDV
kn:year you by	KIVR/Z
kn:you	NGH<Qe
kn:you after	N>fD:L
kn:you already	5<FFVZ
kn:you amount	*Z>MHc
kn:you amount by	hFGGE=
kn:you apply	6FYL0[
kn:you apply by	OL]F]<
kn:you before	O3D;fJ
kn:you bill	HU@IE^
kn:you bill by	PI9Za<
kn:you bill you	X@JKYJ
kn:you by	H=VSTM
kn:you by already	9Hy;1.
kn:you can	7C>3Qm
kn:you can by	:Fe+LM
kn:you can from	CMDJ4r
kn:you can pay	jLALL8
kn:you cancel	4@4[8e
kn:you cancel by	CJ7aKU
kn:you closed	RDQV;O
kn:you contract	6CiS8=
kn:you contract by	=J,g8e
kn:you contract ends	9ESCEW
kn:you contract starts	MK+HJt
kn:you cut	,AHHSa
kn:you dated	a>-D2_
kn:you day	?HUDLa
kn:you debit by	T6:D1b
kn:you debit ends	B;THCW
kn:you deliver	DEaF0U
kn:you ends	CIk=G:
kn:you ends by	cKLCGG
kn:you form	OWCF)^
kn:you form by	;KBA9l
kn:you from	UZ2D5_
kn:you goeson	98Z@:S
kn:you goeson by	5JpE4?
kn:you guarantee by	GM@LJe
kn:you if	/:JFKh
kn:you if by	7KTH@d
kn:you if you	;BAIdQ
kn:you instalment	JOiC?@
kn:you instalment money	7BKOOk
kn:you instalment owed	nIJNF4
kn:you insurance	8LT?>W
kn:you insurance by	GIWH?Q
kn:you insurance cancel	>KfKL@
kn:you insurance ends	=FqCA;
kn:you insurance leave	EEYA>P
kn:you insurance renew	<<ADJf
kn:you lateby	B7CT>g
kn:you lateby by	jAdA:)
kn:you lateby day	;AnI?6
kn:you leave	R=f;3>
kn:you money	b[+E;@
kn:you money by	7>XB;j
kn:you money ends	Q>_LL>
kn:you money from	=>?OMl
kn:you money lateby	bMKKK>
kn:you money owed	<KHNKf
kn:you money pay	4JLOMm
kn:you money you	W@BKDS
kn:you must by	DIZ4d/
kn:you must not	9bZA?B
kn:you new	PY*AUL
kn:you new bill	<AKOJh
kn:you new by	>INI[M
kn:you new owed	;c?OUB
kn:you new visit	LMJOa?
kn:you not	G7UGYO
kn:you not before	;JbZ3C
kn:you not by	<HODUX
kn:you not you	<@U?:V
kn:you owed	E3QH%l
kn:you owed by	WEEDi&
kn:you owed money	2DMNOo
kn:you paid	2F9KGu
kn:you paid by	/AdKB_
kn:you paid money	>NMPOd
kn:you pay	TO3>9Z
kn:you pay before	NG;D7Y
kn:you pay by	w>dA6#
kn:you pay lateby	gHE@;A
kn:you pay money	D5CMLe
kn:you period	JG]b48
kn:you permit	ROHW6W
kn:you permit by	?HaEe*
kn:you permit ends	EIjKC:
kn:you please by	VGBQY5
kn:you premium	f@AHH?
kn:you premium by	nLGD94
kn:you premium money	E:ELLc
kn:you premium period	Va^MJ8
kn:you price	>HZEIM
kn:you price by	ZKHK=Q
kn:you received	<BYI^D
kn:you received by	KK6BQ]
kn:you refund	CKAF;i
kn:you renew	89JMRa
kn:you renew by	AKSJ5a
kn:you rent	a/PCQJ
kn:you rent by	SK_E5G
kn:you rent ends	?IPKHU
kn:you send	:?6AUb
kn:you send by	ZJ5Cc=
kn:you send owed	9AEMWa
kn:you starts	:T*FYQ
kn:you subscri	N4^34O
kn:you subscri ends	<G[DEN
kn:you subscri renew	Bc4@HS
kn:you tell	%^C;U^
kn:you tell before	JM=Gh5
kn:you tell by	IF>aXA
kn:you trial ends	FGiMI9
kn:you valid by	EJjD6A
kn:you visit	E=%D]V
kn:you visit by	?MaEIQ
kn:you visit you	bICKJH
kn:you we	P.L54c
kn:you we by	ABP7]N
kn:you we from	JDBNEh
kn:you we you	>B6IU]
kn:you week	VERE8M
kn:you year	G5a?1W
kn:you year by	:KRI?a
kn:you year ends	GGvK@,
kp:after	ICR?]O
kp:already	@MOKA^
kp:amount	a_9?HO
kp:apply	W@/FOb
kp:bill	xC0@8U
kp:born	)<HA_]
kp:by	PNQ@OS
kp:can	Z:GCRP
kp:cancel	%PG?@x
kp:closed	I58?a_
kp:confirm	"4AC5~
kp:cut	aY48IV
kp:dated	h>GAIJ
kp:day	B>T3^Z
kp:debit	YiNWA4
kp:deliver	RE[@>O
kp:discount	?6FFLi
kp:ends	QN]LQ@
kp:form	?SBIfF
kp:free	7I/UQl
kp:from	>HdDSL
kp:goeson	/kKpM9
kp:guarantee	"5z7EA
kp:if	@LESaK
kp:instalment	n_MCE.
kp:insurance	DYkL7D
kp:itself	5kAk?@
kp:lateby	TKR<VK
kp:leave	2aLrGD
kp:money	kX;J5P
kp:month	?[VVFF
kp:must	C>U9aQ
kp:new	0]=WeM
kp:offer	)IOCEr
kp:owed	jb2:P@
kp:paid	NEV9PT
kp:pay	p]76QB
kp:period	VXROG@
kp:permit	3@uIS>
kp:premium	eh@P08
kp:price	HQNa;P
kp:received	DBLH?j
kp:refund	1;@9F~
kp:renew	7DQ~>;
kp:rent	QBfLKA
kp:starts	ABp@[6
kp:subscri	MN?hSF
kp:tell	8IELbY
kp:thanks	4O@A^c
kp:trial	=Rh]J5
kp:unless	I3_8YK
kp:valid	-@~I1/
kp:visit	E4Q9lH
kp:want	7KWfNA
kp:week	:YM8cN
kp:within	-MZ?[S
kp:year	7a_VEH
last	FDf<@f
n:!	NCLG4a
n:%	F9Y@?[
n:.	MYL@:Y
n:;	NK=:Qa
n:?	JZ;Y=H
n:a	U9QI<^
n:aan	Q?<A,p
n:aankomst	AC7IdA
n:ab	?N?>Eg
n:abbuchung	ab1@>+
n:abc	:FaJCJ
n:abgeholt	CJ9MDn
n:abgelesen	=HCLHl
n:ablauf	M=oB36
n:ablesung	B>=K;l
n:abo	HJe2@T
n:abonada	BHDNMe
n:abonado	8EDJJk
n:abonnement	5=CU7g
n:abono	(8RC=t
n:about	7<NGLa
n:above	NN;MHd
n:abre	<G7E;o
n:abrechnung	<K@LIl
n:abrechnungszeitraum	>J8IDq
n:abschnitt	8K8F^Z
n:abzug	fFDHE<
n:acaba	U;s@3&
n:accept	]C8Be6
n:acces	<HjB=<
n:accident	=GFLFh
n:acconto	3@KKLo
n:account	P^7M<U
n:accredito	?9BK@n
n:acompte	<FLNMf
n:active	?H^FBH
n:activity	CL?KIh
n:actual	=G[E;W
n:addebitata	?XCK>V
n:addebito	3k7C>>
n:added	.?8J?x
n:addres	@I1HJl
n:adeyemi	5jAHE9
n:admission	;K>E:l
n:admit	8DZJ<O
n:admitt	AK<MCl
n:adult	DFaH:H
n:advance	SB>KEW
n:af	+bi;M2
n:afgesloten	[I5FAX
n:afschrijv	?hEJH;
n:after	T>Z9?O
n:again	P?EAVX
n:against	VH]LH@
n:agent	MF:BSa
n:agm	LC4A,j
n:agre	NBWA;T
n:agreement	AFE=Pd
n:ahead	aC8HSG
n:aid	=C]FVC
n:all	YVM;CN
n:alla	O<dFQ9
n:alle	=CPEUS
n:allgemeinen	HL@GCc
n:allow	NCQE7S
n:almansa	aHLLKA
n:als	_FXV69
n:also	nOC^;'
n:alta	<B@KGj
n:alter	@HKMKa
n:amount	b0BGAO
n:an	HIL=OZ
n:ancora	>KaA[=
n:and	PDaAGL
n:angebot	GL?IHd
n:anmeldung	9G1@mF
n:anno	?DAFY^
n:annual	G>6=Rc
n:annuelle	>5NC:a
n:annulée	BLCGIe
n:another	J?Q>3a
n:anreise	:C:JeB
n:ans	?LcH<I
n:answer	4K?27r
n:ante	f/DTa0
n:anterior	?CDKFh
n:antrag	BH8F[V
n:anual	1?fC:F
n:any	X;>LMU
n:anyone	?MHLF_
n:apertura	BL?HXW
n:app	KB-UaA
n:appeal	/I<>aZ
n:appear	9LDK7o
n:appli	@E]IIO
n:application	2G2E[_
n:apply	9J8K9u
n:appointment	4BME[M
n:approv	4CPCU]
n:apr	bD@E9C
n:apre	HA;>9m
n:aprè	>>iR4<
n:are	l9F;BK
n:area	LMIOGa
n:arequipa	@F?LDj
n:around	99KE-s
n:arrear	GCDH;_
n:arriv	GA/B/z
n:arriva	TDaG>K
n:arrival	3<.DfC
n:arrive	A6R<@a
n:arrivée	AE7IbC
n:as	,NUEDc
n:ascensor	bGGJGC
n:asked	SG4F5a
n:assessment	JH9HLa
n:at	L>A@Bo
n:attend	VKDI:Z
n:attiva	JJcIEG
n:au	K<YI@Y
n:auction	2J>L<v
n:auf	:8a8;N
n:aufnahme	LMDOLa
n:aura	Ca@JWD
n:aus	-?UGHg
n:ausgabe	@:9LDm
n:ausgeführt	AJ>MGj
n:ausgestellt	CH>J>o
n:australia	CMML=d
n:auszahlung	*;<H;x
n:auto	Q^DaB:
n:automatically	[8C:Fa
n:autopay	3m?FE8
n:aux	@TXD@L
n:available	7BSB>]
n:avant	R1L]U@
n:avec	@GUIBV
n:avenue	JOKODc
n:avez	[GKI]/
n:avis	=:EEAk
n:avviso	@G@FAi
n:award	ZCID1U
n:away	K6L<G^
n:año	KKbCND
n:b	C4a=JP
n:baby	FD;H.l
n:back	D=?=[Y
n:bail	BGgEF>
n:baja	6AYa.H
n:balance	MJJH>]
n:banco	Tf9D>>
n:bancomat	AIKNMa
n:bank	Nn%BJI
n:bar	3G@J?t
n:bath	>L]MAR
n:be	JOY>AX
n:bedingungen	KK8GHh
n:bedrag	aC6=6T
n:before	E:T>WV
n:befristet	=FW?6S
n:began	6E-G?z
n:begin	?@"DTj
n:beginn	I5/BOa
n:beginnt	EJ:L@l
n:begint	DA>GdE
n:begleichen	lFIEJ4
n:behandel	GGFMGc
n:behandlung	9K@MIp
n:bei	cFU6HB
n:beim	Q[>F:[
n:being	L>YJ7T
n:beitrag	/_AH>b
n:beitragsrechnung	<CEIGg
n:bellinzona	TI:JC[
n:below	Fa?IUM
n:benefit	O@]IEI
n:bereit	@ENFAa
n:bescheid	DG=I?l
n:besteld	AFCMDk
n:bestellt	FC=I;d
n:betaal	lHG@;7
n:betaald	Q=M@=V
n:betaaldatum	JW>@CR
n:betaaltermijn	cCCLMD
n:betal	?f-A?G
n:betalen	U:<?:T
n:betrag	Ub:;;:
n:betriebsferien	FL<JCf
n:between	5G?JLl
n:beurt	?=>IaK
n:beyond	=LgIE?
n:bezahlt	2BMGFk
n:bien	XA;IDV
n:bij	QORYJ@
n:bijdrage	dA?JGA
n:bike	XG@K;X
n:bill	M=HE;f
n:bin	@EIL]M
n:birth	JMGNKf
n:bis	K9UTTK
n:biscuit	;FNLGi
n:bisher	LM8KIj
n:bitte	f?GUQ"
n:bleibt	>ILD3e
n:blijft	BD,F=q
n:bloccato	AG9HCo
n:block	BL7K_P
n:blood	=C=DZQ
n:board	,B6Faa
n:boiler	M<RCUM
n:bond	CBYF;T
n:bonifico	M6<@=^
n:book	>?V?Eb
n:booster	8@7JgN
n:born	CHAIEp
n:both	^J<IMR
n:bought	8=3F:y
n:box	F6T<*f
n:boxe	;EAI]Q
n:branch	FI;G_Q
n:brandt	HMINFb
n:break	KGJ>eE
n:brest	JKBMFc
n:brief	IF9=Ya
n:bring	QF;BIV
n:brought	9FHKaW
n:buchen	OnADE)
n:budget	DLIOJe
n:build	@K=MHh
n:bulletin	AK?M<g
n:bureau	JLLMGb
n:burgo	EM<<Fg
n:busines	[CSC:K
n:but	_KaC9;
n:by	[EAIcG
n:c	IBB<R^
n:caduca	16m@9E
n:caducidad	;=wHE&
n:caja	?C=J?l
n:calendar	bH9K[<
n:call	M5EJSW
n:calle	HGFJBf
n:came	MD8I<h
n:camp	1C5BgE
n:can	I>/=_a
n:can't	9IiJ9H
n:canada	I?[:6S
n:cancel	2B"sRG
n:cancele	FN@cGC
n:cancell	(7BaGa
n:cancellation	:E9MZS
n:canone	Q^7F8N
n:car	D@]C7S
n:card	GEZ;KU
n:care	BE^E7S
n:carga	=a=IDN
n:cargo	QZ8B:K
n:carnaval	KLINDb
n:carnevale	GJ=JVU
n:carol	CMGG?e
n:carri	5=HC9b
n:carta	<pV>=+
n:carte	>[.F@g
n:casa	8J>=^a
n:case	MEEeLE
n:cash	aB>F6S
n:cashier	CMEM<k
n:ce	WC_?6F
n:ceas	AFmHC5
n:cease	<DhK@<
n:centrale	AB_@4R
n:centre	8LZEOQ
n:centro	HJ?I^K
n:ceremony	>KALVV
n:cerrada	HLDKDb
n:cerrado	@G?IAj
n:certificate	<BM?UV
n:chang	P?CG.d
n:change	,<V@VW
n:chaque	>C7BTh
n:charg	Ne"C=S
n:charge	BP@6Hh
n:chat	:D?D]a
n:che	.X[<PJ
n:check	_H]=DC
n:chez	AF?EYP
n:chf	q13D0?
n:child	aD@MNI
n:chiusa	CK:H=p
n:chiuso	AH:G>r
n:christma	FA6E/j
n:chèque	Q8GHBc
n:ci	R>IMa?
n:cierra	49c@7P
n:cita	;=BGaR
n:claim	JX7@RX
n:clas	2:_;TI
n:class	BI@K=j
n:classe	LOLN8i
n:clean	7AJK6m
n:clear	d=.A:T
n:clerk	[LGK=O
n:client	aC4Z8E
n:clinic	3FFFaU
n:clos	T;VAHT
n:close	B8Rha5
n:cloud	DHXE@T
n:club	P>YMLI
n:clubhouse	SK@K]J
n:co	;BUIZL
n:coach	HD=CRZ
n:cobro	aEEG@P
n:code	HAXC)T
n:collect	_a#?KA
n:collection	]PHE=E
n:com	cBT<2I
n:come	MHI3B]
n:coming	S=/E.^
n:commenc	5C5F>w
n:commence	DH1HY]
n:commencement	CG>K7v
n:commission	@G@I@d
n:committee	YH>J2W
n:como	UGGa8C
n:company	8aRKCI
n:complaint	@K@J<h
n:complet	2CeH7Q
n:complete	:LHITa
n:completion	WC9JAU
n:compra	9CW?>X
n:compte	H^-^FC
n:compter	>A:I=t
n:compteur	DF=AUa
n:comune	AG8G8n
n:con	EINJ@a
n:concedida	6FEMIm
n:concert	GC9HM_
n:conclud	8EpE=4
n:conclude	BHiJD;
n:confirm	NJ9HdH
n:confirmation	=D>E<k
n:congé	@K7=<i
n:constaté	<MLMBj
n:consumi	AJBNJj
n:conto	1[;@9a
n:contract	0BTE9_
n:contrat	5Ba4?S
n:contrato	<A=TMd
n:contratto	>CUN>T
n:contribution	NI8G<a
n:controllo	D9;BfD
n:contrôle	<G7KYe
n:copy	7HSHEd
n:correct	:GGMHf
n:corso	18i@.G
n:corte	SF=J9b
n:cosa	^aBDE0
n:cost	CH;H[X
n:council	AFQH<b
n:count	>D:ETe
n:counter	T;JDTO
n:county	LLCL@b
n:coupon	PC5?1n
n:coupure	SKCJ=a
n:cour	4?P>=f
n:cours	?LGM[R
n:course	4H>I6u
n:court	O;Q<NS
n:cover	L>VA;W
n:coverage	6@QBBZ
n:credit	D:VF2a
n:cross	CKINFd
n:crouch	JLENIc
n:crown	4G9IfC
n:cs	CMDMIc
n:cuenta	Ta1?2L
n:cumple	HFgEG>
n:cuota	8<BIFo
n:current	L<XCSN
n:curso	;HgI4H
n:customer	HK:NJh
n:cut	hF4G7K
n:cycle	;;<HFk
n:d	1@RD<]
n:d'effet	FJ:LFm
n:d'envoi	?KCJCe
n:d'expiration	?JXKLL
n:d'hiver	CKHK>e
n:d'ici	j/BVJ7
n:d'inverno	>DKJaF
n:da	@TRJWJ
n:dag	28V7IY
n:dagteken	=G>LCr
n:dal	9PBJHf
n:dall	FIAE>h
n:dan	JS>Hg9
n:dance	BIBJCi
n:dankend	D?HLKb
n:dann	JUHUa9
n:dans	YHNB=V
n:das	YKJ^#I
n:dass	NN:IDe
n:dat	aI:X;T
n:data	Fb=>*T
n:dated	MF;F=k
n:datum	F8D7^W
n:dauert	DJhDBD
n:day	TDKJ;X
n:days	Y8T59P
n:dd	RG>M?d
n:de	S@EHBa
n:deadline	M3)Ol<
n:deal	0@cEBO
n:dear	cCEEAD
n:debit	Ta#;;D
n:decision	4I>BSf
n:declan	BI?@Na
n:decorrenza	8@]C0Q
n:deduction	x;<G9.
n:deine	JM;<Hj
n:del	C;KHKf
n:delinquent	h<3FAE
n:deliver	CE5D^T
n:deliveri	AK?LAi
n:delivery	Q?PA=Y
n:della	:HZIAS
n:dem	S<T6B[
n:demand	VF>G@U
n:depart	@L>MZO
n:departure	@E<LP[
n:deposit	T:9DF[
n:depot	TN<KP[
n:depui	LD2C3p
n:dernier	98Fa-d
n:derrama	ca5JC/
n:derzeit	KFeFHH
n:des	a78DNV
n:description	=ALKLk
n:desde	4N">9}
n:detail	'B_DcF
n:deuxième	IEBLAf
n:devi	DL<GZ_
n:di	JD?T_H
n:dica	;HMMYK
n:dicht	GK:G<m
n:did	5L7JGr
n:die	EI4KNc
n:died	FKGMEc
n:dienst	FJCMBg
n:dienstag	7?6?k:
n:dies	A;k[98
n:diese	WE[>TC
n:diesmal	:]CZII
n:dinner	DG<FXT
n:dinsdag	OH9Bj<
n:direct	-X7@Qa
n:disappear	7?]Ia@
n:discharg	]H2G;a
n:discharge	XJ6I5W
n:disconnect	5GgNJC
n:disdetta	?B+gFT
n:dit	]GW:1L
n:do	g'V9I:
n:dob	;E9I=~
n:document	@J@KX^
n:doe	<IAa[=
n:doen	K9<CHb
n:dom	DF@J>h
n:domain	2DSAEd
n:domiciliër	5h6B7I
n:donc	?FK[UE
n:donderdag	;<9EaI
n:done	B>G@T_
n:door	6Y)P,m
n:dopo	CB1FbV
n:dos	ZS?HXB
n:dose	(:1DgX
n:dossier	DL<NFg
n:down	?=YAMR
n:dr	EA8G^P
n:draft	T[7C>P
n:draw	,B5I3~
n:driv	5I9DdM
n:drive	3FaCLN
n:drop	R;@BcE
n:dropp	;L;MDn
n:dt	a:7G4T
n:du	@DFE?u
n:due	X?C@_G
n:dues	=^AKAS
n:dura	BM_D@K
n:dès	=@WD;Z
n:débit	Fe7GEK
n:début	@AGF?a
n:délai	]=FW9H
n:délivré	DJ1LEq
n:délivrée	HF>MEf
n:départ	FL:LW_
n:día	aG6PUI
n:días	Q>aD>E
n:dû	BYAJ>V
n:e	aB^BA@
n:each	ZY5F<K
n:early	EH3KBo
n:earn	>KSJBX
n:easter	:LBKUa
n:edition	?IHMFb
n:ee	>KEH<h
n:een	<AG?;m
n:eerst	?[IHBT
n:eerste	>ZIDTQ
n:efectivo	DIENMb
n:efecto	>?F>6j
n:effect	,C_B3T
n:effective	N>JD<_
n:eft	DJDJDb
n:ein	WYUXK5
n:einddatum	;:zA8'
n:einde	BFoCB3
n:eindigt	57X?;X
n:eine	dHS>@?
n:einen	cB^C;E
n:eingang	S@>V@Y
n:einlösbar	9Dc@;I
n:einschließlich	WAB_Q8
n:eintritt	FJ@MGg
n:electric	aKHM>Q
n:electricity	0?YBOR
n:elle	IRfKH<
n:em	6?XDEU
n:email	>H<QU^
n:emergency	DNFLHd
n:emessa	CHFK?l
n:emisión	;G=KAv
n:emissione	BF?L?l
n:emitida	?EAKGg
n:empiezan	GG?JOZ
n:employer	BMDOKf
n:employment	EJEKDe
n:empty	FG+@Nd
n:encaissé	9JMONh
n:enclos	?MIKM[
n:end	A>UB<Y
n:ende	E4QA1Y
n:ended	(@2B<y
n:endet	D6aZ+A
n:ending	OMg?:A
n:ends	)=pA8I
n:engineer	3C;KaT
n:enter	BIRE>]
n:entrada	BF=I[K
n:entre	AEDK9r
n:entrega	@D5FS[
n:entregado	EHDNAi
n:entrichten	fJFJF;
n:entro	b.Aa],
n:entry	[HPF7M
n:envelope	cIEIN?
n:envoyé	EK@J?h
n:er	eG-F&W
n:era	5@AH@p
n:erfolgt	7WEIHd
n:erhalten	->BHEu
n:erlischt	@Fi^A.
n:erstmal	9^f2D;
n:esce	ED>K;k
n:escrito	HI5RVX
n:eseguito	;94HaP
n:est	N2V/Ba
n:estimat	:EFFNb
n:estimate	1I8I@p
n:eu	EI=MEh
n:eur	_W0@1K
n:euro	^6+9*d
n:even	XC3<H[
n:event	DL?LaI
n:every	D@1F[Z
n:everyth	9K>F>j
n:ex	DMHHJd
n:exam	0A3F]X
n:examen	<E<CWT
n:examination	0D4Ja_
n:example	>BnQ57
n:exchang	?I>LFj
n:exchange	;GAM=m
n:exercis	<L7IAm
n:exigible	o==H@4
n:exp	+1q;/<
n:expect	_9FC,O
n:expir	/7f?7P
n:expiration	/9bB8K
n:expire	82hAa=
n:expiry	,>nB>B
n:extend	=Kb<DK
n:extra	O>7GVW
n:extraordinaria	YH@IGR
n:eye	CI<MZU
n:f	H:LDVX
n:fa	aKGK@C
n:factura	V4;AVQ
n:facturado	HJHMJa
n:facture	NDFJGb
n:factuur	4EDKFx
n:factuurdatum	DDEKGg
n:fair	>KJMYR
n:faire	dLDQB>
n:fait	>A-E2z
n:fakturadatum	;H?JCm
n:fall	f8C?1I
n:famiglia	=GBLHi
n:family	6FHMFp
n:far	<JfIBI
n:farm	:GHHAe
n:fase	DLFNGg
n:fattura	.W3E?g
n:fatura	.HEJDr
n:february	iHGI@9
n:fee	]40==U
n:fees	m=3D;=
n:fell	CJAL@c
n:ferme	aG=HAT
n:fermo	BMYC?O
n:fermé	IJ7KAr
n:fermée	FH?LBl
n:fest	fAEHAA
n:fibra	HIENGe
n:fibre	ALLOIb
n:field	@KJK_K
n:file	KM8>W]
n:filed	:L/HcV
n:fill	V@9K:Z
n:fin	Q6T4-S
n:final	[LQ;,K
n:finale	DH?K5p
n:finaliza	DGfFH:
n:financial	>LRMDX
n:fine	]<W@EC
n:finisce	>TtA8*
n:finish	"<n<"O
n:finit	AAp?<2
n:fino	O5WTBM
n:fire	?JaK9O
n:firma	f=QA1?
n:firmado	7D@@_U
n:first	YZ0?KN
n:fissata	AAFEaJ
n:fitt	GA1F4n
n:five	UJKE>T
n:fix	aM[H;@
n:fixed	9BZCNP
n:flat	'FVGNa
n:flight	=K;L8u
n:fly	4DUAYT
n:flying	ZD<J<T
n:follow	PB3H2a
n:food	9H@M@l
n:for	MJC@V[
n:force	2CbA2M
n:form	P>'T_C
n:formule	E@@Y;b
n:forward	6GBGYg
n:four	AGU@-j
n:fr	HZ4?cB
n:frai	5H7PdH
n:fram	>GaKAE
n:frame	FKmGE4
n:frau	@I:K:r
n:free	<3K3Hd
n:freitag	UD6]XB
n:fri	X:-IaE
n:friday	V:]PP@
n:frist	Y@29<V
n:from	AMGDGj
n:front	^I@IFM
n:frost	ZF8K;W
n:fue	;<9CAn
n:full	N>LCVS
n:fund	SBO>)Z
n:funeral	<IBJ;l
n:further	YG8LJR
n:fällig	U^X;G3
n:fälligkeit	]AP<,M
n:fälligkeiten	iBIKJ>
n:fälligkeitstag	U>>G?U
n:fête	]MML?Z
n:für	W-"RaN
n:g	9H.IBs
n:gaat	Pd%;6X
n:garage	dH[EN:
n:garanti	>AY:>R
n:garantie	CEeDCC
n:garanzia	>IiGE7
n:garden	9JI?6c
n:gas	KB<FU[
n:gate	FBUH6b
n:gave	QJ=H@Z
n:gb	@HaKBL
n:geb	BE>LEv
n:geboren	FFBIEa
n:gebühren	V:IGJN
n:geen	W;EH?X
n:geht	;6kW/?
n:gekauft	?GCNIf
n:geld	yQ#-.B
n:geldig	BEI=:b
n:geldt	=J/AAq
n:geliefert	<H<KBo
n:gemeente	@H;J7o
n:generat	@ICF=k
n:geplaatst	CH:E@n
n:geschlossen	@GeC3B
n:geschrieben	?JAMIf
n:gesendet	HI>H;k
n:gesloten	CG8G6p
n:gestione	HK>JBf
n:get	O=Y<IO
n:gets	eOEAR<
n:gibt	>K>EOc
n:gift	SF=I?X
n:gilt	N?b2,L
n:giorni	XB?KGT
n:giorno	WNL>QE
n:giovedì	T>8OaD
n:give	aFAR0M
n:given	XC*V%h
n:già	8C:A5t
n:go	g.K<"R
n:goes	Y[X;,B
n:gold	IGBKCc
n:gone	*BZC3a
n:good	C9b=(O
n:got	UF3EPV
n:graag	jB:@V,
n:grace	mC<a=*
n:grant	NDCC9d
n:grati	<C04[i
n:gratuita	@I5:fG
n:green	:JOGXQ
n:gros	7LAMKi
n:grundsteuer	fA?IAF
n:gst	=FGEEh
n:guarante	:GhG>>
n:guest	DMCI=f
n:guthaben	DJFHKa
n:gym	>[gJE9
n:gültig	@CWB:U
n:h	RDZF(R
n:ha	cBaG>:
n:haben	[;/9YW
n:had	Ea0N>_
n:half	aP(AZI
n:hall	3BRDT[
n:halv	X=KMKN
n:hand	J@9ZVV
n:harbour	9AN[5]
n:hasn't	VI?Y6Q
n:hasta	R+U]GE
n:hat	<EKF1k
n:have	dBUMAA
n:health	7[ACfF
n:hear	O?2T]M
n:heard	aK=J?Y
n:hebben	BEBJGe
n:hebt	>=4BUb
n:hecho	<BEKFk
n:heeft	=FDIDg
n:held	b=&F(U
n:hem	=GEK9j
n:her	T>0;UX
n:here	VDY@FN
n:herinner	ECDLDf
n:heuer	[C_DA?
n:him	<E;D[a
n:hire	M@ZB8K
n:his	ZA+ARX
n:history	6>FL=p
n:hoekstra	GJKNNa
n:hof	BI[B@V
n:hold	W?S;NI
n:holiday	T>PD4S
n:home	D@8>X_
n:honour	XJVJ=F
n:hot	AFWE@R
n:hotel	@@:FXX
n:hour	FI?HKj
n:house	XERF:O
n:hp	JK>LMa
n:hrs	<HKJ]Q
n:huur	=?<G=q
n:hygienist	EH>LWO
n:i	BU]@7Q
n:i'm	4I@I?s
n:ice	AMPK:c
n:ich	P>P?DY
n:id	<HXDd>
n:if	P@F8MX
n:ignore	3KBKGn
n:ihn	b]Q753
n:ihnen	1?C8Ui
n:ihr	K9UCEW
n:ihre	7NQRUX
n:ihrem	W]<JF:
n:ihren	4FUZ[A
n:ihrer	FF;EYU
n:importe	a;=@7S
n:importo	MaCCBB
n:in	BA?FSh
n:incasso	5W@FBU
n:income	5JFFa^
n:increase	4EJMLm
n:ingang	AHCG>m
n:ingangsdatum	GH;KAm
n:ingreso	aEDJHF
n:inicio	:B7DSa
n:inleveren	9E]4d3
n:inspect	7DaE5W
n:inspection	6=LCT[
n:install	8;6H@r
n:instalment	eM5C@F
n:instead	CNHNIe
n:insur	@FKD<]
n:insurance	2?I9=k
n:interest	K<XF@V
n:internet	HIVF?Y
n:interview	BJ8GaJ
n:into	5>PI;j
n:inv	>JGMJi
n:inventario	HK?IWS
n:invierno	AN<I?g
n:invoice	MC;JEe
n:isn't	TJQ8BS
n:issu	1G7I@~
n:issue	PDNG7Y
n:ist	E5X8fD
n:it	cCKBEO
n:it's	_;h==5
n:its	T>W@HL
n:itself	WP6B:V
n:iva	:c]JG8
n:jaar	98_10U
n:jaarnota	HG9JFh
n:jab	>G=GZ_
n:jahr	UTM<CM
n:jan	RG:LFW
n:january	PBFK?X
n:je	FW14YY
n:jetzt	=ZO87Y
n:join	5H6F9t
n:jour	M<SSYD
n:journey	BI^J7V
n:judg	CMCNDh
n:judgment	CMKOMa
n:juev	?D?JcI
n:jun	gE=GA=
n:junta	H:8DaT
n:jusqu'au	E,U[?R
n:just	PN0PWV
n:k	T@[G=G
n:kan	9>@UNY
n:kann	@K>8bZ
n:karte	>79HHr
n:kaufdatum	CK>NHk
n:keep	a;C@KR
n:keer	VOAC3_
n:key	aD]CL7
n:keys	DGcLN>
n:kg	4B<IBn
n:kids	JLBL>a
n:kindly	_KGA_6
n:kitchen	WCW?UC
n:klaar	;]9>5a
n:klasse	:I>L?o
n:km	=K@J=n
n:know	2FUXa'
n:kommt	+M->WY
n:komt	Y:4AUN
n:konto	ZR3X=B
n:kontoauszug	BLGLIe
n:kr	ZI<KAJ
n:krijgt	<B=?4t
n:ksh	hF<J9@
n:kundennummer	HNHONa
n:kunt	AJ[6MU
n:kwh	=I]LHM
n:können	9MI4aS
n:kündbar	:=Gj=.
n:kündigen	9K6hDS
n:kündigung	9EIh3G
n:kč	cGAJA@
n:l	5=2I>|
n:l'agence	AD?X]@
n:l'année	ZE?@4X
n:l'assemblea	JMLNaB
n:l'échéance	aCa?J;
n:la	QX6PGZ
n:laat	=FaHY3
n:laatst	:E?[8Z
n:laatste	X3Z[?=
n:labour	@IjI:>
n:lady	RM;KFY
n:land	SG5C_C
n:landlord	aE@C8S
n:lang	SFCI8b
n:laps	0?bB:M
n:lapse	4E^G?M
n:larkmobile	EC=JBr
n:las	K?U@MT
n:last	I<N>5e
n:lastschrift	:LIJH^
n:late	Q6MC-Z
n:later	VCQN[?
n:latest	dCF8MD
n:laufende	AF^88L
n:laufzeit	>BZ49X
n:lausanne	IKFMFc
n:lavori	DKFEIc
n:league	=JDKCh
n:lease	;8J8Qa
n:least	^GJE9T
n:leav	LMC1MY
n:leave	ABIU"m
n:lectura	@FCMDm
n:left	,<_E,_
n:leistung	:DKJEl
n:lena	E?_GAY
n:les	BQ>0R]
n:lessen	?MHNHf
n:lesson	E8U>]N
n:let	GJUSX1
n:letter	_@6>JO
n:lettura	CI?IO[
n:letzte	EY45+c
n:letzter	M/YM'N
n:lever	BG;JJ_
n:ley	BG5EBq
n:li	QF@=ZQ
n:library	OGVI]?
n:licence	AFcCFG
n:licens	<IQCLV
n:lieu	<S8EYR
n:lift	LEVE4[
n:like	eJaGW,
n:limit	ZC6I:S
n:limite	aAUVC.
n:line	0CQ=?b
n:liquidación	JODOLb
n:list	7@I<N_
n:little	>HIK>d
n:live	@L5JBm
n:livré	FH@K>i
n:llega	CHSH<_
n:llegada	FIENaC
n:loan	W:DCUR
n:local	B>@MaQ
n:lock	*4b=i3
n:lodg	>=1JXf
n:lodge	WI;IUW
n:loi	JLDMHc
n:look	PC4AWU
n:loopt	N/V19X
n:los	V;;=L^
n:loss	@NFMEd
n:lost	?GbIDK
n:lot	ZI;J:X
n:ludlow	JL@LHa
n:lunch	DMHLFa
n:lundi	@J;[4g
n:lune	CAJBbH
n:längsten	^@V=;J
n:läuft	><i8=A
n:lì	IJCNHd
n:límite	U;UX?H
n:m	F=aUBC
n:ma	B@/LbJ
n:maandag	AD8YRU
n:maanden	=2XF@a
n:made	6A+APw
n:mahnung	>CAJAi
n:mail	":Z;Hi
n:main	EEaEBD
n:mairie	aIGH9W
n:make	a?ND+R
n:man	OH:EUQ
n:management	TD9DOS
n:manager	@;6=Ej
n:manutenzione	FK?K,r
n:mar	NF?JAZ
n:mardi	:>/AfG
n:mart	F?0?^S
n:martedì	@EVC^C
n:match	3E8JUa
n:matur	Q?g@8@
n:maturity	B@s>32
n:may	GI[E@U
n:me	a@1RML
n:mean	Z@=G]<
n:medical	>HDHNa
n:meet	O@7EAi
n:member	CXI7MY
n:membership	3>^6>S
n:meno	;;?CEn
n:menu	<J9K6q
n:mercoledì	P>7RaF
n:mercredi	;CKH_R
n:mese	>;QD>_
n:mesi	?:c49P
n:met	H;YUEN
n:meter	9BLDDb
n:mi	1<37[^
n:mid	IO=OHh
n:midnight	VDaD7J
n:miete	_ZAD6F
n:mindestlaufzeit	A>nBD6
n:mine	?MHLdA
n:minimum	KEfKGD
n:minut	:F<I>l
n:mir	gI4OBA
n:mise	:H?KEo
n:miss	TC0DPV
n:mit	%^[9[C
n:mitgliedschaft	KLa?HX
n:mittwoch	[@2RaB
n:miércol	>D9Ti:
n:mme	JAYF?M
n:mo	:B6[TS
n:moet	b<>LY9
n:mois	;J^0SH
n:mon	U9,6lE
n:monat	aYTCK7
n:monate	ADfWE/
n:monaten	IMaEK@
n:monday	XM6FPS
n:money	r@=5/D
n:monitor	AIiKD<
n:montanari	=GGLFg
n:montant	Me>C:B
n:monteur	>HBI]I
n:month	PZF?FU
n:monthly	bE1D8P
n:more	6HaDLa
n:mortgage	/KYHAZ
n:mot	4BjWI:
n:motor	HFMC?[
n:moved	-BDC_a
n:mr	g?(BKE
n:mrs	3C4GRp
n:ms	ZKAM?X
n:mulhearne	?G=KFm
n:mum	@KBEJd
n:muss	VB,^VE
n:must	XAU?QI
n:mutuelle	FACMLh
n:muy	N:Q[:F
n:my	b?5<E^
n:más	a:;]F<
n:möglich	8D6ePa
n:müssen	AaY;Q@
n:n	YKDG>S
n:na	@CZ]4I
n:naar	<A6a<e
n:nach	a=8?YL
n:nacimiento	KLIMKa
n:nada	;^HR@P
n:name	?@L@eG
n:namely	eMLNG>
n:namur	FI;MDi
n:nata	EFBHCe
n:nato	GJGKBd
n:nd	R^7E=I
n:need	V9R-FV
n:neemt	CL=D4m
n:nella	LMJN<e
n:net	f=5E=B
n:netto	B:GHDf
n:neuer	A[CJ=]
n:new	=^MA1[
n:next	[6d9KA
n:nicht	]S"[/S
n:niet	M3%[Ca
n:nieuwe	7BLB5d
n:nieuwjaarsborrel	KH=?l7
n:night	I@QAbD
n:niño	BK>HaQ
n:no	FBIT9g
n:noch	=Ae2CO
n:nog	<>EV<b
n:noi	QS9S2a
n:non	a?@R=K
n:normal	U]4J9O
n:nos	5A.S6v
n:not	G9Q,Cf
n:nota	@a;D>T
n:note	?FCIaV
n:noth	L?-F1i
n:notic	=H@M@j
n:notice	"?.p>f
n:nous	I>4bCU
n:now	^:P?CM
n:nr	>G0MEw
n:nuevo	JI@B]I
n:number	NA)<hJ
n:numero	8;_?+W
n:nummer	DK;JFe
n:nuova	??YG;Y
n:nuovo	X?,6Ea
n:nur	,AORMZ
n:nächste	"RD7ZO
n:né	IHEIGe
n:née	HIFLGe
n:o	^@<?SS
n:obra	7FOG3d
n:of	GKLDCh
n:off	PQbO;B
n:offence	-H9G@v
n:offer	5E2BXj
n:offic	CNFNJc
n:office	FA?RYZ
n:officer	=JRGdE
n:offre	JK@IDc
n:ohne	aC0IUR
n:old	F@BD7h
n:oltre	aEJTAB
n:om	EHVH<X
n:once	7IeKUB
n:one	TKN72Z
n:one's	2@LF6m
n:online	X?1Ke?
n:only	"AYUJY
n:ons	/@QJSX
n:ontvangen	N<;@4f
n:onze	a<:C;S
n:ook	=;L<@j
n:opgehaald	@C<G<m
n:opgemaakt	;C9L;r
n:opname	GLCNAh
n:opt	:?9NcM
n:opzeggen	:DOh13
n:orchard	NJ=J@b
n:order	>YJ@5c
n:ordinaria	YA:Do2
n:ordinarie	mCKLL3
n:ore	4AaY8K
n:original	=H<J?k
n:other	RH:HMV
n:our	V?POJN
n:out	ABX=,b
n:outstand	gJAKE:
n:ouvert	HI<H=k
n:over	I2c>"W
n:overmaken	aLMLID
n:owe	VG?J>[
n:own	=L?GMb
n:owner	LB;I7i
n:p	A@YBf<
n:pack	4HBHUa
n:package	VFfHC7
n:paga	oa>FB*
n:pagabile	qC5:92
n:pagada	7>QFCa
n:pagado	X>9GCW
n:pagamento	7]BAA_
n:pagar	RB9ABS
n:pagare	aFFWA9
n:pagata	WA3CBZ
n:pagato	QA7AA_
n:page	E@DJaS
n:pago	BR9@Ad
n:pague	bABJGG
n:paid	ZCRD@W
n:paiement	Pa<?DP
n:panel	BH@]>a
n:panne	IM=GEe
n:paper	<J8H3q
n:papier	B@6K:t
n:par	:b#a-K
n:para	J7NGTU
n:parish	NKFI5e
n:park	5D<BZa
n:part	b/TLGB
n:parte	9_RC7N
n:parti	QBUI:T
n:partir	1K<Z/n
n:partire	IH2HHp
n:party	=G<A*q
n:parvenir	RH?VNL
n:pas	T;)@1q
n:pasa	@S@EXN
n:pasado	a?8J>T
n:pass	0BR>2a
n:passage	@LENJi
n:passport	8BIDO]
n:passé	4>JC2l
n:past	aAaE>=
n:patient	<EUH<a
n:pay	gP=F<M
n:payable	YL7C>P
n:payer	DaQ44Y
n:paying	UEI>PP
n:payment	aT+D8S
n:paypal	L?HOMZ
n:payroll	9?EDYk
n:pays	Fa;I;Q
n:payé	R:9HB^
n:penalty	dF?F=D
n:pension	MTCG6[
n:people	8MII9k
n:per	UP9OGS
n:period	HCHPCe
n:periode	?EYD@X
n:periodo	,=UD?n
n:permanencia	CHcNK@
n:person	@D?KIi
n:personal	DKFLFa
n:peso	=BKLJe
n:pet	B?;?Ik
n:petra	kIBG?6
n:phone	NG8:Dk
n:photo	OK<JKZ
n:piano	RA8J;Z
n:pick	=;-BcY
n:pitch	=JTJAV
n:più	PA9^@M
n:plac	(A7Da[
n:place	MBHC<d
n:plan	>PRLWM
n:plann	B]9>CX
n:play	5HTH8Y
n:plaza	@DBHAk
n:plazo	S4T.TJ
n:please	cDJZBJ
n:plot	DKeI>C
n:pls	nLFJ?3
n:plus	TB_RO<
n:pm	R@PUaA
n:point	8EJGZT
n:poli	9AcC?J
n:policy	7=QAAc
n:polizza	?:JD9b
n:poll	>K@K:k
n:pool	@JXF;V
n:port	FKFL>a
n:portal	5BISeC
n:possible	YA<_9F
n:post	M>*A?i
n:postmark	gC6D8H
n:posé	AFCMHg
n:pour	r,*W[0
n:practical	JLZL<L
n:praxi	BN@I?g
n:pre	6d=J]>
n:precio	=EC==j
n:prei	;D3?7p
n:preisgarantie	9A]=4N
n:premie	@Q@MJ]
n:premis	4HlB==
n:premium	Q:]C@M
n:prend	?DiE?A
n:prepar	8E8H@v
n:present	FURE;T
n:previou	8G6JEx
n:previsto	5a3FHg
n:pric	9H7D2t
n:price	JRA@.c
n:prij	GK;><h
n:primo	=PTF;V
n:print	O?D>:b
n:printemp	?I:BWa
n:prior	>MT>Ca
n:pris	JLAJMa
n:private	GK<JCh
n:prix	EJEGCa
n:pro	ZCUB?D
n:process	@H=LDh
n:prochain	K]5>h3
n:prochaine	A@EIHb
n:produc	EFDNJg
n:programmata	ILCM<h
n:promotion	GJ<MMd
n:property	YA7IZV
n:prossima	;T8ESV
n:prossimo	4^0>e;
n:prot	GNFOLc
n:protect	7JjD:>
n:protection	I@mI?5
n:prämie	BEDNJd
n:prélevé	>gGKM9
n:prélèvement	W^2M0C
n:prévu	TW;J>K
n:prévue	?C3@Oi
n:próxima	KSI?ZF
n:próximo	CWBT;W
n:public	:MCNGj
n:publish	CE;MGf
n:pump	XB9HZL
n:pune	FLEMDe
n:purchas	4EPJCe
n:purchase	2ENHBg
n:put	dHND3M
n:période	CJ9KJu
n:q	BLGN>k
n:quarter	X61E>[
n:que	Z1K=KU
n:quello	?D6?ab
n:qui	AV]7@M
n:quote	b@0B:[
n:r	R>AC0a
n:rabi	19N@eD
n:railcard	HHlJ?5
n:rais	4GGKFo
n:ran	AK0KDr
n:rappel	>F>I:n
n:rata	Ub6C8F
n:rate	a>R@6J
n:rating	ZL>MFO
n:rd	YU5D>O
n:re	RA?H[K
n:reach	R<UQ?T
n:read	*=F>Vf
n:ready	D:4D.r
n:receipt	0G7EEs
n:receiv	<<<TGp
n:receive	QEW:LM
n:reception	^LEaG@
n:rechnungsdatum	J>CHEa
n:rechnungszeitraum	GMJMJa
n:recibido	?HHMIe
n:recibo	.e;B=N
n:reconduction	@A5cBK
n:record	SACE0b
n:redeem	BFM?7a
n:reference	MG:LT[
n:refresher	8DaD4W
n:refund	+B<FTl
n:reg	CMIM<k
n:register	B79Cc]
n:registration	M@^@0L
n:registrato	EG;LDk
n:rehearsal	:H=FaK
n:reiseversicherung	EEV?ES
n:reken	gU1<2C
n:releas	LG9MG[
n:relevé	769@Js
n:remain	NEg=J=
n:remi	EG=K>m
n:reminder	3H@K=t
n:remit	[H@H@N
n:ren	8GXHDP
n:rendez	;JHLfB
n:rendre	N=6@s,
n:rendu	<EEKEj
n:renew	RTFG%Y
n:renewal	/I]T.P
n:renouvelle	IJc@L?
n:renovación	2ZVV,C
n:rent	WP2?PP
n:reopen	=H9H<n
n:repair	/DUC2_
n:repayment	m<8A5;
n:replac	9IUH9h
n:reply	2BFEKe
n:report	L@>G=m
n:reprend	AB?LCi
n:reprise	:F@HaO
n:request	BF6L^P
n:requir	X=g@79
n:resident	CGOS<Y
n:rest	a8TC-O
n:resta	:F2a7a
n:reste	PG7d8O
n:restmüll	GLINHd
n:result	CI;I=h
n:retir	EK9M@k
n:retour	CH<J4r
n:return	#B2QdZ
n:rev	;GBJ?l
n:review	*9,@ar
n:reward	;EaLII
n:reçu	.AZ@Da
n:rhône	GIFKGh
n:ricevuto	DH<JCd
n:richiamo	BJFMAi
n:right	PH2E^S
n:rilasciata	GH0K<s
n:rilasciato	FI9J@o
n:ring	NF5MWR
n:rinnovo	<1/a5e
n:road	>D^CBN
n:roll	AI7I]Q
n:rond	VP2:6a
n:roof	1GCHU^
n:room	L=.;dQ
n:rosenmontag	DJBL3o
n:rota	9K9JOf
n:round	]D8FML
n:row	>JVKEU
n:rs	Q@9G5[
n:run	M8LCRV
n:runs	@KRA7_
n:règlement	iC?AE=
n:régler	h<AC5C
n:réglé	I2?DGo
n:réglée	>UJJJU
n:réouverture	JIHM;i
n:résiliation	7=1p<?
n:résilier	<KIU?V
n:résilié	CHFDIa
n:s	/BcANJ
n:s'achève	FFsDA-
n:s'arrête	GIcJD>
n:sa	>EKHSW
n:sabato	99I;h@
n:sail	KC]I:G
n:saison	AI6JCl
n:salary	LS7NDW
n:saldare	iDBFB;
n:saldo	R.L><[
n:sale	1N&CDz
n:salida	@K=MCn
n:same	T]3GVI
n:samedi	?BEDe?
n:sampl	EL=LBg
n:samstag	=F59cX
n:sans	L@MOa=
n:sarà	<:9GY]
n:sat	M;">gG
n:saturday	YG<?a?
n:saving	Ga5J@a
n:saw	>H7KBj
n:say	]?1VY8
n:says	E7ZD,U
n:scad	]T<ML;
n:scade	YPW9[*
n:scadenza	aQRK/3
n:scaduta	6>DLKo
n:scala	:C4HcH
n:scan	=D<G^Q
n:schedul	Wf1?->
n:schedule	i7CHa/
n:scheme	@EZIEV
n:schließt	CDm<<6
n:school	J?CP:c
n:schreiben	FL9]=a
n:schriftlich	GMPWS9
n:schrijven	Rf=C@;
n:screen	;KaM_A
n:scritto	?H<@Q_
n:se	0NW"Ja
n:seal	?I^KNE
n:season	"AM8Pa
n:second	k;6@'I
n:seconda	N@JM^M
n:secretary	DI7Wc=
n:section	@GXITG
n:security	CISJ<[
n:see	KB@ENa
n:seen	JH7E6o
n:seit	A@4CAx
n:semana	CG<H;l
n:semester	JF:LFb
n:semestre	2>bF>W
n:send	_>P73X
n:sent	4C9F7|
n:sera	1eI=.Z
n:seront	C>XDQS
n:serv	:H6D<q
n:servic	3GBAIm
n:service	.=VAFb
n:servicio	?@4H>s
n:será	8KH?Ed
n:session	P@2BSR
n:set	_70>AZ
n:settl	ZD.E3^
n:settle	yE3>,7
n:settlement	rECIB0
n:shall	L:aA=M
n:shar	;LAKaN
n:shed	7BWKWX
n:sheet	1KELRn
n:shift	RHYJ:N
n:ship	a94I?R
n:shop	F:^;-X
n:shot	>G5KXX
n:should	;>I>*v
n:shout	;K=Zd4
n:show	OE=J3e
n:shut	C>TBKX
n:si	aBGAIN
n:sich	9JP7hN
n:side	7L7K?r
n:sie	V;BUTN
n:sign	<>9KIm
n:signature	9B]EHO
n:signé	<AW=Ka
n:sim	UF:DCf
n:sin	T3Y5QN
n:since	8E#G=~
n:sind	B;:3Pf
n:singapore	9I?LbF
n:six	WA8>cB
n:slip	8EiWM5
n:slot	7I;HUZ
n:sms	AHC]>P
n:so	k7;RBC
n:socio	PK@IAa
n:sofa	DJIOIe
n:soit	fBV@S+
n:sold	6H4F1x
n:solde	a8;DCQ
n:solo	BJ3>Ij
n:somit	DHdHCG
n:somme	[7BEFL
n:son	a7V;)C
n:sonntag	@I;XUO
n:sont	>ILMIe
n:sort	cK<E7O
n:souscrit	LK=JJf
n:spend	1FhBFF
n:spent	VCkH5*
n:splatnosti	dF>D;A
n:sportello	<I_C=T
n:spring	W?9F=V
n:spätesten	Y9=d6L
n:staat	?Y09Ac
n:staff	3I;DMi
n:stamp	fG6E=A
n:stand	H<E95k
n:standard	AHFGHc
n:start	TC>BM]
n:stata	F<DMHh
n:statement	6CAICv
n:station	3GIEUa
n:stationnement	@G[J?R
n:stato	A?BH<i
n:statu	;GQHDc
n:stay	'AW<&a
n:stellplatz	<KfID?
n:step	PF@H_N
n:still	e<=VT@
n:stop	G6nQ*<
n:stopt	F=n8@7
n:stor	@J=MCj
n:storage	AG?EQl
n:store	OIaGX@
n:storten	pG?@?3
n:street	2E,FQh
n:strom	=L@LCi
n:student	3E3J=v
n:studio	=:MR:b
n:su	XM<6NU
n:submitt	RH;GXN
n:subs	_GXH>A
n:subscription	MbLK6I
n:such	TK8I@]
n:suivant	9_>JBP
n:sum	gI?KD@
n:summary	:HALLe
n:summe	T6IFEV
n:summer	R@.@aT
n:summon	ENCMbM
n:sun	8?3E]R
n:sunday	V7.PfD
n:suo	VVXF:D
n:supper	6H@JNh
n:supply	AEBJKg
n:sur	PaH9DL
n:surcharge	gLDJG;
n:surgery	]K?I<S
n:sweep	>FeLC>
n:swept	:KIMKg
n:switch	4>aBAN
n:sábado	<>8EaO
n:t	G9RYAQ
n:table	JJ<L4j
n:tag	-7MTZK
n:take	]LD;"X
n:taken	JTD<H]
n:talk	:GRE:c
n:taller	4G9FWZ
n:tank	6H9ITg
n:tard	X?ITTE
n:tardar	]<4]G@
n:tarde	R7Na:?
n:tardi	RB<^AJ
n:tarif	7?SCAd
n:tariff	>BbI@F
n:tarihi	eD6G=A
n:tarjeta	NM6=>b
n:tax	YKRD5N
n:te	a=BZ7Q
n:teacher	AL6GW[
n:team	=IPHbB
n:technician	AJ?I7j
n:tegen	j4O;N>
n:teilbetrag	R4DGBS
n:teilen	N>=VDX
n:telefoontje	BH]^67
n:telephone	8D=C>l
n:tell	4GEb^"
n:tempo	eE2?<O
n:ten	V6NVMD
n:tenancy	;E:G@o
n:tenant	7DSEIa
n:tenzij	TJ9gA7
n:term	9>X=6b
n:terme	>?vC9/
n:termijn	Va@@9K
n:termin	g9&<PE
n:termina	I4z;/2
n:terminat	6BtD65
n:terminate	@FnX<6
n:termine	W6lCB8
n:terrace	@H@LXR
n:terug	9?<>eI
n:test	*=C?Pm
n:text	<J:@]P
n:th	R?:K2_
n:thank	/JHLBv
n:that	RKRW_:
n:that's	r=Y?-'
n:their	HF287o
n:them	5?Y;]H
n:there	<BUG1b
n:these	U?cML3
n:they	*@gF1J
n:they're	]J[K:A
n:third	PKHL>V
n:this	[D@DEY
n:those	NB@DMa
n:three	b5QF6H
n:through	;0mC"L
n:thru	17h>7H
n:thu	;E5C^V
n:thur	G>N@UQ
n:thursday	Y:)UaD
n:ti	=ZXF=G
n:ticket	*<T;iA
n:til	7JaKBT
n:tiling	O@:NLW
n:till	N;Y56U
n:time	bK9O:N
n:timetable	9I5C>q
n:title	EL?K7n
n:to	F@cCTN
n:today	7JQLIe
n:told	BM?ZVN
n:toll	MIANIa
n:took	?I7K<m
n:top	IVLC3Y
n:tot	:8WHK[
n:total	MO:CBZ
n:tout	?H_GAL
n:toute	;IR=8a
n:town	^GBK7V
n:trade	GK@MKe
n:train	9HZH:T
n:transaction	OF=I9a
n:transfer	O8UE9V
n:transferencia	P42=;]
n:transport	:SBIE]
n:travaux	GJAMDd
n:travel	NF_C.N
n:treasurer	_C3F6U
n:treatment	?FPKaJ
n:trial	9CFE>g
n:trimestre	T<?BUP
n:trip	*?RD0b
n:troi	H6IJHa
n:truste	;NIN?l
n:try	d::H<J
n:tu	2f:EZJ
n:tue	:E9GfG
n:tues	fD5EWC
n:tuesday	O64OaO
n:tuition	aMONKB
n:turn	;HH@6j
n:tussen	=D@K<n
n:tweede	UU>F5Y
n:two	U<Z9QI
n:término	<Dx=;*
n:u	[/NWBN
n:uhr	;DOD,h
n:uiterlijk	f,=[Z/
n:uiterste	c/=:7G
n:ultimo	]N?7.V
n:um	pFFA<6
n:un	V7JC?^
n:una	]ELS@C
n:und	MARS=X
n:under	3@IX8h
n:une	P^IF;U
n:unica	h>AJH<
n:unit	@>eBGI
n:unles	_I@^:<
n:unpaid	^:2E;P
n:uns	9PO^PE
n:unser	@CS<5g
n:unsere	EKKMBd
n:unterricht	^D?IVA
n:untersuchung	=LEK@j
n:until	<>hCDV
n:updat	4CXB@[
n:update	aA2E8]
n:upper	EIALAf
n:upto	_CcF78
n:us	F=@]PT
n:usage	FNBMFa
n:use	=;m0<J
n:used	-@gA5X
n:using	8HaC;O
n:usted	d==A7U
n:usual	^;ANHS
n:utrecht	FI:KBj
n:uur	DMcaP3
n:uw	""RGPj
n:v	0B/D]Z
n:va	[8[FQ9
n:vacacion	EL;H<g
n:vaccination	6CIFgH
n:valable	6@^;-O
n:vale	1Ed?X?
n:valid	?AUBCY
n:valida	aJ_I@5
n:validity	6>[?3N
n:validità	AHfGG>
n:validité	>GdE@B
n:valido	;FaB>I
n:valt	AEaGCL
n:valuation	;G?JZS
n:value	1A7FbV
n:valuta	5D@AGp
n:van	:AMC>t
n:vanaf	2NM>"n
n:vast	<@KTXP
n:vat	8a>IJK
n:vehicle	ADaK?V
n:vence	cNY<1.
n:vencimento	SW7BGL
n:vencimiento	_MP7S3
n:vendredi	D=OWRJ
n:verfällt	2@sH<-
n:verlengd	LA8>Fk
n:verliert	IJaLI=
n:verloopt	45^A3P
n:verrà	=eLG[2
n:vers	:=;ITa
n:versammlung	LNLO=e
n:versato	J?CE;d
n:versement	AM-@3j
n:verser	hADGB<
n:versicherungsbeginn	KJ@JBf
n:versé	<A>KEo
n:vertrag	5@OEMZ
n:vertragsbeginn	DC.AHs
n:vertragsende	=:a^98
n:vervaldag	ea/:27
n:vervaldatum	UYQ=9<
n:vervallen	/;QE5Y
n:vervalt	V:dE:>
n:verwacht	KNGMBa
n:verzeker	=<G=Db
n:verzonden	=F<L=p
n:via	MX7B2[
n:viern	cD6^U-
n:vigencia	9ASC;a
n:vigor	8@XF7X
n:vigore	GLAJCf
n:village	<K<KbF
n:virement	T>FDEV
n:visa	APID@^
n:visit	I<EATZ
n:visita	??CDCm
n:visite	CI6GM_
n:void	0BlG>A
n:voldaan	18?GAs
n:voldoen	^@=FDJ
n:volgende	GJ8AO[
n:voluntario	^@:EDT
n:vom	6E7GB~
n:von	Z.^44Z
n:voor	KA8B]W
n:vor	LCMC8_
n:voraussichtlich	8B:I>n
n:vorauszahlungen	x<FFF(
n:vos	]/DE:L
n:votre	8a:XPS
n:voucher	@LQMDT
n:vous	P,CHhD
n:vrijdag	X6Z?d1
n:válida	;EaAAH
n:válido	@L_?AM
n:vóór	Q/EOc>
n:wage	R;6H9Z
n:wait	fL2IQA
n:walk	=J8H8p
n:want	e;3/KJ
n:war	WA7D._
n:ward	>I;MAk
n:warehouse	DKENFa
n:warranty	?FZG=K
n:wartung	;A]HRL
n:was	3D-IB~
n:wash	>IWK:_
n:wasser	Y98H=[
n:watch	=GV=9W
n:water	DG:D4q
n:way	:C>L=o
n:we	OaFFOK
n:we're	FDYF7Z
n:website	>BaJXF
n:wed	T<.>_H
n:wedd	TG8JVN
n:wednesday	T?-JaL
n:week	H=G=Ra
n:weekend	>J:KBj
n:wegen	LLDMMa
n:wel	VJWX6<
n:well	:ZaJ9N
n:wenn	^FGa:<
n:went	9<4KCu
n:werden	N]1?2L
n:were	GD3H<l
n:wet	FK@LAg
n:weten	@HUUQ8
n:what	_BCF]8
n:which	YM=5cI
n:who	BG5QSa
n:wieder	:C8E_N
n:wij	FP2JXT
n:wil	?K;^C[
n:will	HGU>A]
n:wind	7IaF?L
n:window	SF;H>[
n:winter	5F8G3u
n:wir	BhDFOI
n:wird	@b;:+^
n:with	HSS@IW
n:withdrawal	b[4Aa5
n:within	AA<H3i
n:without	_D:0]L
n:wo	7F7<UX
n:woche	aJ@JCG
n:wochen	TLc;@7
n:woensdag	=HLaPL
n:won't	7AOFAi
n:wordt	]M.9Ea
n:work	6CV?YS
n:workshop	KL?MId
n:would	?>2B+u
n:wrap	>KVLDV
n:writ	@M;aW6
n:write	6K;iT4
n:written	Q='WNZ
n:wrote	DLLNMa
n:wurde	<=-D;w
n:wäre	>>4IEo
n:x	BD?MIm
n:year	H=L>8h
n:year's	BUTM:R
n:yearly	<;IGEk
n:yes	>H3BFj
n:you	Q>:JCk
n:you'll	&GaH4p
n:you're	]>>;HY
n:you've	XJVJV>
n:your	UU?AKY
n:yourself	hJGJ>A
n:yr	/VeF0B
n:z	PH:JCX
n:za	D?8>aQ
n:zaal	GI?Kf=
n:zahlbar	[X6==H
n:zahlen	tFEDF3
n:zahlung	P=<A>]
n:zahlungsziel	i.=B<=
n:zaragoza	EI?LGe
n:zaterdag	R?99f?
n:zeg	@IAaAR
n:zeitraum	5E4GC~
n:zelf	QDYCg0
n:ziehen	T[EHA>
n:zijn	X;)[@V
n:zimmer	BMINHd
n:zondag	9DHbh,
n:zone	5INJ>d
n:zu	i<I>0G
n:zum	J:WCST
n:zur	6=]?SJ
n:zwar	VA@a5R
n:zähler	GKEMDe
n:zählerstand	FM<CaS
n:{x}	PEaDCP
n:¤	fN@C>O
n:ª	Z:?J;Z
n:º	]a2E3:
n:à	CCaQXD
n:ça	bHVED>
n:è	:HX1gD
n:échue	O<GIH]
n:échéance	TUZ:5>
n:édité	AGBMBk
n:émis	CLFNIe
n:émise	;IBLHj
n:énergie	GHCJFi
n:était	6F;IFo
n:été	>95T@o
n:être	?EGT=_
n:última	;CL;:c
n:último	BR5C?g
n:über	EGhH=;
n:übergabe	=H@K=h
n:überweisen	S:BB?X
n:überweisung	K@<=6c
n:überwiesen	9=BKJn
n:übrigen	:?RCXO
n:त	eGAID>
n:थ	eGAID>
p:!	9=I5Xm
p:%	MKW<3[
p:;	BU99_W
p:?	">A~a<
p:a	;TINUV
p:aalst	BHYI;L
p:aan	GM_^9I
p:aangetekend	GJf><F
p:aangifte	;FNGcD
p:aanslag	TECAaA
p:aanslagbiljet	FMGNIb
p:ab	<TQR[E
p:abbiamo	aC8@:e
p:abbonamento	@VVW:M
p:abbuchung	488XeF
p:aber	YAP:WH
p:abgabeart	?I@MEk
p:abgebucht	7_HA_<
p:abgelesen	KN@LEb
p:ablauf	8AO=2d
p:able	HZ?MaB
p:abo	=>-]]R
p:abonado	?EiG7F
p:abonar	f>@MF?
p:abone	a?4ELV
p:abonnement	Ga(j.a
p:abono	7aMCdG
p:about	'FNDlM
p:abrechnung	[@CLC]
p:abroad	3MZJ]U
p:abschlag	OZ<F<N
p:abschläge	caBJE5
p:academic	aE;HAI
p:acc	DiGM@6
p:accept	Q>:A#n
p:accepté	iIONK8
p:acces	>L@MaR
p:acceso	CGaF>L
p:accident	>G<H:n
p:accolta	RB@K?X
p:account	UP?JMS
p:acct	BOMOMb
p:achebe	GK<LVX
p:acheté	FKeJG;
p:acht	3BOA0p
p:acorn	aI:L>P
p:act	LLDLEb
p:acta	EGEL:j
p:action	?U=Y8c
p:actual	[[3<@[
p:ada	:IoJI5
p:add	aH:KSO
p:addebito	FUBR+b
p:added	X:9aRJ
p:additional	aUHMI>
p:addres	<AV?Ha
p:adjust	;D8KVe
p:admin	dBIMCC
p:administration	CFDMJd
p:admission	OJ3J*o
p:adre	?KAK]H
p:adult	O>h=/A
p:advice	2GAMIs
p:af	0iTAJ?
p:affect	:[?JSb
p:afgegeven	9YiI<6
p:afschrijv	:@Ki?;
p:ag	ZH<J<O
p:again	Q2DOaJ
p:against	EF_J:P
p:age	@F4JMl
p:agence	:G<G:o
p:agency	ZB]DP;
p:agenda	?D5FVX
p:agent	7HiH6L
p:agm	^I3EML
p:agre	[7UEII
p:agree	aKHNEP
p:agreement	J6NL_K
p:agua	7CGJOj
p:ahead	,;AUpK
p:ahoy	ANQL9d
p:ahí	[@;U6^
p:ai	A:d:BM
p:aid	EE_Hg3
p:air	?O[N?P
p:al	<QT>/i
p:alarm	.>d>a9
p:all	DO6@[a
p:alla	UVED,Y
p:alle	NA8XJ[
p:alleen	@DaHd2
p:allegato	eF^H7>
p:allemaal	aJ@K>P
p:allen	MAPK4_
p:aller	?=1d9K
p:allotment	TJ5H_N
p:allow	a<TUV@
p:allowance	9a^JQA
p:almeno	E@X@;]
p:almost	12XK>j
p:along	5HUIOX
p:alquiler	;_=LHS
p:already	<D[O,k
p:als	UKG:RQ
p:also	0TQ3aP
p:alta	9BfE@I
p:alte	VZ4=^C
p:alto	>M;K6m
p:altogether	FcFLEI
p:altri	?35N<u
p:altro	.QDmBB
p:alumna	j>6F[A
p:alumno	5ANLDn
p:am	7H]7_N
p:amende	>ABJKd
p:amrani	BK?aBc
p:amt	Y?aB9G
p:an	2ZRH2j
p:anbei	8UNG6a
p:anche	*KIKYS
p:ancora	kTaM05
p:ander	DX?GWL
p:andere	WZ2i5=
p:anderen	:G9HS[
p:angekommen	@HLFZO
p:angepasst	>KMNLc
p:angestellt	AM<LUU
p:animal	CKSH7a
p:anke	5DUAR_
p:anne	>IBI]L
p:anneli	d9bAR5
p:anni	.3P<R^
p:annika	:ZLIa?
p:anniversary	BInG85
p:anno	7X]X?D
p:annual	T]T>DG
p:annuel	Q7ZKMQ
p:annuelle	9hL<=K
p:annulée	;LFLJg
p:annuo	Ea@KJL
p:année	0[4]MZ
p:another	C[?b9S
p:ans	:<]:[H
p:answer	UL9HSV
p:ante	GWU2PM
p:anterior	SVGJ9T
p:anticipación	@KFT^G
p:antigüedad	KM@NJe
p:antrag	=DRBM^
p:anual	]@Oa6B
p:anulada	,Q<I=o
p:any	"Y4TMv
p:anyone	:ISF5a
p:anyth	-aPSa<
p:app	UOHd*C
p:appareil	?DeLGB
p:appartement	<I9KQd
p:appeal	9JCL3p
p:appear	RI:IYZ
p:appli	SD7^'a
p:applianc	TM@N=f
p:applicable	T^>MHH
p:applicant	6IHGYa
p:application	XP?DVN
p:apply	5IRHGi
p:appointment	PF:>4m
p:approv	:G/CVm
p:apr	TI6IA_
p:apre	AKBMj8
p:april	G_Z><K
p:aprè	@=P8Jb
p:apt	<LNME_
p:aquí	TG8B^H
p:are	J<QCaK
p:area	CFOM>e
p:aren't	IMaDFS
p:arequipa	@F=LBi
p:armando	LL6MDm
p:around	:G>HdK
p:arrear	e80G9J
p:arriv	:YECFb
p:arrival	?A76gG
p:arrive	X7TW%W
p:arrivée	<BV;cC
p:art	FV@e]7
p:article	RKCD?a
p:artikel	:GRFZO
p:as	MS6>Q_
p:ascensor	Pa;F@T
p:ash	DNNNKa
p:ask	YDYEa9
p:asked	W>GQMR
p:asks	@NTa7L
p:assess	dCYK::
p:assessment	r>+DYA
p:assicurazione	ZBVA_5
p:assistance	7NWCM]
p:association	JaIKRJ
p:assur	<GaIJP
p:assurance	aG.RRT
p:así	"aQS4b
p:at	MCEJdL
p:atención	EHMKCa
p:attach	:LBIe]
p:attend	2J1=eY
p:attestation	HK@LGg
p:attiva	a3B@8[
p:au	>V=L_R
p:auch	L[K['Q
p:auction	G^:C0a
p:aucun	[Sj<A+
p:aucune	6^8VMa
p:auf	bQQC/R
p:aunt	[@aY5<
p:auparavant	MNeIJ9
p:aus	QQTF;U
p:ausgestellt	@FdH=E
p:aussi	U>L@WL
p:auswei	<ER@VV
p:auszahlung	);cG=V
p:authoriz	EI8LIj
p:auto	aOM=CK
p:autodraft	bBHKAG
p:automatic	/rCV?7
p:automatically	VX@h/E
p:automatico	FSWW6B
p:automatique	;VLUVG
p:automatisch	7_1ZMT
p:automatische	KU/JOZ
p:automática	;J1f6U
p:autopay	5k9KEG
p:autr	QI=IaP
p:autumn	:DSKAc
p:aux	9;O@Bc
p:außer	JMCMDe
p:av	?J>M;l
p:available	YFUL<L
p:avant	CST5LP
p:ave	]J7K<T
p:avec	"FeP2U
p:avez	e[)d58
p:avis	JQ;EAc
p:aviso	DQ?>U[
p:avoid	4FHMaa
p:avon	4>J7_a
p:avviso	a@NFBH
p:award	"9dD3f
p:away	Q<=6Jd
p:aydın	Z?HNKN
p:ayuda	/;9DVc
p:az	]FUH6D
p:año	"]HTLX
p:años	(,T;YY
p:aún	EHENk5
p:b	B;XGbK
p:baby	:KfIV<
p:back	A^?NOX
p:bad	?E^H5a
p:badge	Q>tA16
p:bags	:[MBA]
p:bail	>@hP7=
p:baja	5MSKfB
p:bajo	4B2_9a
p:bakker	XH@N>N
p:bal	d?>L@E
p:balanc	QFANDc
p:balance	I.JI4j
p:balcony	9KAM]P
p:ballot	=J@J[O
p:bancaria	jR:G:7
p:banco	lPPA&;
p:band	TK<L9_
p:bank	MY;JVT
p:banque	K>FJUY
p:barca	]FYI7B
p:barn	KFeHH@
p:base	S@9?dE
p:basic	:a6JHe
p:basso	?K:EHj
p:basta	HKAICg
p:batch	GL4I<k
p:bathroom	dLMLX9
p:baumbach	aKINLC
p:bay	MJ5K:l
p:be	@TF>]V
p:beach	HNELBf
p:beagle	II[J?K
p:beat	CJ<MEj
p:beatrix	IM>Hh>
p:because	<UZETV
p:becom	]K<I?T
p:bedankt	E?YDVL
p:bedrag	-dL9ZW
p:been	JEe8FM
p:before	lAD9DJ
p:beforehand	<LI_SF
p:begin	a3U>IC
p:beginn	<9W@TR
p:beglichen	>FULDa
p:behalten	AJo3Q/
p:behind	fCJ>Q?
p:bei	O@X1KR
p:beim	AEa>VF
p:being	@BX9ZR
p:beitrag	R^:VOF
p:beitragsrechnung	a?5>9W
p:beiträge	MaKMN=
p:bekommen	QHIE:a
p:bel	:?NCTW
p:belastingen	FJDMIa
p:beleg	5FLNAo
p:bell	KLHJ4e
p:bellen	HGGL>d
p:below	Z@ABIT
p:ben	aU:HDL
p:bene	@HXA=S
p:beneficiary	@M7NLn
p:benefit	D93BHv
p:bent	CW+5fR
p:berechnen	l=8E^4
p:bereit	:H5A>p
p:bernasconi	EGbJCL
p:berth	SF*X4p
p:bescheid	_X8H??
p:besoin	eE;@5U
p:best	aIEI>N
p:beste	FMG3aS
p:besteld	UK?E9h
p:bestellt	^@9JVF
p:bestätigen	CHDE?d
p:betaald	bFTQ_1
p:betaalt	iT:>2@
p:betal	]L]J[7
p:betalen	ZG738c
p:betrag	OR@:RT
p:betreibung	@DiKX4
p:betriebskosten	DN@KEg
p:beträge	9_?HBR
p:beträgt	bUB>7I
p:better	@JUG=c
p:between	:X;7Rc
p:beur	/9GMEt
p:beurt	<S?Hd?
p:bezahlt	DN1=VZ
p:bic	AAHMId
p:bien	69P5YV
p:bij	<VM9fC
p:bijdrage	XWMC?K
p:bijna	EHaFa6
p:bike	PGeAa7
p:bill	lR*C>H
p:bin	6V@L=g
p:binnen	"TT/Ac
p:bins	KJ9K<f
p:birch	FBDNFd
p:bird	;HAEbG
p:birth	7JPJaO
p:birthday	;IRI]G
p:biscuit	HAD@aU
p:bisher	Z^4<TH
p:bist	EIaHa8
p:bit	MaSH2N
p:bite	o=INL4
p:bitte	MI1FJe
p:bleibt	MK;S,c
p:blijft	LRMZ4N
p:blijven	5LVY0Z
p:blk	=LYNHS
p:block	RE?IRX
p:blood	,?@Fa]
p:blue	OEkI8=
p:board	gR%GFJ
p:boat	BJVLa?
p:body	@LMOJg
p:boete	[J<LER
p:boiler	E?_Ea7
p:boleta	a@6C8_
p:bolletta	L[4KDc
p:bollettino	j:Ha39
p:bollino	@9PI^G
p:bon	LFID;a
p:bond	M6DQSZ
p:bonifico	^9Y>B@
p:bonjour	34M9Y_
p:bonne	EH5F4t
p:bono	2Da?HC
p:bonu	5A=GWk
p:book	PG4;aV
p:boot	;MBNFi
p:booth	ZNDM?W
p:born	:F7IV_
p:borrow	hM?L:A
p:borrower	VK@M]A
p:bote	>Af?8E
p:both	]c;II?
p:bought	N:t=(0
p:bovengenoemde	DCBHHe
p:bowl	VGVFa6
p:box	KPQaDL
p:boxe	:GVF?X
p:boy	aHCL]<
p:boîte	7Va=SH
p:bramble	LI_AW9
p:branch	%CKaRX
p:brandt	ECSD3c
p:brauchen	:FGhAJ
p:bravo	?=aJ?[
p:break	i?DX/<
p:breakdown	9aWNLR
p:breakfast	BJ?DW]
p:bridge	g>8KC?
p:brief	7;O<[O
p:bring	7VIDiD
p:broadband	@>@U_T
p:broken	PAAL8a
p:brother	jD=H7F
p:brought	SERJ6T
p:brut	0>eMJM
p:brutto	aHMMNB
p:btw	V[aBZ2
p:buchen	F^aM=;
p:buchung	AG?KXP
p:budget	Z]9Ja:
p:build	@CbJCH
p:buiten	EB]K<S
p:bulletin	WCd79B
p:bundle	BM]Ma4
p:bureau	RCTB.c
p:burial	jGQJ?2
p:burn	8I_M6Z
p:bursary	%ESH<z
p:bus	YFTV.K
p:but	x9?JM5
p:buy	?C(BHy
p:buyer	0aBK>e
p:c	<6MNWa
p:c'est	KMXE<V
p:ca	?BR@Gb
p:cabin	aM@L?N
p:cabinet	@??JDi
p:cada	PCJ?=a
p:cadeau	Q:]B8S
p:caduca	=JV7?^
p:caduff	KM=KLf
p:caffè	]JXAY9
p:caisse	8^8I<V
p:caja	.SV9FY
p:cake	JIQH@Z
p:caldaia	/Wa:4U
p:caldera	8LWCIS
p:calendar	:]GZ<U
p:calendario	;a:Cc?
p:call	Q[bTF8
p:calle	18T<*n
p:callum	7KVH_F
p:cambio	fD?M>D
p:came	J6aB@R
p:camera	=I=G;l
p:camp	l@2Bd3
p:can	PSVO>O
p:can't	K=O=VW
p:canada	@I]L>K
p:cancel	>ZSi<F
p:cancell	>D2=/|
p:cancellation	A]aa?;
p:canone	Igc?)<
p:cantidad	R:X85V
p:cap	?J=L_P
p:capital	QRZU1H
p:cara	HM>MXS
p:caravan	XMLM>[
p:card	J?mT:C
p:care	@E=B^X
p:carer	?LcL];
p:carga	9AEe7O
p:cargo	6mLl%:
p:cari	AD<FVY
p:carico	hQ9B8Q
p:carnaval	;K^N@M
p:carné	HL@ZMQ
p:caro	KM@MWV
p:carol	DH6I[g
p:carpet	?M<I]]
p:carri	8XKHc=
p:carrowbeg	@HOKWQ
p:carry	^:VJX;
p:carta	-WWLUL
p:carte	CMqEH7
p:cas	=EYIBW
p:casa	<?M]QN
p:case	57CO*w
p:casella	?DUMDb
p:cash	R<B>@c
p:cashier	@MAI1r
p:caso	Za0:a@
p:cassa	7B9HBp
p:castle	KMAOId
p:caught	WL^L?E
p:cave	=L=DAk
p:cd	=?;H[S
p:ce	8CWPNV
p:cello	?L]N_;
p:cent	X?aW.?
p:center	JN>MIh
p:central	WaZG<8
p:centre	1CR]JT
p:centro	;CLH4j
p:certificado	@CZKHS
p:certificat	aDNB3P
p:certificate	"F]=Ja
p:cette	3Y1LaN
p:cfa	_J?H?L
p:chair	J<BL=_
p:chambre	G@Y>HX
p:chang	KQ-iJS
p:change	C7b5CS
p:chapel	ANIOEf
p:chaque	@KH^LM
p:charg	SZOH6K
p:charge	pM4K7D
p:chaudière	;BCEZU
p:che	@YTMXE
p:check	MWS7OI
p:chemin	ILEMBe
p:cheque	ie<<E*
p:cher	YCW>:O
p:chez	:VTWMH
p:chf	agWR0+
p:chi	GI]2]?
p:chiedere	VCXCb8
p:chien	=BSBaE
p:child	aA><h:
p:children	8IGIYZ
p:chimney	KFiLA7
p:chip	<BaI:F
p:chiuso	7IADZQ
p:chiusura	HI?L7o
p:choos	3fKLIL
p:choose	8G@5dZ
p:chose	WVHK=I
p:chosen	4hCK<X
p:christma	bAGDBN
p:church	iG3C.O
p:chèque	a8A7/]
p:chère	GJ^K@J
p:ci	2JOa7Y
p:ciao	59Z5QQ
p:ciclo	IXVMZ@
p:cierre	C8cJ:E
p:cimitero	CM@L>k
p:cine	;K7a<a
p:cinq	KESG?]
p:circolazione	D=NK=c
p:circular	PN?M_>
p:circulation	FM6M@r
p:cita	1=->eK
p:citation	bMEIAG
p:city	?J6KDt
p:claim	"7E?a~
p:claimant	DI7IOd
p:clarinette	[H>K8P
p:clas	?8c<f9
p:clase	VF>KEa
p:classe	=C4IWW
p:clause	IOS[@N
p:clean	9=0BRp
p:clear	gK9<9J
p:clearance	^KJM@J
p:clerk	?MDMbJ
p:client	]LZ8HB
p:clinic	7E6E[W
p:clos	<=@Ra]
p:close	_POA%J
p:club	S>:PR]
p:clínica	?ILNLi
p:cm	7E6HPo
p:co	BMYC,[
p:coach	K@TEe>
p:coast	CLEMIc
p:coat	FJ:K8m
p:cobertura	YSE=7Y
p:cobra	WG?Z<V
p:cobro	]<KU9P
p:coche	aD3L9Y
p:cod	INFOFd
p:code	6I4T6u
p:codice	JLDMFe
p:coffee	>H7J+x
p:col	ALLB?a
p:colaboradora	?KLKGb
p:cold	[H:Na@
p:cole	@S?LAb
p:coli	7J9=a[
p:collect	LJLU>Y
p:collection	dR9C>B
p:college	>I]E1Z
p:com	]E2HZF
p:come	cQ"QUJ
p:comedor	[6>I>T
p:comincia	<LS?c=
p:coming	DV[S;V
p:commande	NH=GCa
p:comme	97=ZGj
p:commenc	8M]JXK
p:commencement	:J[EBJ
p:comment	>IUCUR
p:commission	5BPHWa
p:committee	WH@IaK
p:common	>]cMG;
p:communication	HM>NJe
p:community	FMAN@e
p:como	(^JYYD
p:company	6AT?Pa
p:compensation	2B:KBu
p:complaint	9MAMDn
p:complet	/CiE8W
p:complete	@EaG;J
p:completion	aa]K>;
p:compra	/AWAUQ
p:compresa	HZZGV9
p:compreso	[Y<?JN
p:compri	GK6FAk
p:compte	1GXTNS
p:compter	AFMHaG
p:comptoir	DFCFi<
p:comune	8?FF]W
p:comunicamo	3PJLGh
p:comunidad	]<H=YK
p:con	RQ;WZG
p:concepto	P8<LDa
p:concern	=N9L:l
p:concerne	AEcNHB
p:concert	MM[;BO
p:concession	cHSCE=
p:condicion	EURE>U
p:condition	GHBK9l
p:condizioni	BA?AUa
p:condominio	fH:F5X
p:conduttore	GK@MDi
p:confidentiality	JOAMHc
p:confirm	"6XCMd
p:confirmation	EL7K7r
p:congratulation	1I@JMs
p:consent	EI_G?Q
p:consideración	CF_F:O
p:consommation	DLCeF;
p:consumo	aI2FDJ
p:contact	4EWEi5
p:continue	@R<HQ_
p:continuent	=fGK3C
p:conto	%]1>Wk
p:contract	d3U]1<
p:contrario	MGJJg:
p:contrassegno	8VPXDa
p:contrato	G6IUNX
p:contratto	5_KSNL
p:contributie	cOL>:H
p:contribution	PhCO.E
p:controllo	>9a>e9
p:contrôle	<F_B.^
p:cook	JOANFc
p:copertura	HJFMDd
p:copi	[Ka?S;
p:copia	iA2B8K
p:copie	,a=HCf
p:copper	DLaD@V
p:copre	FWDF@Z
p:copy	BFIF-i
p:cordial	KMCMHc
p:corn	]I7E0Y
p:corner	LZ5I=[
p:corporation	GN@ONf
p:correo	7aRCVI
p:corriente	Aa>La=
p:corso	2YPPIY
p:corte	cB>JEG
p:cosa	4^W;]?
p:cost	vS0Y@3
p:costume	tGFG@-
p:cotisation	uY)FJ<
p:could	a:KM5K
p:couldn't	eCOIH=
p:council	aUER9D
p:count	WI1IcE
p:counter	iA;[5?
p:country	;MA@Ve
p:county	GE5GVd
p:coupon	dA)X4h
p:coupée	XG@FVG
p:cour	QR_PO=
p:courrier	:Ek:V8
p:course	a<E?MJ
p:court	]F9BA[
p:cover	Qa_L/E
p:coverage	JBmE:8
p:cpr	8>n@6;
p:cr	,?FK4v
p:crat	6bELZB
p:credit	SGLE"_
p:credito	8>XJAf
p:creek	=KCM]K
p:cres	<GEOJk
p:crew	;^ANFR
p:cros	?F^L?Q
p:cross	UD4JOY
p:crown	^?OESA
p:cs	?LDMDj
p:ct	<IRNM]
p:cualquier	Y@@I>T
p:cuatro	<C;AS]
p:cucina	=IQE:b
p:cuenta	Z@^_@9
p:cumple	HYYLF>
p:cuota	eb:a"0
p:current	<8QBIc
p:currently	?FaIYE
p:curti	FMANLb
p:custom	HJ?I>d
p:customer	^@;DEZ
p:cut	^@9F-h
p:cómo	W=W<=S
p:cœur	GJ?NAi
p:d	H3_A<U
p:d'acier	?VGJF[
p:d'eau	HF9J:n
p:d'hiver	=I@LZM
p:d'ici	=BF@Gc
p:d'un	88D;Xe
p:d'une	DHJ>Jg
p:da	LZ<Pe<
p:daar	6a=a2W
p:daarna	:MF[^D
p:dafür	<J2b?h
p:dag	G=APfD
p:dagen	&/S7ZZ
p:dagteken	AJYK?S
p:dal	]4i)I<
p:dalla	_;HC.W
p:damit	^dI]B5
p:dan	7D5MKi
p:danach	IOY0:[
p:dance	fL@KV=
p:daniel	B^UK6M
p:dank	<=??cL
p:danke	>BWD5Y
p:dann	Ra=a(M
p:dass	G:KII^
p:dat	OQXQY:
p:data	-/LATv
p:date	hGHCMB
p:dated	5E=F7z
p:dati	8_=KGV
p:datum	l3?;BA
p:daughter	QJQK8[
p:davide	>DZFAP
p:day	^B/=S_
p:days	N1XNQM
p:deadline	8I9MHq
p:dear	6KDCXi
p:debe	c=8<2T
p:deberá	EEa]_2
p:debit	"~FMG6
p:debt	jA9AS9
p:dec	=H@LDh
p:december	XT;7+a
p:decid	ELKL>^
p:declan	Q@QKXN
p:declin	dHDF:N
p:decorrenza	.<oCN9
p:deduct	HT6J>a
p:dei	D969r>
p:dein	4V0Z>c
p:deine	>_MF>Q
p:dekk	DGaE?S
p:del	WDL7XN
p:delay	<J@L>m
p:delen	P4AH]O
p:delight	8KEJHe
p:delinquent	GHHM@d
p:deliver	@@D?Kg
p:delivery	?F9E6q
p:della	M=KKEY
p:delle	/:9?Sq
p:delphine	EL[L>L
p:dem	QaO>OL
p:demand	pF@KA3
p:demande	CFEE;f
p:demeure	eFW=AA
p:denise	=K;NYa
p:dental	VGSD5V
p:dentro	Y@3A2j
p:department	?JQJH[
p:deposit	g8F@HI
p:depot	OK9JRY
p:depui	RCQ92]
p:der	:ECFbY
p:dermot	@LFNh;
p:dernier	c<b@-@
p:dernière	:bcF=;
p:derrama	ca+C(D
p:derung	EMFOIe
p:des	O8D8aR
p:description	)>DLD|
p:desde	XMKN*Y
p:deshalb	S88G_M
p:deshkar	YM@MCR
p:desk	N;NY^C
p:despué	8YQCWL
p:detail	*CIFMh
p:deux	J8SAaP
p:deuxième	RM8A:c
p:deve	IJcBG@
p:development	aMBH@M
p:devez	[I8D?_
p:devi	KD=ESa
p:devuelto	OAH=A_
p:deze	8>=ATa
p:dezember	^M>G;O
p:dhr	=GYJDN
p:di	JGF@[U
p:diallo	GI=MCm
p:dice	aO/@=O
p:dicembre	b:=IBU
p:dicht	CM9MBk
p:diciembre	h9Q23G
p:did	TDZF<M
p:didn't	cEREF@
p:die	HQI9aN
p:dienst	AFBI?j
p:dienstag	8H3An<
p:diese	>D:KcI
p:dieser	ILPQ@W
p:diez	[>0C2h
p:difference	GfCMI<
p:different	6F=Ve>
p:digital	XIJL>^
p:dinero	=H6^1i
p:dinner	.B^;:h
p:dir	O;^AXD
p:dire	;V[U=C
p:direct	*s@PBL
p:director	-C;H[q
p:diritto	;GcI_7
p:disc	ALeJIP
p:discharg	bCDOMJ
p:disclosure	FMCLJa
p:discount	:G_MIX
p:discretionary	WE>ONR
p:disfrutar	EHENk5
p:disponible	XCLE=T
p:dit	M3,YEa
p:dite	AL<gX6
p:dividend	%;=Jar
p:dlamini	GMBODg
p:dni	=J>^@S
p:do	OH;B^S
p:dob	:BaG4T
p:dock	@M9CaT
p:doctor	MF4CU[
p:documento	aG>J?U
p:doen	,a"^K[
p:does	1_W6MT
p:doesn't	hC=Fb/
p:dog	[UY:4E
p:doing	3K5Waa
p:doit	GH8H;l
p:dollar	KE]D7K
p:dom	EI=K=n
p:domain	R6_70I
p:domicile	EJ:F^X
p:domicilio	DS@KBa
p:domiciliër	_K;[?G
p:don	TF;=Wa
p:don't	_QQO6H
p:donc	GNU7PU
p:donderdag	EH=B=j
p:done	QOV5RD
p:dopo	1BK4Xe
p:dos	@EL2ZW
p:dose	-;0GNs
p:dossier	A4=ATi
p:dott	/CcB<^
p:double	UFW:a=
p:douze	7>_T5P
p:dove	<^QKEJ
p:dovuto	eHHKFF
p:down	S<AS)^
p:dozen	GM:LLg
p:dr	=7E?Xd
p:draft	bC2G]O
p:drain	PI?E<^
p:draw	CA7F1r
p:drei	P/NIg=
p:drie	N2_78X
p:drive	7GAFeI
p:droit	JChZ09
p:drop	a@4H8Z
p:dropp	AE8LYd
p:dry	OECH2g
p:ds	HLEN>h
p:du	;K[A[K
p:dues	Y?9FUK
p:dunmore	ENJLEa
p:duración	/LnP2:
p:durata	3;]G:Q
p:durch	8F:^e8
p:during	V[RH:J
p:durée	=<hSU6
p:dus	SVQ0:^
p:duty	qD>H59
p:dwayne	BKgMG:
p:dès	5C?FkC
p:débiteur	2ECMJo
p:début	/ReGQ<
p:décembre	b?J<ZA
p:décompte	?C;DZX
p:délai	ON9EIa
p:démarche	B[CK<a
p:déménagez	@L:_=Z
p:dépôt	@HCK?f
p:día	GT114u
p:días	V8aACH
p:dû	i;/<7P
p:e	;VWPRH
p:each	^ANN@N
p:early	TDWF8Q
p:earn	4@^E[E
p:earning	<JEMIh
p:east	:I9LLq
p:easter	4H<HOo
p:easy	LI3IaN
p:eat	:M]L8Y
p:edie	FOGOId
p:edificio	F<CGaK
p:een	5HNUXP
p:eens	BM@:^P
p:eerder	GISK@[
p:eerste	B8V7-]
p:efecto	(]}J8"
p:effect	7EHI;o
p:effective	?7m9/G
p:eigenaar	:InLH4
p:eigenanteil	gC]HI6
p:eight	[GWK;I
p:ein	JI]_4L
p:eine	BAV=D]
p:einem	>=OL>f
p:einen	3Yf6I?
p:einer	CE.C[[
p:einfach	_L>H<O
p:eingang	<FUB>X
p:eingegangen	HD@C;m
p:einkommensteuer	INHOLb
p:einmal	SUUY6F
p:einschließlich	>Z9?aL
p:eintritt	FNAMDa
p:election	GF>If>
p:electric	-IWLHh
p:electricity	YH?L>V
p:eleven	<HeGQH
p:eligible	:LLMGi
p:elke	EGi;K?
p:ella	BK[M]=
p:elle	<=fKNC
p:elm	TL?N>_
p:else	PCP@WO
p:eltern	=FLAAb
p:elternabend	@F<IaE
p:email	<IRJYW
p:emergency	SI:M>f
p:emessa	/EaK;[
p:emil	_=]?3G
p:emisión	]FRJ<A
p:emitida	SA;MF]
p:employ	MK6LO_
p:employee	5H"JB~
p:employer	.>U>cT
p:employment	/E?DZl
p:empty	YJ>DBa
p:encargo	^C>J=Q
p:enclos	a9&CSX
p:encore	[=1=_H
p:end	NMZN:J
p:ende	6J&aa^
p:ended	:J@GQi
p:endet	97ZV@M
p:ending	-kVBQI
p:ends	S0URQE
p:energie	HJANId
p:energy	6SZD6a
p:enero	RS^92H
p:enfant	MCSJ?_
p:engineer	Lb6JFM
p:enjoy	>^:JJ_
p:enough	<L6iJI
p:enroll	aBEJ?K
p:enter	ZCZ?EH
p:entonc	IB;AR_
p:entrada	@GdQV:
p:entre	A;5=Oq
p:entretien	AS<J_D
p:entri	YK<_U6
p:entro	aF^EP?
p:entré	KFaDX9
p:entrée	5JgC8F
p:equipment	8aa9[D
p:equipo	AIGL>g
p:er	W:GPUN
p:era	ZB@<,i
p:ergibt	[8CIKR
p:erhalten	C=FK-j
p:erinnerung	N7*Y4k
p:erreur	]?S@=M
p:erstattung	<JDKGe
p:erste	WTQD0W
p:ersten	[RYB3H
p:erteilen	EILKKa
p:erteilt	gOYE:8
p:es	;CLM?g
p:esa	AgCKF=
p:escrito	BCX@e:
p:ese	5PI>_N
p:eso	:ETJFd
p:essensgeld	cQELL<
p:essere	BK6G0q
p:esta	:=_AJM
p:estado	A<f@ET
p:estimada	E3SAaR
p:estimado	*=^E2b
p:estimat	nC8KX5
p:estimate	TG3K;b
p:estratto	?IHL?i
p:está	RXXT%K
p:están	1B;?Xh
p:et	C5bKCR
p:etwa	;HCBX_
p:eu	IB7F=i
p:euch	IGPV?V
p:eur	q_";)C
p:euro	oS0OIA
p:even	Z<Q0NN
p:event	6MELCd
p:ever	GMDX@_
p:every	2:7Yaa
p:everybody	7J?M^T
p:everyone	0HXa9U
p:everyth	QG@IKZ
p:examen	cDVKa1
p:examination	pF4J0<
p:example	.PbT+L
p:exces	O?CK:Z
p:exchange	XL:KQI
p:excursión	[IDA^=
p:exemption	=LaMWB
p:exigible	nE7EM?
p:exp	=J[M=L
p:expect	8H<Bv,
p:expens	9]>LG^
p:expir	T6cE<B
p:expire	9F]=a@
p:expiry	P<jC.:
p:extend	"@jQ&N
p:extension	eC8EU?
p:extra	[N:>2Y
p:extract	HMbNJH
p:eye	CKFEAn
p:eyes	7a;HRW
p:f	U1Z<@P
p:fa	8VMSRK
p:factura	_S@@%Q
p:facture	oM)A5L
p:factuur	O1YACS
p:fahrzeug	CCUK=S
p:fail	PKXIb8
p:fair	?N?_C[
p:faire	J_FR[@
p:fais	>BICcI
p:fait	69RMYM
p:faktura	R83@2[
p:fall	a9>?IM
p:fallen	GQTL>Z
p:faltan	aKGB[?
p:fam	4AhA8A
p:famiglia	;X;@2k
p:famili	aF-HUN
p:familiar	EFaMJR
p:familie	L;MW"_
p:famille	7GSDC]
p:family	W5Z9a;
p:far	bJGD8R
p:fare	E=S9UT
p:farm	ME_J2G
p:faro	EJ=NAj
p:fase	EL>MCg
p:fattura	[+<?GY
p:fatture	CK:KEh
p:fd	?N[NMJ
p:feb	_C=H<P
p:febbraio	:@5^4b
p:febrero	[ZOO>=
p:februar	TMMU@Q
p:februari	AC7c6X
p:february	<:>_=g
p:fecha	]=LNAL
p:federal	bGCMJC
p:fee	fRKHB>
p:feeling	;JC]a>
p:fees	c]6?(C
p:feet	?K=Lf=
p:fehlt	iF<CF=
p:fellside	ACNN?d
p:femi	?KGN6l
p:fence	aBVH:H
p:fenland	E=FM<m
p:ferien	GMEJ;h
p:ferme	HY=NZI
p:fermeture	FG;F<l
p:fermo	;Y<BUQ
p:fermé	MMGNcC
p:ferrand	AKGE?b
p:ferrante	KNDNCi
p:ferreira	7LMNId
p:ferri	n?;J?8
p:ferry	VJ_JB<
p:fest	H?WI@W
p:feste	GJAH@i
p:festgesetzt	o<8I<=
p:fetch	W]?LZ;
p:few	59EESd
p:fiat	HHBNBj
p:fibra	SVAa4K
p:fibre	NFHG@a
p:field	RE6@[K
p:fiesta	CJ=KDi
p:fila	34X:'i
p:file	UYDD;S
p:filed	?LJMGd
p:filing	WM8NJd
p:fill	Mf0W-S
p:film	IbXG=A
p:fils	@J?OIk
p:fin	H8YPOL
p:final	<aC@P[
p:finance	g>BL=@
p:financial	COMONa
p:finanzamt	>H@KHm
p:finca	8I:Hab
p:finch	9]HK=a
p:find	^HEA?T
p:findet	4C+@Oj
p:fine	aB9J^C
p:finger	Q]ZJM7
p:fini	GJaIAE
p:finish	MVR@FN
p:fino	#SR@Ab
p:finocchi	FX7M=X
p:fire	,8aAXI
p:firma	2W]YCL
p:first	XR:@BY
p:fish	@I^I8a
p:fisioterapia	3E9?Rd
p:fit	aFKLHK
p:fitnes	=KbD?J
p:fitt	:BK<;j
p:five	X>cC(E
p:fix	6F[<EV
p:fixe	AJQW>W
p:fixed	Q:uNH,
p:fk	?HNJI^
p:flat	^1_3V<
p:flexible	8K3GfG
p:flight	LE3FId
p:flood	>APH4j
p:floor	G@KJJa
p:flower	NNEGaA
p:flown	aFbL>9
p:flue	YK9NGX
p:fois	a75EaE
p:follow	^4HODP
p:fond	eO7B>N
p:fondo	Pa;J[>
p:food	9F^F_@
p:for	YO@RON
p:forfait	FV=d4E
p:form	CU4Qr5
p:forma	@f>D9O
p:formulario	:HT=SY
p:formule	+bS64W
p:fort	FG9LEk
p:fortnight	_IaHW1
p:found	GIaJ=I
p:four	U;[ABL
p:fr	ON<QgB
p:frai	m=HS?9
p:frau	=IR>C_
p:free	AK0ACu
p:freeze	Q;@E;b
p:freitag	:JAJWV
p:fri	>?2@^S
p:friday	EP@AQ^
p:fridge	2FLGaJ
p:friend	S8TD(Y
p:frist	YTG=TK
p:from	8GUGOa
p:frozen	aNKJ?J
p:ft	bDUIR<
p:fuel	]D>MIX
p:full	I6gQOA
p:fully	2ID?Wn
p:fumi	<;^Ei5
p:fund	aUAD>E
p:fuori	>DJI:d
p:furniture	BJDMHf
p:further	1ENUX[
p:fähre	@K?J?h
p:fällig	DE8BXV
p:fälligkeit	P=>]?P
p:fälligkeiten	chALA(
p:fête	CAX?XF
p:fünf	AFaF:O
p:fürs	2FYAUX
p:g	L?TC.Z
p:g'day	=JKLYR
p:gaat	LaKUT=
p:gafa	KN@NMb
p:galette	9=@GR_
p:gallery	N@aK@H
p:ganz	>ETN[C
p:ganze	?CQX>V
p:gar	@I8]<c
p:garage	W7CO3_
p:garanti	DY[JY?
p:garantie	2;l;?L
p:garantía	A?WDGR
p:garanzia	;F3CXY
p:garde	FIPF>_
p:garden	BTF>^W
p:gas	4VRDIa
p:gasto	R=EH?a
p:gate	BS_>WD
p:gaz	?KYNIV
p:gb	AS_8AM
p:ge	AFbJ)^
p:geachte	O8G>I^
p:geb	ABHI<g
p:geben	CYNa5M
p:geboren	AFGL;k
p:gebühr	S6]S<T
p:gedaan	HM6JCm
p:gedacht	BI@J?k
p:geehrte	GRNB:Y
p:geel	FMDH4n
p:geen	N:E]AW
p:gegen	VL=H[H
p:geht	6])Zg<
p:gekündigt	8>dE2E
p:geld	1;Da5g
p:geldt	]AP>FV
p:gelijke	Rb?D9D
p:gemachtigd	?cHNIA
p:gemeente	,AUA(s
p:gemeentelijke	HMHOKa
p:gemeinde	<K>IPe
p:general	9FFGaH
p:genitori	C=/FeC
p:gennaio	^=]GT>
p:gentile	D:Z6H^
p:genügt	IH]I=S
p:geraghty	GLFNKc
p:gesamt	gPCB<=
p:geschlossen	<@=Y_G
p:geschrieben	KKaD@F
p:gesloten	EGTD6a
p:gesperrt	=>;K6r
p:get	33MP"s
p:gets	bD.CSE
p:gett	6D_HHR
p:geven	HJ][W;
p:geweest	@JY]?D
p:gewesen	5D[ICc
p:gewohnt	;HF=La
p:gewoon	B]1bS@
p:gezin	2E5A^k
p:gialla	AI>a:T
p:gibt	.AT3?h
p:gift	*:gT2M
p:gilt	0YLP_C
p:ging	@H>?;l
p:giorni	@/V4XQ
p:giorno	b>]E8C
p:giovedì	A@W@MW
p:giro	aDDL[9
p:giulia	FGRK?[
p:give	Z=OPCM
p:given	T:V:a<
p:giving	%^<CUd
p:già	cQ>ADI
p:glas	=H_M=I
p:glass	IL;GKb
p:gli	29K9If
p:gmbh	AD0J8w
p:go	WP8TNN
p:godelieve	aH6E^=
p:goed	<TQ?9a
p:goes	La:LUI
p:goff	ELGNJd
p:going	+<bZ)U
p:gold	<^)[>c
p:gone	MU.Y*c
p:good	BGb<FN
p:goodbye	<M9MCl
p:got	<AHOQa
p:gouden	KMFNDb
p:gov	>JCI>h
p:govern	=LGNJj
p:graag	aWPV@D
p:grab	AIi?:@
p:grace	SKY[<:
p:gracia	K;f2SD
p:grade	aIWIJ@
p:grado	FL@NGg
p:grand	7J6[;d
p:grant	;@RG6g
p:grati	G[31Gj
p:gratuit	9BQe<D
p:gratuita	1D7]^K
p:grazie	_A<E_;
p:green	>=mB??
p:groene	?G<K@h
p:gros	9CeK=Q
p:ground	ZG8HPM
p:group	YA8LWM
p:grove	TI?N7b
p:grupo	:D9J6s
p:grüezi	HMcKI@
p:gsm	AJDMKh
p:gst	b?=H4X
p:guarante	=GaLX>
p:guest	7H7Li?
p:guten	?IIH?b
p:guthaben	*S6A_j
p:gutschein	9Ie=4I
p:gutter	F@<K>a
p:gv	NOtOK-
p:gwen	<HJLE_
p:gültig	H:oZ/1
p:h	HCL2R]
p:ha	HT:7Lh
p:haar	6AT=ZN
p:hab	KLaFFC
p:haben	KT<D"k
p:hace	@S;K:c
p:hacer	4C/VYX
p:had	jHcT?1
p:haga	5@PKEb
p:hai	=ZL_3D
p:halbzeit	GLFJaB
p:hale	^I=M=P
p:half	u<3D3J
p:hall	L?KMh@
p:hallo	Q;a:5P
p:halv	nTBL=)
p:hand	Z?9R@^
p:handl	X=HNIa
p:hang	^Gc?:?
p:hannah	JJ9NFj
p:happen	jX86LE
p:happy	aHaY::
p:hard	8E8aST
p:harold	6FWNJh
p:hart	@NWNKS
p:has	RDT5>]
p:hasn't	aIaC69
p:hast	?^SDb5
p:hasta	G9a+SQ
p:hat	1^?9S^
p:hatchback	@L^M>O
p:haus	Q>7Dh:
p:hausratversicherung	IMaK9R
p:have	6QQFeO
p:haven't	B<k;a1
p:having	@KYMAV
p:hay	[PY:[7
p:hb	<ILFE[
p:he	IJ<JWU
p:he's	QMWH]>
p:head	iTWG34
p:health	4B[EaA
p:hear	5@<aT[
p:heard	aHbGQ1
p:heat	9AgXBI
p:heb	GCaIk/
p:hebt	==REWR
p:hedge	JIWM?X
p:heeft	Ih22ZE
p:heer	-;MA2m
p:heizung	UD<HB]
p:hello	0:r@f5
p:help	/>X@Jh
p:hemo	B6?N3i
p:her	cCJM8L
p:here	G=SJQT
p:here's	DYR@XK
p:hereby	VMCMe<
p:herinner	GG<MHh
p:herr	IDk=EH
p:herrn	?GFJ/p
p:heuer	<G^AIN
p:heur	G9;F;h
p:heute	T[9A?N
p:hey	XBR=OG
p:hi	=>YDbJ
p:hier	8BX[1J
p:hierbij	aB[B>8
p:hiermit	SDY?=L
p:high	O^9IZE
p:hij	:[cZ=6
p:hill	DNFJDc
p:him	UI5E/a
p:hire	n=KHN<
p:his	^C3>5^
p:hiver	EJJI8c
p:hiya	FFaH;O
p:hm	=JWNBW
p:ho	YSWB4L
p:hoa	jKGLU6
p:hoeft	4TYW%W
p:hoekstra	=D^D=O
p:hogar	Q2DD>k
p:hoi	U>gC4Q
p:hoja	CI>K:o
p:hola	7/[6SZ
p:hold	Z7D7OS
p:holder	9DaA2O
p:holiday	L<B@_U
p:home	M??1cU
p:honda	GN4NNn
p:hope	<<fE8N
p:hora	2G[CXJ
p:horario	IJTN@a
p:host	9aaIF>
p:hot	SF5E3^
p:hotel	*7&Bx1
p:hour	4VO?Qb
p:hous	W[,HAU
p:house	^KG?UC
p:household	P;2HWa
p:how	=aaDQF
p:hr	0F2I8}
p:hrs	HYUJ>P
p:hst	5[NNKW
p:hugo	4A=YUa
p:hut	HA6=aI
p:huur	W97=Qj
p:huurcontract	BHKK<f
p:huurder	AEK@h?
p:huurt	=@kFS5
p:huésp	CIHOJd
p:hx	EMaNJE
p:hábil	E==EU^
p:höhe	EY;DaE
p:i'd	eE7XA=
p:i'll	aEL]0@
p:i've	bE]G_+
p:iban	a46GZJ
p:ice	SL@I:a
p:ich	YOZNV7
p:ici	CE;H@h
p:id	/<a>XJ
p:if	a7*hDN
p:ignore	<VFN?]
p:igual	LY5N/a
p:ihn	Y]8B-Z
p:ihnen	C7cV4N
p:ihr	;JNYYN
p:ihre	6VCKWZ
p:ihrem	5^c>EE
p:ihren	FLa9IK
p:ihrer	0CBaGb
p:iii	9GYJB]
p:ik	Y:4;m3
p:im	A:aXPF
p:immer	MS8AVV
p:imola	MLdLL=
p:impayée	[H5:DW
p:important	8HDNJm
p:importe	5UR<_Z
p:importo	YEE5+U
p:impôt	bJ[ML:
p:inc	FP9JAh
p:incasso	hNAPD<
p:incl	ZY6CEQ
p:inclu	SH=HCa
p:includ	WaZD9?
p:incluido	;WUYBF
p:income	9D6FIk
p:indicando	;B]DYD
p:inform	fMYOA8
p:información	FI?Z=^
p:information	4@YA1Z
p:ingang	GHcKFA
p:ingangsdatum	B>nH@4
p:ingreso	=BEKCg
p:inh	IMCNDi
p:inicio	[<]A1@
p:initial	VHdMF>
p:inkl	Ge0V0O
p:ins	9WaaN@
p:inscripción	aEhHA3
p:inscription	;MKNKf
p:inspect	7@ZGJR
p:inspection	;YMIJT
p:install	0BfI<L
p:installment	f=WI:E
p:instalment	paIK/%
p:instead	0D]JUL
p:institution	+CcA?c
p:instruct	FI8JGh
p:instruction	<SBH;e
p:instrument	;KAM_K
p:insur	6CYGAV
p:insurance	I<b@=K
p:insurer	dE:E]D
p:int	8D7JEs
p:interest	K9IB=a
p:internet	5;PI@l
p:into	Z=GZS:
p:intérêt	FM<N]R
p:inv	ND<J6]
p:investment	:F8MGn
p:invierno	>I:H:l
p:invit	=L_LVE
p:invitiamo	bBpB5,
p:invoice	lA9G4K
p:inès	?HVMHY
p:io	aIJ@9V
p:ip	CIJNLb
p:iqbal	ML<OKi
p:iron	a@AN@O
p:iscritto	>JfCS8
p:island	DJ?MGh
p:isn't	KDJDg@
p:issu	]9UHEH
p:issue	bL_T.7
p:it	_JFWR>
p:it'll	:JYDKQ
p:it's	PWb6q&
p:item	Z4QBWD
p:itemiz	4LJNBn
p:its	IJ@?Q^
p:itself	CF;YGa
p:iva	;a8RD]
p:j	*8WD.j
p:j'ai	ZIF:9Z
p:ja	3JJG^N
p:jaar	&JJSG^
p:jaarafreken	KN>NGg
p:jacaranda	BE>DPa
p:jahr	JTP[3Q
p:jahre	?5KJTW
p:jahren	=ScD=H
p:jahresabrechnung	IL>J]N
p:jahresbeitrag	SOBU=L
p:jan	hB6JAE
p:januar	]@>B:U
p:januari	-HVE3h
p:january	WV,B+[
p:janvier	OTG@6^
p:je	H^N>GR
p:jean	BLHLCe
p:jess	CAMOOd
p:jetzt	<J9Dj@
p:jeudi	IG9@Y[
p:jeweil	SdJGM;
p:job	1=8H6~
p:john	<M>MFo
p:join	,D?>Wb
p:joint	ZEk46:
p:jone	;JaNLR
p:joseph	@KDOHe
p:jour	44VMJc
p:julie	LI8MMj
p:julián	DJ<MDj
p:jullie	,IR8bJ
p:june	ED>G8p
p:juni	GKVC:[
p:junior	jJ6G_9
p:junta	c5P7X<
p:juror	?M>NWV
p:jury	<K2E]_
p:jusqu'au	M]R="S
p:just	5aZVKN
p:jährlich	Aa[QE8
p:k	L:R:"c
p:ka	@K2MEt
p:kaart	9SPB;^
p:kaartje	BE0]2Z
p:kan	P-I'ZY
p:kantoor	DH<IVa
p:karim	FK?J?k
p:karte	4IfECB
p:kaution	TEBLe=
p:kd	>@TF>W
p:keep	IXaRP=
p:keer	_6cBR5
p:kein	lNX<Q+
p:keine	,:'e+n
p:keinen	fXa@47
p:kennel	8LNIBc
p:kenneth	HNGOBb
p:kennzeichen	;HPJ@[
p:kenteken	48b?.Q
p:kept	WN[WC>
p:kestrel	LNDNId
p:kettle	;^DN?a
p:keys	L]ZF:Q
p:kg	J>_;VE
p:kia	I>@FTa
p:kids	CI2FWb
p:kilo	NMbNJC
p:kind	>AP].^
p:kindervreugd	;LMOMg
p:kindly	>aNFFX
p:kit	8FQHeE
p:kitchen	EC]<'V
p:kl	=JZJ;P
p:klaar	P6/WTU
p:klant	Q?>J=g
p:klantnummer	aL;LHS
p:kleine	>IaHYE
p:km	JRI<bE
p:knee	ANBOJe
p:know	9?RSNZ
p:komen	8:Y8Ca
p:kommt	+QXGNW
p:komt	LYV8IM
p:konto	QTY5SE
p:kort	@AnGD6
p:kost	@HD]?a
p:kosten	I;a?RN
p:kostet	R[+hZ1
p:koud	GK@J7j
p:kowalchuk	MAaJDJ
p:kowalczyk	AK_K=I
p:kr	}2V='"
p:kraftfahrtversicherung	aCBJDF
p:krankenkasse	Kl5@87
p:krijg	UD8H?b
p:krijgt	"1=4Sy
p:ksh	s=0?"E
p:kt	HMFOEb
p:kunstpa	IX?EG]
p:kunt	fL65@X
p:kurz	6EcS9G
p:kw	6IXJ>U
p:kwartaal	8fOGZ4
p:kwh	R[^;9B
p:kx	GIdEY9
p:können	<BaHHU
p:kündigen	cFUG7L
p:kündigung	+QA=Lg
p:l	34SJ?i
p:l'abbonamento	JBAE5j
p:l'addebito	<WAIVT
p:l'anno	@>JAE_
p:l'année	;B<MPe
p:l'avance	>JSGTR
p:l'hiver	LN>MHe
p:l'ordre	cMAB<F
p:l'échéance	=Jf=NB
p:la	cN=VNG
p:laat	A>0]HY
p:laatste	17VTZL
p:laid	dIXL::
p:lambrecht	;EDM;n
p:lamp	??7Ja^
p:lane	IF.DWg
p:lang	0Va@(Q
p:lantern	;G>I7s
p:laptop	IFKI?[
p:larch	;GQKEZ
p:las	EV=)iJ
p:lassen	<I:V6j
p:last	LJU7SR
p:lastschrift	9aIX4N
p:late	VL1;PS
p:later	'T"ZIg
p:latest	4@4EGv
p:laufzeit	8Y_Q89
p:laut	[G>Li4
p:lavori	>I?NIj
p:lavoro	9IBI=j
p:law	=EDYYQ
p:lawn	AG<G?i
p:ld	>MFONe
p:learn	EKAJ<k
p:lease	#4[TNY
p:least	>I8a[L
p:leav	9^L[QJ
p:leave	7OJV^K
p:leclerc	SIdHE?
p:lee	FNLMJa
p:leed	;L;LfC
p:leest	CCnG=2
p:left	7O~4@.
p:legal	8E^D[O
p:lei	Z<:P<a
p:leider	Z:6CaK
p:leistung	CJbFBC
p:lemon	9MBa=S
p:lena	;FgIC<
p:lens	;BaJl-
p:leo	OL>Cf>
p:les	]B.@XW
p:lesen	BI]D<U
p:less	IV1C1h
p:lessen	ODBE@Z
p:lesson	__%LCB
p:let	d?VeK.
p:lets	>M_[D>
p:lett	9KTK<Y
p:letter	bX0RRF
p:letting	>K9LEm
p:lettre	<BJ:2i
p:letture	@L;MDl
p:letzte	L;e90F
p:letzten	5FO=QZ
p:leur	:DTJ^I
p:level	aBXF<F
p:levy	l71@0A
p:lezioni	j?CHUA
p:li	6I;F_S
p:liable	nLAKA3
p:libero	AB@GaR
p:library	I?D;aN
p:libre	AK7VaJ
p:libro	:b-@YP
p:licence	P3PVBT
p:licens	ALaKV@
p:license	OHbJEB
p:lid	:OJbAK
p:liebe	DPA8Ee
p:lieber	^8d=P;
p:liegt	-4g90O
p:lien	EIZK^@
p:lieu	JdC<[<
p:liever	)QSsG"
p:life	=8aAKO
p:light	0GVH9_
p:lighthouse	@NCMWa
p:ligne	cA>9DN
p:ligt	<JQB]J
p:like	CaYPS<
p:limit	b?WF3M
p:limpieza	O_FGC?
p:lindenstraße	HMHM9i
p:lindqvist	8?LK4q
p:line	D:':[f
p:linge	EJEMGf
p:link	M>H[[D
p:lis	DL=Nj:
p:lisbon	GN?NAf
p:list	*=VR[S
p:listo	WX:^6B
p:litr	]FAJ=S
p:little	U8S?=X
p:living	DKUN=_
p:livré	?GWL8h
p:llc	[MWN@C
p:llega	WWQFY:
p:lleno	EHENk5
p:lleva	?[]MEB
p:lm	9LFNJj
p:ln	>L?M@h
p:loan	P1H@eF
p:local	1@0@2}
p:locataire	>C_a>=
p:location	P?[V3L
p:lock	NYZCU?
p:loculo	EDRH?^
p:lodge	7_VM>K
p:loft	JL?LId
p:logement	YF?]?U
p:lohn	DCdGFA
p:london	_M^N9=
p:long	;U^Ba<
p:look	I:i<GG
p:loopt	8HYa<F
p:looptijd	;;ce0=
p:los	@P&FmU
p:lost	REYH:N
p:lot	h76F/T
p:lots	cH?M^8
p:love	L=aUJD
p:lovelace	:IoJI5
p:lovely	2H^@VM
p:low	I?YG;T
p:lowe	CLHNLb
p:lower	XH4HKU
p:lowie	AD<MCk
p:loyer	HN8F6h
p:lr	HNBNCf
p:ltd	+g5E:c
p:luc	>GRJ[K
p:lucia	;L?E?h
p:lucky	<LBM>j
p:luego	>=A7Rb
p:lugo	MLdLL=
p:luis	INIOEd
p:lun	EL:M?l
p:lunch	AD6C_L
p:lund	B@JG8d
p:lundi	8HR@e>
p:lune	7CMCZT
p:là	<CTVLP
p:länger	EG<MDh
p:límite	CDaK=R
p:línea	,QQ<eE
p:líquido	:@EJIj
p:m	8VJURU
p:ma	O?H7&o
p:maand	RKQH/W
p:maanden	JPQ?aD
p:maar	b?Q9VF
p:machen	=GOFK_
p:machine	GE_?UH
p:macht	aE5<KN
p:machtig	ag?G;.
p:madame	P;H;Fd
p:made	[ZC?Y?
p:maes	]G_J<@
p:mag	8AQV0a
p:mahnung	KaL?8R
p:mail	36TRVS
p:mailtje	?;:EV^
p:main	X@Y?TC
p:maintenance	oB=T5:
p:maintenant	AHCLaL
p:mais	aFN?<P
p:make	F=S4?d
p:making	QL;KUY
p:mal	WETI7T
p:male	@J:X<j
p:malgré	OFGKCa
p:man	[GSD._
p:management	9J8L<r
p:manager	<O5L@o
p:manca	WH6<b@
p:mandat	^9UXZ3
p:mando	e:TE4F
p:mano	X9E@SW
p:manque	X?8E_C
p:mantenimiento	2RUBCT
p:many	2B6?hU
p:mar	UK<MC_
p:march	h]BZ06
p:marché	DF7CXd
p:mardi	HED>Fb
p:margaret	N?bF6L
p:marine	@MWJMV
p:marisol	DGkD;@
p:mark	;GXI=a
p:market	EG@HY^
p:marriage	VMEL@X
p:marsh	IL[KY@
p:marta	Y?DBH[
p:martedì	CKEK@f
p:masern	CLDMCh
p:match	UG=L5d
p:mate	@J>ITa
p:mateo	RJGG=a
p:material	2A@JBq
p:maternity	7HVFR[
p:math	1DAKgI
p:matin	EG=H=j
p:matricola	:FSF<X
p:matrícula	J5P?/b
p:matter	SL8IaE
p:matur	.KUS_G
p:maturity	/KZ]CP
p:may	S<SGML
p:mdm	GKSM?[
p:me	U,>TPS
p:mean	TL@La?
p:medical	5?@8To
p:mee	28M>ZY
p:meer	><lO6I
p:meet	F@(>z1
p:mehr	B5UfK<
p:mei	GLZHd6
p:meisterbetrieb	HMCNHb
p:meld	ML]H@L
p:melden	GHS?;d
p:member	DJ@=iQ
p:membership	[RCa;P
p:memorial	IMCNDb
p:mend	BLEIn5
p:meno	>EBA[T
p:mensen	aLCJ@P
p:mensual	._>7PX
p:mensualidad	XHVLZ?
p:mention	WH8G>]
p:menu	>W:D[M
p:menuiserie	=JBNKk
p:merci	MVA:^K
p:mes	US:_DH
p:mese	6[]O9S
p:mesi	9FZREP
p:message	=H,I^]
p:messe	@J=L=q
p:met	%DKaQ[
p:meter	NZ??SP
p:method	MaTBP;
p:meubl	HMaFCK
p:mevr	<GVMYN
p:mevrouw	OO9ANa
p:mia	@K<NGl
p:mick	ENBLFb
p:midi	HHILAa
p:midnight	HE.FbQ
p:miete	+8@C[d
p:mieter	8CCE?i
p:mietvertrag	SALF@X
p:mijn	<BX<VL
p:mijnheer	FJGMJc
p:mil	NU5E>a
p:mile	;APFZP
p:mileage	6]>FDZ
p:milk	aFBG?H
p:mill	N?,G]U
p:millbrook	>FGI@j
p:million	2HALDr
p:min	m=[A:2
p:mini	DG8M@l
p:minimum	aNg;0B
p:minut	&E:Z3~
p:minute	=JGM9o
p:mir	dDPBLC
p:mis	>H>]VE
p:misma	;Td=AF
p:mismo	5A<:1t
p:miss	CE(S@w
p:mit	-PIL@l
p:mix	LMXL?O
p:mme	(8QCbN
p:mn	IN8NLj
p:mo	/?GCU_
p:mobile	SdWC:@
p:mode	Xe1S3D
p:modem	>L@JSc
p:modification	LHGNHc
p:moet	W9XCZB
p:moeten	NI5>T^
p:mogen	9G;F9o
p:moin	.HD@/w
p:mois	"U_MTI
p:moitié	XK=IaD
p:mollet	?VGJF[
p:moment	]K]F=@
p:mon	,=1aPU
p:monate	GXdXH,
p:monaten	AGP?VQ
p:monatlich	D66P9j
p:monatslinsen	?aRM@M
p:monday	:C0TPf
p:money	q::Q5C
p:monitor	?VZKIK
p:monsieur	J;a;9Y
p:montant	[DD=8W
p:monte	?YINNW
p:month	R@QS5Y
p:month's	^E9I9^
p:monto	g=GLN<
p:mooi	@KCaVE
p:moor	aFYH@D
p:mora	?E;?bN
p:more	_4Vi+E
p:morn	&UVF]I
p:moroso	HJ8G^O
p:mortgage	>JPKXX
p:moss	5FaJ@G
p:most	SJ?WMQ
p:mostra	GN?LHd
p:mot	C>lCJ:
p:motivo	bD47FW
p:motor	3=a:;a
p:moulin	aJ>N=a
p:move	N?^T.J
p:moved	Z?RIPI
p:moving	'5J^>n
p:moyennant	MNaNKD
p:mr	(MJHkS
p:mrs	AZO?GW
p:ms	(LDCSm
p:much	VcT>C=
p:mulhearne	SBdF8E
p:mum	;KYMe@
p:mump	CLDMCh
p:municipal	VUKG@Q
p:museum	UHe?[3
p:music	ALcWG;
p:muss	/XK:UO
p:must	d:W7PA
p:mutual	5g@K>C
p:mutuelle	OX8IRW
p:muy	@C0?Km
p:mw	CF+JBz
p:mwst	KNZF3S
p:my	U=:ZNN
p:más	GPO=j;
p:même	;QNN_B
p:möchten	2CpQF6
p:möglich	7Ab7GR
p:müssen	0O_aGA
p:n	V?Y@=T
p:n'a	H9E8Nd
p:n'avez	EaZ@DM
p:n'ont	=WHNC[
p:n'y	FL<GSY
p:na	1:KD_K
p:naam	A>DMHg
p:naar	BSO;aD
p:nach	c5CS@P
p:nachzahlung	j1<GCR
p:nacimiento	8E>MCs
p:nada	&f"Z@Y
p:nadia	GLCNEd
p:nadie	EH?J?h
p:name	4B_@B^
p:namur	HAaHDF
p:nata	KJ=N8p
p:national	6ITH;a
p:nato	KL:M<k
p:natural	kF7Y:7
p:nd	TS4DaF
p:ne	EQMd;L
p:nearly	Q6u?26
p:nee	O;YE[G
p:need	0CX9^^
p:neem	FJHX9Y
p:neighbour	HE.DQc
p:nel	8UBj8K
p:nella	>L7=cM
p:net	BMa7)a
p:nether	EMMN;h
p:netto	6(f>+[
p:network	@GVJ>S
p:neu	W>QL.b
p:neue	]<*8]P
p:neuen	N_[S6A
p:neuer	TS4XOI
p:neuter	IMMM6f
p:never	eF_C25
p:new	NI7M<m
p:news	"QRD^S
p:newsletter	4H=KEn
p:next	?S5fbD
p:ngozi	;NaMJH
p:ni	EL-J6n
p:nicht	L9IpO?
p:niente	LK<WSQ
p:nieuw	8RW;K[
p:nieuwe	4OPAVT
p:night	J>K9UV
p:niks	<a8e-T
p:nil	R8FC0a
p:nine	NKaJPB
p:ningún	A^RI?K
p:nivel	IO@OHg
p:no	1RXJTW
p:nobody	[[RI?<
p:noch	YAX5PL
p:nog	jWK'U9
p:noi	AV9_4Y
p:nombre	@F^CEP
p:none	R=TGKM
p:nooit	DK@KTY
p:noon	@H4CSc
p:noor	SLWL=N
p:noreen	ULgL>;
p:normal	9VXB8Y
p:normally	FNJNEc
p:north	aIGLEM
p:northern	=L9M^W
p:nos	VI>C6e
p:nosotro	;>a4MO
p:not	B]_W9H
p:nota	Q@X6LI
p:notary	6J<HTj
p:note	J?L<cI
p:noth	*iESD^
p:notic	AZEH3_
p:notice	JN8?Se
p:nous	1C_SFV
p:nouveau	5=)8^_
p:nouvell	DI8FZ_
p:nouvelle	CO?EAd
p:nov	5E4J>q
p:november	n=a542
p:novembre	bNG<9H
p:noviembre	gA>C<E
p:nowak	CI>I_U
p:nr	E=RJUS
p:nu	(_PY/S
p:nuestra	9AS?3c
p:nuestro	FK<aAW
p:nueva	4B3iW:
p:nuevo	KY8OMU
p:nuit	EW;L?c
p:nulla	>^LOSG
p:number	]=]F'K
p:numero	0B?]=c
p:nummer	/_-W*l
p:numéro	Yag:53
p:nun	@KI>aT
p:nuova	ED@DBh
p:nuovo	2SZ5XB
p:nur	+LJIHd
p:nursery	fMDK@I
p:nutzungsrecht	HKK;YW
p:nº	JACJEd
p:nächste	9YRWJI
p:né	OBXC:U
p:número	,SX9;f
p:o	S,Jr:H
p:ob	ZDGD=P
p:obra	:FZ=e8
p:ochoa	GKaIBD
p:october	a[DF8C
p:oder	6?MfL?
p:off	O<0P;s
p:offen	a*?3KU
p:offence	HF7JVX
p:offener	Z?<=7a
p:offer	1FR@Mi
p:offert	JU:K<b
p:offerta	JM=^JV
p:offerte	DGNH>[
p:officer	FL<LV_
p:official	@GTOI^
p:oficina	:@Ka9W
p:og	VH;HNX
p:oggetto	JS[=8R
p:ogni	EFYS]=
p:oh	=JWM>]
p:ohne	=2ZU5a
p:oil	N=HLDg
p:ok	]XDLY:
p:okafor	=CQGZQ
p:okonjo	?L^LHH
p:okoro	?MaN=W
p:old	E6^=YM
p:oltre	<VZ<^H
p:oluwaseun	;NcLEH
p:om	62NJ=h
p:oma	AK;GLf
p:omaggio	@]?LIN
p:omschrijv	8F:LGq
p:once	U@,F:h
p:onder	PWUX5J
p:onderhoud	AS7J>a
p:ones	2f:KEZ
p:online	a=%R[C
p:only	F8E>,n
p:ons	;[bS=E
p:ont	BEbIa7
p:ontvangen	;3N7.l
p:ontvangt	5EFHZd
p:onze	S:N:SQ
p:ook	aN:HXE
p:op	C@VA[S
p:opdracht	3T9VCk
p:open	U:@@YT
p:operative	:_HNHL
p:operator	?JaBED
p:opnieuw	CC^G7W
p:optician	8GQLaK
p:option	WI8XA_
p:opvang	[BBL>P
p:opzegg	>@381t
p:opzeggen	5ZU9SI
p:opzegtermijn	GD8JDn
p:or	GG4SS^
p:ora	HC@FQ^
p:orchard	WEOL?O
p:order	Ko":MQ
p:ore	=OW5GX
p:original	9@HIQi
p:ort	=F?NBn
p:ortega	=DIMEi
p:osei	XD=FAV
p:other	W?,DLb
p:otherwise	8>EC3n
p:otoño	EHENk5
p:otra	?CaVa1
p:otro	4aFULL
p:ou	ZV:aKG
p:ouder	W>K<t*
p:oui	@HhFCK
p:ours	9GTJSY
p:out	>eGEIW
p:outage	DNENFe
p:outside	[V^E4A
p:outstand	R9'>TZ
p:oven	5F;?3y
p:over	MD=X[O
p:overdraft	[CaK=C
p:overdue	a88F4Q
p:overeenkomst	IFe@F?
p:overleaf	RK=b;C
p:overmaken	d8V=V:
p:overpaid	=a9H:a
p:overzicht	;LMOMg
p:owe	hLJ=:F
p:owed	=C9F6o
p:owing	[06CSO
p:own	@CK9>p
p:owner	iB>BKO
p:oyelaran	EM<NBl
p:p	)VXN[M
p:pa	7@oF<6
p:paciente	G;0E4n
p:pack	a8UF2N
p:package	5cMPFY
p:padre	@IdF=J
p:paga	R]96LP
p:pagada	oGINM2
p:pagado	2=RDlC
p:pagamento	^+RS)I
p:pagar	QZC8AQ
p:pagare	nP2R7A
p:pagata	OU/?6]
p:pagato	S:HBGZ
p:page	UJ'UYR
p:pago	WfN1O;
p:pague	SC4ARX
p:paid	P<OAHa
p:paiement	OY6C5U
p:paint	@MFNEa
p:paket	1a3QW^
p:panda	FG>M?o
p:panel	8EkJB;
p:papadaki	FMDN?i
p:paper	a@4>ZD
p:papier	?E5J>p
p:par	8?^AAW
p:para	gAQ?[9
p:parcel	GC6HGe
p:parcela	JBK79g
p:parent	V;&NcI
p:parish	ENJKMc
p:park	.OX>eN
p:parqu	O_HGE=
p:part	hFX=T6
p:parte	AMCa'a
p:parti	?HCNIh
p:partie	RZ:F7W
p:partir	+XLR@a
p:partner	bXTNL<
p:party	I=6?aS
p:pas	<SHa8X
p:pasa	1NPAcD
p:pasado	ZI9Af7
p:pasaremo	TE_=;E
p:paso	.<?Da^
p:pass	<*rL:>
p:passa	?Y9FQ]
p:passe	9CSL5e
p:passenger	?HNIh;
p:passport	NAa=BH
p:passt	DIVbB8
p:passé	U[C>MH
p:past	LCD<Oa
p:patente	:3jE8?
p:patient	E>0FTj
p:patient's	XE5K=W
p:patio	GKTL>a
p:patiënt	a<6H7T
p:patiëntenfactuur	KMBOGg
p:patrol	ADUJ>a
p:patron	CG:L9k
p:pauline	<LWU;W
p:paws	Y:FNLR
p:pax	CNJOAk
p:pay	XJ??EY
p:payable	M):AYa
p:payant	1r<[9-
p:payer	Z7%5]U
p:paying	[:Q@VF
p:payment	jhM<H'
p:paynow	5BWLXQ
p:payroll	;MCM]_
p:payé	8@N@Ge
p:payée	@JaNLK
p:paz	>IaK5Q
p:peak	AHfL?A
p:pec	FELD=e
p:pedido	?K=HP]
p:peeter	GIBKEf
p:pena	7Z1gX5
p:penalty	NB/BOb
p:pendiente	nM;B-C
p:pension	.F)IK~
p:people	^A<D]D
p:per	[VK6>U
p:perché	VX[5R/
p:period	9H]HJX
p:periode	NR-[;U
p:periodo	=[eDRC
p:permi	;FRA5g
p:permit	P9g<T=
p:pero	aB2aS3
p:person	JB->)z
p:personen	8XZF7Q
p:personn	Y<RKGH
p:período	^W<@[=
p:pesa	9KZL<a
p:pet	[7BCD^
p:peter	>MGN=m
p:petit	UAb?6C
p:peux	_M@F^:
p:phon	IH;KSa
p:photo	/CG<aS
p:photograph	?LCGZY
p:pianist	aNIO?D
p:piano	gOGH)S
p:pick	K@7:ZU
p:pina	O[aHW9
p:piso	g57GSC
p:pitch	JaTZ=G
p:più	-6FcWP
p:pl	COKONa
p:plaat	?a9B6a
p:plac	GGPC:e
p:place	LFE@fH
p:plan	NadRN2
p:plann	PK>J:a
p:plant	[BSE=O
p:plate	JHsHN/
p:platz	HEZ[6>
p:play	(@jDJG
p:plaza	E@WOXF
p:pleas	=FVKXT
p:please	E^G=kD
p:pleasure	BL8MHg
p:pledg	a=?J=Q
p:pln	ZI=LAR
p:plot	ZDF>OQ
p:plus	;fQKMH
p:pm	1W>=jJ
p:pneu	FK7MCi
p:po	cJULDA
p:poi	UVb0W;
p:point	L=Z:0U
p:poli	I5_B8I
p:police	GKXB=O
p:policy	KOdODA
p:policyholder	KY1JGf
p:polizza	OWDf,F
p:poll	;NDGaK
p:pool	=F:I,u
p:pop	GA6]/a
p:porque	[aKDR:
p:port	:]KE<W
p:portal	^B<:HX
p:portion	WE=I6W
p:portrait	^J?LSD
p:pos	;E^A.W
p:pose	b<4E8Y
p:position	@L:ZAf
p:possible	1[N@/]
p:post	==b>c@
p:posta	KX?YII
p:postale	XX<KBS
p:postma	?HdI@A
p:potrà	FE3CaJ
p:pottery	HKQLb=
p:pound	qF:HK*
p:pounder	BL@NCg
p:pour	]C7RUQ
p:pourrez	@;8ETf
p:poursuivre	BJ<d8M
p:pp	>E8VYX
p:pr	JL>KZQ
p:practis	LN_N[9
p:prairie	;GcFCF
p:pre	>K5J3u
p:preavviso	@GVCKX
p:precio	8JFTaR
p:pregunta	BFIA8i
p:prei	;UUX;M
p:preise	CEDKJh
p:premie	2MXY[=
p:premier	D@RESY
p:premio	W]N=8O
p:premis	DKiIA9
p:premium	dLWI>;
p:première	PR[H;R
p:preneur	=I^NJK
p:prepaid	7?fH:H
p:prepar	ZKQZA?
p:pres	QK>LWP
p:prescription	7G_F7e
p:present	-W>UDn
p:presenta	?AVISU
p:presentar	KGBLh;
p:presente	ZD[<*G
p:president	>H?L;o
p:prestazione	5GGMBr
p:presupuesto	;JIAW^
p:preventivo	AFCC:i
p:previou	7BEKGn
p:prezzo	4SU_5K
p:pric	[J;LCX
p:price	K3:W%l
p:prij	4ZTC0a
p:prima	HEYaN@
p:primary	7MALTg
p:prime	4RVURV
p:primer	bWSR>0
p:primera	aK7Z[:
p:primero	a@NFNG
p:primo	7>^A7R
p:principal	7GZHYK
p:print	FBA?^S
p:pris	N^aEV4
p:private	[KIC:X
p:prix	;TNP6X
p:priya	=EOKDa
p:prize	PC9J=a
p:pro	IXLY<O
p:probeabo	@RGTIZ
p:process	0J]KFR
p:prochain	=FD;Lf
p:prochaine	=JSAaE
p:product	:?[A3X
p:proef	?@mCI0
p:program	8I=D7r
p:programme	@KDL=k
p:promise	]ZcLD/
p:proof	2HA>aL
p:property	eEZFN9
p:proprietor	=NaLJH
p:prorogata	NODOKa
p:prossima	;UdE=A
p:prossimo	>VO@]B
p:protection	N9dB?A
p:prova	KYEXY?
p:provider	5_hHA6
p:provision	nE6F9M
p:provisional	bCIIe3
p:prueba	EXUP5L
p:prämie	<DCV?h
p:préférez	AI>cS6
p:prélevé	>P7H=j
p:prélevée	AA>UTa
p:prélèvement	Cm-W]6
p:présent	;?aGaF
p:présente	X>R?9O
p:prévu	/J>cS]
p:prêt	EMXK>a
p:próxima	>SDY^=
p:próximo	48aQ/J
p:public	6D6Cac
p:puede	O*5[%m
p:pugh	<GIOMk
p:pump	5DK^WL
p:puoi	U^>[:B
p:pupil	_L?M<J
p:purchas	OJeH6G
p:purchase	I?MD@^
p:pure	GE7BZY
p:purpose	:KJL<a
p:pvt	IK6NHd
p:période	Aa5ZHP
p:póliza	M8DN2k
p:q	ZG<KEO
p:qr	Q<RTFP
p:qualify	>LTMLa
p:quand	8CV>YS
p:quando	DBMD7b
p:quarter	aLJQ+H
p:quarterly	Z9aG9B
p:quatre	_>aAN;
p:quay	@IVI;X
p:que	.c]@LM
p:queda	Y^"UQJ
p:quedan	[6W@g6
p:quello	4B_Kd2
p:querido	=H4G;p
p:questa	DX6LLU
p:question	4ACCYX
p:questo	=]>FWQ
p:qui	2UXQ[E
p:quick	WaaJ7;
p:quien	7H8aaE
p:quindi	B=NdBL
p:quite	9J=KJm
p:quot	>K==Zm
p:quota	E>a50]
p:quote	ZD;><X
p:qx	WLaMb:
p:r	oY;B5D
p:ra	<D:IX^
p:rabi	6<RDi@
p:raccomandata	=FECVb
p:rack	ILDL>d
p:rahul	BMHNId
p:rail	<K=E>g
p:railcard	>J_K9C
p:rais	bLLMDB
p:raison	=FBF:m
p:ramiro	IG?NHd
p:rappel	a7[6_8
p:rata	fO99<D
p:rate	LDOQ>Y
p:rather	Q[IWY0
p:rating	HLaOKE
p:raus	EJME=_
p:rawcliffe	UFYE=N
p:ray	5EGEZa
p:rd	aGEH=Q
p:re	]E[U9B
p:reach	XIP?HL
p:read	;=1FYg
p:reader	8D=IVe
p:ready	aX<=l(
p:real	L;?H^S
p:reason	IF8FTa
p:rebate	WF:I[H
p:rec'd	YKYH=H
p:recall	1K3Ed^
p:recargo	dCGLEE
p:recedere	BLDa@^
p:receipt	9@6FTm
p:receiv	I;QA6d
p:receive	EEWG?V
p:recepción	8=5@'y
p:reception	WI4DVR
p:rechnung	bI"O)P
p:rechnungsbetrag	oBFII4
p:rechnungsdatum	PW2B6S
p:rechnungszeitraum	U>>G?U
p:recibido	SW@Z?M
p:recibimo	=DgKAF
p:reckon	K@GNJ_
p:recommandée	DHS?>[
p:reconduction	?F2j7C
p:reconduit	ORNaCC
p:record	8TN@Ja
p:recordamo	c@CLa:
p:recovery	<G7K][
p:recycl	_OaOI8
p:red	YIaB2E
p:reden	7@=L=p
p:redevance	>[WR^8
p:ref	@EIJ=k
p:reference	ICUG<Y
p:refund	.:2@ao
p:refundable	mMBJB:
p:refuse	g@KJ[4
p:reg	2H_I4R
p:regard	cF;I=I
p:register	8<E;a]
p:registration	]9e:/A
p:registrato	=GaHBF
p:registro	@;KC:i
p:registry	NMIM?_
p:regret	VHAE;X
p:regular	[_;KV5
p:rehearsal	7I8G8w
p:reken	1>^6UQ
p:rekenen	GaJM_;
p:releas	6IXJ<]
p:relevé	?I>LFk
p:relief	<NIONf
p:remain	a8Q=]>
p:remboursement	KECCBc
p:remember	J^JHZ>
p:remind	dE>IZ?
p:reminder	bChF13
p:remittance	:IEOLj
p:removal	=I>MIf
p:remplacement	EK=C=j
p:renew	TKIq3G
p:renewal	a0GZ9T
p:renouvelle	@DV]Q8
p:renovación	7[CaQ:
p:renovado	bKA8a9
p:rent	z5BD@3
p:rente	I5FGVa
p:renter	BKdLDB
p:renueva	;Y[i4.
p:reopen	ANLNi8
p:repa	X80F;]
p:repair	]A6?WO
p:repart	?CRVRM
p:repayment	p5<H:7
p:repeint	CM@E_N
p:replac	@GgHZ:
p:replacement	FI>I;f
p:reply	JA6>+o
p:report	>FODcM
p:reprise	aJ2aY8
p:republic	;JDM@n
p:request	R<"PLl
p:requir	6J8KCn
p:reserv	gG8Hb/
p:resident	(A]A-a
p:residential	FJJJ=e
p:resignation	DN1JGp
p:rest	Y9NA]@
p:resta	kR7P>G
p:restano	ia2F<?
p:restbetrag	]^E;E;
p:reste	e@e0Q2
p:restent	PJ>CEa
p:result	ZF=DXI
p:retainer	]IK]<A
p:retard	DLINJa
p:retir	<HAKaS
p:retiro	^J@F>Y
p:retour	9C6A]R
p:retta	i:<Ia6
p:return	_X<2JN
p:revenu	HMEOBd
p:revenue	^L@HCL
p:review	S<SKHV
p:revisión	h89JCO
p:rey	FIJNJb
p:reye	=K9GXa
p:reçu	jWM42?
p:ribera	?D;JaF
p:riceve	@a=K@T
p:ricevimento	aG^J5>
p:richiesta	QBaK>L
p:rien	7]KKSO
p:riesgo	Za<K^5
p:rifatto	EFb?LE
p:rilasciato	7BaF@R
p:rimborso	RFXJ?M
p:ring	LES_=L
p:rinnova	2_YOQ:
p:rinnovo	-NM]*c
p:rise	N@YHaA
p:risulta	c;&:CR
p:river	?L7H=k
p:rm	OJ9KBe
p:road	:SEBUZ
p:rod	DN^L?H
p:roll	)<6j,d
p:roma	7H>G4r
p:rond	?GYX<M
p:roof	b<AHBT
p:room	KIR;d;
p:rosa	VB:K?a
p:rosalind	JMaJ=J
p:rose	8LDLa_
p:rota	7DDIVi
p:round	_ZMD@B
p:route	@J6K=o
p:rowan	=LiMF:
p:rs	p4D>4D
p:rt	=LfD8A
p:rue	FCDC@m
p:rueda	5BHLHn
p:rule	kCVWK)
p:run	U[F@DN
p:runs	TeO7W=
p:règlement	4_J:RL
p:réception	;@Xa<M
p:référence	@MB[LT
p:régler	_9?BAV
p:réglé	DDU@HW
p:réglée	WC4@>^
p:régularisation	GLBFHa
p:réponse	CK5aXS
p:réseau	GGfJ<E
p:résiliation	DFMA:a
p:résultat	>EQJCa
p:rôle	?J<EaK
p:röteln	CLDMCh
p:s	TLK5<Z
p:s'élève	V_HGD>
p:sa	7B%Q0|
p:sabato	UGM@a?
p:sache	@F^@GJ
p:safety	6FZHNO
p:sagen	GI:I[N
p:said	rTU?%0
p:sainte	JMKOEc
p:saison	9C1_ZD
p:sala	e=S:V<
p:salary	>D3JAs
p:saldare	FWjGY-
p:saldo	gHQ5K<
p:sale	B>(XUd
p:salle	6G2VaW
p:salt	==7In7
p:saludo	KMCMHc
p:salut	JIeJA?
p:salvo	ESb@:F
p:same	<TCHfJ
p:samen	i78C>F
p:san	DGD>Ya
p:sander	SB9MDa
p:sanitaria	<I8<bU
p:sans	PA1aWG
p:sanz	KK;MEi
p:sanzione	^B1Fg<
p:sarà	^ZX?D:
p:sat	D:K>Pa
p:saturday	GB8BTg
p:sauf	Y=a;.R
p:save	PD-F0n
p:saver	:MUMEa
p:saving	)E4D9}
p:say	*>PkEP
p:says	a;&@Ea
p:sc	SGFI7_
p:scade	(VOca6
p:scadenza	L%IW>[
p:scaduta	D@0@=q
p:scaffold	;MFN@i
p:scala	FF4E1t
p:scan	RJ:DKU
p:schade	8DFV=Z
p:schedul	<G<FZa
p:schedule	VRWG>F
p:scheme	kF6K/C
p:schicken	X7<]7Q
p:scholarship	0ARKi>
p:schon	0@T:YX
p:school	P;??Ia
p:schreiben	3V:C8k
p:schriftlich	CG<]5a
p:schriftwechsel	aKINLC
p:schrijven	3kSK?:
p:scolaire	cH6A7T
p:scout	]LBJ^;
p:screen	;HDK=i
p:sea	@MEIaF
p:season	NR^]"J
p:seat	S>m9T7
p:sech	cBD<PK
p:second	WJH=a=
p:seconda	^AB=TH
p:secretaría	<MdLCB
p:section	YI,I3h
p:security	A[]D9T
p:see	IB<BIf
p:segreteria	U>8CXR
p:seguimo	4G?JU]
p:seguir	9V[NV<
p:segundo	d?VLK<
p:seguro	Y^>GKF
p:según	NY=C_@
p:sehr	ML[6NN
p:sei	/QW5VQ
p:sein	@8JLgD
p:seis	?BVB7c
p:seit	@:i:"Q
p:seizoen	AZ0Z^C
p:sekretariat	GK>NEh
p:selbst	7<[4/o
p:select	>KAM@k
p:self	]D;K>P
p:sell	;HH?4h
p:semain	>H[Fb<
p:semana	=@8Bn>
p:semester	J<WVUJ
p:semestre	>ZV[Y0
p:sempre	7FS^]<
p:send	AeJX?L
p:sensi	J?c@8@
p:sent	WUU8TA
p:sepa	]@EDHP
p:separate	;NFNIg
p:serena	CV:DBc
p:serenazgo	O_HGE=
p:serial	<B[JAP
p:serie	EJ?MFk
p:seront	>B[FWK
p:serv	dE5HAS
p:serve	<AUUTF
p:server	;FDJFk
p:servic	;E]IVH
p:service	9CT@Jb
p:servicio	2T6B/w
p:servizi	HM;J[O
p:servizio	RCiGA?
p:servono	;D[;YL
p:ses	<IF>Ic
p:session	^HWD2H
p:set	X^";NT
p:settimana	<V9CUS
p:settimane	DDTF:X
p:settl	B?VEDc
p:settle	aQ>ELJ
p:settlement	YI=GBP
p:setzen	jGJHL2
p:seul	[<Y0CT
p:seven	3IRKSW
p:severn	DNJONb
p:sewer	gLALL9
p:sex	>JOK:a
p:shall	=Dp;CA
p:shar	NA;9S]
p:share	]7E;NL
p:sharma	EMJNKa
p:she	3F8EbP
p:shed	3YaCBU
p:sheet	4HBI2s
p:shift	;K;NDm
p:ship	jF;MC<
p:shirt	TH9Ug7
p:shop	GRa?AS
p:short	]C+AYI
p:should	P<D7r8
p:show	FA"=D|
p:shown	JI2F?d
p:shri	7ECLIm
p:shut	.H:Ia]
p:sia	[GQF>F
p:siamo	4WXW1a
p:sicher	YD5SWP
p:side	6YOIFZ
p:sie	E6@^=e
p:siempre	BCaDBO
p:sig	.6<U_]
p:sign	FYTUa4
p:signature	e?-:=W
p:signor	:?ZCLS
p:signora	J?aA2a
p:signore	?IEMCh
p:sigu	0EUa]1
p:sigue	aUH<6S
p:siguient	@C<GTc
p:siguiente	LMA>;h
p:silver	=D7I_a
p:sim	5U_L2N
p:simply	=LBMCf
p:since	e:g=A4
p:sind	@J@CMd
p:singapore	eF;K^8
p:single	L^>KaD
p:sink	gE/H8L
p:sint	]>9FAK
p:siobhan	3H7NFt
p:sir	@VKGSX
p:sister	GA7H7p
p:sit	=]FNDM
p:site	3VcXBI
p:sitt	TGY]0B
p:situation	7MGM<o
p:six	QMIMcH
p:sk	9GaJ7E
p:ski	aGaJB=
p:skiing	FMDL?d
p:skip	EaNVW?
p:skonto	cDDKE?
p:sleep	7FYK=U
p:sleutel	DJYL=T
p:slip	]<SF8R
p:slipp	aFSJ<F
p:small	PDP@OT
p:smart	4eOE>N
p:smith	BOEOJg
p:smt	9K3MCt
p:snow	WG6K:Y
p:so	I]7YSR
p:socia	8>0=ba
p:social	]=6LER
p:society	_CGJ^<
p:socio	F3-FLp
p:sofa	5a<IKh
p:software	=KAMDl
p:soin	>C>HbT
p:soit	aBX>FE
p:sol	=L;DcM
p:sola	8]EYOG
p:solange	GL[=[E
p:sold	/=UC[T
p:solde	LTO?1V
p:solicitud	GC<BQ^
p:sollecito	:>@LIj
p:solo	HRUTO>
p:somebody	;LBHTU
p:someth	+G9?fZ
p:somme	J7<BLi
p:sommer	DDSF=a
p:son	^MG?QJ
p:sono	YO6DNW
p:sons	5G9Kaf
p:sonst	9@1<aP
p:sont	bAK93_
p:soon	9YWPTI
p:sooner	8KKcPC
p:sorry	LS"<Fm
p:sort	ND9FTZ
p:sosta	IE>KB]
p:sotto	Y?AIEW
p:souhaitez	8HYI3b
p:soup	9KHIEj
p:sous	YAHF5_
p:souscrit	UFW6<O
p:soy	OAZB@X
p:space	UZ]NE<
p:special	N7?FU]
p:speed	8J@LZ_
p:speeltuinver	;LMOMg
p:spend	0>0@b^
p:spent	BKdKUC
p:spese	KP=BBZ
p:split	m5<J>;
p:spread	fc5@[(
p:spring	bM5QRI
p:spätesten	i6UO@>
p:squad	gN=MHA
p:square	GL<JX^
p:sr	J;7<Ld
p:sra	68:O7z
p:ssa	/CcB<^
p:st	NW:DJW
p:staan	aF6CTS
p:staat	[2]1VA
p:stadt	<UVK?Y
p:staff	5_XJ@O
p:stage	ZG@L@R
p:stagione	SEGJ9b
p:stair	7HXHMV
p:stamp	LJED3h
p:stand	_6=@[E
p:standard	9Ta;0S
p:start	>LJO:a
p:stata	[LN?SE
p:state	LHND@_
p:statement	]F"A<g
p:station	3CCFXZ
p:stationnement	I;a=JP
p:stato	9GB@_T
p:statt	6X03Pg
p:statu	R7Y>0R
p:stay	UAVRU;
p:steht	C>2[fQ
p:steigt	MWE]@J
p:stellen	VHE=?b
p:stellplatz	4FaFAR
p:steuer	V_HKG;
p:still	oMQ2P-
p:stilzwijgend	FDQa;K
p:stopp	cET[5E
p:stoppen	EJP[<Q
p:stopt	4R2Y8^
p:stor	K_SME?
p:storage	]YZE6=
p:store	OHWI5R
p:storm	JFAI?]
p:stornorechnung	<MNONe
p:straat	Wa:J*b
p:straight	=GFMBi
p:strand	FMcOG@
p:strata	g>EKA?
p:street	NCQ=JZ
p:strom	>E_<[A
p:stroom	ET<DXY
p:student	gC>BMR
p:studio	F4U5:a
p:sua	LHG;H_
p:sub	V?_I<C
p:sube	EKBiR5
p:subject	[GBH*m
p:submitt	WL;LWG
p:subs	[JcFV7
p:subscription	mZ?d"6
p:suit	==6EWd
p:suite	dSA<QH
p:suivant	9@aE?W
p:sul	;W9?Q]
p:sum	U:HAJP
p:summary	;JAMEr
p:summe	RS;E@U
p:summer	_<_OS9
p:summon	TN@JWK
p:sun	8G6Gac
p:sunday	GB-FKd
p:suo	6SbF;Y
p:super	<GAMMk
p:supply	bDHG=Q
p:support	WZSH<E
p:sur	E2CDDl
p:surcharge	aM=MJJ
p:sure	GJ?LXT
p:surf	:D8KAo
p:surgery	[I1H?c
p:survey	:I8@Pd
p:surveyor	TJ=M>^
p:sus	*AL9Ve
p:suscripción	VJMZ;H
p:suspend	TK=KWM
p:suya	7F5?8s
p:svwz	5>?K4x
p:swap	5c?a];
p:swept	UEgK>6
p:swim	DLRU;[
p:swimm	bF8K>E
p:swimmer	_NZLQ:
p:swing	<IBM]O
p:switch	2SFXJY
p:számla	n=.A/6
p:sábado	@JFNaD
p:sé	>Sg<8E
p:séanc	cDF?DJ
p:série	FNEOLf
p:sérénité	<BY=F^
p:sì	<L_FY>
p:t	"JGF[c
p:ta	NAH]4Z
p:tab	cK;K=J
p:table	cB.9QJ
p:tacitamente	FBaM9P
p:tacite	FKAcB=
p:tacitement	FJOc:G
p:tacito	<AHaAZ
p:tag	46a<FU
p:tage	6X,EXT
p:tagen	>cY<KD
p:take	R2)SQZ
p:taken	7dmHF<
p:taking	:E_H9P
p:talisman	;JCI^V
p:talk	=J0JRo
p:también	>AVYHQ
p:tan	5D.I:x
p:tanvi	V>_J8F
p:tap	<L<BFg
p:tard	P;#7Ds
p:tardar	T;V9]B
p:tarde	7<,4mE
p:targa	9AaE5Y
p:tarif	:Rh/3K
p:tarifa	RZ;B]D
p:tariff	EHVV6U
p:tarjeta	7ETkCI
p:tarrant	KNRN=_
p:tasa	C[ZL;O
p:tassa	AI=a^9
p:tax	f=7C8W
p:taxe	AaKQ8W
p:taxpayer	;KENLk
p:tb	8dCB=R
p:tds	:IHNHg
p:te	aTWA?E
p:tea	DJ9N7q
p:teacher	7JQK[K
p:team	J?@CcK
p:teatro	BJ@NdC
p:technique	FJ<NGh
p:tegen	DH?K=i
p:tejado	_14C.Z
p:telefonata	;C:b5W
p:telephone	IbRCPA
p:television	DKBNId
p:telken	DMM=<g
p:tell	TDU?TI
p:tempo	9AAI:n
p:temporada	>G^:bA
p:tenancy	LH_Y?D
p:tenant	[DjFL7
p:tenga	@KOMN]
p:ter	aXZET1
p:tercero	GGCLDa
p:teresa	=F?MV[
p:term	j7XS6@
p:terme	aI:]=C
p:termijn	?^=I@V
p:termijnbedrag	]SKJH<
p:termijnen	Oi;?P:
p:termin	^>D;a:
p:termina	TjNK.=
p:terminat	[Y>E8W
p:termine	,OL[_D
p:terrace	DKSJ:^
p:terug	%6H8F{
p:terza	;FVETQ
p:tessera	75>Bak
p:test	/;c6WL
p:tevoren	CDJBGc
p:th	[YL<l%
p:than	MO;a8a
p:thank	?U:LDk
p:that	:Y?GaU
p:that's	I;AP+o
p:their	4WZ@[C
p:then	*P(QLp
p:there	:a<<Fi
p:there's	DnK;PB
p:therm	GNHNBe
p:these	WAaJJB
p:thing	#@IgHV
p:think	:J3CPr
p:third	V9URTH
p:thirty	:aMIDP
p:thoma	DFEJ@i
p:thornbury	BMEM:j
p:those	WKWH7N
p:three	e=i<0:
p:through	@af;G?
p:thru	<LNL<]
p:thu	2C5;iB
p:thui	;C41mI
p:thur	8H6FVm
p:thursday	bC=KSF
p:tick	QR4]3W
p:ticket	A;b;IS
p:tidwell	eLXMC7
p:tien	5Bdab/
p:tienda	FG@L@j
p:tiene	LT/.Wa
p:tienen	@KADOb
p:tier	.r>F?8
p:tijd	@Eb@5U
p:till	r>"@9V
p:time	CXDKeE
p:tin	V?NG/a
p:title	1C/I+|
p:titulaire	HKeMT<
p:titular	:>PE8m
p:tn	MLcLJ?
p:toch	1>]i57
p:todavía	F<a7ZP
p:today	X9@BLZ
p:todo	>8IQQX
p:together	QGCD2c
p:togliamo	DGTH<X
p:told	DU@:Q_
p:toll	]C?GBQ
p:tomato	FKKL:c
p:tommaso	@EBMKi
p:ton	J];U+Z
p:too	<^1;aR
p:took	4G^K:U
p:top	77E;Yb
p:torneo	<LQCZK
p:tot	4KWW-b
p:totaal	gK.@DF
p:total	aj&?D:
p:totale	cO"6ZF
p:touch	HJZI>U
p:toujour	SBLF>a
p:tour	UE6Yh=
p:tout	5Ja-:h
p:toute	5I<B>o
p:toward	EA8L7f
p:tower	IOINIa
p:town	8F1KAw
p:trabajador	ENAOHh
p:trabajadora	BGVK8Z
p:trabajo	XJI;>W
p:train	J?CFN_
p:tran	;KFMAn
p:transaction	5D2J6r
p:transfer	C339We
p:transferencia	47h7i1
p:travaux	TC7BXU
p:travel	'@k:RB
p:tre	?PTHaA
p:treasurer	?HYG2c
p:treat	FA%F.t
p:treatment	EI?MFh
p:treinta	;^[XZ0
p:tremblay	FKVL?R
p:trente	LAEG:f
p:tres	RXY'j6
p:trial	[PI[L=
p:tried	nBAD:?
p:trimestre	hN/P-H
p:trip	T:M;OU
p:troi	fCH>VA
p:trotz	a;5=?]
p:truck	GJjJ:;
p:trust	_?RH]6
p:try	AG_;*b
p:ttc	YVO:a6
p:tu	@PSZ5R
p:tua	RA+VXX
p:tue	4J@<Ne
p:tuesday	QD2AaJ
p:tuition	cBLF=F
p:tun	VG-c4W
p:tuo	=W=]VF
p:turn	B=Q<Fa
p:tutti	eI;CPA
p:tutto	>[QB>P
p:tv	R.MRSO
p:tva	YaLFA4
p:twee	>ZR6h@
p:tweede	cEfGX-
p:twelve	;@RMB^
p:twenty	_JUFa5
p:twice	3aMH=a
p:two	NQ^8BM
p:type	)9k?[?
p:tyre	XZ7I:O
p:técnico	BK<El;
p:téléphone	CEbXB>
p:término	>I@OC^
p:u	;UNDL[
p:ufficio	>FLF^O
p:uhr	@5O6iD
p:uit	JI@c8V
p:uiterlijk	R>O3[L
p:ulteriore	cCTCLA
p:ultimo	c?LJ@I
p:um	TUURH@
p:un	F6GUUX
p:una	EO[?5[
p:und	GS?EPZ
p:under	5:O@Mn
p:unidad	a>9MIW
p:union	[F_KA@
p:unit	YLf;*E
p:university	@K_I]?
p:unles	EC<aWN
p:unpaid	W=J;*Y
p:uns	@9NGU[
p:unser	/AK4<m
p:unsere	a>D;6a
p:unserem	d9nDM#
p:unserer	2>7@Ln
p:unter	9E6VLg
p:unterrichtsbeginn	GL?I?f
p:until	RNR<ET
p:unverändert	Da:D=S
p:updat	-I3Bff
p:update	9JGHSa
p:upkeep	aK>K>F
p:upper	MJ[Z5J
p:upright	=K^LCO
p:ups	JKeCa4
p:ur	ZK<N_?
p:uren	HK;a;[
p:ursina	CJ4I>l
p:us	SCVP-Y
p:usage	R;UJ<X
p:usd	IA<S0a
p:use	D=9]=j
p:used	K9P;TS
p:user	BHDLHd
p:using	GM?aHa
p:uso	RD]86M
p:ust	UZ8[NB
p:usted	2c(YbB
p:usual	XK9HSU
p:usually	BNBMaL
p:usuario	3>n?8>
p:utente	HIELHf
p:utenza	EMFKBe
p:uur	"a17aa
p:uw	O=AKdK
p:v	U=78Id
p:va	[c[-A9
p:vacacion	:HOYTK
p:vaccination	<DBBk9
p:vaccine	2;YI(_
p:vacuna	9J_?f;
p:vak	KNBOJa
p:val	LNLL>e
p:valable	PSXB7N
p:vale	5>CHQa
p:valencia	FK9LGj
p:valley	AKBOKh
p:vallé	HLFNJa
p:valor	RY7H8N
p:valt	@H?Y6b
p:valu	2K?L9w
p:value	?:RJaO
p:valuta	JFf>?A
p:van	DGO>N]
p:vanaf	/Y1>7r
p:vandamme	JJ?MFh
p:vanzelf	HW<a@R
p:varie	BCIAcB
p:vasseur	BL<IAl
p:vast	==WTIR
p:vaste	IK>JS[
p:vat	fL,C_G
p:ve	FK@a[C
p:vece	KIb<]4
p:vecino	PE;AVa
p:veertien	@DU>cA
p:veg	CHXX:Y
p:vehicle	J<cD2L
p:vehículo	Z?N^?B
p:vence	o%1YSG
p:vencimiento	eAR6EA
p:vendredi	=D=BQe
p:venerdì	CL7H_O
p:vengono	:aKLIW
p:vente	[M:LGY
p:verandert	CF]F6[
p:verano	<FE?dH
p:verbale	XF3J2d
p:verein	UH3U_?
p:vereinskonto	=^=K4_
p:verleng	GKb;PC
p:verlengd	U7KaWB
p:verlengen	=U3POX
p:verlängert	MUQ[2E
p:verlängerung	<@M]4W
p:versare	o8H:-E
p:versata	=BaMIS
p:versato	;>fIAJ
p:versement	_PG>4E
p:versichert	7GVC;X
p:version	CL7OIm
p:versé	;B]<VR
p:vertrag	ANJW6^
p:vertragsbeginn	EIkHB6
p:vertragsende	9K]YS;
p:vertragskonto	JNCLHa
p:vervaldag	T;1QaL
p:vervaldatum	N7/CaH
p:verwacht	LIEK<e
p:verwarnungsgeld	PF@BB[
p:very	":9E[_
p:verzeker	J>bTV6
p:verzekerde	JJ;MLj
p:vez	U4VK,[
p:vi	C?XX9W
p:via	(LMDUa
p:vice	DNGOKd
p:vidal	EKRMj5
p:viene	5>cWKE
p:vient	?Y<BeB
p:vier	SY&=>_
p:viern	?W]BTB
p:vieux	BG7I_R
p:view	AKMJaF
p:vigencia	<OT=<S
p:vigente	6@cF4C
p:vigueur	;KH@h8
p:vijf	?aSK;K
p:village	ZNEN>Y
p:ville	JMHN>e
p:vin	8IhH>@
p:virement	U>U;EQ
p:visa	AWJ?MV
p:visit	JCeEED
p:visita	AObC,Y
p:vo	=F?MYT
p:voir	O<?a=F
p:vol	@J<J6q
p:voldaan	L@]I4J
p:voldoen	c;a=1=
p:volgende	8k7W7A
p:volta	Ia<K;P
p:vom	OJAJ-d
p:von	TQ_':V
p:voor	CCD>_Z
p:voortgezet	LJGLCb
p:vor	a>E8QO
p:vorher	,RQDaD
p:vorig	IK@CSR
p:vorst	FG?K>k
p:vorstand	Y]MA>E
p:vos	"^m3HF
p:voted	A>]DA^
p:votre	=OWRSL
p:voucher	m<c?,2
p:vous	9=QZK[
p:voyage	>KBJVY
p:vragen	VHXJ[@
p:vrij	@ALi]9
p:vrijdag	KLDLaB
p:vroeg	>JI@Cd
p:vroom	:E_K<P
p:vu	AA1FTg
p:vuole	HK@F[K
p:vystavení	dG?G?@
p:véhicule	&FZ5Ja
p:w	2<g@=G
p:waarvan	>=KJ<h
p:wage	->-:Xz
p:wait	[;TUAH
p:walk	:E?EfH
p:wall	LNcLM?
p:war	8RVAFa
p:ward	;IYI6^
p:warehouse	AL]J7L
p:waren	RI7@>d
p:warm	7D]D[D
p:warrant	=I^I;N
p:warranty	<GaJ;M
p:wartung	<@^K0^
p:was	IZ@,Ma
p:wasn't	|JJA2%
p:wasser	[D0GUQ
p:wat	/6N62m
p:watch	EKaNDK
p:water	d;B:%a
p:wattle	KI_M[=
p:way	PB6W,c
p:we'd	T?f7L9
p:we'll	/O"aSc
p:we're	S05QKa
p:we've	R.XH.[
p:weather	CNHNAg
p:web	?K]CBQ
p:wed	JHB=T[
p:wedd	ZD]GL=
p:wednesday	.IROQV
p:week	>UaGQL
p:weekly	S=EJQQ
p:weer	;O;TCa
p:wegen	AB:a4i
p:wei	CK>LHi
p:weiter	RQ<b?N
p:weitere	3?X])U
p:weken	7QY>b<
p:wel	=?S<VO
p:welcome	2IGCTc
p:well	4CGBEk
p:wenn	=8W8Pa
p:wensen	JL>H:k
p:went	U>6H/j
p:wer	1XnLD3
p:werden	.Z(:Ub
p:were	YYJD'P
p:werkdagen	3DRC5g
p:werken	CSc@_0
p:werkt	aY<LD@
p:weten	:=,UNc
p:what	Wa89?U
p:what's	NKQJ0j
p:whatever	XL<_MA
p:when	N2JI=a
p:whenever	GK;LGi
p:whether	BHQK2e
p:which	a8V;2W
p:while	0BGHKb
p:whitby	>I9MFn
p:whitcombe	COaOLJ
p:white	?CfG[5
p:who	.P>3g_
p:whole	HR*XAc
p:whom	GOAAVi
p:why	9I7@/s
p:wie	BMK<^P
p:wieder	M0YKSH
p:wij	DW?=J^
p:wil	aDSK.T
p:will	1[FSgL
p:willkommen	BJYJ_:
p:wilma	MOCONa
p:wilt	/;QWDX
p:window	aDTD?K
p:windscreen	>K]L;[
p:winifr	=KFMDi
p:winner	9LJNFj
p:winter	H=.P0z
p:wir	UYOGW@
p:wird	FBZ:d?
p:wish	;CVEIW
p:with	9YPHdH
p:withdrawal	.E5ISj
p:withdrawn	,G>IYf
p:within	G?KC_O
p:without	Y45ONY
p:wo	3C2E^S
p:woche	IL=MNa
p:wochen	:]J.eE
p:woensdag	:@EAR^
p:wohnbau	fHBMGC
p:wohnung	=I9DVf
p:wollen	B^?UFJ
p:won	8E8GMj
p:won't	XHW4KL
p:word	+HTIs2
p:worden	<C[Nb:
p:wordt	"WBU1r
p:work	E26>_a
p:worker	:EUK>b
p:worth	+Y[KRX
p:would	@QaYO?
p:wouter	FK<KDi
p:writ	EIM==_
p:write	VGPV2Z
p:written	VJSW.T
p:wrong	;EBGLp
p:wrote	aI]G8?
p:wunsch	<G7HQg
p:wurde	EN+,-t
p:www	EIJJAc
p:wäre	UJY?>I
p:x	nSG:/C
p:ximena	CIANJi
p:xx	AGWF:_
p:xxx	bI@I@C
p:y	@7KV<g
p:ya	FPEVeA
p:year	RIwLE1
p:year's	l=RaZ"
p:yearly	^AWVM4
p:yellow	BMBFQb
p:yes	U?O<KN
p:yet	a<ZG6@
p:yildiz	GHGKBf
p:you'd	La[PM@
p:you'll	:S0U9r
p:you're	W1dMO=
p:you've	<WhHO=
p:yourself	:FRF_L
p:yr	T?YG9J
p:yusuf	SIcHA>
p:yıldırım	?KaJIE
p:z	*DKFNq
p:za	Z?ESLF
p:zaal	W?PHRM
p:zahlbar	UY.BCO
p:zahlen	iFG;_6
p:zahlt	<AQF^V
p:zahlung	L@CDMZ
p:zaterdag	8=P@YQ
p:ze	'<d;3_
p:zeggen	VAE<]L
p:zeit	KDECCd
p:zeitraum	8AaD<U
p:zelf	hV^2L3
p:zero	cKDH9F
p:zes	EDaH0c
p:zet	<_8W:Q
p:ziehen	8aZU4E
p:ziet	KLUJ6g
p:zijn	2<RV@a
p:zimmer	@LHNIh
p:zin	JN?_@R
p:zinssatz	>E]DEL
p:zit	5Xa:DC
p:zitten	HKAI9n
p:zo	=Z@B^D
p:zoal	FLGCGa
p:zona	VHOI4a
p:zonder	X;L7SV
p:zone	V8aB+H
p:zoo	[A_NG;
p:zorgverzekeraar	HLCE<d
p:zu	[/:Y]K
p:zur	T=LNRJ
p:zurück	7USDKU
p:zusammen	aa::8D
p:zustellung	;ETI;_
p:zwar	7FUBPW
p:zwei	ULRIa?
p:zweite	5DZ@b<
p:zwischen	>HaD[>
p:{x}	AId@aK
p:¤	nW<J2O
p:º	MW>>SO
p:à	fPQ?X8
p:ça	E;LSSR
p:è	d9S"_B
p:échéance	OYVS?E
p:école	DNAOGg
p:émise	:DFJE_
p:étage	MNAOMd
p:était	fE4E:N
p:été	GFP.ZW
p:één	B3^1WU
p:êtes	/UOY.d
p:être	@GQIaE
p:última	aC9G]@
p:último	GFJ;.h
p:účtu	XE7G9N
p:über	O5b7>P
p:übergeben	;IXJJX
p:überweisen	G,M91h
p:überweisung	4E]LJQ
p:überwiesen	:B2=][
p:částka	aGCG?D
p:क	fIBKF;
p:ब	ZE>G@L
p:ल	ZE>G@L
p:⏎	KFU?Sh
s:! #	UX@C]D
s:! for	jEINI9
s:! il	IKAIBe
s:! it	OL3G:f
s:! je	FJbI_5
s:! last	RD-CXZ
s:! the	<LBMAi
s:! your	:HaLRN
s:! {x}	GM:OIi
s:! ¤	P=LIHV
s:! ⏎	SC4DbF
s:# !	OC8HVV
s:# #	R=^MDR
s:# .	ZEaB9M
s:# :	aOG>c4
s:# ;	;HRH1f
s:# a	@3NPFf
s:# aan	.ZDKXa
s:# ab	_D7E>Y
s:# abgelesen	JMBLHa
s:# abonada	=B[MLY
s:# abonado	;HGLLh
s:# abono	:EEOOi
s:# acconto	?BMNMd
s:# account	XU?IEL
s:# addebito	<S@IFV
s:# advance	=IKOLf
s:# after	^?=HQK
s:# ahead	BF8ZRW
s:# al	B^>A5Y
s:# all	KGEH9_
s:# am	^K^C/>
s:# an	SaFF@K
s:# and	X7KFbC
s:# ante	H@949j
s:# any	>H?LJg
s:# appel	^IBJ@H
s:# are	e[;I<A
s:# arrive	D@BLFe
s:# at	jA-A9V
s:# au	I>a89Z
s:# auf	WG4HCa
s:# auszahlung	6B9JDn
s:# avant	WD4f8=
s:# ave	VJXI;J
s:# b	P:/EY]
s:# back	OF:L8_
s:# band	INCNOc
s:# bank	aC>J;P
s:# bar	AGFMMb
s:# be	dXNE0C
s:# before	U?AWVC
s:# bei	bFaFJ3
s:# being	JJaL@T
s:# besteld	CGGNGi
s:# bestellt	DIEK>a
s:# betaald	I:XHHV
s:# betaaldatum	5aDIKX
s:# betalen	U=aHFI
s:# bezahlt	OA4LFc
s:# bill	=?_IEO
s:# bis	;KN5Xa
s:# bitte	aD:a<>
s:# bonifico	aAKMMC
s:# book	>M]LRC
s:# both	iIKNJ5
s:# bought	@JKNJd
s:# bring	hKHKP7
s:# by	f0NN(L
s:# c	?GPI5b
s:# call	SLBDa>
s:# canone	;^BLHO
s:# card	C/FF=q
s:# cash	pIIKW.
s:# chacun	AhEIE:
s:# charg	SJX@?N
s:# charge	o8>KG=
s:# check	PK>L>a
s:# child	cJDCS7
s:# claim	9BUKHU
s:# clas	CNLN>Z
s:# clear	eKMNL;
s:# clos	)D0JXp
s:# close	SH?JKa
s:# code	N@IIB]
s:# collect	1eAL@U
s:# come	W4:C/a
s:# commenc	3FZJGP
s:# con	6AfDAP
s:# contract	cJIF=L
s:# court	E@NH:b
s:# cover	BGcLK@
s:# credit	5>fMIN
s:# cres	9F=NHo
s:# ct	<IINMg
s:# d	aKVKH:
s:# da	Za_@8-
s:# dagteken	DKBMGh
s:# dal	Z>K?8Q
s:# dalla	>g7IFD
s:# data	^7?G>U
s:# date	VU?HGR
s:# dated	1MJNJp
s:# datum	@J?J;t
s:# days	0_cF;Q
s:# de	AO_=GP
s:# deadline	S@AAYJ
s:# deal	@IGIJa
s:# debit	Wa2D97
s:# del	[EcD&F
s:# delinquent	iJCLK3
s:# deliver	ALMMCb
s:# delivery	aIKMMB
s:# deposit	KGDKAa
s:# des	WJaH8I
s:# desde	EFJMMa
s:# di	NCRC3^
s:# die	AA?GXa
s:# direct	=]HKGM
s:# dose	8DAK^O
s:# down	2HZNJb
s:# dr	XG?K^C
s:# du	>J;KGn
s:# due	bU0CK@
s:# e	9Y8IAg
s:# each	a:8I;S
s:# effective	>F9MLp
s:# el	N-HDEe
s:# emitida	@KIMLg
s:# ending	0=gJIF
s:# ends	HLoLC3
s:# entro	pE345D
s:# exp	?IoKE2
s:# expect	_A>K@G
s:# expir	D?[CDK
s:# expiry	=HYJGL
s:# f	RFMF;X
s:# facture	EKKNKb
s:# family	8KLNJk
s:# fecha	JT6C;e
s:# fee	RG5F<[
s:# filed	HNDOBc
s:# filing	IM=NLb
s:# final	pG^LK+
s:# finish	eJ_HB:
s:# fino	5Qc>=J
s:# first	Uc1F9A
s:# fixed	=LXMHP
s:# for	R=H=bH
s:# fr	DIEJIe
s:# free	[C2F2g
s:# from	D<AG<l
s:# ft	bDYH5<
s:# full	gH?II@
s:# fällig	JOSH;T
s:# für	7C5H9w
s:# gas	JNANHa
s:# geldig	LLcKL@
s:# go	Se2H5J
s:# goes	IB=MFc
s:# good	1>YHES
s:# graag	gJLLG<
s:# guarantee	FNhNM:
s:# gültig	JHbKIB
s:# h	9INI9c
s:# ha	aF9J@P
s:# half	KS9C7^
s:# has	[IWJ8I
s:# hasta	QA4PN[
s:# have	OJ>K:f
s:# head	eB6F8O
s:# held	^G>L@G
s:# het	OZX>@J
s:# if	_G<HPD
s:# il	TH/AQc
s:# im	?JVMVO
s:# in	MPK<IW
s:# incasso	=GEJI_
s:# inkl	DYCG@Z
s:# installment	8EMMIj
s:# instalment	T5GKIT
s:# interest	XG9LIQ
s:# ip	CILNOa
s:# is	]=QH4N
s:# issu	BJ4NLt
s:# issue	=KFNMh
s:# ist	]=aD7@
s:# it	^:JT(S
s:# it's	fL:FCK
s:# iva	Kf<C:L
s:# je	=RGLMb
s:# jeweil	a[BJE5
s:# jusqu'au	hHOE:C
s:# k	CKAMHd
s:# kindly	hGIJ8B
s:# kun	HHEGa?
s:# la	=W&F"z
s:# laatste	KKdMF1
s:# last	R<M@UP
s:# late	4@NNNm
s:# later	KH@?@_
s:# laufzeit	KL3IIn
s:# le	Q,-RMd
s:# leave	ZM:E?S
s:# lectura	EJGNIc
s:# left	5A^KZF
s:# location	AH>NMe
s:# maand	8PCR<_
s:# mahnung	@CCLCf
s:# mes	5Z2fZ3
s:# minimum	MLhMN7
s:# minut	GLJNIc
s:# mise	JNENKa
s:# mois	?[8HGb
s:# money	jMFK>9
s:# month	<VJ_8Z
s:# mr	=NJOKh
s:# mrs	IK=NKi
s:# must	_I5B5S
s:# nd	;G?KGk
s:# need	aMFM?M
s:# net	R?@FAU
s:# netto	7B@ICp
s:# new	v>AJ@2
s:# next	?NPB(l
s:# nicht	e:;KIS
s:# niet	fK>IFB
s:# no	B:I50l
s:# not	TD=E7[
s:# notice	>K5G?o
s:# o	?L=IEj
s:# off	>a"@0x
s:# og	?F9HLc
s:# one	JBALJa
s:# op	>MIV2f
s:# open	_L9M@L
s:# or	M[MCa9
s:# order	IW@LBX
s:# our	dHILGA
s:# out	eO/K?D
s:# p	F?_A:L
s:# pagada	lGIMM5
s:# pagato	3D>MKo
s:# pago	IcILI4
s:# paid	G>MHB_
s:# par	2]FL>U
s:# parcela	aHNOPD
s:# park	EMENCa
s:# part	_44FAM
s:# pass	<JTMGY
s:# past	lH>NG8
s:# pax	GOMOJa
s:# pay	qE5F@@
s:# payable	_4AG?J
s:# payment	FeAFAS
s:# per	HKUJ0X
s:# period	.FjEG?
s:# periode	JL=LKi
s:# periodo	YF5JIX
s:# person	<FFL9p
s:# plan	2;NC;n
s:# policy	6I[IGR
s:# por	_@?Q:H
s:# pour	b@GLIB
s:# premium	?E;M9h
s:# price	?L>NMh
s:# prima	E@E>8h
s:# print	EOIOGf
s:# prossimo	=bEFU:
s:# quartal	?KHMGf
s:# quarter	p?BLH8
s:# que	<ER@7j
s:# r	k3LF==
s:# rata	b[AH=:
s:# rate	~/XED"
s:# rd	fK?NLJ
s:# reach	CH8X3h
s:# read	AMDOIh
s:# receipt	:KEMaH
s:# rechnung	BIINMe
s:# rechnungsdatum	CJFMLj
s:# registration	_E]LE<
s:# return	WEQ@BX
s:# rise	=GCKGk
s:# road	7JbK<K
s:# row	SJ0LFg
s:# runs	@KLMHY
s:# réglé	?WWLLK
s:# s	S=GI8Z
s:# sale	IKDLLd
s:# sat	8FCILc
s:# scade	6fRKC6
s:# scadenza	S8V<AM
s:# schedul	S1EMJX
s:# se	UZJ[/G
s:# semestre	9@9AZh
s:# sera	;c@HGO
s:# settl	dJ>K>^
s:# settle	nHBJA3
s:# settlement	aDFMLB
s:# share	dJINJA
s:# si	RYSVY,
s:# sin	9VWF@P
s:# skonto	eCBGE@
s:# so	WFBH8U
s:# special	cD;LaG
s:# st	0JLLFm
s:# start	WA_K@C
s:# still	XK]HB5
s:# street	NF,@aR
s:# su	<ANJ4m
s:# sur	aGEIFL
s:# t	2FVC>a
s:# take	]M:M>P
s:# taken	S_<LCJ
s:# targa	GMCM?j
s:# tarjeta	53fMHZ
s:# tax	2W=MEm
s:# tb	>IIMNe
s:# te	HEEE;_
s:# term	S=_F:I
s:# terme	ML9LKj
s:# termijn	W7FMIM
s:# termine	_F6=i;
s:# the	]W@P=L
s:# then	DFBNKa
s:# this	cAS8/I
s:# through	0CCNLq
s:# to	_66J=]
s:# tot	VJWA3O
s:# total	Ya6B9>
s:# trimestre	AW=GA_
s:# ttc	5M^?9X
s:# two	R@EMg;
s:# u	;D/_RX
s:# uhr	9H>G7u
s:# uiterlijk	rIE@=4
s:# uiterste	P:HJLV
s:# und	9QKJGa
s:# until	JGWH=Q
s:# up	=JnJ@:
s:# us	OGDF<_
s:# use	:HUE6]
s:# uur	8_<F8X
s:# v	CMFNFf
s:# valid	7BNF@Z
s:# valuta	=IDLJf
s:# van	K=2E5k
s:# vanaf	HJ7J;p
s:# vence	h#=EEJ
s:# vencimiento	fT@I=4
s:# versement	R;CJIT
s:# versé	DKJNMa
s:# vervaldatum	Sa@@CA
s:# vi	DC;LHj
s:# visa	;;;KDn
s:# vom	GNHONb
s:# von	@L=KEf
s:# voor	]B4K9P
s:# vous	:D4T^U
s:# vóór	lID=I7
s:# was	NJ=MD]
s:# way	TG?MJ^
s:# we	j?/=IL
s:# we'd	^KF>7S
s:# we'll	4e3EXX
s:# week	MQ,C7_
s:# wenn	ANEaKG
s:# when	e;8H9J
s:# which	c=?I:J
s:# will	7WaIXK
s:# wir	fYCID6
s:# wird	,_[GDJ
s:# with	+@fEU]
s:# withdrawal	v8?KH+
s:# work	DJdLI?
s:# xx	MMHOHb
s:# y	:ShIE<
s:# yard	IM<OMd
s:# year	_ZKF:A
s:# you	W;=OEU
s:# your	VDHY&S
s:# zahlbar	o'5D?:
s:# zeitraum	FMGNLe
s:# ziehen	WaJLL1
s:# zu	VFY?>I
s:# {x}	@SRMRQ
s:# ¤	T=JKAY
s:# º	1F=K>t
s:# à	K0O9SU
s:# è	c:7LDR
s:# échéance	I-NIF^
s:# überweisung	PHDD<a
s:% #	NXUF?G
s:% .	:DdCAD
s:% for	QKEK;Y
s:% new	?E]LLH
s:% on	QIeIC=
s:% the	^K]M>?
s:% until	>MVMHR
s:% with	aNLNIB
s:% ¤	fMKNN<
s:% ⏎	S7MG3]
s:. !	>FXEm+
s:. #	NIUC>Z
s:. .	;NhK"N
s:. :	XAR=BS
s:. a	8V[aX6
s:. abonnement	ECDCHc
s:. account	jI8D<I
s:. agreement	IMeML<
s:. all	ZK?K>S
s:. am	(U/;]T
s:. amount	a=GMID
s:. and	OCbGN;
s:. annual	CKaMME
s:. ante	aI2[U1
s:. are	QCU?(Y
s:. as	HM;N_L
s:. at	PH5FZW
s:. auf	DL2VCh
s:. avoid	3L=^=l
s:. away	ELBLGe
s:. b	HJ3IVU
s:. be	W_-F[9
s:. before	cC-MPF
s:. begin	7IZJ5^
s:. betrag	^aKLM7
s:. bill	EF?LHa
s:. bitte	=G.5}(
s:. bitten	aIEGW<
s:. blijft	@WdHC<
s:. book	<JMAPY
s:. born	KL@NNb
s:. bring	ML:KXZ
s:. buchen	1eDIIE
s:. by	X9]5JD
s:. c	PH<?T^
s:. call	[K:E9V
s:. can't	<IgIW2
s:. charg	@F?KLi
s:. charge	QW9G?R
s:. check	/D=KLi
s:. clos	2H+H3~
s:. collect	[V=K[2
s:. come	SEWK6W
s:. concierto	KJGKaA
s:. cover	?KbKHG
s:. cuota	=[DMJQ
s:. current	HMrMG/
s:. da	<CaD3Y
s:. dal	JHAKAl
s:. das	9:e:9P
s:. date	^>MO"Q
s:. dated	>IINBm
s:. day	g_KH@-
s:. de	Y+P-^J
s:. del	3D_B4X
s:. dem	DC8FDk
s:. den	R<U?MX
s:. deposit	SIBKfA
s:. der	IO8:Me
s:. detail	ILLOHa
s:. di	=V>C7a
s:. die	>IT5<h
s:. do	jH+K:Q
s:. dob	KJFMHd
s:. don't	P@HJBY
s:. due	Z7:I"a
s:. e	UL3B=i
s:. eerste	T[N?OC
s:. el	]"ONc:
s:. en	l>O4&I
s:. ends	>Eg>>@
s:. entro	KK:ZXA
s:. erste	PV1GDZ
s:. est	@TIA=^
s:. este	ZIF@_<
s:. exam	ZICK2Y
s:. expect	RM>J>Z
s:. f	FMDMd?
s:. fait	IJ?L?h
s:. fall	HI[^?E
s:. fecha	dBAD=G
s:. fee	aKFMIC
s:. fees	=G6F9r
s:. fermé	KNINKa
s:. final	<G@NFk
s:. first	>SGGUY
s:. for	I>DX:a
s:. free	@DUN:_
s:. from	a>6K;R
s:. geboren	FGGLKd
s:. geld	K=<=Dd
s:. get	<KFGcV
s:. good	=M=JHg
s:. got	^NSMC?
s:. h	FMDLGe
s:. haben	.GGa2b
s:. had	>F<HEl
s:. half	KKFM?h
s:. hand	EKGJEf
s:. has	7JXGeE
s:. hasta	QL;e=I
s:. have	>8Pa]G
s:. hebben	IBIKFe
s:. het	S6CWCZ
s:. hold	^M;LXF
s:. huur	ZZ^IH3
s:. i	^=1C3U
s:. if	_C9JSF
s:. ihr	;CmG6;
s:. ihre	4KXJIX
s:. il	e0WFGD
s:. importo	jGMOO8
s:. in	R^URW9
s:. instalment	@9EJHj
s:. insurer	6IeNLD
s:. is	aVK?/T
s:. ist	_5M3YI
s:. it	U>XAa<
s:. je	A8A9eN
s:. join	CL]H>X
s:. kan	JLSV<A
s:. keep	ZAgG49
s:. kunt	MJU:MW
s:. können	GMB>Sa
s:. kündigung	GKIW<Y
s:. l'assemblea	HJHKg:
s:. la	,FcDKT
s:. landlord	WG;L<Z
s:. las	EG<IJb
s:. last	d>Z@N:
s:. le	_-CISJ
s:. les	e>9:/a
s:. let	GMTB_<
s:. licence	MNaMMC
s:. like	[M?HUE
s:. link	DK=J^O
s:. los	VT>E5^
s:. mail	HJ:HAl
s:. make	UBN@.W
s:. maturity	5IgLFA
s:. may	HDO@6b
s:. me	[FX8T<
s:. meet	6FHJHa
s:. mme	<HFNMi
s:. money	jLEJ=9
s:. mot	MNgOM:
s:. must	SEjOD1
s:. my	cNVJE<
s:. müssen	<a2;[M
s:. need	ZC&aCN
s:. new	'X]J5Y
s:. next	WJLA(a
s:. nicht	GJ4XaE
s:. non	OI4XQS
s:. nos	?F7B9r
s:. not	]I(C_D
s:. notice	9LDQ?f
s:. nuevo	FH=KGi
s:. nuovo	aJ;I>H
s:. of	k^;C<@
s:. off	gF>I:>
s:. offer	MMCLBc
s:. office	7K<H3y
s:. old	FJ2LKo
s:. on	6[NaKM
s:. one	f=mD..
s:. ons	IF7=aa
s:. op	U7&]j7
s:. open	9D4JcI
s:. or	TM^G:9
s:. order	5a?J>O
s:. other	iMFMB9
s:. out	D>5K[Y
s:. owe	bNHMA@
s:. pas	FMGLEd
s:. payment	f=?BAD
s:. per	aBaA:C
s:. period	aD=JJO
s:. peux	cKCEAB
s:. policy	GIbKGC
s:. por	IC3=W_
s:. pouvez	7JVXV1
s:. precio	9H>ADl
s:. present	>BjIC?
s:. prezzo	HL6IHj
s:. prochain	AfFMa2
s:. prossima	F[AL6^
s:. próxima	SZ<CUA
s:. que	cX47a5
s:. r	>FUIBa
s:. rate	:CSJHa
s:. read	KLJNh8
s:. receiv	2KGNKm
s:. rechnung	CMNOFe
s:. recht	GJWH:b
s:. remain	aLJLFP
s:. renew	YBC^G@
s:. runs	aHbG@9
s:. scadenza	Y1UIGR
s:. scala	GK<L=j
s:. schrijven	VaFJJ9
s:. se	?ZQ@<S
s:. send	GF=GXX
s:. service	4GRK=_
s:. shall	BWAJ>a
s:. share	T=ALCS
s:. should	/H?IOn
s:. si	0?IWg=
s:. sie	UR#TNT
s:. sign	=H7I:t
s:. sind	S^>B9N
s:. staat	U@CNBV
s:. start	UH6KXK
s:. still	ZGL]7M
s:. stop	UBaMY8
s:. studio	FKFLHc
s:. su	R3iA2M
s:. suo	BLdC^/
s:. swap	XH?JTI
s:. take	aY6E[9
s:. tax	?NAN_P
s:. tell	GNI8gE
s:. term	JGMH=a
s:. termine	Z@4YAR
s:. that	UdPA:F
s:. the	iHEVDD
s:. them	LNeK;=
s:. this	XWS;8R
s:. time	QBW@aA
s:. tip	NLFOGa
s:. to	H<GH[P
s:. toward	/G?NXa
s:. tu	FPhEB7
s:. u	MY6Rb6
s:. unles	hLCEF=
s:. up	iJ>D5R
s:. us	VEMFa/
s:. uw	ODUA2]
s:. valid	DJ3Ia^
s:. van	XF4C4b
s:. vanaf	MI?MEc
s:. volgende	@VEI@^
s:. vom	LMDNGa
s:. votre	9KXA]H
s:. vous	QAU7_G
s:. was	<HaKAR
s:. we	YX>LUC
s:. we'll	Fe7JVD
s:. we're	0FAL=r
s:. when	cJ=LAF
s:. who	QLaKEA
s:. wij	eITO4C
s:. will	a?W?EI
s:. wir	KPXN8Q
s:. wit	UEaLME
s:. würden	EILKKa
s:. y	>@WB<Z
s:. year	:FNI:a
s:. you	eB:O[?
s:. you'd	BMGcL=
s:. you're	kG:B:J
s:. you've	DNa>b9
s:. your	U>LKHU
s:. zahlen	8EaKEd
s:. zijn	KNEHCd
s:. zum	6J37^Z
s:. {x}	:Qa;OM
s:. ¤	II?5Dc
s:. à	K8Pg<@
s:. último	5YT[:D
s:. überweisen	[4CD9T
s:. übrigen	AG?H[S
s:. ⏎	<OlE.P
s:: #	PVTD=T
s:: %	NCNG=X
s:: .	/=j>7X
s:: :	5K2J8{
s:: a	[OKA>T
s:: ab	KKFOEc
s:: al	@ISBDa
s:: am	IEeHKA
s:: and	/HcEPG
s:: b	@JELDe
s:: bill	?L<LLn
s:: bis	C@bDX@
s:: clos	EOcOL>
s:: d	AKhK@<
s:: date	TB@H2]
s:: days	VAVG<H
s:: de	K@*D#|
s:: del	3@AYaP
s:: der	@I@KaH
s:: di	ADIJd@
s:: du	FLOM;Z
s:: días	<IaJ<N
s:: e	_G.E+i
s:: el	_3KXEF
s:: en	IA5E,q
s:: eur	kTDG:6
s:: euro	S7aA<B
s:: f	ENGOHe
s:: first	m?BLH<
s:: for	=L?NX_
s:: h	GLcND@
s:: hrs	=GXIaH
s:: il	_B5>5S
s:: in	DQ,]PY
s:: is	TF>E9^
s:: j	HM=NFi
s:: la	7=?EMd
s:: las	FLYJ@M
s:: le	YQE@k2
s:: m	[G2ea3
s:: month	YDEF9]
s:: n	AJ=N?j
s:: of	L<N=j:
s:: office	=NEK@j
s:: on	S8[AVA
s:: op	@T1ER]
s:: p	=A[a3C
s:: pay	dK@MA@
s:: payment	K;EJJa
s:: pays	_@IJCE
s:: plus	cLaC97
s:: pm	;DWEOM
s:: premium	=J=LLi
s:: president	DNFNIb
s:: prima	aVGL5K
s:: rent	8LJNAl
s:: su	BG^J:R
s:: t	>HND<X
s:: tax	_L9L<O
s:: the	aI<JOO
s:: to	<CZFHS
s:: uhr	HL9L4p
s:: until	?LXIZB
s:: visit	<HWM;^
s:: y	=F[I8a
s:: year	IClH>=
s:: you	BG>I7g
s:: your	FHaEYC
s:: {x}	nPWRD1
s:: ¤	a[KF>C
s:: à	CH>FW]
s:: ⏎	R8YDNK
s:; #	KHCN@^
s:; a	OM?FWT
s:; by	^LJNZ=
s:; is	Ra2IZD
s:; la	OPWE?O
s:; le	;JQ?ZO
s:? bitte	9M:YRC
s:? by	ZHSTN/
s:? dan	<I=Xa>
s:? de	7D7POh
s:? free	GJ?IXR
s:? het	9EHXT@
s:? it	3GO9XV
s:? moet	ANCW0[
s:? ons	>H75gJ
s:? sie	<JOTZ9
s:? the	>K9aX8
s:? us	:K?YW9
s:a !	Y^GGS>
s:a #	OQ"M0j
s:a :	)?@Na[
s:a a	@J<F:i
s:a agreement	MK5LMl
s:a ante	aD;BTH
s:a at	aJ6I.b
s:a before	]H/a8[
s:a by	^BPZW'
s:a dal	FGaBCH
s:a date	@KJIA_
s:a del	V>V@4S
s:a di	:@?@7k
s:a el	L=4?2g
s:a en	e8KG]=
s:a entre	_GEM@I
s:a entro	jFRN:9
s:a fee	fHKBa;
s:a for	)GM;a[
s:a from	AHPM3h
s:a in	A=:ZQa
s:a le	BU5GcD
s:a línea	?B>YCc
s:a of	:=X>qF
s:a off	aM@CYM
s:a on	.AZ>G^
s:a one	XHXT9J
s:a or	NKZZH@
s:a payment	aLOOO?
s:a period	[JWc6(
s:a tardar	a;1aAJ
s:a tarjeta	>h;JH=
s:a term	?Ml?E5
s:a until	6MSD=a
s:a up	=GMKXY
s:a will	]V;E5O
s:a with	SI:H[N
s:a year	:AoF;4
s:a {x}	W=hG;5
s:a ¤	2aON=X
s:a ⏎	+MKMDj
s:aan .	5FC@_f
s:ab {x}	7aDDf2
s:ab ¤	AH?IGe
s:ab ⏎	=HU@.a
s:abbiamo la	EI6EHl
s:abc {x}	;FjKE:
s:abgabeart betrag	?I@MEk
s:abgebucht ⏎	2a?Fb9
s:abo zum	KNh<J=
s:abono cuenta	ACDMIh
s:about .	ALBBaM
s:abrechnungszeitraum bis	FLBLKc
s:abschlag ¤	D:AMLb
s:abschläge #	cODLF:
s:academic #	ZE>JLJ
s:account #	SN2J;b
s:account :	nB7HU9
s:account account	=MINFi
s:account as	5IKONm
s:account date	aKHNHA
s:account on	Y_GNL;
s:account or	[<BZCQ
s:account the	jO2H=?
s:account to	[M<GaE
s:account {x}	[/2EQ^
s:account ¤	A<GKGe
s:account ⏎	QcL@,J
s:ach ¤	7JOOPi
s:achebe ⏎	JMLO?f
s:activity to	?MAMJf
s:add to	bHDM@E
s:addebito carta	;dAUBG
s:addebito conto	@UQGFQ
s:addebito ⏎	8UQA?X
s:added your	YH?K?Q
s:addres #	YIJL>R
s:addres ⏎	DKBMDb
s:advice ⏎	8JMOMi
s:after .	P@JWBY
s:after :	@M>NaP
s:after year	>K>LBh
s:again {x}	:LDM1v
s:again ⏎	=K<K]T
s:agenda ⏎	LJGKaC
s:agm {x}	;LAKZS
s:agre the	7CCNLm
s:agreement #	=F2B>t
s:agreement :	GN7MFl
s:agreement agreement	FMCLHb
s:agreement made	GL;LIj
s:agreement on	>LZMMN
s:agreement sign	MI@NMa
s:agreement the	GNfLK=
s:agreement this	KMAMLc
s:agreement to	MOeNL<
s:agreement {x}	S>4GaK
s:agreement ⏎	UJ6H^G
s:ahead the	NK[L:N
s:al :	YE5H?a
s:al del	@=dBX<
s:al el	V[;BFJ
s:al jaar	KKDJAg
s:al tardi	RB<^AJ
s:al ⏎	DFQH&d
s:all .	_D2>QU
s:all by	[K6I6Q
s:all ⏎	7K8MCq
s:alla entro	RHSGW9
s:alle #	;KbH9N
s:alle monate	CE3H=m
s:alle ⏎	EJ;HZN
s:already ⏎	?MdC>H
s:also zum	^JaTC4
s:alumno hugo	;HKOLh
s:am #	R6LACX
s:am .	,=G6Z^
s:am und	_@CRMH
s:am {x}	LYD@CV
s:am ⏎	N3k<J;
s:amount #	X>MD5S
s:amount :	>R>I*h
s:amount be	3_AFA^
s:amount by	bFEJ@E
s:amount on	@6HMEf
s:amount pay	qBKOM.
s:amount ¤	YAUV3L
s:amount ⏎	g;FID=
s:an .	Y@HG:U
s:an by	aIXBP7
s:an on	4IREPU
s:an ¤	bL?ZF3
s:an ⏎	9CEGQc
s:ancora al	=Ja?a?
s:and #	a^NFP=
s:and .	2@S=P_
s:and :	JbAE0U
s:and a	;GPI<^
s:and again	BLHNAj
s:and agreement	=M?NLi
s:and are	YLaI7F
s:and at	JK^Ia=
s:and back	DN;IfI
s:and bathroom	fLOON;
s:and be	:TAE4o
s:and before	@IIF6e
s:and by	ZFhH50
s:and can	LKbG8F
s:and due	hDWL6<
s:and for	:M>^De
s:and have	TN;JAY
s:and in	:L_G_=
s:and into	aNDMLF
s:and is	_JZM@=
s:and it	MD'<w4
s:and last	]XgL>/
s:and later	hLX>=0
s:and must	cM@LL>
s:and new	AJ9NFm
s:and on	JJkBf0
s:and runs	INbMI?
s:and the	M=FU7j
s:and to	GEiD=L
s:and until	QLvH3&
s:and up	XI-F=b
s:and work	CLBLFg
s:and you	9^LZ5X
s:and your	6@?aBg
s:and ¤	;^MSA[
s:and ⏎	U8>BcH
s:anno corso	KNeML<
s:annual :	_C?JSJ
s:annual meet	6G=J]O
s:annual statement	IL8MFm
s:annual ¤	T[UMA1
s:annual ⏎	EIFKCe
s:annuelle #	=dHJKL
s:annuo #	Ce8LMD
s:another .	>@Xa<P
s:another by	iGIKJ9
s:another on	ZD?LHQ
s:ante que	cI=]D7
s:ante {x}	J7b:a9
s:anual ¤	5RiWA4
s:any .	LNXM]>
s:any after	2HaH;U
s:any by	SK3;i8
s:any in	TL9CQV
s:any until	TN]W@>
s:any up	cL2RJO
s:any with	YI@LXC
s:appointment on	KMFEg;
s:approv #	4GALEm
s:approv ⏎	V8:JXS
s:apt ⏎	CM>NGj
s:are #	aFBG8Q
s:are .	l?g;*5
s:are be	:M?HXd
s:are by	GLXJ=W
s:are days	dLDNAA
s:are for	aD/HJL
s:are from	SJ5JaJ
s:are in	WZ6I@T
s:are on	P=cZP@
s:are the	8IVIU[
s:are to	MCUJ;Y
s:are until	[G3<#d
s:are up	UMTIZ?
s:are with	9K;I:n
s:are your	PL[LV<
s:arrear #	fBHMI>
s:arriv {x}	4GOI8i
s:arrival ⏎	IG>9aP
s:arrive échéance	<C[?9Q
s:arrivée du	LLHOLa
s:art #	3RFZZJ
s:as .	1a>GYT
s:as :	qC<ME<
s:as as	9^j[:-
s:as asked	_??ICW
s:as {x}	MM=NFg
s:ask a	FK?FaJ
s:ask the	^HDI3R
s:ask to	OLYG[0
s:asked by	ENHL@a
s:asked to	7J]EGa
s:asking to	>N?DBf
s:assessment #	aNDOND
s:assessment payable	aNNOP@
s:assessment {x}	bKDNFH
s:at #	Q=Ma"U
s:at %	cHSLED
s:at .	F@86Sc
s:at :	XEa>N>
s:at addres	EKcDKF
s:at agm	=MJNJh
s:at am	[JPK0N
s:at charge	>KFIXW
s:at corn	ANJOGe
s:at counter	]LOIR@
s:at crown	INDOaB
s:at desk	FDIO2j
s:at end	ZIQO4P
s:at first	XJDM<P
s:at home	NM?MBg
s:at lane	TN=KO[
s:at latest	aH?ISD
s:at of	NLaI^9
s:at office	:K_>XD
s:at on	=AQD"e
s:at price	LI:HCa
s:at request	=H>LIl
s:at street	=L:MZP
s:at time	6MBJ<i
s:at ¤	fHEME<
s:at ⏎	fDLJ0D
s:attiva {x}	>>RCCY
s:au #	HG>fT5
s:au .	0PT?]E
s:au :	SC<F^E
s:au de	<dSGHA
s:au du	;D^FCK
s:au jusqu'au	?I;F;m
s:au le	SJ_DW=
s:au tard	W?FSMO
s:au ⏎	-Z5M,l
s:auf #	=YUEa@
s:auf konto	f:7B@M
s:auf ¤	eCDUM7
s:auf ⏎	=K>HDh
s:aura le	CdDJW=
s:aus ⏎	?EABaa
s:ausgestellt :	IO:N?j
s:auszug den	LLEJIa
s:auto #	FCGMNc
s:auto ⏎	>CZ>>R
s:automatically your	8>;LLn
s:automatically ⏎	VWI[?>
s:autopay for	<VWLHT
s:aux handicapé	FAaB=E
s:aux ⏎	KMLN>e
s:avant {x}	ICOG4c
s:avant ⏎	Y<_G9D
s:año termina	DTU>CQ
s:años ⏎	>?HG[M
s:b #	a>[F1E
s:b .	CGBKdE
s:b validity	FJCJCa
s:b ¤	1=nK>B
s:b ⏎	UCJI3W
s:baby due	6HBLNb
s:back on	;a[FCG
s:back the	0DWAdC
s:back you	LGbB;N
s:back your	;=MCNi
s:back {x}	:HLKR]
s:back ⏎	ME:J;e
s:bakker vervaldatum	;LMOMg
s:balance #	H0SFN^
s:balance your	cHCMAH
s:balance ¤	X6VI8O
s:balance ⏎	@E,J@u
s:band ⏎	INCNOc
s:bank .	XaXHY5
s:bank be	U<5F^F
s:bank by	C==DZa
s:bank on	JS>JBU
s:bank or	hD=J<C
s:bank the	6ZWNHS
s:bank your	aE?HBT
s:bank ⏎	3H[H<S
s:bar am	?GCLIe
s:basta telefonata	D=ZVCA
s:bathroom #	fLOON;
s:be #	DdJJAC
s:be .	IDDG1g
s:be :	R?6LAa
s:be after	IFaI9R
s:be and	7IoE2;
s:be around	SGaNL>
s:be as	iMRNE8
s:be at	aCUF&H
s:be automatically	@@5LHp
s:be back	TL7GaD
s:be before	FAa@OO
s:be by	J1U=TU
s:be for	L3HZXL
s:be from	lLDES<
s:be in	a.>>j;
s:be no	iLF=DD
s:be of	5GUIMZ
s:be on	QUGF6X
s:be online	QKJL;a
s:be our	iJ<V6>
s:be out	2_2LBg
s:be over	RJ<M^O
s:be the	NB7:aT
s:be through	dD7JFC
s:be to	PaD6XE
s:be until	^FU6[9
s:be up	YHYFS>
s:be us	QG5^0V
s:be with	G@LVVP
s:be within	cN?MY7
s:be you	/IMGFj
s:be your	/@MF0r
s:be ¤	Ca?J^D
s:be ⏎	0XULId
s:bedrag #	;]8FDY
s:bedrag uiterlijk	?ILKKa
s:bedrag vóór	@HHHGd
s:bedrag ¤	SJcLK;
s:been .	;:b;0S
s:been at	_NUH>B
s:been by	NFG^5U
s:been for	JEeGSD
s:been on	cHHLAD
s:been to	8G@GYb
s:before .	H5<A9j
s:before and	BLXN[@
s:before close	OL?_R=
s:before ends	COcAFG
s:before on	QD@YPO
s:before whether	FMbLMA
s:before ⏎	MDUI=V
s:begin :	@L5LhE
s:begin {x}	=ITDSQ
s:begin ⏎	KMiM=:
s:beginn #	DKdM>>
s:beginn {x}	SD4C9k
s:beginn ⏎	;CkK=9
s:behandlungen {x}	GJIONa
s:bei am	_AYJ>@
s:bei bis	_D7AQN
s:being .	4KEEa]
s:being on	YHaJEE
s:beitrag #	Q9?XH]
s:beitrag den	aKINLC
s:beitrag ¤	JZ@UIM
s:beitragsrechnung kraftfahrtversicherung	bDDIDE
s:benefit #	7HGMFk
s:berth #	aF9M@P
s:bescheid einkommensteuer	JMHOMa
s:beste ⏎	5:=BhH
s:betal op	T]:KGC
s:betalen #	hSBFY,
s:betalen {x}	U:GI6W
s:betrag #	Z<:I?R
s:betrag erhalten	F@SML]
s:betrag eur	_UJLL7
s:betrag ihrem	;aMNMN
s:betrag spätesten	aHGGAC
s:betrag zum	aGFIBJ
s:betrag ¤	6kAC>S
s:betrag ⏎	V<HLDO
s:between and	GECIDf
s:bezahlt {x}	aYLKD?
s:bezahlt ⏎	6=8EdN
s:bien votre	CK>JIg
s:bij .	D?DFbH
s:bill #	e::HOB
s:bill .	ZJBL@Q
s:bill :	MF-I?o
s:bill for	DNCOMd
s:bill is	bLOOM@
s:bill rs	cMGKGA
s:bill the	^Y=LI@
s:bill your	f56IYD
s:bill {x}	a8WG6F
s:bill ¤	aBBJEH
s:bill ⏎	1G5DTr
s:birth {x}	JN>NFe
s:bis #	^BC@6R
s:bis .	(]ZDVE
s:bis mit	aLBJDM
s:bis uhr	3G1EbL
s:bis {x}	T4Z<KK
s:bis ⏎	KYOO<U
s:bitte sie	T;4/pF
s:bitte zum	XE:T_5
s:bitte {x}	UG@Y=X
s:blijft tot	GJIHBa
s:bloccato al	AS9HCi
s:boiler on	Z?DMMM
s:boiler {x}	@LCMaH
s:boleta ⏎	eB9ICK
s:bolletta .	FMCOMh
s:bond #	:GVMaT
s:bond on	;HaETI
s:bond ¤	BLKMFb
s:book #	5JYKGa
s:book :	CNEOJe
s:book on	KIPC6X
s:book the	^KAL3W
s:book {x}	UB0KRU
s:book ⏎	[D6Ie;
s:born {x}	GM?M>h
s:born ⏎	@G2JZX
s:bought {x}	HOBMIc
s:bought ⏎	TFdG<:
s:bring account	mNCLF4
s:bring on	;JFMaQ
s:brut net	0EKLHq
s:buchen ab	6jHLK:
s:buchen am	WXCHK4
s:buchen betrag	>aOOOE
s:bus ⏎	@MXJBO
s:busines ¤	CLMOOa
s:by #	VD;H;Y
s:by .	5DY=Hc
s:by :	OI<G9[
s:by ;	RKEM5a
s:by am	5ISGe>
s:by and	eFAFV>
s:by bank	ID<G;g
s:by before	OHDL;Z
s:by board	=M?M7l
s:by by	jMFJ@7
s:by debit	%aMG9Y
s:by in	YIJM@O
s:by of	UH1GDW
s:by on	5^C<3r
s:by or	S>@FHU
s:by please	;G@MTa
s:by pm	UF0Za;
s:by the	fNJMA<
s:by transfer	6IEMDm
s:by until	KMSD<X
s:by year	CNaDFD
s:by your	=IW>XQ
s:by {x}	O?BFH[
s:by ¤	{:AJA*
s:by ⏎	Y3=?GZ
s:c #	dLAF2E
s:c date	GOIOKa
s:c period	KODNOa
s:c your	JGPNf7
s:c ⏎	@F:L]S
s:ca #	@DQB:c
s:cad :	DIKMNa
s:cada mese	<6MC=f
s:caduff .	MLCMMa
s:call .	AIFKAh
s:call by	3LDQVY
s:came on	-JBLCx
s:camp ¤	aOPPP@
s:can be	3IT@RR
s:can from	?ODNGj
s:can get	aJFH=L
s:can have	UNIGX9
s:can it	mEI9FC
s:can on	4ITDZP
s:can seen	DMFLBb
s:can the	JIR[+W
s:can used	1GaE6Y
s:can without	;L;]S[
s:can your	]F=L>T
s:can't it	ING9^T
s:cancele del	FN@cGC
s:canone ¤	C^7LNO
s:card #	JJXF:V
s:card .	c<_A>;
s:card :	;WdLJ3
s:card be	aYOLJ6
s:card file	Ze<HH0
s:card on	dF6JFP
s:card paid	?LJLD_
s:card the	Q:TI@U
s:card to	NH]L<T
s:card you	G=cFAK
s:card your	:F]JFM
s:card {x}	?QTR3Y
s:card ⏎	8J]LCa
s:cargo tarjeta	8UYa@F
s:carol candlelight	CMDG=g
s:carrera k	aKCLKE
s:casa ⏎	KLAKIb
s:cash card	KI>J=a
s:ce dica	>J2Q[I
s:ce ⏎	EL;HBh
s:certificate #	@KaH9N
s:certificate valid	MNaNJC
s:certificate your	FMsMG/
s:certify the	>JXMG[
s:cette avant	aLGJHB
s:chang term	DMAMJd
s:chang the	8K5KbQ
s:change #	6HDL6o
s:charg #	Ej<^8-
s:charg .	>JMNNb
s:charg :	.b?K?[
s:charg the	0P=UFk
s:charg your	.ZTH@P
s:charg {x}	YD=LHT
s:charg ⏎	a84GXL
s:charge #	WQ;RAM
s:charge .	BG>ICe
s:charge automatically	cDKMLD
s:charge half	DKNNNa
s:charge pay	jMPPP8
s:charge the	fF<J]7
s:charge to	;EUTWD
s:charge {x}	JI>LIc
s:charge ¤	dV7BB=
s:charge ⏎	PI@ICb
s:che il	Ba]GC=
s:check :	IHaK<D
s:check be	9KCFEj
s:check is	>D.IZa
s:check on	9^;NGX
s:check out	UFTJ>N
s:check room	@HBM;k
s:check the	XMIJ4W
s:check {x}	bD3G8d
s:check ⏎	3BcKL6
s:cheque .	BNINLd
s:chf #	H9RH?]
s:chf each	dMOOO=
s:chf ⏎	fbC2.5
s:chiusa {x}	?NBNIh
s:chiuso {x}	JMEMHe
s:chiusura :	FLFMGa
s:christma lesson	KOIOGa
s:ci entro	3I8XTT
s:ciao !	VMCJ@^
s:ciao ⏎	<FbDBG
s:cimitero alle	HM@NDe
s:claim #	9@NJ;b
s:claim the	;KFG@h
s:claim {x}	HBGO@h
s:claim ⏎	5IIN?o
s:clear by	sIBG:0
s:clear {x}	6LAOHn
s:client #	aK?MIK
s:cliente #	JNHONa
s:clos #	RIOK0c
s:clos :	;M2H^Q
s:clos book	xJ7K;)
s:clos for	WGCM_=
s:clos on	3FUNJX
s:clos the	aL>M>O
s:clos to	KODNGd
s:clos {x}	8K0JXx
s:close account	3CTi5H
s:close busines	TFPF@N
s:cm ⏎	MO=OJe
s:co ⏎	INGNKa
s:code #	2D;A/q
s:collect #	La?KI>
s:collect by	>TDKZQ
s:collect on	aVKMI;
s:com #	aL9L8Q
s:come .	MMCMDc
s:come a	;JZKaC
s:come an	>IQJDV
s:come by	aCGJ:R
s:come for	cD>A]>
s:come it	LKSJb@
s:come its	5EfG8H
s:come of	Sa;NHB
s:come on	O1MG0Z
s:come the	LFfA,J
s:come to	VMaL<E
s:come your	[a4E>G
s:come {x}	DF9GU_
s:come ¤	VHHL@U
s:comme :	CBFNHd
s:comme nous	=<MLIf
s:commenc {x}	DKpNL1
s:commencement ⏎	BKaEEB
s:committee on	WLBM=Q
s:como el	VVC]G>
s:como tarde	N8OZ7K
s:compte #	>BCLIk
s:con #	^B@G>Q
s:con .	<P2BS]
s:con :	YI[B:H
s:con días	CETP7^
s:con el	7KSJH[
s:con es	EFPAg9
s:con il	>]RJIL
s:confirm the	>NKNEa
s:consegna :	LKFMAd
s:contract #	4BUCFR
s:contract .	JMKMEa
s:contract date	>I]FGG
s:contract on	JKG>H_
s:contract the	SM>NMa
s:contract tot	MOoCM0
s:contract your	@NhNL9
s:contract {x}	;KHbDJ
s:contract ¤	gE:]F8
s:contrat #	SEFA=b
s:contrat le	EG/HIp
s:contrat n	BL.KLu
s:contrato el	WHF>;_
s:contratto #	ALCa?a
s:contratto il	EHADCf
s:contribution #	]_EME1
s:contribution ¤	QA>MKW
s:copia cortesia	CNEOKe
s:copy the	BNCNEa
s:copy your	=NRMdA
s:corso {x}	;EeA7H
s:cost #	T;IY6P
s:cotisation #	leGKM&
s:cotisation ⏎	XH6MLd
s:could be	GMCNJb
s:could have	AMIL<e
s:council #	oHDNN6
s:council ⏎	]H?LGL
s:cour le	CFlE;C
s:course on	>L=NDk
s:court ⏎	>HLK=a
s:cover out	BM@EYc
s:cover stop	>MHMNa
s:cover the	gLVFE:
s:cover to	6FcCZA
s:cover until	FNBMMa
s:cover your	:KaLHN
s:cover {x}	>J?^=c
s:credit #	LB;KFc
s:credit your	7EFNGp
s:credit ¤	?E_NKX
s:crouch mrs	KLAOMd
s:cs date	@MFNKf
s:cs ⏎	CMFNDf
s:cualquier colaboradora	?KLKGb
s:cuenta #	3g@IIR
s:cuenta la	aYGJ@;
s:cuota #	KdNPEB
s:cuota :	OV6IKY
s:cuota de	H9AWJa
s:cuota limpieza	O_HGE=
s:cuota ¤	8>WRKd
s:current :	@HWLMV
s:customer .	^M>NKK
s:customer :	GN<LKj
s:cut on	BM=MJi
s:d #	FLNN9b
s:d .	_EOIF?
s:d b	CL*MEy
s:d pringle	KM@NNb
s:d ⏎	9CNI@a
s:d'ici {x}	KKZL=X
s:da #	aP^@7*
s:da .	V>_Ha-
s:da entro	<1[@eA
s:da il	;^;I;U
s:da per	d8?]W7
s:da ⏎	>I8;El
s:dag ⏎	>KRFZI
s:dal al	M;QIaH
s:dal ⏎	14i=3I
s:dan de	>DoA=5
s:dan uw	:GVU.W
s:dan vóór	@L@Jc=
s:dank ihre	TI?Be<
s:dann bis	8JW[P3
s:das #	SN0>7X
s:das .	8]<GYM
s:das am	=aaD>G
s:das an	KHFJKa
s:das bis	UH1j5<
s:das endet	HIoJH1
s:das für	>^>H_@
s:das ist	@HQHQX
s:das von	1CELCr
s:das wird	9@=F@q
s:dat op	WZ;Z>A
s:data scadenza	3XbGFB
s:data {x}	J<OG]G
s:data ⏎	?HDL?j
s:date #	B?YH7S
s:date .	ZJ:MJO
s:date :	I?_A'U
s:date amount	3HKMMm
s:date birth	IM@MIl
s:date charg	DDOMNb
s:date commencement	CN3NJq
s:date date	T82E3U
s:date de	aD:_I9
s:date description	AMMMMa
s:date detail	>FHMJh
s:date due	a=@G?D
s:date expiry	7InIH7
s:date fine	cMFNEA
s:date garage	cHMOH?
s:date issue	^D9GBW
s:date la	INHOLa
s:date maturity	7LZLGP
s:date on	=KDNGn
s:date other	aMONKB
s:date paid	eLCM;B
s:date payment	a47G?H
s:date registration	@M2MLr
s:date service	EKANKc
s:date the	TJ<aY>
s:date this	;GgBAB
s:date time	?NHN>l
s:date to	9MANGl
s:date your	3I>H2w
s:date {x}	a>a?5A
s:date ⏎	aVOEJ<
s:dated .	RL=LCc
s:dated amount	0LNONp
s:dated of	JMBMLa
s:datum :	UE;D9T
s:datum ⏎	TC[C6J
s:day .	8J4F9s
s:day :	AL4LCo
s:day day	DJJL<m
s:day payment	FHBMBa
s:day the	a?BC,X
s:day us	7JVGJW
s:day {x}	6G<MPa
s:day ⏎	EDGE>e
s:days #	8LZOJV
s:days .	?H[a;I
s:days grace	cKGHH7
s:days pay	aKGL]4
s:days the	CKZL4W
s:days your	IM?aZE
s:days {x}	aG/I8P
s:de #	UE<4[P
s:de %	XL;MKZ
s:de .	_0BBWO
s:de ?	@FTGOW
s:de a	7>O?>k
s:de avant	PI-TGV
s:de begint	EH=K^J
s:de compte	:m>KG5
s:de comunidad	aTFH?A
s:de con	BHAKHh
s:de de	+TMJbQ
s:de del	_=NI8K
s:de du	?D3B7w
s:de el	*:a=VM
s:de en	FMea&A
s:de est	7CYFaI
s:de facture	FLFNMc
s:de faire	aMOKIG
s:de h	FKFL=e
s:de in	AB@]]>
s:de is	5<HD^T
s:de jusqu'au	5@1Xm8
s:de komt	^D9HSF
s:de la	LOB<VX
s:de le	];IJHO
s:de les	?G_HZ?
s:de ley	FI:FAk
s:de met	BC5?_a
s:de mois	?CcR:D
s:de n	5DRB4c
s:de niet	XG_=<E
s:de op	_L6:ZH
s:de part	W?H^X7
s:de por	7R8E>e
s:de que	3:K?=f
s:de se	4gH?VE
s:de van	GPG8La
s:de voor	PSG=RQ
s:de votre	TL>DWQ
s:de vóór	]A^QR-
s:de wordt	1[S<8W
s:de y	;O.FNg
s:de {x}	R/Z=?M
s:de ¤	NV?P(T
s:de à	aA2F;b
s:de émis	INIOLa
s:de ⏎	6:?2Vj
s:deal on	BJcMMA
s:dear and	@DAI[W
s:dear of	<LZM=]
s:dear the	=M=KEg
s:dear your	6IkLG;
s:dear ⏎	VF:IOa
s:debit #	EdLMK<
s:debit next	;eWa:3
s:debit the	XfDKG2
s:debit we	.aLNKX
s:debit your	CiDKE;
s:debit ⏎	*o[I:6
s:december #	GGKKAc
s:december ⏎	?KaJAX
s:decorrenza {x}	;IeKEA
s:decorrenza ⏎	<EZHAS
s:deduct your	VlFNI1
s:dei ⏎	@I@I]N
s:del #	c<JG7O
s:del .	'7U;]N
s:del :	a5[RI>
s:del al	X@I?IX
s:del ante	aFaAa.
s:del di	YKZM>J
s:del hasta	FNoIC1
s:del il	SDaJ3J
s:del trimestre	a>>F_;
s:del y	[?.AST
s:del {x}	GFWE?W
s:del è	ALUI?W
s:del ⏎	IEK;KZ
s:delivery #	>KHNLe
s:della .	BCU@;_
s:dem am	TQ2H6c
s:den #	VDbEC>
s:den .	LGAE<e
s:den am	:a<Y7N
s:den bis	LAPZd3
s:den für	[@]FV:
s:den geht	GJ?HEd
s:den ihrer	HM?JMe
s:den vom	aKHNLD
s:den {x}	X?GMKQ
s:den ⏎	^AaLG>
s:dental ⏎	3SYFC]
s:deposit #	d@FIS?
s:deposit :	PJ3G;c
s:deposit the	_M@I@I
s:deposit {x}	=MEKaY
s:deposit ¤	V=<H9S
s:der #	<LD=Ra
s:der .	>SU;,[
s:der :	>AXEaB
s:der am	QY@9d=
s:der auf	jEaFC4
s:der bis	ZBG7#f
s:der für	OSL?9W
s:der ist	gAJBKA
s:der kommt	AA<GHc
s:der läuft	EIfA<L
s:der muss	SE@CXL
s:der nicht	aB=IKH
s:der vom	<ANF]N
s:der von	aWR8AA
s:der wird	0fHLHB
s:der wurde	7GM>6e
s:der {x}	;H>^b>
s:der ⏎	WB7GRZ
s:derrama #	[c6LF4
s:derrama el	jDJHG7
s:des #	XE1BF[
s:des .	DLWG_<
s:des :	<EXHXK
s:des de	IHDJ6f
s:des et	?H>I;l
s:des le	<I?VbD
s:des vallé	HLFNJa
s:des ⏎	0A:BaQ
s:desde #	^KXF8G
s:desde {x}	W9UA0W
s:desde ⏎	?BZ;BL
s:detail credit	CIINKe
s:detail in	BIGM>j
s:detail ⏎	DL@MFi
s:devuelto recibo	HFHNMc
s:deze is	FH7a=b
s:di #	8T#@aX
s:di .	3QJW1g
s:di :	2Ha>Ag
s:di al	NA@GUX
s:di anni	LMfMH:
s:di del	BGaJ?N
s:di entro	dB0a;F
s:di euro	b<;F7I
s:di il	LHZJ<S
s:di in	RI_L;H
s:di mesi	BEX;<Z
s:di n	IN@OMf
s:di è	DI@J_J
s:di ⏎	8>>G4n
s:dicembre #	a@.LLV
s:die #	O44C;k
s:die .	AF]Ba;
s:die :	a;BF9T
s:die am	>H4;]W
s:die beträge	??HNEe
s:die bis	jG2VH:
s:die den	=_:ICR
s:die der	<GCM<l
s:die für	VXY;P;
s:die gilt	;FaB;I
s:die haben	CIEJDa
s:die halbzeit	GLFJaB
s:die ist	RBbBLC
s:die op	8CDJAk
s:die rate	a]IMG9
s:die sind	TK@HGZ
s:die termine	GLFJaB
s:die vom	HL>LGj
s:die von	?]Z>CP
s:die wird	YI7I?^
s:die ¤	TdCEB>
s:diese bis	YL8@bA
s:direct .	AU>I>_
s:direct of	5QGMLg
s:direct on	3aCHVO
s:disdetta il	IJ>XH]
s:dit uiterlijk	cLJBFB
s:dividend #	>MMNHb
s:do #	q>3F+4
s:do .	DS9GNa
s:do before	WL8>a3
s:do by	aL<VL>
s:do have	6M?GAk
s:do want	LMa^<?
s:do ⏎	WIBL<a
s:dob ⏎	<BNI7j
s:document :	BL<I^W
s:doit parvenir	@I:YNV
s:domain invoice	hFNMN:
s:domiciliër op	YO<FDQ
s:don't card	cDKMLD
s:don't it	9K_V:R
s:don't the	EK59fT
s:don't to	=E<e3g
s:done due	3E^GCK
s:door #	<HEH8j
s:door ⏎	?YQLAO
s:dos el	WE@IZH
s:dossier #	3KEIBq
s:down the	fGJLZ5
s:dr .	<JAM9p
s:draw on	;JAMYX
s:drie op	EG]I9O
s:drop your	@H]KFM
s:du #	6D1I>{
s:du .	7WB>Be
s:du :	0MTX*X
s:du au	EMMG4c
s:du de	RFMYZ>
s:du et	YH@IC]
s:du soit	hJUGA:
s:du {x}	GKCJ6q
s:du ⏎	@2p6Q9
s:due #	cD7GMF
s:due .	S81G[N
s:due :	a7?Dh+
s:due amount	k<JKH7
s:due be	?H3J6o
s:due flat	cHMOH?
s:due of	0JBK?t
s:due paid	>MOOOc
s:due renewal	??[@BO
s:due the	XBWFW@
s:due tuition	aMONKB
s:due you	9?;I6o
s:due your	6=:KOi
s:due {x}	15BE^m
s:due ¤	/h:J1e
s:due ⏎	a5)EOI
s:dura el	CM]E@M
s:duración el	A9WHCQ
s:durata #	<HoEE5
s:délivré {x}	FKgKD:
s:día pago	dJKMM;
s:días .	FH9M>l
s:días el	?JVL=[
s:dû #	AFEACe
s:dû ¤	m:<LL5
s:e #	ah+;4<
s:e .	M<HX/[
s:e by	dLCJZ3
s:e il	7:TCYV
s:e {x}	UI>LAV
s:e ⏎	><>GUW
s:each .	[ARZ<C
s:each by	dMOOO=
s:each the	VX@KDJ
s:each these	m?@MK7
s:each ⏎	aU@KCH
s:ee ee	=K@I?h
s:een .	P:X:TI
s:een op	DDQa>O
s:een van	<DMSEa
s:eerste :	-MAEUe
s:effective :	4ILIDb
s:effective ⏎	FGiB@9
s:ein .	8IWZ<V
s:ein am	?_ULLB
s:ein jahr	V?;VEW
s:ein von	a<GEJW
s:ein wir	2@L=Dj
s:ein ⏎	AGTI8b
s:eine von	Q;[BET
s:einer von	<JaTD9
s:eingang kündigung	NN?JMc
s:el #	W^;F[?
s:el .	YJAJdA
s:el a	UD7Q0h
s:el ante	hD66CG
s:el cierra	:HMG5i
s:el con	;T6@j=
s:el de	>9N25p
s:el del	UG4?M^
s:el el	,iK5SK
s:el en	R9:?_K
s:el es	a>TCa2
s:el hasta	^J29?[
s:el no	]G;KSL
s:el para	]E/Y4V
s:el por	RLBJFa
s:el que	aF/?5V
s:el recibo	@cDGDC
s:el se	>OS=1Z
s:el sr	aHLLKA
s:el vence	DIjKJ7
s:el y	MXQ8DQ
s:el {x}	[^MP2B
s:el ⏎	D6G1Od
s:emessa scaduta	<LKOOg
s:emessa {x}	KJaL@B
s:employee :	LOEONa
s:en #	UDNE@U
s:en .	A?S:YN
s:en :	IJ_>n.
s:en a	IA,63x
s:en ante	1JUZ_D
s:en app	ZD7d3I
s:en cuenta	TX:K"U
s:en del	CL;MIj
s:en el	3R6ERa
s:en entidad	?KLKGb
s:en fois	cO>F<B
s:en hasta	,EUSOR
s:en junta	<HAIaK
s:en jusqu'au	9Ea52X
s:en le	G<BU3f
s:en o	OESc5C
s:en op	A?ZIWK
s:en pago	UaGMI=
s:en tv	ACcI@E
s:en {x}	;:LaC^
s:en ¤	1W:Y]Q
s:en ⏎	O?DC1h
s:end :	>HTFIP
s:end contract	VNRaH0
s:end the	VF8^:X
s:end {x}	6KkRC7
s:end ⏎	aEaC;<
s:endet am	YDND;P
s:ending #	:e=HKF
s:ending on	YS4LGG
s:ending ⏎	QbUKB7
s:ends #	9LhI<?
s:ends the	R6WJBP
s:ends {x}	[B:Q>W
s:ends ⏎	a;YWA>
s:entidad .	?KLKGb
s:entre #	W>;JQQ
s:entre {x}	:9;JVa
s:entro #	aHIa@=
s:entro giorni	OH9I8h
s:entro {x}	aJ'9RR
s:er #	WVaKK<
s:er bis	UK8O=]
s:er fällig	g8GLG@
s:er op	AAfMD@
s:erteilen wir	EILKKa
s:erteilt bitte	h?JJC:
s:es .	:GZ8K[
s:es am	CEY[?B
s:es bis	>FCWUU
s:es hasta	EL^=BP
s:es {x}	TD9CaP
s:escrito el	GJ8S]J
s:est .	@=790r
s:est au	EK9K8o
s:est en	9]ENF]
s:est jusqu'au	9:l2IG
s:est le	I?0HSa
s:est pour	RFmBDF
s:esta .	ED=JTV
s:estimada :	V?VEZ?
s:estimat ⏎	mGPOM7
s:está para	FKW>DW
s:et #	E[CJ^>
s:et d'œuvre	>EnE:3
s:et la	aC;?_?
s:et ⏎	EM@NIf
s:eur .	aXDIB=
s:eur am	C@ALFf
s:eur by	jJCMFC
s:eur due	lKNOD9
s:eur fällig	S[>NF:
s:eur ⏎	jN8D:;
s:euro .	VA.<6i
s:euro il	:H_NHP
s:euro meno	6X9]YD
s:euro ⏎	e266PS
s:even of	;IX[T7
s:every .	<L7a<a
s:example :	DB??7n
s:exces #	DF=KMc
s:exercis to	8H=KcN
s:exigible montant	gKLMN:
s:expir .	[L?>RI
s:expir the	:LkMJ<
s:expir ⏎	DEZH=R
s:expiry :	@H]IFH
s:expiry next	TC=JDR
s:f #	9:TG?f
s:f ⏎	@JSMIX
s:factura #	/B9JGw
s:factura ⏎	[FFL9R
s:facture #	dD9KFM
s:facture du	FLLNMb
s:facture le	GJJMEc
s:facture {x}	G@<ICm
s:facture échéance	l?6LJ<
s:facture ⏎	ZI<NKP
s:factuur #	R9;KG^
s:faire virement	bMFHIA
s:faktura datum	'JFHBz
s:faktura ⏎	i?DKG9
s:fall be	iNYMI3
s:fall on	gEXH=9
s:fall the	?N;NIn
s:familie #	=JaKHN
s:familie ⏎	8G3G-|
s:family ⏎	VA?G-Y
s:fase {x}	ELFNHe
s:fattura #	MA<HHi
s:fattura del	RE8MFa
s:fattura il	:JGKGm
s:fattura scadenza	m97F=7
s:fatura :	eD6F<A
s:fecha :	WJDK?Y
s:fecha cargo	aNAJ>H
s:fecha compra	:IaJ@L
s:fecha de	S@[AFK
s:fecha emisión	]E;LCU
s:fecha nacimiento	IMEMHc
s:fecha vencimiento	RDdK?5
s:fecha ⏎	U@ZH=E
s:fee #	EXMC0]
s:fee .	aD<JJM
s:fee be	_F<Ja<
s:fee of	iFDMH8
s:fee the	?_=IFT
s:fee you	@EDEAg
s:fee ¤	S?WKFM
s:fee ⏎	[:3D:V
s:fees #	ZaCIF,
s:fees the	C_7D=P
s:fell on	NM@MK[
s:ferien es	GJ?HEd
s:fermé {x}	MM;NJj
s:festgesetzt ¤	oCJLJ0
s:fetch on	aGEMBH
s:fibra #	<W]KJC
s:fibre {x}	DNMOJb
s:file #	YZ?J7L
s:fill the	DNHMf;
s:fin :	5F1K>q
s:fin validité	ILdLJ:
s:final for	gHBKZ4
s:final is	]]ZOF1
s:final on	WA=NEV
s:final ⏎	CHGLDd
s:fine #	LG<HBY
s:fine .	VN:MI_
s:fine paid	dNJON:
s:fine rs	gMDNE;
s:finish friday	dJWHH<
s:finish {x}	_]6MGH
s:fino {x}	GT?PG^
s:first #	_^9LH:
s:first :	i;BH6C
s:first at	PY;L5R
s:first certificate	FL^L=G
s:first due	J<NOKZ
s:first each	a<DNOR
s:first is	HJ>N?d
s:first of	V=WI<P
s:first on	^TFH5M
s:first {x}	YOO?+L
s:first ¤	[7JMIL
s:fit ¤	fLOON;
s:five .	RGhJB4
s:fix up	jO?L?=
s:fixed ⏎	PM[N_;
s:flat #	GM7MEm
s:flat total	cHMOH?
s:flight #	FKDL;l
s:follow ⏎	pELNK2
s:for #	F3]ZIN
s:for .	M>M<WR
s:for :	aPGY[4
s:for ?	BJ:j7I
s:for a	YL@NDY
s:for and	b@?DQE
s:for book	WJ^Kh6
s:for by	BU-8Cg
s:for callum	:K@MFn
s:for days	AHHH7f
s:for file	INNM=_
s:for first	OJ5JXR
s:for fixed	JMkBF6
s:for flat	XJ^LX8
s:for fridge	ELUJa@
s:for from	FKNM>Z
s:for full	KK;Kf6
s:for half	dHALA?
s:for house	;IQMGY
s:for in	cLFNe3
s:for is	eBOET9
s:for late	VNcFC>
s:for month	;7aU,Z
s:for new	.DRBZP
s:for next	2]@];Z
s:for of	cHLL8B
s:for on	^SB=QL
s:for payment	JDOL?a
s:for period	:IMJA_
s:for price	BK4KBn
s:for quarter	ZJ>JEO
s:for review	LN>Ef3
s:for runs	bHBMBF
s:for school	VLnKD.
s:for season	;Ia^W8
s:for service	BL7MUX
s:for so	9?>K>q
s:for spring	aDEKd8
s:for tax	:MB>[g
s:for the	YI1J[K
s:for to	SB1DQ[
s:for two	FGIN;a
s:for until	ZHPFU@
s:for up	JFIC7^
s:for us	KKGMCa
s:for week	aJaK7:
s:for who	1K?I:s
s:for winter	@M?MEd
s:for year	:;a]DP
s:for {x}	3D,HSa
s:for ¤	S?;B:Y
s:for ⏎	Z80TLY
s:force to	EMhKD;
s:form #	>L6KWn
s:form by	TH>YII
s:form the	<LHEST
s:four :	=LDOLg
s:fr #	I^*?YM
s:fr tn	MLcLJ?
s:frai #	3H?IDq
s:frau .	;DOI6c
s:frau caduff	MLCMMa
s:frau ⏎	4UT>5Y
s:free charge	@FZGUH
s:free for	JMKOBd
s:free is	3Y]N?D
s:free of	/YbE@C
s:free on	BITM4X
s:free until	<G]3[B
s:free with	9=KK;b
s:free ⏎	DK-JVe
s:fri mon	HJJN6m
s:friday .	9JBN@l
s:friday monday	AMFMDi
s:friday ⏎	hJELJG
s:friend the	8@[KDL
s:from #	=NaA>O
s:from .	gBK:@G
s:from :	[8aD3F
s:from account	bP=IG@
s:from am	8K?MHh
s:from and	DJ]J>N
s:from bank	@f<QED
s:from card	aO2FEJ
s:from on	m<*=2D
s:from pm	CK>MO_
s:from so	bCWMDA
s:from through	;KSIBX
s:from to	DAaDXB
s:from until	/GKDUX
s:from {x}	;K>K3v
s:from ⏎	^=gAD6
s:fue el	R?<G?f
s:full #	OMHM=Z
s:full by	N<GL[W
s:full must	jNFHG8
s:full {x}	@JCM_P
s:full ⏎	8GdMDJ
s:fund #	dABLCB
s:fällig :	NYQ@%J
s:fällig am	@?EM>k
s:fällig {x}	X4AIEZ
s:fälligkeit {x}	V>?KBN
s:fälligkeiten ⏎	ciALA(
s:für #	FbMUMF
s:für :	d:CK>I
s:für bis	KY=ERT
s:für jahr	i=KFJ<
s:für nächste	JG;HHh
s:g #	=I^KHJ
s:gaat op	C]1BA^
s:galette rois	;GBHWV
s:garage ⏎	cHMOH?
s:gas #	A]UHJ?
s:gas {x}	HM?MQT
s:gas ⏎	IKGMCh
s:geb {x}	?AIJ<i
s:geboren {x}	KMFN=e
s:geboren ⏎	JK<OLg
s:gebühr ¤	^;HYFN
s:geen .	:J]@?Z
s:geen op	[@;F1^
s:geht am	GJ?HEd
s:gekündigt .	@DYF=P
s:geld bis	uJ9:A*
s:geldig en	IN@JJc
s:geldig m	GKK?IY
s:geldig {x}	LKlJI9
s:gemeente ⏎	BJPL=^
s:general on	DMINHc
s:general ⏎	HKJM9h
s:gesamt ¤	eSJKK0
s:gesamtbetrag ¤	BFFLLa
s:gesloten {x}	KMALCd
s:get #	JA<H@b
s:get by	VI8H5^
s:get free	IN9NBh
s:get to	_K>@KI
s:gets on	eP<C4@
s:gewesene ist	DMLOHa
s:gezin omschrijv	;LMOMg
s:gift ¤	:URNMW
s:gilt bis	CGlDA<
s:give ¤	OL=HE[
s:già .	j?;HJ7
s:go on	U6OG1T
s:go the	hB7J:D
s:go to	6G:AUp
s:go your	B^BK=X
s:godelieve ⏎	EK>MCi
s:goed te	HKBBCe
s:goes #	AKDOLd
s:goes by	ER@MD[
s:goes of	GfGMM8
s:goes on	M^Q=7I
s:goes the	QD7FHd
s:goes to	@;MD8j
s:goes your	6<=LIn
s:good #	=N7NHj
s:good .	:KIH<f
s:good are	WNAM;a
s:good to	@CYJEQ
s:good {x}	IH^I1O
s:graag voor	WJHL[<
s:grant the	JMoNK1
s:grant to	5MkG:M
s:grant you	@NdJF?
s:green ⏎	LCbH1M
s:grundsteuer summe	hDLKK9
s:gst #	=IEONg
s:guarantee your	CLmNK6
s:guten frau	GL>KDh
s:guthaben #	6JGKLk
s:guthaben ¤	5@DKKl
s:gültig {x}	GIkOA7
s:h #	SHaHU:
s:h del	=N>J<g
s:h h	BMCMDj
s:h le	FMFNKa
s:h {x}	aKZM=A
s:h à	YKDM8X
s:h ⏎	1HA<^W
s:ha fino	fEZIF<
s:haben am	9CXC@[
s:haben sie	TF?A9_
s:had #	XD[I?G
s:haftpflichtversicherung der	1MMOMn
s:halbzeit die	GLFJaB
s:half #	XVAHa9
s:half .	SL8H_T
s:half charge	@DHNMh
s:half from	PJ;MI]
s:half on	3HXJ?]
s:half the	_G>H0P
s:half to	aHVIA?
s:half until	@M<MEf
s:half {x}	JUMJ8]
s:half ¤	bNKMJ=
s:half ⏎	[J@EDV
s:hall {x}	^NFO>U
s:hall ⏎	QJHKaA
s:hand on	VLAM>W
s:hand to	_L>HKL
s:hanno fino	/L:GFm
s:harbour #	@NaAJG
s:has .	LISHa@
s:has be	kD=ab"
s:has been	kLBKD7
s:has extend	GMcIH@
s:has reach	JKDF3a
s:has receiv	cLE]8>
s:has renew	GKBJLa
s:has to	AG8J=g
s:has us	OI<H=a
s:hasta #	d@mJ@0
s:hasta {x}	J6J>YV
s:hasta ⏎	;@XBQK
s:hausratversicherung beginn	IMaK9R
s:have #	]B16+a
s:have be	RLhXO)
s:have by	KE?PYS
s:have check	jLCI3B
s:have cheque	hNJK9A
s:have direct	pFLJF2
s:have in	OK=THa
s:have money	PM>@9]
s:have on	BDE@X[
s:have out	YEbF5A
s:have pay	TM>HBV
s:have receiv	>NMNJc
s:have the	Y9j=29
s:have this	NMBMIa
s:have to	nLWK;5
s:have you	8NBNCm
s:have your	8GEA@k
s:have ¤	VL<I_B
s:haven't by	PJRQ^2
s:health to	ENTKb@
s:health ⏎	IIJLHa
s:hear for	FNFMEe
s:hear you	-BQ_aG
s:hebben op	=EEMFj
s:heer ⏎	9AWF=X
s:hello !	HOKOc?
s:hello your	FLCLNa
s:hello ⏎	2DSHl;
s:hemo su	AB;KIi
s:her on	NH1I6f
s:here the	0K^K?i
s:here {x}	UNbNV:
s:hereby that	BLINMa
s:hereby to	AOaJ:V
s:herr ⏎	;Ea>;U
s:het af	;hNLG:
s:het bedrag	IR>D<_
s:het is	<CQG>a
s:het loopt	DEkYC4
s:het op	fB(Q%Y
s:het uiterlijk	PE[I6Q
s:het van	KR[6ML
s:het vóór	UK5KW:
s:het weten	EJU[K;
s:het zelf	_JGLZ8
s:hi your	OG^I@G
s:hi ⏎	:?aDUG
s:hire #	WF=MCU
s:hire ¤	~DJLG"
s:his on	IG6HU[
s:ho #	HNcMJA
s:hogar #	HCCMNf
s:hola !	D?WK>T
s:hola :	6EBIW^
s:hold date	hNLON9
s:hold the	>LaL<Q
s:hold until	RE)DaZ
s:holiday :	A@PLD^
s:home is	@MGM;b
s:home on	:LJ:cY
s:home your	=I;I]_
s:house ⏎	VI=HQP
s:hrs cerrado	KLEMHa
s:höhe #	Q@GLGX
s:i .	YZ[E=3
s:i it	YKEJ<T
s:i that	NLaK@>
s:i the	QM@GBa
s:i to	=NJNIe
s:i you	.LYL>d
s:i your	QJ?I;b
s:i ¤	8=jEBH
s:i ⏎	/D_DNK
s:i'd it	oM>J:6
s:i'll the	=MEMDh
s:i'll you	WMQK?N
s:ich um	jKIFO3
s:id #	5KJM=i
s:id de	AF?N?c
s:if #	ZB8@>U
s:if after	^G@JGH
s:if book	7MCG9m
s:if by	WD?Ce<
s:if can't	@NC=i;
s:if could	uM=E4,
s:if do	GJ8hIC
s:if don't	8GPcX7
s:if has	=N_L?a
s:if have	PIY<LQ
s:if isn't	IIa?XF
s:if like	YEQN[<
s:if money	hOEGD<
s:if order	>M8F:n
s:if rather	WNGa<@
s:if sign	GNJI<a
s:if want	ALab<<
s:if ¤	qMLLE/
s:ihn am	:dHLKB
s:ihr #	e<TG<E
s:ihr :	9E?HQ]
s:ihr bis	^MLPN=
s:ihr endet	?CP@_I
s:ihr ist	@acH])
s:ihr vom	IM:LHj
s:ihr ⏎	CC6@VT
s:ihre #	OMeNM:
s:ihre .	?H7<mI
s:ihre bis	aGP8_>
s:ihre endet	FJSYW1
s:ihre für	m3<RE4
s:ihre ist	:BaHWD
s:ihre vom	:CFA=m
s:ihrem ab	>aOOOE
s:ihrem ein	=gBGI:
s:ihren bis	>N9^_:
s:ihrer wird	1MMOMn
s:il .	"N56]]
s:il abbonamento	D=U>9Y
s:il chiude	HM@NDe
s:il con	ZFZE9I
s:il del	8GVDYN
s:il di	O43@cU
s:il e	FCHI>f
s:il entro	R>7VXD
s:il il	<WJNNX
s:il in	SASA<V
s:il la	aD=FOQ
s:il medico	GILI>]
s:il numero	GD@K=i
s:il per	a>KVSD
s:il posto	HL^L^:
s:il può	FJMU7^
s:il resta	GK;FBj
s:il scade	CAtF;0
s:il si	9L]=9^
s:il va	eK@>a/
s:il à	LGcI[7
s:il è	5Cb:NJ
s:il ⏎	BDZ:e?
s:im #	1F4BZb
s:im .	B7>TQ^
s:im bis	QF<E@X
s:im ⏎	TC2X4Z
s:imola ⏎	MLdLL=
s:importe #	FBP@:a
s:importe límite	FDaLIH
s:importe ¤	J_3FCL
s:importo #	SV*<6Q
s:importo pagare	iFMON8
s:importo ¤	F[;E>W
s:importo ⏎	aGKOOD
s:in !	EBU@[G
s:in #	0;S=Q[
s:in .	S)VVQC
s:in :	mMDBJ8
s:in a	_LD^6A
s:in account	Q@<KOU
s:in and	HHhTS7
s:in app	<FUcC?
s:in area	JLGM>f
s:in bank	3;9H4z
s:in bite	p=KNM2
s:in book	ULBMb=
s:in by	oCDUE>
s:in charge	DKNNNa
s:in dal	@:YD6W
s:in delen	Q3INMV
s:in draw	>KGMJg
s:in entro	CSBY^:
s:in fino	<LVM;Q
s:in from	=KCNCo
s:in gelijke	I^HI?M
s:in go	lE?L@9
s:in hall	EMUM4a
s:in hand	[KDW[2
s:in house	XNXE]9
s:in il	Mh"=.a
s:in installment	eEHMNE
s:in instalment	@KOOPa
s:in is	AG_H?K
s:in keer	gBELD?
s:in lump	]9EKIR
s:in name	ALfL[8
s:in of	QITJ7_
s:in office	MI6PTV
s:in on	AP2DOb
s:in part	aP7LDK
s:in parti	Q?DNEW
s:in payment	hCNOO;
s:in post	9JBKWb
s:in road	@L2KWb
s:in shop	aJV?AA
s:in since	LN@NLc
s:in street	CM;M@n
s:in teilen	aD?GAK
s:in termijnen	<bGJ[<
s:in the	lI2I4R
s:in to	>KKHOZ
s:in until	/GW>@V
s:in up	;MQI?W
s:in von	Z?@JDR
s:in we	cLJHBB
s:in week	PE[I1S
s:in with	9LYGXR
s:in year	EN<OKk
s:in your	aWPHR;
s:in zweite	GLFJaB
s:in {x}	DPT9XJ
s:in ¤	hLMM=E
s:in ⏎	UY=9@Z
s:incluido el	?bNFHE
s:ingangsdatum ⏎	C>mH@5
s:inicio {x}	6GJK<a
s:inicio ⏎	=GnIA3
s:inkomstenbelast teruggaaf	5HMNNm
s:inscription #	<NOPPe
s:inspection :	BEuK)4
s:installment #	e<INMJ
s:installment ¤	dIENOC
s:instalment #	dP=GG=
s:instalment be	/UDMGg
s:instalment chf	dMOOO=
s:instalment due	gIJNF>
s:instalment of	I@?KIa
s:instalment on	@MNOMb
s:instalment {x}	lJNOO3
s:instalment ⏎	BjEGFF
s:instead {x}	YK;LG[
s:insurance your	LNnOL2
s:insurance {x}	MOnON2
s:int #	CHBMKh
s:interest #	]HaMJ;
s:interest to	;K:LJk
s:into account	+CELai
s:into bank	>IJMEe
s:into on	:J<NFo
s:inv :	CMFLEe
s:inv ⏎	ZEBK?L
s:invoice #	g?9F=B
s:invoice .	FLDLFm
s:invoice date	>NJNJh
s:invoice due	]CDK:J
s:invoice of	FLLOOa
s:invoice {x}	YK8L>a
s:invoice ⏎	VC@I;P
s:ip server	BIKMNb
s:is !	UI4H6g
s:is #	vF0?'?
s:is .	aS?9_B
s:is :	^76I3^
s:is ;	-a5?K^
s:is a	6Db<3[
s:is after	/H^LNa
s:is and	MX@H5^
s:is at	mDYI.-
s:is back	OGOI^@
s:is be	|E/H2.
s:is before	MI/J:b
s:is by	aZHaM*
s:is due	eLIOK?
s:is for	S4^@;P
s:is from	_?%F/d
s:is good	[HDG>S
s:is in	i?7O:N
s:is its	?JDL<i
s:is on	OXaDBD
s:is one	7KjMI;
s:is op	2WaA.L
s:is paid	^K^LK7
s:is so	gKZG62
s:is the	^=3VPH
s:is through	PJmKE;
s:is till	RLNJ?T
s:is to	:?ZN"d
s:is tot	6<a?8W
s:is up	C;|E96
s:is your	;G?KMc
s:is {x}	BCYG?^
s:is ¤	Ae>JFN
s:is ⏎	4@S=5f
s:isn't by	gM3D8O
s:issu {x}	^FXIK=
s:issu ⏎	gANG8F
s:issue :	>L@MIe
s:issue expiry	TC=JDR
s:issue {x}	gIVMF:
s:issue ⏎	ID]H>L
s:ist am	X49IaL
s:ist bis	<al@S/
s:ist der	8HdB5K
s:ist uns	HMEJFa
s:ist zum	GNAEbJ
s:ist {x}	+C]<?]
s:it #	VHaLK?
s:it .	ADT:_R
s:it :	XYaKF1
s:it a	[McG9=
s:it and	TNXFZ;
s:it any	VJ]KX7
s:it at	TH8FVM
s:it be	M<_A@O
s:it before	gHaD43
s:it by	W;&OXO
s:it due	4HiL7J
s:it for	^KaG8;
s:it here	ZNYF<;
s:it later	eL88a.
s:it me	kNEI6;
s:it not	<KdH:R
s:it on	BP^J)P
s:it or	]MDE9L
s:it out	@KYMCS
s:it paid	iOXKJ5
s:it tell	CMCSW?
s:it the	P:(5Z]
s:it to	VGa92G
s:it until	LHeH7J
s:it us	HI4WYL
s:it we	_K>CW7
s:it you	fMBHBB
s:it your	P'LAP[
s:it {x}	9CBD^]
s:it ¤	XY=K=R
s:it ⏎	V>OD+W
s:it's on	4FeK<F
s:it's until	;KVJ@S
s:its on	OCRC6T
s:its runs	NOcON=
s:iva ⏎	?ATLF_
s:jaar .	GESO7[
s:jaar en	EYMA:Y
s:jahr .	9[BX:S
s:jahresbeitrag #	I_DYE?
s:je .	L>4U<a
s:je :	4=NLCp
s:je bij	B@aAZB
s:je is	C==>?l
s:je loopt	IIeMM=
s:je op	4g5a=D
s:jeweil lastschrift	>dJLJ>
s:jeweil ¤	T_EMI:
s:john ⏎	BOEOJg
s:juror ⏎	AM@OZS
s:jury on	LOBOCg
s:jury ⏎	DM9HYT
s:jusqu'au ⏎	YBQG:S
s:k ⏎	8FYL:[
s:kan en	BM3Zc2
s:kaution #	aEHHGE
s:keer #	cYEJJ7
s:kenteken #	:9bJ<K
s:kindly by	UMHF^8
s:kindly the	SL9MPV
s:kindly this	[NJKV<
s:kindly us	CKa@SX
s:kl ⏎	@L^LFG
s:konto .	@b>HAH
s:konto :	6]MNOV
s:kontoauszug #	DMKNKc
s:kraftfahrtversicherung rechnungszeitraum	eEEJF?
s:krijgt #	6D?><m
s:ksh ⏎	YE7B8X
s:kundennummer #	AIGIGa
s:kyle born	LJ>MHg
s:können bis	9MI4aS
s:kündigung bis	BL@kB9
s:l #	FLDNJi
s:l'eau coupée	KMCLBe
s:la #	_a8O5K
s:la .	II*KSa
s:la :	/>Kg4M
s:la a	a@3V,T
s:la abre	BJAM?i
s:la al	=_?J7X
s:la ante	U>2P]C
s:la avant	NL7AWO
s:la con	aG:OKL
s:la de	X]9EGT
s:la del	5L/Fa^
s:la della	>EXDTK
s:la des	VF>X4d
s:la di	k[a:3+
s:la disdetta	CI/AJq
s:la du	V=NVTE
s:la el	RnM6M3
s:la en	AVcT3H
s:la entro	]G8j35
s:la est	[XJB8N
s:la hasta	PCKaP9
s:la il	a1G=4a
s:la in	=X[KFI
s:la la	<FY>TS
s:la le	Md[8G>
s:la n	DLGONc
s:la per	BCKQ<a
s:la que	*<VYEV
s:la rata	]50B:Z
s:la se	><9ORa
s:la sera	>aCL>U
s:la termina	EFaL@J
s:la {x}	I>PEUS
s:la à	NCGCb@
s:la è	;>/]WS
s:la ⏎	G5H>Eb
s:laat ons	DIU]H8
s:laatste {x}	;GNXd;
s:landlord safety	MMFMMa
s:lane ⏎	EK<LUV
s:larch ⏎	;HMLK^
s:las :	8GXAUN
s:las de	d@FMCD
s:las del	?F5aZI
s:las empiezan	GG?JOZ
s:last #	IcDML9
s:last .	HMkMK9
s:last :	DCH>)g
s:last by	XD;H3[
s:last day	GAlE:>
s:last for	_8O@^6
s:last is	BIdGME
s:last of	R@Y=*N
s:last receiv	:MDMLk
s:last to	E=7bl7
s:last was	;I7I>q
s:last with	JJ_Ha9
s:last without	bMGMFA
s:last work	CM3L<p
s:last year	?IZM9W
s:last you	XK^MA>
s:last your	9FaJ>L
s:lastschrift {x}	@bJLK@
s:late of	gFINK>
s:later #	KF>h>=
s:later the	dLEJA@
s:later {x}	=ICLMg
s:latest .	8GHK<k
s:laufzeit monate	=XX[C6
s:lawn ⏎	CG<H@g
s:le #	JHXb'M
s:le .	[T:@KT
s:le :	a>QEPF
s:le a	CB5C7r
s:le au	4H^POL
s:le avant	YEZU7J
s:le d'ici	aB?C<Q
s:le de	GKX0%^
s:le del	II=[;[
s:le des	DJBFbI
s:le du	4>EHRc
s:le el	G[TD6R
s:le est	GJT6Aa
s:le la	1THc1^
s:le le	FV7UZF
s:le pour	XGPH_<
s:le que	SADCh:
s:le sera	9SHBPb
s:le vous	QL^G=H
s:le {x}	%Yk:C:
s:le à	IK9FcF
s:le ⏎	T3IX;Y
s:lease :	:HTKHW
s:lease is	<KaMJD
s:lease on	EKgEP?
s:lease the	;LQLHY
s:lease up	=KVMHO
s:lease {x}	SG6];S
s:lease ⏎	JM:JKh
s:leav account	kY?JJ*
s:leav bank	dNBF[5
s:leav on	2BVEAe
s:leave account	OV@DHN
s:leave in	hI;=8E
s:leave on	ZDSJ6M
s:left #	BKgJC7
s:left the	_L^L<6
s:left your	QZaMF7
s:left ⏎	6BeB+R
s:leistung netto	CJbFBC
s:les .	^?M;OJ
s:les de	W</TNQ
s:les du	aE>J9N
s:les le	^EAE9_
s:lesson #	7LENJm
s:lesson back	JOKNAe
s:lesson on	LLaY:N
s:lesson {x}	5H=L;s
s:lesson ¤	Bb9D:N
s:let have	SG-8cF
s:let know	,HQY_4
s:letter reach	;F>aXC
s:letter {x}	ZJ?MJN
s:letzte :	DSRC?[
s:letzter :	H?VV7K
s:levy #	hIIKG;
s:li entro	FJA?^V
s:licence #	?LeK;@
s:licence from	ON:NNg
s:licence the	7GDJAe
s:licence your	YN^MK=
s:liebe ⏎	>ENB1e
s:liegt .	7=LB;f
s:lieu #	=eCIKB
s:liever ?	7;TcN4
s:lift out	KOEOKa
s:lift ⏎	aG>@4R
s:lighthouse on	FN:NHj
s:limite paiement	hEGHL;
s:limpieza serenazgo	O_HGE=
s:line #	8DSK@a
s:line ⏎	ILDNIe
s:linge #	GKCNHb
s:list ⏎	7F5JYi
s:llega el	MNaKJ>
s:lo .	7MSa<S
s:lo a	aJ?]U4
s:lo hasta	9HIaBM
s:loan #	Z>/GZK
s:loan on	:IYMBS
s:loan paid	=MJNMg
s:lodg the	aD:JJB
s:loft ⏎	MMALNa
s:look for	K=@H2b
s:look it	LE;JMa
s:look the	AMBL8j
s:look to	RMGJa@
s:look your	;FBL5j
s:loonstrook #	JO<LLf
s:loopt m	AGS7BT
s:loopt op	E2fHAF
s:loopt tot	H@;CHh
s:los #	>I@J>o
s:los .	e=@A;G
s:los del	5@5EfP
s:lot ⏎	UFAK8e
s:lr kxd	?LZL<Q
s:lugo validità	MLdLL=
s:luis ⏎	JNJOHa
s:lun #	EL:M?l
s:läuft zum	LOhEK8
s:läuft {x}	FJQVY<
s:límite pago	S?>EHS
s:línea ⏎	@C=DW^
s:líquido percibir	CFKNMa
s:líquido ¤	=CJLMf
s:m #	>KBMAj
s:m .	NMNE=X
s:m et	<HFNMi
s:m on	SGdI;?
s:m ⏎	U7MN[H
s:maak bedrag	fHGJG;
s:maanden .	GB3C>m
s:madame ⏎	9ASEL^
s:made to	_MEM?G
s:made {x}	BJaOHK
s:mail check	bK@H?F
s:maintenance the	YObKM<
s:make #	>NJMGe
s:mar .	bNKNG@
s:march to	9HG]QN
s:may .	^LIKR8
s:may have	dMGM[9
s:me #	PF?LYO
s:me by	MJ9U]9
s:me it	MNDIc5
s:me {x}	;HEJ<o
s:medical ⏎	NOHO8m
s:meet on	?KINL[
s:member {x}	DMaJY>
s:member ⏎	:MYLKY
s:membership #	pMEMMT
s:membership been	?LPHLX
s:membership on	WG9H?a
s:membership to	OOdMO>
s:merci nous	WL?YV;
s:mese el	>:WI?a
s:mese ⏎	JH:IAh
s:met .	>8<Y?l
s:met jaar	HLHf@;
s:met ⏎	DH2F;o
s:meter #	VJEN@Y
s:mevrouw ⏎	BHEF=h
s:mi #	ZLAM@T
s:mill ⏎	:@2HZZ
s:minimum #	VAcF@G
s:minimum due	SB?FDU
s:minimum ¤	I7JIE]
s:minut the	IONOAd
s:mit frist	<JaTD9
s:mit ⏎	@G9I7m
s:mme ⏎	3C>KhE
s:mo #	EJBL;g
s:mo do	DKHMFd
s:mois décembre	FIBMBh
s:mois le	CJc4CR
s:mois à	KLdVJ9
s:mois ⏎	C?-a?i
s:mon #	HOFNCg
s:monat wir	:VDG[U
s:monate bis	HZOZC<
s:money by	jNCJ<<
s:money on	EKEMDa
s:money the	jMXJ<1
s:money {x}	7KCNBj
s:monsieur votre	JHeJH=
s:montant #	Z9<FGZ
s:montant ¤	F_>GFE
s:monteur op	?HBIWQ
s:month #	M>IGDZ
s:month .	^;RD>G
s:month be	a=>LJO
s:month first	+f?LIX
s:month last	a<ANLT
s:month on	NdILFI
s:month the	,B[DSU
s:month your	9>VaCW
s:month {x}	a@pJI&
s:month ⏎	Y>'A3m
s:monthly #	aJ<H=D
s:monthly fee	=HEMMh
s:monthly ¤	Va8CGC
s:more on	jJKON8
s:more ⏎	=JGa<d
s:mot out	LNkOL5
s:motor ⏎	<KTOId
s:moved on	;H;MHl
s:mr .	::^D2[
s:mr mrs	;@FJFc
s:mr your	<HbMW@
s:mr ⏎	=FKDNb
s:mrs .	DeGD.I
s:mrs ⏎	7DTJAa
s:ms .	BDGLAc
s:ms your	<ALG^]
s:ms ⏎	IHFM2k
s:mump #	FMBMEg
s:muss bis	EJ:X8]
s:muss zum	QM>[AO
s:must back	aMRIL3
s:must in	{L<>6,
s:must left	8MjA4G
s:must lodg	BM[J]5
s:must out	>MWF?T
s:must paid	aK<L@I
s:must receiv	^J=BVB
s:must the	-BJYZX
s:must us	QG,J^O
s:must with	HG5TA]
s:must you	5LVD8l
s:must your	BH?aKY
s:mutuelle troi	HLFNJa
s:muy el	E=P[7M
s:my by	lLGAV-
s:my on	DLGNGa
s:más el	]<3XEI
s:müssen bis	BJi=7<
s:n #	8=JICt
s:n .	EL9L:s
s:n :	5LgH>A
s:n osei	ZE>JLJ
s:n ⏎	a?NE5M
s:nach ferien	AH9E;l
s:nachzahlung ¤	h6<GCP
s:nacimiento ⏎	9FDNGo
s:nata {x}	KJ=N8p
s:nato {x}	JL>M=j
s:nd #	c=JMJD
s:nd due	M>LMDV
s:nd ¤	4hJLI[
s:ne pas	U9"EBm
s:need #	xECC;+
s:need be	6JbC[I
s:need by	pK@F68
s:need know	FMa^>A
s:need pay	@I=HCf
s:net #	"5aJFx
s:net days	eKGLI<
s:net ¤	2_JMMf
s:net ⏎	lBSJ;6
s:netto #	6:]DBX
s:netto ⏎	R:HICU
s:new #	V[9H>R
s:new .	TEFE>^
s:new :	7d2GSS
s:new apply	NKANLd
s:new by	TA^E8J
s:new from	^C=HQT
s:new in	6@aD@]
s:new is	X_6H9R
s:new ny	gDNOL;
s:new on	SJIE2^
s:new should	9IFM;j
s:new start	EHbNEE
s:new will	.06L<~
s:new ¤	nVNII8
s:new ⏎	CIAK:o
s:next #	aN:HBN
s:next .	9T?DZO
s:next :	N^YS?B
s:next date	[=ZG=@
s:next due	5Do;JC
s:next is	<12GTd
s:next of	5TYJTP
s:next on	PG:M8c
s:next payment	kR5IC:
s:next read	7=>F5r
s:next test	HE;Mk5
s:next to	XJAM;a
s:next up	9E;KaL
s:next will	?e=MGD
s:next {x}	cG<^5H
s:next ¤	W4B^:H
s:ni #	FNINNa
s:nicht .	QXM<RK
s:nicht verlängert	LNk4GB
s:nicht zum	TN@^I>
s:nicht ⏎	aF9FUI
s:niet .	h4F=]:
s:niet ?	@BRWZ:
s:night ¤	?JFMGh
s:no #	BEaC?Y
s:no .	b3,<TY
s:no :	f:-O6O
s:no a	CIcJZ9
s:no after	:JaZ:D
s:no be	?LSMGR
s:no date	mDHMK6
s:no el	C@]9VM
s:no fee	=K?E:j
s:no feeling	9J=jW8
s:no for	C@<IAj
s:no from	BLAKBl
s:no hasta	9MITCZ
s:no in	;L6dMR
s:no la	XF5_WD
s:no need	AOH@[a
s:no on	OGIB2e
s:no que	B]?DSP
s:no ⏎	I@0COo
s:noch .	jJA@>9
s:noch zum	BHa@3U
s:noch {x}	DK>K?l
s:nog tot	BFZ<RN
s:nog ¤	bG@IDB
s:non pagata	dHJBC=
s:non più	ACZE:U
s:non ⏎	k8>=9H
s:normally #	FOGNKb
s:nos des	HLIMHf
s:nos du	KIHNKd
s:nos el	X=EGCa
s:not .	KFWIa?
s:not :	TKaCG=
s:not after	-IYHDS
s:not bill	FJ@MCe
s:not by	CEg8AP
s:not for	_LeG@3
s:not it	DNILIa
s:not on	>H.HDr
s:not paid	GN@NL^
s:not than	OEP8]G
s:not the	bI<Z5C
s:not to	BK.[6l
s:not you	>LTn8>
s:not ⏎	6<AJEr
s:nota credito	GLMOMa
s:note #	ALFOKf
s:note the	aJ;YF>
s:noth pay	4FEM@o
s:notice #	@J>HFl
s:notice :	EK5CBp
s:notice the	7HQ[9X
s:notice you	GL[9RR
s:notice {x}	GN?NLg
s:notice ⏎	P_8I3T
s:nous avant	MJ7a[0
s:nous bien	YG@F<V
s:nous le	N?JXUB
s:nous parvenir	aKKIFD
s:nous plus	8L3eNG
s:nous pour	^EHL<O
s:nous remercion	ZMECa:
s:nous un	XNC]@>
s:novembre #	9=@MIm
s:now #	j<VD])
s:now .	CMHL>f
s:now until	eMXG;6
s:now ¤	NSDJ=U
s:nr #	(=ZEM[
s:number #	XEKG<S
s:number the	NIYIa;
s:number {x}	QL]M:K
s:number ⏎	UFNJ;S
s:nummer #	DKBNKj
s:nur bis	=JX[6N
s:nur {x}	MOENLa
s:nur ¤	AH7GCj
s:nº #	<ADKHi
s:nächste :	?V2H4m
s:nächste fällig	3.fJP7
s:nächste {x}	G<dBWA
s:né {x}	<KSLDZ
s:née {x}	?FPJDZ
s:o #	XK6J<Y
s:o .	FIXD<U
s:o a	RMAe<9
s:o box	HL=JIe
s:o transferencia	aH@EGT
s:obra el	DIaJ:P
s:of #	ZQJE=Q
s:of %	TJRJ;Q
s:of .	XRD>GQ
s:of account	Ng<JI7
s:of and	H?8G[V
s:of are	_L0H<Z
s:of as	LMCNOa
s:of bank	W9VMEJ
s:of by	SL@GaB
s:of company	>NHLNc
s:of date	4C^G;O
s:of days	^CYMH?
s:of expir	6C]KCI
s:of is	aETJ=?
s:of lease	EL<NMg
s:of minut	9I>MDm
s:of month	TaN?:I
s:of must	HM^;NS
s:of new	<J;IaL
s:of old	JNaN=G
s:of on	KaaG+A
s:of premium	J[dIK5
s:of season	=MCRB_
s:of to	JDXJ?S
s:of until	DLSL=S
s:of was	8BFNHm
s:of will	LD)LXf
s:of {x}	V=XE6O
s:of ¤	M49MKa
s:of ⏎	b8e>>:
s:off #	?ITL4]
s:off card	IT.C<^
s:off paid	=KKLLd
s:off the	ZG>]:H
s:off you	aJ9G6b
s:off {x}	-C.FWe
s:off ⏎	;MQAQW
s:offen #	eDBFCJ
s:offen ⏎	D58K5d
s:offic clos	CNFNJc
s:office #	8MV_?I
s:office at	>OJNHh
s:office clos	DN@MBj
s:office friday	cLH?1[
s:office on	RM_L<G
s:office the	[J9FDR
s:office {x}	6IBLQa
s:og ⏎	CL?KOZ
s:ohne bis	VK8QAZ
s:old #	IN<OMf
s:old .	KLeFCE
s:old :	?E4KBs
s:om weten	HKFACd
s:omschrijv voldaan	;LMOMg
s:on !	O^1AaC
s:on #	4SSVPX
s:on .	L>SORQ
s:on :	77FF:l
s:on ;	a<0?VL
s:on about	@IBM?j
s:on account	U8dG<=
s:on after	#V@E9u
s:on and	PSVH+U
s:on at	<FYGMY
s:on back	^B@J>J
s:on before	a=DZFI
s:on by	UI;KNV
s:on card	33^_7[
s:on date	dGJOHC
s:on day	aE:I8J
s:on days	6L8LBn
s:on first	k79JW7
s:on for	aAY]1<
s:on half	?YaI@D
s:on if	8LD]>[
s:on is	B[JL>Y
s:on it	:IMKZO
s:on just	SN>HFR
s:on last	0RSJF^
s:on new	7iKJ<F
s:on of	UVRK@E
s:on or	BKGJMb
s:on register	8M[MXK
s:on roof	BL^M^8
s:on so	fHaH07
s:on statement	[HEN_<
s:on the	=WMQ]M
s:on to	P<fIZ3
s:on two	7JEMEi
s:on unles	[LUW<<
s:on until	-F=9.p
s:on van	NL9LZP
s:on way	8[CK:c
s:on with	6IaLBG
s:on year's	[I4Fi=
s:on you	QM:J_T
s:on your	XHaB7?
s:on {x}	=MF>Nc
s:on ¤	lZBKH0
s:on ⏎	CW]9QG
s:one .	4HHK>r
s:one :	_HBG=R
s:one and	D>GNbH
s:one by	oMJMN0
s:one on	<5^C?U
s:one out	7a@MHX
s:one the	B?QI[T
s:one your	:L_M?T
s:one {x}	WCVJ=T
s:one ⏎	NJ5HAm
s:only #	-IPD=n
s:only the	]NdKC2
s:only up	=KlMI5
s:only {x}	DM<MBj
s:ons .	DULK>Z
s:ons in	MM@JSW
s:ons op	GIcX:H
s:ons vóór	EM9ZU=
s:onze op	8CVIAa
s:onze van	CJHMHf
s:op #	;<cL:L
s:op .	X7':dQ
s:op de	ZU>L>K
s:op reken	a3RCaA
s:op voor	8X^IBK
s:op {x}	T@9I^F
s:op ⏎	X@O5PM
s:open #	OE6ES[
s:open :	=E?KZP
s:open the	>N2MUb
s:open {x}	VK<Jl5
s:open ¤	?D@NIi
s:open ⏎	_ALAX@
s:opzeggen tot	HJ5g4J
s:or #	DH9FaJ
s:or .	HI?FS]
s:or a	gMHHB=
s:or after	SN>HFR
s:or by	YC]=[)
s:or it	gMI?S@
s:or on	ZIDD@W
s:or the	aI>;FR
s:or {x}	NBH55g
s:or ⏎	[9<EUK
s:order #	]S;L>I
s:order :	5aFM@K
s:order the	=GGNYa
s:order your	AKbOCC
s:order {x}	C=EL8p
s:ordinaria el	^GDJh2
s:ore del	;CiBCB
s:ore ⏎	:EJD0k
s:original date	CLENBb
s:other #	Q;@L@[
s:other due	aMONKB
s:our #	S>=MNV
s:our .	GAaG0T
s:our :	0HCJDp
s:our at	CL<MFh
s:our by	RGZZM9
s:our for	9K>LZW
s:our from	=JDL@k
s:our no	JN>?<b
s:our of	HK8KEs
s:our on	NEII9]
s:our to	BLaKBC
s:our will	4I@K?s
s:our ⏎	BK6KaJ
s:out #	,=JJlI
s:out .	M[BG:^
s:out date	BLnNE3
s:out in	@CNOOc
s:out service	MO>OLc
s:out the	8W4BjQ
s:out use	9E3HBq
s:out your	Rd+DBO
s:out {x}	aC6BLL
s:out ⏎	;B2JGs
s:outstand #	aI=M;N
s:over #	8IWKaM
s:over ⏎	:IEL>j
s:overzicht bakker	;LMOMg
s:owe #	h@@GB?
s:owe service	@LXMEN
s:owe ¤	<BGLHk
s:owing #	X9HH]*
s:p .	A3Y_OG
s:p a	>EdDDC
s:pagabile al	kJ:BB5
s:pagamento ⏎	YA6J6R
s:pagar #	W_9JH6
s:pagar del	]GCK8W
s:pagar el	a@4GUH
s:pagar ¤	Sa?DG7
s:pagar ⏎	a?LOOD
s:pagare #	MYE8@S
s:pagare ⏎	lFLMC8
s:pagato {x}	1J?EDo
s:page of	RD"H<e
s:page ⏎	>H=M[Y
s:pago del	_@HLLD
s:pago ¤	XWJNJ7
s:paid #	F8IF5d
s:paid .	S=VD;Q
s:paid balance	gCNONB
s:paid by	XK:I9W
s:paid card	9;EJ@n
s:paid full	DIhJBA
s:paid later	kNHJJ=
s:paid on	fL1LNH
s:paid or	cNHIKD
s:paid thank	@NKOLc
s:paid the	YG-FXL
s:paid to	;GkHH;
s:paid you	aG3HUO
s:paid your	.C=MDv
s:paid {x}	LCVD8W
s:paid ¤	cIINCD
s:paid ⏎	Q9BISR
s:par .	V:@O/i
s:par le	J[P<5P
s:par ou	UH8dAB
s:para .	:HXA>Z
s:para ascensor	dINKK=
s:para el	UJWY7G
s:para la	aG.^<J
s:para tejado	aHLLKA
s:para {x}	CB7ET]
s:parcela r	aHNOPD
s:parent .	aDBMZ>
s:parent le	HJ]Ja:
s:park #	IE^H6S
s:park a	JODM>f
s:park ⏎	9JFN;n
s:parqu total	O_HGE=
s:part #	aECMGI
s:part date	cHMOH?
s:part labour	<KXIFM
s:part the	WC:K[H
s:part {x}	eF]LK6
s:part ¤	fA@KJ?
s:part ⏎	]9CE;M
s:partir {x}	=ZU>FP
s:parvenir le	VF<SIQ
s:pas .	A?F:6l
s:pas :	Y[:KHD
s:pas le	SA3MAg
s:pas ⏎	AAW@9a
s:pass to	@MZNCZ
s:pass ⏎	;JOG8[
s:passport on	FMKM@Z
s:past .	=KFN<k
s:path due	2GAKo3
s:pax ⏎	JOLOHa
s:pay #	XCAH:V
s:pay .	:^[LTM
s:pay :	5A3Jad
s:pay amount	cFBLDB
s:pay before	NMBK?X
s:pay by	gGRHD@
s:pay first	LaLOM>
s:pay follow	nFMNL4
s:pay in	=AIKRd
s:pay later	kKKDI8
s:pay on	@DBKGd
s:pay premium	]MdOJ4
s:pay the	NGFH6Y
s:pay to	d@@MLC
s:pay until	4MTLKd
s:pay your	2a?H9c
s:pay {x}	5E<Hae
s:pay ¤	XH>GXI
s:pay ⏎	<1WK>b
s:payable #	[8<KXN
s:payable plus	oMJFI5
s:payable two	eJLNK<
s:payable you	^F@L=M
s:payable {x}	:@^NDd
s:payer le	[5;DSO
s:payer ¤	[O<HFK
s:payer ⏎	7FKOKj
s:payment #	Wg<F4;
s:payment .	g?<=IG
s:payment :	=/9I?m
s:payment account	q9KLE7
s:payment be	>[;D>^
s:payment by	sCAJG.
s:payment date	a2DKCJ
s:payment due	?aCMCX
s:payment for	W:@JKT
s:payment on	.d]LKL
s:payment reach	AIG52h
s:payment to	R?CJAW
s:payment you	EABIAa
s:payment your	AlbLI*
s:payment {x}	P63GN^
s:payment ¤	LR>FVS
s:payment ⏎	l66E9A
s:penalty notice	IKGKId
s:penalty ¤	pKGMJ5
s:pendiente ¤	gAGIC?
s:pension #	)IKNNv
s:pension ⏎	HJ>M^I
s:per #	>aY>YB
s:per .	_DcCK<
s:per mesi	DAVR>R
s:per {x}	<cGKW<
s:per ¤	f<T_?5
s:per ⏎	WRLL/L
s:period #	<H^NJU
s:period :	AL7LKl
s:period on	_IG_J5
s:period the	@HNHA^
s:period to	S@Y^>A
s:period {x}	HH^E6M
s:periode {x}	IN5NIn
s:periode ⏎	U19HCW
s:periodo #	SY[KK?
s:periodo al	FJCNMe
s:periodo corso	G?TOER
s:periodo facturación	DN@NKf
s:permanencia el	F:YMJZ
s:permit the	ENcMC@
s:permit to	NOoOM1
s:personal .	^L6LDY
s:pet ⏎	Z8AF?^
s:pièc main	>EnE:3
s:place the	VLbKZ7
s:place to	QJCCc>
s:plan #	TTUS/A
s:plan .	CIj>=>
s:plan :	h2=ESE
s:plan by	@?2?Zb
s:plan on	W3I=>[
s:plan to	P?>Y>c
s:plazo :	4Ac=2P
s:plazo el	mJ@HA3
s:plazo pago	gHDL^4
s:plazo ⏎	LB?KF^
s:please :	gJONO>
s:please and	?MYGC^
s:please as	nFMNL4
s:please before	MKYYO1
s:please by	dE?K;[
s:please in	NM@Lh/
s:please it	ICA;j.
s:please or	_KFG9V
s:please that	_M<HS@
s:please the	0YE@tI
s:please this	cIQ^6>
s:please us	rH1KF?
s:please within	7KgOMa
s:please your	NEaBd4
s:please ¤	aCHJAF
s:plot b	?L8LFn
s:plus .	;SFD;d
s:plus le	Q?HTNQ
s:plus ⏎	HI:YC^
s:pm {x}	7I8YaH
s:pm ⏎	8F>KOa
s:point #	?I7D?n
s:poli #	=9QEG[
s:policy #	>DFGIc
s:policy .	5HYHJW
s:policy :	CIeRC@
s:policy date	@LYJCP
s:policy on	N@NU@T
s:policy renew	FF@QCh
s:policy {x}	_JuJJ&
s:policy ⏎	BI4KHr
s:polizza #	HK>ZGa
s:por #	>[WLJI
s:por ante	YB7[a3
s:por años	JDbICE
s:por banco	^^9@;?
s:por con	CZ7^?M
s:por de	V7H=2j
s:por del	BJ8J?t
s:por el	:YL=7Y
s:por mese	HDaFBI
s:por ¤	7E:hAR
s:portal we	cDKMLD
s:pos zeitraum	CJbFBC
s:post amount	ILLOHa
s:post you	AKZK9W
s:pour #	RKXJ?M
s:pour an	CX]M>H
s:pour ans	AJiAX0
s:pour le	NFcW6@
s:pour mois	?WTY;H
s:pour {x}	X@<D^C
s:precio hasta	=DH<7g
s:prei #	CZ@UMQ
s:premie #	>FV_HK
s:premium #	VZXD@8
s:premium {x}	9FaN;a
s:premium ⏎	]<=ICO
s:prend le	?EfHBB
s:president title	DNFNIb
s:prestation montant	CJNONa
s:previou #	@KOOOb
s:previou ¤	7DNMJk
s:price #	c@QWAA
s:price one	EM?MDc
s:price to	QG6IB^
s:prima #	B5AJId
s:prima ¤	DE<bGA
s:prima ⏎	LK>KCg
s:prime #	MOa[F<
s:primer de	BG<K;i
s:primo del	JNDNKc
s:print :	=MGM:m
s:prise :	?IcLAC
s:prochain :	XI5Sb?
s:prochaine vers	HJJMFb
s:promoción del	KM@NMa
s:property #	;MDNLl
s:property ⏎	uLIM@5
s:prossima cialde	LKFMAd
s:prot #	GMEOLe
s:prämie #	:@HNEj
s:prélèvement #	dREJM1
s:próxima :	-PNA[O
s:próximo :	KaG:4U
s:puede en	a=CBJR
s:pump ⏎	DG7N]]
s:put on	hB5FO>
s:put right	eaAJ=8
s:période du	FW3MKf
s:période {x}	HK<NJm
s:période ⏎	CJMOKb
s:póliza #	??LJJb
s:quarterly ⏎	eHBLFF
s:que a	NU7R8[
s:que avez	@E=F<j
s:que el	UHUR2N
s:que en	6W7XbJ
s:quota #	9=aEGd
s:r #	lC@D3C
s:r .	aJ@KBI
s:r adeyemi	5lHII6
s:r ⏎	VK3E4^
s:ra ⏎	CH?LEi
s:rabi :	<C,GhD
s:ran on	EM:NKg
s:rata #	i<CIG=
s:rata .	KaCMG>
s:rata euro	G<JLJ^
s:rata il	UBEJ>[
s:rata importo	^9DH=F
s:rata scadenza	rDHNO.
s:rate from	;E?NLi
s:rate the	_KZNL<
s:rate your	.WlLG7
s:rate ¤	qD@KI3
s:rate ⏎	<AQJ?g
s:re #	3LDMHn
s:reach .	fF:FBB
s:reach end	FNaLND
s:reach no	UMA<TR
s:reach on	6ISHAh
s:reach secretary	@F>Ub?
s:read #	cKHNEC
s:read :	?KAMaQ
s:read {x}	SK:M]J
s:read ⏎	AE>G?i
s:receipt #	CMFNDl
s:receipt .	DNCNLe
s:receipt :	GMGNEg
s:receiv by	BNMMIa
s:receiv payment	?LPPPb
s:receiv thank	aJRG@E
s:receiv you	cMMMN?
s:receiv ⏎	E@WHDX
s:recepción por	RF@Z<S
s:rechnung #	>>7GCn
s:rechnung .	XI6]AI
s:rechnung fällig	u83KA0
s:rechnung vom	;GHNJf
s:rechnung {x}	M<;J@a
s:rechnungsdatum ⏎	Na:E;O
s:rechnungszeitraum {x}	S><G=X
s:recibo #	X9GIJY
s:record that	INaNIC
s:ref #	:GJJ@k
s:ref debit	CIINKe
s:reference #	jH7I?<
s:refund #	EDBG<d
s:refund ¤	9IJMIg
s:register :	AKaK5N
s:register ⏎	MN9NLi
s:registration on	_KaJD:
s:registration {x}	aHhL@1
s:registrato {x}	CIfLC>
s:reiseversicherung am	DEU?TQ
s:relevé compteur	CF<AaT
s:relevé zélie	GMDMKc
s:remain #	WGcL=1
s:remain until	=NVLDT
s:remain ¤	J_DNM9
s:remind that	TMcJD:
s:renew a	DODbEH
s:renew it	;IZEJN
s:renew on	F>W@KW
s:renew your	B?^>IG
s:renew {x}	FF:iQ;
s:renew ⏎	_SJSC<
s:renewal :	>B_WEE
s:renewal policy	NO;LOf
s:renewal ¤	[IF[@5
s:renewal ⏎	i8_BB5
s:rent #	j2.E:E
s:rent due	fKKOF<
s:rent plot	GNDNLc
s:rent the	^D8I9M
s:rent to	QG>NGY
s:rent we	BNKOLc
s:rent ⏎	:OKOOh
s:resident the	BK;LIf
s:rest #	fFSKG3
s:rest {x}	3G3J:v
s:resta fino	AJ4^;W
s:reste jusqu'au	=JA]>V
s:result be	@IBN@m
s:return #	fHIM>@
s:return by	=JHMdH
s:return slip	RJUYP1
s:return the	XK<IMU
s:return you	6HCM:n
s:return ⏎	FL^K?D
s:rm ⏎	RJ9LCc
s:road ⏎	;_RLc7
s:roll for	@KCLMd
s:room ⏎	MG=LYM
s:rosa ⏎	LK@NEe
s:rs #	hI%DU=
s:rs .	]HFL?G
s:rs is	fMHNI9
s:rs ⏎	]B6G2Q
s:runs on	[AkAJ3
s:runs to	TH7KHg
s:runs {x}	c?-SHa
s:règlement le	eHDF[7
s:régler le	aB:BLI
s:résiliation le	?J>eG;
s:röteln :	FMBMEg
s:s #	bV>?a3
s:s .	U>GE;^
s:s date	BMDI=l
s:s {x}	@KoMF2
s:s ⏎	cN193N
s:sa #	=ICLFh
s:sa ⏎	KK=MJd
s:said .	fFPKD8
s:saldo #	f<>CED
s:saldo .	?HJMKb
s:saldo il	cCGHW:
s:saldo ¤	]=?GHL
s:sale :	?L@LBh
s:sale the	BJANFd
s:sale {x}	=D4M=r
s:salt ⏎	9J@Lg?
s:samen #	e:;DFJ
s:sans de	[FQUZ2
s:sat #	=JEK6r
s:sauf vous	HMBaHG
s:saving ⏎	@L7HDl
s:say by	1G28gY
s:sc ⏎	>LQMJU
s:scade {x}	5T:HeH
s:scadenza #	eGaNN4
s:scadenza ⏎	V'-@GV
s:scaduta importo	5JJOLn
s:scala ⏎	KL;H;l
s:scan on	4GELT[
s:schedul date	N?@FYV
s:schedule payment	eBMMJ=
s:schedule period	LM3OOp
s:school by	bNJI;Y
s:schrijven bedrag	[TLNN3
s:se .	aF4?MR
s:se ante	?A9B=i
s:se cada	?9NV;b
s:se el	7SQC@Z
s:se en	QK2PVS
s:se hasta	:IU9XY
s:se la	:aN_99
s:se le	8P_;;S
s:se por	V;E^LI
s:se renovado	bKA8a9
s:season #	@Wc^=6
s:season on	6MBNBn
s:second #	rIELE0
s:second due	GHIK>_
s:second on	gDDJB@
s:second ¤	X@HN^5
s:second ⏎	dHYK;<
s:seconda #	I?ILK]
s:see by	_IBJ7J
s:see in	aNBM<K
s:see on	XH:L4U
s:see one	JMHOMa
s:sehr frau	<XRB8R
s:sehr herr	@HWASQ
s:seit .	TKLB8^
s:seit ⏎	=FaD<P
s:send #	dJIH7R
s:send a	:M<[d8
s:send back	6KbD=S
s:send by	aG8FGJ
s:send the	OL;FbC
s:send to	RE@KG[
s:send your	VMSK]3
s:send ¤	PFHK<W
s:sent your	=KDN>l
s:sepa erteilen	EILKKa
s:sera .	b?MDKK
s:sera de	>adEF;
s:sera le	=hDE3N
s:sera pour	AR7H@j
s:sera sur	8a=AWQ
s:serenazgo s	O_HGE=
s:serial #	>CUKDV
s:seront le	8=[H=X
s:server #	BIKMNb
s:service .	>J=LcL
s:service :	.>T>-d
s:service done	LNHOMa
s:service for	gIAMH=
s:service on	8HqL=1
s:service s	6H_JBI
s:service {x}	6F_K:V
s:service ⏎	-BdE-P
s:session #	RKeH=7
s:session {x}	GNCN@g
s:set on	N<AK?c
s:settle by	cK=CS@
s:sex ⏎	KN@NIa
s:shall credit	>FGNHg
s:shall on	4EUBDY
s:shall the	[>aI@B
s:share #	aJHNJB
s:share the	Ga=J>a
s:share ¤	H@KNK[
s:should by	UF6H2[
s:should here	XK?AFW
s:should in	XLGI.Y
s:should it	3LGLCl
s:should with	LM=ISW
s:show #	=L>K_N
s:show the	^[KJ<E
s:show your	4FaMAX
s:shut the	QN?N@a
s:shut {x}	IOBOBi
s:si di	VHID:^
s:si el	6IAD=k
s:si il	3N_/#W
s:si le	@I?PAa
s:si ne	SKFVQ=
s:si {x}	[JCKb:
s:sich #	DK<bHE
s:sich .	CI;VMV
s:sich bis	;M><gM
s:sie #	;E9A3o
s:sie .	BE6C;o
s:sie am	JCI>M[
s:sie aus	BHLMNb
s:sie bis	I?+XVY
s:sie bitte	ZJ97f7
s:sie das	TDE9@a
s:sie den	b;?aZ-
s:sie die	UT<ZW=
s:sie ihn	cBSFJ@
s:sie im	CHaR2;
s:sie kündigen	LNd?JC
s:sie nicht	5a-eIH
s:sie uns	AK@j7L
s:sie zu	h:HLH=
s:sie zum	JD?V^F
s:sie ¤	pT<AE2
s:sie ⏎	aKCNKE
s:sign before	AM=IS[
s:sign by	:I2ULc
s:sign the	7[@J5f
s:sign {x}	TI=H@[
s:sign ⏎	[G7K_E
s:signor ⏎	@JAGW^
s:signora ⏎	[H@IBV
s:sin #	EMFNMb
s:sin .	77OZ9^
s:since .	FIfJ]3
s:since ⏎	<KTJBV
s:sind ⏎	GE=FCi
s:skip #	CNCONb
s:slip ¤	iMHM9B
s:small check	CLMOOa
s:so #	b>=H7V
s:so :	IGCG;i
s:so have	_NW>JB
s:so is	PK>L<_
s:so it	dJZEP0
s:so sie	QKRZ:Q
s:so the	AV^Z7H
s:so will	4_aLDA
s:socio ⏎	4<7AFx
s:solde le	o=DGG2
s:solde ¤	eD?GJD
s:somme le	cG>G@K
s:son le	5AVA0b
s:sono dal	LMCNGd
s:sort by	gNIKB;
s:sort out	]NEJ@O
s:sous jour	LLFMDb
s:spend #	:JAM@n
s:spring :	fMOOM;
s:spring {x}	kLCML;
s:spätesten {x}	<I>MS[
s:sr almansa	aHLLKA
s:st #	e>BNKJ
s:st due	tLOON,
s:st hospital	?ECMeC
s:st notic	FLKL@d
s:st paid	DBIMFg
s:st scout	MNGMDe
s:st ¤	CkJLJ#
s:staat op	@ZZENF
s:stand on	RMdMK>
s:stand ¤	]@BMMG
s:stand ⏎	>M:N?q
s:start #	JNNM<W
s:start and	CNbNFD
s:start on	X<=IaA
s:start the	UAaOV<
s:start {x}	+[IA8]
s:start ⏎	<?RC?[
s:stata il	EMCLBa
s:statement :	DI7LFr
s:statement account	LJ<LFa
s:statement be	CF@NHl
s:statement due	ZFAJ:K
s:statement for	=LCNIi
s:statement the	?OCOaJ
s:statement this	HN@OMe
s:statement to	MMANEe
s:statement {x}	DE2ICl
s:stato il	EIHNEb
s:statu #	a=5IGI
s:statu ⏎	GN>NBf
s:stay until	9J;D=m
s:stellplatz geschlossen	KMgIE6
s:steuernummer #	ANENMf
s:still .	dNCKGB
s:still after	cK;KDD
s:still on	bJEMJA
s:still the	Pa@]S3
s:stop midnight	<MNKMX
s:stop tell	@MBh.Z
s:stop the	9YXHCO
s:street #	DJ<KFe
s:street {x}	IO@N>h
s:street ⏎	fI>I3D
s:student is	GLOG9[
s:studio ⏎	aLHGEJ
s:su #	<ZJNMW
s:su .	879]WT
s:su ante	IL;Ge8
s:su de	=Qj=6Q
s:su del	EGDGBe
s:su el	aK;=PL
s:su es	5[mGAC
s:su está	HN]H:W
s:su ⏎	]a=Q3:
s:sua è	=ELD:b
s:subscription on	5eVaF2
s:such .	:I;K@m
s:suit ⏎	BBFNHd
s:sum #	R?>JFX
s:summe #	KY@HFS
s:summe ¤	uBJKL+
s:summer :	dNOOCK
s:summer {x}	oLKOL2
s:summer ⏎	cMLNFD
s:summon appear	DODN=g
s:suo :	4=CMGn
s:supply fit	fLOON;
s:sur compte	RQ5:WO
s:switch on	@CXFJQ
s:számla :	n=.A/6
s:séanc #	bFANMD
s:séjour le	FHRBaB
s:séjour {x}	NNCONa
s:série #	GNFOLd
s:t #	WDRK>Q
s:t {x}	><LX5Z
s:t ⏎	?=FHbN
s:take #	?k8FHA
s:take from	Y.HLK]
s:take on	U;;I:a
s:take to	dINBN<
s:taken of	[a@MD?
s:taken the	XC;LBT
s:taken your	Ri<FR;
s:taken {x}	EK=M_I
s:tard {x}	aG;>;f
s:tard ⏎	EHCM=j
s:tardar {x}	LJ=W6a
s:targa #	:@aD7Q
s:tarif #	<SM?DX
s:tax #	SA>I?a
s:tax first	aKNON:
s:tax for	BK4LAm
s:tax if	rNKMJ/
s:tax payment	mGPOM7
s:tax to	7JYLGM
s:tax ¤	ID>ML[
s:tax ⏎	]DPI;N
s:te #	R:?L<f
s:te :	CT,]SN
s:te el	3Qd?5P
s:te la	CJ=ILa
s:te op	pV>E34
s:te que	fFVD=?
s:te tegen	ZA@ICO
s:te ten	[F?>;V
s:te voor	PA9J7b
s:te vóór	IDaE<U
s:te ¤	eHAFCA
s:te ⏎	aBUF=B
s:teilen :	NF@HJY
s:teilen uns	@NRHZ?
s:tejado .	aHLLKA
s:tel #	KK?MFf
s:tell before	JNFJaB
s:tell by	5G2b[)
s:tell office	9KFT<d
s:tempo a	aG8B?W
s:tempo al	^D>GBP
s:ten days	2N7CJr
s:ten op	H8O[WB
s:tenancy on	IM5NJl
s:tenancy the	8L^MIF
s:tenancy {x}	KNCMJd
s:term #	x7LCG3
s:term :	5IDF;h
s:term due	uF;M86
s:term fees	HA?ICa
s:term for	WKaK?A
s:term month	>IeGK@
s:term on	8JkL:D
s:term rs	aODNLC
s:term this	ELBNNc
s:term to	ILSI>R
s:term {x}	0HOE7j
s:term ¤	vIMNM)
s:term ⏎	_HaJ:B
s:termijnen ¤	GfFLG:
s:termina {x}	A_3>:[
s:termine elterncafé	FKHLbB
s:termine pagamento	aE<H?K
s:terug ⏎	;IA@Se
s:teruggaaf m	5HMNNm
s:test on	DE6KaT
s:test {x}	DMcNFC
s:test ⏎	AE<JW_
s:than .	NIAHEb
s:thank !	CIIN?h
s:thank .	VL9LPT
s:thank choos	jEBON9
s:thank for	KE@IRY
s:thank your	=LEN^T
s:thank ¤	pMNOO0
s:thank ⏎	KGJD8]
s:that #	lCEF:A
s:that by	YH/=b<
s:that can	9MLD/i
s:that due	PM=L@[
s:that have	XK9Y[C
s:that hold	RKVH6S
s:that is	RGe]=1
s:that passport	MOsME-
s:that the	7FZHe=
s:that to	CILH5e
s:that will	BNMOLb
s:that {x}	bI:J=N
s:the !	EI7FXT
s:the #	[9Z>CL
s:the .	[)KQDT
s:the :	T:O@GT
s:the ;	ULM^3D
s:the ?	aK?GAT
s:the about	5L9KaV
s:the above	[JTQ3N
s:the account	nG8DU1
s:the after	eYY>M/
s:the amount	X9;C?]
s:the and	K:V:aE
s:the are	GDD:?g
s:the as	RL]J>K
s:the asking	.MEG?p
s:the at	oEC?%D
s:the back	FDn=6F
s:the before	hP4EO?
s:the begin	aK^L?@
s:the being	P@[H<L
s:the below	HE8[Ia
s:the book	hJ7K??
s:the box	[>PJ:Q
s:the branch	FNCN>k
s:the by	R>CNb?
s:the call	bKEDa<
s:the came	ALHNJe
s:the card	-WoD7B
s:the centre	6IJB4j
s:the certificate	FMcNFA
s:the clos	oFNHW/
s:the club	OKaM=P
s:the come	ZD]J<@
s:the company	^L4MER
s:the contract	UIQ;5V
s:the cost	uMEMB+
s:the course	>I:KaS
s:the date	KH9?Kh
s:the dated	KI6IEb
s:the day	WSXAP@
s:the days	fK1J@I
s:the debit	6YDGGW
s:the deposit	JJHOBa
s:the desk	ZK3UZA
s:the due	CC5J2l
s:the ended	@L<MKh
s:the ending	UeXD=:
s:the family	ILaNIC
s:the fee	^X6A:I
s:the finish	8LnNI6
s:the flat	9L:NDk
s:the for	NA;M[W
s:the form	7J<Zd3
s:the from	=CQIMY
s:the fund	cL?J7K
s:the gate	9KDMDh
s:the gets	aG<GY=
s:the give	^J8I<M
s:the go	DGXI6_
s:the goes	U@HI9V
s:the half	lKJN=9
s:the has	TC:."l
s:the held	EOMOEa
s:the holiday	OG=LE]
s:the home	KN<X:e
s:the house	WJ@KHU
s:the if	@I>MPa
s:the in	G?OXPP
s:the insurance	JJnNK3
s:the isn't	lMDFA7
s:the itself	WDMI=T
s:the know	AM?;aR
s:the last	<KFK@c
s:the latest	XK7JQR
s:the lease	;aPKAH
s:the leav	T<>JGa
s:the lesson	OH[G6N
s:the letter	gHKMI;
s:the licence	AMUM>T
s:the line	EKIMAb
s:the list	6GDEcL
s:the man	aICK6T
s:the meet	^HBK1N
s:the money	bG?K?G
s:the month	=IZKCU
s:the must	=EAP'n
s:the no	9IFIaY
s:the not	UL?H3W
s:the number	;J_GTE
s:the of	YMTO<I
s:the off	HKFMFa
s:the office	dFIOc*
s:the officer	ANQFi2
s:the op	TLCM>T
s:the open	=J@J8n
s:the or	jKJa-5
s:the orchard	=KGKAj
s:the out	VJ8JQW
s:the park	EN?GBe
s:the part	<G4D8n
s:the payment	CXbK4J
s:the period	WB?CB_
s:the person	?KSLD]
s:the plan	<HeG<A
s:the please	UJJM:a
s:the pool	ELSK>W
s:the portal	PFUTT>
s:the premium	BcHNNA
s:the price	YYaF;8
s:the r	aI?M9M
s:the rate	AcZMGA
s:the rent	^H4MHK
s:the report	1K]I]E
s:the road	F@>J^K
s:the runs	0GHG?a
s:the safety	KO_NV>
s:the service	XLUL[>
s:the shall	CDCICe
s:the should	0KFFWb
s:the shown	@DNNKc
s:the shut	ZFUI;H
s:the side	9O@NBk
s:the slip	WCXB]:
s:the so	LBP=RS
s:the st	kF@MJ9
s:the start	UIAM*a
s:the stay	GM@LFc
s:the stop	:EaEAM
s:the sum	WA<C>W
s:the tax	gI8MI>
s:the term	GDOQ6Y
s:the th	V]3G5M
s:the that	EB/@Ug
s:the the	a8:G7L
s:the three	ZL:L@X
s:the to	W9XNAK
s:the two	bJaLG5
s:the under	PHXb>9
s:the until	7=R;YT
s:the was	*IWIN[
s:the we	ba@G?D
s:the which	bLBL>G
s:the will	B/5@7{
s:the with	X@Q9a<
s:the year	Q:XVU>
s:the you	R?IC1[
s:the {x}	OJDJ<a
s:the ¤	bi3F83
s:the ⏎	a3G9[G
s:their to	IJ=IUa
s:then #	Z;HMJU
s:then on	a<EOIL
s:then until	bJJNNQ
s:then ⏎	AGHHAh
s:there be	@KCM=k
s:there no	NHHI:a
s:there noth	?G?ODk
s:therefore on	aNYKL;
s:these :	m?@MK7
s:this .	kN#8WB
s:this :	PCL>7a
s:this agreement	KM>NKf
s:this cover	ZF-DFp
s:this ends	LLlHM@
s:this expir	>ISLJT
s:this is	;C^D-Z
s:this on	IB?HQ_
s:this shall	:GUG?W
s:this since	ENBMKd
s:this the	^EVH;C
s:this to	CIFEJc
s:this what	0hFNKG
s:this will	;YWNKP
s:this with	QIUJ>R
s:this you	[KBDaC
s:this your	IW?MFT
s:this ⏎	HL=MEf
s:three .	Z@MA2S
s:three :	K3<HGa
s:three and	KGZH@O
s:three ⏎	gGJME<
s:through .	[KWK?G
s:through door	P<AHAc
s:through {x}	fW9MD9
s:ticket #	9IRG7e
s:ticket :	[E9K9P
s:ticket the	OKZJ6Q
s:ticket to	>KLGb>
s:tien el	?Ka_@1
s:tiene el	ZG8a9Y
s:time #	HK8I@i
s:time to	]LARR?
s:time ⏎	RGQF1e
s:tip de	MLDMIa
s:tn valido	MLcLJ?
s:to !	VDaIDG
s:to #	a[R=O?
s:to %	BI7NDo
s:to :	FKEY>a
s:to a	A>:,nL
s:to about	KNFMHa
s:to account	*Q<JAr
s:to again	7J:HcV
s:to am	@M>NAn
s:to are	_N>c4>
s:to as	?LGKbH
s:to at	DGaMNP
s:to back	]K;KZ@
s:to bank	C5MHT]
s:to before	NE0PG]
s:to by	HV(KZR
s:to card	@S9_2^
s:to check	6JXOMb
s:to clear	hMJMF8
s:to clos	;NHM_M
s:to close	=JTH@T
s:to effect	DMeLCA
s:to end	2E]E>P
s:to for	:[TDaA
s:to form	VLAJ7S
s:to free	@MVMFT
s:to given	cK=Ha0
s:to hand	LICFaF
s:to here	cOFNC>
s:to in	^K=aFJ
s:to it	d3"a2V
s:to lodg	VI>JVD
s:to monthly	IMJONa
s:to no	JcGGJG
s:to of	CM]L_=
s:to office	NNEGa;
s:to on	J:A:Ei
s:to or	GMYEa@
s:to our	3K]AWH
s:to out	5DaK<R
s:to paid	eA<E:H
s:to pm	?N^IWE
s:to public	AN>NCg
s:to r	8LJOHj
s:to saving	=aFNKJ
s:to settl	yJ9J6)
s:to so	8LaPWB
s:to tell	>NLa9^
s:to that	LJA]7_
s:to the	@<OaIY
s:to this	jJ;I3D
s:to to	^^SMa6
s:to until	#C]9j=
s:to up	-=aCaG
s:to visa	VT:LDO
s:to we	;K3Oa[
s:to who	@NENWV
s:to with	aHOUH6
s:to without	^LDLZ=
s:to you	"E=?R~
s:to your	a,[C9N
s:to {x}	.EX?<c
s:to ¤	XP<B2S
s:to ⏎	8O/[dP
s:toll :	Ba6GaE
s:toll ⏎	TB>NJ[
s:too ⏎	?^BFHP
s:took on	JK=NCg
s:top up	hD?MF<
s:tot .	<UZHAN
s:tot met	P7]YFC
s:tot uur	KKZK_;
s:tot ⏎	_<:O:V
s:totaal #	[94CFT
s:total #	Tb3>SD
s:total .	YAIL?P
s:total :	B7@L>m
s:total monday	f?LNH?
s:total pagar	bK;MH5
s:total pay	zBNOM*
s:total ¤	UW"=NN
s:total ⏎	S]@E==
s:totale #	PY1=;S
s:totale ¤	VN&B]N
s:tour #	QLBL>c
s:tran post	ILLOHa
s:tratta lugo	MLdLL=
s:travel ⏎	5FMDaP
s:tre .	SB:I<a
s:tre prima	HGj==:
s:tres de	^T?JW>
s:tres igual	X[CMK9
s:tres ⏎	DL[G9O
s:trial on	Z@NFDO
s:trip #	KC<DaS
s:trip :	BLeMG?
s:trip the	aFAI:[
s:trip ⏎	JLaNED
s:troi .	S3>F[T
s:troi :	[;6IGN
s:ttc #	HJZHa6
s:ttc ¤	YK2ECT
s:tu .	<J1[YU
s:tu el	<e;Ka8
s:tuition amount	aMONKB
s:turn on	AL:MIl
s:tussen en	?E=K=m
s:twee termijnen	OdDI=?
s:twelve month	<IaLKI
s:two #	JF6NEg
s:two .	T7qI=4
s:two :	o>=KB;
s:two and	:IMHVX
s:two before	J_a=?8
s:two for	6KBJaM
s:two from	CI=MdB
s:two of	Pa=KFI
s:two ¤	U?_HKE
s:type .	7L?K<q
s:u #	c;WJa:
s:u .	QF;F7d
s:u :	>G:K8q
s:u ?	@J84Tn
s:u bedrag	aJLJY>
s:u dan	WV=GBQ
s:u de	F=Na6Y
s:u een	CG7aaD
s:u het	RT8C?Z
s:u niet	:AATVV
s:u nog	PD1V/g
s:u op	a78WIL
s:u tot	Ga<HSM
s:u vóór	@C2e@[
s:u ¤	DJGCBa
s:u ⏎	C?MKaF
s:uhr ⏎	9HPEXS
s:uiterlijk ⏎	YH?I[E
s:um bis	nEEAE6
s:um monate	BX0i@>
s:un .	*9WLTQ
s:un a	WKJZ^2
s:un ante	UKdM8;
s:un de	>D2aaF
s:un à	OKWZ@C
s:una .	RGW[6C
s:und .	=J>J@m
s:und bis	VCRV4M
s:und ⏎	P>,9.s
s:under #	?LILKa
s:under plan	GBDe=O
s:under s	VF@I@X
s:une de	JKcIE@
s:unit #	S4*IDZ
s:unit on	=J=N@k
s:unit ⏎	EZYK>L
s:unles #	gM?LI@
s:unles hear	4I<gT:
s:unles is	aI7cA:
s:unles receive	OH@RZK
s:unles tell	BLDf;G
s:uns .	DM5KDn
s:uns bis	?LT_:Q
s:uns bitte	GNXa6I
s:unsere vom	IK;JIf
s:until .	4WGDKa
s:until :	<McLGA
s:until and	GN=^ZD
s:up #	FYS=,R
s:up .	G[>J=Y
s:up date	]NUJC>
s:up due	5C7Ko4
s:up the	cD[E/E
s:up {x}	:>3F)~
s:up ¤	51>Lai
s:up ⏎	_;fH3<
s:ursina geb	MLCMMa
s:us #	_:ID]A
s:us by	RHU[G5
s:us close	@KUe8G
s:us later	^M;QT?
s:us look	?NHKbB
s:us or	PN_HB7
s:us that	AG:KCl
s:us the	cVW[,9
s:us this	aLZI:<
s:us you	IN:EcF
s:us your	aH@AMX
s:us {x}	-G^;)o
s:us ⏎	ZH=I@U
s:usd #	DIKMNa
s:use by	4HlE7B
s:used to	ANMI@_
s:uw #	[?RC7L
s:uw .	4;[DOa
s:uw :	aJaKS9
s:uw is	=4R;Jc
s:uw op	S=AW7a
s:uw uiterlijk	DNZM0Z
s:uw van	;D/E_X
s:uw verloopt	LKcGT7
s:uw verzeker	>>T:BY
s:uw voor	=KP_AM
s:uw vóór	:K4BZU
s:uw wordt	TC<SAa
s:uw ⏎	TI=J=e
s:v #	?M9K<l
s:v ⏎	DJ8L=q
s:va entro	WAKJb:
s:va {x}	>b=JCI
s:valable {x}	UI^Ha8
s:vale al	BEa?7P
s:valid :	?HYF?M
s:valid {x}	GHfI9B
s:valida al	]LZJA8
s:validity {x}	KMkMH4
s:valido al	;HaC?F
s:value #	7DeJa;
s:van .	>C7EXY
s:van jaar	?@a@9V
s:vat #	]R<MHW
s:vehicle #	?JJK8f
s:vehicle for	=KZKLL
s:vence {x}	WJHNa;
s:vence ⏎	:G?DCm
s:vencimiento {x}	EU_F=B
s:vencimiento ⏎	h*+@R@
s:verlengd opzeggen	MO:aAI
s:verlängert um	BK9dGC
s:versare il	GBCG=b
s:versement #	a7@GKH
s:versement ¤	O?KKNT
s:vertrag bis	ILT?CP
s:vertragskonto #	KMGNMa
s:vervaldatum ⏎	Q>4FaD
s:verwachten op	c@IM^6
s:via #	5@QF:l
s:via ⏎	>HEUGf
s:vigencia desde	aC8DHY
s:vigor el	:GdF;I
s:visa #	3e7JFa
s:visa a	HIEMIa
s:visa this	MLfON8
s:visa ⏎	RJ?ND_
s:visit #	FHSL?_
s:voldoen #	bED?CI
s:vom bis	QBPB1^
s:vom und	IMCLIc
s:vom ⏎	a22A-R
s:von #	HUjK@4
s:von .	?I6JX_
s:von bis	MGME1]
s:von eur	S1DJFe
s:von euro	QZ>@DP
s:von konto	T[AGI5
s:von monaten	FJgAH:
s:von wochen	<LOYBN
s:von ¤	V22N<d
s:voor #	-BN[>a
s:voor .	7?BZO^
s:voor eerst	<f?GCF
s:voor jaar	GVWD5R
s:voor ⏎	[>7J5a
s:vote the	=LAKZW
s:votre #	W?]EWH
s:votre .	U<:QSR
s:votre :	NgO:]3
s:votre a	<GBCBe
s:votre au	JJ6WZT
s:votre avant	TE8Jb8
s:votre de	FIV:NX
s:votre du	@B<FEt
s:votre en	KHYK<X
s:votre est	F3K4:l
s:votre habitation	FMlGI.
s:votre le	PI;?;a
s:votre se	BHcTD:
s:votre sera	?E^C?M
s:votre ⏎	?RFD>c
s:voucher amount	yDLNM'
s:vous #	5W;A=j
s:vous de	Z9-WIU
s:vous jusqu'au	bD2Ge%
s:vous la	n@EV:P
s:vous le	QF?VMV
s:vous versé	BAFMHf
s:vous à	P@9=bK
s:válido el	CMGEEa
s:w f	IFaJ<J
s:want #	gK@G=@
s:want money	SLDK>V
s:want renew	QLcT?;
s:want stop	@L[X8Z
s:was #	2]NIC]
s:was .	SDA?XO
s:was and	DNeMJC
s:was before	MO@NNa
s:was by	=@7GQl
s:was for	6KhJHJ
s:was from	?GSNLX
s:was in	5J@I[f
s:was on	MCYJ<T
s:was out	HN?OMd
s:was to	R?0I;i
s:was with	FKGNFc
s:was {x}	SE?N=c
s:water be	HL>OMd
s:we #	_9UD6I
s:we .	YYYCa2
s:we after	aHWKCC
s:we ask	[K_K71
s:we at	RIAM>a
s:we by	NU?HDU
s:we charge	mTFHJ3
s:we clos	:L_KCL
s:we collect	HgCJH@
s:we de	;dFH?H
s:we for	cAMF,K
s:we from	9B-fPO
s:we have	MHGlD;
s:we hold	^K8GVI
s:we in	UH=DSV
s:we it	a=3LDX
s:we off	PDFG:_
s:we on	QX9ZGO
s:we op	*Sa@Y>
s:we pay	0JKL]k
s:we receive	^MGLX<
s:we send	;KGOJg
s:we the	^7<WEJ
s:we to	N<5K?i
s:we uw	CHMC>]
s:we written	FOINLa
s:we you	-;dA@c
s:we your	T8+LWb
s:we'd grateful	gMLME:
s:we'd to	:L;ZJZ
s:we'll again	RCGJ:X
s:we'll it	EAO<aO
s:we'll on	^<UId6
s:we'll the	VN3R,W
s:we'll this	5bJLHO
s:we'll to	TFU?5]
s:we'll you	3I5LJs
s:we'll your	U^4C2N
s:we'll ¤	=k:IHC
s:we're on	SNDJ9[
s:we're our	:KSKIZ
s:we're the	^K9ICT
s:we're to	^G@N^=
s:we've you	;MZH>[
s:we've your	D@(CDq
s:week #	d9BMHK
s:week .	Z@aCZ.
s:week hour	<KOOOe
s:week it	FOaCHF
s:week on	a]OEh%
s:week the	GEcN>K
s:week you	NE4I8f
s:week {x}	7JbM*T
s:week ⏎	RE@K<Y
s:welcome ⏎	LN>OJd
s:wenn bis	MGI^>H
s:wenn nicht	?Ho??2
s:went on	=>;LEp
s:were for	[O=MFT
s:were on	JE>KBa
s:were until	aO>NFL
s:what left	dZ<MG4
s:when spend	JNBOOb
s:which #	7DdMFB
s:which be	aW9M>G
s:which due	:LKLDc
s:which had	CNJOMc
s:which have	@NONLa
s:which on	ZZ7IVK
s:which to	^K=MBQ
s:wie am	7PNBfD
s:wieder .	:EU^9K
s:wij dit	DbIJFT
s:wij het	AR;]=V
s:wij u	lA4BSC
s:wij uw	WDRY8G
s:will a	<I?NFl
s:will added	SX9MDS
s:will at	4EVFRX
s:will automatically	,gXAKG
s:will back	:LJOCj
s:will be	S5OC<Y
s:will between	IJANEg
s:will by	3_AL@a
s:will cancell	SJcEH<
s:will charg	"uDQ=6
s:will clos	:GRMB[
s:will collect	>a@M?Q
s:will credit	;DAOMj
s:will debit	hJ3I?G
s:will for	U?cH<@
s:will from	Yd:E?:
s:will hand	5I?NHn
s:will held	<LIN_J
s:will in	F=TB8a
s:will it	W<,BGb
s:will longer	9IcJCF
s:will made	5IKOMk
s:will mail	>L9D[Q
s:will off	a<II?K
s:will on	[9@@]N
s:will open	^JaLA8
s:will out	ALJJ:b
s:will paid	AA;MIi
s:will post	AM=NCf
s:will put	i?@LE<
s:will ready	@H>NaP
s:will releas	@I@MBh
s:will renew	GFCEHe
s:will sent	TEFM@X
s:will shut	<K7MEp
s:will taken	_d4KB<
s:will the	OPTB3T
s:will to	B9oEX5
s:will with	?HZMHP
s:will you	7AbF/e
s:will your	I[B?.a
s:will ¤	Ca8YFI
s:wind on	>J[KCL
s:winter ashore	GLGOIa
s:winter is	]LVN?E
s:winter payment	1LHMFn
s:winter {x}	EM5LDk
s:wir #	a5CJEK
s:wir :	S8:D8_
s:wir ab	9d@GAE
s:wir am	5Z8[7T
s:wir bis	;I;I=m
s:wir dann	EILKKa
s:wir ihn	If@HF:
s:wir ihnen	]?;F[E
s:wir ihre	bH8KEY
s:wir sie	n>6C0@
s:wir um	PF?<^E
s:wird .	FKBMIe
s:wird am	;c6CHS
s:wird beitrag	aKINLC
s:wird bis	>FCIFf
s:wird dem	iBYB58
s:wird {x}	@[8N8c
s:wit uw	LI@KIc
s:with #	W;cIOB
s:with .	^F@EWC
s:with :	]L8NDT
s:with before	cJ5CRI
s:with by	ZBOP<N
s:with card	XAGC8[
s:with check	cEZMJ7
s:with employer	MN@OKc
s:with from	4AXDBV
s:with is	V:UIUH
s:with of	cNFOI>
s:with on	aCZYV4
s:with payment	RcFOL<
s:with wage	3EAJ9p
s:with will	@IkJ^1
s:with {x}	jMWNF2
s:with ¤	8EALIl
s:with ⏎	HM>K^J
s:within days	X?HEXH
s:within week	CMGN9d
s:without up	JKN>c3
s:wo #	ELHN2o
s:wochen .	FLGL<f
s:word due	,J?Jt1
s:wordt op	;a9F:R
s:wordt voor	FGhYK4
s:work #	U@=H;Y
s:work .	]@3KUM
s:work :	@LgM=@
s:work the	<LBI?f
s:work your	CM;OHj
s:world day	BK<MYU
s:worth #	?D]NJO
s:would been	;MLNJg
s:write us	CMBaQ@
s:wrong us	ANGKg=
s:würden zu	EILKKa
s:x #	aaYFN4
s:x ⏎	d>PDX9
s:xxx ⏎	LMGOHc
s:y #	_E[>9B
s:y .	3X.aQM
s:y :	3WJFSX
s:y de	Y@[:2J
s:y el	RXkD?.
s:y {x}	0AWKVV
s:year .	=GhGY1
s:year and	C]_HH2
s:year it	>K_YF9
s:year n	ZE>JLJ
s:year on	QCYH3N
s:year the	-aYW6I
s:year to	5HTYQQ
s:year we	9J^IJP
s:year you	?B]cC9
s:year your	7FZX8O
s:year {x}	d>1>:[
s:year ⏎	IDW:VL
s:yearly advance	DKNNNa
s:yearly of	TW:NLR
s:york #	gDNOL;
s:you #	(;YA)y
s:you .	S5a3XE
s:you :	^APEO@
s:you ;	/ITL;d
s:you a	4AEXPd
s:you after	9FLF>c
s:you ask	:OFJbI
s:you at	6K^L;]
s:you be	8<jBU>
s:you before	@E,LNc
s:you book	@NXN@T
s:you by	SG1NKY
s:you cancel	4JKHTX
s:you come	6JDH]Z
s:you do	<X0EeQ
s:you for	O<K?LW
s:you get	OL3J4j
s:you have	DB[5"d
s:you in	a@lB.6
s:you is	9OmLZ/
s:you it	{=Q6H%
s:you later	5LVa4X
s:you leave	CNJa8V
s:you make	]N8C^?
s:you me	dH5D4S
s:you more	JNOdI7
s:you no	=JaI=Z
s:you not	*FTX@d
s:you noth	0?GLCq
s:you on	a;;<IU
s:you our	bNANCB
s:you out	7?MaaE
s:you paid	WG<M>U
s:you pay	hR6?3B
s:you requir	XJcE@;
s:you see	0CGNEr
s:you send	6J]C+i
s:you stay	=OhKCA
s:you still	>KMN6a
s:you tell	BM5Ra9
s:you the	o7K3P;
s:you through	dL<HBD
s:you to	RNhTA9
s:you two	8J[J@Z
s:you until	ZaDaI<
s:you up	[G@A@U
s:you us	LQE_>R
s:you use	AHfL8J
s:you will	>[]LCD
s:you with	0EZ?GW
s:you you	2JNMbJ
s:you your	_CL7QI
s:you {x}	/BSLRY
s:you ¤	:35C.s
s:you ⏎	X?/_CJ
s:you'd to	aGX[<E
s:you'll it	9MXLGb
s:you'll paid	0EENLq
s:you'll the	/KPKBm
s:you'll ¤	<DFMNf
s:you're .	XH:@DX
s:you're for	aLELHH
s:you're the	VL>Lf<
s:you're to	'?L<]a
s:your !	:I<KeH
s:your #	V0gC/E
s:your .	O2]?MN
s:your :	aWD@ID
s:your ?	?I==fM
s:your account	MbJHNC
s:your again	f6:KBM
s:your agreement	h@_MM2
s:your aid	EM>NZ[
s:your and	LaF;TM
s:your are	YGiI28
s:your as	J[XF>G
s:your at	aDXA^5
s:your back	^H-WRC
s:your balance	?K^ONF
s:your before	@APSIV
s:your begin	HJ9MZR
s:your bill	]>5J:Y
s:your box	:DaY9K
s:your by	C7"KLr
s:your can	EL?L>h
s:your car	>GVLB^
s:your card	XDI@TN
s:your certificate	GG7D]b
s:your charge	B>AMHh
s:your check	U:RKa>
s:your come	>FaKDH
s:your cover	S;ODPQ
s:your credit	CIiMC8
s:your dated	)IJNKy
s:your day	0DHGKe
s:your debit	@c=MGI
s:your detail	5J7EcT
s:your direct	5hBMFC
s:your ends	O={@9(
s:your finish	CGfLH<
s:your for	>3ON[V
s:your from	NX5GYQ
s:your goes	B@TDIS
s:your has	;8JQ>l
s:your in	G0RBUU
s:your instalment	Eg>LD>
s:your is	H.X@MW
s:your laps	aKJDSG
s:your last	CN_K?H
s:your lease	?DWBaC
s:your licence	NKPV<R
s:your loan	HIVL>T
s:your matur	HKgMH9
s:your meter	>HKJPY
s:your month	Q9Q?bC
s:your mrs	BGDMGe
s:your must	YH([YI
s:your no	@GZDRQ
s:your of	:+d:2j
s:your order	V?4KaI
s:your park	DNlLC6
s:your pass	4F]FTL
s:your passport	HKDL>b
s:your pay	CB:MKe
s:your payment	ER<A3f
s:your pension	<H7NDo
s:your phone	FIBBRa
s:your plan	We=UPA
s:your policy	FK<JYa
s:your portal	cDKMLD
s:your premium	<;aMNR
s:your price	<MPMKV
s:your rate	7C[LLO
s:your renew	K^Ra77
s:your rent	a;CJDR
s:your return	2H?HgO
s:your says	8;aJ@L
s:your service	<L6NKq
s:your so	aK>G=Q
s:your start	@J1KFr
s:your statement	XA9L?_
s:your stop	BKaIJE
s:your subscription	P]P=6M
s:your term	>LdNK@
s:your test	FL?J;m
s:your the	^X?C9R
s:your ticket	HJ_A9S
s:your to	>8da3L
s:your trial	A[dMK6
s:your until	YH[a':
s:your up	aJA[4X
s:your vaccination	GN<EcB
s:your visa	_I^K;:
s:your visit	HMCNaH
s:your wage	F@@KEc
s:your was	CF?HQb
s:your will	aGa4)C
s:your with	-aeGBL
s:your within	5I>N=p
s:your year	aBbG=8
s:your {x}	5H9HRf
s:your ¤	XY8H2L
s:your ⏎	U4?BYV
s:zahlbar {x}	W=@IAW
s:zahlen #	p8IKK5
s:zahlen so	BHLMNb
s:zahlen ¤	dKLHL>
s:zeitraum {x}	_I8KEL
s:zeitraum ⏎	:E^E=Q
s:ziehen wie	=aJLMD
s:zijn op	=EB]:Y
s:zo #	HLDN<j
s:zone ⏎	CFTG5S
s:zu #	a<@@>N
s:zu %	7I8DGm
s:zu .	FFS8-c
s:zu :	cKJMI>
s:zu bis	Z?YH[;
s:zum .	6V]>2Y
s:zur {x}	eEEJF?
s:zusätzliche #	BIKMNb
s:zweite .	GLFJaB
s:zwischen und	IL?KGg
s:zählerstand am	JMBLHa
s:{x} #	[LC>>T
s:{x} .	@RI.Hb
s:{x} :	5@O>YW
s:{x} ;	:j;<^6
s:{x} a	b>MET@
s:{x} ab	DF8F6o
s:{x} ablauf	AHhLI=
s:{x} account	FKAMDe
s:{x} after	/]VNIa
s:{x} again	?MDOIg
s:{x} al	BEaF[=
s:{x} am	JW-FQX
s:{x} and	^LII7K
s:{x} annual	5GEK:r
s:{x} are	JIX99Z
s:{x} at	^M@N@L
s:{x} au	aDkD42
s:{x} aufnahme	LMDOLa
s:{x} b	@IfMB>
s:{x} balance	iGAM?A
s:{x} be	^>-K.U
s:{x} behandlung	IMDNKa
s:{x} bill	CK>MFo
s:{x} bis	;L9JiD
s:{x} by	4LDF<m
s:{x} c	@KfMH=
s:{x} caduca	EJjMI7
s:{x} can	gN?LG>
s:{x} canone	?BINLj
s:{x} charge	CJHOIe
s:{x} class	JMGMDb
s:{x} clos	JL?N<i
s:{x} collect	N96IcL
s:{x} consumi	LNFOLa
s:{x} cover	?KHJJ]
s:{x} cuota	j>BNN9
s:{x} dal	HI8I;p
s:{x} das	;XTEAR
s:{x} date	dAIX/C
s:{x} day	1H4IHn
s:{x} de	LS[W0M
s:{x} deliver	GLDJ<e
s:{x} den	:[PK=a
s:{x} deposit	RF=LIX
s:{x} der	5PVG;Y
s:{x} die	9=EJLa
s:{x} disdetta	IK?PUV
s:{x} du	JKEOLd
s:{x} due	a6^D@9
s:{x} e	HB:E5n
s:{x} einddatum	C?hI@;
s:{x} einde	FJdKGA
s:{x} el	Ga13#h
s:{x} en	D;E5Mf
s:{x} end	AJmJL5
s:{x} ende	4@EG;a
s:{x} ending	U<dNK@
s:{x} ends	7FWERK
s:{x} expir	BG{KD#
s:{x} expiry	JLhNL8
s:{x} fecha	J@fO,F
s:{x} fin	T<L74Y
s:{x} fine	GGaKBC
s:{x} first	^7PBOG
s:{x} for	>L=NGk
s:{x} free	DLDDbC
s:{x} friday	:J:J<s
s:{x} from	.d%J;]
s:{x} fällig	X2SE/O
s:{x} fälligkeitstag	U>>G?U
s:{x} garantie	LJeLJ<
s:{x} garantía	@IgLD;
s:{x} geldig	KMkLH5
s:{x} gültig	ILlIH4
s:{x} h	:GRD(l
s:{x} half	ZIALa@
s:{x} have	fI<H2I
s:{x} het	??FB7l
s:{x} i	-GaI:f
s:{x} if	2?N;e^
s:{x} ihre	;H:E]a
s:{x} il	+;U?Ub
s:{x} in	KTM;RP
s:{x} instalment	iINOO9
s:{x} invoice	>MKONe
s:{x} is	NI[M:M
s:{x} it	7CLZ(c
s:{x} join	NNHOGa
s:{x} kündigung	LMAaCB
s:{x} l	KLAOMd
s:{x} la	?JF1Ae
s:{x} las	FGaB-S
s:{x} last	WQE?UG
s:{x} le	>aS>KR
s:{x} les	?LHLcF
s:{x} loopt	HIcJJ=
s:{x} m	SDF;F[
s:{x} member	TF5E8j
s:{x} mit	AH;J=h
s:{x} new	RX3L@Y
s:{x} next	>KOCXQ
s:{x} no	4ZK<WS
s:{x} notice	HMDEJd
s:{x} nächste	>MDEd2
s:{x} of	>KaMEI
s:{x} on	XXEE3R
s:{x} op	[9/=UX
s:{x} open	<L?AAs
s:{x} our	:KHO@k
s:{x} out	9G_NKG
s:{x} paid	aH0H?T
s:{x} part	8JlH@5
s:{x} pay	uFQHC,
s:{x} payment	YZ@KA?
s:{x} period	?G6MLp
s:{x} periode	NN=NNd
s:{x} please	RJQ:OR
s:{x} pm	EI<L1r
s:{x} price	AKBOEg
s:{x} print	;J=LEl
s:{x} prochain	;CbBW9
s:{x} próxima	:;THd?
s:{x} próximo	<Q8F9d
s:{x} période	JM:NLl
s:{x} rata	^;DOML
s:{x} receiv	6MHLBn
s:{x} reminder	?KKOOd
s:{x} renew	:??ZCd
s:{x} reopen	DMDNCi
s:{x} rest	a?3I=R
s:{x} scade	09sK19
s:{x} scadenza	aFL=<D
s:{x} se	4]RJa7
s:{x} second	e>EI6L
s:{x} seconda	X@KMJL
s:{x} service	7IVI8W
s:{x} should	<IaI4[
s:{x} si	WFDhH/
s:{x} sign	?M]K7Z
s:{x} so	UT@J:T
s:{x} start	8J<a7M
s:{x} summer	^N@NCZ
s:{x} t	@LCJLg
s:{x} tax	KKcMKB
s:{x} te	f>:FJA
s:{x} term	AK:KBl
s:{x} termine	Q<gR26
s:{x} that	7LaL>[
s:{x} the	aK:D7X
s:{x} then	e?FLa<
s:{x} there	>HJNFb
s:{x} through	BM>NEk
s:{x} ticket	?J:GBk
s:{x} to	87qPb0
s:{x} tuesday	,GIL5w
s:{x} u	8=2?Wf
s:{x} uhr	K:e=P=
s:{x} ultimo	HTQA9U
s:{x} und	JB4DKh
s:{x} uns	FMJOHa
s:{x} until	7GcG?G
s:{x} uur	HK]J:L
s:{x} vacacion	AJdLG@
s:{x} valable	IMAHGb
s:{x} valid	?FmGB8
s:{x} valido	HNkKI7
s:{x} vencimiento	FKYF,P
s:{x} vertragsende	HDlAF6
s:{x} vigencia	HNbMIA
s:{x} votre	>EUBXM
s:{x} we	a6WL>D
s:{x} we'll	[32DcH
s:{x} we're	PIBN@_
s:{x} will	=H[NFV
s:{x} wir	j?PD;>
s:{x} with	QK:K=[
s:{x} y	K:2?_R
s:{x} you	aBIVEH
s:{x} your	J:>FZZ
s:{x} zahlbar	DaFIKK
s:{x} {x}	Hk"<Ha
s:{x} ¤	TG4TKR
s:{x} à	WDg8/>
s:{x} échéance	H.RH?Y
s:{x} último	OC7B=a
s:{x} ⏎	9GOAW]
s:¤ !	;I>K9n
s:¤ .	hJ=L-M
s:¤ :	al6WA(
s:¤ a	KaLF,S
s:¤ abonado	EFFLMa
s:¤ and	]L0IWE
s:¤ are	^ITJ;H
s:¤ au	?@HJLe
s:¤ auszahlung	>@?MBe
s:¤ back	3HFJ:q
s:¤ before	gH@IH@
s:¤ beginn	a<FLa:
s:¤ behind	IIBNJa
s:¤ bezahlt	DFEMMa
s:¤ bis	k@@3CD
s:¤ bitte	gKKC?C
s:¤ cad	BHGMMd
s:¤ card	=:]GLT
s:¤ cash	3CYKB_
s:¤ charg	96GKNn
s:¤ clear	BKHNIb
s:¤ come	L]1IGP
s:¤ con	hC;IBA
s:¤ das	<CB:Gn
s:¤ date	]C?EJM
s:¤ de	9KFMMe
s:¤ del	F>_8:Z
s:¤ deposit	SLHJ>T
s:¤ der	<OEHF_
s:¤ die	VI<AEX
s:¤ due	I@6J:e
s:¤ each	]Q=F:H
s:¤ en	I]_KJ:
s:¤ entro	MW8/*Y
s:¤ er	g8GLG@
s:¤ est	:G;JLn
s:¤ excl	4ZBJMT
s:¤ exigible	nCFLH2
s:¤ fecha	a/7I@]
s:¤ for	Z:(QGW
s:¤ from	Qa7?>C
s:¤ fällig	UV&D2L
s:¤ fälligkeit	X4@IBP
s:¤ goes	NQ9MJU
s:¤ has	aEAF6P
s:¤ if	dF?S2G
s:¤ il	RABS@Q
s:¤ in	V>0DZP
s:¤ incl	R]<FFE
s:¤ is	_R6F6L
s:¤ iva	/ZdABC
s:¤ la	LX7L1X
s:¤ last	CKGLJb
s:¤ le	H^[8=J
s:¤ leav	Z_ILL;
s:¤ m	PW0HF[
s:¤ mes	<aLDBI
s:¤ mois	<QGM?Z
s:¤ must	gKIZ='
s:¤ niet	[KE=JK
s:¤ no	PG>^BL
s:¤ noch	qG<AA2
s:¤ nous	aBa9>:
s:¤ now	gBDOK<
s:¤ off	>B/IEt
s:¤ one	VF8MLS
s:¤ op	L=6AB]
s:¤ open	jJDI@7
s:¤ or	aLIH?M
s:¤ over	SDCI6X
s:¤ p	5ZOVDP
s:¤ paga	F_@Jc5
s:¤ paid	;@dJXM
s:¤ par	7P_DFK
s:¤ payable	Q:aFHQ
s:¤ per	GXWI>E
s:¤ periodo	VC>IHP
s:¤ plazo	^B=@BJ
s:¤ please	kMNLE6
s:¤ plus	aU3>>O
s:¤ pp	EHHMEd
s:¤ prochain	:_AT<J
s:¤ prélevé	DfLNL;
s:¤ reach	AGUJEa
s:¤ reduc	aNOOOB
s:¤ reward	=JdNN=
s:¤ scadenza	IY":D[
s:¤ se	TZ=A-N
s:¤ seront	V;GMHT
s:¤ should	NHEL?]
s:¤ sie	aDDP;K
s:¤ so	[MFM@R
s:¤ taken	A4ENLl
s:¤ te	FFFD@a
s:¤ that	9FIMGn
s:¤ the	E?IMGc
s:¤ this	aK?J>Y
s:¤ through	aH;I@F
s:¤ to	kKLX*8
s:¤ troi	K7MLM[
s:¤ uiterlijk	jIKML7
s:¤ until	:E5MFo
s:¤ usd	cFJMLG
s:¤ vence	>eQMN;
s:¤ vencimento	ZX=FI2
s:¤ vencimiento	V]"A3L
s:¤ voldaan	:?eMGG
s:¤ votre	d2@HDS
s:¤ vous	mHDR>5
s:¤ vóór	E@ILG^
s:¤ want	SEILb4
s:¤ was	RP7GBT
s:¤ when	bDEG_7
s:¤ which	>W@E9i
s:¤ will	@aBL?X
s:¤ wir	TTC?@S
s:¤ wird	9ZWIDM
s:¤ with	WX9KEM
s:¤ within	PJ8LBY
s:¤ wordt	g6FMJ?
s:¤ you	5EOL9l
s:¤ zahlbar	^9HGKG
s:¤ zum	_4aF?>
s:¤ {x}	CEkQRG
s:¤ ¤	=V.DCh
s:¤ à	Na>82P
s:¤ échéance	QOO?=I
s:¤ ⏎	WX@E1Z
s:ª :	XD<B[8
s:ª entro	bJKKBB
s:º #	@U6JGl
s:º .	b>>LDE
s:º ⏎	MaPF^9
s:à #	MG,BT_
s:à .	G>e=@L
s:à :	ENNHCa
s:à au	SD3^TA
s:à avant	>1rR?A
s:à charge	c[=GE9
s:à de	N>1LBd
s:à du	>FK6VZ
s:à h	KD0=ZW
s:à jour	aJLNJB
s:à jusqu'au	WDU<;Q
s:à le	GVNSf8
s:à pour	[95SSI
s:à terme	FJjJH7
s:à ¤	CQ^O;N
s:à à	iG@H^1
s:à ⏎	[GVG@H
s:ça le	aHYJG?
s:è .	[I@@ZF
s:è fino	:He8.G
s:è il	U:<B/b
s:è in	]BZCZ:
s:è per	=ZSCg8
s:échéance :	@<UJIR
s:échéance {x}	XK8CFW
s:échéance ⏎	W8Z??H
s:été .	_F=<i3
s:été le	<6/R>t
s:último de	e>]IG2
s:über #	DIANJg
s:über eur	?]INKT
s:über ¤	R7^BGH
s:überweisen bis	DLEDAb
s:überweisen den	cGHI>Q
s:übrigen :	GLFJaB
s:částka #	aGCG?D
s:द क	ZE>G@L
s:न :	ZE>G@L
s:ल न	ZE>G@L
s:⏎ #	XKMF@S
s:⏎ %	^A2D<T
s:⏎ .	;Sa@5U
s:⏎ :	HCQ?WX
s:⏎ ab	C9XG<T
s:⏎ abbuchung	=j>GE;
s:⏎ abonnement	IIdFID
s:⏎ abono	EKcFDC
s:⏎ actual	?HMF=]
s:⏎ addebito	GeGLL8
s:⏎ after	]?UF?A
s:⏎ agreement	+I@HCo
s:⏎ al	F1(@.{
s:⏎ alle	HICL9f
s:⏎ am	D5L>"r
s:⏎ amount	aBGMJH
s:⏎ an	8B8F:p
s:⏎ and	G2]=']
s:⏎ annual	8FSKCd
s:⏎ annuelle	9YGHHY
s:⏎ ante	nAh4O"
s:⏎ anual	FD6JCl
s:⏎ application	>M=K9k
s:⏎ as	?FBKGj
s:⏎ at	SFLH9[
s:⏎ au	Ea,@0_
s:⏎ auf	>IaFGF
s:⏎ aus	LLDJIa
s:⏎ avant	UJ5Z7T
s:⏎ avez	XJX=SE
s:⏎ away	8K;LDp
s:⏎ b	9?uH33
s:⏎ back	@L>J^R
s:⏎ balance	Q:ULIS
s:⏎ bank	gZLNI2
s:⏎ be	LM??3g
s:⏎ before	Q?hRA9
s:⏎ begin	>ICL<r
s:⏎ beginn	KMIMGb
s:⏎ beitrag	>ZIKK^
s:⏎ betaaldatum	s7IGK/
s:⏎ betal	I8cKEH
s:⏎ betrag	S[?FBE
s:⏎ bill	@]?KDR
s:⏎ bis	FUU]:F
s:⏎ bitte	aN@;PD
s:⏎ bitten	aJJGBD
s:⏎ book	YG2KaC
s:⏎ bought	>JGLJg
s:⏎ box	XC:@7]
s:⏎ break	HM>MGh
s:⏎ by	H-[76_
s:⏎ camp	MNGMDe
s:⏎ can	QA:MVU
s:⏎ cancellation	?MDab5
s:⏎ card	4^PG?K
s:⏎ carte	ICiLH7
s:⏎ change	?F<BdE
s:⏎ charg	g:KLM?
s:⏎ charge	;^,GDa
s:⏎ check	C?d@/T
s:⏎ chiusa	MMKMFa
s:⏎ clas	HG<LaG
s:⏎ clear	JJALAc
s:⏎ clos	%F-G]T
s:⏎ code	7I1L:t
s:⏎ collect	JdEK8E
s:⏎ collection	WXCLL?
s:⏎ come	8J@N@k
s:⏎ committee	WKBM;S
s:⏎ compter	IMHMIc
s:⏎ con	@<R@R[
s:⏎ confirm	<KIN>h
s:⏎ contract	@LMHGa
s:⏎ contratto	LKEJFb
s:⏎ contrôle	?JdD[1
s:⏎ court	3H<M=q
s:⏎ cover	?HGKI_
s:⏎ cuota	<]:LER
s:⏎ d'effet	GJ<MHk
s:⏎ da	J=7PdE
s:⏎ dag	5=S=0b
s:⏎ dal	B@XC5U
s:⏎ das	5>KFEm
s:⏎ data	LJEMHb
s:⏎ datum	[H<a-?
s:⏎ day	M9O;dG
s:⏎ deadline	GC?;QX
s:⏎ debit	4fWI?C
s:⏎ del	BEC=4v
s:⏎ deliveri	EM?NCi
s:⏎ dem	EI9HGj
s:⏎ den	1;#DGs
s:⏎ deposit	K;BKE[
s:⏎ der	W<J>e>
s:⏎ des	/?,DhR
s:⏎ desde	FE6MKm
s:⏎ di	OJC8dG
s:⏎ dicht	LN<JGf
s:⏎ die	=Ef?7I
s:⏎ disregard	@NNOJa
s:⏎ do	XD7IZI
s:⏎ domain	JLbIG@
s:⏎ dose	9D9HHi
s:⏎ draw	EIAOCg
s:⏎ dt	NCHL@X
s:⏎ du	@N?FMh
s:⏎ due	H?g@VF
s:⏎ día	j?8C:G
s:⏎ e	f0'>2K
s:⏎ eerste	@STLUK
s:⏎ effective	DM3MMp
s:⏎ el	O%K2WV
s:⏎ en	>LGP)f
s:⏎ end	3EF=Ee
s:⏎ ended	CK9NKi
s:⏎ ending	2=QKIa
s:⏎ ends	>C|FB*
s:⏎ entro	E9^PG1
s:⏎ er	aH@HHJ
s:⏎ erste	LKHM;c
s:⏎ eseguito	FFBL=j
s:⏎ expect	aGJMAF
s:⏎ expir	<EMFBY
s:⏎ fattura	6[YFDH
s:⏎ fee	RIGM>T
s:⏎ fino	]Gv92"
s:⏎ first	>@7LBs
s:⏎ for	"8CAYs
s:⏎ form	VL@Gd@
s:⏎ fr	?CFLi:
s:⏎ fällig	1/QJZc
s:⏎ für	J>4^a?
s:⏎ garanzia	?IfHG;
s:⏎ giorno	VAYF6L
s:⏎ go	PJ?NIZ
s:⏎ gültig	MMaLJD
s:⏎ h	<MALHk
s:⏎ haben	YD@G>Y
s:⏎ had	?LKNIf
s:⏎ half	a8DI?G
s:⏎ hall	FMKM4o
s:⏎ has	aM4HAM
s:⏎ hasta	T:Ya(?
s:⏎ have	aDADKN
s:⏎ hear	INDKBf
s:⏎ held	;MBMIi
s:⏎ het	nIBI=3
s:⏎ hold	ZKOKY7
s:⏎ holiday	:IDOLi
s:⏎ home	;KBLDj
s:⏎ hope	BLNNAd
s:⏎ hour	AMHNGi
s:⏎ huur	DEIKBa
s:⏎ i	MFaJE;
s:⏎ if	YEa=O8
s:⏎ iii	aNMOJA
s:⏎ il	RW0QFT
s:⏎ in	E3T7Hb
s:⏎ inspection	;B>GXa
s:⏎ invoice	-=EKE|
s:⏎ is	X[(BMU
s:⏎ issu	>M@AEm
s:⏎ ist	IDPHd?
s:⏎ it	NWa9KH
s:⏎ jahresrechnung	FLBLGb
s:⏎ jour	NEKX;Q
s:⏎ jusqu'au	HCa?@I
s:⏎ k	;L^MHJ
s:⏎ kan	>E/aWH
s:⏎ kr	fMELF;
s:⏎ la	aZ?BFD
s:⏎ last	Zb:H7G
s:⏎ later	xK8C8)
s:⏎ le	K1J>Cc
s:⏎ lease	:C^C=Q
s:⏎ leave	W@e<9>
s:⏎ lecture	KLINd>
s:⏎ left	IN<NHf
s:⏎ lesson	(@>Il@
s:⏎ let	gMFHP5
s:⏎ lift	aI>I9K
s:⏎ ligne	JIFNIb
s:⏎ limite	PB[aE-
s:⏎ lo	hIDFB8
s:⏎ look	aF>Ja9
s:⏎ loopt	aFEFIS
s:⏎ límite	x@[=G"
s:⏎ m	;@Y<6Y
s:⏎ made	DIAL?l
s:⏎ mail	OH6:2k
s:⏎ may	IJH@i;
s:⏎ me	]KAE[?
s:⏎ meet	0E>IFi
s:⏎ membership	BJEGLa
s:⏎ mit	B=aHPQ
s:⏎ mo	EKIMHg
s:⏎ monteur	JKJLcB
s:⏎ month	CK8JIk
s:⏎ more	hICNAJ
s:⏎ mot	=BfI>F
s:⏎ move	<J;Ja_
s:⏎ must	oC85q"
s:⏎ möglich	FH:a=Y
s:⏎ n	QAQH@U
s:⏎ nach	8FTIb?
s:⏎ nd	U[AG>E
s:⏎ need	SD^1+W
s:⏎ neue	DAAH6n
s:⏎ neuen	EUaF>F
s:⏎ new	N9QK3b
s:⏎ next	Sd2Hd6
s:⏎ night	>GaJm.
s:⏎ non	MK<QAa
s:⏎ not	EJ?Faa
s:⏎ notice	MD=9Bg
s:⏎ nr	AH/MGv
s:⏎ number	2N:NEx
s:⏎ nächste	F[DL8a
s:⏎ o	aG6>9X
s:⏎ obra	DG=K6q
s:⏎ off	=H7J_c
s:⏎ office	@LIMAk
s:⏎ ohne	QK:CAa
s:⏎ old	EK<OGk
s:⏎ on	[1?ATT
s:⏎ one	XG2GUY
s:⏎ online	6F[IUV
s:⏎ op	3"R:Id
s:⏎ open	9I:I,~
s:⏎ or	]E:;XE
s:⏎ our	eK?KCA
s:⏎ out	H6MC3_
s:⏎ over	LMVLa@
s:⏎ pagare	gKKFK<
s:⏎ pago	57JJLn
s:⏎ paid	HG8JHe
s:⏎ par	2X?QFT
s:⏎ part	iHAKG7
s:⏎ partir	JJFLId
s:⏎ payer	La9><L
s:⏎ payment	J4BIEc
s:⏎ pension	DIAOJk
s:⏎ per	N;0ZWM
s:⏎ period	@J^FDP
s:⏎ periode	KNbIL?
s:⏎ plan	AFeH^6
s:⏎ policy	7@eGJC
s:⏎ por	7?V@ZP
s:⏎ post	GMIN>d
s:⏎ prepar	;H<JHn
s:⏎ present	JKoNL1
s:⏎ previsto	;A3I>r
s:⏎ price	U9RGDR
s:⏎ primo	CNBNIf
s:⏎ prueba	IJgKH;
s:⏎ prévu	8_=LJJ
s:⏎ próximo	[NdAW.
s:⏎ rata	H]<GCR
s:⏎ rate	1=ELJl
s:⏎ reach	pHa:.7
s:⏎ read	aH:L3Z
s:⏎ ready	?IHM[L
s:⏎ receiv	9GILCm
s:⏎ rechnung	>JLONd
s:⏎ registration	ZF6J=^
s:⏎ reminder	>KENHf
s:⏎ remit	eMKNKB
s:⏎ renew	=Gj@I;
s:⏎ renewal	^F?IMW
s:⏎ rent	aI>NHH
s:⏎ rental	>FMMIc
s:⏎ report	XK@MTI
s:⏎ request	GKB=Nf
s:⏎ return	8L@^MT
s:⏎ review	EI<M;k
s:⏎ room	<M8MgA
s:⏎ runs	DEiHI>
s:⏎ régler	]>CFAL
s:⏎ saldo	D;DJEh
s:⏎ sale	HMFMIa
s:⏎ salt	>JJNaJ
s:⏎ schedul	9k?HF8
s:⏎ school	DJ^FZ?
s:⏎ schrijven	8fMMN>
s:⏎ se	;=6F:o
s:⏎ second	aK?LFI
s:⏎ seit	EDEJEj
s:⏎ sera	IVJM?]
s:⏎ service	5=]DHL
s:⏎ set	?JFNCh
s:⏎ settle	aMNLDG
s:⏎ should	<MBKSa
s:⏎ shut	UJ>K:X
s:⏎ si	4A6=P^
s:⏎ sign	@KSJdA
s:⏎ small	FOIOLb
s:⏎ so	aH;@X@
s:⏎ splatnosti	dF>D;A
s:⏎ spätesten	dHCOF7
s:⏎ st	R^?I>H
s:⏎ start	)G2IIu
s:⏎ statement	C?=L@p
s:⏎ stay	]M>NFa
s:⏎ still	VL9LJS
s:⏎ stop	=JMd9L
s:⏎ su	[YKG?J
s:⏎ sum	ELFOKc
s:⏎ sunday	2G8H_P
s:⏎ suo	>BMGaQ
s:⏎ sur	@5VJGd
s:⏎ t	aEk1=4
s:⏎ take	4[=LA_
s:⏎ taken	ME;MDc
s:⏎ tarjeta	B?hKJM
s:⏎ tax	6J@M7q
s:⏎ te	dC390U
s:⏎ technicien	DH>FXT
s:⏎ term	[@9B<_
s:⏎ th	hGNON;
s:⏎ the	M@X8]D
s:⏎ this	a?]<H=
s:⏎ through	0@mA?:
s:⏎ thru	=IdIBA
s:⏎ thursday	9J:GcD
s:⏎ till	;ISI]K
s:⏎ time	PB7H1j
s:⏎ told	INBLEg
s:⏎ tot	K=s5_+
s:⏎ total	a>@NNJ
s:⏎ tuesday	EJDMBd
s:⏎ tuo	<<ZF9Q
s:⏎ two	eKaNG6
s:⏎ u	^=C:CX
s:⏎ uiterlijk	JJES>V
s:⏎ un	T@IB;]
s:⏎ und	EB4EYa
s:⏎ until	GAl>5;
s:⏎ up	[<H<ZD
s:⏎ us	@C?_OM
s:⏎ used	FKBJEe
s:⏎ v	BD:J;o
s:⏎ valable	FI?H=f
s:⏎ valid	AIbH?E
s:⏎ van	;=]E:W
s:⏎ vencimiento	^[NKC4
s:⏎ versement	[][J<7
s:⏎ vertrag	NL6KLl
s:⏎ via	;]GGaA
s:⏎ visa	IIeNNC
s:⏎ visit	>HBIaH
s:⏎ voluntario	_C:HGH
s:⏎ von	a<DLJ[
s:⏎ voor	I<9AZT
s:⏎ vous	eD?@1Z
s:⏎ válida	KMELKa
s:⏎ vóór	JEYXT6
s:⏎ was	9J<MAv
s:⏎ wasser	FF=KIh
s:⏎ we	iAVDG>
s:⏎ week	QD)GaO
s:⏎ were	XM;MEW
s:⏎ will	6f@E,b
s:⏎ wird	998F;t
s:⏎ with	a<KEX@
s:⏎ work	ZG[L<F
s:⏎ wrote	CLIOLd
s:⏎ x	DMDNIf
s:⏎ y	9?LF]S
s:⏎ year	fA"@6j
s:⏎ year's	VJ9NLf
s:⏎ yearly	76MGIk
s:⏎ yes	@J8F8m
s:⏎ you	:B%Dc_
s:⏎ you're	CN<Jq0
s:⏎ your	;TM<gD
s:⏎ zahlen	dMLIJ@
s:⏎ zum	FM=ZFa
s:⏎ zur	=DbFW7
s:⏎ {x}	^K_?<C
s:⏎ ¤	a;;E@T
s:⏎ ª	[9@J=X
s:⏎ º	^a<H<3
s:⏎ à	d4"b"[
s:⏎ म	BLKMKa
t:! ! ⏎	UC7EdB
t:! ¤ #	Ra?I:L
t:! ⏎ #	6G>MgE
t:! ⏎ je	FJbI_5
t:! ⏎ your	:HaLRN
t:# ! ⏎	EL@O<m
t:# # #	R;FQ8e
t:# # .	GaR@TI
t:# # :	>FAM:q
t:# # band	INCNOc
t:# # bill	<LJMMa
t:# # c	DKFL>h
t:# # datum	=MHNJg
t:# # del	>K7MFu
t:# # du	AKELHe
t:# # emitida	CKKNMc
t:# # f	]HNE:K
t:# # m	V@NGCS
t:# # on	Vd0G:L
t:# # pax	GOMOJa
t:# # r	:IVJJT
t:# # tb	>IIMNe
t:# # uhr	9H>G7u
t:# # uur	=aAF;Q
t:# # van	=@DNCh
t:# # will	@K^ONF
t:# # {x}	d.BE3G
t:# # ¤	F.FSU^
t:# # º	2G>K>s
t:# # ⏎	F@HBFj
t:# % #	fIeH91
t:# % .	-KbI?I
t:# % auf	FM<JFe
t:# % by	hNMOL9
t:# % fixed	>MYNIN
t:# % off	6C.E6}
t:# % on	LGVH<U
t:# % p	K?aA>F
t:# % penalty	ALFMHf
t:# % receiv	aOPOP?
t:# % skonto	eCBGE@
t:# % to	bOFKAK
t:# % ¤	ZF]KM;
t:# % à	rJMOO.
t:# % ⏎	G6]?4S
t:# . bis	'@MGZa
t:# . could	=MHLWa
t:# . date	8GKH;j
t:# . de	SccA:1
t:# . deposit	aOPPP@
t:# . due	f=>K7E
t:# . if	aMGKa1
t:# . it	Y>JKFU
t:# . kindly	lNLK=;
t:# . kun	HHEGa?
t:# . last	QJBI@V
t:# . mahnung	@EELDe
t:# . next	U@AH4a
t:# . og	?F9HLc
t:# . please	NI;Nf+
t:# . quartal	?KHMGf
t:# . rate	~02GG#
t:# . termine	BNEDo3
t:# . the	WV-B4V
t:# . we	cEAI:K
t:# . you	EC7c9V
t:# . your	4ERI;d
t:# . {x}	W_PMD9
t:# . ⏎	N=N<UU
t:# : #	G;VVSL
t:# : {x}	7T7ik2
t:# : ¤	dC6IBF
t:# : ⏎	dX<KF?
t:# a .	8GeL=D
t:# a head	hG=H?D
t:# a m	;Cj@a4
t:# a month	<Rbc5E
t:# a week	XU6E;P
t:# a year	=^TJKA
t:# a ⏎	<GRHaJ
t:# abc #	5DcH@D
t:# am .	?ZCMZQ
t:# am {x}	ZG9F:a
t:# and #	AH9EX_
t:# and we'll	J88L^X
t:# ante del	iI8J1@
t:# at the	[F>I]?
t:# b #	EN>LaG
t:# b .	UIjLE4
t:# b :	FGFFg:
t:# b exp	DMhNI9
t:# b ⏎	7BSH.h
t:# bill period	@MeLL=
t:# bis #	,F-@Rf
t:# by direct	CmKNK-
t:# by friday	oLJNM9
t:# by {x}	7UFFMd
t:# c #	6KFL:q
t:# c ⏎	9B5Fm?
t:# cad account	DIKMNa
t:# can be	PMdKI6
t:# cm ⏎	AGHL<j
t:# come off	Ta8HDL
t:# come out	_Q=NLA
t:# current month	HHEMLa
t:# d #	@IWJIQ
t:# date :	4J=LDl
t:# date of	CNFOMc
t:# datum {x}	8J;LEm
t:# days .	TFWFO>
t:# days so	aL:L@K
t:# days ⏎	ZJMK=P
t:# de #	V@AK@W
t:# de la	CG9F<o
t:# del {x}	F?NG5^
t:# delinquent after	cGKOM=
t:# desde el	BKBJEg
t:# di ¤	BJLOOb
t:# du {x}	CG9KCe
t:# due date	~J=N7"
t:# due on	DIENHa
t:# due {x}	OE6MH_
t:# e #	^E:KCL
t:# e semestre	RJ@B[O
t:# e termijn	O=FMHU
t:# e trimestre	GZ?JCX
t:# each .	nJCI>6
t:# each on	j6KNK<
t:# each payable	dMOOO=
t:# emitida el	CKKNMc
t:# entro il	tCBF>7
t:# er pago	J[OOP7
t:# er versement	K>KMNY
t:# eur .	T2AFFc
t:# eur bis	;UGKIc
t:# eur fällig	W:AMGS
t:# eur ⏎	sS%6);
t:# euro .	d>O3?I
t:# euro è	g=EMF@
t:# euro ⏎	a_V654
t:# excl .	4ZBJMT
t:# f #	DN@NIh
t:# fino al	@M?MEi
t:# for #	N<5G7o
t:# for the	]J+T'W
t:# for your	O98JG]
t:# for ¤	3LILLn
t:# from you	mJ==E9
t:# from your	hIWB>:
t:# gb ⏎	ILALMa
t:# giorni dalla	BKHNKb
t:# giorni di	YIQH?R
t:# goes back	EJJOKa
t:# goes out	aN<MLJ
t:# h #	LE:BJb
t:# h .	:H:JaV
t:# h del	@NaKDC
t:# h ⏎	NFLJ-g
t:# has not	aONOL>
t:# hasta el	XK9ZBL
t:# hrs .	KLEMHa
t:# if it	dOILM?
t:# if you	1J<B3t
t:# in #	p<FMD9
t:# in the	DIFM>b
t:# is due	~75L61
t:# is on	WG@M?R
t:# is paid	dM>MMA
t:# is to	dJ=G6H
t:# issu {x}	HN?NNd
t:# k #	<K7M>r
t:# k ⏎	WF5JBX
t:# kg ⏎	8BaJ=I
t:# km h	?JaM?S
t:# kr by	fMELF;
t:# kr ⏎	~8"B/%
t:# ksh #	jG=LK8
t:# l #	GEHLJa
t:# l ⏎	FLCMKe
t:# last date	]K9Me-
t:# m #	aIUKG@
t:# m ⏎	6EVF6a
t:# mesi ⏎	76UN:W
t:# mile ⏎	>HaM?M
t:# mo {x}	GLJNJc
t:# mois ⏎	?a_@=B
t:# monate bis	GY]DI<
t:# monate ⏎	9V[ZA9
t:# month .	;JOI^G
t:# month commenc	4F[IGO
t:# month ⏎	-BRZ@X
t:# more due	jJKON8
t:# must be	^I:B5O
t:# must reach	UMHa93
t:# n .	aB5HFE
t:# nd instalment	<ENNNe
t:# nd part	Y?<HEO
t:# nd payment	CgOOO1
t:# no later	aIA?AJ
t:# of #	dSCC3B
t:# of your	[@HJ;K
t:# off a	AL:KGf
t:# off when	JNBOOb
t:# on or	Z^;F^0
t:# on the	[2BK?V
t:# on your	/WaKC[
t:# on {x}	UcMCT;
t:# op {x}	M&>JG[
t:# p m	JX0cUD
t:# p per	:CcJIQ
t:# pax s	CNJOAk
t:# payment of	x8LNL+
t:# per child	cJDCS7
t:# per maand	8PCR<_
t:# per person	>FGL9o
t:# pl ⏎	COKONa
t:# pm .	N?8L@b
t:# pm ⏎	3BXGPM
t:# pound .	gJCMB9
t:# r #	6JNLMa
t:# rd part	SH=KFW
t:# reach us	DKFIDd
t:# receiv on	>MOONd
t:# receiv {x}	aDYDB>
t:# reward expir	=JdNN=
t:# rue des	aMZMG>
t:# s .	9FFKHj
t:# scaduta il	?IJONd
t:# server #	BIKMNb
t:# shall be	9WDMFe
t:# should be	hK>LR6
t:# st of	jJKON8
t:# st part	QA?KHU
t:# st payment	>iOOO:
t:# t #	3GaJb?
t:# tb #	CIINNa
t:# te betalen	mD^LL&
t:# teruggaaf aan	5HMNNm
t:# th and	^D:NUD
t:# th ave	dM^LH8
t:# th instalment	fGJNL@
t:# th of	3dGNHN
t:# tn ⏎	MLcLJ?
t:# to #	0;"Be]
t:# to be	i92G5E
t:# to the	rIIL;2
t:# to your	/U?d@X
t:# to ¤	2YaJHE
t:# total ¤	5KNOMk
t:# uhr .	OIW?WG
t:# uhr ⏎	P=_DJI
t:# uiterlijk {x}	fIHKE=
t:# up to	lMALD5
t:# usd ¤	DIKMNa
t:# uur ⏎	>a7C5Z
t:# vence el	a<ONK@
t:# vom {x}	8FBMEl
t:# will be	O^SK1H
t:# will go	JcFMKG
t:# will leave	1MEJNb
t:# with the	aZJNK8
t:# within #	dL:MDB
t:# word ⏎	,J?Jt1
t:# x #	b4=>/[
t:# x ¤	>@_HGS
t:# y el	Z@>K<U
t:# year .	>J[KFW
t:# zusätzliche ip	CILNOa
t:# zählerstand abgelesen	JMBLHa
t:# {x} #	P;,I:]
t:# {x} pagato	:LJOOg
t:# {x} t	MO=OOe
t:# {x} {x}	00SE7i
t:# {x} ¤	SF@LLR
t:# ¤ #	MRPP:Q
t:# ¤ .	^D>V"Y
t:# ¤ :	W[JLI=
t:# ¤ a	Q@ZK9Z
t:# ¤ abonada	=B[MLY
t:# ¤ al	@]KEBN
t:# ¤ am	pI@JK)
t:# ¤ ante	MDC8<^
t:# ¤ au	QB1=>]
t:# ¤ avant	_F>=FJ
t:# ¤ bei	gIIOM;
t:# ¤ bis	WC]C>D
t:# ¤ chacun	AhEIE:
t:# ¤ con	:EdHMJ
t:# ¤ fällig	d:@MJF
t:# ¤ für	:F9IJl
t:# ¤ hasta	WEFGa>
t:# ¤ in	a@MJKA
t:# ¤ ist	g?=GEB
t:# ¤ iva	PP@ILU
t:# ¤ jeweil	a[BJE5
t:# ¤ jusqu'au	lJDMN6
t:# ¤ le	a17a9F
t:# ¤ par	:TGM>Y
t:# ¤ por	aFAJDF
t:# ¤ pour	X@HMJN
t:# ¤ que	?FGJCg
t:# ¤ réglé	?WWLLK
t:# ¤ se	TR<a:E
t:# ¤ sera	;c@HGO
t:# ¤ si	F[:ca0
t:# ¤ ttc	5M^?9X
t:# ¤ vous	>GLMLd
t:# ¤ wird	9_DIIU
t:# ¤ à	Q=BFOV
t:# ¤ échéance	F?=NNb
t:# ¤ ⏎	RV"N?a
t:# ª parcela	aHNOPD
t:# ª rata	gIKKC;
t:# º b	VF1J9^
t:# à #	@JCM?i
t:# ⏎ #	RMQD2Q
t:# ⏎ acconto	?BMNMd
t:# ⏎ account	XaCML<
t:# ⏎ auszahlung	9C9JDk
t:# ⏎ besteld	CGGNGi
t:# ⏎ bestellt	DIEK>a
t:# ⏎ betaaldatum	2aEJLU
t:# ⏎ betalen	BDJKIa
t:# ⏎ bill	?J:KJm
t:# ⏎ bitte	aNNMKC
t:# ⏎ bonifico	aAKMMC
t:# ⏎ book	?M^LAH
t:# ⏎ bought	GMFOMb
t:# ⏎ by	cA9C4D
t:# ⏎ canone	;YCMIU
t:# ⏎ card	38SNMk
t:# ⏎ charg	4?BMMl
t:# ⏎ clos	,E9L]_
t:# ⏎ da	aAbA:.
t:# ⏎ dagteken	DKBMGh
t:# ⏎ dal	JM=NLh
t:# ⏎ data	a83H>Z
t:# ⏎ date	TD:H9e
t:# ⏎ datum	ALDK=n
t:# ⏎ de	PZ9K:a
t:# ⏎ debit	NaCJC6
t:# ⏎ delinquent	gKCLL5
t:# ⏎ delivery	aIKMMB
t:# ⏎ deposit	AGGLJf
t:# ⏎ die	=JLNLf
t:# ⏎ direct	3NLMJ^
t:# ⏎ due	RZ-AHO
t:# ⏎ effective	CG:MMm
t:# ⏎ entro	jHDFE8
t:# ⏎ expir	;FEFF_
t:# ⏎ fecha	LU7C<b
t:# ⏎ fee	dOFLL=
t:# ⏎ final	kH^ML/
t:# ⏎ first	K_2H:O
t:# ⏎ from	FJ<OMh
t:# ⏎ gas	JNHOHa
t:# ⏎ geldig	LLcKL@
t:# ⏎ good	:EUIIS
t:# ⏎ gültig	JHbKIB
t:# ⏎ half	@COOMe
t:# ⏎ il	VF5F<e
t:# ⏎ in	KDYI6P
t:# ⏎ incasso	=GEJI_
t:# ⏎ instalment	pCOOO/
t:# ⏎ issu	FLKOMa
t:# ⏎ last	S=OC[H
t:# ⏎ laufzeit	KL3IIn
t:# ⏎ le	THTD@W
t:# ⏎ lectura	EKJNKa
t:# ⏎ must	gMKGB>
t:# ⏎ net	;@DGAk
t:# ⏎ new	iDJMH9
t:# ⏎ next	;SUF2c
t:# ⏎ no	RLaEEG
t:# ⏎ on	[D<J?X
t:# ⏎ op	QB@LI[
t:# ⏎ order	NDDMGa
t:# ⏎ paid	"A3KK~
t:# ⏎ pay	~E?HI,
t:# ⏎ payable	M2FFGX
t:# ⏎ payment	IUCF@Y
t:# ⏎ period	7FUGIU
t:# ⏎ periode	JL=LKi
t:# ⏎ periodo	YH.KIX
t:# ⏎ plan	=AJIIe
t:# ⏎ please	WF[U,O
t:# ⏎ price	@L?NNf
t:# ⏎ prima	ID9H>f
t:# ⏎ print	HOIOGc
t:# ⏎ prossimo	=bEFU:
t:# ⏎ receipt	EMIOLd
t:# ⏎ rechnung	BIINMe
t:# ⏎ rechnungsdatum	FLKMLd
t:# ⏎ sale	KKENLa
t:# ⏎ sat	CJHL-s
t:# ⏎ scadenza	P%Y=DT
t:# ⏎ settle	dLFLH<
t:# ⏎ settlement	aDFMLB
t:# ⏎ te	DIHH@b
t:# ⏎ term	aC^J?>
t:# ⏎ the	HU@HUR
t:# ⏎ this	aG>JHT
t:# ⏎ to	U?KV3Q
t:# ⏎ total	ZeEHF.
t:# ⏎ uiterste	U:HJLQ
t:# ⏎ use	:HXG8W
t:# ⏎ valid	8BNFBX
t:# ⏎ van	HN@NNf
t:# ⏎ vence	h%9EGN
t:# ⏎ vencimiento	WXEJ>A
t:# ⏎ vervaldatum	TaB@C>
t:# ⏎ we	bJ6@1P
t:# ⏎ we'd	TLG>9X
t:# ⏎ we'll	(oGH@S
t:# ⏎ you	FJ2DaW
t:# ⏎ your	XL>H@]
t:# ⏎ zahlbar	g0;FCA
t:# ⏎ zeitraum	FMGNLe
t:# ⏎ {x}	[)F>+V
t:# ⏎ ¤	d=FJJE
t:# ⏎ échéance	O6PJIS
t:# ⏎ überweisung	PHDD<a
t:% # #	COGOGf
t:% . ⏎	CKDOJc
t:% off on	JNDOHc
t:% off ⏎	GMCNFc
t:% p .	>E]DEL
t:% receiv with	aOPOP?
t:% ¤ #	ZF]KM;
t:. # #	'BbF1_
t:. # .	NcJE=A
t:. # :	UE8J8[
t:. # del	>J8JDk
t:. # for	KE?I=^
t:. # h	FMDLGe
t:. # is	iMQMC7
t:. # last	oLEN86
t:. # per	]F@N@K
t:. # shall	1YJNJi
t:. # toward	/G?NXa
t:. # up	eNFNH<
t:. # {x}	1a;LCa
t:. # ¤	^NT:6E
t:. # ⏎	I>UP+a
t:. a .	;BaCCQ
t:. ab dem	HC:JHj
t:. bis #	AG[L@K
t:. bitte überweisen	hBHG<@
t:. box #	HL=JIe
t:. can you	_MaH96
t:. cerrado el	JJELDb
t:. chf #	6C>MKk
t:. could you	gJ:@JA
t:. das geld	M?B>Ha
t:. de eerste	_^QA3=
t:. de huur	ZZSKI7
t:. de wit	UEaLME
t:. deposit of	aOPPP@
t:. die übrigen	GLFJaB
t:. el último	7a;a=K
t:. er ist	d7?C<U
t:. et mme	<HFNMi
t:. i'm away	ELBLGe
t:. if it	SL:CNT
t:. if this	MLX?PR
t:. if we	IGaZV=
t:. if you	CDHYd>
t:. if you'd	BMGcL=
t:. il suo	BLdC^/
t:. it is	IIVI7R
t:. it runs	CLiML:
t:. it should	>NIMBg
t:. it was	CMcMGE
t:. it will	6BQIEV
t:. it'll be	*e<KZD
t:. kun je	HHEGa?
t:. la próxima	=bGJa3
t:. maak het	gH@FA<
t:. me li	]JDEZ9
t:. merci de	bLDFW;
t:. no .	<KaMKB
t:. og link	DK=J^O
t:. og recht	GJFL:k
t:. opzeggen kan	JLSV<A
t:. p .	ILALIe
t:. pay by	dKEHU)
t:. please pay	dIfLG+
t:. post detail	ILLOHa
t:. pringle born	KM@NNb
t:. rata importo	jGMOO8
t:. rate #	v67II.
t:. se non	[K9SS<
t:. si no	]JNVV(
t:. sie haben	/I7]7d
t:. sie können	GMB>Sa
t:. t .	;GIMJh
t:. tell us	FLH1o:
t:. termine ⏎	FKHLbB
t:. the current	INoMH1
t:. the first	'_CLD^
t:. the insurer	6IeNLD
t:. the last	HBdHZ=
t:. the new	4acK<?
t:. the next	HZ4I,b
t:. the other	iMFMB9
t:. the ¤	CZBL<]
t:. there is	aM<NIS
t:. to avoid	3L=^=l
t:. tu peux	cKCEAB
t:. u kunt	ELZ;NS
t:. unles you	@MHWYG
t:. use it	CG_K9K
t:. vencimiento :	N9aG8L
t:. vous pouvez	7JVXV1
t:. we don't	cDKMLD
t:. we have	W<XCb4
t:. we hebben	?BILFi
t:. we must	YM@_;?
t:. we need	KJBcN5
t:. we will	O5HFBg
t:. wir bitten	aIEGW<
t:. wir buchen	3cGJJG
t:. wir würden	EILKKa
t:. wir zahlen	BHLMNb
t:. wir überweisen	1BLMJp
t:. would you	gOCL=;
t:. y el	>F@HeD
t:. you are	WMOE>T
t:. you have	OIRg@7
t:. you may	3LZC:b
t:. you must	3Kp2L3
t:. you need	WK9FKR
t:. you owe	bNHMA@
t:. you will	?GSMIU
t:. you'll have	4KTI>h
t:. your is	<IeNCG
t:. your next	>?<IMh
t:. your policy	MOgNN9
t:. {x} #	:FaLND
t:. {x} ⏎	Nai@57
t:. ¤ #	ha=A<<
t:. ⏎ a	BHCL>i
t:. ⏎ all	aLALCF
t:. ⏎ am	.X)<UY
t:. ⏎ bitte	DI2:u,
t:. ⏎ c	SIAK?Z
t:. ⏎ call	FM>K=h
t:. ⏎ can	SNDDc6
t:. ⏎ could	eNJL@A
t:. ⏎ da	GD<F=l
t:. ⏎ dal	JHDKCi
t:. ⏎ das	A=?A=n
t:. ⏎ date	RDNT,[
t:. ⏎ dated	@IJNBk
t:. ⏎ de	R5a>TB
t:. ⏎ deposit	]LOM?E
t:. ⏎ die	CKX<9a
t:. ⏎ due	Q?BL&f
t:. ⏎ el	S.OUYF
t:. ⏎ en	aFDF<T
t:. ⏎ exam	^KFN=J
t:. ⏎ fait	IJ?L?h
t:. ⏎ fee	FMKNNa
t:. ⏎ first	M.:HZU
t:. ⏎ from	8GHNKo
t:. ⏎ half	<LJOBl
t:. ⏎ het	6<LB7m
t:. ⏎ i	Z>4G;T
t:. ⏎ if	cD>KT@
t:. ⏎ ihr	;CmG6;
t:. ⏎ ihre	4KYBIX
t:. ⏎ il	K;QPQN
t:. ⏎ in	WJDM<U
t:. ⏎ je	KHVJ@X
t:. ⏎ kindly	bOGJa5
t:. ⏎ l'assemblea	HJHKg:
t:. ⏎ la	0NP4>h
t:. ⏎ las	EG<IJb
t:. ⏎ last	?H7GWb
t:. ⏎ le	T5L;RU
t:. ⏎ les	EE>F8k
t:. ⏎ mail	HK:HAk
t:. ⏎ new	=GHNAj
t:. ⏎ next	]6WE2R
t:. ⏎ no	@KAJ:k
t:. ⏎ nos	?G7B:p
t:. ⏎ nous	[KCE<a
t:. ⏎ office	=K?I6s
t:. ⏎ on	S?a?8K
t:. ⏎ op	<=3HjB
t:. ⏎ order	>IDMDf
t:. ⏎ pas	FMGLEd
t:. ⏎ pay	dD=JDG
t:. ⏎ send	WNGLc7
t:. ⏎ si	0?IWg=
t:. ⏎ sie	TH=FC[
t:. ⏎ sign	BL@L:j
t:. ⏎ su	X7oH>1
t:. ⏎ tell	KNJ=bF
t:. ⏎ the	jM8C=O
t:. ⏎ this	^GUL@D
t:. ⏎ tip	NLFOGa
t:. ⏎ to	JL?Oj3
t:. ⏎ tu	CQdJD<
t:. ⏎ unles	hLCEF=
t:. ⏎ uw	WG[C9M
t:. ⏎ van	JN<LGh
t:. ⏎ votre	9L]CWI
t:. ⏎ vous	TGM:XJ
t:. ⏎ we	aa+?R>
t:. ⏎ we'll	Hf8KW@
t:. ⏎ we're	;IEN@j
t:. ⏎ wij	ZKVD:N
t:. ⏎ wir	KR:H;a
t:. ⏎ you	UH"7Y_
t:. ⏎ your	.GQHIc
t:. ⏎ {x}	4@SK>a
t:. ⏎ ¤	0<BL@x
t:. ⏎ à	]ISG5R
t:. ⏎ übrigen	FJDM>f
t:: # #	:<=F0{
t:: # %	NCNG=X
t:: # .	V?[>DN
t:: # :	;L4J:v
t:: # a	<GYB2a
t:: # am	JHgIM=
t:: # days	VBYH=B
t:: # días	BJiMJ7
t:: # eur	kUEG:4
t:: # euro	S7aA<B
t:: # hrs	=GXIaH
t:: # month	YDEF9]
t:: # on	N=WG<N
t:: # p	DFPa9E
t:: # pm	;DWEOM
t:: # to	SO>OL^
t:: # uhr	HL9L4p
t:: # year	6FjIA?
t:: # ¤	Q[R@@J
t:: # ⏎	J2N;MZ
t:: c #	<M;NIp
t:: dal {x}	GLFL;c
t:: de #	@F>N=f
t:: del {x}	lEaH<0
t:: du {x}	;VmJA7
t:: f #	CMGNbB
t:: fam .	CJiLE:
t:: from #	CBcMMA
t:: from {x}	NOnOM3
t:: h .	BG9O=l
t:: hasta el	TJK_H5
t:: invoice #	@MOOKa
t:: j .	IKBNLc
t:: paid ⏎	aLDN@S
t:: r ¤	aHNOPD
t:: t .	HJCNFb
t:: {x} #	HDZC&_
t:: {x} .	3D2JMi
t:: {x} a	gGII=D
t:: {x} bis	7B[N;Q
t:: {x} date	kKPL?9
t:: {x} to	3IUH:U
t:: {x} {x}	1O"aLm
t:: {x} ¤	P?FUIP
t:: {x} ⏎	aDIR?G
t:: ¤ #	SPSH?L
t:: ⏎ #	aa5G::
t:: ⏎ el	[:PCTF
t:: ⏎ en	VD>H5b
t:: ⏎ la	@AEHP[
t:: ⏎ le	>H8LCq
t:: ⏎ su	BG^J:R
t:: ⏎ {x}	xUIF='
t:: ⏎ ¤	m]7IF(
t:? dan moet	ANCW0[
t:? laat het	DJUSQ;
t:a # :	ILCMHc
t:a # zone	GNHOFd
t:a # {x}	]GaKG:
t:a # ¤	4VROAV
t:a # ⏎	;B7F=u
t:a . ⏎	2:a@8T
t:a c #	IHDL>g
t:a check by	gMABA;
t:a cheque for	7JLMDj
t:a copy of	?N<Lj=
t:a fine of	dOEJF@
t:a las #	@LMETT
t:a m .	7CbAa=
t:a month .	@BYS<a
t:a más tardar	a;1aAJ
t:a pagar entre	_GEM@I
t:a pagar ¤	Ja>NL6
t:a partir del	BGTG=]
t:a percibir #	CFKNMa
t:a second payment	aLOOO?
t:a week ⏎	9H=IBl
t:a year .	<BGZ3d
t:a ¤ #	RE>D6a
t:aan m .	5HMNNm
t:ab # ¤	AH?IGe
t:ab am {x}	=aIMKD
t:ab {x} ⏎	?DZB5R
t:abc # {x}	;FjKE:
t:abgabeart zeitraum betrag	?I@MEk
t:abono en cuenta	ACDMIh
t:abrechnungszeitraum {x} bis	FLBLKc
t:abschlag # ¤	D:AMLb
t:academic year #	ZE>JLJ
t:account # #	=?>MMm
t:account # ⏎	?NLNNc
t:account : #	AHEMMf
t:account balance :	~D?L@%
t:account ending #	?Z<MD[
t:account for #	hLMNI=
t:account for the	Z?@MJT
t:account number :	@OLOLd
t:account on or	V<BZD[
t:account on {x}	N1ILLf
t:account statement ⏎	FI7LFr
t:account ¤ #	aBKLCG
t:ach deposit ¤	7JOOPi
t:addebito in conto	@UQGFQ
t:addebito {x} ⏎	@VSD?P
t:added to your	YH?K?Q
t:addres : #	[J5M?X
t:after # year	>K>LBh
t:after {x} .	TJSI9]
t:again on {x}	BMHN?h
t:agenda : ⏎	LJGKaC
t:agm on {x}	;LAKZS
t:agreement come to	MOeNL<
t:agreement is made	GL;LJj
t:agreement sign :	LNANIb
t:agreement you sign	MI@NMa
t:agreement ⏎ this	KMAMLc
t:al più tardi	RB<^AJ
t:al vier jaar	LLHKDc
t:al {x} .	^<DWPE
t:al {x} :	FKDOLb
t:al {x} ⏎	3?JL5h
t:alle ore #	KMhLG9
t:alle sech monate	FM9I@h
t:alumno : hugo	;HKOLh
t:am . ⏎	AM;N[a
t:am : {x}	3<LH5a
t:am to #	AM?N^L
t:am {x} #	a>aE<>
t:am {x} .	,>C6a^
t:am {x} und	a@FB<N
t:am {x} {x}	^T@ICE
t:am {x} ⏎	T4l?1=
t:amount : ¤	P>ZZCE
t:amount due #	9JJN=i
t:amount due :	=SBK*d
t:amount due ¤	{7ILA/
t:amount rs #	?MFNJc
t:amount to pay	oDKOM0
t:amount will be	:VKNKa
t:amount ¤ #	WHVC<K
t:amount ⏎ #	d5EKHA
t:an end on	8J]IEK
t:ancora fino al	=Ja?a?
t:and come to	NOhNN8
t:and ends on	GMaMJB
t:and fit bathroom	fLOON;
t:and no later	hLX>=0
t:and reopen on	CLDMaE
t:and send it	=NGLg<
t:and should be	TK9I9c
t:and the last	^YTMC;
t:and will be	0X2MCp
t:and {x} .	=C:DJh
t:and {x} ⏎	BK?L=h
t:and ¤ #	a[NJ>:
t:anno in corso	KNeML<
t:annual general meet	<I@LXQ
t:annual meet :	HMKN<b
t:annuo ¤ #	Ce8LMD
t:ante de que	cI=]D7
t:ante del {x}	J7b:a9
t:anual # ¤	7NhXB6
t:appointment is on	KMFEg;
t:approv ¤ #	6HCMIj
t:apt # ⏎	CM>NGj
t:are # days	cLENBB
t:are clos from	NNCNMa
t:are due on	VHGN]7
t:are requir to	XJcE@;
t:are to be	:M?HXd
t:are up on	RLnNG1
t:are ¤ #	aFEG<N
t:arrival {x} ⏎	IG>9aP
t:arrive à échéance	<C[?9Q
t:art . #	3RFZZJ
t:as follow :	oEKNK4
t:as you asked	_??ICW
t:ask for a	FK?FaJ
t:ask for the	bIHL=E
t:ask us to	?NHKbB
t:ask you to	VNaKH3
t:asked for by	ENHL@a
t:assessment is payable	aNNOP@
t:at # #	5IY_BG
t:at # %	cHSLED
t:at # .	5H1@?w
t:at # :	VH^?R9
t:at # am	[JPK0N
t:at # on	3H9N;r
t:at midnight on	0J^IIJ
t:at no charge	>KFIXW
t:at noon on	]IYG8D
t:at the agm	=MJNJh
t:at the corn	ANJOGe
t:at the desk	HEOQ5d
t:at the first	XJDM<P
t:at the latest	eHBK4F
t:at the office	ML@DYQ
t:at your home	QM@NJa
t:at your request	=H>LIl
t:at ¤ #	fA5UAB
t:attiva dal {x}	>>RCCY
t:au lieu de	=eCIKB
t:au plus tard	W?FSMO
t:au {x} .	;TPIa@
t:au {x} ⏎	.[5M,l
t:auf # ¤	eCDUM7
t:auf ihr konto	9B@KEk
t:auf unserem konto	sB?FI/
t:aura lieu le	CdDJW=
t:aus . ⏎	?EABaa
t:ausgestellt am :	IO:N?j
t:auszug aus den	LLEJIa
t:automatically . ⏎	]DI[@B
t:aux adult handicapé	FAaB=E
t:avant le {x}	ICOG4c
t:años . ⏎	>?HG[M
t:b # #	ZG<JDU
t:b # ⏎	<J9LAw
t:b a #	HIEMIa
t:b ⏎ validity	FJCJCa
t:baby is due	6HBLNb
t:back . ⏎	KLBMAa
t:back on your	ME?L=]
t:back on {x}	AKFNBe
t:back to the	=IRISR
t:back to you	4KAK@o
t:back to your	9HWMDZ
t:bakker omschrijv vervaldatum	;LMOMg
t:balance # ⏎	BF,JEs
t:balance : ¤	a=TJ9I
t:balance due ¤	O<KM?U
t:balance ¤ #	C1IFQf
t:bank account by	9CIL>m
t:bank will be	a>7Ha4
t:bar bezahlt am	BLDMIb
t:basta una telefonata	D=ZVCA
t:bathroom ¤ #	fLOON;
t:be able to	UL]D8F
t:be at the	:KAN[X
t:be back on	FMEO?h
t:be charg to	FcSG?=
t:be clos for	@L6MEk
t:be collect on	9f@MIC
t:be credit to	aE@L?O
t:be debit on	V/9LGd
t:be done by	LM1H[R
t:be finish by	;M-M<r
t:be grateful to	bNKLF=
t:be hand in	PMBFg3
t:be here by	ZNEN;U
t:be in by	OK8F@a
t:be in our	gK<W7A
t:be in the	^IBH0S
t:be in your	6BRF6i
t:be lodg by	AKDLh5
t:be out of	8HPJN]
t:be paid by	FHLJBa
t:be paid in	pKENJ1
t:be paid no	hNKJJ?
t:be paid on	fG+IHE
t:be post to	<K[K7Z
t:be receiv by	eMCCQ6
t:be shut on	CNEONc
t:be shut to	HNAOHe
t:be taken on	W_@MD?
t:be used until	GNmMD1
t:be with the	6K?C]U
t:be with us	XJ8a5D
t:be with you	1J8HHs
t:bedrag van ¤	Y2JMMR
t:bedrag ¤ #	4^;GIZ
t:before it ends	COcAFG
t:before we close	OL?_R=
t:before {x} .	-EOJAn
t:before {x} whether	FMbLMA
t:before {x} ⏎	MDUI=V
t:begin : {x}	>KLJAa
t:begin on :	@L5LhE
t:begin on {x}	KMaGX>
t:begin {x} ⏎	KMiM=:
t:beginn : {x}	4E6E>n
t:beginn {x} #	DKdM>>
t:beginn {x} ⏎	;CkK=9
t:behandlungen vom {x}	GJIONa
t:bei lieferung am	gIIOM;
t:bei zahlung bis	kNMNM3
t:beitrag # ¤	JZ@UIM
t:beitrag für den	aKINLC
t:beitrag von #	X<AYJS
t:beitragsrechnung zur kraftfahrtversicherung	bDDIDE
t:bescheid über einkommensteuer	JMHOMa
t:beste klant ⏎	D@ILFd
t:beste ouder ⏎	?H@Ip1
t:betalen ¤ #	eTGJL2
t:betrag # eur	_UJLL7
t:betrag # ¤	4iEC?Z
t:betrag bis zum	aGFIBJ
t:betrag dankend erhalten	F@SML]
t:betrag statu ⏎	eCKMM=
t:betrag von #	aKJLKA
t:betrag von ihrem	>aOOOE
t:between # and	DLENDe
t:between {x} and	;GLKPa
t:bill date :	TI5JB_
t:bill date {x}	oJ=L?8
t:bill no .	/KBMKu
t:bill period :	DL9MLn
t:bill period {x}	[>aJH<
t:bill ¤ #	O>HL]K
t:birth : {x}	KOBOGa
t:bis # uhr	3G1EbL
t:bis zum {x}	Q9O<QQ
t:bis {x} .	0ZTH[D
t:bis {x} ⏎	4ZOPHW
t:bitte bis zum	XE:T_5
t:bitte bis {x}	UG@Y=X
t:bitte überweisen sie	p>DF:<
t:bloccato fino al	AS9HCi
t:boiler service ⏎	LNHOMa
t:bolletta n .	FMCOMh
t:bond matur on	=IaEUG
t:book . ⏎	^KJL:F
t:book for {x}	]LFOa<
t:born : {x}	JNFNCd
t:born {x} ⏎	@G2JZX
t:bought {x} ⏎	AIeG=@
t:bring it on	;JFMaQ
t:buchen den betrag	>aOOOE
t:buchen ihn ab	;bIMKC
t:buchen wir am	ZUDHK6
t:busines check ¤	CLMOOa
t:by # am	5ISGe>
t:by # pm	UF0Za;
t:by bank transfer	<JGMFh
t:by card on	GM@OOe
t:by card ¤	fIHNKA
t:by card ⏎	=JdNN=
t:by close of	ZJ5HFP
t:by direct debit	%aMG9Y
t:by you on	pIFMF0
t:by your bank	FHFNKd
t:by {x} .	"GT=Mp
t:by {x} ;	RKEM5a
t:by {x} and	XG6HVK
t:by {x} or	XC@INK
t:by {x} please	;G@MTa
t:by {x} your	EK;AKk
t:by {x} {x}	aI>KAL
t:by {x} ¤	iJILJ9
t:by {x} ⏎	5<MAOf
t:by ¤ #	BFHNGd
t:c # #	YH.KCS
t:c # ⏎	GLGMEh
t:c ⏎ period	KODNOa
t:c ⏎ your	JGPNf7
t:cad account :	DIKMNa
t:caduff geb .	MLCMMa
t:call us by	8MFWZ9
t:came in on	4LGMHo
t:camp cost ¤	aOPPP@
t:can be seen	DMFLBb
t:can be used	1GaE6Y
t:can't make it	XOA=[9
t:cancele ante del	FN@cGC
t:card automatically .	cDKMLD
t:card on file	Ze<HH0
t:card on {x}	BVNV;W
t:card will be	bZ;MK:
t:card ¤ #	M=VI@S
t:card ⏎ your	=JdNN=
t:cargo a tarjeta	8UYa@F
t:carol by candlelight	CMDG=g
t:carrera # k	aKCLKE
t:cash or card	KI>J=a
t:ce # ⏎	IMANFe
t:ce lo dica	>J2Q[I
t:certificate for your	INdNK>
t:certificate number #	MN?NMb
t:certify that the	>JXMG[
t:cette somme avant	aLGJHB
t:chang our term	DMAMJd
t:charg to your	2ZTH@N
t:charg ¤ #	Dk>a:(
t:charge . ⏎	=K:LEl
t:charge card automatically	cDKMLD
t:charge for the	fF<J]7
t:charge of #	YK>FHV
t:charge of ¤	P@KMLW
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	@HBM;k
t:check will be	9KCFEj
t:check ¤ #	=KKOOe
t:cheque no .	BNINLd
t:chf # each	dMOOO=
t:chf # ⏎	fbC2.5
t:christma . lesson	KOIOGa
t:chèque n #	<NOPPe
t:cimitero chiude alle	HM@NDe
t:client # #	aK?MIK
t:cliente # #	JNHONa
t:clos : #	DNIOCi
t:clos from {x}	GN>NEm
t:clos on {x}	?NCL]a
t:clos {x} to	KODNGd
t:close of busines	TFPF@N
t:cm # ⏎	MO=OJe
t:collect it by	:MEL]W
t:collect ¤ #	TY?KK?
t:come in on	<K?NCk
t:come off the	8HjH?B
t:come off your	]]7E?D
t:come out of	Sa;NHB
t:come out on	_>GL>I
t:come to a	<J[L>O
t:come to an	>IQJDV
t:come to its	7HcG8J
t:comme suit :	CBFNHd
t:commenc on {x}	FLmNL3
t:commencement {x} ⏎	BKaEEB
t:como muy tarde	N8OZ7K
t:confirm that the	>NKNEa
t:consegna cialde :	LKFMAd
t:contract eindigt op	MM_VG?
t:contract end date	AJaHKB
t:contract ends on	MMQ@LS
t:contract loopt tot	NOhNN9
t:contract price ¤	iE=GN<
t:contrat # #	IIIMBg
t:contrato vence el	NNbMO?
t:contratto scade il	NMaLKC
t:copia di cortesia	CNEOKe
t:corso dal {x}	JGbJHB
t:cost ¤ #	S=JZ7Q
t:could i have	gONNG;
t:council tax #	oHDNN5
t:council tax ⏎	aIKNN?
t:cover : from	LM3OOp
t:cover : {x}	LNBMLa
t:cover start :	MN<NKg
t:cover will stop	?NENO^
t:credit to your	?FINHh
t:crouch {x} mrs	KLAOMd
t:cs # date	@MFNKf
t:cs # ⏎	CMFNDf
t:cualquier entidad colaboradora	?KLKGb
t:cuenta de la	aYGJ@;
t:cuota # ¤	8>WRKd
t:current month :	AHEMMe
t:customer # #	CNLOOb
t:customer name :	NO@ONb
t:customer no .	^M>NKK
t:d # ⏎	BFELFa
t:d . pringle	KM@NNb
t:d o b	FL5MIo
t:da pagare entro	qBGJV.
t:da versare entro	DBDH?d
t:dal {x} al	N=S<AT
t:dal {x} ⏎	24b=4Q
t:dan moet uw	ANCW0[
t:dank für ihre	TI?Be<
t:das geld nicht	TGY<KM
t:das jahr #	cGFHK?
t:das wasser wird	EF>K@j
t:data di scadenza	3XbGFB
t:date : {x}	BDWE<W
t:date amount ⏎	jgFLB%
t:date de la	INHOLa
t:date description charg	DDOMNb
t:date due :	oMINC1
t:date due date	UFBJ<O
t:date expiry date	TC=JDR
t:date flat garage	cHMOH?
t:date for payment	oCFMF2
t:date limite de	aD:_I9
t:date next payment	TC=JDR
t:date of birth	IM@MIl
t:date of commencement	CN3NJq
t:date of expiry	7InIH7
t:date of issue	^D9GBW
t:date of maturity	7LZLGP
t:date of registration	@M2MLr
t:date of service	EKANKc
t:date of this	3IaBBM
t:date ref detail	CIINKe
t:date s :	9I[KCL
t:date tuition other	aMONKB
t:date without fine	aNHNGB
t:date {x} {x}	YI>LIO
t:date {x} ⏎	K5HEP[
t:date ⏎ {x}	sF]KC&
t:dated as of	JMBMLa
t:dated due amount	0LNONp
t:dated {x} .	RL=LCc
t:datum splatnosti :	YHAG@M
t:datum vystavení :	gLCJA:
t:datum {x} ⏎	YI]D<@
t:day . ⏎	SK;LOU
t:day for payment	FHAMAa
t:day new day	DJJL<m
t:day with us	9JVH7Z
t:day work :	GM5LEl
t:day {x} ⏎	5IEK0h
t:days . ⏎	UHbJG@
t:days of grace	cKGHH7
t:de # %	XL;MKZ
t:de # a	EH?NHj
t:de # h	FKFL=e
t:de # mois	DFa@CI
t:de # ¤	SV@P(P
t:de # ⏎	a>AL;L
t:de afschrijv van	@SBEHZ
t:de chf #	gA;HC?
t:de compra :	?L_NGP
t:de facturación :	DN@NKf
t:de la comunidad	aTFH?A
t:de la facture	FLFNMc
t:de la ley	FI:FAk
t:de nacht van	LLGMDa
t:de pago :	bU:GAA
t:de validité :	DKcIH=
t:de votre part	OGKaZ4
t:de week van	GLFL=h
t:de ¤ #	bP[81<
t:dear customer your	;JZNKL
t:dear tenant ⏎	sLINA.
t:decorrenza : {x}	;IeKEA
t:decorrenza {x} ⏎	<EZHAS
t:deduct from your	VlFNI1
t:del # al	4C'AZa
t:del {x} .	0;KATX
t:del {x} al	]CRC,S
t:del {x} ⏎	S5G@EZ
t:den betrag bis	JHHHBa
t:den betrag von	FgJML<
t:den eingang ihrer	HM?JMe
t:den ferien geht	GJ?HEd
t:den zeitraum vom	aKINLC
t:deposit ¤ #	l@DK@;
t:der betrag wird	2]JLJN
t:der vertrag läuft	LOoHK0
t:derrama # #	ac7MG2
t:derrama para el	jDJHG7
t:des tilleul ⏎	BKMKaD
t:des troi vallé	HLFNJa
t:des {x} et	HMJNIc
t:desde el {x}	W9UA0W
t:desde {x} ⏎	?BZ;BL
t:detail debit credit	CIINKe
t:di # euro	b<;F7I
t:di # mesi	CFP<=b
t:di # ¤	RcBEH<
t:di {x} #	>KAMi:
t:di ¤ #	PU7C<_
t:die # ¤	TdCEB>
t:die zeit vom	LOAOOb
t:die zweite halbzeit	GLFJaB
t:die übrigen termine	GLFJaB
t:direct debit .	AU>I>_
t:direct debit of	:RHMLa
t:direct debit on	4]JK>S
t:dividend of #	>MMNHb
t:do not have	6M?GAk
t:do not want	LOK^=L
t:do {x} ⏎	HLKNKa
t:dob {x} ⏎	<BNI7j
t:doit nous parvenir	II:ZNO
t:domain renewal invoice	hFNMN:
t:don't charge card	cDKMLD
t:dossier # #	INGOKa
t:down . ⏎	=MMOMb
t:dr f .	CLKOJd
t:draw is on	:KBMZR
t:du # au	FMCKHe
t:du contrat :	@CK]JN
t:du {x} .	=Z2G/g
t:du {x} au	ANNH6c
t:du {x} ⏎	<6s8E9
t:due # ⏎	>IEJ8g
t:due : #	RGBL]7
t:due : ¤	8S<K1j
t:due amount ⏎	P:DIFU
t:due by {x}	DMDOLd
t:due date :	^8'Ec7
t:due date amount	s>KLH-
t:due date flat	cHMOH?
t:due date of	7LCK?n
t:due date tuition	aMONKB
t:due date {x}	":8GU~
t:due date ⏎	xH=LC(
t:due for renewal	??[@BO
t:due in your	2FJN=q
t:due on :	gKANA?
t:due on the	kJKON7
t:due on {x}	]JIN^=
t:due to be	>M6M8n
t:due to you	0B@J;t
t:due {x} .	5E>NDo
t:due {x} :	jOOPO6
t:due {x} paid	>MOOOc
t:due {x} {x}	>IKNLc
t:due {x} ⏎	M<-H^U
t:due ¤ #	^HAJ;K
t:due ⏎ {x}	vCCKF*
t:dura hasta el	CM]E@M
t:duración . el	A9WHCQ
t:délivré le {x}	FKgKD:
t:día de pago	dJKMM;
t:dû # ¤	m:<LL5
t:e # #	bJCMIB
t:e f .	JGWL>T
t:each . ⏎	fNGLJ9
t:each on these	gGLOL;
t:each payable by	dMOOO=
t:effective date :	7JNJD_
t:effective {x} ⏎	FGiB@9
t:ein . ⏎	BHWL:]
t:ein weiter jahr	V?;VEW
t:einer frist von	<JaTD9
t:eingang ihrer kündigung	NN?JMc
t:el # y	Z@>K<U
t:el banco el	Ce?JHB
t:el contrato de	GIaJKF
t:el importe ante	YLHD>O
t:el recibo de	GHCGCa
t:el tejado sr	aHLLKA
t:el {x} .	WUDAb>
t:el {x} y	F[U<@P
t:el {x} ⏎	Q6I1WW
t:emessa il scaduta	<LKOOg
t:emessa il {x}	KJaL@B
t:en cour jusqu'au	LMdHK<
t:en cualquier entidad	?KLKGb
t:en la app	ZD7d3I
t:en la cuenta	Ua><1S
t:en la junta	<HAIaK
t:en met {x}	=:6^9l
t:en recepción o	RF@Z<S
t:en su cuenta	OTN>6T
t:en tres pago	ZSMOK:
t:en troi fois	]5JKKJ
t:en une fois	Y_EK?D
t:en vigor hasta	?JgID;
t:end of the	WG@^:O
t:end on {x}	7LeSC<
t:ending # on	[S5LGD
t:ending # ⏎	?cWLD;
t:ending in #	Da@ILI
t:ends on {x}	aB>QBN
t:ends {x} ⏎	d=HKFM
t:entidad colaboradora .	?KLKGb
t:entre el #	Z@>K<U
t:entre el {x}	CFENGk
t:entre le {x}	C?AJYT
t:entro il {x}	T2+@Ta
t:er bijna op	BBfMD=
t:er ist fällig	g8GLG@
t:er pago #	J[OOP7
t:er versement #	N?LNOU
t:erteilen . wir	EILKKa
t:erteilt . bitte	h?JJC:
t:es el {x}	YG@H^?
t:escrito hasta el	GJ8S]J
t:est valable jusqu'au	GLmIV-
t:estimat tax ⏎	mGPOM7
t:et main d'œuvre	>EnE:3
t:eur # by	jJCMFC
t:eur # ⏎	hT>F;7
t:eur ⏎ due	lKNOD9
t:euro # .	nG6CI7
t:euro # ⏎	y:-D>/
t:euro . ⏎	=IS;VT
t:exces ¤ #	8KLOOh
t:exigible le montant	gKLMN:
t:expir soon .	MOH?aK
t:expiry date :	EJeJI?
t:expiry date next	TC=JDR
t:f # ⏎	ENAOMe
t:facture du {x}	UB=ID_
t:facture f #	]H?ONO
t:facture vers le	HJJMFb
t:facture ⏎ échéance	iB8NM:
t:factuur # #	O9;KHa
t:faktura # ⏎	i?DKG9
t:faktura ⏎ datum	'JFHBz
t:fall due on	rF9K>5
t:fall to be	iNYMI3
t:fase # {x}	ELFNHe
t:fattura # #	CJINLe
t:fattura # del	RH8MGa
t:fatura tarihi :	eD6F<A
t:fecha de cargo	aNAJ>H
t:fecha de compra	:IaJ@L
t:fecha de emisión	]E;LCU
t:fecha de nacimiento	IMEMHc
t:fecha de vencimiento	RDdK?5
t:fecha límite de	S@[AFK
t:fee for the	JaCMLI
t:fee letter of	aILNLA
t:fee of #	aLEIIC
t:fee ¤ #	:ZQH>Z
t:fees ¤ #	RbGJI.
t:fell due on	NM@MK[
t:ferien geht es	GJ?HEd
t:fermé du {x}	MM;NJj
t:festgesetzt # ¤	oCJLJ0
t:fibre # {x}	DNMOJb
t:fill in the	FOIMc>
t:fin de validité	ILdLJ:
t:final balance ¤	S@GMJU
t:final date for	bICKZ8
t:fine if paid	dNJON:
t:fine of rs	gMDNE;
t:fine ¤ #	=HLLIe
t:fino al {x}	9V:BKd
t:first aid certificate	FL^L=G
t:first half ¤	W>NOLM
t:first installment ¤	eOPPO;
t:first of each	a<DNOR
t:first payment :	eENNM;
t:first payment due	L=NOMY
t:first payment on	dFOPN>
t:first ¤ #	ZW@MIB
t:fit bathroom ¤	fLOON;
t:flat # #	BM6NHo
t:flat garage total	cHMOH?
t:fois : ⏎	aGJMMC
t:follow : ⏎	pELNK2
t:for # #	fI^MG8
t:for # days	-IOJ@g
t:for # month	+;eP9Y
t:for # on	AMENaD
t:for # year	6J>IAl
t:for # ⏎	;J7J?l
t:for : callum	:K@MFn
t:for a fixed	JMkBF6
t:for a new	8L_C6W
t:for a year	>LaaA6
t:for another year	;G2d:g
t:for good on	dEKJ<G
t:for jury service	KN>MVO
t:for one year	9KhLH>
t:for payment :	eEDM@B
t:for payment by	BMNOKa
t:for the first	OJ5JXR
t:for the fridge	EMELaC
t:for the new	>H>L[X
t:for the next	:^A]=R
t:for the period	:JJJAb
t:for the price	BK4KBn
t:for the spring	SJGMf8
t:for the winter	AMAMGb
t:for the year	YABF4Y
t:for this month	QK?LIa
t:for three year	6HeFCF
t:for two year	:HqK?4
t:for you ?	DL<j9A
t:for you on	5J=LaX
t:for you to	XI6L[M
t:for you until	bL]JU)
t:for your book	YJLMi8
t:for {x} and	cIAMN?
t:for {x} to	.H6M[a
t:for ¤ #	44"aNp
t:fr # #	>@CJBm
t:fr # tn	MLcLJ?
t:fr . #	Pa.@3P
t:frai de #	5I@JEo
t:frau dr .	GKMNEa
t:frau mag .	DI<LGh
t:frau ursina caduff	MLCMMa
t:free . ⏎	HM=MaR
t:free cancellation until	BG<3aQ
t:free of charge	@FZGUH
t:fri {x} mon	HJJN6m
t:friday {x} .	9JBN@l
t:friday {x} monday	AMFMDi
t:friday {x} ⏎	hMEMMH
t:friend of the	8@[KDL
t:from # :	:@cF9O
t:from # am	8K?MHh
t:from # pm	CK>MO_
t:from # to	=I9KgB
t:from you by	aBOYX.
t:from your account	YV>JIF
t:from your bank	Bf>QEA
t:from your card	cC4GEN
t:from {x} #	JMlL87
t:from {x} .	fE@?BM
t:from {x} and	DK[J>Q
t:from {x} so	dMXMD;
t:from {x} to	JBdEBD
t:from {x} until	8HOFVP
t:from {x} ⏎	a>]BG<
t:from ¤ #	"QIC5u
t:fund ¤ #	eACLC@
t:fällig am :	F4ZH0S
t:fällig am {x}	a4DLGN
t:fällig werden :	Q]8E70
t:fälligkeiten : ⏎	ciALA(
t:für das jahr	i=EGK=
t:g # #	=I^KHJ
t:gaat in op	FY4CC_
t:galette des rois	;GBHWV
t:garage total ⏎	cHMOH?
t:geb . {x}	?AIJ<i
t:geboren {x} ⏎	JK<OLg
t:gebühr # ¤	^;HYFN
t:geht es am	GJ?HEd
t:gekündigt wird .	@DYF=P
t:geld nicht bis	bNGANB
t:geldig t m	GKK?IY
t:geldig tot en	IN@JJc
t:geldig van {x}	MNoKK3
t:gesamt # ¤	eSJKK0
t:gesamtbetrag # ¤	BFFLLa
t:gesloten op {x}	LNGMEa
t:get it to	_LCCR>
t:get one free	IN:NBh
t:gewesene folgebeitrag ist	DMLOHa
t:gezin bakker omschrijv	;LMOMg
t:go out on	ID5NAe
t:goed om te	HKBBCe
t:goes back to	=JFNFe
t:goes off on	3i9KDC
t:goes out of	GfGMM8
t:goes out on	c8.MJK
t:good up to	>CYJEQ
t:gst ¤ #	=IGOOe
t:guarantee on your	CLmNK6
t:guten tag frau	GL>KDh
t:guthaben # ¤	8BHKLi
t:guthaben von #	6JGKLk
t:gültig bis :	DJhKLF
t:gültig vom {x}	ILlJE6
t:h # #	]LeKI3
t:h # h	BMCMDj
t:h # ⏎	=K;@T^
t:h . ⏎	<KZJb:
t:ha tempo fino	fEHMGA
t:haben sie am	FNDNFb
t:haftpflichtversicherung wird der	1MMOMn
t:halbzeit . die	GLFJaB
t:half of the	[I?H2T
t:half price ⏎	@LCHJa
t:half year from	QK=MKZ
t:half year to	aHXJB@
t:half yearly charge	@DHNMh
t:half yearly in	DKNNNa
t:hanno tempo fino	/L:GFm
t:has been extend	GMcIH@
t:has been receiv	cLE]8>
t:has been renew	GKBJLa
t:has not been	lLBKD5
t:has to be	kD=ab"
t:hasta el {x}	K7@>ZY
t:hasta las #	;JmJ@;
t:hasta {x} ⏎	;@XBQK
t:hausratversicherung ⏎ beginn	IMaK9R
t:have it by	KI,UQ^
t:have not receiv	>NMNJc
t:have the money	LMCE;_
t:have the ¤	qMJJE4
t:have this by	eLGKV;
t:have to be	SL^YQ/
t:have to pay	TM>HBV
t:have your check	mNGJ84
t:hear from you	-BK_aK
t:hemo recibido su	DJHMKa
t:het bedrag van	[4LNNN
t:hire charge ¤	~DJLG"
t:hire ¤ #	XG=MCS
t:ho # #	HNcMJA
t:hogar # #	HCCMNf
t:hold it until	TG6JQX
t:hold the date	hNLON9
t:hrs . cerrado	KLEMHa
t:höhe von #	Q@GLGX
t:i # ¤	:?jFGE
t:i e .	U[ZHD5
t:ich bitte um	_MJHP?
t:id : #	GNFOLa
t:id : de	AF?N?c
t:if it is	bIMKDC
t:if it isn't	GKbA^=
t:if the money	hOEGD<
t:if we don't	BIWL_=
t:if we have	_LGI>I
t:if we haven't	XKaC?=
t:if you book	7MCG9m
t:if you can't	@NC=i;
t:if you do	DK>aET
t:if you don't	?LMk4E
t:if you have	;La>RW
t:if you haven't	=J>aKM
t:if you order	>M8F:n
t:if you sign	GNJI<a
t:if you want	ALab<<
t:if you'd like	YEQN[<
t:if you'd rather	WNGa<@
t:if ¤ #	ZB8@>U
t:ihn ab am	;bIMKC
t:ihre anfrage vom	KNFNGa
t:ihrem konto ab	>aOOOE
t:ihrem konto ein	=gBGI:
t:ihrer haftpflichtversicherung wird	1MMOMn
t:il certificato medico	GILI>]
t:il cimitero chiude	HM@NDe
t:il contratto scade	NMaLKC
t:il contratto è	LMeAH<
t:il importo ⏎	8KMOMj
t:il scaduta il	<LKOOg
t:il suo abbonamento	FEdC>G
t:il {x} .	(R3;aY
t:il {x} e	FCFI>g
t:il {x} ⏎	RHM9aE
t:im monat .	J=YITL
t:imola lugo ⏎	MLdLL=
t:importe # ¤	I_3FCN
t:importe : #	MQYF=J
t:importe fecha límite	FDaLIH
t:importo da pagare	iFMON8
t:importo ¤ #	Q^7IEG
t:importo ⏎ #	X9CH>M
t:in # payment	jCNOO9
t:in . ⏎	Y_?L:E
t:in a #	GNFOCg
t:in advance charge	DKNNNa
t:in by {x}	NH5ITQ
t:in conto il	JaKNH@
t:in de app	ELA_;N
t:in de week	GLFL=h
t:in die zweite	GLFJaB
t:in drei teilen	NF@HJY
t:in force since	MN@OMb
t:in full by	dK>IAE
t:in höhe von	Z?@JDR
t:in one go	lE?L@9
t:in our hand	XLHZ<G
t:in the book	ULBMb=
t:in the hall	HMDM6m
t:in the office	HK@VXL
t:in the post	9JBKWb
t:in the shop	aM5HIR
t:in the week	3G]K;T
t:in three instalment	@KOOPa
t:in tre parti	Q?DNEW
t:in twee delen	N:LONW
t:in twee gelijke	I^HI?M
t:in two part	T@>NIU
t:in writ by	;K2aQW
t:in your account	"B>HWr
t:in your area	JLGM>f
t:in your bank	-:9I4|
t:in your name	ALfL[8
t:in your road	CM:MaW
t:in your street	IODOIa
t:in ¤ #	JCdNL@
t:ingangsdatum {x} ⏎	C>mH@5
t:inicio : {x}	6GJK<a
t:inicio {x} ⏎	=GnIA3
t:inkomstenbelast # teruggaaf	5HMNNm
t:inscription . #	<NOPPe
t:inspection due :	CFnL*=
t:installment of ¤	dIENOC
t:installment ¤ #	e<INMJ
t:instalment # of	J@@KI[
t:instalment # ¤	b^OOO-
t:instalment : {x}	lJNOO3
t:instalment are due	eIJNF?
t:instalment of chf	dMOOO=
t:instalment of ¤	C4HMMe
t:instalment will be	/UDMGg
t:instalment ¤ #	?ZHLLZ
t:instalment ⏎ #	mAAJJ6
t:instead of {x}	YK;LG[
t:int . #	CHBMKh
t:into your account	0EELac
t:inv # ⏎	ZEBK?L
t:inv no :	CMFLEe
t:invoice # #	:MHNFl
t:invoice # due	9LMNEi
t:invoice # of	FLLOOa
t:invoice # ⏎	VC@I;P
t:invoice no .	6LEMMy
t:invoice no :	7LJMFi
t:invoice number #	pMHMM1
t:invoice number :	aNLONA
t:invoice ⏎ date	?NJNJg
t:invoice ⏎ due	~IEL>"
t:ip # server	BIKMNb
t:is book for	PB/JPZ
t:is clos on	9K9N9m
t:is due by	BaSHa)
t:is due for	:DYI>O
t:is due on	T;.K_O
t:is due to	2HgH?P
t:is enclos .	aJ=NHW
t:is fixed for	FN=N_I
t:is for one	<KdMKA
t:is free for	9M;M7o
t:is gesloten op	LLGNFc
t:is good for	ANlLF3
t:is good through	=M]OMR
t:is good until	?MbMHC
t:is held until	UJ3MJX
t:is made on	[L=NKV
t:is not a	<J<I9l
t:is now due	eLIOK?
t:is on its	?JDL<i
t:is on the	VL<NaG
t:is on {x}	BI>IBe
t:is over on	F6_IAM
t:is paid by	hL=LL>
t:is paid in	fMINL;
t:is ready .	5bHMa?
t:is to be	|E/H2.
t:is up on	%>lF6C
t:is your to	XN[ID?
t:is your until	<NlLG7
t:is ¤ #	gI'@)M
t:issu : {x}	]I>LU?
t:issu {x} ⏎	gBMG8F
t:issue date :	BMFNJf
t:issue date expiry	TC=JDR
t:issue date {x}	aJVME@
t:ist am {x}	2JY?Ma
t:ist bei uns	HMEJFa
t:ist bis zum	GNAEbJ
t:ist fällig am	m7ALB:
t:ist vom {x}	JMDNGd
t:it . ⏎	BF5I3q
t:it back by	HL@CTY
t:it by {x}	>I?KTe
t:it can be	9LiI8G
t:it ends on	FIiRC8
t:it has to	TMIE6X
t:it in the	ZK?EOF
t:it in your	/LEJ>r
t:it must be	JM8KaT
t:it no later	_L99]4
t:it off by	P<GHXW
t:it on {x}	:KaK9[
t:it out by	VL?E;Y
t:it reach us	mNHF;9
t:it runs out	ELdNM?
t:it stop on	7M[IMN
t:it to me	jNEJ7<
t:it to the	AJ9JCk
t:it to us	GM@Aj1
t:it to your	W?BNHS
t:it up by	mM7I8?
t:it was due	5LGNEk
t:it will be	4AQI:a
t:its end on	FLnLL4
t:its mot runs	NOcON=
t:jaar tot en	LLWE?T
t:je # ¤	aYHLK;
t:jeweil # ¤	T_EMI:
t:jeweil per lastschrift	>dJLJ>
t:john smith ⏎	BOEOJg
t:jury service on	LOBOCg
t:jusqu'au {x} ⏎	YBQG:S
t:k # ⏎	<IAN?l
t:kan tot en	BM3Zc2
t:keer ¤ #	cYEJJ7
t:kindly let us	]LCHP<
t:kl # ⏎	@L^LFG
t:konto ab :	>aOOOE
t:kraftfahrtversicherung {x} rechnungszeitraum	eEEJF?
t:ksh # ⏎	YE7B8X
t:kundennummer # #	BJGIGa
t:kyle renshaw born	LJ>MHg
t:können sie bis	;NS5c5
t:kündigung möglich bis	KMIaF@
t:l # #	JNDNMc
t:la cuenta de	aYGJ@;
t:la ley #	GH9FFj
t:la preghiamo di	fIFD<=
t:la prova di	@YaJF<
t:la période du	IKMOKa
t:laat het ons	DIU]H8
t:landlord gas safety	MMFMMa
t:las # :	9I^BLO
t:last date for	[EVKb,
t:last date without	bMGMFA
t:last day :	3KQF>Y
t:last day for	Z<KAPK
t:last day of	%GaA3P
t:last day to	EC4Zo3
t:last day with	<MPJ<a
t:last day work	GM5LEl
t:last service :	ALVK?S
t:last time on	YL]KE=
t:lastschrift {x} {x}	@bJLK@
t:lastschriftmandat erteilen .	EILKKa
t:later than #	KF>h>=
t:later than {x}	=ICLMg
t:laufzeit # monate	=XX[C6
t:le : {x}	.]d;8B
t:le feste .	KLGMFa
t:le montant ⏎	gKLMN:
t:le {x} #	8^cLD9
t:le {x} et	YX:GMG
t:le {x} ⏎	K1KY=Z
t:lease : {x}	JH;MDl
t:lease ends on	NNfNN;
t:lease expir on	MOaJa7
t:lease is up	>LPMIU
t:leav us on	9F?FDj
t:leav your account	kY?JJ*
t:leav your bank	dNBF[5
t:leave your account	OV@DHN
t:left : #	ENdLD9
t:left on your	S[RNH>
t:leistung zeitraum netto	CJbFBC
t:let me have	MNIIa5
t:let me know	=N>JdH
t:let us have	gI8?T-
t:let us know	:JQ[KL
t:letter of {x}	ZJ?MJN
t:lieu de #	=eCIKB
t:liever niet ?	9GWf95
t:limite de paiement	hEGHL;
t:limpieza parqu serenazgo	O_HGE=
t:line . ⏎	JMHOMa
t:llega hasta el	MNaKJ>
t:lodg with the	NF@KQX
t:look after your	DIHM?^
t:look at your	@KAN<k
t:look for it	QGEL<]
t:look forward to	RMGJa@
t:look out for	L=:I3d
t:loonstrook periode #	JO<LLf
t:loopt af op	E2fHAF
t:loopt t m	AGS7BT
t:lr # kxd	?LZL<Q
t:lugo ⏎ validità	MLdLL=
t:luis ortega ⏎	JNJOHa
t:läuft bis zum	LOhEK8
t:límite de pago	S?>EHS
t:líquido # ¤	=CJLMf
t:líquido a percibir	CFKNMa
t:m # ⏎	LCDMEa
t:m . et	<HFNMi
t:m . on	SGdI;?
t:m . ⏎	DKBVb@
t:m n .	Q@LJFY
t:m {x} ⏎	F?X@;T
t:maak het bedrag	eHGKG<
t:me have it	GOJJe6
t:me know by	=N>JdH
t:member # #	JMBMHc
t:member since {x}	HNbKIB
t:membership has been	?LPHLX
t:merci de nous	WL?YV;
t:mese . ⏎	JH:IAh
t:met {x} .	D>B[Eb
t:meter # #	KOHOMa
t:minimum payment ¤	F7KIEa
t:minut of the	IONOAd
t:mit einer frist	<JaTD9
t:mo {x} do	GLJNJc
t:mois . ⏎	D?.]Af
t:mois de décembre	FIBMBh
t:monat . wir	<GEG[]
t:money in by	aOKMED
t:monsieur ⏎ votre	JHeJH=
t:montant # ¤	F_>GFE
t:montant : #	G=?IJh
t:month . the	=KVKa7
t:month . ⏎	IA0C;p
t:month commenc {x}	AMkNM6
t:month ¤ #	kEELH:
t:monthly service fee	=HEMMh
t:more due on	jJKON8
t:mot runs out	LNkOL5
t:mr b .	<J?MEj
t:mr t .	JJKMBd
t:mrs a .	NM<NLg
t:mrs d .	_H@NNL
t:mrs p .	LJGMJc
t:ms r .	NM?ONd
t:mump röteln #	FMBMEg
t:muss bis zum	TN@^C<
t:must be in	wM@BA,
t:must be lodg	BM[J]5
t:must be paid	aK<L@I
t:must be receiv	^J=BVB
t:must be with	HG5TA]
t:must have left	8MjA4G
t:must have your	SL@]X6
t:must pay the	BNIMIb
t:must reach the	9CHaVE
t:must reach us	NG;@SX
t:must tell us	FN9UX@
t:mutuelle des troi	HLFNJa
t:muy tarde el	E=P[7M
t:más tardar el	a<6UHD
t:n # ⏎	aATG9H
t:n . #	G?SKEa
t:n . osei	ZE>JLJ
t:n º #	0:KJGo
t:nach den ferien	AH9E;l
t:nachzahlung # ¤	h6<GCP
t:nata il {x}	KJ=N8p
t:nato il {x}	JL>M=j
t:need it by	kMBF8?
t:need to be	AJgC[,
t:need to know	FMa^>A
t:need to pay	NJ>IEZ
t:net # days	eKGLI<
t:net # ⏎	lCSJ;6
t:net pay #	-<_MGh
t:netto # ⏎	6;JJDk
t:netto ¤ #	<=BLMg
t:netto ⏎ #	CJbFBC
t:new balance ¤	pMOKJ1
t:new day ⏎	GLKM=i
t:new york ny	gDNOL;
t:next bill date	YFcKG6
t:next check up	9E;KaL
t:next inspection due	<CiDC3
t:next meter read	DHIN:c
t:next payment due	QY:IBN
t:next scan is	4GELT[
t:next schedul read	;@@FBk
t:next statement will	KGKOKa
t:nicht . ⏎	FL=JWU
t:nicht bis zum	TN@^I>
t:nicht tun .	@c<Y@A
t:night from ¤	EKKNId
t:no # #	<LIMAl
t:no . #	KDgCEK
t:no . :	<MGMKi
t:no : #	6K:K>{
t:no cs #	BNJNMa
t:no earlier than	:MaA4Z
t:no hard feeling	9J=jW8
t:no later than	aACaS@
t:no longer be	?LSMGR
t:noch bis zum	BHa@3U
t:noch bis {x}	DK>K?l
t:non oltre il	SDGX;Q
t:noon on {x}	UNCY<W
t:normally ¤ #	FOGNKb
t:nos rappel des	KMKNIa
t:not a bill	FJ@MCe
t:not for you	HL;p3?
t:not have to	6M?GAk
t:not later than	PER9XJ
t:not paid by	UL?LJQ
t:not receiv it	>NMNJc
t:nota di credito	GLMOMa
t:noth to pay	4FEM@o
t:notice . ⏎	Qa9I5P
t:notice date :	JMHIKa
t:nous au plus	8L3eNG
t:nous avant le	8K5]U9
t:nous avon bien	CIHJAf
t:nous faire parvenir	aKKIFD
t:nous vous remercion	ZMECa:
t:now due on	aLJOLD
t:now ¤ #	OC[Ga6
t:nr . #	(=ZEMZ
t:number # #	cHOHEA
t:number # ⏎	aFVK<H
t:number . ⏎	;NDNLj
t:number ending #	@LLOIc
t:nur # ¤	AH7GCj
t:nur noch bis	?K_?9R
t:nur vom {x}	MOENLa
t:nº # #	=BGNMh
t:né le {x}	<KSLDZ
t:née le {x}	?FPJDZ
t:o # #	ZL:K@T
t:o . box	HL=JIe
t:o b .	FL5MIo
t:o por transferencia	aH@EGT
t:of # %	TJRJ;Q
t:of # :	[I:MBQ
t:of # is	VL9MIT
t:of # minut	9I>MDm
t:of # month	GMfLL>
t:of # on	9b:MMO
t:of # was	FDIONd
t:of # will	SF:MDa
t:of # ¤	X;CNNN
t:of # ⏎	r@FC0>
t:of birth :	JNBNIf
t:of chf #	dMOOO=
t:of each month	=a=LGT
t:of eur #	dNMMG@
t:of expiry :	LNhNN:
t:of expiry date	HKiLA7
t:of r #	]Y>KAB
t:of rs #	MDOK?[
t:of rs .	SV;I]C
t:of s ¤	BMKONa
t:of the month	cBDDBI
t:of the old	JNaN=G
t:of the season	=MCRB_
t:of your account	OhAKJ3
t:of {x} and	VL<NJW
t:of {x} to	[LaON:
t:of ¤ #	UTIH?T
t:off if paid	=KKLLd
t:off on {x}	>FAK=n
t:off when you	JNBOOb
t:off your card	KX5D>Y
t:offic are clos	CNFNJc
t:office by friday	eNH?2Y
t:office of the	<L>K;o
t:ohne abzug bis	aMKJJB
t:om te weten	HKFACd
t:omschrijv vervaldatum voldaan	;LMOMg
t:on : {x}	GJ<I'l
t:on account for	hLMNI=
t:on file :	=EFMLb
t:on its way	5aCL<a
t:on or about	@IBM?j
t:on or after	(WAE?p
t:on or before	]=N[I@
t:on or just	SN>HFR
t:on our account	bLMNM?
t:on the #	O_@HQG
t:on the back	^B@J>J
t:on the day	SGBL>X
t:on the first	q8<JB8
t:on the last	1RMJFb
t:on the register	8M[MXK
t:on the van	OM@LZM
t:on these date	gGLOL;
t:on your account	>:gJ@G
t:on your bill	U[DOM?
t:on your card	63_H:b
t:on {x} .	I8QOWS
t:on {x} :	GHTL@Y
t:on {x} ;	K=3?W^
t:on {x} and	PTUH+U
t:on {x} at	@FXGOV
t:on {x} for	PK7_:V
t:on {x} or	BKGJMb
t:on {x} so	]I]J3?
t:on {x} to	EBoNG5
t:on {x} with	7IaLCF
t:on {x} {x}	RV9L>X
t:on {x} ⏎	DZa9U?
t:on ⏎ #	,>MKBn
t:one line .	JMHOMa
t:op onze reken	^F<E?S
t:op uw reken	?C_MEI
t:op {x} .	U8,;hK
t:op {x} en	IXNST@
t:op {x} {x}	YBAM<[
t:op {x} ⏎	[BG9XJ
t:open balance #	:KJMEl
t:open balance ¤	6HKOOj
t:open {x} ⏎	[HWER@
t:open ¤ #	aGEJAD
t:opzeggen kan tot	HJ5g4J
t:or after {x}	GOZL;^
t:or before {x}	PB1=4d
t:or just after	SN>HFR
t:order # #	HKHOGa
t:ore # del	;CiBCB
t:ore # ⏎	:EJD0k
t:other amount due	aMONKB
t:other ¤ #	h@JNH>
t:our account by	hKEED=
t:our hand by	QMJZ>M
t:our letter of	IOGNNa
t:our record show	SMdLZ7
t:our ref :	CLGNLa
t:our ¤ #	S>=MNV
t:out . ⏎	CK?LSa
t:out of date	FLoNI1
t:out of service	MO>OLc
t:out of the	2IIDn6
t:out of use	9E3HBq
t:out of your	Og5HG?
t:out paid in	BDOPOa
t:overzicht gezin bakker	;LMOMg
t:owe you ¤	4KHMIn
t:owe ¤ #	dBFGEC
t:owe ⏎ service	@LXMEN
t:owing ¤ #	X9HH]*
t:p . a	>E]DEL
t:p m .	PB9cY?
t:p o .	HL=JIe
t:p s .	BFHL?b
t:pagabile fino al	kJ:BB5
t:pagar # ¤	Sa?DG7
t:pagar ante del	WHDK8a
t:pagar entre el	_GEM@I
t:pagar ¤ #	W_9JH6
t:pagare entro il	bKMMGC
t:pagare entro ⏎	iFMON8
t:page # of	RD"H<e
t:pago # ¤	J[OOP7
t:pago de ¤	d=KOJE
t:paid . ⏎	cL:KY;
t:paid by :	_NJNN=
t:paid by card	:>FJCl
t:paid by the	/NFNJq
t:paid by {x}	]GVH?F
t:paid for by	LNEM=[
t:paid in balance	BDOPOa
t:paid in full	DIhJBA
t:paid into your	<IJNMg
t:paid no later	hNKJJ?
t:paid on or	cNHIKD
t:paid out paid	BDOPOa
t:paid to you	0K8KEw
t:paid up to	>NlHH4
t:paid with thank	@NKOLc
t:paid ¤ #	%?RH9u
t:paid ⏎ #	M?DLHW
t:paid ⏎ balance	uNOPN+
t:par carte le	AH8I=i
t:par mois .	B<3Q:o
t:para el ascensor	dINKK=
t:para el tejado	aHLLKA
t:parcela : r	aHNOPD
t:parent portal .	cDKMLD
t:parqu serenazgo total	O_HGE=
t:part and labour	<KXIFM
t:part due date	cHMOH?
t:part eur #	dLDNII
t:part {x} ⏎	V@;GBS
t:parvenir pour le	YGIL8W
t:pass on to	@NGOCh
t:pax s ⏎	JOLOHa
t:pay # ⏎	/<_NGf
t:pay : ¤	rAOOG1
t:pay as follow	nFMNL4
t:pay at the	jOMMD9
t:pay by :	iEFM_4
t:pay by {x}	AIIKbM
t:pay it by	fI[NK9
t:pay no later	kKKDI8
t:pay on or	eHHMNB
t:pay period :	GNGONa
t:pay period {x}	9J>MJp
t:pay the first	RaNOM9
t:pay this amount	hHBLD=
t:pay this by	cNMNO>
t:pay within #	@IcMHZ
t:pay your premium	[MeOJ5
t:pay ¤ #	aF>H=L
t:payable au plus	oMJFI5
t:payable by you	sJKNB-
t:payable by {x}	;IaND^
t:payable in two	eJLNK<
t:payable to you	.JBMDr
t:payable ¤ #	]9DMBS
t:payer # ¤	[O<HFK
t:payer pour le	U?DIXL
t:payment . ⏎	bGEMLE
t:payment : {x}	@HGOEd
t:payment : ¤	m?OON6
t:payment date :	4IMNNm
t:payment due :	F4@KA_
t:payment due date	O2DKBX
t:payment due {x}	t?HKE3
t:payment due ¤	oKPPO2
t:payment is due	LbGNG4
t:payment must reach	AIG52h
t:payment of #	aGLNIB
t:payment of ¤	>XAFEa
t:payment on account	q9KLE7
t:payment on {x}	KCDMCa
t:payment to you	/CFKEs
t:payment will be	6]CMB]
t:payment ¤ #	Fe>F;N
t:penalty charge notice	LLIKKa
t:penalty of ¤	hLHMK?
t:penalty ¤ #	mIJMF7
t:pendiente # ¤	gAGIC?
t:per lastschrift {x}	?cJLK?
t:per maand .	?RWTIN
t:period : {x}	?IaG?M
t:period from {x}	LNiNM7
t:period {x} to	T@_FGD
t:period {x} {x}	Y@9LKV
t:periodo de facturación	DN@NKf
t:periodo facturado :	=MKNNd
t:periodo in corso	G?TOER
t:periodo voluntario :	aF9HGH
t:periodo {x} al	FJCNMe
t:pièc et main	>EnE:3
t:plan ¤ #	Fa?[BC
t:plazo de pago	gHDL^4
t:plazo hasta el	mJ@HA3
t:please bring the	ZMJMa3
t:please disregard the	@NNOJa
t:please ignore the	8MFMAj
t:please let us	nNFQ:A
t:please pay :	gJONO>
t:please pay as	nFMNL4
t:please pay by	dEKJV<
t:please pay the	h]MNH.
t:please pay within	7KgOMa
t:please pay your	bJbOG5
t:please send us	eLNJHC
t:plot # b	?L8LFn
t:plus tard .	KIDMFb
t:plus tard le	R@HUNP
t:pm on {x}	<J=Y=b
t:policy effective date	EN3LLo
t:policy expiry date	KNaOOA
t:policy hp #	JK;LMb
t:policy no .	:KFMLg
t:policy period :	LLaHIB
t:policy period {x}	XMtKL*
t:policy start date	HOaNGC
t:policy will be	WI>FK_
t:por # ¤	;I:hAJ
t:por su banco	aM>C>I
t:por ¤ #	>[JMKN
t:portal . we	cDKMLD
t:pos leistung zeitraum	CJbFBC
t:post detail amount	ILLOHa
t:post to you	AKZK9W
t:pour le {x}	Y@=D_?
t:pour un an	DR^N>J
t:precio garantizado hasta	DLTC>U
t:premie ¤ #	>FV_HK
t:premium of ¤	a:GNNL
t:premium ¤ #	SaZDA6
t:prend fin le	?EfHBB
t:present cover runs	LNdOO;
t:prestation période montant	CJNONa
t:previou balance ¤	7DNMJk
t:price of #	CLCKCa
t:price of one	EM?MDc
t:price ¤ #	g@aYJ,
t:prima . ⏎	LK>KCg
t:prima rata #	I8HKLa
t:prise d'effet :	?IcLAC
t:prochaine facture vers	HJJMFb
t:promoción válida del	KM@NMa
t:property tax ⏎	uMKMJ,
t:prossima consegna cialde	LKFMAd
t:prot . #	GMEOLe
t:période : du	GX@NKU
t:période du {x}	IK>OKj
t:période montant ⏎	CJNONa
t:póliza hogar #	EC8MNm
t:quarterly tax ⏎	mJNNI3
t:que vous avez	@E=F<j
t:quota ¤ #	9?YJIc
t:r # #	kD@C1D
t:r # ⏎	OL;E7_
t:r . adeyemi	5lHII6
t:r . ⏎	2L=NEw
t:r l .	BKGNKe
t:r ¤ #	aHNOPD
t:rata # euro	G<JLJ^
t:rata entro il	bJKKBB
t:rata fr .	OaEMH2
t:rata scadenza importo	^9DH=F
t:rata scaduta il	>FHNHg
t:rata ¤ #	cMNIH?
t:rate # ¤	hILLN;
t:rate of #	;KMNH]
t:rate on your	6JcNKD
t:rate ¤ #	;<LJIi
t:reach the secretary	@F>Ub?
t:reach us .	hKAIE;
t:reach us no	aNG@X:
t:reach us on	;J@HCn
t:reach you by	-H4A8x
t:read date ⏎	BGDHHc
t:receipt no .	HOJOMa
t:receipt no :	INHOHd
t:receiv it by	>NMNJc
t:receiv your payment	?LPPPb
t:recepción o por	RF@Z<S
t:rechnung # #	7A<KFp
t:rechnung # vom	;GHNJf
t:rechnung nr .	ZJ:LHN
t:rechnung vom {x}	N<;JB^
t:rechnung ⏎ fällig	r84KB1
t:rechnungsdatum {x} ⏎	Na:E;O
t:rechnungszeitraum : {x}	S><G=X
t:recibo de #	N;HJKa
t:record show that	INaNIC
t:ref detail debit	CIINKe
t:refund ¤ #	EDGG<b
t:registrato il {x}	CIfLC>
t:relevé arthur zélie	GMDMKc
t:remain balance ¤	fNOPO<
t:remain ¤ #	WG^M@2
t:remind you that	QMdKG:
t:renew automatically on	F>W@KW
t:renew for a	DODbEH
t:renew on {x}	LJ:eS4
t:renewal date :	BCaDJB
t:renewal invoice ⏎	hFNMN:
t:rent for the	eE9J9E
t:rent this plot	GNDNLc
t:rent ¤ #	bAAHDC
t:result will be	HJCOIg
t:return the slip	XN]BJ?
t:return this slip	LK8^U6
t:return to you	;IDM;j
t:rm # ⏎	RJ9LCc
t:roll over for	@KCLMd
t:room # ⏎	CG<LZO
t:rs # .	]HFL?G
t:rs # is	fMHNI9
t:rs # ⏎	]B6G2Q
t:rs . #	hI%DU=
t:runs from {x}	aE:HOT
t:runs out on	MFhBL?
t:runs {x} to	[J8NLa
t:régler avant le	aF;C8N
t:régler pour le	UFLKZ<
t:résiliation avant le	EK@bG=
t:röteln # :	FMBMEg
t:s # #	=M<LJi
t:s # ⏎	aQ485N
t:s : {x}	AKnMH1
t:s a .	<BRLD^
t:s ¤ #	Y5LGVJ
t:s ⏎ #	fa?B9)
t:s ⏎ date	HNIKBe
t:said no .	fFPKD8
t:saldo ¤ #	dCAEIB
t:samen ¤ #	e:;DFJ
t:sauf si vous	HMBaHG
t:sc # ⏎	>LQMJU
t:scadenza importo ⏎	]3CG;G
t:scadenza {x} ⏎	Q64HUa
t:scaduta il importo	5JJOLn
t:scan is on	4GELT[
t:schedul read date	=FBHHg
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	LM3OOp
t:school fees ⏎	bGOOO@
t:school office by	cNJJEB
t:schrijven dit bedrag	TUNNO=
t:se acaba el	_CYJD5
t:se ha renovado	bKA8a9
t:se renouvelle le	IJaFK?
t:se termine le	=>j?=G
t:second half ¤	JHIN_=
t:second payment of	aNOON@
t:second payment on	aEMNKC
t:seconda rata #	I?ILK]
t:see it by	OICJ9^
t:see the one	JMHOMa
t:see you on	3K@M7q
t:sehr geehrte frau	<XRB8R
t:sehr geehrter herr	@HXATP
t:seit # .	?LQD:b
t:seit {x} ⏎	BGaEAH
t:send it back	6KbD=S
t:send us a	:M<[d8
t:sent to your	BMENAg
t:sepa lastschriftmandat erteilen	EILKKa
t:sera prélevée le	IfJNM8
t:serenazgo total s	O_HGE=
t:server # #	BIKMNb
t:service charge for	gIAMH=
t:service charge ⏎	DKNNNa
t:service date :	;KaD=L
t:service date s	6H_JBI
t:service from {x}	JN9OLl
t:service period :	LO8MKj
t:service ⏎ done	LNHOMa
t:shall be credit	>FGNHg
t:shall commence on	DM:HKj
t:share ¤ #	aJHNJB
t:should arrive by	RGCK;Y
t:should be in	MLHK2_
t:should be with	LM=ISW
t:si vous le	@I?PAa
t:sich um #	DK<bHE
t:sie # ¤	pT<AE2
t:sie bis zum	CE?WYM
t:sie bitte bis	:LUaMF
t:sie haben bis	aK?@>X
t:sie haben zu	h:HLH=
t:sie so aus	BHLMNb
t:sie spätesten am	MG=?QY
t:sie uns bis	CL6Lf5
t:sie uns den	JMGBc>
t:sign on {x}	VJ@HGV
t:sign up by	@K>D4k
t:since {x} .	JJaJ]8
t:since {x} ⏎	>LGKBb
t:slip with ¤	iMHM9B
t:small busines check	CLMOOa
t:so aus :	BHLMNb
t:so that it	dKEIS<
t:so ¤ #	f@FKEC
t:socio # ⏎	5<;BJu
t:solde # ¤	eD?GJD
t:somme avant le	aLGJHB
t:son terme le	HJeKI=
t:sort it by	gNIKB;
t:spend ¤ #	:JAM@n
t:spätesten am {x}	<I>MS[
t:sr . almansa	aHLLKA
t:st half paid	DBIMFg
t:st half ¤	Q_KMK,
t:start : {x}	8^GBCW
t:start again on	Y=GM6S
t:start on {x}	=J_MMG
t:start {x} ⏎	=@YD@U
t:statement date :	EK@MIh
t:statement date due	[HCJ=I
t:statement of account	BK<MIj
t:statement period {x}	IN>MNe
t:statement will be	DF?NIk
t:statement ⏎ this	HN@OMe
t:statu ⏎ #	a=GIHC
t:stellplatz vertrag geschlossen	KMgIE6
t:steuernummer # #	ANENMf
t:stop at midnight	<MNKMX
t:su cuenta el	aCHFCM
t:subscription renew on	8f=]H7
t:suit : ⏎	CBFNHd
t:sum ¤ #	ECDMJb
t:summe # ¤	uBJKL+
t:summon to appear	DODN=g
t:supply and fit	fLOON;
t:sur votre compte	GQ>>TW
t:switch off on	@CXFJQ
t:számla kelte :	n=.A/6
t:séanc : #	bFANMD
t:séjour du {x}	NNCONa
t:t # ⏎	1BFIcO
t:t m {x}	><LX5Z
t:take place on	3H?NAu
t:take ¤ #	?k8FH@
t:taken from your	Ie@MJF
t:taken off your	^[GGV<
t:tard . ⏎	KIDMFb
t:tard le {x}	aG;>;f
t:tardar el {x}	PJB[?V
t:targa fr #	LKbKH@
t:tax invoice ⏎	'MGMA~
t:tax year to	GN6OKl
t:tax ¤ #	@FKMKc
t:tax ⏎ #	oHMNJ2
t:tax ⏎ first	aKNON:
t:tax ⏎ if	rNKMJ/
t:tax ⏎ payment	mGPOM7
t:tb # #	CIINNa
t:te betalen op	oGKKO1
t:te betalen ¤	eTGJL2
t:te storten voor	cG@L;I
t:teilen sie uns	@NRHZ?
t:tejado sr .	aHLLKA
t:tell the office	9KFT<d
t:tell us before	JNFJaB
t:tell us by	:I:jH:
t:tempo fino a	aG8B?W
t:tempo fino al	^D>GBP
t:ten laatste op	H9M[WC
t:ten work days	5N=KMm
t:term # :	@NBOJh
t:term # month	>IeGK@
t:term # {x}	BM3NJo
t:term : #	f@PG8C
t:term : due	sF<M88
t:term : ¤	tMNOM-
t:term are #	fMGOL9
t:term begin :	FL5LGl
t:term begin on	BMHN?d
t:term date {x}	DO?MKf
t:term of this	ELBNNc
t:term {x} to	?MVLCP
t:term ¤ #	aBJK3M
t:termijnen van ¤	GfFLG:
t:termine di pagamento	aE<H?K
t:termine ⏎ elterncafé	FKHLbB
t:teruggaaf aan m	5HMNNm
t:than {x} .	>KDMMe
t:thank for choos	jEBON9
t:thank for the	?NMNLe
t:thank for your	=LEN^T
t:thank you !	CIJN@f
t:thank you .	VL9LPT
t:thank you for	KE@IRY
t:thank you ⏎	NHDF;Y
t:that is by	QJ3DcB
t:that was due	[N@OJN
t:that we have	WNGJZ4
t:that ¤ #	hEFJC@
t:the # st	kF@MJ9
t:the # th	V]3G5M
t:the agreement is	AN>MKj
t:the agreement you	MI@NMa
t:the amount due	fOGON;
t:the annual meet	BMMN:h
t:the balance of	dHGNLE
t:the bank holiday	OG=LE]
t:the book for	=NIOi<
t:the camp cost	aOPPP@
t:the card ending	1o>HJ7
t:the card on	4X=KKX
t:the card you	9H1K@p
t:the close of	hKRJ>;
t:the co op	TLCM>T
t:the date of	[K_LG<
t:the day before	f[>K;8
t:the desk by	BHaYDH
t:the direct debit	6YDGGW
t:the due date	CLCK?e
t:the end of	WCTa6A
t:the first of	pR<KF6
t:the first on	GaLLCO
t:the first ¤	eYDMJ0
t:the form by	aNGEEJ
t:the full amount	iNHLI:
t:the gate on	?KQMAa
t:the keys on	CHdK8D
t:the last #	FL@KC_
t:the last day	1JaEZA
t:the last on	^M?MFD
t:the last time	YL]KE=
t:the lease term	8JaGIL
t:the lift is	FODONa
t:the lot .	[NJM<V
t:the money by	ULCE:V
t:the new amount	97KNMl
t:the new rate	<_EOKJ
t:the next one	MY?MAQ
t:the next ¤	YaBLK3
t:the night of	]I=G:O
t:the office clos	hL@K?=
t:the one line	JMHOMa
t:the other ¤	i@JNI=
t:the payment of	+bENA]
t:the period :	FN=NLh
t:the price of	=H,JBv
t:the remain ¤	hKNOA=
t:the reminder dated	<MNOJd
t:the road is	RL:MJe
t:the salt road	F@>J^K
t:the school office	hNGID;
t:the season on	=LQBEX
t:the secretary by	;F=Te<
t:the term of	>LaMKE
t:the treasurer by	jNAK=8
t:the week of	.G]K=W
t:the year #	jJENJ9
t:the year ended	GNCNMa
t:the year ending	4GXKCS
t:the year to	VK8J>d
t:the ¤ #	NC.A=f
t:then ¤ #	Z;HMJU
t:there is no	PIJJ;]
t:there is noth	?G?ODk
t:there will be	@KCM=k
t:these date :	gGLOL;
t:this contract ends	ONjHO9
t:this is not	CJBEPa
t:this lease agreement	MNCNLa
t:this plot since	GNDNLc
t:this visa expir	MLfON8
t:this will be	@aXNLB
t:this year .	hB8ICH
t:this year's cover	aI5EHc
t:three installment of	iMNOO7
t:three part :	>EENMe
t:three year .	7HXGGW
t:three year and	EIaLIC
t:thu # #	IOHN?c
t:ticket for the	RL]J8L
t:tien hasta el	?Ka_@1
t:tiene hasta el	_I8];I
t:time . ⏎	XJSG2^
t:time up to	]MARS=
t:tip : de	MLDMIa
t:tn ⏎ valido	MLcLJ?
t:to # %	BI7NDo
t:to # :	:BmK6@
t:to # am	@M>NAn
t:to # clos	;NHM_M
t:to # pm	?N^IWE
t:to # ⏎	4;8FiC
t:to an end	6GZHAO
t:to be clear	hMJMF8
t:to be given	cK=Ha0
t:to be hand	LICFaF
t:to be here	cOFNC>
t:to be in	dK<YD<
t:to be lodg	VI>JVD
t:to be on	cNBMV;
t:to be paid	lG<E<?
t:to be settl	wJ9K:*
t:to be with	TK7Z[6
t:to do :	Ha?NJL
t:to end on	9JVHGR
t:to have effect	DMeLCA
t:to have it	oLJJ?/
t:to hold the	fNIOM<
t:to its end	HMnNM0
t:to keep the	WLWI?P
t:to keep your	b?PY6G
t:to make your	CJAMFf
t:to me by	WI?UAP
t:to pay .	gEHN>A
t:to pay :	z<@MA,
t:to pay by	<cGG@S
t:to pay in	[]JMK7
t:to pay it	V<ELA[
t:to pay the	FI=I=a
t:to pay you	(MFNHy
t:to pay ¤	pP=G:5
t:to reach the	bNBJT;
t:to reach us	dI>:]/
t:to reach you	<JBN>k
t:to renew .	FLaLIE
t:to tell you	MOUN?]
t:to the card	0a/J?g
t:to the end	BKDIFa
t:to the public	AN>NCg
t:to us by	aH0V]/
t:to you .	<KIMEf
t:to you :	"<CI?~
t:to you by	-K=J5|
t:to you on	@DTD2g
t:to you up	?N]LIK
t:to you ¤	8FJMLi
t:to your account	/R>LEl
t:to your bank	J:SL9a
t:to your card	@LMa9V
t:to your saving	=aFNKJ
t:to your visa	VT:LDO
t:to {x} :	hK@LI:
t:to {x} ¤	cILM@D
t:to {x} ⏎	Y6/C&h
t:to ¤ #	8YTCaP
t:top it up	hD?MF<
t:tot # uur	KKZK_;
t:tot en met	P7]YFC
t:tot {x} .	?WUJEO
t:tot {x} ⏎	a>@P@R
t:totaal ¤ #	Y94CGV
t:total # #	H44B_U
t:total # ¤	aQ&=7H
t:total # ⏎	cDELCI
t:total : #	e_DH?2
t:total : ¤	HcHI7>
t:total a pagar	bK;MH5
t:total amount due	?9JLHf
t:total chf #	NgEHH4
t:total due monday	f?LNH?
t:total s ⏎	O_HGE=
t:total to pay	xENON,
t:total ¤ #	La.C1U
t:total ⏎ #	cHMOH?
t:totale # ¤	TV0C]@
t:totale ¤ #	JT9B@Y
t:tran . post	ILLOHa
t:tratta imola lugo	MLdLL=
t:tre mesi prima	HGj==:
t:trip date :	BLeMG?
t:troi fois .	K7MLM[
t:ttc # ¤	YK2ECT
t:tuition other amount	aMONKB
t:twee gelijke termijnen	OdDI=?
t:twelve # month	<IaLKI
t:two halv :	uEKMI,
t:two month before	GMd=CD
t:two year .	?InLH2
t:u dat niet	EHLg5S
t:u dit bedrag	aJMKY>
t:u ¤ #	f;BJ^=
t:uhr . ⏎	<LUFZJ
t:uiterlijk {x} ⏎	YH?I[E
t:um # monate	CX2hA?
t:um überweisung bis	aJIKVB
t:und zwar bis	OHNY9M
t:under # s	VF@I@X
t:unit # ⏎	H[9LFX
t:unles it is	RJ:dC9
t:unles we hear	4I<gT:
t:unles we receive	OH@RZK
t:unles you tell	BLDf;G
t:unles ¤ #	gM?LI@
t:uns eingegangen .	DM?NGf
t:unsere mahnung vom	IL<JId
t:until {x} .	6XHDL^
t:until {x} and	GN=^ZD
t:up by {x}	;LCM;m
t:up on {x}	;KOMHa
t:up to #	<Lf@=H
t:up to date	]NUJC>
t:up to {x}	^B-J;a
t:up to ¤	5AKM]Y
t:ursina caduff geb	MLCMMa
t:us by {x}	.GZ:,n
t:us have the	dOKMIB
t:us have this	eLJJ;A
t:us no later	^M;QT?
t:us on or	PN_HB7
t:us to look	?NHKbB
t:us ¤ #	b;DKIE
t:usd ¤ #	DIKMNa
t:uw aanvullende verzeker	>>T:BY
t:uw rijbewij is	OOhNL7
t:v # #	DM?K>f
t:v . ⏎	HMBNDg
t:valable du {x}	LMfNL;
t:vale fino al	CFeE7E
t:valid from {x}	KJeK?@
t:valid up to	HNrJK2
t:valida fino al	]LZJA8
t:validity : {x}	KMkMH4
t:valido fino al	<K^GFK
t:value ¤ #	7DeJa;
t:van # tot	HJYJ]?
t:van {x} tot	QF7SHa
t:van {x} ⏎	ILgD:=
t:van ¤ #	PMEM9W
t:vehicle tax for	=KZKLL
t:vence el {x}	WJHNa;
t:vence {x} ⏎	AJ?DCg
t:verlengd . opzeggen	MO:aAI
t:verlängert sich um	BK9dGC
t:versare entro il	GBCG=b
t:versement # ¤	O?KKNT
t:versement ⏎ #	T9CLMN
t:vertrag geschlossen bis	KMgIE6
t:vertrag läuft bis	LNDGLa
t:vertragskonto # #	KMGNMa
t:vervaldatum voldaan ⏎	;LMOMg
t:verwachten wij op	d@KNF>
t:vigor hasta el	:GdF;I
t:visa b a	HIEMIa
t:visa expir on	MLfON8
t:visa ⏎ this	MLfON8
t:vom {x} bis	QBPB1^
t:vom {x} ⏎	X23A-]
t:von # eur	S1DJFe
t:von # euro	QZ>@DP
t:von # ¤	V22N<d
t:von ihrem konto	T[AGI5
t:voor het eerst	<f?GCF
t:voor {x} ⏎	H@8L;k
t:voor ¤ #	-BN[>a
t:votre abonnement est	B@a:FR
t:votre abonnement se	DJaVE?
t:votre carte de	JFdMHI
t:voucher due amount	yDLNM'
t:vous avez jusqu'au	[I7Ka/
t:vous remercion de	[LDC[:
t:válido hasta el	CMGEEa
t:w e f	JGWL>T
t:want to renew	QLcT?;
t:want to stop	@L[X8Z
t:was cancell on	NO:LNh
t:was paid in	BNKONb
t:was servic on	=KkN?5
t:was taken on	GDIOLa
t:was ¤ #	>^9JEX
t:water will be	HL>OMd
t:water ¤ #	FBKMKb
t:we are clos	:L_KCL
t:we ask for	gGDL7D
t:we can hold	fK:G7O
t:we close on	OL?_R=
t:we don't charge	cDKMLD
t:we got your	:JINGf
t:we have it	FK6A]^
t:we have not	>NMNJc
t:we have written	FOINLa
t:we have your	jKJI=F
t:we hear from	,E-gQP
t:we hebben uw	CHMC>]
t:we hope to	ZKHK:P
t:we look at	HNDOGc
t:we must have	OI,jM0
t:we must receive	aNJSI?
t:we need it	_LHZ9:
t:we need the	^ME[N5
t:we need to	SIOVP=
t:we need your	FI7Nm5
t:we owe you	2GFNKo
t:we receiv your	9KNOMj
t:we set off	UDHH@W
t:we tried to	BINOOa
t:we will collect	KkDLI3
t:we will pay	4JMMNl
t:we wrote on	BKKNNc
t:we'd be grateful	gMLME:
t:we'd like to	@MDLTT
t:we'll take ¤	Hg>LM6
t:we'll try again	TEHK>T
t:we're chang our	AL@MJe
t:week . the	?GKOKd
t:week . ⏎	XI@K<R
t:week of {x}	HNaOCE
t:wenn sie nicht	EIo8A:
t:what is left	dZ<MG4
t:when you spend	JNBOOb
t:which must be	dMHOH<
t:which was due	FNDNMb
t:which would have	@NONLa
t:will be added	SX9MDS
t:will be at	5I[LXR
t:will be cancell	SJcEH<
t:will be charg	"uDQ=6
t:will be clos	=GSMBZ
t:will be collect	>a@M?Q
t:will be credit	;DAOMj
t:will be debit	aL4JBO
t:will be hand	5I?NHn
t:will be held	<LIN_J
t:will be in	.BZG3g
t:will be made	5IKOMk
t:will be mail	>L9D[Q
t:will be off	@INK@a
t:will be on	-8CJZZ
t:will be out	EKDOIb
t:will be paid	AA;MIi
t:will be post	AM=NCf
t:will be put	i?@LE<
t:will be ready	@H>NaP
t:will be releas	@I@MBh
t:will be renew	HH2HJp
t:will be sent	TEFM@X
t:will be shut	<K7MEp
t:will be taken	_d4KB<
t:will be with	DLJNJa
t:will bring it	>LIM<i
t:will collect ¤	aUFNM;
t:will expire on	5C:KfS
t:will leave your	Ad>HIH
t:will no longer	9IcJCF
t:will pay you	7KMOOj
t:will reach you	<M<KJi
t:will renew automatically	G?X@KU
t:will show on	:KFNDk
t:will stop at	?NENO^
t:wind up on	>J[KCL
t:winter storage ashore	GLGOIa
t:wir bitten um	KG@=^L
t:wir buchen den	]PNNO=
t:wir buchen ihn	3hHLK@
t:wir ihnen :	HJ?H>g
t:wir würden dann	EILKKa
t:wir zahlen sie	BHLMNb
t:wird der beitrag	aKINLC
t:wit ⏎ uw	LI@KIc
t:with effect from	8CYDDR
t:with me by	jOFLA:
t:with the employer	MN@OKc
t:with us by	]GaZ2"
t:with us on	TMfM@<
t:with you by	,I.F=}
t:with you on	>M<MaJ
t:with ¤ #	Y=LJ0[
t:within # days	]AIF[@
t:word ⏎ due	,J?Jt1
t:world book day	BK<MYU
t:worth ¤ #	?D]NJO
t:would have been	;MLNJg
t:write to us	CMBaQ@
t:würden dann zu	EILKKa
t:x # #	GHIMHa
t:x # ⏎	a@GGJD
t:x ¤ #	;c]HED
t:xxx xx ⏎	MMHOHb
t:y el {x}	0AWKVV
t:year # n	ZE>JLJ
t:year # ⏎	ZDC@f:
t:year . it	?KgOH:
t:year . the	9?aJ>X
t:year . your	=HUZAO
t:year . ⏎	+M9E7z
t:year unles you	DC@eDD
t:year {x} to	4L0LIz
t:yearly in advance	DKNNNa
t:york ny #	gDNOL;
t:you . ⏎	LE7EIa
t:you any more	LOSe=@
t:you are requir	XJcE@;
t:you asked on	DK:LCh
t:you at the	,IUL[Z
t:you book by	4NBHRb
t:you by {x}	7D1OdM
t:you can still	ELQN8X
t:you chose to	?LENKe
t:you do not	1L:_Hb
t:you down for	@NMKVN
t:you for the	EHUL=Z
t:you for your	UG=KYL
t:you have #	TLiJ?1
t:you have a	5I4_Y[
t:you have the	QDL>3[
t:you have to	HLP:a:
t:you have until	aHAaL9
t:you let me	bOHGT<
t:you moved out	GNANJa
t:you must have	7Lp</=
t:you must tell	CN8R]>
t:you need to	haF@I3
t:you no later	9OXa4P
t:you on {x}	3L^J7]
t:you order by	CNEK?i
t:you owe us	eNIMG>
t:you owe ¤	bBFHIC
t:you paid on	4NKOFp
t:you pay by	cMOOOC
t:you pay the	^KIH_7
t:you should see	8LJNHi
t:you sign on	MI@NMa
t:you sign up	FNHH;c
t:you sort it	hLJL=7
t:you tell us	@YCaBC
t:you that the	UN<K<c
t:you through to	=MSJCT
t:you told us	INBLEg
t:you up to	^HVE>:
t:you want to	QLdd8:
t:you will be	T?bJFB
t:you will have	<MXMFa
t:you wish to	XLi?>8
t:you ¤ #	.:1C9~
t:you'd like to	aGX[<E
t:you'll be paid	0EENLq
t:you'll have the	8NUKCc
t:your # month	AKsLI.
t:your account :	@dFKIB
t:your account by	1ECFYe
t:your account on	]K3@CP
t:your assessment is	aNNOP@
t:your bank account	2aYNRJ
t:your bank by	6E?I3s
t:your bank on	aa5IA6
t:your bill of	Y:IONY
t:your breakdown cover	9GQLLW
t:your card by	S:5G<[
t:your card ending	XRTNN?
t:your card on	UQCP:P
t:your card will	bZJLJ7
t:your contract ends	NOdEN=
t:your driv licence	OOfON;
t:your first aid	KNEOIa
t:your form of	GMHOLa
t:your free month	_@5CEa
t:your free trial	A[dMK6
t:your instalment are	eIJNF?
t:your instalment of	9LNOOh
t:your letter of	LN?NLc
t:your membership runs	NNdIN;
t:your new plan	<jBMK7
t:your next bill	9?INHk
t:your parent portal	cDKMLD
t:your payment of	8@DFLn
t:your plan renew	=MTaAH
t:your policy renew	@IPLNU
t:your policy runs	OOePO<
t:your policy will	XI<AJ]
t:your premium by	[MeOJ5
t:your premium of	@LLPOc
t:your salary on	8Y=OKa
t:your saving account	Z^?MK<
t:your season ticket	PMaBKC
t:your state pension	GLFOFb
t:your student loan	JJRL>W
t:your subscription renew	8f=]H7
t:your tax return	6LDIcO
t:your visa ⏎	MLfON8
t:your wage on	iB>L<=
t:your yearly plan	8ZE_CL
t:your ¤ #	X5ZF5H
t:zahlbar bis {x}	W=@IAW
t:zahlen # ¤	dKLHL>
t:zahlen sie #	dNOLO?
t:zahlen sie so	BHLMNb
t:zeitraum : {x}	IO@MJe
t:zeitraum betrag ⏎	?I@MEk
t:zeitraum netto ⏎	CJbFBC
t:zeitraum vom {x}	aLHNMB
t:zo {x} #	HLDN<j
t:zone b ⏎	FJCJCa
t:zone c ⏎	MOUN=W
t:zu # %	7I8DGm
t:zu je #	fDINN?
t:zu rechnung #	<GINJe
t:zu zahlen #	iHGBG7
t:zu zahlen bis	gKINM:
t:zum {x} .	7;]?3b
t:zur kraftfahrtversicherung {x}	eEEJF?
t:zusätzliche ip #	BIKMNb
t:zweite halbzeit .	GLFJaB
t:zählerstand abgelesen am	JMBLHa
t:{x} # #	@X>@Ja
t:{x} # :	4=T>^M
t:{x} # am	:H;JZX
t:{x} # h	:GRD(l
t:{x} # m	dK9MDB
t:{x} # pm	EI<L1r
t:{x} # to	IL9IOX
t:{x} # u	DJCM.r
t:{x} # uhr	K:e=P=
t:{x} # uur	HK]J:L
t:{x} # ¤	RM4PYJ
t:{x} # ⏎	0QNHFe
t:{x} . #	Of8L=:
t:{x} . de	>XcJA?
t:{x} . el	6[<@>Z
t:{x} . first	c<9G/K
t:{x} . from	7f5L@I
t:{x} . if	"ASCcl
t:{x} . il	KGbLBG
t:{x} . it	DHSQ6W
t:{x} . la	3MM?2g
t:{x} . no	@^=D?Y
t:{x} . on	IZWH>L
t:{x} . pay	vLFKG+
t:{x} . please	PKT<F[
t:{x} . se	AaAQV<
t:{x} . si	WKPbF4
t:{x} . the	^V?CJH
t:{x} . to	ZA;]GF
t:{x} . we	XFUD;J
t:{x} . we'll	5F:G[[
t:{x} . you	aG8aKU
t:{x} . your	T;=H4b
t:{x} . ⏎	76@=aj
t:{x} : #	M6B?XS
t:{x} : paid	jOOPO6
t:{x} : ¤	KB+GAe
t:{x} ; the	hEUJ;:
t:{x} ; ⏎	4V9:1p
t:{x} a {x}	h?<L@@
t:{x} ach deposit	7JOOPi
t:{x} al {x}	T;FC+_
t:{x} and ending	WHjNK3
t:{x} and ends	KNnMH2
t:{x} and renew	JK@bIH
t:{x} and reopen	DMDNCi
t:{x} and should	>J<K;m
t:{x} and the	ZD*J-b
t:{x} and then	bKHN]A
t:{x} and we	aHBJ<H
t:{x} and your	?K2K]i
t:{x} and {x}	/?/@?~
t:{x} and ¤	aG@NLJ
t:{x} at #	2BW9Q^
t:{x} at the	SHFL7a
t:{x} au {x}	MY3?VR
t:{x} bei uns	FMJOHa
t:{x} bis {x}	@K.L5q
t:{x} date :	@N@OJg
t:{x} date due	oMINC1
t:{x} do {x}	HLKNKa
t:{x} e il	BE>LDg
t:{x} et le	Xc9GM=
t:{x} for ¤	:NGaIJ
t:{x} mrs l	KLAOMd
t:{x} ore #	0C??"{
t:{x} pagato il	:LJOOg
t:{x} r #	7EENJo
t:{x} rechnungszeitraum :	]B?IAN
t:{x} rt #	EKJNKa
t:{x} so the	4MKNBn
t:{x} t m	%FN;=c
t:{x} to #	ECsNN.
t:{x} to friday	DN=LHh
t:{x} to {x}	Z7<DQV
t:{x} tot en	9G==Sf
t:{x} tot {x}	]G@L;P
t:{x} und am	YGDL>S
t:{x} whether you	FMbLMA
t:{x} y el	IW@J6_
t:{x} y la	ZS?G@O
t:{x} {x} #	4W2H'p
t:{x} {x} .	:aLFBT
t:{x} {x} :	IM?M;k
t:{x} {x} and	TO;K@W
t:{x} {x} to	CN<LGj
t:{x} {x} y	P>8DaN
t:{x} {x} {x}	O{">+-
t:{x} {x} ¤	CCDMKa
t:{x} {x} ⏎	-eeT"E
t:{x} ¤ #	U"1I]T
t:{x} à #	aJ=H<U
t:{x} ⏎ #	q_=D"2
t:{x} ⏎ ablauf	AHgMJ>
t:{x} ⏎ account	FKAMDe
t:{x} ⏎ annual	5GEL;q
t:{x} ⏎ au	8FmI96
t:{x} ⏎ aufnahme	LMDOLa
t:{x} ⏎ balance	gHHNH<
t:{x} ⏎ behandlung	IMDNKa
t:{x} ⏎ bill	CK>MFo
t:{x} ⏎ caduca	EJjMI7
t:{x} ⏎ canone	?BINLj
t:{x} ⏎ collect	Q9:JaQ
t:{x} ⏎ consumi	LNFOLa
t:{x} ⏎ cuota	l@CNN6
t:{x} ⏎ date	VDMZ8I
t:{x} ⏎ del	LOAOLb
t:{x} ⏎ deposit	YJ@NIR
t:{x} ⏎ die	AF;F4l
t:{x} ⏎ disdetta	LL@VE_
t:{x} ⏎ due	U5_DBF
t:{x} ⏎ einddatum	C?hI@;
t:{x} ⏎ einde	FJdKGA
t:{x} ⏎ el	:E9<;n
t:{x} ⏎ ende	4@EG;a
t:{x} ⏎ ends	AHLI0[
t:{x} ⏎ expir	CGzKE#
t:{x} ⏎ expiry	JLhNL8
t:{x} ⏎ fecha	J@fO,F
t:{x} ⏎ fin	W=RC7M
t:{x} ⏎ first	4ATJ[I
t:{x} ⏎ for	@M=NHi
t:{x} ⏎ friday	BKGM@g
t:{x} ⏎ fällig	X2SE/O
t:{x} ⏎ fälligkeitstag	U>>G?U
t:{x} ⏎ garantie	LJeLJ<
t:{x} ⏎ garantía	@IgLD;
t:{x} ⏎ geldig	KMkLH5
t:{x} ⏎ gültig	ILlIH4
t:{x} ⏎ if	HMR=YL
t:{x} ⏎ ihre	=JCKGi
t:{x} ⏎ il	LFJK_=
t:{x} ⏎ instalment	iINOO9
t:{x} ⏎ invoice	>MKONe
t:{x} ⏎ kündigung	LMAaCB
t:{x} ⏎ la	UFOE;U
t:{x} ⏎ last	_RE?V?
t:{x} ⏎ loopt	HIcJJ=
t:{x} ⏎ new	SY7LAQ
t:{x} ⏎ next	=MOCZN
t:{x} ⏎ notice	HMDEJd
t:{x} ⏎ nächste	>MDEd2
t:{x} ⏎ paid	2L>IGs
t:{x} ⏎ pay	cLDMKF
t:{x} ⏎ payment	k8HLC<
t:{x} ⏎ period	?G6MLp
t:{x} ⏎ periode	NN=NNd
t:{x} ⏎ please	ZNJH_:
t:{x} ⏎ prochain	;CbBW9
t:{x} ⏎ próxima	@>UHl0
t:{x} ⏎ próximo	<Q8F9d
t:{x} ⏎ période	JM:NLl
t:{x} ⏎ rata	^;DOML
t:{x} ⏎ receiv	6MLLEk
t:{x} ⏎ reminder	?KKOOd
t:{x} ⏎ scade	09sK19
t:{x} ⏎ scadenza	aFL=<D
t:{x} ⏎ second	a?FJ6T
t:{x} ⏎ service	;JYL?P
t:{x} ⏎ start	HNGNCf
t:{x} ⏎ summer	^N@NCZ
t:{x} ⏎ term	BK<MCi
t:{x} ⏎ termine	QEhS50
t:{x} ⏎ to	7DqNC6
t:{x} ⏎ tuesday	,FIL4w
t:{x} ⏎ u	EE>L<n
t:{x} ⏎ ultimo	HTQA9U
t:{x} ⏎ vacacion	AJdLG@
t:{x} ⏎ valid	AGpHC4
t:{x} ⏎ valido	HNkKI7
t:{x} ⏎ vencimiento	FKYF,P
t:{x} ⏎ vertragsende	HDlAF6
t:{x} ⏎ vigencia	HNbMIA
t:{x} ⏎ we	7EaKAR
t:{x} ⏎ you	TH1WRV
t:{x} ⏎ your	6GYK:T
t:{x} ⏎ zahlbar	DaFIKK
t:{x} ⏎ {x}	Is,C(6
t:{x} ⏎ ¤	MR<HFR
t:{x} ⏎ à	ZHg940
t:{x} ⏎ échéance	H.RH?Y
t:{x} ⏎ último	QC?EDY
t:¤ # !	;I>K9n
t:¤ # #	D9VIJ]
t:¤ # .	dK<N%S
t:¤ # :	k]:XA0
t:¤ # a	QaXG,E
t:¤ # and	]L0IWE
t:¤ # are	^ITJ;H
t:¤ # back	4HFJ:q
t:¤ # before	gH@IH@
t:¤ # behind	IIBNJa
t:¤ # cad	BHGMMd
t:¤ # card	=:]GLT
t:¤ # cash	3CYKB_
t:¤ # clear	BKHNIb
t:¤ # come	L]1IGP
t:¤ # deposit	SLHJ>T
t:¤ # due	I@6J:e
t:¤ # each	]Q=F:H
t:¤ # entro	lLNMN5
t:¤ # excl	4ZBJMT
t:¤ # for	Z:(QGW
t:¤ # from	VY7?>H
t:¤ # goes	NQ9MJU
t:¤ # has	aEAF6P
t:¤ # if	dF?S2G
t:¤ # in	W>2F[N
t:¤ # is	_R6F6L
t:¤ # iva	4^UECI
t:¤ # last	EKGLJa
t:¤ # leav	Z_ILL;
t:¤ # m	PW0HF[
t:¤ # must	gKIZ='
t:¤ # niet	[KE=JK
t:¤ # now	gBDOK<
t:¤ # off	>B/IEt
t:¤ # one	VF8MLS
t:¤ # op	L=6AB]
t:¤ # open	jJDI@7
t:¤ # or	aLIH?M
t:¤ # over	SDCI6X
t:¤ # p	5ZOVDP
t:¤ # paid	;@dJXM
t:¤ # payable	JBaKLT
t:¤ # per	MHX>@L
t:¤ # please	kMNLE6
t:¤ # plus	QX9MGS
t:¤ # pp	EHHMEd
t:¤ # reach	AGUJEa
t:¤ # reduc	aNOOOB
t:¤ # reward	=JdNN=
t:¤ # should	NHEL?]
t:¤ # so	[MFM@R
t:¤ # that	9FIMGn
t:¤ # the	E?IMGc
t:¤ # this	aK?J>Y
t:¤ # through	aH;I@F
t:¤ # to	kKLX*8
t:¤ # uiterlijk	jIKML7
t:¤ # until	:E5MFo
t:¤ # usd	cFJMLG
t:¤ # vencimento	aHNOPD
t:¤ # voldaan	:?eMGG
t:¤ # vóór	E@ILG^
t:¤ # want	SEILb4
t:¤ # was	RP7GBT
t:¤ # when	bDEG_7
t:¤ # which	>W@E9i
t:¤ # will	@aBL?X
t:¤ # with	WX9KEM
t:¤ # within	PJ8LBY
t:¤ # wordt	g6FMJ?
t:¤ # you	5F<L9p
t:¤ # {x}	<LgD[N
t:¤ # ¤	=V.DCh
t:¤ # ⏎	WUBB2]
t:¤ . das	AFD=Gi
t:¤ . er	g8GLG@
t:¤ . se	^PHNJ;
t:¤ . ⏎	^<M71U
t:¤ abonada el	=B[MLY
t:¤ al mes	<aLDBI
t:¤ am {x}	n?GMM4
t:¤ ante del	MDC8<^
t:¤ au plus	aKC?DM
t:¤ avant le	_F>=FJ
t:¤ bei lieferung	gIIOM;
t:¤ bis zum	AGaIDR
t:¤ en troi	K7MLM[
t:¤ fällig am	aCIOMD
t:¤ hasta el	WEFGa>
t:¤ jeweil per	>dJLJ>
t:¤ le {x}	S>?]<M
t:¤ par mois	<QGM?Z
t:¤ pour le	aHNNMB
t:¤ wird am	CcLNOB
t:¤ ⏎ #	_;NMNL
t:¤ ⏎ auszahlung	>@?MBe
t:¤ ⏎ bitte	dLLDAD
t:¤ ⏎ da	hLMFL;
t:¤ ⏎ date	dE@EJD
t:¤ ⏎ der	:PEHEa
t:¤ ⏎ entro	DX8/)_
t:¤ ⏎ exigible	lDGLI5
t:¤ ⏎ fecha	a/7I@]
t:¤ ⏎ fällig	UV&D2L
t:¤ ⏎ fälligkeit	U5AIBR
t:¤ ⏎ la	OU?HBR
t:¤ ⏎ periodo	VC>IHP
t:¤ ⏎ plazo	ZC@@CM
t:¤ ⏎ scadenza	IZ":DY
t:¤ ⏎ vencimiento	Va"E3C
t:¤ ⏎ vous	eKHHC@
t:¤ ⏎ zahlbar	Z:IHKL
t:¤ ⏎ à	E]A>;V
t:¤ ⏎ échéance	QOO?=I
t:ª parcela :	aHNOPD
t:ª rata entro	bJKKBB
t:º # #	>D8NLl
t:à # h	KD0=ZW
t:à # ¤	CQ^O;N
t:à compter du	=AQF;f
t:à envoyer avant	FK8]NM
t:à partir du	6LO>MY
t:à payer #	VL:HBR
t:à payer avant	G:8B@g
t:à payer pour	U@EICR
t:à régler avant	]F:C9Q
t:à régler pour	UFLKZ<
t:à son terme	FJjJH7
t:à votre charge	eDDHF>
t:à échéance le	>BWGDQ
t:è fissata per	LEHHi9
t:échéance {x} ⏎	GG?FIh
t:último día de	b@]IG4
t:über # eur	?]INKT
t:über # ¤	R7^BGH
t:über einkommensteuer #	JMHOMa
t:überweisen sie den	cGHI>Q
t:übrigen termine :	GLFJaB
t:द न क	ZE>G@L
t:न क :	ZE>G@L
t:ल द न	ZE>G@L
t:⏎ # #	U-/FBW
t:⏎ # %	^A2D<T
t:⏎ # .	Ha+H0V
t:⏎ # a	R]WI<A
t:⏎ # b	BImND4
t:⏎ # e	e01E9G
t:⏎ # er	aH@HHJ
t:⏎ # kr	fMELF;
t:⏎ # mo	GKJMHe
t:⏎ # more	jJKON8
t:⏎ # nd	U[AG>E
t:⏎ # of	eCBNN=
t:⏎ # st	R^?I>H
t:⏎ # th	hGNON;
t:⏎ # week	7J7L^R
t:⏎ # x	DNFOKc
t:⏎ # {x}	dX"C/C
t:⏎ # ¤	y#/DD:
t:⏎ # ª	[9@J>W
t:⏎ # º	_a<H<2
t:⏎ a second	cMNON=
t:⏎ ablauf :	AHkMH7
t:⏎ abrechnungszeitraum :	BM?MFi
t:⏎ annual meet	BJHM4j
t:⏎ annulée le	BLCGIe
t:⏎ art .	CGCEaI
t:⏎ at the	8MHNGm
t:⏎ attendiamo il	hAIHJ8
t:⏎ attiva dal	OMDNNa
t:⏎ auszug aus	LLDJIa
t:⏎ autopay schedul	:k@HF7
t:⏎ balance of	BMGOKd
t:⏎ balance ¤	iHMOM;
t:⏎ bescheid vom	LLJNJa
t:⏎ bill date	LG8IEb
t:⏎ bill period	DM-LJx
t:⏎ bitte überweisen	cMJLI=
t:⏎ book #	FMCOCj
t:⏎ book by	=LaI=N
t:⏎ book for	IOGOAf
t:⏎ caduca :	@HiMI7
t:⏎ can you	QNDDd8
t:⏎ chèque n	<NOPPe
t:⏎ clos :	=MDO@o
t:⏎ clos for	FODO:l
t:⏎ contract period	MNaMMB
t:⏎ corso :	DL1M>s
t:⏎ could you	jMILB4
t:⏎ cover ends	OOdOO;
t:⏎ cover from	KM>MMd
t:⏎ cuota #	c9BNNA
t:⏎ da pagare	eKLHM>
t:⏎ dagteken :	HLFNKb
t:⏎ dal {x}	HK4J@r
t:⏎ data :	<CCM?t
t:⏎ data di	3W^HGM
t:⏎ date :	"D"GJ~
t:⏎ date de	5DBMDq
t:⏎ date due	bC<IZ,
t:⏎ date limite	PB[aE-
t:⏎ date of	QJ=JRa
t:⏎ dated :	;JBLCp
t:⏎ datum :	=I>J-}
t:⏎ datum splatnosti	dF>D;A
t:⏎ dd :	@MEN?i
t:⏎ decorrenza :	LLDNFe
t:⏎ del {x}	@M-LAz
t:⏎ delinquent after	hJ?LK4
t:⏎ delinquent if	bMKMM:
t:⏎ den betrag	SYKLK>
t:⏎ deposit of	cNMON>
t:⏎ deposit receiv	:MOONg
t:⏎ deposit ¤	bGMM?A
t:⏎ der am	ENHNJc
t:⏎ der betrag	OX@HDK
t:⏎ dernier jour	NEKX;Q
t:⏎ derrama #	ac7MG2
t:⏎ die erste	MLLM>a
t:⏎ die rechnung	@KMONb
t:⏎ direct debit	2UHLFY
t:⏎ disdetta entro	HKDa=E
t:⏎ dob :	JMDNHa
t:⏎ doc no	>MKNNd
t:⏎ done on	LNHOMa
t:⏎ du {x}	GL/NEu
t:⏎ due :	_I"=s&
t:⏎ due by	L=BJ2^
t:⏎ due date	V7AGZK
t:⏎ due on	fIELF9
t:⏎ délivré le	HMDNJc
t:⏎ día :	;?4DRY
t:⏎ effective :	EM<NFk
t:⏎ effective date	BM8MJo
t:⏎ elterncafé :	FKHLbB
t:⏎ en la	BFDJ9l
t:⏎ ende :	9F*K:v
t:⏎ ends :	IAcJAB
t:⏎ ends on	BLYL6N
t:⏎ exigible le	qCAKD/
t:⏎ expiration :	BFkMD4
t:⏎ factura #	=ILNKl
t:⏎ facture #	:KILHh
t:⏎ facture du	GLMOLa
t:⏎ facture n	DNKOOb
t:⏎ factuur #	>KINLg
t:⏎ fait à	HH9J:l
t:⏎ fase #	DLBNEk
t:⏎ fattura #	ADHLIe
t:⏎ fecha :	4F@J<{
t:⏎ fecha de	?XK@UN
t:⏎ fecha límite	x@[=G"
t:⏎ fee ¤	9MJNOd
t:⏎ fees are	fOOOO:
t:⏎ fibre #	?KGNHh
t:⏎ fin de	3CjE>>
t:⏎ final balance	bHINJ>
t:⏎ final payment	E=KON^
t:⏎ first day	8F4K8r
t:⏎ first half	O=NNFT
t:⏎ first instalment	EaOOO>
t:⏎ first lesson	2DIKi=
t:⏎ first payment	X/ILJR
t:⏎ flat #	_I3K7R
t:⏎ for the	@M7NKn
t:⏎ friday {x}	=L@MHj
t:⏎ from {x}	:GiG1>
t:⏎ fällig am	c?WC.<
t:⏎ fälligkeit {x}	bIKNL?
t:⏎ fälligkeitstag :	U>>G?U
t:⏎ für die	BJbLJF
t:⏎ geldig t	KMuIM+
t:⏎ geldig tot	KNlMI4
t:⏎ geldig van	MKbKLA
t:⏎ gültig ab	LI4MJm
t:⏎ gültig vom	MMdML=
t:⏎ half term	DNCMCf
t:⏎ half yearly	:AMMLl
t:⏎ if paid	wLJLI*
t:⏎ if the	fK?J>C
t:⏎ if we	eM^?L+
t:⏎ if you	3J8I]V
t:⏎ ihr vertrag	NM1MLo
t:⏎ il contratto	LKEJFb
t:⏎ il suo	>BMGaQ
t:⏎ il tuo	<<ZF9Q
t:⏎ in de	JMGN>f
t:⏎ inicio :	KJFK9i
t:⏎ instalment #	aAMNLD
t:⏎ instalment :	aCNOOA
t:⏎ instead of	=M>MIh
t:⏎ invoice #	>JJMJf
t:⏎ it was	JNCOJb
t:⏎ it'll be	>BDLIh
t:⏎ kündigung möglich	KMIaF@
t:⏎ las clas	HG<LaG
t:⏎ las obra	IJHM?e
t:⏎ last date	_D1Ia7
t:⏎ last day	I?X<aD
t:⏎ line rental	AF;NKl
t:⏎ maturity date	9JaJBE
t:⏎ member #	GJ;MMg
t:⏎ merci de	bH>?Q;
t:⏎ meter read	GNJNCe
t:⏎ mid term	KO<NJh
t:⏎ mit der	KNRMe:
t:⏎ n #	OMaJD?
t:⏎ next service	>=_JNB
t:⏎ notice date	FLEGIf
t:⏎ notice of	IJEDLb
t:⏎ nous vous	cIEC4Y
t:⏎ nächste abbuchung	GeBKH@
t:⏎ office clos	5KCI8t
t:⏎ office hour	ANLOKd
t:⏎ onze monteur	JKJLaD
t:⏎ op {x}	?F7JU[
t:⏎ opzeggen kan	IJ8gA>
t:⏎ our record	DL]N[@
t:⏎ page #	BM@NLi
t:⏎ paid by	3HKNNm
t:⏎ paid to	COBNNd
t:⏎ pas de	EMEKDf
t:⏎ patiënt :	JNGOJa
t:⏎ pay by	~EKLK"
t:⏎ pay date	/JEMKt
t:⏎ pay period	AM@MMl
t:⏎ pay this	cNMOO>
t:⏎ pay ¤	nCJNM5
t:⏎ payable au	oMJFI5
t:⏎ payable in	gNLMN7
t:⏎ payable on	rKKLN,
t:⏎ payable to	/IMMLr
t:⏎ payment date	9HNOOh
t:⏎ payment due	ZBDI?M
t:⏎ payment must	~KLDA"
t:⏎ payment receiv	;KOOOd
t:⏎ period :	HKAKHc
t:⏎ period of	<EIIH_
t:⏎ period {x}	;I"IL~
t:⏎ periode :	KN<NGi
t:⏎ periode {x}	IK-KIt
t:⏎ periodo :	<N0MGy
t:⏎ periodo in	JFaJKD
t:⏎ periodo voluntario	_C:HGH
t:⏎ periodo {x}	>I.LIw
t:⏎ pick up	@H:KaO
t:⏎ plazo de	aJ=JDI
t:⏎ please disregard	@NNOJa
t:⏎ please let	_MFIT<
t:⏎ please remit	cMLNLC
t:⏎ please return	=NC_PA
t:⏎ policy effective	IN:NNg
t:⏎ prei :	DZ@MNV
t:⏎ premium ¤	fGDNN?
t:⏎ prima rata	K>JLLZ
t:⏎ promoción válida	KM<MMe
t:⏎ prot .	LMDOLb
t:⏎ ps :	BL<KCi
t:⏎ période :	JK?NLj
t:⏎ période {x}	INCONb
t:⏎ quarter #	_J@NHJ
t:⏎ r #	_48IDJ
t:⏎ rata #	f>GOO=
t:⏎ re :	@NIOJc
t:⏎ receiv by	>LONJc
t:⏎ rechnung #	9KJNMm
t:⏎ rechnungsdatum :	EKHMJd
t:⏎ record date	AMGNKd
t:⏎ ref :	INANHd
t:⏎ remain balance	fNOPO<
t:⏎ reminder :	?KKOOd
t:⏎ ren #	8GXHDP
t:⏎ renew by	V>d/:=
t:⏎ renewal date	7Xh8E6
t:⏎ return this	_H<CXF
t:⏎ scade il	JiHG+0
t:⏎ scadenza :	L=aA@H
t:⏎ second half	bFFJFB
t:⏎ service charge	9HGMNk
t:⏎ service date	.EfA8E
t:⏎ service from	KO;OMi
t:⏎ service period	MN@ONc
t:⏎ start :	IKEM?l
t:⏎ start {x}	CLqMJ0
t:⏎ suite à	=GFJFl
t:⏎ summer term	VI@LIP
t:⏎ séjour du	MMAOLd
t:⏎ tax year	GM1MJq
t:⏎ tell us	IMIhB>
t:⏎ term :	^CQI>D
t:⏎ term date	IODNLa
t:⏎ term iii	aNMOJA
t:⏎ termijn #	cc=I@/
t:⏎ termine per	]E6aB<
t:⏎ thank for	<FMNKg
t:⏎ thank you	:JEOIm
t:⏎ the balance	eNJOND
t:⏎ the committee	WKBM;S
t:⏎ the court	;KBNEl
t:⏎ the lift	HMFOJd
t:⏎ the new	HI;NGk
t:⏎ the next	9cEL8P
t:⏎ the office	HOLOEd
t:⏎ the payment	:JNONg
t:⏎ this certificate	MO_OL?
t:⏎ this is	BNKOKa
t:⏎ this visa	MLfON8
t:⏎ tip :	JKBLBf
t:⏎ to reach	gLHC8H
t:⏎ to stop	?MBf<A
t:⏎ total amount	rLNOM-
t:⏎ total due	OaCJE?
t:⏎ total ¤	aCNOOA
t:⏎ trip date	>LcMEA
t:⏎ uiterste betaaldatum	s7IGK/
t:⏎ ultimo giorno	XFaJE3
t:⏎ unles we	aLBK[;
t:⏎ use by	>HFF6g
t:⏎ uw contract	NOeNM:
t:⏎ valable du	LLeMJ=
t:⏎ valable jusqu'au	?GRCBS
t:⏎ valid till	FLKMaL
t:⏎ validity :	AFVF:R
t:⏎ valido dal	LKbKJ@
t:⏎ valido fino	GNjII5
t:⏎ van {x}	BNQJ;V
t:⏎ vencimiento :	P@;EgN
t:⏎ vertragsende :	CEW?CO
t:⏎ vigencia :	?EaI?K
t:⏎ vom {x}	IN:MIk
t:⏎ votre abonnement	KLaJJC
t:⏎ votre ligne	JIFNIb
t:⏎ vous avez	XJX=SE
t:⏎ we are	JICK;f
t:⏎ we can	^K:JaB
t:⏎ we have	=LDMBk
t:⏎ we hope	BLNNAd
t:⏎ we need	jLDA>:
t:⏎ we receiv	@MOPOb
t:⏎ we start	7MMN^J
t:⏎ we will	?i_FBA
t:⏎ we wrote	GLLOMa
t:⏎ we'll be	IMKO8j
t:⏎ we'll collect	RaMNH:
t:⏎ when :	SG<HVP
t:⏎ wir bitten	aJJGBD
t:⏎ you are	>LaI%a
t:⏎ you can	RH>OWQ
t:⏎ you have	bJIFSB
t:⏎ you may	LLNAf8
t:⏎ you must	OL7Gj:
t:⏎ you told	INBLEg
t:⏎ you were	]O?NNL
t:⏎ you will	:G<MHn
t:⏎ your bill	DMGOLb
t:⏎ your first	LB;NFi
t:⏎ your last	8c=JBO
t:⏎ your lease	EMdNK?
t:⏎ your membership	BJEGLa
t:⏎ your new	Z@_OIA
t:⏎ your next	3a6Km8
t:⏎ your policy	=FUIKS
t:⏎ your present	LMeOM<
t:⏎ your ¤	UFbML6
t:⏎ zahlbar bis	L_9?CO
t:⏎ zeitraum :	@M:MFn
t:⏎ zeitraum {x}	>J9JIo
t:⏎ {x} #	Y8gH;>
t:⏎ {x} to	5EFI9e
t:⏎ {x} {x}	wd"=(*
t:⏎ {x} ¤	W=ENLM
t:⏎ ¤ #	haEB9/
t:⏎ à compter	IMHMIc
t:⏎ à payer	La9><L
t:⏎ à régler	]>CFAL
t:⏎ échéance :	lEOF?"
t:⏎ échéance annuelle	@:IHI]
t:⏎ échéance {x}	z58NN'
t:⏎ édité le	HMFNGd
t:⏎ établi le	DJ@MKa
t:⏎ último día	mD>FF8
t:⏎ último pago	<ELMLd
t:⏎ जन म	BLKMKa
w:!	I@(0Tl
w:%	V=F?-g
w:?	~H)EG0
w:aa	8FFL?k
w:aangifte	8F8DTb
w:aankomst	AC7IdA
w:aanslag	VF:F>a
w:aanvullende	>>T:BY
w:ab	L_9MBV
w:abbiamo	:A7>=s
w:abbonamento	@:O:7_
w:abbuchen	>EJKKf
w:abbuchung	^_?7;+
w:abc	7FaJ@N
w:abende	7G?G6m
w:aber	UFbD/I
w:abgeben	WGS:PJ
w:abgebucht	,t6A@9
w:abgegeben	HN4M;m
w:abgeholt	<E9LAo
w:abgelesen	<HCKHm
w:ablauf	K>gJ-G
w:able	KIW?4S
w:ablesung	A=<K7n
w:abo	OClCY9
w:abona	iH;<<J
w:abonada	@EANLg
w:abonado	2DSODg
w:abonar	bBM>9C
w:abonará	J<;B;b
w:abone	pHJFB1
w:abonnement	GHLW0X
w:abono	95mJ2N
w:about	'<T=Ze
w:above	[CW@*N
w:abre	6CNA3d
w:abrechnung	;J@LGn
w:abrechnungszeitraum	=H8HDr
w:abri	9J?;j=
w:abroad	VJ=DaX
w:abschlag	RdBID=
w:abschnitt	HJ8E]U
w:abzug	lB?EB<
w:acaba	N:{6O"
w:accept	U>KOi2
w:acces	OEm?/8
w:accesso	LOBM4q
w:accident	LEKD@a
w:accommodation	<CaEUN
w:acconto	8?KKLk
w:accord	<GI>fJ
w:account	bO<HFN
w:accreditato	9??<:q
w:accredito	=8=F9r
w:acct	H^@NGM
w:accè	@^9J_A
w:ach	1=FLHr
w:achetée	?H<NEo
w:achterberg	aN?LKY
w:acompt	rPDJC,
w:acompte	J@JLJ[
w:acquitter	kIA@B8
w:acros	_E7G@W
w:acta	WF>K8Y
w:action	J^4@KT
w:active	=G]E@J
w:activity	@K9KGn
w:actual	8?YA7_
w:ad	^>TZ>?
w:add	[D@EML
w:addebitata	>]?J=R
w:addebiteremo	<^RTC9
w:addebito	6j6=8C
w:added	4O@C2t
w:additional	TDVE9P
w:addres	+Ea:I_
w:adeyemi	;i9G:F
w:adhérent	GLCLKd
w:adhésion	CE@QXY
w:adjust	AMANDf
w:adjustment	9>FGKk
w:administration	QE:GDb
w:admission	UI;B7f
w:admit	5DaG6L
w:admitt	HIHJ<g
w:adult	=E_G7N
w:advance	l>I@1A
w:af	Nq^NV"
w:affect	=F8LEj
w:afgeschreven	TR3@OP
w:afgesloten	UE0BTY
w:afgesproken	<AoG?0
w:afschrijv	,v9A;6
w:afspraak	BJ?Ap1
w:after	SB_@>K
w:afternoon	=MEObE
w:afterward	BD[@7U
w:ag	QJ;KE[
w:again	DBJ?Hg
w:against	bEQFO?
w:age	?J7I?l
w:agenc	BE@L<j
w:agence	RK_<;F
w:agency	aEcBT2
w:agent	ACR?LZ
w:aggiornamento	2Dd<HK
w:agm	QC4AQW
w:agre	_HZ?*H
w:agree	QL?IYL
w:agreement	8EbRDQ
w:agua	X8LB5c
w:ah	>CO@YS
w:ahorro	H:=C9i
w:ahí	@W[JFF
w:ai	THSB;Y
w:aid	B6a?]C
w:aids	CLdKIG
w:airline	@M@JDd
w:alarm	MFB<_X
w:alicante	EH=LGi
w:all	ECDBDh
w:alla	BU[<JJ
w:alle	E<49qN
w:alleen	/>THSV
w:allegato	iE1:QB
w:allergi	8NFGl6
w:allgemeinen	HL@GCc
w:allo	D?_KQB
w:allotment	RIaI?I
w:allow	K<WA)W
w:allowance	8KAKCl
w:almacén	AFANFk
w:almansa	aHLLKA
w:along	MA7GP[
w:alquiler	_II@CJ
w:already	;A#:D~
w:als	bOUY:<
w:also	QHTQ[;
w:alta	<A?JEl
w:alter	=GILGe
w:altijd	6d=IBU
w:altri	SRX40U
w:altrimenti	TCQb;A
w:altro	G]hS>&
w:alway	^H>Y<M
w:ambulance	^I?MDX
w:amend	FL=MJg
w:amount	^C:E:W
w:an	T>JAXT
w:anche	M2AbDT
w:ancora	HLX*NW
w:ander	5]DlDG
w:andere	TCT>XF
w:anderen	8e2=US
w:angebot	FL>IGe
w:angekommen	:I;?:q
w:animal	KLGN=g
w:anmeldung	4E,;qB
w:anneli	-]MI<X
w:anni	62Y;G_
w:annika	FMEN:m
w:anno	4K^aDF
w:announc	>L;NJj
w:annual	FVBKcG
w:annuel	=YdIB;
w:annuelle	INL;F[
w:annullato	MG8>Ah
w:annulé	8C7a?f
w:annulée	9J<ADl
w:année	,Z^,QI
w:another	@Sm[G4
w:anreise	:C:JeB
w:anruf	FLO]D;
w:ans	/?Z9]H
w:answer	9E1=6z
w:ante	_.PWe,
w:antelación	>CWM<U
w:anterior	:=?G@p
w:antigüedad	UG9<ZN
w:antiviru	EMaKDF
w:antonio	GMOK>]
w:antrag	8EY2c@
w:anträge	@H=EcB
w:antwort	0I5RWX
w:anual	OHaJAF
w:anualidad	AXWP?I
w:anulada	7C70>u
w:any	I8EGgO
w:anybody	RLaK;F
w:anyone	aI9;_C
w:anyth	X8C9bF
w:anzahlung	aEBG9I
w:aperti	FF?F>k
w:apertura	BL?HXW
w:apk	/:M@8a
w:app	W3W[W5
w:appareil	=LOH_F
w:appeal	;:36qG
w:appear	OG4DM[
w:appel	a@?J<F
w:appli	NA[C8P
w:applica	@LNBaL
w:applicable	?@=LLk
w:applicant	7M?KBl
w:application	J>>;T_
w:apply	2E_;VR
w:appointment	;AOAZP
w:approv	@83AIs
w:approval	>JdL@C
w:approvato	ELFM>j
w:apr	_B7E8J
w:apre	E?4[/e
w:aprobó	<E@J<m
w:aprè	L0fZ"C
w:apt	;KQJ?c
w:aquí	TG:_Q@
w:area	>JOL6j
w:aren't	>JMB<e
w:arequipa	@F?LDj
w:around	=MHD*p
w:arrangement	aBSH=I
w:arrear	=V7@8g
w:arrendamiento	ELkHE9
w:arriendo	AIa[C@
w:arriv	Q@%B*y
w:arriva	DAb=5V
w:arrival	Q8*Ck=
w:arrivata	RA:VCW
w:arrive	O6X;0a
w:arrivera	H?YLJX
w:arrivée	AE7IbC
w:art	F;UM^G
w:asamblea	@C6IdG
w:ascensor	V@BE8_
w:asciende	EKKNId
w:ash	;L@K=m
w:aside	VLOK3P
w:ask	L>OCaK
w:asked	GDBH&g
w:asking	@I8:5l
w:asks	aH:Z?D
w:assembly	@J<LO^
w:assess	WC<H@X
w:assessment	GE:9aZ
w:assistant	LN9NKi
w:assurance	I=SR>S
w:así	K_NK6M
w:atención	=?BKFk
w:atm	8HHLCm
w:attach	eJ@GSN
w:attend	P?)>ZY
w:attendiamo	hAIHJ8
w:attendu	kCDG[2
w:attestation	@EQMFa
w:attiva	GI^<?T
w:attorney	YLgJE8
w:auch	7<Q7/l
w:auction	CD/IMl
w:auf	T1UO8W
w:auffrischung	<@[HXD
w:aufhören	GLSa9A
w:aufnahme	LMDOLa
w:auftrag	EMO==c
w:aug	GLINMa
w:aunt	ZN>MLW
w:auntie	6H>KdE
w:aura	Bb<HOL
w:aus	"8jS1Y
w:ausgabe	=9OJ@^
w:ausgeführt	AJ>MGj
w:ausgestellt	BH<J=q
w:ausgleich	dKHD=G
w:aushang	OHXD:P
w:aussi	9?KA_L
w:australia	ALML<f
w:austritt	9GBa?W
w:auswei	CJ_GV@
w:auszahlung	"4-C4~
w:author	<IAL4p
w:authority	TLhJK7
w:auto	BQGj5M
w:automatic	+g/A=X
w:automatically	DMCd=R
w:automatico	CRW:AR
w:automatisch	WPT;YB
w:automatische	:dBCY>
w:automática	B:9XCa
w:autopay	%saA;1
w:autr	H?F>;c
w:autre	@K_CFI
w:autumn	J<Qa3R
w:aux	JMG7G_
w:available	O=UB>S
w:avant	P1TZV>
w:avanti	CJeACC
w:ave	aLeLE4
w:avec	Y:?JbD
w:avenue	HNINAg
w:avez	LW@XRF
w:avis	?7Pa8W
w:avise	6KPCi6
w:aviso	=9<a/c
w:avoid	P@QbS?
w:avoir	:IPLJg
w:avon	9A6EWd
w:avviso	QBF?<c
w:avíseno	6M7iM=
w:away	J8OFGa
w:azul	>LB^IS
w:año	HQFg1N
w:años	PJ^D1M
w:b	E5b;WJ
w:baby	>>-DEs
w:bachelor	?L>M>i
w:back	29Q=kV
w:badge	J:n:5B
w:bag	AGfAIB
w:bags	=M8L<m
w:bail	B?UP3R
w:baja	=7Tn1A
w:balance	TE[F8S
w:balie	ZGU<PE
w:ballot	,H.EkL
w:bancaire	>FYICX
w:banco	B_L85W
w:bancomat	8DHMJi
w:bancontact	5STDF[
w:band	jC6H)I
w:bank	[Y6?AR
w:banque	W3;LEc
w:bar	L@:?La
w:barca	=BbU7;
w:barcode	0L>NEp
w:barn	EJBI;c
w:barrier	BKNI@X
w:base	3=QB8n
w:based	]J2NIi
w:basic	?IZG[?
w:basta	^PSi.,
w:batch	:H<J<q
w:bath	8H]K=Y
w:battery	=FbIY?
w:bautizo	HK@M;n
w:bay	7^LUOK
w:bb	ANDNKe
w:beach	BISM?]
w:beantragen	PFS<JT
w:bear	XH0HL]
w:beat	?F9KBo
w:because	>SaT>M
w:become	5FaEUN
w:bedarf	EMaFKE
w:bedingungen	II;YCa
w:bedrag	aI*93Z
w:bedroom	<N<OaL
w:bee	QL<Ke=
w:been	BABIIk
w:beforehand	aLYKH:
w:befristet	8CV<0Z
w:began	Q?0F>n
w:begin	=;UMVT
w:beginn	=YRAXK
w:beginnen	aZDIV:
w:beginnt	CJEI@c
w:begint	DAKFcB
w:begleichen	rDV>E-
w:beglichen	<J?GFl
w:begonnen	A=Ra<V
w:begun	TCLG?P
w:behandel	GGFMGc
w:behandlung	9K@MHq
w:behind	KAf@MG
w:bei	aN>E[A
w:being	_5ZM%F
w:beitrag	@S=E?f
w:beitragsrechnung	4B=F=r
w:bekannten	EILKKa
w:bekommen	/HDAWh
w:bel	9G4WEg
w:belastung	?SBHB_
w:bell	^G8G5O
w:bellinzona	TI:JC[
w:below	RZ4XRE
w:belt	NA8CaM
w:benedizione	IK>K4p
w:benefit	F<eE6M
w:bent	(WJaa>
w:bereit	<DME@e
w:bericht	?E4@3u
w:berth	iCQ[56
w:bescheid	P?<O^I
w:besprochen	F<[EZG
w:best	2ICD;h
w:besteld	AE<K<o
w:bestellt	DB7Z7a
w:besten	dJCBR;
w:bestätigen	@IZDPM
w:betaal	oE8P28
w:betaald	j6N@,C
w:betaaldatum	JW>@CR
w:betaalt	fc?7K7
w:betaaltermijn	kB:HL<
w:betal	Jaa?.7
w:betalen	X7LC=T
w:beto	WMBE:Y
w:betrag	Rg46H>
w:betreff	AHHKFa
w:betrieb	GLXG<U
w:betriebsferien	FL<JCf
w:betrifft	DH<EEi
w:between	CF-HXg
w:beurt	>==I_I
w:beyond	/FiD1D
w:bezahlt	1>TP;m
w:bezwaar	7G77]^
w:biblioteca	BJ=G@g
w:bicycl	6L:Lj@
w:bicycle	;KGI[V
w:bien	n7)7CK
w:big	<M8KIh
w:bij	NJL_S>
w:bijdrage	a<:]F?
w:bijna	AAdKCG
w:bike	8VXDaF
w:bilbao	;DAH@k
w:bill	_I<F=S
w:billet	<A>?[V
w:bimestre	JOFONa
w:binnen	^1MOTA
w:bins	;B2J=s
w:birch	CMIONb
w:bird	IB5JW[
w:birth	?MBMTj
w:birthday	:FWG.[
w:bis	H9OQUV
w:biscuit	CDVK>c
w:biscuit's	DF=I@j
w:bisher	KK8JHl
w:bisogno	[YUT;A
w:bit	aG]AW=
w:bitte	];:Qc6
w:bitten	ZD@;a4
w:bizum	mB566C
w:black	=I>HaO
w:bleiben	5Fi5.T
w:bleibt	M=EQMX
w:bles	b[<JD=
w:blijft	LM[>.R
w:blijven	:DaP.O
w:bloccato	?R5GX_
w:block	=E^EZG
w:blood	6B5C^S
w:board	A?-B__
w:body	MK>HaI
w:boete	8JMLJh
w:boiler	N9G@OY
w:bollettino	g?4D>O
w:bollino	:@_D;S
w:bon	7E]>YM
w:bond	Q7XG2V
w:bonifico	_1576R
w:bonu	.CBAZg
w:book	V>D>aN
w:booking	=L9K]M
w:booster	1?MDp=
w:born	DI?JEo
w:borrow	TGX==M
w:both	_DQAb4
w:bottl	=J=FOc
w:bottle	@MIMYY
w:bought	Q3GDH_
w:bound	3N6bVM
w:bowl	LKXD6Y
w:box	.QpaH>
w:boxe	0CUFWP
w:boîte	aS9:4c
w:branch	8AEEUm
w:bras	BHCK8k
w:brauchen	LOI^_3
w:break	<@GadA
w:breakdown	2@iEGA
w:breakfast	RG6INX
w:brest	JKBMFc
w:bridge	5ECG=k
w:brief	-=PJOb
w:briefje	8EObV<
w:bring	e855aB
w:british	8DLGWc
w:broadband	=aaG7R
w:broker	Y;9EaO
w:brother	6LCK9m
w:brought	MA<GSa
w:btw	=QGI=b
w:buchen	Yp8WB"
w:budget	@JANFo
w:build	V@PF7Q
w:builder	KK/E:m
w:built	;J7I;p
w:bulb	SKCL?Y
w:bulk	AbLNJB
w:bulletin	;G;KNa
w:bureau	fH>E4Y
w:bureaux	GK=W@a
w:burgo	CM8SC]
w:burn	>JDM9m
w:burst	5I6I[[
w:bus	L1NJ>[
w:buse	9G<D7n
w:busines	b@KB9I
w:but	TB8A7i
w:buy	4?K>7k
w:buyer	K@2E_T
w:büro	MHV=5]
w:c	QCK73a
w:c'est	TPJd,B
w:c'è	5FK[2Y
w:ca	TFHJ:Z
w:cabinet	K^HJX;
w:cachet	@KTZ:H
w:cada	;88@8t
w:cadeau	WA:C4h
w:caduca	05k@7G
w:caducidad	:=kGA?
w:café	RE6BbI
w:caisse	=f9JCE
w:caja	O>T><^
w:cake	KF5I+k
w:calai	8KKOHj
w:caldaia	?Ja:KR
w:caldera	FE;J;i
w:calendar	aB-@PN
w:calendario	BG=L@j
w:calendrier	;HEIEk
w:california	FOGN@h
w:call	aAHT=P
w:calle	BENH?c
w:calçotada	AGAJo1
w:cambia	1SaO<K
w:cambiar	INFNHa
w:cambio	=BBJaM
w:came	:?.H5~
w:camera	DLBM:m
w:camp	:B)AeJ
w:can	R?IH^N
w:can't	>=a6m<
w:canada	I?[:6R
w:canal	=DBHYX
w:cancel	:O7q[6
w:cancelar	cG?EW6
w:cancelaremo	rJD7?-
w:cancele	ELFaFK
w:cancell	P5@P2h
w:cancellation	JA+cUK
w:candidat	TN@JBU
w:candlelight	>IAF9k
w:cannot	WHpB.1
w:canone	Cf4?.T
w:cantidad	eB?H>H
w:cantine	VE8?;W
w:capital	<;5HGp
w:caption	IbH^I4
w:car	/SaT_@
w:card	GTZH9R
w:care	D@h9DI
w:caretaker	GM<C_O
w:carga	4g5=7S
w:cargará	ZW@E>D
w:cargo	8lU:JA
w:carico	@a=KDH
w:carnaval	KEHNBe
w:carnevale	GI9JTX
w:carol	3HX@>j
w:carri	>W@Q_T
w:carry	>BjdN3
w:cars	CJ6KaL
w:cart	AZ;CAa
w:carta	+wS>%?
w:carte	IJS+LY
w:cas	<IB2Te
w:casa	0>67qI
w:case	H82c8a
w:casella	GFe@CC
w:cash	p7-<"N
w:cashback	:IAOKh
w:cashier	aK<J7X
w:caso	3VHNVQ
w:castle	?LaI>M
w:cat	ALJMEd
w:ceas	6DwC>+
w:cease	1B|I7'
w:celebrada	AIEMId
w:cellar	:G;_;T
w:celle	BIaJFG
w:cemetery	EIGH?_
w:cent	9GCX8g
w:centrale	>>d;0P
w:centre	;GA=Qd
w:centro	=DPCQW
w:ceremony	>KALVV
w:cerrada	AH?I@l
w:cerrado	;E8D;o
w:cerramo	_F<MBK
w:certificate	2Bb=JO
w:certificato	9GWG7[
w:certify	6I>KAp
w:cessa	EHlIG5
w:cessera	G?eB@C
w:cesserà	>FaF;J
w:cette	aI@JOE
w:chacun	?h;C@F
w:chair	KC7GUV
w:chambre	DJ=IaG
w:chang	<QK1hS
w:change	205;{L
w:chantier	cH8GCT
w:chaque	2U5:Wc
w:charg	Am;Y0L
w:charge	eKBV;F
w:charity	CI4Hda
w:chat	3B;DYj
w:che	EaK?SL
w:check	NAL:L[
w:cheer	8FHKAk
w:cheese	I=7JOd
w:chequ	ac8?R1
w:cheque	cL;9IJ
w:chez	';4Ma]
w:chf	XWS74J
w:chi	=5J[<]
w:chicken	7KF>Ob
w:chiediamo	fKBDL7
w:child	W@DNNO
w:child's	TETH>S
w:childcare	VLeMD9
w:children	?HRJ@a
w:chimney	:KG>?i
w:chinese	JN=MaG
w:chiude	ASgC1?
w:chiusa	8I5G9y
w:chiusi	KKFLFa
w:chiuso	MF6A9m
w:chiusura	<E9I;r
w:choir	XGZG6I
w:choose	%=Y9k4
w:chp	CKHM@g
w:chrg	ELJNKb
w:christma	IW-@#l
w:church	PB7H4a
w:chèque	mJ-3,H
w:ci	PO9G[R
w:cialde	IJdJ>C
w:ciclo	ILdKGC
w:cierra	/7b=-Y
w:cimitero	IO<K6o
w:cinco	4>W?;X
w:cirugía	AI;K[O
w:cita	4:;BR^
w:citation	YN^JC<
w:citizen	UM>DaE
w:city	@D5J2w
w:civil	?I?J^O
w:claim	1NP9gT
w:claimant	BE?CV]
w:clas	;9X:OT
w:class	]H3H9]
w:classe	:C5COg
w:clause	OGLL?X
w:clean	N@DI3f
w:clear	m;:<:N
w:clearance	1GFG?g
w:clerk	aH7B,a
w:client	a?MOFF
w:client's	BN<NFf
w:cliente	8]MBOK
w:clinic	(C:Ca_
w:cliënte	>@]C:P
w:clock	HL:J]O
w:clos	Q=MAOY
w:close	R6QgV:
w:cloud	;BgD6B
w:club	D7HVYO
w:club's	AKbLDG
w:clubhouse	OH?JdF
w:cm	;LAJ<p
w:co	a9NDXF
w:coach	V=+5OY
w:cobertura	J9b?3O
w:cobrado	0=JLMq
w:cobran	[E:M:Z
w:cobrará	6^MJBP
w:cobro	Sa:A<A
w:code	?;S8S[
w:codice	BCOF@_
w:coffee	=J5L3u
w:cold	:LDJ=i
w:colin	HG<J1h
w:collect	Iy(AT9
w:collecte	>IBL0u
w:collection	RW@8AV
w:college	eG^I4:
w:colonia	=CVJ;X
w:colour	4IWD5f
w:com	H?W<NQ
w:come	UUY=LD
w:coming	P9aJTI
w:comité	DHGZh6
w:comme	MaRU_7
w:commenc	/BTF>a
w:commence	8G6FX_
w:commencement	AG9K7y
w:comment	6H1AsB
w:commission	1AAE>m
w:committee	LE,8Yc
w:communication	aE=D;Q
w:communion	GLJN?g
w:community	9GAHVa
w:como	bSKW"B
w:company	:a8>8j
w:compañía	AECR7d
w:competition	>K?HYS
w:complaint	MI:I:e
w:complet	-AaF2a
w:complete	RG/<_K
w:completion	SAQG?R
w:compra	8BT?=a
w:compreso	aRTfG)
w:compri	?G_D_8
w:comprobante	;GBB_S
w:compt	nE<F<8
w:compte	Ja;U3M
w:compter	D@J@[T
w:compteur	DF=AaR
w:comune	7@O?0p
w:comunidad	WURF=K
w:con	OLW@LO
w:concedida	6F]HGd
w:concern	7M<JCr
w:concert	@@2COe
w:concession	8KaJZB
w:concessione	9EoE39
w:concierto	KJGKaA
w:conclud	8ErE>2
w:conclude	BGaICG
w:concluye	A7eB?E
w:condition	AAT>E[
w:condizioni	CW>WE^
w:conexión	4G^KNX
w:confermiamo	FDUFe;
w:conferr	@K:M?l
w:confidential	CI9JBk
w:confidentiality	HMCKLc
w:confirm	LC#D^a
w:confirmamo	CDOLaI
w:confirmation	=D>E<k
w:conforme	A>5IQe
w:congé	'>oM,G
w:consegna	CD=HO^
w:consent	4Ja;bA
w:consignar	aMG@IS
w:constaté	hBGI<@
w:consular	dLAJ[4
w:consult	6JaJA_
w:consultation	GF5I:m
w:consumer	;MJI_U
w:consumi	AJBNJj
w:contact	.GLGU^
w:conteggio	b@2JAR
w:content	@?LFN^
w:contest	SN<<_]
w:continu	9IKX>[
w:continue	WIdZO)
w:continuou	=I6IGn
w:conto	B^#Q+a
w:contract	3AiP6K
w:contractor	8L:@8k
w:contrario	/PZLRI
w:contrassegno	BJ_H9M
w:contrat	T;bK1G
w:contrato	B9aOJH
w:contratto	E>aN>K
w:contre	4YiAE7
w:contribute	?H>I^N
w:contributie	^:>SCP
w:contribution	b@.C4Q
w:contributo	=IHMDi
w:control	8X:Hab
w:controle	;DAFaT
w:controllo	32*:fU
w:contrôle	=Bc7SE
w:convenu	WEaF=G
w:cook	@G>J^J
w:copertura	7Tb4O@
w:copi	>H4AlJ
w:copia	=GS8eD
w:copie	8FOPZN
w:copre	?Xp?@.
w:copy	1CJAW^
w:corn	II@K4k
w:corner	ZFEI>Y
w:cornwall	IOKNIa
w:corporate	PJ@IF[
w:corporation	]D4G;Q
w:correction	JJ:Gk7
w:correo	.GSeD@
w:corriente	AE]<RK
w:corso	QIg7"D
w:corte	SF;J9d
w:cortesia	ZI>Ia<
w:cortile	<E=BaP
w:cosa	b^SDN/
w:cost	eH/@DP
w:costi	AF7]A]
w:costo	7[RBMM
w:così	5B6UTZ
w:cotisation	C]M><Y
w:cottage	gIIL@E
w:cough	dMUMX5
w:could	kA&=@Q
w:council	1@OABm
w:count	Z?,?aM
w:counter	l;J@W2
w:country	>MbHDK
w:county	JCOG1]
w:coupon	O?)EBq
w:coupure	SKCJ<a
w:coupée	AE:K8r
w:cour	2=b=OM
w:courier	3F:I7r
w:courrier	4>Ff5W
w:cours	@GHGXX
w:course	&BKD^X
w:court	U9UARL
w:couvert	QFa:9M
w:cover	KEjL=A
w:coverage	G>k6M9
w:cr	;=LMHp
w:crack	QIbKH>
w:crane	CMEMCa
w:crat	=J4_YD
w:credit	?2aCBa
w:credito	>_]C8J
w:cros	aKHK?M
w:cross	1I<I?x
w:crouch	JLENIc
w:crown	(ANGfH
w:crédito	>^9K^E
w:cs	;K4J?n
w:cubierta	<HdE<E
w:cubre	4Ka=AN
w:cuenta	Zk(-DF
w:cumple	ACg@BA
w:cuota	Pd44/Y
w:current	D<YBIU
w:currently	JKDMHb
w:curso	R>WCVC
w:customer	I=VB3Y
w:cut	m>";TO
w:cutt	BIAN:f
w:cv	@KUHBa
w:cycle	:;<HFl
w:cylinder	YLAL<V
w:d	6;X@,_
w:d'accordo	DB@F5m
w:d'assurance	GEaJDF
w:d'auto	9J?;j=
w:d'eau	9DYGVM
w:d'effet	FJ:LEm
w:d'envoi	?KCJCe
w:d'expiration	<HSIFR
w:d'hiver	BKEK=h
w:d'ici	i/AUI:
w:d'identité	>IU=g0
w:d'inverno	>DKJaF
w:d'office	<LRa@@
w:d'une	>L7FWa
w:daar	BHC?aT
w:daarna	JTj1R;
w:daarom	aDZG:F
w:dafür	<J6XVV
w:dag	*TU3PS
w:dagen	RCcF=?
w:dagteken	AG>KCq
w:dai	@JG@]P
w:daily	2I2DPu
w:dall	FIAE>h
w:dalla	Ba;>6]
w:dalle	=CAPPZ
w:damit	<SND[U
w:dan	aEgHa*
w:dana	AK@KBk
w:danach	FY][E.
w:dance	AH;H>o
w:dank	DE@GDj
w:dankend	C?HLKc
w:dann	]RRZM0
w:dans	c:MZ*K
w:darauf	CKEh=A
w:dare	ADI>aH
w:darin	:M>?Fi
w:dark	9?kAA9
w:das	MUZT<F
w:dass	L?AWXM
w:dat	CYVa"O
w:data	?dH=+S
w:date	RDPFFa
w:dated	JF>G>m
w:datum	C8KUZR
w:dauert	DJhDBD
w:daughter	DF;I?i
w:daughter's	TK<ME_
w:davon	aC9^<A
w:day	U@FCOV
w:days	]DR>MG
w:dazu	@S:I_L
w:dd	YC<K>_
w:de	QMG@R[
w:dead	.AnJ;@
w:deadline	M2#LjE
w:deal	5:U?3_
w:dear	TKL:;W
w:death	;L_KIG
w:debe	d>OR-E
w:deberá	WEY@]3
w:debit	E~5=6.
w:debito	o>:MA6
w:debt	dD4B^7
w:dec	@IEM?h
w:december	>C?]>e
w:decide	BL7@6j
w:decir	?BLX9Y
w:decision	+F>=Kq
w:declan	eGC@IN
w:declar	FL>NIi
w:declaration	?EODaK
w:decorrenza	8@aC/R
w:decreto	EKCMBa
w:deduct	Mh>KDD
w:deductible	7IODCb
w:deduction	a73B0M
w:deed	KH9BDa
w:defendant	;I:F9l
w:degree	>K7G^_
w:dei	L?07Rd
w:dein	>GDA:j
w:deine	<F@4;m
w:deinen	7SM?;c
w:deje	HGRZU>
w:del	C<QDQa
w:delay	7K8LWi
w:delet	:IZII[
w:delhi	BIGMGe
w:delinquent	i;2E?G
w:deliver	AA;RU[
w:deliveri	?K;K?m
w:delivery	H=L@/h
w:della	<OCPL^
w:delle	R<4VbL
w:dello	KJZE?T
w:dem	ZCQG2X
w:demand	bE:F;K
w:demande	>TN=bD
w:demandé	8TOD=[
w:demeure	aEEHFL
w:den	QPT<XF
w:denise	cH?@[A
w:denn	;EQe5G
w:dental	?D[C+[
w:dentro	?IK:ZX
w:dep	D@DN8i
w:depart	7IKK_I
w:department	QI6EQ_
w:departure	7E9KNa
w:deposit	d<AD0U
w:depot	FL9KKi
w:depto	@GSHCX
w:depui	HB(U.s
w:derecho	CCaG<J
w:dernier	P5BYAY
w:dernière	S8]G9L
w:derrama	gf2G:*
w:des	M:;IY^
w:description	6CGKJp
w:descuento	1SI@9f
w:desde	>I=V>j
w:desea	:IWW6O
w:deshalb	TJh@95
w:desidera	:EcAJP
w:design	BMENCd
w:desk	[?aW<>
w:despué	M:[]3F
w:dessou	6YIO@W
w:detail	F@VAYQ
w:detalle	7G?AaQ
w:deurwaarder	aJ@FAH
w:deux	T=_EAL
w:deuxième	R^8F:L
w:devant	FJ8J;k
w:deve	YAa^*<
w:development	>M[KCP
w:devez	bI@DHJ
w:devi	?G5FWj
w:devic	=DSHCT
w:device	C>cMOI
w:devolución	SB:C]H
w:devuelto	.3=KI|
w:dex	HMDHJc
w:deze	H>MUTP
w:diary	WM;I[Q
w:dic	ENGOLd
w:dica	7FIYTD
w:dice	:CRZ6U
w:dicembre	FX<BBZ
w:dicht	CI/D7y
w:diciembre	;M8<Ya
w:did	(H(A4~
w:didn't	9J9K@n
w:died	DKEMBf
w:dienst	?G<K=n
w:dienstag	7?0?i?
w:dient	dK]B@7
w:dies	@;p[72
w:diese	UD_=PC
w:diesem	:W=?T^
w:diesen	QKJ@c2
w:dieser	aJXHa5
w:difference	Z]@J9?
w:dimissioni	@@AZXN
w:dinner	<=4ESd
w:dinsdag	HC0?hJ
w:dir	9Ha?DU
w:dire	ZI[]@3
w:direct	"u=?PY
w:direction	8E1P7r
w:directly	FNJOKa
w:director	[L=I_C
w:dis	@Kd[77
w:disappear	-8WD[K
w:disc	EKeMF=
w:discharg	OF2F8j
w:discharge	VF/?aN
w:disclosure	BK?FEh
w:disconnect	2?ZJEW
w:disconnection	rNILI/
w:discount	^>O=4I
w:disdetta	IILa6M
w:disdetto	RL]>FK
w:dishwasher	=K?L>g
w:dispatch	;H>H=j
w:display	?LQL>b
w:disponibile	dDJNAB
w:disregard	%JBD=}
w:district	6F7C-v
w:dit	aESS;A
w:dite	>K4MUe
w:ditta	AL8E<j
w:dividend	,KGLCt
w:dni	:G_?SL
w:do	XRQQV:
w:dob	:E5I<~
w:doc	=MINMf
w:doce	CBDc@L
w:dochter	QEQJ>W
w:doctor	8aHKQL
w:document	4E<CdX
w:documento	;F;C8l
w:doe	RC7[WB
w:doen	Q6;:^M
w:does	dG[A+B
w:doesn't	^IS?[?
w:doet	B@JSVR
w:dog	@ISH9^
w:doing	=M?NKl
w:doivent	[DDCa?
w:dollar	aCFD+Q
w:dom	DF@J>h
w:domain	KRa:<K
w:domanda	=LX<a?
w:domenica	QF28gD
w:domiciliation	V[;KBH
w:domicilio	6>7>kF
w:domiciliër	.r.@4B
w:don't	I9GaKX
w:donation	.X>G9m
w:donc	LQIN?X
w:donderdag	;<9EaI
w:done	>;K<Kh
w:donnerstag	GN=M:k
w:donné	?Ff2?P
w:dont	REFH?Z
w:door	KR8ILa
w:dopo	/4aXDJ
w:dos	aP;B<W
w:dose	*7K>iL
w:dossier	A=Q=aV
w:double	-B-Ca]
w:dover	8KKOHj
w:down	W8a;LD
w:download	>KcEX5
w:dr	M:;?RY
w:draft	cX2=S:
w:dran	ZB5?QY
w:drauf	TKZA=L
w:draw	Y<JDHT
w:drawn	c<7KAJ
w:drei	L;g:c7
w:drie	Z<f<:D
w:drink	/GNC5k
w:driv	:Fb?YK
w:drive	EA[>@T
w:driver	[F=DVM
w:driver's	LM?CQ[
w:droit	Q8VN2S
w:drop	a@EFUI
w:dropp	RANI=S
w:dry	.AWAPX
w:dt	Z;6F4W
w:du	ECBHLl
w:dublin	BMLM3l
w:due	X?GB]H
w:dues	ZX3?&R
w:dura	=EaO6P
w:duración	>RQFFW
w:durante	FK<KAj
w:durarán	FJAJBf
w:durata	9B~=7)
w:durch	DDYaA<
w:durée	BE_:8N
w:duty	UEC@<V
w:dwarka	AIGLGf
w:dès	8ON@WQ
w:débit	Ee6GDL
w:débito	<n8C=7
w:débité	3kA[B2
w:début	=PFE<a
w:décembre	J<7CgC
w:défaut	Y@]]86
w:délai	aRUOK?
w:délivrée	HF>MEf
w:dépense	IKFMLa
w:déplacé	FN;JDj
w:déposer	cDN?Y9
w:déposé	B]<L=T
w:dépôt	IE<MXW
w:días	DGi>.K
w:dû	QW>GVD
w:dürfen	fGXD]*
w:each	h[5CM?
w:earlier	BCV>L^
w:earliest	CF1BY]
w:early	'BBBSl
w:earn	.BaF9T
w:east	D9II6m
w:easter	<HP@Pa
w:eat	?K:FLf
w:ebenso	FOHCKa
w:ecco	bGALIG
w:edition	:EDLEe
w:ee	8E<D6q
w:eee	BIAJ@g
w:een	39SUSS
w:eens	=EACaL
w:eerst	;e;C7S
w:eerste	[_B8Z:
w:efecto	<<K:3j
w:effect	9A[@/X
w:effective	I>HD>d
w:effectuer	VEb@F0
w:eft	bB>I5H
w:egger	DH>MId
w:eigenanteil	[BDG?W
w:eight	;EaBAZ
w:ein	T[@_:J
w:einddatum	:9w@3-
w:einde	:>oXU%
w:eindigt	*5Y:9_
w:eine	[9=AG^
w:einem	FJU@JT
w:einen	SLNR@R
w:einer	ZEaN@5
w:einfach	aZaJ7?
w:eingang	a?7Y;I
w:eingegangen	@F3I5s
w:eingehende	?HKMLe
w:eingeht	dIE[=4
w:eingetroffen	JO@]HS
w:eingezogen	Qd8DF<
w:einlösbar	8Ba>7O
w:einmal	UF;GB_
w:einschließlich	WAB_Q8
w:einspruch	>N7>s-
w:eintritt	@C:D7s
w:einverstanden	SIBd><
w:einzuzahlen	jF6D:<
w:either	QC]@EM
w:election	5HQJ6b
w:electric	RH;K6m
w:electricity	A;[@IR
w:electronic	9HTO_O
w:eleven	OHCLFa
w:elk	HIS=GY
w:elke	OEb87K
w:elle	@Xe@-K
w:else	QG]/LN
w:eltern	7GBE3m
w:elternabend	EJAJcA
w:elterncafé	FKHLbB
w:em	H9Q?5Y
w:email	-DV[]L
w:embassy	aKAG8L
w:emergency	8ECJDq
w:emessa	CHFK?l
w:emi	]R8I=I
w:emisión	;G=KAv
w:emissione	=B6J9p
w:emitida	>EAKGg
w:emitido	:F9K>n
w:empieza	^<UT^8
w:empiezan	GG?JOZ
w:employee	>L>FFo
w:employer	#H?@?~
w:employment	=Ga>:S
w:empti	aG8E[@
w:empty	ED]:CV
w:encaissé	6JLOMk
w:encargo	C:^JBJ
w:end	J=U_-Q
w:ende	ABa91P
w:ended	9A1>8{
w:endet	A3]XEE
w:ending	;ae>:B
w:endorsement	DK;MDh
w:ends	,6sF4G
w:ene	aCAADB
w:energy	[M:@1Y
w:enero	Ng3:/N
w:enfant	IL[If6
w:engineer	">N<jN
w:enjoy	*BZB/o
w:enough	E[:c3U
w:enrol	KM;BXV
w:enrollment	CH@F>l
w:ensuite	BZUA?R
w:entfällt	4;9BWj
w:entgelt	6C<GGn
w:entitl	,BkI:I
w:entièrement	JKDLDd
w:entlassung	LMBOKc
w:entra	??NF>]
w:entrada	:>/a]J
w:entre	H-(>[Y
w:entrega	8>+VhC
w:entregado	EHDNAi
w:entretien	;CK?bD
w:entri	aEO?_2
w:entrichten	lF6D>:
w:entro	a4E_Y/
w:entry	Z@V@AJ
w:entrée	EE?J<j
w:envelop	II7J2f
w:envelope	hEVAL3
w:envoyé	@H@I?k
w:equal	bFCG_6
w:er	bI:QGK
w:era	'41;0~
w:erfolgt	:VDDaS
w:erhalten	;7T99h
w:erlischt	?Eg^@0
w:erneuern	GU:EGa
w:erreichbar	FLEEBg
w:error	<H7Cd]
w:erst	9X:^<a
w:erste	Ig*A1U
w:ersten	dXAE:<
w:erstlaufzeit	HK]6IO
w:erstmal	5de1B7
w:erteilt	WUBD=Y
w:erwarten	gBEIE<
w:esa	4<aQ>V
w:esce	ED>K;k
w:escrito	B?NTPQ
w:ese	Y<?L^I
w:eseguito	691BSZ
w:espace	<DLb3K
w:espera	SGc>a1
w:espèc	[EEC<S
w:essensgeld	>aIHFH
w:essere	FC]UQ>
w:est	;>K@Of
w:esta	]<QHGK
w:establish	@J:NEj
w:estar	PCB?YT
w:estará	DH@I?m
w:estate	SH?J:T
w:este	A?8ca?
w:estimat	2E=EUd
w:estimate	/G*DTt
w:estudio	4C>HBq
w:está	1=b18_
w:et	G]YBa>
w:etwa	3C9[7m
w:eur	pF"=6E
w:euro	fhMB%=
w:evaluation	DMEMFc
w:event	7JHIaS
w:ever	GDIG3c
w:every	LWE;HZ
w:everybody	<D^:.g
w:everyone	MF5D3h
w:everyth	NF6?3j
w:ex	4H4D<s
w:exam	P?KAaI
w:examen	;BZ?SN
w:examin	AMGIIc
w:examination	]B2E_F
w:example	":bZ'f
w:except	KM9LTd
w:exception	SK@C[K
w:exces	g;4G@I
w:exchang	=H7LDp
w:exchange	6?3H9r
w:excl	9KIKJa
w:execut	?JMKBa
w:execution	BMBNLe
w:exemption	=DlIE:
w:exercis	3K.HAv
w:exhibit	JK8K@i
w:exhibition	VK3I;g
w:exigible	q<:G?3
w:exist	EIcMEN
w:exit	5EZRWE
w:exp	*1s;.:
w:expect	W:8<%c
w:expens	?LLPMc
w:expir	38e?4R
w:expiration	)8];5T
w:expire	83fA[@
w:expiry	">pB<H
w:exposition	DN8FAj
w:expres	<I@JCk
w:extend	LEfE7?
w:extension	OHUGc<
w:extra	M6E>N^
w:extrait	>HVL?Y
w:extraordinaria	WF?IGV
w:eye	IH6K^Y
w:eén	WBUW8D
w:f	O;M>XP
w:fa	aQB@TF
w:facciamo	CC8GT[
w:factura	ZS#Ta<
w:facturación	<H;G^U
w:facturado	HJHMJa
w:facture	MB<FRa
w:facturé	/CLR^W
w:facturée	MNGNLa
w:factuur	QHOE=[
w:factuurdatum	DDEKGg
w:fail	H>QTUL
w:fair	7<@FTl
w:faire	jG&J^9
w:fait	,LO9Bh
w:fakturadatum	;H?JCm
w:fall	h7aQ0<
w:falta	=F;<6p
w:famiglia	9GYDFc
w:famili	PK<IHW
w:famill	gFDA@>
w:famille	FHSC<X
w:family	D;YAIZ
w:far	4Hh[7H
w:farm	@GEGNa
w:farmacia	ALIMKc
w:fase	DLBNEk
w:fast	8JDIVZ
w:fatta	]@6;QJ
w:fattura	=aNQ8J
w:fatura	-EEJCt
w:fault	9KaJ@K
w:faut	^Ia:<3
w:faute	IFS@_K
w:favor	aIS9],
w:favore	-<77sJ
w:favour	^GUL9L
w:feb	cJDKHC
w:febbraio	aaZXA4
w:febrero	QcaG<;
w:februar	RdRIA9
w:februari	Xd8JDA
w:february	bEaG:;
w:fed	@MHNKb
w:fee	jW?K/G
w:feeling	:N6s55
w:fees	w:I?"=
w:fell	7F?JRi
w:fence	5C9E8n
w:ferie	;KhG9?
w:ferien	<IWF@U
w:ferme	YD7F?a
w:fermeture	CI=X=c
w:fermo	ADWC:T
w:fermé	HGNJ?a
w:fermée	DH>LBn
w:ferry	IH1A5n
w:fertig	9D9YAj
w:fest	_>HBWC
w:festa	GI=MQY
w:festivo	FC7F?l
w:fetch	9AYE_L
w:feuille	YB:FZF
w:few	:JMI?f
w:fibra	9C_JDP
w:fibre	R?5I@e
w:field	4EOGUU
w:fiesta	BIID>h
w:fifty	9H[JEV
w:figur	;IEIVd
w:figura	kIAGA7
w:figure	a[@GDF
w:fila	9^FT5W
w:file	QWN:TG
w:filed	0IRFaO
w:filiale	>J@Z@Z
w:filing	GH3Hh>
w:fill	H@UEo7
w:fin	L3THSJ
w:final	[?V;IJ
w:finale	DH?K4r
w:finaliza	DGfFH:
w:finally	BK>^?V
w:financial	<LRLKX
w:find	TAS6BU
w:findet	AH>GTW
w:fine	j;K8=D
w:finisce	=WuA7'
w:finish	6:j<"Q
w:finit	A?p:8?
w:fire	6FcG0P
w:firm	PGOI9S
w:firma	c8DREC
w:firmado	WAG>[L
w:first	XW;>?Y
w:fiscal	DL@MJe
w:fish	NEa<MH
w:fissata	AAFEaJ
w:fit	ZGbDF<
w:fitnes	EMAMHc
w:fitt	B@,C)x
w:fitter	GH7KYa
w:five	MF;TXR
w:fix	YCcD3?
w:fixed	=Ap<L>
w:flat	9A];YJ
w:flight	7GRIRX
w:flood	=KJKAb
w:floor	<B-ECr
w:flower	<L<KZa
w:flu	;M:KaS
w:fly	7B]?aI
w:flying	[D<J;S
w:fob	9FbJDI
w:folgebeitrag	AL<MFi
w:follow	U>:>?c
w:fond	cE:C;J
w:food	9<QEZY
w:force	1CaA/S
w:forecast	RH:F;Y
w:forfait	5BIIEl
w:forfeit	LIdH:@
w:forget	MDJG,c
w:form	6ITHfG
w:forma	:W@W6a
w:formule	>UZU5K
w:fort	?H_F:O
w:fortbildung	8CeG6E
w:fortnight	O^XJ;C
w:forward	?C6C^X
w:found	e7BW*J
w:four	L;^IOJ
w:foyer	RH??2h
w:fr	Na&JaJ
w:fra	EHDK<h
w:fraccionado	gaNNN2
w:frai	L>OJ^J
w:fram	9F^H=J
w:frame	]HsF>(
w:frau	;@<ARi
w:free	1JR3Fh
w:frei	7;JAMa
w:freiburg	DLAMFh
w:freitag	SD7]VH
w:fresh	4EiK6E
w:fri	Z;JH]>
w:friday	W9UNLH
w:friend	+DjP.K
w:frist	U=XF2M
w:front	dEMO2K
w:frost	XEJG:T
w:frozen	UJJH9Y
w:frühesten	EHR>:[
w:ft	4F[I9S
w:fue	8G6A>m
w:fuel	PDEG3a
w:full	U;XKQD
w:fully	0KLJB_
w:fund	_2U9.N
w:funeral	KD7D0f
w:further	OJm:B@
w:fv	:HbKGC
w:fx	BIJMHe
w:fällig	^a];H'
w:fälligkeit	]AP<,M
w:fälligkeiten	iBIKJ>
w:fälligkeitstag	U>>G?U
w:fällt	CFfI<?
w:février	>KRBOW
w:fünf	?I]HCS
w:fürs	>JUIaD
w:g	2BRD6f
w:g'day	8J:KBk
w:gaan	BELF4j
w:gaat	Wa@I=N
w:gal	=KFNGj
w:game	GD8H1l
w:gap	_Z0GXW
w:garag	6NbFf0
w:garage	X?NQDM
w:garanti	RPYC7L
w:garantie	5?y=72
w:garantiert	>H5@?m
w:garantía	8<^D8N
w:garanzia	7>e@<G
w:garden	<9<=/s
w:garder	YFg;:8
w:gas	O0BBMa
w:gasto	S907bQ
w:gate	R>]<"S
w:gave	?DZD0Z
w:gb	<<hA-G
w:ge	VGJP9W
w:geb	BE>LEv
w:geben	OEV^H2
w:geboren	FFAIDb
w:gebucht	8JEK>m
w:gebühr	IP7O9a
w:gebühren	V9HGIO
w:gedaan	CAVJ7]
w:gegenstandslo	@L?=@h
w:geht	BMmOB8
w:gekauft	?G<MCl
w:geld	~L>"(;
w:geldig	;DT;8Z
w:geldt	2BF<9m
w:geliefert	;G<K@q
w:gelieve	TG^BX1
w:gelöscht	6J]G>R
w:gemaild	8CAMFm
w:gemeente	D@8?Ti
w:gemäß	GGaMHH
w:genannten	<]PICV
w:general	8HJJbH
w:generat	LIAF<g
w:gennaio	^=?JDK
w:genügt	7I3hZ?
w:geplaatst	<?ZC9Y
w:geschlossen	5D^@MO
w:geschrieben	<I?KFh
w:gesendet	HI>H;k
w:gesloten	<?<B%~
w:gesperrt	=H:E8p
w:gestione	FI9^=V
w:get	L;>5Qd
w:gets	qFX<F1
w:gett	G=QF_D
w:geven	[B3BRW
w:gewesen	0:7E=t
w:gewohnt	=bIJDC
w:gewoon	Mc_BG9
w:gewähren	gNMNM7
w:geöffnet	GKAJ@b
w:gibt	QG3>P]
w:gift	:T(96v
w:gigoptix	FNENLc
w:gilt	J9aO&L
w:ging	<?>K?k
w:giorni	RRMR4Q
w:giorno	UBU<LH
w:giovedì	Q>3MUP
w:girl	LKFN>_
w:giro	M<FMGY
w:gita	OA0<YT
w:give	[7aaC<
w:given	P@UP8T
w:giving	1YTWSK
w:già	Y5SD(a
w:glas	<H[E4Q
w:gli	d?2;5X
w:goed	BDI93m
w:goede	BJ<Z:]
w:goes	Sb>?SK
w:going	X4PC5R
w:gold	6<SC6]
w:golf	ZITWM<
w:gone	"=b9[K
w:good	PCiE8?
w:goodbye	2GfJ?H
w:got	CRZ9^E
w:graag	m?JHQ%
w:grab	PH4C3a
w:grace	u@-a2+
w:gracia	W67];R
w:grade	<K5Fc[
w:grande	>B:HaJ
w:grant	@9c>(V
w:grateful	fKFI:A
w:grati	.<3/Up
w:gratuit	KLFb<E
w:gratuita	2A34Y]
w:gratuite	5G07^V
w:gratuito	DF8AQb
w:grazie	ZG=Y3R
w:great	dL?K;F
w:green	)Dh8EL
w:gribouille	>EIJ]T
w:gros	.G7J@w
w:grote	BFZ>LY
w:ground	_]2?AF
w:group	0HEG9t
w:gru	C@?C;j
w:grundabgabenbescheid	cGEMJB
w:grundsteuer	fA?IAF
w:grupo	EI?J9k
w:gst	:WCZ;[
w:guarante	4FhE:?
w:guarantee	2EaG?I
w:guest	@CY@UO
w:guthaben	5C[ED_
w:gutschrift	R@?ID_
w:gym	>ZbH>C
w:générale	@F>CRV
w:gültig	8CW?7Y
w:gültigkeit	HIgJH7
w:h	B:KFiJ
w:ha	H4?M,x
w:haar	@>XEb?
w:hab	XF@JEQ
w:haben	GDIB<j
w:habitation	CIcEGF
w:hace	GaI73a
w:hacerlo	6AQd4O
w:had	,P<THl
w:haftpflichtversicherung	aKHNLC
w:haggi	FLHIKd
w:halen	Cf<G_3
w:half	lE'B[A
w:hall	@?K=bQ
w:halt	7BDFZX
w:halv	Y]PJC@
w:halve	?C_J:O
w:hamper	6_@MDa
w:hand	Y:=WLO
w:handl	@HaNCE
w:hang	MI@EZP
w:hanno	*H_A9Y
w:happen	pU/=2E
w:happy	aK3J3W
w:harbour	Q7US+W
w:hard	2J2r3I
w:harold	BLCLBh
w:has	KBK@Bf
w:hasn't	fG0T/L
w:hasta	N.VaDH
w:hat	BII5?m
w:hate	[GaMK8
w:have	Z?GPUJ
w:having	YI4CaJ
w:hay	A>WLaC
w:haya	aFGE?H
w:hdfc	CMLNHc
w:he	M>@<YV
w:he's	aB0CYE
w:head	TDAD7_
w:health	'WD<jQ
w:hear	A>KR]P
w:heard	FFIC7c
w:heat	TDaB1G
w:heb	>D:ETa
w:hebben	?MVRCW
w:hebt	9WB=VT
w:hecho	M?<F;d
w:hedge	7J6?Zb
w:heeft	X.SO%R
w:held	U<1CQ[
w:hele	8B9DOd
w:helften	gFJMG;
w:hello	MB]B5L
w:help	a>WE5B
w:hem	9>5>Ul
w:hemo	;BJIeF
w:henrike	MLBNMa
w:her	^:AGBW
w:here	W>Z;BQ
w:hereby	WH_DL@
w:herinner	9ARG=g
w:herr	.C8Abb
w:herrn	=DLEGe
w:heuer	W@aa8?
w:heur	?H<_XA
w:heure	CIaFf1
w:hi	YLM:NN
w:hier	YELU0O
w:hiermit	^HM<a>
w:hierover	AA@JBh
w:high	FLGK=f
w:hij	9R8C2p
w:hill	8I=MFo
w:him	>@6@Uj
w:hip	>M@MEh
w:hire	VSa<<@
w:his	J>JUCX
w:history	1=5J[a
w:ho	7@eOY8
w:hoeft	?SN/Ha
w:hoekstra	<IINLi
w:hof	:GU?9b
w:hogar	;FBIDk
w:hoja	GM<FYa
w:hold	O:a1SF
w:holiday	WBGA+W
w:home	C?<@Z_
w:honing	EFBK@f
w:honour	LFaE:F
w:hope	GA0B/p
w:hora	-@b:e:
w:horario	<N:I>j
w:hospice	Z;;F[E
w:hospital	a=aBKB
w:host	A>eG6G
w:hot	8FRE=a
w:hotel	i5*BNF
w:houden	TV^;3G
w:houdt	W;e9:M
w:hour	,GGOVh
w:house	Q>S<dA
w:household	:MPK9a
w:how	UiGC^1
w:hoy	FI>OH^
w:hp	JK;LMb
w:hr	9IHGaP
w:hrs	@?VCZL
w:hs	8B]]Z9
w:htm	HMDHJc
w:hugo	HKAR>^
w:huidige	IHdA=H
w:hull	DMHLEa
w:hundr	,HKK<m
w:hurry	^E>F=W
w:hut	SINFc;
w:huur	IMPB5]
w:huurovereenkomst	HGSK@V
w:hygienist	<GZJUK
w:höhe	L[<W?P
w:i	NF[C0Z
w:i'd	nF?UI4
w:i'll	Z?%R"a
w:i'm	U<"F"o
w:i've	PC@W,_
w:iban	=S>EV^
w:ice	:IHICj
w:ich	eK6Q<S
w:id	*CPA_W
w:iets	@a;LFQ
w:if	TDFQc?
w:ignore	9E.C2v
w:igual	_[.b=6
w:ihn	W_U/GA
w:ihnen	@ICCPe
w:ihr	0Bg7KR
w:ihrem	Qa>A>D
w:ihren	D>PYRN
w:ii	aW1G5M
w:iii	lP@J;5
w:ik	c8L6[>
w:ill	<NFGX]
w:im	HDb8HQ
w:immer	aHa=9>
w:importe	Q80:ZY
w:importo	Oj:A<=
w:impos	8H@K>i
w:inc	@HGKEj
w:incasso	=W6?RW
w:inception	YK8IE_
w:include	<K:LAl
w:incluido	AZ?A=a
w:inclusive	>JQd:A
w:income	:EPCcR
w:increase	AC=KIg
w:index	=@JKZQ
w:info	<CaH[>
w:informamo	G6^>ZN
w:information	4aNA,Y
w:informiamo	GGbLIC
w:ingang	XG;A:a
w:ingangsdatum	GHFKAf
w:ingresar	rGD@?3
w:ingrese	XFCJ>U
w:ingreso	Y9?FCT
w:inicia	B9]I@K
w:inicio	:B7DSa
w:initial	TLaLK>
w:inkl	D_PH=G
w:inleveren	7Ce3a0
w:innerhalb	^@MUCE
w:inscription	8CSDZI
w:inspect	1DYD2_
w:inspection	+8_;OR
w:install	8::G@r
w:installation	:I6F7p
w:installment	J3YKDZ
w:instalment	iQ2F>F
w:instead	RM"=Y]
w:instruct	kL>J@8
w:instruction	5IUj<<
w:insur	FEaB9I
w:insurance	=9j8<R
w:insurer	6fP;2X
w:interac	6:DMMm
w:interdit	LOJOHa
w:interest	aG_B+F
w:international	ILXK5a
w:internet	5CRD:k
w:interruption	FFaEFN
w:interview	<H0DX]
w:into	D9NU=_
w:introductory	/EjJD@
w:inv	9HDJEl
w:invece	QAKQ3Z
w:inventaire	KGAL?f
w:inventario	0@1CYh
w:inviare	<VCGj4
w:invierno	AN<I?g
w:invit	<KMLEa
w:invitation	;I6BJo
w:invitiamo	hLHFK8
w:invoic	YL<J?P
w:invoice	[B5I?a
w:io	0B@<Re
w:ip	BIKNLc
w:ipc	IF@FHc
w:iscritto	Y;aJO:
w:isn't	U>cI.G
w:issu	2EOE3t
w:issue	NHCC<b
w:ist	J3Z=aK
w:it	aCaGI;
w:it'll	.jIBPO
w:it's	KLaARB
w:item	.>FFhQ
w:itemiz	FNIM@b
w:its	NI_?-U
w:itself	]T<L0V
w:iva	2pF33D
w:j	0EWG<m
w:j'ai	CFTIe9
w:ja	WZZ90J
w:jaar	)IcT:I
w:jaarlijkse	<6XB=a
w:jaarnota	HG9JFh
w:jab	<FEEY[
w:jahr	XQPY5A
w:jahre	3=cS3N
w:jahren	EIBJAf
w:jahresabo	GVdCH8
w:jahresbeitrag	Pf<V@4
w:jahresrechnung	FLBLGb
w:jan	OAEH=[
w:januar	Lb_C>:
w:january	J=>HFa
w:je	[ULI=N
w:jetzt	?XZ45T
w:jeudi	<E<ET[
w:jeweil	JYJY6N
w:jij	GD3VR_
w:jo	4BPJ2f
w:joan	QG@KUP
w:job	.EQB8r
w:john	:NCNKl
w:join	ATA?'m
w:jonna	^J[LI>
w:jour	G=SMZJ
w:journey	>I]IFR
w:jr	AJDKDg
w:judg	CMCNDh
w:judge	XL<H@P
w:judgment	;LGJYb
w:juev	?D?JcI
w:jullie	5<a1TQ
w:jun	gC8F<A
w:junior	_D8H2P
w:junta	@5FA_U
w:jury	8HUHaI
w:jusqu'au	D?RYCQ
w:just	5OcWWD
w:k	<0U@/h
w:kaart	LA[VT?
w:kalender	AI>I8h
w:kamer	>IcH;H
w:kan	=9C__=
w:kann	3DN1_Z
w:kantoor	YBIK2Z
w:kanzlei	;H:_@Z
w:karim	[M@MEU
w:karte	<OFOFa
w:kasse	7B=IDl
w:kassenzeichen	TBEI?S
w:katja	EKENm4
w:kaufdatum	CK>NHk
w:kaution	P>:EBa
w:keep	mJX+E7
w:keeper	ULBNBa
w:keer	aX5;DL
w:kein	]F:=:a
w:keine	2?GXA^
w:kept	NF<@]U
w:kes	kE@MC7
w:kestrel	LK7JQb
w:ketel	@KUHBa
w:kettle	OH1L]V
w:key	W6V;a8
w:keys	3>k6WE
w:kg	T@6C:_
w:kick	[>?J=X
w:kids	C@=H2k
w:kinderen	=HBKOf
w:kindly	QOM7^E
w:kit	_G:F:T
w:kita	<THKE]
w:kitchen	OAR:WJ
w:kl	ZI;K<S
w:klaar	4Z,WK^
w:klasse	,D4I^^
w:klassen	;H;?ZZ
w:kleine	EJd@k-
w:klick	0HSYPI
w:km	@?@APa
w:knee	.GL_3a
w:knock	YEWG8K
w:know	;CPVb<
w:known	7EXJFT
w:kom	=E@D[M
w:komen	H;Y/Ae
w:kommt	??=NaR
w:komt	S3C5eB
w:konto	aZ9B*L
w:kontoauszug	ALFLHg
w:kontonummer	EMJNKa
w:kontostand	3J>MCm
w:kontrolle	7C5CdH
w:kort	=I9CDl
w:kosten	UDSO8R
w:kostenlo	VG8ZML
w:kostet	YG4BIb
w:kowalchuk	>IbKIC
w:kr	n50:)<
w:kraftfahrtversicherung	EKJLHd
w:kreeg	8I7CCn
w:krijgt	,U-6"~
w:krokusvakantie	OOFNDc
w:ksh	fF7J0F
w:kuchenspenden	FKHLbB
w:kun	PGQD_:
w:kundennummer	AJEMDi
w:kunnen	.D[T[9
w:kw	=AMLMg
w:kwh	C<SH7a
w:können	<=RZZ@
w:kündbar	7=Ri8(
w:kündigen	O=Wh..
w:kündigung	0BHqD=
w:kündigungsfrist	DG>fDE
w:kč	_94=0H
w:l	CTJD8a
w:l'abbonamento	:aMV6O
w:l'acte	LLJMAc
w:l'addebito	?_PF<K
w:l'agence	JD=W[C
w:l'amende	TJ?84_
w:l'an	CIVB?Z
w:l'anno	.W;cYF
w:l'année	]@SJ.M
w:l'article	@JZZID
w:l'assemblea	HJGJe>
w:l'eau	FJ>C5n
w:l'indice	CB=JDk
w:l'iscrizione	SI]KV9
w:l'ultima	7[bA7<
w:l'échéance	[Ag;E7
w:l'état	FJ=FZT
w:l'étude	^D?I:L
w:laat	2=aYW3
w:laatst	7@4Z4c
w:laatste	REaa8;
w:label	IDKOd;
w:labour	3EaD4T
w:ladi	]KeMD9
w:lads	[JTK;H
w:lady	ULRE=N
w:lake	@LCL>e
w:lamb	]I7K:T
w:lamp	7J=LY^
w:lampada	:C]Y7S
w:land	<>=>eO
w:landlord	a=B=-Q
w:lane	PFOF0]
w:lang	LA4V(q
w:lange	:KoJ=8
w:lantern	:I9B<m
w:laps	1<a=4V
w:lapse	3A]F?P
w:larkmobile	EC=JBr
w:las	><NNaJ
w:lastschrift	+i<ABP
w:late	dI6?,U
w:later	d>PRY3
w:latest	dAEFGG
w:laufend	;D^HEH
w:laufende	@Cc80I
w:laufzeit	;?TP9W
w:launch	;D6IcZ
w:lausanne	IKFMFc
w:laut	=HIa8Y
w:lave	?J>D<g
w:lavori	5F7B9s
w:lavoro	=BWB4^
w:lawyer	RK:CUY
w:lbs	HLFLDa
w:leaflet	JM:MJf
w:league	6IYI@b
w:leak	GGN@>_
w:learn	FK7I^M
w:lease	=IaSEH
w:leaseholder	aIHK]<
w:least	GES=Ha
w:leav	RM>SBW
w:leave	MYFhT4
w:leclerc	DJaKJD
w:lector	FL=LFg
w:lectura	8<<DT_
w:lecture	GLDIcB
w:leden	FI3U:b
w:ledger	aJ>KEJ
w:leed	:J0FQ]
w:left	?Go>@E
w:lei	3PIMdF
w:leider	CENJBa
w:leistung	6CYIB^
w:lemon	LNLOCb
w:lena	??ZG=a
w:lens	=EgE7J
w:lent	=M=L>m
w:les	QM%3U_
w:lesen	CLR<R^
w:lessen	>HFL?j
w:lesson	<8@Z^X
w:let	RB]Jb+
w:let's	iG@BS.
w:lets	LJjKA9
w:lett	:KHHaT
w:letter	HA;QIa
w:lettre	7DUp0/
w:lettura	;D5=eI
w:letzte	Lb*SHO
w:letzter	JEUX#N
w:leur	aG3A2c
w:level	@I[M6Y
w:lever	BG;JJ_
w:levi	YLZLF>
w:levy	k?/G<D
w:ley	AF3CPj
w:li	SB87SX
w:liability	@JaFSC
w:liable	PN<LGa
w:libre	DD]H:T
w:libro	7C8D][
w:licence	K@nD0C
w:licens	9;L<Eb
w:license	=MbMMZ
w:lid	AHN]=M
w:lieber	EK?b=P
w:liefst	ZJ=:f4
w:liegt	QGS<:T
w:lien	_CLF?H
w:lieu	DS6:R[
w:life	FAMAbJ
w:lift	SBBA2a
w:light	MU5G8c
w:ligne	XS.WCX
w:ligt	:>/XaO
w:like	[>MM_:
w:limit	V?IC4U
w:limite	Y<VZ<5
w:limpieza	VE:?VR
w:lindqvist	KHjKB8
w:line	3>a6%]
w:linea	:DaF6R
w:link	==A9cc
w:liquidación	EJBMFj
w:lisbon	?>@Cf>
w:list	B<TINU
w:lista	aAb<7<
w:liste	AL]SM:
w:listen	>L9^a>
w:listino	AA=JCk
w:litr	6JBJ0v
w:live	P>JA'^
w:livraison	BL@J7m
w:livré	FH@K>i
w:llamar	DL:MCa
w:llc	?KSKHT
w:llega	>CZF8a
w:llegada	FIENaC
w:lo	AAgQIF
w:load	FP@CMa
w:loan	fBGBNB
w:location	bBdVC2
w:locazione	=EaJ@G
w:lock	:HhK^2
w:locker	>D]8RO
w:loculo	?IeC;G
w:lodg	B3ABbW
w:loi	GJBLGg
w:london	;A8Jp/
w:long	PUSVX?
w:longer	NAu,E5
w:look	>EG:Vb
w:loonstrook	NOBNNa
w:loopt	IGdH/E
w:looptijd	AEfF;E
w:lopende	CC^E@G
w:lorry	UEQL8T
w:los	VO<9D]
w:lose	HIZI;J
w:loss	UIII>Q
w:lost	A;u7&?
w:lot	WB*F@e
w:love	]G;DRN
w:lovely	<K9Ll?
w:low	8JMKRY
w:lowe	BLKNNa
w:lower	DCZC6U
w:loyer	WL.@=[
w:ltd	BJ8LBj
w:luca	MFAE=b
w:ludlow	IL9KFi
w:lui	a?cA=6
w:lump	M5<J>c
w:lunch	0?AJ5w
w:lundi	?H:[0l
w:lune	<@FAaN
w:lunedì	HH<E>l
w:lyon	HJ@MBb
w:là	=DJa_;
w:längsten	^@V=;J
w:läuft	6<uN44
w:lì	?AF@Wa
w:límite	U:Sa?G
w:línea	HH=X;e
w:m	8?aLVM
w:ma	57DPYV
w:maak	tC5<N,
w:maakt	hA7H7E
w:maand	-Rs31B
w:maandag	>B4XN[
w:maanden	+Em4*N
w:maar	SWP>2S
w:machine	7CL?Jd
w:macht	c@:XX5
w:madame	V@8HaJ
w:made	B>8<Rj
w:madrid	UD2C:h
w:maestra	RH6@e4
w:mag	W<R8-]
w:mahnung	;BAJ@m
w:mail	G:P_BS
w:mailbox	[BcD><
w:mailtje	GKSTT?
w:main	5BQZ/[
w:maintain	bCFOLA
w:maintenance	R?RDAR
w:mairie	aE;B5a
w:mais	=EMNAa
w:maison	>G:B;q
w:make	mMC2L=
w:maken	QE>;VU
w:making	OIFOKa
w:mal	,gHZ8C
w:male	CC:IEc
w:malgré	<JHLKk
w:man	TAO>JU
w:manage	_G>WZ;
w:management	T=1@KY
w:manager	8:><Ck
w:mancanza	6Ff@:G
w:mandamo	7D;Y9g
w:mandat	;aS>PF
w:mandate	VT;HMS
w:mano	>H[Cg7
w:manque	[D>Ib:
w:mantenimiento	MJALEb
w:manufacture	aOPOP?
w:manufacturer's	DM;LJg
w:manutenzione	EIHI&t
w:many	@LDDbK
w:mar	TD8G:Z
w:marché	FM;JAk
w:mardi	7:/@dL
w:margaret	I=aFOK
w:marina	7FSM@Y
w:mark	JHKZ3X
w:market	PEXG:R
w:marri	7>.E3t
w:marriage	ENGOLb
w:mart	T;=8[N
w:martedì	@EVC^C
w:marzo	]Od==8
w:mastercard	bO9EM?
w:mat	7EeC3L
w:match	ID>HRZ
w:mate	^?X?CB
w:material	SH:D?a
w:maternity	;GPMJd
w:math	7CJH_K
w:matrícula	kBN38H
w:matter	iJ9H=C
w:mattina	@C:FcF
w:mattres	8KOI9e
w:matur	H?d?4I
w:maturity	?=s>L2
w:max	6A>FVk
w:may	RB=MIa
w:mayor	5BQ@aK
w:me	p:FK9E
w:meal	]MP>Y@
w:mean	jKf<M(
w:meant	RM[?>T
w:medical	/CAAj_
w:mediodía	DGHae4
w:mee	O8UGXD
w:meer	J76aEV
w:meet	NA2FVY
w:mehr	K?RX1W
w:mei	>aXLI>
w:melden	3D:1hY
w:member	ZO;N>V
w:membership	CBb_,F
w:men	AI?L?i
w:mend	8H^E9U
w:meno	2QA^;a
w:mensa	SA;GPX
w:mensual	7^[BBD
w:mensualité	@LGJDc
w:menu	192HIu
w:merci	_A:Hb8
w:mercoledì	O=5QaI
w:mercredi	;CKH_R
w:meridian	^B_JH<
w:mese	+TaN7M
w:mesi	+FbH?S
w:message	1J8e8]
w:messe	?J<I1w
w:messr	8MXNKT
w:met	FIPH>^
w:meter	F@;CNg
w:mezzo	=KRRD[
w:mi	bE1PQL
w:mid	IO8NGm
w:midi	X;-bQB
w:midnight	W@[C3M
w:miete	c>R=1L
w:mietvertrag	BKkF>5
w:mijn	M?N^"[
w:mile	3API<_
w:milk	B;=EFl
w:mill	ODLF;[
w:min	D8RH@d
w:mindestlaufzeit	?NmAC3
w:mine	:LEKcE
w:mini	BA@KId
w:minimum	KAsB>=
w:minuit	EUeZ<*
w:minut	1E>FHo
w:minute	;LBIRY
w:mir	m?3OM4
w:mis	>LMEZQ
w:mise	;F;IAt
w:misma	7^P?TK
w:mismo	K>cN8:
w:miss	q=.EKE
w:misschien	>IEHEe
w:mitad	]a?G?;
w:mitgli	ALeI<A
w:mitgliedschaft	QGaE?F
w:mittag	EL@f:A
w:mittwoch	[@2RaB
w:miércol	>B4Ri=
w:mlk	;MDM<m
w:mm	@M<IAk
w:mme	X>SU/O
w:mo	F;2XNZ
w:mobile	T;N=3Z
w:mode	=_AGCU
w:modulo	3F3IfG
w:moet	Z3BOBU
w:moeten	:ZNT0W
w:mogen	XI3F^O
w:moi	XJ;G@a
w:moin	<Ec5;T
w:mois	"^qI@<
w:mon	U9BY^A
w:monat	YRDX=K
w:monate	/RkR>;
w:monaten	;GQ;Dc
w:monatlich	CZfMM7
w:monday	TH,AKb
w:money	y;BG/@
w:moneylink	@JNNOa
w:monitor	^GjG;3
w:montag	EH>XF[
w:montanari	=GGLFg
w:montant	^o2632
w:monteur	8B=BhB
w:month	YWVZB:
w:month's	a:@87a
w:monthly	aJL:.K
w:more	@LRADa
w:morn	Z=1BPS
w:morning	[L@N@O
w:mortgage	R6a<-M
w:most	4FIESd
w:mot	0>lWF@
w:motivo	?LDY<b
w:motor	-AVA7Z
w:moulin	JMBMDd
w:move	0=UITY
w:moved	<7@?Rh
w:mr	];3=F]
w:mrs	C<<@Nj
w:ms	:=B?Eo
w:much	/GVDaT
w:mulhearne	?G=KFm
w:multa	ECT@XU
w:mum	ZJ;>5W
w:museum	5GJELb
w:muss	Y=VZK7
w:must	VB_LK@
w:mustermann	:BFJJj
w:mutual	@JTJMY
w:mutuelle	W<PHFP
w:muy	g3SX67
w:my	a<;V9V
w:más	aMBUG>
w:même	[TcIb/
w:möchte	?IWSJL
w:möchten	JENcJ6
w:möglich	;>KS[S
w:müssen	;aNOPH
w:n	]HVB?J
w:n'avez	Pb5[=A
w:n'est	[8]9CI
w:na	C6[ZNG
w:naam	TK[H^<
w:naar	I1HAX^
w:nach	K7N6G_
w:nacht	?A2DaW
w:nachzahlung	a<HMLL
w:nacimiento	KLIMKa
w:nada	O_T],8
w:nadie	eECK=F
w:name	??b8d@
w:named	[GWG-O
w:namely	dMLNG>
w:namur	EH:LCk
w:napoli	9D;H<m
w:nata	EFBHCe
w:national	UK:KDa
w:nationality	KNENLa
w:nato	FHFKAf
w:natural	AKfG9B
w:nature	BJELGe
w:nd	PY4CXG
w:ne	?WSLJT
w:near	?K27^_
w:nearly	?JbMJM
w:need	N?MO^I
w:needful	HNeNA7
w:needn't	5K;G;n
w:neem	8E;GfD
w:neft	9KIMEm
w:neige	1EhC@F
w:neighbour	8J?G8p
w:nel	^<R@PF
w:nella	=F;@[V
w:net	[>0C;O
w:nets	UH5J8X
w:netto	GV=EAa
w:neu	;QL?7b
w:neue	J2aA=[
w:neuen	@Y_N=@
w:neuer	IaBJ=T
w:never	Z@;G8Z
w:new	<WVB:a
w:news	VKQG<O
w:ni	8CSX5Y
w:nicht	DJR[?Q
w:niemand	BLENFc
w:niente	LBFa8Q
w:niet	V2=d;W
w:nieuw	6O<B1n
w:nieuwe	AiAVW;
w:nieuwjaarsborrel	JH8Wk2
w:night	>;E>eR
w:niks	S8M42f
w:nil	(FUH;v
w:nine	=DDDNd
w:nitrom	INGODa
w:niño	<J9G[W
w:no	D>G[L]
w:noch	T;W1PN
w:noche	<K=W?c
w:noi	;X?ZBX
w:noleggio	AYeEG<
w:nome	HH?EZT
w:nominat	8FIMEj
w:nomination	3J:;dH
w:non	R8Mr&I
w:none	>@a@7L
w:nonostante	DJGKGe
w:noon	=@JLcN
w:normal	Caa@?M
w:normally	9L6I;n
w:northbound	8J?MCp
w:nos	+CfF/a
w:nosotro	%@QPO_
w:nostra	=>=AXX
w:nostri	GLAJDf
w:nostro	LDLY6Y
w:not	Q8SX>S
w:nota	?a8C7[
w:notdienst	=GJHAd
w:note	FJAT7c
w:noth	/QL@>q
w:notic	<GaK=V
w:notice	=BGpIL
w:notificato	IF=FRa
w:notre	G=]>GS
w:notwithstand	FODONd
w:nous	[EL_W3
w:nouveau	<ZL;3^
w:nouvell	<@=[6d
w:nouvelle	=CM8Oa
w:nov	=K@NLo
w:november	AE=JEj
w:novembre	/;<E[o
w:noviembre	?BCKJh
w:now	[?K@1V
w:nr	1>[I8_
w:nu	S>PA;W
w:nuestra	_G3>[E
w:nuestro	8Ba[DD
w:nueva	8RIKZQ
w:nueve	KMTW=X
w:nuevo	-9^3TS
w:number	U7J<[L
w:numero	V9[6RF
w:nummer	AGO:PZ
w:numéro	<WjAC8
w:nun	MK@A>e
w:nuova	8;]9-f
w:nuovo	OK0W1i
w:nur	)?Ma:a
w:nurse	9KGA>j
w:nursery	]DdI@9
w:nutzungsrecht	DGaFGD
w:ny	dDMNLA
w:nächste	:F_MOE
w:nächsten	Z]I^@1
w:nämlich	_JeED-
w:née	GICKFh
w:número	Q^JI>G
w:o	^FCoI3
w:o'clock	YF<G9U
w:objection	'H17}1
w:objet	OC>:;f
w:oblig	[MIH;S
w:obra	0CDALh
w:observ	FOIOJb
w:oct	BKINKf
w:oder	hA-a<>
w:off	HNXX5P
w:offen	f@<D8O
w:offence	5C2F;x
w:offer	:D@7Vj
w:offert	L?=<4e
w:offerta	Ga<IBN
w:offerte	AA8G?o
w:offic	CNFNJd
w:office	Q>:S]M
w:officer	/IECcd
w:offre	B@;D<m
w:oficina	6F8=^a
w:og	HIELHc
w:oggetto	.7SEVW
w:ogni	5:8GGo
w:ohne	_:ZALD
w:oil	OB5JSY
w:ok	>??HBl
w:old	=@N<?d
w:olmo	BJKKFa
w:oltre	_AJS@F
w:om	;5@Xq9
w:once	VOcRA<
w:ondank	@JJMMe
w:one	bERMID
w:one's	/@S>N^
w:ones	@X7?Rc
w:online	^G3Q[H
w:only	?I[G]G
w:ons	A9IMRa
w:ont	BIGE8j
w:ontslag	IM?^AM
w:ontvangen	@.E?Jl
w:onze	]?0'Ja
w:ook	-1aJ&h
w:open	^@ACQS
w:operation	ZA8GMT
w:opgehaald	@C<G<m
w:opgemaakt	;C9L;r
w:ophalen	FJ@=XW
w:opname	GLCNAh
w:opt	5=5MiD
w:optician	JNaM@J
w:option	PJ;VLZ
w:opvang	<@SHD]
w:opzegg	@G8e9O
w:opzeggen	8?Pr%*
w:opzegt	@JY[GC
w:or	a@HaK>
w:ora	CEOM=^
w:orario	DH;K5q
w:orchard	LJ<I;e
w:order	RVD;A[
w:ordinaria	WA5Dh<
w:ordinarie	k@HLL6
w:ordinary	4ELL=f
w:ordine	@JGHEe
w:ore	)4JWu4
w:original	1E@FOn
w:originally	3>HLHm
w:ort	@AEMEh
w:other	g<WJC=
w:otherwise	XUX^B/
w:otra	VaDEa=
w:otro	OK[^;;
w:ottobre	2@DMKq
w:ou	mIYa?"
w:oud	HI<INd
w:oude	ADS<:d
w:ouder	9IAE[V
w:our	N@<B@s
w:ours	PHJD9Z
w:out	FPH@Ta
w:outage	GK:M>i
w:outside	XCI@KQ
w:outstand	UB1F^O
w:ouvert	DGOG;a
w:ouverture	FE:J8n
w:over	RLW;AO
w:overdraft	3?aHCW
w:overdue	N<:H6a
w:overeenkomst	BCaF<H
w:overleaf	VL>FNT
w:overmaken	sABD53
w:overpaid	RL<NFW
w:overtime	2G:Dbe
w:owe	d@8D4S
w:owed	Z;6D2U
w:owing	a=:G[B
w:own	DFEBJc
w:owner	^5P@QH
w:p	=?7=__
w:pa	ELCLKa
w:package	SAjN:6
w:paga	Qe;&]?
w:pagabile	qC1P61
w:pagada	+;QEBp
w:pagado	C4P@>d
w:pagamenti	;GcH5M
w:pagamento	LZ:;8S
w:pagar	a;Q28F
w:pagare	qBDS;1
w:pagata	R=JAAZ
w:pagato	K:O86a
w:page	F=IEYZ
w:paghi	WK<T<U
w:pago	L]7=9X
w:pagopa	l@?=:?
w:pague	k>7=@E
w:paid	VBHF;e
w:paiement	PXB=@T
w:paint	CD4<a^
w:painter	7J6LSc
w:pair	9I:J>q
w:palestra	?S9@3l
w:pan	[M=J@a
w:pancak	KMKN@e
w:panel	OVIZ+V
w:panne	HL<GCh
w:panto	CE@K4h
w:papel	ZIFA_<
w:paper	J?a3SL
w:papier	>UQD8]
w:par	/_La@O
w:para	T)HaRL
w:parade	<I8J=m
w:paragraph	>JWH]M
w:parcel	AE0EJi
w:parcela	QECY9U
w:parent	[@>GZI
w:park	GADEhO
w:parkeervergunn	J[mGG0
w:part	ZASK?K
w:parte	EhZ=-:
w:partenza	?HELh>
w:parti	HCKB3e
w:partie	@J5C?n
w:partir	CKLR<a
w:partire	@HY@FX
w:partito	9I^H?X
w:partner	MK:KBb
w:party	PEN=JU
w:parvenu	;JFLJg
w:pas	YTKL@M
w:pasa	Ta/8KS
w:pasado	Z>CBWJ
w:pasaremo	(lLQ=D
w:paso	JCUS8Y
w:pass	45uM%E
w:passa	VW0?aB
w:passage	@LENJi
w:passano	IIVH4e
w:passe	M]/AZG
w:passer	eE5@AJ
w:passera	9@2ClE
w:passerà	E:NK[K
w:passport	H>A=aX
w:passé	EMY;.[
w:past	^>lC23
w:patente	EBaE9D
w:path	EH<LaL
w:patient	MBH?:f
w:patio	:B5HUk
w:patiënt	JNGOJa
w:paul	=KBKEj
w:pay	qD5F?L
w:payable	ZE<CBT
w:payer	ZbF.+I
w:payez	dT993F
w:paying	X;H7LP
w:payment	^W7@<U
w:paynow	UHFJ<R
w:paypal	J=_NKN
w:paypoint	lJCMJ7
w:payroll	8>ADda
w:pays	6[0B4h
w:payslip	ZD@OLL
w:payé	LVMG=T
w:payée	AKIMJd
w:paz	Y@5a7T
w:peal	BNJN=h
w:pec	?DO^;Q
w:pedimo	^JB>a9
w:pedir	;F]=3Y
w:penalty	]F7BVG
w:pencill	:I<K@l
w:pendient	<_aLG8
w:pendiente	cAILJB
w:penny	aLZ]I6
w:pensez	aA_Bd)
w:pension	AQ=;X]
w:people	1DUUZN
w:pequeña	CM]U@@
w:perché	QTLS,Q
w:perdu	9BaFa:
w:periode	=DVC?[
w:periodo	W8aE<P
w:permanecerá	FLBJDd
w:permanencia	:@iIE@
w:permanent	LN?NFd
w:permiso	7DeHZ9
w:permission	0GiCO?
w:permit	JEb@FG
w:permitimo	MNDNIb
w:permitt	9EJH0p
w:pero	JDW^<E
w:perro	>KFM8e
w:person	L?:@]W
w:persona	;EAXQV
w:personal	=IAI>h
w:personalauswei	ILaKH?
w:período	^B>EFV
w:peso	:@EKIi
w:pet	Y7S:BQ
w:petit	=AT:WR
w:petra	kIBG?6
w:petrol	RHZK=L
w:peut	@DI_QC
w:peux	iG:A>B
w:phil	5MNKaT
w:phone	W5RQPE
w:photo	:?ZA_F
w:photograph	1L6Er;
w:piano	I<P=>_
w:pick	-_LRXS
w:pide	:MYASQ
w:pie	aH>EXA
w:pieza	7JUBG_
w:pilat	LJGM=f
w:pileta	XE=C=a
w:pin	@>?HUc
w:pipe	7I9J[X
w:piscina	EI:F9n
w:pitch	FCaF=O
w:pizza	:@7@Q_
w:pièc	:HbBW>
w:più	;9Vh"K
w:plaat	BaY>>D
w:plac	;@G<Ra
w:place	VI]=LF
w:plan	RHZ^K7
w:plann	9[G<IX
w:plant	6H=B7p
w:plate	=ATD7a
w:platz	3DhT3C
w:play	:D_BNN
w:plaza	H6Y:+a
w:pledge	j@4H:?
w:plein	NDb>@E
w:plek	[MgG@/
w:plot	Q@P[>Q
w:pls	v=9?a"
w:plumber	IJDJ:b
w:plus	^EZYB9
w:pm	;@;QdR
w:po	aCYD8G
w:podrá	6B]9_@
w:poi	DUS["P
w:point	"?A?Kp
w:poli	S=_87J
w:police	3FSEUX
w:policy	7DdSEK
w:polizza	X0QGBT
w:poll	9H;J5p
w:pool	.FW@IX
w:pop	_[EAS@
w:por	A@T]6X
w:porcelain	ELKNGe
w:porque	<FHN]M
w:port	>HAI5i
w:porta	UFSC]@
w:portal	+@@PmJ
w:portion	aJ;J<V
w:porto	^@7@=Q
w:portugal	QM?MEa
w:pos	:FAKBj
w:pose	Y?;HYK
w:possession	6HmC;=
w:possible	UT6a7K
w:post	==>MUf
w:postal	=L^FQL
w:poste	@JU[?B
w:poster	=E^DaD
w:postmark	jC5C4G
w:posto	9:g<PM
w:posé	@ESMGa
w:pot	aD9H3X
w:potato	WIFJ<X
w:pottery	EJJH<a
w:pound	YJ=>0W
w:power	=YiG0B
w:practice	ZAQK5K
w:pranzo	HGAGCg
w:praxi	BN?H>h
w:pre	*bUDaC
w:precio	(4GL/r
w:prefiere	FJXZ_6
w:preghiamo	iGCT66
w:prei	/H;8-u
w:preisgarantie	9Aa<4O
w:premie	GZN@@Q
w:premier	aRG=7M
w:premio	?a?>>[
w:premis	.Ep=6>
w:premium	]GR;CN
w:première	4eK?4V
w:prend	<QkC8@
w:prepaid	V;YHUH
w:prepar	<E3F=w
w:prepayment	_G9KF_
w:prescription	>Db?:Q
w:present	WNaB>A
w:presenta	CIBIGg
w:presentar	1FO6aL
w:president	8J9J<t
w:presidente	ZI9H=Y
w:pressure	9E6J8q
w:presupuesto	=J:LDk
w:prevent	aK5V=H
w:preventivo	AK?IAi
w:previa	EHBK?f
w:previou	>D+IE|
w:previsto	3_4BXa
w:prezzo	4aM7,c
w:pric	-D/?*~
w:price	AMO>1d
w:prij	EQQC'e
w:primary	BL@M>l
w:prime	?c7HHS
w:primer	2aK?3W
w:primera	hO4BP;
w:primo	<OQE9[
w:principal	RI1DWV
w:print	N<QJ(_
w:printemp	9FCZTR
w:prion	jKCEF8
w:prior	UJU>>Q
w:pris	<HPF?b
w:prise	GGYI@P
w:private	;KXH9P
w:prix	F@>93p
w:prize	NB3F2k
w:pro	i2MQ6A
w:proceeding	^NaJC>
w:process	1D;K>t
w:prochain	CbYBS:
w:prochaine	YP3PC]
w:produc	EFDNJg
w:product	-ChY3B
w:prof	;G@JaF
w:professional	[LcMH3
w:program	ZKVF?M
w:programada	G[9I0i
w:programmata	ILCM<h
w:promis	IDMA.^
w:promise	6HdE:Q
w:promo	ADJH8_
w:promoción	DH/JEp
w:promotion	FJ7LJi
w:promptly	8LWMUU
w:proof	3IT?l5
w:property	[<U?SF
w:prorroga	KMd=KF
w:prosegue	=WQYAK
w:prossima	3R1BWX
w:prossimo	Se%9^5
w:prot	FLDOLf
w:protect	4InC7<
w:protection	;<uB83
w:protokoll	BE>I[M
w:prova	@CjIE9
w:prove	;J?JaM
w:provision	iFI>6@
w:provvedere	aI?><O
w:prämie	BEDNJd
w:préavi	EIfW=3
w:prélevé	9t@TF)
w:prélevée	IkAFC9
w:prélèvement	]d#FB;
w:présence	>>@GXW
w:présent	aFCYU=
w:présente	<HaJDT
w:prévenez	=LWLY<
w:prévu	QV2GVK
w:prévue	;=@>Jg
w:prórroga	A>F<De
w:próxima	DaA<bA
w:próximo	Ed>PND
w:ps	?C[E:Z
w:pt	EK?b>J
w:pub	AMXL@Z
w:public	]URG9F
w:publicada	DKBKAd
w:publish	=E8D;l
w:publié	LMFNHa
w:pued	PCFa?N
w:puede	a3<=eB
w:puis	8>aG?M
w:pulizia	DA4CYZ
w:pump	K?IAQX
w:pune	FLBMDg
w:pupil	NM;J<d
w:purch	;KMOOf
w:purchas	REJI?a
w:purchase	KNJB/_
w:pursuant	XH_NK?
w:put	UN2KUR
w:può	a@9YZD
w:póliza	V3S<-a
w:q	JFGH6a
w:qf	YK<L@P
w:qu'on	@IWU7V
w:quai	KMDL>g
w:quale	UI<C]I
w:qualify	]K9A?c
w:quando	[Z7>d4
w:quarter	^8?A1T
w:quarterly	@@YC^K
w:quatre	YI;A=W
w:quay	6M@ICh
w:que	O=YKXH
w:queda	>/Q7/n
w:quedará	GAlS?7
w:quel	BIi9DA
w:quello	39a3SL
w:quest'anno	8IQe68
w:questa	EIAW;[
w:question	1HN=UZ
w:questionnaire	BJ:Gp,
w:questrade	DIKMMa
w:qui	<FLi'T
w:quid	hL?F0C
w:quien	6B4=Nh
w:quiere	3DeUN6
w:quimper	IKAE@k
w:quindi	]O[30H
w:quoi	IIEBdG
w:quot	KG?KBe
w:quota	d91W3M
w:quotation	9L7M?o
w:quote	^?0A5a
w:r	VaFA;I
w:ra	HKDJEb
w:rabi	+5T6gA
w:raccomandata	;JN]>S
w:race	VE5J5Z
w:raffle	-G6FZh
w:rahul	JOMM@c
w:railcard	DFmI>4
w:rain	2B7H4t
w:rais	+D=FQs
w:ran	;I.JBu
w:rang	GOKOIc
w:rappel	5B5GTg
w:rata	]^+K2I
w:rate	SMT?@Q
w:raten	_GFLW@
w:rather	V:Zd<@
w:rating	YL>KYH
w:ravi	QLBH3^
w:rawcliffe	VK<LF^
w:ray	>J^KDW
w:raymond	Z?YGHN
w:rc	@BWGXR
w:rd	]S2B8O
w:re	R71AM[
w:reach	M4aMIO
w:read	,<8>cl
w:reader	8HaKUI
w:ready	CI%CZ]
w:real	Z@;FZE
w:reason	7IVDg<
w:rebate	KE5G8b
w:rec'd	<CBJGi
w:recargo	kE[;<2
w:receipt	JB<BYX
w:receiv	G>8PKh
w:receive	F@VSLQ
w:recepción	ZAHKd2
w:reception	WHFX;Y
w:receso	?L=MJj
w:recevoir	3A_>ZZ
w:recevrez	3?EJ;o
w:rechnung	YHND8W
w:rechnungsdatum	G?BGDd
w:rechnungszeitraum	EKJLHd
w:rechtzeitig	@La=[D
w:recibido	6?LKFm
w:recibimo	KF9GZS
w:recibirá	7DXLCY
w:recibo	Qd'RBF
w:reckon	QFMG<T
w:recommandée	GH^[C:
w:recommend	:DaH6K
w:reconduction	6<Ag7N
w:reconduit	8XJ]8K
w:reconfirm	=NaITJ
w:record	F<MDIa
w:recordamo	PATa8I
w:recover	Ta^HB:
w:recovery	bJ@KBF
w:red	(BY?M[
w:redeem	AFR>4_
w:redevance	U@LHAZ
w:redirection	LNaNN@
w:reduc	cIVJBB
w:reducción	mE=E88
w:ref	DDPH@a
w:referencia	ZLaJK:
w:referr	=K]FVG
w:refresher	7DaC2X
w:refund	(=29S{
w:refus	a;eJ?6
w:refusée	S3X@8a
w:reg	SJ<E2g
w:regalo	=Jj@6F
w:register	;4I<jQ
w:registrar	PE6EHd
w:registration	l6a?(6
w:registrato	@EQFWR
w:registro	4DPPZN
w:registry	WI9D]F
w:rego	L>cD7I
w:regolamento	HLQF@]
w:regular	Sh9G2<
w:rehearsal	BA5DWY
w:reiseversicherung	EEV?ES
w:rejeté	89?LIp
w:reken	ZX;1(S
w:relative	JK;GJf
w:releas	CB%H6o
w:release	HA7F<c
w:relevé	565<Ui
w:remain	lLZL15
w:remainder	kD=N>=
w:remboursement	>B@HCh
w:remboursé	9A<?>m
w:remercion	[LDC[:
w:remettre	pF/81G
w:remi	A@.a;l
w:remind	TJnTB2
w:reminder	/DD?Jr
w:remise	5D7>Yf
w:remit	YG8E8S
w:remov	6BSCWU
w:remove	7I@@aY
w:remplacement	HJ?MHf
w:ren	8GXHDP
w:rendez	LH<CNW
w:rendre	S<2;u&
w:rendu	<DDJ?m
w:renew	9Mam9<
w:renewal	@Bbj)@
w:renouvellement	>S<aSA
w:renovación	.WT]A=
w:renovar	:JK<f@
w:rent	gA7@LK
w:renta	?H@C<k
w:rental	2pVCH>
w:rente	EG;KFh
w:renueva	/[Na=G
w:renvoyez	7FYRNK
w:reopen	,G7G4{
w:repa	CKHNMe
w:repaid	YJ?JCT
w:repair	1BH=*i
w:repart	FQR]G<
w:repay	bJ>C9I
w:repayment	}1&<.1
w:repeat	DJYK>U
w:replac	0DQC0n
w:replace	XFQE9V
w:replacement	^CFS/K
w:reply	B@>HUa
w:report	;>JAY_
w:reprend	:?ZC8Y
w:reprise	8F<GYT
w:request	N72QZa
w:requir	R7g0S;
w:requirement	6N=LEm
w:reserve	:I5F6q
w:residence	DIaG@L
w:resident	5BRQ4a
w:residential	GODOKe
w:respect	@NaOMO
w:respond	2I1D9q
w:rest	{EL;R(
w:resta	*Q4q'T
w:restaurant	@LZE?P
w:restbetrag	f_C<E/
w:reste	aIEa<K
w:restmüll	GLINHd
w:resto	o96E@C
w:result	Q?HA:c
w:resume	VI=G;a
w:retail	AKBLEk
w:retest	DHJKf:
w:retir	CJ7J;o
w:retiro	>FD[@Z
w:retour	>FPW-e
w:retrait	0i:G=S
w:return	4<?B]c
w:rev	8F:IX]
w:revenue	aB:I;J
w:review	+5+<Yw
w:revis	9J=LIk
w:revisión	8?ADVZ
w:reward	6DaLHP
w:reye	XC;?WE
w:reçu	&8NW8j
w:reçue	6D5_@c
w:rhône	GIFKGh
w:riceve	?J?H^R
w:riceverà	OHTTX@
w:ricevuta	N[?:>a
w:ricevuto	CE6D?j
w:richiamo	aC;ET@
w:riconsegna	AK8GbO
w:ridgefield	HKkMJ5
w:ridotto	aJ>K@R
w:riego	DIFMBd
w:rien	%aiP4C
w:riesgo	_HBK?M
w:right	aPU3S@
w:rijbewij	MOnLH2
w:rilasciata	BAVG4a
w:rilasciato	CGMJ=e
w:rilevata	AI?L<p
w:ring	]@+MDZ
w:rinnova	<Xa?6O
w:rinnovata	QKB_>U
w:rinnovo	8O,eQO
w:riparte	AWHY?P
w:riscontro	<IaFWE
w:rise	Y<7BAa
w:risposta	9M6Wa5
w:risulta	JREB;d
w:risultano	GJIMLa
w:ritirato	=F:J^Z
w:ritiro	>IGHXU
w:river	=LUKYO
w:road	E=X@GU
w:roam	=F;LHm
w:rogamo	uD4IG+
w:rois	=DFK:o
w:roll	1_9TSa
w:roma	:BZD;c
w:roman	:GCL8m
w:rond	SYA6IO
w:roof	CBIAGa
w:room	A=N:mC
w:rosario	;EAMGm
w:rosenmontag	>E5H]O
w:rota	3HNGLb
w:round	V?4CS[
w:route	CI0Ida
w:rover	AMSM>_
w:row	P7MC3^
w:royalty	WH?K?U
w:rs	gK"P9P
w:rt	3HGLGm
w:rue	_L<JBL
w:rufen	=KRQVE
w:rugby	BL@JaG
w:ruht	RJ<HHb
w:rule	@GOHaI
w:run	J3MAbP
w:rundfunkbeitrag	Z?HNKN
w:règle	>M>FGg
w:règlement	nT^54+
w:réception	:C6a?a
w:régler	q>95D:
w:réglez	a;C=GH
w:réglée	)R@GDj
w:réouverture	IHDL:l
w:réparation	kAGJAA
w:réponse	4G/Pq8
w:réservée	FGaDFP
w:résiliation	>MOe3D
w:résilier	8JLZ8R
w:résiliez	;GSf;6
w:résilié	a6I,<[
w:révision	8?7FgQ
w:rückgabe	6?3EkI
w:rückzahlung	/F@JHs
w:s	OHa?QD
w:s'achève	FFsDA-
w:s'arrête	@Hc];7
w:sa	B>M>ZT
w:sabato	16P2dD
w:sabrina	@E7EXV
w:safe	P@MJ9Y
w:safety	>JhJB>
w:sagen	RK9ZU>
w:said	XA7B2d
w:sail	?BXHXL
w:sailing	EMKMKb
w:saint	;G=L:q
w:saison	9C@X5e
w:salary	8N)H>t
w:saldare	nC@BA5
w:saldo	S@NF8X
w:sale	9I'B2~
w:salida	8G;FUa
w:salle	7=0=cU
w:salt	7I=JbQ
w:salvo	ARHc>P
w:salón	TG=GXK
w:same	P]KL?P
w:samedi	9A<?cI
w:sampl	EL=LBg
w:sample	@I<JW^
w:samstag	8F46Ya
w:sans	A;ZDZI
w:santa	FL@MHe
w:santé	LM4J^e
w:saranno	<HD?Ch
w:sarà	TJU3FT
w:sat	E<?;gG
w:saturday	XF3?^G
w:sauf	I?Vc:@
w:sauna	IKAJ;f
w:save	-D/E<v
w:saver	5HfH?A
w:saving	A_DD9]
w:saw	4GSJ?[
w:say	H^X[Z4
w:saying	6KENGl
w:says	]4M;XG
w:scad	]T<ML;
w:scade	YOW9Z,
w:scadenza	aPUJ.2
w:scaduta	9;AJFq
w:scadute	;EENLh
w:scaduto	=H6GUb
w:scaffold	3D9G6s
w:scala	8@/FXW
w:scale	EI8I;p
w:scan	2B/?aZ
w:schautag	@JBMGe
w:schedul	ae/?.7
w:schedule	S2/?aP
w:scheme	1@R]2b
w:schicken	>Fc@[8
w:schilder	DI:Z4b
w:schließt	CDm<<6
w:schon	L=6:5n
w:school	=<XBfD
w:schreiben	_BCd5D
w:schriftelijk	HG]WB5
w:schriftlich	8F@]c%
w:schrijven	By'L/7
w:schutz	CFkKF7
w:scorso	;_0X^5
w:scout	LGGJ1g
w:scrap	VK;LFU
w:screen	5BXDZQ
w:scritta	HJaV;8
w:scritto	:D4H@l
w:scrutineer	7M7Jo4
w:scuola	@IXR>S
w:sdd	@aEI;E
w:seal	6E[IDQ
w:search	=J9J<n
w:season	F1P[=V
w:seat	n64+b?
w:sec	?IGK@i
w:sech	:DZ7=a
w:second	y5)A"F
w:seconda	VJ2@PU
w:secretaría	9K9H=m
w:section	<CSDRT
w:secur	SIUH@L
w:security	<DgFLD
w:sede	>H6E]V
w:see	b=PC5Q
w:seed	FCR?>d
w:seen	QG.?Ji
w:segreteria	>CNLRV
w:seguir	*EdZ6D
w:seguito	FJEW>^
w:segunda	dCABb1
w:seguro	S-CE3c
w:según	:?EE@g
w:sei	==JW/g
w:sein	j7;YM:
w:seine	GI_UG=
w:seis	4:_T8S
w:seit	>A2A<~
w:seizoen	O<UaM?
w:selbst	TX?1aR
w:self	[J;FA_
w:sell	?BVT0W
w:seller	CH>G<f
w:semain	^EIA7M
w:semana	5M8ISb
w:semester	ND4WWU
w:semesterferien	INKNDa
w:semestrale	YC=GWJ
w:semestre	>[aSPB
w:sempre	Tb]I>2
w:send	P@G@[K
w:sender	EJ>HUZ
w:senior	ZFXG7I
w:sent	:@(@Iz
w:separate	@LWMEZ
w:separately	DMELAd
w:september	@I[EQH
w:septembre	=[^KH@
w:sera	BgRD%X
w:seront	S=SLQO
w:serv	)CQaLU
w:servic	)@Y?E]
w:service	B5]CDX
w:servicio	E6Y50_
w:servizio	CF4L9j
w:será	0YS9HZ
w:ses	WE9HWM
w:session	O>P@UL
w:set	X_<6-T
w:settembre	7X^BCV
w:settimane	9@VERT
w:settl	I=5>%p
w:settle	~=&:"8
w:settlement	p?0C69
w:setzen	t?;DB.
w:seul	@Uc@T:
w:seven	ZBFJ7Y
w:sewer	PFYJ>Q
w:sex	KOFNLa
w:señora	YK<PJU
w:sg	JO@OId
w:sgd	_I;M=H
w:shar	N7/DcQ
w:share	ZMMC0P
w:sharma	GNLM?e
w:sharp	HL?K7k
w:she	SCaK?N
w:she'll	aLV=BF
w:shed	0BZG@c
w:sheet	CH7AaU
w:shelf	3CEGhF
w:shift	LHRI8X
w:ship	T94I?Y
w:shipp	VI@LAZ
w:shoe	6F@JcQ
w:shop	W8a75K
w:shopp	OKTG=R
w:short	'G@E[d
w:shot	<F4JW[
w:should	R@F/O]
w:shout	,FHW^M
w:show	KG6?Rg
w:shown	B;.;Wo
w:showroom	IM:OKi
w:shut	R=RB?V
w:si	KAU_R@
w:sia	f>@^>6
w:siamo	7>A?3t
w:sich	5PXKSO
w:sick	9L]MNX
w:side	KG1D0n
w:siempre	NaS>P=
w:siete	BL@FN^
w:sig	:HCKFm
w:sign	F>RE[P
w:signature	4:F;Sc
w:signé	:@[=JW
w:sigue	;AOXPO
w:siguiente	)TRE4[
w:silver	0GVF3Y
w:sim	@=I@6n
w:simple	@KaWFJ
w:simply	4hN[BI
w:since	.@MELk
w:sind	N:GKLX
w:sing	=KBK=j
w:singapore	1D0J]R
w:sink	2DXKEX
w:sino	8>jA2;
w:sinon	LT7WOQ
w:sister	GI<GCi
w:sit	mF1B.T
w:site	YU_B3B
w:sits	UJ=JHX
w:situation	aM<EEJ
w:sitzung	ICVE9[
w:six	;>KBgK
w:sixty	7FBNHm
w:size	TMBN@_
w:ski	ZI@IK[
w:skip	LDIa6T
w:skonto	mF>HA>
w:sleutel	:>:?dE
w:slip	UBcVY*
w:slot	6ER6Xa
w:sluiten	;>aGY:
w:small	RH3K=f
w:smart	=LFL_R
w:sms	NZ7VRF
w:smt	KO;NMg
w:sneek	BH<L@l
w:snow	MK7J8g
w:snowdrop	9LBM@j
w:social	N@2GZV
w:sociale	V>>W_E
w:society	aJBJ?N
w:socio	FF:UN_
w:sofa	BF3IYZ
w:soin	VE<K<^
w:soir	7C_PY9
w:soit	q=U9M*
w:sola	1iYC<@
w:sold	:E5CMr
w:solde	]N]>:<
w:solicitor	_A2E8T
w:solicitud	6FWMQN
w:solito	?W]LIK
w:sollecito	3A8F;t
w:sollte	e@S[82
w:solo	&BN-Nh
w:solution	DL:[C[
w:soluzione	cULFD?
w:some	7H9CHr
w:somebody	EJN?_N
w:someone	8IX?ZV
w:someth	/FYBH_
w:somit	=GaC>Q
w:somma	d@5<7N
w:somme	jLH6-B
w:sommer	LN=NFg
w:son	^;[/8H
w:sonntag	<H7WVS
w:sono	[_?T4C
w:sonst	CV9aGU
w:sont	I=AMaP
w:soon	7H?I<i
w:sooner	2K[ASS
w:sorry	^AKA*T
w:sort	aEH@(U
w:sorteo	@H@I<h
w:sortie	MF7DaH
w:souhaitez	GMBeDC
w:soup	:G>LQZ
w:souscrit	HY>IH^
w:space	<LOKYR
w:spare	9ESFEa
w:special	>J1I]a
w:spedito	?GEE?g
w:speed	IK=H>g
w:spend	&Bl@JI
w:spent	RAdE/<
w:sperren	@B?CEi
w:spese	YFC6b@
w:splatnosti	dF>D;A
w:split	pG@KV.
w:spogliatoio	KM=LHf
w:sponsor	5F;L[g
w:sport	HET@aE
w:sportello	<CWX/a
w:spot	RKYH?P
w:spouse	HMGLHb
w:spread	^???QL
w:spring	RI;?9a
w:spätesten	X:Ec6I
w:square	NC6G7a
w:sr	SM:J@^
w:st	TM@DIT
w:staan	X[0>?S
w:staat	IO:=UX
w:staff	K@4?Cj
w:stage	mG7I8<
w:stair	AL<LXZ
w:stall	AINH<^
w:stamp	V;T9?N
w:stand	[=RK@O
w:standard	@C]C5R
w:start	Y<:>Kb
w:stat	<N^KZB
w:stata	9<4KCw
w:state	=BOB8e
w:statement	1B1IN~
w:station	ND=>Jg
w:stationnement	OGYI<M
w:stato	@?8G7o
w:statt	7X1BQa
w:statu	/AcC5S
w:stay	FTc89K
w:steed	@K?LKh
w:stehen	<H:?=l
w:steht	9G;J?p
w:steigt	?FALFg
w:stellen	BF@DaL
w:stellplatz	9Jl@J8
w:step	VE:F[M
w:sternsinger	DMKNId
w:sticker	7Lm@4B
w:stijgt	AA3G<r
w:stilzwijgend	F>k;AG
w:stitch	,=:E]T
w:stock	2G/B=w
w:stocktak	YN<N=a
w:stood	9G;K]_
w:stop	MFZfJ8
w:stopp	-2N7af
w:stoppen	?A;fPI
w:stopt	E5c].@
w:stor	:HNJ9h
w:storage	J=mAO;
w:store	D7a?aH
w:storniert	7D9;Cn
w:storten	pG?@?3
w:straße	a<=E>T
w:street	%E<DIs
w:strike	8F6JDt
w:string	4GZGVK
w:strom	7G7B>o
w:student	<:Q?Eb
w:studiedag	;G=H6m
w:study	INhMD;
w:stuurden	HEAK?f
w:sua	B5KFJa
w:sube	A@FEGj
w:subject	MJKG>]
w:submit	<KACcJ
w:submitt	EG5C]U
w:subs	jDUC5<
w:subscription	D_eH+?
w:successivo	;bEWZ:
w:such	BI+F=v
w:suffit	=JQ]6K
w:suit	hD@<K?
w:suite	GQ8W/g
w:suivant	5a7F:a
w:sul	CB/=2t
w:sulla	7j97CO
w:sum	uH"@&B
w:summary	7D5JJo
w:summe	W5GEES
w:summer	JA;@aW
w:summon	YL7IcB
w:sun	3@.DZZ
w:sunday	SJ(ObK
w:suo	;BhHYA
w:supper	5G9IMm
w:suppli	BJhJ;A
w:supplier	LK:F9a
w:supply	AA9A5x
w:support	DBaB6L
w:sur	F_B:RQ
w:surcharge	bF6I:H
w:sure	nP=H/;
w:surgery	ZHAC*b
w:surplu	RJ<KAW
w:survey	>H5Ha_
w:surveyor	KLANJa
w:sus	1=0VbQ
w:suscripción	RLaWB9
w:suspend	aJ@L>M
w:suspendu	QFSB=S
w:suspensión	cHBEAF
w:svp	VK3T]>
w:swap	D@PRaA
w:sweep	8Ed?<M
w:swept	4H;LDs
w:swim	GLUI?T
w:swimm	@KHI7e
w:switch	'3PhLO
w:system	RF8EWR
w:sábado	6>3C]U
w:séanc	MMEOMa
w:t	C;SU7Y
w:ta	MVY?[<
w:tab	^I=L;N
w:table	KG1BaS
w:tablet	5E]EaB
w:tacitamente	JJeN<6
w:tag	CZIY]<
w:tage	1BaB1U
w:tagen	MHLE?[
w:tagliando	PC9=b7
w:take	^O=LIO
w:taking	p33CX:
w:talk	KEaD7V
w:taller	V@ADPQ
w:tan	=KDX5f
w:tank	WDbDc.
w:tante	JHFK>f
w:tanto	A[PI<S
w:tap	]G9INO
w:taquilla	:H_R@;
w:tard	Z<IWOC
w:tardar	d9.WO;
w:tarde	e0I_-@
w:tardi	L?5Z7W
w:tarif	LJI86b
w:tarifa	?ALB?b
w:tariff	B>fF=C
w:tariffa	DJb9SJ
w:tarihi	eD6G=A
w:tarjeta	>aNDGJ
w:tarn	4H>MaO
w:tas	IOJOFa
w:tasa	[R?LKQ
w:taufe	CKEM8o
w:tax	^FS96O
w:taxe	?^?HAV
w:taxi	PG[I8N
w:tb	>H]IIZ
w:te	TO,UFZ
w:tea	L@3BQ[
w:teacher	2HACaX
w:team	T:K?[K
w:technician	7H=HZW
w:technicien	@BDB_L
w:tecnico	CB=BbF
w:tegen	iGQ:K=
w:teilbetrag	QJAF@R
w:teilen	W>MP^@
w:tel	GOBNLc
w:telefonata	@XWPAB
w:telefono	IH@TD^
w:telefoontje	BH]^59
w:telephone	KB9C:b
w:television	^LcMN8
w:telken	C[X[C6
w:tell	"JBbi=
w:telt	FA>B7l
w:teléfono	,@]a0D
w:tempo	dDF=;M
w:temporada	3]XA2M
w:temporair	<KC@f?
w:temporary	2JbD8N
w:ten	U:PQKK
w:tenancy	=C]D<R
w:tenant	G?IMaS
w:tenant's	:FaG=S
w:tendrá	VHM>DU
w:tenga	>JH>dE
w:tengo	WAf@2@
w:tenth	d@6D2J
w:tenzij	MFYb:<
w:ter	?HXHZH
w:term	O@kKDB
w:terme	<>wC9.
w:termijn	XaP:3F
w:termin	i5:9NE
w:termina	BIiJI<
w:terminado	AFDKDe
w:terminal	XF?Ed:
w:terminan	?UaGC=
w:terminat	<Ao@5@
w:terminate	CDfV:D
w:termination	ZLZ@CE
w:termine	Z;dJ@;
w:terrace	?H<KXU
w:terrier	CMINIc
w:terug	9YLNf?
w:teruggaaf	5HMNNm
w:terza	i@ENF<
w:tessera	SAeA@=
w:test	'>E?Wg
w:tetanu	AKXI=Z
w:text	%YR=_L
w:than	[AOOY=
w:thandi	aIJLBD
w:thank	NA:H9k
w:that	TIbTK;
w:that's	iOSO<2
w:theatre	7E[?>R
w:their	M@/QT]
w:theke	mK?DE1
w:then	[@iDH9
w:there	OFH<NZ
w:there'll	7LYJ?X
w:there's	9L6RIl
w:therefore	]9PGCL
w:therm	@KDM>j
w:these	S6bH@A
w:they	8Ya>YC
w:they'll	1C_Df5
w:they're	]BUEZ=
w:thing	4aOB^D
w:think	0CLIt9
w:third	sB+DQ2
w:this	VSQ;@S
w:thoma	FJKNJa
w:those	s=FIK9
w:thousand	1LPMFe
w:three	Z0E;B]
w:through	;<aG3U
w:throw	4H>K;r
w:thru	;6c>3M
w:thu	:D8ClF
w:thui	>K;KaJ
w:thur	F>N@TS
w:thursday	[:<S^A
w:ti	E_Q0aA
w:tick	TH6DdC
w:ticket	49T4aT
w:tiempo	hI0e-7
w:tien	5TZRP?
w:tiendra	GF?K@f
w:tiene	Q5E[PQ
w:tienen	HK;INc
w:tient	=L=AAk
w:tier	?cS?6K
w:tijd	8C_=UJ
w:tijden	OOFNDc
w:til	5I^COW
w:tile	8L[?XP
w:tiling	N@9MEY
w:till	F=XBQP
w:time	aFJGBK
w:timetable	5F3C:v
w:tin	fG:IU<
w:tip	MDPG>W
w:tisch	CK;ZBb
w:title	KI2HaQ
w:titre	AELD=a
w:tochter	JJaMJG
w:today	?@OB2j
w:todo	I[?R/Z
w:toestel	HMDNJa
w:together	Ma_J6=
w:toi	EISKaE
w:token	_LULF@
w:told	ED0QAq
w:toll	6YMBTX
w:tomorrow	QDBM@_
w:too	E_;BbK
w:took	I?PG6a
w:tooth	?JQNHZ
w:top	W]F>%P
w:tope	g@8P;E
w:torneo	WH<Ga@
w:tot	7;UOQY
w:total	LQ>@<a
w:touch	0KIZ4c
w:toujour	7FOIDk
w:tour	AD=D+p
w:tournoi	RB3D8g
w:tous	EJCLDi
w:tout	E8a:SL
w:toute	L=M4+d
w:toward	R>R@aE
w:town	IB3G6q
w:tra	IG@KaK
w:tractor	^?6I^G
w:trade	@FaB:S
w:trae	AE7EbN
w:traer	aF@?_6
w:train	4ALO?g
w:tram	:INJ:_
w:tran	ZJSJ@I
w:tranche	eA3A7F
w:transaction	@D9H7p
w:transfer	H=WD?_
w:transferencia	V11:9Y
w:transferr	:?ANKi
w:transport	QR@H=V
w:travaux	UH?K@Y
w:travel	6Bd>VI
w:tre	S>Z2b=
w:treasurer	h@GB,E
w:treat	?EC?Qc
w:treatment	3AKA^U
w:tree	1?:FSh
w:tregear	@GKNHd
w:tres	_/KBMR
w:trial	NUOW7N
w:tried	<DINIk
w:trimestre	J9V=PU
w:trip	I?b?;P
w:troi	@URQ3[
w:trotz	JMEMMc
w:truck	@HKC8f
w:trust	F@aE0R
w:try	c64F5O
w:ttc	FU=EI[
w:tu	>gl->9
w:tua	:ZHC?U
w:tue	8E9GaO
w:tues	fD5EWC
w:tuesday	HDCNaP
w:tuition	oG@J;<
w:tun	8bSQO;
w:tuo	7RW@SK
w:turkey	UGCK:c
w:turn	S4Ge&Q
w:turnhalle	DM>HCj
w:turno	89JD6l
w:tus	=4aHBL
w:tussen	2:+?Z^
w:tutti	CAbB>I
w:tutto	f;Q;P@
w:tv	CF=F8m
w:twee	jRL:5B
w:tweede	aZ3?#W
w:twelve	3CTa7W
w:twenty	MMWH7Y
w:two	=KYF^N
w:tx	VL?NGV
w:type	9@8JCr
w:tyre	>JKJA_
w:técnico	;C<Eg>
w:término	9@qUL.
w:ue	=I_J?G
w:ufficio	8FS_XA
w:uhr	33;GnG
w:uit	F2[NNM
w:uiterlijk	b@>YW2
w:uiterste	a.9_4@
w:ultimo	aFL6-R
w:um	OA@aVL
w:un	3HZUBX
w:una	TL0QCc
w:und	XC]L7O
w:under	RGYR>G
w:une	C^Y&MQ
w:unica	c=:G>P
w:unico	.=ILLs
w:unit	F<d?>P
w:university	ODeK;B
w:unles	aNliH"
w:uno	;IZ8JZ
w:unpaid	aG-B8S
w:uns	BDGaa@
w:unser	<:T7J_
w:unsere	1P3FLm
w:unserem	o=R8@0
w:unserer	KJW8KV
w:unten	X]Z@=9
w:unter	?GNcG;
w:unterricht	Z@4@WI
w:unterrichtsvertrag	<C_<>R
w:unterschrieben	E]=F[H
w:untersuchung	:FDI?n
w:until	B=aEDZ
w:unus	<KaKUQ
w:updat	2>_>;X
w:update	F8:BPc
w:upi	3=[F9c
w:upkeep	QH4F>X
w:upload	1J4BwC
w:upon	[FaD==
w:upper	=F=K?n
w:upstair	=K:K8t
w:upto	cBaE66
w:ur	EAl>CC
w:us	P?TYSD
w:usage	AM;LCg
w:usd	OSOC9S
w:use	JBg,LE
w:used	,=n="Z
w:user	BL<L<k
w:using	L;R=]L
w:uso	8Fg=@I
w:usted	]*DGFY
w:utc	BJEY;a
w:utrecht	FI:KBj
w:uur	&6@Tt<
w:uw	9JZ=]S
w:v	M:@AEe
w:va	W0RKVF
w:vacacion	3aSF.X
w:vacanc	DM@Z>_
w:vacat	4LlI9@
w:vacate	EMWaI5
w:vaccin	9FWK^L
w:vaccination	3BKAdK
w:vaccine	6=)?1{
w:vacuna	BH7OYV
w:valable	2>Z;JS
w:vale	%8^KOR
w:valentine's	=HBGBc
w:valid	3AXHBX
w:valida	YXVB;A
w:validity	@>a?JC
w:validità	>FhFB?
w:validité	>GdE@B
w:valido	SC_B?G
w:valley	9I6MCp
w:valt	O>kA5=
w:valuation	:G=I_R
w:value	0;:A]j
w:valuta	4D<@Gr
w:vanaf	0MG=XZ
w:vanzelf	9Y_7@H
w:variable	=MiML9
w:vast	M:FZAY
w:vat	;Yi;95
w:ve	7IS_:I
w:vece	a8>JAR
w:vehicle	K=_CGH
w:vence	eKb5()
w:vencida	>BAL]Y
w:vencimento	SW7BGL
w:vencimiento	]QY7Q+
w:vendredi	D>NWQL
w:venir	VMMP^@
w:vente	HL?L@k
w:verandert	HJ:><m
w:verano	>HRI3Z
w:verbale	INEM8n
w:verder	:iQD7>
w:vereinsheim	[G?Y3K
w:vereinskonto	cJZ?A6
w:verfällt	+?w<41
w:verifi	IN?MFe
w:verification	ENCN:n
w:verlengd	;8OS5_
w:verlengen	9ETaZ3
w:verliert	IJaLI=
w:verloopt	45^A3P
w:verlängern	=JFcT5
w:verlängert	8RMQ4^
w:verlängerung	9FWULG
w:vermeld	bJFHH>
w:verrà	XdH>a0
w:vers	3=;EQh
w:versamento	B??HJb
w:versammlung	EMFLGe
w:versare	cAAA?E
w:versato	W==<8[
w:versement	NIT=1W
w:verser	yT6=7'
w:versicherungsbeginn	JIEJBb
w:versicherungsteuer	@KMOOa
w:version	8??E:o
w:verslag	GK<M<n
w:versé	HY7B<W
w:vertrag	J=LMFY
w:vertragsbeginn	DC7<Go
w:vertragsende	=:a^98
w:vervaldag	ea/:27
w:vervaldatum	UYQ=9<
w:vervallen	.8QEZS
w:vervalt	P7qE58
w:verwacht	KMELAb
w:verwachten	b@GLg1
w:verwendungszweck	lC?HJ7
w:very	cB/B]=
w:verzeker	P:IT8X
w:verzichten	WI0g8O
w:verzonden	5C7@;v
w:vet	AKU>XP
w:veuillez	bIJGEC
w:vez	5_J@8Z
w:vi	T>@QVP
w:via	NR@OMO
w:viene	5OO-l@
w:vieren	>A7BcI
w:viern	aD3aR:
w:view	AF=IHg
w:vigencia	U?k@8;
w:vigente	8GY>ZI
w:vigor	8?WF7Y
w:vigore	CE4G:r
w:vigueur	WCIE:^
w:villa	AMDNHd
w:village	6J[J]B
w:vindt	;_<H;T
w:violation	EJCMHc
w:virement	F-799m
w:visa	C[D>-b
w:visit	5?RAXZ
w:visita	9>RBVU
w:visite	6?Z:NQ
w:vivienda	WDUE@M
w:voce	>KX_4K
w:voi	8G7]RM
w:void	6>a9HW
w:voisin	8H9A4m
w:voldaan	:7<A?q
w:voldoen	c?;C;G
w:volgende	JU=>TP
w:vollständig	WJ=F>^
w:volstaat	;IW_9:
w:voluntario	e=7DCK
w:vom	=ICFBv
w:von	IUK@Ca
w:voor	;PDAXa
w:voorwaarden	EI<K=k
w:vor	LMML)^
w:vorau	REX@CP
w:voraussichtlich	7B[H<X
w:vorauszahlungen	y<FFE(
w:vorbei	6FdBQC
w:vorher	PCn?S*
w:vorliegen	AF.bMM
w:vos	Q]Q@MF
w:vostra	DIbB4L
w:vostro	;HcKCT
w:vote	>H::oL
w:voted	LG?LAd
w:voting	aJCI<W
w:voucher	2G?FIo
w:vouloir	kK>C@8
w:vous	WQ7SSH
w:voyage	=GcHV?
w:vr	DD>UPX
w:vrij	EL7EWe
w:vrijdag	_4Y:d/
w:vto	X9aLIB
w:vuelve	@^>JBQ
w:vuol	YEI<YH
w:vuole	JENlG.
w:válida	:D_@AI
w:válido	;HUQ<T
w:véhicule	?MDDbH
w:vóór	U/CRc;
w:vôtre	>FaEVA
w:w	B>VBaO
w:wage	]20DLO
w:wait	[BJ8AP
w:waiv	@FGL]U
w:walk	)CZE_W
w:wall	@FTJS[
w:wallet	a<EA>Y
w:want	h?3QNE
w:war	@L&?Io
w:ward	:E8K:r
w:warden	CLcLCB
w:warehouse	AKDNEc
w:waren	<FBF@h
w:warm	FKCCg>
w:warn	EKWI@[
w:warranty	=>_?NH
w:wartung	9<[EOT
w:was	&B5E:~
w:wash	=IJJAd
w:washington	3KiLJ;
w:wasn't	:MFNEm
w:wasser	X84G;_
w:waste	L=UI;Z
w:wat	GDO_8I
w:watch	0YT=4]
w:water	PLN>.^
w:wattle	AL;LAi
w:way	:_3FLf
w:wdl	DKJMKa
w:we'd	gB>SFD
w:we'll	Qj5GMF
w:we're	c89?OR
w:we've	B1NDR[
w:weather	5GZH5]
w:web	AG3P[W
w:website	A?eAX=
w:wed	S<6=aF
w:wedd	><7FOi
w:wednesday	K?&H[X
w:weekend	.G0=0{
w:weekly	3CaE<W
w:weer	H9XUWE
w:weg	O@dH1H
w:wegen	9CND3n
w:weight	9IAH@j
w:weil	;Ya_<4
w:weiter	;aaL3J
w:weitere	]W2Y:R
w:weken	:<>ABq
w:wel	J;aP)X
w:welcome	5A"@ee
w:well	BVKE?]
w:wenn	^=V]1;
w:went	1:2D2~
w:werd	C;SD5_
w:were	4K2N/~
w:werken	?G7E4p
w:werkstatt	9JAFSi
w:wet	>H@K9l
w:weten	1@[TTA
w:what	CjN7TE
w:what's	a@RGM@
w:whatever	8F^Gf4
w:whatsapp	Y@Cc[0
w:when	uOX9/6
w:whenever	XM9I9d
w:where	2Id=SM
w:whereof	<MCNCk
w:whether	KJ-*pJ
w:which	QSN@_C
w:whichever	7GWD2a
w:while	DGDF4l
w:white	:K?@aa
w:whitlock	?GCNLi
w:whole	_B?P1U
w:whom	_LJY>E
w:whose	sK;I?/
w:why	<M>EUd
w:wi	ELALHc
w:wie	aSLZC=
w:wieder	JZ@LJT
w:wife	VM>K;T
w:wij	RTO@MO
w:wil	P>ba15
w:will	GWaD@Q
w:willkommen	FKHLbB
w:wim	GL:^7a
w:wind	4IaE;S
w:window	aCDA+T
w:windscreen	NEgJ:A
w:wine	INIO=e
w:winter	R@?@MX
w:wiped	+@fH4J
w:wir	Ng?EOL
w:wird	FiF>1V
w:wire	^KMOY@
w:wish	?IMaX:
w:with	VMR<VJ
w:withdraw	>9PEp5
w:withdrawal	^X2AY>
w:withdrawn	F>aD4R
w:withhold	GLVK;]
w:within	E@*?Yd
w:without	PLD9kB
w:witnes	2L=L]Z
w:wk	KMIMDb
w:wo	6E7=UY
w:woche	aH:H>Q
w:wochen	YAiP8-
w:woensdag	=HLaPL
w:wohnung	>IRJ:c
w:wollen	6LX^B:
w:won	AKGNGf
w:won't	?.[_2Y
w:woning	B@2K<t
w:word	?I>_VK
w:worden	6[5?[P
w:work	)?Z:Cj
w:workshop	VJ@K<a
w:world	?MLLSU
w:worth	I;[D5X
w:would	o>ECF>
w:writ	/IFb]F
w:write	+CQaRM
w:written	B=M]UJ
w:wrong	/J7FnO
w:wrote	3GKJ:o
w:wurde	?9G?4p
w:wurden	>GBKEi
w:www	6N@MIo
w:wyke	HICL<l
w:während	<H>H<l
w:wäre	T<1D?g
w:würden	DGJJIb
w:x	9EK;Cl
w:xx	PVCG>U
w:ya	%YIS4a
w:yard	9H@KIh
w:year	IJ^R?N
w:yellow	3LTBk5
w:yes	FCX8?Z
w:yet	fBOY8B
w:yo	P>YJ4Q
w:york	bBDL8X
w:you'd	W@VXJ@
w:you'll	2=m9MZ
w:you're	RaJUU:
w:you've	LaKJXE
w:your	MInEJF
w:yourself	^D9B_6
w:yr	[Fl:M/
w:z	OGKI=Y
w:za	@>4=ZU
w:zaal	BF3Cr1
w:zahlbar	bT.:6H
w:zahlen	WS8F9T
w:zahlung	Z;7<9X
w:zahlungseingang	cBBICD
w:zahlungsziel	g-=A<?
w:zahnreinigung	BNKNMa
w:zaragoza	EI?LGe
w:zaterdag	T=48dB
w:zazzl	CJ>LFe
w:ze	7ZYSLB
w:zeg	?I8l6H
w:zeggen	XC@a3E
w:zeit	YCF<5a
w:zeitraum	Y>0GB_
w:zelf	U9H9aE
w:zero	b?Q>5F
w:zes	B>1C5t
w:zet	PI6[DT
w:zettel	9GT_2M
w:ziehen	Ll6C<4
w:zij	:EgZ<6
w:zijn	a0-TWF
w:zimmer	@MFMUa
w:zinsen	9LEABj
w:zit	:=eVK<
w:zo	R;P6QR
w:zoal	3fl@9/
w:zona	?LCMGj
w:zondag	P>Daf.
w:zonder	5CdFQA
w:zone	DE^D2U
w:zoo	NHQ@ZB
w:zu	tL<O;A
w:zum	J7HMN_
w:zur	74V;]N
w:zurück	+D5LiT
w:zusammen	8NKLM]
w:zusätzliche	CHKMMb
w:zwar	S?IZX?
w:zwei	h2IF&Q
w:zweite	Ma:WX@
w:zwischen	9C0=[V
w:zähler	;H@KCk
w:zählerstand	CK;?fL
w:zł	h41:,?
w:{x}	BF>GVs
w:¤	faBG:S
w:ª	bJ.>QF
w:º	S[N<SA
w:à	YBQRZ?
w:änderung	<HHLIc
w:ça	qMV=8-
w:è	HAS.N]
w:échue	N<FIG^
w:échéance	RWY:4?
w:écrit	DIVaA9
w:écrivez	>JZYO8
w:édité	AGBMBk
w:élève	8I[H@b
w:émis	AKDNFi
w:émise	;IBLHj
w:énergie	>ABJFn
w:établi	DI@MIc
w:établie	=C?DCh
w:était	3F:DCq
w:été	522M7}
w:één	e@gH@.
w:êtes	8Ze:a-
w:être	>==Y^O
w:última	1AHM6h
w:último	OM;P*a
w:über	/Ka=DW
w:übergabe	=H<K;k
w:überschnitten	JNDGEa
w:überweisen	kB:50Q
w:überweist	cLIEEE
w:überweisung	C;5;4o
w:überwiesen	67<IIr
w:übrigen	.8?7[Z
w:क	.IFJCm
w:जन	BLKMKa
w:त	eGAIB?
w:थ	eGAID>
w:द	ZE>G@L
w:म	BLKMKa
w:⏎	h5S3=K`,
};
