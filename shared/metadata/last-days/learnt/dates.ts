// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const COMBINATION: readonly (readonly number[])[] = [
  [
    1.182, 0.499, 0.11, 0.028, 0.061, -0.029, 0.014, 1.052, 0.042, -0.204, 0.211, 0.126, 0.09, -0.032, 0.547,
    -0.028, -0.053, -0.05, -0.1, -0.177, 0.004, 0.045, -0.205, 0.185, -0.106, -0.019, 0.59, -0.145, -0.356,
    -0.013, -0.302, -0.071, -0.364, 0.238, -0.142, 0.079, 0.041, -0.137, 0.12, 0.11, 0.07, -0.267, -0.178,
    0.167, -0.588, 0.269, -0.229, 0.051, 0.146, 0.14, 0.109, -0.281, -0.244, 0.063, -0.07, 0.181, 0.483,
    0.066,
  ],
  [
    0.487, 0.188, 0.866, -0.112, -0.213, -0.082, 0.052, 0.238, -0.058, 0.272, 0.147, 0.514, -0.295, 0.144,
    0.138, 0.372, -0.103, -0.103, 0.061, 0.006, -0.062, 0.496, 0.159, -0.363, -0.033, 0.287, -0.105, 1.074,
    -0.227, -0.478, -0.258, -0.35, -0.294, 0.388, 0.171, -0.183, -0.101, 0.877, 0.08, 0.12, -0.196, 0.039,
    -0.019, -0.255, -0.047, 0.12, -0.17, -0.191, 0.053, 0.985, 0.743, 1.014, -0.234, -0.374, -0.682, 0.662,
    -0.829, -0.276,
  ],
  [
    0.435, -0.029, -0.08, 0.536, 0.032, -0.064, -0.024, -0.065, 0.226, 0.102, 0.022, -0.135, 0.261, 0.081,
    -0.039, -0.07, 0.571, 0.071, -0.209, 0.048, 0.128, -0.047, 0.31, -0.094, 0.099, -0.038, -0.142, -0.075,
    0.464, 0.115, -0.053, -0.092, 0.236, -0.399, 0.539, -0.112, 0.121, -0.125, 0.031, -0.078, 0.327, -0.035,
    -0.184, 0.45, 0.096, 0.561, -0.18, -0.08, 0.028, 0.949, -0.13, -0.031, 0.432, 0.077, -0.071, -0.045, 0.1,
    -0.208,
  ],
  [
    0.656, 0.058, -0.348, -0.02, 0.647, 0.061, -0.045, 0.209, 0.19, 0.98, -0.422, 0.154, 0.065, 0.132, -0.258,
    -0.265, -0.103, 1.066, 0.234, -0.088, 0.072, -0.189, 0.439, 0.174, 0.09, 0.288, 0.153, -0.205, -0.069,
    0.887, -0.054, -0.183, -1.108, 0.173, 0.292, 0.207, -0.046, 0.369, 0.062, -0.078, -0.297, 0.751, 0.04,
    0.172, -0.317, -0.076, -0.048, 0.877, -0.399, -0.141, 0.448, -0.108, 0.188, -0.5, 0.333, -0.183, -3.083,
    -0.448,
  ],
  [
    -0.064, 0.02, -0.065, 0.011, 0.122, 0.614, 0.003, -0.138, 0.085, 0.24, 0.058, -0.068, 0.097, 0.231,
    -0.269, -0.251, -0.086, -0.132, 0.374, -0.026, 0.021, -0.014, 0.047, -0.062, 0.165, -0.078, 0.093, -0.313,
    -0.347, -0.068, 0.596, 0.378, -0.19, -0.277, 0.136, -0.066, 0.229, -0.402, -0.259, -0.159, -0.174, -0.099,
    0.334, 0.295, 0.097, -0.113, 0.262, 0.244, -0.606, -0.359, -0.224, -0.078, -0.282, -0.042, 0.051, -0.194,
    0.293, -0.223,
  ],
  [
    -1.592, -0.086, 0.062, -0.027, 0.024, -0.035, 0.204, -0.14, -0.033, -0.042, 0.06, 0.012, 0.03, -0.042,
    -0.072, 0.065, -0.011, -0.078, -0.122, 0.236, -0.086, 0.107, -0.232, 0.189, -0.034, 0.493, -0.089, 0.045,
    0.068, -0.159, 0.043, 0.24, 0.174, 0.107, -0.401, 0.042, -0.185, 0.258, 0.091, -0.17, -0.093, 0.101,
    -0.118, -0.022, 0.082, -0.427, 0.11, -0.183, 0.271, -0.342, -0.138, -0.088, -0.03, -0.133, -0.117, 0.21,
    -0.686, -0.046,
  ],
];
export const DATE_TABLE: LearntTable = {
  scale: 0.05724,
  lines: `a:!	H/*3F~
a:#	JG7Fee
a:%	K8[?2]
a:.	QFJGWa
a::	57KFWm
a:;	B>PSUS
a:?	~?,>G(
a:aan	R7S<NZ
a:abbiamo	CJ=FGh
a:abbuchen	8IHIKh
a:aber	F>UG8i
a:abgeben	WHS:QK
a:abgebucht	2o?FE8
a:ablauf	HK4S:s
a:abo	^L=Gd7
a:abonado	8C[MA]
a:abonnement	L@1d:U
a:about	K>aA@Y
a:abzug	xJHLJ'
a:accept	bKNKGA
a:acces	eL6I@T
a:accè	CaGLFE
a:ach	5?MMNl
a:action	WB>DVQ
a:actual	FLJNDf
a:addebiteremo	F^TNG>
a:addres	<GcATK
a:adjustment	?GKLLb
a:advance	ZDVC8I
a:af	Vl?QU+
a:affect	@LGNNc
a:afgeschreven	WF:@IT
a:afterward	BE]A7S
a:again	D?F?/k
a:agency	aEcA<3
a:agent	DJcLFJ
a:agre	U<IJFU
a:agree	cNGLFI
a:agreement	NFVC<Y
a:agua	AITE5[
a:ahead	/]II>a
a:al	R?BIM_
a:all	@<H98o
a:alla	VD<CF[
a:alle	F5'?oK
a:alleen	9GFF@j
a:allow	IC)H:u
a:along	JH=J[R
a:already	-D,:H~
a:als	%MOaA^
a:also	I@]@OP
a:altri	R<RK>U
a:altrimenti	PESVQ?
a:altro	SEn=?/
a:alway	_H>L>O
a:am	>CQ>U[
a:amende	AMKIHc
a:amount	]=>G<P
a:an	Z0TDVG
a:anche	[>VTLB
a:ancora	UGA=<f
a:and	MMVG<_
a:ander	V:Nk;:
a:angabe	QODE]?
a:anmeldung	@N?JaK
a:anni	;:@?5r
a:anno	8?YS2T
a:annual	4F7[ZO
a:annuale	SY8[>H
a:annullato	MK>FGc
a:annulé	>JD^DW
a:annulée	<JBIIe
a:année	>_X=:I
a:another	37mZD@
a:answer	@M=I<k
a:ante	aGa;?;
a:anterior	?F:IFl
a:any	I:R8YP
a:anyth	D=OEQb
a:app	X?^YD?
a:appear	ML@JH[
a:appli	?K9J<m
a:applica	@NTDaE
a:application	OLPHc:
a:apply	(Ch@BR
a:appointment	;MGFVe
a:approv	6?3H:w
a:aprobó	AHCL:k
a:aprè	X9aR&H
a:aquí	UF<]UA
a:are	E7]GWK
a:arrive	XJ?M:Y
a:art	IHeM?A
a:as	VFO<QQ
a:ascensor	CJENGd
a:asked	@@]E<W
a:assessment	:KXMHa
a:así	;a@?>^
a:at	:>IT[T
a:atm	;EHMCm
a:auch	GGM?7c
a:auction	^H9KYD
a:auf	c2NG"V
a:aus	<8[W=W
a:authority	FLbMKB
a:auto	:GEFWc
a:automatisch	WC9>Ob
a:avant	:?d>OK
a:avanti	CKpFA0
a:avec	B>=FfM
a:avez	LJGNLa
a:avoid	GNaX^7
a:away	9CNQSZ
a:año	P[D@CY
a:años	SQP;7Y
a:b	L6?AUY
a:back	G3M/cN
a:bag	RKTI=T
a:baja	YBL/4]
a:balanc	dMONL=
a:balance	D5Y@;b
a:balie	gIA?7N
a:banca	=<WICb
a:band	bJAK/P
a:bank	[@:I+[
a:bar	KB>GVU
a:base	@LZIJO
a:batch	?J?L>n
a:be	T=TFQL
a:beantragen	ZFU9EN
a:because	ASaWJF
a:become	9LYIFR
a:bedrag	VgDG:?
a:been	@>6C6z
a:beforehand	aMZLK<
a:befristet	CL[I?P
a:begin	B@ZYJG
a:beginn	;DEKeJ
a:beglichen	dH9A?L
a:bei	O:%I[Y
a:beide	PL?IDa
a:beim	0EK[aC
a:being	dQ^A@3
a:beitrag	9VJIK_
a:bekannten	EGLKKa
a:bel	BFAJ?l
a:below	bKCF?D
a:ben	NECKCd
a:benedizione	HMGM<h
a:bent	>E[YIA
a:berücksichtigt	5J8?2s
a:bescheid	=IPaL5
a:betaald	cFNI6C
a:betaalt	QGOA5a
a:betal	FBKKaL
a:betalen	VG9R7W
a:betrag	W<;ZW@
a:between	IE/HXa
a:bezahlt	9BZR9c
a:bien	PE:B5h
a:bij	@8"_aJ
a:bill	7KVFW[
a:binnen	Q8@VON
a:birthday	CI_M>S
a:bis	QD.BRd
a:bisogno	GKcG@F
a:bitte	N83<Cc
a:bleibt	T?DWQK
a:bles	cY=KE>
a:blijven	?F[S:I
a:board	;KDL?l
a:bon	XGBA1f
a:book	R@S@_B
a:borrow	OL9HE^
a:both	>IaGa=
a:bought	[K?JYM
a:box	=Wg:FN
a:boîte	YK;B;a
a:branch	CLWL;Z
a:brauchen	>Y>H_F
a:bring	U6G7eA
a:british	:ELGFj
a:broadband	FEaMLB
a:burst	=J?K_L
a:bus	KA_W0I
a:busines	aIELEB
a:but	>F&B6~
a:buy	DCYG<O
a:by	LUYC@T
a:büro	XGV<6U
a:c	(@PE"u
a:c'est	2B3_6g
a:c'è	9HQc1U
a:ca	>HBKEk
a:cachet	@JO^;I
a:cada	7Z5S?f
a:café	JKDHj8
a:cake	[KHJ7Q
a:calai	7JKOHk
a:call	J@48Ji
a:cambia	7Ha<WD
a:came	1H<M@v
a:can	G@ERj@
a:can't	XCTHd7
a:cancel	PX8^a>
a:cancelaremo	jKH<A8
a:cancell	D=E64r
a:cannot	@JkFC=
a:car	4GOWo7
a:card	ZaPI:C
a:cargo	1aFB9b
a:carri	<EaYX9
a:carry	7FkQN=
a:carta	<d]L>8
a:casa	FJ@HdA
a:cash	P<1@/c
a:caso	<>OWd=
a:ce	Z:D1UR
a:cent	EG>a3e
a:centre	4IDMO_
a:cette	NMF?^?
a:chang	<C_;RX
a:change	M;'G^X
a:channel	@I_GIE
a:chaque	GZFG?a
a:charg	D__Z3=
a:charge	XKVa)H
a:chat	?MIN=h
a:che	PdTI>E
a:check	QT<FSS
a:cheer	:HHKBk
a:chequ	fCBFX8
a:chez	WH8Z6Y
a:chf	2_U;CT
a:chi	@D4>4t
a:child	3J;Dag
a:chinese	LNAMLd
a:chiusa	@KKJGd
a:chiusi	JMGMEa
a:chp	DKIL@i
a:christma	@C?H9n
a:chèque	e78B?G
a:ci	ULAU5Z
a:cinco	FI4JAm
a:city	<KBMCk
a:claim	0BmBVA
a:clas	7IBJRZ
a:classe	:GCF2o
a:clean	]M?NJP
a:clear	QF4J8a
a:client	bIXD7E
a:cliente	@a_@B<
a:clinic	:F5HWY
a:close	]E2D/c
a:club	ND<ImE
a:clubhouse	9LKM_G
a:coach	GF5<TW
a:cobrado	:A=JKr
a:cobraremo	XZ8X>A
a:code	?CP@Q]
a:coffee	DKKM8j
a:collect	EfTF;J
a:collection	EVW<TT
a:com	INANKb
a:come	JRZDc:
a:coming	YDW>i.
a:comme	=YcJJ<
a:community	9JIMFh
a:como	ZTb3.=
a:company	=KBAPf
a:complete	=NBLLa
a:completion	8JYNNR
a:compreso	Z:MeH3
a:compri	<@dI?K
a:compte	CaC<1[
a:con	O@M:aN
a:concern	:NFKGi
a:conexión	4C^JOV
a:consegna	ZHEK?N
a:consultation	DIJNKa
a:contact	4IE?Gj
a:continue	OKaECC
a:conto	OS6B:^
a:contract	OCja67
a:contrario	<>_Xa.
a:contrat	ZCTN>E
a:contrato	>[;XZF
a:contratto	]EMJ>O
a:controle	=FEH:l
a:convocatoria	DJCKe?
a:correo	6KcW92
a:corriente	>I=JAm
a:cost	P=6B6e
a:costa	?@O>]M
a:could	2J?J>u
a:council	AM?J^J
a:count	aH:E[>
a:counter	bLaME:
a:county	<HNK?d
a:course	@KXNc<
a:court	VH2TOQ
a:cover	TRLW3N
a:coverage	KNdA??
a:cr	<>LMIo
a:credit	)<X@?i
a:cros	aMCMHB
a:cross	7MBJEn
a:crown	>HFNCl
a:cuenta	^R2?*J
a:cuota	.S697r
a:current	0JOEBe
a:customer	@LKB9d
a:cut	XG0DVW
a:d	4D1D3x
a:da	BGp32[
a:daar	>CCGBh
a:daarna	T8[2XA
a:dag	6CT>XZ
a:dagen	8J>MJn
a:daily	7K=Jad
a:dal	d82YLH
a:dalla	>5BYWX
a:dalle	KC9ELa
a:damit	@C9>ae
a:dan	o4R5R:
a:dana	EMJNCe
a:danach	@?hYF(
a:dank	8EDJGl
a:danke	J;HIBg
a:dann	aTY<>F
a:dans	X<CU@Y
a:das	YL1^PH
a:dass	QFN]8L
a:dat	97ST&h
a:date	R?NM<W
a:days	J8GBU_
a:de	_F:7ZV
a:dead	WChKJ7
a:deadline	BF;H=h
a:debit	,qYD9@
a:deductible	8JSED_
a:dei	>Y:EQY
a:del	bSE9)W
a:delet	;K^JKY
a:deliver	ZJVE^8
a:delivery	SF>H8b
a:della	BB:CSd
a:dem	_D(O-W
a:denn	?L]T;P
a:deposit	=@VH7e
a:depot	DNJOFb
a:der	V7>[IV
a:dernier	fHJIH>
a:des	I?<NP_
a:descuento	<I^IDQ
a:desde	C7UEYN
a:desk	SFaE8H
a:despué	3<_Z_;
a:detail	CINJ<b
a:deuda	LJJNGb
a:deurwaarder	aE?F<S
a:deux	4IW8=a
a:deuxième	DIDJDd
a:di	GEL7Cg
a:dicht	HM:LBj
a:did	?J3B?t
a:die	7SJbEU
a:dinner	@DANLf
a:dire	XIV]@:
a:direct	&vXDL6
a:discharg	BNNOHc
a:disdetta	XEa8BG
a:ditta	AM<F;i
a:do	KOHCbI
a:dochter	RK@L[K
a:doctor	>MSMZK
a:does	VK^D=L
a:don't	V:FYJN
a:donc	0?I:4r
a:done	>AKCNa
a:door	>BF=Yc
a:dopo	<;kW;=
a:dos	B=G64n
a:dose	NHaEW@
a:dossier	]@ZAQ?
a:double	GMFLAc
a:dover	7JKOHk
a:down	=C^H:L
a:dr	aA7G>P
a:drei	?G]4b9
a:drie	@H]=?Z
a:drink	?KEIAd
a:driv	ILaH;L
a:drive	OG[H8Q
a:driver	fI=H:F
a:droit	J?/F;p
a:drop	NX9F;a
a:dry	.DHB@h
a:dublin	HMFL,t
a:due	Q@EQ:]
a:dues	RFDI?W
a:durch	=EX^9H
a:dus	?6<;6u
a:dwarka	DJIMIc
a:dès	BI>I]I
a:délai	QDSAa>
a:día	JQa:VE
a:días	?T[IIO
a:e	7@aM>a
a:each	nP=FAA
a:early	0IYJUO
a:easter	TM<M:Z
a:een	<;JGaT
a:eerste	bECG]5
a:eight	@L]GRJ
a:ein	XaBRP=
a:eine	,A>2_b
a:einer	DLaAHI
a:einfach	gAaS@0
a:eingegangen	FH6M6l
a:eingeht	cIFY>4
a:eingetroffen	AL8a2i
a:eingezogen	UZ:EG?
a:einzuzahlen	bK@I>D
a:either	SDKC>a
a:el	W?^:?T
a:electricity	CMDMJc
a:elke	R[f9A4
a:elle	4>eQQA
a:else	]IQ-QM
a:emergency	:D>MHr
a:emi	CMKNJb
a:employee	GMCGHb
a:empty	?MeJDN
a:en	T;ZFOO
a:enclos	<GUJIS
a:encore	WH8BFX
a:end	DEac4F
a:ende	DXdAE>
a:endet	XIQC8W
a:ending	4iACDM
a:ends	,DUPFY
a:energy	V?GKKY
a:engineer	:IT>YV
a:enjoy	DJ<IAf
a:ensuite	AHaB?K
a:enter	aLAJBF
a:entfällt	4:>EWi
a:entra	>HNJC[
a:entrada	EIAGbD
a:entre	4:.@cL
a:entrichten	TG=GAV
a:entro	aIAE4_
a:entry	BM?K@h
a:envelope	PH[DZ>
a:er	>TKVGU
a:era	:D<E;n
a:erhalten	O@W<8V
a:erneuert	MMDJLa
a:erreichbar	FMEGAg
a:error	9I:LEp
a:es	;KcGGN
a:ese	KAG7^R
a:est	27"-_x
a:estimat	MOBOHb
a:está	4?8G>p
a:eur	a,3>AT
a:euro	NYaU7E
a:even	BD:QfL
a:ever	KE;H6e
a:every	Fa@F<X
a:everybody	1F[=8j
a:everyone	6JDK@q
a:exam	PK_J>F
a:example	#D9]5w
a:except	JN:MTc
a:exception	oLBI]+
a:expir	>IhH;A
a:expiry	?LJKK_
a:extend	>LiSD;
a:extra	UGAF9b
a:f	FCEB@g
a:factura	c72a.D
a:facturé	<JSU^8
a:factuur	?FDL>m
a:fail	ZCIUV;
a:faire	>I96aX
a:fait	:W@LFb
a:fall	PCb?9I
a:fancy	3K]J@R
a:fare	aZ0E]9
a:faute	PJ=GaD
a:fecha	;GaSAI
a:fee	FUUY3S
a:fees	0HVJ<]
a:festivo	EB7C<m
a:file	o9QA1>
a:fin	6VG?YP
a:final	1BcE;R
a:finale	ILKMHa
a:find	cFEDEG
a:fine	aBAA9O
a:finish	4F5J;x
a:fino	FI>DIk
a:fire	DJ@J?g
a:first	BOP;JZ
a:fish	=J;Fa_
a:five	2Y:[Fb
a:fois	BIQJEc
a:folgebeitrag	EN@NJf
a:follow	R@OB2Z
a:food	V@MH^C
a:for	HBCLMa
a:force	FN=N@g
a:forget	bKGM?K
a:form	.DQ;eM
a:fort	HHbGBG
a:forward	8G?JBo
a:found	XHOB5S
a:four	(ERR]P
a:foyer	BIAL7j
a:fr	HB3V4n
a:frai	Y@]EX;
a:frau	KG5AOb
a:free	"<K=Op
a:frei	::UBRT
a:fresh	CMaMBD
a:friend	7IZW?T
a:frist	HLaDCF
a:from	R9_<8W
a:full	MPZGd<
a:fully	;MCNKb
a:further	Y@n=<<
a:fysiotherapie	EIILMb
a:fällig	i1U=Z3
a:für	;+[QNU
a:g	S@/@8f
a:gaat	l)I=KH
a:gal	INKOFa
a:galette	LHAI=b
a:garanti	^HCS<L
a:gas	M:=E5b
a:gate	KFVB2X
a:gave	EJ:ONi
a:gb	<GUD:V
a:gebucht	9KFLCk
a:gebunden	:EC=Na
a:geen	[UK+/S
a:gegenstandslo	DMFHCd
a:geht	I?kN^%
a:gekündigt	GBVS@M
a:geld	oD?=E5
a:genehmigt	:F>KGj
a:general	FLBNDh
a:genügt	FK6hO5
a:gepland	LKKMb@
a:geschlossen	5G0DSb
a:gesloten	;B;G1u
a:gesperrt	MHCI@a
a:get	<?5;Te
a:geven	HD?GWX
a:gewoon	7<eEKH
a:gezahlt	_M9JJP
a:geöffnet	CLCJ?c
a:gift	5H?A<p
a:gilt	@D6d<_
a:giorno	J<TH@]
a:giro	aKMNJC
a:give	:=gK:X
a:given	3HeFOL
a:già	UG^H:E
a:gli	WG<?E]
a:go	@TCOM_
a:goes	SLHEk7
a:gold	>D[H>O
a:gone	9GU@dG
a:good	EEf?IC
a:got	IB9IUZ
a:gracia	W8>FBU
a:grade	=L<GaW
a:grati	5E7Aaa
a:grazie	YXAA7Q
a:group	HM8MFl
a:grupo	>C?X2_
a:gültig	>MbDAK
a:gültigkeit	HGeHC=
a:h	,6FJkI
a:ha	1=+D.~
a:haben	/LP7&s
a:habrá	IK>H:m
a:half	SC6=R[
a:hall	@@0BlD
a:hand	]DJ?3N
a:happen	^=3B6W
a:hard	CL@f;O
a:has	J=;:Oh
a:hasta	ADF97l
a:hat	VE.AO^
a:hate	[F_ML9
a:have	kAAGQA
a:having	TM>MD]
a:hay	-?QO]K
a:hc	>OHOKg
a:he	9JQJSW
a:he's	ON@H]L
a:hear	9Ig?<R
a:heard	@HTNIY
a:heat	INHMJa
a:hebben	Q6BaAW
a:hebt	9B]FSO
a:heeft	^;HT1N
a:hele	BKEM7j
a:hemo	aIDJh0
a:her	eIKFS=
a:here	GFIB5e
a:herr	5IAHBl
a:herrn	?LEJKc
a:het	9FJXVO
a:heur	?H=_TF
a:hire	9KJI<g
a:his	bJ4W;P
a:ho	:E_ST<
a:hoeft	U@W8?V
a:hold	HE*9Md
a:holiday	VFJD=R
a:home	U@E?VR
a:hope	ED7E?i
a:hora	3BU@dC
a:hospital	?MDNaF
a:hour	0GTVbI
a:house	CHFFeH
a:how	aD8BYA
a:hrs	SA,EQZ
a:hs	9DS]];
a:höhe	5RGZD[
a:i	_:]GCA
a:i'll	cD.W/S
a:i'm	dB:S7I
a:i've	TM:[AV
a:ich	WA/QC]
a:id	9JYL7]
a:if	cCJ>PI
a:ignore	aJ9H@J
a:igual	=a9iE/
a:ihn	8IQ1R^
a:ihnen	LUUP#T
a:ihr	;<D8Vc
a:ihre	e<R@8G
a:ihrem	HY7AFV
a:ihren	R@ELDW
a:ihrer	MZaQ8B
a:ik	fDa?I5
a:il	a0NRQL
a:immer	YJcF@=
a:importe	d9BI@H
a:inc	EJGMMd
a:incasso	EW=CVX
a:inclu	_EF]<F
a:includ	LBaG=O
a:inclusive	RGYa29
a:inkl	A_UH>I
a:instead	W91>QY
a:insur	CJiKJ:
a:insurance	O8QA>W
a:intende	LMbYH6
a:interest	ODdD8I
a:internet	7=EL@p
a:into	JG_UQ@
a:is	H@LMBd
a:isn't	7J^I;]
a:issu	DGhTH>
a:issue	bZCDHB
a:ist	A6EPS[
a:it	;HYFbO
a:it'll	=I@IRe
a:it's	Y?H@YL
a:its	aEYK1H
a:iva	T]=FFE
a:j	2HELEp
a:ja	La9D7P
a:jaar	5NL^9W
a:jahr	.:Sa:N
a:jahre	CFCG=i
a:jan	ANKNLd
a:je	XD3aCU
a:jeudi	MOMN<f
a:jeweil	AL[B3b
a:job	6LWCAk
a:join	<J1I@t
a:jour	OIFT7]
a:jusqu'au	HWAA<_
a:just	OBRB5T
a:k	8E7D:q
a:kan	<DS@4k
a:kann	CDV@QV
a:kanzlei	AMEcEG
a:karte	EV;XQM
a:katja	DIFNm4
a:keep	W>R98V
a:kein	T>5^9S
a:keine	0>MTCa
a:keys	4KaJ<a
a:kg	DJEIBf
a:kinderen	BKDIIc
a:kindly	IICC:b
a:kitchen	FL?HCc
a:klaar	GJF]<T
a:km	1=CBQ]
a:knee	EMENGa
a:komen	1CZ.aU
a:kommt	9ERXAW
a:konto	WW>?@P
a:kontonummer	FMINJa
a:kort	ZH<BCW
a:kostenlo	:J>[2_
a:kostet	II9LIh
a:kr	f.39+C
a:krijgt	5C7B2v
a:kunnen	>IXWX4
a:kunt	6FV<5e
a:kwh	0<NJ@o
a:kündigen	[DDe:5
a:kündigung	>EaUY/
a:kündigungsfrist	LL]>IV
a:kč	a65>/J
a:l	9GXI;X
a:l'anno	5YQaQ8
a:laatste	4WeW9:
a:label	<MXRa2
a:land	9ICMHk
a:landlord	eGUKC;
a:lane	ENIOHc
a:lang	?K?a;S
a:las	F2OW^C
a:last	PK.RLd
a:lastschrift	1l?CF?
a:late	aA:FLJ
a:later	TaXWS9
a:lease	J?Q]BJ
a:leav	QA?d4O
a:leave	]B4g6F
a:left	%CgCNQ
a:lei	?WZVS?
a:les	TO4>dF
a:lesson	6L=V?n
a:letter	TDB?4_
a:lettre	EKQa?E
a:letzte	A[C_G=
a:level	BJ@N[O
a:library	cHBG9Q
a:libro	@B<I=l
a:licence	aH[@>>
a:lieu	FKABGf
a:life	7CGJAj
a:lift	?JFEKg
a:light	:[<I@]
a:ligne	^JB]><
a:like	C@DJV]
a:limit	aKVMF@
a:lindqvist	BIjLD8
a:line	aHaB6?
a:link	+FG9al
a:lisbon	4>6Dk:
a:list	WBbU"F
a:litr	DJKMCg
a:little	]L?M;Q
a:live	XE6I6X
a:lo	?.gE]B
a:loan	<LEMIj
a:local	^GRK@I
a:location	VJ?JFR
a:lock	XXcT:/
a:london	9@9Jp0
a:longer	9Cp1DG
a:look	RFWF2N
a:loopt	HEaW>A
a:los	<WMM?Y
a:lose	JJiH:5
a:lost	HEt?/2
a:lot	1I:MEv
a:love	[J@KDU
a:lovely	>L>MaX
a:ltd	EKMMGa
a:lunch	5?GM=p
a:là	TCMSe7
a:läuft	?IOYCQ
a:m	7BGDX_
a:ma	7D_D;W
a:maand	8Ll69C
a:maanden	:>Z8Ha
a:maar	AF?I6o
a:made	]E><6W
a:mag	9G7:5p
a:mail	1^@h?J
a:mailbox	^M>JCQ
a:main	KMCMBf
a:make	eMUDU7
a:maken	lGKKA8
a:mal	:aFHEO
a:man	aK5E4b
a:many	ALDCdE
a:mar	AMKNLb
a:march	_GXLA?
a:mat	BDWE>Y
a:mate	YBQ?MD
a:matter	lK:J@<
a:mattina	?G<Gg>
a:may	VC>3;f
a:me	b<F@7M
a:mean	bJAKAH
a:mediodía	DHTCi5
a:mee	T6Q;XF
a:meer	24RU1c
a:meet	FOKMbA
a:mehr	GBPR2b
a:melden	>JF=W[
a:member	MHSB;U
a:membership	_?5d=G
a:merci	L?XGXN
a:mes	6TMRBU
a:mese	+XPOIT
a:mesi	9<HT0g
a:messe	JMDN8l
a:met	FDR+R[
a:meter	MHALCi
a:mi	e>H5PD
a:midi	f<26TH
a:midnight	RFNI>V
a:miete	8<WIHe
a:mijn	F?TVIP
a:mile	>HNK@b
a:min	H8>G;j
a:minuit	K?kX;)
a:minut	@KMI/n
a:mir	YGQ?WA
a:miss	aC@KPK
a:mit	O:>ATc
a:mittag	CLDe;B
a:mme	ZF@WNB
a:moet	3HY>Ca
a:moeten	KMIMGc
a:mois	;PhCIB
a:mon	SJ_]&F
a:monat	V;FY?O
a:monate	9KWBEa
a:monatlich	EYfMM7
a:monday	5K?HCm
a:money	H@OOUR
a:montant	gY@C?:
a:month	ZLDbHE
a:month's	aJ;HHV
a:more	Y:P;DS
a:morn	E>6DSa
a:mortgage	SCaK?E
a:move	/EWS-Y
a:moved	YNMK4Z
a:mr	1AJH.u
a:mrs	NL^K@H
a:ms	7C=B9n
a:muss	OAa7a9
a:must	]FZ@=D
a:muy	iA?DF=
a:my	]F9D0Z
a:más	a<A9;Z
a:même	ZEYMc3
a:möglich	9HX5^K
a:müssen	DGFg8I
a:n	[5>@=T
a:n'a	;J^GGR
a:n'avez	XQ=KHN
a:n'est	7FPCQ^
a:na	5A89^]
a:naam	VKJLaA
a:naar	a8@3PW
a:nach	B9J?0p
a:nacht	BB9E_O
a:nada	YHDc:>
a:name	4IoD+Q
a:named	SIUL<P
a:ne	T4UGNM
a:need	G6O7aT
a:neft	DMKNJa
a:nella	GJAHe>
a:net	CZ@JGZ
a:netto	fXEJJ3
a:neue	2<PO2b
a:new	MKMV/Z
a:next	B:bE[E
a:ni	=CQW:X
a:nicht	:CZZHN
a:niente	SFR[;O
a:niet	R?JQ<Y
a:nieuw	??EH;g
a:nieuwe	Z^Z5V4
a:night	*CLCXZ
a:niks	YA_C;Q
a:nil	)G=H=y
a:nine	:UNHSR
a:no	L1TUBW
a:noch	]>(?aI
a:nog	a=OZ/H
a:noi	8YS?WP
a:non	@2U_=U
a:none	FCcA8E
a:noon	"AI>a_
a:normal	LO^GY>
a:nos	9@]=3Z
a:nostro	KE<B;e
a:not	V?KO=V
a:noth	-1YBHi
a:notice	fCQ=[;
a:nous	a/QSZ9
a:nouveau	?EX?B[
a:november	LK@LMb
a:now	W<?E2a
a:nr	HMHNCd
a:nulla	6[WNaH
a:number	X>b@(J
a:nummer	HM_=DJ
a:nuovo	BGRJ;]
a:nur	,I,:Cs
a:nächste	4BSU;U
a:o	kTGUB1
a:o'clock	WE=G9V
a:oct	FLLOKa
a:oder	eC0UGA
a:off	FLYO4R
a:offen	g8>E7M
a:offer	NHN:US
a:office	[:RE>Q
a:ogni	EJ:M7j
a:ohne	a@T-FQ
a:old	)?]AOO
a:om	J89Xv/
a:on	fSQP8A
a:once	NGQ[:O
a:onder	aMJLK@
a:one	?;S;VZ
a:ones	=Z;?V]
a:online	SS@UNP
a:only	TAGAaC
a:ons	9?8VQX
a:ont	HMBMCc
a:ontvangen	,2R?<l
a:onze	b>7;NL
a:ook	:<L<Na
a:op	Q;/O@j
a:open	e7;L8M
a:option	7L>VCi
a:or	fBXTZ"
a:order	LDK5gE
a:ore	,2%Iz;
a:original	<LMKHa
a:ort	@=EMFi
a:other	dGaTE4
a:otherwise	W@U[J7
a:otro	>RUbW4
a:ou	bFaa,3
a:our	C@Y@5]
a:out	]?8FcK
a:outside	^J9CV@
a:outstand	2H>JJk
a:ouverte	cD?MGC
a:over	7KP6Jg
a:overdraft	HLDNKa
a:overleaf	RMAJ?^
a:overmaken	oIDC4:
a:owe	EGKGEa
a:owner	@GZH;T
a:p	7A'AZa
a:pack	<K=JBk
a:paga	4F1>Sn
a:pagado	P>aFCO
a:pagamenti	CZbK?A
a:pagar	jKB??;
a:pagare	jCBC=;
a:pagata	'CIKJy
a:pagato	N@ZEAM
a:page	U?7F4_
a:pago	B8LGEe
a:pagopa	oHCFG0
a:paid	HB.KOf
a:pancak	KNIN;g
a:paper	iCID0J
a:par	3OKU@e
a:para	W9H=MY
a:parent	DI<Fl<
a:pari	DIQL@]
a:parish	:KGMYR
a:park	FH6Em;
a:part	%DaPYK
a:parte	]E[JH4
a:pas	V2[ETE
a:pasa	]JFC0a
a:pasaremo	7NER@]
a:pass	O]HV8O
a:passano	HIUG6c
a:passe	V8[H@J
a:passport	HG@G;g
a:passé	WFSBY?
a:past	EIOJ<]
a:patio	FF>I:j
a:pay	k;,SJE
a:payer	YUA=:Y
a:paying	8NGISg
a:payment	a0UCXA
a:payroll	HLINaF
a:payé	;IIMIj
a:paz	WE:];L
a:pee	@KBLe;
a:penalty	_K=JAJ
a:pendiente	bAKNNA
a:penny	bND^G=
a:pension	;K?A_Z
a:people	JLBYb>
a:per	8ODJFj
a:perché	aDKY2M
a:period	RHCC>b
a:periodo	a<TRHF
a:permitt	HKNK>a
a:pet	aAXJJ>
a:petrol	]J^MC?
a:phone	L:aXI8
a:photo	MF^J;K
a:piano	DM@G_O
a:pick	9LaY9A
a:pin	VJ@LJa
a:pipe	=I>K^N
a:pièce	?M9>eK
a:più	RB0]3X
a:plac	KLaH[@
a:place	eF8BTJ
a:plann	<G?LdJ
a:play	=IeGa:
a:plaza	Q>4B0m
a:plazo	Q5aD7N
a:please	c?H8];
a:plot	EHCL?g
a:pls	s??<V+
a:plus	f<HW>D
a:pm	3=>Na[
a:podremo	<GN:cG
a:poi	T9WUNB
a:point	=LQIEb
a:policy	AG[[]9
a:polizza	VI=P@^
a:pop	[^FK@D
a:por	H/RO2g
a:porque	AKONa;
a:port	DL@L=i
a:porta	>IWEh3
a:portal	AI7J^R
a:post	B?JMTZ
a:poste	BNUYA=
a:posto	CJ>JXS
a:pour	JR0YKa
a:pranzo	DG@F>i
a:prei	BIOB>]
a:premium	L9EBTa
a:present	a?DG?T
a:presso	]E9@TH
a:prezzo	=XE=VW
a:pric	DJ5FAj
a:price	1V[AKQ
a:prij	SIW87_
a:prima	^AP7EM
a:prime	JKFNMa
a:print	;FaR/U
a:prix	;JLS:[
a:prize	aI?K>O
a:pro	EKAZ;a
a:prochain	_?1L;f
a:property	XDbJA@
a:prorroga	MNeIN>
a:prosegue	AHd]?:
a:protection	@>8BDo
a:provid	6FUIUS
a:préavi	IHcBCC
a:prélèvement	=_9DHT
a:présente	EKFLLc
a:prórroga	AYbFFA
a:pt	IIAb?H
a:public	hGWJA5
a:puis	IEXB@U
a:pump	6L9ICl
a:purch	?KMOOb
a:purchase	1ZFKBa
a:put	UTR7KJ
a:può	WKM<5[
a:póliza	bDRHAI
a:quai	JMEL?d
a:quarter	=NQMAb
a:que	YCK/WS
a:queda	S@N;E_
a:quel	NKj6E8
a:quello	HIg??@
a:questrade	DIKMMa
a:qui	T@4T6Z
a:quien	@K>F:l
a:quindi	7DKABe
a:quoi	UGJDd8
a:quot	dNMMGG
a:quote	DL@MEe
a:r	K^X@8G
a:rain	BJ?K<h
a:rata	PW=YFF
a:rate	W>^E;H
a:rather	]GYQ5H
a:re	U?NJCS
a:reach	.IlG6N
a:read	JH=EIf
a:ready	bIAODG
a:reason	FLLHaE
a:recargo	V;:A>U
a:receipt	GE3FaM
a:receiv	&A>IA~
a:receive	8G^DAL
a:reception	GKKJ<a
a:rechnen	[EACR;
a:rechnung	[L^D<C
a:recibo	@S8TCY
a:reconduit	>GU_?E
a:record	GI?JBh
a:refund	?HJ;^X
a:reg	ZLCG>T
a:register	:BZ@[L
a:rehearsal	=EFL?j
a:rejeté	C9HMKi
a:reken	JaA=<U
a:releas	[J9JBX
a:release	]H?GCO
a:remain	g=:[9?
a:remov	EN_I?F
a:renew	+N^aMD
a:renewal	RTPg49
a:rental	KHCMMa
a:renueva	:FXT>Q
a:reopen	7NLMDn
a:repair	>LKHCa
a:replace	;LROLb
a:report	PH^F3P
a:request	AG7KFm
a:requir	<F<IcJ
a:requirement	:OANJj
a:rest	mY5>d"
a:resta	?[:g6<
a:reste	7Y<C>e
a:result	^CPE4K
a:retail	HMJNIa
a:return	F;N=Cc
a:review	YKGM@Q
a:reçu	:FSHQ[
a:rien	9WgX4B
a:right	RC^:NC
a:ring	KE<:+t
a:rinnovata	CM;dCW
a:rinnovo	LKBDGc
a:risulta	JFAJIe
a:road	KIMK:a
a:room	6B8DjE
a:rosenmontag	FJ>Kg@
a:route	BG7aj4
a:rs	hB1C6I
a:rt	FKJNKa
a:run	GKBLi;
a:runs	@K]:c<
a:régler	jMIJ;;
a:réglée	/DBLGt
a:résiliation	HZU@HK
a:résilié	aFO;FL
a:s	JZWD-R
a:s'il	aJCHM@
a:sa	RG9B8h
a:said	0?7F3~
a:saint	AKDN=h
a:salary	6C?IYd
a:saldo	DO:SBa
a:sale	PFNI,Z
a:salida	AIJHaD
a:salle	6?5CgH
a:salvo	@FaO>J
a:same	BXUC?V
a:san	9E:GEe
a:sans	D;A<Uc
a:saranno	>HA?@h
a:sarà	a7T;TA
a:sat	<LAF5l
a:saturday	;L:JYZ
a:sauf	EHc:GE
a:save	9G8G:k
a:says	WJ<HB_
a:scadenza	LMDIIa
a:schautag	CKENIa
a:scheme	HMFaC?
a:schon	8E@D;o
a:school	HBG?t4
a:schreiben	^G[NH9
a:schriftlich	<G0[g-
a:schrijven	-r6Y4:
a:sdd	AcHJ;B
a:se	EIX@OU
a:season	;L9YDh
a:seat	YE46_G
a:sec	FKIMIa
a:sech	BHJ;Cc
a:second	A?=E<i
a:seconda	PX?IGV
a:security	KOeJY8
a:segunda	[IFI^=
a:sein	Y;:a^4
a:seis	:=PZ?X
a:selbst	?Z?=cL
a:sell	_N]IH6
a:semana	C?=BWa
a:sempre	DWaI@C
a:sender	II=HYS
a:sent	GF5BUa
a:senza	VDRS.P
a:sera	eP_LE/
a:seront	J;K_CP
a:serv	AJZLa:
a:servic	>IaKHO
a:service	:AeAPJ
a:set	XIMA?[
a:settimane	=ATGUQ
a:settl	1C@J<q
a:seul	@IbBJN
a:sgd	^I:M=J
a:shall	ZE]5Y4
a:sharp	IL=L9l
a:she	eHVB5@
a:sho	FLJLDa
a:shop	^EdHV.
a:short	8K9I[_
a:shout	;MTK<a
a:show	3A2=Qt
a:shown	QI;KC]
a:shut	IG[K8K
a:si	E7OWGW
a:siamo	AD?F8n
a:sich	BCVK<Y
a:side	ZK;I<V
a:sie	5OW[DN
a:sig	?KIOMe
a:sign	MFW=RL
a:signature	BD5D_^
a:siguiente	41]==]
a:silver	:KXH;Q
a:sin	;4H)Yc
a:since	N<ZFNK
a:sind	6CUWIW
a:sinon	ED6aTO
a:sister	CI:ICj
a:sit	fGAJBH
a:site	6YTEUN
a:six	:HaJPW
a:skonto	gHBJDA
a:slip	^HPD>N
a:slot	JKa6AW
a:sluiten	[B=Fa>
a:small	NJ?KD[
a:sms	ZI>A[F
a:sneek	AE@NDl
a:so	HI;:^_
a:sofa	ML@JaL
a:soir	8DaPW6
a:sola	EJjKI:
a:sold	TLIFc6
a:solicitor	lKFMJ4
a:solo	*;a5Ai
a:some	?K>IEh
a:somebody	SLT?d1
a:someone	NKA?aK
a:someth	@KJJN^
a:somme	_VC<a<
a:son	,G4<fi
a:sono	XCYU8?
a:sonst	>D:]PV
a:sont	PF6VaG
a:soon	;J?I?h
a:sorry	IH;H?f
a:sort	UGPG5U
a:sospesa	]ADE?Q
a:space	>MHMaV
a:spese	fGAE@D
a:sport	?J]Eg7
a:spring	2VDD:e
a:spätesten	NO_GN?
a:st	]IBJ9O
a:staat	fA09a;
a:staff	>L=L?o
a:stamp	SJ<HSW
a:stand	i;RU,>
a:standard	@F_F9L
a:start	XDJC#]
a:stat	?NaKZ@
a:state	8M=KEj
a:statement	EH9IDj
a:station	_KPE9N
a:statt	<;6AFn
a:statu	=DUH9Z
a:stay	LPf5S=
a:stehen	BMDLEb
a:steht	>GDJCi
a:stilzwijgend	DGnFD1
a:stock	;L?F@l
a:stopp	9>EBaa
a:stopt	YE:c>@
a:storage	YEUL?I
a:store	V>ZC^?
a:storniert	<KJLGf
a:straight	KK8IJk
a:straße	9D;F<n
a:street	<J5I<p
a:strom	VC@CAV
a:stroom	f=KCAF
a:student	QG=K>f
a:studiedag	EKEJ8j
a:studio	>H9J=m
a:su	,P?DhR
a:sua	<A2EAp
a:subject	?K5KBn
a:subscription	FaaCH?
a:suit	lDAA9=
a:suite	CYD[>T
a:suivant	AVALCa
a:sul	P@4CKa
a:sulla	FdNC8I
a:sum	l92G==
a:suministro	eIBEAC
a:sun	AMAL=l
a:sunday	LIAK:a
a:supply	UGFE@[
a:sur	A_74SV
a:sure	aPJNDA
a:t	R?,D3g
a:tag	aC=Y7F
a:tage	;G<H=s
a:tagen	<DCKIg
a:taken	G/5KWd
a:tap	]LFL<V
a:tard	_<M^B<
a:tarde	e=;?6M
a:tarjeta	Oh0<QA
a:tax	FOH@@c
a:te	KR8[VJ
a:tea	XG;H:[
a:team	8HFKAg
a:tell	9EFaOX
a:teléfono	;HaQ4L
a:ten	UA<DWP
a:tenancy	1L=JGo
a:tendrá	:H@GX[
a:tenzij	[HT?AG
a:termina	@c/HKK
a:terminant	GS@KIV
a:termine	QBZ89P
a:terug	1EYVZT
a:text	<GXGLW
a:th	b8JK>K
a:thank	OAFF<_
a:that	TEbRT7
a:that's	c>IWJ@
a:the	cBMLJL
a:their	]FOV,J
a:theke	kI?DG4
a:them	MCQ4F]
a:then	]Ek?H1
a:there's	?>2XWa
a:thereafter	M]^KF=
a:they're	5JVHC]
a:third	@LBNJh
a:this	J2OH1b
a:three	/=J8Ub
a:through	3a"E7z
a:thru	HJ:MFj
a:thursday	SLEK1f
a:ti	CW<B>_
a:ticket	GAH<Of
a:tiene	B@LABa
a:tijd	XFaDM;
a:till	%EJXiD
a:time	OD^?LL
a:to	MC@MQb
a:today	9E<MAm
a:todo	-dHZ:G
a:together	?dFLEN
a:told	SH9C;^
a:ton	VFUY=B
a:top	[6YE9N
a:tot	<B%XBp
a:total	K<FD:]
a:toujour	<JDKJi
a:tout	B>O=Fc
a:trae	<D?Gh?
a:train	>F;@Uh
a:transfer	@IIKDg
a:travel	>M5KaL
a:tre	7AI=XZ
a:troi	:NSA?g
a:tu	AhS77F
a:tua	8APHDg
a:turn	3O:a8d
a:tussen	<A5CXV
a:tutto	SXX?TA
a:twee	S@M=QS
a:tweede	]XAH9M
a:twelve	<IM^@V
a:two	(<H;X]
a:u	:-[AJe
a:uhr	22EMpB
a:uiterlijk	XG[E6S
a:um	5?AHQa
a:un	"EX@4n
a:una	F3=>Qe
a:unas	IIILGa
a:und	ZBaI>L
a:under	TE^@3K
a:une	HWN4Fa
a:unit	RA]D0M
a:unles	aF{5F#
a:unpaid	MT@KHU
a:uns	G</T[Z
a:unser	cKAGAM
a:unserem	hCU>@8
a:unserer	=N?C[a
a:unten	_[HG?;
a:unterricht	DLAF9j
a:untersuchung	@HMMKd
a:until	[E-SRa
a:up	]9A:JY
a:upi	+R]H>X
a:upstair	ELHK7h
a:us	IVYO<N
a:use	OU.GTb
a:used	BI^F4U
a:using	Q>1FgH
a:usted	3?XB9_
a:utc	DKIL;_
a:uur	%51DwE
a:uw	LSA9ZR
a:v	;BAI4v
a:va	[=N8EP
a:valable	II;LGi
a:vale	=@Q[/a
a:valid	=JGIGa
a:valt	UCdH<8
a:van	fYIC=G
a:vanaf	TC?CNW
a:vanzelf	DclHJ-
a:variable	7HdJJC
a:vast	WGDY-a
a:vat	+6q@@3
a:vehicle	aHNG=Q
a:vereinsheim	XB?EML
a:vereinskonto	lK@?B<
a:vergo	EIILMb
a:verkauf	@HFMCe
a:verlengd	=?WR9S
a:verlengen	@J_D]:
a:verlängern	BLK]U7
a:verlängert	ACQP>Z
a:verlängerung	@I[Y8?
a:vermeld	dKHKI>
a:verrà	jALAW1
a:versement	,E<@t7
a:verser	fZGF1G
a:verso	SF=Hg9
a:vertrag	VH7aCX
a:very	bI?I<T
a:vez	=[:H>Z
a:vier	<DKEaO
a:vieren	>@6EeH
a:view	KG?L@^
a:virement	P9;B=a
a:visa	+_.F:b
a:visit	6KZJWL
a:voi	6L:aSO
a:void	KG,=>p
a:voldaan	F=EC9e
a:vollständig	7JDH@n
a:vom	O^@EME
a:von	Na@>IP
a:voor	BNJ&Id
a:vor	%ON[Da
a:vorbei	4DfDPD
a:vorher	6Ek3[2
a:vorliegen	FF4^MT
a:vormittag	CNKNMb
a:vos	a:GHEN
a:votre	^U"QYE
a:vous	bWa7K9
a:w	AISE;^
a:wait	bJUC4A
a:walk	4FUKcN
a:wall	CFDL?f
a:want	RE/ZG_
a:war	5T:G8m
a:warden	AKcGAE
a:warm	DLCCh=
a:was	<>FC4u
a:wasn't	ANGOJf
a:water	9CME-p
a:way	UL9L<b
a:wdl	EKKNLa
a:we'd	UESI;P
a:we'll	Q^R=KH
a:we're	Y?5I<X
a:we've	4DLDWa
a:weather	:HLJ:f
a:wednesday	CM?I5k
a:week	@TNI*a
a:weekly	:IVILU
a:weer	;7aT5b
a:weg	R?a?(R
a:wegen	RK<E3h
a:weggooien	FIDKGb
a:weil	@aT_@8
a:weiter	7BaV5K
a:weitere	XS;O:T
a:weken	AC@ENj
a:wel	BBBKBi
a:welcome	AE/Fb]
a:well	PH9I8f
a:wenn	>HXK@Y
a:went	?HBNEk
a:werden	/4NDaV
a:were	9G4H=x
a:werken	BIAL;k
a:werkstatt	@M?HYa
a:weten	:HVC_H
a:what	0Bf?FX
a:whatever	<GaK_8
a:when	a:h?,@
a:where	>M]@aC
a:whether	LI.,sF
a:whichever	6GTD4d
a:while	=J<J@r
a:white	<KC@^a
a:who	mH/EL>
a:whole	dE>GCE
a:wie	@D^AWH
a:wieder	Q]KQ%Q
a:wij	LSH5XS
a:wil	YHb??=
a:will	VIaFGB
a:wilt	EK>aJR
a:wim	KMB]<U
a:window	mN:F4F
a:wir	EG5aUV
a:wird	J6UHDX
a:wish	2JKTQW
a:with	2PO;[a
a:withdrawal	2AILAs
a:withdrawn	aJLLFF
a:within	6K1JQt
a:without	RYV5a=
a:wochen	>HiA<I
a:won't	D;Qj?G
a:worden	9ALGCe
a:wordt	R+aXT;
a:work	)HV?T_
a:worth	:EKK=k
a:would	oEMFD7
a:wrist	EN>M^P
a:write	/Ca54c
a:x	CA9:Ir
a:y	HKdNAG
a:ya	1XFa.Z
a:year	E9bY8N
a:year's	UKUZ@A
a:yearly	;aAAe<
a:yet	iHKK>=
a:you'd	QET;VK
a:you'll	>>kA]=
a:you're	C[<_EU
a:you've	Z@G;BS
a:zaal	DI?Eo3
a:zahlen	;]AAH^
a:ze	:GU8WK
a:zeggen	eI>XD@
a:zeit	RF0T3d
a:zelf	5Z<FJf
a:zijn	W6;ROP
a:zit	EDXa:D
a:zonder	:EgEEB
a:zu	YS6ISL
a:zum	OC-Z+l
a:zur	FD6ZYJ
a:zurück	+F4KlQ
a:zurückgegeben	CAJNGg
a:zusammen	9EMNOa
a:zwei	K>M58a
a:zweite	CM@[f9
a:zwischen	7B3@^M
a:zł	e25:-C
a:{x}	GG"KW~
a:¤	[PFG9[
a:º	9>dDKE
a:ça	aFYH@9
a:è	>FA12~
a:échéance	>AJNIg
a:été	7:LFEl
a:être	MDMa2D
a:über	:KSFL^
a:überweisen	nZBA</
a:überwiesen	@<CKKi
a:übrigen	;A7DRa
a:⏎	g3S39J
aa:! !	4B9IOm
aa:# #	OG9EG^
aa:# %	M6]@-W
aa:# .	5J3UlM
aa:# :	"<OInT
aa:# ;	XF>LYE
aa:# a	;:R=fH
aa:# ab	8fDJ[;
aa:# actual	HMLOIa
aa:# af	?fBAF?
aa:# al	IZ:Jf8
aa:# alle	ME<HPV
aa:# am	*=S@aT
aa:# and	P=/Y]G
aa:# anni	?>IE=i
aa:# at	9K=IaO
aa:# b	MI5J6j
aa:# betaald	4MKONm
aa:# bezahlt	5JKMLk
aa:# bis	bB7=WF
aa:# by	[c:FZ2
aa:# c	8EQK@]
aa:# cr	<>LMIn
aa:# days	O9CD3k
aa:# de	T^4U8R
aa:# dr	WIHL=W
aa:# due	PLFL<Z
aa:# dwarka	EKJMKa
aa:# e	FB4YZM
aa:# each	l@aKA*
aa:# en	8A8BZT
aa:# eur	^35A&V
aa:# euro	S[M2IK
aa:# f	;GVHQQ
aa:# for	f<+Af5
aa:# from	aH4?8a
aa:# gal	INKOFa
aa:# gb	<GUD:V
aa:# goes	=cEFU@
aa:# h	&7CKrD
aa:# heur	?H=_TF
aa:# hora	<J^EVA
aa:# hour	<LT]BK
aa:# hrs	EA,FRa
aa:# hs	9EV]_6
aa:# in	b9,Bi4
aa:# is	FC5EOh
aa:# katja	DIFNm4
aa:# kg	EKEIFc
aa:# km	8BKESV
aa:# kr	X88A8O
aa:# kwh	9I.LB~
aa:# kč	a65>/J
aa:# l	?I?LGk
aa:# litr	HKLNDd
aa:# m	@GEL7m
aa:# maanden	GGCJAd
aa:# mese	IDGKFa
aa:# min	9JBL@p
aa:# monate	ECQ>SZ
aa:# month	QBBR:a
aa:# more	fFDNK@
aa:# no	EOLMf?
aa:# noon	JNTN:Y
aa:# of	U@8H:a
aa:# off	MH=KCc
aa:# on	]P0LFK
aa:# open	pDGI@3
aa:# or	>KZYBZ
aa:# p	9E1EaP
aa:# pagata	-GLLKr
aa:# paid	-GKLJv
aa:# payable	aIJMDE
aa:# per	N5[>]E
aa:# plus	^W=HL?
aa:# pm	5=?N]Y
aa:# receiv	1FLMIo
aa:# service	>LZNKL
aa:# sho	FLJLDa
aa:# tage	=J=I>p
aa:# te	<HGIEl
aa:# till	0I5JgL
aa:# to	6T%LFl
aa:# tot	>E>REa
aa:# total	AKNNNd
aa:# u	I:#Sh@
aa:# uhr	53FNkE
aa:# und	7B3@^M
aa:# utc	DKIL;_
aa:# uur	"53EqJ
aa:# van	<2GMBt
aa:# vat	06w@B*
aa:# view	?JNNN_
aa:# will	_?0W[E
aa:# with	6H5LYZ
aa:# x	BHGNAh
aa:# y	HH;HaI
aa:# year	;C[;1T
aa:# you	9JVLIZ
aa:# zł	e25:-C
aa:# {x}	MV7F:U
aa:# ¤	aL>E6W
aa:# ⏎	aS7C6R
aa:% #	.D>NJs
aa:% .	KAYE?N
aa:% de	aE?IAN
aa:% skonto	hHBJD@
aa:. #	YM>@ET
aa:. after	]MaLF7
aa:. ask	7JLJ;e
aa:. m	FI5JaJ
aa:. no	Q>PA:Z
aa:. please	4McL4[
aa:. thank	dFDNLD
aa:. this	fGCLJ>
aa:. you	L@E<,f
aa:. your	G>ND8[
aa:. ¤	^;@O2Q
aa:: #	;8LGa[
aa:: de	KODN=j
aa:: no	VK?E:T
aa:: une	>I5B9o
aa:: {x}	XZ:CZD
aa:: ¤	abNO-8
aa:; #	RKSL8R
aa:; after	HJNV[7
aa:; de	AA6d=X
aa:; from	KLFG<^
aa:; if	KZ[A6S
aa:; in	8?SUXK
aa:; no	<E6C?p
aa:; otherwise	YLS]76
aa:; si	QIXb;4
aa:; we	YJ1@Jc
aa:; we'll	4KUK;d
aa:; your	MG?HDY
aa:a #	>6*CcT
aa:a day	bMRI_1
aa:a free	>K?@?j
aa:a further	SHjLO4
aa:a la	XHTZU4
aa:a las	O4W_W:
aa:a m	:HbGMG
aa:a month	bDJURB
aa:a new	CDlC5@
aa:a penalty	aONOEB
aa:a week	7D8E=u
aa:a year	YJ]UC7
aa:a {x}	">(G<~
aa:a ¤	EY=UBZ
aa:a été	A<?HHn
aa:aan de	hI?@0R
aa:ab #	A;2;?l
aa:ab .	ZI_SV0
aa:ab und	@a?IIY
aa:abgebucht .	7mFMH5
aa:ablauf {x}	LMDJ=g
aa:about #	GL<MaM
aa:account #	aINNKC
aa:account .	?H[IaH
aa:account is	<aFLIP
aa:ach deposit	:HMNOe
aa:af .	]SN9HH
aa:af van	9aIIKE
aa:afgeschreven .	a2HMIK
aa:after #	KG9GI_
aa:after that	LFYWS?
aa:after which	KIYA4U
aa:again .	3G2I<w
aa:again on	GLNOKa
aa:agre .	Y=ALKQ
aa:ahead .	9=VKFh
aa:ahead of	DOJOJc
aa:al {x}	+D#I2~
aa:all day	@M;MEj
aa:alle #	+:7>~+
aa:alle ore	AI/AEj
aa:allow .	GM@ODc
aa:altri #	ZH]UE<
aa:altrimenti il	KLAGd8
aa:alway .	eHDM@@
aa:am #	YH=JSN
aa:am .	,F+HbP
aa:am at	KODOKb
aa:am to	IL>M/w
aa:am {x}	^ZN<*M
aa:amount ¤	;GNNOf
aa:an .	3B0X]Y
aa:an dem	UKB^F?
aa:an den	<K>DaN
aa:an der	jG8?J6
aa:and #	P?5FZP
aa:and a	2GPHQY
aa:and again	DJENGc
aa:and are	>KWMEb
aa:and between	KMCMMa
aa:and bring	_IaLS2
aa:and come	CK@NIe
aa:and ending	IM;ONf
aa:and ends	LN9NHj
aa:and get	1G8E:s
aa:and i'll	bG-X5J
aa:and no	TIk]>1
aa:and not	^NaID1
aa:and noth	UH]D;C
aa:and open	DOJPOa
aa:and our	6K:MEq
aa:and pay	DKCT6e
aa:and renew	@aXCMI
aa:and reopen	@NLNEg
aa:and so	dcVMD.
aa:and that	CLJLHb
aa:and the	Z8a@"N
aa:and then	FWdF[4
aa:and there's	QK8[aC
aa:and we	L@NW,]
aa:and we'll	N-+MOi
aa:and we've	>L=NHj
aa:and will	.GWE8b
aa:and you'll	9HZ?aG
aa:and your	aHS0<M
aa:and {x}	TP5J/j
aa:and ¤	bU9KLB
aa:anno .	EBKF?^
aa:another year	AMcTS6
aa:any time	9L>MZU
aa:app .	aLCIU8
aa:apply for	<NbMIL
aa:approv .	?OEOId
aa:are coming	CNBDbG
aa:are not	9N3HJo
aa:art .	JJfMA>
aa:as alway	XH@N>Y
aa:as it	@NfKF>
aa:as its	aJfGH8
aa:as usual	T^7J?J
aa:as you	?=/<Lx
aa:así que	=B>KCo
aa:at #	-=WGgB
aa:at noon	9J:F_X
aa:at the	Q@RERM
aa:at ¤	/<MWE_
aa:atm wdl	EKKNLa
aa:au plus	a<N^D9
aa:au soir	9DaPW5
aa:au {x}	GG"K<~
aa:auf #	HKCNKe
aa:auf das	dH7?8S
aa:auf dem	j>25<E
aa:auf ihr	4@BJIn
aa:auf ihrem	.GFGEq
aa:auf unserem	lEC@D5
aa:aus .	G:X8EX
aa:aus dem	HKGNId
aa:aus und	LKeJK>
aa:avant le	UIbK<C
aa:avoid a	UI?DFU
aa:away .	>GXAMZ
aa:año .	FFgZM3
aa:b .	a<:FPF
aa:back .	0A9<ed
aa:back on	dF=C8J
aa:back to	YCHBf8
aa:balanc payment	dMONL=
aa:balance #	6IELJk
aa:balance ¤	3BELNo
aa:bank transfer	ELNMGa
aa:be cancell	qLE@I2
aa:be charg	0fPV=:
aa:be cut	aNKNL=
aa:be offer	KM_=T<
aa:be paid	?KDJ]R
aa:be renew	BMA_;Y
aa:be sold	aN;K_6
aa:be taken	P6:OXX
aa:be the	RLXaE5
aa:be ¤	6?BMMp
aa:beantragen .	;IR?Ia
aa:because of	5H5I@u
aa:because the	XDiCP2
aa:because you	<EKHLg
aa:bedarf .	HNiJL;
aa:before then	YIaK?@
aa:before you	PJ]Ia6
aa:before {x}	UN>NFa
aa:beglichen .	:KCHGk
aa:bei der	YH=Ub+
aa:bei uns	TC4ZPK
aa:beitrag von	EGLKKa
aa:bent u	CJhBA;
aa:berücksichtigt .	5J:B5q
aa:betaald .	fNBCL=
aa:between #	P?0E]L
aa:bezahlt .	;IeIBR
aa:bij ons	AE7MOa
aa:bij u	CI@IDe
aa:bill ¤	:ELGFj
aa:binnen is	^GHaV2
aa:binnen zijn	ND=RLS
aa:bis #	cC6=^>
aa:bis zum	HMBMJf
aa:bis {x}	JD7DKp
aa:bisogno di	GK_H@J
aa:bleibt die	GEEKFb
aa:book .	SE<KAW
aa:both days	FNeL^5
aa:bring a	;IJ?i7
aa:bring it	VL?MWI
aa:bring the	^I=KQA
aa:bring your	PC?H>Z
aa:british gas	:ELGFj
aa:brought forward	ALLMKa
aa:busines check	?MNOO]
aa:but your	?L@NIg
aa:by a	?MDKXV
aa:by and	KM@MLc
aa:by bank	?MOOJd
aa:by direct	4eaJI8
aa:by phone	QJYQ;M
aa:by the	(IEG6w
aa:by then	uJMLD(
aa:by your	=GEMLj
aa:by {x}	TAMG&a
aa:c #	BLHNJe
aa:c .	9HJNAd
aa:can be	7KOD[V
aa:can have	GOF@cP
aa:can you	3JGLaT
aa:can't come	DM6Dag
aa:cancel .	BH>bQH
aa:cancell .	aH>;9Y
aa:card .	7GUOa@
aa:card on	XMaMN<
aa:card payment	<<FGGf
aa:card will	DaUHG?
aa:carri forward	FJKLKa
aa:carry on	BJYTU?
aa:cash or	hMKLC=
aa:cash to	WI<GCN
aa:caso contrario	H@VUY>
aa:chang .	MI==_T
aa:charge .	a@@c;5
aa:charge your	V<AVHP
aa:check #	6GIMFp
aa:check ¤	>LNNN_
aa:cheque #	=LIMJg
aa:chf #	2aO?DW
aa:child .	6NHMab
aa:chinese new	LNAMLd
aa:clinic #	?G@JXO
aa:clos .	TI]Fa3
aa:collect ¤	acJNJ4
aa:come .	QN>CWT
aa:come and	?KdK6N
aa:come first	<KRLPV
aa:come off	]SUIG8
aa:come to	&E_J=V
aa:comme vous	@XaKKD
aa:como muy	iA?DF=
aa:con #	LX_I7E
aa:con el	KH]IP@
aa:con la	;EaJT?
aa:con un	EEGS?a
aa:cost ¤	9C<LGt
aa:costa #	EAYG?X
aa:credit #	<DDLJi
aa:cut off	YM>NL[
aa:d #	AKDLGc
aa:dag .	9H@A]Y
aa:dal {x}	YK7HWR
aa:dalle #	LC:ENZ
aa:date .	UK:JGT
aa:date :	EMBNIf
aa:date due	BOOONa
aa:day .	TDJ=0^
aa:day of	5]TKCR
aa:days .	ZK@KAO
aa:de #	+a7L_V
aa:de baja	aFG:9S
aa:de balie	fJA?7P
aa:de bus	SFZY3H
aa:de la	Z2KRGO
aa:de laatste	=[aH@9
aa:de quoi	RNCHa8
aa:de siempre	[EBXa5
aa:de stroom	aFLEGJ
aa:de su	BK>CYZ
aa:de visa	EECMDh
aa:debit .	JHbMJB
aa:del {x}	RK3HBl
aa:dem konto	f?::BE
aa:dem sie	>KC_GO
aa:dem uns	EGLKKa
aa:den betrag	_@LFEL
aa:deposit ¤	:HMNOe
aa:der letzte	A[C_G=
aa:der theke	kJ@D3;
aa:di #	LJENLa
aa:did not	FN<GFj
aa:direct debit	.k[G>9
aa:do not	R]>GXJ
aa:do noth	;K7K:m
aa:do {x}	JKNNEc
aa:does not	;OdNNQ
aa:door .	:EG9fP
aa:door open	@NEOGd
aa:dr .	@KFM=h
aa:drei monate	KMe>KB
aa:dublin #	IMGL,t
aa:due :	BOOONa
aa:due date	UH@IDT
aa:due {x}	SK?K;[
aa:dès #	CI?JaF
aa:e il	;AUG9b
aa:e non	:BUW;P
aa:e poi	GJaKBJ
aa:e si	EEI?5f
aa:each month	iSINN0
aa:een jaar	<7D^1a
aa:effective date	KL8MNj
aa:ein .	Pd/:a2
aa:einer kündigung	HNiJL;
aa:eingegangen .	1J=I>s
aa:eingeht .	cIFY>4
aa:eingezogen .	VV:EFD
aa:el suministro	bKDHDB
aa:el {x}	aL@QKJ
aa:else can	JOF@cJ
aa:en #	XQ8AMO
aa:en daarna	EGhJK@
aa:en dan	YLcA3B
aa:en de	WIAC@W
aa:en een	INEMCg
aa:en el	,<ZFUU
aa:en la	OU*8dG
aa:en ligne	^KC]A9
aa:en met	HJ3K>r
aa:en su	8W?E^R
aa:en wordt	BBl<9@
aa:en {x}	ZP<B"a
aa:en ¤	iGKDM?
aa:end of	HKfZ>4
aa:ends .	5HPT>W
aa:ends on	LM8MIj
aa:entre las	HH;HaI
aa:erhalten .	KJ?@Kf
aa:erhalten sie	KNbNJ?
aa:es einer	HNiJL;
aa:et #	?CCHQX
aa:et la	@EbHAR
aa:et le	PaFEV?
aa:et on	TMJa9B
aa:eur #	S6>A[O
aa:euro #	FJINJc
aa:euro .	^YR>7C
aa:even if	UN?La=
aa:f #	MK<J9j
aa:fail which	SIVWY"
aa:fall away	1I_JCT
aa:faute de	RNCHa8
aa:fee #	@KHMNc
aa:fee .	AMIJ?c
aa:fee is	LN@UJZ
aa:festivo .	HE>GAe
aa:fin de	8ZPBXI
aa:follow .	aK?KEO
aa:for #	aHVSa5
aa:for a	?EdIIS
aa:for another	;BST8Y
aa:for chinese	LNAMLd
aa:for christma	OL;MFd
aa:for good	>IPKEX
aa:for the	P3NaPM
aa:for you	OG[aX1
aa:for your	PY8D5a
aa:for {x}	DNJOaH
aa:for ¤	^U#Qa3
aa:forward #	;FIJGi
aa:fr .	PB=K?h
aa:free .	7H6@_X
aa:friday {x}	JLIMEd
aa:from #	&C.H[]
aa:from the	F1fF>P
aa:from then	IKPG<V
aa:from your	7?MEDb
aa:from ¤	:D5IEq
aa:fällig .	w7]G3%
aa:für #	JA7QJe
aa:garanti seront	eMESE9
aa:gas bill	:ELGFj
aa:gebunden .	:EC=Na
aa:geht es	BKd=Q7
aa:genehmigt .	<G@KIh
aa:geschlossen .	<J7H5q
aa:get a	6KAHWa
aa:get the	3J3KUc
aa:geöffnet .	DNCJCa
aa:give you	8FQ>4j
aa:go ahead	9^?JAS
aa:go on	:JS[OK
aa:go to	YLOI[=
aa:goes back	SCHDc=
aa:goes to	kFJCa'
aa:goes up	:EINKl
aa:gone .	=K>BiP
aa:gültigkeit .	HGeHC=
aa:h #	#4=RLi
aa:h .	QBTQ_8
aa:h salle	GLFLh9
aa:h à	DIAI>h
aa:haben wir	66/<5|
aa:half term	@GCL?k
aa:hall .	/E;K[W
aa:has been	+=IH4|
aa:has to	fLdJ>1
aa:hasta el	HI2AJn
aa:hasta las	MO:NLi
aa:hasta {x}	9HDMJm
aa:have a	YOJI@R
aa:have been	ZI*DIa
aa:have the	CF>@c_
aa:have to	VDE7dA
aa:have your	dI=?QA
aa:hc #	>OHOKg
aa:hebben wij	7KHNJk
aa:heur .	@IAaVA
aa:holiday .	TK=ILS
aa:home .	eH8GRA
aa:home loan	CMKNJb
aa:hour of	EOX^C=
aa:how many	ALDCdE
aa:höhe von	9?JMGj
aa:if that	[L?G?P
aa:if the	KH1I6n
aa:if you	_OJMc1
aa:if you're	WH:GKR
aa:ihr konto	4@AJIo
aa:ihrem konto	RW@D=J
aa:il contratto	[GSL>L
aa:il nostro	CIBF=k
aa:il {x}	a8T]%L
aa:im büro	XGV<6U
aa:im monat	DE8LLl
aa:importe :	_<FLHK
aa:in .	BDP?cL
aa:in a	ZF5ILS
aa:in by	SL=MUM
aa:in caso	H@VUY>
aa:in de	R=R4]F
aa:in den	^E>U:O
aa:in der	-C3aUU
aa:in höhe	9?JMGj
aa:in our	aEMJBE
aa:in the	-BKN[[
aa:in uw	<GTG:a
aa:in via	CLBG6j
aa:in your	[F)N2a
aa:inc .	EJIMMb
aa:inclu .	YEI]<H
aa:inclusive .	ZHLa;?
aa:instead of	eD>NJC
aa:insurance #	_>YGF>
aa:insurance payment	9DIMMj
aa:internet transfer	?MNOO]
aa:is added	>LHLKd
aa:is cancell	FKME;h
aa:is enclos	FL?NKf
aa:is er	=]:<Aa
aa:is for	YI=L@Z
aa:is good	HN9JDi
aa:is het	^B>E2R
aa:is in	8IUJCa
aa:is no	=M;DDi
aa:is not	WL=HBU
aa:is now	BLANHe
aa:is on	3F6G9v
aa:is paid	?I>K^S
aa:is payable	9JHK^Z
aa:is renew	=Ma_I9
aa:is the	dEEaB4
aa:is unpaid	>ILOOg
aa:is your	_HKX<D
aa:is ¤	cF:KAC
aa:ist .	fG<E8K
aa:ist damit	;IENJk
aa:ist der	=J;]AX
aa:ist die	]CbF<:
aa:ist nicht	9=GB^a
aa:it .	M88S?h
aa:it back	1BQIZa
aa:it for	8INKHf
aa:it goes	7B5@s;
aa:it in	FL;JWY
aa:it is	9HmHX6
aa:it on	Qb@MFB
aa:it to	U]:BX>
aa:it up	<KYMEP
aa:it was	@LRKEU
aa:j .	8LKNMg
aa:jaar verlengd	KGOE@Z
aa:je #	;KDJ6o
aa:je reken	1aBHHa
aa:k .	5LAIFm
aa:keep the	XLYJa9
aa:keep your	ZKLG>T
aa:konto .	NO7K9^
aa:konto ab	h@KMM<
aa:konto de	4jNNH?
aa:kr #	d<CB6@
aa:kr .	SG@JAQ
aa:kunt u	:H]>?Y
aa:kwh #	<HINKj
aa:können sie	EJY@?T
aa:kündigen wir	kLC;L6
aa:kündigung bedarf	HNiJL;
aa:l #	LOJNCb
aa:la cuenta	Oa8D6S
aa:la polizza	WK@QDW
aa:la póliza	cLDJEI
aa:la salle	ABCJIa
aa:las #	B7Q^^;
aa:last .	WJ@IHX
aa:last day	SEW]T;
aa:last one	GLUG>a
aa:late fee	ECDIFb
aa:latest .	WF-X@W
aa:le #	=B4Ip6
aa:le compte	K_?@6Q
aa:le {x}	Y^4C'V
aa:les parent	FNGN;k
aa:lo que	:GVDc@
aa:loan emi	CMKNJb
aa:look at	GIEI7h
aa:m #	8D@H2x
aa:m .	#CaDPV
aa:m {x}	YE7G=V
aa:maken .	kHKKA8
aa:may be	eLaI>+
aa:mediodía .	DHTCi5
aa:mee .	GLCMAe
aa:mese .	CYa@5E
aa:met #	G?OMB^
aa:met een	>C]5GZ
aa:met {x}	HJ3K>r
aa:midi .	aC77YE
aa:min #	=IKLDj
aa:minuit .	AKeY>.
aa:mit der	7<AXSc
aa:monday {x}	5MLLJm
aa:money in	4MBJZ]
aa:month #	cGJNMC
aa:month .	L;/HIv
aa:month to	GNGb>D
aa:month unles	NOfJN<
aa:morn .	6K<KaJ
aa:must be	AI]K:O
aa:muy tarde	iA?DF=
aa:möglich .	;KK;aO
aa:n #	iD+IBA
aa:n .	YH9K<R
aa:n page	.JGMIt
aa:naar de	OD:BZM
aa:need .	5B9FTm
aa:need do	;K7K:m
aa:need to	N<dC]=
aa:net pay	1KINMo
aa:new one	;GYP>P
aa:new year	KN<MMf
aa:next one	>M^MIJ
aa:nicht .	CGG>Ib
aa:nicht mehr	7EY>Ce
aa:niet .	=BP@Cb
aa:niet betaald	YN@KMM
aa:niet meer	:>TZ:V
aa:no .	ICLE@a
aa:no hay	BI<Y:g
aa:no longer	"Dm8DR
aa:no need	]?BHYG
aa:no se	J?d6SB
aa:no te	>:HQ?a
aa:noch offen	AMKOMc
aa:non ci	6I5]Ee
aa:non risulta	ELDNNa
aa:non si	IKdVE>
aa:noon .	0IaIVL
aa:normal .	@V;MA_
aa:not a	iMVG@4
aa:not be	,E:Ebd
aa:not take	XN<L>c
aa:noth .	4J<X;o
aa:noth to	5CCNjA
aa:now .	6C>MKn
aa:nr .	HMHNCd
aa:number .	^KKK@R
aa:number of	<O;LJk
aa:o por	PL[Y<0
aa:of #	d=FE6L
aa:of it	OM8YHZ
aa:of rs	aOMOG@
aa:of the	QO?RaD
aa:of this	>LCNJh
aa:of your	<ARa3W
aa:of {x}	hF2NJH
aa:of ¤	[]SF2D
aa:off .	?<^E>b
aa:off the	ODKZ;O
aa:off your	9aYCT=
aa:offen .	?LIOJh
aa:offer to	^MV@V8
aa:ohne abzug	oJILK0
aa:om #	,=-Ov4
aa:on #	?Gh[/G
aa:on .	IE<fGK
aa:on account	hGBMG=
aa:on file	;LaMIN
aa:on for	<A_]LH
aa:on it	:KJMCk
aa:on our	LH=LFd
aa:on the	WX2<GV
aa:on us	8G8A?n
aa:on we	@jKNK6
aa:on your	3T=;Lj
aa:on {x}	UA"aBb
aa:onder vermeld	bMJLK?
aa:one .	BL1ETl
aa:online .	XD>FCS
aa:ontvangen .	0:UD=i
aa:onze reken	iBECE<
aa:op .	VBVG=T
aa:op de	I:V>UN
aa:op het	DLEL;g
aa:op onze	nADBE8
aa:op uw	%.>EB~
aa:op {x}	SQ@I6]
aa:open .	DA=J7i
aa:open again	7N>NJj
aa:or by	@LLC[U
aa:or in	aN][98
aa:or it	>GIBaS
aa:or ring	bMGJHI
aa:or the	LTLUb;
aa:or we	OJ9Ek,
aa:or we'll	cNLM=C
aa:or your	UCPaR7
aa:or {x}	7JGE9s
aa:ore #	-1*J~5
aa:otherwise we'll	NI]UE?
aa:our client	bN[H>;
aa:our last	OHDH?X
aa:our standard	@K5LNp
aa:out .	OIXF@O
aa:out of	@LNNEa
aa:over .	8Ja=aO
aa:over te	c[JI@4
aa:over to	;MMNJ^
aa:overmaken ?	hKHE:A
aa:p .	5D0AUc
aa:p m	;I?IbH
aa:pagato il	5LgMJC
aa:page #	Y?9F:Y
aa:paid .	aLBK>L
aa:paid by	CIdNJG
aa:paid for	QM9HC[
aa:paid in	BLENId
aa:paid {x}	9NOONg
aa:paid ¤	cHKL@D
aa:par #	9^CICM
aa:par carte	X5GFDa
aa:par la	FQ>GH^
aa:par le	@B=H=k
aa:par virement	9CGIFj
aa:part of	:L=FbL
aa:pas de	PI_I7I
aa:pay #	7IBKEn
aa:pay the	wJ:<5/
aa:pay ¤	UK>YAN
aa:payable by	bLMOJ?
aa:payable {x}	;OONLe
aa:payable ¤	DKNNNa
aa:payment #	5EJKFp
aa:payment .	aC?M]?
aa:payment by	HGdOO>
aa:payment on	hHMNI:
aa:per l'anno	CMPY=R
aa:per lastschrift	9hDHH<
aa:per maand	<6aGEU
aa:per un	>HUBIZ
aa:perché il	dM9@AG
aa:permitt .	@LCLBc
aa:plac go	YNIL<Z
aa:please .	aD.ATC
aa:please don't	ULTL?N
aa:plus tard	a=9bF<
aa:pm #	<?FKYX
aa:pm .	LF*[OV
aa:pm and	BO[K^?
aa:poi va	DKmIC3
aa:policy will	^LB^>=
aa:por #	<7aDIV
aa:por la	?GKF<g
aa:pour douze	KV>HD_
aa:pour la	aGB@ET
aa:pour le	SK@EXM
aa:pour nous	JL>Z];
aa:pour un	CUM_<E
aa:purch #	?KMOOb
aa:póliza .	dDZJD4
aa:que se	XJG?]B
aa:r #	Na4EMF
aa:rate .	WK_NK9
aa:reach us	@NLNGe
aa:receiv thank	=OOOOd
aa:rechnen ?	[EACR;
aa:reken .	+cCGF_
aa:renew automatically	DNa_C<
aa:renew for	<MbaE=
aa:renew it	CJA=[b
aa:renew your	8^>:gB
aa:renouvelle sauf	JNgIJ4
aa:rent #	EMLMJa
aa:rent :	?NiNM8
aa:rent ¤	/=E>af
aa:reopen on	@NMNEg
aa:report {x}	KKKNBd
aa:return to	KI>F6c
aa:rinnova tacitamente	MMaLM@
aa:roll on	>KI_@X
aa:roll over	DN_A]:
aa:room #	@F:Fm6
aa:rs #	6I:KJo
aa:rs .	oH?G86
aa:rt #	FKJNKa
aa:s .	aD9I3Z
aa:same as	IBcNJC
aa:sauf si	JKb?L>
aa:schrijven we	3g7Z6G
aa:se aprobó	AHCL;j
aa:se le	^;YBQ>
aa:se prorroga	MNeIN>
aa:se renueva	:GQWBV
aa:se terminant	GS@KIV
aa:sein .	XC,bX<
aa:send it	1IALTk
aa:send you	B_?S9T
aa:senza bisogno	ILaIIC
aa:sera résilié	cI?AJH
aa:service code	>LZNKL
aa:shall be	JMZEY;
aa:should be	6L>M=l
aa:si intende	LMbYH6
aa:si no	/FZd5B
aa:si vous	9J^Ca<
aa:sich nicht	MLdEHC
aa:sich um	LNZ@LM
aa:sie die	MN>LJe
aa:siempre .	=U7U]K
aa:sig purch	?KMOOb
aa:sign .	FMKM=a
aa:sind wir	FKENHf
aa:six month	?NaK]I
aa:sluiten we	;FCL]L
aa:small busines	?MNOO]
aa:so don't	ZG>L:M
aa:so on	P_MOL?
aa:so please	aC_I1=
aa:so that	]Y4@a.
aa:so the	/H;F^m
aa:so there's	:B<NHp
aa:so we	KK=MVY
aa:so you	VM=K@a
aa:so you're	:H=MIk
aa:soir .	9DaPW5
aa:someone else	WOE@_G
aa:staff train	GNHNFc
aa:start of	1M<OOo
aa:statt .	AIAH%{
aa:stilzwijgend verlengd	ILbJK>
aa:stop .	>Mi=X0
aa:struck off	@JUJJ^
aa:su cuenta	:VHL@a
aa:subject to	?K5KBn
aa:sun #	GNBMDd
aa:supply will	bMFLFB
aa:sur le	H_=@5W
aa:sur votre	B[?GCT
aa:t #	ZF@KDQ
aa:t m	YE7G=V
aa:take it	MM<:aT
aa:take place	XN<L>c
aa:taken .	=EJNMg
aa:tard .	cE:_P.
aa:tarde .	fCDD8I
aa:tax #	7F>MEn
aa:te maken	lGKKA8
aa:tell us	4HL^UJ
aa:terug .	@I^LGT
aa:thank .	5LIMLk
aa:that .	YFS[;G
aa:that day	OB@IEZ
aa:that is	9IXIBb
aa:that we	ULBCa7
aa:that you	>GVZ?T
aa:the #	oD9J;7
aa:the account	L9WIWR
aa:the addres	@MDOLe
aa:the app	CJaJEB
aa:the balance	XFb>:6
aa:the bank	DJ?KV^
aa:the book	bL<G<L
aa:the card	U]aGG2
aa:the clubhouse	<NMNe?
aa:the day	dF2B;Z
aa:the desk	2KcJEH
aa:the door	aJ1E5]
aa:the end	HKdZ?6
aa:the fee	]BZIL?
aa:the first	fM=IY;
aa:the full	IHaLHG
aa:the hall	>LHN/v
aa:the house	=KEJ6f
aa:the last	OUH]4J
aa:the library	^IBG<U
aa:the list	PKJE8a
aa:the matter	mLBK@6
aa:the money	>HN:gM
aa:the monthly	@G>NLj
aa:the morn	?LIMTR
aa:the new	@EFLCh
aa:the next	:=bQJK
aa:the old	9GZK>M
aa:the other	cL?K?B
aa:the phone	:DiCJ5
aa:the premium	]K6DaY
aa:the price	;HIFaW
aa:the rest	a^:KX4
aa:the same	SaQGS<
aa:the wait	XMaJB:
aa:the whole	dF=GCF
aa:the {x}	FM;NGk
aa:the ¤	_@:T;I
aa:then .	nD?G6@
aa:then it	@LZKc,
aa:then on	TOJG<U
aa:then the	0ChH:G
aa:then you	_JaLE7
aa:there is	PR8SO^
aa:there's no	PJQ[8T
aa:there's noth	=DFOcF
aa:this time	GJ8DBg
aa:three month	<KFH;h
aa:through {x}	;V-HAn
aa:thru {x}	HJ:MFj
aa:till #	6I6IgB
aa:till {x}	:NaMJS
aa:time .	aG5KaF
aa:time :	;L<K1w
aa:time for	NL@LA]
aa:to #	9E"F3~
aa:to a	aD]D=B
aa:to another	;O<QaF
aa:to avoid	FN]X^8
aa:to be	aFACYD
aa:to cancel	6H9cQW
aa:to do	Z>4IYL
aa:to go	PMfJD8
aa:to have	LI_G?P
aa:to keep	iIjF<&
aa:to other	gL>LX6
aa:to our	EKMJ>a
aa:to pay	mB9:X9
aa:to renew	KN?2nB
aa:to show	;LJK>f
aa:to stay	[LWFU>
aa:to take	SN@[?Z
aa:to the	aZa9P2
aa:to you	YE7=+e
aa:to your	-M@G=p
aa:to {x}	.H*IA~
aa:to ¤	7>LI9n
aa:tot #	@G<RWN
aa:tot en	HJ3K>r
aa:tot {x}	GH=K:x
aa:total #	]F5JBa
aa:total payable	DKNNNa
aa:train .	HN;OEj
aa:transfer to	:LNNJf
aa:tussen #	<B<CQa
aa:two year	?NSJGX
aa:u #	/E8[<o
aa:u .	P>4;ZM
aa:u de	8HQFQY
aa:u een	LMaKBC
aa:uhr .	+<FSh@
aa:uhr im	_F=GNJ
aa:um #	4>?BXW
aa:un #	<IFKGe
aa:un an	D<AY:]
aa:un anno	FDPE@Y
aa:und #	PB5B^I
aa:und am	XZRG9J
aa:und geht	FIhJI7
aa:und verlängert	JJb:FG
aa:und {x}	UE?IQV
aa:under the	BKME;c
aa:unit #	aF6J5K
aa:unles terminat	NOiLO9
aa:unles you	'Uy?;1
aa:unpaid .	/FGNKt
aa:unserem konto	fFKDJ=
aa:untersuchung #	@HMMKd
aa:until {x}	UG%XUZ
aa:up .	HHNJ@[
aa:up by	FM@NKe
aa:up to	<FNKE_
aa:upi #	1HBLBu
aa:us .	>^9WOW
aa:use the	OG;L]U
aa:usual .	WY?LIF
aa:uur .	/:1RS[
aa:uw reken	GU?HDX
aa:va avanti	DKmIC3
aa:valt de	YFaI?8
aa:van #	QE8;]M
aa:van de	[Z5V3P
aa:van je	4W>YHU
aa:van uw	^aMFA4
aa:van ¤	KaDL>M
aa:verlengd .	?@OL<[
aa:vermeld van	bMJLK?
aa:via de	]L<7d7
aa:via mijn	LM]P9@
aa:visa b	GEAMCh
aa:visit ¤	>NLOIg
aa:von #	R;28Dc
aa:von dem	=GKJKe
aa:von ihnen	XaLZ<-
aa:von ihrem	_YFJD/
aa:von selbst	CZ@>^Q
aa:voor de	ZD7I7a
aa:voor {x}	JNMNCa
aa:vorliegen .	HG9MOa
aa:vos garanti	]ICT@J
aa:votre compte	:UCIFa
aa:votre contrat	_G7SGI
aa:vous avez	LJGNLa
aa:vous le	bEa>?8
aa:vous n'avez	XQ=KHN
aa:want to	YM<LST
aa:was ¤	=GIOLj
aa:we are	IHZCb=
aa:we can	NIYGW@
aa:we can't	PHP9j/
aa:we have	A>9Iaf
aa:we het	:=X][=
aa:we know	EK?KdA
aa:we may	PM;KAf
aa:we need	kJGCF9
aa:we niet	;C=X>c
aa:we shall	VGV<LL
aa:we will	]7Q8KN
aa:we won't	@K?aE[
aa:we ¤	=H?DGb
aa:we'll charge	1a6FIT
aa:we'll give	9A6C5r
aa:we'll have	gK@EO9
aa:we'll send	MJ?NF[
aa:we'll take	5BaNa4
aa:weather permitt	>KBLAf
aa:week .	<JKMFe
aa:weg .	EBZL5S
aa:werden .	-9>DUi
aa:werken wij	DLBM<h
aa:when the	fGSO0B
aa:when you	XJJM=R
aa:when your	HHeMM=
aa:whether you	KN@9jB
aa:which is	YM]U;:
aa:which mean	6MCKCk
aa:which the	ULbT51
aa:which we	FJ:GQ]
aa:wij de	sD7E8:
aa:wij uw	FM@KaA
aa:will accept	fLOON=
aa:will come	NU3LDc
aa:will go	WaFNJ@
aa:will no	JMhJF:
aa:will not	J8O>XR
aa:will renew	ENOaCA
aa:will stop	DL_<RH
aa:will then	=KeNEC
aa:wir #	M?<]AW
aa:wir den	VF@?]I
aa:wir die	;[=RCY
aa:wir ihren	fLIOK8
aa:wird .	AH:a[C
aa:wird der	ME^G8H
aa:wish to	;LNVUC
aa:with a	7aGHRR
aa:with dr	HL@NRX
aa:with it	YIcLC8
aa:with no	HN>MKe
aa:with thank	7KHLJh
aa:with us	NHA[5_
aa:with you	@N]I?N
aa:with your	AGaHaN
aa:without a	7F@CSb
aa:won't be	A=ITCa
aa:wordt de	aD8B_<
aa:wordt het	68U_PE
aa:wordt stilzwijgend	NLdLM=
aa:work .	NKEH<b
aa:worth ¤	?INMCb
aa:would be	iJ;J:>
aa:write to	:JS;9d
aa:x #	BIGMDi
aa:x ¤	GNGOKb
aa:y despué	VET]<>
aa:y el	:[aH7P
aa:y la	OUTH:O
aa:y las	IJ=ITQ
aa:y le	;?O@VX
aa:y no	+@]d&B
aa:y que	9I.?We
aa:y se	Q=P89[
aa:y {x}	aC<IFM
aa:year #	<KYHaD
aa:year .	PBA;Ia
aa:you !	<NHOHg
aa:you .	p8?7@>
aa:you a	QLDD9_
aa:you are	NHT^_8
aa:you asked	8@8IKq
aa:you can	OF;_a@
aa:you can't	CL_XQ9
aa:you do	WJ?LGR
aa:you don't	=AU^EP
aa:you for	ZVa:/A
aa:you get	4M5JgM
aa:you may	6M^D:R
aa:you must	UMiKD5
aa:you need	MIGG7c
aa:you on	;J^KFL
aa:you owe	:JINLi
aa:you paid	IK:JDa
aa:you pay	_=3?AV
aa:you the	,_7S8e
aa:you to	aGhB=/
aa:you want	TLCBb;
aa:you were	;G6IAt
aa:you will	8IkEA<
aa:you wish	<KCVUU
aa:you won't	UL6b?I
aa:you would	4KVQCS
aa:you ¤	.GHLHu
aa:you'd like	6KPAeA
aa:you'll be	/I^>d=
aa:you'll need	DMQL@W
aa:your #	:MWN?a
aa:your .	XK1H@R
aa:your account	)ZFN;c
aa:your bank	(3;ID}
aa:your bill	=L[OLM
aa:your card	Qg"TPH
aa:your contract	RLaa=4
aa:your first	8a2A8l
aa:your licence	^M_KJ8
aa:your money	?MUSXC
aa:your new	Ca2IJe
aa:your next	>K5KWa
aa:your old	7F_G=N
aa:your payment	AFcONJ
aa:your plan	aA;>@W
aa:your policy	]L?XU=
aa:your supply	dLEKEB
aa:zijn .	R?3S^@
aa:zijn wij	DI>J1n
aa:zu .	?I:H9n
aa:zu entrichten	VJ?JEQ
aa:zu überweisen	_aILJ7
aa:zurück .	0H85oM
aa:zwischen #	7B3@^M
aa:{x} #	<>&OvI
aa:{x} .	oU,Q@O
aa:{x} ;	RDOV8V
aa:{x} ?	uH;?L(
aa:{x} a	Q?<Wo+
aa:{x} alle	AICIdA
aa:{x} and	aP=N7M
aa:{x} as	AOcLQ@
aa:{x} at	FK<MaM
aa:{x} chf	IFKNJc
aa:{x} con	ILKM5n
aa:{x} de	DHFLh;
aa:{x} e	>LILFf
aa:{x} en	f<Y:D?
aa:{x} for	4KHL]Z
aa:{x} is	>LINFi
aa:{x} la	WH=IBa
aa:{x} le	J9]]JB
aa:{x} nur	HOMO@e
aa:{x} om	FKGHh;
aa:{x} ore	GFHGe=
aa:{x} page	BOOONa
aa:{x} por	0H:LJw
aa:{x} so	<NKOIh
aa:{x} to	COKN>l
aa:{x} total	BL"NK|
aa:{x} und	eE@JSB
aa:{x} we	LM?ONe
aa:{x} y	^C5T=O
aa:{x} {x}	ad0@%G
aa:{x} ¤	";IJG~
aa:{x} à	aH5Fs*
aa:{x} è	^M>A@R
aa:{x} ⏎	1LEMBs
aa:¤ #	QRAA=e
aa:¤ .	YVH7PK
aa:¤ am	aMNOMC
aa:¤ bezahlt	=JNOOc
aa:¤ im	AD9LJl
aa:¤ offen	h<LMM;
aa:¤ payé	<MNOOe
aa:¤ {x}	HAaJFG
aa:à #	3;LS^N
aa:à la	9>3GEq
aa:à minuit	;BoR?-
aa:à votre	a8@]8?
aa:über #	KNaM>@
aa:überweisen .	jaCF?1
aa:überwiesen .	B=DLLg
aa:⏎ #	mEUB)=
aa:⏎ ¤	qT;I@+
b0:!	5GSH4i
b0:#	^T<B6Z
b0:.	XVRA,P
b0:a	S7LK"a
b0:ab	0)C>;~
b0:abbuchung	ZV>FG8
b0:abgeholt	EH?MDk
b0:ablauf	6AaC:J
b0:abono	5BEJLn
b0:about	>NVH"a
b0:account	I32FAo
b0:actual	BI:LHk
b0:addebito	FfHKJ9
b0:added	9G@LEl
b0:admitt	HLBNIe
b0:after	P?_9=O
b0:again	WGFL8[
b0:agm	<H@FBe
b0:al	N>VFLR
b0:almansa	bGLLL?
b0:am	PPQC<Y
b0:amount	Y2FGER
b0:and	<K#GE}
b0:anterior	BKKNKa
b0:approv	7CAMDm
b0:arequipa	@F@LEj
b0:around	07KD.q
b0:arriv	8HEL8r
b0:arrival	:@8GcC
b0:arrive	CF=L?i
b0:as	>LlLE5
b0:at	:=6D<t
b0:au	D;WA@^
b0:ausgestellt	JJCMKe
b0:autumn	?JNMMc
b0:avant	KE?Y<Y
b0:award	DI4H?k
b0:b	5BDJ4j
b0:back	/:0CAz
b0:balance	+<CIH~
b0:bank	21?J9{
b0:be	REZL=J
b0:bedrag	M:OMMZ
b0:before	;9c?[Q
b0:began	9GBIIh
b0:begin	2B1E"~
b0:beginn	P:1D"q
b0:behandel	AFJNKe
b0:being	ED[J?O
b0:bellinzona	AI>MFl
b0:bestellt	BIFLGi
b0:betaaldatum	PP9@BQ
b0:betrag	I_DHI6
b0:between	:H9K>x
b0:beyond	?MeID>
b0:bezahlt	DJ1KHl
b0:bill	WC@KIP
b0:bis	K9TG[K
b0:biscuit	GHKMGc
b0:bonifico	hBKMK9
b0:book	ZD3J7^
b0:born	EHCIFi
b0:bought	6C5IA|
b0:busines	iMDKI<
b0:by	_>BJhB
b0:c	JL@NJc
b0:caducidad	BElKJ0
b0:call	YF;E?Y
b0:camp	HKEI=j
b0:card	-FCKKs
b0:cash	5JLNLl
b0:charg	MR7GGT
b0:charge	GH>HGd
b0:check	,A4I[N
b0:chf	f5BJ5N
b0:clos	U6S;OL
b0:close	SE>Cd=
b0:collect	9XDL;e
b0:collection	[S=JGA
b0:commenc	CG*IBu
b0:commencement	MLGM;i
b0:complet	HH6NFm
b0:confirmation	;D?D<j
b0:corso	=HLKLa
b0:credit	aC?F:O
b0:crédit	GDKKHd
b0:cuenta	=XBMJ]
b0:da	DXEG5_
b0:dag	K@Q75_
b0:dagteken	DHEMHi
b0:dal	:52?*~
b0:dall	EJEH>f
b0:data	-V8H6e
b0:date	^LKA9R
b0:dated	KB7D>n
b0:datum	O>5=fD
b0:day	R=O1+^
b0:days	hF:LA?
b0:de	IU27-p
b0:deadline	]85,QO
b0:debit	Sc<F/'
b0:decorrenza	BB0D7t
b0:del	7I:KQk
b0:deliver	BIBI1v
b0:delivery	9L:K4n
b0:dem	H,M6Ta
b0:den	S+FLRR
b0:deposit	L=CKBX
b0:depósito	;AhJE=
b0:der	S:Ab?M
b0:des	VF?G>^
b0:desde	:E>JGt
b0:di	N5,Aj=
b0:died	FLILFa
b0:dienstag	:@9Bk:
b0:dinsdag	JH;Bo7
b0:discharg	CLBNGi
b0:do	^,K.@O
b0:dob	CF;K?s
b0:donderdag	W<8CaC
b0:done	6B-F8w
b0:du	,U.E8~
b0:due	SM4=fE
b0:dû	4_DIEL
b0:efecto	<D?L>l
b0:effective	+="B7~
b0:einddatum	BCqF=0
b0:einschließlich	SIF_N9
b0:eintritt	BG?MFl
b0:el	JONACa
b0:emessa	KMLMCc
b0:emisión	<D;JDu
b0:emissione	EC;L>k
b0:emitida	ADDLEg
b0:en	LY-=TX
b0:end	2?F7?j
b0:ende	CHvLG)
b0:ended	.E)IH}
b0:ending	V-a:7G
b0:ends	2<i7BH
b0:entregado	HIHNFc
b0:entro	T-NaX0
b0:er	Y?3V.T
b0:erhalten	9FKLJi
b0:et	J@=KSZ
b0:eur	p8HH@2
b0:euro	V"7E9d
b0:even	EKJL=f
b0:exp	39p?5;
b0:expect	b??L@E
b0:expedición	ILFNHd
b0:expir	+1T<4a
b0:expire	H;iE77
b0:expiry	2A_ECJ
b0:facture	DANNNe
b0:factuurdatum	1@DHAt
b0:fakturadatum	;G@JBm
b0:fattura	8a>JIP
b0:fecha	MW%<dB
b0:fin	/FWEGO
b0:fine	oI:IC7
b0:finish	2:^B5P
b0:fitt	BJ?MFk
b0:follow	WeHNM7
b0:for	LY"=Ka
b0:fr	>46>dG
b0:freitag	RD5^VC
b0:fri	Y8+Ia>
b0:friday	U=ZQU?
b0:frist	PB8<9a
b0:from	6F2E9~
b0:full	1KKNLp
b0:fund	IMCMKc
b0:fällig	A[B?GZ
b0:fälligkeit	DbQ>-P
b0:fälligkeiten	t2AC32
b0:garantie	HEfJL:
b0:gebühren	W7JGJO
b0:geplaatst	EKDNFe
b0:giorno	7>O;RU
b0:giovedì	P?9P_C
b0:given	8H8G7t
b0:grant	>G+H?x
b0:gültig	KI.LIr
b0:hall	<KKNTZ
b0:hasta	O3aY"H
b0:home	JF>L4d
b0:importe	X>DHGQ
b0:importo	]bHEF.
b0:in	_B0H%^
b0:ingang	KJJNEb
b0:ingangsdatum	EB9JCo
b0:inicio	AG@J:p
b0:inspect	BI5HCl
b0:install	=<BICh
b0:instalment	cDBECB
b0:insurance	DE)LCs
b0:invoice	G@KLEh
b0:is	VD<O9^
b0:issu	3D3GC~
b0:issue	aFRHFC
b0:it	a=H50V
b0:itself	VY?BHM
b0:jeudi	?GAH_J
b0:join	KMHNGc
b0:juev	AECKdH
b0:jusqu'au	H.SUET
b0:k	>KXLGO
b0:kaufdatum	JLDNIe
b0:kontostand	EDEK>i
b0:kč	cEAJ?A
b0:l	I<MFVR
b0:laatste	iIJFD7
b0:laps	EIqJD1
b0:larkmobile	EA?I@r
b0:latest	cG<D>E
b0:le	NGIEDd
b0:leav	9CFJ:m
b0:left	LN6O>m
b0:lesson	=A@GV[
b0:limite	WI?@LM
b0:lundi	BJA]8^
b0:lune	DBICcE
b0:lunedì	EE;AYO
b0:längsten	aEADCM
b0:lì	HICNIf
b0:m	N6YNYB
b0:ma	DD<>]P
b0:maandag	AE9ZQU
b0:made	;IDK8s
b0:mail	5B.7<|
b0:mardi	2</AhD
b0:mart	F=3?aM
b0:martedì	W>T@Z@
b0:meet	RDBH"o
b0:mercoledì	P?9T[H
b0:mercredi	AFPHhB
b0:mi	D@;4XU
b0:midnight	YG<G<W
b0:mit	5<a@3S
b0:mittwoch	Y@6R_?
b0:miércol	=D:Ti;
b0:mon	K=.;j?
b0:monday	WI=FRP
b0:montanari	=GIMHh
b0:montant	_3IK>R
b0:month	>LLID]
b0:mulhearne	BHLMKb
b0:mutuelle	IJGNLa
b0:notice	P=2,Am
b0:of	0ZFF2x
b0:off	a9W;-L
b0:office	=GAG?n
b0:on	PORB?c
b0:one	IC=L@b
b0:ontvangen	7=DKEq
b0:op	EXU=3a
b0:open	1DED(z
b0:or	(B*AU}
b0:order	:@FMHi
b0:out	HEQ;"Y
b0:over	6HJI>b
b0:owe	8LKNNk
b0:pagamento	aYHKK;
b0:pago	j.EGH?
b0:paid	;A1HFo
b0:park	@E/H^O
b0:part	U8aA:H
b0:pasado	BA=MHi
b0:pass	9E+I=w
b0:past	ZFbJF6
b0:pay	S:@FIS
b0:payable	^&:D?J
b0:payment	MI8A>Z
b0:per	&P[-:n
b0:period	KJ'GI~
b0:periode	bI?FGF
b0:periodo	GHCIHf
b0:plac	CFILHe
b0:place	BK>K>h
b0:plan	=FaHLG
b0:plazo	ME=AD]
b0:pm	IF]?@R
b0:post	=JGICe
b0:prepar	=G@JEo
b0:print	1C1A<{
b0:process	HJKNLa
b0:próximo	RTa[=1
b0:purchas	DH=LEj
b0:rate	XV<BB:
b0:read	5>[I'[
b0:receipt	GMKM6m
b0:receiv	0<EIA~
b0:rechnungsdatum	,=EIFw
b0:recibo	Xf<JL7
b0:reg	HNLODd
b0:register	6D=J%z
b0:registration	>J<NKl
b0:repayment	r>>G9/
b0:report	GKANCj
b0:request	JJID>d
b0:return	GJ9KN[
b0:review	BEFN7m
b0:rond	G_1<:X
b0:rosenmontag	DKDL3n
b0:runs	4b7LJT
b0:sa	GH?KZM
b0:sabato	:9K:i>
b0:saldo	.=EHGy
b0:sale	HJKLHa
b0:salida	BJ8L_H
b0:samedi	NCG@h<
b0:samstag	V?23QW
b0:sat	P9"<fD
b0:saturday	[F=?a?
b0:say	jHFB79
b0:says	0=jG=E
b0:scade	=<NJ:Z
b0:scadenza	bRF29@
b0:schedul	7j?HF;
b0:schedule	g=NL>>
b0:school	;F)D.~
b0:seit	A?8ACq
b0:sent	CCIKAg
b0:servic	EH:HAj
b0:service	>FXHXC
b0:session	]LJN6V
b0:shop	<GaLKH
b0:sign	8F:F6n
b0:since	7E"I>~
b0:sind	1A,A+~
b0:so	oB,S+P
b0:spätesten	Z>VIFC
b0:stand	??'C9z
b0:start	@>"?C~
b0:statement	A?EK@o
b0:summe	S.IFEW
b0:sun	9>2E]R
b0:sunday	a87Tb<
b0:sur	?^TI:M
b0:swept	FLGNIe
b0:sábado	AF=HbH
b0:taken	989J=w
b0:tard	jMKHF8
b0:tarjeta	5HFMJe
b0:tegen	m,K8Q<
b0:term	X@VB@K
b0:termijn	b:RFIJ
b0:terminat	GHi8B=
b0:termine	KE_83O
b0:test	GJ,D1w
b0:that's	r@IC1/
b0:this	.E0E6z
b0:through	"0jH/O
b0:thru	08g>8I
b0:thu	<DEE_J
b0:thur	A<N@VS
b0:thursday	a;7Vk0
b0:ticket	4>)Cl@
b0:til	9K[KF[
b0:till	U=V8-V
b0:time	TH8J6b
b0:to	"?~?9M
b0:today	DK?NLf
b0:toll	@KGNJg
b0:tot	?3I=Jf
b0:transferencia	=9@HGh
b0:trip	;D5ICq
b0:tue	9D8GeH
b0:tues	_C7EXF
b0:tuesday	D9;RfL
b0:tussen	FHGH0p
b0:uiterlijk	d3>VP<
b0:und	DD6IQj
b0:until	<=g@DR
b0:up	U6]AMB
b0:upto	a=TF8H
b0:us	MB>><a
b0:utrecht	FF<KCh
b0:valid	DI/JDq
b0:valuta	I]:HAN
b0:van	+H"BF~
b0:vanaf	+PL=,l
b0:vence	X[6@AK
b0:vencimento	ZY<IJ2
b0:vencimiento	^WP:'9
b0:vendredi	N;QXOJ
b0:versement	C;GLEc
b0:vertragsbeginn	HE1DIn
b0:vertragsende	H@_^C,
b0:vervaldag	cT.>=J
b0:vervaldatum	C[O=;P
b0:vervalt	T;YHEI
b0:verzonden	?GCMDl
b0:viern	bC6]Z-
b0:visit	4E8FNa
b0:visita	II=K2n
b0:voldaan	=DLNMe
b0:vom	<A+HL~
b0:von	GL<NIf
b0:voor	dB6K]=
b0:voraussichtlich	DE@MEh
b0:vorauszahlungen	r8GGI0
b0:vr	AAH>N]
b0:vrijdag	R3V@b;
b0:vóór	K2>OhF
b0:was	9MEL@r
b0:wed	T:.?aL
b0:wednesday	V?2IcI
b0:weds	[BCL_@
b0:when	.@^I@^
b0:wo	@F:AXS
b0:woensdag	=FNWZD
b0:y	RA;HFb
b0:year	LB^E9N
b0:you	M2.?+f
b0:your	RB;K<[
b0:za	VC:>aE
b0:zahlungsziel	k5;BA8
b0:zaragoza	CF@MFf
b0:zaterdag	S<87g=
b0:zeitraum	FJLKJg
b0:zo	MA8EST
b0:zondag	7AGah3
b0:zum	LA]=EX
b0:{x}	WHsLQ+
b0:¤	YR(FCI
b0:º	^_=J>/
b0:échéance	=^Q;6V
b0:énergie	GIFKFh
b1:#	[O?EOU
b1:%	<?nGCC
b1:.	1Va@OT
b1::	9OE<dS
b1:;	5AV8Pa
b1:a	B(IFBg
b1:abbuchung	Nh9E?1
b1:ablauf	XBTE9L
b1:abonnement	8I9h=T
b1:abono	DDILLd
b1:abzug	cHHJJ=
b1:acaba	R9r>1.
b1:accept	NB?>h7
b1:acces	FH[@EI
b1:account	T]IM0O
b1:acheté	JLGOLa
b1:active	?@^G?L
b1:actual	?G8DDo
b1:addebitata	BQ@MD[
b1:addebito	>N?HFX
b1:added	<CANGe
b1:af	,bZ;U?
b1:agm	SG;F2^
b1:agreement	:GA<Y_
b1:ahead	dKGMCE
b1:al	3?6E9z
b1:all	9[8G4d
b1:allow	9K9LFl
b1:also	^QO]81
b1:alta	?DGLHc
b1:am	X#MUaF
b1:amount	a:FIGL
b1:an	:>BB6l
b1:and	N7VOGN
b1:annual	CKFM=h
b1:annuelle	F;XE<U
b1:annulée	DLDEId
b1:ante	c4FSb1
b1:app	GJ@HT]
b1:appeal	7LAFNa
b1:appear	;LEL9m
b1:appli	BFbHNH
b1:application	6K?H[Q
b1:apply	9I9I9s
b1:appointment	@G7I_N
b1:approv	LMZG=Q
b1:apr	fFFHC<
b1:aprè	9:mP48
b1:are	aIPKW4
b1:arrear	GCFH<_
b1:arriv	OC4A8h
b1:arrive	J<B=Je
b1:arrêté	DJ;GEj
b1:as	"NCIDz
b1:asked	hI9KGH
b1:assessment	GF9IHa
b1:at	DC+E+u
b1:auction	:LAM@m
b1:auf	8A^C4S
b1:aus	,<gGIW
b1:ausgeführt	?GINLe
b1:ausgleich	a^EC;9
b1:australia	BMOK?b
b1:auszahlung	7GIMJj
b1:automatically	X9N:GR
b1:autopay	:iAGG=
b1:autumn	@IFLLb
b1:available	7ASA?a
b1:avant	[,FU]<
b1:avez	^G4H^)
b1:avviso	=@:EGm
b1:away	I2TD:Z
b1:b	.C_G,O
b1:back	P>QHVH
b1:bail	HJaLLC
b1:balance	QJ:H9]
b1:banco	O^<F;I
b1:bank	Za0DGE
b1:bar	:KELaU
b1:bedingungen	LJ9HIi
b1:bedrag	RG@E=[
b1:before	LD2YQX
b1:befristet	=ET>4W
b1:began	BH/JCu
b1:begin	2B&GK~
b1:beginn	=DAIWR
b1:beginnt	IK6MHm
b1:begleichen	jJNNM7
b1:beitrag	4^EMDY
b1:below	W^MLU4
b1:bescheid	DH@H>m
b1:betaal	aNLFFC
b1:betaald	N@3E<d
b1:betaaldatum	L=HFD^
b1:betal	QT=EAP
b1:betalen	U=@A<S
b1:betrag	>[FGFY
b1:bezahlt	;I[LKU
b1:bill	MJRD9X
b1:birth	KNINLa
b1:bis	P8LcIH
b1:biscuit	@GJMMd
b1:bitte	VBVJW(
b1:bleibt	>J9H;l
b1:blood	DIGL@c
b1:board	=K@LaS
b1:boiler	=K6KU[
b1:bon	<D_J:P
b1:book	=>MA<i
b1:booster	8=;H^a
b1:born	GLFMIb
b1:both	TJDK<]
b1:bought	AF9NLl
b1:brest	JKCMFb
b1:brief	KGCHEe
b1:by	XS4RAR
b1:c	-TNK9a
b1:caduca	16mC5A
b1:call	8DRZ2f
b1:came	?MGOKd
b1:canada	KGi;=2
b1:cancel	8F2f^/
b1:cancell	5B>d<Z
b1:cancellation	;D8UWQ
b1:canone	?BIMKj
b1:card	Y>HK2Z
b1:cargo	RV@JDG
b1:carta	Ci[BE4
b1:carte	9h=GID
b1:cease	ACaLED
b1:centre	9KYEPO
b1:cerrado	JJHLBa
b1:cesserà	AE]G>J
b1:chang	VHOJ:N
b1:change	:CXFVL
b1:charg	Oa3;=N
b1:charge	H)PB5j
b1:check	g6RA'L
b1:chiuso	CJCJCe
b1:choose	CJ@GaE
b1:christma	OG;C>]
b1:chèque	?>LMKg
b1:cierra	Q8d@8E
b1:cita	;@EH^P
b1:claim	8^9HbH
b1:clas	5CaGTG
b1:class	>K@L?p
b1:clear	hH=H5K
b1:client	^E=R<G
b1:clinic	9HXIXI
b1:clos	/:iCAQ
b1:close	HEWaa6
b1:club	V@^52P
b1:clubhouse	UKEMaB
b1:coach	NGIG<_
b1:code	AJ9L@l
b1:collect	@_/DOT
b1:come	^K"8PQ
b1:coming	d<9I8H
b1:commande	JFHMHg
b1:commenc	BJ-MIv
b1:commence	FI2I[[
b1:complet	4GmI;A
b1:complete	;LYL>V
b1:compra	FH>NEm
b1:compte	SR?A;O
b1:compter	988H>z
b1:con	"G-EKx
b1:concert	ZL?M7W
b1:conclud	>JmKC7
b1:conclude	BElGB7
b1:concluye	E>fHB=
b1:constaté	@NKNCf
b1:consumi	HKEOLc
b1:conto	:gCGAE
b1:contract	9DVW8Q
b1:contrat	@Aa;DI
b1:contrato	DCBJHd
b1:controllo	:?ABeI
b1:correct	<IHMHd
b1:corso	EGXH?T
b1:cosa	^cEDE-
b1:council	BK1MDl
b1:coupon	]E3GD_
b1:cour	;GNCN^
b1:courrier	IGHLKc
b1:course	@HZNBS
b1:court	W@S;RH
b1:coverage	<G=EQj
b1:credit	HC8J8o
b1:cross	EJKMGa
b1:cumple	KHjGL7
b1:cuota	a+DJER
b1:current	CLmL@5
b1:curso	FIII?a
b1:cut	dLFLEA
b1:d	>EZJFL
b1:d'effet	JKANIf
b1:d'ici	f)>WU9
b1:da	7C4DFm
b1:dagteken	BJDMFj
b1:dal	KF:HCk
b1:dan	4FURd+
b1:dance	EJCKFh
b1:das	CI;CAi
b1:dat	W>L_3E
b1:data	_U.BMJ
b1:dated	LHTJ?W
b1:datum	G55AQc
b1:day	SYGQ6V
b1:days	2:M>0u
b1:dd	?K>M?m
b1:de	aANB<O
b1:deadline	IA5Jg;
b1:deal	;D^IDJ
b1:debit	HZ3@PN
b1:decision	:KCIV]
b1:declaration	AF3HVk
b1:decorrenza	LKCNEf
b1:del	Q.LNJT
b1:delinquent	j>2HE?
b1:deliver	MG;I^I
b1:delivery	1C?IFn
b1:demand	aJEIEF
b1:deposit	;W8GX^
b1:depui	.A2E8~
b1:der	K/W>ZF
b1:dernier	<E5;Bp
b1:des	iBBF1@
b1:desde	8G"B?~
b1:detail	1GiId4
b1:di	XFJ["]
b1:dicht	HLCLBc
b1:die	2[QYa@
b1:dies	UCiI:8
b1:direct	PZIM@F
b1:disappear	:?]J]>
b1:discharg	bJ:G<Q
b1:disdetta	DGRV=N
b1:do	a=cH33
b1:dob	>HDKDn
b1:done	5CWFaQ
b1:door	N]E;.P
b1:dose	:HCKXS
b1:down	%@DG5u
b1:draw	:G@NBn
b1:dt	_?8I;R
b1:du	LMl>L6
b1:due	^8PCNF
b1:dus	TFZVZ5
b1:dès	9>VD;_
b1:débit	DY;GEX
b1:décompte	JJGNLb
b1:délai	SK8;BY
b1:délivré	GJ9MHl
b1:día	9A4WaL
b1:dû	U6GL>T
b1:e	nL*E7C
b1:early	@LBNLc
b1:eerste	CaKK:L
b1:efecto	<CG?>d
b1:effect	.BeC>I
b1:effective	aI3KCN
b1:ein	U^DEZ5
b1:einddatum	@?^GAH
b1:einde	GIeGD>
b1:eindigt	T;SC?Q
b1:einlösbar	9Da?SB
b1:el	UJCad9
b1:emessa	GFHMGc
b1:emesso	@CCLAe
b1:emisión	@G:LDr
b1:empieza	AD>I^N
b1:employment	FJCKHd
b1:en	IBW?FV
b1:encaissé	7HLONj
b1:end	IEZ?BP
b1:ende	KF)IAv
b1:ended	4E:C>m
b1:endet	1;^O9I
b1:ends	)<eN3J
b1:entre	@FEJ1t
b1:entrega	@E<IDh
b1:entrichten	jHGKH4
b1:entro	a0@U]=
b1:entry	8JZK=P
b1:envelope	fLHLS5
b1:er	T.7L2a
b1:erfolgt	;XJKJa
b1:erlischt	?Bea@1
b1:erstellt	AJANEg
b1:erstmal	EhAML9
b1:est	aESL_6
b1:estimat	JMDK=_
b1:et	QW4Eb>
b1:eur	LY=GEV
b1:euro	NX9EAV
b1:even	^J:<]B
b1:exam	4E@HcJ
b1:examination	7I9JaV
b1:exchange	DNLNGb
b1:exigible	mL8E=6
b1:exp	7>eD>D
b1:expect	gGBK8A
b1:expir	A@_D:M
b1:expiration	5?pH=8
b1:expire	+9UC^K
b1:expiry	8@aC>I
b1:factura	W:CI=S
b1:facture	C>KMJo
b1:factuur	7>HMGr
b1:fait	CH>L@i
b1:fall	a8.C6K
b1:fattura	AAFLGn
b1:fecha	MG2a,^
b1:fee	O><@5^
b1:fees	o@9GB5
b1:ferme	LJHKCc
b1:fermé	KKCMEg
b1:fermée	CH@L?k
b1:fest	a>UG=A
b1:file	3SFKEa
b1:filed	<J7IcM
b1:fill	.A?L>t
b1:fin	H@QM:T
b1:final	a;bF=8
b1:finaliza	JJhML7
b1:fine	WBaB8>
b1:finisce	>4qB56
b1:finish	">q@0H
b1:finit	F@kEB5
b1:fino	R6VULG
b1:first	Pc"=GL
b1:fitt	QC9I9a
b1:fixed	6DGH8h
b1:flat	:LSKc@
b1:fly	CHTE7a
b1:follow	HR5G2a
b1:for	R7P<[J
b1:force	9DZE>R
b1:form	S?0QPS
b1:forward	AFKLEe
b1:frai	;K0UaB
b1:free	Y?8DH_
b1:from	I9(C1v
b1:frühesten	Cf>EFO
b1:full	X>5HVO
b1:fund	BHYC4a
b1:fällig	XXK@P9
b1:fälligkeit	a,OB9L
b1:fälligkeiten	bGKMKC
b1:fälligkeitstag	S>?HAV
b1:für	<D?GbD
b1:gaat	Li2C@H
b1:gate	7CPMEf
b1:gave	?MIKIh
b1:geb	BE1KC|
b1:geboren	HIGLHd
b1:geht	8:nO9@
b1:gekauft	CGFNHb
b1:geld	aT;A9O
b1:geldig	BCXE?T
b1:geldt	@JWH[?
b1:geliefert	AHCMGi
b1:geschlossen	BIkE78
b1:gesloten	JICMCg
b1:gilt	8ET75]
b1:ging	;?AKBk
b1:given	_I9C8Q
b1:go	e:EC4T
b1:going	XK_MB?
b1:gone	9GPJ>^
b1:good	>9^>BQ
b1:graag	aB=@Y3
b1:grace	dJFDL9
b1:gültig	BFNB9^
b1:h	HGaI1R
b1:haben	YK=>=a
b1:had	>L=DSj
b1:half	aU:D2M
b1:hall	CG>IFe
b1:hand	MA?]GW
b1:harbour	@H;E>p
b1:has	)L->]]
b1:hasta	W.NSZB
b1:hat	@H=H<l
b1:have	kB6_L7
b1:hear	HK?GTZ
b1:held	a@*H/U
b1:here	lH>BEE
b1:herinner	BGGMFe
b1:het	b3CTQ>
b1:him	KLFK?[
b1:hire	:LVKD^
b1:hold	=FbC2K
b1:home	QG3I[L
b1:honour	aKWJ==
b1:hour	JINK>_
b1:hut	AMMNaB
b1:ich	E=TD=b
b1:ideal	DDMONa
b1:ihnen	HAM?[P
b1:il	_@8E,m
b1:in	AG"EXl
b1:incasso	@QBKFY
b1:includ	aHU^C:
b1:inicio	IJGL8l
b1:inizio	FI;L?l
b1:inspection	CJ5MeR
b1:instalment	RQ9GGS
b1:insurance	;FJFHa
b1:invoice	GA>GEg
b1:is	N7>K^P
b1:issu	AI2KA{
b1:issue	,FUJFa
b1:ist	Q2=D]T
b1:it	UBN@OR
b1:item	ZILL=X
b1:itself	NW>JBS
b1:jaar	BF@JHf
b1:january	BBPMEa
b1:je	@?:BWd
b1:join	>KAICj
b1:journey	?JaK<X
b1:judgment	DLLOMa
b1:junta	.>>IFo
b1:jusqu'au	>G]cI-
b1:just	PR3FEX
b1:kan	U@>QNS
b1:keer	LSIL9a
b1:keys	?GdLP@
b1:kitchen	[I6EXR
b1:klaar	;]:>8a
b1:know	/HRQa1
b1:kommt	6L6DVU
b1:komt	[84CJV
b1:konto	jC8>:D
b1:kontostand	FLKOIa
b1:kr	ZI;JAK
b1:ksh	mB>ML4
b1:kündbar	>>Le<1
b1:kündigung	CI8]BW
b1:kündigungstermin	GK>aJD
b1:l	AH7KGn
b1:la	,(EMNh
b1:laatst	6E@]6]
b1:laatste	R3EUQM
b1:lady	SL;KFX
b1:laps	1BND?^
b1:lapse	5HOIFZ
b1:last	QH@1Ac
b1:late	B>AKAi
b1:later	VASLV@
b1:latest	RJU<VA
b1:laufzeit	FHa5<O
b1:lausanne	IKFLHb
b1:le	G4@Xr9
b1:lease	0@N<[R
b1:leav	/>2EOh
b1:leave	4=BZ6f
b1:lectura	FIJNHc
b1:left	GGaI=K
b1:les	<@^IJL
b1:lesson	R?WGb<
b1:letter	;E<AQh
b1:letzter	R6P>7W
b1:lieferung	T@XIPI
b1:lieu	?b:G?U
b1:line	@KdHAB
b1:list	:FW<D]
b1:live	BK=KEf
b1:livré	IJEMDd
b1:loan	QH;G7b
b1:lock	5:WAd>
b1:lodg	KC;M^O
b1:loi	HHCLEe
b1:loopt	8=UA=V
b1:lost	>HcIHF
b1:lot	XLLM@S
b1:lyon	FJENHf
b1:läuft	?7Y9;S
b1:m	U<U].D
b1:maanden	ILeNL:
b1:made	;D1EXh
b1:mahnung	EIFMFa
b1:mail	1?)K<v
b1:make	EJAMDd
b1:matur	;FlKC8
b1:maturity	0CkF?<
b1:me	NH3FBc
b1:meet	VB>G+b
b1:member	E>a@7R
b1:met	>;Sg9S
b1:meter	@EWJKS
b1:mich	XJCE7S
b1:midnight	MFbF<D
b1:minut	BIBLFd
b1:mit	C8YLGa
b1:moet	fFGY45
b1:monate	FIX@GN
b1:monaten	IMdFM>
b1:money	fEH8.K
b1:montant	AlEFG2
b1:month	H=C73o
b1:monthly	aFLOOD
b1:more	8H]ETY
b1:motor	HGMK@W
b1:move	WG[I6J
b1:moved	9I?JaX
b1:mr	nBEIB6
b1:mrs	BBHMDd
b1:muss	OE82aO
b1:must	[L8>AU
b1:möglich	7C4][U
b1:n	ek'D</
b1:nac	DJANEg
b1:name	6HVFH]
b1:namur	FIBNIe
b1:nata	GGCICg
b1:nato	HIGLBd
b1:nd	JT=JGV
b1:need	L:^/MK
b1:netto	gFILL@
b1:new	;U_LEP
b1:next	g:>9UE
b1:nicht	oC7I;=
b1:niet	[C0YJO
b1:night	6E:I_P
b1:no	/HLa.^
b1:noch	-ET5L[
b1:nog	RH:8(q
b1:non	cLEUF>
b1:noon	PDaOX<
b1:not	bI/@6a
b1:nota	HIMOMa
b1:noth	=LELCh
b1:notice	.CQWPQ
b1:notificato	HGEIDe
b1:now	OD>K;]
b1:numero	AEfG9C
b1:nuovo	]F;D<Q
b1:nur	9DS8QW
b1:nächste	8V)?hH
b1:né	IJFJHb
b1:née	IHGLHe
b1:obermoser	;a<F=I
b1:obra	ILCMFb
b1:of	^FA@:Y
b1:off	QXc49=
b1:offer	KK>EFc
b1:office	HC6]XS
b1:on	SF8Gt@
b1:one	DJRA4d
b1:online	TB7Tb>
b1:only	8GZG7Y
b1:ontvangen	WW?@@I
b1:op	B8;Yy5
b1:open	aB=ADQ
b1:opgemaakt	DEFNHe
b1:order	ALR@8a
b1:original	?F=LIi
b1:our	GMKNLa
b1:out	E3c@LP
b1:ouvert	LLCIDb
b1:over	R.b?*M
b1:owe	bOOOIB
b1:pagabile	QBA?CY
b1:pagamento	>0HGFm
b1:pagar	CEEIJa
b1:pagata	4G=IJn
b1:pagato	RB;DD^
b1:pago	9#<BEs
b1:paid	]BPG=L
b1:paiement	b8CDDH
b1:panne	HLBHCb
b1:paper	?J?I9l
b1:para	Z81M=[
b1:parent	]LGM9P
b1:park	BK;M>m
b1:part	^7F<4R
b1:parte	8L6HAl
b1:partir	7CK@:l
b1:partire	KH3GIq
b1:party	WJ=J6[
b1:pas	EHDIAf
b1:passage	BJGNJh
b1:passport	FK3LYg
b1:passé	<BWIAZ
b1:patient	IJYL<Q
b1:pay	OcEF;R
b1:payable	]H:DBK
b1:payer	8a]>FU
b1:payment	gT<C6A
b1:payé	DB@NIm
b1:pension	6dAL=H
b1:per	uE)VR0
b1:period	2<DBBp
b1:periode	6E]SCJ
b1:periodo	CHFIEg
b1:phone	6H?V5o
b1:più	AFEO:_
b1:plaat	E]=KFN
b1:place	5GKK5k
b1:plan	RbRD[7
b1:plann	Gb;=QH
b1:play	8IUH;[
b1:please	XHFaH3
b1:plus	jMKHF8
b1:point	?KSLYK
b1:policy	8C/DFv
b1:portal	5FUULR
b1:post	QA4E,d
b1:pour	v*&Ma.
b1:preisgarantie	EJU>:W
b1:premium	4YPFC]
b1:prepar	BLBMGh
b1:present	Q>8KDa
b1:previou	LMFMGa
b1:pric	?M@K;h
b1:price	(ZJG1a
b1:print	aI3H1[
b1:prossima	5D@EUa
b1:prossimo	Aa>CHF
b1:prélevé	:jILL7
b1:prélevée	?cHLLD
b1:prélèvement	ZL8=5U
b1:prévue	AG5D;p
b1:próximo	899FUd
b1:public	ENFOHc
b1:purchase	:C:KJl
b1:période	HK@MKi
b1:quarter	W=:E?Z
b1:que	?=OH:i
b1:quote	f=BE=B
b1:r	#@UH=g
b1:rata	SF@IJU
b1:rate	g4^F:7
b1:read	3E/<St
b1:ready	QD9E:b
b1:receipt	<J>HLa
b1:receiv	ZA:TSF
b1:rechnung	LEHLJa
b1:rechnungsdatum	AJGLGh
b1:recibo	@lEJC6
b1:reconduction	>G8iDC
b1:record	5C8G;n
b1:redeem	EEM>6a
b1:refund	AKIMFc
b1:register	9G2Gda
b1:registration	>DMG7]
b1:registrato	HG;LFk
b1:reken	^L8C4R
b1:relevé	H?HNGd
b1:reminder	AJIKCh
b1:remit	cMLMKA
b1:rendre	<F;Hk7
b1:renew	LaS"-V
b1:renewal	.JaP7P
b1:renouvelle	JKb?L>
b1:renovación	9ZMU8H
b1:rent	a1PG0O
b1:reopen	>K?L@o
b1:repair	9HbK<J
b1:replac	DNcL@B
b1:reply	;DNKEa
b1:report	?K8M@p
b1:reprend	A@@KBj
b1:request	TK>JYM
b1:requir	P@h?7=
b1:rest	Z@HD1W
b1:retir	DL9NCi
b1:return	6C5;YZ
b1:review	6B>G[c
b1:reward	;IdMJA
b1:reçu	PC>IG[
b1:rhône	GIFKFh
b1:rilasciata	LK9NFj
b1:rilasciato	II=LBk
b1:ring	;KBV7g
b1:road	:HQF6f
b1:roof	>IAMBi
b1:room	8D6LJl
b1:run	QI:MH[
b1:runs	+>U=5]
b1:réglée	?6KKHi
b1:résilié	CIEDKa
b1:s	8G;GVp
b1:s'achève	FErC@-
b1:s'arrête	HHcJE@
b1:salary	RO=NIS
b1:saldo	C;;DBk
b1:sale	5>7H8z
b1:saving	?<;MHk
b1:scade	[QX:a"
b1:scadenza	VET89J
b1:scadenze	n5;FE3
b1:scaduta	4?CMKq
b1:scaduto	>H>LBk
b1:scan	>I<GIa
b1:schedul	ZK<E7N
b1:school	2K][LF
b1:season	8EO;ZP
b1:second	^HFH=J
b1:secretary	JLBRc6
b1:see	5IBK>n
b1:seen	?J=K;k
b1:seit	JL?MGh
b1:semestre	@FaGGL
b1:send	RI@I1_
b1:sent	;DAI2w
b1:servic	?M;HRa
b1:service	;CGEOd
b1:será	9VMBDa
b1:session	J<:B^I
b1:set	[B;DLO
b1:settl	pD<E58
b1:settle	[KFF>Q
b1:settlement	aCGLHB
b1:ship	H9<LDc
b1:shop	CGW=FX
b1:show	HMGOHa
b1:shut	I@IERX
b1:si	MIFEeA
b1:sign	UE3F[M
b1:signé	EC8J=r
b1:sind	=HVAbD
b1:sino	TBeC8:
b1:site	dIALCB
b1:slip	8Lga?4
b1:slot	:J?HLc
b1:so	W6EDaA
b1:soit	gCZ?3.
b1:sola	;]9GIW
b1:sold	>K?G>i
b1:solde	8?AKIo
b1:somit	MCeFDC
b1:sonntag	LI=YQO
b1:souscrit	LJ>JJe
b1:spent	ZBiI:.
b1:splatnosti	YHBG@L
b1:spring	=JJMMd
b1:spätesten	V9%eBL
b1:st	M9DLGZ
b1:staat	61CDAt
b1:start	DR%FFv
b1:stay	:IiE7?
b1:stop	;;m@/E
b1:stopt	KGhAE9
b1:store	=L:KdI
b1:storten	nFLKA3
b1:street	DK<K:m
b1:subscription	:Q6THa
b1:summer	?IFLHe
b1:supper	?ICLBf
b1:sweep	AGdLC?
b1:t	O7NO[I
b1:take	a@7D4P
b1:taken	OXN;VE
b1:tard	N>IVSI
b1:tardar	U;7YRD
b1:tarde	O;NaM?
b1:tardi	NB<a]8
b1:tarihi	eA5E;@
b1:tarjeta	VD7@Ea
b1:tax	LQYG=L
b1:teacher	CN8IXV
b1:ten	fIJFC;
b1:tenant	=KZK:W
b1:term	:?ZA6[
b1:terme	=?hE=?
b1:termijn	m3SMJ3
b1:termin	V>7CNO
b1:termina	K4k;6@
b1:terminat	;FaO:I
b1:terminate	DHiAH;
b1:termine	H=h55E
b1:terug	7?>BlB
b1:test	2BJPQ]
b1:th	aIKOGK
b1:than	UM=aIJ
b1:thank	?NNOOb
b1:that	C;Q@XT
b1:the	KW?>"j
b1:them	1AY=aI
b1:there	>BLF1i
b1:this	dS/A>I
b1:three	h?MOL9
b1:through	1>i@8M
b1:ticket	?HdGBG
b1:till	NK8GXT
b1:time	aXAW%F
b1:to	L6>NCg
b1:tot	6BjAL<
b1:total	0fIMM]
b1:train	:H[J=O
b1:transfer	QA@KCY
b1:transferencia	kCCKM6
b1:travel	YIPI9O
b1:treasurer	nNCL:5
b1:treatment	=EOK[I
b1:trial	ILSM@X
b1:trip	>J.J:v
b1:tuesday	ILJMEa
b1:tweede	UU@G:U
b1:término	HIkLE6
b1:u	7>aQCX
b1:uhr	EKPK@X
b1:uiterlijk	Q0COaC
b1:uiterste	e6>7:C
b1:und	G9@AEm
b1:unit	6HcF;P
b1:unpaid	^C;HDJ
b1:uns	U9?Q_;
b1:until	C=URIQ
b1:up	L2YALQ
b1:us	a>8VVE
b1:use	'DY@:_
b1:used	9GkE8B
b1:uw	@1BKIs
b1:v	9E4J0|
b1:va	YCV@0V
b1:valable	6@K<+d
b1:valid	G?SB;Y
b1:validity	CFFG?a
b1:validité	AHfHE=
b1:valt	;A_CAR
b1:value	0@=FdR
b1:van	aAQE[:
b1:vanaf	IIBH7p
b1:vence	^#c?5:
b1:vencimiento	U<H>aJ
b1:venció	FC8KEj
b1:verfällt	9@oIA3
b1:verliert	IHiKE6
b1:verloopt	<;fE<F
b1:vers	859GTe
b1:versammlung	GJAN:i
b1:versato	CHMOJa
b1:versement	QR9I6T
b1:versé	7>GLFq
b1:vertrag	3Ck96K
b1:vertragsende	CDY?AN
b1:vervaldag	_0@G=Q
b1:vervaldatum	mJWGG%
b1:vervallen	3?XE=R
b1:vervalt	R@aHDG
b1:vigencia	@GQIDX
b1:vigore	KKFNGd
b1:visa	SY>FCS
b1:visit	[D@HJT
b1:visite	CG9M=l
b1:void	1BnH:>
b1:voldoen	M>MLKW
b1:volgende	AS?J2h
b1:voluntario	'JFLKx
b1:voor	XH@H^?
b1:vor	CIW<;_
b1:voraussichtlich	?GBLEh
b1:vos	^.7G6N
b1:vous	M7XV[A
b1:vto	g5?KI>
b1:válida	AHhJJ9
b1:vóór	ZI?Q8J
b1:wage	VZ6J9J
b1:want	aI4@LQ
b1:war	[FBI:T
b1:ward	@GBNCg
b1:warranty	EHiJI9
b1:was	,B>J<~
b1:way	LH@L;d
b1:we	2l8;;S
b1:week	IB8?<r
b1:werden	Oa3F2E
b1:wet	DI@J@f
b1:weten	CIMVR;
b1:when	]g?K;8
b1:which	WJ;<dN
b1:wie	a?UU<A
b1:wieder	?JGIZM
b1:wij	SK@HHW
b1:will	TDXG7L
b1:window	YI8I<T
b1:winter	BMEMHa
b1:wir	MO@H[P
b1:wird	K]P;-J
b1:with	I:)>W_
b1:withdrawal	Se>G=9
b1:withdrawn	YI^NI?
b1:without	bLDL?G
b1:wordt	[G.=3e
b1:work	4CM=Oa
b1:writ	CK9[a3
b1:written	]A=FHO
b1:wurde	:?1E>x
b1:y	IE%DOh
b1:year	M:2:?q
b1:yes	:H39Ua
b1:you	b<2K<a
b1:your	Z4U?a?
b1:yourself	gJHJ@C
b1:zahlbar	KX7><X
b1:zahlungsziel	K?FKHY
b1:zeggen	FF?g>8
b1:zeitraum	?I=KHn
b1:zijn	X?5K[B
b1:zimmer	BIINFf
b1:zone	ENKOKb
b1:zu	XB:C5Z
b1:zur	BD]J7a
b1:zwar	X[XX?0
b1:{x}	UJQD8^
b1:¤	bERECD
b1:º	@=BLEk
b1:à	3<1>Zd
b1:è	P;_Dp"
b1:échue	G<CIIf
b1:échéance	k3H?:G
b1:édité	=>:HBm
b1:émis	DJFNIi
b1:émise	>IIMJj
b1:établi	HIKMBc
b1:último	FV:@Cb
b1:überweisung	bEHHDE
b1:überwiesen	<GFNNf
b2:#	P=UCI]
b2:%	,>h<:R
b2:.	HU=BEa
b2::	05aMS[
b2:;	P=/]aO
b2:a	G:fIa@
b2:ab	:EUIFX
b2:abo	IIe8DN
b2:abono	9=YG?X
b2:abrechnungszeitraum	DMAKHd
b2:abschlag	7dJNLN
b2:accept	QJ>I_I
b2:acconto	CDNONa
b2:account	G]NE9P
b2:actual	]HaE@8
b2:addebito	DiEML7
b2:after	iD,F7H
b2:again	6BGJ_T
b2:against	WG]J@B
b2:agre	8FRD?d
b2:agreement	@JbEFC
b2:al	BR=EPa
b2:all	NGHD._
b2:alla	H:aCEG
b2:allgemeinen	JLAJJa
b2:also	iIPR=8
b2:am	:<LFjF
b2:amount	a;EI?M
b2:an	M:V@PR
b2:and	USvO=,
b2:annual	4C/ATe
b2:ante	a;EIHM
b2:any	@BRQZL
b2:app	LH:X^5
b2:are	^;A8AZ
b2:as	;aTF:O
b2:asked	KK?G;_
b2:at	N=SDGU
b2:au	ZDR=/W
b2:aura	EaHL1Q
b2:auto	S_IcA3
b2:avant	JHZ_O4
b2:avis	><DDEn
b2:avise	=L@Jc>
b2:b	a=;AMX
b2:back	3F2ENm
b2:baja	@K8Y<a
b2:balance	JT<KDW
b2:bank	Ua6Ba?
b2:bar	;IIMCh
b2:be	CKX=Ja
b2:bedrag	ZL@ECO
b2:been	ZD=X+W
b2:before	IB:J@a
b2:begin	]LEMk1
b2:bei	^6KGTD
b2:betal	Td5FB9
b2:betalen	aA:A:G
b2:betrag	dM@@9G
b2:between	9FJJVZ
b2:bij	]GT?,W
b2:bill	C=9ICt
b2:bis	=F?S0m
b2:bitte	_D0aG3
b2:bizum	kKC?88
b2:blijft	]H3G=R
b2:bloccato	>F7F=p
b2:blood	GK?FbB
b2:boiler	Y>QFQK
b2:bond	XJfMA7
b2:bonifico	L:FD?a
b2:box	^:WI@E
b2:brought	<DIK[T
b2:buchen	UfBDD*
b2:by	GaV9.[
b2:c	2a_JEJ
b2:calendar	aI=K>F
b2:calendario	XdMKN.
b2:call	MB6BXU
b2:came	SH@J?Y
b2:camp	CLCL@i
b2:can	9D0=gS
b2:car	AIcM=C
b2:card	KHU:VP
b2:cargo	?^KLML
b2:carri	?KQK>V
b2:case	4F7A[f
b2:cash	RIII=[
b2:ce	Ec=E;M
b2:certificate	HGOJ?V
b2:change	=I<JW[
b2:charg	WN;LHO
b2:charge	]OL=]<
b2:che	6_QGYB
b2:check	3SdEX>
b2:chez	>>XTKQ
b2:chf	dG9MMC
b2:chiuso	GNFHEc
b2:claim	;GFC<h
b2:clas	5C^CPF
b2:clear	tI@F;0
b2:clinic	IL>K;h
b2:clos	HB?H*m
b2:close	dL@Z@=
b2:club	LKJG@a
b2:code	XJXJ6K
b2:collect	gM9GE@
b2:collection	:=ZKFa
b2:come	CMQB%a
b2:committee	]JEK<L
b2:como	aJ8e@.
b2:compte	Hh>VK<
b2:con	IT^O=H
b2:conto	IX?@3T
b2:contract	DH[6DP
b2:contrat	CKCEGf
b2:contrato	XF?<XZ
b2:contratto	CEHU>a
b2:corso	YAQA;L
b2:counter	mCDHC:
b2:cour	@DSEEZ
b2:course	<G8K=t
b2:court	FG=J[U
b2:cover	8DSC:W
b2:crown	FK?Kd?
b2:cuenta	GO;C7d
b2:current	@:DDYc
b2:cut	eK>KDK
b2:d	BGFMJe
b2:d'hiver	?GUJ;W
b2:da	CVSPh0
b2:dal	L;XN_A
b2:dan	DJ8PaF
b2:das	jS6]09
b2:dat	VO=PJP
b2:data	*cSF>L
b2:date	I?WEQS
b2:datum	V8.?(]
b2:day	M=ARQU
b2:days	lBY>6/
b2:dear	b?EDCE
b2:debit	^O9HBT
b2:deduction	mAFKC6
b2:deel	ae:J<,
b2:del	aBaI?>
b2:delivery	<AYFa>
b2:dem	Ue)EV>
b2:den	/UVX7W
b2:deposit	]?JFSF
b2:dernière	<XYI?F
b2:derzeit	KDdGHF
b2:des	RE?AUQ
b2:description	U=JFDR
b2:devi	HJ>MGf
b2:di	<AkM#W
b2:dica	:IPHXR
b2:die	J:1ONc
b2:direct	%R8AVd
b2:discount	8HfIFE
b2:dit	]BS?0T
b2:do	TA4HTU
b2:doen	;XCC1c
b2:door	7C3[4h
b2:dos	dEHL[8
b2:dossier	FL?NGe
b2:down	;K<JXT
b2:dr	LE@IMY
b2:draw	=JBL;h
b2:du	E=YFQQ
b2:due	O/DCeG
b2:dura	CMb@@J
b2:délai	UBT^7D
b2:día	_D>CIO
b2:días	:DSC?_
b2:dürfen	UE=@^8
b2:e	M;a;=R
b2:each	KF;HG[
b2:een	@DLE=g
b2:eerste	<TSHYS
b2:effective	?GcFGD
b2:el	Yn;79K
b2:electricity	<G<FZd
b2:en	/:GVFf
b2:enclos	LOLN@b
b2:end	T?Y7@H
b2:ende	UDeF?;
b2:endet	[EF_?A
b2:ending	aFKKJJ
b2:ends	BL@J4g
b2:enter	AMBIEc
b2:er	aQ/9LP
b2:era	7DGKIj
b2:es	NHEPi>
b2:escrito	IK<RUQ
b2:est	X2[15V
b2:estratto	JHHLKa
b2:et	BAOI5^
b2:euro	S/?D4_
b2:even	BNBK6h
b2:every	?I;KeK
b2:exchange	CMJOFc
b2:expect	8LSJ=]
b2:expir	=FyJF&
b2:expiration	?FVIDO
b2:extra	^@@JXB
b2:f	A?LHWa
b2:facture	K;IJI]
b2:factuur	YF?KJL
b2:fall	XCLB8O
b2:fase	GLFNJb
b2:fattura	@BHLHu
b2:fecha	F7]N-Y
b2:fee	Q=?HTQ
b2:fell	8MDLCg
b2:fin	_@??:Y
b2:final	g41H:J
b2:finish	[HVD;K
b2:fino	LI@W7a
b2:fissata	@EGF^P
b2:fixed	ZHbJ_/
b2:force	@LZI>L
b2:form	lLFZO)
b2:four	>LXBAa
b2:fr	5gLOJD
b2:free	0>U4OW
b2:fri	BMIM5k
b2:frist	UJ9@9[
b2:fue	?=?KCl
b2:fund	cIJL<?
b2:fällig	YKgB&0
b2:für	<H<B:p
b2:gaat	F44DBt
b2:geb	ILEOLd
b2:geht	GJKa;K
b2:geld	bB=7a8
b2:geldig	CJI?<[
b2:gesendet	GG?G=j
b2:get	[ATF0R
b2:gets	aO8AV@
b2:gibt	BJCGPc
b2:gilt	AF]@AO
b2:give	lI8H7@
b2:given	FM=[>_
b2:go	Y7SE/P
b2:goes	H^W=2J
b2:good	UCfG5?
b2:got	QI>I=a
b2:graag	^JGHS>
b2:grati	6<N:Wa
b2:gratuita	=I2;cZ
b2:grundsteuer	e<=IDE
b2:h	aGNJ>H
b2:haben	7?59Ye
b2:had	AaFA9S
b2:half	PU;F]F
b2:hall	?G;G]R
b2:hand	JK=J]O
b2:has	eMZD=;
b2:hasta	XHLg?@
b2:hat	CESM=c
b2:haven't	RJRQ]1
b2:hear	AK@H;m
b2:hebben	DEGNKc
b2:held	]JIN?F
b2:her	REGI0a
b2:het	bA?JRI
b2:hire	4CWIHN
b2:his	V].BLT
b2:hold	^A0@YT
b2:home	AI9BVb
b2:hour	?NANBf
b2:huur	G@?JHg
b2:hygienist	>IBMK]
b2:i	P]0G@P
b2:ich	UECD8W
b2:if	Y?8B_D
b2:ihn	]O[D=7
b2:ihnen	?BHBCg
b2:ihr	SG*G:a
b2:ihre	M4@2[]
b2:ihrem	aP<IUA
b2:ihren	=IUBXP
b2:ihrer	GC:BWU
b2:il	LG8R[N
b2:im	]D9@SM
b2:importe	ZLHD>M
b2:inspection	?B_I%X
b2:instalment	BIILJc
b2:insurance	=HD=Ii
b2:interest	4D:MIp
b2:into	6I:MBq
b2:invoice	QG<KF]
b2:isn't	dLKB7K
b2:issu	LN3OKo
b2:issue	4G3JBx
b2:ist	D<a;c<
b2:it	^HWO@B
b2:it's	MAjB2<
b2:its	PAP?DS
b2:jaar	JGf?A?
b2:je	;f/>YF
b2:joint	<JTAaM
b2:junta	;EBKWa
b2:kan	8ETLUK
b2:keep	SB9BK^
b2:kindly	SMGEa9
b2:kitchen	OI6FVa
b2:km	AKFLBg
b2:know	RKFNa?
b2:komt	@JILbB
b2:konto	2[IMMY
b2:kundennummer	GMKNJa
b2:kündigen	BM:fAC
b2:kündigung	BINa;E
b2:la	Zc?>DM
b2:laat	CIWL[5
b2:laatste	1?bW)L
b2:landlord	_L;H;N
b2:last	A6a7"_
b2:late	=CCK>l
b2:later	UM=aIJ
b2:le	SOWSO?
b2:lease	TCEG>]
b2:leav	L8^?]E
b2:leave	O>TH.Y
b2:left	8C0KFn
b2:leistung	@GKLHd
b2:les	:9/;Va
b2:lesson	OJ>J5Y
b2:letzte	I[;@6[
b2:letzter	O@dS;:
b2:lieu	I=ILgN
b2:lift	aJTNA@
b2:limite	mLONO5
b2:line	@H5KCl
b2:list	?KCHVY
b2:lo	OT4?;_
b2:loan	6GUL@Y
b2:loopt	6/T75]
b2:los	NFFNFa
b2:läuft	?YV?AK
b2:límite	pGHLM1
b2:m	>SB;Oa
b2:made	MNDNDa
b2:mail	4EmH^*
b2:make	cIBM3U
b2:mandat	9hX@=;
b2:me	jG3RR'
b2:meet	1JDKiB
b2:member	?C?IEi
b2:membership	=EY@FS
b2:mensualité	7SIIFY
b2:met	WF<GB[
b2:meter	CH=H:r
b2:minimum	^J^LL:
b2:mir	aE:XAC
b2:mit	[6NE4V
b2:mme	4<;JDq
b2:mois	RSQ5?X
b2:money	rJ<FC4
b2:montant	T]KJI=
b2:month	TV@:ZK
b2:monthly	bI<F=G
b2:mot	<IKWRN
b2:move	@GNI2d
b2:moved	7ETE[S
b2:mr	NE/EXV
b2:mrs	AH6GRa
b2:muss	WK;^>H
b2:muy	EASa:I
b2:my	dG;>MK
b2:más	V:5YWA
b2:müssen	?HXN:U
b2:n	558KE~
b2:nach	[G<JYC
b2:nada	9cRR@>
b2:name	]KRMa7
b2:nd	l1DKC=
b2:need	UJ5@UR
b2:net	mDDI@7
b2:netto	aECGCD
b2:neuer	EPIM>d
b2:new	>cTB+N
b2:next	PFa=U:
b2:nicht	JV*a7R
b2:niet	X83S=Z
b2:no	K@NUJS
b2:noch	5Kf?.N
b2:nog	?F4Q_P
b2:noi	PX?[6S
b2:non	WA@W>P
b2:nos	=@4E>t
b2:not	>?Y-SX
b2:note	KIKNKa
b2:notice	6I@_;i
b2:notre	QE@I?c
b2:nous	FGN[P7
b2:now	aFUAN@
b2:nr	KL?OMd
b2:number	]LGN3Q
b2:nur	YJI]/K
b2:nächste	HGY?&_
b2:o	WFKP=N
b2:obra	BH_G6P
b2:off	P9E[UM
b2:offer	EG=K?j
b2:office	MG5<Q^
b2:ohne	TF8O?a
b2:old	PFKG<]
b2:on	RJ7RMa
b2:one	aOTAJC
b2:only	7JSEVR
b2:ons	9I2[XA
b2:onze	^A9E:X
b2:op	8OJ@Jf
b2:opzeggen	DK>h=?
b2:or	UMY9XA
b2:order	/^GIKT
b2:ordinaria	[FEJk0
b2:ore	;@gA@F
b2:original	?KEMEf
b2:other	LF>E2e
b2:out	X77?+a
b2:ouvert	MMDMFa
b2:owe	OF>LC[
b2:own	>KGHPZ
b2:p	9FJIf@
b2:paga	wCDGD.
b2:pagabile	kK;C?5
b2:pagamento	:]@EA^
b2:pagar	Y^EDC3
b2:pagare	gJHHC?
b2:pagata	_L>GDI
b2:page	>KENNe
b2:pago	=]LKL[
b2:paid	_DWB?F
b2:paie	@aONMD
b2:par	H^4S=P
b2:para	FF8YaH
b2:parent	@DQFJa
b2:parish	UKGI@W
b2:park	8J@FFm
b2:pas	Z@/T8[
b2:pass	BKdGCD
b2:past	^I;KFT
b2:pay	N;AF=a
b2:payable	CbIKLK
b2:payer	U8>A?V
b2:payment	LT7F?Y
b2:pension	QA=L>_
b2:per	Q[OK9K
b2:period	GEK^=S
b2:periodo	7@BGDu
b2:permanencia	BJgJJ<
b2:pick	9H8E^Y
b2:più	NA9aa:
b2:place	6JSHWO
b2:plan	68H8Wa
b2:plazo	k92@8O
b2:please	_ETS7T
b2:plus	MBaUP?
b2:pm	HJ;]XC
b2:poli	O=?IEe
b2:policy	6?PDAa
b2:polizza	?FSK?X
b2:poll	@MFL<g
b2:por	HW4A>_
b2:post	JH;JN]
b2:pour	TGMQd0
b2:prei	EI:G>i
b2:premium	UCgLK:
b2:prend	=EfGCB
b2:present	EHdJHA
b2:previou	FLFLMa
b2:previsto	?aIKKP
b2:pric	FL7JFk
b2:price	C4QF7_
b2:prima	>GPGM_
b2:print	@KAM[P
b2:prochain	Ta5:[:
b2:prochaine	bKAABL
b2:prossima	e9DL=S
b2:prossimo	:7GJAl
b2:prélèvement	5oDIH3
b2:próxima	M(QD_G
b2:próximo	HU.A9a
b2:période	HJ@KKg
b2:r	T.0H8Y
b2:rabi	9<ACaK
b2:ran	DM;NKg
b2:rata	W8BCAT
b2:rate	B>CIGe
b2:rd	NB<LH]
b2:reach	eB?HLF
b2:read	FLAL?h
b2:receipt	>KGLM_
b2:receiv	&GHIB~
b2:recibo	3=GHGl
b2:record	@KBMHc
b2:refund	FMILFa
b2:register	]>]M9E
b2:registration	_KgIE2
b2:reiseversicherung	EEV?CQ
b2:reken	^W@C<B
b2:relevé	DDLNAc
b2:remain	JBh<N6
b2:rendre	@KGGf<
b2:rendu	=FHLKi
b2:renew	53XR@Z
b2:renewal	JVSL9L
b2:rent	fA8KT?
b2:renueva	J97FLk
b2:report	GM@LI_
b2:resident	EK_V??
b2:resta	<KFFGg
b2:reste	8H@aWI
b2:return	4HVF[M
b2:ring	XI@8k7
b2:roof	>MOL=c
b2:rota	=K<J5l
b2:round	FI@KK_
b2:rs	c@DI=D
b2:run	)BbGXM
b2:runs	X?RD@Q
b2:règlement	eJIGI>
b2:régler	bEBD5J
b2:résiliation	<B;fDG
b2:s	2CoF65
b2:saldare	dMJIC?
b2:saldo	c?EII@
b2:sale	BB1EXe
b2:sans	aE0R[5
b2:sarà	S96BTY
b2:saving	O_=MGK
b2:say	-C/Zk@
b2:says	XFDJ<U
b2:scadenza	?Tn<C6
b2:school	[E6E7]
b2:schrijven	JaDF<J
b2:se	BKa=2X
b2:season	4JSI<h
b2:second	PC?H3_
b2:see	SH9K8Y
b2:seguro	BHFMLa
b2:semestre	6CTLEe
b2:send	]D0C>[
b2:sera	<iGA/M
b2:seront	3B[HXN
b2:service	<;cB*V
b2:session	AK?NAn
b2:set	E:BJDg
b2:settle	oK:C;4
b2:settlement	iIDJA8
b2:shop	YI>L<a
b2:should	MC6G0b
b2:show	BKBOEf
b2:shut	4JaK=H
b2:si	KHW"JV
b2:sich	CL=AgA
b2:sie	V?G?cE
b2:sign	0F-RLl
b2:signé	@La<_1
b2:sin	cDRDAD
b2:sind	]J?C:R
b2:slip	FNTEa;
b2:so	KA<G7f
b2:solde	d:@FDI
b2:somme	aGHDCI
b2:son	6ChDEL
b2:sono	HIBHHb
b2:sort	gNEKD<
b2:spend	8KaCLP
b2:spring	eI?JCN
b2:st	e6XI^4
b2:staat	_eBJ35
b2:stand	FI]J=T
b2:start	QBcFb6
b2:stata	F@FNGg
b2:statement	7KELGv
b2:station	?L?FZX
b2:stato	C@EJ@g
b2:stay	8HEE<e
b2:still	nB@HB:
b2:stop	<EUc<C
b2:storage	HI?LDg
b2:street	5I:IaT
b2:student	>KANEe
b2:studio	DDKTGb
b2:su	]R<@.Q
b2:subscription	>d]AI4
b2:such	TJ8H@_
b2:summer	eI6Fb;
b2:sunday	TKEL;[
b2:suo	BdYJ==
b2:t	2@R^-T
b2:tagen	FI<IFb
b2:take	h:6B9N
b2:taken	Kg4LAN
b2:taller	0G@KTa
b2:tard	aMCEa4
b2:tardar	cKHW=;
b2:tarif	BE<LBg
b2:tarjeta	;cGEAJ
b2:tax	SBRF>R
b2:te	YNSa=C
b2:teil	j=<C=:
b2:teilen	O=BGJZ
b2:tell	7H5_a(
b2:tempo	ZG6>UM
b2:ten	X;HS[>
b2:tenancy	IL8NLj
b2:term	G>[>IP
b2:termijn	Pc8G>M
b2:termin	i@2DJ?
b2:termine	cI7Qa0
b2:test	7ATFaC
b2:text	=J7UPW
b2:than	QK<>a@
b2:that	KDJaf5
b2:their	LI;BV[
b2:them	RJTH;Q
b2:then	aF@KZR
b2:these	_?aNM4
b2:they	@JcK<G
b2:this	U4IVRL
b2:thursday	5I7J2s
b2:ticket	DMQN;Y
b2:tiene	bI;Z=O
b2:till	QFZF3F
b2:time	^H?AGN
b2:top	@[aG>I
b2:total	A%;CAl
b2:transfer	IKaNLI
b2:trial	BHEGJa
b2:trim	FKKNFa
b2:trimestre	IG>GaI
b2:trip	FL4MEn
b2:troi	K8GKJ^
b2:tu	7g;JYC
b2:turn	6M;F;p
b2:tussen	=@>IcJ
b2:two	;>b9ZI
b2:u	a4&b6T
b2:uiterste	F==_FW
b2:ultimo	b<.;3Z
b2:um	qIJE>2
b2:un	^G<8:a
b2:und	NSRS2S
b2:une	@aPKCM
b2:unit	L?0HXY
b2:uns	2BS[GW
b2:unser	HHIJFa
b2:until	1GNI3^
b2:up	VAS?-R
b2:us	/CSXAm
b2:use	0EsC/<
b2:used	>EXMLX
b2:uw	"VIGQa
b2:va	MEa:LG
b2:valable	IKmJD3
b2:vale	>JbC/I
b2:valid	=FTCWM
b2:valida	XIYH>D
b2:validity	AGqH@1
b2:valido	:HUC=U
b2:van	"0bA#^
b2:vencimiento	7.hHBL
b2:verrà	@c>FX;
b2:versement	J9BIBa
b2:verser	bILKF@
b2:vervaldag	0bQMFM
b2:verwachten	aDKLZ6
b2:via	:RCI>c
b2:vigencia	>DNFAa
b2:vigor	>JgIA>
b2:virement	]=HDEJ
b2:visit	>GMJbI
b2:visita	CESG8c
b2:volgende	aO=COE
b2:vom	:JYD7V
b2:von	WKUJ@I
b2:votre	3eHP.Q
b2:vous	b;'@i0
b2:válida	@KXC@R
b2:válido	CMHD@_
b2:vóór	[DZH7G
b2:want	SG??[J
b2:was	FA:JHn
b2:wasser	II?LGd
b2:water	RIQJ@Y
b2:we'll	c6UI8H
b2:week	_<OEa;
b2:wenn	FENY9U
b2:went	>@9LHk
b2:were	MF7I>b
b2:when	WKEN@W
b2:which	[W.HYN
b2:who	6L?KSd
b2:wie	JGF9VX
b2:wij	?@?>aS
b2:will	IKH?ZS
b2:wind	>J[KBL
b2:winter	FMINGa
b2:wird	9[,?Q^
b2:with	>;U=Ge
b2:withdrawal	W>>EaC
b2:without	aIB=QJ
b2:wordt	9a?HTH
b2:work	<HFHaO
b2:written	;M<^WH
b2:x	CMIOLc
b2:y	FWcZO3
b2:year	=@bC<K
b2:yearly	@EBNIi
b2:you	X?EWNN
b2:you're	:F;ETg
b2:your	UV:A9b
b2:zahlen	aF?G@O
b2:zahlung	IECDAa
b2:zeitraum	BMBMJd
b2:zijn	LG=^:W
b2:zone	@J@LDe
b2:zu	_DWFB?
b2:zum	aD2gV=
b2:zwar	aH6L@R
b2:{x}	WX@<PN
b2:¤	QE9D@j
b2:à	9OOOPY
b2:ça	_HUFF?
b2:è	09&AUp
b2:échéance	h/_EE9
b2:était	5H=KFn
b2:été	?96TCo
b2:última	>CR;5a
b2:über	AHaJBD
b2:überweisung	VLHH>U
b:!	NYA=aJ
b:#	aOOEDU
b:%	TDd>-J
b:;	XZ>7cB
b:?	/X1XVa
b:aa	:EIMCd
b:aan	TD=RPS
b:aangifte	KB6DT[
b:aankomst	@A8Ie@
b:aanslag	KB=C8b
b:aanvraag	]FT?O@
b:aanvullende	==T:AZ
b:ab	BTAB@e
b:abbiamo	>D>F?k
b:abbonamento	>7S85Z
b:abbuchung	a_B;:&
b:abc	<EZJFN
b:abende	6IAG6l
b:abgebucht	>dDHJF
b:abgeholt	BG<MDo
b:abgelesen	;EDKHo
b:abgeschlossen	?JWJ?T
b:ablauf	K;^>1H
b:able	TL]D9E
b:ablesung	A<9J8p
b:abo	<DsA4C
b:abona	qG9;7B
b:abonado	6E;JHo
b:abonar	dC:ACE
b:abonará	K4>A4g
b:abone	aGH@:K
b:abonnement	G>QP1^
b:abono	22r=7R
b:about	2HI=da
b:above	_C[?.I
b:abre	3CRD8b
b:abrechnung	<KBLIl
b:abrechnungszeitraum	?K8IDp
b:abri	;LA=k8
b:abroad	VI>CaW
b:abschnitt	EK9D[Y
b:acaba	P9x=/'
b:accept	P8O[c/
b:acces	6Eq;55
b:accesso	MOEM7m
b:accident	4F?FCn
b:acconto	9;KIKk
b:accord	>FAEdO
b:account	]T:J=S
b:accreditata	6?CG@k
b:accreditato	8=?B>q
b:accredito	=7?I9s
b:acct	E^@NIN
b:ach	5GFNGp
b:acheté	GJENJc
b:acompt	sKCJD+
b:acompte	K=GJI]
b:acquitter	lHFED6
b:acros	gI;JE@
b:action	9_=J8Z
b:active	??_F?K
b:activity	@L;LGl
b:actual	N:O;8a
b:acuerdo	<IDBaW
b:ad	ED9a@V
b:add	]F=LTF
b:addebitata	?Z;J@S
b:addebito	*n1?8C
b:added	3P3I7p
b:addres	2CMADi
b:adeyemi	>h:E]<
b:adhérent	IKDMIa
b:adhésion	C@GMUY
b:adjust	HNFNBb
b:admission	SG:A8f
b:admit	6CcH5M
b:admitt	II?K?j
b:adult	EF_I<J
b:advance	]?7I?P
b:af	AgeFM(
b:afgegeven	CC8H@j
b:afgesloten	aE2BZE
b:afreken	EM>MGf
b:afschrijv	0y>DA-
b:afspraak	CG?Bp/
b:after	W@a8:N
b:again	N=GAPa
b:against	UEXI?K
b:age	?I9H?j
b:agenc	CFAK;i
b:agent	FEABMc
b:agm	KC4A-i
b:agre	WKaA3G
b:agreement	7F^UDP
b:agua	Y84G>n
b:ah	<FI@WY
b:ahead	fB1DIL
b:ahorro	0W@E?f
b:aid	/?a@^J
b:airline	@M?JDd
b:airport	?J:MBh
b:alarm	?JI=T]
b:algemene	KBAKHe
b:alla	;X[>ML
b:alle	>>L9Bd
b:alleen	<G]QID
b:allegato	cG7@OD
b:allen	?MDJ@_
b:allgemeinen	HK@FCd
b:allo	7?^J^@
b:allotment	SI[I?K
b:allow	MAXE1O
b:allowance	;KELNh
b:almacén	BFDNAf
b:almansa	bGLLL?
b:aloi	@AEG@j
b:along	UEEK8[
b:already	@I=OKi
b:als	nRTMD0
b:also	QJSPZ;
b:alta	:==I>o
b:alter	CIKNJa
b:altri	QZ[C7H
b:amend	IL?NJe
b:amende	nLGJM5
b:amount	dI7E;N
b:an	DF=EZa
b:anche	4ABZKa
b:ancora	D<a0OL
b:and	QKaC^@
b:ander	/UESPY
b:anderen	<g6C=O
b:anfrage	LNFNHb
b:angebot	;F<AT_
b:animal	HHJMDa
b:anmeldung	8G1;lI
b:anneli	9B>J<s
b:anni	EGiJ[5
b:anno	6PSaPC
b:annual	H9E;dN
b:annuale	C:MW>W
b:annuel	=SeJA<
b:annuelle	LMO:JU
b:annulée	DLDEId
b:année	6<W>YO
b:another	S9_PN@
b:anreise	7A8HfB
b:ans	-=a<WD
b:answer	:F3;Ek
b:ante	b1IXc,
b:anterior	7ALJFi
b:antigüedad	>H>D[X
b:antiviru	FMaKCI
b:antrag	KE[6ZH
b:anträge	@K=DeB
b:anual	EJh:I@
b:anulada	@C56@p
b:any	Q:CLaK
b:anyone	NL@?dI
b:anyth	eQK;]1
b:anzahlung	N<@E7^
b:apertura	@J=HYY
b:apk	88aE<K
b:app	L?H_Y8
b:appeal	A;37qC
b:appear	EJ9KSY
b:appel	aB>W=C
b:appli	OCYF?P
b:applicable	IG?NLf
b:applicant	8MALBi
b:application	PD)<Pd
b:apply	=G,A_a
b:appointment	1ASFYO
b:approv	H<ICRa
b:approval	?JbL?E
b:approvato	DJGMAg
b:apr	d@JE8C
b:apre	GA;<9n
b:aprè	>4i[0<
b:apt	=O>NJl
b:arbeiten	AKGLAh
b:arbeitsverhältni	HNcMG?
b:are	_<MHPH
b:area	LLHOGb
b:arequipa	?E>KDm
b:around	>7FC+r
b:arrangement	ZDVI=K
b:arrear	985@;r
b:arrendamiento	LNgNM9
b:arriendo	DKhJH@
b:arriv	Q@,A(x
b:arriva	BAa=3a
b:arrival	1:,Dk>
b:arrive	O6[;6Y
b:arrivera	?@WGC^
b:arrivo	?A=Hh;
b:arrivée	@@6GaG
b:arrêter	AL;j9=
b:arrêté	DJ;GEj
b:art	==F<]Y
b:as	LPbC=M
b:ascensor	XBJE;T
b:ask	PAI7dB
b:asked	S=;L,a
b:asking	>K>@9k
b:asks	_F;YBF
b:assemblée	AH@FYM
b:assess	6D>KEo
b:assessment	MD+9cR
b:assistenza	JKFL?b
b:association	:JDKaS
b:assurance	A?FV;a
b:at	^BG@TQ
b:atelier	FKSJb?
b:atención	<ABKFl
b:attend	B=)>aZ
b:attendiamo	g@IJK8
b:attendu	pBCE[-
b:attestation	;=OHD_
b:attiva	<E[9>_
b:attorney	MMcLJ@
b:auch	<Fa?<]
b:auction	2I;L:v
b:auf	J9aOBL
b:aufhören	FMMa;C
b:aufnahme	MMBOLc
b:auftrag	EKS;=b
b:aunt	ZN;NLX
b:aura	4^=GMU
b:aus	&RdM4X
b:ausgabe	9:OJ@a
b:ausgeführt	=E>MHl
b:ausgestellt	@EGI<q
b:ausgleich	^aB@7<
b:aussi	KB[G=a
b:australia	BMOK?b
b:austritt	8CCe9S
b:auswei	=HiFO9
b:auszahlung	"11C8~
b:auszug	JJAIHd
b:author	HKBM6m
b:authority	YM^LO=
b:auto	RUNj76
b:autolettura	=H7JhA
b:automatic	2g5DAN
b:automatically	AP@SDa
b:automatico	A]8R@O
b:automática	@92VGi
b:automático	6mHMG6
b:autopay	(oHD?<
b:autumn	I=T]6R
b:aux	7VT8=]
b:available	P<Q@=V
b:avant	W0M]X:
b:avec	j<G5a9
b:avenue	HMJOBf
b:avez	U:GLTL
b:avis	389^<c
b:avise	9K>Pc:
b:aviso	B:&g2a
b:avoid	PC8c6R
b:avoir	QA>]BO
b:avon	@A;F:q
b:avvisa	MKBLCc
b:avviso	4[3AAa
b:avíseno	9L;fR9
b:award	G?ME.^
b:away	E3R<=b
b:año	QFNc4C
b:años	DEhFC@
b:b	E2c<NJ
b:baby	>@/FEq
b:back	4GL=hT
b:badge	7;n?=D
b:bag	7HeER?
b:bail	/?XN9U
b:baja	#:Wu";
b:balance	RDVH9V
b:ballot	+I0FiK
b:bancaire	UKZG@O
b:banco	IaC?RD
b:bancomat	CJKNMa
b:bancontact	;W@IBa
b:bank	O^-<JV
b:banque	JM;GCa
b:bar	SE/AKa
b:barca	:DdU7>
b:barcode	1L=NAr
b:bari	DF?K=j
b:barn	@LHMCa
b:based	cK6NI]
b:basta	d4Pl*+
b:bath	=K]L@T
b:bay	=H@WZU
b:beach	CJUM@a
b:bear	^J:L[C
b:beat	>F;L@o
b:because	W>XF:J
b:becom	aHNMJK
b:bedingungen	HH?ZCa
b:bedrag	^I6?:X
b:bee	ML>Jd>
b:before	U<NJQM
b:befristet	7CY=1S
b:began	3C0F?z
b:begin	>?LDTY
b:beginnen	^UFIX=
b:beginnt	BGIF9c
b:begint	B@=FeD
b:begleichen	k@CA9F
b:begun	XHZI?E
b:behandel	@EGMHh
b:behandlung	;I=LFp
b:behind	KBa@TJ
b:bei	ZUW?W8
b:beim	PZ9ADW
b:being	P4MV(Z
b:beitrag	LN8E<^
b:beitragsrechnung	7>?F?n
b:bekommen	HC?@WY
b:bel	=M=_GS
b:belastung	8m>F@5
b:bell	]H:H8P
b:bellinzona	SH=LD^
b:below	>Y7aXL
b:benefit	N:cF8K
b:bent	3^A:XP
b:bereit	;AKE=h
b:berth	nCEW@:
b:bescheid	WC.:aW
b:besprochen	C<aEYI
b:besteld	CC<L:p
b:bestell	FBEJBe
b:bestellen	<F:7ZY
b:bestellt	KA:H;d
b:bestätigen	?E[CNP
b:betaal	~E?<2&
b:betaald	R7R6-Z
b:betaaldatum	QL9=>T
b:betaalt	ic6@5/
b:betaaltermijn	_97EFL
b:betal	U_Z:%>
b:betalen	Z4M:AO
b:betrag	Ng::4O
b:betreff	>EAIBg
b:betriebsferien	GM=JDf
b:betriebskostenabrechnung	FI?MDj
b:between	>F9IOn
b:beurt	4;<H^L
b:beyond	7G^F4N
b:bezahlt	15QFAj
b:bezwaar	/I:8_V
b:biblioteca	CK>F?h
b:bicycle	:JGJZW
b:bien	i85@3I
b:bijdrage	_;BFEI
b:bike	A@ZEc@
b:bill	dE>H6U
b:bin	7BTHPS
b:binnen	h2N5S:
b:bins	<@2J?r
b:birch	BMHONc
b:bird	2D7KZj
b:birth	JMFNKi
b:birthday	NKNK>W
b:bis	L7RRVL
b:biscuit	EAWJ@]
b:biscuit's	9I9KAm
b:bisher	LL9KJg
b:bit	c;aMG8
b:bitte	]A@Qf+
b:bitten	YDB=a>
b:bizum	rI@961
b:bleiben	7D_>0]
b:bleibt	8HI@Dd
b:blijft	VMZR+G
b:bloccato	=RLELW
b:block	+DaGVL
b:blood	8C4B^R
b:board	F<.BdV
b:body	CJ:G^R
b:boete	AEELDe
b:boiler	D7KAOa
b:bollettino	j=8FC?
b:bollo	3:e?:^
b:bolzano	<D@MFg
b:bon	1?S6m<
b:bond	H5[H:T
b:bonifico	a%47-T
b:bonu	8DQBZU
b:book	U=A>La
b:booking	@L?LVT
b:booster	/;2CoJ
b:borgo	FIEKCc
b:born	CI?JEp
b:borrow	[G_@??
b:both	tE?EO4
b:bottl	=K=HT]
b:bought	K=:F9h
b:bowl	NKWE:X
b:box	>>]YGQ
b:boxe	2B>H]W
b:boîte	VV1@TV
b:branch	FA+DWg
b:brauchen	R=Q_V0
b:break	EBPSk8
b:breakdown	5F[JKO
b:breakfast	UJ8LNT
b:bremen	DLGNEc
b:brest	IJALDe
b:bridge	8EHI<d
b:brief	1?NMOd
b:bring	p;"9CN
b:broadband	AaLH8Z
b:broker	[<=EbA
b:brought	QB=IXS
b:buchen	_lBCD"
b:budget	>JBNFp
b:build	TAPF:Q
b:builder	NL/C<k
b:bulletin	P>9HJa
b:bureau	eGAE8M
b:bureaux	FJ>U@b
b:burgo	FM>=Di
b:burn	HLIN=g
b:bursary	GLFL@a
b:burst	BKCM>k
b:bus	J6E;Jb
b:buse	CJHJ?a
b:busines	VBQB;P
b:but	cDK1HM
b:buy	3G/B>v
b:buyer	YD7JaG
b:by	[D?JaL
b:c	MIR7BW
b:c'est	hSa^4(
b:c'è	:I=C<i
b:cabinet	L]SEV<
b:caduca	16qA5>
b:caducidad	;:d@BH
b:café	VI@G?X
b:caisse	Qc4EU=
b:caja	Jb3<4R
b:cake	QI8L;d
b:caldaia	AKX@IX
b:caldera	KKCKFa
b:calendar	dA/ASE
b:calendario	SaAG@=
b:calendrier	<GEK>k
b:call	dDNW>C
b:calle	AFRI=a
b:cambia	9TFX@Y
b:came	?@2H8w
b:camera	DK@M:k
b:camp	0>*AhI
b:can	P=GJQV
b:can't	7<d-[M
b:canada	H>^;6Q
b:cancel	.?AiY=
b:cancela	JIU[B<
b:cancelación	C?a9f0
b:cancelado	UB27@e
b:cancelar	cHCGT7
b:cancell	H;PS>[
b:cancellation	HA/ePJ
b:cannot	aK]J6@
b:canone	Hd.A1S
b:cantidad	aBFKCM
b:cantine	YE:?;Y
b:caparra	SUEG;O
b:capital	2Q9HFe
b:car	99aKHS
b:care	EBd<MK
b:carga	6j:G>C
b:cargará	WR@E?H
b:cargo	C_;SOE
b:carnaval	JJINDb
b:carnevale	EI;JQY
b:carol	BKEE>e
b:carpet	>N9KT_
b:carri	EO:6Vd
b:carry	PDJg1H
b:cars	BK5JaK
b:carta	"m[:"I
b:carte	QIU/BW
b:cas	DKU<_R
b:casa	1DD;iS
b:case	H7=eBT
b:cash	m:<@<A
b:cashier	]K>L8Y
b:caso	@ZM97[
b:cassa	aBN>^9
b:castle	CLaJ?L
b:causa	BAEF;l
b:ceas	<CuF?.
b:cease	4@yI8*
b:celle	>EaIAK
b:cemetery	FGFIBa
b:cent	@N[NFT
b:central	<JXVa=
b:centrale	AC_A5Q
b:centre	FID<Qa
b:centro	8AOBN[
b:ceremony	=K@MUW
b:cerrada	>I?J>n
b:cerrado	9D8D7r
b:cerramo	_G=MAK
b:certificado	?GWZ:M
b:certificate	,A_=IU
b:certificato	9FaH4S
b:certify	<ITLG^
b:cesserà	>AYE;P
b:cette	QDQ^.Q
b:chacun	CfDIE>
b:chair	OC8HRS
b:chang	@;<7e^
b:change	"6G/wC
b:chaque	6a4?]U
b:charg	Lc"T6V
b:charge	dS8DHI
b:chat	=DAE[a
b:check	MDO:OT
b:chequ	Pc?FDB
b:cheque	hJ.9FI
b:chez	-9IF]U
b:chf	g*<;3Q
b:chi	5;IRGc
b:chiediamo	kHBEM0
b:child	aA9RGJ
b:childcare	ENdMBA
b:children	FKNL@a
b:chimney	:LE?@j
b:chiude	=?iD;>
b:chiusa	7J6G8w
b:chiuso	<H8E9u
b:chiusura	@G8J;q
b:choir	KG]H:S
b:choose	*BQ9n:
b:christma	NX.A)_
b:church	PC;I>Z
b:chèque	jP=:0H
b:ci	BJ6JeL
b:ciclo	HLaJGD
b:cierra	L4a<.S
b:cierre	_D8LBN
b:cinco	9?dE=F
b:cita	6==CUY
b:city	OE7L8i
b:civil	BK_L>G
b:claim	9J":_h
b:clas	98Y9MV
b:class	_I6I:X
b:classe	>H?LaU
b:clean	EAEJ5h
b:clear	q;=:>B
b:clearance	9HJH?a
b:clerk	ZI?C/^
b:client	]@&^/O
b:cliente	^=>TKI
b:clinic	0EDEaR
b:clock	JL9I_N
b:clos	U;OBC[
b:close	G5Wi[6
b:cloud	<AiC5A
b:club	?9aT6Y
b:clubhouse	TJ=L_I
b:co	Q<VDVE
b:coach	R@4ANa
b:cobertura	I:oB;=
b:cobro	S]>B;C
b:coche	;BCMJi
b:code	8;IGaS
b:codice	?DPHD^
b:colette	9kFKW4
b:colin	DG:J2l
b:collect	Np"@Y9
b:collecte	>GCL5r
b:collection	[T7C1P
b:college	_F^K;=
b:colonia	9@4I:t
b:com	N<W9PM
b:come	WXQ;AL
b:coming	KTBB=[
b:comme	>[CCYV
b:commenc	1AXF=X
b:commence	9H6GWa
b:commencement	DF>K9s
b:comment	0H1:vC
b:commission	:C@HBj
b:committee	PF69WS
b:community	8IFI[U
b:como	TV<d+F
b:company	@_7E3b
b:complaint	NG;I9f
b:complet	.?aH4Z
b:complete	QIH=aD
b:completion	XC6G?V
b:compra	5?VA9b
b:compt	lC<D>;
b:compte	Va(UBC
b:compter	K8ED;n
b:compteur	EF?A^P
b:comune	4<1:Qn
b:comunica	FMM]>S
b:con	^<RKHJ
b:concedida	6@LKFi
b:concepto	:DHKJl
b:concert	@?4EBk
b:concessione	8EnC29
b:concierto	IIHKb@
b:conclud	9EvE>.
b:conclude	BElGB7
b:concluye	D=lFA6
b:condicion	>Ka?WD
b:condition	B>Y>JT
b:condizioni	ZY8FIX
b:confermiamo	JD[J^;
b:conferr	@I<M>k
b:confidential	CG:JBk
b:confirm	AD&Daa
b:confirmamo	FEVIaB
b:confirmation	;D?D<j
b:conforme	@K>AaO
b:conguaglio	GJINKd
b:congé	)AmL0K
b:consegna	BG@HNa
b:consegnato	9FXK:a
b:conseil	IIKM5m
b:consent	7K[?cE
b:consommation	HKGOMd
b:constaté	aCIKAK
b:consultation	JE6I:i
b:consumi	AHBNIl
b:consumo	C=RMIc
b:contact	DKYP]@
b:contant	;FDNFl
b:contatore	:HE>bP
b:conteggio	UE6LDd
b:content	2DMHSa
b:contest	]O>JDa
b:continue	YCYNV3
b:conto	.i,3HR
b:contract	9BbF>T
b:contractor	8M;B6j
b:contrario	DZMD8V
b:contrat	K4X@4Y
b:contrato	N7aG?K
b:contratto	0RaKCN
b:contre	;[gC96
b:contribution	]@/D6U
b:contributo	@FIMEf
b:controllo	A66<]R
b:contrôle	2=i7P@
b:copertura	R;_N)G
b:copi	HH/AfP
b:copia	@G@JaX
b:copie	;GJD[U
b:copper	^KVKa3
b:copy	2CLAX[
b:corn	>MINDh
b:corner	ZFQJ@K
b:cornwall	HOJOJa
b:corporation	[A9H=O
b:correction	,J=FlB
b:corrente	B]cE:B
b:correo	PI5fCO
b:corso	T5c7"G
b:corte	IA=H;n
b:cosa	abXAV(
b:cost	dJ,DNJ
b:costo	@XXE:N
b:cotisation	Ga4C=[
b:could	nA%=CL
b:council	1?K@,w
b:count	]=3BNQ
b:counter	a;CAU@
b:country	DMcJC?
b:county	VELJ:V
b:coupon	U@'FDp
b:coupure	WFAD:a
b:coupée	<H>L?p
b:cour	3;c<OL
b:courier	5E>I:o
b:courrier	3>Bf;a
b:cours	7HQHZS
b:course	/@AEOl
b:court	K:Y;WO
b:couverture	?BjF6;
b:cover	H>dA@L
b:coverage	:>f=S@
b:crat	<J3aYD
b:credit	K3UEAa
b:credito	H_EF=U
b:cros	;LTLEY
b:cross	AIELCh
b:crouch	JKDNIc
b:crown	.BVHbD
b:crédit	FDKKHd
b:crédito	=^8JaD
b:cs	BLDLIg
b:cubierta	;FfB:B
b:cubre	9>uA9/
b:cuenta	Oo%7HF
b:cumple	HGhDH>
b:cuota	_cFA:<
b:current	D;bCKJ
b:curso	.AaCWH
b:customer	JRaJ@G
b:cut	j>*@OJ
b:cycle	=;;HGm
b:d	8:[B1[
b:d'assurance	F>eHBD
b:d'auto	;LA=k8
b:d'effet	GH<LFl
b:d'envoi	=IDI@i
b:d'expiration	=CWIEO
b:d'hiver	=EVI:Y
b:d'ici	f)=WS<
b:d'identité	AI]Ga0
b:d'inverno	=EKKdA
b:d'un	T>>TXQ
b:d'échéance	WaOIE=
b:da	MKLEaC
b:daarom	XEaG?J
b:dafür	SF3VRM
b:dag	?TYTIH
b:dagen	aAaD?;
b:dagteken	AF@LCr
b:dai	5c4Ba?
b:dal	<[DRC[
b:dall	CJ@G;j
b:dalla	9g-C4V
b:dalle	@ETODT
b:damage	UD@J_L
b:dan	/6W^RI
b:danach	?_QW:F
b:dance	BGBICf
b:dankend	F@ILL^
b:dann	EN<aa9
b:dans	Y4T[;J
b:darauf	DKDcAJ
b:darin	8K>DAj
b:das	JP^R8N
b:dass	CE4@aS
b:dat	E^Sa8H
b:data	EcA@9X
b:dated	IE?G?o
b:datum	F?=JZY
b:daté	=JOOMd
b:dauert	CJfD=I
b:daughter	NF:KAc
b:day	O@DCXV
b:days	cDQ<?F
b:dazu	DF@HfD
b:dd	Z?<J<a
b:dead	0GcL9I
b:deadline	T3(Jj<
b:deal	9:U@5^
b:dear	QLT=DP
b:debe	d9QX+@
b:deberá	gECU=8
b:debit	X{+>:,
b:debito	_=;LBL
b:debt	cH:IDH
b:dec	@JGNAh
b:december	;?CLGl
b:decide	@L7?7l
b:decir	?IQW7U
b:decision	/H<?Nk
b:declan	UHE?JZ
b:declaration	;DRDcK
b:decorrenza	7=bA2K
b:deduct	Od=KDF
b:deductible	BLDNMd
b:deduction	d72B1H
b:deed	3F@@Ek
b:deel	Zc:H;2
b:degree	>I7F^]
b:dei	Ja*:XK
b:dein	=HQA9b
b:deine	=CC7?k
b:deinen	;Q<CDd
b:del	A?QHTa
b:delinquent	j<1FAB
b:deliver	8A1CTa
b:deliveri	?K;K?k
b:delivery	C8M@SW
b:della	BRQV;Y
b:delle	C89AfM
b:dello	[KaG<J
b:dem	JZN5BW
b:demand	]E;G;Q
b:demande	BD6@Ta
b:demandé	CIIIFa
b:den	KP[<WF
b:denise	ZLE@[H
b:dental	9GZC/^
b:depart	;J;LaF
b:department	6a3EQP
b:departure	;C:KO_
b:deposit	a?7B>W
b:depot	MM=KO_
b:depui	H@,S/u
b:depósito	28eF<S
b:derecho	BD[I?N
b:dernier	@4NY@Z
b:dernière	NQXD3L
b:derrama	ka5G?*
b:derzeit	KEgEGD
b:des	Q3=I]V
b:description	N>HHF[
b:descuento	XPBC;X
b:desde	AGAR7m
b:desea	FN?W>U
b:deshalb	ZKaA9>
b:desidera	;JaKNM
b:desk	aBPYL>
b:detail	B>[D^J
b:detalle	4[A@aF
b:deux	P6fRCA
b:deuxième	Q^=KAH
b:deve	^QT]<?
b:development	>LaKBR
b:devez	^G?a<8
b:devi	=C/H^b
b:devic	=BP[AO
b:devolución	OA:E]J
b:devolver	8E;@q6
b:devolveremo	2CHG<p
b:devuelto	00BLF~
b:deze	[<DQVK
b:dica	3EJ]O@
b:dicembre	L]=D<K
b:dicht	AI3E2u
b:diciembre	JK8B9a
b:did	)I3I?|
b:died	FKFLEb
b:dienst	FJFMCh
b:dienstag	7>7@i=
b:dient	jLIEC9
b:dies	?9lWL;
b:diese	XAPLY?
b:diesen	>Z;9YX
b:diesmal	;YD[HG
b:difference	X]@I6D
b:dimanche	@HBLZR
b:dinero	^AB=4R
b:dinner	BB;FVX
b:dinsdag	HD8Ak@
b:dir	4I@K>n
b:direct	"d)?Lc
b:director	aLGIa=
b:dis	9Jac58
b:disappear	6;aI[=
b:disc	FJbMH?
b:discharg	YG4F9c
b:discharge	WE1HFV
b:disclosure	BK@JHg
b:disconnect	.?cKHM
b:discount	]=I>6Q
b:disdetta	5@Es3@
b:dishwasher	?K?L@i
b:disponibile	MHKFKe
b:disregard	0LIKEq
b:district	=I9C.q
b:dit	gVVPA3
b:dite	3J2[Oa
b:dividend	+JFLCp
b:divieto	LMIN>e
b:do	bSSSN5
b:dob	:D3I;~
b:doc	>MINMf
b:document	5C?F^V
b:documento	1DQ>Ja
b:doe	AB2hQ@
b:doen	VQ5?[H
b:does	bGHMBH
b:doet	0EEbHQ
b:doit	TABZ@R
b:doivent	]CED^<
b:dollar	_A>C*W
b:dolor	IMaNLD
b:dom	FGBKDb
b:domain	2Bi7;K
b:domiciliation	R];JAG
b:domicilio	8@<=iJ
b:domiciliër	.k5A9F
b:don	XE=JCZ
b:don't	1=KaN_
b:donation	2C?I9q
b:donderdag	W<8CaC
b:done	6;M?Ng
b:door	NP:PFZ
b:dopo	^:0BaH
b:dort	?KCGaR
b:dos	kS.;JD
b:dose	'60CfY
b:dossier	/H=J;x
b:double	.E2AbY
b:down	U9X=NH
b:dr	=<9CSa
b:draft	]]5CSB
b:draw	P9FGI^
b:drawn	g<9MBE
b:drei	N?aKYD
b:drie	]?WUDC
b:driv	0HQCaQ
b:drive	7DXBIV
b:driver	@JBIY[
b:driver's	IM@BS[
b:droit	8=bS7H
b:drop	c.I3[?
b:dropp	D@VKAX
b:dt	[:6E4S
b:du	@ODICl
b:due	X>IBaC
b:dues	RY7E-R
b:dura	@Km=<A
b:duración	BCaEFI
b:durante	KJGMEb
b:durata	8Az9.0
b:durée	B@]D;M
b:dus	]aTN[/
b:duty	ZF=B>S
b:duurt	KKRG@V
b:dès	F<SC0d
b:débit	?h4BQI
b:débito	8v7C@1
b:débité	Dn@GG0
b:début	>L>F<h
b:décembre	8@9HjA
b:décompte	IJGMKc
b:défaut	[EFX@M
b:délai	Z0TWLC
b:délivrée	DE>K@i
b:départ	@F.I^V
b:dépense	IJGNLa
b:déposer	XD37a?
b:déposé	7[6DQT
b:dépôt	?W5I?^
b:día	aDF_Q<
b:días	I;aP4I
b:dû	QV;ERI
b:dürfen	^A=@^.
b:e	]AY9MD
b:each	Vd*BUC
b:earlier	8K_@OT
b:earliest	EE4CW]
b:early	2C9CDx
b:earn	/CaE9T
b:east	YNHN=T
b:easter	)IVAX^
b:eat	CK=J:g
b:ecco	HEBNHh
b:edition	=DGMEl
b:ee	9ICC8m
b:een	7@OWYP
b:eerst	9d@D:U
b:eerste	O]H=PH
b:efecto	Z2V;.P
b:effect	;@a@2Q
b:effective	L=GB9b
b:effectuer	JJh<A1
b:eft	XE>J6V
b:egger	EI>MJf
b:eigenanteil	f=AE=C
b:eight	BHJF:l
b:ein	;UHc;P
b:eindafreken	CE>MFh
b:einddatum	89v@6/
b:einde	;AwP;*
b:eindigt	I1[=7O
b:eine	b=JF,R
b:einen	aIPQ6I
b:einer	a?XTB.
b:eingang	U=7SPO
b:einkommensteuer	m:>F?7
b:einlösbar	8B[=OL
b:einschließlich	YAE_N7
b:eintritt	BG?MFl
b:einverstanden	VKJ^E?
b:einzahlung	a8@FCL
b:election	6HPJ7_
b:electric	YIJL;Z
b:electrical	EJPL>]
b:electricity	/?aBLO
b:elle	YRN@+U
b:elterncafé	DLHLbB
b:em	/>XD@a
b:email	5DPaSI
b:embassy	VKBI;[
b:emessa	EEFK>k
b:emesso	@CCLAe
b:emisión	3@VG<Z
b:emissione	9<AI7k
b:emitida	?DDLEi
b:emitido	:B;K=q
b:empieza	AD:I^O
b:employee	FNKNMa
b:employer	'H8@?}
b:employment	AHUH@W
b:empti	aE;E[D
b:empty	KEO<EZ
b:encaissé	7HLONj
b:encargo	B=[JCM
b:enclos	<I.CiP
b:end	Q?SW3S
b:ende	N6Q>3V
b:ended	4A7>8x
b:endet	A3[ZLC
b:ending	HMiH;E
b:ends	24uA2C
b:energy	b<B?7O
b:enero	GhBE<F
b:engineer	+>8EgP
b:enjoy	1DaD3b
b:enrol	JM9AYV
b:enter	8HNFTZ
b:entgelt	@FBHIf
b:entitl	.C_JBT
b:entrada	6?0]e=
b:entre	N-/CNf
b:entrega	[2+VaF
b:entregado	DGDN>k
b:entretien	8@H@eF
b:entri	bIFCa,
b:entrichten	pF?GB0
b:entro	d2A_a1
b:entry	V@^BJC
b:entré	KLIOIc
b:entrée	CD<LEe
b:envelop	RJ:K9_
b:envelope	pE=E<;
b:envelopje	aLAI:O
b:envoyé	>GBI;m
b:er	YL@ELQ
b:era	.87D9|
b:erfolgt	6O=GDj
b:erhalten	%9SDAr
b:erlischt	:Ala=,
b:erst	=[IMLU
b:erste	I_*A2b
b:erstellt	?H?MAk
b:ersten	aaDE<9
b:erstlaufzeit	GLU:FS
b:erstmal	:fd3D6
b:erwarten	s@AGY)
b:esce	CE=J;n
b:escrito	DF5aRP
b:ese	ZDAW>Q
b:eseguito	6;1CQ]
b:espace	;>Oa:J
b:espèc	aEEF?I
b:essensgeld	>_IIII
b:est	W@O=IT
b:esta	VQQ:SG
b:estar	^B3AXI
b:estará	=;CIAo
b:estate	LJAJ;Z
b:este	BA:Z]Q
b:estimat	5@CFPa
b:estimate	/G.G<{
b:estratto	@AMC?g
b:está	HJd/LO
b:et	DaN-k=
b:eu	EJMLDa
b:eur	oS#?+C
b:euro	kc-@-D
b:even	WRSX=I
b:every	R8;;N]
b:everybody	KJXF<Y
b:everyone	RJ8F8e
b:everyth	SJ:D8e
b:evitar	[L>aC9
b:ex	1H7E=r
b:exam	J?/B_M
b:examen	8C;CXV
b:examination	OB.GcQ
b:example	-;ea0C
b:exces	gB:HBD
b:exchang	?G5JAo
b:exchange	4@7I:t
b:execut	FL@KGd
b:exemption	<DhLG>
b:exercis	6K4IAs
b:exhibit	@L>LFf
b:exhibition	<L1J>s
b:exigible	nK6D=6
b:exp	)1t:/9
b:expect	S9;6/e
b:expedición	GK=KFi
b:expir	88b@6R
b:expiration	+4_@5O
b:expire	;2e?Y>
b:expiry	"<pB;C
b:exposition	HN;KEe
b:extend	YEW5@J
b:extra	H3NDXY
b:extracto	AJBLBh
b:extrait	AGCM@n
b:eye	BI2MVd
b:eén	YBSW9H
b:f	Q9QB[I
b:fa	^U=D4L
b:facciamo	FH>J@g
b:factura	FN2:eP
b:facturación	BL<G]S
b:facturado	EHGNKh
b:facturation	LKCMLa
b:facture	EK@EKf
b:facturée	MMEOKc
b:factuurdatum	P<AF>a
b:fahren	GO;MQf
b:fahrzeug	=DMK=b
b:fail	1ETHDo
b:fair	HE3KV_
b:faire	Va2bC2
b:fait	.:N;Lf
b:fakturadatum	;G@JBm
b:fall	d6OV9>
b:famiglia	6D:Fa^
b:famille	^DR@=S
b:family	G@UH;_
b:far	8IiG?G
b:farm	?GFENd
b:faro	HI=K@g
b:fase	DJ@MEl
b:fast	;>:KZ]
b:fatto	aMZR=A
b:fattura	D_KF@N
b:fatture	MK=HcB
b:fatura	,AEICt
b:faut	gLAHD:
b:favor	fJ<>Q4
b:favore	;=A<]_
b:februar	QhAF@5
b:februari	Xa?KG<
b:february	dE]H<;
b:fed	>LGNJg
b:fee	hR3?;J
b:fees	z8>?)8
b:fell	;EGJ>i
b:fence	7B:E8n
b:fenna	DDaD?C
b:ferien	:IXH<U
b:ferme	ZF;IAY
b:fermeture	DH<WDb
b:fermé	EGKJ>d
b:fermée	AF=K=q
b:ferry	VJ8B9f
b:fertig	AH?NEh
b:fest	_>^F7=
b:fetch	ECXEg>
b:feuille	Z@:IWJ
b:fibra	6=dICL
b:fibre	R?9JAd
b:field	5DPFTU
b:fiesta	GMANEh
b:fifty	BMgOMC
b:file	2aE:_R
b:filed	7IIH^Q
b:filiale	>J=GdD
b:filing	FF2Hi;
b:fill	J?9IaL
b:fin	P/XSGF
b:final	hAO=BC
b:finale	?E9HQZ
b:finaliza	CHlGH5
b:finance	PEAMCa
b:financial	=LTLKY
b:find	@Ga:Ea
b:fine	k;I:E@
b:finisce	;Qu@3-
b:finish	;7p<"L
b:finit	@>t?<-
b:fino	Q9QUJK
b:fire	:IhJ5D
b:firm	SFJI9U
b:firma	c:KSBA
b:firmado	ND@:eC
b:firmato	7DIA]Q
b:first	YW6>>V
b:fiscal	AI?MIk
b:fish	UJe@KA
b:fissata	?BFCeG
b:fit	WKaG;B
b:fitnes	FNCMHa
b:fitt	L?1E2o
b:fitter	PJ<K@b
b:five	]G@A[A
b:fix	]FiB62
b:fixed	7Po=H>
b:flat	<@P;]U
b:flight	;G3J1~
b:floor	:H3K<q
b:flower	@L>LdU
b:flu	;L9JaU
b:flue	AKHOJg
b:fly	3AU?ZS
b:flying	ZE;J<T
b:fois	IaLCTF
b:follow	Oa%>IT
b:fond	Y;@E>Y
b:food	4CHINl
b:force	2BdB2L
b:forderung	?IKNMd
b:forfait	4BSKEf
b:forfaitaire	bNIMOA
b:forget	3G[K6e
b:form	?IGN]K
b:forma	;aCG>X
b:formule	B>PX5Y
b:fortnight	Y^9KGE
b:forward	JC<CcI
b:foto	AB6FSf
b:found	]A3[:K
b:four	U>W>;T
b:fr	Sa'>aB
b:fra	?F?J;k
b:fraccionado	c^MNN2
b:fram	9E^H<J
b:frame	AJtF>/
b:frau	9>?CTb
b:free	5>Y4Ca
b:freiburg	EIAMEd
b:freitag	WC<]V@
b:fri	W9*H^D
b:friday	V8XNNF
b:friend	7EfE6N
b:frist	W;CICU
b:frost	[@8J;V
b:frühesten	<cN?;T
b:fue	88:E@s
b:fuel	KIOL?X
b:full	c;KQ@L
b:fund	W9W81S
b:funeral	BE?G5j
b:further	R<PBLR
b:fv	<FaKGJ
b:fällig	Z[a=@3
b:fälligkeit	ZMO;(J
b:fälligkeiten	z1@C3.
b:fälligkeitstag	S>?HAV
b:février	a]OIQ6
b:fête	YKMM@a
b:fünf	GKbIED
b:für	QE?ROU
b:g	8B[F=X
b:gaat	9kE9(N
b:garag	<KMJg<
b:garage	X8SO@J
b:garanti	2Qa3QO
b:garantie	3Kn<3?
b:garantito	?KXG8R
b:garantía	9CgE3E
b:garanzia	5<h?9G
b:garden	7=@=.p
b:gas	6AICbQ
b:gasto	U?8@[O
b:gate	E>]C%Z
b:gave	BE^C2T
b:gb	F<jI8=
b:geb	@CCJCr
b:geben	BG]ZE3
b:geboren	EGCHEg
b:geburtstag	KI@K@h
b:gebühr	SQ3D?V
b:gebühren	V7IGJP
b:gedaan	BBXK8X
b:geef	=85:o:
b:geen	Y6YEWC
b:geht	QJhO%@
b:gekauft	AE9J?l
b:geld	eQ5%;S
b:geldig	<CT>6Y
b:geldt	2CM;TU
b:geleverd	ZEAL@R
b:geliefert	<F;KBq
b:gelieve	aCHBW2
b:gelten	GGXH@a
b:gemeente	L@;G0k
b:general	9IJKg?
b:generat	AJDF>i
b:gennaio	]S<G?I
b:gentile	EGOKBa
b:geplaatst	DE=D@l
b:geschlossen	<GgB2@
b:geschrieben	?JBMHf
b:gesendet	GG?G=j
b:gesloten	EFFH5o
b:gesperrt	CLBKAh
b:gestione	MI9a@W
b:get	U8I2MV
b:gets	rGP;I4
b:gett	<A=M]Q
b:gewesen	7<@LFl
b:gewohnt	;lKLJ6
b:gezahlt	8GVGF_
b:gibt	SG3@UY
b:gift	B[.?-f
b:gilt	M;jE'F
b:ging	;>@K@m
b:giorni	U5O63V
b:giovedì	P?9P_C
b:giro	I?HNJ]
b:gita	4E4A]]
b:giulia	AJ>HYY
b:give	a?KaP9
b:given	]@?S"Y
b:giving	8GWY5V
b:già	N55C,k
b:gmbh	?H>LHk
b:go	P^O<5S
b:goed	ECR;9c
b:goes	Ge><"a
b:going	R:MG:X
b:gold	@AGF>d
b:gone	(@e>0Q
b:good	G:cF@I
b:goodbye	3GbL@M
b:got	L9];YH
b:graag	k>J4V'
b:grace	sD/a7.
b:grand	DKIO?f
b:grande	AF?MXT
b:grant	:6b>)X
b:grateful	mMIK?2
b:grati	(99,Nx
b:gratuit	BI8aY;
b:gratuita	3A36Xg
b:gratuite	5IN4PX
b:grave	fN[OO8
b:green	3HSE_I
b:gribouille	@EHK^X
b:gros	/E5J@u
b:ground	a]6H8H
b:group	7JJH>d
b:grundsteuer	e<=HCG
b:gst	5T8Y;f
b:guarante	4EiE8<
b:guarantee	;EcHAF
b:guest	5ISD7a
b:guthaben	5CYFC_
b:gutschrift	7@>JCp
b:gym	5ZhJE?
b:général	IFALDh
b:générale	NB<CUQ
b:gültig	@EVA8Y
b:h	[>a2?K
b:ha	R5KL6c
b:habe	WF;E@U
b:haben	J3IFCb
b:habitation	AJhDB@
b:hacerlo	JFaY<E
b:had	+T.MGx
b:haftpflichtversicherung	/LLNMq
b:hai	eI9IDM
b:half	rL0EQ>
b:halte	@LHH7i
b:hamburg	GJ?L=l
b:hammer	=H>NFm
b:hamper	7^@NDb
b:hand	P;BQUS
b:hanno	.K[A1_
b:happen	i[6C@:
b:harbour	P5VT0W
b:hard	:L9d>V
b:harold	DJCKCe
b:hasn't	jG4V0D
b:hasta	V.XYN?
b:hat	&CV45s
b:have	P@MQ[G
b:haven't	EAc[I<
b:having	TJ=CaE
b:he	Y?#6dE
b:he'll	LH]J2T
b:he's	eA>IQC
b:head	TEBD7_
b:health	+XC<iN
b:hear	H>:SZS
b:heard	SIUD<P
b:heat	UB[B2F
b:hebben	@PX2OZ
b:hebt	??5AWa
b:hecho	8ECJBl
b:hedge	8I9?Yc
b:heeft	.5W<6b
b:heer	BDSI@V
b:held	[<%DA_
b:hello	-CaD>Q
b:help	f>FE;D
b:hem	29O:V_
b:hemo	BHDK>i
b:her	Q:27El
b:here	YA[>II
b:hereby	GIaD:J
b:herinner	B?DK>k
b:herr	OG=EbE
b:heuer	[A^D<B
b:hey	>LOI^H
b:hi	V4SBQM
b:hier	YG7^6Q
b:hierbij	dC@IDQ
b:hiermit	[IR>PL
b:hierover	BBCKBf
b:high	MMGL?a
b:hij	;P<DFd
b:hill	7I=LCn
b:him	DA==V]
b:hire	U8e@3A
b:his	FXI6SQ
b:history	3>>J[]
b:hoeft	6X@;Oa
b:hoekstra	;HJNKj
b:hof	CIY?>W
b:hogar	8EILLd
b:hoja	??9DbO
b:hold	OIh7S<
b:holiday	T@KC0W
b:home	<?=CYe
b:honour	LFaD:F
b:hope	QJ:I6_
b:hospice	IF?IaH
b:hospital	^@aD/A
b:hospitalisation	MMCOMc
b:host	=?_H8M
b:hot	?GUE?V
b:hotel	^8-ETM
b:hour	1F7DNv
b:house	QAa@4I
b:how	;aSLYF
b:hp	JK=LMc
b:hrs	8D^IaE
b:huidige	CFf?:F
b:hurry	TEEF>]
b:huur	LMLB8a
b:hygienist	KH=LUP
b:höhe	WX?IEM
b:i	HEN@@d
b:i'd	xJ7GL'
b:i'll	QB2B/a
b:i'm	+E.C4~
b:i've	UG@I7^
b:ice	=KLIFc
b:ich	h46J;Q
b:id	4;XBcI
b:ideal	ACKLEg
b:iets	@a9KET
b:if	X>CGeF
b:ignore	"F:G5~
b:igual	a7aY=1
b:ihn	]]VFA0
b:ihnen	<.?<^e
b:ihr	:=j:DQ
b:ihrem	OaHFM?
b:ihrer	%aC@VS
b:ii	_U0F5J
b:iii	jODKB4
b:ik	A7,9dQ
b:im	CCW?WU
b:importe	^;8>1V
b:importo	Ci8B>H
b:incasso	EU<E>V
b:inception	VK7HEa
b:includ	L6RZLM
b:income	@EKFfQ
b:increase	4E@LLq
b:info	<B^G[@
b:inform	>NIET^
b:information	=[XC5I
b:infraction	<JBMAo
b:ingang	>FBG?m
b:ingangsdatum	EBCJCk
b:ingresar	mEFD?8
b:ingresaremo	+>MFFw
b:ingreso	V:=D=W
b:inicia	B=[JBN
b:inicio	Q?9CS[
b:initial	YMjNN2
b:inizio	DF>G:o
b:inleveren	6Cc3e,
b:innerhalb	]<;WBK
b:inscription	5?QBg=
b:inspección	=IWI?[
b:inspect	0CYC1a
b:inspection	+6_<ET
b:install	785G@s
b:installment	J2ILHa
b:instalment	dU5G@F
b:instead	CD/Tad
b:instruction	6H7k:D
b:insur	CDP=;[
b:insurance	">k:CR
b:insurer	6aF<8_
b:interac	77INMm
b:interest	Z4FD3X
b:internet	KDS<XL
b:interview	=G.DU_
b:into	G6;SGh
b:introductory	2EhJBC
b:inv	8GEJGq
b:invece	SCR_6P
b:inventario	7F5G^Z
b:invierno	AN9I;k
b:invit	EM>MHa
b:invitation	;I8ASm
b:invitiamo	iLHGF9
b:invoic	QL<EWN
b:invoice	WA8IC]
b:io	KD9>1i
b:ip	BGINOa
b:iscritto	?FcO3H
b:iscrizioni	>I9BVW
b:isn't	]AaN7B
b:iss	?JTLAT
b:issu	'FGB4~
b:issue	C@FF5k
b:ist	O7b4_B
b:it	c@]EK?
b:it'll	6cRDNL
b:it's	UNfDR5
b:item	8;JEhI
b:its	>J[>4Y
b:itself	W^8D3R
b:iva	)ja@<7
b:j	>GaKCQ
b:j'ai	=?LIQ]
b:ja	NZX<4S
b:jaar	4DfLGG
b:jaarlijkse	<6XB=a
b:jaarnota	FI=KCg
b:jab	<GBEYa
b:jahr	^EFT;J
b:jahre	:DkA:@
b:jahresbeitrag	Nb=SB;
b:jahreshauptversammlung	?B6BaO
b:jan	SCIJ?U
b:januar	JaZC>I
b:januari	R^?BAE
b:january	IT?HNX
b:janvier	Na9G?L
b:je	GTW=?X
b:jetzt	GYN86X
b:jeudi	W?8F[J
b:jo	@EOK=^
b:job	<GVKBa
b:john	9MAMJl
b:join	HBA?,o
b:joint	TBQ>ZG
b:jour	B8SNYI
b:journey	;I]HGT
b:judg	BLDNDf
b:judge	VK=H@R
b:judgment	<KKOJh
b:juev	AEAJdI
b:jullie	>AV8XS
b:jun	kC9G@;
b:junior	_D9I:L
b:junta	<70BcZ
b:jury	?GVIYN
b:jusqu'au	E:SXHN
b:k	U9YE1P
b:kaart	BBdYO2
b:kan	D;>da8
b:kann	8IO2aV
b:kantoor	[CMI0X
b:karte	4FR:9d
b:kassa	[GPDS;
b:kassel	IICKGa
b:kater	E@@JBc
b:kaufdatum	AI:MCo
b:kaution	PS<DBV
b:keep	aXY2N;
b:keer	^Z7A4P
b:kennzeichen	HM?NFe
b:kept	NG;GUV
b:kerbrat	FEHMAh
b:kerstbomen	GK<I8l
b:kes	aDBODB
b:kestrel	AK:JRd
b:key	S=Z;a9
b:keys	D@j9O<
b:kg	T@9H>Z
b:kick	[=?J?W
b:kids	G@BK;f
b:kind	XHTW<F
b:kinderopvang	JV?JFU
b:kindly	^CN:X@
b:kit	RE8DS[
b:kitchen	U@W<a?
b:kl	[G;J<R
b:klaar	9a3=M]
b:klasse	/D8J^a
b:klein	9?aJVJ
b:km	7G5I=z
b:knock	cBCK?I
b:know	8EVXb/
b:kom	ZB>?RI
b:kommt	FA%<dO
b:komt	S5E:^K
b:konto	aU4P7C
b:kontoauszug	AFELGj
b:kontostand	?CBK<p
b:kontrolle	=F:G]M
b:kopie	@LFIEc
b:kort	JR@A]M
b:kr	aG8I=E
b:kraftfahrtversicherung	CJILGf
b:krijgt	A;9=1t
b:ksh	fA8J1G
b:kun	KG<Gi3
b:kundennummer	AIGMIi
b:kunnen	?J=DOc
b:kw	:@LLMj
b:kwartaal	>DQb6R
b:kwh	.6nEEH
b:kx	?JGNJc
b:kündbar	7:Bp3*
b:kündigen	EBbW0>
b:kündigung	9DEl*F
b:kündigungstermin	@FQ_?;
b:kč	cEAJ?A
b:l	G7BDNc
b:l'abbonamento	4ZXL;K
b:l'addebito	?X@H@V
b:l'agence	CC9U_G
b:l'anno	<SL7YQ
b:l'année	X?UI4M
b:l'assemblea	GIFJg;
b:l'assemblée	>FBIRX
b:l'eau	GKAE9i
b:l'importo	UTDA=T
b:l'ordre	7L^8a<
b:l'ultima	4ZaC;B
b:l'échéance	QWe=D7
b:l'étude	jA>G7@
b:laat	1:OXYB
b:laatst	6E@]6]
b:laatste	M>U^=I
b:label	MD1@cG
b:labour	:FaD7M
b:lads	PMZM?M
b:lady	XL;KCT
b:lamb	aG9K;S
b:lamp	=J;LZZ
b:land	K@,AdG
b:landlord	Y@7=1b
b:lane	PEIG3a
b:lang	I@;@Cj
b:laps	3>c=7M
b:lapse	2F^G?M
b:laptop	fHQLH9
b:larkmobile	EA?I@r
b:las	37ERT]
b:lastschrift	8WBHCX
b:late	[E@>"[
b:later	b7MPW9
b:latest	iBEOF=
b:laufend	:DaHDI
b:laufende	>Ee61H
b:laufzeit	;@ZI6T
b:launch	=C6Ic[
b:lausanne	IJELGc
b:laut	;DZE<a
b:lavori	6E6C1y
b:lavoro	;F<E7n
b:law	YGHI@T
b:lbs	HLELCa
b:leaflet	JM:LHg
b:league	AJDKAd
b:leak	;HUGF^
b:lease	<HaJFI
b:least	CFW>KV
b:leav	LN6/Lc
b:leave	AXGW]?
b:lector	CK=LFi
b:lectura	67<CFk
b:lecture	BKCHcD
b:ledger	aI?LEK
b:leed	BJ;LaP
b:left	GKd?CG
b:lei	68FB]X
b:leistung	>CJKDj
b:leistungsdatum	?ECJ@h
b:lena	G@ZH:_
b:lens	HGZI>W
b:lent	@M=MBk
b:les	Na(7Da
b:less	OI<HWU
b:lessen	:KHNBi
b:lesson	=4GVeN
b:let	LAYKi)
b:let's	mHBC56
b:lets	:KnLB6
b:letter	A@GURY
b:lettre	5CKqM.
b:lettura	5B6@dM
b:letzte	P_*3SQ
b:letzter	JBNa%L
b:level	AHaN>Q
b:lever	;G8GOa
b:levy	iA5HAB
b:ley	BD4C:t
b:li	Q?>;SV
b:library	5DOFS_
b:licence	?CiH2H
b:licens	;GQ?KX
b:license	MNaNMB
b:lidmaatschap	HGMY@T
b:lieber	GLDa@W
b:lieferung	O>RFIU
b:liefst	YJ?<h0
b:liegt	LFPW-W
b:lieu	<R5DRY
b:life	RIaEZ2
b:lift	TUAD/Y
b:ligne	W70:SX
b:ligt	6?4>Rj
b:like	rAHA],
b:limit	R?CE6Z
b:limite	U8YZ>D
b:line	'<a:2Y
b:linea	9B[H:P
b:liquidación	JO@NLe
b:list	">AP[a
b:listino	=B@JDg
b:litr	LGAJ5b
b:little	5DWGQZ
b:live	MEWE4U
b:livraison	FLDL8k
b:livré	GIAK=j
b:llega	>C[E8[
b:llegada	HIFNaC
b:load	HP?C1e
b:loan	h>BBOC
b:local	>=>JX[
b:locataire	TI1H:j
b:location	a8kWE.
b:locazione	BGbKCC
b:lock	"3d:dB
b:locker	.Fj9PL
b:loculo	GI^J<M
b:lodg	?3EBcZ
b:lodge	SE3DaM
b:log	DNA>aV
b:loi	FFBKDh
b:longer	JEf=K@
b:look	;8:9^c
b:loopt	GGf0.J
b:looptijd	7@m@5>
b:lopende	=CaE?F
b:lorry	UFPM9R
b:los	WK5HaM
b:loss	:JJMDi
b:lost	MBa?3J
b:lot	i@4HF@
b:low	:KGLYW
b:lower	9GYI=S
b:loyer	Va(?;Q
b:lsv	8iCKH8
b:ltd	LM9OFj
b:lump	V6<KG]
b:luna	FGbJGA
b:lunch	ALGMCd
b:lundi	>F9[1j
b:lune	DBICcE
b:lunedì	EE;AYO
b:lyon	FJENHf
b:längsten	[CV=7S
b:läuft	5Jr00>
b:lì	HICNIf
b:límite	a;RX<B
b:línea	[<LP8Q
b:m	H8^PME
b:ma	P=)TXN
b:maak	v;:>M)
b:maakt	cH=G:M
b:maand	9aUKCN
b:maandag	AE9ZQU
b:maanden	0EoC5?
b:maar	OHY@SM
b:machine	@FEGEe
b:madame	8G2ZbU
b:made	=?;ASm
b:maestra	RI9Bg4
b:mag	XA[U6H
b:mahnung	?B@J?i
b:mail	J8QSGU
b:main	=@Qb1L
b:maintenance	WB<JET
b:mairie	]E:D6b
b:maison	:GDI;m
b:make	i9C3OE
b:maken	5??<Om
b:mal	9X;[AQ
b:malgré	@GFMDi
b:man	MBP=XM
b:management	PB5CKX
b:manager	?;A=Ee
b:mandat	2iN9JA
b:mandate	.UBJQ]
b:mano	=MeGY;
b:manufacturer's	GM>MLe
b:manutenzione	EI?I+u
b:mar	U>7G:Z
b:march	8JRLaO
b:marché	DL<J?j
b:mardi	S8.@g@
b:margaret	Y>eF:E
b:mark	?FJY<Y
b:market	XGWJ=I
b:mart	D<1?[T
b:martedì	W>T@Z@
b:marzo	a:WIE?
b:match	8D8HTa
b:maternity	<GPMKd
b:math	9CHJaI
b:matrícula	hDF=AJ
b:matur	N=f@3C
b:maturity	A:s=34
b:me	l;AW@@
b:mean	eL_BV%
b:medical	5DC@kT
b:medien	:==K^Y
b:mee	WGN:PO
b:meer	9H-aRN
b:meet	M?3EO^
b:mehr	@IWVAY
b:melden	;I73kJ
b:member	_S@;NN
b:membership	4;eO4N
b:mend	=JSI;_
b:meno	,R2b8f
b:mensa	Ob<H<F
b:mensual	7XSECU
b:mensualité	HW>D?S
b:menu	3;:GLq
b:merci	nD.KZ&
b:mercoledì	J?6QYP
b:mercredi	:CKHdL
b:mes	SWGbV1
b:mese	/H^?OP
b:mesi	4PjL)D
b:messe	AMCJ@j
b:meter	3AGEVa
b:meterstand	5A:CbH
b:mettre	aL:h66
b:mi	W.%^GS
b:mich	XJCE7S
b:mid	IO8NHl
b:midnight	TAaC6K
b:mietbeginn	T?4BAf
b:miete	_a9=1:
b:mietvertrag	BJlF@3
b:mietzeit	;KWI?Q
b:mijn	?I9Z4g
b:mile	<CMMG[
b:mill	RDLG@X
b:mindestlaufzeit	9<a<;N
b:mine	?MGLf@
b:mini	CDDMKe
b:minimum	L@i@?D
b:minorée	fNLLN<
b:minut	4E7IUb
b:minute	<LBHSZ
b:mir	s>.Q88
b:mis	@JRGZN
b:mise	:D>H?r
b:miss	p<2<JC
b:mit	>aVFXA
b:mitad	a^CIA9
b:mitgliedschaft	:IRL?X
b:mittwoch	Y@5R^A
b:miércol	=D:Ti;
b:mme	>jS:.C
b:mo	3:9[N]
b:mobile	H=QF9_
b:mobilfunkvertrag	JNfPH;
b:mode	7_BIF[
b:modulo	8J;N_H
b:moet	_2(TZ<
b:moeten	M8NSHU
b:moi	_G;Y9N
b:moin	<G_:9X
b:mois	*ffLE;
b:mon	S93KhF
b:monat	[RJ;FN
b:monate	9=_c8=
b:monaten	HLiDL9
b:monday	ZG/EMX
b:money	~701">
b:monitor	<HaJCG
b:montag	HI@IQS
b:montanari	=GIMGi
b:montant	Ue99I>
b:monteur	=D>Dh?
b:month's	Y:L;5_
b:monthly	dL>;4J
b:moor	JICG?c
b:more	8SPOEa
b:morning	YLBO@O
b:mortgage	S:T?2S
b:mot	/>lXB@
b:motor	-BZA9Z
b:move	8;L>YW
b:moved	)::@Zm
b:movimiento	;CJLKi
b:mr	_=0=RS
b:mrs	L;<?:k
b:ms	N@OGQU
b:mulhearne	@D<LEn
b:mum	AKCEKa
b:museum	8GGDTa
b:music	MOR^:E
b:muss	W@0f?M
b:mutuelle	Y;VJHL
b:muy	N;R[9I
b:my	a<:XET
b:más	YN3^M:
b:même	aWECR6
b:möchten	FEXaE2
b:möglich	4C0aRZ
b:müssen	<[O@MY
b:n	J^SC5N
b:n'est	b?_C6<
b:na	L:[[.H
b:naar	T8>X4]
b:nac	DJANEg
b:nach	W/H7RR
b:nacht	LJGMCf
b:nachzahlung	c:GLKI
b:nacimiento	KLIMKa
b:nada	.gYN5>
b:name	:<L<nF
b:named	iMJL<;
b:namely	eMLNG=
b:namur	DH<MEk
b:nant	KNFO>i
b:nata	FGAI@i
b:national	AL?NGf
b:nato	GHFLBf
b:nature	CJFLGe
b:nd	RY8FEM
b:ne	GERL@]
b:near	BM59a_
b:nearly	<I^MKN
b:need	TGKVU?
b:neemt	=IJBN[
b:neft	BMLNJa
b:neighbour	<K<F<m
b:nel	TCXG=N
b:nella	AHEG=k
b:net	e73@8F
b:nets	UH4J9X
b:netto	R2<@:a
b:neu	DUVE?P
b:neue	WTO7CR
b:neuen	B__N>7
b:neuer	LYEJ;]
b:new	5ZI>Ec
b:ni	AJ]C;T
b:niet	NC;a:[
b:nieuwe	&]@[RM
b:nieuwjaarsborrel	FE=?aM
b:night	J=BAfI
b:niks	<7=:5p
b:nine	BD9I@h
b:no	;B?aOc
b:noch	S@b2?N
b:noi	Ga2].Y
b:noleggio	DXbGG=
b:nominat	=FINJf
b:nomination	4J9<dJ
b:non	V9Ql59
b:none	=H<MHh
b:nonostante	?IFKEg
b:nord	NMGNLa
b:normal	FaPE0Z
b:normally	:L7H:l
b:nos	.GUL@b
b:nosotro	3EMK1i
b:nostro	ZK=aV=
b:not	L;UIIT
b:nota	DT=D:b
b:note	P5:U9c
b:noth	AJ=@%o
b:notic	=G_K>U
b:notice	:<6tFY
b:notificato	CE>FUa
b:notre	a8U>@P
b:nous	VM;^TC
b:nouveau	PU4N4Y
b:nouvell	;;=d8S
b:nov	DKCNNg
b:november	8ADNHl
b:novembre	5<?E[k
b:now	a7R>>N
b:nr	6>]JAY
b:nuestra	KB;?5g
b:nuestro	8BiYB;
b:nueva	NSJ?VR
b:nuevo	9=+<fQ
b:nulla	INC;9a
b:number	W7A9gE
b:numero	29_?+X
b:nummer	?H3GSb
b:numéro	5;iJ5B
b:nuova	9;U@1e
b:nuovo	NK3Z7d
b:nur	G?Jc:V
b:nurse	;LIABe
b:ny	gBNOM;
b:nächste	FAY3TO
b:nächster	LW=XTI
b:né	HH>ZF[
b:née	IHFLGg
b:número	R]OGX:
b:o	a::p=E
b:obermoser	Ka7B6M
b:objection	-H6:{0
b:objet	aGH@FQ
b:obra	3CLAHe
b:oder	aL?aV7
b:off	KSOb8L
b:offence	'C2E;|
b:offer	1C2@Sq
b:offert	GDA<6f
b:offerta	=_VIDG
b:offerte	9>5F>r
b:offic	AMENHe
b:office	QA8S[Q
b:officer	8IKFbQ
b:offre	DB=E=h
b:oficina	JE9:-o
b:og	HHDKGb
b:oggetto	@DLJZM
b:ogni	9=PB:h
b:ohne	aAOMN@
b:oil	QC?KVT
b:ok	BC<LEk
b:old	1KA>6s
b:oltre	aDGSAF
b:om	&3IaLT
b:once	_Bf?K4
b:one	lDMN=C
b:one's	1@aB5_
b:online	Z74G^M
b:only	>?aLPM
b:ons	I8GOK^
b:ont	FJSF?^
b:ontvangen	WM5AOQ
b:onze	T:62Dd
b:ook	:4UM0l
b:operation	KL>JN_
b:opgehaald	9:;D8q
b:opgemaakt	7<9H:t
b:opgezegd	4GNVaG
b:ophalen	IK?:ZT
b:opname	ILDNCc
b:opposer	DI8c>T
b:opt	4;2Ye=
b:optician	JNaM@K
b:option	JN=LWY
b:opvang	:@QGC^
b:opzegg	AG6b8S
b:opzeggen	:EKq%.
b:or	YF?_7R
b:orario	CJ=I7o
b:orchard	NI=K@a
b:order	J[B@/b
b:ordinaria	M?<Fp:
b:ordinarie	j>GLL9
b:ordinary	8E7N@t
b:ordine	AFDJEh
b:ore	4=aa1J
b:original	5C5ISm
b:other	a9S=FM
b:otherwise	YaSW8:
b:ottobre	<<EMGi
b:ou	^@SVV"
b:oud	JJ?KBg
b:our	N@*CBz
b:out	<QLDJa
b:outage	GK;M<g
b:outside	3FOF/e
b:outstand	aE5KQG
b:ouvert	DGPF<^
b:ouverture	FBALEd
b:overdraft	8?fHFQ
b:overdue	W><I9^
b:overeenkomst	BBgHD?
b:overmaken	fBKLI<
b:overtime	2F?Fab
b:overzicht	H5GLKl
b:owe	hA2F4K
b:owed	[:8D4Q
b:owing	[@FKFL
b:own	:I<FLh
b:owner	a=/BVJ
b:p	>;NAWX
b:package	TAmE?2
b:paga	ZiC3Z,
b:pagabile	e?688G
b:pagada	8@UFA_
b:pagado	G;?FBf
b:pagamenti	TJXK>J
b:pagamento	Oa294P
b:pagar	_U998C
b:pagare	jEEX9:
b:pagata	S>JA>Y
b:pagato	E;0=5r
b:page	E??GaS
b:paghi	]G@<>R
b:pago	VS6A=S
b:pague	o>3=?@
b:paid	WBRE?[
b:paiement	XZ1??N
b:paint	RG:L?]
b:painter	9J6L9p
b:pair	>KHMJd
b:paket	DH]L=M
b:palestra	BA>C>i
b:panel	2@Hd3V
b:panne	EK>HAg
b:panto	FE?K5g
b:papel	[KFDZ?
b:paper	1A[8VR
b:papier	2SNE8f
b:par	Q];aEA
b:para	Y(+lW>
b:parcel	FE-EJl
b:parcela	SFI^?G
b:parent	S??H?b
b:parish	WHIH3]
b:park	H@EGUY
b:parkeren	=JZP<V
b:part	c<NP3K
b:parte	5eTA*M
b:partenza	6?;KdI
b:parti	PBNH9X
b:partie	XC6C8d
b:partir	BBRV(_
b:party	9G8@Qf
b:parvenir	aBESHB
b:pas	TL<LKZ
b:pasa	6M8DZR
b:pasado	[?6GZK
b:pasaremo	4rFKF/
b:pass	65wG,B
b:passa	VW2@a@
b:passage	AGCLAm
b:passe	Hc4C[@
b:passer	cLAC:N
b:passera	4@5ClB
b:passport	+?C@hW
b:passé	/<Q@,h
b:past	_@hE<1
b:patente	EBaG9D
b:patiënt	IMGOJd
b:pay	eM=D6V
b:payable	^K1B;R
b:payer	[ZKH+D
b:payez	j=79EB
b:paying	_>:9TJ
b:payment	[a2@5X
b:paynow	XIJL>M
b:paypoint	fIINJ>
b:payroll	7=ACXm
b:pays	>[1D7a
b:payé	BLOH?_
b:payée	UC9NLT
b:pec	DGJ_@R
b:pedido	FKCM;h
b:pedimo	jIDA_-
b:pedir	=F_K5Q
b:penalty	eF=D?G
b:pencill	:I?JCh
b:pension	Fa@FKV
b:pensión	;EHNNh
b:people	/FVFDb
b:perdu	9E_Gc9
b:periode	TCOM=P
b:periodo	I>aEAW
b:permanecerá	BMBJBd
b:permanencia	9FsGG.
b:permiso	=HiKD?
b:permission	8HOEPY
b:permit	?FoBN6
b:permitt	8IHK9l
b:person	FA;D]a
b:personal	>@BKEh
b:pervenire	YMC[@>
b:período	_A<GFO
b:peso	:>CJHj
b:pet	@?R=Fa
b:petit	>BW<SR
b:petra	kIDH?6
b:peux	jJBE@<
b:phone	P?COSS
b:photo	AE6CeK
b:photograph	4L:DnC
b:piano	L[Q@,N
b:pick	2W?=]a
b:pidió	<fBHGB
b:pie	aK@GY>
b:pieza	6;iGEI
b:pileta	=E@HCj
b:pin	E>PHVU
b:piscina	EI?J?i
b:pitch	[EbG<>
b:pizza	BJ@LcK
b:pièc	2CaB_<
b:più	B7RaQK
b:plaat	<[a=4G
b:plac	;?9<Rd
b:place	JLd=NC
b:plan	IDaaP5
b:plann	Aa8=KZ
b:plant	6J>A8n
b:plate	7BUF>]
b:platz	<aUWN9
b:play	LITH:U
b:plaza	1>[A8_
b:plazo	]&STKB
b:pledge	l?9KB8
b:plein	HBeA?B
b:plek	BNmIC2
b:pls	hHAHL4
b:plumber	IKDI<a
b:plus	MFbYM<
b:pm	M@JXYI
b:podrá	KD:<_Q
b:poi	A^:ZCK
b:point	&=9@Lp
b:poli	H7_;9P
b:police	<D]EZE
b:policy	;DcD?Q
b:polizza	V:OBKR
b:poll	9H:J5q
b:pool	1FU@/b
b:port	FHFK>c
b:portal	9@EReI
b:portfolio	@AGCT_
b:portion	cL=KAO
b:porto	e>9C=F
b:pos	9FCKAk
b:pose	Y;?I>Y
b:possession	9IfH>C
b:possible	^A;]P=
b:post	B=E8Re
b:postal	BZaKRA
b:postma	>G@MHg
b:postmark	jB5C3G
b:posto	_;jF48
b:posé	=BCLIh
b:pot	OFBJ;c
b:potato	WJGK=V
b:pottery	EJJI=a
b:pound	bJ=?5L
b:pour	^?MaV4
b:power	HBaH.N
b:practice	aCWL9G
b:praxi	@O?H@h
b:pre	,aUE^F
b:precio	%3LF*p
b:preferisce	H?T]AC
b:preghiamo	hICC7H
b:prei	5R/:%{
b:preisgarantie	7B^80Q
b:premie	OW4CCV
b:premier	UX6<8Q
b:premio	HF6?Bg
b:premis	1Dl?8B
b:premium	jJT=:<
b:première	8fME9I
b:prend	;BhD:D
b:prepaid	P;QJVN
b:prepar	1D7H@~
b:prescription	AGd@@M
b:present	MMnC89
b:presentar	8I8?bM
b:presente	6<7TaY
b:president	?K@LBi
b:pressure	?G:MBk
b:prestado	CD>E_I
b:presupuesto	=H7K@m
b:preventivo	>H>JBk
b:previa	GJCKAc
b:previou	4E-HB}
b:prevista	<FCJNd
b:previsto	1]5CX^
b:prezzo	2SS8*h
b:pric	0F9B-w
b:price	JT:??g
b:prij	/T@P5h
b:prima	?QCQ9h
b:primary	ALBMFg
b:prime	I^9GHR
b:primer	4ZQ?5a
b:primera	aS:@a5
b:primero	9[[D4Q
b:primo	9R[D4R
b:principal	UJ3F_K
b:print	T>B=2a
b:printemp	>H;?X_
b:prior	aKT?AG
b:pris	=HVEEZ
b:private	FJAGBe
b:prix	2=A?aY
b:prize	4I:I8q
b:pro	k7D=>A
b:process	5A;K@n
b:prochain	AaX=T@
b:prochaine	aP6HCY
b:procè	F@XM@T
b:produc	EEDNId
b:product	2EjY6<
b:program	DNXG@U
b:programmata	JLEN@d
b:promis	MF5A1a
b:promise	:HeD;G
b:promo	?FHH9a
b:promoción	CI2JCn
b:promotion	EI9LIj
b:pronto	<Y=I^W
b:proof	5I1?q>
b:property	a@3HVZ
b:prossima	EM2@ZU
b:prossimo	Ra(8b7
b:prot	HIFOLc
b:protect	6IoD5<
b:protection	=<vZ;(
b:protokoll	FHBJ>g
b:prova	@AbF=E
b:provid	cMJMFA
b:provision	aHJNLC
b:provvedere	aKA?<O
b:prueba	A9T?<[
b:préautorisé	6qDLL2
b:prélevé	4uBRG+
b:prélevée	0jCJEB
b:prélèvement	_a*HC=
b:présent	bI;TX<
b:prévenez	;LAUY>
b:prévu	MZ3EWG
b:prévue	>B?BPd
b:prêt	;A[FRI
b:próxima	PWC<d=
b:próximo	E^6NSN
b:ps	@EZC:X
b:public	5X:M?l
b:publish	=B;C<k
b:pued	UET7EW
b:puede	Y;([^,
b:pulizia	<A7DQd
b:pune	DLAMDh
b:purch	<LNOOe
b:purchase	B;QD:g
b:put	]I&MMS
b:può	IB/Nm;
b:páguese	r@6::3
b:póliza	B:Z:8W
b:q	JF:L6f
b:quando	d]:?Y.
b:quarter	a7?A9O
b:quay	:NBJEc
b:queda	"7V?3w
b:quedará	=CgH?@
b:quello	49X:ST
b:questa	DKAV9[
b:question	5KVAUU
b:questionnaire	4J4>v1
b:qui	EIUb/L
b:quien	2?>TLf
b:quiere	9FYYL3
b:quimper	KJCDCg
b:quindi	aP[>9:
b:quot	7EAMGm
b:quota	c:;Z9E
b:quotation	5I3M@s
b:quote	a=0B:^
b:r	[M9B?T
b:ra	IKDKDc
b:rabi	16T<eD
b:raccomandata	7J7aXH
b:race	WE4J4X
b:railcard	EEkI>7
b:rain	5D9H:p
b:rais	0D@GXl
b:ran	AL2KDo
b:rappel	0>2HVh
b:rata	__/=3H
b:rate	YPM?=N
b:raten	aKLNX>
b:rather	S@;aMA
b:rating	YL?MGP
b:rawcliffe	WM<LG^
b:rc	<CZGZN
b:rd	aR3C<J
b:re	J?5CO_
b:reach	P8UNMP
b:read	4:?@e_
b:reader	EWaL>B
b:ready	9O.BQc
b:real	Z>=G[E
b:rebate	KC4D6e
b:rec'd	L>C@A^
b:receipt	MB4DJb
b:receiv	Q>8QN[
b:recepción	Z?FQa5
b:reception	dLEYC?
b:recevon	dH;OB6
b:recevrez	.ADE;s
b:rechnung	JFAICh
b:rechnungsabschlus	EEDFDd
b:rechnungsdatum	F;@FBe
b:rechnungszeitraum	FLJMJb
b:recibido	8EFLHl
b:recibimo	PE;IYS
b:recibirá	4FHH=o
b:recibo	Tr-90:
b:reckon	LFNG;Z
b:recommandée	GH[UT>
b:recommend	:FaF4I
b:reconduction	8<1g8U
b:reconduit	;L?O;e
b:reconfirm	7N^Ga@
b:record	F@QEF[
b:red	:H_Jc:
b:redeem	DER=1a
b:redirection	LNcNN?
b:reduc	ZJaJE?
b:reducción	nEADA7
b:ref	2CQHBd
b:reference	WD5JMS
b:referencia	]MaLK9
b:refresher	9CaD7W
b:refund	*?0DJ~
b:refusée	W3=JG]
b:reg	>KCL9s
b:regalo	HLhHC:
b:regel	cFM<Y;
b:register	B4B?jU
b:registrar	VH=GIX
b:registration	^<]@/D
b:registry	MJ=IWT
b:rego	L=hC6F
b:regolamento	IKRE?^
b:rehearsal	OF7E[O
b:reicht	VJUTB<
b:reiseversicherung	EEV?CQ
b:rejeté	>DGNMg
b:reken	_N<:,S
b:releas	<A.J8m
b:release	=C?M@k
b:relevé	654=Um
b:relief	JLeNC?
b:remain	^WW;<=
b:remboursé	>D?A@l
b:remercion	aKECZ8
b:remettre	sE:;F1
b:remi	CB9B=s
b:remind	TLcVK3
b:reminder	+B7JMv
b:remise	9FGCbL
b:remit	^G8F9M
b:remov	9B?H^V
b:ren	;BXGEP
b:rendez	KI<CG]
b:rendre	S82:w%
b:rendu	6>CH=t
b:renew	MTUa2A
b:renewal	>Jc_"D
b:renouvellement	7P7dFK
b:renovación	%TSb@B
b:rent	g=-;<V
b:renta	?HAA:k
b:rental	;i]EM:
b:rente	5[aG?I
b:renueva	=TCRHX
b:renvoyer	?J>@eD
b:renvoyez	.HXCaI
b:reopen	8H7H:r
b:repa	CIENMg
b:repair	&BH@.k
b:repay	dG=C9G
b:repayment	|2.>/3
b:repeat	CJaK>V
b:replac	2DMC4r
b:replace	aIQF8M
b:replacement	]F?R0Q
b:reply	)B>FYa
b:report	C>DDUa
b:reprend	7?ZA7a
b:reprennent	GXEK<[
b:reprise	FG=B[P
b:request	V:2R[O
b:requir	U;p1+:
b:reserv	=MMKQY
b:residence	@HaHAN
b:resident	3@WR5U
b:respect	>NaONR
b:rest	j3QA"B
b:resta	K>-a/c
b:restaurant	@MCHDb
b:reste	dPI^9E
b:resterà	EM=DaD
b:restmüll	>CFNHn
b:resto	x7AFA0
b:restzahlung	S38J<[
b:result	2BLF0o
b:resumen	DCDLId
b:retail	CKENIe
b:retir	BJ7J=o
b:retirement	=FENIh
b:retiro	>H8[Ac
b:retour	>>9XMa
b:retrait	6m5H>M
b:return	<;>Naa
b:rev	9EAK>n
b:revenu	@BDHZV
b:revenue	TA<H=X
b:review	"4";Y}
b:revisión	<A4@Qa
b:reward	4CaKHQ
b:reye	TA=>UN
b:reçu	=5L]5a
b:reçue	CA3^8c
b:rhône	GIFKFh
b:ricevuta	=X>I=a
b:ricevuto	CE9EBn
b:richiamo	aC>KYD
b:ricordiamo	AIGK;i
b:rien	<aXO5M
b:right	TUG;UO
b:rijbewij	NOkLH5
b:rilasciata	C@VH5a
b:rilasciato	DDIJ9m
b:rimborso	<GHG=g
b:ring	bA)NVD
b:rinnova	@^NF>O
b:rinnovo	7O"gWP
b:rise	D<;EEn
b:risposta	8N6Va9
b:risulta	LUJE@Z
b:river	<LTLVO
b:rivièr	JKBLHa
b:rk	s6?H=.
b:road	B@V@JU
b:roam	;D=KGm
b:rogamo	~C>6I'
b:roll	7?/CXf
b:roma	DJXH>[
b:rond	Pc0:2N
b:roof	5@OAGe
b:room	G;S<aJ
b:rosario	;DDMGl
b:rosenmontag	DKDL3n
b:rota	4IFGSa
b:round	Q@.DPa
b:row	WITG7J
b:royalty	YH@K@Q
b:rozeboom	;BUI=^
b:rs	XP.CDT
b:rt	:FHLFi
b:rue	aI?HBQ
b:rufen	>KVMY?
b:run	N2MBPW
b:rundfunkbeitrag	9YINCa
b:runn	9LRKFa
b:runs	HKUE6X
b:règlement	aN:98G
b:régler	e?=:GH
b:réglez	i<C7=C
b:réglé	?W[BBP
b:réglée	=WJIGS
b:réouverture	DGCL9j
b:réservée	EGaE=P
b:résiliation	@=Qh5<
b:résilier	>JKS9Y
b:résiliez	:L@i=>
b:résilié	Q;I6>c
b:résultat	=GcC:J
b:révision	;?;GaU
b:rôle	ILJNJa
b:rückgabe	6?2<o?
b:rücksendung	:I;A^V
b:rückzahlung	,C>GFs
b:s	T.b>a:
b:s'achève	FErC@-
b:s'arrête	DFhGD;
b:sa	4>WEaI
b:sabato	57B7jA
b:safe	U@[K;I
b:safety	AJgJA=
b:sagen	1H=cT?
b:said	cE;FLD
b:sail	DBXH8R
b:sailing	ENJMJa
b:saint	IJFMGc
b:saison	:CLB6a
b:sala	AHYI;T
b:salari	=_@MJN
b:salary	@Y+JAc
b:saldare	rDBC<2
b:saldata	GC=IEg
b:saldo	Q/M>8d
b:sale	4L"C@~
b:salida	4C,HYY
b:salle	>K=F;n
b:salt	:H=JcQ
b:salvo	BG4n;8
b:same	UY.?OY
b:samedi	IA;=fF
b:sampl	GMAMCd
b:sample	EI;LY^
b:samstag	U?13WR
b:san	OI=EXP
b:sans	[4ZK_1
b:santa	HMCNKd
b:santé	EI4Jag
b:sapin	@KDHUW
b:sarà	=[J<KV
b:sat	J9><gC
b:saturday	ZD<?aA
b:sauf	KBTj<0
b:save	9H?LEk
b:saver	8GiIA;
b:saving	BbBD9Y
b:saw	7G3KBv
b:say	NaJaa0
b:says	[3V<UB
b:scade	]MW:Y(
b:scadenza	_SVI17
b:scadenze	n5;FE3
b:scadeva	6B:KCn
b:scaduta	=>BLIo
b:scadute	8EDNLi
b:scaduto	<H;I[]
b:scaffold	6E9G6r
b:scala	9C3HdJ
b:scale	FK=LAi
b:scan	/A/?_W
b:schedul	Tf3A/@
b:schedule	a3:Ff=
b:scheme	4BQC4l
b:schicken	BKXF]?
b:schilder	HJBE:f
b:schließt	DEm;;5
b:schon	SX:D>W
b:school	@<aFIR
b:schreiben	EL5c9Z
b:schrijven	Lo/558
b:schutz	CGgJI8
b:sconto	_BXI9C
b:scout	QKLL=Z
b:screen	3EQDaO
b:scritto	6F8FEh
b:scuola	@IUT=W
b:se	M^NF@L
b:sea	DM?aYB
b:seal	5D[IEO
b:search	?J9K<l
b:season	D7XXES
b:seat	nG8?R=
b:sech	@JcAEE
b:second	~:-D%<
b:seconda	[42EVQ
b:secondo	dI^G>5
b:secretary	PFJZ[8
b:secretaría	FM>G>d
b:security	CBTH=Y
b:sede	DH<If@
b:sedute	CMDOMe
b:see	g;RD3H
b:seed	PCAG>a
b:seen	LF7C3m
b:segreteria	PD9RQV
b:seguir	8Ib]:8
b:seguro	G04K8n
b:sei	>>=^9a
b:seis	CGbS;C
b:seit	@@0@9|
b:seizoen	SA_Y8:
b:selbst	cXU:H;
b:self	_M>JDZ
b:sell	5GLU6_
b:seller	DH<G9e
b:semana	=@1Y3l
b:semester	LD6XXV
b:semestrale	WE<FXI
b:semestre	>Tc8RP
b:senior	aGZH8F
b:sent	@<5FCt
b:senza	_GYLY-
b:sepa	5[=C;O
b:sera	"aI38n
b:seront	LOI;SS
b:serv	2E.b/n
b:servic	4BSAH]
b:service	G2]CKR
b:servicio	49X87^
b:servizio	DE8M<f
b:será	0ZW9FU
b:session	O:FCVP
b:set	b-1;7a
b:settl	T?6@'e
b:settle	~B*:"0
b:settlement	q=7B95
b:setzen	s=>E@/
b:seul	FUbHC<
b:seven	_CFK<N
b:shall	DQY5<Y
b:shar	:?/EXk
b:share	OQRD8V
b:she	+JTOFb
b:shed	0AdHEX
b:sheet	AF9BcR
b:shift	QHYJ:N
b:ship	Z82G:U
b:shipp	FJBMAh
b:shop	Q9[73U
b:short	;MNKDa
b:shot	>F5KWV
b:should	M>?3P_
b:shout	8J8WaA
b:shown	;=7<Yh
b:shut	S>KC@Y
b:si	[6IW[>
b:siamo	<IGE8i
b:sich	/MSIaS
b:side	2J9H:t
b:sie	_D:QZA
b:siempre	9laF?1
b:sig	:HDKEm
b:sign	B<FJT^
b:signature	/>TAGZ
b:signé	8=W:QX
b:sigue	4DFU^H
b:siguiente	5i0K>V
b:sim	D=IA>h
b:since	)E=GLz
b:sind	N=;AKd
b:sing	?KBKAg
b:singapore	3@9K_M
b:sino	TBeC8:
b:sit	]]:E7[
b:site	aDVFMB
b:situation	bK@FCJ
b:sitzung	<DYI;^
b:six	I=>6jK
b:skip	G?Gb>Q
b:sleutel	6D<Cn:
b:slip	HAcX]"
b:slot	/G5E^^
b:small	9J4M?s
b:smith	RL@MFX
b:sms	<GC]<U
b:snow	OI:J9d
b:so	eDaG@<
b:social	3@3HYa
b:sociale	;=AXcF
b:socio	E;15]e
b:sofa	MG?NDg
b:sofern	QI?cBG
b:soin	XEBL>a
b:soit	w<WGN"
b:sola	3e4BCP
b:sold	0E1D-~
b:solde	SDY?9L
b:soldé	gEIMH;
b:solicitor	.A8F9u
b:solicitud	4EXLRP
b:sollecito	2A6G5w
b:solo	4JR6aO
b:soluzione	gT?HE>
b:solène	IHKMEc
b:some	QK=LKa
b:someth	7K]FJW
b:somit	MCeFDC
b:somm	@K>><j
b:somma	U<=9@^
b:somme	]G56-W
b:sommer	IN:NEi
b:son	g@a4"?
b:sonntag	HG:WWM
b:sono	CYR?6V
b:sonst	aZ8@AM
b:sont	R5<9]P
b:sorry	WB7F7V
b:sort	aI9C7V
b:sortie	7I<G^Y
b:sosta	LMIN>e
b:sous	YGLE=W
b:souscrit	LJ>JJe
b:special	8J1IYe
b:specificatie	8BIF@k
b:spedito	AGCG>j
b:speed	LL9KEd
b:spend	)Ch?GN
b:spent	VBiG05
b:spese	9K=SaF
b:splatnosti	eE@E;@
b:split	fGBL[3
b:sport	IHHF<_
b:spot	OM[K@O
b:spread	j>A?SB
b:spring	S<8B>_
b:spätesten	Y8@c>I
b:square	LK<H;_
b:staan	aa8FAG
b:staat	AMNE%i
b:staff	2A<>In
b:stage	hJAKD=
b:stairwell	<KONE_
b:stall	5KOID_
b:stamp	]>aB8;
b:stand	SIN:CV
b:start	Q:<@Oc
b:stata	C?:MEn
b:state	NAYG?R
b:statement	+D5JK~
b:station	3G:CUj
b:stationnement	AFWI<W
b:stato	;=7DUf
b:statt	=aAIYG
b:statu	5EcFBO
b:stay	IOX92Y
b:stefan	FLaM>K
b:steigt	AEBMHe
b:stellen	>G@AgC
b:stellplatz	7Kl>I9
b:step	UF:H^C
b:sticker	97eF:I
b:stijgt	BD7I>m
b:stitch	+>8F[R
b:stop	H<Zl<?
b:stopp	-:S?=b
b:stoppen	ADFh=@
b:stopt	88gS5B
b:storage	<AjBX<
b:storey	JM=NFe
b:storniert	=G==Ii
b:stort	eW;J;:
b:storten	oCA>6>
b:street	,DDFNh
b:strike	8D6KEu
b:string	:IVH_F
b:strom	;J>KBj
b:student	<9aA,]
b:study	INeME=
b:stuur	QH6Zh+
b:su	DV[<MP
b:sua	K:a67]
b:sube	ACDCFj
b:submit	>KACaL
b:submitt	IH9CaO
b:subs	eDUC4A
b:subscription	IahL.=
b:such	TJ8H@_
b:suffit	@J8eR=
b:suite	5>6W=o
b:suivant	9^>JBT
b:suivante	DW4IXV
b:sul	C[7@UL
b:sulla	1^=5@c
b:sum	mO?A1A
b:summary	8C4JKr
b:summe	UO>DDN
b:summer	O?2E_V
b:summon	<M7JeL
b:sun	9>2E]R
b:sunday	a7+PcH
b:suo	3Sn>U;
b:supper	9G:INl
b:supplier	KJ<G9a
b:supply	2D1H9z
b:support	>AfI:B
b:sur	G[D6OU
b:surcharge	dG8I:F
b:sure	lJ@I5>
b:surgery	YI9H-b
b:survey	BH=IaQ
b:sus	:B6YdG
b:suscripción	89Ta<L
b:suspendu	;JRHHY
b:swap	SG8IaA
b:sweep	6Fd?<L
b:swept	9H<MBt
b:swim	CMRI>X
b:swimm	AKGI6d
b:switch	"0LhKU
b:system	@HBKZa
b:sábado	@@:FbL
b:séjour	CAQJdB
b:ta	Ia_CV4
b:tab	iJDMA:
b:tabl	KMaNKB
b:table	LG5B]Q
b:tablet	?GaK^7
b:tag	"^L[a:
b:tage	<GeK<@
b:tagen	LH9FCa
b:tagliando	OF;?d6
b:take	dL@GHI
b:taken	JcN=AN
b:taking	a;5GaG
b:talk	2DNE9m
b:taller	a@5BKR
b:tank	WBbEM;
b:tap	XI=JSL
b:tard	T=DTVG
b:tardar	[<6ZM?
b:tarde	V5K_W8
b:tardi	I<9^XF
b:tarif	LN?=6f
b:tarifa	BABEBf
b:tariff	;>gH<C
b:tarihi	eA5E;A
b:tarjeta	PVSE%N
b:tarn	=ICNaF
b:tas	KNIOEb
b:tasa	_C?LJO
b:tasker	=GFGVd
b:tasso	7FjFE=
b:taux	;FdHDF
b:tax	YBX::O
b:taxi	RF[I6N
b:tb	=G]II[
b:te	YH(GH]
b:tea	HF<H[T
b:teacher	7ISDRW
b:team	MBT>^E
b:technician	<I;IPa
b:technicien	=B5E]O
b:tecnico	AB=Fg?
b:tegen	l;K7M?
b:teil	j<9a76
b:teilbetrag	QGBF@O
b:teilen	U=QNaC
b:telefonata	?XWQ@H
b:telefoontje	AJ__95
b:telephone	KC9C>a
b:tell	"L8^h;
b:teléfono	0EJYXG
b:tempo	[C@9PO
b:temporada	6ELE4b
b:temporary	3IbE5J
b:ten	Q9OTGR
b:tenancy	7A[EAQ
b:tenant	3<>7e_
b:tenant's	=G]I@O
b:tenga	;C3?eS
b:tengo	AHhB=>
b:tenth	jB8F9B
b:tenzij	RJ2l@3
b:term	T>d?2K
b:terme	8;oA89
b:termijn	bUI>7B
b:termijnen	V[HIZ:
b:termin	m2;7F@
b:termina	G)i7ID
b:terminan	@TbF?>
b:terminat	3Bs@4;
b:terminate	<EjW<<
b:termine	^/eMD8
b:terrace	@H>LXS
b:terrier	?JKNMc
b:terug	BT05iB
b:teruggaaf	0GMNNo
b:terza	gDGNJ>
b:tessera	;CgCB?
b:test	%<BEUh
b:tetanu	AK[J>[
b:text	+DMY]G
b:thank	R>:C9a
b:that's	eO^I@0
b:their	HC*EaZ
b:them	I6VQTG
b:then	M+IURX
b:there	A=L>@i
b:there's	G@;J<f
b:therefore	b;SGCF
b:these	a8aI@:
b:they	@:i>KB
b:they'll	8FMKo/
b:they're	fGUI^2
b:thing	8[NEe=
b:think	<L<>q>
b:third	mD0ES6
b:thirty	]E_I:>
b:those	c:P7?G
b:three	e1K=-O
b:through	K,nF6E
b:throw	@NFOLd
b:thru	27g>5I
b:thu	9C9D]V
b:thur	E<N@TS
b:thursday	X9;Sf=
b:ti	QTC@[E
b:tick	[H8D]H
b:ticket	.:V3eL
b:tiempo	fJ9d-+
b:tien	2^_R0?
b:tiendra	FG>J;i
b:tient	>L=C@i
b:tier	Gb<F<N
b:tijdvak	HN9NHl
b:til	8JaKCU
b:tiling	N>8NLZ
b:till	K;Z65Y
b:time	iP8JBI
b:timetable	9H4A=q
b:tip	AHPI=Z
b:tipo	:HkHC8
b:title	;I9I1z
b:titre	CENE@_
b:today	MCSB7Y
b:todo	Z>57.a
b:together	YQaL<8
b:told	9H3UMp
b:toll	;ZPDVO
b:tom	?JNJ:_
b:ton	'U78Sm
b:too	MA<GaM
b:took	3C[J:b
b:top	PaC@0P
b:tope	f74W6A
b:tot	A:]HMR
b:total	ORT>=O
b:totale	HbDHGF
b:tour	,E-F7{
b:tous	>CaHSI
b:tout	EAi=U<
b:toute	H?G>Ad
b:toward	-YW@dG
b:town	NC8IEa
b:tra	HJCLGc
b:trabajo	;@YHAZ
b:trade	@H]A<Q
b:traer	aHACY:
b:train	;BYA-a
b:tram	=KOK@^
b:tran	<IBMGi
b:tranche	h?4C7C
b:transaction	EC:H8j
b:transfer	J<YECY
b:transferencia	Q,6;9_
b:transferr	9?DNKi
b:travaux	PC<J<a
b:travel	;Ag=JK
b:tre	V<g?P=
b:treasurer	a>HC/R
b:treat	0IKC?h
b:treatment	/@LAaW
b:tree	5?;HV_
b:tregear	BDKMHa
b:tres	Q6C;]N
b:trial	T>R@7R
b:tried	;>LNIo
b:trim	FKKNFa
b:trimestre	MMG:QU
b:trip	3=aA@X
b:troi	@TVA>a
b:trotz	KNGMLa
b:truck	9J8I@k
b:trust	GIbL?H
b:truste	aMFM=N
b:try	b76G:P
b:ttc	8];EH[
b:tu	K[d0BB
b:tue	8D7G^O
b:tues	bC6EXD
b:tuesday	F2DNaQ
b:tuition	qEFJ?6
b:tun	7^OPNN
b:tuned	4E>LDr
b:tuo	5W[UKB
b:turn	V6Rc-G
b:turno	7<MC2j
b:tussen	6;3>Z^
b:tv	ZI<H<^
b:twee	iQJE99
b:tweede	WO;C/]
b:twelve	6DePAI
b:twice	8FGNIl
b:two	BOV@aK
b:tx	WL=NJT
b:type	7><JGn
b:tyre	=KJKB_
b:técnico	=B=Gi<
b:término	;B{;5*
b:u	W>NPTG
b:ue	?F_J@H
b:ufficio	6GUaT@
b:uhr	4AG>U_
b:uit	(0ZaLI
b:uitbetaald	@G@JFh
b:uitbetal	237<7w
b:uiterlijk	b/;XX<
b:uiterste	d+6a5>
b:ultimo	aIJJ+L
b:um	XC8fR7
b:un	Y<?bIH
b:una	QNHg?F
b:under	XKSY,I
b:une	5UOKRW
b:unica	i><G=M
b:uniform	NF?DGZ
b:union	H;QJG^
b:unit	>9b?JQ
b:university	;FaK=K
b:unles	hI6zI"
b:unpaid	b22A5S
b:uns	JHSaa/
b:unser	7>R8Ma
b:unsere	7C4FNo
b:unserer	JGZ=8[
b:unterricht	aC<F^>
b:unterrichtsvertrag	=Ce=>K
b:untersuchung	AMHLFf
b:until	>=cBBU
b:updat	7EXC@a
b:update	H8*BRb
b:upi	GJAKDa
b:upload	1I3BwA
b:upon	aLZMI?
b:upper	DH@LAi
b:upto	d;YE6A
b:ur	GBmB<D
b:uren	DFiJC:
b:us	L;L]^C
b:usage	FNAMGg
b:usd	W?SE;P
b:use	>8o*KE
b:used	">j>)]
b:using	9AaA<S
b:uso	7I^CEV
b:usted	i*:BJV
b:usual	d:?MFN
b:utiliser	9L[?UB
b:utrecht	FF<KCh
b:uur	NEjYa&
b:uw	%M_HaQ
b:v	D=RAUS
b:va	O8YQa9
b:vacacion	6BRE1c
b:vacanc	[J=Y6V
b:vaccin	7FVK_M
b:vaccination	2AUBi?
b:val	EIDNBh
b:valable	6=Z;GU
b:vale	'?_/XI
b:valeur	7]@GHO
b:valid	:@TAD]
b:valida	RXa@5>
b:valide	BILD@Z
b:validez	=EkE><
b:validity	=?a?KD
b:validità	>Cj<?=
b:validité	?DeEAA
b:valido	LDaB;F
b:valt	;A^C?S
b:valuation	8F7H^R
b:value	1;IB^a
b:valuta	>b5>8X
b:van	>PV>OX
b:vanaf	*OG;Cl
b:vast	:A^RYE
b:vat	Oa8IEP
b:vece	T>FMFV
b:vehicle	9>fGND
b:vence	aLT:29
b:vencida	6ABNJj
b:vencimento	TW5EGK
b:vencimiento	[QX9N6
b:venció	FC8KEj
b:vencía	=BENKj
b:vendredi	N;QXOJ
b:ventanilla	gEa9=4
b:vente	JLGK:j
b:verbale	?KDFNc
b:verfällt	3=uH>-
b:vergader	<BCJ9m
b:verlengd	C?EQEd
b:verlengen	?A:fQ@
b:verliert	IHiKE6
b:verloopt	66gB6G
b:verlängert	7SLL2]
b:verlängerung	BD6QR^
b:verrà	1kA?OA
b:vers	869GTf
b:versamento	X6=A>R
b:versammlung	BI>LHg
b:versare	gA;A=C
b:versato	U;>?7a
b:versement	T?G?*]
b:verser	|29>5+
b:versicherungsbeginn	DFFI;c
b:versicherungsteuer	>KKOOd
b:version	C>JF=c
b:versé	=U3>7d
b:versée	36:?>t
b:vertrag	B;XIFT
b:vertragsbeginn	FB3>Gr
b:vertragsende	>:b]95
b:vervaldag	a].9/K
b:vervaldata	aDFNKD
b:vervaldatum	UXM:5E
b:vervallen	.;WD8T
b:vervalt	W.kA79
b:vervangen	>>ZGAZ
b:verwacht	XA@LB[
b:verwachten	o9FH^)
b:very	ZF9Hc4
b:verzeker	R7LN>V
b:verzoeken	jLKGB7
b:verzonden	;C;J;v
b:veuillez	RHA@]5
b:vi	c>1B-]
b:via	?S>TMY
b:viene	PSQ3aG
b:vient	=FZGDP
b:vier	MIR[E:
b:viern	bC4aZ1
b:view	=LDITa
b:vigencia	^9[@9E
b:vigente	;GdA:D
b:vigor	5AVE2^
b:vigore	CG<F;i
b:vigueur	TEOG;Y
b:village	6I[J^A
b:vindt	?a<JEU
b:virement	E3?:=k
b:virer	lDFJE4
b:viré	93JLIt
b:visa	LRA<1b
b:visit	=:KBT_
b:visita	8@HAZU
b:visite	5BS<OW
b:visitor	HLdMH?
b:vivienda	=FUIDU
b:void	+?g=eA
b:voldaan	37BHCr
b:voldoen	d7;C<E
b:volgende	ZT2=FQ
b:voluntario	a<2DCO
b:volunteer	>NIM[V
b:vom	:ACFKr
b:von	ILUE9Y
b:voor	LD>VOW
b:voorwaarden	GI>K?i
b:vor	[>KA.[
b:vorau	SFBG@S
b:voraussichtlich	8>YH:Y
b:vorauszahlungen	y8EEE(
b:vorige	<<BFEf
b:vorstand	DG?H]R
b:vos	NUY4WD
b:vostro	8HbJ@X
b:vote	&G7=qX
b:votre	;V[FNL
b:voucher	?F5F_d
b:vous	;@4STh
b:voyage	<@aH6J
b:vr	AAH>N]
b:vraag	IGB9i>
b:vrij	BL9C5k
b:vrijdag	Q3U=d:
b:vto	k3XIC5
b:vuelta	8I6C[a
b:vuelve	G@?LFe
b:vuole	WHSi00
b:válida	8De@>E
b:válido	@Lb=<K
b:véhicule	QK@>WS
b:vóór	U2FRd<
b:vôtre	BKhH?@
b:w	B=RDaI
b:wage	RS1EUO
b:wait	RF:AF^
b:walk	6GWH7_
b:wallet	^:GA<X
b:want	c9?E[<
b:war	P@7BOa
b:ward	=E9L>q
b:warehouse	CKGNFd
b:warranty	1@dB/G
b:wartung	9C]JSI
b:was	#B-FG~
b:wash	>HUK:b
b:wasser	Z57G;b
b:waste	L?FIAb
b:watch	.WP=4]
b:water	PNOB=Y
b:wattle	GM:LBg
b:way	:_3:T^
b:we	TX8R4a
b:we'd	[F3RLM
b:we'll	Sb2;NP
b:we're	S;E@TT
b:we've	C6ZIPR
b:web	7H?O[a
b:website	A?dGS@
b:wed	T:->^J
b:wedd	LB6GPa
b:wednesday	O>.H]S
b:weds	[BCL_@
b:weekend	0C2=5z
b:weer	CBMPg8
b:weg	=JOS^F
b:wegen	=G@J>r
b:weight	>KELBg
b:weiter	EaFV=H
b:weken	@FBI9j
b:wel	GFbP.K
b:welcome	8I/G[^
b:well	;ZWGKP
b:wenn	gLJa1+
b:went	5>0J>w
b:werden	M]*;)V
b:were	;E:H5x
b:wertstellung	F>?E?a
b:wet	>F?I9l
b:weten	:EUYO>
b:wettelijke	<BfLED
b:what	Ul&FX9
b:what's	eA>IM?
b:when	|M-<@;
b:where	8H]H7Y
b:while	9LSIAZ
b:whitlock	?ECNLi
b:whole	JFLS6_
b:whom	WMHX@K
b:whose	rKDJB.
b:wi	GI?LGe
b:wie	aRMZH<
b:wieder	5D3D]T
b:wien	AH5I[W
b:wil	VG6c7E
b:will	>[V>;_
b:wilt	SF9<d:
b:wind	8IaF?K
b:window	OBSE6X
b:windscreen	SHgLA9
b:winter	T?<CPW
b:wiped	6BbLAG
b:wir	LiGCPC
b:wird	Is9?1I
b:wish	VKZaM0
b:with	^MS>OB
b:withdraw	A70Er?
b:withdrawal	^a3@Z0
b:withdrawn	:?[H:Z
b:withhold	FbVJ<K
b:within	H@3?Na
b:without	X:3;gL
b:witnes	>L@MFj
b:wo	8D7<WZ
b:woche	cH=DAI
b:wochen	aF_W=(
b:woensdag	=FNWZD
b:won	>JGNEi
b:won't	H5Q8*c
b:woning	A>9M8r
b:worden	aV<?SA
b:wordt	Oc+N@T
b:work	1>a;@a
b:workshop	;J?K>j
b:world	DL@H<f
b:would	f=>DFJ
b:writ	4JAae4
b:write	(H6g]7
b:written	G<B_JU
b:wrong	0M:EoL
b:wrote	7H:LCu
b:wurde	/=IA6t
b:wyke	KJFMId
b:wäre	R>2C>g
b:würden	EHMKLa
b:x	K?TH9Z
b:xx	TSBI@S
b:ya	698R>q
b:yann	HLGMHa
b:yard	JJ5LOa
b:year	LLXN<N
b:year's	@KOAUS
b:yearly	INLQ9Y
b:yes	7FL1U[
b:yet	^DNU=B
b:yoga	BKXK;V
b:york	gBNOM;
b:you	O@_FHT
b:you'd	^A3UKH
b:you'll	1:[7/q
b:you're	]QX,[7
b:you've	VQ@GbB
b:your	DHkDKL
b:yourself	aF:C^:
b:yr	MJjBL4
b:za	B=6=^U
b:zaal	IG>Kg<
b:zahlbar	]T1;5K
b:zahlen	]<8>3Y
b:zahlung	T:9:4]
b:zahlungseingang	F=DGAa
b:zahlungsfrist	_=FKIF
b:zahlungsziel	c+5?8E
b:zaragoza	?E<L<n
b:zaterdag	S<87g=
b:ze	>Z]Oa,
b:zeg	?H>f6P
b:zeggen	SC9d7C
b:zeit	QHXF=N
b:zeitraum	V?1GBd
b:zelf	g6F=j)
b:zero	[IaLA>
b:zes	@ACF9i
b:zet	@L>iF6
b:zettel	7HQ^NG
b:zgraggen	GNaMDD
b:ziehen	Nl?C:,
b:zijn	N5'TaO
b:zimmer	BIINFf
b:zinsen	8J=@<o
b:zit	?Ae5TC
b:zo	<=A<S[
b:zoal	8aeJB/
b:zona	BKHLCj
b:zondag	7AGah3
b:zone	BEdC1O
b:zorg	gBGB9D
b:zou	[J9GEY
b:zu	o:9C.M
b:zum	N>NPLT
b:zur	63Q;bI
b:zuschlag	@GMLVa
b:zusätzliche	BGINOa
b:zwar	YTKY3G
b:zwei	k:I?2H
b:zwischen	DK8F;q
b:zwolle	;E=L@l
b:zähler	DIDLBh
b:zählerstand	DK9?fK
b:{x}	NDgDOM
b:¤	f^<F<R
b:ª	^44BPQ
b:º	Va.BZB
b:à	UEYT[7
b:ça	bSZCB5
b:è	NEV;bA
b:échue	J7>HEa
b:échéance	TVS;6G
b:écrit	AL:eR<
b:écrivez	7IXUY1
b:édité	=>:HBm
b:élève	9FaF=c
b:émis	CJFNHj
b:émise	<FCMGp
b:énergie	GFCKEl
b:établi	BF>KZR
b:était	0G;FCs
b:été	20-R<~
b:één	aF_MF:
b:êtes	>Wh?])
b:être	FB;KcR
b:última	.YG2N^
b:último	MF:_.[
b:über	5I]>4Z
b:übergabe	7D:J8s
b:überweisen	[9?;3]
b:überweist	bMLEGE
b:überweisung	D<:<1j
b:überwiesen	6<AKKn
b:übrigen	6>E>^U
b:जन	CLKMKa
b:त	eGAID>
b:थ	eGBID>
b:द	[C>G?L
b:म	CLKMKa
bb:# #	EQMKAa
bb:# %	>=l=.S
bb:# .	SdEEKA
bb:# :	WXpV?+
bb:# ;	IDWK@X
bb:# a	XP^<S8
bb:# abc	<EZJFN
bb:# actual	FLKOKb
bb:# al	J9#=iK
bb:# am	M5bAY?
bb:# and	XK=EFV
bb:# ante	lH8J2;
bb:# are	PJhKA:
bb:# arrêté	JMCMLa
bb:# au	;@5IaN
bb:# avant	DI:iJ;
bb:# b	#?fBZ?
bb:# back	<D=A1p
bb:# becom	eMNOM<
bb:# before	aD)<WK
bb:# bill	8JaKLN
bb:# bis	-H1>Su
bb:# by	{K3K89
bb:# c	/ETJ<Z
bb:# cad	DIKMNa
bb:# can	NNeKH7
bb:# card	:=TGK^
bb:# cash	>ELNNd
bb:# charg	.FDKMi
bb:# come	Xa7KKC
bb:# con	W:7KEa
bb:# credit	:HGNLj
bb:# d	DHIKMa
bb:# dal	BJIONc
bb:# das	GKfIJ=
bb:# date	BE6I?s
bb:# dated	8MMNMj
bb:# datum	BV<J;e
bb:# days	a:YHQ;
bb:# de	EaAB;X
bb:# del	0RYUDV
bb:# delinquent	aFLOMA
bb:# devic	=H_]K8
bb:# di	8F>acC
bb:# dollar	hJ1F0O
bb:# du	KECMKk
bb:# due	];>HVG
bb:# días	9CnXB1
bb:# e	b)0FSL
bb:# each	QZEH@M
bb:# ein	:cMNNG
bb:# el	>lPI7J
bb:# en	>:D5(v
bb:# endet	HL>LJd
bb:# ends	BMiKL9
bb:# entro	XA<@^E
bb:# er	_J<FBG
bb:# et	?EKKQ[
bb:# eur	pU&?0<
bb:# euro	][.2.W
bb:# expir	:FbKGG
bb:# f	]HQI;I
bb:# fall	U@XIJH
bb:# fecha	6X@K<h
bb:# fino	aK<HDI
bb:# first	9HHLKb
bb:# for	X7NB1Y
bb:# from	Z[I=;C
bb:# fällig	^C^ND?
bb:# giorni	S7ZA6M
bb:# goes	IY1JE[
bb:# h	V?]E"P
bb:# has	aI5G8Q
bb:# hasta	UJ9[@Q
bb:# hebben	FEGOMa
bb:# hrs	8D^IaE
bb:# if	^G@R/P
bb:# il	2[MI[F
bb:# in	E[3GTU
bb:# is	zHFE33
bb:# issu	7LQMGf
bb:# ist	9LSLe=
bb:# jahre	?IaHCH
bb:# kg	U@9H?Y
bb:# km	<JBKBn
bb:# kr	ZI;JAK
bb:# ksh	kB<LK7
bb:# kwh	=I=MIj
bb:# kč	cEAJ?A
bb:# l	NF:J:d
bb:# last	RG0GcE
bb:# le	P;OJAZ
bb:# leav	Wa[CG1
bb:# left	LEbL>A
bb:# lessen	:KHNBi
bb:# litr	;LINCh
bb:# maanden	;LmH?8
bb:# mese	;3rDF5
bb:# mesi	A>OK@a
bb:# minut	CMENHc
bb:# mo	@GBLGh
bb:# mois	98a<YL
bb:# monate	?E^[C>
bb:# month	A+b>9U
bb:# must	[H:V,P
bb:# nd	Q[?G;M
bb:# ne	aIVUG7
bb:# need	fKMNI@
bb:# niet	]KE?KG
bb:# no	^D=;@X
bb:# of	LRSE8T
bb:# off	XB4G@[
bb:# on	]mCDF:
bb:# ontvangen	7FLNMk
bb:# op	DP1<D^
bb:# order	<HCOHl
bb:# p	GB^E<P
bb:# paid	AB3KGi
bb:# parte	;_AMGO
bb:# payable	I<=GD]
bb:# payment	o9MNK8
bb:# per	N1SIAX
bb:# periodo	WG<NKR
bb:# pm	O?NYZD
bb:# q	BMGOLc
bb:# r	>HSMLW
bb:# reach	ADUHCc
bb:# receiv	,FIMJv
bb:# reduc	aNOOOA
bb:# reward	<JfNN<
bb:# s	T@1DWT
bb:# sat	TH@N=W
bb:# scad	c=aNN5
bb:# scade	M;GNa8
bb:# scadenza	k+LLL@
bb:# scaduta	BGKONc
bb:# se	DaCH9U
bb:# shall	CCDIId
bb:# should	>G<LV_
bb:# so	N_SE6D
bb:# st	VS9HaA
bb:# staat	>GZKF^
bb:# stand	QM9OE_
bb:# start	aJaNG;
bb:# tage	<GeK<@
bb:# tagen	NI9FE]
bb:# taken	29^NK]
bb:# th	KT)HG_
bb:# that	-CHMFv
bb:# the	W;MK]F
bb:# this	;JALHh
bb:# through	aH6J@J
bb:# till	:G;MGj
bb:# to	sC"BCG
bb:# tot	DM:Z_H
bb:# uhr	9EKD)l
bb:# uiterlijk	a:FE>H
bb:# until	AF2MAn
bb:# up	hL@KE:
bb:# uur	:HeZY1
bb:# van	EKJOLe
bb:# vence	b<LMJ?
bb:# vervallen	>EgKG>
bb:# vom	@LFNIm
bb:# vóór	;FILFg
bb:# was	I3=MGg
bb:# week	LGKIaG
bb:# were	-JMMIt
bb:# which	IV;KB[
bb:# will	PSFF=V
bb:# wird	4ZREEK
bb:# with	MhLI:?
bb:# within	@MBMDd
bb:# wordt	r4HLI.
bb:# x	=DVKEW
bb:# y	TWKE=N
bb:# year	"=a>0U
bb:# your	ALgNM@
bb:# yr	55nI57
bb:# zahlbar	tFLNN-
bb:# {x}	cAWC/@
bb:# ¤	aT??6S
bb:# ª	Y6>HSP
bb:# º	Z]/D[6
bb:# à	LAdC6D
bb:# è	ECJNKb
bb:# échéance	]@EJLL
bb:# über	BFIMNc
bb:% #	A[1NKa
bb:% hasta	<LQ>>[
bb:% jusqu'au	>KdJKG
bb:% off	>E6H@p
bb:% si	aOKMJF
bb:% until	8KrNL2
bb:. :	CMJMKb
bb:. bis	*C(HXp
bb:. by	^M>M_7
bb:. date	BIANGg
bb:. on	TGdI9?
bb:. {x}	:CWI9[
bb:. ¤	]a9IE?
bb:: #	PNRH;R
bb:: a	[G;MGK
bb:: am	FKFJ;h
bb:: avant	UJ6FcB
bb:: between	GKGObD
bb:: bis	TJGA3a
bb:: biscuit	BGIMGf
bb:: bonifico	a9ALDG
bb:: dal	Z;LDe;
bb:: das	8Fj7[:
bb:: de	MY8@B[
bb:: del	U>VG6L
bb:: der	=?FA8h
bb:: desde	_H2JDU
bb:: die	YE];V=
bb:: du	@AcI5H
bb:: due	tC=NW'
bb:: el	0lCB9E
bb:: from	?HaKEG
bb:: hasta	Q@T[R=
bb:: il	<E[Gk4
bb:: in	S?[H5M
bb:: invoice	4MMOJm
bb:: it	DOgNH9
bb:: la	TaZF6<
bb:: last	7HPIEf
bb:: le	FiSHX1
bb:: mr	IMGN?b
bb:: no	HJ6?2k
bb:: on	9D;NHq
bb:: r	kGJOJ6
bb:: samstag	:D;@Ai
bb:: saturday	3D8IP_
bb:: su	GKdNK@
bb:: the	L]@B.V
bb:: thursday	>LBKVR
bb:: tuesday	aHELLB
bb:: vendredi	@KAaLK
bb:: votre	4?Wa?Z
bb:: we	EUJG:_
bb:: you	kBZ;+6
bb:: your	cReDJ*
bb:: {x}	H@fFJH
bb:: ¤	hF1F=H
bb:: à	LG3PeB
bb:; #	bFZM=8
bb:; el	8a6:4Y
bb:; the	[:_D4G
bb:; we	R?8a<T
bb:; your	BJ=MaT
bb:a #	P@f?L>
bb:a .	ICOK=X
bb:a c	b??MFE
bb:a card	tC@;5>
bb:a check	lG87+N
bb:a cheque	jGBF2E
bb:a copy	;MUJi4
bb:a cuenta	9EOOOg
bb:a fine	UNCJ[@
bb:a head	gJ=JGF
bb:a m	9HaF9M
bb:a member	TL^H=E
bb:a más	[<6ZM?
bb:a new	G8]>4U
bb:a pagar	m:CCB9
bb:a partir	?ERGAa
bb:a payment	p=HKE4
bb:a rata	_YBH;?
bb:a su	7eWF@A
bb:a tu	C_8J^N
bb:a week	bCILIB
bb:a year	:_SZG;
bb:a {x}	^DCX;J
bb:a ¤	[9EILR
bb:a été	A74BAy
bb:aan :	YKCJ7_
bb:aan de	V>;GJa
bb:aan m	0GMNNo
bb:aanvullende verzeker	==T:AZ
bb:ab :	3m^H>2
bb:ab am	aHNMN8
bb:ab dem	70-B;~
bb:ab {x}	Z?:GZW
bb:abbuchung :	Qa?GA7
bb:abc #	<EZJFN
bb:ablauf :	AHqME0
bb:ablauf des	[GHF@R
bb:able to	TL]D9E
bb:abo bis	MOi7JF
bb:abo läuft	MNfGM;
bb:abonnement est	>@]:GZ
bb:abonnement se	EIQ@KX
bb:abono en	DADNJg
bb:about our	BL@GbD
bb:about the	5KDK^X
bb:abre el	7DWJAV
bb:abrechnungszeitraum :	DM?MFi
bb:abrechnungszeitraum {x}	FMAKKb
bb:abzug bis	aNLKKB
bb:acaba el	Q9s>1-
bb:accept it	SN;Ih8
bb:accept until	WI;Ee0
bb:acconto versato	@IMNMb
bb:account #	:9JMMm
bb:account :	-98IXo
bb:account and	<hCMK?
bb:account are	6<JKaX
bb:account before	QIA]8W
bb:account by	TQRM"Y
bb:account ending	GR?ML[
bb:account for	O=:I?e
bb:account no	?NJUK_
bb:account number	cLJOH?
bb:account on	YX.N@J
bb:account to	bA>IDH
bb:account up	cM@KCL
bb:ach deposit	7JOOPi
bb:acheté le	JLGOLa
bb:actual :	=GNDBY
bb:actual read	HMIOIa
bb:actual {x}	_IHMK@
bb:addebitata il	BQ@MD[
bb:addebito il	BkFNN5
bb:addebito in	@QGLJV
bb:added to	EX?NIX
bb:advance charge	DKNNNa
bb:af op	1Xl<-=
bb:after the	KD?HYV
bb:again by	=HALTc
bb:again from	IMHM?g
bb:again on	ZEQF"U
bb:agreement come	LNmLL4
bb:agreement dated	IM<JKk
bb:agreement is	DLIJHa
bb:agreement sign	?K>KGd
bb:agreement you	4LYLFW
bb:ahead of	^IAM@K
bb:aid certificate	KN@OaV
bb:al cobro	8hKLI;
bb:al più	I<:ZYI
bb:al {x}	;D4=9x
bb:alla maestra	RK>B]:
bb:alle #	<M8K9p
bb:alle ore	LMnLJ3
bb:allow until	9K:LFk
bb:als u	MLZa92
bb:also bis	WJcQ92
bb:am :	C;kI(E
bb:am mittwoch	?H>DKb
bb:am samstag	aKFKc2
bb:am {x}	cI/?aI
bb:amount due	V:EIAS
bb:amount on	dGHMM>
bb:amount will	8aMOKa
bb:an der	DIIKCd
bb:an die	aEDHZ?
bb:an dies	=JFDYR
bb:an end	;J[ICM
bb:ancora fino	<J^?TD
bb:and #	8E7M@s
bb:and a	8H5GOk
bb:and come	[GbL?D
bb:and content	DJ6LHm
bb:and ending	@MjNM8
bb:and ends	HMaNKB
bb:and is	p=NJ[)
bb:and it	ZJEH6X
bb:and let	4OKKlA
bb:and no	hLX?=0
bb:and on	eDQKG;
bb:and pay	eC;J=E
bb:and reopen	DMENDj
bb:and return	@LY?NS
bb:and runs	KMpNK2
bb:and send	3L>Ju0
bb:and should	LJ:K7h
bb:and the	Y4aA^8
bb:and then	dKJOMF
bb:and two	9H7JTf
bb:and we'll	S99LaL
bb:and will	)<Y>9g
bb:and you	ULPH8O
bb:and ¤	aWTKJ6
bb:annual meet	9JFK&y
bb:annuelle :	=XPGaJ
bb:annulée le	DLDEId
bb:another #	>JTG:_
bb:another year	AL8^C[
bb:ante de	WYMd:.
bb:ante del	_"HSe3
bb:any branch	]J:JX@
bb:any day	RI7I3g
bb:any time	YG6^FM
bb:anyone who	MMGL?^
bb:anzahlung #	PLKH?W
bb:appear on	;LGL<k
bb:appli from	IK=NLd
bb:appli until	AMgJC=
bb:apply from	KL@NHh
bb:apply to	;M@MCl
bb:appointment is	MMGOf8
bb:appointment on	IM@NQX
bb:apr jun	lGFID4
bb:aprè le	9:mP48
bb:are #	gMGNH?
bb:are back	BNLOHc
bb:are clos	<M>LHn
bb:are due	ZB4JaB
bb:are in	>LJL2j
bb:are on	0LRI]K
bb:are open	>M?KaG
bb:are those	IJ@MH^
bb:are to	?M?JU]
bb:are up	PLmMG.
bb:arriv by	TJ@CIU
bb:arriv on	3H=MKu
bb:arrive by	ND)<N_
bb:arrive à	=AbFDG
bb:arrêté au	DJ;GEj
bb:art .	=DSCaH
bb:as a	FHsHY+
bb:as at	9C4KEw
bb:as follow	,fFNKN
bb:as from	;<^JJJ
bb:as of	,>>JH~
bb:as on	AI8NGm
bb:as you	RH[C;J
bb:ask for	MG9DaM
bb:ask us	BOKLaA
bb:asked for	R@3E5^
bb:asked you	:MKNKh
bb:asking for	EMJHBa
bb:at #	UAjCT4
bb:at :	HMHOCc
bb:at any	bE0Ca8
bb:at least	>GWELX
bb:at mine	?MGLf@
bb:at noon	^IXH5D
bb:at our	4KZFR[
bb:at the	jQE<U8
bb:at your	N=FFI^
bb:attendiamo il	g@IJK8
bb:au plus	S?ETWG
bb:auction on	<MGOCh
bb:auf dem	T:3F;_
bb:auf den	>BgS6?
bb:auf ihr	1C<CIo
bb:aura lieu	BaAIQG
bb:aus :	8CBJLl
bb:aus den	LJ5JJj
bb:ausgeführt am	>GFNKg
bb:australia day	CMEK?h
bb:auszug aus	MK<KKc
bb:autolettura :	=H7JhA
bb:automatically on	Z9O:JQ
bb:autopay schedul	8n@GF6
bb:autumn term	UK_LI@
bb:avant le	W+HV^<
bb:avec le	eHaH8F
bb:avez jusqu'au	]G3G_)
bb:avis de	C>KLJf
bb:avise ante	=L@Jc>
bb:aviso de	A@7X?a
bb:avviso del	EKFKJe
bb:away from	A@AMHk
bb:away on	R?bIEA
bb:b #	JAZGe1
bb:b .	MGbJ?@
bb:b f	8DDMIj
bb:baby is	7HCM3o
bb:back at	6IcEUA
bb:back by	<D(L^Z
bb:back for	OKaJ8H
bb:back from	Nf<KT:
bb:back in	[HOGa;
bb:back on	a8PBKC
bb:back the	DL5CfG
bb:back to	;BA=bV
bb:back with	JL9L_H
bb:baja hasta	GM<X=V
bb:balance #	I8XJEU
bb:balance as	ADFONe
bb:balance at	>KHMKf
bb:balance by	b<KMJM
bb:balance due	b5AJ;D
bb:balance is	EaLONA
bb:balance on	(VBMJe
bb:balance ¤	e>JNLB
bb:banco el	Sa;D:C
bb:bank account	6aOKPQ
bb:bank as	;fNON<
bb:bank holiday	]B>LEK
bb:bank on	bX7JB;
bb:bank transfer	GECKAa
bb:bank will	t7;MI/
bb:bar erhalten	<LLNKf
bb:basta una	C?YZ@B
bb:be able	TL]D9E
bb:be added	DV<MD^
bb:be back	JF+GPe
bb:be bill	nL>NN/
bb:be cancell	;IeIM@
bb:be charg	Xs"FE1
bb:be clear	mLCJC3
bb:be clos	6ECLDh
bb:be collect	-R;J6e
bb:be credit	Q=;LC^
bb:be debit	[Y;LG?
bb:be draft	9ZMOOX
bb:be finish	9LDM=e
bb:be given	fNHME;
bb:be grateful	gMKLE8
bb:be hand	:F;EgU
bb:be held	:KHN^L
bb:be here	]LBN=R
bb:be in	S5KO8^
bb:be left	]G5MDX
bb:be lodg	]A3Gc1
bb:be made	SD?CNT
bb:be mail	:J9B=q
bb:be off	5CTD8e
bb:be on	;09ElJ
bb:be out	6GaHHS
bb:be paid	nE"I>K
bb:be post	DL>NEg
bb:be put	O?aH[@
bb:be ready	@F=N]O
bb:be receiv	dJ;AN>
bb:be releas	AGFOId
bb:be renew	8Aa@AO
bb:be replac	@NaJ<Q
bb:be return	:LEJaO
bb:be seen	XMFL>[
bb:be settl	fK5H7G
bb:be shut	?L;NJl
bb:be spent	3JkJ8?
bb:be taken	Jm*DZA
bb:be test	LN@NHc
bb:be there	VHEK;Z
bb:be used	1EhC2J
bb:be with	KB"ZLa
bb:because you	?F8MBn
bb:bedingungen stand	LK:HKg
bb:bedrag staat	C:LLLc
bb:bedrag van	a1KNMK
bb:bedrag voor	YWHLJ=
bb:been on	KN<NHg
bb:been paid	KNYJ_9
bb:been receiv	jOKaC/
bb:before i	eLLLJ;
bb:before it	8LEa>d
bb:before midnight	>JNKBb
bb:before the	oDBW"B
bb:before we	]E<aM?
bb:before you	qI.I69
bb:before your	gKG]93
bb:before {x}	TM<?GW
bb:befristet bis	<EX>3S
bb:began on	@H5JCq
bb:begin :	GJEK<d
bb:begin on	3DIHgD
bb:beginn {x}	HNbNI>
bb:begint op	EA@G1q
bb:begleichen sie	mJHB<:
bb:bei uns	XBaNM/
bb:bei zahlung	iNHFC7
bb:beitrag #	<PGLJc
bb:beitrag für	M@EMI^
bb:beitragsrechnung zur	DJLLHd
bb:bescheid für	IMLMLa
bb:bescheid vom	JKHKGa
bb:bestellen sie	=G=:^Q
bb:betaal uiterlijk	hLLFA:
bb:betaald op	OB;JJ[
bb:betaalt u	YWIJ;J
bb:betalen op	hAJIL;
bb:betalen voor	>CHHGe
bb:betalen vóór	aFAC7J
bb:betrag am	;]GLJO
bb:betrag nicht	eFHAEA
bb:betrag von	6hMMNN
bb:betrag wird	/YJMLO
bb:betriebskostenabrechnung {x}	GK?NHg
bb:between {x}	;FKJXU
bb:bezahlt am	<IHNNg
bb:bij de	QOZ7[9
bb:bij ons	SLNQ5a
bb:bill :	RW?MFL
bb:bill by	_LDI7I
bb:bill date	?@XGB_
bb:bill for	LNCMKb
bb:bill no	@MMNNe
bb:bill period	0EFHGj
bb:bill to	mK=KG5
bb:bis #	1F.?1|
bb:bis :	[/^["A
bb:bis einschließlich	SIF_N9
bb:bis freitag	^KD_6@
bb:bis längsten	aEADCM
bb:bis zum	R?JSVK
bb:bis {x}	E@)a4k
bb:bitte begleichen	aNMMGH
bb:bitte bis	X@OWR'
bb:bitte zahlen	pMKG=5
bb:bitte zum	fLLKC<
bb:bitte überweisen	pLHF=6
bb:bitten um	QIC?_8
bb:bloccato fino	>F7F=p
bb:blood test	GM?Lc>
bb:board meet	IMKN6j
bb:boiler man	<NILZK
bb:bon #	@G8NCp
bb:bond matur	?HaI?G
bb:bonifico entro	OKID@W
bb:book #	FLAO>o
bb:book :	DL<N:k
bb:book before	2L@J5q
bb:book by	#If@6a
bb:book for	MC.JaM
bb:book on	pI5L56
bb:bought on	EGDOOc
bb:box #	0=a?9T
bb:breakdown cover	9GLLMa
bb:brest le	JKCMFb
bb:bring a	JJBG;e
bb:bring this	FK9JDi
bb:brought forward	AFKLEe
bb:buchen den	aKMNN=
bb:buchen ihn	9cMMNC
bb:buchen wir	WaAFG(
bb:bus pass	CLhMJ9
bb:but only	BMdHV>
bb:by #	HAZ]]5
bb:by :	^;GR7R
bb:by bank	AJDLDd
bb:by card	;=CKIk
bb:by close	^I5GFO
bb:by direct	.aEI;Q
bb:by fri	YK@WO>
bb:by itself	4b7KFT
bb:by our	bM>IAF
bb:by paying	rKEF>/
bb:by sat	pMIH:2
bb:by the	W8VO=N
bb:by us	7@XD9b
bb:by you	zC3E.1
bb:by your	0DHNFr
bb:by {x}	PD"OAe
bb:c #	TFbD0B
bb:cad account	DIKMNa
bb:caduca :	AHfLF<
bb:caduca el	58fD8G
bb:calendar year	_KCL>G
bb:calendario de	UbFII6
bb:calendrier des	=HGKBi
bb:call for	cZaC=8
bb:call on	RA4DTa
bb:call us	JFTUa.
bb:came on	BMHOKb
bb:can ask	;N@G_O
bb:can be	>=Y:=a
bb:can do	1I8ANb
bb:can hold	fG6C4R
bb:can still	=JWIMO
bb:can you	XLZ;R,
bb:can't be	8HuL:-
bb:cancel by	9G7e[0
bb:cancel your	?HFGK_
bb:cancell on	9GFALh
bb:cancellation until	DG;3[Q
bb:car park	CG@K4m
bb:card #	YE.KJ_
bb:card again	f59KIQ
bb:card and	;KBL_Q
bb:card by	X+"U;a
bb:card in	07GHaa
bb:card on	fJ+@EK
bb:card payment	Ga@KHE
bb:card valid	KJjMK8
bb:card you	8DQK]M
bb:cargo a	;W=AHV
bb:cargo en	R_HKK4
bb:carri on	XAE@5Z
bb:carta il	Dg9FHB
bb:carte de	BCdH<T
bb:carte le	9h=GIC
bb:cash or	nJJLG4
bb:cash to	VMDM@O
bb:ce lo	ZALIV<
bb:ce montant	YVFA?G
bb:cease on	ACaLED
bb:cease to	<IsL>,
bb:cerrada el	JKKNGa
bb:cerrado el	JICLAc
bb:certificate is	GM]K;H
bb:cesserà il	@BUF<S
bb:cette somme	^Q@?;M
bb:chang on	XIYLD@
bb:change on	?JFM;l
bb:change your	6EaBc/
bb:charg credit	bHJIEC
bb:charg for	<KGLLg
bb:charg from	?AFKMk
bb:charg on	Rf8BF6
bb:charg to	Ea2HKM
bb:charg {x}	<FTIJV
bb:charge :	]I7E?R
bb:charge for	aC9JAO
bb:charge of	8::DAq
bb:charge {x}	7@?LKp
bb:charge ¤	KaGGKG
bb:che il	EF=L>j
bb:che la	@@5Jm9
bb:check account	7WHOLY
bb:check by	sL=@8,
bb:check date	5G>N:v
bb:check in	TG2LaB
bb:check on	cF8NGE
bb:check out	-?LKWY
bb:check up	9I9LPg
bb:check will	9HBE@k
bb:chez vous	;>F<YX
bb:chf #	]4?<?T
bb:chiediamo di	mIII=6
bb:chiuso il	CJCKEc
bb:choose by	BJ@GaI
bb:chèque n	;KOPOg
bb:chèque à	hMHD<?
bb:cierra el	Q8d@8E
bb:cierra por	BF9H;p
bb:clas :	7F3IXT
bb:class begin	MNMNEa
bb:class start	BMFNJe
bb:classe de	@IAONe
bb:clear by	zJ<E5,
bb:clear it	UOCMX=
bb:clear on	:KFNFl
bb:clos :	8E=N9p
bb:clos balance	BDFLKf
bb:clos for	KI,G/v
bb:clos from	?N>MGr
bb:clos on	78rDG@
bb:clos to	YM+K;g
bb:clos {x}	BM/L>x
bb:close of	]EXB7D
bb:close on	;EYXa<
bb:coach leav	=JFK[Q
bb:cobro en	9iJMJ8
bb:collect :	==CL5r
bb:collect by	@MEK_K
bb:collect from	B6>LBk
bb:collect it	GBGMaV
bb:collect on	Gk>K9@
bb:collect the	aa?JU9
bb:collect this	6iLNI:
bb:collect your	7>@La]
bb:collect ¤	JeBMLB
bb:come and	3ITKAg
bb:come back	WINL7R
bb:come by	aH==.[
bb:come down	ZK6LER
bb:come in	aG9[5G
bb:come off	Iao?65
bb:come on	"8,E]^
bb:come out	VP5J<S
bb:come to	BDaFRF
bb:coming up	i@YK<9
bb:commande du	JFFMGi
bb:commenc on	<HOLDY
bb:commenc {x}	BMjNN6
bb:commence on	;L8HIo
bb:como muy	N;R[9I
bb:compra :	HJAOGh
bb:compte :	6eGLAE
bb:compte de	a;@G>L
bb:compte le	XM@CBP
bb:compter du	58FF;w
bb:con #	EY5YHX
bb:con efecto	CC6HFl
bb:con fecha	8D3^7k
bb:con la	J@TR-i
bb:con scadenza	@JSMKX
bb:con tarjeta	W><F@[
bb:con valuta	;RFML]
bb:concepto importe	CKLMLa
bb:concert is	=KIMVS
bb:conclud on	>JmKC7
bb:conclude il	GGhJC8
bb:concluye el	E>fHB=
bb:condition général	IFALDh
bb:confirm that	=MBLDf
bb:confirm your	:L<NJd
bb:conseil de	KOLO7h
bb:constaté le	@NKNCf
bb:conto al	JHHLKa
bb:conto entro	5<DB5p
bb:conto il	@oGJD0
bb:contract eindigt	NLlKN4
bb:contract period	NObMN?
bb:contract runs	LNBKJa
bb:contract with	;LQ?IV
bb:contrato se	@Ei:EG
bb:contratto del	;E[JJZ
bb:contratto scade	NMcML@
bb:corso :	BJAM<i
bb:corso dal	KMgMK:
bb:corso finisce	GFfMG:
bb:cosa importo	ZcIFF/
bb:could start	?JMOFe
bb:could you	lL=B<@
bb:council on	EL@OLa
bb:coupure d'eau	HMJL<e
bb:coupée le	JJINEc
bb:cour jusqu'au	LMaDFD
bb:courrier du	FGGKKd
bb:court jusqu'au	8Hb<SA
bb:court on	1I6KaV
bb:cover :	@GLIEX
bb:cover ends	BIjLK8
bb:cover from	FIAKHc
bb:cover stop	KNhIL7
bb:cover will	>LUIJQ
bb:cover you	BMAIFb
bb:cover {x}	?HELJa
bb:credit card	VG:IIV
bb:credit on	8FANJn
bb:credit to	WC9K9Z
bb:crown court	DN:NaL
bb:cs #	CMHMJc
bb:cuenta :	PaHJJ4
bb:cuenta ante	O?KJ?]
bb:cuenta de	=qDE@<
bb:cuenta del	k@EKB6
bb:cumple el	KHjGL7
bb:cuota #	hE?KJ<
bb:current account	I=JMKa
bb:current month	AHFMMe
bb:curso :	FHPH>Z
bb:cut off	oG=H?6
bb:d #	;A_HHJ
bb:d .	;KNMIb
bb:d d	<MHNLg
bb:d o	DM5LJm
bb:d'effet :	JKANIf
bb:d'ici au	e2MOQ;
bb:d'ici le	Y5/ZTE
bb:da lei	B99D_W
bb:da pagare	jHJGF;
bb:da versare	TE>EAV
bb:da {x}	@F:F4q
bb:dagteken :	BJDMFj
bb:dal {x}	O=]9UD
bb:dalle ore	CFFFIb
bb:dan moet	=L>Z,Y
bb:dan op	JIaZD;
bb:dan uiterlijk	:L8X[6
bb:dance school	HKDLGe
bb:dankend erhalten	F@IML]
bb:dann zu	EHMKLa
bb:dans votre	79=];i
bb:das geld	cV.)TD
bb:das jahr	a=BCIH
bb:das nicht	@HS^N=
bb:dat het	aDD=BK
bb:dat kan	S@RVLB
bb:dat op	aA9Z?B
bb:dat uiterlijk	4KAaBQ
bb:data :	X48ISQ
bb:data de	FCFNKg
bb:data di	*OaE>[
bb:date amount	W5IIHN
bb:date and	JNJOBd
bb:date by	lN<LE6
bb:date d'envoi	HMHNJa
bb:date d'expiration	?E_JHE
bb:date d'échéance	WaPIE<
bb:date de	*X[JBa
bb:date des	FGDLHh
bb:date description	S=HHFU
bb:date detail	@HIMKh
bb:date du	R[L@:K
bb:date due	^;6DRB
bb:date for	r@SHa"
bb:date gros	6JMNMk
bb:date is	0BLa5Z
bb:date issu	KMGNMa
bb:date item	>JLMId
bb:date limite	Y8XV@B
bb:date of	:ETHHb
bb:date on	RDZG=J
bb:date s	7H^JBK
bb:date transaction	?HMMHe
bb:date tuition	aKONLB
bb:date valeur	BDKLJd
bb:date with	lJDME6
bb:date without	aNGMFB
bb:date {x}	g;ZH?9
bb:dated :	<JCLBo
bb:dated as	KMCMLd
bb:datum :	<Q1I%~
bb:datum bedrag	0?ONNp
bb:datum der	=K>JAm
bb:datum splatnosti	eE@E;@
bb:daté du	=JOOMd
bb:day :	"CK?%r
bb:day before	_a:E9J
bb:day for	]>M>^9
bb:day is	NFaCNE
bb:day of	0<Z:/[
bb:day on	/MR_VE
bb:day to	TA0]l"
bb:day with	9JWG5[
bb:days :	e@2L>J
bb:days after	BKBB;f
bb:days ahead	cJELAF
bb:days and	9I^NXH
bb:days before	BaRV:M
bb:days of	AFKG3g
bb:days so	bM8L>O
bb:days that	GKaCRG
bb:dd :	UEEM?a
bb:de #	V9^<0T
bb:de :	b;IKKD
bb:de app	DMAa7_
bb:de baja	5Ca^0A
bb:de cargo	YNQF@H
bb:de compra	HJENJe
bb:de compte	HFHLCb
bb:de eerste	SbC@FB
bb:de emisión	>GELFn
bb:de facturación	BL<G]S
bb:de février	R]OJ6B
bb:de garantie	D^gKJ0
bb:de ingreso	aHILMD
bb:de invierno	AN9I;k
bb:de la	M:B>Cj
bb:de laatste	FSdC>C
bb:de location	ELkML6
bb:de nacht	LJGMCf
bb:de nota	>^HL?M
bb:de nous	VIS[B7
bb:de pago	[=:CEP
bb:de paiement	eX@CB<
bb:de periode	BOBNLe
bb:de premie	YW=CCK
bb:de printemp	EHACAk
bb:de que	ZF7a8Q
bb:de su	<lBS5C
bb:de tu	;_aKB?
bb:de validité	CJfIH>
bb:de vencimiento	Q4ZJ@M
bb:de verser	dHCIH>
bb:de votre	OoGaW"
bb:de week	FJEL<d
bb:de ¤	eDTB5A
bb:deadline :	UA;La4
bb:deal on	=K?NLe
bb:dear mr	rAIHB/
bb:debit :	5[IK@S
bb:debit credit	DHLMIa
bb:debit on	XX9H:F
bb:debit order	Kj<LD3
bb:debit your	^]MMN4
bb:decorrenza :	KKANEh
bb:deduct from	XjFNH2
bb:deduction date	pDGLE1
bb:deel #	Ph;I;5
bb:del #	PCH=g?
bb:del periodo	>LdHGB
bb:del {x}	K:eHEF
bb:delinquent after	j>2HE?
bb:delinquent if	hMJLK6
bb:deliver by	>LEKaF
bb:deliver on	HNIOe=
bb:delivery on	EM@LAd
bb:den betrag	a^EA;?
bb:den eingang	JMNILa
bb:den ferien	?I>K@i
bb:den vertrag	:G<SZ_
bb:deposit by	IF?G]M
bb:deposit date	6FFNIn
bb:deposit of	]G@L8M
bb:deposit on	5^BOHS
bb:deposit paid	>NOPPc
bb:deposit receiv	9LONMi
bb:deposit ¤	b@LL?C
bb:depui le	,A0D7~
bb:der am	;HEMJh
bb:der beitrag	cDHLKB
bb:der betrag	aY?AAD
bb:der vertrag	FE_;BN
bb:dernier délai	EK>a=Q
bb:dernier jour	LCKV0W
bb:derrama #	ba6LF/
bb:derrama para	bIMJJ?
bb:derzeit bis	MOjIL5
bb:des prochain	BA?L@n
bb:des {x}	CLINGf
bb:description charg	T>IGES
bb:description charge	BILONe
bb:desde el	JNJM9_
bb:desde las	LM(MH{
bb:detail amount	CKNNMa
bb:detail out	CJIMJe
bb:di #	?U@75l
bb:di emissione	DB@MGf
bb:di gennaio	7WCJB[
bb:di pagamento	dBFKHB
bb:di scadenza	/aiKL2
bb:di sosta	MNLN>d
bb:di via	JFWL>Z
bb:di ¤	MD>K;f
bb:die #	SaZ@=?
bb:die erste	MY:G8[
bb:die karte	DKcH?E
bb:die miete	aHRG@F
bb:die neue	>[@H>a
bb:die nächste	:V]LX?
bb:die rechnung	eIGGD?
bb:die zeit	FLdLJ@
bb:die übrigen	FLFKaC
bb:dies angebot	=JFDYR
bb:dies on	UCiI:8
bb:direct debit	"c4@K^
bb:dis le	;LTf7;
bb:disappear on	:?]J]>
bb:disdetta del	MMZ9IX
bb:disdetta entro	ELAe>C
bb:disregard the	@NKOJb
bb:divieto di	MNLN>d
bb:do it	:K9S_P
bb:do not	6K:dIY
bb:do so	bK[IT)
bb:dob :	<I:K@q
bb:dob {x}	ILJNLa
bb:doc no	?MJNNd
bb:documento di	HHFMBb
bb:doen we	3YDEZI
bb:doit nous	aG:Z;K
bb:done by	BM5EbS
bb:done on	2EfJ<F
bb:door by	]L<K:R
bb:door on	EG@MJg
bb:door open	COKOJc
bb:down for	aGEGW=
bb:down on	3D[KGa
bb:draft on	9[FNNV
bb:draw is	;KEN<n
bb:draw of	CKHONd
bb:drop in	PLHL.l
bb:drop it	bI6EU=
bb:drop off	Q>bB8K
bb:dt .	_>8J<Q
bb:du #	O:5I_L
bb:du lundi	GIAH<l
bb:du {x}	DB^G9U
bb:due :	S>e:a(
bb:due after	gH=MLH
bb:due amount	rAMML2
bb:due around	=J:L8k
bb:due back	8C8Ik<
bb:due before	GIbG-P
bb:due by	KVaCBM
bb:due date	m;7FGA
bb:due dt	a?DH8F
bb:due for	?8c>>O
bb:due in	:99EMk
bb:due on	[3%GTW
bb:due to	";XCBr
bb:due {x}	07:H[m
bb:due ¤	hLMON;
bb:dura hasta	AMa@=M
bb:durata :	GKTG=R
bb:dès le	9>VD;_
bb:débit crédit	GDKKHd
bb:débité le	>dHMK?
bb:début de	GV9MAb
bb:délivrée le	IGCMFa
bb:déposé le	<]?F]A
bb:dépôt :	D<=KGm
bb:día :	1=O=XO
bb:día de	_9W@0N
bb:día para	VH@eJ2
bb:dû le	U6GL>T
bb:e #	jC=G/H
bb:e .	U^XGB:
bb:e f	MIVL@P
bb:e il	IF=MAf
bb:e la	>79IXb
bb:e mail	8CSRTX
bb:e termijn	S@HMKQ
bb:e termina	JNbLHC
bb:e va	PLBIc<
bb:each month	4g=JIR
bb:each on	c7MOMB
bb:each payable	bMOOO>
bb:each to	[JFK>O
bb:early bird	>KAMCk
bb:early on	@LBNMc
bb:ee ee	AKFI>d
bb:een envelopje	aLAI:O
bb:een jaar	BWNXZ3
bb:effect from	8AaDFO
bb:effect on	9L[LEP
bb:effective :	CM=NFm
bb:effective date	]H'HGS
bb:effective {x}	KKrLL.
bb:ein :	9bLMYA
bb:einde van	BGn>I6
bb:eindigt op	T=aC@F
bb:eine monat	dJFKLA
bb:einer frist	@Jl5H:
bb:eingang ihrer	ILLIJc
bb:einlösbar bis	8B_=PH
bb:einzahlung bis	dMMLJ=
bb:el #	i<@KE@
bb:el ascensor	aGIJHB
bb:el banco	?h@IE?
bb:el contrato	8Ba;7K
bb:el día	QSYW6B
bb:el importe	TaHD=J
bb:el mart	TF7BQZ
bb:el pasado	BA=MHi
bb:el primer	?a=GEQ
bb:el próximo	@cWVM2
bb:el recibo	IaAE:P
bb:el seguro	7ESJHa
bb:el taller	PJAI;_
bb:el viern	aF7]V/
bb:el {x}	NZI7bD
bb:elle sera	IbELIA
bb:email of	HNCNMb
bb:emessa il	GFHMGc
bb:emesso il	@CCLAe
bb:emisión :	@G:LDr
bb:empieza el	AD>I^N
bb:en #	-DK>Rn
bb:en congé	BK3?<l
bb:en cour	EBh=8E
bb:en cuenta	M]:G]<
bb:en curso	FGcHDB
bb:en dat	8BRDFa
bb:en de	LDAF>c
bb:en dos	aYBI6F
bb:en eindigt	MKmMK2
bb:en el	P;GNYM
bb:en is	JIFNBb
bb:en la	OQ"]f>
bb:en ligne	]@=D_=
bb:en met	PE_VG@
bb:en op	>AZJ[C
bb:en recepción	DC5Xc>
bb:en service	MNDMFc
bb:en su	VJ<ANU
bb:en troi	H7KLL^
bb:en tu	Wf:E=6
bb:en vigor	5AVE2^
bb:en vigueur	?HRJ>_
bb:encaissé le	7HLONj
bb:end :	4K@FJf
bb:end date	:FfCF?
bb:end of	g=]V;0
bb:end {x}	?M=JMe
bb:ende :	8F.J<s
bb:ended on	:F/EBs
bb:endet am	0;U_7H
bb:endet mit	BCZF]-
bb:ends :	A<WC<N
bb:ends at	>MaK@I
bb:ends on	'BhQ1F
bb:entgelt für	GIEHJd
bb:entitl to	8K7LGn
bb:entre el	Y8:L<^
bb:entre le	97:FV^
bb:entro :	@IeLL3
bb:entro il	]&;TaA
bb:entro {x}	[V*UFP
bb:envelope by	eLIKN8
bb:er ist	VD?F?^
bb:er op	fA>A=F
bb:erlischt am	:Ala=,
bb:erstmal am	EhAML9
bb:es am	QC<I8i
bb:es el	^EFOa=
bb:escrito hasta	IK<RUQ
bb:est en	=JGE;g
bb:est fermé	KNCNIb
bb:est garanti	GI@L>f
bb:est valable	DMxJA)
bb:est à	b>H?c3
bb:estará en	>=8KBr
bb:estimat delivery	BGBJ:h
bb:estratto conto	FDDKHi
bb:et le	UaLEV>
bb:eur fällig	^:FOJN
bb:euro #	RA@KKX
bb:euro è	d>CLFF
bb:exam :	GMENaA
bb:exigible le	oO:F>2
bb:exp .	=@HFD_
bb:expect it	BMEH=c
bb:expect the	OLCH?Y
bb:expect to	-I7E0x
bb:expir :	UBaD;?
bb:expir at	:NcNNE
bb:expir on	,AcF>M
bb:expiration :	;CpJ@1
bb:expiration date	6AMFBZ
bb:expiration le	LKaNJA
bb:expire le	;=^E-L
bb:expire on	1DBJeP
bb:expiry :	@HOHBW
bb:expiry date	-@kEAB
bb:expiry of	FKpMM/
bb:f #	OB@LDY
bb:f .	KG_JZ=
bb:factura #	1?GLGs
bb:factura del	>GCEaG
bb:facturación :	EN?NLe
bb:facture #	6EGLJq
bb:facture de	aCLNMD
bb:facture du	E?KMJl
bb:facture n	CFHOMh
bb:factuur #	J=AKId
bb:factuur van	Y9EIGQ
bb:faire parvenir	jGKC@;
bb:fait le	AGZK<R
bb:fait à	DA0G4t
bb:fall due	k?IC2=
bb:fall on	_?+F<K
bb:fase #	DK@NEk
bb:fattura #	?@FLHw
bb:fattura del	=DaLEM
bb:fattura n	IHKONd
bb:fecha :	&Q8E6x
bb:fecha concepto	FELLLc
bb:fecha de	@KQ<OZ
bb:fecha del	EMAHCk
bb:fecha límite	^=TZ@=
bb:fecha tope	f74W6A
bb:fee for	?MBMFe
bb:fee letter	AMNONb
bb:fee of	DCIMIa
bb:fee period	>IDLMg
bb:fees are	aJCMIG
bb:fees for	dKALL@
bb:fell due	?F<K@g
bb:ferme du	MNAOMb
bb:fermé du	LL:MJk
bb:fermé le	JKDKEf
bb:fermée le	FHHMDc
bb:fibre #	CJPMIa
bb:file :	<AIMLa
bb:fill in	BNHLe=
bb:fin de	M5v::1
bb:fin du	]@UFDG
bb:fin le	I@Q4<W
bb:final balance	Y^GNJ4
bb:final bill	4KKLHl
bb:final date	uGANE-
bb:final day	IFWI:Q
bb:final instalment	KC@MKa
bb:finaliza el	CHlGH5
bb:fine if	mMILF5
bb:fine of	hJCL@>
bb:finisce il	@8iE<>
bb:finish by	5H'G3z
bb:finish on	?=uB>7
bb:finit le	FDlAA5
bb:fino a	QFNa0M
bb:fino al	P5SRLL
bb:first aid	:DZK;Q
bb:first day	E>&FJl
bb:first half	O<LMDW
bb:first instalment	R]NMN8
bb:first lesson	><=FkC
bb:first of	gM@LGD
bb:first on	Ja7J?N
bb:first one	f[@M><
bb:first payment	Q)?JCa
bb:first quarter	T<HLLQ
bb:first time	NZ=KIO
bb:fissata per	?BFCeG
bb:fixed for	AL2MaW
bb:fixed rate	8DeMKG
bb:fixed until	@MQKGV
bb:flat #	OHPK;W
bb:flat on	6K?LgC
bb:flight from	KNFOLa
bb:fois .	M9LMMY
bb:fois le	>gUJB:
bb:follow by	8G?I9k
bb:for #	?6WYHW
bb:for :	*?THgI
bb:for a	8aKPYO
bb:for all	<^[Ka5
bb:for another	:LZI9S
bb:for anyone	>NEM=g
bb:for by	CNCK<d
bb:for free	=FgLW3
bb:for good	bFMJBA
bb:for it	dY&?%M
bb:for jury	MOFOaB
bb:for new	?B4LGn
bb:for one	;KOLHX
bb:for our	:L^L>W
bb:for payment	c=@J?C
bb:for renewal	>?a>CO
bb:for service	6LiM=;
bb:for the	^L6DE[
bb:for three	EObLHB
bb:for twelve	IJELJa
bb:for two	8ETZBP
bb:for which	]LZ]H4
bb:for year	3L:KKr
bb:for you	M=]Gn0
bb:for your	b6VEEE
bb:for {x}	WC.JQT
bb:for ¤	M>7Q7a
bb:force since	LN?OMb
bb:force until	FKPI@W
bb:form #	UK@J4U
bb:form back	CNKZa0
bb:form by	XF=TJM
bb:form of	CGFNDh
bb:form to	?NKGRU
bb:forward to	QMFIaB
bb:fr #	FGJNIb
bb:fr .	X_7K7A
bb:frai de	7JLNGk
bb:free cancellation	CG:3YV
bb:free entry	7ERJ?Z
bb:free for	@K3N5v
bb:free trial	GIaMKC
bb:fri #	BOJNAd
bb:friday {x}	=L?MHi
bb:frist bis	SJ8A@a
bb:frist von	@Jl5H:
bb:from #	(@6HbZ
bb:from :	FM9NJl
bb:from monday	=JALIg
bb:from sunday	>JLLHh
bb:from the	>NK@jE
bb:from us	NFM90_
bb:from you	s2MZT"
bb:from your	hb@@41
bb:from {x}	CDoEA>
bb:from ¤	CKMOMc
bb:full amount	oLFKH2
bb:full by	aJ>IAL
bb:fund by	UMAE7Y
bb:further to	<D;KGn
bb:fv #	<FaKGJ
bb:fällig :	RCaHV+
bb:fällig am	q5QCN1
bb:fällig betrag	%zMNN8
bb:fällig gewesen	7<@LFl
bb:fällig werden	Q]7G83
bb:fällig zum	H<CKI^
bb:fälligkeit :	cK[IB/
bb:fälligkeit betrag	x"JKJ7
bb:fälligkeit grundsteuer	e=KJJ<
bb:fälligkeit {x}	eHKOM<
bb:fälligkeiten :	hFJMI;
bb:fälligkeitstag :	S>?HAV
bb:février :	S^6L7K
bb:für #	V=R]]9
bb:für das	RKPa;@
bb:für den	#WOGPa
bb:für die	6@QH1l
bb:für ihre	^M]HE>
bb:g #	;E]KIN
bb:gaat in	H:5EEo
bb:gaat op	;e4GCP
bb:galette des	HJMN6l
bb:gas used	KO<ONf
bb:gate on	ALANEg
bb:gave on	HNEKCh
bb:geb .	ADDJCq
bb:geben sie	:JUaL;
bb:geboren am	KNIMJa
bb:geht am	;=dEIM
bb:geht bis	IHXa0A
bb:gekauft am	AF=L@j
bb:geld bis	HLIEaJ
bb:geld ist	7GEJFj
bb:geld nicht	WF:?Fa
bb:geldig t	DKJ>=Z
bb:geldig tot	@FZD=P
bb:geldt tot	6HKAXQ
bb:geliefert am	CIGNMd
bb:general meet	>LENSX
bb:gesendet :	GG?G=j
bb:gesloten op	FH@K;n
bb:get it	QK6?XU
bb:get the	aJ^L8@
bb:get your	FJ9CfE
bb:get ¤	iNNME8
bb:gibt es	8G8DNe
bb:gift card	4@;JAq
bb:gift of	@ZSONJ
bb:gilt bis	;Ja65U
bb:gilt noch	JNkKH5
bb:give you	hJMA7F
bb:go back	0J;M<v
bb:go on	O^JE7K
bb:go out	EWPL>V
bb:go to	N=4@Kc
bb:go up	573H;z
bb:goes back	9C?KEk
bb:goes off	3i6GEK
bb:goes on	3DMJ=b
bb:goes out	Vc&JAA
bb:goes up	5A=LCp
bb:going to	V<OJCV
bb:good after	8Laa<J
bb:good for	9LgMBE
bb:good on	aEMI=C
bb:good through	+>_E?M
bb:good till	?MBMGd
bb:good to	9GPK?Z
bb:good until	*FTERP
bb:got it	TK<D:[
bb:got your	1HGNHp
bb:graag uiterlijk	dMJGAB
bb:graag voor	kIHJ2@
bb:grant on	LK;NLe
bb:grant to	^L[LM:
bb:grateful to	dOKMF<
bb:ground rent	cHENH@
bb:guarantee on	DKkMK7
bb:gültig ab	LI2KHp
bb:gültig bis	AIa@7I
bb:h #	XHWJ5M
bb:haben bis	[L=>=[
bb:haben sie	9E?I@l
bb:haben wir	Z<V<PK
bb:haben zu	_JMMJ@
bb:had your	aI<IAP
bb:half on	aaFNF=
bb:half price	7K<K;k
bb:half term	SJ4F3c
bb:half year	]DPG@F
bb:half yearly	:AILGo
bb:half ¤	ZYJLF>
bb:hall on	7LENWX
bb:hand by	LKXaS5
bb:hand in	DK[Aj2
bb:hand it	AJ=I9l
bb:hand on	^MAL>L
bb:hand out	QG6DDa
bb:hand over	TG=J?a
bb:hanno tempo	3L:G:m
bb:has been	[F=TSL
bb:has not	PLBD5Z
bb:has to	^BQS?H
bb:has until	)L->]]
bb:hasta :	VHa5-J
bb:hasta el	O-KX[G
bb:hasta las	AKqIC2
bb:hat am	BI?LDi
bb:have a	@M=YZJ
bb:have been	>JUB?_
bb:have it	JG3SL_
bb:have not	CK[F<a
bb:have paid	?MCMLf
bb:have the	JBK/Ba
bb:have this	qMKJ5:
bb:have to	VCS3c7
bb:have until	jD2aM:
bb:have written	GNJMLb
bb:have your	aCR[J=
bb:he has	<NIN?i
bb:health form	DMIIf6
bb:hear from	F@I^QD
bb:hear on	LLCM@_
bb:hebben uw	IDBFBg
bb:held on	9LGN6u
bb:held until	f?*F5K
bb:hemo recibido	GIGMJa
bb:here by	uK9D07
bb:here on	DK=NcI
bb:het bedrag	aN;><J
bb:het eerst	:dCFBL
bb:het nieuwe	=e@]<;
bb:het ons	@IaSE8
bb:het uiterlijk	B@@_Z9
bb:hij is	BIFH>g
bb:him by	;HECTb
bb:history :	@I>M_J
bb:hogar #	=IBMNi
bb:hold for	9KhJ>E
bb:hold it	]F8ILS
bb:hold on	@JXG?Y
bb:hold the	fNKOM<
bb:hold until	7I_E6N
bb:holiday :	HKaLGK
bb:home on	aI4KYD
bb:hope to	XKBI9T
bb:hp #	JK=LMc
bb:hygienist visit	BJBMj5
bb:höhe von	a?DNJE
bb:i #	H<gE<;
bb:i e	W^[IC3
bb:i have	jLJJ<C
bb:i lavori	CKBGId
bb:i will	[F6LFO
bb:i'm away	DMBLFd
bb:if it	OJBQ9a
bb:if it's	eLHSF;
bb:if not	?GX6^L
bb:if paid	^E;GBJ
bb:if this	]IR>IG
bb:if we	bDZ,a;
bb:if you	1?=HBw
bb:if you'd	[JAJd1
bb:if your	6MC[B_
bb:if ¤	W@:A=X
bb:ignore the	7KDKCk
bb:ihn bis	aKCCW:
bb:ihnen bis	UH??0]
bb:ihnen das	>K>QaL
bb:ihnen wird	NNGN?d
bb:ihr abo	KMo:G7
bb:ihr konto	8EELLg
bb:ihr schutz	CGgJI8
bb:ihr vertrag	=H8>En
bb:ihre kündigung	@J7b<[
bb:ihre letzte	;HFJ@h
bb:ihrem konto	R[FJI@
bb:il bonifico	LI===a
bb:il contratto	>]_8AD
bb:il corso	CHFF;f
bb:il est	KIQD<Y
bb:il giorno	UYAI/d
bb:il pagamento	cCEB>F
bb:il primo	EFaI?M
bb:il prossimo	dV8G4D
bb:il rinnovo	?J?l67
bb:il saldo	iA9DC;
bb:il se	FabHF3
bb:il suo	O:d<R?
bb:il tecnico	EDBJcA
bb:il tuo	CGeMDA
bb:il vous	>BBZ<a
bb:il {x}	a:M@?P
bb:im vorau	SFBG@S
bb:immer zum	e?=JJD
bb:importe ante	ZLHD>M
bb:in #	daG>R<
bb:in :	CKIN8j
bb:in a	eKBI3U
bb:in advance	_E@KFJ
bb:in and	VNDLZ@
bb:in any	CK:FGe
bb:in at	XH=H^A
bb:in balance	@IJMKh
bb:in before	aMJLZ;
bb:in by	lC#OW5
bb:in conto	<WIKAQ
bb:in corso	T:r<9.
bb:in data	5[=J>X
bb:in de	-I)JY^
bb:in der	.C[LKY
bb:in dienst	HJFNDf
bb:in een	aLAI:O
bb:in effect	GNHK@a
bb:in for	YH9K@[
bb:in force	3CbA2N
bb:in full	U?5F<_
bb:in my	VMZ[M3
bb:in on	W;1G*a
bb:in one	mF?LC6
bb:in our	_F;]-J
bb:in segreteria	aMHBa<
bb:in studio	A>JSa=
bb:in the	S?1CiI
bb:in three	98BKJp
bb:in twee	cDLOL@
bb:in vigore	CJAH>e
bb:in writ	9K3]i'
bb:in your	"?RNTj
bb:incasso van	D3KNMn
bb:includ in	H9<MJa
bb:inicia el	B=[JBN
bb:inicio :	IJGL8l
bb:inspection :	LNDOIc
bb:inspection due	;BjDA0
bb:installment due	5DNNIk
bb:installment of	eHEOOA
bb:installment ¤	jKKOM8
bb:instalment :	n7MNN7
bb:instalment are	kGJNF;
bb:instalment of	Z;DJJO
bb:instalment will	1aCLHW
bb:instead of	JE5I=l
bb:insurance is	?JXKZF
bb:insurance you	HMfON<
bb:interest paid	=NBOMi
bb:interest rate	3DNNMc
bb:into a	aFPHH@
bb:into the	ZG8JCS
bb:into your	)7AJC}
bb:inv #	<JJNLi
bb:invitiamo a	dNIJK>
bb:invoice #	8EIKFs
bb:invoice date	IHAJId
bb:invoice of	AMNNNa
bb:is asked	uKCKG*
bb:is being	3IEH?e
bb:is book	(DAJW_
bb:is by	TJ3Dc?
bb:is charg	5h;MEB
bb:is clos	,J'J4~
bb:is coming	@HXMSU
bb:is dated	8J]IGR
bb:is due	aLOCR@
bb:is effective	<KCOHh
bb:is er	CJBI@b
bb:is fixed	GN<NaI
bb:is free	=H;L8n
bb:is gesloten	KL>MEi
bb:is good	*DkHW<
bb:is grant	:MhLH<
bb:is held	aF0K7L
bb:is in	9BOU5a
bb:is left	aZUMG1
bb:is made	WK8LHa
bb:is need	VH.HYZ
bb:is no	8KKIA^
bb:is not	=EWB@Z
bb:is now	_I@JXG
bb:is on	"O+?kU
bb:is only	<K[G7L
bb:is op	5%7;i[
bb:is open	OJ3J[W
bb:is over	"[eE8I
bb:is paid	lIUIE7
bb:is payable	e>9LCE
bb:is plann	W?CL@W
bb:is receiv	JJ=HI]
bb:is register	LOjMF8
bb:is requir	9JTJB^
bb:is shut	;N3M@q
bb:is still	MM=NKZ
bb:is taken	_W@NE<
bb:is terminat	FMbVJ8
bb:is to	wD2E-6
bb:is until	YNQa:5
bb:is up	">oC1D
bb:is valid	4IVH@T
bb:is want	cLINI?
bb:is your	GCqF1?
bb:is ¤	KS=LEX
bb:issu :	FLAMHg
bb:issu by	?J[G:Q
bb:issu on	JL2NKr
bb:issu {x}	ELDKIa
bb:issue :	8KJMIk
bb:issue date	*DHKBw
bb:issue of	@GPJIU
bb:ist ab	HH;L6o
bb:ist am	[6"8aS
bb:ist bis	>GO9k<
bb:ist der	V?;[DU
bb:ist die	dH?M@A
bb:ist fällig	[=]M<8
bb:ist mit	JCaA=H
bb:ist vom	LOBN>j
bb:it :	WMbLE1
bb:it again	6_ANOR
bb:it arriv	dMFIK6
bb:it at	aJ]K8=
bb:it back	EG[<MQ
bb:it before	SAL6DZ
bb:it by	T><HWS
bb:it can	7NkH8@
bb:it come	AJeMJ@
bb:it ends	=Hw9B,
bb:it from	Y75E:a
bb:it has	OJaD/M
bb:it in	a@LYAA
bb:it is	Z>d^F/
bb:it must	DL6CeO
bb:it no	aL:8[9
bb:it off	eBZCU-
bb:it open	>NVNFW
bb:it out	TB.BMY
bb:it reach	oNHE:7
bb:it runs	>JnFJ3
bb:it should	OLDK9_
bb:it stop	8MaCLJ
bb:it to	a=L9LH
bb:it until	PC@Ai@
bb:it up	lIGR?9
bb:it was	7]EL?]
bb:it will	*=NF5d
bb:it'll be	%X8HT[
bb:item amount	AMNNMb
bb:its door	;J<K>p
bb:its end	EMlLL8
bb:jaar en	KLmKH3
bb:jaar tot	JM]G?J
bb:je #	]RLON@
bb:je dat	]K>G>[
bb:je op	A@EKCh
bb:jour pour	MJ;_T<
bb:junta del	5DAIPa
bb:junta extraordinaria	DLGNLa
bb:junta ordinaria	JGGKn2
bb:jury service	?KaM]>
bb:jusqu'au :	AHa_<-
bb:jusqu'au {x}	HM6X_L
bb:just after	MS?IJR
bb:k #	]CIJ?M
bb:kan t	>G:cNI
bb:kan tot	VC"ab;
bb:kan weer	LMBX@a
bb:keep it	H@ZHb2
bb:keep the	aIRJ:O
bb:keep your	sG6K9/
bb:keer ¤	aZGJK7
bb:keys on	?IeL9E
bb:kindly pay	cNNOM?
bb:klasse #	;H<L_Q
bb:km h	HMFOId
bb:know by	.GRT^1
bb:kommt am	3K4AXU
bb:komt op	]@:Ja=
bb:konto ab	>bONOC
bb:konto de	:cMNNG
bb:kr by	fMDLE:
bb:ksh #	hA<K8@
bb:kun je	KG<Gi3
bb:kundennummer #	AIGMIi
bb:kunt u	:L,7Y]
bb:können sie	WJWLQ(
bb:kündbar bis	:C)u:3
bb:kündigen sie	9M5o8=
bb:kündigung bis	JNCaDA
bb:kündigung muss	CN9j:=
bb:kündigung vom	NNE>Jh
bb:kündigungstermin :	CJ;eA@
bb:l #	FG:MKo
bb:l'assemblée générale	?FCJTU
bb:la app	WG8cM1
bb:la baja	AI:aBT
bb:la casa	KJGMh7
bb:la cotisation	8bFMLM
bb:la cuenta	_c@E3=
bb:la cuota	aa=H@?
bb:la date	S<VA>O
bb:la disdetta	BI;jE;
bb:la facciamo	HICKCc
bb:la factura	=DHLKk
bb:la facture	@HELKh
bb:la garanzia	@AVGBW
bb:la junta	0=5G_X
bb:la ley	FE8D?o
bb:la loi	JLINLa
bb:la mairie	^JHH9a
bb:la mitad	a^DJA7
bb:la piscina	GJEKBc
bb:la polizza	K>LF:]
bb:la preghiamo	hJHE=;
bb:la primera	cU?KA:
bb:la prossima	9]AFYK
bb:la próxima	8]?FOL
bb:la période	EJcJHB
bb:la renovación	5=Tc6<
bb:la revisión	BG>FEf
bb:la scala	@EALWU
bb:la semana	GHAK@g
bb:la solicitud	@KWE8X
bb:la somma	ZCC@4Y
bb:la sua	1E[<MV
bb:la última	>HY@[C
bb:laat het	AJYWJ:
bb:laatste dag	3DeX2@
bb:laatste op	E:M]ZB
bb:lady day	SL;KFX
bb:lang op	>HECLa
bb:laps on	1CKEAa
bb:lapse on	5HOIFZ
bb:las #	<IjH=>
bb:las clas	CF9HXT
bb:las obra	FF@I;j
bb:last date	lBDGi"
bb:last day	H;WM[F
bb:last done	FK>KBe
bb:last instalment	3AFKIm
bb:last on	^N?NEE
bb:last one	L9aGBP
bb:last payment	>@DKFf
bb:last service	@NBJEc
bb:last until	4HmF9A
bb:late fee	:GJNKh
bb:later than	aBIPY=
bb:latest by	ZLT=U.
bb:laufzeit bis	FJg5=E
bb:le #	S]U[O7
bb:le :	M>]S2M
bb:le avant	UL9[R7
bb:le bail	GJcHFA
bb:le contrat	AJj=C@
bb:le informamo	KL;KEh
bb:le mardi	?E=HgD
bb:le montant	YVF@Y:
bb:le premier	:JEFDd
bb:le prochain	@cFMGG
bb:le vendredi	QC1GVY
bb:le verrà	:[EG@X
bb:le virement	9@HHFl
bb:le {x}	^JKQj-
bb:lease expir	OOiON7
bb:lease is	2aKLGN
bb:lease on	;LFG^T
bb:lease term	?KQJLU
bb:leav the	(TX:=_
bb:leav us	8F?EDl
bb:leav your	tU4CF(
bb:leave begin	IJELFd
bb:leave it	pD=C32
bb:leave your	Gc<AID
bb:left #	CMhNI8
bb:left the	9JhC5I
bb:left us	JNGNJa
bb:lesson on	aKDKBG
bb:let me	DM:Fk6
bb:let the	NJZ:b9
bb:let us	^IRVL+
bb:let you	5J]A1Z
bb:letter of	;HCJDo
bb:letzte frist	sB>DT&
bb:letzter tag	2CB_5[
bb:ley #	CD5CAq
bb:licence is	KOfNM;
bb:licence was	MM@NN_
bb:lieu le	>b9FYD
bb:lift out	IK:NIj
bb:like to	cI=WX:
bb:limite de	[?I^FB
bb:line rental	>DLLI_
bb:list for	9K;ENa
bb:livré le	IJDMBe
bb:llega hasta	MMdIH=
bb:lo dica	5FLYQC
bb:lock in	:I_N@R
bb:lodg by	GJBKg4
bb:lodg with	ED=JOb
bb:loi du	HHCLEe
bb:longer be	@LUMIO
bb:look after	_L_LC<
bb:look again	?LKL[R
bb:look at	)H8EXo
bb:look for	NFCK9a
bb:look forward	QMFIbA
bb:look out	IE:I5e
bb:loopt af	F/gGCE
bb:loopt t	;GU99S
bb:loopt tot	TGZ<:K
bb:los #	^:];:O
bb:los días	]F:HIT
bb:lot #	4I?MIq
bb:lyon le	FJENHf
bb:läuft am	C9a@?M
bb:läuft bis	CGC;Ag
bb:läuft noch	JN@MMc
bb:m .	K6X?6X
bb:maak het	oECG=4
bb:made by	EJJNcH
bb:made on	NEPL@V
bb:mail by	8J<=Cj
bb:mail date	GJ;HFi
bb:mail it	aMCAJI
bb:mail to	IOAMEf
bb:mail you	6KFLBm
bb:make payment	eLLOL=
bb:make your	7J:EfW
bb:matur on	5DfG<B
bb:maturity date	/BkD><
bb:may use	JOaMAH
bb:me before	ZNB^<B
bb:me by	kJ8HHA
bb:me have	JNJJa9
bb:me know	<N<HdG
bb:me la	XH_G@5
bb:me li	bJDEZ4
bb:me lo	lCSR6/
bb:meet :	9IDIIa
bb:meet is	<KILbD
bb:meet on	VF<JVL
bb:melden sie	=LE:m5
bb:member #	DG<LLg
bb:membership runs	OOjJN8
bb:membership will	JEb@LJ
bb:membership year	HMlIK4
bb:mensualité :	aYCKH4
bb:merci de	aH2SZ*
bb:mese y	GDfHH>
bb:mesi prima	AIYY89
bb:met de	:B8H_V
bb:meter read	:B?HLf
bb:mi #	QLGL9^
bb:mid term	IO8NHl
bb:midnight on	NF_F=F
bb:minimum term	2GhHG?
bb:minut of	DJHMAd
bb:mir bis	kG6M3=
bb:mise en	<HAJBm
bb:mit #	S]?JBN
bb:mit ablauf	?JCICc
bb:mit dem	'lOH:G
bb:mit der	iMKEg,
bb:mit einer	@Jl5H:
bb:mo {x}	BKDK@d
bb:moet uiterlijk	YLJ:_9
bb:moet uw	ANDT/[
bb:mois avant	FHk5F<
bb:monate bis	HLT@GQ
bb:money by	dJ6;3O
bb:money in	nMIJ=0
bb:money is	aJBM?I
bb:money on	eD>M<C
bb:month :	2FDHHk
bb:month and	GLlLL4
bb:month before	OLRX?=
bb:month commenc	8FRJIW
bb:month ending	>EWIGO
bb:month of	?KWGIU
bb:month start	^]EMI:
bb:month to	=JPJJW
bb:month until	;>LKBe
bb:mot due	<GmH49
bb:mot runs	LMfNK9
bb:motor insurance	KJ:DCh
bb:move in	[G?M>S
bb:move to	SK8I-g
bb:moved out	CMSG?X
bb:moved to	?@;FaW
bb:muss bis	XI9V_-
bb:muss uns	ENBW:a
bb:must be	[BXB_0
bb:must end	>L8FIi
bb:must have	IFf^?.
bb:must reach	DF*[RX
bb:must receive	eNJRI9
bb:must tell	AM9RSW
bb:muy tarde	N;R[9I
bb:más tardar	[<6ZM?
bb:más tarde	aGDK[?
bb:möglich bis	8E4][S
bb:müssen sie	THdB<:
bb:n #	Ka>B8Q
bb:n .	6VULIU
bb:n a	dE;JFB
bb:n º	ABAKIg
bb:n'est pas	iBDID7
bb:nach dem	Y<NIBN
bb:nach den	?I>K@i
bb:nacht van	LJGMCf
bb:name :	@K?N>m
bb:namur le	IJBNIc
bb:nata il	GGCICg
bb:nato il	GHFLBf
bb:nd half	aXKNG4
bb:nd payment	IaOOO8
bb:need before	AJRC:a
bb:need by	M=[0a'
bb:need it	eK:W/K
bb:need not	-M=MHt
bb:need the	dJZc.-
bb:need your	IF:Jn4
bb:net #	aC@IDD
bb:new amount	>:KNNi
bb:new one	[C6HUS
bb:new plan	<jDML5
bb:new price	SbaL;.
bb:new rate	3R8NLk
bb:new tariff	IF>NKa
bb:new year	GG0K]P
bb:next bill	O-^H>K
bb:next check	*>nE#W
bb:next inspection	59c>KE
bb:next instalment	_[@LE8
bb:next meet	3FDIDd
bb:next meter	CGJN:h
bb:next on	aYDNC:
bb:next payment	BG:FBg
bb:next read	JI=NZO
bb:next schedul	<>FL=n
bb:next service	79VGWI
bb:next statement	>9GM>l
bb:nicht bis	mA.V@9
bb:nicht kündigen	BKfE?=
bb:nicht tun	>aU<BS
bb:niet betaald	fIZCF7
bb:niet dan	;AJHAf
bb:niet op	DH@G?g
bb:niet vóór	]I6[L?
bb:night of	=M;K:l
bb:no .	4BI?Zc
bb:no :	CMF^:U
bb:no desea	FN?W>U
bb:no good	:LQWTM
bb:no later	ZBGTW?
bb:no lesson	9MFLBi
bb:no lo	MJT_>A
bb:no longer	;IeIEE
bb:no más	aGDK[?
bb:no paga	jNKBJ8
bb:no school	BM?G5n
bb:no se	J>>?cR
bb:noch bis	&Eb2?W
bb:nog tot	MFRN9a
bb:non oltre	cGHS@B
bb:noon on	_DZTS1
bb:nos bureaux	ILDJCd
bb:not after	hKEHL2
bb:not be	2EaB3[
bb:not later	RFQ8SM
bb:not paid	uM4HF1
bb:not reach	XMED7O
bb:not want	IOLc@G
bb:nota #	N<LNNX
bb:noth is	CE5L>k
bb:noth to	6IIMKm
bb:notice :	>DY<c?
bb:notice by	CNEf<@
bb:notice date	DKDCGj
bb:notice issu	ELJDGe
bb:notice of	EJACKi
bb:notice to	9KRf:H
bb:notificato il	HGEIDe
bb:notre technicien	DL?LTV
bb:nous au	7M6iJ:
bb:nous avant	6L8[V<
bb:nous faire	bILGGD
bb:nous le	AIaXM7
bb:nous ne	_K=P@F
bb:nous parvenir	RH;ZQF
bb:nous vous	O[8>2_
bb:now due	bIHNED
bb:nr .	<@dJBN
bb:number #	aKOL9I
bb:number :	,J8M>y
bb:number by	SJ=Da@
bb:number on	KI?LSX
bb:numero del	CGTH?Y
bb:nur bis	8GE9Qa
bb:nur noch	:Lc?<N
bb:nur vom	LOBNLc
bb:ny #	gBNOM;
bb:nächste abbuchung	AaRIG9
bb:né le	IIEJGe
bb:née le	IHFLGg
bb:o b	EM5LJl
bb:o por	JGSYW,
bb:of #	SVDC?R
bb:of account	EHCIJg
bb:of assessment	HMGMLa
bb:of birth	KMINMc
bb:of busines	VEQE?N
bb:of charge	<BXEUM
bb:of chf	bMOOO>
bb:of cover	<GTIHS
bb:of each	:d=LIP
bb:of expiry	<GdJIA
bb:of grace	kIACI3
bb:of hire	DLaNFE
bb:of issue	_G:IFO
bb:of it	PKVI];
bb:of its	HOeOP<
bb:of op	_CYH6D
bb:of our	6L9IeN
bb:of payment	Z8HKHK
bb:of r	M[@LGO
bb:of registration	AM:NLm
bb:of rs	O]?LBM
bb:of service	>JPKFY
bb:of term	[JbIM9
bb:of the	8;_NZO
bb:of these	O9cMK:
bb:of this	B>RE<_
bb:of which	EHlNJ3
bb:of work	GM6NJl
bb:of your	[YHHY8
bb:of {x}	YFAJ;Z
bb:off for	aJ<LEO
bb:off from	CL8LHl
bb:off if	@JFJCd
bb:off on	KZe7,@
bb:off the	+CdWaC
bb:off to	HJ>F:c
bb:off your	jfDC?,
bb:offer ends	MM@NL_
bb:offic are	CNGNJb
bb:office :	TJEM<_
bb:office by	BIU^a/
bb:office clos	[H4D+Y
bb:office hour	AMKOJd
bb:office is	YN2G:^
bb:office no	SN?W:S
bb:office on	5HDNBp
bb:office until	aM[H1J
bb:oggetto :	FJJL>a
bb:ohne abzug	jGGIG8
bb:om op	:BWf:5
bb:on #	;LFNBj
bb:on :	'5FCRa
bb:on account	i7HMM?
bb:on all	EK7L?k
bb:on file	HZLG?P
bb:on friday	VHlG:9
bb:on from	CLDMLg
bb:on it	YJ[J2L
bb:on monday	HY2DOY
bb:on our	VFZH;F
bb:on sale	@J9J>o
bb:on sat	HJ<LdC
bb:on saturday	MSUIn0
bb:on sunday	]C=J[C
bb:on the	RB[<UG
bb:on this	5JdIV@
bb:on thur	;JDK8q
bb:on thursday	VEQEi2
bb:on to	:ENCVX
bb:on tuesday	X=3DaA
bb:on until	8JMJ@^
bb:on vous	F@AEV[
bb:on wednesday	IA7Gs?
bb:on your	<[f@OA
bb:on {x}	PD7OUa
bb:one by	_KED?Q
bb:one go	jF?LB:
bb:one on	Q]:MGL
bb:one with	bE?L_7
bb:one year	=KLIFZ
bb:online before	aMHKX:
bb:online by	[H>@XB
bb:online from	@KIM>i
bb:only until	ALcG?K
bb:ons kantoor	IH?H@g
bb:ons uiterlijk	<KZ=_>
bb:ontvangen op	_W>?<B
bb:onze monteur	JKILc@
bb:onze reken	hJJH?8
bb:op :	9QI@dA
bb:op de	Y[XEK>
bb:op donderdag	CFEIdC
bb:op het	5C2<3t
bb:op maandag	AE9ZQU
bb:op onze	pABC98
bb:op uw	7ZME5Y
bb:op vrijdag	W7^EN@
bb:op vóór	BMCaV;
bb:op zaterdag	9CDCRX
bb:op {x}	KPIFaE
bb:open again	EOKOFf
bb:open balance	3IJMLs
bb:open day	TJ@KZG
bb:open for	0MPL7l
bb:open from	YL9HbB
bb:open on	.J1J%~
bb:open to	eK5MEI
bb:open {x}	<N=N_M
bb:opgemaakt op	DEFNHe
bb:opzeggen kan	DJPc/6
bb:or about	AYAL<c
bb:or after	*U(FCz
bb:or before	c=OaM5
bb:or by	[MHI:Q
bb:or in	lNMMJ4
bb:or just	QR?HHN
bb:or transfer	pIKKG4
bb:order :	P<XMJN
bb:order before	4H:E<n
bb:order by	2DLEJh
bb:order date	:aFMHE
bb:order of	ALKNIg
bb:order plac	?GBLVU
bb:order until	DJbK:C
bb:ore #	4=aa3H
bb:other amount	aKONLB
bb:other half	kLMMB7
bb:other ¤	a@LOKG
bb:ou virement	cKMLL>
bb:our account	mHDEB9
bb:our client	fJ@GC@
bb:our hand	VLJ[<F
bb:our invoice	aNNMM@
bb:our office	<J[<N[
bb:our reminder	<MKOJf
bb:our term	XL<LIY
bb:our van	?NKNAl
bb:our warehouse	GMJOJc
bb:out :	?IiL5=
bb:out at	/EINFo
bb:out by	7M]DZM
bb:out for	O<3F*h
bb:out in	7E9J]e
bb:out of	SX8Ak=
bb:out on	S5QE6Z
bb:out to	9APF<i
bb:out {x}	RI3NDd
bb:ouvert le	LMDLDc
bb:over #	-DRGdN
bb:over de	HEBNKe
bb:over on	+4_E8Y
bb:over the	NKEJ<_
bb:over vóór	WG?G=V
bb:overzicht van	I5GLLk
bb:owe by	bOOOIB
bb:owe ¤	;GNNNf
bb:p #	:D9LaR
bb:paga entro	eIKMH>
bb:paga hasta	aMILLF
bb:pagabile entro	QBA?CY
bb:pagabile fino	kK;C?5
bb:pagamento :	Ua@HE<
bb:pagar en	lFLEB6
bb:pagare entro	eGFGCE
bb:pagata il	?HINLe
bb:pagato il	8C?LKo
bb:pagato in	GIFMHb
bb:page #	+G9LJz
bb:pago :	WI;C@Q
bb:pago de	i=KNK=
bb:paid at	iNENF;
bb:paid by	ND-I@e
bb:paid for	OLcH?B
bb:paid in	ZJ>LHN
bb:paid no	bNJJG@
bb:paid not	aODOMA
bb:paid on	aD)GBT
bb:paid out	8L8NJp
bb:paid plan	YH8GKV
bb:paid to	<G[ICP
bb:paid until	gMXJJ,
bb:paid up	WMxCA%
bb:paid with	1E>MJt
bb:paid within	oMFNC3
bb:paid you	LJ8@Aj
bb:paid ¤	9KCOLl
bb:paiement :	VU9HDL
bb:papier :	GD>M@i
bb:par carte	b9FEAY
bb:par chèque	E>KKKe
bb:par la	?hEKG<
bb:par mois	?b8HCP
bb:para el	i1%HOG
bb:parent even	/J@H*}
bb:parish hall	RNKN;a
bb:part and	?KUMEQ
bb:part eur	gMNOJ8
bb:part of	S>UJ>O
bb:part until	kFbHE-
bb:parte il	7OTG>a
bb:partir de	FI>MId
bb:partir du	6KG@>f
bb:party on	aKEMCG
bb:parvenir pour	QJKO8Y
bb:pas de	LI:R<b
bb:pass is	FMeLJ=
bb:pass on	BKBONh
bb:passport expir	JM4LAm
bb:passé le	9AVH9a
bb:past due	hJAMK?
bb:patient :	<FAK[V
bb:patiënt :	IMGOJd
bb:pay :	rGCML1
bb:pay at	oKLL?6
bb:pay before	UC=BAR
bb:pay by	nWDD77
bb:pay date	(8@JI|
bb:pay in	mEFLF6
bb:pay it	C@EI<g
bb:pay me	eNOOO;
bb:pay no	nNKEI6
bb:pay noth	1MENLp
bb:pay of	<mIOM?
bb:pay online	wJJI@*
bb:pay period	@K?LMn
bb:pay the	]A>G<M
bb:pay until	4JaMHc
bb:pay within	BIJNHa
bb:pay without	gMDIF;
bb:pay you	"IJMH~
bb:pay your	l@>K?;
bb:pay ¤	~@HLL)
bb:payable by	D]>E@Z
bb:payable jusqu'au	fBEIL<
bb:payable on	g9?HHB
bb:payable to	&B@H=y
bb:payer au	dAFBCD
bb:payer avant	FA=CBa
bb:payer pour	T=IIET
bb:paying the	YH=J<L
bb:payment #	e3HNLB
bb:payment :	Y]:F?C
bb:payment by	hQGF?>
bb:payment date	N0BIGX
bb:payment due	UF>G7U
bb:payment is	5a6JBi
bb:payment must	LHB2*a
bb:payment of	0_@FBj
bb:payment on	M^7AHL
bb:payment plan	[D8AEN
bb:payment receiv	0FNMNs
bb:payment to	@BFICg
bb:payment ¤	GiINN;
bb:paypal on	O6IOM]
bb:pension on	7eENGA
bb:per il	~W=R'-
bb:per la	9=4aaC
bb:per non	:LAi9A
bb:per person	EMNODe
bb:period :	5HLF?c
bb:period cover	CMFMIa
bb:period end	:M;LNg
bb:period ending	L:KEH[
bb:period from	LNaMLC
bb:period of	ZEaEH>
bb:period {x}	3HbEHK
bb:periode #	INBNNe
bb:periode :	BK9YD^
bb:periode {x}	;I"EE~
bb:periodo :	:JHKBf
bb:periodo de	@LVMGQ
bb:periodo facturado	GKHONc
bb:periodo voluntario	XB7HGQ
bb:periodo {x}	>G'IG~
bb:permit for	JNaMID
bb:período voluntario	dD>IIC
bb:phone by	JMDW6b
bb:photo of	;N?Km4
bb:piano lesson	WB=J=R
bb:pick up	6[(EdT
bb:più tardi	I<9^XF
bb:plac on	>LDM<m
bb:place at	DNFNAc
bb:place de	?DgG=I
bb:place on	5I@MAu
bb:plan :	Dg^DF;
bb:plan by	aE3Y[1
bb:plan renew	::@bAa
bb:plan runs	NOdNN=
bb:plan {x}	/H1JKz
bb:plann for	Ec9B'T
bb:plazo #	K;CJ@]
bb:plazo de	nA:GB?
bb:please bring	dNCHE9
bb:please by	HMHbJ5
bb:please do	_N=IJ?
bb:please let	UM@VO>
bb:please pay	bGLKFH
bb:please remit	bNKNLE
bb:please return	ONB_L5
bb:please send	^HCH>Z
bb:please settle	fNIL@F
bb:please tell	FMM=g;
bb:pls pay	aMKNM<
bb:plus tard	T?GTVE
bb:po box	=BUHDV
bb:policy effective	GM4JMl
bb:policy expiry	JNaONA
bb:policy hp	JK=LMc
bb:policy period	CFkDE:
bb:policy renew	;CJKMa
bb:policy which	=HaCMa
bb:policy will	VF:EKh
bb:polizza scade	AJhNE>
bb:poll day	ALFK>e
bb:pool is	NODOJa
bb:por el	;eBIZ=
bb:por escrito	EI:ZSM
bb:por la	=F@YBc
bb:por obra	IN@LFg
bb:por transferencia	LCH@B]
bb:por vacacion	ENDIGa
bb:por ¤	?ZJMLQ
bb:portal by	7HVUWD
bb:post by	LK=G<a
bb:post on	FJDMIf
bb:post to	CLFNDb
bb:pour la	Z?YD8V
bb:pour le	s+#:f,
bb:pour les	6K@EP[
bb:pour toute	2H59Gj
bb:pouvez résilier	JKQ_?:
bb:preghiamo di	hICC7H
bb:preisgarantie bis	CIa=6K
bb:premie ¤	@PKNOa
bb:premis on	8Jj?=?
bb:premium of	a]@LG:
bb:premium ¤	aB?LJM
bb:prend fin	<EiFC?
bb:prepar :	HNGNIb
bb:present cover	LNeOO;
bb:presente contrato	LM9JNh
bb:previou balance	:HNNOg
bb:price held	;KCNFi
bb:price is	_Z+K[G
bb:price until	5GQJ:a
bb:price ¤	7XENNU
bb:prima del	MFNK.b
bb:prima rata	O@JMKU
bb:print on	cMJND@
bb:prise d'effet	KJANId
bb:prochain contrôle	:KjCF9
bb:prochain prélèvement	^UFLC5
bb:prochain relevé	D>FJ5i
bb:prochain versement	2X=K7a
bb:promoción válida	JM>MLc
bb:proof of	:L8@p2
bb:prot .	HIFOLc
bb:prova di	AFgKF;
bb:provvedere entro	]LAA=Q
bb:prélevé le	:jILL7
bb:prélevé sur	IaNNN@
bb:prélevée le	?cHLLD
bb:prélèvement :	]EHJ=W
bb:prélèvement de	gFFKL3
bb:prélèvement du	A4KLDl
bb:prélèvement le	TW=AFH
bb:prévenez nous	>NCO[@
bb:próximo cobro	^NCG>E
bb:próximo recibo	ClDHG3
bb:période :	JI8NLm
bb:période du	HL9NNo
bb:période facturée	MMEOKc
bb:période {x}	HLANLf
bb:q #	;JENBi
bb:quarter due	iINNJ7
bb:que el	:A[?LT
bb:que la	a@UDTA
bb:que le	9==X=h
bb:que lo	SFGfD>
bb:que nos	;I@ab9
bb:que se	3:_?<c
bb:que vous	AD;I;k
bb:r #	[XAB0L
bb:rabi #	;>UF_B
bb:rata #	NO:F<X
bb:rata entro	cKKKCA
bb:rata fr	KbINL;
bb:rata ¤	iMOOM8
bb:rate #	o)FII:
bb:rate of	:IPNM^
bb:rate on	1NgMIA
bb:re :	7LCLDo
bb:reach the	KHO_T<
bb:reach us	aC3BYI
bb:reach you	&J/>/~
bb:reach your	59FLBr
bb:read :	aFJNAJ
bb:read by	EOC>h;
bb:read date	DMHOLc
bb:read on	<LANXY
bb:receipt #	HMLOFd
bb:receipt for	:JIMMj
bb:receiv :	>IMLHj
bb:receiv by	bH<Ub+
bb:receiv it	ANKH@c
bb:receiv on	6JD]G]
bb:receiv with	4MNOMm
bb:receiv ¤	<HOOOf
bb:receive it	_J?>Y:
bb:recepción o	[LD[G?
bb:rechnung #	:NIMLk
bb:rechnung begleichen	HGHI?c
bb:rechnung nr	LMGONa
bb:rechnung vom	IJLNLb
bb:rechnungsdatum :	AJGLGh
bb:rechnungszeitraum :	FLJMJb
bb:recibido su	EJGMKc
bb:recibimo su	AF@WIc
bb:recibo de	C4EJDm
bb:record date	;LENHk
bb:ref :	=G<JDm
bb:refund to	<MCMKh
bb:refusée le	ECFKJb
bb:register on	IM>N=k
bb:registration expir	@ISKNQ
bb:registrato il	GFCLDh
bb:reken op	aR>LDI
bb:releas on	GJ=MI^
bb:relevé de	9A8?Om
bb:relevé du	M>HNIa
bb:remain balance	gNJON9
bb:remettre au	gMDC=>
bb:reminder :	@IKOJd
bb:remit by	cMLMKA
bb:ren #	;BXGEP
bb:rendez vous	7IEHI_
bb:rendre le	6E:Fn5
bb:renew automatically	@<IVG_
bb:renew by	QLi'1B
bb:renew for	LN?XIa
bb:renew on	OV1/<c
bb:renew your	=GTL=a
bb:renewal date	6]c3B9
bb:renewal on	:CPCFY
bb:renouvelle le	JKb?L>
bb:renovación :	<_LW>@
bb:renovación automática	C>2ZIf
bb:rent account	IBBLHb
bb:rent due	FCJN@_
bb:rent is	d_8G9>
bb:reopen on	?K@L@m
bb:replac the	DK>LIg
bb:reply by	;DNKEa
bb:reply to	=M9>Df
bb:report on	BMFO:n
bb:reprend le	??MKAg
bb:reprise des	:KFL_J
bb:request to	aM>WGC
bb:requir by	UFdD;0
bb:requir to	FI]86T
bb:rest by	QNEM@[
bb:restmüll #	EKLOLb
bb:retir on	DL9NDi
bb:return by	CNHLcB
bb:return for	<L;KWa
bb:return submitt	LMLM=f
bb:return the	9Ma=OU
bb:return this	[F3e@J
bb:return to	7M@BiO
bb:reward expir	<JfNN<
bb:reçu le	.BaEDa
bb:rhône énergie	GIFKFh
bb:riceverà sul	CBLJEa
bb:ricordiamo che	HJDNFd
bb:right to	7KBG]Q
bb:rijbewij is	OOeNL:
bb:rilasciata il	JK>NJh
bb:rilasciato il	II=LBk
bb:ring us	7NF8n5
bb:road is	<KFK@d
bb:road tax	IJhK?;
bb:roll over	?H1JHr
bb:room #	+F:CdY
bb:round on	DG>HVV
bb:rs #	LP=D1^
bb:rs .	u>7IT.
bb:rt #	:FHLFi
bb:rufen sie	CNY>^A
bb:run of	5KROLf
bb:run out	]JiL;-
bb:runs from	BF8LGp
bb:runs out	N@~DB*
bb:runs to	/>DB8f
bb:runs until	@IR>6Y
bb:runs {x}	CL5MIm
bb:règlement de	aIHICJ
bb:régler avant	iJCEAC
bb:réglé le	BHENKh
bb:réglé par	@UILMR
bb:réglée le	?6KKHi
bb:résiliation avant	CL@bH?
bb:s :	:HZKCM
bb:s ¤	o>3GD8
bb:s'achève le	FErC@-
bb:s'arrête le	HHcJE@
bb:sa #	EOINIa
bb:sagen sie	3L<_TA
bb:salary on	RO=NJQ
bb:saldare entro	eMJHG@
bb:sale el	E9:HXZ
bb:sale of	GNBOMa
bb:sale until	LNCLEb
bb:salt road	GNJNFe
bb:salvo que	DK<h?=
bb:sans frai	8J5Qe?
bb:sans règlement	hIFF@<
bb:sarà accreditato	/FKMFq
bb:sat {x}	?K=MaM
bb:saving account	Z[>MJ@
bb:saving on	BCGLEf
bb:say yes	;H79_U
bb:scade il	LY[;_"
bb:scadenza :	a._A>4
bb:scaduta il	3>BLIs
bb:scadute il	8EDNLi
bb:scaduto il	>H>LBk
bb:schedul for	OPAI=V
bb:schedul read	=DHNFh
bb:schedule of	eBKMJ=
bb:school office	hOGJG7
bb:schriftlich bis	FN>aR;
bb:schrijven we	<d48:P
bb:se abonará	K6AA7d
bb:se acaba	]E_IG3
bb:se ha	=I=JFf
bb:se il	l?7>A>
bb:se la	97>_XK
bb:se le	Qk6>6>
bb:se lo	4;?ECq
bb:se non	e?NWK%
bb:se paga	jGKIH8
bb:se renouvelle	JKb?L>
bb:se renueva	BN4DJd
bb:se termine	4?d<?I
bb:se tiendra	FG>J;i
bb:season #	CMBMEf
bb:season on	8LIAAa
bb:season ticket	GLbF8J
bb:second half	hEHKE;
bb:second payment	cENOM>
bb:seconda rata	H>ILK_
bb:secretary by	KNDS_9
bb:see it	NK?LB]
bb:see you	CJML-i
bb:seit dem	IL>MEi
bb:send a	NL]E[0
bb:send back	@NFLl7
bb:send by	NJ@I3b
bb:send it	XCS;6^
bb:send the	cLILX2
bb:send us	HH5Ue7
bb:send your	9EFI?m
bb:sent :	LKHI4i
bb:sera coupée	@KDNCh
bb:sera prélevé	FhIMM6
bb:sera prélevée	?nIMK1
bb:sera résilié	DHeEFA
bb:server #	BGINOa
bb:servic on	?N?NHh
bb:service :	<KOG9[
bb:service charge	a7/F>W
bb:service date	,DfB6G
bb:service due	<C^JOE
bb:service from	JM8NHm
bb:service on	MKKL8^
bb:service period	JN9MKi
bb:será el	7ULBC_
bb:session #	9><Gf?
bb:session :	EJEL0j
bb:session {x}	YJ<N?X
bb:set for	_G@ISE
bb:set up	a=9D7W
bb:settl at	[L?M?M
bb:settl by	aFAE9J
bb:settle by	bJAF=H
bb:settle it	fNGE@A
bb:settle up	gNAKA?
bb:settlement date	f@BJF<
bb:shall be	9YRC9^
bb:shall commence	DM;ILi
bb:shop by	VHcCK(
bb:should arrive	JG>J;a
bb:should be	VDD>HU
bb:should have	5KCK9q
bb:should reach	,L:;_a
bb:show on	J[@L@U
bb:shown are	9H;LGh
bb:shut to	FNBOIb
bb:si conclude	FFmGB3
bb:si no	i><TT9
bb:si vous	TF6a7P
bb:si è	@J:GZ]
bb:sie #	kLIHM9
bb:sie am	SS.=Ha
bb:sie bis	?>KbMI
bb:sie bitte	LIR^J3
bb:sie den	[B0Ud1
bb:sie die	RH6aPH
bb:sie haben	SD2R1]
bb:sie ihn	aIY;K2
bb:sie in	dH??;J
bb:sie können	TN4MWW
bb:sie mir	dNDSF;
bb:sie sich	0Z74aT
bb:sie sie	WM=V^7
bb:sie so	@FLMMc
bb:sie uns	HATLa6
bb:sig ra	IKDKDc
bb:sign before	DN?IQY
bb:sign by	;KBGQ]
bb:sign for	BHLL:f
bb:sign on	UI9JA[
bb:sign up	8HMA0l
bb:signé le	CAMJ<c
bb:since {x}	KOaNN@
bb:sind bis	TI9>aC
bb:sino al	TBeC8:
bb:six month	8F;CfH
bb:slip by	:M=aa4
bb:so aus	@FLMMc
bb:so by	CI3OcM
bb:so on	JXaLB<
bb:so the	LGJC=Z
bb:so we	]J]II8
bb:so you	VKUJ>K
bb:so your	<BQ?B_
bb:soit jusqu'au	aKWD64
bb:soit le	aFXII=
bb:solde au	7?AKIp
bb:somme avant	gMIHG9
bb:somme pour	bMMMLA
bb:son terme	HJjJI6
bb:son échéance	VEaFLC
bb:sont à	WHB@[E
bb:sort it	gLCH=D
bb:souscrit le	LJ>JJe
bb:spedito il	AGGJ?h
bb:spend it	4JbAIL
bb:spend ¤	=KDNBh
bb:splatnosti :	YHBG@L
bb:spring term	aI<KKM
bb:spätesten am	X9,gQ=
bb:st of	jHLON9
bb:st payment	L[POP?
bb:staat het	bIFIED
bb:staat op	89ZJEe
bb:staat uiterlijk	;@JDFh
bb:staff train	@NJNIc
bb:stand order	O^=HWB
bb:start :	CH?K<m
bb:start again	V9>J2Z
bb:start date	9JLKAc
bb:start of	dI-JHM
bb:start on	JX<I3c
bb:start {x}	KKuK?.
bb:statement clos	GKCMMc
bb:statement date	+HHKB~
bb:statement for	@M;NLi
bb:statement period	KO?MNh
bb:statement will	DEANHf
bb:statement {x}	GMEMHg
bb:stay up	CN4NDn
bb:still be	9KV<OP
bb:still unpaid	oJELH1
bb:stop it	aNA_;>
bb:stop on	L<h"2C
bb:stop work	=Dc<BF
bb:stopt op	KGhAE9
bb:stopt uw	<BKXCW
bb:street on	IKINFa
bb:su abono	GLoGC2
bb:su contrato	S?QG:X
bb:su cuenta	Kd@?5J
bb:su pago	;?KMLk
bb:su póliza	8DHCCd
bb:su seguro	FD@HMc
bb:su tarjeta	TGbD>L
bb:subscription renew	Ch<EL:
bb:suite à	=?CIBq
bb:sul conto	PVFE:T
bb:sul suo	<DGHAg
bb:sulla carta	8e783]
bb:summer hour	OODODa
bb:summer term	WG3X=V
bb:summon to	COCN=i
bb:suo abbonamento	IGeB?B
bb:suo conto	7_CF<O
bb:sur le	M=VBXJ
bb:sur les	@@LOLe
bb:sur votre	AY,QGU
bb:swept on	>LDOLf
bb:switch off	??MaEI
bb:séjour du	JH7MbH
bb:t m	K6NXWI
bb:table for	AMBMdE
bb:take it	VC?Di5
bb:take place	/H<L4{
bb:take the	O:<J7k
bb:take this	R.]LES
bb:take ¤	<oDJN5
bb:taken by	,5c=PV
bb:taken from	:e?NKS
bb:taken on	a[-E1C
bb:taken out	@^:OMV
bb:tard le	Q?IVVF
bb:tardar el	Z<7TPF
bb:tarde el	L<Pb7B
bb:tardi il	QCAPb>
bb:tarihi :	eA5E;@
bb:tarjeta el	VI<HFY
bb:taux #	@LhKL5
bb:tax #	3J6MEu
bb:tax for	<KXMLO
bb:tax invoice	ALKLHj
bb:tax on	GXaLBA
bb:tax return	<NBM[Q
bb:tax year	4H"JI~
bb:tb #	CHHKMb
bb:te betalen	Q=DCFV
bb:te lo	4?4=@r
bb:te storten	oEJI@1
bb:te voldoen	W8?FER
bb:te zeggen	;F?g>=
bb:teilen aus	0DCKMq
bb:teilen sie	<NVJX@
bb:tell the	7I<VJ]
bb:tell us	6H-iZ"
bb:tell you	<NGJGg
bb:tempo fino	aD-;RP
bb:ten laatste	f9IXS3
bb:tenancy is	FMmNL4
bb:tenancy start	FNDOLc
bb:term #	R>=GDh
bb:term :	N>V@PO
bb:term begin	BL?N?q
bb:term ends	>HPD?U
bb:term is	<KaJEG
bb:term of	:KAJGd
bb:term on	5JjMK?
bb:term start	EOEN=l
bb:term {x}	9JZKDL
bb:terme :	@BZJAL
bb:terme le	IJgJI9
bb:termijn #	]a=KC2
bb:termin :	QB8I<]
bb:termin ist	XJ=JWF
bb:termina el	Q4g?<>
bb:termina il	=CW?=U
bb:terminat on	=G_=<M
bb:terminate on	DHiAH;
bb:termine :	ZHX@W0
bb:termine le	4?d<?I
bb:termine per	^G9^D;
bb:test :	DN;GU_
bb:test from	KM<MEd
bb:test is	DG9LfD
bb:test on	<K6K7t
bb:th and	]B;NTE
bb:th instalment	eDLNN:
bb:than #	DK8aUS
bb:thank for	4GJKAo
bb:that fell	=NGMDc
bb:that is	aB>Y[=
bb:that it	eK]DI-
bb:that make	HEWH8U
bb:that the	2I:FYf
bb:that was	QBDI?Y
bb:that you	bGUT;<
bb:that your	9GjD8C
bb:the #	^O=B.Q
bb:the account	h;>a98
bb:the agm	PJ<G7^
bb:the agreement	3I^a7J
bb:the amount	dNNON=
bb:the annual	6LULaE
bb:the assessment	aNJNIF
bb:the bank	X70<NV
bb:the board	3I>HZb
bb:the boiler	:G3J?n
bb:the book	aDXIg-
bb:the budget	CLKOKe
bb:the car	QFdI;=
bb:the card	"eI?GY
bb:the cash	AK9K5n
bb:the charge	HMDMIc
bb:the clerk	[LEE6[
bb:the clubhouse	TJ=L_I
bb:the committee	NG9HUS
bb:the concert	UI>IIV
bb:the contract	UNU@KL
bb:the corn	@NLNFd
bb:the council	@ERD4c
bb:the county	]G>LCY
bb:the course	=KUKI_
bb:the court	dA-GEI
bb:the current	?LWH]C
bb:the date	cD3D5J
bb:the day	ec=aD1
bb:the desk	EESZ>U
bb:the difference	M^@J;M
bb:the door	;@ELHk
bb:the draw	<LENDl
bb:the enclos	@MCJSU
bb:the end	aE[X@8
bb:the fee	RD@KSS
bb:the final	2aQMBW
bb:the first	Q_@ELL
bb:the flat	,ISHOV
bb:the follow	RFHN_;
bb:the form	bKBD@Q
bb:the free	@CdM=G
bb:the full	^HDJ:N
bb:the gate	5KXI8_
bb:the green	6K<GVa
bb:the half	/LaKJa
bb:the hall	3K=L1t
bb:the hear	]J4@FR
bb:the holiday	^I[H9B
bb:the house	[HMF?K
bb:the hut	XK=K]C
bb:the instalment	_>DJFI
bb:the insurer	6GWHF^
bb:the issue	?FQIHT
bb:the key	_LLL>E
bb:the landlord	ZM>ICW
bb:the last	SVd<#D
bb:the late	<MLNIe
bb:the latest	iIAa78
bb:the lease	:JVE[J
bb:the library	[LSL/W
bb:the licence	>NjMH;
bb:the lift	?KKNGd
bb:the lock	>LQK^H
bb:the lot	^MGL>K
bb:the mail	3J^<2_
bb:the money	~=@6#3
bb:the month	nADE>B
bb:the museum	?KGG^X
bb:the new	2Ua>GQ
bb:the next	Ia"W-j
bb:the night	;KVJ6X
bb:the notice	_J><SF
bb:the office	TF-YWB
bb:the old	GVLH6Y
bb:the one	"U^G6c
bb:the open	bM5MPL
bb:the other	eCBCUA
bb:the parish	eMXLC9
bb:the parti	KKUJ>S
bb:the payment	<aDMAW
bb:the plan	<?aQ@K
bb:the policy	<L[XEL
bb:the pool	:JcD:J
bb:the portal	DL7IfF
bb:the post	6IEKNh
bb:the premis	9Kj@;?
bb:the present	?ClGM7
bb:the price	@MHOMa
bb:the public	<J=NBk
bb:the register	_NaM<:
bb:the remain	eLJNE>
bb:the rest	bG:K4L
bb:the room	aE_D89
bb:the same	d[>H5B
bb:the school	aKLALG
bb:the season	,KER;g
bb:the second	lKGLA6
bb:the secretary	RMBX^6
bb:the shar	SM=Ha@
bb:the shed	8B[KUW
bb:the shop	OI,HU]
bb:the sign	:KAaHL
bb:the slip	7MZ@YK
bb:the statement	@NaONH
bb:the sum	hFGLI;
bb:the summer	;KIV<d
bb:the tenancy	<LgNL?
bb:the term	VIhJE:
bb:the third	WKAL]@
bb:the time	XKdCY6
bb:the treasurer	YL@J8X
bb:the two	:H:N>o
bb:the unit	BLeI>:
bb:the water	;MHM@f
bb:the wedd	XK>K:T
bb:the week	XE9X3Q
bb:the whole	_NYLE;
bb:the work	AMBM=h
bb:the year	[?HE4R
bb:the ¤	JH?F1c
bb:them by	BI[D_?
bb:there by	MN4H7d
bb:there is	9JNLFe
bb:this bill	SI<K?_
bb:this by	zb?FD"
bb:this card	4G;_^I
bb:this certificate	MOdNJ;
bb:this estimate	3I8G@p
bb:this form	:KDF:k
bb:this is	gKALF?
bb:this lease	HIaGID
bb:this letter	>D[F?Y
bb:this month	LC:HG^
bb:this must	lKAID7
bb:this notice	AK9IEl
bb:this one	aLfV@3
bb:this price	&BJC[X
bb:this slip	ZIVaK5
bb:this sum	dKCNBE
bb:this time	]HEI@I
bb:this to	JJEMEa
bb:this up	aL?K=L
bb:this visa	MLbON<
bb:this will	7RWMER
bb:this year	fK9LGM
bb:three days	UM>MBR
bb:three installment	hMMOO7
bb:three year	EOhLG;
bb:through :	7GgD>@
bb:through on	LB2LFa
bb:through the	VKXY8N
bb:through to	=MYGAP
bb:through your	S><F[S
bb:ticket #	;JSK0d
bb:ticket is	?MEN>b
bb:tiendra le	GH@LDb
bb:tiene hasta	fL@[@2
bb:tiene que	[E;@RM
bb:till #	<JaHCJ
bb:time :	TK?G4d
bb:time on	a[[C96
bb:time up	aMBTU;
bb:tip :	HKCLAd
bb:tipo #	:LkJI3
bb:title title	ENGNIa
bb:to #	<=a="a
bb:to :	WEeE:=
bb:to a	7HZK;S
bb:to an	=JSJGT
bb:to any	QM8Fb<
bb:to appear	CO@N:l
bb:to be	{6APb"
bb:to change	3E<>q2
bb:to clear	aNEJ9V
bb:to collect	DANNMf
bb:to come	[?U>JH
bb:to date	kLTH>4
bb:to finish	3M'E9w
bb:to follow	GJ=H8b
bb:to get	CL9DQ]
bb:to give	QKRW2[
bb:to have	kJ^DE,
bb:to hold	aMIOCE
bb:to its	0FaF:M
bb:to keep	O[QIY=
bb:to know	>KC_V?
bb:to leave	5<R_5P
bb:to look	<L>K_S
bb:to make	MI>ID[
bb:to me	eL>SGA
bb:to midnight	WMkMJ2
bb:to mr	VM=Ai6
bb:to our	AH=JFl
bb:to pay	QW,A4V
bb:to reach	pE37V+
bb:to remain	KLiD?8
bb:to renew	DH8XLa
bb:to say	YLKaP5
bb:to see	jJ8IY5
bb:to send	QG@I6g
bb:to stay	OLmJ?.
bb:to stop	JCGa,a
bb:to the	aI9J_C
bb:to this	<L:Jk@
bb:to us	jF=OW7
bb:to you	">Q?@~
bb:to your	5M-A={
bb:to ¤	AV>L@^
bb:told us	CL@ZWQ
bb:top #	EK=NJg
bb:top up	M_V?4F
bb:tot #	KNA[a;
bb:tot en	PE_VG@
bb:total #	J<@GGa
bb:total amount	hFHLI=
bb:total due	NcAID;
bb:total to	kKPPP6
bb:total ¤	39LNLo
bb:town hall	aKIN>O
bb:tra il	HJCLGc
bb:train #	ZN=FA]
bb:train on	FL:JGi
bb:transfer by	mFLLH6
bb:transfer on	CIIMMa
bb:transferencia ante	BIKFEc
bb:treasurer by	nNCL:5
bb:trial of	CIsNL-
bb:trip date	@JcMEB
bb:troi rivièr	JKBLHa
bb:try again	SFHK@U
bb:tu peux	aMGICC
bb:tu tarjeta	6l?IJ:
bb:tuesday from	ILJMEa
bb:tuition other	aKONLB
bb:turn #	9DcFDF
bb:turn off	<C7jIC
bb:tussen {x}	DF?IdB
bb:twelve month	=JlHG<
bb:two days	Ba2L>_
bb:two month	RL_O@>
bb:two year	@JrLD2
bb:u dat	LH<WQT
bb:u dit	hEIKB;
bb:u het	]DCU8N
bb:u hierover	CCEKDf
bb:u kunt	VGaKD=
bb:u nog	aNQFa8
bb:u tot	VNK<a;
bb:u vóór	0IaYFP
bb:uit de	DE7G_M
bb:uiterlijk op	f8WIT6
bb:uiterlijk {x}	TD4MUO
bb:uiterste betaaldatum	f6ICI@
bb:uiterste datum	b@Ba9=
bb:ultimo giorno	a;[L?1
bb:um #	GMIaL=
bb:um ausgleich	aHHE<S
bb:um ein	INEbLH
bb:um überweisung	iMMLK6
bb:un an	<H^@?N
bb:un anno	HJCP>_
bb:una telefonata	D?ZWBC
bb:und #	iKJNH;
bb:und am	R;9I7h
bb:und die	5]>]^:
bb:und zwar	YTMY3E
bb:under the	_=8?;P
bb:unica soluzione	eCCLID
bb:unit #	*DOCVd
bb:unles we	QC+gV/
bb:unles you	<>0pR1
bb:unles ¤	iM@KI:
bb:unpaid after	RG?JHU
bb:unpaid on	kIFMI5
bb:uns bis	OB'^UE
bb:uns bitte	EM<U[G
bb:uns das	P[@aB?
bb:uns den	GNICbA
bb:until #	.MII:k
bb:until :	<GR>2V
bb:until the	]JAZ-U
bb:until {x}	?J4KWa
bb:up :	aH>L7Q
bb:up at	6LNG9e
bb:up before	UH5H?d
bb:up by	lAA93S
bb:up for	BKaHGG
bb:up front	aLILLA
bb:up in	HNIOKa
bb:up on	11p>%P
bb:up the	iH>MD9
bb:up to	L>aNZ?
bb:up until	CK)Fah
bb:up with	a?7G,V
bb:us a	9M<[e7
bb:us before	WJ(3fM
bb:us by	SDCbV5
bb:us have	eJ=@T-
bb:us in	BLELIf
bb:us is	9KcH>G
bb:us know	<KVZL:
bb:us no	VM6^N=
bb:us on	G5HM"k
bb:us the	LI5=cJ
bb:us to	]J:T^0
bb:us until	2J?QJc
bb:us your	<K;@cK
bb:use by	,DVAA_
bb:use code	8K6A[Y
bb:use it	1FeE2Q
bb:use them	>KlJ85
bb:used by	<LbF>K
bb:used until	GNmLC3
bb:used up	;N_H@P
bb:uur en	IMHMg:
bb:uw aanvullende	==T:AZ
bb:uw betal	P+9H;f
bb:uw contract	:E_CFN
bb:uw opzegg	GLFcB@
bb:uw reken	5Q9G<i
bb:uw rijbewij	OOfNK9
bb:v #	DIaGHH
bb:v .	BJ@NDi
bb:vacacion del	KOBOJc
bb:valable du	GHdKE@
bb:valable jusqu'au	4AL:Fa
bb:vale fino	DLtG9-
bb:valid for	;LaLEM
bb:valid till	^IFLaI
bb:valid to	EFbF?B
bb:valid until	=FLE=a
bb:valid up	HNiJK7
bb:valid upto	?BMKJW
bb:valid {x}	FJCLIa
bb:valida fino	WH]G=A
bb:validity :	CGUG<S
bb:validité :	CJgIG<
bb:valido fino	;J^F@L
bb:valt op	?DhFFE
bb:value date	ME@LDb
bb:van #	=FaF]>
bb:van de	J9QR]D
bb:van februari	Yb?KG:
bb:van het	;AS;SZ
bb:van je	abOK?7
bb:van uw	JaVE,H
bb:van {x}	IGP;=^
bb:van ¤	C94CBn
bb:vanaf {x}	JJDKBj
bb:vast tot	<BaY@L
bb:vehicle is	AOfN^4
bb:vence :	@@eLDU
bb:vence el	f&a?52
bb:vencimiento :	VMB@]E
bb:vencimiento del	9=iJJ;
bb:venció el	FC8KEj
bb:verfällt am	9@oIA3
bb:verliert am	IHiKE6
bb:verloopt op	E<YFDO
bb:verlängert sich	EA^B@W
bb:vers le	859GTe
bb:versato il	CHMOJa
bb:versement #	a6KMNH
bb:versement :	59BM8q
bb:versé le	7>GLFq
bb:vertrag :	LNAMMa
bb:vertrag bis	CLUQY/
bb:vertrag läuft	JDCCFb
bb:vertragsende :	CDY?AN
bb:vervaldag :	_0@G=Q
bb:vervaldata :	aDFNKD
bb:vervaldatum :	nO3KJ)
bb:vervallen op	<BgKE?
bb:vervalt op	R@[HCJ
bb:verwachten wij	j?JLA8
bb:vigencia :	X@aG>@
bb:vigente hasta	HLcHD@
bb:vigor hasta	>JgIA=
bb:village hall	FM^Ng1
bb:virement avant	aNLHHD
bb:viré sur	E4LNLm
bb:visa expir	MLbON<
bb:visa on	VS@KMK
bb:visit :	FM<MP^
bb:visit of	eJEN;@
bb:visit {x}	VNAN;_
bb:void after	1BlH:@
bb:volgende termijn	hMIMH5
bb:voluntario :	[F9IHK
bb:vom {x}	JITC4Z
bb:von #	K3G3;p
bb:von ihnen	aH=JCF
bb:von ihrem	UVKLL>
bb:von {x}	<MVKEQ
bb:voor :	8J6?5u
bb:voor de	59F9Wa
bb:voor het	2eGVKM
bb:voor uw	9>@J?o
bb:vor dem	ZEW<5R
bb:voraussichtlich am	BIHNGc
bb:votre abonnement	NJPI<W
bb:votre banque	OQ>IFV
bb:votre carte	.a[@TI
bb:votre chèque	cHGH:D
bb:votre compte	?a6LCK
bb:votre contrat	I<RL<X
bb:votre espace	;>Oa:J
bb:votre facture	IDMMMc
bb:votre part	MHOaa/
bb:vous est	9HCKYQ
bb:vous le	L7]A?W
bb:vous nous	dFADW>
bb:vous pouvez	BEJiL%
bb:vous recevrez	3DHG?m
bb:vous sera	8:HJ:p
bb:vous seront	@GKNLb
bb:vous êtes	EK_B_1
bb:voyage à	JNFO>i
bb:vto .	k3XIC5
bb:válida del	KN@NMc
bb:válida hasta	>J_A>K
bb:válido hasta	?L]=<P
bb:vóór :	YJCT;J
bb:vóór of	_CYH6D
bb:w e	MIVL@P
bb:wage on	^T8K9E
bb:want by	ZJ6@LS
bb:want it	fKF=_0
bb:want to	@ISNOY
bb:ward #	DGDMFi
bb:was cancell	NN2JNp
bb:was due	>E=L:o
bb:was last	HL7LDm
bb:was on	;L@LGk
bb:was op	MHHKGa
bb:was paid	2NIOMn
bb:was payable	<MOOOd
bb:was taken	C7BOIo
bb:was to	>N@NEm
bb:wash machine	CL^M>Z
bb:wasser wird	DB<JCk
bb:water on	9J5K;r
bb:we af	BVdK87
bb:we are	SD7CAb
bb:we can	XD,VFV
bb:we close	PM>^S=
bb:we collect	OgKNK9
bb:we don't	PJ8Kb>
bb:we expect	iEGK?C
bb:we got	9KINIh
bb:we had	2^AJB]
bb:we have	VVK:MN
bb:we haven't	XKaA><
bb:we hear	*GIiN@
bb:we hebben	EDJJFd
bb:we hold	TH?IN[
bb:we hope	[LKK>L
bb:we inspect	BMDNFg
bb:we keep	aJPKY2
bb:we last	DG<L@i
bb:we must	SI.c7L
bb:we need	W@=a]"
bb:we op	-n@@.R
bb:we pay	.EKMJs
bb:we receiv	3DJLFt
bb:we receive	_H@P[5
bb:we schrijven	]REJJ@
bb:we shall	^]VF4<
bb:we want	LJ?FA]
bb:we will	T9LB3[
bb:we wrote	AJ?MKk
bb:we'll be	Z@GN7Y
bb:we'll collect	VbLM@4
bb:we'll debit	:iNON<
bb:we'll have	b>K>5L
bb:we'll keep	W@TIX7
bb:we'll send	ACAJ<l
bb:we'll take	a?AJLM
bb:we'll try	c;<I?K
bb:we're clos	9MaIBP
bb:we're shut	2LIMJn
bb:we've had	dNFXC6
bb:week #	EK4G[X
bb:week ahead	aG>KY=
bb:week before	aJa95=
bb:week ending	9C;KHp
bb:week from	CMIOKf
bb:week of	(F7J<~
bb:week to	ANFMFd
bb:week van	FJEL<d
bb:weekend :	DM>NJe
bb:wenn sie	LH:VSS
bb:wenn wir	SZVTF4
bb:went out	IB<LIi
bb:went through	=LEOOe
bb:werden :	S]4D72
bb:were due	4KMOJk
bb:wet van	LJBKId
bb:weten vóór	IM6L[?
bb:what is	eZ8MH4
bb:what you	cG9SR;
bb:when :	Xe5FP@
bb:when the	_HUJ=C
bb:when we	f?BLIC
bb:when you	n@*E4I
bb:which is	bAHK6L
bb:which must	VMILa>
bb:which was	GNBNKd
bb:which we	NRSE?Q
bb:which will	6X6OaI
bb:which would	@NONLa
bb:which you	PK[Fa=
bb:wie gewohnt	;lKLJ6
bb:wie immer	ZL=EGQ
bb:wieder am	?IEH4m
bb:wij hebben	V>AHCV
bb:wij maken	-@KKHr
bb:wij moeten	E<a[Y3
bb:wij op	Y8BK=Z
bb:wij schrijven	T[LNJ8
bb:wij zijn	IGFK?j
bb:will be	"_UA>k
bb:will bring	>KCL6i
bb:will call	:GTJSP
bb:will cease	@FfKA>
bb:will come	I4NK5f
bb:will end	QG@KJa
bb:will expire	5D>KfP
bb:will go	bX2LE@
bb:will have	+EXB,m
bb:will leave	#dBIKQ
bb:will no	<JaJFK
bb:will not	7G7FFp
bb:will pay	3?aMK]
bb:will reach	9B<KIm
bb:will renew	aDN<HM
bb:will send	5JKNFn
bb:will stop	9I^III
bb:will take	aUGLD=
bb:will therefore	;@YLLR
bb:wilt u	SG<=b;
bb:wind up	8JaF@J
bb:wir ab	;VAJD[
bb:wir am	SR/>2W
bb:wir bis	M4]Qa)
bb:wir bitten	aIEDT>
bb:wir buchen	eaIFE%
bb:wir den	4La8:W
bb:wir ihnen	3GODWb
bb:wir ihre	BJBb;H
bb:wir uns	:XD=RW
bb:wir wie	<e>JEG
bb:wir würden	EHMKLa
bb:wir zahlen	@FLMMc
bb:wir zum	%QCI9s
bb:wir überweisen	+BJKJu
bb:wird am	M^W?3@
bb:wird bis	7?AC@l
bb:wird ihnen	@CFLKe
bb:with a	mD2>M=
bb:with effect	8AaDFO
bb:with fine	oI;LA2
bb:with it	CI_@_H
bb:with me	eOEL@=
bb:with our	8K>KGm
bb:with thank	#EFIEy
bb:with the	T^K;MH
bb:with us	A>hO3Q
bb:with you	"ALCFn
bb:with your	2bMF_S
bb:with ¤	^CSL:O
bb:withdrawal date	f]?IF0
bb:withdrawal deposit	8IMMGm
bb:within #	UC3GaG
bb:within the	_IPJ:I
bb:without a	6D7VXX
bb:without fine	dMDNE@
bb:without surcharge	fMCJH<
bb:won't be	1E4GDu
bb:wordt op	d+1;La
bb:work :	<LNH?_
bb:work days	<L9K4m
bb:work in	9KCG6k
bb:work on	?HYD<R
bb:work out	EK?NMd
bb:work start	aOGN>F
bb:would have	/E;D?t
bb:would you	cNFIU5
bb:wrap up	>KVLEW
bb:writ by	BL?_U9
bb:write to	7K6a]6
bb:written notice	>N@j<9
bb:written on	@BCJIp
bb:wrote on	DKKONb
bb:wurde am	AC9HCo
bb:würden dann	EHMKLa
bb:x #	<L;L@i
bb:y #	d_FH:6
bb:y el	RR,BWW
bb:y la	TNQC9U
bb:y se	c[]HA-
bb:year #	Z<)E/e
bb:year and	?KtIA/
bb:year clos	FKmHJ3
bb:year ended	5I7KKr
bb:year ending	"@QC@a
bb:year ends	GJ;AJh
bb:year from	TH%IEd
bb:year on	9HaKEa
bb:year to	FWDE6a
bb:year unles	BC<h=D
bb:year {x}	.H"I@~
bb:yearly charge	@BOOMd
bb:yearly in	DKNNNa
bb:yes by	<G6?ZY
bb:york ny	eCNOM<
bb:you #	?F8H9l
bb:you :	U=6G8X
bb:you after	;NHMIf
bb:you and	PM>O_G
bb:you are	CC[K=V
bb:you as	TKiKH4
bb:you at	)JfKVL
bb:you book	2NLFJg
bb:you bought	9KWLEX
bb:you by	<ABV:l
bb:you can	A?BOaT
bb:you can't	?M33ab
bb:you do	eH=Y7A
bb:you fly	HK0KaX
bb:you for	9CGJ9m
bb:you gave	>LWJF[
bb:you get	ZLZIB=
bb:you had	AJ<B@n
bb:you have	W@f]N)
bb:you haven't	5GQ]TF
bb:you hold	.JyJ@.
bb:you in	.B5P[g
bb:you join	GN?KCe
bb:you last	?H4K?n
bb:you left	KNFNJb
bb:you let	WM=P[;
bb:you may	4HLVYM
bb:you moved	BM8MEl
bb:you must	FFg2d(
bb:you need	UKRJ?R
bb:you on	W<"BHc
bb:you order	UJ1E8_
bb:you owe	^E>H:Q
bb:you paid	&JKL?v
bb:you pay	jAPJS6
bb:you ring	[KCA<X
bb:you settl	.J@NEr
bb:you should	,K]G5b
bb:you sign	0IaFMU
bb:you sort	eNGJE8
bb:you tell	<K?gL=
bb:you the	&H:I9~
bb:you through	7M[HAN
bb:you to	aER=FI
bb:you until	hHJ:Z;
bb:you up	bLVF>6
bb:you were	NK0I=h
bb:you will	JAOH8[
bb:you ¤	:HDMJh
bb:you'll be	?MCC[a
bb:you'll have	+KS@6s
bb:you're in	AM]Ng4
bb:you've been	LLDKGd
bb:your #	cB^=J<
bb:your account	VQ:J+[
bb:your addres	<JaLJS
bb:your appointment	@H9K?l
bb:your area	MMHOHa
bb:your balance	-ZcNNF
bb:your bank	;a>HJY
bb:your benefit	^@AM?M
bb:your bill	YW;MIH
bb:your boiler	W<EFEX
bb:your bond	=K^MFF
bb:your breakdown	9GNMMZ
bb:your car	EFEK@b
bb:your card	]EBJ&Z
bb:your case	WE6G4]
bb:your check	aT8G,O
bb:your cheque	lYDG<6
bb:your child's	4CWJNY
bb:your claim	?FCN>j
bb:your complaint	@I@I;k
bb:your contract	8GS[?L
bb:your cover	?IbIHC
bb:your deposit	Ca<K?V
bb:your door	3CAB.n
bb:your driv	OOdOO=
bb:your final	Q@^LEF
bb:your first	/B?JTg
bb:your flat	7HFLWX
bb:your flight	LNBOIa
bb:your form	?KAH_P
bb:your free	[>]CT:
bb:your instalment	eU?JC4
bb:your is	>HhMa8
bb:your last	1=9D9t
bb:your late	^MBC<O
bb:your lease	7HPIDW
bb:your letter	?MF_GR
bb:your membership	CAH9Ed
bb:your mortgage	aIGDBB
bb:your name	:KcKc6
bb:your new	3^">aa
bb:your next	aQ'Fh:
bb:your nominat	=FJNJe
bb:your notice	?M;n;=
bb:your number	ZI8FTT
bb:your old	OFLH;a
bb:your on	NE:J=a
bb:your parcel	:H8G6n
bb:your passport	=HMKe=
bb:your pay	3oGNJF
bb:your payment	a-1=DX
bb:your pension	QWKM@P
bb:your pet	JB=JKg
bb:your phone	9LWKC_
bb:your plan	TBHH4[
bb:your policy	RBa;HJ
bb:your premium	nD?NI5
bb:your present	FKtMH,
bb:your registration	DMaNKC
bb:your rent	h:IMD@
bb:your request	@L<XRZ
bb:your return	7LCK.t
bb:your road	:H;LLb
bb:your salary	1T>NId
bb:your saving	1[=KEb
bb:your season	GMnJF3
bb:your service	9M_MDM
bb:your share	[X<L>I
bb:your storage	KOcNM<
bb:your street	BK8LCm
bb:your student	IIWL?Q
bb:your subscription	:dcZG)
bb:your tax	RL1JbE
bb:your tenancy	DI=KFf
bb:your ticket	A@a@m*
bb:your to	hI@J@I
bb:your two	<JgMCI
bb:your until	;NsJ?1
bb:your van	JNeMK=
bb:your vehicle	SFaMB8
bb:your visa	T_8ICI
bb:your wage	cO8H[;
bb:your wallet	dIOB?H
bb:your was	KMBNCe
bb:your water	aK9MFV
bb:your will	9ETMYP
bb:your work	>Lm@?C
bb:your ¤	A<ZLGY
bb:yourself by	lJJLC1
bb:zahlbar bis	OY6<<S
bb:zahlen bis	_I>HIF
bb:zahlen sie	uFD@3<
bb:zahlen wir	4FCLMn
bb:zeitraum :	AN;LFl
bb:zeitraum {x}	:H7IGr
bb:zelf over	hJHID;
bb:zes maanden	CDFJBc
bb:ziehen wir	McAG=>
bb:zijn op	X>6K[B
bb:zimmer #	BIINFf
bb:zorg dat	kEICD6
bb:zu entrichten	pF?GB0
bb:zum {x}	iI9F?G
bb:zur kraftfahrtversicherung	CJLLGe
bb:zwar bis	^BOU9B
bb:{x} #	d,a@a2
bb:{x} .	[T8F:I
bb:{x} :	cDMH8G
bb:{x} ;	RZ@-YO
bb:{x} a	a@XFAD
bb:{x} al	P>R>HV
bb:{x} am	eLBMD@
bb:{x} at	aLXMc3
bb:{x} au	<CWH:^
bb:{x} bis	.E[:"c
bb:{x} date	_a=K>=
bb:{x} de	cUCMA@
bb:{x} do	>KANFh
bb:{x} due	_G_L<<
bb:{x} e	B>Z=HT
bb:{x} el	;CGMGh
bb:{x} en	SPR?XD
bb:{x} fin	ZCgII+
bb:{x} for	9L6MAp
bb:{x} hasta	NIp?>3
bb:{x} in	[C?NJT
bb:{x} or	EI@DT^
bb:{x} rechnungszeitraum	FLJMJb
bb:{x} report	HLAOFg
bb:{x} rt	EIINKa
bb:{x} so	QJ?J6_
bb:{x} t	"FJ<,j
bb:{x} the	ZA;K;Q
bb:{x} through	/GGFBb
bb:{x} to	%B_F=_
bb:{x} tot	-IA?Dl
bb:{x} und	Z>FBDZ
bb:{x} until	,DKBRZ
bb:{x} up	BNeKH>
bb:{x} will	@K]N@N
bb:{x} with	GL=NDe
bb:{x} y	SaS?)L
bb:{x} you	YN@?HY
bb:{x} your	EJ5AIq
bb:{x} {x}	~j";+(
bb:{x} ¤	d#7IAJ
bb:¤ #	aTGF9U
bb:¤ :	h<@L>A
bb:¤ a	JUCA@[
bb:¤ am	fV?KL+
bb:¤ ante	RDE;;[
bb:¤ au	ZY,;<K
bb:¤ avant	XIA?FP
bb:¤ bis	gD<DCA
bb:¤ chacun	=gEIH?
bb:¤ con	49cJLW
bb:¤ fällig	R0<LIW
bb:¤ für	=G=JIh
bb:¤ hasta	aHCK>L
bb:¤ in	a?JMHD
bb:¤ jusqu'au	nKCMN4
bb:¤ le	fI7FB@
bb:¤ par	]aEHJ;
bb:¤ que	ADEIFf
bb:¤ sera	>dGKLF
bb:¤ si	U]<]B1
bb:¤ ttc	=N:FId
bb:¤ von	V[LNN>
bb:¤ vous	T>KLFT
bb:¤ {x}	4=aLL[
bb:¤ à	_9?DRF
bb:¤ échéance	M>?NNY
bb:ª rata	hIKKC:
bb:º #	BDALKf
bb:à #	M4NE.b
bb:à compter	58FF;w
bb:à expiration	LKaNJA
bb:à la	n/C27W
bb:à nous	_EFA^9
bb:à partir	3JA@<k
bb:à payer	RY474S
bb:à remettre	gJ<>R6
bb:à rendre	J<7As-
bb:à régler	U9>@NT
bb:à son	@GmGA9
bb:à verser	t9AE</
bb:à votre	5U3W8m
bb:à échéance	3UaFCJ
bb:è bloccato	DM=MDg
bb:è fissata	KFIFk6
bb:è il	S=bE]2
bb:è stata	D?>MGk
bb:è stato	?==I8p
bb:échue le	Q9?HFZ
bb:échéanc :	aGFNGB
bb:échéance :	d8CB8L
bb:échéance annuelle	=6WDEQ
bb:échéance au	M]:JGP
bb:échéance du	NPaDGF
bb:échéance le	:?_GEK
bb:échéance {x}	z:;NN&
bb:écrivez nous	;IZRV5
bb:édité le	=>:HBm
bb:émis le	DJFNIi
bb:émise le	BKJNKe
bb:établi le	BF>KZR
bb:último día	i;M_@-
bb:último pago	4AKKLm
bb:über einkommensteuer	EKGLLe
bb:überweisen ihnen	4IMOJl
bb:überweisen sie	wFD?59
bb:überweisen wir	3KILIo
bb:überweisung bis	{IIHD%
bb:übrigen termine	FLFKaC
bb:त थ	eGBID>
f:!	O4BRfH
f:#	HSIFLe
f:%	aFY>7K
f::	@OLGLb
f:;	F2gJWF
f:?	9xU.S?
f:aan	BREFaM
f:aangetekend	<CcI>E
f:aangifte	BMAG>i
f:aanslag	T>?JVO
f:aanslagnummer	FKHNIe
f:aanvraag	a;XF[1
f:aanvragen	MI>ZJR
f:aanwezig	CD4IaU
f:abbiamo	EaTF6S
f:abbonamento	DF6:?r
f:abbraccio	UM/ZPK
f:abbuchung	T6i<B@
f:aber	GHZa@C
f:abfahrt	dH8KF[
f:abgebucht	Bg]A>5
f:ablauf	:;UC&j
f:able	bIVA8I
f:ablesung	EIBKFe
f:abo	[DP=ZG
f:abona	/h1LDX
f:abonada	6>fNEH
f:abonado	GFEMIc
f:abonar	La4DAU
f:abone	EIGMLb
f:abonnement	5POW;[
f:abonné	:[:I:[
f:abono	]5V8XE
f:about	#F^<:k
f:above	N]OJ1P
f:abrazo	1QFZ^I
f:abre	aG6I5V
f:abschlag	BC@MKd
f:absent	=JJW?a
f:acaba	9]DaT8
f:accept	;?AVRe
f:acces	2HRWOS
f:accident	<CaDFH
f:accord	CIYL]@
f:account	QgACBP
f:accredito	<8DLBl
f:accru	dC<IHB
f:acct	^KUM[>
f:accè	GJZK_@
f:achter	A>GB7i
f:acqua	RJTM=X
f:acquittée	:;YLI[
f:act	<LTMG]
f:action	SP;EC[
f:active	W[>HG=
f:actual	AC7Haa
f:ad	UELF:[
f:add	cW_G66
f:addebito	7i8a-P
f:added	aDOHEF
f:addres	4EiKBJ
f:adeyemi	?J<IFi
f:adjust	;F>LFn
f:adjustment	;HWMK[
f:admin	8EDMHr
f:administratie	L;UFAU
f:administration	DJFOIg
f:admission	bC@L>M
f:adult	AK?MIa
f:adulto	DI>Mk:
f:advance	/IQ[PP
f:advice	RN>O?c
f:af	1^I3EY
f:affect	9LJHaT
f:afraid	9I[_4P
f:afschrijv	<aQW3J
f:afspraak	>HUAWR
f:after	eJZ^>3
f:afterward	KFZ?7P
f:again	HEf@.O
f:against	EEgHL?
f:age	9LMY?_
f:agent	]A.J=_
f:agre	^F;GDP
f:agree	GF=B]T
f:agreement	aULE?G
f:agua	<B9E9q
f:ah	>FNX[D
f:ahead	<@XDC_
f:ahí	:Fd^>2
f:ai	?75>hR
f:aid	.6cG=K
f:akela	aI?K9W
f:akkoord	Z@EE_?
f:alarm	QIeFa5
f:alcuna	JAYN>U
f:alguien	EEBDp3
f:alguna	CJ@?;i
f:all	H=8M@p
f:alla	1ap7%H
f:alle	DT[W;L
f:alleen	aYRV1I
f:allegato	n;;I>A
f:allen	[E3<e?
f:allo	OX_I>?
f:allowance	>IZNMT
f:allzeit	EKI@>f
f:almeno	DFfE;F
f:already	V7"A/y
f:als	j4KU3M
f:also	dYEZAA
f:altijd	D>J]EV
f:altri	RBGg=C
f:altro	B:ZG/]
f:alumno	O;]LGM
f:alway	aEAF>T
f:am	S9KLXK
f:amende	bI@LYA
f:amici	<^3^NI
f:ammesso	aF?JEI
f:anche	NKI8Ea
f:ancora	H=X:<d
f:ander	YPaHR8
f:andere	@FQFNY
f:anderen	]E8R/b
f:andernfall	^FRUM8
f:angeben	XEAM?R
f:anmeldung	IYAJc?
f:anneke	aLCCOE
f:anni	F:Q8XX
f:annual	l*H@KD
f:annuale	aB?DBV
f:annuelle	AEEV;d
f:annuler	ACUAdF
f:annullato	3DFH<n
f:annulée	/03IFz
f:annuo	;IdMMJ
f:année	2VJ8/d
f:another	GYaY<=
f:ans	IGG5]U
f:answer	/AQBZb
f:ante	d3GDg:
f:antelación	ASUE?S
f:anterior	L5>BMh
f:anticipación	CFeKHA
f:anticipato	HLNL@b
f:anticipo	IdOEDA
f:antrag	=@_:?R
f:anual	[6S>/N
f:anualidad	BEPA8_
f:anula	dQ>KG?
f:anulada	5<3K:s
f:anybody	7GdD4U
f:anyone	T<C8SZ
f:apartment	PI<D^V
f:aperta	F;GE?b
f:apk	@C;J6p
f:apologi	6CIMGn
f:appartient	]@NK;L
f:appeal	I?SD/b
f:appear	SKIL>X
f:appel	TE@LA]
f:appli	FCeF2M
f:applicant	KNILLa
f:appointment	3D;CgO
f:approv	0F8K>x
f:apr	KF@KD]
f:april	>B=M?l
f:aprè	hI/a"U
f:aquí	[N?H8W
f:arbeid	=IVK>[
f:arbeit	NOAMJb
f:arbeitsprei	<FjH79
f:are	aKZWK<
f:area	WJZM]<
f:aren't	7IfKJL
f:around	5GtG3=
f:arrangement	A[aH@H
f:arrear	iT;HA<
f:arriv	6I<UWX
f:arriva	NL>UAa
f:arrival	KLBNBg
f:arrive	0N<^Ga
f:art	(2RTST
f:articl	DJDM3n
f:artikel	7<BTPa
f:as	K*2HYo
f:ascensor	=k2?JK
f:asegurado	EH_L?H
f:ashworth	IK@UHa
f:ask	KFP>RS
f:asked	=?BGbT
f:asking	>H7J[a
f:assemblée	fAKNH;
f:assessment	;G5E7|
f:assicurata	XH<KH]
f:assicurazione	AaDI7H
f:assur	ZIaL?>
f:assuranc	OK@NMb
f:assurance	5^RC9Y
f:asunto	BB:K:t
f:así	Z>YJDJ
f:atención	?E6B=m
f:atentamente	CH(0Rj
f:atiende	<JBXCb
f:att	s<4H7/
f:attach	]<5HDR
f:attend	-ADAW^
f:attestation	<ZRLFS
f:attivo	[B0OGY
f:attract	lE0DQ.
f:auch	[.b0Y6
f:aucun	NL^42P
f:aucune	O]=FEO
f:auf	XNaR*C
f:auftrag	IB>E8i
f:aura	X@JFaB
f:aus	?I,/Hw
f:ausgeglichen	AMOOOa
f:ausgenommen	:GX>:]
f:ausgleich	Q]DG@C
f:aussi	VIDLi7
f:australia	KNBOEc
f:author	BM>MNZ
f:authority	FAgIEK
f:auto	DNB4hP
f:automatically	b:BR?S
f:automatico	*c[7UG
f:automatique	>j>?aH
f:automatiquement	E]DJ<Z
f:automatisch	IWI2+^
f:automatische	7hHY6F
f:automática	7TGC<b
f:automático	:r2KH8
f:autopay	CaCL:Q
f:autre	dOc=B6
f:aux	ENR=XQ
f:außer	BESDh:
f:available	bX?^P5
f:avant	1YR=aF
f:avec	_'QZKJ
f:avere	=XPY8P
f:avez	?U]:1R
f:avis	hV<a2?
f:avise	DR>L@d
f:aviso	ZK;a2M
f:avoid	ad>E>;
f:avviso	p=P?6;
f:avíseno	=Q;C_M
f:award	6KCOGo
f:away	PJjL?E
f:años	<NR2WR
f:b	BPHG"n
f:bacheca	^BaCR4
f:back	UFLJ;Y
f:bad	CLZL7d
f:badge	;C_JDK
f:bag	:GcL2D
f:bail	^_Z?.6
f:bailiff	MMNM?W
f:baja	5[:TSY
f:bal	<FgNM=
f:balance	DBNOHa
f:balie	=?JG6l
f:ball	WJ9BaE
f:banca	KV5A5f
f:bancaria	-sGD;A
f:banco	WZY^G2
f:bancontact	65<L@s
f:band	DKLM?g
f:bank	WW3HCY
f:banque	NaXLK?
f:bar	P5^0XB
f:barca	>CQK9a
f:barn	8G6IaP
f:base	<FALBm
f:basic	6HULJ[
f:basta	=_TZ:@
f:battery	MLeNJ=
f:bay	LESH5U
f:baz	aF;D:H
f:beantragen	YLdHV7
f:beantragt	=__LL:
f:because	C3a[9M
f:bed	I@VH3[
f:bedankt	KFBK>e
f:bedrag	VL'AGV
f:been	KN@>Q]
f:beforehand	8Oc?;N
f:begin	q>7F7N
f:beginnt	;KW@9h
f:begint	9F6E^c
f:begleichen	I:;Di:
f:beglichen	3?dH=T
f:behalten	=C]a:Q
f:behandlung	ILGMEh
f:bei	V>ML]D
f:beide	8FBLHm
f:beim	V@_[S*
f:being	fK:B0T
f:beitrag	ZSJU+L
f:beiträge	?D2c7b
f:bel	HF6]D]
f:beleg	aCRKHD
f:bell	5UZI4V
f:bellen	n?GZ=3
f:below	6BOGW[
f:belt	XC;JFR
f:ben	O=NGQL
f:bene	<ABZ5d
f:benefit	#[2@8r
f:bent	a1I@aF
f:bereit	d;G?2X
f:bericht	-REUWV
f:beroep	_GBL@R
f:berth	c@RFM@
f:bescheid	JB5E<r
f:besoin	:CSTKW
f:best	NE.?W_
f:beste	3R1C5r
f:besteht	aZXDI.
f:bestellt	NO;c=D
f:besten	IKGMGb
f:betaal	V<K_:F
f:betaald	F41>Ya
f:betaalt	H2DaYK
f:betaalwijze	4m<KM6
f:betal	_16HAZ
f:betalen	IB+B3t
f:betalingskenmerk	l^G@7/
f:betrag	FF=O4h
f:betreft	R?3H=q
f:betrifft	CJ8KJj
f:beträge	gEAKD=
f:beträgt	IMY@RM
f:better	RIfG>=
f:between	+V*AX[
f:beurt	_ECI8N
f:bewij	==WIZM
f:beyond	>JbK>I
f:bezahlt	C6Q<Q[
f:bezwaar	WS?C5[
f:bici	QID?>a
f:bien	^E>9GW
f:bientôt	3R8b3c
f:big	6EJ>dH
f:bij	d"NAAS
f:bijdrage	XS7XFF
f:bike	AKDN;i
f:bill	PA>IAb
f:billet	?IOM;k
f:bin	GC8JWa
f:binnen	I->QJe
f:bins	bHGJa:
f:bis	@CKTSX
f:biscuit	>JTF[I
f:bise	@H@@[W
f:bisher	7>EPZa
f:bist	<Y_=?H
f:bit	<JTMZJ
f:bite	fCAL=H
f:bitte	YKT-OL
f:bizum	]>:GFP
f:black	3I1BiD
f:bleiben	4=>[7j
f:bleibt	dREMHA
f:blijft	X4eUA:
f:blijven	@>oE:A
f:bloccato	CEiI[?
f:blood	=ETK8[
f:boat	jZMLC0
f:boete	:9FAPk
f:boiler	4DO9T[
f:boise	GLFMGa
f:bollettino	n6MG<;
f:bollo	<HPJ_G
f:bon	=_M7o-
f:bond	a@?BVN
f:bonifico	^'QB:O
f:bonjour	9CB@=m
f:bonne	5AO>Qf
f:bono	N?KH<d
f:book	;9:=wH
f:booking	FMaN>D
f:boot	WI[HV=
f:borrow	:IHI[W
f:both	/C8K]]
f:bowl	GL=K>i
f:box	7V3cC_
f:boxe	@XIH6^
f:boy	JLIOCg
f:bpay	l<GK::
f:brand	]JFD>Y
f:brandt	>M=LYa
f:brauchen	,b[?SI
f:break	MFcU1E
f:brengen	MMIMFa
f:bring	C=@G[X
f:bringen	GNZN=S
f:british	eaNJG2
f:broadband	]J@K@P
f:brother	=LEMWS
f:brought	@EZL>R
f:brut	JE>NLk
f:brutto	KLAMKc
f:btw	=UAD9f
f:buchen	@7[@<[
f:building	NObOO>
f:buiten	@D9IXV
f:bulletin	a7CU7H
f:buon	>H?LfE
f:buone	>a4XPS
f:bureau	4F34i[
f:burn	VF4E;d
f:bus	EG7AYa
f:buse	INDM<h
f:busines	eB3[/G
f:busta	kMCBE6
f:but	]=QDLH
f:buy	L?[FUK
f:büro	T;a?2P
f:c	A]W<)X
f:c'est	@M<gJL
f:c'è	:Q8EeO
f:ca	7D5?'~
f:cabin	aJAL^7
f:cada	A9*]Sb
f:cadeau	YaUa56
f:caduca	ADLLAk
f:café	;K7BJa
f:caisse	W<QGSM
f:caja	(O_LSU
f:cajero	X^INM;
f:cake	;B;IgG
f:calendar	6EaIHQ
f:calendario	SJd@<=
f:call	8PLAfJ
f:cambia	Q7@7YW
f:cambio	:Z7FYU
f:came	NB?IXR
f:can	9[T:KZ
f:can't	=5gaa,
f:cancel	OmLUm"
f:cancelación	UWP[j*
f:cancelada	8==NKk
f:cancelar	F]SI];
f:cancell	T4)=1q
f:cancellation	WA.Yk4
f:cannot	Q<cA[6
f:canone	K2^VU?
f:capital	5;[LHd
f:car	;AnA9I
f:caravan	AHaZ8E
f:card	ZDaKU<
f:care	1?aJ=a
f:carer	FJaM<I
f:cargará	EB9GHi
f:cargo	MjG31J
f:carico	QZ4H]>
f:carnaval	8X=K7e
f:carnevale	J@C^^>
f:caro	=B8UMb
f:carpet	BMBKBe
f:carri	F4C4dW
f:carry	5J[STD
f:cars	>E7I5o
f:carta	M%kR;?
f:carte	:=cb-E
f:cas	SZHYU<
f:casa	(4REx/
f:case	?IH?>i
f:cash	ePM;Q<
f:caso	cVC=OB
f:cassa	IKELAf
f:cassetta	_CZB<;
f:cat	>KCKAf
f:caus	?YCKGa
f:cela	@GFD?f
f:cent	B?eF7B
f:centre	W=QV[:
f:centro	3Gi=H>
f:certificado	XA@aOJ
f:certificat	GBa?3R
f:certificate	CLa=?O
f:certify	DI;KBo
f:cette	R;UZ?J
f:chair	dGIKDF
f:chambre	FGY?0l
f:chance	EHZKa?
f:chang	CVJD9]
f:change	BO^38Z
f:changement	:^?H:i
f:chantier	ND<LDa
f:chaque	NSbY<:
f:charg	LVXE<Q
f:chat	GC<HRa
f:che	E]aRH=
f:check	a/J<i=
f:cheer	=B/QJi
f:chequ	tFCG=1
f:cheque	^ND@2P
f:cher	;C/J:{
f:chez	L@bBT?
f:chf	>K]M8T
f:chi	gOXKU0
f:chiamate	:E^KEJ
f:chiavi	NCb?:K
f:child	LD2CBn
f:child's	eIHOA@
f:chiusa	LG;;4j
f:chiuso	;[=<aK
f:choisi	eK6IJE
f:choose	4:nFK=
f:christma	*F>I0}
f:church	MNENHa
f:chèque	l%V<^5
f:chère	<@7H<r
f:ci	5dO%VN
f:ciao	M?6;4o
f:cierra	aI>H=Y
f:cinco	9[WHWF
f:cinq	5HJBcW
f:cita	6CWG/c
f:city	^L[LI@
f:claim	IUVC'^
f:claimant	EMENJf
f:clas	U5a<X=
f:class	aFYI;E
f:clean	REGI9U
f:clear	9=ZEUW
f:clerk	UD:K;a
f:client	C?OBCj
f:cliente	D^A=0Y
f:clinic	O@4BIa
f:clos	M2VNFY
f:close	R[QD4M
f:club	^8;U>V
f:cláusula	=WcDC=
f:clés	CJbJAG
f:cm	BFDI8n
f:co	Z>_E?>
f:coach	0F6HOd
f:cobertura	U[SE<F
f:cobra	AE9JCm
f:cobrado	%34JH{
f:cobranza	ZF8D:^
f:cobro	8<?]Ha
f:coche	DDSF@W
f:cod	DI;YCh
f:code	bAOSU@
f:codice	R=SGZG
f:coffee	<EOIaG
f:coin	OZIL@T
f:cold	^L:GXQ
f:coli	MKEY8a
f:colin	UJAK@Y
f:collect	)USAIe
f:collecte	>KAG[W
f:collection	YGaG>G
f:college	SGeH<>
f:comandante	FNDGDb
f:comedor	;C6L6t
f:coming	E<Ca]I
f:comité	RDaG[?
f:comme	S6cD>G
f:comment	GI:JeC
f:committee	IBB>aU
f:communication	r>6D<2
f:como	EMYU)R
f:company	?SaHTI
f:complaint	KN<LKf
f:complete	FLcL@E
f:compost	IL<BDa
f:compresa	BCNIh9
f:compreso	EKN^?K
f:compri	9E[F<c
f:compte	N^=4LR
f:computer	@NbHCA
f:comunale	F;IITY
f:comune	PXA:7]
f:comunidad	n24H[>
f:concepto	a>6A=P
f:concern	NE7LBe
f:concerne	DIBNHj
f:concert	aDRI9P
f:concession	88VI9h
f:concessione	DK8O>e
f:condition	3;^BJW
f:condizioni	W@4ZA[
f:condominio	g>EIA<
f:confirm	4G=K>s
f:confirmation	AG>LBl
f:conforme	6UQE8_
f:congé	?DjHAC
f:consegna	?_b@?;
f:conseil	@L?N5o
f:consommation	8aJTEV
f:consulta	=aWECQ
f:consumi	HL?M@h
f:consumo	<NBJ]T
f:consumption	INHOId
f:contact	<@=FUa
f:container	dJCIAQ
f:contant	2F?IFs
f:contanti	QBL<6W
f:contatore	CJ7J7s
f:content	aaaL<6
f:continu	CKFGFa
f:continue	)Wdl43
f:continuer	IGcMLD
f:conto	Ev/R-:
f:contract	:U>VQV
f:contrario	pDF@T*
f:contrato	^IT;1R
f:contratto	BS>T.i
f:contributie	BMERKa
f:contribution	1IIMaV
f:contro	aFCLGE
f:contrôle	;F=G?n
f:convient	>D]I>Q
f:copi	WBTI5U
f:copia	6TiHK>
f:copie	XE:L^G
f:copy	ERKB-c
f:cordial	5Y:CXZ
f:cordiale	@BCaRM
f:cordiali	8@T]ZD
f:cordialmente	=<8A<s
f:corner	@MXL9V
f:correo	8WV]7K
f:corso	3QB?5m
f:corte	q<XII/
f:cosa	5UWRXB
f:cost	J=QaMN
f:costo	7Aa:7W
f:costume	eJ<IAU
f:cotisation	22[^8L
f:couch	IKAKDb
f:could	O>QFWL
f:council	1BZG7a
f:count	WYRS7E
f:counter	^W5EaC
f:county	AGNJ?a
f:coupon	jA>J6T
f:courrier	>HMP]F
f:course	ZD[E'J
f:court	[CEC/a
f:cover	jPV9*>
f:coverage	FCbB;P
f:cr	BJLOJf
f:credit	8==PKo
f:credito	d^=J@?
f:cross	QDFD8a
f:crown	aC]GS=
f:crédit	HKALJe
f:cualquier	SSJ?8S
f:cuatro	9ILEXW
f:cubre	7AYC5a
f:cucina	FM>MHd
f:cuenta	Rj86,G
f:cuota	S[E?aE
f:current	-^LPEW
f:curso	8ZYK@J
f:customer	I;OAPX
f:cut	4DUF:_
f:côté	ICPO9R
f:d	C3G:%t
f:d'année	<?a;aE
f:d'assurance	SZ@JDM
f:d'avance	FKaF>N
f:d'ici	>9E8YZ
f:d'identité	>JHDZN
f:d'un	R:Y@b<
f:d'une	QES@8W
f:d'été	LLYMd:
f:d'être	>E@I9l
f:da	?FeKXF
f:daar	?=QA.j
f:daarna	NMRMa>
f:daarvoor	EXdLA9
f:dabei	aFB_9D
f:dafür	QQL;;V
f:dag	K=E>Gf
f:dagen	&XS8FX
f:dagvaarden	VF@IHV
f:dahin	i=PK?=
f:daily	_HdIH4
f:dal	EXQT4R
f:dalla	T6D_6V
f:dalle	SDEI4d
f:dan	U8oZ]"
f:danach	RC^_'?
f:dank	^.5D<V
f:danke	NUNB0a
f:danken	Tb7K@K
f:dankend	:=CI@n
f:dann	N9qV54
f:daran	aF;_@C
f:dare	aB^JE:
f:dass	a@GD@W
f:dat	W@LI9a
f:data	NLTX1I
f:date	U;GKUT
f:dated	JI2G=q
f:dati	:KEHbU
f:dato	NCWI<P
f:datum	N?_F<N
f:dauert	JGZC@P
f:days	KSXa*P
f:deadline	5@FNFo
f:deal	AL8MAm
f:dealer	LOaMKA
f:dear	%71@_d
f:death	?I6MGq
f:debe	:::TaO
f:debit	5{5O.N
f:debt	oK7J9:
f:december	a0NEBM
f:decision	OF>JYN
f:declan	_D==:a
f:declaración	6@<]>e
f:decorso	MI_@<@
f:deduct	Qa4HFK
f:deductible	<IhKHB
f:deduction	FA;KJf
f:deel	We9I:4
f:default	aBAMMD
f:dei	U<1^DR
f:dein	9ZNB2]
f:deine	<F>JJi
f:deinen	dD7Bb3
f:dejar	EJYaW7
f:deje	U]8EX?
f:del	]V@G;W
f:delay	UJ<K3h
f:delen	[E>HUJ
f:delinquent	iIMNN7
f:deliver	GT,L<r
f:delivery	TF6JFZ
f:delle	*7H9Tm
f:delà	fFaQ57
f:demande	[6QSNG
f:demander	AGKF8e
f:demandé	C?E6Rb
f:demeure	JCAKHb
f:denken	7YAM?Z
f:dentro	@I=[TP
f:departamento	CLBEhB
f:department	9IWJ]Q
f:departure	9E:LaI
f:deposit	-9=>Vi
f:deposito	WBTJ<J
f:depot	VI<Hb>
f:depui	GRaCc7
f:depósito	9@WH@V
f:dernier	a@Z>5H
f:dernière	<d:LXF
f:derrama	Rk6D:5
f:des	E;@NaY
f:description	TI<LB_
f:descrizione	GAEMIe
f:descuento	Ma8G>H
f:desde	P9bO'P
f:desea	;LOZUI
f:desk	JQkT.=
f:despué	RPbUa&
f:detail	W?bFPA
f:deuda	Y@.C>X
f:deurwaarder	VG>KEV
f:deux	TLc8<G
f:deuxième	2F^Y5M
f:deve	"K7WRd
f:devengado	<HRLBZ
f:devez	LB>JbJ
f:devi	8UXT4U
f:devolución	R7bFEF
f:devuelto	56<D_O
f:dhr	IKDNJb
f:di	AN[3[M
f:dica	FDZL?R
f:dice	M=eN:E
f:dicembre	4AaMGa
f:dicha	FIIMKa
f:dicht	>F3@Rb
f:diciembre	g50H;N
f:didn't	AFBM@j
f:die	GOiF4O
f:dieci	MH<FWS
f:dienst	EKGMKd
f:dienstag	VKZIX>
f:diese	PFFA&e
f:diesem	]?YAa9
f:dieser	OK0Z<a
f:diez	GKaI@N
f:difetto	mL8EC:
f:difference	JNEOMb
f:diffida	BG>K@m
f:diga	4aVE]:
f:digital	;GM];U
f:dikke	@@<AUX
f:dinner	2EVHc>
f:dios	VB;C<a
f:dir	CJVJ:_
f:dire	@TMZ0X
f:dirección	?AXHAV
f:direct	?}"N1H
f:diretto	La0<@R
f:diritto	SBUE=T
f:dis	EUQE@U
f:discharg	aJ<FDS
f:discharge	JM@OEg
f:discount	<WCH]R
f:disdetta	8I_BHO
f:display	7;lHB>
f:disregard	AN:NMm
f:distinti	SLa;G?
f:district	DGCI<g
f:dit	QY*8EV
f:diversion	FL:IPa
f:dix	VEPH=U
f:dl	EG@NEh
f:dni	DDhB]5
f:do	/PHUOa
f:doce	@Je^<3
f:doch	9[a>W:
f:dock	INGNAd
f:doctor	PCoI7<
f:document	T:EG@a
f:documento	a@?H9R
f:dodici	@HF^RH
f:doen	/LMPVX
f:does	?Pfb1G
f:doesn't	N<QQFX
f:doet	^=a>X3
f:dog	>BcKXB
f:dogs	6MHM^M
f:doing	@LXM[E
f:doit	[@YEFH
f:dollar	DR8NGa
f:domiciliación	PfC=I8
f:domiciliado	Aj?GCE
f:domiciliation	FdH@<B
f:domiciliazione	8m;MG6
f:domicilio	CARa>K
f:domiciliër	9c3V;T
f:don	eARE_2
f:don't	?LeVL@
f:donc	A<?B<s
f:donderdag	=GBK8n
f:done	K>>R_O
f:donne	RJaJ;Q
f:donné	CGeAHB
f:door	2aIX<T
f:dopo	IGQo4@
f:dos	E?[IVO
f:dose	8DCJWW
f:dossier	P8H@3c
f:dott	REFK7b
f:double	>L@N[M
f:douze	ECKT@[
f:dovrà	OKFNa@
f:dovuto	0_/X1]
f:down	4]]CLQ
f:dr	-A1C-~
f:draft	_[ENF?
f:drei	R<aaL6
f:drie	/OZ6(^
f:drink	AJBGRa
f:drip	>MFMHg
f:driv	T=bG1C
f:drive	MAfEZ:
f:driver	bD0GRR
f:droit	<LZJFQ
f:drop	N?7E_P
f:due	_;DQMQ
f:dues	UK<LBa
f:dura	4Z5AX[
f:duración	<E[H:^
f:durante	>DN]CL
f:durata	XB"<=t
f:durch	ZV3C4F
f:during	7MBa=_
f:durée	>DVDRN
f:dus	/Y9:YW
f:duty	VHW@8M
f:dwell	KMaLKB
f:dès	Z;IMVB
f:débit	PePE<4
f:débito	@fZ?V2
f:débité	=]9^>D
f:décembre	a7CMBQ
f:défaut	i@a^7.
f:déjà	dDZC=;
f:délai	Z;PST8
f:démarche	6UBJIe
f:départ	OUWD6V
f:déposer	>KVLYJ
f:días	(EZSSO
f:dû	?=WIDb
f:dürfen	>KFLGg
f:e	R:UKZG
f:each	iBR9]8
f:earlier	6GrF9A
f:early	0:7c[X
f:easter	<SiE/O
f:easy	GLSCf9
f:eat	>AaK0M
f:een	CWPX/W
f:eens	BV==T[
f:eerder	=@a<AR
f:eerste	^:Pa,D
f:eet	HLAaVC
f:efectivo	C83J?h
f:efecto	UF9_?K
f:eft	]E>JDL
f:eigen	=VTH]O
f:eight	9]UJ[?
f:ein	TG]X8E
f:eind	KLFNAg
f:einddatum	ECGE8j
f:einde	YC2G0d
f:eindigt	Z_6EY5
f:eine	Y6g2@C
f:einem	BEY@@T
f:einen	_:HIEN
f:einer	T=X=WI
f:einfach	,?bbX@
f:eingang	eY6AXA
f:eingegangen	aA=M:K
f:eingezogen	7fBCGT
f:einheit	BH?LDk
f:einkommensteuer	DHDMIf
f:einmal	L>eW@D
f:einmalig	@@aMDF
f:eintritt	HJ:NDl
f:einwendungen	JIKJDa
f:electricity	]>YK@G
f:eleven	<JV?6b
f:ella	1@YHM]
f:else	>KLUTU
f:eltern	BC5F_R
f:email	&N=NTi
f:emergency	<MSMYK
f:emissione	aFIHGE
f:empieza	TGaC;G
f:employee	FL7MKj
f:employment	?LaH@P
f:empty	2KjLR=
f:en	L[a@NA
f:enclos	Y:[M<N
f:encore	ADDI<i
f:end	GNTG/a
f:ende	:AL_NO
f:ended	<RYZV>
f:endet	/nR4PK
f:ends	a:@:h>
f:energia	@HTLEU
f:energy	>aACN_
f:enero	)C/;3|
f:enfant	LF2XXO
f:engineer	.=ODST
f:enjoy	BFF[f;
f:enkel	WCRJ>N
f:enough	QhVH:2
f:enroll	[A6JBg
f:enrolment	eF>KCA
f:ensuite	X8q0U,
f:enter	8IDK=n
f:entfällt	U7PF7e
f:entidad	dE;EDF
f:entiende	=EMa>Q
f:entonc	29i>1R
f:entra	8DBKHl
f:entre	3>aRJN
f:entrega	:H]BRL
f:entri	KJcHb1
f:entrichtet	@M]D<R
f:entro	KL>I[S
f:entry	/ETHVV
f:entrée	@L:J=l
f:entstehen	XCUI;L
f:envelope	OE9GRZ
f:environ	dE?J=B
f:equipo	TXF6JT
f:era	PCPI;W
f:eras	EKpI94
f:erfolgt	SAdU;<
f:erhalten	/CTDJi
f:erhoben	_H>LKI
f:erhöht	KF?[@W
f:erledigt	=JAGaH
f:erneuert	JKbDFC
f:erneuerung	GW>SFY
f:erop	K;Ja8I
f:erreur	@F<I8o
f:erstattet	LO@[IU
f:erstattung	W:<L@Z
f:erste	iCJE<F
f:ervoor	DDEHAc
f:erwachsene	=RSJUI
f:es	LRO3JW
f:esa	RabWG2
f:escrito	:aJO=X
f:ese	K+oGK>
f:esos	6Z2>^[
f:espace	FbG[B;
f:esporre	/AhMJG
f:essere	1TLElC
f:esta	JZT?XC
f:este	UYBc.G
f:estimado	W9DE?a
f:está	eX=?3H
f:et	UDUR>Q
f:euer	FKAN9j
f:eur	Z5G<CX
f:euro	J7PZCW
f:even	N)VWEQ
f:event	EK?LBk
f:ever	BK@GRa
f:every	U:O8cA
f:everybody	YV6FJK
f:everyone	2aRFNW
f:everyth	^H>APV
f:exam	eG/KS?
f:examen	OIaF<G
f:examination	^H?G2N
f:example	@7P?B_
f:exces	@ISLGR
f:exchange	6H^K@X
f:excl	KMiMB<
f:excus	DOCN?g
f:exigible	CMHNNb
f:exit	6BVY>T
f:expect	2DBKHn
f:expir	LO6DdR
f:expiration	?ESK>]
f:expire	LXYI7K
f:expiry	8FPIDh
f:explain	ANGKCh
f:extend	8EJ;7c
f:extension	Z^>BDZ
f:extra	ROSC;T
f:extract	C[=KRU
f:f	R4?AgG
f:fa	V<a:[<
f:face	aL8H?R
f:factura	[6B?OX
f:facturé	8C9E^S
f:factuur	O8LG8^
f:fahren	CW;IZK
f:fahrt	XGBF<[
f:fail	eHSI<B
f:fair	FMSZ;_
f:faire	1WIKA]
f:fait	_3];a7
f:fall	cI@1YF
f:fallen	ZJ:CFc
f:falta	J_aFA@
f:fam	DHJMFe
f:famili	fG^EH2
f:familie	AH<LBi
f:famille	l:MIH6
f:family	3?=IjA
f:fancy	SDcM@A
f:far	SI;LEf
f:fare	4[@VB]
f:faschingsdienstag	IMBLKa
f:fascia	KMANMb
f:fase	JLIOJb
f:fast	:J[GPS
f:fattura	M(M<2d
f:fatture	VF@G[J
f:fault	CKPL=_
f:faut	AK[Lb=
f:faute	GK@LIe
f:favor	d52CbG
f:favorable	BD9L@l
f:favore	NF>XaC
f:febbraio	aCLD>I
f:febrero	O;UDFV
f:februar	CHTd:G
f:fecha	HIJ^2S
f:fee	R@4LQ]
f:fees	O=@TH^
f:feet	9IZHaE
f:feliz	GB@FcG
f:female	ALDNIe
f:ferie	:ICMKm
f:ferien	]A?CIQ
f:ferme	[L@I@V
f:fermo	[KaD@B
f:fermé	<HW@_F
f:fermée	GJEMAe
f:fest	ID4JCn
f:feste	<[IHOT
f:fetch	@HYN@U
f:fibra	U[WF9B
f:fibre	9ICBXi
f:field	FFNJ>^
f:figura	FJE?Gf
f:figure	NM=_DK
f:file	USTAb7
f:fill	/DaB=f
f:fin	IW>;)d
f:finale	F5<H_P
f:finance	c<XJ<A
f:financial	cIBI>A
f:finca	W^AK]8
f:find	>BEIQg
f:fine	[<@L6a
f:finger	Ca<MCV
f:finisce	8D5XZW
f:finish	a@cF2<
f:fino	G?YNSL
f:firm	RLWLa:
f:firma	:aTHYC
f:firmato	BHTL9]
f:first	^5_AN?
f:fissata	GXZNG>
f:fit	cJ>J?P
f:five	LZa?a8
f:fix	_D6J7R
f:fixe	@[PKBK
f:fixed	2Z3G9m
f:flat	VE2Gj?
f:flight	aGLHX@
f:floor	<QKLYP
f:flower	>LAJ8k
f:fois	dJM=TA
f:folk	SNB^?N
f:follow	n=OAP=
f:fond	U8GF2^
f:food	h>@AU6
f:force	SX7J8N
f:forfait	]CeI?9
f:forget	:L]EBM
f:form	6@U=U^
f:forma	<fJQEB
f:formule	@BAGTa
f:fort	>M_A:R
f:fortnight	?MWNAY
f:forty	;MXJ5c
f:forward	5D>LAt
f:foto	LUL<VL
f:found	9<cG7X
f:four	Z=PBSG
f:fr	NRQNa@
f:fragen	6a=D=^
f:frai	>+YMbJ
f:frame	aIlCR-
f:frau	@D1H<x
f:free	?2KKKb
f:freitag	;FUEe=
f:fresh	8I^KFY
f:freundliche	WGaNU=
f:freundlichen	N_8L5U
f:fri	7E1E]Z
f:friday	n@BC6G
f:fridge	=KCN>h
f:friend	:JaM?V
f:frist	2<dIUI
f:fristlo	dG@EAC
f:front	IQcU2@
f:frontscheibe	CHbBKJ
f:ft	TGAM>a
f:fuel	?I]K@O
f:full	.-RLRf
f:función	CF@IUV
f:further	X7@Q5[
f:fällig	U>.H?^
f:fälligkeitstag	=]HKFO
f:fällt	CFLJIb
f:fête	=aXJ8I
f:für	7]_QMH
f:fürs	7_:HKa
f:g	@TSA+^
f:gaan	W>fS-D
f:gaat	YQK@KM
f:galette	[H4a6Q
f:game	SLZK3O
f:gap	JNkOM5
f:garage	aCCW<M
f:garantie	E9IA4n
f:garantía	QSW:b<
f:garanzia	CF4F7p
f:garden	_Q6F?L
f:garder	A8cC9L
f:gas	P_=RPI
f:gasto	E/aG]F
f:gate	aMZCP=
f:gave	Q]@EFU
f:gb	;Ol><D
f:ge	AGXU6T
f:geachte	AF=LDo
f:geben	h9-CTM
f:gebruik	aG?E>^
f:gebühr	M>f;O=
f:geehrte	CH?KDi
f:geehrter	AH?KEi
f:gefragt	CH@L@k
f:gegen	bC:E?S
f:gehen	KL8VCf
f:geht	a>H-MV
f:gekündigt	CA]:AP
f:geld	D:)=_Z
f:geldig	IB;HT]
f:geldt	^M[S3:
f:gelieve	a:BKWB
f:gemeinde	FMAMEd
f:general	5GX;C]
f:gennaio	ICAI?g
f:gent	ZC4=RR
f:gentile	%L@<Lq
f:genügt	>CaXa6
f:geplaatst	CC:aDV
f:gern	@DcOBI
f:gesamtbetrag	q39LF3
f:geschlossen	QM4X/^
f:gesloten	RVV]8@
f:gesperrt	@GJA,e
f:gestructureerde	dEHJC?
f:get	@D_C4]
f:gets	IBUCeA
f:gett	HIUI8Z
f:geven	;C:K[a
f:gewohnt	BG;MBk
f:gewone	^CN^<4
f:gewoon	7AgaCB
f:giada	KLCM@d
f:gift	1BUI5]
f:gilt	<C@d0X
f:gino	dKC>0W
f:giorni	IWLP=U
f:giorno	,3]:+a
f:giovedì	5YTC7[
f:girokonto	1]aB:O
f:give	,Xb@5X
f:given	OBcX/@
f:giving	9ZOIZE
f:già	D=fCb5
f:glas	]HdL]/
f:glass	AL9Lk=
f:gli	N>EZKS
f:glov	?LBKdC
f:gmbh	NZ1J9L
f:go	aH[2CD
f:god	9JIKFj
f:goed	C].APU
f:goes	Y/QPQH
f:going	M=a@LH
f:gold	?X@^AL
f:gone	8^RaBF
f:got	VBaHS>
f:graag	:ZcG0E
f:grab	9@a<9V
f:grace	f:KGD=
f:gracia	i=DE'W
f:grant	HEGE-o
f:grati	"2TWWS
f:gratuita	_I:Fi6
f:gratuite	AGCDaG
f:gratuitement	EUaG]9
f:gratuito	4<SHdA
f:grazie	j2@=NF
f:green	_BBb-S
f:groet	OMU]3N
f:groeten	3<JV*i
f:gros	BB(]1n
f:ground	FKaL:V
f:group	>L@KPb
f:grund	LBJH5o
f:grundgebühr	U4FJHR
f:grupo	C?SDaH
f:gruß	_@N=QA
f:grüsse	RHaL6L
f:grüße	-SUF_C
f:grüßen	Q^:K<P
f:gst	EL>M7l
f:gto	?F<MBj
f:guarante	J[_IL5
f:guarantee	8CAF=m
f:guardamo	AJBEaE
f:guest	6a3FZH
f:guichet	TA]HX=
f:gut	9GSAN[
f:gute	aDCS3R
f:guten	>BLF=f
f:guthaben	QA=KIY
f:gym	>aIK@L
f:générale	iDDKA;
f:gültig	4]_C2J
f:h	aK@?OP
f:ha	UZ7@)g
f:haar	GKCLf=
f:habe	a;>BAX
f:haben	ICIGCb
f:haber	HF_<n+
f:habrá	G@aBGG
f:hace	QYMa8>
f:hacer	FY>;2b
f:hacerlo	_HINY2
f:had	/T0>^b
f:haftpflicht	^EUKD@
f:haga	XR[W<:
f:hai	;fWH=B
f:hal	AG=DRX
f:halen	Ha?K?F
f:hall	DY*>_Q
f:halle	Sa<IBP
f:hallo	7C-H8y
f:halten	QJ@J>b
f:hand	f9a;C<
f:hanno	?N8IWa
f:happen	BPaD=I
f:happy	+IQWBd
f:hard	jG5Y;=
f:hart	JIEJFe
f:hartelijk	f:<ICC
f:hartelijke	1Ce^/8
f:has	MYKO=T
f:hast	<T>G;h
f:hasta	3RMEVY
f:hat	]="WaU
f:haus	>FRF6e
f:hausrat	6i<HFE
f:haven't	ZC/FVa
f:having	BJFNKb
f:hay	H9>aRS
f:he	a@QBXB
f:he'll	4D@IQg
f:he's	7JaI=a
f:head	VJOI2a
f:health	G5PDI_
f:hear	@N<agF
f:heat	GA1H]X
f:hebben	<=IEZT
f:hebt	/fUS]8
f:heeft	K/><,t
f:heer	=?4G<u
f:heft	HMaW9V
f:heizung	FO:LUa
f:held	NPj<R7
f:hele	]D8Z6U
f:helft	@YEMHW
f:hello	GC^D4J
f:hem	7@d7a;
f:hemo	1XL9YS
f:her	OAR?^H
f:here	];K9LL
f:herinner	FCBa@X
f:herr	c=S@-K
f:herzlich	8E;B^Z
f:herzliche	4;S?aE
f:het	FL]:BZ
f:heur	]?7DQQ
f:heure	SF6@i9
f:heute	EK[=>^
f:hi	65.=iB
f:hier	JJ[E:W
f:hieronder	?J]G+_
f:hiervoor	V^VHC:
f:high	[LZMZ=
f:hij	1WY]Y;
f:hill	WLCH;]
f:him	YF6Eq6
f:hinter	?GdARH
f:hire	4GXIWQ
f:ho	R:SEXI
f:hochachtungsvoll	UK<FTQ
f:hoeft	=P7C4p
f:hola	AB4G;s
f:hold	YSM>FK
f:holder	EDaIWD
f:holiday	Bc=AQT
f:home	B9I;]S
f:hon	gEUFH7
f:honorair	>YHI=_
f:hoogachtend	?@ZBTL
f:hope	;LZa=a
f:hora	%U@5q8
f:horen	9HSa7>
f:hors	CIDNNe
f:hotel	HKRJ>]
f:houden	-XYa.F
f:houdt	@CaA=K
f:hour	IBCCKc
f:hous	:IYMCT
f:house	OOHC+a
f:how	Cc3ELP
f:hoy	DH;JFj
f:hr	/WaF6V
f:hrs	7F8KBv
f:ht	@F_MGI
f:hu	^H=K@O
f:hurry	cKAMJA
f:hut	DKEKcD
f:huur	O?GUNV
f:huurder	IGRK_=
f:hängt	<KVJ?]
f:höhe	CIGJ=i
f:hören	FXOb>8
f:i'd	ZEVE=H
f:i'll	MF4CPi
f:i'm	-BaY<f
f:i've	KDXFc<
f:iban	ag?D9/
f:ich	JKPH8^
f:id	2i^<T8
f:identification	=MgKM>
f:iemand	AKa?QQ
f:iets	>bXKNB
f:if	pRQKN0
f:igiene	GY?YEO
f:igual	2UR>7W
f:ihn	9?c:UJ
f:ihrem	1e+G<a
f:ihren	YWS98P
f:ihrer	=X^D6P
f:ii	GT@NIY
f:iii	][LNL7
f:ik	P>HSTJ
f:ils	ULXLa<
f:im	8cMRFL
f:immer	6YUD:^
f:importe	K79S;l
f:importo	aI>>+U
f:in	PLWI^<
f:incasso	Ed&N7Q
f:inchangé	a@RT:L
f:incl	ZF9IEQ
f:includ	Q^jCH5
f:incluido	>IaaE;
f:income	SJ2F8i
f:increase	8B@MLm
f:indeterminato	FLAKJb
f:indicando	i<KML;
f:indienen	YA?H;[
f:info	QcS?9.
f:information	"7;A*~
f:ingrese	8HINIk
f:ingreso	a*bE6F
f:inicial	9J]NHJ
f:innerhalb	P@1?Nc
f:innert	Ka:HaF
f:inscription	BA9JaM
f:inside	EKYJ?M
f:inspect	DJSA<b
f:inspection	cHUKGD
f:inspector	=IdH=G
f:installation	?FCE=j
f:installment	jILML<
f:instalment	Y0:DBa
f:instead	7Fc=3]
f:instruction	5AMK@i
f:insur	<EPW?V
f:insurance	/VeDXF
f:insurer	9@_H>U
f:intende	ZAP?:N
f:interac	I8SMC[
f:interdit	EOLOKa
f:interes	V9hC79
f:interessi	:IaHBN
f:interest	q6VS)2
f:internet	Q<XIYF
f:into	)<Za4X
f:intérêt	^BcW+6
f:invece	:SCYWN
f:invito	KLGOLa
f:invoice	8S=GiO
f:iron	;IBNGl
f:iscritto	?Ba_.J
f:isn't	c<1=FU
f:issu	IXXE.Q
f:issue	ZE][4@
f:ist	KKUbMA
f:it	=O_KCW
f:it'll	f?PKB>
f:it's	VMa[E7
f:item	<SLFTV
f:its	2YJT0i
f:itself	Z2UA,P
f:iva	AMn7Q:
f:j	f9XE2C
f:j'ai	;CJLHj
f:ja	3WI9-a
f:jaar	DEAZ3e
f:jahr	HCU]8K
f:jahre	FDLB2g
f:jahren	7F@[M[
f:jan	Ha?I<Y
f:january	FAUI<]
f:je	PTOH<R
f:jean	aZCG7O
f:jeden	IFaCe;
f:jeder	jFA@I;
f:jederzeit	8b8@7M
f:jetzt	S9V6CU
f:jeun	HIVIi6
f:jeweil	7W[=;Q
f:jij	ACBK>n
f:jo	8LDL9n
f:joan	ELINFa
f:job	BJCNEg
f:join	5ICE8p
f:joint	bLWC@=
f:jona	AD<Jk:
f:jour	<A=RNh
f:journalier	MM@OMe
f:jullie	T>E=aL
f:junta	];?B1[
f:jusqu'au	LKJI@]
f:jusqu'à	5IXf=;
f:just	FWfJK=
f:kaart	A7eH>M
f:kaffee	IOFOaB
f:kalender	AKINHe
f:kan	gMORL>
f:kann	O;V:7Y
f:kannst	>GBMMh
f:kantoor	BZRZU:
f:karte	;RhPFK
f:kasse	CJ4A_L
f:kassenzeichen	[B>L>P
f:katja	BIHNk6
f:kaution	MDaN=H
f:keep	BOtKG8
f:keer	R=OGGa
f:kein	^([>TD
f:keine	DPdZ5E
f:keller	WESF>P
f:kenmerk	AF@M=s
f:kennen	CFZJ;R
f:kept	:B^Cc8
f:ketel	MKIMFa
f:kettle	=JWK7]
f:kev	8[^RGV
f:key	fE=EJF
f:kg	-8iBME
f:kids	@LMM@d
f:kies	[DXJ>L
f:kindly	=[P[cA
f:kit	^X6I2K
f:kitchen	[BaFH>
f:kl	GG@M8l
f:klaar	3a0TRP
f:klant	:X7B_K
f:klantnummer	<D:I8q
f:klein	QA<F]H
f:km	.8S?gA
f:know	V5VNLL
f:koffie	=@^CDQ
f:kom	^I9L[>
f:komen	SSa7Q>
f:kommen	9E6hY?
f:kommt	INl;DC
f:komt	T:VCd=
f:konto	WZ#?-U
f:kopie	XaDJH1
f:kost	XE/IdE
f:kosten	Z4R9VF
f:kostet	,K=]6h
f:kr	w%&7#1
f:kraan	XK<a6[
f:kreditkarte	ZGbJC:
f:ksh	fAIH7C
f:kunnen	YDY?DK
f:kunt	75aOYN
f:kurz	RKa?>B
f:kus	?J=AaK
f:kwh	VOYE*L
f:kwijt	UL_JJ>
f:können	MZR5_?
f:küche	^:;F3P
f:kündbar	>@C?a^
f:kündigen	lGZ937
f:kündigung	7YH[%[
f:kündigungsfrist	DGq8C4
f:kč	_8:?1I
f:l	KL+K0k
f:l'abbonamento	;?]TTA
f:l'abonnement	>DN8^P
f:l'agence	=DaKHG
f:l'année	MA6d2c
f:l'app	aILM];
f:l'article	EX>HJ^
f:l'attestation	WaZML=
f:l'avance	[@PBYF
f:l'eau	UG@LE]
f:l'importo	9aCMLU
f:l'occasione	>a8<VQ
f:l'ordre	aJGKY=
f:l'échéance	]K]KI<
f:l'équipe	FSAB8b
f:laat	A8XaND
f:laatste	HW<A.a
f:labor	YJ<LCZ
f:laboratorio	;C5H_Z
f:labour	<D[H;R
f:lads	VIDL=R
f:lag	CJGNGd
f:lamb	aJSOAD
f:lamp	I^CK@P
f:landlord	>EYB2[
f:lane	S>6HRa
f:lang	aUA>II
f:laps	bEIDQ>
f:large	@H=GX]
f:las	)bZHe7
f:last	c<VLa4
f:laste	BKAMGe
f:lastschrift	6l?JEE
f:lastschriftmandat	qL2EF-
f:lastschriftverfahren	4ZEKHa
f:late	[/"SaI
f:laten	:UYH]D
f:later	GFghE5
f:latest	(D2Jba
f:laufende	BW9IF^
f:laufzeit	DEL?9c
f:laut	<HTKH]
f:lavori	ID=JFf
f:lavoro	f=MHB?
f:le	U<SKIT
f:lead	hLKMM9
f:leaflet	DL@IWP
f:leak	9KaMHR
f:lease	P>RE8V
f:leav	?>H?Oa
f:lectura	X>CLBe
f:left	EIHF=c
f:legen	4C^a7S
f:lei	P8]HAV
f:leider	aAl560
f:leistung	JJBKGd
f:lena	EF@M>m
f:lens	BFFIBf
f:les	a9;RMQ
f:less	;;dGAX
f:lesson	EECQFb
f:let	1EdH^H
f:letter	O8:8We
f:lettera	[JFK@S
f:letting	Y^JJ=@
f:lettre	OEXA7S
f:lettura	NKFK>d
f:letzte	S;JH:a
f:letzter	5Y=E.n
f:level	;K?N?m
f:lever	;CeF?C
f:levée	;GEN@k
f:lg	ZI?Ca?
f:li	?G;JOd
f:library	=J:DUk
f:libre	;Ja:OP
f:libro	/A[VPR
f:licence	e?@;OO
f:lid	7NFX4a
f:lidmaatschap	R>;W?a
f:liebe	1<JSLa
f:lieber	@S>Y6a
f:lief	=G>ENg
f:lieferung	M95C,i
f:liegt	YRBB@R
f:lieu	S@FD4_
f:liever	a^E<U>
f:life	FK3JBn
f:lift	XT/E,a
f:light	6G5a:i
f:ligne	Q6a:CW
f:lim	DGCKAc
f:limit	XH6Y>Z
f:line	C40XAo
f:lisbon	:C6KfD
f:list	VYZ;IC
f:lista	XJ^?Z?
f:liste	@EQSRO
f:listino	hLZKC2
f:little	EK7L_O
f:live	<DVJ9a
f:llega	UA=K9d
f:lleve	TJQ?g0
f:lo	LQU7aE
f:loan	2<TFeB
f:local	V@:IVM
f:location	9D;9[k
f:lock	?GaCYA
f:locker	;@]W;T
f:lodg	dEQJ8I
f:loft	GOHN?e
f:london	;C<Li:
f:long	@HUBC[
f:longer	]-aRI@
f:look	/QaM@W
f:looptijd	JaGL@J
f:lordo	<BaIHO
f:los	S>VaL?
f:lose	EJQLl1
f:lot	L@WOb;
f:lower	aAOIb5
f:loyer	U6vA63
f:ltd	AG^[8K
f:luca	FGMK<c
f:luego	PEUg/8
f:lugar	oCZF>,
f:lui	P=J;TW
f:lukt	QC@B]L
f:lun	EMAIEf
f:lunch	1BHAf[
f:lundi	<K@BaH
f:lune	P<4P8f
f:luz	WG]SJ=
f:là	=NFSaH
f:läuft	5UJaHJ
f:légal	c>FLLA
f:lì	[NFL7a
f:límite	=AFMKm
f:línea	SHWV7H
f:m	ADZC9_
f:ma	T:S9YF
f:maak	=:]LcE
f:maand	0MHd3V
f:maanden	;RfN/F
f:maar	eAU@J@
f:maart	TIUJ<Z
f:maat	EFFM@d
f:machen	IaYEU=
f:machine	9FNJCe
f:madame	%9&@C~
f:made	A3T?:h
f:mahngebühr	6DGOJm
f:mahnkosten	2AABAp
f:mahnung	8A;KBr
f:mail	NShB;E
f:main	JFB>=o
f:maintain	_d?LG4
f:maintenant	OCDFcA
f:mairie	aHcIB9
f:majoration	aHGNME
f:make	FPYT>R
f:maken	T]?CLF
f:making	?JdMAB
f:mal	l;O<<8
f:male	=FDICi
f:man	>J6YU^
f:manage	]C@NGO
f:management	J^@NJO
f:manager	:NdK7S
f:mancanza	ZLSa;:
f:mandat	SZ-@4O
f:mando	?A<aBR
f:mano	>FYFIR
f:mantenimiento	=CgIEL
f:many	2IiJYK
f:march	@GbHTD
f:marcu	LG3H>h
f:mark	P[3KUN
f:mart	UC:K<Z
f:martedì	L;XDUJ
f:marzo	X8h8P>
f:mat	O<CGHa
f:match	;FWI;a
f:materia	KKCNIg
f:material	HMIOMa
f:maternity	@K^MHI
f:matrícula	XJC?<_
f:matter	TM;IVP
f:may	Y9UDJN
f:mdm	FJFMAa
f:me	a5E0OW
f:mean	_GbSS.
f:mededel	p?@>=4
f:mediante	BG@IaM
f:medical	<6l<*b
f:medico	CFTG;_
f:medio	C?WLIT
f:mee	I3WHu)
f:meer	IV^:2V
f:meet	W=BGG[
f:mehr	1<[H>]
f:meilleur	FA=GCi
f:melden	LGI@UW
f:member	^@Q]GB
f:membership	,=DfWN
f:memorial	d?HK@G
f:meneer	;C5KAr
f:mensa	aCENLE
f:mensile	07kaES
f:mensual	KAeaX0
f:mensualité	>bDVEC
f:mention	AFba>>
f:menu	^E>KJM
f:mer	@H7I8p
f:merci	XUA9CT
f:mercoledì	;CCW6f
f:mercredi	DHZJ:O
f:mese	F8VaKI
f:mesi	M-D_=]
f:message	L]>GCL
f:met	%bY>IZ
f:meter	aPT@JE
f:method	%zKJ:@
f:metton	JIKOMa
f:mettre	e<EJPI
f:metà	<D8a:V
f:mevrouw	;@2H9v
f:mg	FI@LAj
f:mi	aS?&<[
f:mid	7LGNIi
f:midnight	SC,I,u
f:miete	S:3<[R
f:mietzin	JLaJCD
f:migliori	>J<FfC
f:mijn	b:I:VF
f:mile	/=]HIL
f:mileage	CJIOKc
f:milk	ZJAE4Y
f:min	M<VH:X
f:mind	aPGD=L
f:mindesten	BHKKcE
f:mine	@L>K7l
f:minute	ANMN2l
f:mir	9Ec?C]
f:mise	cN:B>H
f:miss	eQ^LS2
f:misschien	INDL<g
f:mit	QRb90O
f:mitbringen	aD2J]A
f:mitnehmen	GLhH]1
f:mitteilung	@?HNKi
f:ml	CJDMHh
f:mm	PCAG:Z
f:mme	T>-CFe
f:mo	GBGX^?
f:modalità	ba2GF,
f:mode	9n@V;=
f:modello	gA9HIE
f:modem	6B7MJs
f:moet	U7a6EP
f:moeten	aIVLH<
f:mogen	0AR@_M
f:moi	IE>MFg
f:moin	a8PDa;
f:moira	SK2KfD
f:mois	?JaR9J
f:moitié	^D8Y;J
f:molestia	?LZH;V
f:moment	<XNS4V
f:momento	@CgGBC
f:mon	CP+>cM
f:monat	V=cO4@
f:monate	0HKUBa
f:monatlich	GCP8Ca
f:monday	JA?G6f
f:monde	CFWHa<
f:money	BV@OX[
f:monitor	JOJOIa
f:monsieur	8R;>Bj
f:montage	VJDK<R
f:montant	UU2@8]
f:month	aNQN2N
f:monthly	KH[B;N
f:moor	f?8IEK
f:mora	[F=B@W
f:more	LPT;<R
f:morn	QH<DJ^
f:morning	cMBKFB
f:most	3IdI5P
f:mot	]E]H7B
f:motivo	/KEE=r
f:motor	CEWK>X
f:move	0?bEIW
f:moved	TY7DOW
f:moving	AZCA>a
f:mq	IIKNNa
f:mr	G:8ABs
f:mrs	c?+C&b
f:ms	068HLx
f:much	-[9JEe
f:multa	ZG6IDa
f:muss	DVE7]M
f:must	ALaKa?
f:mutuelle	:86ICv
f:muy	B5X=LZ
f:mw	CE<K?h
f:mwst	6]ND7S
f:my	B?c:=V
f:más	.aOPIR
f:médical	UGRDY@
f:même	Q<]aU:
f:mí	f9PEEC
f:móvil	BHPMaC
f:möchten	>Ep>4>
f:möglich	_U[QJ1
f:müssen	H^KU;P
f:n	4Nf5=S
f:n'a	4NYR4[
f:n'avez	UOTH/M
f:n'est	DJH@T]
f:na	;]AaFM
f:naam	eA5QS?
f:naar	WZL2NI
f:nach	DD;KW^
f:nachtvissen	IAcMKD
f:nada	"gWY6H
f:nadat	FJJNLb
f:nadie	4=ZFLZ
f:nadien	aIa<DA
f:name	FG9Ha[
f:named	QE7I>j
f:namen	WE@I@[
f:navidad	[>?I8^
f:nd	XU@J<J
f:near	9NPNDe
f:necesita	1@d:RE
f:need	5CRNGb
f:needn't	0G4KBu
f:neem	DJEJp5
f:nehmen	@HUJ@_
f:nei	BLDKDc
f:neige	YK9KFb
f:neighbour	<AMI8g
f:neither	lI<L9B
f:nel	FTJV6Z
f:nella	e<?]U6
f:nemen	>GOF=a
f:nessun	:YSIXG
f:nessuno	;IFAOa
f:net	MG1JGb
f:netto	]AKF<L
f:neu	VXZ=4J
f:neuen	3REj-O
f:neuer	B:g:;I
f:never	>AMH9h
f:new	<FUX?a
f:ni	AQvGU%
f:niemand	XBL=XE
f:niente	8/PG<l
f:nieuw	87_6Ta
f:nieuwe	@AXaXE
f:night	V<OMWF
f:niks	J@aDZE
f:nil	:/OJAl
f:nine	CPAE>c
f:ninguna	7RFD;c
f:ningún	CBLJDd
f:niño	?IXUEN
f:nl	Dt<H@-
f:no	ASZO;W
f:nobody	ODSF@V
f:noch	JEVP7a
f:nodig	1cEAKR
f:nog	I2WYAT
f:noi	DUR:PS
f:noleggio	>G:HTc
f:nom	VWFU:L
f:non	F=bDGQ
f:none	28CEiO
f:noon	K=bD;O
f:nor	eI;J8N
f:normal	MOJF;a
f:normalidad	KMCLGd
f:nos	Q+VXBQ
f:nostro	[IYE8N
f:nota	56/E-~
f:note	VVDX0N
f:notfälle	MOJOHa
f:noth	"BRVEm
f:notifica	P9>[?_
f:notre	3_MFWH
f:nous	MGQ?QU
f:nouveau	I?kM3;
f:nouvell	7Z?hKG
f:nouvelle	=<gQBD
f:november	]CVC;I
f:novembre	09YH]]
f:now	=K_A@W
f:nr	U;#CKd
f:nu	U7AB=_
f:nuestra	CCLV>X
f:nuestro	aZ3D2W
f:nueva	C6GOXX
f:nuevo	EN>0W]
f:nuit	>G>JaK
f:nulla	'TVM-n
f:number	aBZ@X8
f:numero	8<H>bQ
f:numéro	HAa[Q>
f:nuovo	;CG@/n
f:nur	UHEQ6Z
f:nächste	H5@W-e
f:nächsten	;CaD?L
f:nötig	;A]=DT
f:o	dFGBLJ
f:ob	>KaIRK
f:obermoser	=b5LGF
f:objection	cO]MN8
f:objet	6?7J8~
f:obligatoire	:Ch<e-
f:obra	L?ZDTJ
f:occorre	:aRW6G
f:oder	daTZP&
f:off	LFei'<
f:offen	V;P>4W
f:offence	3HUJ[P
f:offener	@FIKKd
f:offer	SDB?aL
f:offerte	EL>L7n
f:office	FNS>LW
f:officer	?K;YTV
f:oficina	GHLQ-c
f:oggetto	>@2I7~
f:ogni	IPb@R?
f:ohne	b.SS3O
f:ok	aW5I9J
f:oktober	FMbUH@
f:old	Y=d=CD
f:oltre	VAPTZ?
f:om	I8K6^K
f:omschrijv	aD<I;D
f:on	@NRM]N
f:once	c-Rca%
f:onderhoud	PT<KBT
f:onderwerp	GGALBh
f:one's	^FZJE@
f:ones	AHlK>>
f:online	T1q=X6
f:only	j.0IUK
f:ontvangen	8/P@gR
f:ontvangt	YC8KF_
f:onze	/>P_QN
f:ook	a/fJ%J
f:op	CHW8YS
f:open	N3>D[Z
f:openstaand	18>K^W
f:opgehaald	>F<J;o
f:opnieuw	;aC=;[
f:opvang	hKFI@8
f:opzegg	D@NIEa
f:opzeggen	JbUN0?
f:opzegt	>@EW?a
f:opzegtermijn	7Up747
f:or	j>R<Z9
f:orario	J8Y9a>
f:order	Fk:JaA
f:ordinaria	4[:F>j
f:ordinary	TG>LAW
f:ordine	]9>PCY
f:ordre	Ua8JKG
f:ore	KRFL+d
f:original	eA:J>G
f:other	W9IYHQ
f:otherwise	mDeYK"
f:otra	NUiN1;
f:otro	AGOf@J
f:ou	vA>UG0
f:oude	V?6?h@
f:oui	7^>J]H
f:our	;AZMF^
f:out	CBWTaD
f:outside	TE1H<f
f:outstand	5Q>J@p
f:ouvert	7J5=?m
f:ouverte	>LXNGW
f:ouverture	?D8LcW
f:over	ISZTN>
f:overdue	aJJMID
f:overleaf	M9RG8a
f:overmaken	<XINIR
f:owe	M85Y;m
f:owed	D4FCPf
f:owing	*3IHA}
f:own	4T_XNG
f:owner	IASD@W
f:p	O-]<AM
f:paar	RE>HEd
f:pack	JE@DUa
f:padre	4@7M<u
f:paga	U[@=NE
f:pagada	?8UHA]
f:pagado	,?hD?a
f:pagamenti	WCaF[2
f:pagamento	@hP;BD
f:pagar	TB%E?k
f:pagare	O71ESh
f:pagarle	;W4I>d
f:pagará	ABaNGI
f:pagata	,FALBx
f:pagate	cIELWG
f:page	Y>REKL
f:paghi	^9?H>^
f:pago	Qn<4-B
f:pagopa	n>8LG;
f:pague	aYAHCB
f:paid	MBCEBe
f:paiement	sO4;O#
f:pancak	;G?J-t
f:panel	9XMIFW
f:papel	MB]E^<
f:paper	I6Y?RR
f:papier	4@BF=n
f:par	V.NQOQ
f:para	HTaMHF
f:paragraph	8N>PNp
f:parc	J]9J9T
f:parcela	G_a7CI
f:parent	1>GEaW
f:park	*GOMJd
f:part	X4RILN
f:parte	%e]XPD
f:parti	@AIFSZ
f:particular	EC?AWZ
f:partir	a?cIO8
f:partner	DGTFaD
f:party	gKQIa.
f:parvenir	_CVFT@
f:pas	Q7L<WV
f:pasa	^<M;c<
f:pasada	ZEWWG=
f:pasar	a<4?QR
f:pasaremo	7XYIGK
f:paso	6E;KbO
f:pass	9CFBMh
f:passa	[@aJ==
f:passer	>PADCc
f:passport	a8[CV>
f:passt	<S>FgA
f:passé	Q;YXO;
f:past	9aaBZ8
f:patience	:LXG;_
f:patient	,q/@HF
f:patiënt	8b>K=J
f:payable	XVUG*J
f:payer	ARS<KV
f:payez	PA<I;f
f:paying	QXCC7W
f:payment	IU?IQZ
f:paypoint	j>INI7
f:payroll	.W6IVp
f:pays	&_U_V<
f:payé	G7UG9a
f:pedir	7FLH8g
f:penalty	C@<TBh
f:pendant	R@E?.g
f:pendiente	L/8<Bl
f:penney	3LHNNx
f:penningmeester	mIAAT0
f:pensez	>FTEA^
f:pension	Ha/IVR
f:pensioner	XK<M:b
f:people	A?RLQ]
f:per	Q;U_LF
f:period	]Q_^,;
f:periode	C?LGE_
f:periodo	J_9=@]
f:permanent	P^?N<H
f:permission	bMAN9Q
f:permit	HDH>X]
f:person	M8BDK]
f:personal	LGb>+H
f:personen	DJ8M_Q
f:pervenire	>IBLJj
f:período	2FTZ;[
f:pete	1_AJ<h
f:petersen	FM=LIg
f:petit	;F9F8q
f:peut	?BRSPP
f:photo	_/g?W2
f:piano	R=M4UM
f:pick	2FJa9^
f:pickup	:JKJYT
f:pide	AB?JXS
f:pierde	5RYW=N
f:pin	5BRH<f
f:piscina	a@NE:R
f:piso	h:;G_=
f:pièc	WCJ:YO
f:più	PaK/7]
f:plaat	WERJb<
f:plac	Q=^Bq(
f:placa	:RM@ZL
f:place	@Pn0LI
f:plakken	EKdW?;
f:plan	VRXBT>
f:plann	FGCHFl
f:planung	FLFKaC
f:platz	PSX<TD
f:play	OFRK@X
f:plaza	d;E;VI
f:plazo	M7QBMW
f:plein	WI_NL@
f:plenty	@MBN>l
f:plot	aF4S[=
f:pls	n;7K:D
f:plus	6MdQ7Q
f:pm	0DCGW^
f:po	<LFN]P
f:podrá	iGV=65
f:poi	OOhDJ;
f:point	SCiHG=
f:poli	D6WZ8Q
f:policy	c0G;IQ
f:polizza	RI;=Q^
f:pool	l>;I6H
f:pop	9IpI@8
f:popcorn	?IYI>V
f:porque	:ULEBY
f:port	@JXF<]
f:portal	WDQD^?
f:portare	FHAJdB
f:porte	8AAJYb
f:porto	<K7DYY
f:pos	Y21@5V
f:posizione	EC?MBj
f:possibilité	?a[JJD
f:possible	QHZIa1
f:posso	bKBJDF
f:post	I5SCE]
f:poste	_STJE>
f:posto	Q>CQ[L
f:posé	aS:H_:
f:pot	7JGNLj
f:pound	GKJK<f
f:pourrez	IMaGFB
f:poursuit	JM?LNc
f:pouvez	5MO=i@
f:pp	?JHEaP
f:preavviso	7Ba?2X
f:precedenti	OJ?Jh8
f:precio	4_[93R
f:prefer	dGAMKI
f:prega	[A:U7V
f:preghiamo	=J[KLU
f:prei	:@mET5
f:premie	QAkS%;
f:premier	XG>VDU
f:premio	S8nK,5
f:premium	K<a@=F
f:première	ZW:Y@G
f:prend	^DBH>U
f:prenez	LQUNb9
f:prepar	]MGH?X
f:prepayment	ZL<K:_
f:present	V?@EF[
f:presente	CK4:Ko
f:presidente	<@_>W?
f:pressure	ACTL<Y
f:presto	VLZA7N
f:presupuesto	A<?KXb
f:prevail	;J[MMQ
f:preventivo	@J@I9m
f:previa	BCTJ6[
f:previou	aECJCK
f:previsto	=AbH[D
f:prezzo	3Aia)>
f:pric	4<U<Ja
f:price	Q[D?[I
f:prij	.5YZLJ
f:prima	A*a::Z
f:prime	J5[@]E
f:primer	Q9^F@M
f:primero	=WYBVF
f:principal	W>QU4O
f:print	,=;aY^
f:printemp	=EgADH
f:pris	JIEKId
f:prise	X98JCU
f:private	@H=EZc
f:prix	J>c]AB
f:prize	VL=Mh9
f:pro	;EIEUW
f:procederá	[@BDDR
f:procedimiento	_A]JC<
f:prochain	AMLf*M
f:prochaine	e@J=CQ
f:product	?F@KAk
f:profilo	EIR[;K
f:program	=BfEHC
f:promi	UK?]:W
f:promise	5F7A@o
f:proof	PHQE1]
f:proper	L=<L>f
f:propriétaire	?ICFcH
f:prorroga	@@a@?I
f:prosegue	BF;a=a
f:prossima	<OJNOY
f:prossimo	S@V89S
f:protection	7COLCd
f:provider	@J1GDn
f:provision	_B3@/Y
f:prämie	=EjF;;
f:préavi	?BoVC0
f:préférez	^M@DGK
f:prélevée	C?VVHW
f:prélèvement	?j7MGJ
f:présence	IIIMc@
f:présent	CB@LZN
f:présente	2FDDfO
f:présenter	HLbJCA
f:prévenez	AS4Jo5
f:prêt	>gCMA@
f:prórroga	<B]@?T
f:próxima	s:;G=5
f:próximo	W(EV8W
f:public	W@^9@I
f:pued	XOVGH?
f:puede	MEUHj:
f:puesto	1H^:WH
f:pump	7G2H@t
f:puoi	ZY<EAL
f:purchas	=I;MIl
f:purchase	<a4H>f
f:purple	XKYM;K
f:purtroppo	YKPI[;
f:put	A>ZRWG
f:può	jNN;T5
f:périod	?>LFId
f:période	3]S]7D
f:póliza	H3PC9[
f:pünktlich	e6?JAC
f:qr	p15D6>
f:qty	[F9J<[
f:qté	SC?LFT
f:qualora	FGbK>G
f:quand	=JFFWa
f:quando	;G@@Hi
f:quarter	_9;X0S
f:quatre	a?a?4E
f:quay	GOGN=e
f:que	JXU3WI
f:queda	=MFj*T
f:quedará	V=QAZF
f:quel	CGLE@a
f:quella	fIKV]-
f:quello	DH3CY[
f:queri	k_9N>5
f:questa	Z97Z4e
f:question	:aQOh?
f:questionnaire	FNAN,w
f:qui	aKMMAJ
f:quien	eFIVg'
f:quier	Cc=KLI
f:quiere	B?ZI9Y
f:quiet	fGGD8O
f:quince	IIEJFa
f:quindi	>ASa7T
f:quinze	:IBECk
f:quota	*:AMPc
f:quote	6>2FjA
f:qué	=C5<ab
f:ra	VC@J>X
f:rabi	JCKGaC
f:raccomandata	BA_W:H
f:rag	NH>IBY
f:rail	JM?OMe
f:rain	CMA^:X
f:rappel	N>PCUS
f:rappelon	aHbK[1
f:rata	aUAKO>
f:rate	==^@Ca
f:raten	VX>GH>
f:rather	C]B@SU
f:ray	FJKOHc
f:re	A?3D;v
f:reach	.=UZA]
f:read	VNDQc@
f:ready	N?IRZM
f:real	=H>I.u
f:rear	FDcKGK
f:reason	NEHG1j
f:recargo	dG8:BJ
f:recedere	B@aF>V
f:receipt	G;ODLa
f:receiv	><;FSl
f:receive	@DMK=e
f:recepción	P=?a^G
f:recesso	BZEG?V
f:recevoir	D@>JEl
f:rechnung	3PC5eQ
f:rechnungsbetrag	FE7NHb
f:rechtzeitig	Y:_J>>
f:recibido	57W@9h
f:recibo	mSV8B3
f:recital	AMEMDh
f:recommandée	GGUE;U
f:recommend	=KDMKj
f:reconduction	.fP9<P
f:reconduit	?=LW=Y
f:reconduite	CKU[8V
f:reconexión	aLGFBI
f:record	M<LTaL
f:recordamo	?b_NG5
f:recouvrement	f[IA@8
f:recuerde	^WDJ>F
f:red	<LZ^@I
f:redevance	9?IQ=a
f:reducción	>JGNJg
f:reed	7KELKj
f:ref	R:3D4c
f:reference	k:OG3A
f:referencia	SA9I9c
f:referr	hGDLI@
f:refresher	EKkLA8
f:refund	B@TaLN
f:register	1D?F2~
f:registration	UFaFN7
f:regular	6][KJJ
f:rehearsal	[GAJ-b
f:rejeté	EDLONa
f:reken	Qe@:4N
f:rekenen	KA;RbD
f:rekent	B;gB1A
f:releas	:HTE<Y
f:release	ZL;MDN
f:relevé	<]<JJX
f:remain	R>2b]A
f:remboursé	7DOS?c
f:remettre	cICLg1
f:reminder	:HWH?e
f:remit	T[<MHK
f:remplacement	FJAL;l
f:rendez	WD_Bh#
f:renew	@AYJ[H
f:renewal	:aTPKD
f:renouveler	EDfLCA
f:renouvelle	<YGEVT
f:renouvellement	8<:Z;h
f:renouvelé	?KLXZJ
f:renovación	4RKI?a
f:renovado	KHbMJC
f:rent	H@_PHL
f:renta	5>N[<c
f:rental	@L8L]Y
f:rente	8<jI;A
f:renueva	:aa>@9
f:renvoyez	GIhME=
f:reopen	<NJLNe
f:repa	GMFOLd
f:repair	FC=J7k
f:repart	:[aYV2
f:reparti	6ZJf=8
f:repartira	ENSI_=
f:repay	:LCLFh
f:repayment	THVL^;
f:replac	Ba_DL=
f:replacement	4FQI1l
f:reply	C_@[8a
f:report	BBADaQ
f:reprend	ZJ?I@b
f:request	:RBAXf
f:requir	6NZD_U
f:reserve	@LKOJf
f:resident	?GDER_
f:residuo	<UYLIO
f:responsabile	LKEM:k
f:rest	]"G@[H
f:resta	QP>W8X
f:restano	ADHNHd
f:restant	>EDR]U
f:reste	%ORQDe
f:rester	>XK]=I
f:restmüll	EJ?NHi
f:resto	m>]JB1
f:restzahlung	7GMNOj
f:result	<F7CbU
f:retail	9M:H@m
f:retard	a<ELEI
f:retira	BJ]V]1
f:retirement	EJFNLb
f:retour	(3,I8~
f:retro	^??GAO
f:return	@O5BPi
f:reverse	aHaK<=
f:review	r0^C/2
f:reçu	LD5H;a
f:riceve	UC[F@K
f:ricevuta	a=^D+A
f:ricevuto	F?@J@a
f:richiesta	BA?IOc
f:ridotto	EH>K8n
f:riduzione	CM;KeA
f:rien	8SfI;O
f:right	a;CDKV
f:rijdt	IHcLI?
f:rimborso	>G9LBm
f:ring	NXP=NM
f:rinnova	1>kC=Q
f:rinnovo	IIe4,I
f:riparte	DEU?>X
f:risico	=UQGBZ
f:risposta	@DAB[X
f:risulta	>JFNFi
f:rita	NDBF9]
f:road	KBPF>[
f:rogamo	_4ENc<
f:roll	<Xg[.9
f:roma	186E^M
f:ron	=ICL=g
f:rond	1WYHaJ
f:roof	QC4HN_
f:room	O:QDWK
f:rope	FN=MHj
f:rosa	AI;]Ac
f:rota	@J4DPk
f:round	TBaQ'E
f:route	4A_Q=V
f:router	1<cKGY
f:row	;H@FTS
f:rt	?FGOMg
f:rue	@L7a>[
f:rule	9:[Z@]
f:run	N?RGJV
f:rund	5CXN2a
f:règlement	KkKA6<
f:réception	[>8ACa
f:réf	JCXF>S
f:régler	R<8HC_
f:réglé	X)jGC<
f:réglée	1B[KFZ
f:réponse	M@BSWM
f:résiliation	E:T6A_
f:résilier	J>YDHM
f:résilié	bFNC;?
f:résultat	??6DTe
f:rückseite	aPTIG;
f:s	P4QJKV
f:s'arrête	ADYNZ;
f:sa	VZ8AXB
f:sabato	6B3FcL
f:safe	:QPI:d
f:safety	WKbL:C
f:sagen	=HSU_:
f:said	a>Q=AJ
f:saison	3Da^2O
f:sala	@JXQ]B
f:salaire	aL@MHU
f:salario	CNHMIa
f:salary	;GSKaQ
f:saldata	895MKl
f:saldo	QI?@GZ
f:sale	=E[4Df
f:salle	a@5FUM
f:saludo	YQ&,R^
f:saluto	:=;^MW
f:salvo	4:W<KV
f:samedi	AGDLaH
f:samen	9?<GZ[
f:samstag	[Z0ZOE
f:samuel	KK?MaQ
f:san	;G4J6t
f:sanitaria	EB_Ei0
f:sans	X@VTh/
f:sanzione	]G?KFL
f:sarà	;a[RNC
f:sat	"=D^Md
f:saturday	5UU[0P
f:sauf	79a@6S
f:save	I<QJ<a
f:saving	4EFJa[
f:say	#Saa<J
f:says	X<WF9M
f:scade	C72KfP
f:scadenza	PJ=@4c
f:scaduta	DIGMHd
f:scan	HMCLaN
f:schade	SFZ@<K
f:schalter	<DSF9a
f:schedul	?@ELFj
f:schedule	HMYT@Q
f:schlüssel	AHkF]1
f:schon	aZ/]V5
f:school	a9]<T=
f:schreiben	eFEO=F
f:schriftelijk	HC0D=r
f:schrijven	Gac:5=
f:schätzen	9N;Ak>
f:schön	VHaL@F
f:sconto	^8?J2U
f:scritto	kDDJ=>
f:scuola	_EQH4I
f:scusiamo	9HQK<j
f:sdd	7bQJIL
f:se	VW]A@C
f:sea	B@IJZP
f:season	-HZQSO
f:seat	Y?[ZT:
f:sech	8BYUNM
f:second	h1=DUJ
f:seconda	Q?>HA[
f:section	bG?GKK
f:security	'YiC2=
f:sede	?DOH6g
f:sedute	AHDNGh
f:see	5MUHLZ
f:seen	8H@HnD
f:segreteria	?@lBKQ
f:seguir	a]R76<
f:segundo	>>ZA6a
f:seguro	?_I@>W
f:según	8B8EZe
f:sehr	>F:J@s
f:sei	BPT<f?
f:sein	]Wb7Z0
f:seis	.RUV]C
f:seit	9?=>;u
f:seizoen	ZCN@@Z
f:selbst	KO>YbK
f:semaine	<L4eP?
f:semana	8<K@Ma
f:semestre	5DLGjE
f:sempre	<<PC[N
f:send	T[A<IU
f:senden	]LaMA?
f:senior	VFZG6T
f:sent	^WEY+R
f:senza	ORfAZ2
f:sepa	>{.B67
f:separate	BHUL?[
f:separately	;Z^MGE
f:sept	;L>B[U
f:ser	8:dYYE
f:sera	eHDHQI
f:seront	_KH7;U
f:serv	LJdHDD
f:serve	.YE<bM
f:service	]XIH:M
f:servicio	QG?a9U
f:servizio	8QcI_6
f:será	X>RCW?
f:session	3CDKNa
f:set	T.NGHa
f:settimane	;ALHVX
f:settl	YB-H;]
f:settle	RGQJ7W
f:settlement	YB>JCQ
f:seul	a:^C;C
f:seule	UG<]AN
f:señor	2B)J;~
f:señora	VDGX2c
f:sgd	EI?NDd
f:shall	U@[_U3
f:shar	5=@H9v
f:share	XC3HAX
f:she	9GUGcL
f:shed	@HeH:O
f:sheet	ZGBJ@Z
f:shop	]4aB7E
f:shopp	:AaIDa
f:short	GE<CQ]
f:shot	NEaK@C
f:should	0<PC>m
f:shout	FFCKaR
f:show	H5]@-[
f:shut	LZSF1R
f:si	;U]aBG
f:sich	JHaD@O
f:sichtbar	FLdBJB
f:side	=RTJ_C
f:sie	UPN?CQ
f:siempre	"7_8OW
f:sig	N>2F3i
f:sight	JN?NYM
f:sign	5@U?fN
f:signature	>?J=gI
f:signor	=A/H3w
f:signora	<B9J@n
f:signé	RD_H>E
f:sigue	):G31v
f:siguiente	PKaY,@
f:sim	Y?OJDS
f:sin	U<[OHK
f:since	LRR?MP
f:sincerely	4aBQYK
f:sind	=;JTM]
f:singapore	6BGJbC
f:single	6Df=CR
f:siniestro	DEaGDF
f:sinon	a<EWKK
f:sir	BHQI@Z
f:sister	8I[IUQ
f:site	]@KIWI
f:sitt	YcFNC:
f:six	5N[VNI
f:size	<FaYAM
f:skip	e;<J;H
f:sleutel	ZFPJg4
f:slip	iFM[+A
f:slot	=F=I[Y
f:small	CK>N8l
f:sms	UA6Z1f
f:smt	DN>ONg
f:snow	;?:LVc
f:social	XC8E]K
f:sociale	>ASE1g
f:society	8E]GWM
f:socio	<;OQ7d
f:sofern	CGcB[+
f:soin	VEO:aG
f:soir	EJGNLb
f:soit	WF@FVS
f:sola	=S.;6p
f:sold	?KaJZB
f:solde	04,Gav
f:solicitor	dMRJK:
f:solidarity	;H<FX_
f:solito	<GRJC]
f:sollecito	>HCNHn
f:sollten	>IBGdH
f:solo	9UWLRL
f:some	QAaJIG
f:somebody	P@UPYA
f:someone	=WT=UN
f:someth	1Ca?@Y
f:somewhere	9XAME]
f:somm	UUVN=F
f:somma	AE@LAk
f:sommer	CH^H>I
f:son	56aAXN
f:sonntag	BK;K?l
f:sono	g3M^%>
f:sonst	?=S^[?
f:sont	ZXP[:A
f:soon	?AbO6X
f:sooner	VZQJ9I
f:sorgen	XV_I@C
f:sorry	0KPS@l
f:sort	i=PB)C
f:sostituzione	7EIHaS
f:souhaitez	@DECQa
f:soup	>G@L7o
f:sous	YVe?6:
f:spare	DJ7MbY
f:spend	7IKKRd
f:spesa	GL:OJi
f:spese	7<,GWf
f:spielzeit	EG@IdF
f:sport	@JNGQ]
f:spot	DLaKBJ
f:spring	WD-GZM
f:später	?IMa8U
f:spätesten	/>FCV]
f:sq	[J?MEZ
f:sr	O=HB7b
f:sra	-MMF4h
f:st	q4@C0J
f:staat	UY+4XL
f:staff	8JLJ=j
f:stage	@KBNcD
f:stair	CK<M4p
f:stall	LWDDp+
f:stamp	bFa@0=
f:stand	Bc@?NS
f:standard	EJlI>=
f:start	B9JWO[
f:stata	5IDJ[_
f:state	7FYD]O
f:statement	?^CLGW
f:station	KJZK9T
f:stato	_I;H;P
f:statt	BJ>@5i
f:statu	'67F6~
f:stay	"B_H2g
f:std	<K>NIl
f:steed	INeFIA
f:steht	UDR?g1
f:steigt	DEQ;aP
f:stellen	K>WA]G
f:stempel	RFfH=<
f:steuer	DM9LHf
f:sticker	PXIE@W
f:still	X8l<C<
f:stilzwijgend	:TXAAL
f:stitch	iIFK:<
f:stop	TbTQ'D
f:stopp	BH6GBp
f:stopt	UDaH?F
f:stor	8DHHBl
f:storage	JMCNFa
f:store	2[5H[c
f:storniert	=FaI2X
f:strand	:I@L_P
f:street	7C0D=w
f:strip	SLGN?X
f:strom	[DcH1=
f:strookje	:KDMMX
f:stroom	^?1<5k
f:struggl	dMGMID
f:studio	D^4F:a
f:sturen	;@aHEW
f:su	)eN>QT
f:sua	Dd06UQ
f:subs	LNJM?b
f:subscription	m=*dG8
f:succede	@DeE@B
f:sufficient	Zi8LF2
f:suit	J>TGUQ
f:suite	NGO@ZO
f:suivant	V>YV:H
f:suivante	>WaW>@
f:sul	NqG3-2
f:sulla	>EHQ2d
f:sum	l=cG;1
f:summe	D;:HFm
f:summer	aAYQ4G
f:summon	UO;N>]
f:sun	6A6CT]
f:sunday	a^IB[7
f:suo	@Z(Q)m
f:supplier	JBNICa
f:supply	[K;G=]
f:support	HI@aBG
f:sur	*hIKZL
f:sure	WSAN]<
f:surgery	9FYKQQ
f:survey	JKBO@d
f:sus	RA[O8M
f:suspend	a]BNE=
f:suspendue	eIFFHB
f:suya	AL:a=V
f:swap	5<GH7t
f:swimm	LMAH?g
f:switch	8]S]5D
f:sábado	=H6W;i
f:sé	aJ?L?T
f:séance	aD?K@R
f:sì	;OhF6K
f:sí	2BXA:Y
f:t	IOHI1b
f:t'embrasse	LNENIa
f:table	2G9B^V
f:tablet	AJBNaD
f:tacite	5^;>Ac
f:tacitement	F?NCCZ
f:tacito	7FUCBV
f:tag	49U6kC
f:tage	2RQFIa
f:tagen	H[5>OZ
f:tags	8_HLd6
f:taille	ZG;MBV
f:take	QH]bH<
f:taken	R>DUHY
f:taking	7L[Z[;
f:talk	9FX?.[
f:taller	[D[V1G
f:también	=V??^L
f:tan	Da<MGT
f:tank	NITJ6X
f:tanker	>J:K<k
f:tap	SG6GD_
f:taquilla	CL]>GP
f:tard	L9CNP]
f:tardar	/f3C>Q
f:tarde	P;UTXC
f:tardi	EY9GaG
f:tarief	9J_D;T
f:tarif	8=aP4O
f:tarifa	>@3L@g
f:tariff	JKnMa+
f:tasa	8Cd^C4
f:tassa	AE<]7a
f:tasso	:H:[3i
f:taux	XZ;KDG
f:tax	G6K<Ua
f:taxe	NAKTd5
f:taxpayer	GLJKJa
f:te	=WHa/Z
f:tea	dDGBQ@
f:teacher	HH5JaL
f:team	T:26Fk
f:tear	+HAI>z
f:tegen	P>@9aV
f:teil	d;6F8G
f:teilbetrag	V:<HAQ
f:telefon	II>AcG
f:telefoon	ENFM0a
f:telephone	OFME5a
f:telken	9YGA7_
f:tell	)]XGCV
f:teléfono	PCfXC4
f:temp	<WUK@R
f:tempo	M>;FXX
f:temporada	;G6dVE
f:ten	aQN7JI
f:tenancy	:J<VUa
f:tenant	BBNH8_
f:tenemo	@H]]Q5
f:tener	Va>Ki.
f:tenga	NNaB?L
f:ter	*eDCVO
f:term	DX3JVc
f:terme	<>QE6]
f:termijn	UQ3X9Y
f:termijnbedrag	>KAMHi
f:termin	X;CASQ
f:termina	JRT>^D
f:terminal	LJ=MBi
f:termine	WNX<P?
f:terug	AXN0l9
f:tessera	@AaAj3
f:test	TGeEZ5
f:tevoren	FUSD;T
f:tevreden	=H;DbN
f:text	385FWq
f:th	KCIT=a
f:thank	V9:IUS
f:that	LCk_N1
f:that's	ZDF:FV
f:their	VSVCZ?
f:them	RPqT@.
f:then	mEra6"
f:there	;K?IUc
f:there'll	@J>LDk
f:thereafter	mFT@;+
f:therefore	@J8IAs
f:these	6YU=Pa
f:they	VLKe"M
f:they'll	RN]H<F
f:they're	IIS?WG
f:thing	;[3XXU
f:think	E4IBfK
f:this	9@MQHg
f:those	a[LF-D
f:three	a:?@:a
f:thru	aLCNGI
f:thu	AG9Ij=
f:thui	9@LHeA
f:thursday	WBYC>P
f:ti	0KMU#g
f:ticket	/<Q9_S
f:tien	aYX;N9
f:tiendra	aF@K8O
f:tiene	?fF:[E
f:tienen	4a>Wi3
f:tier	T>7MMX
f:tijd	U5O>EZ
f:till	HRHN&c
f:time	DPCSl?
f:timetable	JNCNHb
f:tin	dLaH99
f:tip	P94b6Z
f:title	]H;MCP
f:titre	P<1;9h
f:titulaire	>GeJ<R
f:titular	<=:C=q
f:toch	4WJ94a
f:today	1YMBOW
f:todo	Q>*QR[
f:together	Y[2H:a
f:toi	>HHKFc
f:told	AGIIEa
f:toll	BN=MAo
f:tom	6?^I5U
f:ton	G?WD<Z
f:too	fW[])4
f:tool	=KaIGM
f:top	UQ@F?c
f:torna	:GbY5B
f:torneo	>KDL9l
f:tot	<Z?aDW
f:totaal	"52Gba
f:totale	?2.J@x
f:touch	BJ;MBj
f:toujour	CJUL@]
f:tour	>HPIh9
f:tous	AH9C6r
f:tout	/BePDN
f:toute	[@U@6T
f:towel	XL9KBa
f:town	XERJ7V
f:traer	a=:Ip0
f:traiga	UBEIbD
f:train	J=d@<J
f:transfer	X(.@#g
f:transferable	KLgNJ<
f:transferencia	v71BA>
f:transport	;DaJ7H
f:travaux	[E;H=V
f:travel	2DfGGH
f:tre	IA>AWa
f:treasurer	JF3EcG
f:treat	dH5D,a
f:treatment	INaNNB
f:tree	;FAK1y
f:trente	_LYJF@
f:treppenhau	@J<KFh
f:tres	[Q&6Q[
f:trial	IM<LXS
f:trimestre	K6S9'a
f:trip	ZHbI9A
f:troi	Z7S;ZD
f:trop	EL<ZB]
f:truck	NKCK;a
f:try	SM+@?h
f:très	7TTV5Z
f:trésor	eEAIGA
f:trésorier	6A>JDo
f:trésorière	XJ@JB^
f:ttc	a5J?DN
f:tu	?=[A5a
f:tua	BBEEMb
f:tues	KOHOHa
f:tuesday	R;/E7i
f:tuition	7JJNJk
f:tun	H^??Aa
f:tuo	<F5Y.b
f:turno	6E1a1c
f:tussen	TATA1^
f:tutte	CJ@MUW
f:tutti	-F<]Id
f:tutto	5SVAQS
f:tv	PJ>J4l
f:twee	HOW?^E
f:tweede	c4@M>J
f:twelve	:I[Ia8
f:twice	.HAK_h
f:two	0AdAYL
f:type	DGfLI?
f:tyre	7IHJ?f
f:técnico	:J_[V@
f:título	9CCKbB
f:uhr	KKS;cA
f:uit	9R[Q"W
f:uiterlijk	4PZC0b
f:ultimo	HC3@>q
f:um	>L]BNK
f:un	CSaR]:
f:una	YO_F=F
f:unbefristet	FD^;CN
f:unbestimmte	>NJb>H
f:und	N=JK:c
f:under	SPDB=^
f:une	S?b=VB
f:unhappy	Z>DFCX
f:unica	LG]@_=
f:unique	;MZAZG
f:unit	A=aTLL
f:unles	>>lJN;
f:uno	OWSEX?
f:unpaid	pS=G:6
f:uns	a"H,@a
f:unser	j6)3VN
f:unsere	YG3XSF
f:unter	SD=L:e
f:unterricht	VGG[.U
f:unterschrieben	aG:KFa
f:unverändert	WD7E<U
f:updat	3_YMKR
f:update	eDQIA;
f:upload	LKTNa7
f:ups	<J?LbH
f:upto	QM@ONa
f:us	6a^IOH
f:usa	CHiJU6
f:use	b[1@QL
f:used	4:<R8w
f:using	XJPH@T
f:ust	<AUH>a
f:usted	JYG5WL
f:usual	UDTJ=S
f:uur	F+>4gK
f:uw	fLCE<M
f:v	Q5VB[E
f:va	@dXIT<
f:vacacion	?_6D6Y
f:vacanc	BV@M@^
f:vaccination	AHZLn1
f:vacuna	ZJDM9_
f:valable	CFNJBf
f:vale	;:VNcG
f:valid	S>??Ec
f:valida	@DUGTP
f:validità	>JDI[R
f:valido	5B2ASl
f:valley	BI>LFe
f:valor	@9ZH:X
f:valt	G<DBX]
f:valu	_NEL;V
f:value	Z@ZE7D
f:valuta	IJINKa
f:valve	OE4F=a
f:vamo	C@VJDS
f:van	9MOJEa
f:vanaf	8JJc7]
f:vanno	PAaHDG
f:vans	BN<[<a
f:vanwege	K[=T>S
f:vanzelf	P7c>?L
f:variable	BJnKB6
f:vas	>[aG>G
f:vast	5U_XW2
f:vaste	WBUX8H
f:vat	-6aC?N
f:vecchio	AL9CaK
f:vece	B=GG@f
f:veel	6@3XZ[
f:vehicl	>N_NHH
f:vehicle	4[k@;;
f:vehículo	SOaB<H
f:ven	CH=M>k
f:vence	C@WJ:X
f:vencimento	O@HOOZ
f:vencimiento	i=MC0F
f:venerdì	:CTVTN
f:venir	OF;G^K
f:verbale	SYAI?O
f:verband	ACaE?C
f:verbrauch	;I7Q?s
f:verbruik	9A:J>t
f:verbruikt	JL<JGf
f:verde	T@9@aJ
f:verder	N[RD9L
f:verfällt	==JNNg
f:vergo	<@SLJd
f:vergunn	BGhJI<
f:verleng	><J?;a
f:verlengd	KM[<RI
f:verlengen	9Am@S8
f:verlof	<GaNGD
f:verloopt	AGBN?j
f:verlängern	ADeD^+
f:verlängert	@IUQ3W
f:verlängerung	4>Q_4U
f:vermeld	h?JLK9
f:vero	NZ]A:E
f:vers	ZNXD=D
f:versamento	deAD92
f:versare	8ABL@o
f:versata	CH^L>R
f:versato	VK4?^K
f:verschuldigd	@C?KIk
f:versement	c,2T?H
f:verser	JA7E3l
f:version	TB@F?c
f:verstreicht	iJCGG8
f:versé	29aR>L
f:vertrag	S@QU1Q
f:vertragsende	?S8D8l
f:vervaldag	8=VLBj
f:vervaldatum	HJGMEc
f:vervallen	6CZF?a
f:vervalt	/>VE;i
f:verwacht	AF@I^K
f:verwachten	AMMOMb
f:verwarnungsgeld	KNJOFc
f:very	;EcUEP
f:verzeker	Q@8]WM
f:verzekeraar	>BYIEY
f:verzekerd	^M@T<R
f:vet	DDaKIG
f:veuillez	L<TIOS
f:veux	?C7F>o
f:vez	UDlJF)
f:vi	9H5A<r
f:via	_I@@WD
f:viel	8E:F:p
f:vielen	I<CHIe
f:viene	;I5Y=j
f:vier	9Fb;:O
f:vigencia	DIHMDd
f:vigente	]U2YKF
f:vindt	CK@KBe
f:virement	g><@NG
f:visa	LL^O0I
f:visible	@JZNFR
f:visit	87UDRa
f:visita	>LP<9f
f:visitor	8DYLBN
f:vite	=UW>7[
f:voce	QFWK?S
f:void	8UaH=a
f:voir	AKTZ>Q
f:voldaan	"ThEbQ
f:voldoen	49IMLt
f:volgende	NOaG>N
f:volgt	[IYLY>
f:volta	]Q7G6X
f:vom	8X*YO[
f:voor	@K_MBU
f:vooraf	^@aLD@
f:voortgezet	KLfKJ<
f:voorwaarden	BE?Y=c
f:vor	QRa:KE
f:voraussichtlich	=MEM9l
f:vorauszahlungen	DY?KEa
f:vorher	Q<hM[5
f:vorstand	WJL>NP
f:vos	?_PH;W
f:vote	[JGM_:
f:votre	9iL1UQ
f:voucher	kDVLG5
f:voulez	F7aEAO
f:vous	FOgJT;
f:vragen	[J=J=P
f:vriendelijke	@aCU9Y
f:vrijdag	CL8Y:a
f:vto	V@7IFX
f:vuelta	<D=^=c
f:vuole	9faAa%
f:véhicule	9Z7CbE
f:vóór	AJ;3Tb
f:w	PFS@1a
f:waarde	J@9B][
f:wage	]G;C<T
f:wait	U;aD+O
f:waiv	LH=G?f
f:walk	7AUD^K
f:wall	^B8HCP
f:want	?Ua;7W
f:warden	HLiMK7
f:warm	VI/aj1
f:warrant	fK;KEB
f:was	"MKA8~
f:wash	=JCK9o
f:wasser	@HbIe3
f:water	JD0I-}
f:way	MSXG6S
f:we'd	:@U>Oa
f:we'll	DHD[<e
f:we're	RS@?BY
f:we've	I=5AdW
f:web	XWUXC>
f:website	n8U9C=
f:wed	BD;K7s
f:wednesday	>LEMPa
f:week	9>VLNZ
f:weekday	Ta@M?L
f:weekend	S>W=3Y
f:weekly	EL=NcD
f:weg	AMl42G
f:wegen	?GO]=W
f:weil	>EUD]G
f:weiter	02cd>9
f:weitere	mG+T9^
f:weiteren	fRA?G9
f:weken	^@c@K?
f:wel	S>=QE[
f:welcome	<VTE3c
f:weld	RMGO?V
f:well	C2CCRi
f:wenn	O?TFPQ
f:went	3J<[Ap
f:wer	g7CJj/
f:werden	OZB57a
f:were	CB?DU_
f:werkdagen	aGaE<<
f:werkstatt	fF[D?1
f:wet	VISF=R
f:weten	8PY9QM
f:what's	aa=E>I
f:whatever	MEl>8@
f:whatsapp	b>SG?B
f:when	V3BEWT
f:whenever	<M=ACl
f:where	/?HX6d
f:whether	LHTKb>
f:which	:OhTHC
f:while	G@e@DH
f:white	6KDBfH
f:who	^?KW(T
f:whole	UDBdIF
f:whom	AG;MCj
f:whose	JG@JaJ
f:why	6[SG:O
f:widerspruch	e@;>@E
f:wie	-UDW^Q
f:wieder	C8cOPC
f:wij	F_CI=X
f:wil	a7]@6@
f:will	aCQ?HN
f:willen	>?:HDn
f:wilt	=3TRQS
f:window	2><F5x
f:windscreen	EJcLG@
f:winter	UGIS6W
f:wir	QJcO[5
f:wird	*^H?aW
f:wish	P<LXWJ
f:withdraw	Z?RHFM
f:withdrawal	<IM[]I
f:withdrawn	<MJMMh
f:within	C>TN=a
f:without	XKf6a2
f:wo	EJ=I_H
f:wochen	;5WODY
f:wohnung	CD;IO^
f:wollen	RCVJ=R
f:won't	CHX3BW
f:worden	:;]?ZJ
f:wordt	GFXC>Y
f:work	+MPJVc
f:world	JL6MAl
f:worldwide	=MXMEO
f:worth	?IXI8Y
f:would	UKb>V<
f:writ	1[SDLT
f:write	aF=CQO
f:written	5GNHZ[
f:wrong	E>DF7i
f:wunsch	9IIF9c
f:wurde	S@T;2U
f:während	FJ@LYQ
f:x	I=5ERd
f:xx	XB@B[N
f:xxx	]E@JZB
f:xxxx	Y=DKFQ
f:y	RE?PSR
f:ya	gQ6a7F
f:yard	aE8WTC
f:year	3LH_D_
f:year's	Y3eA=E
f:yearly	GLBMGe
f:yes	L9T?aG
f:yet	DIKJAa
f:yo	<ADFaL
f:you	:KRFLe
f:you'd	(UgLa>
f:you'll	)5hTZE
f:you're	]AIb5J
f:you've	4;RT0b
f:yourself	R;?LYT
f:zaal	@E5[ZH
f:zahlbar	W;WG9R
f:zahlen	HNC=P[
f:zahlschein	b7?G?S
f:zahlt	ZL@?d:
f:zahlung	Q5RA1Z
f:zahlungsart	GaGMD9
f:ze	EAZ>LM
f:zeg	?COBC_
f:zeggen	EEdKKC
f:zegt	Da@KCV
f:zeit	-FIaaP
f:zelf	M[H;KL
f:zero	aGAI5O
f:zes	X@AZ-Z
f:zet	^B7?YG
f:zetten	ZGH]9B
f:zich	GEaKGL
f:ziehen	_]UDG4
f:ziekenfond	8B8J9t
f:zijn	4KOUdC
f:zin	DfXLD6
f:zinsen	5?ga=D
f:zit	P>Db[5
f:zo	DE[<:^
f:zoal	L;9OCf
f:zoekt	PJLM7h
f:zolang	EDHNFe
f:zondag	TGbH]8
f:zonder	W@]LY6
f:zone	6AiIQ=
f:zorgt	cQVKN-
f:zu	VaGDP?
f:zugang	CG>KWQ
f:zur	8PCGW]
f:zurück	]A.H8_
f:zusätzlich	>MA^BY
f:zutritt	9aDIG]
f:zwei	0>TBXV
f:zweite	HGMI>a
f:zwischen	AaFI?Y
f:zwolle	7EKG>c
f:zł	^9@B6G
f:{x}	IMCFIp
f:¤	SMNEDa
f:ª	LUUD:L
f:º	TY5@%V
f:ändert	WC6YZ>
f:ça	9SKa*S
f:électricité	MLDONb
f:étant	mFSH>6
f:été	H=PBMW
f:één	YMXB;K
f:êtes	8NWa>E
f:última	PB;DZQ
f:último	]2aE>D
f:über	DU3SFg
f:übertragbar	<@i<A=
f:überweisen	aU8?SC
f:überweisung	l%?E:B
f:überwiesen	[K9HDY
f:übrigen	LYQ^b.
ff:! !	PB_;a:
ff:# !	3ASD=j
ff:# #	fa3ADM
ff:# %	aFY>7K
ff:# .	IPP>IW
ff:# :	HH3@t>
ff:# ;	aLLOIA
ff:# a	?7FVJe
ff:# account	JB>FEc
ff:# af	?_WD<B
ff:# al	O=_JOD
ff:# am	[>"Zi?
ff:# an	gB=EIM
ff:# and	HP=BgJ
ff:# anni	W?7FAf
ff:# ans	bUEFY:
ff:# appli	jMCNF>
ff:# auto	GD6LbE
ff:# años	3=N=Ra
ff:# b	W<WH@R
ff:# bar	:DUMj4
ff:# betaald	<KRNYN
ff:# bezahlt	=KSMLY
ff:# bis	COcYL:
ff:# by	O?FLNZ
ff:# c	R5]C2M
ff:# cash	DK:NcE
ff:# cent	JAgH><
ff:# charg	GGbMHA
ff:# clos	eI<LCM
ff:# cm	CGDI8m
ff:# come	CH4g:N
ff:# con	ZI;KCR
ff:# cr	EKMOKb
ff:# d	aM@JAN
ff:# da	9MNONg
ff:# dagen	2TY?CR
ff:# day	?IAM:m
ff:# days	(Sg^6O
ff:# de	TX[a79
ff:# del	XO@F<Y
ff:# deposit	0G4LT^
ff:# di	<F?K]N
ff:# do	q;6KI/
ff:# du	@[7_>T
ff:# due	eHZL=;
ff:# días	/*_P[J
ff:# e	a*I;LQ
ff:# each	b@DN8J
ff:# en	^@H?4Q
ff:# entro	cEIMCJ
ff:# er	KTaI=G
ff:# eur	O5L;:_
ff:# euro	K?TTJP
ff:# f	ZF;JaE
ff:# fee	bHTLD?
ff:# first	CH>MS_
ff:# for	C7NZaA
ff:# from	FC=I@m
ff:# ft	BLKODh
ff:# g	@BMKE[
ff:# gb	=Qn>=>
ff:# giorni	M[]U:@
ff:# goes	GNDMJb
ff:# gst	JNBN?e
ff:# has	?J2IVf
ff:# heur	aA<IXF
ff:# hora	5Z<D*d
ff:# hour	a@WIR=
ff:# hrs	7F8KBv
ff:# if	SI1I:i
ff:# il	;K@[:a
ff:# in	&=Ta&^
ff:# instead	ENj?E:
ff:# is	g5OEa=
ff:# iva	=@XF[G
ff:# jaar	A>.9Nv
ff:# jahr	IKAaEI
ff:# jahre	LIFG8g
ff:# jour	-SRRXO
ff:# k	?E7K?r
ff:# katja	BIHNk6
ff:# kg	.9dBNK
ff:# kl	KIDMGa
ff:# km	08MAhA
ff:# kr	n/(;);
ff:# ksh	eE>MI?
ff:# kwh	FU"I:}
ff:# kč	_8:?1I
ff:# l	Q@FI7a
ff:# le	;BPI@f
ff:# left	7I9CBr
ff:# m	Q<aC"Y
ff:# maanden	<?RB7X
ff:# mese	U2YQ(E
ff:# mesi	=4Ba*g
ff:# meter	JKENGc
ff:# mg	IJBLCg
ff:# mile	8EQKKV
ff:# min	<KDK<o
ff:# minut	;G:KYS
ff:# ml	CJDMHh
ff:# mm	PEBH?W
ff:# mois	68DZ:_
ff:# monate	3LKW5a
ff:# month	-[L6Oa
ff:# more	e?fLD3
ff:# must	fI?Y9D
ff:# nd	XU@J<J
ff:# night	@D5AXa
ff:# no	=;UG>W
ff:# noch	EJ@L<p
ff:# nr	EK<LWT
ff:# of	e?HF8K
ff:# oltre	_K>ISF
ff:# on	cSLUV7
ff:# open	SH<LaK
ff:# or	5>IH1l
ff:# ore	ED[@GP
ff:# over	<KAIIk
ff:# p	B8[BLL
ff:# paar	GIFNHa
ff:# paid	-GfKTL
ff:# parte	?Z?MCW
ff:# payment	bDBJLJ
ff:# people	LOMOBa
ff:# per	G=hT0C
ff:# plus	9IfBCI
ff:# pm	0DCGX^
ff:# r	5AUJ?a
ff:# rate	BJFNKf
ff:# receiv	=FEK][
ff:# ref	eI@IH@
ff:# se	^E;LII
ff:# si	@UA[XE
ff:# so	UJ[K;F
ff:# st	l7LJF?
ff:# std	<K>NIl
ff:# steht	FLFKaC
ff:# t	?E9KAq
ff:# tage	3RKG4k
ff:# tagen	H[6>OY
ff:# tax	ENBOBi
ff:# te	7a;KHa
ff:# th	KCIT=a
ff:# the	UJdKZ/
ff:# this	<KMKUc
ff:# to	YTM=BP
ff:# tot	aU?D2P
ff:# total	<H@L>u
ff:# u	0?RAXR
ff:# uhr	NLU<e=
ff:# uur	G*A5hH
ff:# van	@B7Z:g
ff:# vat	7AjHH7
ff:# visit	;F_MJK
ff:# vom	IJFAJf
ff:# week	8IXKTQ
ff:# weken	]NaNN;
ff:# which	5aEa6T
ff:# will	.YMIMT
ff:# with	5]PK6a
ff:# wochen	FLpCA2
ff:# work	?COICd
ff:# x	B@FHHe
ff:# xx	aIDNJ@
ff:# xxx	;KGOIl
ff:# y	3<^ZAN
ff:# year	ALR=QU
ff:# zahlbar	FJ=MBm
ff:# zł	^9@B6G
ff:# {x}	^oaCO'
ff:# ¤	VUJC<Y
ff:# ª	NWSE<I
ff:# º	T[<B-N
ff:# à	:I>GTa
ff:% #	%MEB5r
ff:% .	DMf>;K
ff:% :	;C>NKk
ff:% and	YKbMI9
ff:% by	eMKON=
ff:% fino	EJEK<j
ff:% of	eFWL@;
ff:% off	rAFK68
ff:% p	bC9KDJ
ff:% per	aK;IJG
ff:% ¤	:J4MKt
ff:% à	aH1MJZ
ff:. #	Q:VH9X
ff:. gracia	b@?G@N
ff:. no	8F@LKk
ff:. van	@M?MGj
ff:. ¤	J@_a+K
ff:: #	@MUGcD
ff:: .	KMbM;H
ff:: a	QG<G]V
ff:: dal	AA@L?k
ff:: de	X=%a(_
ff:: die	>X8FaS
ff:: dr	EI;M=n
ff:: du	?E_LDI
ff:: el	Hb@U3N
ff:: hasta	::@^:a
ff:: il	_Y:A==
ff:: ja	BFSK>P
ff:: la	N5aB9S
ff:: le	:aU]@8
ff:: m	GHAK@f
ff:: mise	HLIOMa
ff:: mme	FMJNKb
ff:: mrs	BKINHg
ff:: n	GHeGH>
ff:: nil	2BKNMq
ff:: no	Y7jG>?
ff:: non	>>aEZ@
ff:: none	=E>MGl
ff:: nous	IGaA:H
ff:: on	ID<CBm
ff:: oui	8_AK^C
ff:: paid	cHBL;J
ff:: please	6LC?V[
ff:: r	=TFF>_
ff:: remplacement	MNINAb
ff:: rosa	HI=MJf
ff:: rose	3LHNNx
ff:: rs	>J]KGQ
ff:: s	VI=C>^
ff:: se	>U]K@H
ff:: t	RbEN>@
ff:: the	^BME5G
ff:: uw	6>WUBZ
ff:: votre	BH<LXa
ff:: wenn	BKaWCB
ff:: yes	bGQJHK
ff:: you	SB:K_F
ff:: your	HK<MVY
ff:: {x}	TQ,GK^
ff:: ¤	RUhBM5
ff:: à	_8RGFG
ff:; de	9=MF3m
ff:; it	@KSLIa
ff:; la	HCQ=RU
ff:; the	bM:M^N
ff:a #	LR]Q%Q
ff:a .	[2[A6H
ff:a :	EI?K7o
ff:a bill	<=_I9Z
ff:a c	7D@LHj
ff:a carico	B>ALAm
ff:a check	7AUGk4
ff:a copy	QVMG7S
ff:a day	.?QC[O
ff:a fee	RN_O]9
ff:a free	NL6I7i
ff:a further	CMbZE<
ff:a head	;LEL=k
ff:a kettle	BMYM9V
ff:a la	W2eGK>
ff:a las	5c[A^7
ff:a late	dJHMHA
ff:a look	@LiH;>
ff:a los	SF8a?S
ff:a m	DIcKZ<
ff:a member	[JHZ2S
ff:a metà	=D9a>T
ff:a month	NDZV1L
ff:a más	.j0A>N
ff:a mí	g;:HFK
ff:a new	,7sHDA
ff:a nuestro	cSGKA=
ff:a pagar	:AJNLk
ff:a partir	_2eTW0
ff:a payment	GX6MZR
ff:a penalty	dKK[:3
ff:a prepayment	ZL<K:_
ff:a quarter	E@QAF^
ff:a questa	DH>L9l
ff:a quiet	kJCKA8
ff:a second	eI?NHX
ff:a ser	GLkFB7
ff:a short	?MNJSW
ff:a su	5BU9L_
ff:a sunday	Xb?KD6
ff:a suo	aW8F>B
ff:a table	>JDJaC
ff:a tempo	FLAKJb
ff:a thing	<=OJFe
ff:a time	SI?JUV
ff:a tu	[KXB?D
ff:a un	:EGDLf
ff:a versare	EJEMFb
ff:a very	@K=Z@a
ff:a wait	5JcHAO
ff:a warrant	fK;KEB
ff:a week	2C;H;v
ff:a year	3BDb2^
ff:a {x}	6=:G=u
ff:a ¤	[ROYU;
ff:a été	PD0HWZ
ff:aan de	SG.>fH
ff:aan vast	8HIYa@
ff:aanslagnummer #	FKHNIe
ff:ab #	?NDFPa
ff:ab .	I9IaaP
ff:ab dem	NIbNG@
ff:ab {x}	Y=R;CS
ff:abgebucht .	0k8FEF
ff:ablauf :	DGFM;k
ff:ablauf {x}	FIDL0u
ff:able to	bIVA8I
ff:ablesung der	EIBKFe
ff:abone dicha	FIIMLa
ff:abonnement #	IEEMLg
ff:abono saldo	FLAILd
ff:about it	NY@LDS
ff:about the	0M=EGw
ff:about your	?VEHPY
ff:about {x}	;J7L<s
ff:about ¤	CHmLL5
ff:abre el	eJALF@
ff:account #	aWFHD>
ff:account .	6aQF>[
ff:account by	;^FOCR
ff:account for	hCMNM:
ff:account is	.B5L?|
ff:account no	@LJONe
ff:account on	4aLI<a
ff:achter de	DAKB=b
ff:addebito diretto	La0<@R
ff:addebito in	?[[DCQ
ff:addebito sdd	?ZTJJM
ff:added .	aOKNMB
ff:af .	Cal:9<
ff:af op	=;7BLh
ff:after #	C]4;Ca
ff:after .	fBLHS:
ff:after due	hNNNL:
ff:after easter	PZdJC1
ff:after that	V?bcQ)
ff:after the	SG@]6V
ff:after {x}	Y>F@2]
ff:afterward .	RM=M?a
ff:again .	W@[E-N
ff:again before	=_eNE4
ff:again by	4?DMIn
ff:agréer monsieur	TLYDY@
ff:ah y	AJQS]@
ff:ahead .	;EUI;f
ff:al banco	5aYZ86
ff:al día	1BH?_M
ff:al mes	FLdXD5
ff:al mese	1QGTST
ff:al {x}	:RKPQV
ff:all .	aLWA[:
ff:all at	_G<D8O
ff:all day	ELHK;i
ff:all of	^H<J7Y
ff:all paid	=MAMAi
ff:all the	WG1X4Z
ff:alla scadenza	?]aMH>
ff:alle #	C7NDJ_
ff:allo sportello	QZ^KF7
ff:allzeit gute	EKI@>f
ff:already paid	kIGNI>
ff:als u	X@RB5]
ff:also bis	EIGL>l
ff:altri #	BIAbKK
ff:altro .	CC@HCe
ff:altro anno	GH[V>G
ff:alway .	LMWI@Q
ff:am #	DY<L@c
ff:am .	NI<]ZB
ff:am :	FMGM?m
ff:am on	BEGNEf
ff:am {x}	Z8aHPB
ff:amende forfaitaire	aMINHG
ff:amount :	@DMKE^
ff:amount due	a=KDSI
ff:amount paid	eKYOM<
ff:amount ¤	:W*H1k
ff:an #	EHEF:i
ff:an .	XIV[Q>
ff:an account	ZA_KF=
ff:an den	CK<KVR
ff:an der	;?_Fa<
ff:an die	b@TP4A
ff:an extra	<G[MER
ff:an hour	;L;K;q
ff:an offence	?MXLa=
ff:and #	Z?4Cj8
ff:and a	^EOTR=
ff:and all	[K8MJa
ff:and bring	9K^L8V
ff:and cost	aO<FQI
ff:and get	?JCL@g
ff:and have	_NYJ9E
ff:and i'll	QK=LH]
ff:and includ	NW8K<_
ff:and is	VH8IXU
ff:and it	@HZE2a
ff:and it's	PGba>3
ff:and may	aEL_D9
ff:and noth	9J7JFs
ff:and pay	<FWJ>^
ff:and return	TB6I7_
ff:and send	OFcNEE
ff:and the	W<JHEY
ff:and then	E]?D]G
ff:and there's	AH?a<^
ff:and we	aMFAZH
ff:and we'll	YMKX0Q
ff:and will	0WRF3f
ff:and you	VP]5+S
ff:and you'd	>MTVAN
ff:and you'll	@HRDXJ
ff:and your	B?]FZC
ff:and {x}	MU2I:g
ff:and ¤	bL9d?;
ff:anni .	@Jf=UB
ff:anno .	8DURWH
ff:annual #	tCNON-
ff:année .	GCaGDG
ff:another year	:NSR;S
ff:another ¤	iNOOO7
ff:ans .	<E;IPc
ff:ante .	>Ad=WD
ff:ante de	a3EBYH
ff:ante del	Z=9PXQ
ff:anterior ¤	@JHNMg
ff:antrag auf	KKbMFB
ff:any more	GL8KIl
ff:any time	G^?UMP
ff:anyth .	4@1I?|
ff:app .	=SJFXR
ff:app or	5ATLJk
ff:appli for	BN>OFg
ff:apply .	9L8_Ua
ff:apply for	LH>F6g
ff:aprè .	KCGMKe
ff:aprè la	ZacCG2
ff:aprè on	bI<D?N
ff:are .	]D8E;g
ff:are clos	QMbBX6
ff:are free	4GPG4f
ff:are no	9GJIFk
ff:are not	_aL@M>
ff:are request	SYSMZ=
ff:are still	7HUKDc
ff:are to	>MBNaG
ff:around {x}	4JYLA_
ff:arriv {x}	BLCMAj
ff:art .	)2LTSY
ff:article #	GKHMJb
ff:artikel #	==EUUY
ff:as a	0F3YUb
ff:as agre	BN>ONg
ff:as before	IN1MKp
ff:as it	>M@L^U
ff:as reference	hIHNG;
ff:as the	^AMV:H
ff:as usual	SH<LAa
ff:as we	BOdMAC
ff:as well	O?>J8i
ff:as you	TB8CMh
ff:ask for	R<;BYQ
ff:ask us	?[;LEY
ff:asked for	FG:KaX
ff:asunto :	BB:K:t
ff:así que	[@]JFD
ff:at #	MM:MfD
ff:at a	NANI@[
ff:at home	BH8KUY
ff:at no	[NZMA@
ff:at noon	=LcN@I
ff:at once	SG9HZP
ff:at your	^=RB0M
ff:at {x}	[K=LEO
ff:at ¤	W@4ARb
ff:attach .	_>>MIH
ff:au delà	fFaQ57
ff:au guichet	WBaLF?
ff:au lieu	CMPJ?a
ff:au moin	IH]Kf3
ff:au même	ELRZ;U
ff:au plus	N:F;Ic
ff:au {x}	F^B>5a
ff:aucune démarche	6UBJIe
ff:auf #	=gWBU<
ff:auf das	a?GMJM
ff:auf den	EDOD5a
ff:auf der	WSaIC@
ff:auf ihr	9D^NJU
ff:auf unbestimmte	>NJb>H
ff:auf unser	h>CKB@
ff:auf verlängerung	MOaNIB
ff:aura lieu	ZDXJ=H
ff:aus .	?5F<4k
ff:aus dem	BKLOKc
ff:aus der	M>:F@a
ff:australia day	KNBOEc
ff:auto renew	=C[F=M
ff:automatically .	^=cII9
ff:automatico .	=_]I]5
ff:automatique #	LJ1KKo
ff:automatische incasso	>l8HDA
ff:autre avis	kGDCH8
ff:aux même	GMGFCa
ff:avant le	;[2AaT
ff:avec le	d8_IV6
ff:avec nos	=G<FZ]
ff:avec un	?MVZEJ
ff:avez choisi	SO:LLP
ff:año .	>A;g4R
ff:años .	3@V7[N
ff:b #	H]HD8S
ff:b .	B2YQ-a
ff:back .	W>cZ0=
ff:back by	aY]>4D
ff:back for	DMZD4c
ff:back from	;LTK9_
ff:back in	FKYM:V
ff:back on	XI7G7[
ff:back the	CNaO>K
ff:back to	F=7CPh
ff:back with	WJ[J:K
ff:back ¤	JN>NMe
ff:baja a	Q@FCD^
ff:balance #	J?HKF^
ff:balance :	:E5NNq
ff:balance is	VG@JFa
ff:balance nil	9DHNEh
ff:balance of	iG=MEA
ff:balance on	5FHJaL
ff:balance to	7^LOJN
ff:balance ¤	I=5KAh
ff:banco .	_JVEX:
ff:banco el	=;EKLm
ff:bank .	eHVH<<
ff:bank account	MV:LC^
ff:bank by	EMLOMb
ff:bank holiday	BaELb<
ff:bank transfer	[9LLFN
ff:bar erhalten	4G?MEp
ff:base #	@J:MEp
ff:basic #	:JINNf
ff:be #	j8;I?G
ff:be able	aIOA9Q
ff:be at	ZL?LBY
ff:be back	LKVH.a
ff:be carri	ELXKZ;
ff:be collect	DXTM8X
ff:be credit	7K>OCr
ff:be given	7McJBL
ff:be held	_L?M;K
ff:be in	ID4UfH
ff:be issu	Oa<NEG
ff:be lodg	^JUL@J
ff:be made	1;aLFe
ff:be off	ANAZ9c
ff:be offer	VNcM@>
ff:be on	6INHaJ
ff:be paid	c>NIb6
ff:be put	aLSMWA
ff:be refund	BL<a;a
ff:be renew	AT_A];
ff:be seen	;JMJaJ
ff:be sent	[aCM:J
ff:be taken	aGMIIF
ff:be there	BG;KZO
ff:be used	BJ>NEk
ff:be with	)C=M5~
ff:beantragen sie	IMaLY?
ff:beantragt werden	=__LL:
ff:because of	AEDMEg
ff:because the	<Lb^H>
ff:because you	<;[FHP
ff:bedrag :	8M8J[Q
ff:bedrag ¤	S;@D6Y
ff:been paid	YM6MG^
ff:before .	U>BH9a
ff:before departure	:E>M^L
ff:before that	PHzJ>%
ff:before then	UBZ@2M
ff:before we	ACRK8c
ff:before you	PG:EOZ
ff:before {x}	EX4E<j
ff:begin on	KMQK?U
ff:begin {x}	q@6IFG
ff:begleichen sie	9GIN1q
ff:beglichen .	8HDMLl
ff:behind .	aaFMJ?
ff:behind the	NH<HYQ
ff:bei der	V>7=[X
ff:bei uns	G<M;=d
ff:bei zahlung	aJGNJG
ff:beitrag #	aAQB7K
ff:bellen .	j?QJK9
ff:benefit ¤	BK=NKk
ff:bent u	b:KE^<
ff:besoin de	BFUW:_
ff:beste meneer	<F?LEl
ff:besten dank	>KHOJe
ff:betaal je	6EO_;J
ff:betaald .	VJ7CYO
ff:betaalt u	F6:?^a
ff:betaalwijze automatische	7iBMN<
ff:betalen .	R?<GDi
ff:betalen :	a?>MKP
ff:betalen ¤	?DJNFl
ff:betrag #	E=BHFb
ff:betrag :	@GAMBh
ff:betrag eur	r@JMJ/
ff:betrag von	>_BMMO
ff:betreft :	@@4J?y
ff:beträgt #	CMa@TI
ff:between #	5E9HgB
ff:between {x}	<^ELEY
ff:bezahlt {x}	>G[LEa
ff:bezwaar maken	e=GJ@L
ff:bien à	N@-=V_
ff:bij .	gL;A<E
ff:bij de	[8U7d:
ff:bij ons	a:6H<Z
ff:bij u	AD8J<m
ff:bill .	X28FIX
ff:bill for	HMDMJd
ff:bill to	9a>I@X
ff:bill will	9K^ONV
ff:bill ¤	fZ8HF<
ff:binnen de	FJ?MaG
ff:bins will	dL=NDF
ff:bis #	ANUX[@
ff:bis :	BD3HDo
ff:bis dahin	i=PK?=
ff:bis spätesten	NNFOJa
ff:bis zum	JK6]"f
ff:bis {x}	<II9[Z
ff:bitte bis	L48DXa
ff:bitte denken	<MGOAi
ff:bitte die	EY:IZL
ff:bitte nicht	7i4I>P
ff:bitte zahlen	c68K7J
ff:bitte überweisen	i>7FY<
ff:bleibt bis	DFXI@O
ff:bleibt die	V_JJJ<
ff:blijft het	PI:UOW
ff:bloccato fino	EFkJa:
ff:bollettino allegato	e@EJCH
ff:bon pour	XI[Ja8
ff:book .	>G>JaQ
ff:book before	@M9L^a
ff:book by	CIEN:r
ff:both time	=GFNJj
ff:bought {x}	DJBMIi
ff:box #	1C3HA~
ff:brauchen nicht	4hVKF=
ff:bring a	gZ.Y;L
ff:bring glov	HMJLd?
ff:bring it	7JVLAa
ff:bring the	<CB>Nh
ff:bring this	E>JCYN
ff:bring your	G8_FSM
ff:bringen sie	GNZN=S
ff:british gas	faOJH0
ff:brut #	LMBOMc
ff:brutto #	KLDMLa
ff:buchen wir	5=SAGf
ff:buiten .	@D:IVW
ff:bulletin qr	h@@JH<
ff:buon anno	FJBDcG
ff:bus .	?MFDcE
ff:but the	>JWNa<
ff:by #	:@6IiT
ff:by a	OLb@Y:
ff:by card	d6AHFQ
ff:by cheque	bFWLD@
ff:by direct	O,7JHp
ff:by email	=LLOKd
ff:by friday	fM_NF5
ff:by giving	JNdML>
ff:by itself	:9TE=W
ff:by our	=JZNI_
ff:by phone	W;TG8T
ff:by post	fLEMDA
ff:by the	=PWDKW
ff:by then	vBb?<"
ff:by you	Z@BN;a
ff:by your	6iBMDB
ff:by {x}	KO9FMd
ff:c #	;_VC1K
ff:c .	7[Q@4S
ff:c c	Mc;DHI
ff:c ¤	GN@OIe
ff:c'est #	HJ]N]<
ff:caduca :	EKCNBk
ff:call .	HEYL<T
ff:call to	UB,K]O
ff:call us	^WSES=
ff:can be	/ac9RL
ff:can do	CFaIAO
ff:can keep	9IAOLh
ff:can pay	kDDN=>
ff:can renew	=KJNh3
ff:can take	YWBC:]
ff:can you	S><M8a
ff:can't be	2DXYa5
ff:can't come	:F9Kj>
ff:can't do	VEZJ;R
ff:can't make	>I7MIf
ff:can't manage	^D@NHN
ff:can't renew	NKdHM?
ff:cancel .	@gPST0
ff:cancel by	@_EFe8
ff:cancel with	NK@JMa
ff:cancel your	KNVN^?
ff:cancell .	jG2AIA
ff:cancell on	9?FNKi
ff:cannot be	AJ_KW?
ff:canone #	?DWUCQ
ff:card .	a5M?8R
ff:card :	eWDHC6
ff:card and	K@_E7M
ff:card ending	D;N[ZH
ff:card on	46XF7k
ff:card or	d>aJ99
ff:card you	=]8E;l
ff:cargará en	=E>IKk
ff:cargo a	:ZTBEX
ff:cargo abono	FLAILd
ff:carnevale :	TJJKa<
ff:carri forward	9EMNJi
ff:carri on	_;D6H]
ff:carri over	:GOJXU
ff:carry on	E@UZ<N
ff:carta .	CCDX?a
ff:carte .	>SaIFE
ff:carte le	FGL^;P
ff:cas de	ZMN>1V
ff:case .	ML?NKc
ff:cash .	bGC;QI
ff:cash in	TWZKG?
ff:cash or	^>:JOO
ff:caso di	YZCDX=
ff:ce délai	QAQUY6
ff:ce jour	BHA[=[
ff:ce montant	<VCMHW
ff:cent .	?JQLBa
ff:certificate is	<JPJXQ
ff:certify that	DI;KBo
ff:cette date	KBV]3F
ff:chang .	DJaKIG
ff:change .	Y<DL=W
ff:change the	6LNOGi
ff:chaque mois	BYU_G;
ff:charg #	[K>MCO
ff:charg .	F@KIAb
ff:charg on	EGANLd
ff:charg {x}	IKdNN<
ff:charg ¤	OHGKAa
ff:charge #	0_K<3X
ff:charge .	D5O?aS
ff:charge and	bDSa=>
ff:charge for	NG?LHg
ff:charge of	^IDK<R
ff:charge rise	fMOOO>
ff:charge {x}	_JZNM<
ff:charge ¤	38KR9c
ff:che il	;GCBeL
ff:che si	EKQL5e
ff:check #	7FILHk
ff:check .	fECH;J
ff:check in	BI?Me<
ff:check up	HF=KaE
ff:chequ to	pGKMC1
ff:chez vous	NI=W?_
ff:chf #	5K]N8X
ff:chi non	aaaCU'
ff:choisi le	fL7IJA
ff:choose a	LMgMM9
ff:chèque à	hGDHa1
ff:chère cliente	GHDLHb
ff:chère madame	FKINLb
ff:ci joint	AEcKJR
ff:ci scusiamo	9HQK<j
ff:clas :	cG<L@E
ff:clear .	gJ?L=K
ff:clear fund	<J=NUd
ff:client #	GKCJIe
ff:client :	?LKNJf
ff:cliente #	<b8KDK
ff:cliente :	9;ZFBX
ff:clos #	<GAL7o
ff:clos .	AKBMJg
ff:clos balance	GMBMHe
ff:clos for	PG:J8]
ff:clos on	QGAJi7
ff:clos {x}	o3ZFM2
ff:co #	9CcMJB
ff:code #	eHAKA@
ff:code de	@aJTEL
ff:collect from	=<^DCP
ff:collect ¤	YH?NLa
ff:come and	>IAFKg
ff:come back	:HWFXG
ff:come da	bDUK>>
ff:come in	aNNMh0
ff:come off	SAOg;=
ff:come on	=LTK9e
ff:come out	II3J<o
ff:come prima	?E996n
ff:come sempre	D?8G<o
ff:come to	UY?I6U
ff:como muy	@AdEGJ
ff:compte .	?REJ;a
ff:compte de	aBCMZ>
ff:con #	SIZS6H
ff:con bonifico	bCINL@
ff:con cargo	4fRHIP
ff:con el	I5iODG
ff:con este	gBGKJ;
ff:con i	RF9FeA
ff:con il	W5CEYU
ff:con la	QZYJR<
ff:con las	KJDMbD
ff:con los	]IPF@I
ff:con normalidad	KMCLGd
ff:con nosotro	WJ2aJX
ff:con tarjeta	EK&D8m
ff:con un	6Ba?TH
ff:concepto cargo	FLAILd
ff:concerne :	IJENKd
ff:confirm that	FL@LJb
ff:conformément à	[[>EJO
ff:consommation #	?IHNKh
ff:consumo #	HL>MIc
ff:consumption #	INHOId
ff:copy of	;aNLCR
ff:cordiale saluto	@BCaRM
ff:cordiali saluti	8@T]ZD
ff:corte a	pFKMN1
ff:cosa succede	@DeE@B
ff:cost .	D<ZLGd
ff:cost noth	5I6_RV
ff:cost you	YUNZE;
ff:cost ¤	KL-QX_
ff:could you	aE?M=M
ff:count .	LLYV=C
ff:coupon à	LNDO<i
ff:cover ends	bLGOKH
ff:cover the	_@<KHP
ff:credit on	9N=LBj
ff:credit to	8L?ODp
ff:credito ¤	JLHNKa
ff:cuenta de	aE2I<T
ff:cuota #	t*:@>A
ff:cuota de	SB[C<O
ff:d #	HL?M@k
ff:d .	NE3I5e
ff:d'ici au	@I_LYA
ff:d'ici le	5B.HSa
ff:d'ici là	:IN=YP
ff:d'un an	@AYIDV
ff:da .	^LBIW@
ff:da noi	ATYD;S
ff:da pagare	I>8IY[
ff:da sola	6ZBGH]
ff:da solo	?Bc]4A
ff:da un	_GYNM?
ff:daarna gaat	YEb6T/
ff:damit ist	BGKOMa
ff:dan ?	@;lG<6
ff:dan de	CC6J?n
ff:dan niet	=B^Ed2
ff:dan zetten	[JK^=6
ff:danach ist	9CU]?H
ff:danach wird	[KaHF8
ff:dank !	m3:HA<
ff:dank .	?NMONa
ff:danke für	HWWK?L
ff:dankend erhalten	<=FJBj
ff:dann #	WEZ<DK
ff:dans la	XBaHZ2
ff:dans le	TM>IAd
ff:dans les	5JCLFo
ff:dans votre	7WTCWQ
ff:das geld	KD8CXX
ff:das nicht	T@6D^R
ff:dat is	D?GNKh
ff:dat je	E@YF[M
ff:dat kan	NI;L.d
ff:dat niet	^CA>ZR
ff:dat u	_=OQOE
ff:data di	P@@IJ]
ff:date .	OD_B]9
ff:date :	NA?E_L
ff:date de	_?9@>[
ff:date for	6LCKXW
ff:date of	MIAI8f
ff:date payable	DKNNNa
ff:date with	aOLOKA
ff:date {x}	59:GSu
ff:dated {x}	LJ4IAn
ff:day .	GZFa]<
ff:day :	VJFG?[
ff:day after	GJjI?C
ff:day and	GAXH4Y
ff:day before	JMFODc
ff:day for	RHPI;[
ff:day is	CKANEg
ff:day of	DEEK<d
ff:day weekend	d?HK@G
ff:day {x}	<EPH5a
ff:days .	=]Va3K
ff:days after	WJAZ@U
ff:days and	8CUIWS
ff:days before	@?IK;e
ff:days beforehand	KSdCL>
ff:days notice	;Ve[?;
ff:days of	PBSaMD
ff:days so	^K:HTZ
ff:days ¤	YD2M<d
ff:de #	Db=XJS
ff:de ahí	>K_ZB9
ff:de anticipación	CFeKHA
ff:de app	d=_H(H
ff:de baja	GU7H3e
ff:de balie	??CJBj
ff:de clas	^B;HEM
ff:de cobranza	ZF8D:^
ff:de cuenta	iGEF@9
ff:de dag	JLBNFd
ff:de deurwaarder	VG>KEV
ff:de deux	>GNL?h
ff:de devolución	G9_LHM
ff:de diciembre	aB9LGN
ff:de eerste	c=TX7:
ff:de enero	3E4@Ds
ff:de ese	LBVU;N
ff:de factuur	S@HJ?V
ff:de garantía	a]9EVC
ff:de huur	FFOHAa
ff:de la	K9MSPT
ff:de lo	aF7=a9
ff:de los	@D_C]:
ff:de navidad	^@FLEP
ff:de ne	9c=JFQ
ff:de nieuwe	@FSda5
ff:de no	bDI?b/
ff:de nota	JHGNGb
ff:de nous	OaFD7Y
ff:de nuevo	aCSB8I
ff:de pago	]aA>8>
ff:de plus	CG?QEc
ff:de premie	CX3P;f
ff:de printemp	?FbJV?
ff:de prélèvement	RO<HI_
ff:de retard	a<GMHG
ff:de règlement	FbAMI:
ff:de résiliation	EGhIL>
ff:de siempre	3BXGAZ
ff:de su	PV[E<C
ff:de séjour	aMINME
ff:de un	HV@KJa
ff:de usted	HHLEi:
ff:de vencimiento	CLEMLf
ff:de verser	?IGL;n
ff:de vous	4[WW_0
ff:de {x}	<8AWCh
ff:de ¤	U<lAA3
ff:dear mr	/<GD7l
ff:dear mrs	?H9JAp
ff:dear parent	BKALBk
ff:dear sir	BHQI@Z
ff:debe haber	KMHNm2
ff:debit .	N?GMFc
ff:debit on	TWcLE<
ff:debit so	Q9BLIa
ff:declaración de	6@<]>e
ff:del #	dPUM6:
ff:del ascensor	4gCF>D
ff:del condominio	g>EIA<
ff:del {x}	OHC>Dd
ff:delinquent after	oKMNO3
ff:delivery to	aOPOP?
ff:della presente	?KCMFh
ff:dem {x}	FCZK@P
ff:demeure de	BHJNLc
ff:den antrag	LMcNH?
ff:den betrag	BHLZ=a
ff:den vertrag	fL@GF>
ff:den {x}	9GgHDI
ff:denken sie	8_FO@O
ff:department of	<KWJ]L
ff:departure .	:E>M^L
ff:deposit of	9H;MaL
ff:deposit paid	HOHOJb
ff:deposit ¤	6GRM<c
ff:depui le	RZ=I@U
ff:der beitrag	Ua/?CQ
ff:der rückseite	ZTSLH@
ff:der unterricht	DIMa4Y
ff:der vertrag	3CXZ9M
ff:der vorstand	SM@KXG
ff:dernier jour	EC=D<j
ff:dernier paiement	iMKLK8
ff:derrama del	4gCF>D
ff:des frai	aGFUAF
ff:desde el	]EBS1P
ff:despué de	DZT[D@
ff:deux ans	GHALFf
ff:deux mois	FZj=5<
ff:deve fare	:SDUH[
ff:devengado #	<HRLBZ
ff:devolución #	H:_LHL
ff:deze brief	NXM=PO
ff:deze factuur	GFKOMa
ff:dhr .	IKDNJb
ff:di #	Q7V>FR
ff:di disdetta	LN^VF@
ff:di non	<H;[XS
ff:di pagamento	NX=MJN
ff:di preavviso	@GoB9>
ff:di un	DJZ>YE
ff:di una	aG_LI8
ff:di via	LCMF-d
ff:di {x}	7@=DVS
ff:di ¤	7DEB^P
ff:dice nada	@BgU=B
ff:dicha cantidad	FIIMKa
ff:did you	EIZNa?
ff:die #	CZ@VIP
ff:die beträge	gEAKD=
ff:die dag	WGaBU=
ff:die erste	DJLE<a
ff:die gebühr	TEe>==
ff:die lieferung	O;>F6_
ff:die miete	@AAEGh
ff:die neue	UL^SC4
ff:die planung	FLFKaC
ff:die rechnung	5SOF:g
ff:diese rechnung	4XDI/k
ff:diesem tag	BFQBbD
ff:diez días	IKaLIF
ff:dikke kus	BK@EZN
ff:direct debit	>y(Q4J
ff:direct deposit	@GEMKf
ff:discount ¤	@G>MNh
ff:disdetta :	JHqEK1
ff:disdetta entro	BOC=<d
ff:distinti saluti	SLa;G?
ff:dit bedrag	=_GMLG
ff:dit jaar	DU?DBb
ff:dix ans	PF=J>^
ff:dl #	EG@NEh
ff:do #	PIRZ:R
ff:do .	_2FEBY
ff:do a	=>QKJb
ff:do anyth	4OBF>h
ff:do it	RDcH=C
ff:do not	*WA<Tk
ff:do noth	:F]Y=J
ff:do the	YHR]:=
ff:do {x}	5:5]G[
ff:dodici mesi	@HF^RH
ff:doen .	<48GHu
ff:doen ?	FGGMFc
ff:does not	+Ta]4W
ff:doet u	UEVAZ>
ff:domiciliación bancaria	1hMHLB
ff:domiciliado en	9hNMK3
ff:don't have	-aLAOZ
ff:don't hear	MKCaGT
ff:don't need	8>AI9n
ff:don't want	^F3I]E
ff:donc pas	@GHNNd
ff:donderdag {x}	=GBK8n
ff:done !	;MCISa
ff:done .	[K5D]N
ff:door .	Q6.YLb
ff:dopo la	eH>ZX1
ff:dos mese	;DMVYM
ff:dossier #	<C>MIl
ff:douze mois	ECKT@[
ff:down .	;McMDI
ff:dr .	6FBG4w
ff:drei monate	IGc>CH
ff:drie maanden	5Vd:2H
ff:driver will	ANBOHf
ff:du code	Da;UGX
ff:du jour	LM>LaI
ff:du parc	L^:J@P
ff:du {x}	TANO5Y
ff:due .	VG7j?;
ff:due :	CELH@i
ff:due by	4JINKp
ff:due date	<@SI]O
ff:due for	=K>MAo
ff:due giorni	CL5FS_
ff:due mesi	^B^?5>
ff:due {x}	c:9FTG
ff:due ¤	a<PGQD
ff:duración #	KLFNJd
ff:dus niet	6_BJES
ff:dès le	VEGOY@
ff:débit crédit	HKALJe
ff:défaut de	]I]JK<
ff:délai de	>GVK=a
ff:délai il	@N=Ee?
ff:démarche à	6UBJIe
ff:día .	VRVY3K
ff:día de	<B6H@s
ff:días .	==]X=M
ff:días ante	=>Z=a?
ff:dû #	CGKMMd
ff:e #	aAQG>F
ff:e .	<BYL?_
ff:e ci	GMYM8Q
ff:e il	SPZ:6M
ff:e la	ZI?F]B
ff:e mail	=XTG3]
ff:e non	B?SZPL
ff:e poi	QVAI^?
ff:e se	WK7E]G
ff:e si	^I8EFS
ff:e transfer	BICM;g
ff:each .	<MKOWP
ff:each month	n>I<AO
ff:each time	R?_K4T
ff:een jaar	QAQa+M
ff:een paar	HMCIIb
ff:eens met	DZF@XM
ff:eigen risico	>VNIGZ
ff:ein .	aZL>3L
ff:ein jahr	<CJO5a
ff:ein neuer	@Aa;FO
ff:ein sepa	HV=KEU
ff:ein weiter	?BYZAB
ff:eind maart	LNFOCd
ff:einddatum {x}	HJCK@j
ff:eindigt op	UY?Ja6
ff:eine monat	fB;GAI
ff:eine verlängerung	@KaDKS
ff:einen neuen	FGjG>D
ff:eingezogen .	7fBCGT
ff:el #	TPePY/
ff:el ascensor	R^;J;V
ff:el banco	bOTC==
ff:el contrato	ZMP=8U
ff:el día	[O7H9Y
ff:el equipo	AIV=9_
ff:el nuevo	:FGKYR
ff:el pago	T<NCAW
ff:el primer	^@OKEI
ff:el próximo	8D^HBU
ff:el recibo	a1J<PI
ff:elle est	2E;YYa
ff:emissione {x}	aFIHGE
ff:en #	2hE9WH
ff:en cas	WZI<Z?
ff:en casa	?C:Gp/
ff:en charge	Y98MIS
ff:en cour	8WIaV=
ff:en cualquier	Y=cKGC
ff:en cuenta	4aMHIW
ff:en dan	K4cD1L
ff:en de	S:hG0?
ff:en demeure	JCAKHb
ff:en dos	Y8CKGY
ff:en el	V"ENXM
ff:en la	IDP98f
ff:en las	;TEKD^
ff:en ligne	I=eF9L
ff:en met	Pa2B5Z
ff:en ordre	RH?L<Y
ff:en place	O]9GSB
ff:en recepción	VEB]a;
ff:en su	*aPY7O
ff:en tres	[C>?PS
ff:en un	U?M@cA
ff:en une	UFaMJA
ff:en {x}	JHRMaC
ff:enclos .	PI]Q>F
ff:end of	L;NN5a
ff:ended {x}	IMINLa
ff:endet auf	:jDHE>
ff:endet mit	>c;HGP
ff:ends on	_E0De?
ff:ends {x}	9BND@a
ff:energía #	LMFONa
ff:engineer .	FK:JCi
ff:enough of	?XQMJQ
ff:entonc no	6?X?5g
ff:entro #	RRNa;J
ff:entro e	;GUJ]E
ff:entro il	TK8;bP
ff:entro {x}	5NL>Qa
ff:entrée libre	HN;K>h
ff:er een	NH>_;V
ff:er nicht	ECZ=QN
ff:er verlängert	JHaEIH
ff:erhalten .	8E>G=p
ff:erhalten am	WIfNH9
ff:erhalten sie	>R>KaO
ff:es #	RaTJC9
ff:es de	9XiH;9
ff:es el	4ZQ>6a
ff:es ist	E@AJIe
ff:es liegt	ZZEMH7
ff:es nicht	:C:@7n
ff:es wird	JJCLj:
ff:esa fecha	RWbWG:
ff:escrito hasta	BU9JGe
ff:ese día	E5iODD
ff:est due	aH;fC3
ff:est en	-a6a4[
ff:est reconduit	CAb^A4
ff:est à	^1?=OW
ff:este documento	iMQMM5
ff:estimado sr	ILANNb
ff:et de	@JUKE_
ff:et la	ZCQ;?V
ff:et le	_AgE=;
ff:et les	iJKANC
ff:et on	<U9^DU
ff:et rien	>CN;:f
ff:et signature	KMaM^9
ff:et votre	7<KIEn
ff:et vous	DX?[b8
ff:et à	a;6_EL
ff:eur #	p>5GV<
ff:euro #	a=:G@V
ff:euro .	K;6aZN
ff:even if	<NHV4k
ff:excl .	KMiMB<
ff:exigible le	CMHNNb
ff:exit fee	>G[JJJ
ff:expir :	GJ?JIj
ff:expir on	aJ8KU[
ff:expir {x}	:S,IfJ
ff:expiration date	ENENHi
ff:expiry date	?GCLFk
ff:expiry {x}	?JMKIa
ff:extend by	GMJ@E]
ff:extend it	HNaMGB
ff:extension #	XaSMI;
ff:f #	W<JJ@U
ff:f .	RI7IK[
ff:facture du	?EGMHj
ff:factuur #	KGDKDc
ff:faire .	:R:U@a
ff:fait à	DKdLFA
ff:fall away	4JcLIe
ff:fall due	cJ8HGH
ff:fam .	DHJMFe
ff:famili who	eJZL=8
ff:fare niente	AHG[X@
ff:fare nulla	@[?X9X
ff:fase #	JLIOJb
ff:faute de	GK@LIe
ff:favor :	a>CMBS
ff:fecha concepto	EK@IJf
ff:fecha de	K<HC>a
ff:fecha límite	ADGMLi
ff:fee #	>HLMEd
ff:fee .	I]-[K]
ff:fee :	GL;Lh?
ff:fee is	bK,T7X
ff:fee of	g@JI[;
ff:fee rs	_MOM^;
ff:fee ¤	'@aC-a
ff:fees .	XH=M_:
ff:fermé le	ENDFdA
ff:fibre #	?JGNLj
ff:file .	aJPMa>
ff:fill a	BL<MCi
ff:fill in	?HMK1h
ff:fin de	?EHDDm
ff:fin le	]H?JDT
ff:fin {x}	KMGNKa
ff:final #	@F>L_N
ff:final notice	BE7L@o
ff:fine .	>IJ[:d
ff:fine of	^GOL?J
ff:fine ¤	:K?MCp
ff:finish {x}	?IaJAI
ff:fino a	N?RF9_
ff:first .	YG=LZG
ff:first day	9JKKaK
ff:first of	aD]LC7
ff:first one	dL^NI6
ff:first payment	?KdOIC
ff:first ¤	GMZA?W
ff:fissata per	GXZNG>
ff:five minut	GNOLd;
ff:five year	=JYJAT
ff:fixed rate	?E?KGo
ff:flat #	XH@JBW
ff:fois le	fSCKH9
ff:for .	dK3LCU
ff:for :	9LYNEP
ff:for a	D6VgS=
ff:for another	4IO^FM
ff:for being	aHLNBG
ff:for free	AL?MCf
ff:for information	7H[KCU
ff:for it	.IHIQb
ff:for more	@K;HZX
ff:for one	>IIIS[
ff:for payment	3LLNJn
ff:for renewal	BK?LAh
ff:for that	LIXH:N
ff:for the	<XT]e7
ff:for this	cEBKFT
ff:for those	@LGNCh
ff:for three	FM9LEm
ff:for two	DFhJR;
ff:for up	EZBL?a
ff:for which	aL^MB;
ff:for you	ZZA=VM
ff:for your	W@E?@a
ff:for {x}	>D9JYa
ff:for ¤	O?oC8=
ff:forfait journalier	MM@OMe
ff:form back	hNJN>?
ff:form by	9LSJK^
ff:form to	SLBODa
ff:form you	1MDNFq
ff:forma de	=hMFI:
ff:fr .	SYPV"N
ff:fr {x}	,5U5e@
ff:frai de	9@SIWX
ff:free for	<J8^Jc
ff:free of	J?R[PN
ff:fresh water	GNCNKg
ff:freundliche grüsse	XH]N9D
ff:freundlichen grüßen	P_@N?M
ff:fri {x}	?F:GWW
ff:friday {x}	hG[H<:
ff:frist von	?FRBTT
ff:from #	9I[H4T
ff:from :	GM>NIg
ff:from mr	GMENJa
ff:from the	a8OCa?
ff:from then	@FLj4F
ff:from you	O@F[ZK
ff:from your	9>QB7d
ff:from {x}	PSN:PP
ff:from ¤	*BTGYS
ff:front desk	JXcX83
ff:full amount	bHCMY?
ff:full year	RJ?R>[
ff:fund .	VALH_8
ff:fund hour	9JBNKh
ff:fund ¤	5L?NLo
ff:further #	MNfKN<
ff:fällig .	aHALFF
ff:fällig am	cG7LHM
ff:fällig {x}	/CGKIs
ff:fälligkeitstag :	DJLLHc
ff:für #	4>_I[N
ff:für das	=HQG<f
ff:für die	2Ra5/X
ff:für ein	CIKA@_
ff:für ihre	D8CIIe
ff:g #	@KMMLZ
ff:g .	T]UE<J
ff:gaat het	[HJPZ1
ff:gaat niet	G23@At
ff:garantía .	U];JZ>
ff:gas #	JHHLGa
ff:gas bill	faOJH0
ff:gasto de	G9_LHM
ff:gate .	YJTJ[9
ff:gate code	aIGNLB
ff:gate on	NO@NI]
ff:gb #	FCDMKj
ff:geachte heer	FJANIe
ff:geachte mevrouw	HLHNKb
ff:geben sie	Y?8KSY
ff:geben wir	gD:G=K
ff:gebühr #	;E[EVD
ff:geehrte frau	DI@LDh
ff:geehrter herr	AH@KEi
ff:geen zin	DfXLD6
ff:geht es	BEL?Ca
ff:gekündigt wird	IBP?DZ
ff:geld nicht	SH?HHU
ff:geldig tot	BEKLFc
ff:gentile cliente	>Z>MKS
ff:gentile signora	BD;JDi
ff:gesamt #	FMFNKb
ff:gesamtbetrag #	q39LF3
ff:geschlossen .	]RBa@;
ff:gestructureerde mededel	dEHJC?
ff:get a	^EZK=F
ff:get in	JN?OLf
ff:get it	LJW<NP
ff:get on	=FLNJg
ff:gibt es	;HODK[
ff:giorni .	KRLV:W
ff:giorni dalla	S98Y@a
ff:giorni di	RbaE?1
ff:giorni prima	EGeFAF
ff:giorno .	3@eLKK
ff:give it	8]_I=F
ff:give us	EKkKB;
ff:give you	HM;NFg
ff:given .	:KTLEZ
ff:given {x}	INANIf
ff:go .	;DYHA]
ff:go ahead	;LCNJg
ff:go back	UGGI=X
ff:go on	W>[A6K
ff:go out	U>3HdF
ff:go to	[IEI5W
ff:go up	0^ELaP
ff:goes on	N?Z_'B
ff:goes to	[>Z.OE
ff:goes up	I@KIEg
ff:good until	PX^J@;
ff:grace .	_KILN:
ff:gracia !	e3/C<U
ff:gracia por	Q?VMDU
ff:grazie !	i65DAF
ff:gute fahrt	]IDF<W
ff:guten tag	>CNJ?b
ff:gültig bis	@=bD3J
ff:h #	P4-?Nb
ff:h .	d_VIa&
ff:h et	DL5XWO
ff:h à	WC;J[I
ff:habe ich	c<?EDR
ff:haben sie	;LW<]F
ff:haben wir	NC*Y2l
ff:hace falta	9[^HBE
ff:hacer nada	6eGC;S
ff:had enough	?XQMJQ
ff:had from	>M9N_L
ff:half of	KI@N_K
ff:hand in	SMFN=[
ff:hand over	kLBH;8
ff:hartelijk dank	f:=IEB
ff:hartelijke groet	:GaX5F
ff:has a	1F8HAt
ff:has been	CTDDIc
ff:has to	PRaFNB
ff:hast du	<T>G;h
ff:hasta :	?P8MBj
ff:hasta el	9_A3aQ
ff:hasta entonc	CDeH<D
ff:hasta las	KG1M[W
ff:hasta {x}	M77a8^
ff:have a	K>UE0_
ff:have been	YH3DaG
ff:have it	<A[IYJ
ff:have no	KJeMM>
ff:have not	jNOPO7
ff:have noth	6H[MHd
ff:have the	U>dDCI
ff:have to	<_OGSN
ff:have until	9g5FIF
ff:have your	W>[Ha:
ff:have ¤	@EAOKg
ff:he's coming	FMDMDc
ff:health form	QM?N8X
ff:hear from	ECF]d=
ff:hear noth	YBBVa4
ff:hebben wij	GF;K]M
ff:hebt u	9_kGD2
ff:held #	>HbNKF
ff:help .	RLdL@B
ff:here by	CMGGaD
ff:herzliche grüße	4;S?aE
ff:het bedrag	:5FL@t
ff:het betalingskenmerk	^^HB;;
ff:het niet	ZXaB.?
ff:het nieuwe	DD:IU^
ff:heur #	]J>NMJ
ff:heure .	>K9CfC
ff:him a	aL5H=T
ff:hoeft niet	%KCK.r
ff:hoeft ons	aCFKKH
ff:hoeft zelf	<cJNJ@
ff:hold the	aF?NHF
ff:holiday the	9bLMJI
ff:home .	OD>NFa
ff:home and	JNTMf3
ff:home {x}	[MGM>T
ff:hon .	gEUFH7
ff:hora :	;?6C_I
ff:hora del	MK9OJk
ff:houden .	9[Te60
ff:hour #	VD4LGc
ff:hour .	>MYN>_
ff:house .	SI]K>H
ff:how you	:_LNIL
ff:how your	5_AHRJ
ff:hrs #	CLIOOb
ff:hrs ¤	BK<LIi
ff:i #	=EUEFU
ff:i .	[@QJ:T
ff:i have	ZK<K0a
ff:i migliori	>J<FfC
ff:i shall	[NL>a:
ff:i'm afraid	9I[_4P
ff:i'm sorry	CNRKFa
ff:id .	[GYFX>
ff:if it	J8L<WX
ff:if it's	ZUU?6K
ff:if paid	oDZMI&
ff:if that	Na4HMP
ff:if that's	Ma<NAa
ff:if the	jBMDK<
ff:if this	kH6H5C
ff:if we	k?:]Y8
ff:if you	XGfMK9
ff:if you'd	;aQCTM
ff:if your	JbJA5T
ff:ihr vertrag	EG<D?h
ff:ihre rechnung	<CILm3
ff:ihrem konto	6i?JGA
ff:ihren auftrag	bHFKGM
ff:il bollettino	a:NLEI
ff:il canone	YBE[V=
ff:il comandante	FNDGDb
ff:il contratto	GRIY3[
ff:il est	ACSS<V
ff:il medico	JGSJ@Y
ff:il ne	BHkG^2
ff:il numero	CHWHa<
ff:il posto	[FEVX3
ff:il premio	;LKB:d
ff:il presidente	=Ba>X@
ff:il prezzo	AHdGBE
ff:il repart	?VTEZC
ff:il repartira	EOGIa@
ff:il rinnovo	^FaF=4
ff:il se	FFHGFa
ff:il sera	>H@VDe
ff:il sollecito	ELKOKa
ff:il suo	J;>;3k
ff:il tuo	EL<[5T
ff:il vous	@RWI2_
ff:il y	=U:KaS
ff:il {x}	JN.FiQ
ff:im monat	<LMaCK
ff:importe #	@H@NIf
ff:importe :	ELENGg
ff:importo #	h<8KK=
ff:importo :	aM;C9M
ff:importo ¤	4VQH=T
ff:in #	5<9E2{
ff:in .	B9ERr;
ff:in a	NH_<2U
ff:in advance	:KUaCK
ff:in an	ALaKLO
ff:in any	VBSM?T
ff:in arrear	d]>MH9
ff:in by	aDOKV;
ff:in casa	BD>Hk9
ff:in cash	bMXB5:
ff:in caso	aZCCV=
ff:in conto	Qb<JH4
ff:in corso	CYKD?T
ff:in de	N46aWJ
ff:in den	UAMAc@
ff:in der	_D<JaE
ff:in die	ME[E:R
ff:in difetto	mL8EC:
ff:in een	OM>MSa
ff:in for	?HBa6[
ff:in force	SX7J8N
ff:in full	*;7PSr
ff:in het	IEJK<_
ff:in it	cJRH@:
ff:in mancanza	ZLSa;:
ff:in march	GKfJ^5
ff:in mora	EJDLJb
ff:in my	9K=K<n
ff:in one	gEPFC:
ff:in open	BI?Me<
ff:in our	2CUJ<a
ff:in segreteria	;B_JCa
ff:in solidarity	IK=FYR
ff:in the	GcU=BO
ff:in three	FIKOJa
ff:in two	3VSL@a
ff:in writ	7]EFXT
ff:in your	RJ>^VH
ff:incl .	ZF9IEQ
ff:includ .	:]bHSB
ff:includ {x}	NW8K<^
ff:information .	6H7LDr
ff:ingreso en	f/CLJI
ff:innerhalb eine	bJEHF=
ff:innerhalb von	6C5CRk
ff:innert #	T]FLX=
ff:inspection due	LMCMKa
ff:installment ¤	eNOPO;
ff:instalment #	W=DLMN
ff:instalment due	EMIMNc
ff:instalment {x}	J>JNMa
ff:instead .	<IXK<c
ff:instead of	KMjLN8
ff:insurance payment	DHMNLa
ff:insurance ¤	INaOMC
ff:insurer has	AIBNIj
ff:interes .	YN7I@a
ff:interest #	PL:KKb
ff:interest .	/IXaC[
ff:interest is	aI?JAS
ff:into a	;EbLLO
ff:into issue	CMXa@?
ff:into your	<H@LHl
ff:invoice #	BHJMHd
ff:invoice .	.BOIm7
ff:is #	]^;@KE
ff:is .	ZT:MSJ
ff:is a	1V7Y2h
ff:is added	dHQIG?
ff:is an	HKWK_=
ff:is attach	1K@KLr
ff:is charg	O[cNM:
ff:is clos	:I?LXa
ff:is coming	@KFYaD
ff:is de	?C?LAm
ff:is due	YJ[ZV8
ff:is een	:C^E:T
ff:is er	JL@JTQ
ff:is fine	gOIa78
ff:is for	UG5G9b
ff:is free	9KHIQ^
ff:is gesloten	ZIPbA8
ff:is good	<a7M?R
ff:is in	Z<;LWI
ff:is left	CKa@[D
ff:is need	IM6KCf
ff:is niet	>9YKAa
ff:is no	<=V;RX
ff:is not	;>_T.]
ff:is noth	8UGJW[
ff:is now	W7KIAR
ff:is off	b:aJY0
ff:is on	,Wb7PT
ff:is op	XV3C8]
ff:is over	]JR]B<
ff:is owed	98YJYN
ff:is paid	cG.IAZ
ff:is payable	[;9M0h
ff:is requir	@ALMLb
ff:is still	c;_I^/
ff:is taken	XN6WG]
ff:is the	+J_I7S
ff:is then	2LfJFH
ff:is unpaid	KLINGb
ff:is up	aJ^KI<
ff:is valid	HJSI9V
ff:is your	;IN^XK
ff:is {x}	U:FFG[
ff:is ¤	XDS;4W
ff:issu on	HL>N@i
ff:issue #	AGSa=I
ff:ist .	L>KB]I
ff:ist ab	ALHVa9
ff:ist am	PZ3[[=
ff:ist bis	XD8>:Z
ff:ist der	LADea3
ff:ist die	RK=d@D
ff:ist nicht	<=UI@b
ff:it .	JEUH/a
ff:it ?	b<MI;J
ff:it a	5]<MF]
ff:it again	=GfN=D
ff:it and	_]EYC9
ff:it at	GKELGa
ff:it back	DZcC7G
ff:it before	Z?VM?J
ff:it by	L=FJT]
ff:it cost	AGbZAH
ff:it does	:JaI9_
ff:it ends	OOeJW8
ff:it for	<>QH;^
ff:it goes	S>U2YD
ff:it has	[I:J:e
ff:it in	DTI@QX
ff:it is	_K^2:J
ff:it isn't	MDLK?Z
ff:it last	AL=M=l
ff:it may	8EOLCc
ff:it out	NH:a<Z
ff:it renew	EG86;o
ff:it ring	_C;MaA
ff:it runs	KN_SN:
ff:it the	DL6@kH
ff:it then	6EA]G[
ff:it to	VCeF7B
ff:it up	aIELLI
ff:it will	*CDF9q
ff:it with	_CMH[9
ff:it within	ENGOMc
ff:it without	GKaNBF
ff:it won't	X?kKI9
ff:it {x}	;I_OLZ
ff:it's your	;[aJBE
ff:it's ¤	7JRT<U
ff:item #	>XXKCL
ff:its mot	KNFNEb
ff:itself .	W5IH>X
ff:iva #	UV<JCN
ff:iva .	BX^@LF
ff:j .	d>]G5>
ff:jaar .	[NaGA>
ff:jaar verlengd	F@YODP
ff:jaar ¤	FL2GKo
ff:jahr .	8DaU<K
ff:jahr weiter	JN0]Fd
ff:jahren .	8F@[MY
ff:je #	IX8K<e
ff:je dat	aCJIIO
ff:je de	;XLd=3
ff:je hoeft	<FAVDe
ff:je ne	YE@H>Y
ff:je nieuwe	9V;XCQ
ff:je pas	MLDNGc
ff:je reken	ILQK9_
ff:je t'embrasse	LNENIa
ff:je vous	=GEGCf
ff:joint .	m@VDF0
ff:jour .	V89RGb
ff:jour avant	NMXK_=
ff:jour de	SK=IBc
ff:jour là	VNF_E@
ff:journalier #	MM@OMe
ff:k #	:BTLB[
ff:k .	dTQGZ-
ff:kaart wordt	ONcNMA
ff:kaffee und	IOFOaB
ff:kan in	PIZL0U
ff:kan tot	aYG@[6
ff:kassenzeichen #	=GAMEl
ff:keep a	HJdLL;
ff:keep it	3H^G?Q
ff:keep the	J=aYLC
ff:keep this	>JV@5a
ff:keep you	5FBIEl
ff:keep your	BHXJ5c
ff:kein sepa	q/FIE7
ff:kenmerk :	GHDNHg
ff:kies je	^E[KL<
ff:kind regard	;[DW@a
ff:klaar .	JHEM<f
ff:klantnummer #	<D:I8q
ff:know by	=>ZINT
ff:kommen sie	?G@]WH
ff:komt er	ZHDJ;X
ff:konto .	L>:H@a
ff:konto de	Lb;KG8
ff:kosten #	9IFNGq
ff:kr #	h8FG=:
ff:krijgt u	=X?BXR
ff:ksh #	fAIH7C
ff:kunt de	7FYNM]
ff:kwh #	JI:MFc
ff:kwh ¤	EN6NJn
ff:können sie	FaCGc=
ff:können wir	SHn:?1
ff:kündigen .	]FaE=>
ff:kündigen wir	jJ?BA6
ff:l #	?AFJCf
ff:l .	=[8T@[
ff:l ¤	GLFM?k
ff:l'article l	EZ<IJ^
ff:l'avance .	DGYDa?
ff:l'ordre du	^JJLY>
ff:la app	GaFNIA
ff:la baja	@bb>F8
ff:la bici	QID?>a
ff:la caisse	RK:IZO
ff:la casa	?De7QG
ff:la cláusula	HIdIJ@
ff:la comunidad	n24H[>
ff:la consommation	BaNUHC
ff:la cotisation	?K>a<R
ff:la cuenta	bCBB7T
ff:la cuota	I^X;Z8
ff:la derrama	4gCF>D
ff:la disdetta	EUQ?AT
ff:la factura	0;;EAr
ff:la facture	_TWV7;
ff:la fattura	6ETF:j
ff:la fecha	?EVMIX
ff:la liste	BK9UYL
ff:la main	YKW@HJ
ff:la oficina	6PS=4e
ff:la piscina	cBSI?B
ff:la place	7Fe>>O
ff:la plaza	aI@G[A
ff:la polizza	Z:RB;R
ff:la preghiamo	=J[KLU
ff:la première	XY>JGK
ff:la prochaine	WD]@HI
ff:la prossima	CR1XC[
ff:la présente	3GFEXe
ff:la période	FG=_;X
ff:la póliza	;?TKDV
ff:la quota	FJVC>a
ff:la renouveler	LHdNI;
ff:la renta	6@Ta>^
ff:la salle	ZDAL@V
ff:la somma	HJCNFe
ff:la sua	TU4>[K
ff:la tarjeta	E?RKaK
ff:la tassa	FLB^;Q
ff:la temporada	=H;^XH
ff:la trésorière	YJ@JE[
ff:la tua	DCTK=]
ff:laatste op	T@KKFZ
ff:labour #	:H7KJp
ff:large print	FIDLBb
ff:las #	/dN>_<
ff:las misma	LHLLaD
ff:las molestia	?LZH;V
ff:last .	COWM?^
ff:last date	aI6G_7
ff:last day	BPI@1d
ff:last one	Z8:MbD
ff:late .	iHIMK=
ff:late fee	ZB=G:P
ff:late payment	J=9FYZ
ff:later .	UNa;T0
ff:later than	?JIUI^
ff:latest .	5J?MZa
ff:le #	AGaY@J
ff:le bail	d^QC91
ff:le bureau	CL?BAf
ff:le contrat	6=VWVO
ff:le dossier	iHQB;>
ff:le délai	TLHL@_
ff:le guardamo	AJBEaE
ff:le loyer	a>eJH4
ff:le montant	Q]VKI>
ff:le numéro	IGaFX;
ff:le prélèvement	dJPHHA
ff:le recordamo	?b_NG5
ff:le solde	YJ<Nd@
ff:le taux	eR?MK@
ff:le trésorier	6A>JDo
ff:le {x}	Q@ERLV
ff:lead to	hLKMM9
ff:leave .	KL^Oa?
ff:leave at	AQ@L9i
ff:leave it	]>UO1K
ff:left #	BI9BKk
ff:left to	4?<HCs
ff:left {x}	MMMODa
ff:leider nicht	THo:<-
ff:les #	9HMKGh
ff:les frai	TB[H^?
ff:less than	OKmJH6
ff:let it	YYYLH=
ff:let the	MKZM;K
ff:let us	2:c@IW
ff:let you	CM^OZ>
ff:letter .	QJ=LEc
ff:lettre recommandée	GGUE;U
ff:letzte mahnung	?H?MDn
ff:letzter tag	IK5L?p
ff:licence is	bLNCA;
ff:liebe eltern	BE7GYX
ff:liegt kein	i4JNM?
ff:liegt nicht	g68GB[
ff:lieu de	ALOJ>_
ff:lieu le	_C]J@=
ff:lift out	GMKOEd
ff:like .	RA4A^U
ff:like to	3XHK?d
ff:list .	U=O2RS
ff:list of	;N]MAP
ff:lo contrario	dHKBR3
ff:lo dica	FDZL?R
ff:lo que	,T_8j9
ff:look again	9]EM_N
ff:look at	3?fAIG
ff:loopt af	>:6K^^
ff:loopt tot	<b6EAN
ff:los recibo	]WOF9C
ff:lost .	TG;NGa
ff:lot #	=HRIJa
ff:lui ne	_L<LBK
ff:là .	1D?YUU
ff:läuft der	II<bIH
ff:läuft er	LN]YI7
ff:límite de	>AINKk
ff:m #	J2ZG5T
ff:m .	B66AIv
ff:maand .	9;JY;a
ff:maanden .	H@lV76
ff:madame monsieur	GJ>NGi
ff:madame nos	AIaP=S
ff:mag u	AG_Y_.
ff:mahngebühr #	9LJOOh
ff:mahnkosten #	=ELNKb
ff:mail .	AL]@8[
ff:mail it	>E<N_R
ff:main .	UN@JH]
ff:maintain sufficient	beALK-
ff:majoration de	aHGNME
ff:make it	>I5LHh
ff:make sure	WSAN]<
ff:maken .	8bDHX@
ff:maken kan	e=GJ@L
ff:mandat vor	ZZEMH7
ff:maternity pay	@K^MHI
ff:maturity .	aG/JVE
ff:maturity value	;LUNMR
ff:may ask	IEOL;[
ff:may be	S9CW1a
ff:may concern	@G<MDj
ff:may have	dBeK>2
ff:may lead	hLKMM9
ff:me .	eG[FY-
ff:me lo	DDWK>V
ff:mededel #	dHKKM>
ff:mee .	XF4@bA
ff:meer .	WFW5MR
ff:meer te	:86IFt
ff:meet is	CMD=Ya
ff:mehr .	KFT<AT
ff:memorial day	d?HK@G
ff:merci !	o60LF6
ff:merci de	8ZG?PX
ff:mercoledì {x}	=HKX:a
ff:mese .	-95VSp
ff:mese más	=GI]BR
ff:mesi #	>LLB?[
ff:mesi .	.7GbUR
ff:mesi di	NFOE=_
ff:mesi prima	AGiE?@
ff:met de	QUa7[6
ff:met deze	AE=K<k
ff:met een	>^_@C?
ff:met het	@L[M.[
ff:met vriendelijke	@aCU9Y
ff:met {x}	VH0F4h
ff:meter .	VJWI;I
ff:meter read	<]EMHY
ff:method direct	'{NLA%
ff:midnight on	aG>NCR
ff:migliori saluti	>J<FfC
ff:mind ?	H>MKFa
ff:minut .	PF>IPa
ff:mise en	cN;B?F
ff:mit .	bD6JBK
ff:mit der	maX?M&
ff:mit freundlichen	N_8L5U
ff:modalità :	c]5HI2
ff:mode de	KbPJH'
ff:moet u	@B[I=X
ff:moin #	KJ>Nh;
ff:moin de	b;9JGH
ff:mois .	3=OUUN
ff:mois à	MGeCB@
ff:molestia .	?LZH;V
ff:mon {x}	>H=HUR
ff:monat .	@NH_FN
ff:monat vorher	DK_>CJ
ff:monat zum	GKgDJB
ff:monate vorher	JKtHF2
ff:monday {x}	OC=I9_
ff:money .	5_]FQP
ff:money is	7]7a]M
ff:money on	=ICIbL
ff:montant #	a=5D>N
ff:montant :	IL=ONh
ff:montant ttc	A@<IIf
ff:month .	_ON^N;
ff:month and	]KK<BS
ff:month at	FLjTH8
ff:month from	IJ5KJm
ff:month to	QVEP<Z
ff:month until	iMNLC8
ff:month ¤	GKaMLH
ff:monthly charge	^?dKK<
ff:monthly payment	XD=LK_
ff:more than	_C3ESS
ff:more to	JNCNMa
ff:morn .	9MNGUa
ff:mot runs	IM>M>k
ff:motivo :	CGML>]
ff:move to	>L^M[A
ff:mq #	IIKNNa
ff:mr .	<=ZI>U
ff:mr ashworth	JLBMMa
ff:mrs .	DNKNJa
ff:ms .	DLENJe
ff:must be	cX]UK.
ff:must have	.FOK[X
ff:must reach	8GMNJk
ff:must tell	9BYDDX
ff:mutuelle à	KI=NIg
ff:muy tarde	AAaIIM
ff:mw .	CE<K?h
ff:mwst #	<B5H?n
ff:mwst .	C_YKA@
ff:más tardar	/f3C>Q
ff:más tarde	8JVX^>
ff:même .	_7TGGG
ff:möchten sie	ICeG<D
ff:möglich .	aD]>;=
ff:möglich bis	?^ZAEE
ff:müssen nicht	AX7EFg
ff:n #	1]l<1<
ff:n .	B0E<Dp
ff:n de	CLKMLa
ff:n v	aJXLH=
ff:n º	T<9J>c
ff:n'a pas	5OQT8^
ff:n'avez aucune	9WBJKb
ff:n'avez rien	)UfM0G
ff:n'est pas	F>FBZZ
ff:na de	MC:YZJ
ff:naar de	QYZ6IH
ff:nach #	9I;F;r
ff:nach der	?AKIUa
ff:nada .	/lV;I=
ff:nada :	?^CZEH
ff:name :	7GWJ<X
ff:name of	gI=L:A
ff:navidad .	^@FLEP
ff:nd payment	TYOON9
ff:ne le	FCAJDd
ff:ne pas	N<9F:i
ff:ne sera	S>X]Y2
ff:ne vaut	bC^MM?
ff:ne vous	-I*2Zl
ff:need .	/;9BNn
ff:need a	K=EBHe
ff:need do	FJ<]Db
ff:need not	@M[IPM
ff:need the	FJ?HYU
ff:need to	)CUW7f
ff:needn't do	<HDLDg
ff:neue jahr	^XQJ=C
ff:new balance	GK@MNd
ff:new card	1=jD@G
ff:new customer	CLRH@Z
ff:new one	7VgA=@
ff:new ones	HNgML9
ff:new price	IJ9[Ah
ff:new rate	FL>OMf
ff:new year	<J[X8M
ff:next bill	X8[NJI
ff:next day	GGRa>:
ff:next inspection	KL@LJd
ff:next one	BKWa>V
ff:next work	LcGMG<
ff:nicht .	4V@HY_
ff:nicht ?	8P3D6j
ff:nicht bis	CHqDH9
ff:nicht mehr	49TJ2e
ff:nicht mit	dBJCBE
ff:nicht spätesten	MMANNa
ff:nicht von	DB^]7A
ff:nicht vor	q+0BOS
ff:nicht zu	5_UHUK
ff:nicht übertragbar	<@i<A=
ff:niente .	2B4SKd
ff:niet .	RMaQP=
ff:niet ?	POO>DQ
ff:niet betaald	]H<KJN
ff:niet dan	WBD_T9
ff:niet door	R?<FJc
ff:niet eens	DZF@XM
ff:niet meer	JNdB?K
ff:niet nodig	6hKJ<C
ff:niet over	;cFLEE
ff:niet te	XLGO=U
ff:night before	aG@MBM
ff:niks dan	VJ_M5A
ff:nil .	;LFNLi
ff:nl #	En>H@3
ff:no .	P<%V+t
ff:no :	^H9L=V
ff:no action	5;FNLq
ff:no cash	AD^J:L
ff:no change	<CdF?E
ff:no es	:BUJ>a
ff:no extension	LN:JIg
ff:no fee	cI.DTa
ff:no further	[ANC<P
ff:no hace	8[Z[AA
ff:no hacerlo	]IMAa2
ff:no la	<9gB8M
ff:no le	:FaFUJ
ff:no lesson	UG@U7Z
ff:no lo	PBEZ3Z
ff:no longer	_1VTOA
ff:no me	c5W@6J
ff:no money	cLAI[@
ff:no more	XEXE>F
ff:no need	5]GJ7^
ff:no nos	AAaWCD
ff:no obligation	CJFNKa
ff:no quier	Cc=KLI
ff:no school	9E4FFp
ff:no se	"*aMVZ
ff:no te	QZHa.J
ff:no tiene	HPD?1e
ff:no use	CX<I8i
ff:nobody will	QMaLCC
ff:noch #	GLaMCF
ff:noch bis	[A6V=U
ff:noch nicht	WH9G]I
ff:nodig .	4f@BOM
ff:nog een	==SXYB
ff:nog niet	gBHE=C
ff:nog te	>HMOOd
ff:non c'è	>S9FeJ
ff:non ci	:CV<2i
ff:non deve	-S;O?l
ff:non le	>[@@aJ
ff:non lo	V^RGC>
ff:non risulta	@KIOIe
ff:non serve	4=WHQZ
ff:non si	N<YY4K
ff:non è	]:a=X:
ff:nos salutation	9BYJPV
ff:not a	(?aG4o
ff:not an	BF<JHi
ff:not be	PI^F?L
ff:not for	Ib_?98
ff:not have	?K:M@q
ff:not in	iI?H3?
ff:not later	LJWL<Z
ff:not need	F8hLFO
ff:not paid	aF3J6^
ff:not pay	3<;I;y
ff:not receiv	WIdLM-
ff:not renew	_=rJL)
ff:not send	9]DH^Q
ff:not the	_J>LHN
ff:not to	:FCJ9k
ff:not transferable	KLgNJ<
ff:not valid	=HBH<f
ff:not what	@]9NHf
ff:noth .	.;YBJ_
ff:noth and	<Ja^=>
ff:noth else	;@XaJS
ff:noth for	:ZAL>Y
ff:noth further	<>8MJs
ff:noth has	@NGaAE
ff:noth is	%7QI>k
ff:noth more	D>VKFW
ff:noth to	)SGBHk
ff:noth will	<JeJAD
ff:noth you	?CYHXa
ff:noth your	bJ4;XJ
ff:notice .	OI?XQY
ff:notice of	LMPNaA
ff:nous avant	GQ?Kk7
ff:nous devez	>DCMFh
ff:nous ne	8BaDLK
ff:nous vous	CUaB4O
ff:nouvell de	@]AaPK
ff:november #	JMDLDf
ff:now #	AXbLJ?
ff:now .	2EUFVX
ff:now :	[ZaOH8
ff:now due	9@ONLj
ff:now ¤	6;]IHR
ff:nr .	I<'DMj
ff:nulla .	@I_=7b
ff:nulla è	8=8A<p
ff:number #	SF<GAY
ff:number :	;F<MAu
ff:number as	fECNH?
ff:number of	jBdJE6
ff:number on	A?YIm-
ff:numero verde	DK;AaK
ff:nur für	8[4??o
ff:nur mit	AKdK;B
ff:nächste abbuchung	<DUHIb
ff:nötig .	;A]=DT
ff:o en	U6WQPI
ff:o por	e8QDCD
ff:objet :	EE:L9w
ff:obligation .	CJFNKa
ff:of #	X7NR8S
ff:of a	JJLF<c
ff:of busines	^LQGC@
ff:of charge	I?R[PN
ff:of each	hEPIJE
ff:of expiry	CNENLk
ff:of grace	a;RHDD
ff:of it	ZHTI:M
ff:of our	@LSMDa
ff:of payment	P?GNMY
ff:of r	aGEJEI
ff:of rs	QWUH5H
ff:of that	CH8LHi
ff:of this	ERO[7U
ff:of us	BXAJg8
ff:of you	KKXL@N
ff:of your	CWLG6_
ff:of {x}	HS1DUe
ff:of ¤	a5LGKL
ff:off .	T8aHHG
ff:off for	fDDJ<E
ff:off if	tCNON-
ff:off the	aV8aP8
ff:off your	:EMaBa
ff:offen .	:HaJJS
ff:offence .	?MXLa<
ff:offener betrag	CIMMOa
ff:offer to	[LNN7J
ff:office .	aAUL@K
ff:office by	6]aM@N
ff:office clos	;K<Haa
ff:oggetto :	>@2I7~
ff:ohne kündigung	EE:cCY
ff:ohne weitere	m<CIG8
ff:old one	PHTK=Q
ff:oltre il	RGVJ^>
ff:om #	VC@Gb@
ff:on #	HZW^X8
ff:on .	+XV7=g
ff:on :	>GdJj4
ff:on a	+<LF4o
ff:on account	i;DLS=
ff:on after	XKgGE+
ff:on anyth	ZI<GWL
ff:on as	fM<FFJ
ff:on by	;F8JFo
ff:on file	:BZHYH
ff:on for	>CBk+S
ff:on from	DLEJcM
ff:on it	OBQJ7a
ff:on ne	8OHCUW
ff:on or	?ENDQ]
ff:on saturday	GKF^@M
ff:on that	kGMJA/
ff:on the	XZR@DL
ff:on this	8GOHD^
ff:on thursday	CLQJ:Z
ff:on time	bOIKEA
ff:on us	@HCLZ]
ff:on vous	@GVF<]
ff:on with	gKUMH9
ff:on work	TBcGF=
ff:on your	JRKNh7
ff:on {x}	8NLEZ]
ff:onderwerp :	GGALBh
ff:one .	CDU=E^
ff:one ?	M49I5g
ff:one day	ZBTIf3
ff:one go	_J;HDI
ff:one in	fGcMG2
ff:one of	_JaK@A
ff:one year	AHWH@R
ff:online .	>GOJWN
ff:online by	j>INA;
ff:only .	[94?WL
ff:only ¤	bLFNDG
ff:ons kantoor	BZRZU:
ff:ons niet	i>HJJ>
ff:ontvangen op	N>HNKa
ff:ontvangen {x}	[I_J;>
ff:onze reken	GMMOFc
ff:ook niet	NC;BEa
ff:op .	X>XAa4
ff:op de	8Ma5j=
ff:op onze	<IKJ]I
ff:op te	GKdII@
ff:op tijd	[:SBPH
ff:op uw	SOfH8;
ff:op {x}	MB;JS_
ff:open #	SG3IaT
ff:open .	_LRGU?
ff:open balance	@MDNHf
ff:open day	XM^MX8
ff:open memorial	d?HK@G
ff:open on	OM@MCb
ff:open the	IMdHDL
ff:openstaand :	>AJOJh
ff:opzeggen kan	SS@B>W
ff:opzegtermijn .	LMbIK?
ff:or #	<B6Jj;
ff:or a	Ba6B<]
ff:or at	g6]KA;
ff:or before	EG@IX]
ff:or card	SK@N^G
ff:or ring	<]WNEI
ff:or the	aAIG8W
ff:or transfer	:GGNGi
ff:or your	V=EBNU
ff:order by	@G<L<q
ff:ore #	RW6Q,a
ff:other half	bOLOEB
ff:other ¤	aN@N=T
ff:otherwise .	aNf:G4
ff:otherwise the	YN=A]@
ff:otro #	@KYaB8
ff:otro año	?CEa7Q
ff:otro particular	EC?AWZ
ff:our account	QNBNGa
ff:our bank	aMKN]=
ff:our client	8LCHEm
ff:our company	HJCOKe
ff:our record	dDHZFA
ff:our standard	KLeNM<
ff:our website	cJCNGC
ff:out .	S=_FJI
ff:out at	CJ?MPX
ff:out by	6BZJWR
ff:out in	B>;La]
ff:out of	=@eCPJ
ff:out on	YG(OZU
ff:outstand :	6GOOOj
ff:outstand ¤	6@AMIm
ff:ouvert le	FMAG?e
ff:over #	*X[UZC
ff:over .	O@a>FN
ff:over te	P_@GW8
ff:over the	HE>^B_
ff:over ¤	[J7J<Z
ff:owe noth	JM>NKd
ff:owe us	D<FMFm
ff:owed at	BB2LBo
ff:owing .	7MOMLb
ff:owing ¤	6=MNOm
ff:p #	GKANCj
ff:p .	B:iAEE
ff:p a	iD^JC0
ff:p m	S?;Ea_
ff:p u	UD@MGR
ff:pack lunch	HLHFaA
ff:pagar #	<EMOOd
ff:pagata .	@KBNIh
ff:pagato il	dTIGD8
ff:page #	aI8K9W
ff:pago :	KGQG>Y
ff:pago de	bDDCDH
ff:pago domiciliación	9eQHM8
ff:pago {x}	]=DNNL
ff:pague en	?aGNMT
ff:paid .	[IJJ@M
ff:paid :	iJcNL.
ff:paid after	aOOOO?
ff:paid by	fYAG]4
ff:paid for	dE?I?P
ff:paid in	,EUHYa
ff:paid on	0J<L?u
ff:paid online	rACL9>
ff:paid to	<KNN_I
ff:paid up	8GaL<M
ff:paid with	6L=MW^
ff:paid {x}	9C[J4a
ff:paid ¤	CIbLJG
ff:paiement {x}	ALINKb
ff:paper .	>KjJA;
ff:par carte	I@aIFO
ff:par chèque	S1<H@Y
ff:par le	3GR[^?
ff:par lettre	LLQK?[
ff:par mois	8F_>OJ
ff:par virement	d05DVJ
ff:par votre	a:<NMH
ff:para la	[FKZU5
ff:para no	XH=MKS
ff:para que	D]?KHU
ff:parish hall	CMLOIa
ff:park .	4MYLG]
ff:part .	VS:JTU
ff:part eur	fNOOM;
ff:part of	2KIMLh
ff:part until	eJHNK?
ff:part {x}	L<aJEE
ff:partir de	P5ZQPE
ff:partir del	PCaTY9
ff:partir du	^UNF<D
ff:pas .	?B6G;n
ff:pas besoin	?EOV5f
ff:pas de	k._O,:
ff:pas une	OF=KCc
ff:pasaremo por	>GZKIR
ff:passé ce	L@RSX@
ff:passé cette	YFaY82
ff:patient :	>BAK@h
ff:pay .	7JIAOg
ff:pay :	QW:KMY
ff:pay a	Nb@a@<
ff:pay at	Q[BM7Q
ff:pay by	a*>F8X
ff:pay date	EMEMMf
ff:pay for	?LaI:O
ff:pay in	g9BHBH
ff:pay it	_4;JaL
ff:pay the	a7YIc7
ff:pay until	EKIM@i
ff:pay within	;G^MYJ
ff:pay you	4EBJ[i
ff:pay ¤	LaIY2G
ff:payable :	DKNNNa
ff:payable by	?c=G9N
ff:payable in	aGUVE<
ff:payable to	WA>H@Y
ff:payable ¤	CEaOOF
ff:payer #	DIENEe
ff:payer :	CF<HLl
ff:payment #	]3IJCN
ff:payment .	6G0COz
ff:payment :	T:?MJY
ff:payment by	gF?N<=
ff:payment due	g4KKCC
ff:payment for	BLBa@[
ff:payment is	XLaMK?
ff:payment must	6HNNYd
ff:payment of	L?UIVL
ff:payment on	p;KMH7
ff:payment plan	fL?KZ4
ff:payment ¤	>jTNK@
ff:penalty is	FL@NIa
ff:penalty of	bM:I>E
ff:penalty ¤	;KCN<k
ff:pendiente #	BFHDGd
ff:people on	aM:LEJ
ff:per altri	8FOj4A
ff:per day	aLUJS:
ff:per favore	SIBY]<
ff:per il	hU#6<U
ff:per iscritto	?GfX3E
ff:per la	5?VTTP
ff:per maand	:AGZ5[
ff:per month	eI?VGK
ff:per non	@AWBDQ
ff:per un	Q:_a/B
ff:per {x}	<[RP5U
ff:period .	>MX^CG
ff:period :	aLfKB4
ff:period {x}	e=<JEC
ff:periodo {x}	IE4FKp
ff:person .	UK>MVL
ff:person discount	AG=MMi
ff:photo id	S@ID]F
ff:pick up	8HBM=n
ff:più tardi	EY9GaG
ff:place .	8CfE?N
ff:plan .	<E?W;d
ff:plan ¤	2JNLGe
ff:planung für	FLFKaC
ff:plazo #	F=GLCa
ff:please !	aF=C2P
ff:please .	YGWH*W
ff:please bring	]J4?RV
ff:please disregard	AO?NMi
ff:please do	;K=KdP
ff:please don't	4AAK?o
ff:please ignore	AMHMJe
ff:please keep	TR4M<]
ff:please let	>H[MYH
ff:please pay	Z/[JNI
ff:please send	L]JM9T
ff:please sign	8JSL:h
ff:plus .	GJ=SH_
ff:plus rien	8;JE@g
ff:plus tard	N:F<T]
ff:pm .	HV9G+o
ff:poi ?	EVfK@9
ff:poi la	ZHV=8T
ff:poi si	EESC=a
ff:point .	@L^LFI
ff:poli #	>=YH?T
ff:policy will	ZC@JJ]
ff:pool open	i?HK@?
ff:por #	=@O77a
ff:por carta	?CZE=R
ff:por el	NDY<VD
ff:por escrito	:aHO>Y
ff:por favor	i8;EWB
ff:por otro	AFXf?3
ff:por su	*GZB=g
ff:por transferencia	h9=JGC
ff:por un	=RaS9N
ff:post it	LMFNKa
ff:post office	K77J?b
ff:pour la	9@ZMi;
ff:pour le	P:AAFd
ff:pour les	LNAF:f
ff:pour un	GPPQ4V
ff:preavviso .	CGiC<F
ff:preavviso di	@GMIAa
ff:prega di	[A:U7V
ff:preghiamo di	=J[KLU
ff:premie ¤	@:gD:@
ff:premium :	@L]LKG
ff:premium is	ZGRKL9
ff:premium ¤	?KhJH;
ff:prend fin	WI@KEX
ff:present :	HLKMBf
ff:presente .	?KCMFh
ff:previou read	JNHOLa
ff:price .	BHTZ=T
ff:price :	Ca9DaO
ff:price is	;A8IaZ
ff:price ¤	9;PA6_
ff:prima .	@GaFQI
ff:print {x}	EL>^LV
ff:proof of	=IaK9S
ff:prorroga por	JLaFJF
ff:prämie chf	FMaLJB
ff:préavi de	EHaZH9
ff:prélèvement automatique	AiFCX'
ff:puede pagar	W;4GCa
ff:put in	EMg>W<
ff:put the	9FQaWB
ff:può recedere	CFgKBF
ff:qté p	UD@MGR
ff:que abone	FIIMLa
ff:que el	XVDLb:
ff:que hacer	1VF?6h
ff:que la	WZY@7<
ff:que le	BX@I=]
ff:que lo	7a;Cd8
ff:que no	KO_4]<
ff:que nos	8PCMFd
ff:que se	=C[JDS
ff:que usted	DY]IH>
ff:que vous	YUbGDA
ff:queda por	;DLNNf
ff:queda sin	b@QI@D
ff:quel giorno	CGLE@a
ff:question :	aFNIW@
ff:question ?	;aN@6U
ff:quiet word	kJCKA8
ff:quince días	IIEJFa
ff:quinze jour	:IBECk
ff:quota di	LN^M=F
ff:r #	A_7F2a
ff:r .	S<K=4a
ff:r ¤	W@GNL[
ff:rag .	NH>IBY
ff:rata #	PK<G@V
ff:rata {x}	U<LLLQ
ff:rate #	1BUICb
ff:rate ¤	GL?NLe
ff:rather not	6bQFKK
ff:re :	AB0H@u
ff:reach us	7Bc]6J
ff:reach you	AHPNBc
ff:read {x}	FGBNEe
ff:real tree	EJHN9n
ff:recargo del	dLDFE?
ff:receipt .	DJXL?O
ff:receiv .	DJ=MaX
ff:receiv after	pL>JA5
ff:receiv from	INDOLd
ff:receiv it	eNNOHA
ff:receiv your	BOMOKb
ff:receiv {x}	7EIG^Y
ff:receiv ¤	eJLOMA
ff:rechnung #	EFBADl
ff:rechnung begleichen	/=DKi=
ff:rechnung ist	7[BED^
ff:rechnungsbetrag #	HE6NHa
ff:recibo .	YXcKF5
ff:recibo de	7F=DHq
ff:recibo domiciliado	?SKMOc
ff:recibo se	8ZTH;Q
ff:reconduction tacite	@[&BFq
ff:record show	gGEJI>
ff:recordamo que	@a_NH8
ff:ref :	AE<LEo
ff:refund ¤	JO@N@i
ff:regular #	BJDOMf
ff:remain our	aNMNNJ
ff:remain ¤	XG@FaH
ff:remplacement de	MMEN@g
ff:rendez vous	XEdC^)
ff:renew .	;Zg6O?
ff:renew at	A[gMF4
ff:renew automatically	]?ATAV
ff:renew before	NOeOO>
ff:renew by	?<QGBX
ff:renew for	HGaaD;
ff:renew in	]KF<a5
ff:renew is	LNnMF2
ff:renew on	aFG_?H
ff:renovación automática	;Y@FGa
ff:rent .	JMgLL:
ff:rent is	6MCMNe
ff:rent ¤	6BcI<N
ff:renueva solo	;fX@C8
ff:repa à	HNHOMa
ff:repart pour	?^_[C1
ff:reply to	DN:a;h
ff:request for	;KGMHi
ff:requir .	4=@KFq
ff:rest #	6DAKBo
ff:rest by	hJOOL7
ff:reste dû	6@IMLi
ff:reste en	@H?N@m
ff:reste à	3a8MVX
ff:restmüll #	EJ?NHi
ff:return it	AG;NLm
ff:return the	GG9M:l
ff:return to	BJ^L_9
ff:reçu le	gM?LIA
ff:rien .	VA8GAa
ff:rien ne	L6ITRO
ff:rien à	2YaF)Q
ff:right to	eCGI@E
ff:rinnova da	:EVFHa
ff:rinnova per	MNcLJA
ff:rinnovo :	HGiLK8
ff:rinnovo automatico	:QR>AT
ff:rinnovo tacito	B;8GKm
ff:rise to	aMEOd7
ff:roll on	@_GJLS
ff:roll over	<Eaa?-
ff:roof ¤	BMMNKc
ff:room #	;G7NaU
ff:room .	OL]M?F
ff:rose penney	3LHNNx
ff:rs #	3VIG5j
ff:rs .	i9aDJ7
ff:run out	>JcJW@
ff:runs from	]E;LHW
ff:runs until	PH;LFg
ff:réf .	JCXF>S
ff:réglé #	[-8NMN
ff:s #	iDAW4A
ff:s .	+:AB4}
ff:s ¤	1E_HVM
ff:sa #	CI9GaF
ff:sagen sie	=HSU_:
ff:salario base	FO?NJf
ff:salary #	ELENJf
ff:saldo #	U?XJGJ
ff:saldo .	/W?LEa
ff:saldo :	6ACKEt
ff:saldo a	[A6J9R
ff:saldo anterior	@JHONf
ff:saldo final	DH>MLe
ff:salle des	[JAL=R
ff:salvo que	;@UB?W
ff:same .	J@ANId
ff:same as	GMGOJa
ff:same day	bGUIU<
ff:same term	KN:MMg
ff:samedi {x}	CHGMaE
ff:samen ¤	;AGJ9m
ff:samstag {x}	a[<aU4
ff:sans autre	kGDCH8
ff:sans frai	@;DH^M
ff:sans nouvell	?a>gOD
ff:sans objet	:EFLKj
ff:sans réponse	OF7TYI
ff:sat {x}	/?:_Ec
ff:saturday {x}	<XNa8N
ff:save ¤	M?DMJc
ff:say so	>[KL<X
ff:scade il	L<6LaR
ff:scade {x}	?GFNCk
ff:scadenza .	Q]YLK;
ff:scadenza :	:E?MDq
ff:scadenza {x}	Z.3F?Z
ff:scaduta il	DIGMHd
ff:schedul for	>IHNKf
ff:school {x}	AL?MDh
ff:schrijven we	DIb<<L
ff:schätzen wir	9N;Ak>
ff:scusiamo per	>LZM>c
ff:se cargará	=D;GIm
ff:se entiende	=EMa>Q
ff:se ha	;IbGCK
ff:se invece	>UDZ<X
ff:se le	c;HD<S
ff:se lo	3DIB3h
ff:se non	)XL3XT
ff:se paga	[a9L^5
ff:se poursuit	JM?LNc
ff:se procederá	[@BDDR
ff:se prorroga	@@a@?I
ff:se queda	[=_F6B
ff:se renouvelle	<YBFVW
ff:se renueva	:aa>@9
ff:se termine	@R0H<i
ff:seat #	4E9CWQ
ff:sech wochen	;C_FRL
ff:second half	T=FGAT
ff:second payment	rDNNJ2
ff:see it	>E^LHJ
ff:see the	[KRK2R
ff:see you	@EGDLb
ff:sehr geehrte	CH?KDi
ff:sehr geehrter	AH?KEi
ff:sein .	^CaJW:
ff:seis mese	7CVWOK
ff:seit {x}	AFBH?j
ff:selbst .	QD?CaM
ff:sell you	HJBMKd
ff:send a	6EXHaJ
ff:send back	DN=O>l
ff:send it	XUGH;P
ff:send the	S=O>4_
ff:send us	Za9HRG
ff:send you	[KdNG;
ff:senza tacito	JJiLE5
ff:sepa lastschrift	<hBKG;
ff:sepa mandat	TX9F=I
ff:sera prélevé	JJbLKB
ff:sera reconduit	II?HHe
ff:service due	HM>MHi
ff:set up	h9TMEF
ff:settl .	VO@MHV
ff:sgd #	EI?NDd
ff:shall be	RCFY>S
ff:shop .	TJcHH?
ff:should be	/CAK;w
ff:show this	9FBKHh
ff:si intende	aFPA>K
ff:si no	XYQgI,
ff:si può	VJ_EC?
ff:si rinnova	6BeCBR
ff:si se	UBB@TR
ff:si su	KKALEb
ff:si te	:HMd=@
ff:si vous	HKX=ZH
ff:si ya	SXNA=O
ff:sich der	MEV_>0
ff:sich nicht	EKT<aL
ff:sich um	BQP;@W
ff:sichtbar hinter	FLdBJB
ff:sie #	9Bi;7P
ff:sie bis	6CNbUD
ff:sie bitte	+^R>YI
ff:sie brauchen	1eaC5N
ff:sie das	=BLY@[
ff:sie den	n7QI3C
ff:sie die	a6N>VF
ff:sie es	ZEaJ<@
ff:sie für	^@AYEZ
ff:sie haben	7Q]@>M
ff:sie im	GGTK<^
ff:sie ist	ILALFf
ff:sie können	6@0H5t
ff:sie müssen	SWC>EY
ff:sie nicht	%_VIdB
ff:sie sind	=F:WEe
ff:sie uns	U?SC]B
ff:siempre .	=BZCDZ
ff:sig .	>F8I<n
ff:sig ra	VC@J>X
ff:sign .	=B[IaO
ff:sign :	aE<HNL
ff:sign before	KNBNcA
ff:sign by	:E8KaY
ff:sign up	9HGJAe
ff:sin costo	BG:F>j
ff:sin interes	DN9KEi
ff:sin otro	EC?AWZ
ff:since {x}	SWPH5N
ff:sind #	GL;E:h
ff:sind .	PI<J;c
ff:sind nicht	>C<aE]
ff:sind noch	NOaNMB
ff:single person	AG=MMi
ff:site monday	aOPOP?
ff:six mois	:WOTUG
ff:six month	?KTZSG
ff:slip below	ONaOMA
ff:slot .	TM>O;b
ff:smt .	DN>ONg
ff:so .	KGK[?P
ff:so don't	a^?KCC
ff:so far	KK=NHg
ff:so it	^:QMKF
ff:so no	DH:K;h
ff:so on	iHKNH=
ff:so please	n6ULZ.
ff:so that	5?[FaO
ff:so there's	99dK=V
ff:so we	;G_BAM
ff:so you	7]cJ>B
ff:so you're	@]EMHY
ff:so your	aE9J]O
ff:social .	aLHKDK
ff:sofern er	LKiHH4
ff:soit jusqu'au	KMIOIa
ff:sola .	:G<HJj
ff:solde #	7ADJIs
ff:solo .	PAo?:1
ff:sonst läuft	DJRXZ2
ff:soon .	6BfG<Z
ff:sorry !	@;Ta3a
ff:sorry for	8Y=IYN
ff:sorry to	;HgLHH
ff:sort code	iH@J?=
ff:sort it	[DBM>M
ff:sous #	F]@KEN
ff:spese di	BI@LAo
ff:spring term	TI@MLQ
ff:spätesten am	=HAKBh
ff:spätesten {x}	@IGFaN
ff:sr .	Q>JB7_
ff:sra .	-MMF4h
ff:st .	5DAG?q
ff:st of	c@aNN=
ff:st payment	gGNNM;
ff:staat in	fGB=5F
ff:staat klaar	IHEM;g
ff:stand order	ZjDI:*
ff:standard variable	MMbON?
ff:start on	bL/KAb
ff:statt #	>JHF>f
ff:statu :	8E@K;m
ff:stay at	BI?LCi
ff:stay on	7TeJNI
ff:stay open	FOFOFc
ff:stay up	KNBO?i
ff:stay with	RNbWA?
ff:std .	<K>NIl
ff:steht .	ELDKaF
ff:stellen sie	LM^N[;
ff:steuer #	DM9LHf
ff:still open	bN[KD<
ff:still to	>LGNMg
ff:stop it	>X;^FN
ff:stop on	BD4G>n
ff:stop using	KNIOHa
ff:stop work	ZBa<>B
ff:straight away	8CZMXT
ff:su abono	GHEKbA
ff:su cuenta	LaA@=N
ff:su dni	KHDDbA
ff:su favor	IJ@MDg
ff:su tarjeta	A;EZOX
ff:su vencimiento	=a<KGS
ff:sua posizione	HE@NCf
ff:subject :	<H?I+w
ff:subject to	aIYMO:
ff:subscription ¤	tGBKJ-
ff:sufficient balance	Yf9MG8
ff:suivant :	=HVaBL
ff:sul conto	Rl1;97
ff:sulla carta	@G[U8P
ff:sum insur	=KVLLS
ff:sum of	KO=OOf
ff:summe #	;GMNNf
ff:suo credito	JLHNKa
ff:sur la	N]9GXF
ff:sur le	IU2@WS
ff:sur les	6WW[?R
ff:sur votre	,a5>cZ
ff:surcharge ¤	AMHNLf
ff:switch off	JGaLCK
ff:t #	VJ?MHU
ff:t .	MDSI2Y
ff:t l	O<IMEW
ff:ta !	RLaM@@
ff:tacite #	IH3ELm
ff:tacito rinnovo	=OqHC1
ff:tag frau	FI@MFg
ff:take it	0^OaQ=
ff:take the	WHbX8G
ff:take you	aV?MKP
ff:take your	WAWM^>
ff:taken from	TJ;NJb
ff:talk to	GMeLD=
ff:tard .	AKAKcH
ff:tard le	Z>G;1_
ff:tardar el	/a3D>Y
ff:tarjeta .	YBV]E7
ff:tarjeta :	?^_NKB
ff:tax #	CM<OMj
ff:tax deduct	@M?ONk
ff:te bellen	j@IJK;
ff:te betalen	IV4GDZ
ff:te doen	6PLRBa
ff:te lo	Wa5E;R
ff:te maken	8bDHX@
ff:te veel	IG;H=i
ff:te voldoen	69IMLs
ff:te zijn	;UCBZO
ff:tea .	hHHL3I
ff:tear up	0NJOMp
ff:tegen {x}	;G3APd
ff:tell the	4WgR9B
ff:tell us	"_S?F[
ff:tell you	IHXNb=
ff:tempo indeterminato	FLAKJb
ff:ten instalment	]FYHJ@
ff:ten laatste	]@KKFS
ff:ten laste	BKAMGe
ff:ten minut	SOXL?M
ff:ten work	>JWNQO
ff:term #	6C/JEz
ff:term .	7^>JcP
ff:term :	eXEME>
ff:term begin	XN=MHa
ff:term {x}	QB7I;^
ff:termijn van	KI=KGf
ff:termine :	GM?Mf=
ff:termine le	@R0H<i
ff:termine per	DHaJKH
ff:terug .	<WR9AZ
ff:tevreden ?	JM?Ld=
ff:textform gekündigt	KLCKLa
ff:th instalment	nGKON7
ff:than #	aFYEU>
ff:than {x}	DKLD/a
ff:thank for	?CVGaR
ff:thank you	PA<@]R
ff:that .	F@m?:?
ff:that date	dI_F[)
ff:that day	d<aPJ*
ff:that is	.a8LWT
ff:that it	aGF7A[
ff:that it's	AMCb9T
ff:that the	5a=bM_
ff:that time	JM:MCl
ff:that was	BL?NLk
ff:that we	[^4C4W
ff:that you	4GDVbO
ff:that you're	;MMl;0
ff:that your	6Cj<a4
ff:that ¤	bI5KJ]
ff:that's ¤	?NHO@j
ff:the #	P:aR8I
ff:the above	:HKNJh
ff:the account	WkDH=4
ff:the agreement	J^YKI@
ff:the amount	=MWNJV
ff:the back	jEXG8A
ff:the balance	nIZK@5
ff:the bank	Ka9FXL
ff:the bar	aG[FV4
ff:the big	IL>M[L
ff:the bill	P8QGAZ
ff:the bin	:M=NaV
ff:the board	TH>LSN
ff:the boiler	>M[?XC
ff:the book	eI4Ja6
ff:the bowl	<MBLHh
ff:the box	NZ@[9P
ff:the branch	?FWLFU
ff:the card	=]:XRX
ff:the charge	jIALE<
ff:the claim	6^DL8h
ff:the committee	LEL@fF
ff:the company	?KGL[Z
ff:the cost	;:IMHm
ff:the council	3FZJ<b
ff:the counter	U[7KVM
ff:the course	bL5K3_
ff:the date	PCaM?N
ff:the day	KB_D/W
ff:the deposit	eLCJ=K
ff:the desk	DAbF=S
ff:the door	@GJBZQ
ff:the driver	<K>NaP
ff:the enclos	K@OK.g
ff:the end	9FTP7^
ff:the file	L]ZMH=
ff:the first	a;ZE-I
ff:the flower	HMFK>b
ff:the form	.HaBS_
ff:the fridge	=KCN>h
ff:the front	LXaT;5
ff:the full	Y@?AMW
ff:the hall	6^7AaE
ff:the hear	CMHOJb
ff:the holder	JMfMI;
ff:the house	TGSH:X
ff:the keys	?LYL8T
ff:the landlord	;LFJ=c
ff:the last	rBFV05
ff:the latest	;M;LX[
ff:the lease	@DhH>>
ff:the licence	_KTI6M
ff:the list	;X;>^Y
ff:the lot	7L@N]P
ff:the matter	[N<JWJ
ff:the name	]BP6:P
ff:the new	"PGaCc
ff:the next	SaZ]C5
ff:the night	_F?MAK
ff:the notice	[JbOK<
ff:the number	;aYJ9P
ff:the office	2@a?U[
ff:the old	[EKG%_
ff:the one	fD<H7D
ff:the original	GNDODh
ff:the other	VHaM:?
ff:the pack	=LPOIb
ff:the parish	CMLOIa
ff:the payment	DIGNFe
ff:the plan	ADLFDa
ff:the policy	jJ?HF;
ff:the post	9FDLOg
ff:the price	9D5>Wb
ff:the public	8JfB6C
ff:the register	@NUOKa
ff:the remain	UNE[]<
ff:the reminder	>M_MEQ
ff:the rest	e;NI?E
ff:the right	cC3JBU
ff:the road	JJcMK?
ff:the roof	FM?MS]
ff:the school	aOGOX=
ff:the second	W;@K<W
ff:the secretary	<IUJPS
ff:the slip	PKcL?D
ff:the spring	RJ=LZJ
ff:the summer	SMdU:>
ff:the tax	cC?MCF
ff:the term	DKDKBc
ff:the test	cB]N?:
ff:the two	>NaNJN
ff:the unit	>KV]b6
ff:the van	GKMGDa
ff:the vehicle	EKaMFM
ff:the wait	aEfL)>
ff:the way	EK@MBf
ff:the whole	UDBdIF
ff:the year	GB5d6a
ff:the {x}	e_DG5:
ff:the ¤	.C=LkB
ff:them .	(Eha1M
ff:then .	W>k;:9
ff:then and	aFKG;P
ff:then on	ME<j5J
ff:then the	YJYa>:
ff:then you	AXaLMB
ff:there .	?[OMGS
ff:there are	MESI@W
ff:there is	1KIQV^
ff:there'll be	@J>LDk
ff:there's a	=TkD5D
ff:there's no	;NQA]L
ff:there's noth	2-aHRd
ff:they are	eED[:J
ff:thing .	1^1HAm
ff:thing we	<H>NaM
ff:this card	O=dG9?
ff:this certificate	;GLH;m
ff:this is	<1PBQe
ff:this letter	UA8BOa
ff:this one	NYOG=O
ff:this plan	WA^WD=
ff:this policy	KAaMMF
ff:this the	aMQ^G5
ff:this time	9H=GTZ
ff:this up	7A@NOp
ff:this week	HN>LAf
ff:those who	^HBH;N
ff:three month	FL^J9X
ff:three year	DM8JAp
ff:through the	@H?L_M
ff:through {x}	IX&ZNT
ff:thu {x}	AH:Jk<
ff:thursday {x}	TG7JKa
ff:ticket .	;MOBXN
ff:tien que	CQOJ?^
ff:tiene que	"WG>Rb
ff:till #	DN>OHh
ff:till {x}	IGOJ4a
ff:time .	MHF:3n
ff:time :	=D?Hk8
ff:time and	HN<ONg
ff:time on	<^;aAC
ff:titular :	?G>KBj
ff:to #	Q9WRNL
ff:to :	>JCMKr
ff:to a	n?O:9B
ff:to account	7^IOHV
ff:to all	7H;[6d
ff:to and	NW8K<_
ff:to any	dAeLD/
ff:to avoid	^dDHH1
ff:to be	=6PL^Q
ff:to book	;G9LeE
ff:to cancel	4na>](
ff:to claim	CLHNCh
ff:to come	=KfM?O
ff:to continue	?YuHJ#
ff:to do	)UDB2m
ff:to drive	IIlMF6
ff:to extend	LMeNL=
ff:to get	MYXE?J
ff:to go	#Ua:0e
ff:to have	S?[XP@
ff:to keep	8@~E?1
ff:to leave	EKkNK<
ff:to look	9aaM?L
ff:to make	3KXNI[
ff:to mobil	IKBOKe
ff:to month	7[IS=[
ff:to mr	LG9L7m
ff:to our	3J_@YX
ff:to pay	P_+V0Q
ff:to put	HMhNL;
ff:to renew	FJtMH+
ff:to say	CITa<G
ff:to see	=@bJ?L
ff:to sign	9F[Ca@
ff:to site	aOPOP?
ff:to stay	?WpLD/
ff:to stop	9aWHAE
ff:to tell	EAaKa9
ff:to the	^1>3^R
ff:to this	DM9a:i
ff:to us	D@cH>N
ff:to you	8<QFOe
ff:to your	R92W/h
ff:to {x}	Q>5A?o
ff:to ¤	Y?NFYF
ff:toch liever	>ZQ@CO
ff:todo el	EHAL:l
ff:together with	A^8MEc
ff:top #	9H<K9u
ff:top up	cBNKFB
ff:tot #	R93A,o
ff:tot de	9KZWBS
ff:tot eind	LMINBd
ff:tot en	Q]3C5X
ff:tot {x}	BM<]WN
ff:totaal ¤	*94HcX
ff:total #	F20I8{
ff:total :	DJFOMf
ff:total a	?KKOMe
ff:total amount	eDaNJ9
ff:total charg	CKAMFk
ff:total chf	LI@NMg
ff:total due	cMEN>C
ff:total now	:AOOLi
ff:total ttc	kC;NM4
ff:total ¤	d]1F*@
ff:totale #	LA6LHb
ff:totale ¤	?KENKi
ff:tous les	LLJOGa
ff:tout est	:KCM?m
ff:tout le	>B8H_S
ff:tout moment	AY6Y<^
ff:tout seul	T?bD?C
ff:train on	OHEL>Y
ff:transfer the	8B?OHk
ff:transferable .	KLgNJ<
ff:transferencia .	dV>KJ;
ff:tre mesi	BE@C<i
ff:tres años	Ua6@UO
ff:tres mese	aE>LZH
ff:troi ans	=G^BaA
ff:try again	WR@MLH
ff:très vite	=UU>8a
ff:trésor public	eEAIGA
ff:ttc #	hA0LLH
ff:tu tarjeta	:CiE?A
ff:tu veux	?C7F>o
ff:tues {x}	KOHOHa
ff:tun .	=a7DJ]
ff:turn up	@I:K[[
ff:two days	^B?K=X
ff:two month	>JcKIE
ff:two week	BH3KBs
ff:u #	FKHL9k
ff:u .	P?L?8a
ff:u aan	LKTE=^
ff:u dan	@E[Fd4
ff:u dat	G=T?YP
ff:u de	V<aUQ?
ff:u doen	FGGMFc
ff:u een	AY=A9b
ff:u er	BHM_a1
ff:u hebt	?a6EeG
ff:u heeft	HKEMJa
ff:u het	W:jG7>
ff:u hoeft	IVB7)c
ff:u krijgt	6KaYJB
ff:u kunt	BEVDaC
ff:u niet	ZU7]QF
ff:u nog	BHUa@;
ff:u ontvangt	IK<NJh
ff:u voor	V_JG<=
ff:u wel	YA9JIU
ff:u zelf	[:NFUF
ff:uhr .	S[7DSK
ff:uhr im	QYDLe6
ff:uit de	CC7E;m
ff:uiterlijk {x}	@RVC7a
ff:ultimo giorno	H=5C?p
ff:um #	XUXYY3
ff:um ein	AFX5CU
ff:un abbraccio	UM/ZPK
ff:un abrazo	5THa<_
ff:un altro	CGdM9E
ff:un an	:JAS/g
ff:un anno	TUUYO6
ff:un año	;PaKJL
ff:un cordiale	@BCaRM
ff:un mes	^L_99B
ff:un mois	Z6K:7_
ff:un nouveau	>Ip<97
ff:un saludo	WZ/6>b
ff:una mail	IXgDE1
ff:unbestimmte zeit	>NJb>H
ff:und am	@E=^<[
ff:und danach	7W0E?i
ff:und die	ZI<W5^
ff:und ist	VHX?YB
ff:und wird	BIDKKf
ff:und {x}	IMAMf;
ff:under the	aELMZ<
ff:unit #	WK=I8]
ff:unles we	>GGEaG
ff:unles you	;AdBAE
ff:unpaid .	CIJNJf
ff:uns bis	<GGADe
ff:uns nicht	i8QLH;
ff:unser konto	i>DLB>
ff:until #	CITMe=
ff:until :	FICLFi
ff:until you	SBfHE?
ff:until {x}	Qa7DKW
ff:up .	7?KBDj
ff:up and	_K_LA<
ff:up by	_=IJ@Q
ff:up for	7J=UZU
ff:up from	ELDNFb
ff:up front	=FaKEG
ff:up on	)]8KUf
ff:up the	FKAIBi
ff:up until	<H@M;o
ff:uren #	HN>OKh
ff:us .	NJ[=>O
ff:us a	iW=IX=
ff:us and	T]?KXI
ff:us by	5bMCDX
ff:us for	ILaC[<
ff:us have	=FaM@I
ff:us in	<^9YGa
ff:us know	8?dDSP
ff:us on	TB]M@E
ff:us that	FKCOLd
ff:us the	^KEM@K
ff:us to	L]WG8G
ff:us ¤	G>bMBD
ff:usd #	KLZLZ@
ff:use the	oD5FXE
ff:use your	gIIOJ;
ff:used #	F?HMKf
ff:using your	KNEMJb
ff:usted .	F?MC[R
ff:usual .	5KHNIo
ff:uw nieuwe	W=NH[S
ff:uw reken	AhUKA>
ff:uw verzekeraar	IHENLc
ff:v #	ZGPMa<
ff:v .	aD@H9K
ff:valable jusqu'au	KLDMHe
ff:valid to	IJ:KKg
ff:valid until	XDMH9S
ff:valido fino	JJ<JAm
ff:value ¤	cJ?ILC
ff:van #	T+V@YM
ff:van de	:TLW]E
ff:van het	7ADU0h
ff:van je	EE>F4o
ff:van ons	8A[98U
ff:van tevoren	HVKE=Y
ff:van uw	Nc1E]?
ff:van {x}	38FcHW
ff:van ¤	=<FB;n
ff:vanaf #	:AJI-n
ff:variable rate	CMfMG=
ff:vast .	:ILV^;
ff:vencimiento :	_=:MFO
ff:vencimiento del	eCHLM<
ff:vencimiento {x}	W7/H<d
ff:venerdì {x}	6DHWTS
ff:verbrauch #	=KCLIi
ff:verlengd .	V;cG<D
ff:verlengen .	KKeLJ;
ff:verlängert sich	?L_S9H
ff:verlängerung #	KL6]Ga
ff:verlängerung kann	OOcNO<
ff:vers le	[PFF?I
ff:versement #	^?LMNF
ff:vertrag endet	KKcHGE
ff:vertrag verlängert	@EOPBX
ff:vervalt {x}	<F>MIo
ff:via dei	GLJM?e
ff:via mijn	g?7Da;
ff:via roma	9>=F_H
ff:vielen dank	K=FJEa
ff:vier wochen	:H^==P
ff:visit {x}	UI:JUN
ff:voldoen ¤	:?MNOj
ff:vom {x}	4X,[1n
ff:von #	1=TO@e
ff:von ihnen	5eH_6B
ff:von ihrem	6j>KI=
ff:von selbst	?EM=RW
ff:voor de	;PUDQS
ff:voor een	=_Z=[5
ff:voor het	>KCDOa
ff:voor u	<OXT8R
ff:voor uw	PaSK?>
ff:voor {x}	G/4FMn
ff:vor .	hL?>RA
ff:vor ablauf	EFcEDG
ff:vorauszahlungen #	CJALHj
ff:vorher .	HMWLa=
ff:votre abonnement	LIbKJF
ff:votre assurance	9_8MFW
ff:votre carte	L4OE>a
ff:votre charge	3_VHAB
ff:votre compte	5f7CGZ
ff:votre contrat	RY0B<c
ff:votre demande	b:9CB]
ff:votre facture	KIFN?c
ff:votre ligne	SG>HD]
ff:vous .	[E:GFV
ff:vous avez	DQb;5M
ff:vous convient	>D]I>Q
ff:vous metton	JIKOMa
ff:vous n'avez	UOTH/M
ff:vous ne	6PX?XJ
ff:vous pouvez	6NP=cE
ff:vous préférez	^M@DGK
ff:vous sera	SWF43a
ff:vous souhaitez	I>CKUb
ff:vous êtes	8NWa>E
ff:vriendelijke groet	D]QW>F
ff:vrijdag {x}	CL8Y:a
ff:vto .	V@7IFX
ff:vóór {x}	BL83=m
ff:wait .	:H3DDp
ff:wait list	XCnI%>
ff:want it	c6GHAI
ff:want to	1ZiG8A
ff:was a	;@GMFg
ff:was due	CKENLe
ff:wat moet	DEFMEd
ff:water ¤	?K<MFt
ff:way .	GLHM?c
ff:we also	UaVMK:
ff:we are	IVR?5W
ff:we can	VR&W.c
ff:we can't	HCaaC;
ff:we do	OaaKD5
ff:we don't	NCTYZ<
ff:we had	FJCIFg
ff:we have	L:@EUa
ff:we haven't	ZM;K@_
ff:we hear	X??Tj,
ff:we hold	6EXLFc
ff:we hope	;MT]=_
ff:we may	_Hi@79
ff:we must	8HXME_
ff:we need	4VUFXJ
ff:we pay	@F?L^Q
ff:we shall	SKSa??
ff:we still	aN?NM^
ff:we will	^U3D3j
ff:we won't	H=Q@?Y
ff:we would	aKHLFJ
ff:we'll charge	@[@UHZ
ff:we'll put	?Kd=:J
ff:we'll send	4CEFDi
ff:we'll take	TDRk4:
ff:website .	fBCIW>
ff:wed {x}	BD=L9q
ff:week .	EGRF4a
ff:week before	TH]H8K
ff:week notice	GI:J_U
ff:weekend .	c?DK?M
ff:weer een	aJV^;:
ff:weiter .	IB;f<S
ff:weiter jahr	?BYZAB
ff:weiter und	?LaD@M
ff:well .	O@TJ@^
ff:well done	7KAGaO
ff:werden .	NS;BC_
ff:werden sie	Z60?>Y
ff:what you	:S<X[V
ff:what you'd	IGEKEa
ff:whatever is	EOhBB;
ff:when it	RIAL;c
ff:when you	?<8GcS
ff:which is	?MWGBa
ff:who has	PL>[DZ
ff:wie gewohnt	BG;MBk
ff:wij de	XFI[P9
ff:wij een	GKAMFi
ff:wij niet	NHP]9C
ff:wil je	<=ZEFV
ff:will be	VGL=VL
ff:will call	PK@NHc
ff:will collect	Ja@MKW
ff:will come	:KZJ4T
ff:will have	QKaMCD
ff:will leave	A?ZLF[
ff:will not	^@iC;7
ff:will reach	IIGNKb
ff:will renew	MH*KMv
ff:will ring	^LSK8M
ff:will show	?HLMIe
ff:will still	^M[H<A
ff:wilt u	@5IFU_
ff:wir .	?H=@Sa
ff:wir am	:JZ@YL
ff:wir auf	OFaHX<
ff:wir bitten	DKEFHb
ff:wir das	UJfE;7
ff:wir den	Y;MQ5N
ff:wir die	eITHY-
ff:wir ihnen	@YaUE=
ff:wir nicht	@VLa6O
ff:wird .	T@P=>Y
ff:wird am	CGDLCh
ff:wird der	=EVIaH
ff:wird nicht	>C];AT
ff:wish to	FEgI;J
ff:with any	DK5I@m
ff:with fine	bNDNGB
ff:with it	CN^]K<
ff:with kind	MKIL@]
ff:with me	YKTKY?
ff:with our	:LFMGk
ff:with thank	S:CJ5Y
ff:with the	C;HASa
ff:with this	aDDCa?
ff:with two	FM_I?M
ff:with us	>R>TGd
ff:with you	7EVMFe
ff:with your	CKV@?Y
ff:within #	:>?T6t
ff:without any	JN<NLf
ff:without further	_KYLG>
ff:without it	EJVJd0
ff:wo {x}	IK>J4p
ff:wochen .	=JNAYS
ff:wochen frist	LOaHEE
ff:won't be	]CN9>V
ff:won't open	CNjGH6
ff:work .	.EGF:m
ff:work day	9cSMJC
ff:would be	?MWIIU
ff:would have	hJXMF9
ff:write to	^F_JC>
ff:written notice	?IJHZY
ff:während der	HKDM@g
ff:x #	EC#IAt
ff:x ray	FJKOHc
ff:x ¤	-D5LaS
ff:xxxx #	Y=DKFQ
ff:y #	PH>JRX
ff:y a	BMK>UZ
ff:y el	F9[=%c
ff:y le	CF;CKb
ff:y los	X@XG=J
ff:y no	V71bFV
ff:y se	U;CC<b
ff:y si	>S)eZ;
ff:y {x}	_J@Z=A
ff:ya no	V[IL;K
ff:year #	CK?GAi
ff:year .	A[Wa(E
ff:year :	E>GGaN
ff:year and	RA;Y;b
ff:year fixed	KICKKe
ff:year old	JKcH]6
ff:year on	AJCFFe
ff:year to	;FiSZ4
ff:year ¤	QHBKAc
ff:you !	aDAJQB
ff:you .	<QZ@DV
ff:you ?	^^bA81
ff:you about	JNbOKD
ff:you agree	GG=B^S
ff:you and	<J0K@w
ff:you are	?aQW/R
ff:you asked	BI8MCo
ff:you at	BL2NMq
ff:you book	>CJNIh
ff:you by	R@KC[L
ff:you can	@aJ;^J
ff:you can't	Z<XFPD
ff:you come	BL6LSa
ff:you don't	4M^YAS
ff:you fancy	@M_NBH
ff:you for	CL@>W]
ff:you get	7G>HTo
ff:you go	5>EK@i
ff:you had	5X8L^M
ff:you have	Ea8=Hb
ff:you haven't	[FBM]?
ff:you in	G?ECVZ
ff:you know	_FSKT@
ff:you like	HU7<;e
ff:you must	L>HE9e
ff:you need	3;UQR^
ff:you needn't	0G4KBu
ff:you now	CMEOHh
ff:you on	1KHFUa
ff:you owe	E8;[>m
ff:you paid	_C]EW4
ff:you pay	8SYZZA
ff:you say	INeDZ;
ff:you sign	0H]K:X
ff:you so	^DZNM@
ff:you tell	D@GKCa
ff:you think	H>JHYV
ff:you used	:J8JCp
ff:you wait	<GWLDV
ff:you want	R98E4q
ff:you were	CIFGaF
ff:you will	QF]H:H
ff:you wish	JMUM>Y
ff:you won't	VUS==Q
ff:you would	?WULLN
ff:you ¤	:FCMIk
ff:you'd be	=HOH;[
ff:you'd have	5HjUV-
ff:you'd like	<TaKBF
ff:you'd rather	3QIGaT
ff:you'll be	?ECPcC
ff:you'll get	<LXMHU
ff:you'll need	JOgNW3
ff:you're a	FNUM?Y
ff:you're in	HOEaBE
ff:you're on	S=]I9O
ff:you've done	JN>MIe
ff:you've had	>KaCJQ
ff:you've paid	aL8NBa
ff:your #	^KNJ:S
ff:your .	LW<J:X
ff:your account	JHZE7V
ff:your badge	IMkNJ6
ff:your balance	>D_LJJ
ff:your bank	&aIJ?h
ff:your car	<LYHUS
ff:your card	ZBL8PM
ff:your check	eFTJ<<
ff:your child's	eIHOA@
ff:your contract	DH>KT]
ff:your cover	iGjA>+
ff:your deposit	ENVM7a
ff:your doctor	GJbLAK
ff:your employer	a]TII9
ff:your file	FJ5JIn
ff:your first	JI9K]N
ff:your health	XB?K=Z
ff:your id	JKeL?A
ff:your last	BLM[=U
ff:your licence	fH8AZ7
ff:your membership	4CL_6[
ff:your mind	Z;LIDR
ff:your money	7FYI=c
ff:your name	=I>GgE
ff:your new	RT9NA_
ff:your number	YDOJ>U
ff:your old	EMrI>.
ff:your passport	>GVJaG
ff:your payment	G:MK=c
ff:your pension	LKGOIb
ff:your plan	8YPWSJ
ff:your policy	e<=BR[
ff:your receipt	DKLJ;_
ff:your record	>IFM[S
ff:your salary	FLPMa=
ff:your saving	;LINS^
ff:your share	?H@NMl
ff:your sincerely	DaHTY?
ff:your stand	XkEK;+
ff:your subscription	SJ@NMW
ff:your tenancy	@M<WVZ
ff:your ticket	BH2E_O
ff:your to	WK?LJX
ff:your visa	<CbUEA
ff:your ¤	XH9MaG
ff:zahlbar bis	Y@YGAH
ff:zahlen #	7?GLEm
ff:zahlen sie	Y.ODMO
ff:zelf een	DKVJ:X
ff:zelf niet	<cJNJ@
ff:zelf over	T5IJ[S
ff:zes maanden	QFK^7N
ff:zes weken	]G@I?X
ff:ziekenfond #	BKAMGe
ff:zijn .	J?6C^P
ff:zorgt u	cQVKN-
ff:zu #	KGPB@[
ff:zu .	dFPF7A
ff:zu den	O[=d>:
ff:zu zahlen	-Z7DT^
ff:zu überweisen	PbFKH8
ff:zum ende	>KWZ?G
ff:zum {x}	JD2PY[
ff:zurück .	ZE6K>Z
ff:zwei wochen	9C2H=s
ff:{x} !	3FfNSE
ff:{x} #	w[/F9;
ff:{x} .	VM0EeU
ff:{x} :	UU4[KK
ff:{x} ;	JT>8iH
ff:{x} ?	A35H[a
ff:{x} a	&eY<NK
ff:{x} al	7V"P4s
ff:{x} all	CL_F8O
ff:{x} an	:BJSZK
ff:{x} and	<USBJ[
ff:{x} aprè	aD;H?P
ff:{x} are	6L=OEr
ff:{x} as	3MbH:Q
ff:{x} at	U?*EDp
ff:{x} au	KVO?ES
ff:{x} auf	09<JCx
ff:{x} balance	HN?NMf
ff:{x} bei	?GIHQa
ff:{x} bij	XFQH;Y
ff:{x} bis	0QQaSC
ff:{x} bleibt	V_JJJ<
ff:{x} bring	gIBI<I
ff:{x} british	faOJH0
ff:{x} but	DMKOEb
ff:{x} card	GILNIc
ff:{x} cash	?GKNEi
ff:{x} chf	<9U[CL
ff:{x} con	L;EEP]
ff:{x} de	HE5]aP
ff:{x} e	aB'4O]
ff:{x} en	a*N@YN
ff:{x} et	Cc5YCN
ff:{x} for	5ZaAa=
ff:{x} free	8DcHV?
ff:{x} from	?JWN<h
ff:{x} geschlossen	_LEZ>D
ff:{x} has	ENKMMb
ff:{x} home	<FF@cA
ff:{x} if	<Y@DaU
ff:{x} il	??[^CC
ff:{x} im	4R3KPf
ff:{x} in	LOD>OZ
ff:{x} insurance	;GKMJh
ff:{x} is	-FGDVe
ff:{x} ist	;ZEJ=a
ff:{x} it	ALcLHK
ff:{x} je	aK>H=X
ff:{x} la	ISbXA>
ff:{x} late	8FHKEk
ff:{x} mit	HLWN>X
ff:{x} mon	IYJL<Z
ff:{x} no	.>6H0~
ff:{x} nur	?F5a4S
ff:{x} o	BI7MEl
ff:{x} ohne	fE;MJT
ff:{x} om	[D?H;]
ff:{x} on	BChLW;
ff:{x} op	@J>L>j
ff:{x} or	?>%FKp
ff:{x} ore	ZSOS0G
ff:{x} paid	=NKOMf
ff:{x} para	bDHNJD
ff:{x} payment	/HJMHv
ff:{x} please	NF=J.i
ff:{x} por	G59G>g
ff:{x} pour	aF8J;R
ff:{x} r	/b@L9N
ff:{x} rent	;EKLJj
ff:{x} report	LNKOAc
ff:{x} salary	FLMNKa
ff:{x} saldo	RS=IHR
ff:{x} sans	^IY?=I
ff:{x} se	Y=PG?Q
ff:{x} si	>BhJ?A
ff:{x} sin	DE@IBe
ff:{x} so	"QVES_
ff:{x} sonst	CL>IFg
ff:{x} t	M=DY;[
ff:{x} thank	NMFO<f
ff:{x} the	aD8GWH
ff:{x} through	IU<H;[
ff:{x} to	^]3?1U
ff:{x} tot	FH4a<a
ff:{x} u	V>VKAU
ff:{x} um	bWAJd0
ff:{x} und	H?(SSa
ff:{x} unterschrieben	^J?NMT
ff:{x} until	>K@MXW
ff:{x} van	BKGJ6m
ff:{x} von	:EL[_8
ff:{x} was	SF?KaB
ff:{x} we	aG9LIZ
ff:{x} we'll	=I]KHK
ff:{x} weer	VI:VSL
ff:{x} whether	SITM9T
ff:{x} wieder	?JH<aO
ff:{x} will	_FAI?M
ff:{x} with	mE6J<F
ff:{x} without	KNCNIa
ff:{x} y	LMCN:a
ff:{x} you	NTjMI5
ff:{x} your	MKCLEe
ff:{x} {x}	#MoE"_
ff:{x} ¤	~V5GK)
ff:{x} à	hU;CX8
ff:{x} è	5eCKDH
ff:¤ .	?^d'VD
ff:¤ a	e96JBV
ff:¤ al	?FH_;Q
ff:¤ am	eHENZ7
ff:¤ au	cLNI>N
ff:¤ en	<aRMFK
ff:¤ fällig	gIMOO:
ff:¤ im	@L]LEG
ff:¤ iva	>BbH?I
ff:¤ jusqu'au	aNLOMC
ff:¤ le	V<YKGL
ff:¤ offen	[DbNN>
ff:¤ par	5D_YLA
ff:¤ per	k=J[7-
ff:¤ pour	nKIOK:
ff:¤ que	9A>MFn
ff:¤ réglé	=LfMH?
ff:¤ se	aA7LJN
ff:¤ sera	MEaG?C
ff:¤ ttc	=GhCJ?
ff:¤ wird	LKHNIc
ff:¤ {x}	Xa[HE4
ff:ª .	?WZJDD
ff:ª rata	UW?IDJ
ff:º {x}	Y^DLC4
ff:à #	O?@>[U
ff:à ce	D@;DFh
ff:à charge	MJCNJd
ff:à défaut	iA_X71
ff:à faire	4UKO6]
ff:à l'agence	=DaKHG
ff:à l'article	Ga?ILZ
ff:à l'avance	[@PBYF
ff:à l'ordre	aJGKY=
ff:à la	U:W00a
ff:à partir	]SJD;G
ff:à payer	6VW>PV
ff:à présenter	HMaLDB
ff:à rendre	<JRIQU
ff:à régler	V@<IEY
ff:à sa	YF=KFR
ff:à tout	AY6Y<^
ff:à très	7TTV5Z
ff:à vous	F>'8On
ff:à ¤	HN@MLe
ff:è a	a9K_=A
ff:è ammesso	aF?JEI
ff:è automatico	?JeNGQ
ff:è di	>Ic75a
ff:è dovuto	5=4Y5o
ff:è fissata	GXZNG>
ff:è in	K];K[@
ff:è stata	5IDJ[_
ff:échéance :	>[EMBV
ff:échéance {x}	ZCAM>S
ff:último día	>EBLCg
ff:übertragbar .	ABb>BE
ff:überweisen .	Z?FKFS
ff:überweisen sie	r8JEW3
first	NY"U2_
ka:after	G=qNE<
ka:already	EJFC>j
ka:amount	gC8A>V
ka:apply	@8a<UJ
ka:before	JDm3FM
ka:bill	O:FXNT
ka:born	<EPJ@f
ka:by	DI?FDn
ka:cancel	U>SZ:M
ka:closed	f22E@[
ka:confirm	WELF:X
ka:contract	UFa[/F
ka:cut	o8--aG
ka:dated	P=bK-Q
ka:day	O@WM=X
ka:debit	IsNF:B
ka:deliver	b:R3:S
ka:discount	Z=W=)U
ka:dunning	t>D1AB
ka:ends	;KRESX
ka:form	I7C:bS
ka:free	"8ECLu
ka:goeson	&Jg]CI
ka:guarantee	Q8V>)W
ka:if	N@X@HX
ka:instalment	LSaJ=G
ka:insurance	KI[P2S
ka:itself	@aTHNI
ka:leave	Q.Ds7L
ka:money	[PJH:Z
ka:month	ASnM2E
ka:must	J4g?SI
ka:new	DEfMCK
ka:not	H8aXAY
ka:notice	]Nd4T6
ka:offer	KET:RR
ka:owed	[PCC?U
ka:paid	D;AG<t
ka:pay	f;=>:_
ka:period	S5PXJN
ka:permit	<UOH(a
ka:please	^@B>XJ
ka:premium	:OCR-o
ka:price	?IT>Aa
ka:received	/0ZAAs
ka:refund	3ITRFa
ka:renew	%DihK;
ka:rent	E=MLHa
ka:send	=G=OUc
ka:starts	W6LXDP
ka:subscri	aGSf;>
ka:tell	7F[[ET
ka:thanks	LA@?6k
ka:trial	4@aaU7
ka:unless	O>_ZL;
ka:valid	87]5*a
ka:visit	9<TBIb
ka:want	O>L_FJ
ka:week	3EU7?m
ka:within	L6:[H[
ka:year	KIU]?N
kaa:after if	[BU>NC
kaa:after lateby	MI^7TH
kaa:after money	OCZHb@
kaa:after month	=EaIaE
kaa:after not	UMhc:+
kaa:after renew	GKaO<E
kaa:after we	ST,BbQ
kaa:after year	BL;W?g
kaa:after you	DPT:AV
kaa:already day	?Y]KFC
kaa:already if	Ka<H?a
kaa:already month	8B^a2B
kaa:already year	JWbCL=
kaa:already you	D[EE4_
kaa:amount money	GIRF@]
kaa:amount owed	dKSNM:
kaa:amount you	R6DH@c
kaa:apply you	XFV>KL
kaa:before cancel	NN]KM@
kaa:before if	XJXF@I
kaa:before money	8AW:ZU
kaa:before month	9Hd9<K
kaa:before new	[KGVT>
kaa:before not	@H]HHM
kaa:before tell	8LU<>^
kaa:before we	aGF]7A
kaa:before year	?XGA5]
kaa:bill amount	JMENKa
kaa:bill money	1Ub<^Q
kaa:bill not	=NDJJf
kaa:bill you	D?"ZeS
kaa:by closed	HLLMBa
kaa:by from	@M[Q6Z
kaa:by lateby	BMBACk
kaa:by money	lG@L;@
kaa:by new	_M4K@U
kaa:by not	KKZT?L
kaa:by owed	JnZF65
kaa:by pay	4JILDn
kaa:by tell	GN_BW?
kaa:by we	RH=J;a
kaa:by year	ENZM?T
kaa:by you	Q@VQUE
kaa:can by	0Z18Wj
kaa:can cancel	6J=[ZS
kaa:can debit	^MZK@@
kaa:can leave	]M>e>8
kaa:can not	RGaUAA
kaa:can pay	;N^MCN
kaa:can send	fMMJ:O
kaa:can we	5I1SeE
kaa:can you	7A[3@f
kaa:cancel before	?^THLL
kaa:cancel by	EJT>JZ
kaa:cancel can	GZ:UHR
kaa:cancel contract	BJ<GLk
kaa:cancel day	AIqHM8
kaa:cancel lateby	FKh:I7
kaa:cancel month	GEO:IY
kaa:cancel not	<@RZa=
kaa:cancel notice	ZZSEF@
kaa:cancel we	hFW;L4
kaa:cancel you	_?(AFc
kaa:closed we	_A6ATG
kaa:contract cancel	ZH9EIT
kaa:contract goeson	BJUa?H
kaa:contract if	KM>aJM
kaa:contract month	AEVL>a
kaa:contract renew	O[:b@=
kaa:cut we	eKKJI>
kaa:cut you	NGVF;S
kaa:day after	TY?HGa
kaa:day before	-GZ;6a
kaa:day from	>MBMEk
kaa:day money	?JFLKg
kaa:day not	<NO_]=
kaa:day pay	aA_GH@
kaa:day year	EKX_F:
kaa:day you	/9m9UA
kaa:debit money	[i:R97
kaa:debit not	2Th2]5
kaa:debit pay	Q:BFE[
kaa:debit you	ZkLE54
kaa:discount you	WI6I@b
kaa:dunning you	^JBH=O
kaa:ends dated	8JFJFi
kaa:ends if	TM=E?_
kaa:ends not	AJ@W[P
kaa:ends you	DQiT?>
kaa:from by	IK=NDj
kaa:from money	PA+G;m
kaa:from we	BHbLZ;
kaa:from you	kUWP=6
kaa:goeson before	SZe>>2
kaa:goeson closed	@NEMBh
kaa:goeson money	@L][G@
kaa:goeson month	>RILBa
kaa:goeson not	GEmAB@
kaa:goeson year	BFRf>=
kaa:goeson you	I;ZaY<
kaa:if already	nC8FY3
kaa:if apply	>MJBYU
kaa:if cancel	aK[LE<
kaa:if money	Ha;KFS
kaa:if not	NBYW8M
kaa:if paid	gMAKE:
kaa:if pay	=EI=[S
kaa:if renew	3?aR9L
kaa:if tell	8ABAX]
kaa:if visit	JMSM;a
kaa:if want	SJgI<@
kaa:if we	/FlP4C
kaa:if you	S?aDW@
kaa:insurance by	8MA]J]
kaa:insurance cancel	qKD9I6
kaa:insurance ends	LMT@]L
kaa:insurance leave	]I[;D>
kaa:insurance money	@N@N]a
kaa:insurance not	IKFJFa
kaa:insurance pay	9DIMMj
kaa:insurance premium	=M[NJW
kaa:insurance renew	4M;q7>
kaa:insurance you	HYXA:K
kaa:itself money	BEO_@N
kaa:itself not	_LTMK>
kaa:itself renew	CG]V@G
kaa:itself year	C@gBBL
kaa:itself you	<f9GGP
kaa:lateby day	P7PcN@
kaa:lateby money	8^YICG
kaa:lateby month	9@_>GS
kaa:lateby tell	NIYD?S
kaa:lateby trial	DBeH?=
kaa:lateby year	QH>CPa
kaa:lateby you	[EFaR5
kaa:leave you	V=POHN
kaa:money already	8Vba?4
kaa:money before	[aLH?<
kaa:money by	jbWE[%
kaa:money closed	nFEIF4
kaa:money day	_I>MFG
kaa:money debit	aJF?DD
kaa:money from	YeV>;7
kaa:money if	lL@J?9
kaa:money month	?5gUBL
kaa:money new	i;a]@*
kaa:money not	F;6YNa
kaa:money owed	XN>CYI
kaa:money paid	"AFKI~
kaa:money pay	aBOK>K
kaa:money received	1FKNMo
kaa:money refund	7CaJ@V
kaa:money subscri	>LZNKL
kaa:money tell	aaOB<8
kaa:money thanks	<MMONd
kaa:money we	T<]JCK
kaa:money week	0W2FT]
kaa:money year	TQ_V.:
kaa:money you	ZcHR,>
kaa:month after	^Va>>8
kaa:month before	-9m0EL
kaa:month by	XHY;CM
kaa:month ends	dH6NEC
kaa:month if	BLiBD:
kaa:month money	1ESa2T
kaa:month premium	@EGNNh
kaa:month price	@L^S>G
kaa:month rent	ZL[JK?
kaa:month we	AKEC?g
kaa:month you	<OjCF8
kaa:must by	FJ_K<J
kaa:must new	HNpLI0
kaa:must not	DKAE6k
kaa:must paid	cN7^A8
kaa:must tell	_F_?@<
kaa:must we	[EI:XE
kaa:must you	-DRCZV
kaa:new amount	@^EJGM
kaa:new bill	GMMFaF
kaa:new day	:MDMCc
kaa:new debit	>X[HFF
kaa:new lateby	aK=M]?
kaa:new not	>K_FIH
kaa:new premium	8GJMLa
kaa:new starts	>L9JHk
kaa:new subscri	?KJ[FU
kaa:new year	XCPg:9
kaa:new you	6Ha3aJ
kaa:not after	LJ>DAf
kaa:not already	JNbLDF
kaa:not apply	PA9A9e
kaa:not before	DEhY3>
kaa:not bill	9GOQ]N
kaa:not contract	LL;aFI
kaa:not day	dIXC89
kaa:not debit	0@eY3J
kaa:not dunning	KH6?@b
kaa:not ends	YMUH]8
kaa:not from	@LJe:A
kaa:not goeson	M?uE-=
kaa:not if	L;cSHA
kaa:not insurance	@IwAD+
kaa:not itself	8HaERS
kaa:not lateby	HLa@FE
kaa:not money	SC@a<P
kaa:not month	DISL?X
kaa:not must	D899b_
kaa:not new	JG]]R9
kaa:not notice	OM@IDa
kaa:not owed	KG<GRa
kaa:not paid	y>0B45
kaa:not pay	;L4SLf
kaa:not premium	sKEEJ/
kaa:not price	UKaBCE
kaa:not received	1GbDKL
kaa:not refund	?YV^<@
kaa:not renew	)OlFh(
kaa:not send	?>4aRa
kaa:not tell	UW][0:
kaa:not valid	NMdHF<
kaa:not visit	NKbC9G
kaa:not want	LDOa=J
kaa:not we	hS>S@F
kaa:not you	><C]]T
kaa:notice month	IKe<EB
kaa:owed after	aCCIGM
kaa:owed by	RMHH<a
kaa:owed dated	YF9F4R
kaa:owed day	4LaLD[
kaa:owed money	O?CJBZ
kaa:owed not	[LUJ7I
kaa:owed we	CIKMGb
kaa:owed year	CF@Y=a
kaa:owed you	LCAK=f
kaa:paid before	TL9IDa
kaa:paid by	YDVH4L
kaa:paid money	gHFK@C
kaa:paid thanks	@NLNNa
kaa:paid you	@H?I^T
kaa:pay amount	dLHH;D
kaa:pay by	O=QG=Z
kaa:pay can	=KFCW^
kaa:pay debit	XN>IJQ
kaa:pay from	LL>NH]
kaa:pay money	[APN4O
kaa:pay not	IHS=JZ
kaa:pay received	EFLNMb
kaa:pay we	XG:T;S
kaa:pay within	8L@LIn
kaa:pay you	P??HVU
kaa:period month	?LPJGX
kaa:permit debit	C>DMKf
kaa:please not	MYQ@ML
kaa:please pay	jNCKA9
kaa:please tell	0JNDWg
kaa:please we	MJ?GBd
kaa:please you	JEbXP;
kaa:premium money	%8WGDs
kaa:premium not	[H=ECT
kaa:premium pay	9HELNd
kaa:premium we	=GIJKg
kaa:price money	%9dW9N
kaa:received thanks	<MNOOe
kaa:refund money	GIAKKd
kaa:renew by	BLdKK@
kaa:renew if	MOhFN:
kaa:renew itself	A@NV@X
kaa:renew money	=L[eC8
kaa:renew month	AKfX@9
kaa:renew we	>H]aE7
kaa:renew year	@PJG@b
kaa:renew you	,RLXd>
kaa:rent by	aMEIJD
kaa:rent money	?T];[N
kaa:rent month	FLAb;L
kaa:send by	PFTKf9
kaa:send we	RB[@>R
kaa:send you	FZ%]LX
kaa:subscri cancel	kIG<G9
kaa:subscri goeson	;EB_@S
kaa:subscri money	O:ZP:N
kaa:subscri year	aLDb-B
kaa:subscri you	4]:aJV
kaa:tell by	EFRK;g
kaa:tell cancel	@KGl<9
kaa:tell day	GWgAJ<
kaa:tell month	9Dg/=G
kaa:tell not	TK=c:H
kaa:tell we	?>Y_IB
kaa:tell you	N;HL<a
kaa:unless can	BOY9c=
kaa:unless cancel	XF[7EK
kaa:unless goeson	UHPf42
kaa:unless if	GKj>C4
kaa:unless renew	GKLa=F
kaa:unless we	PEVQS@
kaa:valid by	?FCKIe
kaa:visit money	RL?MHa
kaa:visit new	CLaL;L
kaa:visit premium	;MHCWb
kaa:visit you	6HAL9q
kaa:want leave	ILX]C?
kaa:want renew	BM8HfA
kaa:want we	XLV>8S
kaa:want you	MHRHa@
kaa:we after	9XXJ@N
kaa:we amount	@]F^?I
kaa:we before	RAW7+W
kaa:we by	)H^a8Y
kaa:we can	TD=5aU
kaa:we cancel	]J>I_1
kaa:we closed	WI;H3_
kaa:we day	aL>JFO
kaa:we debit	UX,N<X
kaa:we discount	aNBHDI
kaa:we dunning	p=8BS6
kaa:we ends	YJ>I@T
kaa:we form	<JaCNW
kaa:we goeson	FJiA]0
kaa:we lateby	V[8E9M
kaa:we leave	aIOaK5
kaa:we money	SiHZ":
kaa:we month	EZeL>6
kaa:we must	^E>W1U
kaa:we new	KXK<IV
kaa:we not	N1XYUA
kaa:we offer	SNZJZ:
kaa:we owed	L?JG@_
kaa:we pay	YCP8]B
kaa:we premium	aJ5I;a
kaa:we renew	G?:LFk
kaa:we starts	N?nI@4
kaa:we subscri	eGXFB9
kaa:we thanks	AMKMKa
kaa:we want	WLUU8E
kaa:we week	INi@G9
kaa:we within	SG=NNO
kaa:we year	ACcCNH
kaa:week before	BKlK::
kaa:week you	E@QNYQ
kaa:within day	2GUJG^
kaa:within week	;LRIJ^
kaa:within you	GH9cLH
kaa:year after	7EMQPW
kaa:year ends	^J[KH>
kaa:year guarantee	HL<MJb
kaa:year if	@JYSCJ
kaa:year money	,7Ul5E
kaa:year not	R]S:@L
kaa:year premium	6H9g8U
kaa:year price	ZJI?FW
kaa:year renew	EMB;:f
kaa:year subscri	YaE=:H
kaa:year unless	AHTQ@P
kaa:year we	>KQ<_T
kaa:year you	.<bTCK
kaa:you after	ZF=DA[
kaa:you already	>TL81b
kaa:you amount	QM.E]U
kaa:you bill	SFSfCA
kaa:you by	2BEWVY
kaa:you cancel	YPYC6I
kaa:you closed	UEcC[6
kaa:you contract	a=Q[G>
kaa:you cut	lB6>V7
kaa:you day	a?KC9Y
kaa:you debit	IkBPV:
kaa:you deliver	BIXK@Z
kaa:you ends	9YPWUE
kaa:you form	PD]>a9
kaa:you free	8CZLJP
kaa:you from	aGL?2Q
kaa:you goeson	+[X6aO
kaa:you guarantee	eBSK8B
kaa:you if	&>eD[N
kaa:you instalment	5DXDTX
kaa:you insurance	d;<[;U
kaa:you itself	MN<LLg
kaa:you lateby	O;P;UO
kaa:you leave	BCVgC<
kaa:you money	;FXC7h
kaa:you month	%aMO>T
kaa:you must	IGrB:@
kaa:you new	ASDCIh
kaa:you not	AIhZ/E
kaa:you notice	aLaJ[0
kaa:you owed	@ZF?<c
kaa:you pay	[QX>;I
kaa:you premium	3RYR:S
kaa:you price	A<Y7IY
kaa:you received	f:G8SD
kaa:you refund	CD?D>l
kaa:you renew	S@]KZ8
kaa:you subscri	aGGVV@
kaa:you tell	3QhQ6M
kaa:you unless	=FiC9I
kaa:you visit	K?WEVK
kaa:you we	7F[XEV
kaa:you week	OH^D<J
kaa:you within	GC=Z?a
kaa:you year	:aP_&O
kb:after	PL^D6N
kb:amount	g^C@3Q
kb:apply	C2B;^d
kb:before	X<HQZG
kb:bill	TY-JBg
kb:born	=F8K=~
kb:by	T>TOZJ
kb:can	S;B[i=
kb:cancel	"+A~J+
kb:closed	;>E@>}
kb:confirm	;66,k[
kb:contract	1;tL4T
kb:cut	G1<B-z
kb:dated	LIIELb
kb:debit	M~@@71
kb:deliver	>+=;af
kb:discount	LR23Ji
kb:dunning	SFH7G[
kb:ends	REvD<=
kb:form	7AJFpJ
kb:free	8JG5bW
kb:from	DQDHHg
kb:goeson	9TcVBA
kb:guarantee	-7~0'6
kb:if	XSK^S6
kb:instalment	f]7B6Q
kb:insurance	7Dt@2V
kb:itself	Am4V@Q
kb:lateby	[=R]N>
kb:leave	<Ie|91
kb:money	jb;F;L
kb:month	JWjO9;
kb:must	gDR[F3
kb:new	>eI@UM
kb:not	R=KjDJ
kb:notice	4<4}FX
kb:offer	"D"2?~
kb:owed	bS>?NF
kb:paid	S:KA6n
kb:pay	~S4>2T
kb:period	K@YK?_
kb:permit	+9|CFD
kb:please	tBECj"
kb:premium	qa(6,R
kb:price	HCG(Kk
kb:received	=?;KJv
kb:refund	(-N8M~
kb:renew	.UW|&B
kb:rent	UGp=;<
kb:send	%E1Aya
kb:starts	>=E>Th
kb:subscri	>Ge_;D
kb:tell	/@ErVN
kb:thanks	^=/L?W
kb:trial	*8U:Id
kb:unless	Aa=~%-
kb:valid	1?y=7K
kb:visit	C8D9]d
kb:want	J>^rF+
kb:we	TP@MJZ
kb:within	a6CMIO
kb:year	BJfRU<
kb:you	HJdFNP
kbb:after dated	9Z8MBd
kbb:after lateby	PCa>4P
kbb:after owed	Z@aJGD
kbb:after renew	RaAXI>
kbb:after tell	QIT[7O
kbb:after we	HaXXS3
kbb:after year	:]=KHd
kbb:after you	N^T96M
kbb:already by	5?JVYT
kbb:already from	F[:LGT
kbb:already if	?]AKf5
kbb:already month	<bWAHB
kbb:already not	:>5Fa^
kbb:already paid	0F9IFs
kbb:already year	HGDS@^
kbb:already you	Q['SFZ
kbb:amount already	=LEMDk
kbb:amount before	ZKZ<3F
kbb:amount by	m923'P
kbb:amount debit	KeHFAB
kbb:amount ends	3Z[LKL
kbb:amount from	[aYLB5
kbb:amount instalment	;ADLKi
kbb:amount lateby	T>M9:X
kbb:amount must	pAA>>7
kbb:amount not	i5/83L
kbb:amount owed	a[-A-I
kbb:amount paid	iG>KB;
kbb:amount pay	Z:oF:5
kbb:amount please	eJNNL;
kbb:amount received	=@KLKb
kbb:amount we	ZKPD8N
kbb:amount within	aMMMMD
kbb:amount you	:_I91d
kbb:apply before	SG;BVO
kbb:apply form	aNPL<L
kbb:apply from	Y:4LEk
kbb:apply new	:MS]UF
kbb:apply renew	6La;ZE
kbb:apply tell	UMZ7]@
kbb:apply we	6KZ?NX
kbb:apply you	Z=/WS]
kbb:before amount	[aKNM8
kbb:before by	bIQ>8L
kbb:before can	NL8>PZ
kbb:before debit	>^ELIM
kbb:before ends	VAFU9V
kbb:before if	[FQ6HR
kbb:before instalment	N5GLKZ
kbb:before money	?^1_:P
kbb:before month	]@bHA;
kbb:before new	XUEd5I
kbb:before not	:WX::X
kbb:before owed	cKINH@
kbb:before we	WY1WMC
kbb:before year	VCU;[>
kbb:before you	tBJVE/
kbb:bill by	PB1TZN
kbb:bill cancel	AJBGJi
kbb:bill dated	>QLIEe
kbb:bill debit	JfDFA>
kbb:bill discount	]M;HDS
kbb:bill ends	T/)D<c
kbb:bill from	NH>MJZ
kbb:bill if	d[AC?2
kbb:bill lateby	MGE?UU
kbb:bill money	dI5B@M
kbb:bill not	b:3EBR
kbb:bill owed	J<?H4c
kbb:bill pay	Ga>?8V
kbb:bill received	BMKMHg
kbb:bill we	Xa;@OA
kbb:bill year	O79e[J
kbb:bill you	XW2]CJ
kbb:born by	EN>aHU
kbb:born dated	HKCMJe
kbb:by after	IK1FaT
kbb:by already	O@QQML
kbb:by amount	e/KGFD
kbb:by before	SK?Eg.
kbb:by contract	]O=NLV
kbb:by dated	aJfKB1
kbb:by day	IF5=Qe
kbb:by debit	:<@HGn
kbb:by ends	HCNa0P
kbb:by from	6HZJ7Y
kbb:by if	BK8TCc
kbb:by itself	Gb6KDN
kbb:by money	[@UJDJ
kbb:by owed	*dPG;N
kbb:by pay	[@2@2Z
kbb:by permit	>MbK;M
kbb:by please	3M@Jac
kbb:by renew	LO@aJK
kbb:by send	bL8IVG
kbb:by tell	UK9NTI
kbb:by we	<<E;Qi
kbb:by year	ZL^B?>
kbb:by you	gNG5V<
kbb:can after	9GYJ=V
kbb:can before	UGXWF>
kbb:can bill	AGAKDe
kbb:can by	K=OSk3
kbb:can cancel	)E>Xo"
kbb:can ends	5J8lPO
kbb:can from	N;RVLO
kbb:can lateby	9IhAFD
kbb:can leave	bI:d(K
kbb:can money	8CWHUa
kbb:can not	GC<AMf
kbb:can paid	xK1L@,
kbb:can pay	~E/=8+
kbb:can please	5M?FbP
kbb:can price	7G89r4
kbb:can send	,HX?c=
kbb:can tell	SJPIa7
kbb:can trial	EM7K@j
kbb:can visit	8NTJ=e
kbb:can we	hBVJ6M
kbb:can you	o;VSD*
kbb:cancel before	+C<k*P
kbb:cancel by	"@"|d,
kbb:cancel can	7AMgS'
kbb:cancel contract	LGk7??
kbb:cancel day	>LIUI[
kbb:cancel ends	7?.[g7
kbb:cancel free	=I7Gr*
kbb:cancel from	GIRg?8
kbb:cancel if	fJ5O?D
kbb:cancel lateby	OF3n62
kbb:cancel money	<NNMHe
kbb:cancel month	FV_8BL
kbb:cancel must	9K2p2G
kbb:cancel not	-<3VqB
kbb:cancel received	CF;_9X
kbb:cancel renew	KOeAC=
kbb:cancel tell	@IMv+7
kbb:cancel we	XNV]0<
kbb:cancel you	d8Ga2D
kbb:closed after	YKgLI4
kbb:closed already	aJ7IDT
kbb:closed amount	1HIMLu
kbb:closed by	QBA1O_
kbb:closed day	NB6ETU
kbb:closed from	PG)FV]
kbb:closed we	;9aJ4M
kbb:closed you	YFNJ=R
kbb:confirm by	7M5CcW
kbb:confirm you	K;H@ZQ
kbb:contract before	GMf[I5
kbb:contract by	%EGaUT
kbb:contract can	;JIW=a
kbb:contract cancel	QDT8>T
kbb:contract closed	BLkGA9
kbb:contract ends	:?Z>>V
kbb:contract form	UCBD8_
kbb:contract from	HLbMMA
kbb:contract goeson	FDQ9DX
kbb:contract if	b@k8?8
kbb:contract lateby	>NaJFK
kbb:contract leave	IGT@FR
kbb:contract money	KX=cO7
kbb:contract month	9AcNDJ
kbb:contract not	<IRVBT
kbb:contract pay	eKA=GF
kbb:contract period	LNiLM9
kbb:contract price	DHDMNc
kbb:contract renew	;FHOCb
kbb:contract rent	:EhT=G
kbb:contract starts	GA.B@y
kbb:contract we	6MP[YR
kbb:contract year	EFuBA2
kbb:contract you	J?mE9=
kbb:cut by	TFP=7W
kbb:cut money	[H?M?L
kbb:cut we	5D>EFr
kbb:cut you	^7)@:a
kbb:dated amount	;WFF?g
kbb:dated apply	ANINLb
kbb:dated born	IJEMKl
kbb:dated by	bKWE9A
kbb:dated cancel	?I9;<q
kbb:dated cut	9DaMLS
kbb:dated ends	<QpC=<
kbb:dated insurance	FKDLKc
kbb:dated lateby	a5Q[8>
kbb:dated new	-8hF<M
kbb:dated notice	XI>ECR
kbb:dated owed	a95CNE
kbb:dated paid	IIJMBc
kbb:dated pay	LO>G@X
kbb:dated premium	VEDJ:S
kbb:dated received	AHLMHg
kbb:dated refund	XD>Gf=
kbb:dated send	EIFNEf
kbb:dated starts	HK>NKi
kbb:dated tell	8GWKEW
kbb:dated trial	KMGNIa
kbb:dated we	]F5^CC
kbb:dated you	CYWV>J
kbb:day before	V_RH/N
kbb:day by	XBYOL@
kbb:day cancel	?G8l8;
kbb:day ends	'@_B@Q
kbb:day from	5E2FWa
kbb:day if	<BOB;a
kbb:day lateby	cKYDC>
kbb:day not	3G7ga=
kbb:day pay	d=>7:F
kbb:day we	+DN8_T
kbb:day you	8;L^aE
kbb:debit amount	T[HJL@
kbb:debit before	Z^2>-P
kbb:debit by	I%KPWU
kbb:debit dated	Za]E?4
kbb:debit ends	QIk?;9
kbb:debit from	4UQHB[
kbb:debit if	5V?X5a
kbb:debit insurance	C?DLIh
kbb:debit lateby	^X<E>J
kbb:debit leave	78mGA=
kbb:debit money	Ui'a=,
kbb:debit must	CEaF>N
kbb:debit new	;q5IC6
kbb:debit not	:1NN^Z
kbb:debit paid	^M^ML:
kbb:debit pay	[a7<4G
kbb:debit period	EJ;JLg
kbb:debit please	gMMKJ=
kbb:debit send	C<CIa]
kbb:debit valid	BCiEA=
kbb:debit we	EeWX5I
kbb:debit year	cT?[A;
kbb:debit you	MgJ4R<
kbb:deliver by	;AH=Jd
kbb:deliver dated	WCaIi)
kbb:deliver money	mKJ[:0
kbb:deliver owed	;FKN@j
kbb:deliver you	YF2XUK
kbb:discount by	K=:C@^
kbb:discount money	AERJ<d
kbb:discount you	'hAGTT
kbb:dunning by	VC[6JG
kbb:dunning money	bEBNIC
kbb:dunning tell	2JXHXU
kbb:dunning you	UU?LFT
kbb:ends amount	r1?IG7
kbb:ends bill	2a3KKR
kbb:ends by	-GTQUW
kbb:ends contract	27]c?9
kbb:ends dated	"=mA:E
kbb:ends day	MD_a>>
kbb:ends from	4DWKCV
kbb:ends if	PDUW5L
kbb:ends instalment	T^4CBC
kbb:ends insurance	KMoMM0
kbb:ends lateby	fJXJJ0
kbb:ends money	N8GNH_
kbb:ends month	YH<?d?
kbb:ends new	L]7Za1
kbb:ends not	W97>=g
kbb:ends paid	BMKONa
kbb:ends pay	Xj9LI;
kbb:ends period	bDHAF@
kbb:ends tell	<A>aVK
kbb:ends we	9:P]5b
kbb:ends year	5RVZ<I
kbb:ends you	ZLIU@K
kbb:form before	,FU3]O
kbb:form by	5?(WnF
kbb:form dated	EJ?LDe
kbb:form ends	aHFIFQ
kbb:form from	5FVDOa
kbb:form if	BZgGJ6
kbb:form money	vVNE&*
kbb:form month	FEiHC;
kbb:form must	8M9dU4
kbb:form not	PKF<XW
kbb:form owed	[KFKb3
kbb:form pay	=A<L[b
kbb:form permit	=LNH2_
kbb:form send	3_b>SC
kbb:form we	KI^Y;L
kbb:form year	CE]H?M
kbb:form you	"9s.l*
kbb:free by	A;ASgE
kbb:free cancel	<C/*dT
kbb:free deliver	JN:NEf
kbb:free ends	EKDJFa
kbb:free if	:L;DO]
kbb:free month	hO?D@A
kbb:free you	SOh?*=
kbb:from already	'<SO]L
kbb:from by	D@PXLP
kbb:from ends	:J^IIL
kbb:from if	NY^KX5
kbb:from lateby	:L_KY<
kbb:from money	,bLG;]
kbb:from month	eLZNG7
kbb:from not	8cLaY3
kbb:from we	[;Y5OF
kbb:from you	l^=SQ-
kbb:goeson by	Q4Y2;X
kbb:goeson closed	CNGNIf
kbb:goeson ends	@ANE?Y
kbb:goeson from	7;nER6
kbb:goeson money	Wj;HI2
kbb:goeson month	1^PV4N
kbb:goeson new	<b;LLM
kbb:goeson not	GYb<9I
kbb:goeson tell	>M@d<L
kbb:goeson we	UJQcA:
kbb:goeson year	OFW;[H
kbb:goeson you	>CXfb%
kbb:guarantee by	(;j.7M
kbb:guarantee ends	DGaLJE
kbb:guarantee goeson	LEfLK9
kbb:guarantee year	=HPJAW
kbb:guarantee you	=JlON7
kbb:if already	UZ1M2Z
kbb:if amount	qJ=GA1
kbb:if apply	=F8H<l
kbb:if before	V=2=Ha
kbb:if by	a8"XPN
kbb:if can	_@S=a7
kbb:if cancel	SHWc7@
kbb:if cut	DMELGf
kbb:if day	@IQIFa
kbb:if debit	Kg9@9?
kbb:if deliver	f<<J^7
kbb:if discount	<k<MH=
kbb:if ends	4IaH^>
kbb:if form	2?dPJD
kbb:if from	5gIE>H
kbb:if lateby	=Oc;?F
kbb:if leave	FJMY?Z
kbb:if money	t_36,1
kbb:if not	J:TiX3
kbb:if owed	^@,X5T
kbb:if paid	hE9E<C
kbb:if pay	N.B<bT
kbb:if received	hI?WV2
kbb:if renew	,YJP+^
kbb:if send	7HE[=e
kbb:if starts	9=ZI=R
kbb:if tell	6A<S]U
kbb:if visit	8J;KdK
kbb:if want	BNsKG(
kbb:if we	kGVRF2
kbb:if year	1DWb5I
kbb:if you	1]Db[F
kbb:instalment before	RL;L?Y
kbb:instalment bill	@eDNM>
kbb:instalment by	T^W?L>
kbb:instalment ends	bS?IAD
kbb:instalment if	aR9C=O
kbb:instalment lateby	4ZMHFa
kbb:instalment money	v18JGC
kbb:instalment new	aIDOJF
kbb:instalment not	R=QA;Y
kbb:instalment owed	?M>G8d
kbb:instalment premium	AMNONb
kbb:instalment received	;KJNLh
kbb:instalment year	9NFOOc
kbb:instalment you	OIcD?D
kbb:insurance by	JVi7T7
kbb:insurance cancel	aEeR;3
kbb:insurance dated	6E@HCm
kbb:insurance debit	@H[LFT
kbb:insurance ends	<@wB<8
kbb:insurance from	K>_D:J
kbb:insurance goeson	8eZML<
kbb:insurance if	i<7L<a
kbb:insurance leave	1AV9;Y
kbb:insurance money	M=]aHD
kbb:insurance must	3L=>9o
kbb:insurance not	]DS;Z>
kbb:insurance paid	XK9HCT
kbb:insurance pay	DGELHa
kbb:insurance period	CFiDE?
kbb:insurance permit	IN:OMh
kbb:insurance renew	=6;T8n
kbb:insurance starts	=G<F<m
kbb:insurance tell	;IcK<G
kbb:insurance we	BHP@Ia
kbb:insurance year	lQP@=9
kbb:insurance you	@DfS.B
kbb:itself by	eJXD<9
kbb:itself debit	DgIKF:
kbb:itself from	1^BGWV
kbb:itself lateby	>LA=k7
kbb:itself renew	'NBg8U
kbb:itself we	?X?BBT
kbb:itself you	788R?o
kbb:lateby bill	8PWADZ
kbb:lateby by	^PZ@<C
kbb:lateby cancel	4@-s;7
kbb:lateby dated	i>TDf"
kbb:lateby day	K/^cU9
kbb:lateby debit	8J==V]
kbb:lateby deliver	>KUDAY
kbb:lateby from	>LAG@l
kbb:lateby instalment	AY?JCa
kbb:lateby money	acTHI%
kbb:lateby month	*a]O2Q
kbb:lateby owed	-m298V
kbb:lateby pay	[0,<>Y
kbb:lateby premium	Wf5ID9
kbb:lateby received	DLCJCe
kbb:lateby send	hE=Z=D
kbb:lateby tell	]K>XKA
kbb:lateby valid	LImIH1
kbb:lateby visit	7C_>HO
kbb:lateby we	1VCSaO
kbb:lateby week	NEMYV?
kbb:lateby you	@BaWBM
kbb:leave after	;FRBEX
kbb:leave before	5J?dX7
kbb:leave by	?SU[CI
kbb:leave can	SI7bV3
kbb:leave closed	>LmHK4
kbb:leave ends	^GWOQ1
kbb:leave from	QC:E[_
kbb:leave lateby	:Y9h;A
kbb:leave not	<GVIYL
kbb:leave starts	=H[KCP
kbb:leave tell	9JCv(<
kbb:leave we	E8*dNX
kbb:leave you	ef8a)5
kbb:money after	[gBNF2
kbb:money already	NjQG?7
kbb:money apply	g<HNMB
kbb:money before	ZSA;0O
kbb:money bill	fN@JI<
kbb:money by	jBIB7K
kbb:money can	pBO>U*
kbb:money closed	[OMO_9
kbb:money dated	XU9KIR
kbb:money debit	1a;O3[
kbb:money deliver	gFFKE>
kbb:money dunning	RKFN>a
kbb:money ends	i[MGC-
kbb:money form	_??K6X
kbb:money from	]X%N?F
kbb:money if	Mf)]U:
kbb:money instalment	LcOECA
kbb:money itself	5hHMIJ
kbb:money lateby	]>832T
kbb:money month	GfLD:J
kbb:money must	~B:J'/
kbb:money new	M5:aBR
kbb:money not	s8)'/F
kbb:money owed	a3=JQP
kbb:money paid	6GWHBf
kbb:money pay	FN>GHb
kbb:money please	lH?C0E
kbb:money price	GAAM?b
kbb:money received	Q7:C9a
kbb:money refund	K>^Ed;
kbb:money send	NBUG0a
kbb:money starts	i6LNL;
kbb:money subscri	d[?LJ6
kbb:money tell	Q]7C=T
kbb:money unless	VKFfD3
kbb:money want	eAEK?D
kbb:money we	YXJ?=J
kbb:money week	_W7XG?
kbb:money within	RE>K?U
kbb:money year	<fR@;N
kbb:money you	Pa.J)Z
kbb:month amount	V?@IJR
kbb:month before	.KhUH-
kbb:month by	J>cN2J
kbb:month debit	L]9CFK
kbb:month ends	R1a=:K
kbb:month free	@KGMBb
kbb:month from	<[<>4e
kbb:month if	S9MWWD
kbb:month instalment	DIKMNa
kbb:month lateby	R3f>Z:
kbb:month leave	[8oII/
kbb:month money	UX.J@L
kbb:month new	MREF9V
kbb:month not	3V]D]<
kbb:month notice	7HRW[G
kbb:month owed	4;?L]e
kbb:month pay	=F=I<h
kbb:month premium	L[<IHR
kbb:month rent	a]AMA0
kbb:month starts	ZWNB;J
kbb:month tell	]]1V>J
kbb:month unless	CH6m<;
kbb:month we	aba;.1
kbb:month you	HNaaQ6
kbb:must apply	7MXEYN
kbb:must before	a=Z(GB
kbb:must by	H:QcX9
kbb:must cancel	UIOVP;
kbb:must deliver	DK@F;h
kbb:must dunning	OL;GbG
kbb:must ends	/FDV8j
kbb:must form	+KYaU0
kbb:must from	JLPV5T
kbb:must lateby	UV2Qa7
kbb:must money	~B;;6%
kbb:must month	>M5d<V
kbb:must not	%dH,Om
kbb:must paid	oI9KB8
kbb:must pay	c=8:.N
kbb:must please	JNeE3J
kbb:must received	_E7EWA
kbb:must refund	rJ4C29
kbb:must send	WL7AJV
kbb:must tell	/FFaNP
kbb:must you	Q7VGRM
kbb:new amount	0[BJFa
kbb:new apply	<G?JDj
kbb:new before	A<XOJQ
kbb:new bill	WaY@3@
kbb:new by	@5_/PQ
kbb:new can	.Bc9@[
kbb:new closed	GI?N>i
kbb:new day	[W2E4P
kbb:new debit	=v1IT0
kbb:new deliver	:JPI5j
kbb:new ends	JGS90T
kbb:new from	F<7HLl
kbb:new if	HSZ;+a
kbb:new instalment	hZ%D:>
kbb:new lateby	S4b1R>
kbb:new money	Nd1]5>
kbb:new month	b=UJCA
kbb:new must	>Fd=K@
kbb:new owed	/QY;]E
kbb:new pay	]>*@IT
kbb:new period	d@4a7E
kbb:new permit	:;bEU:
kbb:new premium	QmAKG/
kbb:new price	A[IB1X
kbb:new rent	Ia=B4V
kbb:new starts	=EbH8M
kbb:new subscri	7iEY??
kbb:new trial	9@jCM3
kbb:new visit	.2VBZQ
kbb:new we	?P7F8o
kbb:new year	2N9fRM
kbb:new you	@_M]HB
kbb:not after	O@aP.I
kbb:not already	YJ4aUF
kbb:not amount	X]>EBG
kbb:not apply	7W=NPc
kbb:not before	N=LSIP
kbb:not bill	VW9XBK
kbb:not by	b:G^J9
kbb:not can	BF9@aa
kbb:not cancel	89oK*J
kbb:not closed	6GfF7G
kbb:not cut	c?K;@N
kbb:not day	4GG?Ii
kbb:not debit	G<FUUZ
kbb:not deliver	TNF]=M
kbb:not dunning	aM<LFW
kbb:not ends	Y:Z=PE
kbb:not form	7]V[]2
kbb:not from	EUI6Ba
kbb:not goeson	JORpB*
kbb:not if	=8JU]Y
kbb:not insurance	jHSHC5
kbb:not itself	R;GEKa
kbb:not lateby	P=Cd8K
kbb:not money	;h9M8Z
kbb:not must	"U<IUt
kbb:not new	.Cca?=
kbb:not paid	~=W--,
kbb:not pay	Y@JD=Q
kbb:not please	SK=Y=R
kbb:not premium	PI;CA^
kbb:not price	[J6D]F
kbb:not received	]DD@HR
kbb:not renew	&Eac*A
kbb:not send	=J9@Z^
kbb:not subscri	eR;^E9
kbb:not tell	"APcf1
kbb:not valid	9IaGAM
kbb:not visit	1I:GKm
kbb:not want	"T"~"X
kbb:not we	^VOOY0
kbb:not week	;aUGWE
kbb:not year	4:5<bc
kbb:not you	,SPj]A
kbb:notice by	<J7u13
kbb:notice dated	BKCBFn
kbb:notice must	+MLae0
kbb:notice pay	FGGDJa
kbb:notice rent	0MXHKd
kbb:notice tell	9MSUCf
kbb:notice you	JEZ74T
kbb:offer by	1C27Th
kbb:offer ends	:>9E=m
kbb:offer valid	8E"@<}
kbb:offer we	=JFDYR
kbb:offer you	EMHL;^
kbb:owed after	OHBF?Z
kbb:owed amount	^Z4@<0
kbb:owed before	FBaB+W
kbb:owed by	cNVAE?
kbb:owed dated	iL6FEB
kbb:owed day	a<cLC1
kbb:owed debit	YH_NI;
kbb:owed ends	GbTE:G
kbb:owed from	Z6@H7Y
kbb:owed if	VDMC4Z
kbb:owed instalment	X^?KD?
kbb:owed lateby	=>@KDj
kbb:owed leave	:NGECa
kbb:owed money	[F=@KT
kbb:owed new	]gFOK0
kbb:owed not	@FW?Ba
kbb:owed paid	<NIONg
kbb:owed pay	cN@G@F
kbb:owed received	A>DNLj
kbb:owed refund	6FGK>n
kbb:owed renew	?>a@?H
kbb:owed we	ZfKRV3
kbb:paid after	XJ:HFR
kbb:paid before	oG:>7:
kbb:paid by	cKQ@1K
kbb:paid debit	2M?JDa
kbb:paid ends	4K8MJs
kbb:paid lateby	MK=BZO
kbb:paid money	A@<MEh
kbb:paid not	[INDY7
kbb:paid owed	4BHLCn
kbb:paid pay	B=KMLc
kbb:paid thanks	=NLONb
kbb:paid we	EEAJ:f
kbb:paid within	yMAM@(
kbb:paid you	HUI=4_
kbb:pay after	>DZNJ[
kbb:pay already	eaBF>1
kbb:pay amount	aEAA9M
kbb:pay before	g>08'U
kbb:pay bill	WFB>3Y
kbb:pay by	tP:?1F
kbb:pay can	^LX>E=
kbb:pay dated	FK:DB_
kbb:pay day	o8>F<:
kbb:pay debit	7s>D>9
kbb:pay ends	H,NG?a
kbb:pay form	uFTHT&
kbb:pay from	VR5J@P
kbb:pay goeson	gaPHF'
kbb:pay if	mHW867
kbb:pay instalment	~IJML"
kbb:pay insurance	(:dKQS
kbb:pay lateby	_<-?IO
kbb:pay leave	MUdKH;
kbb:pay money	PO@C@a
kbb:pay month	@?GLKd
kbb:pay must	n:6-%F
kbb:pay new	<NHF]W
kbb:pay not	_<J(<P
kbb:pay owed	TT7F3S
kbb:pay period	BJ=KLn
kbb:pay please	tK@:2<
kbb:pay premium	J:BDG]
kbb:pay received	G?IHHb
kbb:pay refund	@NNONa
kbb:pay rent	jI8FA@
kbb:pay starts	Hf7MRB
kbb:pay subscri	aI0_9>
kbb:pay tell	dKC5aD
kbb:pay we	l@/2>J
kbb:pay year	W>:<7[
kbb:pay you	Va":.d
kbb:period already	bG/KFH
kbb:period bill	=H7LFu
kbb:period by	V>XG4M
kbb:period if	UZZT69
kbb:period insurance	;BgGDA
kbb:period money	L7=CFa
kbb:period month	<EaF_B
kbb:period owed	T=HLGS
kbb:period pay	M=AJK[
kbb:period starts	;C9A?w
kbb:period we	DJKMBb
kbb:permit before	>M1Xa=
kbb:permit by	BCa>^<
kbb:permit cancel	INbJKB
kbb:permit dated	CK:K@k
kbb:permit ends	3BVP.W
kbb:permit insurance	EKaLGC
kbb:permit must	7JlA3G
kbb:permit not	HJb=Y:
kbb:permit owed	5EmF,O
kbb:permit period	@LSKKY
kbb:permit premium	_G5GEK
kbb:permit valid	HIiI?=
kbb:permit year	9IXZ=K
kbb:permit you	:Aq>A:
kbb:please amount	kKILA6
kbb:please before	PBTJW?
kbb:please bill	AV<D<g
kbb:please by	U@DTc*
kbb:please form	>I>@k?
kbb:please lateby	eJT=6B
kbb:please money	qD>H97
kbb:please not	4B_XGW
kbb:please pay	~GGH6-
kbb:please send	eF/Oc)
kbb:please tell	8RG6^W
kbb:please visit	ELYG9[
kbb:please we	aDJUE?
kbb:please within	aHC>6Q
kbb:please you	R6D+t8
kbb:premium before	XG<><W
kbb:premium by	X;80A^
kbb:premium debit	@_AGFG
kbb:premium ends	=[<NKY
kbb:premium from	J9?C@m
kbb:premium if	Ag;H@R
kbb:premium insurance	AY?LI[
kbb:premium lateby	aC=?@Q
kbb:premium money	S_,CCS
kbb:premium month	gB@HI>
kbb:premium must	kJ=F6=
kbb:premium new	[a7[8@
kbb:premium not	fG:8;I
kbb:premium owed	P0BD/a
kbb:premium paid	iA6IBG
kbb:premium pay	O^@HEM
kbb:premium period	VUOD>K
kbb:premium received	_H:IFJ
kbb:premium tell	AMNONb
kbb:premium we	Ea@G?U
kbb:premium year	cWJ>><
kbb:premium you	WTLH?I
kbb:price apply	JECNId
kbb:price by	;4J1X_
kbb:price from	E@;aB^
kbb:price guarantee	<GU<SP
kbb:price if	X=*5YS
kbb:price money	<VZ;-Z
kbb:price new	=HHL@h
kbb:price owed	i;;M8B
kbb:price paid	eOKND<
kbb:price valid	HL6MCl
kbb:price you	K;Q?7a
kbb:received after	RB<IFT
kbb:received amount	O?D@@[
kbb:received before	TB,a0N
kbb:received by	c@>UU;
kbb:received ends	7aJKIU
kbb:received from	,a^HaB
kbb:received lateby	NK;aEJ
kbb:received money	;?@EDn
kbb:received not	VF<J+a
kbb:received owed	AL<LFk
kbb:received paid	7NBNKn
kbb:received please	lGGIW/
kbb:received premium	(?JKJw
kbb:received send	<GEHPa
kbb:received thanks	fJJMJ=
kbb:received visit	@MIMKe
kbb:received we	RD-]b/
kbb:received you	I49J?n
kbb:refund amount	RAEG?W
kbb:refund bill	7NRMB_
kbb:refund by	QH3;ZP
kbb:refund debit	VF6IIX
kbb:refund money	:4TDCf
kbb:refund received	5?aFHP
kbb:refund we	aHCG9H
kbb:refund you	:2@U9p
kbb:renew before	*Z_XC?
kbb:renew by	BAOc=O
kbb:renew contract	BHOKDa
kbb:renew dated	4aa1?>
kbb:renew ends	a<MDIK
kbb:renew from	TBR]7G
kbb:renew if	[aM<FH
kbb:renew itself	1JET3i
kbb:renew money	LXCdF6
kbb:renew month	P>Kj;@
kbb:renew not	M?9l3I
kbb:renew tell	GJ<j5W
kbb:renew unless	BIUaE5
kbb:renew we	X@@_Z9
kbb:renew year	3e4r6>
kbb:renew you	<IYbS:
kbb:rent before	VA^93L
kbb:rent by	C<^-VH
kbb:rent cancel	HKhHH:
kbb:rent ends	I4YD;R
kbb:rent free	=HZLIU
kbb:rent goeson	@]cID-
kbb:rent if	YJHa7L
kbb:rent lateby	hLXAD2
kbb:rent leave	UIaCCB
kbb:rent money	W_<H?E
kbb:rent month	7A^@ZE
kbb:rent must	JM>AAb
kbb:rent not	ZE<a6G
kbb:rent owed	_S0HNE
kbb:rent pay	g=9J<D
kbb:rent period	]KYML>
kbb:rent starts	IHEF@e
kbb:rent we	6Z3KBm
kbb:rent year	)VcWCE
kbb:rent you	Z1lU06
kbb:send before	B?JIaM
kbb:send bill	>XDJa>
kbb:send by	I>1Cq@
kbb:send debit	5_9_@L
kbb:send ends	AHAJ@g
kbb:send form	4DaH^?
kbb:send lateby	CF>TTU
kbb:send money	KM;B"f
kbb:send owed	/9>Kaf
kbb:send pay	PBIF6[
kbb:send we	O>WLe0
kbb:send year	PM;GL]
kbb:send you	BF)7c]
kbb:starts amount	?JNNOb
kbb:starts by	LBgE1G
kbb:starts dated	AGHK@d
kbb:starts ends	SDmD@3
kbb:starts from	7Fh=:@
kbb:starts month	WVRL@J
kbb:starts you	1CQT8^
kbb:subscri before	3HB9Tb
kbb:subscri cancel	4=X_7O
kbb:subscri dated	?J7FJm
kbb:subscri ends	[>^DAA
kbb:subscri goeson	Y<QX<L
kbb:subscri if	I:GVAa
kbb:subscri lateby	/FFm8P
kbb:subscri leave	0<NRPW
kbb:subscri money	eiRXB%
kbb:subscri month	K9aYB?
kbb:subscri not	^=Dg,?
kbb:subscri owed	J_GI<O
kbb:subscri paid	aDhGJ1
kbb:subscri renew	'VCaPV
kbb:subscri valid	DIeBH>
kbb:subscri want	RL7aAP
kbb:subscri we	SH7>Ka
kbb:subscri year	8J[FXG
kbb:subscri you	O:TMWF
kbb:tell already	?@IJ3h
kbb:tell amount	JFM@I[
kbb:tell before	>=BWYL
kbb:tell by	"?Jf[F
kbb:tell can	XN<>c:
kbb:tell cancel	CKOYQ:
kbb:tell contract	:K<H?p
kbb:tell dated	<>7E=w
kbb:tell ends	ga=A9>
kbb:tell form	LLV?a?
kbb:tell from	L<GXd9
kbb:tell if	;?6W0n
kbb:tell insurance	JOdFN@
kbb:tell lateby	'CUhG>
kbb:tell must	(H,yM;
kbb:tell not	&BFoBS
kbb:tell notice	=N;h9E
kbb:tell pay	iAE[C8
kbb:tell permit	@I0XFm
kbb:tell send	QCY>4Z
kbb:tell we	+HHje,
kbb:tell year	@DaHYE
kbb:tell you	D:QJOZ
kbb:thanks money	bMOOO>
kbb:thanks you	aB4DNS
kbb:trial by	:FaRFK
kbb:trial from	KM9LBg
kbb:trial owed	BEZIZ3
kbb:trial premium	CElKI4
kbb:unless cancel	IUGaF<
kbb:unless if	HM>aHH
kbb:unless tell	BHEh;<
kbb:unless we	Ha7^MD
kbb:unless you	SB1n8:
kbb:valid by	5Cf<;P
kbb:valid day	AGcBEB
kbb:valid from	QA^D;L
kbb:valid year	FOiMH7
kbb:valid you	a<fD99
kbb:visit before	NJX;@R
kbb:visit by	VBP9TJ
kbb:visit from	FLLL=e
kbb:visit if	NH?CXO
kbb:visit lateby	@LMB]H
kbb:visit money	ZFAK@O
kbb:visit pay	hJFFB>
kbb:visit premium	cHAGAI
kbb:visit we	6JZGDf
kbb:visit you	UM+?M]
kbb:want by	R?CEk5
kbb:want goeson	3UbO4I
kbb:want if	PJ;Vk.
kbb:want leave	*RBv<<
kbb:want money	eEFF=F
kbb:want must	2MjFK:
kbb:want not	+WBp.S
kbb:want pay	rK@B>3
kbb:want renew	NMMg8E
kbb:want tell	.HX^ME
kbb:want we	YAKc(G
kbb:want you	J=daN"
kbb:we after	b=BA+W
kbb:we already	SW9G:W
kbb:we amount	aY/80S
kbb:we apply	MK=GFa
kbb:we before	[?,R_D
kbb:we bill	TY=IAO
kbb:we by	ND;ZSP
kbb:we can	NASaP>
kbb:we cancel	n3Z-7E
kbb:we closed	VJ6HNZ
kbb:we confirm	SC[G7N
kbb:we contract	5@eC:L
kbb:we cut	J@5JDe
kbb:we dated	TI>K>[
kbb:we day	VXWU7@
kbb:we debit	_dEHD+
kbb:we deliver	DJDaaF
kbb:we ends	g3G8.R
kbb:we form	&DTDiE
kbb:we free	CKaM=K
kbb:we from	Oa)?0Z
kbb:we goeson	Da[PY0
kbb:we guarantee	EMVJ>R
kbb:we if	XfC63O
kbb:we instalment	WQaLE<
kbb:we insurance	8I4J[b
kbb:we leave	a2=+2c
kbb:we money	NaDC8K
kbb:we month	D;[7-b
kbb:we must	bH>nO'
kbb:we new	cR;O=H
kbb:we not	;+aMTW
kbb:we notice	8M[b=M
kbb:we offer	MNCOJb
kbb:we paid	MIAEcB
kbb:we pay	"*@?A~
kbb:we permit	?KGJR[
kbb:we please	n?DPU%
kbb:we price	ED:J[U
kbb:we refund	)7YZ>]
kbb:we renew	PWEk5A
kbb:we rent	/FPBYT
kbb:we send	(<D3Px
kbb:we starts	K92HaW
kbb:we subscri	,CVU[I
kbb:we tell	*DRaA_
kbb:we valid	=[K@aL
kbb:we visit	j>MDFA
kbb:we want	VILC9T
kbb:we week	YI>J>X
kbb:we within	kLFH;C
kbb:we year	X7aA1L
kbb:week already	EJ?NEj
kbb:week before	^Ih727
kbb:week by	QG<AP[
kbb:week from	JJDLEh
kbb:week money	?LG]XE
kbb:week paid	5@FLIn
kbb:week starts	9EQGTT
kbb:week you	eaPC4<
kbb:within before	SLC=RQ
kbb:within by	LH?FZO
kbb:within day	>?ZC=Z
kbb:within we	aK=MJL
kbb:within week	YL?G6T
kbb:year already	ANgICB
kbb:year before	9:(NeU
kbb:year by	Q5]>RD
kbb:year debit	PbDLFA
kbb:year ends	E<kD?D
kbb:year from	V9TBTN
kbb:year guarantee	;DrFU/
kbb:year if	,GUi-X
kbb:year instalment	aJ>KGT
kbb:year insurance	@QGHD]
kbb:year lateby	;MdH]9
kbb:year leave	6BITXS
kbb:year money	ijEM1%
kbb:year new	RDVGc1
kbb:year not	9J[d@=
kbb:year offer	=JFDYR
kbb:year owed	^AUFT;
kbb:year paid	IMdMJB
kbb:year premium	XO;GCS
kbb:year price	Z^aIF7
kbb:year renew	CDcMDG
kbb:year rent	6]>F?Z
kbb:year subscri	YWOSc1
kbb:year tell	CH,SV[
kbb:year unless	IL8dGB
kbb:year we	[Y2@SL
kbb:year you	4[_c=B
kbb:you after	JAdM2P
kbb:you already	>[4MXX
kbb:you amount	eNe=88
kbb:you apply	<?L<aU
kbb:you bill	fF;MKG
kbb:you born	LMZK<O
kbb:you by	J<SP_I
kbb:you can	?>@fVQ
kbb:you cancel	:?>r=J
kbb:you closed	V?HO/W
kbb:you confirm	;BLHEb
kbb:you contract	S;bR-H
kbb:you cut	K7P?OW
kbb:you dated	VC[[>D
kbb:you day	AZG6XT
kbb:you debit	FbYM:H
kbb:you deliver	4:]7OT
kbb:you discount	O;dF5P
kbb:you dunning	_EOHZ@
kbb:you ends	S=n?F7
kbb:you form	;ab@OG
kbb:you free	ULj/D:
kbb:you from	ZZ:JBU
kbb:you goeson	<Dn89E
kbb:you guarantee	,M^90U
kbb:you if	ALS99a
kbb:you instalment	U[Z?8C
kbb:you insurance	Q;dI+M
kbb:you itself	=VDP]N
kbb:you lateby	YR[MK?
kbb:you leave	EGgV;A
kbb:you money	>P:=?s
kbb:you month	=M]KOM
kbb:you must	NaQLc/
kbb:you new	Ke)>i>
kbb:you not	*VT^LP
kbb:you notice	0H>m]8
kbb:you offer	6YIB;Y
kbb:you owed	QFK@Ca
kbb:you paid	1ODG/v
kbb:you pay	iUK?/E
kbb:you period	>:nYG>
kbb:you permit	1MlIV>
kbb:you please	N@KVY@
kbb:you premium	neBF):
kbb:you price	a9f7+>
kbb:you refund	9:H6'x
kbb:you renew	>DGf?T
kbb:you rent	f+Z?5J
kbb:you send	C9%I[e
kbb:you starts	.G"?Zf
kbb:you subscri	WC^N?C
kbb:you tell	FKJ^]>
kbb:you trial	S8dN+B
kbb:you valid	9FcMS>
kbb:you visit	XG78ZO
kbb:you want	IDagV"
kbb:you we	FFfJSA
kbb:you week	b7[=G?
kbb:you within	;CSA2j
kbb:you year	NEgIP:
kf:after	^Hai?)
kf:amount	KH;GGk
kf:apply	@;aGQM
kf:before	DKg?KM
kf:bill	RF3EXY
kf:born	?6ZA:[
kf:can	UNY=b:
kf:cancel	)YTElG
kf:closed	HB/KCr
kf:confirm	7CMW"l
kf:contract	IVAN/c
kf:cut	t7>9+V
kf:dated	Q;JTKX
kf:day	;DaHRT
kf:debit	3~PR>4
kf:deliver	LL@8YW
kf:discount	Ua@>TI
kf:dunning	~B</-D
kf:ends	KIFHOa
kf:free	J-MEoD
kf:goeson	3fZ_A@
kf:guarantee	LJ]?PJ
kf:if	^UaKR3
kf:insurance	Se]A)E
kf:itself	6jJAQP
kf:leave	MaIGRI
kf:money	SMNEDa
kf:month	N@b[4J
kf:must	;FTIaQ
kf:new	L=Ta7X
kf:not	JOgOCF
kf:notice	8LrIC@
kf:offer	A:BMSa
kf:owed	NM)LKk
kf:paid	3/a@Ap
kf:pay	[o3CIJ
kf:permit	R8l=O>
kf:please	WFJ;aI
kf:premium	PFcRS9
kf:received	71J>So
kf:refund	83PRSb
kf:renew	+PoJ>I
kf:send	QW>@H[
kf:starts	a@DEFS
kf:subscri	VADfLI
kf:tell	8ISLTZ
kf:thanks	f@0AIU
kf:trial	MDY?]E
kf:unless	O4]aL<
kf:valid	=FDK7m
kf:visit	BIR>N]
kf:want	HZdB>D
kf:week	4B_NHW
kf:year	?FLaHZ
kf:you	=YUHOW
kk: {D} 	CBL;Po
kk: {D} after	48K70s
kk: {D} already	W>:DCa
kk: {D} amount	-EEIFs
kk: {D} before	Q:(?YV
kk: {D} by	W?=@aH
kk: {D} by you	9MIMDl
kk: {D} can	JN?MGb
kk: {D} closed	O7+>O]
kk: {D} day	?=D?)o
kk: {D} debit	Y5@GAT
kk: {D} debit money	Bb>HHD
kk: {D} ends	?DSE6c
kk: {D} form	EHHK9g
kk: {D} from	O3%5Bh
kk: {D} from you	<D]E?M
kk: {D} goeson	QA5A5g
kk: {D} if	Q?+6Oe
kk: {D} if you	aCK;RF
kk: {D} insurance	3<LC?c
kk: {D} lateby	X;,P*a
kk: {D} lateby day	;JLfE9
kk: {D} lateby trial	DBeH?=
kk: {D} money	i?O?3G
kk: {D} money closed	hFKKG:
kk: {D} money from	:IJNBj
kk: {D} money not	8KKLKk
kk: {D} money owed	j<GLK9
kk: {D} money paid	"CJLL~
kk: {D} money pay	bGJNHB
kk: {D} money we	=LFOJi
kk: {D} money you	<cAFFF
kk: {D} month	Y?/GBY
kk: {D} new	@F4I3x
kk: {D} not	P;"0"~
kk: {D} not if	;K6AYZ
kk: {D} not you	9:7^4a
kk: {D} paid	"<?HB~
kk: {D} pay	a:6D9J
kk: {D} pay within	DOINKa
kk: {D} period	XJCF?a
kk: {D} permit	754?;p
kk: {D} please	R>>EGX
kk: {D} premium	-A]E:a
kk: {D} received	4<<CAn
kk: {D} send	@=7?*{
kk: {D} starts	<KOI=^
kk: {D} tell	CG?D>o
kk: {D} thanks you	3H=KHt
kk: {D} valid	CD9C=f
kk: {D} visit	=G:HNa
kk: {D} we	".@<;{
kk: {D} we before	ME7K7b
kk: {D} we money	da5:78
kk: {D} we not	=HaF<M
kk: {D} we you	.=*HQl
kk: {D} year	V>S<LM
kk: {D} you	U&"*bX
kk: {D} you before	QJ[L8L
kk: {D} you can	=O8]^H
kk: {D} you from	EK?KCj
kk: {D} you money	YZ>KBF
kk: {D} you not	FIRG@a
kk: {D} you pay	SLGL:a
kk: {D} you received	HMDJ=i
kk: {D} you subscri	DD6FeG
kk: {D} you we	>B4BUa
kk:after {D} 	^-H9LN
kk:already by {D} 	8@?Ca^
kk:already {D} 	6*H<7q
kk:already {D} money	5DAMFp
kk:amount before {D} 	OP]=9J
kk:amount by {D} 	i;9<.J
kk:amount lateby {D} you	>GMKKd
kk:amount money {D} 	d<4JGG
kk:amount money {D} money	<3KLMk
kk:amount owed {D} 	TY9I2K
kk:amount we {D} 	FEJNIa
kk:amount {D} 	J>1A:i
kk:amount {D} money	'8@JK~
kk:amount {D} you	7SJNNa
kk:apply from {D} 	IGBMHf
kk:apply {D} 	9H9H7w
kk:before by {D} 	YJT@<P
kk:before debit {D} money amount	DKNNNa
kk:before ends {D} 	NGA<Ec
kk:before not {D} 	@O^GFU
kk:before we {D} 	X]3:]:
kk:before you {D} 	aSGF2G
kk:before {D} 	>%]a_8
kk:before {D} money	B9B@Kc
kk:before {D} we	ZK?H=[
kk:bill by {D} 	aD6VTF
kk:bill dated {D} dated owed	BOOONa
kk:bill dated {D} owed dated	1NMNOo
kk:bill ends {D} 	^60H=R
kk:bill from {D} 	IICOLg
kk:bill money {D} 	W?HNMN
kk:bill owed {D} 	S?BI5V
kk:bill period {D} 	8JIF]S
kk:bill you {D} 	>R>JNb
kk:bill you {D} money	GHNONb
kk:bill {D} 	@;AFJu
kk:bill {D} money	(cKJIN
kk:born dated {D} 	JMEOLa
kk:born {D} 	CC<HA~
kk:by already {D} 	I4MLTU
kk:by before {D} 	YMDJb3
kk:by dated {D} 	fM_MI3
kk:by day {D} 	@MEK^S
kk:by debit {D} 	BGFNNc
kk:by debit {D} money	8GNOOi
kk:by ends {D} 	TJAI>^
kk:by from {D} 	9H_LEJ
kk:by itself {D} 	Ja>CIL
kk:by lateby {D} 	SE^=-V
kk:by owed {D} 	8_KL>K
kk:by owed {D} money	EjMMJ.
kk:by we {D} 	S?YG?P
kk:by you {D} 	dK2E.L
kk:by {D} 	70Y,Hm
kk:by {D} after	DMgIA<
kk:by {D} by	]M@MFO
kk:by {D} closed	BM8HAi
kk:by {D} free	=KOH6h
kk:by {D} if you	bK=AQ7
kk:by {D} money	V6,=6Y
kk:by {D} not	WH[RI9
kk:by {D} pay	]L>@?Q
kk:by {D} please	=G:EnC
kk:by {D} we	JB';Dj
kk:by {D} you	K=3_C^
kk:by {D} you can	MKLZU@
kk:can after {D} 	9GYJ=V
kk:can before {D} 	RK>XRG
kk:can by {D} 	D=Na^A
kk:can from {D} 	JEMA*g
kk:can pay {D} 	hM?HH9
kk:can you {D} 	TEG]6I
kk:can {D} 	5=19;u
kk:cancel before {D} 	9FNX6T
kk:cancel by {D} 	'?*s^2
kk:cancel by {D} you insurance	CODdBG
kk:cancel can {D} 	JLCaCB
kk:cancel from {D} 	NLaJM@
kk:cancel lateby {D} 	MH6f88
kk:cancel you {D} 	F?6:Am
kk:cancel {D} 	"%SK"j
kk:closed already {D} 	]J9JFO
kk:closed amount {D} 	@LLNMf
kk:closed amount {D} money	?MMOOd
kk:closed by {D} 	UBN4MS
kk:closed day {D} 	SC8GYL
kk:closed from {D} 	GI:JAm
kk:closed you {D} 	aFKK@P
kk:closed {D} 	%;<ALt
kk:closed {D} by	KNJN<j
kk:confirm you {D} 	IB>KdA
kk:contract by {D} 	2HLP+c
kk:contract dated {D} 	LMAMKc
kk:contract ends {D} 	%AO?Ca
kk:contract form {D} 	VF.F9d
kk:contract starts {D} 	NN=MKd
kk:contract {D} 	43V.8a
kk:contract {D} renew year	ONcJO>
kk:cut by {D} 	<GT?>Y
kk:cut from {D} 	BJ@LIk
kk:cut you {D} 	]>;GCN
kk:cut {D} 	.=/C+~
kk:dated amount {D} 	*7HG:|
kk:dated bill {D} 	6AIMKu
kk:dated born {D} 	IJEMKl
kk:dated by {D} 	QLqIA+
kk:dated cut {D} 	>EHNNh
kk:dated debit {D} 	MQ?IET
kk:dated ends {D} 	SEjB;4
kk:dated lateby {D} 	[8YM9A
kk:dated new {D} 	>=cK?E
kk:dated not {D} 	dMEMDA
kk:dated notice {D} 	^J@GEJ
kk:dated owed {D} 	s<5ES%
kk:dated pay {D} 	US@HAL
kk:dated premium {D} 	WFDJ;R
kk:dated received {D} 	AHLMHg
kk:dated refund {D} 	2G?JgA
kk:dated send {D} 	EIFNEf
kk:dated starts {D} 	KLENLb
kk:dated tell {D} 	BJ>IHh
kk:dated trial {D} 	KMGNIa
kk:dated you {D} 	1X/a>U
kk:dated {D} 	5E.BS{
kk:dated {D} amount money	=J]LGI
kk:dated {D} dated	@MHMGh
kk:dated {D} pay	5MINJo
kk:day after {D} 	8CZICT
kk:day before {D} 	HaUT8H
kk:day cancel {D} 	?G8l8;
kk:day ends {D} 	8BUBBU
kk:day from {D} 	?H<G8p
kk:day lateby {D} 	eMLGH=
kk:day pay {D} 	o>C@C7
kk:day you {D} 	@>9_SN
kk:day {D} 	"6))cd
kk:debit before {D} 	]X4@0Q
kk:debit by {D} 	P)HYNR
kk:debit ends {D} 	3MkF>>
kk:debit from {D} 	A=;LHm
kk:debit insurance {D} 	F@@LIh
kk:debit money {D} 	Ii7ED5
kk:debit new {D} 	AkGJF5
kk:debit not {D} 	L6AD9i
kk:debit pay {D} 	Ge@LK9
kk:debit year {D} money	gHBMI=
kk:debit you {D} 	X_,ANC
kk:debit {D} 	Yb>5'A
kk:deliver by {D} 	:C9BQa
kk:deliver you {D} 	GMFa=W
kk:deliver {D} 	"5E=Lo
kk:deliver {D} money	V@FI@R
kk:discount by {D} 	M>=EAZ
kk:discount from {D} 	ILLNMa
kk:discount {D} 	AD>EY^
kk:dunning by {D} 	ZDK>PM
kk:dunning by {D} if renew	JNkHG/
kk:dunning {D} 	OO)A#k
kk:ends amount {D} 	aDCKID
kk:ends amount {D} money	p3IMO3
kk:ends by {D} 	67TMUV
kk:ends by {D} renew month	NOfJN<
kk:ends by {D} renew year	NOgIN=
kk:ends contract {D} 	=<X^E>
kk:ends dated {D} 	1>k@<?
kk:ends day {D} 	EId]@>
kk:ends from {D} 	5D_KFL
kk:ends instalment {D} 	^^5GG8
kk:ends insurance {D} 	KMmNN2
kk:ends period {D} 	cCKAF8
kk:ends year {D} 	6TM>CV
kk:ends you {D} 	gNT21>
kk:ends {D} 	NHd5:H
kk:ends {D} money	k**IBC
kk:form before {D} 	0GL6bP
kk:form by {D} 	;@*AeS
kk:form by {D} if you	VM=^<L
kk:form by {D} please	COLKj1
kk:form you {D} 	6GaFWA
kk:form {D} 	A0(6Kn
kk:free by {D} 	(@GTZQ
kk:free ends {D} 	IMBKJa
kk:free {D} 	47DBaH
kk:from already {D} 	*=NJbJ
kk:from by {D} 	:AOW[P
kk:from money {D} 	=EKN?k
kk:from you {D} 	aj8@1>
kk:from you {D} money	^aINK;
kk:from you {D} you	a@CLCJ
kk:from {D} 	H9)ESx
kk:from {D} already	MJFM@l
kk:from {D} closed	CLKOHa
kk:from {D} if	JGFJBc
kk:from {D} money	Z4CFHN
kk:from {D} new	MH;LJf
kk:from {D} we	AHFLDe
kk:from {D} we money	]eAIJ2
kk:from {D} you	D8=B3{
kk:from {D} you pay	7H;KLp
kk:from {D} you we	HG/G4|
kk:goeson by {D} 	U8M4C[
kk:goeson closed {D} 	DNHNKc
kk:goeson from {D} 	K@kKF7
kk:goeson {D} 	(&=NPl
kk:guarantee by {D} 	.:d1>P
kk:guarantee you {D} 	C?YHDO
kk:guarantee {D} 	4=Y?3O
kk:if already {D} 	aZ<I<=
kk:if before {D} 	N@7?N^
kk:if by {D} 	K:"AZX
kk:if debit {D} 	@jEJG6
kk:if lateby {D} 	:EbFAE
kk:if not {D} 	LEP68a
kk:if renew {D} 	;WA>>]
kk:if renew {D} unless if	JKb?L>
kk:if we {D} 	CAFI8l
kk:if you {D} 	7[D46g
kk:if {D} 	J"+RY_
kk:instalment by {D} 	X@]AP9
kk:instalment ends {D} 	oVCJC0
kk:instalment money {D} 	j+BLLB
kk:instalment money {D} money	hHOPP;
kk:instalment owed {D} 	GV@H<W
kk:instalment owed {D} money	kGJNF;
kk:instalment paid {D} 	7HJNNj
kk:instalment pay {D} 	;[KOMV
kk:instalment received {D} 	@MMONb
kk:instalment you {D} 	8:SKE[
kk:instalment {D} 	Gg">5Z
kk:instalment {D} money	aKCFF?
kk:insurance by {D} 	VEcCG@
kk:insurance cancel {D} 	KLfFJ:
kk:insurance dated {D} 	8EFKGe
kk:insurance ends {D} 	5BoA>?
kk:insurance from {D} paid by	KJaNNA
kk:insurance from {D} we you	FEaOOD
kk:insurance leave {D} 	;DW=<T
kk:insurance period {D} 	GIaDED
kk:insurance renew {D} 	?:SHJU
kk:insurance starts {D} 	EI0J?q
kk:insurance year {D} 	fF@EHC
kk:insurance you {D} 	DKdJA@
kk:insurance {D} 	J+a9"U
kk:itself by {D} 	aKFHCG
kk:itself lateby {D} 	;LA=k8
kk:itself renew {D} 	E>7aEd
kk:itself {D} 	X8DGAU
kk:lateby by {D} 	UAQ8>S
kk:lateby cancel {D} 	=E2n=5
kk:lateby dated {D} 	SBQEi1
kk:lateby day {D} 	O3dJ9D
kk:lateby from {D} 	>LAG@l
kk:lateby money {D} 	JcHKL3
kk:lateby month {D} cancel	IMaFMF
kk:lateby pay {D} 	g14;=F
kk:lateby pay {D} money	-BKJMt
kk:lateby visit {D} 	2C[>JT
kk:lateby we {D} 	DL@HAf
kk:lateby you {D} 	;A^@XB
kk:lateby {D} 	N"%<Rl
kk:lateby {D} you	IHEP=a
kk:leave after {D} 	;FRBEX
kk:leave by {D} 	<>_KHN
kk:leave we {D} 	H<9A>h
kk:leave you {D} 	bWS:=2
kk:leave {D} 	"8+YXe
kk:leave {D} money	?FKLCh
kk:money after {D} 	;eHNMR
kk:money before {D} 	S4O<7V
kk:money by {D} 	aHLC.P
kk:money by {D} money by	gKNOM;
kk:money by {D} please	hMNOA:
kk:money by {D} you	l=[JI,
kk:money by {D} you insurance	jLI@L9
kk:money can {D} 	ZCS@Z=
kk:money dated {D} 	aKLOMA
kk:money debit {D} 	<aQDFN
kk:money ends {D} 	lHUHD.
kk:money ends {D} not paid	BMDNOa
kk:money from {D} 	YC8LKT
kk:money if {D} 	2IAHGm
kk:money lateby {D} 	^A;64P
kk:money month {D} 	1aDJMU
kk:money not {D} 	VE<>?W
kk:money owed {D} 	s0@K>>
kk:money paid {D} 	";VKLw
kk:money received {D} 	1?@KIw
kk:money starts {D} 	a;JOND
kk:money we {D} 	dK@LD=
kk:money you {D} 	dC4B.Q
kk:money {D} 	SKTA8N
kk:money {D} money	5%CIJt
kk:month before {D} 	<InG93
kk:month by {D} 	/6aS9S
kk:month debit {D} 	[a=FF6
kk:month ends {D} 	V8T@@N
kk:month lateby {D} 	_7V@a2
kk:month leave {D} 	GFaLKD
kk:month money {D} 	06HMNs
kk:month new {D} 	RI5H;^
kk:month starts {D} 	[YGH?I
kk:month {D} 	X)@7Ea
kk:month {D} money	>D7BLk
kk:must before {D} 	CD]7PM
kk:must by {D} 	E9_aR9
kk:must ends {D} 	<K6DIk
kk:must lateby {D} 	VE>P_.
kk:must not {D} 	EKZ7ZL
kk:must we {D} 	a;5[-L
kk:must {D} 	n9;=84
kk:new amount {D} 	2XCKHa
kk:new before {D} 	G@U=NR
kk:new bill {D} 	1Q9G=b
kk:new by {D} 	M:M6US
kk:new closed {D} 	HJAN?g
kk:new day {D} 	_:8E4S
kk:new debit {D} 	.w4D58
kk:new deliver {D} 	;J8K9r
kk:new ends {D} 	=IL:1_
kk:new from {D} 	H?:I>u
kk:new instalment {D} 	l96HBI
kk:new lateby {D} 	Q7^1SC
kk:new money {D} 	@iFLK6
kk:new owed {D} 	8ER?h?
kk:new pay {D} 	A?>BFh
kk:new pay {D} money	r7JLJ.
kk:new renew {D} 	D9V79a
kk:new rent {D} 	=[7K>]
kk:new starts {D} 	FGCKBl
kk:new visit {D} 	2:5ET]
kk:new you {D} 	D==BQa
kk:new {D} 	35#8al
kk:new {D} money	q69I94
kk:not after {D} 	RAW=8K
kk:not before {D} 	8?X-Hc
kk:not by {D} 	C;6aUS
kk:not cancel {D} 	?EQ_@G
kk:not closed {D} 	?IdM?E
kk:not ends {D} 	W>TDBL
kk:not owed {D} 	aD;J?L
kk:not paid {D} 	LG+DCa
kk:not pay {D} 	a:AG@G
kk:not renew {D} 	9EW]DC
kk:not visit {D} 	<K@KUa
kk:not you {D} 	%9P9U_
kk:not {D} 	K4*@#~
kk:notice dated {D} 	CKCBGl
kk:notice {D} 	T>;3:a
kk:offer by {D} 	<G6A4n
kk:offer ends {D} 	<?-G@v
kk:offer {D} 	EF;JDj
kk:owed amount {D} 	x6?ED1
kk:owed amount {D} money	<lHKJ%
kk:owed before {D} 	<CbF2Y
kk:owed by {D} 	PUK<QN
kk:owed by {D} money	S<CJAT
kk:owed dated {D} 	dO6EED
kk:owed dated {D} paid money	xNPOL(
kk:owed ends {D} 	Mf[J>9
kk:owed from {D} 	V6HNJc
kk:owed money {D} amount money	2GNNOn
kk:owed not {D} 	HH]@7X
kk:owed paid {D} 	:NKONh
kk:owed pay {D} 	dUMOM;
kk:owed renew {D} 	?>a@?H
kk:owed you {D} 	7]GIUV
kk:owed {D} 	SPC4e:
kk:owed {D} money	;"3C)q
kk:owed {D} money month	V:KONW
kk:paid before {D} 	eJ>CA?
kk:paid by {D} 	aE^C4D
kk:paid debit {D} 	;NCJHZ
kk:paid money {D} 	2BANMs
kk:paid not {D} 	WMFEZ9
kk:paid owed {D} 	4BHLCn
kk:paid pay {D} 	8?MONk
kk:paid subscri {D} money	,I=JLw
kk:paid you {D} 	:Z6KF[
kk:paid {D} 	%3SD>p
kk:paid {D} money	'?ILM{
kk:pay already {D} 	oLGON1
kk:pay amount {D} 	K@FJFZ
kk:pay before {D} 	p>/9-E
kk:pay before {D} money	vMNLK)
kk:pay by {D} 	jJ9>3O
kk:pay by {D} discount	qJMNM-
kk:pay by {D} you	EH=G@a
kk:pay dated {D} 	LN<HEW
kk:pay dated {D} pay	,KNNNs
kk:pay day {D} 	e;AHFC
kk:pay debit {D} 	AkHMM2
kk:pay ends {D} 	e8TIF;
kk:pay from {D} 	S<<MGV
kk:pay lateby {D} 	d>8.RC
kk:pay money {D} 	X]>EDA
kk:pay money {D} money	d@NOO?
kk:pay not {D} 	cCZ61;
kk:pay owed {D} 	ZH3F/P
kk:pay owed {D} money	y<NLL*
kk:pay period {D} 	AL?LMm
kk:pay received {D} money	2EONOp
kk:pay we {D} 	Y9FHCO
kk:pay within {D} 	;IJNJg
kk:pay you {D} 	FU<E8^
kk:pay you {D} money	?<JLKi
kk:pay {D} 	WO/8)Z
kk:pay {D} money	N"EEE]
kk:period already {D} 	fI1LFB
kk:period bill {D} 	EJGMKe
kk:period by {D} 	UGOK6R
kk:period ends {D} 	YD^HC;
kk:period from {D} 	AJaLKF
kk:period money {D} 	P>FMNT
kk:period owed {D} money	iINNJ7
kk:period pay {D} already	,JOONs
kk:period starts {D} 	@C>B@r
kk:period you {D} 	GH@MLh
kk:period {D} 	=D*E>~
kk:period {D} already	:KLNLj
kk:period {D} by	KNJNIc
kk:period {D} money	O<EIKV
kk:permit by {D} 	*DgC]5
kk:permit ends {D} 	@EbG9F
kk:permit valid {D} 	EJdKF?
kk:permit you {D} 	3FbC9J
kk:permit {D} 	2-g5"J
kk:please before {D} 	YDW:Z"
kk:please by {D} 	Q>BQa2
kk:please lateby {D} 	hLKDD=
kk:please pay {D} 	eMMNL<
kk:please pay {D} money	eIONO@
kk:please you {D} 	OF<DGY
kk:premium bill {D} 	?JIMIg
kk:premium by {D} 	M<@3Ec
kk:premium from {D} 	LIHIDd
kk:premium money {D} 	F.BILd
kk:premium owed {D} 	O9CL8a
kk:premium paid {D} 	;G;LJm
kk:premium period {D} 	7]ZKHE
kk:premium received {D} 	CJENLd
kk:premium tell {D} 	AMNONb
kk:premium {D} 	<;D<In
kk:premium {D} money	t0GGG/
kk:price by {D} 	53O1[Z
kk:price from {D} 	GBALDm
kk:price money {D} 	04AMIt
kk:price {D} 	J2LC,b
kk:received after {D} 	CG?KIa
kk:received before {D} 	JD7a4X
kk:received by {D} 	iCKYR,
kk:received by {D} money	CKIGBc
kk:received money {D} 	6EMONl
kk:received not {D} 	aHF?9V
kk:received {D} 	I;6A2q
kk:received {D} money	.:MKLv
kk:refund amount {D} 	:KKLCh
kk:refund by {D} 	SH8@NV
kk:refund money {D} 	Q=:MMX
kk:refund you {D} 	T99JF^
kk:refund {D} 	1C:H>z
kk:refund {D} money	4GJMHp
kk:renew by {D} 	F7OYBQ
kk:renew dated {D} 	4aa1?>
kk:renew itself {D} 	E326@v
kk:renew itself {D} money	G7Z=IZ
kk:renew you {D} 	D<a@YD
kk:renew {D} 	;[S/5V
kk:rent by {D} 	F<R0YP
kk:rent ends {D} 	6BJF@_
kk:rent money {D} 	H[>NKQ
kk:rent owed {D} 	^X=LY,
kk:rent we {D} 	:]9MEa
kk:rent {D} 	"T_9&Q
kk:rent {D} money	N?2LG]
kk:send by {D} 	]="7aF
kk:send pay {D} 	JFKI:_
kk:send you {D} 	AB@K7o
kk:send {D} 	(+'>Ya
kk:send {D} money	8jIKE:
kk:starts by {D} 	MGhF2D
kk:starts dated {D} 	<G6LFs
kk:starts ends {D} 	8EmGA9
kk:starts from {D} 	9JaMDN
kk:starts {D} 	(;/A[l
kk:starts {D} ends	HHCH8f
kk:starts {D} week	IIHLFa
kk:subscri before {D} 	7I0@Xe
kk:subscri by {D} 	R9XJPI
kk:subscri ends {D} 	1Bd>BH
kk:subscri from {D} 	JKANKd
kk:subscri renew {D} 	J8A@@h
kk:subscri you {D} 	ZF@DCV
kk:subscri {D} 	"&?B"}
kk:subscri {D} money	8H4JLs
kk:tell already {D} 	@A@67n
kk:tell before {D} 	I=FCS^
kk:tell by {D} 	%8E^_F
kk:tell by {D} if you	=N17t<
kk:tell by {D} money	bLKJCM
kk:tell by {D} we not	JO=g;L
kk:tell dated {D} 	???IAp
kk:tell lateby {D} 	2HVYOA
kk:tell not {D} 	5G-dQU
kk:tell pay {D} money	sHOMO-
kk:tell we {D} 	V>8@YQ
kk:tell you {D} 	TK@F9b
kk:tell {D} 	T7J&"m
kk:tell {D} money	dEGMM>
kk:thanks you {D} 	RKEK@^
kk:trial by {D} 	?FXT2S
kk:trial ends {D} 	DFaKCF
kk:trial owed {D} 	BEZIZ2
kk:trial premium {D} 	EFfLJ:
kk:trial {D} 	<BBEO^
kk:valid by {D} 	=Ce=8N
kk:valid by {D} if renew	NOiHN4
kk:valid from {D} 	GCIJFa
kk:valid from {D} already	NK8MNl
kk:valid from {D} by	NN?OLf
kk:valid you {D} 	^=_H>=
kk:valid {D} 	/6f:)K
kk:valid {D} already	LG6LKj
kk:valid {D} by	KJ)KGx
kk:visit before {D} 	7L^?4Z
kk:visit by {D} 	RCSAa@
kk:visit from {D} 	KNBNBi
kk:visit we {D} 	:KBKLe
kk:visit you {D} 	AB4FSY
kk:visit {D} 	1:7?Oj
kk:visit {D} money	:HMMGh
kk:visit {D} you	>E>DGa
kk:want by {D} 	bC39^5
kk:want {D} 	W?2:.a
kk:we after {D} 	eG8I8I
kk:we amount {D} you	[SMOL:
kk:we before {D} 	[A9Pd6
kk:we bill {D} 	=DJMJk
kk:we by {D} 	a<>XNF
kk:we by {D} bill money	;NLGFg
kk:we by {D} please	cNOMFB
kk:we by {D} we can	aNLLQ>
kk:we by {D} we not	ZOB^2Y
kk:we by {D} you	;K6Bca
kk:we closed {D} 	?LEMAm
kk:we contract {D} 	?KNGHZ
kk:we ends {D} 	+EHE@g
kk:we from {D} 	1h5E=S
kk:we lateby {D} 	]TSM"H
kk:we leave {D} 	;G8GFl
kk:we money {D} 	5UaKET
kk:we must {D} 	HK^K<L
kk:we new {D} 	i:=J=H
kk:we not {D} 	K<SK6a
kk:we owed {D} premium we	EHMKLa
kk:we pay {D} 	CBCL@d
kk:we received {D} 	<GHMHl
kk:we starts {D} 	OIDJcC
kk:we tell {D} 	GC5eSG
kk:we visit {D} 	CLIL4j
kk:we year {D} 	@JAN=m
kk:we you {D} 	LaM:VD
kk:we you {D} money	1^HKE_
kk:we you {D} you	7VCHQR
kk:we {D} 	aD"B3h
kk:we {D} before	BFAIbD
kk:we {D} by	[IEE7_
kk:we {D} closed	CFJL?c
kk:we {D} from	BE@J7n
kk:we {D} lateby	K_NML?
kk:we {D} money	COFIAa
kk:we {D} not	JF1G>f
kk:we {D} you	aI3?SC
kk:we {D} you not	>KFJCj
kk:week by {D} 	PH=ATZ
kk:week from {D} 	HKEMGg
kk:week starts {D} 	<GRIVN
kk:week {D} money	BMFOKd
kk:within you {D} 	b@HE=O
kk:year before {D} 	C>-SaP
kk:year by {D} 	W6Y,TD
kk:year debit {D} money	@BOOMd
kk:year ends {D} 	.C_F=T
kk:year from {D} 	2IFKFi
kk:year owed {D} 	bE?KX5
kk:year you {D} 	K:YJIR
kk:year {D} 	O)73Rh
kk:year {D} money	0BaKGQ
kk:year {D} year	EJ8G?i
kk:you after {D} 	WC^E:O
kk:you already {D} 	6EGEdJ
kk:you amount {D} 	:]FNJS
kk:you apply {D} 	9DLK1g
kk:you before {D} 	G*OHPV
kk:you before {D} pay	WKEE:V
kk:you bill {D} 	;DELHt
kk:you by {D} 	B9_ILW
kk:you by {D} after	8NeC9T
kk:you by {D} apply	@Ih@H8
kk:you by {D} lateby	BO@@3i
kk:you by {D} money	NKT=_@
kk:you by {D} not	(I1JMo
kk:you by {D} pay	jK774L
kk:you by {D} pay amount	cNKJ=C
kk:you by {D} please	SM=Ha5
kk:you by {D} send	8K:=aZ
kk:you by {D} we	]JaAU1
kk:you by {D} we not	=NR[a6
kk:you by {D} we you	,F8O[^
kk:you by {D} you	PGSN@U
kk:you can {D} 	7@=IJm
kk:you contract {D} 	0AgS:C
kk:you cut {D} 	9FEMDb
kk:you dated {D} 	IN4Z;Z
kk:you debit {D} 	^UK:7F
kk:you deliver {D} 	GCcI6U
kk:you ends {D} 	GHj?D>
kk:you from {D} 	[R9F6a
kk:you from {D} money	<aMMNH
kk:you from {D} you	KK=NFh
kk:you goeson {D} 	C5[A4U
kk:you if {D} 	1:^ENT
kk:you instalment {D} 	BTlFE9
kk:you instalment {D} money	aWFLK1
kk:you insurance {D} 	@SUB@T
kk:you lateby {D} 	K59OGf
kk:you leave {D} 	aAVF>E
kk:you money {D} 	gPIF8=
kk:you money {D} money	X/ILLN
kk:you new {D} 	UQ/AZH
kk:you not {D} 	J;V8TS
kk:you owed {D} 	N<JJ+c
kk:you paid {D} 	BI@MHg
kk:you pay {D} 	QV;B7U
kk:you pay {D} money	_7KMJJ
kk:you period {D} 	THhDD7
kk:you permit {D} 	X_iF9+
kk:you please {D} 	MJFK?Z
kk:you received {D} 	WZWG^1
kk:you refund {D} 	=JDF:l
kk:you renew {D} 	=@2[P]
kk:you rent {D} 	Y5QH<P
kk:you send {D} 	89DHRe
kk:you starts {D} 	>R0F[Q
kk:you subscri {D} 	T8g;7?
kk:you tell {D} 	1a%R<^
kk:you visit {D} 	MD-GVU
kk:you we {D} 	U0M84[
kk:you week {D} 	YDWJ>G
kk:you year {D} 	+9NA:g
kk:you {D} 	4LB;Sj
kk:you {D} already	EH>H:l
kk:you {D} by	LK=OGf
kk:you {D} from	EF8Gs1
kk:you {D} if you	<GPI8b
kk:you {D} money	="1Acd
kk:you {D} not	EJcF>@
kk:you {D} not you	<GXD<V
kk:you {D} we	5=;Caa
kk:you {D} you	F66@@t
km:	IEN@Mv
km:after	;7bUMH
km:after money	PF=IbF
km:after not	UMdd;-
km:after we	>X?:T]
km:after year	EM<W?e
km:after you	MCY<CO
km:already	7BBGGu
km:already not	>DOSTT
km:already paid	.LaIEh
km:already you	S_WI:A
km:amount	e::?BV
km:amount money	PMUF?N
km:amount pay	hNLGI8
km:apply	*?aFNX
km:before	M"'Cac
km:before money	:D=B]a
km:before you	]9YZQ4
km:bill	QE;5Dc
km:bill money	9DLHFj
km:born	FIFLFd
km:by	AD5BNr
km:by closed	HLLMBa
km:by pay	7JJMDl
km:by we	MI=J<c
km:by you	3FUX=Y
km:can	=9LGPa
km:can not	RKbC>A
km:can we	6J7TbF
km:can you	8CG<Sc
km:cancel	72N_"i
km:cancel not	BD][<C
km:cancel you	QE4J:b
km:cancel you insurance	bKFAIH
km:closed	Q0":Hn
km:closed we	OD8CVP
km:confirm	YFBM>R
km:contract	E?PQ4_
km:cut	P:P:=_
km:dated	U<^K-N
km:day	GMJ;SY
km:day you	ICdIY9
km:debit	6x6D2R
km:debit money	2d+WBJ
km:debit pay	G<IFGa
km:debit you	Y_X=<:
km:deliver	OA)=-q
km:discount	O=W?-X
km:dunning	I:M9VU
km:ends	';M?Fs
km:ends dated	GM2NIo
km:ends not	DK4ZYO
km:ends you	<;p71D
km:form	D;>7aV
km:free	%=7K+~
km:from	I:RGSU
km:from by	KMDOFf
km:from money	XF<KG[
km:from we	CHdL[7
km:goeson	75NPVZ
km:goeson month	BIADIf
km:goeson year	ILjYF.
km:goeson you	<;WM[G
km:guarantee	BG5B9l
km:if not	S?PcAC
km:if not you	;KWYPD
km:if renew	5@ZF=U
km:if renew itself	LIjHJ7
km:if renew year	GE?;Hg
km:if tell	>KHGZP
km:if we	3FiS7B
km:if you not	dUQ^K'
km:if you owed	ZLBK5O
km:if you want	VJYDX0
km:instalment	XWGD6P
km:insurance	DK]K,T
km:insurance pay	9DIMMj
km:insurance premium	=M[NJW
km:insurance you	?IVLCT
km:itself	O_G1SL
km:itself renew	FIcFIC
km:lateby	^>Da@G
km:lateby day	T8PeP;
km:lateby trial	DBeH?=
km:lateby you	MIRe<5
km:leave	>1Bb6f
km:money	aK@B;a
km:money amount pay	DKNNNa
km:money before	HJ@NH^
km:money by	dFLLKB
km:money closed	oFEIF3
km:money debit	^92@GR
km:money from	3aGLAW
km:money month	K'YCCZ
km:money paid	"AHKK~
km:money pay	eAFL>B
km:money pay by	AOOPKd
km:money received	1FKNMo
km:money we	GDBMDb
km:money week	8>5JWb
km:money year	T<eV38
km:money you	[]CC:G
km:money you debit	Ya6D@G
km:money you pay	>MNNJc
km:month	gVI.IL
km:month after	cP^KA4
km:month premium	EJHNNc
km:must	'9d/ZS
km:new	BKI5@j
km:not	O/ITAd
km:not apply	TC@E=Y
km:not before	1KfZ8C
km:not bill	:KITYN
km:not by	aN?MKJ
km:not cancel	OCaQV6
km:not cut	UMIGa>
km:not day	cNUIA:
km:not debit	4@SW4_
km:not dunning	QH6@A]
km:not ends	ZMXJY:
km:not goeson	:Bi@=Q
km:not itself	>LaLJU
km:not money	TF5]=P
km:not must	[94AeK
km:not new	RH^F=E
km:not notice	@NPMK_
km:not paid	~=3DB)
km:not pay	C=-4Cn
km:not premium	nMKGL;
km:not received	6J4FMl
km:not renew	8Fd9d5
km:not tell	>aGd7K
km:not valid	EMeJH=
km:not want	EHM@@^
km:not we	_W1XGQ
km:not year	^N?GSO
km:not you	I*5a]P
km:notice	OFh;B?
km:notice month	JKc=GD
km:owed	d2=;<]
km:owed we	DLBNHi
km:paid	15T@9y
km:paid before	TL9IDa
km:paid by	IIaNLG
km:paid by owed	KJaNNA
km:paid money	eJKMAB
km:paid you	BK?I_N
km:pay	h9,93a
km:pay amount	aNKI=H
km:pay debit	_@AIKK
km:pay from	6M@OLn
km:pay from money	ENDPPc
km:pay money	[C<@4Q
km:pay not	;LDCZ^
km:pay received	FFLNMb
km:pay within	ANINKb
km:pay you	UD%RRY
km:period	d;EB3Q
km:permit	*NIR0k
km:please	gBC:a>
km:please we	PK?GBa
km:please you	IFaIV?
km:premium	0AT@1n
km:premium money	+<WKLl
km:premium we	EGLKKa
km:premium we debit	EGLKKa
km:price	;:"8D{
km:price money	6GALBr
km:price you	SK;GHc
km:received	"0YJ+~
km:received thanks	=MNOOd
km:received you	=LaLEN
km:refund	KCK9I[
km:refund money	IKENLa
km:renew	6IlZ2@
km:renew by	KNcNO>
km:renew itself year	LOfGN<
km:renew unless	NNRYL?
km:renew year	CFfPDB
km:renew you	9]aTG@
km:rent	0-PM0w
km:rent money	D:c?=Z
km:send	5O>B^_
km:send you	=^4;Q^
km:starts	B?X>0a
km:subscri	Q3]Q*O
km:tell	/>2_Rk
km:tell we	KEEbJI
km:tell you	T>VIRF
km:thanks	KFB>.k
km:thanks you	7RMEBd
km:thanks you money	BMOPPa
km:unless	T=QaN8
km:unless can	JOF@cJ
km:unless goeson	XJ;b:=
km:unless if	GKi?C7
km:unless if you	JKb?L>
km:unless renew	PNK_H<
km:unless you	:GTVH]
km:valid	-:U80g
km:valid by	GGALIf
km:visit	2=<;Et
km:visit money	GMKNIb
km:want	T@DLC^
km:we	OS:;Oc
km:we before	MAU90a
km:we by	1KYL?e
km:we can	IHA:aX
km:we can you	>N]MEX
km:we cancel	UKC>b8
km:we cancel you	WLEC[<
km:we closed	YL?I;W
km:we debit	Ya.ABG
km:we debit money	WX;HHL
km:we discount	aOHIEA
km:we dunning	c??DWA
km:we form	1LYEPa
km:we if	ELQJAa
km:we lateby	Ma=F<S
km:we leave	aIAaK9
km:we money	Ul'U";
km:we money you	^D7@FQ
km:we must	YGM<:V
km:we must you	7KHFDj
km:we new	UaI>=U
km:we not	E:WaOI
km:we not you	JHa[W4
km:we offer	SNZJZ:
km:we owed	X@?IAY
km:we pay	aD6?XJ
km:we received	JEMH<_
km:we renew	G?6MFn
km:we send	TFR9RM
km:we tell	:DH<Fi
km:we tell you	HHC@4k
km:we year	FDa=6O
km:we you	>OQJVR
km:we you pay	FEaOOD
km:week	>:?M%v
km:within	N7<PPa
km:year	B/:=ag
km:year money	8AZb:I
km:year premium	;I?^Aa
km:year renew	HEB@;f
km:you	CHKGIh
km:you after	KGAIDd
km:you already	3EDCCk
km:you apply	4GH?]X
km:you bill	_WcBN3
km:you by	9FP[e@
km:you can	ODSaT:
km:you can not	GMVJ?W
km:you cancel	ZD]=7O
km:you contract	L>T_L@
km:you cut	eH>J^5
km:you debit	WgW.Q3
km:you discount	^MaLI@
km:you ends	@[FY[A
km:you form	XIbCV4
km:you free	=FR[;R
km:you from	_HRB7I
km:you goeson	:YTKAY
km:you if	8DW?aO
km:you insurance	ZDA[1T
km:you insurance cancel	mKF=I7
km:you insurance renew	<MAj:@
km:you lateby	SG?G9a
km:you leave	KGjOQ4
km:you month	,D=TEk
km:you must	QFaD>J
km:you new	=XH;Qb
km:you not	/IdW+P
km:you not insurance	DKoHL1
km:you not must	.K8IAw
km:you not pay	WIJdC>
km:you not you	8@N8?i
km:you owed	6^;LF]
km:you owed money	9KMOMh
km:you paid	QGM@SO
km:you pay	YOEC&W
km:you pay money	SJ=YEO
km:you permit	bIFKHD
km:you price	B=[;<X
km:you received	GATC=d
km:you refund	FGGHGa
km:you renew	KMN?aO
km:you rent	L>0aVP
km:you send	OXHJ7U
km:you subscri	U5AQcL
km:you tell	>HaP;^
km:you want	ND5JWb
km:you want renew	NOF<cJ
km:you we	C4>WNd
km:you within	VE@JI_
km:you year	'ZQV/[
kn:	H@C;G~
kn:after	W8^<DK
kn:after you	Z=?C:[
kn:already	I;OEH_
kn:already by	6@<Z[T
kn:already from	LL?MLf
kn:already paid	?KANMi
kn:amount	MY<B=d
kn:amount already	=LEMDk
kn:amount before	YKZ;3F
kn:amount by	l;59*J
kn:amount debit	9cMNNO
kn:amount debit you	5aMNKI
kn:amount from	<b]MJ;
kn:amount lateby	T?A=<Z
kn:amount money	T.:IHa
kn:amount money by	mKKOM3
kn:amount money owed	aIMNMH
kn:amount not	XICG@S
kn:amount not by	jIGDG7
kn:amount owed	[a7E0?
kn:amount owed by	R8CJ?V
kn:amount paid by	kMALE5
kn:amount pay	?AbKLS
kn:amount pay before	dONNK=
kn:amount pay by	rIGNM2
kn:amount pay money	kLPPP5
kn:amount we by	nDMKC4
kn:amount you	EaEHFF
kn:apply	@9>A"~
kn:apply before	SI<CWL
kn:apply from	HF;LFl
kn:before	M3OObG
kn:before by	bIQ>8L
kn:before debit	>^ELIM
kn:before ends	aG@<DZ
kn:before lateby	JH;MWQ
kn:before not	@O^GFU
kn:before we	aa1YU1
kn:before year	DHbB;L
kn:before you	cK=BKH
kn:bill	5Q9GC{
kn:bill by	VB4T[G
kn:bill dated	AEOIFe
kn:bill ends	Z3-G=Y
kn:bill from	IICOLg
kn:bill money	Z0ELLP
kn:bill money ends	TN:LLP
kn:bill money owed	7GLNJl
kn:bill owed	I<@G4a
kn:bill pay	SeEEFA
kn:bill period	5EKEaV
kn:bill we	N]IM?I
kn:bill you	MT>JKX
kn:born	EF>IB~
kn:born dated	JMEOLa
kn:by	V<VPZG
kn:by after	IK1FaT
kn:by already	Q5SRLL
kn:by amount	c/KGGE
kn:by before	SK?Eg.
kn:by dated	oL_MH+
kn:by day	>L=J]^
kn:by debit	2AEMLp
kn:by ends	TJJE=X
kn:by from	8HaK:P
kn:by itself	Ic;BHJ
kn:by money by	eJHNK?
kn:by owed	7hJK=B
kn:by we	M>aG?S
kn:by we by	>LTC6]
kn:by you	aI2E.Q
kn:can	32;JLp
kn:can after	9GYJ=V
kn:can before	RK>XRG
kn:can by	H=MRg;
kn:can from	GBH@"t
kn:can lateby month	JMcDLA
kn:can pay	nK<GH3
kn:can trial from	KM<MEd
kn:can we	MH?E3g
kn:can we by	xKFD7(
kn:can you	WCEa2N
kn:can you by	bG[HI2
kn:cancel	""Zq"V
kn:cancel before	0CBh,M
kn:cancel by	"@"|b-
kn:cancel can	JLCaCB
kn:cancel can by	>CKiD7
kn:cancel contract	@I^@DN
kn:cancel free by	?I6Jm0
kn:cancel lateby	RF4h75
kn:cancel month before	JLe;DE
kn:cancel not before	;M7RTU
kn:cancel not by	FK2Qb6
kn:cancel tell by	KLAj9;
kn:cancel we	8ChKB;
kn:cancel you	@<J7>h
kn:cancel you by	PL0dQ:
kn:closed	">IAB|
kn:closed after	ZLbMI9
kn:closed already	aJ9JFP
kn:closed amount	3HIMLt
kn:closed by	ZBI4TQ
kn:closed by already	,K3>2{
kn:closed day	NB6ETU
kn:closed from	BI;J?p
kn:closed from already	HK1J5v
kn:closed you	ZFIK?S
kn:confirm	QB4CPX
kn:confirm you	IB>KdA
kn:contract	,A_B7a
kn:contract by	)EIV[S
kn:contract cancel	?Ia?IM
kn:contract dated	EKHFIc
kn:contract ends	BAY<AS
kn:contract form	UE2E9f
kn:contract goeson by	FHS9DV
kn:contract rent ends	JLgNL9
kn:contract starts	JH&EG|
kn:contract year ends	KMtLL,
kn:cut	A2J>3o
kn:cut by	DFQ=7]
kn:cut you	Z;:EAU
kn:dated	NEBEMf
kn:dated amount	>XEE>b
kn:dated amount owed	?JONKd
kn:dated bill	/7ILI}
kn:dated born	IJEMKl
kn:dated by	]LYE:C
kn:dated cut	9DaMLS
kn:dated debit	WQ<GAJ
kn:dated ends	TOkA;/
kn:dated ends amount	DJINKc
kn:dated insurance	JLBLKb
kn:dated lateby	b8XM7:
kn:dated lateby pay	^==DHI
kn:dated new	>=cK?E
kn:dated not	eMEMD@
kn:dated notice	XI>ECR
kn:dated owed	m;4DR1
kn:dated owed dated	WIGK?N
kn:dated pay	JQ?GAW
kn:dated premium	VEDJ:S
kn:dated received	AHLMHg
kn:dated refund	aE?Gf9
kn:dated send	EIFNEf
kn:dated starts	JLCNLd
kn:dated tell	BJ>IHh
kn:dated trial	KMGNIa
kn:dated you	FTQZ2N
kn:day	P2P?RU
kn:day before	WaQS2E
kn:day by	[CWPN=
kn:day cancel	?G8l8;
kn:day ends	.ASAA[
kn:day from	?H<G8q
kn:day lateby	dLZEF7
kn:day pay	e=A=BC
kn:day we	6HU@2b
kn:day you	:=<^YR
kn:debit	E~/7:B
kn:debit before	UW4?/Z
kn:debit bill	7XHJAX
kn:debit by	K&KPWT
kn:debit dated	U_ZJE9
kn:debit ends	JHoE>7
kn:debit from	229IFw
kn:debit insurance	F@@LIh
kn:debit leave	9;hHAA
kn:debit money	@i2@DA
kn:debit new	@nFJC1
kn:debit not	L6AD9i
kn:debit paid by	aM_NL7
kn:debit pay	>cAKKF
kn:debit pay by	oGILI6
kn:debit period	EJ<KMe
kn:debit valid by	DFbFCD
kn:debit year	_X>KGC
kn:debit you	Ua&>VA
kn:deliver	0.><B{
kn:deliver by	;AH=Jd
kn:deliver owed	;FKN@j
kn:deliver you	BJ=[aA
kn:discount	/N8BKl
kn:discount by	H><C@a
kn:discount from	ILLNMa
kn:dunning	IB:>>m
kn:dunning by	WC]:LC
kn:dunning tell	9L[MHP
kn:ends	O?q:5K
kn:ends amount	r0?IH7
kn:ends by	0;SMWY
kn:ends contract	98Z]E<
kn:ends dated	->p@<;
kn:ends day	NEaa?9
kn:ends from	5DaKEO
kn:ends instalment	^^5GG8
kn:ends insurance	KMmNN2
kn:ends period	cCKAF8
kn:ends year	6TW>CL
kn:ends you	aHW2/E
kn:ends you contract	=G]HJI
kn:form	S:52If
kn:form before	,EW3]L
kn:form by	8@+WlE
kn:form dated	EJ?LDe
kn:form ends	aHFIFQ
kn:form money by	pJCI0:
kn:form must by	<M=][9
kn:form you	6GcEU@
kn:free	%0Y<aC
kn:free by	H=DXXJ
kn:free by already	6JK9e>
kn:free cancel by	AF9.cK
kn:free ends	IMBKJa
kn:free you by	aILA2N
kn:from	4I>D6~
kn:from already	(=VG_J
kn:from by	;@RYNQ
kn:from ends	:J^IIL
kn:from money	8UIM?e
kn:from we	e>B?:J
kn:from you	ai<@-=
kn:from you by	_@[WU+
kn:from you debit	f>6JJK
kn:from you not	LM8UUN
kn:goeson	-OQDHX
kn:goeson by	S<Y%<W
kn:goeson closed	DNHNKc
kn:goeson ends	@AOFBW
kn:goeson from	C=jJF9
kn:guarantee	(Mg5.D
kn:guarantee by	-:l1=G
kn:guarantee by already	;JM?7]
kn:guarantee you	@?ZCAR
kn:if	T=M=JX
kn:if already	]W4B7U
kn:if before	M=5>La
kn:if by	a:"TSM
kn:if debit	4eCHEF
kn:if debit you	NaIKJ0
kn:if lateby	@?d<>H
kn:if not	OA[C)a
kn:if not by	=COaVK
kn:if not paid	oCCBG1
kn:if paid before	jMKJG5
kn:if pay by	jIHKH:
kn:if renew	6MH0=d
kn:if tell by	=H63Vb
kn:if we	R@EH7]
kn:if we by	oAKPB8
kn:if you	4^@4=e
kn:if you before	5JP:1m
kn:if you by	&B"aaa
kn:if you dated	eZGIB5
kn:instalment	aa4=6G
kn:instalment before	RL;L?Y
kn:instalment by	W@ZAO?
kn:instalment ends	bS@IAD
kn:instalment from	<?HLLe
kn:instalment money	_*BKKO
kn:instalment money by	tLMNL-
kn:instalment money month	DIKMNa
kn:instalment money owed	b=HNME
kn:instalment owed	GO?H8a
kn:instalment premium tell	AMNONb
kn:instalment received	<KLNMf
kn:instalment you	39UJF^
kn:instalment you money	aKMOOA
kn:insurance	5O^;(a
kn:insurance by	KCo?M8
kn:insurance cancel	6I_TGE
kn:insurance dated	8E@HCl
kn:insurance ends	DBeB>G
kn:insurance ends by	FLqLH/
kn:insurance from	=>YIEP
kn:insurance leave	5DV<<W
kn:insurance owed renew	HICLKa
kn:insurance paid	@LANKh
kn:insurance period	GJhEE=
kn:insurance period from	INcNN?
kn:insurance renew	26<BIn
kn:insurance renew itself	IK7DMl
kn:insurance starts	?G&F<z
kn:insurance year	eFPEF=
kn:insurance you	@JhH@<
kn:insurance you ends	CLnNM4
kn:itself	Ja8#+^
kn:itself by	_KYE=?
kn:itself lateby	>LA=k7
kn:itself renew	D8/]Af
kn:lateby	^0=WOQ
kn:lateby by	^>^E?A
kn:lateby cancel	=C0p=3
kn:lateby dated	SBQEi1
kn:lateby dated not	eMEMC@
kn:lateby dated pay	nJJNK4
kn:lateby day	L3aM6H
kn:lateby day cancel	?G8l8;
kn:lateby day pay	e=A=BC
kn:lateby day we	9JXB5a
kn:lateby day you	1A9_]F
kn:lateby debit	9K>==d
kn:lateby from	>LAG@l
kn:lateby money	JcHKL3
kn:lateby month	8D^S?Y
kn:lateby pay	U15;?Y
kn:lateby pay by	aK;JLI
kn:lateby pay received	@LLKM_
kn:lateby visit	2C[>JT
kn:lateby we	=H?G@k
kn:lateby you	0:[:SQ
kn:lateby you cancel	GK?cK@
kn:leave	)%uG>M
kn:leave after	;FRBEX
kn:leave by	7SV[DK
kn:leave from	EI6GDp
kn:leave starts	IJELFd
kn:leave we	E;5>:n
kn:leave you	gaL48*
kn:money	LWCC>^
kn:money after	CiENMB
kn:money already	WY4JAF
kn:money before	X2L;2V
kn:money by	sCNB,B
kn:money by already	aG=GKJ
kn:money by lateby	>NMLNc
kn:money can	ZCS@Z=
kn:money dated	X=LNKN
kn:money debit	9ZPCFS
kn:money debit you	KaNNN>
kn:money ends	kAQGD7
kn:money ends you	IfCOM:
kn:money from	ML1GFa
kn:money from you	MN@KLW
kn:money if	;G@GFi
kn:money if by	eKONG@
kn:money lateby	_?;42Q
kn:money leave you	/]GLNS
kn:money month	1aDJMU
kn:money month by	J99KKe
kn:money month lateby	^4?NMO
kn:money month starts	]]JNN:
kn:money must by	aGBX5E
kn:money not	RC<<?]
kn:money not by	oJB7C9
kn:money owed	Y.AK=Z
kn:money owed by	eBAKAC
kn:money owed from	W>LOOU
kn:money paid	/;UKKk
kn:money paid by	BK@MMb
kn:money pay	SHDG<S
kn:money pay by	?9DJCh
kn:money pay you	8INOOh
kn:money please by	sKHE6<
kn:money received	0?@KIx
kn:money starts	l:FNN8
kn:money want by	bMNOGD
kn:money we	^U8HB=
kn:money we by	Z@O@NJ
kn:money you	j<0B0O
kn:money you before	bFGG<G
kn:money you by	"5JA-~
kn:money you debit	0d.AIV
kn:money you from	>[MNKQ
kn:money you pay	=aHMNT
kn:money you tell	1]IKLa
kn:month	OHN=<Z
kn:month before	6IqF80
kn:month by	C5^P4P
kn:month debit	Yc<FF4
kn:month ends	T8Z??J
kn:month from	MJ:CAn
kn:month if lateby	KMcML>
kn:month lateby	V3X?[E
kn:month leave	GFaLKD
kn:month money	0DCKMq
kn:month new	RI5H;^
kn:month pay	J>DJD^
kn:month starts	XWGB;O
kn:must	m*NF.G
kn:must before	ED^.KO
kn:must by	K:U_Y2
kn:must ends	7I5>Do
kn:must lateby	[:9T_%
kn:must money by	pKEIE4
kn:must not	4aT1VX
kn:must paid by	XK?MEN
kn:must paid not	dNKLH?
kn:must received by	UMFD^7
kn:must tell by	:JOXMM
kn:must we	S6-Y)a
kn:must we by	TDYJW>
kn:must we lateby	]MB^>:
kn:must we not	]OBYF7
kn:must you by	DGRV*[
kn:must you lateby	AMDK0d
kn:new	?E"7_d
kn:new amount	2XCKHa
kn:new before	B?Z7KT
kn:new bill	0T7G<a
kn:new bill dated	ZBcIE7
kn:new by	@5a/QO
kn:new closed	GJ@N?g
kn:new day	[W2E4P
kn:new debit	On/B6/
kn:new debit money	<kAJL8
kn:new deliver	;J8K9r
kn:new ends	JHI90[
kn:new from	G?9I3~
kn:new if by	SL:I>a
kn:new instalment	fL6HBC
kn:new lateby	Q7^1SC
kn:new money	@iFLK6
kn:new owed	6LQ?fA
kn:new pay	[8;@BT
kn:new pay money	c/FMEI
kn:new price	Cb<KII
kn:new renew	:EJ.2l
kn:new rent	=[7K>]
kn:new starts	CF:K@t
kn:new visit	193CV]
kn:new you	9;5aSQ
kn:new you by	bM;GCF
kn:not	I6EF;t
kn:not after	P@Y<6J
kn:not before	O=MSJO
kn:not by	_<BaE<
kn:not by already	WMQPS>
kn:not cancel	9DYc?=
kn:not cancel by	=JDhB9
kn:not closed	?IdM?E
kn:not dated	]I=GBL
kn:not debit	:CV@_G
kn:not ends	[>RDAI
kn:not from	:ZX@6O
kn:not from you	JLCO>l
kn:not lateby	MG;g;C
kn:not owed	aD9I>S
kn:not paid	Y?I=>Q
kn:not paid by	sL,C@<
kn:not pay	o6:B=9
kn:not pay before	5H9ACq
kn:not pay by	SIX8<O
kn:not received by	YKHA:Z
kn:not renew	9EW]DC
kn:not visit	<K@KUa
kn:not we	WXUDB@
kn:not we by	KJ6Rd?
kn:not you	@2<0Ug
kn:not you by	HK+aZE
kn:notice	R9B1P_
kn:notice by	<J7u13
kn:notice dated	BKCAFm
kn:offer	48>C;u
kn:offer by	1C37Th
kn:offer ends	;>:E=l
kn:offer valid by	EI,BBp
kn:offer we by	=JFDYR
kn:owed	SP=<^K
kn:owed after	OHBF?Z
kn:owed amount	Y[;CB2
kn:owed amount by	cONNN@
kn:owed before	:BaC0]
kn:owed dated	eM5EFE
kn:owed dated amount	~GMMJ"
kn:owed ends	GcTE;F
kn:owed from	K2BMFo
kn:owed lateby	>>DLGg
kn:owed money by	nMMOK3
kn:owed money owed	M=CNDb
kn:owed not	HH]@7X
kn:owed paid	:NKONh
kn:owed refund	=ILMHe
kn:owed renew	?>a@?H
kn:owed we	=X_M];
kn:owed we by	]MH[H9
kn:owed you by	9HCM;l
kn:paid	2.PE?{
kn:paid after	XJ:HFR
kn:paid before	kH<@><
kn:paid by	fCV>/F
kn:paid by debit	5BEMLm
kn:paid debit	7NBJGa
kn:paid money	+B@NLy
kn:paid not	WMFEZ9
kn:paid owed	4BHLCn
kn:paid pay	4=MNNo
kn:paid subscri	YH8GKV
kn:paid thanks	?NLONa
kn:paid you	4Y1JCa
kn:paid you by	;K[KC[
kn:paid you owed	@NNONb
kn:pay	cN,=2a
kn:pay already	^]CLE6
kn:pay amount	V;FHFP
kn:pay before	c>/7(Y
kn:pay by	pF=?0M
kn:pay by already	aH0F>N
kn:pay by dated	kOOON5
kn:pay dated	EL<FE_
kn:pay day	e;AHEB
kn:pay debit	@nGLL0
kn:pay ends	c8SIE?
kn:pay from	I<;KCa
kn:pay instalment money	pJMOO0
kn:pay lateby	b?7@JH
kn:pay money	UX@GFJ
kn:pay money before	LAE@G]
kn:pay money by	caFHK6
kn:pay money lateby	8JK@Ik
kn:pay money owed	hIOPN<
kn:pay must by	sB@D>.
kn:pay must we	gEKGK8
kn:pay not	[BY31E
kn:pay not by	aJ?@CL
kn:pay owed	^J6F2L
kn:pay owed by	DbFJ>T
kn:pay owed dated	Q0ILEV
kn:pay period	?K>LMn
kn:pay please by	oMB;5B
kn:pay received	D@KJJc
kn:pay starts	6_GN<V
kn:pay we	d5@GAE
kn:pay we by	pEB;(A
kn:pay within	;IJNJg
kn:pay you	KL;B8b
kn:pay you before	dG:>HI
kn:pay you by	^?07"a
kn:pay you lateby	aLLKFH
kn:pay you money	i<JLL<
kn:pay you not	MM@HC]
kn:pay you please	fLLKC<
kn:period	BBLN?j
kn:period already	bG/KFH
kn:period bill	FJGNKd
kn:period by	X>QH5Q
kn:period ends	SDaGBA
kn:period from	6I_KJK
kn:period if	E@aFEE
kn:period insurance from	CBkLJ9
kn:period money	E8ALMa
kn:period owed	P=HMHW
kn:period pay	:=GKLl
kn:period pay already	kLIOO5
kn:period starts	;C;A?v
kn:period you	EH@MKi
kn:permit	4BaCBW
kn:permit by	0C]?b?
kn:permit dated	HL=OJg
kn:permit ends	6BTE5X
kn:permit ends dated	MNdMN=
kn:permit owed by	7HqG/7
kn:permit valid	EJfKF=
kn:permit valid by	FLmKD7
kn:permit you	2DhB6E
kn:permit you by	FN^J?I
kn:please	R9,;bH
kn:please before	ZBPKY/
kn:please by	S?EUd)
kn:please lateby	iKC?;G
kn:please money by	oKDMC2
kn:please not	BN]DU7
kn:please pay	nGMML5
kn:please pay before	tKHKE-
kn:please pay by	|HKKE-
kn:please pay you	eHMNB>
kn:please send by	QMEKa0
kn:please tell by	RJ5<K]
kn:please we by	XKa<D%
kn:please you	U66>IV
kn:please you before	]M:Ib0
kn:please you by	VK)8d9
kn:please you lateby	jCHC?:
kn:premium	aL966T
kn:premium bill	=JIMIh
kn:premium by	T;90Aa
kn:premium debit	@_AGFG
kn:premium ends	CF<NLh
kn:premium from	E?DHDm
kn:premium money	R"<FIa
kn:premium money debit	8MBKM_
kn:premium money ends	k=9ON@
kn:premium money owed	tBGON+
kn:premium money paid	0DGNOq
kn:premium money received	BKKOOc
kn:premium owed	M69H4b
kn:premium paid	9G;LJo
kn:premium paid by	jOFMG6
kn:premium pay by	vGHMI*
kn:premium period by	aLGNLA
kn:premium received	CJENLd
kn:premium tell	AMNONb
kn:premium you	_V=KB?
kn:price	=ML33f
kn:price by	04N1Z^
kn:price by already	GL8J?j
kn:price from	GBALDm
kn:price guarantee by	DHX>WI
kn:price money	.3ALIv
kn:price money by	8?eIHG
kn:price owed	b=DNBF
kn:price you	WD=KES
kn:received	)AE=A~
kn:received after	RB<IFT
kn:received amount	HBJGIb
kn:received before	XC-a2I
kn:received by	f@@VJ?
kn:received money	6EMONl
kn:received not	aHF?9V
kn:received thanks	4MNNKm
kn:received we	8J@C_S
kn:received you	?FPKYO
kn:received you by	lE>>1?
kn:received you money	4EJOMm
kn:received you pay	8DIMLk
kn:received you tell	LJ>HFg
kn:refund	7;-BUo
kn:refund amount	9JKLCi
kn:refund by	QH3;ZP
kn:refund money	K9[LLP
kn:refund you	N87JFd
kn:renew	8RGE&l
kn:renew before	.EcVD>
kn:renew by	E5NfAH
kn:renew by already	CNFK=b
kn:renew dated	4aa1?>
kn:renew from	JD(EDz
kn:renew from by	GM][F8
kn:renew itself	A':,>z
kn:renew you	>9X7]G
kn:rent	9HX47]
kn:rent before	ZF[B6I
kn:rent by	C<a.VJ
kn:rent ends	2AME>^
kn:rent from	9ECMIn
kn:rent leave	AIbIDF
kn:rent money	G[=NJQ
kn:rent month starts	9HSLJU
kn:rent owed	_U6JS=
kn:rent starts	AH@FBj
kn:rent starts dated	FNBOLe
kn:rent we	:]9MEa
kn:rent year from	<N9NLo
kn:rent you	e9NHEC
kn:send	3N&1Wi
kn:send before	B?JIaM
kn:send by	V>4Dk:
kn:send form by	,I7WIa
kn:send money by	LABG)]
kn:send owed	7<@L]Y
kn:send pay	HFJH8a
kn:send we before	UI;W[6
kn:send we by	VL:V[(
kn:send you	=B>J2t
kn:send you by	>FE=n>
kn:starts	:?"@Y|
kn:starts by	LBgE1G
kn:starts dated	8GMKAd
kn:starts ends	6EqFA6
kn:starts from	8H]G>J
kn:starts you	CI7MAo
kn:subscri	(FTCBc
kn:subscri before	7I0@Xe
kn:subscri by	J6YQNH
kn:subscri cancel	GJaDKE
kn:subscri dated	?K7FJl
kn:subscri ends	H>f9@F
kn:subscri ends by	OOaJOC
kn:subscri from	JI=MJi
kn:subscri if renew	F;^<HN
kn:subscri not	=KS_@D
kn:subscri renew	?W68=a
kn:subscri year	=DaDBN
kn:subscri year ends	MMlMN6
kn:subscri you	YE@CBW
kn:tell	GNL8/j
kn:tell already	@A>J4k
kn:tell before	C=GSSS
kn:tell before we	?MC_U?
kn:tell by	&:CdaJ
kn:tell dated	>??HAq
kn:tell ends	]HZJG:
kn:tell from	DI[J@M
kn:tell lateby	*GSeJ;
kn:tell not	/GOfGN
kn:tell pay	sHOMO-
kn:tell we	V>8@YQ
kn:tell we before	1K4Pm/
kn:tell we by	"EKpP>
kn:tell we lateby	4KVSZ5
kn:tell you	X?JA9Z
kn:tell you after	;N?JHl
kn:tell you before	;K[7h0
kn:tell you by	4H-VYY
kn:thanks	JD?A<d
kn:thanks you	OKFK@b
kn:thanks you money	sFLOO.
kn:trial	):8>Tp
kn:trial by	;FVRHQ
kn:trial from	KM<MEe
kn:trial owed	BEZIZ3
kn:trial premium	EFfLJ:
kn:unless	8@3a;d
kn:valid	&8c8,X
kn:valid by	:Dh<4O
kn:valid by already	BAP9,_
kn:valid from	EC@JFl
kn:valid from already	HIlG;7
kn:valid from by	]LaID:
kn:valid you	^=_H>=
kn:visit	36+<[r
kn:visit before	4Ka<CV
kn:visit by	WCU:VD
kn:visit from	HM>M>n
kn:visit we	:KAKHg
kn:visit year	FJ=INa
kn:visit you	M=;CTW
kn:want	Z6(41a
kn:want before	9K.HWa
kn:want by	S?DHg7
kn:want tell by	8JTTPP
kn:want you	IC[5a>
kn:want you before	dLDBK;
kn:we	[U2<9h
kn:we after	cDGF4K
kn:we already	VCAH@Z
kn:we amount	TaEDA;
kn:we amount lateby	DHLKFa
kn:we before	S@8Nf@
kn:we bill	7DHLIs
kn:we by	R>;aXJ
kn:we by owed	FdMMC<
kn:we can by	lJDVE:
kn:we closed	=JCK;s
kn:we contract	?KNGHZ
kn:we debit	aa>FI=
kn:we ends	)DDD?i
kn:we from	(e.E8d
kn:we from you	fRHLI9
kn:we lateby	PPRYT9
kn:we leave	:FDFBg
kn:we money	7b^?CL
kn:we money by	vC=G?2
kn:we money you	0=LMMk
kn:we must	HK^K<L
kn:we must by	gI6TL+
kn:we new	c8;I8R
kn:we not	J<PG@b
kn:we not by	NN^PC:
kn:we owed	AEEK?q
kn:we owed you	^]KLL6
kn:we pay	97@J?o
kn:we pay before	cNOML<
kn:we pay by	QFCE@W
kn:we pay you	5>JMKn
kn:we please by	NIQXL=
kn:we received	1]DJES
kn:we rent	8H[LCO
kn:we send	ZBW@SD
kn:we send by	9HCHDk
kn:we starts	=FDJaR
kn:we tell	L>KTFY
kn:we tell before	BIWVQ<
kn:we tell by	8FVPOS
kn:we tell lateby	HMT]:@
kn:we tell you	CMALIe
kn:we visit	c?@FMI
kn:we want by	LJ?FA]
kn:we year	a;aJ7E
kn:we you	;bC<aO
kn:we you before	0I+]aR
kn:we you by	a:X&m%
kn:we you debit	b;:MJH
kn:we you from	JKBNGk
kn:we you lateby	<F=a>X
kn:we you pay	K7FLEc
kn:we you tell	JG;GFi
kn:week	V7G9QS
kn:week before	^Lg:95
kn:week by	PH=ATZ
kn:week from	BJDLEn
kn:week starts	;FQGUQ
kn:within	T0?QTP
kn:within before	SLC=RQ
kn:within by	MH@FZN
kn:within week by	WM?G6U
kn:within you	a@FE;R
kn:year	D<R2?j
kn:year before	<<(OaT
kn:year before debit	DKNNNa
kn:year by	W5XCMF
kn:year by already	JNME>Y
kn:year debit	9_JNIQ
kn:year ends	=CfF?K
kn:year from	SD;ICa
kn:year from already	JNhKA:
kn:year from you	EE4KEm
kn:year goeson by	LNmLL3
kn:year money	dM6KGB
kn:year owed	aB9GU?
kn:year we	7_:GBX
kn:year we by	^G=6WM
kn:year you	I8WGaI
kn:year you by	FIVQ,]
kn:you	JPG<Qd
kn:you after	NBdB9M
kn:you already	3>DC_S
kn:you amount	+YALGg
kn:you amount before	cMKMK>
kn:you amount lateby	fMLLH;
kn:you apply	5BQI+f
kn:you apply by	KL]C[>
kn:you before	K,ED_P
kn:you bill	IS@KGa
kn:you bill by	QJ;Za=
kn:you bill you	W8HKWP
kn:you by	J;TQYM
kn:you by already	,FhP_%
kn:you by lateby	:OESg=
kn:you can	7@=IJm
kn:you can by	9Dk"EN
kn:you can from	ALEJ6r
kn:you can pay	kL<IJ7
kn:you cancel	2C6X9j
kn:you cancel by	?J7]JV
kn:you closed	SFRU>L
kn:you contract	-<dM8J
kn:you contract by	;J&g7k
kn:you contract starts	LI,HKu
kn:you cut	+?IHV_
kn:you dated	QK-X-a
kn:you dated you	Z?YEAF
kn:you day	?MQCK]
kn:you debit by	P69=Lb
kn:you debit ends	C9VIAV
kn:you deliver	FBbH4W
kn:you ends	ECk>H>
kn:you ends by	aKLDEI
kn:you form by	1I?>Jc
kn:you free	AKaGW:
kn:you from	Q[6B3a
kn:you from by	;G.YeO
kn:you goeson	A0a=0T
kn:you goeson by	3JdB.J
kn:you guarantee	>ZUCEJ
kn:you guarantee by	GMDKFb
kn:you if	(7^BE]
kn:you if by	1ITFQd
kn:you if you	:B@IdS
kn:you instalment	HUe>?C
kn:you instalment money	8DKOOj
kn:you instalment owed	pGJNE4
kn:you insurance	8MV??Y
kn:you insurance by	QGWF;Q
kn:you insurance cancel	:J]KJK
kn:you insurance ends	OFkCB8
kn:you insurance leave	EEUA@T
kn:you insurance renew	9=AEJf
kn:you lateby	I7CV<b
kn:you lateby by	oBg?4&
kn:you lateby day	PAm@;2
kn:you leave	V>e;4>
kn:you money	iSCE:<
kn:you money before	dI]LF2
kn:you money by	4>VB=m
kn:you money ends	R;aLK=
kn:you money from	=@@OMl
kn:you money owed	>LINLd
kn:you money pay	<ILMLg
kn:you must by	DIY4c3
kn:you must not	<bZC@A
kn:you new	OY+@ZH
kn:you new bill	=AJOJh
kn:you new by	<IMJaO
kn:you new debit	FgLMF6
kn:you new owed	;a?OVD
kn:you new visit	LMJOe:
kn:you not	G9T?]O
kn:you not before	IHaZ2D
kn:you not you	>AXA;T
kn:you owed	GHNH'g
kn:you owed by	ZDIDh%
kn:you owed money	1CLNNp
kn:you paid	4F9LGw
kn:you paid by	6BaK?]
kn:you paid money	=MMPOe
kn:you pay	TW3A8T
kn:you pay before	JC8><_
kn:you pay by	r<eB4(
kn:you pay lateby	QGC<;X
kn:you pay money	A.?MLj
kn:you period	EEaa67
kn:you permit	NYFT3V
kn:you permit by	ADcEg'
kn:you permit ends	FIkKE9
kn:you please	MJFK?Z
kn:you please by	QHIOY7
kn:you premium	]7?GEN
kn:you premium by	bGBB<J
kn:you premium money	K>DLK]
kn:you premium period	V[^MK:
kn:you price	?I^FHH
kn:you price by	]KEL4R
kn:you received	TXVF^5
kn:you received by	LI6=O^
kn:you refund	;JBF:n
kn:you renew	79ISM^
kn:you renew by	>JPR6Y
kn:you rent	a.MCSM
kn:you rent by	SG^E4G
kn:you rent ends	=IRKHT
kn:you send	65:AOm
kn:you send by	ZK5Da>
kn:you send owed	8=EMXa
kn:you starts	<R-EZT
kn:you subscri	M3a33Q
kn:you subscri renew	Db4AHP
kn:you tell	"a>MUa
kn:you tell before	LM>Je5
kn:you tell by	D@<_WH
kn:you trial by	HIIX>Y
kn:you trial ends	DGhKF<
kn:you valid by	DJ_C5J
kn:you visit	J:"C^T
kn:you visit by	@KaFHV
kn:you visit you	aGDKOF
kn:you we	K+K3+k
kn:you we by	>DR6XT
kn:you we from	KEANEi
kn:you we tell	LNGJJa
kn:you we you	<A4JU_
kn:you week	WCME4R
kn:you year	J4X@3[
kn:you year by	;LTI>^
kn:you year ends	EFtJ@/
kp:after	ECW>YM
kp:amount	ab:?GN
kp:apply	V?*EZ^
kp:before	aER9UJ
kp:bill	vG+A4Y
kp:born	#5UAYa
kp:can	a8I;TR
kp:cancel	#RH><t
kp:closed	K4=;Ya
kp:confirm	32?>Au
kp:cut	_S57F]
kp:dated	fBI?JI
kp:day	@@U8[W
kp:debit	SyLY>0
kp:deliver	V?K>QL
kp:discount	M.CJLc
kp:dunning	Y=MCMK
kp:form	:RCGiL
kp:free	3G/^Ph
kp:from	;IaLUJ
kp:goeson	2dJxF;
kp:guarantee	;L{3>8
kp:instalment	mfKCD-
kp:insurance	;TpK7F
kp:itself	7r4x99
kp:lateby	OIQ?XM
kp:leave	5VWxF<
kp:money	jZ;J9O
kp:month	<VaaCE
kp:must	JGS:aN
kp:new	/a9]cL
kp:offer	'GK@A{
kp:owed	mX5=KF
kp:paid	I=T7YU
kp:pay	s[66PD
kp:period	WaNQC?
kp:permit	.CzHM=
kp:please	FUAAaO
kp:premium	mj=L.=
kp:price	EYMa9P
kp:received	H;MI<j
kp:refund	%1H1G~
kp:renew	/FL~4<
kp:rent	MKcIJB
kp:starts	8?qKQ8
kp:subscri	NWDjQ:
kp:tell	<HEJ][
kp:thanks	?J@<Va
kp:trial	6JfcV4
kp:unless	H3b7SN
kp:valid	,?~G7/
kp:visit	F5U6oB
kp:want	0JVnDI
kp:week	7YR8^M
kp:within	1BZ=]V
kp:year	8[_a@F
last	GEg<@g
n:!	MCLF2a
n:%	17w?<I
n:.	MVUB:U
n:;	KN;HN]
n:?	A[>Y;L
n:a	Q4SJBa
n:aan	a9487a
n:aangifte	<EFMCh
n:aankomst	@A8Ie@
n:aanvraag	]HU@Q<
n:ab	;LDD@l
n:abbuchung	Wh0?;'
n:abc	<EZJFN
n:abgeholt	BG<MDo
n:abgelesen	;EDKHo
n:ablauf	K;^>1H
n:ablesung	A=:K;m
n:abo	FIg1<U
n:abonado	8FDJIj
n:abonnement	I=CX6e
n:abono	-3TC>r
n:about	5MMGQa
n:above	XM<LDb
n:abre	9F5D:q
n:abrechnung	=KBLIk
n:abrechnungszeitraum	?K8IDp
n:abschlag	IaFIEJ
n:abschnitt	;L:Eaa
n:abzug	gGGIH;
n:acaba	Q9s>1-
n:accept	W>3Vh/
n:acces	?Gh<;;
n:accident	=FDKFh
n:acconto	2<LILq
n:account	L[9K=[
n:accreditata	6@EG@j
n:accredito	@;BMAm
n:acheté	JLGOLa
n:acompte	>DMNMe
n:acros	fI;JEB
n:active	??_F?K
n:activity	DL@LIf
n:actual	RAP>;V
n:ad	GH>ZA^
n:addebitata	@T@LCW
n:addebito	4l5B@?
n:added	/>9IAp
n:addres	=I0HFm
n:adeyemi	3i>F^5
n:admission	8I>D:m
n:admit	9CaJ9P
n:admitt	BJ>MDm
n:adult	EF_I<J
n:advance	Q@>JEY
n:af	'eh9P/
n:afgegeven	CC8H@j
n:afgesloten	YH5EB]
n:afschrijv	<jHJG:
n:after	T=[9@P
n:again	O>EAUX
n:agent	NG:CS]
n:agm	KC4A-i
n:agre	MCVB;T
n:agreement	CFF=Pb
n:agua	<GBKGl
n:ahead	bC8HTF
n:ahorro	5XCLC^
n:aid	9C[GTH
n:al	I=SGOW
n:all	^UM;@K
n:alla	I8fFHA
n:alle	;DZESM
n:allgemeinen	HK@FCd
n:allow	OBSF9R
n:almansa	bGLLL?
n:als	aFXT57
n:also	kNM[<(
n:alta	:=>J?n
n:alter	CIKNJa
n:amount	c-BG@P
n:an	KDI?L_
n:ancora	>KdBT=
n:angebot	GL>HDb
n:anmeldung	8G2=iL
n:anno	=B9@We
n:annual	I?3<Sa
n:annuale	FB@JJc
n:annuelle	<5UA:W
n:annulée	DLDEId
n:another	M>M=4_
n:anreise	7A8HfB
n:ans	<KeF;H
n:answer	0K>2<p
n:ante	f2ERa0
n:anterior	<EAJGj
n:antrag	@I:GZX
n:anual	2:eC9G
n:any	Y9NILK
n:anyone	?NGM@d
n:anzahlung	O=FK@X
n:apertura	@J>HYY
n:app	FB,W_A
n:appeal	-J<>Za
n:appear	9LDK7p
n:appli	?EaHHS
n:application	0H3BYa
n:apply	9I8I8t
n:appointment	5AKF_K
n:approv	1AQCU]
n:approvato	DJGNAg
n:apr	aBRE9C
n:apre	GA;<9n
n:aprè	9:mP48
n:are	i5H:CN
n:area	LLHOGb
n:arequipa	@F@LEj
n:around	77ID-r
n:arrear	FBDH<a
n:arriv	L@1A+v
n:arriva	TC_F=J
n:arrival	3;0DfB
n:arrive	B7T<Aa
n:arrivo	?B@IcC
n:arrivée	@@6GaG
n:arrêté	DJ;GEj
n:as	+TUDDc
n:ascensor	aGGIFD
n:asked	SF2E6_
n:assessment	DE5HT[
n:assurance	BE>FBg
n:at	I=@ADp
n:attend	TKDH9a
n:attendu	lFGJJ6
n:attestation	@ISMJU
n:attiva	JKbJDF
n:au	I?XJGV
n:auction	3I=L=u
n:auf	C2e87P
n:aufnahme	MMBOLc
n:auftrag	JL>NId
n:aus	,;_FG]
n:ausgabe	<;7KCo
n:ausgeführt	=E>MHl
n:ausgestellt	AFIJ>o
n:ausgleich	^^DB:8
n:australia	BMOK?b
n:austritt	BFK^<P
n:auszahlung	(9<G<z
n:auto	LaEb?<
n:automatically	W8D9G]
n:automatico	CX??CV
n:autopay	5k@FF<
n:aux	CQTF@R
n:available	6AV@>^
n:avant	X+K]Y:
n:avec	>D]E:W
n:avenue	JMKOBd
n:avez	aEHEa-
n:avis	=9BABq
n:avise	=L@Jc>
n:aviso	EI?QEc
n:avoir	=JIMJg
n:avviso	9<6BAp
n:award	YAJE3S
n:away	O2L<E]
n:año	ZH[8GF
n:b	B3^?GT
n:baby	EC9H/m
n:back	D;?>]Y
n:bail	AFaGFE
n:baja	2B[d-C
n:balance	PHIH<^
n:bancaire	VN@H@Z
n:banco	Ma6@UA
n:bancomat	CJKNMa
n:bancontact	;W@IBa
n:bank	Oj(BIM
n:bar	,E=ITl
n:bath	=K]L@T
n:be	HTY=EW
n:bedingungen	KI9GGj
n:bedrag	[M8B;U
n:before	B9UCWW
n:befristet	<EW>3T
n:began	4C,F@|
n:begin	<@"DUi
n:beginn	H7.COa
n:beginnt	DG4G;t
n:begint	B@=FeD
n:begleichen	eADD:K
n:behandel	@EGMHh
n:behandlung	;I>LFo
n:bei	a?RBV<
n:beim	Q[?E8]
n:being	J<[A7U
n:beitrag	5_AH>^
n:beitragsrechnung	=?DHFd
n:bellinzona	SH=LD^
n:below	KZ@HUM
n:benefit	O?[IDK
n:bereit	>BLE?f
n:bescheid	NG>G=j
n:besteld	DDCNDm
n:bestell	FBEJBe
n:bestellen	<F:7ZY
n:bestellt	KA:H;d
n:betaal	uGI?<.
n:betaald	R<L?7W
n:betaaldatum	QL9=>T
n:betaaltermijn	W9>FFO
n:betal	Yc';/@
n:betalen	T94<4X
n:betrag	Ya<<8B
n:betriebsferien	GM=JDf
n:betriebskostenabrechnung	GJ@MEi
n:between	6F?JIr
n:beurt	4;=I]M
n:beyond	?MeID>
n:bezahlt	35EGBu
n:bezwaar	7LB?VW
n:bien	]=;G?Q
n:bijdrage	e>BGFA
n:bike	XE>J:Z
n:bill	M;JF<g
n:bin	@EHL^I
n:binnen	Z<<@^@
n:birth	JMHNLe
n:bis	N7SSWH
n:biscuit	9AIJCo
n:bisher	LL9KJg
n:bitte	iAITT"
n:bizum	kKC?88
n:bleibt	8IIB5i
n:blijft	W@%?7c
n:bloccato	>F7F=p
n:block	BM:L_N
n:blood	<D;BWT
n:board	:?4Fa^
n:boat	GNENHf
n:boiler	N;PDSP
n:bon	;D^J:Q
n:bond	CAaF:R
n:bonifico	T+:>8[
n:book	:=W?Fa
n:booster	3<5FcY
n:born	DIAJEn
n:both	^J>IPQ
n:bought	9=6F:}
n:box	C3P>Be
n:boxe	:D@I^Q
n:boîte	MC;DZW
n:branch	MF6E[R
n:brandt	IMJNFc
n:break	NGH>eE
n:brest	JKCMFb
n:brief	BC5OTa
n:bring	QD<AGZ
n:brought	<DHK[U
n:buchen	RlACC%
n:budget	DLHOKd
n:build	?K=LGh
n:bulletin	TA>J6a
n:bureau	aIHH>V
n:burgo	FM>=Di
n:busines	ZCRB:L
n:but	_KaC9>
n:by	]DAJaG
n:c	ERH<P[
n:caduca	16qA5>
n:caducidad	=;mAE;
n:caja	HZ4@6]
n:calendar	aH8K[>
n:calendario	VdHID3
n:call	M5EPOV
n:calle	GHFK@g
n:came	ND7I<g
n:camp	1B6ChB
n:can	L=17^a
n:can't	9HkJ:G
n:canada	I>];6R
n:cancel	1A"qRG
n:cancelado	UB27@e
n:cancell	*7FZIe
n:cancellation	8D6VUT
n:canone	R]6E6N
n:car	C=[B9W
n:care	CD^E4U
n:carga	<a=ICP
n:cargo	Ha1V;H
n:carnaval	JJJNDa
n:carnevale	EI>JQX
n:carol	CMFF?d
n:carri	5;KC6_
n:carta	<l^<80
n:carte	PZ-<S_
n:casa	5J>@_]
n:case	NBGeLG
n:cash	Y@:DNN
n:cashier	DLCL<k
n:ce	Ga^8H>
n:ceas	@DnHB4
n:cease	>AhK?<
n:centrale	AC_A5Q
n:centre	9KXEMU
n:centro	FG?IaQ
n:ceremony	=K@MUW
n:cerrada	CLDKBf
n:cerrado	?F=I=l
n:certificate	>AJ@Ua
n:cesserà	AE]G>J
n:chang	P@DH.b
n:change	+;X=UU
n:chaque	?;8@Tk
n:charg	Oc"<;N
n:charge	CJB6Li
n:chat	=DAE[a
n:che	)XR<RP
n:check	^Da<JA
n:chez	;>VRWK
n:chf	j0-E3I
n:chi	VJ>E6a
n:chiusa	@K;H;o
n:chiuso	?H:E<r
n:chiusura	GKEMHa
n:choose	<IZDa7
n:christma	EB6B1j
n:chèque	O7DH@c
n:ci	S>IN[D
n:cierra	O5b>6K
n:cierre	_D9LBM
n:cita	:?AGaS
n:civil	DK_M>F
n:claim	LY7@SU
n:clas	09]:TI
n:class	=J@L?p
n:classe	LNLN9g
n:clean	8AJK7k
n:clear	c=-@;T
n:clerk	]LGL?L
n:client	[B5[8J
n:cliente	[CE[8K
n:clinic	3DEEZV
n:clos	T9WAHS
n:close	A7Uha5
n:cloud	BGYD>S
n:club	O=WILP
n:clubhouse	TJ=L_I
n:co	<ALI[S
n:coach	JB9CT[
n:cobro	[LDF=J
n:code	G@R7PS
n:collect	]c">HC
n:collecte	BHFM?i
n:collection	aMIE>G
n:com	b@U;2I
n:come	OIJ3=]
n:coming	U9/D+^
n:commenc	6B5G?w
n:commence	DI1IX^
n:commencement	DF?K9r
n:commission	AI@ICd
n:committee	WH;J5Y
n:como	X?Fh2=
n:company	7aTKCH
n:complaint	@I@I;k
n:complet	0AcH7P
n:complete	9KWHPS
n:completion	WC8IBS
n:compra	6?X@:^
n:compte	P^1a9<
n:compter	K75F;s
n:compteur	EF@AVa
n:comune	>C6H2o
n:concedida	7@BLGk
n:concepto	AEKKKg
n:concert	IC7HM]
n:conclud	9EsE=2
n:conclude	BElGB7
n:concluye	E>fHB=
n:confirm	NI7HcG
n:confirmation	;D?D<j
n:congé	CM9?<j
n:conseil	KOLO7h
n:consommation	HKGOMd
n:constaté	@NKNCf
n:consumi	AHBNIl
n:consumo	D?COKk
n:conto	<f2;.P
n:contract	,BQD8c
n:contrat	/=a4>Q
n:contrato	Q:>PMc
n:contratto	9:SM;Y
n:contribution	NH8G<a
n:controllo	D7;@iB
n:contrôle	=AQJYT
n:copertura	?Gh??>
n:copy	7GQGCe
n:correct	<IHMHd
n:corso	N8d;,E
n:corte	MC@H<h
n:cosa	^cEDE-
n:cost	FH;HYX
n:cottage	AK<MIk
n:council	@EPG;b
n:count	=B8DSe
n:counter	V;KDQN
n:county	KL?M@f
n:coupon	RC4?0p
n:coupure	MJBE;f
n:cour	4>M=Bi
n:courrier	FEGKJf
n:cours	?LFLZR
n:course	6C>I3u
n:court	O<M;RS
n:couverture	CEaI;F
n:cover	G?VA<Y
n:coverage	4ARBEY
n:credit	M9UC0]
n:cros	AMHMKd
n:cross	CJIMFc
n:crouch	JKDNIc
n:crown	4C9JgC
n:crédit	GDKKHd
n:cs	CMDMIf
n:cubierta	;FfB:B
n:cuenta	Lb.@3T
n:cumple	HGhDH>
n:cuota	LH<GA_
n:current	L:VCPP
n:curso	=EeF7G
n:customer	GJ:MIj
n:cut	jG8G6K
n:cycle	=;;HGm
n:d	-?VC8^
n:d'effet	GH<LFl
n:d'envoi	=IDI@i
n:d'expiration	?F[KJI
n:d'hiver	=EWI;W
n:d'ici	g)>WU9
n:d'inverno	=EKKdA
n:d'un	Z?>HaO
n:d'échéance	WaPIE=
n:da	:NQOcC
n:dag	A7^)OR
n:dagteken	>F@LCs
n:dal	=TBFFc
n:dall	CJ@G;j
n:dalla	7VAIIa
n:dalle	AEDFFg
n:dan	=PBOf=
n:dance	BGBICf
n:dankend	F@ILL^
n:dans	VBFX8R
n:dass	PM;GCc
n:dat	VK:ZKL
n:data	Ja>@:V
n:dated	PD;F>l
n:datum	E0@:][
n:dauert	CJfD=I
n:day	TEKE4[
n:days	W7X66R
n:dd	TG>M?a
n:deadline	Q3*Kl;
n:deal	2AbEBP
n:dear	b?EDCE
n:debe	aBX;4L
n:debit	Uc&=>G
n:decision	3I>ANj
n:declan	@H=>La
n:declaration	<DTEaN
n:decorrenza	7=bA2K
n:deduction	v9:F70
n:deel	Zd:I<0
n:deine	JM==Hj
n:del	ADLHPa
n:delinquent	h;1GAE
n:deliver	AC2D_Q
n:deliveri	AL>KAg
n:delivery	L8M?TP
n:della	8?QD>a
n:dem	TVS2GO
n:demand	UF?H@V
n:depart	>K<LXQ
n:departure	AD;KOa
n:deposit	RH7CPX
n:depot	TM=KO[
n:depui	KA/B1u
n:depósito	28eF<S
n:dernier	58GZ(h
n:dernière	<WcH==
n:derrama	d_6ID.
n:derzeit	KEgEGD
n:des	T7>CIa
n:description	S;HGEV
n:desde	7L.?=~
n:detail	(B_EcI
n:deuxième	NECMCa
n:devi	EI=KRe
n:devuelto	<JJNJh
n:deze	aGS?T9
n:di	KG?R]L
n:dica	8HOLWK
n:dicht	DJ:G5o
n:did	.K7JDw
n:die	BD4KLk
n:died	FKFLEb
n:dienst	FJFMCh
n:dienstag	8>8@j<
n:dies	E;mZ;5
n:diese	OCTO_?
n:diesmal	;YD[HG
n:dimanche	@HDLZP
n:dinner	GG=FXR
n:dinsdag	IF:Bn9
n:direct	.X4?V]
n:disappear	8>aIaA
n:discharg	_G4F9a
n:discharge	YG5I3Y
n:disconnect	5EgMJA
n:disdetta	<ABk=I
n:district	5IAF6n
n:dit	dGY8D<
n:do	i%N7L;
n:dob	=D8J=~
n:document	?J@KW]
n:documento	<L?DaR
n:doe	KC=eT8
n:doen	CS?AIZ
n:dom	FGBKDb
n:domain	5BY:Ca
n:domiciliër	3c7A:M
n:donc	;FM_QD
n:donderdag	W<8CaC
n:done	C=I@S_
n:door	BV%NHg
n:dopo	V=1BaN
n:dort	?KEGaQ
n:dos	bR?HW<
n:dose	'60CfY
n:dossier	EK>NFf
n:down	=<XAKW
n:dr	F?7GaP
n:draft	WV7C=R
n:draw	+C9H2~
n:drei	MCGABa
n:driv	2I8EcT
n:drive	3E[DMN
n:droit	>DXB:V
n:drop	Q:=@cG
n:dropp	<K;MEr
n:dt	[:6E4S
n:du	;RHEGl
n:due	X?D@_G
n:dues	>^AK@R
n:dura	AMf?=G
n:durata	LKfLD>
n:dès	9>VD;_
n:débit	Cc8EBN
n:débité	:kCJI7
n:début	@@?F>h
n:décompte	JJGNLb
n:délai	a9GY/D
n:délivré	DI4LEr
n:délivrée	HGBMFc
n:départ	@G2J^R
n:dépôt	BY7J@Y
n:día	aI5VX@
n:días	N>a?;H
n:dû	FX>F7S
n:dürfen	UE=@^8
n:e	a>ZCE?
n:each	Y[3D=J
n:early	EG1JBo
n:earn	:IaIBH
n:easter	;LBJV^
n:edition	>EHMFl
n:ee	;JEG=h
n:een	7AE<5s
n:eerst	<XJGA]
n:efectivo	CIDMHa
n:efecto	]9>>0W
n:effect	.A_B3T
n:effective	M=IB9_
n:eft	CICJAd
n:ein	N^QXQ0
n:eindafreken	CE>MFh
n:einddatum	89v@6/
n:einde	DFoBB4
n:eindigt	I1Y=8P
n:eine	ZHU?=K
n:einen	^@]C:G
n:eingang	Q>8TRP
n:einkommensteuer	m:>F?7
n:einlösbar	9D^>RF
n:einschließlich	YAE_N7
n:eintritt	BG?MFl
n:einzahlung	R:FHFU
n:electric	aJGM@R
n:electricity	1?ZCPT
n:elle	YNgIG7
n:em	5>XFEX
n:email	>H:XPa
n:emergency	DMFLHe
n:emessa	EEFK>k
n:emesso	@CCLAe
n:emisión	3@VG<Z
n:emissione	=?UJ=]
n:emitida	@DDLEh
n:emitido	<C=KAn
n:empieza	AD>I^N
n:employer	CMEOKd
n:employment	EJDKDf
n:empty	DG*@Ne
n:en	H<MKPa
n:encaissé	7HLONj
n:enclos	@MIKJ]
n:end	E@TF=Y
n:ende	L6N>3Y
n:ended	%@1B=|
n:endet	C6bZ(@
n:ending	QIg=;B
n:ends	)<qC5G
n:energie	KKELJa
n:engineer	5A<J[U
n:enter	CHQF>a
n:entrada	@B<GaF
n:entre	@FEJ1t
n:entrega	:B6FQ]
n:entregado	DGDN>k
n:entretien	@BTEaE
n:entrichten	mGEIE2
n:entro	d-@a_1
n:entry	[GQF8M
n:entré	KLIOJa
n:envelope	dGEIM?
n:envoyé	CIBJ;j
n:er	^>0M1Z
n:era	2>;J>t
n:erfolgt	9WAJGd
n:erhalten	,9CHDu
n:erinnerung	DFGHFa
n:erlischt	:Ala=,
n:erstellt	?H?MAk
n:erstmal	=be3F9
n:erwarten	lBBJY0
n:esce	CE=J;n
n:escrito	HH7QSW
n:eseguito	:<4IaQ
n:est	a,V.AW
n:estar	aE6D;P
n:estimat	:AEGHe
n:estimate	1H7G>s
n:estratto	GDDIHd
n:está	ZHUF@P
n:et	PIG@US
n:eu	FJ<MDh
n:eur	_U4A2L
n:euro	X>'<"j
n:even	WA09J_
n:event	RJ=K[I
n:every	DA4F^Y
n:everyth	7L?G?j
n:ex	ELGHIa
n:exam	+@5EaX
n:examen	8D;CYS
n:examination	0D6Jb^
n:example	>@hN7?
n:exchang	@G<KBi
n:exchange	:GCM?o
n:exercis	;L7JAo
n:exigible	lL8E=8
n:exp	)1p:/>
n:expect	a9HD'Q
n:expedición	ILEMGf
n:expir	.8g@6O
n:expiration	-6fA6F
n:expire	;2g?Y;
n:expiry	,=mB=A
n:extend	>Kd=FF
n:extra	K;9HVY
n:eye	BI;MVZ
n:f	E:LEVZ
n:fa	aIGLAC
n:factura	R0<BQZ
n:facturado	EHGNKh
n:facture	DQDIFc
n:factuur	M:>IEb
n:factuurdatum	P<AF>a
n:fair	;KIMYR
n:faire	dIFPD>
n:fait	<>)D.}
n:fakturadatum	;G@JBm
n:fall	c6@<-K
n:famiglia	:EELEk
n:family	:EHLFj
n:far	>JfJCI
n:fare	8GOC]_
n:farm	9HIGBk
n:faro	IJCL@c
n:fase	EKFNIf
n:fattura	)T5F@o
n:fatura	-FEICr
n:february	eGPI?<
n:fee	[21=>U
n:fees	l:1D;=
n:fell	EJALBa
n:fenna	DDaD?C
n:ferme	ZF;IAY
n:fermeture	LMFOFc
n:fermé	HI5KBt
n:fermée	BF>L>o
n:fest	a>[G<<
n:fetch	GDYEbB
n:fibre	DLLOJa
n:field	?IKJ^K
n:file	MT:<ST
n:filed	9J1HaX
n:fill	S>;L:]
n:fin	T3UA.N
n:final	ZIQ;+K
n:finale	?E9HQZ
n:finaliza	CHlGH5
n:financial	>LTLFY
n:fine	]:T=DF
n:finisce	;Qs@4/
n:finish	':p<"Q
n:finit	@>t?<-
n:fino	R6TVJG
n:fire	>J_K7L
n:firma	g>PB1@
n:firmado	9F?=cO
n:firmato	9D>BaT
n:first	YY7?LM
n:fissata	?BFCeG
n:fitt	G@3G4p
n:five	WIJD>R
n:fix	XL]D9@
n:fixed	>?TCOU
n:flat	;DSFTT
n:flight	=J:M;u
n:flue	AKHOJg
n:fly	3AU?ZS
n:flying	YE;J<U
n:follow	O_1F0U
n:food	:GCM@k
n:force	3B_C3P
n:form	P>'TaG
n:formule	C>AY9b
n:forward	7EBGZd
n:four	@FU@,i
n:fr	C[4>bD
n:fra	BICK@f
n:frai	1COPcH
n:fram	>FaKAD
n:frame	DLmG?6
n:frau	@G;K6s
n:free	<3N2Fc
n:freitag	WC4]VA
n:fri	W8+H^C
n:friday	V:aPQA
n:frist	a<*3)[
n:from	>RCEFi
n:front	VH=HYI
n:frost	[@8J;V
n:frühesten	?d=EFV
n:fue	<;:E@p
n:full	R<MCUQ
n:fund	TBR@*Z
n:funeral	<HAJ:l
n:further	ZG8LKR
n:fällig	WaZ=B6
n:fälligkeit	ZMO;(J
n:fälligkeiten	y1@C3/
n:fälligkeitstag	S>?HAV
n:fête	YKMM@a
n:für	^,"T[K
n:g	8G0KCt
n:gaat	Ch":3^
n:garage	b<XDN=
n:garanti	9@Y7SP
n:garantie	@T[A=H
n:garanzia	;GrE=-
n:garden	7II?5f
n:gas	JB<FWX
n:gate	EAVH4a
n:gave	QJ?G@X
n:geb	AE/KC~
n:geboren	FFDHFe
n:gebühren	W7JGJO
n:geen	]7DG@Q
n:geht	<7lW-?
n:gekauft	AE?KFg
n:geld	fH"+?R
n:geldig	<CM>6a
n:geldt	7GJAVT
n:geliefert	<F;KBq
n:gemeente	?G=J9k
n:generat	AJDF>i
n:gennaio	WU@IAI
n:geplaatst	DE=D@l
n:geschlossen	<HfB2B
n:geschrieben	AKDMIc
n:gesendet	GG?G=j
n:gesloten	FG<I9q
n:gestione	HL?LDe
n:get	K>a;KN
n:gets	dNG@Q=
n:gewesen	7<@LFl
n:gibt	<I?FMj
n:gift	RF=H>X
n:gilt	P=d.*O
n:ging	;?AKBk
n:giorni	N8WE;Q
n:giovedì	P?9P_C
n:give	aEAQ0M
n:given	WC)U%f
n:già	2<?E1v
n:go	i.L=#S
n:goes	Y[Y<-B
n:gold	IH@IAd
n:gone	*AaB4Z
n:good	A7b>;N
n:got	SE4EPX
n:graag	fA9=Y+
n:grace	lE=[>-
n:grant	OBBC9c
n:grati	2;>1Zj
n:gratuita	=I2;fT
n:green	8JKFXS
n:gros	6JAMJi
n:grundsteuer	e<=HCG
n:gst	:DDDDj
n:guarante	:GjG=:
n:guest	DMBH>g
n:guthaben	@FFIJd
n:gutschrift	@JHMGc
n:gym	>[iKF:
n:générale	:D>EYN
n:gültig	AEVB:Y
n:h	RB]F'R
n:ha	bD_H=8
n:haben	T6-1T_
n:had	E[3KA_
n:half	_R)BVH
n:hall	3AODQ_
n:halte	@LHH7i
n:halv	Y=LMKN
n:hamburg	GJ?L=l
n:hammer	DI?NFi
n:hand	M@9ZRW
n:happen	g[:D@:
n:harbour	:@KZ8b
n:hasn't	VH?[6T
n:hasta	X.S[O@
n:hat	8?QF0m
n:have	dBTNC=
n:haven't	UHQNS@
n:health	5a<BhI
n:hear	O?.SZN
n:heard	cI>KAW
n:hebben	8<<@Yf
n:hebt	??5BRa
n:hecho	>EDKEg
n:heeft	@DFHCe
n:held	c='F#V
n:hem	4A9B^W
n:her	S>4<VY
n:here	WEZ@FL
n:herinner	7?DL>o
n:herr	@KCLVW
n:het	gHEBPD
n:heuer	aB_D??
n:hij	CHFF7k
n:him	>E;BY^
n:hire	K>aA5J
n:his	V[+>UP
n:history	6>FK;m
n:hoekstra	FJKNNa
n:hof	CI[??U
n:hold	X:T9JN
n:holiday	N>RD5Y
n:home	B@:=Za
n:honour	XIVJ=E
n:hot	@GWE@S
n:hotel	BA:GXV
n:hour	CH>HJj
n:house	XERE:N
n:hp	JL?MNb
n:hrs	>FQIaO
n:huidige	JIaJHB
n:hut	?LXMaA
n:huur	<:>G?n
n:hygienist	>H>LUR
n:i	BQYB4X
n:i'm	4JAJ?q
n:ice	@LQI:a
n:ich	W7L;;]
n:id	8=_Ce=
n:ideal	ACKLEg
n:if	M=B6aW
n:ignore	3JCKFk
n:ihn	_US8F9
n:ihnen	A;D8Rc
n:ihr	D6RFEa
n:ihre	6MQLQY
n:ihrem	U[?IU=
n:ihren	5F[XV@
n:ihrer	FB9BZR
n:ii	a;6J:M
n:im	HRF:_R
n:importe	a=?A:S
n:importo	Ja<CCI
n:in	D@<EWg
n:incasso	5S>GCZ
n:includ	VBS[M@
n:income	6GEGba
n:increase	8FKMMk
n:ingang	>FBG?m
n:ingangsdatum	EB9JBo
n:ingreso	Z??GFP
n:inicio	2?@ETa
n:inizio	DF6G:t
n:inleveren	9F^5b0
n:inspect	7D[D5W
n:inspection	5;JBSZ
n:install	79;H@o
n:instalment	eC5DAJ
n:instead	CNINId
n:insur	<GLE<a
n:insurance	/>K8>j
n:interest	M9SGAW
n:internet	BIWH<a
n:interview	@J6HaK
n:into	2:OI<l
n:intérêt	5TJKHZ
n:inv	:GFLIm
n:inventario	FL>IXS
n:invierno	AN9I;k
n:invoice	MA;IDf
n:isn't	RJS8@T
n:issu	0G9IA~
n:issue	NCQF8Z
n:ist	J1X8eD
n:it	a@JEFP
n:it's	^9i=;7
n:its	O<W?EL
n:itself	RZ3?:U
n:iva	<c]KI7
n:jaar	<9a1.U
n:jaarnota	FI=KCg
n:jab	=G;GZ_
n:jahr	QSN:AP
n:jahre	?I]G?M
n:jahreshauptversammlung	@D7C^R
n:jan	RG<LFV
n:januar	aEALLH
n:january	LWDJ>V
n:je	JY3CZS
n:jetzt	9YO:7Y
n:jeudi	?GAH_J
n:join	1H4D8|
n:joint	OGR?[H
n:jour	L<UPTF
n:journey	>I]I7X
n:judg	BLDNDf
n:judgment	DLLOMa
n:juev	AEAJdI
n:jullie	IH9IQ^
n:jun	gD<FA>
n:junta	@98EbU
n:jusqu'au	G.UYDQ
n:just	OR0LUU
n:k	V=XG>J
n:kan	P=8SaC
n:kann	AK?7^[
n:karte	:37GDw
n:kassa	[GPDS;
n:kassel	JJDKGb
n:kaufdatum	AI:MCo
n:keep	R3@<J]
n:keer	WO@D7_
n:key	aC^AJ8
n:keys	?GdLP@
n:kg	3@;I@q
n:kids	JLCL>a
n:kindly	_KF@a2
n:kitchen	XAW?UC
n:klaar	;]:>8a
n:klasse	=H>LAm
n:km	;JAJ?p
n:know	0FWXa%
n:kom	^FCDX;
n:kommt	,J+?[Y
n:komt	W62AWP
n:konto	^O6S8F
n:kontoauszug	DJHMJc
n:kontostand	?CBK<p
n:kr	ZI;JAK
n:krijgt	;A>?6p
n:ksh	iA<K:?
n:kundennummer	ELINJd
n:kunt	9H^3FX
n:kwh	5=kGGC
n:können	?KHD[S
n:kündbar	7:Bp3*
n:kündigen	<K3g?S
n:kündigung	;EGj6B
n:kündigungstermin	DGTZG=
n:kč	cEAJ?A
n:l	B9?ERa
n:l'abbonamento	?BVRGP
n:l'agence	@C?X[F
n:l'année	[B@>6V
n:l'assemblea	JMKMaA
n:l'échéance	SY_AH9
n:l'étude	gBJK=>
n:la	YS9KIV
n:laat	:EYPa)
n:laatst	6E@]6]
n:laatste	O*XX@K
n:labour	?GmH9>
n:lady	SL;KFX
n:land	RE6E^H
n:landlord	_D<C;R
n:laps	/@bB:L
n:lapse	2F^G?M
n:larkmobile	EA?I@r
n:las	H>OBNW
n:last	H<P;5g
n:lastschrift	9XDHDU
n:late	N6JC,^
n:latest	iBG2K>
n:laufende	@H_69L
n:laufzeit	<A]/6U
n:lausanne	IJELGc
n:laut	>IFLGe
n:lavori	DLCGJc
n:lavoro	BHEL@i
n:league	<JEKBg
n:lease	=6L8P]
n:least	aGKF<P
n:leav	LLD2QY
n:leave	@<GS"q
n:lectura	<BBL6n
n:left	+;aF'_
n:leistung	>CJKDj
n:leistungsdatum	5ECJ@l
n:lena	G@aH@X
n:les	DR@/QZ
n:lessen	:KHNBi
n:lesson	D5T=aO
n:let	GISO[2
n:letter	S?3<G[
n:lettura	AG?IRX
n:letzte	HX16%f
n:letzter	O-[E)P
n:lever	;G8GOa
n:ley	CD5CAq
n:li	MFA?ZS
n:library	OFUI]?
n:licence	CFbECJ
n:licens	<HR@LV
n:lieferung	P>RFIU
n:liefst	PKEAj2
n:liegt	9HTY1T
n:lieu	<Q8EXS
n:lift	IAUE2^
n:ligne	BF;@QY
n:ligt	=D>E:m
n:like	eJ^GT+
n:limit	aC4H:S
n:limite	a9VPAB
n:line	,?S=?a
n:liquidación	JO@NLe
n:list	2AJ8Kc
n:little	<HIL?i
n:live	AK7JBl
n:livré	GIAK=j
n:llega	@GVE;_
n:llegada	HIFNaC
n:loan	V9CCUS
n:local	@?=NaS
n:location	BKeKI>
n:lock	+4d=i4
n:lodg	=>3JXf
n:lodge	WF9HUV
n:loi	HHCLEe
n:look	QC3AVV
n:loopt	J-X42Y
n:looptijd	=DeB:D
n:los	T9>=Ka
n:loss	@NHMGe
n:lost	;FaHEK
n:lot	ZH;J;Y
n:low	BK=NCf
n:lundi	?I;a4f
n:lune	DBICcE
n:lunedì	EE;AYO
n:lyon	FJENHf
n:längsten	[CV=7S
n:läuft	8Kb56K
n:lì	HICNIf
n:límite	V;UV@I
n:m	K:^RQ@
n:ma	T?-L]D
n:maak	i???T4
n:maandag	AE9ZQU
n:maanden	=2VE?[
n:machine	AGJIFa
n:made	6A-?Rz
n:maestra	RK>B]:
n:mahnung	@A@J?i
n:mail	"9Z=Jf
n:main	@A_[<?
n:mairie	^JHH9a
n:make	a>OAAK
n:maken	>BFE9m
n:mal	9X;aBO
n:man	PH9DSU
n:management	RC9DMT
n:manager	A<5=El
n:mandat	8fX@:>
n:manutenzione	GKBL/o
n:mar	N?<I?_
n:mardi	2</AhD
n:mart	E<2?aR
n:martedì	W>T@Z@
n:match	2E:KW_
n:matur	S=gB7=
n:maturity	B<s=33
n:may	FIaE:W
n:me	a?1RLO
n:mean	[@=G]9
n:medical	?GEHN_
n:medien	:==K^Y
n:meet	O?8EBd
n:member	FXI8IX
n:membership	2=a7?V
n:meno	9:=A@p
n:mensualité	JV>D>R
n:menu	<I6K7v
n:mercoledì	P?9T[H
n:mercredi	:CKHdL
n:mese	=HNC9a
n:mesi	A:]6;[
n:met	M<XS@Q
n:meter	:BOF;g
n:meterstand	5A:CbH
n:mi	=<34X]
n:mich	XJCE7S
n:mid	JO=OIg
n:midnight	TD]D6J
n:mietbeginn	T?4BAf
n:miete	Yg:B69
n:mietzeit	;KWI?Q
n:mindestlaufzeit	9<a<;N
n:mine	?MGLf@
n:minimum	KDeIFF
n:minut	:F=J?m
n:mir	mA1T5=
n:mise	<HBJCl
n:miss	UB1DQU
n:mit	<eV8UA
n:mitgliedschaft	KKa>GP
n:mittwoch	Y@5R^A
n:miércol	=D:Ti;
n:mme	F0YF;R
n:mo	:A;aQS
n:mobile	>MYMKV
n:moet	^66Od,
n:moeten	D;8ZRT
n:mois	@UU/TP
n:mon	U:,7mE
n:monat	aZQDK7
n:monate	?AbZ@>
n:monaten	HLiDL9
n:monday	ZH6FOS
n:money	r@=5-D
n:monitor	BImKE7
n:montag	HI@IQS
n:montanari	=GIMGi
n:montant	Ri@A:7
n:month	MWC?EY
n:monthly	bD4D9O
n:moor	TJ=KB]
n:more	6G]CJ_
n:morn	ZH?L@N
n:mortgage	.J[HBY
n:mot	2BjYD>
n:motor	GFOC@Y
n:move	G>QCMU
n:moved	,AEC_^
n:movimiento	;CJLKi
n:mr	b<)BNH
n:mrs	;?2ELn
n:mulhearne	@D<LEn
n:mum	AKCEKa
n:muss	TA,aPI
n:must	VAW?PJ
n:mutuelle	F>DMLj
n:muy	N;R[9I
n:my	d@0<?a
n:más	]:9YS;
n:möglich	4C0aRZ
n:müssen	E_a9S=
n:n	Sf=E<E
n:na	==Za0N
n:naar	Y@3Z6T
n:nac	DJANEg
n:nach	X8;?WQ
n:nacimiento	KLIMKa
n:nada	6cJQ>K
n:name	@?M@gE
n:namely	eMLNG=
n:namur	DH<MEk
n:nant	KNFO>i
n:nata	FGAI@i
n:nato	GHGLBe
n:nd	Qa6F<K
n:need	W3R?DT
n:neemt	?L<E4p
n:nella	FKHM>f
n:net	k74A8>
n:netto	R3=A;[
n:neue	UA>IMW
n:neuen	:a[DR;
n:neuer	CZEJ;_
n:new	:aM@5Z
n:next	[4d9OA
n:nicht	gR"^-D
n:niet	S3#ZDa
n:nieuwe	7EJZ4^
n:nieuwjaarsborrel	GG>@]L
n:night	I?PAcE
n:nine	=K@JCg
n:niño	AL;IaS
n:no	I@FV=d
n:noch	7Cf2<T
n:nog	E;CXC_
n:noi	NU:Q2a
n:non	a<QY4<
n:normal	S[5J:R
n:nos	4>.R3x
n:not	K;P/I_
n:nota	TY?F?M
n:note	=ECIaW
n:noth	O<.E/e
n:notic	=HALAh
n:notice	/<-p9e
n:notificato	DE@HCj
n:notre	a>WD9H
n:nous	V;7b<U
n:nouveau	O[@IBN
n:november	9BLOMh
n:now	_:N?DM
n:nr	?E-MGx
n:nuestra	aFIMFK
n:nuevo	BE=Ag?
n:number	OA.;fM
n:numero	5;]?,Y
n:nummer	FL9KIe
n:numéro	><UA8W
n:nuova	?@ZH;X
n:nuovo	S?+5Hd
n:nur	DARR@Y
n:nächste	:MJ7YS
n:né	IIEJGe
n:née	IHGLHe
n:o	[@<UMV
n:obermoser	9a9E:L
n:obra	9FTE1a
n:of	CKKDBi
n:off	NNaT8E
n:offence	.G9G@t
n:offer	6D1@Xk
n:offic	AMENHe
n:office	EA?OX[
n:officer	:IRGcH
n:offre	JJAJCa
n:ohne	^E2DUQ
n:old	HB@D9j
n:oltre	cGHS@B
n:om	CGYG<W
n:once	5HhJRC
n:one	UIQ81a
n:one's	3@LF6l
n:online	X?.KbD
n:only	"AZUIY
n:ons	;@OSOU
n:ontvangen	SO8;?V
n:onze	b;JB9P
n:ook	;;O<@j
n:opgehaald	A<<D<l
n:opgemaakt	7<9H:t
n:opname	ILDNCc
n:opt	;>8IcO
n:opzegg	DLAf@>
n:opzeggen	<ERg.2
n:orchard	NI=K@a
n:order	>XI@5b
n:ordinaria	XA<Fp2
n:ordinarie	l@KLM6
n:ordine	LKILHa
n:ore	5>aX9K
n:original	9C7J@q
n:other	VD0DFZ
n:our	V?OOKO
n:out	CDU;7a
n:outstand	fI@LF<
n:ouvert	HI=G>k
n:over	P-a="V
n:overzicht	J6IMLk
n:owe	VF=J?Z
n:owing	O@KLLX
n:own	=K@GO^
n:owner	PA=J7f
n:p	?<QCdH
n:pack	6HCIT]
n:package	YFgHD6
n:paga	v_@F@'
n:pagabile	e?688G
n:pagada	8@UFA_
n:pagado	J=?EAc
n:pagamento	Ea8><U
n:pagar	QY9=@N
n:pagare	cHFZ>:
n:pagata	VD3BA[
n:pagato	O>7C=d
n:page	?AEJaT
n:pago	PJ7A>[
n:pague	cABIIF
n:paid	[CQE?W
n:paie	?_LNMF
n:paiement	]W>@AG
n:panel	8@Ae8U
n:panne	FLAHCd
n:paper	:G6H2w
n:papier	>@9K;s
n:par	PZ"[+O
n:para	a5MTPD
n:parish	PJFI5d
n:park	.B=BWb
n:part	d.UQF@
n:parte	9_QC3U
n:partenza	6?;KdI
n:parti	QARI:U
n:partir	/FFV.l
n:partire	KH3GIq
n:party	?H;A/l
n:parvenir	aE@SAN
n:pas	W;'@)p
n:pasa	=P@EVO
n:pasado	a@:KBT
n:pass	1@T>3_
n:passage	AGCLAm
n:passport	9BEDN_
n:passé	6?KD4j
n:past	_AaE@<
n:patient	;AQEVQ
n:pay	cV>F=M
n:payable	ZP7C?O
n:payer	LZS18R
n:paying	ZEJ=SK
n:payment	^Q,C:U
n:paypoint	fIINJ>
n:payroll	8=BDYk
n:pays	Ha9I<P
n:payé	O=;IAa
n:pedido	FKCM;h
n:penalty	cE;E>E
n:pension	J^FF1T
n:people	5MII:k
n:per	WN=K<Z
n:period	ICIQCc
n:periode	UBSN=L
n:periodo	.ASFCp
n:permanencia	=IlII8
n:person	CD<KJn
n:personal	EICLFb
n:período	XC=HG_
n:peso	>AILJe
n:pet	D@9@Jn
n:petra	kIDH?6
n:phone	DG6GBp
n:photo	NI9IPW
n:piano	T:9I:X
n:pick	88-AcZ
n:pin	EA<K@g
n:pitch	>ITJ@W
n:pièc	8G]Fd2
n:più	H<5^WH
n:plac	)A8E_[
n:place	LAGC:d
n:plann	Aa9<OV
n:play	8IUH;[
n:plaza	@ECJCi
n:plazo	W*O.PN
n:plot	FJdI?C
n:pls	kKFJ>4
n:plus	R@bRR:
n:pm	P?PYZA
n:point	5CIGaU
n:poli	L9ZC?P
n:policy	=>SAA_
n:polizza	J>OF:[
n:poll	=JAJ9i
n:pool	?IWF;X
n:por	HPL?YR
n:port	FHFK>c
n:portal	;AHSgB
n:porto	YB?C?T
n:pose	VCBK@Y
n:possible	SB?]QD
n:post	L<+ABj
n:postma	>G@MHg
n:postmark	gB7D7H
n:posé	=BCLIh
n:pour	r*"S]7
n:practical	GK[L;M
n:praxi	@O?H@h
n:pre	7d?Ja=
n:precio	<D9=6q
n:prei	>F5@6p
n:preisgarantie	7B_80P
n:premie	:O=MKc
n:premier	;_GJAN
n:premis	4Hl?<>
n:premium	LP[B@O
n:prend	<DiD>@
n:prepar	7E9H@y
n:present	FSXB<M
n:preventivo	BJ?JDg
n:previou	9E8IDu
n:prevista	>FDJNb
n:previsto	3_3FGg
n:pric	9I6D2u
n:price	MP?@Ba
n:prij	<I;>=m
n:prima	KIEFCb
n:primo	=XUF7T
n:print	N>E>8a
n:printemp	>H;?X_
n:prior	?MU?Ca
n:pris	HJ@GKc
n:prise	IHANHg
n:private	GK;HBi
n:prix	;F=DaP
n:pro	ZAYA@D
n:process	@B<LDf
n:prochain	J['9j;
n:prochaine	aE=>C^
n:produc	EEDNId
n:programmata	JLEN@d
n:promotion	GI?LLd
n:property	ZA7IXW
n:prossima	QJ:CJZ
n:prossimo	,Y1:gA
n:prot	IJGOLa
n:protect	8JkD8?
n:protection	C>m[?-
n:prueba	C:H@>d
n:prämie	AHCNLe
n:prélevé	:jILL7
n:prélevée	?cHLLD
n:prélèvement	S^3K2F
n:prévenez	?MDYQD
n:prévu	O[;G>I
n:prévue	?C3CRj
n:próxima	UQJ?VE
n:próximo	AP:Q>b
n:public	=MBNFj
n:publish	DB>MHd
n:puede	LE6cGJ
n:pulizia	=A=ES^
n:pump	XC9IYK
n:pune	ELDMDf
n:purchas	4DLJAh
n:purchase	3CPHBj
n:put	fGND3M
n:può	BKTQa7
n:páguese	r@6::3
n:période	EH8IHw
n:q	DKFN?h
n:quarter	W50D>Z
n:que	T<OLHV
n:quello	>B7>Yc
n:questionnaire	>J<Bm7
n:qui	YTa6@D
n:quote	b=1B:[
n:r	M<?D0e
n:rabi	06N@eB
n:railcard	IGiK@8
n:rais	5GGKFo
n:ran	AL2KDo
n:rappel	8A7H5u
n:rata	]S5?6L
n:rate	bEP?7G
n:rating	YL?MGP
n:rd	YS6D?O
n:re	RA@H[K
n:reach	S;SPBR
n:read	*=F?Rh
n:ready	H95D/n
n:rec'd	L>C@A^
n:receipt	2F:EDo
n:receiv	?==SGm
n:receive	PDW:ON
n:reception	^MFYH?
n:rechnung	KEEKDc
n:rechnungsabschlus	EEDFDd
n:rechnungsdatum	G;AFBd
n:rechnungszeitraum	FLJMJb
n:recibido	>IHMJe
n:recibo	Jr0>;<
n:reconduction	=@2dAP
n:record	M?ED/b
n:redeem	DEL>4b
n:reference	ME:LR]
n:refresher	9CaD7W
n:refund	*B>GUl
n:reg	EMIM;l
n:register	C64@ga
n:registration	O@^A1K
n:registrato	HG;LFk
n:rehearsal	8G?FaK
n:reiseversicherung	EEV?CQ
n:reken	dS1<.L
n:releas	NG:MFZ
n:relevé	;5;?Lp
n:remain	SAd;G<
n:remi	DF?H=o
n:reminder	-F@J=x
n:remit	fH>I>E
n:ren	;BXGEP
n:rendez	:JGLj@
n:rendre	N;7@r,
n:rendu	7?DIBq
n:renew	QTJE'Z
n:renewal	/O]U,M
n:renouvelle	JKb?L>
n:renovación	/WZU-C
n:rent	aK5=PM
n:rente	8aPHBO
n:renueva	BN4DJd
n:reopen	=H9H=o
n:repa	FKJOMc
n:repair	/EVC3^
n:repayment	m;6B4<
n:replac	7GVH8g
n:reply	0CFELd
n:report	L@>H9o
n:reprend	A@@KBj
n:reprise	9HBJ^M
n:request	EE5I_O
n:requir	U>i?67
n:resident	@EGT<b
n:rest	^6SB.J
n:resta	OD-Z4^
n:reste	HF7dON
n:restmüll	FJINIe
n:result	AI;H<l
n:resumen	DCDLId
n:retail	HMHOLa
n:retir	DK8N@l
n:retirement	AGHNLc
n:retour	@>9FPa
n:return	"@7Ya[
n:rev	9EAK>n
n:revenue	IK@I>a
n:review	*:-@]s
n:revisión	AC?HGc
n:reward	:FaLII
n:reçu	I>VT?T
n:reçue	:D:[;f
n:rhône	GIFKFh
n:ricevuta	IECKHc
n:ricevuto	EI?LEf
n:richiamo	BHEMCg
n:right	TH1EaS
n:rilasciata	HG/K=s
n:rilasciato	FH;K@p
n:rimborso	<GHG=g
n:ring	KD4CXV
n:rinnovo	<31b5e
n:road	>CaB>M
n:roll	@H9HaS
n:rond	Q^0;4T
n:roof	3FCISa
n:room	L:-<bS
n:rosenmontag	DKDL3n
n:rota	8K9INf
n:round	ZC:FNP
n:row	<JXKFR
n:rozeboom	CFBMFk
n:rs	P77F4^
n:run	N8LDQU
n:rundfunkbeitrag	>ZLNEY
n:runs	AKTA8a
n:règlement	X<@?CR
n:régler	_;AD4O
n:réglez	SKJA>W
n:réglé	A.@FEu
n:réglée	=WJIGS
n:réouverture	FHGL;g
n:résiliation	7>2q=<
n:résilier	>JKS9Y
n:résilié	BIBCHd
n:rückgabe	7?3<o<
n:s	.?fAOH
n:s'achève	FErC@-
n:s'arrête	HHcJE@
n:sa	:BQGSV
n:sabato	98H:l:
n:sail	LCaH:J
n:saison	@H@IDf
n:salary	KN9MD[
n:saldare	kECHA9
n:saldata	=C@LIj
n:saldo	S0L@:_
n:sale	2O&DFy
n:salida	8E0I[T
n:same	T[4FWH
n:samedi	MBE@h=
n:sampl	GMAMCd
n:sample	LKHMDc
n:samstag	U?13WR
n:sans	Z?HN^9
n:sarà	K65BXa
n:sat	P9"=eF
n:saturday	ZE:?c>
n:saving	Db4J@Z
n:saw	>G3KBq
n:say	Y=-a]3
n:says	B8aA+Y
n:scade	]NU9Z*
n:scadenza	aNSJ2;
n:scadenze	n5;FE3
n:scadeva	6B:KCn
n:scaduta	4?CMKq
n:scaduto	>H>LBk
n:scala	:C5IdG
n:scale	HKEMFc
n:scan	;E;F[O
n:schedul	Vf3@/>
n:schedule	g6CHb/
n:scheme	>EZIDW
n:schließt	DEm;;5
n:school	L?JP9a
n:schreiben	HL8]=^
n:schrijven	Rd>C:=
n:screen	:JZLf<
n:scritto	9G;<Hf
n:se	<BW,Db
n:seal	?G^KLD
n:season	%AN9R_
n:second	k:9@(J
n:seconda	O>IM^K
n:secretary	DI6Vc<
n:security	DGSJ=Z
n:see	KB?EK^
n:seen	IG8D4m
n:segreteria	RE<TTP
n:seguro	>?8A@o
n:seit	A@2BAw
n:semana	CH9H;o
n:semester	GE<LGb
n:semestre	1;eD>V
n:send	a<S71X
n:sent	4><G5~
n:senza	cL<QV5
n:sera	/fI=LN
n:seront	9=YCTU
n:serv	:G9D9r
n:servic	5FDBIj
n:service	/=WAHd
n:servicio	AA8H?o
n:será	6TM=A_
n:session	P;1BWQ
n:set	_32=CW
n:settl	XB-D2a
n:settle	wE4>/9
n:settlement	o??G=4
n:shall	N:[A>O
n:shar	8K@KaR
n:shed	8AXJTZ
n:sheet	1HDKRn
n:shift	QHYJ:N
n:ship	Y82G:U
n:shop	I:Y;;U
n:shot	>F5KWV
n:should	:?J>.u
n:shout	<K=Yd5
n:show	PC<I1f
n:shut	B>TCIZ
n:si	X?DOLQ
n:sich	7DH6oN
n:side	7L:K@m
n:sie	Z=@TSG
n:sign	;=7JDp
n:signature	7@aCAS
n:signé	9>R:R]
n:sim	UG:DCh
n:sin	X0ROLL
n:since	8F"H?~
n:sind	A<;5In
n:singapore	7E>LaG
n:sino	TBeC8:
n:site	aFVH7E
n:six	aB2@eC
n:slip	;CjWG6
n:slot	8I=GUa
n:smith	RL@MFX
n:sms	?HD^=R
n:so	k48PEG
n:socio	QI@IAb
n:sofa	CIHOIf
n:soit	fAX?S*
n:sola	8a5CFY
n:sold	6H6F1z
n:solde	X3:DBY
n:solicitor	9B>IBj
n:sollecito	?C?M<l
n:solo	>CI;>g
n:some	SL=KK^
n:somit	MCeFDC
n:somme	a3BAAN
n:son	e5U;&F
n:sonntag	HG:WWM
n:sono	CHaC>O
n:sort	_K=D:Q
n:souscrit	LJ>JJe
n:specificatie	8BIF@k
n:spedito	BHJJ@f
n:spend	2GgACG
n:spent	XBmH5+
n:spese	=L?UXO
n:splatnosti	eE@E;@
n:sportello	FH[=WD
n:spring	W>;F>W
n:spätesten	Z9@c>H
n:staat	FR082f
n:staff	4I;ENi
n:stamp	fH7F?@
n:stand	E6F;5k
n:standard	EHGHIa
n:start	UD;BM_
n:stata	E?CMGh
n:statement	9DBJEv
n:station	5GHDVa
n:stationnement	BFXI>V
n:stato	@>BI;l
n:statu	9GPHCg
n:stay	(CU>&d
n:stefan	FLaM>K
n:steigt	AEBMHe
n:stellplatz	<KfIE?
n:step	MG?H_K
n:still	c9;TQE
n:stop	F8ma%:
n:stopt	F>p3@6
n:stor	BJBMCi
n:storage	@FADPi
n:storten	pDC?<1
n:street	/D-FSi
n:strom	<L@LCg
n:student	4D4J<u
n:studio	>:LS<_
n:su	TP@8RU
n:sua	?GICWZ
n:submitt	RH=HUQ
n:subs	]HXH>C
n:subscription	PaML7K
n:such	TJ8H@_
n:suivant	:^?JBS
n:sul	SYFE;P
n:sulla	EcUGG9
n:sum	jG@JD?
n:summary	;GALMg
n:summe	RO?EDQ
n:summer	P>/=]U
n:summon	DNCLcJ
n:sun	9>2E]R
n:sunday	a7.QeD
n:suo	EaYA0I
n:supper	9HAJOh
n:supply	AEAJJi
n:sur	XaI?C<
n:surcharge	gMCIG;
n:surgery	]K@I=S
n:suspendu	@L[LIM
n:sweep	AGdLC?
n:swept	AKGMIi
n:switch	39ZX>Q
n:sábado	@@:FbL
n:séjour	FCJJf@
n:t	L5NVTK
n:table	HI<L4m
n:tag	-6Ka]D
n:tagen	FI<IFb
n:take	bIC7"X
n:taken	G]?<MZ
n:talk	:GQF9f
n:taller	-D<FPc
n:tank	8H<JWc
n:tard	T?HTWD
n:tardar	[<6ZM?
n:tarde	X5MaL<
n:tardi	I<9^XF
n:tarif	<?VD>^
n:tariff	>CaI?G
n:tarihi	eA5E;A
n:tarjeta	BN4;:h
n:tasker	FIJMFb
n:taux	>IeKH=
n:tax	UISC7N
n:tb	CLaJIQ
n:te	_E@YBK
n:teacher	AL2HV_
n:team	9HPHbD
n:technician	@J<J4o
n:tegen	n,J8Q;
n:teil	j=<C=:
n:teilbetrag	S/DFAS
n:teilen	M=@TGX
n:telefoontje	AJ__95
n:telephone	9E=D?j
n:tell	4GFaa"
n:tempo	[D+:RQ
n:ten	X8OXPA
n:tenancy	;C;FAm
n:tenant	3ASEM^
n:tenzij	SK=eC6
n:term	:=Y=8b
n:terme	9;oA89
n:termijn	bR@@;F
n:termin	i3":MB
n:termina	J4s:19
n:terminat	6At@66
n:terminate	AGnX<5
n:termine	Z8hBD:
n:terrace	@H>LXS
n:terug	=759lD
n:test	*<DIUe
n:text	9I6QWS
n:th	T;9K3a
n:thank	IDBA<f
n:that	SJQT_:
n:that's	s;U>,*
n:their	FF37:p
n:them	7>Y9aG
n:there	<BWF1c
n:these	V=dML0
n:they	*<fF1K
n:they're	_KaL;?
n:third	PKIL?W
n:this	V>FJCY
n:those	M?CCN[
n:three	c5QF5F
n:through	>/oB"M
n:thru	27i>6G
n:thu	:C6D]W
n:thur	F<N@UQ
n:thursday	X9)SfA
n:ti	SYS;X8
n:ticket	+<U<fE
n:tiendra	GH@LDb
n:tiene	^D>YLO
n:til	8JaKCU
n:tiling	N>8NLZ
n:till	N:Y56W
n:time	bS8N7O
n:timetable	:I4A>p
n:title	GL@K6o
n:to	HAdCTN
n:today	9IOLJe
n:told	CL@ZWO
n:toll	LIBNHb
n:ton	5aEJMV
n:took	?J9K=m
n:top	HXOC4X
n:tope	g8>]72
n:tot	B9ZIHV
n:total	HVX@?P
n:tout	;EdF>G
n:toute	7GQ9N]
n:town	WGDK7X
n:trade	HK@MKc
n:train	;FXG8V
n:transaction	QE=I8a
n:transfer	L:TE8[
n:transferencia	L/6<<b
n:transport	<WBJFY
n:travaux	BE?LBj
n:travel	PE^@-P
n:treasurer	a@1E2X
n:treatment	9CNK[P
n:trial	9CIC<c
n:trim	FKKNFa
n:trimestre	U7;@UR
n:trip	,;OC,f
n:troi	F5IIHc
n:truste	:NIN?n
n:try	b;:H>M
n:tu	Jh?DWC
n:tue	9D8GeH
n:tues	bC7EXC
n:tuesday	N51OaN
n:tuition	aKONLB
n:turn	:FI@7n
n:tussen	9<:CY[
n:tweede	ZP=E5W
n:two	V<Y:SI
n:tx	WL=NJT
n:término	=By;;+
n:u	_.IXDK
n:uhr	;ELD*j
n:uit	<DXSSE
n:uitbetal	9::?9p
n:uiterlijk	c/;YY;
n:uiterste	e+8Z7A
n:ultimo	ZLAG,W
n:um	mFFC:A
n:un	U8CC<c
n:una	^FKY6E
n:under	3AJX:f
n:unica	i?AJG>
n:unit	C:bAGI
n:unles	_J@a;>
n:unpaid	^71E;P
n:uns	BIIbQC
n:unser	<BU<5h
n:unsere	EKKMCb
n:unserer	GJCLCd
n:unterricht	_FAHV@
n:untersuchung	AMHLFf
n:until	9=gABU
n:updat	7EYDA[
n:update	c@3D8^
n:upper	DH@LAi
n:upto	_<ZE7C
n:us	F;C^RV
n:usage	FNBMHe
n:use	=<k0GI
n:used	.?gA4U
n:using	9BbA<Q
n:usted	e8;B4X
n:usual	^<@MHW
n:utrecht	FF<KCh
n:uur	AKh[T.
n:uw	'HMJJc
n:v	1A'E^[
n:va	X:XEY9
n:vacacion	BK>I;i
n:vaccination	3BEDdO
n:valable	4>Y;)X
n:vale	0Ej?R<
n:valeur	9^JKHJ
n:valid	A@TBC[
n:valida	VFiE95
n:valide	BILD@Z
n:validez	EIoID3
n:validity	6>a@3M
n:validità	@Dh>E=
n:validité	?DcEAC
n:valido	:FaB:J
n:valt	;A_CAR
n:valuation	<F:JYT
n:value	/@7FcU
n:valuta	?_5?8Y
n:van	6NOBGd
n:vanaf	+OJ<#s
n:vast	<AZTZF
n:vat	9]@KKP
n:vehicle	@B^K>V
n:vence	aLT:29
n:vencimento	TW5EGK
n:vencimiento	]NR9O<
n:venció	FC8KEj
n:vencía	=BENKj
n:vendredi	N;QXOJ
n:verfällt	3=uH>-
n:verlengd	LA8=Hl
n:verliert	IHiKE6
n:verloopt	66gB6G
n:verlängert	AC;6:l
n:verrà	5aGARJ
n:vers	869GTf
n:versamento	==DJLg
n:versammlung	GI@N9j
n:versato	L<DF;a
n:versement	FB/B,j
n:verser	m:AEB8
n:versicherungsbeginn	DGBI;f
n:versé	L=<J@g
n:vertrag	/@VALW
n:vertragsbeginn	FB/CGt
n:vertragsende	>:b]95
n:vervaldag	a].9/K
n:vervaldatum	UXM:5E
n:vervallen	.;WD8T
n:vervalt	[0^A8B
n:verwachten	h?GHa.
n:verzeker	=:J<Eb
n:verzonden	<D>L;t
n:via	CV3@K^
n:viern	bC6]Z-
n:vigencia	4?KB;d
n:vigente	@HfCA?
n:vigor	5AVE2^
n:vigore	CJAH>e
n:village	<K:KcF
n:virement	U;GDET
n:visa	AWDB@a
n:visit	J8CBS[
n:visita	=@CBHh
n:visite	=D1FKf
n:void	0AnH:@
n:voldaan	07BIEu
n:voldoen	a7<D?H
n:volgende	YO3=EU
n:voluntario	V?8ED[
n:vom	5A>GF|
n:von	d,Z31T
n:voor	X>6E^K
n:vor	LAQC5b
n:voraussichtlich	:?8J>r
n:vorauszahlungen	y7EEE(
n:vos	a-BE2R
n:votre	3f5SLS
n:voucher	;JNK^N
n:vous	T&HFaL
n:voyage	?B_H<I
n:vr	AAH>N]
n:vrij	BL9C5k
n:vrijdag	R3V@b;
n:vto	g5=KH>
n:vuelve	G@?LFe
n:válida	8Df@>D
n:válido	@Lb=<K
n:vóór	R1HNcA
n:wage	JY5H7W
n:wait	aL1HOG
n:walk	<H6I:r
n:want	b94+RJ
n:war	VC7F2a
n:ward	=F:MAn
n:warehouse	CKGNFd
n:warranty	@DZF<K
n:wartung	9C]JSI
n:was	1B0JA~
n:wash	?HYL;_
n:wasser	Z58H<_
n:watch	>FU>8X
n:water	CE6E7t
n:way	HB=K9l
n:we	Mf@BQE
n:we're	EDYE7Z
n:website	>A^LWE
n:wed	T:->^J
n:wedd	TD7JWO
n:wednesday	U?/IaM
n:weds	[BCL_@
n:week	I<@=Qb
n:weekend	>K8KCl
n:wel	ULZX87
n:well	7]^J;M
n:wenn	SWD_5C
n:went	7?1JEt
n:werden	L^/@/O
n:were	ED5I=j
n:wertstellung	F>?E?a
n:wet	DI@J@f
n:weten	@HTYO9
n:what	Z?AD_C
n:when	bZBADB
n:which	^K:6bH
n:who	DH4QUa
n:wie	U>HMVL
n:wieder	6D8FaO
n:wien	FICM=i
n:wij	EN1KcO
n:wil	DI=_@R
n:will	HHT@A[
n:wind	8IaF?K
n:window	SE<H;Z
n:winter	5F4G1z
n:wird	9^B6;^
n:with	EYQ<GX
n:withdrawal	Wb4?Z5
n:within	CA;I3h
n:without	_D;0]L
n:wo	9D7<WY
n:woche	dH>DBF
n:wochen	RLe9@7
n:woensdag	=FNWZD
n:won't	7BNFBh
n:worden	UW=@SL
n:wordt	OV'6>g
n:work	1BT>[S
n:workshop	KL?LIb
n:world	DL@H<f
n:would	;?4?.x
n:wrap	>KVLEW
n:writ	AK6aa2
n:write	3J:gT4
n:written	Q<'WP[
n:wrote	CKKNMb
n:wurde	9>+E:}
n:wäre	C?4IBn
n:x	?D=MFq
n:year	F;L=7k
n:year's	BSaL;E
n:yearly	;:IGEj
n:yes	8F.6Xa
n:you	P<7JEk
n:you'll	%FaH3r
n:you're	a>@:GW
n:you've	YJWIY;
n:your	QVB@LX
n:yourself	gJHJ@C
n:yr	/TeE0C
n:z	QF:JBZ
n:za	F@:=_N
n:zaal	JGBKg;
n:zahlbar	UV7=;P
n:zahlen	hD<C>C
n:zahlung	M:=>9a
n:zahlungsfrist	_=FKIF
n:zahlungsziel	c+5?8E
n:zaragoza	?E<L<n
n:zaterdag	S<87g=
n:ze	BDa=Y:
n:zeg	AHB^@S
n:zeggen	CE?g<<
n:zeit	9L[I@O
n:zeitraum	7G4HC~
n:zelf	R@TBe4
n:ziehen	VaDG=9
n:zijn	Q9*VMZ
n:zimmer	BIINFf
n:zinsen	@L@H>g
n:zo	D?EAQX
n:zondag	7AGah3
n:zone	5HHJ=h
n:zu	e9J@2J
n:zum	M@TLNQ
n:zur	<8X=XI
n:zurück	aCIM<K
n:zwar	]UBY4H
n:zwei	aGYIK>
n:zwischen	INEIHd
n:zähler	HIFMCe
n:zählerstand	DK9?fK
n:{x}	PDhEDN
n:¤	fH@D>U
n:ª	Y8=J:Z
n:º	a]2E4<
n:à	CKfNU=
n:ça	aHTED>
n:è	AGT0fE
n:échue	=9AIGo
n:échéance	WPT<7G
n:édité	=>:HBm
n:émis	DJFNIi
n:émise	<FCMGp
n:énergie	GHDKEk
n:établi	HIKMBc
n:était	5H=KFn
n:été	?96TCo
n:être	;FDZ:]
n:última	:@K90j
n:último	CQ29<j
n:über	?BdG>A
n:übergabe	8D=J<o
n:überweisen	T9BB>X
n:überweisung	H>>=4e
n:überwiesen	6<AKKn
n:übrigen	9?SDZM
n:त	eGBID>
n:थ	eGBID>
p:!	79F5[n
p:%	KMZ:@V
p:;	LU<8]P
p:?	"8C~a7
p:a	?QNQRT
p:aalst	?HZI8M
p:aan	EK[a@R
p:aangetekend	FFb?9O
p:aangifte	S:GB_H
p:aankoop	?HeC^2
p:aanman	;B?M[Y
p:aanslagbiljet	BLGMIi
p:ab	8UIRbD
p:abbiamo	[A6?Ia
p:abbonamento	3ZL_KH
p:abbuchen	bCJLAN
p:abbuchung	27<TcD
p:aber	a?O9XG
p:abgabeart	?H=MEn
p:abgebucht	4aK@a?
p:abgeholt	HDZI@S
p:abgelesen	>J>HTa
p:abgerechnet	aK8B-U
p:ablauf	;@JQJZ
p:able	K[@M^>
p:abo	9:<VaM
p:abonado	HElC5=
p:abonar	m:BI@7
p:abone	[=4FPV
p:abonnement	L]8r'H
p:abono	1ZPB]J
p:about	(FR@oI
p:abrechnung	]@DMEa
p:abroad	2M[K^U
p:abschlag	Sa7E=I
p:abschläge	W[@JDD
p:academic	[D;G@K
p:acc	EhHM><
p:accept	U::="m
p:accepté	_FJHa:
p:acces	>KAMaQ
p:acceso	=DcE@O
p:accident	<C@G9q
p:accolta	TA@K@W
p:acconto	[ECD[:
p:accord	bNZLK=
p:account	WH>IJW
p:achebe	GK;LWW
p:acht	0AQAGe
p:achter	SY@J2U
p:achterstand	d;MJ>L
p:acorn	bH?L?K
p:act	RLDKAa
p:acta	?CCL;k
p:acte	ABaG>S
p:action	?S:W8f
p:activa	H]=NNY
p:actual	Ye5<AP
p:ad	JBbB@E
p:ada	;InKI8
p:add	aH=KSN
p:addebiteremo	DGGZa8
p:addebito	DQEO+d
p:added	W:9aSK
p:additional	aTGMJ>
p:addres	<?U>Ic
p:adeyemi	@PGJaT
p:adjust	<F9JUe
p:admin	c=HLCE
p:administration	BELMJb
p:admission	PH3I'l
p:adre	6F>K^I
p:adult	O=e>/D
p:advance	d@A>;Q
p:advice	1GANHu
p:aert	<F<LCl
p:af	Kg]V17
p:affect	9Z?KSa
p:afgegeven	?VeH5@
p:afschrijv	/;Kp09
p:afvalkalender	9F7J8r
p:afvalstoffenheff	AKHNMc
p:ag	ME9H:^
p:again	a2CLaD
p:against	GEZH5Q
p:age	?E4JLl
p:agence	=E>H;m
p:agency	YB^DO;
p:agenda	>D6GZV
p:agent	5FiASI
p:agm	]I2DMN
p:agre	W5WDGM
p:agreement	E1NKaM
p:agriturismo	EG=Kh;
p:ahead	(;@TpM
p:ahorro	7^XH?S
p:ahoy	CNQK:b
p:ahí	Z?<T6]
p:ai	<;d6FU
p:aid	DCcHh/
p:air	VNYM=H
p:aire	KJFMa@
p:aktenzeichen	8JLMAm
p:al	CLOR2a
p:alarm	+>a=[D
p:alder	JNWM@V
p:all	BN7@]a
p:alla	OYG?#a
p:alle	H?;YAe
p:alleen	:@_?g1
p:allegato	gCXG7<
p:allemaal	^J>L;N
p:allen	Z=OH1Z
p:aller	;<5d7M
p:allow	Z=UXX<
p:allowance	:aaKN?
p:almeno	C@Z;6^
p:almost	13ZK=k
p:along	5IXIOU
p:alquiler	:aPIHP
p:already	:CXO%n
p:als	NSF1ZM
p:also	=TP1aL
p:alta	5Bf>6R
p:alte	VW5>_B
p:alto	;L:D5p
p:altogether	EcGLEI
p:altri	<Y/Z5Q
p:altro	,LFm7N
p:alumna	bB7EYG
p:alumno	1;LJ=n
p:am	@JX6_L
p:amende	<EDKLf
p:amount	DKKFGa
p:amparo	CDPNEa
p:amrani	CJ?[Cc
p:amt	Y<]B:G
p:an	-ZPU0i
p:anbei	8XSH9a
p:anche	)IOWPR
p:ancora	mPXH?4
p:andere	QX.h0F
p:anderen	:I=HTX
p:angekommen	N@HEVT
p:angepasst	ALNNMa
p:angestellt	BN?LVS
p:anil	LNJODb
p:animal	DLSH:_
p:anke	5BYANb
p:anne	=HAI^O
p:anneli	c:dAR9
p:anni	-3RGKa
p:annika	:ZOGb?
p:anniversary	BIqF86
p:anno	3R]eG?
p:annuale	IP1N4m
p:annuel	O1d[E<
p:annuelle	LeJ89G
p:annulée	<HFLKh
p:annuo	A]<IIa
p:année	-a8SMY
p:another	DXBg3Q
p:anreise	CJ==iH
p:ans	1Na5c>
p:answer	VI6FOZ
p:ante	MYU2OG
p:anterior	VQ9I:V
p:antigüedad	JN=NJh
p:antrag	6Ba@RR
p:antwort	9G[DdC
p:anual	T:Ib/L
p:anulada	*G<G<u
p:any	"VERVf
p:anyone	9JTE5b
p:anyth	+jPV_=
p:anzahlung	jD=L@<
p:apk	?AQE<c
p:app	XLHc+F
p:appareil	=AJHE]
p:appartement	7G9KLj
p:appeal	ME=F0b
p:appear	TJ9IVZ
p:appli	SC8^'b
p:applianc	SLAN=e
p:applicable	U]>MHH
p:applicant	6GJEVa
p:application	^M@CTI
p:apply	3FTHEh
p:appointment	OF9>3m
p:approach	JMAMGh
p:approv	:A6CTl
p:approvato	_?<J2T
p:apr	WH6HA]
p:apre	>HCMl6
p:april	F^a>:K
p:aprobó	e?IL?B
p:aprè	A:OKOa
p:apt	?JLLC_
p:aquí	Q=5Ai;
p:arbeitsprei	I>Q<=X
p:are	M:RI]I
p:area	CGLKBb
p:aren't	ILaDHP
p:arequipa	AG?MCj
p:armando	JK6LBm
p:around	;G?HeI
p:arrear	h;/D5H
p:arriv	0aC?Dd
p:arrival	@@76iH
p:arrivato	^DVE?J
p:arrive	W7RW"W
p:arrivé	?Y@G^J
p:arrivée	?DY>aD
p:art	RV>bY8
p:article	IGTE;[
p:artikel	<EbHYB
p:as	MR6BOa
p:ascensor	RY:F?T
p:ash	DNLMGb
p:ask	aEXCY8
p:asked	Y=FMUL
p:asks	>NRa7M
p:assess	_AYK9?
p:assessment	j>-DXG
p:assicurazione	YCXD^6
p:assicurazioni	>b;Gd;
p:assistance	8MXBNa
p:assur	8EaIJO
p:assuré	DScIQ=
p:así	"aSV7c
p:at	MCJHdJ
p:atelier	9F=CLc
p:atención	AGHKAg
p:atla	=C<Kaa
p:attach	9LCJc[
p:attend	2G(9lO
p:attestation	<GPA>a
p:attiva	_5C[2O
p:attivo	MUcCG@
p:au	;NFH[X
p:auch	JaMZ&R
p:auction	H]9C0a
p:aucun	XPh:W,
p:aucune	7[9RLa
p:auf	aJS?<R
p:aufenthaltserlaubni	<JbHV<
p:auftrag	aFCL>O
p:aunt	[@aX7=
p:auparavant	MMgHE9
p:aus	POPG1_
p:ausgeglichen	aJ?B9Y
p:ausgestellt	<BnE7=
p:aussi	P>M@VP
p:auswei	@GT>US
p:auszahlung	'8bG<W
p:authoriz	CI7LFl
p:auto	Ua8e;@
p:autodraft	d?HK@G
p:automatic	0qESA8
p:automatically	UTAd1K
p:automatico	HU_W4<
p:automatique	NT:XZL
p:automatisch	6],eLQ
p:automatische	7f:PIH
p:automática	2Y3j1L
p:autopay	9m6JBE
p:autr	PH>JaN
p:autumn	G@PJ?_
p:aux	1<PB8k
p:außer	JL?MCi
p:av	:EWK8[
p:available	ZEVK<I
p:avant	OLT6GS
p:ave	]G7K9V
p:avec	"=^W8]
p:avere	FGEJEd
p:avez	[V&aY@
p:avis	MF8V;h
p:aviso	NQE=OY
p:avoid	4IGMb^
p:avoir	DEFLHh
p:avon	1;K8]e
p:avviso	h.F=)S
p:award	"6aAKg
p:away	P;=3Ih
p:aydın	Z@INKN
p:ayuda	06<EVf
p:az	aFVH7F
p:año	"[Kj@M
p:años	&-W6XY
p:aún	HGBNh8
p:b	9MTDeJ
p:baby	:KfIV;
p:back	CY>POX
p:bad	GC_G5[
p:badge	FWq?08
p:bags	:YN?>_
p:bail	79qL95
p:baja	SHUFd>
p:bajo	1>3^7a
p:bakker	YF@N?M
p:bal	f>?K>C
p:balanc	QACNCd
p:balance	J0QH.h
p:balcony	;ICM]Q
p:bald	ASeR;<
p:balie	HE_GaD
p:ballot	;J?KaM
p:banca	b=<_6D
p:bancaria	_V;A7O
p:banco	jaQ<"6
p:band	UJ:K:_
p:bank	KW;HSU
p:banque	^4;CQX
p:bar	LCJ6UV
p:barca	[F[G7G
p:barn	LEeHH?
p:base	P>X@a@
p:basic	9[6JGg
p:basso	@J;FIj
p:basta	EK?H?i
p:batch	FK5I>g
p:bath	HMGO?e
p:bathroom	aKMMV9
p:baustelle	=KZFZG
p:bay	RH6L8l
p:baño	;DEMGj
p:be	?KE:^X
p:beach	INFMEc
p:beagle	HBYJ?N
p:bean	AI3JTe
p:beat	CJ;LHk
p:beatrix	JM?Hg>
p:because	>UYDVR
p:becom	aJ>H?S
p:bedankt	^=TEOE
p:bedrag	3hO6TS
p:been	ICh6LI
p:before	eAE8GK
p:beforehand	:KGaUF
p:begin	a2TMGF
p:beginn	?6T2NS
p:begint	CI9bPG
p:begleichen	SC[Ja8
p:beglichen	?HVLC]
p:begun	<KOI@[
p:behalten	?Jo2N0
p:behind	fAH>NA
p:bei	V<Z6KP
p:beim	;?Z=RM
p:being	?BT9YV
p:beitrag	Y]8VM=
p:beitragsnummer	<JJNIh
p:beitragsrechnung	]?7C@T
p:beiträge	NaLNN>
p:bel	;AMEOa
p:belastingen	HICMFa
p:beleg	77DJ>p
p:bell	ILHJ3d
p:bellen	FGNK?a
p:below	W>CBEY
p:ben	^S:F@L
p:bene	BJXB:U
p:beneficiary	@M8NKm
p:benefit	B84CGw
p:bent	_O".lD
p:berechnen	l;9F^3
p:bereit	6H6@7t
p:berth	UE-X5n
p:bescheid	aX6F<A
p:besoin	cD<B6W
p:best	aICJ>O
p:beste	=PG@WX
p:besteht	<?aV6Z
p:besteld	QJ>I9j
p:bestellt	a@3JUH
p:bestätigen	@ICE@h
p:betaald	]>TIX?
p:betaaldatum	3EV<^M
p:betaalt	eZ9<&A
p:betal	D[XDcE
p:betalen	i5+1*^
p:betrag	JL<<WV
p:betreft	ND4C;n
p:betreibung	?FjJU5
p:betrieb	HL@KP_
p:betriebskosten	ENALFf
p:beträge	>_DKFO
p:beträgt	e[B=5?
p:better	?JSF=c
p:between	;W>6Me
p:beur	90JMIp
p:beurt	:R@He@
p:bewoner	=C<JS[
p:bezahlt	@K/?]^
p:bezoek	^KYA8K
p:biblioteca	?C<JEl
p:bibliotheek	FD:I:i
p:bic	CEINJc
p:bicycle	<_[L@E
p:bien	H4P=Pa
p:bij	GWD0hB
p:bijdrage	Ll6A<G
p:bijna	H>X9f>
p:bike	PHfAa5
p:bill	jW-I<H
p:bin	4WAK;i
p:binnen	5MW4Bc
p:bins	LJ;K:e
p:birch	GAFNHc
p:bird	9HAGcF
p:birth	7HOJ[Q
p:birthday	;IPIZH
p:bis	IS@NH]
p:biscuit	H:B?][
p:bisher	]^5:QI
p:bist	EI_H_5
p:bit	MaSH4O
p:bite	o4KNK7
p:bitte	NH8DLa
p:bitten	4V?]<e
p:bl	DJMOJb
p:bleibt	JE=Y*f
p:blijft	GLMY1T
p:blijven	4K[U0Z
p:block	PD@JSY
p:blood	+@=F[^
p:blue	PDlI6:
p:board	iN"GGK
p:boat	DIULbA
p:bodega	?H>a<a
p:body	@LKRJe
p:boete	RH6>bM
p:boiler	E=aEh4
p:bois	?[LMIR
p:boleta	Z41=O]
p:bolletta	4d,@<k
p:bollettino	h=L^2;
p:bollino	?=RJ]G
p:bon	[DHB5T
p:bond	O8BMTa
p:bonifico	^5V?D@
p:bonjour	B,QMWX
p:bonne	CG7E4s
p:bono	0Ac>EG
p:bonu	2A?EXm
p:book	PF1;_U
p:boot	<MCNBm
p:booth	ZNDM=V
p:borgo	CIOJ9e
p:born	;E8ITa
p:borrow	fL?L:B
p:borrower	TJ>M]@
p:bote	>@h?9B
p:both	]b=IK=
p:bought	P9v;*/
p:bovengenoemde	HEDIIb
p:bowl	SGUGc8
p:box	DPKaHQ
p:boxe	;HUE<_
p:boy	aHDL^:
p:boîte	7W_>TI
p:bramble	LF^@Y9
p:branch	)BQbTU
p:brandt	DBRF4d
p:brauchen	/EMeSJ
p:bravo	<?]KAY
p:break	h@DX.>
p:breakdown	6aCMK_
p:breakfast	=I>WUZ
p:brest	LLCLGa
p:bridge	g?7KC?
p:brief	19N9YX
p:bring	9UG@lC
p:broadband	B>CR_R
p:broken	S?@L:a
p:brother	hC>H6G
p:brought	RCRE5U
p:bruno	aMFLGF
p:brut	)>eJdE
p:bruto	77dLBI
p:brutto	b?DIDG
p:buchen	CaaM>@
p:buchung	BF?J^G
p:budget	Wa7Ja<
p:bueno	9C[J^E
p:build	@CbKCH
p:buiten	FB_K=Q
p:bulletin	TA^9MF
p:bundle	BN^Ma4
p:bureau	RDP@EZ
p:burial	iEQK>3
p:burn	9GaL4Z
p:bursary	%CUG<x
p:bus	STWa)I
p:but	w9=JK6
p:buy	>B&BH}
p:buyer	2aAK>g
p:bv	=J9MGo
p:c	3HVHRT
p:c'est	XKU?0_
p:ca	>AT@F_
p:cabin	]MAK>P
p:cabinet	F@?H?g
p:cable	GK:JAh
p:cada	M:OB<a
p:cadeau	R8ZALO
p:caduca	>K_6>X
p:caduff	JM?LLc
p:caffè	[KVBW=
p:caisse	7]7H;X
p:caja	'aIOSW
p:cake	HIAHBe
p:caldaia	/Xa65Y
p:caldera	8KSCGZ
p:calendar	6^CZ<X
p:calendario	:[<AbA
p:call	VZbSF6
p:calle	.7W;(l
p:callum	4ITH^M
p:cambio	b?9FZ<
p:came	F5e?=Q
p:camera	;H<C6p
p:camp	j>KAb2
p:campo	_E>F[B
p:can	RRZN6Q
p:can't	J>P9WS
p:canada	=KaL@M
p:cancel	:aTf=B
p:cancell	:C4P*z
p:cancellation	=^^]>=
p:canone	Tma<&2
p:cantidad	O8[86Y
p:cantine	gLJMG@
p:cap	@J@M^N
p:capital	CnTQ+9
p:cara	DL>LVY
p:caravan	XMLM>Z
p:card	K;mY:C
p:care	>DAAa]
p:carer	?LbLa9
p:carga	6AIe7S
p:cargo	7gNs";
p:cari	@A:G_N
p:carico	fM@C6U
p:carnaval	:J_MAP
p:caro	GL?VSW
p:carol	EG4F[g
p:carpet	?L<ITc
p:carri	+aMTb6
p:carrowbeg	?HPLUS
p:carry	^8YTS:
p:carta	7RTFUS
p:carte	NOs8C5
p:cas	?D[I@U
p:casa	A:LYXL
p:case	45BN+}
p:casella	?DSMEc
p:cash	X;B>;a
p:cashier	>K@I1r
p:caso	UZ+9PT
p:cassa	0>7F>x
p:castle	LMCOJb
p:caught	TM_L@D
p:cave	>K<EAl
p:cd	@><GZU
p:ce	?GVODV
p:cedolino	<EDOGl
p:cello	=KaN_>
p:cent	PVaT/D
p:center	JM>LIi
p:central	Q_VG8D
p:centre	D@QZUK
p:centro	7>L?RX
p:certifi	_K;M?[
p:certificado	>B]GZH
p:certificat	a?O?([
p:certificate	"C[>Mb
p:certificato	=FOGUS
p:certify	GKBNEg
p:cette	%d.VYK
p:cfa	aKAI@M
p:chair	I;AL8e
p:chambre	Z<X>FL
p:chang	GQ.pLN
p:change	F6^5=Y
p:chapel	ANGOEc
p:chaque	>DMULX
p:charg	LaPL4J
p:charge	rH2JEG
p:check	KQR8VJ
p:chemin	KLHMBf
p:chequ	>KKLJ_
p:cheque	fd68T,
p:cher	T=_JNG
p:chez	1QOOQS
p:chf	dgCQ47
p:chi	FMa4_:
p:chiara	CMWK_=
p:chiedere	TEXCb5
p:chien	9=a@[D
p:chiesto	>KG@<e
p:child	eB?:d5
p:children	8IFHY[
p:chimney	KGhLB8
p:chip	=BbJ:G
p:chiusa	;MGI;d
p:chiuso	5KCAZR
p:chiusura	EI<K3r
p:choos	PfQKI@
p:choose	7H?4d^
p:chose	YUGL=J
p:chosen	5hBJ;V
p:christma	aAEEGO
p:church	fFLB,J
p:chèqu	tHLON,
p:chèque	M8E3Ia
p:chère	>DaUY=
p:ci	7CSaLO
p:ciao	-.d0TL
p:ciclo	GWSM]>
p:cierre	^6WG9?
p:cimitero	AL@I9l
p:cine	<I7[9b
p:cinq	JBUB<a
p:circolazione	D?JLAe
p:circular	NL;L]J
p:circulation	DK2M@t
p:cita	3<K>eF
p:citation	aHDH@L
p:city	HI8JAg
p:ck	ALMONc
p:claim	"OK=_w
p:claimant	CH9JRc
p:clarinette	aGBL<M
p:clas	@7a;d;
p:clase	TD;JBd
p:classe	7?2HQ]
p:classic	:ZST<Q
p:clause	GOW[@P
p:clean	:X/BPf
p:cleaner	AaJJUE
p:clear	fK4:FE
p:clearance	aKOL?G
p:clerk	<NBLbM
p:client	YCJ7DX
p:cliente	BXL<D[
p:clienti	A?THNS
p:clinic	1A7BfG
p:clinique	VKAK=Z
p:clos	:;GOXa
p:close	bOOB'L
p:club	T<9MM]
p:clínica	BGBNIk
p:cm	7C6HPl
p:cn	ENMONa
p:co	FKaF)Z
p:coach	K:RCg>
p:coast	DLENIg
p:coat	GI9K6q
p:cobertura	_T[82A
p:cobra	QG=Z=Z
p:cobranza	]8@K<P
p:cobro	a9@OR?
p:coche	ZC1M;Z
p:code	8I5U8w
p:codice	aK>H>T
p:coffee	=G8J,x
p:col	@LMEA_
p:colaboradora	;IKKGc
p:cold	]I<Oa=
p:cole	=T>LAg
p:coli	=J5=Y]
p:collect	BbEXBR
p:collection	aM6AFA
p:college	=G[E1[
p:collège	LL@JbA
p:com	]B1GZF
p:come	eR"UPM
p:comedor	W*4A9a
p:comincia	=LVAa>
p:coming	<Y^R>Q
p:commande	LG6I<d
p:comme	85?XJm
p:commenc	9M]ITM
p:commencement	<I]BCH
p:comment	7ES=bM
p:commission	8BQIVa
p:committee	XH<JaL
p:common	3fbKF9
p:communication	IM<NIh
p:community	HNANAe
p:como	OZFT]>
p:company	3AS>Nd
p:compensation	1@9LBv
p:complaint	7MANCm
p:complet	,AgC:Y
p:complete	GD[G<I
p:completion	aaaJ>7
p:completo	>JKNLd
p:complémentaire	*aVLJf
p:compra	+@X@OS
p:compresa	TWYFT;
p:compreso	Wa:<GM
p:compri	XI-QTW
p:compte	CCVQ<a
p:compter	;ATWaF
p:comptoir	EDDDk;
p:comune	a3DAOS
p:comunicamo	2HJKEl
p:comunidad	e8H?ZD
p:con	CK<U_N
p:concepto	U35HB]
p:concern	>N9M:l
p:concerne	AGcNH@
p:concert	GIZ:DU
p:concession	bHTCF>
p:condicion	^RAC:T
p:condition	DEUJ7[
p:condizioni	AB<aLX
p:condominio	^I<H3a
p:conduttore	EHYJ>S
p:confidentiality	JN@NHc
p:confirm	%8ZCIe
p:confirmation	@I6JZX
p:congratulation	6I@JMo
p:conseil	KMIOBa
p:consent	HJ_F?Q
p:consideración	ADaF7Q
p:consommation	DLFgF3
p:consulta	;DNDk3
p:consumo	^G3FCP
p:contact	L@QCi7
p:contant	dK?H3I
p:continue	9N=XRa
p:continuent	=gGK3D
p:conto	,X1;Zi
p:contract	a2PX;H
p:contraente	aHOWAB
p:contrario	LHKIj5
p:contrassegno	:WOX@]
p:contrat	<HHbDX
p:contrato	D4LWLZ
p:contratto	LaHQ@Q
p:contre	[_RB?;
p:contributie	^JK=9Q
p:contribution	TdFM,I
p:controllo	@:a=c;
p:contrôle	>B]C._
p:cook	KO>NGf
p:coopérative	^J<?:V
p:copertura	@GUL?Y
p:copi	^Ka?T:
p:copia	iB4E9G
p:copie	+]>JFf
p:copier	KMjML6
p:copper	DL_D?W
p:copre	?WD@>a
p:copropriété	aA5JaS
p:copy	CEMF-j
p:cordial	KMCMId
p:corn	aI7E2Y
p:corner	NZ5I9^
p:corona	[<IKg5
p:corporation	ELAOMe
p:corre	@B9G9j
p:correo	2VQRSK
p:corresponde	IVHDf2
p:corriente	[_>B_4
p:corso	(TKJMb
p:corte	aD:G@O
p:cosa	1^T<]C
p:cost	vY,V<5
p:costo	Z>PYV>
p:costume	rGFI@0
p:cotisation	xY"AI:
p:could	a;LM5M
p:couldn't	gCOHH<
p:council	]NFS;K
p:count	LG1G]Q
p:counter	f?9Z?>
p:country	;MCASe
p:county	HB3FaR
p:coupon	a?&W5i
p:coupée	VA?EVI
p:cour	VObUL9
p:courrier	FDk;S7
p:course	]5?>ZE
p:court	[D?N?W
p:cover	MX[P0H
p:coverage	KAmE<6
p:coûte	[]?K?=
p:cpr	8=m@7<
p:cr	%6:H1~
p:crat	5cDL[A
p:credit	UDLE"]
p:creditnota	IMJOHc
p:credito	*8R@6u
p:creek	=JAM]N
p:cres	;GFOKl
p:crew	:^ANET
p:cros	:DNJPa
p:cross	S@4JN]
p:crown	^?RFOA
p:cs	>JDM?m
p:ct	:BEPHh
p:cualquier	VCCJ?R
p:cuatro	JD=BTZ
p:cucina	:EF=Wa
p:cumple	IYYKE?
p:cuota	ma:^"0
p:current	ANKAJa
p:currently	?FaHYD
p:curso	CFZJ>]
p:curti	EMANLb
p:custom	II@H=b
p:customer	a=3EF_
p:cut	a?;E.c
p:código	^B88_C
p:cómo	W@[>>O
p:cœur	HH?N>k
p:d	D1a@@Z
p:d'acier	>WFJF[
p:d'eau	CG9K9o
p:d'effet	AGc?FI
p:d'habitation	a?>LFL
p:d'hiver	YK9aUG
p:d'ici	;AF>Dh
p:d'octobre	CELKJb
p:d'un	G2G9W^
p:d'une	DFC?Ki
p:d'échéance	?F<LLh
p:d'être	=gES1B
p:da	IY:XaB
p:daar	8[A_4V
p:daarna	5MLP]O
p:dafür	DI3c;b
p:dag	C=BLgC
p:dagen	%+V6aY
p:dagteken	@KYKAR
p:dal	Q;aKIE
p:dalla	W;I;B]
p:damit	[bKZ:?
p:dan	E?6JEk
p:danach	ILY:BY
p:dance	dL?KW?
p:daniel	EaTL4O
p:dank	4LJ?]O
p:danke	O<MB0i
p:dann	Ua>Y*N
p:dans	H>NNYO
p:dass	43KIU_
p:dat	FZZRa7
p:data	%+RARx
p:date	fMECKC
p:dated	6C?G:{
p:dati	9a;LGY
p:datum	g*<=OC
p:daughter	XIRL8Y
p:davide	:EaGCO
p:day	]@2CP]
p:days	N0[MPJ
p:de	JQO@SU
p:deadline	5G:MHq
p:dear	6HFFWh
p:death	EGEMKb
p:debe	o576&P
p:deberá	CE^aa0
p:debit	"~GII4
p:debt	hA<AS9
p:dec	L;=E;a
p:december	_h79(H
p:decid	FLIL>a
p:declin	eHAC:P
p:decorrenza	/:sAQ9
p:deduct	HV8J?^
p:defunto	^DIH@J
p:dei	>75:qB
p:dein	0W1Y:e
p:deine	<^KB5d
p:deinen	aBDMGL
p:dejarlo	8C.m>9
p:dekk	?GaB<P
p:del	[=K4WS
p:delay	<JAL=m
p:delen	QN>DUM
p:delight	9KFJHf
p:delinquent	DHHM@e
p:deliver	A<H:Cg
p:delivery	M=2?O_
p:della	W9MB;]
p:delle	R,/<a^
p:dello	N=<C>b
p:delphine	DJ[K>L
p:dem	OYN9GT
p:demand	pE>LC5
p:demande	;>FD3j
p:demandé	>CYARQ
p:demeure	eGZ?B?
p:denise	BI9MXa
p:dent	;aINMT
p:dental	XEQF5V
p:dentro	U?8A2g
p:deposit	h5G?EH
p:depot	NK9JTZ
p:depui	X;J5J[
p:depósito	5>:I?p
p:der	==CI]Y
p:derecho	8<=LAl
p:dermot	@KFNh=
p:dernier	aPZT(?
p:dernière	8_nF=4
p:derrama	aW0B&K
p:derung	HLGOHd
p:des	I4E<aX
p:description	&=DLE{
p:descuento	jDEI@:
p:desde	VDPD+]
p:deshalb	V7;HaK
p:deshkar	YM@MCR
p:desk	M:NY^F
p:despué	9WQCXK
p:dessu	XHC=YM
p:destino	;EbJ6P
p:detail	+BIFMl
p:dettaglio	DIBOLg
p:deuda	WA=C>U
p:deux	N2R?ZO
p:deuxième	aJ6>:a
p:devant	>aNNAJ
p:deve	3F_=2a
p:development	ZMCI>R
p:devez	^I8D>[
p:devi	MC;DZS
p:devolución	,37E/{
p:devolver	@C?^7]
p:devuelto	R>A@Aa
p:deze	d62;aF
p:dezember	[^2B0K
p:dhr	V?UF=L
p:diallo	CG6MBr
p:dice	^P3?=R
p:dicembre	i27>1L
p:dich	JSP[=I
p:dicht	CL8MDk
p:diciembre	jLH11G
p:did	ZDSE<M
p:die	GSJ9[R
p:dieci	8[>QXL
p:dienst	@CKG@d
p:dienstag	9G2Cj?
p:dies	8I:F;m
p:diese	2C5Gc^
p:dieser	IKOP?Y
p:diez	Y?1B3e
p:difference	Md=IAC
p:different	4G=Te:
p:diffida	]J=IDR
p:digital	YHIL>]
p:dinero	YC:a._
p:dinner	7?^:3h
p:dir	S4[@PI
p:dire	8X]V;F
p:direct	3nCLEN
p:directly	6LHNBl
p:director	-C;IZp
p:diritto	PCI<g7
p:discharg	e?EOLH
p:disclosure	DLBLHf
p:discount	;CaMHT
p:discretionary	XD@ONR
p:disfrutar	HGBNh8
p:disponible	QHHE;a
p:distribution	:KNNLb
p:district	FH?GZT
p:dit	QO(NPY
p:dite	:I9lX0
p:dividend	"<=J]x
p:dix	=WSFTM
p:dlamini	HKBNCh
p:do	FN<OXY
p:dob	<B_G3R
p:doce	BFW?Aa
p:dock	?K9DaT
p:doctor	RG4CUW
p:document	H=aCRG
p:documento	N>Z=ZB
p:doe	?QIHXO
p:doen	(a#aF]
p:does	T[P3LQ
p:doesn't	iC>Da.
p:doet	]EaAV;
p:dog	[SY:1J
p:doing	1K6Waa
p:doit	AF3EU[
p:dollar	E>aD3R
p:dom	DJ>L<n
p:domain	U3[41M
p:domicile	?F4CfT
p:domiciliación	TbM=7E
p:domiciliër	aU9Z?<
p:dominio	6>P]@G
p:don	Z4?8T]
p:don't	a[M[2J
p:donc	BPW6OX
p:donderdag	?E>B;m
p:done	SKS3PJ
p:door	LR5TVP
p:dopo	;:DBaa
p:dos	=CQ2Ra
p:dose	,9/FOt
p:dossier	H-8=Wd
p:dott	.:cB;[
p:double	OEV=aB
p:douze	6>aO5T
p:dove	<^QKBK
p:dovuto	e>CH;S
p:down	V6BQ&^
p:dozen	AL9LIj
p:dr	43N<[a
p:draft	bC3F]M
p:drain	QI@D9[
p:draw	C@8G0n
p:drei	U0UCa?
p:drie	[QaB5F
p:drive	7GCDgI
p:driver	I@aFMP
p:droit	BAe]1?
p:drop	ZA4F:[
p:dropp	AE9LZd
p:dry	PBCG1i
p:ds	JLFNAe
p:du	:T[@]G
p:dublin	DNGM7k
p:dues	W?;EWL
p:duración	-IqL48
p:durata	/;YH4X
p:durch	5C;YeQ
p:during	XYRI9L
p:durée	7;nMR5
p:dus	QST16c
p:duty	eA?G3E
p:dwayne	BJhMF:
p:dès	6@DCkF
p:débit	MF=JUV
p:débiteur	/CENJq
p:début	3DbIMG
p:décembre	a.6@QP
p:décompte	>@6EX_
p:déjà	I=K?Ca
p:délai	@H/ASe
p:délivrée	:LvJH,
p:démarche	@VBF8c
p:déménagez	>K9^;X
p:départ	;KZ?a?
p:dépôt	OAAD4e
p:día	;Y7D)t
p:días	a5[9HD
p:dû	m=0?4L
p:e	BUZ>SK
p:each	^?PY<I
p:early	VBUF/S
p:earn	5>_EYF
p:earning	=IDNGi
p:east	7I:LNs
p:easter	5G;GOo
p:easy	LH0IZP
p:eat	9M[L;[
p:eb	FMPM>X
p:edie	GOHOHc
p:edificio	E@GG^N
p:een	0HNSXV
p:eens	4I95hO
p:eerder	EISJ6c
p:eerste	R)L/"h
p:efecto	JY~F0#
p:effect	8CJH=n
p:effective	@5n9/E
p:effetto	GFgLM:
p:eggs	EJCK;d
p:egregio	<JNHaP
p:eigen	Gh.GCM
p:eigenaar	1IoKH5
p:eigenanteil	o?[GD/
p:eight	[GXJ:H
p:einddatum	;:6a=c
p:einde	=]4DaC
p:eindigt	??]P7Q
p:eine	A?W0Cd
p:einem	A?PL?d
p:einen	(Yi1Z<
p:einer	9F(:eR
p:einfach	aO>S:L
p:eingang	M:UB<V
p:eingegangen	^C?B5Z
p:einladung	HLXIa>
p:einmal	WSWX7C
p:einschließlich	;Z;>]N
p:eintritt	CO?MGd
p:einwendungen	FFDJDc
p:einzuzahlen	?JZGZC
p:ejercicio	J>hI;=
p:election	HD>Ig<
p:electric	+FVIFm
p:electrical	@LjJD>
p:electricity	d>>K>F
p:electrónica	:F<FMb
p:eleven	9FdETI
p:eligible	6LLMGk
p:elke	CHh:>H
p:ella	BKZM^?
p:elle	7<fEND
p:elm	VK;N=_
p:else	LCR>ZP
p:eltern	aAL5FT
p:elternabend	>E=GcA
p:email	1CGHYb
p:emergency	TJ:M>e
p:emessa	3CUK@a
p:emil	a<^@8B
p:emisión	eFCJ<C
p:emitida	U=9EAd
p:employ	WJ6MOY
p:employee	3G%J@~
p:employer	/<R?cX
p:employment	+D:CYr
p:empresa	@DAKXU
p:empty	ZK>CAa
p:en	?NCL^W
p:encargo	_C?J>P
p:enclos	]7&CRa
p:encore	i7S>Y5
p:end	OMaK>F
p:ende	0H7Z_T
p:ended	:JPFS_
p:endet	7ETRPL
p:ending	-uS?U@
p:ends	S.QSPK
p:energie	GHDMHa
p:energy	7RXC7c
p:enero	[gW,):
p:enfant	C@OI:h
p:engineer	Ma2JYD
p:enjoy	=^<GJ^
p:enough	:I0lV;
p:enroll	d?EK?J
p:ensuite	AH5a?P
p:enter	WDZ?EI
p:entonc	IC>DS]
p:entrada	[GbMU0
p:entre	@:::Kq
p:entretien	Q[7Fa9
p:entri	XK<aQ4
p:entrichten	aG;@[D
p:entré	JDbEV;
p:entrée	7JcF7L
p:entsprochen	FHINMb
p:equipment	8aa8]E
p:equipo	@DCL?j
p:er	V6BLYR
p:era	R<@<*p
p:ergibt	V9@FD^
p:erhalten	G4JM?a
p:erheben	7D8ERi
p:erinnerung	J4'X-r
p:erneuert	?MWY5N
p:erreur	TLS>/S
p:erst	aC?I8Q
p:erstattung	7IDJGi
p:erste	]NRB/S
p:ersten	aUZC/K
p:erteilen	EGLKKa
p:erteilt	iNaF:3
p:es	8DNCAi
p:esa	>iCKG<
p:escrito	@CV@g8
p:esito	W=e@7@
p:eso	;@VICb
p:espera	ZB6?k.
p:esposito	TKEM>]
p:essensgeld	cPCKK?
p:essere	DL8I3n
p:esta	-[]?HK
p:estado	CNeBEO
p:estimada	<AZAaM
p:estimado	':aC1l
p:estimat	n@4Ia3
p:estimate	TE3K:d
p:estratto	@FLKCe
p:está	RWUQ%P
p:están	5B;@Xg
p:et	G;cN:M
p:etwa	WE91XK
p:eu	[A8B;Z
p:euch	HHTW@T
p:euer	eH_H?6
p:eur	ra"DD:
p:euro	|a0M@6
p:europa	CIfDED
p:even	S=U3OP
p:event	6LELBd
p:ever	FLEW?_
p:every	/;6Y__
p:everybody	6I@M^U
p:everyone	0GW_<X
p:everyth	LD@HO^
p:examen	cDWL^/
p:examination	oF4J1?
p:example	,EYR&W
p:exces	J=YJ;V
p:exchange	YL:KRI
p:exemption	>LaMWC
p:exigible	j97DRC
p:exp	>HZL=M
p:expect	5H>Ax*
p:expedición	3>lG87
p:expediente	>a@LED
p:expens	+f<JCV
p:expensa	g<>KFB
p:expir	[3i=;=
p:expire	-Y^XY7
p:expiry	O3kC-9
p:extend	">kU&O
p:extension	eB8DU@
p:extra	]N:<1W
p:extract	HMcNJF
p:eyes	7[;HRX
p:f	RIY;:Q
p:fa	5SNRSN
p:face	;JmMK4
p:factura	VP2=)c
p:facture	pO+D7G
p:facturé	UF>HGY
p:factuur	U@Z@>O
p:factuurdatum	c<QC:A
p:fahrzeug	>DYI<Q
p:fail	PKWId7
p:fair	>N=_E[
p:fais	OBJ@bD
p:fait	7;PLTT
p:faktura	R74B4Z
p:falegnameria	cGU>DC
p:fall	_5?>JS
p:fallen	EQUL=Y
p:falta	eH4<RG
p:faltan	aGBATC
p:fam	0BgA7E
p:famiglia	9WE?0k
p:famili	aG.HTP
p:familia	LWTK>Q
p:familiar	ZFaKH>
p:familie	F:UU%[
p:famille	5GLPB^
p:family	V0Y8^>
p:far	aJGD8S
p:fare	C9RLSW
p:farm	MCaJ3H
p:farmacia	DJAK?g
p:faro	CGBNEj
p:fase	>J8L@n
p:fast	MTV@ER
p:fattura	a%47AZ
p:fatture	7G8KCr
p:faveur	CK;>:d
p:favor	M46A2m
p:favore	_98>2O
p:fd	@NZNLL
p:feb	Y[<H=G
p:febbraio	P;3ZGV
p:febrero	[YPN><
p:februar	ZWFO:K
p:februari	UT2c.J
p:february	;8?_>k
p:fecha	_ESB=G
p:federal	aFCMJE
p:fee	dZOFE<
p:feeling	:JC]b<
p:fees	e^6>"E
p:feet	@K@Le?
p:fehlen	I?<A]W
p:fehlt	nF<D<9
p:fell	XH:KLS
p:fellside	CDNN?f
p:femi	AKGN6m
p:fence	T?XG9K
p:fenland	C>FM>l
p:fenna	I:cAQG
p:ferien	EMDJ;g
p:ferme	JS>NXL
p:fermeture	CG9F:k
p:fermo	>W=CNU
p:fermé	LN@ObC
p:ferrand	@H@C=g
p:ferrante	JM@N>m
p:ferrari	>KFMEh
p:ferreira	GJLI<_
p:ferri	l:AI>8
p:ferry	UJ_JB>
p:fest	K<YH=V
p:feste	?K?I<l
p:festgesetzt	r;;K=<
p:fetch	Xa>LY;
p:few	08BERj
p:fiat	GFCN?m
p:fibra	LX?[9Q
p:fiche	BJEMDd
p:field	RE6?[L
p:fiesta	@K@GDg
p:fila	23X7&l
p:file	QVCT:T
p:filed	;KCD^_
p:filing	XM9MKb
p:fill	Le0V+W
p:film	Kc[F:>
p:fin	K4WNTG
p:final	8YD@Pa
p:finale	BKTL;X
p:finance	f>BL>?
p:finanzamt	;F?KEr
p:finca	4R9J^a
p:finch	5^HK=a
p:find	[II@>V
p:findet	4D,?Kl
p:fine	_?4M_B
p:finger	PaYZF8
p:finish	I]S@JK
p:fino	@SQM=[
p:finocchi	GV7M;]
p:fire	'9^AWK
p:firma	5W]ZAP
p:first	^P9>CY
p:fiscale	TA>KEa
p:fish	AGaI9Y
p:fisioterapia	4@7@Rc
p:fitnes	=LfD?I
p:fitt	1CO<=l
p:five	^<aA%C
p:fix	1Dg9CG
p:fixe	DIOY<a
p:fixed	V9rLJ)
p:flat	_HZ3S>
p:fleur	EKBELc
p:flexible	7J3GfG
p:flight	MD4EHf
p:flood	@AMH6l
p:floor	;AIJIi
p:flower	LMFGaB
p:flown	aGcK>9
p:flue	YK:NGW
p:foglio	DIJFDc
p:fois	q-/@^?
p:follow	^0HNEV
p:foncière	nCKNJ3
p:fond	dJ6@]B
p:fondo	J_:F[D
p:food	8BZF^D
p:for	WP=PNQ
p:forfait	GS]c0<
p:form	CT:Oq8
p:forma	DjJD=@
p:formula	=@6SGh
p:formulario	<IU>VU
p:formule	-cW3/Y
p:fort	aE7]>M
p:fortnight	aHaIW1
p:forward	K]EJ]<
p:found	BEaJ=K
p:four	V<ZBGK
p:fr	SN6RdE
p:frai	b1TQ3J
p:frattempo	BC@_AN
p:frau	@MT=M[
p:free	?K0ABu
p:freeze	P:?F;e
p:freezer	BJDM=e
p:frei	IY@MH]
p:freitag	8J?IWZ
p:fri	=@.@aL
p:fridge	0EPGaI
p:friend	S:RC(X
p:from	@JVHMY
p:frozen	]NJJ=J
p:ft	a@THN:
p:fue	VIaVD?
p:fuel	OY<LDX
p:full	O6fOO=
p:fully	2JD?Zo
p:fumi	;=aDg7
p:fund	cSAE>G
p:funeral	cMLI@?
p:fuori	<FHI9f
p:furniture	BFDMHg
p:further	2DLSYZ
p:fx	DI9NAo
p:fz	?H[KHO
p:fähre	?L?I=i
p:fällig	M75<UW
p:fälligkeit	M;8b9O
p:fälligkeiten	dhBLA'
p:fällt	HL@MGe
p:février	Wa>H]7
p:fête	A?U?VL
p:fünf	<D]D8X
p:fürs	2EXBVa
p:g	JUQ@(V
p:g'day	>JCKYZ
p:gaan	[26aNM
p:gaat	T[P[I<
p:galette	7;=FLf
p:ganz	=FUE[E
p:ganze	?CRX;X
p:gar	?I6]<a
p:garage	bMDK3Q
p:garanti	>X]HV@
p:garantie	?;q40J
p:garantía	>>XDDS
p:garanzia	7E*BSe
p:garde	EGSF>]
p:garden	CSD>aW
p:gas	,PRDaN
p:gasto	a?FD?O
p:gate	DP_=ZB
p:gb	CQ^7BO
p:ge	?FbE*_
p:geachte	T3M@GY
p:geb	<AQI9a
p:geben	=WP[3Q
p:gebi	KN_N=F
p:geboren	:FSJ7c
p:gebühr	U3[R6V
p:gedaan	FM7J9n
p:gedacht	AI?H>j
p:geehrte	HROD7[
p:geel	EKAI5m
p:geen	D6C_NU
p:gegen	:H:AZa
p:gegeven	@^NLGG
p:geht	4_'[i9
p:gekauft	@DhIA:
p:gekocht	JGbKCA
p:gekregen	PbM>a8
p:gekündigt	4AcM/H
p:geld	2:BXR[
p:geldt	^?PJ?R
p:geleverd	8>XIYY
p:gelijke	PaAE;F
p:gemachtigd	:iGNI8
p:gemeente	@ATC,k
p:gemeentelijke	FKGNId
p:gemeinde	6C8IcH
p:gender	GJJN?g
p:general	:BDFaJ
p:genitori	D;/FdE
p:gennaio	W_TFL:
p:gentile	:FZ9Gb
p:genügt	GFZD7X
p:geom	GGUK@U
p:geprüft	F8VE]>
p:geraghty	IMFNMd
p:gerlinde	7cJK:D
p:gerät	DLFKAc
p:gesamt	SS8>2U
p:geschlossen	@B>X_G
p:geschrieben	JHaC@E
p:gesine	aVJW-J
p:gesloten	@IXD9^
p:gesperrt	<<>J5o
p:gestorneerd	<<>KDn
p:get	/3KO#u
p:gets	bD1DSH
p:gett	5D^GKQ
p:geven	;ETXd4
p:geweest	CKYa>E
p:gewesen	6BaICa
p:gewohnt	<GF<Ea
p:gewoon	@Z2_UE
p:gezahlt	J9BEMa
p:gezin	3?I?Xb
p:gh	?HXMBZ
p:gialla	@J=a7W
p:gibt	-AZ29m
p:gift	+9gU2L
p:gilt	-YNP^J
p:gimnasio	?UOHBS
p:ging	>J??:l
p:giorni	31V1RX
p:giorno	]:YW2E
p:giovedì	A@a@OS
p:giro	^EDLa<
p:giulia	?>EJ]I
p:give	X?NOBO
p:given	X7V9X=
p:giving	%]:ASf
p:già	_M49d;
p:glas	>GaM;H
p:glass	GM:GIb
p:gli	;;K6Dh
p:gm	KLIOHc
p:gmbh	=D2H:x
p:go	^M9TMK
p:godelieve	aF4D_?
p:goed	4L]?:a
p:goedgekeurd	EKhJ>=
p:goes	K_;NUG
p:goff	NIFM;_
p:going	);aZ*V
p:gold	<a+Z<b
p:gone	MV.W(d
p:good	DEd;GM
p:goodbye	;L9MBm
p:got	9AEOX]
p:gouden	GLFNAc
p:gov	=JCI:i
p:govern	>LGNJi
p:graag	aVOYC?
p:grab	?Ji?:?
p:grace	RKY[;:
p:gracia	V0b2NI
p:grado	FL>NFh
p:grand	AG7Y:e
p:grant	:?NE1j
p:grati	?X0DRc
p:gratuit	5>RjX6
p:gratuita	-C2bXM
p:grazie	d7<AaA
p:green	<<jB;D
p:groene	>F<J7m
p:gros	9AbK:W
p:ground	XF9HQN
p:group	Z@9LWK
p:grove	SH<N7d
p:grundschule	EK9IaR
p:grupo	7B9I2v
p:grüezi	JMdLJ?
p:gsm	AKHMLd
p:gst	^T?G4V
p:guarante	;GcLW<
p:guarantee	@J^IYB
p:guest	4E6JiA
p:gunsten	V0/B;X
p:guten	5QIG:d
p:guthaben	"N^<[g
p:gutschein	,DY5^@
p:gutter	@=:IX_
p:gv	LMmML/
p:gwen	,@PIU[
p:gérard	LMbNL@
p:gîte	aHIMm/
p:gültig	G;iZ27
p:h	CBM3Qa
p:ha	EN73Ni
p:haar	4ATZNN
p:hab	YI^A:A
p:haben	XLCC"b
p:habitant	LNSN?Z
p:habitation	=EQUBT
p:hace	:O7L5h
p:hacer	3C2XYW
p:had	jIaT=/
p:haga	6BQLI_
p:haggi	<LDHJg
p:hai	<YGc0E
p:halbjahr	:I]Oc7
p:halbzeit	FLFKaC
p:hale	^J>M<P
p:half	u94B9M
p:hall	L>RMd@
p:hallo	R4c7?M
p:halv	oVAL>*
p:hand	T@;RB_
p:handl	R;FMG^
p:hang	aGb>;?
p:hannah	KK:NGh
p:happen	iW45NJ
p:happy	ZHad2;
p:hard	K>7[OU
p:harold	4EZNJh
p:hart	?NVMIV
p:has	RAR7E[
p:hasn't	]HbB36
p:hast	>^VDa6
p:hasta	N5Y-OR
p:hat	1ZO-Qb
p:hatchback	@K]L=O
p:haus	S=9Cj:
p:hausrat	ZZ6EGE
p:hausratversicherung	JNaL<Q
p:hausverwaltung	8X9I9k
p:have	7SSAdM
p:haven	aISHa0
p:haven't	==k8a5
p:having	;ITK:a
p:hay	bET9X7
p:hb	9ANFBa
p:he	QH5=_L
p:he's	PNYFa>
p:head	jQPFQ-
p:health	2@^E_G
p:hear	4?;cR[
p:heard	aGbDP2
p:heat	B?dWBG
p:heb	d@aGa&
p:hebt	Q5PBUR
p:hecke	aIEHKD
p:hedge	MHWM?T
p:heeft	;j86UO
p:heer	+:LB/r
p:heizung	SG>KCa
p:heizöl	T<DMIT
p:hello	8Nn?e3
p:help	->Y?Jh
p:hem	LFV@OT
p:hemo	4OGM0f
p:her	cELL<K
p:here	B<FJR]
p:here's	;VR@bE
p:hereby	TMCMc=
p:herinner	VD;L@a
p:heron	DLTNDa
p:herr	FDd=RH
p:herrn	:GUH-f
p:het	OY9[KN
p:heuer	>G_BFM
p:heur	H9ED9g
p:heute	Za8A<H
p:hey	W@S<NI
p:hh	MNcOO?
p:hi	A;WDcN
p:hier	6@Xa0F
p:hierbij	[BaB<@
p:hiermit	LEZB=N
p:high	P]:IZC
p:hij	3ZaYU3
p:hill	CKFJDf
p:him	YI5D1a
p:hire	r7NHM9
p:his	_D0<1^
p:hiver	EJKJ7c
p:hiya	EFbI8P
p:hm	<IWMAU
p:ho	^NR=0T
p:hoa	iJGLT4
p:hobb	LNFOMa
p:hoeft	-][Q%U
p:hoekstra	<AaE<S
p:hof	?G:JBk
p:hogar	T/:BAs
p:hoi	W4a9%S
p:hoja	DH<L<q
p:hola	?4a7OX
p:hold	b4C7JR
p:holder	8C]A3P
p:holiday	N;E@ZT
p:home	N=</dV
p:honda	HM7NMk
p:hope	8;fE8O
p:hora	5G^CUJ
p:horario	GJQM?]
p:host	9a^IE?
p:hot	PF6E1_
p:hotel	*8,Cv6
p:houden	,i^9FH
p:hour	5UP@Rb
p:hous	O[,HEW
p:house	aLF?TF
p:household	M;4HWb
p:how	=Z_DRF
p:hr	/F5I;{
p:hrs	EXRJ>T
p:hst	7[NNJW
p:ht	8WCLaI
p:hugo	5<;ZVa
p:husband's	=KIOIg
p:hut	[<5;_B
p:huur	@G<:Eo
p:huurcontract	>EEJ;k
p:huurder	>EEBdP
p:huurt	:@mDS7
p:huésp	@JGNEi
p:hx	AL[Li5
p:hábil	D>=DWa
p:höhe	PU2>^K
p:i'd	eF7YE>
p:i'll	_EM[/C
p:i've	_E]Ha*
p:iban	c45GZD
p:ibarlucea	U;IFAX
p:ice	WK?I7Z
p:ich	YM_MT6
p:ici	BE:G?k
p:id	-8a<[J
p:idea	<L<lS1
p:ideal	<FFEGi
p:if	a6+jDL
p:ignore	;UFN?^
p:igual	NV4S2[
p:ihn	Za5@(a
p:ihnen	W3hQ.@
p:ihr	8[JXVJ
p:ihrem	9Zb?NG
p:ihren	>Fc6WN
p:ihrer	@JDY@a
p:iii	<HYKA]
p:ik	a<59g1
p:im	FQ^TQ@
p:immer	QT6>[J
p:imola	MLcMK>
p:impaga	hI[996
p:impayé	jAaJG4
p:impayée	YI9<BW
p:important	7E@NHo
p:importe	:]M@ZX
p:importo	_9B9BO
p:impuesto	EVBE9_
p:impôt	U8VKBU
p:in	QK@IVT
p:inc	>K4J@u
p:incasso	_^COE8
p:incl	Xa5A=N
p:inclu	UF=ECb
p:includ	ZZ[BR8
p:incluido	:XUXBJ
p:income	6A5CDn
p:index	2<aFPJ
p:indicando	4A^DUK
p:inform	eMYOB7
p:información	CJAa=^
p:information	4?^A.T
p:ingang	IHcIGA
p:ingangsdatum	B?pE?1
p:ingreso	CADJDe
p:ingrid	GK[K]>
p:inh	?A>J^T
p:inicio	T4d:7=
p:initial	YGiLG7
p:inizio	0GUHWL
p:inkl	ae+M'D
p:ins	7U][L@
p:inscripción	QAaB[3
p:inscription	;KLNJg
p:insieme	8JZ<cA
p:inspect	=>WFKQ
p:inspection	<YPHJR
p:install	1<eG:M
p:installment	f<WH;C
p:instalment	jeIK2(
p:instead	1B_JSM
p:institution	*CcA@g
p:instruct	EJ9HIj
p:instruction	DQBH3f
p:instrument	<KBM_J
p:insur	3AaG@T
p:insurance	I8e??J
p:insurer	_D?DaO
p:int	O66G?_
p:interac	aEJN^:
p:interes	VKaH@>
p:interessi	<DIK8r
p:interest	N6GB?a
p:internet	99SJ>k
p:interruption	^NJL@K
p:into	X:DeR8
p:intérêt	/k9J[<
p:inv	P;=J3^
p:investment	;E7LHm
p:invierno	<H8F5m
p:invit	<M_LVF
p:invitiamo	aCoE40
p:invoice	i:<F4P
p:inès	V]NHA<
p:io	aJHA5[
p:ip	BHHNLc
p:iqbal	HL;OJl
p:iron	a@CM?P
p:is	aGP>FU
p:iscritto	9Aa:JJ
p:island	8G@LGm
p:isn't	NBHBg?
p:issu	_7RENE
p:issue	aHac*6
p:ist	aKTBP>
p:it	aDISS>
p:it'll	8KZDMO
p:it's	UUd3o"
p:item	T-OAVL
p:itemiz	5KJNAn
p:its	KMA=PZ
p:itself	T<1_CP
p:iva	=X1PS]
p:j	(7[D/c
p:j'ai	LHC;7f
p:ja	-aBO_<
p:jaar	-HIUFa
p:jaarafreken	IL=KFl
p:jacaranda	AE>DP]
p:jahr	JSTa3K
p:jahre	D4PESX
p:jahren	<QfB;F
p:jahresabrechnung	FL>J]R
p:jahresbeitrag	]J?S9H
p:jan	f?5HAH
p:januar	XX5A7V
p:januari	NVQ?(a
p:january	Jk(A#O
p:janvier	Zd=8*G
p:je	L_I?GQ
p:jeden	>LAaXM
p:jens	R5YCTM
p:jess	DCMPOd
p:jetzt	LG8Ej;
p:jeudi	VD9CVW
p:jeweil	TaLJK?
p:jo	V]YG<?
p:job	2;6G5|
p:john	=L?MEo
p:join	*B=>Uh
p:joint	W?i3V1
p:jona	aC<ED^
p:jone	:H]NLU
p:jonte	_KDL];
p:joseph	AKDOHc
p:jour	/GWHR^
p:journey	RE:ME^
p:jouw	@99;=q
p:joven	IKTX[?
p:julie	MF7MMk
p:julián	?I<MFl
p:jullie	,GW9aK
p:june	EB=H:p
p:juni	EIVB;]
p:junior	iI4G_:
p:junta	a5P8VA
p:juror	AM?NVV
p:jury	<J2E]a
p:jusqu'au	IVPW.T
p:jusqu'à	;E9BXa
p:just	6^ZUKK
p:jährlich	=_]QE:
p:k	WOQ;GP
p:ka	AJ6MDq
p:kaart	5NI5_N
p:kaartje	>F1[1_
p:kan	a,G&SR
p:kann	bHOC<E
p:kantoor	DH7GW_
p:karim	EJ=J>j
p:karte	3Fj9S>
p:kassel	;?<FaZ
p:kassenwart	OC>GP]
p:kaufdatum	<DnC<5
p:kaution	]<=Kc<
p:kd	9=OF>_
p:keep	HaYTP?
p:keer	l]aBE"
p:kein	nLU8O,
p:keine	?7La%[
p:keinen	fX[A3:
p:kennel	8KMGCb
p:kenneth	JNHODa
p:kennzeichen	ZYCE6M
p:kenteken	W8^<*G
p:kept	WN^WE>
p:kerbrat	GTaH>O
p:kettle	;^FN@W
p:kevin	EHcIBF
p:keys	K]YF4S
p:kg	?7Z?QV
p:kia	E>?ES_
p:kids	FH2GWc
p:kiezen	i0Be97
p:kilo	NMcOLB
p:kind	>BPa*a
p:kinderen	KFAKAg
p:kindervreugd	<LLOMe
p:kit	7FRHeF
p:kitchen	=A^=+U
p:kl	6EZG:U
p:klaar	a32XFT
p:klant	XU2A]G
p:klantnummer	aI=KAV
p:klasse	KLCM5h
p:kleine	?FaIXF
p:klp	HMaMMB
p:km	LNQ;h8
p:knee	@NAOJe
p:knock	KLH@Xa
p:know	7JPQMZ
p:kom	VDFF4g
p:komen	4:[7@]
p:kommt	'QYDJ]
p:komt	FZW:DP
p:konto	LI[/QO
p:kontoauszug	AMDNIg
p:kopie	W9EKJR
p:kort	:?iBZ0
p:kost	NX?X@O
p:kosten	=7Y>RZ
p:kostet	Ya(iW(
p:koud	DJ=I7l
p:kowalchuk	QAaJCE
p:kowalczyk	CK^L=K
p:kr	|0T>'#
p:kraftfahrtversicherung	aCDKFF
p:krankenkasse	Gl4?7?
p:krankheit	FIVJ=W
p:krant	HZb@?8
p:krijg	QC0GX[
p:krijgt	")=5Q~
p:kristof	FLJMKa
p:kropp	PJ^L>F
p:ks	?^XMEC
p:ksh	t;1@#H
p:kt	IMGOCe
p:kundennr	?AJONd
p:kundennummer	HA=I@g
p:kunstpa	DS=DEa
p:kunt	l>30GO
p:kurs	FHELkD
p:kurz	4DgP6H
p:kw	6FVK;a
p:kwam	bEFF<P
p:kwartaal	3rGBW-
p:kwijtscheld	8GGNCn
p:kx	QHeCZ7
p:können	MBaI?T
p:kündigen	bEVF6K
p:kündigung	(OD?Ta
p:l	<,VJ;k
p:l'abbonamento	GAF?3g
p:l'abonnement	LTN]I=
p:l'addebito	US@DSI
p:l'année	b8<JOM
p:l'hiver	LN@NHd
p:l'importo	8HYG>_
p:l'ordre	^HA=OH
p:l'échéance	<If>LB
p:laat	;<,aRY
p:laatste	.7TS^K
p:label	MI]AZ<
p:labor	8EBLEl
p:laboratoire	=<FMDi
p:laboratorio	PJ^K@E
p:labour	4IbKFU
p:lac	KI_La<
p:laid	fIZL:7
p:lambrecht	>B?M?p
p:lamp	=A4KYa
p:landkrei	VI8LGT
p:landlord	GDaTGH
p:lane	HD3CSh
p:lang	*U^?%W
p:lantern	9H=I5s
p:laptop	ICHJ?_
p:larch	>FPLFZ
p:las	CSD']S
p:lassen	:I:Y7k
p:last	KHU=PR
p:lastschrift	5gDR2K
p:late	WF/:SU
p:later	AO"XHi
p:latest	3A5EIv
p:laufzeit	,UeX23
p:laut	_<:Kh6
p:lave	HJ?MId
p:lavori	7F>EHk
p:lavoro	2E>EaS
p:law	?EAYaP
p:lawn	>F=F?k
p:ld	<J>OGj
p:learn	FK>J>j
p:lease	%3[TMW
p:least	=G:a[P
p:leave	8MIU_L
p:leclerc	SHeJG?
p:lectura	^D8L=O
p:lee	DNLNKa
p:leed	9I5KbQ
p:leest	DAnF>1
p:left	9N~5?3
p:legal	8D]EXQ
p:legale	IK<WH_
p:lei	[<?L5^
p:leider	X<7CcC
p:leistung	DJcFCB
p:lemoine	NNCOLa
p:lemon	9MBa=U
p:lena	<EdJ=A
p:lens	;@[Jl3
p:leo	QL?Df=
p:les	UK1@ZT
p:lesen	CIcP4Q
p:less	LK1B-n
p:lesson	bZ'JCE
p:let	fJXdK(
p:lets	?Ma[C>
p:lett	8JSL:a
p:letter	aW0QPI
p:lettera	JJZ?WF
p:letting	=J6LCq
p:lettre	:BL;/k
p:lettura	EI7BeD
p:letture	AK7L7s
p:letzte	B:a8+U
p:letzten	4EP<R^
p:leur	9EUJ[M
p:level	^@YG<E
p:levy	i41@0D
p:lezioni	h=CHPB
p:lf	DLDNMd
p:li	3G7@Ua
p:liability	YNbLI:
p:liable	mL@KC5
p:libero	<?_AZI
p:library	M?I;^L
p:libre	BK7S_O
p:libro	:a-AXP
p:licence	M3KSC[
p:license	N?cJDB
p:lid	<MMaDN
p:lidmaatschap	LJ@[Ba
p:liebe	RLB2OU
p:lieber	a8c<O<
p:lieferschein	HMKNJa
p:lieferung	aH@H9T
p:liegt	22i71Q
p:lien	GHZL^?
p:lieu	:bV>YD
p:liever	)RQwC"
p:life	>7b?JP
p:lift	]OEM?R
p:light	0GWG:a
p:ligne	]?;<AY
p:ligt	6IRBaK
p:like	CaYNRA
p:limit	_?bD3J
p:lindenstraße	INHM;g
p:lindqvist	6>JJ4o
p:line	C4*7Zh
p:linea	GQEG8^
p:linge	FH=LGh
p:linie	Z?6A;_
p:link	K?K[YE
p:lis	CK>Nj9
p:lisa	aGHMSC
p:lisbon	IN>N@e
p:list	/<RRaN
p:lista	>GQAaM
p:listo	SZ8^5E
p:litr	aEBJ:R
p:little	S8S>>Z
p:littoral	GJDGAd
p:live	LHQ>]M
p:living	EKUM=a
p:livré	>G[L8h
p:llega	RVSYX4
p:lleno	HGBNh8
p:lleva	>[aNF@
p:lm	:IBNIq
p:ln	=J?M>h
p:loan	Q/W?e@
p:local	0>/>.~
p:locale	IFDGEe
p:locataire	<:e[;;
p:location	U2RSBQ
p:lock	KVZ@UD
p:loculo	EDQF>^
p:lodge	8aWM>G
p:loft	JL=KKc
p:logement	OD<[<a
p:lohn	B=dGGD
p:loket	_HKJ=F
p:london	aM^M<=
p:long	:U]A_?
p:look	O9h;CE
p:loonstrook	VC=JB[
p:loopt	.Gaf,@
p:looptijd	<;de/;
p:los	FK,@nP
p:lost	PAWG8P
p:lot	f46F.R
p:lots	dH?M^8
p:love	H=bOQA
p:lovelace	;InKI8
p:lovely	2H_AVL
p:low	M<WG<R
p:lower	XG4HIT
p:lowie	@D>L@l
p:loyer	Da,T-a
p:lr	JNBNDg
p:ltd	+e6E:f
p:luc	:ESH]J
p:luca	B@cJ@J
p:luce	LLcMK@
p:lucia	:M=F=h
p:lucky	>LAM@i
p:luego	=?>JOe
p:lugo	MLcMK>
p:lui	?ATS=[
p:luis	BLOD=f
p:lun	GJ8L<e
p:lunch	BC3CaL
p:lund	A<KF6e
p:lundi	8GRAg>
p:lune	6AODW[
p:là	dONOS8
p:länger	HD:K@k
p:límite	B>[K<U
p:línea	(]P:aH
p:líquido	76DKHp
p:m	0aIOTS
p:ma	F>J;%u
p:maand	QKOD+[
p:maandag	LG>MYR
p:maar	d?T9TF
p:maat	:J@CRh
p:machen	>FOEN_
p:machine	FEb?UH
p:macht	a@39EO
p:machtig	ag?F4:
p:madame	=?N;Pb
p:made	YZC?XB
p:maes	^D_J<@
p:maestro	=G@M=m
p:mag	L=TY/V
p:mahnung	>UKB8_
p:mail	.9WQWS
p:mailtje	A9:DU_
p:main	V?X=SF
p:maintenance	sB:T69
p:maintenant	=FCKbK
p:mairie	CMJMJa
p:mais	[HNA<U
p:make	E=W3?b
p:maken	M8Y>PQ
p:making	TL;KVR
p:mal	VDSI6V
p:male	@H8Y;n
p:malgré	JGILFa
p:man	XHUF.a
p:management	;J8L<s
p:manager	;N5L@o
p:manca	HC29k?
p:mancano	oJ:;;5
p:mandat	i4TW[-
p:mando	g9YE2@
p:mano	S:>;_P
p:manque	]4+7bE
p:mantenimiento	1QKABb
p:manutenzione	:U_F9J
p:many	0A5@iU
p:mar	UK<LBZ
p:march	j]EZ05
p:marché	CD8HSe
p:marcon	L3^D>S
p:mardi	J@H??d
p:margaret	P?bG5K
p:marisol	AFnD:A
p:mark	:DXI<c
p:marriage	XLEK?U
p:marsh	HL[K[@
p:marta	[>CAHY
p:martedì	FIFLBf
p:martin	5@REN_
p:mary	8HGO?j
p:masern	BJDMEi
p:match	TH<L7b
p:mate	?K;ISa
p:mateo	UHJG;Y
p:material	.<AJAw
p:maternity	4HWGR]
p:math	4CBJgI
p:matin	HIAI=f
p:matricola	5E_B6P
p:matrícula	F1S>"f
p:matter	RL:JaG
p:matur	/KRPaK
p:maturity	1JX]ET
p:may	J<QEWP
p:mayor	?H8GYW
p:mdm	HISM?[
p:me	[+AOMR
p:meal	L_@]==
p:mean	SL@Kb@
p:med	aJ>MBU
p:medical	3>A8Up
p:mee	):I;aa
p:meer	P:mO5B
p:meet	F<)>x5
p:mehr	>4ZfAE
p:mei	KLXFd8
p:meisterbetrieb	HMCNHa
p:meld	JL^I?K
p:melden	EJU?5i
p:member	XP9;fJ
p:membership	XTE^:N
p:membresía	F6KY>]
p:memorial	JNCODh
p:mend	CKEIn6
p:meno	;FAB[R
p:mensen	aLEJ@S
p:mensual	0]A9KZ
p:mensualidad	TXTLa;
p:mensualité	Wf=OD-
p:mention	TJ9G>a
p:menu	:a:GYN
p:menuiserie	JB@LHa
p:mer	=I?KCk
p:merci	KR=8aN
p:mes	QY2aCJ
p:mese	1SaYCN
p:mesi	9I_R@M
p:messa	a?<MCU
p:message	<G+Iad
p:messe	>I>L=o
p:met	PPIXY<
p:meter	SWA>NQ
p:method	K_W@V9
p:mettre	9F6CeQ
p:meubl	PKa@O?
p:mevr	<FMLUW
p:mevrouw	GGD@Mb
p:mi	GE@RPV
p:mia	WK:LCZ
p:mick	ENCMFa
p:midi	EGIJ>d
p:midnight	KD.EcM
p:miete	)^C@ZK
p:mieter	:@UBWP
p:mietprei	bEMNN@
p:mietvertrag	O<LF=[
p:mietzeit	FH=N?j
p:mijn	6AY;VP
p:mijnheer	DJGMKe
p:mil	[T8E@M
p:mile	<@QGXO
p:mileage	9a=EB]
p:milk	ZC@G;Q
p:mill	K?,H]W
p:millbrook	<EFJ>n
p:million	2FBIBr
p:min	k7W:D?
p:mind	?NN_CQ
p:mindestlaufzeit	?HGh<5
p:mini	EC6K<m
p:minimum	]Mj=0>
p:minut	*B5[+~
p:minute	>JFL5q
p:mir	dEQAL@
p:mis	<KAaYG
p:misma	;Pe<@F
p:mismo	1A?4,v
p:miss	>>)]:u
p:mit	8LRHCd
p:mitgli	DDDBHd
p:mitgliedschaft	AFP^9L
p:mittwoch	>Y=J:a
p:mix	LMUL@R
p:mm	;FOMIe
p:mme	%PVD_O
p:mn	HN;OMg
p:mo	/<DCSb
p:mobile	abRT8=
p:mode	al*N.5
p:modelo	^E@H8[
p:modem	>L>KQd
p:moet	WVX?Z;
p:moeten	TA6<Ka
p:mogen	9H=G:p
p:moin	0AC<.{
p:mois	"Ub_RA
p:moitié	]I7F[E
p:mollet	>WFJF[
p:moment	^K_F<?
p:mon	F;'aLW
p:monate	AWf]D-
p:monaten	AGR<YP
p:monatlich	L0RM7a
p:monatslinsen	?^QLAM
p:monday	7A/SSg
p:money	m9>Q6G
p:monitor	=VWVBL
p:monsieur	>4a<@^
p:montant	PZ<=PJ
p:monte	?WINMY
p:month	P7Qa0V
p:month's	aG9J9^
p:monto	eY5?R=
p:mooi	>EB[XK
p:moor	N^TE;F
p:mora	=F=@bP
p:more	a4Yh/E
p:moroso	JK;G_L
p:mortgage	@JPJXW
p:morvan	EE@L@g
p:moss	3FaI@I
p:most	TJ?UMR
p:mostra	AN@JEg
p:mot	E<jBG<
p:motivo	aC78@Z
p:motor	5>d:;a
p:moulin	hF3G3M
p:move	P@YS/P
p:movimiento	FLAILd
p:moving	'8J]>p
p:mq	dCKMLA
p:mr	*SPGdR
p:mrs	:[U@JU
p:ms	,JJATh
p:much	ZaX=B;
p:muebl	TBB@6a
p:mulhearne	PBgD8E
p:mum	:KXMeA
p:mump	BJDMEi
p:municipal	[SFA9T
p:museo	RJ:G<d
p:museum	]Gd;W/
p:music	@LcUL=
p:muss	NVK7SN
p:must	c:T6HH
p:mutual	4g>K=B
p:mutuelle	XV<GUO
p:muy	>@*>Hu
p:mw	[D)C;X
p:mwst	JTSD+Z
p:my	U;:ZPL
p:más	MLQ?e?
p:märz	<WQX:U
p:ménage	W?CLCW
p:même	;OPP_C
p:möbelhau	CNAKCa
p:möchten	4FpRE4
p:möglich	7@b9FS
p:müssen	,O_aKC
p:n	Ma_A5H
p:n'a	[;C9FT
p:n'avez	BWZ>AS
p:n'est	UL[EX=
p:n'ont	<WJNFa
p:n'y	BM<ERZ
p:na	.;S6aI
p:naam	?;CI>k
p:naar	OMI7f@
p:nac	@ESK?U
p:nach	^:AP;V
p:nachzahlung	q/<D<P
p:nacimiento	5<XKBa
p:nada	%b%VJY
p:nadia	?[?E<a
p:nadie	DHAJAb
p:name	8>^@Aa
p:namur	N<aHBG
p:nandakumar	bCEKHA
p:nata	IH;M4n
p:national	6HWH;a
p:nato	IK9M:m
p:natural	iE6Y:8
p:nd	UQ6CaG
p:ne	BMP_8V
p:nearly	R5uN.2
p:nee	^0WBa:
p:need	)OW>aY
p:needn't	4N?_4i
p:neem	>IBOEa
p:nehmen	;aD]>@
p:neighbour	GE1@Xa
p:nel	0TCi7P
p:nella	5Z6>_Q
p:net	>LT7;d
p:nether	DLNM;i
p:neto	8AKNLl
p:netto	3"d>,h
p:network	?GVI?S
p:neu	O8SH,l
p:neue	^7-4UX
p:neuen	J^ZU5C
p:neuer	Xa+OS;
p:neuter	IMMM8f
p:never	k=^<-1
p:new	PH4U=f
p:news	"NPD]Y
p:newsletter	2I>LGr
p:next	CY4ei<
p:ngozi	;NaMJI
p:ni	BM.I3s
p:nicht	U6KoK;
p:niente	HF>^MS
p:nieuw	FFV9I^
p:nieuwe	%FJ<Wc
p:night	J<J8UW
p:niks	>Z<a.W
p:nil	J;CB,l
p:ningún	@_RI>K
p:nino	FK[WT?
p:nivel	FN@OHg
p:no	4UZGRV
p:nobody	X[S[88
p:noch	U>R=WL
p:nodig	9AA?bT
p:nog	kKE'Q>
p:noi	BS<a5]
p:nombre	3DZ=8f
p:none	M?TGKQ
p:nooit	AK>IXY
p:noon	?H5BSd
p:noor	NIXL>Q
p:noord	WE<KGV
p:noreen	VKiK><
p:norma	FWYM9U
p:normal	9TZ@8^
p:normally	GNINEa
p:norte	GLFMLa
p:northern	>L;M]Z
p:nos	d?8E,[
p:nosotro	7>a3JU
p:nostro	]J::5W
p:nota	H4U7Da
p:notary	7K;HSm
p:note	LXO>bA
p:noth	"kAa?[
p:notic	?WGG5e
p:notice	LK:>Nd
p:notifica	@MaM8S
p:nous	6EaRKR
p:nouveau	38&9ad
p:nouvell	BF7SU_
p:nouvelle	>D8@Sc
p:nov	6B5E8u
p:november	n9b4*7
p:novembre	]EB70V
p:noviembre	m9EC9<
p:now	aJNLGE
p:nowak	GI>I_T
p:nr	H<RFSV
p:nu	?WIX"[
p:nuestra	P:I<I_
p:nuestro	cE8Y4G
p:nueva	5B5hW;
p:nuevo	G^7LJR
p:nuit	DVCJ@a
p:nulla	4aJUHS
p:number	V:aE%M
p:numeri	QB:_6V
p:numero	,<Aa8g
p:nummer	,a.^)p
p:numéro	UaeZ-/
p:nun	U=L>XO
p:nuoto	@K;F>k
p:nuova	EDBDBf
p:nuovo	0SYIUG
p:nur	1HOEOa
p:nursery	dMDI?I
p:nutzungsrecht	EMP<aU
p:nº	LAADDf
p:nächste	LRXaA9
p:né	QAXC;S
p:número	'XTBWU
p:o	Q)Jo.O
p:obermoser	S_QC[9
p:objet	H>PG;a
p:obra	9GW=g6
p:ochoa	FKaI@E
p:october	_YEG8H
p:oder	-@LeV>
p:odile	aH@LCS
p:off	K9/R<r
p:offen	Z)G4IS
p:offence	GG8IWX
p:offener	E;:>2l
p:offer	1GR?Kk
p:offert	?S/B[Z
p:offerta	JK=[IZ
p:offerte	;ENASY
p:officer	FJ<LVa
p:official	@FVNG]
p:oficina	,;AXaN
p:og	SH=IPY
p:oggetto	SOU<4V
p:ogni	CFXO^=
p:oh	=IVL<^
p:ohne	;/TX=a
p:oil	L>IM@h
p:ok	_ZELV8
p:okafor	>AOGVU
p:okonjo	=L]LHK
p:okoro	@MZM=W
p:old	E3_<aH
p:oltre	:VZ<_G
p:oluwaseun	<ObMEH
p:om	S'NDF_
p:oma	=G:EWa
p:omaggio	?YAMHT
p:omdat	GMeKX;
p:omschrijv	9D9LHq
p:onbeperkt	CIIBAc
p:once	P?-F=j
p:onder	KVVZ6H
p:onderhoud	?U;I>e
p:one	@CXNTQ
p:ones	.d=KEa
p:online	Y8"KYK
p:only	C7D<1p
p:ons	?X_OJG
p:ont	>>cHa:
p:ontvangen	G0K0'm
p:ontvangt	/;FHYo
p:onze	a5Q;MK
p:ook	^Y5TWA
p:opa	=JBGN^
p:opdracht	>P6W?f
p:open	P7F>RY
p:operative	<_INJK
p:operator	@HaADC
p:opnieuw	AAbK*W
p:oppure	kFbLL,
p:optician	8HOM_M
p:option	VJ9XAa
p:opvang	aADM@O
p:opzegg	;<083y
p:opzeggen	4ZV6RK
p:opzegtermijn	GC6IEl
p:opération	GLKNJa
p:or	CD3POg
p:ora	a?=?LY
p:orchard	TFPL>O
p:order	Fi";G]
p:ordinaria	5aNIX@
p:ore	7LS6Bc
p:oreste	AEKJ;e
p:original	N??BN]
p:ornella	HMCN?e
p:ort	;@6EWf
p:ortega	?FEMGh
p:osei	VC6E>_
p:other	R=)AId
p:otherwise	6@IB4j
p:otoño	HGBNh8
p:otra	9@aP[?
p:otro	0^H^CJ
p:ottobre	7?AKBo
p:ou	]P:aKG
p:ouder	R=N;t/
p:ouellet	HIEMDb
p:oui	9FQBYP
p:our	]QSC;L
p:ours	8JRJQZ
p:out	DgKFGQ
p:outage	FNDNGd
p:outside	ZW]D4D
p:outstand	P4&>V[
p:ouverture	K=5HY[
p:oven	5F;@-z
p:over	O;DUXK
p:overdraft	ZD]K>F
p:overdue	c75E3O
p:overeenkomst	FGe>@I
p:overleaf	SK=c:?
p:overmaken	g2U<T6
p:overpaid	2W7EZa
p:owe	hKH=9E
p:owed	DC:E5m
p:owing	^26@PM
p:own	@CK<Ap
p:owner	g@AALN
p:oyelaran	CN=N?l
p:p	;dRKSE
p:pa	5?nF;7
p:paar	?H?CV^
p:pacht	]W:Y5B
p:paciente	A67G5u
p:pack	Z6WF/L
p:package	5bPOGW
p:padre	AKdF?G
p:paga	KZ56VQ
p:pagada	n8ADa.
p:pagado	45R@kH
p:pagamento	^.NT%P
p:pagar	]V>;CG
p:pagare	hK"M;N
p:pagata	XQ.6.Z
p:pagati	Wa5C[5
p:pagato	P7@<YQ
p:page	TF(UYS
p:pago	abR1F6
p:pagopa	Y6VK:A
p:pague	YD3APS
p:paid	Q7P@B^
p:paie	QaBH7H
p:paiement	L[4ASW
p:paint	>MFNEi
p:paket	0Y/QZa
p:pakket	KID<]X
p:pancak	AMAGCi
p:panda	DD=M<s
p:panel	7CkIA=
p:papadaki	CKEN?c
p:paper	T:3SYJ
p:papier	:A3H<u
p:par	;F]WCP
p:para	dDO<QG
p:parcel	KA7HJa
p:parcela	JCP78g
p:parent	V;%J^P
p:pari	;A[@:_
p:park	4UY<aO
p:parqu	PaIHF=
p:part	hAS?T8
p:parte	AJHa%a
p:parti	BGDNJd
p:partie	QW>F8Y
p:partir	%TF^IX
p:partner	aVPNL@
p:party	H<5>ZV
p:parvenir	=E?IaJ
p:pasa	+NMT]H
p:pasado	UH;Bf:
p:pasaremo	REc<=E
p:paso	M;<B[X
p:pass	B(rI6=
p:passa	=Z=aGY
p:passage	RL@CP[
p:passe	38OR/n
p:passen	EHX>^G
p:passenger	=GNKh>
p:passport	M@g=@F
p:passt	[IKaM.
p:passé	WYE?LK
p:past	IBG;N_
p:pat	BD;KaK
p:patente	<5fG:@
p:path	4J?Km5
p:patient	O:*EZc
p:patient's	YC5K=V
p:patio	FLQL;a
p:patiënt	h>7H8H
p:patiëntenfactuur	HK=NEg
p:patrol	ADTJ?a
p:patron	<E<J:n
p:pauline	;KVU:a
p:pavilion	GNGJaD
p:paws	X<GNLQ
p:pax	CLJN<n
p:pay	TN@?C^
p:payable	N&8AW_
p:payant	1s=[9.
p:payee	"HANK}
p:payer	U?"6W[
p:payez	=[EG6^
p:paying	V7R>YF
p:payment	idL<M-
p:paynow	5CWLYQ
p:paypal	G?>VYR
p:payroll	9LCM^c
p:payé	6:N?Gj
p:payée	=JbOLG
p:paz	?JaK7O
p:paziente	aI>M?R
p:peak	BGdL>E
p:pec	FCW@:Y
p:pedido	>D<HMd
p:pedimo	:?aC^A
p:pedrazzini	AGLLFc
p:peeter	EI@IEh
p:pena	8X4gW6
p:penalty	M@0BMa
p:pendiente	hF0>)J
p:penhallow	>BYKIT
p:pension	3<.DE~
p:pensione	:9BGGn
p:people	a@;DZD
p:per	YPH@GU
p:perché	_XZ3J0
p:perdu	ca;>N;
p:period	<CaFNZ
p:periode	RS-T4S
p:periodo	DUeJJE
p:permanencia	@UVIGO
p:permesso	9CeHa9
p:permi	5Aa@3P
p:permission	FMaMEE
p:permit	U8b;QB
p:pero	aD7aU4
p:perrot	LMCNDd
p:person	C@K<)o
p:personal	CaBDYI
p:personen	8WZC7S
p:personn	V:UKDL
p:período	XU::ZP
p:pesa	9IZL;Z
p:peso	ZA:GCR
p:pet	Z5D?F^
p:peter	?MHN<l
p:petit	QBa:IE
p:peux	_MAH_9
p:phon	II=LR_
p:photo	%Z78aW
p:photograph	>KEFZY
p:pianist	bNIO>C
p:piano	dOHH#V
p:pick	F>49YW
p:pin	FP<AR]
p:pina	JZ[GU:
p:pintura	TF9>;e
p:pirouet	SM@OF^
p:piso	d7:GRH
p:pitch	IaQY>G
p:più	(6KaOU
p:pl	CNKOMb
p:plaat	C_8=5d
p:plac	NGOC:c
p:place	NUE=eD
p:plan	Fb^MJ;
p:plann	aI>J=^
p:plant	aCQC<O
p:plaque	=HMMCh
p:plate	EEpHN2
p:platz	E>]^I;
p:play	6@jFHD
p:plaza	4@XL^F
p:pleas	;DUKXU
p:please	B[H<lB
p:pleasure	CK9MHf
p:pledg	a==I:N
p:pln	[I>LBT
p:plot	VBG>MR
p:plumb	DNNOOa
p:plus	?aDVCV
p:pm	2U><gN
p:pneu	EI4LAm
p:po	dGULAA
p:pohl	@FCKGc
p:poi	MQc8T@
p:point	K<W6?U
p:poli	>JZQ9J
p:police	BFa>8J
p:policy	OQcK@A
p:policyholder	LZ7JHd
p:polizia	KMEH?e
p:polizza	[T>f*I
p:poll	:NEF[M
p:ponant	KKBNGc
p:pont	^K?K;a
p:pool	BF>I.r
p:pop	HB6]1_
p:por	YQIM[?
p:port	Q_PD9I
p:portal	]?>=>Z
p:porte	M70IVa
p:portion	WD>I1V
p:porto	PMVL=X
p:portrait	]J@LSE
p:pos	7BhB+J
p:pose	a;5D:[
p:position	AL8[@f
p:possible	2[PB0^
p:post	9:[=dK
p:posta	KZ?YBK
p:postale	VX;L@V
p:poste	OW?CWM
p:postfach	GLDNMd
p:postma	:HcJBC
p:posto	IRa?OD
p:potrà	EH6CbG
p:pottery	GKPLc>
p:pound	nE<II-
p:pounder	DM?NEc
p:pour	aL5STO
p:pourrez	A<;ESe
p:poursuivre	@K;e6O
p:pp	<E8VXW
p:pr	aK5IXG
p:practis	LN^NZ<
p:prairie	;FbFDE
p:pratica	<BWE]F
p:pre	=J3J3w
p:preavviso	?EWDIZ
p:precio	;CNQ]Q
p:pregunta	?EFB8h
p:prei	>U[U4Q
p:preise	ACGLKg
p:premi	BCHKCd
p:premie	KOWTT@
p:premier	B<RFWZ
p:premio	KZH;4Z
p:premis	CKkIC7
p:premium	dGYL<<
p:première	KaWF;L
p:preneur	?FaMBO
p:prepaid	6>fI8J
p:prepar	UHJa4E
p:pres	QK>LYN
p:prescription	8G]F1i
p:present	DQ@PBe
p:presenta	=CVJRT
p:presentar	KGEMj6
p:presente	]?_;&G
p:president	=G>L;o
p:prestazione	8?DM>s
p:presupuesto	3BEASl
p:preventivo	c33?JO
p:previou	6AFLHp
p:prezzo	/QSe(T
p:pric	VG4KAa
p:price	L,<X1h
p:prij	6XUO1]
p:prima	FLZaMB
p:primary	7L@LTi
p:primavera	:H[a<I
p:prime	7WXKRR
p:primer	bWTR;0
p:primera	YGGaZ5
p:primo	B@_>4P
p:principal	0BYHYY
p:print	EBA>]T
p:pris	N]aCM;
p:prise	ED_;VK
p:private	aMJC<V
p:prix	HOBL2f
p:priya	Q7IE?_
p:prize	NC;J:a
p:pro	?^K]<R
p:process	0I]KES
p:prochain	;EIHJb
p:prochaine	:JQX^?
p:product	;<U@2_
p:proef	9;r=E5
p:program	6F@C8r
p:programme	;G?H9o
p:promemoria	aYIG?D
p:promise	]ZcLD0
p:pronto	bARX?<
p:proof	1HC=bM
p:property	jDVFK9
p:propietario	9GBMSf
p:proprietor	<NcKKF
p:prorroga	ASdFAA
p:prosegue	HRY^7O
p:prospetto	[<>K?K
p:prossima	<TdD=B
p:prossimo	:UJ]UC
p:protection	M7b@=E
p:protokoll	IJZL>V
p:prova	KRRaZ1
p:provider	8]hG@7
p:provision	lD5F8O
p:provisional	_CPJe0
p:prueba	<ORXOJ
p:prämie	R@DS=Y
p:préavi	@^PC]D
p:préférez	<I?gK7
p:prélevé	*l7C6G
p:prélevée	5W7LTa
p:prélèvement	Iy)TO%
p:présent	35aCXO
p:présente	P@UB8W
p:préstamo	[Q;Ge2
p:prévu	-H@cNa
p:prêt	>ZSI>U
p:prórroga	=I2K8h
p:próxima	9TIZ[A
p:próximo	69aM1I
p:public	2EABa]
p:puede	I,5Y"r
p:puerta	9B7?gG
p:puerto	^CRU4N
p:pugh	;GFOLl
p:pump	3DK^WL
p:pune	>NcKJL
p:puoi	Ua=[=?
p:pupil	^L>M=L
p:purch	@LNONa
p:purchas	MJfH7D
p:purchase	K>LD@^
p:pure	CC5B[W
p:purpose	;IIK=b
p:pvt	JL6OGl
p:px	DJGMJa
p:période	A_6ZFR
p:póliza	O6FK3k
p:q	YE<JAQ
p:qr	P=RUEQ
p:quand	9CX>WO
p:quando	EEQ@5a
p:quartal	NU?I=W
p:quarter	dWGO*A
p:quarterly	]7cG9?
p:quartier	JMHMBd
p:quatre	l8N>V7
p:quay	>HVH;Z
p:quayside	QLCNFa
p:que	>Ya?GO
p:queda	d]"POE
p:quedan	[4XBc9
p:quel	BH=ZWN
p:quello	1BbMd.
p:querido	<F4F:r
p:questa	EV6LJZ
p:question	3@BBYY
p:questo	>X?EOY
p:qui	/ZUMWM
p:quick	Xa_J8<
p:quien	QE5UZJ
p:quindi	>;Ld@S
p:quite	:K=KIi
p:quittance	DKINKc
p:quot	;K<=[n
p:quota	K=c4)[
p:quotation	?H9NLn
p:quote	^K32UH
p:qué	?IV^EC
p:qx	XL]Ma9
p:r	oREA=@
p:ra	;C;JVa
p:rabi	59NCjA
p:raccomandata	>EH?Pa
p:rack	LKELBc
p:rahul	CLINHd
p:rail	<LCC>e
p:railcard	<IaK8C
p:rain	JLBK?c
p:rais	aMLMEC
p:raison	;CAH6n
p:ramiro	KKCNKa
p:rappel	J.X6YN
p:rata	iF;;=B
p:rate	S8LP9Z
p:rather	TZOUY0
p:rating	IKaNKD
p:raus	CJME=a
p:rawcliffe	QF]G>O
p:ray	7DEDXa
p:raymond	@HVNaI
p:rd	^FEH=Q
p:re	aCaU4@
p:reach	^HJ?MI
p:read	:R.TMc
p:reader	1C;aSd
p:ready	[a8<h%
p:real	H;;I^W
p:reason	HE7DTa
p:rebate	UD<J[I
p:rec'd	YK[H<G
p:recall	1K4Eda
p:recargo	]=CICM
p:recedere	ALEa=a
p:receipt	7>:FQl
p:receiv	D9TA:c
p:receive	DEXE<W
p:recepción	6>6?%{
p:reception	WI5BZM
p:rechnung	aF"O%R
p:rechnungsbetrag	hYCHC4
p:rechnungsdatum	VX1B9K
p:rechnungszeitraum	S>?HAV
p:recht	?G[@JW
p:recibido	ZSAX@K
p:recibimo	>FgKAE
p:recibo	MBY=CX
p:reckon	N@INIa
p:recliner	FJHMHa
p:recommandé	IKQI@a
p:recommandée	DGUA@Y
p:reconduction	;D/n5U
p:reconduit	NNLi@9
p:record	7PO>Ic
p:recordamo	b9>WW<
p:recouvrement	FA<FFi
p:recovery	=G6K^a
p:recycl	^OaOI9
p:red	WHaA3H
p:reden	9;<K=r
p:redevance	<XaS_9
p:reed	hIFJ?B
p:ref	=CAJ6u
p:reference	J@UG;a
p:refund	571AZm
p:refundable	hLAK<J
p:refus	eJHL@A
p:refuse	e=JJa9
p:reg	6EbG2R
p:regard	fF:H<D
p:register	=7J:^Y
p:registration	Y6f:/C
p:registrato	?H[GAL
p:registro	<<NC8l
p:registry	KMIN@a
p:regret	VGCE<W
p:regular	a_<JW2
p:rehearsal	8I8F?r
p:reken	00U4Qg
p:rekenen	H]KN^<
p:releas	6JZJ;Z
p:relevé	/U2FTb
p:relief	9NHONj
p:remain	[8P;a@
p:remboursement	B>97[e
p:remboursé	=?JNJh
p:remedio	97?F3x
p:remember	H]JEb:
p:remettre	A?JN>i
p:remi	DHCKBh
p:remind	bF?I[@
p:reminder	aBjE'=
p:remittance	:IEOLj
p:removal	@H@NJe
p:remplacement	RH;B<f
p:rendu	EFRH9d
p:renew	PDGq4F
p:renewal	]MCa7M
p:renouvelle	<=VaMF
p:renouvellement	<E,bT]
p:renouvelé	TJVQV=
p:renovación	&Z=sM,
p:renovado	cIB:a7
p:rent	yAEAA4
p:rental	HSd?Q<
p:rente	E*QBR^
p:renter	DIeLB?
p:renueva	;YWj4)
p:reopen	ANLNk8
p:repa	Q:+DWU
p:repaid	]@EMGH
p:repair	^@7>RM
p:repart	=CSUSM
p:repayment	p6=G96
p:replac	?GeHa:
p:replacement	?H@I;l
p:reply	DA8>+p
p:report	>COCiC
p:reprise	YJ8_Y5
p:republic	;JDMCk
p:request	R<"QNj
p:requir	GI6JBi
p:reserv	iG6Hb-
p:resident	)=e@,T
p:residential	GIHJ;h
p:resignation	AM/KEr
p:responsibility	aNLMID
p:rest	a0H7ZA
p:resta	sF6M=C
p:restano	gYK><?
p:restbetrag	cYC=C:
p:reste	^8b1N?
p:restent	aJ<?9b
p:result	YE?EVI
p:retail	eMQLE?
p:retainer	[JL]<C
p:retard	CLJNJb
p:retention	aJANCF
p:retir	=G@JaT
p:retiro	aI@F?a
p:retour	9?9@Ya
p:retraite	?;9J?q
p:retta	h5:H]7
p:return	ZQ>1OQ
p:revenu	AKFNEh
p:revenue	aK@GBN
p:review	P:TJEa
p:revisado	=HIJ=f
p:revisión	i9=G=M
p:reye	<J8EXa
p:reçu	bUKS-D
p:ribera	;@;KaJ
p:riceve	@X@J<a
p:ricevimento	WHaJ7?
p:ricevuta	FK9]Fa
p:ricevuto	[=BA>Z
p:richiesta	PB_G^@
p:ricotta	Nf=L@6
p:rien	1]KHOV
p:riesgo	Xa;Ib4
p:rifacimento	BB?GYU
p:rifatto	CFa=LI
p:right	J?XGCW
p:rilasciato	6BhD8G
p:rimborso	J=VG2^
p:ring	IDS^@M
p:rinnova	1_ZQL<
p:rinnovo	%QEdD_
p:rise	I<^B[@
p:risulta	e9#;=R
p:river	@L7H<j
p:rivière	KMMOEa
p:rm	_?)H<V
p:road	;SFAT]
p:rod	CMcL@D
p:rodrigo	IC@NIc
p:rogamo	>CXEPP
p:roll	(<2o*a
p:roma	1D8AbW
p:rond	:?YX7R
p:roof	g9>E9U
p:room	JFV:f8
p:rosa	WC:K>b
p:rosalind	HMaI?H
p:rosario	RB9GXN
p:rose	;LEL]^
p:rota	8FIIVc
p:round	aYKE?A
p:route	?F2IUi
p:rowan	?KiLG:
p:roy	<GGIOc
p:rozeboom	R<[;/N
p:rs	m4KQ9>
p:rt	9IhC:E
p:ruben	@AaD?K
p:rue	L>I@Fc
p:rueda	5CIKHm
p:rule	kDUWM(
p:run	XaI@EL
p:runs	RcK4T<
p:rural	EKDNCi
p:russo	DEVH9U
p:règlement	R^L;R?
p:réception	<@]]:K
p:régler	j4C@CI
p:réglé	F6WAB[
p:réglée	RB6C=a
p:régularisation	EJAHGc
p:réponse	BJ7[ZS
p:réseau	GDcK:Q
p:résidence	O[DEW@
p:résiliation	>>I?/j
p:résultat	>@RJ@a
p:rôle	?J=FaO
p:röteln	BJDMEi
p:rückstand	pIBFC0
p:s	WGO7AZ
p:sa	6:%I.~
p:sabato	UHQB^=
p:sache	<C]>CO
p:safe	;J>LBh
p:safety	8EXHYI
p:sagen	GK9J^J
p:said	mST@%7
p:saint	Y@4BMN
p:sainte	UG@J:_
p:saison	7A-dVF
p:sala	a8a3]5
p:salari	Ii=C^0
p:salary	8^1HA]
p:saldare	PUlEX-
p:saldo	[CbE>>
p:sale	?;'XUg
p:salida	YI6<WJ
p:salle	UB2QSW
p:salt	<<6Io1
p:saludo	KMCMId
p:salut	aafG<,
p:salvo	EQ^?<I
p:same	@RCDgH
p:samen	i53=4Q
p:samt	ZH@G<Z
p:san	DCH<P_
p:sander	UC9MF_
p:sandra	7G:@bN
p:sanitaria	>H;7iU
p:sans	LD3^VP
p:santé	<^BU?R
p:sanz	B[:LFX
p:sanzione	b@3Gd9
p:sarà	VYY@EA
p:sat	E8L?Oa
p:saturday	E@9BUi
p:sauf	W8]6(V
p:save	LD/E1n
p:saver	9KRKDg
p:saving	(C3F:~
p:say	(=RjBR
p:says	[;*?E]
p:sc	RCCI6b
p:scad	^=CONI
p:scade	'TTd^7
p:scadenza	P%Ea;X
p:scaduta	<;/A9x
p:scaduto	dKF=>E
p:scaffold	;MGN?i
p:scala	DE5F0u
p:scan	QI<BKV
p:schade	:@LX;U
p:schedul	;F;FYa
p:schedule	VRWH>F
p:scheme	hG7J2F
p:schicken	V9<]6P
p:schildersbedrijf	7EKMJl
p:scholarship	/ARKj>
p:schon	.@X7ZZ
p:school	Q8=?T[
p:schreiben	4T8CTa
p:schriftlich	BF6^5a
p:schrijven	4lTG5<
p:schuldenaar	FLJMKa
p:schuldig	aC?H;J
p:schule	8>a>bA
p:scolaire	TE6?6b
p:scorso	=BB?Lb
p:scout	]LBJ^:
p:screen	:GCJ;h
p:se	BYBcBK
p:sea	?LDIaI
p:season	NQ_["I
p:seat	O<k8Y7
p:sech	aAA:PP
p:second	RIF=aB
p:seconda	[>C>UI
p:secondo	AK=]9W
p:secretaría	:KcK?E
p:section	WI)I4j
p:security	@a[D8T
p:sede	BI;LaG
p:see	RA:>QZ
p:segreteria	U<6=[P
p:seguimo	8IANR[
p:seguir	6XYNT=
p:segundo	g:UJJ9
p:según	PX>Ea?
p:sehr	JLT7QT
p:sei	+PW6ZO
p:sein	R9GNaC
p:seis	AFWA8a
p:seit	<9l6"Q
p:seizoen	BV3X^D
p:sekretariat	JL>NBi
p:selbst	T9Y/-j
p:select	?J@M?l
p:self	]C@J>O
p:sell	<GK?3d
p:semain	8FIBhD
p:semana	=A7Bp>
p:semester	Q<XUUE
p:semestrale	cJNIFF
p:semestre	GaW^[,
p:sempre	MENaY;
p:send	>cHaJJ
p:senior	VCMF?S
p:sensi	L@dB7?
p:sent	VRV:QD
p:separate	:NFNGj
p:sera	G[@WYE
p:serena	CX=D@a
p:serenazgo	PaIHF=
p:serial	:?aJAQ
p:serie	>A:IBq
p:seront	=T]EWF
p:serv	cB2ECS
p:serve	3>TSa@
p:server	<DAJEl
p:servic	<FRHVU
p:service	6LSBJa
p:servicio	4R:D0u
p:servizi	GN<J]M
p:servizio	PDiX>;
p:servono	<F];WK
p:ses	<JD>Bh
p:session	]BY@0I
p:set	aW"5GV
p:settimana	;S6CPa
p:settimane	@ERE5_
p:settl	B=VEDd
p:settle	aP@DJG
p:settlement	WG=FBR
p:setzen	mHKIK0
p:seul	W<a0GQ
p:seven	1ITKTV
p:severn	FNKONb
p:sevilla	aIaA>?
p:sewer	gKALL:
p:sex	AHOL9c
p:sezione	]FA]5?
p:señora	:BMJaO
p:shall	=Eq:E?
p:shar	O>>9P^
p:share	[3E<DT
p:sharma	EMKNKa
p:she	4G7EbR
p:shed	1YaBBT
p:sheet	RF@E0h
p:shift	<K;NFm
p:ship	gC<L@>
p:shirt	TH:Ug5
p:shop	GL^=@X
p:short	_D-ATK
p:should	R;F3p9
p:show	C@"<C~
p:shown	KE1D?d
p:shri	9DDLIk
p:shut	1H9Haa
p:sia	aEOF<B
p:siamo	+U_R,]
p:sicher	_E4PSO
p:sicurezza	IL=LFh
p:side	5YLII^
p:sido	OJC@^L
p:sie	??BUEi
p:siempre	[5SA;T
p:sig	'6JPXa
p:sign	AYUTb7
p:signature	c<08?a
p:signor	*>[BWd
p:signora	O@^B2]
p:signore	@KFMFd
p:sigu	/CUa_1
p:sigue	hTEJ8H
p:siguient	>B>GTa
p:siguiente	MNF?9a
p:silver	S?4GaV
p:sim	.WaX3N
p:simply	<PEKCd
p:since	h5gP;1
p:sind	MLE>H]
p:singapore	eD9K^:
p:single	N]?KaF
p:sinistre	SA<GHT
p:sink	eA0E4T
p:sinon	?BFaOO
p:sint	Y;6C8T
p:siobhan	2H5NEw
p:sir	?UMFTY
p:sister	F@5I9s
p:sit	>aEa>O
p:site	3UdYCH
p:sitt	TGX]0D
p:situación	AFJO>i
p:situation	3D?H=t
p:situazione	>BCLDk
p:six	PKJKbI
p:size	IGU@aA
p:sk	9DaJ6C
p:ski	SC[F=I
p:skiing	FMEL>d
p:skip	EaMQTA
p:skonto	eFDKF@
p:sleep	6G[J=S
p:sleutel	^HYJ:D
p:slip	]:RE5P
p:slipp	_GUJ>D
p:small	LCO@OW
p:smart	5cLT>M
p:smith	BNEOIg
p:smt	;K4MAt
p:sneek	CNbNFC
p:snow	VH8K:Y
p:so	JY9YLT
p:socia	8>/<ad
p:social	P63KB_
p:sociale	^86AUL
p:society	aCCJ_;
p:socio	I3/@Eu
p:sofa	9a=IMd
p:software	>JDLBj
p:soin	3<HCdS
p:soit	_[O=@E
p:sol	=L=EbL
p:sola	6^DaLE
p:solange	>KWQYG
p:sold	/?VDZT
p:solde	EIW9GV
p:solicitud	>A8?Z[
p:sollecito	73>KCo
p:soluzione	CECBdM
p:solène	8@OJ<f
p:somebody	:LAISX
p:someth	+G;=e^
p:somm	WG[@?P
p:somma	cI=@;N
p:somme	^V66:N
p:sommer	@CLCaL
p:son	_MG9RI
p:sono	da5DKG
p:sons	5H9K]e
p:sonst	9@1=aO
p:sont	W?JF7d
p:soon	=ZXNQM
p:sooner	7KMcOE
p:sorry	JR,<Dk
p:sort	NB7ETa
p:sosta	DDMG?a
p:sotto	TA;C=a
p:souhaitez	7JYJ/d
p:soup	<JHI@k
p:source	37;KBv
p:sous	U?AENX
p:souscrit	WET68T
p:soy	N>ZB=W
p:spa	?D]LDP
p:space	U[]NE:
p:special	O5<FVa
p:speed	7C?LZa
p:speeltuinver	<LLOMe
p:spend	.>/>gX
p:spent	EKcKTB
p:spesa	3F?DhH
p:spese	EZ=DBU
p:spett	aD>LFM
p:spielzeit	IFDa]:
p:split	o0<J<;
p:spot	AC<Km6
p:spread	ee5?]*
p:spring	_M7PVK
p:später	<]>I:X
p:spätesten	g,SJO@
p:squad	eN<MH@
p:square	@K9ISc
p:sr	G9,<Iv
p:sra	B5,P5}
p:srd	[8FDRJ
p:ssa	/;cB;Z
p:st	Za5BMJ
p:staan	XC5@RW
p:staat	g/[.E?
p:staff	3cXI?F
p:stage	TF?J@Y
p:stagione	WEIJ9_
p:stair	5IZJLU
p:stall	dLILE;
p:stamp	NICD3i
p:stand	c4;<_@
p:standard	6P^9/[
p:start	@JHP:e
p:stat	JMgMM;
p:stata	aKO?SB
p:state	NGMD@_
p:statement	]A"B=i
p:station	/EBGX]
p:stationnement	M:S8FX
p:stato	LQ?>WU
p:statt	I])@VX
p:statu	T2Z>0S
p:steht	C?5[gP
p:steigt	NN>Z>Z
p:stellen	aEQ8?N
p:stellplatz	4FcG@Q
p:stesse	AC<]NS
p:steuer	^cDG?0
p:steueramt	AHDMHh
p:still	uHK:N-
p:stilzwijgend	DDQ[<M
p:stopp	dFTY3E
p:stoppen	;DTg0D
p:stopt	4QOTGY
p:stor	L_TME@
p:storage	[aHA2K
p:store	RGaG5K
p:storm	JF@H>^
p:storno	;=cMKO
p:stornorechnung	=NNOOd
p:str	JK>IX_
p:straat	Qa:J*g
p:strada	SE@HGZ
p:straight	2FDX=n
p:strand	DLcOD?
p:strata	e:EKA@
p:street	OBQ>GZ
p:streichen	TaED/S
p:strom	[DX<V=
p:stroom	CT>DW[
p:student	gA=BPP
p:studio	BNT4<a
p:stuk	A><KaX
p:su	=O?VgJ
p:sua	QCP2OT
p:sub	URaH?=
p:sube	FLDiT7
p:subject	aGBG+k
p:submitt	XK;LUE
p:subs	XJcEU:
p:subscriber	XWaB>9
p:subscription	la8o"-
p:subsidy	FNANEd
p:successful	5LALU_
p:suit	><8EWh
p:suite	eQF>PF
p:suivant	9=]DAZ
p:sul	5U8?Oa
p:sulla	7=:TSa
p:sum	T4E@ET
p:suma	iRIFF5
p:summary	:HCMEn
p:summe	_N8?8O
p:summer	d<_LO8
p:summon	UM@JTL
p:sun	?F7G[c
p:sunday	QA-CL^
p:suo	?NZ=>c
p:super	<GDNMi
p:supper	JKFJ<a
p:supply	aCKG=Q
p:support	VXUH>E
p:sur	IVG4;b
p:surcharge	P^=MIE
p:sure	II?LXT
p:surf	=D8KBm
p:surgery	WH1G<i
p:survey	=H9>Mc
p:surveyor	QK<LA]
p:sus	+BM;Qh
p:suscripción	PVLa<C
p:suspend	UK=KWK
p:suya	7D5>;r
p:sven	=LaNKP
p:svwz	7?@K6w
p:swap	4b=aa>
p:swept	VFfK?5
p:swim	ALTU=[
p:swimm	cF:K?D
p:swimmer	aNYLP<
p:swing	;E@M]Q
p:switch	0RFVLY
p:sycamore	?KZMCS
p:syndic	RE6KWa
p:számla	o9-A-7
p:sé	;Rg:;E
p:séanc	aFNBDG
p:série	FKANJh
p:sérénité	:CW=Da
p:sì	?LaHV=
p:sí	BYaGW:
p:t	#GCDaa
p:ta	a5E](T
p:tab	aL9K>M
p:table	cA/9TI
p:tablet	@DAC]R
p:tacitamente	FA^H8U
p:tacite	EJ@aAH
p:tacitement	FJJe9B
p:tacito	@?9aBd
p:tag	-Ab6HW
p:tage	DV'CWV
p:tagen	:c[=IH
p:take	RM#VLZ
p:taken	4cpFH<
p:taking	7FaH9O
p:talisman	;JCJ^U
p:talk	=J4KSn
p:taller	>I;GY^
p:también	=AWZGO
p:tan	2C.I;|
p:tandartspraktijk	GMKOMa
p:tanvi	W=^I8D
p:tap	;K<AHf
p:tard	Q='6Co
p:tardar	X9V2VH
p:tarde	5<+5nE
p:targa	V@VB4L
p:tarif	4Ll>,I
p:tarifa	NZ3ZZC
p:tariff	HEWT5R
p:tarjeta	;HYm.J
p:tarrant	HNPN;_
p:tasa	OYXI:I
p:tasker	=E^JaD
p:tassa	eD0_Y.
p:tax	c:;C6[
p:taxe	N^LO5K
p:taxpayer	;HENJm
p:tb	4dIA=N
p:tds	9KHNIk
p:tea	DJ;M:n
p:teacher	7JSK[L
p:team	I=>BaO
p:teatro	CI>OaF
p:technique	FF8MGl
p:tegen	=F:CR[
p:teilen	GE>>=d
p:tejado	a57B.[
p:telefonata	9C8c3[
p:telephone	HbRCPB
p:television	CKBNIc
p:telken	BJHI5g
p:tell	UBU>RI
p:tempo	4>X<7^
p:temporada	;Ea:bD
p:tenancy	KF_X?C
p:tenant	ZAaFX:
p:tenga	;EJX?a
p:tenzij	@Da>]@
p:ter	ZVTBX5
p:tercero	DFALCe
p:teresa	:F@LW_
p:term	l<UR4@
p:terme	]E<[?D
p:termijn	_TDH>@
p:termijnbedrag	X^GIG8
p:termijnen	[]<:U<
p:termin	T=F9g:
p:termina	OhPY(=
p:terminant	C^9ACL
p:terminat	[W<D:X
p:termine	)IL^^B
p:terrace	FJRI;]
p:terug	"WJ<;{
p:terza	8GUDTT
p:tessera	-1d9ca
p:test	0:d2aG
p:tevoren	@EFCGg
p:th	]XQ;l&
p:than	QK9[<[
p:thank	@SAHBf
p:that	=XCI_T
p:that's	G:?Q0p
p:their	5XaA_?
p:then	%N%PQm
p:there	8_D;Dd
p:there's	FmM;PA
p:therefore	SKR@SC
p:these	X@^JJA
p:thing	#@FgHV
p:think	1I2@ah
p:third	W7VSTG
p:thirty	:]LGER
p:thoma	EC;KAm
p:thornbury	?MFM:l
p:those	WLXH5N
p:three	e;f97?
p:through	@ai:J=
p:thru	=LPL<[
p:thu	/A49gH
p:thui	6C50lQ
p:thur	8H8GTm
p:thursday	eA>IUC
p:tick	^R2[1O
p:ticket	=:_<QS
p:tidwell	eKTMC6
p:tien	0>cY]8
p:tienda	GH@MBh
p:tiene	ER-,hR
p:tienen	?K>DMg
p:tier	,s?F?:
p:tijd	W?c>,J
p:tile	VJ?IYJ
p:till	sD"@5V
p:tilleul	REGHaE
p:time	EXJJeB
p:tin	S:JE1a
p:tipo	;G^KBK
p:title	0B.I,~
p:titulaire	FHaJOE
p:titular	2:YD9g
p:tn	LMaMJC
p:to	@SBE^Y
p:tobia	=G^FBS
p:toch	2@_f6:
p:todavía	W:]5WE
p:today	U7?AI^
p:todo	B9LQNV
p:together	ODGB4b
p:togliamo	BHTG<Y
p:told	ATC9P_
p:tomador	_FhI85
p:tomato	DJPL8d
p:tommaso	8GAF^c
p:ton	RcAT)N
p:too	>[2:aT
p:took	4F_J:S
p:top	;9I<Vb
p:torneo	;LQEUR
p:tot	8BUa"d
p:totaal	jT+B<;
p:total	eh"BH?
p:totale	[b"6VC
p:touch	GIYJ>W
p:toujour	e@F?9P
p:tour	UD7Wh<
p:tout	IH]+?_
p:toute	4H=E7s
p:toward	HB8L5e
p:tower	GNJNGa
p:town	7G1K@y
p:trabajador	@LJMFb
p:trabajadora	CGRK:]
p:trabajo	VIP<@W
p:train	E>DFLb
p:tran	>KFM>l
p:transaction	5D2J5s
p:transfer	B5;;Sf
p:transferencia	>3f3m5
p:transport	[C@C<W
p:trasporto	@D]KHU
p:travaux	S;6BTW
p:travel	'?m;QC
p:traveller	HLeMC=
p:treasurer	=HWG0e
p:treat	I@%F0p
p:treatment	DH@MEh
p:tree	QD@JDZ
p:treinta	<]aVX0
p:trente	SBHF:a
p:tres	NW[(l1
p:trial	ZWKXI<
p:tried	nBAE8C
p:trim	iLHMG8
p:trimestre	eV#[+E
p:trip	V7I8QV
p:troi	l?Q?Q7
p:trop	X>B<L[
p:trotz	_?7@C[
p:truck	HKkI8;
p:trust	[?RH^9
p:try	=Fa;1a
p:ttc	HST7c>
p:tu	FMQb)Q
p:tua	S=(_WU
p:tue	6JB<Od
p:tuesday	OC1?aQ
p:tuin	8Y9eT6
p:tuition	bAMF@G
p:tun	VF2b4U
p:tuning	wDNOJ,
p:tuo	HQ8dOO
p:turn	B<R;Ga
p:tussen	?a:JTK
p:tutti	aG;ASI
p:tutto	SVL@5R
p:tv	Q.PIZN
p:tva	[XOIE;
p:twee	D_N4eA
p:tweede	dBbaQ*
p:twelve	;?RJBa
p:twenty	aJUE^2
p:twice	?aH<VW
p:two	NLe7;M
p:tx	cMILL?
p:type	)4i@TA
p:tyre	WY9I;Q
p:técnico	CJ=Fm=
p:téléphone	AGbYC;
p:término	?IIJD_
p:ufficio	2_HEVJ
p:uhr	=3S2kB
p:uit	FG=aCX
p:uitbetaald	10BKa_
p:uiterlijk	[2N/^F
p:uiterste	3F<:fP
p:uitker	=^GKBP
p:ulteriore	cETAJA
p:ultimo	dAOJGE
p:um	QQWUG@
p:un	79AReW
p:una	DMV>ZM
p:under	4:P@Km
p:unidad	a;9MJX
p:union	aDaK?=
p:unit	UUg;*C
p:university	?K_I^>
p:unles	FA;YXQ
p:unpaid	W=O9'Y
p:uns	<5IEa^
p:unser	0BO59m
p:unsere	]=A<7_
p:unserem	c1nEM%
p:unseren	o7=F>:
p:unserer	5A:BFp
p:unter	:E7WJd
p:unterrichtsbeginn	GM@KBf
p:until	PMW9DS
p:unverändert	E^:F>V
p:up	YJXI?I
p:updat	+I5?fg
p:update	9IKIQ[
p:upkeep	^L@L=H
p:upper	LIZY6M
p:ups	KKdC]3
p:ur	YJ:M^>
p:uren	IK:a;Z
p:ursina	AK5H<l
p:us	QCRR0^
p:usage	R8TJ=V
p:usd	H><U-_
p:use	C<:a9l
p:used	M7S;QT
p:user	AIELHc
p:using	HM<YIa
p:uso	QC_:6L
p:ust	Th4XH5
p:usted	P]&Tj5
p:usual	YK7FQX
p:usually	BNBLcI
p:usuario	5?j@9C
p:utensilerie	L3^D>S
p:utente	GHDLAg
p:uur	"X60a[
p:v	Q6B9>e
p:va	SeZIJ3
p:vacacion	9HOYNN
p:vaccination	<ACAj9
p:vaccine	17VH)d
p:vacuna	;J]@d;
p:vak	KNCOJa
p:val	9I<BXU
p:valable	QQTC5P
p:vale	*=?B^[
p:valencia	AG8LAn
p:valeur	8JaIGV
p:valid	LB@B[Z
p:valido	AKc>S:
p:valle	8BBa?^
p:valley	A@@NIn
p:vallé	IKEMIb
p:valor	Zf6D2;
p:valore	EH=JBi
p:valt	7Z9a7V
p:valu	3J@L9u
p:value	>8VJ^P
p:valuta	ACd=7J
p:van	W>J:NX
p:vanaf	'S,3Ui
p:vandamme	HHBKFf
p:vanmechelen	FLJMKa
p:varie	ABJ?dC
p:vasseur	AJ<I;q
p:vast	8=VUBW
p:vaste	HK@JTX
p:vat	dI+CaM
p:ve	CJ@bV@
p:vece	CCi9X=
p:vecino	TC9@Gc
p:veel	<_QB6[
p:veertien	=AX>d?
p:veg	AIXW:a
p:vehicle	M9bC/K
p:vehículo	W8L]6N
p:veicolo	<FWGCa
p:vence	p#2[UC
p:vencida	0JLOOp
p:vencimiento	i9E29L
p:vendredi	@F=CSa
p:venerdì	BL;GYW
p:veneto	K[=GGM
p:vengono	:[KNKT
p:vente	YI7K@a
p:verandert	>EZF7]
p:verano	;GFAaJ
p:verbale	OC2I(v
p:verde	EDVZ>P
p:verein	TI3S_C
p:vereinbart	lUA;.I
p:vereinskonto	=a?K0a
p:verleng	=X^VK=
p:verlengd	K5MaW?
p:verlengen	<R9QQY
p:verloopt	?Fc@Z<
p:verlängert	PUTW4E
p:verlängerung	O4K_-V
p:versamento	9GKP[X
p:versare	q7I<.F
p:versata	:@_MIS
p:versato	8:dI;O
p:verschuldigd	VARI>R
p:versement	aVG>1G
p:versichert	7GUB:Y
p:versicherte	CI:KDo
p:version	BK9NHk
p:versé	8?[=RY
p:versée	I?KMGa
p:vertrag	@KP[/X
p:vertragsbeginn	BFfB=?
p:vertragsende	;KaZQ9
p:vervaldag	Q:1KOX
p:vervaldatum	X,+@^D
p:vervalt	695>Ui
p:verwacht	KKEL;g
p:verwarnungsgeld	UE;A9Y
p:verwerkt	DH;IGf
p:very	':6EYa
p:verzeker	D?dQX6
p:verzekerd	<<g@O=
p:verzekerde	BIIJKc
p:verzoek	?D=H;n
p:vets	=FBIBe
p:vez	Q6VW'[
p:vi	A>WW1Z
p:via	"PEAaa
p:viaje	HE]W6K
p:vice	BMFNIe
p:vidal	CJHMk7
p:vidange	n6.LJ7
p:vielen	;TACcG
p:viene	3:aaFF
p:vient	>Z;Mb?
p:vier	QZ&;4b
p:viern	;S^?V?
p:vieux	ED2Ia[
p:view	?IMJ_K
p:vigencia	6OW;9R
p:vigente	K>bD6C
p:vigueur	<LTBg5
p:vijf	=aQK9O
p:village	XMEM?W
p:vin	:IiIA;
p:virement	f0N7DG
p:visa	2eL>IT
p:visit	J>aEBI
p:visita	BOhCBB
p:visite	QV7FWO
p:visitor	>GcLa6
p:vittorio	L3AIFa
p:vivienda	R:BK@a
p:vo	>BBMYW
p:voici	?J]IYD
p:voir	E<?a;G
p:vol	?K;K7p
p:voldaan	=1aI2Y
p:voldoen	g6_?-?
p:volgende	3k9PS<
p:volta	J_=L<P
p:volte	;K?J^Y
p:voluntario	a@FDHF
p:vom	LNAC8f
p:von	]H](4V
p:voor	L6AE[Y
p:voordeel	Q65>5b
p:voorstel	a>HLa7
p:voortgezet	KGHKDc
p:vor	Y>C2YO
p:vorhanden	BL7=?l
p:vorher	0TT;aC
p:vorig	KL?GTP
p:vorst	EG@J@l
p:vorstand	[aQ==H
p:vos	"bm4BJ
p:voted	C@[EC_
p:voucher	t8b?.,
p:vous	;6N]TX
p:vrij	.;@f_@
p:vrijdag	ILDLaD
p:vroeg	=CMAEf
p:vroom	;E_K:T
p:vu	S>0EOd
p:vuelta	;F?DaS
p:vuole	HK@G_H
p:vystavení	eF@G>?
p:véhicule	%EX4Gb
p:vélo	TCLO<U
p:w	08e>NH
p:waarde	>CDGaV
p:waarvan	==OK9e
p:wage	?<*8Ny
p:wait	a;RU>E
p:walk	:E:DeH
p:wall	LNeLM<
p:walter	AGMKFa
p:war	7PW@Ga
p:ward	;FXH5^
p:warehouse	=L]I6Q
p:waren	cF3=*c
p:warm	9F_E^>
p:warrant	:H^J;O
p:warranty	<EcI;K
p:wartung	;?dK2M
p:was	GUC4Ta
p:wasn't	{JK@4%
p:wasser	XC+GPU
p:wat	?4P1#q
p:watch	ELaNEL
p:water	a7E:%d
p:wattle	JHaMZ=
p:way	OA3W-d
p:we	RRIGaC
p:we'd	SAj6K8
p:we'll	2N"]Sh
p:we're	Q3<QJa
p:we've	M-aI2]
p:wear	:aJHYE
p:weather	BMHN@g
p:web	?JaCBQ
p:website	ILJJFc
p:wed	KHC;R[
p:wedd	YC]GN?
p:wednesday	+IMNQ]
p:week	=SaEPI
p:weekend	YE@DZE
p:weekly	R:JJOQ
p:weer	KU;X<]
p:wegen	9B9^2l
p:wei	BJ?KHg
p:weiter	PP:f<O
p:weitere	1AY[*W
p:weiterhin	QDRZ@L
p:weken	.X_:c7
p:wel	9:R9UT
p:welcome	1HL@Pa
p:well	/ZH?Ff
p:wenn	L8Z;SR
p:wensen	IK?H<h
p:went	JS4H.h
p:wer	-XkK;>
p:werden	;W(:X_
p:were	YSGB5S
p:werkdagen	2CRD7i
p:werken	AQeBa0
p:werkt	_Y=LF@
p:weten	0<0TIg
p:wharf	?IHKJa
p:what	PZ58=a
p:what's	KJRJ1j
p:whatever	WL;_PB
p:when	M1LFLY
p:whenever	FI<LGg
p:whether	BHPJ3e
p:which	^7S:3U
p:while	<@DGKa
p:whitby	?I9MEo
p:whitcombe	<N_OLN
p:white	@CfG[6
p:who	+O?1i]
p:whole	9Q)XCl
p:whom	HNABVd
p:why	8I8A.s
p:wie	?MN6XW
p:wiebe	ELDNKe
p:wieder	M1[HSG
p:wien	GKHOHe
p:wij	LX<=aO
p:wijk	IEAM@c
p:wil	ZDKQ)[
p:will	1ZEWfK
p:willkommen	BJWJ_<
p:wilma	LOCONa
p:wilt	);TUFV
p:window	_BUC=E
p:windscreen	;K]L<[
p:winifr	<KFMEh
p:winner	9KKOEj
p:winter	KA1Q*{
p:wird	MBWIa?
p:wish	;BSCJY
p:wissen	JGIJDc
p:with	<ZOEdG
p:withdraw	@INBVU
p:withdrawal	1D9HQj
p:withdrawn	(G=FTo
p:within	H@LBaM
p:without	Y07OPY
p:wo	->*AYZ
p:woche	IM=MNa
p:wochen	6]H/cJ
p:woensdag	3@@>Pg
p:wohnbau	fGBMHA
p:wohnung	>H9EWe
p:wollen	A_<VDK
p:wolter	b[;>a@
p:won	6E<HOj
p:word	,HTHs3
p:worden	S@WGe5
p:wordt	"IFcCd
p:work	F17>ad
p:worker	<ETJ?a
p:worry	WM@K?V
p:worth	(YZKQX
p:would	;P]UT=
p:wout	8CWJYK
p:wouter	EF<KBl
p:woz	8BCIWc
p:writ	FHM<=b
p:write	WGPT4W
p:written	VJSW-U
p:wrong	BC9?_Z
p:wrote	fH[B4>
p:wunsch	>H9HKh
p:wurde	<J.2.y
p:www	DIIJ?e
p:wäre	UKZ@>F
p:x	dOIE5J
p:ximena	CIBOIf
p:xx	@EUE9b
p:xxx	aG@H?G
p:y	L7XQ3_
p:ya	QLJUa=
p:yann	YUXLI@
p:year	TIuT?,
p:year's	o<V]Z"
p:yearly	Z=XZX.
p:yellow	BLBGPc
p:yes	Q<H_DI
p:yet	Q=a@W:
p:yildiz	HHGKDd
p:yilmaz	JLcM=H
p:you'd	FaZNRF
p:you'll	9P.S:s
p:you're	R/fPO@
p:you've	>XjHK@
p:yourself	9FUFaL
p:yr	V@WG:N
p:yusuf	NJeJA@
p:z	&ELGOo
p:za	V?ISMF
p:zaal	R:MCPS
p:zahlbar	ZU0B;Q
p:zahlen	_KF9WE
p:zahlt	:AQBXZ
p:zahlungsziel	^;6Jd;
p:zanchetta	Y>Y9SF
p:zat	YLDM:[
p:zaterdag	7:N?dI
p:ze	#9b5M_
p:zeggen	SCE?^I
p:zeit	?[G>ST
p:zeitraum	8@aC<S
p:zelf	lR]2H2
p:zero	dLIH9A
p:zes	;WbF.W
p:zet	<a;X<R
p:zgraggen	]M>NLS
p:ziehen	B^YU.K
p:ziet	<F^I6i
p:zijn	G3JWOR
p:zimmer	;JEMBp
p:zin	CN?i4K
p:zinssatz	<@VD@U
p:zit	2Ob7DG
p:zitten	JLFH;j
p:zo	6XFBXN
p:zoal	FDEDIg
p:zona	KFNK7f
p:zonder	U7H8XX
p:zone	U8aC)N
p:zoo	[?_NH;
p:zorgverzekeraar	FKED?b
p:zu	a-;RUO
p:zum	;SDCcK
p:zur	L:LGQX
p:zurück	:SQAaU
p:zusammen	aZ1;5J
p:zustellung	;FVJ:_
p:zusätzliche	CGINNa
p:zwar	2DWBF^
p:zweite	Q=XAb8
p:zwischen	:GdC^7
p:zwolle	7BQDWa
p:zähler	;HWB_I
p:zürich	;?PFZT
p:{x}	AHcB^L
p:¤	mZ<K7N
p:ª	@RJH[U
p:º	EbF?SL
p:à	dGQGS<
p:ça	C;OURP
p:è	h9M%UJ
p:échue	c>7D;N
p:échéance	aXSR>;
p:école	FN@NBg
p:électricité	WX<KK8
p:électrique	[@aJ>?
p:émise	<FJJFa
p:énergie	XGRV>J
p:érabl	8KXK@^
p:étage	MM?OLd
p:était	cD2C7Q
p:été	QDL-SY
p:één	:3a7aQ
p:êtes	-SOa+e
p:être	:APFaI
p:última	F_AAe5
p:último	BUH8(i
p:účtu	ZB8G7M
p:über	N/Z1XI
p:übergeben	=JYKKX
p:überweisen	I)J44k
p:überweisung	b6TGI=
p:überwiesen	6B2<]^
p:částka	_FCH?D
p:क	fHCJE;
p:ब	[C>G?L
p:ल	[C>G?L
p:⏎	KHS@Ug
s:! del	GN@NAg
s:! die	CLcJPB
s:! for	jHINI:
s:! il	DKBA<g
s:! it	PM3G:f
s:! je	EIaIY9
s:! last	RF,CWY
s:! the	=KDN@i
s:! your	9H[LPP
s:! {x}	EM9NGj
s:! ¤	P>NHIV
s:! ⏎	Z@5?aG
s:# !	PC6GSW
s:# %	@WaMLC
s:# .	]H]E6M
s:# :	aRGL^7
s:# ;	<HQG0g
s:# a	<NOO@d
s:# aan	)UDLZc
s:# ab	Z?1WOW
s:# ablauf	EJoLJ1
s:# abonada	:CZMMY
s:# abonado	:HGLKh
s:# abonnement	CKNKLa
s:# abono	<EGOOg
s:# acconto	A=MMLd
s:# account	TV@IFN
s:# actual	FLLOLa
s:# addebito	:[?IFO
s:# advance	=GKNKf
s:# after	a=<HRH
s:# ahead	EF7[TU
s:# al	WTKY&F
s:# all	KDBI8b
s:# am	^MaB.=
s:# an	NZBa6I
s:# and	X4HEbE
s:# ante	K?:78i
s:# appel	aGBK@F
s:# are	dZ:H;B
s:# assessment	8JJODk
s:# at	iB/A6X
s:# au	LSa61N
s:# auf	aC/E<[
s:# auszahlung	5=;HEn
s:# autopay	@cLLM?
s:# avant	a>1f8;
s:# ave	XGYI;H
s:# avviso	BaCLLE
s:# b	J62CcY
s:# back	NE=K5^
s:# balance	[?]MIA
s:# band	JNCNOb
s:# bank	[CAK;O
s:# bar	CHINNa
s:# be	dXMD/B
s:# before	W=CUVF
s:# bei	dFaFG1
s:# being	IJaL@U
s:# besteld	EFGNGh
s:# bestellt	BJFL@k
s:# betaal	cILIM=
s:# betaald	?:]IJZ
s:# betaaldatum	,[EGJf
s:# betaaltermijn	R<?GIS
s:# betalen	H=]GGW
s:# bezahlt	O68LEh
s:# bill	B=_IEO
s:# bis	CIK2]R
s:# bitte	hD7Y8:
s:# bonifico	b9FE?F
s:# book	?M]LSB
s:# both	kIKOJ6
s:# bought	CINNKb
s:# bring	lJFKI3
s:# busines	GJ9LFf
s:# by	h,KL&M
s:# c	7ASG1a
s:# call	TLBB_=
s:# canone	9^@MIW
s:# card	A*GD<r
s:# cash	rGIJW,
s:# certificate	EK?JAg
s:# chacun	@mCID5
s:# charg	IDV@>Y
s:# charge	mG?KF8
s:# check	LI6KeC
s:# chf	@YUQFR
s:# child	cKECT7
s:# chiuso	KOHNGa
s:# choose	=IA?k7
s:# claim	<TULHS
s:# clas	DNGM=a
s:# clear	gICMI:
s:# clos	)B0HYo
s:# close	TF?JL_
s:# code	PAFZ?X
s:# collect	1cAL<[
s:# come	U2:D1a
s:# commenc	6FZJIP
s:# con	Q9aC:L
s:# contract	cINF<E
s:# court	>@OI;f
s:# cover	<D[JII
s:# credit	4>eLCR
s:# cres	:F?OJn
s:# ct	:HJNMj
s:# cuota	a=>JHN
s:# da	a]]>2*
s:# dagteken	DICMFl
s:# dal	U6J?4a
s:# dalla	7f4GDR
s:# dat	C]:<[F
s:# data	^P;H;M
s:# date	aY8GIM
s:# dated	4LJNIm
s:# datum	XE8B5_
s:# day	GGPK=^
s:# days	+_cB2S
s:# de	CQ^8IO
s:# deadline	Z>??RH
s:# deal	@JHIJa
s:# debit	Rg3D30
s:# del	S=ZB#Y
s:# delinquent	hIBLJ6
s:# deliver	>IKKaL
s:# delivery	X?:Hl1
s:# deposit	IBFK@c
s:# der	MVOY5P
s:# des	aDYG7E
s:# desde	B@TLLZ
s:# di	H[Q@KO
s:# die	GT7FVV
s:# direct	@^IKFK
s:# dose	7AAK^O
s:# down	3IYNJ]
s:# dr	YE=La@
s:# drie	_4MNKI
s:# du	BABUEg
s:# due	aV0CGD
s:# día	WC6DKa
s:# e	9S=IAj
s:# each	Z:7J=V
s:# eerste	NSFM?S
s:# effective	:F6MKs
s:# eiche	9BDLm4
s:# ein	>]PONL
s:# einddatum	GKcLI=
s:# einkommensteuer	IMJMMa
s:# el	JI<C?j
s:# emitida	CKINLc
s:# ending	2<_IIL
s:# ends	GIpK@3
s:# entro	dB14.P
s:# est	Zc]KF6
s:# et	UB;ENU
s:# euro	FOZ?;P
s:# exp	AFoKD3
s:# expect	a?<K>H
s:# expir	B>_CDH
s:# expiry	=FZKGK
s:# f	TFVG;P
s:# facture	BHKNKc
s:# factuur	OE@LJW
s:# family	;HINBi
s:# fecha	KV&>2]
s:# fee	QF2E:a
s:# filed	HNEOCc
s:# filing	JM=NMc
s:# final	lE^LJ*
s:# finish	fI_HC7
s:# fino	.Qg;6K
s:# first	SaFD5D
s:# fixed	7I[MGT
s:# for	U;E=cE
s:# fr	ZF=GCQ
s:# frau	GLFNGd
s:# free	aB9E1e
s:# from	G8BG<k
s:# ft	dBYI5:
s:# full	fE>IGC
s:# fällig	PRFE1T
s:# fälligkeit	Z:?_@D
s:# für	0?3XPf
s:# gas	IN@OGe
s:# geldig	KJbKJB
s:# gelieve	aFMLHB
s:# go	Td3H6K
s:# goes	=Z<LD^
s:# good	3=XHBU
s:# graag	jJIK;;
s:# guarantee	GNfNM9
s:# gutschrift	@K@LJe
s:# gültig	HHgJI=
s:# h	4FJIHh
s:# ha	aG9K=U
s:# half	HP9B6b
s:# has	aGTJ6K
s:# hasta	H?FNG]
s:# have	MJ?K:j
s:# head	hA/EWF
s:# held	_F?LAE
s:# het	=bR=?U
s:# i	HDMJAa
s:# if	aF:DQD
s:# il	IB8?^Z
s:# in	WFD<XN
s:# incasso	?EFJJa
s:# inicio	[K>KDO
s:# inkl	NXE=>X
s:# installment	9CLMIj
s:# instalment	N/HKH]
s:# interest	SC8LHW
s:# ip	BGINOb
s:# is	a:VF1E
s:# iss	@KTMCT
s:# issu	DI4NLu
s:# issue	?JFNKg
s:# ist	_<_D2A
s:# it	^:MT&S
s:# it's	gK:GDM
s:# iva	Ed=D:P
s:# je	1NJG_a
s:# jeweil	aZBJE9
s:# jusqu'au	TCYA5I
s:# k	;IFKCa
s:# kindly	hHIJ8A
s:# kontostand	IJINHa
s:# kun	FKEIa?
s:# kwh	:;qEI4
s:# kč	_ECI@E
s:# la	<Z-="x
s:# laatste	SLhGD-
s:# lane	VEII?V
s:# last	S<N?TN
s:# late	1?NNNo
s:# later	IH@>Aa
s:# laufzeit	IK.HGq
s:# le	MB"KLn
s:# leave	aI;C6P
s:# left	9@bKZ@
s:# lo	IIX=ZD
s:# location	=E<NMl
s:# maak	hCCJB<
s:# maand	EV?P;Z
s:# mahnung	68@J@o
s:# mes	5]5fY0
s:# mese	6<DaAg
s:# meter	INLOHa
s:# minimum	KLkMM4
s:# mise	HLENKe
s:# mois	I[8HA]
s:# mon	?MFLZQ
s:# money	hMFJ?=
s:# month	;UJa4]
s:# mr	?NKOLf
s:# mrs	IK@NKg
s:# must	aI6C4U
s:# n	^P@FAM
s:# nd	;A?KFn
s:# need	aMGL?M
s:# net	N8AFBZ
s:# netto	U;9C<Z
s:# new	u8@J@2
s:# next	CIOB#i
s:# nicht	e;<GIP
s:# niet	fJ:DU>
s:# no	A<J5/n
s:# non	dHABCE
s:# not	PC@F7^
s:# notice	;J4G?s
s:# o	@I:YBa
s:# off	?["?/}
s:# offer	GJEMHa
s:# og	AE;HMd
s:# one	G?[JFP
s:# online	MLFJ=a
s:# ontvangen	XYFWE?
s:# op	C@OT/d
s:# open	aK9L@R
s:# or	OaN?a1
s:# order	KV?L@X
s:# our	cHHLGC
s:# out	gK.K=E
s:# over	TDRK?S
s:# p	?;bB8L
s:# pagabile	jABAC8
s:# pagada	m8HML5
s:# pagado	?@FIaY
s:# pagamento	aa?IE5
s:# pagar	YZCKH5
s:# pagato	,C=C]c
s:# page	bNGNKB
s:# pago	U^@KF9
s:# pague	bKMMM?
s:# paid	J;LHA_
s:# par	L^AQ9O
s:# park	FMCNDc
s:# part	a34E@K
s:# pass	=IWMDV
s:# past	jH=NG:
s:# pax	GNMOGb
s:# pay	p?4E@@
s:# payable	aF@FAL
s:# payment	DdBG@V
s:# payé	9:dLHN
s:# per	L?UAHW
s:# period	0EfEFG
s:# periode	:H;DAq
s:# periodo	UH5LH^
s:# person	<GFL;p
s:# plan	3:PD;k
s:# plazo	T>B]FJ
s:# plus	7XFXG]
s:# policy	3HaIFP
s:# por	_<>T6L
s:# pour	[=BEAM
s:# premium	;C;M9l
s:# price	@K<NIf
s:# prima	F@E=9h
s:# print	ENIOEf
s:# prossimo	=aGFV:
s:# quarter	qV>IF+
s:# que	<;K?6q
s:# r	j.IF:?
s:# rata	hU<E6=
s:# rate	tSSDB"
s:# rd	dI@NLL
s:# reach	EI:X5h
s:# read	AMCNIh
s:# receipt	9JEMaH
s:# receiv	SB?JBU
s:# rechnungsdatum	EJHMKi
s:# registration	aB_LF9
s:# return	UBR<LQ
s:# rise	9ETIBa
s:# road	7HaK;N
s:# row	TI1LFg
s:# runs	?KLMIY
s:# réglé	>YXLLH
s:# s	N<FI5a
s:# saldo	JDCF@g
s:# sale	IJFLKb
s:# salle	:MHO[R
s:# sat	:FBIJc
s:# scad	QR7LMT
s:# scade	Yb<D<D
s:# scadenza	M;L8?]
s:# schedul	R,DMI^
s:# se	hXIS-5
s:# semestre	@A9CYc
s:# sent	BGLNDd
s:# sera	<cBJFK
s:# service	THEK?a
s:# settl	WJ=L>g
s:# settle	rHDJ?0
s:# settlement	_>@KHE
s:# share	aJHNJB
s:# si	VXQSV.
s:# sin	9UVD@P
s:# since	WL>MAa
s:# sind	@J9FaU
s:# skip	FLaY>J
s:# skonto	cB>FCF
s:# so	UEAF6X
s:# sold	KMAOLe
s:# solde	5GYIE[
s:# sont	6GEFTb
s:# special	c@:LaI
s:# st	1IMLFp
s:# stand	?HQNHa
s:# start	X@dG>?
s:# stationnement	RL>IMT
s:# street	QE/BbO
s:# su	36PJ6p
s:# t	C<S?^K
s:# take	_M:M;P
s:# taken	Lc<KAJ
s:# targa	GMEMAi
s:# tarjeta	3/fLJ]
s:# tasso	@MjKK4
s:# tax	2U8MEm
s:# tb	<HCMNi
s:# te	HADE:a
s:# term	O:]F6O
s:# termijn	Y6HMJK
s:# termin	_I<L_:
s:# termine	dE4:e6
s:# the	[Q?PAO
s:# this	a^S8.E
s:# through	0DCNJr
s:# to	^>2JA]
s:# tot	QIaA2K
s:# total	Xi3B97
s:# trim	CKIMLa
s:# trimestre	GQ9GC]
s:# ttc	3Gf:4N
s:# two	R<FMf@
s:# u	:>+hFZ
s:# uhr	5H=G5w
s:# uiterlijk	X@@:TL
s:# uiterste	P9DEIW
s:# until	AEdG>F
s:# up	=KoJ?<
s:# us	RECF<]
s:# use	8GTE5^
s:# uur	6a=E7a
s:# v	@JBMDk
s:# valable	ILiJJ9
s:# valid	6CMGAZ
s:# valuta	PF>HFZ
s:# van	LN3E4h
s:# vanaf	JJ;K<l
s:# vence	[6<ACV
s:# vencimiento	a[:H>-
s:# verlängert	GFAaJN
s:# versement	T=BJIS
s:# versé	;ILNLh
s:# vervaldata	aDFNKD
s:# vervaldatum	aVBA@:
s:# vi	AB>LHm
s:# vigencia	_?EJJO
s:# virement	=JNPNd
s:# visa	:5;KCr
s:# voldaan	I=LNM]
s:# volgende	a8FL9S
s:# vom	FMIOMb
s:# von	LY=KFV
s:# voor	k>4I3@
s:# voucher	RKCK@a
s:# vous	Q<7NaN
s:# vto	d@=MHA
s:# vóór	fHC>E>
s:# want	ZHCL@P
s:# was	LJ<MDa
s:# water	5E=LHo
s:# way	QI=MJa
s:# we	aa0<HE
s:# we'd	^KF?7S
s:# we'll	>W3FT_
s:# week	OP/C2a
s:# when	f;7H:K
s:# which	e;AI:K
s:# wij	AQCHAa
s:# will	6Q]IYL
s:# wir	d_=E@3
s:# wird	9abFCD
s:# with	9=fAVY
s:# withdrawal	la<HE*
s:# wordt	7eDJIE
s:# work	EIdLI@
s:# x	BXDD=Z
s:# xx	LKEOEe
s:# y	FSfHB<
s:# yard	GL8OKi
s:# year	^YHX6?
s:# you	Y:LLAP
s:# your	WPDW7S
s:# zahlbar	a"9C?J
s:# zahlen	UG@LMS
s:# zeitraum	HMHNMa
s:# ziehen	[]JLL/
s:# zu	^=V<9D
s:# zum	=NPKbA
s:# ¤	ROUF@P
s:# º	4@;K=u
s:# à	O'P7WT
s:# è	a;@KBT
s:# échue	_9<JGJ
s:# échéance	W&FFAZ
s:# último	UHC@KX
s:# überweisung	GGDD=f
s:% #	NORF>S
s:% .	2?gC=E
s:% a	P@VIBN
s:% bis	MD?GE[
s:% el	;KP>>^
s:% for	QKCJ<Y
s:% new	<EaKLG
s:% the	]KYM9F
s:% with	aMKMHB
s:% {x}	YG@DFa
s:. !	[GWFf)
s:. #	SBWC>X
s:. %	OX^J9C
s:. .	>HaH>Q
s:. :	YJQ<AO
s:. a	5SS[d6
s:. abonnement	B@B>Gf
s:. account	lI6E<J
s:. agreement	INeLL<
s:. all	ZK@K?S
s:. am	"R/<]X
s:. amount	e4GMI@
s:. and	MCeGJ;
s:. annual	BKaLMF
s:. ante	bE1]Q/
s:. are	PCT=*[
s:. art	EH0HaM
s:. as	HL9M_K
s:. at	QH5EVY
s:. auf	BL0UBi
s:. avoid	5K>^?l
s:. away	EMCMGc
s:. b	FH3GVW
s:. be	[a/GY:
s:. before	dB,HQF
s:. begin	8IYK7Z
s:. betalen	9LMMJg
s:. bill	CE>JGb
s:. bitte	AG14v)
s:. bitten	^KGHX9
s:. blijft	YUaE=7
s:. book	<IO?RW
s:. born	LMCNNc
s:. bring	aK9IJW
s:. buchen	1cEIIF
s:. by	a8]DH=
s:. c	OF7>Rd
s:. call	aL:D;W
s:. can't	;HgHW1
s:. charg	@H?LMi
s:. charge	]V:E=H
s:. check	/X:KLb
s:. clos	2G+G4~
s:. collect	Vc=J_.
s:. come	REWK5U
s:. concert	@KDJNX
s:. concierto	IIHKb@
s:. contract	JLfGH:
s:. could	WKCKX?
s:. cover	?JaKGG
s:. cuota	>UDNJZ
s:. current	HMpLH/
s:. da	5A[=TT
s:. dal	HGAJ@i
s:. das	P9a77O
s:. dat	cCCa>8
s:. date	^4PP"R
s:. dated	?JJNDj
s:. datum	2JaMGH
s:. day	g_KGA/
s:. de	V@K:aG
s:. debit	V^VK?7
s:. del	,YaC7S
s:. dem	F?8GBn
s:. den	Q>XAQY
s:. deposit	PHCKfC
s:. der	KQ9;Na
s:. detail	JMKOIa
s:. di	;U<F9e
s:. die	>MW4<c
s:. dit	eBDH=A
s:. do	hH,K9Q
s:. dob	KIFMFf
s:. don't	P=HIB[
s:. du	:b^I==
s:. due	Z6<I"b
s:. durata	HJlDB5
s:. e	LM3B:m
s:. eerste	KUQ@PN
s:. el	dADH]A
s:. en	e;M2MG
s:. ends	=Cf<@B
s:. entro	RH;YS>
s:. er	iLJBJ8
s:. erste	PT0EB]
s:. est	CUA@8e
s:. este	[KFCZ?
s:. exam	YHCK1Z
s:. expect	PM?J=a
s:. expir	JNaNHD
s:. f	CLBMf=
s:. fait	;D4FSa
s:. fecha	e>@E5L
s:. fee	bKFLIB
s:. fees	>H7F;q
s:. fibre	GKGMKf
s:. final	;G@NEk
s:. first	@PEEU[
s:. for	H>AX<c
s:. free	ACWJ9W
s:. from	];0J9U
s:. geboren	FHHLLe
s:. geld	Q>@<C]
s:. get	=EGFaX
s:. good	>M?KCg
s:. got	_NUMC>
s:. h	DMDKGf
s:. haben	;FKZ1_
s:. had	@E<EDn
s:. half	IJDM=i
s:. has	7JVHeE
s:. hasta	TI;aVA
s:. have	;8S_aK
s:. he	LM?>YU
s:. heeft	>DaMFI
s:. het	f0<NCM
s:. hire	QNcOL=
s:. hold	aL;LVF
s:. huur	ZZ_HF3
s:. i	^>2E3T
s:. if	dC;SQA
s:. ihr	:EnG79
s:. ihre	7OZLGT
s:. il	b0]D>F
s:. importo	c6AKCB
s:. in	QbWRN:
s:. instalment	=7DJHk
s:. insurer	7HdMKD
s:. is	bRI=,P
s:. issu	IMIHGd
s:. ist	Z5J4YL
s:. it	[>Y>Y5
s:. je	H5N6_P
s:. join	AL]H?W
s:. keep	M;^AEO
s:. kunnen	CLAH9h
s:. kunt	RHa0CP
s:. können	SL=9WW
s:. kündigung	HLKX>V
s:. l'assemblea	HIGJh8
s:. la	6AaAGa
s:. landlord	YF=L;Y
s:. las	FH@JNa
s:. last	a>UPL=
s:. le	_.EBRM
s:. les	JW99+a
s:. let	OLSA[9
s:. letzte	BB@C^R
s:. letzter	VHSX?E
s:. like	[L>FUE
s:. link	CI>J]R
s:. lo	^@W:5N
s:. look	UKYK=N
s:. los	UR?F7^
s:. mail	GJ;GBi
s:. make	QBN@,Z
s:. maken	9KDE^a
s:. maturity	4HfLFC
s:. may	KAQ@8b
s:. me	^FY:U8
s:. meet	6FHJN]
s:. mme	9?ZK>W
s:. money	kLFI=8
s:. mot	LNbOM=
s:. must	KEkIR-
s:. my	aNVKE>
s:. müssen	7]26Xd
s:. need	aB%[>L
s:. neue	aF8I@X
s:. new	)Y_J6U
s:. next	UGL@0a
s:. nicht	EK3XYE
s:. non	YC0XOJ
s:. nos	>F9B5q
s:. not	SH*@aR
s:. nota	@ILNGf
s:. notice	7KBV=c
s:. nous	^QGT@H
s:. nuevo	GH=JFg
s:. nuovo	aK>K?H
s:. of	j]:D=@
s:. off	e>6D:G
s:. offer	LMCLBb
s:. office	7K<H4u
s:. old	GK.KKr
s:. on	)rNZIA
s:. one	f=lE/,
s:. ons	EF6;ba
s:. op	R5)[j9
s:. open	7E2HdJ
s:. or	TMaG76
s:. order	5a?J=P
s:. other	bI?I=F
s:. out	F@5JaW
s:. partir	JCaLHC
s:. pay	[A[I@G
s:. payment	d>=A@D
s:. per	b@XO0>
s:. period	aDAJJK
s:. periodo	GFaHHD
s:. peux	fLEEA>
s:. policy	CHaKGF
s:. por	HC6=Ua
s:. pouvez	:IWWS1
s:. precio	9H=@Bm
s:. preferisce	I?WYCF
s:. present	>AiGDA
s:. prezzo	EL5I?k
s:. pric	MLVK@P
s:. prochain	?eFMZ9
s:. prossima	F[BL9[
s:. próxima	N_?EW?
s:. próximo	AgHHH6
s:. que	fW4SZ2
s:. r	=GVI@Z
s:. rate	7CSJIe
s:. read	KLINh8
s:. receiv	2KINJm
s:. rechnung	@MNOJd
s:. recht	HJVI:b
s:. renew	a?D^H>
s:. runs	aHaE?;
s:. scadenza	T4WHHS
s:. scala	FM>M:i
s:. schrijven	RaGIH9
s:. send	WC;DJW
s:. service	4HSK=]
s:. servicio	JG@NMa
s:. shall	@V@J>c
s:. share	V?BLDP
s:. should	>H>HFi
s:. si	0>@[fC
s:. sie	RK"TaE
s:. sign	;G5G6w
s:. sind	]^XI8@
s:. start	TG6JXN
s:. stay	KK8DFe
s:. still	WGM]6M
s:. stop	RBV]W5
s:. studio	FJEMIb
s:. su	U4o@0G
s:. sunday	RIAG:X
s:. suo	CLfCa1
s:. swap	WH?JUI
s:. take	Te4C[8
s:. tax	?OBNaO
s:. tell	GNJ8l@
s:. term	9FIC<f
s:. termine	a@5[@S
s:. that	VeOA:G
s:. the	dMBVCG
s:. them	LNdJ;<
s:. this	YVQ8JK
s:. time	P@V@^B
s:. tip	MLFOFb
s:. to	L:ITYK
s:. toward	.F>NYa
s:. transfer	aNJJBE
s:. tu	VMeE>*
s:. u	SS:Ta8
s:. un	TJCU=U
s:. unles	kLCEG;
s:. up	kJAD5P
s:. us	KELBi+
s:. uw	X<RR/Y
s:. valid	DJ4I^b
s:. van	ZG8F4b
s:. vanaf	NJ@MEh
s:. vi	bGBJ7H
s:. volgende	VZ?E@K
s:. vom	UKWK@M
s:. votre	0YXBZC
s:. vous	Y;S?aA
s:. was	9H]L>T
s:. water	CJ6LFm
s:. we	WZ=MUC
s:. we'll	Fc:KUH
s:. we're	1G@L>r
s:. when	aI=LBG
s:. who	RLaLE@
s:. wij	a^PJ-C
s:. will	U7S>OR
s:. wird	<XNGBW
s:. wit	UDaLLG
s:. would	LJFDaN
s:. würden	EGLKKa
s:. y	7?S;5c
s:. year	<GFG:c
s:. you	iB<OY?
s:. you'd	BNFaO=
s:. you're	nF9C8G
s:. you've	DM_>a:
s:. your	U=GIKX
s:. zahlen	9BYGBe
s:. zahlung	EHHMFa
s:. zaragoza	<FQMA^
s:. ziehen	UVJKH:
s:. zijn	JNEIBb
s:. zum	7H/5_a
s:. {x}	PNS>FM
s:. ¤	aO869T
s:. à	?8Sh8E
s:. última	?E8@:m
s:. último	8ZWV>D
s:. überweisen	W6EE9Y
s:. übrigen	?F>I[T
s:. ⏎	KHdB1T
s:: #	R[QE:R
s:: %	O@RE:T
s:: .	?<e@1[
s:: :	4G>HGq
s:: a	ZJEA5^
s:: ab	KKFNDa
s:: al	<JU@;^
s:: am	FDdHPA
s:: and	.GcEPH
s:: b	=DSLAa
s:: be	DJ4FkC
s:: bill	?L<LLn
s:: bis	=?hEU;
s:: clos	EOaOK@
s:: d	CLiK?:
s:: da	ALV<<X
s:: date	Q=>G2b
s:: days	U?RFVE
s:: de	GV)D"t
s:: del	*?GVZX
s:: der	d;8H_=
s:: dr	^@YJKA
s:: días	<HcF<L
s:: e	aG/F+l
s:: en	KB7F)p
s:: eur	^V7A*I
s:: euro	[aXM*2
s:: example	=BaBDI
s:: f	]F<LDK
s:: first	m<BLI;
s:: for	?MCNX[
s:: h	DIhN:=
s:: hrs	?FTIaM
s:: il	]@2Y,W
s:: in	:O*]VZ
s:: is	UFBE9Y
s:: j	GL=NCj
s:: la	:;BEJe
s:: las	DKWJ>U
s:: le	TIF:aG
s:: m	S@)b^B
s:: monate	>?Ea?Z
s:: month	TCMA8X
s:: n	AD=M>k
s:: of	I<Q;h;
s:: office	<MFK>i
s:: on	Q6]BSA
s:: op	?T1FOa
s:: order	:h^MA4
s:: p	;<_a2A
s:: pay	fJAM?>
s:: payment	O=FKKX
s:: pays	a?IJEE
s:: plus	eJWA2@
s:: pm	4?XVNO
s:: premium	>H?MLe
s:: president	CMFNHb
s:: prima	aVHM3L
s:: r	HW?JVJ
s:: rent	@JINDi
s:: rochat	BJ>MGk
s:: su	@@eG8L
s:: t	;EGB3a
s:: tax	_L8L;N
s:: the	^I<JPN
s:: to	?BaFGP
s:: todo	eLFADB
s:: tu	<C_LIS
s:: uhr	EK8L4s
s:: until	@LZHZB
s:: visit	;HWM<]
s:: vóór	lFHI>6
s:: will	WhDJAC
s:: y	9>VFXJ
s:: year	E@mE??
s:: you	DE>H5f
s:: your	HGdEYA
s:: {x}	iR_OG*
s:: ¤	a^EG9@
s:: à	BB<FMh
s:: ⏎	O?XGUI
s:; #	KGDN>^
s:; by	_LJNZ=
s:; is	Q_1IYG
s:; la	POZE>P
s:; le	;KV?XN
s:? bitte	<N:XRC
s:? by	XHS_D-
s:? dan	>L?[U<
s:? de	8C6RPd
s:? el	=GX>QQ
s:? het	7EJZT>
s:? it	.HN5aS
s:? kan	AMaAR=
s:? le	MJ4jC,
s:? moet	ANDS0a
s:? ons	8I6EfI
s:? sie	<KSVS<
s:? the	>K7_W7
s:? us	5L?]PA
s:? your	8JXCk0
s:a !	Y_GGS<
s:a #	NQ?K)b
s:a .	P@PGUN
s:a :	2<ALqG
s:a a	MJ;C7i
s:a agreement	MM6LMl
s:a and	W?SOAK
s:a ante	^>:BVI
s:a at	aI9I-a
s:a before	hD.[5R
s:a by	]CSXR)
s:a dal	FGaZ=B
s:a date	?KKI?a
s:a de	BKUGaA
s:a del	a2S@6G
s:a di	7@=@5o
s:a el	G94@4n
s:a en	i8IGY=
s:a entro	iFRN7=
s:a euro	4_>Da?
s:a favore	L;;<0h
s:a fee	gHKC[:
s:a for	&FJ;aY
s:a from	CFQM5e
s:a h	IMIOHa
s:a il	OEaF;F
s:a in	C=<[N]
s:a la	GIDHaO
s:a le	9O2FaO
s:a línea	>E=YCb
s:a of	5<a=pA
s:a off	_M?CZK
s:a on	4@X=H]
s:a period	^JXb5+
s:a tardar	Z<1ZIH
s:a tarjeta	=b;HGI
s:a term	?Mm@F5
s:a until	7LOE<a
s:a up	;INKY[
s:a will	aS;D5R
s:a with	VI;H[I
s:a year	4XmB<2
s:a you	<KaDSI
s:a {x}	Q6sE5-
s:a ¤	KaHE=R
s:a ⏎	-BGOV_
s:aan .	/FCA_c
s:aanslag #	IKHOKa
s:ab .	CM=?R]
s:ab {x}	6_HEg0
s:ab ¤	H@>FEb
s:ab ⏎	WCR8+[
s:abbiamo la	HI6DIk
s:abc {x}	=EeKH>
s:abgabeart betrag	?H=MEn
s:abgebucht ⏎	4b?Fc9
s:abo bis	ILYWI@
s:abo zum	JNh;J=
s:abonnement #	[F1AGk
s:abonnement renouvelle	CL_UG>
s:abonné #	LNANNc
s:abono cuenta	DADNJg
s:about .	AK@B_P
s:abrechnungszeitraum bis	FKBKKb
s:abschlag #	_Q>JGA
s:abschlag ¤	K7EML]
s:academic #	XD>ILL
s:acconto il	CDNONa
s:account #	RO1K=d
s:account :	n@8GV:
s:account account	>LJNGf
s:account as	7;JOMm
s:account be	a]]I<.
s:account date	aHFMDB
s:account on	Y]GMK;
s:account r	ANNONa
s:account the	iN2H??
s:account to	^J;GaE
s:account {x}	U13DQa
s:account ¤	=9GKHi
s:account ⏎	RbJ@,L
s:ach ¤	7JOOPi
s:achebe ⏎	JMKO=g
s:acquedotto colle	PU>KDQ
s:activity to	?MAMJd
s:actual el	>LSGHT
s:add to	bGDM?E
s:addebito carta	>c?UCH
s:addebito conto	<PVIGV
s:addebito ⏎	8UT=@Z
s:added your	ZG=K?O
s:addres #	[IKL>O
s:addres ⏎	EJBMCc
s:adeyemi {x}	LMHNIa
s:advice ⏎	8IMOMj
s:af uw	EI]^>:
s:after .	P@JUAZ
s:after :	?M?NaP
s:after year	<K>KBi
s:again {x}	9LEM2v
s:again ⏎	;J=KaV
s:agenda ⏎	KKFKbB
s:agm {x}	;LAJYU
s:agre the	5CDNKp
s:agreement #	>D@B>j
s:agreement :	FL:LDk
s:agreement agreement	GMCMJf
s:agreement made	HL<LHg
s:agreement on	<JZLMM
s:agreement sign	NH@NLa
s:agreement the	HMgLK<
s:agreement this	LM@MLa
s:agreement to	MOgNM9
s:agreement {x}	S>4G]K
s:agreement ⏎	WI6I^G
s:ahead the	PKZL:M
s:aire water	KKINLa
s:al .	_E5aMD
s:al :	TF6F;d
s:al del	9>cSW9
s:al e	;[DIg7
s:al el	UX>DFK
s:al en	:dKMGB
s:al jaar	JJEHBg
s:al op	;FCLJj
s:al tardi	I<;ZYH
s:al ⏎	C6OR"i
s:all .	_C,<O[
s:all by	ZK6J5S
s:all ⏎	8K:NBp
s:alla entro	SIVGT6
s:alle #	;KhH:I
s:alle .	[E;B_<
s:alle monate	AH3G<n
s:alle vrij	HIBJ;l
s:alle ⏎	EK;H[M
s:already ⏎	>MaD9R
s:also zum	aI[SC5
s:alta {x}	8IbIFN
s:altri mesi	FRXF=S
s:alumno hugo	<DINKg
s:am #	L1OAE]
s:am .	:JK;U]
s:am dem	XMFIh7
s:am und	b?MTKC
s:am {x}	LW>ACZ
s:am ⏎	O1j7N:
s:amount #	THHB4T
s:amount :	AN@I(g
s:amount be	4eAFB]
s:amount by	aEEJ@H
s:amount on	?4GMEg
s:amount paid	:MLOLh
s:amount pay	v@KOM*
s:amount ¤	Y:URGL
s:amount ⏎	k5FJD;
s:an .	V>Ga5I
s:an angebot	=JFDYR
s:an by	_IWRL7
s:an on	5ISERT
s:an ¤	aL?ZG3
s:an ⏎	9DLDRd
s:ancora al	<J^?TD
s:and #	XaLEP?
s:and .	:@R;La
s:and :	HbAE1[
s:and a	;GRI;[
s:and again	ALINAi
s:and agreement	:L>MKk
s:and are	[LaI4F
s:and at	KKbH[;
s:and back	EM;HgJ
s:and bathroom	gKOON:
s:and be	>Q@E3p
s:and before	BKIE7d
s:and by	_EgG5/
s:and can	NKaE:E
s:and cover	HMCJLa
s:and due	hBUK9=
s:and for	:L=]Df
s:and have	SN:J@Z
s:and in	:LaG]>
s:and is	^JYM>=
s:and it	KE'<z0
s:and last	XWfL>4
s:and later	hLX?=0
s:and must	aM@LP=
s:and new	AJ:NGn
s:and on	ILkCg/
s:and other	aJCM?N
s:and runs	JNcMI@
s:and the	KVDT2g
s:and to	GFgC;N
s:and until	PLwF4&
s:and up	ZJ<F=]
s:and us	9MHDfP
s:and work	BLDKFd
s:and you	8aMWQL
s:and your	9A@_@d
s:and {x}	XCPJ=O
s:and ¤	>YNQBZ
s:and ⏎	Z7?BbG
s:anno #	JKdH@@
s:anno corso	HNgMK;
s:annual :	aB?JTJ
s:annual meet	7G>J]O
s:annual statement	HL7LGi
s:annual ¤	SYTK?8
s:annual ⏎	CGGJDf
s:annuelle #	6cNIKL
s:annuo #	?d9IMU
s:another .	;>Xd6I
s:another by	lHDJJ7
s:another on	XD@LIT
s:ante que	dI=^E7
s:ante {x}	EPb9a;
s:anterior #	Q?CNLY
s:anual ¤	5UiRD4
s:any .	LNXMa?
s:any after	2H_I;V
s:any by	TJ4;f9
s:any in	SK7DOV
s:any or	HIBI9e
s:any until	[MaX>;
s:any up	bL0SLR
s:appel fond	IMEOMb
s:appointment on	KMFEj7
s:approv #	4GBLEm
s:approv ⏎	W6:JYS
s:approvato assemblea	hCJNE:
s:apt ⏎	EK=NDe
s:are #	YE>E6V
s:are .	l?g;)8
s:are be	:M@GZb
s:are by	GL[J=S
s:are days	dLFNA@
s:are for	cD8HGL
s:are from	UJ6J[M
s:are in	]Y8H7Q
s:are on	N=cYQB
s:are out	NIWK@K
s:are the	7ITIS[
s:are to	QAUI6Y
s:are until	]F0:"i
s:are up	TNTIZ>
s:are with	7K<I9o
s:are your	NK[LV;
s:arrear #	f@GLI>
s:arriv {x}	.END4o
s:arrival ⏎	IG<9^Q
s:arrive échéance	;Ba=;Q
s:arrivée du	LKGOKa
s:art #	2SJYXJ
s:as .	5a>EYV
s:as :	lV:LE:
s:as as	;^kX;.
s:as asked	_>9HBZ
s:as {x}	OK<NEg
s:ask a	GJ<EaL
s:ask the	aIDI4P
s:ask to	OLXG]/
s:asked by	BNIL@c
s:asked to	8J]FG]
s:asking to	=N@E@g
s:assessment #	bMEONB
s:assessment {x}	aJDNFL
s:assessment ⏎	=KKL>k
s:at #	R;N["W
s:at %	dHOKED
s:at .	D?93Pe
s:at :	WE[>M>
s:at addres	EKaCKG
s:at agm	<NJNKi
s:at am	[JOK1M
s:at branch	cK?MW:
s:at charge	?KFIYW
s:at corn	BNJOGc
s:at crown	JNDOaC
s:at desk	EDHP0h
s:at end	ZISP5N
s:at first	[JDN:N
s:at home	OMBMDc
s:at lane	WM=KM]
s:at latest	ZH?HTF
s:at of	ML]I^9
s:at office	<K^>YD
s:at on	DAPD"c
s:at post	^J;Ia?
s:at price	PJ7E<a
s:at request	>F@MHj
s:at street	=L<LYP
s:at time	4N=K<m
s:at ¤	fEDMD=
s:at ⏎	gELK0C
s:attiva {x}	>AU?=X
s:au #	GC5ePG
s:au .	0NX?[J
s:au :	a<7BSM
s:au de	9ePAV?
s:au du	;D]HCN
s:au jusqu'au	RG:E8g
s:au tard	R>BSOP
s:au ⏎	-[6J-n
s:auf #	;WTFaD
s:auf konto	a25D?W
s:auf ¤	iBDUL3
s:auf ⏎	:J?G@j
s:aura le	CbEJX>
s:aus ⏎	?GBA]Z
s:ausgestellt :	GN9N>m
s:authority #	GMKONa
s:auto #	>>D]C[
s:auto ⏎	=A]<?Q
s:autolettura dal	GH7Ig@
s:automatically your	8<;LMn
s:automatically ⏎	YVIXC?
s:autopay for	=PVLHa
s:autopay on	?a@NFJ
s:aux du	RV^G=A
s:aux ⏎	JMKOAe
s:avant :	OaWV;:
s:avant {x}	CXID3b
s:avant ⏎	[<_I<B
s:avez un	GEGJDc
s:avis contravention	=NKMFi
s:avise del	=L@Jc>
s:avon le	=@FK=i
s:award ¤	=DEMaQ
s:año termina	ESZ;EN
s:años ⏎	@?MG[K
s:b #	V4[DUC
s:b .	>b=Fb<
s:b validity	GJDKDa
s:b ¤	59nKAC
s:b ⏎	H=TG4]
s:baby due	6HBMMc
s:back on	;aaFEF
s:back the	2CZBaE
s:back us	8N@A[R
s:back you	NFbC8N
s:back your	B]HA<a
s:back {x}	9HPJQa
s:back ⏎	HC5IPa
s:baja el	FE5R=d
s:bakker vervaldatum	<LLOMe
s:balance #	F,_FLZ
s:balance your	bGDMAI
s:balance {x}	P?hMG>
s:balance ¤	V3VH8M
s:balance ⏎	BC2I>s
s:band ⏎	JNCNOb
s:bank .	ZaWG[3
s:bank be	U:7F]G
s:bank by	DH;DXa
s:bank no	gGIMF:
s:bank on	JT@HBX
s:bank or	k>?J>D
s:bank the	6[WNHO
s:bank your	aD>ICU
s:bank ⏎	4F[H=S
s:bar am	AHGNKc
s:based your	cK6NI]
s:basta telefonata	D?ZWBC
s:bathroom #	gKOON:
s:bay ⏎	HMEOCf
s:baño #	@INOMb
s:be #	FcGKAH
s:be .	IEED1h
s:be :	Q:7LAa
s:be after	IE[J9S
s:be and	9IoE29
s:be around	UCaNMB
s:be as	]dRME,
s:be at	aCXF%D
s:be automatically	A@6LIp
s:be back	VK9H_D
s:be before	C?U?[L
s:be by	I1W<SZ
s:be for	Q1EZXO
s:be from	lPDDR:
s:be if	aIFSF9
s:be in	a)?>f;
s:be no	gKE<BE
s:be of	6FUINZ
s:be on	OUFF2Z
s:be online	PJIL:d
s:be our	lF>W5=
s:be out	3]1LCh
s:be over	QI;L^O
s:be the	O?69_S
s:be through	dC7KDD
s:be to	Q^B5WG
s:be until	bDV6V:
s:be us	QF._AR
s:be with	F8QVWO
s:be within	dN?MY5
s:be you	-HPGCk
s:be your	/9HFKl
s:be ¤	G[?J^H
s:be ⏎	/VVLHc
s:bedrag #	Bc9FCL
s:bedrag ¤	Y8aMJ?
s:been .	8:c:-W
s:been at	_NSH=E
s:been by	QEHa8S
s:been for	NDeEOD
s:been on	bGHKAE
s:been since	@HaIAI
s:been the	dNAM>K
s:been to	7G@GWd
s:before .	F79?Jh
s:before and	AMYMa@
s:before close	PM>^S=
s:before ends	DObAFG
s:before on	OD@XOP
s:before whether	GMcKMA
s:before ⏎	KCVI>U
s:begin :	AK5KiC
s:begin {x}	>ISCUP
s:begin ⏎	LMkL>9
s:beginn #	DLjL;7
s:beginn {x}	XE:D6e
s:beginn ⏎	9>V6;R
s:behandlungen {x}	GJEONd
s:bei am	]=XI:D
s:bei bis	RF1SXL
s:being .	4KCE[_
s:beitrag #	U6?YIX
s:beitragsnummer #	<JJNIh
s:beitragsrechnung kraftfahrtversicherung	eCDIDC
s:benefit #	7GHLGl
s:berth #	aE:M@N
s:bescheid #	GMIMLd
s:bescheid einkommensteuer	FLHNLa
s:beste ⏎	+G5AdV
s:bestellen bis	=G=:^Q
s:betaald #	9EJK=j
s:betaald ideal	AIKN:k
s:betaalt twee	j@HJ>;
s:betal op	WV:JGI
s:betalen #	bE>ASC
s:betalen :	FH:I:g
s:betalen drie	aDFNKD
s:betalen eur	F8GLGa
s:betalen {x}	T<KJ7V
s:betalen ¤	g<GLI@
s:betalen ⏎	_29H<T
s:betrag #	YC:G:O
s:betrag bis	a;C?:R
s:betrag eur	^WLMJ5
s:betrag spätesten	cHGE?A
s:betrag wir	TWLML;
s:betrag ¤	8g@D<Y
s:betrag ⏎	a,AJBH
s:beträge ihrem	BfIKK8
s:between and	GDAIId
s:bezahlt {x}	aZSKE<
s:bezahlt ⏎	R63CcI
s:bezwaar kan	9N@=aP
s:bien votre	EJ=JHh
s:bij .	A@EEaG
s:bijdrage #	S:BJLW
s:bill #	dA<HLC
s:bill .	aJBLAK
s:bill :	ND*I?p
s:bill for	CNBOMe
s:bill is	aKNNLD
s:bill ready	=aINAU
s:bill rs	aMHKHB
s:bill the	_V;JEB
s:bill your	g36IVF
s:bill {x}	Z6XG8N
s:bill ¤	d@BIDG
s:bill ⏎	0E4CVp
s:binnen dagen	QE=JJa
s:birth {x}	HL:MCm
s:birth ⏎	JOCOKc
s:bis #	aA9=-Y
s:bis uhr	4G2FaN
s:bis {x}	P2YNVD
s:bis ⏎	JVIQ6V
s:bitte sie	R=91jI
s:bitte zum	RE8Ya6
s:bitte {x}	XH>Z:V
s:bitten ausgleich	YHJH@S
s:blijft tot	[EAD9S
s:bloccato al	>R6F=i
s:boiler on	[>GMMK
s:boiler {x}	@LFM_G
s:boleta ⏎	i?9HA?
s:bolletta .	HKBOMi
s:bond #	;GUMaT
s:bond on	:G_FSF
s:bond ¤	BLJNEb
s:bonjour ⏎	EBaLWC
s:book #	7HXK]H
s:book :	BMFOIf
s:book midnight	GMANBe
s:book on	MISC7U
s:book the	]KBK4Z
s:book {x}	V@1KRV
s:book ⏎	YC8Je>
s:born {x}	HM?M?l
s:born ⏎	>F5JYY
s:bought {x}	HOAMHb
s:bought ⏎	WEcG<?
s:box ⏎	CLFL<_
s:bring account	oMBKE3
s:bring on	;KFMaP
s:bring to	bMBM9U
s:brut net	-CMLGs
s:buchen ab	7iILK;
s:buchen am	WWCGJ3
s:bulletin paie	HMGOKb
s:bureau le	aKGH9Y
s:bus ⏎	8YaHAF
s:buy get	NOBOLa
s:by #	TB5H:a
s:by .	4CY;Le
s:by :	ME7X7[
s:by ;	SKDN5a
s:by am	4HSGe?
s:by and	jD9EV=
s:by bank	FB<G7m
s:by before	QJDL;Y
s:by board	=M?M9k
s:by by	nMGJ@5
s:by company	CNJNNa
s:by debit	#bNH:W
s:by of	VH3GDY
s:by on	8[D<9p
s:by or	S>AEJW
s:by please	<HBMU^
s:by pm	XF/ZZ=
s:by the	jNIK@7
s:by transfer	7ICMDk
s:by until	MMUE;U
s:by year	CNaEGF
s:by your	7HW?WV
s:by {x}	U>BDFY
s:by ¤	~6@K?(
s:by ⏎	a1>=DZ
s:c #	cJ<F0K
s:c date	GOIOKa
s:c iv	CKIMLa
s:c period	JOCNOa
s:c your	JGRNd3
s:c ⏎	AC6L[[
s:ca #	=ETC8a
s:cad :	DIKMNa
s:cada mese	=:TE=a
s:caduff .	LMCMMa
s:call .	BJFIDd
s:call by	9KFL[U
s:came on	-HXKBe
s:camp ¤	_OPPP@
s:can be	4IS@RT
s:can collect	SFHM=^
s:can from	>ODNGj
s:can get	bJFI=M
s:can have	XNIIW9
s:can it	oCL7DA
s:can on	3HSBYR
s:can seen	DMGMBb
s:can the	KIT[)U
s:can used	.FaE5Y
s:can without	=K<aVZ
s:can you	3Ja^@G
s:can your	^E=K>S
s:can't it	HNH;ZU
s:cancel #	>JLZAX
s:cancell you	?M6=9t
s:canone ¤	BZ8IMa
s:capital ¤	X?IKBP
s:card #	GKXD7Y
s:card .	b8a@>8
s:card :	:TgJI0
s:card be	aVOLJ7
s:card file	Vf9UB-
s:card on	dC8JGQ
s:card paid	?LLLFa
s:card the	Q9SD[I
s:card to	OHaK;U
s:card you	D>bE@N
s:card your	9FaKFI
s:card {x}	?MQY0X
s:card ⏎	7I]LC]
s:cargo cuenta	R_HKK4
s:cargo saldo	BC>KKi
s:cargo tarjeta	7S[]>E
s:cari ⏎	CF<IbG
s:carol candlelight	CLBF=g
s:carte le	ZJG:ZK
s:carte stationnement	MMkLK3
s:casa ⏎	JI?JGe
s:cash #	HEFLBa
s:cash card	II>I;b
s:cash no	GNKOLa
s:ce dica	<K3SZH
s:ce ⏎	DK7HAl
s:cerrada {x}	HMHOKa
s:certificate #	?K^H8L
s:certificate valid	MNaNJB
s:certificate your	GLlLG3
s:certify the	?IWMG[
s:cette avant	gLFHD>
s:cette est	cFcJD4
s:cette pour	bMMMLA
s:chang term	EMANKe
s:chang the	9I7JbN
s:change #	8HEM4o
s:charg #	Jj=^81
s:charg .	>KNONc
s:charg :	.bAK@Z
s:charg the	-O=VGk
s:charg your	5VUHAT
s:charg {x}	Sa:JHA
s:charg ¤	a9GMOO
s:charg ⏎	c73FYM
s:charge #	XQ;O@M
s:charge .	CG@ICd
s:charge automatically	bAKMKC
s:charge half	DKNNNa
s:charge pay	jMPPP8
s:charge the	dD=J^8
s:charge to	;CUTXE
s:charge {x}	KKBMJb
s:charge ¤	gS7@AA
s:charge ⏎	NC>E=h
s:che il	;aUGAE
s:check :	HFaK6G
s:check be	9HBE@k
s:check is	=E1J[a
s:check on	8]9NE[
s:check out	VEVJ;L
s:check room	AFAM9i
s:check the	XMHJ2Z
s:check {x}	cD0H8e
s:check ⏎	4BeJL5
s:cheque .	9M?G_M
s:cher ⏎	IJ^L^?
s:chez le	<>^SFO
s:chf #	NMWE7U
s:chf each	bMOOO>
s:chf ⏎	je=<%7
s:chiusa {x}	ANCNHe
s:chiuso {x}	HLEMFc
s:chiusura :	FKDMDd
s:chèque #	A[BIaC
s:chère ⏎	IITL>_
s:ci .	XKfF:6
s:ci entro	4J;VQW
s:ci il	<IHOaK
s:ciao !	TNBJ<a
s:ciao ⏎	8<g@3G
s:cimitero alle	BL?KBf
s:ck ⏎	ALMONc
s:claim #	6<PK;_
s:claim the	8JEH?j
s:claim {x}	ICGOBd
s:claim ⏎	6HJN@n
s:clas reanudan	FH>LWV
s:clear by	uJ@F;/
s:clear {x}	6KANFn
s:cliente la	LMaOKE
s:cliente ⏎	5JDGFn
s:clos #	NHHK3c
s:clos :	;M3H_R
s:clos book	wJ9L<)
s:clos for	UHCMa8
s:clos on	6GSNIX
s:clos the	]M=L>M
s:clos to	IODOIb
s:clos {x}	7J0JUv
s:close account	6AVi7F
s:close busines	VEQE?N
s:cm ⏎	MN=OIe
s:co #	V@aI=@
s:co ⏎	HMINKa
s:code #	0E;@Tk
s:code l	EOIONa
s:collect #	Oa@KJ;
s:collect by	<PEK]T
s:collect on	^SKMH<
s:collect the	?aKOCQ
s:collecte sapin	INLN>e
s:com #	]K7L8P
s:come .	[K>U8U
s:come a	<JZKaD
s:come an	>ISJDU
s:come by	aBFJ9S
s:come for	dBE?];
s:come it	OKTKa?
s:come its	3CdG:H
s:come of	S[;NJC
s:come on	L1NG3[
s:come the	LEeA.L
s:come to	ULaL=G
s:come your	[b5E;B
s:come {x}	CF9HVa
s:come ¤	aGHL>G
s:comme :	CBHNIc
s:comme nous	>:LLGf
s:commenc {x}	DJqMI/
s:commencement ⏎	DLaCFB
s:committee on	WKAN?Q
s:como el	aL9e?2
s:como tarde	N:PY7M
s:compra {x}	6LlG;9
s:compte #	T;<DDa
s:compte l'élève	BJJMGd
s:compte la	_?CIDH
s:compte le	MfJUJ9
s:compte ⏎	DKGNKc
s:compter {x}	GKaKGD
s:con #	M76F9d
s:con .	:N6APa
s:con :	PHZ?:Q
s:con de	=FREAZ
s:con del	MJaL:H
s:con días	@FPW5[
s:con el	/KWKF_
s:con es	BFPBi8
s:con il	>ZLGFT
s:concepto abono	BC>KKi
s:consegna :	HIDK=a
s:consumi {x}	EKINJc
s:conto il	3TAA5]
s:conto {x}	JHENDe
s:conto ⏎	B@]NJU
s:contract #	6ASCCU
s:contract date	>I_GHD
s:contract on	JLG@H_
s:contract op	LIbNE@
s:contract the	SN=NM_
s:contract to	_MK@aA
s:contract your	8JhMJ?
s:contract {x}	=JC]GW
s:contract ¤	cA;[E>
s:contrat #	PA9@>o
s:contrat le	DH-HJt
s:contrat n	EK0KLs
s:contrat résilié	]JZ@GB
s:contrato arrendamiento	KMaLJF
s:contrato el	]ED;=Z
s:contratto #	>_CW>G
s:contratto il	DCEC>d
s:contribution #	eaFNF4
s:contribution ¤	O?>NJY
s:copia cortesia	CKEOLe
s:copy the	ANDNDa
s:copy your	<NRMc@
s:corso al	aNDQJI
s:corso il	:D_GBM
s:corso {x}	:Ef=7H
s:cost #	UQDU7O
s:cost .	^>DLa@
s:cotisation #	laEKI'
s:cotisation ⏎	[H:NM^
s:could be	EL@NHe
s:could have	DMHL;c
s:council #	nHDMN8
s:council ⏎	aJ?LHM
s:cour le	CGjD<A
s:course on	>M>MDi
s:court ⏎	=HJK=d
s:cover :	BGZF@M
s:cover out	BKCEWa
s:cover stop	>MGMN^
s:cover the	fJWGC8
s:cover to	6HaCZF
s:cover until	FN@LLb
s:cover your	:KZLHN
s:cover {x}	>JGa=]
s:credit #	I@<KFd
s:credit you	>JEMBg
s:credit your	5DFMHm
s:credito #	<BEGAg
s:crouch mrs	KLBOMb
s:crown on	INCNaC
s:crédit {x}	ILKNJa
s:cs date	ALGNKe
s:cs ⏎	CKFM@h
s:cualquier colaboradora	ICIIGa
s:cuenta #	-cBIH_
s:cuenta ahorro	ADDHDg
s:cuenta del	O?KJ?]
s:cuenta desde	FLAILd
s:cuenta la	_ZHKD<
s:cuota #	SfKOC=
s:cuota :	KU8KLa
s:cuota de	].?ZFS
s:cuota limpieza	PaIHF=
s:cuota ¤	3;WTIe
s:current :	@GWLMW
s:current statement	EKFNFg
s:customer #	XY]LC<
s:customer .	^L?OKJ
s:customer :	@L>LKl
s:cut on	BM>NJg
s:d #	AGKI9h
s:d b	CL-LGu
s:d pringle	LMCNNb
s:d ⏎	4CQI<a
s:d'hiver le	GHZK<P
s:d'ici {x}	AGVJ7c
s:da #	XDN<)Q
s:da .	QIaIU>
s:da a	OV:B_C
s:da entro	D3^E^A
s:da il	6[GCi5
s:da per	e;B]U7
s:da ¤	IN:ME[
s:da ⏎	a@G38Y
s:dag ⏎	@JTBZI
s:dal .	]MPe2>
s:dal al	D;SMXM
s:dal conto	AiHKF7
s:dal ⏎	*5a3QG
s:dalla .	>MXG^H
s:dan de	W@hR41
s:dan u	QI-aUL
s:dan uw	3APR*_
s:dan vóór	=NAQa:
s:dank ihre	SKBCe<
s:dann bis	8HR^EF
s:dans boîte	[J@C]@
s:das #	PO/:9Z
s:das .	5^:FUQ
s:das am	@_aE:C
s:das bis	RE,fIC
s:das endet	FIqKH/
s:das für	La>C]<
s:das in	ILGK=f
s:das ist	6EQFRc
s:das von	0CEKDq
s:das wird	9B?GAo
s:dat ?	MOEe<K
s:dat op	QW=a<G
s:dat tot	]IHRO3
s:dat we	BaGGOD
s:data descrizione	GDHKHd
s:data emissione	DB@MGf
s:data scadenza	2RiHI>
s:data {x}	K<OI^A
s:data ⏎	>DAL?k
s:date #	;7]H7X
s:date :	K7^@%V
s:date amount	9>FJ@m
s:date birth	HL@MHq
s:date charg	T=JGFR
s:date commencement	EN1NJq
s:date date	R71E5X
s:date de	Z@5^HG
s:date description	;LMMKi
s:date detail	=GHNKk
s:date due	c<<G>C
s:date débit	EGKMIe
s:date expiry	:FmIH7
s:date fine	hKCMA=
s:date garage	c@MOGA
s:date issue	bD5FBX
s:date la	HMGOLa
s:date maturity	:LXLHP
s:date on	?IFMEl
s:date opération	EEIKHe
s:date other	aKONLB
s:date out	DJINKc
s:date paid	gKCL;C
s:date payment	d69H@D
s:date prélèvement	)xHLK-
s:date qté	<@JL;l
s:date registration	?M4MKr
s:date service	@K@NKr
s:date the	TF8_WB
s:date this	<FgA?D
s:date time	?LHN;m
s:date to	:L@NIl
s:date your	5G?I4u
s:date {x}	aS[?2@
s:date ⏎	bQPEI?
s:dated .	VL<LDb
s:dated amount	3JMONn
s:dated of	KMCMLd
s:datum :	UA:E3U
s:datum ⏎	U<XD2L
s:day .	7H4E9s
s:day :	?L4KCq
s:day day	DIHK;l
s:day payment	GF>K=a
s:day the	b>C?*W
s:day us	8IVEIW
s:day {x}	7G;MRa
s:day ⏎	FBJA>d
s:days #	:KaNKU
s:days .	AGaa;G
s:days grace	cLGIH7
s:days pay	aKHLa2
s:days the	CLZJ4V
s:days this	aJ?JDH
s:days your	JM@aZE
s:days {x}	aF.H7P
s:de #	YQ;9ZM
s:de %	MJ3KIa
s:de .	hR?KJG
s:de ?	4CQD[Q
s:de a	_8B4+e
s:de al	DE@IIh
s:de au	<A[Z;E
s:de avant	QI-QCW
s:de begint	DE=J^J
s:de compte	3qAJG3
s:de comunidad	aTFH<E
s:de con	?F:WCe
s:de contrat	XAIS=T
s:de cuenta	9_<HXN
s:de de	5LEF^[
s:de del	aPQH7H
s:de des	ILHL;h
s:de die	X[;H6L
s:de droit	<FfB@B
s:de du	J:9A1m
s:de días	=EbL:H
s:de el	*PZ<TL
s:de en	JAdY"I
s:de es	?INU<X
s:de est	6ARE^L
s:de et	Ma6K=M
s:de euro	=?DMGh
s:de facture	BIENLf
s:de faire	dKMHDB
s:de h	FKCL?h
s:de hacerlo	BG^J@J
s:de in	0:=YeH
s:de is	4=JD]U
s:de jusqu'au	5>2Yk8
s:de komt	_C:IPH
s:de la	JMI=UW
s:de le	aMAEBR
s:de les	?EbGZ=
s:de ley	GF9DAm
s:de loopt	=YMB@S
s:de met	?D4Aac
s:de mois	;YjR;6
s:de n	6>MA3f
s:de niet	]F^Q8=
s:de no	<IAAeA
s:de op	ZP=MTJ
s:de part	TBLbZ3
s:de personn	X@CMES
s:de por	6T7G>e
s:de pour	YIBZ=J
s:de que	,QI?:c
s:de s	>[YMHE
s:de se	,jD=WA
s:de tegen	Q>>J[M
s:de van	?PG6Q_
s:de voor	KTE8UV
s:de votre	RL@EWR
s:de vóór	_@aOP,
s:de wordt	3ZV>:R
s:de y	8N,ERi
s:de {x}	L'aC:R
s:de ¤	OO<I>[
s:de à	g5.B4S
s:de émis	JNGOLa
s:de ⏎	3M1CZh
s:dear of	=K[N=[
s:dear the	=M>KEf
s:dear your	5TiKF;
s:dear ⏎	WE9HK^
s:debe ante	aBX;4L
s:debit #	;oELJ5
s:debit next	=dX_:4
s:debit the	XgALG0
s:debit we	:YML@Z
s:debit your	AgEJF>
s:debit {x}	>H>LFe
s:debit ⏎	)naI;7
s:december ⏎	JFMI@a
s:decorrenza {x}	9IiHD>
s:decorrenza ⏎	=B^IBW
s:deduct your	XjFNH2
s:dei #	GL@N@l
s:dei ⏎	;IAI^N
s:del #	b3IF3X
s:del %	lICLI9
s:del .	NKO8YK
s:del :	R2c[;E
s:del al	a=J?DR
s:del ante	aCcBa0
s:del di	RKUM?U
s:del e	>L?H^M
s:del hasta	YGoB76
s:del il	TF[K6I
s:del trimestre	a:>F_=
s:del y	W@0@SY
s:del {x}	@AQFA^
s:del è	@MSI;a
s:delen ⏎	n>IJ?6
s:deliver to	GLHN>b
s:delivery #	XAAK>O
s:della .	CDX?;a
s:della ⏎	=B@GP_
s:dem am	Kf,G2O
s:den #	TCcE?=
s:den .	LH@F<g
s:den :	?IJK1m
s:den am	0]7W3a
s:den bis	D=O]a=
s:den für	W@]EV;
s:den geht	HK@JHc
s:den ihrer	IM@IKd
s:den {x}	Y@HMKP
s:den ⏎	_@]LF<
s:dental ⏎	6SYHE^
s:deposit #	e=GIS>
s:deposit :	NH4G;e
s:deposit the	^L@I@L
s:deposit your	R<JLCY
s:deposit {x}	<MDK[Y
s:deposit ¤	X:=I9T
s:der #	MI?9YV
s:der .	4UT9+a
s:der :	:@[CaI
s:der ab	MKEM@g
s:der am	SUB8c>
s:der auf	iH_HC3
s:der bis	aADG"b
s:der für	TPP=8U
s:der hat	<I@FBg
s:der ist	i>VBD;
s:der kommt	?C;GO_
s:der läuft	CDi?;F
s:der nicht	_>GBGI
s:der vom	9AOGWU
s:der von	TWR7CN
s:der wird	+e@YH?
s:der wurde	<GUC?a
s:der {x}	[@EZb9
s:der ⏎	W>6WPY
s:dernier de	XBGS@V
s:dernier pour	E[:^R;
s:derrama #	Ua7JCB
s:derrama el	jCJGG7
s:des #	K?1ABb
s:des .	BM^H_<
s:des :	1>XIXQ
s:des de	FGBH6j
s:des du	GFUL>W
s:des et	;I@I=o
s:des le	8J<UaH
s:des vallé	IKEMIb
s:des ⏎	0B6CbT
s:description ins	@NMONb
s:descrizione avere	GDHKHd
s:desde #	aJTG:N
s:desde {x}	G1_;GS
s:desde ⏎	=@d<?E
s:detail credit	BHINKg
s:detail in	@GEM?m
s:detail ⏎	EL@NGh
s:devi #	@F8LDl
s:devuelto recibo	JCJNMd
s:deze is	AI4]>g
s:di #	OM*>[X
s:di .	-OCUFl
s:di :	<YX=;W
s:di anni	KMdNJ=
s:di anno	DJTK]@
s:di del	?FaK?K
s:di entro	bB2^9J
s:di euro	].JA/S
s:di il	=Dd?8K
s:di in	EZ_U;>
s:di mesi	DEX;A[
s:di n	HE>NLl
s:di {x}	;=OH;f
s:di ¤	YR<D_8
s:di è	>A8]b@
s:di ⏎	07<AW_
s:dicembre #	a5,LKW
s:die #	EOG7N]
s:die :	a?CS7T
s:die am	>I18_X
s:die beträge	BCJOIb
s:die bis	pB-ZD1
s:die den	>]9IET
s:die der	:GBL9p
s:die für	RX_9O=
s:die gilt	8H]U9H
s:die haben	CIHKDa
s:die halbzeit	FLFKaC
s:die hat	BCBLCh
s:die ist	T?jBI=
s:die op	69>I9u
s:die rate	[^INI9
s:die sind	SJ>IF[
s:die termine	FLFKaC
s:die von	A_a?CN
s:die wird	e@1B<T
s:die zum	:I[B@U
s:die ¤	NeBEBE
s:diese bis	SL:?cD
s:difference #	aBAJ>O
s:direct .	>W>K?]
s:direct :	?UKKGT
s:direct of	4LGMKi
s:direct on	4VDIVV
s:disdetta il	HJ;YF_
s:dit voor	cNBGC<
s:dit vóór	I@AEYW
s:dividend #	=LJNHa
s:divieto sosta	LMIN>e
s:do #	r;7G,1
s:do .	HO:FO_
s:do before	VL9=a3
s:do by	ZK=WM;
s:do have	6M>GDj
s:do want	HMae<;
s:do ⏎	HC:K<h
s:dob ⏎	=BNI6h
s:doc .	DMGOKb
s:document :	AL:H^X
s:doit parvenir	LH;ZTK
s:domain invoice	hCNLO:
s:domicile ⏎	LJ;L?j
s:domiciliër op	_F>FFR
s:don't card	bAKMKC
s:don't it	8KaU6T
s:don't the	BK38gW
s:don't to	=A9e5g
s:done due	4E]GFK
s:door #	OI@F8e
s:door ⏎	?XNG=W
s:dossier #	3JFK?q
s:down the	fGLLa4
s:dr .	<IAM:p
s:dr ⏎	@LNI^G
s:draw on	9KAMXY
s:drie op	DC^H:P
s:drie ¤	i>DMJ;
s:drop your	>FaKDM
s:du #	P1"B8m
s:du .	@KI:Gg
s:du :	=UYT-Q
s:du est	KL/a[E
s:du soit	lGPFD9
s:du {x}	EH>J4t
s:du ⏎	9,t9N8
s:dublin :	IMEM3m
s:due #	dA7GQA
s:due .	O50GZQ
s:due :	a3BDg/
s:due amount	n3JLH8
s:due be	@E3J7q
s:due flat	c@MOGA
s:due of	.JCK@u
s:due paid	=MOONd
s:due renewal	@?ZACO
s:due the	U@XGY?
s:due tuition	aKONLB
s:due you	;>8I5p
s:due your	;<:KPg
s:due {x}	15?D^n
s:due ¤	0f<J1h
s:due ⏎	d0)ESF
s:dura el	AMa@=M
s:duración el	A=VIDT
s:durata #	;EpDE3
s:débit ⏎	CHHM@k
s:début ⏎	DHgJ@:
s:délai paiement	T?CGaF
s:délivré {x}	FKeLG>
s:día pago	cJKKN=
s:días .	?F;M=l
s:días el	>GUG<^
s:dû #	HFFBCa
s:dû ¤	r=>JJ.
s:dürfen bis	UE=@^8
s:e #	_j#>4:
s:e .	T;CX-Z
s:e by	gMAJ[0
s:e il	6<UEYS
s:e {x}	TF:K;Y
s:e ⏎	88=HaR
s:each .	W@RZ<G
s:each by	bMOOO>
s:each these	r<?NK3
s:each ⏎	[W@KDG
s:ee ee	:H@I>i
s:een .	R8V<SM
s:een met	]Ia>N<
s:een op	?EP]:U
s:een van	M>JSBX
s:een verlengd	KNAb@D
s:eens de	:K=<i=
s:eerste :	+G@DUi
s:eerste {x}	BS_D@L
s:effective :	7GLHCa
s:effective ⏎	GIgCA<
s:ein .	<HSa8R
s:ein jahr	Q?>aBV
s:ein lastschriftmandat	EHMKLa
s:ein von	]=IFJW
s:ein wir	.@L<Em
s:ein ⏎	AISI7a
s:eine ist	7@W97h
s:eine von	T<]>CU
s:einer von	:I[UF8
s:eingang kündigung	NN@ILb
s:el #	W^;D[?
s:el :	aIEJCE
s:el ;	JZ8TVC
s:el a	aV2L*Y
s:el ante	dA98AM
s:el cierra	2IQG7f
s:el con	6U7@l:
s:el de	>4O16o
s:el del	YC3?Ka
s:el el	>kF2OH
s:el en	TSJ:XH
s:el es	a@RE]3
s:el hasta	aH?4VL
s:el no	]F<JON
s:el nos	H<aICT
s:el para	XF/X7a
s:el por	AZ<>]F
s:el que	aC1<5[
s:el recibo	@aDEFF
s:el se	IaJ9:Q
s:el sr	bGLLL?
s:el vence	AIlJJ4
s:el y	LXO:DQ
s:el {x}	X_MN1G
s:el ⏎	?7J2Nd
s:emessa scaduta	>HKOOf
s:emisión ⏎	gG5LIB
s:emitida ⏎	^J>FDN
s:employee :	JNEOMa
s:employment ⏎	@KdLDH
s:en #	[>LD8N
s:en .	F8METV
s:en :	?EXXcC
s:en a	MB27/u
s:en app	ZG9d2F
s:en banco	4SBH^M
s:en calle	FM?K@g
s:en cuenta	[]5O"L
s:en de	:dMBYF
s:en del	7;0M=t
s:en du	aH@NIO
s:en el	,J=BJh
s:en entidad	ICIIGa
s:en faveur	C;<D<g
s:en fecha	RfCGA6
s:en fois	nG>G9;
s:en hasta	M:OXEM
s:en junta	;GCJ^O
s:en jusqu'au	4Ea4RM
s:en la	Y<;NZF
s:en le	A7<a)f
s:en o	NFSb5D
s:en op	5;UCUV
s:en pago	V]INI:
s:en tarjeta	XM:Z;N
s:en tot	LNgML9
s:en tv	BBeJ>B
s:en vece	[>EM@P
s:en {x}	N9GZGZ
s:en ¤	/T;V]T
s:en ⏎	==;<Z^
s:enclos and	;OEJl8
s:end :	<GVFHQ
s:end contract	KKXaE;
s:end its	GNaNOE
s:end the	VH;_<W
s:end {x}	7KlQC7
s:end ⏎	_EaD;8
s:endet am	[DPD;K
s:ending #	>f?GLD
s:ending on	[Q5KFI
s:ending will	CaRNND
s:ending ⏎	PbWKB7
s:ends #	8KmI=9
s:ends the	Q6VJCR
s:ends {x}	]@8Q@W
s:ends ⏎	Z:WV@F
s:enero #	[X>CFD
s:entidad .	;IKKGc
s:entrada ⏎	@KaKSA
s:entre #	W9<JRT
s:entre {x}	987JX_
s:entro #	eAJ[@;
s:entro giorni	QI:H4i
s:entro {x}	aJ%6IZ
s:er #	YUYIH?
s:er bis	RK8N=_
s:er fällig	e8HMIC
s:er op	:9_CUM
s:erhalten ⏎	?MILFc
s:ersten abschlag	KbMKG?
s:erteilen wir	EGLKKa
s:erteilt bitte	g=JKC=
s:es #	cGKYA?
s:es .	:GY:J]
s:es am	DDY[?=
s:es bis	>DEUPY
s:es hasta	EL[=?T
s:es zu	aNOPP?
s:es {x}	TD8D_M
s:escrito el	GJ;RaI
s:est #	bHTMI=
s:est .	9O6:,v
s:est au	?I6JQa
s:est depui	FJ=MJe
s:est en	9]GNH_
s:est jusqu'au	/8p2DG
s:est le	g5%BOI
s:est pour	HHkCAM
s:esta .	FD?JTX
s:estimada :	V;cCY5
s:estimado :	5KJHHm
s:estimat ⏎	lEOOM6
s:estratto al	IGHLJb
s:está para	BJ[<A]
s:et #	Ta9G[3
s:et :	[ZRLE7
s:et d'œuvre	ADnE83
s:et de	aURK@B
s:et la	ZEGEa=
s:et ⏎	:GQLF_
s:eur .	WO8PXI
s:eur am	AAEMHh
s:eur by	iKDMDC
s:eur due	cIMN?=
s:eur fällig	RXCNF@
s:eur zahlbar	H@IKHZ
s:eur échéance	ZY6KI5
s:eur ⏎	eU6R29
s:euro .	J>/;Vd
s:euro a	cDLNKA
s:euro bis	DI:KEd
s:euro il	[9ZK@C
s:euro in	AbFMIC
s:euro la	YXHL=K
s:euro meno	5X9^[E
s:euro ⏎	i*89>P
s:even of	;J[ZS3
s:every .	=L:[=a
s:example :	EA?@9n
s:example register	KNYM=V
s:exercis to	;G=KbN
s:exigible montant	eJLMM;
s:expedición ⏎	;CjI=8
s:expir .	aL=@RI
s:expir the	8MjMK=
s:expir ⏎	BC^I>Q
s:expiration :	@FMIDW
s:expiry :	?EYIDM
s:expiry next	VA>JDP
s:f #	78NH9n
s:f rozeboom	HLDNBi
s:f {x}	_K?M[?
s:f ⏎	Z>PJFJ
s:factura #	'47IA~
s:factura ⏎	K<<J<d
s:facture #	SK>KG[
s:facture du	GHLNNc
s:facture le	HGLLHd
s:facture régularisation	HIFNKc
s:facture {x}	HA;JEm
s:facture échéance	o=7KJ6
s:facture ⏎	YB<MJU
s:factuur #	N6:JGd
s:factuur datum	@LEMIg
s:factuurdatum ⏎	T>SGDN
s:factuurnr #	<M@OLh
s:factuurnummer #	AIKMMa
s:faire virement	aNFIFB
s:faktura datum	'JGIDy
s:faktura ⏎	i?ELG:
s:fall be	hNWMH4
s:fall on	]DTF9D
s:fall the	?N<OIn
s:familie #	?JaLHK
s:familie ⏎	8H4G0|
s:family ⏎	Y<=E([
s:fase {x}	FLENIc
s:fattura #	[9;EDY
s:fattura .	X?CNMU
s:fattura del	TE7LG[
s:fattura il	7FIKGp
s:fattura scadenza	m85GA8
s:fatura :	eA5E;@
s:fecha :	aB<H:M
s:fecha cargo	TKFD?U
s:fecha compra	<GaLDM
s:fecha emisión	bA3JBQ
s:fecha la	<HALVa
s:fecha nacimiento	ILBMHf
s:fecha para	WL=PDM
s:fecha vencimiento	]3N=9L
s:fecha {x}	M9=Z<_
s:fecha ⏎	PZUF:B
s:fee #	BUTC/a
s:fee .	aD<JIL
s:fee be	]F=I[;
s:fee of	hECMI:
s:fee the	=a<JFP
s:fee you	CBEE@g
s:fee ⏎	[85D9U
s:fees #	[_DID1
s:fees the	A_8D;P
s:ferien es	HK@JHc
s:fermé {x}	LL8NKj
s:festgesetzt ¤	s@KMK-
s:fibra #	7Z]LJH
s:file #	YZAK8K
s:filed the	ZNJM@W
s:fill the	DNIMd<
s:fin :	9G1I>q
s:fin la	;B[B:Q
s:fin validité	HLgLL9
s:final for	fH@JY3
s:final is	]]ZOE/
s:final on	UA>NEW
s:final ⏎	BIGLEf
s:fine #	PB;G=V
s:fine .	WN<MLa
s:fine ;	aOKOJF
s:fine paid	hMJON9
s:fine rs	hLDNE:
s:finish friday	eIXHH:
s:finish {x}	_a3LGI
s:fino {x}	[U8M;V
s:first #	Y_8KG=
s:first :	d:WE3D
s:first at	LX:L4V
s:first certificate	ELaL=G
s:first due	I;NOJ[
s:first each	a:ENOR
s:first is	EF>M?g
s:first of	X9VI=N
s:first on	Z[FG6K
s:first to	LMJKCa
s:first {x}	aQN>+L
s:first ¤	^7ILIK
s:fit ¤	gKOON:
s:five .	RDiIB4
s:five days	FMAMFc
s:fix #	AHeEKA
s:fix up	eO?L@?
s:fixed #	=LgNK=
s:fixed ⏎	MM_Na:
s:flat #	BH2I?q
s:flat total	c@MOGA
s:flight #	FJDL9l
s:fois ⏎	g;GKD>
s:follow ⏎	s@JNK1
s:for #	I1aWBQ
s:for .	G<L;ZV
s:for :	XVIUa5
s:for ?	CJ<i8J
s:for and	cABDQE
s:for book	VI]Kh7
s:for by	@T,7Ci
s:for callum	<G@LDl
s:for days	AHEG5g
s:for file	INKM>_
s:for first	PD8I[S
s:for fixed	JMkBG6
s:for flat	XHaKV8
s:for fridge	EKUIa>
s:for from	DJOM?Y
s:for full	I]7Hf2
s:for half	dFAL@A
s:for house	:HRMGX
s:for in	dLCMc2
s:for is	i@MDR7
s:for late	VNbFC@
s:for month	?5aR-Z
s:for moor	8LEKGi
s:for new	.ESBaP
s:for next	0^>[DX
s:for of	bHNJ:B
s:for on	_PC=QJ
s:for payment	KDQL>Z
s:for period	8IMIB_
s:for price	AL3K@p
s:for quarter	^J<HCL
s:for review	KN=Ee2
s:for runs	bHCLBF
s:for school	YLlKF0
s:for season	;Ia]W6
s:for service	CM7MVZ
s:for so	;?=I=p
s:for spring	]DEKd7
s:for tax	:MD>Zg
s:for the	WI-JaO
s:for to	PB,DQa
s:for two	FEHN:b
s:for up	DGHD:d
s:for us	aIDMDI
s:for week	aJ^J8=
s:for who	1K?I:q
s:for winter	@M<NEh
s:for year	=GYaGM
s:for {x}	>@*GOf
s:for ¤	W<;B;W
s:for ⏎	X7,SH]
s:force to	EMhLC:
s:forfaitaire ¤	iLHJN:
s:form #	;K9KXm
s:form by	UI@YFM
s:form the	9LFFRX
s:form {x}	WFT@SF
s:forma pago	Li:F?E
s:four :	=LDOKg
s:fr #	[Z#>WG
s:fr tn	LMaMJC
s:frai #	*<aE:]
s:frau .	9ARI5_
s:frau caduff	LMCMMa
s:frau ⏎	5Va=0W
s:free for	KMLOCd
s:free is	5YaW=C
s:free of	/YcDBD
s:free on	CIRM5X
s:free until	<Ga3YD
s:free with	7=JI9d
s:free you	^M>I=K
s:free ⏎	CK-JTh
s:fri mon	GIIM6k
s:friday .	:JCMAk
s:friday monday	@MFMEj
s:friday ⏎	hJEMLE
s:friend the	:AaLFL
s:from #	@M_>>P
s:from .	gBLJ<G
s:from :	Z7aDIE
s:from account	aW=IF=
s:from am	7J=MDj
s:from and	EJ]J?O
s:from bank	F_?QGH
s:from by	P@OWRE
s:from card	aN2DDG
s:from no	VN;ZU>
s:from on	m8*<1E
s:from pm	CK=MKa
s:from so	aBWMDC
s:from through	;KSIBW
s:from to	DAaDXE
s:from until	1HFDT]
s:from up	^KgKE4
s:from {x}	:L=K1w
s:from ⏎	[9m?B4
s:fue el	O=<D>g
s:full #	PKHL=Z
s:full by	T<FL[V
s:full must	pNFIH5
s:full {x}	>JCMaP
s:full ⏎	8EdLBI
s:fund #	b@ELCC
s:fällig :	MXXB%H
s:fällig am	8<AL?r
s:fällig {x}	X4CJGY
s:fällig ⏎	DR9C:a
s:fälligkeit {x}	U?=KBP
s:fälligkeiten ⏎	dhBMA'
s:für #	VbYRF9
s:für :	d9DL<I
s:für bis	@a=DYR
s:für jahr	a<K@IH
s:für nächste	HH<FGl
s:für ¤	9ZAV9]
s:für über	IMJMMa
s:g #	8]aKDD
s:gaat op	AYEB?Y
s:galette rois	;IDIWX
s:garage #	a;XJB?
s:garage ⏎	c@MOGA
s:gas #	=^UFa<
s:gas check	IL9N_J
s:gas {x}	IM?NRU
s:gas ⏎	EH8JYV
s:gb #	aMVK@O
s:geachte ⏎	FNHNJc
s:geb {x}	;AUI8_
s:geboren {x}	JMBM=g
s:geboren ⏎	IK<OMh
s:gebühr #	IG?MM^
s:gebühr ¤	a<IZDN
s:geen .	:K_A?X
s:geen op	];;D0a
s:geht am	HK@JHc
s:geht bis	BMYF>U
s:gekündigt .	;GZN7P
s:geld bis	wI3::0
s:geldig en	JNCKIa
s:geldig m	BGP=9T
s:geldig {x}	KJiIG<
s:gemeente ⏎	EJIL>c
s:gemeinde ⏎	;E=M>l
s:general on	BMINFg
s:general ⏎	HJMM;g
s:gesamt #	N;HIFa
s:gesamt eur	]GKH?R
s:gesloten {x}	KM?MDg
s:get #	IB<HBc
s:get by	UJ8H4a
s:get free	IN9NBh
s:get to	]L=@LI
s:gets on	eO;B4?
s:gewesene ist	?MKNI]
s:gezin omschrijv	<LLOMe
s:gift ¤	9VRNMU
s:gilt bis	BEnB>9
s:gilt {x}	CLh@D=
s:giorni ⏎	EK@L@f
s:give ¤	PK<HC[
s:given {x}	_M@KCQ
s:given ⏎	P@THMN
s:già .	j?<IK6
s:go in	=KELaH
s:go on	U6NH+V
s:go the	fD8K9H
s:go to	6G<?Wr
s:go your	D[AJ?Y
s:godelieve ⏎	FJ?MDi
s:goed te	HIBBCf
s:goes #	@JCOLf
s:goes by	FN<ME^
s:goes of	FgHMN4
s:goes on	O^Q>6F
s:goes the	VD:DBc
s:goes to	@8MC8k
s:goes your	7:<LIp
s:good #	>M7NFl
s:good .	;LLF:e
s:good are	WO?M9c
s:good to	@C[KDN
s:good {x}	FH_J3N
s:graag voor	TMKMY?
s:grant the	KNoNL1
s:grant to	4MiG:P
s:grant you	ANeJG=
s:grati el	@@BTXT
s:grati ⏎	FI<@]X
s:green ⏎	KCbI1J
s:grundsteuer summe	e=KJJ<
s:gst #	2WANKe
s:guarantee your	DLjNK6
s:guten frau	HKCKFb
s:guthaben #	6KIKLj
s:guthaben ¤	1<cEC]
s:gültig {x}	EHhM@;
s:h #	PG_GW@
s:h del	?O?K=f
s:h du	MOCOMa
s:h h	AL=NDn
s:h le	GLCMKb
s:h {x}	_KYMO?
s:h à	UKAN:_
s:h ⏎	CCA:V[
s:ha .	ZKC>c8
s:ha fino	dDXIC@
s:haben am	LCV:<^
s:haben sie	YFCB8W
s:had #	VDZJ@I
s:haftpflichtversicherung der	/MMNMp
s:halbzeit die	FLFKaC
s:half .	QL8HaU
s:half charge	@CHNMg
s:half from	MH:LIa
s:half on	1GXJ;a
s:half the	aG?H3Q
s:half to	dFWHC<
s:half until	AM@L>d
s:half {x}	MUMI6Y
s:half ¤	aMKNI?
s:half ⏎	[K@FET
s:hall {x}	ZNFO>V
s:hand #	aJHKDH
s:hand on	VL@M<W
s:hand to	aM=IIM
s:hand ⏎	MOMODa
s:hanno fino	3L:G:m
s:harbour #	ANcAJE
s:has .	RING^?
s:has be	lDAaa"
s:has been	aK=E]2
s:has cancell	CM?JMh
s:has extend	GMeHG=
s:has reach	MKDF0^
s:has receiv	bMD[6@
s:has renew	ILCJKa
s:has to	?F9I=i
s:has us	MH=H>a
s:has you	hMEHO;
s:hasta #	f:nH=+
s:hasta {x}	K4M7WW
s:hasta ⏎	N<UARK
s:hausratversicherung beginn	JNaL<Q
s:hausverwaltung ⏎	FKAMBi
s:have #	^B17.^
s:have .	^IRG8O
s:have back	EK?FPb
s:have be	QLhWM+
s:have by	MD>OWU
s:have check	mLDI2?
s:have cheque	iNJK9@
s:have direct	sEMKG3
s:have in	TK?REY
s:have money	QL<?7^
s:have on	?DI?WW
s:have out	ZFdF5>
s:have pay	UM:GCU
s:have payment	UI@=E]
s:have receiv	>NMNJd
s:have the	]9j>/:
s:have this	PLAMIa
s:have to	hLWJ;;
s:have you	8MAMBo
s:have your	=GDAAk
s:have ¤	KI9H]M
s:haven't by	RJRQ]1
s:health ⏎	HHJLFa
s:hear for	ENGKEe
s:hear you	)ARaYE
s:hebben op	=@DLCk
s:heer .	DHCNIh
s:heer ⏎	7@YE9Z
s:hello !	HNEMaD
s:hello your	ELBLNc
s:hello ⏎	3@LHo;
s:hemo su	CC>LIg
s:her on	NH4J4h
s:here the	1K]L@i
s:here {x}	TMbMX9
s:hereby that	BJHNMb
s:hereby to	@O[H:U
s:herr ⏎	8D[@2[
s:het #	AJXF<U
s:het .	[JO@JK
s:het af	HdPKG>
s:het bedrag	PQ@E@Y
s:het dat	2I^7@a
s:het in	IZAa@<
s:het is	1ZLF8a
s:het loopt	@FqX@0
s:het op	PR+QDY
s:het tot	aK8Z5P
s:het uiterlijk	UE[C.T
s:het van	VFV4VH
s:het voor	f@AEJ>
s:het vóór	NH5Fc:
s:het weten	EJWZK;
s:het wordt	7aHS:W
s:het zelf	^KIM];
s:het ⏎	EDEM@i
s:hi your	QH_I@D
s:hi ⏎	C>]CVM
s:hire #	ZG>MCT
s:hire ¤	~;KLF"
s:his on	C_7HUS
s:hogar #	F><MNm
s:hoja la	B?DK]J
s:hola !	C?ZJ;R
s:hola :	6>GGU]
s:hold date	jMLON7
s:hold the	AMZM?Q
s:hold until	VE(C][
s:holiday :	?CRLAb
s:home is	@MHM<b
s:home on	7LF9d_
s:home your	=I<Ia^
s:home ⏎	AHBFaO
s:house ⏎	WJ>IQL
s:höhe #	U:8F@Y
s:i .	Y[]F<4
s:i it	YLGK>T
s:i that	OKaI=E
s:i the	PMAGBc
s:i to	=NJNIf
s:i you	-LXL?f
s:i your	SI?I:b
s:i ¤	27jFAQ
s:i ⏎	0C^ERK
s:i'd it	oN=K<8
s:i'll the	:MBMCi
s:i'll you	ZMRK?K
s:ich bis	<LGH;i
s:ich ihnen	eJ?ID@
s:ich um	fLJGR3
s:id #	4HKM;l
s:id de	@E>N?d
s:if #	W@:A=X
s:if after	^F@KGJ
s:if book	8LBG8p
s:if by	WC>Cd>
s:if can't	AND:j=
s:if could	tL?E4-
s:if do	KI7lID
s:if don't	4FOcY4
s:if have	UHX;JN
s:if haven't	MEZaG@
s:if is	aEICJD
s:if isn't	HHa?XF
s:if like	XDQL];
s:if money	jOEHC;
s:if order	?M7F9o
s:if rather	YNG_=@
s:if sign	FNIJ>b
s:if want	EL_^<>
s:if ¤	pMLLG1
s:ihn am	:bILKD
s:ihr #	Y5UF=R
s:ihr :	8C:GMe
s:ihr abschlag	]R?LI<
s:ihr bis	XMNQP?
s:ihr endet	<BO=]M
s:ihr für	>JVJL^
s:ihr ist	7daE[+
s:ihr vom	IM7LEm
s:ihr von	CLcLKD
s:ihr ⏎	@>7?WR
s:ihre #	d?dLK3
s:ihre .	=I7>lJ
s:ihre :	I[?J[D
s:ihre am	V@<KAV
s:ihre bis	YDP7b>
s:ihre endet	FJUYT4
s:ihre für	n3>SC8
s:ihre ist	P;ZCKK
s:ihre vom	:EJC=l
s:ihre wird	IDCHNa
s:ihre zum	5EU<_T
s:ihre ⏎	KLLU?_
s:ihrem ab	>bONOC
s:ihrem de	:cMNNG
s:ihrem ein	DeHKK9
s:ihren bis	>N9^^;
s:ihrer wird	/MMNMp
s:il #	d^KB99
s:il .	FIG4]S
s:il abbonamento	E:Z;7T
s:il chiude	BL?KBf
s:il con	SFZF9O
s:il del	8ESCWS
s:il della	FHDM@h
s:il di	Q36CaS
s:il dura	MNeLN:
s:il entro	G=8YUQ
s:il il	2THGAj
s:il in	TCXB=P
s:il la	[E>GNR
s:il medico	HJOI@Z
s:il non	aG;>DS
s:il numero	EG?K>k
s:il passa	?Y?KZI
s:il per	]?JVPB
s:il posto	EK^Jb6
s:il può	>IMVTU
s:il resta	?J6E>m
s:il scade	ACrG=-
s:il si	6J[=7a
s:il va	hLA?]/
s:il à	UGeHY3
s:il è	FBe:CL
s:il ⏎	>BQ8l?
s:im #	2F5DVe
s:im .	=5>RPd
s:im bis	OF7<RW
s:im ⏎	XITU0I
s:imola ⏎	MLcMK>
s:importe #	PBRA:W
s:importe :	^TCLC?
s:importe límite	F?aLJJ
s:importe ¤	Kd"F;P
s:importo #	XV0>4L
s:importo pagare	l@MON7
s:importo ¤	ST:F?O
s:importo ⏎	_6@KBH
s:in !	@=W>aI
s:in #	77X=NW
s:in :	nH@DK=
s:in a	aLD[8A
s:in account	N<;JLY
s:in and	KGkSR6
s:in app	9GVg@>
s:in area	KLGLAc
s:in at	QGFC8a
s:in bank	@3:G1w
s:in bite	p4LNL5
s:in book	SLBLc>
s:in by	mAGVC>
s:in charge	DKNNNa
s:in dal	16]B2Z
s:in delen	QMEH<Q
s:in draw	<KFMIi
s:in e	XZE?Y9
s:in entro	<UD[_6
s:in envelope	iKGKN5
s:in envelopje	aLAI:O
s:in fino	YKMM3O
s:in from	:JZK@R
s:in go	nF?LA6
s:in hall	FNWM6^
s:in hand	ZKEX]2
s:in house	WNZE^9
s:in il	Xk">(M
s:in installment	cBHNNF
s:in instalment	@JOOPa
s:in is	:F^G?O
s:in keer	aa@J@.
s:in lump	Z:ELHU
s:in name	@LgLZ7
s:in of	QISJ8a
s:in office	RI6NQR
s:in on	EM0MNc
s:in part	[N9LCM
s:in parti	R?EMFV
s:in payment	eBNOO>
s:in post	8JDKTd
s:in road	AL4KWa
s:in shop	ZHV@P>
s:in since	LN?NLb
s:in street	BM<M@m
s:in teilen	Y@?D>P
s:in termijnen	EdEIX;
s:in the	j^2I2L
s:in until	2FT;GX
s:in up	<MRJ@U
s:in von	Y>@KER
s:in we	cMJIDB
s:in week	PDYI1T
s:in with	5JWGWU
s:in year	DN=NKg
s:in your	aSPHR<
s:in zweite	FLFKaC
s:in {x}	AJX9aI
s:in ¤	bGKL<I
s:in ⏎	PW@:=_
s:inc ⏎	ALAMIi
s:incluido el	>aQDGG
s:ingangsdatum ⏎	B>pE?2
s:inicio {x}	9GKH>[
s:inicio ⏎	AGlHC5
s:inkomstenbelast teruggaaf	0GMNNo
s:innerhalb #	BB<IZW
s:inscription #	<KOPPf
s:inspection :	ADuK&6
s:installment #	g<INMI
s:installment ¤	cHEOOC
s:instalment #	gM>GG;
s:instalment be	+_CLH_
s:instalment chf	bMOOO>
s:instalment date	b7MONE
s:instalment due	hGJNE;
s:instalment of	N8>JIY
s:instalment on	<MMNLf
s:instalment {x}	lGNOO5
s:instalment ⏎	DhFFFF
s:instead {x}	YK:KF]
s:insurance #	HJEOOa
s:insurance your	LNlNL3
s:insurance {x}	MOnON2
s:insurance ⏎	@LQJK]
s:int #	V8=IDU
s:interest #	aHaMJ:
s:interest to	9J9LIl
s:into account	+>ELai
s:into bank	>JKMFf
s:into new	DE5_9d
s:into on	8J>NFm
s:inv :	BLGLCk
s:inv ⏎	[<CK?L
s:invoice #	e68F;D
s:invoice .	GLFLGl
s:invoice due	a=CJ:F
s:invoice {x}	ZJ7L?S
s:invoice ⏎	QABI<T
s:ip server	BGHNNc
s:is !	UJ3B6j
s:is #	uC.@%B
s:is .	aS=7VK
s:is :	UW;H,U
s:is ;	,_4@La
s:is a	4Db=4]
s:is after	1I]LQa
s:is and	HX?F5c
s:is at	kEWI/0
s:is back	TFOIa@
s:is be	~D,H0,
s:is before	NJ2J9a
s:is by	fZF[N%
s:is due	dLJOL@
s:is for	S2a@<Q
s:is from	_=%E0d
s:is good	aHBG9T
s:is in	i?7N7P
s:is its	>ICL=j
s:is one	9KiLJ:
s:is op	aUX>-C
s:is paid	_L_LJ7
s:is so	gKaH51
s:is the	Z<4UUG
s:is through	KIoKD=
s:is thursday	CLYDc:
s:is till	QLPJ>R
s:is to	?@RM"h
s:is tot	2;a>6X
s:is up	D;zE77
s:is voor	GIiKH9
s:is with	M@DMA_
s:is your	9D@KLb
s:is ¤	?e?KFO
s:is ⏎	2=U=4i
s:isn't by	hM1D6O
s:issu :	>GOH8a
s:issu {x}	^DYIK?
s:issu ⏎	cBLERB
s:issue :	@KANGf
s:issue expiry	VA>JDP
s:issue {x}	fHTMF?
s:issue ⏎	FC__7A
s:ist .	9JSLOd
s:ist am	X27EaI
s:ist bis	9ar@Q(
s:ist der	?FeA7I
s:ist uns	CMDGEb
s:ist zum	RNAEbD
s:ist {x}	?CY8;^
s:it #	S[^LI:
s:it .	RBQ;]K
s:it :	WX]JE0
s:it a	[MaG:?
s:it and	WNXGY;
s:it any	RK[KY8
s:it at	RI8FZK
s:it be	G9a=NL
s:it before	gJaE64
s:it by	Y:)FWP
s:it due	4IiL8J
s:it for	fF_F39
s:it here	XNZF;>
s:it later	jK97Z0
s:it me	iNFJ7=
s:it not	;LcI8T
s:it on	AO]E'S
s:it or	YMDE;O
s:it paid	jNWLJ6
s:it take	P@LFRY
s:it tell	DMEQY@
s:it the	Z9%7SZ
s:it to	aGa7-E
s:it until	OGdG6J
s:it us	PH3UTK
s:it we	^K=BW9
s:it your	T&LCPZ
s:it {x}	:BFC[^
s:it ¤	WX<L>R
s:it ⏎	W?SE,T
s:it's on	4GeK=E
s:it's until	<LVJ=S
s:its on	OCQD7R
s:iv .	CKIMLa
s:iva ⏎	6EPLFc
s:jaar .	EBTQ2Z
s:jaar en	EWRD:U
s:jahr .	9[<b:O
s:jahr ⏎	HJ;XAa
s:jahresbeitrag #	JaFWH=
s:januari #	Ma<E<M
s:je .	V@4S4_
s:je :	,bNJBX
s:je bij	><a=WD
s:je is	59A65u
s:je les	gG:CY<
s:je loopt	GBkLI7
s:je op	2c5Z9L
s:jeweil lastschrift	AcILL>
s:jeweil ¤	PcFMJ9
s:john ⏎	BNEOIg
s:juror ⏎	CM@OZU
s:jury on	LOAOCh
s:jury ⏎	FM8GZS
s:jusqu'au ⏎	WAW@9Q
s:just the	GOKOaA
s:k ⏎	6?YL7a
s:kan en	MJ)[i#
s:kan m	>G:cNI
s:kan tot	=M1]KU
s:kaution #	dEHGGA
s:keer #	iTAIH3
s:keer op	1iBFHK
s:kenteken #	Y9[I7D
s:kindly by	UMGE_9
s:kindly payment	aNNOKE
s:kindly the	SM:MOT
s:kindly this	[NJKV;
s:kindly us	DJZ>SX
s:kl ⏎	@KaKFJ
s:konto #	fYDML.
s:konto .	;_=I<W
s:konto :	5_MMNR
s:kontoauszug #	CFHMIh
s:kost #	GV=a@Q
s:kraftfahrtversicherung rechnungszeitraum	fDFKF=
s:krijgt #	8EEEBk
s:krijgt ons	@FBHaY
s:kristof ⏎	FLJMKa
s:ksh ⏎	ZE7C7X
s:kundennr #	>AIONf
s:kundennummer #	AHBJEg
s:kwh el	>@dIMB
s:kyle born	LJ@MIc
s:können bis	?KL1aT
s:kündigen bis	AM:gA@
s:kündigung bis	DKAd@@
s:l #	BKEMEg
s:l'année #	h;XMJ=
s:l'eau coupée	JMEMAe
s:l'ordre jour	:N@=k;
s:l'élève adèle	BJJMGd
s:la #	Ua7M3[
s:la .	BK0JXY
s:la :	P5Di/J
s:la a	Y@0X,a
s:la abre	BJ@M?i
s:la al	AaCK:a
s:la ante	Z6/Ma?
s:la avant	KM7>WP
s:la con	^D3OFU
s:la de	]h4>Z?
s:la del	?P@DdN
s:la della	>EXERM
s:la des	SE@U8d
s:la di	rSQ8Q(
s:la disdetta	EH-AIr
s:la du	a2LSGM
s:la e	SD@MKa
s:la el	NlN3L9
s:la en	-Eb_(S
s:la entro	aH9jB1
s:la est	KVLF5a
s:la et	AI;C^Q
s:la extraordinaria	ELGNCc
s:la il	a4E<0^
s:la in	FY_J>D
s:la la	<G]@TN
s:la le	Ra^4=H
s:la n	EKGNMa
s:la patente	KM@NJc
s:la per	9BLMR]
s:la polizza	MLgNN:
s:la pour	a>Q@W@
s:la que	&8WVCa
s:la rata	Y:2C<a
s:la renovación	EB2XHU
s:la resta	aBD]=E
s:la se	4<7NSg
s:la sera	;ZAI5a
s:la será	EIOIBa
s:la te	TVQ=OJ
s:la termina	CGbKAH
s:la vous	GKaL:T
s:la {x}	B>TETS
s:la à	M?JEaF
s:la è	1R+ZbH
s:la ⏎	FP:>Hf
s:laat ons	BJX[I7
s:laat weten	HM8YU=
s:laatste :	;FSS@S
s:laatste valt	;BYCAW
s:laatste {x}	8GLWe=
s:landkrei ⏎	XK?NIN
s:landlord safety	NMENLa
s:lane ⏎	AJ:KTW
s:larch ⏎	<GPMK^
s:las .	SAWF<R
s:las :	8FZ@SO
s:las de	c=HMFD
s:las del	>B7]YH
s:las h	@L^LBI
s:las se	FH<KWW
s:last #	JcEML;
s:last .	AIdZ8F
s:last :	FAK<*c
s:last by	XE;G5X
s:last day	E>kB8A
s:last for	c9P=Z7
s:last is	AKcFNF
s:last of	NZZ:*K
s:last receiv	;MGMLi
s:last to	E<2dm3
s:last was	<I8F=n
s:last with	UG_FZ:
s:last without	aNGMFB
s:last work	BM3K<r
s:last year	?I^L7T
s:last you	aI]K?7
s:last your	;GaI;K
s:lastschrift {x}	AbILL@
s:lastschriftmandat .	Y?IIGV
s:late of	hDIOL<
s:later #	OC<h>=
s:later the	fLGIC?
s:later {x}	EJCKLd
s:latest .	7GFK:m
s:laufzeit monate	=X]XC3
s:laufzeit {x}	KK;ZJZ
s:lawn ⏎	AF>G@h
s:le #	?FX^&]
s:le .	YS;<NY
s:le :	Z>SFSE
s:le a	AC1C5w
s:le au	4GaDG_
s:le avant	QCZZ4G
s:le d'ici	bF@D;Q
s:le de	L^O9>Q
s:le del	FI>Z;a
s:le des	[K@DZB
s:le di	[L>I?Y
s:le du	:2KEOf
s:le el	E[VC4R
s:le en	ZZ[VA7
s:le est	CIS7?b
s:le ferme	MNAOMb
s:le la	:OJd/a
s:le le	JV+YZA
s:le que	W?;@gC
s:le sera	;SJDNb
s:le vous	=I[^5U
s:le {x}	(Vk:C?
s:le à	DJ7FcK
s:le ⏎	U0HY/^
s:lease :	8GSLIX
s:lease is	>KbLKC
s:lease on	FKfES<
s:lease the	;LTLIU
s:lease up	>LZMIM
s:lease {x}	SE6^<X
s:lease ⏎	JN;JLg
s:leav account	g[>HI&
s:leav bank	dHCF]1
s:leav on	2BXDAc
s:leav {x}	>J>N9o
s:leave :	;G:Cab
s:leave bank	9jELM7
s:leave in	gI><8H
s:leave on	VDTK9P
s:ledger #	AGGKGd
s:left #	:G^HZ0
s:left on	IMEMHd
s:left the	aM_M=7
s:left your	S[aMF6
s:left ⏎	6AhA'N
s:leistung netto	DJcFCB
s:lemoine le	NNEONa
s:les .	a@M<KP
s:les de	LR/PRS
s:les du	_B<J5T
s:les le	YBBG;c
s:les pour	EFA@W[
s:les ¤	[[A?@D
s:lesson #	9IEMIk
s:lesson back	JOKN@f
s:lesson on	LMaZ:L
s:lesson {x}	7H?L;q
s:lesson ¤	D_;D<S
s:let have	UG-8bC
s:let know	,HQX_5
s:letter reach	:F?aZE
s:letter {x}	^I>LJJ
s:letzte :	HQSB8X
s:letzter :	L>aP5D
s:levy #	fIILH;
s:libellé crédit	EGKMIe
s:licence #	@KdK;C
s:licence from	ON:NNg
s:licence the	:IEKBd
s:licence valid	PObON>
s:licence your	WN^MK>
s:liebe ⏎	7AP?.h
s:lieferung {x}	aKIKCD
s:liegt .	6;M><g
s:lieu #	>dDIHE
s:liever ?	7>Qj@3
s:lift out	LOFOLa
s:lift ⏎	^E>@5R
s:lighthouse on	GO;NIj
s:ligne #	eJKNM>
s:limite paiement	cA;GJC
s:limpieza serenazgo	PaIHF=
s:line #	9BUKAZ
s:line ⏎	HMEMHe
s:linge #	IJHOJa
s:list ⏎	:F7J[j
s:llega el	MMdIH=
s:lo .	HPR_4M
s:lo a	aI=aP4
s:lo el	eD=A>H
s:lo en	0P;U7b
s:lo entro	]?VCU;
s:lo hasta	@GK]=P
s:lo por	;^VIGQ
s:loan #	Y8/HZN
s:loan on	:HZMBS
s:loan paid	@MJNMb
s:lodg the	cC9KJD
s:loft ⏎	LM?LNa
s:look for	J??H1e
s:look it	KE:IOa
s:look the	AMCM9g
s:look to	QMFIaB
s:look your	9DIK2g
s:loonstrook #	;J?LJn
s:loopt en	XJaR??
s:loopt m	;GU86T
s:loopt op	G1eGCH
s:loopt tot	@@=CFh
s:los #	>G<I<r
s:los .	g><;S>
s:los del	5B5FgK
s:los ⏎	:HFK;q
s:lot ⏎	VDBK7e
s:lr kxd	?LYM<T
s:lugo validità	MLcMK>
s:luis ⏎	INEOJc
s:lun #	HK=L>b
s:läuft bis	DICHIe
s:läuft zum	KNsDK0
s:läuft {x}	HKWQZ<
s:límite pago	WA=FHQ
s:línea ⏎	AE=ESa
s:líquido ¤	>DJMMe
s:m #	;IAM;p
s:m .	AMH@SY
s:m et	9@;KBr
s:m on	TGdI9?
s:m ⏎	X4PIUK
s:maak bedrag	kGHKG9
s:maanden .	G?7A>l
s:madame vous	;L=GIk
s:madame ⏎	5=[DH^
s:made to	]MGN?H
s:mahnung #	>@HNMd
s:mail check	bI>G=K
s:maintenance the	YOaLN?
s:maintenance ⏎	_DTLL@
s:make #	@MJLFc
s:maken bedrag	1BKKIo
s:malgré rappel	FKIOFa
s:mar .	cNKNG@
s:march to	8GG]SN
s:matricola #	EJ;KDj
s:may .	WLHFa5
s:may have	iMHIV:
s:me #	RE>LYN
s:me by	OK8S[:
s:me it	NNCIc4
s:me {x}	?IEK=n
s:medical ⏎	MOHO7m
s:meet on	?KINMZ
s:melden sich	?NG<k7
s:member #	JG:IDk
s:member {x}	DNaJZ=
s:member ⏎	:LXKI[
s:membership #	mLFLMV
s:membership been	>KPHLX
s:membership on	UF4H@f
s:membership to	OObNO?
s:mensa periodo	aDCNNC
s:merci nous	]KAZK?
s:mese el	?9_I?W
s:mese ⏎	8F9d3Z
s:mesi ⏎	HB?FNa
s:met .	U8OTOR
s:met jaar	GLKf<9
s:met van	UHSF@T
s:met ⏎	6C3C1|
s:meter #	WGEM?[
s:mevrouw ⏎	?G<F9r
s:mi #	WLAM=Z
s:mietprei ¤	bEMNN@
s:mijnheer vanmechelen	FLJMKa
s:mill ⏎	9A3HYa
s:minimum #	VARE?Q
s:minimum due	WA@FDR
s:minimum ¤	J1KID]
s:minorée ¤	gMHMO;
s:minut the	IOMOAd
s:mir bis	]G@VCN
s:miss .	YJ8H9[
s:mit des	?JCICc
s:mit frist	:I[UF8
s:mit ⏎	?FJJ6i
s:mme ⏎	4=ZJgA
s:mo #	AI>L=l
s:mo do	EKGMFa
s:mode règlement	Va7JDE
s:mois #	Da:CGP
s:mois décembre	EGCMBj
s:mois le	JIQ3Da
s:mois à	KLdUK9
s:mois ⏎	=9(d;^
s:mon #	FOFNGe
s:monat wir	:TEGaW
s:monate bis	I[VXE6
s:money by	jNDJ<=
s:money on	EKFMDb
s:money the	fMXJ>2
s:money {x}	2KBNAn
s:monsieur votre	HCjI=A
s:montant #	ZG5CBT
s:montant :	EPBJdF
s:montant de	-sJML0
s:montant ¤	Ka6HEH
s:month #	O4GBCa
s:month .	_;TC>D
s:month be	a;>LKP
s:month first	,g@KIX
s:month last	f:@LMT
s:month on	ObIKGH
s:month the	+AXWRR
s:month to	=LbHLH
s:month your	7?]_DT
s:month {x}	a@^QG9
s:month ⏎	Z>(?8k
s:monthly #	_K<G=E
s:monthly fee	>IDLMg
s:monthly of	R[aKD=
s:monthly ¤	PW7BGM
s:moor on	8LEKGi
s:more on	jHLON9
s:more ⏎	>IIa=b
s:morn ⏎	?H@KaK
s:mot le	ALHWY4
s:mot out	LMfNL:
s:motor ⏎	=KTOJd
s:moved on	9F4MHq
s:movimiento la	FLAILd
s:mr .	;7[ENU
s:mr mrs	:;GIFd
s:mr we	EMKOKb
s:mr your	<IfMX>
s:mr ⏎	<EKDMc
s:mrs .	HdFE-K
s:mrs ⏎	4AWI<Y
s:ms .	FADK@c
s:ms your	=ANH^Z
s:ms ⏎	HHIM2i
s:mump #	DJAMEh
s:muss bis	DK?W8^
s:muss zum	QM@YBQ
s:must back	aMRIL4
s:must in	wI6;S)
s:must left	9MkA3G
s:must lodg	AM[J^4
s:must out	>LWGBT
s:must paid	aK=K@H
s:must receiv	^J=BUB
s:must the	+BIY[Z
s:must to	TLD@ZN
s:must us	LG.KaM
s:must with	AF1YQ]
s:must you	2LVE;l
s:must your	AE?aL^
s:mutuelle troi	IKEMIb
s:muy el	D?QZ6O
s:mwst #	AV]K<G
s:my by	nKC@P,
s:my on	BLHNHc
s:más el	V<5WMM
s:médicaux #	<@aKFF
s:ménage #	X@CMES
s:müssen bis	@Hj<9:
s:müssen tun	?a>EFV
s:n #	4BEG?y
s:n .	DG8L9q
s:n :	5LjE?;
s:n le	0kCKD;
s:n osei	XD>ILL
s:n ⏎	[6UD1R
s:nach ferien	<G9G7p
s:nachzahlung ¤	k4>D>P
s:nacimiento ⏎	6=ZLFY
s:named :	NN@NNa
s:nandakumar payment	bCEKHA
s:nata {x}	JK>N7j
s:nato {x}	IJ<M;l
s:nd #	c8IMII
s:nd due	M=MNEW
s:nd on	hDNOK?
s:nd ¤	4hJLIY
s:ne pas	S8(?Jk
s:ne plus	CBaSC@
s:need #	uGCB9-
s:need be	DIc?QE
s:need by	pKAF9:
s:need know	CJ[b9?
s:need pay	8I=HDm
s:net #	"3]KFv
s:net days	eJIMH<
s:net payer	QK9KBU
s:net ¤	/[KNLj
s:net ⏎	j@SJ:9
s:netto #	/7_ECZ
s:netto op	=H^NKI
s:netto ⏎	R=KIEU
s:neuer #	R[BZ;>
s:new #	ZZ8F?T
s:new :	6e2FTQ
s:new apply	NKCNLc
s:new by	SA]D8J
s:new from	^B=GRS
s:new in	5@]E?]
s:new is	Va8G7O
s:new ny	gBNOM;
s:new on	NG=W4b
s:new should	9JHM<l
s:new will	1?6L>{
s:new ¤	i]LIF4
s:new ⏎	BG?J9s
s:next #	cO=HBJ
s:next .	3S@@dG
s:next date	W8[G=D
s:next due	8Do:E@
s:next is	:44GSe
s:next of	/]VGRL
s:next on	QF;M7d
s:next payment	mR5IE7
s:next read	3:>G4v
s:next test	HF?Lj3
s:next to	UJ@JDY
s:next up	:F:KbM
s:next will	>c>MFH
s:next {x}	aF:^5K
s:next ¤	W5D^;I
s:next ⏎	aL<LC[
s:nicht .	[SJ7LL
s:nicht sie	@K=dHA
s:nicht verlängert	KNm4F=
s:nicht zum	RNA]J@
s:nicht ⏎	aD3DNL
s:niet .	v2;9T6
s:niet ?	=?SQa9
s:niet met	:K=<i=
s:niet op	^:8W>Q
s:night ¤	?IEMFf
s:no #	=EeDCW
s:no .	]2,>Sa
s:no :	e8,O6M
s:no a	AFbMX>
s:no after	7Ka[;D
s:no al	hJ@AT9
s:no be	@LUMIO
s:no cs	GMJMFa
s:no date	n9IMJ7
s:no de	>M=>Y[
s:no el	EB^:SM
s:no fee	;J@E:k
s:no feeling	7J>jW7
s:no for	BA<HAh
s:no from	CLBJBl
s:no hasta	@MDPHa
s:no in	;L6bMR
s:no la	YF3_XC
s:no need	=NH?ad
s:no on	IHGA1i
s:no que	5a9UJN
s:no tarde	aGDK[?
s:no than	X?G[RA
s:no will	;CEGFi
s:no ⏎	D=DALd
s:noch .	oJ@B>4
s:noch zum	=Ga@2V
s:noch {x}	EG=K@m
s:noch ¤	UC=D=T
s:nog #	iGDD;?
s:nog betaald	cLCKHC
s:nog betalen	M:ALLY
s:nog en	?LdX5C
s:nog tot	9EX7aG
s:nog ¤	fF@D9A
s:non pagata	aHODEB
s:non più	;@]G5W
s:non ⏎	m9B::?
s:normal date	?CDNKh
s:normally #	GOGNKa
s:nos des	FLJMHa
s:nos du	LIGNKc
s:nos el	N7G>YV
s:not .	IFVGb?
s:not :	SKaDF>
s:not after	/IXHET
s:not bill	EI@MDf
s:not by	9De3UN
s:not for	YLdG=:
s:not it	3LEHEn
s:not on	ZF,C?e
s:not paid	COCOMa
s:not than	NEN7[N
s:not the	^B4X6O
s:not to	DK/Z7l
s:not us	UL>_EP
s:not you	8JOp98
s:not ⏎	8:AJEr
s:nota #	N?JNNW
s:nota credito	FILOMb
s:note #	AJENHk
s:note the	aJ:YF?
s:noth pay	4GDM>r
s:notice #	AI?HEk
s:notice .	DM>OIl
s:notice :	CI3S>m
s:notice the	6IOZ:[
s:notice you	ELZ9RS
s:notice {x}	HN@NLb
s:notice ⏎	P_8I4U
s:notre #	aLIMLE
s:notre du	RHBJ?d
s:nous au	IM>P]@
s:nous avant	RK:YV<
s:nous bien	QE@G8b
s:nous d'ici	bIG^B3
s:nous le	Q>HTa:
s:nous parvenir	cHLGHC
s:nous plus	7L4gIF
s:nous pour	YFJN6V
s:nous remercion	aKECZ8
s:nous un	bMC^?5
s:nous votre	DaAAa4
s:november #	?GMNKe
s:novembre #	7=AMIq
s:now #	k:UB]-
s:now .	?KFK<h
s:now until	fMZG:5
s:now ¤	OQDI?X
s:nr #	'>]EKa
s:number #	WCLG:T
s:number the	NGZJ^9
s:number {x}	PL[M<M
s:number ⏎	VCNJ;T
s:nummer #	AJBMIe
s:nuovo {x}	:I4Z3j
s:nur bis	7GZZ7P
s:nur {x}	KO@NKe
s:nur ¤	BI7G;k
s:nº #	>CDLGi
s:nächste :	aMM6'X
s:nächste fällig	22hJS5
s:nächste {x}	@:aWSB
s:né {x}	?KTLGT
s:o #	WI7I>Z
s:o .	CHWB>V
s:o a	ONAe;;
s:o box	GJ>JIe
s:o transferencia	XG@EEU
s:obermoser geb	HOIOLa
s:obra el	BH_G6P
s:of #	[SMD9Q
s:of %	QIRJ:Q
s:of .	WQF=JO
s:of account	Xg:CC.
s:of and	K@6GaU
s:of are	bM0H=X
s:of as	LMBNNa
s:of bank	X:XMFH
s:of bill	0LINKq
s:of by	UM@Ha>
s:of company	?MHLMb
s:of date	5@]E:N
s:of days	aBXMHA
s:of expir	8CaLEI
s:of is	aERJ>@
s:of lease	EL<NNh
s:of minut	:H>MEm
s:of month	S[OA=I
s:of must	GM^;NS
s:of new	:I:HbH
s:of notice	@M@I[S
s:of old	JNcN<F
s:of on	O[aG+A
s:of premium	GZfIK6
s:of season	;NDTCa
s:of to	IEWK=W
s:of until	DKRL?T
s:of was	:AHNJl
s:of will	M?*LWg
s:of {x}	V;]E7H
s:of ¤	P29LK]
s:of ⏎	aLa>;8
s:off #	BHSL5a
s:off card	JQ0A<_
s:off paid	=JHLLd
s:off the	WH?a;K
s:off you	YI:G7e
s:off {x}	-C-EYa
s:offen #	g?@D;H
s:offen ⏎	G3OF6a
s:offic clos	CNGNJb
s:office #	6KUa?J
s:office at	=OJNHg
s:office clos	DN?MEe
s:office friday	cLH?2]
s:office on	RL^L<I
s:office the	aJ<G;U
s:office your	aFAIU=
s:office {x}	6HCLSa
s:oficina el	]K;GZ>
s:og ⏎	CK@KQ[
s:ohne bis	aL8M<T
s:old #	GM6ONl
s:old .	ILgFDC
s:old :	>D1KCt
s:om te	<D?g<<
s:om uur	AB<KHd
s:om weten	HIIACc
s:omschrijv voldaan	<LLOMe
s:on !	Q^2A]@
s:on #	6PVaQS
s:on .	N;SOPQ
s:on :	61IF:k
s:on ;	b</?TK
s:on about	AYAL<c
s:on account	U8eH>>
s:on after	%RBD8y
s:on and	PPTI-W
s:on at	=FTGMa
s:on back	]C@K>O
s:on before	[;BZEJ
s:on by	WE9FTQ
s:on card	-1_^L[
s:on date	dEIOGB
s:on day	cD;H9H
s:on days	6M8MAn
s:on first	k49IX7
s:on for	[AY]4C
s:on half	@XcJ@D
s:on if	8LC^;a
s:on is	?[LL>Z
s:on it	9HQKZK
s:on just	PR<FCR
s:on last	ERSH>T
s:on new	8iKJ<D
s:on or	BKGIKd
s:on register	8MaMWK
s:on roof	BK_M]9
s:on so	dGaG0:
s:on statement	YIFN^:
s:on the	>VMSaN
s:on to	P;cIZ7
s:on two	6IILBg
s:on unles	ZLVX<:
s:on until	0E?8.n
s:on van	NL9LZP
s:on way	8ZCK;d
s:on will	RC]M>J
s:on with	3HaL@I
s:on year's	[I3Di;
s:on you	PK9HaW
s:on your	X[_A:9
s:on {x}	:MEJHf
s:on ¤	eYZLG.
s:on ⏎	=d[9LE
s:one .	4HGI>s
s:one :	_I@G>R
s:one and	E>GMdJ
s:one by	sMJKL-
s:one on	A8_ABQ
s:one out	8^@MIV
s:one the	B?RHZQ
s:one you	XMbJ@5
s:one your	<JaM<S
s:one {x}	T@QZ:R
s:one ⏎	IIKE>^
s:only #	-JME=r
s:only the	aOeKB3
s:only up	=KlNH6
s:only {x}	CM<LCi
s:ons .	FSPJ>[
s:ons in	LM@ISY
s:ons op	HKaV;F
s:ons vóór	CN9XT=
s:ontvangen #	:DEHKg
s:ontvangen graag	[KIKU@
s:ontvangt #	;ILLKe
s:onze op	3ASIBd
s:onze van	HIFMGa
s:op #	==bJ:P
s:op .	g1"2WQ
s:op de	WS>L>R
s:op op	?;UE;^
s:op reken	])I?VJ
s:op salari	HmGF=4
s:op voor	RWaG>?
s:op {x}	L?8_QN
s:op ⏎	T=V.QJ
s:open #	OE6CUY
s:open :	9F@I[N
s:open the	=N2MVa
s:open {x}	UJFIi6
s:open ¤	<A>NIk
s:open ⏎	XBM@ZC
s:opzeggen tot	FK;g7O
s:opération crédit	EEIKHe
s:or #	AH;GaJ
s:or .	HH?FRd
s:or a	jLIGA:
s:or after	LR<GDU
s:or by	a5aMY'
s:or it	hMIAU@
s:or on	[IHC?U
s:or the	^J@9ES
s:or {x}	KCJ59f
s:or ⏎	[9;FUI
s:order #	^R<M>I
s:order :	3aDM?Q
s:order the	>GGNZa
s:order your	AHaOCE
s:order {x}	A>EL9q
s:ordinaria el	aFEJf4
s:ore :	HJPX:Q
s:ore del	>AgABF
s:ore ⏎	<FIE1k
s:original date	AKENCd
s:other #	Q:AL?a
s:other due	aKONLB
s:our #	R=?LNW
s:our .	HCaG3T
s:our :	,EEKDv
s:our account	oJNKJ1
s:our at	AM<MEf
s:our by	QG[[L:
s:our for	5K<M[T
s:our from	<JEL>l
s:our no	HN??=b
s:our of	LK8IJg
s:our on	MEKJ8a
s:our to	ALaLCB
s:our will	8HAKAl
s:our ⏎	AK7LaN
s:out #	,9HIiP
s:out .	KZEH:_
s:out balance	CJIMJe
s:out date	>KoMB3
s:out in	?ENOOe
s:out service	MO?OMc
s:out the	BV4?hM
s:out use	;G1IEm
s:out your	Pd-CBO
s:out {x}	]C5CMQ
s:out ⏎	:A1JDw
s:outstand #	^J=M:L
s:over #	2CdIZA
s:over ⏎	:CEL?k
s:overmaken ⏎	b9ELX>
s:overzicht bakker	<LLOMe
s:overzicht uw	V5DLKX
s:owe #	l?AHC=
s:owe service	@MXMFN
s:owe ¤	?BGKCi
s:owing #	^:GDZ(
s:p #	QC9J9a
s:p .	?.Y^KJ
s:p a	5@gD?D
s:p nandakumar	bCEKHA
s:p ⏎	UFQL:X
s:paga el	dIGGD@
s:paga il	eIKMH>
s:pagabile al	kK;C?5
s:pagado #	OCIN=[
s:pagamento #	Q=EKGV
s:pagamento ⏎	aC6I<N
s:pagar #	X[<IE6
s:pagar del	a>AJ9U
s:pagar el	[=8EWJ
s:pagar ¤	aX;C>7
s:pagar ⏎	a=MOOE
s:pagare #	Ua<5;H
s:pagare il	[ADH;Y
s:pagare ⏎	R28HA[
s:pagata #	;EDDCk
s:pagata ⏎	aDBF@T
s:pagato {x}	1L>FBl
s:page of	RA"H>f
s:page ⏎	@H>MZZ
s:pago #	c6IMIH
s:pago del	Z9HMML
s:pago domiciliación	6jDMG;
s:pago hasta	rDDIC1
s:pago {x}	[@6F[O
s:pago ¤	TXJNJ>
s:paid #	D5GF4h
s:paid .	T=UD;Q
s:paid :	>HXIIS
s:paid advance	dO@H5P
s:paid balance	hENONA
s:paid by	YK;H:T
s:paid card	:9EI@n
s:paid full	@GhJAC
s:paid later	eNHJF=
s:paid on	fL3LNL
s:paid or	fNIIL@
s:paid owe	ANNONa
s:paid paid	BFNOOb
s:paid thank	?NKOKb
s:paid the	YH-FYI
s:paid to	<GlIG<
s:paid you	[F3HQQ
s:paid your	0B=MDu
s:paid {x}	MBVC9W
s:paid ¤	cHJNCC
s:paid ⏎	Q7EISR
s:paie du	@aLNND
s:paper {x}	<KAL[U
s:papier {x}	=C9MAp
s:par .	MC=])b
s:par au	2H[Y4c
s:par avant	b>DT@B
s:par du	FILNMb
s:par le	J^S?8P
s:par ou	LG7dT8
s:para .	0XXX>L
s:para :	7LB]cM
s:para ascensor	bIMJJ?
s:para el	YIZY2D
s:para la	[F.^;L
s:para tejado	bGLLL?
s:para {x}	7@3BRa
s:parent .	aABL[>
s:parent :	>J=J9l
s:park #	E?ZG2Z
s:park a	JODN>d
s:park ⏎	9IFN<m
s:parqu total	PaIHF=
s:part #	aD>CSA
s:part date	c@MOGA
s:part labour	=KWHDO
s:part the	XE6K[D
s:part {x}	dGaLK6
s:part ¤	g@AKI?
s:part ⏎	]8CE;K
s:partir {x}	=WW<DQ
s:parvenir le	XG<O;W
s:pas .	H@H<2j
s:pas :	YW:LGN
s:pas le	X>-X9[
s:pas ⏎	@EXB;Z
s:pass to	?KXNC[
s:pass ⏎	9JPF;[
s:passport on	GLKM@[
s:past .	<JEO>k
s:pat obermoser	EIGMGf
s:path due	6HCKm2
s:patient ⏎	CI?NKd
s:pax ⏎	JNLOHa
s:pay #	Z?CH:V
s:pay .	=^aLTL
s:pay :	9@6JZb
s:pay amount	dEBKD@
s:pay by	cGPHCG
s:pay first	LaLOM=
s:pay follow	rAJNL2
s:pay in	>@ILSb
s:pay later	mLJEI:
s:pay on	=BAKGg
s:pay premium	[MeOJ5
s:pay the	UECH4T
s:pay to	cA@MKD
s:pay until	6MVKKg
s:pay your	6a@I;d
s:pay {x}	4a:Iaa
s:pay ¤	YD>GXM
s:pay ⏎	7/UI8k
s:payable #	]7<JUM
s:payable :	CDGIBb
s:payable plus	wLHEF,
s:payable two	aKLNJ8
s:payable you	[BBK>M
s:payable {x}	<@[NAd
s:payer #	IADIAa
s:payer eur	j@FA@9
s:payer le	[4;AXN
s:payer plus	YFFB;T
s:payer ¤	ML8D;Y
s:payer ⏎	P9:LEY
s:payment #	Wg=F59
s:payment .	gA<>JF
s:payment :	H(7H;c
s:payment account	o5LMF8
s:payment be	>Z<C@a
s:payment by	T=?JDR
s:payment date	]/EKBJ
s:payment due	;aBMC]
s:payment for	X8?JKT
s:payment on	.d]KJJ
s:payment reach	IFE5/a
s:payment to	O@DLAX
s:payment you	D=BI@c
s:payment your	Ci]LI1
s:payment {x}	Q63GN[
s:payment ¤	OO?EUP
s:payment ⏎	n57E6>
s:payé le	aFEA>T
s:penalty #	cDIKEF
s:penalty notice	GJIKHf
s:penalty ¤	kKFLK8
s:pendiente #	IB>MG[
s:pendiente el	aGFK?R
s:pendiente ¤	p=DCC7
s:pension #	"8CHK~
s:pension ⏎	DI;KaM
s:per #	>ZWDUD
s:per .	fI^>:=
s:per disdetta	EJ=eJ=
s:per mesi	CCVO>U
s:per {x}	@bFKW;
s:per ¤	h:Sa@1
s:per ⏎	XPKG,P
s:period #	:J_NKY
s:period :	?L7LLl
s:period on	_JF_K5
s:period to	T=a]>B
s:period {x}	KF[E8P
s:period ⏎	@J_IZ@
s:periode t	FN9KKk
s:periode {x}	YK-KG^
s:periode ⏎	U2:HEW
s:periodo #	XZ]KK;
s:periodo al	GLENMb
s:periodo corso	C?UNER
s:periodo facturación	EN?NLe
s:periodo {x}	GGFR;a
s:permanencia el	B;[KJ[
s:permit the	FNbMBC
s:permit to	NOjOM5
s:personal .	^L7LEX
s:pet ⏎	Y7BF?a
s:pièc main	ADnE83
s:più il	OC=Oe<
s:place the	VLbLY9
s:place to	SKDBb=
s:plan #	WMVQ-H
s:plan .	DHk=@>
s:plan :	i/AESG
s:plan by	@@5@[c
s:plan on	Y0J;=Y
s:plan to	R>>[?c
s:plan your	JLbJM?
s:plazo :	2Ci=3H
s:plazo el	nKAG?2
s:plazo ingreso	kJILM8
s:plazo pago	ZIDL_?
s:please :	eIONO@
s:please and	>M[HB]
s:please as	rAJNL2
s:please before	HK[XP3
s:please by	gDAL;V
s:please in	NN?Li1
s:please it	PDD=b/
s:please or	aJHF9W
s:please that	WJ9FOQ
s:please the	/ZH@yJ
s:please this	[EMa0S
s:please us	yG2DC<
s:please within	6JfOL_
s:please your	KDaBf2
s:please ¤	gBHJ;C
s:plot b	@K6LGp
s:plus #	ZT6IGS
s:plus .	:QED<h
s:plus le	N?ITNP
s:plus ⏎	HH8WCd
s:pm {x}	6I9ZaJ
s:pm ⏎	7D:KSa
s:point #	?H:A<n
s:poli #	?;MFH_
s:policy #	:AGHHc
s:policy .	5H[GKT
s:policy :	CHfR@>
s:policy date	@KaICN
s:policy renew	KGAQCd
s:policy {x}	aItKK'
s:policy ⏎	CG6IIp
s:polizza #	aH4ZFO
s:polizza il	?FSK?X
s:ponerse día	kE<C:?
s:por #	MQA@e9
s:por .	X^O?HA
s:por ante	K<3Vh:
s:por año	BLQaS=
s:por años	JDbJEC
s:por banco	]a:@;<
s:por con	BX5[;T
s:por de	V8J<.k
s:por del	@J6J>s
s:por el	JXP;4U
s:por en	TI?K>]
s:por mese	GDaFCG
s:por ¤	8D:j?J
s:por ⏎	KD[X?J
s:portal we	bAKMKC
s:pos zeitraum	DJcFCB
s:post amount	JMKOIa
s:post you	>LZJ8V
s:posto #	_?fK>:
s:pour #	GaJD2P
s:pour :	VDQT?J
s:pour an	7VOQ<X
s:pour ans	?JiAV0
s:pour le	JGaRG>
s:pour mois	<QPZ<P
s:pour période	GMLONa
s:pour votre	>@PUTQ
s:pour {x}	TV<DYD
s:precio hasta	:DD<2j
s:precio ¤	89BBDp
s:premie #	8DZ_EL
s:premie ¤	;[FNIW
s:premio #	V>?BEZ
s:premium #	SXZD@>
s:premium the	iH9MJ>
s:premium {x}	8G[N;a
s:premium ¤	VZEKK?
s:premium ⏎	a<>JBP
s:première :	?aVJB=
s:prend le	<EgGCA
s:present ends	LLkLL2
s:president title	CMFNHb
s:prestation montant	CHKONb
s:presupuesto #	5F:KBo
s:preventivo approvato	hCJNE:
s:previou #	@LOONa
s:previou ¤	6CNMKl
s:price #	aPOS>B
s:price one	EM?MAf
s:price to	PG7G>a
s:price until	?IbLAD
s:prima #	D8CKKa
s:prima il	LMNM5i
s:prima ¤	M?=bBD
s:prima ⏎	KK=JBg
s:prime #	ZY]TH/
s:primer de	AE;J<l
s:primo del	GLBNIf
s:print :	=LHN8o
s:prise :	AIcMDD
s:prochain :	UA.RaL
s:prochain de	AaBK7U
s:prochaine :	a6?T=T
s:prochaine vers	IGLMIc
s:promoción del	KN@NMc
s:property #	;MCMMk
s:property ⏎	oLHM?6
s:prossima :	d8@LRM
s:prossima cialde	KLFMCd
s:prossimo :	9>GKDi
s:prossimo {x}	@WQP@O
s:prot #	HJFOLb
s:prämie #	D<FMDc
s:prélevé votre	JcOOO>
s:prélèvement #	LiBJJ#
s:prélèvement {x}	Z8:^U?
s:próximo :	FLB7/g
s:puede en	a>EBLQ
s:puede hasta	@I6dHQ
s:pump ⏎	DG7M[]
s:put on	hA5EO>
s:put right	Xa>F6P
s:période cour	KJaGHD
s:période du	HV0MKk
s:période {x}	IJ4MKq
s:période ⏎	CHKNKd
s:póliza #	B;GJIe
s:quarterly ⏎	bGALGH
s:que a	PR5P5]
s:que ante	7K@X_E
s:que avez	CF@I=g
s:que contrato	BL^Z>A
s:que el	OZYO/F
s:que en	MS6VaF
s:que la	LC;]BR
s:que nada	9h;EV>
s:quota #	J>a@<^
s:quota ¤	M9?GD[
s:quotation #	=GFNKi
s:quote ⏎	hCGB=M
s:r #	lB>D/D
s:r .	bI?KBF
s:r adeyemi	4lHID6
s:r ⏎	SH5EIa
s:ra ⏎	BFAMFg
s:rabi :	;?-FgC
s:ran on	DM;NKg
s:rata #	j>AHD>
s:rata .	GjCMK7
s:rata euro	E=KMK_
s:rata importo	c0CF:C
s:rata scadenza	e=IMN@
s:rata ¤	V>MOON
s:rate %	S?SIEN
s:rate from	8D@NMm
s:rate the	^HZNM:
s:rate your	1WhLG;
s:rate ¤	pD?KJ5
s:rate ⏎	@AGJ?g
s:raten je	hGKNI<
s:re #	0LBMHu
s:reach .	iE9GAA
s:reach end	ENaMND
s:reach no	TMA;SS
s:reach on	1HSGBh
s:reach secretary	>G?UbA
s:read #	a^HMG;
s:read :	@K?NaQ
s:read {x}	PH8KeA
s:read ⏎	AD=G>j
s:receipt #	CLCNBm
s:receipt .	EMDNKd
s:receipt :	EKGN@k
s:receiv by	DNMMIa
s:receiv payment	AMOPPa
s:receiv thank	aJRHAE
s:receiv you	aLLMMA
s:recepción por	OGBZ;V
s:recevrez ¤	:CIHGh
s:rechnung #	<=<GFp
s:rechnung .	UE0]BO
s:rechnung fällig	u37KF/
s:rechnung vom	:IINKi
s:rechnung {x}	P><I@_
s:rechnung ⏎	>HFMJi
s:rechnungsbetrag #	dBINMA
s:rechnungsdatum ⏎	Ra;E<I
s:rechnungszeitraum {x}	R==G?Y
s:recibo #	S5IJJa
s:recibo salario	JMHOMa
s:reducción #	hICHH>
s:ref #	9F?I9q
s:ref debit	DIJOKd
s:reference #	jF9J?<
s:refund #	F@BG<e
s:refund ¤	;IJMHf
s:reg #	@L^MEH
s:register :	AKcL8H
s:register ⏎	MN:NKh
s:registration on	aL[KF:
s:registration {x}	_EgKA/
s:registrato {x}	EJeMB?
s:reiseversicherung am	DEV?RP
s:reken :	@EJNKd
s:reken {x}	VL<Ng:
s:reken ⏎	IMdNJ;
s:relevé compte	EEFLCe
s:relevé compteur	EE>A]Q
s:relevé zélie	HMFNLa
s:remain #	UGaL=0
s:remain .	^J=EX@
s:remain until	;NTLCW
s:remain ¤	NaBNM5
s:remedio ⏎	GD?J:l
s:remind that	VLdJD7
s:reminder {x}	6KKNJk
s:rendre le	@KGGf<
s:rendu le	<IGLJh
s:renew a	EODaEH
s:renew it	<IZEJO
s:renew on	E;QXIP
s:renew your	B?]?IH
s:renew {x}	JF>fS8
s:renew ⏎	aRIOE<
s:renewal :	;[ZTB>
s:renewal on	Fb:CKR
s:renewal policy	MN=KOd
s:renewal ¤	eEHaA2
s:renewal ⏎	j6^?C6
s:rent #	k00F9F
s:rent due	dJKOD<
s:rent for	eL>M>C
s:rent plot	FNCNLc
s:rent the	_E:I:M
s:rent we	BLKOLb
s:rent ⏎	9MJNMi
s:rental #	<^VMJF
s:rente #	7:?LGn
s:renueva el	J97FLk
s:replacement ¤	aNKNKB
s:resident #	FIdNB@
s:resident the	DK<LIh
s:rest #	X?KFDM
s:rest {x}	.I4J2}
s:resta fino	8J4]8]
s:reste jusqu'au	7GAaUQ
s:reste payer	JF>JJa
s:restmüll {x}	>>=MAo
s:result be	AHBNAk
s:return #	eGIM>@
s:return :	K=CMAa
s:return by	;IGM^L
s:return slip	UJWXL-
s:return the	ZK8HNO
s:return to	BI@M>h
s:return you	9HCM9k
s:return ⏎	GM_L?B
s:rilasciata {x}	BIeNF@
s:rilasciato {x}	FJaIAB
s:rinnovo :	D@[TCP
s:risulta .	cF9I@L
s:rm ⏎	a?2J=N
s:road ⏎	6]JHaD
s:rogamo abone	iJMLG9
s:roll for	@K@KMe
s:room ⏎	HC8LdC
s:rosa ⏎	LL>NBf
s:rs #	gG%DU@
s:rs .	^GEL@G
s:rs is	eMIMJ:
s:rs ⏎	a>/].L
s:rufen uns	?M?Dg<
s:runs on	aAmAJ1
s:runs to	TG7KIg
s:runs {x}	e@*RJa
s:règlement le	dHFF^5
s:régler le	[B;CMN
s:régler troi	aGFNGB
s:résiliation le	>L?eH>
s:rôle exécutoire	HKGMCd
s:röteln :	DJAMEh
s:s #	fP@@[6
s:s .	M<DF4k
s:s date	BLCG>m
s:s {x}	BKnMG1
s:s ⏎	cQ-7DM
s:sa #	>KDKCd
s:sa ⏎	KJ<MHf
s:safety ⏎	IJWL<]
s:said .	eFPLE:
s:saldo #	O*G@=a
s:saldo .	@FKNKd
s:saldo il	bDHJX:
s:saldo {x}	4=qHF4
s:saldo ¤	F5ZFFV
s:saldo ⏎	WH[JG>
s:sale :	@K>MCi
s:sale the	DLANGc
s:sale {x}	;C3L<t
s:salt ⏎	>KBLc>
s:samen #	h9<DAC
s:sans de	ZGO[[.
s:sarà il	S;7C<b
s:sarà in	/]KNIX
s:sat #	>JGK7p
s:sauf vous	HM>aHH
s:saving ⏎	?L:JEk
s:say by	0D24lR
s:sc ⏎	<KQMIW
s:scade {x}	5S9GdL
s:scadenza #	dCaNN8
s:scadenza :	?RZW?J
s:scadenza ⏎	R",?K[
s:scaduta importo	6EJOLn
s:scala ⏎	KL<J<j
s:scan on	3FFLR]
s:schedul date	L<@FYX
s:schedule payment	eBMMJ=
s:schedule period	LM5ONn
s:school by	aNII:Z
s:school ⏎	Z=KIMQ
s:schrijven af	DbKNK=
s:schrijven bedrag	^MMNN7
s:schuldenaar kristof	FLJMKa
s:se .	XD@>OS
s:se a	?i?DY5
s:se ante	?>;B=i
s:se cada	@;TQ>]
s:se de	8jS[?4
s:se el	OMM5;W
s:se en	PG2OQZ
s:se hasta	6IT9Wa
s:se la	5aP_99
s:se le	/Lb87S
s:se par	@a>?BH
s:se por	T7HYLL
s:se renovado	cIB:a7
s:se sola	=[6CGX
s:season #	AZc_>5
s:season on	6NBNAo
s:second #	oGGLE2
s:second due	GIJK>^
s:second on	gCCIA>
s:second ¤	P?GM]I
s:second ⏎	bGWJ:?
s:seconda #	G@JML^
s:seconda ¤	eBJIEB
s:see by	_I@J9M
s:see in	_NBM<M
s:see on	XH8L3V
s:see one	JMGNMb
s:sehr frau	<YQCNO
s:sehr herr	:GQAQW
s:sein ⏎	?HSA@d
s:seit .	SKMB6a
s:seit ⏎	;F^A=O
s:send #	mFII0M
s:send a	8L<Zj3
s:send back	1JaCCR
s:send by	]F8GJH
s:send the	FK:Bm8
s:send to	[B=I5_
s:send your	TKRIZ?
s:send ¤	QEHL?U
s:sent your	<HCM=k
s:sepa erteilen	EGLKKa
s:sera .	_<OCIK
s:sera au	;VCG=d
s:sera de	>XfFF:
s:sera le	=hJF1M
s:sera pour	;N9B=n
s:sera sur	4d<@QG
s:sera à	=AAKBk
s:serenazgo s	PaIHF=
s:serial #	<ASJCY
s:seront le	2;WF>a
s:server #	BGHNNc
s:service .	>J>LaM
s:service :	/=U?-f
s:service for	gHBMI=
s:service on	6IpL=2
s:service s	7H^JBK
s:service {x}	8F^L8T
s:service ⏎	+?aE+S
s:session #	KHfD<G
s:session {x}	@KBM@k
s:set on	N;CJ=c
s:settle #	eIHMM<
s:settle by	aJ=DSE
s:sex ⏎	LNAOJa
s:shall credit	<FGMIf
s:shall on	3FWBDW
s:shall the	a?[H?B
s:share #	dJHNI?
s:share the	Fa?J?a
s:share ¤	M@HL;[
s:should by	QG8H3]
s:should here	WL@AHW
s:should in	XHFG+X
s:should it	1LFLCn
s:should to	OM=?aW
s:should with	PK<HOV
s:show #	=K<L_O
s:show the	[ZKJ;H
s:show your	4D[L>Y
s:shut #	aLFLAE
s:shut the	FM?N>e
s:shut {x}	HOAOEg
s:si abona	fLKEG<
s:si che	HJSD:a
s:si da	HHRO8Y
s:si desea	FN?W>U
s:si di	RHGQ:Z
s:si el	.G>A5s
s:si entro	+H45Fk
s:si está	WLA<b8
s:si il	'N](?Z
s:si le	=K;IXW
s:si lo	SM[Q?=
s:si ne	[K<QT6
s:si paga	mLHAH6
s:si réglez	jKJKL9
s:si {x}	aKCIe4
s:sich .	CK:TNY
s:sich bis	:M<<jE
s:sich ein	INEaMI
s:sie #	?E8@.o
s:sie .	;E6F8q
s:sie am	9[V;JS
s:sie aus	@FLMMc
s:sie betrag	dIHFCM
s:sie bis	L@-T[S
s:sie bitte	WI7Fc6
s:sie das	MGLMBa
s:sie den	a7?aa/
s:sie die	VT=[U=
s:sie drei	UE_@FI
s:sie ihn	aAUGJA
s:sie im	BHcO2>
s:sie kündigen	LNd>JC
s:sie nicht	3^-iES
s:sie uns	OJ?g1S
s:sie zu	h6IMH=
s:sie zum	QD@TZC
s:sie {x}	WIZK?F
s:sie ¤	oS@AF4
s:sie ⏎	aKAMJG
s:sign before	@N=JRZ
s:sign by	7H4TMg
s:sign return	DN^@BY
s:sign the	8a?I6g
s:sign {x}	UH=H@a
s:sign ⏎	aG8LaA
s:signor ⏎	.HAFQs
s:signora ⏎	ZG?IAU
s:sin #	=KAJFh
s:sin .	Q8NX3W
s:since .	VEcGW4
s:since ⏎	=JPIB[
s:sind zahlen	aNOPP?
s:sind ⏎	UXLB;Q
s:sint ⏎	9>9G;r
s:slip ¤	kMHM:A
s:so #	b>;H4V
s:so :	DEDI:l
s:so have	^NX?IB
s:so is	RL?L;^
s:so it	aJZEN3
s:so sie	QKQX7Q
s:so the	>W_Y8H
s:so will	4acMC@
s:so you	UIQEY@
s:socio ⏎	4?:AFv
s:soit ¤	b]@D?9
s:solde #	>DgLKH
s:solde le	o>FIF1
s:solde ¤	W0FDCU
s:solo {x}	?L4J@o
s:somme .	[8>K>K
s:somme le	_C>C;U
s:son le	2BUB/g
s:sono dal	MMBNGd
s:sort by	gNJKD;
s:sous jour	KLDLDc
s:spend #	7H;K^V
s:spring :	eMOOM<
s:spring {x}	jLBMM=
s:spring ¤	k>BK;;
s:spätesten {x}	@H@MTZ
s:sr almansa	bGLLL?
s:st #	eXEKH9
s:st due	pJOON0
s:st hospital	@ECMf@
s:st notic	DJFK?e
s:st on	]?ONDQ
s:st paid	<DHMFi
s:st scout	LNFMBf
s:st ¤	SkFKJ%
s:staat .	e;8@3R
s:staat op	@[^FQA
s:stand on	QMdMK>
s:stand ¤	]=DNMG
s:stand ⏎	:L7GSn
s:start #	GMJL=[
s:start and	BNhMF=
s:start on	V;;HaE
s:start the	VBaNT>
s:start {x}	,[J=8a
s:start ⏎	;@VB@W
s:stata .	^CYE;C
s:stata il	CLDMDa
s:statement .	JMFMLa
s:statement :	ED7LEr
s:statement account	KF;LDa
s:statement be	CEANHg
s:statement due	ZFAK;K
s:statement for	=LBMHe
s:statement the	>O>N_R
s:statement this	GM?NL^
s:statement to	LM@NFf
s:statement {x}	>E2IDq
s:stato il	DJIODe
s:statu #	e84GEF
s:statu ⏎	GN?NCd
s:stay until	8K8E<o
s:stellplatz geschlossen	KNgJF:
s:steuernummer #	CLHNLd
s:still .	aNBJFJ
s:still after	aK8LFF
s:still on	cJDMJA
s:still the	Ma?]V3
s:stop midnight	<MSJMR
s:stop tell	ANCg1a
s:stop the	8WZGDN
s:str #	BK@J[^
s:street #	EJ>KHe
s:street {x}	IOAN>g
s:street ⏎	fJ?J3E
s:student is	HMOG9Y
s:studio ⏎	aKEHEL
s:su #	4WOKFY
s:su .	7M=]UO
s:su :	BL=G@f
s:su ante	:54GgP
s:su con	BK<BKc
s:su de	:Wb@2V
s:su del	<^GGBS
s:su el	dH@:JO
s:su en	6gCIL?
s:su es	NYiDC6
s:su está	EN[H8_
s:su se	@=WIDT
s:su vence	AJaNNF
s:su ⏎	Z^=P3?
s:sua è	9EJC8e
s:subscription on	6cXaF3
s:such .	:H8J@m
s:suffit nous	EJ;aU?
s:suit ⏎	CBHNIc
s:suite notre	JLHNIa
s:suite votre	IJILGb
s:sul conto	6WCH@]
s:sum #	T=>IDW
s:summe ¤	lIGJH>
s:summer {x}	mLKOK5
s:summer ⏎	jMKMB;
s:summon appear	COCN=i
s:suo :	69CMFm
s:suo di	>DVMEb
s:suo il	DeSMC<
s:suo ¤	8<XF@a
s:supply fit	gKOON;
s:sur #	a7AIFR
s:sur carte	3SSB:^
s:sur compte	eI20HM
s:sur ⏎	EL@DIf
s:számla :	o9-A-7
s:séanc #	bHAOLB
s:séjour le	FGUBa@
s:séjour {x}	ML:NKi
s:série #	FLBNKf
s:t #	TERK8X
s:t {x}	:<JX2b
s:t ⏎	=5VG^K
s:take #	Ek9CG=
s:take from	]*HLJa
s:take on	U:;H:d
s:take to	cILAN=
s:taken of	]^@LD?
s:taken the	W@9L@U
s:taken your	Tf<ES=
s:tard {x}	aH<=;c
s:tard ⏎	EECMAi
s:tardar {x}	PE9S-e
s:targa #	:@_F8T
s:tarif #	8OZ9<O
s:tasso %	BLfLK9
s:taux #	:FkMK6
s:taux %	?KgKK7
s:tax #	O??I?^
s:tax ended	>NFLJe
s:tax first	gMOPO9
s:tax for	>K2L@q
s:tax if	lNJMI2
s:tax payment	lEOOM6
s:tax to	6IYLFM
s:tax ¤	MC?MLW
s:tax ⏎	]CLI:P
s:taxe #	p@GMF3
s:tb #	?^XGJE
s:te #	G1:H4f
s:te .	@]<EXL
s:te :	KI,aLQ
s:te betaald	5JJKGk
s:te door	^>DKDH
s:te el	OPa<1P
s:te la	AF:@Fc
s:te op	tY==G-
s:te que	fFXF=<
s:te tegen	[>AI9P
s:te ten	aG@?;S
s:te voor	M@;G7d
s:te ¤	eB99?G
s:te ⏎	a?TD9E
s:teilen uns	<NVEZ@
s:tejado .	bGLLL?
s:tel #	FJAMBl
s:tell before	JNEDdA
s:tell by	4G3b]+
s:tell office	9LFT=e
s:tempo a	YI7D>Z
s:tempo al	TA8?TR
s:ten days	4M6CGp
s:ten op	C9OaYD
s:tenancy on	IL8NJi
s:tenancy the	7K]MIH
s:tenancy {x}	KNBMJc
s:term #	z5ODG/
s:term :	0FOD:_
s:term due	vC<L74
s:term fees	GA?ID^
s:term for	VK_J??
s:term month	=HREIS
s:term on	7JmK<A
s:term rs	aODNKC
s:term the	FIKEBa
s:term this	FLAONc
s:term to	DLRI<V
s:term {x}	2EME9n
s:term ¤	sHNOM,
s:term ⏎	_FYH8C
s:termijn betalen	hAMNM:
s:termijnen ¤	@iFLF:
s:termina {x}	B^4:=[
s:terminant #	B_?ABJ
s:termine elterncafé	DLHLbB
s:termine pagamento	bD;H@L
s:terug ⏎	:GAEVf
s:teruggaaf m	0GMNNo
s:test on	DE4J]X
s:test {x}	CMcNEB
s:test ⏎	AE@ITa
s:than .	LJ@IGd
s:than month	SLXE=S
s:thank !	CIGMAg
s:thank choos	jFBON;
s:thank your	;KFN^W
s:thank ¤	qMMOO/
s:thank ⏎	LDHD9^
s:that #	kAIF<A
s:that by	aI0>_=
s:that can	:NLC.h
s:that due	JL<LBa
s:that have	XK5Y[A
s:that hold	PJWH8S
s:that is	UFda<1
s:that passport	LOqME.
s:that the	;FXHb?
s:that to	@HLX0b
s:that were	KOGOJa
s:that will	BKLNLc
s:that {x}	cH8I;S
s:the !	CI7EWV
s:the #	[3X>CN
s:the .	Z0EOEU
s:the :	Y6L@HP
s:the ;	ULO^5B
s:the ?	[K?G?Y
s:the about	5K8K_V
s:the above	YJTQ4O
s:the account	kE6CR9
s:the after	cZZ>O.
s:the amount	YE;C?Y
s:the and	H;T7aG
s:the are	GCC9>g
s:the arriv	5GYFE_
s:the as	QK^H>M
s:the asking	.MFG?p
s:the at	nE?>%J
s:the back	GBl>7D
s:the balance	ON?JHT
s:the before	fP3GQA
s:the begin	[L_M@>
s:the being	P>[H<M
s:the below	KF7[D]
s:the book	hJ7L>@
s:the branch	ENCN=j
s:the by	P>IJf<
s:the call	aKDB]=
s:the came	@LHNKf
s:the card	.VoC5A
s:the centre	7IKB4j
s:the certificate	GMcNG@
s:the clos	oGNIW0
s:the club	PL^M<L
s:the come	aD_J=@
s:the company	]L6LES
s:the contract	UIP:7W
s:the cost	uMDMB*
s:the course	>J9L]T
s:the date	IF9>Lh
s:the dated	MJ7IF_
s:the days	hK2I>G
s:the debit	9WDGGV
s:the deposit	JHGNBa
s:the desk	TK4SaB
s:the due	?B7J4p
s:the ended	BL=MKc
s:the ending	TfXB>;
s:the family	KLbNKB
s:the fee	_V6A9H
s:the finish	2JmNI<
s:the flat	9L8N@m
s:the for	N@:J[X
s:the form	EG<Y_D
s:the fund	aL@J8M
s:the gate	<LFMDd
s:the gets	aH=H[;
s:the give	aI8I;K
s:the go	DFYJ7_
s:the goes	W@JI:T
s:the half	mKJM>7
s:the has	TB</"o
s:the have	7J=GQj
s:the held	COMODb
s:the holiday	JH>LFa
s:the home	IM=W:g
s:the house	UJ@KKW
s:the if	?I?ORa
s:the in	H<PUPR
s:the insurance	JJmNK3
s:the isn't	pMDG?4
s:the itself	YCMI>Q
s:the know	?M?:eU
s:the last	=KDJ@e
s:the latest	SK7JRS
s:the lease	;aPL@I
s:the leav	X;=KF[
s:the lesson	RJaH5L
s:the letter	gHLMJ<
s:the licence	BMTM@T
s:the line	DKHLAc
s:the list	1HEBbQ
s:the man	[JDL5T
s:the meet	^HDL1M
s:the money	bHBL?F
s:the month	<IZKDS
s:the must	>DBP(r
s:the no	>JFHaY
s:the not	YL<H2S
s:the number	9I_GSG
s:the of	]JQM<K
s:the off	HLGLEa
s:the office	aEJRb,
s:the officer	ANRGi3
s:the op	VLBM>S
s:the open	;JAI:o
s:the or	jKLb..
s:the orchard	9KFKAk
s:the out	WJ8JSQ
s:the park	GNBGAc
s:the part	=G4B:l
s:the payment	GYaK6H
s:the period	VD@CC^
s:the plan	;HfF<@
s:the please	WJJM:]
s:the pool	CMSK@X
s:the portal	SETUU>
s:the premium	FcHNN@
s:the price	[YaF67
s:the r	^JAM;O
s:the rate	?c]MGC
s:the rent	XG5LFQ
s:the report	3K[J]F
s:the road	I>>J]I
s:the runs	.FGG@e
s:the service	ZKSKX?
s:the shall	ADIICd
s:the should	/JFFVb
s:the shown	BDNOLb
s:the shut	ZEVI<F
s:the side	8OAMBj
s:the slip	W>WBa@
s:the so	LCN>VR
s:the st	mC@MJ7
s:the stand	hDBLB<
s:the start	UIAM+a
s:the stay	GN?LFd
s:the stop	;E]BBP
s:the sum	YB=C?W
s:the tax	gH6MI?
s:the term	FCNQ6X
s:the th	Va3H7N
s:the that	IB->Qh
s:the the	b:9G6L
s:the three	[L;L;[
s:the time	VaQH@A
s:the to	W9UK@L
s:the two	cJaLG5
s:the under	NIXa@:
s:the until	9>R;VT
s:the was	)IVHN]
s:the we	ba<Z9<
s:the which	_KBL=J
s:the will	=B1@8}
s:the with	T?U9a<
s:the year	S;ZUT>
s:the you	P?NC2a
s:the {x}	NKCI=a
s:the ¤	bh6F76
s:the ⏎	[3E7YL
s:their to	GJ<JSb
s:then #	[9HMJU
s:then on	c;EOJH
s:then until	aILNMO
s:then ⏎	BHHGAh
s:there be	?JBM=m
s:there no	MIII;a
s:there noth	>H=OEl
s:therefore on	aNWJL=
s:these :	r<?NK3
s:this .	jL'6UI
s:this :	QAK>6^
s:this agreement	LN?NKe
s:this be	UTWJ>G
s:this by	I>N]RH
s:this cover	VE:AFg
s:this direct	AiNMH:
s:this ends	LLaIMA
s:this from	]]IOE@
s:this is	:?ZDIW
s:this on	J@CGO^
s:this shall	:HXF>T
s:this since	EN@MKg
s:this the	_AVH5D
s:this to	DIFEHd
s:this until	PFO@UJ
s:this what	0iGNLE
s:this will	;[YNJO
s:this with	PJVI;T
s:this you	ZKBDa@
s:this your	DX>LCT
s:this ¤	R;=KEc
s:this ⏎	VK:LEe
s:three .	Z>O?0T
s:three :	I1=IFb
s:three and	LH[F?N
s:three ⏎	jELO?@
s:through .	YKUJ>H
s:through door	a<<D:Y
s:through {x}	fW9MC9
s:ticket #	;ING8f
s:ticket :	aD8L7P
s:ticket to	@LGDb>
s:tien el	>K]^?.
s:tiene el	aG8Z8Z
s:till .	aMENCK
s:time #	CJ5IRg
s:time to	aMATT>
s:time ⏎	SCRE1c
s:tip de	JJBLGb
s:tipo %	:LkJI3
s:tn valido	LMaMJC
s:to #	]ZC=MJ
s:to %	AH4NBq
s:to .	MaFIRL
s:to :	HEIX>[
s:to a	G>9-nH
s:to about	KNFMHb
s:to account	.L;KAs
s:to again	7J9GcW
s:to am	@L?NCm
s:to are	aN>b5>
s:to as	@LGKcG
s:to back	]K;K[?
s:to bank	E6KGQ^
s:to before	NG1NH]
s:to by	HT'MXS
s:to card	CS=]4_
s:to check	8<TOLg
s:to clear	jMJME7
s:to clos	;LFM_O
s:to close	=IPHBV
s:to court	>L>Lk>
s:to effect	EMcLD?
s:to end	0F^F?N
s:to for	6[RBdA
s:to form	WLCK8Q
s:to from	aF<GGX
s:to given	aJ>G]0
s:to hand	KHBFbF
s:to here	dOFND=
s:to in	aL=^CI
s:to includ	XCO[N@
s:to it	e2"_2[
s:to lodg	VH>JWE
s:to no	HcD];@
s:to not	?D1E@q
s:to of	@MaL_>
s:to office	RNFHa8
s:to on	IFHDBa
s:to or	DMYF]@
s:to our	3J]ATK
s:to out	4B^a5H
s:to paid	e@;D9H
s:to please	=M>Zb<
s:to pm	?N]IXD
s:to public	BN>NDg
s:to r	6JWNE^
s:to return	:JILaW
s:to saving	6fBNJC
s:to settl	zJ9J7(
s:to so	8LbNUC
s:to tell	@OLb;_
s:to that	LH@a1Z
s:to the	A;MZJ[
s:to this	hC;I4K
s:to to	]^TK_2
s:to until	%C]:j>
s:to up	.=aD^F
s:to us	bCBNHG
s:to visa	SY7JDO
s:to we	8K6Nba
s:to who	@NENXU
s:to with	eGLRD6
s:to without	[MDKY?
s:to you	"E9?N~
s:to your	d-YB8M
s:to {x}	.ER?:j
s:to ¤	^O=B0N
s:to ⏎	3U-adM
s:today #	FHLMLa
s:toll :	Fa6H[@
s:toll ⏎	S@@NJa
s:too ⏎	<]AEGR
s:took on	IK=NDh
s:top up	gBANG=
s:tot .	8SZ_BB
s:tot met	P8]WED
s:tot ⏎	a=7I;Y
s:totaal #	YO3DBO
s:total #	Se/AXB
s:total .	XZAK>H
s:total :	E:BM=j
s:total monday	d7JNHB
s:total pagar	aO=LI/
s:total pay	|>OON(
s:total ¤	WR">OQ
s:total ⏎	VYAF?@
s:totale #	HZ0?7Z
s:totale ¤	SX(D[H
s:totale ⏎	Pd<G?C
s:tour #	QKCL@b
s:tout ⏎	HLDN:k
s:tran post	JMKOIa
s:transferencia del	BIKFEc
s:tratta lugo	MLcMK>
s:travel ⏎	4GMCaP
s:tre .	TB;I:]
s:tre prima	HGj>=9
s:tres :	PH@E^I
s:tres de	^R?IT<
s:tres igual	YZCNL7
s:tres ⏎	CM_F:M
s:trial on	]@LEDP
s:tried collect	DCOOOd
s:trim #	CKIMLa
s:trimestre ⏎	e>MNN>
s:trip #	I@=B^W
s:trip :	AKdMG@
s:trip the	]EAI:a
s:troi .	S6?HXS
s:troi :	X:7KFR
s:troi ⏎	NWXK;L
s:ttc #	EGIGdF
s:ttc ¤	UN0D[I
s:ttc ⏎	LS=KBU
s:tu .	:I2[WZ
s:tu de	h@a;;(
s:tu el	;g;J];
s:tu grati	CAK_@O
s:tu termina	ZIWNL4
s:tuition amount	aKONLB
s:turn on	=K7MIp
s:tussen en	:?6CdN
s:twee :	t9FI>1
s:twee termijnen	LcGJ@C
s:twelve month	=JaLLJ
s:two #	LE7NEe
s:two .	Q7pH=7
s:two :	m<?KA:
s:two and	:FKHV[
s:two before	Kaa<?7
s:two for	4KBIaM
s:two from	DJ?Md@
s:two of	Q_<LGI
s:two swept	DLGOJe
s:two ¤	V?^HLD
s:two ⏎	P?]KBI
s:type .	7J>K<r
s:u #	q5UFZ1
s:u .	VE;B6a
s:u :	<A9K5t
s:u ?	@K=0Vo
s:u bedrag	_HLKY9
s:u dan	VT<GEQ
s:u de	QTWX/H
s:u een	;[5aZ=
s:u het	OV;F@a
s:u in	k@GI>;
s:u niet	6YGOUO
s:u nog	VC-U/g
s:u ons	_CV=6N
s:u op	Z24TAV
s:u tot	[[:HQG
s:u van	?F<HVa
s:u vóór	AD5cF[
s:u ¤	;GJGFg
s:u ⏎	V>RIa>
s:uhr ⏎	;DMEUa
s:uitbetaald ⏎	20KNNs
s:uiterlijk bedrag	d?HNLA
s:uiterlijk ⏎	YH@J[C
s:uiterste :	UB;Wb2
s:um bis	kEFCI<
s:um jahr	CL:fI?
s:um monate	CZ4iA:
s:um uhr	<E8L:n
s:un .	(9VL]J
s:un a	ZLI[_3
s:un ante	aJcL49
s:un de	0@+b_P
s:una .	RHX[2D
s:una de	?HR@YL
s:und #	[]QGE>
s:und .	=I<I6p
s:und am	:aWLML
s:und bis	a<RS.O
s:und sie	>Gf?H=
s:und ⏎	O<+:Hj
s:under plan	IBAd>P
s:under s	YF>I@W
s:une de	IKcKG@
s:unit #	S19IE[
s:unit on	<J<N>n
s:unit ⏎	CYWK>O
s:unles #	iM@KH<
s:unles hear	1H9iQ;
s:unles is	ZJ5c@7
s:unles receive	NH@P[K
s:unles tell	BLCh8G
s:uns .	OL4JBn
s:uns bis	;LQaIQ
s:uns bitte	BNZZ5K
s:uns zum	?H:ZE_
s:unsere vom	IL<KKi
s:until .	5XFAJb
s:until :	=McLGA
s:until and	GN=^ZF
s:up #	FWQ=,X
s:up .	HZ>I9X
s:up date	_MUJB>
s:up due	6C9Jo3
s:up the	cD[E*G
s:up {x}	;=3E,{
s:up ¤	30?L]i
s:up ⏎	a8dH2;
s:ursina geb	LMCMMa
s:us #	c4FD[D
s:us by	RHVYK6
s:us close	BJUe8C
s:us later	YM:VQ>
s:us look	=NGKdC
s:us or	IM^[:6
s:us that	CG:LDk
s:us the	cUVX6:
s:us this	gLYI8<
s:us you	IM:CeG
s:us your	^H=BKa
s:us {x}	0F[;(q
s:us ¤	gBKLL:
s:us ⏎	WF=G?X
s:usd #	DIKMNa
s:use by	4FkE6C
s:use {x}	=H6JGm
s:used to	AOJJ@b
s:utiliser le	9L[?UB
s:uur het	IFXK?U
s:uw #	TAK;3^
s:uw .	07UAT]
s:uw :	;a^JTI
s:uw is	F2Y?M^
s:uw loopt	EFg@>B
s:uw moet	G@@Sg.
s:uw op	GR6JYQ
s:uw te	:H[A]C
s:uw uiterlijk	NHYK+Z
s:uw van	/XAC[R
s:uw verloopt	MKaEW=
s:uw verzeker	==T:AZ
s:uw voor	>JK]>V
s:uw vóór	1G1>ZZ
s:uw wordt	Q;8R<g
s:uw ⏎	dC8H4J
s:v #	>K9J<n
s:v ⏎	DH;L=n
s:va entro	UCKKg3
s:va in	aMG@]7
s:va {x}	<d:KBJ
s:vak nr	MOCOKa
s:valable {x}	UH^Ga8
s:vale al	?Gf;2H
s:valeur débit	EEIKHe
s:valid :	?G]F?H
s:valid {x}	HHdI;D
s:valida al	WGdG=9
s:validity {x}	LNlNJ3
s:valido al	:G^C;K
s:valido {x}	LNkMH6
s:value #	3BeJaD
s:valuta dare	GDHKHd
s:van .	TCLDaA
s:van en	HJ?KAi
s:van euro	Z@AC<b
s:van jaar	A@TN:a
s:van op	aGbM88
s:van reken	UaPI>B
s:van the	aHEK[@
s:van ¤	gL7B<>
s:van ⏎	FAB=Ra
s:vat #	YP8LI]
s:vehicle #	>IKL9f
s:vehicle for	=KYKLL
s:vence {x}	VJINb;
s:vence ⏎	M?@DD]
s:vencimiento {x}	BT[F<F
s:vencimiento ⏎	i%.=HN
s:venete c	CKIMLa
s:verlängert um	BK;gG?
s:verrà il	@c>FX;
s:versare il	LDGG?]
s:versement #	^"?HJH
s:versement le	Xa<G@=
s:versement ¤	E8JKL_
s:verser le	lBII=7
s:vertrag bis	IMZ>DL
s:vertragsbeginn ⏎	EGaE?E
s:vervaldatum ⏎	N54EaE
s:verwachten op	d=HKd0
s:via #	/3A@_T
s:via ⏎	=JEVFf
s:vigencia del	DDaKJF
s:vigencia desde	aF6CGa
s:vigor el	:GdG;H
s:virement le	]?JHFH
s:viré votre	E4LNLm
s:visa #	2aHIDU
s:visa a	IGELHb
s:visa this	MLbON<
s:visa ⏎	RF?MDd
s:visit #	FGRL@[
s:voldoen #	f>EBDE
s:volgende :	aP?DRA
s:voluntario {x}	jJCLL7
s:vom #	:@FSKh
s:vom .	HFNK?Z
s:vom bis	P@V>+X
s:vom ist	VO<HB]
s:vom und	IMDLJd
s:vom ⏎	c/4>DK
s:von #	VOgJ@5
s:von .	FH8IVb
s:von bis	VEND/W
s:von eur	U2FJGg
s:von euro	N[>ADQ
s:von konto	R^FIE8
s:von monaten	DJn<I3
s:von tagen	QF=IZO
s:von wochen	8FKXAX
s:von ¤	N50M:m
s:von ⏎	AIK@;c
s:voor #	)<LYT]
s:voor .	8BIZQX
s:voor eerst	:dCFBL
s:voor jaar	DXZD4Q
s:voor ¤	NI?K;a
s:voor ⏎	_58K2]
s:vos seront	;HUHIV
s:vote the	;LBK[V
s:votre #	[C^DV>
s:votre .	a86PTL
s:votre :	O]J6dA
s:votre a	8<@ABk
s:votre au	A>-KSf
s:votre avant	ND9Ra8
s:votre d'identité	JJRJ]<
s:votre de	>MZ;A]
s:votre doit	OL<i=9
s:votre du	Bh9Ca=
s:votre en	HFX^:F
s:votre est	L.G1Qd
s:votre foncière	j=KMJ;
s:votre habitation	BMpFE-
s:votre le	NO=?9^
s:votre part	YID@W@
s:votre prendra	XI>FF]
s:votre se	<WVOEJ
s:votre sera	NP_=9E
s:votre à	[C^C@B
s:votre ⏎	=NCD>f
s:voucher amount	w:KNL(
s:voucher ¤	mMOPN5
s:vous #	+X696t
s:vous avant	aI<X4V
s:vous de	a7-RHT
s:vous jusqu'au	jC-Bb"
s:vous la	mCFV8P
s:vous le	IE:XD^
s:vous nous	WMDCc4
s:vous résilier	JKQ_?:
s:vous versé	A?HMIg
s:vous à	Z?4IeD
s:válido el	CMHD@_
s:vóór .	9A[BMU
s:vóór op	_CYH6D
s:vóór ⏎	b:3L8D
s:w f	KHaJ>E
s:want #	fK?E<B
s:want by	MMFL_<
s:want money	QKEK=Y
s:want renew	RMfRC;
s:want stop	AM]X:Z
s:was #	4]PI>]
s:was .	WCB<VM
s:was and	DNdMIC
s:was at	GOLOJa
s:was before	MO>NMa
s:was by	=@7GJp
s:was for	7KgJGI
s:was from	?HSNM[
s:was in	6J@Fae
s:was on	N@aJ;S
s:was out	HOAOMa
s:was to	R@.I<k
s:was {x}	SF@N<b
s:water #	O=KMI_
s:water be	GI=NJg
s:water your	INHOMb
s:we #	_8VC5J
s:we ask	aK^J:1
s:we at	SHBL>[
s:we by	NS@HET
s:we charge	mPFGI3
s:we clos	;L_KDK
s:we collect	MaDKI@
s:we de	?_HHAM
s:we for	c>KE)P
s:we from	8B+fLN
s:we have	ICEiBG
s:we het	[HS=>P
s:we hold	^[4CTC
s:we in	TI:BTU
s:we it	Y93HLa
s:we off	PAGF:a
s:we on	HV5XD[
s:we op	+P_BWA
s:we pay	0HLL]k
s:we put	.D=ICt
s:we receive	_NFKZ9
s:we send	9JFNHl
s:we take	RM>]AM
s:we the	]3;WCN
s:we this	gHVKE<
s:we to	M94M@l
s:we uw	EHME@a
s:we written	DMHMKd
s:we you	,7dA>g
s:we your	U4-HXc
s:we'd grateful	fNLLD:
s:we'd to	<K:ZBa
s:we'll again	RCGJ;Y
s:we'll it	F1T;aN
s:we'll on	_<TId4
s:we'll the	OT5T*Z
s:we'll this	4aIMHT
s:we'll to	XES>5]
s:we'll you	3I7LIt
s:we'll your	Q_4C0O
s:we'll ¤	=p:DF=
s:we're for	:OMOKh
s:we're on	SNCJ:Z
s:we're our	9LULIX
s:we're the	aK;IDT
s:we're to	^G>M]>
s:we've you	;K[F;]
s:we've your	D=(DCr
s:week #	d4AMIM
s:week .	X;]AZ4
s:week :	QL[KX?
s:week hour	;KOOOf
s:week it	GOaCHF
s:week on	aaNCi%
s:week the	HFbN?K
s:week you	QE3I8i
s:week {x}	9IbL*S
s:week ⏎	RFBK>X
s:welcome ⏎	LN=OKe
s:wenn bis	PGOZ<I
s:wenn nicht	@Hn@>3
s:went on	=@7KGm
s:were for	aN<LFW
s:were on	FF=KCc
s:were the	>J^LKI
s:were until	aN?NFN
s:what left	eZ@MG4
s:when spend	JMANNb
s:which #	8DdMHD
s:which be	_V7JPF
s:which due	<LJMDb
s:which had	DNJOMb
s:which have	@NONLa
s:which to	aK=MBO
s:wie am	6OOAgE
s:wieder .	=EY^9K
s:wij de	a;TA7B
s:wij dit	Fg@G8G
s:wij het	;J9ZU^
s:wij u	g8L>PC
s:wij uw	X2LU3V
s:wij ¤	=AMGIh
s:will a	=H?NEm
s:will added	TW;MDU
s:will at	2DUG[T
s:will automatically	*gXAKG
s:will back	:JJODg
s:will be	R5SC<W
s:will between	IKCNEc
s:will by	4Z@K@b
s:will charg	#uFP>6
s:will clos	9FQLA^
s:will collect	<ZAL@Q
s:will credit	=BAOLi
s:will debit	eO0I@F
s:will draft	9ZMOOX
s:will for	U@bG:@
s:will from	Zd9E?;
s:will hand	7J?NIm
s:will held	;KHN^J
s:will in	B6QB3c
s:will it	MN+@Ch
s:will longer	;IcJED
s:will made	8IKONj
s:will mail	AJ9C]P
s:will off	a:FI=N
s:will on	a3??]M
s:will open	]KbLD:
s:will out	AMKJ9a
s:will paid	C?:MIh
s:will place	LNLODa
s:will post	AL=MBg
s:will put	i=@LD=
s:will ready	@F=N]O
s:will releas	?F?NCi
s:will renew	GEDFHf
s:will sent	UAFM@X
s:will shut	<K8MGp
s:will taken	af4K?6
s:will the	QKX?3R
s:will this	@[GJ>W
s:will to	A7oEW5
s:will with	?HaMGN
s:will you	6=dF0b
s:will your	B[B>/_
s:will ¤	Da:XGN
s:wilt dat	VNDc;I
s:wilt dit	VJNM[?
s:wind on	>J[KBL
s:winter ashore	GKHOIc
s:winter is	ZKUM>G
s:winter payment	0LHMEo
s:winter {x}	CM4KCq
s:wir :	V67A8]
s:wir ab	;eBG@D
s:wir am	.]8[2S
s:wir bis	HB4<Jc
s:wir dann	EGLKKa
s:wir den	WVUER@
s:wir die	DYaI=G
s:wir geld	aC;?HV
s:wir ihn	IbDHF=
s:wir ihnen	O?<DaT
s:wir ihre	cE5FYS
s:wir noch	RFAGd1
s:wir sie	l?<D2A
s:wir um	QDA=]J
s:wir zum	CI[@<[
s:wir {x}	3KVF>a
s:wird .	DI=JDh
s:wird am	:c5BGR
s:wird bis	:C>E[Y
s:wird dem	g[UB46
s:wird mit	Pg@JJ@
s:wird {x}	?ZBL:^
s:wit uw	MIAJJb
s:with #	Y:cIOA
s:with .	^F:EWE
s:with :	^L8MCT
s:with before	_K4CSK
s:with card	f>G<4M
s:with check	dE]MI8
s:with employer	MN@OLd
s:with from	2>YEBV
s:with is	T9WHVH
s:with of	dMGOI=
s:with on	aB[XV5
s:with payment	RdGOM;
s:with wage	2:BK9r
s:with will	?IjJ^1
s:with {x}	kMWNF2
s:with ¤	;D?LJj
s:with ⏎	GL?K^J
s:within days	V@JEXF
s:within hour	?NIKXZ
s:within week	CNFN9d
s:within work	8NHM=j
s:without up	JKP>c6
s:wo #	DLIM3o
s:wochen .	ELEL:i
s:word due	,IAKs3
s:wordt op	;h:G:H
s:wordt voor	GJkWK2
s:wordt {x}	T=@X9a
s:work #	T>=F>Z
s:work .	^A3JVO
s:work :	@LeM<B
s:work the	;LDI?e
s:work your	CK;OGi
s:world day	DK<LZU
s:worth #	=C]NJO
s:would been	9MMNKh
s:write us	=L@aQB
s:wrong us	@NGKe?
s:würden zu	EGLKKa
s:x #	]YWFK>
s:x ¤	_[AKK>
s:x ⏎	^9PDRA
s:xxx ⏎	KJENEg
s:y #	[G^>:B
s:y .	5Z/aOO
s:y :	1YKQOZ
s:y de	Y=a9+L
s:y del	=JWH?^
s:y el	NYhE>1
s:y hasta	8LG<aJ
s:y {x}	4CUKWU
s:y ⏎	8B_DGI
s:year .	<FkEX.
s:year and	D]aHI5
s:year it	=JcYF;
s:year n	XD>ILL
s:year on	RC^G4G
s:year the	0aYU7K
s:year to	8GRWQS
s:year up	>LTLJO
s:year we	8H[U@O
s:year you	?C]c@8
s:year your	3XaU8I
s:year {x}	d80?<Z
s:year ⏎	H?TQZJ
s:yearly advance	DKNNNa
s:yearly of	VV<NMP
s:york #	fBNOM<
s:you #	&8^B+w
s:you .	Q4_2SG
s:you :	aAREO>
s:you ;	1JTK;f
s:you a	5?FUOb
s:you after	7CJE>f
s:you ask	:OFIdH
s:you at	7J_K:_
s:you be	7;iBT>
s:you before	BF-MO_
s:you book	@NVN>U
s:you by	O[1OCY
s:you cancel	4ILHTX
s:you come	8KED_a
s:you do	=W0CfQ
s:you for	O<N>PU
s:you get	MK3J4k
s:you have	>>a4"h
s:you in	b?mC.6
s:you is	JNgKX1
s:you it	{?P5J"
s:you later	>KTWLV
s:you leave	CNMa7T
s:you make	_N8D[@
s:you me	fF5E3S
s:you more	JNOcG9
s:you no	<JaJ>[
s:you not	#EUa:k
s:you noth	/?LJBp
s:you on	_:<=GW
s:you our	aM@MDE
s:you out	8AOYaG
s:you owe	cMFMJ>
s:you paid	VD>M>U
s:you pay	iQ6>3B
s:you requir	aHbCB7
s:you see	/@FMEq
s:you send	7K]D-h
s:you settle	XNEI<U
s:you stay	=NhJCD
s:you still	=KMK7a
s:you tell	EM5Qc8
s:you that	aMaJG9
s:you the	m5MEX4
s:you through	cL=IBE
s:you to	VNhXA2
s:you two	8IYJ<Y
s:you until	WaEaP7
s:you up	aD>@?T
s:you us	OOG_=P
s:you use	AHgK8I
s:you we	?KeVS:
s:you will	<Y^LDC
s:you with	:E[?EX
s:you you	3JPIbI
s:you your	]BL7NM
s:you {x}	?BPJPX
s:you ¤	:25DLp
s:you ⏎	_3Da=A
s:you'll it	5LYMEf
s:you'll paid	/DENLr
s:you'll the	0EQKAm
s:you'll ¤	=DEMMg
s:you're .	VF;@E[
s:you're for	aLDKKG
s:you're the	YM?Lf9
s:you're to	%?K<]c
s:your !	8H<KgF
s:your #	X-dC0I
s:your .	O0]<GQ
s:your :	]V>ATG
s:your ?	?I>VZL
s:your account	JfIGMB
s:your again	h5<JBL
s:your agreement	h=_MN2
s:your aid	FM>NZa
s:your and	L_I<QO
s:your appointment	GL@MPY
s:your are	]EjI35
s:your as	HaWD<G
s:your at	d@W@d-
s:your back	]F,XND
s:your balance	?I]ONH
s:your before	B>NSJV
s:your begin	HI9MZS
s:your bill	YW4J4O
s:your box	:DWX7S
s:your by	E?%EOp
s:your can	EK@K?g
s:your car	>HWLD[
s:your card	X=J<YN
s:your certificate	FF6D_a
s:your charge	D=AMIh
s:your check	R:QJaA
s:your come	>E_KFK
s:your cover	R;NEOS
s:your credit	DIhMC8
s:your dated	,FJNLt
s:your day	0DDFLh
s:your debit	Aa=MHJ
s:your detail	4I7DeS
s:your direct	6hDNGB
s:your ends	R<u@:-
s:your finish	CEgMH;
s:your for	M/KMZQ
s:your free	GLdJ=?
s:your from	PT@G[M
s:your goes	9=VDFT
s:your has	;9NO@i
s:your in	G0RCSX
s:your instalment	Df?LE?
s:your is	K-V=LX
s:your laps	aKLCVF
s:your last	CM^J?K
s:your lease	=DV@cB
s:your licence	NKQU>R
s:your loan	HJWL?S
s:your matur	GIhME:
s:your membership	ADbFFH
s:your meter	?GKJQZ
s:your month	O6OM^F
s:your mrs	CDDMGc
s:your must	ZH+[WM
s:your no	?GaDSQ
s:your of	9Nd:1b
s:your order	X?6KbI
s:your park	CNoKD3
s:your pass	3E^FTK
s:your passport	HJGL=a
s:your pay	C9:MKg
s:your payment	ER<@5f
s:your pension	<F5MBr
s:your phone	?HBASb
s:your plan	Wg?UQ?
s:your policy	DK7KZi
s:your portal	bAKMKC
s:your premium	4R[MNR
s:your price	<MPMFV
s:your rate	8BVLKT
s:your read	CM?CbF
s:your renew	JaR]98
s:your rent	a;DJDN
s:your return	HF@GeD
s:your says	9=_J@I
s:your service	>K6NLq
s:your so	^KAG>R
s:your start	AJ0LFr
s:your statement	YB;LA]
s:your stop	CKcHJC
s:your subscription	SaP>8N
s:your term	=LkNK9
s:your test	GLAI;j
s:your the	^WBC9O
s:your ticket	JJ^C9U
s:your to	B6g_/J
s:your trial	BYfLK7
s:your until	YEY_#=
s:your up	^GAa3T
s:your vaccination	GN=Ef@
s:your visa	aI^L=:
s:your wage	>Y=LE[
s:your was	EECHOa
s:your will	ZO_5+A
s:your with	+[gGBK
s:your within	6I>N=m
s:your year	YYaD>7
s:your {x}	6G7FQf
s:your ¤	XR7F4T
s:your ⏎	R2F?VR
s:zahlbar {x}	W?AH<^
s:zahlen #	a2EJ<Q
s:zahlen bis	_JZH<A
s:zahlen bitte	eNOKGA
s:zahlen so	@FLMMc
s:zahlen ¤	eLMLL=
s:zahlung am	FFHLAb
s:zeit {x}	ESdLJ;
s:zeitraum {x}	^H8JEO
s:zeitraum ⏎	:E_E=N
s:ziehen von	8dMNMC
s:zijn op	<EBa1e
s:zijn weer	HHGLaD
s:zinssatz %	:EbB?I
s:zo #	ILCN?j
s:zone ⏎	DESH8U
s:zorg het	kEICD6
s:zu #	a>AC?U
s:zu %	9K7AHm
s:zu .	O<O5?_
s:zu :	dKKMJ;
s:zu bis	Z>VFZ<
s:zu gunsten	a4AFBL
s:zum .	+UX<Qa
s:zum :	HM@bJK
s:zur {x}	fDFKF=
s:zurück ⏎	5LJJb_
s:zusätzliche #	BGHNNc
s:zweite .	FLFKaC
s:zwischen und	IK:KCl
s:{x} #	WPI>LR
s:{x} .	MKA8Ed
s:{x} :	@IO>UT
s:{x} ;	=i<;^5
s:{x} a	a:GDTB
s:{x} ab	DA8?9o
s:{x} ablauf	;DGHD^
s:{x} account	GK@MFe
s:{x} after	3aWMHa
s:{x} again	ANEOKg
s:{x} al	UBaDW;
s:{x} and	^LIH9K
s:{x} annual	4EBK9r
s:{x} anyth	[OWNL@
s:{x} are	MIS99[
s:{x} at	aMAN>Q
s:{x} au	]BlD13
s:{x} aufnahme	MMBOLc
s:{x} b	@HiMA=
s:{x} balance	dHBM?E
s:{x} be	a<.J/S
s:{x} behandlung	JMDNKa
s:{x} bezwaar	9MA>WU
s:{x} bill	DK=LGj
s:{x} bis	>L7JgB
s:{x} by	2LBE:o
s:{x} c	;GkL?8
s:{x} caduca	FKjMI9
s:{x} can	hN>LH=
s:{x} canone	>?IMLj
s:{x} charge	CIGOIe
s:{x} class	JMHNFb
s:{x} clos	AM<N>l
s:{x} collect	N;6IdL
s:{x} consumi	LMEOLa
s:{x} corte	?KDMGh
s:{x} could	_OLHS?
s:{x} cover	>KHIJ^
s:{x} cuota	i4BNN=
s:{x} da	EU4F^O
s:{x} dal	GI9J;q
s:{x} das	3XUDXI
s:{x} data	?7aK>Z
s:{x} date	e;NT/B
s:{x} day	0I4IIr
s:{x} de	PKaP'T
s:{x} del	>KGLEh
s:{x} deliver	FMBJ<d
s:{x} den	<WOK<]
s:{x} deposit	QA>LHZ
s:{x} der	2PZF8X
s:{x} dernier	8J_TM<
s:{x} die	3XCKM[
s:{x} disdetta	FK:SNa
s:{x} du	HH?OGk
s:{x} due	d5_C>7
s:{x} e	LB8F6i
s:{x} einddatum	BAlG>8
s:{x} einde	GIdIG@
s:{x} el	AaD,"f
s:{x} en	D:J5Df
s:{x} end	8IjIK<
s:{x} ende	2ABF;d
s:{x} ending	W>eNL>
s:{x} ends	:FWDSL
s:{x} expir	CI}KD#
s:{x} expiry	JLdNL;
s:{x} fecha	Z:hI+8
s:{x} fin	Q>N63Y
s:{x} final	bBFNKB
s:{x} fine	GEdI@>
s:{x} first	_6KBNJ
s:{x} for	=L?NHk
s:{x} fr	aAAJ<J
s:{x} free	FL?CdD
s:{x} friday	:J;K>t
s:{x} from	-e&J:_
s:{x} fällig	U1VE/N
s:{x} fälligkeitstag	S>?HAV
s:{x} für	;KWA@a
s:{x} garantía	BJeMD@
s:{x} geldig	KMiLJ8
s:{x} gültig	ILlHF3
s:{x} h	7CQB(r
s:{x} half	YJALa>
s:{x} hasta	3L_T6L
s:{x} have	fJ<H4I
s:{x} het	QANB4b
s:{x} home	CMFM>h
s:{x} i	.GaH<e
s:{x} if	2>M8c^
s:{x} ihre	-C;DZj
s:{x} il	%7d;P[
s:{x} in	GTI<VU
s:{x} instalment	oENOO4
s:{x} invoice	;MLOMi
s:{x} is	MJ[M9O
s:{x} it	6CMZ'b
s:{x} join	MNHOFa
s:{x} kündigung	HL:f@B
s:{x} l	KLBOMb
s:{x} la	>HK1Bg
s:{x} las	AGgA(M
s:{x} le	AbU9VF
s:{x} les	9HFKaN
s:{x} letzter	2TMY;Q
s:{x} loopt	GIgJI9
s:{x} m	OCA<-e
s:{x} member	VF8E9e
s:{x} mit	@HAJ<g
s:{x} new	Va,K?V
s:{x} next	@MOBUP
s:{x} no	2YO9XS
s:{x} not	7K8M_W
s:{x} notice	GLBDJf
s:{x} nächste	8NFCd>
s:{x} of	?JaMEM
s:{x} on	TWAE4V
s:{x} op	^:-;ZO
s:{x} open	<L?AAr
s:{x} our	:LHN?g
s:{x} out	9HaNJK
s:{x} ouvert	MNFNIa
s:{x} paid	^H2H;U
s:{x} part	7JlG?5
s:{x} pay	vENHC,
s:{x} period	@G5LMo
s:{x} periode	LN=MNf
s:{x} please	UKS<MN
s:{x} pm	FI<M2o
s:{x} price	ALCOCh
s:{x} print	;J<JFn
s:{x} prochain	;=]CWC
s:{x} prossima	8=BL_M
s:{x} próxima	29SHcC
s:{x} próximo	,O1C5l
s:{x} période	JLEKKd
s:{x} rata	_;CONL
s:{x} receiv	7MILCj
s:{x} reminder	@ILOOd
s:{x} renew	9:CWCb
s:{x} reopen	DMENDj
s:{x} rest	a@3H@U
s:{x} rinnovo	G?8XC^
s:{x} saldata	AF@LJf
s:{x} saldo	aJJMLG
s:{x} scade	.<uK17
s:{x} scadenza	]IO==<
s:{x} se	1adF^0
s:{x} second	e=DI6L
s:{x} service	<IXH6X
s:{x} should	:I[I5^
s:{x} si	ZEFcW*
s:{x} sign	?M_J8[
s:{x} so	VW?I:S
s:{x} start	9J>a;M
s:{x} summer	_J=M@X
s:{x} t	@LCKKg
s:{x} te	g?8FEC
s:{x} term	CJ9L@i
s:{x} terme	IJhME9
s:{x} termine	P>eQ49
s:{x} thank	TG@KMS
s:{x} that	6LaK?]
s:{x} the	aL<C7Y
s:{x} then	e?FMa=
s:{x} there	<IIMFc
s:{x} through	AM>NEi
s:{x} ticket	?H;GBi
s:{x} to	;5qPa/
s:{x} tuesday	,FJL6x
s:{x} u	3;2=Ro
s:{x} uhr	M6g:T9
s:{x} ultimo	ISSO:P
s:{x} und	NA?FJd
s:{x} unles	L^DXD@
s:{x} uns	CMJOIa
s:{x} until	:HcH@F
s:{x} uur	HKaK:P
s:{x} vacacion	AIfKG>
s:{x} valid	?GpGA5
s:{x} valido	GNlIF5
s:{x} vencimiento	CJ_D.N
s:{x} vertragsende	IEq>F2
s:{x} vervaldatum	17<JBl
s:{x} vigencia	GNgLH<
s:{x} volgende	V;FLa>
s:{x} votre	;CYDTO
s:{x} we	a6YJ=F
s:{x} we'll	a1-DcF
s:{x} we're	RIBM@^
s:{x} wij	V@?G7^
s:{x} will	<IYNHV
s:{x} wir	g?QC9E
s:{x} wird	8GDJWf
s:{x} with	PJ:K?]
s:{x} wordt	DM=_AQ
s:{x} y	D=1@_W
s:{x} you	dAORBD
s:{x} your	G9AFZY
s:{x} zahlbar	VaDFI<
s:{x} {x}	Pj">@d
s:{x} ¤	VHGU>Q
s:{x} à	VBf8/I
s:{x} échéance	H1ZG@N
s:{x} último	JD:<:f
s:¤ !	;J@K8k
s:¤ #	SXXO@E
s:¤ .	gO;D+Q
s:¤ :	dh7WA'
s:¤ acompte	>EOOOc
s:¤ af	:dTJI;
s:¤ an	?]EASP
s:¤ and	_J0HTG
s:¤ are	[IVJ<H
s:¤ at	_G>LBK
s:¤ au	=BEJHg
s:¤ auszahlung	<A?KDg
s:¤ back	2DFJ:s
s:¤ before	eI@JIA
s:¤ beginn	a;KKa;
s:¤ bezahlt	AEENMf
s:¤ bis	d>?/AJ
s:¤ bitte	|KHC85
s:¤ cad	CGHMMc
s:¤ card	:=]GLV
s:¤ cash	2A[KA^
s:¤ charg	:FFKNd
s:¤ clear	AKGNHc
s:¤ come	Ja0IHR
s:¤ con	c?;LHL
s:¤ das	;VC:Ed
s:¤ date	Wb+>AD
s:¤ de	7XFLKZ
s:¤ deadline	>LHMJe
s:¤ del	K9Y;:Z
s:¤ den	<fJLHM
s:¤ deposit	SJIJ=U
s:¤ die	GJ<BCd
s:¤ due	NB7K;^
s:¤ each	_V=E8F
s:¤ el	QVM?UH
s:¤ en	J_VBa4
s:¤ entro	AV90"f
s:¤ er	e8HMIC
s:¤ est	@D;HJj
s:¤ excl	4ZDJNS
s:¤ exigible	fWHLF3
s:¤ fecha	Z37HCe
s:¤ for	X>(PGY
s:¤ from	W[6><J
s:¤ fällig	YU"D4H
s:¤ fälligkeit	Y,=KBR
s:¤ fälligkeiten	dHMOI?
s:¤ goes	ON9MKW
s:¤ has	]DAG4N
s:¤ hasta	=>aAJW
s:¤ hebben	GFHOMa
s:¤ if	eE?R.G
s:¤ il	S;<Q6W
s:¤ in	WO.?[H
s:¤ incl	Ya@GFB
s:¤ is	_T7G8M
s:¤ iva	2Ye@EB
s:¤ la	HW:O0W
s:¤ last	DKGKKa
s:¤ le	GT]98S
s:¤ leav	OdGKL9
s:¤ lieferung	aEGNID
s:¤ m	NV2JE[
s:¤ merci	mJNLJ4
s:¤ mes	4VZ@BT
s:¤ met	PA8KG]
s:¤ mois	5TBR;]
s:¤ must	eKI[<+
s:¤ más	1MP@Fk
s:¤ niet	aGA=HI
s:¤ no	M[:ZAD
s:¤ noch	xG:A41
s:¤ nous	eQ^965
s:¤ now	hAEOL;
s:¤ off	B@+GDt
s:¤ one	UE8MLT
s:¤ ontvangen	@GNNMc
s:¤ op	BO3a6^
s:¤ open	eHFIC@
s:¤ or	]KHH>P
s:¤ over	MABH8_
s:¤ p	8ZNVDR
s:¤ paga	DaAJc6
s:¤ pagar	CAGK:c
s:¤ pagato	@FJMNc
s:¤ paid	>9bIWQ
s:¤ par	5JaCEW
s:¤ payable	Q7aFCR
s:¤ per	I[UG<L
s:¤ periodo	RB=IIV
s:¤ plazo	X>;?>P
s:¤ please	mMNME5
s:¤ plus	cT3;<K
s:¤ pp	EGGMCg
s:¤ prochain	<bCTAD
s:¤ prélevé	BcMNL?
s:¤ reach	EDTICa
s:¤ receiv	L>^JJK
s:¤ rechnungsdatum	U?GJIP
s:¤ reduc	aNOOOA
s:¤ reward	<JfNN<
s:¤ scadenza	LZ"@EV
s:¤ se	NX:>JR
s:¤ seront	T;HMIW
s:¤ should	LGFL?]
s:¤ si	ZKDaU5
s:¤ sie	d@<I6J
s:¤ so	YMGM>S
s:¤ taken	A2ENLl
s:¤ taux	;FfHEB
s:¤ te	KUDB?T
s:¤ that	-DHMGw
s:¤ this	[L>H=Z
s:¤ through	aI=JAF
s:¤ tipo	:LkJI3
s:¤ to	lJLZ+:
s:¤ total	T@LKKQ
s:¤ troi	H7KLL^
s:¤ tu	FVDF@a
s:¤ uiterlijk	hGKLL:
s:¤ until	<D4MFm
s:¤ usd	cFJMLG
s:¤ vence	?aGMLQ
s:¤ vencimento	ZY<IJ2
s:¤ vencimiento	QX6A1U
s:¤ versement	i9BJD?
s:¤ voldaan	:>dMGI
s:¤ voor	VT>JCO
s:¤ votre	e-CGEa
s:¤ vous	a=>FPN
s:¤ vóór	;FILFg
s:¤ want	TEHKb5
s:¤ was	QP7G=T
s:¤ when	aDEG^8
s:¤ which	?U@D:j
s:¤ will	@XGL?Z
s:¤ wir	MW>?<W
s:¤ wird	1jTG@B
s:¤ with	Li8J=C
s:¤ within	QK8MCY
s:¤ wordt	i0HLIA
s:¤ you	7DNL9k
s:¤ zahlbar	R4GGIT
s:¤ zahlung	kLLHG4
s:¤ zum	gOT>:4
s:¤ {x}	E<kYNI
s:¤ ¤	BR-DBf
s:¤ à	TUV8*L
s:¤ échéanc	aGFNGB
s:¤ échéance	RJG?<P
s:¤ ⏎	U_@E5X
s:ª :	aE>EY6
s:ª entro	cKKKCA
s:º #	ERDJCd
s:º .	X=<LCV
s:º :	PD:JaG
s:º ⏎	RWRG^8
s:à #	Y=&9LX
s:à .	F;h:>M
s:à :	S]KB8J
s:à au	Z=&Xa8
s:à avant	;0tPDA
s:à charge	hZ<GC3
s:à d'ici	cIBDS:
s:à date	BAQZ@N
s:à de	D=;I@f
s:à du	.LK4W^
s:à en	f??CY=
s:à h	T:G=US
s:à jour	eGKNG?
s:à jusqu'au	CCc98H
s:à le	FRQXa@
s:à pour	W55OUL
s:à terme	HJjJI6
s:à ¤	?LfY5E
s:à à	h@;Dc,
s:à ⏎	XHRH?O
s:ça le	]HWHG?
s:è .	bE?>VD
s:è fino	2Hj8'M
s:è il	Q:BB*g
s:è in	ZC_CL?
s:è per	<XNAj6
s:échéance :	89VGIR
s:échéance {x}	aN8DGQ
s:échéance ⏎	U6Y@AI
s:établi {x}	EK0K^d
s:été .	iE:;^/
s:été le	>7-SAw
s:último de	c?UQC>
s:último para	KD=iC=
s:über #	;@YLaG
s:über ¤	M7X>ZE
s:überweisen bis	@MFDBf
s:überweisen den	SFII@Z
s:überweisen ihnen	3KJLKn
s:übrigen :	FLFKaC
s:částka #	_FCH?D
s:द क	[C>G?L
s:न :	[C>G?L
s:ल न	[C>G?L
s:⏎ #	TUQD>N
s:⏎ %	a;+B9T
s:⏎ .	MNN@2Z
s:⏎ :	DCU?XW
s:⏎ ab	D8XF:T
s:⏎ abbuchung	>f?HF<
s:⏎ abonnement	WBT>DN
s:⏎ abono	ELdGCB
s:⏎ accept	/?hBWB
s:⏎ actual	XBFC<U
s:⏎ addebito	DfDJL:
s:⏎ after	a>TF??
s:⏎ agreement	.IBHCn
s:⏎ al	:0'W%z
s:⏎ alle	HI?K9g
s:⏎ am	G>H@"t
s:⏎ amount	f;GMGC
s:⏎ an	LD8@7i
s:⏎ and	I.^=&^
s:⏎ annual	:FTJCc
s:⏎ annuelle	9WJHIY
s:⏎ ante	fVf3M"
s:⏎ anterior	BKKNKa
s:⏎ anual	CF9KFk
s:⏎ application	<L?L9l
s:⏎ as	?BFKFh
s:⏎ at	RDPH8Z
s:⏎ au	DS%<*l
s:⏎ auf	4AaECQ
s:⏎ aus	KKEKJa
s:⏎ avant	ML7X8Y
s:⏎ avez	ZHQ3W8
s:⏎ avvisa	MKBLCc
s:⏎ away	9J;MEo
s:⏎ b	<=vI30
s:⏎ back	@K?JaP
s:⏎ balance	R9ULIQ
s:⏎ bank	c]DMG2
s:⏎ be	JHE?5f
s:⏎ bedrag	CaKKKL
s:⏎ before	N=c^=>
s:⏎ begin	?HBK<n
s:⏎ begleichen	bLLMJA
s:⏎ bei	TE1>LY
s:⏎ betaald	:HGNMk
s:⏎ betaaldatum	q=KGK0
s:⏎ betal	OSaGCB
s:⏎ between	LMGOBa
s:⏎ bij	V=QFUE
s:⏎ bill	=^=KDS
s:⏎ bitte	aM@>R7
s:⏎ bitten	_GJH?O
s:⏎ bond	GLhOG9
s:⏎ book	ZE2Kd?
s:⏎ bought	>JHLJg
s:⏎ box	V@>@5^
s:⏎ branch	GLIMAb
s:⏎ break	HM@MFd
s:⏎ by	F+a7>a
s:⏎ c	L=EIW[
s:⏎ camp	LNFMBf
s:⏎ can	O?7K[V
s:⏎ cancellation	>MCZd5
s:⏎ card	8_OE?M
s:⏎ carte	G;iJE<
s:⏎ certificate	HKaLED
s:⏎ change	=D;>dI
s:⏎ charg	h6JLL?
s:⏎ charge	<a,DFa
s:⏎ check	D?e@.T
s:⏎ chf	LG8JHa
s:⏎ chiediamo	mIJJ<4
s:⏎ chiusa	LMJMEa
s:⏎ clas	DG:I_M
s:⏎ clear	HH@L@b
s:⏎ clos	)G-H[T
s:⏎ code	5H2L3z
s:⏎ collect	JbFK:E
s:⏎ collection	YWCKL?
s:⏎ come	1^=N@a
s:⏎ committee	VK@N<T
s:⏎ compter	GKFMHc
s:⏎ con	K7M>YT
s:⏎ concert	<KJMSU
s:⏎ confirm	:KIN=j
s:⏎ conto	FEDKIg
s:⏎ contract	@KPIEZ
s:⏎ contrat	^;O<?Q
s:⏎ contratto	G@?GHf
s:⏎ contrôle	>IhBQ/
s:⏎ corso	ILIH?a
s:⏎ course	?H?NAj
s:⏎ court	0H3IWf
s:⏎ cover	>GJKI]
s:⏎ cuota	Xa8KAA
s:⏎ d	;LTNK[
s:⏎ d'effet	GI>MHi
s:⏎ d'échéance	a7FJGH
s:⏎ da	P<2ZYJ
s:⏎ dag	E8MX,X
s:⏎ dal	?>a=)T
s:⏎ dankend	GAMNMa
s:⏎ das	2=Z@P_
s:⏎ data	EFBKCi
s:⏎ datum	_@A[2B
s:⏎ day	J5LQbH
s:⏎ de	P8EJUa
s:⏎ deadline	ED?LQX
s:⏎ debit	1^XI?J
s:⏎ del	L4RF%d
s:⏎ deliveri	DM?MCg
s:⏎ delivery	GNFN<f
s:⏎ dem	>E9GAn
s:⏎ den	/;"CDx
s:⏎ deposit	H8DKD^
s:⏎ der	V:K:bB
s:⏎ des	D9&DaY
s:⏎ desde	@DXKIT
s:⏎ di	VBD6bF
s:⏎ dicht	HN9J=j
s:⏎ die	<Ef;V@
s:⏎ dies	=JFDYR
s:⏎ diesen	<IC@Qb
s:⏎ disc	GJbMG@
s:⏎ dit	a<>H?K
s:⏎ do	aB6HYC
s:⏎ domain	IHiAD;
s:⏎ dose	8D9HHl
s:⏎ draw	FJEOCc
s:⏎ dt	MCIJ@X
s:⏎ du	FE?ERa
s:⏎ due	HCi@UF
s:⏎ día	d>9X:G
s:⏎ e	h0(@4H
s:⏎ earn	@KaMLC
s:⏎ eerste	?SULXJ
s:⏎ effective	EL4LLn
s:⏎ el	H#G2a[
s:⏎ en	FKEGBc
s:⏎ end	/EE>Ef
s:⏎ ended	DK:NLg
s:⏎ ending	8;RKI]
s:⏎ ends	>B~EB%
s:⏎ entro	S8bXD,
s:⏎ er	cF@GFC
s:⏎ erhalten	8CKLKj
s:⏎ erste	KLJM;f
s:⏎ eseguito	DHBL?i
s:⏎ expect	hE??U>
s:⏎ expir	?DMEAX
s:⏎ f	8LIOMj
s:⏎ factura	:[ALEU
s:⏎ facturado	GKHNNc
s:⏎ fee	QG=L=]
s:⏎ finale	AG=JSU
s:⏎ fino	gFt4%"
s:⏎ first	=>6LBr
s:⏎ for	'6H@Zn
s:⏎ force	GHaI?D
s:⏎ form	VLAHaB
s:⏎ fr	<AGLh<
s:⏎ frist	cA:>RB
s:⏎ fällig	<)SGYc
s:⏎ für	H>1[]D
s:⏎ garantie	KG7KLl
s:⏎ garanzia	?IeHF;
s:⏎ giorno	W@WS3H
s:⏎ go	NK@NJZ
s:⏎ générale	=H?FWR
s:⏎ h	;M<KGo
s:⏎ haben	K>?E>i
s:⏎ had	9JKLGi
s:⏎ half	_8EJAI
s:⏎ hall	GMKM5n
s:⏎ has	]L4H?O
s:⏎ hasta	O7QT];
s:⏎ have	_D@BHQ
s:⏎ hear	INDKAf
s:⏎ hebben	:FXDCa
s:⏎ held	=MALFh
s:⏎ het	nFBF<2
s:⏎ ho	[GFKZ>
s:⏎ hold	[IMKX9
s:⏎ holiday	;JDOLh
s:⏎ home	9ICLDp
s:⏎ hope	ALMMCd
s:⏎ hour	ALGNGi
s:⏎ huur	C@KJB_
s:⏎ hygienist	SNHOb@
s:⏎ i	PBaJC=
s:⏎ if	UD_<W5
s:⏎ ihre	?d@ME@
s:⏎ il	aX(GFQ
s:⏎ importe	2aLLA_
s:⏎ in	S-I6S[
s:⏎ inspection	>@AFXX
s:⏎ invitiamo	dNIJK>
s:⏎ invoice	-<DKE{
s:⏎ is	R[+BST
s:⏎ issu	?K@BCm
s:⏎ ist	CFQHe>
s:⏎ it's	6aaT=I
s:⏎ junta	CJGMdA
s:⏎ jusqu'au	ZAaM:?
s:⏎ k	<K]LGJ
s:⏎ kan	/D0iLK
s:⏎ keep	XJAM]>
s:⏎ kr	fMDLE:
s:⏎ la	Wd-8SG
s:⏎ last	XcAE8G
s:⏎ later	uJ6@02
s:⏎ lavori	JLJM:g
s:⏎ le	N@DASX
s:⏎ lease	;AUB?W
s:⏎ leav	>HFHUU
s:⏎ leave	Q<Z;U>
s:⏎ lecture	JKINe=
s:⏎ left	JN?NIf
s:⏎ les	DFIOBi
s:⏎ lesson	)@@Im>
s:⏎ let	bMEHU6
s:⏎ letzte	>^DJFU
s:⏎ licence	ELaLCG
s:⏎ lift	aG=I:L
s:⏎ ligne	JJGOIb
s:⏎ limite	H<ZYBP
s:⏎ lo	aPBA:L
s:⏎ look	aE<Ka9
s:⏎ límite	s?Z@G"
s:⏎ m	:Ba?2_
s:⏎ made	EJCM?k
s:⏎ mail	MG8:2l
s:⏎ make	hNDLE<
s:⏎ maken	4BFDGm
s:⏎ may	JJHAi;
s:⏎ me	]MCGa?
s:⏎ meet	/E>I@n
s:⏎ membership	@IHGK^
s:⏎ mensualité	aYCKH4
s:⏎ mi	XLHJ7]
s:⏎ mit	?RYGLO
s:⏎ mo	FKGMGe
s:⏎ monday	HLKN@_
s:⏎ monteur	JKILbA
s:⏎ month	DK:JIi
s:⏎ monthly	LV>I?a
s:⏎ more	hHCM@J
s:⏎ mot	>CiI>D
s:⏎ move	=J9K]Y
s:⏎ must	pC82n"
s:⏎ möglich	CF6]WK
s:⏎ n	R3QG?Y
s:⏎ nach	:FUIbA
s:⏎ nd	WZAG=G
s:⏎ need	TAb1)X
s:⏎ neue	FCDH7n
s:⏎ neuen	CWaE>D
s:⏎ new	Q9LK4c
s:⏎ next	Lf5Ha4
s:⏎ night	=HaKm/
s:⏎ no	I<G?Me
s:⏎ non	HF/XPT
s:⏎ nos	GJINIe
s:⏎ not	CI?E[a
s:⏎ notice	D@=7@o
s:⏎ nous	O?EDSQ
s:⏎ nouvell	<B>d9N
s:⏎ nr	CH1NGw
s:⏎ number	3M;NEy
s:⏎ nächste	EaFL6]
s:⏎ o	aG9=8[
s:⏎ obermoser	Cc?MH?
s:⏎ obra	CF=K8m
s:⏎ off	5@3_^]
s:⏎ office	?LGLBg
s:⏎ ohne	RM:D@_
s:⏎ old	DJ;NFk
s:⏎ on	W-@HQY
s:⏎ one	YG4HUX
s:⏎ online	8CaIVU
s:⏎ ontvangen	aCFI?H
s:⏎ op	,"S4Ep
s:⏎ open	5H9J+~
s:⏎ or	VE:TTF
s:⏎ order	RO?LXK
s:⏎ ore	DHaIFF
s:⏎ our	cJ?JCE
s:⏎ out	ERM@TT
s:⏎ over	DJQGh7
s:⏎ overmaken	bDMNL?
s:⏎ pagamento	TVEB?K
s:⏎ pagare	jKKGH=
s:⏎ pago	-0JILw
s:⏎ paid	FE8JGf
s:⏎ par	CW3B:_
s:⏎ para	>J7[;a
s:⏎ part	kG?KH7
s:⏎ partir	JDALJj
s:⏎ pay	[ADJ?Q
s:⏎ payer	M]6=;O
s:⏎ payment	G3BHEg
s:⏎ pension	EG=OIl
s:⏎ per	W04UVM
s:⏎ period	>JaFDS
s:⏎ periode	FKeDH>
s:⏎ plan	=AdH_8
s:⏎ policy	N?aFJB
s:⏎ por	S<Q=RN
s:⏎ post	GNJN>f
s:⏎ pour	DH=Ec@
s:⏎ premio	aKJKKE
s:⏎ prepar	;H>JHp
s:⏎ present	ILnNL2
s:⏎ prevista	=IGL>e
s:⏎ previsto	;B2H<r
s:⏎ primo	CL@NFh
s:⏎ process	DFKOKd
s:⏎ prueba	GGaHFD
s:⏎ prévu	3e<IEE
s:⏎ próximo	^MdCX.
s:⏎ que	/G5ea?
s:⏎ rata	MaAHCK
s:⏎ rate	N4LJI^
s:⏎ reach	qHa;-5
s:⏎ read	aG=L3V
s:⏎ ready	@KHMZM
s:⏎ receiv	>GKLDj
s:⏎ rechnung	@EHJBl
s:⏎ recibido	>ILOOc
s:⏎ record	?K[MYD
s:⏎ reducción	fHFIB>
s:⏎ registration	[E7K>a
s:⏎ reminder	9IENEj
s:⏎ remit	cNKNLD
s:⏎ renew	=Ch<M<
s:⏎ renewal	]C?IMU
s:⏎ rent	^I?NIK
s:⏎ rental	>EKMJc
s:⏎ report	YK@NTH
s:⏎ request	HKB<Kd
s:⏎ rest	EFGNDa
s:⏎ return	1I?^Fb
s:⏎ review	DF;N:k
s:⏎ reçu	@IJMMf
s:⏎ ricevuto	IJDGIc
s:⏎ ricordiamo	BJIL?d
s:⏎ room	=M8Mh?
s:⏎ run	9J7MCn
s:⏎ runs	DEgHI>
s:⏎ régler	b>CGAL
s:⏎ saldo	L=DJFa
s:⏎ sale	HMEMJb
s:⏎ salt	@IJM]K
s:⏎ schedul	9i@HD<
s:⏎ school	BI_EY@
s:⏎ schrijven	:eMMN@
s:⏎ se	5@:A6r
s:⏎ second	_K?LEI
s:⏎ seguro	BH5JJm
s:⏎ seit	FEFHBd
s:⏎ sent	BKLMHc
s:⏎ sera	I[JM>a
s:⏎ service	3=]DFN
s:⏎ set	@JGNAi
s:⏎ shut	UJ<K7Z
s:⏎ si	5?:;La
s:⏎ sign	AJRIaF
s:⏎ small	FOJOMa
s:⏎ so	]I=?WA
s:⏎ somme	>AGDFh
s:⏎ splatnosti	eE@E;@
s:⏎ spätesten	gGDRD3
s:⏎ st	Sa@I?F
s:⏎ start	(G?INo
s:⏎ statement	?@;LAo
s:⏎ stay	]M=OGa
s:⏎ still	UM:LJV
s:⏎ stop	=JM_;Q
s:⏎ su	dUGG=C
s:⏎ sul	=IAH]M
s:⏎ sunday	0F9H_R
s:⏎ suo	<;LDaS
s:⏎ sur	6VVA5U
s:⏎ t	aBl-&1
s:⏎ tag	<DB[6_
s:⏎ take	8S;KBd
s:⏎ taken	JA:MAf
s:⏎ tarif	KF@NLf
s:⏎ tarjeta	FAiMJF
s:⏎ tax	9K?L6p
s:⏎ te	f707&]
s:⏎ technicien	@F>GWT
s:⏎ tempo	bKFHa,
s:⏎ term	[>EB<Y
s:⏎ termijn	a48CDX
s:⏎ termin	LI>KUN
s:⏎ test	BF^@KF
s:⏎ th	hDNON:
s:⏎ the	NAX8^D
s:⏎ this	^?Z8T;
s:⏎ through	.?mB>:
s:⏎ thru	=HeIA@
s:⏎ thursday	6I9Dg@
s:⏎ till	:JSJ_G
s:⏎ time	RA7I/g
s:⏎ told	HNAKFg
s:⏎ tot	I>hFZ9
s:⏎ total	W8aII>
s:⏎ tried	FBOOOb
s:⏎ tuesday	FJEMBf
s:⏎ tuo	;:aA9M
s:⏎ two	eKaNF4
s:⏎ u	Z<E<BZ
s:⏎ uiterlijk	RC>G6V
s:⏎ un	QBGA<a
s:⏎ und	9?2CUi
s:⏎ until	C@q;17
s:⏎ up	ZYH=Z@
s:⏎ us	A??^PK
s:⏎ used	GLBIFe
s:⏎ uw	H<ALHf
s:⏎ v	CE8K:r
s:⏎ valable	BF9G<k
s:⏎ valid	AIfH?@
s:⏎ van	<XRE9P
s:⏎ vencimiento	aOAH>O
s:⏎ versare	lJ>FE9
s:⏎ versato	<FMNMf
s:⏎ versement	TW[J9B
s:⏎ verser	eIGH?>
s:⏎ vertrag	II9[Ja
s:⏎ via	5aDGaC
s:⏎ virement	E@LHHd
s:⏎ visa	HGaNMC
s:⏎ visit	>I?IaI
s:⏎ voluntario	YB9HHO
s:⏎ vom	C@UHaG
s:⏎ von	a;?LJ_
s:⏎ voor	L::?XS
s:⏎ votre	YH]F[6
s:⏎ vous	b=;NAQ
s:⏎ was	;J<M?t
s:⏎ wasser	GH@KIf
s:⏎ we	i?WCFC
s:⏎ week	TD'H_N
s:⏎ were	WM;MEX
s:⏎ will	0q=D*a
s:⏎ wir	fHLGAA
s:⏎ wird	6W2C1j
s:⏎ with	_7KEVB
s:⏎ work	aFZL>E
s:⏎ wrote	DLIOMa
s:⏎ x	BLDOIg
s:⏎ y	03E>bP
s:⏎ year	f@"?7l
s:⏎ yearly	85LGHj
s:⏎ yes	@I6C2q
s:⏎ you	9B%O__
s:⏎ you're	DN=Jp1
s:⏎ your	IOO;cA
s:⏎ zu	VH?F<a
s:⏎ zum	L[;^6G
s:⏎ zur	;DcEZ7
s:⏎ {x}	YIc=?C
s:⏎ ¤	_G8F@Q
s:⏎ ª	[7?J=Y
s:⏎ º	]^;H=5
s:⏎ à	aT"[3T
s:⏎ über	FF8JHm
s:⏎ म	CLKMKa
t:! ! ⏎	aA7@bB
t:! ¤ #	Pa?I8O
t:! ⏎ #	EA=KeC
t:! ⏎ il	FL<B=i
t:! ⏎ je	EIaIY9
t:! ⏎ your	9H[LPP
t:# ! ⏎	CL>N:m
t:# # #	R8AP>f
t:# # %	@WaMLC
t:# # .	JWW@WF
t:# # :	>DCL8o
t:# # actual	FLLOLa
t:# # al	ELBLFf
t:# # band	JNCNOb
t:# # bill	>KJMM_
t:# # c	<DVJ9X
t:# # datum	=MJNJe
t:# # del	8H7MGu
t:# # du	>H?YHf
t:# # emitida	DKJNMa
t:# # euro	<:^FAR
t:# # f	aIPG:G
t:# # h	EM<KDf
t:# # kč	_ECI@E
t:# # m	W<NG@S
t:# # on	Wc/F:K
t:# # pax	GNMOGb
t:# # r	5FWKI[
t:# # t	2@4IaR
t:# # tb	<HCMNi
t:# # uhr	5H=G5w
t:# # uur	;aBF:T
t:# # van	;@GNDm
t:# # vom	FMLOMa
t:# # will	@I_OND
t:# # {x}	[ZND5C
t:# # ¤	R6PETP
t:# # º	6B>K?r
t:# # ⏎	E:LDOe
t:# % #	]a[FU.
t:# % .	+MbI;K
t:# % :	cJKNGB
t:# % auf	BM6HAi
t:# % de	aI=E4R
t:# % hasta	;KP>>^
t:# % jusqu'au	=KcJJI
t:# % off	7B+C3~
t:# % on	MGLF:Y
t:# % p	B;dA:G
t:# % penalty	@LAMHh
t:# % receiv	aOPOP?
t:# % si	aOKMJF
t:# % skonto	cB>FCF
t:# % to	aM@LAU
t:# % until	GGnML3
t:# % à	qILOO.
t:# % ⏎	F>^;-S
t:# . bis	)?JFWb
t:# . could	=MGLVa
t:# . date	;FNG<j
t:# . de	La_@;<
t:# . deposit	_OPPP@
t:# . due	h<?K6B
t:# . if	bLEGa-
t:# . it	a>NKER
t:# . kindly	iNML@<
t:# . kun	FKEIa?
t:# . last	TKBI>R
t:# . mahnung	;@@K@i
t:# . next	T@AH0]
t:# . og	AE;HMd
t:# . please	TI=Nd-
t:# . rate	sU3ED"
t:# . termine	BNEDo1
t:# . the	OX-BMT
t:# . we	aB?I6P
t:# . we'll	G?KNL_
t:# . you	HA4a;Y
t:# . your	2CQJ9e
t:# . {x}	V]ML>@
t:# . ⏎	VBG=OU
t:# : {x}	Y].gf%
t:# : ¤	eb2C=5
t:# : ⏎	aQ7IEI
t:# a #	GIc=_8
t:# a .	.EbK7M
t:# a head	jG6FZ<
t:# a iss	@KTMCT
t:# a m	;BjA]4
t:# a month	8Ka^2S
t:# a rata	_YBH;?
t:# a week	[T6D7N
t:# a year	>^PZB=
t:# a ⏎	>FRHYJ
t:# abc #	7B^HDI
t:# al mese	6<DaAg
t:# am .	<Z?MXU
t:# am on	GCTCa@
t:# am to	ANZN^@
t:# am {x}	ZH8E=Z
t:# and #	HG8DV^
t:# and we'll	M87L^V
t:# ante del	mG7K1;
t:# approvato in	hCJNE:
t:# arriv on	<KINLg
t:# arrêté au	JMCMLa
t:# at the	[F>Ia@
t:# b #	AK>IaS
t:# b .	SIoME/
t:# b :	DCEEh:
t:# b exp	EJfMH<
t:# b ⏎	5;RH-p
t:# bill date	aKJNKC
t:# bill period	@MfLM=
t:# bis #	+D+=Tg
t:# by direct	BnKNK-
t:# by friday	oLKNN9
t:# by {x}	5VFGOh
t:# c #	/BZK6Z
t:# c .	FLbOL?
t:# c ⏎	:>0FkD
t:# cad account	DIKMNa
t:# can be	NNeKH7
t:# cm ⏎	FFIM;j
t:# come off	S[:HEL
t:# come out	^Q=NMB
t:# date :	2I=MBw
t:# date of	DNEOMe
t:# datum {x}	BB-KAk
t:# days .	QGZEM@
t:# days so	bL=L@G
t:# days to	RE9J^P
t:# days ⏎	ZJLL=S
t:# de #	a.@I>U
t:# de la	DD8D=p
t:# del {x}	J@aF4P
t:# delinquent after	aFLOMA
t:# desde el	BK?JDh
t:# di ¤	AHKONa
t:# du {x}	HC3JEc
t:# due date	~H>M8#
t:# due {x}	PG6MH]
t:# e #	ZC9LDR
t:# e semestre	ZH?EZH
t:# e termijn	S@HMKQ
t:# e trimestre	JU;KEY
t:# each .	nIDH>8
t:# each on	k2JNL;
t:# each payable	bMOOO>
t:# ein :	:cMNNG
t:# emessa il	KLIOMa
t:# entro il	Q>9?aN
t:# er pago	H]OOP6
t:# er plazo	V@LMMP
t:# er semestre	AKFMLb
t:# er versement	J?LMMY
t:# eur .	OF>V?]
t:# eur bis	9VIKHe
t:# eur fällig	T8DNHZ
t:# eur ⏎	nZ"EL8
t:# euro .	aJM/2R
t:# euro è	d>ULEA
t:# euro ⏎	glEH=%
t:# excl .	4ZDJNS
t:# f #	@L@N<p
t:# fino al	aI:GBK
t:# for #	I:0G6s
t:# for the	ZI*R)a
t:# for your	Q7:JG]
t:# for ¤	2KILLn
t:# from you	nI==E8
t:# from your	lEU@>:
t:# from {x}	KHWJ<R
t:# gb ⏎	HE:KHg
t:# giorni dalla	:FELIh
t:# giorni di	WGNG<Z
t:# giorni prima	IKL@Ba
t:# goes back	DJJOKa
t:# goes out	_J=NMI
t:# h #	JB@AAi
t:# h .	?B7F[a
t:# h à	=J>K[]
t:# h ⏎	J>RJ&g
t:# has not	fOOOM;
t:# has to	^MIK>H
t:# hasta el	UJ9[@Q
t:# hebben wij	FEGOMa
t:# if it	dOIMM?
t:# if we	jMLJG8
t:# if you	1I;@1w
t:# in #	n7EMD=
t:# in credit	<EJNEh
t:# in drie	_4MNKI
t:# in the	LFGL7_
t:# in two	G?NNN^
t:# is due	|31K29
t:# is on	^G@M>N
t:# is op	1>BNKq
t:# is paid	eM?MM?
t:# is to	aI>G6H
t:# issu {x}	IN=NMf
t:# iv trim	CKIMLa
t:# k #	;G8M<s
t:# k ⏎	_?DGd<
t:# kg ⏎	9AaJ?H
t:# klp ⏎	HMaMMB
t:# km h	8GULNZ
t:# kr .	ID?LC[
t:# kr by	fMDLE:
t:# kr ⏎	}5#C/%
t:# ksh #	kB<LK7
t:# l #	P7CIB]
t:# l .	:;<KIp
t:# l ⏎	CKDMJc
t:# last date	]J9Md.
t:# leav your	_XAJL3
t:# m #	aE[K@<
t:# m .	FJANCl
t:# m ⏎	4@TE4b
t:# mesi ⏎	47UH:X
t:# mile ⏎	@H^M>J
t:# mo {x}	GKHNJb
t:# mois ⏎	8ZcV<<
t:# monate bis	DYR>EO
t:# monate ⏎	5WaTB4
t:# month .	7HO[[B
t:# month :	@MHIHa
t:# month commenc	6F[IIN
t:# month ending	@GXJJL
t:# month ⏎	.DWXAV
t:# more due	jHLON9
t:# must be	aH:A4M
t:# must reach	VMI]91
t:# n .	a?5GGF
t:# nd half	[UFK@E
t:# nd instalment	;BONNg
t:# nd part	Z><GEM
t:# nd payment	BgNON4
t:# no later	cIB>BG
t:# of #	gKEC3A
t:# of your	a=IJ<L
t:# of {x}	QI>NGV
t:# off a	BK:JFg
t:# off when	JMANNb
t:# on or	Si:D^*
t:# on the	^1BK@W
t:# on your	0SaLC_
t:# on {x}	UbLDQ@
t:# op {x}	Q>:GDY
t:# p m	LW8bTE
t:# p per	9DbJIT
t:# paid in	2I_NIc
t:# paid {x}	lKXNL1
t:# pax s	CLJN<n
t:# payment of	u7KNM.
t:# per child	cKECT7
t:# per maand	EV?P;Z
t:# per person	=HGM;n
t:# periodo ¤	aDCNNC
t:# pl ⏎	CNKOMb
t:# pm .	N>9K@b
t:# pm ⏎	5CZFNN
t:# pound .	cHDMA<
t:# r #	/GKF[e
t:# rd part	UH=JEU
t:# reach us	IIEIBa
t:# receiv on	<MOOMf
t:# reward expir	<JfNN<
t:# rue des	aL[MD@
t:# s .	7FFKGk
t:# s ⏎	GMJOFa
t:# scad .	c=aNN5
t:# scadenza {x}	T=HMKS
t:# scaduta il	AFJONd
t:# server #	BGHNNc
t:# shall be	9VELGf
t:# should be	fK=LS9
t:# st .	eFHK@?
t:# st of	jHLON9
t:# st part	PA@KGT
t:# st payment	;iOOO8
t:# st quarter	a]HLK4
t:# t #	2@aJaG
t:# t m	GE>MbE
t:# t ⏎	8EML]Q
t:# tb #	BHDNNd
t:# tb ⏎	DM9IDj
t:# te betalen	jD_LL+
t:# teruggaaf aan	0GMNNo
t:# th and	]B;NTE
t:# th ave	dK^LI8
t:# th instalment	dDINL?
t:# th of	2dGNIL
t:# tn ⏎	LMaMJC
t:# to #	28"Cf^
t:# to be	h33G3E
t:# to pay	nWKNJ.
t:# to the	oIEL<9
t:# to your	1R@cAY
t:# to ¤	/YaIGH
t:# tot #	?DNGTU
t:# total ¤	9JMNMj
t:# u .	;EXIYH
t:# uhr ⏎	O:b@QA
t:# uiterlijk {x}	hJILF:
t:# up to	hL@KE:
t:# usd ¤	DIKMNa
t:# uur ⏎	:_2A)i
t:# van {x}	>AGODi
t:# vence el	e<NNK4
t:# vervallen op	@FaLJG
t:# vom {x}	AF@KAl
t:# von #	e=<NJG
t:# will be	M^TJ2H
t:# will go	KaFMLH
t:# will leave	2JFJNa
t:# with the	gWJN@9
t:# within #	dL:MFB
t:# word ⏎	,IAKs3
t:# x #	^,J</W
t:# y el	Y;>K>Y
t:# year .	>IZHGV
t:# zahlbar bis	tFLNN-
t:# zusätzliche ip	BGINOb
t:# {x} #	Z2(G8U
t:# {x} .	I^9LTF
t:# {x} pagato	;MIOOh
t:# {x} t	KO<NNg
t:# {x} {x}	0%?E9{
t:# {x} ¤	Ae[HG@
t:# {x} ⏎	FncAG4
t:# ¤ #	OMON:U
t:# ¤ .	eFGS#M
t:# ¤ :	^U<H8@
t:# ¤ a	CQR@3a
t:# ¤ abonada	:CZMMY
t:# ¤ al	6TVO?R
t:# ¤ am	nP=JJ(
t:# ¤ ante	RDE;;[
t:# ¤ au	WX'99Q
t:# ¤ avant	XIA?FP
t:# ¤ bei	hIIOL9
t:# ¤ bis	bB[C>:
t:# ¤ chacun	@mCID5
t:# ¤ con	3BbILU
t:# ¤ est	RdKLI>
t:# ¤ fällig	R0<LIW
t:# ¤ für	=G<IIi
t:# ¤ hasta	aEAHa;
t:# ¤ in	i<IJE9
t:# ¤ ist	k@<H;C
t:# ¤ iva	JL?JJa
t:# ¤ jeweil	aZBJE9
t:# ¤ jusqu'au	nKCMN4
t:# ¤ la	BaHLOA
t:# ¤ le	dR1a7<
t:# ¤ par	WVBQ:O
t:# ¤ por	aB?F=J
t:# ¤ pour	R=DEAV
t:# ¤ que	@<AG@m
t:# ¤ réglé	>YXLLH
t:# ¤ se	RV@[<E
t:# ¤ sera	<cBJFK
t:# ¤ si	Ha:_a/
t:# ¤ tarjeta	33fMKY
t:# ¤ ttc	3Gf:4N
t:# ¤ von	V[LNN>
t:# ¤ vous	T>KLFT
t:# ¤ zu	Y?:<<N
t:# ¤ à	[7=CMM
t:# ¤ échéance	L=?NM[
t:# ¤ ⏎	VP0F<^
t:# ª rata	hIKKC:
t:# º b	M?2H4a
t:# à #	XB>K7W
t:# über einkommensteuer	IMJMMa
t:# ⏎ abonnement	CKNKLa
t:# ⏎ acconto	A=MMLd
t:# ⏎ account	U^DNM>
t:# ⏎ addebito	@LILIZ
t:# ⏎ auszahlung	6><HEl
t:# ⏎ balance	dAHMJD
t:# ⏎ besteld	EFGNGh
t:# ⏎ bestellt	BJFL@k
t:# ⏎ betaal	cILIM=
t:# ⏎ betaaldatum	/aFHJb
t:# ⏎ betaaltermijn	R<?GIS
t:# ⏎ betalen	:CJHIh
t:# ⏎ bill	BG8KKm
t:# ⏎ bitte	hNFC><
t:# ⏎ bonifico	b9FE?F
t:# ⏎ book	@M^LAH
t:# ⏎ bought	ILGONb
t:# ⏎ by	l:4A1=
t:# ⏎ canone	9WAMI^
t:# ⏎ card	53SMNl
t:# ⏎ charg	5=CMMl
t:# ⏎ check	;K<MhA
t:# ⏎ clear	fJDMJ;
t:# ⏎ clos	+C9Laa
t:# ⏎ cuota	Y@JNMR
t:# ⏎ da	cBa?5/
t:# ⏎ dagteken	EICMFk
t:# ⏎ dal	IL;NJk
t:# ⏎ data	a23I=V
t:# ⏎ date	RP5FBa
t:# ⏎ datum	[E<B7Y
t:# ⏎ de	FW/F0j
t:# ⏎ deadline	V@A@TJ
t:# ⏎ debit	SZDKE9
t:# ⏎ delinquent	fJCLL8
t:# ⏎ delivery	X?:Hl1
t:# ⏎ deposit	>BILIi
t:# ⏎ der	^aHFK<
t:# ⏎ die	<IKNKg
t:# ⏎ direct	2OLMI[
t:# ⏎ due	S[.AEO
t:# ⏎ día	;E<GLa
t:# ⏎ eerste	T3GNA^
t:# ⏎ effective	BG:MLm
t:# ⏎ entro	rE>A=/
t:# ⏎ expir	<ELEFX
t:# ⏎ fecha	MW*>4Y
t:# ⏎ fee	fNGKL;
t:# ⏎ final	gF^MK.
t:# ⏎ first	I^1H8O
t:# ⏎ from	EF;NLj
t:# ⏎ fällig	STQF0H
t:# ⏎ gas	KNGOGa
t:# ⏎ geldig	KJbKJB
t:# ⏎ gelieve	aFMLHB
t:# ⏎ good	:CVJGT
t:# ⏎ graag	aKLLCD
t:# ⏎ gültig	IHaKID
t:# ⏎ half	@BOOMd
t:# ⏎ if	EIHK@a
t:# ⏎ il	VAIC2^
t:# ⏎ in	MBTG.X
t:# ⏎ incasso	?EFJJa
t:# ⏎ inicio	[K>KDO
t:# ⏎ instalment	_>NOMG
t:# ⏎ issu	GJKOMb
t:# ⏎ issue	JNHOLa
t:# ⏎ kindly	aHLL?F
t:# ⏎ kontostand	IJINHa
t:# ⏎ la	PW7?6X
t:# ⏎ last	R=PAYJ
t:# ⏎ laufzeit	IK.HGq
t:# ⏎ le	=5P@>m
t:# ⏎ must	lMLG>:
t:# ⏎ net	6=EGCr
t:# ⏎ new	hCKMG:
t:# ⏎ next	?NTE1d
t:# ⏎ on	WC=I>Y
t:# ⏎ ontvangen	@DOOOc
t:# ⏎ op	V:@LJ[
t:# ⏎ order	OADMFa
t:# ⏎ pagabile	iBDBE9
t:# ⏎ pagamento	aa?IE5
t:# ⏎ pago	aJALHC
t:# ⏎ paid	#=5KJ~
t:# ⏎ pay	w@>GG4
t:# ⏎ payment	HUCF>[
t:# ⏎ per	:@?HCj
t:# ⏎ period	7ESFHV
t:# ⏎ periode	DL>JJj
t:# ⏎ periodo	VI/LI_
t:# ⏎ plan	=ANJIa
t:# ⏎ please	VFYU+P
t:# ⏎ price	AK=NJd
t:# ⏎ prima	KD;IAa
t:# ⏎ print	HNIOEc
t:# ⏎ prossimo	=aGFV:
t:# ⏎ read	INIOLa
t:# ⏎ receipt	ELHOKc
t:# ⏎ rechnung	DIKNNe
t:# ⏎ rechnungsdatum	GLLNLb
t:# ⏎ return	EGZ=TJ
t:# ⏎ saldo	JDCF@g
t:# ⏎ sat	AJGL-r
t:# ⏎ scade	Rd7EAP
t:# ⏎ scadenza	G3N8@c
t:# ⏎ se	m:BEA9
t:# ⏎ settle	jKGLD6
t:# ⏎ settlement	_>@KHE
t:# ⏎ solde	9HBKIb
t:# ⏎ stand	HLGNKb
t:# ⏎ su	=ESNN]
t:# ⏎ tasso	@MjKK4
t:# ⏎ te	HDIH=^
t:# ⏎ term	UAZI:K
t:# ⏎ terme	GKELHb
t:# ⏎ termine	hF6A9M
t:# ⏎ this	SaHG@G
t:# ⏎ to	S:NT3U
t:# ⏎ total	WmBHE'
t:# ⏎ u	>IKMJc
t:# ⏎ uiterlijk	TDEA;R
t:# ⏎ uiterste	T9DEIS
t:# ⏎ use	:GWF7Y
t:# ⏎ valid	8CNGCX
t:# ⏎ van	EI=NMj
t:# ⏎ vence	[85BEY
t:# ⏎ vencimiento	PaAI?9
t:# ⏎ vervaldata	aDFNKD
t:# ⏎ vervaldatum	_XDAA7
t:# ⏎ vigencia	bABLKM
t:# ⏎ virement	=JNPNd
t:# ⏎ we	^L5>*V
t:# ⏎ we'd	ULG?9X
t:# ⏎ we'll	)gHIA]
t:# ⏎ withdrawal	f]?IF0
t:# ⏎ wordt	7eDJIE
t:# ⏎ your	YH8HT^
t:# ⏎ zahlbar	['<D@M
t:# ⏎ zeitraum	HMHNMa
t:# ⏎ zu	aLLNMB
t:# ⏎ {x}	V%C?'^
t:# ⏎ ¤	c8EKJJ
t:# ⏎ échéance	O2OGDU
t:# ⏎ último	UHC@KX
t:# ⏎ überweisung	GGDD=f
t:% # #	GNCOEh
t:% # ⏎	J_WHZ6
t:% . ⏎	BI?YBd
t:% hasta el	;KP>>^
t:% off ⏎	GLBNCe
t:% p .	5?bD?J
t:% receiv with	aOPOP?
t:% skonto bis	MD?GE[
t:. # #	#>aH@e
t:. # %	OX^J9C
t:. # .	FaH?WD
t:. # :	R@9I9a
t:. # del	4[4JAa
t:. # for	LD@I?^
t:. # h	DMDKGf
t:. # is	gLXKC6
t:. # last	nLEN87
t:. # per	]F@N@L
t:. # shall	1XJMJk
t:. # toward	.F>NYa
t:. # up	fMFNH;
t:. # {x}	,_8KAm
t:. # ¤	dZO80>
t:. # ⏎	W;SM(Y
t:. . .	aCVMJ@
t:. : #	<JJMKh
t:. a .	;@[D@S
t:. ab dem	J@;IGj
t:. bitte überweisen	kBHH<<
t:. box #	GJ>JIe
t:. can you	^N_H96
t:. cerrado el	JICLAc
t:. chf #	F<;GBh
t:. could you	eK:AMA
t:. das geld	R?C=GZ
t:. date amount	b8JNKC
t:. de eerste	YWSA3I
t:. de huur	[ZUJI7
t:. de nota	@ILNGf
t:. de wit	UDaLLG
t:. deposit of	_OPPP@
t:. die übrigen	FLFKaC
t:. el próximo	AgHHH6
t:. el último	:a=XAK
t:. er ist	a7>E>X
t:. et mme	9?ZK>W
t:. i'm away	EMCMGc
t:. if it	TM:EOR
t:. if this	SJV?LO
t:. if we	FGaZW=
t:. if you'd	BNFaO=
t:. il se	G]_JG6
t:. il suo	CLfCa1
t:. it is	JJYI7N
t:. it runs	CLiLL;
t:. it should	>MIMAd
t:. it was	BMbMEF
t:. it will	8BTICT
t:. it'll be	-c>KWF
t:. kun je	FKEIa?
t:. la próxima	<cHJ_1
t:. last day	fLXID6
t:. m .	LL:M@i
t:. maak het	fIEHC>
t:. me li	[KDGa9
t:. merci de	iJBCG8
t:. möchten sie	IN@a>J
t:. nandakumar ⏎	bCEKHA
t:. next meet	>JLL3m
t:. no .	9JaLGE
t:. og link	CI>J]R
t:. og recht	HJGL:j
t:. opzeggen kan	ILVS=?
t:. p .	EG5JDt
t:. pay at	eNMMI8
t:. pay by	cIGGS,
t:. please pay	lJfKG%
t:. post detail	JMKOIa
t:. pringle born	LMCNNb
t:. r .	BJDNCd
t:. rata importo	iCMOO9
t:. rate #	y)9JI-
t:. s .	KO;NIh
t:. scadenza :	q:3KI3
t:. se non	eD6RS8
t:. se preferisce	I?WYCF
t:. si no	cHMUS%
t:. sie haben	.J6]7e
t:. sie können	SL=9WW
t:. sie müssen	?a>EFV
t:. t .	;C>LaJ
t:. tell us	ELG2p9
t:. termine ⏎	DLHLbB
t:. the charge	[I@IDN
t:. the current	JNmMI2
t:. the first	*^CKD]
t:. the insurer	7HdMKD
t:. the last	GDbEZ>
t:. the new	6acL=B
t:. the next	GZ4I+c
t:. the other	bI?I=F
t:. the ¤	JVBJ9Z
t:. there is	_M;MJS
t:. to avoid	5K>^?l
t:. tu peux	fLEEA>
t:. u kunt	PJc0DK
t:. unles you	?MGXZG
t:. use it	AHaK;K
t:. vencimiento :	Q<bI9F
t:. vous pouvez	:IWWS1
t:. we don't	bAKMKC
t:. we have	W;YCa5
t:. we hebben	BBIKEf
t:. we must	]M>a9:
t:. we need	GIDbS7
t:. we will	M5GE@i
t:. we'd like	<LCG_I
t:. wir bitten	^KGHX9
t:. wir buchen	3aHJII
t:. wir würden	EGLKKa
t:. wir zahlen	@FLMMc
t:. wir ziehen	UVJKH:
t:. wir überweisen	-BLLHr
t:. would you	fOEM?:
t:. y el	?HAIfB
t:. you are	RLQB?U
t:. you have	PIVf<9
t:. you may	5L[B;e
t:. you must	2Kp1I7
t:. you need	WK9HLP
t:. you owe	aNGNC@
t:. you will	4ETKAe
t:. you'll have	4LVJ?h
t:. your is	:HfNDH
t:. your next	@?>INf
t:. your policy	LOcNM:
t:. {x} #	9FgLM>
t:. {x} ⏎	Kai<59
t:. ¤ #	uX8>94
t:. überweisen sie	aNMJAK
t:. ⏎ #	YMUCW?
t:. ⏎ a	=HBK=m
t:. ⏎ am	+V(=Ua
t:. ⏎ art	EH0HaM
t:. ⏎ bitte	CJ59q)
t:. ⏎ c	RHCK=^
t:. ⏎ call	EM>J?i
t:. ⏎ can	QOBCd5
t:. ⏎ could	cNJMA@
t:. ⏎ da	;B8?[]
t:. ⏎ dal	IGCJBf
t:. ⏎ das	T<4>:g
t:. ⏎ date	Q<LU&^
t:. ⏎ dated	AJJNDh
t:. ⏎ de	JCa<QI
t:. ⏎ deposit	aLON>F
t:. ⏎ die	AO[96^
t:. ⏎ due	L<DM&j
t:. ⏎ el	G)TRWQ
t:. ⏎ en	aFCE;V
t:. ⏎ exam	]KEN=J
t:. ⏎ fait	;D4FSa
t:. ⏎ fecha	]HHL>P
t:. ⏎ fee	FMJNNa
t:. ⏎ fibre	GKGMKf
t:. ⏎ first	O+:GXW
t:. ⏎ free	KLQK<V
t:. ⏎ from	7D?NJt
t:. ⏎ half	9KGNAm
t:. ⏎ he	LM?>YU
t:. ⏎ het	<8LC4k
t:. ⏎ i	Z?5H<S
t:. ⏎ if	eC@US9
t:. ⏎ ihr	:EnG79
t:. ⏎ ihre	8OZDGT
t:. ⏎ il	V8WOJL
t:. ⏎ in	VF=I5_
t:. ⏎ je	GCdE:N
t:. ⏎ kindly	aOGH[6
t:. ⏎ l'assemblea	HIGJh8
t:. ⏎ la	1IM2An
t:. ⏎ las	FH@JNa
t:. ⏎ last	8G3YTa
t:. ⏎ le	U5G;RW
t:. ⏎ les	D@?D9n
t:. ⏎ letzter	VHSX?E
t:. ⏎ mail	GJ<GBi
t:. ⏎ new	=GHOCl
t:. ⏎ next	Z6XD8Q
t:. ⏎ no	>L?H;p
t:. ⏎ nos	?F9B5p
t:. ⏎ nous	Q];B6Y
t:. ⏎ office	=L@J7r
t:. ⏎ on	Dc[<5@
t:. ⏎ op	:<3FiE
t:. ⏎ order	?IDMDi
t:. ⏎ pay	jD=JDA
t:. ⏎ payment	<KJNKf
t:. ⏎ prochain	KLLOa@
t:. ⏎ se	N=1XYC
t:. ⏎ send	dMDIU/
t:. ⏎ si	0>@[fC
t:. ⏎ sie	PBBF@^
t:. ⏎ sign	AK=I8n
t:. ⏎ su	Y:tH='
t:. ⏎ tell	KNK=gB
t:. ⏎ the	iR6C;O
t:. ⏎ this	aFUK;D
t:. ⏎ tip	MLFOFb
t:. ⏎ to	IK=ag0
t:. ⏎ tu	WOaF@,
t:. ⏎ unles	kLCEG;
t:. ⏎ uw	^AX=?C
t:. ⏎ van	JM=MHe
t:. ⏎ vanaf	NK@NGe
t:. ⏎ votre	0ZaCSD
t:. ⏎ we	_^*=R@
t:. ⏎ we'll	Hd;KVE
t:. ⏎ we're	;ICM@j
t:. ⏎ wij	W_Q@/F
t:. ⏎ wir	XJ6DMQ
t:. ⏎ you	WF"7W_
t:. ⏎ your	=GKHHd
t:. ⏎ {x}	5>SLA^
t:. ⏎ ¤	B.CG6o
t:. ⏎ à	]GTH:Q
t:. ⏎ übrigen	DIDM>g
t:: # #	I/8BMn
t:: # %	O@RE:T
t:: # .	P=f>EF
t:: # :	8H@IHm
t:: # a	:FXC2^
t:: # am	HGfIR<
t:: # days	U?UFV@
t:: # días	BIjLI6
t:: # eur	^V8A*I
t:: # euro	[aXM*2
t:: # h	FKjN<8
t:: # hrs	?FTIaM
t:: # monate	??=]A_
t:: # month	ZCFE9Z
t:: # on	M;YG<L
t:: # p	AANa7G
t:: # pm	4?XVNO
t:: # to	RO?OL_
t:: # uhr	EK8L4s
t:: # year	5EkHB<
t:: # ¤	Z^O>-G
t:: # ⏎	L+P7H]
t:: a #	aI9NGR
t:: adèle rochat	BJJMGd
t:: avant le	TI5EcC
t:: c #	?L<NHq
t:: chf #	Q^TG@>
t:: cs #	HMINFa
t:: dal {x}	aBUFd3
t:: de #	?E=N>h
t:: del {x}	eDeH92
t:: du {x}	8QpI:6
t:: f #	GLIOaA
t:: fam .	;JkLD8
t:: from #	C@cNKB
t:: from {x}	NOgON9
t:: h .	>F9O?m
t:: hasta el	QE<ba6
t:: invoice #	?NOOLc
t:: j .	ILBNMb
t:: m .	4>CFT_
t:: p .	a?OJDB
t:: t .	EH<NBj
t:: we will	8jCMH;
t:: {x} #	N<]ACM
t:: {x} .	1?NRIc
t:: {x} a	^F@H?R
t:: {x} bis	6AcM9H
t:: {x} date	kIOL?9
t:: {x} t	JM2KCp
t:: {x} to	/HVH9U
t:: {x} {x}	AK"[Ds
t:: {x} ¤	T7=T_H
t:: {x} ⏎	aCDWDL
t:: ¤ #	U_KD:H
t:: ⏎ #	c_6G69
t:: ⏎ el	Y6WBSG
t:: ⏎ en	WD@I3b
t:: ⏎ la	A?HIM]
t:: ⏎ le	J>8CAa
t:: ⏎ su	@@eG8L
t:: ⏎ vóór	gHIJ>=
t:: ⏎ {x}	o_?D?-
t:: ⏎ ¤	ka9IG'
t:? dan moet	ANDS0a
t:? laat het	DKUUO<
t:a # :	HL@MHc
t:a # euro	4_>Da?
t:a # h	IMIOHa
t:a # zone	FNHOFe
t:a # {x}	W<jJA0
t:a # ¤	2VPHAZ
t:a # ⏎	:@6E;s
t:a . {x}	@KkNH6
t:a . ⏎	2:[A6V
t:a c #	HD_K9M
t:a check by	gLABA8
t:a cheque for	7JMMBk
t:a copy of	>N>Mj:
t:a fine of	gOCID=
t:a las #	<IKEO]
t:a m .	9CcA];
t:a month .	BEXM;Z
t:a month ⏎	-=a]EU
t:a más tardar	Z<1ZIH
t:a new one	XD4aSG
t:a pagar #	XW?NJ>
t:a pagar en	iGMLN9
t:a pagar ¤	Q]@LK2
t:a partir del	>EQD=a
t:a partire dal	HHH[?W
t:a rata #	LaFL>B
t:a second payment	eKOOO:
t:a week ⏎	8H=I@m
t:a year .	;CGSL^
t:a {x} #	Z<gJK)
t:a ¤ #	YH:C8X
t:aan m .	0GMNNo
t:ab # ¤	H@>FEb
t:ab . ⏎	aO3F7[
t:ab am {x}	<aIMLE
t:ab {x} ⏎	>E[=8T
t:abc # {x}	=EeKH>
t:abgabeart zeitraum betrag	?H=MEn
t:abo läuft bis	ILYWI@
t:abonado : #	?L^LJG
t:abonnement se renouvelle	CL_UG>
t:abonné # #	LNANNb
t:abono en cuenta	DADNJg
t:abrechnungszeitraum {x} bis	FKBKKb
t:abschlag # ¤	K7EML]
t:academic year #	XD>ILL
t:account # #	8:=MMw
t:account # ⏎	>NKNMb
t:account : #	AHEMMe
t:account balance :	~B@L@"
t:account ending #	@^:MDW
t:account for #	dMNOJB
t:account for the	X=>LKX
t:account number :	?OLOLf
t:account on {x}	J2GLKj
t:account statement ⏎	CI7LBt
t:account up to	cM@KCL
t:ach deposit ¤	7JOOPi
t:acquedotto del colle	PU>KDQ
t:addebito in conto	<PVIGV
t:addebito {x} ⏎	@VU?@S
t:added to your	ZG=K?O
t:addres : #	aI6M>W
t:after # year	<K>KBi
t:after {x} .	RJRH:]
t:again on {x}	@NINAi
t:agenda : ⏎	KKFKbB
t:agm on {x}	;LAJYU
t:agreement come to	MOgNM9
t:agreement is made	HL<LIf
t:agreement sign :	KNCNGa
t:agreement you sign	NH@NLa
t:agreement ⏎ this	LM@MLa
t:al più tardi	I<;ZYH
t:al vier jaar	KKHJEc
t:al {x} .	^:6MVL
t:al {x} :	CJDNLc
t:al {x} ⏎	OGGH3_
t:alle ore #	KLmKI8
t:alle sech monate	DM:H>i
t:also bis zum	ZM]SC7
t:altri # mesi	FRXF=S
t:alumno : hugo	<DINKg
t:am . ⏎	@L9NZa
t:am : {x}	3<JI3e
t:am to #	AN@N^J
t:am {x} #	W8]E<E
t:am {x} .	(=I;Xa
t:am {x} und	d?OB7I
t:am {x} ⏎	T2j;C<
t:amende minorée #	gMHMO;
t:amount : ¤	H6[W=R
t:amount due #	9GJN>i
t:amount due :	@ODK)f
t:amount due ¤	s4HKW-
t:amount rs #	BLEMIb
t:amount statu ⏎	V@IKIN
t:amount to pay	tBKOM,
t:amount will be	5aKNKW
t:amount ¤ #	UATB:R
t:amount ⏎ #	^[AJG;
t:an dies angebot	=JFDYR
t:an end on	8J]IEL
t:ancora fino al	<J^?TD
t:and come to	NOjNN7
t:and cost ¤	:LJWIe
t:and ends on	HMaNKB
t:and fit bathroom	gKOON:
t:and includ {x}	aIaLI<
t:and no later	hLX?=0
t:and reopen on	CMDMbE
t:and send it	<NGLh>
t:and should be	TK7J8g
t:and the other	aJCM?N
t:and will be	5U2MEr
t:and {x} .	FB>CGe
t:and {x} ⏎	?K?L@i
t:and ¤ #	^aMI>9
t:anno in corso	HNgMK;
t:annual general meet	;H@KYP
t:annual meet :	HMKM;f
t:annual statement ⏎	GIBMJe
t:annuelle : #	=Z[LLJ
t:annuo ¤ #	?d9IMU
t:ante de que	dI=^E7
t:ante del {x}	FPb9a:
t:anterior ¤ #	Q?DONW
t:anual # ¤	6TgSD7
t:appel de fond	IMEOMb
t:appointment is on	KMFEj7
t:approv ¤ #	6HDNIj
t:approvato in assemblea	hCJNE:
t:apt # ⏎	EK=NDe
t:are # days	cLGNAB
t:are due on	UFGN^4
t:are enclos .	dEFMM?
t:are requir to	aHbCB7
t:are to be	:M@GZb
t:are up on	RMoNG.
t:are ¤ #	YFBF:S
t:arriv on {x}	6GVFB_
t:arrival {x} ⏎	IG<9^Q
t:arrive à échéance	;Ba=;Q
t:art . #	2SJYXJ
t:as follow :	jWHMJ1
t:as you asked	_>9HBZ
t:ask for a	GJ<EaL
t:ask for the	cJHL<D
t:ask us to	=NGKdC
t:ask you to	WNaKI2
t:asked for by	BNIL@c
t:at # #	0IY_BM
t:at # %	dHOKED
t:at # .	6H2=?w
t:at # :	WG]?Q6
t:at # am	[JOK1M
t:at # on	6H<N:n
t:at any branch	eLDNJ;
t:at midnight on	1J]HHK
t:at no charge	?KFIYW
t:at noon on	^IXH9C
t:at the agm	<NJNKi
t:at the corn	BNJOGc
t:at the desk	FDNQ2c
t:at the first	[JDN:N
t:at the latest	dIBJ5H
t:at the office	MK?DYP
t:at your request	>F@MHj
t:at ¤ #	i>5T=B
t:attiva dal {x}	>AU?=X
t:au lieu de	>dDIHE
t:au plus tard	R>BSOP
t:au {x} .	<UVIc=
t:au {x} ⏎	-[5J-m
t:auf # ¤	iBDUL3
t:auf ihr konto	7BBKHi
t:auf unserem konto	t7AHE1
t:aura lieu le	CbEJX>
t:aus . ⏎	?GBA]Z
t:ausgestellt am :	GN9N>m
t:autolettura : dal	GH7Ig@
t:avant le {x}	CXID3b
t:avis de contravention	=NKMFi
t:avise ante del	=L@Jc>
t:años . ⏎	@?MG[K
t:b # #	[EBJ@S
t:b # .	Ac@Ia1
t:b # ⏎	?A6I>k
t:b : #	PGGL>U
t:b a #	IGELHb
t:b ¤ #	jBJNB=
t:b ⏎ validity	GJDKDa
t:baby is due	6HBMMc
t:back . ⏎	FL=KTZ
t:back on your	LB>J9a
t:back on {x}	ALGNDf
t:back to the	>IVJTN
t:back to us	8N@A[R
t:back to you	4KBKAo
t:back to your	5ETLDa
t:bakker omschrijv vervaldatum	<LLOMe
t:balance # ⏎	ED,JDt
t:balance : ¤	[:UI9M
t:balance due ¤	P:KL>T
t:balance ¤ #	A-ZFNa
t:bank account by	<KDK>j
t:bank on or	aEDLIM
t:bank said no	fFIMF;
t:bank will be	b<9Ib4
t:based on your	cK6NI]
t:basta una telefonata	D?ZWBC
t:bathroom ¤ #	gKOON:
t:be able to	TLaD9F
t:be at the	:JANW]
t:be back on	FLFOAf
t:be charg on	@a?LKH
t:be charg to	IbTG@>
t:be clos for	>L3MDp
t:be collect from	GGIOEe
t:be collect on	;eAMIB
t:be credit to	[E@L>Q
t:be debit on	QN6KFZ
t:be done by	LM4G[S
t:be finish by	9M.M;r
t:be grateful to	dOKMF<
t:be hand in	QMAFf2
t:be here by	ZNGN?U
t:be in by	OK9F9_
t:be in our	jH>W6=
t:be in the	[H=GOM
t:be in your	6;OF1m
t:be lodg by	CKEKh6
t:be out of	9FPJOa
t:be paid by	HGHIAa
t:be paid in	oKENK1
t:be paid no	bNJJG@
t:be paid on	hE-JHE
t:be post to	<LZJ5Y
t:be receiv by	fMDCP6
t:be return to	;IGMHd
t:be shut on	CMEONd
t:be shut to	FNBOIb
t:be taken on	ZaCMC?
t:be used until	GNmLC3
t:be with the	?K?C[S
t:be with us	WH0bIB
t:be with you	.H8HEt
t:bedrag van ¤	_0KNMP
t:bedrag ¤ #	5g<GHO
t:bedrag ⏎ #	e;FNH@
t:before it ends	DObAFG
t:before we close	PM>^S=
t:before {x} .	.FKJ@o
t:before {x} whether	GMcKMA
t:before {x} ⏎	KCVI>U
t:begin : {x}	@KJJ@a
t:begin on :	AK5KiC
t:begin on {x}	IM_GZ<
t:begin {x} ⏎	LMkL>9
t:beginn : {x}	6F=F>h
t:beginn {x} #	DLjL;7
t:beginn {x} ⏎	:?OI>W
t:behandlungen vom {x}	GJEONd
t:bei lieferung am	eIIOL;
t:bei zahlung bis	iNMNM2
t:beitrag von #	X<@ZLR
t:beitragsnummer # #	<JJNIh
t:beitragsrechnung zur kraftfahrtversicherung	eCDIDC
t:bescheid für #	GMIMLd
t:bescheid über einkommensteuer	FLHNLa
t:beste klant ⏎	D?ILDh
t:beste ouder ⏎	@HBJq0
t:bestellen sie bis	=G=:^Q
t:betaalt in twee	j@HJ>;
t:betalen # eur	F8GLGa
t:betalen : ¤	c=GLID
t:betalen bedrag ⏎	hAMNM:
t:betalen in drie	aDFNKD
t:betalen voor {x}	9E=M=k
t:betrag # eur	^WLMJ5
t:betrag # ¤	2hHE>a
t:betrag : #	^>CMKL
t:betrag nicht bis	XBE@FQ
t:betrag statu ⏎	hCLMM:
t:betrag wird am	2ULMMR
t:beträge von ihrem	BfIKK8
t:between # and	DKDOBh
t:between {x} and	<FJJT[
t:bill date :	VG3JB_
t:bill date {x}	cI=LBD
t:bill is ready	=aINAU
t:bill no .	.KBML{
t:bill period :	CL8MLn
t:bill period {x}	a<bJH=
t:birth : {x}	LOCOGd
t:birth {x} ⏎	JODOKb
t:bis # uhr	4G2FaN
t:bis zum {x}	R:N;VL
t:bis {x} ⏎	8WJR@Y
t:bitte begleichen sie	hNKLG:
t:bitte bis zum	RE8Ya6
t:bitte bis {x}	XH>Z:V
t:bitte überweisen sie	t?FG79
t:bitten um ausgleich	YHJH@S
t:bloccato fino al	>R6F=i
t:bolletta n .	HKBOMi
t:bond matur on	<H_FTE
t:book . ⏎	aKLM:H
t:book by midnight	GMANBe
t:book for {x}	]LFO[;
t:born : {x}	KNFNCc
t:born {x} ⏎	>F5JYY
t:bought {x} ⏎	=HcG=E
t:bring it on	;KFMaP
t:brought forward #	BFKLGd
t:buchen ihn ab	;bIMLD
t:buchen wir am	ZTCHJ4
t:bulletin de paie	HMGOKb
t:by # am	4HSGe?
t:by # pm	XF/ZZ=
t:by bank transfer	=JDMEf
t:by card on	HM=NOe
t:by card ¤	fFINJA
t:by card ⏎	<JfNN<
t:by close of	]J5HFO
t:by direct debit	#bNH:W
t:by you on	pIFME1
t:by your bank	BFFNJg
t:by {x} .	"FR<Ps
t:by {x} ;	SKDN5a
t:by {x} and	YE7GTM
t:by {x} please	<HBMU^
t:by {x} your	=I8AIp
t:by {x} {x}	^J=K@K
t:by {x} ¤	iJIMI=
t:by {x} ⏎	6;L?Lh
t:by ¤ #	AEGOGe
t:c # #	[B+KAP
t:c # iv	CKIMLa
t:c # ⏎	FI?M@l
t:c ⏎ period	JOCNOa
t:c ⏎ your	JGRNd3
t:cad account :	DIKMNa
t:caduff geb .	LMCMMa
t:call us by	:MHR^;
t:came in on	4J[LFZ
t:camp cost ¤	_OPPP@
t:can be collect	?GJN>f
t:can be seen	DMGMBb
t:can be used	.FaE5Y
t:can you get	aNHKCD
t:can't make it	ZOC?X;
t:capital work ¤	X?IKBP
t:card automatically .	bAKMKC
t:card on file	Vf9UB-
t:card on {x}	?UNa6U
t:card will be	bV=LK:
t:card you paid	AM>MFf
t:card ¤ #	Q:UG=V
t:card ⏎ your	<JfNN<
t:cargo a tarjeta	7S[]>E
t:cargo abono saldo	BC>KKi
t:cargo en cuenta	R_HKK4
t:carol by candlelight	CLBF=g
t:carte de stationnement	MMkLK3
t:cash or card	II>I;b
t:ce # ⏎	JL>NGh
t:ce lo dica	<K3SZH
t:certificate for your	IMbMJ?
t:certificate number #	MN?NMc
t:certify that the	?IWMG[
t:cette somme avant	gLFHD>
t:cette somme pour	bMMMLA
t:chang our term	EMANKe
t:charg to your	8WUHAR
t:charg ¤ #	Fk?_:'
t:charge # ¤	dKMLM?
t:charge . ⏎	=K9KEl
t:charge card automatically	bAKMKC
t:charge for the	dD=J^8
t:charge of #	ZJ>FHV
t:charge of ¤	O=IMKZ
t:charge ⏎ half	DKNNNa
t:charge ⏎ pay	jMPPP8
t:check out room	AFAM9i
t:check will be	9HBE@k
t:check ¤ #	@JKNNa
t:cheque no .	ANHNKe
t:chez vous le	?@Z@QO
t:chf # #	[RZF:C
t:chf # each	bMOOO>
t:chf # ⏎	if=<%8
t:chèque n #	;KOPOg
t:cimitero chiude alle	BL?KBf
t:ck # ⏎	ALMONc
t:clas se reanudan	FH>LWV
t:cliente ⏎ la	LMaOKE
t:clos : #	DMJOAj
t:clos from {x}	GN>MDm
t:clos on {x}	?NDMaZ
t:clos {x} to	IODOIb
t:close of busines	VEQE?N
t:cm # ⏎	MN=OIe
t:co # #	Q@aI>A
t:code # l	EOIONa
t:collect it by	9GEMaZ
t:collect ¤ #	T[@LK>
t:collecte des sapin	INLN>e
t:come in on	;K?NBk
t:come off the	8FiF@B
t:come off your	ab7E<?
t:come out of	S[;NJC
t:come out on	[?HL@L
t:come to a	<JZK>O
t:come to an	>ISJDU
t:come to its	6HbG:J
t:come to ¤	^HIM?I
t:comme suit :	CBHNIc
t:commenc on {x}	EKpNI0
t:commencement {x} ⏎	DLaCFB
t:como muy tarde	N:PY7M
t:compte # #	INJOMa
t:compte de l'élève	BJJMGd
t:compte de la	_?CIDH
t:compter du {x}	GKaKGD
t:con # días	GIBaBP
t:concepto cargo abono	BC>KKi
t:confirm that the	=NKNEb
t:consegna cialde :	KLFMCd
t:conto entro il	5<DB5p
t:contract eindigt op	MLfUI5
t:contract end date	@JaHLA
t:contract price ¤	eB>FLA
t:contrat # #	IF4LAs
t:contrato de arrendamiento	KMaLJF
t:contratto scade il	NMcML@
t:copia di cortesia	CKEOLe
t:corso dal {x}	HJfIH=
t:cost ¤ #	TREW8N
t:could i have	fONNE:
t:council tax #	nHDNN7
t:council tax ⏎	fJLOO=
t:cover : from	LM5ONn
t:cover : {x}	KM?MLb
t:cover start :	KL6NJl
t:cover start {x}	NOdOO<
t:cover will stop	?NCNOa
t:credit to your	=EHNHf
t:crouch {x} mrs	KLBOMb
t:crown court on	INCNaC
t:crédit ⏎ {x}	ILKNJa
t:cs # date	ALGNKe
t:cs # ⏎	CKFM@h
t:cualquier entidad colaboradora	ICIIGa
t:cuenta # #	9@DLJp
t:cuenta ante del	O?KJ?]
t:cuenta de ahorro	ADDHDg
t:cuenta de la	_ZHKD<
t:cuenta ⏎ desde	FLAILd
t:cuota # de	a4ELJK
t:cuota # ¤	/>WTJh
t:current account statement	EKFNFg
t:current month :	AHFMMe
t:current term ends	JJCKMa
t:customer # #	AKLOOg
t:customer name :	NOAONa
t:customer no .	^L?OKJ
t:d # ⏎	<EIK@c
t:d . pringle	LMCNNb
t:d d .	<MHNLg
t:d o b	EM5LJn
t:d'ici le {x}	BJWL;]
t:da pagare #	S77ICZ
t:da pagare entro	s=HI[*
t:da versare entro	FDHIBa
t:dal {x} .	GNRf4G
t:dal {x} al	F<TGLS
t:dal {x} ⏎	*6a3RM
t:dan moet uw	ANDT/[
t:dank für ihre	SKBCe<
t:dans la boîte	cNKJU;
t:das geld bis	HLIEaJ
t:das geld ist	7GEJFj
t:das geld nicht	TCT<EU
t:das wasser wird	FHAKAh
t:dat kan tot	]J;RP7
t:dat niet ?	MOEe<K
t:data di emissione	DB@MGf
t:data di scadenza	2RiHI>
t:data valuta descrizione	GDHKHd
t:date : {x}	A>WD9Z
t:date amount ⏎	rcGMC%
t:date d'envoi :	JNHOGa
t:date de la	HMGOLa
t:date de prélèvement	*vJLL.
t:date description charg	T=JGFR
t:date detail out	DJINKc
t:date due :	pMIMD0
t:date due date	UFAJ>P
t:date expiry date	VA>JDP
t:date flat garage	c@MOGA
t:date for payment	oEFMH4
t:date for the	RKFLa@
t:date item amount	CAIL@c
t:date libellé débit	EGKMIe
t:date limite de	V@6^IK
t:date next payment	VA>JDP
t:date of birth	HL@MHq
t:date of commencement	EN1NJq
t:date of expiry	:FmIH7
t:date of issue	bD5FBX
t:date of maturity	:LXLHP
t:date of registration	?M4MKr
t:date of service	@K@NKr
t:date of this	2HaAAN
t:date on the	SJBa>G
t:date patient description	?LMMLe
t:date ref detail	DIJOKd
t:date s :	:HZKCM
t:date tuition other	aKONLB
t:date valeur opération	EEIKHe
t:date without fine	aNHNHD
t:date {x} due	nLINK3
t:date {x} {x}	YD>MIT
t:date {x} ⏎	J3KEPa
t:date ⏎ {x}	vDYKB%
t:dated as of	KMCMLd
t:dated due amount	3JMONn
t:dated {x} .	VL<LDb
t:datum splatnosti :	YHBG@L
t:datum vystavení :	hKEJB9
t:datum {x} ⏎	SCYE8K
t:day . ⏎	UI9JOT
t:day for payment	GE>K=a
t:day new day	DIHK;l
t:day with us	9JWG5[
t:day work :	GM4KEm
t:day {x} ⏎	6HDH1g
t:days . ⏎	SIaIFB
t:days of grace	cLGIH7
t:de # %	MJ3KIa
t:de # a	WE4J9i
t:de # euro	=?DMGh
t:de # h	FKCL?h
t:de # mois	DDgBCB
t:de # personn	X@CMES
t:de # ¤	ZNAJ>P
t:de # ⏎	YADL<V
t:de chf #	d?;FCB
t:de emisión :	FKIMHc
t:de facturación :	EN?NLe
t:de février :	S^6L7K
t:de l'élève :	BJJMGd
t:de la comunidad	aTFH<E
t:de la cuenta	FLAILd
t:de la facture	BIENLf
t:de la ley	GF9DAm
t:de nacht van	LJGMCf
t:de no hacerlo	BG^J@J
t:de nota van	FMMNJb
t:de pago :	_c9GB>
t:de pago {x}	.KJKNs
t:de paie ⏎	LBGOGg
t:de paiement :	RT7FaG
t:de plein droit	<FfB@B
t:de su cuenta	=aELZ?
t:de un año	JLeGIA
t:de validité :	EKbJHB
t:de votre compte	4rCJH/
t:de votre contrat	[DVV@C
t:de votre part	MHOaa/
t:de week van	FJEL<d
t:de ¤ #	ZKZ9.J
t:dear customer your	;GZOJM
t:dear member ⏎	@JZMLT
t:dear tenant ⏎	sIJMB-
t:decorrenza : {x}	9IiHD>
t:decorrenza {x} ⏎	=B^IBW
t:deduct from your	XjFNH2
t:del # %	lICLI9
t:del # al	SD(?YT
t:del puerto ⏎	aIXV?4
t:del {x} .	RRN=RN
t:del {x} al	_?PC)Q
t:del {x} e	CMDNJf
t:del {x} hasta	GNjKI7
t:del {x} ⏎	K9J@G^
t:delen : ⏎	n>IJ?6
t:den betrag am	:ZHLIU
t:den betrag von	KbLMN<
t:den eingang ihrer	IM@IKd
t:den ferien geht	HK@JHc
t:deposit ¤ #	m>DL?:
t:der beitrag für	]>@KGK
t:der betrag wird	/[JMKN
t:der vertrag läuft	JHdEFB
t:dernier jour pour	E[:^R;
t:derrama # #	^b9MH1
t:derrama para el	jCJGG7
t:des tilleul ⏎	DJKLaE
t:des troi vallé	IKEMIb
t:des {x} et	EMJNId
t:description charge ins	ANNONa
t:descrizione dare avere	GDHKHd
t:desde el {x}	Q7e>JE
t:desde {x} ⏎	?BX<CR
t:detail debit credit	BHINKg
t:detail out in	CJIMJe
t:di # euro	^/MB/P
t:di # mesi	EES<Ba
t:di # ¤	ZV<D_/
t:di {x} #	=JCMh<
t:di ¤ #	[M5>0Y
t:die # ¤	NeBEBE
t:die beträge von	BfIKK8
t:die zweite halbzeit	FLFKaC
t:die übrigen termine	FLFKaC
t:direct debit .	>W>K?]
t:direct debit :	?UKKGT
t:direct debit of	;NHNLc
t:direct debit on	5WJK?Y
t:dit bedrag vóór	EBCFaW
t:dividend of #	=MKNH_
t:divieto di sosta	LMIN>e
t:do not have	6M>GDj
t:do not want	HOKf<F
t:do {x} ⏎	HLJNKa
t:dob {x} ⏎	=BNI6h
t:doc no .	DMGOKb
t:doit nous parvenir	VH;ZTC
t:domain renewal invoice	hCNLO:
t:don't charge card	bAKMKC
t:down . ⏎	<LMOMg
t:dr f .	DLJOJe
t:draw is on	;KBMYT
t:drei raten zu	eHKNI?
t:drie keer ¤	i>DMJ;
t:du # au	<E9HaK
t:du {x} #	RF3GFY
t:du {x} .	EOB=Gd
t:du {x} :	IABK:a
t:du {x} au	?GVG1a
t:du {x} ⏎	;2r:D<
t:dublin # :	IMEM3m
t:due # ⏎	=GFK7g
t:due : #	UEBLa6
t:due : ¤	8P?L2m
t:due amount ⏎	S1CIFS
t:due by {x}	ELCNKa
t:due date :	_3)Ea:
t:due date amount	x4KLI-
t:due date flat	c@MOGA
t:due date of	6LDK@n
t:due date tuition	aKONLB
t:due date {x}	"<7GU~
t:due date ⏎	|@<LB%
t:due for renewal	@?ZACO
t:due in your	5DHN<n
t:due on :	iJANA:
t:due on the	kHLON7
t:due on {x}	^JIN]=
t:due to be	=M6M9p
t:due to you	/B<J9u
t:due {x} .	5D?NDo
t:due {x} :	kOOPO5
t:due {x} paid	=MOONd
t:due {x} {x}	>HHMLc
t:due {x} ⏎	P?-H_R
t:due ⏎ {x}	vACKF*
t:dura hasta el	AMa@=M
t:duración . el	A=VIDT
t:débit crédit ⏎	CHHMHf
t:délai de paiement	T?CGaF
t:délivré le {x}	FKeLG>
t:día de pago	cJKKN=
t:dû # ¤	r=>JJ.
t:e # #	aG?NGE
t:e f .	MIVL@P
t:e termina il	KNbMHD
t:e trimestre #	YW=MGE
t:each . ⏎	fNHLI:
t:each on these	fEKOL>
t:each payable by	bMOOO>
t:een jaar verlengd	KNAb@D
t:eens met de	:K=<i=
t:effective date :	:HOID]
t:effective {x} ⏎	GIgCA<
t:ein . ⏎	AIWL:[
t:ein sepa lastschriftmandat	EHMKLa
t:ein weiter jahr	UB>TDY
t:einer frist von	:I[UF8
t:eingang ihrer kündigung	NN@ILb
t:el # y	Y;>K>Y
t:el banco el	BeAJFB
t:el importe ante	YLHD>N
t:el recibo de	JGDGBa
t:el tejado sr	bGLLL?
t:el {x} .	QR=GaI
t:el {x} ;	S]99XI
t:el {x} el	;CGMGh
t:el {x} hasta	:LT;DZ
t:el {x} y	CaT<;O
t:el {x} ⏎	J7N2UW
t:emessa il scaduta	>HKOOf
t:emisión {x} ⏎	gG5LIB
t:emitida {x} ⏎	^J>FDN
t:en cour jusqu'au	LMaDFD
t:en cualquier entidad	ICIIGa
t:en la app	ZG9d2F
t:en la calle	FM?K@g
t:en la cuenta	a_2:,F
t:en la junta	;GCJ^O
t:en met {x}	O:5a6b
t:en recepción o	OGBZ;V
t:en su cuenta	MXO>4T
t:en tres pago	[TMOK9
t:en troi fois	_2EKDK
t:en une fois	W^FK?E
t:en vigor hasta	>JgIA=
t:en votre faveur	3BCJAn
t:end date :	>JWHHO
t:end of its	GNaNOE
t:end of the	WIB_<M
t:end on {x}	8LeRC>
t:ending # on	aR5KFG
t:ending # will	CaRNND
t:ending # ⏎	=cYMD=
t:ending in #	DbAHLG
t:ends on {x}	^A<QDM
t:ends {x} ⏎	a;>GEX
t:entidad colaboradora .	;IKKGc
t:entre el #	Y;>K>Y
t:entre el {x}	CFCODg
t:entre le {x}	?<=JaR
t:entro il {x}	O5*<Kd
t:er bijna op	@;aF>P
t:er ist fällig	e8HMIC
t:er pago #	H]OOP6
t:er versement #	L@LNNW
t:ersten neuen abschlag	KbMKG?
t:erteilen . wir	EGLKKa
t:erteilt . bitte	g=JKC=
t:es de #	YJ@]FB
t:es el {x}	WF@Ha?
t:es sind zu	aNOPP?
t:escrito hasta el	GJ;RaI
t:est garanti jusqu'au	GG<L?j
t:est valable jusqu'au	CLpIW,
t:estimat tax ⏎	lEOOM6
t:estratto conto al	IGHLJb
t:et main d'œuvre	ADnE83
t:eur # by	iKDMDC
t:eur # ⏎	hS=C76
t:eur . ⏎	RS@XCH
t:eur ⏎ due	cIMN?=
t:eur ⏎ zahlbar	H@IKHZ
t:eur ⏎ échéance	ZY6KI5
t:euro # .	nE7D?:
t:euro # ⏎	y8-E>.
t:euro . ⏎	RCO=DW
t:exces ¤ #	=IaNNU
t:exigible le montant	eJLMM;
t:expedición {x} ⏎	;CjI=8
t:expiration date :	@FMIDW
t:expiry date next	VA>JDP
t:f # #	C=QI;b
t:f # ⏎	BL?OMj
t:f . rozeboom	HLDNBi
t:f . ⏎	_I?LJF
t:factura # #	CIKNKb
t:factura n #	AHGNMf
t:facture # #	<IJMLk
t:facture de #	aZMNM:
t:facture de régularisation	HIFNKc
t:facture du {x}	WD<KF^
t:facture vers le	IGLMIc
t:facture ⏎ échéance	kC;NM4
t:factuur # #	K6:KGg
t:factuur # datum	@LEMIg
t:factuur van ¤	b:FIMD
t:factuurdatum {x} ⏎	T>SGDN
t:factuurnr . #	<M@OLh
t:faktura # ⏎	i?ELG:
t:faktura ⏎ datum	'JGIDy
t:fall due on	eE3I:E
t:fall to be	hNWMH4
t:fase # {x}	FLENIc
t:fattura # #	@EGNLk
t:fattura # del	TF7LG[
t:fattura n .	X?CNMT
t:fatura tarihi :	eA5E;@
t:fecha concepto cargo	BC>KKi
t:fecha de cargo	YNQF@H
t:fecha de compra	<GaLDM
t:fecha de emisión	bA3JBQ
t:fecha de nacimiento	ILBMHf
t:fecha de vencimiento	]3N=9L
t:fee for the	GbCNLE
t:fee letter of	aILNMB
t:fee of ¤	P=FLEX
t:fee ¤ #	;XUG=Y
t:fees ¤ #	RaGJH4
t:ferien geht es	HK@JHc
t:fermé du {x}	LL8NKj
t:festgesetzt # ¤	s@KMK-
t:fill in the	ENJMb>
t:fin de la	;B[B:Q
t:fin de validité	HLgLL9
t:final balance ¤	U<EMJX
t:final date for	cIAJ[8
t:fine if paid	hMJON9
t:fine of rs	hLDNE:
t:fine ¤ #	9ELLIi
t:finish on {x}	aa5MKG
t:fino a {x}	RJIY?N
t:fino al {x}	VW6A@Y
t:first aid certificate	ELaL=G
t:first half ¤	X=NNKL
t:first installment ¤	eOPPO;
t:first of each	a:ENOR
t:first payment :	eFNOM<
t:first payment due	J<NOL[
t:first payment on	eCOPN=
t:first time on	P]=KIK
t:first ¤ #	U]@LI@
t:fit bathroom ¤	gKOON:
t:five work days	FMAMFc
t:flat # #	AM9NHl
t:flat garage total	c@MOGA
t:fois : ⏎	j>ILJ:
t:follow : ⏎	s@JNK1
t:for # #	cIbMH7
t:for # days	.HMJ?g
t:for # month	-:hL8Y
t:for # on	CMENaF
t:for # year	5H@G@l
t:for # ⏎	:K3J@p
t:for : callum	<HAMEk
t:for a fixed	JMkBG6
t:for a new	9LaD8T
t:for a year	4]ZZU.
t:for another year	9C0k3[
t:for good on	bELI=F
t:for jury service	KN>MWN
t:for one year	:KhJI=
t:for payment :	dDBLAA
t:for payment by	?MNOLb
t:for the first	PD8I[S
t:for the fridge	EMFLaB
t:for the moor	8LEKGi
t:for the new	>H?KaW
t:for the next	8_?aER
t:for the period	9JIIBb
t:for the price	AL3K@p
t:for the quarter	_J@HFH
t:for the spring	UJGMe6
t:for the winter	AN?NGe
t:for the year	a>AC3U
t:for this month	PK>KJZ
t:for three year	7HgDAH
t:for twelve month	MLaLIE
t:for two year	7GpJ=6
t:for you ?	EL=i:B
t:for you on	5I<LaX
t:for you to	ZI5LZL
t:for you until	aL]IV-
t:for your book	XILMj9
t:for {x} and	bI@MM?
t:for {x} to	/H4MZa
t:for ¤ #	80"^Gr
t:forfaitaire # ¤	iLHJN:
t:forma de pago	Li:F?E
t:fr # #	5:CJAr
t:fr # tn	LMaMJC
t:fr . #	aa&>*C
t:frai de #	2I=I@s
t:frai médicaux #	<@aKFF
t:frau mag .	DH:LGj
t:frau ursina caduff	LMCMMa
t:free . ⏎	HM<MaS
t:free cancellation until	DG;3[Q
t:fri {x} mon	GIIM6k
t:friday {x} .	:JCMAk
t:friday {x} monday	@MFMEj
t:friday {x} ⏎	gLFNMG
t:friend of the	:AaLFL
t:from # :	9=bFNH
t:from # am	7J=MDj
t:from # pm	CK=MKa
t:from # to	;G:KhB
t:from to ⏎	EIbMB@
t:from you .	@K]XGF
t:from you by	bAQXW-
t:from you on	aC@IFJ
t:from your account	Wa>JHB
t:from your card	dA4EEL
t:from {x} #	IMlK:7
t:from {x} .	fEBD?M
t:from {x} and	EKZJ?Q
t:from {x} so	bMXMD;
t:from {x} to	JBfEBD
t:from {x} until	;IKFUV
t:from {x} up	AMhLI;
t:from {x} ⏎	]<a?EA
t:from ¤ #	"OJC4t
t:fund ¤ #	cAFLCA
t:fällig am :	B7^I1S
t:fällig am {x}	_5EMHO
t:fällig gewesen am	0@FNGq
t:fällig werden :	Q]7G83
t:fälligkeiten : ⏎	dhBMA'
t:für # ¤	9ZAV9]
t:für # über	IMJMMa
t:für das jahr	a<BBII
t:g # #	>E]KEM
t:galette des rois	;IDIWX
t:garage total ⏎	c@MOGA
t:gas safety check	IL9N_J
t:geb . {x}	;AUI8_
t:geboren am {x}	KNCNEc
t:geboren {x} ⏎	IK<OMh
t:gebühr # ¤	a<IZDN
t:geht es am	HK@JHc
t:gekündigt wird .	;GZN7P
t:geld nicht bis	aM=AKN
t:geldig t m	BGP=9T
t:geldig tot en	JNCKIa
t:geldig van {x}	MNoKK3
t:gesamt # eur	]GKH?R
t:gesloten op {x}	LNENFb
t:get it to	[MDCS?
t:get one free	JN:NCg
t:gewesene folgebeitrag ist	?MKNI]
t:gezin bakker omschrijv	<LLOMe
t:gilt noch bis	HGeGDD
t:giorni . ⏎	INALFb
t:go out on	GD5M@g
t:goed om te	HIBBCf
t:goes back to	9HGMFg
t:goes off on	3i9KEC
t:goes out of	FgHMN4
t:goes out on	d8-LIH
t:good up to	>C[JDO
t:gst ¤ #	3WGNLc
t:guarantee on your	DLjNK6
t:guten tag frau	HKCKFb
t:guthaben # ¤	3>dFD[
t:guthaben von #	6KIKLj
t:gültig bis :	FJjKK=
t:gültig vom {x}	HLjIC8
t:h # #	]LdLI9
t:h # h	AL=NDn
t:h # ⏎	NF6@Ka
t:h . ⏎	CJXFd8
t:ha tempo fino	eDILDE
t:haben wir am	@E_GGO
t:haftpflichtversicherung wird der	/MMNMp
t:halbzeit . die	FLFKaC
t:half of the	aI@I4T
t:half price until	HMFM?^
t:half price ⏎	?MBIJb
t:half year from	MJ<ML^
t:half year to	aGYID?
t:half yearly charge	@CHNMg
t:half yearly in	DKNNNa
t:hanno tempo fino	3L:G:m
t:has been cancell	CM?JMh
t:has been extend	GMeHG=
t:has been receiv	bMD[6@
t:has been renew	ILCJKa
t:has not been	aK>E]1
t:has not reach	KNGI:a
t:has to be	lDAaa"
t:hasta el {x}	C7<8Za
t:hasta las #	:IpI=8
t:hasta {x} ⏎	N<UARK
t:hausratversicherung ⏎ beginn	JNaL<Q
t:have it by	NF-SM_
t:have not receiv	>NMNJd
t:have the money	ONAC;]
t:have the ¤	oMJJD5
t:have this by	iMIKV>
t:have to be	RM_XO2
t:have to pay	UM:GCU
t:have your check	pNGK71
t:hear from you	*AKaYI
t:hebben wij op	FFHOMa
t:hemo recibido su	EJGMKc
t:het bedrag van	a1KNMK
t:het ons weten	HK7aN<
t:hire charge ¤	~;KLF"
t:hire ¤ #	aH>MDQ
t:ho # #	GNeMJ>
t:hogar # #	F?DNNi
t:hoja de la	JJJL<i
t:hold it until	UG4JNY
t:hold the date	jMLON7
t:höhe von #	Q?FLHW
t:i # ¤	;<kFCC
t:i e .	V][IC5
t:ich bitte um	]MJIS>
t:ich mich bis	@LHI<g
t:id # ⏎	aI;LBa
t:id : #	GLEOJd
t:id : de	@E>N?d
t:if it is	aJMKBD
t:if it isn't	GKbA^=
t:if the money	jOEHC;
t:if this is	lLBDR2
t:if we don't	>HWQa:
t:if we have	eJHH;D
t:if we haven't	XKaA><
t:if you book	8LBG8p
t:if you can't	AND:j=
t:if you do	IJ>fER
t:if you don't	ALMg6B
t:if you have	9L[=RX
t:if you haven't	;I=aLM
t:if you order	?M7F9o
t:if you sign	FNIJ>b
t:if you want	EL_^<>
t:if you'd like	XDQL];
t:if you'd rather	YNG_=@
t:if ¤ #	W@:A=X
t:ihn ab am	;bIMLD
t:ihr abo läuft	ILYWI@
t:ihr neuer abschlag	]R?LI<
t:ihre anfrage vom	LNFNHb
t:ihrem konto ab	>bONOC
t:ihrem konto de	:cMNNG
t:ihrem konto ein	DeHKK9
t:ihrer haftpflichtversicherung wird	/MMNMp
t:il certificato medico	HJOI@Z
t:il cimitero chiude	BL?KBf
t:il contratto dura	MNeLN:
t:il contratto scade	NMcML@
t:il contratto è	KLg@G=
t:il importo ⏎	:GLOMi
t:il scaduta il	>HKOOf
t:il suo abbonamento	FDbC=H
t:il tuo abbonamento	L@KDCa
t:il {x} .	MMI9bJ
t:il {x} ⏎	LFC7iC
t:im monat .	F;ZIUQ
t:im monat ⏎	UMaZ9@
t:imola lugo ⏎	MLcMK>
t:importe # ¤	B_*GCa
t:importe : #	PRXF=G
t:importe fecha límite	F?aLJJ
t:importo # ¤	OV@F?P
t:importo da pagare	l@MON7
t:importo ¤ #	Ya:HD>
t:importo ⏎ #	^.BF;H
t:in # payment	fBNOO=
t:in . ⏎	X]>K:F
t:in a #	ENGOCh
t:in advance charge	DKNNNa
t:in assemblea il	hCJNE:
t:in by {x}	MH4IST
t:in conto il	IaKNI@
t:in corso dal	GHdIH@
t:in de app	CMCb9O
t:in de week	FJEL<d
t:in die zweite	FLFKaC
t:in drei teilen	M@@EE[
t:in drie keer	XdDKF-
t:in een envelopje	aLAI:O
t:in force since	LN?OMb
t:in force until	FKPI@W
t:in full by	cJ>IAI
t:in höhe von	Y>@KER
t:in one go	nF?LA6
t:in our hand	VLJ[<F
t:in respect of	>NaONR
t:in the book	SLBLc>
t:in the draw	CNIOMa
t:in the hall	INEM7m
t:in the office	QK@TVH
t:in the post	8JDKTd
t:in the shop	WK5HVL
t:in the week	1G]K:U
t:in three instalment	@JOOPa
t:in tre parti	R?EMFV
t:in twee delen	SRFH<L
t:in two part	T@?MIV
t:in writ by	=J2]QW
t:in your account	#==HTs
t:in your area	KLGLAc
t:in your bank	(49I2~
t:in your name	@LgLZ7
t:in your road	EM=NaU
t:in your street	IOEOIa
t:in ¤ #	NAdMEA
t:inc . ⏎	BMGMJd
t:ingangsdatum {x} ⏎	B>pE?2
t:inicio : {x}	9GKH>[
t:inicio {x} ⏎	AGlHC5
t:inkomstenbelast # teruggaaf	0GMNNo
t:inscription . #	<KOPPf
t:inspection due :	BEoL'@
t:installment of ¤	cHEOOC
t:installment ¤ #	g<INMI
t:instalment # of	O8?KJX
t:instalment : {x}	lGNOO5
t:instalment are due	kGJNF;
t:instalment due date	b7MONE
t:instalment of chf	bMOOO>
t:instalment of ¤	F5HMMc
t:instalment will be	+_CLH_
t:instalment ¤ #	@ZHLLY
t:instalment ⏎ #	n=BIJ5
t:instead of {x}	YK:KF]
t:int . #	V8=IDU
t:into your account	-?ELac
t:inv # ⏎	[<CK?L
t:inv no :	BLGLCk
t:invoice # #	7MFNFq
t:invoice # due	1KMNEp
t:invoice # ⏎	QAAI;T
t:invoice date :	aJGLIJ
t:invoice date {x}	dMHOG?
t:invoice no .	3LGNM{
t:invoice no :	3KKNAr
t:invoice number #	qMIML0
t:invoice ⏎ date	;LJNFk
t:invoice ⏎ due	~FFL@"
t:ip # server	BGHNNc
t:is book for	OB1JQY
t:is clos on	:L:N;p
t:is due by	HaPIa&
t:is due for	7DaI>L
t:is due on	T80KaL
t:is due to	/HhH>N
t:is enclos .	dK=NIX
t:is fixed for	GN<NaI
t:is for one	=KdLK@
t:is free for	;M:N7n
t:is gesloten op	LLINGb
t:is good for	@NoLD2
t:is good through	8L_OLO
t:is good until	<K]L^:
t:is held until	UJ5MEX
t:is made on	YL=MJT
t:is not a	:I=I8m
t:is now due	dLJOL@
t:is on its	>ICL=j
t:is on the	WK;NaF
t:is on thursday	CLYDc:
t:is on {x}	BI?H?g
t:is over on	E8_HAL
t:is paid by	jL=LK<
t:is paid in	hMHNL8
t:is payable on	BLDMKa
t:is ready .	4bGMd=
t:is to be	~D,H0,
t:is up on	%?fD7J
t:is your to	YNZJC@
t:is your until	=OnLE5
t:is ¤ #	fD)A'N
t:issu : {x}	]I=LSD
t:issu {x} ⏎	cBKERC
t:issue date :	CLFNHf
t:issue date expiry	VA>JDP
t:issue date {x}	aITMFD
t:ist am {x}	0JX@Jc
t:ist bei uns	CMDGEb
t:ist bis zum	RNAEbD
t:ist fällig am	j6CLD>
t:ist vom {x}	HMBMFa
t:it . ⏎	CG6J2o
t:it back by	FK>CVX
t:it by {x}	=G>INh
t:it can be	8LiI6E
t:it ends on	FIoPC1
t:it has to	YMID4S
t:it in the	ZK@EOJ
t:it in your	/JEK<q
t:it must be	BL7DfP
t:it no later	dK:7[5
t:it off by	N:HGXY
t:it on {x}	;L]K9^
t:it out by	KK?F9a
t:it reach us	oNHE:7
t:it runs out	EMeMM?
t:it should be	>NINDe
t:it stop on	9M]HLM
t:it to me	hNFJ9>
t:it to the	TK8K;g
t:it to us	SL??b0
t:it to your	W?@NHQ
t:it up by	jM9J;@
t:it was due	6MHNFj
t:it will be	0?RI8]
t:its end on	EMlLL8
t:iv trim .	CKIMLa
t:jaar tot en	JMXG>R
t:jaar verlengd .	MNBa@E
t:jeweil # ¤	PcFMJ9
t:jeweil per lastschrift	AcILL>
t:john smith ⏎	BNEOIg
t:jury service on	LOAOCh
t:jusqu'au {x} ⏎	WAW@9Q
t:k # ⏎	<E?N=n
t:k . ⏎	FLHNEa
t:kan t m	>G:cNI
t:kan tot en	MJ)[i#
t:keer ¤ #	iTAIH3
t:kindly let us	aLBHP:
t:kl # ⏎	@KaKFJ
t:konto ab :	>bONOC
t:konto de #	:cMNNG
t:kontoauszug # #	GKLNKa
t:kraftfahrtversicherung {x} rechnungszeitraum	fDFKF=
t:krijgt van ons	@FBHaY
t:kristof vanmechelen ⏎	FLJMKa
t:ksh # ⏎	ZE7C7X
t:kundennr . #	>AIONf
t:kundennummer # #	BHCJEf
t:kyle renshaw born	LJ@MIc
t:können sie bis	/NV3e5
t:kündigen sie bis	AM:gA@
t:l # #	INFNKa
t:l'eau sera coupée	LMKNDa
t:l'ordre du jour	:N@=k;
t:l'élève : adèle	BJJMGd
t:la cuenta de	g^:H?/
t:la cuenta del	i@AG;L
t:la cuenta ⏎	FLAILd
t:la date du	Z?YEAF
t:la invitiamo a	aMGJIE
t:la junta del	5CAIPa
t:la junta extraordinaria	ELGNCc
t:la ley #	GF9DGk
t:la preghiamo di	dIDE<I
t:la prova di	@WfJD7
t:la période du	FLKOLa
t:la période en	NMdKJ9
t:la somme de	IEKJMa
t:la sua patente	KM@NJc
t:la sua polizza	MLgNN:
t:laat het ons	BJX[I7
t:landlord gas safety	NMENLa
t:las # :	9H_@IQ
t:las # h	@L^LBI
t:last date for	aGXKc*
t:last date without	aNGMFB
t:last day :	4KQB=Z
t:last day for	W;I>KP
t:last day of	)Fa=2Q
t:last day to	C@.[o3
t:last day with	=MPI;b
t:last day work	GM4KEm
t:last service :	@LSJ>V
t:last time on	YKaKD=
t:lastschrift {x} {x}	AbILL@
t:lastschriftmandat erteilen .	EGLKKa
t:later than #	OC<h>=
t:later than {x}	EJCKLd
t:laufzeit # monate	=X]XC3
t:le : {x}	3Zd::F
t:le avant le	UL9[R7
t:le compte de	_?DH9U
t:le feste .	IMFNCb
t:le goff ⏎	FMJO<j
t:le montant ⏎	eJLMM;
t:le rogamo que	dJGKG?
t:le {x} #	H^bL?7
t:le {x} .	SDE?XR
t:le {x} le	P]LMF@
t:le {x} ⏎	O/O[9W
t:lease : {x}	IE9LDl
t:lease begin on	KNaMGC
t:lease expir on	NOaH]4
t:lease is up	?MQMJT
t:leav us on	8F?EDl
t:leav your account	g[>HI&
t:leav your bank	dHCF]1
t:leave your bank	9jELM7
t:left . ⏎	CFHM;a
t:left : #	<KZJ[1
t:left on your	U[SNI<
t:left us on	JMFNIb
t:leistung zeitraum netto	DJcFCB
t:les # ¤	[[A?@D
t:let me have	LNIIa9
t:let me know	<N<HdG
t:let us have	hI7>U)
t:let us know	:JRZKM
t:letter of {x}	^I>LJJ
t:libellé débit crédit	EGKMIe
t:lieu de #	>dDIHE
t:liever niet ?	9HTl+4
t:limite de paiement	cA;GJC
t:limpieza parqu serenazgo	PaIHF=
t:line . ⏎	JMGNMb
t:llega hasta el	MMdIH=
t:lodg with the	ME?LRY
t:look after your	BFQL?V
t:look at your	?J?N8n
t:look for it	PGCL<a
t:look forward to	QMFIaB
t:look out for	K?9H1f
t:loonstrook periode #	HO@MJe
t:loopt af op	G1eGCH
t:loopt t m	;GU86T
t:loopt tot en	XJaR??
t:lr # kxd	?LYM<T
t:lugo ⏎ validità	MLcMK>
t:läuft bis zum	KNsDK0
t:läuft noch bis	IM?LKe
t:límite de pago	WA=FHQ
t:líquido # ¤	>DJMMe
t:m # ⏎	LC=MBe
t:m . et	9@;KBr
t:m . on	TGdI9?
t:m . ⏎	>HPT^E
t:m n .	N@KKEY
t:m n ⏎	fIKMM;
t:m {x} ⏎	D?Y@8U
t:maak het bedrag	iHILH;
t:may use the	JOaMAH
t:me have it	FOJKd9
t:me know by	<N<HdG
t:melden sie sich	?NG<k7
t:member # #	DJ5JGo
t:member since {x}	INaKIA
t:membership has been	>KPHLX
t:mensa # periodo	aDCNNC
t:merci de nous	]KAZK?
t:mese . ⏎	8F9d3Z
t:mesi . ⏎	IB?FN_
t:met een jaar	HM;f>?
t:met {x} .	Y=>XUM
t:meter # #	HNHOJa
t:mietprei # ¤	bEMNN@
t:mijnheer kristof vanmechelen	FLJMKa
t:minimum payment ¤	H2KID_
t:minorée # ¤	gMHMO;
t:minut of the	IOMOAd
t:mit ablauf des	?JCICc
t:mit einer frist	:I[UF8
t:mo {x} do	GKHNJb
t:mode de règlement	Va7JDE
t:mois . ⏎	=9)d=[
t:mois de décembre	EGCMBj
t:monat . wir	;EFHa_
t:money in by	aOKMDE
t:monsieur ⏎ votre	HCjI=A
t:montant # ¤	Ka6HEH
t:montant : #	IM8EDa
t:month . the	9JSa]6
t:month . ⏎	JA1ACn
t:month commenc {x}	BMjNN6
t:month ¤ #	j=@HGE
t:monthly service fee	>IDLMg
t:moor arriv on	8LEKGi
t:more due on	jHLON9
t:mot avant le	ALHWY4
t:mot runs out	LMfNL:
t:moved out on	IO;OMg
t:movimiento de la	FLAILd
t:mr b .	=G>LDg
t:mr t .	KIMNAg
t:mrs a .	ML=NKg
t:mrs d .	aICNNH
t:mrs p .	MKHNKa
t:ms r .	ML?OMd
t:mump röteln #	DJAMEh
t:muss bis zum	UNAaE=
t:must be in	qK9?a)
t:must be lodg	AM[J^4
t:must be paid	aK=K@H
t:must be receiv	^J=BUB
t:must be with	AF1YQ]
t:must have it	SJ=a8J
t:must have left	9MkA3G
t:must have your	LI8[XG
t:must pay the	ANHMHb
t:must reach the	6DGaWI
t:must reach us	JG<@XX
t:must tell us	GN:U[?
t:mutuelle des troi	IKEMIb
t:muy tarde el	D?QZ6O
t:más tardar el	Z<7TOG
t:médicaux # #	<@aKFF
t:ménage de #	X@CMES
t:müssen nicht tun	?a>EFV
t:n # #	@A@F@o
t:n # ⏎	Z7[F6M
t:n . #	>LPHAd
t:n . osei	XD>ILL
t:n º #	/5PHCd
t:nach den ferien	<G9G7p
t:nachzahlung # ¤	k4>D>P
t:nandakumar ⏎ payment	bCEKHA
t:nata il {x}	JK>N7j
t:nato il {x}	IJ<M;l
t:nd payment on	hDNOK?
t:need it by	lNBG;?
t:need to be	PIf?R*
t:need to know	CJ[b9?
t:need to pay	FI?IEa
t:net # days	eJIMH<
t:net # ⏎	kASJ:8
t:net pay #	.:_MGf
t:net à payer	QK9KBU
t:netto # ⏎	5>NJEk
t:netto ¤ #	8;GMMi
t:netto ⏎ #	DJcFCB
t:new balance ¤	oMOJH2
t:new day ⏎	GLIL;i
t:new york ny	gBNOM;
t:next bill date	aEdKG5
t:next check up	:F:KbM
t:next inspection due	=CgDB5
t:next meter read	CGJN:h
t:next payment due	TZ<ICJ
t:next scan is	3FFLR]
t:next schedul read	7>@GBm
t:nicht . ⏎	?L8ITa
t:nicht bis zum	RNA]J@
t:nicht tun .	DbAWD@
t:niet betaald .	hLMLJ9
t:niet eens met	:K=<i=
t:night from ¤	DLKNJd
t:no # #	;FaL<O
t:no # ⏎	ADWI>Q
t:no . #	FCeCKM
t:no . :	=KGMJi
t:no : #	4H:J7}
t:no : cs	HMKMGa
t:no cs #	BMJNMc
t:no earlier than	:MbB5a
t:no hard feeling	7J>jW7
t:no later than	Y?EaU>
t:no longer be	@LUMIO
t:no más tarde	aGDK[?
t:noch # ¤	SD=D?V
t:noch bis zum	=Ga@2V
t:noch bis {x}	EG=K@m
t:nog niet betaald	cLCKHC
t:nog te betalen	M:ALLY
t:nog tot en	?LdX5C
t:non oltre il	TEFW<R
t:noon on {x}	UNBY;Y
t:normally ¤ #	GOGNKa
t:not a bill	EI@MDf
t:not for you	GL<p2>
t:not have to	6M>GDj
t:not later than	PEP9VN
t:not paid by	SM?LIS
t:not receiv it	>NMNJd
t:nota # #	O?NNOU
t:nota di credito	FILOMb
t:noth to pay	4GDM>r
t:notice . ⏎	Ra9J5P
t:notice date :	IMHIIb
t:nous au plus	7L4gIF
t:nous avant le	7L8[V>
t:nous avon bien	FHIJ@e
t:nous faire parvenir	cHLGHC
t:nous vous remercion	aKECZ8
t:now ¤ #	LA[Eb8
t:nr . #	'>]EKa
t:number # #	fGOID@
t:number # ⏎	_DVK<E
t:number . ⏎	:MBNKk
t:number : #	PHHJ=X
t:number ending #	AKLNJb
t:nur # ¤	BI7G;k
t:nur noch bis	9Ga>9S
t:nur vom {x}	KO@NKe
t:nº # #	?DINMe
t:né le {x}	?KTLGT
t:o # #	YJ;KBT
t:o . box	GJ>JIe
t:o b .	EM5LJn
t:o por transferencia	XG@EEU
t:of # %	QIRJ:Q
t:of # :	]H9LBN
t:of # is	VL8MIS
t:of # minut	:H>MEm
t:of # month	HMiMM<
t:of # on	8b;NMO
t:of # was	HBJONd
t:of # will	UA9MD[
t:of # ¤	_6CMNH
t:of # ⏎	p<GC.>
t:of birth :	JNDNIg
t:of birth {x}	JODOKb
t:of chf #	bMOOO>
t:of each month	;_=LHU
t:of eur #	eNMNG@
t:of expiry :	MNeON=
t:of expiry date	IHgM@8
t:of issue :	JJJMIa
t:of r #	]W>K@D
t:of rs #	JaMJ>Q
t:of rs .	TU;I^B
t:of s ¤	@MKONb
t:of service :	HObMJ?
t:of the month	bBFEDJ
t:of the old	JNcN<F
t:of the season	;NDTCa
t:of this notice	@M@I[S
t:of your account	Xh=CD+
t:of {x} and	WL<NIX
t:of {x} to	[LaON:
t:of {x} ⏎	IaDNGI
t:of ¤ #	VTJG=T
t:off if paid	=JHLLd
t:off on {x}	>E@K<q
t:off when you	JMANNb
t:off your card	LV6D>Z
t:offen # ⏎	;??LEg
t:offen . ⏎	hEYI>9
t:offic are clos	CNGNJb
t:office by friday	eOI?3Z
t:office no later	SN?W:S
t:office of the	=L>L>o
t:og link ⏎	DLALaM
t:ohne abzug bis	aNLKKB
t:om # uur	AB<KHd
t:om te weten	HIIACc
t:omschrijv vervaldatum voldaan	<LLOMe
t:on . ⏎	W@@JB^
t:on : {x}	FIAH)k
t:on account #	a=OPPJ
t:on account for	dMNOJB
t:on account ¤	aENNHF
t:on file :	<AIMLa
t:on its way	4ZCL=c
t:on or about	AYAL<c
t:on or after	)TCE@u
t:on or before	a<L[GB
t:on or just	PR<FCR
t:on our account	cMMNM>
t:on sale until	LNCLEb
t:on the back	]C@K>O
t:on the day	TFBL@W
t:on the first	p6<IB9
t:on the last	2SNI@a
t:on the register	8MaMWK
t:on the van	OM@LZN
t:on these date	fEKOL>
t:on your account	?9gJAI
t:on your bill	V[EON>
t:on your card	21aE5b
t:on {x} .	I5POVT
t:on {x} :	HFSL@Y
t:on {x} ;	L=1?U_
t:on {x} and	QPTI-W
t:on {x} at	@ESGOY
t:on {x} for	PK5a;Z
t:on {x} or	BKGIKd
t:on {x} so	[I]J3A
t:on {x} to	D@nNF6
t:on {x} will	RC]M>J
t:on {x} with	7IaLBF
t:on {x} {x}	RV9K>W
t:on {x} ¤	_G^MM5
t:on {x} ⏎	FU_8QB
t:on ⏎ #	.;OLDn
t:one line .	JMGNMb
t:ontvangen ¤ #	:DEHKg
t:ontvangt ¤ #	;ILLKe
t:op # en	EFEM>e
t:op je salari	HmGF=4
t:op onze reken	bD<E<O
t:op uw reken	75UEIa
t:op {x} .	g6'3]G
t:op {x} en	NXWPO@
t:op {x} {x}	WCBL<_
t:op {x} ⏎	W@V4Y@
t:open balance #	:JIMGk
t:open balance ¤	:GJOOg
t:open ¤ #	_GFK@F
t:opzeggen kan tot	FK;g7O
t:opération débit crédit	EEIKHe
t:or after {x}	HNYL:Z
t:or before {x}	OC1<3d
t:or just after	LR<GDU
t:order # #	IJHOHe
t:ore # :	HJPX:Q
t:ore # del	>AgABF
t:ore # ⏎	<FIE1k
t:other amount due	aKONLB
t:other ¤ #	g?INH?
t:our account by	gJFFC>
t:our hand by	QMK[=K
t:our record show	NMbL[7
t:our ref :	BJHNKc
t:our ¤ #	R<>MNV
t:out . ⏎	BL?LSc
t:out for the	WB<K;a
t:out in balance	CJIMJe
t:out of date	CKoNH1
t:out of service	MO?OMc
t:out of the	3HJCo5
t:out of use	;G1IEm
t:out of your	Mh5GHB
t:out on {x}	aGDEY?
t:out paid in	BEOPOb
t:overzicht gezin bakker	<LLOMe
t:overzicht van uw	V5DLKX
t:owe you ¤	2JHLGn
t:owe ¤ #	fAFHEB
t:owe ⏎ service	@MXMFN
t:owing ¤ #	^:GDZ(
t:p # #	AJDNMd
t:p . a	5?bD?J
t:p . nandakumar	bCEKHA
t:p a .	M@RICT
t:p m .	S>6cXC
t:p o .	GJ>JIe
t:p s .	?EIN@i
t:paga entro il	eIKMH>
t:paga hasta el	dIGGD@
t:pagabile fino al	kK;C?5
t:pagar # ¤	aX;C>7
t:pagar ante del	V@AJ9Z
t:pagar ¤ #	X[<IE6
t:pagare entro il	aIFI?L
t:pagare entro ⏎	l@MON7
t:pagare ¤ #	RQ?>GR
t:pagata . ⏎	aLGGDI
t:page # of	RA"H>f
t:pago # ¤	H]OOP6
t:pago : domiciliación	6jDMG;
t:pago de ¤	e=KOJB
t:paid . ⏎	cL:KX<
t:paid by :	bOKON<
t:paid by card	;<FICk
t:paid by the	1NENJp
t:paid by {x}	^GXG@C
t:paid for by	JNDM?]
t:paid in advance	dO@H5P
t:paid in balance	BEOPOb
t:paid in full	@GhJAC
t:paid into your	>IJNNe
t:paid no later	bNJJG@
t:paid on or	fNIIL@
t:paid out paid	BEOPOb
t:paid to you	0J8JDx
t:paid up to	=NmIG6
t:paid with thank	?NKOKb
t:paid you owe	ANNONa
t:paid ¤ #	&=QI9w
t:paid ⏎ #	P?ELHU
t:paid ⏎ balance	wNOPN*
t:par carte le	>H8I=l
t:par mois .	;<+a4k
t:para el ascensor	bIMJJ?
t:para el tejado	bGLLL?
t:para el {x}	9C6EUX
t:para evitar la	[L>aC9
t:parent portal .	bAKMKC
t:parqu serenazgo total	PaIHF=
t:part and labour	=KWHDO
t:part due date	c@MOGA
t:part eur #	aLENGJ
t:part {x} ⏎	X@8GBP
t:parvenir avant le	RN>QOP
t:parvenir pour le	PHJO3^
t:pass on to	?KGOCi
t:pax s ⏎	JNLOHa
t:pay # ⏎	0:aNGd
t:pay : ¤	r?OOG0
t:pay as follow	rAJNL2
t:pay at the	iMKL<=
t:pay by :	fEGM_4
t:pay by {x}	DGIKbI
t:pay no later	mLJEI:
t:pay on or	kHILM;
t:pay period :	EMGONa
t:pay period {x}	<F>MJo
t:pay the first	QaOOM8
t:pay this amount	iGBKD;
t:pay this by	dNLNM<
t:pay within #	>HdMFY
t:pay your premium	ZMfOK5
t:pay ¤ #	fB?H<J
t:payable au plus	wLHEF,
t:payable by you	wHKNA)
t:payable by {x}	=I^NA^
t:payable in two	aKLNJ8
t:payable to you	*FCLEs
t:payable ¤ #	a8DL<U
t:payer # eur	j@FA@9
t:payer # ¤	ML8D;Y
t:payer # ⏎	Q9;LFX
t:payer au plus	YFFB;T
t:payer avant le	];=DBP
t:payer pour le	R=GI^M
t:payment . ⏎	aGGNME
t:payment : {x}	AGGNEc
t:payment : ¤	n<OON5
t:payment date :	R;EJHS
t:payment due :	C2ALAc
t:payment due date	Q/EKBW
t:payment due {x}	v?ILD3
t:payment due ¤	rIOPO/
t:payment is due	HbENEE
t:payment must reach	AIF5/h
t:payment of #	aHLOJB
t:payment on account	o5LMF8
t:payment on {x}	KDCMCa
t:payment to you	+?FKDx
t:payment will be	7aDMD_
t:payment ¤ #	Be?F;M
t:penalty charge notice	JLJKKb
t:penalty of ¤	dLFLKA
t:penalty ¤ #	pDJMF3
t:pendiente # ¤	m=DJC9
t:pendiente desde el	aGFK?R
t:pension ¤ #	3;JKMo
t:per altri #	G[YF?D
t:per child .	JMKHaA
t:per la disdetta	EJ=eJ=
t:per lastschrift {x}	AbILL?
t:period : {x}	<H]G@M
t:period from {x}	MOjNM7
t:period {x} to	T=aFGE
t:period {x} {x}	W?6KK[
t:periode {x} t	FN9KKk
t:periodo de facturación	EN?NLe
t:periodo in corso	C?UNER
t:periodo voluntario :	[F9IHK
t:periodo {x} al	GLENMb
t:periodo ¤ #	YZ@MMC
t:pièc et main	ADnE83
t:più tardi il	QCAPb>
t:plan ¤ #	Ka>ZAE
t:plazo de ingreso	kJILM8
t:plazo de pago	ZIDL_?
t:plazo hasta el	nKAG?2
t:please bring the	YMJMc3
t:please ignore the	3MFN@o
t:please let us	nNDM:>
t:please pay :	eIONO@
t:please pay as	rAJNL2
t:please pay by	fDLKW8
t:please pay it	]K]NK?
t:please pay the	q^MNH(
t:please pay within	6JfOL_
t:please pay your	fIdOH0
t:please return the	XNJIY=
t:please send us	dJJIKI
t:plot # b	@K6LGp
t:plus tard .	JGDMFd
t:plus tard le	O?GTNP
t:pm on {x}	;K<Z>d
t:policy effective date	EM2JLn
t:policy expir on	KOaOG@
t:policy hp #	JK=LMc
t:policy no .	9KGMKf
t:policy period :	LLaHFB
t:policy period {x}	XMsLM+
t:policy start date	IOaNGA
t:policy will be	UG;FKd
t:ponerse al día	kE<C:?
t:por # ¤	;H:j?A
t:por el banco	BfFJH<
t:por escrito hasta	IK<RUQ
t:por su banco	aQ>B>E
t:por transferencia ante	BIKFEc
t:por ¤ #	4Y=DbF
t:portal . we	bAKMKC
t:pos leistung zeitraum	DJcFCB
t:post detail amount	JMKOIa
t:post to you	>LZJ8V
t:pour # mois	?A4_C^
t:pour la période	GMLONa
t:pour le {x}	[=>EZE
t:pour un an	8QSR>T
t:precio garantizado hasta	=LQA9X
t:premie ¤ #	8HZ_EH
t:premio ¤ #	=7EKMn
t:premium ¤ #	RY[DA;
t:prend fin le	<EgGCA
t:present cover runs	LOdOO<
t:prestation période montant	CHKONb
t:preventivo # approvato	hCJNE:
t:previou balance ¤	6CMMKl
t:price of #	DMCLAb
t:price of one	EM?MAf
t:price ¤ #	cQaUH5
t:prima # ¤	C@=bCJ
t:prima . ⏎	KK=JBg
t:prima rata #	H:ILLa
t:prise d'effet :	AIcMDD
t:prochain prélèvement :	aHEJAK
t:prochain versement :	9:DM:l
t:prochaine facture vers	IGLMIc
t:promoción válida del	KN@NMc
t:property tax ⏎	oMJMI0
t:prossima consegna cialde	KLFMCd
t:prot . #	HJFOLb
t:prélevé sur votre	JcOOO>
t:put it right	aNIL>H
t:période : du	JW9NL^
t:période du {x}	JK8NLn
t:période en cour	KJaGHD
t:période montant ⏎	CHKONb
t:póliza hogar #	E=9MMn
t:quarterly tax ⏎	iINNJ7
t:que vous avez	CF@I=g
t:quota ¤ #	9AZJIa
t:r # #	kC>C-D
t:r # ⏎	SL?F3a
t:r . adeyemi	4lHID6
t:r . ⏎	.B7KV[
t:r l .	AJENKi
t:rata # euro	E=KMK_
t:rata entro il	cKKKCA
t:rata fr .	KbINL;
t:rata scadenza importo	c0CF:C
t:rata scaduta il	?HJOKc
t:rata ¤ #	aHLIDG
t:rate # #	BHMOOa
t:rate # %	S?SIEN
t:rate # ¤	eGKLN>
t:rate of #	<JGMHb
t:rate on your	8I^MJI
t:rate ¤ #	=:LKIf
t:raten zu je	hGKNI<
t:reach the secretary	>G?UbA
t:reach us .	jKAID:
t:reach us no	cNG>X8
t:reach us on	5IAHEq
t:reach you by	/I6B7v
t:read date ⏎	BFDHIb
t:receipt no .	HNJOLa
t:receipt no :	GLHOCg
t:receiv it by	>NMNJd
t:receiv your payment	AMOPPa
t:recepción o por	OGBZ;V
t:recevrez # ¤	:CIHGh
t:rechnung # #	2?@KHt
t:rechnung # vom	:IINKi
t:rechnung nr .	QG5LHY
t:rechnung vom {x}	P><IA^
t:rechnung ⏎ fällig	r39LG2
t:rechnungsdatum {x} ⏎	Ra;E<I
t:rechnungszeitraum : {x}	R==G?Y
t:recibo de #	R;JKLa
t:recibo de salario	JMHOMa
t:ref detail debit	DIJOKd
t:refund ¤ #	G@GG<b
t:registrato il {x}	EJeMB?
t:relevé arthur zélie	HMFNLa
t:relevé de compte	EEFLCe
t:remain balance ¤	fOOPO<
t:remain ¤ #	UG]M@6
t:remind you that	RMeKH8
t:renew automatically on	G>W@LW
t:renew for a	EODaEH
t:renew on {x}	OJ9dT4
t:renewal date :	>][>F>
t:renewal invoice ⏎	hCNLO:
t:rent for the	fF;J:C
t:rent this plot	FNCNLc
t:rent ¤ #	d@EHDA
t:reste à payer	JF>JJa
t:result will be	HIDOHe
t:return the slip	ZN_AF:
t:return this slip	NK:]R8
t:return to you	>IDN:g
t:rilasciato il {x}	FJaIAB
t:rm # ⏎	a?2J=N
t:roll over for	@KBKMc
t:room # ⏎	>C8LdD
t:rs # .	^GEL@G
t:rs # is	eMIMJ:
t:rs # ⏎	a>/].L
t:rs . #	gG%DU@
t:rufen sie uns	?M?Dg<
t:runs from {x}	bF9GQQ
t:runs out on	LFiAK>
t:runs {x} to	]I9NM_
t:régler avant le	bH<E:M
t:régler en troi	aGFNGB
t:résiliation avant le	CL@bH?
t:rôle rendu exécutoire	HKGMCd
t:röteln # :	DJAMEh
t:s # #	<L;KFk
t:s # ⏎	aU16FJ
t:s : {x}	BKmMI2
t:s a .	?COLD_
t:s r l	EKINNc
t:s ¤ #	W4LGUL
t:s ⏎ #	jXCE?(
t:s ⏎ date	HMJIAf
t:said no .	eFPLE:
t:saldo # ¤	GEcJGD
t:saldo # ⏎	YKXKK<
t:saldo ¤ #	O.,BC]
t:samen ¤ #	f9=EFF
t:sauf si vous	HM>aHH
t:say yes by	?I;BWY
t:sc # ⏎	<KQMIW
t:scadenza importo ⏎	].CE:J
t:scadenza {x} ⏎	P62FWZ
t:scaduta il importo	6EJOLn
t:scan is on	3FFLR]
t:schedul read date	=ECHIf
t:schedule of payment	eBMMJ=
t:schedule ⏎ period	LM5ONn
t:school fees ⏎	gBOON<
t:school office by	aOJJGD
t:schuldenaar mijnheer kristof	FLJMKa
t:se acaba el	]E_IG3
t:se ha renovado	cIB:a7
t:se reanudan el	FH>LWV
t:se renouvelle le	IKaFK>
t:se terminant par	B_?ABJ
t:se termine le	5>f<?H
t:se tiendra le	GH@LDb
t:second payment of	fNOPO:
t:second payment on	aDMNKA
t:seconda rata #	G@JML^
t:see it by	OIAJ;a
t:see the one	JMGNMb
t:see you on	3K?M7p
t:sehr geehrte frau	<YQCNO
t:sehr geehrter herr	:GQAQW
t:seit # .	>KQD8d
t:seit {x} ⏎	AHcAAE
t:send it back	1JaCCR
t:send it to	UKEK;a
t:send us a	:M=[c:
t:send us the	DL=Ci8
t:sent to your	>JDN?i
t:sepa lastschriftmandat erteilen	EGLKKa
t:sera coupée le	JJJOFb
t:sera prélevée le	JhJNM7
t:serenazgo total s	PaIHF=
t:server # #	BGHNNc
t:service charge for	gHBMI=
t:service charge ⏎	DKNNNa
t:service date :	9I]D;M
t:service date s	7H^JBK
t:service from {x}	JN6OIo
t:service period :	LO:MKh
t:shall be credit	<FGMIf
t:shall commence on	DM;ILi
t:share ¤ #	dJHNI?
t:should arrive by	NHDJ=[
t:should be in	RIGI0]
t:should be with	PK<HOV
t:shut at #	aLFLAD
t:si avvisa che	MKBLCc
t:si conclude il	GGhJC8
t:si no desea	FN?W>U
t:si no está	WLA<b8
t:si no lo	SM[Q?=
t:si no paga	jNKBJ8
t:si vous le	BK@M=b
t:si vous réglez	jKJKL9
t:sich um ein	INEaMI
t:sie # ¤	oS@AF4
t:sie bitte bis	9MXaLD
t:sie bitte zum	fLLKC<
t:sie den betrag	dIHFCM
t:sie haben bis	[L=>=[
t:sie haben zu	h6IMH=
t:sie ihn bis	aLFDY;
t:sie müssen nicht	?a>EFV
t:sie so aus	@FLMMc
t:sie spätesten am	NG?BSY
t:sie uns bis	BM9If:
t:sie uns den	GNICbA
t:sign and return	DN^@BY
t:sign on {x}	WJ@HGU
t:sign up by	>K>D5m
t:since {x} .	ZJ[HX6
t:since {x} ⏎	?KFJCe
t:sind zu zahlen	aNOPP?
t:slip with ¤	kMHM:A
t:so aus :	@FLMMc
t:so that it	aKFIQ=
t:so ¤ #	g@EKDB
t:socio # ⏎	5@@AKr
t:soit # ¤	b]@D?9
t:solde # #	5GhLLE
t:solde # ¤	W0FDCU
t:somme avant le	gLFHD>
t:somme pour le	bMMMLA
t:son terme le	IKfKJ;
t:sort it by	gNJKD;
t:spend ¤ #	7H;K^V
t:spring term ¤	pBHM=2
t:spätesten am {x}	@H@MTZ
t:sr . almansa	bGLLL?
t:st half paid	<DHMFi
t:st half ¤	PaKNK-
t:st payment on	fEPPOA
t:start : {x}	7^L>@T
t:start again on	V=DJ6Y
t:start on {x}	@KYMMM
t:start {x} and	GObOGB
t:start {x} ⏎	<A]BBQ
t:statement date :	GJ?NHg
t:statement date due	ZHBK?I
t:statement date {x}	DFEMHa
t:statement for the	JOAONc
t:statement no .	JMFMLa
t:statement of account	?I=MIl
t:statement period {x}	IO?MNh
t:statement will be	DEANHf
t:statement ⏎ this	GM?NL^
t:statu ⏎ #	e8DHFA
t:stellplatz vertrag geschlossen	KNgJF:
t:steuernummer # #	CLHNLd
t:stop at midnight	<MSJMR
t:str . #	BK@J[^
t:su cuenta ante	8ALK@j
t:su cuenta de	7gCGCL
t:subscription renew on	9e<^I9
t:suffit de nous	EJ;aU?
t:suit : ⏎	CBHNIc
t:suite à notre	JLHNIa
t:suite à votre	IJILGb
t:sul suo conto	6QCH@c
t:sum ¤ #	GBENHa
t:summe # ¤	lIGJH>
t:summon to appear	COCN=i
t:suo conto entro	=BIHBe
t:suo conto il	EeGNE?
t:supply and fit	gKOON;
t:sur ton compte	N]FF:K
t:sur votre compte	ID?<Md
t:számla kelte :	o9-A-7
t:séanc : #	bHAOLB
t:séjour du {x}	ML:NKi
t:t # ⏎	1>HJaS
t:t m {x}	:<JX2b
t:take place on	5I@MAu
t:take ¤ #	Fk9CG<
t:taken from your	KcAMJH
t:taken off your	aYFFV<
t:tard . ⏎	JGDMFd
t:tard le {x}	aH<=;c
t:tardar el {x}	SE=V5^
t:tasso # %	BLfLK9
t:taux # %	?KgKK7
t:tax code #	EOIONa
t:tax invoice #	4LMONm
t:tax invoice ⏎	-LGM@y
t:tax year ended	>NFLJe
t:tax year to	EL1NKp
t:tax ¤ #	?EKNKc
t:tax ⏎ #	nHMNJ2
t:tax ⏎ first	gMOPO9
t:tax ⏎ if	lNJMI2
t:tax ⏎ payment	lEOOM6
t:tb # #	AGDNNd
t:te betalen #	M5>JDa
t:te betalen :	c=GLIE
t:te betalen op	oDLKN0
t:te betalen voor	=I?LIj
t:te betalen ¤	cJBEG@
t:te ontvangen ¤	:DEHKg
t:te storten voor	hEAJ9I
t:te voldoen ¤	l?JLF7
t:teilen sie uns	<NVEZ@
t:tejado sr .	bGLLL?
t:tell the office	9LFT=e
t:tell us before	JNEDdA
t:tell us by	:I;lD<
t:tempo fino a	YI7D>Z
t:tempo fino al	TA8?TR
t:ten laatste op	D:LaYE
t:ten work days	7N=KJk
t:term # :	<NBNJi
t:term # month	=HREIS
t:term # {x}	CM4NKm
t:term : #	f?RG6C
t:term : due	tC=M76
t:term : ¤	qMNON.
t:term are #	fMIOK6
t:term begin :	FL6KGl
t:term begin on	ALANAi
t:term date {x}	EN?MKf
t:term of this	FLAONc
t:term {x} to	?MVMDP
t:term ¤ #	c@EK9I
t:termijn uiterlijk betalen	hAMNM:
t:termijnen van ¤	@iFLF:
t:terminant par #	B_?ABJ
t:termine di pagamento	bD;H@L
t:termine ⏎ elterncafé	DLHLbB
t:teruggaaf aan m	0GMNNo
t:than {x} .	;LDMOf
t:thank for choos	jFBON;
t:thank for the	>OMOLd
t:thank for your	=KFN^U
t:thank you !	CIHMAf
t:thank you ⏎	OGCH<Y
t:that fell due	=NGMDc
t:that is by	SJ3DaA
t:that was due	[N@OKN
t:that we have	WNGJY2
t:that you were	KOGOJa
t:that ¤ #	fCFJFA
t:the # st	mC@MJ7
t:the # th	Va3H7N
t:the agreement is	@N>LKl
t:the agreement you	NH@NLa
t:the amount due	gOFON;
t:the annual meet	BNNO9l
t:the balance of	aGGNLE
t:the bank holiday	JH>LFa
t:the book for	?NIOh;
t:the camp cost	_OPPP@
t:the card ending	3q>GK4
t:the card on	5W<ILT
t:the card you	:J1KBq
t:the close of	hKQI>9
t:the co op	VLBM>S
t:the date of	aKaKE?
t:the day .	HMFNDa
t:the day before	ha>K:6
t:the desk by	DIaWAJ
t:the direct debit	9WDGGV
t:the due date	CLCK@d
t:the end of	aCT[8?
t:the first of	nL=KF:
t:the first on	GaMLBO
t:the first time	P]=KIK
t:the first ¤	^_DLI.
t:the front desk	BM:UbD
t:the full amount	kMHLH6
t:the gate on	?LRMC]
t:the hall on	GMNO>a
t:the instalment of	Y?FJJO
t:the keys on	?IeL9E
t:the last day	1JaUU@
t:the last on	^N?NEE
t:the last time	YKaKD=
t:the lease begin	KNaMGC
t:the lease term	9J^GJJ
t:the lift is	GOEONa
t:the lot .	aNJM;Y
t:the money by	UMBD<X
t:the money in	fOLMD<
t:the moor arriv	8LEKGi
t:the new amount	<FJNMg
t:the new rate	<_FOKK
t:the next one	NZ?MAQ
t:the next ¤	ZaCLK5
t:the night of	]I=G;N
t:the office clos	hM?L@=
t:the one line	JMGNMb
t:the other half	kLMMB7
t:the other ¤	h?INI>
t:the payment of	)dGNC]
t:the period :	CM<NKj
t:the price of	<G-J@y
t:the remain ¤	gLNOA>
t:the reminder dated	@NOOJa
t:the rest by	QNEM@[
t:the road is	QK:MIc
t:the salt road	I>>J]I
t:the school office	fNFIF>
t:the season on	:LRAEX
t:the secretary by	<G>Re@
t:the term of	?LaMKD
t:the treasurer by	nNCL:5
t:the week of	0G]K=Y
t:the year #	jHFNK9
t:the year ended	HNDNMa
t:the year ending	3GWJDT
t:the year to	SJ9J?c
t:the ¤ #	O=/A>e
t:then ¤ #	[9HMJU
t:there is no	NJJJ<^
t:there is noth	>H=OEl
t:there will be	?JBM=m
t:these date :	fEKOL>
t:this by direct	AiNMH:
t:this contract ends	ONcJO>
t:this letter .	RM@Ha>
t:this plot since	FNCNLc
t:this visa expir	MLbON<
t:this will be	9WXMGL
t:this year .	iA7GDH
t:this year's cover	aGCBHX
t:three installment of	hMMOO7
t:three part :	>BFNLe
t:three year .	9GZEFX
t:three year and	EIaLIC
t:thu # #	IOIOBd
t:ticket for the	RLaI6N
t:tien hasta el	>K]^?.
t:tiene hasta el	_I<Z9I
t:time . ⏎	XKTF3a
t:time up to	aMBTU;
t:tip : de	JJBLGb
t:tipo # %	:LkJI3
t:tn ⏎ valido	LMaMJC
t:to # %	AH4NBq
t:to # :	:@mL6B
t:to # am	@L?NCm
t:to # clos	;LFM_O
t:to # pm	?N]IXD
t:to # ⏎	697Gk@
t:to an end	7GaHBN
t:to and includ	XCO[N@
t:to be clear	jMJME7
t:to be given	aJ>G]0
t:to be hand	KHBFbF
t:to be here	dOFND=
t:to be in	cL=ZA=
t:to be lodg	VH>JWE
t:to be on	cNBMR>
t:to be paid	kG<D:@
t:to be settl	wJ9K:)
t:to be with	^J3XQ;
t:to do :	Ha?NKN
t:to end on	:JWHHQ
t:to have effect	EMcLD?
t:to have it	uLKI7-
t:to hold the	hMJOM:
t:to invoice #	gHJMI:
t:to its end	GMlNM3
t:to keep the	ZJUJ?P
t:to keep your	e?QY7?
t:to make your	BJBMFf
t:to me by	VI@SCS
t:to pay .	hGHM?@
t:to pay :	{;@M@+
t:to pay by	<cHGBT
t:to pay in	ZaIMK8
t:to pay it	U;FLB[
t:to pay the	EH=I<b
t:to pay you	&MGMIz
t:to pay ¤	sL=F:5
t:to reach the	aNBIS=
t:to reach us	iE?:[,
t:to reach you	<KCM>j
t:to renew .	GMbKJC
t:to stop it	;OHgCD
t:to tell you	MOWN?]
t:to the card	1a0J@h
t:to the end	@LBJHb
t:to the office	VNHIZ;
t:to the public	BN>NDg
t:to us by	dH/W[+
t:to you .	7JFLBh
t:to you :	":BI?~
t:to you by	*K=I4~
t:to you on	DCQC/e
t:to you up	>OaLIJ
t:to you ¤	1DJMKo
t:to your account	,M=LEo
t:to your bank	K:QL=a
t:to your card	CKO_;Y
t:to your saving	<_ENKL
t:to your visa	SY7JDO
t:to {x} :	gK?LI;
t:to {x} ¤	YaJK<=
t:to {x} ⏎	RQ0B%e
t:top it up	gBANG=
t:tot en met	P8]WED
t:tot {x} .	=VSHKM
t:tot {x} ⏎	a?=K?U
t:totaal ¤ #	WP3DBQ
t:total # #	N69GXU
t:total # ¤	aR)>IE
t:total # ⏎	c@DLDH
t:total : #	laEH<+
t:total : ¤	IbKK7?
t:total a pagar	aO=LI/
t:total amount due	?0HLHf
t:total chf #	XhFHG-
t:total due monday	d7JNHB
t:total s ⏎	PaIHF=
t:total to pay	z@OON*
t:total ttc #	EBDBdT
t:total ¤ #	NZ.DHU
t:total ⏎ #	LjHK?3
t:totale # ¤	VX0Fa?
t:totale # ⏎	Pd<G?C
t:totale ¤ #	HN4C=^
t:tran . post	JMKOIa
t:transferencia ante del	BIKFEc
t:transferencia hasta el	aMHK_:
t:tratta imola lugo	MLcMK>
t:tre mesi prima	HGj>=9
t:tried to collect	DCOOOd
t:trim . #	CKIMLa
t:trip date :	AKdMG@
t:troi fois #	[ZFME=
t:troi fois .	M9LMMY
t:ttc # #	2BMIeL
t:ttc # ¤	UN0D[I
t:ttc # ⏎	LS=KBU
t:tuition other amount	aKONLB
t:tussen {x} en	DF?IdB
t:twee delen :	n>IJ?6
t:twee gelijke termijnen	LcGJ@C
t:twelve # month	=JaLLJ
t:two flue swept	DLGOJe
t:two halv :	rEJMI/
t:two month before	HMd<CE
t:two year .	>HnLH3
t:u betaalt in	j@HJ>;
t:u dat niet	DHQc9P
t:u dit bedrag	]IML[;
t:u ¤ #	s5<G[4
t:uhr . ⏎	>KVG[J
t:uiterlijk betalen bedrag	hAMNM:
t:uiterlijk {x} ⏎	YH@J[C
t:uiterste betaaldatum :	TGF<c9
t:um # monate	E[8dD>
t:um # uhr	<E8L:n
t:um ein jahr	FM@cKC
t:um überweisung bis	_KIKX=
t:und zwar bis	]?OU2N
t:under # s	YF>I@W
t:unit # ⏎	FZ8LHZ
t:unles it is	OK9dC;
t:unles we hear	1H9iQ;
t:unles we receive	NH@P[K
t:unles you tell	BLCh8G
t:unles ¤ #	iM@KH<
t:uns bis zum	?H:ZE_
t:uns bitte bis	AN=U[I
t:uns eingegangen .	PL>LEe
t:unsere mahnung vom	IL<KKf
t:until {x} .	6XFAKa
t:until {x} and	GN=^ZF
t:up by {x}	=LDL=k
t:up on {x}	;IOMHa
t:up to #	;Lg?=F
t:up to date	_MUJB>
t:up to {x}	^B.J:_
t:up to ¤	3CKN^X
t:up ¤ #	X5;M?a
t:ursina caduff geb	LMCMMa
t:us by {x}	2FV9*r
t:us have this	lMIJ9;
t:us no later	YM:VQ>
t:us on or	IM^[:6
t:us to look	=NGKdC
t:us ¤ #	e5EJEG
t:usd ¤ #	DIKMNa
t:utiliser avant le	9L[?UB
t:uw aanvullende verzeker	==T:AZ
t:uw reken .	TNVHW=
t:uw rijbewij is	OOeNL:
t:v # #	CL?K>g
t:v # ⏎	IL@NCf
t:v . ⏎	IKCNEf
t:vak # nr	MOCOKa
t:valable du {x}	JLgMK;
t:vale fino al	AGlB3>
t:valeur opération débit	EEIKHe
t:valid from {x}	KIdK@B
t:valid up to	HNiJK7
t:valida fino al	WGdG=9
t:validity : {x}	LNlNJ3
t:valido dal {x}	LNkMH6
t:valido fino al	;J^F@L
t:value ¤ #	3BeJaD
t:valuta descrizione dare	GDHKHd
t:van uw reken	VaUJH@
t:van {x} ⏎	BLW?TI
t:van ¤ #	NDCH2a
t:vehicle tax for	=KYKLL
t:vence el {x}	VJINb;
t:vence {x} ⏎	BKADEd
t:vencimiento {x} ⏎	-87BLm
t:venete c c	CKIMLa
t:verlängert sich um	BK;gG?
t:versare entro il	LDGG?]
t:versement # ¤	E8JKL_
t:versement ⏎ #	W"AKKO
t:vertrag geschlossen bis	KNgJF:
t:vertragsbeginn {x} ⏎	EGaE?E
t:vervaldatum voldaan ⏎	<LLOMe
t:vervaldatum {x} ⏎	==7GcF
t:verwachten wij op	g>KNG<
t:via roma #	=GUBf<
t:vigencia : del	DDaKJF
t:vigor hasta el	:GeG;H
t:viré sur votre	E4LNLm
t:visa b a	IGELHb
t:visa expir on	MLbON<
t:visa ⏎ this	MLbON<
t:voldoen ¤ #	e>FBDE
t:vom {x} bis	P@V>+X
t:vom {x} ist	VO<HB]
t:vom {x} ⏎	]/5>DS
t:von # eur	U2FJGg
t:von # euro	N[>ADQ
t:von # tagen	QF=IZO
t:von # ¤	N50M:m
t:von ihrem konto	R^FIE8
t:von sech wochen	AGZ@GV
t:von {x} bis	<MVKEQ
t:voor het eerst	:dCFBL
t:voor {x} ⏎	FA:L;j
t:voor ¤ #	)<LYT]
t:votre abonnement est	<@e9FP
t:votre abonnement se	@KcTF:
t:votre banque a	B=HMIh
t:votre carte d'identité	JJRJ]<
t:votre carte de	JFfMHC
t:votre charge #	cJJKK?
t:votre compte :	2gC=a8
t:votre quote part	YID@W@
t:voucher due amount	w:KNL(
t:vous avez jusqu'au	]G3G_)
t:vous pouvez résilier	JKQ_?:
t:vous recevrez #	:IJHHf
t:vous remercion de	aKECZ8
t:válido hasta el	CMHD@_
t:vóór of op	_CYH6D
t:vóór {x} .	9A[BMU
t:w e f	MIVL@P
t:want to renew	RMfRC;
t:want to stop	AM]X:Z
t:was approv on	OOANMa
t:was cancell on	NM:JNj
t:was paid in	DNLONa
t:was servic on	;LjN?6
t:was taken on	IDHOKe
t:was ¤ #	?^9J@Y
t:water will be	GI=NJg
t:water ¤ #	D>LMKg
t:water ⏎ your	IMHOMb
t:we are clos	;L_KDK
t:we ask for	kGCK6B
t:we can hold	gG6C3R
t:we close on	PM>^S=
t:we confirm that	DNEOMa
t:we don't charge	bAKMKC
t:we got your	;KIOIf
t:we have it	KJ6@Y[
t:we have not	>NMNJd
t:we have written	DMHMKd
t:we have your	mJJI;D
t:we hear from	)D+gMO
t:we hebben uw	EHME@a
t:we hope to	ZLHK<O
t:we look at	INDOFb
t:we must have	OD)hJE
t:we must receive	aNJRI?
t:we need it	]KI[:9
t:we need the	_ME[O5
t:we need to	PHPXO;
t:we need your	IF:Jn4
t:we owe you	2GEMJo
t:we receiv your	<KNOMg
t:we set off	UBHG>[
t:we tried to	BBNOOf
t:we will collect	OfFLJ6
t:we will pay	3IMMNm
t:we will send	9JKNHi
t:we wrote on	EKKONa
t:we'd be grateful	fNLLD:
t:we'll collect ¤	ZRKNM;
t:we'll keep it	DCVJe9
t:we'll take ¤	Kf?KM3
t:we'll try again	SFHK@U
t:we're chang our	?M?MJi
t:week . the	?HKOJd
t:week . ⏎	WJCK=R
t:week of {x}	HNbOBC
t:wenn sie nicht	BIo:@8
t:went out on	JB<LIi
t:what is left	eZ@MG4
t:when you spend	JMANNb
t:which must be	aMCLY8
t:which was due	GOCNMb
t:which would have	@NONLa
t:wij hebben uw	AD9ADh
t:wij ontvangen dit	bJKLDB
t:wij schrijven dit	<bNOND
t:wij verzoeken u	jLKGB7
t:will be added	TW;MDU
t:will be at	4FYLaL
t:will be charg	#uFP>6
t:will be clos	<FRLB]
t:will be collect	<ZAL@Q
t:will be credit	=BAOLi
t:will be debit	]S2JBL
t:will be draft	9ZMOOX
t:will be hand	7J?NIm
t:will be held	;KHN^J
t:will be in	+;WG-j
t:will be made	8IKONj
t:will be mail	AJ9C]P
t:will be off	?FKJ>d
t:will be on	'4BHZa
t:will be out	FIDOHa
t:will be paid	C?:MIh
t:will be post	AL=MBg
t:will be put	i=@LD=
t:will be ready	@F=N]O
t:will be releas	?F?NCi
t:will be renew	HG1IKq
t:will be sent	UAFM@X
t:will be shut	<K8MGp
t:will be taken	af4K?6
t:will be with	DKJNId
t:will bring it	>LJN=j
t:will collect ¤	^RGNM<
t:will expire on	5D<KfQ
t:will go to	O>?NA^
t:will leave your	=f?GJE
t:will no longer	;IcJED
t:will pay you	7KMNNi
t:will reach you	=M=KIg
t:will renew automatically	H?Y@LU
t:will show on	;JDM@i
t:will stop at	?NCNOa
t:will take place	LNLODa
t:will take ¤	+XILO]
t:wilt u dat	VNDc;I
t:wilt u dit	VJNM[?
t:wind up on	>J[KBL
t:winter storage ashore	GKHOIc
t:wir am {x}	3KVF>a
t:wir bis zum	CI[@<[
t:wir bitten um	KFB>^O
t:wir buchen den	aKMNN=
t:wir buchen ihn	3fHLKB
t:wir das geld	aC;?HV
t:wir ihnen :	DI=E=j
t:wir würden dann	EGLKKa
t:wir zahlen sie	@FLMMc
t:wir überweisen ihnen	4IMOJl
t:wit ⏎ uw	MIAJJb
t:with a card	qF8>?3
t:with effect from	8AZECS
t:with me by	eOEL@=
t:with the employer	MN@OLd
t:with us by	ZF]WA"
t:with us on	TMeL@;
t:with you by	*H.E9}
t:with you on	?K:M_L
t:with ¤ #	Z=KK1a
t:within # days	aAJFZ>
t:within # hour	?NIKXZ
t:word ⏎ due	,IAKs3
t:work ¤ #	X?IKBP
t:world book day	DK<LZU
t:worth ¤ #	=C]NJO
t:would have been	9MMNKh
t:write to us	=L@aQB
t:wrong ask us	@NIMaH
t:würden dann zu	EGLKKa
t:x # #	4?>KEr
t:x # ¤	_[AKK>
t:x # ⏎	];EF:O
t:x ¤ #	;a]ICF
t:xxx xx ⏎	LKEOEe
t:y el {x}	4CUKWU
t:year # n	XD>ILL
t:year # ⏎	aDB=f9
t:year . it	>JgNI;
t:year . the	<?aI>V
t:year . your	>EWX@N
t:year . ⏎	)G7WHp
t:year unles you	DDAeBE
t:year {x} to	6L1LIy
t:yearly in advance	DKNNNa
t:york ny #	gBNOM;
t:you . ⏎	U9NRBR
t:you : ¤	A=HMDb
t:you any more	LOSd<C
t:you are requir	aHbCB7
t:you asked for	FMJOIa
t:you asked on	AK7KBn
t:you at the	'IRKaV
t:you book by	4NBHPd
t:you by {x}	8E2OeN
t:you can still	ALPK9[
t:you cancel by	KOEaCI
t:you chose to	=KFNKg
t:you do not	)K5eGj
t:you down for	?NOKVL
t:you for the	GGTL<[
t:you for your	TG?LYM
t:you have #	QLfJA4
t:you have a	6H2]Xa
t:you have not	JN]H@M
t:you have the	SDN>2Y
t:you have to	UIO9_1
t:you have until	^G?bT2
t:you let me	aOIHQ@
t:you may use	JOaMAH
t:you moved out	EN;NJg
t:you must have	7Lq=.<
t:you must tell	FN9R^>
t:you need to	faI?J5
t:you on {x}	DL]G3[
t:you order by	CNFK?e
t:you owe by	bOOOIB
t:you owe us	hMIKB;
t:you owe ¤	eAFIHB
t:you paid on	4NJNDj
t:you paid with	AM>MFf
t:you pay by	RaNNN3
t:you pay the	]KIG_6
t:you should see	7LINHg
t:you sign on	NH@NLa
t:you sign up	EMHI=d
t:you sort it	iLJL=7
t:you spend ¤	CLEMaE
t:you tell us	AYAcCE
t:you that the	UN=J=b
t:you through to	=MSICT
t:you to pay	PT@HBU
t:you told us	HNAKFg
t:you up to	_IVE>=
t:you want to	OLcb=;
t:you will be	T=aJFD
t:you will have	3JWK@i
t:you wish to	UKhP:9
t:you ¤ #	070D8|
t:you'll be paid	/DENLr
t:you'll have the	8OVLCb
t:your # month	>DkHH:
t:your account :	=^GLIP
t:your account by	=T=?S_
t:your account on	[R4ACL
t:your bank account	/aULQJ
t:your bank as	;fNON<
t:your bank by	2E@J2v
t:your bank on	bY8ID9
t:your bill of	[:IONX
t:your bond matur	HKkMF5
t:your breakdown cover	9GPLLX
t:your card by	M95C7b
t:your card on	YQDO;K
t:your card will	aVKLK7
t:your check account	7WHOLY
t:your contract ends	OOeFN=
t:your driv licence	OOgON:
t:your form of	HMGOJb
t:your free month	]@2RC_
t:your free trial	BYfLK7
t:your hygienist visit	SNHOb@
t:your instalment are	kGJNF;
t:your instalment of	:INOOf
t:your lease is	XMaOL=
t:your letter of	MN@NMe
t:your membership runs	OOjJN8
t:your new plan	<jDML5
t:your next bill	:>INHl
t:your parent portal	bAKMKC
t:your payment of	;@EELk
t:your payment on	-<ADMr
t:your plan renew	=MWYAH
t:your policy renew	<IPLNU
t:your policy runs	MOaOO?
t:your policy will	_G>AJa
t:your premium by	ZMfOK5
t:your premium of	AJLPOc
t:your salary on	5W?OK_
t:your saving account	[a>MK=
t:your state pension	GJFNEe
t:your student loan	IKTL?T
t:your subscription renew	8h9]H7
t:your tax return	4LDIdO
t:your visa ⏎	MLbON<
t:your wage on	j4?K;@
t:your yearly plan	9aE^BL
t:your ¤ #	W1XF6N
t:zahlbar bis {x}	W?AH<^
t:zahlen # ¤	eLMLL=
t:zahlen : #	aNOPP?
t:zahlen sie bis	_JZH<A
t:zahlen sie bitte	eNOKGA
t:zahlen sie so	@FLMMc
t:zeitraum : {x}	IO?MIe
t:zeitraum betrag ⏎	?H=MEn
t:zeitraum netto ⏎	DJcFCB
t:zeitraum vom {x}	aLGNLA
t:zinssatz # %	:EbB?I
t:zo {x} #	ILCN?j
t:zone b ⏎	GJDKDa
t:zone c ⏎	MNSN?Y
t:zorg dat het	kEICD6
t:zu # %	9K7AHm
t:zu je #	Z@FLGO
t:zu rechnung #	;IINKg
t:zu zahlen #	nIFAB5
t:zu zahlen :	aNOPP?
t:zum {x} .	7;]?+g
t:zur kraftfahrtversicherung {x}	fDFKF=
t:zusätzliche ip #	BGHNNc
t:zweite halbzeit .	FLFKaC
t:{x} ! ⏎	WC>HUN
t:{x} # #	ATF?aO
t:{x} # :	?4W<[K
t:{x} # am	6G9JWa
t:{x} # b	CJgNH<
t:{x} # h	7CQB(r
t:{x} # m	eH:M@B
t:{x} # pm	FI<M2o
t:{x} # to	HK:INZ
t:{x} # u	>KEL0r
t:{x} # uhr	M6g:T9
t:{x} # uur	HKaK:P
t:{x} # {x}	aF=MKD
t:{x} # ⏎	JME?;d
t:{x} . #	Tc0K5A
t:{x} . de	@WcJD?
t:{x} . el	;aO<>S
t:{x} . first	c;9F.L
t:{x} . from	7g6L@H
t:{x} . if	"AQ@cl
t:{x} . il	EBlH:;
t:{x} . it	AHVO5T
t:{x} . la	4LTB1f
t:{x} . no	@]>AAY
t:{x} . on	IYXH>L
t:{x} . pay	pMHLH-
t:{x} . please	RLW>CZ
t:{x} . se	>bCOV=
t:{x} . si	WIQ^H4
t:{x} . to	a?;aGG
t:{x} . votre	>JKGXX
t:{x} . we	WDVC<M
t:{x} . we'll	3F9G[Z
t:{x} . you	_G9ZLS
t:{x} . your	S;=H3c
t:{x} . ⏎	:49>ak
t:{x} : #	B*5@Ya
t:{x} : paid	kOOPO5
t:{x} : ¤	T;*E>a
t:{x} ; the	gDSJ:=
t:{x} ; ⏎	5S::2o
t:{x} a {x}	h?7KAB
t:{x} ach deposit	7JOOPi
t:{x} al {x}	P;@M"h
t:{x} and ending	XHjNM3
t:{x} and ends	KNpNI0
t:{x} and renew	KL?aJJ
t:{x} and reopen	DMENDj
t:{x} and should	=J:K:q
t:{x} and the	WC+J/b
t:{x} and then	dKIN]?
t:{x} and we	aGBI<E
t:{x} and your	@K1L]h
t:{x} and {x}	-?/>?|
t:{x} and ¤	_E@NMH
t:{x} at #	5BT:Sa
t:{x} at the	RHFL6]
t:{x} au {x}	LX1?VW
t:{x} bei uns	CMJOIa
t:{x} bis {x}	CS/J8e
t:{x} chf #	3>_EGL
t:{x} date :	?LANIf
t:{x} date due	pMIMD0
t:{x} do {x}	HLJNKa
t:{x} due date	nLINK3
t:{x} e il	@F<LAk
t:{x} et le	Rb5GR@
t:{x} for ¤	;NFaKK
t:{x} from #	@J<LVT
t:{x} hasta el	EM]??S
t:{x} hasta las	GNjKI7
t:{x} mrs l	KLBOMb
t:{x} ore #	3C@>%{
t:{x} pagato il	;MIOOh
t:{x} r #	7DCNJo
t:{x} rt #	EIINKa
t:{x} so the	5MLNCm
t:{x} t m	"EH<+m
t:{x} to #	EBsNM/
t:{x} to friday	EN>MJg
t:{x} to {x}	^3<DOU
t:{x} tot en	3ED>Mg
t:{x} tot {x}	aHCL=P
t:{x} und am	XF?K9Z
t:{x} up to	>MdKHA
t:{x} whether you	GMcKMA
t:{x} will be	UBEN@[
t:{x} y el	HX=J5a
t:{x} y la	YT?G>N
t:{x} {x} #	3X/I%r
t:{x} {x} .	5_MDBW
t:{x} {x} :	IM?N@k
t:{x} {x} and	UO:KAW
t:{x} {x} to	DN=MIj
t:{x} {x} y	J@7E]Q
t:{x} {x} {x}	K}"=.3
t:{x} {x} ¤	E7?MIb
t:{x} {x} ⏎	/dpX"9
t:{x} ¤ #	LNPEaH
t:{x} à #	YDSH6Q
t:{x} ⏎ #	sYQC"0
t:{x} ⏎ ablauf	;DFIE_
t:{x} ⏎ account	GK@MFe
t:{x} ⏎ annual	4FCK;q
t:{x} ⏎ au	=CmI65
t:{x} ⏎ aufnahme	MMBOLc
t:{x} ⏎ balance	eIJNH>
t:{x} ⏎ behandlung	JMDNKa
t:{x} ⏎ bill	DK=LGj
t:{x} ⏎ caduca	FKjMI9
t:{x} ⏎ canone	>?IMLj
t:{x} ⏎ collect	Q;:J]P
t:{x} ⏎ consumi	LMEOLa
t:{x} ⏎ corte	ELENKd
t:{x} ⏎ cuota	l4CNN8
t:{x} ⏎ data	?7aK>Z
t:{x} ⏎ date	Y=TV9F
t:{x} ⏎ del	KO=OKf
t:{x} ⏎ deposit	ZE@MHR
t:{x} ⏎ dernier	9JaPP=
t:{x} ⏎ die	?D9E2s
t:{x} ⏎ disdetta	GK;W>_
t:{x} ⏎ due	V4aDAE
t:{x} ⏎ einddatum	BAlG>8
t:{x} ⏎ einde	GIdIG@
t:{x} ⏎ el	:G6>:p
t:{x} ⏎ ende	2ABF;d
t:{x} ⏎ ends	BHJG/^
t:{x} ⏎ expir	DI|KD%
t:{x} ⏎ expiry	JLdNL;
t:{x} ⏎ fecha	Z:hI+8
t:{x} ⏎ fin	U?S?8N
t:{x} ⏎ final	bBFNKB
t:{x} ⏎ fine	:FhJB;
t:{x} ⏎ first	6BPJZM
t:{x} ⏎ for	@L?NIh
t:{x} ⏎ friday	BJIMAh
t:{x} ⏎ fällig	U1VE/N
t:{x} ⏎ fälligkeitstag	S>?HAV
t:{x} ⏎ für	BLNMLa
t:{x} ⏎ garantía	BJeMD@
t:{x} ⏎ geldig	KMiLJ8
t:{x} ⏎ gültig	ILlHF3
t:{x} ⏎ hasta	6LeA>F
t:{x} ⏎ if	IMS;VL
t:{x} ⏎ ihre	2FBJBp
t:{x} ⏎ instalment	oENOO4
t:{x} ⏎ invoice	;MLOMi
t:{x} ⏎ kündigung	HL:f@B
t:{x} ⏎ la	U>PB4Y
t:{x} ⏎ last	U]ENT@
t:{x} ⏎ letzter	2TMY;Q
t:{x} ⏎ loopt	GIeJI;
t:{x} ⏎ member	>G:IEh
t:{x} ⏎ new	Wa0KAN
t:{x} ⏎ next	>PPBWJ
t:{x} ⏎ notice	GLBDJf
t:{x} ⏎ nächste	8NFCd>
t:{x} ⏎ ouvert	MNFNIa
t:{x} ⏎ paid	4K?IBq
t:{x} ⏎ pay	dJDLKC
t:{x} ⏎ payment	l5ILC;
t:{x} ⏎ period	@G5LMo
t:{x} ⏎ periode	LN=MNf
t:{x} ⏎ please	ZNJIZ=
t:{x} ⏎ prochain	;=]CWC
t:{x} ⏎ prossima	8=BL_M
t:{x} ⏎ próxima	7=TIh7
t:{x} ⏎ próximo	-P3D7i
t:{x} ⏎ période	JLEKKd
t:{x} ⏎ rata	_;CONL
t:{x} ⏎ receiv	7MMLFh
t:{x} ⏎ reminder	@ILOOd
t:{x} ⏎ scade	.<uK17
t:{x} ⏎ scadenza	]IO==<
t:{x} ⏎ second	[>EJ6U
t:{x} ⏎ service	?JYK=Q
t:{x} ⏎ start	HNINEc
t:{x} ⏎ summer	_J=M@X
t:{x} ⏎ term	DJ:MAh
t:{x} ⏎ terme	IJhME9
t:{x} ⏎ termine	QFgR52
t:{x} ⏎ the	E@YIUR
t:{x} ⏎ to	.EsK;4
t:{x} ⏎ tuesday	,FJL6x
t:{x} ⏎ u	EG;L:p
t:{x} ⏎ ultimo	ISSO:P
t:{x} ⏎ vacacion	AIfKG>
t:{x} ⏎ valid	AGrHB1
t:{x} ⏎ valido	GNlIF5
t:{x} ⏎ vencimiento	CJ_D.N
t:{x} ⏎ vertragsende	IEq>F2
t:{x} ⏎ vervaldatum	17<JBl
t:{x} ⏎ vigencia	GNgLH<
t:{x} ⏎ we	?CaH@Q
t:{x} ⏎ you	VF6UPV
t:{x} ⏎ your	1E]K5U
t:{x} ⏎ zahlbar	VaDFI<
t:{x} ⏎ {x}	Fu)A*2
t:{x} ⏎ ¤	UW7EFI
t:{x} ⏎ à	^Ih962
t:{x} ⏎ échéance	H1ZG@N
t:{x} ⏎ último	MEA?F]
t:¤ # !	;J@K8k
t:¤ # #	D,aIHZ
t:¤ # .	dI;I%V
t:¤ # :	lZ<XB-
t:¤ # af	:dTJI;
t:¤ # and	_J0HTG
t:¤ # are	[IVJ<H
t:¤ # at	_G>LBK
t:¤ # back	2DFJ9s
t:¤ # before	eI@JIA
t:¤ # cad	CGHMMc
t:¤ # card	:=]GLV
t:¤ # cash	2A[KA^
t:¤ # charg	;FGKNb
t:¤ # clear	AKGNHc
t:¤ # come	Ja0IHR
t:¤ # deadline	>LHMJe
t:¤ # deposit	SJIJ=U
t:¤ # due	NB7K;^
t:¤ # each	_V=E8F
t:¤ # entro	FDHI:a
t:¤ # excl	4ZDJNS
t:¤ # for	X>(PGY
t:¤ # from	ZT6><O
t:¤ # goes	ON9MKW
t:¤ # has	]DAG4N
t:¤ # hebben	GFHOMa
t:¤ # if	eE?R.G
t:¤ # in	XO/A]E
t:¤ # incl	Z_GJI9
t:¤ # is	_T7G8M
t:¤ # iva	7aWCGG
t:¤ # leav	OdGKL9
t:¤ # m	NV2JE[
t:¤ # met	PA8KG]
t:¤ # must	eKI[<+
t:¤ # niet	aGA=HI
t:¤ # now	hAEOL;
t:¤ # off	B@+GDt
t:¤ # on	IaDDOO
t:¤ # one	UE8MLT
t:¤ # ontvangen	@GNNMc
t:¤ # op	BO3a6^
t:¤ # open	eHFIC@
t:¤ # or	]KHH>P
t:¤ # over	MABH8_
t:¤ # p	8ZNVDR
t:¤ # paid	>9bIWQ
t:¤ # payable	G@_LHV
t:¤ # per	MMVB=R
t:¤ # please	mMNME5
t:¤ # plus	SX:MHP
t:¤ # pp	EGGMCg
t:¤ # reach	EDTICa
t:¤ # receiv	L>^JJK
t:¤ # reduc	aNOOOA
t:¤ # reward	<JfNN<
t:¤ # se	:YECVT
t:¤ # should	LGFL?]
t:¤ # so	YMGM>S
t:¤ # that	-DHMGw
t:¤ # this	[L>H=Z
t:¤ # through	aI=JAF
t:¤ # to	lJLZ+:
t:¤ # uiterlijk	hGKLL:
t:¤ # until	<D4MFm
t:¤ # usd	cFJMLG
t:¤ # vence	aBSOM8
t:¤ # voldaan	:>dMGI
t:¤ # voor	VT>JCO
t:¤ # vóór	;FILFg
t:¤ # want	TEHKb5
t:¤ # was	QP7G=T
t:¤ # when	aDEG^8
t:¤ # which	?U@D:j
t:¤ # will	@XGL?Z
t:¤ # with	Li8J=C
t:¤ # within	QK8MCY
t:¤ # wordt	i0HLIA
t:¤ # you	7D=L9o
t:¤ # {x}	>EeDZS
t:¤ # ¤	BR-DBf
t:¤ # è	FDJNLa
t:¤ # ⏎	U[AA4a
t:¤ . das	CDF<Gf
t:¤ . die	HZ@GIV
t:¤ . er	e8HMIC
t:¤ . se	^PIPI:
t:¤ . si	XKF^F;
t:¤ . ⏎	_ZAJG@
t:¤ abonada el	:CZMMY
t:¤ al mes	4VZ@BT
t:¤ am {x}	r>ENM1
t:¤ ante del	RDE;;[
t:¤ au plus	cHB;AJ
t:¤ avant le	XIA?FP
t:¤ bei lieferung	eIIOL;
t:¤ en troi	H7KLL^
t:¤ fällig am	V>GOLN
t:¤ hasta el	aEAHa;
t:¤ jeweil per	AcILL>
t:¤ le {x}	U;@^;L
t:¤ par mois	5TBR;]
t:¤ si vous	^NLWK?
t:¤ wird am	?eLNO@
t:¤ wird ihnen	AFHMJb
t:¤ {x} ⏎	KO=KLW
t:¤ ⏎ #	g9MLMD
t:¤ ⏎ acompte	>EOOOc
t:¤ ⏎ auszahlung	<A?KDg
t:¤ ⏎ bezahlt	CGGNNb
t:¤ ⏎ bitte	qLLFA:
t:¤ ⏎ da	aMMHLE
t:¤ ⏎ date	Yc+>AB
t:¤ ⏎ den	<fJLHM
t:¤ ⏎ entro	E[;1(^
t:¤ ⏎ exigible	eXHLF4
t:¤ ⏎ fecha	Z37HCe
t:¤ ⏎ fällig	WU"D4J
t:¤ ⏎ fälligkeit	U.>KBU
t:¤ ⏎ fälligkeiten	dHMOI?
t:¤ ⏎ il	fJBC<N
t:¤ ⏎ la	@T@ICZ
t:¤ ⏎ le	C=MLIg
t:¤ ⏎ payable	dHGEFE
t:¤ ⏎ periodo	RB=IIV
t:¤ ⏎ plazo	V?<?>R
t:¤ ⏎ rechnungsdatum	U?GJIP
t:¤ ⏎ scadenza	J["@EV
t:¤ ⏎ se	?aGD=Z
t:¤ ⏎ taux	;FfHEB
t:¤ ⏎ tipo	:LkJI3
t:¤ ⏎ vencimiento	Q[:B1O
t:¤ ⏎ versement	i9BJD?
t:¤ ⏎ votre	^8DJKO
t:¤ ⏎ vous	_IA>S9
t:¤ ⏎ zahlbar	U4GHIQ
t:¤ ⏎ à	MX7;3X
t:¤ ⏎ échéanc	aGFNGB
t:¤ ⏎ échéance	RJG?<P
t:ª rata entro	cKKKCA
t:º # #	@AIMKa
t:º b :	RE>KFS
t:º b ⏎	HMHNEe
t:à # h	T:G=US
t:à # ¤	?LfY5E
t:à compter du	57UE:i
t:à envoyer avant	GJ;]LO
t:à expiration le	LKaNJA
t:à l'ordre du	:N@=k;
t:à partir du	4HS;LY
t:à payer #	VD0C6W
t:à payer au	_?EC=M
t:à payer avant	L98@@a
t:à payer le	7cFIIS
t:à payer pour	S=HHDU
t:à remettre au	hLDC<>
t:à rendre le	<F;Hk7
t:à régler avant	_G;E:O
t:à régler en	dIHME>
t:à son terme	HJjJI6
t:à votre charge	k?EGD:
t:à échéance le	<A[GFO
t:è fissata per	KFIFk6
t:échéance {x} ⏎	?F>FIl
t:établi le {x}	EK0K^d
t:último día de	aC]FI6
t:último día para	KD=iC=
t:über # ¤	M7X>ZE
t:über einkommensteuer #	FLHNLa
t:überweisen sie #	eMJIN?
t:übrigen termine :	FLFKaC
t:द न क	[C>G?L
t:न क :	[C>G?L
t:ल द न	[C>G?L
t:⏎ # #	Kg(E=L
t:⏎ # %	a;+B9T
t:⏎ # .	F[/G0W
t:⏎ # a	[TQFd2
t:⏎ # b	CIlMC6
t:⏎ # das	FLaMHC
t:⏎ # e	i01G:C
t:⏎ # er	_F@HGG
t:⏎ # kr	fMDLE:
t:⏎ # mo	GKHMHc
t:⏎ # more	jHLON9
t:⏎ # nd	WZAG=G
t:⏎ # of	cCANN?
t:⏎ # st	Sa@I?F
t:⏎ # th	hDNON:
t:⏎ # week	7I3L]T
t:⏎ # x	CMEOKe
t:⏎ # {x}	iT"C1A
t:⏎ # ¤	|51DE4
t:⏎ # ª	a7@K=W
t:⏎ # º	]_;H<4
t:⏎ a second	dMNPN<
t:⏎ ablauf :	AHqME0
t:⏎ abrechnungszeitraum :	DM?MFi
t:⏎ acconto versato	@IMNMb
t:⏎ an dies	=JFDYR
t:⏎ annual meet	BKGL2m
t:⏎ annulée le	DLDEId
t:⏎ art .	AFADaM
t:⏎ at the	7MHNFm
t:⏎ attendiamo il	g@IJK8
t:⏎ autopay schedul	=jBIG8
t:⏎ balance due	X>FL>M
t:⏎ balance of	CMGNKc
t:⏎ balance on	;CNOOi
t:⏎ balance ¤	nIMOM4
t:⏎ bei zahlung	gONON8
t:⏎ bescheid vom	KLJMId
t:⏎ betrag dankend	GAMNMa
t:⏎ betreft :	GK=OIg
t:⏎ bill date	NC5IEd
t:⏎ bill period	CM+KJv
t:⏎ bitte zahlen	iNLJB;
t:⏎ bitte überweisen	kNLMK:
t:⏎ book #	IMCOCj
t:⏎ book by	<LaI?O
t:⏎ book for	IOGOBg
t:⏎ c #	:G^K=F
t:⏎ caduca :	AHfLF<
t:⏎ caduca el	FGCMHa
t:⏎ can you	MOBDe8
t:⏎ cette somme	>AGDFh
t:⏎ check in	=LCO^I
t:⏎ chèque n	<KOPPf
t:⏎ clos :	>JDO=o
t:⏎ clos for	ENDO:k
t:⏎ commande du	KHFNIf
t:⏎ contract period	NObMN?
t:⏎ corso :	;F0M=r
t:⏎ could you	jNILB5
t:⏎ cover :	HLaMIB
t:⏎ cover ends	OOaOO?
t:⏎ cover from	KL?MMc
t:⏎ cuota #	e)BMND
t:⏎ da pagare	iKKHI>
t:⏎ da versare	lJ>FE9
t:⏎ dagteken :	ILFNIe
t:⏎ dal {x}	FK1J:u
t:⏎ data :	7:?KU[
t:⏎ data di	0OaICV
t:⏎ date :	"M"EJ~
t:⏎ date de	0AXLCm
t:⏎ date du	?_2KGM
t:⏎ date due	b@<HZ,
t:⏎ date limite	H<ZYBP
t:⏎ date of	NH<JR[
t:⏎ dated :	<JCLBo
t:⏎ datum :	6F>K,~
t:⏎ datum der	=K>JAm
t:⏎ datum splatnosti	eE@E;@
t:⏎ dd :	@LEN?i
t:⏎ decorrenza :	KKANEh
t:⏎ del {x}	7M#L<~
t:⏎ delinquent after	hJ>LK6
t:⏎ delinquent if	eMKNL9
t:⏎ den betrag	aULJJ1
t:⏎ deposit of	fMMON;
t:⏎ deposit paid	>NOPPc
t:⏎ deposit receiv	9LOONj
t:⏎ deposit ¤	fDMM>>
t:⏎ der am	DNFNJc
t:⏎ derrama #	^b9MH1
t:⏎ die erste	LMMN=c
t:⏎ die rechnung	>KNPMd
t:⏎ direct debit	0RFLE[
t:⏎ dob :	KMEOGc
t:⏎ doc no	?MKNNc
t:⏎ due :	^K"<o%
t:⏎ due by	S=BJ0[
t:⏎ due date	XD@FVJ
t:⏎ due for	CI^I?O
t:⏎ due on	jIELG9
t:⏎ durata :	JLNH>X
t:⏎ délivré le	HLDNJd
t:⏎ día :	7=4@[Q
t:⏎ effective :	EM=NFk
t:⏎ effective date	AK8LIo
t:⏎ el recibo	bJJLEG
t:⏎ elterncafé :	DLHLbB
t:⏎ en la	DFFL8n
t:⏎ ende :	8F.J<s
t:⏎ ends :	G@_H?D
t:⏎ ends on	CKZJ4N
t:⏎ entro il	]?B;1Q
t:⏎ estratto conto	FEDKIg
t:⏎ exigible le	lWCIC.
t:⏎ expiration :	CGiMB7
t:⏎ expire le	?EJG=[
t:⏎ factura #	?GLNKj
t:⏎ facture #	9EJLJn
t:⏎ facture du	GFLNLf
t:⏎ facture n	EHKOOd
t:⏎ factuur #	K>GLK_
t:⏎ fait le	AH]L>N
t:⏎ fait à	EB6H5p
t:⏎ fase #	DK@NEk
t:⏎ fattura #	?@HMIs
t:⏎ fecha :	1;>H<~
t:⏎ fecha de	@KS=VT
t:⏎ fecha límite	s?Z@G"
t:⏎ fee ¤	9KKNOd
t:⏎ fees are	gPOOO:
t:⏎ fibre #	CJFMIf
t:⏎ fin de	/>p@>;
t:⏎ final balance	eHINK;
t:⏎ final payment	E<KON_
t:⏎ fino al	=N;]7W
t:⏎ first day	8C3J7q
t:⏎ first half	O<MMGV
t:⏎ first lesson	4CHKj>
t:⏎ first payment	X0IMIR
t:⏎ flat #	]F0J7R
t:⏎ for the	@N9NKm
t:⏎ friday {x}	=L?MHi
t:⏎ from {x}	>HgG5>
t:⏎ fällig :	_R;M>9
t:⏎ fällig am	dLRC17
t:⏎ fälligkeit {x}	eHKOM<
t:⏎ fälligkeiten :	aJMOID
t:⏎ fälligkeitstag :	S>?HAV
t:⏎ für die	@JaH]=
t:⏎ geldig t	HLoGF0
t:⏎ geldig tot	KMuLI*
t:⏎ good through	@F]JHG
t:⏎ gültig ab	LJ9MIj
t:⏎ half term	BNAMBh
t:⏎ half yearly	;@MNLj
t:⏎ he has	>NLNHe
t:⏎ het bedrag	8aMMMQ
t:⏎ if paid	qLJLH.
t:⏎ if the	fK?J?D
t:⏎ if we	dLa>M*
t:⏎ if you	0J7UXV
t:⏎ ihnen wird	NNGN?d
t:⏎ ihr vertrag	MK8MKh
t:⏎ ihre zahlung	<KOONe
t:⏎ il corso	ILIH?a
t:⏎ il premio	aKJKKE
t:⏎ il suo	<;LDaS
t:⏎ il tuo	;:aA9M
t:⏎ in data	JGFLDe
t:⏎ in de	LMDN;l
t:⏎ in force	GHaI?D
t:⏎ inicio :	IJGL8l
t:⏎ instalment #	R8KMLS
t:⏎ instalment :	f?OOO?
t:⏎ instead of	=M=LIi
t:⏎ inv #	>LLNNd
t:⏎ invoice #	EFILIc
t:⏎ issue date	RKANFa
t:⏎ it was	JNBOIf
t:⏎ it'll be	?AELFg
t:⏎ kündbar bis	;D-r:4
t:⏎ la invitiamo	cNIJK>
t:⏎ laatste dag	9FU[5J
t:⏎ las clas	DG:I_M
t:⏎ las obra	JKIMDa
t:⏎ last date	^F2Ia9
t:⏎ last day	F;ZU^?
t:⏎ le ricordiamo	CLLL?a
t:⏎ le virement	:AMLHj
t:⏎ letzte frist	oDBFU*
t:⏎ letzter tag	=FH[<U
t:⏎ line rental	@F:NKm
t:⏎ maturity date	9IeIBA
t:⏎ member #	HH<MLd
t:⏎ merci de	[JA>W>
t:⏎ meter read	HNJNCf
t:⏎ mid term	KO;NKh
t:⏎ minimum term	IMnLL0
t:⏎ mit der	HMULf8
t:⏎ n #	Bm[F?1
t:⏎ next service	=<_JLC
t:⏎ not later	oK7F66
t:⏎ nota #	GIMONb
t:⏎ notice date	EKEFHg
t:⏎ notice of	HKCELe
t:⏎ nous vous	aAD>FR
t:⏎ nur vom	LODNLa
t:⏎ nächste abbuchung	EaCLHA
t:⏎ office clos	6KDI9s
t:⏎ office hour	AMKOJd
t:⏎ oggetto :	GK>L>h
t:⏎ onze monteur	KKILaB
t:⏎ op uw	H=INLa
t:⏎ op {x}	:C5KT]
t:⏎ ophalen kan	@LA=aQ
t:⏎ opzeggen kan	HL>h<@
t:⏎ our record	AKaNa>
t:⏎ ouvert le	MNFNIa
t:⏎ pagar ante	MaLMK@
t:⏎ page #	ALANLh
t:⏎ paid by	6GKNNj
t:⏎ pas de	SKDJ@Z
t:⏎ patient :	GLGNEg
t:⏎ patiënt :	KNHOJb
t:⏎ pay by	qAJKI2
t:⏎ pay date	-FFMKt
t:⏎ pay period	BMAMMk
t:⏎ pay this	hNLOM;
t:⏎ pay ¤	nCJNM6
t:⏎ payable by	Q;JKIR
t:⏎ payable in	iNMMN8
t:⏎ payable on	tKLLN,
t:⏎ payable to	0FMMLq
t:⏎ payment date	V;EKHN
t:⏎ payment due	XJDI=N
t:⏎ payment must	|KLD?#
t:⏎ payment receiv	?KOOOb
t:⏎ period :	FKBKHb
t:⏎ period of	<ENHGY
t:⏎ period {x}	;H"HK~
t:⏎ periode :	DM<LFj
t:⏎ periode {x}	@K'HH{
t:⏎ periodo :	<K/MF|
t:⏎ periodo facturado	GKHONc
t:⏎ periodo in	FGdIJ?
t:⏎ periodo voluntario	YB9HHO
t:⏎ periodo {x}	>J.LHx
t:⏎ pick up	BF9KaL
t:⏎ plazo de	XK>KES
t:⏎ please let	XMFH[:
t:⏎ please remit	aNKNLE
t:⏎ please return	;ND_O<
t:⏎ policy effective	HN:MMg
t:⏎ pour le	cGUHY3
t:⏎ premie ¤	@PKNOa
t:⏎ premium ¤	aEBMLG
t:⏎ prima rata	O@JMKU
t:⏎ promoción válida	JM>MLc
t:⏎ prot .	LLFOLa
t:⏎ ps :	DL<HBg
t:⏎ période :	JI8NLm
t:⏎ période {x}	HMANMe
t:⏎ quarter #	_G@MHK
t:⏎ r #	a0NH@F
t:⏎ rata #	_0ELLH
t:⏎ re :	>NJOJe
t:⏎ receiv by	=LOMIb
t:⏎ rechnung #	;IJNMl
t:⏎ rechnungsdatum :	ELIMJb
t:⏎ record date	?MGNKf
t:⏎ ref :	IM@NHf
t:⏎ relevé de	@K?KEk
t:⏎ remain balance	fOOPO<
t:⏎ reminder :	>ILONg
t:⏎ ren #	;BXGEP
t:⏎ renew by	U8f.;>
t:⏎ renewal date	6]e4B6
t:⏎ reprise des	@LGMaD
t:⏎ return this	_I=<TK
t:⏎ scade il	Uf@A'D
t:⏎ scadenza :	R7dB??
t:⏎ se lo	8TKIG_
t:⏎ second half	aGGKGB
t:⏎ service charge	:IGMNi
t:⏎ service date	.EgB7E
t:⏎ service from	KM9OIj
t:⏎ service period	LNAONb
t:⏎ settlement date	a?CKHC
t:⏎ si avvisa	MKBLCc
t:⏎ si no	QG2EWU
t:⏎ sie haben	aMHGDJ
t:⏎ solde au	;DCLKk
t:⏎ start :	IJFM@m
t:⏎ start {x}	CLuKJ,
t:⏎ su tarjeta	HAdNLJ
t:⏎ suite à	?AHJFl
t:⏎ summer term	YG?KIO
t:⏎ séjour du	KI9MbF
t:⏎ taux #	@LhKL5
t:⏎ tax year	EK,LJu
t:⏎ tell us	IMIfB<
t:⏎ term #	FI?LGf
t:⏎ term :	UAPI7O
t:⏎ term date	IODNMa
t:⏎ termijn #	]a=KC2
t:⏎ termine di	cGVLJ6
t:⏎ termine per	^G9^D;
t:⏎ thank for	;HMNJf
t:⏎ thank you	6JGOJo
t:⏎ the balance	dMJONE
t:⏎ the committee	VKAN<S
t:⏎ the court	<LDNEl
t:⏎ the lift	IMFOJc
t:⏎ the new	IJ<NHi
t:⏎ the next	6gCL7K
t:⏎ the office	IOLOFb
t:⏎ the old	DKENFd
t:⏎ the payment	<KNONf
t:⏎ this certificate	MOaNJ?
t:⏎ this is	BNKOKa
t:⏎ this price	9HTM_B
t:⏎ this visa	MLbON<
t:⏎ ticket #	KLBN9f
t:⏎ tip :	HKCLAd
t:⏎ tipo #	:LkJI3
t:⏎ to be	I@PDCa
t:⏎ to reach	eLHE8H
t:⏎ to stop	@NEcAD
t:⏎ total amount	sKMNM-
t:⏎ total due	NcAID;
t:⏎ total ¤	a@NOOA
t:⏎ trip date	@JcMEB
t:⏎ uiterste betaaldatum	q=KGK0
t:⏎ ultimo giorno	YC]UC1
t:⏎ unles we	_LCJa<
t:⏎ use by	=HEF5h
t:⏎ uw contract	MOcNM:
t:⏎ valable du	JIaLHB
t:⏎ valable jusqu'au	>FWBAP
t:⏎ valid thru	LMbMJ@
t:⏎ valid till	FMJNbK
t:⏎ validity :	CGUG<S
t:⏎ valido dal	KKcLIA
t:⏎ valido fino	EMgHF9
t:⏎ van {x}	ALTJ7S
t:⏎ vence :	@@eLDU
t:⏎ vencimiento :	RL2CgM
t:⏎ vertragsende :	CDX?AN
t:⏎ vervaldag :	_17I>T
t:⏎ vervaldata :	aDFNKD
t:⏎ vigencia :	?DcJAC
t:⏎ vom {x}	GN4LFo
t:⏎ votre carte	G;gJF>
t:⏎ votre contrat	a;F>AY
t:⏎ votre ligne	JJGOIb
t:⏎ vous avez	ZHQ3W8
t:⏎ we are	HGCJ=i
t:⏎ we can	aG:GZF
t:⏎ we expect	aHNN?P
t:⏎ we have	<KCLAo
t:⏎ we hope	ALMMCd
t:⏎ we need	nLC@=7
t:⏎ we receiv	AMOPOa
t:⏎ we start	7MMN_I
t:⏎ we tried	FBOOOb
t:⏎ we will	;oaE@?
t:⏎ we'll be	ILKO8j
t:⏎ we'll collect	S]MNI9
t:⏎ week of	HNKOMa
t:⏎ when :	RH;HUP
t:⏎ wij hebben	:GYEC_
t:⏎ wij schrijven	?_OOOF
t:⏎ wir bitten	_GJH?O
t:⏎ wir überweisen	7LMNNi
t:⏎ withdrawal date	f]?IF0
t:⏎ year #	BL@NHh
t:⏎ you are	SK_I%U
t:⏎ you can	QG;OUU
t:⏎ you have	bIIEQB
t:⏎ you may	JLMBg7
t:⏎ you must	OL6Fi@
t:⏎ you paid	7MBONj
t:⏎ you told	HNAKFg
t:⏎ you were	]N=MNN
t:⏎ you will	=C=NIm
t:⏎ your #	BFQGaK
t:⏎ your bill	BLENKi
t:⏎ your bond	GLhOG9
t:⏎ your first	IA;NGh
t:⏎ your hygienist	SNHOb@
t:⏎ your last	<e?JDM
t:⏎ your membership	@JEGLa
t:⏎ your new	Z@YOJF
t:⏎ your next	/Z:Jj9
t:⏎ your present	MNhON9
t:⏎ your ¤	UEcML4
t:⏎ zahlbar bis	L^7<>S
t:⏎ zeitraum :	AN;LFl
t:⏎ zeitraum {x}	?J9IHn
t:⏎ {x} #	X0bG8C
t:⏎ {x} to	2AEI7i
t:⏎ {x} {x}	vh0=)&
t:⏎ {x} ¤	Y7CNLM
t:⏎ ¤ #	mb?@5,
t:⏎ à compter	GKFMHc
t:⏎ à partir	KEFNMf
t:⏎ à payer	L]6=;P
t:⏎ à régler	b>CGAL
t:⏎ à verser	eIGH?>
t:⏎ échéanc :	aGFNGB
t:⏎ échéance :	sBWE<"
t:⏎ échéance annuelle	>:KHI[
t:⏎ échéance du	]9MMLJ
t:⏎ échéance {x}	z:;NN&
t:⏎ édité le	JMINGa
t:⏎ émise le	DLJOLb
t:⏎ établi le	CG>LaP
t:⏎ último día	gD>XE:
t:⏎ último pago	<FMMMe
t:⏎ जन म	CLKMKa
w:!	O>/3No
w:%	U=V?-^
w:;	IMJHaK
w:?	~C,AH0
w:aa	6CEK>k
w:aan	U:JBMY
w:aangetekend	EH3aDa
w:aangifte	KB6DT[
w:aankomst	@A8Ie@
w:aanslag	KB=C8b
w:aanvraag	[FS>V=
w:aanvullende	==T:AZ
w:ab	E]=NGX
w:abara	?MTNEY
w:abbiamo	7@5?:u
w:abbonamento	57RV3W
w:abbuchen	6BHIJl
w:abbuchung	]cA68'
w:abc	9EYJBQ
w:abende	6IAG6l
w:aber	V;bC0O
w:abgebucht	-v9BB6
w:abgegeben	FN3N:q
w:abgeholt	8@:L<s
w:abgelesen	9D?J]U
w:abgeschlossen	?JWJ?T
w:ablauf	I=ZE+P
w:able	IIW>4P
w:ablesung	A<9J8p
w:abo	QCnCU5
w:abona	oF8:7E
w:abonada	TD@IIZ
w:abonado	,=RJ>q
w:abonar	bAQ=;B
w:abonará	K4>A4g
w:abone	aGH@:K
w:abonnement	DBM],]
w:abono	;1kI3S
w:about	3CT<Ya
w:above	YAY?*O
w:abre	1CP@2h
w:abrechnung	<KALHm
w:abrechnungszeitraum	?I8HCq
w:abreise	9H<KUX
w:abri	:J@<i>
w:abril	FDcNHB
w:abroad	VI>CaW
w:abschlag	Ec@HDO
w:abschläge	FcLNN:
w:abschnitt	EK9D[Y
w:abzug	oEBGE9
w:acaba	J8{6N"
w:accept	R:IYi,
w:accepté	CIHFBa
w:acces	JDm9/8
w:accesso	MOAM7o
w:accident	IENF@]
w:accommodation	<@aEUR
w:acconto	9;KIKk
w:accord	=FHDcL
w:account	bO;LFL
w:accreditata	5?CG?k
w:accreditato	6<=>=t
w:accredito	=6@I9t
w:acct	C]@NFR
w:accè	B^9Ka=
w:ach	/=ELGs
w:achat	MKBOId
w:acheté	GJENJc
w:achetée	AC9NCq
w:achterberg	aM>KIZ
w:acompt	sKCJD+
w:acompte	O:DHFa
w:acqua	CM_?BX
w:acquitter	sF>@>0
w:acquittée	.5HKJt
w:acros	aG5H@W
w:act	FNINLa
w:acta	UB?J7[
w:action	E^7@KY
w:active	>?^E>N
w:activity	@L;LGm
w:actual	N;O<6]
w:acuerdo	:G?B_T
w:ad	a>S^;?
w:addebitata	?Z;J@S
w:addebiteremo	;bQUB9
w:addebito	3o:>8B
w:added	2M@C4p
w:additional	UDVF9Q
w:addres	'B[:Dd
w:adeyemi	=h8EWB
w:adhérent	IKDMIa
w:adhésion	C@FQTX
w:adjust	BMANBh
w:adjustment	7;EGJm
w:admin	P@LLMa
w:administration	QC:FDc
w:admission	SG;@7j
w:admit	6CcH5M
w:admitt	II?K<l
w:adult	8D[G8T
w:advance	k9I@1B
w:af	OuZOP"
w:affect	<H7LFp
w:afgegeven	CC8H@j
w:afgeschreven	UU8@HN
w:afgesloten	aB/@PR
w:afgesproken	<@pGA/
w:afreken	EM>MGf
w:afschrijv	*x=@=6
w:afspraak	CF;Ap1
w:after	UE^?;L
w:afternoon	=KDNaI
w:afterward	@DaA6V
w:ag	OI;KB^
w:again	EAJ?Ge
w:against	aCPDLC
w:age	>I6I>m
w:agenc	CFAK;i
w:agence	]FY<3J
w:agency	]Cc@S1
w:agent	?BS@Ia
w:aggiornamento	0Dg<DJ
w:agm	MB4@RZ
w:agre	_Aa@,G
w:agree	SL>HZL
w:agreement	9DbQCQ
w:agua	U6KA.k
w:ah	<FN@VU
w:ahorro	DR=D9b
w:ahí	?W[ICF
w:ai	KWQC5W
w:aid	E8b?]B
w:aids	CKaKJH
w:airline	@M?JDd
w:airport	?J:MBh
w:alarm	OED<^V
w:alegacion	AH?BhF
w:algemene	KBAKHe
w:alicante	FG=MIh
w:all	KAD?Bf
w:alla	DUZ<JN
w:alle	C=4:lP
w:alleen	.@TIRW
w:allegato	iE6>N@
w:allen	?MDJ@_
w:allergi	8NEHj8
w:allgemeinen	HK@FCd
w:allo	H=]IV<
w:allotment	SI[I?K
w:allow	H=YB)Y
w:allowance	8J@JAm
w:almacén	BFDNAf
w:almansa	bGLLL?
w:aloi	@AEG@j
w:along	P@9GM[
w:already	2A":D~
w:als	YOS[?B
w:alta	:==I>o
w:alten	?BZ7@]
w:alter	AIJMGe
w:altijd	8b;HBW
w:altri	RRS?/X
w:altro	OaiO=%
w:alway	]H=Z:M
w:ambulance	ZH@MFX
w:amend	FL>MIh
w:amount	_F=E:U
w:an	P=KGZR
w:anche	K3EaEV
w:ancora	FG]*FY
w:ander	GXEhAF
w:andere	[AU=VE
w:anderen	6dA8LU
w:andernfall	iHK[H2
w:andrea	hE8GA?
w:angabe	QODE]?
w:angebot	;F<AT_
w:angekommen	;I;B7r
w:animal	FEDL<g
w:animali	FLAL8m
w:anmeldung	3F+9oG
w:anneli	0]LI;X
w:anni	74Y=KZ
w:annika	GMFN;k
w:anno	,HUb@M
w:announc	?L:NJj
w:annual	CV@JgG
w:annuale	NOG^6S
w:annuel	=SeJA<
w:annuelle	QJO9GV
w:annullato	BG5?<o
w:annulé	:<6S<m
w:annulée	9H;BDl
w:annuo	AO;MEc
w:année	+]d/PB
w:another	@TjZC8
w:anreise	7A8HfB
w:anruf	DLP^B;
w:ans	*:^9ZJ
w:answer	5E+9Bu
w:ante	c0JVd,
w:antelación	<CYK<V
w:anterior	1<@FAu
w:antigüedad	UG<>XN
w:antiviru	FMaKCI
w:antonio	GNOL>a
w:antrag	JEX0bD
w:anträge	@K=DeB
w:antwort	1I5PYY
w:anual	PQ_H>C
w:anualidad	@UUL?L
w:anulada	7?20>w
w:any	H8NEgK
w:anybody	RLaK=D
w:anyone	]J:;aB
w:anyth	XBG7dC
w:anzahlung	N<@E7^
w:aperta	m=8B;;
w:aperti	CGAF<j
w:apertura	@J=HYY
w:apk	38]B9R
w:app	S3^aN5
w:appareil	;KQGaD
w:appeal	>927pJ
w:appear	PG4DOY
w:appel	c?=V;A
w:appli	IAZC9U
w:applica	?MRCZK
w:applicable	A@?LLk
w:applicant	8MALBi
w:application	K@;7X[
w:apply	%C^:UZ
w:appointment	;@WAYM
w:approv	=96AJs
w:approval	?JbL?E
w:approvato	BJCM=m
w:apr	a@HE8G
w:apre	C>5Y0h
w:aprobó	@FBL:m
w:aprè	J,k["A
w:apt	;KQJ>a
w:aquí	RE;aT@
w:arbeiten	AKGLAh
w:arbeitsprei	JH?MHg
w:arbeitsverhältni	HNcMG?
w:area	?JOM6i
w:aren't	>JIA=f
w:arequipa	?E>KDm
w:around	;HEC*p
w:arrangement	]@TH=I
w:arrear	=U5@:f
w:arrendamiento	EKmHF5
w:arriendo	@JfW?9
w:arriv	R>"A%|
w:arriva	B?d=1Y
w:arrival	Q6+Cj:
w:arrivata	RB;UBY
w:arrivato	=FENAj
w:arrive	Q6Z;2a
w:arrivera	?@WGC^
w:arrivo	?A=Hh<
w:arrivé	7F;H<p
w:arrivée	@@6GaG
w:arrêter	=J3m5C
w:arrêté	DJ;GEj
w:art	G:XKaD
w:as	USW@JJ
w:asamblea	BE7IcF
w:ascensor	T@EE7^
w:ash	;L@KAl
w:aside	VLQK3O
w:ask	K>PE^J
w:asked	O@BH'c
w:asking	>J:;6m
w:asks	dF:Y?B
w:assegno	C8HKDd
w:assemblea	;GBIEc
w:assembly	BI=KM_
w:assemblée	AH@FYM
w:assess	TC=H?Z
w:assessment	DC:9bW
w:assicurazioni	CD:JIg
w:assistant	LN9OLi
w:assistenza	JKFL?b
w:association	MG@IaQ
w:assurance	@?LR;_
w:así	FaRJ6K
w:atelier	FKSJb?
w:atención	<ABKFl
w:atm	;DHLBm
w:attach	cIBGQO
w:attend	O=&<aY
w:attendiamo	g@IJK8
w:attendu	pBCE[-
w:attention	<FWGTS
w:attestation	:=NHBa
w:attiva	<E[9>_
w:attorney	WLdJE;
w:auch	7>T6.k
w:auction	AD.ILn
w:auf	Z1ZN,T
w:auffrischung	9?[KXD
w:aufhören	DLUa:?
w:aufnahme	MMBOLc
w:auftrag	=KQS7a
w:aug	GMINNb
w:aumento	=A4IVf
w:aunt	ZM=MLW
w:auntie	6G=JbD
w:aura	4^:FMV
w:aus	'GpW,S
w:ausgabe	9:OJ@a
w:ausgeführt	=E?MHl
w:ausgeglichen	L@E@Id
w:ausgestellt	@EGI<q
w:ausgleich	^aB@7<
w:aushang	LFWE;S
w:aussi	A?KA_L
w:australia	@LNK?d
w:austritt	5B=k8N
w:auswei	@HdCX7
w:auszahlung	"01C7~
w:author	=IAM2q
w:authority	TJgJL8
w:auto	CPHgCN
w:autolettura	<H7JgA
w:automatic	,f.A=Y
w:automatically	FKDd?S
w:automatico	>aSJ<L
w:automatische	DfBEU9
w:automática	8S9a?]
w:automático	5oDLF5
w:autopay	%r[A<4
w:autr	GAE><e
w:autre	=JaD?G
w:autumn	I<Qa5T
w:aux	;SP8@_
w:available	O=V@=T
w:avant	T0QaY;
w:avanti	AJd>@D
w:ave	bKfLE3
w:avec	^79=k>
w:avenue	GMHN=j
w:avis	;6G_:]
w:avise	8IQPb5
w:aviso	89Ad.b
w:avoid	QHNbS<
w:avon	:=6EXa
w:avvisa	MKBLCc
w:avviso	EZ>;:a
w:avíseno	6L:iP8
w:award	@>PDNY
w:away	E4NFGa
w:año	NSJh/H
w:años	NLaE4M
w:b	G8d<TG
w:baby	D>*DCq
w:bachelor	@K?M?h
w:back	1@N<lT
w:badge	I9m;5C
w:bag	?EeAFF
w:bags	=N8L;o
w:bail	@=WM4U
w:baja	87Vo,C
w:balanc	aFLMKC
w:balance	U@XG9U
w:balie	hDV2@@
w:ballot	,H.EkL
w:banca	IBNF@e
w:bancaire	I=XD=_
w:banco	>_I6LR
w:bancomat	9:FJGn
w:bancontact	7UUG@a
w:band	kC9G+I
w:bank	aX5>?U
w:banque	JK;GCc
w:bar	J>5>Pc
w:barca	:DdU7>
w:barcode	1L=NAr
w:bari	BE8J5s
w:barn	DHBI4f
w:base	1<Y@2f
w:based	eG3MF[
w:basic	>HXG]?
w:basta	dQOi*)
w:batch	:H=J=p
w:bath	8G[K;[
w:battery	;FdJY>
w:bautizo	GH=M=o
w:bay	2]NUMO
w:bb	BLDNKd
w:be	aKVDKE
w:beach	CJUM@a
w:beantragen	OCS7FY
w:bear	WG.GO^
w:beat	>F;L@o
w:becom	]EUG@I
w:become	6FaETO
w:bedarf	EMaEIF
w:bedingungen	HH?ZCa
w:bedrag	]S0>/X
w:bedroom	;N;OaK
w:bee	ML>Jd>
w:been	G@AHHk
w:before	T@UIOK
w:beforehand	bLYLG6
w:befristet	5B];,R
w:began	O?.F?p
w:begin	::RMTV
w:beginn	=WSBXK
w:beginnen	]U@HW@
w:beginnt	AGND9_
w:begint	>>CQcE
w:begleichen	p@U>88
w:beglichen	_F6B?S
w:begonnen	A>Qa>U
w:begun	WAOG?O
w:behandel	@EGMHh
w:behandlung	;I=LFp
w:behind	NAg@KD
w:bei	aJC@a<
w:beide	CK8EUb
w:being	a?ZQ%H
w:beitrag	IQ9D=a
w:beitragsrechnung	7>?F?n
w:bekannten	EGLKKa
w:bekommen	B?=?Tb
w:bel	7E6]Bc
w:belastung	7f:E=J
w:bell	]H:H8Q
w:bellinzona	SG<LD_
w:below	RW3YQG
w:belt	KA7AbK
w:ben	KD>G<i
w:benedizione	EL@L5p
w:benefit	H:fE6L
w:bent	%WOZa?
w:bereit	:AKE=h
w:bericht	=B4<2u
w:berth	kCQa66
w:berücksichtigt	5J8?2s
w:bescheid	OA?YTJ
w:besprochen	C<aEYI
w:best	0JAD<j
w:beste	<HOLaA
w:besteht	EISa@H
w:besteld	CC<L:p
w:bestell	FBEJBe
w:bestellen	9F7SVU
w:bestellt	I?Fa3[
w:besten	fJDCP?
w:bestätigen	?EZBNQ
w:betaal	s=7N/;
w:betaald	g7O>%H
w:betaaldatum	QL8=;U
w:betaalt	j_B8I3
w:betaaltermijn	_97EFL
w:betal	P]]:H<
w:betalen	[4ED8T
w:beto	TLDD:^
w:betrag	Qe6DAI
w:betreff	>E@H@i
w:betrieb	EIUE;[
w:betriebsferien	GM=JDf
w:betriebskostenabrechnung	FI?MDj
w:betrifft	FIDECe
w:between	BF.IYh
w:beurt	4;<H^L
w:beyond	2GfE3E
w:bezahlen	jL<P4B
w:bezahlt	-3WO7q
w:bezwaar	;E76Z]
w:biblioteca	CK>F?h
w:bici	F>FMUY
w:bicycl	5L:Mk>
w:bicycle	:JGJZW
w:bien	o2*76O
w:big	9L:IOe
w:bij	DFK_a?
w:bijdrage	a7<Y?E
w:bijna	CAgLB>
w:bike	<SYDaC
w:bilbao	:DAIAj
w:bill	aH?F=U
w:billet	;A=?Y[
w:binnen	a*CQQC
w:bins	;@2I=t
w:birch	BMHONc
w:bird	KC6KWa
w:birth	@MDMUe
w:birthday	?FTG,]
w:bis	L9KPZS
w:biscuit	BAVI=b
w:biscuit's	BH8JAl
w:bisher	JJ9JJi
w:bisogno	ZY_I7:
w:bit	ZH]AW<
w:bite	[?NNDK
w:bitte	]=<Pb8
w:bitten	aDA=a<
w:bizum	rA342B
w:black	=G:HZS
w:bleiben	-@h4+a
w:bleibt	I<CQI]
w:bles	cY=KE>
w:blijft	YFVO%K
w:blijven	7EaN.O
w:bloccato	;QKDWS
w:block	<D_E[G
w:blood	6A@AaS
w:board	C=,C^_
w:body	KJ:GaN
w:boete	ACDJAf
w:boiler	R7FALZ
w:bollettino	k=4E@@
w:bollino	:BbE:R
w:bollo	3:e?:^
w:bolzano	<D@MFg
w:bon	A9O0dM
w:bond	Q4XB3T
w:bonifico	b%47-U
w:bonu	-AJ?Yd
w:book	V=F>ZO
w:booking	=L9K]M
w:booster	.;FAnG
w:boot	9HWH_A
w:borgo	EHCK?e
w:born	DI@JFp
w:borrow	ZEU<<L
w:both	]CRAc4
w:bottl	@G<DMd
w:bottle	?LJMaW
w:bought	S4HDGa
w:bound	5N6aUP
w:bowl	NKVF:X
w:box	-OnYJC
w:boxe	/AVFUR
w:boîte	WR:7Da
w:bpay	_?MH@L
w:branch	>@>DPn
w:bras	@GBJ8k
w:brauchen	IRL^_1
w:break	?AGafA
w:breakdown	2AiEG@
w:breakfast	QH4JMa
w:brest	IG8K=m
w:bridge	4BDG:i
w:brief	0<SUI_
w:briefje	6GRaT<
w:bring	h604^C
w:british	9ELGVc
w:broadband	:_ZF6P
w:broker	X;8DaR
w:brother	6LCJ9m
w:brought	PA;HRY
w:btw	9QJI@a
w:buchen	ap<TB"
w:buchung	<B=L^P
w:budget	>JBNFp
w:build	X@MF8P
w:builder	JK.B7o
w:built	;J7I<p
w:bulb	PKBM@]
w:bulk	=bKNED
w:bulletin	P>9HJa
w:bureau	kF<C0[
w:bureaux	FJ>U@b
w:burgo	DM;OAa
w:burn	>ICM6q
w:burst	7F8IYa
w:bus	L1RF:[
w:buse	<H?E:k
w:busines	b?LB=G
w:busta	QaH>^;
w:but	RB4=9o
w:buy	3?I>6m
w:buyer	LA3E]S
w:büro	UGU;4[
w:c	PDS81_
w:c'est	WHEg*H
w:c'è	1CIa)d
w:ca	WDHI8Y
w:cabin	IJYJ?V
w:cabinet	L]SEV<
w:cachet	@JO^;I
w:cada	/L<[4e
w:cadeau	T?;A3j
w:caduca	-5n=O=
w:caducidad	;:c@AI
w:café	TE:AdE
w:caisse	Qc2ET?
w:caja	BaA7WJ
w:cake	KF5G+m
w:calai	7JKOHk
w:caldaia	=IW<E^
w:caldera	DC=H9j
w:calendar	b@,?PK
w:calendario	Ra:G=B
w:calendrier	<GEK>k
w:california	GNFN>h
w:call	]?GX<P
w:calle	AFMF2l
w:calçotada	AGAJo1
w:cambia	,PZNOP
w:cambiar	IMGNFc
w:cambio	5A<DhF
w:came	4?-H3~
w:camera	DK@M:k
w:camp	:>)AhI
w:campaña	HLdMI?
w:can	Q>HK]L
w:can't	D=b5j;
w:canada	H>];6R
w:canal	=FCIZX
w:cancel	9M3p]9
w:cancela	JIU[B<
w:cancelación	C?a9f0
w:cancelado	IA26@m
w:cancelar	cHCGT7
w:cancelaremo	rIF9@/
w:cancell	L5EM6i
w:cancellation	N>(dOK
w:candidat	WN?J?T
w:candlelight	=H?D:k
w:cannot	XEqA01
w:canon	QI=IWY
w:canone	Cc9@.W
w:cantidad	eA@JAI
w:cantine	WE8>3^
w:caparra	SUEG;O
w:capital	,U?CAc
w:caption	JbK^I3
w:car	+PaQbB
w:card	ISYM;P
w:cardinal	=IaLHX
w:care	C?h9CK
w:caretaker	CJ:BaU
w:carga	4g3>4T
w:cargaremo	^dILC2
w:cargará	UU@E?H
w:cargo	3fXNCE
w:carico	Ha=I;J
w:carnaval	HDHMBd
w:carnevale	DI9JOa
w:carnot	CL:I<l
w:carol	5FW@>i
w:carpet	>N9KT_
w:carri	<VBOZU
w:carry	@IjcN2
w:cars	BK5JaK
w:cart	WW7B=V
w:carta	%s[<"E
w:carte	OFU=NT
w:cas	6IF4Si
w:casa	,=N7pI
w:case	K73d4^
w:casella	GGf?CB
w:cash	m7.<1N
w:cashback	8H@OKl
w:cashier	aJ=I7]
w:caso	1XJN]N
w:cassa	aBK=a9
w:castle	AK[J>N
w:cat	AKIMEa
w:causa	@@<?X]
w:ce	aTIFLC
w:ceas	5CxC>+
w:cease	3@{I5)
w:cela	@IaAa<
w:cellar	9E9_=V
w:celle	>EaIAK
w:celui	]LODa8
w:cemetery	GGFI@a
w:cena	>BH?YU
w:cent	8DQ[-h
w:centrale	<:d=1O
w:centre	6FA=Rf
w:centro	8AOBM]
w:ceremony	=K@MUW
w:cerrada	6D<H<t
w:cerrado	8D8D7s
w:cerramo	[A8X7N
w:certifi	_N_MD:
w:certificado	9ERa7L
w:certificate	3Aa=JQ
w:certificato	LEaE2P
w:certify	7H@K@p
w:ces	RD>IZI
w:cessa	EGn=C3
w:cessera	FAfC@?
w:cesserà	=AZC:P
w:chacun	Ae9B?N
w:chair	LC7GUT
w:chambre	CH;JaI
w:chang	<MG0fV
w:change	0069zL
w:channel	Y@XEDF
w:chantier	eG8GEV
w:chaque	0b99Wa
w:charg	Dl9Y1M
w:charge	eQAV9E
w:charity	DI7Ie]
w:chat	6C>EVj
w:che	NdKFGI
w:check	LHL9PV
w:cheer	:HHKBk
w:cheese	K=7JPa
w:chequ	ca7?S1
w:cheque	fG::KI
w:chez	>7>MW^
w:chf	VSK75T
w:chi	,4MZGa
w:chiavi	?JRaPG
w:chicken	8JH>Ra
w:chiediamo	kHBEM0
w:child	W?HLNP
w:child's	RBTG?T
w:childcare	WMbM@=
w:children	AHRJ?]
w:chimney	:LE?@j
w:chinese	JN>MaG
w:chiude	=RgA0C
w:chiudiamo	GI<>2j
w:chiusa	4G6D5{
w:chiusi	ILCL@e
w:chiuso	EE6A6v
w:chiusura	VF6D6a
w:choir	VF[G7K
w:choose	';Z7l6
w:chp	DKIL@i
w:chrg	FKJNKa
w:christma	GT,?#n
w:church	PA8H6a
w:chèque	nG07+H
w:ci	VG6MZN
w:cialde	GKeJ:A
w:ciclo	HLaJGD
w:cierra	J3a;-U
w:cierre	_D8LBN
w:cimitero	CN;G4p
w:cinco	5<UA7[
w:cinq	CLEBAd
w:circular	=J;JIk
w:circulation	LNKNDa
w:cirugía	AH:L[Q
w:cita	6=<CTZ
w:citation	]MaF@>
w:citizen	VL@C^G
w:city	AC2J2v
w:civil	<DaHZF
w:claim	0NN8kU
w:claimant	DD@CT[
w:clas	>7V9OV
w:class	^H5H8_
w:classe	/B2DJp
w:clause	RGML?U
w:clean	NA?I4g
w:clear	l:;;9N
w:clearance	3GHH>e
w:clerk	_G6B,a
w:client	b=OV@E
w:client's	CO=NGe
w:clinic	(?9AcW
w:cliënte	:>[E;T
w:clock	KK9I^M
w:clos	Q=LBOZ
w:close	P4QgV;
w:cloud	<AiC5A
w:club	E7MTVQ
w:club's	@KaLDI
w:clubhouse	MH<IfE
w:cm	=LAK:n
w:co	V6TCVE
w:coach	U=15QY
w:cobertura	77h:'S
w:cobra	[aSDB1
w:cobrado	6<;ICy
w:cobran	ZE=L=X
w:cobrar	NX:@aK
w:cobraremo	Wa9W=?
w:cobrará	3]NJ@S
w:cobro	Rg9@9;
w:coche	9?>EDq
w:code	;:KAeS
w:codice	?AUFA]
w:coffee	;G7J2v
w:cold	9MDJ<n
w:colette	9kFKW4
w:coli	:I:ITe
w:colin	DG:J2l
w:collect	Lu(AS9
w:collecte	=GBK1u
w:collection	SV@8@V
w:college	cEa<H:
w:collège	EMGHdA
w:colonia	8@SH9]
w:colour	9IXD5g
w:com	J=S:OS
w:come	UXZ;JD
w:comedor	5X[JFR
w:comité	DILYi4
w:commande	YB@W>T
w:comme	NbZTZ0
w:commenc	1AXF=X
w:commence	9H6GWa
w:commencement	BF:K9v
w:comment	0H1:vC
w:commission	3@@D@n
w:committee	KE-9Uc
w:communication	_D=C:V
w:communion	EKGN>j
w:community	7EAHW_
w:como	Z]Q]";
w:company	>a3>7k
w:compañía	DDER7c
w:competition	?JAHXS
w:complaint	NG;I9f
w:complet	,@^G4^
w:complete	PGB<aI
w:completion	U@NG?R
w:compra	5?VA9b
w:compreso	WRVdD.
w:compri	6>WAZL
w:comprobante	<ECD]V
w:compt	lB;C:>
w:compte	Gb6P@M
w:compter	R68?Wa
w:compteur	EF?A^P
w:comune	0<G7Lm
w:comunica	PIZV<K
w:comunidad	SUSG9Q
w:con	VDQ6SP
w:concedida	5;cFCT
w:concepto	3DCKIr
w:concern	7M>IAp
w:concert	@?/ALf
w:concession	:K_JXC
w:concessione	8EnC29
w:concierto	IIHKb@
w:conclud	9EvE>.
w:conclude	BEeFBA
w:concluye	>7dB=G
w:condicion	;FNTTQ
w:condition	??W>HZ
w:condizioni	]T9TBU
w:condotta	FOJOBc
w:conexión	4C^JOV
w:confermiamo	ABQHf=
w:conferr	@I<M>l
w:confidential	CH:JBl
w:confidentiality	IMBKLb
w:confirm	HB5D]]
w:confirmamo	ECPIaG
w:confirmation	;D?D<j
w:conforme	;>3EWf
w:conformément	CM@gAC
w:conguaglio	GJINKd
w:congé	(=qK-I
w:consegna	QC<FIY
w:consegnato	9FXK:a
w:consent	2Kb;f>
w:consignar	eMH?CL
w:consommation	GJGNMd
w:constaté	fBGKAE
w:consular	dLBJZ4
w:consult	1DaJ>h
w:consultation	DB6H:p
w:consumer	>MJJ]S
w:consumi	=XAMD]
w:consumo	C=RMIc
w:contact	.GICTa
w:contant	:D?MBm
w:contanti	OA@KDY
w:contatore	VFC6aE
w:conteggio	a@0JAU
w:content	?>NFNa
w:contest	SN;<_^
w:conti	lE?C0D
w:continu	;JMW>[
w:continue	WAeWO(
w:continuou	>J6HGn
w:conto	=h"JAT
w:contract	<AkO6J
w:contractor	8M;A5k
w:contrario	,QTORO
w:contrassegno	DJ^I7N
w:contrat	V>ZF1Q
w:contratto	=NZP<P
w:contre	3ZfBH:
w:contribute	=F>I^Q
w:contributie	WL>UAN
w:contribution	b?.C5Q
w:contributo	>ZGMBY
w:control	9X<Ia^
w:controle	8C?EcP
w:controllo	40*8eV
w:contrôle	A<g5NB
w:convenu	ZD]F;G
w:convocatoria	DJCKe?
w:convocazione	:H;KVV
w:cook	AH<J_H
w:copertura	OP^IK?
w:copi	?H.@lR
w:copia	8EV8dH
w:copie	4ELMVX
w:copre	;Zq?>,
w:copy	0CHAX^
w:corn	JG?J1m
w:corner	YEDI=Y
w:cornwall	HOJOJa
w:corporation	]B5G<Q
w:correction	IJ=Ej9
w:corrente	>]_D9H
w:correo	AEUd;A
w:corriente	8Da;RM
w:corrispondere	aIBF?U
w:corso	RFa7"H
w:cortaremo	]K[II@
w:corte	IA=H;n
w:cortesia	UH>Ka?
w:cortile	;E=BaM
w:cosa	eaSCM-
w:cost	hD-@DQ
w:costa	>XO>aE
w:costi	@F6[Ba
w:costo	5aSXIH
w:così	6C9SQ]
w:cotisation	JZQA;U
w:cottage	gHJK?D
w:cough	dLULX9
w:could	gB#>@X
w:council	3?N?@n
w:count	c;)<WG
w:counter	j;K@S5
w:country	?LaHBL
w:county	NBKG3^
w:coupon	K@'FCu
w:coupure	WFAD:a
w:coupée	;G=L7u
w:cour	2<a=PO
w:courant	X_DJ@@
w:courier	2E9N5r
w:courrier	,8Je8c
w:cours	@HKEXW
w:course	)>ND^Y
w:court	S;TAUL
w:couvert	LEc43J
w:couverture	?BjF6;
w:cover	HDiI>D
w:coverage	D>k6N;
w:cr	;>LMIp
w:crack	QJaKEB
w:crat	<J3aYD
w:credit	B2bB=^
w:credito	:aZC8S
w:crew	QIMK@X
w:cros	aJGJ=N
w:cross	2H<H?v
w:crouch	JKDNIc
w:crown	)>QGfH
w:crédit	BDIKHh
w:crédito	=^8JaD
w:cs	:K5J>q
w:cualquier	SDWA[@
w:cubierta	;FeB9D
w:cubre	2Ji=7E
w:cuenta	Yn'5<E
w:cui	FFLJ?b
w:cuisine	BM<C=f
w:cumple	DCg?DC
w:cuota	Sl45.O
w:current	F;ZBFU
w:currently	JK?MKe
w:curso	T:T>UF
w:customer	JKW@1X
w:cut	l<"<RM
w:cutt	@IAN;h
w:cycle	<;;HGn
w:cylinder	YKAL;U
w:d	49Y?+d
w:d'accordo	CD>]1i
w:d'assurance	F>eHBD
w:d'auto	:J@<i>
w:d'avance	6IIZBf
w:d'eau	9EVFXP
w:d'effet	GH<LFl
w:d'envoi	=IDI@i
w:d'expiration	=CVIDP
w:d'hiver	=EUI:[
w:d'ici	e)<VS?
w:d'identité	7HP<q(
w:d'inverno	=EKKdA
w:d'office	:LWa@A
w:d'une	>K7ITe
w:d'échéance	VZOHD@
w:d'être	<X>D]R
w:d'œuvre	IHdH@=
w:daar	7B@>]a
w:daarna	OOa0S@
w:daarom	XEaG?J
w:dafür	SF3VRM
w:dag	5QYNON
w:dagen	R>cA;C
w:dagteken	AF@LCr
w:dai	1bN;W@
w:daily	2H2CTt
w:dak	CG?KZS
w:dal	HWCY?W
w:dall	CJ@G;j
w:dalla	3a3THY
w:dalle	B>MIJ]
w:damit	=ZIAaP
w:damo	AFR8YW
w:dan	c;aKW.
w:dana	BKCLBj
w:danach	=Zea@%
w:dance	AF<G>k
w:dank	CDBIBj
w:danke	W;GHAY
w:dankend	8=GLKg
w:dann	ZRMYV9
w:dans	]DJa4M
w:darauf	CJEf?E
w:dare	=?IEaN
w:darin	7J:=?n
w:dark	:?iAA;
w:das	MQUY>I
w:dass	I>:WYS
w:dat	CZWb/M
w:data	FbG@7W
w:dated	JD?G?p
w:datum	D?MJWT
w:daté	=JOOMd
w:dauer	4B[@<V
w:dauerauftrag	gZ?J?7
w:dauert	CJfD=I
w:daughter	HF:I@g
w:daughter's	SK=MG_
w:davon	^B9]=D
w:days	[CQ<OJ
w:dazu	8N6AdK
w:dd	W?<J=b
w:dead	I>nH7<
w:deadline	Q1%IiD
w:deal	7:S?4a
w:dear	TNM;<V
w:death	;K]JGK
w:debe	d9QX+@
w:deberá	bBWJV/
w:debit	L~9?7-
w:debito	k:9K>=
w:debt	dE6A[9
w:dec	>IENAk
w:december	7^?a>Z
w:decide	@L7?7l
w:decir	>AOW6[
w:decision	,F;=Hp
w:declan	eFE?HP
w:declaración	LI<?:c
w:declaration	;DRDcK
w:declin	?@RONa
w:decorre	MLU@GQ
w:decorrenza	7=bA1L
w:decreto	EKBMBd
w:deduct	Lk;JCC
w:deductible	5HOEBe
w:deduction	^52B1N
w:deed	HD;?Cc
w:deel	Zc:H;2
w:defendant	;G9E8l
w:degli	CD;KVU
w:degree	>J7F^]
w:dei	A_+5aL
w:dein	:AC=Qa
w:deine	6C@46r
w:deinen	9OO>=a
w:deje	JHU[Q>
w:delay	9K8LUh
w:delet	9HZII^
w:delhi	DIHMGe
w:delinquent	h90F>F
w:deliver	@@:PVZ
w:deliveri	?K;K?k
w:delivery	D7F@Ic
w:della	=KFOEd
w:delle	@5KNcJ
w:dello	JK[F;Y
w:delà	QCl>;4
w:dem	TSQB8Q
w:demand	dF;G<I
w:demande	AOM9aH
w:demander	.I1aP_
w:demandé	2SVD?X
w:demeure	cDEGEL
w:denise	eH?@Z@
w:denn	6BRi5E
w:dental	6B]@)^
w:dentro	>HL9[Y
w:dep	?@CN7m
w:depart	0IJJ_I
w:department	Ma1BPL
w:departure	9C8KNa
w:deposit	b=?C7W
w:depot	FK9JIg
w:depto	@HUICT
w:depui	N>(X+q
w:depósito	17gE<Q
w:derecho	=BaF=M
w:dernier	S3LX>S
w:dernière	J_WD2@
w:derrama	hc2G;,
w:derzeit	KEaEGK
w:des	P87HZ^
w:descontará	7e<G?J
w:description	M>DGD^
w:descuento	PMJ?6[
w:desde	6FKQ;i
w:desea	9H]V4L
w:deshalb	RJh?89
w:desidera	8DcCGR
w:design	CMENEa
w:desk	^?aWD<
w:despué	78baa8
w:dessou	6XKQ:^
w:detail	<@XCYW
w:detalle	3[A@aH
w:deurwaarder	aE?F<S
w:deux	]7bC;E
w:deuxième	Ka7G<V
w:devant	BE8J=n
w:deve	ZO][9?
w:development	>LaKBR
w:devez	ZE;[;F
w:devi	<B/H]c
w:devic	=BQZ?N
w:device	D>dMOH
w:devolución	N?7C]L
w:devolver	5=9>o;
w:devolveremo	2CHG<p
w:devuelto	..@KA~
w:dex	ILCGIa
w:deze	Y9HNYI
w:dezember	@DD@_Y
w:di	WRG?UJ
w:diary	VM=HYP
w:dica	3EJ]O@
w:dice	9CTY6T
w:dicembre	Kb9A8I
w:dich	HCWEa<
w:dicht	>I,E.|
w:diciembre	FH3=T_
w:did	%F(?4~
w:didn't	7J9K?o
w:died	EKDLBe
w:dienst	@E>K;r
w:dienstag	8>0?i@
w:dient	kJ]C=4
w:dies	>9qWL6
w:diese	NaVKU8
w:diesem	9WAAU^
w:diesen	AYG9YS
w:dieser	ZKVF[<
w:difference	^]<H2A
w:dimanche	@F@LYU
w:dimissioni	>ABXYO
w:dinero	f=S*G@
w:dinner	:;3ETf
w:dinsdag	AC3?kG
w:dipendente	BH8LAn
w:dir	1<[><e
w:dire	SHWa;8
w:direct	"u<?RW
w:direction	7D/M5t
w:directly	FNJOIa
w:director	aL@I_B
w:dis	8I_c49
w:disappear	/8WCYM
w:disattiva	<K9m;8
w:disc	DIgLF;
w:discharg	SF4F7k
w:discharge	WD.?XN
w:disclosure	AJ>FEi
w:disconnect	0>XIFW
w:disconnection	kLAGFE
w:discount	Z=M>6P
w:disdetta	AJMf0J
w:disdetto	QLa@FN
w:dishwasher	?K?L@i
w:dispatch	;GAH>i
w:display	?LOL=b
w:disponibile	i?HDBB
w:disregard	#JBD?~
w:district	7E3A)x
w:dit	cUWNK2
w:dite	3J2[Oa
w:ditta	>G7F6n
w:dividend	*JFLCq
w:divieto	LMIN>e
w:dni	8CU<ZP
w:do	XXRMU:
w:dob	:D3I;~
w:doc	9JINKk
w:doce	FABd>L
w:doctor	1aEKPL
w:document	0A<CcX
w:documento	JBO=H[
w:doe	P@1fO>
w:doen	UO<7^F
w:does	dD]@+@
w:doesn't	YHT?[B
w:doet	8BJ^OQ
w:dog	GIQG;^
w:doing	=N>NLl
w:doit	Z?FW<R
w:doivent	]ADC[@
w:dollar	aAFC*S
w:dolor	IMaNLD
w:dom	FGBKDb
w:domain	IRaL8G
w:domanda	8K^:e7
w:domenica	QH4:gA
w:domicile	96UB7l
w:domiciliado	5QDLI^
w:domiciliation	Qa;G@E
w:domicilio	8@<=iJ
w:domiciliër	)s0>6A
w:donation	/U=G8m
w:donc	WMKR:S
w:donderdag	W<8CaC
w:done	;:L=Ki
w:donnerstag	BM:K3t
w:donné	<Dh5?L
w:dont	RCCI@^
w:door	HM:EO_
w:dort	>J@EYW
w:dos	bN7B?X
w:dose	(3J?hQ
w:dossier	?<O?Y[
w:double	+C0@__
w:dove	:L9X;e
w:dover	7JKOHk
w:dovrà	fKEa=3
w:dovuto	LEE>]^
w:down	U6a;MF
w:download	>KbEZ5
w:dr	M8>@O[
w:draft	e]2<T8
w:dran	]?3ASW
w:drauf	TK]?=N
w:draw	Z9IDCV
w:drawn	d;7KAL
w:drei	J:h8a9
w:drie	R<_B:P
w:drink	-GLC5m
w:driv	AFb@ZH
w:drive	B@]?@V
w:driver	XE<DSQ
w:driver's	IM@BS[
w:droit	K3RN,a
w:drop	a?DEUE
w:dropp	S?OH<T
w:dry	-CWBPW
w:dt	X:5E4W
w:du	FNBGKg
w:dublin	DLHL,t
w:due	W=JC]F
w:dues	YV/@%S
w:dura	<GbK4M
w:duración	7Gg?DG
w:durante	FI=K=j
w:durarán	FJ?JDe
w:durata	7?z:.4
w:durch	K>V[4M
w:durée	5:a73N
w:duty	SEB@:Z
w:dwarka	CHHMHf
w:dès	>JK>[O
w:débit	>k4BOF
w:débito	6u6B>5
w:débité	An>Z>.
w:début	>L>F<h
w:débute	?KC[Aa
w:décembre	S96ChA
w:défaut	M=a]8<
w:délai	XFQQY>
w:délivrée	DE>K@i
w:départ	<CHHWT
w:dépense	IJGNLa
w:déplacé	DL;JAi
w:déposer	_DL5^6
w:déposé	7[6DQT
w:dépôt	=V3IWS
w:días	ADiF+J
w:dû	PV;ERK
w:dürfen	aAU?[(
w:each	ga4BL<
w:earlier	@DY>Ja
w:earliest	CC2@Ub
w:early	'ADBPm
w:earn	)@dE8M
w:east	?:II7l
w:easter	<GP@Na
w:eat	BK<FMe
w:eaux	JK?MDi
w:ebenso	GOGCLa
w:ecco	dBAMGJ
w:edition	:CDLDi
w:ee	4E;B6q
w:eee	@H@H@g
w:een	.5HNgU
w:eens	<GBCaQ
w:eerst	9c@C9V
w:eerste	Z[F:Z<
w:efectivo	WEPH@P
w:efecto	Y3R:.T
w:effect	9@[@/X
w:effective	H=HC:c
w:effectuer	Y>g;@-
w:eft	bB>J6I
w:eftpo	5@MONm
w:egger	EI>MJf
w:eigenanteil	e=BF=D
w:eight	4F_AC[
w:ein	G_?_CK
w:eind	WD9A]H
w:eindafreken	CE>MFh
w:einddatum	78s?33
w:einde	9@pVV%
w:eindigt	=NZ95R
w:eine	R9=BN_
w:einen	[CMP:T
w:einer	^=^O@1
w:einfach	a[[H5=
w:eingang	^<1XNB
w:eingegangen	<E5K4u
w:eingeht	cIFY>4
w:eingetroffen	AL8a2i
w:eingezogen	Pa:DF:
w:einkommensteuer	m:>F?7
w:einlösbar	8B[=OL
w:einmal	QF:GBc
w:einschließlich	YAE_N7
w:einspruch	9N:>r-
w:eintritt	=@9D6u
w:einverstanden	RJ@f?9
w:einzahlung	^6=FAL
w:einzug	@TVIDS
w:einzuzahlen	qF2B44
w:either	SCc?CI
w:election	6HPJ7a
w:electric	SH:K8l
w:electrical	EJQL>a
w:electricity	E9]AIR
w:electronic	9JSO_O
w:elk	GKV>CY
w:elke	NYb87C
w:ella	?R_K?H
w:elle	MTfD;F
w:else	RG[,GU
w:eltern	6HBE3m
w:elternabend	DIBKaF
w:elterncafé	DLHLbB
w:em	G9R@5a
w:email	/CV^XL
w:embassy	aKAH9K
w:emergency	5CGJCq
w:emessa	EEFK>k
w:emesso	@CCLAe
w:emi	Y]7I>E
w:emisión	3@VG<Z
w:emissione	9<AH7k
w:emitida	?DDLEi
w:emitido	:B;K=q
w:empieza	]<QR[>
w:employ	VL@LCZ
w:employee	?K=FFl
w:employer	%H=@?~
w:employment	>Ga?;T
w:empti	_E9D[B
w:empty	BD]:BW
w:encaissé	6EKOMj
w:encargo	B=[JCM
w:enclos	:EKAeR
w:encore	O@<ZFX
w:end	P<W].P
w:ende	IAY92R
w:ended	HA1>8u
w:endet	E3[XEE
w:ending	<aeE<C
w:endorsement	BJ<MAi
w:ends	.5vB4E
w:ene	dEABC@
w:energie	HICK@f
w:energy	]K=?5X
w:enero	Ff6;/S
w:enfant	<JaIe<
w:engineer	%<L;iN
w:enjoy	-AYA.m
w:enough	E[:d8S
w:enrol	JM:AYV
w:enrollment	AG@E?j
w:ensuite	<[aA?F
w:entenderá	FJ6^Ga
w:entfällt	798ATk
w:entgelt	7D?GHn
w:entitl	)BkH;G
w:entièrement	HKCLEa
w:entlassung	LMBOLd
w:entra	=BQF=Z
w:entrada	1<*[l9
w:entre	@*%?aZ
w:entrega	[2+UaB
w:entregado	DGDN>k
w:entretien	8@H@eF
w:entri	_EKA_4
w:entrichten	mB6B;=
w:entro	c2@^Z4
w:entry	a@T@CI
w:entré	KLIOIc
w:entrée	A@:I:m
w:envelop	IJ9K3f
w:envelope	kBU?K3
w:envelopje	aLAI:O
w:envoyé	>GBI;m
w:equal	dFDH^5
w:er	[M@QGN
w:era	(40=0~
w:erfolgt	9N<C_Y
w:erhalten	25W:7o
w:erinnerung	@EKCCb
w:erlischt	:Al[<,
w:erneuern	GV;DG_
w:erneuert	GLDJLb
w:erop	bG[D;>
w:erreichbar	FMEGAg
w:erreur	FCGJIc
w:error	8E6Ddc
w:erst	2W;]<g
w:erste	Gf)@1Y
w:erstellt	>G>M@m
w:ersten	^a;D<;
w:erstlaufzeit	FJQ6EX
w:erstmal	:fd3D6
w:erteilt	UQBB?Z
w:erwarten	f?@FX9
w:esa	3;]R<X
w:esce	CE=J;n
w:escompte	NM@NMU
w:escrito	@?EUNW
w:ese	V;@HYU
w:eseguito	6;1CQ]
w:espace	U:Ke.C
w:espera	QFc=].
w:espèc	gDB?:F
w:essensgeld	;bFGIG
w:est	GAL:Pa
w:esta	ZNSJV@
w:establish	@I;NFj
w:estacionar	AKEKDj
w:estado	9<8[;e
w:estar	]@F?WJ
w:estará	=;BIAp
w:estate	UH?J:R
w:este	?<6di<
w:estimat	3A<FOf
w:estimate	-F+CTv
w:estratto	?AN@;h
w:estudio	5?>H>q
w:está	=A^-G_
w:et	I^O@]@
w:etwa	4C;]6o
w:eur	pC">5K
w:euro	jhGJ&=
w:evaluation	DLDLFc
w:ever	GDJG2b
w:every	GWA:Ia
w:everybody	:B_9.i
w:everyone	GF4D2o
w:everyone's	aIELAH
w:everyth	OF8?4i
w:evitar	ZJ<^Z4
w:ex	0G3D=t
w:exam	P?I@aJ
w:examen	7AY?UM
w:examin	@MGJHb
w:examination	^B4D^F
w:example	"7_d"h
w:except	JL9LSc
w:exception	SKA@XL
w:exces	e<CE=G
w:exchang	?G5JAo
w:exchange	4=6I9v
w:excl	8LLLKa
w:execut	?KJKCa
w:execution	@MANLj
w:exemption	;ClIF;
w:exercis	2K.H@x
w:exhibit	IJ:KAg
w:exhibition	VK1I;j
w:exigible	mK6D=7
w:exist	DJaMFN
w:exit	1AXRWJ
w:exp	(1t:.9
w:expect	V9963c
w:expedición	GK=KFi
w:expens	AHLOMb
w:expir	58e@4P
w:expiration	(5a<4N
w:expire	;2e?Y?
w:expiry	"=pB<D
w:exposition	@M8E>k
w:expres	;HAH@i
w:expédié	HK=LIg
w:extend	QEhG9>
w:extension	JG[@b;
w:extra	J2F@Pa
w:extracto	AJBLBh
w:extrait	?EYM>V
w:eye	HI2Ka_
w:eén	YBSW9H
w:f	P9L@QS
w:faccia	_BZ>[2
w:facciamo	AD8GT[
w:factura	TL&T]I
w:facturación	?I;G]W
w:facturado	EHGNKh
w:facturation	LKCMLa
w:facture	MG;DMa
w:facturé	6DMT]S
w:facturée	MMEOKc
w:factuur	QLDE=Z
w:factuurdatum	P<AF>a
w:fahrzeug	=DMK=b
w:fail	J>STTJ
w:fair	7:@FTl
w:faire	[Z'ZT8
w:fais	AIFLEd
w:faisant	ANS_A7
w:fait	"FM7Ml
w:fakturadatum	;G@JBm
w:fall	e7]Q2<
w:falta	=A5=8r
w:famiglia	3DQ@[X
w:famili	JK:HUU
w:famill	eEEBB?
w:famille	]BQ>:V
w:family	F<YAI]
w:far	4Hha9F
w:fare	ZZGOY9
w:farm	?GFENd
w:farmacia	>FIMKh
w:faro	HI=K@g
w:fase	DJ@MEl
w:fast	8=DHVa
w:fatta	a@6;OK
w:fatto	aMZR=A
w:fattura	Q^LN=F
w:fatture	JI=IbE
w:fatura	,AEICt
w:fault	8MaJ?K
w:faut	[H]:V0
w:faute	CDI@]Y
w:favor	lCO3S(
w:favore	8977pK
w:favour	aESL:M
w:feb	dJCKHB
w:febbraio	aY]WA6
w:febrero	Oa]E=;
w:februar	PhND?6
w:februari	Wa8IDD
w:february	_BZDV8
w:fed	>LGNJg
w:fee	lW<K/E
w:feeling	:N6r65
w:fees	v:J@#>
w:fell	9E@JRg
w:femi	PKDK@a
w:fence	7B:E8n
w:fenna	DCaD>D
w:ferie	;LhE4A
w:ferien	:IVG9Y
w:ferme	aC6D:W
w:fermeture	@G<W?f
w:fermo	=CXB6]
w:fermé	EGKJ>d
w:fermée	ED7GRa
w:ferry	LH3B8n
w:fertig	9E:XAj
w:fest	[<W?RC
w:festa	EH;LPZ
w:festivo	EB7C<m
w:fetch	<@XDaK
w:feuille	Z@:IWJ
w:few	;KMI?e
w:fibra	6=dICL
w:fibre	Q?6IAg
w:field	5DPFTU
w:fiesta	DIJC>f
w:fifty	6HZKEa
w:figur	>GFIUc
w:figura	lJBHA7
w:figure	ZX;FAK
w:fijo	;@h@=B
w:fila	8]GU6W
w:file	RYM9SG
w:filed	0GSF]N
w:filiale	7G7X_I
w:filing	FF2Hi;
w:fill	D>RFn8
w:fin	L=VOQK
w:final	Z<U;IK
w:finale	<D7GN^
w:finaliza	BGeFFA
w:finally	CK=]AX
w:financial	=LTLKY
w:find	TAT6AU
w:findet	=H>FXR
w:fine	k9J7=E
w:finisce	DUt?3+
w:finish	77l<"T
w:finit	@<s:7;
w:fire	6EdF.O
w:firm	RFRI7S
w:firma	g5HQ;A
w:firmado	ND@:eC
w:firmato	7DIA]Q
w:first	XV>>@W
w:fiscal	AI?MIk
w:fish	NF]=PL
w:fissata	?BFCeG
w:fit	[GcD@=
w:fitnes	EMCMHa
w:fitt	@@.D*{
w:fitter	FI8KY^
w:five	MQ5SXQ
w:fix	XBgA3:
w:fixed	:Op>M<
w:flat	;@^9]J
w:flight	8FTIRV
w:flood	=JJLAc
w:floor	=@.E@r
w:flower	=L<K[]
w:flu	;L9JaU
w:flue	@KBN_L
w:fly	6?a>aD
w:flying	ZE;J<T
w:fob	:DeJBH
w:foi	ANS_A7
w:folgebeitrag	?L<MGj
w:folgenden	9[NNOa
w:follow	P]5=?[
w:foncière	@ELMLe
w:fond	^56B7^
w:food	9;OEZ[
w:force	0CbB-P
w:forecast	TH;F;W
w:forfait	3:DIBq
w:forfeit	NFbH8E
w:forget	JBSF*_
w:form	5FQHcK
w:forma	6_EW8Y
w:formation	>C>KBl
w:formule	<U[V2M
w:fornitura	a@:FAU
w:fort	?FaE;R
w:fortbildung	8CfG5D
w:fortnight	O]YJ@B
w:forward	=A6B_[
w:foto	AB6FSf
w:found	b5BV*M
w:four	I9_GSJ
w:foyer	NH=>2l
w:fr	SY#JZK
w:fra	?F?J;k
w:fraccionado	c^MNN2
w:fram	9E^H<J
w:frame	]ItF:*
w:frau	=;;OSe
w:free	4KU2De
w:frei	68VAOW
w:freiburg	EIAMEd
w:freitag	SC8_SG
w:fresh	5ChK5G
w:fri	Y9LFa=
w:friday	X8SMMI
w:friend	*AlQ0M
w:frist	U<WC?Q
w:frost	Z?OE9R
w:frostline	KNDNHa
w:frozen	SIMG8W
w:frühesten	:cR=8S
w:ft	7CZK:T
w:fue	2L3B<o
w:fuel	PEFG3a
w:full	O>YLQL
w:fully	,KLJ@]
w:fund	_0S95O
w:funeral	LC7D0e
w:furgone	:_9>UM
w:further	RJn??>
w:fv	<FaKGJ
w:fx	AFGMIg
w:fysiotherapie	EIILMb
w:fällig	aXa:E*
w:fälligkeit	ZMO;(J
w:fälligkeiten	z1@C3.
w:fälligkeitstag	S>?HAV
w:fällt	@FeH<C
w:fünf	<H^HAS
w:fürs	SIVHa?
w:g	G9L=1e
w:g'day	:K;KBj
w:ga	]M?BPG
w:gaan	2@;SJk
w:gaat	_aCD;I
w:gal	=KFNEk
w:galette	BC=GEf
w:game	GC8H3k
w:gap	]Y1GYU
w:garag	5K]Gf:
w:garage	Y7PNGJ
w:garantie	2Jn;3@
w:garantiert	<D4B?l
w:garantito	?KXG8R
w:garantía	7<cD1O
w:garanzia	49j?7F
w:garden	<:>=/q
w:garder	YGb7P6
w:gas	M,BBW^
w:gasto	Q83<^U
w:gate	P<_="Y
w:gave	ACXD3Z
w:gb	<9jA,F
w:ge	SGOJ5Z
w:geb	@CCJCr
w:geben	GF[^A1
w:geboren	EGCHEg
w:gebucht	7JDL=o
w:gebunden	:EC=Na
w:geburtstag	JG>K?j
w:gebühr	PP0M8^
w:gebühren	V7HGHP
w:gedaan	BAXK7Y
w:gedekt	AHP@:Y
w:geef	V838m4
w:gegenstandslo	BMA@Ah
w:gehalt	>^BKGK
w:geht	HGmQB7
w:gekauft	AE9J?l
w:geld	lN<"8M
w:geldig	5BZ<4V
w:geldt	+>P9Ra
w:geleverd	ZEAL@R
w:geliefert	;E;KAs
w:gelieve	QXaAV)
w:gelöscht	6I]G=U
w:gemaild	9C@NEl
w:gemeente	@?:ASf
w:gemäß	IGaMIH
w:genannten	?ZPHDU
w:genehmigt	:F>KGj
w:general	8GKJcI
w:generat	JJAF<h
w:gennaio	]S<G?I
w:gentile	AENKBc
w:genügt	7I2cY?
w:geplaatst	==YC9Z
w:gepland	FZFJa?
w:geschlossen	0DY@MS
w:geschorst	[@W;;K
w:geschrieben	>J?KFh
w:gesendet	GG?G=j
w:gesloten	9?=D&~
w:gesperrt	GE:F8m
w:gestione	MH9a@X
w:get	J9;3Ub
w:getekend	>?ZI;Q
w:gets	sF[;E/
w:gett	H>PG_E
w:geven	aBCCOI
w:gewerkt	:F>I>p
w:gewesen	0;8E<v
w:gewohnt	;jJKD<
w:gewoon	H^eCF9
w:gewähren	cNMNM9
w:gezin	KMaJ4L
w:geöffnet	CLCJ?c
w:gibt	QF2@Ma
w:gift	;S&76w
w:gigoptix	DNCNLg
w:gilt	I9cU"M
w:ging	;>AKAm
w:giorni	JPZN-R
w:giorno	[=SJJH
w:giovedì	M=4OWQ
w:girl	KKGM>a
w:giro	N8EMEZ
w:gita	NC1>UX
w:giulia	@I=GU_
w:give	]5[[F;
w:given	Q@RN8T
w:giving	/VSWRL
w:già	V1PA#b
w:glas	;GYE4Q
w:gli	O>R8IR
w:gmbh	?H>LHk
w:go	PaKF@Q
w:goed	D@O:7h
w:goede	UHAZ<O
w:goes	Pa=?XH
w:going	Y6OC4S
w:gold	5:S@5^
w:golf	aITWM=
w:gone	#=d8YK
w:good	RBiB=>
w:goodbye	2GgJ=G
w:got	DR]9aJ
w:graag	m=GDX"
w:grab	SI4B2c
w:grace	tA.a3.
w:gracia	S6:_:S
w:grade	>G3Da^
w:grain	=H7F3t
w:grande	?C8JcI
w:grant	<6c?)V
w:grateful	iKFI5@
w:grati	"72*S|
w:gratuit	AH5aVC
w:gratuita	0A13Wj
w:gratuite	4FM3UT
w:gratuitement	BF^S5J
w:gratuito	7E3<bN
w:grazie	UX<W1P
w:great	cL>L:G
w:green	)Dd8PL
w:gribouille	@EHK^X
w:gros	.E7I?v
w:grote	AD[?HZ
w:ground	^[3?FH
w:group	.HDG;u
w:gru	C?<A9m
w:grund	@CANBg
w:grundsteuer	e<=HCG
w:grupo	;B6WL[
w:gst	9TAX;b
w:guarante	4FkE8;
w:guarantee	3DbG?L
w:guest	@BX>TN
w:guichet	eGBSBC
w:guthaben	3@XDAb
w:gutschrift	N@9GAd
w:gwen	@I;>Yj
w:gym	>ZeIB?
w:général	IFALDh
w:générale	V@<CUN
w:gültig	9E[?5W
w:gültigkeit	FFiGB9
w:h	>8MBjF
w:ha	C0;K'~
w:haar	?>aFd:
w:habe	VC9E=Y
w:haben	?;F=6s
w:habitation	AJdEBE
w:habrá	G>8E5s
w:había	=JYEIT
w:hace	KaH:6Y
w:hacerlo	ECQ_4Q
w:had	,O>RIo
w:haggi	FLHHLc
w:hai	eHWD@@
w:halen	;h;F^7
w:half	mF)BZF
w:hall	@>H=fO
w:halt	5AEEX[
w:halte	@LHH7i
w:halten	BGD@_K
w:halv	Z]QIC@
w:halve	;C^I;P
w:hamburg	GJ?L=l
w:hammer	=H>NFm
w:hamper	7^@NDb
w:hand	Y:@WMO
w:handl	@IaNBE
w:hang	KI?FZR
w:hanno	-GaA.]
w:happen	mU(:1J
w:happy	Yb1H2R
w:harbour	Q5TS-Z
w:hard	2I/q3Q
w:harold	BJBJ@g
w:has	IAL@Bg
w:hasn't	aE0U-R
w:hast	FaaGD?
w:hasta	R0TYKE
w:hat	9@I3>u
w:hate	[F_ML9
w:have	X>GPVL
w:haven't	P@YYHC
w:having	YI4CaG
w:hay	>=VLbB
w:haya	^EGZ=B
w:hdfc	CLKNIb
w:he	O><5dN
w:he's	a?0CWG
w:head	SA@C4c
w:health	&VC;hR
w:hear	@>NOaP
w:heard	EDKB9c
w:heat	TCYB1I
w:heb	9@;FSb
w:hebt	/PL;XU
w:hecho	P@<F8d
w:hedge	7I9?Yc
w:heeft	U,RL&X
w:heer	BDSI@V
w:held	V<4CNZ
w:hele	<D;BJi
w:helften	hEJNG:
w:hello	LB^@7M
w:help	^<XD7C
w:hem	.8I5]a
w:hemo	UB>GbE
w:henrike	MLANLc
w:her	a:@HCV
w:here	V>X:AS
w:here's	SY?KBO
w:hereby	WG^CN@
w:herinner	<>OH:m
w:herr	7CA@_a
w:herrn	;BIGIg
w:heuer	W?a[9?
w:heur	?H=_TF
w:heure	CKbFg/
w:hi	YIO:KM
w:hier	^BJW-L
w:hierbij	f=MF;N
w:hiermit	ZHQ<bA
w:hierover	BBCKBf
w:high	EKTJ:a
w:hij	3O6>Qd
w:hill	7I=LCn
w:him	>@6=Uf
w:hip	=M?MCj
w:hire	NOa=:H
w:history	1=7J[a
w:ho	E=[OUH
w:hoeft	;SN-He
w:hoekstra	;HJNKj
w:hof	>HV>;]
w:hogar	7DEIAk
w:hoja	:=8@_T
w:hola	BFSF@X
w:hold	TFd0PC
w:holder	L@UBNR
w:holen	B[Y=a6
w:holiday	W>IA.Y
w:home	A><?Yb
w:honing	HHEMAd
w:honour	LEaD:F
w:hope	IA0A3m
w:hora	/>c;b=
w:horario	8M8[9d
w:hospice	Y><G]C
w:hospital	X>aCME
w:hospitalisation	MMCOMc
w:host	=>dG7H
w:hot	8FRE=a
w:hotel	e6+CNK
w:houden	Pba:+<
w:houdt	V<g99L
w:hour	*EFMXh
w:house	P>U<cA
w:household	<MQL:[
w:how	UhGQ]4
w:hoy	CJ>NHb
w:hp	JK=LMc
w:hr	:GIFaQ
w:hrs	B<XB[J
w:hs	8DX]]9
w:htm	ILCGIa
w:hugo	IJ@Q@_
w:huidige	CFf?:F
w:hull	CKBJDc
w:hulp	BM_I<J
w:hundr	'EKK;p
w:hurry	aEDF=W
w:hut	THNGc=
w:huur	HHP@2^
w:höhe	LW<V>U
w:i	MOa?7V
w:i'd	nG?VJ2
w:i'll	Z>#R"a
w:i'm	U>"E"p
w:i've	NBAW+a
w:iban	4O;B^Z
w:ice	<HIHDg
w:ich	jI5J:P
w:id	(:ZA]O
w:ideal	ACKLEg
w:iets	?a8KAW
w:if	TGFMdC
w:ignore	2D/D1z
w:igual	ZYOf7,
w:ihn	U[V6IC
w:ihnen	A?CCOg
w:ihr	:Cf8NR
w:ihrem	Ib<AJI
w:ihren	N9WWNH
w:ihrer	JeVHR;
w:ii	_U.F5L
w:iii	pN@J=1
w:ik	b4E2a?
w:ill	>NHGX[
w:ilse	MJQJ;[
w:im	K@Z>SN
w:immer	_I_>:?
w:importe	Y+1;SZ
w:importo	Ji7B>C
w:impos	6H>K?l
w:inc	AHEKFj
w:incasso	FX4?NV
w:inception	XK7HE_
w:inclu	_EF]<F
w:include	<J<L?n
w:incluido	BYCC<Z
w:inclusive	SGY_29
w:income	=CPCdU
w:increase	AD?LIg
w:index	=>MKZS
w:info	<B^G[@
w:informamo	EA^<UP
w:information	5ZP@*V
w:infraction	LJAJ?g
w:ingang	UE<B:b
w:ingangsdatum	EBCJCk
w:ingresar	vDA>8/
w:ingresaremo	+>MFFw
w:ingrese	VGDJ@S
w:ingreso	M18B:e
w:inicia	B=[JBN
w:inicio	Q?9CS[
w:initial	XMaLL=
w:iniziale	DIKLLa
w:inizio	DF>G:o
w:inkl	A_UH>I
w:inleveren	6Cc3e,
w:innerhalb	Z=QTAK
w:inscription	4=O@eB
w:insieme	aZ@DDN
w:inspección	=GVHUP
w:inspect	0CYC1a
w:inspection	*5^:MP
w:install	78:G@q
w:installation	8H7D3t
w:installment	J2YKE[
w:instalment	hS4F?C
w:instead	PL"IX_
w:instruct	kL?I@7
w:instruction	3GWj9>
w:insur	=Bb<9J
w:insurance	?9j9<P
w:insurer	4dP:3Z
w:interac	67GNMn
w:interdit	LNIOIa
w:interest	_BTB.M
w:international	JLXK3Z
w:internet	A8O8[W
w:intero	_IEaJ<
w:interruption	GGaDGK
w:interview	=G.DU_
w:into	A5KTGf
w:introductory	1DhJBE
w:inv	8FEJFr
w:invece	OANa1X
w:inventaire	JGBK@f
w:inventario	.A/CZc
w:inviare	>WGAi6
w:inviato	DDRI8a
w:invierno	AN9I;k
w:invit	=LILBd
w:invitation	4E5>Gu
w:invitiamo	iLHGF9
w:invoic	QL<EWN
w:invoice	^A5H?[
w:inès	HKHNLa
w:io	S>;:MY
w:ip	BHINLc
w:ipc	FF@EHe
w:iscritto	X:aLQ6
w:iscrizioni	;I8BU[
w:isn't	U=aK.J
w:iss	>JTL@T
w:issu	2FOE4u
w:issue	MFDC>c
w:ist	F3]<aN
w:it	bG_FM:
w:it'll	/hLAQR
w:it's	IMaBUC
w:item	2<HFeS
w:itemiz	GOJN@a
w:iterra	FMEMLd
w:its	KGa=)S
w:itself	X[9J2U
w:iv	c?CJ?D
w:iva	/pI63E
w:j	,ATG;q
w:j'ai	:>MH^N
w:ja	KdV8(N
w:jaar	)E^X<R
w:jaarlijkse	<6XB=a
w:jaarnota	FI=KCg
w:jab	;EFEYZ
w:jahr	RKP_2G
w:jahre	/=cQ.P
w:jahren	GJBKCe
w:jahresabo	D^fCF5
w:jahresbeitrag	Pb<SB;
w:jahreshauptversammlung	?B6BaO
w:jan	OAFI>[
w:januar	IaZB=K
w:januari	R^?BAE
w:january	GS=HH^
w:janvier	[^6E=J
w:je	VTQL:O
w:jean	LJ@IO^
w:jetzt	>WZ64U
w:jeudi	S?7DZO
w:jeweil	KZLY3I
w:jij	HD3UT^
w:jo	7BOJ4g
w:joan	OI@KYN
w:job	-EQA:q
w:john	9MAMJm
w:join	BTE>(j
w:joint	d=O7Q>
w:jona	DL[Mf7
w:jonna	^JYMK@
w:jour	M;JNWN
w:journey	;I]HGT
w:jouw	XN>W@M
w:jr	@GBKDi
w:judg	BLDNDf
w:judge	VK=H@R
w:judgment	;KGKWd
w:juev	=A=D^S
w:jullie	9>d1SP
w:jun	iA6F;?
w:junior	]C8H<P
w:junta	B4GBaV
w:jury	=GTHaH
w:jusqu'au	D>QWFQ
w:just	@QdST@
w:justice	?EDE@f
w:juzgado	hC=CU6
w:jährlich	DS_=HG
w:k	</Z@,h
w:kaart	EAbVY.
w:kalender	>I?K=j
w:kamer	=IbH:J
w:kamp	XMAI>V
w:kan	H9=b_=
w:kann	4AQ.]W
w:kantoor	O?JGPU
w:kanzlei	9H7a<a
w:karim	aN=NFW
w:karte	4LMNCb
w:kassa	[FODQ?
w:kasse	9C?IDk
w:kassel	AGAI;l
w:kassenzeichen	LBIJ@Y
w:kater	Q;>I@Y
w:katja	DIFNm4
w:kaufdatum	AI:MCo
w:kaution	PS<DBV
w:keep	iSY,H;
w:keer	aa4<CG
w:kehrung	?DBM:i
w:kein	[:1a3U
w:keine	.=IQIb
w:kennzeichen	HM?NFe
w:kenteken	@BQKG[
w:kept	PE:@]V
w:kerbrat	DEYL@a
w:kerstbomen	GK<I8l
w:kes	lC@NB6
w:kestrel	KJ:JPa
w:kettle	PI2LaS
w:key	X3U9a;
w:keys	4>m6VG
w:kg	Q>5D9c
w:kick	[=?J?W
w:kids	A=@H2n
w:kilo	BKBMDf
w:kinderen	8EBHGl
w:kinderopvang	JV?JFU
w:kindly	SOO7]E
w:kit	^D5@QR
w:kita	;SGJG[
w:kitchen	Q?T9VI
w:kl	ZF;I6W
w:klaar	6Z0UK[
w:klasse	/D8J^a
w:klassen	=H;?[V
w:klassenkonto	fNHLG;
w:klein	9?aJVJ
w:kleine	EKfBl+
w:klick	1HVZNK
w:km	<<;@Ne
w:knee	1FL^3^
w:knock	aBTF8K
w:know	:DRUd9
w:known	5EYJFU
w:kom	ZB>?RI
w:komen	C:U+V]
w:kommt	<?>OaR
w:komt	U1C5hB
w:konto	^Y7C7I
w:kontoauszug	@FELGk
w:kontonummer	DMINJb
w:kontostand	4B<J:v
w:kontrolle	9B6CcI
w:kopie	>K?HXa
w:kort	TM5:XT
w:kosteloo	CD7MdA
w:kosten	QCZH:S
w:kostenlo	XH;YOI
w:kostet	[G6?Gb
w:kowalchuk	=GaKGE
w:kr	p/.9(:
w:kraftfahrtversicherung	CJILGf
w:krankenkasse	6fDL[:
w:kreeg	7K8CAn
w:krijg	NIJ?:a
w:krijgt	1S,6"|
w:krokusvakantie	OODNEd
w:ksh	hA8J1F
w:kuchenspenden	DLHLbB
w:kun	QEICh0
w:kundennummer	>HGLCo
w:kunnen	1D[RVB
w:kunt	E?SLCZ
w:kurz	AFaJ<N
w:kw	:@LLMj
w:kwartaal	>DQb6R
w:kwh	?6aF9Z
w:kx	?HEMEf
w:können	L<TWOB
w:kündbar	39Ko/&
w:kündigen	P?[d+3
w:kündigung	2BKs@7
w:kündigungsfrist	EH;hEA
w:kündigungstermin	@FQ_?;
w:kč	a65>/J
w:l'abbonamento	I_RU5D
w:l'accueil	QJR[8L
w:l'addebito	<VNG<X
w:l'agence	CC9U_G
w:l'amende	QK@66a
w:l'anno	,W9cVJ
w:l'année	a=RG1J
w:l'article	<IPcF=
w:l'assemblea	EIDIaD
w:l'avis	=H?^Ma
w:l'eau	DJ@D3p
w:l'envoi	;IAZFY
w:l'importo	RSB=<X
w:l'indice	DE;KCk
w:l'iscrizione	TI^NT:
w:l'ordre	QG^8_3
w:l'ufficio	UB[U6Q
w:l'ultima	4ZaC;B
w:l'échéance	UWe<C3
w:l'état	GG9EV_
w:l'étude	e[:F2?
w:laat	-8WYV@
w:laatst	4@6]3c
w:laatste	FFa_8I
w:lab	MMBNFa
w:label	C@ILfA
w:labour	2D^C3T
w:ladi	aKeNC:
w:lads	[JWK;G
w:lady	UKTE>N
w:lake	@LAL@f
w:lamb	aG9K;S
w:lamp	7J:LWa
w:lampada	<C^X:Q
w:land	<==@cR
w:landlord	b=D=.S
w:lane	MENG1^
w:lang	A>3a9h
w:lange	7LpJ=:
w:lantern	9I:A8m
w:laps	/<a<4U
w:lapse	0A]F?O
w:larkmobile	EA?I@r
w:las	9:GQ_R
w:lastschrift	)j9@?L
w:late	dI7@-U
w:later	b?PQX3
w:latest	h?EMAC
w:laufend	:DaHDI
w:laufende	>Ee61H
w:laufzeit	;?ZI5U
w:launch	=C6Ic[
w:lausanne	IJELGc
w:laut	9CQY6b
w:lave	<IFB:f
w:lavori	4BUA*h
w:lavoro	6ARB0g
w:lawyer	RK8CWW
w:lbs	HLELCa
w:le	ELMFMa
w:leaflet	JM:LHg
w:league	3IZI?_
w:leak	KHO@?[
w:learn	CL4I^O
w:lease	;FbSDF
w:leaseholder	_HEL^=
w:least	JEU>GV
w:leav	SL9TFZ
w:leave	O]>fT4
w:lector	CK=LFi
w:lectura	47<BFm
w:lecture	BKCHcD
w:leden	FJ6T:c
w:ledger	aI?LEK
w:leed	8E1GQa
w:left	>En>CF
w:legal	ZJ]K?A
w:lei	-KWLYL
w:leider	BEOJAa
w:leistung	9CVJAa
w:leistungsdatum	RDCJ@[
w:lena	A@YH9c
w:lens	=GhE7K
w:lent	=M;L>n
w:les	XV"3WX
w:lessen	9HFL;m
w:lesson	96AX_W
w:let	OA_He+
w:let's	iHACQ/
w:lets	OIlK?6
w:lett	8LII]P
w:letter	B@;QJh
w:lettr	aH?F=Y
w:lettre	2AMuE.
w:lettura	4B5>aS
w:letzte	Mc'PQK
w:letzter	JAMa#M
w:leur	WC5@/h
w:level	9DWLSP
w:lever	;G8GOa
w:levi	WKZLH@
w:levy	u=-E;9
w:ley	AC3BQh
w:li	P>;:Q[
w:liability	?IcFUA
w:liable	MM8KDa
w:libre	C?^H:Z
w:libro	:B8Eaa
w:licence	H=nD0C
w:licens	8:L9Fc
w:license	=MaMMY
w:lid	?HPa=O
w:lidmaatschap	E@EW<^
w:lieber	DJLa=O
w:liefertermin	7?6GgA
w:lieferung	Y>OEHR
w:liefst	YJ><f3
w:lien	]AKF;L
w:lieu	EQ:<P[
w:life	L@OAbD
w:lift	QSBA4]
w:light	MU1G:f
w:ligne	^O1WMM
w:ligplaat	PKmLH0
w:ligt	4<0Z[R
w:like	_<NJ^:
w:limit	W?MC4R
w:limite	U8XY;F
w:limpieza	PE<@VU
w:lindqvist	IHiLB:
w:line	B;d5%V
w:linea	8BZG5T
w:linie	?ICJ<l
w:link	:<D6db
w:liquidación	FK?NFi
w:lisbon	A?CDi9
w:list	==VQKV
w:lista	W;bQ1@
w:liste	>K_SN;
w:listen	>K:]a@
w:listino	:A>IBi
w:litr	JD@I0h
w:live	R>JB']
w:livraison	AKBJ6n
w:livret	JL8LJe
w:livré	BH?K=m
w:llamar	DJ9LDb
w:llc	?JUKHS
w:llega	<CZD7^
w:llegada	HIFNaC
w:lo	=GeRFI
w:load	GP?BL_
w:loan	i<HANB
w:locataire	QE;F9h
w:location	b7dT@5
w:locazione	?E^JAK
w:lock	:GlL^3
w:locker	?E^7NQ
w:loculo	?HdC;G
w:lodg	?3EBcZ
w:log	HM>MZU
w:logement	:IAaAb
w:loi	EF@W@f
w:london	9@9Jp0
w:long	MSWSX<
w:longer	G?w,C;
w:look	ACL9V[
w:loopt	EFhC*F
w:looptijd	5=i>0E
w:lopende	=CaE>G
w:lorry	JFPL9]
w:los	TP;BNZ
w:lose	IJ^H:J
w:loss	XHIJ?R
w:lost	A9v7"=
w:lot	^=)F?]
w:love	^G;DRO
w:lovely	<K<Lm?
w:low	6IIJT]
w:lower	HAUB6Y
w:loyer	SZ%?;]
w:lsv	8iCKH8
w:ltd	BI4L@r
w:luca	MFCE@c
w:ludlow	JL:LFg
w:lugano	:I5HM_
w:lui	X>a:Z3
w:lump	L6;K>d
w:luna	FGbJGA
w:lunch	1?>HGu
w:lundi	>F9[0k
w:lune	;BEAaN
w:lunedì	MA8?^I
w:luz	=FZJAZ
w:lyon	FJDMGf
w:là	jA@Ya.
w:längsten	[CV=7S
w:läuft	3IoK/>
w:lì	>@F?YY
w:límite	a;RX<B
w:línea	b9EL-S
w:m	=<YJYN
w:ma	H9EPRV
w:maak	x;5>L*
w:maakt	iA;F9G
w:maand	)Rr1/H
w:maandag	=B5YL[
w:maanden	)@r4<G
w:maar	GVO=HZ
w:maart	:BSC7a
w:machine	5DM=He
w:macht	b@:VX8
w:machtig	;;<8lD
w:madame	SA0YaQ
w:made	E?:<Pm
w:madrid	UA0C7k
w:maestra	RI9Bg4
w:mag	J=P@)d
w:mahnung	=B@J>k
w:mailbox	[?bD>?
w:mailtje	AJRYS=
w:main	9APa.U
w:maintain	bCGOL@
w:maintenance	O?PDAW
w:mairie	]E:D6b
w:maison	9E:D6v
w:majoration	CCLLJa
w:make	oKE2O<
w:maken	E;>;Md
w:making	OHFOLa
w:mal	.cHY9K
w:male	BC;GDf
w:malgré	9GELDm
w:man	VBO<JR
w:manage	]H>VZ=
w:management	U<2@JW
w:manager	5:@<Cj
w:mancanza	5GdA:I
w:mandamo	5C;Z8j
w:mandat	0nK7F?
w:mandate	Pa>GNM
w:mano	8IaBc8
w:manque	XD9FZF
w:mantenimiento	KHBJCd
w:manufacture	aOPOP?
w:manufacturer's	EM<MJg
w:manutenzione	BG<H&z
w:many	>LDCdK
w:mar	R>7F9^
w:march	RDYJ]?
w:marché	DK<J?k
w:mardi	Q5.?eD
w:margaret	I=cEOG
w:marina	8FSM@Z
w:mark	IEIX5[
w:market	PCUH<T
w:marri	8>2D5p
w:marriage	EMHOLc
w:mars	PAT@TN
w:mart	Q9:8YQ
w:martedì	W>T@Z@
w:martin	?I[MDY
w:marzo	[Of=9?
w:mastercard	aJ6CHC
w:mat	9CdC3Q
w:mate	a?V<CC
w:material	XF:C>X
w:maternity	<GPMKd
w:math	8CGG]N
w:matrícula	i@R37J
w:matter	jK8H<B
w:mattina	>A7EeB
w:mattres	7LLI7f
w:matur	K=eA3G
w:maturity	?:r<J1
w:maureen	WLXGP@
w:max	7==EXl
w:may	SB<LN_
w:mayor	5DRB^L
w:me	q:IO6D
w:meal	]MQ>YA
w:mean	iJe<N'
w:meant	SNZ?>S
w:medical	.CC@j_
w:medien	:==K^Z
w:mediodía	BFL]f1
w:mee	T3OHVH
w:meer	<1DaC[
w:meet	O@2FVX
w:mehr	A>PY,c
w:mei	>aaLJ=
w:meine	aHSE@>
w:melden	3D9+kT
w:member	[P>NET
w:membership	E?b_.H
w:membresía	@WPG?O
w:men	BHAL>j
w:mend	8H^E:Q
w:meno	DPB^5X
w:mensa	Na:DLI
w:mensual	6a[B@F
w:mensualité	HW=C=T
w:menu	0:3aIo
w:merci	l<>G[3
w:mercoledì	J?6QYP
w:mercredi	:CKHdL
w:meridian	^BaJI;
w:mese	"SaMGP
w:mesi	+FbLBO
w:message	4J9e7X
w:messe	>J:I1y
w:messr	9NXMKV
w:meter	F@>ESe
w:meterstand	5A:CbH
w:mettre	ZI9g5>
w:mevrouw	AEZa8B
w:mi	cD+SMH
w:mich	XJCE7S
w:mid	IO8NHl
w:midi	[<+^MC
w:midnight	U@[C3M
w:mietbeginn	T?4BAf
w:miete	[XK:/B
w:mietvertrag	>GgV>2
w:mietzeit	;KWI?Q
w:mijn	A=M]?a
w:mile	4>MI<c
w:milk	E;@CFi
w:mill	QCLF<[
w:min	J8SG<a
w:mindestlaufzeit	7K_;;L
w:mine	:LDJcH
w:mini	CDDMKe
w:minimum	IAi@>G
w:minorée	aMGIHE
w:minuit	GUjX:*
w:minut	0D=FCr
w:minute	<LBHSZ
w:mio	WMGZ@D
w:mir	r:/SA2
w:mis	<HOEVW
w:mise	7C;FYg
w:misma	5^T@SJ
w:mismo	MCeM7:
w:miss	p:,BNC
w:misschien	<KFIEg
w:mit	BTQ?[M
w:mitad	Y]=G<H
w:mitgli	@GeI<D
w:mitgliedschaft	NFPM>V
w:mittag	CLDe;B
w:mittwoch	Y@5R^A
w:miércol	<B5Sh?
w:mlk	:MEM>l
w:mm	<I;H@n
w:mme	IgNO?@
w:mo	A95YJ^
w:mobile	P7N>3]
w:mobilfunkvertrag	JNfPH;
w:mode	6_BIE]
w:modulo	5H8MbF
w:moet	V1=QUJ
w:mogen	RH4GYW
w:moi	cE6V5S
w:moin	<Fc99T
w:mois	'aqC?=
w:moitié	^EB@;S
w:mon	S9HS_B
w:monat	]KCT<N
w:monate	,Pf]6?
w:monaten	8FW8Da
w:monatlich	=M]?FO
w:monday	TD,BKc
w:monde	<I>K=l
w:money	w8BD0C
w:moneylink	?INNOa
w:monitor	_H^G<?
w:montag	AH<ZPR
w:montanari	=GIMGi
w:montant	^g57D7
w:monteur	;B;CgB
w:month	XVTYA>
w:month's	_9@83a
w:monthly	bEO:/J
w:montréal	FL>N?m
w:moor	IHIG>a
w:more	EHPC?a
w:morn	W;5AQU
w:morning	[L@N@O
w:mortgage	T6[=,N
w:most	7GLEUa
w:mot	/>lXB@
w:motivo	MGCa:a
w:motor	,BVA7X
w:moulin	JLALDf
w:move	-;VHRZ
w:moved	>6>?Sj
w:movimiento	;CJLKi
w:mr	]:4<D^
w:mri	FJBN:n
w:mrs	H;>?Hj
w:ms	8<A?Cq
w:much	1EWCaT
w:mulhearne	@D<LEn
w:mum	YJ<>;Y
w:museum	3FJDIe
w:music	LMO]S=
w:muss	V:R]R8
w:mustermann	;>DIKj
w:mutuelle	Y9OIGR
w:muy	c3UY4;
w:my	c=:R6W
w:más	_I9TL@
w:máximo	Z;XaB4
w:même	ZO[@a1
w:möchte	;IUTKP
w:möchten	CDMbL2
w:möglich	8>HR]Q
w:müssen	8YMUCU
w:n	S]NB>K
w:n'a	;J^GGR
w:n'avez	Dj5X<@
w:n'est	a:];BD
w:na	@4[aRF
w:naam	cJWEY5
w:naar	].;=QY
w:nac	DJANEg
w:nach	LEL3E]
w:nacht	A?5CaW
w:nachzahlung	c9FLKJ
w:nacimiento	KLIMKa
w:nada	EfU[*6
w:nadie	fEDK@F
w:name	?>b7g@
w:named	aFVH/O
w:namely	dMLNG?
w:namen	lF:>;:
w:namur	DF;MEl
w:napoli	9A=J=l
w:nascita	JECMEh
w:nata	EF@I;m
w:national	VL<LEa
w:nationality	KNENLa
w:nato	GGFLAg
w:natural	AKgH:A
w:nature	BJFLGf
w:nd	RW4CVK
w:near	?K16aa
w:nearly	>I^MKN
w:nee	[6ELIY
w:needful	FNeND8
w:needn't	5J9G>n
w:neem	6C:GeH
w:neemt	=IJBN[
w:neft	<KHMFj
w:nehmen	AAA@[V
w:neige	:FhE=C
w:neighbour	:I;E7r
w:nel	]>ODQG
w:nella	<C;B_T
w:net	]K0@7L
w:nets	UH4J9X
w:netto	^L8>9L
w:neu	@QO>9^
w:neue	FNY>9[
w:neuen	>c_N=9
w:neuer	K^DJ;W
w:never	Z@;G:Y
w:new	:VSE8a
w:news	XJPE9N
w:ni	6@ZV2U
w:nicht	;ER^EU
w:niemand	>J>LRc
w:niente	MCLb9N
w:niet	V<Aa:V
w:nieuw	5N?A2o
w:nieuwe	@gB^R:
w:nieuwjaarsborrel	CC9VZL
w:night	;<D>dT
w:niks	O6U62f
w:nil	'FTG;v
w:nine	:P@DNc
w:nitrom	KOGOFa
w:niño	8JMFZU
w:no	B?D^Ha
w:noch	]:V0KP
w:noche	9L>W<e
w:noi	8_BZ<Y
w:noleggio	CVfFG:
w:nom	U?<BXS
w:nombre	mCGC95
w:nome	YG:@VQ
w:nominat	9DGMDk
w:nomination	0I59iE
w:non	L8Vp/E
w:none	<>_?5M
w:nonostante	>HFKEh
w:noon	?@KJaO
w:normal	B]^??N
w:normally	:L7H:l
w:northbound	;H@MCn
w:nos	%HaK7a
w:nosotro	&BVSKa
w:nostra	=?>BXW
w:nostri	HKUJ@X
w:not	P;UU>T
w:nota	?R:B7h
w:notadatum	DKANHj
w:notdienst	<GMHBa
w:note	HHDS8c
w:noth	-QL>Bq
w:notic	=G_K>U
w:notice	<AEpMO
w:notificato	MD>FR[
w:notre	Q7V=;]
w:notwithstand	GOFONa
w:nous	XHKZ[8
w:nouveau	LXLB0Z
w:nouvell	9::b6Y
w:nouvelle	>CM9R[
w:nov	>I@NLm
w:november	7@<KFs
w:novembre	D;:BYh
w:noviembre	=CCJJh
w:now	]=IA3W
w:nr	2=]H9a
w:nu	P>RC;X
w:nuestra	T@29R[
w:nuestro	8BiYB;
w:nueve	LNUW>U
w:nuevo	-9^0^L
w:nulla	7XTIWT
w:number	S8M;[M
w:numero	R7Z6KO
w:nummer	=GP:Oa
w:numéro	0RgW3=
w:nun	BJA>;l
w:nuova	59g7.X
w:nuovo	LG7V1k
w:nur	>=M]9a
w:nurse	:KEA;m
w:nursery	^CbI@9
w:nutzungsrecht	FHcGHB
w:ny	dBMNL@
w:nº	FLINLa
w:nächsten	UaJ]@2
w:nächster	LW=XTI
w:nämlich	_IeDB/
w:née	IHDLGh
w:o	iFBmA3
w:o'clock	WE=G9V
w:obermoser	Ka7B6M
w:object	EN;?fD
w:objection	'G07~2
w:objet	TC<<<a
w:oblig	WMIH:U
w:obra	1CI?Ck
w:observ	EOIOHc
w:oct	AJHNJh
w:oder	hB*aM7
w:oduya	EN>Ja]
w:off	HPT^8M
w:offen	h8;D5N
w:offence	=C/E;q
w:offer	:CB8Uk
w:offert	D>@8Id
w:offerta	<^THBL
w:offerte	8>3EXf
w:offic	AMDMHc
w:office	U>=PaN
w:officer	/HHCcd
w:offre	DA<E:j
w:oficina	EC0MVb
w:og	HHDKGb
w:oggetto	48MHVX
w:ogni	49<HGm
w:ohne	a<S;GN
w:oil	QC8JQZ
w:ok	@ACIBh
w:old	7<M<Ag
w:oltre	dAFS?D
w:om	;/;ao:
w:once	[NbR?<
w:ondank	<KJNMg
w:one	aDSKKE
w:one's	0?U?M]
w:ones	AX7?Sb
w:online	aC1MZO
w:onlinebank	=KUOW?
w:only	>GZF_I
w:ons	H6HRLZ
w:ont	AHLD9h
w:ontslag	HM?]?P
w:ontvangen	LED<Ha
w:ontvangt	?QBD<c
w:ontvingen	45CJ?t
w:onze	_6:(F]
w:ook	1+aD?g
w:open	^>CCOR
w:operation	ZA8GJX
w:opgehaald	9:;D8q
w:opgemaakt	7<9H:t
w:ophalen	IK?:ZT
w:opname	ILDNCc
w:opposer	DI8c>T
w:opt	4;2Ye=
w:optician	JNaM@K
w:option	QJ6UMZ
w:opvang	:@QGC^
w:opzegg	=DKe5K
w:opzeggen	9BPq%(
w:opzegt	AJY^F@
w:opzegtermijn	JLbBE@
w:or	bAGaL<
w:ora	CEUL>a
w:orario	CH<I5q
w:orchard	MH<J;e
w:order	PYB6EX
w:ordinaria	TU1Dj:
w:ordinarie	j>GLL9
w:ordinary	3CLL?e
w:ordine	AFDJEh
w:ore	%2IRx8
w:original	-AAFLp
w:originally	2>HLFn
w:ort	<<:??p
w:other	g:YHA>
w:otherwise	[[V]C,
w:otra	U^NBW>
w:otro	LLZaO8
w:ottobre	<<BLFj
w:ou	kHZ^E"
w:oud	II>IQa
w:oude	>FT<9e
w:ouder	9G=Eh?
w:our	P><B@t
w:ours	OHLC8Z
w:outage	GK;M<g
w:outside	XBG>LT
w:outstand	UA.GaM
w:ouvert	DGPF<^
w:ouverte	bC>LFG
w:ouverture	D@:J9l
w:over	MNX<ER
w:overdraft	5>bHCW
w:overdue	P9:H6b
w:overeenkomst	?@hF?A
w:overgemaakt	Y8=GAV
w:overleaf	VL<GPU
w:overmaken	t@CC43
w:overpaid	TM=NFT
w:overpayment	A]?M;Y
w:overtime	1D8Bae
w:overzicht	H5GLKl
w:owe	b@3D1T
w:owed	Z:6D3V
w:owing	Z<9GaF
w:own	CEDBKc
w:owner	^7N@QJ
w:p	8S?<aY
w:pa	DKBLJd
w:pack	FBC@Sa
w:package	S@kN:7
w:paga	Nf;+YB
w:pagabile	e?2N6F
w:pagada	+9UEAn
w:pagado	H3Q@;a
w:pagamenti	OYcG5C
w:pagamento	PY193R
w:pagar	dSP-/@
w:pagare	t>>S13
w:pagará	YH:a=D
w:pagata	7:GA?s
w:pagato	G6M:1f
w:page	J:LDWV
w:paghi	YF9P5V
w:pago	SS6?:X
w:pagopa	k?@?9?
w:pague	o>3=?@
w:paid	TAIF?d
w:paiement	PX8>=W
w:paint	EE2<a]
w:painter	7I5LSd
w:pair	7H9I?q
w:paket	>H[J<W
w:palestra	>U7@4m
w:pan	ZL>J?a
w:pancak	JLCL9l
w:panel	KQKb(N
w:panne	EK>HAg
w:panto	FE?K5g
w:paolo	OIFH?X
w:papel	[KFDZ?
w:paper	F=[4SL
w:papier	2SRC7c
w:par	BaJ_>N
w:para	[)AdV?
w:parade	=H8J=m
w:paragraph	?JUQ]L
w:paramaribo	YE:KXJ
w:parcel	CC-DIk
w:parcela	OFGV;V
w:parent	X?8DaH
w:pari	LYLJ9O
w:park	E@BDhQ
w:parkeervergunn	J[jHF3
w:parkeren	>JYP;X
w:part	W>KM=T
w:parte	Gg[>&A
w:partenza	5=8Hm?
w:parti	GBNJ3b
w:participation	uBGI<,
w:partie	WA4A6h
w:partir	AFNR6a
w:partire	BHY@GW
w:partito	:J_HAW
w:partner	JK;JAc
w:party	NEO>KV
w:parvenir	a@@NSC
w:parvenu	+GELEt
w:parvenue	:FE[Ea
w:parviendra	;IEI;j
w:pasa	PZ19KT
w:pasado	[?KAZH
w:pasaremo	'mKP;A
w:paso	CEVT7]
w:pass	5JvM%B
w:passa	UT/?^G
w:passage	AGCLAm
w:passano	HIUG6c
w:passe	O[O?UA
w:passer	oF6?5F
w:passera	3=.CjJ
w:passerà	B9KJbD
w:passez	cM=>_*
w:passport	H=@=cY
w:passé	AIW9EZ
w:past	^=kB05
w:patente	DB_G7E
w:path	BI>McL
w:patient	I@D@Ma
w:patio	;E:GUg
w:patiënt	IMGOJd
w:paul	<K?KEk
w:pay	qI5E?M
w:payable	aI;CAQ
w:payer	^[FB&I
w:payez	gT79DB
w:paying	[>I6PN
w:payment	aW8A=S
w:paynow	RHFK=U
w:paypal	?V_LHO
w:paypoint	qGDLI3
w:payroll	5<>Bcc
w:pays	9[0B6g
w:payslip	YA@OLO
w:payé	;JLG=i
w:payée	TB7LHW
w:paz	VD8]7Q
w:peal	ANJM>h
w:pec	=ENb<P
w:pedido	FKCM;h
w:pedimo	fHD<]6
w:pedir	<E]K4V
w:pee	@KBLe;
w:penalty	]E5AWF
w:pencill	:I<JBj
w:pendant	?JYAYJ
w:pendient	C^aJF7
w:pendiente	aSGLJ@
w:penny	_LY]E6
w:pensez	Y@bCc*
w:pension	<Z8<_X
w:pensión	9BEMLl
w:people	.CTTWR
w:perché	PVEV*X
w:perdu	8C^Gb;
w:periode	TBRM;O
w:periodo	P7_F@T
w:permanecerá	BMBJBe
w:permanencia	6@mF??
w:permanent	KL?K<i
w:permiso	8EeIY=
w:permission	0FiAU<
w:permit	IDcAHD
w:permitimo	MMENJa
w:permitt	9FGH2p
w:pero	IDXa7H
w:perro	>LIL9e
w:person	K@6A^X
w:persona	<DMUPT
w:personal	5b;G<U
w:pervenire	YMC[@>
w:período	_?<BCR
w:peso	:>BJHk
w:pet	a8S;CO
w:petit	7AV<RX
w:petra	kIDH?6
w:petrol	OI]L<L
w:peux	kH=C;@
w:phil	5LML]U
w:phone	Y4VUO@
w:photo	==WAaD
w:photograph	2L7Dr>
w:piano	GZK<MR
w:pick	)aOQXS
w:pide	;MZ@QR
w:pidió	<fBHGB
w:pie	dH@EVB
w:pieza	2I]ABV
w:pilat	KHHK@e
w:pileta	TE?D?a
w:pin	C<DGUa
w:pipe	8F:IYY
w:piscina	BH9D6p
w:pitch	HDaF<N
w:pizza	=@5@Ra
w:pièc	.B_=d:
w:pièce	;L6=jE
w:più	J2Ti=H
w:plaat	<Ya=2L
w:plac	8>E9U^
w:place	VIa=PD
w:placement	9HTIdB
w:plan	SJaaI7
w:plann	:ZJ7YR
w:plant	2F;R3o
w:plate	>?TD8_
w:platz	5YeOCA
w:play	7DaBOK
w:plaza	A4[:&e
w:plazo	X:VOIF
w:pleas	HMFNIf
w:pledg	TIAL<Z
w:pledge	j?6I:?
w:plein	E?[?=O
w:plek	ZMjH@-
w:plot	L>OZ?R
w:pls	{<89S"
w:plumber	IKDI<a
w:plus	WAZZC?
w:pm	;>@RdP
w:po	Y?YE8H
w:poder	8H6XdE
w:podremo	<GN:cG
w:podrá	C@Z6]E
w:point	"<?=Hs
w:poli	R6]65N
w:police	2BXCUT
w:policy	7CdRFL
w:polizza	W5QHDS
w:poll	9H:J5q
w:pool	-EW?IZ
w:pop	aZEBR=
w:por	C>Va8Z
w:porcelain	DJJNGg
w:porque	>CHM_P
w:port	?FCI4l
w:porta	PEO@^E
w:portal	/><OnI
w:porti	<K?Ch>
w:portion	_I;I;T
w:porto	b=6>8M
w:portugal	RM>MD[
w:porté	<bBa@8
w:pos	I=AI<d
w:pose	X;>I[K
w:possession	6HjC<A
w:possibile	@J5VXZ
w:possible	QU9ZOJ
w:post	<<;JYg
w:postal	7X]AXE
w:postale	;D?DbO
w:poste	5?T]6M
w:poster	:D_B^F
w:postma	>G@MHg
w:postmark	hB5D3F
w:posto	Z7i<IB
w:posé	=ATKHa
w:pot	[C8H4X
w:potato	VIGK;X
w:pottery	EJJI=a
w:pound	XI:?.Z
w:pour	UFHaNA
w:pourra	ZHSE@I
w:pourriez	VKFJd4
w:pouvez	ECAZ[@
w:power	?XgG.C
w:practice	ZBOJ4N
w:praktijk	GFaKZ@
w:pranzo	DG@F>i
w:praxi	@N>H?j
w:pre	,aUE^F
w:precio	%-MI%s
w:preferisce	FXRV@@
w:prefiere	DJZZ^2
w:preghiamo	hHBU6B
w:prei	/F94"|
w:preisgarantie	7B^80Q
w:preleveremo	FgBHD=
w:premie	XV>:<V
w:premier	UWJ;7N
w:premio	?T5=:i
w:premis	/Dp<6?
w:premium	bKN;BG
w:première	4fK?3T
w:prend	9OiB7A
w:prepaid	T:XIUI
w:prepar	:D5E>{
w:prepayment	]F7LE_
w:prescription	?Bc?;R
w:present	YMg@=:
w:presenta	?G@GEi
w:presentar	4FT4aM
w:presente	7;FP_R
w:president	9I:J>r
w:presidente	YJ9I:^
w:presso	aD3SGR
w:pressure	8DAJ;m
w:prestado	CD>E_I
w:presupuesto	=H7K@m
w:prevent	aJ5]6H
w:preventivo	>H>IAl
w:previa	GICK@d
w:previou	=C,IDy
w:prevista	<FCJNd
w:previsto	0]6BX^
w:prezzo	)WR/Q]
w:pric	,B.>)~
w:price	ARJ=?c
w:prij	=RK@*m
w:primary	@LAM>k
w:primavera	GSaJ=@
w:prime	Db5GGQ
w:primer	3cO=4U
w:primera	aQ0<]<
w:primero	9[[D4Q
w:primo	5QV=WM
w:principal	ZH-A]M
w:print	N<QH%a
w:printemp	6FHXUS
w:prion	jHBDE8
w:prior	WJV>?M
w:pris	;FSD>b
w:prise	==XF;[
w:private	9J[F9K
w:prix	E:@KW[
w:prize	NB5F1m
w:pro	h4LR4C
w:proceeding	^N]JC>
w:process	1@;K?q
w:prochain	F_V<QB
w:prochaine	bO0GBX
w:procè	F@XM@T
w:produc	EEDNId
w:product	.CiX4B
w:prof	>FCJaB
w:professional	]LaMG;
w:profilo	?L9i2C
w:program	XKVE?N
w:programada	E[9H1f
w:programmata	JLEN@d
w:promis	JEMA1_
w:promise	6HcD:P
w:promo	?FHH9a
w:promoción	BH1JCp
w:promotion	EI9LIj
w:promptly	7KXLRV
w:pronto	<Y=I^W
w:proof	2IT?n7
w:property	Z;T@TF
w:prorroga	JI_?LQ
w:prorrogable	?PcHM>
w:prorrogado	EN<_H[
w:prosegue	>TR[=L
w:prossima	EM1@YV
w:prossimo	Pa&7_<
w:prot	HIFOLc
w:protect	3Hs95:
w:protection	64vW62
w:prova	5Aa]9A
w:prove	;I>KaK
w:provision	fCI=5E
w:provvedere	aKA?<O
w:prueba	A9T?<[
w:préautorisé	6qDLL2
w:préavi	>EgS;;
w:précédent	aG@KBR
w:prélevé	4uBRG+
w:prélevée	AlAG?<
w:prélèvement	[b%DA=
w:présence	>?CH_P
w:présent	YG@YWA
w:présente	:EaHB[
w:prévenez	9KVRX:
w:prévu	LZ1EVJ
w:prévue	:<>ALi
w:prêt	;A[FRI
w:prórroga	^UN4<I
w:próxima	OaC<c;
w:próximo	Cc6MSL
w:ps	?EZC:X
w:pt	GI@a>K
w:pub	=M[K>Z
w:public	[SPG8I
w:publicada	ELDL@f
w:publish	=B;C<k
w:publié	MMFNFa
w:pued	IBD[=V
w:puede	Z4:SZ?
w:puis	A;[S;Q
w:pulizia	:?3CUd
w:pullman	]K<IFP
w:pump	K@GCRY
w:pune	DLAMDh
w:puoi	;H4m8?
w:pupil	MM<J<b
w:purch	9JLNNd
w:purchas	SDEI>^
w:purchase	NLIB.a
w:pursuant	YG_NK>
w:put	XL0GTU
w:può	LA8JhD
w:páguese	r@6::3
w:póliza	S6Z9,W
w:q	HDKH2e
w:qf	XJ<LAR
w:qr	WF:HC_
w:qty	=GJOIf
w:qu'il	YIKS];
w:qu'on	QGXR7R
w:quai	JMEL?d
w:quale	SI?EZK
w:qualify	aJ7A>e
w:quando	e[7=[.
w:quanto	TF;H=e
w:quarter	b8<A2Q
w:quarterly	??[CaI
w:quatre	YGM?:V
w:quay	6M@ICg
w:queda	A/R3.q
w:quedará	9@hE]:
w:quel	NHh6C?
w:quello	26e2ON
w:queré	?L_];5
w:quest'anno	7ISg68
w:questa	DKAV9[
w:question	/HO=WZ
w:questionnaire	4J4>y,
w:questo	FWUA=P
w:questrade	DIKMMa
w:qui	FBNg%P
w:quid	kM=F3A
w:quien	+=4OLk
w:quiere	2DgVF0
w:quimper	JIBDAj
w:quince	DKAMHe
w:quindi	ZKW0/O
w:quoi	NFEDcF
w:quot	LD@KBc
w:quota	g63U3K
w:quotation	5I3M@s
w:quote	_<1@3a
w:r	WaG@5L
w:ra	HJ=KAi
w:rabi	,3P7jD
w:raccomandata	5HA^VP
w:race	WE4J4X
w:raffle	2G6F[i
w:rahul	KONM?d
w:railcard	EEkI>7
w:rain	0A3E1y
w:rais	-C<FSr
w:ran	=J0JCq
w:rang	EOKNIc
w:rappel	C;OERa
w:rata	aa,G2E
w:rate	VMR@=R
w:raten	aHGMW@
w:rather	X8Yf9B
w:rating	WL>KXH
w:raus	5T;?Xa
w:ravalement	aCGN>Q
w:ravi	OLAH5a
w:rawcliffe	VL;LGa
w:ray	@IXJCY
w:raymond	[>[FHL
w:rc	<B_FYJ
w:rd	^Q2B8O
w:re	S78AJ[
w:reach	L4aLGR
w:read	);;?cl
w:reader	8U[JTF
w:ready	DL'CXa
w:real	X>:FSN
w:reason	6HUChA
w:rebate	JC4E6f
w:rec'd	F<>@?e
w:recargo	X9U;:N
w:receipt	H?;AT^
w:receiv	A>:OKl
w:receive	G@YNMO
w:recepción	[;GP^:
w:reception	ZHGV:Y
w:receso	9J;MHn
w:recevoir	3@a=Z[
w:recevon	dH;OB6
w:recevrez	.ADE;s
w:rechnen	[EACR;
w:rechnung	OFLG;a
w:rechnungsabschlus	EEDFDd
w:rechnungsdatum	D;@FBg
w:rechnungszeitraum	CJILGf
w:rechtzeitig	AMa?Z?
w:recibido	5>OLHk
w:recibimo	PE;IYS
w:recibirá	1DXG:e
w:recibo	Pq#M;=
w:reckon	SEKG;T
w:recommandée	GG_XQ9
w:recommend	:FaF4I
w:reconduction	2:Tf1H
w:reconduit	1VGa5W
w:reconfirm	7N^Ga@
w:record	@:PCFa
w:recordamo	W@RY6G
w:recover	Ua^HA9
w:recovery	aI?KCH
w:recuerdo	GIaE_<
w:red	(A[=O^
w:redeem	DER=1a
w:redevance	VAMH?Y
w:redirection	LNcNN?
w:reduc	fHWIBA
w:reducción	qC:B;6
w:ref	B@MG@c
w:referencia	]MaLK9
w:referr	=L]EXB
w:refresher	7C^C3X
w:refund	&=28R~
w:refus	a5fJ?7
w:refusé	C?IMKf
w:refusée	U3Y>:Z
w:reg	UI;E2f
w:regalo	=Kk?4L
w:regel	ZE[;X:
w:register	>2G;jT
w:registrar	SF8FGb
w:registration	j6a@):
w:registro	5BVMUN
w:registry	VG8D]G
w:rego	L=hC6F
w:regolamento	HJPE;c
w:regular	Yf9H0=
w:rehearsal	C@5DX[
w:rein	j?LJK6
w:reiseversicherung	EEV?CQ
w:rejeté	84BLJs
w:reken	VX?8(V
w:relative	II9GJh
w:relativo	CB;KZZ
w:releas	D?'G3n
w:release	H?7G9f
w:relevé	654=Um
w:relief	BLdL?C
w:remain	mGXK35
w:remainder	lC9N=@
w:remboursement	[<AHAQ
w:remboursé	8?8>:u
w:remercion	aKECZ8
w:remettre	nD.;EF
w:remi	A@1Z;k
w:remind	TJmTC4
w:reminder	,CF?Fu
w:remise	/=;?Yg
w:remit	^G8F9M
w:remov	4ARCXV
w:remove	8JCAaW
w:ren	;BXGEP
w:rendez	HH:BK[
w:rendre	R8/9t+
w:rendu	5W<G;c
w:renew	:P]l;=
w:renewal	@Jcg,>
w:renouvellement	1[9hC@
w:renovación	%TSb@B
w:renovar	=HO>bD
w:rent	hA7@HL
w:renta	?H@A:k
w:rental	1oZDK<
w:rente	4ZYF>M
w:renueva	.aK^9N
w:renvoyer	?J>@eD
w:renvoyez	-GWK_H
w:reopen	+G7G6{
w:repa	K@>KEf
w:repaid	WJ?JAV
w:repair	-BJ=+j
w:repart	AEC]>Y
w:repay	dG=C9G
w:repayment	~/*=,3
w:repeat	CJaK>V
w:replac	.CSC0p
w:replace	XEOE7Y
w:replacement	aAEQ0L
w:reply	A@=FXZ
w:report	<?LBY]
w:reprend	6=YA7]
w:reprennent	GXEK<[
w:reprise	EF=BZR
w:request	J80N[]
w:requir	S8g/N;
w:requirement	5N<MEp
w:reserve	?I7F5m
w:residence	@IaHBN
w:resident	1@VR5W
w:residential	GNBNJf
w:respect	?MZOMS
w:respinto	U5FLJe
w:respond	2I1D8q
w:rest	xQK:O)
w:resta	AR2q%S
w:restano	Wa>ZB2
w:restaurant	>LYF9U
w:restbetrag	jaC=C0
w:reste	]WAX@L
w:restent	bG:G6S
w:resterà	BL<DaG
w:restez	?KZACV
w:restitution	HI<F9g
w:restmüll	>CFNHn
w:resto	x35D;=
w:restzahlung	S38J<[
w:result	N<J@9d
w:resume	VH>H=a
w:resumen	DCDLId
w:retail	@IBLDl
w:retest	EIMKd:
w:retir	BJ7J=o
w:retirement	=FENIh
w:retirer	?K:Ak7
w:retiro	>HCZA_
w:retour	=<JVK]
w:retrait	4l5G>O
w:return	8:?Jaa
w:rev	6C9JZY
w:revenu	@BDHZV
w:revenue	]?8F9N
w:review	*3*;Wy
w:revis	:I>LIk
w:revisión	9@D@P]
w:reward	4CaKHQ
w:reye	TA=>UN
w:reçu	66OZAg
w:reçue	8@1]U[
w:rhône	GIFKFh
w:riceve	;JAH^S
w:riceviamo	PLBB@]
w:ricevuta	@W<H=e
w:ricevuto	CE9EBn
w:richiamo	aB<FVA
w:richiesta	GKDL=h
w:riconsegna	CK;GaO
w:ricordiamo	;DVF[J
w:ridgefield	KJkMJ5
w:ridotto	[H=I<Y
w:riego	DIGL@b
w:rien	/ddT'I
w:riesci	^K@Ga=
w:riesgo	^IDJ>Q
w:rifatto	OL5HWY
w:right	XPU3QD
w:rijbewij	NOkLH5
w:rilasciata	B?UH5^
w:rilasciato	DCHJ6o
w:rilevata	?H?K7s
w:rimborso	9FAY;c
w:ring	f>)HDW
w:rinnova	;X^A2L
w:rinnovata	NLAa>X
w:rinnovo	6M#iTS
w:riparte	?YL[?K
w:riscontro	>JaFYA
w:rise	Y;9C>b
w:risposta	8N6Va9
w:risulta	IQLD>^
w:risultano	BIFMFc
w:ritirato	=E<J]Y
w:ritiro	=HFHZQ
w:river	<LTLVO
w:rivièr	GJ@LDd
w:rk	s6?H=.
w:road	G;V@FW
w:roam	;D=KGm
w:rogamo	~C3GE"
w:rois	?GFL;n
w:roll	1a8VSa
w:roma	:BUD5h
w:roman	:GCK;m
w:rond	Oc>8II
w:roof	BALBCc
w:room	<<Q:n@
w:rosario	;DDMGl
w:rosenmontag	>F7H]O
w:rota	3IOGN_
w:round	R?3BT]
w:route	>E.[iQ
w:rover	CMRM>a
w:row	Q7PD3[
w:roy	BMAFJe
w:royalty	YH@K@Q
w:rozeboom	;BUI=^
w:rs	eP"O:P
w:rt	:FHLFi
w:rue	ZF=G;W
w:rufen	;KULXK
w:rugby	?K@JbG
w:ruht	LK;IGi
w:rule	=GPHbH
w:run	M2KBbL
w:règle	YK?D=T
w:règlement	_Ka64@
w:réception	9?8]@a
w:régler	o?<8AA
w:réglez	l<@5;A
w:réglé	?W[BBP
w:réglée	)S?GAf
w:régularisation	MKANLc
w:réouverture	DGCL9j
w:réparation	jDLIC>
w:réponse	5I.Mo9
w:réservée	AGaCSI
w:résiliation	>PTd4<
w:résilier	:IMX3V
w:résiliez	8IXd=8
w:résilié	b7H-:[
w:résultat	=GcC:J
w:réunion	;H>IRZ
w:révision	;=9DgP
w:rôle	ILJNJa
w:rückgabe	6?2=n@
w:rücksendung	:I;A^V
w:rückzahlung	(A8FAx
w:s	MN_>KF
w:s'achève	FErC@-
w:s'arrête	>Eh[<6
w:s'il	iEAFM7
w:sa	?;M>YW
w:sabato	27S2i=
w:sabrina	?E9G[U
w:safe	Q?QJ7V
w:safety	@JgI@>
w:sagen	NF:cR9
w:said	V<7A4g
w:sailing	ENJMJa
w:saint	>F=K:p
w:saison	5A=U3g
w:sala	>DVDGZ
w:salari	<_?MHP
w:salary	4U(GSl
w:salda	[a:KE?
w:saldare	qC?C97
w:saldata	EB=IFi
w:saldato	aDCGHG
w:saldo	S:GE7c
w:sale	5J)B2~
w:salida	-?+BcL
w:salle	0>1?_Z
w:salt	:H=JbR
w:salvo	:PPn2?
w:salón	UA=HTP
w:same	PaLI?N
w:samedi	GB:<eI
w:sampl	GMAMCd
w:sample	CI:KWa
w:samstag	R?00OZ
w:samt	=LAX]E
w:san	F@B<UV
w:sans	S7XE^@
w:santa	EK?LAk
w:santé	JI4Jaf
w:sapere	4Jb9PP
w:sapin	?JBHRZ
w:saranno	6aA=<Q
w:sarà	QSR2PN
w:sat	G:A:fF
w:saturday	XC3?^H
w:sauf	D@ad;7
w:sauna	JKAJ<f
w:save	/B.E7w
w:saved	0d=KAW
w:saver	3FhI@@
w:saving	@aED8Y
w:savoir	:M<i?E
w:saw	4FVJ?a
w:say	HaPeZ/
w:saying	5KGOHm
w:says	]3M9VG
w:scade	]MU:Y,
w:scadenza	_SUH19
w:scadenze	n5;FE3
w:scadeva	6B:KCn
w:scaduta	D>AJHk
w:scadute	8EDNLi
w:scaduto	;H9HVb
w:scaffold	1E9G5s
w:scala	8B/GaT
w:scale	=F7J=s
w:scan	-A.?aX
w:schautag	CKENIa
w:schedul	_e2@/8
w:schedule	S2/@aN
w:scheme	1@Sa0a
w:schicken	?FdB[:
w:schilder	EI;Z5b
w:schließt	DEm;;5
w:schon	KU4=4l
w:school	=<WAgC
w:schreiben	]CHa7B
w:schriftelijk	FHbV:4
w:schriftlich	7CB^b,
w:schrijven	?~&K*/
w:schutz	BEgJH:
w:sconto	_CXI9C
w:scorso	=a0Xa5
w:scout	JFHI2f
w:scrap	UK<LFV
w:screen	2BVBaL
w:scritta	JLaS;3
w:scritto	5E4E>o
w:scrutineer	8M7Kn6
w:scuola	:GST<^
w:sdd	<eFI:B
w:se	HaWKAF
w:seal	5D[IEO
w:search	?I9K<l
w:season	D1TY?Y
w:seat	o63/[>
w:sec	AIKLBg
w:sech	7D[4=a
w:second	y6*B"I
w:seconda	YF3BNU
w:secondo	cI^GX0
w:secretary	OEHZX=
w:secretaría	YI:?6_
w:secrétariat	dLEF?A
w:section	>CRCTR
w:security	>BfEKG
w:sede	7G2B]W
w:sedute	CMDOMe
w:see	b;RD4P
w:seed	HAP@<g
w:seen	RF0>Ef
w:seguir	+Ee[3E
w:seguito	EKSV;U
w:segunda	eCBB[7
w:segundo	]B;I=S
w:seguro	L0=G4i
w:según	7;VD;[
w:sehr	KH;JUT
w:sei	:;J[0c
w:sein	f66bV3
w:seis	49a[3R
w:seit	>@/@9~
w:seizoen	K<WaP:
w:selbst	aa=.^E
w:self	aI<FA^
w:sell	>CVS2Z
w:seller	DH<G9e
w:selon	HYAK?T
w:semain	^FGB6R
w:semana	5J:UQc
w:semester	KC6WXX
w:semesterferien	ENINEa
w:semestrale	WE<FXI
w:semestre	;Z_ROL
w:sempre	N_ZH=:
w:sender	FH<GYW
w:sendung	=MHJ]W
w:senior	ZGYG4K
w:sent	<;*BFz
w:senza	a@XOK:
w:sepa	5[=C;O
w:separate	?LXMEW
w:separately	AKELAf
w:september	>IaFUH
w:septembre	<^_KH?
w:ser	TBg;U5
w:sera	=cS>6Z
w:serv	-BOaMS
w:servic	,?X@D^
w:service	A3^AJW
w:servicio	>7Y73^
w:servizio	ZC3J6_
w:será	.YX7CX
w:ses	UF9HZK
w:session	L:OBTO
w:set	Za<60U
w:settembre	9T]CDW
w:settimane	5:aEPN
w:settl	H;3?#s
w:settle	~=':"8
w:settlement	n:/A3=
w:setzen	y=;A?(
w:seul	;Rj>F?
w:seven	aCDJ9T
w:sewer	QGYJ>O
w:sex	KNENLa
w:señora	WF;O>^
w:sg	LO@OHd
w:sgd	^H:M:I
w:shar	L8.DdR
w:share	YNMC2R
w:sharma	HNLM>f
w:sharp	HL=K9m
w:she	SCaK@N
w:she'll	bLU>ED
w:she's	VB9FaK
w:shed	-@aG>c
w:sheet	GE6A_T
w:sheila	V=AKCR
w:shelf	4DEEgH
w:shift	MGRI7V
w:ship	P82G:]
w:shipp	XIBM@Y
w:sho	FLJLDa
w:shoe	9FBJaS
w:shop	U8c75L
w:shopp	QHVG9R
w:short	'GDEYa
w:shot	=F3JWX
w:should	R?G4K]
w:shout	.GFV^M
w:show	FF7=Wg
w:shown	@:-:Vo
w:showroom	IN:OKi
w:shut	U=PB:V
w:si	M>RaTA
w:sia	e=?^=7
w:siamo	3?;?+{
w:sich	7NSHZT
w:sick	;L^NNY
w:side	JF0C1m
w:sie	]G@QSC
w:siempre	IeOKP?
w:siete	9LABZ[
w:sig	8G<KAr
w:signature	19E;Ub
w:signé	8=W:QX
w:signée	4I@?n6
w:sigue	->F][J
w:siguiente	'[R>3X
w:silver	2FXF2W
w:sim	@<IA9m
w:simple	<JaT?E
w:simply	4fO[BI
w:since	-@QFJl
w:sind	P:HKH[
w:sing	>KBK>i
w:singapore	1?0I[S
w:sink	0DWKEV
w:sino	S@e?5=
w:sinon	=Z.YRQ
w:sistema	4V_G;Z
w:sister	GI;HBh
w:sit	nV2A.P
w:site	UST?QH
w:sits	UJ<JKW
w:situation	bK>FCL
w:sitzung	IDXF:a
w:six	?>J>hM
w:sixty	5D@NHo
w:size	TLCN@a
w:skip	K@Fc9Q
w:skonto	gD=FBC
w:sleutel	096<fN
w:slip	R@aVW.
w:slot	6ER3Va
w:sluiten	X3]DU8
w:small	OG/J:f
w:smart	;GBIZZ
w:sms	NZ8ZPF
w:smt	LO<NMf
w:sneek	<A8L>t
w:snow	OH6I5h
w:snowdrop	9LANAj
w:so	XFO?MN
w:social	M;-E[W
w:sociale	Q89V]P
w:society	ZJCJ@O
w:socio	;G>VQ_
w:sofa	KE5IXX
w:sofern	OGCaAO
w:soin	UD=J:d
w:soir	8CaPW8
w:soit	u9UEK'
w:sola	.bS@=N
w:sold	8D6ARq
w:solde	a@U>7F
w:soldé	c?AJ?D
w:solicitor	b?/C5U
w:solicitud	4EXLRP
w:solito	?V]LKH
w:sollecito	0=5G4y
w:sollte	eCTX:1
w:solo	"AS(Ti
w:solution	CL:[DZ
w:soluzione	fSKHE<
w:solène	@D9L?q
w:some	HG7AMm
w:somebody	BJM?_R
w:someone	;IX>WV
w:someth	2GYCJa
w:somit	HCcC?L
w:somm	@K>><j
w:somma	]736=^
w:somme	_HB-DO
w:sommer	IN:NEi
w:son	a<Y-HH
w:sonntag	BF5VXQ
w:sono	TaWO+C
w:sonst	FT3[NT
w:sont	Z33IaH
w:soon	9I>I=j
w:sooner	1KaAPW
w:sorry	]>J@)V
w:sort	aDG@*W
w:sorteo	?HDJ9h
w:sortie	KG9D_L
w:sospesa	V9H@9]
w:sosta	LMIN>e
w:sostituzione	GLEHbB
w:sotto	TC<A7Y
w:souhaitez	INEbBG
w:soup	=G?LQZ
w:sous	_FKC:Q
w:space	=LSLYN
w:spare	4DSFFa
w:speak	MLXK@P
w:special	=J0I]b
w:specificatie	8BIF@k
w:spedito	AGCG>j
w:speed	IJ=H>h
w:spend	'Ck?GK
w:spent	TAeE.>
w:sperren	YC=BEV
w:spese	]C?O[>
w:splatnosti	eE@E;@
w:split	mFAKV0
w:spogliatoio	IN@IFc
w:sponsor	7D;L[g
w:sport	EEV>aG
w:spot	RKYI>N
w:spouse	GMGLHa
w:spread	a=>>PM
w:spring	TG<>7_
w:spätesten	Y9Ib>F
w:square	PC5G9^
w:sr	QL6JAc
w:staan	YV/<:T
w:staat	LI;=T]
w:staff	G>7>Bk
w:stage	mH6H7<
w:stair	@J;LYY
w:stall	?INH=_
w:stamp	U<S;BO
w:stand	aCMJ?P
w:standard	<CYC8V
w:start	X88>Kd
w:stat	;NaKZA
w:stata	;>9LCs
w:state	9?PB6j
w:statement	1C1JO~
w:station	LD==Lf
w:stationnement	KFWI<U
w:stato	:<6AOk
w:statt	3U-?Q_
w:statu	.?dB3R
w:stay	KTe6<J
w:steed	?M@MKi
w:stefan	FLaM>K
w:stehen	8G:??l
w:steht	;D<G8q
w:steigt	@E<LFi
w:stellen	1@9@eS
w:stellplatz	7Kl>I9
w:step	TE8E[L
w:sternsinger	@LJNGh
w:steuer	JMDOGc
w:sticker	4Ml@3D
w:stijgt	?A5I=p
w:stilzwijgend	C=i:BF
w:stitch	+>8F[R
w:stock	2G.@:{
w:stocktak	XN;N=]
w:stood	9F;Ka_
w:stop	KCZkC8
w:stopp	/2M8ag
w:stoppen	9A;eMM
w:stopt	N4a_-?
w:stor	;IRK=c
w:storage	G<nAQ9
w:store	F6[;cE
w:storey	JM=NFe
w:storniert	4D;<Cq
w:stort	eW;J;:
w:storten	sB?=58
w:straat	BH<G9h
w:straight	ND;GWa
w:straße	]8:D:Z
w:street	(D9CIs
w:streichen	AI<F@h
w:strike	8D6KEu
w:string	6HYGYI
w:strom	M@7A9f
w:stroom	f;JB@H
w:student	<8N@Gf
w:studiedag	<FAI3r
w:study	HNgME;
w:stuurden	HGCL?g
w:stuurt	8I]NVJ
w:su	;WX?WM
w:sua	?3WGG]
w:sube	ACDCFj
w:subject	JILG<_
w:submit	=KACaL
w:submitt	FF7C[V
w:subs	fEUC3A
w:subscription	D_gJ-@
w:successivo	=_GZV=
w:such	CI+E=v
w:suffit	4FLaPB
w:suit	jDA<L=
w:suite	DK7a0h
w:suivant	5a7G;^
w:sul	DU+=R[
w:sulla	-jC04X
w:sum	uE#?'F
w:suministro	iD:A7F
w:summary	8C4JKs
w:summe	RN;CBS
w:summer	K@;AcT
w:summon	NL2GdJ
w:sun	3?.DZY
w:sunday	ZJ'O_K
w:suo	0MiFRD
w:supper	8F9INm
w:suppli	@KiK=?
w:supplier	KJ<G9a
w:supply	A@6A3y
w:support	C<b@1O
w:sur	Ca:1UV
w:surcharge	dF4G9I
w:sure	rN=H18
w:surgery	XG?C(c
w:surplu	TI<J?W
w:survey	?F2Hba
w:surveyor	KM=NJe
w:sus	/?3U[Z
w:suscripción	K9S_8H
w:suspend	XH@GVK
w:suspendu	JFP@<Y
w:suspensión	aC>E<P
w:svp	aK4LU9
w:swap	C>PQaC
w:sweep	6Fd?<L
w:swept	9H<MBt
w:swim	CLWI>S
w:swimm	AKGI6d
w:switch	"/MiHT
w:system	RG8DWS
w:sábado	8@5D^T
w:séanc	MKBOLe
w:séjour	CAQJdB
w:t	P>JQLT
w:ta	K^]=X8
w:tab	]H=L:L
w:table	KF4AaS
w:tablet	3D[D[E
w:tacitamente	IJbL<E
w:tacite	HA[3EX
w:tacitement	J=?DGf
w:tacito	JDEGJd
w:tag	CZE_a;
w:tage	2@aB2^
w:tagen	B?NB>b
w:tagliando	OF;?d6
w:take	ZH>UFP
w:taken	FYH@MW
w:taking	o36AZ;
w:tale	VFOF=U
w:talk	QD^D5S
w:taller	Z>EBGR
w:tan	>JFY6f
w:tank	SAaEc4
w:tante	FF?ESZ
w:tanto	@[PJ=U
w:tap	_G9HKQ
w:taquilla	9JcM?:
w:tard	Y<GYOD
w:tardar	e7+UP>
w:tarde	c/G]J;
w:tardi	S7/YaA
w:tarif	IJL85a
w:tarifa	>@RB>a
w:tariff	D?gG<A
w:tariffa	DKc8RG
w:tarihi	eA5E;A
w:tarjeta	NbH=9I
w:tarn	5H>MaL
w:tas	KNIOEb
w:tasa	]P?KIM
w:tasker	<GEGTg
w:tasso	7FjFE=
w:taufe	@IEN9m
w:taux	L@cHC@
w:tax	_FR:5P
w:taxe	E^>G<U
w:taxi	RF[I6N
w:tb	=G]II[
w:te	RQ.RHY
w:tea	P@2CR[
w:teacher	3GOD[Q
w:team	T6N>ZJ
w:technician	7H:HXZ
w:technicien	<AGC]M
w:tecnico	AA<FeC
w:tegen	l8J6JB
w:teil	j<9a76
w:teilbetrag	QGBF@O
w:teilen	U>TNa?
w:tel	DNCMHd
w:telefonata	?XWQ@I
w:telefono	HJBSEa
w:telefoontje	AI__87
w:telephone	JC8C:b
w:television	]MbMN9
w:telken	FY[[D6
w:tell	"JBag<
w:telt	FC@B7l
w:teléfono	(@VYPE
w:temp	aA]F=>
w:tempo	ZCI9OL
w:temporada	0]WB1N
w:temporair	=KEAe@
w:temporary	2IcE5I
w:ten	W6MRLN
w:tenancy	<@aC=Q
w:tenant	E<IK]R
w:tenant's	<F[G>S
w:tendrá	PEH<WV
w:tenga	:A@;cR
w:tengo	VAf@3@
w:tenth	hB6E2G
w:tenzij	ZDHi87
w:ter	;DTGXO
w:term	Q>hIFC
w:terme	8;sA86
w:termijn	b[V>2<
w:termijnen	V[HIZ:
w:termin	l070GD
w:termina	BJgDF@
w:terminado	BHGLGc
w:terminal	VD@Eb?
w:terminan	@TbF?>
w:terminant	BPQE@U
w:terminat	=@p=5@
w:terminate	@DdV;F
w:termination	YLY=CG
w:termine	a<hE?:
w:terrace	?G9KXU
w:terrier	>JIMJf
w:terug	8RCJkE
w:teruggaaf	0GMNNo
w:terza	nAFNI6
w:tessera	U?eA@<
w:test	(=CDXe
w:tetanu	AK[J>[
w:text	"WPWaL
w:th	R<LEZP
w:than	ZBONZ;
w:thandi	aJMLDD
w:thank	O@:D8i
w:that	SKbTJ<
w:that's	jNTR@2
w:theatre	7BY@=V
w:their	O@.PV[
w:theke	kI?DG4
w:then	[AfCH9
w:there'll	7MZH>]
w:there's	;K;SKh
w:therefore	^:PFCL
w:therm	@JCM=k
w:these	S5aH?D
w:they	8Wc?TB
w:they'll	2D_Ee5
w:they're	_CXC[8
w:thing	3aOB^C
w:think	/ALHv:
w:third	rB+DP4
w:this	TSR>GS
w:those	q;IGI:
w:thousand	1KPMFe
w:three	Y.B6OX
w:through	@@bE2V
w:throw	7I=K<r
w:thru	:6c>3M
w:thu	7B8CkG
w:thui	;H;DWT
w:thur	E<N@TS
w:thursday	Y99Qc@
w:ti	MaJ7WF
w:tick	VF3BgB
w:ticket	59R1dT
w:tie	5DWCYN
w:tiempo	eG2c*=
w:tien	DZ]LJ;
w:tienda	QB?A[P
w:tiendra	FG>J;i
w:tiene	RR@TSN
w:tienen	GK;HFg
w:tient	>L=C@i
w:tier	GaU>8I
w:tijd	N@[:b8
w:tijden	OODNEd
w:tijdvak	HN9NHl
w:til	6J_CPW
w:tile	7LZ?YQ
w:tiling	M>8MFa
w:till	F=[BNR
w:timetable	6F3A:u
w:tin	eF:IT>
w:tip	GDMG=]
w:tipo	8FdD<J
w:tisch	DJ=XDc
w:title	IG4GYU
w:titre	CENE@_
w:tochter	KKbMIG
w:today	B=NA1g
w:todo	N^@Q&W
w:toe	@KWC=Y
w:toestel	HMENKa
w:together	N__J6?
w:token	_KVLE@
w:told	FB.O?r
w:toll	9YMBTX
w:ton	:QBOaX
w:too	F];AbJ
w:took	K=SG8X
w:tooth	@JPNH[
w:top	XZG>%R
w:tope	f74W6A
w:torna	6JO4cA
w:torneo	VH=H_B
w:tot	=<XLIZ
w:total	LRI?:]
w:totale	HbDHGF
w:touch	.KJY3e
w:toujour	/EMIFl
w:tour	BC:E+t
w:tournoi	N?5E8j
w:tous	:CZHNO
w:tout	E7d5JM
w:toute	E:O<>d
w:toward	RQP>[C
w:town	HB5G9o
w:tra	DCRJcB
w:trabajo	;@WF=_
w:tractor	a>6H_C
w:trade	?G]A<T
w:trae	7@5<iL
w:traer	aHACY:
w:traffico	OOFNKa
w:train	5?LO?i
w:traitement	EaJNJL
w:tram	;KNJ?a
w:tran	YGVI?G
w:tranche	h?4C7C
w:transaction	@C9H6o
w:transfer	H>VE?_
w:transferencia	V+3;9[
w:transferr	9?DNKi
w:transport	QV=H<W
w:trascorso	SIM:9_
w:travaux	[?=I8V
w:travel	8@d<WH
w:tre	R;W6bC
w:treasurer	l=EB(G
w:treat	@DA>Pc
w:treatment	-@MAaW
w:tree	3?:FTd
w:tregear	BDKMHa
w:tres	V1H?TT
w:treviso	EK<K8o
w:trial	OSPU6O
w:tribunal	<I>F9m
w:tried	:<JNIq
w:trim	BKILBf
w:trimestre	OJP8KT
w:trip	E>_=9T
w:troi	9QYQ1b
w:trop	e9AMCE
w:trotz	KNGMLa
w:truck	AIKD8d
w:trust	EBbE1N
w:truste	YK>LWD
w:try	i72E5K
w:tt	ZAbI9<
w:ttc	Ea;EHU
w:tu	Gfg*;>
w:tua	QYHB<Q
w:tue	6D7F]Q
w:tues	bC6EXD
w:tuesday	ECCNaP
w:tuition	nDAJ;=
w:tun	6^OPLP
w:tuned	4E>LDr
w:tuo	3WZZGB
w:turkey	WFEK;a
w:turn	S?Ii&N
w:turnhalle	AM>HCj
w:turno	6;LC2l
w:tus	>8cFBM
w:tussen	/7':bZ
w:tutti	AAcA>H
w:tutto	_UQ<PA
w:tv	UE@B6b
w:twee	kKJ9G=
w:tweede	aV1?%V
w:twelve	+B[Z8T
w:twenty	MLXG:Z
w:twice	HBaL=R
w:two	;HYFaM
w:tx	UJ<MEY
w:txt	^FJM@M
w:type	5>:JCr
w:tyre	=JHJAa
w:técnico	=B=Fi<
w:téléphone	KWYAT@
w:término	9?tRM-
w:u	T?UMOL
w:ue	?F_J@H
w:ufficio	5ET_QG
w:uhr	/3>KqF
w:uit	7+X^DR
w:uitbetaald	?G?IDi
w:uitbetal	237<7w
w:uiterlijk	_:=WV?
w:uiterste	d+6a5>
w:ultimo	^CJJ+P
w:um	N?<[QQ
w:un	=BRX=[
w:una	MH<TE^
w:und	WCbK>L
w:under	TFWU=J
w:une	4aa7MP
w:unica	i><G=M
w:unico	1<JLMq
w:uniform	NF?DGZ
w:union	P;IICZ
w:unit	F8f>>O
w:university	PBcK;C
w:unles	bJljI"
w:uno	;H[7KX
w:unpaid	aE.B7U
w:uns	K?Ga_<
w:unser	R<V5HZ
w:unsere	2R1FMo
w:unserem	lBS;?5
w:unserer	BFU7Ga
w:unten	[Z[A<9
w:unter	=FQa?A
w:unterricht	YA5?XK
w:unterrichtsvertrag	=Cc=>N
w:unterschrieben	Ca<HYI
w:untersuchung	8GFJCo
w:until	A<aDDa
w:unus	;LaKLS
w:updat	5?^?<Y
w:update	F8:AQc
w:upi	0PYE8a
w:upkeep	SE5G?W
w:upload	1I3BwA
w:upon	ZFbE==
w:upper	>D=K?o
w:upstair	>K9J4q
w:upto	d;YE7A
w:ur	GBm>DD
w:uren	CDhG?>
w:usage	AM9MEn
w:usd	SUNC9O
w:use	HBg,LF
w:used	/;k<"a
w:user	EK=L:f
w:using	J9V=]M
w:uso	6Hf@CK
w:usted	X'FDJa
w:utc	BJFY:[
w:utiliser	9L[?UB
w:utrecht	FF<KCh
w:uur	(5FQu=
w:uw	3SYA_R
w:v	E9Q@Dc
w:va	V4MNZD
w:vacacion	1]RE0Y
w:vacanc	XI7XLO
w:vacat	4JmG9A
w:vacate	DMXaE5
w:vaccin	7FUK_N
w:vaccination	1@L@aN
w:vaccine	4=)?4z
w:vacuna	@H;LZV
w:val	EIDNBh
w:valable	5=X<GW
w:vale	%9bHPN
w:valentine's	>HBHBc
w:valeur	7]@GHO
w:valid	6@VGBZ
w:valida	RXa@5>
w:valide	BILD@[
w:validez	<DjD<?
w:validity	=?a?KD
w:validità	=Bh<>@
w:validité	?DeEAA
w:valido	KBaB;G
w:valley	8E4L?s
w:valor	7B?9fU
w:valt	D:i?5G
w:valuation	8F7H^R
w:value	,98?]l
w:valuta	>a4>8Y
w:van	JaS=IO
w:vanaf	4MD9Ne
w:vanwege	HA9a@a
w:vanzelf	7]_8@G
w:variable	6HiJJ=
w:vast	K=VYBO
w:vaste	EGO@?^
w:vat	:Ul;84
w:ve	8ISa7J
w:vece	d:?I@H
w:vecino	YH]:AG
w:vehicle	J=aCGF
w:vehículo	>C_L@H
w:vence	bJa;*5
w:vencida	6@ALZa
w:vencimento	TW5EGK
w:vencimiento	ZPX:N9
w:venció	FC8KEj
w:vencía	=BENKj
w:vendredi	N<QXNL
w:ventanilla	gEa9=4
w:vente	FK=J4r
w:verandert	EI:>=m
w:verano	=IPH3]
w:verbale	CJCFNa
w:verder	:dRE:A
w:vereinsheim	WA;WKK
w:vereinskonto	eIX=@6
w:verfällt	*<z<21
w:vergader	<BCJ9m
w:vergo	EIILMb
w:verifi	JN@NId
w:verification	FNBN8p
w:verkauf	@HFMCe
w:verlengd	97RQ5^
w:verlengen	9>QaZ7
w:verliert	HGeHC=
w:verloopt	66gB6G
w:verlängern	=KJaU5
w:verlängert	6LPO0a
w:verlängerung	:ASYCT
w:vermeld	jHEIB9
w:verrà	[hB8R4
w:vers	169EQk
w:versamento	Y6=@>R
w:versammlung	AH=KGh
w:versare	i@:@;C
w:versata	*:BEFy
w:versato	T::?6^
w:versement	L<M9bQ
w:verser	~H37"#
w:versicherung	X@HLKU
w:versicherungsbeginn	DFFI;c
w:versicherungsteuer	>KKOOd
w:version	:=AE<n
w:verslag	FI=M<n
w:verso	SF=Hg9
w:verstuurd	BE2A9r
w:versé	LR3=6^
w:versée	36:?>t
w:vertrag	G;TOBU
w:vertragsbeginn	FB3>Gr
w:vertragsende	>:b]95
w:vervaldag	_a.9+M
w:vervaldata	aDFNKD
w:vervaldatum	RWM:6I
w:vervallen	-8WCZN
w:vervalt	W*kB5=
w:vervangen	=>UFRW
w:verwacht	XA@LAa
w:verwachten	n9DGh%
w:verwendungszweck	lE@IK7
w:very	cA0B]:
w:verzeker	R7OS:R
w:verzichten	TI1f8Q
w:verzoeken	jLKGB7
w:verzonden	5C8A:y
w:vet	BKV=XP
w:veuillez	WE@>]3
w:vez	2aHA;Y
w:vi	[U?PQE
w:viene	IOP-k@
w:vient	;EWCAU
w:vieren	<=4AdJ
w:viern	^C3[X9
w:view	@E=GIh
w:vigencia	]9b@9?
w:vigente	5E];SI
w:vigor	5@VE2_
w:vigore	@B3D6p
w:vigueur	SAIE7a
w:villa	AMCNGe
w:village	6I[J]B
w:vindt	<[9H;]
w:violation	DJDMHf
w:virement	H-888l
w:virer	lCDID6
w:viré	93JLIt
w:visa	@aF<-b
w:visit	9=OCYa
w:visita	2?NTXQ
w:visite	I;R:OS
w:visitor	HLdMH?
w:vivienda	YCSF=M
w:voce	@KW^6O
w:voi	3I6_IZ
w:void	-<_4aR
w:voisin	7F9?5m
w:voldaan	5/=A4y
w:voldoen	e7:?6G
w:volgende	]R:<JM
w:vollständig	TI=E>^
w:volstaat	=JZ^:7
w:volte	RDBK9W
w:voluntario	a<2DCO
w:volunteer	>NIM[V
w:vom	=EDFKo
w:von	GYL>=Y
w:voor	FE>LO_
w:voorjaarsvakantie	FK<K;i
w:voortgezet	IKa[G4
w:voorwaarden	GI>K?i
w:vor	JJPQ4^
w:vorau	RDX>=O
w:voraussichtlich	8?YH:Y
w:vorauszahlungen	y8EEE(
w:vorbei	4DfDPD
w:vorher	LCo9U)
w:vorige	7SBFE_
w:vorliegen	EF3^LS
w:vormittag	CNKNMb
w:vorschus	V@DIAX
w:vorstand	<AUUSJ
w:vos	VQU8MH
w:vostra	CJcE/M
w:vostro	8HbJ@X
w:vote	?G6:oO
w:voted	KG<LBe
w:voting	aJ?J;[
w:voté	_FJM>G
w:voucher	7E<Eae
w:vouloir	hLBDB;
w:vous	MP>VRP
w:voyage	:AaGWC
w:vr	@AEVKX
w:vraag	IGJ9h<
w:vragen	]?^JBA
w:vrij	>H7?Dm
w:vrijdag	V2T9d8
w:vroeg	9B]EAR
w:vto	j3XIB5
w:vuelta	8I6C[a
w:vuelve	C^=IDQ
w:vuol	YEJ<aE
w:vuole	NFMn@-
w:válida	8De@>E
w:válido	9FXN9T
w:véhicule	PK?>VU
w:vóór	U2FRd=
w:vôtre	=GbFVA
w:w	A;T>YU
w:waarde	BHCM<g
w:wage	YR,DKN
w:wait	ZBL8CR
w:walk	*AXE_V
w:wall	>FSJUY
w:wallet	^:GA<X
w:want	fB3QRD
w:war	@L0?Hn
w:ward	9C8K:v
w:warden	AKbGAH
w:warehouse	@KFNEg
w:waren	>IBFDh
w:warm	RKAAg=
w:warn	DKVI@a
w:warranty	<=b?KF
w:wartung	8?[CPS
w:was	&A5E?~
w:wash	:HMK@e
w:washington	4JkMJ8
w:wasn't	8MENDp
w:wasser	Y54F9e
w:waste	O>VH;W
w:wat	EDM_8K
w:watch	-WS=4a
w:water	QIK@/b
w:wattle	DL:LBh
w:way	@^6AKd
w:wdl	EJJNKa
w:we'd	dACPFG
w:we'll	Sl8HNF
w:we're	d6<?OO
w:we've	E0RCQa
w:weather	5GYI7a
w:web	4G5NWh
w:website	>?fCX>
w:wed	S:6>aG
w:wedd	<;6GPj
w:wednesday	K?)EY[
w:weds	[BCL_@
w:weekend	7C.=0}
w:weekly	0CaF=W
w:weer	75WUXL
w:weg	F=^JOJ
w:wegen	FDLA,m
w:weggooien	FIDKGb
w:weight	<IBH?i
w:weil	4Yda9;
w:weiter	5[X[2F
w:weitere	XR4Z7N
w:weiterhin	aMDFLA
w:weken	8=BACr
w:wel	B<_N*Z
w:welcome	3B"Aec
w:wenn	aGUa+8
w:went	0;.E/~
w:wer	;FUSVM
w:werd	B9UC6_
w:werden	@WKATW
w:were	3I2N0~
w:werken	<G9F3r
w:werkstatt	:J=FRg
w:werkt	XAI:7[
w:wertstellung	F>?E?a
w:wet	<E=I9n
w:weten	+?_SV<
w:wettelijke	<BfLED
w:what	FiJAQG
w:what's	^=QGIE
w:whatever	9F]Ge6
w:whatsapp	V@Ed]-
w:when	tMV90<
w:whenever	UM:I:a
w:where	0Gb=PR
w:whereof	>MCNBi
w:whether	II*,vG
w:which	SQO@_C
w:whichever	5GWD4c
w:while	KGEE4i
w:white	:J?@]a
w:whitlock	?ECNLi
w:whole	[A=N0[
w:whom	]LHX?F
w:whose	tJ:I?.
w:why	;LACTc
w:wi	FH?LFf
w:wie	aUMYG;
w:wieder	Ga?NIW
w:wien	AH5HZX
w:wife	VM>L=S
w:wij	TXO=OK
w:wil	X?_Z+4
w:will	HZ[D@Q
w:willen	YIY:U=
w:willkommen	DLHLbB
w:wim	IK;]7_
w:wind	4IaE:R
w:window	dBG@(Q
w:windscreen	NDeK9A
w:wine	GNHN>d
w:winter	T?C@LW
w:wipe	ONIMaF
w:wiped	.@fH5J
w:wir	Ie<JQL
w:wird	FmFB2M
w:wish	?HN_V=
w:with	TPQ<TL
w:withdraw	>6NCq8
w:withdrawal	U_2?W=
w:withdrawn	D=^C5V
w:withhold	AaUJ<Q
w:within	DA(@Yb
w:without	YKD4h@
w:witnes	3K=LaX
w:wk	JMIMCb
w:wo	8D7<WZ
w:woche	bF9C>O
w:wochen	YBjO3-
w:woensdag	=FNWZD
w:wohnung	:YUJ9_
w:wollen	=L]XH?
w:won	>JGNEi
w:won't	@-Yc.X
w:woning	?>3K7v
w:wood	@NBF]P
w:word	?I>aVL
w:worden	UVA;MN
w:work	(>X9Ci
w:workshop	WI?K=a
w:world	@LCGVX
w:worth	I:XC5X
w:would	r=CH@?
w:wrist	@MUKXM
w:writ	3ICaaD
w:write	(CR_UJ
w:written	@<Q]WM
w:wrong	.J8EoQ
w:wrote	3FKJ;n
w:wurde	J9F@4k
w:wurden	=E<KEl
w:www	6MANIo
w:wyke	HICL;m
w:während	:I>G=l
w:wäre	Q=2C>h
w:würden	CFKKFd
w:x	BCJ8Ck
w:xx	PRBI>W
w:y	COaLLG
w:ya	%UEU(f
w:yann	HLGMHa
w:yard	GH?JGb
w:year	JN[U?L
w:yellow	GIUCg3
w:yes	DAU/QX
w:yet	k@KT6:
w:yo	O@WJ5S
w:yoga	BKXK;V
w:york	cADL5U
w:you'd	Y<VSKB
w:you'll	29k7La
w:you're	TdNPU9
w:your	MInDHD
w:yourself	]E9C]:
w:youssef	;CQ=ZN
w:yr	aCi:L.
w:z	OELI=Z
w:za	B=6=^U
w:zaal	@B3Bw,
w:zahlbar	aT2<6M
w:zahlen	ZL3A2X
w:zahlschein	Q94B?h
w:zahlung	]:7:4W
w:zahlungseingang	L<CF@Z
w:zahlungsfrist	[<EJIK
w:zahlungsziel	a+6?8G
w:zahn	@JaLBF
w:zaragoza	;C;K<p
w:zaterdag	V;56g>
w:zazzl	EJ>KEc
w:ze	5YWHa8
w:zeg	?H9k4J
w:zeggen	^?9e1@
w:zeit	UBKP.Z
w:zeitraum	V?1GBd
w:zelf	YO=8e;
w:zero	b=Q=6H
w:zes	>?@B4n
w:zet	MI3g;L
w:zettel	5GV]ME
w:zgraggen	GNaMDD
w:zich	>G9?Tb
w:ziehen	No8B9,
w:zij	;FfZ:6
w:zijn	Z.,VXK
w:zimmer	>IFK[U
w:zinsen	7J<=9q
w:zit	9:gUK?
w:zitt	=DFDKc
w:zo	J:Q7OX
w:zoal	4flA9+
w:zona	AKCL;q
w:zondag	M>E_e5
w:zonder	A=i@HE
w:zone	BDcC0Q
w:zorg	gBGB9D
w:zou	[I7GE[
w:zu	oO<KBA
w:zum	M>GSG^
w:zur	41OPdF
w:zurück	8=1HmN
w:zurückgegeben	=>EM<o
w:zusammen	2VJLNW
w:zuschlag	@GMLVa
w:zusätzliche	BGHMMb
w:zwar	ZSIXY;
w:zwei	g3LA(Q
w:zweite	UY4XX?
w:zwischen	5A*=[V
w:zwolle	SB>I?]
w:zähler	;GAK?o
w:zählerstand	CJ8=hG
w:zürich	BH>H@n
w:zł	h13:+@
w:{x}	ED@GTt
w:¤	faBG:R
w:ª	cL0@NG
w:º	RZH<WA
w:à	WFNUX>
w:änderung	;JIMKe
w:ça	pNX?9*
w:è	LAK,U^
w:échue	J7>GEb
w:échéance	SUS<6I
w:écrit	?IWbP5
w:écrivez	7IXUY1
w:édité	=>:HBm
w:élève	9EaF=d
w:émis	CJFNHj
w:émise	<FCMGp
w:énergie	<BBKEr
w:établi	BF>KZR
w:établie	=C@GEi
w:était	0F:FBs
w:été	**/O:~
w:éviter	WHCV?L
w:één	g?hI@.
w:êtes	4]e<f&
w:être	E<<aZP
w:última	*XFLN]
w:último	HK6^*a
w:über	,Hd>?Z
w:übergabe	7D:J8s
w:überweisen	hD=9/R
w:überweist	bMLEGE
w:überweisung	H85:/i
w:überwiesen	13:GHx
w:übrigen	,6?8][
w:क	,GFJBt
w:जन	CLKMKa
w:त	eGAIA?
w:थ	eGBID>
w:द	[C>G?L
w:म	CLKMKa
w:⏎	g3S39J`,
};
